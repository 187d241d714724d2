// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.209, 0.498, 0.111, 0.032, 0.063, -0.032, 0.007, 1.078, 0.036, -0.211, 0.213, 0.113, 0.091, -0.031,
    0.547, -0.009, -0.052, -0.045, -0.097, -0.174, 0.015, 0.023, -0.172, 0.23, -0.129, -0.11, 0.608, -0.142,
    -0.364, -0.003, -0.335, -0.037, -0.323, 0.222, -0.089, 0.068, 0.027, -0.073, 0.111, 0.107, 0.052, -0.282,
    -0.202, 0.158, -0.57, 0.26, -0.198, 0.001, 0.18, 0.276, 0.091, -0.263, -0.268, 0.066, -0.071, 0.23, 0.463,
    0.067,
  ],
  [
    0.476, 0.18, 0.852, -0.118, -0.218, -0.091, 0.051, 0.226, -0.058, 0.269, 0.171, 0.522, -0.301, 0.121,
    0.148, 0.386, -0.086, -0.091, 0.056, -0.019, -0.022, 0.5, 0.174, -0.371, -0.019, 0.214, -0.093, 1.081,
    -0.213, -0.482, -0.247, -0.353, -0.245, 0.4, 0.214, -0.146, -0.143, 0.936, 0.057, 0.132, -0.203, 0.039,
    -0.018, -0.258, -0.027, 0.131, -0.132, -0.182, 0.016, 1.124, 0.722, 1.035, -0.279, -0.366, -0.667, 0.813,
    -0.841, -0.274,
  ],
  [
    0.421, -0.029, -0.077, 0.528, 0.027, -0.071, -0.018, -0.06, 0.225, 0.108, -0.004, -0.124, 0.283, 0.077,
    -0.055, -0.058, 0.561, 0.071, -0.191, -0.006, 0.129, -0.049, 0.307, -0.094, 0.086, -0.04, -0.145, -0.072,
    0.459, 0.117, -0.051, -0.097, 0.228, -0.349, 0.526, -0.164, 0.141, -0.158, 0.039, -0.069, 0.332, -0.048,
    -0.218, 0.434, 0.074, 0.558, -0.184, -0.062, 0.048, 1.032, -0.119, -0.069, 0.462, 0.079, -0.068, -0.033,
    0.146, -0.214,
  ],
  [
    0.651, 0.053, -0.346, -0.02, 0.644, 0.054, -0.043, 0.208, 0.17, 0.968, -0.422, 0.161, 0.069, 0.153,
    -0.256, -0.267, -0.089, 1.082, 0.226, -0.093, 0.084, -0.213, 0.382, 0.163, 0.1, 0.316, 0.154, -0.201,
    -0.071, 0.878, -0.058, -0.185, -1.087, 0.229, 0.275, 0.228, -0.046, 0.225, 0.041, -0.111, -0.321, 0.773,
    0.066, 0.192, -0.346, -0.077, -0.045, 0.9, -0.371, -0.17, 0.452, -0.085, 0.234, -0.507, 0.304, -0.202,
    -3.066, -0.452,
  ],
  [
    -0.091, 0.016, -0.068, 0.012, 0.123, 0.619, 0.004, -0.137, 0.096, 0.252, 0.045, -0.073, 0.093, 0.242,
    -0.274, -0.256, -0.064, -0.127, 0.36, -0.034, -0.006, -0.007, 0.068, -0.072, 0.179, -0.069, 0.083, -0.303,
    -0.328, -0.075, 0.583, 0.387, -0.17, -0.333, 0.085, -0.003, 0.373, -0.377, -0.255, -0.194, -0.186, -0.13,
    0.342, 0.237, 0.142, -0.141, 0.279, 0.235, -0.598, -0.412, -0.216, -0.061, -0.287, -0.05, 0.036, -0.202,
    0.267, -0.242,
  ],
  [
    -1.583, -0.085, 0.072, -0.021, 0.028, -0.034, 0.202, -0.135, -0.037, -0.044, 0.061, 0.014, 0.02, -0.037,
    -0.074, 0.068, -0.013, -0.083, -0.122, 0.238, -0.098, 0.105, -0.232, 0.174, -0.033, 0.502, -0.09, 0.038,
    0.066, -0.162, 0.038, 0.247, 0.176, 0.127, -0.372, 0.019, -0.191, 0.249, 0.08, -0.185, -0.12, 0.093,
    -0.134, -0.024, 0.053, -0.406, 0.102, -0.161, 0.237, -0.413, -0.138, -0.094, -0.028, -0.131, -0.123,
    0.207, -0.714, -0.04,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05723,
  lines: `a:!	H/*3F~
a:#	JG7Fee
a:%	K8[?3]
a:.	QFJGWa
a::	57KFWm
a:;	B>PSUR
a:?	~?,>G(
a:aan	R7S<MZ
a:abbiamo	CJ=FGh
a:abbuchen	8IHIKh
a:aber	F>UG8i
a:abgeben	WHS:QK
a:abgebucht	2o>FE8
a:ablauf	HK4S:s
a:abo	^L>Gd7
a:abonado	8C[MBa
a:abonnement	M@1d:T
a:about	J>aA@Y
a:abzug	xJHLJ'
a:accept	bKNKGA
a:acces	eL5I@T
a:accè	CaGLFD
a:ach	5?MMNl
a:action	WB>DVR
a:actual	GLJNCf
a:addebiteremo	F^TNG>
a:addres	CHb@UD
a:advance	ZDUC:I
a:af	Vl?QU*
a:affect	@LGNNc
a:afgeschreven	WF:@IT
a:afterward	BF]A7S
a:again	D?F?/k
a:agency	aEcB<3
a:agent	DJcLFJ
a:agre	U<IJFU
a:agree	cNGLFJ
a:agreement	NFVC<Z
a:agua	AITE5[
a:ahead	/]II>a
a:al	R?BIM_
a:all	@<H99o
a:alla	VD<CF[
a:alle	F5'?nK
a:alleen	9GFF@j
a:allow	IC)H;u
a:along	JH=J[S
a:already	-D,:H~
a:als	%LOaA^
a:also	J@]@OP
a:altri	R<RK>U
a:altrimenti	PESVR?
a:altro	SEn=?/
a:alway	_H>L>O
a:am	>CQ>UZ
a:amende	AMKIHc
a:amount	]=>G<P
a:an	[0SDVG
a:anche	[>UTLB
a:ancora	UGA=<f
a:and	MMVH<_
a:ander	W:Nk;9
a:angabe	QNDD]?
a:anmeldung	@N?JaK
a:anni	;:@?5r
a:anno	8?ZS2T
a:annual	5F7[ZO
a:annuale	TY8[>H
a:annullato	MK>FGc
a:annulé	>JE^DW
a:annulée	<JBIHe
a:année	>_X<:I
a:another	47mZD?
a:answer	@M=I<k
a:ante	aGa;>;
a:anterior	?F;IFl
a:any	J:R8YP
a:anyth	D=OERb
a:app	W?^YE?
a:appear	ML@JH[
a:appli	?K9J<m
a:applica	@NTDaE
a:application	OLQHc:
a:apply	(Ch@BR
a:appointment	;MGFWe
a:approv	6?3H:w
a:aprobó	AHCL:k
a:aprè	V:aR'J
a:aquí	UF<]UB
a:are	D7]GXK
a:arrive	XJ?M:Y
a:art	IHeM?A
a:as	VFO<QQ
a:ascensor	CJENGd
a:asked	@@]E;W
a:assessment	:KXMHa
a:así	;a@?>]
a:at	:>IT[T
a:atm	;DHMBm
a:auch	GGM?7c
a:auction	]H9KYD
a:auf	b2NG"W
a:aus	;9]W>U
a:authority	FLbMKB
a:auto	:GDFWc
a:automatisch	WC9>Ob
a:avant	;?d>OJ
a:avanti	CKpFA0
a:avec	D>=FcP
a:avez	LJGNMa
a:avoid	GNaX^8
a:away	9CMQSZ
a:año	P[D@CY
a:años	SQP;7Y
a:b	L6?AUY
a:back	G3L/dN
a:bag	RKTI=T
a:baja	YBL/4]
a:balance	D5Y@;b
a:balie	gIA?7N
a:banca	=<XICb
a:band	bJAK/Q
a:bank	a@:I,[
a:bar	KB>GVU
a:base	@LZIJO
a:batch	?J@L>n
a:be	T=TFQL
a:beantragen	ZFU9FN
a:because	@SaWJG
a:become	9LYIFR
a:bedrag	VgDG:?
a:been	@>6C6z
a:beforehand	aMZLJ<
a:befristet	CL[I?P
a:begin	B@ZYKG
a:beginn	;CEKeJ
a:beglichen	dH9A@L
a:bei	N9%I[Z
a:beide	PL?IDa
a:beim	0EKZaC
a:being	dQ^A@3
a:beitrag	9VJIK_
a:bekannten	EGLKKa
a:bel	BFAJ?l
a:below	bKCF?D
a:ben	NECKCd
a:benedizione	HMGM<h
a:bent	>E[YIA
a:berücksichtigt	4I8?1t
a:bescheid	=IPaL6
a:betaald	cEMI7C
a:betaalt	RGOA5a
a:betal	FBKKaM
a:betalen	VG9R7W
a:betrag	V;;ZWA
a:between	IE/HXa
a:bezahlt	9BZR;c
a:bien	PE;B5h
a:bij	A8"_aJ
a:bill	7LVFW[
a:binnen	Q8@VOO
a:birthday	BI_M=S
a:bis	PD.BQd
a:bisogno	GKcG@F
a:bitte	M83<Bc
a:bleibt	T?EWRK
a:bles	cY=KE>
a:blijven	?F[S:I
a:board	;LDL?l
a:bon	XFBA1e
a:book	RAR@_C
a:borrow	OL9HF^
a:both	>IaGa=
a:bought	[K?JYM
a:box	=Wg9FN
a:boîte	YK;B;a
a:branch	CLWL;Z
a:brauchen	>Y>H_F
a:bring	U6G7eA
a:british	:ELGFj
a:broadband	FEaMLB
a:burst	=J?K_K
a:bus	KA_W0I
a:busines	aIELEB
a:but	>F&B6~
a:buy	CCYG<O
a:by	LUYC@S
a:büro	XGW<6U
a:c	(@PE"u
a:c'est	3B3_6f
a:c'è	9HQc1U
a:ca	>HBKEk
a:cachet	@JO^;H
a:cada	7Z5S?f
a:café	JKDHj8
a:cake	[LHJ7Q
a:calai	7JKOHk
a:call	J@48Jh
a:cambia	7Ha<VD
a:came	1H<M@v
a:can	GAERj@
a:can't	XCTHd7
a:cancel	PX8^a>
a:cancelaremo	jKG;A8
a:cancell	D>E64q
a:cannot	@JkFC=
a:car	3GOWo7
a:card	ZaPI:C
a:cargo	1aFB:b
a:carri	;EaYY9
a:carry	7FkQN=
a:carta	<d]L>8
a:casa	FJ?HeA
a:cash	P<1@0c
a:caso	<>NWd=
a:ce	Z:C1VR
a:cent	EG>a3e
a:centre	4IDMO_
a:cette	MMF?_>
a:chang	<C^;SX
a:change	M;'G^X
a:channel	@I_GIE
a:chaque	GZFG?a
a:charg	D__Z3=
a:charge	YKVa)H
a:chat	?MIN=h
a:che	PdTI>E
a:check	RT=GSR
a:cheer	:HHKBj
a:chequ	fCBFX8
a:chez	WH8Z6X
a:chf	2_U;BT
a:chi	@D4>4t
a:child	4J:Dag
a:chinese	LNAMLd
a:chiusa	@KKJGd
a:chiusi	JMGMEa
a:chp	DKIL@i
a:christma	@C?H9n
a:chèque	e78B>G
a:ci	ULAU5Z
a:cinco	FI4JAm
a:city	<KBMBk
a:claim	0BmBWA
a:clas	7IBIRZ
a:classe	<GCF2n
a:clean	]M?NJP
a:clear	QF4J8a
a:client	bIXD6E
a:cliente	@a_@B<
a:clinic	9F5GXY
a:close	^E2D/c
a:club	ND<ImE
a:clubhouse	9LKM_G
a:coach	GF5<TW
a:cobrado	:A=JKr
a:cobraremo	XZ8X>A
a:code	?CP@R]
a:coffee	DKKM8j
a:collect	EfTF;J
a:collection	EVW<UT
a:com	INANKb
a:come	JRZDc:
a:coming	YDW>i.
a:comme	=YcJJ<
a:community	9JIMGh
a:como	ZTb3.=
a:company	=KBAPf
a:complete	=NBLLa
a:completion	8JYNNR
a:compreso	Z:MeH3
a:compri	<@dI>K
a:compte	BaB<3[
a:con	P@M:aN
a:concern	:NFKGi
a:conexión	4C^JOW
a:consegna	ZHEK?O
a:consultation	DIJNKa
a:contact	4IE?Gj
a:continue	OKaEDC
a:conto	OS6B;^
a:contract	OCja67
a:contrario	<>_Xa/
a:contrat	YCTN=E
a:contrato	>[;YZF
a:contratto	]EMJ>O
a:controle	=FEH:l
a:convocatoria	DJCKe?
a:correo	6KcW92
a:corriente	>I=JAm
a:cost	P<6B7e
a:costa	?@O>]M
a:could	2J?J>u
a:council	AM?J^J
a:count	aH:E[>
a:counter	bLaME:
a:county	<HOK?d
a:course	@KXNc<
a:court	VH2TOQ
a:cover	XTPX3H
a:coverage	JMdA??
a:cr	<=LMIo
a:credit	)<X@?i
a:cros	aMCMHB
a:cross	7NBJFm
a:crown	?HFNDk
a:cuenta	_R2?)J
a:cuota	.S697r
a:current	0JOEBe
a:customer	@LJB9e
a:cut	XG0EWW
a:d	4D1D3x
a:da	BGp32[
a:daar	?CCGBh
a:daarna	T8[2XA
a:dag	6CT>XZ
a:dagen	8J>MJo
a:daily	7K=Jad
a:dal	d82YLH
a:dalla	>5BYWX
a:dalle	KC9ELa
a:damit	@C9>ae
a:dan	o4S5Q:
a:dana	DMJNCe
a:danach	@?hYG(
a:dank	8EDJGm
a:danke	J;HIBg
a:dann	]TY;<G
a:dans	X<CU@X
a:das	YL0^OH
a:dass	PFN]8L
a:dat	97ST&h
a:date	R?NM=W
a:days	J8GBU_
a:de	_F:7ZV
a:dead	WChKJ7
a:deadline	AG;H=h
a:debit	,qXD9A
a:deductible	8ISEE_
a:dei	?Y:EQY
a:del	bSE9)W
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	SF>H9a
a:della	BB9CSd
a:dem	_D(O-W
a:denn	?L]T;P
a:deposit	=@VH7e
a:depot	DNJOFb
a:der	V7>[JW
a:dernier	fHJHH>
a:des	J?<NP_
a:descuento	<I^IDQ
a:desde	C7UEYO
a:desk	SFaE8H
a:despué	3<_Z_;
a:detail	BINJ<b
a:deuda	LJINGb
a:deurwaarder	aE?F<R
a:deux	3JW8=a
a:deuxième	DIDJEc
a:di	GEL7Cg
a:dicht	HM:LBj
a:did	?J3B?t
a:die	7SJbEU
a:dinner	ADANLf
a:dire	XIV]@:
a:direct	&vWDL6
a:discharg	BNNOHc
a:disdetta	XEa8BG
a:ditta	AM<F;i
a:do	KOHCcI
a:dochter	SK@LaK
a:doctor	>NSMYK
a:does	VK^D>L
a:don't	V9FYJN
a:donc	/?I:3r
a:done	>AKCNa
a:door	>BF=Yc
a:dopo	<<kW;<
a:dos	B=G64n
a:dossier	^@ZAQ?
a:double	GMGLAc
a:dover	7JKOHk
a:down	<C^H:M
a:dr	aA7G?P
a:drei	?Ga4b:
a:drie	@H]=?Z
a:drink	?KEIAd
a:driv	ILaH;L
a:drive	OGZH9Q
a:driver	fI<H;E
a:droit	K?.E;q
a:drop	MX9F;a
a:dry	.DHB@h
a:dublin	HMFL,t
a:due	Q@EQ:]
a:dues	RFDI?W
a:durch	=EX^9H
a:dus	@6<;6u
a:dwarka	DJIMHd
a:dès	BI>I]I
a:délai	QDR@a>
a:día	JRa:VD
a:días	?U[IIO
a:e	7@aM>a
a:each	mS=FA@
a:early	0IYJUO
a:easter	TM<M:Y
a:een	<;IGaT
a:eerste	cECG]5
a:eight	@L]FRJ
a:ein	XaBRP=
a:eine	-A=2ab
a:einer	DLaAHI
a:einfach	gAaSA0
a:eingegangen	FH6M6l
a:eingeht	bIFY?4
a:eingetroffen	AL8a2i
a:eingezogen	UZ:EG?
a:einzuzahlen	bK@I>D
a:either	SDKC>a
a:el	W>^:?T
a:electricity	DMDMJc
a:elke	R[f9A4
a:elle	3>eQSA
a:else	]IR-QM
a:emergency	=E>NHq
a:emi	CMKNIb
a:employee	GMCGHb
a:empty	?MeJEM
a:en	U;ZFOO
a:enclos	;GUJJS
a:encore	WH8BFX
a:end	DEac4E
a:ende	DXdAE=
a:endet	XIQC8W
a:ending	4iACEN
a:ends	,DUPFY
a:energy	U?GKKZ
a:engineer	;IT>YU
a:enjoy	DJ<IAf
a:ensuite	AHaB?K
a:enter	aLAJBG
a:entfällt	4:>EXi
a:entra	>HNJC[
a:entrada	FIAGbD
a:entre	7<2B^O
a:entrichten	TG<GBV
a:entro	aIAE4_
a:entry	BM?K?h
a:envelope	PH[DZ>
a:er	?TKVGU
a:era	:D<E;n
a:erhalten	O@W<8V
a:erneuert	MMDJMa
a:erreichbar	FMEGBg
a:error	9I:LEp
a:es	;KcGGN
a:ese	KAG7^R
a:est	27"-_x
a:estimat	MOBOGb
a:está	4?8G>p
a:eur	_,4>BT
a:euro	NYaU7E
a:even	BD:QfL
a:ever	KE;H6e
a:every	Fa@F<W
a:everybody	2F[=9j
a:everyone	6JDK@q
a:exam	PK_J>F
a:example	"D9]5w
a:except	JN:MSc
a:exception	oLBH]+
a:expir	>IhH<@
a:expiry	@LJKK^
a:extend	>LiSD;
a:extra	UGAF9b
a:f	GCEB@g
a:factura	c72a.C
a:facturé	<JSU^8
a:factuur	?FDL>m
a:fail	ZCIUV;
a:faire	?I96aW
a:fait	9W@LEb
a:fall	PCa?9I
a:fancy	4K]J@R
a:fare	aZ0Ea9
a:faute	QJ=GaD
a:fecha	;GaSAI
a:fee	FUUY3S
a:fees	0HVJ;]
a:festivo	EC8C<m
a:file	t:R@18
a:fin	7VG?YO
a:final	1BcE;Q
a:finale	ILKMHa
a:find	cFEDDG
a:fine	aBAA9O
a:finish	4F5J;x
a:fino	FI>DIk
a:fire	DJ@J?g
a:first	BQP;IZ
a:fish	=J:Faa
a:five	2Y:[Fa
a:fois	BHQJDc
a:folgebeitrag	EN@NIf
a:follow	R@PB2Z
a:food	V@NH^C
a:for	EBCLNb
a:force	EN<N@g
a:forget	bKGM?K
a:form	/DQ;eM
a:fort	HHbGBG
a:forward	8F?JBn
a:found	XHNB5T
a:four	*FRS^O
a:foyer	CIAL7k
a:fr	HB3V4m
a:frai	Y@aEY;
a:frau	KG5AOb
a:free	"<K=Op
a:frei	:9UBQU
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	HLaDDF
a:from	R9_<8W
a:full	MPZHc<
a:fully	;MBNKb
a:further	Y@n=<<
a:fysiotherapie	EIILMb
a:fällig	j1U=Z2
a:für	;+[QNU
a:g	S@/@8f
a:gaat	l*I=KG
a:gal	INKOHa
a:galette	LHAI=b
a:garanti	^HCS;L
a:gas	M:=E5b
a:gate	KFVB2X
a:gave	FJ:ONi
a:gb	<GUD:W
a:gebucht	9KFLCj
a:gebunden	@FF?TX
a:geen	[UK+/S
a:gegenstandslo	DMFHCd
a:geht	I?kN^%
a:gekündigt	FBVS@M
a:geld	oE?=E5
a:genehmigt	:F=JGj
a:general	FLBNDh
a:genügt	FK6hO5
a:gepland	LKKMb@
a:geschlossen	5G0DSb
a:gesloten	;B;G1u
a:gesperrt	MHCI@b
a:get	<?5;Te
a:gets	=L]MDT
a:geven	HD?GWX
a:gewoon	9<eDKH
a:gezahlt	_M:JJO
a:geöffnet	CLCJ?c
a:gift	5H@A<p
a:gilt	@D6d;_
a:giorno	K<TH@]
a:giro	aKMNKB
a:give	:=gK:X
a:given	3HdFOL
a:già	UG]H:E
a:gli	WG<@Fa
a:go	@TCOM_
a:goes	TMIEh9
a:gold	>D[H>O
a:gone	9GU@dG
a:good	EEf?IB
a:got	IB9IUZ
a:gracia	W8>FBU
a:grade	=L;GaW
a:grati	5E7A[a
a:grazie	YXAA7Q
a:group	HM8MFl
a:grupo	>C?X2_
a:gültig	>MaDAK
a:gültigkeit	HGdHC=
a:h	,5FJlH
a:ha	1=+D.~
a:haben	0LP7&s
a:habrá	IK>H:m
a:half	SC6=R[
a:hall	@@0BlD
a:hand	]DJ?3N
a:happen	_=3B6W
a:hard	CL@f;O
a:has	J=;:Ph
a:hasta	ADG97l
a:hat	UD.AO_
a:hate	[F_ML9
a:have	kAAGPA
a:having	TM=ME]
a:hay	-?QO]K
a:hc	>OHOKg
a:he	9JQJSW
a:he's	NN@H^L
a:hear	9Ig?<R
a:heard	@HTNJY
a:heat	INHMJa
a:hebben	Q6BaBW
a:hebt	:B^FSO
a:heeft	^;GT1N
a:hele	CKEM7j
a:hemo	]IDJh0
a:her	eIKFS=
a:here	GFIB5e
a:herr	6IAHBl
a:herrn	?LDJKb
a:het	9FJXVO
a:heur	?H>_SF
a:hire	9KII=h
a:his	bK4W;O
a:ho	;E_ST<
a:hoeft	U@W8?V
a:hold	HE*9Md
a:holiday	VFKD=R
a:home	U@E?VR
a:hope	DD7E>i
a:hora	2BU@dC
a:hospital	?MDNaF
a:hour	0GTVbI
a:house	DHFFeH
a:how	aD8BYA
a:hrs	SA,EQZ
a:hs	9DS]];
a:höhe	5RGZDa
a:i	_:]GCA
a:i'll	cD.W/S
a:i'm	dB:S6H
a:i've	TM:[AV
a:ich	WA.QB^
a:id	9KYL7a
a:if	bCJ>QI
a:ignore	aJ9HAJ
a:igual	=a9iE/
a:ihn	8IQ1R^
a:ihnen	LUUP#T
a:ihr	<<E8Vc
a:ihre	e<R@8H
a:ihrem	HX7AEV
a:ihren	R@ELDV
a:ihrer	LZaQ8B
a:ik	fDa?I5
a:il	a0NRQL
a:immer	YJcF@=
a:importe	d:BI?G
a:inc	EJGMMd
a:incasso	EW=CVX
a:inclu	_ED]>F
a:includ	LBaG=O
a:inclusive	RGYa39
a:inkl	@_UH>I
a:instead	W90>QY
a:insur	CJiKI:
a:insurance	O8QA>W
a:intende	LMbYH6
a:interest	ODdD8I
a:internet	7=ELAp
a:into	MIaV3D
a:is	H@LM?e
a:isn't	7J^I;]
a:issu	DGhTG>
a:issue	bZCDHB
a:ist	A5EPS[
a:it	;IYGaO
a:it'll	=I@IRe
a:it's	Y@H@YL
a:its	aEYK1H
a:iva	T]=FGE
a:j	3HELEp
a:ja	Ma8C5P
a:jaar	5NL^9W
a:jahr	-;Sa:N
a:jahre	CGBG=i
a:jan	@NKNKd
a:je	XD3aDU
a:jeudi	LOMN<f
a:jeweil	BL[B3b
a:job	7LWCAj
a:join	<J1I@t
a:jour	OIFT7]
a:jusqu'au	GWAA<_
a:just	OCRB5U
a:k	8E7D:q
a:kan	<DS@4j
a:kann	CDV@PW
a:kanzlei	@MEcEG
a:karte	DV;XRM
a:katja	DIFNm4
a:keep	W>R97W
a:kein	T>5^9S
a:keine	0>MTCa
a:keys	4KaJ=a
a:kg	DJEIBf
a:kinderen	BKDIIc
a:kindly	IICC:b
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	1=CBQ]
a:knee	EMENHa
a:komen	1CZ._U
a:kommt	9ERXAX
a:konto	VX>?@R
a:kontonummer	FMINJa
a:kort	ZH<BCW
a:kostenlo	:J>[2_
a:kostet	HI9LJh
a:kr	g.28+A
a:krijgt	5C7B3v
a:kunnen	>IXWX4
a:kunt	6FV<5e
a:kwh	0<NJ@o
a:kündigen	[DCf:5
a:kündigung	>E[UY/
a:kündigungsfrist	LL]>IU
a:kč	a55>/I
a:l	8GXI<X
a:l'anno	6YQaQ8
a:laatste	4WeW9:
a:label	;MXR]2
a:land	9ICMHk
a:landlord	eGUKC;
a:lane	ENIOHc
a:lang	?K?a;S
a:las	F2OW^C
a:last	PK.RKd
a:lastschrift	1l?CF?
a:late	aA9FLJ
a:later	TaXWS9
a:le	GUUK=T
a:lease	J?Q]CJ
a:leav	QA?d4O
a:leave	^B4g6F
a:left	%CgCOP
a:lei	?WZVS?
a:les	UO4>cG
a:lesson	5L<V?n
a:letter	TDB?3_
a:lettre	EKQa?E
a:letzte	A[C_G<
a:level	FK@N[N
a:library	cHBG9Q
a:libro	@B<I=l
a:licence	_H[@?>
a:lieu	FK@BGf
a:life	7CGJAj
a:lift	?JFEJg
a:light	:[<I?]
a:ligne	^JC]><
a:like	C@DJV]
a:limit	aKUMF@
a:lindqvist	BIjLD9
a:line	aHaB6@
a:link	+FG9al
a:lisbon	4>6Dk:
a:list	WBbU"F
a:litr	DJKMDg
a:little	]L?M<P
a:live	XE6I6X
a:lo	?.gE]B
a:loan	<LEMIj
a:local	^GQK@I
a:location	VJ?KFS
a:lock	XXcT:/
a:london	9@9Jp0
a:longer	9Cp1DG
a:look	RFWF2N
a:loopt	HEaW>A
a:los	<WMM?Y
a:lose	JJiH:5
a:lost	GEt?/2
a:lot	1I:MEv
a:love	[J@KDU
a:lovely	>L>MaX
a:lunch	5@GM=p
a:là	TCMSe7
a:läuft	?IOYBQ
a:m	8BGDX_
a:ma	7D_D:W
a:maand	8Ml69C
a:maanden	:>Z8Ha
a:maar	AF?I6o
a:made	^E><6W
a:mag	9G7:5p
a:mail	1^@h?J
a:mailbox	^M>JCQ
a:main	KMDMBf
a:make	cMUDU8
a:maken	lGKKA8
a:mal	:aEHDP
a:man	aK5E4b
a:many	ALDCdE
a:mar	AMKNLb
a:march	_GXL@>
a:mat	BDWE>Y
a:mate	YBQ>MD
a:matter	lK:J@<
a:mattina	?G<Gg=
a:may	VC>3;f
a:me	b<F@7M
a:mean	aJAKAH
a:mediodía	DHTCi5
a:mee	T6Q;XF
a:meer	24RU2c
a:meet	FOKMb@
a:mehr	GBPR2b
a:melden	>IF=XZ
a:member	MHSB:U
a:membership	_?5d=G
a:merci	L?XGXN
a:mes	7TMRBU
a:mese	+XPOIT
a:mesi	9<HT0g
a:messe	JMDN8l
a:met	FDR+S[
a:meter	MHALCi
a:mi	e>H5QC
a:midi	g<26SH
a:midnight	RFNI>V
a:miete	8<WIHe
a:mijn	F?TVIP
a:mile	>HNKAb
a:min	H8>G;k
a:minuit	L?kX;)
a:minut	@KMI.n
a:mir	XGP?WB
a:miss	aC@KPK
a:mit	N;>ATc
a:mittag	CLDe;B
a:moet	4HY>Ca
a:moeten	KMIMGc
a:mois	;PhCHC
a:mon	SJ^]&F
a:monat	W<FY?N
a:monate	8KWBEa
a:monatlich	EYfMM7
a:monday	5K?HCm
a:montant	hY@B?9
a:month	[JEbHF
a:month's	aJ;HHV
a:more	Y:P;DS
a:morn	E>6DSa
a:mortgage	SCaK@E
a:move	/EWS-Y
a:moved	YNMK5Z
a:mr	1AJH.u
a:mrs	NL^K@H
a:ms	7B=B8n
a:muss	PAa6a9
a:must	]FZ@=D
a:muy	hA?DG=
a:my	]F9D0Z
a:más	a<A9:Z
a:même	ZEYMc3
a:möglich	8HX5^K
a:müssen	DGFg8I
a:n	[5=@>T
a:n'a	;J^GGR
a:n'avez	XQ=KHN
a:n'est	7FPCQ]
a:na	5B89^]
a:naam	VKJLaA
a:naar	a8@3PW
a:nach	B:J?0p
a:nacht	BB9E_P
a:nada	YHDc:>
a:name	4IpD+Q
a:named	SIUL<P
a:ne	T4UGOM
a:need	F6O7aT
a:neft	DMKNJa
a:nella	GJAHe>
a:net	EZ@JGX
a:netto	fXEJJ3
a:neue	1<PP2c
a:new	MKMV/Z
a:next	B:bE[E
a:ni	=CPW:X
a:nicht	:CZZHN
a:niente	SFRZ;O
a:niet	R?JQ<Y
a:nieuw	??DH;g
a:nieuwe	Z^Z5V4
a:night	*CKCWZ
a:niks	YA_C;Q
a:nil	)G=H=y
a:no	L1TUBW
a:noch	]>(?aI
a:nog	a=OZ/G
a:noi	8YS?WO
a:non	@2U_=V
a:none	FCcA8E
a:noon	"AI=a^
a:normal	LO^GY>
a:nos	9@]=3Z
a:nostro	KE<B>d
a:not	V?KO=U
a:noth	-1YBHi
a:notice	fCR=[;
a:nous	a/QS[9
a:nouveau	?EX?A[
a:november	LK@LMb
a:now	V<?E3a
a:nr	HMHNCd
a:nulla	6[WNaH
a:number	X>b@(J
a:nummer	HM_=DJ
a:nuovo	BGRJ;^
a:nur	,I,:Cs
a:nächste	4BSU;U
a:o	kTFUC1
a:o'clock	WE=G:V
a:oct	FLLOKa
a:oder	fB/UFA
a:off	ELYO5R
a:offen	g8>E7N
a:offer	NHN:US
a:office	[:RE?Q
a:ogni	DJ:M7j
a:ohne	a@T-FQ
a:old	*?]AOO
a:om	J89Xv/
a:on	fSQP9A
a:once	MGR[:P
a:onder	aMJLK@
a:one	?;S;VZ
a:ones	=Z;@V]
a:online	SS@UNP
a:only	TAGAaC
a:ons	9?8VQX
a:ont	HLCMCc
a:ontvangen	,2R?<l
a:onze	b?7;ML
a:ook	:<L<Na
a:op	P;/O@k
a:open	e7;L8M
a:option	7L>WCj
a:or	fBYTY"
a:order	LDJ5gF
a:ore	,2%Iz;
a:original	;MMKIa
a:ort	@=EMFi
a:other	dHaTE3
a:otherwise	W@U[J7
a:otro	>RUbW4
a:ou	bFa_+3
a:our	C@Y@5^
a:out	]?9FcJ
a:outside	^J9CV@
a:outstand	2H>JJk
a:ouverte	cC?MGC
a:over	7JP6Jg
a:overdraft	HLDNKa
a:overleaf	RMAJ?^
a:overmaken	oIDC4:
a:owe	EGKGEa
a:owner	@GZH=S
a:p	7@'A[a
a:pack	<K=JCk
a:paga	4F1>Sn
a:pagado	P>aFDO
a:pagamenti	CZbK?A
a:pagar	jKB??;
a:pagare	jCBC=;
a:pagata	'CIKKy
a:pagato	M@ZEBM
a:page	U?7F4_
a:pago	B8LGEe
a:pagopa	oHCFG0
a:paid	IB/LKg
a:pancak	KNIN;g
a:paper	iCID0J
a:par	2OKUAe
a:para	W9H=LX
a:parent	DI<Fl<
a:pari	DIQL@]
a:parish	:KFMXR
a:park	FH6Fm;
a:part	%DaPYK
a:parte	]E[JH4
a:pas	V2[ETE
a:pasa	]JFC0a
a:pasaremo	7NER@]
a:pass	O]HV8O
a:passano	HIUG6c
a:passe	U9[HAI
a:passport	HG@G;g
a:passé	WFSBY?
a:past	EIOJ<^
a:patio	FF>I:j
a:pay	l:,SIE
a:payer	ZUA=:X
a:paying	9NHISg
a:payment	[0UDYE
a:payroll	ILINaD
a:payé	;IHMJj
a:paz	WE;];L
a:penalty	aK=JAI
a:pendiente	bAKNNA
a:penny	bNC^F=
a:pension	;K>A_Z
a:people	JLBYa?
a:per	8NDJFi
a:perché	[DKY2L
a:period	RHCC>b
a:periodo	a<TRGF
a:permitt	HJNK>a
a:pet	aAWJJ>
a:petrol	]J^MC?
a:phone	L:aXI8
a:photo	MF^J;K
a:piano	DM@G_O
a:pick	9L_Y9A
a:pipe	=I=K^N
a:pièce	>M9>fJ
a:più	RB0]3X
a:plac	LLaH[@
a:place	fF8BTK
a:plann	<G?LeI
a:play	=IeGa:
a:plaza	R>4A0m
a:plazo	Q5aD6N
a:please	c?H8];
a:plot	DHCL@g
a:pls	t>?<U+
a:plus	f<IW?D
a:pm	3==Na[
a:podremo	<GN:cG
a:poi	T9WUNB
a:point	=LQIEb
a:policy	AG[[]:
a:polizza	VH=P@^
a:pop	[^FK@D
a:por	G/RO2g
a:porque	AKONa;
a:port	DL@L=i
a:porta	>IWEh4
a:portal	AI7J^Q
a:post	B?JMVZ
a:poste	BNUZA<
a:posto	CJ>JXS
a:pour	HR1YJ^
a:pranzo	DG@F>i
a:prei	AIOB>]
a:premium	K9EBTa
a:present	a?DG?T
a:presso	]E9@TH
a:prezzo	=XE=VW
a:pric	DK5FAj
a:price	1V[AKQ
a:prij	SIW86_
a:prima	^AP7EM
a:prime	JKFNMa
a:print	;FaR.U
a:prix	<JLS:Z
a:prize	]I?K>O
a:pro	EKAZ;a
a:prochain	_?1L<f
a:property	XDbJB@
a:prorroga	MMeIN>
a:prosegue	AHd]?:
a:protection	@>8BDo
a:provid	6FUITS
a:préavi	IHbBDC
a:prélèvement	=_9DHS
a:présente	EKFLLc
a:prórroga	AYbFFA
a:pt	IIAb?H
a:public	hGWJB5
a:puis	IEXB@U
a:pump	6L9ICl
a:purch	?KMOOb
a:purchase	1ZFKBa
a:put	UTR7LK
a:può	WKM<6[
a:póliza	bDRHAH
a:quai	JMEL?d
a:quarter	=NQMAb
a:que	YCK/XS
a:queda	S@M;E_
a:quel	NKj6E8
a:quello	HIg??A
a:questrade	DIKMMa
a:qui	T@5T7Z
a:quien	?K>F:k
a:quindi	7DKABe
a:quoi	UGJDd8
a:quot	dNMMGG
a:quote	CK@LEf
a:r	L^XA8G
a:rain	BJ?K<h
a:rata	QW=YFF
a:rate	V?^E;H
a:rather	]GYQ5H
a:re	U?NJBS
a:reach	.IlG6N
a:read	JH=EIf
a:ready	bIAODG
a:reason	FLLHaE
a:recargo	V;:A>U
a:receipt	GE3FaM
a:receiv	&A>IA~
a:receive	8G^CAL
a:reception	GKKJ<a
a:rechnen	ZEACR;
a:rechnung	aL]D;C
a:recibo	?S8TCY
a:reconduit	>GU_?F
a:record	GI?JBi
a:refund	?HJ;^X
a:reg	ZLDG>T
a:register	:BZ@[L
a:rehearsal	=EFL?j
a:rejeté	B8HMKi
a:reken	IaA=<U
a:releas	[J9JBY
a:release	^H?GBO
a:remain	g=:[9?
a:remov	EN_I?F
a:renew	+N^aMD
a:renewal	QTPg49
a:rental	KHCMMa
a:renueva	:FXT>R
a:reopen	7NLMDn
a:repair	?LKHCa
a:replace	;LROLb
a:report	QH^F3P
a:request	AG7KFm
a:requir	<F<IcJ
a:requirement	:OANJi
a:rest	mY5>d"
a:resta	?[:g7<
a:reste	7Y<C>e
a:result	^DQE4K
a:retail	JMJNIa
a:return	E:M=Cd
a:review	ZKGM@P
a:reçu	:FSHSZ
a:rien	9WgX5B
a:right	RC^:NB
a:ring	LE;:+t
a:rinnovata	CM;dCW
a:rinnovo	LKBDGc
a:risulta	JFAJIe
a:road	KJMK:a
a:room	8C8EjD
a:rosenmontag	FJ>Kg@
a:route	BG7aj4
a:rs	hB1C6I
a:rt	FKJNKa
a:run	HKCLi;
a:runs	AK]:c<
a:régler	iMHI=:
a:réglée	.CBLHt
a:résiliation	HZU@HK
a:résilié	_FO;FL
a:s	JZWD-R
a:s'il	aJCGM@
a:sa	RG9C9h
a:said	0@7F4~
a:saint	AKDN>h
a:salary	5FFKDs
a:saldo	DO:SBa
a:sale	PFNI-Z
a:salida	BIJHaC
a:salle	6?5CgH
a:salvo	@FaO=J
a:same	CUVC?W
a:san	9E:FDe
a:sans	D;@<Ud
a:saranno	>HA?@h
a:sarà	a7T;TA
a:sat	<LAF5l
a:saturday	;L:JYZ
a:sauf	EHb:GF
a:save	9G8G:k
a:says	WJ<IBa
a:scadenza	LMDIIa
a:schautag	CKENIa
a:scheme	HMFaC?
a:schon	8E@D;o
a:school	HBH?t4
a:schreiben	^G[NG9
a:schriftlich	<G0[g-
a:schrijven	-r6Y4:
a:sdd	AcHJ;B
a:se	EHX@OU
a:season	;L9YDh
a:seat	YE46_G
a:sec	EKILIb
a:sech	BHK;Cc
a:second	A?=E<i
a:seconda	PW>IGV
a:security	KOeJY8
a:segunda	[IFI^=
a:sein	Z:9a]4
a:seis	:=PZ?X
a:selbst	?Z?=cL
a:sell	_N]IH6
a:semana	C?=BVa
a:sempre	DWaI@C
a:sender	II=HYS
a:sent	FF5BUb
a:senza	VDRS/P
a:sera	eP_LD/
a:seront	K;K_CP
a:serv	AJZLa:
a:servic	>IaKHO
a:service	:AeAPJ
a:set	YIMA?[
a:settimane	=ATGUQ
a:settl	0C@J<q
a:seul	>IaBLM
a:sgd	]I:M=J
a:shall	ZE]5X4
a:sharp	IL=L9l
a:she	eHVB5@
a:sho	FLJLDa
a:shop	^EdHV.
a:short	8K9I[^
a:should	FEPF@_
a:shout	;MUK<a
a:show	3A1=Qt
a:shown	QI;KC]
a:shut	IG[K8K
a:si	E7OWGW
a:siamo	AD?F7n
a:sich	CCVK<X
a:side	ZK;I<V
a:sie	5OW[DN
a:sig	?KIOMe
a:sign	MFW=RL
a:signature	AC5D_^
a:siguiente	41]==]
a:silver	:KXH;Q
a:sin	;4H)Yc
a:since	O<ZFOK
a:sind	6BUWJW
a:sinon	ED6aTN
a:sister	CI:ICj
a:sit	fFAJBH
a:site	6YREUO
a:six	;HaJPW
a:skonto	gHBJDA
a:slip	^IPD?N
a:slot	JLa6BW
a:sluiten	[B=Fa=
a:small	NJ?KD[
a:sms	ZI>A[F
a:sneek	BE@NDl
a:so	GI;:^_
a:sofa	NL@JaL
a:soir	9DaPW6
a:sola	EJjKI:
a:sold	SLIFc6
a:solicitor	lKFMJ4
a:solo	);a5Bi
a:some	?K>IEg
a:somebody	SMT?d1
a:someone	NKA?aL
a:someth	@KJJN^
a:somme	^VC<]<
a:son	3H7@Vo
a:sono	WCYU9?
a:sonst	>D:]PV
a:sont	OF6VaF
a:soon	;J?I?h
a:sorry	IG;H?f
a:sort	TGPG5U
a:sospesa	]ADE?Q
a:space	>MHMaV
a:spese	fGAE@D
a:sport	?J]Eg7
a:spring	2VDD:e
a:spätesten	NO_GN?
a:st	LICK:c
a:staat	fA09a:
a:staff	>L=L@n
a:stamp	SI;HSW
a:stand	i;RU,>
a:standard	AF_F9L
a:start	XDJC"]
a:stat	?NaKZ@
a:state	8M=KFi
a:statement	EH9IDj
a:station	_KPE9N
a:statt	<;6BFn
a:statu	<DUH8Z
a:stay	LQf5S=
a:stehen	BMDLEb
a:steht	>FDJDi
a:stilzwijgend	DGnFD1
a:stock	;L?F@l
a:stopp	9?EBaa
a:stopt	YE:c>@
a:storage	YEUL?I
a:store	V>ZC^?
a:storniert	<KJLGf
a:straight	KK8IJk
a:straße	9D;F;n
a:street	<J5I<p
a:strom	VC@C@V
a:stroom	f=KCAF
a:student	QG=K>f
a:studiedag	EKEJ8j
a:studio	>H9J=m
a:su	+P?DhR
a:sua	<A2E@p
a:subject	>K5KBn
a:subscription	GaaCH?
a:suit	lEAA9=
a:suite	CYD[>S
a:suivant	AVALCa
a:sul	P@4CKa
a:sulla	FdNC8I
a:sum	l92G>=
a:suministro	eIBE@C
a:sun	AMAL<l
a:sunday	GIBK:e
a:supply	TGFE@[
a:sur	Da94DZ
a:t	R?,D2g
a:tag	aC=Y7F
a:tage	;G<H=s
a:tagen	;DCKIh
a:taken	G/5KWd
a:tap	]LFL<V
a:tard	_<M^B<
a:tarde	e=;?6M
a:tarjeta	Oh0;Q@
a:tax	FOH@@b
a:te	KR8[UJ
a:tea	XG;H:[
a:team	8HFKAh
a:tell	9EFaOX
a:teléfono	;H[Q5L
a:ten	UA<DWP
a:tenancy	1L=JGo
a:tendrá	:H@GX[
a:tenzij	[HT?AG
a:termina	Ac/HKK
a:terminant	GS?KJV
a:termine	QBZ89P
a:terug	2EXVZT
a:text	<GXGLW
a:th	b8IK=K
a:thank	OAFF<_
a:that	SBbRT8
a:that's	c=IWIA
a:the	cAMLJL
a:their	]FOV,J
a:theke	kI?DG4
a:them	LCQ4F]
a:then	]Ek?H2
a:there's	@>2XWa
a:thereafter	M]^KF=
a:they're	5JVHC]
a:third	@LCNKh
a:this	K2OH1b
a:three	0=J8Ua
a:through	3a"E7z
a:thru	HJ:MFj
a:thursday	TLEK2e
a:ti	CW<B>_
a:ticket	GAH<Of
a:tiene	B@LAAa
a:tijd	YFaDM;
a:till	%EJXiD
a:time	PD^?KK
a:to	MC?MQb
a:today	9E<MAm
a:todo	-dHZ:G
a:together	?dFLEN
a:told	SH9C;^
a:ton	VFUY>C
a:top	a6XE:N
a:tot	<B%XBo
a:total	K<FD:]
a:toujour	<JDKJi
a:tout	B>N=Gb
a:trae	<D?Gh?
a:train	>F;@Uh
a:transfer	?IIKDh
a:travel	>M6KaL
a:tre	7AI=XZ
a:troi	:NQB?h
a:tu	AhS77F
a:tua	8APHDg
a:turn	3O:a9d
a:tussen	<A5CYV
a:tutto	SXX?UA
a:twee	S@M=QS
a:tweede	]XAH9M
a:twelve	=IM^?V
a:two	(<H;Ya
a:type	KNGOKa
a:u	:-[AJe
a:uhr	32EMpB
a:uiterlijk	XG[E6S
a:um	5?AHQa
a:un	"EX@4n
a:una	F4==Qf
a:unas	IIILGa
a:und	ZBaI>L
a:under	UE^@4J
a:une	BWN3Ha
a:unit	RA]D0N
a:unles	aF{5G#
a:unpaid	MT@KHU
a:uns	G<.T[Z
a:unser	cKAFAM
a:unserem	hBU>A8
a:unserer	>N@D[a
a:unten	a[HF>;
a:unterricht	DLAF9j
a:untersuchung	@HMMKc
a:until	[E-SRa
a:up	]9A:JY
a:upi	+R]H>X
a:upstair	EMHK7h
a:us	HVYO<O
a:use	RU/GU_
a:used	BI^F4U
a:using	Q>1FgH
a:usted	3>XB8a
a:utc	DKIL;_
a:uur	%51DwE
a:uw	LSA9ZR
a:v	;BAI4v
a:va	[=O8EO
a:valable	II;LHi
a:vale	=@Q[.a
a:valid	=JGIGa
a:valt	UCdH<8
a:van	gYIC=G
a:vanaf	TC?CNW
a:vanzelf	DclHJ-
a:variable	7HeJJC
a:vast	WGDY,a
a:vat	,6q@@3
a:vehicle	aHNG=Q
a:vereinsheim	XB?EML
a:vereinskonto	kK@?C<
a:vergo	EIILMb
a:verkauf	@HFMCe
a:verlengd	=?WR9S
a:verlengen	AJ_E]:
a:verlängern	BLK]U7
a:verlängert	ACQP>Z
a:verlängerung	@IaY7?
a:vermeld	dKHKI>
a:verrà	jALAW1
a:verso	RF=Hg8
a:vertrag	VH7aCX
a:very	bI?I<S
a:vez	=[:H>Z
a:vier	<DKEaO
a:vieren	>@6EeH
a:view	OH@M@[
a:virement	Q::B=[
a:visa	*_.F:b
a:visit	6KZJWL
a:voi	6L:aSO
a:void	JG,=>p
a:voldaan	F=EC9e
a:vollständig	7JDH@o
a:vom	O^@EME
a:von	Na@>IP
a:voor	BMK&Id
a:vor	%ON[Da
a:vorbei	4DfDPE
a:vorher	6Ek3[2
a:vorliegen	FF4^MT
a:vormittag	CNKNMb
a:vos	]:GGEN
a:votre	_U"QZE
a:vous	cWa7L9
a:w	BITF;]
a:wait	bJUC4A
a:walk	4FUKcN
a:wall	CFDL?e
a:want	RE/ZG_
a:war	5T:G8m
a:warden	ALcGAE
a:warm	CLCCh=
a:was	<>FB4v
a:wasn't	ANGOIf
a:water	9CME-p
a:way	UL9L<c
a:wdl	EKKNLa
a:we'd	UESI;P
a:we'll	Q^R=LH
a:we're	Y@5I;X
a:we've	4DLDWa
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TNI*a
a:weekly	:IVILU
a:weer	;7aT5b
a:weg	S?a?(R
a:wegen	RK<E3h
a:weggooien	FIDKGb
a:weil	@aT_@8
a:weiter	7BaV5L
a:weitere	WS;O:S
a:weken	AB@ENi
a:wel	ABBKBi
a:welcome	@E/Fb]
a:well	PH9I8f
a:wenn	>HYK@X
a:went	?HBNEk
a:werden	/4NDaV
a:were	9F4H=x
a:werken	BIAL;k
a:werkstatt	@M?HYa
a:weten	:HVC_H
a:what	/Bf?FX
a:whatever	<GaK_8
a:when	a:g?.?
a:where	>M]@aC
a:whether	PK1,pL
a:whichever	6GTD4d
a:while	=J<J@r
a:white	<KC@^a
a:who	mH/EL>
a:whole	dE>GCE
a:wie	@D^AVH
a:wieder	Q]KQ#R
a:wij	LSH5XS
a:wil	YHb??=
a:will	WIaFH@
a:wilt	EK>aJR
a:wim	KMB]<U
a:window	mN:F4F
a:wir	EG5aTV
a:wird	J6THDX
a:wish	2JKTQW
a:with	2QO;Xb
a:withdrawal	2AILAs
a:withdrawn	aJLLFF
a:within	6K1JQt
a:without	RYV5a>
a:wochen	>HiA<I
a:won't	D;Qj?G
a:worden	9ALGCe
a:wordt	R+aXS;
a:work	)IV?S^
a:worth	:EKK=k
a:would	oEMFD7
a:wrist	EN>M^P
a:write	/Da54c
a:x	CA99Ir
a:y	HKdNAG
a:ya	1XFa.Z
a:year	?9bY8P
a:year's	UKUZ@A
a:yearly	;aAAe<
a:yet	iHKK>=
a:you'd	QET;WK
a:you'll	=?kA]=
a:you're	C[<_FU
a:you've	Z@G;BS
a:your	OOPJ@U
a:zaal	DI?Eo3
a:zahlen	;]AAH^
a:ze	:GU8WK
a:zeggen	eI>XD@
a:zeit	RE/S2d
a:zelf	6Z<FJf
a:zijn	W6;ROO
a:zit	EDXa:D
a:zonder	:EgEEB
a:zu	[S7IQL
a:zum	OC-Y+l
a:zur	FD6ZXJ
a:zurück	*F4JlR
a:zurückgegeben	BAJNHg
a:zusammen	9EMNOa
a:zwei	J>M47a
a:zweite	CM@[f9
a:zwischen	7B3@^M
a:zł	e25:-C
a:{x}	GG"KW~
a:¤	[PFG9[
a:º	9>dDKE
a:ça	aFYH@:
a:è	>FA12~
a:échéance	>@JNIg
a:été	6:MFEl
a:être	MDNa2C
a:über	:KSFL^
a:überweisen	nZBA</
a:überwiesen	@=CKKi
a:übrigen	;A7DRa
a:⏎	h3R39J
aa:! !	4A9IOm
aa:# #	JI:EHa
aa:# %	M6]@.W
aa:# .	6J2UlM
aa:# :	"<OImT
aa:# ;	WF>LYE
aa:# a	;:R=fH
aa:# ab	8fDJ[;
aa:# actual	HMLOIa
aa:# af	@fBBF>
aa:# al	IZ:Jf8
aa:# alle	ME<HPW
aa:# am	*=S@aS
aa:# and	P=/YaG
aa:# anni	@>JF=h
aa:# at	9K=IaO
aa:# b	MI4K6j
aa:# betaald	4MKONn
aa:# bezahlt	5JKMMk
aa:# bis	bB6=WF
aa:# by	Zc:FZ2
aa:# c	8EQK@]
aa:# cr	<=LMIn
aa:# days	O9CD2j
aa:# de	T^4U8R
aa:# dr	WIIL=W
aa:# due	PLFL<Z
aa:# dwarka	EJJMKa
aa:# e	FA4YZL
aa:# each	l@aKA*
aa:# en	8@8B[T
aa:# eur	]46A'W
aa:# euro	T[M2JK
aa:# f	;GVHQQ
aa:# for	g<+Ag5
aa:# from	aH4?8a
aa:# gal	INKOHa
aa:# gb	<GUD:W
aa:# goes	=cEFV?
aa:# h	'6CKrC
aa:# heur	?H>_SF
aa:# hora	<J]EWA
aa:# hour	=LT]BJ
aa:# hrs	EA,FRa
aa:# hs	:EV]_6
aa:# in	b9,Bh4
aa:# is	FB5EPh
aa:# katja	DIFNm4
aa:# kg	EKEIFc
aa:# km	9BKESV
aa:# kr	Y87A8O
aa:# kwh	:I.LB~
aa:# kč	a55>/I
aa:# l	>I?MGk
aa:# litr	HKLNFc
aa:# m	BHEL7k
aa:# maanden	GGCJAd
aa:# mese	IDGKFa
aa:# min	8JBL@p
aa:# monate	ECQ=SZ
aa:# month	RBBR:a
aa:# more	fFDNJ@
aa:# no	EOLMf>
aa:# noon	JNTN9Y
aa:# of	U@8H:a
aa:# off	MH=KCb
aa:# on	aP0LFK
aa:# open	pDGI@3
aa:# or	>KZYCZ
aa:# p	9E1EaP
aa:# pagata	-GLLLr
aa:# paid	-GKLJv
aa:# payable	aIJMDE
aa:# per	N5[=]D
aa:# plus	^V=GL?
aa:# pm	5=?N]X
aa:# receiv	1GLMIo
aa:# service	>KZNKL
aa:# sho	FLJLDa
aa:# tage	=J=I>p
aa:# te	<HGIEl
aa:# till	0H5JgL
aa:# to	5T%LEm
aa:# tot	?E>REa
aa:# total	AKNNNd
aa:# u	I:#Si@
aa:# uhr	63FNkE
aa:# und	7B3@^M
aa:# utc	DKIL;_
aa:# uur	"53EqJ
aa:# van	<2GLBt
aa:# vat	06w@B*
aa:# will	_?0WZE
aa:# with	5H5LYY
aa:# x	CHGNAg
aa:# y	HH:H]H
aa:# year	<C[<2S
aa:# you	9JVLIZ
aa:# zł	e25:-C
aa:# {x}	OU8F:T
aa:# ¤	aL>E6W
aa:# ⏎	_R7C6R
aa:% #	.D>NJs
aa:% .	KAYE?N
aa:% de	aE?IAN
aa:% skonto	hHBJD@
aa:. #	YM>@FT
aa:. after	]NaLF7
aa:. ask	7JKJ;e
aa:. m	FI6JaJ
aa:. no	Q>PA:Z
aa:. please	4McL3[
aa:. thank	dFDNLD
aa:. this	fGCLJ>
aa:. you	M@E<,f
aa:. your	G>ND8[
aa:. ¤	^;@O2P
aa:: #	<8LGa[
aa:: de	KODN=j
aa:: no	WL?E;T
aa:: une	?I5B9o
aa:: {x}	XZ:CZD
aa:: ¤	aaNO-8
aa:; #	QKSL8R
aa:; after	GKNV[7
aa:; de	AA6d=X
aa:; from	KLFG<^
aa:; if	KZZA6S
aa:; in	8?SUXK
aa:; no	;E6C?p
aa:; otherwise	YLS]76
aa:; si	QIXb:4
aa:; we	XJ1@Jc
aa:; we'll	4KUK;d
aa:; your	MG?HDZ
aa:a #	>5*CcS
aa:a day	bMRI_1
aa:a free	>K?@?j
aa:a further	SHjLO4
aa:a la	XGTZU4
aa:a las	O4W_V:
aa:a m	:HbGMG
aa:a month	bDIURB
aa:a new	CDlC5@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	ZJ]UE6
aa:a {x}	">(G<~
aa:a ¤	EY=UBZ
aa:a été	A<?HHn
aa:aan de	hI?@0R
aa:ab #	A;2;@l
aa:ab .	ZI_SV0
aa:ab und	@a?IJY
aa:abgebucht .	7mFMH5
aa:ablauf {x}	LMEJ=g
aa:about #	GL<MaM
aa:account #	cHNNJ@
aa:account .	?H[IaH
aa:account is	=aFLIO
aa:ach deposit	:HMNOe
aa:af .	]SN9HH
aa:af van	:bIIKD
aa:afgeschreven .	a2HMIK
aa:after #	KH9GJ^
aa:after that	LGXWS?
aa:after which	KIYA4U
aa:again .	3G2I<w
aa:again on	GLNOKa
aa:agre .	Y=ALKR
aa:ahead .	9=VKFh
aa:ahead of	DOJOJc
aa:al {x}	+D#I2~
aa:all day	@N;MEj
aa:alle #	+:7>~+
aa:alle ore	AI/ADk
aa:allow .	GM@ODc
aa:altri #	ZH]UE<
aa:altrimenti il	JLAGd8
aa:alway .	eHDM?@
aa:am #	YH<IUL
aa:am .	,F+HbP
aa:am at	JOCOKd
aa:am to	HL>M0w
aa:am {x}	_ZN<*M
aa:amount ¤	;GNNOf
aa:an .	2B0X]Y
aa:an dem	UKB^F@
aa:an den	<K=DaN
aa:an der	jG8?J6
aa:and #	P@5FYP
aa:and a	2GPHQY
aa:and again	DJENGc
aa:and are	>KWMEb
aa:and between	KMCMMa
aa:and bring	_IaLS2
aa:and come	CL@NIe
aa:and ending	IM;ONf
aa:and ends	LN9NHj
aa:and get	1G8E:s
aa:and i'll	bG-X5J
aa:and no	TIk]>1
aa:and not	^NaID2
aa:and noth	VH]D;C
aa:and open	DOJPOa
aa:and our	6K:MEq
aa:and pay	DKCT6f
aa:and reopen	@NLNEg
aa:and so	dcVMD.
aa:and that	CLJLHb
aa:and the	Z8aA"N
aa:and then	FWdF[5
aa:and there's	QK9[[C
aa:and we	L@NW,]
aa:and we'll	N-+MNi
aa:and we've	>L=NHk
aa:and will	.GWE8b
aa:and you'll	9HZ?aG
aa:and your	aIS0=M
aa:and {x}	TP5J0j
aa:and ¤	bU9KLC
aa:anno .	EBKF?^
aa:another year	ALcTS6
aa:any time	9L>MYU
aa:app .	aLCIV8
aa:apply for	<NbMIL
aa:approv .	?OEOId
aa:are coming	BNBDbG
aa:are not	9N3HJo
aa:art .	JJeMB>
aa:as alway	XH?M>Z
aa:as it	@NeKG?
aa:as its	aJfGH8
aa:as usual	T^7J?J
aa:as you	@=/<Lx
aa:así que	=B>KCo
aa:at #	-=WGgB
aa:at noon	9J:F_X
aa:at the	Q@QERM
aa:at ¤	0<LWE^
aa:atm wdl	EKKNLa
aa:au plus	_<N^E9
aa:au soir	9DaPW5
aa:au {x}	GG"K<~
aa:auf #	HKCNKe
aa:auf das	dH6>7S
aa:auf dem	j>25<D
aa:auf ihr	4@BJJn
aa:auf ihrem	.FFGEq
aa:auf unserem	mDC@E4
aa:aus .	F;Z9GU
aa:aus dem	GKFNHe
aa:aus und	LKeJK>
aa:avant le	UIbK<B
aa:avoid a	UI?DGU
aa:away .	>GXAMZ
aa:año .	FFgZM3
aa:b .	a<:FQE
aa:back .	0A9<ee
aa:back on	cF=C9J
aa:back to	YCHBf8
aa:balance #	6IELJk
aa:balance ¤	3BELNo
aa:bank transfer	DLNMGa
aa:be cancell	qLE@I2
aa:be charg	0fPV=:
aa:be cut	aNKNL=
aa:be offer	KM_=T<
aa:be paid	>KCJ]Q
aa:be renew	BMA_;Y
aa:be sold	[N;K_6
aa:be taken	P6:PXX
aa:be the	RLXaF5
aa:be ¤	6?BMMp
aa:beantragen .	;IR?Ia
aa:because of	4H5I?u
aa:because the	XDiCQ2
aa:because you	<EKHKg
aa:bedarf .	HNiJL;
aa:before .	QI@AH^
aa:before then	YIaK?A
aa:before you	PJ]Ia5
aa:before {x}	UN>NEa
aa:beglichen .	9KCHGk
aa:bei der	XH<Ub,
aa:bei uns	UC4ZPK
aa:beitrag von	EGLKKa
aa:bent u	CJhBB;
aa:berücksichtigt .	5J:B4q
aa:betaald .	fNBCL=
aa:between #	P?0E]L
aa:bezahlt .	;IeICR
aa:bij ons	AE7NOa
aa:bij u	DI@IDe
aa:bill ¤	:ELGFj
aa:binnen is	^GHaV2
aa:binnen zijn	ND=RLS
aa:bis #	cC6=]?
aa:bis zum	HMBMJf
aa:bis {x}	JD7DKp
aa:bisogno di	GK_H@J
aa:bleibt die	GEEKFa
aa:book .	SE<KAW
aa:both days	FNeL^5
aa:bring a	;IJ?i7
aa:bring it	VL?MWI
aa:bring the	^I>KQA
aa:bring your	PC?H>Z
aa:british gas	:ELGFj
aa:brought forward	@KLMKa
aa:busines check	?MNOO]
aa:but your	?L@NIg
aa:by a	?MDKXV
aa:by and	KM@MLc
aa:by bank	>MOOJd
aa:by direct	4eaJJ8
aa:by phone	PJYQ;M
aa:by the	(IEG6x
aa:by then	uJMLC)
aa:by your	=FEMLj
aa:by {x}	TAMG%b
aa:c #	ALHNJe
aa:c .	:HJNAd
aa:can be	6KOD[W
aa:can have	GOF@bP
aa:can you	3JGLaT
aa:can't come	DM6Dag
aa:cancel .	AH>bQH
aa:cancell .	aH>;9Z
aa:card .	7GUOa@
aa:card on	XMaMN;
aa:card payment	<<FGGf
aa:card will	DaTHG?
aa:carri forward	FJKLKa
aa:carry on	BJYTV?
aa:cash or	hMKLC=
aa:cash to	WI<GCN
aa:caso contrario	H@VUY>
aa:chang .	MI==_T
aa:charge .	a@@c;5
aa:charge your	V<AVHQ
aa:check #	<GINGk
aa:check ¤	>LNNN_
aa:cheque #	>LIMJg
aa:chf #	2aO?DW
aa:child .	6NHMab
aa:chinese new	LNAMLd
aa:clinic #	>F?IYO
aa:clos .	TH]Fa3
aa:collect ¤	acJNJ4
aa:come .	RN>CWT
aa:come and	>KdK6M
aa:come first	<KRLPV
aa:come off	]SUIG8
aa:come to	'E_J=V
aa:comme vous	@XaKKD
aa:como muy	hA?DG=
aa:con #	LX_I7E
aa:con el	KH]IP@
aa:con la	<EaJT?
aa:con un	EEGS>a
aa:cost ¤	9C<LGt
aa:costa #	EAYG?X
aa:credit #	>CELJh
aa:cuenta de	aEIJBH
aa:cut off	YM>NL[
aa:d #	BKDLFc
aa:dag .	9H@A]Y
aa:dal {x}	YK7HWR
aa:dalle #	LC:ENZ
aa:date .	UK:JGT
aa:date :	EMBNJf
aa:date due	BOOONa
aa:day .	TDJ=1^
aa:days .	ZK@KAO
aa:de #	+a7L_V
aa:de baja	aFG:9S
aa:de balie	fJA?7P
aa:de bus	SFZY3H
aa:de la	[2KRFO
aa:de laatste	=[aH@9
aa:de quoi	SNCHa8
aa:de siempre	[EBXa5
aa:de stroom	aFLEGJ
aa:de su	BK>CYZ
aa:de visa	EECMDh
aa:debit .	JHbMKB
aa:del {x}	SK3HBk
aa:dem konto	g?;:BD
aa:dem sie	>KC_GO
aa:dem uns	EGLKKa
aa:den betrag	]@LFEM
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_G<
aa:der theke	lJ@D3;
aa:di #	LJENLa
aa:did not	FN<GFj
aa:direct debit	.k[G>9
aa:do not	R]>GWJ
aa:do noth	;K7K:m
aa:do {x}	JKNNEc
aa:does not	;OdNNQ
aa:door .	:EG9fP
aa:door open	@NEOGd
aa:dr .	@KFM>h
aa:drei monate	KMe>KB
aa:dublin #	IMGL,t
aa:due :	BOOONa
aa:due date	UH@IDT
aa:due {x}	SK?K:a
aa:dès #	CI?JaF
aa:e il	;AUG9b
aa:e non	:BUW;P
aa:e poi	HJaKBJ
aa:e si	EEI?5f
aa:each month	hSINN0
aa:een jaar	=7D^1a
aa:een nieuw	JIGLAa
aa:effective date	KL8MNj
aa:ein .	Pd.:a3
aa:einer kündigung	HNiJL;
aa:eingegangen .	1J=I>s
aa:eingeht .	bIFY?4
aa:eingezogen .	VU:EGD
aa:el suministro	bKDHDB
aa:el {x}	aL@QKJ
aa:else can	JOF@cJ
aa:en #	XQ7@NN
aa:en daarna	EGhJK@
aa:en dan	YLcA3B
aa:en de	XIAC@W
aa:en een	INEMCg
aa:en el	,=ZFUU
aa:en la	PU*8cG
aa:en ligne	^KD]A9
aa:en met	HJ3K>r
aa:en su	8W?E^R
aa:en wordt	BBl<9@
aa:en {x}	ZP<B"a
aa:en ¤	hGKDM?
aa:end of	HKfZ?4
aa:ends .	5HPT>W
aa:ends on	LM8MIj
aa:entre #	@FDHWQ
aa:entre las	HH:H]H
aa:erhalten .	JJ>?Jf
aa:erhalten sie	KNbNJ?
aa:es einer	HNiJL;
aa:et #	>CCHTV
aa:et la	@EbHBR
aa:et le	XaLH1E
aa:et on	SMJa:B
aa:eur #	S6>@aO
aa:euro #	FJINJc
aa:euro .	^YR>7C
aa:even if	TN?La=
aa:f #	MK<J9j
aa:fail which	SIVWY"
aa:fall away	1I_JCU
aa:faute de	SNCHa8
aa:fee #	@KHMNc
aa:fee .	AMIJ?c
aa:fee is	LN@UJZ
aa:festivo .	HE>GAf
aa:fin de	8ZPBXI
aa:follow .	aK?KEO
aa:for #	QHWTb9
aa:for a	@EdIIR
aa:for another	<BST7Y
aa:for chinese	LNAMLd
aa:for christma	OL;MFd
aa:for good	?IPKFX
aa:for the	Q3NaPL
aa:for you	QG[aX0
aa:for your	PX8D5_
aa:for {x}	DNJOaH
aa:for ¤	^U#Qa3
aa:forward #	;FIJHi
aa:fr .	PB=K?g
aa:free .	7H7@_X
aa:friday {x}	JLHMEd
aa:from #	&C.HZ]
aa:from the	F1fF>P
aa:from then	IKPG<V
aa:from your	7?MEDb
aa:from ¤	:D5IEq
aa:fällig .	w7]G2%
aa:für #	JA7QJe
aa:garanti seront	eMFSD9
aa:gas bill	:ELGFj
aa:gebunden .	@FF?TX
aa:geht es	BKd=Q7
aa:genehmigt .	<G?KIh
aa:geschlossen .	<J7H5q
aa:get a	7KAHWa
aa:get the	4J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8FQ>4k
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	XLOI[=
aa:goes back	QCGDd>
aa:goes to	jFJCa'
aa:goes up	:EINLl
aa:gone .	=K>BiP
aa:gültigkeit .	HGdHC=
aa:h #	#3=RKi
aa:h .	PBTQa7
aa:h salle	GLFLh:
aa:h à	DJAI=h
aa:haben wir	66/<6|
aa:half term	@GCL?k
aa:hall .	/E:K[V
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AJn
aa:hasta las	MO:NLi
aa:hasta {x}	9HDMJm
aa:have a	YOJI?R
aa:have been	ZI*DIa
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dI=?QA
aa:hc #	>OHOKg
aa:hebben wij	7KHNJk
aa:heur .	@IAaUA
aa:holiday .	TK=ILR
aa:home .	dH8GRA
aa:home loan	CMKNIb
aa:hour of	EOX^B=
aa:how many	ALDCdE
aa:höhe von	9?JMGj
aa:if that	[M?G?P
aa:if the	JH0I6n
aa:if you	^OJMc1
aa:if you're	WH:GKR
aa:ihr konto	4@AJIn
aa:ihrem konto	SW@D<J
aa:il contratto	[GSL>L
aa:il nostro	BIBF@j
aa:il {x}	a8T]%L
aa:im büro	XGW<6U
aa:im monat	HF9LMj
aa:importe :	^<FLHK
aa:in .	BDP?cL
aa:in a	ZG5IKS
aa:in by	SL=MUM
aa:in caso	H@VUY>
aa:in de	R=Q4]F
aa:in den	^E>U9P
aa:in der	-C3aUU
aa:in höhe	9?JMGj
aa:in our	aENJBE
aa:in the	,BKN[a
aa:in uw	<GTG:a
aa:in via	BMBG8i
aa:in your	[F)N2a
aa:inc .	EJIMMb
aa:inclu .	ZEG]>H
aa:inclusive .	ZHLa;?
aa:instead of	eD>NJC
aa:insurance #	_>XGF?
aa:insurance payment	=DIMMg
aa:internet transfer	?MNOO]
aa:is added	>LHLKd
aa:is cancell	FKME;h
aa:is enclos	EL?NKf
aa:is er	=a:<Ba
aa:is for	YI=L@Z
aa:is good	HN9JDi
aa:is het	^B>F2R
aa:is in	8HUJCa
aa:is no	=M;DDi
aa:is not	WL=HBU
aa:is now	BLANHf
aa:is on	3F6G:v
aa:is payable	9KHK^Z
aa:is renew	=Ma_I9
aa:is the	dEEaB3
aa:is unpaid	>ILOOg
aa:is your	_HKX=D
aa:is ¤	cF;KBC
aa:ist .	fG<E8K
aa:ist damit	;HENJk
aa:ist der	=J;]AX
aa:ist die	]CbF<:
aa:ist nicht	9=GB^a
aa:it .	M88S?h
aa:it back	1BPI[a
aa:it for	8INKHf
aa:it goes	6B4@t;
aa:it in	FL;JWY
aa:it is	<JpJ<<
aa:it on	Qb@MFA
aa:it to	U];BX>
aa:it up	<KYMEP
aa:it was	?LQKEV
aa:j .	8LKNMg
aa:jaar verlengd	KGOE@Z
aa:je #	;KDJ6o
aa:je reken	1aBHHa
aa:k .	5LAIEm
aa:keep the	XLYJa9
aa:keep your	ZKLG>T
aa:konto .	HP7L9b
aa:konto ab	h@KMM<
aa:konto de	3jNNI?
aa:kr #	e<CB6?
aa:kr .	SG@JAQ
aa:kunt u	:H]>?Y
aa:kwh #	=IINKj
aa:können sie	EJY@?T
aa:kündigen wir	kLD;L6
aa:kündigung bedarf	HNiJL;
aa:l #	LOKNCb
aa:la cuenta	Pa8D6S
aa:la polizza	XK@QDW
aa:la póliza	cLDJEI
aa:la salle	ABCJIa
aa:las #	C7Q^^;
aa:last .	WJ@IHX
aa:last day	SEW]T;
aa:last one	GLUG>a
aa:late fee	ECDIFb
aa:latest .	WF-X@W
aa:le #	=A3Hp5
aa:le compte	Ka?@8Q
aa:le {x}	Y^4C)U
aa:les parent	FNGN;k
aa:lo que	:GVDc@
aa:loan emi	CMKNIb
aa:look at	GIEI7h
aa:m #	9E@H2w
aa:m .	#C[DPW
aa:m {x}	YE7G=V
aa:maand .	DFaCFH
aa:maken .	kHKKA8
aa:may be	eLaI=+
aa:mediodía .	DHTCi5
aa:mee .	GLCMAe
aa:mese .	BYa@5E
aa:met #	G?OMB^
aa:met een	?C]5GZ
aa:met {x}	HJ3K>q
aa:midi .	cC77XE
aa:min #	=IKLDj
aa:minuit .	AKeY>.
aa:mit der	7<AXTb
aa:monday {x}	5MLLJm
aa:money in	4MBJZ]
aa:month #	dGJNMB
aa:month .	K;/HIv
aa:month to	GNGb>D
aa:month unles	NOfJN<
aa:morn .	6K<KaJ
aa:must be	AI]K:O
aa:muy tarde	hA?DG=
aa:möglich .	;KK;aO
aa:n #	iD,IB@
aa:n .	YH9K<R
aa:n page	.JGMIt
aa:naar de	OD:BZM
aa:need .	5B9FTm
aa:need do	;K7K:m
aa:need to	N<dC]=
aa:net pay	3KINMm
aa:new one	;GYP>P
aa:new year	LN<MLf
aa:next one	?M^MJI
aa:nicht .	CGG>Ib
aa:nicht mehr	7DY>Cf
aa:niet .	=BP@Cb
aa:niet betaald	YN@KMN
aa:niet meer	:>TZ:V
aa:no .	ICME@b
aa:no hay	CI<Y9g
aa:no longer	"Dm7DS
aa:no need	]?BHYF
aa:no se	J?d6SB
aa:no te	>:HQ?a
aa:noch offen	BMKONc
aa:non ci	6I5]De
aa:non risulta	ELDNNa
aa:non si	IKdVE>
aa:noon .	1IaIVM
aa:normal .	@V;MA_
aa:not a	iMVGA4
aa:not be	+E:Ebd
aa:not take	XN<L>c
aa:noth .	4J<X;o
aa:noth to	5CDNjA
aa:now .	6C>MLn
aa:nr .	HMHNCd
aa:number .	^KKK@R
aa:number of	<O;LJk
aa:o por	PL[Y<0
aa:of #	d=FE6L
aa:of it	NM8YHZ
aa:of rs	aOMOG@
aa:of the	RD@RaF
aa:of this	>MDNJh
aa:of your	<ARa3W
aa:of {x}	gG2NJH
aa:of ¤	a]SF3D
aa:off .	@<^E>b
aa:off the	ODKZ;P
aa:off your	9aXCT=
aa:offen .	@LIOJg
aa:offer to	^MV@U8
aa:ohne abzug	oJILK0
aa:om #	,=-Ov4
aa:on #	?Gh[/F
aa:on .	IE<fHK
aa:on account	fGBNHA
aa:on for	=B_]KH
aa:on it	;KJMCk
aa:on our	MH<LFe
aa:on the	XW3<HW
aa:on us	8G8A?n
aa:on we	@jLNK6
aa:on your	3T=;Lj
aa:on {x}	UA"aBb
aa:onder vermeld	bMJLK?
aa:one .	BL1ESl
aa:online .	WD>FDS
aa:ontvangen .	0:UD<i
aa:onze reken	iBECF=
aa:op .	VBVG=T
aa:op de	I:V>VN
aa:op het	DKEL;g
aa:op onze	mADBE8
aa:op uw	%.>EA~
aa:op {x}	SQ@I6]
aa:open .	DA=J7i
aa:open again	7O>NJj
aa:or by	@LLC[U
aa:or in	aN][97
aa:or it	=GHBaS
aa:or ring	bMGJHI
aa:or the	KTLUc;
aa:or we	OJ9Dk,
aa:or we'll	bNLM=C
aa:or your	TBPaR7
aa:or {x}	8JGE9r
aa:ore #	-1*J~5
aa:otherwise we'll	NI]UE?
aa:our client	bN[H>;
aa:our last	OIDH?X
aa:our standard	@K5LNp
aa:out .	OIXF@O
aa:out of	@LNNEa
aa:over .	8Ja=aO
aa:over te	c[JI@4
aa:over to	;MMNJ^
aa:overmaken ?	gKHE:A
aa:p .	6D0AUd
aa:p m	;I?IaH
aa:pagato il	5LgMKC
aa:page #	Y?9F:Y
aa:paid .	[LBJ?L
aa:paid by	CIdNJG
aa:paid for	RM9HEZ
aa:paid in	ALENKd
aa:paid {x}	9NOONg
aa:paid ¤	cHKLBD
aa:par #	9^CIDM
aa:par carte	X5HFEa
aa:par la	FQ>GH^
aa:par le	@B=H=l
aa:par virement	9CGIFj
aa:part of	:L=FbL
aa:pas de	PI_I7I
aa:pay #	9IAKEl
aa:pay the	wJ:<5/
aa:pay ¤	TK>YAN
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	>FKLFi
aa:payment .	aC?M]?
aa:payment by	HGeOO>
aa:payment on	gHMNK<
aa:payment ¤	aMJOOA
aa:per l'anno	BMPY=R
aa:per lastschrift	9hDHH<
aa:per maand	<6[GEU
aa:per un	>HUBIZ
aa:perché il	dM9@AG
aa:permitt .	@LCLAd
aa:plac go	YNIL<Z
aa:please .	bD.ASD
aa:please don't	ULTL?N
aa:plus tard	a=9aF<
aa:pm #	<?FKYX
aa:pm .	LF*[OV
aa:pm and	BO[K]?
aa:poi va	DKmIC3
aa:policy will	^LB^>=
aa:por #	<7aDIV
aa:por la	?GKF<g
aa:pour douze	KV?HD^
aa:pour le	SK@DYL
aa:pour nous	KL=Z];
aa:pour un	CTM_<E
aa:purch #	?KMOOb
aa:póliza .	dDZJC4
aa:que se	XJG?]B
aa:r #	Oa4EME
aa:rate .	WK_NK:
aa:reach us	@NLNGe
aa:rechnen ?	ZEACR;
aa:reken .	+cCGF_
aa:renew automatically	DNa_C<
aa:renew for	<MbaE=
aa:renew it	CJA=[b
aa:renew your	8^>:gB
aa:renouvelle sauf	JNgIJ4
aa:rent #	FMLMJa
aa:rent :	?NiNM8
aa:rent ¤	/=E>af
aa:reopen on	@NMNEg
aa:report {x}	KKKNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	MMaLM@
aa:roll on	>KI_@X
aa:roll over	DN^A]:
aa:room #	@F:Fm6
aa:rs #	6I:KJo
aa:rs .	oH?G86
aa:rt #	FKJNKa
aa:s .	aE9J3Z
aa:same as	ICcNIC
aa:sauf si	JKb?L>
aa:schrijven we	3g7Z6F
aa:se aprobó	AHCL;j
aa:se le	_;XBR>
aa:se prorroga	MMeIN>
aa:se renueva	:GQWBV
aa:se terminant	GS?KJV
aa:sein .	XC,bX;
aa:send it	1IALUk
aa:send you	B_?S9U
aa:senza bisogno	ILaIIC
aa:sera résilié	cI?AJH
aa:service code	>KZNKL
aa:shall be	JMZEZ;
aa:should be	6L>M=l
aa:si intende	LMbYH6
aa:si no	/FZd5B
aa:si vous	:J^Ca<
aa:sich nicht	MLdEHC
aa:sich um	LNZ@LM
aa:sie die	MN>LJd
aa:siempre .	=U7U]K
aa:sig purch	?KMOOb
aa:sign .	FMKM=a
aa:sind wir	EKENIf
aa:six month	?NaK]I
aa:sluiten we	;FCL]L
aa:small busines	?MNOO]
aa:so don't	[F>K:M
aa:so on	P_MOL?
aa:so please	aC_I1=
aa:so that	aZ4@a.
aa:so the	/H;F]m
aa:so there's	:B<NHp
aa:so we	KL=MVY
aa:so you	VL=K@a
aa:so you're	:H=MIk
aa:soir .	9DaPW5
aa:someone else	VOE@_G
aa:staff train	GNHNGb
aa:start of	2M<OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJK>
aa:stop .	>Mi=X1
aa:struck off	@JUJJ^
aa:su cuenta	:VHL@a
aa:subject to	>K5KBn
aa:sun #	GNBMDd
aa:supply will	bMFLFB
aa:sur le	G_=A7V
aa:sur votre	B[?GDU
aa:t #	ZF@KDQ
aa:t m	YE7G=V
aa:take it	MM<:aS
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cE:_P.
aa:tarde .	fCDD8I
aa:tax #	6F>MEo
aa:te maken	lGKKA8
aa:tell us	4HL^UJ
aa:terug .	@I^LGT
aa:thank .	5LIMLk
aa:thank you	I@NGAZ
aa:that .	YFS[;G
aa:that day	OB@IEZ
aa:that is	9IXIBb
aa:that we	ULBCa6
aa:that you	>GVZ?T
aa:the #	oD9J;7
aa:the account	M9WIWR
aa:the app	CJaJEB
aa:the balance	XFb>:6
aa:the bank	DJ?KW]
aa:the book	bL<G<L
aa:the card	U^aGG2
aa:the clubhouse	<NMNe?
aa:the day	cG2B;Z
aa:the desk	2KcJEH
aa:the door	aJ1E6]
aa:the end	HKdZ?6
aa:the fee	]BZIL?
aa:the first	fO=IY;
aa:the full	IHaLHH
aa:the hall	=LHN/v
aa:the house	?KEJ6e
aa:the last	OUH]4J
aa:the library	^HBG<T
aa:the list	PKJE8a
aa:the matter	mLBK@6
aa:the money	?IN:gM
aa:the monthly	@G>NMi
aa:the morn	?LIMSR
aa:the new	@EELBh
aa:the next	:>bQJK
aa:the old	9GZK>M
aa:the other	cL?K?B
aa:the phone	:DiCJ6
aa:the premium	]L6DaY
aa:the price	;HIFaW
aa:the rest	a^:KX4
aa:the same	U_RGS=
aa:the wait	XM_JB:
aa:the whole	dE=GCF
aa:the {x}	GM<NGj
aa:the ¤	_A:T;I
aa:then .	nD?G6A
aa:then it	ALYKc+
aa:then on	TPJG<U
aa:then the	0ChH;G
aa:then you	_JaLE7
aa:there is	PR8SO]
aa:there's no	PJO[8U
aa:there's noth	=DFOcF
aa:this time	JK:DDd
aa:three month	<KFH;i
aa:through {x}	<V-HAn
aa:thru {x}	HJ:MFj
aa:till #	6I6IgB
aa:till {x}	:NaMIT
aa:time .	aG5KaF
aa:time :	<K<K1w
aa:to #	:E"F3~
aa:to a	aD]D<A
aa:to another	;O<QaF
aa:to avoid	EN]X^8
aa:to be	aFACYD
aa:to cancel	6H9cQW
aa:to do	Z>4IYL
aa:to go	PMfJD8
aa:to have	MI_G?O
aa:to keep	iIjF<&
aa:to other	gL>LX6
aa:to our	FKMJ>a
aa:to pay	mB9:X9
aa:to renew	KN?2nB
aa:to show	;LIK>f
aa:to stay	[LWFU>
aa:to take	SN@[?Z
aa:to the	^Za9Q/
aa:to you	YE7=+f
aa:to your	.M@G>p
aa:to {x}	.H*IA~
aa:to ¤	7>LI:n
aa:tot #	@G<RVN
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F4JB[
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	9LNNJg
aa:tussen #	<B<CR[
aa:two year	?NSJHX
aa:u #	/E8[;o
aa:u .	P>4;ZN
aa:u de	8HQFQZ
aa:u een	MMaKAC
aa:uhr .	*<FSi?
aa:uhr im	_E=FNJ
aa:um #	4>?BXW
aa:un #	;IFKFe
aa:un an	D<AY:]
aa:un anno	FDPE@Y
aa:und #	PB5A^I
aa:und am	WZRG9K
aa:und geht	FIhJI7
aa:und verlängert	JJb:FH
aa:und {x}	VE?IQV
aa:under the	BKME;c
aa:unit #	aF6J5L
aa:unles terminat	NOjLO8
aa:unles you	(Uy?;1
aa:unpaid .	0FGNKt
aa:unserem konto	fDJDJ=
aa:untersuchung #	@HMMKc
aa:until {x}	UG%XUZ
aa:up by	FM@NKe
aa:up to	<FNKE_
aa:upi #	1HBLBu
aa:us .	>^9WOW
aa:use the	PG;LaU
aa:usual .	WY?LIF
aa:uur .	/:1RS[
aa:uw reken	GU?HDX
aa:va avanti	DKmIC3
aa:valt de	YFaI?8
aa:van #	RD8;]M
aa:van de	[Z5U2P
aa:van je	5W>YHT
aa:van uw	^aMFA4
aa:van ¤	KaDL>M
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:via de	]L<7d7
aa:via mijn	LM]P9@
aa:visa b	GEAMCh
aa:visit ¤	>NLNIg
aa:von #	S;29Cb
aa:von dem	=GKJKf
aa:von ihnen	XaLZ;-
aa:von ihrem	aYEJD/
aa:von selbst	CZ@>^Q
aa:voor de	ZD7I7a
aa:voor {x}	JNMNCa
aa:vorliegen .	HG9NOa
aa:vos garanti	]ICS@J
aa:votre compte	:UCIGa
aa:votre contrat	_H7SHI
aa:vous avez	LJGNMa
aa:vous le	bDa>?8
aa:vous n'avez	XQ=KHN
aa:want to	YM<LTT
aa:was ¤	<GHOLj
aa:we are	IHZCb=
aa:we can	NIYGW@
aa:we can't	PHP9j/
aa:we have	A>9Iaf
aa:we het	:=X][=
aa:we know	EK?KcA
aa:we may	PM;K@f
aa:we need	kJGCF9
aa:we niet	;C=X>c
aa:we shall	UGW<LL
aa:we will	]7Q8JN
aa:we won't	@K?aE[
aa:we ¤	=H@DGb
aa:we'll charge	1a6FJU
aa:we'll give	9A6C5r
aa:we'll have	gK@EO9
aa:we'll send	MJ?NF[
aa:we'll take	4BaNa4
aa:weather permitt	>KBLAf
aa:week .	<JKMFd
aa:weg .	EBZL5S
aa:werden .	-9>DUi
aa:werken wij	DLBM<h
aa:when the	fGSN/B
aa:when you	XJIM=Q
aa:when your	GHeMM=
aa:whether you	KN@9jA
aa:which is	YM]U::
aa:which mean	6MCKCk
aa:which the	ULbT51
aa:which we	FJ:GQ]
aa:wij de	sD7E8:
aa:wij uw	EM@KaA
aa:will accept	fLOON=
aa:will come	NU3LEc
aa:will go	WaFNJ@
aa:will no	JLhJF:
aa:will not	I7O>XR
aa:will renew	ENOaCB
aa:will stop	CL_<RH
aa:will then	=KeNEC
aa:wir #	M@<]AW
aa:wir den	VF@?]I
aa:wir die	;[=RCX
aa:wir ihren	fLIOK8
aa:wird .	@H;a[D
aa:wird der	ME^G8H
aa:wish to	;LNVUC
aa:with a	7aGHSR
aa:with dr	HL@NSX
aa:with it	YIcLC8
aa:with no	HN>MKe
aa:with thank	7KHLJh
aa:with us	NHA[5^
aa:with you	@N]I?N
aa:with your	EIeJDS
aa:without a	7F@CSb
aa:won't be	A=ITCa
aa:wordt de	aD8B_<
aa:wordt het	68U_PE
aa:wordt stilzwijgend	NLdLM=
aa:work .	NKEH<b
aa:worth ¤	?INNCb
aa:would be	iJ;J:>
aa:write to	:JS;9d
aa:x #	DJGMDh
aa:x ¤	GNGOLb
aa:y despué	VET]<>
aa:y el	;[aH7P
aa:y la	OUTH;O
aa:y las	IJ<IUP
aa:y le	;?O@WX
aa:y no	+@]d&B
aa:y que	9I.?We
aa:y se	Q=Q89[
aa:y ya	@ISCFZ
aa:y {x}	aC<IFN
aa:year #	=KYHaD
aa:year .	QCA;J^
aa:you !	<NHOHg
aa:you .	p7?7?>
aa:you a	QLDD9_
aa:you are	NHT^_8
aa:you asked	8@8HKq
aa:you can	OF;_a@
aa:you can't	CL_XP:
aa:you do	WJ?LFR
aa:you don't	=AU^EP
aa:you for	[Va:/@
aa:you get	5M5JgL
aa:you may	6M^D9R
aa:you must	UMiKD5
aa:you need	MIHG8c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	JK:JEa
aa:you pay	a<3?AV
aa:you the	,_7S8f
aa:you to	aGhB=/
aa:you want	TLCBb;
aa:you were	;G6HBt
aa:you will	8IkEA<
aa:you wish	<KCVVU
aa:you won't	UL6b?I
aa:you would	3KVQCS
aa:you ¤	-GHLHu
aa:you'd like	6KPAeA
aa:you'll be	0I^>d=
aa:you'll need	DMQL@W
aa:your #	:MWN?a
aa:your .	XK1HAR
aa:your account	)[FO<b
aa:your bank	(2;IC}
aa:your bill	<L[OMM
aa:your card	Qg"TPH
aa:your contract	RLaa<4
aa:your first	8a2A8l
aa:your licence	^M_KJ8
aa:your money	@MUSXC
aa:your new	Ca1IJe
aa:your next	>J5KWa
aa:your old	7F_G=N
aa:your payment	AFcONJ
aa:your plan	aA;>AX
aa:your policy	]L?XU=
aa:your supply	dLEKEB
aa:zijn .	R?3S_@
aa:zijn wij	DI>J1n
aa:zu .	?I:H;m
aa:zu entrichten	VJ?JFQ
aa:zu überweisen	_aILJ7
aa:zurück .	0H85oN
aa:zwischen #	7B3@^M
aa:{x} #	7>&PvK
aa:{x} .	oU,QAN
aa:{x} ;	RDOV7W
aa:{x} ?	tH;?L(
aa:{x} a	Q?<Wo+
aa:{x} alle	AICIdA
aa:{x} and	aP=N7M
aa:{x} as	AOcLQ@
aa:{x} at	FK<MaM
aa:{x} chf	IFKNJc
aa:{x} con	JLKM6n
aa:{x} de	CHFLh;
aa:{x} e	>LILFf
aa:{x} en	e<Y:D?
aa:{x} for	4KIL]Z
aa:{x} is	>LINGh
aa:{x} la	XH=IAa
aa:{x} le	J9]]JB
aa:{x} nur	HOMO@e
aa:{x} om	FKGHh;
aa:{x} ore	GFHGe=
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<NKOIh
aa:{x} to	BOKN>l
aa:{x} total	BL"NK|
aa:{x} und	eE@JSB
aa:{x} we	LM?ONe
aa:{x} y	^C5T=O
aa:{x} {x}	ad0@%F
aa:{x} ¤	":IJG~
aa:{x} à	aH5Fs*
aa:{x} è	^M>A@R
aa:{x} ⏎	1LEMBs
aa:¤ #	RQAA=e
aa:¤ .	YVH7PL
aa:¤ am	aMNONB
aa:¤ bezahlt	<JNOOc
aa:¤ im	FE9LJj
aa:¤ offen	h<LMM<
aa:¤ payé	<LNOOe
aa:¤ {x}	IAaJFG
aa:à #	3<LS^N
aa:à la	9>3FEq
aa:à minuit	;BoR?-
aa:à votre	a8@a8?
aa:über #	KNaM>A
aa:überweisen .	jaCF?1
aa:überwiesen .	B=DLLg
aa:⏎ #	lEUB)>
aa:⏎ ¤	qT;I@+
b0:!	6GSH4i
b0:#	_T<B6Z
b0:.	RWSA-T
b0:a	S7LK"a
b0:ab	0(C>;~
b0:abbuchung	ZV=GG8
b0:abgeholt	EH?MDk
b0:ablauf	6AaC:J
b0:abono	5BEJLm
b0:about	>NVH"a
b0:account	I22FAo
b0:actual	BI:LHj
b0:addebito	EfHKI9
b0:added	:G@LDl
b0:admitt	HLBNIe
b0:after	P?_9=O
b0:again	WGFL8Z
b0:agm	<H@FBd
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	PQQC<Y
b0:amount	Z3FGFQ
b0:and	<K#GE}
b0:anterior	BKKNKa
b0:approv	7CAMDm
b0:arequipa	@F@LEj
b0:around	07KD.q
b0:arriv	8HEL8r
b0:arrival	;@8GcC
b0:arrive	CF=L?i
b0:as	=LlLE5
b0:at	;=6D<t
b0:au	D;W@A^
b0:ausgestellt	JJCMKe
b0:autumn	?JNMMc
b0:avant	KE@Y<X
b0:award	DI4H?k
b0:b	5BDJ4j
b0:back	/:0C@z
b0:balance	,<CII}
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	M:OMMZ
b0:before	;9c?[Q
b0:began	9GBIHh
b0:begin	2B1E"~
b0:beginn	P:1D"q
b0:behandel	AFJNKe
b0:being	ED[J?O
b0:bellinzona	AI>MFl
b0:bestellt	BIFLGh
b0:betaaldatum	QP9@AP
b0:betrag	J^DHI5
b0:between	;H9K>y
b0:beyond	?MfID=
b0:bezahlt	DJ1KHl
b0:bill	XC@KIP
b0:bis	K9UGaK
b0:biscuit	GHKMGc
b0:bonifico	hAKMK:
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	6C4IA|
b0:busines	iMDKI<
b0:by	_>CJhB
b0:c	JL?NJb
b0:caducidad	BElKJ0
b0:call	XF:E?Z
b0:camp	HKEI=j
b0:card	-FBKKs
b0:cash	5JLNLl
b0:charg	NS7GGS
b0:charge	GH>HGd
b0:check	,A4I[N
b0:chf	f4AJ5N
b0:clos	V6R;OL
b0:close	SE>Cd=
b0:collect	9XDL:e
b0:collection	[S=JGA
b0:commenc	CG*IBu
b0:commencement	MLGM;i
b0:complet	HH6NFm
b0:confirmation	;D?D<j
b0:corso	=HLKLa
b0:credit	CGCKAj
b0:crédit	GDKKHc
b0:cuenta	<XBMJ]
b0:da	DXEG5_
b0:dag	L?Q75^
b0:dagteken	DHEMHi
b0:dal	:52?+~
b0:dall	EJEH=f
b0:data	.U7H6e
b0:date	_LKA:Q
b0:dated	KB7D>n
b0:datum	P?7=fC
b0:day	R=O1*_
b0:days	hF:LA?
b0:de	IU27-p
b0:deadline	]85,QO
b0:debit	Sc<F0'
b0:decorrenza	BB0D7t
b0:del	7I:KRk
b0:deliver	BJCJ7s
b0:delivery	8L:L9l
b0:dem	H,M6Ta
b0:den	S+FKSR
b0:deposit	M=CKDX
b0:depósito	;AhJE=
b0:der	S:Ab?N
b0:des	VF?F?^
b0:desde	:E>JGs
b0:di	N6,Bj=
b0:dienstag	;@9Bk:
b0:dinsdag	JH;Bn7
b0:discharg	CLBNGi
b0:do	^,K.?O
b0:dob	CE;K?s
b0:donderdag	W<8CaC
b0:done	7B,F9w
b0:du	,U.E8~
b0:due	RN4=fE
b0:dû	3_DIEK
b0:efecto	<D?L>l
b0:effective	+="B7~
b0:einddatum	BCqF=0
b0:einschließlich	RIFaN9
b0:eintritt	BG?MFl
b0:el	JONACa
b0:emessa	KMLMCc
b0:emisión	<D;JDu
b0:emissione	EC;L>k
b0:emitida	ADDLEg
b0:en	LY-=UX
b0:end	2?F7?j
b0:ende	CHvLG)
b0:ended	5E)IH{
b0:ending	V-a:7G
b0:ends	2<i7BH
b0:entregado	HIHOHb
b0:entro	T,OaX0
b0:er	Y?3V.U
b0:erhalten	9FKLJi
b0:et	J@<KTZ
b0:eur	q7HH@2
b0:euro	W"7E8c
b0:even	EKJL>e
b0:exp	39p?5;
b0:expect	b??LAE
b0:expedición	ILFNHd
b0:expir	+1T<4a
b0:expire	G;iE77
b0:expiry	2A_ECJ
b0:facture	EANNNe
b0:factuurdatum	2@DHCu
b0:fakturadatum	;G@JBm
b0:fattura	8a>JIP
b0:fecha	MW%<dB
b0:fin	/FWEGN
b0:fine	oJ:IC7
b0:finish	2:^B5P
b0:fitt	BJ?MFk
b0:follow	VeHNN7
b0:for	LY"=Ka
b0:fr	>46>cG
b0:freitag	RD5^VC
b0:fri	Y8+Ia=
b0:friday	U=ZQU?
b0:frist	OB8<9a
b0:from	6F1E9~
b0:full	2KKNLp
b0:fund	IMCMKc
b0:fällig	B[B?GY
b0:fälligkeit	DbQ>-P
b0:fälligkeiten	u1AB21
b0:garantie	HEfJL:
b0:gebühren	W7JGJO
b0:geplaatst	EKDNFe
b0:giorno	7>O;RU
b0:giovedì	P?9P_C
b0:given	8H8G7t
b0:grant	?G+H?w
b0:gültig	KI.LIr
b0:hall	<KKNSZ
b0:hasta	O2aY"G
b0:home	JF>L4d
b0:importe	Y=CHGP
b0:importo	^bHEF.
b0:in	_B0H%^
b0:ingang	KJJNEc
b0:ingangsdatum	EB9JCo
b0:inicio	AG@J:p
b0:inspect	BI5HCl
b0:install	=<BICh
b0:instalment	dDBECB
b0:insurance	DE)LCs
b0:invoice	G@KLDh
b0:is	VD<O:]
b0:issu	3D3GC~
b0:issue	aFRHFC
b0:it	a=H50V
b0:itself	VY?BHM
b0:jeudi	?GAHaJ
b0:join	LMINGb
b0:juev	BECKdH
b0:jusqu'au	H-RUET
b0:k	>KXLFO
b0:kaufdatum	JLCNIe
b0:kontostand	EDEK>i
b0:kč	cEAJ?A
b0:l	I<MFVQ
b0:laatste	hIJFD7
b0:laps	EHqJC1
b0:larkmobile	EA?JCq
b0:latest	cG<D>E
b0:le	NGIECd
b0:leav	9BFJ:m
b0:left	LN6O=m
b0:lesson	=A@GV[
b0:limite	WI?@LM
b0:lundi	CJAa8^
b0:lune	DBICbF
b0:lunedì	EE;AYO
b0:längsten	_E@DBN
b0:lì	HICNIf
b0:m	N6YNYB
b0:ma	DD<>aP
b0:maandag	AE9ZQU
b0:made	;HDK7s
b0:mail	5B.7<|
b0:mardi	2</AiD
b0:mart	G=3?aM
b0:martedì	W>S@Z@
b0:meet	RDBH"n
b0:mercoledì	P?9T[H
b0:mercredi	AFOHhB
b0:mi	D@;4YT
b0:midnight	ZG<G=V
b0:mit	4<a@4S
b0:mittwoch	Y@5R_?
b0:miércol	=D:Ti<
b0:mon	K=.;j?
b0:monday	WI=FRO
b0:montanari	=GIMGh
b0:month	?LLID]
b0:mulhearne	BHLMKb
b0:mutuelle	JJGNLa
b0:notice	P=2,Am
b0:of	0ZFF2x
b0:off	[8W;-M
b0:office	=GAG>n
b0:on	PORB?c
b0:one	IC=L@a
b0:ontvangen	7=DKEq
b0:op	EXU=3a
b0:open	1DED(z
b0:or	)B*AU}
b0:order	:@FMHi
b0:out	HEQ:"Y
b0:over	6HJI>b
b0:owe	9LKNNj
b0:pagamento	faILL1
b0:pago	j.EGH?
b0:paid	:A1HGp
b0:paiement	Q@HHIT
b0:park	@E/H^O
b0:part	U8aA:H
b0:pasado	BB=MHi
b0:pass	9E+I=w
b0:past	ZFbJF6
b0:pay	S:@FIT
b0:payable	^&;D?J
b0:payment	NI8A>Y
b0:per	&P[-:n
b0:period	JJ'GI~
b0:periode	bI?FGF
b0:periodo	GHCIHf
b0:plac	CFILGe
b0:place	BK>K>h
b0:plan	=F_HLG
b0:plazo	ME=AD]
b0:pm	IF]?@S
b0:post	=JGICe
b0:prepar	=HAJFm
b0:print	1C1A<{
b0:process	HJKNLa
b0:próximo	RTa[=1
b0:purchas	DH=LEj
b0:rate	XV<BB:
b0:read	5>[I'[
b0:receipt	GMKM6m
b0:receiv	0<EIA~
b0:rechnungsdatum	+>EIFw
b0:recibo	Xf<JL7
b0:reg	HNLODd
b0:register	6D=J%z
b0:registration	>J;NKl
b0:repayment	r>>G9/
b0:report	GKANCj
b0:request	JJID>d
b0:return	GJ9KN[
b0:review	BEFN7n
b0:rond	G_1<:X
b0:rosenmontag	DKDL2n
b0:runs	4c7LJS
b0:sa	GH?KZM
b0:sabato	:9K:i>
b0:saldo	.=EHGy
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCF@h;
b0:samstag	V?23QW
b0:sat	P9"<fD
b0:saturday	[F??a>
b0:say	jHFB79
b0:says	0=jG>E
b0:scade	=<NJ:[
b0:scadenza	bRF29@
b0:schedul	7j?HF;
b0:schedule	g=NL>>
b0:school	<F)D.~
b0:seit	A?8ACq
b0:sent	CCIKAg
b0:servic	EH:HAj
b0:service	>FXHWC
b0:session	]LJN6W
b0:shop	<GaLKH
b0:sign	7F:F6n
b0:since	7E"H>~
b0:sind	2A,A,~
b0:so	oB+S+P
b0:spätesten	Z>VIFC
b0:stand	??'C9{
b0:start	@>"@C~
b0:statement	A?EK@o
b0:summe	T-IFEV
b0:sun	9>2E]R
b0:sunday	b87Tc<
b0:sur	?^TI:M
b0:swept	FLGMHe
b0:sábado	AF=HbH
b0:taken	989J=w
b0:tard	jMKHF8
b0:tarjeta	5HFMJe
b0:tegen	m,K8Q<
b0:term	X@VB@K
b0:termijn	b:RFIK
b0:terminat	GHi8B=
b0:termine	LE_83O
b0:test	GJ,D1w
b0:that's	r@IC1/
b0:this	.E0E6z
b0:through	"0jH/O
b0:thru	08g>8I
b0:thu	<DEE^K
b0:thur	A<N@US
b0:thursday	a;7Vk0
b0:ticket	4>)Cl@
b0:til	9K[KF[
b0:till	U=V8.V
b0:time	TH8J6b
b0:to	"?~?9M
b0:today	DK?NLg
b0:toll	@KGNJg
b0:tot	?3I=If
b0:transferencia	=9AHGh
b0:trip	;D5ICq
b0:tue	9D8GeG
b0:tues	_C7EXE
b0:tuesday	D8;RfL
b0:tussen	FHGH0p
b0:uiterlijk	d3>VP<
b0:und	CD6IQk
b0:until	<=h@EQ
b0:up	V6]AMB
b0:upto	a=SF8H
b0:us	MB>><a
b0:utrecht	GF<KCh
b0:valid	DI/JDq
b0:valuta	I]:HAO
b0:van	+H"BF~
b0:vanaf	+PL=,l
b0:vence	X[6@AK
b0:vencimento	ZY<JJ2
b0:vencimiento	^WP:'9
b0:vendredi	N;QXOJ
b0:versement	B;GLHc
b0:vertragsbeginn	HE1DIn
b0:vertragsende	H@_^B,
b0:vervaldag	cT.>>J
b0:vervaldatum	C[O=<P
b0:vervalt	S;YHEI
b0:verzonden	>GCMDl
b0:viern	bC6]Z-
b0:visit	3E8FMa
b0:visita	II=K2n
b0:voldaan	=DLNMe
b0:vom	<A+HL~
b0:von	GL=NIf
b0:voor	cB6L]=
b0:voraussichtlich	BD@MEi
b0:vorauszahlungen	r8GGI0
b0:vr	BAH>N]
b0:vrijdag	R3V@b;
b0:vóór	L2>OhE
b0:was	:MEL@q
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	[BCL_@
b0:when	.@^I@^
b0:wo	AF:AXS
b0:woensdag	=FNWZD
b0:y	RA;HFb
b0:year	LB^E9M
b0:you	M2.?+f
b0:your	RB;K<Z
b0:za	VC:>aE
b0:zahlungsziel	k5;BB8
b0:zaragoza	CF@MFf
b0:zaterdag	T<87g=
b0:zeitraum	FJLKIg
b0:zo	MA8ESU
b0:zondag	7AGah3
b0:zum	LB]<EW
b0:{x}	WHsLP+
b0:¤	YR(FDI
b0:º	^_=J>/
b0:échéance	>^P;7U
b0:énergie	GIFKGh
b1:#	[O?EOU
b1:%	<>oGCC
b1:.	2Va@OT
b1::	:OE<fQ
b1:;	5@V8Oa
b1:a	C(IFBg
b1:abbuchung	Nh9E?2
b1:ablauf	WASE:L
b1:abonnement	8I9h=T
b1:abono	DDILLd
b1:abzug	cHHJJ=
b1:acaba	R9r>1.
b1:accept	NB?>h6
b1:acces	FH[@EH
b1:account	UaIM0O
b1:acheté	JLGOLa
b1:active	?@^G?L
b1:actual	?G8DDo
b1:addebitata	AQ@MC[
b1:addebito	>N?HFX
b1:added	<CANGe
b1:af	,bZ;U?
b1:agm	SG;F2^
b1:agreement	:GA<X_
b1:ahead	dKGMCE
b1:al	3?6D9z
b1:all	8[8G3e
b1:allow	9K8KEl
b1:also	^QO]81
b1:alta	?DGLHc
b1:am	Y#MU[F
b1:amount	[:FIGM
b1:an	9=BA6l
b1:and	N7VOGN
b1:annual	CKFM<h
b1:annuelle	F;XE<U
b1:annulée	DLDEId
b1:ante	c4FSb1
b1:app	GJ?HT]
b1:appeal	7LAFNa
b1:appear	<LEL9m
b1:appli	BFbHNH
b1:application	6K?I[Q
b1:apply	9I9I8s
b1:appointment	@G7I_N
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	9:mP48
b1:are	]IOKW4
b1:arrear	GCFH<_
b1:arriv	OC4A8h
b1:arrive	J=B=Ie
b1:arrêté	DJ;GEi
b1:as	"MDIDz
b1:asked	hI9KHH
b1:assessment	GF9IHa
b1:at	EC+E,u
b1:auction	:L@M@m
b1:auf	8A^C5R
b1:aus	,<gGIW
b1:ausgeführt	?GINLd
b1:ausgleich	a^EC=9
b1:australia	BMOK>c
b1:auszahlung	7GIMKj
b1:automatically	X9N:GR
b1:autopay	:iAGG=
b1:autumn	@IFLLb
b1:available	7ASA@a
b1:avant	a+FUa<
b1:avez	^I7J^-
b1:avviso	=@:EGm
b1:away	I2TD:Z
b1:b	/C_G,O
b1:back	P>QHVH
b1:bail	HJaLLB
b1:balance	QJ:H9]
b1:banco	O^<F;I
b1:bank	Ya0DGE
b1:bar	:KELaU
b1:bedingungen	KJ9GHi
b1:bedrag	QG@E=a
b1:before	LD2YQX
b1:befristet	=ET>4W
b1:began	BH/JCu
b1:begin	2C&GK~
b1:beginn	=DAIXQ
b1:beginnt	IK6MHm
b1:begleichen	hINNM9
b1:beitrag	4^EMDY
b1:below	W^MLV5
b1:bescheid	CH?H>n
b1:betaald	N@3E<e
b1:betaaldatum	L=HFE_
b1:betal	RT=EAO
b1:betalen	V=@A<R
b1:betrag	?[FGFY
b1:bezahlt	;I[LKV
b1:bill	MJRD:X
b1:birth	KNINLa
b1:bis	P7LcIH
b1:biscuit	@GJMMd
b1:bitte	SCVJW+
b1:bleibt	>J9H;l
b1:blood	DIGL@c
b1:board	=K@L]R
b1:boiler	=K6KU[
b1:bon	<D_J:P
b1:bonifico	JCBLJa
b1:book	=>MA<i
b1:booster	8=;H^a
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	KKCMFb
b1:brief	KHCHEe
b1:by	WS4RBR
b1:c	-TNK9a
b1:caduca	16mC5A
b1:call	8DQZ2g
b1:came	?MGOKd
b1:canada	KGi;=2
b1:cancel	9F2f^.
b1:cancell	5B?d<Z
b1:cancellation	;D8UWQ
b1:canone	?BIMKj
b1:car	JBaDDK
b1:card	Y>HK2[
b1:cargo	RV@JDG
b1:carta	Ci[BE4
b1:carte	9h=GID
b1:cease	ADaLED
b1:centre	9KYEPO
b1:cerrado	JJHLBa
b1:cesserà	AE]G>J
b1:chang	VHOJ:N
b1:change	:CXFVL
b1:charg	Ea4>AT
b1:charge	H)PB4j
b1:check	g5RA'L
b1:chiusa	JLKLAa
b1:chiuso	CJCJCf
b1:christma	OG;C>]
b1:chèque	@>LMKg
b1:cierra	Q8d@8E
b1:cita	;@DH^P
b1:claim	8^9HbG
b1:clas	5CaGTG
b1:class	>K@L?p
b1:clear	hH=H5J
b1:client	^E=R<G
b1:clinic	9HXIXJ
b1:clos	.:iCAQ
b1:close	GEWaa6
b1:club	V@^52P
b1:clubhouse	UKEMaC
b1:coach	NGIG=_
b1:code	AJ9LAl
b1:collect	@_/CQS
b1:come	^K"8PQ
b1:coming	d<9H8H
b1:commande	JFHMHg
b1:commenc	CJ-MIv
b1:commence	FI2I[Z
b1:complet	5GmI;A
b1:complete	;LYL?U
b1:compra	FH>NEm
b1:compte	SR?A;O
b1:compter	989H>z
b1:con	"G-EKx
b1:concert	ZL?M7V
b1:conclud	>JmKC6
b1:conclude	BElGB7
b1:concluye	E>fHB=
b1:constaté	@NLNCf
b1:consumi	HKEOLc
b1:conto	:gCGBE
b1:contract	9DUW8Q
b1:contrat	@Aa;DJ
b1:contrato	ECBJHd
b1:controllo	:?ABeI
b1:correct	<IHMHe
b1:corso	EGXH?S
b1:cosa	_bEEE.
b1:council	BK1MDl
b1:coupon	]E3GDa
b1:cour	;HVDOY
b1:courrier	HGGLKc
b1:court	W@S;RH
b1:coverage	<G=ERj
b1:credit	LC9J8l
b1:cross	EJKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJER
b1:current	CLmL?5
b1:curso	FJII?_
b1:cut	dLFLEA
b1:d	>EZJFL
b1:d'effet	JKANIf
b1:d'ici	g(>XU8
b1:da	7C4DFm
b1:dagteken	CJDMFj
b1:dal	KF:HCk
b1:dan	4FURd+
b1:dance	EJCKFh
b1:das	CI;CAi
b1:dat	X>L_3E
b1:data	^Y.BNI
b1:dated	LHTJ?W
b1:datum	G55ARd
b1:day	RYFQ5W
b1:days	2:M>1v
b1:dd	?K>M?m
b1:de	aANB;O
b1:deadline	IA5Jh:
b1:deal	<D^IDJ
b1:debit	HZ3@PN
b1:decision	:KCIV]
b1:declaration	@F3HVl
b1:decorrenza	LKCNEf
b1:del	R.LNJT
b1:delinquent	j>2HE?
b1:deliver	PI<KVQ
b1:delivery	0C?IRe
b1:demand	aJEIEF
b1:deposit	;W8GX_
b1:depui	.A2E8~
b1:der	K.V>ZG
b1:dernier	<E5;Cp
b1:des	jBBF1@
b1:desde	8G"B?~
b1:detail	0GiId4
b1:di	XFJZ"]
b1:dicht	HLCLBc
b1:die	2[QYa@
b1:dies	TChI99
b1:direct	PZIM@F
b1:disappear	:?aJ]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV=M
b1:do	a=cH32
b1:dob	>HCKDn
b1:done	5CXF[Q
b1:door	N]E;.P
b1:dose	:HCKXS
b1:down	%@DG5u
b1:draw	:G@NBn
b1:dt	a>8I;P
b1:du	LMl>L6
b1:due	_8PCNE
b1:dus	TGZVZ5
b1:dès	9>VD<_
b1:débit	DY;GEX
b1:décompte	JJGNKb
b1:délai	SK8;CY
b1:délivré	GJ9MHl
b1:día	9A3WaK
b1:dû	U6GL>T
b1:e	nL*E8B
b1:early	@LBNLc
b1:eerste	CaKK:L
b1:efecto	<CG?=d
b1:effect	.BeC>J
b1:effective	aI3KDN
b1:ein	U^DEZ4
b1:einddatum	@?^GAG
b1:einde	GIeGD>
b1:eindigt	S<SC@Q
b1:einlösbar	9Da?SB
b1:el	UICad9
b1:emessa	GFHMGc
b1:emesso	@CCLAe
b1:emisión	@G9LDr
b1:empieza	AD>I^N
b1:employment	FJCKHd
b1:en	JBW?EV
b1:encaissé	7HLONj
b1:end	IEZ?BP
b1:ende	LF)IBv
b1:ended	5E;C>m
b1:endet	1;_O8I
b1:ends	)<eN4J
b1:entre	@EEJ2s
b1:entrega	?D;IGg
b1:entrichten	jHGKH4
b1:entro	a0@U]=
b1:entry	7JZK=O
b1:envelope	fLILS5
b1:er	U.7L2a
b1:erfolgt	;XJKJ_
b1:erlischt	?Bea@1
b1:erstellt	AJANDg
b1:erstmal	DhAML9
b1:est	aESL_6
b1:estimat	JMDK@^
b1:et	QW5Ea>
b1:eur	LY=GFV
b1:euro	NX9EAV
b1:even	^J:<]B
b1:exam	4E@HcJ
b1:examination	7I9JaV
b1:exchange	DNLNGb
b1:exigible	mL8E>6
b1:exp	8>eD>C
b1:expect	gGBK9@
b1:expir	A@_D:M
b1:expiration	4?pH=8
b1:expire	+9UC^K
b1:expiry	8@aC>I
b1:factura	W:CI=S
b1:facture	B>KMJo
b1:factuur	7>HMGr
b1:fait	CH>L@j
b1:fall	a8.C7J
b1:fattura	AAFLGn
b1:fecha	MG2a,^
b1:fee	P><@5^
b1:fees	p@9GB4
b1:ferme	LJHKDc
b1:fermé	KKCMEg
b1:fermée	CH@L?k
b1:fest	a>UG>A
b1:file	2SFKEa
b1:filed	<J7IcM
b1:fill	/A?L>t
b1:fin	H@QM:T
b1:final	[;bF=9
b1:finaliza	JJhML7
b1:fine	WBaB8>
b1:finisce	>4qB56
b1:finish	">q@0G
b1:finit	F@kEB5
b1:fino	R6VULG
b1:first	Pc"=FM
b1:fitt	QC8I9a
b1:fixed	6DFH8h
b1:flat	:LSJc@
b1:fly	BHTD7a
b1:follow	HR5G2a
b1:for	R7P<[J
b1:force	9DZE>R
b1:form	S?0PPS
b1:forward	AEKKDf
b1:frai	;K0UaB
b1:free	Y?8DG_
b1:from	I9(C1v
b1:frühesten	Cf>EFO
b1:full	X>5HVO
b1:fund	BHYC4a
b1:fällig	WYK@P9
b1:fälligkeit	a,OB9L
b1:fälligkeiten	bHKMLC
b1:fälligkeitstag	R>?HAV
b1:für	;D?GbD
b1:gaat	Li2C@H
b1:gate	7CPMEf
b1:gave	?MIKIg
b1:geb	CE1KC{
b1:geboren	HIGLHd
b1:geht	8:nO9@
b1:gekauft	CFFNHb
b1:geld	aT;A:P
b1:geldig	ACXE?T
b1:geldt	@JWH[?
b1:geliefert	AHCMGi
b1:geschlossen	BIkE78
b1:gesloten	JICMDg
b1:gilt	8ET75]
b1:ging	;?AKBk
b1:given	_I9B8R
b1:go	e:EC4S
b1:going	XK^MB?
b1:gone	9GPJ>^
b1:good	>9^>BQ
b1:graag	aB>@Y3
b1:grace	dJFCL9
b1:gültig	BFNB8^
b1:h	HGaI0R
b1:haben	YK=>=[
b1:had	>L=DSj
b1:half	aU:D2M
b1:hall	CG>IEe
b1:hand	MA?]GW
b1:harbour	@H;E>p
b1:has	*L->]]
b1:hasta	W.NSYC
b1:hat	@H=H<k
b1:have	kB6_K7
b1:hear	HK?GTZ
b1:held	a@*H/U
b1:here	lH>BEE
b1:herinner	BGGMFe
b1:het	b3CTQ=
b1:him	KLFK?[
b1:hire	:LVKD^
b1:hold	=FbC2K
b1:home	QG3IZM
b1:honour	aKWJ==
b1:hour	JINK>_
b1:hut	AMMNaB
b1:ich	1ATF?k
b1:ideal	DDMONa
b1:ihnen	HAM?aP
b1:il	_@8E,m
b1:in	AG"EWl
b1:incasso	@QBKFY
b1:includ	aHU^C9
b1:inicio	IJFL8l
b1:inizio	FI;K?l
b1:inspection	CJ5MfR
b1:instalment	RQ9GHS
b1:insurance	<FJFH_
b1:invoice	FA>GEg
b1:is	N7>K^P
b1:issu	AI2JA{
b1:issue	,FUJFa
b1:ist	Q2=D]T
b1:it	UBN@OR
b1:item	YIKL=Y
b1:itself	NW>JBS
b1:jaar	AF@JHf
b1:january	BBPMEa
b1:je	A?:BWd
b1:join	?KAICj
b1:journey	?JaK<X
b1:judgment	DLLOMa
b1:junta	.>>IFn
b1:jusqu'au	>GabL-
b1:just	OR2FEY
b1:kan	U@>QNS
b1:keer	MSIL9a
b1:keys	?GdLQ@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	/HRQa1
b1:kommt	6L6DVU
b1:komt	[84CJV
b1:konto	jC8>:D
b1:kontostand	FLKOJa
b1:kr	[H;JAJ
b1:ksh	mB>ML4
b1:kündbar	>>Le=1
b1:kündigung	CI8]CW
b1:kündigungstermin	GK>aJD
b1:l	@G7KFo
b1:la	,'EMNh
b1:laatst	6E?]6]
b1:laatste	R3EUQM
b1:lady	SL;KEX
b1:laps	1BMD?^
b1:lapse	5HNIFZ
b1:last	QH@1Ac
b1:late	A>AKBi
b1:latest	QJU<VA
b1:laufzeit	FIa5<O
b1:lausanne	IKFLHb
b1:le	G4@Xs9
b1:lease	0@N<[R
b1:leav	/>2EOh
b1:leave	4=BZ6f
b1:lectura	FIJNHc
b1:left	GGaI=K
b1:les	<@^IJL
b1:lesson	R?WGb<
b1:letter	;E<AQg
b1:letzter	R6P>6W
b1:lieferung	YEYJY?
b1:lieu	?b:G?U
b1:line	@KdHAB
b1:list	:FW<D]
b1:live	BK=JEf
b1:livré	IJEMDd
b1:loan	QH;G7a
b1:lock	5:WAd>
b1:lodg	KC;M^O
b1:loi	HGCLEe
b1:loopt	8=UA=V
b1:lost	>HcIHF
b1:lot	XLLM@R
b1:lyon	GJENHf
b1:läuft	@8Z:<R
b1:m	V=U].C
b1:maanden	ILeNL:
b1:made	;D1EXh
b1:mahnung	EIFMFa
b1:mail	1?)K<v
b1:make	EJAMDd
b1:matur	;FlKC9
b1:maturity	0CkF?<
b1:me	NH3FBc
b1:meet	UB>G+c
b1:member	E>[@7R
b1:met	>;Sg9S
b1:meter	@EWJJT
b1:midnight	LEbF<D
b1:minut	BIBLFd
b1:mit	C8YLG]
b1:moet	fFGY55
b1:monate	FIX@GN
b1:monaten	IMdFM?
b1:money	fEH8.L
b1:montant	DkEFF2
b1:month	H=C73o
b1:monthly	aFLOOD
b1:more	8H]ESY
b1:motor	HGNK@W
b1:move	WG[J7I
b1:moved	9I?JaY
b1:mr	nBEIB6
b1:mrs	BBHMDd
b1:muss	PD82aO
b1:must	[L8=AU
b1:möglich	7C4][U
b1:n	ek'D</
b1:nac	EJANEf
b1:name	6HVFI]
b1:namur	FIBMIe
b1:nata	GGCICg
b1:nato	HIGLBd
b1:nd	IT=JGW
b1:need	L:^/MK
b1:netto	gFILL@
b1:new	;U_LEP
b1:next	g:>9TE
b1:nicht	oC7I;=
b1:niet	[C0ZJO
b1:night	6E:I_O
b1:no	0HLa.^
b1:noch	-ET5L[
b1:nog	RH:8(q
b1:non	cLEUF>
b1:noon	ODaOX=
b1:not	bI/@6a
b1:nota	HIMOMa
b1:noth	=LELCh
b1:notice	.CQVPQ
b1:notificato	HGEIDe
b1:now	OD>K;]
b1:numero	AEfG9C
b1:nuovo	]F;D<Q
b1:nur	9DS8QW
b1:nächste	8V)?hH
b1:né	IJFJHb
b1:née	IIGLHe
b1:obermoser	;a<F=I
b1:obra	ILCMEb
b1:of	]FA@:Y
b1:off	RYd5:;
b1:offer	KK>EFc
b1:office	IC6]XS
b1:on	SF8Gt@
b1:one	DJRA4d
b1:online	TB7Tb>
b1:only	8GZG8Y
b1:ontvangen	WW?@@H
b1:op	B8;Yy5
b1:open	aB=ADQ
b1:opgemaakt	DEFNIe
b1:order	AMR@8a
b1:original	?F=LIi
b1:our	FMKNLa
b1:out	E3c@LP
b1:ouvert	LLCIDb
b1:over	R.b?*M
b1:owe	bOONIB
b1:pagabile	QBB?CY
b1:pagamento	?/HGFm
b1:pagar	CEEIJa
b1:pagata	4G=IJn
b1:pagato	RA;DD^
b1:pago	9#<BEs
b1:paid	]BPG=L
b1:paiement	a7CDEI
b1:panne	HLBHCc
b1:paper	?J?I9k
b1:para	[81M=[
b1:parent	]LGM9P
b1:park	CK;M>m
b1:part	^7F<4R
b1:parte	8L6HAl
b1:partir	7CL@:k
b1:partire	KH3GIq
b1:party	XJ=J6Z
b1:pas	DHDIAg
b1:passage	BJGNJh
b1:passport	FJ3LYg
b1:passé	<BWIAZ
b1:patient	HJYL;Q
b1:pay	QcEF;P
b1:payable	]H:DBK
b1:payer	7a]>FU
b1:payment	gS;C6A
b1:payé	DB@NJl
b1:pension	5dAL>H
b1:per	uE)VR0
b1:period	2<DBBp
b1:periode	6E]SCK
b1:periodo	CHEIEg
b1:phone	6H?V5o
b1:più	AFEO;^
b1:plaat	E]=KFO
b1:place	5HKK5j
b1:plan	RbRD[7
b1:plann	Gb;=RH
b1:play	8IUH;[
b1:please	XHFaG5
b1:plus	jMKHF8
b1:point	?KSLYJ
b1:policy	8C/DFv
b1:portal	5EUULR
b1:post	QA4D-d
b1:pour	v*'MX.
b1:preisgarantie	EJU>:W
b1:premium	3YPFC^
b1:prepar	ALAMGh
b1:present	Q>8KCa
b1:previou	LMFMGa
b1:pric	?M@K;h
b1:price	)[JG2a
b1:print	aI2H2[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	;iILL8
b1:prélevée	?cHLLD
b1:prélèvement	ZL8=5U
b1:prévue	@G5D;p
b1:próximo	899FUd
b1:public	ENFOHc
b1:purchase	:C:KJl
b1:période	HK@MKi
b1:quarter	X=:E?Y
b1:que	?=OH:i
b1:quote	f=AD=C
b1:r	#@UH>g
b1:rata	TF@IJU
b1:rate	g4^F:7
b1:read	3E/<St
b1:ready	QD9E:b
b1:receipt	<J>GLa
b1:receiv	ZA:TSF
b1:rechnung	KDGLIb
b1:rechnungsdatum	AJGLHh
b1:recibo	@lEJC6
b1:reconduction	>G8iEB
b1:record	<D;IDp
b1:redeem	EEL>6a
b1:refund	AKIMGc
b1:register	9G2Gea
b1:registration	>DMG8]
b1:registrato	HG;LFk
b1:reken	^L8C5R
b1:relevé	H>HNGd
b1:reminder	AJIKCh
b1:remit	cMLMK@
b1:rendre	;E;Hk6
b1:renew	LaS"-V
b1:renewal	.JaP7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU8H
b1:rent	a1PG0O
b1:reopen	>K?L@o
b1:repair	9HbK<J
b1:replac	DNcL@B
b1:reply	;DNKFa
b1:report	?K8M@p
b1:reprend	A@@KBj
b1:request	SJ>JXN
b1:requir	P@h?7=
b1:rest	Y@HD1W
b1:retir	DL9NCi
b1:return	6C6;YZ
b1:review	6B>G[c
b1:reward	;IdMJA
b1:reçu	PC>HFa
b1:rhône	GIFKGh
b1:rilasciata	LK9NFj
b1:rilasciato	II=LAk
b1:ring	;KBV7g
b1:road	:HQF7f
b1:roof	>IAMBi
b1:room	8D6LJm
b1:run	QI;MH[
b1:runs	+>U=5]
b1:réglée	?6KKHi
b1:résilié	CIEDKa
b1:s	8G;GVp
b1:s'achève	FErCA.
b1:s'arrête	HHcJE@
b1:salary	QO=NJS
b1:saldo	C;;DBk
b1:sale	5>7H8z
b1:saving	?<;MIk
b1:scade	ZQX:a"
b1:scadenza	VET8:J
b1:scadenze	n5;FE4
b1:scaduta	4?CMKq
b1:scaduto	>H>LAk
b1:scan	>I<GIa
b1:schedul	ZK<E7N
b1:school	2K][LF
b1:season	9EO<ZP
b1:second	_HFH<J
b1:secretary	LLBRc6
b1:see	5IBK>n
b1:seen	?J=K;k
b1:seit	JL?MHg
b1:semestre	?FaGGL
b1:send	QI@I1_
b1:sent	;DAI2w
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	9VMBDa
b1:session	J<;B^I
b1:set	[B;DMO
b1:settl	pD<E68
b1:settle	[KFF>Q
b1:settlement	aCGLIB
b1:ship	H9<LEc
b1:shop	CGW=FX
b1:show	HMGOHa
b1:shut	I@JERX
b1:si	MIFEeA
b1:sign	UE3F[M
b1:signé	EC8J=r
b1:sind	<HVAbE
b1:sino	TAeC7:
b1:site	dIALDA
b1:slip	8Lga?4
b1:slot	:J?HNa
b1:so	W6EDaA
b1:soit	gCZ?4.
b1:sola	<]9GIW
b1:sold	>K@G>i
b1:solde	8?AKIo
b1:somit	DHfFDF
b1:sonntag	LI=YPP
b1:souscrit	LJ>JJe
b1:spent	ZBiI:.
b1:splatnosti	YHBG@L
b1:spring	=JJMMd
b1:spätesten	V9%eBL
b1:st	M9DLGZ
b1:staat	60CDAt
b1:start	DR%FGv
b1:stay	:IjE6?
b1:stop	;;m@/E
b1:stopt	KGhAE9
b1:store	=M:KdI
b1:storten	nFLKB3
b1:street	DK<K9m
b1:subscription	:Q6THa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AGdLC?
b1:t	O7NO[I
b1:take	a@7D4Q
b1:taken	PXN;VE
b1:tard	N>IWSI
b1:tardar	V;7YRD
b1:tarde	O;NaM?
b1:tardi	NB<aa8
b1:tarihi	eA5E<A
b1:tarjeta	VD7@Ea
b1:tax	MQYG=L
b1:teacher	CN8IXV
b1:ten	fIJFC<
b1:tenant	=KZK9W
b1:term	:?ZA6Z
b1:terme	=>iE=?
b1:termijn	m4SMK3
b1:termin	V>7COO
b1:termina	K4k;6@
b1:terminat	;FaO:I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	7?>BkB
b1:test	2BKPP]
b1:th	aIKOGK
b1:than	TM=aIJ
b1:thank	?NNOOb
b1:that	C;Q@XT
b1:the	KW?>"i
b1:them	1AY>_J
b1:there	=BLF1i
b1:this	cS/A>I
b1:three	h?MOL9
b1:through	0>i@8M
b1:ticket	?HdGCG
b1:till	NK8GXT
b1:time	aWAW%F
b1:to	L6?NCg
b1:tot	6BjAL<
b1:total	0fIMM]
b1:train	:H[J=O
b1:transfer	QA@KCY
b1:transferencia	kCCKM7
b1:travel	YJQI9O
b1:treasurer	oNBK:5
b1:treatment	=EOK[I
b1:trial	ILSM@X
b1:trip	>J.J:v
b1:tuesday	ILJMEb
b1:tweede	UU@G:U
b1:término	HIkLE6
b1:u	7>[QCX
b1:uhr	EKPK@X
b1:uiterlijk	Q0COaC
b1:uiterste	d6>7:D
b1:und	F9?@Fn
b1:unit	6HcF;P
b1:unpaid	^C;HDJ
b1:uns	U8?Q_;
b1:until	C=TRIQ
b1:up	L2YALQ
b1:us	a>8VVE
b1:use	(DY@:_
b1:used	8GkE8B
b1:uw	@1BKIs
b1:v	9E4J0|
b1:va	YCV?0V
b1:valable	6@K;,d
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	AHfHE>
b1:valt	;A_CAR
b1:value	0@=FdR
b1:van	aAQE[:
b1:vanaf	IIBH7p
b1:vence	^#c?5:
b1:vencimiento	T<H>aJ
b1:venció	FC8KEj
b1:verfällt	9@oIA3
b1:verliert	IHhKE6
b1:verloopt	<;fE<F
b1:vers	759GTe
b1:versammlung	GI@N:i
b1:versato	CHMOJa
b1:versement	QR9I8S
b1:versé	7>GLFq
b1:vertrag	3Ck96K
b1:vertragsende	CDY?BN
b1:vervaldag	_0?G>Q
b1:vervaldatum	mJWGG%
b1:vervallen	3?XE=R
b1:vervalt	R@aHDG
b1:vigore	KKFNGd
b1:visa	SY>FCS
b1:visit	[D?HJS
b1:visite	CG9M=l
b1:void	1BnH:>
b1:voldoen	M>MLKW
b1:volgende	AS?J2g
b1:voluntario	'JFLKx
b1:voor	XH@H^>
b1:vor	CIW<;_
b1:voraussichtlich	?GBLFg
b1:vos	^-7G7M
b1:vous	M7XV[B
b1:vto	h4>KI<
b1:válida	AHhJJ9
b1:vóór	VJ?R:N
b1:wage	UZ6J9J
b1:want	aI4@LQ
b1:war	[GBI:U
b1:ward	@GBNCh
b1:warranty	EHiJI9
b1:was	-B>J;~
b1:way	LH@L;e
b1:we	2l8;;S
b1:week	HB8?<r
b1:werden	Oa3F3D
b1:wet	DI@J@f
b1:weten	CIMVR;
b1:when	]g?K<7
b1:which	VJ;<eN
b1:wie	a?UU<A
b1:wieder	?JGI[M
b1:wij	SK@HHW
b1:will	TDXG8L
b1:window	XI8I<T
b1:winter	BMEMHa
b1:wird	J]P;-J
b1:with	I;)>W_
b1:withdrawal	Se>H@8
b1:withdrawn	YI^NI?
b1:without	bLDL?G
b1:wordt	[G.=3e
b1:work	4CM=Oa
b1:writ	CK9[a3
b1:written	]A=FHO
b1:wurde	:?1E>x
b1:y	IE%DOh
b1:year	N:2:?q
b1:yes	9H39Ta
b1:you	b<2K<a
b1:your	Z4U?a?
b1:yourself	fJHJ@C
b1:zahlbar	KX7><X
b1:zahlungsziel	K?FKIY
b1:zeggen	FF?g>8
b1:zeitraum	?I=KHn
b1:zijn	X?5K[C
b1:zimmer	BIINFf
b1:zone	ENKOKb
b1:zu	XB:B5Z
b1:zur	BD]K7a
b1:zwar	X[XX?0
b1:{x}	UJQD8^
b1:¤	bERECD
b1:º	@=BLEk
b1:à	3<2>Zd
b1:è	P;_Dp"
b1:échue	F<BIIf
b1:échéance	h7I>:I
b1:édité	=>:HBm
b1:émis	DJFNIi
b1:émise	>IIMJj
b1:établi	HIKMBc
b1:último	FV:@Cb
b1:überweisung	bEHHDE
b1:überwiesen	<GFNMf
b2:#	P=UCH^
b2:%	->h;:R
b2:.	JU=BF_
b2::	/5[MT[
b2:;	P=/][O
b2:a	G:fI]@
b2:ab	:EUIFX
b2:abo	IIe8DN
b2:abono	9=YG@X
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	7dJNLN
b2:accept	QJ>I_J
b2:acconto	CDNONa
b2:account	G]NE9O
b2:actual	]HaE?8
b2:addebito	DiEML7
b2:after	iD,F7H
b2:again	6BGJ_T
b2:agre	8FRD?d
b2:agreement	@JbEFC
b2:al	BR=EPa
b2:all	SGIF1X
b2:alla	H:aCFG
b2:allgemeinen	JLAJJa
b2:also	iIPR=8
b2:am	:<LFkF
b2:amount	a;EI@M
b2:an	M;V@OR
b2:and	TSvN=,
b2:annual	4C/ATe
b2:ante	a;EIHM
b2:any	@BRQZM
b2:app	LH:X^5
b2:are	^;A8@Z
b2:as	;aTF:O
b2:asked	KK?G;_
b2:at	N=SDGU
b2:au	[DR=/V
b2:aura	EaHL1Q
b2:auto	S_IcB3
b2:avant	JHZ_O4
b2:avis	><DDEn
b2:avise	=L@Jc?
b2:b	a=;AMX
b2:back	3F2EMm
b2:baja	@K8Y<a
b2:balance	JT<KDW
b2:bank	VZ6B]?
b2:bar	<IIMCh
b2:be	CKX=Ja
b2:bedrag	[L@ECN
b2:been	ZD<X+X
b2:before	IB:J@a
b2:begin	]LEMk1
b2:bei	]6KGSE
b2:betal	Td5FB9
b2:betalen	]B:B<J
b2:betrag	eM@@9F
b2:between	9FJJVY
b2:bij	]GT?,X
b2:bill	C<9ICt
b2:bis	>F?S0m
b2:bitte	_D/aG4
b2:bizum	kKC?88
b2:blijft	]H3G=R
b2:bloccato	>F7F=p
b2:blood	GK@FbB
b2:boiler	X>QFQK
b2:bond	XJfLA7
b2:bonifico	M:FD@a
b2:box	^:WI@E
b2:brought	<DIK[T
b2:buchen	UfBDD)
b2:by	GaV9.[
b2:c	2a_JEJ
b2:calendar	aI=K>F
b2:calendario	XdMKM.
b2:call	MB6BWU
b2:came	TH@J>Y
b2:camp	DLCL@i
b2:can	9D0=gS
b2:car	AIcM=C
b2:card	KHU:VP
b2:cargo	>^JLML
b2:carri	>KQK>V
b2:case	4F7A[f
b2:cash	RIII=[
b2:ce	Fc<D;L
b2:certificate	HG[J@L
b2:change	=I<JX[
b2:charg	YN;LHM
b2:charge	]OL=]<
b2:che	6_QGYC
b2:check	3SdEX>
b2:chez	=>XTKQ
b2:chf	dG9MMC
b2:chiuso	HNGLGa
b2:claim	;GFC<h
b2:clas	5C_CPF
b2:clear	tI@F;0
b2:clinic	IL>K;h
b2:clos	HB?H*m
b2:close	dL@Z@=
b2:club	LKJG@a
b2:code	XJXJ6L
b2:collect	gM9GE@
b2:collection	:=ZKFa
b2:come	CMQB%a
b2:committee	^JEK<L
b2:como	aJ8d@.
b2:compte	Hh>VK<
b2:con	IT^O=H
b2:conto	HX?@4T
b2:contract	DHa6DP
b2:contrat	CKCEGf
b2:contrato	XF?<XZ
b2:contratto	CEHU>a
b2:corso	YAQA;L
b2:counter	lCDHC:
b2:course	<G8K=t
b2:court	GG=J[U
b2:cover	8DSC:W
b2:crown	FK?Kd?
b2:cuenta	GO;C7d
b2:current	@:CDYc
b2:cut	dL>KDL
b2:d	CGGMKd
b2:d'hiver	?GVJ<W
b2:da	CVSPh0
b2:dal	L;XN_A
b2:dan	DJ8PaF
b2:das	mS9^21
b2:dat	VN=PJP
b2:data	*cSE>L
b2:date	I?WERR
b2:datum	U7.?(]
b2:day	M=CRSS
b2:days	lBY>6/
b2:dear	b?EDCE
b2:debit	^P9HCS
b2:deduction	nAEKF5
b2:deel	ae:J<,
b2:del	aBaI@>
b2:delivery	LKaJ=M
b2:dem	Ue(EV>
b2:den	/UVX8W
b2:deposit	]?JFRF
b2:dernière	<XYI@F
b2:derzeit	KEcGHG
b2:des	RD?AUP
b2:description	?CMLKh
b2:devi	HJ>MGf
b2:di	<AkM#W
b2:dica	:IPHXR
b2:die	J:1ONc
b2:direct	%R8AVd
b2:discount	8HfIEE
b2:dit	]BS?1T
b2:do	TA4HTU
b2:doen	=XCD1c
b2:door	7C3Z3h
b2:dos	dEHL[8
b2:dossier	FL?NGd
b2:down	;K=JXT
b2:dr	LE@IMY
b2:draw	=JBL;h
b2:du	D=YFQQ
b2:due	O/CCfF
b2:dura	CMb@@J
b2:délai	UBT^8D
b2:día	_D>BIO
b2:días	:DSC?a
b2:dürfen	TE=@^8
b2:e	N;a;>R
b2:each	LF;HFZ
b2:een	@ELE=g
b2:eerste	=TSHYR
b2:effective	?GcFGD
b2:el	Yn;79K
b2:electricity	=G<FZd
b2:en	17HVFe
b2:enclos	LOLN@b
b2:end	T?Y7@H
b2:ende	TCeF><
b2:endet	[EF_?A
b2:ending	aFKKJJ
b2:ends	BL@J4g
b2:enter	BMCIEd
b2:er	aQ/9LQ
b2:era	7DGKIj
b2:es	OHEPi>
b2:escrito	IK<RUQ
b2:est	X2[15W
b2:estratto	JHHLKa
b2:et	BAOI5^
b2:euro	S/?D4_
b2:even	BNBK6i
b2:every	?I;KeL
b2:exchange	CMJOFc
b2:expect	8LSJ<^
b2:expir	=FyJF&
b2:expiration	@FVIEN
b2:extra	^@@JXB
b2:f	A?LHW]
b2:facture	K;III]
b2:factuur	YF?KJM
b2:fall	XCLB8P
b2:fase	GLFNJb
b2:fattura	@BHLHt
b2:fecha	E7]N-Z
b2:fee	Q=?HTQ
b2:fell	8MDLCh
b2:fin	_@??:Y
b2:final	h41H:I
b2:finish	[IVD;L
b2:fino	LI@W7a
b2:fissata	@EGF^P
b2:fixed	ZHbJ_/
b2:force	@LZI>L
b2:form	lLFZO)
b2:four	>LXBAa
b2:fr	5gLOJD
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9@:[
b2:fue	?=?KCl
b2:fund	cIJL<?
b2:fällig	[JgB&0
b2:für	=H<B:o
b2:gaat	F43DBt
b2:geb	ILEOLd
b2:geht	GJK_>J
b2:geld	bA<7a8
b2:geldig	CJI?<[
b2:gesendet	GG?G=j
b2:get	[ATF0Q
b2:gets	aO8AV@
b2:gibt	BJCGPc
b2:gilt	@F]@AO
b2:give	kI8H8@
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	H]W=2J
b2:good	UCfG5?
b2:got	QI>I=a
b2:graag	^JGHS>
b2:grati	6<N:Va
b2:gratuita	=I2;bZ
b2:grundsteuer	e;=IDE
b2:h	aGNJ?H
b2:haben	7?59Ye
b2:had	AaFA9T
b2:half	OU;F]F
b2:hall	>G;F]R
b2:hand	JK=J]O
b2:has	eMZD=;
b2:hasta	XHLg@@
b2:hat	BERM=d
b2:haven't	RJRP]1
b2:hear	AK@H;m
b2:hebben	DEGNKc
b2:held	]JIN?F
b2:her	SEGI0a
b2:het	bA>JRI
b2:hire	4CWIHN
b2:his	V].BLT
b2:hold	^A0@YT
b2:home	AI9BVb
b2:hour	?NANBf
b2:huur	G@?JHg
b2:hygienist	>IBMK]
b2:i	Q]/G@P
b2:if	Y?8B_D
b2:ihn	^O[D=7
b2:ihnen	?BHBCg
b2:ihr	SF*G:a
b2:ihre	K3@1[^
b2:ihrem	aP<IVB
b2:ihren	=IUBYP
b2:ihrer	GC9BXU
b2:il	LG8R[N
b2:im	]D9@SM
b2:importe	ZLID>N
b2:inspection	?B_I%X
b2:instalment	BIILJc
b2:insurance	=HD=Ii
b2:interest	4D:MIp
b2:into	6H:MBq
b2:invoice	QG<KF]
b2:isn't	dLKB7K
b2:issu	LN3OKo
b2:issue	4G3JCx
b2:ist	D<a;c<
b2:it	^HWO@B
b2:it's	MAjB2<
b2:its	OAP?DS
b2:jaar	JGf?A?
b2:je	;f/>YF
b2:joint	<JTAaM
b2:junta	;EBKWa
b2:kan	8ETLUL
b2:keep	QB8BJa
b2:kindly	SMHEa9
b2:kitchen	NI6FVa
b2:km	AKFLBg
b2:know	RKFN]?
b2:komt	@JIMbB
b2:konto	2[IMMY
b2:kundennummer	GMKNJa
b2:kündigen	BM:fAC
b2:kündigung	BINa;D
b2:la	[c?>DM
b2:laat	CIWL[6
b2:laatste	0?bW)L
b2:landlord	_L;H;N
b2:last	@6a7"_
b2:late	=CCK>m
b2:later	TM=aIJ
b2:le	SNWSP>
b2:lease	TCEG>]
b2:leav	L8^?aE
b2:leave	O>TH.Y
b2:left	8C0KFn
b2:leistung	AFKLHd
b2:les	:9/;Wa
b2:lesson	NJ>J6Y
b2:letzte	I[;@6[
b2:letzter	QAeT<7
b2:lieu	I=ILgN
b2:lift	aJTNA@
b2:limite	mLONO6
b2:line	@H5JCl
b2:list	?KCHUZ
b2:lo	OS4?;^
b2:loan	6GUL@Y
b2:loopt	6/T75^
b2:los	NFFNFa
b2:läuft	?YU?AL
b2:límite	pGHLM0
b2:m	>SB;Oa
b2:made	MNDNDa
b2:mail	4EmH^*
b2:make	cIBM3V
b2:mandat	8hX@=;
b2:me	jG3RR'
b2:meet	1JDKiA
b2:member	?C?IEi
b2:membership	=EY@FS
b2:mensualité	7RIIFX
b2:met	WF<GDZ
b2:meter	CH=H;r
b2:minimum	^J^LL9
b2:mir	aD:X@E
b2:mit	[6NE4V
b2:mme	4<;JFq
b2:mois	RSQ5?W
b2:money	rJ<FC3
b2:montant	VaJII=
b2:month	SV@:[K
b2:monthly	aI<F=G
b2:mot	;IKWRN
b2:move	AGNI2d
b2:moved	7ETE[S
b2:mr	OE/FXV
b2:mrs	AH6GRa
b2:muss	WK;^?H
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5YWA
b2:müssen	?HXN:U
b2:n	658KF~
b2:nach	[G<JZC
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	l2DKC=
b2:need	UJ5@UR
b2:net	mDDI@7
b2:neuer	EPHM?c
b2:new	>cTB*N
b2:next	PFa=U:
b2:nicht	KV*a7R
b2:niet	X83S=Z
b2:no	L@NUHS
b2:noch	5Kf?.N
b2:nog	@F4Q_P
b2:noi	PX?[6S
b2:non	WA@W>P
b2:nos	=@4E>u
b2:not	>?X-SX
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	SD@H?b
b2:nous	GFM[P7
b2:now	aFUAN@
b2:nr	KL@OMd
b2:number	aLGN3R
b2:nur	YJI]/K
b2:nächste	HGY>'_
b2:o	WFKP=N
b2:obra	BH_G6P
b2:off	P9E[UM
b2:offer	EG=K?j
b2:office	MG5<R^
b2:ohne	TF8O@a
b2:old	QFKG;]
b2:on	RJ7RKa
b2:one	aOTAJC
b2:only	7JSEWQ
b2:ons	9I2[XB
b2:onze	^A9E:Y
b2:op	8OJ@Jf
b2:opzeggen	DK=h=?
b2:or	UMY9XA
b2:order	/^GIJT
b2:ordinaria	[FEJj0
b2:ore	;@gAAF
b2:original	?KEMEf
b2:other	MF>E2e
b2:out	X67?+a
b2:ouvert	MMDLEa
b2:owe	OF>LC[
b2:own	>KGHQZ
b2:p	9FJJf?
b2:paga	wCEGD.
b2:pagabile	kK;C?5
b2:pagamento	:a@DA^
b2:pagar	Y^EDC3
b2:pagare	gJHHC?
b2:pagata	_L>GDI
b2:page	=KENMe
b2:pago	=]LKL[
b2:paid	_DXB@F
b2:paie	@aONMD
b2:par	H^4S=P
b2:para	FF8YaH
b2:parent	@DQFJa
b2:parish	UKGI@W
b2:park	8J@FEm
b2:parvenir	WI@QBS
b2:pas	[@.T8[
b2:pass	BKdGCD
b2:past	^I;KGT
b2:pay	N;AF=a
b2:payable	CbIKLK
b2:payer	V8>A@U
b2:payment	HU8G@]
b2:pension	QA=L?_
b2:per	Q[OK9K
b2:period	GEL^=R
b2:periodo	7@BGDu
b2:permanencia	BJgJJ<
b2:pick	9H8E^Y
b2:più	NA9aa:
b2:place	5JSHXN
b2:plan	68H8Wa
b2:plazo	k92@8O
b2:please	^ETR7U
b2:plus	MBaUP?
b2:pm	HJ;]XC
b2:poli	N=?IEe
b2:policy	6?PDAa
b2:polizza	?FSK?X
b2:poll	@MFL;g
b2:por	HW4A>_
b2:post	JH;JM]
b2:pour	TGMQd0
b2:prei	EI:G>i
b2:premium	UCgLK:
b2:prend	=EfGCB
b2:present	EHdJHA
b2:previou	FLFLMa
b2:previsto	?aIKKP
b2:pric	FL7JFk
b2:price	C4QF7_
b2:prima	>GPGN_
b2:print	@KAM[P
b2:prochain	Sa5:a:
b2:prochaine	bKAACL
b2:prossima	e9DL=S
b2:prossimo	:6GJAl
b2:prélèvement	4oDJH4
b2:próxima	M(QD_G
b2:próximo	HU.A9a
b2:période	HJ@KKg
b2:r	T.1H9Y
b2:rabi	9<?CaK
b2:ran	DM;NKg
b2:rata	W9BC@T
b2:rate	A>CHGf
b2:rd	OB<LG]
b2:reach	dA?HLF
b2:read	FLAL?h
b2:receipt	>KFLM_
b2:receiv	&GHIB~
b2:recibo	3=GHGl
b2:record	>KBMGd
b2:refund	FMILGa
b2:register	]>aM9E
b2:registration	^KgIE2
b2:reiseversicherung	EEV?CQ
b2:reken	^W@C<B
b2:relevé	DDLNAd
b2:remain	JBh<N6
b2:rendre	@KHGf<
b2:rendu	<FHLKi
b2:renew	53XR@Z
b2:renewal	JVSL9L
b2:rent	eA8KT?
b2:renueva	J97FLk
b2:report	GM@LI^
b2:resident	EK_V??
b2:resta	<KEFFg
b2:reste	7H@aXI
b2:return	4HVF[M
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J6l
b2:round	FI@KK_
b2:rs	c@DI<D
b2:run	)BaGXM
b2:runs	X?RD@Q
b2:règlement	eIIGI=
b2:régler	bEBD5J
b2:résiliation	<B;fEG
b2:s	2CoF65
b2:saldare	dMJIC?
b2:saldo	c?EIJ@
b2:sale	BC1EXe
b2:sans	aE1S[5
b2:sarà	S96BTZ
b2:saving	O_=MGK
b2:say	-C/ZkA
b2:says	XFDJ<U
b2:scadenza	?Tn<C6
b2:school	[E6E7]
b2:schrijven	JaDF<J
b2:se	BJa=2X
b2:season	4JSI<h
b2:second	PC?H4_
b2:see	SH9K8Y
b2:seguro	CHFMMa
b2:semestre	6CTLEe
b2:send	]D0C?[
b2:sera	<iGA/M
b2:seront	3B[HYN
b2:service	=;cB*V
b2:session	AK?NAn
b2:set	D:CJDg
b2:settle	pK:C;4
b2:settlement	iIDJC8
b2:shop	YI>L<a
b2:should	MD6G0b
b2:show	CKBOEf
b2:shut	4JaK>H
b2:si	KHW"JV
b2:sich	CL=BgA
b2:sie	S?G?dG
b2:sign	0F-RLk
b2:signé	@Lb<^0
b2:sin	cDRDAD
b2:sind	^I?C;R
b2:slip	FNTEa;
b2:so	KA<G8f
b2:solde	d:@FEI
b2:son	6ChDEL
b2:sono	HIBHHb
b2:sort	gNEKD<
b2:spend	8KaCLP
b2:spring	eI?JCN
b2:st	f6XI^3
b2:staat	_eBJ35
b2:stand	FI]J=U
b2:start	QBcFb6
b2:stata	E@FNGg
b2:statement	9KELGu
b2:station	?L?FZX
b2:stato	C@EJAg
b2:stay	7HEE<f
b2:still	nB@HA:
b2:stop	<EUc<C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANEe
b2:studio	DCKSGb
b2:su	]R=@/P
b2:subscription	>d]AI4
b2:such	TJ8H@_
b2:summer	eI6Fb;
b2:sunday	TKEL;[
b2:suo	BdYJ>=
b2:t	2@R^-T
b2:tagen	GI;IFa
b2:take	i96B9N
b2:taken	Jg4LAN
b2:taller	0G@KTa
b2:tard	aMCEa4
b2:tardar	cKHW=;
b2:tarif	BF=LBf
b2:tarjeta	;cGEAJ
b2:tax	RBRF>R
b2:te	YNSa>C
b2:teil	j=<C=:
b2:teilen	N=BGJZ
b2:tell	7H5_a(
b2:tempo	ZG6>UM
b2:ten	X;HS[>
b2:tenancy	IL9NLj
b2:term	F>[>JP
b2:termijn	Pc8G>M
b2:termin	iA2DJ@
b2:termine	bH8Qa1
b2:test	7ATFaC
b2:text	=J7UPW
b2:than	QK<>a?
b2:that	KDJaf5
b2:their	KI;BV[
b2:them	RJTH;Q
b2:then	aF@KYR
b2:these	^?aNM4
b2:they	@JcK<G
b2:this	V3IVRK
b2:thursday	6I7J1s
b2:ticket	DMQN;Y
b2:tiene	bI;Z=O
b2:till	RFZF3F
b2:time	^H?AFO
b2:top	?[aG>I
b2:total	A%;CAl
b2:transfer	IKaNLJ
b2:trial	BHEGIa
b2:trim	FKKNFa
b2:trimestre	IG=GaI
b2:trip	FL4NGm
b2:troi	L7GKJ^
b2:tu	6g;JYC
b2:turn	6M;F;p
b2:tussen	=?>IcK
b2:two	;>b9ZI
b2:u	a4&b6T
b2:uiterste	G==_GW
b2:ultimo	b<.;3Z
b2:um	qIJE>2
b2:un	^G<8:a
b2:und	PSRS3O
b2:une	AaOKCM
b2:unit	M?0HXY
b2:uns	1BS[GX
b2:unser	HHHJFa
b2:until	1GNI4^
b2:up	VAS?-R
b2:us	.CSXAm
b2:use	0EsC/<
b2:used	>EXMLX
b2:uw	"VJGQa
b2:va	NEa:MF
b2:valable	IKmID3
b2:vale	>JbC.I
b2:valid	=FTCXN
b2:valida	XIYH>D
b2:validity	@GqH@1
b2:valido	:HUC<U
b2:van	"0bA#^
b2:vencimiento	7.hHBL
b2:verrà	@c>FX;
b2:versement	I9BICa
b2:verser	aILKG@
b2:vervaldag	0bQMFM
b2:verwachten	aDKLZ6
b2:via	:RCI>c
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	a<HDEK
b2:visit	>GMJaI
b2:visita	BERG8c
b2:volgende	aO=COE
b2:vom	:JYD7V
b2:von	XKUJ@I
b2:votre	3dHO.Q
b2:vous	c:)Aj1
b2:válida	@KXC@R
b2:válido	CMGD@a
b2:vóór	[DZH7G
b2:want	SG??[J
b2:was	FA:JHn
b2:wasser	II?LGd
b2:water	RIQJ@Y
b2:we'll	b5UI8I
b2:week	_<OEa;
b2:wenn	FENY:U
b2:went	>@9LHk
b2:were	MF7I>b
b2:when	XKEN@W
b2:which	aW.HYN
b2:who	7L?KSd
b2:wie	JGF9VX
b2:wij	?@?>aS
b2:will	IKH?YS
b2:wind	>KaKCL
b2:winter	FMINGa
b2:wird	9[,?Q^
b2:with	>;U=Ge
b2:withdrawal	W>>EaC
b2:without	aIB=RJ
b2:wordt	9a?HTH
b2:work	=HFHaO
b2:written	;M<]XH
b2:x	CMHOLc
b2:y	FWcZO3
b2:year	<@cC<K
b2:yearly	@EBNIi
b2:you	W?DWNN
b2:you're	:F;ETg
b2:your	UV:A:b
b2:zahlen	aF>GAO
b2:zahlung	IECDAa
b2:zeitraum	BMBMJe
b2:zijn	LG=^:W
b2:zone	@J?LEe
b2:zu	_DWFB?
b2:zum	aD2gU=
b2:zwar	aH6L@R
b2:{x}	WX@<QM
b2:¤	PE8D@j
b2:à	:OGPQa
b2:ça	_HUFF?
b2:è	09&AUp
b2:échéance	h/_EE9
b2:était	5H=KFn
b2:été	?96TCo
b2:última	>CR;6a
b2:über	DHaJBC
b2:überweisung	VLHH>U
b:!	NYA=aJ
b:#	aOOEDU
b:%	TDd>-J
b:;	WZ>6cB
b:?	/X1XVa
b:aa	:EIMCd
b:aan	TD=RPS
b:aangifte	7C:FWa
b:aankomst	@A8IeA
b:aanslag	KB=C8b
b:aanvraag	]FT?O@
b:aanvullende	==T:BY
b:ab	BTAB@e
b:abbiamo	>D>F?l
b:abbonamento	>7S85Z
b:abbuchung	a_B;:&
b:abc	<EZJFN
b:abende	7IAG6l
b:abgebucht	>dCHJF
b:abgeholt	BG<MDo
b:abgelesen	;EDKHo
b:abgeschlossen	?JWJ?T
b:ablauf	K;^>1H
b:able	TL]D9E
b:ablesung	@<9J8p
b:abo	<DsA5C
b:abona	qG9;8B
b:abonado	6E;JIo
b:abonar	dC9ABF
b:abonará	K4>A4g
b:abone	aGH@:L
b:abonnement	G>RP1]
b:abono	22r=7R
b:about	2HI=da
b:above	_C[?.I
b:abre	3CRD8b
b:abrechnung	<KBLJl
b:abrechnungszeitraum	?K8IDp
b:abri	;LA=k8
b:abroad	VI>CaW
b:abschnitt	EK9D[Y
b:acaba	P9x=/'
b:accept	O8O[c.
b:acces	6Er;55
b:accesso	MOEM7m
b:accident	4F@FDn
b:acconto	9;KIKk
b:accord	>FADeO
b:account	^T:J=R
b:accreditata	6?CG@k
b:accreditato	8=?B>q
b:accredito	=6?I9s
b:acct	E^@NIM
b:ach	5GFNIo
b:acheté	GJEMJc
b:acompt	sJBJC+
b:acompte	L=GJI]
b:acquitter	lHFED7
b:acros	gI;JE@
b:action	9_=J8Z
b:active	??_F?K
b:activity	@L;LGl
b:actual	N:O;8a
b:acuerdo	<IDCaW
b:ad	ED9a@V
b:add	^F=LTF
b:addebitata	?Z;J?S
b:addebito	*n1?9C
b:added	3P3H8p
b:addres	1CMADi
b:adeyemi	>h;E]<
b:adhérent	IKDMIa
b:adhésion	C@GLUY
b:adjust	INFNBb
b:admission	SG:A8f
b:admit	6CcH6M
b:admitt	II?K?j
b:adult	DF_I<K
b:advance	]?7I?P
b:af	AgeFM(
b:afgegeven	CC8H@j
b:afgesloten	aE2BZD
b:afreken	EM>MGf
b:afschrijv	0y>DA-
b:afspraak	CG?Bp/
b:after	WAa8:N
b:again	N=GAPa
b:against	TEXJ@K
b:age	?I9H?j
b:agenc	CFAK;i
b:agent	FEABMc
b:agm	KC4A,i
b:agre	WKaA3G
b:agreement	7F^UDP
b:agua	Y84G>n
b:ah	=FI@WY
b:ahead	fB1DIL
b:ahorro	0W@E?e
b:aid	/>a@^J
b:airline	@M?JDd
b:airport	?J:MBh
b:alarm	@JI=T]
b:algemene	KBAKHe
b:alla	;W[>NL
b:alle	>>L9Bd
b:alleen	=G]QHE
b:allegato	dG7@OD
b:allen	@MDJ@_
b:allgemeinen	HK@FCd
b:allo	7?^J_?
b:allotment	SI[I?K
b:allow	KAXE2P
b:allowance	;KELNh
b:almacén	BFDNAf
b:almansa	bGLLL?
b:aloi	@AEG@j
b:along	TEEK9[
b:already	@I=OLi
b:als	nRTMD0
b:also	QJSPZ<
b:alta	9==I>o
b:alter	CIKNJa
b:altri	QZ[C8H
b:amend	IL?NJe
b:amende	mLGJM6
b:amount	dI7E:N
b:an	EF=E[a
b:anche	4ABZJa
b:ancora	D<a0PK
b:and	QKaC^@
b:ander	/UDSPZ
b:anderen	<g6C=O
b:anfrage	LNFNHb
b:angebot	@G<AYY
b:animal	HGJLDa
b:anmeldung	8G1<lI
b:anneli	9B>J<s
b:anni	EGiJ[5
b:anno	6PSaPC
b:annual	H9E;dO
b:annuale	C:MW>W
b:annuel	>SeJB<
b:annuelle	LMO:JU
b:annulée	DLDEId
b:année	6<X>ZO
b:another	T9_PO@
b:anreise	7A8HeB
b:ans	-=a<VD
b:answer	<G3;Cm
b:ante	b1IXc,
b:anterior	8ALJFi
b:antigüedad	>H>D[X
b:antiviru	FMaKCI
b:antrag	KE[6ZH
b:anträge	AK=DdB
b:anual	EJh:I@
b:anulada	@C56@p
b:any	Q:CLaK
b:anyone	NLA?dI
b:anyth	eQK;]2
b:anzahlung	N<@E7^
b:apertura	@J=HYY
b:apk	88aE<K
b:app	L?H_Y8
b:appeal	A<37pC
b:appear	EJ9KTY
b:appel	aB>W=C
b:appli	OCYF?P
b:applicable	IH?NLf
b:applicant	8MALBi
b:application	PD)<Pd
b:apply	=G,A_a
b:appointment	1ATFYN
b:approv	H<ICR]
b:approval	?JbL?E
b:approvato	EJGNBg
b:apr	d@JE8C
b:apre	GA;<9n
b:aprè	>4i[1<
b:apt	=O>NJl
b:arbeiten	@KFL@i
b:arbeitsverhältni	GNcMG?
b:are	_<MHQH
b:area	LLHOGb
b:arequipa	?E>KDm
b:around	>7FC+r
b:arrangement	ZDVI=K
b:arrear	985@;r
b:arrendamiento	LMgNM9
b:arriendo	DKhJH@
b:arriv	Q@,A(x
b:arriva	BAa=3a
b:arrival	1:,Dk>
b:arrive	O6a;6Y
b:arrivera	>?XGDa
b:arrivo	?A=Hh;
b:arrivée	@@5GaG
b:arrêter	AL:j8=
b:arrêté	DJ;GEi
b:art	==E<]Z
b:as	LPbC=M
b:ascensor	XBIE:U
b:ask	PAI7dC
b:asked	S=;L,a
b:asking	>K>@:k
b:asks	_G:YBF
b:assemblée	@H@FYM
b:assess	6D>KEo
b:assessment	MD+9cR
b:assistenza	JKFL?b
b:association	:JDKaS
b:assurance	B?GU;a
b:at	^BG@TP
b:atelier	FKSJb?
b:atención	<ABKFl
b:attend	C=)>aZ
b:attendiamo	g@IJK8
b:attendu	oBCD[-
b:attestation	:=VIDY
b:attiva	<E[9>_
b:attorney	MMcLJ@
b:auch	<Fa?=]
b:auction	2I;L:w
b:auf	J9aOBL
b:aufhören	FMMa;C
b:aufnahme	MMBOLc
b:auftrag	EKS;<b
b:aunt	ZN;NLX
b:aura	4^=GNU
b:aus	'QdM3Y
b:ausgabe	9:OJ@a
b:ausgeführt	=E>MHl
b:ausgestellt	@EGI=q
b:ausgleich	^aB@9<
b:aussi	KB[G>a
b:australia	BMOK>c
b:austritt	8BCe9T
b:auswei	>HiFO9
b:auszahlung	"11C8~
b:auszug	JJAIId
b:author	HKBM6m
b:authority	YM^LO=
b:auto	RUNj76
b:autolettura	=H7JhA
b:automatic	2g5DAO
b:automatically	AQ@SDa
b:automatico	A]8R@O
b:automática	@92VGi
b:automático	6nHMG6
b:autopay	(oHD?<
b:autumn	I=T]6R
b:aux	6VT8>]
b:available	Q<Q@=V
b:avant	X0M]W:
b:avec	j<H5[9
b:avenue	HMJOBf
b:avere	[@EGQI
b:avez	U:IMSM
b:avis	389^=c
b:avise	9K>Pc:
b:aviso	B:&g2a
b:avoid	PC8c6R
b:avoir	RA>]BN
b:avon	@A;F:r
b:avvisa	MKBLCc
b:avviso	4[3AAa
b:avíseno	9L;fR9
b:award	G?LE-^
b:away	E3R<=b
b:año	QFNc4C
b:años	DEhFC@
b:b	E2c<NI
b:baby	>@/FEq
b:back	4GL=gT
b:badge	7;n?=C
b:bag	7HeER?
b:bail	/?XN9U
b:baja	#:Wu";
b:balance	SDVH9V
b:ballot	+I0FiK
b:bancaire	ULYG@O
b:banco	IaC?RD
b:bancomat	CJKNMb
b:bancontact	;W@IBa
b:bank	O_-<JV
b:banque	LL;GCa
b:bar	TE/AKa
b:barca	:DdU7>
b:barcode	0L=N@r
b:bari	DF?K=j
b:barn	@LHMCa
b:based	cK6NI]
b:basta	d4Pl*+
b:bath	=KaL@T
b:bay	=H@WZU
b:beach	BJUM@a
b:bear	^J:L[C
b:beat	>E;LAo
b:because	W>XF;J
b:becom	aHNMJK
b:bedingungen	HH>ZBa
b:bedrag	^I6?:W
b:bee	ML>Jd>
b:before	U<NJQM
b:befristet	8CY=1S
b:began	3C0F?z
b:begin	>?LDTY
b:beginnen	^UFIX=
b:beginnt	AGIF9c
b:begint	A@=FeD
b:begleichen	uEHDB1
b:begun	XHZI?E
b:behandel	@DGMHh
b:behandlung	;J=LFp
b:behind	KBa@TJ
b:bei	ZTW?W8
b:beim	PZ9ADX
b:being	P4MV(Z
b:beitrag	JO9E<_
b:beitragsrechnung	7>?F?n
b:bekommen	HC?@VY
b:bel	=M=_GS
b:belastung	8m>F?5
b:bell	]H:H9P
b:bellinzona	SH=LD^
b:below	>Y7aXK
b:benefit	N:cF8K
b:bent	3^A:XP
b:bereit	;AKE>h
b:berth	nCEW@:
b:bescheid	YC.:aT
b:besprochen	C;aEYJ
b:besteld	CC<L:p
b:bestell	FBEJBe
b:bestellen	<F:7ZY
b:bestellt	KA:H;d
b:bestellung	JMJOIa
b:bestätigen	?E[COP
b:betaal	~E?=2&
b:betaald	S7R6-Y
b:betaaldatum	RM9==S
b:betaalt	hc6@6/
b:betaaltermijn	_97EFL
b:betal	U_Z:%>
b:betalen	Y4M:BO
b:betrag	Ng994O
b:betreff	>EAIBg
b:betriebsferien	FM=JDf
b:betriebskostenabrechnung	FI?MEj
b:between	>F9IOn
b:beurt	4;<H^L
b:beyond	6G_F4N
b:bezahlt	15QFAj
b:bezwaar	/I:8_V
b:biblioteca	CK>F@h
b:bicycle	:JGJ[W
b:bien	i84@4I
b:bijdrage	_;AFEI
b:bike	A@YEbA
b:bill	dE>H7U
b:bin	7BTHPS
b:binnen	h2N5T9
b:bins	<@2J?r
b:birch	BMHONc
b:bird	2D7KYj
b:birth	JMFNKh
b:birthday	NKNK>W
b:bis	L7RRVL
b:biscuit	EAXJ@]
b:biscuit's	9H9KAm
b:bisher	KL9KJg
b:bit	c;aMG8
b:bitte	]@@Qe,
b:bitten	YDB=a>
b:bizum	rI@961
b:bleiben	6D_>0]
b:bleibt	7HI@De
b:blijft	VMZR+G
b:bloccato	=RLEKW
b:block	+DaGVL
b:blood	9C4B^R
b:board	F<.BdV
b:body	CJ:G^R
b:boete	AEEKDe
b:boiler	D7KAPa
b:bollettino	j=8FC?
b:bollo	3:e@:^
b:bolzano	<D@MFg
b:bon	1?T5m;
b:bond	H4[H:U
b:bonifico	a%47-T
b:bonu	8CQBZU
b:book	U=A>La
b:booking	@L?LVS
b:booster	/:2CoJ
b:borgo	FIEKCc
b:born	CI?JFp
b:borrow	[G_@??
b:both	tE?EN5
b:bottl	=K=HT]
b:bought	K=:F9i
b:bowl	NKVF:X
b:box	>>]YHP
b:boxe	2B>H]W
b:boîte	VV1?TV
b:branch	FB+DWg
b:brauchen	R=Q_W0
b:break	EBPSk7
b:breakdown	5F[JKN
b:breakfast	UJ8LNT
b:bremen	DLGNEc
b:brest	IJALDe
b:bridge	8EHI<d
b:brief	1?NMOe
b:bring	p;"9BN
b:broadband	AaLH7Z
b:broker	[<=EbA
b:brought	QB=IXS
b:buchen	_lBCC"
b:budget	>JBNFp
b:build	TAPF:Q
b:builder	NL/D<l
b:bulletin	Q>9HJ]
b:bureau	eGAE8N
b:bureaux	FJ>UAb
b:burgo	FM>=Di
b:burn	HLIN=g
b:bursary	GLFL@a
b:burst	BKCM>j
b:bus	J6E:Jb
b:buse	CJHJ?a
b:busines	VAPA;Q
b:but	dDK1HM
b:buy	3G/B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	MIR7BW
b:c'est	hSa^4(
b:c'è	:I=C<i
b:cabinet	M]SEV<
b:caduca	16qA5>
b:caducidad	;;d@AH
b:café	VI@G?W
b:caisse	Qc4EU>
b:caja	Jb3<4R
b:cake	QI8K;c
b:caldaia	AKY@IX
b:caldera	KKCKFb
b:calendar	dB/ASE
b:calendario	SaAG@=
b:calendrier	<GEK?k
b:call	dCNW>C
b:calle	AFRI=a
b:cambia	9TFX@Y
b:came	?@2H8w
b:camera	DK@M:k
b:camp	0>*AhI
b:can	P=GJQV
b:can't	7<d,ZM
b:canada	I>^;5Q
b:cancel	/?AiY=
b:cancela	JIU[B<
b:cancelación	C?a9f0
b:cancelado	UB27@e
b:cancelar	cHCGT6
b:cancell	H;PS>Z
b:cancellation	HA/ePJ
b:cannot	aK]J6A
b:canone	Hd.A0S
b:cantidad	aBFKCM
b:cantine	ZE:?:X
b:caparra	SUEG<O
b:capital	2P9HFe
b:car	89aKHS
b:care	DBd<MK
b:carga	6j:G=C
b:cargará	WR@E?H
b:cargo	E_;SOE
b:carnaval	JJINDb
b:carnevale	EI;JQY
b:carol	BKEE>e
b:carpet	?N9KTa
b:carri	EO:6Vd
b:carry	PCJg1H
b:cars	BK5JaL
b:carta	"m[:"I
b:carte	QHV/BW
b:cas	EKU<^R
b:casa	1DD;iS
b:case	H7=eCT
b:cash	m:<@<A
b:cashier	]K>L8Y
b:caso	@ZM97[
b:cassa	aBM>^9
b:castle	CLaJ?L
b:causa	BAEF;m
b:ceas	<CuF?-
b:cease	4@yI8*
b:celle	AHaJFG
b:cemetery	FGFIBa
b:cent	@N[NET
b:central	<JXV[>
b:centrale	@C_A5Q
b:centre	FID<Qa
b:centro	8AOBN[
b:ceremony	=J@MUW
b:cerrada	>I?J>n
b:cerrado	9E8D7r
b:cerramo	_G>MAK
b:certificado	>GWZ:M
b:certificate	+Aa=JT
b:certificato	8FaH5R
b:certify	<IULG^
b:cesserà	>AYE;P
b:cette	QDP^.Q
b:chacun	CfDIE>
b:chair	OC8HRS
b:chang	@;<7e^
b:change	"6G/wC
b:chaque	5a4?]U
b:charg	Ic"U8W
b:charge	eS7DIH
b:chat	=DAE[a
b:check	MDO:OT
b:chequ	Pc?FDB
b:cheque	hJ/9FI
b:chez	,9IFaU
b:chf	g*<;3Q
b:chi	5;IRGc
b:chiediamo	kHBEN0
b:child	aA9RGJ
b:childcare	ENdMBA
b:children	FKNL@a
b:chimney	:LE?@j
b:chiude	=?iD;>
b:chiusa	7J6G7w
b:chiuso	<H8F9u
b:chiusura	@G8J:q
b:choir	KG]H:S
b:choose	)DS:l:
b:christma	NX.A)_
b:church	PC;I>Z
b:chèque	jO=:0G
b:ci	CJ6JfK
b:ciclo	HLaJGE
b:cierra	L4a<.S
b:cierre	_D8LBN
b:cinco	9?cE>F
b:cita	6==CUY
b:city	OE7L8i
b:civil	BK_L>G
b:claim	9J":_h
b:clas	98Y9MV
b:class	_I6I:X
b:classe	=H?LaU
b:clean	DAEJ7h
b:clear	r;=:>B
b:clearance	9HJH@_
b:clerk	ZI?C/^
b:client	]@&^/O
b:cliente	^=>TKI
b:clinic	0EDEaR
b:clock	IL9I_N
b:clos	V<OBC[
b:close	G5Wi[6
b:cloud	<AiC5B
b:club	?9aT7Y
b:clubhouse	TJ=L_I
b:co	R<VDVD
b:coach	R@4AN[
b:cobertura	I:oA;=
b:cobro	S]>B;C
b:coche	;BCMJi
b:code	8;IGaS
b:codice	@DPHD^
b:colette	9kFKW4
b:colin	DG:J2l
b:collect	No"@Y9
b:collecte	>GCL6r
b:collection	[T7C1P
b:college	_F^K<=
b:colonia	9@4I:t
b:com	N<W9PM
b:come	WXQ;@L
b:coming	KTBB=a
b:comme	?[BBXV
b:commenc	1AXF=X
b:commence	9H6GWa
b:commencement	DF>K9s
b:comment	0H1:vC
b:commission	9C@HBj
b:committee	QF69WS
b:community	8IFI[U
b:como	UV<d*F
b:company	@_7E3b
b:complaint	NG;I9g
b:complet	.?aH4Z
b:complete	PIH=aD
b:completion	XC5G?V
b:compra	5>VA9b
b:compt	lC<D>;
b:compte	Va(UBD
b:compter	J8FD:n
b:compteur	FF?A^O
b:comune	4<1:Pn
b:comunica	FMM]>S
b:comunidad	QYXI@J
b:con	^<RKHJ
b:concedida	6@LKFi
b:concepto	:DHKJl
b:concert	@?4EBl
b:concessione	8EnC19
b:concierto	IIHKb@
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D=lFA6
b:condicion	>Ka?WD
b:condition	B>Y>JT
b:condizioni	YY8FIX
b:confermiamo	JD[J^;
b:conferr	@I<M?k
b:confidential	CG:JBk
b:confirm	BD&Da_
b:confirmamo	FEVIaB
b:confirmation	;D?D<j
b:conforme	@K>AaO
b:conguaglio	GJINKc
b:congé	)BmL0K
b:consegna	AG@HQZ
b:consegnato	8FXK<a
b:conseil	IIKM5m
b:consent	7K[@cE
b:consommation	HKGOMd
b:constaté	aCIKAK
b:consultation	KE6I:i
b:consumi	AHBNIl
b:consumo	C=RMIc
b:contact	DKYP]@
b:contant	;EDNFl
b:contatore	:HE>bP
b:conteggio	UE6LDd
b:content	2DMHSa
b:contest	]O?JDa
b:continue	YCYNV3
b:conto	0j-3@U
b:contract	9BbF?T
b:contractor	8M;B6j
b:contrario	DZMD8V
b:contrat	K3Y@4W
b:contrato	N7aG?L
b:contratto	/RaKCO
b:contre	;[hC86
b:contribution	]@/D6U
b:contributo	@EIMEf
b:controllo	A66<]R
b:contrôle	2=j7P@
b:copertura	R;_N*G
b:copi	HH0BeQ
b:copia	@G@JaX
b:copie	;GJD[U
b:copper	^KVKa4
b:copy	2CLAX[
b:corn	>MINEg
b:corner	ZFQJ@K
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J=FkC
b:corrente	C]cE;B
b:correo	PI5fCO
b:corso	T5c7"G
b:corte	IA=H;n
b:cosa	abXAV(
b:cost	dJ,DNJ
b:costo	@XXE;N
b:cotisation	Ga4C=[
b:could	nA%=CL
b:council	1?K@,w
b:count	a=2BNR
b:counter	a;CAU@
b:country	DMcJC?
b:county	UELJ:V
b:coupon	U@'FEp
b:coupure	WFBD:a
b:coupée	=H>L>o
b:cour	3;e=OK
b:courier	5E>I9o
b:courrier	2>Bg;a
b:cours	7HQHZS
b:course	/@@EPl
b:court	K:Y;WO
b:couverture	?BjF7;
b:cover	G=dA@M
b:coverage	:>f>S@
b:crat	<J3aYD
b:credit	F4VFB_
b:credito	H_EF=U
b:cros	;LTLEY
b:cross	AIELCh
b:crouch	JKDNId
b:crown	.BVHbD
b:crédit	FDKKId
b:crédito	=^8JaD
b:cs	BLDLIg
b:cubierta	;FfB:B
b:cubre	9>uA9/
b:cuenta	Po%7HF
b:cumple	HGhDH>
b:cuota	_cFA;<
b:current	D;bCKJ
b:curso	.A[CWH
b:customer	JRaJ@G
b:cut	j>*?OJ
b:cycle	=;;HGm
b:d	8:[B1[
b:d'assurance	F>dHBE
b:d'auto	;LA=k8
b:d'effet	GH<LFl
b:d'envoi	=IDI@i
b:d'expiration	=CWIEO
b:d'hiver	=EVI:Y
b:d'ici	g)=XS:
b:d'identité	BI]Ga0
b:d'inverno	=EKKdA
b:d'un	U>>UWQ
b:d'échéance	W[OIF=
b:da	MKLEaC
b:daarom	XEaH?J
b:dafür	SF3VRM
b:dag	?TYTIH
b:dagen	aAaD?;
b:dagteken	AF@LDr
b:dai	5c4Ba?
b:dal	<[CRC[
b:dall	BJ@G;j
b:dalla	9g-C4V
b:dalle	@ETOET
b:damage	UD@J^L
b:dan	/6V^RI
b:danach	?_QW:F
b:dance	BGBICf
b:dankend	F@ILL^
b:dann	FN<ba9
b:dans	Y4S[;J
b:darauf	EKDcAJ
b:darin	9K>D@j
b:das	KP^R8L
b:dass	CE4AaS
b:dat	F^Sa8H
b:data	@e@@9X
b:dated	IE?G?o
b:datum	E?=J[X
b:daté	=JOOMd
b:dauert	CJfD=I
b:daughter	NF:KAb
b:day	O@DCXV
b:days	cDP<?F
b:dazu	DFAHfD
b:dd	Y?<J=a
b:dead	0GcL9I
b:deadline	T3(Jk<
b:deal	9:U@5^
b:dear	QLT=DP
b:debe	d9QX+@
b:deberá	gECU<8
b:debit	X{+?:,
b:debito	_=;LBL
b:debt	cH:IDG
b:dec	@JGNAi
b:december	;?CLGl
b:decide	AL7?8l
b:decir	?IQW7U
b:decision	/H<?Nk
b:declan	UHE?JZ
b:declaration	;DRDcK
b:decorrenza	7=bA2K
b:deduct	Od=KDF
b:deductible	ALCNMe
b:deduction	d72B1G
b:deed	3F@@Ek
b:deel	Zc:H;2
b:degree	>I7F^]
b:dei	Ja*:XK
b:dein	=HQA9a
b:deine	=CC7?k
b:deinen	;Q;BDd
b:del	A?QHS]
b:delinquent	j<1FAB
b:deliver	9C2ERb
b:deliveri	?K;K@k
b:delivery	I=QB;^
b:della	ARQV;Y
b:delle	B89AfM
b:dello	[KaG<J
b:dem	JZO5BW
b:demand	aE;G;Q
b:demande	CD6@U[
b:demandé	CIIIEa
b:den	JP[<VG
b:denise	ZLE@[H
b:dental	9GZC/_
b:depart	;J;LbE
b:department	6a3EPP
b:departure	;C:KO_
b:deposit	a?7B>W
b:depot	NM=KO_
b:depui	I@,S/u
b:depósito	28eF<S
b:derecho	CD[J?N
b:dernier	@5NYAZ
b:dernière	NQXD4L
b:derrama	la4G?*
b:derzeit	KEgEGE
b:des	P4=I]W
b:description	FBJKKe
b:descuento	XPBC;X
b:desde	AGAR7m
b:desea	FN?W>U
b:deshalb	ZKaA9?
b:desidera	;JaJOM
b:desk	aBQYL>
b:detail	E=[D^H
b:detalle	4[A@aF
b:deux	Q6fSCA
b:deuxième	Q^=KAH
b:deve	^QT]<?
b:development	?LaKCQ
b:devez	aG?a>9
b:devi	<B/H^c
b:devic	=BP[AO
b:devolución	PA:E]I
b:devolver	7E;@q6
b:devolveremo	2CHG<p
b:devuelto	00BLF~
b:deze	[=DQVK
b:dica	4EJ]O@
b:dicembre	L]=D<K
b:dicht	AI3E2u
b:diciembre	JK8B:a
b:did	)I3I?|
b:died	FKGLEa
b:dienst	FJFMCh
b:dienstag	7>7@i=
b:dient	jLIEC:
b:dies	A9lXP4
b:diesen	>Z;9YX
b:diesmal	;YD[HG
b:difference	X]?I7D
b:dimanche	@HBLZR
b:dinero	^AB=5R
b:dinner	BB;FVX
b:dinsdag	HD8Ak@
b:dir	4I@K>n
b:direct	"d)?Lc
b:director	aLGIa=
b:dis	9Jac68
b:disappear	6;aI[=
b:disc	FJbMH@
b:discharg	YG4F9c
b:discharge	WE1HGV
b:disclosure	CK@JHg
b:disconnect	.?cKHM
b:discount	]=I>7Q
b:disdetta	5@Es3@
b:dishwasher	?K?L@i
b:disponibile	MGKFKe
b:disregard	0LIKEq
b:district	=I9C.q
b:dit	gVVPA3
b:dite	3J3[Oa
b:dividend	,JFLBp
b:divieto	LMIN>f
b:do	bSRSN5
b:dob	:D3I;~
b:doc	>MINMf
b:document	5D?F^V
b:documento	1DQ>Ja
b:doe	AB2hQ@
b:doen	HR5@aM
b:does	bGHMBH
b:doet	1EGbIN
b:doivent	]CFD^<
b:dollar	_A?C*W
b:dolor	IMaNLD
b:dom	FHBKDb
b:domain	3Bi7<K
b:domiciliation	Ra;JAH
b:domicilio	8@<=iJ
b:domiciliër	.k5A9F
b:don	XE=JCZ
b:don't	1=KaN_
b:donation	2C?I9q
b:donderdag	W<8CaC
b:done	6;M?Mg
b:door	MP:PF[
b:dopo	^:0BaH
b:dort	?KCGaR
b:dos	kS.;JD
b:dose	&50CeY
b:dossier	/H=J<x
b:double	.E3AbY
b:down	U9X=NI
b:dr	=<9CRa
b:draft	]]5BSC
b:draw	P9FGI^
b:drawn	g<9MBE
b:drei	N?aKYD
b:drie	]?WUDC
b:driv	/HQCaQ
b:drive	7CXBIV
b:driver	@JBIZ[
b:driver's	IM@BR[
b:droit	8=bS7H
b:drop	c.I3Z?
b:dropp	D@VKAX
b:dt	a:5E4S
b:du	@ODICl
b:due	X>IBaC
b:dues	RY7E-R
b:dura	@Km=;A
b:duración	BCaEEI
b:durante	KJGMEb
b:durata	8Az9.0
b:durée	B@aD;M
b:dus	]aSNZ/
b:duty	[F=B>S
b:duurt	KKRG@V
b:dès	F<SD1d
b:débit	?h4BQI
b:débito	8v7C@1
b:débité	Dn@GG0
b:début	>L?F<g
b:décembre	8@9HjA
b:décompte	IJGMKc
b:défaut	[EFX?M
b:délai	Z0TWLC
b:délivrée	DE>K@i
b:départ	@E.I^V
b:dépense	JJGNLa
b:déposer	WD37b>
b:déposé	7[6DRT
b:dépôt	?W5I?]
b:día	aDF_Q<
b:días	I;aP4I
b:dû	RV;ERH
b:dürfen	]A=@^/
b:e	^AY9KE
b:each	Vd)BUC
b:earlier	8K_@OT
b:earliest	EE3CW]
b:early	2C9CDx
b:earn	/CaE9T
b:east	YNHN=T
b:easter	)IVAX^
b:eat	DK<J:g
b:ecco	HEBNHh
b:edition	=DGMEl
b:ee	8IBB7m
b:een	7@OWYQ
b:eerst	9d@D:U
b:eerste	O]H=PH
b:efecto	Z2V;.P
b:effect	;@a@2Q
b:effective	L=GB9b
b:effectuer	KJh;A1
b:eft	XE>J6V
b:egger	FI>MJf
b:eigenanteil	f=AE<C
b:eight	AHJF;l
b:ein	;UHc;P
b:eindafreken	CE>MFh
b:einddatum	89v@7/
b:einde	;AwP<*
b:eindigt	H1[=7O
b:eine	b=IF,R
b:einen	aIPQ6I
b:einer	a?XTA.
b:eingang	U<7SQO
b:einkommensteuer	KLIMMa
b:einlösbar	8B[=PK
b:einschließlich	YAE_N7
b:eintritt	BG?MFl
b:einverstanden	VKJ^E?
b:einzahlung	a8@FDK
b:election	6HPJ7_
b:electric	ZIJL;Z
b:electrical	EJPL>]
b:electricity	/?aBLO
b:elle	YRN@+U
b:elterncafé	DLHLbB
b:em	/>XD@a
b:email	5EPaRI
b:embassy	VKBI;Z
b:emessa	EEFK>k
b:emesso	@CCLAe
b:emisión	3@VG<Z
b:emissione	9<AI7k
b:emitida	?DDLEi
b:emitido	:B;K>q
b:empieza	AD:I^O
b:employee	FNKNMa
b:employer	'H8@?}
b:empti	aE;E[D
b:empty	KEO<EZ
b:encaissé	7HLONj
b:encargo	B=[JCM
b:enclos	?I.DfP
b:end	Q?SW3S
b:ende	N6Q>3W
b:ended	9A8>8v
b:endet	B3[ZLC
b:ending	HMiH;E
b:ends	24uA2C
b:energy	b<B?7O
b:enero	GhBE<G
b:engineer	+>8EgP
b:enjoy	1DaD3c
b:enrol	JM9AYV
b:enter	9HNFSZ
b:entgelt	@FBHIg
b:entitl	.C_JBT
b:entrada	6?0]e=
b:entre	N-/CPe
b:entrega	[2+V_C
b:entregado	CGDNAj
b:entretien	8@H@eG
b:entri	bHFCa,
b:entrichten	pF?GB0
b:entro	d2A_a1
b:entry	V@^BJC
b:entré	KLIOIc
b:entrée	CD<LEe
b:envelop	RJ:K9_
b:envelope	qE=E<;
b:envelopje	aLAI:O
b:envoyé	=GBI;m
b:er	YL@DLQ
b:era	.97D:{
b:erfolgt	6O=GEi
b:erhalten	%9SDBr
b:erlischt	:Ala=,
b:erst	=[IMLU
b:erste	K_*@2b
b:erstellt	?H>MAk
b:ersten	aaDE<9
b:erstlaufzeit	GLU9FS
b:erstmal	:fd3D6
b:erwarten	t>@GY(
b:esce	CE=J;n
b:escrito	DF5aRP
b:ese	ZDAW>Q
b:eseguito	6;1CQ]
b:espace	;>Oa:K
b:espèc	aEEF?I
b:essensgeld	?_IIII
b:est	W@N=JT
b:esta	VQQ:SF
b:estar	^B3AXI
b:estará	=;CIAo
b:estate	LIAJ:Z
b:este	BA:Z]Q
b:estimat	4@CFV^
b:estimate	.G.G<|
b:estratto	@AMC?g
b:está	HJd/LO
b:et	CaN-k=
b:eu	EIMLDa
b:eur	oS#?+C
b:euro	kc-@-D
b:even	VRSX=J
b:every	R7;;N]
b:everybody	JJXF<Y
b:everyone	RJ7F8e
b:everyth	SJ:D9d
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_M
b:examen	8C;CXV
b:examination	OB-GbR
b:example	.;ea1C
b:exces	gB:HBD
b:exchang	?F5JAo
b:exchange	4@7I:t
b:execut	FL@KFd
b:exemption	<DhKF>
b:exercis	5K4IAs
b:exhibit	@L>LFf
b:exhibition	<L1J>s
b:exigible	nK6D=6
b:exp	)1t:/9
b:expect	S9;60e
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+4_@6O
b:expire	:2e?Y>
b:expiry	"<pB;C
b:export	DMENMa
b:exposition	HN=KDd
b:extend	YEW5@J
b:extra	H3NDXY
b:extracto	AJBLBh
b:extrait	AGCMAn
b:eye	BI2MVd
b:eén	YBSW9H
b:f	Q8QB[I
b:fa	]U=D5M
b:facciamo	FH>J@g
b:factura	FN2:eP
b:facturación	BL<G]S
b:facturado	EGGNKh
b:facturation	LKCMLa
b:facture	EK@EKf
b:facturée	MMEOKb
b:factuurdatum	P<AF@a
b:fahren	GO;MQf
b:fahrzeug	=DMK=b
b:fail	1ETHDo
b:fair	IE3KV_
b:faire	W[1bD2
b:fait	.:N:Kf
b:fakturadatum	;G@JBm
b:fall	d6OV9>
b:famiglia	6D:E]a
b:famille	^DR?<S
b:family	G@UH;_
b:far	8IiG?G
b:farm	@GFENd
b:faro	HI=K@g
b:fase	DJ@MEl
b:fast	;>:KZ]
b:fatto	aMZR=A
b:fattura	D_KF@N
b:fatture	SL>JaI
b:fatura	,AEICt
b:faut	gLAHE:
b:favor	fJ<>Q5
b:favore	;=A=]^
b:februar	QhAFA5
b:februari	Xa?KG<
b:february	cE]H=;
b:fed	>LGNJg
b:fee	hR3?:J
b:fees	y8>?)9
b:fell	;EGJ>i
b:fence	7B:E8m
b:fenna	DDaD?C
b:ferien	:IXH<U
b:ferme	ZF<IAY
b:fermeture	DH<WCb
b:fermé	FGKJ>d
b:fermée	AF=K=p
b:ferry	VJ8B9f
b:fertig	AH?NDh
b:fest	_>^F7=
b:fetch	ECXEg>
b:feuille	Y@:IWJ
b:fibra	6=dICL
b:fibre	R@9J@d
b:field	6DPFSU
b:fiesta	GMANEh
b:fifty	BMgOMC
b:file	2aE:_S
b:filed	7IIH^Q
b:filiale	>J=GdD
b:filing	EF2Hi;
b:fill	K?8IaL
b:fin	P/XSHF
b:final	hAN=BC
b:finale	?E9HQZ
b:finaliza	CHlGH5
b:financial	<LTLKY
b:find	@Ga:Ea
b:fine	k;I:EA
b:finisce	;Qu@3-
b:finish	:7p<"L
b:finit	@>t?<-
b:fino	Q8QUJK
b:fire	:IhJ5D
b:firm	RFJI9U
b:firma	c:KSBA
b:firmado	ND@;eC
b:firmato	8DIA^Q
b:first	YW6>>V
b:fiscal	AI?MJj
b:fish	UJe@KA
b:fissata	@BFCeG
b:fit	WKaG;B
b:fitnes	FNCMHa
b:fitt	L?1E2o
b:fitter	PI<K@b
b:five	]G@A[A
b:fix	]FiB62
b:fixed	7Po=H>
b:flat	<@P;]U
b:flight	;G3J2~
b:floor	:H3K<q
b:flower	@L>LdU
b:flu	;L8JaU
b:flue	AKHOJg
b:fly	3AU?ZS
b:flying	ZE;J<T
b:fois	IaLCTE
b:follow	Oa%>IT
b:fond	X;@E>Y
b:food	4CHINl
b:force	2BdB2L
b:forderung	?IKNMc
b:forfait	4BQKEh
b:forfaitaire	bNJMOA
b:forget	2G[K6e
b:form	?IGN]K
b:forma	;aCG>X
b:formule	B>PX5Y
b:fortnight	X^9KGE
b:forward	JC<CcI
b:foto	AB6FSf
b:found	_@3[:H
b:four	T>W>:T
b:fr	Sa'>aB
b:fra	?F?J:k
b:fraccionado	c^MNN2
b:fram	9E^H;J
b:frame	BJtF>.
b:frau	9>>CUb
b:free	5>X3Da
b:freiburg	EIAMEd
b:freitag	WC<]V@
b:fri	W9*H_D
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	W;DICV
b:frost	[@8J;V
b:frühesten	<cN?;T
b:fue	88:EAs
b:fuel	KIOL?X
b:full	c;KQ@L
b:fund	W9W81S
b:funeral	BE?G5j
b:further	R<PBLS
b:fv	;FaKFJ
b:fällig	Y[a=A3
b:fälligkeit	ZMO;)J
b:fälligkeiten	z0@C2.
b:fälligkeitstag	R>?HAV
b:février	a]OJQ7
b:fête	ZKMM@a
b:fünf	GKaIED
b:für	QE@RNU
b:g	8B[F=X
b:gaat	9kE9(N
b:garag	<KMJg<
b:garage	W8SO@J
b:garanti	1Qa2QO
b:garantie	3Km<3@
b:garantito	?KXG8R
b:garantía	9CgE3E
b:garanzia	5<g?9G
b:garden	7=@=/p
b:gas	6AICbQ
b:gasto	U?8@[O
b:gate	E>]C%Z
b:gave	BE^D2T
b:gb	F<jI8=
b:geb	ACCJCq
b:geben	BG]ZE3
b:geboren	EGCHEg
b:geburtstag	KI?K@h
b:gebühr	RQ3D?W
b:gebühren	V7IGIO
b:gedaan	BBXK8X
b:geef	=86:o:
b:geen	Y6YEWC
b:geht	RJhO%@
b:gekauft	AE9J?l
b:geld	dQ5%;S
b:geldig	<CT>6Y
b:geldt	3CN;TU
b:geleverd	[DAK@P
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gemeente	L@;G0k
b:general	:IJKg?
b:generat	AJDF=i
b:gennaio	]S<G?I
b:gentile	EGOKBa
b:geplaatst	DE=D@l
b:geschlossen	<GgB2@
b:geschrieben	>JBLHf
b:gesendet	GG?G=j
b:gesloten	EFFH5o
b:gesperrt	CLBKAh
b:gestione	GJ9a@X
b:get	U8I2MV
b:gets	sGP;J4
b:gett	<A=M]R
b:gewesen	7<@LGl
b:gewohnt	;lKLJ6
b:gezahlt	8GVGF_
b:gibt	RG3AUY
b:gift	A[.?-f
b:gilt	L;jE'F
b:ging	;>@K@m
b:giorni	U4O63V
b:giovedì	P?9P_C
b:giro	I?GNJ]
b:gita	4E4A]]
b:giulia	AJ>HYY
b:give	a?KaP8
b:given	]@?S"Y
b:giving	8GWY5V
b:già	O44C,k
b:gli	RDXC4K
b:gmbh	?I>MHk
b:go	P^O<6R
b:goed	EDR;9c
b:goes	Ge><"a
b:going	R:LG:Y
b:gold	@AGF>d
b:gone	'@e>0Q
b:good	G:cF@I
b:goodbye	3GbL@M
b:got	L9];YH
b:graag	k>J4V'
b:grace	sD/a7.
b:grand	DKIO?f
b:grande	AF@MXT
b:grant	:6b>)W
b:grateful	mMIK?3
b:grati	(99,Nx
b:gratuit	CI8aY;
b:gratuita	3A36Xg
b:gratuite	4IN4QX
b:grave	fN[OO7
b:green	4HTE_I
b:gribouille	@EHK^X
b:gros	0E5J@t
b:ground	a]6H8H
b:group	7JJH>d
b:grundsteuer	e;=HCF
b:gst	6T8Y<f
b:guarante	4EiE8<
b:guarantee	;EcHAF
b:guest	5ISD7a
b:guthaben	5BYFC_
b:gutschrift	7@=JCp
b:gym	5ZhJE?
b:général	IFALDh
b:générale	NB<CVQ
b:gültig	@EVA8Y
b:h	[>a2>K
b:ha	R5KL6c
b:habe	VE;E@V
b:haben	J3HFCb
b:habitation	AJhDA@
b:hacerlo	JFaY<E
b:had	+T.MGx
b:haftpflichtversicherung	/LLNMq
b:hai	eI9IDM
b:half	rL0ER>
b:halten	@FF?TX
b:hamburg	GJ?L=k
b:hammer	=H>NEm
b:hamper	7^@NDb
b:hand	P;BQUS
b:hanno	.K[A1_
b:happen	i[6C@:
b:harbour	P5VT/W
b:hard	:L9d>V
b:harold	DKCKCd
b:hasn't	jG4V0D
b:hasta	V.XYM?
b:hat	+DY66n
b:have	P@MQ[G
b:haven't	E@cZJ<
b:having	TJ=CaE
b:he	Y?#6dE
b:he'll	LH]J2T
b:he's	fA?IQC
b:head	UEBD7_
b:health	+XC<iO
b:hear	H>:SZS
b:heard	TIUD=P
b:heat	UB[B2F
b:hebben	>PX3O[
b:hebt	??5AXa
b:hecho	8ECJBl
b:hedge	8I9?Zc
b:heeft	.5W<6b
b:heer	BDSI@V
b:held	[<%DA_
b:hello	-CaD>P
b:help	f>FE;D
b:hem	29O:V_
b:hemo	BHDK>i
b:her	Q:28El
b:here	XA[>II
b:hereby	GIaD:J
b:herinner	B?DK>k
b:herr	PG=EbE
b:heuer	[A^D=B
b:hey	>LOI^G
b:hi	U4SAQN
b:hier	YG7^6Q
b:hierbij	dC@ICQ
b:hiermit	[IQ>PM
b:hierover	BBCKBf
b:high	LMGL?b
b:hij	;P<DFc
b:hill	8I=LDn
b:him	DA==V]
b:hire	U8e@2A
b:his	FXI6SQ
b:history	3>>J[]
b:hoeft	6X@;Oa
b:hoekstra	;HJNKj
b:hof	BIY?>W
b:hogar	8EILLe
b:hoja	??9DbO
b:hold	OHh6S<
b:holiday	S@KC0X
b:home	<?=CYe
b:honour	LFaD:F
b:hope	QJ:H6_
b:hospice	IF?I_H
b:hospital	^@bD/A
b:hospitalisation	LMCOMc
b:host	=?_H8M
b:hot	?GUE?V
b:hotel	^8-ETL
b:hour	1F7DNu
b:house	QAa@4I
b:how	;aSLYF
b:hp	JK=LMc
b:hrs	8D^IaE
b:huidige	DFf?:F
b:hurry	TEEF>]
b:huur	LMLB8a
b:hygienist	KH=LUP
b:höhe	XX@IEK
b:i	IDM@@d
b:i'd	xJ7GL'
b:i'll	QB3B/_
b:i'm	+E.C3~
b:i've	UG@I7^
b:ice	=JLIEc
b:ich	g67K=O
b:id	4;XBcH
b:ideal	ACKLEg
b:iets	@a9KET
b:if	W>CGeF
b:ignore	"G:G5~
b:igual	a7aY=1
b:ihn	a]VFA1
b:ihnen	;.><_e
b:ihr	:=j:DQ
b:ihrem	OaHFM?
b:ihrer	%aC@WR
b:ii	_U0F5J
b:iii	jODKB5
b:ik	A7,9dQ
b:im	CCW?VU
b:importe	_;8>0V
b:importo	Ci7B>H
b:incasso	EU<E>V
b:inception	VK7HEa
b:includ	L6RZLM
b:income	@DKFfQ
b:increase	4E@LLr
b:info	<B^G[@
b:inform	>NIET^
b:information	=[XC5I
b:infraction	<JBM@o
b:ingang	>FBG?m
b:ingangsdatum	EBCJCk
b:ingresar	mEFD?8
b:ingresaremo	+>MFFw
b:ingreso	W:=D=W
b:inicia	B=[JBN
b:inicio	Q?9CT[
b:initial	YMjNN1
b:inizio	DF>G:o
b:inleveren	6Cb3e,
b:innerhalb	]<;WCL
b:inscription	5?RBg=
b:inspección	=IWI?[
b:inspect	0CYC1a
b:inspection	+6_<ET
b:install	685G@s
b:installment	J2ILHa
b:instalment	dU5G?F
b:instead	DD/Tad
b:instruction	6H7k:D
b:insur	CDP=;[
b:insurance	">k:DR
b:insurer	6aF<8_
b:interac	77INMm
b:interest	Z4FD3X
b:internet	KDS<XL
b:interview	=G.DU_
b:into	G6;SIg
b:introductory	2EhJBC
b:inv	9GEJHp
b:invece	SCR_6P
b:inventario	7F5G][
b:invierno	AN9I;k
b:invit	DM>MHa
b:invitation	;I8ARm
b:invitiamo	iLHGF9
b:invoic	YL=K?Q
b:invoice	XA8IC]
b:io	KD9>1i
b:ip	BHINOa
b:iscritto	?FcO3H
b:iscrizioni	>I9BVW
b:isn't	]AaN7B
b:iss	?JTLAT
b:issu	'FGB4~
b:issue	C@FF5k
b:ist	O7b4_B
b:it	c@]EL?
b:it'll	6cRDNM
b:it's	UNfDR5
b:item	8;JEhH
b:its	>J[>4Y
b:itself	W^8D3R
b:iva	)ja@<8
b:j	?GaKCQ
b:j'ai	=?LIQ]
b:ja	OZX<5S
b:jaar	3DfLFG
b:jaarlijkse	;6XB=a
b:jaarnota	FI=KCg
b:jab	<GBEY]
b:jahr	]EFT;J
b:jahre	:DkA:@
b:jahresbeitrag	Nb=SB;
b:jahreshauptversammlung	?B5BaO
b:jan	SCIJ?U
b:januar	Ea[C>K
b:januari	R^>BAE
b:january	JT?HNW
b:janvier	Na9G?L
b:je	GTW=?X
b:jetzt	GYM86X
b:jeudi	W?9F[J
b:jo	@EOK<^
b:job	<GVKBa
b:john	9MAMJl
b:join	HCA?,o
b:joint	SBQ>[G
b:jour	B8SNZH
b:journey	;I]HGT
b:judg	BLDNDf
b:judge	WK=HAR
b:judgment	=KKOKh
b:juev	AEAJdI
b:jullie	>AV8XS
b:jun	kC9G@;
b:junior	aD9I9L
b:junta	<7/BcY
b:jury	>GVIYN
b:jusqu'au	E;RYHO
b:k	U9YE1P
b:kaart	BAdYO2
b:kan	E;>ea8
b:kann	8IO2aV
b:kantoor	[CMI0X
b:karte	4FR:9d
b:kassa	[GPDS<
b:kassel	IIBKFa
b:kater	E@@JBc
b:kaufdatum	AI:MDo
b:kaution	PS<DBV
b:keep	^XZ2P5
b:keer	^Z7A4P
b:kennzeichen	IM?NFe
b:kept	NG;GUW
b:kerbrat	FEHMBh
b:kerstbomen	GK<I8l
b:kes	aDBODC
b:kestrel	AK:JRd
b:key	S=Z;a9
b:keys	C@j9O<
b:kg	T@9H>Y
b:kick	[=?J?W
b:kids	G@BK;f
b:kind	XHTW<G
b:kinderopvang	JV?JFV
b:kindly	]CN:X@
b:kit	RE8DS[
b:kitchen	U@W<a?
b:kl	[G;J<R
b:klaar	9a3=M]
b:klasse	/D8J^]
b:klein	:?aJVI
b:km	7G5I={
b:knock	cBCK@I
b:know	7EVXc/
b:kom	ZB>?SI
b:kommt	FB%<dO
b:komt	S5E:^K
b:konto	aU4Q7C
b:kontoauszug	AFELGj
b:kontostand	?CBK<p
b:kontrolle	=E9G]M
b:kopie	@LFIFc
b:kort	JR@B]M
b:kr	bG8I=D
b:kraftfahrtversicherung	CJILGf
b:krijgt	A:9=1t
b:ksh	fA8J1G
b:kun	KG<Gi3
b:kundennummer	AIGMIi
b:kunnen	?J=DOc
b:kw	:@LLMj
b:kwartaal	@DQb5Q
b:kwh	.6oEEH
b:kx	?JGNJc
b:kündbar	7:Bp3*
b:kündigen	EBbW1>
b:kündigung	9DEl*F
b:kündigungstermin	@FQ_?;
b:kč	cEAJ?A
b:l	G7ADOc
b:l'abbonamento	4ZXL:K
b:l'addebito	?X@HAV
b:l'agence	CC:U_G
b:l'anno	<SL7XQ
b:l'année	X?VI4M
b:l'assemblea	GIFJg;
b:l'assemblée	>FBIRX
b:l'eau	GKBE9j
b:l'importo	UTDA=S
b:l'ordre	7L^8_<
b:l'ultima	4ZaC:B
b:l'échéance	QWe=D7
b:l'étude	jA?G7@
b:laat	1:OXYB
b:laatst	6E?]6]
b:laatste	M>U^=I
b:label	MD1@cG
b:labour	:FaD7M
b:lads	OMZM?N
b:lady	XL;KCT
b:lamb	]G9K;S
b:lamp	=J;LZ[
b:land	J@,AdG
b:landlord	Y@7=1b
b:lane	PEIG3a
b:lang	I@;@Cj
b:laps	3>c=7M
b:lapse	1F^G?M
b:laptop	fGQLH9
b:larkmobile	EA?JCq
b:las	37ERT]
b:lastschrift	8WBHCX
b:late	[E@>"Z
b:later	b7MPW9
b:latest	hBEOF=
b:laufend	:DaHDI
b:laufende	>Ee61H
b:laufzeit	;@ZI5T
b:launch	=C6Ic[
b:lausanne	IJELGc
b:laut	:DZE<a
b:lavori	6E6C1y
b:lavoro	;F<E7n
b:law	YGHI@T
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	BJDKAd
b:leak	;HUGE^
b:lease	<HaJFI
b:least	CFW>KV
b:leav	LN6/Lc
b:leave	@XGV]?
b:lector	CK=LFi
b:lectura	67<CFk
b:lecture	BKCHcD
b:ledger	aI?LEK
b:leed	BJ;L]P
b:left	FKd?CH
b:lei	68FB]X
b:leistung	>CJKDi
b:leistungsdatum	?ECKDg
b:lena	G@ZH;_
b:lens	HGZI>W
b:lent	@M=MBk
b:les	Na(6E_
b:less	PI<HVT
b:lessen	:KHNBi
b:lesson	=4HVeN
b:let	LAYKh)
b:let's	mHBC56
b:lets	:KnLB6
b:letter	A@GURY
b:lettre	5CKqL-
b:lettura	4B6@dM
b:letzte	O_*3SR
b:letzter	KBNa%K
b:level	@HaN>Q
b:lever	;G8GSY
b:levy	iA5HAB
b:ley	BD4C:t
b:li	Q?>;SV
b:library	5DOFS_
b:licence	?CiH2H
b:licens	;GQ?KX
b:license	MNaNMB
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:liefst	YJ?<h0
b:liegt	LFPW.W
b:lieu	<R5DRY
b:life	RIaEZ2
b:lift	UUAD.Y
b:ligne	S71;TY
b:ligt	6?4>Rj
b:like	rAIBa,
b:limit	R?CE6Y
b:limite	U8YZ?D
b:line	&<_:2Y
b:linea	9C[H:P
b:liquidación	JO@NLe
b:list	">AP[a
b:listino	=B@JDg
b:litr	LGAJ5b
b:little	5DVGP[
b:live	LEWE4U
b:livraison	FLCL8k
b:livré	FIAK?i
b:llega	>B[E8[
b:llegada	HIFNaC
b:load	HP?C1e
b:loan	h>BBOC
b:local	>=?JX[
b:locataire	SI1H:j
b:location	a8jWE.
b:locazione	BGbKCC
b:lock	"3d:dB
b:locker	.Fj9PL
b:loculo	GI^J<M
b:lodg	?3EBcZ
b:lodge	SE3DaM
b:log	DNA>aW
b:loi	FFAKDh
b:longer	JEf=K@
b:look	;8:9^b
b:loonstrook	KOGMMa
b:loopt	GGf0.J
b:looptijd	7@m@5>
b:lopende	=CaE?F
b:lorry	UFQM9R
b:los	WK5HaM
b:loss	9JJMDi
b:lost	LBa?3J
b:lot	i@5HE@
b:low	:KGLYX
b:lower	9GYI=S
b:loyer	Va(?;Q
b:lsv	8iCKH8
b:ltd	MM8OFj
b:lump	V6<KG]
b:luna	FGbJGA
b:lunch	ALGMCd
b:lundi	>F9[2j
b:lune	DBICbF
b:lunedì	EE;AYO
b:lyon	GJENHf
b:längsten	ZCV=6T
b:läuft	5Jr01=
b:lì	HICNIf
b:límite	a;RX<B
b:línea	[<LP8Q
b:m	H8^PND
b:ma	P=)TXN
b:maak	v<:>M)
b:maakt	cH=G:N
b:maand	9[UKCN
b:maandag	AE9ZQU
b:maanden	1EoC5?
b:maar	OGY@SM
b:machine	@FEGEd
b:madame	8G2ZbU
b:made	=?;ASm
b:maestra	RI9Bg4
b:mag	XA[U6H
b:mahnung	?B?J?i
b:mail	J8QSHT
b:main	>@Qb1L
b:maintenance	WB<JES
b:mairie	]E;D7b
b:maison	:GDI;n
b:make	i9C3NE
b:maken	5??<Om
b:mal	9X:[AR
b:malgré	@GFMDi
b:man	MBO=WN
b:management	PB5CKX
b:manager	?;A=De
b:mandat	2iO9KA
b:mandate	-UBJR]
b:mano	=MeGY;
b:manufacturer's	GM>MLe
b:manutenzione	EI?I+u
b:mar	U?8G:Y
b:march	8JRMaO
b:marché	DL<J?j
b:mardi	S8.@g@
b:margaret	Y=eF:E
b:mark	?FKY;Y
b:market	XGWJ=I
b:mart	D<1?[T
b:martedì	W>S@Z@
b:marzo	a:WIE?
b:match	8D8HTa
b:maternity	;GPMKd
b:math	9CHJaI
b:matrícula	hDF=@J
b:matur	N=fA4C
b:maturity	A:s=34
b:me	l;AW@A
b:mean	eL_BV%
b:medical	5DC@jT
b:medien	:==K^X
b:mee	XGN:PO
b:meer	9H-aRN
b:meet	L?3EO^
b:mehr	@IWVAX
b:melden	;I63kJ
b:member	_S@;NN
b:membership	4;eO4N
b:mend	=JSI;_
b:meno	,R2b8f
b:mensa	Ob<H=F
b:mensual	7XSECU
b:mensualité	IW>D?S
b:menu	4;:GLq
b:merci	nD.KZ&
b:mercoledì	J?6QZO
b:mercredi	:CKHdL
b:mes	SWGbV1
b:mese	/H^?OP
b:mesi	4PjL)D
b:messe	AMCJ@j
b:meter	3AGEWa
b:meterstand	6A:CbH
b:mettre	]L:h75
b:mi	W.%^HS
b:mid	IO8NGl
b:midnight	TA]C7J
b:mietbeginn	T?4BAf
b:miete	aa9=1:
b:mietvertrag	BJkF@3
b:mietzeit	;KWI?Q
b:mijn	?I9Z3g
b:mile	<CMMGa
b:mill	RDLG@Y
b:mindestlaufzeit	9<a<;N
b:mine	?MGLf?
b:mini	BDDMKf
b:minimum	L@i@?D
b:minorée	eNLLN<
b:minut	4E7IUb
b:minute	<LBHSZ
b:mir	u@1R90
b:mis	?JQF[M
b:mise	:D>H@r
b:miss	p<2<IC
b:mit	>aUFXB
b:mitad	a^CIA9
b:mitgliedschaft	:IRL?X
b:mittwoch	Y@5R^A
b:miércol	=D:Ti<
b:mme	>jS:2C
b:mo	3:9[Na
b:mobile	H=QF9_
b:mobilfunkvertrag	JNfPH;
b:mode	7_BIF[
b:modulo	7J;N_G
b:moet	a2(TZ<
b:moeten	M8NSHU
b:moi	aG;Y9N
b:moin	<G_:9X
b:mois	)ffLD;
b:mon	S94KhE
b:monat	ZRJ;FN
b:monate	9=_c8=
b:monaten	HLiDL9
b:monday	ZG.EMX
b:money	~601">
b:monitor	<HaJCG
b:montag	HI@IQS
b:montanari	<FIMGi
b:montant	Mh88IA
b:monteur	=D>Dg?
b:month's	Y;L;6^
b:monthly	dL>;4J
b:moor	JHCG?c
b:more	7SPOEa
b:morning	YLBO@O
b:mortgage	S:T?2S
b:mot	/>lXC@
b:motor	-BZA:Z
b:move	9;L>YW
b:moved	)::@Zn
b:movimiento	;CJLKi
b:mr	_=0=RS
b:mrs	L;<?:k
b:ms	N@OGRT
b:mulhearne	@D<LFo
b:mum	AKCELa
b:museum	8GGDTa
b:music	MOS^:E
b:muss	W@0f?M
b:mutuelle	Y;VJHK
b:muy	N;R[9I
b:my	a<:WET
b:más	YN3^M:
b:même	aWDBT5
b:möchten	FEXaE3
b:möglich	4C0aRZ
b:müssen	<[O@MY
b:n	J^SC5M
b:n'est	b?_C6<
b:na	L:[[.H
b:naar	R8>X4^
b:nac	EJANEf
b:nach	W.H7RR
b:nacht	LJGMCf
b:nachzahlung	c:GLKI
b:nacimiento	KLIMKa
b:nada	/gYN5>
b:name	:<L<nF
b:named	iMJL<;
b:namely	eMLNG=
b:namur	DH<MEk
b:nant	JNGO>i
b:nata	FGAI?i
b:national	BL?MGf
b:nato	GHFLBf
b:nature	DJFLGe
b:nd	RY8FEN
b:ne	GERL@]
b:near	BM59a_
b:nearly	<I^MKO
b:need	TGKVU?
b:neemt	=IJBN[
b:neft	BMLNJa
b:neighbour	<K<F=m
b:nel	TCXG=N
b:nella	AHEG=k
b:net	e73@8E
b:nets	UH4J9X
b:netto	S1<@:[
b:neu	DUVE>P
b:neue	WTO6CR
b:neuen	B__O?7
b:neuer	KYEJ<a
b:new	5ZI>Ec
b:ni	AJ]C;T
b:niet	NC;a:[
b:nieuwe	&]@[RM
b:nieuwjaarsborrel	FE=?aM
b:night	J=BAeI
b:niks	=7=:5p
b:nine	BD9IAh
b:no	;B?aNc
b:noch	R@b2?N
b:noi	Ga2].Y
b:noleggio	DXbGG=
b:nominat	=FINJf
b:nomination	5J9<dI
b:non	V9Ql5:
b:none	=H=MHh
b:nonostante	?IFKEg
b:nord	NMGNLa
b:normal	GaPE0Z
b:normally	:L7H:l
b:nos	-HUL@b
b:nosotro	3EMK1i
b:nostro	ZK=aV=
b:not	K;UIIU
b:nota	DT=C:b
b:notdienst	@I[MIO
b:note	O5:U:c
b:noth	AJ=@%o
b:notic	=G_K>U
b:notice	:<5tFY
b:notificato	CE>FUa
b:notre	a8U=@O
b:nous	TM;^UC
b:nouveau	PT4N5Y
b:nouvell	;;=d8S
b:nov	DKBNMg
b:november	8ADNHl
b:novembre	5<?E[k
b:now	a7R>>N
b:nr	7=]JAX
b:nuestra	KB;?5g
b:nuestro	8BiYB;
b:nueva	NTJ?UR
b:nuevo	8=+<fP
b:nulla	INC;9a
b:number	W8A:gD
b:numero	29_?+X
b:nummer	?H3GSc
b:numéro	5;iJ5B
b:nuova	9;U@1f
b:nuovo	NK3Z7c
b:nur	G>Jc;V
b:nurse	;LIACe
b:ny	fBNOL;
b:nächste	FAY3TO
b:nächster	LW=XTI
b:né	GH>YF[
b:née	IHELGg
b:número	Q]OGY:
b:o	a::p=E
b:obermoser	La7B6M
b:objection	-H6:{0
b:objet	[GH@GQ
b:obra	3CLAHe
b:oder	aL?aU8
b:off	KSOc8L
b:offence	(C2E<|
b:offer	1C2@Sr
b:offert	GDA<6f
b:offerta	=_VIDH
b:offerte	9>5F>r
b:offic	AMDNHe
b:office	RA8S[Q
b:officer	8IKFbQ
b:offre	DB>E=h
b:oficina	JE8:-o
b:og	HHDKGa
b:ogni	9=PB:h
b:ohne	aAOMN@
b:oil	QC?KVT
b:ok	BC<LEk
b:old	0KA>5s
b:oltre	aDGSAE
b:om	&3IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1@aB5_
b:online	Z74G^M
b:only	>?aLQM
b:ons	H8GOK^
b:ont	FKTF?a
b:ontvangen	WM5ANQ
b:onze	T962Dd
b:ook	:4UM0l
b:operation	KK>JN_
b:opgehaald	9:;D8q
b:opgemaakt	7<9H:t
b:opgezegd	4GNV]G
b:ophalen	IK@:ZT
b:opname	ILDNCc
b:opposer	DI8b>T
b:opt	5;2Ze<
b:optician	JNaM@K
b:option	JN=LWY
b:opvang	:@QGD^
b:opzegg	AG6b7S
b:opzeggen	:EKq%.
b:or	YF?_8Q
b:orario	CJ=J7o
b:orchard	NI=KAa
b:order	J[B@/a
b:ordinaria	M@<Fp:
b:ordinarie	j>GLL9
b:ordinary	8E7N@t
b:ordine	AFDJEh
b:ore	3>aa1J
b:original	5C5ISn
b:other	a9S=FL
b:otherwise	ZaSW8:
b:ottobre	<<EMHi
b:ou	^@SVV"
b:oud	JJ?KBh
b:our	N@*CBz
b:out	<QLDJa
b:outage	GK;M<g
b:outside	3FOF/e
b:outstand	aE6KQG
b:ouvert	DGPF<^
b:ouverture	EBALEd
b:overdraft	8?eHEQ
b:overdue	X><I9]
b:overeenkomst	BBgHD?
b:overmaken	fBKLH<
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	gA2F3K
b:owed	[:8D3Q
b:owing	a@FKFK
b:own	:I<FMh
b:owner	a=/BUJ
b:p	?;NAWX
b:package	T@mE?2
b:paga	ZiC3Z,
b:pagabile	e?688G
b:pagada	8@UFA_
b:pagado	G;?EBf
b:pagamenti	TJXK>J
b:pagamento	N_294O
b:pagar	_U998C
b:pagare	jEEX:9
b:pagata	T>JA>Y
b:pagato	D;0=5r
b:page	G=?GaQ
b:paghi	]G@<>R
b:pago	VS6A=S
b:pague	o>3=?@
b:paid	XBRE=a
b:paiement	XY1??N
b:paint	QG:L>_
b:painter	9I6L9p
b:pair	>KHMJd
b:paket	DH]L=M
b:palestra	BA>C>i
b:panel	3@Hd3V
b:panne	EK>HAg
b:panto	FE?K5h
b:papel	[KFDZ?
b:paper	2A[8VR
b:papier	3SNE8f
b:par	Q];aEA
b:para	Y(+lW>
b:parcel	FE-EJl
b:parcela	SFH^?G
b:parent	S??H?b
b:parish	XHIH3a
b:park	H@EGUZ
b:parkeren	=JZP<V
b:part	c=MP3K
b:parte	5eTA*M
b:partenza	6?;KdI
b:parti	PBNH9X
b:partie	YC6C8d
b:partir	BBRV(_
b:party	9G8@Qf
b:parvenir	aBESHC
b:pas	TL<LJZ
b:pasa	6M8DZR
b:pasado	[@6GZK
b:pasaremo	4rFKF/
b:pass	65wG,B
b:passa	VW2@a@
b:passage	@GCLAm
b:passe	Ic4C[@
b:passer	cLAC:N
b:passera	4@5ClB
b:passport	+?C@hW
b:passé	.<Q@,i
b:past	_@hE;1
b:patente	EBaG9D
b:patiënt	IMGOJd
b:pay	eM=D6V
b:payable	^K1B<R
b:payer	a[KH,D
b:payez	j=79EB
b:paying	^>:9SJ
b:payment	[a2@5X
b:paynow	YIJL?L
b:paypoint	fIHNJ>
b:payroll	7=ACXm
b:pays	>[1D7a
b:payé	ALOH?_
b:payée	UC9NLT
b:pec	DGJ_@S
b:pedido	FKCM;h
b:pedimo	jIDAa-
b:pedir	=F_K5Q
b:penalty	dF>D@G
b:pencill	:I?JCh
b:pension	Fa@FMU
b:pensión	;EHNNh
b:people	/FVFDb
b:perdu	:E_Gc8
b:periode	TCPN=O
b:periodo	I>aEAW
b:permanecerá	BMBJBd
b:permanencia	9FsGG.
b:permiso	>HiKC?
b:permission	8HOEPY
b:permit	?FnBN7
b:permitt	8IHK9l
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	YMC[@>
b:período	_A<GFN
b:peso	;>CJHj
b:pet	@?R=Fa
b:petit	>BW<TR
b:petra	kIDH?6
b:peux	jJBE?=
b:phone	P?COTS
b:photo	AE6CeK
b:photograph	4L:DnC
b:piano	L[Q@+N
b:pick	2W?=]a
b:pidió	;fBHGB
b:pie	aK@GY>
b:pieza	6;iGEI
b:pileta	=E@HCj
b:pin	E>PHWU
b:piscina	EI?J?i
b:pitch	[EbF<>
b:pizza	AJ@LbK
b:pièc	3CaA^<
b:più	B7QaQK
b:plaat	<[a=4H
b:plac	;?9<Rd
b:place	JLd=OC
b:plan	IDaaP6
b:plann	Aa8=KZ
b:plant	6J=A8n
b:plate	7BUF>]
b:platz	<aUWN9
b:play	LITH9U
b:plaza	2>[A8_
b:plazo	]&STKB
b:pledge	l?9KB8
b:plein	HBeA?B
b:plek	BNnIC2
b:pls	gHAHM3
b:plumber	JKDI<a
b:plus	MFbYM<
b:pm	M@KXXH
b:podrá	KD:<aQ
b:poi	A^:ZCK
b:point	&=9@Lp
b:poli	H7_;9P
b:police	;D]EZE
b:policy	;DcD?Q
b:polizza	V:OBKR
b:poll	9H:J5q
b:pool	1FU@/b
b:port	FHFK>b
b:portal	9@EReI
b:portfolio	@AGDS_
b:portion	cL=KAO
b:porto	e>9C=F
b:pos	9FCKBk
b:pose	Y;?I>Y
b:possession	9IfH?C
b:possible	]A;]R=
b:post	B=E8Re
b:postal	BZaKRA
b:postma	>G@MHg
b:postmark	jB5D3G
b:posto	^;jF48
b:posé	=BCLIh
b:pot	OFBJ;c
b:potato	WJHK=V
b:pottery	EJJI=a
b:pound	bJ=?5L
b:pour	^?MaV3
b:power	HAaH.M
b:practice	aCWL9G
b:praxi	@O?H@h
b:pre	,aUE^F
b:precio	%3LF*p
b:preferisce	H?T]AC
b:preghiamo	hICC7I
b:prei	5R/:%{
b:preisgarantie	7B^80Q
b:premie	OW4CBV
b:premier	TX6;8Q
b:premio	HF6?Ag
b:premis	1Dl?8B
b:premium	jJT=:=
b:première	8fME9I
b:prend	:BhD;D
b:prepaid	P;QJVN
b:prepar	1E7H@}
b:prescription	AGd@@M
b:present	MLnC89
b:presentar	8I8?bM
b:presente	6;7TaY
b:president	>K@LBi
b:pressure	?G:LAk
b:prestado	CD>E_I
b:presupuesto	=H7K@m
b:preventivo	>H>JCk
b:previa	GJCKAc
b:previou	4E-HB}
b:prevista	<FCJOc
b:previsto	1]5CY^
b:prezzo	2SS8)h
b:pric	0F9B-w
b:price	JT:??g
b:prij	/T@P5h
b:prima	?PCQ9h
b:primary	ALAMFg
b:prime	I^9GHR
b:primer	4ZQ?5a
b:primera	aS:@a5
b:primero	9[[D4P
b:primo	:R[D4R
b:principal	UJ4F_K
b:print	T>B=2a
b:printemp	>H;?X_
b:prior	]KT?AG
b:pris	=IWEEY
b:private	FJAGBe
b:prix	0=B?]Y
b:prize	4I:I8q
b:pro	k7D=>B
b:process	5A;K@n
b:prochain	AaX=T@
b:prochaine	aP6HCY
b:procè	G@XMAT
b:produc	EEDNJd
b:product	2EkY7<
b:program	DNXG@U
b:programmata	JLDM?d
b:promis	MF5A1a
b:promise	;HeE;G
b:promo	?FHH9a
b:promoción	CI2JCn
b:promotion	FI9LIj
b:pronto	<Y=H^W
b:proof	5I1?q>
b:property	a@3HUZ
b:prossima	EN2@ZU
b:prossimo	Ra(8a7
b:prot	HIFOLd
b:protect	6IoD5;
b:protection	==vZ;(
b:protokoll	FHBJ?g
b:prova	@AbF=E
b:provid	cMJMFA
b:provision	aHJNLC
b:provvedere	aKA?<O
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4tBSG,
b:prélevée	0jCJEB
b:prélèvement	_a*HD=
b:présent	bI;TX<
b:prévenez	;LAUY?
b:prévu	MZ3EWG
b:prévue	>B?BPd
b:prêt	;AZESI
b:próxima	PWC<d=
b:próximo	E^6NSN
b:ps	@EZC:X
b:public	5X:M@l
b:publish	=B;C<k
b:pued	UET7EW
b:puede	Y;([^,
b:pulizia	<A7DRc
b:pune	ELAMDh
b:purch	<LNOOe
b:purchase	B;QD:g
b:put	]I&MNT
b:può	IB/Nm;
b:páguese	r@6:;3
b:póliza	B:Z:8W
b:q	JF:L7f
b:quando	d]:?Y/
b:quarter	a7?A8O
b:quay	:NBJDc
b:queda	"7V?3w
b:quedará	=CgH?@
b:quello	49X:TT
b:questa	DKAV9[
b:question	5KVAUU
b:questionnaire	3J4>v0
b:qui	EIUb/K
b:quien	2?>TLf
b:quiere	9FYYL3
b:quimper	KJCDCg
b:quindi	aP[>::
b:quot	7EAMGm
b:quota	c:;Z9D
b:quotation	5I3M?s
b:quote	a=0B:^
b:r	[M:B@T
b:ra	IKDKDc
b:rabi	16T<eE
b:raccomandata	7J7aXI
b:race	XE4J4X
b:railcard	EEkI>7
b:rain	5D9G:p
b:rais	0D@GXl
b:ran	AK1KCo
b:rappel	0>2HVi
b:rata	__.=3H
b:rate	YPM?=N
b:raten	]KLNX>
b:rather	S@;aMA
b:rating	YL>MGP
b:rawcliffe	WM<LG^
b:rc	<CYGZO
b:rd	aR3C<J
b:re	J?5COa
b:reach	O8UNMQ
b:read	4:??e_
b:reader	EWaL>B
b:ready	9O.BQc
b:real	Z>=G[E
b:rebate	KC5E7d
b:rec'd	K>C@A^
b:receipt	MB4DJb
b:receiv	R>8QMZ
b:recepción	Z?FQa5
b:reception	dLEYC@
b:recevon	dH;NC7
b:recevrez	.ACE:s
b:rechnung	JGAIFe
b:rechnungsabschlus	EEDFDd
b:rechnungsdatum	E;@FBe
b:rechnungszeitraum	FLJMJb
b:recibido	8EFMHl
b:recibimo	PE;IYS
b:recibirá	4FHH=o
b:recibo	Ts-91:
b:reckon	LFNG;Z
b:recommandée	GH[UT>
b:recommend	;FaF5I
b:reconduction	8<1g8U
b:reconduit	;L?O:f
b:reconfirm	7N^GaA
b:record	K@REJW
b:red	:H_Jc:
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nEADA7
b:ref	3CQHBd
b:reference	XD6JOQ
b:referencia	]MaLK9
b:refresher	9CaD7W
b:refund	+?0DJ}
b:refusée	X3=JG]
b:reg	>KCL9s
b:regalo	HLhHC:
b:regel	cFM<Z;
b:register	B4B?jU
b:registrar	VH=GHX
b:registration	^;]@/D
b:registry	MJ=HWT
b:rego	L=hC6F
b:regolamento	IKRE?^
b:rehearsal	OF7E[O
b:reicht	VJUTB<
b:reiseversicherung	EEV?CQ
b:rejeté	>DGNMg
b:reken	_N<:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	644>Um
b:relief	ILeNC?
b:remain	^WW;==
b:remboursé	>D?A@l
b:remercion	]KECZ8
b:remettre	rE:;G1
b:remi	CB8B<t
b:remind	TLcVK3
b:reminder	+B7JMu
b:remise	9FGCbM
b:remit	^G8F9M
b:remov	9B?H^V
b:ren	;BXGDQ
b:rendez	KI<CG^
b:rendre	R83:w%
b:rendu	6>CH=t
b:renew	MTUa2A
b:renewal	=Jc^"D
b:renouvellement	7P8dGJ
b:renovación	%TSb@B
b:rent	g=-;<V
b:renta	?HAA:k
b:rental	;i]EM:
b:rente	5[aG?I
b:renueva	=TCRHX
b:renvoyer	?J>?fC
b:renvoyez	-HXCbH
b:reopen	8H7H:r
b:repa	CIENMg
b:repair	&BH@.k
b:repay	dG=C9G
b:repayment	|2.>/3
b:repeat	CJaK>V
b:replac	2DMD3r
b:replace	aIQF8M
b:replacement	]F?R0Q
b:reply	)B>FZa
b:report	B>DDUa
b:reprend	7>ZA6]
b:reprennent	GXEK<[
b:reprise	EF<B[P
b:request	V:2RZO
b:requir	T;p1+:
b:reserv	=MMKQX
b:residence	@HaHBN
b:resident	3@XR5U
b:respect	=N[ONR
b:rest	i3QA#C
b:resta	L>-a/b
b:restaurant	AMDHCa
b:reste	dPJ];D
b:resterà	EM=DaD
b:restmüll	>CFNHn
b:resto	x7AFA0
b:restzahlung	S38J=Z
b:result	2BLF0o
b:resumen	DCDLId
b:retail	DKENIe
b:retir	BJ7J=o
b:retirement	=EENJh
b:retiro	>H9[Ac
b:retour	>>8WNa
b:retrait	6m5H>M
b:return	<;>Naa
b:rev	:DAK>n
b:revenu	@BDHZV
b:revenue	TA<H=X
b:review	#4";Y}
b:revisión	<A4@Qa
b:reward	4CaKHQ
b:reye	TA=>UO
b:reçu	=5La6a
b:reçue	DA3^8c
b:rhône	GIFKGh
b:ricevuta	=X>I=a
b:ricevuto	CE9EBn
b:richiamo	aC>KYD
b:ricordiamo	AIGK<h
b:rien	=aXO5M
b:right	TUG;UO
b:rijbewij	NOiLH6
b:rilasciata	C@VH5a
b:rilasciato	DDIJ9m
b:rimborso	<HHG>g
b:ring	bA)NVC
b:rinnova	@^NF>O
b:rinnovo	8O"gWP
b:rise	D<:EDn
b:risposta	8N6Va9
b:risulta	LUJE?Z
b:river	<LTLVO
b:rivièr	IKBLHa
b:road	C@V@JU
b:roam	;D=KHm
b:rogamo	~C>6J'
b:roll	7?/BXf
b:roma	DJXH>[
b:rond	Pc0:3N
b:roof	5@OAFe
b:room	G;S;aJ
b:rosario	;DDMGl
b:rosenmontag	DKDL2n
b:rota	4IFGSa
b:round	Q@.DPa
b:row	WITG7J
b:royalty	YH@K@R
b:rozeboom	;CUI=]
b:rs	YP.CDT
b:rt	:FGLFi
b:rue	]I?HCQ
b:rufen	>KVMY?
b:run	M2MBPW
b:rundfunkbeitrag	:YHNCa
b:runn	9LRKFa
b:runs	HKUE6X
b:règlement	bN:99G
b:régler	e?=:GH
b:réglez	i<B7=C
b:réglé	?WZBBP
b:réglée	=WJIGR
b:réouverture	DHCL9j
b:réservée	DGaE=P
b:résiliation	@=Qh4<
b:résilier	>JKS9Y
b:résiliez	;L@i=>
b:résilié	R;I6>c
b:résultat	=FcC9J
b:révision	:?;GaU
b:rôle	HLJNJa
b:rückgabe	6?2=n?
b:rücksendung	:I;A^W
b:rückzahlung	+C>GFs
b:s	S.b>a:
b:s'achève	FErCA.
b:s'arrête	EFhGD;
b:sa	4>WEaI
b:sabato	57B7jA
b:safe	U@[K;I
b:safety	@JgJA>
b:sagen	1H=cS?
b:said	cE;FKE
b:sail	DBXH8R
b:sailing	ENJMJa
b:saint	IJFMGc
b:saison	:CLB6a
b:sala	AHYH;T
b:salari	=_@MJN
b:salary	@Y+JCc
b:saldare	rDBC<2
b:saldata	GC=IEg
b:saldo	Q/M>8c
b:sale	4L"C@~
b:salida	4C,HYY
b:salle	>K=F;n
b:salt	:H=JcQ
b:salvo	BG4n;8
b:same	UY.?OY
b:samedi	IA;=fE
b:sampl	FMAMBd
b:sample	EI;LY^
b:samstag	U?13WR
b:san	OI=EXP
b:sans	[4ZKa1
b:santa	HMCNKd
b:santé	EI4Jag
b:sapin	@KDHUW
b:sarà	=[J<KV
b:sat	J9><gC
b:saturday	[D=?a@
b:sauf	KBTj<0
b:save	:H?LEk
b:saver	8GiIA;
b:saving	BbBD9Y
b:saw	7G3KBv
b:say	NaJa[0
b:says	[3V=UB
b:scade	]MW:Y(
b:scadenza	_SVI17
b:scadenze	n5;FE4
b:scadeva	6B:KCn
b:scaduta	=>BLIo
b:scadute	8EDNLi
b:scaduto	<H;I[]
b:scaffold	6E9G7q
b:scala	9C3HdJ
b:scale	FK=LAj
b:scan	/A/?_X
b:schedul	Tf3A/@
b:schedule	a3:Ff<
b:scheme	4CQC4l
b:schicken	BKXF]?
b:schilder	HJBE:f
b:schließt	DEm;;5
b:schon	SX:D@V
b:school	@<[FIR
b:schreiben	EL5c9[
b:schrijven	Lo/568
b:schutz	CGgJI9
b:sconto	_CXI9C
b:scout	QKLL=Z
b:screen	3EQDaN
b:scritto	6F8FEh
b:scuola	@IUT>V
b:se	M^NF@L
b:sea	DM?aYB
b:seal	5D[IEO
b:search	?J9K<l
b:season	D7XXES
b:seat	nG7?R=
b:sech	@JdAEE
b:second	~:.D%<
b:seconda	[42EVQ
b:secondo	cH^G>5
b:secretary	PFJZ[7
b:secretaría	FM>G>d
b:security	BATH=Z
b:sede	DH<If@
b:sedute	CMDOMf
b:see	g;RD3H
b:seed	PCAG>a
b:seen	LF7C3m
b:segreteria	PD9RPV
b:seguir	8Ib]:9
b:seguro	G04K8n
b:sei	?>=^9a
b:seis	CGbS;C
b:seit	@@0@9|
b:seizoen	SA_Y8:
b:selbst	cXU:I;
b:self	_M>JDZ
b:sell	5GMU6_
b:seller	DH<G:e
b:semaine	@CXIEX
b:semana	=@1Y3l
b:semester	LD6XXV
b:semestrale	WE<FXI
b:semestre	>Tb8RO
b:senior	aFZH7F
b:sent	@<5FCt
b:senza	_GYLY-
b:sepa	5[=C;O
b:sera	"aI28n
b:seront	LOI;SS
b:serv	2E.b.n
b:servic	3BSAH]
b:service	G2]CKR
b:servicio	39X87^
b:servizio	DE8M<f
b:será	0ZX9FU
b:session	O:FCVP
b:set	a-1;7a
b:settl	T?5@'e
b:settle	~B*:"0
b:settlement	q=7B;5
b:setzen	s=>EA/
b:seul	FUbHC=
b:seven	_CFK<M
b:shall	DQY4<Y
b:shar	;?.EXj
b:share	OQSD8V
b:she	+JTOFb
b:shed	0AcHEX
b:sheet	AF9BcR
b:shift	QHYJ:N
b:ship	Z82G>S
b:shipp	FJCMDh
b:shop	Q9[73U
b:short	<MNKE_
b:shot	>F5KWV
b:should	M>?3Q_
b:shout	8J9WaA
b:shown	;<7<Yh
b:shut	S>KC@Y
b:si	[6IW[>
b:siamo	<IGE8i
b:sich	/MSIaS
b:side	2J9H:t
b:sie	_D:QYB
b:siempre	9laF?1
b:sig	:HDKEn
b:sign	D<FJR^
b:signature	/>TAHZ
b:signé	8=W9QX
b:sigue	4DFU^H
b:siguiente	5i0J>U
b:sim	E=IA>h
b:since	)E<GLz
b:sind	N=;AKd
b:sing	?KBKAf
b:singapore	4@9K_M
b:sino	TAeC7:
b:sit	]]:E7Z
b:site	aDVFOA
b:situation	bK@FCJ
b:sitzung	<EYI;^
b:six	I=>6jK
b:skip	G?Fb>Q
b:sleutel	6D<Cn:
b:slip	HAcX]"
b:slot	/G5E^]
b:small	9J4M?s
b:smith	RL@MFX
b:sms	<GC]<U
b:snow	PI:J9d
b:so	eDaH@<
b:social	3@3HYa
b:sociale	;=AXcF
b:socio	F;15]e
b:sofa	MG?NDg
b:sofern	QI?cBG
b:soin	XEBL>a
b:soit	w<WGN"
b:sola	3e4BCQ
b:sold	0D1D-~
b:solde	SDY?9L
b:soldé	hEIMH;
b:solicitor	.A8F:u
b:solicitud	4EXLRP
b:sollecito	2A6G5w
b:solo	4JR6aO
b:soluzione	gT?HF?
b:solène	IHKMEb
b:some	QK=KKa
b:someth	7K]FJV
b:somit	DHfFDF
b:somm	@K>><j
b:somma	U<=9@^
b:somme	^F56.V
b:sommer	IN:NEi
b:son	f?a4#?
b:sonntag	HG:WXM
b:sono	BYR?7V
b:sonst	[Z7@AN
b:sont	R5<8aP
b:sorry	XA7F7U
b:sort	aI8C7V
b:sortie	7I<G^Y
b:sosta	LMIN>f
b:sous	YGLE=W
b:souscrit	LJ>JJe
b:special	8J1IYe
b:specificatie	8BIF?k
b:spedito	AGCG>j
b:speed	LL9KDd
b:spend	)Ch?HM
b:spent	VBiG05
b:spese	9K=SaE
b:splatnosti	dE@E;@
b:split	fGCL[3
b:sport	JHHF<_
b:spot	OM[K@O
b:spread	j>A?SB
b:spring	T<8B>_
b:spätesten	Y8@c>I
b:square	LK<H;^
b:staan	]a8FAF
b:staat	AMNE%i
b:staff	2A;>Io
b:stage	hJAJD=
b:stairwell	;JNNE_
b:stall	5KOID_
b:stamp	]>aA7;
b:stand	SHN9BW
b:start	Q:<@Od
b:stata	C?:MDn
b:state	NAYG?R
b:statement	+C5JK~
b:station	3G9CUk
b:stationnement	AFWI=V
b:stato	:<7CVe
b:statt	=_AIZG
b:statu	5EcFBO
b:stay	IOX91Y
b:stefan	FLaM>K
b:steigt	AEBMHe
b:stellen	>G@AgC
b:stellplatz	7Kl>J8
b:step	UF:H^C
b:sticker	97eF:I
b:stijgt	BD7I>m
b:stitch	+>8F[R
b:stop	I<Zl<?
b:stopp	-:S?<b
b:stoppen	ADGh>@
b:stopt	88fS5B
b:storage	<AjBW=
b:storey	JM=NFe
b:storniert	=G==Ji
b:stort	eW;J;:
b:storten	oCA>7?
b:street	,DDFNh
b:strike	8D6KEu
b:string	:IVH_G
b:strom	;J=KBj
b:student	<9aA,]
b:study	INeME=
b:stuur	QH6Zh+
b:su	DV[<MP
b:sua	K:a66a
b:sube	ACDDFi
b:submit	=KACaM
b:submitt	IH9CaO
b:subs	eDUC4A
b:subscription	IahL.=
b:such	TJ8H@_
b:suffit	@J8dR>
b:suite	5>5X=n
b:suivant	:^>JCT
b:suivante	DW4IXV
b:sul	CZ7@UL
b:sulla	1^=5@c
b:sum	mO?A1A
b:summary	7C3JKs
b:summe	VO>DDN
b:summer	O?2E_V
b:summon	<M7JeL
b:sun	9>2E]R
b:sunday	a7+PcG
b:suo	3Sn>U;
b:supper	9G:INl
b:supplier	KJ<G:a
b:supply	2D1H9z
b:support	>AfI:B
b:sur	G[C5RT
b:surcharge	dG8I:F
b:sure	lJ@I5=
b:surgery	YI9H-b
b:survey	BH=IaR
b:sus	:B6YdG
b:suscripción	89Ta<L
b:suspendu	;JRHHY
b:swap	SG8IaA
b:sweep	7Fd?<L
b:swept	9H<LBt
b:swim	CMRI?X
b:swimm	AJFI6d
b:switch	"/LhMT
b:system	@IBKZa
b:sábado	@@:FaL
b:séjour	CAQJdB
b:ta	Ia_CV4
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG6B]Q
b:tablet	?GaK^7
b:tag	"^L[a;
b:tage	;GeK<@
b:tagen	MG9EBa
b:tagliando	OF;?d6
b:take	dM@GHI
b:taken	JcN=AN
b:taking	a;5GaG
b:talk	1DNE9n
b:taller	a@5BKR
b:tank	WBbEM;
b:tap	YI=JSL
b:tard	T=DTVG
b:tardar	[<6ZM@
b:tarde	V5K_W8
b:tardi	I<9^XF
b:tarif	LN?=5e
b:tarifa	BABEBf
b:tariff	;>gH<C
b:tarihi	eA5E<A
b:tarjeta	PVSE%N
b:tarn	=ICNaF
b:tas	KNIOEc
b:tasa	_C?LJO
b:tasker	=GFGWd
b:tasso	7FjFE=
b:taux	:FdHFE
b:tax	YBX::O
b:taxi	RF[I6N
b:tb	=GaII[
b:te	YH(GI]
b:tea	HF<H[T
b:teacher	7ISERW
b:team	MBT>^E
b:technician	<I;IPa
b:technicien	=B5E]O
b:tecnico	AB=Fg?
b:tegen	l;K7M?
b:teil	j<9a76
b:teilen	U=QN]C
b:telefonata	?XWQAH
b:telefoontje	AJ__85
b:telephone	KC9C>a
b:tell	"L8^i;
b:teléfono	0EJYXG
b:tempo	[C@9PO
b:temporada	6ELE4b
b:temporary	3IbE5J
b:ten	Q:OTGR
b:tenancy	6A[EAQ
b:tenant	3<>7e_
b:tenant's	=F]I@O
b:tenga	;D3?eR
b:tengo	AHhB=>
b:tenth	jB8F9A
b:tenzij	QJ2l@3
b:term	T>d?2K
b:terme	8;oA89
b:termijn	bUI>7B
b:termijnen	V[HIZ:
b:termin	m2;7F@
b:termina	G)i7ID
b:terminan	@TbF@>
b:terminat	3Bs@4:
b:terminate	<EjW<<
b:termine	^.eMD8
b:terrace	@H>LXS
b:terrier	?JKNMc
b:terug	CU05iB
b:teruggaaf	0GMNNo
b:terza	gDGNJ>
b:tessera	;CgCB@
b:test	%<BEUh
b:tetanu	AK[J>a
b:text	+DMY]G
b:thank	S>:C9a
b:that's	eO^I@0
b:their	HC*EaZ
b:them	I7VQSH
b:then	M+IURX
b:there	A=K>@j
b:there's	G@;J<f
b:therefore	b;SGDF
b:these	[8aI@;
b:they	@:i>KB
b:they'll	8FMKo/
b:they're	eGUI^2
b:thing	8[NEe=
b:think	<L<>q>
b:third	mD0ES6
b:thirty	]E_I:=
b:those	c:P7?G
b:three	d1K=-O
b:through	K,nF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	9C9D]W
b:thur	E<N@TS
b:thursday	X9;Rf=
b:ti	QTC@[E
b:tick	ZH8D]H
b:ticket	/:V3eL
b:tiempo	gJ9d-+
b:tien	2^_R0?
b:tiendra	FG>J;j
b:tient	>L=C@i
b:tier	Gb;F<N
b:tijdvak	HN9NHl
b:til	8KaKBU
b:tiling	N>9NLZ
b:till	K;Z65Y
b:time	iP8JBI
b:timetable	9H4A=q
b:tip	AHPI=Z
b:tipo	:HkHC8
b:title	;I9I1z
b:titre	CEOE@_
b:today	MCSB7Y
b:todo	Z>57.a
b:together	XQaL<8
b:told	9G3UMp
b:toll	<ZPDVO
b:tom	?JNJ:^
b:ton	'U78Sm
b:too	MA<GaM
b:took	3C[J:b
b:top	OaC@0P
b:tope	f74W6A
b:tot	A:]HMR
b:total	ORT>>O
b:totale	IbDHGF
b:tour	,E.F7{
b:tous	>DaHRI
b:tout	E@i=U<
b:toute	H?F>Bd
b:toward	-YW@dG
b:town	NC8IEa
b:tra	GJCLGd
b:trabajo	;@YHAZ
b:trade	@H^A<Q
b:traer	aHACY:
b:train	;BYA-a
b:tram	=KOJ;a
b:tran	<IBMGi
b:tranche	h?4C6C
b:transaction	FC:H8i
b:transfer	J<YECY
b:transferencia	Q,6;9_
b:transferr	9?CNKj
b:travaux	PC<J<a
b:travel	;Af=KK
b:tre	V<g?P=
b:treasurer	a>HC/R
b:treat	0IKC?h
b:treatment	/@LAaW
b:tree	5?;HV_
b:tregear	BDKNHa
b:tres	Q6C;]N
b:trial	T>R@7R
b:tried	;=KNIp
b:trim	FKKNFa
b:trimestre	MMF:RV
b:trip	3=]A@X
b:troi	@TWA>a
b:trotz	KNGMLa
b:truck	9J8I@k
b:trust	GIbL?H
b:truste	aMFM=N
b:try	b86G:P
b:ttc	8]=EIY
b:tu	K[d0BB
b:tue	8D7G_N
b:tues	bD6EXC
b:tuesday	F2CNaQ
b:tuition	qEFJ?5
b:tun	7^OPNN
b:tuned	4E?LDr
b:tuo	5W[UKB
b:turn	V6Rc-G
b:turno	7<MC2j
b:tussen	6;2>Z_
b:tv	ZI<H<_
b:twee	jQJE99
b:tweede	WO;C/]
b:twelve	5DePBI
b:twice	8FGNIl
b:two	BOV@aK
b:tx	WL=NJT
b:type	7=<JGo
b:tyre	=KJKB_
b:técnico	=B=Gi<
b:término	;B{;5*
b:u	X>OPSF
b:ue	?F_J@H
b:ufficio	6GUaT@
b:uhr	4AG>U^
b:uit	(0ZaLI
b:uitbetaald	@G@JFh
b:uitbetal	237<8w
b:uiterlijk	b/;XX<
b:uiterste	d*6a5>
b:ultimo	_HJJ+L
b:um	XC8fR7
b:un	Y<>bIG
b:una	QNHg?E
b:under	XKSY,I
b:une	1UOKRX
b:unica	i><G>M
b:uniform	NF?DHZ
b:union	H;QJG^
b:unit	>9b?JQ
b:university	;GaK=K
b:unles	hI6zI"
b:unpaid	b11A5S
b:uns	IHSaa/
b:unser	6>R8La
b:unsere	7C4FNo
b:unserer	JGZ=8a
b:unterricht	aC<F]>
b:unterrichtsvertrag	=Ce=>K
b:untersuchung	AMHLEg
b:until	>=dBBU
b:updat	7EXC@]
b:update	H8)BRb
b:upi	GJAKDa
b:upload	1I3BwA
b:upon	aLZMJ?
b:upper	EH@LAi
b:upto	d;YE6A
b:ur	HBmB;D
b:uren	DFiJC:
b:us	M;L]aC
b:usage	FNAMGg
b:usd	W?SE;P
b:use	=8o*KE
b:used	">j>)]
b:using	8AaA<T
b:uso	7I^CEW
b:usted	i*:BJV
b:usual	d:@MFN
b:utiliser	9L[?UB
b:utrecht	GF<KCh
b:uur	NEjYa&
b:uw	%M_HaQ
b:v	D=RAUS
b:va	O8YQa9
b:vacacion	6BRE1c
b:vacanc	[J=Y7U
b:vaccin	8FVK_L
b:vaccination	2ATBi?
b:val	EIDNBh
b:valable	6=Z;GU
b:vale	'?_/XI
b:valeur	7]@GHO
b:valid	:@TAD]
b:valida	RXa@5>
b:valide	BILD@Z
b:validez	=EkE><
b:validity	=?b?LD
b:validità	>Cj<?=
b:validité	?DeEAA
b:valido	LDaB;F
b:valt	;A^C@S
b:valuation	8F7H^R
b:value	1;HB^a
b:valuta	=a5>8Y
b:van	>PV>OX
b:vanaf	*OG;Cm
b:vast	:A^RYE
b:vat	Pa7IEP
b:vece	T>FMFV
b:vehicle	9>fGND
b:vence	aLT:29
b:vencida	6ABNJj
b:vencimento	TW5EHK
b:vencimiento	[QX9N6
b:venció	FC8KEj
b:vencía	=BENKj
b:vendredi	N;QXOJ
b:ventanilla	gEa9=4
b:vente	JLGK:j
b:verbale	?KDFOb
b:verfällt	3=uH>-
b:vergader	<BCJ9m
b:verlengd	C?EQEd
b:verlengen	?A:fQ@
b:verliert	IHhKE6
b:verloopt	66gB6H
b:verlängert	7SLL2^
b:verlängerung	BD6QQ^
b:verrà	1jA?PA
b:vers	759GTf
b:versamento	X6=A?S
b:versammlung	BI>LHg
b:versare	gA;A=C
b:versato	T;>?7a
b:versement	R@G?.]
b:verser	|29>3+
b:versicherungsbeginn	DGFI;d
b:versicherungsteuer	>KKOOc
b:version	C>JE<d
b:versé	=U3>7d
b:versée	36:?>t
b:vertrag	B;WIFU
b:vertragsbeginn	FB3>Gr
b:vertragsende	>:b]95
b:vervaldag	a].90K
b:vervaldata	aDFNLD
b:vervaldatum	UXM:6E
b:vervallen	.;WD8T
b:vervalt	X-lA79
b:vervangen	>>ZGAZ
b:verwacht	XA@LB[
b:verwachten	o9FH^)
b:very	ZF9Hc4
b:verzeker	R7LN>V
b:verzoeken	jLKGB7
b:verzonden	;C;J;v
b:veuillez	RHA@]6
b:vi	c>1B-]
b:via	?S>TMY
b:viene	PSQ3aG
b:vient	=F[GDO
b:vier	LIR[E:
b:viern	aC4aZ1
b:view	=LDITa
b:vigencia	^9[@:E
b:vigente	;GdA;D
b:vigor	6AVE2^
b:vigore	CG<F;i
b:vigueur	SFOG<Y
b:village	6I[J_@
b:vindt	?a<JEU
b:virement	D2>;<l
b:virer	lDFJE4
b:viré	:3JLIs
b:visa	LSA<1b
b:visit	=:LBS_
b:visita	8@HAZU
b:visite	5BS<OW
b:visitor	HLcMH?
b:vivienda	=FUIDU
b:void	+?g=eA
b:voldaan	37BHDr
b:voldoen	d7;C<E
b:volgende	ZT2=FQ
b:voluntario	a<2DDO
b:volunteer	>NIM[V
b:vom	;ACFKr
b:von	ILUE9Y
b:voor	MD>VOW
b:voorwaarden	GI>K?i
b:vor	[>KA-[
b:vorau	SFBG@S
b:voraussichtlich	7>YH:Z
b:vorauszahlungen	y7EEE(
b:vorige	<<BFEf
b:vorstand	DG>HaS
b:vos	OUX4WD
b:vostro	8HbJ@X
b:vote	&H7=qX
b:votre	9V[GOM
b:voucher	>F5F_e
b:vous	<@5STh
b:voyage	<@aH5J
b:vr	BAH>N]
b:vraag	IGB9i>
b:vrij	BL9C5k
b:vrijdag	Q3U=e:
b:vto	l2XIB4
b:vuelta	8I5C[a
b:vuelve	G@?LFe
b:vuole	WHSj10
b:válida	8De@>F
b:válido	@La=<L
b:véhicule	QKA>WS
b:vóór	U1FRd=
b:vôtre	BKhH?@
b:w	C=RDaH
b:wage	SR1DUN
b:wait	RF:AF^
b:walk	6GVH7_
b:wallet	^:GA=X
b:want	c9?F[<
b:war	O@7BNb
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@dB/G
b:wartung	9C]JSI
b:was	#B-FG~
b:wash	>HTK:b
b:wasser	Z47G;b
b:waste	L?FI@b
b:watch	.WP=4^
b:water	PNOB=Y
b:wattle	FM:LBg
b:way	:_3:S^
b:we	TY8R4a
b:we'd	[G3SJN
b:we'll	Ra2;NQ
b:we're	S;E@TT
b:we've	C6ZIPR
b:web	7H?O[a
b:website	A?dGS@
b:wed	T:->^J
b:wedd	LB6GO]
b:wednesday	O>.HaS
b:weds	[BCL_@
b:weekend	1C2=5z
b:weer	CBMPg8
b:weg	=JOS^F
b:wegen	=G@J>r
b:weight	>KELBg
b:weiter	EaFV>H
b:weken	@FBI9j
b:wel	GFbP.K
b:welcome	8I/Ga^
b:well	;ZWGKQ
b:wenn	gLJa0,
b:went	5>0J>w
b:werden	M]*;)V
b:were	;E:H5x
b:wertstellung	G>?EBa
b:wet	>F?I9m
b:weten	9EVYO>
b:wettelijke	<BfLEC
b:what	Ul&FY8
b:what's	eA>IN?
b:when	|N-<@;
b:where	8HaH7Y
b:while	9LSIAZ
b:whitlock	@EDNLi
b:whole	IFLS7_
b:whom	WMHX@L
b:whose	rKDJA.
b:wi	GI?LGe
b:wie	[RLYH=
b:wieder	6D3D]T
b:wien	AH5I[W
b:wil	XG6b6E
b:will	>[V>;_
b:wilt	SF9<d:
b:wind	7IaF?K
b:window	OBSE6X
b:windscreen	SHgLA9
b:winter	U?<COW
b:wiped	6BbL@G
b:wir	MiGCPB
b:wird	Jr9?1I
b:wish	VKZaL0
b:with	^MS>OB
b:withdraw	A70Er@
b:withdrawal	^a3@[/
b:withdrawn	:?[H:[
b:withhold	FbVJ<K
b:within	H@3?Na
b:without	X:3;gL
b:witnes	=LAMFj
b:wo	8D7<WZ
b:woche	cG=DAH
b:wochen	aF_W<(
b:woensdag	=FNWZD
b:won	>JGNEi
b:won't	G5Q8*c
b:woning	A>9M8r
b:worden	aV;?SA
b:wordt	Oc+N@T
b:work	0>a;Aa
b:workshop	;J?K>j
b:world	DL?H<f
b:would	f=>DGJ
b:writ	4JAae4
b:write	(H6g]7
b:written	G<B_JU
b:wrong	1M:EoL
b:wrote	6H:LCv
b:wurde	/=H@6t
b:wyke	KJFMId
b:wäre	S>2C?f
b:würden	EHMKLa
b:x	K?TH:Z
b:ya	698R>q
b:yann	KMGNIb
b:yard	JJ5LOa
b:year	MLXN<N
b:yearly	INLQ9Y
b:yes	7FL1U[
b:yet	^DMU<C
b:yoga	BKXK;V
b:york	fBNOL;
b:you	O@_FHT
b:you'd	^A3TKH
b:you'll	09[6/q
b:you're	]QX,[8
b:you've	VQ@GbB
b:your	DHkDKL
b:yourself	aE:C^:
b:yr	MJjBM4
b:z	QEMI@V
b:za	B=6=^U
b:zaal	IG?Kg=
b:zahlbar	]T1;5K
b:zahlen	]<7>4Y
b:zahlung	S:9:5^
b:zahlungseingang	E=DGBa
b:zahlungsfrist	_=FKJF
b:zahlungsziel	c+6?8E
b:zaragoza	@E<L<n
b:zaterdag	T<87g=
b:ze	>[]Oa,
b:zeg	?H>f6P
b:zeggen	RC9d7C
b:zeit	QGXF=N
b:zeitraum	W?0GBd
b:zelf	g6F=j(
b:zero	[IaLA>
b:zes	@ACF9i
b:zet	@L=iE6
b:zettel	7HQ^NG
b:zgraggen	GNaMDD
b:ziehen	Ml?C:-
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
b:zu	o:9C/N
b:zum	O?NPLT
b:zur	63Q;bI
b:zusätzliche	BHINOa
b:zwar	YTKY3H
b:zwei	j:I?2H
b:zwischen	DK8F:r
b:zwolle	;E=L@m
b:zähler	DIDMBh
b:zählerstand	DK9?gK
b:{x}	NDgDOM
b:¤	f^<F<R
b:ª	^44CPQ
b:º	Va.BZB
b:à	UEVTa7
b:ça	cSZCB5
b:è	OEV<aA
b:échue	J7>HEa
b:échéance	SWS;6G
b:écrit	AL:eR<
b:écrivez	7IXUY1
b:édité	=>:HBm
b:élève	9FaF=c
b:émis	CJFNHj
b:émise	<FCMGp
b:énergie	GFCKGl
b:établi	BF>KZS
b:était	0G;FCs
b:été	20-R<~
b:één	aF_ME:
b:êtes	>Wh?a)
b:être	GB;LdQ
b:última	.YG2N^
b:último	MF:_.[
b:über	6I]>3Y
b:übergabe	7D:J8r
b:überweisen	Z8?;3]
b:überweist	bMLEHF
b:überweisung	D<:<1k
b:überwiesen	7<AKKn
b:übrigen	5>E>]V
b:जन	CLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>F?L
b:म	CLKMKa
bb:# %	>=l=.S
bb:# .	VdEDK@
bb:# :	WXpV?+
bb:# ;	IDWK@X
bb:# a	XP^<S8
bb:# abc	<EZJFN
bb:# actual	FLKOKa
bb:# al	J9#=iJ
bb:# am	N5bAY>
bb:# and	XK=EGV
bb:# ante	lH8J3;
bb:# are	PJhKA:
bb:# arrêté	JMCMLa
bb:# au	;A5IaN
bb:# avant	DI:iJ:
bb:# b	#?fBZ?
bb:# back	=E>B1o
bb:# becom	eMNOM<
bb:# before	aD)<WK
bb:# bill	8JaKLN
bb:# bis	1H2>Gw
bb:# by	zK3K8:
bb:# c	/ETJ<Z
bb:# cad	DHKMNa
bb:# can	ONeKH6
bb:# card	:=UGK]
bb:# cash	>ELNNd
bb:# charg	/FDKMi
bb:# come	X]7KKC
bb:# con	W:7KEa
bb:# credit	<HGNLi
bb:# d	DHIKMa
bb:# dal	BJHONd
bb:# das	GKfIJ>
bb:# date	BE6I@q
bb:# dated	8MMNMj
bb:# datum	BV<J;d
bb:# days	a:YHQ;
bb:# de	EaAB;Y
bb:# del	/RYUDV
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	8F?acC
bb:# dollar	hJ1F0O
bb:# du	KECMLj
bb:# due	];>HVH
bb:# días	9CnXB1
bb:# e	b)0FSM
bb:# each	QYEH@M
bb:# ein	:cMNNG
bb:# el	>lPI7K
bb:# en	>:D5'v
bb:# endet	HL=LIe
bb:# ends	BMiKL9
bb:# entro	ZB=AVI
bb:# er	_K=FCF
bb:# et	@EKKQ[
bb:# eur	pU&@1<
bb:# euro	aa.2.X
bb:# expir	:FbKGH
bb:# f	]HQI<I
bb:# fall	U@XIJH
bb:# fecha	6X@K<h
bb:# fino	aK<HDI
bb:# first	9HHLKb
bb:# for	X7NB1Y
bb:# from	ZYI=;C
bb:# giorni	R7ZA6M
bb:# goes	HY1JE[
bb:# h	V?]E"P
bb:# has	aI6G8Q
bb:# hasta	UJ9[@Q
bb:# hebben	FEGOMa
bb:# hrs	8D^IaE
bb:# if	^G@R/O
bb:# il	2[MI[F
bb:# in	E[3GTU
bb:# is	yHFE34
bb:# issu	7LQMFf
bb:# ist	9LSLe=
bb:# jahre	?IaHCI
bb:# kg	U@9H?Y
bb:# km	<JBKBn
bb:# kr	[H;JAJ
bb:# ksh	kB=LL7
bb:# kwh	=I=MIj
bb:# kč	cEAJ?A
bb:# l	NE9J9e
bb:# last	RG0GdD
bb:# le	P;OJAZ
bb:# leav	Wa[CG1
bb:# left	LEbL=A
bb:# lessen	:KHNBi
bb:# litr	<LINCh
bb:# maanden	;KmH?8
bb:# mese	;3rDF5
bb:# mesi	A>OK@a
bb:# minut	CMENHc
bb:# mo	@GBLGh
bb:# mois	98[<YL
bb:# monate	?E^[C>
bb:# month	A+b>9U
bb:# must	[H:V,P
bb:# nd	Q[?G:N
bb:# ne	aIVUG7
bb:# need	fKMNH@
bb:# niet	]KE?LG
bb:# no	^D=;@X
bb:# of	LRSE8T
bb:# off	XB4G@[
bb:# on	]mCDF:
bb:# ontvangen	7FMNMk
bb:# op	DP1=D^
bb:# order	<HBOIl
bb:# p	FB^E<P
bb:# paid	AB3KGj
bb:# parte	;_AMGO
bb:# payable	I<=GD]
bb:# payment	p9MNK8
bb:# per	N1SIAX
bb:# periodo	WF<NKR
bb:# pm	O?NYZD
bb:# q	CMGOLc
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	-FIMJu
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	T@1DWT
bb:# sat	TH@N=X
bb:# scad	d<[NN5
bb:# scade	M;FNa8
bb:# scadenza	k+LLL@
bb:# scaduta	BGKONc
bb:# se	DaDH9U
bb:# shall	BCDIId
bb:# should	>G<LV_
bb:# so	N_SE7D
bb:# st	WS9H]A
bb:# staat	>GZKF^
bb:# stand	QM9OE_
bb:# start	aIaNH<
bb:# tage	;GeK<@
bb:# tagen	OH9FD]
bb:# taken	29^NK]
bb:# th	KT)HG_
bb:# that	-CHMGw
bb:# the	W;MK]F
bb:# this	;JAMIh
bb:# through	aH6J@J
bb:# till	:G;MGj
bb:# to	sC"BDF
bb:# tot	DM:Z^H
bb:# uhr	9EKD*l
bb:# uiterlijk	a:FE>H
bb:# until	AF2MBn
bb:# up	hL@KE:
bb:# uur	:HeZY1
bb:# van	EKJOLe
bb:# vence	b<MMJ?
bb:# vervallen	>EgKG>
bb:# vom	@LFMIm
bb:# vóór	;FILFg
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	IV;KA[
bb:# will	PSFF=V
bb:# wird	4ZREEK
bb:# with	MhKI:@
bb:# within	@MBMDd
bb:# wordt	r4HLI.
bb:# x	<DUKEW
bb:# y	TWJE=N
bb:# year	"=a>0U
bb:# your	BLgNM@
bb:# yr	55nI57
bb:# zahlbar	tFLNN-
bb:# {x}	cAWC/A
bb:# ¤	aT??6S
bb:# ª	Y6>HSP
bb:# º	Z].Da5
bb:# à	LAdC6D
bb:# è	ECJNKb
bb:# échéance	]@DJLL
bb:# über	CFJMNc
bb:% #	@a0NKa
bb:% hasta	<LQ>>[
bb:% jusqu'au	>KdJKG
bb:% off	>E6H?p
bb:% si	aOKMJF
bb:% until	8KrNL2
bb:. :	CMJMLb
bb:. bis	+C'HXp
bb:. by	_M>N_7
bb:. date	BJANGg
bb:. on	TGdI9?
bb:. {x}	:CWI9[
bb:. ¤	]a9IE?
bb:: #	QNRH<Q
bb:: a	[G;MGL
bb:: am	EKEI<h
bb:: avant	UJ6FdA
bb:: between	GKGObD
bb:: bis	TJHA3b
bb:: biscuit	BGHMGg
bb:: bonifico	a8ALDG
bb:: dal	Z:LDe;
bb:: das	8Fj7[:
bb:: de	MY8@B[
bb:: del	U>VG6L
bb:: der	=ARB;a
bb:: desde	_H2JDU
bb:: die	YE];V=
bb:: du	@AbI5H
bb:: due	tC=NX'
bb:: el	0lBB8E
bb:: from	?HaKEG
bb:: hasta	Q@T[R>
bb:: il	<D[Gk4
bb:: in	S?[H5M
bb:: invoice	4MMOJn
bb:: it	DOgNH9
bb:: la	TaZF6<
bb:: last	7HPIEf
bb:: le	FiSHX1
bb:: mr	IMGN?b
bb:: no	GJ6?2k
bb:: on	9E;NIq
bb:: r	kGJOJ6
bb:: samstag	:D;@Ai
bb:: saturday	6E=JR[
bb:: su	GKdNJ@
bb:: the	L]@B.V
bb:: thursday	>LBKUR
bb:: tuesday	aHELMB
bb:: vendredi	@KAaLK
bb:: votre	4>W]>Z
bb:: we	CUJG:a
bb:: you	kBZ<+5
bb:: your	cReDJ*
bb:: {x}	H@fFJI
bb:: ¤	hF0F>H
bb:: à	KG4PeB
bb:; #	bFZM=8
bb:; el	8a6:4Y
bb:; the	[:_D4G
bb:; we	Q?8a<T
bb:; your	BJ=MaT
bb:a #	Q@g?L>
bb:a .	JCPK=W
bb:a c	b?@MFD
bb:a card	tD@;5>
bb:a check	lG87+N
bb:a cheque	jGBF2E
bb:a copy	;MUJi4
bb:a cuenta	8EOOOh
bb:a fine	UNCJZ@
bb:a head	gJ=JGF
bb:a m	9HaF9L
bb:a member	TL^H=E
bb:a más	[<6ZM@
bb:a new	G8a>4V
bb:a pagar	m:CCB9
bb:a partir	?EQGAa
bb:a payment	p=GKD5
bb:a rata	_YBH<?
bb:a su	7eWF@A
bb:a tu	C_8J^M
bb:a week	bCILIB
bb:a year	:_SYG;
bb:a {x}	^DCX;J
bb:a ¤	[9EILR
bb:a été	@74BAy
bb:aan :	YKCJ8_
bb:aan de	V>;GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	==T:BY
bb:ab :	3m^H=2
bb:ab am	aHNMN8
bb:ab dem	70-C<~
bb:ab {x}	Z?:GZW
bb:abbuchung :	Qa?GA7
bb:abc #	<EZJFN
bb:ablauf :	AHqME0
bb:ablauf des	ZFHF@R
bb:able to	TL]D9E
bb:abo bis	LOi7JF
bb:abo läuft	MNfGM;
bb:abonnement est	>@]:GY
bb:abonnement se	EIQ@KX
bb:abono en	DADNJg
bb:about our	BL@GbD
bb:about the	5KDK^W
bb:abre el	7DWJAV
bb:abrechnungszeitraum :	DM?MFi
bb:abrechnungszeitraum {x}	FMAKKb
bb:abzug bis	aNLJKB
bb:acaba el	R9s>1-
bb:accept it	SN:Hh8
bb:accept until	VI;Ed0
bb:acconto versato	@IMNMb
bb:account #	99JMMm
bb:account :	-98IXn
bb:account and	;hCMK?
bb:account are	6<JKaX
bb:account before	PIA]8W
bb:account by	TQRM"X
bb:account ending	GR?ML[
bb:account for	P=<I?d
bb:account no	@NJUK_
bb:account number	cLJOI?
bb:account on	ZX.N@J
bb:account to	cB>IDG
bb:account up	cL@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:actual :	=GNDBY
bb:actual read	HMIOIa
bb:actual {x}	_IHLK@
bb:addebitata il	AQ@MC[
bb:addebito il	BkFNN5
bb:addebito in	@QGLJV
bb:added to	EX?NIX
bb:advance charge	DKNNNa
bb:af op	1Xl<-=
bb:after the	KD?HYV
bb:again by	=HALUb
bb:again from	IMHM?g
bb:again on	ZEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM<JKk
bb:agreement is	DLIJHa
bb:agreement sign	?K>KGd
bb:agreement you	4KYLFW
bb:ahead of	]IAM@L
bb:aid certificate	KN?OaV
bb:al cobro	8hKLI;
bb:al più	I<:ZYI
bb:al {x}	:D4=9x
bb:alla maestra	RK>C]:
bb:alle #	<M8K9p
bb:alle ore	LMnLJ3
bb:allow until	9K:LEk
bb:als u	MLZa92
bb:also bis	WJcQ92
bb:am :	D;kI(E
bb:am mittwoch	?H>DKb
bb:am samstag	aKFKc2
bb:am {x}	cI/?aI
bb:amount due	V:DIAS
bb:amount on	dGHMM>
bb:amount will	9aMOKa
bb:an der	DIHKCe
bb:an die	_EDHZ@
bb:an end	;IZICM
bb:ancora fino	<J^?UC
bb:and #	8E6M@s
bb:and a	7H5HNk
bb:and come	[GbL@C
bb:and content	EJ6LHm
bb:and ending	@MjNM8
bb:and ends	HMaNKB
bb:and is	p=OJ[)
bb:and it	ZJEI6Y
bb:and let	9OLMgC
bb:and no	hLX?>0
bb:and on	eDQKF;
bb:and pay	dC;J=E
bb:and reopen	DMENDj
bb:and return	@LY?NR
bb:and runs	JMpNK2
bb:and send	3L=Ju/
bb:and should	LJ:K7h
bb:and the	X4aA^9
bb:and then	dKJOMF
bb:and two	9H7JTf
bb:and we'll	S99LaL
bb:and will	);Y>8g
bb:and you	VLPH8O
bb:and ¤	aWTKJ6
bb:annual meet	9JFK&y
bb:annuelle :	<XPG]J
bb:annulée le	DLDEId
bb:another #	>JTG:a
bb:another year	AL8^C[
bb:ante de	WYMd:.
bb:ante del	_"HSf3
bb:any branch	]I:JX@
bb:any day	QI7I3g
bb:any time	YG6^FM
bb:anyone who	MMGL?]
bb:anzahlung #	PLKH?X
bb:appear on	<LGL<k
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL@NHh
bb:apply to	;M@MCl
bb:appointment is	MMGOf8
bb:appointment on	IM@NPY
bb:apr jun	lGFIC4
bb:aprè le	9:mP48
bb:are #	gMGNH?
bb:are back	BNLOHc
bb:are clos	<M>LHm
bb:are due	YB4J_@
bb:are in	>LKL1j
bb:are on	0LRI]K
bb:are open	>M?KaG
bb:are those	IJ@MH^
bb:are to	?M?JU]
bb:are up	PLmMF.
bb:arriv by	TJ@CJU
bb:arriv on	3H=MKu
bb:arrive by	ND)=M_
bb:arrive à	=AbFCF
bb:arrêté au	DJ;GEi
bb:art .	<CSCaH
bb:as a	FHsHY+
bb:as at	9C4KEw
bb:as follow	,fFNKM
bb:as from	;<^JJJ
bb:as of	,>>JH~
bb:as on	AI8NGm
bb:as you	RH[C;J
bb:ask for	MG9DaN
bb:ask us	BOKLaA
bb:asked for	R@3E5^
bb:asked you	:MKNKh
bb:asking for	EMJHBa
bb:at #	VAjCT3
bb:at :	HMHOCc
bb:at any	cE0Ca8
bb:at least	>GWELW
bb:at mine	?MGLf?
bb:at noon	^IXH5D
bb:at our	4KZFQ[
bb:at the	jQE<V8
bb:at your	N=FFI^
bb:attendiamo il	g@IJK8
bb:au plus	S?ETWG
bb:auction on	<MGOCh
bb:auf dem	U:3F;_
bb:auf den	=BgS8?
bb:auf ihr	1C<CIo
bb:aura lieu	BaAIRF
bb:aus :	8CBJLl
bb:aus den	LJ5JJj
bb:ausgeführt am	>GFNKg
bb:australia day	CMEK?i
bb:auszug aus	ML<KKc
bb:autolettura :	=H7JhA
bb:automatically on	Z9O:JQ
bb:autopay schedul	8n@GF6
bb:autumn term	VK_LH@
bb:avant le	W+HV]<
bb:avec le	eHaH8F
bb:avez jusqu'au	^I5Ia,
bb:avis de	C>KLJf
bb:avise ante	=L@Jc?
bb:aviso de	B@7X?a
bb:avviso del	EKFKJe
bb:away from	A@AMHl
bb:away on	R?bIEA
bb:b #	JAZGe2
bb:b .	NGbJ??
bb:b f	8DDMHj
bb:baby is	6HCM3o
bb:back at	6IdEUA
bb:back by	<D(L_[
bb:back for	OKaJ8I
bb:back from	Mf<KT;
bb:back in	[HNGa;
bb:back on	a8PBKC
bb:back the	CL5CfG
bb:back to	<CA=aU
bb:back with	KL9L_H
bb:baja hasta	GM<X=V
bb:balance #	I8XJEU
bb:balance as	ADFOOe
bb:balance at	=KHMKf
bb:balance by	b<KMJM
bb:balance due	b5AJ;E
bb:balance is	EaLONA
bb:balance on	'VAMJe
bb:balance ¤	e>JNLB
bb:banco el	Sa;D:C
bb:bank account	6[OLQQ
bb:bank as	;fNON<
bb:bank holiday	]C>LEK
bb:bank on	bY7JB;
bb:bank transfer	GECKAa
bb:bank will	t7;MJ/
bb:bar erhalten	<LLNLf
bb:basta una	C?YZ@B
bb:be able	TL]D9E
bb:be added	DV<ME^
bb:be back	JF+GPe
bb:be bill	nK>NM/
bb:be cancell	;IeIM@
bb:be charg	Ys"FE1
bb:be clear	mLCJC3
bb:be clos	6ECLDh
bb:be collect	-R;J6e
bb:be credit	S=<LCa
bb:be debit	[Y;LG?
bb:be draft	9ZMOOX
bb:be finish	9LDM=f
bb:be given	fNHME;
bb:be grateful	fMKLE9
bb:be hand	:F;EgU
bb:be held	:KHN^K
bb:be here	]LBN=R
bb:be in	S5KO7^
bb:be left	aG5MCX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	:J9B=q
bb:be off	5CTD7f
bb:be on	;09FlJ
bb:be out	5GaHHS
bb:be paid	mE"I?K
bb:be post	DL>NEg
bb:be put	O?aH[@
bb:be ready	@F=N]P
bb:be receiv	dJ;AN?
bb:be releas	AGFOId
bb:be renew	8Aa@AO
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	WMFL>[
bb:be sent	F@AJV[
bb:be settl	fK5H7G
bb:be shut	?L;NJl
bb:be spent	4JkJ8?
bb:be taken	Jm*DZA
bb:be test	LN@NHc
bb:be there	VHEK;Z
bb:be used	1EhC2J
bb:be with	KB"ZLa
bb:because you	?F8MCn
bb:bedingungen stand	LK:HKg
bb:bedrag staat	C:LLLc
bb:bedrag van	a1KNMK
bb:bedrag voor	YWHLJ=
bb:been on	KN<NHg
bb:been paid	JNYI_9
bb:been receiv	jOKaB/
bb:before i	eLLLJ;
bb:before it	8LEa>e
bb:before midnight	?JNKBb
bb:before the	oDBW"B
bb:before we	[E<aM@
bb:before you	qH/I69
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	<EX>3S
bb:began on	AH5JCq
bb:begin :	GJEK=d
bb:begin on	3DIHgD
bb:beginn {x}	HNbNI>
bb:begint op	EA@G1q
bb:begleichen sie	fLKEEB
bb:bei uns	YBaNM/
bb:bei zahlung	iNGFC7
bb:beitrag #	<PGLJc
bb:beitrag für	CCIMJd
bb:beitragsrechnung zur	DJLLHd
bb:bescheid vom	JKGKGa
bb:bestellen sie	<G=:_Q
bb:betaal uiterlijk	hLLFA:
bb:betaald op	OB;JJ[
bb:betaalt u	YWIJ;J
bb:betalen op	hAJIL;
bb:betalen voor	?CHHGe
bb:betalen vóór	YFBD8M
bb:betrag am	<]GLJO
bb:betrag nicht	eFHADB
bb:betrag von	6hMMNN
bb:betrag wird	/YJMLO
bb:betriebskostenabrechnung {x}	GK?NHg
bb:between {x}	;FKJXU
bb:bezahlt am	<IHNNg
bb:bij de	QOZ7[9
bb:bij ons	SLNQ5a
bb:bill :	RW?MFM
bb:bill by	_LDI9I
bb:bill date	?@XGC_
bb:bill for	LNCMKb
bb:bill no	@MMNNe
bb:bill period	0EEHGk
bb:bill to	nK=LH4
bb:bis #	1F.?2|
bb:bis :	[/^["@
bb:bis einschließlich	RIFaN9
bb:bis freitag	^KD_6A
bb:bis längsten	_E@DBN
bb:bis zum	R?ISTL
bb:bis {x}	E@)a5k
bb:bitte bis	Y@NWR*
bb:bitte zahlen	pMKG=4
bb:bitte überweisen	pLHF=6
bb:bitten um	PIC?a9
bb:bloccato fino	>F7F=p
bb:blood test	GM?Lc>
bb:board meet	IMKN8i
bb:boiler man	<NILZK
bb:bon #	?F8NCq
bb:bond matur	?HaI?F
bb:bonifico entro	OKID@W
bb:book #	FLAO?o
bb:book :	CL<N:l
bb:book before	2L@J5q
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI5L66
bb:bought on	EGDOOc
bb:box #	1=a?9U
bb:breakdown cover	9GLLMa
bb:brest le	KKCMFb
bb:bring a	KJBG;e
bb:bring this	FL:JDi
bb:brought forward	AEKKDf
bb:buchen den	aKMNN<
bb:buchen ihn	9cMMNC
bb:buchen wir	WaAFF(
bb:bus pass	CLhMJ9
bb:but only	BMdHV>
bb:by #	H@Z]^4
bb:by :	^;GR8Q
bb:by bank	AJDLDd
bb:by card	;=CKIk
bb:by close	^I5GFO
bb:by direct	.aEI;Q
bb:by fri	YK@WP=
bb:by itself	4b7KFT
bb:by our	cM>I@F
bb:by paying	rKEF>/
bb:by sat	pMIH:2
bb:by the	W8VO=N
bb:by us	7@WD9b
bb:by you	zC3E.1
bb:by your	0DHNFr
bb:by {x}	PD"OAe
bb:c #	TFbD0B
bb:cad account	DHKMNa
bb:caduca :	AHfLG<
bb:caduca el	58fD7G
bb:calendar year	_KCL>G
bb:calendario de	UbFII6
bb:calendrier des	=HGKCh
bb:call for	cZaC=8
bb:call on	RA4DTa
bb:call us	JGTUa.
bb:came on	BMHOKb
bb:can ask	;N@G_O
bb:can be	>=Y:=a
bb:can do	1I8ANb
bb:can hold	fH7C5Q
bb:can still	=JWIMO
bb:can you	WLZ;S,
bb:can't be	8HuL:-
bb:cancel by	9G7e[0
bb:cancel your	?HFGK_
bb:cancell on	9GFALh
bb:cancellation until	DG;4ZQ
bb:car park	CH@K5m
bb:card #	YF.KJ_
bb:card again	f59KIQ
bb:card and	;KBLaR
bb:card by	X+"U;[
bb:card in	07HHaa
bb:card on	fJ+@EL
bb:card payment	Ga@KHE
bb:card valid	KJjMK7
bb:card you	8DQK]N
bb:cargo a	:W=AHV
bb:cargo en	U]HLL5
bb:carri on	XAF@5Z
bb:carta il	Dg9FHB
bb:carte de	BCcH;U
bb:carte le	9h=GIC
bb:cash or	nJJLG3
bb:cash to	VMDM@O
bb:ce lo	ZALIV=
bb:ce montant	[VF@?G
bb:cease on	ADaLED
bb:cease to	<IsL>,
bb:cerrada el	KKKNGa
bb:cerrado el	JICLAc
bb:certificate is	GMaK<I
bb:certificate valid	NOmOM2
bb:cesserà il	@BUF<S
bb:cette somme	^Q??<M
bb:chang on	XJYLE@
bb:change on	?JFM;k
bb:change your	6EaBc/
bb:charg for	<KHLLf
bb:charg from	@AFKMj
bb:charg on	Tf9BF5
bb:charg to	Fa1HJM
bb:charg {x}	>FTIJU
bb:charge :	]I7E?R
bb:charge for	_C9IBO
bb:charge of	8::DAq
bb:charge {x}	6@?LKp
bb:charge ¤	KaGGKG
bb:che il	EF=L>j
bb:che la	@@5Jm8
bb:check account	7WHOLY
bb:check by	sL>@8,
bb:check date	5G=N;v
bb:check in	SG2LaB
bb:check on	cF8NGE
bb:check out	-?LKWZ
bb:check up	8I9LPg
bb:check will	9HCEAk
bb:chez vous	:>F<YX
bb:chf #	]4?<?S
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKEc
bb:chèque n	;KOPOg
bb:chèque à	hMHD=?
bb:cierra el	Q8d@8E
bb:cierra por	BF9H;p
bb:clas :	7F3IXT
bb:class begin	MNMNEa
bb:class start	BMFNJe
bb:classe de	@IAONf
bb:clear by	zJ<E5,
bb:clear it	TOCMX=
bb:clear on	:KFNFl
bb:clos :	8E=N:p
bb:clos balance	BDFLLf
bb:clos for	KI,G/v
bb:clos from	?N>MHr
bb:clos on	68rDG@
bb:clos to	XM+K;g
bb:clos {x}	BM/L=x
bb:close of	aEXB7D
bb:close on	:EYXa=
bb:coach leav	=JFK[R
bb:cobro en	9jJMJ8
bb:collect :	==CL6r
bb:collect by	@MEK_K
bb:collect from	B6>LBk
bb:collect it	FBGMaV
bb:collect on	Fk>K9@
bb:collect the	aa?JV9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	KdBMLB
bb:come and	3ITKAg
bb:come back	WINL7R
bb:come by	aH==.[
bb:come down	ZK6LER
bb:come in	aG9[5G
bb:come off	Han?65
bb:come on	"8,E]^
bb:come out	VP5J<S
bb:come to	BDaFQE
bb:coming up	i@YK=9
bb:commande du	IFEMGj
bb:commenc on	<HOLDY
bb:commenc {x}	BMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[9I
bb:complete the	VN@H[B
bb:compra :	HJAOGh
bb:compte :	5eGL@E
bb:compte de	a;@G>L
bb:compte le	YL@BBP
bb:compter du	68FF;v
bb:con #	DY5YHX
bb:con efecto	CC6HFl
bb:con fecha	9D3^6k
bb:con la	J@TR-i
bb:con scadenza	@JSMKX
bb:con tarjeta	W><F@[
bb:con valuta	;RFML]
bb:concepto importe	CKLMLa
bb:concert is	=LIMVS
bb:conclud on	>JmKC6
bb:conclude il	GGhJC8
bb:concluye el	E>fHB=
bb:condition général	IFALDh
bb:confirm that	=MALDf
bb:confirm your	;L<NJd
bb:conseil de	KOLO7h
bb:constaté le	@NLNCf
bb:conto al	JHHLKa
bb:conto entro	5<DB6o
bb:conto il	@oGJD0
bb:contract eindigt	NLlKN4
bb:contract period	NObMN@
bb:contract runs	LNBKJa
bb:contract with	;LQ?IV
bb:contrato se	@Eh:EG
bb:contratto del	;E[JJZ
bb:contratto scade	NMcML@
bb:corso :	BJAM<i
bb:corso dal	KMgMK:
bb:corso finisce	GFfMG9
bb:cosa importo	[cIFG0
bb:could start	?JMOFe
bb:could you	lL=B=@
bb:council on	EL@OLa
bb:coupure d'eau	HMKL<e
bb:coupée le	JJINFc
bb:cour jusqu'au	MMrFH.
bb:courrier du	FFGKKe
bb:court jusqu'au	8Gc<SA
bb:court on	1I6KaV
bb:cover :	@GLIEY
bb:cover ends	BIjLK8
bb:cover from	FIAKIc
bb:cover stop	KNhHL7
bb:cover will	>LTIJR
bb:cover you	BM@IFb
bb:cover {x}	?HELJ_
bb:credit card	XH:IIU
bb:credit on	;FBNJk
bb:credit to	YC9K9X
bb:crown court	DN:NaL
bb:cs #	CMHMKc
bb:cuenta ante	O?KJ?a
bb:cuenta de	=qDEA<
bb:cuenta del	k@EKB6
bb:cumple el	KHjGL7
bb:cuota #	hE>KJ<
bb:current account	I=JMKa
bb:current month	AHFMMe
bb:curso :	EHPH?Z
bb:cut off	nG<H?7
bb:d #	:@_HHJ
bb:d .	;KNMIb
bb:d d	<MHNLg
bb:d o	EM5LJl
bb:d'effet :	JKANIf
bb:d'ici au	d2LOQ<
bb:d'ici le	a5.aTB
bb:da lei	B99DaW
bb:da pagare	jHJGF;
bb:da versare	SF>EAV
bb:da {x}	@F:F4q
bb:dagteken :	CJDMFj
bb:dal {x}	O=]9UE
bb:dalle ore	CFFFIb
bb:dan moet	=L>Z,Y
bb:dan op	JIaZD;
bb:dan uiterlijk	:L8X[6
bb:dance school	HKDLGe
bb:dann zu	EHMKLa
bb:dans votre	79=];j
bb:das geld	cV.)TD
bb:das jahr	a=BCII
bb:das nicht	@HS^O=
bb:dat het	aDD=BK
bb:dat kan	S@RVKC
bb:dat op	aA9Z?B
bb:dat uiterlijk	6KAaBQ
bb:data :	Y27HSP
bb:data de	GBFNKh
bb:data di	*NaE=[
bb:date amount	W5IIHN
bb:date and	JNJOBd
bb:date by	lM<LF6
bb:date d'envoi	HMGNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	WaPIF=
bb:date de	*W[JBa
bb:date des	GGDLIh
bb:date detail	@GIMKh
bb:date du	S[L@:K
bb:date due	^;5CSB
bb:date for	q?SHa"
bb:date gros	7JMNMj
bb:date is	0BLa6Z
bb:date issu	KMGNMa
bb:date item	?JLMIb
bb:date limite	Y8XVAB
bb:date of	:ETHIc
bb:date on	RDZG=J
bb:date s	7H^JCK
bb:date transaction	?HMMJe
bb:date tuition	aKONKB
bb:date valeur	BDKLKd
bb:date with	lJDME6
bb:date without	aNGMGB
bb:date {x}	g;ZH?:
bb:dated :	<JCLBo
bb:dated as	KMCMLd
bb:datum :	;Q1I&~
bb:datum bedrag	/?ONNq
bb:datum der	=K>JAm
bb:datum splatnosti	dE@E;@
bb:daté du	=JOOMd
bb:day :	"DM?(o
bb:day before	_a:E9J
bb:day for	]>M>^9
bb:day is	NEaCME
bb:day of	0<Y:/[
bb:day on	/MR_VF
bb:day to	TA0]l"
bb:day with	9JWG5[
bb:days :	e@2L>J
bb:days after	CJBB;f
bb:days ahead	cJELAG
bb:days and	9I^NWH
bb:days before	BaRV:L
bb:days of	AFKG4g
bb:days so	bM9L>O
bb:days that	GKaCQG
bb:dd :	UEDM?a
bb:de #	V9^<0U
bb:de :	b;IKKC
bb:de app	DMAa7_
bb:de baja	5Ca^0A
bb:de cargo	XNQF@H
bb:de compra	HJENJe
bb:de compte	HFHLCb
bb:de eerste	SbC@FC
bb:de emisión	>GELFm
bb:de facturación	BL<G]S
bb:de février	R]OJ6C
bb:de garantie	D^gKJ0
bb:de ingreso	aHILMD
bb:de invierno	AN9I;k
bb:de la	M:B>Cj
bb:de laatste	FSdC>B
bb:de location	ELkML7
bb:de nacht	LJGMCf
bb:de nota	>^HL?M
bb:de nous	WISZB7
bb:de pago	[<:CEP
bb:de paiement	dX@CB<
bb:de premie	YW=CCK
bb:de printemp	EHACAk
bb:de que	ZF7a7Q
bb:de su	<lBS5C
bb:de tu	;_aKB?
bb:de validité	CJfIH>
bb:de vencimiento	Q4ZJ@M
bb:de verser	dGBIG>
bb:de votre	OoFaW"
bb:de week	FJEL<d
bb:de ¤	eDUB5A
bb:deadline :	UA;Lb4
bb:deal on	=K?NLe
bb:dear mr	rAIHB/
bb:debit :	5[IK@S
bb:debit on	XX9H:F
bb:debit order	Kj<LE3
bb:debit your	^]MMN3
bb:decorrenza :	LKANEh
bb:deduct from	XjFNH2
bb:deduction date	pDGLG/
bb:deel #	Ph;I;5
bb:del #	SCH>bC
bb:del periodo	>LdHGB
bb:del {x}	K:eHEF
bb:delinquent after	j>2HE?
bb:delinquent if	hMJLK6
bb:deliver by	@NFLUQ
bb:deliver on	HNIOf<
bb:delivery on	EM@MEc
bb:den betrag	W^EB;C
bb:den ferien	?I>K@i
bb:den vertrag	:G<TZa
bb:deposit by	IF?G]M
bb:deposit date	6FENIo
bb:deposit of	]G@L8N
bb:deposit on	5]BOHT
bb:deposit paid	>NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	b@LL?C
bb:depui le	+A0D7~
bb:der am	;HEMJh
bb:der betrag	aY?ABC
bb:der vertrag	FE^;BN
bb:dernier délai	EK>a=Q
bb:dernier jour	LBKV0W
bb:derrama #	ca6LF/
bb:derrama para	bIMJJ>
bb:derzeit bis	MOjIL5
bb:des prochain	BA?L@n
bb:des {x}	CLINGf
bb:description charg	ADLLLh
bb:description charge	DILONc
bb:desde el	JNJM9_
bb:desde las	LM(MH{
bb:detail amount	BKNNMa
bb:detail out	DIIMKe
bb:di #	?U@75l
bb:di emissione	EB@MGf
bb:di gennaio	8WCJB[
bb:di pagamento	cAFJHB
bb:di scadenza	/aiKL2
bb:di sosta	MNLN>d
bb:di via	JGWL?Y
bb:di ¤	MD>K;f
bb:die #	TaZ@=?
bb:die erste	MY:H8a
bb:die karte	DKcH?E
bb:die miete	]IRG@E
bb:die neue	>[@H=a
bb:die nächste	:V]LX?
bb:die rechnung	dIFGD@
bb:die zeit	FLdLK?
bb:die übrigen	FLFKaB
bb:dies on	TChI99
bb:direct debit	"c4@J^
bb:dis le	;LTf7:
bb:disappear on	:?aJ]>
bb:disdetta del	MMZ9IX
bb:disdetta entro	ELAe>C
bb:disregard the	@NKOJb
bb:divieto di	MNLN>d
bb:do it	:K9R_P
bb:do not	6K:dIY
bb:do so	bK[IT)
bb:dob :	<I:L@q
bb:dob {x}	ILJNMa
bb:doc no	?MJNNd
bb:documento di	HHFMBb
bb:doen we	4YEEZI
bb:doit nous	[H9[;M
bb:done by	BM5EbS
bb:done on	2EfJ=F
bb:door by	^L<K:R
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGEGW=
bb:down on	3D[KGa
bb:draft on	:[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drop in	PLHL.l
bb:drop it	bI5EU=
bb:drop off	Q>bA8K
bb:dt .	a>8J<O
bb:du #	O:5I_K
bb:du lundi	FIAH>k
bb:du {x}	DC]G9V
bb:due :	T=e:a&
bb:due after	gI=MLG
bb:due amount	qAMML2
bb:due around	=J:L7k
bb:due back	9C8Ik<
bb:due before	GIbF-P
bb:due by	KVaCCM
bb:due date	m:7FI@
bb:due dt	a>CH8F
bb:due for	?8b>AN
bb:due in	:99ELk
bb:due on	a3%GSV
bb:due to	";XCBs
bb:due {x}	07:IZm
bb:due ¤	hLMON;
bb:dura hasta	AMa@<M
bb:durata :	FKTG=R
bb:dès le	9>VD<_
bb:débit crédit	GDKKHc
bb:débité le	>eHMK?
bb:début de	GV9L@c
bb:délivrée le	IGBMFb
bb:déposé le	<]?F]A
bb:dépôt :	D<=KGm
bb:día :	1<O=YO
bb:día de	_9W@0N
bb:día para	WH@eJ2
bb:dû le	U6GL>T
bb:e #	jC>G/H
bb:e .	V]XGB9
bb:e f	NIVL?O
bb:e il	IF=MAf
bb:e la	>79IXb
bb:e mail	8CSRUX
bb:e termina	JNbLHC
bb:e va	OLBIc<
bb:each month	4g=JIR
bb:each on	c6MOMB
bb:each payable	bMOOO>
bb:each to	[JFK>O
bb:early bird	=KAMBk
bb:early on	@LBNMc
bb:ee ee	AKFI>d
bb:een envelopje	aLAI:O
bb:een jaar	BWNXZ3
bb:effect from	7AaDFO
bb:effect on	9LaLEO
bb:effective :	CM=NFm
bb:effective date	]H'HHR
bb:effective {x}	KKrLL/
bb:ein :	9bLMYA
bb:einde van	BGn>I6
bb:eindigt op	T=aC@F
bb:eine monat	cJFKLA
bb:einer frist	@Jl5H:
bb:eingang ihrer	ILLIJb
bb:einlösbar bis	8B_=PH
bb:einzahlung bis	dMMLJ=
bb:el #	i<@KE@
bb:el ascensor	aGIJHB
bb:el banco	?h@IE?
bb:el contrato	8Ba;7K
bb:el día	QSYW6C
bb:el importe	TaHD=J
bb:el mart	UF7BQZ
bb:el pasado	BB=MHi
bb:el primer	?a=GEQ
bb:el próximo	AcWVM2
bb:el recibo	IaAE:P
bb:el seguro	7ESJGa
bb:el taller	PJAI;_
bb:el viern	aF7]V/
bb:el {x}	NZI7bD
bb:elle sera	IbELIA
bb:email of	HNCNMb
bb:emessa il	GFHMGc
bb:emesso il	@CCLAe
bb:emisión :	@G9LDr
bb:empieza el	AD>I^N
bb:en #	-DK>Rn
bb:en congé	DM4?<k
bb:en cour	ECj=9B
bb:en cuenta	O[;G^<
bb:en curso	FHcHDB
bb:en dat	8BQDFa
bb:en de	MDAF>c
bb:en dos	aYBI5F
bb:en eindigt	MKmMK2
bb:en el	P;GNYM
bb:en is	JIFNAb
bb:en la	OQ"]f>
bb:en ligne	X@=Da?
bb:en met	QE_VG?
bb:en op	>AZJZC
bb:en recepción	DC5Xc>
bb:en service	MNDMEc
bb:en su	VJ<ANV
bb:en troi	I7KLM]
bb:en tu	Wf:E=6
bb:en vigor	6AVE2^
bb:en vigueur	?HQJ?_
bb:encaissé le	7HLONj
bb:end :	4K@FJe
bb:end date	:FfCF?
bb:end of	h=]V;0
bb:end {x}	?M=JMe
bb:ende :	8F.J<s
bb:ended on	:F/EBs
bb:endet am	0;U_7G
bb:endet mit	BCZF]-
bb:ends :	A<WC=N
bb:ends at	>MaK@I
bb:ends on	'BhQ1G
bb:entgelt für	GIEHJd
bb:entitl to	8K8LGn
bb:entre el	Y8:L<^
bb:entre le	97:FW]
bb:entro :	@IeLL3
bb:entro il	]&;TaA
bb:entro {x}	ZV*UFP
bb:envelope by	eLIKN8
bb:er ist	VD?F?^
bb:er op	fA>A=F
bb:erlischt am	:Ala=,
bb:erstmal am	DhAML9
bb:es am	QC<I7i
bb:es el	^EFOa=
bb:escrito hasta	IK<RUQ
bb:est en	=JDE;i
bb:est fermé	KNCNIb
bb:est garanti	GIAL>f
bb:est valable	DMxJA*
bb:est à	b>I?d2
bb:estará en	>=8KBr
bb:estimat delivery	AFCKAd
bb:estratto conto	FDDKIh
bb:et le	UaLEV>
bb:eur fällig	^:FOJN
bb:euro #	RA@KKX
bb:euro è	d>CLEF
bb:exam :	GMENaA
bb:exigible le	oO:F?2
bb:exp .	>@HGD^
bb:expect it	BMEH=d
bb:expect the	OLCH?Y
bb:expect to	-H7E1x
bb:expir :	UBaD;?
bb:expir at	:NdNNE
bb:expir on	,AcF>M
bb:expiration :	;CpJ@1
bb:expiration date	6AMFCY
bb:expiration le	LKaNJA
bb:expire le	;=^E.L
bb:expire on	1DBJeP
bb:expiry :	@HOHBW
bb:expiry date	-@kEAB
bb:expiry of	FKpMM0
bb:f #	OB@LDY
bb:f .	KG_JZ=
bb:factura #	1?GLGs
bb:factura del	>GCEaG
bb:facturación :	EN>NLe
bb:facture #	6EGLIr
bb:facture de	aCLNMD
bb:facture du	D?KMJm
bb:facture n	BFHOMi
bb:factuur #	K=AKId
bb:factuur van	Y9EIGQ
bb:faire parvenir	jFJC@<
bb:fait le	AGZK=R
bb:fait à	DA1G3t
bb:fall due	k@IC2=
bb:fall on	_?+F<K
bb:fase #	DK@NEk
bb:fattura #	?@FLHw
bb:fattura del	=DaKEN
bb:fattura n	IHKONd
bb:fecha :	%Q7E6x
bb:fecha concepto	EELLLd
bb:fecha de	@KQ<OZ
bb:fecha del	EM@HDk
bb:fecha límite	^=TZ@=
bb:fecha tope	f74W6A
bb:fee for	?MBMFe
bb:fee letter	AMNONb
bb:fee of	DCIMIa
bb:fee period	>IDLMg
bb:fees are	aKCMIG
bb:fees for	cKALLA
bb:fell due	?F<K@g
bb:ferme du	MNAOMb
bb:fermé du	KL:MJj
bb:fermé le	JKDKEf
bb:fermée le	FHHMEc
bb:fibre #	CJPMIa
bb:file :	<AIMLa
bb:fill in	BNHLe=
bb:fin de	M5v::1
bb:fin du	]@UFDG
bb:fin le	I@Q4<W
bb:final balance	X^GNJ3
bb:final bill	4KKLHl
bb:final date	uGANF-
bb:final day	HFVI:R
bb:final instalment	KC@MKa
bb:finaliza el	CHlGH5
bb:fine if	nMILF5
bb:fine of	hJCL@>
bb:finisce il	@8iE<>
bb:finish by	5H'G2z
bb:finish on	?=uB>7
bb:finit le	FDlAA5
bb:fino a	QFNa0M
bb:fino al	P5SRLL
bb:first aid	:DZK:Q
bb:first day	E>&FJm
bb:first half	O<LMDW
bb:first instalment	R]NMN8
bb:first lesson	=<=FlB
bb:first of	gM@LGD
bb:first on	Ja7J?N
bb:first one	f[@M><
bb:first payment	R)?JC[
bb:first quarter	T<HLKQ
bb:first time	NZ=KIO
bb:fissata per	@BFCeG
bb:fixed for	AL2MaX
bb:fixed rate	8DeMKG
bb:fixed until	@LQKGV
bb:flat #	OHQK;W
bb:flat on	5K?LhB
bb:flight from	KNGOLa
bb:fois .	N8LMMY
bb:fois le	>gUJB:
bb:follow :	U]CK@H
bb:follow by	8F?I9k
bb:for #	?6WYHX
bb:for :	+?THgI
bb:for a	5aKPXP
bb:for all	<^[Ka5
bb:for another	:LZI9S
bb:for anyone	?NEM=f
bb:for by	CNCK<d
bb:for free	=FgLW3
bb:for good	bEMJBA
bb:for it	dY&>%M
bb:for jury	MOFOaB
bb:for new	?B4MGn
bb:for one	;KOLHW
bb:for our	:L^L>W
bb:for payment	b=@J?D
bb:for renewal	>?a>CO
bb:for service	6LiM<<
bb:for the	^L6DEZ
bb:for three	EObLHB
bb:for twelve	IJELJa
bb:for two	8ETYCO
bb:for which	]LZ]H4
bb:for you	M=]Gn/
bb:for your	b6UEEE
bb:for {x}	WC.JQT
bb:for ¤	M>7Q7_
bb:force since	LN?OMb
bb:force until	FKPI@W
bb:form #	UK@I4U
bb:form back	CNKZa1
bb:form by	XF<SKM
bb:form of	CGFNDh
bb:form to	?NKGRU
bb:forward to	QMFIaB
bb:fr #	FGJNIb
bb:fr .	X_7K8A
bb:frai de	7JLNGk
bb:free cancellation	CG:3YV
bb:free entry	7ERJ?Z
bb:free for	EK5N5s
bb:free of	FI^FX@
bb:free trial	GHaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ8A@a
bb:frist von	@Jl5H:
bb:from #	(@7HbZ
bb:from :	FM:NJl
bb:from monday	=JAKIg
bb:from sunday	>JLLHh
bb:from the	>OKAjE
bb:from us	NGM90_
bb:from you	s2MZT"
bb:from your	hb@@41
bb:from {x}	CDoE@?
bb:from ¤	CKMOMc
bb:full amount	oLFKH2
bb:full by	aJ>IAL
bb:fund by	UMAE7Y
bb:further to	<D;KGn
bb:fv #	;FaKFJ
bb:fällig :	SCaHV+
bb:fällig am	p5QCN3
bb:fällig betrag	%zMNN8
bb:fällig gewesen	7<@LGl
bb:fällig werden	Q]6G83
bb:fällig zum	H<CKI^
bb:fälligkeit :	cK[IC/
bb:fälligkeit betrag	w"JKJ7
bb:fälligkeit grundsteuer	f=KJJ<
bb:fälligkeit {x}	eGKOM<
bb:fälligkeiten :	hFJMI;
bb:fälligkeitstag :	R>?HAV
bb:février :	R^6L7K
bb:für #	Z=R]Y8
bb:für das	QKOa;A
bb:für den	%WOGQa
bb:für die	5?RH1l
bb:für ihre	^M]GF>
bb:für januar	DaGMNE
bb:g #	;E]KIN
bb:gaat in	H95EEo
bb:gaat op	;e4GCP
bb:galette des	HJMN5l
bb:gas used	KO<ONf
bb:gate on	BLANEg
bb:gave on	HNEKDh
bb:geb .	BDDJCp
bb:geben sie	;JUaL;
bb:geht am	<=eEJL
bb:geht bis	HHXa0A
bb:gekauft am	AF=L@i
bb:geld bis	HLHEaK
bb:geld ist	7GEJEj
bb:geld nicht	WF:?Fa
bb:geldig t	DKJ>=Z
bb:geldig tot	@FZD=Q
bb:geldt tot	7HKAXQ
bb:geliefert am	CIGNMd
bb:general meet	>LENRX
bb:gesendet :	GG?G=j
bb:gesloten op	FH@K;n
bb:get it	PK6?WU
bb:get the	aJ^L8@
bb:get your	FJ9CfE
bb:get ¤	iNNME8
bb:gibt es	8G9ENe
bb:gift card	3@;JBq
bb:gilt bis	:Ja65U
bb:gilt noch	JNkKH5
bb:give you	hJMA7F
bb:go back	0I;M<v
bb:go on	O^JE7K
bb:go out	EWPL>V
bb:go to	N=4@Kc
bb:go up	673H;z
bb:goes back	9C?KEk
bb:goes off	3i6GEK
bb:goes on	3DMJ=b
bb:goes out	Vc'JA@
bb:goes up	5A=LCp
bb:going to	V<NJBV
bb:good after	8Laa<J
bb:good for	9LgMBE
bb:good on	aDMI>C
bb:good through	+?_F?M
bb:good till	?MBMGd
bb:good to	9GOK?Z
bb:good until	)FTERQ
bb:got it	UK<D;[
bb:got your	1HGNHo
bb:graag uiterlijk	dMJGAB
bb:graag voor	kIHJ2@
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHENH@
bb:guarantee on	DKkMK7
bb:gültig ab	LI3KHp
bb:gültig bis	AIa@7I
bb:h #	XHWJ5M
bb:haben bis	[L===Z
bb:haben sie	9E?J@l
bb:haben wir	Y<V<QL
bb:haben zu	_JMMJ@
bb:had your	aI<IAP
bb:half on	aaFNF=
bb:half price	6K<K:l
bb:half term	SJ4F3c
bb:half year	]DPG?F
bb:half yearly	9AILFo
bb:half ¤	ZYJLF>
bb:hall on	7LENWX
bb:halten wir	@FF?TX
bb:hand by	LKXaS5
bb:hand in	DK[Aj2
bb:hand it	AJ=I9m
bb:hand on	^MAL>L
bb:hand out	RG6DDa
bb:hand over	TG<J?]
bb:hanno tempo	3L:G:m
bb:has been	[F=TSL
bb:has not	PLBD5Z
bb:has to	^BQR@H
bb:has until	*L->]]
bb:hasta :	VHa5-J
bb:hasta el	O-KX[G
bb:hasta las	AKqIC2
bb:hat am	BI?LDh
bb:have a	@M=Y[J
bb:have been	>JUB?_
bb:have it	KG3SJa
bb:have not	CK[F<a
bb:have paid	?MCMLf
bb:have the	JBK/Ca
bb:have this	pMKJ6;
bb:have to	VCT3c7
bb:have until	jD2aM:
bb:have written	GNJMLb
bb:have your	[BS[J=
bb:he has	;NIN?i
bb:health form	DMIIf6
bb:hear on	LLCM@_
bb:hebben uw	IDBFBg
bb:held on	9LGN6u
bb:held until	f?*F4K
bb:here by	vK9D07
bb:here on	EK=NbI
bb:het bedrag	aN;><J
bb:het eerst	:dCFBL
bb:het nieuwe	=e@]<;
bb:het ons	@IaSE8
bb:het uiterlijk	B@@_Z9
bb:hij is	BJFH>g
bb:him by	;HECTb
bb:history :	@I>M_J
bb:hogar #	=IBMNi
bb:hold for	8KgJ>F
bb:hold it	]F8ILS
bb:hold on	@JWG?Y
bb:hold the	fNKOM<
bb:hold until	7I_E5N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKAI9T
bb:hp #	JK=LMc
bb:hygienist visit	BJCMj5
bb:höhe von	a?DMJE
bb:i #	H<gE<;
bb:i e	W^[IC2
bb:i have	jLJI<C
bb:i lavori	CKBGId
bb:i will	[F6LFO
bb:i'm away	CMBLFd
bb:if it	OJBQ9a
bb:if it's	eLHSF;
bb:if not	?GX5^L
bb:if paid	^E;GBJ
bb:if this	]IR>IG
bb:if we	bDZ,];
bb:if you	1?=HBw
bb:if you'd	[JAJd0
bb:if your	6MC[B_
bb:if ¤	W@:A=X
bb:ignore the	7KDKCk
bb:ihn bis	aKCCW:
bb:ihnen bis	UH??1a
bb:ihnen das	=K>QaL
bb:ihnen wird	NNGN?e
bb:ihr abo	KMo:H7
bb:ihr konto	8EELLg
bb:ihr schutz	CGgJI9
bb:ihr vertrag	=H8>En
bb:ihre kündigung	@J7b;[
bb:ihre letzte	:GFJ@i
bb:ihrem konto	Q[FJI@
bb:il bonifico	LI===a
bb:il contratto	>]_8AD
bb:il corso	CHFF;f
bb:il est	KIRD<X
bb:il giorno	UYAI/d
bb:il pagamento	cBEB?F
bb:il primo	EFaI?M
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l77
bb:il saldo	iA9DC;
bb:il se	GabHG4
bb:il suo	O:d<R?
bb:il tecnico	FDBJcA
bb:il tuo	CGeMDA
bb:il vous	>BAZ<a
bb:il {x}	_:M@@P
bb:im vorau	SFBG@S
bb:immer zum	e?=JID
bb:importe ante	ZLID>N
bb:in #	daG>R<
bb:in :	CKIN9h
bb:in a	eKBI3U
bb:in advance	_E@KFJ
bb:in and	UNDLZ@
bb:in any	CK:FFe
bb:in at	XH=H^@
bb:in balance	AIJMKg
bb:in before	aMJLZ;
bb:in by	lC#OW5
bb:in conto	;WIKBQ
bb:in corso	T:r<9.
bb:in data	6Z=J>W
bb:in de	-I)JY^
bb:in der	.BaLKY
bb:in dienst	HJFNDf
bb:in een	aLAI:O
bb:in effect	GNHK?]
bb:in for	YH9K?[
bb:in force	2CcA2N
bb:in full	U?5F=a
bb:in my	VMZ[N3
bb:in on	W;1G*a
bb:in one	lF?LC6
bb:in our	_F;]-J
bb:in segreteria	[MHBa<
bb:in studio	@>JSa=
bb:in the	S?1CiI
bb:in three	98BKJp
bb:in twee	cDLOK@
bb:in vigore	DJAH=e
bb:in writ	9K3]i'
bb:in your	"?RNUj
bb:incasso van	D3KNNn
bb:includ in	H9=MKa
bb:inicia el	B=[JBN
bb:inicio :	IJFL8l
bb:inspection :	LNDOIc
bb:inspection due	;BjCA0
bb:installment due	5ENNIk
bb:installment of	eHEOOA
bb:installment ¤	jKKOM8
bb:instalment :	n7MNN8
bb:instalment are	kGJNE;
bb:instalment of	Y;DJJO
bb:instalment will	1aCLHW
bb:instead of	JE5I=l
bb:insurance is	?JWK[F
bb:insurance you	IMfON<
bb:interest paid	=NBOMi
bb:interest rate	3DNNMc
bb:into a	aFPHI@
bb:into the	ZG8IDR
bb:into your	(7AJD~
bb:inv #	;JJNKi
bb:invitiamo a	dNIJK>
bb:invoice #	8EIKEs
bb:invoice date	IHAJJc
bb:invoice of	AMNNNa
bb:is asked	uKCKG*
bb:is being	3HEG?e
bb:is book	(DAJW_
bb:is by	TJ3Dc?
bb:is charg	5h;MFA
bb:is clos	,J'J4~
bb:is coming	@HXMRU
bb:is dated	8J]IGQ
bb:is due	aLNCR@
bb:is effective	<KCOHh
bb:is er	CJBI@b
bb:is fixed	GN=NaI
bb:is free	>H;L7n
bb:is gesloten	KL>MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K9L
bb:is in	9BOU5a
bb:is left	aZUMG1
bb:is made	VK8LHa
bb:is need	VH.HYZ
bb:is no	8KKIA^
bb:is not	=EWB@Z
bb:is now	_I@JXG
bb:is on	"O+?kV
bb:is only	<K[G7L
bb:is op	5%7;i[
bb:is open	NJ3J[W
bb:is over	"[eE8I
bb:is paid	nIVIF5
bb:is payable	e>9LDE
bb:is plann	W?CL@W
bb:is receiv	JJ=HI]
bb:is register	LOjMG8
bb:is requir	9JTJB^
bb:is shut	;N3M@q
bb:is still	MM=NK[
bb:is taken	_W@NE<
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNPa95
bb:is up	">oC1D
bb:is valid	4IUH@U
bb:is want	cLINI?
bb:is your	GCqF2?
bb:is ¤	KS=LEW
bb:issu :	FLBMIg
bb:issu by	@J[H;P
bb:issu on	JL2NKr
bb:issu {x}	ELDKHa
bb:issue :	8KJMIk
bb:issue date	)DGKCw
bb:issue of	@GPJIU
bb:ist ab	HH;L6o
bb:ist am	[6"8[T
bb:ist bis	=GO8l<
bb:ist der	U?:[DV
bb:ist die	dH?M@B
bb:ist fällig	[=]M<8
bb:ist mit	JCaA=H
bb:ist vom	LOBN=k
bb:it :	WMbLF1
bb:it again	6_ANOR
bb:it arriv	dMFIK6
bb:it at	bJ]K8=
bb:it back	DG[<NQ
bb:it before	SAL6DZ
bb:it by	T><HVS
bb:it can	7NkH8?
bb:it come	AJeMJ@
bb:it ends	>Hw9B+
bb:it from	Y65E:a
bb:it has	NKaD/M
bb:it in	b@LYAA
bb:it is	Z>d^F/
bb:it must	DL6CeO
bb:it no	aL:8a9
bb:it off	eBZCU-
bb:it open	>NVNFW
bb:it out	UB.BMY
bb:it reach	oNHE;8
bb:it runs	?JnFJ3
bb:it should	NLDK9a
bb:it stop	8MaCLJ
bb:it to	a=L9LI
bb:it until	PC@Ai@
bb:it up	lIGR?9
bb:it was	7]FL?]
bb:it will	*=NF5d
bb:it'll be	%X8HT[
bb:item amount	@MNNMc
bb:its door	;J<K>p
bb:its end	EMlLL7
bb:jaar en	KLmKH3
bb:jaar tot	JM]H?J
bb:je #	]RLON@
bb:je dat	]K>G=[
bb:je op	A@EKDh
bb:jour pour	MJ;_T<
bb:junta del	5C@IPa
bb:junta extraordinaria	DLGNLa
bb:junta ordinaria	JGGKn1
bb:jury service	?KaM]>
bb:jusqu'au :	AHa_<.
bb:jusqu'au {x}	HM5W_K
bb:just after	MS?IJR
bb:k #	]CIJ?M
bb:kan t	>G:cNI
bb:kan tot	VD"ab;
bb:kan weer	LMBX@a
bb:keep it	G@ZHa4
bb:keep the	^ISJ;M
bb:keep your	sG6K90
bb:keer ¤	aZGJK7
bb:keys on	?IeL9E
bb:kindly pay	cNNOL?
bb:klasse #	;H<L_Q
bb:km h	HMFOId
bb:know by	.GRT^1
bb:kommt am	4K4AXU
bb:komt op	]@:Ja=
bb:konto ab	>bONOC
bb:konto de	:cMNNG
bb:kr by	fMDLE;
bb:ksh #	hA<K8@
bb:kun je	KG<Gi3
bb:kundennummer #	AIGMIi
bb:kunt u	;L,7Y]
bb:können sie	WJWLQ(
bb:kündbar bis	:C)u:2
bb:kündigen sie	9M5o8=
bb:kündigung bis	JNCaDA
bb:kündigung muss	CN9j:=
bb:kündigung vom	NNE>Ji
bb:kündigungstermin :	CJ;eA@
bb:l #	FG:MKn
bb:l'assemblée générale	@FCJTU
bb:la app	WG8cM1
bb:la baja	AI:aBT
bb:la casa	KKGMh7
bb:la cotisation	8bFMLM
bb:la cuenta	^c@E3=
bb:la cuota	aa=H??
bb:la date	S<UA?O
bb:la disdetta	BI;jE;
bb:la facciamo	HIDKCc
bb:la factura	=DHLKk
bb:la facture	@GELKh
bb:la garanzia	@AVGBW
bb:la junta	/=5G_W
bb:la ley	FE8D?o
bb:la loi	JLHNLa
bb:la mairie	^IHH9a
bb:la mitad	a^DJA7
bb:la piscina	GJEKBc
bb:la polizza	K>LF:]
bb:la preghiamo	hJHE=<
bb:la primera	cU?KA:
bb:la prossima	9]AFYK
bb:la próxima	8]?FOL
bb:la période	EJcJHC
bb:la renovación	5=Tc6<
bb:la revisión	CG>FEf
bb:la scala	@EBLWU
bb:la semana	GHAK@g
bb:la solicitud	@KWE9W
bb:la somma	ZCC@4Y
bb:la sua	1E[<MV
bb:la última	>HY@[C
bb:laat het	AJYWJ:
bb:laatste dag	3DeX2@
bb:laatste op	E:M]ZB
bb:lady day	SL;KEX
bb:lang op	>HECLa
bb:laps on	1CKEAa
bb:lapse on	5HNIFZ
bb:las #	<IjH=>
bb:las clas	CF9HXT
bb:las obra	FF@I;j
bb:last date	mBDFj"
bb:last day	H;WM[F
bb:last done	FK>KBe
bb:last instalment	4AFKHm
bb:last on	^N?NFE
bb:last one	L:aGBP
bb:last payment	?@DKFf
bb:last service	@NBJEc
bb:last until	4HmF9A
bb:late fee	:GJNKi
bb:later than	]BIQX=
bb:latest by	ZLT=U.
bb:laufzeit bis	FJg5<E
bb:le #	S]U[N7
bb:le :	N>]S2M
bb:le avant	UL9[R7
bb:le bail	GJcHFA
bb:le contrat	AJj=C@
bb:le informamo	KL;KEh
bb:le mardi	?E=HgD
bb:le montant	ZUE>Z9
bb:le premier	:IEFEd
bb:le prochain	@cFMGG
bb:le vendredi	QC1GVY
bb:le verrà	:[EG@X
bb:le virement	=@HIGi
bb:le {x}	^JJQj-
bb:lease expir	OOiON7
bb:lease is	2aKLGN
bb:lease on	;LFG^T
bb:lease term	@KQJLU
bb:leav the	(TX:=_
bb:leav us	8F?EDl
bb:leav your	tU4CF(
bb:leave begin	IJELFd
bb:leave it	pC=C33
bb:leave your	Gc<AHD
bb:left #	CMhNI8
bb:left the	9JhC5I
bb:left us	JNGNIa
bb:lesson on	aLDKBG
bb:let me	DM:Fl6
bb:let the	NJZ:b:
bb:let us	aIRVJ+
bb:let you	5Ja@0Z
bb:letter of	;HCJDn
bb:letzte frist	sB>DU&
bb:letzter tag	2CB_6[
bb:ley #	CD5CAq
bb:licence is	KOfNM;
bb:licence was	MM@NN_
bb:lieu le	>b9FXD
bb:lift out	IK:NHj
bb:like to	cI=WY9
bb:limite de	[?I^GB
bb:line rental	=DLLI_
bb:list for	9K;EMa
bb:livré le	HJDMDe
bb:llega hasta	MNdIH=
bb:lo dica	5FLYQC
bb:lock in	:I_N@R
bb:lodg by	GJBKg4
bb:lodg with	ED=JOb
bb:loi du	HGCLEe
bb:longer be	@LVMIO
bb:look after	_L_LB=
bb:look again	?LKL[Q
bb:look at	*H8EYn
bb:look for	MFCK9a
bb:look forward	QMFIbA
bb:look out	IE:I5e
bb:loonstrook periode	KOGMMa
bb:loopt af	F/gGCE
bb:loopt t	;GU99S
bb:loopt tot	TGZ=:K
bb:los #	^:];:O
bb:los días	]F:HIT
bb:lot #	4I?MIq
bb:lyon le	GJENHf
bb:läuft am	D:^ABJ
bb:läuft bis	BGB;Ah
bb:läuft noch	JN@LMc
bb:m .	L6W?6X
bb:maak het	nECG=4
bb:made by	EJJNcH
bb:made on	NEPL@V
bb:mail by	8J<=Cj
bb:mail date	GJ;HFh
bb:mail it	aMCAKH
bb:mail to	IOAMFf
bb:mail you	5JFLCm
bb:make payment	eLLOM=
bb:make your	6J:EfW
bb:matur on	5DfG<C
bb:maturity date	/BkE>;
bb:may use	JOaMAH
bb:me before	ZNB^<B
bb:me by	kJ8HHA
bb:me have	JNJJb9
bb:me know	<N<HdG
bb:me la	XH_G@5
bb:me li	bJDEZ4
bb:me lo	mCSR6/
bb:meet :	:IDIIa
bb:meet is	<KILbD
bb:meet on	VF<JUM
bb:melden sie	=LE:m5
bb:member #	DG<LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@LJ
bb:membership year	GMlIK4
bb:mensualité :	aYCKI4
bb:merci de	aH2S[*
bb:mese y	FDfHH>
bb:mesi prima	AJYY89
bb:met de	:A8H_V
bb:meter read	9B?HLf
bb:mi #	QLGL9]
bb:mid term	IO8NGl
bb:midnight on	MF_F=F
bb:minimum term	2GhHG?
bb:minut of	DJHM@d
bb:mir bis	jG6L3@
bb:mise en	<HAJBm
bb:mit #	S]?JBN
bb:mit ablauf	?JCICc
bb:mit dem	'lOI:G
bb:mit der	iMJEg,
bb:mit einer	@Jl5H:
bb:mo {x}	BKDK@d
bb:moet uiterlijk	YLJ:_9
bb:moet uw	ANDT/[
bb:mois avant	FHk5F<
bb:monate bis	HLT@GQ
bb:money by	eJ6:3O
bb:money in	nMIJ=0
bb:money is	aJBM?I
bb:money on	eD>M<C
bb:month :	2FDHHk
bb:month and	GLlLL4
bb:month before	PLRX?=
bb:month commenc	9FRJIW
bb:month ending	>EWIGO
bb:month of	?KWGHU
bb:month start	^]EMH:
bb:month to	=JPJJW
bb:month until	;>KKAe
bb:mot due	<GmH49
bb:mot runs	LMgNK9
bb:motor insurance	KJ:DDg
bb:move in	ZG@M>S
bb:move to	SL8I-g
bb:moved out	CMSG?X
bb:moved to	>@;FaW
bb:muss bis	WI9Va-
bb:muss uns	FNBW:a
bb:must be	[BXB_0
bb:must end	>L8FIi
bb:must have	IFf^@-
bb:must reach	DF*[RX
bb:must receive	eNJRI9
bb:must tell	AM9RSW
bb:muy tarde	N;R[9I
bb:más tardar	[<6ZM@
bb:más tarde	aGDKa?
bb:möglich bis	8E4][S
bb:müssen sie	THdB<:
bb:n #	Ka?B7Q
bb:n .	7VTLIU
bb:n a	dE;JFB
bb:n º	ABAKIg
bb:n'est pas	jBDID7
bb:nach dem	Y;NICN
bb:nach den	?I>K@i
bb:nacht van	LJGMCf
bb:name :	@K?N?m
bb:namur le	IJBNIc
bb:nata il	GGCICg
bb:nato il	GHFLBf
bb:nd half	aXKNG4
bb:nd payment	IaOOO9
bb:need before	AJRC:a
bb:need by	M=[0a'
bb:need it	eK:W/K
bb:need not	-M=MHt
bb:need the	dIZc.-
bb:need your	IF:Jn4
bb:net #	aC@ICD
bb:new amount	>:KNNi
bb:new one	[C6HUS
bb:new plan	<kDML5
bb:new price	SbaL;.
bb:new rate	3R8NLk
bb:new tariff	IF>NKa
bb:new year	GG0K]P
bb:next bill	O-^H>K
bb:next check	*>nE#W
bb:next inspection	49b>KF
bb:next instalment	_[@LE8
bb:next meet	3FDIDe
bb:next meter	DGJN:h
bb:next on	aYDNC:
bb:next payment	BF:EBg
bb:next read	JI=NZO
bb:next schedul	<>FL=o
bb:next service	79VGWI
bb:next statement	>9GM>l
bb:nicht bis	mA.V?9
bb:nicht kündigen	BJfE?=
bb:nicht tun	>aU=BS
bb:niet betaald	fIZCF7
bb:niet dan	;AIHAf
bb:niet op	DH@G?g
bb:niet vóór	]I6[L?
bb:night of	=M;K:l
bb:no .	5BI?Zc
bb:no :	CMF^:U
bb:no desea	FN?W>U
bb:no good	9LQWTM
bb:no later	[BGTV?
bb:no lesson	8MFLBj
bb:no lo	MJT_=A
bb:no longer	:IeIEE
bb:no más	aGDKa?
bb:no paga	jNKBJ8
bb:no school	BM?G5n
bb:no se	J>>?cR
bb:noch bis	&Eb1@W
bb:nog tot	MFRN9a
bb:non oltre	cGHS@B
bb:noon on	_DZTS1
bb:nos bureaux	ILDJDd
bb:not after	hKEHL2
bb:not be	2EaB3[
bb:not later	QFQ8TM
bb:not paid	uM4HF1
bb:not reach	XMED7P
bb:not want	IOLc@G
bb:nota #	N<LNNX
bb:noth is	CE5L?k
bb:noth to	5IIMJm
bb:notice :	>CY<c?
bb:notice by	DNEf<@
bb:notice date	DKDCHj
bb:notice issu	ELJDGe
bb:notice of	EJACKi
bb:notice to	9KRf:H
bb:notificato il	HGEIDe
bb:notre technicien	DL?KUV
bb:nous au	7M6iJ:
bb:nous avant	6L8[V<
bb:nous faire	bHLGFC
bb:nous le	BHaYM6
bb:nous ne	_K=P@F
bb:nous parvenir	PH9ZQG
bb:nous vous	OZ8=2_
bb:now due	aIHNED
bb:nr .	<@dJBM
bb:number #	aKOL9I
bb:number :	.J8M?w
bb:number by	TJ=Da@
bb:number on	KI?LSY
bb:numero del	CGTH?Y
bb:nur bis	8GE9Qa
bb:nur noch	:Lc>;N
bb:nur vom	LOBNLc
bb:ny #	fBNOL;
bb:nächste abbuchung	AaRIG9
bb:né le	HIEJGd
bb:née le	IHELGg
bb:o b	FM6LJl
bb:o por	JGSYW,
bb:of #	SVDC?S
bb:of account	DHCIJg
bb:of assessment	HMGMLa
bb:of birth	KMINMc
bb:of busines	VEQE?N
bb:of charge	<AWDWL
bb:of chf	bMOOO>
bb:of cover	<GTIHS
bb:of each	:d=LIP
bb:of expiry	<GdJIA
bb:of grace	kIACH3
bb:of hire	DLaNFE
bb:of inspection	MOEOMa
bb:of issue	_G:IFO
bb:of it	PKVI];
bb:of its	HOeOP<
bb:of op	_CYH6D
bb:of our	6L9IeO
bb:of payment	Z8HKGL
bb:of r	M[@LFO
bb:of registration	AM:NMm
bb:of rs	O]?LBM
bb:of service	>JPKFY
bb:of term	[JbIM9
bb:of the	8<_NZO
bb:of these	O9cMK:
bb:of this	F=RE<a
bb:of which	EHlNJ3
bb:of work	GM6OJl
bb:of your	[YHHZ8
bb:of {x}	YFAJ<Z
bb:off for	aJ<KEO
bb:off from	CL8LGl
bb:off if	@JFJCd
bb:off on	MZf8,=
bb:off the	+CdWaD
bb:off to	HJ>E:d
bb:off your	jfDC?,
bb:offer ends	MM@NL_
bb:offic are	CNGNJa
bb:office :	TJEM<^
bb:office by	BIU^_/
bb:office clos	aH4D+Y
bb:office hour	AMKOJd
bb:office is	YN2G:^
bb:office no	RN@W:T
bb:office on	5HDNBp
bb:office until	]M[H0J
bb:oggetto :	GJJL?a
bb:ohne abzug	jGGIG8
bb:om op	:BWf:5
bb:on #	;LFNBj
bb:on :	'4FCRa
bb:on account	i7HMM?
bb:on all	DK7L?l
bb:on file	IYMG?P
bb:on friday	VHlG:9
bb:on from	CLDNLg
bb:on it	XJ[J3L
bb:on monday	HY2DOY
bb:on our	VFZH;F
bb:on sale	@J9J>o
bb:on sat	HJ<LcC
bb:on saturday	MSTIn1
bb:on sunday	]C=J[C
bb:on the	SBa<UF
bb:on this	5JcIVA
bb:on thur	:JDL9q
bb:on thursday	VEQEi2
bb:on to	:FNCVX
bb:on tuesday	X=3DaA
bb:on until	8JMJ@^
bb:on vous	F@AEW[
bb:on wednesday	IA7Gs?
bb:on your	<[e?OB
bb:on {x}	PD7OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Q]:MGL
bb:one with	cE?L^7
bb:one year	=KMIFZ
bb:online before	aMHKX:
bb:online by	[H>@XB
bb:online from	@KIM=i
bb:only until	ALbG@K
bb:ons kantoor	IH?H@g
bb:ons uiterlijk	<KZ=_>
bb:ontvangen op	_W>?<B
bb:onze monteur	IKILc@
bb:onze reken	hJJH?8
bb:op :	9QI@dA
bb:op de	Y[XEK>
bb:op donderdag	CFEIdC
bb:op het	5C2<3t
bb:op maandag	AE9ZQU
bb:op onze	pABC98
bb:op uw	7ZME5Y
bb:op vrijdag	W7^ENA
bb:op vóór	BMCaV;
bb:op zaterdag	9BDCQX
bb:op {x}	KPIFaE
bb:open again	EOKOEf
bb:open balance	4IJMLs
bb:open day	UJ@KZF
bb:open for	/LPL7l
bb:open from	YL9HbB
bb:open on	.J1J%~
bb:open to	eK5MEI
bb:open {x}	<N=N^M
bb:opgemaakt op	DEFNIe
bb:opzeggen kan	DJPb/6
bb:or about	@YAL<b
bb:or after	*T(FCz
bb:or before	c=OaM5
bb:or by	ZMHI:R
bb:or in	lNNMJ4
bb:or just	QS?HHN
bb:or transfer	pIKKG4
bb:order :	P<XMJN
bb:order before	4H9E<o
bb:order by	2DLEJh
bb:order date	:aFMHF
bb:order of	ALKNJg
bb:order plac	?GBLWU
bb:order until	CJbK9C
bb:ore #	4>aa3H
bb:other amount	aKONKB
bb:other half	kLMMB7
bb:other ¤	a@LOKG
bb:ou virement	aKMLL@
bb:our account	lHDEB9
bb:our client	fJ@GB@
bb:our hand	WLJ[<F
bb:our invoice	aNNMM@
bb:our office	<J[<N[
bb:our reminder	<MKOJf
bb:our term	XL<LIY
bb:our van	>NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IiL5=
bb:out at	/EINFo
bb:out by	7M]DZM
bb:out for	O<3F+h
bb:out in	7E8J]d
bb:out of	SX8Aj=
bb:out on	S5QE6Z
bb:out to	9AOF<i
bb:out {x}	SI3NDc
bb:ouvert le	LMDLDc
bb:over #	-DRGdN
bb:over on	+4_E8Z
bb:over the	NKEJ<_
bb:over vóór	WG?G=V
bb:overzicht van	I5GLLk
bb:owe by	bOONIB
bb:owe ¤	;GNNNf
bb:p #	:D8LaS
bb:paga entro	eIKMI>
bb:paga hasta	aMILLF
bb:pagabile entro	QBB?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	Ua@HE<
bb:pagar en	lFKEB6
bb:pagare entro	eGFGCE
bb:pagata il	?HHNLf
bb:pagato il	8B?LKo
bb:pagato in	GIFMHb
bb:page #	*G9LJz
bb:pago :	WI;C@Q
bb:pago de	i=KNK=
bb:paid at	iNENG;
bb:paid by	ND-I@e
bb:paid for	OLdH?B
bb:paid in	ZK>LIN
bb:paid no	aNKJI@
bb:paid not	aODONA
bb:paid on	]D)GBS
bb:paid out	8L8NJp
bb:paid plan	YH8GKU
bb:paid to	<G[IDP
bb:paid until	gMYJJ,
bb:paid up	WMxCB%
bb:paid with	1D>MJt
bb:paid within	oMFNF3
bb:paid you	LJ8@Aj
bb:paid ¤	9KCOLl
bb:paiement :	VU9GEL
bb:papier :	GD>M@i
bb:par carte	b9FEAX
bb:par chèque	D>KKKf
bb:par la	>hEKG<
bb:par mois	?b8HCP
bb:para el	i1%HOG
bb:parent even	.J?H*~
bb:parish hall	RNKN;a
bb:part and	?KUMFQ
bb:part eur	gMNNJ8
bb:part of	S>UJ?O
bb:part until	kFcHD-
bb:parte il	7OTG>a
bb:partir de	FI>MId
bb:partir du	5JG@>f
bb:party on	aKEMCG
bb:parvenir pour	TJKN8W
bb:pas de	LI:R<b
bb:pass is	FMeLJ=
bb:pass on	BKBONh
bb:passport expir	JM4LAm
bb:passé le	9AVH9a
bb:past due	hJAMK?
bb:patient :	<FAK[V
bb:patiënt :	IMGOJd
bb:pay :	rGCMM1
bb:pay at	oKLL?7
bb:pay before	UC=BAR
bb:pay by	mWDC78
bb:pay date	,7@JJx
bb:pay in	mEFLG6
bb:pay it	C@EI=g
bb:pay me	eNOOO;
bb:pay no	nNKFJ6
bb:pay noth	0MENLp
bb:pay of	<lIOM?
bb:pay online	wJJI@*
bb:pay period	?K>LMn
bb:pay the	aA>G<M
bb:pay until	4JaMHc
bb:pay within	AJJNIa
bb:pay without	fMDIF;
bb:pay you	"IJMH~
bb:pay your	k@>K?<
bb:pay ¤	~@HLL)
bb:payable by	D]>E@Z
bb:payable jusqu'au	fBEHL<
bb:payable on	g8?HHB
bb:payable to	&B@I=y
bb:payer au	dAFBED
bb:payer avant	FA=CBa
bb:payer pour	T=IIFS
bb:paying the	YH=J<M
bb:payment #	e3HNLA
bb:payment :	X]:F?D
bb:payment by	hPGF?>
bb:payment date	@7HLMf
bb:payment due	UF>F7U
bb:payment is	7a6JBf
bb:payment must	LHB2*a
bb:payment of	/_?FAk
bb:payment on	M^7AHM
bb:payment plan	[D8AEN
bb:payment receiv	0FNMNs
bb:payment to	<BGJDk
bb:payment ¤	HiINN:
bb:paypal on	O6IOM]
bb:pension on	7eFNGA
bb:per il	~W=R'-
bb:per la	9=4aaC
bb:per non	:LAi9A
bb:per person	EMNODf
bb:period :	5HLF?d
bb:period cover	BMFMIa
bb:period end	:M;LNg
bb:period ending	L:KEH[
bb:period of	ZEaEH>
bb:period {x}	2HcEHJ
bb:periode #	HNBNNe
bb:periode :	BK9YD^
bb:periode {x}	<I"FG~
bb:periodo :	9JGKBf
bb:periodo de	@LVMGQ
bb:periodo facturado	GKHNNc
bb:periodo voluntario	XB7HHQ
bb:periodo {x}	>G'IG~
bb:permit for	JNaMID
bb:período voluntario	dD>IIC
bb:phone by	JMDW6b
bb:photo of	;N?Km4
bb:piano lesson	WC=J=R
bb:pick up	6[(EcT
bb:più tardi	I<9^XF
bb:plac on	>LDM<m
bb:place at	DNFNAc
bb:place de	?DgG=I
bb:place on	5I@MAu
bb:plan :	Dg^DF<
bb:plan by	aE3Y[1
bb:plan renew	::@bAa
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Ec9B'T
bb:plazo #	K;CJ@]
bb:plazo de	oA:GB?
bb:please bring	dNCHE:
bb:please by	GMHbI7
bb:please do	_N=II@
bb:please let	TM@VP?
bb:please pay	bGLKFH
bb:please remit	bNKNLD
bb:please return	PNB_L5
bb:please send	]HCH>[
bb:please settle	fNIL@G
bb:please tell	EMM=g;
bb:pls pay	aMKNM=
bb:plus tard	T?GTVE
bb:po box	=BUHDV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	CFkDE:
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VE:EKi
bb:polizza scade	AJgNE>
bb:poll day	ALFK>e
bb:pool is	NODOJa
bb:por el	;eBIZ=
bb:por escrito	EI:ZSM
bb:por la	=F@YBc
bb:por obra	IN@LGg
bb:por transferencia	LCH@C]
bb:por vacacion	ENDIGa
bb:por ¤	?ZJMLR
bb:portal by	7HVUVE
bb:post by	LK=G<a
bb:post on	FJDMIe
bb:post to	CLFNCb
bb:pour la	Z?YD8V
bb:pour le	s+#:e,
bb:pour les	5K@ER[
bb:pour toute	2H59Hj
bb:pouvez résilier	JKQ_>:
bb:preghiamo di	hICC7I
bb:preisgarantie bis	CIa=5K
bb:premie ¤	@PKNOa
bb:premis on	8Jj?=?
bb:premium of	[]@LG;
bb:premium ¤	aB?LJM
bb:prend fin	<EiFC?
bb:prepar :	HNFNIb
bb:present cover	LNeOO;
bb:presente contrato	LM9JNh
bb:previou balance	:HNNOg
bb:price held	;KCNEi
bb:price is	_Z+J[G
bb:price until	7HQJ;_
bb:price ¤	7YENNU
bb:prima del	MFNK/b
bb:prima rata	O@JMKU
bb:print on	cMJMD@
bb:prise d'effet	LJANId
bb:prochain contrôle	:KjCF8
bb:prochain prélèvement	^UFLC5
bb:prochain relevé	D>FJ5i
bb:prochain versement	2X=K8[
bb:promoción válida	JM>MLc
bb:proof of	:L8@p2
bb:prot .	HIFOLd
bb:prova di	BFgKF;
bb:provvedere entro	]LAA=R
bb:prélevé le	;iILL8
bb:prélevé sur	IaNNN@
bb:prélevée le	?cHLLD
bb:prélèvement :	]FHJ=V
bb:prélèvement de	gFFKL3
bb:prélèvement du	A4KLDl
bb:prélèvement le	TW=AFH
bb:prévenez nous	>NCO[@
bb:próximo cobro	^NCG>E
bb:próximo recibo	ClDHH3
bb:période :	JJ8NLm
bb:période du	GL:NNo
bb:période facturée	MMEOKb
bb:période {x}	HLANMf
bb:q #	<JENBi
bb:quarter due	iINNJ7
bb:que el	:A[?LT
bb:que la	a@UDUA
bb:que le	:==X=g
bb:que lo	RFGfD>
bb:que nos	;I@ab9
bb:que se	3:_?<c
bb:que vous	AD:I;k
bb:r #	[XAB0L
bb:rabi #	;>UF_B
bb:rata #	NO:F<X
bb:rata entro	cKKKB@
bb:rata fr	KbHNL;
bb:rata ¤	iMOOM7
bb:rate #	o)FII:
bb:rate of	:IPNL^
bb:rate on	1NgMIA
bb:re :	7LCLDo
bb:reach the	KHO_T<
bb:reach us	aC3BZI
bb:reach you	&J/>/~
bb:reach your	59FLAr
bb:read :	aFJNAJ
bb:read by	EOC>h:
bb:read date	EMHOLc
bb:read on	<KANXZ
bb:receipt #	HMLOFe
bb:receipt for	:JIMMj
bb:receiv :	>IMLHk
bb:receiv by	bH<Ub+
bb:receiv it	ANKH?c
bb:receiv on	6JD]G]
bb:receiv with	5MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	^J?>Z:
bb:recepción o	[LD[G?
bb:rechnung #	8MIMKm
bb:rechnung nr	LMGONa
bb:rechnung vom	HJLNLc
bb:rechnungsdatum :	AJGLHh
bb:rechnungszeitraum :	FLJMJb
bb:recibido su	FJGMKb
bb:recibimo su	AF@WIc
bb:recibo de	C4FJEm
bb:record date	;LDNGk
bb:ref :	=G<JDm
bb:refund to	<MCMKg
bb:refusée le	ECFKJb
bb:register on	IM?N=k
bb:registration expir	@ISKNQ
bb:registrato il	GFCLDh
bb:reken op	aR>LDI
bb:releas on	GJ=MI^
bb:relevé de	9A8?Nm
bb:relevé du	M>HNIa
bb:remain balance	gNJON9
bb:remettre au	gMDC=>
bb:reminder :	@IKOJd
bb:remit by	cMLMK@
bb:ren #	;BXGDQ
bb:rendez vous	7IEHI_
bb:rendre le	6E;Fn4
bb:renew automatically	@<IVGa
bb:renew by	QLi'2B
bb:renew for	LN?XIa
bb:renew on	OV1/<c
bb:renew your	=GTL=]
bb:renewal date	6]c3C9
bb:renewal on	:CPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	C>2ZIf
bb:rent account	IBBLHb
bb:rent due	FCIN@_
bb:rent is	d_8G9=
bb:reopen on	?K@L@m
bb:replac the	CK>LHg
bb:reply by	;DNKFa
bb:reply to	=M9>Df
bb:report on	BMFO:n
bb:reprend le	@?MKAg
bb:reprise des	9JEL_J
bb:request to	aM>WGC
bb:requir by	UFdD;0
bb:requir to	FI]86T
bb:rest by	PNEM@[
bb:restmüll #	EKMOLb
bb:retir on	DL9NDi
bb:return by	CNHMcB
bb:return for	;L;KWa
bb:return submitt	LMLM=f
bb:return the	8Ma=OV
bb:return this	[F3e@J
bb:return to	7M@BiN
bb:reward expir	<JfNN<
bb:reçu le	.BaDEa
bb:rhône énergie	GIFKGh
bb:riceverà sul	CBLJFa
bb:ricordiamo che	HJDNFe
bb:right to	8KBGaQ
bb:rijbewij is	OOcNL=
bb:rilasciata il	KK>NJh
bb:rilasciato il	II=LAk
bb:ring us	7NF8n5
bb:road is	<KFK@d
bb:road tax	IKhK?;
bb:roll over	?H1JHq
bb:room #	+F:CdY
bb:round on	DG>HVV
bb:rs #	LP=D1^
bb:rs .	w=7IS-
bb:rt #	:FGLFi
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	]JiL;-
bb:runs from	BF7LGp
bb:runs out	M@~DB*
bb:runs to	/>DB8f
bb:runs until	@HR>6Y
bb:runs {x}	CK5MIm
bb:règlement de	aIHIDK
bb:régler avant	iJCEAB
bb:réglé le	BHENKh
bb:réglé par	@UILMR
bb:réglée le	?6KKHi
bb:résiliation avant	CL@bH?
bb:s :	:HZKDM
bb:s ¤	o>3GE8
bb:s'achève le	FErCA.
bb:s'arrête le	HHcJE@
bb:sa #	EOINIa
bb:sagen sie	4L<_TA
bb:salary on	RO=NJQ
bb:saldare entro	eMJHG@
bb:sale el	E9;HW[
bb:sale of	GNBOMa
bb:sale until	LNCLEb
bb:salt road	GNJNGe
bb:salvo que	DK<h?=
bb:sans frai	8J5Qe?
bb:sans règlement	hIFFA<
bb:sarà accreditato	/FKMGp
bb:sat {x}	?K=M[M
bb:saving account	Z[>MJ@
bb:saving on	BCGLDf
bb:say yes	;H79_U
bb:scade il	LY[;_"
bb:scadenza :	a._A>4
bb:scaduta il	3>BLIs
bb:scadute il	8EDNLi
bb:scaduto il	>H>LAk
bb:schedul for	OPAI=W
bb:schedul read	=DHNFh
bb:schedule of	eBKMJ=
bb:school office	hOGJG7
bb:schriftlich bis	FN>aR;
bb:schrijven we	<c48:P
bb:se abonará	K6AA7d
bb:se acaba	]E_IG3
bb:se ha	=I=JFf
bb:se il	l?8>A>
bb:se la	97>_XK
bb:se le	Qk6>6?
bb:se lo	4;?ECq
bb:se non	e?NWK%
bb:se paga	jGKIH8
bb:se renouvelle	JKb?L>
bb:se renueva	BN4DJd
bb:se termine	4?d<?I
bb:se tiendra	FG>J;j
bb:season #	CMBMEf
bb:season on	9LIAAa
bb:season ticket	GKbF8J
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	H>ILK_
bb:secretary by	MNDS_8
bb:see it	NK?LB]
bb:see you	BJML,i
bb:seit dem	IL?MEi
bb:send a	NL]E[0
bb:send back	?NFLl6
bb:send by	MJ@I3b
bb:send it	XCS:6^
bb:send the	bLILX2
bb:send us	PH6Va8
bb:send your	9EFI?l
bb:sent :	LKHI4i
bb:sera coupée	@KDNCh
bb:sera fermée	MIHNJa
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeEGA
bb:server #	BHINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	-DfB8F
bb:service due	<C^JNE
bb:service from	JM8NHm
bb:service on	MKKL8^
bb:service period	JN9MKi
bb:será el	7ULBC_
bb:session #	9><Gf?
bb:session :	EJEL0j
bb:session {x}	YJ<N?Y
bb:set for	_G?ISD
bb:set up	a=9D7W
bb:settl at	[L?M?M
bb:settl by	aFAE9J
bb:settle by	bJAF=H
bb:settle it	gNGD@@
bb:settle up	gNAKA?
bb:settlement date	f@BJH<
bb:shall be	9YRC9]
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	JG>J;a
bb:should be	VDD>HU
bb:should have	5KCK:q
bb:should reach	,L:;a_
bb:show on	J[@L@U
bb:shown are	9H;LGh
bb:shut to	FNBOIb
bb:si conclude	EFmGB3
bb:si no	j><TT9
bb:si vous	UF6a7P
bb:si è	@J:GZ]
bb:sie #	kLJHN9
bb:sie am	TS.=Ja
bb:sie bis	?>JbMI
bb:sie bitte	CIS_L5
bb:sie den	[B/Ve0
bb:sie die	RH6aPI
bb:sie haben	TD2R1]
bb:sie ihn	aIY;K3
bb:sie in	dH??;J
bb:sie können	TN4MWW
bb:sie mir	cMCSF<
bb:sie sich	0Z75aT
bb:sie sie	WM=V^7
bb:sie so	@FLMMc
bb:sie uns	HATLa5
bb:sig ra	IKDKDc
bb:sign before	DN>IQY
bb:sign by	;KBGR]
bb:sign for	BHLL:e
bb:sign on	TI9JA[
bb:sign up	8HMA0l
bb:signé le	BAMJ;c
bb:since {x}	JOaNN@
bb:sind bis	SI9>aD
bb:sino al	TAeC7:
bb:six month	8F;CfH
bb:slip by	:M=aa4
bb:so aus	@FLMMc
bb:so by	CI3OcM
bb:so on	JWaLB<
bb:so the	LGJC=Z
bb:so we	]J]IJ8
bb:so you	VKUJ=K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWD64
bb:soit le	aFXIH=
bb:solde au	7?AKIp
bb:somme avant	gMIHI9
bb:somme pour	bMMLLA
bb:son terme	HJjJI6
bb:son échéance	VEaFLC
bb:sont à	WHC@ZD
bb:sort it	gLCH>D
bb:souscrit le	LJ>JJe
bb:spedito il	AGHJ?g
bb:spend it	4JbAHL
bb:spend ¤	=KDNAh
bb:splatnosti :	YHBG@L
bb:spring term	aI<KJM
bb:spätesten am	Y9,gQ=
bb:st of	jHLON9
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZJEe
bb:staat uiterlijk	;@JDFi
bb:staff train	@NJNIc
bb:stand order	O^>HWC
bb:start :	CH?K<m
bb:start again	V9>J2Z
bb:start date	9JLKBb
bb:start of	dI-JHM
bb:start on	JX<I3c
bb:start {x}	LKtK?.
bb:statement clos	GKCMMc
bb:statement date	+HHKC~
bb:statement for	@M;NLi
bb:statement period	KO>MNi
bb:statement will	DEANHf
bb:statement {x}	GMEMHg
bb:stay up	CN3NDn
bb:still be	9KV<OP
bb:still unpaid	oJELH1
bb:stop it	aNA_;>
bb:stop on	L<h"3C
bb:stop work	=Dc<BF
bb:stopt op	KGhAE9
bb:stopt uw	<BKXBW
bb:street on	IKINFa
bb:su abono	GLoGC2
bb:su contrato	S?QG:X
bb:su cuenta	Jd@?5J
bb:su pago	;?KMLk
bb:su póliza	9DHCCd
bb:su seguro	FD@HMc
bb:su tarjeta	TGbD>L
bb:subscription renew	Ch<EL:
bb:suite à	<?CIBq
bb:sul conto	PVFE;T
bb:sul suo	<DGHBg
bb:sulla carta	8e783]
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IGeB?B
bb:suo conto	7_CF=O
bb:sur le	L=VBZI
bb:sur les	@@LOLe
bb:sur votre	@X,QGU
bb:swept on	>LDOLf
bb:switch off	?>MaEJ
bb:séjour du	JH7MbH
bb:t m	K6NXWI
bb:table for	AMBMdE
bb:take it	WC?Di6
bb:take place	.G<L4{
bb:take the	O:<J7k
bb:take this	S-]LES
bb:take ¤	<oDJN5
bb:taken by	,5c=PV
bb:taken from	:e?NKS
bb:taken on	a[-E2C
bb:taken out	A^:OMU
bb:tard le	Q?IVVF
bb:tardar el	Z<7TOF
bb:tarde el	M<Pb7B
bb:tardi il	QCAPb>
bb:tarihi :	eA5E<A
bb:tarjeta el	VI<HFY
bb:taux #	@LhKM5
bb:tax #	3J6MEu
bb:tax for	<KXMLO
bb:tax invoice	ALKLHj
bb:tax on	GXaLB@
bb:tax return	;NCM[Q
bb:tax year	4H"JI~
bb:tb #	CHHKMc
bb:te betalen	R=DCFU
bb:te lo	4?4=@r
bb:te storten	oEJI@1
bb:te voldoen	W8?FER
bb:te zeggen	;F?g>=
bb:teilen aus	0DCKMq
bb:teilen sie	;NUJX?
bb:tell the	7I<VK]
bb:tell us	5H-iZ"
bb:tell you	<NGJGg
bb:tempo fino	aD-;RP
bb:ten laatste	f9IXS3
bb:tenancy is	FMmNL4
bb:tenancy start	FNDOLc
bb:term #	Q>=GDh
bb:term :	M>V@PO
bb:term begin	BL?N?q
bb:term ends	?HPD?U
bb:term is	;KaJDG
bb:term of	:KAJGd
bb:term on	5JjMJ?
bb:term start	FOEN=k
bb:term {x}	9JZKDL
bb:terme :	@BZJAL
bb:terme le	IJgJI9
bb:termijn #	]a=KC2
bb:termin :	QB8I=a
bb:termin ist	WJ=JVG
bb:termina el	Q4g?<>
bb:termina il	=CW?=U
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	ZHX@W0
bb:termine le	4?d<?I
bb:termine per	^G9^D;
bb:test :	DN;GV^
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	<K6K7t
bb:th and	]B:NTF
bb:th instalment	eDLNN:
bb:than #	DK9aUS
bb:thank for	5GJKAo
bb:that fell	=NGMDc
bb:that is	aB>Y[=
bb:that it	eK]DJ-
bb:that make	HFWH7U
bb:that the	1I;FYf
bb:that was	QBDI?X
bb:that you	bGUT;=
bb:that your	9GjD8C
bb:the #	]O=B-R
bb:the account	h;>a98
bb:the agm	QJ<G7^
bb:the agreement	3I^a8J
bb:the amount	dNNON=
bb:the annual	7LULaE
bb:the assessment	aNJNIE
bb:the bank	X70<NV
bb:the board	3J>HZc
bb:the boiler	:G3J?n
bb:the book	aDXIg-
bb:the budget	CLKOKe
bb:the car	QFdI;>
bb:the card	"eI?GZ
bb:the cash	AK9K5n
bb:the charge	HMDMIc
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NG9HUS
bb:the concert	UI>IHV
bb:the contract	UNU@KL
bb:the corn	@NLNGd
bb:the council	AERD4c
bb:the county	]G>LCY
bb:the course	=KUKI_
bb:the court	dA-GEI
bb:the current	?LWH]C
bb:the date	cD4D7I
bb:the day	ec=aD2
bb:the desk	EESZ>U
bb:the difference	M^@J;N
bb:the door	;@FLHk
bb:the draw	<LENEl
bb:the enclos	?MBJST
bb:the end	aE[X?8
bb:the fee	RD@KTS
bb:the final	3aQMBW
bb:the first	P_@ELL
bb:the flat	,ITHOV
bb:the follow	RFHN_;
bb:the form	bKBCAQ
bb:the free	@CdM=G
bb:the full	]HDJ:O
bb:the gate	5KXI8_
bb:the green	7K<GVa
bb:the half	.LaKJa
bb:the hall	3K=L1t
bb:the hear	aJ4@FR
bb:the holiday	]I[H9B
bb:the house	[HMF>K
bb:the hut	XK=K]C
bb:the instalment	^>DJFI
bb:the insurer	5GWHF^
bb:the issue	?FRIHT
bb:the key	_LLL?E
bb:the landlord	ZM>ICW
bb:the last	SVd<#D
bb:the late	<MLNHe
bb:the latest	iIAa78
bb:the lease	;JVE[J
bb:the library	aLSL/V
bb:the licence	>NjMH;
bb:the lift	?LKNGc
bb:the lock	>LQK^H
bb:the lot	^MGL>K
bb:the mail	3J^<1_
bb:the money	~=@6#3
bb:the month	nADE>B
bb:the museum	?KGG^X
bb:the new	2Ua>HQ
bb:the next	Ia"W-j
bb:the night	;KVJ6X
bb:the notice	_J><SF
bb:the office	TF-YWB
bb:the old	GVLH6Y
bb:the one	"U_G6d
bb:the open	bM5MPL
bb:the other	eCBCUA
bb:the parish	eMXLC9
bb:the parti	KKTJ?T
bb:the payment	<aCMAX
bb:the plan	<?aR@K
bb:the policy	<LZWEL
bb:the pool	:JbD:K
bb:the portal	DL7IeG
bb:the post	6IEKNh
bb:the premis	8Kj@;?
bb:the present	?ClGM7
bb:the price	?MHOMa
bb:the public	;J=NBk
bb:the register	_NaL<:
bb:the remain	eLJNE?
bb:the rest	bG:K5L
bb:the room	aE_D89
bb:the same	d[>H5B
bb:the school	aKLALG
bb:the season	-KER;g
bb:the second	lKGLA6
bb:the secretary	SMBX^6
bb:the shar	TM=Ha?
bb:the shed	8B[KUX
bb:the shop	OI,HU]
bb:the sign	:KAaIL
bb:the slip	7MZ?YK
bb:the statement	@NaONH
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LgNL?
bb:the term	VIhJE:
bb:the third	WKAM]@
bb:the time	XKdCY6
bb:the treasurer	YL@J8W
bb:the two	:H:N>n
bb:the unit	BLeI>:
bb:the water	:MHM?f
bb:the wedd	XK>K:T
bb:the week	XE9X3Q
bb:the whole	_NYLF;
bb:the work	AMBM>h
bb:the year	[?HE4R
bb:the ¤	IH?F1c
bb:there by	MN4H7d
bb:there is	9JNLFe
bb:this bill	SI<K?_
bb:this by	zb?FE"
bb:this card	4G;_^J
bb:this certificate	MOdNK;
bb:this estimate	3I8G@p
bb:this form	:KDF:k
bb:this is	gKALF?
bb:this lease	HIaGID
bb:this letter	=DZE>Z
bb:this month	KC:HG^
bb:this must	lKBID8
bb:this notice	AK9IEl
bb:this one	aLfV@3
bb:this price	(BKCaW
bb:this slip	ZIVaK5
bb:this sum	dKCNBE
bb:this time	]HEI?I
bb:this to	JJEMDa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SWMFR
bb:this year	fK9LGN
bb:three days	VM>MBR
bb:three installment	iMMOO7
bb:three year	EOhLG;
bb:through :	7GgD>@
bb:through on	LB2LF_
bb:through the	VKXY7N
bb:through to	=MYGAP
bb:through your	S><F[T
bb:ticket #	;JSK1d
bb:ticket is	?MEN>b
bb:tiendra le	GH@LDb
bb:tiene hasta	fL@[@2
bb:tiene que	[E;@RM
bb:till #	<JaHCJ
bb:time :	TK?G4d
bb:time on	a[aC96
bb:time up	]MBTU;
bb:tip :	HLCLAd
bb:tipo #	:LkJI3
bb:title title	ENGNIa
bb:to #	<=a="a
bb:to :	WEfE:=
bb:to a	8HZK;S
bb:to an	<JSJGT
bb:to any	QM8Fb<
bb:to appear	COAN:l
bb:to be	{6APb"
bb:to change	3E<>q2
bb:to clear	aNEJ9U
bb:to collect	DANNMf
bb:to come	[?V>JH
bb:to date	lLTI@3
bb:to finish	3M'E9w
bb:to follow	GJ=H8b
bb:to get	CL9DQ]
bb:to give	RKRW2Z
bb:to have	kJ^DF,
bb:to hold	aMINBF
bb:to its	0FaF:M
bb:to keep	N[QIY>
bb:to know	?KC_V?
bb:to leave	5<R_5P
bb:to look	<L>K_R
bb:to make	NI>ID[
bb:to me	eL>SGA
bb:to midnight	WMkMJ2
bb:to mr	VM=Ai6
bb:to our	AH=JFl
bb:to pay	PW,A3W
bb:to reach	oE37W,
bb:to remain	KLiD?8
bb:to renew	DH8XKa
bb:to say	YLKaP5
bb:to see	jJ8IY4
bb:to send	QG@I6g
bb:to stay	OLmJ?.
bb:to stop	JCGa,a
bb:to the	aI9K_C
bb:to this	<L:Jk@
bb:to us	jF=OX7
bb:to you	">Q?@~
bb:to your	5M-A=z
bb:to ¤	AV=L?^
bb:told us	CL@ZWP
bb:top #	EK=NJg
bb:top up	L_V?5G
bb:tot #	KNA[_;
bb:tot en	QE_VG?
bb:total #	J<@GGa
bb:total amount	gFHLI=
bb:total due	NcAIE;
bb:total to	jKPPP6
bb:total ¤	39LNMo
bb:town hall	aKIN>O
bb:tra il	GJCLGd
bb:train #	ZN=FA]
bb:train on	FL:JGi
bb:transfer by	mFLLH6
bb:transfer on	BIIMMb
bb:transferencia ante	BIKFEc
bb:treasurer by	oNBK:5
bb:trial of	CIsNL-
bb:trip date	@JcMFB
bb:troi rivièr	IKBLHa
bb:try again	SFHK?U
bb:tu peux	aMGIBC
bb:tu tarjeta	6l?IJ:
bb:tuesday from	ILJMEb
bb:tuition other	aKONKB
bb:turn #	9DcFDF
bb:turn off	<C7jID
bb:tussen {x}	DF?IdB
bb:twelve month	=JlHG<
bb:two days	Ba2L>_
bb:two month	RL_O@>
bb:two year	@KrLD2
bb:u dat	LH<WQT
bb:u dit	hEIKC;
bb:u het	]DCU8N
bb:u hierover	CCEKDf
bb:u kunt	VGaKD=
bb:u nog	aNQFa8
bb:u tot	WNK<a;
bb:u vóór	0IaYEQ
bb:uit de	DF7G_M
bb:uiterlijk op	f8WIT6
bb:uiterlijk {x}	TD4MUO
bb:uiterste betaaldatum	e6ICIB
bb:uiterste datum	b@Ba9=
bb:ultimo giorno	a;[L?1
bb:um #	GMIaL=
bb:um ausgleich	aHHE<S
bb:um ein	INEbLH
bb:um überweisung	iMMLK5
bb:un an	<H^@?N
bb:un anno	HJCO>_
bb:una telefonata	D?ZWCC
bb:und #	iKJNH:
bb:und am	Q;9I7i
bb:und die	5]>]^:
bb:und zwar	YTMY3E
bb:under the	_=8?;P
bb:unica soluzione	eCCLJE
bb:unit #	*DOCVc
bb:unles we	QC,gV/
bb:unles you	<>0pR1
bb:unles ¤	iM@KH:
bb:unpaid after	QG?JHU
bb:unpaid on	kIFMI5
bb:uns bis	NB'^TF
bb:uns bitte	EM<U[G
bb:uns das	O[?aB@
bb:uns den	FNHCc?
bb:until #	.MII:k
bb:until :	;GR=1W
bb:until the	]JAZ-U
bb:until {x}	?J4KWa
bb:up :	aH>L8Q
bb:up at	6LMG9e
bb:up before	TG5H?e
bb:up by	lAA93S
bb:up for	BKaHGG
bb:up front	bLILKA
bb:up in	HNIOKa
bb:up on	11p>&P
bb:up the	jH>MD9
bb:up to	M>]NZ?
bb:up until	BK)Fah
bb:up with	a?7G,V
bb:us a	9M<[f7
bb:us before	WJ(4fM
bb:us by	SDCbV4
bb:us have	iJ=AQ.
bb:us in	BLELHf
bb:us is	9KcH>G
bb:us know	;KVZM9
bb:us no	UM6^O<
bb:us on	H5HM"k
bb:us the	SJ5@aL
bb:us to	]J:T]0
bb:us until	2J?PJc
bb:us your	;K;@cK
bb:use by	,DVBB^
bb:use code	8K6AZY
bb:use it	1EfE2R
bb:use them	>KlI94
bb:used by	<LbF>K
bb:used until	GNmLC3
bb:used up	;N_H@P
bb:uur en	JMHMg:
bb:uw aanvullende	==T:BY
bb:uw betal	Q+9H;e
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOdNL<
bb:v #	CIaGIH
bb:v .	CJ@NDi
bb:vacacion del	KOBOJc
bb:valable du	GHcKEA
bb:valable jusqu'au	4AL:F_
bb:vale fino	ELtG9-
bb:valid for	;LaLEM
bb:valid till	^IELaJ
bb:valid to	FEaF?C
bb:valid until	=FME=[
bb:valid up	HNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	EJBLIa
bb:valida fino	WH]G=A
bb:validity :	CGUG<S
bb:validité :	CJgIF<
bb:valido fino	;J^F@L
bb:valt op	?DhFFE
bb:value date	NE@LDa
bb:van #	=FaF]=
bb:van de	J9QR]D
bb:van februari	Yb?KG:
bb:van het	;AS;SZ
bb:van je	abOK?7
bb:van uw	IaVE,H
bb:van {x}	HGP;=^
bb:van ¤	C94CAn
bb:vanaf {x}	JJCKBj
bb:vast tot	<BaY@L
bb:vehicle is	AOfN^4
bb:vence :	@@eLDU
bb:vence el	f&a?53
bb:vencimiento :	UMB@^E
bb:vencimiento del	8=iJJ;
bb:venció el	FC8KEj
bb:verfällt am	9@oIA3
bb:verliert am	IHhKE6
bb:verloopt op	E<YFDO
bb:verlängert sich	EA^B@W
bb:vers le	759GTe
bb:versato il	CHMOJa
bb:versement #	a7KMNI
bb:versement :	48AL:q
bb:versé le	7>GLFq
bb:vertrag :	LNAMMa
bb:vertrag bis	CMTQY0
bb:vertrag läuft	JDCCGb
bb:vertragsende :	CDY?BN
bb:vervaldag :	_0?G>Q
bb:vervaldata :	aDFNLD
bb:vervaldatum :	nO3KK)
bb:vervallen op	<BgKE?
bb:vervalt op	R@[HCJ
bb:verwachten wij	j?JLA8
bb:vigencia :	X@aG?@
bb:vigente hasta	HLcHD@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng1
bb:virement avant	aNLHHC
bb:viré sur	E4LNLl
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MP]
bb:visit of	eJEN;@
bb:visit {x}	VNAN;_
bb:void after	1BmH:@
bb:volgende termijn	hMIMH5
bb:voluntario :	[F9IHL
bb:vom {x}	JITC3Z
bb:von #	J3G3;p
bb:von ihnen	aH=JCE
bb:von ihrem	UVKLM>
bb:von {x}	<MVKEQ
bb:voor :	8J6?6u
bb:voor de	59F9Wa
bb:voor het	2eFVKM
bb:voor uw	:=@J?n
bb:vor dem	[EW<5R
bb:voraussichtlich am	BIGNFc
bb:votre abonnement	NJPH<V
bb:votre banque	PP>IFV
bb:votre carte	.a[@TI
bb:votre chèque	cHGH:D
bb:votre compte	>a6LCK
bb:votre contrat	I<QL<X
bb:votre espace	;>Oa:K
bb:votre facture	IDMMLc
bb:votre part	NHOaa/
bb:vous est	9HCKYQ
bb:vous le	L7]@?W
bb:vous nous	dEADW>
bb:vous pouvez	CEJiL%
bb:vous recevrez	3DHG>n
bb:vous sera	8:HJ:p
bb:vous seront	@GKNLc
bb:vous êtes	DK_B_2
bb:voyage à	JNFO>i
bb:vto .	l2XIB4
bb:válida del	KN@NMc
bb:válida hasta	>J_A>K
bb:válido hasta	@L]=<P
bb:vóór of	_CYH6D
bb:w e	NIVL?O
bb:wage on	^T8K9F
bb:want by	ZJ6@LS
bb:want it	fKE=_0
bb:want to	@ISNOY
bb:war am	@IAIYR
bb:ward #	DGDMFh
bb:was cancell	NN2JNp
bb:was due	>E=L:n
bb:was issu	ONDOMa
bb:was last	HL7LDm
bb:was on	;L?LGk
bb:was op	MHHKGa
bb:was paid	2NIOMn
bb:was payable	=MOOOd
bb:was taken	C7BOIp
bb:was to	>N@NEm
bb:wash machine	BK^M>Y
bb:wasser wird	CB<JBk
bb:water on	9J5K;r
bb:we af	BVdK87
bb:we are	SD7C@b
bb:we can	XE-VFV
bb:we close	PM?^S=
bb:we collect	OgKNK9
bb:we don't	PJ8Kc>
bb:we expect	iEGK@A
bb:we got	9KINIh
bb:we had	2^AJB]
bb:we have	VUK:NN
bb:we haven't	XKaA><
bb:we hear	*GIiN@
bb:we hebben	EDJJFd
bb:we hold	TG?IN[
bb:we hope	[LKK>L
bb:we inspect	BMDNFg
bb:we keep	aJOKY3
bb:we last	DG<L@i
bb:we look	VLJN@U
bb:we must	SI.c7L
bb:we need	X@=a]"
bb:we op	-n@@.R
bb:we receiv	2DILFu
bb:we receive	^H@P[5
bb:we schrijven	]REJJ@
bb:we shall	^]VF4<
bb:we want	LJ?FA]
bb:we will	T8LB4[
bb:we wrote	@J?MKl
bb:we'll be	Z@GN7Y
bb:we'll collect	VcLM@3
bb:we'll debit	:iNON<
bb:we'll have	b>K>5L
bb:we'll keep	V@TIW8
bb:we'll send	ACAJ<l
bb:we'll take	a?AJLL
bb:we'll try	c;<I?K
bb:we're clos	9MaIBP
bb:we're shut	2LIMJn
bb:we've had	dNFXC6
bb:week #	EK4H[X
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	9C;KHp
bb:week from	CMIOKf
bb:week of	(F7J<~
bb:week to	ANFMFd
bb:week van	FJEL<d
bb:weekend :	EM>OJe
bb:wenn sie	MH:VRS
bb:wenn wir	SZVTE4
bb:went out	IB<LIi
bb:went through	=LEOOe
bb:werden :	S]4D71
bb:were due	5KMOJk
bb:wet van	LJAKIe
bb:weten vóór	IM6L[?
bb:what is	eZ9MH5
bb:what you	cG9SR;
bb:when :	We5FQ@
bb:when the	_GUJ=C
bb:when we	e?BLID
bb:when you	n@+E3I
bb:which is	bAGK6L
bb:which must	UMILa>
bb:which was	GNBNKd
bb:which we	MRSE?Q
bb:which will	6X7OaI
bb:which would	?NONLa
bb:which you	PK[Fa=
bb:wie gewohnt	;lKLJ6
bb:wie immer	ZL=EGQ
bb:wieder am	?IEH5m
bb:wij hebben	U?AHCW
bb:wij maken	-@KKHr
bb:wij moeten	E<a[Y3
bb:wij op	Y8BK=Z
bb:wij schrijven	T[LNJ8
bb:wij zijn	IGFK?j
bb:will be	"_UA>k
bb:will bring	=KCL6i
bb:will call	:GTJRP
bb:will cease	@FfKA>
bb:will come	I4MK5f
bb:will end	QGAKJa
bb:will expire	5D>KfP
bb:will go	bX2LE@
bb:will have	+EXB,m
bb:will leave	#dAIKP
bb:will no	<JaJFK
bb:will not	6G7FFp
bb:will pay	3>aMK]
bb:will reach	9B=KIm
bb:will renew	aDN<HM
bb:will send	5JKNFm
bb:will stop	9I^III
bb:will take	aUFLD=
bb:will therefore	;@YLLR
bb:wilt u	SG<=b;
bb:wind up	7JaFAJ
bb:wir ab	;V@JD[
bb:wir am	RR/>2X
bb:wir bis	M3]Qa*
bb:wir bitten	aIDDU>
bb:wir buchen	eaIFE%
bb:wir den	3La8:W
bb:wir ihnen	3GODWb
bb:wir ihre	AJCb=H
bb:wir uns	7XB;RY
bb:wir wie	<e>JEG
bb:wir würden	EHMKLa
bb:wir zahlen	@FLMMc
bb:wir überweisen	*BJKJv
bb:wird am	M^W?3@
bb:wird bis	7?AC@l
bb:wird ihnen	@CFLKe
bb:with a	mD2?M=
bb:with effect	7AaDFO
bb:with fine	oI;LA2
bb:with it	CI_@_H
bb:with me	eOEL@=
bb:with our	8K>KGm
bb:with thank	#EFIEy
bb:with the	T]K;MH
bb:with us	A>hO3Q
bb:with you	"ALCFn
bb:with your	1bMF_T
bb:with ¤	^CSL:O
bb:withdrawal date	f]?IG0
bb:withdrawal deposit	9IMMIl
bb:within #	UD4GaG
bb:within the	^IPJ:I
bb:without a	6D7VXX
bb:without fine	dMDNF@
bb:without surcharge	fMCJH;
bb:won't be	1E4GDu
bb:wordt op	d+1;La
bb:work :	<LNH>_
bb:work days	<L8K4m
bb:work in	9KCG6k
bb:work on	?HYD<R
bb:work out	EJ?NMd
bb:work start	aOGN=E
bb:would have	/E;D?t
bb:would you	cNFIU5
bb:wrap up	>KVLEW
bb:writ by	BL?_U9
bb:write to	7K6a]6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	CKKNNb
bb:wurde am	AC9HCo
bb:würden dann	EHMKLa
bb:x #	<L;LAi
bb:y #	d_FH:6
bb:y el	RR,BWW
bb:y la	TNQC9U
bb:y se	c[]HA-
bb:year #	Y<(E/f
bb:year and	?KtIA/
bb:year clos	FKmIJ3
bb:year ended	>J7KKm
bb:year ending	"@QC@a
bb:year ends	HJ;AKg
bb:year from	TH%JEd
bb:year on	9HaKEa
bb:year to	FWDE6a
bb:year unles	BC<h=D
bb:year {x}	.H"I@~
bb:yearly charge	@BOOMd
bb:yearly in	DKNNNa
bb:yes by	<G6?ZY
bb:york ny	eCNOL<
bb:you #	?F8H9l
bb:you :	U=6G8X
bb:you after	<NIMIf
bb:you and	PM>O_G
bb:you are	CC[K=V
bb:you as	TKiKG4
bb:you at	)JeKVL
bb:you book	1NLFIg
bb:you bought	8KXLEX
bb:you by	<ABV:k
bb:you can	A?BOaT
bb:you can't	?M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaY
bb:you for	8BGJ9n
bb:you gave	>LWJF[
bb:you get	ZLZIB=
bb:you had	AJ<B@n
bb:you have	W@faN)
bb:you haven't	5GQ]TE
bb:you hold	.JyJ?-
bb:you in	/B5Pag
bb:you join	HN?KCe
bb:you last	@H4K?n
bb:you left	KNFNJb
bb:you let	VM=Pa;
bb:you may	3HLVYN
bb:you moved	BM8MEl
bb:you must	FFg2c(
bb:you need	UKRJ?R
bb:you on	V<"BHc
bb:you order	UJ1E7_
bb:you owe	^E>H:P
bb:you paid	&IKL?v
bb:you pay	jAPJS6
bb:you ring	[KCA<X
bb:you settl	.J@NEr
bb:you should	,K]G5b
bb:you sign	0I[FMU
bb:you sort	eNGJE8
bb:you tell	<K?gL=
bb:you the	&H:I9~
bb:you through	7MaHAN
bb:you to	aER=FH
bb:you until	hHJ:Z:
bb:you up	bLVF>7
bb:you were	NK0I<h
bb:you will	JAOH8[
bb:you ¤	:HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KS@6s
bb:you're in	BM]Ng4
bb:you've been	LLDKGd
bb:your #	cB]=J<
bb:your account	VQ:J+Z
bb:your addres	<JaLJS
bb:your appointment	@H9K@k
bb:your area	MMHOHa
bb:your balance	-ZcNNF
bb:your bank	;b>HKY
bb:your benefit	^?AM?M
bb:your bill	YV;MIH
bb:your boiler	W<EFEX
bb:your bond	<K^MFF
bb:your breakdown	9GNMMZ
bb:your car	EGEKAb
bb:your card	]EBJ'Z
bb:your case	WE6G4]
bb:your check	bT8G-O
bb:your cheque	lYDG<6
bb:your child's	4CWKNY
bb:your claim	?FCN>j
bb:your complaint	@I@I;k
bb:your contract	8GS[@L
bb:your cover	?IbIHD
bb:your deposit	Ca<K?V
bb:your door	3CAB.n
bb:your driv	OOcOO>
bb:your final	Q@^LFF
bb:your first	/B?JTh
bb:your flat	7HFLWX
bb:your flight	LNBOIa
bb:your form	?KAH_P
bb:your free	[>]CT9
bb:your instalment	eT?JB4
bb:your is	?HhMa8
bb:your last	1=9D9t
bb:your late	^MBC<O
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	CAH9Ed
bb:your mortgage	aJGDBB
bb:your name	:KcKc5
bb:your new	3^">aa
bb:your next	aQ'Fh:
bb:your nominat	=FJNJf
bb:your notice	?M;n;=
bb:your number	ZI7FTT
bb:your old	OFLH;]
bb:your on	NE:J=a
bb:your parcel	:H8G5n
bb:your passport	=HNKe=
bb:your pay	3oGNJF
bb:your payment	a-1=DX
bb:your pet	JB=JKg
bb:your phone	9LWKC_
bb:your plan	TBHH4a
bb:your policy	QBa:GJ
bb:your premium	nD?NI5
bb:your present	GKtMH,
bb:your registration	DMaNKC
bb:your rent	h:HMD@
bb:your request	@L<XR[
bb:your return	7LCK.u
bb:your road	:H;LLb
bb:your salary	1T>NJc
bb:your saving	1[=KEb
bb:your season	GMnJF3
bb:your service	8M_MEM
bb:your share	aX<L>H
bb:your storage	KOcNM<
bb:your street	BJ8LCm
bb:your student	IIWL?Q
bb:your subscription	:dcZG)
bb:your tax	RL1JbE
bb:your tenancy	DI=KFf
bb:your ticket	B@a@l*
bb:your to	iI@JAI
bb:your two	<JgMDI
bb:your until	;NsJ?1
bb:your van	JNeMK=
bb:your vehicle	SFaMB8
bb:your visa	T_9ICI
bb:your wage	cO8H[<
bb:your wallet	dIOB?H
bb:your was	KMBNCe
bb:your water	aK9MFV
bb:your will	9ETMYQ
bb:your work	>Lm@?B
bb:your ¤	A<ZLGY
bb:yourself by	lJJLC1
bb:zahlbar bis	OY6=<S
bb:zahlen bis	_I>HIF
bb:zahlen sie	vED@3;
bb:zahlen wir	3ECLMn
bb:zeitraum :	BN;LFl
bb:zeitraum vom	aKGMLD
bb:zeitraum {x}	:H7IGr
bb:zelf over	hJHID;
bb:zes maanden	CDFJBc
bb:ziehen wir	LcAG=@
bb:zijn op	X>6K[B
bb:zimmer #	BIINFf
bb:zorg dat	kEICE6
bb:zu entrichten	pF?GB0
bb:zum {x}	iI9F?G
bb:zur kraftfahrtversicherung	CJLLGe
bb:zwar bis	^BPU9B
bb:{x} #	d,a@a2
bb:{x} .	aT8F:H
bb:{x} :	cDMH9G
bb:{x} ;	RZ@-YO
bb:{x} a	a@XFAE
bb:{x} al	P>R>HV
bb:{x} am	eLBMD@
bb:{x} at	aLXMc4
bb:{x} au	<CVH:_
bb:{x} bis	.E[:"c
bb:{x} date	_a=K?=
bb:{x} de	cUCMA@
bb:{x} do	>KANFh
bb:{x} due	_G_L<<
bb:{x} e	A>Z=HT
bb:{x} el	;CGMGh
bb:{x} en	TPR?XD
bb:{x} fin	ZChII+
bb:{x} for	9L6MEp
bb:{x} hasta	NIp??3
bb:{x} in	[C?NJT
bb:{x} or	EI@DT^
bb:{x} rechnungszeitraum	FLJMJb
bb:{x} report	HKAOFg
bb:{x} rt	EIINKa
bb:{x} so	QJ?J7_
bb:{x} t	"FJ<,j
bb:{x} the	ZA;K;Q
bb:{x} through	/GGFBc
bb:{x} to	%B_F=^
bb:{x} tot	.HB?Dk
bb:{x} und	Z>FBDZ
bb:{x} until	+DKBRZ
bb:{x} up	BNeKH>
bb:{x} will	?K]NAN
bb:{x} with	GL=NDe
bb:{x} y	RaS?*L
bb:{x} you	YN@?GY
bb:{x} your	EJ5AIq
bb:{x} {x}	~j";+'
bb:{x} ¤	c#7IAJ
bb:¤ #	aTGF9U
bb:¤ :	h<@L>@
bb:¤ am	gV?KL*
bb:¤ ante	RDE;;[
bb:¤ au	YY,:=K
bb:¤ avant	WIA?GP
bb:¤ bis	gD<DCA
bb:¤ chacun	=gEIH@
bb:¤ con	39cJLW
bb:¤ fällig	R0<LIW
bb:¤ für	=G=JJh
bb:¤ hasta	aHCK>L
bb:¤ in	a?JMHD
bb:¤ jusqu'au	nKCMN4
bb:¤ le	fI7FB@
bb:¤ par	]aEHJ;
bb:¤ que	ADDIFf
bb:¤ sera	>eGKKF
bb:¤ si	U]<]C2
bb:¤ ttc	=O<FIc
bb:¤ von	V[LNN>
bb:¤ vous	U>KLES
bb:¤ {x}	4=aLL[
bb:¤ à	^9@DRG
bb:¤ échéance	N=?NNX
bb:ª rata	hIKKC:
bb:º #	BDALKf
bb:à #	L4NE.b
bb:à compter	68FF;v
bb:à expiration	LKaNJA
bb:à la	m/C28V
bb:à nous	]EE@_9
bb:à partir	3IB?;k
bb:à payer	RY475R
bb:à remettre	fJ<>S6
bb:à rendre	I<7@s-
bb:à régler	T9?AOT
bb:à son	?GmGB9
bb:à verser	t9AE</
bb:à votre	5U3W8l
bb:à échéance	3TaFBI
bb:è bloccato	CL=LDg
bb:è fissata	KFIFk6
bb:è il	T=bE]2
bb:è stata	D?>MFk
bb:è stato	?==I9p
bb:échue le	Q:?HFZ
bb:échéanc :	aFFNGB
bb:échéance :	c8DB9L
bb:échéance annuelle	=6WDFQ
bb:échéance au	Na:KFP
bb:échéance du	OPaDHF
bb:échéance le	:?_GDK
bb:échéance {x}	z::NN&
bb:écrivez nous	;IZRV5
bb:édité le	=>:HBm
bb:émis le	DJFNIi
bb:émise le	CKJNKe
bb:établi le	BF>KZS
bb:último día	i;M_@,
bb:último pago	4AKKLm
bb:über einkommensteuer	KLIMMa
bb:überweisen ihnen	4IMOJl
bb:überweisen sie	xFD>58
bb:überweisen wir	2KILJo
bb:überweisung bis	{IIHD%
bb:übrigen termine	FLFKaB
bb:त थ	eGBID>
f:!	O4BRfH
f:#	HSIFLe
f:%	aFZ?8I
f::	@OLGMb
f:;	F2gJXE
f:?	9xU.S@
f:aan	BRDFaM
f:aangetekend	<CcI>E
f:aanslag	U>?JVO
f:aanslagnummer	GKHNIe
f:aanvraag	a;XF[1
f:aanvragen	LI>ZJR
f:aanwezig	DD4IaU
f:abbiamo	EaTF6S
f:abbonamento	DF6:?q
f:abbraccio	UM/ZPL
f:abbuchung	T6i<C?
f:aber	FHZa@D
f:abfahrt	dH8KF[
f:abgebucht	Bg]A>6
f:ablauf	:;UC&k
f:able	bIVA8I
f:ablesung	FIBKFd
f:abo	[DP=ZF
f:abona	/g1LDX
f:abonada	6>fNEH
f:abonado	GFEMJb
f:abonar	La4DAU
f:abone	EIGMLb
f:abonnement	6POW<Z
f:abonné	;[:I;Z
f:abono	]5V8XD
f:about	%F_<<i
f:above	N]OJ1Q
f:abrazo	2RFZ]I
f:abre	aG6I5V
f:abschlag	BC@MKd
f:absent	=JJW?a
f:acaba	9]DaT8
f:accept	;?AVSe
f:acces	2HRWOS
f:accident	<CaDGH
f:account	PgACCP
f:accredito	<8DLBl
f:accru	dC<IHC
f:acct	^KUM[>
f:accè	GJZK_@
f:achter	A>GB7i
f:acqua	RJTM>X
f:acquittée	:;YLI[
f:act	<LTMG]
f:action	RP;EC[
f:active	W[>HG>
f:actual	@C7Haa
f:ad	UELF:[
f:add	cW_G66
f:addebito	7i8a-P
f:added	aDPHEF
f:addres	4DhKCJ
f:adeyemi	?J<IEi
f:adjust	;F>LFn
f:admin	8DCMHr
f:administratie	K;UFAU
f:administration	DJFOIg
f:admission	bCAM?M
f:adult	AK>LMa
f:adulto	DI>Mk:
f:advance	/IQ[QO
f:advice	RN>O@c
f:af	1^I3EY
f:affect	9LJHaT
f:afraid	9I[_4P
f:afschrijv	<aQW4I
f:afspraak	>HUAVS
f:after	eJZ^>3
f:afterward	KFZ?7P
f:again	HEf@-O
f:against	FEgHL>
f:age	9LLY?_
f:agent	]A.J>a
f:agre	^F;GDP
f:agree	GF<B^T
f:agreement	aULE?G
f:agua	;B9E9q
f:ah	>FNX[D
f:ahead	=@XDC_
f:ahí	:Fd^=2
f:ai	?75>hR
f:aid	.5cG=K
f:akela	aI?K9W
f:akkoord	Z@FE_?
f:alarm	QIeFa6
f:alcuna	JAYN>U
f:alguien	EEBDp3
f:alguna	CI@?;i
f:all	H=9M@p
f:alla	1ap7%H
f:alle	ET[W;L
f:alleen	aYRV1I
f:allegato	o;;I>@
f:allen	[E2;f>
f:allo	OX_I>?
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DFgE;F
f:already	U8"A0y
f:als	j5KU3N
f:also	eYEZB@
f:altijd	D>J]EV
f:altri	RBGg>C
f:altro	B:ZG/]
f:alumno	O;]LGM
f:alway	aEAF>T
f:am	S9KLXK
f:amende	bI@LYA
f:amici	<^3^NI
f:ammesso	aF?JEI
f:anche	OKI8Fa
f:ancora	H=X:<d
f:ander	YPaHR8
f:anderen	]E8R/b
f:andernfall	]FQUN6
f:angeben	XEAM?R
f:anmeldung	IYAJc?
f:anneke	aLBCOE
f:anni	J:R9Q]
f:anno	KIVVX@
f:annual	k*H@KD
f:annuale	aB?DBV
f:annuelle	AEEV;e
f:annuler	BCUAdE
f:annullato	4DFH;n
f:annulée	//3IGz
f:annuo	;IdMMJ
f:année	2VJ8.d
f:another	GYaY<=
f:ans	SHH7QV
f:answer	.AQBZa
f:ante	d3GDg:
f:antelación	ASTE?S
f:anterior	L5>BLh
f:anticipación	CFeKHA
f:anticipato	HLNL@b
f:anticipo	IdOEDA
f:antrag	=@_:?R
f:anual	[6S>0N
f:anualidad	BEPA8_
f:anula	dR>KG?
f:anulada	5<3K:s
f:anybody	7GdD4U
f:anyone	U<C8SZ
f:apartment	PJ<D^V
f:aperta	F;GE?a
f:apk	?C;J6q
f:apologi	5CIMGn
f:appeal	J?SD/b
f:appear	SKIL>X
f:appel	TE@LBa
f:appli	ECeF2M
f:applicant	KNILLa
f:appointment	3D;CgO
f:approv	0F8K>x
f:apr	LF@KD]
f:april	>B=M?l
f:aprè	hI/a"U
f:aquí	aN?H9W
f:arbeid	>IVK>[
f:arbeit	NOAMJb
f:arbeitsprei	<FjH89
f:are	]KZWK;
f:area	WJZM]<
f:aren't	7HfKIL
f:around	5GtG3=
f:arrangement	A[aH?I
f:arrear	iT;HB<
f:arriv	6I<UWX
f:arriva	NL>UBa
f:arrival	KLBNBg
f:arrive	0O<^H[
f:art	(2QTTT
f:articl	DJDM4m
f:artikel	7<BTQa
f:as	L+2HYn
f:ascensor	=k2?JK
f:asegurado	EH_L?H
f:ashworth	IK@UHa
f:ask	KFP>SS
f:asked	>?BGbS
f:asking	?H7Jaa
f:assemblée	gAKNH;
f:assessment	;G5E7|
f:assicurata	WH<KH]
f:assicurazione	AaDI7H
f:assur	ZI_L?=
f:assurance	4^RC9Z
f:asunto	BB:K:t
f:así	Z>YJCI
f:atención	?E6B=m
f:atentamente	CH(0Rj
f:atiende	<JBXCb
f:att	s<4H8/
f:attach	]<5HDR
f:attend	-ADAV^
f:attestation	=ZRLHQ
f:attivo	[B0OGY
f:attract	lE0DQ.
f:auch	[.b0Y5
f:aucun	NL^41P
f:aucune	O]>FFO
f:auf	WNaR+D
f:auftrag	HB>D9h
f:aura	X@JFbB
f:aus	?H,/Iv
f:ausgenommen	:GX>:]
f:aussi	UIELi7
f:australia	KNCOEc
f:author	BM>MOY
f:authority	EAgIEK
f:auto	DNB4hP
f:automatically	b:BR@S
f:automatico	*c[7UG
f:automatique	>i>?aI
f:automatiquement	E]CJ@Y
f:automatisch	IWI2+^
f:automatische	7gHY6G
f:automática	7TGC<b
f:automático	:r2KI8
f:autopay	CaCK:Q
f:autre	dOc=B5
f:aux	ENR=XQ
f:außer	CESDh:
f:available	bX?^P5
f:avant	1YR=aF
f:avec	a'QZEK
f:avere	=XPY8O
f:avez	9V^:2R
f:avis	hV=a5>
f:avise	DR>L?d
f:aviso	ZK;a2M
f:avoid	ad>E>;
f:avviso	p<P?6;
f:avíseno	=Q;C_M
f:award	6KCOHo
f:away	PJjL@D
f:años	<NR2WR
f:b	BPHG"n
f:bacheca	^BaCR4
f:back	UFLJ;X
f:bad	CLZL7d
f:badge	;C_JEK
f:badkamer	PF@NIW
f:bag	:GcL3D
f:bail	^_Z?.5
f:bailiff	MMNM?W
f:baja	5Z:TSY
f:bal	<FgNM<
f:balanc	dGELLB
f:balance	DBNOHa
f:balie	=?JG6l
f:ball	VJ9BaE
f:banca	KV5A5f
f:bancaria	-sGD;A
f:banco	WZY^H1
f:bancontact	75<L@s
f:band	DKKM@g
f:bank	XV3HCY
f:banque	NaWLK@
f:bar	P5^1XA
f:barca	>CQK9a
f:barn	8H7JaP
f:base	<FALBm
f:basic	6GTLJ[
f:basta	9_TZ:@
f:battery	MLeNJ=
f:bay	KESG5U
f:baz	aF;D:H
f:beantragen	ZLeIV6
f:beantragt	=_^LL:
f:because	C3a[9M
f:bed	I@VH3[
f:bedankt	KFBK>e
f:bedrag	VL'AGV
f:been	KN@>Q]
f:beforehand	8Oc?;N
f:begin	q>7F7N
f:beginnt	;KW@9h
f:begint	9F6E^c
f:beglichen	3?dH>T
f:behalten	=C]a;P
f:behandlung	IKGMDh
f:bei	V>ML]D
f:beide	8FBLHm
f:beim	W@_ZR*
f:being	fK:B0T
f:beitrag	[SJU-J
f:beiträge	?D2c7b
f:bel	HF6]D]
f:beleg	aCRKHE
f:bell	5UZI4W
f:bellen	n?G[=3
f:below	6BOGW[
f:belt	XC;JFQ
f:ben	O>NGQL
f:bene	<ABZ5d
f:benefit	#[2@8q
f:bent	a1H@aF
f:bereit	d<G?2X
f:bericht	-REUWV
f:beroep	_GBL@R
f:berth	c@RFM@
f:bescheid	IB5D<s
f:besoin	:CSUKV
f:best	ME.?Xa
f:beste	3R1C5r
f:besteht	aZWDI.
f:bestellt	NO;c=E
f:besten	IKGMHb
f:betaal	V<K_:F
f:betaald	F41>Za
f:betaalt	H2CaYK
f:betaalwijze	4m<KM5
f:betal	_06HBZ
f:betalen	JC,B5r
f:betalingskenmerk	e^HA:6
f:betrag	FF=P4g
f:betreft	Q?3H>q
f:betrifft	DJ8KJi
f:beträge	dFEMHA
f:beträgt	HLY@RM
f:better	RIfG>=
f:between	+V*AY[
f:beurt	_ECI8N
f:bewij	==WIYM
f:beyond	>JbK>H
f:bezahlt	B6Q<Q[
f:bezwaar	WS?C5[
f:bici	QID?>a
f:bien	^E?9GW
f:bientôt	2R8b3b
f:big	6EJ>cH
f:bij	d"NABS
f:bijdrage	XS7XFF
f:bike	AKDN;i
f:bill	PA>IEa
f:billet	@IOM;k
f:bin	GC8JW_
f:binnen	J->QJd
f:bins	bHGJ[:
f:biscuit	>JTF[I
f:bise	@HB@ZW
f:bisher	7>EPZa
f:bist	<Y_=?H
f:bit	<JTMZJ
f:bite	fCAK=G
f:bitte	XLT-QK
f:bizum	a>:GFP
f:black	3I1BiD
f:bleiben	4=>[7j
f:bleibt	dRDMHA
f:blijft	X4eUA:
f:blijven	@>oE:A
f:bloccato	CEiI[>
f:blood	>ETK8[
f:boat	jZMLC0
f:boete	:9FAPl
f:boiler	4DO9Sa
f:boise	GLFMGa
f:bollettino	n5LG<;
f:bollo	;HPJ_G
f:bon	@^N8l0
f:bond	a@?BVN
f:bonifico	_'QB;O
f:bonjour	9CB@=m
f:bonne	5@P>Pf
f:bono	N?KH<d
f:book	<9:=wG
f:booking	GMaN>D
f:boot	WI[HV=
f:borrow	:IHI[W
f:both	/C8K]]
f:bowl	HL=K=i
f:box	7V4cC_
f:boxe	@XIH6^
f:boy	JLIOEf
f:bpay	l<GK::
f:brand	]JFD>Z
f:brandt	>M=LYa
f:brauchen	,b[?TH
f:break	MGbU1F
f:brengen	MMIMFa
f:bring	C=?FaX
f:bringen	GNZN>S
f:british	eaNJH2
f:broadband	]J@K@P
f:brother	=LFMWS
f:brought	@EZL>R
f:brut	JE>NLj
f:brutto	KLAMKc
f:btw	?UAE:d
f:buchen	@7[@=Z
f:building	NObOO>
f:buiten	@D9IXV
f:bulletin	_7BV7H
f:buon	?I@OgB
f:buone	>a4XPS
f:bureau	4E34i[
f:burn	VF4E;d
f:bus	DG7AYa
f:buse	INDM;h
f:busines	dB3[0G
f:busta	kMCBE6
f:but	^>RDLF
f:buy	M@[FUK
f:büro	U;a?2P
f:c	A]W<*X
f:c'est	@M<gJL
f:c'è	:Q8EeN
f:ca	7D4?'~
f:cabin	aJAL^6
f:cada	A9*]Tb
f:cadeau	YaUa56
f:caduca	ADLLAk
f:café	<K7BLa
f:caisse	W<PGSL
f:caja	(O_LSU
f:cajero	X]INM;
f:cake	<B;IgG
f:calendar	6EaIHQ
f:calendario	SIdA<=
f:call	8PLAgJ
f:cambia	R7@7YW
f:cambio	:Z7FYU
f:came	NB@IXR
f:can	9[T:LZ
f:can't	:5gba,
f:cancel	OmLUm"
f:cancelación	UWP[j*
f:cancelada	8==NKk
f:cancelar	F]SI];
f:cancell	T4)=1p
f:cancellation	VA.Yk3
f:cannot	Q<cA[6
f:canone	K2^VU?
f:capital	5;[LHd
f:car	:AnA9I
f:caravan	AHaZ8E
f:card	ZDaKV;
f:care	1@aJ=a
f:carer	FJaM<I
f:cargará	EB:GIi
f:cargo	MkG31J
f:carico	QZ4H]>
f:carnaval	8X=K7d
f:carnevale	J@C^^>
f:caro	>B8WMa
f:carpet	BMBKBe
f:carri	L4C4eT
f:carry	6J[SUC
f:cars	>E6I4p
f:carta	M%kR;@
f:carte	9=cb.E
f:cas	SZHYU<
f:casa	(4REx/
f:case	?IH?>i
f:cash	ePM;Q<
f:caso	cVB<PB
f:cassa	IKELBf
f:cassetta	_CZB<;
f:cat	ELGLCa
f:caus	?YCKGa
f:ce	CKUa>S
f:cela	@GED>f
f:cent	E?eF9A
f:centre	X=QV[:
f:centro	3Fi=H>
f:certificat	GB_?3S
f:certificate	CLa=?O
f:certify	DI;KCn
f:cette	R;UZ@J
f:chair	dGIKDF
f:chambre	FGX?/m
f:chance	EHZKa?
f:chang	DVJD9]
f:change	BO^39Z
f:changement	;^?H:i
f:chaque	NTaY=:
f:charg	LVXE<Q
f:chat	HC;HRa
f:che	E]aRI=
f:check	a/J<j<
f:cheer	=B.QJj
f:chequ	tFCG=1
f:cheque	^ME@3P
f:cher	;C/J:{
f:chez	M@bAV>
f:chf	>K]M9T
f:chi	hNXKV0
f:chiamate	:E^KEJ
f:chiavi	MCb@:K
f:child	LD2CCo
f:child's	eIHOB@
f:chiusa	KG;;4j
f:chiuso	;[=<aK
f:choisi	cM7JJF
f:choose	4:nFK=
f:christma	*F>I/~
f:church	MNENHb
f:chèque	l%V<_5
f:chère	<@7H<q
f:ci	5dO&WN
f:ciao	M?6;4o
f:cierra	]I>H>Y
f:cinco	9[WHWF
f:cita	6CWG/c
f:city	]L[LI@
f:claim	IUVC'^
f:claimant	DMENJf
f:clas	U5a<W=
f:class	aGYI;E
f:clean	SEII:T
f:clear	9<ZDUW
f:clerk	TD:K;a
f:client	C?NACj
f:cliente	D]A=0Y
f:clinic	O@4BIb
f:clos	M1VNFY
f:close	R[QD4M
f:club	^8;U?V
f:cláusula	<WcDC=
f:clés	CJaJAG
f:cm	BFDI8n
f:co	[>_E?=
f:coach	0F6HNd
f:cobertura	U[SE<F
f:cobra	AE9JCm
f:cobrado	%34JH{
f:cobranza	ZF8D:^
f:cobro	8<?]Ha
f:coche	DDSG@W
f:cod	DI;YCh
f:code	cANSU@
f:codice	R=SGZG
f:coffee	=EOIaG
f:coin	OZIL@T
f:cold	]L:GXQ
f:coli	MKEY8a
f:colin	UJAK@Y
f:collect	)USAIe
f:collecte	?KAG[W
f:collection	YG]G>G
f:college	SGeH<>
f:comandante	FNDGDb
f:comedor	;C6L6t
f:coming	E<Ca]J
f:comité	SDaG[?
f:comme	S6cD>G
f:comment	GI:JeC
f:committee	JBB>aT
f:communication	s=6D>1
f:como	EMYU)R
f:company	?SaHUI
f:complaint	KN<LKf
f:complete	GLcL@E
f:compost	IL<BEa
f:compresa	BCNIh9
f:compreso	DKN^?K
f:compri	9E[F<c
f:compte	N^=4NQ
f:computer	@NbHDA
f:comunale	F:IITY
f:comune	OXA:7]
f:comunidad	n24H[>
f:concepto	a>6A<P
f:concern	ME7LBe
f:concerne	DIBNHj
f:concert	aDRI:P
f:concession	88VI:h
f:concessione	DK8O>e
f:condition	3;^BJW
f:condizioni	V@4ZAa
f:condominio	g>EIA<
f:confirm	4G=K>s
f:confirmation	AG>LBl
f:conforme	6UQE9_
f:congé	>DjHBC
f:consegna	?_b@?<
f:conseil	@L?N5o
f:consommation	8aJTEV
f:consulta	=aWEDQ
f:consumi	HL?M@h
f:consumo	<NBJ]S
f:consumption	INHOId
f:contact	<@=FVa
f:container	dJCIAP
f:contant	2F?IHs
f:contanti	QBL<6X
f:contatore	CJ7J7s
f:content	aaaL<6
f:continu	CKFGFa
f:continue	)Wdl53
f:continuer	IGcMLD
f:conto	Ev/R-:
f:contract	:U>VQV
f:contrario	pDF@T*
f:contrato	^IT;1R
f:contratto	BS>T/i
f:contributie	BMERKa
f:contribution	1IHM_V
f:contro	aGCLGE
f:contrôle	;F=F@n
f:convient	>D]I?Q
f:copi	WBSI5V
f:copia	6TiHK>
f:copie	XE:L^G
f:copy	FRKB.c
f:cordial	5Y:CXZ
f:cordiale	@BDaQN
f:cordiali	8@T]ZD
f:cordialmente	=<8A<s
f:corner	@MXL9W
f:correo	8WV]7L
f:corso	3QB>5m
f:corte	q<XII/
f:cosa	5UWRWB
f:cost	J>QaMN
f:costo	7Aa:7W
f:costume	eJ<I@U
f:cotisation	12[^9M
f:couch	IK@JDb
f:could	O>QEWL
f:council	1BZG6a
f:count	WYRS7E
f:counter	^X5EaC
f:county	AGNI>b
f:coupon	jA>J6T
f:courrier	>HLQ]G
f:course	ZD[E'J
f:court	[CCC/]
f:cover	jPV8*>
f:coverage	FCbB;O
f:cr	BILOJf
f:credit	9==PLn
f:credito	d^=J@?
f:cross	QDED9a
f:crown	aC]GS=
f:crédit	HKALJe
f:cualquier	SSJ?8S
f:cuatro	9ILEXV
f:cubre	7AYC5a
f:cucina	FM>MHd
f:cuenta	Rj86-G
f:cuota	S[E?]E
f:current	1^LPEV
f:curso	9ZYK@J
f:customer	H;OAQX
f:cut	4DUF:_
f:côté	JBPO9R
f:d	D3G:%s
f:d'année	<?a;]E
f:d'assurance	SZ@JDM
f:d'avance	FKaF>N
f:d'ici	>9E8YY
f:d'identité	>JGDZN
f:d'un	R:Y@a<
f:d'une	QES@8X
f:d'été	LLYMc:
f:d'être	>E@I9l
f:da	?FeKYE
f:daar	?=QA.j
f:daarna	OMRMa>
f:daarvoor	EXdLB9
f:dabei	aFB_9D
f:dafür	QRL;<V
f:dag	K=E>Ff
f:dagen	'XS8FX
f:dagvaarden	VF@IHU
f:dahin	i=PK@=
f:daily	_HdJH4
f:dal	EWQT5R
f:dalla	T6D_7V
f:dalle	SDEI4d
f:dan	U8oZ]"
f:danach	SB]_'?
f:dank	_.5D<V
f:danke	NUNB0a
f:danken	Sb8K@K
f:dankend	:=CIAn
f:dann	N9qV53
f:daran	aF;_@D
f:dare	aB^JE:
f:dass	a@GD@W
f:dat	W@LI:[
f:data	NLTX2I
f:date	U;GKUT
f:dated	JJ2G>q
f:dati	:KEHbU
f:dato	NCWI<P
f:datum	M?_F=N
f:dauert	JGYC@P
f:days	LSXa*P
f:deadline	5@FNGo
f:deal	AL7MAm
f:dealer	LOaMJA
f:dear	%71@_d
f:death	?I6MHq
f:debe	:::TaO
f:debit	5{5O/M
f:debt	oK7J9:
f:december	a0OEBM
f:decision	OF>JYN
f:declan	_D==:a
f:declaración	6A<]>e
f:decorso	MI_@<A
f:deduct	Qa4HGK
f:deductible	<IhKIB
f:deduction	FA;KJf
f:deel	Ve9I:4
f:default	aBAMMD
f:dei	U<1^EQ
f:dein	9YNB2^
f:deine	=E>JJi
f:deinen	eD7Bb3
f:dejar	EJYaX7
f:deje	V]8EX?
f:del	]V@G;W
f:delay	UJ<K3h
f:delen	[E>HUJ
f:delinquent	iIMNN7
f:deliver	GT,L=r
f:delivery	TF6JHY
f:delle	*7H9Tn
f:delà	eEaQ57
f:demande	[6QSNG
f:demander	AGKF8e
f:demandé	C?D6Tb
f:demeure	JC@KHb
f:denken	7YAM?Z
f:dentro	@I=[TP
f:departamento	CLBEgC
f:department	9IWJ]Q
f:departure	9E:LaI
f:deposit	.9>>Vi
f:deposito	XBTJ<J
f:depot	UI<Hb>
f:depui	GRaCd6
f:depósito	9@WH@V
f:dernier	]@Z>6H
f:dernière	<d:LWF
f:derrama	Rk6D:5
f:des	>;@OaY
f:description	TI;LD_
f:descrizione	H@ELIf
f:descuento	Ma8G>H
f:desde	P9bO'P
f:desea	:LNZVI
f:desk	JQkT.<
f:despué	RPbUa&
f:detail	W?bFQA
f:deuda	Y@.C>X
f:deurwaarder	VG=KEV
f:deux	TMc7=F
f:deuxième	2F^Y5M
f:deve	"L7WSd
f:devengado	<HRLBZ
f:devez	LB=JbJ
f:devi	8UXT5U
f:devolución	R7bFEF
f:devuelto	56<D_O
f:dhr	IKDOKb
f:di	BN[3YN
f:dica	FDZL?R
f:dice	M=eN9E
f:dicembre	4AaMGa
f:dicha	FIIMKa
f:dicht	>F3@Ra
f:diciembre	g50H;N
f:didn't	AFBMAj
f:die	FOkF3O
f:dieci	VI>I?c
f:dienst	DKGMKe
f:dienstag	VKZIX>
f:diese	SHGA;Z
f:diesem	]?YAa9
f:dieser	OK1Z<a
f:diez	GKaI@N
f:difetto	mL8EC:
f:difference	JNEOLb
f:diffida	BF>K@m
f:diga	4aVE]:
f:digital	;GL];U
f:dikke	@@<AUX
f:dinner	2EVHc>
f:dios	VB;C<a
f:dir	CJUJ:_
f:dire	@TLZ0Y
f:dirección	?AXHAV
f:direct	?}"N2G
f:diretto	La0<@R
f:diritto	SBUE>T
f:dis	EUQE@U
f:discharg	aJ<FDS
f:discharge	JM@OFg
f:discount	<WCH]R
f:disdetta	8I_BHO
f:display	7;lHB>
f:disregard	AN:NMm
f:distinti	RLa<F?
f:district	DGCI=g
f:dit	QY*8EV
f:diversion	FK:IPa
f:dix	VEPH>U
f:dl	EG@NDh
f:dni	DDhB]5
f:do	.PGUPa
f:doce	@Je^<3
f:doch	9[a>W:
f:dock	INGNAd
f:doctor	OCnI7<
f:document	T9DGAa
f:documento	a@?H9R
f:dodici	@HG^RH
f:doen	0LOPWV
f:does	?Pfb2F
f:doesn't	N<QQFX
f:doet	^=a?X3
f:dog	>BdKWC
f:dogs	6MHM^M
f:doing	@LXM[D
f:doit	[@YEGG
f:dollar	DR8NGa
f:domiciliación	PfC=I8
f:domiciliado	Aj?GCE
f:domiciliation	FdH@>B
f:domiciliazione	8m;MH6
f:domicilio	CARa>K
f:domiciliër	9c3V;T
f:don	eASE^2
f:don't	?LeVM@
f:donc	A;?B<s
f:donderdag	=GBK8n
f:done	K>>R_O
f:donne	QJ[K<Q
f:donné	CGeAHB
f:door	1aIX<U
f:dopo	JHQo4@
f:dos	E?[IVO
f:dose	7DCJVX
f:dossier	P8H?4c
f:dott	SEFK7b
f:double	>L@NaL
f:douze	ECKT@[
f:dovrà	OKFNa@
f:dovuto	0]/X1_
f:down	3]]CLQ
f:dr	-A1C-~
f:draft	_[ENG?
f:drei	S<aaM5
f:drie	/OZ6(^
f:drink	BJBGRa
f:drip	>MFMHg
f:driv	T=bG1C
f:drive	MAfEZ:
f:driver	bD0FRR
f:droit	;LZJGP
f:drop	O?7EaP
f:due	a;DRMQ
f:dues	UK<LBa
f:dura	4Z5AY[
f:duración	<E[H:^
f:durante	>DN]CL
f:durata	XB"<=t
f:durch	ZV3C7F
f:during	7MBa<_
f:durée	>DVDRN
f:dus	/Y9:YW
f:duty	VHW@8M
f:dwell	KMaLLB
f:dès	Z:IMWB
f:débit	PePE<4
f:débito	@fZ?V2
f:débité	=]9^>D
f:décembre	a7CMAR
f:défaut	iAa]8.
f:déjà	dDZC=:
f:délai	Z;RUR:
f:démarche	6UBJId
f:départ	OUWD7U
f:días	(EZSSO
f:dû	@<WIDb
f:dürfen	>KFLHg
f:e	R:UKZF
f:each	iBR9]8
f:earlier	6GrF9A
f:early	0:7c[X
f:easter	<SiE/O
f:easy	FLSCf9
f:eat	>AaJ0M
f:een	CWPX/W
f:eens	BV==T[
f:eerder	>@a<AR
f:eerste	^:Pa,D
f:eet	HLAaUC
f:efectivo	C83J?h
f:efecto	UF9_?K
f:eft	]E>JDK
f:eigen	=VTH]O
f:eight	9]UJ[?
f:ein	SF]X9E
f:eind	KLFNAg
f:einddatum	ECGE8j
f:einde	YC2G0d
f:eindigt	Z_6EY5
f:eine	Z6f1@C
f:einem	AEY?AS
f:einen	_:GIEO
f:einer	T=W=WI
f:einfach	,?bbX@
f:eingang	a[7BYC
f:eingegangen	aA=M;K
f:eingezogen	7fBCGT
f:einkommensteuer	DHCMIf
f:einmal	L>eW@D
f:einmalig	@?aMDF
f:eintritt	HJ:MDl
f:einwendungen	JIKJDa
f:electricity	]>YKAG
f:eleven	<JV?7b
f:ella	1@YHM]
f:elle	QLHR,b
f:else	>KLUTU
f:eltern	BC5F_Q
f:email	%N=MTi
f:emergency	<MSMZK
f:emissione	aFJHGE
f:empieza	TGaC;G
f:employee	FL7MKj
f:employment	?LaHAP
f:empty	2KjLR=
f:en	L[a@N@
f:enclos	Y:[M<N
f:encore	ADDI<i
f:end	FNTG/a
f:ende	:AK_NP
f:ended	<SYZW<
f:endet	/nR4PK
f:ends	_9@:i>
f:energia	@HTLEV
f:energy	>aACN_
f:enero	*C/;3|
f:enfant	LF2XXN
f:engineer	.=ODST
f:enjoy	BFF[f;
f:enkel	WCRJ@M
f:enough	QhVH:2
f:enroll	^A6JBf
f:enrolment	eF>KCA
f:ensuite	X8q0V,
f:enter	8IEK>n
f:entfällt	U7PF7e
f:entidad	dE;EDF
f:entiende	=EMa>R
f:entonc	29i>1R
f:entra	7CBKHl
f:entre	3>aRJN
f:entrega	:H]BRL
f:entri	KJcHb1
f:entrichtet	AM]E<R
f:entro	KL>I[S
f:entry	/ETHVU
f:entrée	@L<J<l
f:entstehen	XCTI<L
f:envelope	OE9GRZ
f:environ	dE?J=B
f:equipo	TXF6KT
f:era	QCPI<V
f:eras	EKpI94
f:erfolgt	RAdU<<
f:erhalten	/CTDKi
f:erheben	JKJJFa
f:erhoben	_G>LJJ
f:erhöht	KF?[AW
f:erledigt	=JAGaH
f:erneuert	JKaDEC
f:erneuerung	GV?SFY
f:erop	K;Ja8I
f:erreur	>F;I8o
f:erstattet	LO@[IU
f:erstattung	X:<LAX
f:erste	iBJE<F
f:ervoor	DDEHAc
f:erwachsene	<RSJUI
f:es	LSP4KV
f:esa	QabWG2
f:escrito	:aJO>X
f:ese	K+oGJ>
f:esos	6Z2>^[
f:espace	;bH[D>
f:esporre	/AhMJG
f:essere	1TKDmC
f:esta	JZT?XC
f:este	VYBc.G
f:estimado	W9DE?a
f:está	eX=?3H
f:et	UCUQ?P
f:euer	FKAN9j
f:eur	Z5G<CX
f:euro	K7OZCW
f:even	N)VWEQ
f:event	EL@MFi
f:ever	BK@GRa
f:every	U:O8cA
f:everybody	YV5FIK
f:everyone	2aRFPV
f:everyth	^H>APV
f:exam	eG/KS?
f:examen	OIaF=G
f:examination	^H?G2N
f:example	@7O?C_
f:exces	@ITLHR
f:exchange	6H^K@X
f:excl	KMjMB<
f:excus	DOCN?g
f:exigible	CMHNNa
f:exit	6BVY>T
f:expect	2DBKHn
f:expir	KO6DeR
f:expiration	?ESK?]
f:expire	LXYI7K
f:expiry	8FPIDh
f:explain	BNGKCg
f:extend	8EJ;7c
f:extension	Z^?BDZ
f:extra	ROSC;S
f:extract	C[=KRU
f:f	S3>AhF
f:fa	V<a:[;
f:face	aL8H?Q
f:factura	[7B?PW
f:facturé	6C9E^R
f:factuur	P8LG:]
f:fahren	CW;IZL
f:fahrt	XHBF;[
f:fail	eHSI<B
f:fair	FMSZ;_
f:faire	1WHKA]
f:fait	^3a;]7
f:fall	cI@1YF
f:fallen	ZJ:CFc
f:falta	K_aFA@
f:fam	EHJMFe
f:famili	fG^EH3
f:familie	AH<MCi
f:famille	l:MIH6
f:family	3?=IjA
f:fancy	SDcM@A
f:far	SI;LDf
f:fare	4[@VB]
f:faschingsdienstag	IMBLKa
f:fascia	KMANMb
f:fase	JLIOJb
f:fast	:J[GPS
f:fattura	N(M<4d
f:fatture	VF@GaH
f:fault	CKPL>^
f:faut	AK[La=
f:faute	GK@LIe
f:favor	d52CbG
f:favorable	BD9L@l
f:favore	NF>XaC
f:febbraio	aCLD>I
f:febrero	O;UDFV
f:februar	CHTd:F
f:fecha	HIJ^2S
f:fee	R@4LR]
f:fees	O=@UH^
f:feet	9IZHaD
f:feliz	GB@FcH
f:female	@LDNIe
f:ferie	:ICMKm
f:ferien	]A?CHQ
f:ferme	[L@H@U
f:fermo	aJaD@B
f:fermé	<HW@_F
f:fermée	GJEM@f
f:fest	IC4JBn
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	U[WF9B
f:fibre	9ICBXi
f:field	FFNJ>^
f:figura	EJE?Gf
f:figure	ML=_DK
f:file	XTUAY;
f:fill	&EaB=h
f:fin	IWC;)a
f:finale	F5;HaP
f:finance	c<XJ<A
f:financial	cIBI>A
f:finca	W^AK]8
f:find	>BEIRg
f:fine	[;@K6a
f:finger	Ca<MCV
f:finisce	8D5XYW
f:finish	a@cF3<
f:fino	G?YNSL
f:firm	RLWLa:
f:firma	9aTHYC
f:firmato	BHTL9]
f:first	]5aAP>
f:fissata	GXZNH>
f:fit	bJ>J?P
f:five	KZ[?a8
f:fix	_D6J8Q
f:fixe	@[PKCK
f:fixed	2Z2G9n
f:flat	VE2Gj?
f:flight	aGLHY?
f:floor	<QKLZO
f:flower	?LAJ8k
f:fois	eJM=T@
f:folk	RNB^?O
f:follow	n=OAO=
f:fond	U9GF2^
f:food	h>?AU6
f:force	SX7J8N
f:forfait	]CeI@9
f:forget	:L]ECM
f:form	7@U=U]
f:forma	<fJQEB
f:formule	@BAGTb
f:fort	>M_A:R
f:fortnight	@MWNAY
f:forty	;MXJ5c
f:forward	:E>LBo
f:foto	LUL<WL
f:found	9<cG7X
f:four	Z>PCSE
f:fr	NRPNa@
f:fragen	6a=D=^
f:frai	?*YMcI
f:frame	aIlCR,
f:frau	AC2H;v
f:free	?2KKKb
f:freitag	;FUEe=
f:fresh	8H^KFY
f:freundliche	WGaNT>
f:freundlichen	N_8L4U
f:fri	7E1E]Y
f:friday	n@BC6G
f:fridge	=KCN=h
f:friend	:JaM@V
f:frist	1<cHVI
f:fristlo	dG@EBC
f:front	IQcU2@
f:frontscheibe	CHbBKJ
f:ft	TGAM>a
f:fuel	?I]K?O
f:full	/-RKSf
f:función	CF@IUV
f:further	X7@Q5[
f:fällig	S?/H@a
f:fälligkeitstag	=^IKFO
f:fällt	CFLJIa
f:fête	=aWJ7I
f:für	8]_QMG
f:fürs	7_:HLa
f:g	@TSA+_
f:gaan	V>fS.D
f:gaat	YPK@LM
f:galette	[H4a5Q
f:game	SLZK3O
f:gap	JNkOM5
f:garage	aCCW<M
f:garantie	E9IA4m
f:garantía	QSW:b<
f:garanzia	CF4F7p
f:garden	_Q6F?L
f:garder	A8cC8L
f:gas	P_=ROI
f:gasto	D/aG]F
f:gate	aMZCP=
f:gave	Q]@EFU
f:gb	;Ol><D
f:ge	AGXU5T
f:geachte	AF=LDo
f:geben	h9-CUM
f:gebruik	aG@E>^
f:gebühr	L>e;P=
f:geehrte	CH@KCh
f:geehrter	@H?KDi
f:gefragt	CH?K?k
f:gegen	aC:E?U
f:gehen	JL8VCg
f:geht	a>H-MV
f:gekündigt	BA]:AQ
f:geld	E:)=_Z
f:geldig	IB;HT]
f:geldt	^M[S3:
f:gelieve	a:AKXA
f:gemeinde	FMAMEd
f:general	6GX:C]
f:gennaio	ICBI?g
f:gent	ZC4=RR
f:gentile	&LA<Lp
f:genügt	=B[Wa7
f:geplaatst	CC:aDV
f:gern	@CcOBI
f:gesamtbetrag	r39LF3
f:geschlossen	QM3X/^
f:gesloten	RVW]9@
f:gesperrt	@FJA-e
f:gestructureerde	dEHJE>
f:get	@D_C5]
f:gets	HBUCeA
f:geven	;C:K[a
f:gewohnt	BG;MBk
f:gewone	^CN^<4
f:gewoon	8AfaCB
f:giada	KLCM@d
f:gift	1BUI6]
f:gilt	<C@d1X
f:gino	dKC>0W
f:giorni	IWLP=U
f:giorno	,3]:+a
f:giovedì	5YTC7[
f:girokonto	1]_B=N
f:give	,Xb@5X
f:given	OBcX/@
f:giving	9ZOIZE
f:già	C=fCc5
f:glas	]HdL]/
f:glass	AL9Lk=
f:gli	N>EZKT
f:glov	CMDLdA
f:gmbh	NZ1J:L
f:go	aH[2CD
f:god	8JIKFj
f:goed	C].APU
f:goes	Y0QPRG
f:going	M=a@LH
f:gold	?X@^AL
f:gone	8^SaBF
f:got	VBaHT>
f:graag	;ZdG0E
f:grab	8?[<9V
f:grace	f:KGC=
f:gracia	i=DE'W
f:grant	IEHE-n
f:grati	#2TWWS
f:gratuita	_I:Fi6
f:gratuite	AGCDbG
f:gratuitement	EUaG]9
f:gratuito	4<SHdA
f:grazie	j2@=NF
f:green	_BBb-T
f:groet	OMU]3N
f:groeten	3<JV*i
f:groetj	WTWM@I
f:gros	DA(]1n
f:ground	EKaL:V
f:group	>L@KQa
f:grund	LBJH6o
f:grundgebühr	V4FIGR
f:grupo	C?SDaH
f:gruß	_@N<QB
f:grüsse	RHaL6M
f:grüße	.SUF_D
f:grüßen	Q^:K;Q
f:gst	FL>M8l
f:gto	?F<MCj
f:guarante	I[_IL5
f:guarantee	7CAF=n
f:guard	[L@KGN
f:guardamo	AJBEaE
f:guest	6a3F[G
f:guichet	SA]HX=
f:gut	9GSAN[
f:gute	aDCS2R
f:guten	>BLF<f
f:guthaben	QA=KIX
f:gym	>aIK@L
f:générale	iCDKA;
f:gültig	4]_C2J
f:h	]J@?NP
f:ha	TZ7@)g
f:haar	GJCLf=
f:habe	a;>BAX
f:haben	ICIGDb
f:haber	HF_<n+
f:habitual	@B[MGS
f:habrá	G@aBGG
f:hace	RYMa8>
f:hacer	FZ>;2b
f:hacerlo	_HINY2
f:had	/T0>_b
f:haga	XR[V<:
f:hai	;fWH=B
f:hal	AG=DRX
f:halen	Ha?K@F
f:half	IEHMaL
f:hall	DY*>_Q
f:halle	Ra<IBP
f:hallo	7C-H8y
f:halten	RJ@J>b
f:hand	f9a;C<
f:hanno	?N7IWa
f:happen	BPaD=I
f:happy	+IRWCd
f:hard	jG5Y;=
f:hartelijk	e:=ICC
f:hartelijke	1Ce^/8
f:has	MYKO=U
f:hast	;T>G;h
f:hasta	3RMEVY
f:hat	]="VaU
f:haus	@GSG9b
f:hausrat	6i;HFE
f:haven't	ZC/FVa
f:having	BJFNJb
f:hay	H9>aRS
f:he	[@QCWB
f:he'll	4C?IQh
f:he's	7JaI=a
f:head	VJOI1a
f:health	J6ODJ]
f:hear	AO=adH
f:heat	GA1H]Y
f:hebben	<=IEZS
f:hebt	/fUS]8
f:heeft	K/><,t
f:heer	=?4G<u
f:heft	HMaW9V
f:heizung	EO:LVa
f:held	PPj<R7
f:hele	aD8Z6U
f:helft	@YEMHW
f:hello	FC^D4J
f:hem	7@d7b;
f:hemo	1XL9YS
f:her	NAR>^H
f:here	]:K9LL
f:herinner	FCBa@X
f:herr	c=S?,L
f:herzlich	8D;A^Z
f:herzliche	4;R?aF
f:het	FL]:BZ
f:heur	]?8DRQ
f:heure	SF6@i:
f:heute	EK[=>^
f:hi	55.=iB
f:hier	JJ[E:X
f:hieronder	?J]G,_
f:hiervoor	V^VHC:
f:high	[LZMZ=
f:hij	1WY]Y;
f:hill	WMCH<]
f:him	YF6Eq7
f:hinter	?GdARH
f:hire	3GXIWQ
f:ho	R:SEXI
f:hochachtungsvoll	UK<FTQ
f:hoeft	=P6D4p
f:hola	AB4G;s
f:hold	ZSM>GI
f:holder	EDaIWD
f:holiday	Bc=AQT
f:home	B9I;]S
f:hon	gEUFI7
f:honorair	>YGI=_
f:hoogachtend	?@ZBSL
f:hope	;LZa=a
f:hora	%U@5q8
f:horen	9HSa7>
f:hors	CIDNNe
f:hotel	JLTJ?Z
f:houden	-XYa.F
f:houdt	@CaA=K
f:hour	JCDCMa
f:hous	:IYMCT
f:house	OOHC,_
f:how	Bc3EMP
f:hoy	DH;JFj
f:hr	/WaF8V
f:hrs	8F8KAv
f:ht	CDaNGG
f:hu	_H=K@O
f:hurry	cLAMJA
f:hut	CKEKcD
f:huur	O?GUNV
f:huurder	IGRK_=
f:hängt	<KVJ?]
f:höhe	CIGJ>i
f:hören	FXOb?8
f:i'd	YDVE=H
f:i'll	LF4CPi
f:i'm	-CaY;f
f:i've	KDXFc<
f:iban	ag?D:/
f:ich	JKOH9^
f:id	2i^<U8
f:identification	=MgKM>
f:iemand	AKa?QQ
f:iets	>bXKNC
f:if	pRRLM0
f:igiene	GY?YEO
f:igual	2UR>7W
f:ihn	=?c:HL
f:ihre	MTEA<a
f:ihrem	1e+G;a
f:ihren	YWS98P
f:ihrer	>X]C6P
f:ii	FT@NIZ
f:iii	][LNL7
f:ik	Q>HSUI
f:ils	ULXLa=
f:im	6cMRGL
f:immer	7YUD:]
f:importe	K69S;l
f:importo	aI>>*U
f:in	PLWI_;
f:incasso	Ed&O7Q
f:inchangé	a@RT:L
f:incl	ZF9IEQ
f:includ	Q^jCH5
f:incluido	>IaaE;
f:income	SJ2F8i
f:increase	8B@MLm
f:indeterminato	FLAKJb
f:indicando	i<KML;
f:indienen	Z@?H;[
f:info	QcS?:.
f:information	"7;A+~
f:ingrese	8GINIk
f:ingreso	a*bE6F
f:inicial	:J]NHJ
f:innerhalb	P@1?Oc
f:innert	Ja:G]F
f:inscription	BA9JaM
f:inside	EKYJ?M
f:inspect	DJSA=b
f:inspection	cHUKGD
f:inspector	=IdH=G
f:installation	?FBE=j
f:installment	iILML<
f:instalment	Y0:EBa
f:instead	7Fc=3]
f:instruction	5AMK?i
f:insur	<EPW?W
f:insurance	1VeEYF
f:insurer	9@_H>U
f:intende	ZAP?:N
f:interac	H8SMC[
f:interdit	ENKOKa
f:interes	V9hC79
f:interessi	:IaHBN
f:interest	r6VS*2
f:internet	Q<XIYF
f:into	)<Za4X
f:intérêt	HBdZ?7
f:invece	:SCYWN
f:invito	KLGOLa
f:invoice	?VDJFb
f:iron	;IBNGl
f:iscritto	?Ba_.J
f:isn't	c<1=FU
f:issu	HXXE.Q
f:issue	ZE][4@
f:ist	JKUbNA
f:it	>O_KBW
f:it'll	e?OJB>
f:it's	VMa[D8
f:item	<SLFTW
f:its	2YJT0i
f:itself	Z2UA,P
f:iva	AMn7Q:
f:j	f8XE3C
f:j'ai	;BJLHj
f:ja	4WI9-a
f:jaar	DEAZ4e
f:jahr	HCU]8K
f:jahre	EDLB2g
f:jahren	7E?ZNZ
f:jan	Ha?I<Y
f:january	FAUI=]
f:je	PTOH<R
f:jean	aZCG7P
f:jeden	IFaCe;
f:jeder	iFA@I;
f:jederzeit	8b8?6M
f:jetzt	S9V6CU
f:jeun	HIVIi6
f:jeweil	7WZ<;R
f:jij	ACBK>n
f:jo	8LDL9n
f:joan	ELINGa
f:join	5ICF8p
f:joint	bLWC@=
f:jona	AD<Jk:
f:jour	<A=SNh
f:journalier	MM?OMe
f:jullie	T>E=aL
f:junta	];?B1[
f:jusqu'à	5IXf=;
f:just	FXfJJ=
f:kaart	A7eH>M
f:kaffee	IOFOaB
f:kalender	AKHNHe
f:kan	hMORL>
f:kann	R<W>9S
f:kannst	>GAMMh
f:kantoor	BZRZU:
f:karte	<RhPGK
f:kasse	DJ4AaK
f:kassenzeichen	[B>L>P
f:katja	BIHNk6
f:kaution	MDbN=H
f:keep	AOsKH9
f:keer	R=PGGa
f:kein	_([=UC
f:keine	DPdZ5E
f:keller	WDSF>Q
f:kenmerk	AF@M<t
f:kennen	AEZJ:S
f:kept	;B_Cc8
f:ketel	MJIMFa
f:kettle	=JWK7]
f:kev	8[^RHV
f:key	fE=EJF
f:keys	@CaFPP
f:kg	-8iBLF
f:kids	?LLM@e
f:kies	[DXJ>L
f:kindly	>[P[bA
f:kit	^X6I2K
f:kitchen	[CaFH>
f:kl	GG@M9l
f:klaar	3a0TRP
f:klant	:X6B_K
f:klantnummer	<D:I8q
f:klein	QA<F]H
f:km	.7S>fA
f:know	V5VNLL
f:koffie	=@^CDQ
f:kom	^I9L[>
f:komen	SSa7Q>
f:kommen	9E6hY@
f:kommt	INl;DC
f:komt	T:VCd=
f:konto	V[#?.V
f:kopie	WaDJI1
f:kost	XE/IdE
f:kosten	Z4R9WF
f:kostet	,K=]5i
f:kr	x%&7#0
f:kraan	XK<a6Z
f:kreditkarte	ZGaJC:
f:krippe	JMKOHa
f:ksh	fAJH7C
f:kunnen	YDY?DK
f:kunt	75aOYN
f:kurz	RKa?>C
f:kus	@J=A_K
f:kwh	VOYE+L
f:kwijt	UL_JJ>
f:können	NZR4_>
f:küche	]9:F3Q
f:kündbar	>@C?a^
f:kündigen	lGZ937
f:kündigung	7YH[%[
f:kündigungsfrist	DGq8C4
f:kč	a8:?0H
f:l	KL+K1k
f:l'abbonamento	<?^TTA
f:l'abonnement	?DN8^O
f:l'agence	>DaKHG
f:l'année	MA5d2b
f:l'app	aIKM];
f:l'article	EX=HJ^
f:l'attestation	WaYML=
f:l'avance	[@OBYF
f:l'eau	TG@LF]
f:l'importo	9aCMLT
f:l'occasione	>a8<VQ
f:l'ordre	aJGKY=
f:l'échéance	]K]KI<
f:l'équipe	FSAB9b
f:laat	A8XaND
f:laatste	IW<A.a
f:labor	YI=LDZ
f:laboratorio	;C6H_Z
f:labour	<D[H:R
f:lads	UIDL=R
f:lag	CJGNGc
f:lamb	aJSOAD
f:landlord	=EYB1[
f:lane	S?6HRa
f:lang	aU@>IJ
f:laps	bEIDQ?
f:large	@H=GX]
f:las	)bZHe7
f:last	d<VLa3
f:laste	BKAMFe
f:lastschrift	6l?JGE
f:lastschriftmandat	oL3FG1
f:lastschriftverfahren	4ZEKH_
f:late	Z/"SaJ
f:laten	:UYH]D
f:later	HFghE4
f:latest	(C2Jba
f:laufende	BW9IF^
f:laufzeit	DDL?9d
f:laut	<HTKH]
f:lavori	ID=JGf
f:lavoro	f=MHA?
f:le	V=SKEU
f:lead	hLKMM9
f:leaflet	IOAJ@a
f:leak	9KaMHR
f:lease	P>RE8V
f:least	ERNJ@X
f:leav	>>H?Oa
f:lectura	X>CLBe
f:lee	ZJCL@T
f:left	EIGF>c
f:legen	5C^b7R
f:lei	P8]HCU
f:leider	aAl560
f:leistung	IJBKGd
f:lens	BFFIBg
f:les	a9;QMQ
f:less	;;dGAX
f:lesson	EECQFb
f:let	1EdH^H
f:letter	O8:8Xe
f:letting	Y^JJ>@
f:lettre	NFXA7S
f:lettura	NKFK>d
f:letzte	S;JH;[
f:letzter	5X=E/n
f:level	<K?N?m
f:lever	;CeF?C
f:levée	;GEN@k
f:lg	ZI>Ca?
f:li	?G;JPd
f:library	=J;DUk
f:libre	;Ja:NO
f:libro	/A[VPR
f:licence	e?@;PO
f:lid	8NFX5a
f:lidmaatschap	R>;W@[
f:liebe	1<JSLa
f:lieber	@S>Y5a
f:lief	>G>EMg
f:lieferung	M95C,i
f:lieu	S@FD3_
f:liever	a^E<U>
f:life	FK3JBn
f:lift	XT/E-a
f:light	6G5a:i
f:ligne	R6a:DV
f:lim	DGCKBc
f:limit	XH6Y>Z
f:line	B40XBn
f:lisbon	:C6KfD
f:list	VYZ;IC
f:lista	XJ]?[?
f:liste	@ERSSO
f:listino	hLZKC2
f:little	EK7L_O
f:live	;DVJ8b
f:llega	UB=K:c
f:lleve	TJP?g0
f:lo	LQU7aE
f:loan	2<TFeB
f:local	V@:IVM
f:location	9D;9[j
f:lock	?G_CYA
f:locker	;@]X:T
f:lodg	dEQJ7J
f:loft	GOHN?e
f:london	;C=Li;
f:long	@IUBC[
f:longer	^-aRI?
f:look	.QaM@W
f:lordo	<BaIHO
f:los	S>VaL?
f:lose	EJQLk1
f:lot	L@WPb;
f:lower	aAOIb5
f:loyer	U6vA53
f:ltd	AG^[8K
f:luca	FGMK=c
f:luego	PETg/8
f:lugar	oCZF>,
f:lui	P=J;TW
f:lukt	QC@B]L
f:lun	FMAIEf
f:lunch	1BHAf[
f:lundi	<K@BaH
f:lune	P<4P8f
f:luz	WG]SJ=
f:là	=NFSaH
f:läuft	5UIaHJ
f:légal	c>FLLA
f:lì	[NFL7a
f:límite	=AFMKm
f:línea	SHWV8H
f:m	ADZB:_
f:ma	T:S9ZE
f:maak	=:aLcE
f:maand	1MHd3U
f:maanden	:RfN/F
f:maar	fAU@J@
f:maart	TIUJ<Z
f:maat	EFFM@d
f:machen	IaYEU=
f:machine	9FNJCe
f:madame	%9&@B~
f:made	A3T?;h
f:mahngebühr	6DGOJm
f:mahnkosten	3AABAp
f:mahnung	9A;KBr
f:mail	NSgB;E
f:main	JFB>=o
f:maintain	_e?LG4
f:maintenant	OCCFcA
f:mairie	aHcIB9
f:majoration	aHGNNF
f:make	FPYT?R
f:maken	T^?CLG
f:making	?JcM@B
f:mal	l;N<;8
f:male	=FDICi
f:man	>J6YU_
f:manage	^C?NGO
f:management	J^@NJP
f:manager	:NdK7S
f:mancanza	ZLSa;:
f:mandat	TZ,@4N
f:mando	?A<aBR
f:mano	>FYFIR
f:mantenimiento	=CgIEL
f:many	2JiJZK
f:march	@FbHTD
f:marcu	LG3H?h
f:mark	P[3KUN
f:mart	UC:K<Z
f:martedì	M;XCUI
f:marzo	X8h8P>
f:mat	O=CGHa
f:match	;FWI;b
f:materia	KKBNIh
f:material	HMIOMa
f:maternity	@L^MHH
f:matrícula	XJC?<_
f:matter	SM;IVP
f:may	Y9UDJN
f:mdm	EJFMAa
f:me	a5E0OW
f:mean	[HdSU1
f:mededel	q?@=?3
f:mediante	CG@I_M
f:medical	<6l<*a
f:medico	CFTG:_
f:medio	C@WLJT
f:mee	I3WHu)
f:meer	IV^:2U
f:meet	W=AGG[
f:mehr	1;[G>]
f:meilleur	FA=GCi
f:melden	KGH@VW
f:member	a@Q]H@
f:membership	-=DfWN
f:memorial	d?HK@G
f:meneer	;C5KAr
f:mensa	aCENLF
f:mensile	07kaES
f:mensual	KAdaY0
f:mensualité	>bDVEC
f:mention	AFaa@?
f:menu	^E>KJN
f:mer	AH7I8p
f:merci	WU@9DT
f:mercoledì	;CCW6f
f:mercredi	DHZJ:O
f:mese	F8VaJI
f:mesi	N-D_=]
f:message	L]=GCL
f:met	%bY>IZ
f:meter	aPT@JF
f:method	%yKJ<@
f:metton	JIKOLa
f:mettre	e<EJOJ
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
f:mile	/=]HHL
f:mileage	BJIOKc
f:milk	ZJAE4Y
f:min	M;VG:X
f:mind	aPHD=L
f:mindesten	AHKKcE
f:mine	@L>K6l
f:minute	ANMN3l
f:mir	9Ec?C]
f:mise	cN:B>H
f:miss	eQ^LT1
f:misschien	INDL<g
f:mit	QRb91P
f:mitbringen	aD2J]A
f:mitnehmen	GLhH]1
f:mitteilung	?>HNKi
f:ml	FLDMIe
f:mm	QDAG:Y
f:mme	U>-CFe
f:mo	GBGX^?
f:modalità	ba2GF,
f:mode	9n@V;>
f:modem	6B7MJs
f:moet	U7a6EP
f:moeten	aIVLH<
f:mogen	0AR@aN
f:moi	IE>MFg
f:moin	a8ODa<
f:moira	SK2KfD
f:mois	>JaR:J
f:moitié	]D8Y;J
f:molestia	@LZH;V
f:moment	<XMS4V
f:momento	@CgGBC
f:mon	CP*>cM
f:monat	W=cO4?
f:monate	/HKUBa
f:monatlich	GCP8Ca
f:monday	JA?G6f
f:monde	BEWHa;
f:money	AV@OYZ
f:monitor	JOJOIa
f:monsieur	8R<>Aj
f:montage	UJDJ=S
f:montant	VU3@7[
f:month	aNQN3N
f:monthly	KH[B;N
f:moor	f?8IEK
f:mora	[F=B@W
f:more	LPS;=R
f:morn	QH<DK^
f:morning	cMBLGB
f:most	2IdI5P
f:mot	]E]H7B
f:motivo	/KEE=r
f:motor	BDWJ=Y
f:move	0?aEIW
f:moved	TY7DOW
f:moving	AZCA>a
f:mq	IHKNNa
f:mr	G:8@Cr
f:mrs	c?+C&b
f:ms	068HMx
f:much	-[9JEe
f:multa	ZG6IDa
f:muss	CVE6]M
f:must	ALaKb>
f:mutuelle	:86JDv
f:muy	B5X=L[
f:mw	CD<K?h
f:mwst	5]MD7T
f:my	B?c:=V
f:más	.aOPIR
f:même	Q<]aV;
f:mí	f9PEDC
f:móvil	BHPMaC
f:möchten	>Eo>4?
f:möglich	_U[QK0
f:müssen	H^KU;P
f:n	4Nf5=R
f:n'a	4NYR4[
f:n'avez	UOTH0M
f:n'est	DJH@T]
f:na	;]AaFM
f:naam	eA5QS@
f:naar	WZL2NI
f:nach	CD;KW^
f:nachtvissen	IAcMKD
f:nada	"gWY6H
f:nadat	FJJNLb
f:nadie	4=ZFLZ
f:nadien	aI_<DA
f:name	FF8Ha[
f:named	QE6I>k
f:namen	WE@I@[
f:navidad	[>>I8^
f:nd	ZU@J<I
f:near	9NPNDe
f:necesita	1@d:RE
f:need	5BRNHb
f:needn't	0H4KBu
f:neem	DJEJp5
f:nehmen	?HUJ@_
f:nei	BLDKDc
f:neige	YK9KFc
f:neighbour	<AMI9g
f:neither	lI<L9B
f:nel	FSJV6Z
f:nella	f<?]U6
f:nemen	>GOF=a
f:nessun	:YTIXG
f:nessuno	;IFAOa
f:net	MG1JGb
f:netto	]AKF=L
f:neu	XX[>4G
f:neuen	3TKj/E
f:neuer	B:f::I
f:never	=AMH:h
f:new	;FUX?]
f:ni	@PvGV%
f:niemand	XBL=WF
f:niente	8/PG<l
f:nieuw	87_6Ta
f:nieuwe	@AXaXE
f:night	V<OMWF
f:niks	K@aDZE
f:nil	:/NJAl
f:nine	CPAE>c
f:ninguna	7RFD;c
f:ningún	CBLJDd
f:niño	?IXUDN
f:nl	Dt>HA,
f:no	ARZO<W
f:nobody	NDSF@V
f:noch	IEVP7]
f:nodig	1cEAKR
f:nog	I2WYAS
f:noi	DUR:PS
f:noleggio	>G:HTc
f:nom	VWFU:L
f:non	F=bDHQ
f:none	28CEiO
f:noon	L=bD;O
f:nor	eI;K7N
f:normal	MOJF<a
f:normalidad	JMCLGd
f:nos	R+WXBQ
f:nostro	[IYD8N
f:nota	660E/~
f:note	VVCX2M
f:notfälle	MOJOHa
f:noth	"CSV@n
f:notifica	P9>[?_
f:notre	3_MFXH
f:nous	IHS>ST
f:nouveau	K?kM2;
f:nouvell	6Z?hKF
f:nouvelle	=<fQBD
f:november	]CVC;I
f:novembre	09YH]a
f:now	=K_A@W
f:nr	T;#CLd
f:nu	U7AC=_
f:nuestra	CCMV>X
f:nuestro	]Z3D2W
f:nueva	C6GOXX
f:nuevo	EN=0W^
f:nuit	>G>JaK
f:nulla	'TVM-n
f:number	eDaA:A
f:numero	8<H>bQ
f:nummer	OI]BZ@
f:numéro	LA]a7@
f:nuovo	;BF@/o
f:nur	UHEQ7Z
f:nächste	G4@W-e
f:nächsten	;C[D?L
f:nötig	;A]=DT
f:o	dFGBLJ
f:ob	>KaIRK
f:obermoser	>b5LGF
f:objection	cO]MN8
f:objet	6?7J9~
f:obligatoire	:Ch<e-
f:obra	K?ZDTJ
f:occorre	:aRW6G
f:oder	d[TZP&
f:off	LFei(<
f:offen	V;P>3X
f:offence	3HTJZP
f:offener	@FIKKd
f:offer	SDB?aL
f:offerte	EL>L7n
f:office	FNS>LW
f:officer	@K;YSV
f:oficina	GHLQ-c
f:oggetto	>?2I7~
f:ogni	IOb@R?
f:ohne	e-ST*P
f:ok	aW5I8J
f:oktober	FMbUH@
f:old	Y=d=DD
f:oltre	VAPTZ?
f:om	I7K6^K
f:omschrijv	aD<I;D
f:on	@NRMZP
f:once	a-Scb%
f:onderhoud	PT<KBT
f:onderwerp	GGALBg
f:one's	^FZJF@
f:ones	AHkK>>
f:online	U0p=X6
f:only	j.0IUK
f:ontvangen	8/P@gR
f:ontvangt	YC8KF_
f:onze	/>P_RN
f:ook	a/fJ%J
f:op	CHV8ZS
f:open	N3>D[[
f:openstaand	18>K^W
f:opgehaald	>G<J;o
f:opnieuw	;aC=;[
f:opvang	hKFI@9
f:opzegg	D@NIEa
f:opzeggen	JbUN0?
f:opzegt	>@EW?a
f:opzegtermijn	7Up747
f:or	j>R<Z9
f:orario	J8Y9a=
f:order	Jl>K4J
f:ordinaria	4[:F>j
f:ordinary	WG>LAT
f:ordine	]:>PDY
f:ordre	Ta8JKG
f:ore	KRFL+d
f:original	eA:J?G
f:other	W9IYHQ
f:otherwise	lDeYK"
f:otra	NUiN1;
f:otro	AGOf@J
f:ou	vA>UI/
f:oude	V?6?g@
f:oui	7^?K]H
f:our	;AZMG^
f:out	CBWTaC
f:outside	UE1H;f
f:outstand	5Q>J@q
f:ouvert	7J5=?m
f:ouverte	>LYNGW
f:ouverture	?D8LcW
f:over	ISYTO>
f:overdue	aJJMHD
f:overleaf	N9RG8a
f:overmaken	<XINIR
f:owe	M86Y;m
f:owed	D4FBPe
f:owing	*3IHA}
f:own	4T_XNF
f:owner	IASD@W
f:p	P-]<BM
f:paar	RE>HEd
f:pack	KF@DUa
f:padre	4@7M<u
f:paga	U[?=OE
f:pagada	?8UHBa
f:pagado	,>hD?a
f:pagamenti	WCaF[2
f:pagamento	@hO;CD
f:pagar	TB%E?k
f:pagare	P71ESh
f:pagarle	;W4I>d
f:pagará	ABaNGI
f:pagata	,FALCx
f:pagate	cIELWG
f:page	X>RELK
f:paghi	^8>H>^
f:pago	Qn<4.B
f:pagopa	o>8LH;
f:pague	aYAHDB
f:paid	MBCECe
f:paiement	nQ9;Q%
f:pancak	;G?J.t
f:panel	9XMIFV
f:papel	MB]E^<
f:paper	I6Y?SQ
f:papier	4@BF<n
f:par	T.NQQR
f:para	HTaMHF
f:paragraph	8N=PNp
f:parc	J]9J9U
f:parcela	G_a7BI
f:parent	1?GEaX
f:park	*GOMJd
f:part	Y4RIOM
f:parte	&e]XPD
f:parti	@AIFS[
f:particular	EC?AXZ
f:partir	a?dIO8
f:partner	DGTFaD
f:party	gKQIa.
f:parvenir	^CVFU?
f:pas	Q7L<XV
f:pasa	^<M;c<
f:pasada	YEWWG=
f:pasar	a<3?QR
f:pasaremo	7XYIHK
f:paso	6E;KbP
f:pass	9CFBMh
f:passa	[@aJ==
f:passer	>QADCb
f:passport	a8ZCW>
f:passt	<S>FgA
f:passé	P;ZYL<
f:past	9aaBZ8
f:patience	:LYG<_
f:patient	.q/@HE
f:patiënt	8b>K=J
f:payable	YVUG+J
f:payer	ARS<MV
f:payez	PA<I<e
f:paying	QXCC7V
f:payment	IU?IRY
f:paypoint	j=INJ7
f:payroll	.W6IVp
f:pays	&_U_W:
f:payé	G7TG:a
f:pedir	7FLH7g
f:penalty	C@;TCh
f:pendant	R@E?.g
f:pendiente	L/8<Cl
f:penney	3LHNNw
f:penningmeester	mIAAT0
f:pensez	>FTEA^
f:pension	Ha/IVQ
f:pensioner	XK<M:c
f:people	A?RLQ]
f:per	R;U_JG
f:period	aQ_^-;
f:periode	C?LGEa
f:periodo	I_9=@]
f:permanent	P^?N<H
f:permission	bM@N9Q
f:permit	HDH>X]
f:person	M8BDK]
f:personal	LGb>,H
f:personen	DJ8M_Q
f:pervenire	>IBLJj
f:período	2FTZ<[
f:pete	1_AJ=h
f:petersen	FM=LIg
f:petit	;F9F8q
f:peut	?ARSPQ
f:photo	_/h?W2
f:piano	R=M4UM
f:pick	2FJa9_
f:pickup	:JKJYT
f:pide	AB?JXS
f:pierde	5RYW=N
f:pin	6CRH=d
f:piscina	a@NE:R
f:piso	h:;G_>
f:pièc	WCJ:YP
f:più	OaK/8a
f:plaat	WERJa<
f:plac	P=^Bq(
f:placa	;SM@ZL
f:place	@Pn0LI
f:plakken	EKdW@<
f:plan	_SYCI=
f:plann	FGCHFl
f:planung	FLFKaB
f:platz	PSX<TD
f:play	OFRK@X
f:plaza	d;E;WI
f:plazo	N7QBMW
f:plein	WI_NL@
f:plenty	@MBN>l
f:plot	aF4S[=
f:pls	n;7K:D
f:plus	6MdP8Q
f:pm	0DBGX^
f:po	<LFN]P
f:podrá	iGV=75
f:poi	OOhDJ;
f:point	SChHG=
f:poli	D6WZ8Q
f:policy	b0G;IQ
f:polizza	RI;=Q^
f:pool	l>;I6H
f:pop	9IpI@8
f:popcorn	?IYI>V
f:porque	:ULEBY
f:port	@JXF<]
f:portare	GHAJdB
f:porte	8BAJZa
f:porto	;K6D[W
f:pos	a35D8P
f:posizione	EC?MBj
f:possibilité	@a[JKD
f:possible	PHZIa1
f:posso	cKBJDF
f:post	I4SCE]
f:poste	_STJE?
f:posto	Q>CQ[L
f:posé	aS:H^:
f:pot	7JGNLj
f:pound	GKJK<f
f:pourrez	IMaGFB
f:poursuit	JM?LNd
f:pouvez	5MN=j@
f:pp	?JHEaP
f:preavviso	7Ba?2X
f:precedenti	OJ>Jh8
f:precio	4a[93R
f:prefer	dGAMKI
f:prega	ZB:U7V
f:preghiamo	=J[KLU
f:prei	:@mDU5
f:premie	PAkS%;
f:premier	XG>VDU
f:premio	S9nK-5
f:premium	K<a@=F
f:première	ZW:Y@G
f:prend	^CBH>U
f:prenez	LQUNb9
f:prepar	]MFH@X
f:prepayment	ZL<K:_
f:present	V?@EF[
f:presente	CK4:Lo
f:presidente	<@_>W?
f:pressure	ACTL<Y
f:presto	VLZA6N
f:presupuesto	A<?KXb
f:prevail	;JaMMP
f:preventivo	@J@I9m
f:previa	BCTJ6[
f:previou	aECJCK
f:previsto	=AbH[D
f:prezzo	3Aia)>
f:pric	3<U;Ka
f:price	Q[D?[I
f:prij	.5YZLJ
f:prima	A*a::Z
f:prime	P7aB=J
f:primer	Q9^F@M
f:primero	=WYBVF
f:principal	W>QU4O
f:print	+=;aY^
f:printemp	=DgADH
f:pris	KIDKId
f:prise	Y98JCU
f:private	@G=EZc
f:prix	I>c]BB
f:prize	VL=Mh9
f:pro	BFJG=^
f:procederá	a@BDDR
f:procedimiento	_A]JC<
f:prochain	AMLf,M
f:prochaine	e@J=DR
f:product	?F@JAk
f:profilo	EIR[;K
f:program	=CfEHC
f:promi	UJ>]:V
f:promise	5F7A@o
f:proof	PHQE1^
f:proper	L=<L=g
f:property	SSQYS@
f:propriétaire	?ICFcH
f:prorroga	@@a@?I
f:prosegue	AF;a=a
f:prossima	<OJNOY
f:prossimo	S@V89T
f:protection	7COLDd
f:provider	@J1GDn
f:provision	_B3@/Y
f:prämie	=EjF<;
f:préavi	@BoVB0
f:préférez	^N@DGK
f:prélevée	C?UVIX
f:prélèvement	@i6MHK
f:présence	IIIMcA
f:présent	CB@LZN
f:présente	2FCDfO
f:présenter	HLaJCB
f:prévenez	AS4Jo5
f:prêt	>gBMA@
f:prórroga	<Ba@?T
f:próxima	s:;G=5
f:próximo	W(EV8X
f:public	W@^9@J
f:pued	XOVGH?
f:puede	METHj:
f:puesto	1I^:WH
f:pump	7G2H@t
f:puoi	ZY<EAL
f:purchas	=I;MJl
f:purchase	<a4H>f
f:purple	XKYM;K
f:purtroppo	YKPI[:
f:put	A>ZRWG
f:può	jNN;T5
f:périod	@>KFId
f:période	3]S]7D
f:póliza	H3PC9[
f:pünktlich	e5?JAB
f:qr	p15D6>
f:qty	[F9J=[
f:qté	VE>MFR
f:quale	[J@FZC
f:qualora	FGbK>G
f:quand	>JGFW[
f:quando	;G@@Hi
f:quarter	_9;X/S
f:quatre	a?a>4E
f:quay	GOGN=e
f:que	JXT3WI
f:queda	=MFj*T
f:quedará	V=QAYF
f:quel	CGLE?a
f:quella	fIKV],
f:quello	DH3CY[
f:queri	k_9N>5
f:questa	Z97Z5e
f:question	9aQOh?
f:questionnaire	FNAN+w
f:qui	aKLMBI
f:quien	eFIVg'
f:quier	Bc=KLI
f:quiere	B?ZI9Y
f:quiet	fGGD9O
f:quince	IIEJFa
f:quindi	>ASa7T
f:quinze	:IBECk
f:quota	*:AMQc
f:quote	GH?J@i
f:qué	=C5<ab
f:ra	VC@J>X
f:rabi	JCKGaC
f:raccomandata	BA_W9H
f:rag	NH>IBY
f:rail	JM?OMf
f:rain	CMB^:X
f:rappel	M>PCUS
f:rappelon	aHbK[1
f:rata	aTAKP>
f:rate	>=^@C[
f:raten	VY=HG=
f:rather	C]B@SU
f:ray	FJKOHc
f:re	A?3D;v
f:reach	.=UZA]
f:read	VNDPd?
f:ready	O@NR]H
f:real	=I>I.v
f:rear	FDcKGK
f:reason	PEHG1j
f:recargo	dG8:BJ
f:recedere	C@aF>V
f:receipt	G;ODLa
f:receiv	?<;FTj
f:receive	@DLK>e
f:recepción	P=?a^G
f:recesso	BZEG?V
f:recevoir	D@>JEl
f:rechnung	:TG7Sa
f:rechnungsbetrag	GE7NIa
f:rechtzeitig	Z:_J?>
f:recibido	57W@9i
f:recibo	mSV8E2
f:recital	AMEMDh
f:recommandée	GGUE;U
f:recommend	=KDMKj
f:reconduction	.fO9<P
f:reconduit	?=LW>Y
f:reconduite	CKU[8V
f:reconexión	aLGFBI
f:record	M<LT]K
f:recordamo	?b_NG5
f:recouvrement	eZIA@9
f:recuerde	^WDJ>F
f:red	<LY^@I
f:redevance	9?IQ>a
f:reducción	>IGNJg
f:reed	7LDLKj
f:ref	R:2D4c
f:reference	k:OG4A
f:referencia	SA9I9c
f:referr	gGDLIA
f:refresher	FKkLA8
f:refund	B@T[LN
f:register	1D?F2~
f:registration	UFaFP6
f:regular	6][KJJ
f:rehearsal	[FAJ-a
f:rejeté	EDLONa
f:reken	Qe@:4N
f:rekenen	KA;RbD
f:rekent	B;gB1A
f:releas	:HTE<Y
f:release	ZL;MDN
f:relevé	<a<JKX
f:remain	R>2b]@
f:remboursé	7COR?c
f:remettre	cIBLg1
f:reminder	;HWH?e
f:remit	T[<MHK
f:remplacement	FJAL;l
f:rendez	WD_Bh#
f:renew	@AYJ[H
f:renewal	:aTPKD
f:renouveler	EDfLCA
f:renouvelle	<YGEVS
f:renouvellement	8<:Z<h
f:renouvelé	?KLXZJ
f:renovación	3RKI?a
f:renovado	KHbMJC
f:rent	H@_PHL
f:renta	5>N[;c
f:rental	@L8L^Y
f:rente	8<jI;A
f:renueva	:aa>@9
f:renvoyez	FIgMG=
f:reopen	<NJLOe
f:repa	GMFOKe
f:repair	FC=J7l
f:repart	:[[YV3
f:reparti	6ZJf=8
f:repartira	ENSHa<
f:repay	:LCLFh
f:repayment	THVL^;
f:replac	Ba_DM=
f:replacement	4FQI1l
f:reply	C_@[8a
f:report	ABADaQ
f:reprend	YI?HBa
f:request	:RBAXe
f:requir	6NZD_U
f:reserve	ALKOJf
f:resident	?GDER_
f:residuo	<UYLIO
f:responsabile	LKEM:k
f:rest	]"G@[H
f:resta	QQ>W8X
f:restano	ADHNId
f:restant	>EDR]U
f:reste	%NRQEe
f:rester	>WJ]=I
f:restmüll	EJ?NHi
f:resto	m>]JB1
f:restzahlung	7GMNOj
f:result	<F7DbU
f:retail	9M:H?m
f:retard	a<ELDJ
f:retira	BJ]V]1
f:retirement	FJFNMb
f:retour	'2,I8~
f:retro	^?>GAN
f:return	AO6BQg
f:reverse	aHaK?=
f:review	r0^C02
f:reçu	LD5H:a
f:ricevuta	a=^D+A
f:ricevuto	F?@KAa
f:richiesta	BA?IPc
f:ridotto	EH>K8n
f:riduzione	BM;JeA
f:rien	9SeI>N
f:right	a;CDLU
f:rijdt	IHcLI?
f:rimborso	>G9LBm
f:ring	NXP=NM
f:rinnova	1>kC=Q
f:rinnovo	IIe4,I
f:riparte	DEU?>X
f:risico	=UQGBZ
f:risposta	@DAB[X
f:risulta	>JFNGi
f:rita	NDBF:]
f:road	KBPF>[
f:rogamo	_5ENc<
f:roll	;Xh[/:
f:roma	186E^M
f:ron	=ICL=g
f:rond	1WYHaI
f:roof	PC4HN_
f:room	O:QDWK
f:rope	EN=MHj
f:rosa	AI;]Ac
f:rota	AK4DPk
f:round	SBaQ'E
f:route	5A_Q=V
f:router	1<cKGY
f:row	;H@FSS
f:rt	@FGOMg
f:rue	@L7a>Z
f:rule	9;ZZ@^
f:run	O?RGJU
f:rund	5CXN2a
f:règlement	KkKA7<
f:réception	[>9ACa
f:réf	JCXF?S
f:régler	R<8HC_
f:réglé	W(jGD=
f:réglée	1BZKGZ
f:réponse	UCHT4V
f:résiliation	E:T6A_
f:résilier	K>YDHM
f:résilié	bFNC;?
f:résultat	?@6DTf
f:rückseite	aPTIG<
f:s	O4QJLV
f:s'arrête	ADYNZ;
f:sa	UZ7AXB
f:sabato	7B3FcL
f:safe	;QPI:d
f:safety	WKbL9D
f:sagen	=HSU^;
f:said	a>Q=AJ
f:saison	3Da^3N
f:sala	@JXQ]B
f:salaire	aL@MJU
f:salario	CNHMIa
f:salary	;IVMG[
f:saldata	895MKl
f:saldo	RI?@G[
f:sale	=EZ4Dg
f:salle	a@5FUM
f:saludo	YQ&,Q^
f:saluto	;=;_MU
f:salvo	4:W<KV
f:samedi	AGDLaI
f:samen	9?<GZ[
f:samstag	[Z0ZOE
f:samuel	KL?MaQ
f:san	;G4J6t
f:sanitaria	EB_Ei0
f:sans	aAWTb1
f:sanzione	]G?KGM
f:sarà	;a[RNC
f:sat	"=D^Md
f:saturday	5UU[1P
f:sauf	89a@5R
f:save	I=QJ=a
f:saving	4EFJ]Z
f:say	%Saa<J
f:says	X<WF:M
f:scade	C72KfP
f:scadenza	PJ=@3c
f:scaduta	DIGMHd
f:scan	GMCLaO
f:schade	SFY?<L
f:schalter	=DSF;a
f:schedul	?@ELFj
f:schedule	HMYT@Q
f:schlüssel	BHkF]1
f:schon	aZ/]U6
f:school	a9]<S=
f:schreiben	eFEO=F
f:schriftelijk	HC0D=r
f:schrijven	Gac:5=
f:schätzen	>N<AhC
f:schön	VHaL@F
f:sconto	^8?J2U
f:scritto	kCDJ>>
f:scuola	_EQH4J
f:scusiamo	9HQK<j
f:sdd	7bQJIL
f:sea	B@IJZP
f:season	.HZQSO
f:seat	Y?[ZT:
f:sech	8AYUNM
f:second	h1=DUJ
f:seconda	Q?>HB[
f:section	bG?GJK
f:security	&YiC2=
f:sede	?DOH6g
f:sedute	AHENGi
f:see	5MUHLZ
f:seen	7H@HnD
f:segreteria	?@lBKQ
f:seguir	a]R75<
f:segundo	>>ZA6a
f:seguro	?_I@>W
f:según	8B8EZf
f:sehr	>F:I?s
f:sei	BPT<f>
f:sein	]Wb7[0
f:seis	.RUV]C
f:seit	9?=>;u
f:seizoen	ZCN@@Z
f:selbst	LO=YaK
f:semaine	<L4eQ?
f:semana	8<K@Ma
f:semestre	5DLGiE
f:sempre	;<PC[N
f:send	SYB;KV
f:senden	]L]MB?
f:senior	VFZG6T
f:sent	^WEZ+R
f:senza	PRfAZ2
f:sepa	=z.B78
f:separate	BHUK?[
f:separately	;Z^MGE
f:sept	;L>B[V
f:ser	8:dYYE
f:sera	eHDHSH
f:seront	aKH6<T
f:serv	LJdHDD
f:serve	.YE<bN
f:service	^XIH:M
f:servicio	QG?a9U
f:servizio	9PcI_6
f:será	X>RDW?
f:session	3CDKNb
f:set	T.NGGa
f:settimane	;ALHVX
f:settl	YB-H<]
f:settle	QGQJ8W
f:settlement	ZB=JDP
f:seul	a:^C;C
f:seule	UG<]AM
f:señor	2B)J;~
f:señora	UDGX2d
f:sgd	EI?NDd
f:shall	U@[_U3
f:shar	9=@I9t
f:share	ZC3HAV
f:she	:GUGcL
f:shed	AGeH;N
f:sheet	ZFBJ@Z
f:shop	]4aB7E
f:shopp	:AaIDa
f:short	FE<CQ]
f:shot	NEaK@C
f:should	0=PC?m
f:shout	FFCKaR
f:show	I5]@.Z
f:shut	LZRF1S
f:si	;U][CG
f:sichtbar	FLdBJB
f:side	=RTJ_C
f:sie	UPM?EP
f:siempre	"7^8PW
f:sig	N>1F3i
f:sight	JN?NYL
f:sign	5@T?gN
f:signature	=>O=hD
f:signor	=A/H2x
f:signora	<B8J@n
f:signé	RD_H?E
f:sigue	):G31v
f:siguiente	PKaY,@
f:sim	Y?OJER
f:sin	V<[OHJ
f:since	LRR?MP
f:sincerely	3aBQYK
f:sind	>;JTMa
f:singapore	6BGJbB
f:single	6Df=BQ
f:siniestro	DEaGDF
f:sinon	a<FWKK
f:sir	BHQI@Z
f:sister	8I[IUQ
f:site	]@KIWI
f:sitt	YcFNC:
f:six	4N[VNI
f:size	<FaYBM
f:skip	e;<J;H
f:sleutel	ZFPJg4
f:slip	iFM[*B
f:slot	=F=I[Y
f:small	CK>N9l
f:sms	UA6Z2f
f:smt	DN>ONg
f:snow	;>:LWc
f:social	XB8E]J
f:sociale	>BSE1g
f:society	7E]GVM
f:socio	=;OQ8d
f:sofern	CGcB[,
f:soin	VEO:]G
f:soir	EJGNMb
f:soit	WF@EVS
f:sola	=S.;5p
f:sold	?JaKZB
f:solde	/42Gaq
f:solicitor	dMRJK:
f:solidarity	<H=FX_
f:solito	<GRJC]
f:sollecito	>HCNHn
f:sollten	>IBGdH
f:solo	9UWLRL
f:some	QAaJJF
f:somebody	P@UPYA
f:someone	=WT=UN
f:someth	1Ca?AY
f:somewhere	:XAMFa
f:somm	TUVN>F
f:somma	AE@LAk
f:sommer	BH^H?I
f:son	56aAXN
f:sonntag	BK;K?l
f:sono	g3M^'>
f:sonst	>=R^a?
f:sont	ZXP[9A
f:soon	@AbN5X
f:sooner	VZQJ9I
f:sorgen	XV_I@C
f:sorry	0KPSAl
f:sort	i=PB*C
f:sostituzione	7EIH]R
f:souhaitez	@DECQa
f:soup	>G@L7o
f:sous	YVe?6:
f:spare	DJ7MbY
f:spend	6IKKRd
f:spesa	GL:OJi
f:spese	7<,GWf
f:spielzeit	EG@IeF
f:sport	@JNGQ]
f:spot	ELaKBJ
f:spring	WD-GZM
f:später	KLQ];B
f:spätesten	.>FBVa
f:sq	[J?MEY
f:sr	O=HB7b
f:sra	-NME4h
f:st	p4AD1N
f:staat	UY+4XL
f:staff	8JLJ=j
f:stage	AKBNcD
f:stair	CK<M4q
f:stall	LWDDp,
f:stamp	bFa@2<
f:stand	Bc@?OS
f:standard	FJlI>=
f:start	B9JWO[
f:stata	5ICJa^
f:state	7FYD]O
f:statement	9_DMIY
f:station	LJZK8S
f:stato	_I;H<P
f:statt	BJ>@5h
f:statu	'67F6~
f:stay	"B_H3f
f:std	=K>NIl
f:steed	INeFIA
f:steht	UDR>g1
f:steigt	EEQ;aP
f:stellen	L>VA^G
f:stempel	QFfH=<
f:steuer	EM9LHf
f:sticker	PXIE@V
f:still	X9l<D;
f:stilzwijgend	:TXAAL
f:stitch	iIFK:<
f:stop	TbTQ(D
f:stopp	BH6GBp
f:stopt	UDaH?G
f:stor	8DHHBl
f:storage	JMCNFa
f:store	2[5H[c
f:storniert	=FaI2X
f:strand	:I@L_O
f:street	7C0D=w
f:strip	RLGN?X
f:strom	[DcH2=
f:strookje	:KDMMX
f:stroom	^?1<5k
f:struggl	dMGMID
f:studio	D^4F:a
f:sturen	;@aHEW
f:su	)eN>QT
f:sua	Dd06VQ
f:subs	LNJM?b
f:subscription	EB,eIV
f:succede	@CeE@B
f:sufficient	Zi8LF2
f:suit	J?TGTR
f:suite	MGO@[N
f:suivant	V>YV:G
f:suivante	>W]W??
f:sul	NpG4.1
f:sulla	>EHQ2d
f:sum	l=bG<1
f:summe	F<@IGi
f:summer	aAYQ4H
f:summon	TO;N>]
f:sun	7A6CS]
f:sunday	a^IB[8
f:suo	@Z'Q*m
f:supply	[K;G>a
f:support	HH@aBG
f:sur	3jLMEQ
f:sure	WTAN]<
f:surgery	9FYKPQ
f:survey	JKBO@d
f:sus	RA[O8M
f:suspend	a^BNE=
f:suspendue	eIFFHC
f:suya	AL:a=V
f:swap	5=GH7t
f:swimm	KMAH>g
f:switch	:]S]6C
f:sábado	=H6W;i
f:sé	aK?L?T
f:séance	_D?K@R
f:sì	;OhF6K
f:sí	2BXA;Y
f:t	IOHI1b
f:t'embrasse	LNENHa
f:ta	PMZY,F
f:table	2G8B^W
f:tablet	@JBNaD
f:tacite	5^:>Ac
f:tacitement	F?OCCZ
f:tacito	7FUCAV
f:tag	49U6jD
f:tage	3RQFIa
f:tagen	G[5>QY
f:tags	9_HLd7
f:taille	ZG;MCU
f:take	QH]bI<
f:taken	R>DUIY
f:taking	6L[Z[;
f:talk	9FX?/[
f:taller	[D[V1G
f:también	=V??^L
f:tan	Da<MGS
f:tank	NITJ6Y
f:tanker	=J:K<k
f:tap	SG6GD_
f:taquilla	CL]>GP
f:tard	L9CNQ]
f:tardar	/f2C>Q
f:tarde	P;UTXC
f:tardi	EY9G]G
f:tarief	9J_D;T
f:tarif	8=aP4P
f:tarifa	>@3L@g
f:tariff	JKnMa+
f:tasa	8Cd^C4
f:tassa	AE<]6a
f:tasso	:H:[3i
f:taux	XZ;KDG
f:tax	G6J<Ua
f:taxe	NAKTd5
f:taxpayer	GLJKKa
f:te	=WGa0Z
f:tea	dDGBQ@
f:teacher	HH5JaL
f:team	T:26Fk
f:tear	+HAI?z
f:tegen	P>A9aV
f:teil	d;6F8G
f:teilbetrag	V:=HBQ
f:telefon	II>BcG
f:telefoon	FNFM0a
f:telephone	NFLE5]
f:telken	9YGA7_
f:tell	*]XGCU
f:teléfono	PCfXC4
f:temp	;WUKAR
f:tempo	M>;FXX
f:temporada	;G6dWD
f:ten	aRP7KF
f:tenancy	:J;UVa
f:tenant	ABNH8a
f:tenemo	AH]]Q5
f:tener	Va>Ki.
f:tenga	NNaB?M
f:ter	*eDCVO
f:term	DX3JVc
f:terme	<>QE6]
f:termijn	VQ2X:Y
f:termijnbedrag	=KAMHi
f:termin	X;CASR
f:termina	JRT>^C
f:terminal	LJ=MBi
f:termine	WNX<P?
f:terug	AXM0l9
f:tessera	A@aAk2
f:test	TGeEZ6
f:tevoren	FUSD;T
f:tevreden	>H<DbN
f:text	385FWq
f:th	KCIU=a
f:thank	W9:IUR
f:that	LCk_N1
f:that's	ZDF:FV
f:their	VSVCY?
f:them	RPqS@.
f:then	mEra6"
f:there	;L?IUc
f:there'll	@J>MEk
f:thereafter	mGT@;+
f:therefore	@K8IAs
f:these	6YU=Qa
f:they	ULJe"N
f:they'll	RN]I=F
f:they're	IIS?WH
f:thing	;[2XXU
f:think	E4JBfK
f:this	;@NQ<k
f:those	a[LF-C
f:three	a:>@:a
f:thu	AG9Ij=
f:thui	9@LHdA
f:thursday	WCYC=Q
f:ti	/LMU#g
f:ticket	/;Q9_S
f:tien	aYX;M9
f:tiendra	aF@K:N
f:tiene	@fF:[E
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5O>EZ
f:till	HRHN&c
f:time	CPCSm?
f:timetable	JNCNHb
f:tin	eLaI:9
f:tip	P94b5[
f:title	]H;MCP
f:titre	O<1;:h
f:titulaire	>GeJ<R
f:titular	<=:C=q
f:toch	4WJ94a
f:today	1YMBQV
f:todo	Q>*QR[
f:together	X[2H;a
f:toi	>HHKGc
f:told	AGIIEa
f:toll	BN<MAp
f:tom	6?^I5U
f:ton	A?XD?a
f:too	fW[])4
f:top	UQ?F?c
f:torna	:GbY5B
f:torneo	>KDL9l
f:tot	<Z?aDW
f:totaal	"52Gbb
f:totale	?1.J@x
f:touch	BJ;MBj
f:toujour	CJUL@]
f:tour	>HPIh9
f:tous	AH9C6r
f:tout	/BePEN
f:toute	[?U@6S
f:towel	XL8KB]
f:town	XERJ7V
f:traer	a=:Jp0
f:traiga	UBFIbE
f:train	J=d@<J
f:transfer	Z'.@%e
f:transferable	KLfNK<
f:transferencia	t83BB>
f:transport	:DaJ7H
f:travaux	ZE;H<V
f:travel	2DfGGH
f:tre	HA>AX_
f:treasurer	JF3EcG
f:treat	dH5D,a
f:treatment	INaNNB
f:tree	;FAK1y
f:trente	_LYJG?
f:treppenhau	@J<KFh
f:tres	[Q&6Q[
f:trial	IM<LXS
f:trimestre	K6S9(a
f:trip	ZHbI9A
f:troi	Z6S;[D
f:trop	EL<ZB]
f:truck	OKCK;a
f:try	RM+@?h
f:très	7TTV5Z
f:trésor	eE@IGA
f:trésorier	6A>JDo
f:trésorière	XJ@IB^
f:ttc	a5I?CN
f:tu	?=aA6a
f:tua	BBEENb
f:tues	KOHOHa
f:tuesday	S;/E7i
f:tuition	8JJNKj
f:tun	H^??Aa
f:tuo	;F5Y/a
f:turno	6E1a1c
f:tussen	TATA1^
f:tutte	CJ@MUW
f:tutti	-F<]Jd
f:tutto	:SWC5Z
f:tv	OJ>J4l
f:twee	HOW?^E
f:tweede	c4@M>J
f:twelve	:I[Ia8
f:twice	.HAK_h
f:two	0BdAYM
f:type	DGfLJ>
f:tyre	7IHJ?e
f:técnico	:J_[V@
f:título	9CCKbB
f:uhr	LKS;bA
f:uit	9R[Q"W
f:uiterlijk	5PZB0b
f:ultimo	HC3A>q
f:un	CSaR]:
f:una	YO^F=F
f:unas	HFBLaO
f:unbefristet	FD^;CN
f:unbestimmte	>NJb>I
f:und	N=JJ;c
f:under	XPDB=[
f:une	S?b=WA
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unique	;MZBZG
f:unit	A<aTLM
f:unles	>>lJO;
f:uno	OWSEX?
f:unpaid	pS=G:6
f:uns	a"I,@b
f:unser	j6)3WM
f:unsere	YG3XTE
f:unter	SD=L:e
f:unterricht	VGG[.U
f:unterschrieben	aG;KFa
f:unverändert	WD7E<U
f:updat	3_YMKR
f:update	eDQIA;
f:upload	LKSNa7
f:ups	<J?LbH
f:upto	QM@ONa
f:us	7_]IQG
f:usa	CHiJU6
f:use	b[1@QL
f:used	4:<R8w
f:using	XJPH@T
f:ust	;AUG>a
f:usted	JYG5WL
f:usual	UDTJ=S
f:uur	F+>4gK
f:uw	fLCE=M
f:v	S6WCOJ
f:va	AdXIT<
f:vacacion	?_6D6Y
f:vacanc	BV@M@^
f:vaccination	AHZLn1
f:vacuna	ZJDM:_
f:valable	CFNJBf
f:vale	;:VNdG
f:valid	S>??Ec
f:validità	>JDI[R
f:valido	5B2ASl
f:valley	BI>LFe
f:valor	A8ZH:X
f:valt	H<EBXa
f:valu	_NEL;V
f:value	Z@ZE7D
f:valuta	IJINKa
f:valve	ND4F<a
f:vamo	C@VJDS
f:van	:MNJE_
f:vanaf	8JKc7]
f:vanno	PAaHDF
f:vans	BN<[;a
f:vanwege	K[<T>S
f:vanzelf	Q7c>>K
f:variable	BJmKB6
f:vas	>[aG>H
f:vast	5U_XW2
f:vaste	WBUX8H
f:vat	-6aC@M
f:vecchio	AL:CaK
f:vece	B=GG@f
f:veel	6@3X[[
f:vehicl	=NaNHH
f:vehicle	3[k@;;
f:vehículo	SOaB<H
f:ven	DH=M>k
f:vence	B@WJ:X
f:vencimento	O@IOOZ
f:vencimiento	i=MC0F
f:venerdì	:CTUTN
f:venir	PF;G^K
f:verbale	SYAI?O
f:verband	ACaE?C
f:verbrauch	;I6Q?t
f:verbruik	9A9J>t
f:verbruikt	JL<JGg
f:verde	T@9@aI
f:verder	N[RD9L
f:verfällt	==JNNg
f:vergo	<@SLJd
f:vergunn	BGhJI<
f:verleng	><J?:a
f:verlengd	KM[<RI
f:verlengen	9Am@S8
f:verlof	;GaNGE
f:verloopt	AFBN?j
f:verlängern	ACdD],
f:verlängert	?IUQ3W
f:verlängerung	4>Q_3U
f:vermeld	h?ILK9
f:vero	NZ]A:E
f:vers	[MXD>D
f:versamento	ee@D:2
f:versare	9ABL@o
f:versata	CH^L?Q
f:versato	VK4?^K
f:verschuldigd	@C?KIk
f:versement	c,2T@H
f:verser	JA7E3k
f:versichert	IMaGEB
f:versicherung	^VGLB@
f:version	TB?F?c
f:verstreicht	iJCGH8
f:versé	29aRAL
f:vertrag	S@QU1Q
f:vertragsende	>R8D7l
f:vervaldag	8=VLDj
f:vervaldatum	GJGMEd
f:vervallen	7CZF?a
f:vervalt	0=VE:i
f:verwacht	AF@I^K
f:verwachten	AMMOMb
f:verwarnungsgeld	JMJOEc
f:very	<EcUEP
f:verzeker	Q@8]WM
f:verzekeraar	>BYIEY
f:verzekerd	^M@T<R
f:vet	DDaKIG
f:veuillez	L<TINT
f:veux	?C7F=o
f:vez	UDlJF)
f:vi	9H5A<r
f:via	_I@@WD
f:viel	8E;F;p
f:vielen	I<CHJd
f:viene	;I5Y=j
f:vier	8Fb;:N
f:vigencia	DIHMDd
f:vigente	]U2YKF
f:vindt	CK@KBe
f:virement	g>;@PG
f:visa	LL^O0I
f:visit	87UDRa
f:visita	>LP<9f
f:visitor	8DYLBN
f:vite	=UW>7[
f:void	8UaH=a
f:voir	AKTZ>Q
f:voldaan	"ThEbQ
f:voldoen	49IMMt
f:volgende	NOaG>N
f:volgt	[IXLY>
f:volta	]Q7G6X
f:vom	8X*YO[
f:voor	@K_MBU
f:vooraf	^@aLDA
f:voortgezet	KLfKJ<
f:voorwaarden	BE?X=c
f:vor	PQa9LF
f:vorauszahlungen	CY?KE_
f:vorher	Q<hM[5
f:vorstand	XJL>NQ
f:vos	?_PH<V
f:vote	[JGM_:
f:votre	=jL2MR
f:voucher	kEVLG5
f:voulez	F7aE@O
f:vous	EOgJV:
f:vragen	[J=J=P
f:vriendelijke	@aCU9Y
f:vrijdag	CL8Y:a
f:vto	W@7IFW
f:vuelta	<D=^=c
f:vuole	9faAa%
f:véhicule	9Z7CbE
f:vóór	AJ=3Ta
f:w	PFS@1a
f:waarde	J@9B][
f:wage	^G;C=S
f:wait	V:aD+N
f:waiv	MH=G>e
f:walk	7AUD^K
f:wall	^B8HCO
f:want	?Ua;7W
f:warden	HLiMK7
f:warm	VI/aj1
f:warrant	fK;KEB
f:was	"MKA9~
f:wash	=JCK9o
f:wasser	@HbId4
f:water	JD0I,}
f:way	MSXG6S
f:we'd	:@U>Oa
f:we'll	EHCZ=d
f:we're	RS@?CX
f:we've	I=5AeV
f:web	XWUXC>
f:website	n8U9C=
f:wed	BD;K7s
f:wednesday	>LENPa
f:week	9?ULNZ
f:weekday	Ta@M@L
f:weekend	S>W=4Z
f:weekly	EL=NcD
f:weg	DNm43C
f:wegen	@GN]=W
f:weil	>DUD]G
f:weiter	/1bd?:
f:weitere	mG+U9^
f:weiteren	gRA?G9
f:weken	^@c@K?
f:wel	S>=QE[
f:welcome	<VTE3c
f:weld	SNGO?V
f:well	C2CCRi
f:wenn	O>TFQP
f:went	3J<[Ap
f:wer	g6BJk/
f:werden	OZB47a
f:were	BB?DU_
f:werkdagen	aG_E=<
f:werkstatt	fF[D>1
f:wet	VISF=R
f:weten	8PY9QM
f:what's	aa=E>I
f:whatever	MEl>8@
f:whatsapp	b>SG?B
f:when	V3BEWS
f:whenever	<L=ACl
f:where	/?HX6d
f:whether	LHTKb>
f:which	;OhTHB
f:while	G@e@EH
f:white	6KDBfH
f:who	^?KW(T
f:whole	UDBdIF
f:whom	@G;MCj
f:whose	KG@JaJ
f:why	6[SG9O
f:widerspruch	e@;?BE
f:wie	-UCW^Q
f:wieder	D8bOPC
f:wij	F_CI>W
f:wil	a7]@6@
f:will	aCQ?HN
f:willen	>?:HDn
f:wilt	=3TRQS
f:window	2><F5x
f:windscreen	EJcLG@
f:winter	UGHS6W
f:wir	TKdPI<
f:wird	-^H@]T
f:wish	P<LXWJ
f:withdraw	Z?RHFM
f:withdrawal	<IM[]I
f:withdrawn	<MJNMg
f:within	D>TN=b
f:without	YKf6a2
f:wo	EJ=I_H
f:wochen	;5WOEY
f:wohnung	DD;IO]
f:wollen	RCVJ=R
f:won't	CHX3BW
f:worden	:;]?ZJ
f:wordt	GFXC?Y
f:work	+MPJUc
f:world	JL7MAl
f:worldwide	=MXMEO
f:worth	?IXI8Y
f:would	UKb>V<
f:writ	1[SDKT
f:write	aF=CQO
f:written	5GNHZ[
f:wrong	D>DF7i
f:wunsch	9IHF8c
f:wurde	S@T;4T
f:während	FJ@LYQ
f:x	I=5ERc
f:xx	XA@B[N
f:xxx	]E@JZB
f:xxxx	Y=DKFQ
f:y	RE?PSR
f:ya	gQ6a8F
f:yard	aE8WTC
f:year	3LH_E^
f:year's	Y3e@?E
f:yearly	HLBMGe
f:yes	L9T?aF
f:yet	DIKJBa
f:yo	=ADEaL
f:you	:KQFMd
f:you'd	*UgLa>
f:you'll	)5hS[E
f:you're	aAIb6J
f:you've	4;RT/b
f:yourself	S:?LYS
f:zaal	@E5[ZH
f:zahlbar	W;WG:R
f:zahlen	DND>S]
f:zahlschein	c7?G?R
f:zahlt	ZL?>d:
f:zahlung	Q5R@2Y
f:zahlungsart	GaGME9
f:ze	EAZ>LM
f:zeg	?COCC_
f:zeggen	EEdKKC
f:zegt	Da@KCW
f:zeit	.FIaaP
f:zelf	M[H;JL
f:zero	aG@I6N
f:zes	X@AZ,Z
f:zet	^B7?YH
f:zetten	ZGI]9B
f:zich	FEaKGL
f:ziehen	_]UEH4
f:ziekenfond	8B8J9t
f:zijn	4KOUdC
f:zin	EfXLD6
f:zinsen	5?ga=D
f:zit	O>Db[5
f:zo	DE[<:^
f:zoal	L;9OCf
f:zoekt	PJLM7h
f:zolang	EDHNFd
f:zondag	TGbH]8
f:zonder	W@]LY6
f:zone	6BiIQ=
f:zorgt	cQVKN-
f:zu	UbHFT;
f:zugang	BG=KWR
f:zur	8PCGW]
f:zurück	^C/H8a
f:zusätzlich	>MA^BY
f:zutritt	9aDIHa
f:zwei	3?TCXS
f:zweite	HGMI>a
f:zwischen	AaFI>Y
f:zwolle	7EKG>c
f:zł	_9?B6G
f:{x}	IMCFIp
f:¤	SMNEDa
f:ª	LUUD:L
f:º	TY5@%V
f:ändert	WC6YZ>
f:ça	9SKa*S
f:électricité	MLDONb
f:étant	mFSH>6
f:été	H=PBNW
f:één	YMWB;K
f:êtes	8NWa?E
f:última	PB;DZP
f:último	^2aE>D
f:über	DV9SIa
f:übertragbar	<@i<@=
f:überweisen	]U7?TB
f:überweisung	l%>E=B
f:überwiesen	aK9HDY
f:übrigen	KYQ^c.
ff:! !	PB_;a:
ff:# !	3ASD=j
ff:# #	c]4BDN
ff:# %	aFZ?8I
ff:# .	KQQ?GW
ff:# :	HH3@t>
ff:# ;	eLMOI=
ff:# a	@7FVJe
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O=_JOD
ff:# am	a>"Zi?
ff:# an	hC<EIM
ff:# and	IP=BgJ
ff:# anni	W?8FBf
ff:# ans	bUDF[:
ff:# appli	iMCNF>
ff:# auto	GD6LbE
ff:# años	3=N=Ra
ff:# b	X=XI@P
ff:# bar	:DUMj4
ff:# betaald	<KRNYN
ff:# bezahlt	=KSMMY
ff:# bis	COcYL:
ff:# by	P?FLNZ
ff:# c	R5]C2M
ff:# cash	DK:NcE
ff:# cent	NAgH@<
ff:# charg	GGbMIA
ff:# clos	dI<LCM
ff:# cm	CGDI8m
ff:# come	CH4g:N
ff:# con	ZI;KCR
ff:# cr	EKMOKb
ff:# d	]L@JAN
ff:# da	9MNONg
ff:# dagen	2TY?CR
ff:# day	?IAM;m
ff:# days	)Tf^7O
ff:# de	TX[a79
ff:# del	XO@F=Y
ff:# deposit	2G5LUa
ff:# di	<F?K]M
ff:# do	q:6KI/
ff:# du	@[6_?T
ff:# due	eHYL=;
ff:# días	/*_P[J
ff:# e	a*I;LQ
ff:# each	b@DN8K
ff:# en	^@H?3Q
ff:# entro	cEIMCJ
ff:# er	KT_I=H
ff:# eur	O5L;:_
ff:# euro	L?TTJP
ff:# f	ZF;JaE
ff:# fee	bHTLD?
ff:# first	CH>MR_
ff:# for	C7NZ_A
ff:# from	FC=I@m
ff:# ft	BLKODg
ff:# g	@CMKEa
ff:# gb	=Qn><?
ff:# giorni	M[]U:@
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IWf
ff:# heur	aA<IXF
ff:# hora	5Z<E)d
ff:# hour	a@VHR>
ff:# hrs	8F8KAv
ff:# if	TI1J:i
ff:# il	;K@[;a
ff:# in	&<Ta&]
ff:# instead	ENj?E:
ff:# is	g5OEa=
ff:# iva	=@XF[G
ff:# jaar	A>.9Nv
ff:# jahr	HKAaEI
ff:# jahre	LIFG8g
ff:# jour	-SRRWP
ff:# k	?E6K?r
ff:# katja	BIHNk6
ff:# kg	.8dBNK
ff:# kl	KIDMGa
ff:# km	08MAgB
ff:# kr	n/(;):
ff:# ksh	eF>MI?
ff:# kwh	FU"I9}
ff:# kč	a8:?0H
ff:# l	Q@EH7a
ff:# le	:BOIAf
ff:# left	7I9CBr
ff:# m	Q;_C"Y
ff:# maanden	<?RB7X
ff:# mese	U2YQ(E
ff:# mesi	>4Ba*g
ff:# meter	JKENGc
ff:# mg	IJBLCg
ff:# mile	8EPKKV
ff:# min	<KCK<p
ff:# minut	;G:KYS
ff:# ml	FLDMIe
ff:# mois	68DZ9_
ff:# monate	3LKW5a
ff:# month	-[L7Oa
ff:# more	e?fLD3
ff:# must	fI?Z9D
ff:# nd	ZU@J<I
ff:# night	AD6AWa
ff:# no	=;UG>W
ff:# noch	EJ@L<p
ff:# nr	DK<LWT
ff:# of	e?HF9K
ff:# oltre	_K>ITF
ff:# on	cSLUV7
ff:# open	SH<LaK
ff:# or	5>IH1l
ff:# ore	ED[@GP
ff:# over	<KAIIk
ff:# p	B8[BLK
ff:# paar	GIFNHa
ff:# paid	-GfKSL
ff:# parte	?Z?MCW
ff:# payment	aDBJLJ
ff:# people	LOMOBa
ff:# per	H=hT1C
ff:# plus	8IgACH
ff:# pm	0DCGX]
ff:# r	6AUJ@[
ff:# rate	AJENKg
ff:# receiv	=GEK][
ff:# ref	eI@IH@
ff:# se	^E;LII
ff:# si	@UA[XE
ff:# so	UJ[K;F
ff:# st	k6MJGB
ff:# std	=K>NIl
ff:# steht	FLFKaB
ff:# t	?E9KAq
ff:# tage	3RKG4k
ff:# tagen	H[6>QX
ff:# tax	EMAOAj
ff:# te	7a;KHa
ff:# th	KCIU=a
ff:# the	UJdKZ/
ff:# this	=KMKVb
ff:# to	YTM=BP
ff:# tot	_U?D3P
ff:# total	=H@L=u
ff:# u	/?R@XR
ff:# uhr	NKU<d=
ff:# uur	G*A5hH
ff:# van	@B7Z:g
ff:# vat	7AjHH7
ff:# visit	;F^MJK
ff:# vom	IJFAKe
ff:# week	7IXKTQ
ff:# weken	]NaNN;
ff:# which	5aEa6T
ff:# will	.YMINS
ff:# with	6]PK6a
ff:# wochen	FLpCA3
ff:# work	?COICd
ff:# x	B@FHIe
ff:# xx	aIDNJ@
ff:# xxx	;KGOIl
ff:# y	3<^ZAN
ff:# year	ALR=QU
ff:# zahlbar	FJ=MBm
ff:# zł	_9?B6G
ff:# {x}	_n[CO&
ff:# ¤	YUJC<W
ff:# ª	NWSE<J
ff:# º	T[<B-N
ff:# à	:I>GTa
ff:% #	%NDB4r
ff:% .	CMf><M
ff:% :	<C=NKk
ff:% and	YKbMI9
ff:% by	eMKON=
ff:% fino	EJDK<j
ff:% of	eFWL@;
ff:% off	qAEK68
ff:% p	bB8KDK
ff:% per	bK;IJG
ff:% ¤	:J4MKt
ff:% à	aH7NLR
ff:. #	R:VI:W
ff:. gracia	b@?G@N
ff:. no	8F@LKk
ff:. van	@M?MGj
ff:. ¤	J@_a+K
ff:: #	@MUGdD
ff:: .	KMbM:H
ff:: a	QG<G]W
ff:: dal	AA@L?k
ff:: de	X=%a(_
ff:: die	>X8FaR
ff:: dr	EI;M=n
ff:: du	?D_LDI
ff:: el	Hb@U3O
ff:: hasta	::@^;a
ff:: il	_Y;A<=
ff:: ja	BFSK>P
ff:: la	D;dB:T
ff:: le	;aU]@8
ff:: m	GHAK@f
ff:: mise	HLIOMa
ff:: mme	FMJNKb
ff:: mrs	BKHNHg
ff:: n	GHeGI>
ff:: nil	2BKNMq
ff:: no	Y7jG=?
ff:: non	>>aEZ@
ff:: none	=E>MHl
ff:: nous	IGaA:I
ff:: on	ID<CBm
ff:: oui	8aAK_C
ff:: paid	cHBL;J
ff:: please	6LC?V[
ff:: r	=TFF?^
ff:: remplacement	MNINAb
ff:: rosa	HI=MJf
ff:: rose	3LHNNw
ff:: rs	>J]KGQ
ff:: s	VI=C>^
ff:: se	>U]KAH
ff:: t	RbEN>@
ff:: the	^BMF4G
ff:: uw	6>WUBZ
ff:: votre	BH<LXa
ff:: wenn	BKaWCB
ff:: yes	bGRJHK
ff:: you	SB9K_F
ff:: your	HJ<MWX
ff:: {x}	TQ,HL]
ff:: ¤	SUhBM5
ff:: à	_8RGGG
ff:; de	9=MF3n
ff:; la	HCQ<RU
ff:; the	bM:M^N
ff:a #	LR]Q%Q
ff:a .	[2[A6H
ff:a :	EI>K7o
ff:a bill	<=aI;Z
ff:a c	7D@LHj
ff:a carico	C>ALBl
ff:a check	7AUGj4
ff:a copy	SWMG8Q
ff:a day	.?QC[O
ff:a fee	QN_O]9
ff:a free	NL7I8h
ff:a further	CMbZE<
ff:a head	;LEL=k
ff:a kettle	BMYM9V
ff:a la	W2dGK>
ff:a las	5c[A]7
ff:a late	dIGMHA
ff:a look	@LiH;?
ff:a los	SF8a?S
ff:a m	DIcKZ=
ff:a member	[IHZ2R
ff:a metà	=D9a>T
ff:a month	NDZV1L
ff:a más	.j0A>N
ff:a mí	g;:HFK
ff:a new	+7sHEA
ff:a nuestro	dSGKB=
ff:a pagar	:AJNLk
ff:a partir	_2eTW0
ff:a payment	GX6M[R
ff:a penalty	dKK[:3
ff:a prepayment	ZL<K:_
ff:a quarter	F@QAF^
ff:a questa	DH>L9l
ff:a quiet	kJCKB8
ff:a second	eI?NHY
ff:a ser	GLkFA7
ff:a short	?MNJSW
ff:a su	6BU9L_
ff:a sunday	Xb?KD6
ff:a suo	[W8F>B
ff:a table	>JDKaC
ff:a tempo	FLAKJb
ff:a thing	<=OJFe
ff:a time	SI?JUV
ff:a tu	[LXB?C
ff:a un	:EGDMf
ff:a versare	EJEMFb
ff:a very	@K>Z@a
ff:a wait	5KcHAO
ff:a warrant	fK;KEB
ff:a week	2C;H:v
ff:a year	3BDb2^
ff:a {x}	6=:G=u
ff:a ¤	aROZV:
ff:a été	OD0HXZ
ff:aan de	SG.>fH
ff:aan vast	8HIYa@
ff:aanslagnummer #	GKHNIe
ff:ab #	?NDFPa
ff:ab .	J9HaaP
ff:ab dem	NIbNH@
ff:ab {x}	Y=S<CR
ff:abgebucht .	/j8FEF
ff:ablauf :	DGFM;k
ff:ablauf {x}	FIDL0u
ff:able to	bIVA8I
ff:ablesung der	FIBKFd
ff:abone dicha	FIIMLa
ff:abonnement #	JFEMLf
ff:abono saldo	FLAILd
ff:about it	NY@LDS
ff:about the	0M=EGx
ff:about your	?VEHPY
ff:about {x}	;J7L;s
ff:about ¤	CHmLL5
ff:abre el	eJALF@
ff:account #	aVFHD:
ff:account .	6aQF?[
ff:account by	;^FOCR
ff:account is	.A5L@|
ff:account no	@LJOOe
ff:account on	4aMI<a
ff:achter de	DAKB=b
ff:addebito diretto	La0<@R
ff:addebito in	?[[DCQ
ff:addebito sdd	?ZTJJM
ff:added .	aOKNMB
ff:af .	Cal:9<
ff:af op	=;7BLh
ff:after #	C]4;Da
ff:after .	fBMHS;
ff:after due	hNNNL9
ff:after easter	PZdJC1
ff:after that	V?bcQ)
ff:after the	RG@]6W
ff:after {x}	Y>F@2]
ff:afterward .	RM=M?a
ff:again .	W@[E-N
ff:again before	=_eNF4
ff:again by	4?DMIn
ff:agréer madame	AJ@PI]
ff:agréer monsieur	ULZDY?
ff:ah y	AJQS]@
ff:ahead .	;EUI;f
ff:al banco	5aYZ86
ff:al día	2AH?_M
ff:al mes	FLdXD5
ff:al mese	1QGTST
ff:al {x}	:RKQQV
ff:all .	aLXA[:
ff:all at	]H<D8Q
ff:all day	ELHK;i
ff:all of	^I<J7X
ff:all paid	=MAMAi
ff:all the	WG1X4Y
ff:alla scadenza	>^aMH>
ff:alle #	C7NDI_
ff:allo sportello	QZ]KF7
ff:allzeit gute	EKI@>f
ff:already paid	kIGNI>
ff:als u	WARB5]
ff:also bis	DIGL>m
ff:altri #	BIAbKJ
ff:altro .	CC@HCe
ff:altro anno	GH[V>G
ff:alway .	LMWH@Q
ff:am #	DY<L@c
ff:am .	OI<]ZB
ff:am :	FMGM?l
ff:am on	BEGNEf
ff:am {x}	Z8aHPB
ff:amende forfaitaire	aMINHG
ff:amount due	]=KDRH
ff:amount paid	fKYOM<
ff:amount ¤	;X*H1j
ff:an #	EHEF:i
ff:an .	XHVaQ>
ff:an account	[A_KF<
ff:an den	DJ;KWR
ff:an der	<>_Fa<
ff:an die	_DUP6F
ff:an extra	<H[MER
ff:an hour	;L;K<q
ff:an offence	?MYLa=
ff:and #	Y?4Cj9
ff:and a	_EOTS;
ff:and all	[K8MIa
ff:and bring	9K_L8V
ff:and cost	aN<FQI
ff:and get	?JCM@g
ff:and have	_NYJ9E
ff:and i'll	QK=LH]
ff:and includ	NW8K<_
ff:and is	VH8IWU
ff:and it	?HZE3a
ff:and it's	PGba>3
ff:and may	aEL_D9
ff:and noth	9J7JFs
ff:and pay	<FWJ>]
ff:and return	TB6I8]
ff:and send	EGdNEH
ff:and the	W<JHEX
ff:and then	E]?D]H
ff:and there's	AI?a<]
ff:and we	aMEA[G
ff:and we'll	YMKX0P
ff:and will	0WRF3f
ff:and you	VP]5+S
ff:and you'd	>MTVAN
ff:and you'll	@HRDXJ
ff:and your	B>]F[B
ff:and {x}	MU2I:g
ff:and ¤	aL9d?;
ff:anni .	HKf>;I
ff:anno .	8DURWH
ff:annual #	tCNON-
ff:année .	GCaGDG
ff:another year	:NSR;S
ff:another ¤	iNOOO7
ff:ans .	<F<IRa
ff:ante .	=Ad=XD
ff:ante de	a3EBYI
ff:ante del	Z=9PXQ
ff:anterior ¤	@JHNMg
ff:antrag auf	KKbMFB
ff:any more	FL8LIl
ff:any time	G^?UMQ
ff:anyth .	6;1I?~
ff:app .	=SIFWS
ff:app or	5ATLJk
ff:appli for	BN>OEg
ff:apply .	9K8_Ua
ff:apply for	LH>F5g
ff:aprè .	KCGMKe
ff:aprè la	Z[cCG2
ff:aprè on	bI<D?N
ff:are .	]D8E;g
ff:are clos	RMbBX6
ff:are free	3GPF4f
ff:are no	9GJIFk
ff:are not	_aL@N>
ff:are request	SYSMZ=
ff:are still	7HUKDc
ff:are to	?MBNaG
ff:around {x}	4JYLB_
ff:arriv {x}	ALCMBj
ff:art .	(2KTTY
ff:article #	GKHMJb
ff:artikel #	==EUUY
ff:as a	/F3YUb
ff:as agre	BN>ONg
ff:as before	IN1MKp
ff:as it	>M@L_T
ff:as reference	hIHNH;
ff:as the	_ANV;G
ff:as usual	SH<LAa
ff:as we	BOdMAC
ff:as well	O?>J9j
ff:as you	UB8CMh
ff:ask for	R<;BZQ
ff:ask us	?[;LFZ
ff:asked for	FG:KaX
ff:asunto :	BB:K:t
ff:así que	[@]JFD
ff:at #	MM:MfD
ff:at a	OANI@[
ff:at home	BH9KUY
ff:at least	ERNJ@X
ff:at no	[NZMA@
ff:at noon	=LcN@I
ff:at once	QH9HZR
ff:at your	^=QC1M
ff:at {x}	[K=LEO
ff:at ¤	W@4ARb
ff:attach .	_>>LII
ff:au delà	eEaQ57
ff:au guichet	WBaLF?
ff:au lieu	CMPJ?a
ff:au moin	IH]Ke3
ff:au même	ELRZ<T
ff:au plus	N:F;Ic
ff:au {x}	G^B>5a
ff:aucune démarche	6UBJId
ff:auf #	=gWBV;
ff:auf das	a?GMJM
ff:auf dem	Y@XGII
ff:auf den	EDOD5a
ff:auf der	WSaIB@
ff:auf ihr	9D^NKU
ff:auf unbestimmte	>NJb>I
ff:auf unser	h>BKB?
ff:auf verlängerung	MOaNHB
ff:aura lieu	ZCYJ=H
ff:aus .	@5G=5j
ff:aus dem	BKKOKd
ff:aus der	M>:F@a
ff:australia day	KNCOEc
ff:auto renew	=C[F=M
ff:automatically .	^=cIJ9
ff:automatico .	=_]I]5
ff:automatique #	LJ1KKo
ff:automatische incasso	>l8HEA
ff:autre avis	kHDCH8
ff:aux même	GMGFEa
ff:avant le	:[2AaS
ff:avec le	g9aJA7
ff:avec nos	=G<F[[
ff:avec un	?MVZFI
ff:avez choisi	PQ;LLR
ff:año .	=A;g4R
ff:años .	3@V7aN
ff:b #	H]HD8S
ff:b .	B2YQ-[
ff:back .	X>cZ1=
ff:back by	aY]>4D
ff:back for	DMZD4c
ff:back from	;LTK9_
ff:back in	FKYM:V
ff:back on	XJ7G8[
ff:back to	G=7CPh
ff:back with	WJ[J:K
ff:back ¤	JN=NMe
ff:baja a	Q@FCD^
ff:balance #	L?HKFa
ff:balance :	:E5NNq
ff:balance is	UG@JGa
ff:balance nil	9DHNEh
ff:balance of	jG=MEA
ff:balance on	5FHJaL
ff:balance to	8^LONM
ff:balance ¤	I=4KBh
ff:banco .	_JVEY9
ff:banco el	=;EKLm
ff:bank .	eHVH<<
ff:bank account	MV:LC^
ff:bank by	EMLOMb
ff:bank holiday	BaEMb<
ff:bank transfer	a9LLGM
ff:bar erhalten	4G@NGp
ff:base #	@J:MFp
ff:basic #	:JINNf
ff:be #	j8;I?G
ff:be able	aIOA9Q
ff:be at	ZL?LBY
ff:be back	LKVH/a
ff:be carri	ELXKZ;
ff:be collect	DXTM7X
ff:be credit	7K>ODq
ff:be given	7McJBM
ff:be held	_M?M;L
ff:be in	ID3UhF
ff:be issu	Oa<NEG
ff:be lodg	^JUK@K
ff:be made	1;aLFe
ff:be off	ANAZ9c
ff:be offer	VNcM@>
ff:be on	6INGaI
ff:be paid	c?NIb6
ff:be put	aLRMVA
ff:be refund	BL<a:a
ff:be renew	AT_A]<
ff:be seen	;JMJaJ
ff:be sent	[aCM:J
ff:be taken	aGMIJF
ff:be there	BG;KZO
ff:be used	BJ>NEk
ff:be with	)C=M4~
ff:beantragen sie	IMaLY?
ff:beantragt werden	=_^LL:
ff:because of	AEDMFg
ff:because the	<Lb^H>
ff:because you	=<[FHP
ff:bedrag :	7M8J[Q
ff:bedrag ¤	S;@D5Z
ff:been paid	YM6MF^
ff:before .	U>BH9a
ff:before departure	:E?M^M
ff:before that	PHzJ>%
ff:before then	UBZ@1M
ff:before we	ACRK9c
ff:before you	PG:EPZ
ff:before {x}	EX4D=i
ff:begin on	JMQK?U
ff:begin {x}	q@6IGG
ff:beglichen .	8HDMLl
ff:behind .	aaFMJ?
ff:behind the	NG<HYQ
ff:bei der	V>7=[X
ff:bei uns	G<M;=c
ff:beitrag #	aAQB7K
ff:bellen .	j?QJK9
ff:benefit ¤	BK=NJk
ff:bent u	a:KE^<
ff:besoin de	BFVW9^
ff:beste meneer	<E?LEl
ff:besten dank	>KHOJe
ff:betaal je	6EO_;J
ff:betaald .	VJ6CYO
ff:betaalt u	F6:?_a
ff:betaalwijze automatische	7iBMN;
ff:betalen .	R?<GDh
ff:betalen :	a?=MKP
ff:betalen ¤	?DJNFl
ff:betrag #	E=BHEc
ff:betrag :	AGAMBh
ff:betrag eur	r@JMK/
ff:betrag von	>_BMMN
ff:betreft :	@@4J?y
ff:beträgt #	DMa@TI
ff:between #	5E9HgB
ff:between {x}	<^ELEY
ff:bezahlt {x}	>G[LDa
ff:bezwaar maken	e=GJ@M
ff:bien à	M?-=V_
ff:bij .	gL;A<E
ff:bij de	[8U6d:
ff:bij ons	a:6H<Z
ff:bij u	AD8J<m
ff:bill .	X28FLX
ff:bill for	HMCMKd
ff:bill to	9a>JBX
ff:bill will	9K^ONV
ff:bill ¤	eZ8HG;
ff:binnen de	FJ?MaG
ff:bins will	dL=NDF
ff:bis #	ANUX[@
ff:bis :	BD3HDo
ff:bis dahin	i=PK@=
ff:bis spätesten	NNEOJa
ff:bis zum	JK6])c
ff:bis {x}	<IH9[[
ff:bitte bis	L48CX]
ff:bitte denken	<MGOAi
ff:bitte die	EY:IZL
ff:bitte nicht	7i4I>P
ff:bitte zahlen	a9;L:O
ff:bitte überweisen	i>6GZ<
ff:bleibt bis	DFXI@O
ff:bleibt die	V_JJJ=
ff:blijft het	PI:UOW
ff:bloccato fino	EFkJa:
ff:bollettino allegato	e@EJCH
ff:bon pour	XIZJa8
ff:book .	>G>JaQ
ff:book before	@M9L^a
ff:book by	CIEN:r
ff:both time	=GGNJj
ff:bought {x}	DJBMIi
ff:box #	1C3HA~
ff:brauchen nicht	4hVKF=
ff:bring a	gZ.Y;L
ff:bring glov	HMJLd?
ff:bring it	7JVLAa
ff:bring the	<CB>Mh
ff:bring this	E>JC[M
ff:bring your	G8_FSM
ff:bringen sie	GNZN>S
ff:british gas	eaOJI1
ff:brut #	LMBOMc
ff:brutto #	KLDMLa
ff:buchen wir	5=SAHf
ff:buiten .	@D:IVW
ff:bulletin qr	h@@JH<
ff:bus .	?MEDcE
ff:but the	>JWNa<
ff:by #	:@6IiS
ff:by a	OLb@Y:
ff:by card	d5AHGP
ff:by cheque	bGWLD@
ff:by direct	O,7JHp
ff:by email	=LLOKd
ff:by friday	fM_NE4
ff:by giving	JNdML>
ff:by itself	:9TE=W
ff:by our	=JZNI_
ff:by phone	X;TG8T
ff:by post	fKEMDA
ff:by the	>PWDKX
ff:by then	vBb?="
ff:by you	Z@BN;a
ff:by your	6iAMFB
ff:by {x}	IO9FMf
ff:c #	;_VC1L
ff:c .	8[Q@4S
ff:c c	Mc;DGI
ff:c ¤	GN@OJd
ff:c'est #	HJ]N]<
ff:caduca :	EKCNBk
ff:call .	HEYL<T
ff:call to	TB-K]O
ff:call us	^WSES<
ff:can be	/ac9RL
ff:can do	CFaIAO
ff:can keep	:IAOLh
ff:can pay	kCCN=>
ff:can renew	=JJNh3
ff:can see	@QaMDH
ff:can take	YWCC:]
ff:can you	S><M8a
ff:can't be	2DXYa5
ff:can't come	:F9Ki>
ff:can't do	VEZJ;Q
ff:can't make	>I7MJf
ff:can't manage	^D@NHM
ff:can't renew	NKdHM?
ff:cancel .	?gPST0
ff:cancel by	A_EFe8
ff:cancel with	NK@IMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AKA
ff:cancell on	9?FNKi
ff:cannot be	AJ_KW?
ff:canone #	?DWUCQ
ff:card .	b5L?9Q
ff:card :	dWDHD6
ff:card and	K@^D8L
ff:card ending	D;N[ZH
ff:card on	47XF8k
ff:card or	d>aJ:8
ff:card you	=]9E;l
ff:cargará en	=E>IKj
ff:cargo a	:ZTBEX
ff:cargo abono	FLAILd
ff:carnevale :	TJJKa<
ff:carri forward	?FNMKc
ff:carri on	_;D6H]
ff:carri over	9GOJXV
ff:carry on	E@UZ<N
ff:carta .	CCDX?a
ff:carte .	>SaIGE
ff:carte le	EGL^<P
ff:cas de	ZMN>1V
ff:case .	ML?NKc
ff:cash .	bGC;PI
ff:cash in	TXZKG?
ff:cash or	^>:JOO
ff:caso di	XZCDX=
ff:ce délai	OASWX7
ff:ce jour	BHA[>[
ff:ce montant	=VCMIV
ff:cent .	>JPLBa
ff:certificate is	<JPJXQ
ff:certify that	DI;KCn
ff:cette date	KBV]4G
ff:chang .	DJaKIH
ff:change .	Y<EL=W
ff:change the	6LNOGi
ff:chaque mois	BYU_H:
ff:charg #	[K>MCO
ff:charg .	F@JIAb
ff:charg on	EGANLe
ff:charg {x}	IKdNN<
ff:charg ¤	NHFKAa
ff:charge #	0_K<3X
ff:charge .	D5P?aS
ff:charge and	bDSa=>
ff:charge for	NG?LHg
ff:charge of	^JDK<R
ff:charge rise	eMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	38KR9c
ff:che il	;GCBeL
ff:che si	EKQL5e
ff:check #	8FILHj
ff:check .	fECH<J
ff:check in	BI?Me<
ff:check up	HF=KaE
ff:chequ to	pGKMC1
ff:chez vous	MI=W?a
ff:chf #	6K]N9X
ff:chi non	aaaCU'
ff:choisi le	eN8JKC
ff:choose a	LMgMM9
ff:chèque à	hGDHa1
ff:chère cliente	GHDLGb
ff:chère madame	FKINLc
ff:ci joint	@FcLJR
ff:ci scusiamo	9HQK<j
ff:clas :	cG<L@E
ff:clear .	gJ?L=J
ff:clear fund	<J=NUd
ff:client #	GKCJJe
ff:client :	?LKNJf
ff:cliente #	<a8KDL
ff:cliente :	9;ZFBW
ff:clos #	;GAL7o
ff:clos .	AKBMIg
ff:clos balance	GMBMHe
ff:clos for	PG:J8a
ff:clos on	QGAJi6
ff:clos {x}	o3[FN1
ff:co #	9CcMJB
ff:code #	eHAKA@
ff:code de	@aJTFK
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>IAFJg
ff:come back	:HWFXH
ff:come da	bDUK=>
ff:come in	aNNMh0
ff:come off	RAOg<=
ff:come on	=LTK9d
ff:come out	II3J<o
ff:come prima	@E996m
ff:come sempre	C?8F<o
ff:come to	UY?I6U
ff:como muy	@AdEGJ
ff:compte .	>REJ>a
ff:compte de	aBCM[>
ff:comptez deux	GKINLa
ff:con #	RIZS6H
ff:con bonifico	bCINL@
ff:con cargo	4fRHIP
ff:con el	I5hOCG
ff:con este	gBGKK;
ff:con i	RF9FeA
ff:con il	X5CEYU
ff:con la	QZXJR<
ff:con las	KJDMbD
ff:con los	]IPF?I
ff:con normalidad	JMCLGd
ff:con nosotro	WJ3aJX
ff:con tarjeta	EK&D8m
ff:con un	6Ba?SH
ff:concepto cargo	FLAILd
ff:concerne :	IJENKd
ff:confirm that	FL@LKb
ff:conformément à	[[>EJO
ff:consommation #	?IHNJh
ff:consumo #	HL>MIc
ff:consumption #	INHOId
ff:copy of	:aNLCS
ff:cordiale saluto	@BDaQN
ff:cordiali saluti	8@T]ZD
ff:corte a	pFKMN1
ff:cosa succede	@CeE@B
ff:cost .	D<ZLHd
ff:cost noth	5I5_RV
ff:cost you	ZUOZE:
ff:cost ¤	KM-QXa
ff:could you	aD?M=M
ff:count .	LLYV=C
ff:coupon à	LNDO<j
ff:cover ends	bLGOKH
ff:cover the	_@<KIP
ff:credit on	9N=LBj
ff:credit to	8L?OEo
ff:credito ¤	JLHNKa
ff:cuenta de	aE2I<S
ff:cuota #	t*:@>A
ff:cuota de	SBZC<O
ff:d #	HL?M@k
ff:d .	NF3I6e
ff:d'ici au	@I_LY@
ff:d'ici le	5B.HTa
ff:d'ici là	:IN=YP
ff:d'un an	@AYICW
ff:da .	^LBIW@
ff:da noi	ATYD;S
ff:da pagare	J>8IZ[
ff:da sola	6ZAGH]
ff:da solo	?Bc]4@
ff:da un	_GYNM?
ff:daarna gaat	YEb6T/
ff:damit ist	BGKOLa
ff:dan ?	@;lG<5
ff:dan de	CC6J?n
ff:dan niet	=B^Ed2
ff:dan zetten	[JK^=6
ff:danach ist	9CU]?H
ff:danach wird	aKaGF7
ff:dank !	m2:HA<
ff:dank .	?NMONa
ff:danke für	HWWK?M
ff:dankend erhalten	<=FJCj
ff:dann #	WEZ<EK
ff:dans la	XBbHZ2
ff:dans le	TM=IAd
ff:dans les	5JCLFn
ff:dans votre	7WTCXQ
ff:das geld	KD8CXX
ff:das nicht	T@6D^R
ff:dat is	D?GNKh
ff:dat je	F@YFaL
ff:dat kan	NI;K.d
ff:dat niet	^CB>ZR
ff:dat u	_=OQOE
ff:data di	P@@IJ]
ff:date .	OD_B]9
ff:date :	NA?E_M
ff:date de	_?:@>[
ff:date for	6LCJXV
ff:date of	MIAI8f
ff:date payable	DKNNNa
ff:date with	aOLOLA
ff:date {x}	599GTu
ff:dated {x}	LJ4IBn
ff:day .	FZFa]<
ff:day :	UKGG@Z
ff:day after	FJjI?D
ff:day and	GAXH4X
ff:day before	JMFODc
ff:day for	RHPI;[
ff:day is	CKANEh
ff:day of	EEEK<d
ff:day weekend	d?HK@G
ff:day {x}	<EPH5b
ff:days .	=^Va3K
ff:days after	WJAZ@U
ff:days and	8CUIWS
ff:days before	@?IK;e
ff:days beforehand	JSdCL?
ff:days notice	;Ve[?;
ff:days of	PBSaMD
ff:days so	]K:HT[
ff:days ¤	YD2M;e
ff:de #	Db<XJS
ff:de ahí	>K_ZB9
ff:de anticipación	CFeKHA
ff:de app	d=_H(H
ff:de baja	GU7H3e
ff:de balie	??CJBk
ff:de clas	^B;HEM
ff:de cobranza	ZF8D:^
ff:de cuenta	iGEFA9
ff:de dag	JLBNEd
ff:de deurwaarder	VG=KEV
ff:de deux	>GML?i
ff:de devolución	G9_LHM
ff:de diciembre	aB9LHN
ff:de eerste	d=TX7:
ff:de enero	3E4@Ds
ff:de ese	LBVU;N
ff:de factuur	T?HJ@U
ff:de garantía	a]9EVC
ff:de huur	FFOHAa
ff:de la	L9MSPT
ff:de lo	aF7=a8
ff:de los	@D_C];
ff:de navidad	^?FLEP
ff:de ne	9b<JFR
ff:de nieuwe	@ESda5
ff:de no	bDJ?b/
ff:de nota	JIGNGb
ff:de nous	OaFD7X
ff:de nuevo	aCSB8I
ff:de pago	]aA>8>
ff:de plus	BG?QEc
ff:de premie	BX3P;f
ff:de printemp	?FbIV?
ff:de prélèvement	QP<HH_
ff:de retard	a<GMHG
ff:de règlement	FaAMJ;
ff:de résiliation	FGhIL>
ff:de siempre	3BWFA[
ff:de su	PV[E;C
ff:de séjour	aMINMD
ff:de un	HV@KJa
ff:de usted	HHLEi:
ff:de vencimiento	CLDMLf
ff:de verser	?IGL;n
ff:de vous	4[WWa0
ff:de {x}	<8AWCh
ff:de ¤	U<lA@3
ff:dear mr	/<GD8l
ff:dear mrs	?H9JBp
ff:dear parent	CKALBk
ff:dear sir	BHQI@Z
ff:debe haber	KMHNm2
ff:debit .	N?GMFc
ff:debit on	UXcLF;
ff:debit so	Q9BLJa
ff:declaración de	6A<]>e
ff:del #	dPUM6;
ff:del ascensor	4gCF>D
ff:del condominio	g>EIA<
ff:del {x}	OHC>Dd
ff:delinquent after	oKMNO3
ff:delivery to	aOPOP?
ff:della presente	?KDMFg
ff:dem {x}	GCZK@P
ff:demeure de	BHJNLc
ff:den antrag	LMcNG?
ff:den betrag	BHM[=a
ff:den vertrag	fL@GG?
ff:den {x}	9GgHDI
ff:denken sie	8aFO@O
ff:department of	<KWJ]K
ff:departure .	:E?M^M
ff:deposit of	8H:MaL
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	RZ=I@U
ff:der beitrag	Ua/?CQ
ff:der rückseite	ZSRLH@
ff:der unterricht	DIMa4Y
ff:der vertrag	3CXZ9M
ff:der vorstand	SM@KXG
ff:dernier jour	EC=D<j
ff:dernier paiement	iMJLL8
ff:derrama del	4gCF>D
ff:des frai	aGFUCE
ff:desde el	]EBS1P
ff:despué de	DZT[D@
ff:deux ans	GJBLHd
ff:deux mois	GZj=6;
ff:deux à	GKINLa
ff:deve fare	:SDUH[
ff:devengado #	<HRLBZ
ff:devolución #	H:_LHL
ff:deze brief	NXM=PO
ff:deze factuur	GFKONa
ff:dhr .	IKDOKb
ff:di #	Q7V>FR
ff:di disdetta	LN^VG@
ff:di non	<H;aXS
ff:di pagamento	NX=MJM
ff:di preavviso	@GoB9>
ff:di un	DJZ>YE
ff:di una	aG_LI8
ff:di via	LCMF-d
ff:di {x}	7@=DVS
ff:di ¤	7DEB^P
ff:dice nada	@BgU=B
ff:dicha cantidad	FIIMKa
ff:did you	EIZNa?
ff:die #	DZ@VJP
ff:die beträge	dFEMHA
ff:die dag	WGaBU=
ff:die erste	EJLE<a
ff:die gebühr	TEe>>=
ff:die krippe	JMKOHa
ff:die lieferung	P;>F6_
ff:die miete	AAAEGh
ff:die neue	UL^SC4
ff:die planung	FLFKaB
ff:die rechnung	6SOF=e
ff:dieci anni	KLEKEd
ff:diesem tag	BFPBbD
ff:diez días	IKaLIF
ff:dikke kus	BK@EZN
ff:direct debit	=y(Q5I
ff:direct deposit	DHEMKc
ff:discount ¤	@G>MNh
ff:disdetta :	JHqEK1
ff:disdetta entro	BNC=;d
ff:distinti saluti	RLa<F?
ff:dit bedrag	=_GMLG
ff:dit jaar	DU?DBb
ff:dix ans	PF=J?^
ff:dl #	EG@NDh
ff:do #	PIRZ:R
ff:do .	^5FEBX
ff:do a	=>QKJb
ff:do anyth	4PBE>g
ff:do it	QDcH<D
ff:do not	*WA<Uk
ff:do noth	:F]Y=K
ff:do the	YHR]9=
ff:do {x}	5:5]G[
ff:dodici mesi	@HG^RH
ff:doen .	<38GIu
ff:doen ?	FGGMFc
ff:does not	+Ta]5W
ff:doet u	TEVA[>
ff:domiciliación bancaria	1hMHLB
ff:domiciliado en	9hNMK3
ff:don't have	-aLAOZ
ff:don't hear	LKCaHT
ff:don't need	7?AI9n
ff:don't want	^F3I]F
ff:donc pas	@GHNNd
ff:donderdag {x}	=GBK8n
ff:done !	;MCIRa
ff:done .	[K5D]N
ff:door .	Q6.YLb
ff:dopo la	eH>ZX1
ff:dos mese	;DMVYM
ff:dossier #	<C>MIl
ff:douze mois	ECKT@[
ff:down .	;McMDI
ff:dr .	6FBG4w
ff:drei monate	HGc>CH
ff:drie maanden	5Vd:2H
ff:driver will	@NBOIf
ff:du code	Da:UGY
ff:du jour	LM>LaI
ff:du parc	L^:J@P
ff:du {x}	TANO6Y
ff:due .	VG7j?;
ff:due :	CELH@i
ff:due by	5JINKp
ff:due date	<@SI]P
ff:due for	=K>MAo
ff:due giorni	CL5FSa
ff:due mesi	^B^?5>
ff:due {x}	c:9FTH
ff:due ¤	a<PGQD
ff:duración #	KLFNJd
ff:dus niet	6_BJES
ff:dès le	VDGOZ@
ff:débit crédit	HKALJe
ff:défaut de	]I]JK<
ff:délai de	>GVK=a
ff:délai il	>N<Cf>
ff:démarche à	6UBJId
ff:día .	VRVY3K
ff:día de	<B6H?s
ff:días .	==^X<M
ff:días ante	=>Z=a?
ff:dû #	CGKMMd
ff:e #	aAQG>F
ff:e .	<BYL?_
ff:e ci	GMYM8R
ff:e il	SPZ:5M
ff:e la	ZI>F^B
ff:e mail	=XTG2]
ff:e non	B?SZPL
ff:e poi	QVAI^?
ff:e se	WK7E]G
ff:e si	^I9EFS
ff:e transfer	BIBM;g
ff:each .	<MKOWP
ff:each month	n>I<AN
ff:each time	R?_K5S
ff:een jaar	QARa+M
ff:een paar	HMCIIb
ff:eens met	DZF@XN
ff:eigen risico	>VNIGZ
ff:ein .	aZK>4L
ff:ein jahr	<BIO5a
ff:ein neuer	@Aa;FO
ff:ein sepa	EU?LEX
ff:ein weiter	?BYZAB
ff:eind maart	LNFOCe
ff:einddatum {x}	HJCK@j
ff:eindigt op	UY?Ja6
ff:eine monat	hC<G@F
ff:eine verlängerung	@KaDJS
ff:einem monat	CG^@IK
ff:einen neuen	FGiG>F
ff:eingezogen .	7fBCGT
ff:el #	TPePY/
ff:el ascensor	R^;J:V
ff:el banco	bOTC>=
ff:el contrato	ZMP=8U
ff:el día	[O7H9Y
ff:el equipo	AIV=9_
ff:el nuevo	:FGKYS
ff:el pago	T<NCAW
ff:el primer	^@OKEI
ff:el próximo	8C^HBU
ff:el recibo	a1J<RH
ff:emissione {x}	aFJHGE
ff:en #	2hE9WH
ff:en cas	WZI<[?
ff:en casa	?C:Gq/
ff:en charge	Y97MIR
ff:en cour	9WJbV<
ff:en cualquier	Y=cKGC
ff:en cuenta	4aMHIW
ff:en dan	K4cD1L
ff:en de	T:hG0>
ff:en demeure	JC@KHb
ff:en dos	Y8CKGY
ff:en el	U"ENXM
ff:en la	IDP99f
ff:en las	;TEKD^
ff:en ligne	J=eF:L
ff:en met	Pa2B5Z
ff:en ordre	RH?L<Z
ff:en place	N]9GTB
ff:en recepción	VEB]a;
ff:en su	+aPY7O
ff:en tres	[C>?PS
ff:en un	U?M@cA
ff:en {x}	JHQMaC
ff:enclos .	PI]Q?F
ff:end of	L;NN5b
ff:ended {x}	IMINLa
ff:endet auf	:jCHF>
ff:endet mit	>c;GFP
ff:ends on	_D0De>
ff:ends {x}	9BNDAa
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMIQ
ff:entonc no	6?X?5g
ff:entro #	RRNa;J
ff:entro e	;GUJ]F
ff:entro il	TK8;bP
ff:entro {x}	5NL>Ra
ff:entrée libre	HN<K=h
ff:er een	MG>_;V
ff:er nicht	DCZ=RN
ff:er verlängert	JGaEIH
ff:erhalten .	8E>G=p
ff:erhalten am	WIfNI9
ff:erhalten sie	=R>KaO
ff:erheben .	JKJJFa
ff:es #	OaVJD:
ff:es de	9XiG<9
ff:es el	4ZQ>6a
ff:es ist	E@AJJe
ff:es liegt	[ZEMH6
ff:es nicht	:B:@6n
ff:es wird	JJCLi:
ff:esa fecha	RWbWG:
ff:escrito hasta	BU9JGe
ff:ese día	E5iODD
ff:est due	aH:fC3
ff:est en	-a6a5[
ff:est reconduit	CAc]B4
ff:est à	]1>=QW
ff:este documento	jMQMM5
ff:estimado sr	ILANNb
ff:et de	@JUKE_
ff:et la	ZCP;?W
ff:et le	aAgE<:
ff:et les	iJKANC
ff:et on	<U9^DU
ff:et rien	>CN;;f
ff:et sans	PKaHHC
ff:et signature	KMaM^9
ff:et votre	6<JIEn
ff:et vous	DX?[a8
ff:et à	];6_FL
ff:eur #	p>5GV<
ff:euro #	a=:G@V
ff:euro .	L:6aZM
ff:even if	=NHV4k
ff:excl .	KMjMB<
ff:exigible le	CMHNNa
ff:exit fee	>F[JJJ
ff:expir :	GJ?JIi
ff:expir on	[J8KV[
ff:expir {x}	:S,IfJ
ff:expiration date	ENENIh
ff:expiry date	?GCLFk
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@E]
ff:extend it	HNaMGB
ff:extension #	WaSMI<
ff:f #	Y;IJ@T
ff:f .	RI8IL[
ff:facture du	?FGMJj
ff:factuur #	KGDKEb
ff:faire .	:R:U?a
ff:fait à	DKdLFB
ff:fall away	4JcLJe
ff:fall due	cJ9HHH
ff:fam .	EHJMFe
ff:famili who	eJZL=8
ff:fare niente	AHG[X@
ff:fare nulla	@[?X9X
ff:fase #	JLIOJb
ff:faute de	GK@LIe
ff:favor :	a>CMBS
ff:fecha concepto	EK@IJf
ff:fecha de	K<HC>a
ff:fecha límite	ACGMLi
ff:fee #	>HLMEd
ff:fee .	I]-[La
ff:fee :	GL;Lh?
ff:fee is	bK,T7X
ff:fee of	g@IIa:
ff:fee rs	_MOM^<
ff:fee ¤	'@[C-a
ff:fees .	YI=M_:
ff:fermé le	ENDFdA
ff:fibre #	@JGNLj
ff:file .	aKPMa=
ff:fill a	BL<MCi
ff:fill in	6JNL1l
ff:fin de	?EHDDm
ff:fin le	]H?JDT
ff:fin {x}	KMGNJa
ff:final #	DH?MLd
ff:final notice	BF7LAo
ff:fine .	>IJ[:d
ff:fine of	^GOL@J
ff:fine ¤	:K?MCp
ff:finish {x}	?I_JAI
ff:fino a	N?RF8_
ff:first .	YG=LYH
ff:first day	9JKKaK
ff:first of	aD]LC7
ff:first on	aDQMHH
ff:first one	dL^NI6
ff:first payment	?KdOIC
ff:first ¤	GMYA@W
ff:fissata per	GXZNH>
ff:five minut	GNOLd;
ff:five year	=JXJ@T
ff:fixed rate	?E?KHp
ff:flat #	XH@JBX
ff:fois le	fSCKI:
ff:for #	5LT]PK
ff:for .	cK3LCU
ff:for :	9LYNEP
ff:for a	D6VgS=
ff:for another	4IO^FM
ff:for being	aHLNCG
ff:for free	BL?MCf
ff:for information	7H[KCU
ff:for it	.IHIQb
ff:for more	AK;HZX
ff:for one	>IIIS[
ff:for payment	3LLNKn
ff:for renewal	BK?LAh
ff:for that	LIXH:N
ff:for the	=XT]e6
ff:for this	dECKGT
ff:for those	@LGNCh
ff:for three	FM9LEm
ff:for two	DFhJR;
ff:for up	EZBL?a
ff:for which	aL^MB;
ff:for you	[ZA=VL
ff:for your	WAE?A[
ff:for {x}	>D9JYa
ff:for ¤	O?oC8=
ff:forfait journalier	MM?OMe
ff:form back	hNJN>@
ff:form by	9LSJJ^
ff:form to	SMBODa
ff:form you	1MDNFq
ff:forma de	=hMFI:
ff:fr .	SYPV"O
ff:fr {x}	,5U5e@
ff:frai de	:@SHWX
ff:free entry	@KXM@W
ff:free for	<J8^Jb
ff:free of	J?R[PN
ff:fresh water	GNCNKg
ff:freundliche grüsse	XH]N9D
ff:freundlichen grüßen	P_@N?M
ff:fri {x}	?F:GWW
ff:friday {x}	iG[H<:
ff:frist von	?FQBUT
ff:from #	9I[H4T
ff:from :	GM>NJf
ff:from mr	GMENJa
ff:from the	a8OCa?
ff:from then	@FLj4F
ff:from you	O@F[[J
ff:from your	9>QB8d
ff:from {x}	QSN:PP
ff:from ¤	*BTGYS
ff:front desk	JXcX83
ff:full amount	bHCMY>
ff:full year	RJ?R>[
ff:fund .	VALH_8
ff:fund hour	8JBNKh
ff:fund ¤	5L>NLp
ff:further #	MNfKN<
ff:fällig .	aHALFF
ff:fällig am	_H7LHQ
ff:fällig {x}	/CGLIs
ff:fälligkeitstag :	DJLLHc
ff:für #	4>_I[M
ff:für das	?HRH?b
ff:für die	2R[50X
ff:für ein	CIKA@_
ff:für ihre	D8CIJe
ff:g #	@KMMLZ
ff:g .	TaUE<I
ff:gaat het	[HJPZ1
ff:gaat niet	G23@@t
ff:garantía .	U];JZ?
ff:gas #	JHHLGb
ff:gas bill	eaOJI1
ff:gasto de	G9_LHM
ff:gate .	YJTJ[9
ff:gate code	aIHNLA
ff:gate on	OO@NI]
ff:gb #	FCDMKj
ff:geachte heer	FJANIe
ff:geachte mevrouw	HLHNKb
ff:geben sie	Y>8KSZ
ff:geben wir	fD:G>J
ff:gebühr #	;E[EVD
ff:geehrte frau	DHALDg
ff:geehrter herr	AH?KEi
ff:geen zin	EfXLD6
ff:geht es	BEK>C]
ff:gekündigt wird	HBP?DZ
ff:geld nicht	SI?HHU
ff:geldig tot	BEKLFc
ff:gentile cliente	=Z>MKS
ff:gentile signora	BD;JCi
ff:gesamt #	FMFNKc
ff:gesamtbetrag #	r39LF3
ff:geschlossen .	]RBaA:
ff:gestructureerde mededel	dEHJE>
ff:get a	^EZK=F
ff:get in	JN?OLf
ff:get it	LJW<OO
ff:get on	=FLNJg
ff:gibt es	;HNDK[
ff:giorni .	KRLV:W
ff:giorni dalla	S98Y@_
ff:giorni di	RbaE?1
ff:giorni prima	EGeFAF
ff:giorno .	3@eLKK
ff:give it	8]_I=F
ff:give us	EKkKB;
ff:give you	HM;NFg
ff:given .	:KTLEZ
ff:given {x}	INANHf
ff:go .	;DYHA]
ff:go ahead	;LCNJf
ff:go back	UGGI=X
ff:go on	W>[A6K
ff:go out	U>3HdF
ff:go to	[IEI5W
ff:go up	0^FLaP
ff:goes on	M?Y_(B
ff:goes to	[>Z.PE
ff:goes up	I@KIFf
ff:good until	PX^J@:
ff:grace .	_KILN:
ff:gracia !	e3/C<U
ff:gracia por	Q?VMDU
ff:grazie !	i65DAF
ff:gute fahrt	]IDF<W
ff:guten tag	>CNJ?b
ff:gültig bis	@=bD3J
ff:h #	Q3-?Mb
ff:h .	d_VIa&
ff:h et	DL5XWO
ff:h à	WC<J[I
ff:habe ich	b<?EDR
ff:haben sie	<LW<]G
ff:haben wir	MC+Y3l
ff:hace falta	9[^HCE
ff:hacer nada	6eGC;S
ff:had enough	?XQMIQ
ff:had from	>N9N_L
ff:half of	KI@N^K
ff:half term	@BOHZO
ff:hand in	SMFN<[
ff:hand over	kLBH;8
ff:hartelijk dank	f:=IEB
ff:hartelijke groet	:GaX5F
ff:has a	1F8HBt
ff:has been	DTDDIc
ff:has to	PRaFOB
ff:hast du	;T>G;h
ff:hasta :	?P8MCj
ff:hasta el	9_A3aQ
ff:hasta entonc	CDeH<E
ff:hasta las	KG1M[W
ff:hasta {x}	M77a8^
ff:have a	K>UE1_
ff:have been	YH3DaG
ff:have it	=AZIYJ
ff:have no	KJeMM>
ff:have not	iNOPO7
ff:have noth	6H[MHd
ff:have the	U>dDCJ
ff:have to	<_OGSN
ff:have until	9g5FHF
ff:have your	W=[Ha:
ff:have ¤	@EAOKg
ff:he's coming	FMDMDc
ff:health form	QM?N8X
ff:hear from	DCF]d<
ff:hear noth	_DDVZ9
ff:hebben wij	GF;K^M
ff:hebt u	9_kGD2
ff:held #	AIbNKD
ff:help .	RLdL?C
ff:here by	CMGGaD
ff:herzliche grüße	4;R?aF
ff:het bedrag	:5FL@t
ff:het betalingskenmerk	^^HA:;
ff:het niet	YXaB.?
ff:het nieuwe	ED:IT^
ff:heur #	]J>NMK
ff:heure .	>K9DeD
ff:him a	]L5H<T
ff:hoeft niet	%KBK.r
ff:hoeft ons	aCFKKH
ff:hoeft zelf	;cJNJ@
ff:hold the	aF?NHF
ff:holiday the	9bLMII
ff:home .	OD>NFa
ff:home and	JNTMf3
ff:home {x}	[MGM=U
ff:hon .	gEUFI7
ff:hora :	;?6BaI
ff:hora del	MK9OJk
ff:houden .	9[Te60
ff:hour #	XD4LFc
ff:hour .	>MYN>_
ff:house .	SI]K@G
ff:how you	;_LNJL
ff:how your	7_AHSI
ff:hrs #	DLIOOa
ff:hrs ¤	BK;LIj
ff:i #	=DUEFU
ff:i .	[@QJ:T
ff:i have	ZK<K0a
ff:i migliori	>J<FfC
ff:i shall	[NM>a:
ff:i'm afraid	9I[_4P
ff:i'm sorry	CNRKFa
ff:id .	ZGYFX>
ff:if it	J9L<WX
ff:if it's	[UU?6K
ff:if paid	oDZMI&
ff:if that	Na4HMQ
ff:if that's	M]<NAa
ff:if the	jBMDM;
ff:if this	kH6H6C
ff:if we	o?;^T:
ff:if you	UGfML9
ff:if you'd	<]QCTM
ff:if your	JbJA5T
ff:ihr vertrag	EH<D>h
ff:ihrem konto	6i?JGA
ff:ihren auftrag	bHFKHL
ff:il bollettino	a:NLEI
ff:il canone	YBE[V=
ff:il comandante	FNDGDb
ff:il contratto	GRIX3[
ff:il est	ACSR<V
ff:il medico	JGSJ@Y
ff:il ne	AHkG^2
ff:il numero	CHWHa<
ff:il posto	aFEVW4
ff:il premio	;LKB:d
ff:il presidente	=Ba>W@
ff:il prezzo	AHdGCE
ff:il repart	?VSEZC
ff:il repartira	EOFHa?
ff:il rinnovo	^FaF=4
ff:il se	FFHGEa
ff:il sera	>H@VEe
ff:il sollecito	ELKOKa
ff:il suo	J;>;3k
ff:il tuo	EL<[6T
ff:il vous	@RWI3^
ff:il y	>T9KaS
ff:il {x}	JN.FiQ
ff:im monat	:LMaBK
ff:importe #	@H@NIf
ff:importe :	ELENFg
ff:importo #	h;8KK=
ff:importo :	aM;C9M
ff:importo ¤	4VQH=T
ff:in #	4<9E2|
ff:in .	A9ERr;
ff:in a	MH_=1U
ff:in advance	;KUaCK
ff:in an	ALaKNO
ff:in any	VBSM@S
ff:in arrear	d]>MH9
ff:in by	aDOKV:
ff:in casa	BD>Hk9
ff:in cash	bMXB69
ff:in caso	aZCCV=
ff:in conto	Qb<JH4
ff:in corso	DYKD?T
ff:in de	N46aWJ
ff:in den	V@LAb@
ff:in der	_D<K]D
ff:in die	MD[E;R
ff:in difetto	mL8EC:
ff:in een	OM>MSa
ff:in for	?HBa5[
ff:in force	SX7J8N
ff:in full	*;7PSr
ff:in het	IEJK<_
ff:in it	cJRH@:
ff:in mancanza	ZLSa;:
ff:in march	GKfJ^5
ff:in mora	EJDLIb
ff:in my	9K=K<n
ff:in one	gEPFC:
ff:in open	BI?Me<
ff:in our	1CUJ<a
ff:in segreteria	;B_JCa
ff:in solidarity	JK=FXQ
ff:in the	FcU<BO
ff:in three	GIKOJa
ff:in two	3VSL@]
ff:in writ	7]EFXT
ff:in your	SJ>^VG
ff:incl .	ZF9IEQ
ff:includ .	;]bHRA
ff:includ {x}	NW8K<^
ff:information .	6H7LDr
ff:ingreso en	g/BLJI
ff:innerhalb eine	bJEHF=
ff:innerhalb von	6C5CSj
ff:innert #	S]ELY=
ff:inspection due	LMCMKa
ff:installment ¤	fNOPO;
ff:instalment #	W=DLMN
ff:instalment due	DMIMNd
ff:instalment {x}	J>JNMa
ff:instead .	<JXK<c
ff:instead of	KMjLN8
ff:insurance ¤	INaOMC
ff:insurer has	@IBNJj
ff:interes .	YN7I@a
ff:interest #	PK:KKb
ff:interest .	/IWaC[
ff:interest at	OB_KK@
ff:interest is	aJ?J@R
ff:into a	;EbLLO
ff:into issue	BMXa@?
ff:into your	<H@LIl
ff:invoice #	CHJMKc
ff:is #	]^:@KE
ff:is .	ZT:MSJ
ff:is a	1V7Y2h
ff:is added	dHRIH?
ff:is an	HKWK_=
ff:is attach	1K@KLr
ff:is charg	P[bNM:
ff:is clos	:I?LXa
ff:is coming	@KFY_E
ff:is de	?C?LAm
ff:is due	YJ[ZV8
ff:is een	:C^E;T
ff:is er	JL@JTQ
ff:is fine	gOIa78
ff:is for	VG5G<a
ff:is free	9KHIQ_
ff:is gesloten	ZIPbA8
ff:is good	=a7M@R
ff:is in	Z<:LXI
ff:is left	DKa@[C
ff:is need	IM6KBf
ff:is niet	>9YKAa
ff:is no	<=V;SX
ff:is not	;>_T/]
ff:is noth	7VGJWZ
ff:is now	W7JIAR
ff:is off	c:aJY0
ff:is on	,Wb7QS
ff:is op	XW3C8]
ff:is over	]JQ]B;
ff:is owed	88YJZN
ff:is paid	cG.IA[
ff:is payable	[;9M0h
ff:is requir	AALMLb
ff:is still	c;_I_/
ff:is taken	XN6WG]
ff:is the	+J^I7T
ff:is then	2LfJFH
ff:is unpaid	KLINHb
ff:is up	aJ^KI<
ff:is valid	HJSI:V
ff:is your	<IO^XK
ff:is {x}	U:FFGa
ff:is ¤	XCS;4W
ff:issu on	GL>NAi
ff:issue #	AGSa=I
ff:ist .	M>LC^E
ff:ist ab	ALHVa9
ff:ist am	QZ3[[=
ff:ist bis	XD8><Y
ff:ist der	9DEea5
ff:ist die	RK=d@D
ff:ist nicht	<>UIAa
ff:it .	JEUH0a
ff:it ?	b<MI;J
ff:it a	5]<MF]
ff:it again	=GfN=D
ff:it and	_]EYD9
ff:it at	GKELGa
ff:it back	DZcC7G
ff:it before	Z?VM?J
ff:it by	L=FJT]
ff:it cost	AGbZAH
ff:it does	:JaI9_
ff:it ends	OOeIW8
ff:it for	<>QH;^
ff:it goes	T>U3YD
ff:it has	ZI9J:f
ff:it in	ETI@QX
ff:it is	_K^2;I
ff:it isn't	MDLK?Z
ff:it last	AL=M=l
ff:it may	8EOLCc
ff:it out	NH:a=Z
ff:it renew	EG86;o
ff:it ring	_B:MaA
ff:it runs	KN_SN:
ff:it the	CL6@kH
ff:it then	6EA]G[
ff:it to	VCeF7B
ff:it up	aIELLI
ff:it will	+CDF:q
ff:it with	aFRIGA
ff:it within	ENGOMc
ff:it without	GKaNBF
ff:it won't	Y?lKI9
ff:it {x}	;I_OLZ
ff:it's your	:[aJBE
ff:it's ¤	7JRT<U
ff:item #	>XXKCM
ff:its mot	KNFNEb
ff:itself .	X5IH>X
ff:iva #	UV<JCO
ff:iva .	CX^@LF
ff:j .	d>]F5>
ff:jaar .	[NaGA>
ff:jaar verlengd	G@YODP
ff:jaar ¤	FL2GKo
ff:jahr .	7CaU<K
ff:jahr weiter	JN0]Fd
ff:jahren .	8F@[OX
ff:je #	MX8K<c
ff:je dat	aCJIIO
ff:je de	;XLd=3
ff:je hoeft	=GAVDe
ff:je ne	YE@H=Y
ff:je nieuwe	:W;XCQ
ff:je pas	MLDNHc
ff:je reken	ILQK9a
ff:je t'embrasse	LNENHa
ff:je vous	=GEGCf
ff:joint .	m@VEF0
ff:jour .	U89RGb
ff:jour avant	NMWK_>
ff:jour de	SK=ICc
ff:jour là	VNF_F@
ff:journalier #	MM?OMe
ff:k #	;BTLB[
ff:k .	cTQGZ-
ff:kaart wordt	ONcNMA
ff:kaffee und	IOFOaB
ff:kan in	PIZL0U
ff:kan tot	aYG@[6
ff:kassenzeichen #	=GAMEl
ff:keep a	HJdLL<
ff:keep it	3H^G?R
ff:keep the	J=aYKC
ff:keep this	>JV@8a
ff:keep you	5FBIEl
ff:keep your	BHXJ6b
ff:kein sepa	r/FIF7
ff:kenmerk :	GHDNHh
ff:kies je	^E[KL<
ff:kind regard	;[DW@a
ff:klaar .	JHEM<f
ff:klantnummer #	<D:I8q
ff:know by	=>ZINT
ff:kommen sie	?G@]WH
ff:komt er	[HDJ;X
ff:konto .	HA<HAc
ff:konto de	Lb;KG8
ff:kosten #	9IFNHq
ff:kr #	i7EF=9
ff:krijgt u	=X?BYR
ff:ksh #	fAJH7C
ff:kunt de	7FYNM^
ff:kwh #	JI:MFc
ff:kwh ¤	EN5NJn
ff:können sie	FaBFc>
ff:können wir	RHn:@1
ff:kündigen .	]FaE=?
ff:kündigen wir	jJ?BB6
ff:l #	?@EJCg
ff:l .	=[7TA[
ff:l ¤	GLFM?k
ff:l'article l	EZ;IJ^
ff:l'avance .	CGYDa?
ff:l'ordre du	^JJLY>
ff:la app	GaFNIA
ff:la baja	@bb?F8
ff:la bici	QID?>a
ff:la caisse	SJ:IZN
ff:la casa	@De8QG
ff:la cláusula	HIdIJ@
ff:la comunidad	n24H[>
ff:la consommation	BaNUHC
ff:la cotisation	?K>a<S
ff:la cuenta	bCBB8T
ff:la cuota	I^W;Z8
ff:la derrama	4gCF>D
ff:la disdetta	EUQ?AT
ff:la factura	0;;EBr
ff:la facture	_TWV::
ff:la fattura	6ESF<j
ff:la fecha	?EVMIX
ff:la liste	AK9UYL
ff:la main	YKW@HJ
ff:la oficina	6PS=4e
ff:la piscina	cBSI?B
ff:la place	7Fe>>P
ff:la plaza	aH@F[A
ff:la polizza	Z:RB;R
ff:la preghiamo	=J[KLU
ff:la première	XY>JGK
ff:la prochaine	WD]@HI
ff:la prossima	CR1XC[
ff:la présente	3GFEXd
ff:la période	EG=_;Y
ff:la póliza	;?TKDV
ff:la quota	FJVC?[
ff:la renouveler	LHdNI;
ff:la renta	6@Ta>^
ff:la salle	ZDAL?V
ff:la somma	HJCNGe
ff:la sua	TU4>[K
ff:la tarjeta	E?RKaK
ff:la tassa	FLB^;Q
ff:la temporada	>H;^XH
ff:la trésorière	YJ@JE[
ff:la tua	DCTK>]
ff:laatste op	T@KKFZ
ff:labour #	:H7KJp
ff:large print	FIDLBb
ff:las #	/dN>_<
ff:las misma	LHLLaD
ff:las molestia	@LZH;V
ff:last .	COWM?^
ff:last date	bI6G_7
ff:last day	BPI@1e
ff:last one	Z8;MbD
ff:late .	iHIMK<
ff:late fee	ZB=G;P
ff:late payment	J=9FYY
ff:later .	UNa:T0
ff:later than	?JIUJ^
ff:latest .	5J?MZ[
ff:le #	AG[Y@L
ff:le bail	d^QC91
ff:le bureau	CL?BAe
ff:le compte	UYGMY@
ff:le contrat	6=VWVO
ff:le dossier	hHPA<>
ff:le délai	TLHL@a
ff:le guardamo	AJBEaE
ff:le loyer	a>eJH4
ff:le montant	Q]VKI>
ff:le numéro	NHaGF?
ff:le prélèvement	eJQHIA
ff:le recordamo	?b_NG5
ff:le solde	YJ<Ne?
ff:le taux	dR?MKA
ff:le trésorier	6A>JDo
ff:le {x}	P@EQNU
ff:lead to	hLKMM9
ff:leave .	KL^Oa?
ff:leave at	AQ@L9i
ff:leave it	]>UO1K
ff:left #	BI9BKk
ff:left to	5?<HCs
ff:left {x}	MMMOEa
ff:leider nicht	THp:<-
ff:les #	9HMKHh
ff:les frai	TB[H^?
ff:less than	OKlJH6
ff:let it	YYYLH>
ff:let the	MKZM;L
ff:let us	2:c@IV
ff:let you	CM^OZ>
ff:letter .	PJ=LEc
ff:lettre recommandée	GGUE;U
ff:letzte mahnung	@H?MDn
ff:letzter tag	IK5L@p
ff:licence is	bLNCB;
ff:liebe eltern	BE7GXX
ff:liegt bei	SEZP@G
ff:liegt kein	i4JNM?
ff:liegt nicht	g68GBZ
ff:lieu de	AMOJ>_
ff:lieu le	_C]J@=
ff:lift out	HMKOFc
ff:like .	RA4A_U
ff:like to	3XHK?d
ff:list .	T=O2RS
ff:list of	;N]MAP
ff:lo contrario	dHKBS3
ff:lo dica	FDZL?R
ff:lo que	,T_8j9
ff:look again	9]EM_O
ff:look at	3?gAJF
ff:loopt af	>:6K^^
ff:loopt tot	;b6E@O
ff:los recibo	]WOF:C
ff:lost .	TG;NHa
ff:lot #	=HRIJa
ff:lui ne	_L<LBL
ff:là .	2D>YTU
ff:läuft der	II<bJH
ff:läuft er	LN]YI7
ff:límite de	>AINLk
ff:m #	I2ZG5U
ff:m .	C66AJu
ff:maand .	:;JY;[
ff:maanden .	H@lV76
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP<T
ff:mag u	AG_Y_.
ff:mahngebühr #	9LJOOh
ff:mahnkosten #	=ELNKb
ff:mail .	AL]?8Z
ff:mail it	>E=N_R
ff:main .	UN@JH]
ff:maintain sufficient	beALK-
ff:majoration de	aHGNNF
ff:make it	>I5LIh
ff:make sure	WTAN]<
ff:maken .	8cDHX@
ff:maken kan	e=GJ@M
ff:mandat vor	[ZEMH6
ff:maternity pay	@L^MHH
ff:maturity .	aG/JVE
ff:maturity value	<LUNMR
ff:may ask	IEPL:[
ff:may be	S9CW1a
ff:may concern	@G<MEj
ff:may have	dBeK>2
ff:may lead	hLKMM9
ff:me .	eG[FY-
ff:me lo	DDWK>V
ff:mededel #	dHKKM>
ff:mee .	XF4@cA
ff:meer .	WFW5NR
ff:meer te	:86IGt
ff:meet is	BMD=Ya
ff:mehr .	KFT<BT
ff:memorial day	d?HK@G
ff:merci !	o60LF6
ff:merci de	8YF?QX
ff:mercoledì {x}	=HKX:a
ff:mese .	-95VSp
ff:mese más	=GI]BS
ff:mesi #	=LLB>[
ff:mesi .	.7GbUR
ff:mesi di	NFOE=_
ff:mesi prima	AGiE?@
ff:met #	@S_HAF
ff:met de	QUa7[6
ff:met deze	AE=K<k
ff:met een	>^_@C?
ff:met het	@MaM.[
ff:met vriendelijke	@aCU9Y
ff:met {x}	VH0G4h
ff:meter .	UJWI;I
ff:meter read	<]EMHX
ff:method direct	'{NLB%
ff:midnight on	aG>NDR
ff:migliori saluti	>J<FfC
ff:mind ?	H>MKFa
ff:minut .	PF>IPa
ff:mise en	cN;B?F
ff:mit .	bD7JBK
ff:mit der	maX?N&
ff:mit freundlichen	N_8L4U
ff:mo {x}	JLLNIa
ff:modalità :	c]5HH2
ff:mode de	KaPJI'
ff:moet u	AB[I=Y
ff:moin #	KJ>Nh;
ff:moin de	b:9JGH
ff:mois .	3<PUUN
ff:mois à	NGeCBA
ff:molestia .	@LZH;V
ff:mon {x}	>H=HUR
ff:monat .	?NH_FN
ff:monat vorher	DK_>CJ
ff:monat zum	GKfDJB
ff:monate vorher	JKtHF2
ff:monday {x}	PC=I9_
ff:money .	5a]ERO
ff:money is	7]7a^M
ff:money on	>ICJbK
ff:montant #	a=6D>O
ff:montant :	IL=ONh
ff:montant ttc	A@<IIf
ff:month .	_OO_N;
ff:month and	]KK<BS
ff:month at	GLjTH7
ff:month from	IJ5KJm
ff:month to	QVEO<Z
ff:month until	iMOLC8
ff:month ¤	GKaMLH
ff:monthly charge	^?dKL<
ff:monthly payment	XD=LL_
ff:more than	_C3ESS
ff:more to	JNCNMa
ff:morn .	8MNGVa
ff:mot runs	IL>M>k
ff:motivo :	CGML>]
ff:move to	>L]M[A
ff:mq #	IHKNNa
ff:mr .	<=ZI>U
ff:mr ashworth	JLBMMa
ff:mrs .	DNKNJa
ff:ms .	DLENJf
ff:must be	bX]UM-
ff:must have	.FOK[X
ff:must reach	8GMNJk
ff:must tell	9BYDCX
ff:mutuelle à	LI>NJg
ff:muy tarde	AAaIIM
ff:mw .	CD<K?h
ff:mwst #	<B5H?n
ff:mwst .	B_YK@A
ff:más tardar	/f2C>Q
ff:más tarde	8JVX^>
ff:même .	_7TGHG
ff:möchten sie	ICdG<E
ff:möglich .	aDa>=<
ff:möglich bis	?^ZAEE
ff:müssen nicht	@X7EFg
ff:n #	2]l<1<
ff:n .	B0E<Dp
ff:n de	CLKMLa
ff:n v	aJXLI=
ff:n º	T<8J>d
ff:n'a pas	5OQT8^
ff:n'avez aucune	9WBJKb
ff:n'avez rien	)UgM/F
ff:n'est pas	F>FBZY
ff:na de	MC;YZJ
ff:naar de	QYY6IH
ff:nach #	9I;F<r
ff:nach der	?AKIVa
ff:nada .	/lV;I=
ff:nada :	?^CZFH
ff:name :	7GVJ<X
ff:name of	gI=L:A
ff:navidad .	^?FLEP
ff:nd payment	VYOON8
ff:ne le	FCAJEd
ff:ne pas	M<8F:j
ff:ne sera	S=X]Z2
ff:ne vaut	bC^MM@
ff:ne vous	,I*1[l
ff:need .	/;9BNn
ff:need a	K=EBHe
ff:need do	FJ<]Db
ff:need not	@M[IPM
ff:need the	FK?GYT
ff:need to	*AUW7f
ff:needn't do	=HCLEg
ff:neue jahr	^XQJ=C
ff:new balance	GK@MNd
ff:new card	1=jD?G
ff:new customer	CLRH@Z
ff:new one	7VgA=@
ff:new ones	HNgML9
ff:new price	IJ9[Ah
ff:new rate	GL>OMf
ff:new year	<J[X8M
ff:next bill	X8[NKJ
ff:next day	GGRa>;
ff:next inspection	KL@LJd
ff:next one	BKWa>W
ff:next work	LcGMG<
ff:nicht .	3V@HY_
ff:nicht ?	7P2D8j
ff:nicht bis	CHqEI8
ff:nicht mehr	39TJ2e
ff:nicht mit	dBJCAE
ff:nicht spätesten	MMANNa
ff:nicht von	CB^]7A
ff:nicht vor	o,1BPX
ff:nicht zu	5_UHVJ
ff:nicht übertragbar	<@i<@=
ff:niente .	2B4SKd
ff:niet .	RMaQQ<
ff:niet ?	QOO>DQ
ff:niet betaald	]H<KJN
ff:niet dan	WBD_U9
ff:niet door	R?<FJc
ff:niet eens	DZF@XN
ff:niet meer	KNdB?K
ff:niet nodig	6hKJ<C
ff:niet op	]@CKVH
ff:niet over	;cFLFE
ff:niet te	XLGO=T
ff:night before	]G@MBM
ff:niks dan	VJ_M5@
ff:nil .	;LFNMi
ff:nl #	Fn@IA2
ff:no .	P<%V+t
ff:no :	^H9M>U
ff:no action	5;FNLq
ff:no cash	AC^J:M
ff:no change	<DdF?E
ff:no es	9BUJ>a
ff:no extension	LN:JIg
ff:no fee	cI.DUa
ff:no further	ZANC<P
ff:no hace	8[Z[A@
ff:no hacerlo	^IMAa2
ff:no la	<9gB8L
ff:no le	:FaFUJ
ff:no lesson	UG@U7Z
ff:no lo	PBEZ3Z
ff:no longer	_1VTNA
ff:no me	c5W@6J
ff:no money	cLAI[@
ff:no more	XEWE>G
ff:no need	8ZHJ7b
ff:no nos	AAaWCD
ff:no obligation	CJFNKa
ff:no quier	Bc=KLI
ff:no school	9E4FFp
ff:no se	"*aMVZ
ff:no te	QZHa.J
ff:no tiene	HPC?1e
ff:no use	CX<I8i
ff:nobody will	QMaLCC
ff:noch #	GLaMCF
ff:noch bis	ZA6V=U
ff:noch nicht	WH9GaI
ff:nodig .	4f@BOM
ff:nog een	==SXYB
ff:nog niet	gBHE>C
ff:nog te	>HMOOd
ff:non c'è	>S9FeJ
ff:non ci	:CV<2i
ff:non deve	-S;O?l
ff:non le	>[@AaJ
ff:non lo	V^RHC>
ff:non risulta	?KIOJe
ff:non serve	4=WHPZ
ff:non si	N<YY5J
ff:non è	]:a=X:
ff:nos salutation	9BYJOV
ff:not a	(?aG5n
ff:not an	BF>KJh
ff:not be	PH^F?L
ff:not for	Ib_?98
ff:not have	?K:M@q
ff:not in	iI?H3?
ff:not later	KJWL<Z
ff:not need	F9hLFO
ff:not paid	[F3J5_
ff:not pay	4<;I>y
ff:not receiv	VIdLM.
ff:not renew	_=sJM)
ff:not send	9]DH^Q
ff:not the	_J=LIN
ff:not to	:FCJ9k
ff:not transferable	KLfNK<
ff:not valid	=HBG;f
ff:not what	@]9NHf
ff:noth .	.;YBJ^
ff:noth and	<Ja^=>
ff:noth else	;@XaJR
ff:noth for	:ZAL?Y
ff:noth further	<>8MJs
ff:noth has	@NGaAE
ff:noth is	%6QI>k
ff:noth more	D>VKFW
ff:noth to	)SGBIj
ff:noth will	<JeJBD
ff:noth you	>EYGY[
ff:noth your	bJ4;[H
ff:notice .	OI?XQY
ff:notice of	LMPNaA
ff:nous avant	GR?Kk7
ff:nous devez	>DCMFh
ff:nous ne	8BaCMJ
ff:nous vous	DUaB4N
ff:nouvell de	@]AaQK
ff:november #	JMCLDf
ff:now #	AXbLJ?
ff:now .	2EUFVX
ff:now :	[ZaOH8
ff:now due	9@ONLj
ff:now ¤	6:]IHS
ff:nr .	I;'DNj
ff:nulla .	@I_=7b
ff:nulla è	8=8A<p
ff:number #	SF<GDX
ff:number :	;F=MEs
ff:number as	fECNJ?
ff:number of	jBeJG5
ff:number on	ZH^MK?
ff:numero verde	DK;AaK
ff:nur für	8[4??o
ff:nur mit	AKdK;B
ff:nächste abbuchung	<DUHJb
ff:nötig .	;A]=DT
ff:o en	U6VQPI
ff:o por	e8QDCD
ff:objet :	EE:L:v
ff:obligation .	CJFNKa
ff:of #	X7NR9S
ff:of a	JJLF<c
ff:of busines	^LQGC@
ff:of charge	I?RZPO
ff:of each	hEQIJE
ff:of expiry	CNENLk
ff:of grace	a;RHCE
ff:of it	ZHTI:M
ff:of our	@LSMDa
ff:of payment	Q?GNMY
ff:of r	aGEJEI
ff:of rs	QWUH5I
ff:of that	BH8LHi
ff:of this	ERP[8U
ff:of us	BXAJg9
ff:of you	KKXL@N
ff:of your	BWLG7_
ff:of {x}	HS1EVe
ff:of ¤	a5LGLL
ff:off .	T8aHIG
ff:off for	gDDJ<E
ff:off if	tCNON-
ff:off the	aV8aP8
ff:off your	:EMaCa
ff:offen .	:I_IJS
ff:offence .	?MXLa<
ff:offener betrag	CIMMOa
ff:offer to	[LON6J
ff:office .	aAULAK
ff:office by	6]aM@N
ff:office clos	;J<Haa
ff:oggetto :	>?2I7~
ff:ohne kündigung	EE:cDY
ff:ohne weitere	l<BIG8
ff:old one	PHTK?Q
ff:oltre il	RGVJ^>
ff:om #	VC@GbA
ff:on #	IZW^X8
ff:on .	+XV7?f
ff:on :	>GdJj4
ff:on a	+<LF5o
ff:on account	f:DMS@
ff:on after	XKgGE+
ff:on anyth	ZI<GWK
ff:on as	fM<FFJ
ff:on by	<F8KFo
ff:on file	:BZHYG
ff:on for	=CBk*S
ff:on from	DLEJcM
ff:on it	OBPJ8a
ff:on ne	7OHCVW
ff:on or	?ENDRa
ff:on saturday	GKF^@M
ff:on that	kGNJB.
ff:on the	XZR@EL
ff:on this	9GOIE]
ff:on thursday	CLQJ:Z
ff:on time	aOIKEA
ff:on us	@HCMZ]
ff:on vous	@GVF<]
ff:on with	gKUMH:
ff:on work	TBcGG=
ff:on {x}	8NLD[]
ff:onderwerp :	GGALBg
ff:one .	CDU>F]
ff:one ?	M49J5g
ff:one day	ZBTIf3
ff:one go	_K;HDI
ff:one in	fGcMG2
ff:one of	_JaK@B
ff:one year	AHWH@R
ff:online .	>GOJWN
ff:online by	j>IMB;
ff:only .	[94?WL
ff:only ¤	bLENDG
ff:ons kantoor	BZRZU:
ff:ons niet	i>HJJ>
ff:ontvangen op	O>HNKa
ff:ontvangen {x}	[I_J;>
ff:onze reken	GMMOFc
ff:ook niet	OC:BEa
ff:op .	X>XAa4
ff:op de	8Ma5j=
ff:op onze	<IKJ]I
ff:op te	GKdII@
ff:op tijd	[:SBPH
ff:op uw	SOfH8;
ff:op {x}	MB;JS^
ff:open #	SG3IaT
ff:open .	^KRGU?
ff:open balance	@MDNHf
ff:open day	XM^MX8
ff:open memorial	d?HK@G
ff:open on	QM@MCb
ff:open the	IMdHDM
ff:openstaand :	>AJOJh
ff:opzeggen kan	SS@B>W
ff:opzegtermijn .	LMbIK?
ff:or #	<B6Jj;
ff:or a	Aa6B<^
ff:or at	g6aKA;
ff:or before	EG@IXa
ff:or card	SK@N^G
ff:or ring	<]WNEI
ff:or the	[AIG7W
ff:or transfer	:GGNGi
ff:or your	W=EBNU
ff:order by	@H<L?p
ff:ore #	RW6P,a
ff:other half	bOLOEB
ff:other ¤	aN@N=T
ff:otherwise .	aNf:F3
ff:otherwise the	ZN=A]@
ff:otro #	?KYaB8
ff:otro año	?CEa7Q
ff:otro particular	EC?AXZ
ff:our account	QNBNGa
ff:our bank	aNKN]=
ff:our client	7KCHDn
ff:our company	HKCOKf
ff:our record	dEIZG@
ff:our standard	KLeNN<
ff:our website	cJCNGC
ff:out .	S<_FJI
ff:out at	CJ?MPX
ff:out by	6AZIWQ
ff:out in	C>;L]a
ff:out of	=@eDRJ
ff:out on	YG'O[U
ff:outstand :	6GOOOj
ff:outstand ¤	6AAMIm
ff:ouvert le	EMAG?e
ff:over #	*XZUZC
ff:over .	O@a>FN
ff:over de	aCHLCK
ff:over te	Q_@GW8
ff:over the	GE>^Ba
ff:over ¤	aJ7J<Y
ff:owe noth	KM>NKd
ff:owe us	C<GMFm
ff:owed at	BB2LBo
ff:owing .	7MOMLb
ff:owing ¤	6=MNOm
ff:p #	GKANCj
ff:p .	A:iAEE
ff:p a	hD^JB0
ff:p m	S>;Ea_
ff:p u	VF?MFP
ff:pack lunch	HLHFaA
ff:pagar #	<EMOOd
ff:pagata .	@JBNIh
ff:pagato il	dTIGD8
ff:page #	aI8K:W
ff:pago :	LGQG?Y
ff:pago de	bDDDDH
ff:pago domiciliación	9eQHM8
ff:pago {x}	]=DNNK
ff:pague en	?aGNMT
ff:paid .	[IJJ@M
ff:paid :	iJcNL.
ff:paid after	aOOOO?
ff:paid by	fYAG^4
ff:paid for	cE?I>Q
ff:paid in	,EUHYa
ff:paid on	0J<L?u
ff:paid online	qACL9>
ff:paid to	<KNN_I
ff:paid up	8GaL;M
ff:paid with	6L=MW^
ff:paid {x}	9C[J5a
ff:paid ¤	CIbLKG
ff:paiement {x}	BLHNKb
ff:paper .	>KjJD:
ff:par carte	J@aIGN
ff:par chèque	S1<HAY
ff:par le	3GR[^?
ff:par lettre	LLQK?Z
ff:par mois	8Fa>OJ
ff:par virement	d05DWJ
ff:par votre	a:<NNG
ff:para la	aFKZV5
ff:para no	XH=MKS
ff:para que	D]?KHU
ff:park .	4MYLG]
ff:part .	VS;JTU
ff:part eur	fNOON:
ff:part of	2KIMLh
ff:part until	eJHNK?
ff:part {x}	L<aIEE
ff:partir de	P5ZQPF
ff:partir del	OCaTY9
ff:partir du	]UNF=D
ff:pas .	?C6G;n
ff:pas besoin	@EOV5e
ff:pas de	k._O,;
ff:pas une	PF=KDb
ff:pasaremo por	>GZKIR
ff:passé cette	YFaY82
ff:patient :	=B@K?i
ff:pay .	8JHAPf
ff:pay :	QV:KNX
ff:pay a	Ob@a?<
ff:pay at	R[AM7P
ff:pay by	Y*?F8d
ff:pay date	FMDMMf
ff:pay for	?LaI;N
ff:pay in	g9BHBH
ff:pay it	b5?LIT
ff:pay the	a7YJc6
ff:pay until	FKIMAh
ff:pay within	;G^MZI
ff:pay you	4EBKah
ff:pay ¤	NaIY2F
ff:payable :	DKNNNa
ff:payable by	?c=G9N
ff:payable in	aGUVE<
ff:payable to	XA>HAY
ff:payable ¤	CEaOOE
ff:payer #	CIENEf
ff:payer :	CF;HLl
ff:payment #	a4JKEJ
ff:payment .	6F0COz
ff:payment :	T:?MKX
ff:payment by	gF?N<=
ff:payment due	h4KKCB
ff:payment for	BKBa@Z
ff:payment is	XLaMK?
ff:payment must	6HNOYd
ff:payment of	L?UIVL
ff:payment on	q:LMI7
ff:payment plan	fL?KZ4
ff:payment receiv	bCBKGI
ff:payment ¤	>jTNK@
ff:penalty is	FL@NIa
ff:penalty of	bM:I>E
ff:penalty ¤	;KCN<k
ff:pendiente #	BFHDGe
ff:people on	aM:LEJ
ff:per altri	8FOj4A
ff:per day	aLVJT9
ff:per favore	SIBY]<
ff:per il	hU#6<T
ff:per iscritto	?GfX3E
ff:per la	5?VSTO
ff:per maand	;AGZ5[
ff:per month	eI?WHJ
ff:per non	@AWBDQ
ff:per un	P:_a/C
ff:per {x}	<[RP5U
ff:period .	>MY^CG
ff:period :	aLfKC4
ff:period {x}	e==JFC
ff:periodo {x}	IE4FKp
ff:person .	UK>MUM
ff:person discount	@G=MMi
ff:phone .	HMWI@V
ff:photo id	S@ID]F
ff:pick up	8HBN=o
ff:più tardi	EY9G]G
ff:place .	8CfE?O
ff:plan .	<F@W=c
ff:plan ¤	2JNLHd
ff:planung für	FLFKaB
ff:plazo #	F=GLCa
ff:please !	aF=C2P
ff:please .	YGWH+W
ff:please bring	]J3?RV
ff:please disregard	AO?NMi
ff:please do	;J=LdP
ff:please don't	4AAK@o
ff:please ignore	AMHMJe
ff:please keep	TR4M<^
ff:please let	>H[MYH
ff:please pay	[/[JNH
ff:please send	M]JM:S
ff:please sign	8JSL:h
ff:plus .	GJ=SH_
ff:plus rien	8;KE@g
ff:plus tard	N:F;T]
ff:pm .	HV:G+n
ff:poi ?	EVfK@9
ff:poi la	ZHV=7T
ff:poi si	EESC=a
ff:point .	@L^LFI
ff:poli #	>=YH?T
ff:policy will	ZC@JJ]
ff:pool open	i?HKA@
ff:por #	=@O77a
ff:por carta	?CZE<S
ff:por el	NDY<WD
ff:por escrito	:aHO>Y
ff:por favor	i8;EWB
ff:por otro	AFXf?3
ff:por su	*GZB=h
ff:por transferencia	h9=JGC
ff:por un	=RaS9N
ff:post it	LMFNKa
ff:post office	L77J?b
ff:pour la	9@ZMi:
ff:pour le	P:AAGd
ff:pour les	KNAF:f
ff:pour un	FQPQ4W
ff:preavviso .	CGiC<F
ff:preavviso di	@GMIAa
ff:prega di	ZB:U7V
ff:preghiamo di	=J[KLU
ff:premie ¤	@:gC:@
ff:premium :	@L]LLG
ff:premium is	ZGRKL:
ff:premium ¤	?KhJH;
ff:prend fin	WI?KEX
ff:present :	HLKMBf
ff:presente .	?KDMFg
ff:previou read	JNHOLa
ff:price .	BHTZ=T
ff:price :	Da9DaO
ff:price is	<A8IaZ
ff:price ¤	9;PA6_
ff:prima .	@GaFQI
ff:print {x}	EL>^LU
ff:proof of	=IaK9S
ff:provid .	]MUMQ@
ff:prämie chf	FMaLJB
ff:préavi de	FHaZG9
ff:prélèvement automatique	AhGCX(
ff:puede pagar	W;4GCa
ff:put in	EMg>W<
ff:put the	9FRaWB
ff:può recedere	CFgKBF
ff:qté p	VF?MFP
ff:que abone	FIIMLa
ff:que el	XVDLb:
ff:que hacer	1VF?6h
ff:que la	WZY@7<
ff:que le	BX@I>]
ff:que lo	6a;Ce8
ff:que no	KP_4];
ff:que nos	8PCMFd
ff:que se	=C[JDS
ff:que usted	DY]IH>
ff:queda por	:DLNNf
ff:queda sin	b@QI@C
ff:quel giorno	CGLE?a
ff:question :	aFNIW@
ff:question ?	;aN@6U
ff:quiet word	kJCKB8
ff:quince días	IIEJFa
ff:quinze jour	:IBECk
ff:quota di	LN^M>F
ff:r #	A^6F2a
ff:r .	S<K=4a
ff:r ¤	X@GNK[
ff:rag .	NH>IBY
ff:rata #	PK<G@V
ff:rata {x}	U<LLLQ
ff:rate #	2AUICa
ff:rate ¤	GL?NKf
ff:rather not	6aQFKK
ff:re :	AB0H@u
ff:reach us	7Bc]8I
ff:reach you	AHPNBc
ff:read {x}	FGBNEe
ff:real tree	FJHN9n
ff:recargo del	dLDFE?
ff:receipt .	DJXL@O
ff:receiv .	DJ=MaX
ff:receiv after	pM>JA5
ff:receiv from	INCOLd
ff:receiv it	eNNOJ@
ff:receiv your	BOMOLb
ff:receiv {x}	7EIG^Y
ff:receiv ¤	eJLOMA
ff:rechnung #	IJGALd
ff:rechnung ist	7[AEF]
ff:rechnungsbetrag #	HE6NHa
ff:recibo .	ZXcKF5
ff:recibo de	7F=EHq
ff:recibo domiciliado	?SKMOc
ff:recibo se	8ZTH<Q
ff:reconduction tacite	@[&BFq
ff:record show	gGEJI>
ff:recordamo que	@a_NH8
ff:ref :	AE<LFo
ff:refund ¤	JO@N@j
ff:regular #	BJDOMf
ff:remain our	aNMNNJ
ff:remain ¤	XG@F]G
ff:remplacement de	MMEN@g
ff:rendez vous	XEeC^)
ff:renew .	;Zg6O?
ff:renew at	A[gME4
ff:renew automatically	]?BTAV
ff:renew before	NOeOO>
ff:renew by	?<QGBX
ff:renew for	IGaaD;
ff:renew in	]KF<a5
ff:renew is	LNnMF2
ff:renew on	aFG_?H
ff:renovación automática	;Z@FGa
ff:rent .	JMgLL:
ff:rent is	6MCMNe
ff:rent ¤	6BcI<N
ff:renueva solo	;fX@C8
ff:repa à	GNHOMa
ff:repart pour	?^_[C1
ff:reply to	DN:a;h
ff:request for	;KGMHi
ff:requir .	4=?KFq
ff:rest #	6DBKBn
ff:rest by	hJOOL6
ff:reste dû	7@IMLi
ff:reste en	@H?N@m
ff:reste à	3a8MVX
ff:restmüll #	EJ?NHi
ff:return it	@G;NKm
ff:return the	FG9M:m
ff:return to	BJ^L_9
ff:reçu le	fM?LIA
ff:rien .	VA8GAa
ff:rien ne	M5HTTN
ff:rien à	2YaF*Q
ff:right to	fCFH@E
ff:rinnova da	:EVFHa
ff:rinnova per	MNcLJ@
ff:rinnovo :	HGiLK8
ff:rinnovo automatico	:QR>AT
ff:rinnovo tacito	B;8GKm
ff:rise to	aMEOd7
ff:roll on	@_GJLS
ff:roll over	=Eaa?,
ff:roof ¤	BMMNKc
ff:room #	;G7NaT
ff:room .	NL]M?F
ff:rose penney	3LHNNw
ff:rs #	4VIG6j
ff:rs .	i9[DJ8
ff:run out	>JcJWA
ff:runs from	]E;LHW
ff:runs until	PH;LFg
ff:réf .	JCXF?S
ff:réglé #	[,8NMO
ff:s #	iDAW5A
ff:s .	,:AA4~
ff:s ¤	1E_HVM
ff:sa #	CI9GaF
ff:sagen sie	=HSU^;
ff:salario base	FO?NKf
ff:salary #	FMENKf
ff:saldo #	T?XJGJ
ff:saldo .	/V?LE]
ff:saldo :	6ACKEt
ff:saldo a	[A6J9R
ff:saldo anterior	AJHONe
ff:saldo final	DH?MLd
ff:salle des	[JAL=R
ff:salvo que	;?UB?W
ff:same .	K@ANJd
ff:same as	GMGOJa
ff:same day	bFUIU<
ff:same term	KN:MMg
ff:samedi {x}	CHGMaE
ff:samen ¤	;AGJ9m
ff:samstag {x}	a[<aU4
ff:sans autre	kHDCH8
ff:sans frai	?;DH^L
ff:sans nouvell	?a?gOD
ff:sans objet	:EFLKj
ff:sat {x}	/?:_Ec
ff:saturday {x}	<XOa9M
ff:save ¤	N?DMKc
ff:say so	=[KL<X
ff:scade il	L<6LaR
ff:scade {x}	?GFNCk
ff:scadenza .	Q]YLK;
ff:scadenza :	;E>MDq
ff:scadenza {x}	Z-3E?[
ff:scaduta il	DIGMHd
ff:schedul for	>IHNKf
ff:school {x}	AL?MDh
ff:schrijven we	DIb<<L
ff:schätzen wir	>N<AhC
ff:scusiamo per	>MZM>c
ff:se cargará	=D;GIm
ff:se entiende	=EMa>R
ff:se ha	;IbGCK
ff:se invece	>UDZ<X
ff:se le	c;HD<S
ff:se lo	3DIB3h
ff:se non	)XL3XT
ff:se paga	[a9L^5
ff:se poursuit	JM?LNd
ff:se procederá	a@BDDR
ff:se prorroga	@@a@?I
ff:se queda	[=_F6B
ff:se renouvelle	<YCFWW
ff:se renueva	:aa>@9
ff:se termine	@R0H<i
ff:seat #	4E9CWR
ff:sech wochen	:B_FRL
ff:second half	T=FGAT
ff:second payment	rDNNJ1
ff:see it	>E^LHJ
ff:see the	[JSK2Q
ff:see you	@EGCMb
ff:sehr geehrte	CH@KCh
ff:sehr geehrter	@H?KDi
ff:sein .	^C[JW:
ff:seis mese	7CVWOK
ff:seit {x}	AFBH>k
ff:selbst .	RD?CaM
ff:sell you	HKBMLd
ff:send a	6EXHaI
ff:send it	UVHI;R
ff:send the	T=O>4_
ff:send us	aZ9HTG
ff:send you	[KbNG=
ff:senza tacito	JJiLE5
ff:sepa lastschrift	<hBKH;
ff:sepa mandat	UX8F=G
ff:sera prélevé	JJbLKB
ff:sera reconduit	II?HHe
ff:service due	HM>MHj
ff:set up	h9TMEG
ff:settl .	VO@MHV
ff:sgd #	EI?NDd
ff:shall be	RCFY>S
ff:shop .	TJcHH?
ff:should be	/CAK;x
ff:show this	9FBKHh
ff:si intende	aFPA>K
ff:si no	XYQgI,
ff:si può	WJ_EC>
ff:si rinnova	6BeCBR
ff:si se	UBB@TR
ff:si su	KKALEb
ff:si te	:HMd=@
ff:si vous	IKX=ZG
ff:si ya	TXNA=O
ff:sich der	MEV_>0
ff:sich nicht	EJU<aL
ff:sich um	BQO:@W
ff:sichtbar hinter	FLdBJB
ff:sie #	9Bi;8O
ff:sie bis	7CNbUC
ff:sie bitte	3_R>a=
ff:sie brauchen	1e[C5N
ff:sie das	>BKY@[
ff:sie den	n7QI2B
ff:sie die	[9O@XK
ff:sie es	ZEaJ<@
ff:sie für	^@AXEZ
ff:sie haben	7Q]@>M
ff:sie im	GGTK<^
ff:sie ist	JLALFe
ff:sie können	6@0H6s
ff:sie müssen	SWC>EY
ff:sie nicht	#_VIdB
ff:sie sind	<F:WEe
ff:sie uns	U?SC]B
ff:siempre .	=BYCDZ
ff:sig .	>E7I<o
ff:sig ra	VC@J>X
ff:sign .	=B[H^M
ff:sign :	[E;HNM
ff:sign before	KNBNcA
ff:sign by	:E8KaZ
ff:sign up	9HGJ@e
ff:sin costo	BG:F>j
ff:sin interes	DN9KEi
ff:sin otro	EC?AXZ
ff:since {x}	SWPH5N
ff:sind #	GL;E:h
ff:sind .	PI<J;c
ff:sind nicht	=C<aE]
ff:sind noch	MOaMMB
ff:single person	@G=MMi
ff:site monday	aOPOP?
ff:six mois	:WOTUF
ff:six month	?KTZSG
ff:slip below	ONaOMA
ff:slot .	TM>O;b
ff:smt .	DN>ONg
ff:so .	KGK[?P
ff:so don't	a^?KCD
ff:so far	KK=NGg
ff:so it	_:QMKF
ff:so no	EH:K;h
ff:so on	iHKNH=
ff:so please	n6ULZ.
ff:so that	5?[FaO
ff:so there's	99dK=V
ff:so we	;G_BBM
ff:so you	7]cJ?A
ff:so you're	@]EMHY
ff:so your	aE9J]O
ff:social .	aLHKDK
ff:sofern er	LKiHH4
ff:soit jusqu'au	KMIOJa
ff:sola .	:G<HJj
ff:solde #	6@DJIs
ff:solo .	PAo?:1
ff:sonst läuft	DJQXZ2
ff:soon .	6BfG<[
ff:sorry !	@;Ta3a
ff:sorry for	8Y=IYM
ff:sorry to	;HgLHH
ff:sort code	iH@J?=
ff:sort it	[DBM>M
ff:sous #	F]@KFN
ff:spese di	BI@LAo
ff:spring term	TI@MLQ
ff:spätesten am	<HAKBh
ff:spätesten {x}	@IGFaN
ff:sr .	Q>JB7_
ff:sra .	-NME4h
ff:st .	5DAH?q
ff:st of	c@aNN=
ff:staat in	fGB=4F
ff:staat klaar	IHEM;g
ff:stand order	ZkDI?*
ff:standard variable	MMbON?
ff:start on	bL0KBb
ff:statt #	>JHF>f
ff:statu :	8E@K;n
ff:stay at	CI?LDi
ff:stay on	7TeJNH
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	QNbWA?
ff:std .	=K>NIl
ff:steht .	FLDKaE
ff:stellen sie	LM^N[;
ff:steuer #	EM9LHf
ff:still open	bM[KD<
ff:still to	>LGNMg
ff:stop it	>X;^FN
ff:stop on	CD4G?n
ff:stop using	KNIOHa
ff:stop work	ZBa<>B
ff:straight away	8CZMXT
ff:su abono	GHEKbA
ff:su cuenta	LaAA=N
ff:su dni	KHDDbA
ff:su favor	IJ@MDg
ff:su tarjeta	A;EZOX
ff:su vencimiento	=a<KGS
ff:sua posizione	HE@NCf
ff:subject :	<H?I,w
ff:subject to	aIYMO:
ff:sufficient balance	Yf9MG8
ff:suivant :	=HVaAL
ff:sul conto	Rl1;97
ff:sulla carta	@G[U8P
ff:sum insur	=KULLT
ff:sum of	KO=POe
ff:summe #	;FMNNf
ff:suo credito	JLHNKa
ff:sur la	M]9GZE
ff:sur le	RV7BGX
ff:sur les	6WW[@R
ff:sur votre	4a7AR[
ff:surcharge ¤	AMHNLf
ff:switch off	JGaLCK
ff:t #	VJ?MHU
ff:t .	LDSI1Z
ff:t l	O<IMEW
ff:ta !	RLbMC?
ff:tacite #	IH2ELm
ff:tacito rinnovo	=PqHC1
ff:tag frau	EI@MEg
ff:tagen zu	CL@JaN
ff:take it	0^OaR=
ff:take the	VHaX8G
ff:take you	[V?MLP
ff:take your	WAXM^=
ff:taken from	TJ;NKb
ff:talk to	GMeLE=
ff:tard .	AKAKcH
ff:tard le	Z>G;1_
ff:tardar el	/a3D?X
ff:tarjeta .	ZBV]E7
ff:tarjeta :	?^_NKB
ff:tax #	CM;OMj
ff:tax deduct	@M?ONk
ff:te bellen	j@IKK;
ff:te betalen	IV3GDZ
ff:te doen	6PLRBa
ff:te lo	Va5E;R
ff:te maken	8cDHX@
ff:te veel	IG;H=i
ff:te voldoen	69IMMr
ff:te zijn	;UCBZO
ff:tea .	hHHL3I
ff:tear up	0NJOMp
ff:tegen {x}	;G3APe
ff:tell the	4WgR9B
ff:tell us	"_S?FZ
ff:tell you	IHXNa=
ff:tempo indeterminato	FLAKJb
ff:ten instalment	]FYHJ@
ff:ten laatste	]?KKFS
ff:ten laste	BKAMFe
ff:ten minut	SOWL>N
ff:ten work	>JWNQP
ff:term #	6C/JEz
ff:term .	6^>JcP
ff:term :	eXEMJ<
ff:term begin	XN=MHa
ff:term {x}	RB7I<^
ff:termijn van	KI=KGf
ff:termine :	HM?Mf=
ff:termine le	@R0H<i
ff:termine per	EHaJKH
ff:terug .	<WR9AZ
ff:tevreden ?	KM?Ld=
ff:textform gekündigt	KLCKLa
ff:th instalment	nGKON7
ff:than #	aFYEU>
ff:than {x}	DKLD/a
ff:thank for	?CVGaR
ff:thank you	RA<@]Q
ff:that .	F@m?:>
ff:that date	dI_F[)
ff:that day	d<aPJ*
ff:that is	.a8LWT
ff:that it	aGF7Aa
ff:that it's	AMCb9T
ff:that the	5a=bM_
ff:that time	JL:MCl
ff:that was	BL?NLk
ff:that we	[^5C4W
ff:that you	4GDVbO
ff:that you're	;MMl;0
ff:that your	5Cj<a4
ff:that ¤	bI5KJa
ff:that's ¤	?NHO@j
ff:the #	P:[R8I
ff:the above	:HKNJh
ff:the account	WkDH>3
ff:the agreement	J^YKI@
ff:the amount	>MWNJV
ff:the back	kFXG8@
ff:the balance	nIZK@5
ff:the bank	Ka8FXM
ff:the bar	aG[FW4
ff:the big	IL>M[L
ff:the bill	Q8QGBZ
ff:the bin	:M=N]U
ff:the board	TH>LSO
ff:the boiler	>M[?XC
ff:the book	eI4Ja6
ff:the bowl	<MBLHh
ff:the box	NZ@[:P
ff:the branch	?FWLEU
ff:the card	=]:XRX
ff:the charge	jIALE<
ff:the claim	6^DL8h
ff:the committee	MEL@gE
ff:the company	?KGL[Y
ff:the cost	;:IMIm
ff:the council	3FZJ<b
ff:the counter	U[7KVM
ff:the course	aL5K3_
ff:the date	PC]M?N
ff:the day	KB_D/X
ff:the deposit	eLCJ>K
ff:the desk	DAbF=S
ff:the door	@GJBZQ
ff:the driver	;K>N[Q
ff:the enclos	K@OK.g
ff:the end	9FTP7_
ff:the file	L]ZMH=
ff:the first	];ZE-I
ff:the flower	HMFK=b
ff:the form	0HbCS]
ff:the fridge	=KCN=h
ff:the front	LXaT;5
ff:the full	Y??ANW
ff:the hall	6^7AaF
ff:the hear	CMHOJb
ff:the holder	JMfMI;
ff:the house	TGRH;W
ff:the keys	?LZL7T
ff:the landlord	;LFJ=c
ff:the last	rBFV05
ff:the latest	:M:LXZ
ff:the lease	@DiH>>
ff:the licence	_KTI6M
ff:the list	;X;=_X
ff:the lot	7L@N]P
ff:the matter	[N<JWJ
ff:the name	^BP6:P
ff:the new	"PFaCc
ff:the next	SaZ]E4
ff:the night	_F?MAK
ff:the notice	ZJaOK=
ff:the number	:aZJ;O
ff:the office	2@a?T[
ff:the old	[EKG#_
ff:the one	fD<I8D
ff:the original	GNDODh
ff:the other	VHaM:?
ff:the pack	=LPOIb
ff:the payment	DIGNFe
ff:the plan	ADLFDa
ff:the policy	jJ@HF;
ff:the post	9FDLOg
ff:the price	9D5>Wb
ff:the public	8JfB6C
ff:the register	?NUOKa
ff:the remain	TNE[^<
ff:the reminder	>M_MDQ
ff:the rest	f:MI>D
ff:the right	dC3JBT
ff:the road	JJcMK?
ff:the roof	FM?MS]
ff:the school	aOGOW>
ff:the second	W;@K<W
ff:the secretary	<IUKPS
ff:the slip	PKcL?E
ff:the spring	RJ<LZJ
ff:the summer	RMdU:>
ff:the tax	cC>MCG
ff:the term	DKDKBc
ff:the test	cA]N?9
ff:the two	>N_NJO
ff:the unit	>KV]b6
ff:the van	GKMGDa
ff:the vehicle	DJaMEM
ff:the wait	aEfL)>
ff:the way	EK@MAf
ff:the whole	UDBdIF
ff:the year	GA5d6a
ff:the {x}	e_DG6:
ff:the ¤	.C<LkB
ff:them .	(Eha1M
ff:then .	W>k<:9
ff:then and	aFKG=O
ff:then on	ME<j5J
ff:then the	YJYa>:
ff:then you	AYaLMB
ff:there .	?[OMGS
ff:there are	MESI@W
ff:there is	0MIQV]
ff:there'll be	@J>MEk
ff:there's a	=UkD5D
ff:there's no	?>RA^M
ff:there's noth	2-aHSd
ff:they are	eED[:J
ff:thing .	1^1HAm
ff:thing we	<H>NaL
ff:this card	O=dG:?
ff:this certificate	;GLH=m
ff:this is	<2OBRe
ff:this letter	UA8BP_
ff:this one	NYOG?N
ff:this plan	XA^WE<
ff:this policy	KAaMMF
ff:this the	aNR_G5
ff:this time	9H=GUY
ff:this up	7AANOp
ff:this week	HN>LBf
ff:those who	^HBH;N
ff:three month	FL^J9X
ff:three year	DM8JBp
ff:through the	@H?L_M
ff:through {x}	HX&ZOT
ff:thu {x}	BH:Jk<
ff:thursday {x}	TG7JKa
ff:ticket .	;MOBYM
ff:tien que	CQOJ?^
ff:tiene que	"WG>Ra
ff:till #	DN>OHh
ff:till {x}	IGNJ4b
ff:time .	MHF:4n
ff:time :	=C?Hk7
ff:time and	HN<ONg
ff:time on	=^;aAB
ff:titular :	?G>KBj
ff:to #	P9WRNL
ff:to :	>JCMKr
ff:to a	n?O:9B
ff:to account	8^IOHU
ff:to all	7H;[6d
ff:to and	NW8K<_
ff:to any	dAeLC/
ff:to avoid	^dDHH1
ff:to be	>6PL^Q
ff:to book	>G:LfB
ff:to cancel	4na>^(
ff:to claim	CLHNCi
ff:to come	=KfM?O
ff:to continue	?YuHJ#
ff:to do	(VCA2m
ff:to drive	IIlMF6
ff:to extend	LMeNL=
ff:to get	MYXE?J
ff:to go	#Ua:0f
ff:to have	S?[XO@
ff:to keep	7@~E?1
ff:to leave	EKkNJ<
ff:to look	9aaM?L
ff:to make	3KXNIa
ff:to mobil	IKBOKe
ff:to month	7[IS>[
ff:to mr	LG9L7m
ff:to our	3J_AYW
ff:to pay	K_*V1T
ff:to put	HMgNL;
ff:to renew	EJtMH+
ff:to say	CITa<F
ff:to see	=@bJ?L
ff:to sign	9F[Cb@
ff:to site	aOPOP?
ff:to stay	?WpLD/
ff:to stop	9aXHAE
ff:to tell	EAaKa9
ff:to the	^1>2^Q
ff:to this	DM9a:i
ff:to us	D@cH>N
ff:to you	9<PFPe
ff:to your	R92W0h
ff:to {x}	Q>5A?o
ff:to ¤	Y?NFYF
ff:toch liever	>ZQ@CO
ff:todo el	EHAL:l
ff:together with	A^8MHb
ff:top #	9H<K9u
ff:top up	cBNKFB
ff:tot #	R93A-n
ff:tot de	:KZWBS
ff:tot eind	LMINBd
ff:tot en	Q]3C5X
ff:tot {x}	BM<]WN
ff:totaal ¤	*94HcX
ff:total #	E10I8{
ff:total :	DJFOMf
ff:total a	?KKOMd
ff:total amount	eD]NJ9
ff:total charg	CKAMFk
ff:total chf	LI@NMg
ff:total due	bMEN>D
ff:total now	:AOOMi
ff:total ttc	kB:NM4
ff:total ¤	c]1F*A
ff:totale #	LA6LHb
ff:totale ¤	?KENKi
ff:tous les	LLJOGa
ff:tout est	:JCM?m
ff:tout le	=A8GaR
ff:tout moment	AY6Y=^
ff:tout seul	U?bD>C
ff:train on	OHEL?Y
ff:transfer the	8B?OIk
ff:transferable .	KLfNK<
ff:transferencia .	dV>KJ;
ff:tre mesi	BE@C<i
ff:tres años	Ua6@UO
ff:tres mese	aE>LZH
ff:troi ans	=F^Ba@
ff:troi jour	GKINLa
ff:try again	WR@MLH
ff:très vite	=UU>8a
ff:trésor public	eE@IGA
ff:ttc #	i@0LKH
ff:tu tarjeta	:CiE?A
ff:tu veux	?C7F=o
ff:tues {x}	KOHOHa
ff:tun .	=a7DJ]
ff:turn up	@I:K[[
ff:two days	^B?K=X
ff:two month	>JcKIE
ff:two week	BH3KBs
ff:u #	GKHL9k
ff:u .	RAL?8Z
ff:u aan	LKTE=^
ff:u dan	?E[Fd4
ff:u dat	G=T?YP
ff:u de	V<aUQ?
ff:u doen	FGGMFc
ff:u een	AY=A9b
ff:u er	BHM_a1
ff:u hebt	?a6EeG
ff:u heeft	HKEMJa
ff:u het	W:jG7>
ff:u hoeft	IUB7)c
ff:u krijgt	6KaYJA
ff:u kunt	BEVDaC
ff:u niet	[U7]QE
ff:u nog	BHUa@;
ff:u ontvangt	IK<NJh
ff:u voor	V_JG<=
ff:u wel	YA9JJU
ff:u zelf	[:NFUF
ff:uhr .	S[7DRL
ff:uhr im	RYDLe6
ff:uit de	CC7E;m
ff:uiterlijk {x}	@RVC7a
ff:ultimo giorno	H=5C?p
ff:um #	WUXYY3
ff:um ein	@FW5CV
ff:un abbraccio	UM/ZPL
ff:un abrazo	5THa<_
ff:un altro	CGdM9E
ff:un an	:J@S/g
ff:un anno	SUUXO7
ff:un año	;PaKJL
ff:un cordiale	@BDaQN
ff:un mes	]M_99B
ff:un mois	Z6K97_
ff:un nouveau	?Ip<97
ff:un saludo	WZ/6>b
ff:una mail	IXgDE1
ff:unbestimmte zeit	>NJb>I
ff:und am	@E=]<a
ff:und danach	6W0E?i
ff:und die	ZI<W5^
ff:und ist	UHX?ZA
ff:und wird	AIDKKf
ff:und {x}	IMAMf;
ff:under the	_ELMZ<
ff:unit #	XK=I8]
ff:unles we	?GGEaF
ff:unles you	;AdBAE
ff:unpaid .	CIJNKe
ff:uns bis	<GGADd
ff:unser konto	i>DLC>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	SBfHE?
ff:until {x}	Qa7DKW
ff:up .	8?JADi
ff:up and	_K_LA<
ff:up by	_=IJ@Q
ff:up for	8J=UZU
ff:up from	ELDNFb
ff:up front	=FaKFG
ff:up on	)]8KUf
ff:up the	EKAIBi
ff:up until	<G@M;o
ff:uren #	HN>OJh
ff:us .	NJ[=?O
ff:us a	iW=IX=
ff:us and	T^?KXI
ff:us by	5bMCDW
ff:us for	ILaC[<
ff:us have	=FaM@I
ff:us in	<^8YGa
ff:us know	8?dDTP
ff:us noth	EGOONa
ff:us that	FKCOMd
ff:us to	M]VG8G
ff:us ¤	G>bMBD
ff:usd #	LLZLZ@
ff:use the	oD5FXD
ff:use your	gIIOK;
ff:used #	F?HNKf
ff:using your	KNEMJb
ff:usted .	F?MC[R
ff:usual .	5KHNIo
ff:uw contract	BVFLDa
ff:uw nieuwe	W=NH[S
ff:uw reken	AhUKA>
ff:uw verzekeraar	IHENLc
ff:v .	aD@H:J
ff:valable jusqu'au	KLDMGe
ff:valid to	IJ:JKg
ff:valid until	XDMH:S
ff:valido fino	JJ<JAm
ff:value ¤	cJ?ILC
ff:van #	U*V@YL
ff:van de	:ULW]E
ff:van het	8ADU0h
ff:van je	EE>F4o
ff:van ons	8A[98U
ff:van tevoren	HVKE=Y
ff:van uw	Nc1E]?
ff:van {x}	38FcHW
ff:van ¤	><FB;n
ff:vanaf #	:AJI-m
ff:variable rate	CMfMG=
ff:vast .	:ILV_;
ff:vencimiento :	_=:MFP
ff:vencimiento del	eCILN<
ff:vencimiento {x}	W7/H<d
ff:venerdì {x}	6DHWTS
ff:verbrauch #	=KCLHi
ff:verlengd .	U;cH=D
ff:verlengen .	KKeLJ;
ff:verlängert sich	>L_S9H
ff:verlängerung #	KL6]Fa
ff:verlängerung kann	OOcNO<
ff:vers le	aPEF@I
ff:versement #	^?LMNF
ff:vertrag endet	KKcHGE
ff:vertrag verlängert	@EOPAX
ff:vervalt {x}	<F>MIo
ff:via dei	GLJMAd
ff:via mijn	g?7Da;
ff:via roma	9>=F_H
ff:vielen dank	K<FIEa
ff:vier wochen	:H^==P
ff:visit {x}	UI:JTN
ff:voldoen ¤	:?MOOj
ff:vom {x}	4Y,[1n
ff:von #	1=TOAe
ff:von ihnen	5eG_6B
ff:von ihrem	6j>KI=
ff:von selbst	?EM=QW
ff:voor de	:PUDQS
ff:voor een	<_Z=[5
ff:voor het	?KCDOa
ff:voor u	<OXT8Q
ff:voor uw	PaTK?>
ff:voor {x}	G.4FNn
ff:vor .	fK@>RD
ff:vor ablauf	EFcEDG
ff:vorauszahlungen #	CJALIj
ff:vorher .	HMWLa=
ff:votre abonnement	LIbKKF
ff:votre assurance	8_8MGW
ff:votre carte	K4OE?a
ff:votre charge	3_WHAB
ff:votre compte	4g7CJZ
ff:votre contrat	RY1B<c
ff:votre demande	a:9CC]
ff:votre facture	KIFNCb
ff:votre ligne	SG>HE]
ff:vous .	[D9GGU
ff:vous avez	>Sb;6N
ff:vous convient	>D]I?Q
ff:vous metton	JIKOLa
ff:vous n'avez	UOTH0M
ff:vous ne	6PX?XJ
ff:vous pouvez	6NP=dE
ff:vous préférez	^N@DGK
ff:vous sera	SWF44a
ff:vous souhaitez	I>CKTb
ff:vous êtes	8NWa?E
ff:vriendelijke groet	D]QW>F
ff:vrijdag {x}	CL8Y:a
ff:vto .	W@7IFW
ff:vóór {x}	CL73=m
ff:wait .	:G3DDp
ff:wait list	XCnI%>
ff:want it	c6GHBI
ff:want to	1[iG7A
ff:was a	;@GMGg
ff:was due	CKENLe
ff:wat moet	DEFMEd
ff:water ¤	?K<MEu
ff:way .	GLHM?c
ff:we also	UaVMK:
ff:we are	IVR?6W
ff:we can	VR&W/c
ff:we can't	HCaaC<
ff:we do	OaaKD5
ff:we don't	MCTY[;
ff:we had	FJBIFg
ff:we have	L:@EVa
ff:we haven't	YM;KB_
ff:we hear	]AAUe1
ff:we hold	6EXLFc
ff:we hope	;MTa>_
ff:we may	_Hi?79
ff:we must	8HXMD_
ff:we need	4VUFYJ
ff:we pay	BIGOIf
ff:we shall	SKSa??
ff:we still	aN?NM]
ff:we will	^U2D4j
ff:we won't	H=Q@?Y
ff:we would	aKHLFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kd=:J
ff:we'll send	5DEFCi
ff:we'll take	TDRk4:
ff:website .	fBBIW>
ff:wed {x}	BD=L9q
ff:week .	EGRF5_
ff:week before	TH]H8K
ff:week notice	GI:J_V
ff:weekend .	c?DK?M
ff:weer een	aJV^;:
ff:weiter .	HB:f<S
ff:weiter jahr	?BYZAB
ff:weiter und	?LaD@L
ff:well .	N?TJ@^
ff:well done	8KAGaP
ff:werden .	NT:BC_
ff:werden sie	Z60??Y
ff:what you	;S<XaU
ff:what you'd	IFEKEa
ff:whatever is	EOhBB;
ff:when it	RIAL:d
ff:when you	?<8GcS
ff:which is	?MWGBa
ff:who has	QL>[DZ
ff:wie gewohnt	BG;MBk
ff:wij de	XFI[Q9
ff:wij een	GKAMFi
ff:wij niet	NHP]9C
ff:wil je	<=ZEFV
ff:will be	VGL>VL
ff:will call	PK@NHc
ff:will collect	Ja@MKW
ff:will come	:KZJ4T
ff:will have	QKaMBE
ff:will leave	A?ZLF[
ff:will not	^@iC;7
ff:will reach	IIGNKb
ff:will renew	MH*KMv
ff:will ring	^KSK8M
ff:will show	BHLMIc
ff:will still	^MaH<A
ff:wilt u	@5IFU_
ff:wir .	>H<?V_
ff:wir am	:JY?ZL
ff:wir auf	OFaHY<
ff:wir bitten	DKEFIa
ff:wir das	UJfE<7
ff:wir den	Y;NQ7M
ff:wir die	nIVIH0
ff:wir ihnen	?YaUF=
ff:wir nicht	?VLa7N
ff:wird .	T@P=>Y
ff:wird am	CGDKCi
ff:wird der	<EUIaI
ff:wird nicht	>C]:AU
ff:wish to	FEgI:J
ff:with any	DK5I@m
ff:with fine	bNDNHB
ff:with it	CN^]K<
ff:with kind	MKIL@]
ff:with me	XKTKY?
ff:with our	;LFMHj
ff:with thank	S:CJ5Z
ff:with the	C;GATb
ff:with this	aDDCa?
ff:with two	FM_I?M
ff:with us	>R=TGd
ff:with you	6EVMGe
ff:with your	AMW@"a
ff:within #	:>?T6t
ff:without any	JN<NLf
ff:without further	aKYLG=
ff:without it	EJWJd0
ff:wo {x}	IK>J4p
ff:wochen .	=JNAYR
ff:won't be	]CN9>V
ff:won't open	CNjGH6
ff:work .	.DFF:m
ff:work day	9cSMIC
ff:would be	?MWIIU
ff:would have	hJXMF9
ff:write to	^F_JD>
ff:written notice	?IKHZY
ff:während der	HJDM?g
ff:x #	EC#ICt
ff:x ray	FJKOHc
ff:x ¤	.D5L_S
ff:xxxx #	Y=DKFQ
ff:y #	PH>JRX
ff:y a	BMK>UZ
ff:y el	F9[=%c
ff:y le	DF;CKb
ff:y los	X?XG=K
ff:y no	V71bGU
ff:y se	U:CC;b
ff:y si	>S)eZ;
ff:y {x}	_J@Z=A
ff:ya no	V[IL;K
ff:year #	CK?GAj
ff:year .	A[Wa(E
ff:year :	F>GGaN
ff:year and	RA;Y;b
ff:year fixed	KICKKe
ff:year old	IKcH]7
ff:year on	AJCFGd
ff:year to	:FhSZ4
ff:year ¤	QHBKAc
ff:you !	aDAJRB
ff:you .	<QZ@DW
ff:you ?	^]aA81
ff:you about	JNaOKE
ff:you agree	GG=B^R
ff:you and	<J0K@v
ff:you are	?aQW/S
ff:you asked	BI8MCo
ff:you at	BL2NMq
ff:you book	>CJNHh
ff:you by	Q@KCaL
ff:you can	@aJ;_J
ff:you can't	W<XFQF
ff:you come	BL6LSa
ff:you don't	4M^YAS
ff:you for	CK@>W]
ff:you get	7G>GUn
ff:you go	5>EKAi
ff:you had	5X8L^M
ff:you have	Fa8=Ia
ff:you haven't	[FBM]?
ff:you in	G?DCVZ
ff:you like	HU7<;e
ff:you must	M>GE9d
ff:you need	3>UQR^
ff:you needn't	0H4KBu
ff:you now	DMEOHg
ff:you on	1KHFVa
ff:you owe	E8;[>m
ff:you paid	_C]EW4
ff:you pay	2SZZ[A
ff:you say	INeDZ;
ff:you sign	0H]K:X
ff:you so	_CZNM?
ff:you tell	D@GKCa
ff:you think	H>JHYV
ff:you used	:J8JCp
ff:you wait	<GWLDV
ff:you want	R98E4q
ff:you were	CIFGaF
ff:you will	QE]H:H
ff:you wish	JMVM>Y
ff:you won't	WUS=>Q
ff:you would	>WULLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH;[
ff:you'd have	5HjUV-
ff:you'd like	<UaKCE
ff:you'd rather	3QIGaT
ff:you'll be	?ECPcC
ff:you'll get	<LXMHU
ff:you'll need	JOgNW3
ff:you're a	FNUM?Y
ff:you're in	HOEaBE
ff:you're on	S=]I:O
ff:you've done	JN>MIf
ff:you've had	>KaCJP
ff:you've paid	aL8NBa
ff:your #	]KNJ;S
ff:your .	LW<J:X
ff:your account	JHZE8U
ff:your badge	IMjNJ6
ff:your balance	=C_LJJ
ff:your bank	'aIJ@g
ff:your bill	KHDM_@
ff:your car	<LYHVR
ff:your card	ZBL8QL
ff:your check	eFTJ><
ff:your child's	eIHOB@
ff:your contract	DH>KT]
ff:your cover	hGjA>+
ff:your deposit	DNUM7a
ff:your doctor	FJbLAJ
ff:your employer	a]TIK9
ff:your file	FJ6JJn
ff:your first	;J:L_Q
ff:your health	XB?K?Z
ff:your id	JKeL@A
ff:your last	BLM[=T
ff:your licence	fH8A[7
ff:your membership	5CL_7Z
ff:your mind	Z;LIDQ
ff:your money	6FYI>b
ff:your name	<I>FgE
ff:your new	RU9NA_
ff:your number	YDPJ?T
ff:your old	DMrI>.
ff:your passport	>FVJ]F
ff:your payment	G:MK>c
ff:your pension	MKGOIa
ff:your plan	8YPWUI
ff:your policy	e<=BR[
ff:your receipt	DKLJ;_
ff:your record	>IFM[S
ff:your saving	;LIMT]
ff:your share	?H@NMl
ff:your sincerely	CaHTY>
ff:your stand	XkEK@*
ff:your subscription	UJ@NNS
ff:your tenancy	?M<VWY
ff:your ticket	BH2E_O
ff:your to	WJ?LJX
ff:your visa	<CbUEA
ff:your ¤	XH9MaG
ff:zahlbar bis	Y?YGBH
ff:zahlen #	7?GKDm
ff:zahlen sie	T/QEQR
ff:zelf een	DKVJ:X
ff:zelf niet	;cJNJ@
ff:zelf over	T5IJ[S
ff:zes maanden	PFK^7N
ff:zes weken	]G@I?Y
ff:ziekenfond #	BKAMFe
ff:zijn .	J?6C]P
ff:zorgt u	cQVKN-
ff:zu .	dFPF7A
ff:zu erheben	JKJJFa
ff:zu zahlen	.Z7CU]
ff:zu überweisen	PbFKH8
ff:zum ende	>KWZ?H
ff:zum {x}	RH4Q*h
ff:zurück .	ZE5K=Z
ff:zwei wochen	9C2H>s
ff:{x} !	3FfNSE
ff:{x} #	u[/F9=
ff:{x} .	WM0EdU
ff:{x} :	UU4[JL
ff:{x} ;	JT>8iH
ff:{x} ?	A36H[a
ff:{x} a	&eY;NK
ff:{x} al	8V"Q4s
ff:{x} all	DL_F7N
ff:{x} an	:BJSZJ
ff:{x} and	<USBK[
ff:{x} aprè	aD;H?P
ff:{x} are	6L=OFr
ff:{x} as	3MbH:Q
ff:{x} at	U?*EDo
ff:{x} au	KVN?ES
ff:{x} auf	19<JDx
ff:{x} balance	HN?NMf
ff:{x} bei	?GIHRa
ff:{x} bij	XFQH;Y
ff:{x} bis	0QQaSD
ff:{x} bleibt	V_JJJ=
ff:{x} bring	gHBI<J
ff:{x} british	eaOJI1
ff:{x} but	DMKOFb
ff:{x} card	HILNIc
ff:{x} cash	@GKNEi
ff:{x} chf	=:U[CL
ff:{x} con	L;EEP]
ff:{x} de	GE5]aO
ff:{x} do	JLLNIa
ff:{x} e	_C'4O^
ff:{x} en	a*N@YN
ff:{x} et	Cc5YDN
ff:{x} for	5ZaAa=
ff:{x} free	8DcHU?
ff:{x} from	?JWN<h
ff:{x} geschlossen	_LEZ?C
ff:{x} has	ENKMMb
ff:{x} home	<FF@cA
ff:{x} if	<YADaU
ff:{x} il	@?[^CC
ff:{x} im	4R2KPf
ff:{x} in	LOD>OZ
ff:{x} insurance	<ILNLf
ff:{x} is	-FGDVe
ff:{x} ist	;ZEJ=a
ff:{x} it	ALcLHK
ff:{x} je	aK>I=X
ff:{x} la	ISbXA>
ff:{x} late	8FHKEk
ff:{x} mit	HLWN>X
ff:{x} mon	IYIL<Z
ff:{x} no	.>6H0~
ff:{x} nur	?F5a5R
ff:{x} o	AI7MEl
ff:{x} ohne	fE;MKT
ff:{x} om	[D?H:]
ff:{x} on	DChLW;
ff:{x} op	@J>L>j
ff:{x} or	?>%FKp
ff:{x} ore	ZSOS0G
ff:{x} paid	>NKOMf
ff:{x} para	bDHNJD
ff:{x} payment	7HJMJo
ff:{x} please	MF=J.i
ff:{x} por	G59G>g
ff:{x} pour	aF8J;R
ff:{x} r	/b@L9N
ff:{x} rent	;EKLJj
ff:{x} report	MOKOAc
ff:{x} salary	FLNOLa
ff:{x} saldo	RS>IHR
ff:{x} sans	^IY?=I
ff:{x} se	Y=PG?P
ff:{x} si	>BhJ?A
ff:{x} sin	DE@IBe
ff:{x} so	"QVES_
ff:{x} sonst	BL>IFh
ff:{x} t	M=DY;[
ff:{x} thank	MMFO<f
ff:{x} the	_D8GWI
ff:{x} through	IU<I;a
ff:{x} to	^]3?2U
ff:{x} tot	FH4a;]
ff:{x} u	V>VKAU
ff:{x} um	bWAJd0
ff:{x} und	H?(SSa
ff:{x} unterschrieben	^J@NMT
ff:{x} until	>K@MXW
ff:{x} van	CKGJ6m
ff:{x} von	:EL[_8
ff:{x} was	SF?KaB
ff:{x} we	aG9LIZ
ff:{x} we'll	=I]KHK
ff:{x} weer	VI:WSL
ff:{x} whether	SITM9T
ff:{x} wieder	>JG<aO
ff:{x} will	aFAI?M
ff:{x} with	lE6J>F
ff:{x} without	KNCNIa
ff:{x} y	LMCN:a
ff:{x} you	NTjMI5
ff:{x} your	MKCLEe
ff:{x} {x}	#MoE"_
ff:{x} ¤	}V5GK*
ff:{x} à	hU;CX9
ff:{x} è	5eCKEH
ff:¤ .	>]d'VD
ff:¤ a	e97JCV
ff:¤ al	?FH_;Q
ff:¤ am	dHENZ8
ff:¤ au	cLNI>N
ff:¤ en	<aRMGK
ff:¤ fällig	gILOO:
ff:¤ im	?LaLEG
ff:¤ iva	=BbH>I
ff:¤ jusqu'au	aNLOLC
ff:¤ le	V<WKGM
ff:¤ offen	[DbNN>
ff:¤ par	5D_YLA
ff:¤ per	j=K[7-
ff:¤ pour	nKHOK:
ff:¤ que	9A>LFn
ff:¤ réglé	=LeMI?
ff:¤ se	aB7LJO
ff:¤ sera	LEaG@C
ff:¤ ttc	=GhCJ?
ff:¤ wird	KKGNId
ff:¤ {x}	Xa[HE4
ff:ª .	?WZJDD
ff:ª rata	UW?IDJ
ff:º {x}	Y^DLC4
ff:à #	O@@>[T
ff:à ce	D?;DFh
ff:à charge	LJCNJd
ff:à défaut	iA^X80
ff:à faire	4UKO6]
ff:à l'agence	>DaKHG
ff:à l'article	Ga>ILZ
ff:à l'avance	[@OBYF
ff:à l'ordre	aJGKY=
ff:à la	U:[01^
ff:à partir	aSJD<G
ff:à payer	6VW>QV
ff:à rendre	<JRIQU
ff:à régler	W@<IFX
ff:à sa	ZF=JFR
ff:à tout	AY6Y=^
ff:à très	7TTV5Z
ff:à vous	F>(8On
ff:à ¤	HN@MLe
ff:è a	a9K_=A
ff:è ammesso	aF?JEI
ff:è automatico	?JeNGQ
ff:è di	?Ic76a
ff:è dovuto	5<4Y5o
ff:è fissata	GXZNH>
ff:è in	K]:K[A
ff:è stata	5ICJa^
ff:échéance :	=ZEMCV
ff:échéance {x}	ZBAM>S
ff:último día	>EBLCg
ff:übertragbar .	ABb>BD
ff:überweisen .	Z?FLFS
ff:überweisen sie	r8IEW3
first	NY"V2^
ka:after	G:qNE=
ka:already	EJFC>j
ka:amount	gC8A>V
ka:apply	@8a<UJ
ka:before	IDl3GN
ka:bill	P:FXNS
ka:born	<EPJ@f
ka:by	EI?FDn
ka:cancel	U>SZ:M
ka:closed	f22E@[
ka:confirm	WELF:X
ka:contract	VFa[/E
ka:cut	o8--]F
ka:dated	P=bK-Q
ka:day	O>WM=X
ka:debit	IsNF:B
ka:deliver	b:R3:R
ka:discount	Z=W=)U
ka:dunning	s>C0AB
ka:ends	6KRES[
ka:form	H7C:cS
ka:free	"8EDLu
ka:goeson	&Jg]CI
ka:guarantee	Q8V>(W
ka:if	N@X@HX
ka:instalment	LSaJ=G
ka:insurance	LJaQ2R
ka:itself	@[THNJ
ka:leave	P.Ds7L
ka:money	[PJH:Y
ka:month	BSnM3E
ka:must	J4g?SI
ka:new	DEfMCK
ka:not	I8aXBY
ka:notice	]Nd4U6
ka:offer	KET:RR
ka:owed	[PCC?U
ka:paid	E;AG9u
ka:pay	g;=>:^
ka:period	S5PXJN
ka:permit	<UOH(b
ka:please	_@B>XJ
ka:premium	:OCR-o
ka:price	?IT>Aa
ka:received	//ZAAs
ka:refund	4ITSFa
ka:renew	%DihK<
ka:rent	E=MLHa
ka:send	>F>OUb
ka:starts	W6LXDP
ka:subscri	]GRf;=
ka:tell	7F[[ES
ka:thanks	KA@?6k
ka:trial	4@aaU7
ka:unless	N>_ZL;
ka:valid	87]5*a
ka:visit	9=TBJb
ka:want	O>L_EJ
ka:week	0EU7?n
ka:within	L6:[HZ
ka:year	IIU]?O
kaa:after if	[CU>NC
kaa:after lateby	MI]7TH
kaa:after money	OCZHb@
kaa:after month	=FaIaF
kaa:after not	UMhc:+
kaa:after renew	GKaO<E
kaa:after we	ST+BbQ
kaa:after year	CL;W?g
kaa:after you	DQT:AV
kaa:already day	@Y]KFC
kaa:already if	Ka<H?[
kaa:already month	8B^a2B
kaa:already year	JWbCL=
kaa:already you	D[EE4_
kaa:amount money	FJRF@]
kaa:amount owed	dKSNM:
kaa:amount you	P6DH@c
kaa:apply you	XEV>KK
kaa:before cancel	NN]KM@
kaa:before if	XJXF@I
kaa:before money	8AW:ZT
kaa:before month	9Hd9<K
kaa:before new	[KGWT>
kaa:before not	@H]HHM
kaa:before tell	8LU<>^
kaa:before we	aGF]7A
kaa:before year	?XGA5]
kaa:bill amount	JMENLa
kaa:bill money	1Vb<^Q
kaa:bill not	=NDIJf
kaa:bill you	D?"ZeS
kaa:by closed	HLLMBa
kaa:by from	@M[Q6Y
kaa:by lateby	BMBADk
kaa:by money	kG@L;A
kaa:by new	_M4K@U
kaa:by not	KKZT?L
kaa:by owed	JnZF75
kaa:by pay	9KILEj
kaa:by tell	GNaBW?
kaa:by we	RH=J;a
kaa:by year	ENZM@T
kaa:by you	Q?VQUE
kaa:can by	0Z18Xi
kaa:can cancel	6K=[ZS
kaa:can debit	^MZK@@
kaa:can leave	]M>e>8
kaa:can not	SGaU@B
kaa:can pay	;N^MCN
kaa:can send	fMMJ:O
kaa:can we	5I2SeF
kaa:can you	7A[3Af
kaa:cancel before	?^THLL
kaa:cancel by	EJT>JZ
kaa:cancel can	HZ:UHR
kaa:cancel contract	BJ<GLk
kaa:cancel day	AIqHM8
kaa:cancel lateby	FKh:I7
kaa:cancel month	GEN:IZ
kaa:cancel not	<@RZ]=
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L4
kaa:cancel you	_?(AFc
kaa:closed we	_A6BUG
kaa:contract cancel	ZH9EJU
kaa:contract goeson	BJUa?H
kaa:contract if	KM>aJM
kaa:contract month	AEVL>a
kaa:contract renew	O[9b@<
kaa:cut we	fKKJI>
kaa:cut you	OGVF;S
kaa:day after	TY?HG[
kaa:day before	,GZ;6b
kaa:day from	?NBMDk
kaa:day money	?JFLLg
kaa:day not	<NO_]=
kaa:day pay	aA_GH@
kaa:day year	EKX_F:
kaa:day you	.9m9UA
kaa:debit money	[i:R:8
kaa:debit not	3Th2]5
kaa:debit pay	R:BFE[
kaa:debit you	YkLE54
kaa:discount you	WI6I@b
kaa:dunning you	^JBH=P
kaa:ends dated	8JFJFh
kaa:ends if	UM=E@_
kaa:ends not	AJ@W[P
kaa:ends you	EQiT?>
kaa:from by	HL=NDj
kaa:from money	PA+G;m
kaa:from we	BHbLZ;
kaa:from you	kUWP=6
kaa:goeson before	SYe>>2
kaa:goeson closed	?NEMBh
kaa:goeson money	@L][G@
kaa:goeson month	?RILBa
kaa:goeson not	GEmAB@
kaa:goeson year	BFRf>=
kaa:goeson you	I:ZaY<
kaa:if already	nC8FY3
kaa:if apply	>MJBYU
kaa:if cancel	aK[LF<
kaa:if money	Ha;KFS
kaa:if not	NBYW9M
kaa:if paid	gMAKE9
kaa:if pay	=EI=[S
kaa:if renew	3?aR9L
kaa:if tell	8ABAX]
kaa:if visit	JMSM;a
kaa:if want	SJgI<@
kaa:if we	/FlP4C
kaa:if you	S?aDW?
kaa:insurance by	8MA]J]
kaa:insurance cancel	qKD9I6
kaa:insurance ends	LNT@]M
kaa:insurance leave	aI[;D>
kaa:insurance money	@N@N][
kaa:insurance not	HJFJFa
kaa:insurance pay	=DIMMg
kaa:insurance premium	=M[NJX
kaa:insurance renew	4M;q7>
kaa:insurance you	HYXA:K
kaa:itself money	BEO_@N
kaa:itself not	_LTML>
kaa:itself renew	CG]V@G
kaa:itself year	D@gBBL
kaa:itself you	<f9GGP
kaa:lateby day	P7PcN@
kaa:lateby money	8^YICG
kaa:lateby month	9Aa>GS
kaa:lateby tell	NIYD?S
kaa:lateby trial	DBeH?=
kaa:lateby year	RH>CP[
kaa:lateby you	[EFaR5
kaa:leave you	V=QOHN
kaa:money already	8Vba?4
kaa:money before	aaLH@;
kaa:money by	ibWE[%
kaa:money closed	nFEIF4
kaa:money day	_J>MFG
kaa:money debit	aJF?DD
kaa:money from	XeV>;8
kaa:money if	lL@J?9
kaa:money month	?6gUBK
kaa:money new	h;a]@*
kaa:money not	F<7YNa
kaa:money owed	XN>CYI
kaa:money paid	"AFKI~
kaa:money pay	aBOK?K
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>KZNKL
kaa:money tell	aaPB<8
kaa:money thanks	<MMONd
kaa:money we	T<]JBK
kaa:money week	0W2FT]
kaa:money year	TQ_V.9
kaa:money you	ZcHR-=
kaa:month after	aQa>>9
kaa:month before	.9m0DL
kaa:month by	XHY;CM
kaa:month ends	dH6NEC
kaa:month if	BMiBD9
kaa:month money	1ESa2T
kaa:month premium	@EGNNh
kaa:month price	AL^S>G
kaa:month rent	ZL[JK?
kaa:month we	AKEC?g
kaa:month you	<OjCF8
kaa:must by	FJaK<J
kaa:must new	HNpLI0
kaa:must not	DKAE6k
kaa:must paid	cN7^B8
kaa:must tell	_F_?@<
kaa:must we	aEH:VE
kaa:must you	-DRCZV
kaa:new amount	@^EJGM
kaa:new bill	FMMFaF
kaa:new day	:MDMCc
kaa:new debit	>X[HGF
kaa:new lateby	aK=M]?
kaa:new not	>K_FIH
kaa:new premium	8GIMLa
kaa:new starts	=M9JHk
kaa:new subscri	?KJ[FV
kaa:new year	YCPg;8
kaa:new you	6Ha3aJ
kaa:not after	KJ>DAf
kaa:not already	JNbLDF
kaa:not apply	PA8@9e
kaa:not before	DEiY3>
kaa:not bill	:GOQ]N
kaa:not by	PJ^SI@
kaa:not can	JKQaGC
kaa:not contract	LL;aFI
kaa:not day	dIXC99
kaa:not debit	0AeY3J
kaa:not dunning	JH6?@b
kaa:not ends	YMVHa8
kaa:not from	@LJe:A
kaa:not goeson	M?uE-=
kaa:not if	L;cSHA
kaa:not insurance	@IwAD+
kaa:not itself	8HaESR
kaa:not lateby	HLa@FE
kaa:not money	SC@a<P
kaa:not month	DISL@X
kaa:not must	D899a_
kaa:not new	JG]]R9
kaa:not notice	OM@HDa
kaa:not owed	KG<GSa
kaa:not paid	y>/B55
kaa:not pay	<L4SLf
kaa:not premium	sKEEJ/
kaa:not price	UKaBCE
kaa:not received	1GbDLL
kaa:not refund	?YV^<@
kaa:not renew	)OlFi(
kaa:not send	?>4aRa
kaa:not tell	VW][0:
kaa:not valid	NMdHF<
kaa:not visit	MKbC9G
kaa:not want	KDOa=K
kaa:not we	hS>S@F
kaa:not you	>;C]]S
kaa:notice month	IKe<EB
kaa:owed after	aCCIGL
kaa:owed by	RMHH<a
kaa:owed dated	YF9F4R
kaa:owed day	4M]LD[
kaa:owed money	O?CJBZ
kaa:owed not	[LVJ7I
kaa:owed we	BIKMHb
kaa:owed year	CF@Y=a
kaa:owed you	LCBL=f
kaa:paid before	TL8IF[
kaa:paid by	YDVH5L
kaa:paid money	gHFKBB
kaa:paid thanks	@NLNNa
kaa:paid you	BKEKJd
kaa:pay amount	cLGG=D
kaa:pay by	N=QG=Z
kaa:pay can	=KFCW^
kaa:pay debit	YN>IJP
kaa:pay from	LL>NH]
kaa:pay money	]APN3N
kaa:pay not	IHS=IZ
kaa:pay received	FFLNMb
kaa:pay we	WG:T;T
kaa:pay within	8LALIn
kaa:pay you	P??GVU
kaa:period month	?LPJFY
kaa:permit debit	C>DMJf
kaa:please not	MYQ@ML
kaa:please pay	jNCKA9
kaa:please tell	0JMEWg
kaa:please we	MJ>GBd
kaa:please you	JEbXP;
kaa:premium money	%8WGDs
kaa:premium not	[G=ECT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%9dW9N
kaa:received thanks	<MNOOe
kaa:refund money	HIBKKd
kaa:renew by	BLdKK@
kaa:renew if	MOhFN:
kaa:renew itself	A@NV@Y
kaa:renew money	=L[eC8
kaa:renew month	AKfY@9
kaa:renew we	>H]aE7
kaa:renew year	@PJG@b
kaa:renew you	-RLXd>
kaa:rent by	aMDIJD
kaa:rent money	?T]:[N
kaa:rent month	FLAb;L
kaa:send by	PETKf:
kaa:send we	RB[@?R
kaa:send you	FZ%]KX
kaa:subscri cancel	kIG<G:
kaa:subscri goeson	;EB_@R
kaa:subscri money	O:ZP:N
kaa:subscri year	aLDb-B
kaa:subscri you	4]:aJV
kaa:tell by	EFRK;g
kaa:tell cancel	@KGl;9
kaa:tell day	FWgAJ<
kaa:tell month	9Dg/=G
kaa:tell not	TK=c:H
kaa:tell we	?>Y_IB
kaa:tell you	N;HL<a
kaa:unless can	BOY9c=
kaa:unless cancel	XF[7EL
kaa:unless goeson	UHPf42
kaa:unless if	GKj>C4
kaa:unless renew	GKLa=G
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
kaa:we amount	@^F^?I
kaa:we before	PAX7+Y
kaa:we by	)H^a8Z
kaa:we can	UD=5[V
kaa:we cancel	]J>I_1
kaa:we closed	WI;H3_
kaa:we day	aL>JFO
kaa:we debit	UY+N<X
kaa:we discount	aNCHDH
kaa:we dunning	o=8BT7
kaa:we ends	YJ>I@T
kaa:we form	<JaCNW
kaa:we goeson	FJiA]0
kaa:we lateby	V[8E8M
kaa:we leave	aIOaK5
kaa:we money	SiHZ":
kaa:we month	EZfL>6
kaa:we must	]E>W1U
kaa:we new	JXK<HV
kaa:we not	N1XYUA
kaa:we offer	SNZJZ:
kaa:we owed	M?JG@_
kaa:we pay	ZBP8]B
kaa:we premium	aJ5I;a
kaa:we renew	G?:LFk
kaa:we starts	N?nI@4
kaa:we subscri	eGXFB7
kaa:we thanks	AMKMKa
kaa:we want	WLUU8E
kaa:we week	JNi@G9
kaa:we within	SG=NNO
kaa:we year	BCcCNH
kaa:week before	BKlK::
kaa:within day	2GUJH_
kaa:within week	<LRIJ]
kaa:within you	HH9cMH
kaa:year after	7EMPQW
kaa:year guarantee	HL<MJb
kaa:year if	@JZSCJ
kaa:year money	,7Ul5E
kaa:year not	R]S:@L
kaa:year premium	6H9g8T
kaa:year price	YJI?GW
kaa:year renew	EMB;:f
kaa:year subscri	YaE=:H
kaa:year unless	AHTQ?Q
kaa:year we	>KQ<_T
kaa:year you	.=bUCK
kaa:you after	ZG<D@[
kaa:you already	>TL81c
kaa:you amount	QM.E]U
kaa:you bill	TFRfCA
kaa:you by	2BEWWY
kaa:you cancel	YPYC6I
kaa:you closed	VEcB[6
kaa:you contract	]=Q[G>
kaa:you cut	lB6>V7
kaa:you day	a?KC9X
kaa:you debit	IkBPV:
kaa:you ends	:YPVVE
kaa:you form	PC^>]8
kaa:you free	8DZLJP
kaa:you from	aFL?2Q
kaa:you goeson	+[X6aN
kaa:you guarantee	eBSK8B
kaa:you if	'=dD[M
kaa:you instalment	5DXDTX
kaa:you insurance	d;;[;U
kaa:you itself	MN<LLg
kaa:you lateby	O;P;UO
kaa:you leave	ACVgC<
kaa:you money	;FXC7h
kaa:you month	%aMO>T
kaa:you must	IGrB9@
kaa:you new	ASDCIh
kaa:you not	AIhZ/E
kaa:you notice	aLaI[0
kaa:you owed	@ZF?;c
kaa:you pay	aQX>;I
kaa:you premium	3RYR:S
kaa:you price	A<Z7IY
kaa:you received	f:G8SD
kaa:you refund	CD?D>l
kaa:you renew	S@]LY8
kaa:you subscri	aGGVWA
kaa:you tell	3QhQ6M
kaa:you unless	=FiC9I
kaa:you visit	K?WEUK
kaa:you we	7F[XEV
kaa:you week	NH^D<J
kaa:you within	GC=Z?a
kaa:you year	<aP_&N
kb:after	PL^D6N
kb:amount	g^C@3Q
kb:apply	B2B;]e
kb:before	X<HQZG
kb:bill	TY-JBg
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	S;B[i=
kb:cancel	"+A~J+
kb:closed	;>E@>}
kb:confirm	;66,k[
kb:contract	1;tL5T
kb:cut	G1;B-{
kb:dated	LJJELb
kb:debit	N~@@71
kb:deliver	C.?<Qk
kb:discount	LR23Ji
kb:dunning	SFH7G[
kb:ends	REvD<<
kb:form	7AJFoK
kb:free	8JG5bW
kb:from	DQDHHg
kb:goeson	9TcVBA
kb:guarantee	-7~0'5
kb:if	XSK^T6
kb:instalment	f]7B6Q
kb:insurance	7Du@2V
kb:itself	Am4V@R
kb:lateby	[=R]N>
kb:leave	<Ie|:1
kb:money	jb;F;L
kb:month	JWiO8;
kb:must	gDRaG3
kb:new	>eI@UM
kb:not	R=KjDK
kb:notice	4<4}FX
kb:offer	"D"2A~
kb:owed	bS>?NF
kb:paid	T:KB5n
kb:pay	~S4>2S
kb:period	K@YK?_
kb:permit	+9|CFD
kb:please	tBEBj"
kb:premium	qa(6,R
kb:price	HDG(Kk
kb:received	=?;KKv
kb:refund	%-O8N~
kb:renew	.UW|&B
kb:rent	UGp=;<
kb:send	%E1Axa
kb:starts	==E>Uh
kb:subscri	>Ge_<D
kb:tell	/@ErVN
kb:thanks	^=/L?W
kb:trial	*8U:Ie
kb:unless	Aa=~%-
kb:valid	1?y=7K
kb:visit	C8D9]d
kb:want	K>^rF+
kb:we	TP@MJZ
kb:within	a6CMIO
kb:year	CJeRU<
kb:you	HJdFNP
kbb:after dated	9Z8MBd
kbb:after lateby	PCa>4P
kbb:after owed	Z@aJGD
kbb:after renew	QaAXI?
kbb:after tell	QIT[7O
kbb:after we	HaXXS3
kbb:after year	:]=KHd
kbb:after you	N^T96M
kbb:already by	5?JVYT
kbb:already from	F[:LGS
kbb:already if	?]AKf5
kbb:already month	<bWAHB
kbb:already not	:>5Fa_
kbb:already paid	0F9IGs
kbb:already year	HGDS@^
kbb:already you	Q['SFZ
kbb:amount already	=LEMDk
kbb:amount before	YKZ<4F
kbb:amount by	m823'O
kbb:amount debit	LdHFAB
kbb:amount ends	3Z[LKL
kbb:amount from	ZaYLB6
kbb:amount instalment	;ADLKi
kbb:amount lateby	T>M9:X
kbb:amount must	qA@=>6
kbb:amount not	i5/83L
kbb:amount owed	a[-A-I
kbb:amount paid	iG>KB;
kbb:amount pay	Y:oF96
kbb:amount please	eJNNL;
kbb:amount received	=@KLKb
kbb:amount we	ULPE8S
kbb:amount you	:_I90d
kbb:apply before	SG;BUO
kbb:apply form	aNPL<M
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;ZE
kbb:apply tell	UMY7]@
kbb:apply we	6KZ?NX
kbb:apply you	Y</WS]
kbb:before amount	[aKNM8
kbb:before by	aIQ>8L
kbb:before can	NL8>P[
kbb:before debit	>^ELHM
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
kbb:before you	uBJVE.
kbb:bill by	RB2TTR
kbb:bill cancel	AJBGKi
kbb:bill dated	>QLIFe
kbb:bill debit	JfDFA>
kbb:bill discount	]M;HDS
kbb:bill ends	T/*D<c
kbb:bill from	NH>MJZ
kbb:bill if	d[AC?2
kbb:bill lateby	NGE?UU
kbb:bill money	cJ5B@N
kbb:bill not	b:2DBR
kbb:bill owed	J<?H4c
kbb:bill pay	Gc@A=S
kbb:bill we	Xa;@PA
kbb:bill year	O79e[J
kbb:bill you	XW2]CK
kbb:born by	EN>aHU
kbb:born dated	HKCMKd
kbb:by after	IK1FaT
kbb:by already	O@QQML
kbb:by amount	e0KGGD
kbb:by before	SK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJgKC1
kbb:by day	IF5=Qe
kbb:by debit	:<@HGn
kbb:by ends	HCNa/P
kbb:by from	6HZJ7Y
kbb:by if	BK8TCc
kbb:by itself	Gb6KDN
kbb:by money	[@UJDJ
kbb:by owed	+dPG;N
kbb:by pay	Z@2@2[
kbb:by permit	>MbK;M
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	bL8IVG
kbb:by tell	UK9NUI
kbb:by we	<<E;Qi
kbb:by year	ZL^B?>
kbb:by you	gNG5V<
kbb:can after	9GYJ=V
kbb:can before	UGXXG=
kbb:can bill	@GAKEd
kbb:can by	K=OSk3
kbb:can cancel	)E>Xo"
kbb:can ends	5J8lPO
kbb:can from	N;RVLO
kbb:can lateby	9IhAFD
kbb:can leave	bI:d(K
kbb:can money	8CWHVa
kbb:can not	FC<AMf
kbb:can paid	xK1LA+
kbb:can pay	~E0=7+
kbb:can please	5M?FbP
kbb:can price	9H89r3
kbb:can send	,HX?c=
kbb:can tell	SJPIa7
kbb:can trial	EM7K@j
kbb:can visit	9NTJ=e
kbb:can we	hBVJ7M
kbb:can you	o;VSD*
kbb:cancel before	+C<k*P
kbb:cancel by	"@"|d,
kbb:cancel can	7AMgS'
kbb:cancel contract	LGk7??
kbb:cancel day	=LIUI[
kbb:cancel ends	7?.[g8
kbb:cancel free	>I7Gq*
kbb:cancel from	HIRg?8
kbb:cancel if	fJ5O?D
kbb:cancel lateby	OF3n62
kbb:cancel money	<NNMHe
kbb:cancel month	FV_8BL
kbb:cancel must	9K3p2G
kbb:cancel not	-<3VqB
kbb:cancel received	CF;_9X
kbb:cancel renew	JOeAC=
kbb:cancel tell	@ILv+7
kbb:cancel we	WNV]0<
kbb:cancel you	e8Ga2D
kbb:closed after	YKgLI4
kbb:closed already	aJ7HCT
kbb:closed amount	2HIMLu
kbb:closed by	QBA2O_
kbb:closed day	NB6EUT
kbb:closed from	PG)FV]
kbb:closed we	;9aJ5M
kbb:closed you	YFNJ>R
kbb:confirm by	7M5CcW
kbb:confirm you	K;H@ZQ
kbb:contract before	GMfZI5
kbb:contract by	%EIaVR
kbb:contract can	;JIW=a
kbb:contract cancel	QDT8>T
kbb:contract closed	BLkFA9
kbb:contract ends	:?Z>>V
kbb:contract form	TCBD8_
kbb:contract from	HLbMMA
kbb:contract goeson	EDQ9DX
kbb:contract if	b@k8?9
kbb:contract lateby	>NaJFK
kbb:contract leave	IGT@FR
kbb:contract money	KX=cO7
kbb:contract month	9AbNDK
kbb:contract not	=IRVCS
kbb:contract pay	eK@=GG
kbb:contract period	LNiLM9
kbb:contract price	DHDMNc
kbb:contract renew	;FHOCb
kbb:contract rent	:DgT=H
kbb:contract starts	GA.B@y
kbb:contract we	5MP[ZR
kbb:contract year	EFuBA2
kbb:contract you	J?mE9=
kbb:cut by	TFP=7W
kbb:cut money	[H?M?L
kbb:cut we	4D>EFr
kbb:cut you	^7)@:a
kbb:dated amount	<VFF=f
kbb:dated apply	ANINLb
kbb:dated born	IJEMKl
kbb:dated by	bKVE:@
kbb:dated cancel	@I9;=q
kbb:dated cut	9DaMLS
kbb:dated ends	=QoC=;
kbb:dated insurance	HKDLKc
kbb:dated lateby	a5Q[9>
kbb:dated new	-8hF=M
kbb:dated notice	XI>ECR
kbb:dated owed	a95CNE
kbb:dated paid	IIJMBc
kbb:dated pay	MT>G@T
kbb:dated premium	VEDJ;S
kbb:dated received	AHLMHg
kbb:dated refund	<HAKgC
kbb:dated send	EIFNFf
kbb:dated starts	HK>NKi
kbb:dated tell	8GWKFW
kbb:dated trial	KNGNIa
kbb:dated we	]F5^DB
kbb:dated you	DYWV?J
kbb:day before	V_RH/N
kbb:day by	XBYOL?
kbb:day cancel	?G8l8;
kbb:day ends	'@_B@P
kbb:day from	5E2FVa
kbb:day if	;BOB;a
kbb:day lateby	cKYDC>
kbb:day not	2G7ga=
kbb:day pay	c<>7:F
kbb:day we	,DN8_T
kbb:day you	7;L^aE
kbb:debit amount	U[HJL@
kbb:debit before	Z^2>-P
kbb:debit by	I%KPXU
kbb:debit dated	Za^E?4
kbb:debit ends	QIk?;9
kbb:debit from	5UQHB[
kbb:debit if	5V?X5a
kbb:debit insurance	C?DLIh
kbb:debit lateby	^X<E>J
kbb:debit leave	78mGB=
kbb:debit money	Ui'a=,
kbb:debit must	BEaF=N
kbb:debit new	:q5IC6
kbb:debit not	:1NN^Z
kbb:debit paid	^M^ML:
kbb:debit pay	Za7<4H
kbb:debit period	EJ;JLg
kbb:debit please	gMMKJ=
kbb:debit send	C<CIa]
kbb:debit valid	BCjEA=
kbb:debit we	DeVX5I
kbb:debit year	cT?[A:
kbb:debit you	MgJ4R<
kbb:deliver by	<CI>Fh
kbb:deliver money	lKJ[:0
kbb:deliver owed	;FKNBi
kbb:deliver you	YF2XVK
kbb:discount by	K=;CA]
kbb:discount money	AESJ<d
kbb:discount you	'gAFUT
kbb:dunning by	VC[6JG
kbb:dunning money	bEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	UU?LFT
kbb:ends amount	n8?IF9
kbb:ends bill	2a3KKR
kbb:ends by	-GTQUW
kbb:ends contract	27]c?9
kbb:ends dated	"=mA;E
kbb:ends day	MD^a>>
kbb:ends from	4DWKCV
kbb:ends if	PDUW5L
kbb:ends instalment	U^4CAB
kbb:ends insurance	KMoMM0
kbb:ends lateby	gJXJJ0
kbb:ends money	M7FNH_
kbb:ends month	[H=?d<
kbb:ends new	M]7Za1
kbb:ends not	X97>=g
kbb:ends paid	CMKONa
kbb:ends pay	Xj9LI:
kbb:ends period	bDHAF@
kbb:ends tell	=A>aVK
kbb:ends we	9:P]5b
kbb:ends year	5RVZ<H
kbb:ends you	[LIU@K
kbb:form before	,EU3]N
kbb:form by	4?(WnF
kbb:form dated	EJ?LEe
kbb:form ends	aHFJFQ
kbb:form from	5FVDNa
kbb:form if	BZgGJ6
kbb:form money	wVNE&*
kbb:form month	FEiHC;
kbb:form must	7M9dU4
kbb:form not	PKF<XW
kbb:form owed	[KFKb3
kbb:form pay	=A<L[a
kbb:form permit	<LMH2_
kbb:form send	3_b>SB
kbb:form we	QI_Y.K
kbb:form year	CE]H?M
kbb:form you	"9s.k*
kbb:free by	@;ASgE
kbb:free cancel	=C/*dT
kbb:free deliver	JN;NGf
kbb:free ends	EKDJFa
kbb:free if	:L;DN]
kbb:free month	hO>D@B
kbb:free you	TOh?*;
kbb:from already	'<SO]L
kbb:from by	D@PXLP
kbb:from ends	:J^IIL
kbb:from if	OY^KX5
kbb:from lateby	:L_KY<
kbb:from money	,bLG;]
kbb:from month	eLZNG7
kbb:from not	8cLaY2
kbb:from we	[;Y5OF
kbb:from you	l^=SQ-
kbb:goeson by	Q4X2;X
kbb:goeson closed	CNGNIf
kbb:goeson ends	@ANE>Z
kbb:goeson from	7;nER6
kbb:goeson money	Wj;HI2
kbb:goeson month	2^PV4N
kbb:goeson new	<b;LLM
kbb:goeson not	GYb<9I
kbb:goeson tell	>M@d<L
kbb:goeson we	UJQcA:
kbb:goeson year	OFW;[H
kbb:goeson you	>CXfb%
kbb:guarantee by	(;j-7M
kbb:guarantee ends	DGaLJF
kbb:guarantee goeson	LEfLK9
kbb:guarantee year	=HOJAX
kbb:guarantee you	=JlPM8
kbb:if already	UZ1M2[
kbb:if amount	qJ=GA1
kbb:if apply	=F8H=l
kbb:if before	V=2=Ha
kbb:if by	a8"XPN
kbb:if can	_@S=a6
kbb:if cancel	SHWc7@
kbb:if cut	DMELGf
kbb:if day	@IQIFa
kbb:if debit	Kg9?8@
kbb:if deliver	f<<J_7
kbb:if discount	<k<MI=
kbb:if ends	4IaH_=
kbb:if form	2?dQJD
kbb:if from	5gIE>H
kbb:if lateby	=Oc;?F
kbb:if leave	FJMY?Z
kbb:if money	t_26,1
kbb:if not	J:TiW3
kbb:if owed	^@,X5T
kbb:if paid	gE9E<C
kbb:if pay	N.B<bT
kbb:if received	hI@WV1
kbb:if renew	,YJP+^
kbb:if send	6HE[=e
kbb:if starts	9=ZI>R
kbb:if tell	6A<S]V
kbb:if visit	9J;KeK
kbb:if want	BNsJG(
kbb:if we	kGVRF2
kbb:if year	2DWb5I
kbb:if you	0]Db[F
kbb:instalment before	RL;L?Y
kbb:instalment bill	@eDNM>
kbb:instalment by	T^W?L>
kbb:instalment ends	bS?I@D
kbb:instalment if	aR9C=O
kbb:instalment lateby	4ZMGFa
kbb:instalment money	v18JGC
kbb:instalment new	aIDOKF
kbb:instalment not	R=QA;Y
kbb:instalment owed	?M>G7d
kbb:instalment premium	AMNONb
kbb:instalment received	;KJNLh
kbb:instalment year	9NFOOc
kbb:instalment you	OIcD?D
kbb:insurance by	JVi7T7
kbb:insurance cancel	aEeR;3
kbb:insurance dated	6E?HDm
kbb:insurance debit	@H[LEU
kbb:insurance ends	<@wB<8
kbb:insurance from	K>_D;J
kbb:insurance goeson	8eZMM<
kbb:insurance if	i<7L<a
kbb:insurance leave	1AV9;Y
kbb:insurance money	M=]aHD
kbb:insurance must	3L=>9o
kbb:insurance not	]DR;Z?
kbb:insurance paid	XK9HCT
kbb:insurance pay	DGELHa
kbb:insurance period	BFhDE@
kbb:insurance permit	IM9OMh
kbb:insurance renew	=6;T8n
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IcK<G
kbb:insurance we	BHP@Ia
kbb:insurance year	lQQ@=9
kbb:insurance you	@DhS.?
kbb:itself by	eJWD<9
kbb:itself debit	DgIKF:
kbb:itself from	1^BGXV
kbb:itself lateby	>LA=k7
kbb:itself renew	'NBg8U
kbb:itself we	?X?BBT
kbb:itself you	788S?o
kbb:lateby bill	9PWADZ
kbb:lateby by	^PZ@<C
kbb:lateby cancel	4@-s;7
kbb:lateby dated	j=TDg"
kbb:lateby day	K/^cU9
kbb:lateby debit	8J==V]
kbb:lateby deliver	>KVDDX
kbb:lateby from	>LAG@l
kbb:lateby instalment	AY?JCa
kbb:lateby money	acTHI%
kbb:lateby month	*a]O2Q
kbb:lateby owed	-m298V
kbb:lateby pay	Z0,<>Y
kbb:lateby premium	Xf;KE5
kbb:lateby received	DLCJCe
kbb:lateby send	iE=Z=C
kbb:lateby tell	aK>XKA
kbb:lateby valid	LImIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	1VCSaP
kbb:lateby week	NEMYV?
kbb:lateby you	?A[WBN
kbb:leave after	;ERBEX
kbb:leave before	5J?dX7
kbb:leave by	?RU[CI
kbb:leave can	SI7cV3
kbb:leave closed	>LmHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9h;A
kbb:leave not	<GVIYM
kbb:leave starts	=H[KCP
kbb:leave tell	9JCv(<
kbb:leave we	E8*dNX
kbb:leave you	ef8a*5
kbb:money after	agANF3
kbb:money already	NjQG@6
kbb:money apply	g<HNMB
kbb:money before	ZSA;0O
kbb:money bill	fN@JI<
kbb:money by	jBJB7K
kbb:money can	pBO>U*
kbb:money closed	aOMO_9
kbb:money dated	YU9KIQ
kbb:money debit	1a;O3a
kbb:money deliver	fFFKF>
kbb:money dunning	QKFN>a
kbb:money ends	i[MGC,
kbb:money form	_??K6X
kbb:money from	]U%N?F
kbb:money if	Mf)]U:
kbb:money instalment	LcOECA
kbb:money itself	5gHMIJ
kbb:money lateby	]>831T
kbb:money month	GfLD:J
kbb:money must	~B:J'/
kbb:money new	L5:aCR
kbb:money not	s8)'0F
kbb:money owed	a3=JQP
kbb:money paid	6GWHBf
kbb:money pay	FN=GHc
kbb:money please	lH?C0F
kbb:money price	GBAM?b
kbb:money received	Q7:C9a
kbb:money refund	L>^Ed:
kbb:money send	NBUF0a
kbb:money starts	i6LNL;
kbb:money subscri	d[?LK6
kbb:money tell	Q]7C=U
kbb:money unless	VKFfD3
kbb:money want	fAEK?C
kbb:money we	YXJ?=J
kbb:money week	_W7XH?
kbb:money within	RE>K?U
kbb:money year	<gR@;M
kbb:money you	Pa.J)Z
kbb:month amount	V?AIJS
kbb:month before	.KhUH-
kbb:month by	I>bN1K
kbb:month debit	L^9DFK
kbb:month ends	R1a=:K
kbb:month free	@KFMAb
kbb:month from	<[<>4e
kbb:month if	S9MWWD
kbb:month instalment	DHKMNa
kbb:month lateby	R3f>Z:
kbb:month leave	[8oII/
kbb:month money	TX.J@M
kbb:month new	MREF9V
kbb:month not	3VaD]<
kbb:month notice	8HRW[F
kbb:month owed	4;?Lae
kbb:month pay	=F=I<i
kbb:month premium	M[;IHP
kbb:month rent	b]AMA0
kbb:month starts	YWNB;J
kbb:month tell	]]1V>J
kbb:month unless	CH6m<;
kbb:month we	^ba;--
kbb:month you	HNaaP6
kbb:must apply	7MXEYN
kbb:must before	a=Z(FB
kbb:must by	H:QcX9
kbb:must cancel	UIOVO;
kbb:must deliver	DK@F<g
kbb:must dunning	OL;GbH
kbb:must ends	.FDV8j
kbb:must form	+KYaV0
kbb:must from	JLPV5T
kbb:must lateby	TV2R]6
kbb:must money	~B;;6%
kbb:must month	?M5d<V
kbb:must not	%dI,Pm
kbb:must paid	oI9KC8
kbb:must pay	c=8:.N
kbb:must please	JNeE3J
kbb:must received	_E7EXA
kbb:must refund	rJ4C38
kbb:must send	WL7AJV
kbb:must tell	/FFaNP
kbb:must you	Q7VGQM
kbb:new amount	0[BJEa
kbb:new apply	<G?KDi
kbb:new before	B<YOJQ
kbb:new bill	WaY@3@
kbb:new by	@5_/OQ
kbb:new can	.Bc9@[
kbb:new closed	GI?N>i
kbb:new day	[W2E4P
kbb:new debit	=v1IS1
kbb:new deliver	9IPI5j
kbb:new ends	JGS90T
kbb:new from	F<7HMk
kbb:new if	HTZ;+a
kbb:new instalment	hZ%D;=
kbb:new lateby	S4b0R>
kbb:new money	Nd1]5>
kbb:new month	a<UJCB
kbb:new must	>Fd=K@
kbb:new owed	/QY;aE
kbb:new pay	^=*@IT
kbb:new period	d@4a7E
kbb:new permit	:;bEU:
kbb:new premium	QmAJH/
kbb:new price	A[IB1X
kbb:new rent	Ia=B4V
kbb:new starts	=EbH8N
kbb:new subscri	7iEY??
kbb:new trial	9@jCN3
kbb:new visit	.2VBZQ
kbb:new we	?P6F8o
kbb:new year	2N9fRM
kbb:new you	@_M]HA
kbb:not after	O@aP.I
kbb:not already	YJ4aUF
kbb:not amount	X]>EBG
kbb:not apply	7W=NPc
kbb:not before	N=LSJP
kbb:not bill	WW9XAJ
kbb:not by	b:G^J9
kbb:not can	BF8@aa
kbb:not cancel	89oK*J
kbb:not closed	6FfF8G
kbb:not cut	c?L:@M
kbb:not day	4GG?Jh
kbb:not debit	F<FUUZ
kbb:not deliver	SNF]@L
kbb:not dunning	aM<LGV
kbb:not ends	Y:Z=PE
kbb:not form	7]V[]2
kbb:not from	DUI6Ca
kbb:not goeson	KORpC)
kbb:not if	=8JU]Y
kbb:not insurance	jHTGC5
kbb:not itself	S;GEKa
kbb:not lateby	P=Cd8K
kbb:not money	9h9M9[
kbb:not must	"U<ITt
kbb:not new	.Cca?=
kbb:not paid	~=W,-,
kbb:not pay	Y?JD=R
kbb:not please	SK=Y=R
kbb:not premium	QI;CA^
kbb:not price	[J6D]F
kbb:not received	]DD@HR
kbb:not renew	&Eac)A
kbb:not send	=J9@Z^
kbb:not subscri	eR;^E9
kbb:not tell	"APcf0
kbb:not valid	9IaG@M
kbb:not visit	1I:GKm
kbb:not want	"T"~"X
kbb:not we	^VNOX0
kbb:not week	;[UGWE
kbb:not year	4:5<bd
kbb:not you	-RPj]A
kbb:notice by	<J7u13
kbb:notice dated	BKBAGm
kbb:notice must	+MLae0
kbb:notice pay	FGGDJa
kbb:notice rent	0MXHKd
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	1C27Ti
kbb:offer ends	:>9E=m
kbb:offer valid	8E"@;~
kbb:offer you	EMHL;^
kbb:owed after	OHBF?Z
kbb:owed amount	_Y4@<0
kbb:owed before	FBaB+W
kbb:owed by	cNUAE?
kbb:owed dated	iL5FGA
kbb:owed day	a<cLC1
kbb:owed debit	YH_NI;
kbb:owed ends	GcTE:G
kbb:owed from	Z6@H6Y
kbb:owed if	UDMC4Z
kbb:owed instalment	X^?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NGECa
kbb:owed money	[F=@KS
kbb:owed new	]gFOK0
kbb:owed not	@FW?Ca
kbb:owed paid	<NIONg
kbb:owed pay	cM@G?F
kbb:owed received	A>DNKj
kbb:owed refund	8FHK>l
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRU4
kbb:paid after	XJ:HFS
kbb:paid before	oG:?7:
kbb:paid by	cKQ@2K
kbb:paid debit	1M@JDa
kbb:paid ends	4K8MJs
kbb:paid lateby	LK=BZN
kbb:paid money	A@<MFh
kbb:paid not	fIPHH;
kbb:paid owed	5BHLCn
kbb:paid pay	B=KMMc
kbb:paid thanks	=NLONc
kbb:paid we	EEAJ;f
kbb:paid within	yMAMB(
kbb:paid you	HUI=5_
kbb:pay already	eaBF>1
kbb:pay amount	aDAA9M
kbb:pay before	g>08(V
kbb:pay bill	WFB>4Y
kbb:pay by	tP:?1F
kbb:pay can	^LX>E=
kbb:pay dated	BM<FEa
kbb:pay day	o7>F<:
kbb:pay debit	6t>D>9
kbb:pay ends	H+MG>a
kbb:pay form	uFTHT&
kbb:pay from	VR5I@Q
kbb:pay goeson	gaPHF'
kbb:pay if	lIW867
kbb:pay instalment	~IJML"
kbb:pay insurance	(:dKQT
kbb:pay lateby	_<-?IO
kbb:pay leave	LVdKH;
kbb:pay money	PO@B@a
kbb:pay month	@?FLKd
kbb:pay must	l95-%H
kbb:pay new	<NHF]W
kbb:pay not	^;I)=P
kbb:pay owed	UT7F2R
kbb:pay period	CJ<JKn
kbb:pay please	tK@:2=
kbb:pay premium	J:BDG]
kbb:pay received	G?IHHc
kbb:pay refund	ANNOMa
kbb:pay rent	jI9FA@
kbb:pay starts	Ge7MRC
kbb:pay subscri	aI1_9>
kbb:pay tell	dKC5[D
kbb:pay we	mA/2>H
kbb:pay year	X>:<7Z
kbb:pay you	Ua":/d
kbb:period already	bG/KFH
kbb:period bill	=H7LFu
kbb:period by	V>XG4M
kbb:period if	UZZT79
kbb:period insurance	;BgGDB
kbb:period money	L7=CFa
kbb:period month	<EaF_B
kbb:period owed	T=HLGT
kbb:period pay	M<AJKa
kbb:period starts	:C9A?w
kbb:period we	FJKMBa
kbb:permit before	>M1Xa=
kbb:permit by	BCa>^=
kbb:permit cancel	INbJKB
kbb:permit dated	CK:K@k
kbb:permit ends	3BVP.W
kbb:permit insurance	DKaLHC
kbb:permit must	7JlA3G
kbb:permit not	HJb<Y:
kbb:permit owed	5EmF,O
kbb:permit period	@LSKKY
kbb:permit premium	_G5GEK
kbb:permit valid	HIrJ?4
kbb:permit year	9IXZ=K
kbb:permit you	:Aq>A:
kbb:please amount	kKIK@7
kbb:please before	PBSJW?
kbb:please bill	AV<C<h
kbb:please by	V@DTc"
kbb:please form	=I>@k@
kbb:please lateby	fJT=6B
kbb:please money	qD>H97
kbb:please not	4B_XGX
kbb:please pay	~GGG5-
kbb:please send	dF/Od*
kbb:please tell	8RF5]X
kbb:please visit	EKYG8a
kbb:please we	aDJUF?
kbb:please within	aHB?6Q
kbb:please you	S6D+r9
kbb:premium before	XG;><W
kbb:premium by	X;80B]
kbb:premium debit	?_@GEG
kbb:premium ends	=[<NKY
kbb:premium from	K9>C@m
kbb:premium if	Ag;H@R
kbb:premium insurance	AY?LI[
kbb:premium lateby	aC=?@Q
kbb:premium money	R_,CCS
kbb:premium month	gB@HI>
kbb:premium must	kI=F6=
kbb:premium new	[b7[8A
kbb:premium not	fG:8;I
kbb:premium owed	N2CD/c
kbb:premium paid	iA6IBG
kbb:premium pay	O^@HEL
kbb:premium period	WUOD>K
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONb
kbb:premium we	Ea@G?U
kbb:premium year	cWJ>><
kbb:premium you	WTLH?I
kbb:price apply	JECNIc
kbb:price by	;4J1X_
kbb:price from	E@;aB]
kbb:price guarantee	<GU<RP
kbb:price if	X=*5YS
kbb:price money	=VZ;.Z
kbb:price new	=HHL@g
kbb:price owed	h;;M8C
kbb:price paid	eOKND<
kbb:price valid	IL6MCl
kbb:price you	K;Q?6a
kbb:received after	RB<IFT
kbb:received amount	P?D@@[
kbb:received before	TB+a0N
kbb:received by	c@>UU;
kbb:received ends	7aJKIT
kbb:received from	,a^HaB
kbb:received lateby	MK;aEK
kbb:received money	;?@DCn
kbb:received not	VF<J+a
kbb:received owed	AL<LFk
kbb:received paid	<NBNKi
kbb:received please	lGGIW/
kbb:received premium	)?JKJw
kbb:received send	;GEHPa
kbb:received thanks	fJJMJ=
kbb:received visit	@MIMJe
kbb:received we	SD-]b/
kbb:received you	I49J?n
kbb:refund amount	R@DG@W
kbb:refund bill	8NRMB_
kbb:refund by	RH3;ZP
kbb:refund debit	XF6IIV
kbb:refund money	;4SDCe
kbb:refund received	4?aFJP
kbb:refund we	aHCG9I
kbb:refund you	;2@U9o
kbb:renew before	*ZaXC?
kbb:renew by	B@Oc=N
kbb:renew contract	BHOKDa
kbb:renew dated	4aa1A>
kbb:renew ends	a<MDIK
kbb:renew from	TBR]7G
kbb:renew if	[aM<FH
kbb:renew itself	1JES3i
kbb:renew money	KXCdF6
kbb:renew month	P>Kj;@
kbb:renew not	M?9l3I
kbb:renew tell	GJ<j5W
kbb:renew unless	BIUaE5
kbb:renew we	X@@_Z9
kbb:renew year	3e3r6>
kbb:renew you	<IYbS;
kbb:rent before	UA^93L
kbb:rent by	B<^-UH
kbb:rent cancel	HKhHH:
kbb:rent ends	I4YD;Q
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7L
kbb:rent lateby	hLXAD2
kbb:rent leave	UHaCBB
kbb:rent money	W_<H?E
kbb:rent month	7A^@ZE
kbb:rent must	KM>AAb
kbb:rent not	ZE<a6G
kbb:rent owed	aS1HNE
kbb:rent pay	f=9J<E
kbb:rent period	]KYML>
kbb:rent starts	IHEF@e
kbb:rent we	6Z3KBn
kbb:rent year	)VdWBE
kbb:rent you	Y1lU06
kbb:send before	B>JI]L
kbb:send by	H>2Br@
kbb:send debit	5_9_?L
kbb:send ends	AHAJ@g
kbb:send form	4DaG_?
kbb:send lateby	CF>TTT
kbb:send money	KM;B"g
kbb:send owed	/9>Kaf
kbb:send pay	PBIF6[
kbb:send we	S=WLc/
kbb:send year	PM;GK]
kbb:send you	BF)7c]
kbb:starts amount	>JNNOc
kbb:starts by	LBgE1G
kbb:starts dated	AGHKAd
kbb:starts ends	SDmD@3
kbb:starts from	7Fh=:@
kbb:starts month	WVRL@J
kbb:starts you	1CPT8^
kbb:subscri before	3HB9Tb
kbb:subscri cancel	4=X_7O
kbb:subscri dated	?J7FJm
kbb:subscri ends	[>_DAA
kbb:subscri goeson	Y<QX<L
kbb:subscri if	I:GVA[
kbb:subscri lateby	/FFm8Q
kbb:subscri leave	/<NROW
kbb:subscri money	eiRXB%
kbb:subscri month	K9aYB?
kbb:subscri not	^=Dg,@
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDhGJ1
kbb:subscri renew	'VDaPV
kbb:subscri valid	DIeBH>
kbb:subscri want	RL7aAO
kbb:subscri we	RH7=La
kbb:subscri year	8J[FXG
kbb:subscri you	P:TMWF
kbb:tell already	?@IJ4h
kbb:tell amount	IFM@I[
kbb:tell before	>=BWYL
kbb:tell by	"?JfZF
kbb:tell can	YN<>c:
kbb:tell cancel	CKOYQ:
kbb:tell contract	;K<H?p
kbb:tell dated	<=7E>v
kbb:tell ends	ga=A9?
kbb:tell form	KLV?a?
kbb:tell from	L<GXe9
kbb:tell if	;?6W0n
kbb:tell insurance	JOdFN@
kbb:tell lateby	(CUhG>
kbb:tell must	(H,zL;
kbb:tell not	&BFoCR
kbb:tell notice	=N:h9F
kbb:tell pay	hAF[B8
kbb:tell permit	@I0XFm
kbb:tell send	QCY?4Z
kbb:tell we	+HHje,
kbb:tell year	@DaHYE
kbb:tell you	D:QJOZ
kbb:thanks money	bMOOO>
kbb:thanks you	aB4DNR
kbb:trial by	:FaRFK
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ3
kbb:trial premium	CElKI4
kbb:unless cancel	IUGaE<
kbb:unless if	HM>aHH
kbb:unless tell	CHEh;<
kbb:unless we	H[7^ME
kbb:unless you	SB1n8:
kbb:valid by	5Cf<;P
kbb:valid day	AGcBEB
kbb:valid from	QA]D;L
kbb:valid year	FOiMH8
kbb:valid you	a<fD99
kbb:visit before	MJX;@R
kbb:visit by	VBP9TJ
kbb:visit from	FLLL=e
kbb:visit if	NH?CXO
kbb:visit lateby	?LMB]H
kbb:visit money	ZFAK@N
kbb:visit pay	hJFFB?
kbb:visit premium	cIAGAI
kbb:visit we	6JZGCf
kbb:visit you	UM,?M]
kbb:want by	R?CEk6
kbb:want goeson	3TbO4I
kbb:want if	PJ;Vj.
kbb:want leave	+RBv<<
kbb:want money	dEFF=F
kbb:want must	2MjFK:
kbb:want not	+WBp.S
kbb:want pay	rK@B>3
kbb:want renew	NMMg8E
kbb:want tell	/HX^ME
kbb:want we	YAKc(H
kbb:want you	J=caO"
kbb:we after	b=BA+W
kbb:we already	SW9G:W
kbb:we amount	aY/80S
kbb:we apply	MK=GFa
kbb:we before	[?+RaD
kbb:we bill	SY=IBO
kbb:we by	MD:ZSP
kbb:we can	NBSaP>
kbb:we cancel	n3Z-6E
kbb:we closed	VJ6HNZ
kbb:we confirm	SC[G7N
kbb:we contract	5@eC:L
kbb:we cut	K@5JDe
kbb:we dated	VIAL@X
kbb:we day	UXWU7@
kbb:we debit	_dEHD+
kbb:we deliver	CJDabE
kbb:we ends	g3G7.R
kbb:we form	%DUDiD
kbb:we free	CKaM=K
kbb:we from	Oa)?0[
kbb:we goeson	Da[PY0
kbb:we guarantee	EMVJ>R
kbb:we if	XfC63O
kbb:we instalment	WQaLE<
kbb:we insurance	8I4J[b
kbb:we leave	a1=+2c
kbb:we money	NbEC8K
kbb:we month	D;[7-b
kbb:we must	bH>nP&
kbb:we new	cQ<O>H
kbb:we not	;+aMTW
kbb:we notice	8M[b=M
kbb:we offer	MNCOJb
kbb:we pay	"+@>A~
kbb:we permit	?KGJSa
kbb:we please	n>DPU%
kbb:we price	EC:J[U
kbb:we refund	*7YZ?[
kbb:we renew	PWFk5A
kbb:we rent	/FQBYT
kbb:we send	)<D2Pw
kbb:we starts	J92HaX
kbb:we subscri	,CVU[I
kbb:we tell	*DRaA_
kbb:we valid	=[K@aL
kbb:we visit	j>MDFB
kbb:we want	VILC9T
kbb:we week	YI>J>X
kbb:we within	kLFH;D
kbb:we year	X7aA1L
kbb:week already	EJ?NEj
kbb:week before	^Ih727
kbb:week by	QG<APa
kbb:week from	IJDLEh
kbb:week money	?LG]XF
kbb:week paid	5@FLJn
kbb:week starts	9EQGTT
kbb:week you	eaPC4<
kbb:within before	SLB=SQ
kbb:within by	LH?FZO
kbb:within day	??ZC<Y
kbb:within we	aK=MJK
kbb:within week	XL?G6T
kbb:year already	ANgICB
kbb:year before	9:(NeU
kbb:year by	Q5]>RE
kbb:year debit	ObDLFA
kbb:year ends	G<jD?D
kbb:year from	V9TBTN
kbb:year guarantee	;DrEU/
kbb:year if	,GUi-Y
kbb:year instalment	aJ>KGT
kbb:year insurance	@QGHD]
kbb:year lateby	;MdH]9
kbb:year leave	6BIUXS
kbb:year money	hjEN1%
kbb:year new	SDVGc1
kbb:year not	9J[d@<
kbb:year owed	^AUFT<
kbb:year paid	IMdMJB
kbb:year premium	XO;GCS
kbb:year price	[^[IF7
kbb:year renew	BDcMDG
kbb:year rent	7]>F?Y
kbb:year subscri	YVOSb1
kbb:year tell	CH,SV[
kbb:year unless	IL8dGB
kbb:year we	[Y2@RM
kbb:year you	4[_c>B
kbb:you after	IBcL2P
kbb:you already	>[3MXX
kbb:you amount	eNe=88
kbb:you apply	<?L<aU
kbb:you bill	iF<MMC
kbb:you born	LMYK=O
kbb:you by	I<SP_I
kbb:you can	?>@eVR
kbb:you cancel	:?>r=K
kbb:you closed	V?HO/W
kbb:you confirm	<BLHEb
kbb:you contract	S;cR-G
kbb:you cut	K7P?OW
kbb:you dated	WC[[>C
kbb:you day	AZI6ZQ
kbb:you debit	FbYM:H
kbb:you deliver	2:a7QR
kbb:you discount	N:dF6P
kbb:you dunning	_EOHZ@
kbb:you ends	S=n?F7
kbb:you form	;ab@OG
kbb:you free	ULj/D:
kbb:you from	ZY:JBU
kbb:you goeson	<Dm89E
kbb:you guarantee	,M^90V
kbb:you if	ALS99a
kbb:you instalment	U[Z?8D
kbb:you insurance	P;dH+M
kbb:you itself	=UDP]N
kbb:you lateby	YR[MK>
kbb:you leave	EGgV:A
kbb:you money	>P9=?s
kbb:you month	=M]KOM
kbb:you must	NaQMd/
kbb:you new	Ke(>i>
kbb:you not	)VT^LP
kbb:you notice	0H>m]8
kbb:you offer	6YIB;Y
kbb:you owed	QFJ@E[
kbb:you paid	1ODG0v
kbb:you pay	iUL?/F
kbb:you period	>9oZH<
kbb:you permit	1MkIW?
kbb:you please	L?LVZA
kbb:you premium	neBF):
kbb:you price	a9f7*>
kbb:you refund	;:H5'w
kbb:you renew	>CGf?T
kbb:you rent	f+Z?5J
kbb:you send	C9%I[e
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	GKJ^a?
kbb:you trial	S8dN+B
kbb:you valid	9FcMS>
kbb:you visit	YG78ZO
kbb:you want	IDagV"
kbb:you we	FEfISA
kbb:you week	b7[=G@
kbb:you within	;CSA1j
kbb:you year	NDgIP:
kf:after	^Haj>)
kf:amount	KH<GGk
kf:apply	@;aGRM
kf:before	DKg?LM
kf:bill	UH5FH^
kf:born	B5ZA:Y
kf:can	VNY=c9
kf:cancel	)YTElG
kf:closed	HB/KCr
kf:confirm	7CMW"l
kf:contract	JVAN0b
kf:cut	t7>9,V
kf:dated	Q;JTLX
kf:day	:DaHRT
kf:debit	3~PR@4
kf:deliver	LL@8ZV
kf:discount	Ua@>TI
kf:dunning	~B</-E
kf:ends	KIFHPa
kf:free	J-MEpD
kf:goeson	4fY_A@
kf:guarantee	LJa?QJ
kf:if	^UaKR3
kf:insurance	Te]A*D
kf:itself	7jJ@RP
kf:leave	LaIGRI
kf:money	SMNEDa
kf:month	N@a[4I
kf:must	;DTIbQ
kf:new	L=Ta8W
kf:not	JOgOBF
kf:notice	8LrID@
kf:offer	A:BMSa
kf:owed	NM)LKl
kf:paid	3/a@Bp
kf:pay	Zo4CFK
kf:permit	R8l=P>
kf:please	WFJ;aH
kf:premium	QFcRN:
kf:received	72J>To
kf:refund	92PRTa
kf:renew	+PoJ>I
kf:send	RV>@I[
kf:starts	a@DEFS
kf:subscri	MBEgJN
kf:tell	8IRLTZ
kf:thanks	f@/AIT
kf:trial	MDY?aE
kf:unless	N3]_M<
kf:valid	=FDK8m
kf:visit	BHR>N]
kf:want	HZcB?D
kf:week	4B_NHV
kf:year	@FLaF[
kf:you	>YUHMX
kk: {D} 	BCL;Qo
kk: {D} after	48K70s
kk: {D} already	W>:DCa
kk: {D} amount	-EEIFs
kk: {D} before	Q:(?YV
kk: {D} by	W?=@aI
kk: {D} by you	9MIMDl
kk: {D} can	JN?MGb
kk: {D} closed	O7+>O]
kk: {D} day	?>D?)o
kk: {D} debit	Y5@GAT
kk: {D} debit money	Ba>HHE
kk: {D} ends	?DSE7b
kk: {D} form	EHHK9h
kk: {D} from	O3%5Bh
kk: {D} from you	<D]E?M
kk: {D} goeson	QA5A5g
kk: {D} if	P?+6Oe
kk: {D} if you	aCK;RF
kk: {D} insurance	=BPG@[
kk: {D} lateby	W;,P*a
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
kk: {D} new	@F4H3x
kk: {D} not	P;"0"~
kk: {D} not if	;K6AYZ
kk: {D} not you	;:7^5Z
kk: {D} paid	"<?HD~
kk: {D} pay	b;6D9I
kk: {D} pay within	DOINKa
kk: {D} period	XJDF?a
kk: {D} permit	744?;p
kk: {D} please	T?AEIU
kk: {D} premium	-A]E9a
kk: {D} received	4<<CAn
kk: {D} send	?=7?)|
kk: {D} starts	;KPI=]
kk: {D} tell	DG?D>o
kk: {D} thanks you	3H=KHt
kk: {D} valid	CD9C=f
kk: {D} visit	>G:HOa
kk: {D} we	".@<;z
kk: {D} we before	ME7K7b
kk: {D} we money	da5:77
kk: {D} we not	=HaF<M
kk: {D} we you	.=*HQm
kk: {D} year	V>S<KM
kk: {D} you	V&"*bX
kk: {D} you before	QJ[L8L
kk: {D} you can	=O8]^H
kk: {D} you from	DK?KCj
kk: {D} you money	YZ>KBF
kk: {D} you not	FIRG@a
kk: {D} you pay	SLGL:a
kk: {D} you received	IMDJ=i
kk: {D} you subscri	DD6FeG
kk: {D} you we	>B4BTa
kk:after {D} 	^-H9LN
kk:already by {D} 	8@?Ca^
kk:already {D} 	6*H<8q
kk:already {D} money	5DAMFp
kk:amount before {D} 	NP]=:J
kk:amount by {D} 	i;9<.J
kk:amount lateby {D} you	>GMKKd
kk:amount money {D} 	d<4JGG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY9I2K
kk:amount {D} 	J>1A:i
kk:amount {D} money	&8@JK~
kk:amount {D} you	7SJNNa
kk:apply from {D} 	IGBMHf
kk:apply {D} 	9H8H7w
kk:before by {D} 	YJT@<P
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	NGA<Ec
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]3:];
kk:before you {D} 	aSGF2F
kk:before {D} 	>&^a]9
kk:before {D} money	C9B@Jc
kk:before {D} we	ZK?H=[
kk:bill by {D} 	]D6WMJ
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	^60H>R
kk:bill from {D} 	IICOLg
kk:bill money {D} 	W?HNMO
kk:bill owed {D} 	S?AI5W
kk:bill period {D} 	8JHF]S
kk:bill you {D} 	>R>JNb
kk:bill you {D} money	FGNONb
kk:bill {D} 	?;AFJv
kk:bill {D} money	(cKJIN
kk:born dated {D} 	JMEOLa
kk:born {D} 	CD<HA~
kk:by already {D} 	I4MLTU
kk:by before {D} 	YMDJb2
kk:by dated {D} 	fM_MI3
kk:by day {D} 	@MEK]S
kk:by debit {D} 	BGFNNc
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	UJAI=^
kk:by from {D} 	9H_LEJ
kk:by itself {D} 	Ja>CIL
kk:by lateby {D} 	SE^=-W
kk:by owed {D} 	8_KL>K
kk:by owed {D} money	EjMMJ.
kk:by we {D} 	S?YG?O
kk:by you {D} 	dK2E.L
kk:by {D} 	70X,Im
kk:by {D} after	DMgIA<
kk:by {D} by	]M?MEP
kk:by {D} closed	BM8HAi
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AQ7
kk:by {D} money	V6,=6Y
kk:by {D} not	WH[RJ9
kk:by {D} pay	]L>@?P
kk:by {D} please	=G:EnC
kk:by {D} we	JB';Dj
kk:by {D} you	K=3_B^
kk:by {D} you can	MKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>YRG
kk:can by {D} 	D=Ma^A
kk:can from {D} 	IEMA*h
kk:can pay {D} 	hM>GH9
kk:can you {D} 	TEH]6I
kk:can {D} 	5=19;u
kk:cancel before {D} 	:FNX6S
kk:cancel by {D} 	'?*s^2
kk:cancel by {D} you insurance	CODdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	E?6:Am
kk:cancel {D} 	"%SK"j
kk:closed already {D} 	]J9JFO
kk:closed amount {D} 	ALLNMf
kk:closed amount {D} money	?MMOOd
kk:closed by {D} 	TBN4NS
kk:closed day {D} 	SC8FYL
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	[FKK@O
kk:closed {D} 	%;<ALu
kk:closed {D} by	KNJN<i
kk:confirm you {D} 	IB>KdA
kk:contract by {D} 	1HQP+_
kk:contract dated {D} 	LMAMKc
kk:contract ends {D} 	%AO?Ca
kk:contract form {D} 	VF.F:e
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	43V.8a
kk:contract {D} renew year	ONcJO>
kk:cut by {D} 	;FT?>Y
kk:cut from {D} 	BJ@LIk
kk:cut you {D} 	]>;GBN
kk:cut {D} 	-</C+~
kk:dated amount {D} 	*4GG8~
kk:dated bill {D} 	6@IMKv
kk:dated born {D} 	IJDMKl
kk:dated by {D} 	QLqIB,
kk:dated cut {D} 	>EHNNh
kk:dated debit {D} 	MQ?IET
kk:dated ends {D} 	SDjB<4
kk:dated lateby {D} 	[8XM:A
kk:dated new {D} 	>=cK@E
kk:dated not {D} 	dMEMDA
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s;5ET%
kk:dated pay {D} 	TY?HAJ
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	AHLMHg
kk:dated refund {D} 	@IALg>
kk:dated send {D} 	EIFNFf
kk:dated starts {D} 	KLFNLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	0X/a>V
kk:dated {D} 	5E-BVy
kk:dated {D} amount money	=J^LHI
kk:dated {D} dated	@MHMHh
kk:dated {D} pay	6MINJn
kk:day after {D} 	8CZICT
kk:day before {D} 	HaUT8G
kk:day cancel {D} 	?G8l8;
kk:day ends {D} 	8BUBAU
kk:day from {D} 	?H<G8q
kk:day lateby {D} 	eMLGH=
kk:day pay {D} 	o>C@C7
kk:day you {D} 	@?9_SN
kk:day {D} 	"6()be
kk:debit before {D} 	^X4@0Q
kk:debit by {D} 	P)HYOR
kk:debit ends {D} 	3MlF>>
kk:debit from {D} 	A=;LHl
kk:debit insurance {D} 	F@@LIh
kk:debit money {D} 	Ii7EE5
kk:debit new {D} 	@kGJF5
kk:debit not {D} 	L6AD9i
kk:debit pay {D} 	GeALK9
kk:debit year {D} money	gHBMI=
kk:debit you {D} 	W_,AMD
kk:debit {D} 	[a>5'A
kk:deliver by {D} 	;E9CNe
kk:deliver you {D} 	FMFa>W
kk:deliver {D} 	"8G?As
kk:deliver {D} money	W@FJHP
kk:discount by {D} 	M>=EBZ
kk:discount from {D} 	ILLNMa
kk:discount {D} 	AD>EX^
kk:dunning by {D} 	ZDL>PM
kk:dunning by {D} if renew	JNlHG/
kk:dunning {D} 	NO)@#k
kk:ends amount {D} 	bBBKIB
kk:ends by {D} 	67TMTV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN=
kk:ends contract {D} 	=<X^E=
kk:ends dated {D} 	1>k@=?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D^KFL
kk:ends instalment {D} 	^^5GF8
kk:ends insurance {D} 	KMmNN2
kk:ends period {D} 	cCKAF8
kk:ends year {D} 	6TM>CV
kk:ends you {D} 	gNT21>
kk:ends {D} 	NHd5:H
kk:ends {D} money	k**JBC
kk:form before {D} 	0GL6bP
kk:form by {D} 	:@*AeS
kk:form by {D} if you	VM=^<L
kk:form by {D} please	COLKj1
kk:form you {D} 	6GaFWA
kk:form {D} 	A0(6Ln
kk:free by {D} 	(@HTZQ
kk:free ends {D} 	HMBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOW[P
kk:from money {D} 	=EJN>l
kk:from you {D} 	[j8@1>
kk:from you {D} money	^aINK:
kk:from you {D} you	a@CLCJ
kk:from {D} 	H9)ESx
kk:from {D} already	MJFM@m
kk:from {D} closed	CLKOIa
kk:from {D} if	JGFJBc
kk:from {D} money	Z4CFHO
kk:from {D} new	MH<LJf
kk:from {D} we	AGELCf
kk:from {D} we money	]eAII2
kk:from {D} you	D8=A2{
kk:from {D} you pay	7H;KLp
kk:from {D} you we	HG/G5|
kk:goeson by {D} 	U8L4Ba
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKF7
kk:goeson {D} 	(&?NPj
kk:guarantee by {D} 	-:d1>P
kk:guarantee you {D} 	C?YHDO
kk:guarantee {D} 	4=Y?3O
kk:if already {D} 	aZ<I<=
kk:if before {D} 	N@7?N^
kk:if by {D} 	K:"@ZX
kk:if debit {D} 	?jEJG6
kk:if lateby {D} 	:EbF@E
kk:if not {D} 	KEP68a
kk:if renew {D} 	;WA>>]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	CAFI8l
kk:if you {D} 	7[D46h
kk:if {D} 	J"+RY_
kk:instalment by {D} 	X@]AP9
kk:instalment ends {D} 	oVCJC0
kk:instalment money {D} 	j+BLLC
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	HU@H<V
kk:instalment owed {D} money	kGJNE;
kk:instalment paid {D} 	7GJNNj
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	@MMONb
kk:instalment you {D} 	9:TKEZ
kk:instalment {D} 	Gg">5Z
kk:instalment {D} money	aKCFE?
kk:insurance by {D} 	VEcCG@
kk:insurance cancel {D} 	KLfFJ:
kk:insurance dated {D} 	8EFKGe
kk:insurance ends {D} 	5BoA??
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW==T
kk:insurance period {D} 	GJaDED
kk:insurance renew {D} 	@;SHJU
kk:insurance starts {D} 	EI0J?q
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	DKdJA@
kk:insurance {D} 	J+]9"T
kk:itself by {D} 	aLFHCG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	E>6aEd
kk:itself {D} 	X8DGAU
kk:lateby by {D} 	UAQ8>T
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	TBQEi1
kk:lateby day {D} 	O3dJ9D
kk:lateby from {D} 	>LAG@l
kk:lateby money {D} 	JcHKL3
kk:lateby month {D} cancel	IMaFLF
kk:lateby pay {D} 	g14;=F
kk:lateby pay {D} money	-AKJMt
kk:lateby visit {D} 	2C[>JT
kk:lateby we {D} 	DL@HAf
kk:lateby you {D} 	;A^@XB
kk:lateby {D} 	N"%<Sl
kk:lateby {D} you	JHEP<a
kk:leave after {D} 	;ERBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<9A>h
kk:leave you {D} 	bWS:=2
kk:leave {D} 	"7+YXe
kk:leave {D} money	?FKLCh
kk:money after {D} 	;eGNMS
kk:money before {D} 	S4O<7V
kk:money by {D} 	_HLC.P
kk:money by {D} money by	gKNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	l=[JI,
kk:money by {D} you insurance	jLI@L9
kk:money can {D} 	ZCR@Z=
kk:money dated {D} 	bKLONA
kk:money debit {D} 	<aQDFO
kk:money ends {D} 	lHUHD.
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	YD8LKS
kk:money if {D} 	2IAHGm
kk:money lateby {D} 	^A;63P
kk:money month {D} 	1aDJMU
kk:money not {D} 	UE<>@W
kk:money owed {D} 	s0@K>>
kk:money paid {D} 	":VKLx
kk:money received {D} 	1??KIw
kk:money starts {D} 	a;JOND
kk:money we {D} 	dK@LD=
kk:money you {D} 	dC4B.Q
kk:money {D} 	SKTA9N
kk:money {D} money	5%CIJt
kk:month before {D} 	<InG93
kk:month by {D} 	.6_S9T
kk:month debit {D} 	Za=FF6
kk:month ends {D} 	V8U@@N
kk:month lateby {D} 	_7V@a2
kk:month leave {D} 	GGaLKD
kk:month money {D} 	06HMNs
kk:month new {D} 	QI5H:^
kk:month starts {D} 	[YGH?I
kk:month {D} 	X)@7Da
kk:month {D} money	>D7BLk
kk:must before {D} 	CD]7PM
kk:must by {D} 	E9_aR9
kk:must ends {D} 	;K6DIl
kk:must lateby {D} 	UE>Pa.
kk:must not {D} 	DKZ7[L
kk:must we {D} 	_;5a-M
kk:must {D} 	n9;=85
kk:new amount {D} 	3WCKHa
kk:new before {D} 	G@U=NR
kk:new bill {D} 	1R9G=b
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:8E4S
kk:new debit {D} 	.w4D58
kk:new deliver {D} 	;J8K:r
kk:new ends {D} 	=IL:1_
kk:new from {D} 	H?:I>u
kk:new instalment {D} 	l96HBI
kk:new lateby {D} 	Q7^1SC
kk:new money {D} 	@iFLK6
kk:new owed {D} 	8FR?h?
kk:new pay {D} 	@?>BFi
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9V79a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGCKBl
kk:new visit {D} 	295ET]
kk:new you {D} 	C==BQa
kk:new {D} 	35#8al
kk:new {D} money	q69I:4
kk:not after {D} 	R@W=8K
kk:not before {D} 	9?X-Ic
kk:not by {D} 	C;6aUS
kk:not cancel {D} 	?EQ_@G
kk:not closed {D} 	?IdM?E
kk:not ends {D} 	W>TEBL
kk:not owed {D} 	aD;J?M
kk:not paid {D} 	LG+DCa
kk:not pay {D} 	a:AG@G
kk:not renew {D} 	9EW]DC
kk:not visit {D} 	=K@KU[
kk:not you {D} 	&9O9U_
kk:not {D} 	K4*?%~
kk:notice dated {D} 	CKCBHk
kk:notice {D} 	T>;3:a
kk:offer by {D} 	;G6@3n
kk:offer ends {D} 	<?-G@v
kk:offer {D} 	EF;JDk
kk:owed amount {D} 	x6?EC1
kk:owed amount {D} money	=kGKJ%
kk:owed before {D} 	<CbF2Y
kk:owed by {D} 	PUK<QO
kk:owed by {D} money	S<CJAT
kk:owed dated {D} 	dO6EGD
kk:owed dated {D} paid money	xNOOM(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V5HNJc
kk:owed money {D} amount money	2GNNOm
kk:owed not {D} 	GH]@8X
kk:owed paid {D} 	:NKONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	6]HITV
kk:owed {D} 	SPC4e;
kk:owed {D} money	;"3C)q
kk:owed {D} money month	V:KONW
kk:paid before {D} 	fJ>CA?
kk:paid by {D} 	aE^C4D
kk:paid debit {D} 	;NCJHZ
kk:paid money {D} 	2BANMr
kk:paid not {D} 	dNHJI>
kk:paid owed {D} 	5BHLCn
kk:paid pay {D} 	8?MONk
kk:paid subscri {D} money	-I=JLw
kk:paid you {D} 	:Z6KG[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'>ILM{
kk:pay already {D} 	oLGOO1
kk:pay amount {D} 	K@FJFZ
kk:pay before {D} 	o=/9.F
kk:pay before {D} money	wMNLK)
kk:pay by {D} 	jI9>3O
kk:pay by {D} discount	qJMNM-
kk:pay by {D} you	EH=G@a
kk:pay dated {D} 	CQ?JI^
kk:pay dated {D} pay	/KNNNp
kk:pay day {D} 	d;AHFC
kk:pay debit {D} 	AkHMN2
kk:pay ends {D} 	e8TIE;
kk:pay from {D} 	R;<MGV
kk:pay lateby {D} 	d>8.RC
kk:pay money {D} 	Xa>EDA
kk:pay money {D} money	d@NOO?
kk:pay not {D} 	cCZ62;
kk:pay owed {D} 	ZH3F/P
kk:pay owed {D} money	y=NLL+
kk:pay period {D} 	AL>LMm
kk:pay received {D} money	2DONOp
kk:pay we {D} 	_<IJHF
kk:pay within {D} 	;IJNJg
kk:pay you {D} 	HU<E7a
kk:pay you {D} money	?<JLKi
kk:pay {D} 	WN/8)Z
kk:pay {D} money	N"EEE]
kk:period already {D} 	fI1LGB
kk:period bill {D} 	EJGNKd
kk:period by {D} 	VGPK6Q
kk:period ends {D} 	YD^HC;
kk:period from {D} 	EJaLKD
kk:period money {D} 	P>FMNT
kk:period owed {D} money	iINNJ7
kk:period pay {D} already	,JOONs
kk:period starts {D} 	@C>B@r
kk:period you {D} 	GIAMKh
kk:period {D} 	=D+E>~
kk:period {D} already	:KLNLj
kk:period {D} by	KNJNIb
kk:period {D} money	O<EIKV
kk:permit by {D} 	*DgC^5
kk:permit ends {D} 	@EbG9G
kk:permit valid {D} 	EJaKFC
kk:permit you {D} 	3FbC9J
kk:permit {D} 	2-f5"J
kk:please before {D} 	YDW:["
kk:please by {D} 	S>CRb"
kk:please lateby {D} 	gLKDD=
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DIX
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	M;@3Fc
kk:premium money {D} 	F.BILc
kk:premium owed {D} 	O9CL8a
kk:premium paid {D} 	<G;LJm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	CJENLd
kk:premium tell {D} 	AMNONb
kk:premium {D} 	<;C<Im
kk:premium {D} money	t0GGG/
kk:price by {D} 	53O1[Y
kk:price from {D} 	GBALDm
kk:price money {D} 	03AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KIa
kk:received before {D} 	JD7a4X
kk:received by {D} 	iCKYR,
kk:received by {D} money	CKIGBc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?:V
kk:received {D} 	J:6A2q
kk:received {D} money	.:MKLw
kk:refund amount {D} 	:KKLCh
kk:refund by {D} 	TH7@NU
kk:refund money {D} 	Q=:MMX
kk:refund you {D} 	T99JF]
kk:refund {D} 	7D<H?v
kk:refund {D} money	6GJMHn
kk:renew by {D} 	F7OYBQ
kk:renew dated {D} 	4aa1A>
kk:renew itself {D} 	E326@v
kk:renew itself {D} money	G7Z=IZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	:[S/5V
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	6BJF@_
kk:rent money {D} 	G[>NKQ
kk:rent owed {D} 	^X=LY,
kk:rent we {D} 	9]9MEa
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N?2LG]
kk:send by {D} 	]="7aE
kk:send pay {D} 	JFKI:_
kk:send you {D} 	AB@K7o
kk:send {D} 	(+'>Ya
kk:send {D} money	8jIKG:
kk:starts by {D} 	MGhF2D
kk:starts dated {D} 	<G6LGr
kk:starts ends {D} 	8EmGA9
kk:starts from {D} 	9IaMDN
kk:starts {D} 	);/A[k
kk:starts {D} ends	IHDH8f
kk:starts {D} week	IIHLFa
kk:subscri before {D} 	7I0@We
kk:subscri by {D} 	Q9XJQH
kk:subscri ends {D} 	1Bd>BH
kk:subscri from {D} 	KKBNLd
kk:subscri renew {D} 	J8A@@h
kk:subscri you {D} 	ZF@DCV
kk:subscri {D} 	"&?B"}
kk:subscri {D} money	8H4JLs
kk:tell already {D} 	@A@68n
kk:tell before {D} 	I=FCS^
kk:tell by {D} 	%8E^_G
kk:tell by {D} if you	=N17s<
kk:tell by {D} money	bLKJCM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	??@IBo
kk:tell lateby {D} 	2HVYOA
kk:tell not {D} 	5G-cRT
kk:tell pay {D} money	rHOMN.
kk:tell we {D} 	W>8@YQ
kk:tell you {D} 	TK@F9b
kk:tell {D} 	U7J&"m
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKEK@^
kk:trial by {D} 	?FXT2S
kk:trial ends {D} 	DFaKBF
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFfLJ:
kk:trial {D} 	<BBEO]
kk:valid by {D} 	=Cf=9M
kk:valid by {D} if renew	NOjHN3
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NK8MNl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	^=_G==
kk:valid {D} 	/6g:*K
kk:valid {D} already	LG6LLj
kk:valid {D} by	KJ)KGx
kk:visit before {D} 	6L^?4Z
kk:visit by {D} 	RCRAa@
kk:visit from {D} 	KNBNBh
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	@B4FSY
kk:visit {D} 	1:7?Oj
kk:visit {D} money	:HMMGh
kk:visit {D} you	>E>DGa
kk:want by {D} 	bC39^5
kk:want {D} 	W?2:._
kk:we after {D} 	eG8I9I
kk:we amount {D} you	[SMOL:
kk:we before {D} 	aA9Pd6
kk:we bill {D} 	=DJMJk
kk:we by {D} 	a<>XOF
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMGB
kk:we by {D} we can	_NLLQ>
kk:we by {D} we not	ZOB^2Z
kk:we by {D} you	;K6Bda
kk:we closed {D} 	?LEMBm
kk:we contract {D} 	?KNGH[
kk:we ends {D} 	*DHE@g
kk:we from {D} 	1g5E=S
kk:we lateby {D} 	]TSN"H
kk:we leave {D} 	;F8GFm
kk:we money {D} 	6VaKET
kk:we must {D} 	HK^K<K
kk:we new {D} 	i:=J>I
kk:we not {D} 	J<SK8a
kk:we owed {D} premium we	EHMKLa
kk:we pay {D} 	PJCM@W
kk:we received {D} 	<FHMGm
kk:we starts {D} 	NIDJcC
kk:we tell {D} 	GC5eRG
kk:we visit {D} 	CLIL4j
kk:we year {D} 	?JAN=m
kk:we you {D} 	KaM:WC
kk:we you {D} money	2^HKE_
kk:we you {D} you	7VCHRR
kk:we {D} 	aC"B2h
kk:we {D} before	BFAIbD
kk:we {D} by	[HEE7_
kk:we {D} closed	CFJL>c
kk:we {D} from	CD@J7n
kk:we {D} lateby	K_NML?
kk:we {D} money	COFIAa
kk:we {D} not	KF1G>f
kk:we {D} you	aI3?SC
kk:we {D} you not	>KEJCj
kk:week by {D} 	PH=ATZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	=GRIUO
kk:week {D} money	BMFOKd
kk:within you {D} 	b@HE=O
kk:year before {D} 	C>-SaP
kk:year by {D} 	V6Y,TD
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	4C_F=S
kk:year from {D} 	2IFKFi
kk:year owed {D} 	bE?KX5
kk:year you {D} 	K:YJIR
kk:year {D} 	O)73Qh
kk:year {D} money	0BaKGQ
kk:year {D} year	FJ8G?i
kk:you after {D} 	WD^E:O
kk:you already {D} 	6EFEdJ
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9DLK1g
kk:you before {D} 	G+OHPV
kk:you before {D} pay	WKEE:V
kk:you bill {D} 	;DEKHt
kk:you by {D} 	E9^HIV
kk:you by {D} after	8NeC9T
kk:you by {D} apply	@Ih@I8
kk:you by {D} lateby	CO?@3i
kk:you by {D} money	NKS=^A
kk:you by {D} not	(I1JMo
kk:you by {D} pay	kK773K
kk:you by {D} pay amount	bNJI?B
kk:you by {D} please	TM=Ha5
kk:you by {D} send	8K:=aZ
kk:you by {D} we	]JaAU1
kk:you by {D} we not	=NR[a6
kk:you by {D} we you	+F8O[^
kk:you by {D} you	2GUPMV
kk:you can {D} 	8@=IIm
kk:you contract {D} 	0AgS:C
kk:you cut {D} 	9FEMDb
kk:you dated {D} 	IN4Z;Z
kk:you debit {D} 	^TK:8F
kk:you deliver {D} 	FCcI6T
kk:you ends {D} 	GGj?D>
kk:you from {D} 	[R9F6[
kk:you from {D} money	<aMMNH
kk:you from {D} you	KK=NFh
kk:you goeson {D} 	C5ZA5V
kk:you if {D} 	1:^ENT
kk:you instalment {D} 	CSlFE9
kk:you instalment {D} money	aVFLK0
kk:you insurance {D} 	@SUB?T
kk:you lateby {D} 	K59PFf
kk:you leave {D} 	[AVF=F
kk:you money {D} 	gPIF8=
kk:you money {D} money	Y/ILLN
kk:you new {D} 	UQ/AZI
kk:you not {D} 	I;U8TS
kk:you owed {D} 	N<JJ*c
kk:you paid {D} 	BI@MHg
kk:you pay {D} 	QV;B7U
kk:you pay {D} money	_7KMJJ
kk:you period {D} 	THhDD8
kk:you permit {D} 	X_jF9+
kk:you received {D} 	WZWF^1
kk:you refund {D} 	?JDF:l
kk:you renew {D} 	=A2[Qa
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	79DGRe
kk:you starts {D} 	>R0E[Q
kk:you subscri {D} 	U8g;7?
kk:you tell {D} 	1a%R<]
kk:you visit {D} 	MD-GVU
kk:you we {D} 	U0M84[
kk:you week {D} 	YDWJ>G
kk:you year {D} 	+9NA9g
kk:you {D} 	3LB;Sj
kk:you {D} already	EH>H:l
kk:you {D} by	LK=OGg
kk:you {D} from	FF8Gs1
kk:you {D} if you	<GPI8b
kk:you {D} money	>"1@cc
kk:you {D} not	EJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} we	5<;Caa
kk:you {D} you	F66@@s
km:	IEN@Mv
km:after	;9bUMG
km:after money	PG=IbF
km:after not	UMdd;-
km:after we	?X?:T]
km:after year	EM<W?e
km:after you	MCY<CO
km:already	7BBGGu
km:already not	>DPSTT
km:already paid	.MaIFg
km:already you	S_WI:A
km:amount	e;:?BV
km:amount money	PNUF@N
km:amount pay	hNLGI8
km:apply	+?aFNX
km:before	M"&Cac
km:before money	:D=C][
km:before you	]:YZQ4
km:bill	RE:4Cc
km:bill money	9DLHFj
km:born	FIFLEd
km:by	BD5BMr
km:by closed	HLLMBa
km:by pay	<LJMEg
km:by we	LI=J<c
km:by you	3FUX=Y
km:can	=9LFPa
km:can not	RKbC>A
km:can we	6J7TbF
km:can you	8CG<Sc
km:cancel	72N_"h
km:cancel not	AD][=C
km:cancel you	QE4J:b
km:cancel you insurance	bKFAHH
km:closed	Q0":Hn
km:closed we	OD8CVP
km:confirm	YFBM>R
km:contract	G@PQ4]
km:cut	P:P:>_
km:dated	U<^K-N
km:day	HIJ;SZ
km:day you	HDdIY9
km:debit	6x6D3R
km:debit money	2d+WBJ
km:debit pay	G<IGGa
km:debit you	Y_X=<:
km:deliver	NA(=-q
km:discount	O=W?-X
km:dunning	I:M9VU
km:ends	(;M?Fs
km:ends dated	HM2NIo
km:ends not	DK4ZZO
km:ends you	<;p71D
km:form	D;>7aV
km:free	%<6K+~
km:from	I:RGRU
km:from by	KMCOFf
km:from money	XF<KG[
km:from we	CHdL[7
km:goeson	75NPWZ
km:goeson month	BJADIf
km:goeson year	JLjYE.
km:goeson you	<;WM[G
km:guarantee	AG5B9l
km:if not	S?PcBB
km:if not you	<KWYPE
km:if renew	5@ZF=U
km:if renew itself	LIjHJ7
km:if renew year	GE?;Hg
km:if tell	>KHGZP
km:if we	3FiS7B
km:if you not	dTQ^K'
km:if you owed	ZLBK5O
km:if you want	VJYDW1
km:instalment	XWGD6P
km:insurance	FL^L-Q
km:insurance pay	=DIMMg
km:insurance premium	=M[NJX
km:insurance you	?IUKDT
km:itself	O_G1SL
km:itself renew	FIcFIC
km:lateby	^>Da@F
km:lateby day	T8PeO;
km:lateby trial	DBeH?=
km:lateby you	MIRe=5
km:leave	>1Bb6e
km:money	aK@B;a
km:money amount pay	DKNNNa
km:money before	IJ@NH]
km:money by	dFLLKB
km:money closed	oFEIF3
km:money debit	^92@GR
km:money from	4aGLAW
km:money month	L'YCCZ
km:money paid	"BHKK~
km:money pay	eAGL>B
km:money pay by	@OOPKd
km:money received	1FKNMo
km:money we	GDAMCb
km:money week	7>5JWc
km:money year	T=eV38
km:money you	[]CC:G
km:money you debit	Ya6D@G
km:money you pay	>MNNJc
km:month	gWI.IK
km:month after	bR^KA4
km:month premium	EKHNNc
km:must	'9d/YR
km:new	BKI5Aj
km:not	O/HTAd
km:not apply	TC@E=Y
km:not before	1KfZ8C
km:not bill	:KITZN
km:not by	aN?MKJ
km:not cancel	OCaQV6
km:not cut	SLIF]>
km:not day	cNUIA:
km:not debit	4@SW4_
km:not dunning	QH6@A]
km:not ends	[MXJY:
km:not goeson	:Bi@=Q
km:not itself	>LaLJU
km:not money	TF5]=Q
km:not must	[94AdK
km:not new	RH^F=E
km:not notice	@NQMK_
km:not paid	~=3DB)
km:not pay	C=-4Cn
km:not premium	nMKGM;
km:not received	6J4FMl
km:not renew	8Fd9d5
km:not tell	>aGd7K
km:not valid	EMeJH=
km:not want	EHN@@^
km:not we	_W1XFR
km:not year	]N@GSO
km:not you	J*5a]O
km:notice	NFh;B?
km:notice month	JKc=FD
km:owed	d1=;;^
km:owed we	DLBNHi
km:paid	25TA+z
km:paid before	TL8IF[
km:paid by	IIaNLG
km:paid by owed	KJaNNA
km:paid money	eJKMCA
km:pay	f9,93c
km:pay amount	aNJH?G
km:pay debit	a@AIKK
km:pay from	7M@OLn
km:pay from money	ENEPPb
km:pay money	]C<@4P
km:pay not	;LDCZ_
km:pay received	GFLOMa
km:pay within	ANINKb
km:pay you	UD%QRY
km:period	d;EB3Q
km:permit	*NIR/k
km:please	gBC:a>
km:please we	PK?GBa
km:please you	IEaIV?
km:premium	0AU@1n
km:premium money	+<WKLl
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;9"8D{
km:price money	6GALBr
km:price you	SK;GHb
km:received	"0YJ+~
km:received thanks	<MNOOd
km:received you	=LaLEN
km:refund	LCK9J[
km:refund money	JKENLa
km:renew	7IlZ2@
km:renew by	KNcNO>
km:renew itself year	LOfGO;
km:renew unless	NMSYL?
km:renew year	DFfPDB
km:renew you	9]aTG@
km:rent	0-PM0w
km:rent money	D:c?=Z
km:send	7N?C^]
km:send you	<^4;Q_
km:starts	B?Y>1[
km:subscri	R3]Q*M
km:tell	/>2_Rk
km:tell we	KEEbII
km:tell you	U>VIRF
km:thanks	KEC>.k
km:thanks you	7RMEBd
km:thanks you money	BMOPPa
km:unless	S=Q_N9
km:unless can	JOF@cJ
km:unless goeson	XJ;b:=
km:unless if	GKi?C7
km:unless if you	JKb?L>
km:unless renew	ONK_H=
km:unless you	:HTVH]
km:valid	.:U80g
km:valid by	GFALIf
km:visit	2=<;Fs
km:visit money	GMKNIb
km:want	T@DLC_
km:we	OS:;Oc
km:we before	KBV91_
km:we by	1LYL?e
km:we can	IHA:aX
km:we can you	>N]MEX
km:we cancel	UKC>b8
km:we cancel you	WLECa<
km:we closed	XL?I;X
km:we debit	Y].ABG
km:we debit money	WX;HHL
km:we discount	aOHHE@
km:we dunning	b??DXA
km:we form	1LYEPa
km:we lateby	La=F<S
km:we leave	aIAaK9
km:we money	Ul'U";
km:we money you	_D7AFP
km:we must	YGM<:V
km:we must you	7KHFDk
km:we new	UaI>=U
km:we not	E:WaOI
km:we not you	IHa[W4
km:we offer	SNZJZ:
km:we owed	Y@?IAX
km:we pay	aD6?XJ
km:we received	JEMH<_
km:we renew	G?7MFn
km:we send	TFR9QM
km:we tell	:DH<Fi
km:we tell you	HHC@5k
km:we year	GDa=6N
km:we you	?OQJVR
km:we you pay	FEaOOD
km:week	?:>M%v
km:within	O7=PPa
km:year	C/:=af
km:year money	8AZb:I
km:year premium	;I?^A[
km:year renew	HEA@;f
km:you	BHKGJh
km:you after	KGAIDe
km:you already	3EDCBk
km:you apply	4GH?aX
km:you bill	aVcBN3
km:you by	9FP[eA
km:you can	ODSaT:
km:you can not	GMVJ?W
km:you cancel	[Da=7O
km:you contract	L>T_L@
km:you cut	eH>J^5
km:you debit	WgW.P3
km:you discount	^MaLH@
km:you ends	@[FYa@
km:you form	YIbCV4
km:you free	=FR[<R
km:you from	aHRB7H
km:you goeson	:YTKBY
km:you if	9DW?aN
km:you insurance	ZDA[1T
km:you insurance cancel	mKF=I7
km:you insurance renew	<MAj:@
km:you lateby	SG?G9a
km:you leave	KGjOQ3
km:you month	,E=TDk
km:you must	RFaD>J
km:you new	=XH;Qb
km:you not	0IdW+P
km:you not insurance	DKoHK1
km:you not must	.K8IAw
km:you not pay	WIJdC>
km:you not you	8@N9>i
km:you owed	6^;LF]
km:you owed money	9JMOMh
km:you paid	QGL@TO
km:you pay	YOEC&W
km:you pay money	SJ=YEN
km:you permit	bIFKHD
km:you price	B=a;;X
km:you received	GATC=d
km:you refund	FGGHGa
km:you renew	KMN?aO
km:you rent	M>0aWP
km:you send	OXHJ7V
km:you subscri	U5AQcL
km:you tell	>G[P<^
km:you want	ND5JWb
km:you want renew	NOF<cJ
km:you we	B4>WNe
km:you within	VE@JI_
km:you year	(ZQV/[
kn:	H@C;G~
kn:after	V8^<DK
kn:after you	Z=>C:[
kn:already	I;OEH_
kn:already by	7?<Z[T
kn:already from	LL?MLf
kn:already paid	>KANMi
kn:amount	MY<B<c
kn:amount already	=LEMDk
kn:amount before	YKZ<4F
kn:amount by	l:58*I
kn:amount debit	:cMNNN
kn:amount debit you	4aMNKI
kn:amount from	<b^MK;
kn:amount lateby	T?A=<Z
kn:amount money	T.:IHa
kn:amount money by	mKKOM3
kn:amount money owed	aINNMH
kn:amount not by	jIGDF7
kn:amount owed	[a6E0?
kn:amount owed by	R8CJ?V
kn:amount paid by	kMALE5
kn:amount pay	?AcKLS
kn:amount pay before	eONNK<
kn:amount pay by	pIGNM3
kn:amount pay money	kLPPP5
kn:amount you	EaEHFF
kn:apply	@:>A"~
kn:apply before	TI<CWM
kn:apply from	HF;LFl
kn:before	M3OObG
kn:before by	aIQ>8L
kn:before debit	>^ELHM
kn:before ends	aG@<DZ
kn:before lateby	KH;MWQ
kn:before not	@O^GFU
kn:before we	a[1YU1
kn:before year	DHbB;M
kn:before you	dK<AKG
kn:bill	4Q9GC|
kn:bill by	XC4UVK
kn:bill dated	AEOIGe
kn:bill ends	Z3-G=Y
kn:bill from	IICOLg
kn:bill money	Z0ELLP
kn:bill money ends	TN:LLP
kn:bill money owed	6GLNJl
kn:bill owed	I<@G4a
kn:bill pay	SeDDEA
kn:bill period	5EJEaV
kn:bill we	N]HM?I
kn:bill you	MT=JKX
kn:born	EF>IB~
kn:born dated	JMEOLa
kn:by	V<UPZG
kn:by after	IK1FaT
kn:by already	Q5SRLL
kn:by amount	c0LGGF
kn:by before	SK?Eg.
kn:by dated	oL_MI+
kn:by day	>L=K]]
kn:by debit	2AEMLp
kn:by ends	TJJE<X
kn:by from	8HaK:P
kn:by itself	Ic;BHJ
kn:by money by	eJHNJ?
kn:by owed	7hJK<B
kn:by we	M>aG?S
kn:by we by	>LTC6]
kn:by you	_I2E.Q
kn:can	42;JLp
kn:can after	9GYJ=V
kn:can before	RK>YRG
kn:can by	H=MQg<
kn:can from	FBI@"t
kn:can lateby month	JMcCLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH?E3g
kn:can we by	wKGD7)
kn:can you	WCEa2N
kn:can you by	cGZHI2
kn:cancel	""Zq"V
kn:cancel before	0CBh,M
kn:cancel by	"@"|b-
kn:cancel can	JLCaCB
kn:cancel can by	?CKiD7
kn:cancel contract	@I^@DN
kn:cancel free by	@I6Jm0
kn:cancel lateby	RF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	;M7RUU
kn:cancel not by	EK2Qb6
kn:cancel tell by	KLAj9;
kn:cancel we	7CiKB;
kn:cancel you	@<J7>h
kn:cancel you by	QL0dQ9
kn:closed	">IAB}
kn:closed after	ZLbMI9
kn:closed already	aJ9JEP
kn:closed amount	4HIMLt
kn:closed by	YBI4TQ
kn:closed by already	-K3@3z
kn:closed day	NB6EUT
kn:closed from	BI;J?p
kn:closed from already	HK2J6u
kn:closed you	ZFIK@S
kn:confirm	QB4CPX
kn:confirm you	IB>KdA
kn:contract	,A_B7a
kn:contract by	)EKV[P
kn:contract cancel	?Ia?IM
kn:contract dated	DKHFIb
kn:contract ends	BAY<AS
kn:contract form	UE2E9f
kn:contract goeson by	FHS9EV
kn:contract rent ends	JLgNL9
kn:contract starts	JH&EG|
kn:contract year ends	KMtLL,
kn:cut	A2I>3o
kn:cut by	DFQ=7]
kn:cut you	Z;:EAU
kn:dated	OEBEKg
kn:dated amount	?WEE=a
kn:dated amount owed	@JNNKc
kn:dated bill	/7ILJ~
kn:dated born	IJEMKl
kn:dated by	]KYE;C
kn:dated cut	9DaMLS
kn:dated debit	WQ<GAI
kn:dated ends	UOjA</
kn:dated ends amount	EJINKc
kn:dated insurance	KLBLKa
kn:dated lateby	b8XM8:
kn:dated lateby pay	^==CHI
kn:dated new	>=cK@E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	m;3DS1
kn:dated owed dated	WIGK?N
kn:dated pay	IW?HBT
kn:dated premium	VEDJ;S
kn:dated received	AHLMHg
kn:dated refund	?IALg@
kn:dated send	EIFNFf
kn:dated starts	KLCNLd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNIa
kn:dated you	GTQZ2N
kn:day	P2Q?SU
kn:day before	WaQS2E
kn:day by	[BWPN<
kn:day cancel	?G8l8;
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	dMZEF7
kn:day pay	e<@=BC
kn:day we	6HU@2b
kn:day you	:=;^YR
kn:debit	F~/7:A
kn:debit before	UW4?/Y
kn:debit bill	7XHJAX
kn:debit by	J&KPXS
kn:debit dated	V_ZJE9
kn:debit ends	JHoE>7
kn:debit from	229IFw
kn:debit insurance	F@@LIh
kn:debit leave	9;hHBA
kn:debit money	?i2@DB
kn:debit new	@nFJC1
kn:debit not	L6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	=cAKKG
kn:debit pay by	oGILJ6
kn:debit period	EJ<KMe
kn:debit valid by	DFbFCD
kn:debit year	^X>KHC
kn:debit you	Ua&>VA
kn:deliver	3/?=<}
kn:deliver by	<CI>Fh
kn:deliver owed	;FKNBi
kn:deliver you	AJ=[a@
kn:discount	/N8BKl
kn:discount by	H><CB_
kn:discount from	ILLNMa
kn:dunning	IB:>?m
kn:dunning by	WC]:LB
kn:dunning tell	9L[MHP
kn:ends	O>q:6K
kn:ends amount	n8?JH9
kn:ends by	0;SMWY
kn:ends contract	:8[]E<
kn:ends dated	->p@=;
kn:ends day	NEaa?9
kn:ends from	5DaKEP
kn:ends instalment	^^5GF8
kn:ends insurance	KMmNN2
kn:ends period	cCKAF8
kn:ends year	7SW>DL
kn:ends you	aHW3/D
kn:ends you contract	=G]HJJ
kn:form	S:52If
kn:form before	,EW3]L
kn:form by	7?+WlE
kn:form dated	EJ?LEe
kn:form ends	aHFJFQ
kn:form money by	pJCI0:
kn:form must by	;M=]a9
kn:form you	6GcEU@
kn:free	%0Y<aD
kn:free by	G=DXXJ
kn:free by already	6JK9e>
kn:free cancel by	AF9.cL
kn:free ends	HMBKJa
kn:free you by	aIN@2K
kn:from	4I>D6~
kn:from already	(=VG_J
kn:from by	;@RYNQ
kn:from ends	:J^IIL
kn:from money	8UIM?e
kn:from we	e>B?:J
kn:from you	ah<@,=
kn:from you by	_@[WU+
kn:from you debit	f>6JJK
kn:from you not	LM8UUN
kn:goeson	-OREIW
kn:goeson by	T<Y%<X
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFBW
kn:goeson from	C=jJE:
kn:guarantee	(Mg5.E
kn:guarantee by	-:l0=G
kn:guarantee by already	;JM?7]
kn:guarantee you	@?ZBAR
kn:if	T=M=JX
kn:if already	]W4B7U
kn:if before	M=4>La
kn:if by	a:"TSM
kn:if debit	4eCHDF
kn:if debit you	MaIKJ0
kn:if lateby	@?d<>H
kn:if not	NA[C)a
kn:if not by	=COaVK
kn:if not paid	nCCBG1
kn:if paid before	jMKJG5
kn:if pay by	jIHKH:
kn:if renew	6MH0<d
kn:if tell by	>H63Vb
kn:if we	R@EH7^
kn:if we by	oAKPB9
kn:if you	4^@4=e
kn:if you before	5JP:1m
kn:if you by	&B"aaa
kn:if you dated	eZFIB4
kn:instalment	aa4=6G
kn:instalment before	RL;L?Y
kn:instalment by	W@ZAO?
kn:instalment ends	bS?I@D
kn:instalment from	<?HLLe
kn:instalment money	_*BKKP
kn:instalment money by	tLMNM,
kn:instalment money month	DHKMNa
kn:instalment money owed	b=HNME
kn:instalment owed	GN?H8a
kn:instalment premium tell	AMNONb
kn:instalment received	<KLNMf
kn:instalment you	38UKF^
kn:instalment you money	aKMOOA
kn:insurance	5O^;'a
kn:insurance by	KCo?M8
kn:insurance cancel	6I_TGE
kn:insurance dated	8E@HDl
kn:insurance ends	DBeB>G
kn:insurance ends by	FLqLH0
kn:insurance from	=>YHEP
kn:insurance leave	5DV<=W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANLh
kn:insurance period	GJhEE=
kn:insurance period from	HNcNN?
kn:insurance renew	26<BIn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G&F=z
kn:insurance year	dEPEF=
kn:insurance you	@JhH@=
kn:insurance you ends	CLnNM5
kn:itself	Ia8#,^
kn:itself by	_KYE=?
kn:itself lateby	>LA=k7
kn:itself renew	D8/]Af
kn:lateby	^0=WOQ
kn:lateby by	^>^E?A
kn:lateby cancel	=C0p=3
kn:lateby dated	TBQEi1
kn:lateby dated not	eMEMD@
kn:lateby dated pay	mJJNK5
kn:lateby day	L3aM6H
kn:lateby day cancel	?G8l8;
kn:lateby day pay	e<@=BC
kn:lateby day we	9JXA5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K>=>d
kn:lateby from	>LAG@l
kn:lateby money	JcHKL3
kn:lateby month	8D^S?Y
kn:lateby pay	T05;?Z
kn:lateby pay by	aK;JKI
kn:lateby visit	2C[>JT
kn:lateby we	>H?G@k
kn:lateby you	0:[:SQ
kn:lateby you cancel	GK?cK@
kn:leave	)%uG>M
kn:leave after	;ERBEX
kn:leave by	7SV[DK
kn:leave from	DI6GDp
kn:leave starts	IJELFd
kn:leave we	E;5>:n
kn:leave you	gaL48*
kn:money	LWCC?^
kn:money after	ChENLB
kn:money already	WY4JCF
kn:money before	X2L;2V
kn:money by	sCNB,B
kn:money by already	aF=GKJ
kn:money by lateby	>NMLNc
kn:money can	ZCR@Z=
kn:money dated	X=LNLN
kn:money debit	8[PCFS
kn:money debit you	KaNNN>
kn:money ends	kARGD7
kn:money ends you	IfCOM:
kn:money from	MM1GGa
kn:money from you	MK@KLX
kn:money if	;G@GEi
kn:money if by	eKONG@
kn:money lateby	_?;42Q
kn:money leave you	/]GLNS
kn:money month	1aDJMU
kn:money month by	J99KKe
kn:money month lateby	^4@NMO
kn:money month starts	]]INN:
kn:money must by	aGBX5E
kn:money not	RC==?]
kn:money not by	oJB7C9
kn:money owed	Y.AK=Z
kn:money owed by	eBAKBC
kn:money owed from	X>LOOU
kn:money paid	/;UKKk
kn:money paid by	BK@MMb
kn:money pay	SHDG<S
kn:money pay by	?9DJCh
kn:money pay you	8INOOh
kn:money please by	rKHE6=
kn:money received	0?@KIx
kn:money starts	l;FNN8
kn:money want by	bMNOGD
kn:money we	^U8HB=
kn:money we by	Y@O@NJ
kn:money you	j<0B/O
kn:money you before	bFGG<G
kn:money you by	"5JA-~
kn:money you debit	1e.AIU
kn:money you from	>[MNKR
kn:money you pay	=aHMNT
kn:money you tell	1]IKLa
kn:month	OHN=<Y
kn:month before	6IqF80
kn:month by	C5^P4Q
kn:month debit	Yc<FF4
kn:month ends	S8Z??J
kn:month from	MI:DAn
kn:month if lateby	KMcML>
kn:month lateby	V3X?[E
kn:month leave	GGaLKD
kn:month money	0DBKMq
kn:month new	QI5H:^
kn:month pay	J>DJD_
kn:month starts	XWGB;O
kn:must	n*NF-G
kn:must before	ED^.KO
kn:must by	K:U_Y2
kn:must ends	6I5>Do
kn:must lateby	Z:9Ta%
kn:must money by	pKEIE4
kn:must not	4aT1VW
kn:must paid by	WK>MEN
kn:must paid not	cOLLJ@
kn:must received by	UMFD^7
kn:must tell by	:JOXMM
kn:must we	P5-Z)]
kn:must we by	UDYJW>
kn:must we lateby	]MB]>:
kn:must we not	]OBZF7
kn:must you by	DGRV*[
kn:must you lateby	AMDK0d
kn:new	?E"7_d
kn:new amount	3WCKHa
kn:new before	B?Z7KT
kn:new bill	0T7G=a
kn:new bill dated	ZBcIF7
kn:new by	@5a/QO
kn:new closed	GJ@N?g
kn:new day	[W2E4P
kn:new debit	On/B5/
kn:new debit money	<kAJL8
kn:new deliver	;J8K:r
kn:new ends	JHI90[
kn:new from	G?9I3}
kn:new if by	SL:I>a
kn:new instalment	fL6HBC
kn:new lateby	Q7^1SC
kn:new money	@iFLK6
kn:new owed	6LQ?fA
kn:new pay	[8;@BU
kn:new pay money	d/FMEH
kn:new price	Cb<KII
kn:new renew	:EJ.2l
kn:new rent	=[7K>]
kn:new starts	CF:K@s
kn:new visit	193CV]
kn:new you	9;5aTQ
kn:new you by	bM;GCE
kn:not	I6EF:t
kn:not after	P@Y<6J
kn:not before	O=MSJO
kn:not by	_<BaE<
kn:not by already	WMQPR>
kn:not cancel	:DYc?=
kn:not cancel by	=JDhB9
kn:not closed	?IdM?E
kn:not dated	]I>GBL
kn:not debit	:CV@_G
kn:not ends	[>RDBI
kn:not from	:ZX@6O
kn:not from you	JLCO>l
kn:not lateby	MG;g;C
kn:not owed	aD9I>S
kn:not paid	Y?I=>Q
kn:not paid by	sL,C@<
kn:not pay	o6:C=8
kn:not pay before	5H9ACq
kn:not pay by	SIX8<O
kn:not received by	YKHA:Z
kn:not renew	9EW]DC
kn:not visit	=K@KU[
kn:not we	XXUDB@
kn:not we by	KJ7Rd?
kn:not you	@1<0Uh
kn:not you by	IK+aZE
kn:notice	R9B1P_
kn:notice by	<J7u13
kn:notice dated	BKCAGl
kn:offer	48>C;u
kn:offer by	1C37Th
kn:offer ends	;>:E=l
kn:offer valid by	DI,BBp
kn:owed	SP<<^K
kn:owed after	OHBF?Z
kn:owed amount	ZZ:CA1
kn:owed amount by	bONNN@
kn:owed before	:BaC0]
kn:owed dated	eM5EHD
kn:owed dated amount	~FMMJ"
kn:owed ends	GcTE;F
kn:owed from	K2BMFo
kn:owed lateby	>>DLGg
kn:owed money by	nMMOK3
kn:owed money owed	M=CNDa
kn:owed not	GH]@8X
kn:owed paid	:NKONh
kn:owed refund	?ILMIc
kn:owed renew	?>a@?H
kn:owed we	=X_La;
kn:owed we by	aMH[H9
kn:owed you by	9HCM;l
kn:paid	2.PD?z
kn:paid after	XJ:HFS
kn:paid before	kH<@><
kn:paid by	fCV>/F
kn:paid by debit	5BEMMm
kn:paid debit	7NBJGa
kn:paid money	+B@NMy
kn:paid not	dNHJI>
kn:paid owed	5BHLCn
kn:paid pay	4=MNNo
kn:paid subscri	YH8GKU
kn:paid thanks	?NLONa
kn:paid you	4Y1JDa
kn:paid you by	;K[KC[
kn:paid you owed	ANNONa
kn:pay	cO,=1a
kn:pay already	^]CLE6
kn:pay amount	W:FHFP
kn:pay before	b>/7(Y
kn:pay by	oF=?0M
kn:pay by already	aG0F>N
kn:pay by dated	kOOOO5
kn:pay dated	?O?HHc
kn:pay day	e;AHEC
kn:pay debit	@nGLL0
kn:pay ends	c8SIE?
kn:pay from	I;;KCb
kn:pay instalment money	pJMOO0
kn:pay lateby	b?7@KH
kn:pay money	UX?GFJ
kn:pay money before	LAE@G]
kn:pay money by	caFHJ7
kn:pay money lateby	8JK@Ik
kn:pay money owed	gIOPN<
kn:pay must by	sB@D>-
kn:pay not	[BY42E
kn:pay not by	aJ?@CM
kn:pay owed	_J6F2J
kn:pay owed by	CbGJ>T
kn:pay owed dated	Q0HLEV
kn:pay period	?K>LMo
kn:pay please by	nMB;6C
kn:pay received	C@KJJd
kn:pay starts	6_GN<V
kn:pay we	g7CID@
kn:pay we by	pEB;(A
kn:pay within	;IJNJg
kn:pay you	MK;B8a
kn:pay you before	dG:>HJ
kn:pay you by	^?07"a
kn:pay you lateby	aLLKFI
kn:pay you money	i<JLL<
kn:pay you not	KL@HD^
kn:period	BBLN?j
kn:period already	bG/KFH
kn:period bill	FJGNKd
kn:period by	X>QI6P
kn:period ends	SDaGBB
kn:period from	8IaKJJ
kn:period if	E@aFEE
kn:period insurance from	CBkLJ9
kn:period money	E8ALMa
kn:period owed	P=HMHW
kn:period pay	:=GKLl
kn:period pay already	kLIOO5
kn:period starts	;C;A?v
kn:period you	EI@MKi
kn:permit	4B[CAW
kn:permit by	0C[?b@
kn:permit dated	HL<OJg
kn:permit ends	6BTE5Y
kn:permit ends dated	MNdMN<
kn:permit owed by	7HqG/7
kn:permit valid	EKcKFA
kn:permit valid by	GM~LE"
kn:permit you	2DhB6E
kn:permit you by	FN^J?I
kn:please	N9,=dI
kn:please before	ZCPKY/
kn:please by	T?FUd"
kn:please lateby	iKC?;H
kn:please money by	oKCMC2
kn:please not	AN]DV7
kn:please pay	nGMML5
kn:please pay before	tKHKD-
kn:please pay by	|HKKE.
kn:please pay you	eHMNB>
kn:please send by	QMEKa0
kn:please tell by	RJ5<K]
kn:please we by	WKa<E%
kn:please you	U65>JU
kn:please you before	]M:Ib0
kn:please you by	YK*8a;
kn:please you lateby	jCHC?:
kn:premium	aL:77T
kn:premium bill	=JIMIh
kn:premium by	T:90Ba
kn:premium debit	?_@GEG
kn:premium ends	CF<NLh
kn:premium from	E?DGDn
kn:premium money	R"<FIa
kn:premium money debit	8MBKM_
kn:premium money ends	j=9ONA
kn:premium money owed	tBGON+
kn:premium money paid	0DGNOq
kn:premium money received	BKKOOc
kn:premium owed	M69H4a
kn:premium paid	9G;LJo
kn:premium paid by	kOFMG6
kn:premium pay by	vGHMI)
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
kn:price money by	8?eIIG
kn:price owed	b=DNBG
kn:price you	WD=KES
kn:received	)AE=A~
kn:received after	RB<IFT
kn:received amount	HBJGIb
kn:received before	XC-a1I
kn:received by	e@@VK?
kn:received money	6EMONl
kn:received not	aHF?:V
kn:received thanks	4MNNKm
kn:received we	8J@C_S
kn:received you	?FPKYO
kn:received you by	lE>>1?
kn:received you money	4EJOMm
kn:received you pay	8DIMKk
kn:received you tell	LJ>HFg
kn:refund	"=/DWv
kn:refund amount	:JKLCi
kn:refund by	RH3;ZP
kn:refund money	K9[LMP
kn:refund you	O87JFc
kn:renew	8RGE&l
kn:renew before	.EcVD>
kn:renew by	E5NfBH
kn:renew by already	CNFK=b
kn:renew dated	4aa1A>
kn:renew from	JD(EDz
kn:renew from by	GM][F8
kn:renew itself	A':,>z
kn:renew you	>9X7]G
kn:rent	9HX47]
kn:rent before	ZF[B7I
kn:rent by	C<a.VJ
kn:rent ends	2AME>^
kn:rent from	9FCMIn
kn:rent leave	AIbICG
kn:rent money	G[=NKR
kn:rent month starts	9HSLJU
kn:rent owed	_U6JR=
kn:rent starts	AH@FAj
kn:rent starts dated	FNBOLe
kn:rent we	9]9MEa
kn:rent year from	<N9NLo
kn:rent you	e9NHEC
kn:send	3N&1Xi
kn:send before	B>JI]L
kn:send by	V>4Dl:
kn:send form by	,I7WIa
kn:send money by	LABH+]
kn:send owed	7<@L]Y
kn:send pay	HEJH8b
kn:send we before	UI:Va6
kn:send we by	TK:V](
kn:send you	=B>J1t
kn:send you by	=EE=n>
kn:starts	9?"@Y|
kn:starts by	LBgE1G
kn:starts dated	8GMKBc
kn:starts ends	6EqFA6
kn:starts from	8H]G>J
kn:starts you	CI7MAo
kn:subscri	)FTCCb
kn:subscri before	7I0@We
kn:subscri by	J6YQOH
kn:subscri cancel	GJaDJE
kn:subscri dated	?K8FJl
kn:subscri ends	H>f9@F
kn:subscri ends by	OOaJOC
kn:subscri from	JI=MJi
kn:subscri if renew	F;^<HN
kn:subscri not	<KS^AD
kn:subscri renew	@W68=a
kn:subscri year	=DaDBN
kn:subscri year ends	MMkMN6
kn:subscri you	YE@CBW
kn:tell	GNL8/j
kn:tell already	@A>K4k
kn:tell before	C=GSRS
kn:tell before we	?MC_U?
kn:tell by	&:CdaJ
kn:tell dated	>??HBq
kn:tell ends	]HZJG:
kn:tell lateby	+GSeJ;
kn:tell not	.GOfHM
kn:tell pay	rHOMN.
kn:tell we	W>8@YQ
kn:tell we before	1K4Pm/
kn:tell we by	"EKpP>
kn:tell we lateby	4KVSZ5
kn:tell you	X?JA9Z
kn:tell you after	;N?JHl
kn:tell you before	;K[7h0
kn:tell you by	4H-VYX
kn:thanks	JD?A<d
kn:thanks you	NKFK@b
kn:thanks you money	sFLOO.
kn:trial	):8=Tp
kn:trial by	;FVRHQ
kn:trial from	KM<MEe
kn:trial owed	BEZIZ3
kn:trial premium	EFfLJ:
kn:unless	9@3a<d
kn:valid	&8c8,Y
kn:valid by	:Dh<4N
kn:valid by already	BAP9,_
kn:valid from	EC@JFl
kn:valid from already	HIlG;7
kn:valid from by	]LaID:
kn:valid you	^=_G==
kn:visit	36+<[r
kn:visit before	3Ka<DV
kn:visit by	WBU:WD
kn:visit from	HM>M>n
kn:visit we	:KAKHg
kn:visit year	FJ=IN]
kn:visit you	M=;CSW
kn:want	Z6(41a
kn:want before	9K.HWa
kn:want by	S?DHg8
kn:want tell by	8JTTPP
kn:want you	IC[5a>
kn:want you before	dLDBK;
kn:we	YU2<8h
kn:we after	cDGF4K
kn:we already	VCAH@Z
kn:we amount	U_EDA;
kn:we amount lateby	DHLKFa
kn:we before	S@8Nf@
kn:we bill	7DHLIs
kn:we by	Q>;aXJ
kn:we by owed	FdMMC;
kn:we can by	lJDVD<
kn:we closed	=JCK;s
kn:we contract	?KNGH[
kn:we debit	aa=FI<
kn:we ends	)DDD?i
kn:we from	(e.E9d
kn:we from you	fRHLI9
kn:we lateby	PPRYS8
kn:we leave	9EDFBg
kn:we money	6c^?CL
kn:we money by	vD=G@2
kn:we money you	0=LMMk
kn:we must	HK^K<K
kn:we must by	gI6TL+
kn:we new	c8;I8S
kn:we not	I<PGAb
kn:we not by	NN^PC:
kn:we owed	AEEK?q
kn:we owed you	^]KLL6
kn:we pay	A<@K?g
kn:we pay before	cNOML<
kn:we pay by	PFCE@X
kn:we pay you	4>JMKo
kn:we please by	MIPXL?
kn:we received	0]DJDT
kn:we rent	7H[LCP
kn:we send	[BW@SC
kn:we send by	9HCHDk
kn:we starts	<FDJaS
kn:we tell	L>KTFY
kn:we tell before	BIWVQ<
kn:we tell by	8FVOPS
kn:we tell lateby	HMS]:@
kn:we tell you	CMALIe
kn:we visit	b?@FMI
kn:we want by	LJ?FA]
kn:we year	a;aJ7F
kn:we you	;bC<]O
kn:we you before	0I+]aR
kn:we you by	a:X&n%
kn:we you debit	b;:MJH
kn:we you from	JKBNGk
kn:we you lateby	;F=a@X
kn:we you pay	J7FLEc
kn:we you tell	JG;GFi
kn:week	V7G9QS
kn:week before	^Lg:95
kn:week by	OH=AT[
kn:week from	BJDLEn
kn:week starts	;FQGTQ
kn:within	T0>QUP
kn:within before	SLB=SQ
kn:within by	LH@FZN
kn:within week by	WM?G6V
kn:within you	a@FE<R
kn:year	D<R2>k
kn:year before	<<(OaU
kn:year before debit	DKNNNa
kn:year by	W6XCMF
kn:year by already	JNME>Y
kn:year debit	8_JNIQ
kn:year ends	@CfF?J
kn:year from	SE<ICa
kn:year from already	JNhKA:
kn:year from you	EE4KEm
kn:year goeson by	LNmLL3
kn:year money	cM6KGB
kn:year owed	aB9GU@
kn:year we	7_:GBX
kn:year we by	^G=6WM
kn:year you	I8WGaI
kn:year you by	FIVQ-]
kn:you	JPF<Qd
kn:you after	NBdB9M
kn:you already	3>DC_S
kn:you amount	+YALGg
kn:you amount before	cLKMK>
kn:you amount lateby	fMLLI;
kn:you apply	5BQI+f
kn:you apply by	LL]C[>
kn:you before	K,ED_P
kn:you bill	HS@KGa
kn:you bill by	QJ;Za=
kn:you bill you	W8HKWQ
kn:you by	H;TQYM
kn:you by already	,FiP^%
kn:you by lateby	:OESg=
kn:you can	8@=IIm
kn:you can by	9Dk"EN
kn:you can from	ALEJ6r
kn:you can pay	kL<II7
kn:you cancel	2C5X9j
kn:you cancel by	?J7]JV
kn:you closed	SFRU>L
kn:you contract	-<dM8J
kn:you contract by	;K,h8d
kn:you contract starts	LI,HJu
kn:you cut	+?IHV_
kn:you dated	RK-X-a
kn:you dated you	Z?YEAE
kn:you day	@NTCNY
kn:you debit by	P69=Lb
kn:you debit ends	C9VIAV
kn:you deliver	FBbH4W
kn:you ends	ECk>H>
kn:you ends by	aKKDEI
kn:you form by	1I??Jc
kn:you free	AKaGW:
kn:you from	Q[6B3a
kn:you from by	<G.YeP
kn:you goeson	@0_=1U
kn:you goeson by	3JdB.J
kn:you guarantee	>ZUCEJ
kn:you guarantee by	GMCKFb
kn:you if	(7^BE]
kn:you if by	1ITFQd
kn:you if you	;BAIdS
kn:you instalment	HUe>?C
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV??Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	9K]KJK
kn:you insurance ends	NFkCB8
kn:you insurance leave	EEUA@T
kn:you insurance renew	9>ADJf
kn:you lateby	I7CV<b
kn:you lateby by	oBg?5%
kn:you lateby day	PAm@;2
kn:you leave	V>e;4>
kn:you money	iSCE:;
kn:you money before	dI]LF2
kn:you money by	4>VB=m
kn:you money ends	R;aLK=
kn:you money from	=@@OMl
kn:you money owed	=LINLd
kn:you money pay	<HLMLh
kn:you must by	DIY4c3
kn:you must not	<bZC@@
kn:you new	OY+@ZH
kn:you new bill	=AJOJg
kn:you new by	<INJaO
kn:you new debit	EgLMF6
kn:you new owed	;a?OVE
kn:you new visit	LMJOe:
kn:you not	F9S?]O
kn:you not before	IHaZ2D
kn:you not you	?AXA:T
kn:you owed	GHNH&g
kn:you owed by	ZDIDh%
kn:you owed money	1CLNNp
kn:you paid	3F9LHw
kn:you paid by	6BaK?]
kn:you paid money	=MMPOe
kn:you pay	TW3A8T
kn:you pay before	KC8>;_
kn:you pay by	s<eB4'
kn:you pay lateby	QGC<;X
kn:you pay money	A.?MLj
kn:you period	FEaa67
kn:you permit	NYFT3V
kn:you permit by	@DcEg'
kn:you permit ends	FIkKE9
kn:you please by	RHHOX8
kn:you premium	]7?GEN
kn:you premium by	bGBB<J
kn:you premium money	K>DLK]
kn:you premium period	V[^MK9
kn:you price	?I^FHH
kn:you price by	]KDL4R
kn:you received	TXVF^5
kn:you received by	LI6=O^
kn:you refund	>JBF:m
kn:you renew	79ISM^
kn:you renew by	>JPR6Y
kn:you rent	a.MCSN
kn:you rent by	RG^E4G
kn:you rent ends	=IRKHT
kn:you send	55:AOn
kn:you send by	ZK5Da>
kn:you send owed	8=EMXa
kn:you starts	;R-EZT
kn:you subscri	M3a33Q
kn:you subscri renew	Db4AHP
kn:you tell	"a>MUa
kn:you tell before	LM>Je5
kn:you tell by	E@=aTJ
kn:you trial by	HIIX>Y
kn:you trial ends	DGhKF<
kn:you valid by	DJ_C5J
kn:you visit	J:"C_T
kn:you visit by	@KaFGW
kn:you visit you	aGDKOF
kn:you we	J*K3+k
kn:you we by	?DR5XT
kn:you we from	JEANEi
kn:you we tell	LNGJJa
kn:you we you	<A5JU_
kn:you week	WCME4R
kn:you year	J4X@2[
kn:you year by	;LTI>^
kn:you year ends	EFtJ@/
kp:after	ECV>YN
kp:amount	ab:?GN
kp:apply	W?)EZ]
kp:before	[ER9UJ
kp:bill	vG*A4Y
kp:born	#5UAYa
kp:can	a8I;TR
kp:cancel	#RH><t
kp:closed	K3=;Za
kp:confirm	31?>Au
kp:cut	_S57F^
kp:dated	fCI?JH
kp:day	@@U8[W
kp:debit	SyKY>0
kp:deliver	W?K?TJ
kp:discount	M.CJLc
kp:dunning	Y=MCMK
kp:form	:RBGjL
kp:free	3G/^Ph
kp:from	;IaKUJ
kp:goeson	2dJxF;
kp:guarantee	:L{3>8
kp:instalment	mfJCD-
kp:insurance	;TpK7F
kp:itself	7r4x:8
kp:lateby	OIQ?XN
kp:leave	4VVxF<
kp:money	jZ;K9O
kp:month	<VaaBE
kp:must	JGT:aN
kp:new	/a9]cL
kp:offer	'GK@Bz
kp:owed	mX4=KF
kp:paid	J=T6YT
kp:pay	t[66PB
kp:period	VaNQD@
kp:permit	.CyHM=
kp:premium	mj>L.<
kp:price	EWMa:Q
kp:received	H;MI;k
kp:refund	%0G1H~
kp:renew	/FK~4<
kp:rent	MKcIJC
kp:starts	8?pKR8
kp:subscri	IWDjR=
kp:tell	<HDJ][
kp:thanks	?I@<Vb
kp:trial	6JfcW4
kp:unless	H3b7TN
kp:valid	,?~G6/
kp:visit	F5U6oB
kp:want	0JVnDI
kp:week	7YR8^M
kp:within	0BY=]W
kp:year	8[_a?F
last	GEg<@g
n:!	MCKF2a
n:%	16w?<I
n:.	IVVB:W
n:;	KN;HO^
n:?	A[>Y;L
n:a	Q5SJBa
n:aan	a9477a
n:aangifte	>EFMDf
n:aankomst	@A8IeA
n:aanvraag	]HU@Q<
n:ab	;LDC@l
n:abbuchung	Wh0?;'
n:abc	<EZJFN
n:abgeholt	BG<MDo
n:abgelesen	;EDKHo
n:ablauf	K;^>1H
n:ablesung	A=:K;m
n:abo	FIg1=U
n:abonado	8FDJIj
n:abonnement	H=CX6e
n:abono	-4TC>r
n:about	4MMGQa
n:above	XM<LDc
n:abre	9F5D:q
n:abrechnung	=KBMJk
n:abrechnungszeitraum	?K8IDp
n:abschlag	IaFIEJ
n:abschnitt	;L:Eaa
n:abzug	gGGIH;
n:acaba	R9s>1-
n:accept	V>3Vi/
n:acces	?Gh<;;
n:accident	=FDKFg
n:acconto	2<LILq
n:account	M[9K=[
n:accreditata	6@EG@j
n:accredito	@;BMAm
n:acheté	JLGOLa
n:acompte	>DMNMf
n:acros	fI;JEA
n:active	??_F?K
n:activity	DL@LIf
n:actual	RAP>:V
n:ad	GH>ZA^
n:addebitata	@T?LBW
n:addebito	4l5B@?
n:added	0>9I@o
n:addres	=I0HFm
n:adeyemi	3i>F^5
n:admission	8I>D;m
n:admit	:C[J:P
n:admitt	CJ>MDm
n:adult	DF_I<K
n:advance	Q@>JEY
n:af	'dh9P/
n:afgegeven	CC8H@j
n:afgesloten	YH5EBa
n:afschrijv	<jGJG:
n:after	T=[9@P
n:again	O=EAUX
n:agent	MG:BS]
n:agm	KC4A,i
n:agre	MCVB;T
n:agreement	CFF=Pb
n:agua	<GBKGm
n:ahead	aC9HTG
n:ahorro	5XCLC^
n:aid	9C[GTH
n:al	I=SGOW
n:all	aUL;CF
n:alla	I8fFIA
n:alle	;DZESM
n:allgemeinen	HK@FCd
n:allow	OBSF9Q
n:almansa	bGLLL?
n:als	aFXU57
n:also	kMM[<(
n:alta	:=>I?n
n:alter	CIKNJa
n:amount	c-AGAP
n:an	JDI?Ka
n:ancora	>KdBU=
n:angebot	FK>HCc
n:anmeldung	9G2=iL
n:anno	=B9@We
n:annual	I@4=Sa
n:annuale	FB@JJc
n:annuelle	<5UB;W
n:annulée	DLDEId
n:another	M>M=4_
n:anreise	7A8HeB
n:ans	<KeF;H
n:answer	1L?37r
n:ante	f2ERa0
n:anterior	<EAJGj
n:antrag	@I:GZY
n:anual	2:eC9G
n:any	Y9NHLK
n:anyone	?NGM@d
n:anzahlung	P=FK@X
n:apertura	@J>HYY
n:app	FB,W_B
n:appeal	-J<?Za
n:appear	:LDK8o
n:appli	?EaHHS
n:application	1H3CYa
n:apply	9I8I8u
n:appointment	5AKF_J
n:approv	1AQCU^
n:approvato	EJGNCf
n:apr	aBQE9C
n:apre	GA;<9n
n:aprè	9:mP48
n:are	i5H:DN
n:area	LLHOGb
n:arequipa	@F@LEj
n:around	67ID-r
n:arrear	FBDH<a
n:arriv	L@1A,v
n:arriva	SC_F<J
n:arrival	3;0DfC
n:arrive	B6T<Aa
n:arrivo	?B@IcC
n:arrivée	@@5GaG
n:arrêté	DJ;GEi
n:as	,TUDDc
n:ascensor	aGGIFD
n:asked	RF2E6_
n:assessment	DE5HSa
n:assurance	BE>FBg
n:at	I=@ADp
n:attend	UKDG9a
n:attendu	kFGJJ6
n:attestation	?IaNKK
n:attiva	JKbJDF
n:au	I?XJHV
n:auction	3I=L=u
n:auf	C2e88P
n:aufnahme	MMBOLc
n:auftrag	JL>NHd
n:aus	,;_FG^
n:ausgabe	<;7KCo
n:ausgeführt	=E>MHl
n:ausgestellt	AFIJ=p
n:ausgleich	^^DB<8
n:australia	BMOK>c
n:austritt	AFK^<P
n:auszahlung	)9<G<z
n:auto	MaDb@<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	5k@FF<
n:aux	CQTF?R
n:available	6AU@>^
n:avant	Y+L]X;
n:avec	>D]E;W
n:avenue	JMKOBe
n:avez	aFKGa0
n:avis	=9BAAq
n:avise	=L@Jc?
n:aviso	EH?QEc
n:avoir	>JIMLf
n:avviso	9<6BAp
n:award	YAJE3S
n:away	O2L<E]
n:año	ZH[8GF
n:b	C3^?FT
n:baby	EC9H/m
n:back	D;?>aY
n:baja	2B[d-C
n:balance	QHIH<^
n:bancaire	WN@H@Y
n:banco	Ma6@UB
n:bancomat	CJKNMb
n:bancontact	;W@IBa
n:bank	Oi(BJN
n:bar	-E=ITl
n:bath	=KaL@T
n:be	HTY=DW
n:bedingungen	KI9GFj
n:bedrag	aL8B;T
n:before	B9UCWW
n:befristet	<EW>3T
n:began	4C,F@|
n:begin	;@"DUi
n:beginn	H7.COa
n:beginnt	DG4G:t
n:begint	A@=FeD
n:begleichen	pFIHD5
n:behandel	@DGMHh
n:behandlung	;I?LGo
n:bei	a?RBV<
n:beim	Q[?E8]
n:being	I<[A7U
n:beitrag	7_@H>]
n:beitragsrechnung	=?DHFd
n:bellinzona	SH=LD^
n:below	KZ@HVL
n:benefit	O?aICK
n:bereit	>AKE?f
n:bescheid	PG>G=i
n:besteld	DDCNDm
n:bestell	FBEJBe
n:bestellen	<F:7ZY
n:bestellt	KA:H;d
n:betaal	uGI?<.
n:betaald	S<L?6W
n:betaaldatum	RM9==S
n:betaaltermijn	W9>FGO
n:betal	Yc';/@
n:betalen	T84<4X
n:betrag	X_<;8C
n:betriebsferien	FM=JDf
n:betriebskostenabrechnung	FJ@MEi
n:between	6F>JIq
n:beurt	4;=I]M
n:beyond	?MfID=
n:bezahlt	35EGBv
n:bezwaar	7LB?VW
n:bien	]=;G>Q
n:bijdrage	e>BGEA
n:bike	XE>J:Z
n:bill	M;JF<g
n:bin	@EHL^I
n:binnen	Z<<@^@
n:birth	JMHNLe
n:bis	N7SSWH
n:biscuit	9AIJCo
n:bisher	KL9KJg
n:bitte	gAITT"
n:bizum	kKC?88
n:bleibt	8IIB4i
n:blijft	W@&?7d
n:bloccato	>F7F=p
n:block	BM:L_N
n:blood	<D;BWT
n:board	9@4Fa^
n:boat	GNENHf
n:boiler	N;PDSP
n:bon	;D_J:Q
n:bond	CAaF:R
n:bonifico	T*:>8[
n:book	:=W?Fa
n:booster	3;5FcY
n:born	DIAJFn
n:both	^I=IOQ
n:bought	9=5F:}
n:box	C3P>Ce
n:boxe	:D@I^Q
n:boîte	MC;DZW
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	NGH>eE
n:brest	KKCMFb
n:brief	BC5OTa
n:bring	QD<AHY
n:brought	<CHJ[U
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
n:calendar	aG8K[>
n:calendario	VdGIC3
n:call	M5DPOV
n:calle	GHFK@g
n:came	ND7I<g
n:camp	1B6ChB
n:can	K=17^a
n:can't	9HkJ:G
n:canada	I>];6R
n:cancel	2A"qSF
n:cancelado	UB27@e
n:cancell	*7FZId
n:cancellation	8D6VUT
n:canone	R^6E6N
n:car	C=[B9W
n:care	CD^E4U
n:carga	<a=ICP
n:cargo	J[1V;H
n:carnaval	JJINDa
n:carnevale	EI>JQX
n:carol	CMFF?d
n:carri	5;KC6_
n:carta	<l^<80
n:carte	PZ.<S^
n:casa	5J>@_]
n:case	MCGeLG
n:cash	YA:DON
n:cashier	CLCL<l
n:ce	Ha^8H>
n:ceas	@DnHB4
n:cease	>AhK?<
n:centrale	@C_A5Q
n:centre	8KXEMU
n:centro	EG?IaQ
n:ceremony	=J@MUW
n:cerrada	CLDKBf
n:cerrado	?F=I=k
n:certificate	>AM@VX
n:cesserà	AE]G>J
n:chang	P@DH.b
n:change	+;X=UU
n:chaque	?;8@Tj
n:charg	Kd#>=Q
n:charge	CJB6Lj
n:chat	=DAE[a
n:che	)XR<RP
n:check	^Da<JA
n:chez	:>VRWK
n:chf	j0-E3H
n:chi	VJ>E6a
n:chiusa	?K:H;o
n:chiuso	@H;G=q
n:chiusura	GKEMHa
n:christma	FB6B1j
n:chèque	O7DH@c
n:ci	S>IN[D
n:cierra	O5b>6K
n:cierre	_D9LBM
n:cita	:?AGaS
n:civil	DK_M?F
n:claim	LY7@SU
n:clas	09]:TI
n:class	=J?L?p
n:classe	KNLN9g
n:clean	9AJK9k
n:clear	c=-@;T
n:clerk	]LGL?L
n:client	aB6[8J
n:cliente	[CE[8K
n:clinic	3EEEZV
n:clos	T9WAGS
n:close	A7Uha5
n:cloud	BGYD>S
n:club	O=WILP
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	JB9CT[
n:cobro	[LDF=J
n:code	G@R7PS
n:collect	]c">IC
n:collecte	BIFM?i
n:collection	aMIE>G
n:com	b@U;2I
n:come	OIJ3=]
n:coming	U9/D+^
n:commenc	6B5G>w
n:commence	DI1IX^
n:commencement	DF?K9r
n:commission	AI@ICd
n:committee	WG;J5Y
n:como	X?Fh2=
n:company	7aTKCH
n:complaint	@I@I;k
n:complet	0AcH7P
n:complete	9KWHPS
n:completion	WC8IAT
n:compra	6?XA:^
n:compte	Q^1a9<
n:compter	K85F;t
n:compteur	FF@AUa
n:comune	>C6H2o
n:concedida	7@BLGk
n:concepto	ADJKKg
n:concert	IC7HM]
n:conclud	9EsE=2
n:conclude	BElGB7
n:concluye	E>fHB=
n:confirm	NI7HcG
n:confirmation	;D?D<j
n:congé	CL9?<j
n:conseil	KOLO7h
n:consommation	HKGOMd
n:constaté	@NLNCf
n:consumi	AHBNIl
n:consumo	D>COKk
n:conto	<f2;0P
n:contract	,BQE8c
n:contrat	/=a4>Q
n:contrato	Q:>PMc
n:contratto	::SM;Y
n:contribution	NH8G<a
n:controllo	D7;@hB
n:contrôle	=AQJYS
n:copertura	@Gh??>
n:copy	6GQGCe
n:correct	<IHMHe
n:corso	N8d;,E
n:corte	MC?H<h
n:cosa	_bEEE.
n:cost	GH;HYX
n:cottage	AK<MIk
n:council	@EPG;b
n:count	<B8DSe
n:counter	V;KDPO
n:county	JL?M@f
n:coupon	RC4?/p
n:coupure	MJBE;f
n:cour	4>N=Bi
n:courrier	FEGKJg
n:cours	?LFL[R
n:course	6C>I3u
n:court	O<M;RS
n:couverture	CEaI=E
n:cover	G?VA<Y
n:coverage	4ARBFY
n:credit	C:VE2c
n:cros	AMGMKd
n:cross	CJIMFc
n:crouch	JKDNId
n:crown	4C9JfC
n:crédit	GDKKHc
n:cs	CMDMIf
n:cubierta	;FfB:B
n:cuenta	Ma.@3T
n:cumple	HGhDH>
n:cuota	LH<GB_
n:current	L;VCPP
n:curso	=EeF7G
n:customer	GJ:MIi
n:cut	jG8G6K
n:cycle	=;;HGm
n:d	.>VC9^
n:d'effet	GH<LFl
n:d'envoi	=IDI@i
n:d'expiration	?F[KJI
n:d'hiver	=EWI;W
n:d'ici	h)>XU7
n:d'inverno	=EKKdA
n:d'un	Z?>HaO
n:d'échéance	W[PIF=
n:da	:NQOcC
n:dag	B7^)NR
n:dagteken	>F@LCs
n:dal	=TBFFc
n:dall	BJ@G;j
n:dalla	7VAIIa
n:dalle	AEDFFg
n:dan	=PAOe>
n:dance	BGBICf
n:dankend	F@ILL^
n:dans	VBFX8R
n:dass	PM;GCc
n:dat	VK:ZKL
n:data	Ec=?:V
n:dated	PD;F?l
n:datum	E/@:]Z
n:dauert	CJfD=I
n:day	TFKE4[
n:days	W7X66R
n:dd	TG>M?a
n:deadline	Q2*Kl;
n:deal	2@bEBP
n:dear	b?EDCE
n:debe	aAX;4L
n:debit	Uc&=?F
n:decision	3I>ANi
n:declan	@H=>M_
n:declaration	<DTEaO
n:decorrenza	7=bA2K
n:deduction	v9:F9/
n:deel	Zd:I<0
n:deine	JM==Hj
n:del	ADLHOa
n:delinquent	h;1GAE
n:deliver	BE4E]S
n:deliveri	AL>KAg
n:delivery	R=QB=X
n:della	8?QE>a
n:dem	TVS2FO
n:demand	UF?H?V
n:depart	>K<LXQ
n:departure	AD;KOa
n:deposit	RH7CQX
n:depot	TM=KO[
n:depui	K@/B2u
n:depósito	28eF<S
n:dernier	59GZ(h
n:dernière	<WcH==
n:derrama	e^6IE.
n:derzeit	KEgEGE
n:des	U7>CI[
n:description	K@KKJ_
n:desde	7L.?<~
n:detail	(B_EcI
n:deuxième	NECMCb
n:devi	EI=KRe
n:devuelto	<JJNJh
n:deze	aGS?T9
n:di	KG?R]L
n:dica	9HOLWK
n:dicht	DJ:G5o
n:did	.K7JDw
n:die	BD4KLk
n:died	FKGLEa
n:dienst	FJFMCh
n:dienstag	8>8@j<
n:dies	D;mZ:7
n:diese	PCTO_>
n:diesmal	;YD[HG
n:dimanche	@HDLZP
n:dinner	GG=FXR
n:dinsdag	IF:Bn9
n:direct	.X4?V]
n:disappear	8>aIaA
n:discharg	_G4F:a
n:discharge	YG5I3Y
n:disconnect	5EgMJA
n:disdetta	<ABk=I
n:district	5IAF6n
n:dit	dGY8E<
n:do	i&N7L;
n:dob	<D8J=~
n:document	?J@KW]
n:documento	<L?DaR
n:doe	KC=eT8
n:doen	DS?AIZ
n:dom	FHBKDb
n:domain	5CX:Ca
n:domiciliër	3c7A:M
n:donc	;FM_QD
n:donderdag	W<8CaC
n:done	C=I@S_
n:door	BV%NHg
n:dopo	V=1BaN
n:dort	?KEGaQ
n:dos	bR?HW<
n:dose	&50CeY
n:dossier	EK?NGe
n:down	=<YAKV
n:dr	F?7GaP
n:draft	WV6C=R
n:draw	+C9H2~
n:drei	MCGABa
n:driv	2I8EdT
n:drive	3E[DMM
n:droit	>DXB:V
n:drop	Q:=?cG
n:dropp	<K;MFr
n:dt	a:5E4S
n:du	;RGEGl
n:due	X?D@aF
n:dues	=^AK?S
n:dura	AMf?<G
n:durata	LKfLD>
n:dès	9>VD<_
n:débit	Cc8EBM
n:débité	:kBJI7
n:début	@@?F>h
n:décompte	JJGNKb
n:délai	a9GY0D
n:délivré	DI3LEr
n:délivrée	HGBMFc
n:départ	@G2J^R
n:dépôt	BY7J@Y
n:día	aH5VX@
n:días	O>a?;H
n:dû	FX>F7S
n:dürfen	TE=@^8
n:e	b>ZCE?
n:each	Y[3D<J
n:early	EG1JBo
n:earn	:IaIBH
n:easter	;LBJU^
n:edition	>EHMFl
n:ee	;JEG=h
n:een	7AE<5s
n:eerst	<XJGA]
n:efectivo	CIDMHa
n:efecto	]9>>0W
n:effect	.A_B2T
n:effective	M=IB9_
n:eft	DICJAd
n:ein	O^QXQ/
n:eindafreken	CE>MFh
n:einddatum	89v@7/
n:einde	DFoBB4
n:eindigt	H1Z=8P
n:eine	ZHU?=L
n:einen	_@]C:G
n:eingang	P>9TRP
n:einkommensteuer	KLIMMa
n:einlösbar	9D^>RF
n:einschließlich	YAE_N7
n:eintritt	BG?MFl
n:einzahlung	R:FHGU
n:electric	aJGM@R
n:electricity	1?ZCPT
n:elle	YNgIG7
n:em	5>XFEW
n:email	=H:XO]
n:emergency	DMFLHe
n:emessa	EEFK>k
n:emesso	@CCLAe
n:emisión	3@VG<Z
n:emissione	=>UJ<]
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	AD>I^N
n:employer	CMEOLe
n:employment	EJDKDf
n:empty	DG*@Ne
n:en	F<MKQ]
n:encaissé	7HLONj
n:enclos	@MIKK]
n:end	E@TF=Y
n:ende	L6N>2Y
n:ended	)@1B=z
n:endet	C6bZ)@
n:ending	RIg=;B
n:ends	)<qC5G
n:energie	KKELJa
n:engineer	5A<JZU
n:enter	DHQF>a
n:entrada	@B<GaF
n:entre	@EEJ2s
n:entrega	9A6FUZ
n:entregado	CGDNAj
n:entretien	@BTEaE
n:entrichten	mGEIE2
n:entro	d-A]^1
n:entry	[GQF8M
n:entré	KLIOJa
n:envelope	dGFIM>
n:envoyé	CIBJ;j
n:er	^>0M1Z
n:era	3>;J?t
n:erfolgt	9WAJHd
n:erhalten	+9CHEu
n:erinnerung	DFGHFa
n:erlischt	:Ala=,
n:erstellt	?H>MAk
n:erstmal	=bd3F9
n:erwarten	lAAJY/
n:esce	CE=J;n
n:escrito	HH7QSW
n:eseguito	:;4IaQ
n:est	a,V.AW
n:estar	aE6D:O
n:estimat	9AEGNb
n:estimate	1I7G>s
n:estratto	GDDIHc
n:está	ZHUF@P
n:et	PIG@US
n:eu	FJ<MDh
n:eur	aU4A2K
n:euro	X='<"j
n:even	WA09J_
n:event	RJ=K[I
n:every	EA4F]Y
n:everyth	7L@G@i
n:ex	ELGHHa
n:exam	+@5EaX
n:examen	8D;CYS
n:examination	0D6Ja^
n:example	>@hN7?
n:exchang	@G<KCi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	lL8E>8
n:exp	*1p:/>
n:expect	a9HD)Q
n:expedición	ILEMGf
n:expir	-7g@6O
n:expiration	-6gA7F
n:expire	;2g?Y;
n:expiry	,=mB>A
n:extend	>Kd=FG
n:extra	L;9GUY
n:eye	BI;MWY
n:f	E:LEVZ
n:fa	aIGLAC
n:factura	R0<BQZ
n:facturado	EGGNKh
n:facture	DQDIGc
n:factuur	M:>IEb
n:factuurdatum	P<AF@a
n:fair	;KJMYS
n:faire	dIFPD?
n:fait	<>*D-}
n:fakturadatum	;G@JBm
n:fall	c6@<-K
n:famiglia	:EELDk
n:family	:EHLFj
n:far	>JfJCJ
n:fare	7GOC]_
n:farm	9HIGBk
n:faro	IJCLAc
n:fase	EKFNHf
n:fattura	)T5F@o
n:fatura	-FEICr
n:february	eGPI@<
n:fee	[10=>U
n:fees	k:1D;=
n:fell	EJALBa
n:fenna	DDaD?C
n:ferme	ZF<IAY
n:fermeture	LMFOFc
n:fermé	HI5KBt
n:fermée	BG>L>o
n:fest	a>[G<<
n:fetch	GDYEbB
n:fibre	DLLOJa
n:field	?IKJ^K
n:file	MS:<ST
n:filed	9J1HaX
n:fill	S>:L:]
n:fin	T3UA.N
n:final	[IQ;+K
n:finale	?E9HQZ
n:finaliza	CHlGH5
n:financial	>LTLEY
n:fine	]:T=DF
n:finisce	;Qs@4/
n:finish	':p<"Q
n:finit	@>t?<-
n:fino	R6TVIG
n:fire	>J_K7L
n:firma	g>OB1?
n:firmado	9F?=cO
n:firmato	9D>B]T
n:first	YY6?LM
n:fissata	@BFCeG
n:fitt	G@3G4p
n:five	WIKD>S
n:fix	XL]D9@
n:fixed	??TCOU
n:flat	;CSFTT
n:flight	=J:M;u
n:flue	AKHOJg
n:fly	3AU?ZS
n:flying	YE;J<U
n:follow	O_1F0U
n:food	:GCM@j
n:force	3B_C3P
n:form	P>'T]G
n:formule	C>AY9a
n:forward	7DAGZd
n:four	@FU@,i
n:fr	C[3>bD
n:fra	BICK@f
n:frai	1CNPcH
n:fram	>FaK@D
n:frame	ELmG?6
n:frau	@G:K6t
n:free	<3O2Fc
n:freitag	WC4]VA
n:fri	W8+H_B
n:friday	V:aPQA
n:frist	a<*3+[
n:from	?SCEFi
n:front	VI=HYI
n:frost	[@8J;V
n:frühesten	?d=EEV
n:fue	<;:E@p
n:full	R<MCVQ
n:fund	TBR@*Z
n:funeral	<HAJ:l
n:further	ZG8LKR
n:fällig	WaZ=B6
n:fälligkeit	ZMO;)J
n:fälligkeiten	y0@C2.
n:fälligkeitstag	R>?HAV
n:fête	ZKMM@a
n:für	]-#TZM
n:g	8G0KCt
n:gaat	Bh":3^
n:garage	b<XDN>
n:garanti	8@Y6SP
n:garantie	@T[A=I
n:garanzia	;GrE=-
n:garden	7II?5f
n:gas	JB<FWX
n:gate	EAVH3a
n:gave	QJ?G@X
n:geb	BE/KC~
n:geboren	FFDHFe
n:gebühren	W7JGJO
n:geen	]8DG@Q
n:geht	<7lW.>
n:gekauft	BE?JFg
n:geld	fH"+?R
n:geldig	<CL>6a
n:geldt	7GJAVT
n:geliefert	<F;KBq
n:gemeente	?G<J9k
n:generat	AJDF=i
n:gennaio	WU@IAI
n:geplaatst	DE=D@l
n:geschlossen	<HfB2B
n:geschrieben	@KCMHc
n:gesendet	GG?G=j
n:gesloten	FG<I:q
n:gestione	HL>LDe
n:get	K>];KN
n:gets	eNG?Q=
n:gewesen	7<@LGl
n:gibt	<I?FLj
n:gift	RF=H?Y
n:gilt	P=d-)O
n:ging	;?AKBk
n:giorni	N8WE;Q
n:giovedì	P?9P_C
n:give	aEAQ0M
n:given	WC)U%f
n:già	3<?E1v
n:go	i.L=#S
n:goes	XZY<-B
n:going	MGPK@U
n:gold	IH@IAd
n:gone	*AaB4Z
n:good	A8b>;N
n:got	SE4EPX
n:graag	gA9=Y+
n:grace	lE=[>-
n:grant	OBBC9c
n:grati	2;>1Zj
n:gratuita	=I2;fT
n:green	9JKFXR
n:gros	8JAMJh
n:grundsteuer	e;=HCF
n:gst	;DDDDi
n:guarante	:FjG=;
n:guest	DMBH=g
n:guthaben	AFFIKc
n:gutschrift	AJHMGc
n:gym	>[iKF:
n:générale	:D>EZM
n:gültig	AEVB:Y
n:h	QB]F(R
n:ha	bD_H=8
n:haben	T6,1T_
n:had	D[3KA_
n:half	_R)BWH
n:hall	3AOCQ_
n:halv	Y=LMKN
n:hamburg	GJ?L=k
n:hammer	DI?NFi
n:hand	M@9ZRW
n:happen	g[:D@:
n:harbour	:@KY8b
n:hasn't	VH?[6T
n:hasta	X.S[O@
n:hat	7?PE0n
n:have	dBTNB=
n:haven't	UHQMT@
n:health	5a<ChI
n:hear	O?.SZN
n:heard	cI>KAW
n:hebben	8<<@Yf
n:hebt	??5BRa
n:hecho	>EDKEg
n:heeft	@DFHCe
n:held	c='F#V
n:hem	4A9B^W
n:her	T>4<VY
n:here	WEZ@FL
n:herinner	7?DL>o
n:herr	@KCLWW
n:het	gHEBPC
n:heuer	[B_D@?
n:hij	CHFG7k
n:him	>E;BX^
n:hire	K>aA6J
n:his	V[+>UP
n:history	6>FK;l
n:hoekstra	FJKNNa
n:hof	CI[??U
n:hold	Y:T9JM
n:holiday	N>RD5Y
n:home	C@:=Ya
n:honour	XIVJ=E
n:hot	@GWE@S
n:hotel	BA:GXV
n:hour	DH>HJk
n:house	XERE:N
n:hp	JL?MNb
n:hrs	>FQIaO
n:huidige	KIaJHB
n:hut	?LXMaA
n:huur	<:>G?n
n:hygienist	>H>LUR
n:i	BQYB4X
n:i'm	4JAJ?q
n:ice	?LQI9a
n:ich	T:N>@[
n:id	8=_Ce=
n:ideal	ACKLEg
n:if	L=B6aW
n:ignore	4KCKGk
n:ihn	_US8F:
n:ihnen	A:D8Rc
n:ihr	E7SFEa
n:ihre	5MQLQZ
n:ihrem	U[?IU=
n:ihren	4F[XW@
n:ihrer	EA9BZR
n:ii	a;6J:M
n:im	HRG:^R
n:importe	a<?A:R
n:importo	Ka<DCI
n:in	D@<EWg
n:incasso	5S>GCZ
n:includ	VBT[M@
n:income	6GEGaa
n:increase	8FKMMk
n:ingang	>FBG?m
n:ingangsdatum	EB9JBo
n:ingreso	Z??GFP
n:inicio	2?@ETa
n:inizio	DF6G:t
n:inleveren	9F^5c0
n:inspect	7D[D4W
n:inspection	5;JBSZ
n:install	69;H@o
n:instalment	eC5D@J
n:instead	CNINId
n:insur	<GLE<a
n:insurance	0>J8>j
n:interest	M9SGAW
n:internet	BIWH<a
n:interview	@J6HaK
n:into	19OI=l
n:intérêt	6TJKHY
n:inv	;HGLJl
n:inventario	FL>IXS
n:invierno	AN9I;k
n:invoice	MA;IDf
n:isn't	RJS8@T
n:issu	/G8IA~
n:issue	NCQF8Z
n:ist	J1X8eE
n:it	a@JEFQ
n:it's	^9i=;7
n:its	N<W?EL
n:itself	RZ3?:U
n:iva	;c]KI7
n:jaar	<9a1.U
n:jaarnota	FI=KCg
n:jab	=G;GZ_
n:jahr	PSN:AP
n:jahre	?I]G?M
n:jahreshauptversammlung	@D7C^R
n:jan	RG<LFV
n:january	MWDJ>U
n:je	KY3CZS
n:jetzt	9YN:7Y
n:jeudi	?GAHaJ
n:join	2H4D8|
n:joint	OGR?[H
n:jour	K<UPUF
n:journey	>I]I7X
n:judg	BLDNDf
n:judgment	DLLOMa
n:juev	AEAJdI
n:jullie	IH:HQ^
n:jun	gD<FA>
n:junta	@98EbU
n:jusqu'au	G.SYDR
n:just	NR/KVU
n:k	V=XG>J
n:kan	P=8SaC
n:kann	AK?7^[
n:karte	937GDw
n:kassa	[GPDS<
n:kassel	IICKGc
n:kaufdatum	AI:MDo
n:keep	U3B<MX
n:keer	WO@D7_
n:key	[C^AK8
n:keys	?GdLQ@
n:kg	3@;IAq
n:kids	JLCL>a
n:kindly	_KG@a2
n:kitchen	WAW?UC
n:klaar	;]:>8a
n:klasse	=H>LAm
n:km	;JAJ?p
n:know	0FWXa%
n:kom	^FBDX;
n:kommt	,J+?ZY
n:komt	W62AWP
n:konto	^N6S8F
n:kontoauszug	DJHMJc
n:kontostand	?CBK<p
n:kr	[H;JAJ
n:krijgt	;A>?5q
n:ksh	hA<K:?
n:kundennummer	ELINJd
n:kunt	9H^3FX
n:kwh	5=kGGC
n:können	>KHDaS
n:kündbar	7:Bp3*
n:kündigen	<K3g@S
n:kündigung	;EGj6B
n:kündigungstermin	DGTZG=
n:kč	cEAJ?A
n:l	A9?ERa
n:l'abbonamento	?BVRGP
n:l'agence	AC?X[F
n:l'année	ZBA>6V
n:l'assemblea	JMKMaA
n:l'échéance	SY_AH9
n:l'étude	gBJK>>
n:la	YS9KIV
n:laat	:EYPa)
n:laatst	6E?]6]
n:laatste	O*XX@K
n:labour	?GmH:>
n:lady	SL;KEX
n:land	RE6E^H
n:landlord	_D<C;R
n:laps	/@bB:L
n:lapse	1F^G?M
n:larkmobile	EA?JCq
n:las	H>OBNW
n:last	H<P;5h
n:lastschrift	9XDHCU
n:late	N6JC,^
n:latest	hBG2L?
n:laufende	@H_68L
n:laufzeit	<A]/6U
n:lausanne	IJELGc
n:laut	>IFLGe
n:lavori	DLCGJc
n:lavoro	BHEL@i
n:league	=JDKAg
n:lease	=6L8P]
n:least	aGKF<P
n:leav	LMD2QY
n:leave	@<GS"q
n:lectura	<BBL6n
n:left	+:aF'_
n:leistung	>CJKDi
n:leistungsdatum	5ECKDk
n:lena	G@_H@Y
n:les	DR@.RY
n:lessen	:KHNBi
n:lesson	C5T=aO
n:let	GISO[2
n:letter	R>3<Fa
n:lettura	AG?IRX
n:letzte	GX15%f
n:letzter	O.[E)O
n:lever	;G8GSY
n:ley	CD5CAq
n:li	MFA?ZS
n:library	OFUI]?
n:licence	BFbDCJ
n:licens	<GR@LV
n:liefst	PKDAj2
n:liegt	9ITY1T
n:lieu	<Q8EXT
n:lift	IAUE2_
n:ligne	3F;@R[
n:ligt	=D>E:m
n:like	eJ^GU*
n:limit	aC5H:S
n:limite	a9VPBB
n:line	,?S<@a
n:liquidación	JO@NLe
n:list	3AJ8Kc
n:little	<HIL@h
n:live	AK7JBl
n:livré	FIAK?i
n:llega	@GVE:_
n:llegada	HIFNaC
n:loan	W9CCUS
n:local	@?=NaR
n:location	BKeKI>
n:lock	,5d=i4
n:lodg	=>3JXf
n:lodge	WF9HUV
n:loi	HGCLEe
n:look	QC3AVV
n:loopt	J-X42Y
n:looptijd	=DeB:E
n:los	T9>=K_
n:loss	>MHMFf
n:lost	;FaHDK
n:lot	[H;J;Y
n:low	BK=NCf
n:lundi	?I;[5e
n:lune	DBICbF
n:lunedì	EE;AYO
n:lyon	GJENHf
n:längsten	ZCV=6T
n:läuft	8Kb58J
n:lì	HICNIf
n:límite	V;UV@H
n:m	K:^RQ@
n:ma	T?-L]C
n:maak	i@??T4
n:maandag	AE9ZQU
n:maanden	=2VE?[
n:machine	@GJIG_
n:made	6A-?Rz
n:maestra	RK>C]:
n:mahnung	@A@I?h
n:mail	"9Z=Kf
n:main	@A_[<?
n:mairie	^IHH9a
n:make	a>OAAK
n:maken	>BFE9m
n:mal	9X;[BP
n:man	PH9DRU
n:management	RC9DMT
n:manager	A;5=El
n:mandat	8eX@:>
n:manutenzione	FKBL/o
n:mar	N@=I@^
n:mardi	2</AhD
n:mart	E<2?aR
n:martedì	W>S@Z@
n:match	2E:KW^
n:matur	S=gB8=
n:maturity	B<s=33
n:may	FIaE9W
n:me	[?1RLO
n:mean	[@=G]9
n:medical	?GEHNa
n:medien	:==K^X
n:meet	O?8EBe
n:member	FXI8IX
n:membership	2=a7?V
n:meno	9:=A@p
n:mensualité	JV>C?R
n:menu	<I6K7v
n:mercoledì	P?9T[H
n:mercredi	:CKHdL
n:mese	=HNC9a
n:mesi	A:]6;[
n:met	N<XS@P
n:meter	:BOF<g
n:meterstand	6A:CbH
n:mi	<<34X]
n:mid	JO=OIg
n:midnight	TD]D7J
n:mietbeginn	T?4BAf
n:miete	Yg:B59
n:mietzeit	;KWI?Q
n:mindestlaufzeit	9<a<;N
n:mine	?MGLf?
n:minimum	LCeIFE
n:minut	:F=I?m
n:mir	pC5V66
n:mise	<HBJCl
n:miss	UB2DQV
n:mit	<eU8UA
n:mitgliedschaft	JKa>GQ
n:mittwoch	Y@5R^A
n:miércol	=D:Ti<
n:mme	G0XF=R
n:mo	:A;aQS
n:mobile	>MYMKV
n:moet	^66Od,
n:moeten	D;8ZRT
n:mois	@UU/TQ
n:mon	U:,7mD
n:monat	aZQDK7
n:monate	?AbZ@>
n:monaten	HLiDL9
n:monday	ZH6FOS
n:money	r@=5-D
n:monitor	BImKD7
n:montag	HI@IQS
n:montanari	<FIMGi
n:montant	EmAA7>
n:month	MWC?FZ
n:monthly	bD4D9O
n:moor	TJ=KB]
n:more	6G]CJ_
n:morn	ZH?K@N
n:mortgage	.J[HBY
n:mot	2BjYE=
n:motor	GFOC@Y
n:move	H>QCLU
n:moved	,AEC__
n:movimiento	;CJLKi
n:mr	b<)BMH
n:mrs	;?2ELn
n:ms	[KDM@U
n:mulhearne	@D<LFo
n:mum	AKCELa
n:muss	TA,aPI
n:must	WAW?PJ
n:mutuelle	F>DMLj
n:muy	N;R[9I
n:my	d@0<?a
n:más	^:9YS;
n:möglich	4C0aRZ
n:müssen	F_a9R=
n:n	Sf=E<E
n:na	==Za0N
n:naar	X@4Z6V
n:nac	EJANEf
n:nach	X8;?WQ
n:nacimiento	KLIMKa
n:nada	6cJQ>K
n:name	@?L@gE
n:namely	eMLNG=
n:namur	DH<MEk
n:nant	JNGO>i
n:nata	FGAI?i
n:nato	GHGLBe
n:nd	Qa6F<K
n:need	W3R?DT
n:neemt	?L<E4p
n:nella	FKHM>f
n:net	k74A8>
n:netto	S2>A;Z
n:neue	UA?IMW
n:neuen	:a[DR;
n:neuer	BZEJ<^
n:new	:aM@4Z
n:next	[4d9NA
n:nicht	gR"^.D
n:niet	S3#ZDa
n:nieuwe	7EJZ3^
n:nieuwjaarsborrel	GG>@]L
n:night	I?PAcE
n:nine	>L@KCg
n:niño	BL<IaR
n:no	J@FV<d
n:noch	6Cf1=T
n:nog	E;BXC_
n:noi	MU:Q2a
n:non	a<QY5<
n:normal	T[5J;R
n:nos	4>.R3x
n:not	K;P/I_
n:nota	TZ?F@L
n:note	=ECIaV
n:noth	O<.E/e
n:notic	=HALAh
n:notice	/<-p9e
n:notificato	CE@HCj
n:notre	b>WC8H
n:nous	U:6b=T
n:nouveau	PZ@ICN
n:november	:BLOMh
n:now	_:N?DM
n:nr	?E-MGx
n:nuestra	aFIMFJ
n:nuevo	AD=Ah>
n:number	NA.;fL
n:numero	6;]?,Y
n:nummer	FL9KIe
n:numéro	><UA8W
n:nuova	?@ZH;X
n:nuovo	S?+5Hd
n:nächste	:MJ6YS
n:né	HIEJGd
n:née	IIGLHe
n:o	[@<UMV
n:obermoser	:a9E;L
n:obra	9FTE1a
n:of	CKKDCi
n:off	NNaT8D
n:offence	.G9G@s
n:offer	6D1@Xk
n:offic	AMDNHe
n:office	EA?OX[
n:officer	:IRGcH
n:offre	JJAJCa
n:ohne	^E2DUQ
n:old	HB@D9j
n:oltre	cGHS@B
n:om	CGYG<W
n:once	5HgJRC
n:one	UHQ81a
n:one's	3@LF6l
n:online	X?.KbD
n:only	"AZUJY
n:ons	;@OSOU
n:ontvangen	SO8;?V
n:onze	b;JB9P
n:ook	;;P<@j
n:opgehaald	A<<D<l
n:opgemaakt	7<9H:t
n:opname	ILDNCc
n:opt	<>8IcN
n:opzegg	DLAf@>
n:opzeggen	<ERg.2
n:orchard	NI=KAa
n:order	>XI@5b
n:ordinaria	XA<Fp2
n:ordinarie	l@KLM6
n:ordine	LKILHa
n:ore	5>aX9K
n:original	9C7J@q
n:other	VD0DGZ
n:our	W?OOKO
n:out	CDU;7b
n:outstand	fI@LF<
n:ouvert	HI=G=k
n:over	P-a="V
n:overzicht	I6IMLk
n:owe	VF=J?Y
n:owing	P@KLLW
n:own	=K?GP^
n:owner	OA=J7f
n:p	?<QCdH
n:pack	6HCIT]
n:package	YFgHD6
n:paga	v_@F@'
n:pagabile	e?688G
n:pagada	8@UFA_
n:pagado	J=?EBc
n:pagamento	C_8><U
n:pagar	QX:=@N
n:pagare	cHFZ>:
n:pagata	WD3BA[
n:pagato	O>7C=d
n:page	C?DJaR
n:pago	PJ7A>[
n:pague	dABIIF
n:paid	[CQE@W
n:paie	?_LNMF
n:paiement	aW>@BG
n:panel	8@Be8U
n:panne	FLAHCd
n:paper	:G7H3v
n:papier	>@9K;s
n:par	PZ"[+O
n:para	a5MTPD
n:parish	QJFI5d
n:park	.B=BWb
n:part	d.UQF@
n:parte	9_QC3U
n:partenza	6?;KdI
n:parti	QAQI:U
n:partir	/FGV-l
n:partire	KH3GIq
n:party	?H;A/l
n:parvenir	aE?TAP
n:pas	W;&@)p
n:pasa	=P@EVO
n:pasado	]@:KBT
n:pass	1@U>3_
n:passage	@GCLAm
n:passport	9BEDO_
n:passé	5?KC4j
n:past	_AaE@<
n:patient	?BPFVQ
n:pay	dV=F<L
n:payable	ZO7C?O
n:payer	LZS18R
n:paying	YEJ=RL
n:payment	^Q,C:T
n:paypoint	fIHNJ>
n:payroll	8=BDYk
n:pays	Ia9I<P
n:payé	O=;IBa
n:pedido	FKCM;h
n:penalty	cE;E=E
n:pension	J^FF2T
n:people	5MII:k
n:per	WN=K<Z
n:period	ICIQCc
n:periode	UBRN=L
n:periodo	.ASFBp
n:permanencia	=IlII8
n:person	BD<KJn
n:personal	EICLFb
n:período	XC=HG_
n:peso	>AILJe
n:pet	D@9@Jn
n:petra	kIDH?6
n:phone	CF6GBp
n:photo	NI9IPW
n:piano	T;9I:W
n:pick	88-AcZ
n:pin	FA<K@g
n:pitch	>ITJ@X
n:pièc	8G]Fd3
n:più	H<5^WH
n:plac	)A8E_[
n:place	LAHC;c
n:plann	Aa9<OV
n:play	8ITH;[
n:plaza	@ECJCi
n:plazo	W*O.PN
n:plot	FJdI>C
n:pls	kKFJ>4
n:plus	R@bRR:
n:pm	P?PYZA
n:point	5CJGaU
n:poli	K9ZC?P
n:policy	=>SAA_
n:polizza	J>OF:[
n:poll	=JAJ9i
n:pool	?JWF;Y
n:por	IPL?YR
n:port	FHFK>b
n:portal	:AHSfB
n:porto	YB?C?T
n:pose	VCBJ@Y
n:possible	RA?]RD
n:post	L<+ABj
n:postma	>G@MHg
n:postmark	gB7D7H
n:posé	=BCLIh
n:pour	s*"Ra7
n:practical	HK[L;M
n:praxi	@O?H@h
n:pre	7c?J]=
n:precio	<D9=6q
n:prei	=F5@7p
n:preisgarantie	7B_81P
n:premie	:O<MKc
n:premier	;_GJAN
n:premis	4Hl?<>
n:premium	LO[B@O
n:prend	<DiD?@
n:prepar	6E:H@x
n:present	FSXB<M
n:preventivo	BJ?JDg
n:previou	9E8IDu
n:prevista	>FDJPb
n:previsto	2_3FGg
n:pric	9I6D2u
n:price	MP?@Ba
n:prij	<I;>=m
n:prima	KIEFDb
n:primo	=XUF7T
n:print	N>E>8a
n:printemp	>H;?X_
n:prior	?MT?Ba
n:pris	ILAGLb
n:prise	IHANHg
n:private	GK;HBi
n:prix	:F=CaP
n:pro	ZAYA@D
n:process	@B<LDf
n:prochain	J['9j;
n:prochaine	aE=>C^
n:produc	EEDNJd
n:programmata	JLDM?d
n:promotion	GI?LLd
n:property	ZA7IXW
n:prossima	QJ:CJZ
n:prossimo	,X1:gB
n:prot	IJGOLa
n:protect	8JkD7>
n:protection	B>m[?-
n:prueba	C:H@>d
n:prämie	AHCNLe
n:prélevé	;iILL8
n:prélevée	?cHLLD
n:prélèvement	S^3K3E
n:prévenez	?MDYQD
n:prévu	O[;G>I
n:prévue	?C3CRj
n:próxima	UQJ?VE
n:próximo	AP;Q=b
n:public	=MBNFj
n:publish	CB>MHd
n:puede	LE6cGJ
n:pulizia	=A=ET^
n:pump	XC9IYK
n:pune	ELDMDf
n:purchas	4DLJAh
n:purchase	3CPHBj
n:put	fGND3M
n:può	BKTQa7
n:páguese	r@6:;3
n:période	EH7IHx
n:q	DKFN?h
n:quarter	X50D>Z
n:que	T<OLGV
n:quello	?B7>Zc
n:questionnaire	>J<Cm7
n:qui	YTa6@D
n:quote	b=1B:[
n:r	M<?D0e
n:rabi	06N@eC
n:railcard	IGiK@8
n:rais	5GGKGo
n:ran	AK1KCo
n:rappel	8A7H6u
n:rata	]S5?6L
n:rate	aFP?7G
n:rating	YL>MGP
n:rd	YS6D>P
n:reach	R;SPBR
n:read	*=F?Rh
n:ready	H95D/n
n:rec'd	K>C@A^
n:receipt	1F:EEo
n:receiv	?==SGm
n:receive	PDW:ON
n:reception	^MFYH?
n:rechnungsabschlus	EEDFDd
n:rechnungsdatum	G;AFBd
n:rechnungszeitraum	FLJMJb
n:recibido	>IHMJe
n:recibo	Jr1>;<
n:reconduction	=@2dBP
n:record	T?EE0]
n:redeem	EEL>4b
n:reference	NE;LSZ
n:refresher	9CaD7W
n:refund	,B>GUj
n:reg	FMIM;l
n:register	C64@ga
n:registration	O?^A1K
n:registrato	HG;LFk
n:rehearsal	9G?FaK
n:reiseversicherung	EEV?CQ
n:reken	dS1<.L
n:releas	NG:MFZ
n:relevé	<5;?Lp
n:remain	SAc;G<
n:remi	DF?H=o
n:reminder	.F@J=x
n:remit	fH>I?E
n:ren	;BXGDQ
n:rendez	:JGLj@
n:rendre	N;7@r,
n:rendu	7?DICq
n:renew	QTJE'Z
n:renewal	/O]U,M
n:renouvelle	JKb?L>
n:renovación	/WZU-D
n:rent	aK4=PM
n:rente	8aPHBP
n:renueva	BN4DJd
n:reopen	=H9H=o
n:repa	GLJOMb
n:repair	/EUC3^
n:repayment	m:6B4<
n:replac	7GVH8h
n:reply	0CFELd
n:report	L@>H9o
n:reprend	A@@KBj
n:reprise	9HAJ^M
n:request	EE5I_O
n:requir	U>i?67
n:resident	@EGT<a
n:rest	^6SB.J
n:resta	PD.[4]
n:reste	GF8dPM
n:restmüll	FJINIe
n:result	AI;H<l
n:resumen	DCDLId
n:retail	HMHOLa
n:retir	DK8NAl
n:retirement	AGHNLc
n:retour	@>9FPa
n:return	"@6Ya[
n:rev	:DAK>n
n:revenue	IK@I>a
n:review	+:-@as
n:revisión	AC?HFc
n:reward	:FaLII
n:reçu	I=US?T
n:reçue	:D:[;f
n:rhône	GIFKGh
n:ricevuta	IECKHc
n:ricevuto	EH?LEf
n:richiamo	BHEMCg
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	GH;K@p
n:rimborso	<HHG>g
n:ring	KD4CXV
n:rinnovo	<31b5e
n:road	>CaB>M
n:roll	@H9HaS
n:rond	Q^0;5T
n:roof	3FCISa
n:room	K:-<bS
n:rosenmontag	DKDL2n
n:rota	8K9IOf
n:round	ZC:FNP
n:row	;JXKFR
n:rozeboom	CGBMFk
n:rs	P78F4^
n:run	N8LDQU
n:rundfunkbeitrag	?ZLNEX
n:runs	@LTA8a
n:règlement	X=@?CQ
n:régler	a;AC5N
n:réglez	SJJA?W
n:réglé	B.@FFu
n:réglée	=WJIGR
n:réouverture	FHGL:g
n:résiliation	7>2q><
n:résilier	>JKS9Y
n:résilié	BIBCHd
n:rückgabe	7?3<o<
n:s	.?fAPH
n:s'achève	FErCA.
n:s'arrête	HHcJE@
n:sa	:BQGTV
n:sabato	99H:l;
n:sail	LC[H;J
n:saison	@H@ICf
n:salary	KN9ME[
n:saldare	kECHA9
n:saldata	=C@LIj
n:saldo	S0L@:_
n:sale	2O&DFy
n:salida	8E0I[T
n:same	T[4FWH
n:samedi	MBE@h=
n:sampl	FMAMBd
n:sample	LJHMCc
n:samstag	U?13WR
n:sans	Z?HN^9
n:sarà	K65BX]
n:sat	P9"=eF
n:saturday	ZE;?c=
n:saving	Db4J@Z
n:saw	>H3KBq
n:say	Y=-a]3
n:says	B8aA+Y
n:scade	]NU9Y*
n:scadenza	aNSJ3;
n:scadenze	n5;FE4
n:scadeva	6B:KCn
n:scaduta	4?CMKq
n:scaduto	>H>LAk
n:scala	:C5IdG
n:scale	HKEMFc
n:scan	;E;F[O
n:schedul	Vf3@/>
n:schedule	g6CHb/
n:scheme	>E[IDW
n:schließt	DEm;;5
n:school	L?JP9a
n:schreiben	HL8]=^
n:schrijven	Rd>C;=
n:screen	:JZLe<
n:scritto	9G;<He
n:se	<BW,Db
n:seal	?G^KLD
n:season	%AN9R_
n:second	k:9@(I
n:seconda	O>IM^K
n:secretary	EH6Vc<
n:security	DGSJ=[
n:see	KB?EL^
n:seen	IG8D4m
n:segreteria	RE<TTP
n:seguro	>?8A@n
n:seit	A@2BAw
n:semana	CH9H:o
n:semester	GE<LGb
n:semestre	0;eD>V
n:send	a<S72X
n:sent	4><G5~
n:senza	cL<QV5
n:sera	/fI=LN
n:seront	9=YCTU
n:serv	9G9D8s
n:servic	5FCBIj
n:service	.=WAHd
n:servicio	AA8H?o
n:será	6TM=A_
n:session	P;1BWQ
n:set	^32=CW
n:settl	XB-D2a
n:settle	xE4>/8
n:settlement	o??G?4
n:shall	M:[A>P
n:shar	8K@KaR
n:shed	8AXJTZ
n:sheet	1HDKRn
n:shift	QHYJ:N
n:ship	Z82G>T
n:shop	I:Y;;U
n:shot	>F5KWV
n:should	:?J>.u
n:shout	;K=Yc5
n:show	PC<I1f
n:shut	B>TCIZ
n:si	X?DOLQ
n:sich	7EH6oO
n:side	7L:K@m
n:sie	Y=@TTH
n:sign	;=7JEp
n:signature	7@aCAS
n:signé	9>R9R]
n:sim	UG:DCg
n:sin	X0ROLL
n:since	8F"H?~
n:sind	A<;5Jm
n:singapore	7E>LaG
n:sino	TAeC7:
n:site	bFVI8C
n:six	aB2@eC
n:slip	;CjWG6
n:slot	8I=GVZ
n:smith	RL@MFX
n:sms	?HD^=R
n:so	k48PEG
n:socio	QI@IAc
n:sofa	CIHOIf
n:soit	eAX?S*
n:sola	8a5CFY
n:sold	6H6F0{
n:solde	W3:DBY
n:solicitor	9B>ICj
n:sollecito	?C?M<l
n:solo	>CI;?g
n:some	SL=KK^
n:somit	DHfFDF
n:somme	^2BABM
n:son	e5U;'E
n:sonntag	HG:WXM
n:sono	CHaC>O
n:sort	_K=D:Q
n:souscrit	LJ>JJe
n:specificatie	8BIF?k
n:spedito	BHJJAf
n:spend	2GgADG
n:spent	XBmH5+
n:spese	=L?UXP
n:splatnosti	dE@E;@
n:sportello	FHZ<XC
n:spring	X>;F>V
n:spätesten	Z9@d>H
n:staat	FR082g
n:staff	4I;ENi
n:stamp	fH7F?@
n:stand	E6F;6k
n:standard	EHGHIa
n:start	UD;BN_
n:stata	D?CMGh
n:statement	9DBJFv
n:station	5GHDVa
n:stationnement	BFXI?U
n:stato	?=BI;l
n:statu	9GPHCf
n:stay	(CU>&d
n:stefan	FLaM>K
n:steigt	AEBMHe
n:stellplatz	=KfIE?
n:step	MG?H_K
n:still	c9;TQE
n:stop	E8ma%:
n:stopt	F>p3@6
n:stor	BJBMDi
n:storage	@FADPj
n:storten	pDC?<1
n:street	/D-FRi
n:strom	<L@LCh
n:student	5E4J<t
n:studio	>:LS<_
n:su	SP@8RU
n:sua	@GICWZ
n:submitt	RH=HUQ
n:subs	^HXH>C
n:subscription	PaML7K
n:such	TJ8H@_
n:suivant	:^?JCS
n:sul	SYFE;P
n:sulla	EcUGF9
n:sum	jG@JD?
n:summary	:G@KMh
n:summe	SO>EDP
n:summer	P>.=]V
n:summon	DNCLcJ
n:sun	9>2E]R
n:sunday	]7.QeD
n:suo	FaYA1I
n:supper	9HAIOh
n:supply	AEAJJi
n:sur	XaI?E<
n:surcharge	gMCIG:
n:surgery	]K@I=S
n:suspendu	@L[LIM
n:sweep	AGdLC?
n:swept	AKGMHi
n:switch	39YX>Q
n:sábado	@@:FaL
n:séjour	FCJJf@
n:t	L5NVUK
n:table	HI<L4m
n:tag	-6Ka]D
n:tagen	GI;IFa
n:take	bHC7"X
n:taken	G]?<MZ
n:talk	;HQF9f
n:taller	-D<FPc
n:tank	8H<JWc
n:tard	T?HTWD
n:tardar	[<6ZM@
n:tarde	X5MaL<
n:tardi	I<9^XF
n:tarif	<?VD>^
n:tariff	>CaI?G
n:tarihi	eA5E<A
n:tarjeta	BN4;:h
n:tasker	FIJMGb
n:taux	>IfKI=
n:tax	UISC6N
n:tb	CLaJIQ
n:te	_E@YBK
n:teacher	AL2HV^
n:team	9HPHbD
n:technician	AJ<J5o
n:tegen	n,J8Q;
n:teil	j=<C=:
n:teilbetrag	R/CFBT
n:teilen	M=@TGX
n:telefoontje	AJ__85
n:telephone	9E<D?j
n:tell	4GFaa"
n:tempo	[D+:RQ
n:ten	X8OXPA
n:tenancy	;C;FAm
n:tenant	4ASEL^
n:tenzij	SK=eC6
n:term	:=Y=8b
n:terme	9;oA89
n:termijn	bR@@;F
n:termin	i3":MB
n:termina	J4s:19
n:terminat	6At@66
n:terminate	@GnX<5
n:termine	Z8hBD:
n:terrace	@H>LXS
n:terug	=759lD
n:test	*=DIUe
n:text	9I6QWS
n:th	T;9K3a
n:thank	IDBA<f
n:that	SKQT_:
n:that's	s;U>,*
n:their	GF37;o
n:them	7>Z:_H
n:there	;BWF0d
n:these	V=dML0
n:they	*<fF2K
n:they're	_K[L;?
n:third	PKIL?W
n:this	W>FJCY
n:those	M?CCN[
n:three	c5QF5F
n:through	>/oB"M
n:thru	27i>7G
n:thu	:C6D]W
n:thur	F<N@UQ
n:thursday	X9)SfA
n:ti	SYR;W8
n:ticket	*<T<fF
n:tiendra	GH@LDb
n:tiene	^D>YLO
n:til	8KaKBU
n:tiling	N>9NLZ
n:till	N:Y56W
n:time	bS8N7O
n:timetable	:I4A>p
n:title	GL@K7o
n:to	H@dCTN
n:today	9IOLJe
n:told	CL@ZWN
n:toll	LIBNIb
n:ton	5aEJMV
n:took	?I9K=m
n:top	GXOC4Y
n:tope	g8>]72
n:tot	B9ZIHV
n:total	HVX@?P
n:tout	;EdF=G
n:toute	7GP9O]
n:town	WGDK7X
n:trade	HK@MKc
n:train	;FXG8V
n:transaction	QE=I9a
n:transfer	L:TE8[
n:transferencia	L/7=<b
n:transport	;WBJFZ
n:travaux	CE?LBj
n:travel	PE^@-P
n:treasurer	a@1E2W
n:treatment	9CNK[P
n:trial	9CIC<d
n:trim	FKKNFa
n:trimestre	U7;@UR
n:trip	,<OC-f
n:troi	G5IIHc
n:truste	:NIN?m
n:try	b;:H>M
n:tu	Jh?DXB
n:tue	9D8GeG
n:tues	bC7EXC
n:tuesday	N50OaN
n:tuition	aKONKB
n:turn	:FI@7n
n:tussen	9;:CXa
n:tweede	[P=E5W
n:two	V<Y:SH
n:tx	WL=NJT
n:término	=By;;+
n:u	_.IXDK
n:uhr	;ELD+j
n:uit	<DXSRF
n:uitbetal	9::?9p
n:uiterlijk	c/;YY;
n:uiterste	e+8Z7A
n:ultimo	ZLAG,W
n:um	mFFC:A
n:un	U8CC=c
n:una	^FKY6E
n:under	2AJX:f
n:unica	i?AKH=
n:unit	C:bAGI
n:unles	_J@a;>
n:unpaid	^71E;P
n:uns	AHIbQD
n:unser	;BU<5h
n:unsere	EKKMCb
n:unserer	GJCLCd
n:unterricht	_FAGV@
n:untersuchung	AMHLEg
n:until	9=gACU
n:updat	7EYDA[
n:update	c@3D8^
n:upper	EH@LAi
n:upto	_<ZE7C
n:us	F;C^RV
n:usage	FNBMHf
n:use	=;k0GI
n:used	.?gA4U
n:using	9AbA<R
n:usted	e8;B4X
n:usual	^<@MHW
n:utrecht	GF<KCh
n:uur	@Kh[T.
n:uw	'HMJIc
n:v	1A'E^[
n:va	X:XEY9
n:vacacion	BK>I;j
n:vaccination	3BFDdO
n:valable	3>Y;)X
n:vale	0Ej?R<
n:valeur	9^JKIJ
n:valid	A@TBC[
n:valida	VFjE95
n:valide	BILD@Z
n:validez	EIoID3
n:validity	6>a@4M
n:validità	@Dh>E=
n:validité	?DcEAC
n:valido	:FaB:J
n:valt	;A_CAR
n:valuation	;F:JYS
n:value	0@7FcU
n:valuta	?_5?8Z
n:van	5NOBGd
n:vanaf	+OJ<#s
n:vast	<AZTZF
n:vat	9]@KKP
n:vehicle	@B^K>V
n:vence	aLT:29
n:vencimento	TW5EHK
n:vencimiento	]NR9P<
n:venció	FC8KEj
n:vencía	=BENKj
n:vendredi	N;QXOJ
n:verfällt	3=uH>-
n:verlengd	LA8=Hl
n:verliert	IHhKE6
n:verloopt	66gB6H
n:verlängert	AC:6:l
n:verrà	5aGARJ
n:vers	759GTf
n:versamento	==DJLg
n:versammlung	GI@N9j
n:versato	K<DF<a
n:versement	EB.B0j
n:verser	m9AEB8
n:versicherungsbeginn	DGBI;g
n:versé	K<;J@h
n:vertrag	/@VAMW
n:vertragsbeginn	FB/CGt
n:vertragsende	>:b]95
n:vervaldag	a].90K
n:vervaldatum	UXM:6E
n:vervallen	.;WD8T
n:vervalt	a0^A8A
n:verwachten	g?GHa.
n:verzeker	=:J<Eb
n:verzonden	;D>L<t
n:via	CV3@K^
n:viern	bC6]Z-
n:vigencia	5?KB;d
n:vigente	@HfCA?
n:vigor	6AVE2^
n:vigore	DJAH=e
n:village	<K:KcE
n:virement	U;FDEU
n:visa	AXDB@a
n:visit	J8CBS[
n:visita	=@CBGi
n:visite	=D1FKf
n:void	0AnH:?
n:voldaan	07BIEu
n:voldoen	a7<D?H
n:volgende	YO3=EU
n:voluntario	V?8ED[
n:vom	5A>GF|
n:von	c,Z31T
n:voor	X>6E^J
n:vor	KBQC5b
n:voraussichtlich	9?8I>s
n:vorauszahlungen	y7EEE(
n:vos	a-AE3R
n:votre	4f5SLS
n:voucher	;JNK^N
n:vous	W%IFaK
n:voyage	?B_H<I
n:vr	BAH>N]
n:vrij	BL9C5k
n:vrijdag	R3V@b;
n:vto	h4=KH=
n:vuelve	G@?LFe
n:válida	8Df@>D
n:válido	@La=<L
n:vóór	Q1HOcA
n:wage	LY5H7U
n:wait	aL1HOG
n:walk	<H6I9r
n:want	b94+RJ
n:war	VC6F2b
n:ward	=F:M@n
n:warehouse	CKGNFd
n:warranty	@DZF<K
n:wartung	9C]JSI
n:was	1B0JA~
n:wash	>HYL;_
n:wasser	Z58H<_
n:watch	=FT=8X
n:water	CE6E7t
n:way	HB=K9l
n:we	Pg@BQC
n:we're	EDYE7[
n:website	>A^LWE
n:wed	T:->^J
n:wedd	SD7JWO
n:wednesday	U?/IaM
n:weds	[BCL_@
n:week	H<@=Qb
n:weekend	?K8KCl
n:wel	ULZX87
n:well	7]^J;M
n:wenn	SWE_5C
n:went	7?1JEt
n:werden	M]/@/O
n:were	ED5I=i
n:wertstellung	G>?EBa
n:wet	DI@J@f
n:weten	@HTYO9
n:what	[?AD_C
n:when	a[BADC
n:which	]K:6bH
n:who	DH4QUa
n:wie	U>HMVL
n:wieder	6D8FaO
n:wien	FICM=i
n:wij	FN1KbO
n:wil	FI<^@R
n:will	IHT?A[
n:wind	7IaF?K
n:window	RE<H;Z
n:winter	6F4G1z
n:wird	9^B6;^
n:with	EYQ<GX
n:withdrawal	Wb4?[4
n:within	BA;I3h
n:without	_D;0]L
n:wo	9D7<WY
n:woche	dH>DBE
n:wochen	RLe9@7
n:woensdag	=FNWZD
n:won't	7BNFBh
n:worden	UW<@SL
n:wordt	OV'6?g
n:work	1BT>[R
n:workshop	KL?LIb
n:world	DL?H<f
n:would	;?4?.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	3K:gT4
n:written	Q;'WQa
n:wrote	CKKNMc
n:wurde	9>+E:}
n:wäre	C?4ICn
n:x	>D=MGq
n:year	F;L=7j
n:year's	BSaL;E
n:yearly	;:IFEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FaH4r
n:you're	a>@:GW
n:you've	ZJWIY;
n:your	QVB@LX
n:yourself	fJHJ@C
n:yr	/TeE0C
n:z	QF:JAY
n:za	F@:=_N
n:zaal	JGBKg;
n:zahlbar	UV7=;P
n:zahlen	hC;C>C
n:zahlung	M:==9a
n:zahlungsfrist	_=FKJF
n:zahlungsziel	c+6?8E
n:zaragoza	@E<L<n
n:zaterdag	T<87g=
n:ze	BDa<Y:
n:zeggen	BE?g<<
n:zeit	8K[I@O
n:zeitraum	7G4HC~
n:zelf	S@TBe4
n:ziehen	UaDG=:
n:zijn	Q9*VLZ
n:zimmer	BIINFf
n:zinsen	@L@H>g
n:zo	D?EAQX
n:zondag	7AGah3
n:zone	5HHJ=h
n:zu	d9J@2J
n:zur	=8Y=XH
n:zurück	aCIM<K
n:zwar	]UBY4H
n:zwei	aGYIK>
n:zwischen	INEIHd
n:zähler	HIFMBe
n:zählerstand	DK9?gK
n:{x}	PDhEDN
n:¤	fH@C>U
n:ª	Y8=J;Z
n:º	a]2E4<
n:à	DKdOU>
n:ça	bHTED>
n:è	AGT0fF
n:échue	>9AIGo
n:échéance	URT;7G
n:édité	=>:HBm
n:émis	DJFNIi
n:émise	<FCMGp
n:énergie	GHDKGj
n:établi	HIKMBc
n:était	5H=KFn
n:été	?96TCo
n:être	<FDZ9]
n:última	:@K90j
n:último	CQ29<j
n:über	ABdG>@
n:übergabe	8D=J<o
n:überweisen	T9BB?Y
n:überweisung	H>>=4e
n:überwiesen	7<AKKn
n:übrigen	8?SDZN
n:त	eGBID>
n:थ	eGBID>
p:!	79F5[m
p:%	KMZ:?V
p:;	LU;8]Q
p:?	"8C~a7
p:a	?PNQRT
p:aalst	?HZH8M
p:aan	EJ[a@R
p:aangetekend	FFc?9N
p:aangifte	K;MDaK
p:aankoop	>HeC^2
p:aanman	;B?M[Y
p:aanslagbiljet	BLGMIi
p:ab	7UIRcD
p:abbiamo	[A6?Ia
p:abbonamento	4ZL_KH
p:abbuchen	bCILAN
p:abbuchung	27<TbD
p:aber	a?O9WG
p:abgabeart	@H=MEm
p:abgebucht	4aK@a>
p:abgeholt	HDZI@S
p:abgelesen	>J>HTa
p:abgerechnet	aK8B-V
p:ablauf	;@JQJZ
p:able	K[@M_>
p:abo	::<VaL
p:abonado	GElC6=
p:abonar	m:BI@7
p:abone	[=4FPV
p:abonnement	M]8r'H
p:abono	1ZPB]J
p:about	(FQAoI
p:abrechnung	]@DME_
p:abroad	2M[K^U
p:abschlag	Sa7E>H
p:abschläge	V[@JDE
p:academic	aD;G@K
p:acc	EhHM?<
p:accept	U::="m
p:accepté	_FIHa9
p:acces	>KAM]Q
p:acceso	=DcE?N
p:accident	<C@G:q
p:accolta	TA@K@W
p:acconto	[ECD[9
p:accord	aNZLK=
p:account	WH>HJW
p:achebe	GK;LWW
p:acht	0@P@Ge
p:achter	SY@J2U
p:achterstand	d;MJ=L
p:acorn	bI?L?L
p:act	RLDK@a
p:acta	@CCL;k
p:acte	ABaG=S
p:action	?S:W9f
p:activa	H]=NNX
p:actual	Ye5<AP
p:ad	IBbB@F
p:ada	;InKI8
p:add	aH=KSO
p:addebiteremo	DGGZa8
p:addebito	DQEO+d
p:added	W:9aRK
p:additional	aTGMJ>
p:addres	<>T>Ic
p:adeyemi	@PGJaT
p:adjust	<E9JUf
p:admin	c=HLCE
p:administration	CELMJa
p:admission	PH3I'l
p:adre	6F>K^I
p:adult	O=e>/D
p:advance	d@A>:R
p:advice	1GAMHu
p:aert	=F=LCl
p:af	Kg]V17
p:affect	9Z?KSb
p:afgegeven	?VeH5@
p:afschrijv	/;Kp09
p:afvalkalender	9F7J8r
p:afvalstoffenheff	AKGNMc
p:ag	ME9H:^
p:again	a2CLaD
p:against	GEZH6Q
p:age	?E4ILk
p:agence	=E>H;m
p:agency	YB^DP<
p:agenda	>D6GYV
p:agent	5FiASI
p:agm	]I2DMN
p:agre	W5WDFN
p:agreement	E1NKaL
p:agriturismo	EG=Kh;
p:ahead	);@TpM
p:ahorro	7^XH?S
p:ahoy	CNQK:b
p:ahí	Z?<T6]
p:ai	<;d6FU
p:aid	DCaHh0
p:air	VNYM=H
p:aire	KJFMa@
p:aktenzeichen	8JKM@m
p:al	CLOR2a
p:alarm	+>a=ZD
p:alder	JNXM@V
p:all	BN7@]a
p:alla	NYG?%a
p:alle	G?;YAe
p:alleen	:@_?f1
p:allegato	gCXG7<
p:allemaal	^J>L;N
p:allen	Z>OH1[
p:aller	;<5d6M
p:allow	Z=UXX<
p:allowance	:aaKN?
p:almeno	C@Z<6^
p:almost	13ZK>j
p:along	6IXIOU
p:alquiler	:aPIHP
p:already	:CXO&n
p:als	MSF1ZN
p:also	=SP1aL
p:alta	5Bf>7Q
p:alte	VW5>_B
p:alto	<L:D5p
p:altogether	EcGLEI
p:altri	<Y/Z5Q
p:altro	,LFm7N
p:alumna	bB7EYG
p:alumno	0;LJ=n
p:am	@JX7_L
p:amende	<EEKLf
p:amount	DKKFIa
p:amparo	DDPNEa
p:amrani	BJ>[Cc
p:amt	Y;]B:G
p:an	-ZPU-i
p:anbei	8XRH8]
p:anche	)INWPR
p:ancora	lPXH@4
p:andere	QX.h0F
p:anderen	:I=HTY
p:angekommen	N@HEVT
p:angepasst	ALNNMa
p:angestellt	BN?LVS
p:anil	LNJODb
p:animal	DLSH:_
p:anke	5BYANb
p:anne	<HAI^O
p:anneli	c:dAR9
p:anni	-3RGKa
p:annika	:ZOGb?
p:anniversary	BJqF86
p:anno	3R]eH?
p:annuale	IP1N4m
p:annuel	P1c[E<
p:annuelle	LeJ8:G
p:annulée	;HFLKh
p:annuo	A]<IIa
p:année	-a8SMY
p:another	DXBg3R
p:anreise	CJ==iH
p:ans	1Na5c>
p:answer	VI6EOZ
p:ante	MYU2OG
p:anterior	VP9I:V
p:antigüedad	JN=NJh
p:antrag	6Ba@SR
p:antwort	9H[DdC
p:anual	T;Ib/L
p:anulada	+G<H<u
p:any	"VERWe
p:anyone	9JTE6a
p:anyth	+jPV_=
p:anzahlung	jD=L@<
p:apk	@AQE;c
p:app	XLHc,F
p:appareil	=AIHE]
p:appartement	6G9KMj
p:appeal	ME=F0b
p:appear	SJ9IWY
p:appli	RC8^'c
p:applianc	ULAN<d
p:applicable	T]>LGI
p:applicant	6GJEW[
p:application	^M?CTI
p:apply	3FTHFh
p:appointment	NF9>3m
p:approach	JMAMFh
p:approv	:A6CTl
p:approvato	_?<J2T
p:apr	WH6HA]
p:apre	>HCMl6
p:april	F^a>:K
p:aprobó	e?IL?B
p:aprè	A:OKO[
p:apt	>JLLC_
p:aquí	Q=6Bi;
p:arbeitsprei	I>Q<>X
p:are	N9RI^G
p:area	CGLKBb
p:aren't	ILaDHP
p:arequipa	AG?MCj
p:armando	KK6LBm
p:around	:G?HeI
p:arrear	h;/D5H
p:arriv	0aC?Dd
p:arrival	A@76hI
p:arrivato	^DUE?J
p:arrive	W7RW"W
p:arrivé	>Y@G^J
p:arrivée	@DY>aC
p:art	RV>bZ8
p:article	MFTD;Z
p:artikel	<EbHYB
p:as	NR7BP^
p:ascensor	RY:F?T
p:ash	DNLNGb
p:ask	aEXCZ8
p:asked	X=FLVM
p:asks	?NRa7M
p:assess	_AYK9>
p:assessment	k>-DXF
p:assicurazione	YBXD^6
p:assicurazioni	>a;Gd<
p:assistance	8MYBNa
p:assur	8EaIKO
p:assuré	DScIP=
p:así	"aSV7c
p:at	MCIHdJ
p:atelier	9F=CLc
p:atención	AGHKAg
p:atla	=C<Kaa
p:attach	9LCJc[
p:attend	2G(9mN
p:attestation	<GPA>a
p:attiva	_5C[2O
p:attivo	MUcCG@
p:au	;NHGaW
p:auch	JaMZ&S
p:auction	H]9C0a
p:aucun	XQh:X*
p:aucune	6[8RLa
p:auf	aJS?<R
p:aufenthaltserlaubni	<JbHV<
p:auftrag	aFCL>N
p:aunt	[@aX6=
p:auparavant	MMgHD9
p:aus	TORH2[
p:ausgeglichen	aJ?B:Y
p:ausgestellt	<BnE7=
p:aussi	P>M@WO
p:auswei	@GS>US
p:auszahlung	'7bG>W
p:authoriz	CI7LGl
p:auto	Ua9e;@
p:autodraft	d?HK@G
p:automatic	0qESA9
p:automatically	UTAd1K
p:automatico	HU_W4<
p:automatique	NT:X[K
p:automatisch	6],eLQ
p:automatische	7f:OIH
p:automática	2Z3j2L
p:autopay	9m6JAE
p:autr	PH>JaN
p:autumn	G@PJ@_
p:aux	1<PB9k
p:außer	JL?MCi
p:av	:EWK8[
p:available	ZEVK=J
p:avant	OLT6GT
p:ave	]G7K9V
p:avec	"=^W8]
p:avere	FGEJEd
p:avez	ZV%aZ@
p:avis	LF8V;h
p:aviso	NQE=OY
p:avoid	4IGMb^
p:avoir	DEFLIi
p:avon	0;K8]f
p:avviso	h.F=)S
p:award	"6bB0l
p:away	P;=4Ih
p:aydın	Z@INKN
p:ayuda	06<EVf
p:az	aFVH7G
p:año	"[Kj@M
p:años	&-W6XY
p:aún	HGBNh9
p:b	9MTDeJ
p:baby	:KfIV;
p:back	CY>PMY
p:bad	GC_G5Z
p:badge	EWq?08
p:bags	:YN??_
p:bail	79qL95
p:baja	SHUFd>
p:bajo	1>3^7a
p:bakker	YF@N?M
p:bal	f>?K?C
p:balanc	QACNCd
p:balance	I0QH0h
p:balcony	;ICM]Q
p:bald	ASeR;<
p:balie	HE_GaD
p:ballot	;J?KaM
p:banca	b=<_6E
p:bancaria	_V;A7O
p:banco	jaQ<"6
p:band	UJ:K:_
p:bank	KW;ITU
p:banque	^4;CQX
p:bar	KCI6UW
p:barca	[F[G8G
p:barn	LEeHH@
p:base	O>X@a@
p:basic	=[6JHd
p:basso	@J;FIj
p:basta	EK?H>i
p:batch	FK5I=h
p:bath	HMHO@d
p:bathroom	aKMMV9
p:baumbach	aKGMLD
p:baustelle	=KZFZG
p:bay	QH6L8l
p:baño	;DEMGj
p:be	?KE:^X
p:beach	INFMEc
p:beagle	HCYJ?N
p:bean	AI3JTe
p:beat	CJ;LHk
p:beatrix	JM?Hg>
p:because	=UYDVR
p:becom	aJ>H?S
p:bedankt	^>TEPE
p:bedrag	3gN6US
p:been	HCh6LJ
p:before	dAE8GK
p:beforehand	;KGaUF
p:begin	a2TMGF
p:beginn	?6T2NS
p:begint	CI9bPG
p:begleichen	SC[Ja8
p:beglichen	>IULC^
p:begun	<KOI@[
p:behalten	?Jo2O0
p:behind	fAH>NA
p:bei	V<Y6KQ
p:beim	;?Z=RM
p:being	?AT8YV
p:beitrag	Z^9VO;
p:beitragsnummer	<JJNIg
p:beitragsrechnung	a?7B@U
p:beiträge	NaLNN>
p:bel	;AMEO]
p:beleg	77DJ?p
p:bell	ILHJ3c
p:bellen	FGNK?a
p:below	W>CBEZ
p:ben	^S:F@K
p:bene	BJXB:U
p:beneficiary	@M8NKm
p:benefit	C84CGw
p:bent	_O".lE
p:berechnen	l;9F^3
p:bereit	6H6@8t
p:berth	UE-X6n
p:bescheid	aX6F<A
p:besoin	dD<B5W
p:best	aICJ?O
p:beste	=PF@VX
p:besteht	<?aU6Z
p:besteld	QJ>I8j
p:bestellt	a@3ITI
p:bestätigen	?IBE@h
p:betaald	]>SIY?
p:betaaldatum	3EV<]M
p:betaalt	eZ9<%A
p:betal	F[XDbC
p:betalen	h4+1+^
p:betrag	LK<<TW
p:betreft	NC4C:n
p:betreibung	?FiJU5
p:betrieb	HL@KP_
p:betriebskosten	ENALFf
p:beträge	?_DKFO
p:beträgt	d[B=6?
p:better	?JSF=c
p:between	;W>6Nd
p:beur	91JMIp
p:beurt	:R@He@
p:bewoner	=C;JS[
p:bezahlt	AK.>[_
p:bezoek	^KYA9K
p:biblioteca	?C<KFl
p:bibliotheek	FD:I:i
p:bic	CEINKc
p:bicycle	<_[L@E
p:bien	H4P=Pa
p:bij	GWD0hB
p:bijdrage	Kl6A<G
p:bijna	H>X9f?
p:bike	PHfAa5
p:bill	jW-I<H
p:bin	4WAK;h
p:binnen	5LW4Bc
p:bins	LJ;K:f
p:birch	GAFNHd
p:bird	9HBGcF
p:birth	7HOJaQ
p:birthday	;IPIZH
p:biscuit	H:B?][
p:bisher	]]5:QI
p:bist	EI^Ha5
p:bit	NaSH4O
p:bite	o4KNL7
p:bitte	NH8DMa
p:bitten	4U?];e
p:bleibt	IE=Y*f
p:blijft	GLMY1T
p:blijven	5K[U0Z
p:block	PD@JSZ
p:blood	+@<F[^
p:blue	PDlI6:
p:board	iN"GGK
p:boat	DJULbB
p:bodega	?H>a<a
p:body	@LKRJe
p:boete	RH6>bM
p:boiler	E=[Dh5
p:bois	?[LMIR
p:boleta	Z41=P]
p:bolletta	4d,@<k
p:bollettino	h=L^2;
p:bollino	?=RJ]G
p:bon	[DIB5S
p:bond	O8BMUa
p:bonifico	^5V?CA
p:bonjour	B,PMXW
p:bonne	CG7E4t
p:bono	0Ac>EG
p:bonu	2A?EXm
p:book	PF1;_U
p:boot	<MCNBm
p:booth	YNCM=W
p:borgo	CIOJ:e
p:born	;E8ITa
p:borrow	eL?L;B
p:borrower	UJ>M]@
p:bote	>@h?9B
p:both	]b<IK>
p:bought	O9w;*0
p:bovengenoemde	HEDIHb
p:bowl	SGUGc8
p:box	DPJaIQ
p:boxe	:HUEAZ
p:boy	aHDL^:
p:boîte	7W_>SI
p:bramble	MF^@X9
p:branch	)BQbTU
p:brandt	EBRF4d
p:brauchen	/EMeRJ
p:bravo	<?]KAY
p:break	h@DX/>
p:breakdown	6aCMKa
p:breakfast	>I>WUZ
p:brest	LLCLGb
p:bridge	g?8KC?
p:brief	29N9YY
p:bring	9UF@lC
p:broadband	C>CR_R
p:broken	S?AL:a
p:brother	hC=H6H
p:brought	RCRE5U
p:bruno	aMFLGF
p:brut	.?hNKM
p:bruto	77dLBI
p:brutto	c?GKJE
p:buchen	CaaM>@
p:buchung	BF?J^G
p:budget	Wa7Ka<
p:bueno	9C[I^D
p:build	@CbKCH
p:buiten	FA_K<Q
p:bulletin	TB^9MF
p:bundle	BN^Ma4
p:bureau	SDP@D[
p:burial	iEQK>3
p:burn	9GaL4Z
p:bursary	%CUG=x
p:bus	TTWa(I
p:but	v9<JK6
p:buy	=B&AI}
p:buyer	2aAK>h
p:bv	=J9MGo
p:c	3HVHRT
p:c'est	UKU?0a
p:ca	>AT@F_
p:cabin	]MAK>P
p:cabinet	C@?HAh
p:cable	GL:JAh
p:cada	M:OB<a
p:cadeau	R8ZALO
p:caduca	>K^6>Y
p:caduff	IM?LLc
p:caffè	[KVBW=
p:caisse	6]6H;X
p:caja	'aIOSX
p:cake	HIAHBd
p:caldaia	/Xa64Y
p:caldera	8KSCGZ
p:calendar	6^CZ<X
p:calendario	:[;AbA
p:call	VZbSF7
p:calle	.7W;(l
p:callum	4JTH^L
p:cambio	b?9FZ<
p:came	F5e?=Q
p:camera	;H<C6p
p:camp	j>KAa2
p:campo	^E>F[C
p:can	RQZN7Q
p:can't	J>P:WS
p:canada	=KaLAM
p:cancel	;aSf=B
p:cancell	:C4P*z
p:cancellation	=^^]>=
p:canone	Tma<&2
p:cantidad	O8[86Y
p:cantine	gLIMG@
p:cap	@J@M_N
p:capital	CnTQ,9
p:cara	DL>LVY
p:caravan	XMLM>Y
p:card	K;mY:C
p:care	>DAAa]
p:carer	?LbL[9
p:carga	6BIe7S
p:cargo	7gNt":
p:cari	@A:G_N
p:carico	fM@C6U
p:carnaval	:J_MAP
p:caro	GL?VSW
p:carol	DG4F[g
p:carpet	?L<ITc
p:carri	+aLTc6
p:carrowbeg	?HPKUS
p:carry	]8YTT;
p:carta	7RUFUS
p:carte	OOs8C6
p:cas	?EZI@V
p:casa	A:LYYK
p:case	35BN+}
p:casella	?DSNEc
p:cash	X;B=<a
p:cashier	>K@I1s
p:caso	VZ+9PT
p:cassa	0>6F?x
p:castle	LMCOJb
p:caught	TM_L@D
p:cave	>K<EAl
p:cd	@><GZU
p:ce	>GVOFU
p:cedolino	<EDOGl
p:cello	=KaN_>
p:cent	PVaT/D
p:center	JM>LIh
p:central	Q_VG8D
p:centro	7>L?RY
p:certificado	>B]GZH
p:certificat	a@O?([
p:certificate	"C[>Mb
p:certificato	=FOGUS
p:certify	GKBNEg
p:cette	%d/VYJ
p:cfa	aKAI@M
p:chair	I;AL9d
p:chambre	Z<X>FL
p:chang	HQ.qHP
p:change	E6^5>X
p:chapel	BNGOEc
p:chaque	>DMULX
p:charg	MaPL4I
p:charge	sG2JEG
p:check	KQR8VJ
p:chemin	KLHMBf
p:chequ	>KJLI_
p:cheque	fd68T,
p:cher	T=^JNG
p:chez	2ROORQ
p:chf	dfCQ47
p:chi	GMa4_:
p:chiara	CMWK_<
p:chiedere	TEXCb6
p:chien	8=a@[D
p:chiesto	>KG@<e
p:child	eB?:d5
p:children	8IEHY[
p:chimney	KGhLB8
p:chip	=AbJ:G
p:chiusa	;MGI;d
p:chiuso	5KCAZR
p:chiusura	EI<K3s
p:choos	PfQKI@
p:choose	6G>3fa
p:chose	YUGL=J
p:chosen	5hBJ<V
p:christma	aAEEFO
p:church	fFKB,J
p:chèqu	tGLON,
p:chèque	M8D3Ia
p:chère	=CaUY<
p:ci	8CSaLO
p:ciao	-.d0TL
p:ciclo	GWSM]>
p:cierre	^6WG9@
p:cimitero	AL@I9l
p:cine	<I7[9b
p:cinq	JBUB<a
p:circolazione	D?JLAe
p:circular	NL;L]J
p:circulation	DK2M@u
p:cita	3<K>eF
p:citation	aHDHAL
p:city	HI8JBg
p:ck	ALMONc
p:claim	"OK=_w
p:claimant	CH9JQc
p:clarinette	aFBL<N
p:clas	@7a;d;
p:clase	TD;JAd
p:classe	7?2HQ]
p:classic	:ZST<Q
p:clause	GOW[@P
p:clean	9W/BQf
p:cleaner	@aJJVE
p:clear	gK4:FD
p:clearance	]KOL?G
p:clerk	<NBLbM
p:client	aEL8DS
p:cliente	BXL<D[
p:clienti	A?THNS
p:clinic	1A7BfG
p:clinique	VKAK=Z
p:clos	:;GOXa
p:close	bOOB'L
p:club	T<:NM]
p:clínica	BGBNJj
p:cm	7C6HPl
p:cn	ENMONa
p:co	FJaF)Z
p:coach	K9RCg>
p:coast	DLENIg
p:coat	FI9K6q
p:cobertura	_TZ82A
p:cobra	QH=Z=Z
p:cobranza	]8?K<P
p:cobro	a9@OR?
p:coche	ZC1M:Z
p:code	8I5U9w
p:codice	aK>H>T
p:coffee	=G8J-w
p:col	?LMEA_
p:colaboradora	;IKKGc
p:cold	]I<Oa=
p:cole	=T>LAg
p:coli	=J5<[a
p:collect	BbEXBR
p:collection	aM6AFA
p:college	=G[E2[
p:collège	LL@JbA
p:com	]B1GZF
p:come	fR"VNM
p:comedor	X*4A9a
p:comincia	=LVAa>
p:coming	=Y^R>Q
p:commande	LG6I=d
p:comme	85?XJm
p:commenc	9M]ITM
p:commencement	<I]BCH
p:comment	8FT?]R
p:commission	8CQIVa
p:committee	XH<JaK
p:common	3fbKF9
p:communication	IM<NJh
p:community	HNANAe
p:como	OZGT]>
p:company	3BS>Od
p:compensation	1@:LBv
p:complaint	7MANCm
p:complet	-AgC:X
p:complete	GD[G<I
p:completion	aaaJ>7
p:completo	>JKNLd
p:complémentaire	*aVLJg
p:compra	+@Y@OS
p:compresa	TWYFT;
p:compreso	Va:<GM
p:compri	YI-QTW
p:compte	CBVQ<a
p:compter	;ATWaF
p:compteur	GJ[J[?
p:comptoir	EDDDk;
p:comune	a3DAOS
p:comunicamo	2HJKEl
p:comunidad	e8H?ZD
p:con	CK<U_N
p:concepto	V35HC]
p:concern	>N9M:l
p:concerne	AGcNH@
p:concert	GI[:DT
p:concession	bHTCF>
p:condicion	^RAC:T
p:condition	DFVJ7Y
p:condizioni	AB<aLX
p:condominio	^H<H2a
p:conduttore	EHYJ>S
p:confidentiality	JN@NHd
p:confirm	%8ZCJe
p:confirmation	@I6JZX
p:congratulation	6I@JMo
p:conseil	KMIOBa
p:consent	GI^F>R
p:consideración	BDaF6Q
p:consommation	DLFgF3
p:consulta	;DNDk3
p:consumo	^G3FCP
p:contact	K@QCi6
p:contant	dK?H3I
p:continue	9N=XQa
p:continuent	=gGK4D
p:conto	,X1;Zi
p:contract	a2PX;H
p:contraente	aHOWAB
p:contrario	LHKIj5
p:contrassegno	:WOX@]
p:contrat	<HHbDX
p:contrato	C4LWLZ
p:contratto	LaHQ@Q
p:contre	[_RB@;
p:contributie	^JK=9Q
p:contribution	UdFM-I
p:controllo	@:_=c;
p:contrôle	=A]C/_
p:cook	KO>NFf
p:coopérative	_J<?;U
p:copertura	@GUL?Y
p:copi	]Ka?S;
p:copia	iB4E9G
p:copie	*]>JEg
p:copier	KMjML6
p:copper	CL_D?W
p:copre	?WD@>a
p:copropriété	]A5JaS
p:copy	CEMF-j
p:cordial	KMCMId
p:corn	aI7D2Z
p:corner	NZ5I;a
p:corona	[<IKg5
p:corporation	ELAOMe
p:corre	@B9G9j
p:correo	2VQRSL
p:corresponde	IVHDf2
p:corriente	[_>B_4
p:corso	)TKJMa
p:corte	aD:GAO
p:cosa	1^T<]C
p:cost	vV-V=5
p:costo	Z>PYV>
p:costume	rGFI@0
p:cotisation	xY"AJ:
p:could	a;LM5M
p:couldn't	fCOHH<
p:council	aNFS;K
p:count	WH2HaE
p:counter	f?:Z@>
p:country	;MCATe
p:county	HB3FaQ
p:coupon	a?&W5j
p:coupée	VA?EVI
p:cour	VObUL9
p:courrier	FDk;T7
p:course	]5>>ZE
p:court	ZD>N?X
p:cover	MX[P0H
p:coverage	JAmE<6
p:coûte	[]?K?=
p:cpr	8=mA7<
p:cr	%6:H2~
p:crat	5cDL[A
p:credit	TELE"]
p:creditnota	IMJOHc
p:credito	*8R@6u
p:creek	>JAM]N
p:cres	;GFOKl
p:crew	:^ANDT
p:cros	:DNJP]
p:cross	SA4JN]
p:crown	^?RFO@
p:cs	>JDM@m
p:ct	:BEPIh
p:cualquier	VCCJ?R
p:cuatro	JD=BTY
p:cucina	:EF=Wa
p:cumple	IYYKE?
p:cuota	n[:^"0
p:current	@NKAJb
p:currently	?FaHYD
p:curso	CFZJ>]
p:curti	EMANLb
p:custom	II@H>b
p:customer	a=4EE_
p:cut	a?;E.c
p:código	^B88_C
p:cómo	W@[>>O
p:cœur	HH?N?k
p:d	D1a@@Z
p:d'acier	>WFJF[
p:d'eau	BG9K9o
p:d'effet	AGc?FI
p:d'habitation	a?>LFL
p:d'hiver	YK9aUG
p:d'ici	;AF>Dh
p:d'octobre	CELKJb
p:d'un	G2G9W^
p:d'une	DGC?Ki
p:d'échéance	?F<KLh
p:d'être	=gES1B
p:da	HY:XaB
p:daar	9[A_3V
p:daarna	5MLP]O
p:dafür	DI3c;b
p:dag	C=BLgC
p:dagen	%+V6aY
p:dagteken	?KYKAS
p:dal	Q;aKJE
p:dalla	W;I;C]
p:damit	[bJZ;>
p:dan	E?6JEl
p:danach	ILY:CY
p:dance	dL?KX>
p:daniel	FaTL5N
p:dank	4LJ?]O
p:danke	O<MB0i
p:dann	Ua=Y+N
p:dans	G>NNZO
p:dare	IJHMJa
p:dass	42KIU_
p:dat	FZZRa7
p:data	%+RARx
p:date	gNECLC
p:dated	5C?G9{
p:dati	9a;LHY
p:datum	h*<=OC
p:daughter	WIRL9Z
p:davide	9EaGCO
p:day	a@2CO]
p:days	N0[MPJ
p:de	IQN@TU
p:deadline	5G:MHr
p:dear	6HFFWh
p:death	EGEMKb
p:debe	o576&P
p:deberá	CE^aa0
p:debit	"~GII4
p:debt	hB<AS9
p:dec	L;=E;a
p:december	_h79(I
p:decid	FLIL>a
p:declin	eHBC;P
p:decorrenza	0:sAQ9
p:deduct	HV7J>^
p:defunto	^DIH?J
p:dei	>75:qB
p:dein	0W1Y;e
p:deine	<^KB4d
p:deinen	aACLGM
p:dejarlo	8C.m>9
p:dekk	?GaB<P
p:del	a=K4WS
p:delay	<JAL=m
p:delen	QN>DUM
p:delight	9KFJHf
p:delinquent	EHHM@e
p:deliver	A;H:Cg
p:delivery	L=2?P_
p:della	W9MB;]
p:delle	R,/<a^
p:dello	N=<C>b
p:delphine	DJ[K?L
p:dem	RZN:HP
p:demand	qE@LC3
p:demande	;>FD3j
p:demandé	@DYASO
p:demeure	eG[?B?
p:denise	BI9MX_
p:dent	;aINMT
p:dental	WEQF5W
p:dentro	U?8A2g
p:deposit	h5G@FI
p:depot	MK9JTZ
p:depui	W;J5Ia
p:depósito	5>:I?p
p:der	>=CI[Z
p:derecho	8<=L@l
p:dermot	@JFNh=
p:dernier	aQZT(?
p:dernière	7_nF=4
p:derrama	]W/B&K
p:derung	HLGOHd
p:des	J4E<aX
p:description	)=DLDy
p:descrizione	IJHMJa
p:descuento	jDEI@:
p:desde	VDPD,]
p:deshalb	W6;HaK
p:desk	M:MY^F
p:despué	:WPCXK
p:dessu	YHC<YL
p:destination	HMaMLC
p:destino	;EbJ6P
p:detail	+BIFLl
p:dettaglio	DIBOKh
p:deuda	WA=C>V
p:deux	N2R?[O
p:deuxième	aJ6>:_
p:devant	>aONAJ
p:deve	3F_=3a
p:development	ZMCI>Q
p:devez	^I8D>[
p:devi	NC;CZS
p:devolución	,37E/{
p:devolver	@C?^6]
p:devuelto	R>A@Aa
p:deze	d62;aF
p:dezember	[^2B0K
p:dhr	V?UF<L
p:diallo	CG6MBr
p:dice	^P3?=Q
p:dicembre	j27>1L
p:dich	ISP[=I
p:dicht	DL8MDk
p:diciembre	jLH11G
p:did	ZDSE<M
p:die	HSK9ZR
p:dieci	8Z>PXL
p:dienst	?CKG@d
p:dienstag	9G2Cj?
p:diese	2C5Gc^
p:dieser	HKOP@Y
p:diez	Y?1B3e
p:difference	Ld=I@D
p:different	5G=Te;
p:diffida	]J=IDR
p:digital	YHIL?a
p:dinero	YC:a._
p:dinner	7?^:3h
p:dir	T4[@PI
p:dire	8X]V;F
p:direct	2oCLDN
p:directly	6LHNBl
p:director	,C;IZp
p:diritto	PCI<g7
p:discharg	e?EOLH
p:disclosure	DLBLHf
p:discount	;CaMHS
p:discretionary	XD?ONQ
p:disfrutar	HGBNh9
p:disponible	RHHD:a
p:distribution	:KNNLb
p:district	FH?GZT
p:dit	QO)NPY
p:dite	9I9lY0
p:dividend	";=J]w
p:dix	=WSFTM
p:dlamini	HKBNDh
p:do	FN<OXY
p:dob	<B_G3R
p:doce	BFW?Aa
p:dock	?K9DaT
p:doctor	RG4CUW
p:document	H=_CRG
p:documento	N>Z=ZB
p:doe	@QIHXO
p:doen	(a#aF]
p:does	T[P3LQ
p:doesn't	iB=Ca-
p:dog	[SX:1J
p:doing	1K5Waa
p:doit	AF3EU[
p:dollar	D>aD4R
p:dom	DJ=K<n
p:domain	U3[41M
p:domicile	@F4CfT
p:domiciliación	TaM=7E
p:domiciliër	aU9Z?<
p:dominio	6>P]?G
p:don	Z4?8T]
p:don't	a[M[2J
p:donc	BPW5OX
p:donderdag	@E>B;m
p:done	SKS3OJ
p:door	LR5UVP
p:dopo	;:DBaa
p:dos	=CQ2Ra
p:dose	,9/GOu
p:dossier	H-8=Wd
p:dott	.:cB;[
p:double	OEV=]B
p:douze	5=aO6T
p:dove	<^RKCJ
p:dovuto	f>CH<S
p:down	V6BQ&^
p:dozen	BL9LJj
p:dr	53M<[_
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	C@8G0n
p:drei	U0UCa?
p:drie	[QaB4F
p:drive	7GBDgI
p:driver	I?aFMP
p:droit	AAe]1@
p:drop	ZA4F:[
p:dropp	BE9LZd
p:dry	PBCG2i
p:ds	JLFNAe
p:du	9Ta@]F
p:dublin	DNGM7l
p:dues	X?;EWK
p:duración	-JqL48
p:durata	/;YH4X
p:durch	5C;YeQ
p:during	XYRI9L
p:durée	8;nMS6
p:dus	QST16c
p:duty	eA?G3E
p:dwayne	BJhMG:
p:dès	7@DDjF
p:débit	MF=JUU
p:débiteur	/CENJq
p:début	3DbIMG
p:décembre	a.6@QO
p:décompte	>@6EXa
p:déjà	I=K?Da
p:délai	@H/ASe
p:délivrée	:LuJH,
p:démarche	@VBF8c
p:déménagez	>K9];X
p:départ	<KZ?a?
p:dépôt	OAAD4e
p:día	;Y7D)s
p:días	b5[9HD
p:dû	m=0>5K
p:e	CUZ>SK
p:each	]?PY=I
p:early	UBUF/T
p:earn	6>_EYF
p:earning	=IDNHh
p:east	7I:LNs
p:easter	5G;GOo
p:easy	LH0IZO
p:eat	9M[L;[
p:eb	EMPM>Y
p:edie	GOHOHc
p:edificio	E@GG^N
p:een	0HNSXV
p:eens	5I85hO
p:eerder	EISJ6c
p:eerste	R)K/"h
p:efecto	IY~F/#
p:effect	8CJH=n
p:effective	@5n9/F
p:effetto	GFgLM:
p:eggs	EJCK;d
p:egregio	<JNHaP
p:eigen	Fh.GCM
p:eigenaar	2IoKG5
p:eigenanteil	o>[GD/
p:eight	ZGXJ;I
p:einddatum	;:6a=c
p:einde	=]4DaC
p:eindigt	?>]P7Q
p:eine	A?V0Cd
p:einem	B?PL?d
p:einen	(Yh0Z<
p:einer	9F';fQ
p:einfach	aO>S:L
p:eingang	M:UB<V
p:eingegangen	^C?A6[
p:einladung	HLXIb>
p:einmal	WSWX7C
p:einschließlich	;Z;>]M
p:eintritt	CO@MGd
p:einwendungen	FFCJEc
p:einzuzahlen	?J[GZC
p:ejercicio	J=hI;=
p:election	HD>Ig<
p:electric	,FVIFm
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FLb
p:eleven	9GdESJ
p:eligible	9LLMFh
p:elke	CHh;>H
p:ella	BKZM]?
p:elle	6<fEND
p:elm	VK;N=_
p:else	LCR>ZP
p:eltern	aAL5EU
p:elternabend	?E=Gc@
p:email	1CGHYb
p:emergency	TJ:M>f
p:emessa	3CUK@a
p:emil	a<^@7B
p:emisión	eFCJ<C
p:emitida	U=9EAd
p:employ	VJ6MNZ
p:employee	4G%J@~
p:employer	/<R?cY
p:employment	+D:CZr
p:empresa	@DAKXT
p:empty	[K>CA[
p:en	>NDL_W
p:encargo	_C?J?P
p:enclos	]7&CQ_
p:encore	i7S>Y5
p:end	OMaJ>F
p:ende	0H7Z^T
p:ended	:JPFS_
p:endet	8DTRPL
p:ending	-uS>U@
p:ends	S.QSOK
p:energie	GHDMHa
p:energy	7RWC7c
p:enero	^cW,);
p:enfant	C@OI:h
p:engineer	Ma2JYD
p:enjoy	=_<HJ^
p:enough	:I0lV;
p:enroll	c?EK?J
p:ensuite	AH5a?O
p:enter	XDZ?EH
p:entonc	IC>DS]
p:entrada	[GcMT0
p:entre	?:::Kq
p:entretien	Q[7Fb9
p:entri	XK<aQ4
p:entrichten	aG;@[D
p:entré	JDbEV;
p:entrée	7JcF7L
p:entsprochen	FHINMb
p:equipment	8aa8aE
p:equipo	@DCL>j
p:er	V6ELZP
p:era	R<?<*q
p:ergibt	W9@FD]
p:erhalten	G3JM@a
p:erheben	BFBH>f
p:erinnerung	J3'X/r
p:erneuert	?MWY5N
p:erreur	TLR=/T
p:erst	aC>I8Q
p:erstattung	8IDJGi
p:erste	]NRB/S
p:ersten	aUZC0J
p:erteilen	EGLKKa
p:erteilt	iNaF:3
p:es	8DMCBh
p:esa	>iCKG<
p:escrito	@CV@g8
p:esito	W=e@7@
p:eso	;@VICb
p:espera	ZB6?k.
p:esposito	UKEM>]
p:essensgeld	cPCKK?
p:essere	DL8I3n
p:esta	-[]?HK
p:estado	CNdBEP
p:estimada	<AZAaM
p:estimado	':aC1l
p:estimat	n@4Ia3
p:estimate	TE3K:d
p:estratto	@FLKCe
p:está	RWUQ%P
p:están	5B;@Xg
p:et	H;bN;M
p:etwa	WE91XL
p:eu	[A9C;Z
p:euch	HHTW@T
p:euer	dH_H?6
p:eur	rb"D5=
p:euro	{[0MA6
p:europa	CIfDED
p:even	S=U3OP
p:event	6LELBd
p:ever	FLEW?_
p:every	/;6Y__
p:everybody	6I@M^U
p:everyone	0GX_<W
p:everyth	LD@HN^
p:examen	cDWL_/
p:examination	oF4J1?
p:example	,EYR&W
p:exces	J=YJ<V
p:exchange	YL;KRI
p:exemption	>LaMWC
p:exigible	j97DRC
p:exp	>HZL=M
p:expect	5H>Ax+
p:expedición	3>lG77
p:expediente	>a@LEE
p:expens	+f<JDV
p:expensa	g;>KFB
p:expir	Z3i=;=
p:expire	.Y^XZ6
p:expiry	O3kC-9
p:extend	">kU&O
p:extension	eC8DU@
p:extra	]N:<1X
p:extract	HMcNKF
p:eyes	7[;HSX
p:f	SIZ;;Q
p:fa	5SORSN
p:face	;ImMK4
p:factura	VP2=)d
p:facture	qO*D7F
p:facturé	UF>HGY
p:factuur	U@Z@>P
p:factuurdatum	c<QC9B
p:fahrzeug	>CXI<Q
p:fail	PKWId7
p:fair	>N=_E[
p:fais	NAJ@cD
p:fait	7<PLTT
p:faktura	R74B4Z
p:falegnameria	cGU>DC
p:fall	_5?>JS
p:fallen	EQUL=Y
p:falta	eG4<RF
p:faltan	aGBATC
p:fam	1BgA7D
p:famiglia	9WE?0k
p:famili	aG-HTP
p:familia	LWTK>Q
p:familiar	ZGaKH>
p:familie	F:UU%[
p:famille	5FLPC^
p:family	V0Y9_>
p:far	aJGE8S
p:fare	C9RLSW
p:farm	MCaJ3H
p:farmacia	EJAK?g
p:faro	CGBNEj
p:fase	>J8L@n
p:fast	MTV@DR
p:fattura	a%57AZ
p:fatture	7G8KCr
p:faveur	CL;=:d
p:favor	M46A1m
p:favore	_98>2O
p:fd	@NZNLL
p:feb	Y[<H=G
p:febbraio	P;3ZGU
p:febrero	[YPN><
p:februar	ZWFO9L
p:februari	UT2c.J
p:february	;8?_>k
p:fecha	_ESB=G
p:federal	aFCMJD
p:fee	dZOFE=
p:feeling	:JC]b=
p:fees	e^6>"E
p:feet	@K@Le?
p:fehlen	H?<A]V
p:fehlt	nF<C<9
p:fell	XH:KLS
p:fellside	CDNN?f
p:femi	AKGN6l
p:fence	T?XG:L
p:fenland	D>FM?l
p:fenna	I:cAQG
p:ferien	EMDJ;g
p:ferme	JS>NXL
p:fermeture	DG9F9k
p:fermo	=W=COU
p:fermé	LN@ObD
p:ferrand	@HAC=g
p:ferrante	JM@O>m
p:ferrari	>JFMFh
p:ferreira	GJKI<_
p:ferri	l:@I>8
p:ferry	UJ_JB>
p:fest	J;YG=X
p:feste	?K?I<l
p:festgesetzt	r;;K=;
p:fetch	Xa>LY;
p:few	08BEQj
p:fiat	GFCN?m
p:fibra	LX?[9Q
p:fibre	NFJGBa
p:fiche	BJEMDd
p:field	RE6?[L
p:fiesta	@K@GDg
p:fila	23X7&l
p:file	SVDT:R
p:filed	;KCD^a
p:filing	XM8MKb
p:fill	Le0V+W
p:film	Jc[F:?
p:fin	J4XNUG
p:final	8YE@Q_
p:finale	BKTL;X
p:finance	f>CL=?
p:finanzamt	?HBLHl
p:finca	4R9J^a
p:finch	5^HK=[
p:find	[II@>V
p:findet	3D,?Kl
p:fine	_?4M_B
p:finger	QaXZG8
p:finish	I]S@KK
p:fino	@SQM=[
p:finocchi	FV7M;]
p:fire	'9^AVK
p:firma	5W]ZAP
p:first	^P8>CY
p:fiscale	TA>KEa
p:fish	AHaI9Y
p:fisioterapia	4@7@Rc
p:fitnes	=LfD>I
p:fitt	1CO<=l
p:five	^=aA%B
p:fix	1Dg9CF
p:fixe	DIMY=^
p:fixed	R9sMK*
p:flat	aHZ3R=
p:fleur	EKBELc
p:flexible	7J3GfG
p:flight	MD4EHf
p:flood	@AMH6l
p:floor	;AIJIi
p:flower	LMFGaC
p:flown	aGcK=9
p:flue	YK;NGW
p:foglio	DIJFCc
p:fois	q-/@_?
p:follow	^0HNEW
p:foncière	nCKNJ3
p:fond	dJ6@aB
p:fondo	J_;F[D
p:food	8BZF^D
p:for	WP=PNP
p:forfait	GS]c0<
p:form	CT:Oq9
p:forma	DjJD=@
p:formula	=@6SGh
p:formulario	<IU>VT
p:formule	-cW3/Y
p:fort	aE7]>N
p:fortnight	aHaIW2
p:forward	K]EJ]<
p:found	CEaJ=K
p:four	V<ZBGK
p:fr	SN5RdE
p:frai	b1TQ4J
p:frau	@MT=M[
p:free	?K0ACu
p:freeze	P:?F;e
p:freezer	BJDM<e
p:frei	IY@MH]
p:freitag	7J?IW[
p:fri	<@.@bL
p:friday	GP@AO^
p:fridge	0FPGaH
p:friend	T:RD(X
p:from	@JUHMY
p:frozen	aNJJ>J
p:ft	a@THN:
p:fue	VIaVD?
p:fuel	OZ<LDX
p:full	N6fOO=
p:fully	3JD?Zo
p:fumi	;=aDg7
p:fund	cSAE>F
p:funeral	cLLI@?
p:fuori	<FHI9f
p:furniture	BFDMHg
p:further	2DLSYZ
p:fx	DI9NAo
p:fz	?H[KHO
p:fähre	>L?I=i
p:fällig	M75<UW
p:fälligkeit	M;8b9O
p:fälligkeiten	ehBLA'
p:fällt	HK@MFe
p:février	Wa?G^7
p:fête	A?U?VL
p:fünf	<D]D8X
p:fürs	2EXAVa
p:g	KUQ@(V
p:g'day	>JCKYZ
p:gaan	[26aNM
p:gaat	T[P[H=
p:galette	7;=FLf
p:ganz	=FVE[D
p:ganze	>CRX:X
p:gar	?I6]<a
p:garage	bMDK3P
p:garanti	>X^HV@
p:garantie	?;q41J
p:garantía	?>XDDS
p:garanzia	7E*BSd
p:garde	EGSF=^
p:garden	CTC=aV
p:gas	,PQDaN
p:gasto	a?GD?O
p:gate	DP_=ZB
p:gb	CQ^7BN
p:ge	?FbE*_
p:geachte	T3M@GY
p:geb	=AQI9a
p:geben	=WP[4Q
p:gebi	KN_N=E
p:geboren	:FSJ7c
p:gebühr	U3ZR6W
p:gedaan	FM7J9n
p:gedacht	AI>H>j
p:geehrte	HROC7[
p:geel	EKAI5m
p:geen	E6C_MU
p:gegen	:H:AZa
p:gegeven	@^NLGG
p:geht	4_'[i9
p:gekauft	@DhIA9
p:gekocht	JGbKCA
p:gekregen	PbN>a8
p:gekündigt	4AcM/H
p:geld	19BXR[
p:geldt	^?QJ?R
p:geleverd	7>XIYZ
p:gelijke	QaAE;E
p:gemachtigd	:iGNI8
p:gemeente	@ATC,k
p:gemeentelijke	FKGNId
p:gemeinde	5C8IcH
p:gender	GJJN?g
p:general	:BCFaJ
p:genitori	D;/FdE
p:gennaio	W_TFL:
p:gentile	:FZ9Gb
p:genügt	HFZD8W
p:geom	GGUK@U
p:geprüft	F8VF]>
p:geraghty	IMFNMd
p:gerlinde	7cJK:D
p:gerät	DLFKAc
p:gesamt	PT9@8T
p:geschlossen	@B>X_H
p:geschrieben	JHaC@F
p:gesine	[UJW-J
p:gesloten	@IXD9^
p:gesperrt	<<>J5o
p:gestorneerd	<<>KDn
p:get	/3KO"u
p:gets	bD1DSH
p:gett	5C^GJR
p:geven	;ETXd4
p:geweest	CKYa>E
p:gewesen	6BaICa
p:gewohnt	;GF<Eb
p:gewoon	AZ2_UE
p:gezahlt	I9BELa
p:gezin	3?I?Xb
p:gh	?HXMBZ
p:gialla	@J=a7W
p:gibt	-AZ2:m
p:gift	+9gT2K
p:gilt	-YNP^K
p:gimnasio	?UOHBS
p:ging	>J??:l
p:giorni	31V1SX
p:giorno	]:YW2E
p:giovedì	A@a@OS
p:giro	_EDLa;
p:giulia	?>EJ]I
p:give	X?NOBO
p:given	W7V9X=
p:giving	%]:ASf
p:già	_M49d;
p:glas	>GaM<H
p:glass	GM:GIb
p:gli	;;K6Dh
p:gm	JKIOHc
p:gmbh	=D2H:x
p:go	_N;TMH
p:godelieve	aF4D_?
p:goed	5L]?:a
p:goedgekeurd	EKhJ>=
p:goes	K_;NUG
p:goff	NIFM;a
p:going	);aZ*V
p:gold	=a+Z<a
p:gone	MV.W(d
p:good	DEd;HM
p:goodbye	;L9MBm
p:got	9AEOX]
p:gouden	GLFNAc
p:gov	=JCI:i
p:govern	>LGNJi
p:graag	aUNYC@
p:grab	?Ji?:?
p:grace	RKY[;;
p:gracia	U0b2NI
p:grado	FL>NFh
p:grand	@G7Y:e
p:grant	??PG7e
p:grati	?X0DRc
p:gratuit	5>RjX6
p:gratuita	-C2bXM
p:grazie	d8<AaA
p:green	<<jB;D
p:groene	>F<J7m
p:gros	9AbK;W
p:ground	XF9HQN
p:group	Z@9LWK
p:grove	SH<M7d
p:grundschule	EK9IaR
p:grupo	8B9I3v
p:grüezi	JMcLJ@
p:gsm	AKHMMd
p:gst	aS?G4T
p:guarante	;GcLW;
p:guarantee	@J]IYB
p:guest	4E6JiA
p:gunsten	V0.B:X
p:guten	5QJG:d
p:guthaben	"N^<[h
p:gutschein	,DY5^@
p:gutter	@=;IX_
p:gv	MMmMK/
p:gwen	,@PIU[
p:gérard	LMbNL@
p:gîte	aHIMm/
p:gültig	G;iZ27
p:h	DBM3Q_
p:ha	EN73Nh
p:haar	4ATZNN
p:hab	XI^A:B
p:haben	XLBC"c
p:habitant	LNTN>Z
p:habitation	=EQUBT
p:hace	:O7L6h
p:hacer	3C2XYW
p:had	jIaT=0
p:haga	6BQLI_
p:haggi	<LDGKg
p:hai	<YGc/E
p:halbjahr	:I]Oc7
p:halbzeit	FLFKaB
p:hale	^J>M<P
p:half	u94B:M
p:hall	K>RMdA
p:hallo	S4c6?M
p:halv	oVAL>*
p:hand	T@;QB_
p:handl	R;GMI^
p:hang	aGc>;?
p:hannah	KK:NFi
p:happen	iW45MJ
p:happy	ZHad2;
p:hard	K>7[NU
p:harold	4EYNKi
p:hart	?NVMKU
p:has	RAR7E[
p:hasn't	]HbB36
p:hast	=^VDa6
p:hasta	M5Y-OR
p:hat	1ZO-Qc
p:hatchback	@J]L=O
p:haus	S=9Cj:
p:hausrat	YZ6EHE
p:hausratversicherung	JNaL<Q
p:hausverwaltung	7X9I8k
p:have	7SSAdM
p:haven	aISIa0
p:haven't	==k8a5
p:having	:ITK:a
p:hay	bET9X7
p:hb	9ANFBa
p:he	PH5=_L
p:he's	PNYF[>
p:head	iQPFQ-
p:health	2@^E_G
p:hear	4?;cR[
p:heard	_GbDP2
p:heat	B?dWBG
p:heb	d@[Ga&
p:hebben	SL@QZL
p:hebt	Q5PBUR
p:hecke	aIEHKD
p:hedge	MHWM?T
p:heeft	<j76UO
p:heer	*:LB/s
p:heizung	SF=KCa
p:heizöl	T<DMIS
p:hello	8Nn?e3
p:help	->Y?Jh
p:hem	MFV@OT
p:hemo	4OGM0f
p:her	cELL<K
p:here	B<FJQ]
p:here's	;VR@bF
p:hereby	TMCMc=
p:herinner	VD;L@a
p:heron	DLTNDa
p:herr	GDd=RH
p:herrn	:GUH-f
p:het	OY:[LN
p:heuer	=G_BFN
p:heur	H9ED8g
p:heute	Ya9A=H
p:hey	W@S<NI
p:hh	MNcOO?
p:hi	A;WCcN
p:hier	6@Xa0F
p:hierbij	ZBaB<@
p:hiermit	MDZB=N
p:high	P]:IZC
p:hij	3ZaYU3
p:hill	CKFJDg
p:him	XI5D0b
p:hire	r6NHM9
p:his	_D0<1^
p:hiver	FJKJ7c
p:hiya	DFbI<N
p:hm	<IWMAU
p:ho	^NR=0T
p:hoa	iJGLT4
p:hobb	LNFOMa
p:hoeft	-][Q#U
p:hoekstra	>CaF<Q
p:hof	?G:JAk
p:hogar	S/:BAs
p:hoi	W4a9%T
p:hoja	DH<L<q
p:hola	?4a7OW
p:hold	a4B7JS
p:holder	8C]A3P
p:holiday	N;E@YT
p:home	N=</dV
p:honda	HM8NMk
p:hope	8;fE8O
p:hora	5G^CUI
p:horario	GJQM?]
p:host	9a^IF>
p:hot	OF6E1a
p:hotel	*7,Cv6
p:houden	,i^9FH
p:hour	5UP@Qc
p:hous	O[,HFW
p:house	[LF?TG
p:household	M;4HWb
p:how	=Y^DRF
p:hr	0F5I:z
p:hrs	DYRJ>T
p:hst	6[NNJW
p:ht	=XDM]D
p:hugo	4<;ZVa
p:husband's	=KIOIg
p:hut	[<5;_B
p:huur	@G<:En
p:huurcontract	>EEJ;j
p:huurder	>EEBdP
p:huurt	;AmDS6
p:huésp	@JGNEi
p:hx	AL[Li5
p:hábil	D>=DWa
p:höhe	PU2>^K
p:i'd	eG7YE>
p:i'll	_EM[/C
p:i've	_E]H_*
p:iban	d45GZC
p:ibarlucea	T;IFAX
p:ice	WK?I7Z
p:ich	YM_LT6
p:ici	BE;G?k
p:id	,7b<[H
p:idea	<L<lS1
p:ideal	>FEEGg
p:if	a6+jEL
p:ignore	;UFNA^
p:igual	OV4S2Z
p:ihn	Z];@)Z
p:ihnen	W3hQ.A
p:ihr	9[JXWJ
p:ihrem	9Zb?OG
p:ihren	>Fc6XM
p:ihrer	@JDY@b
p:iii	<HYKB]
p:ik	a<49g1
p:im	FQ^TQ@
p:immer	QT6>[J
p:imola	MLcMK>
p:impaga	hIZ996
p:impayé	jAaJG4
p:impayée	XI9<BX
p:important	7E@NHo
p:importe	:]M@[X
p:importo	^>B8CO
p:impuesto	EVBE9_
p:impôt	T8VKDU
p:in	QK@IVT
p:inc	>K4JAu
p:incasso	_^COE8
p:incl	Ya5A>M
p:inclu	UF=ECb
p:includ	Y[[BS7
p:incluido	:XUXBJ
p:income	<A7EHj
p:index	1<aFQI
p:indicando	4A^DUK
p:inform	eMYOA8
p:información	CJAa=^
p:information	4?^A.T
p:ingang	IHcIGA
p:ingangsdatum	B?pE>2
p:ingreso	BADJDe
p:ingrid	GK[K]?
p:inh	?A>J^T
p:inicio	T4d:6=
p:initial	YGiLG7
p:inizio	0GUHWL
p:inkl	ae+M'E
p:ins	7U][LA
p:inscripción	QAaB[3
p:inscription	;KLNJg
p:insieme	8JZ<cA
p:inspect	=>WFKQ
p:inspection	<YPHJR
p:install	1<eG:M
p:installment	f<WH;C
p:instalment	jeIK2(
p:instead	1B_JSM
p:institution	*BcA@g
p:instruct	EJ9HHj
p:instruction	DQAH2f
p:instrument	<KBM_J
p:insur	3AaG@T
p:insurance	H8e??J
p:insurer	_D?DaO
p:int	O66G@_
p:interac	aEJN]9
p:interes	VKaH@>
p:interessi	<CIK8r
p:interest	N6GB?a
p:internet	89RJ>k
p:interruption	^NIL@K
p:into	X:DeS8
p:intérêt	/k9J[<
p:inv	P;=J4]
p:investment	;E7LHm
p:invierno	<H8F5m
p:invit	=M_LUG
p:invitiamo	aCoE40
p:invoice	j;;F4N
p:inès	W]OHA<
p:io	aJHA5[
p:ip	BHHNLc
p:iqbal	HL;OJl
p:iron	a@CM?P
p:is	[GR>FT
p:iscritto	9Aa:JJ
p:island	9H@LGl
p:isn't	NBHBh?
p:issu	_7RENE
p:issue	aHac*6
p:ist	aKTAP?
p:it	aDISS?
p:it'll	8KZDNO
p:it's	TUc3o"
p:item	T-OAVL
p:itemiz	5KJNAn
p:its	KNA=OZ
p:itself	T<1_CP
p:iva	=X1PSa
p:j	(7[D.d
p:j'ai	LHC;7f
p:ja	-aCO^<
p:jaar	.HIUGa
p:jaarafreken	IL=KEk
p:jacaranda	AE>DO]
p:jahr	JSTa3L
p:jahre	D4PESW
p:jahren	<QfB<F
p:jahresabrechnung	FL>J]R
p:jahresbeitrag	]J?S:G
p:jan	f?5HAH
p:januar	XX5A8V
p:januari	NVQ?'_
p:january	Ik(A%N
p:janvier	[d=8*F
p:je	L_K?GP
p:jens	S5ZCTL
p:jess	DCMPOd
p:jetzt	KG8Ej;
p:jeudi	UE9CVX
p:jeweil	TaLJK?
p:jo	V]YG<?
p:job	2;6G5|
p:john	=L?MFo
p:join	)B=>Ug
p:joint	W?i3V1
p:jona	aB<ED^
p:jone	:H^NLU
p:jonte	_KDL^;
p:joseph	AKDOHc
p:jour	/GWHR^
p:journey	RE:ME]
p:jouw	@99;=q
p:joven	IKTX[?
p:julie	LF7MMk
p:julián	?I<MFl
p:jullie	,GW9aK
p:june	FB<H:o
p:juni	EIVB:^
p:junior	iI4G_:
p:junta	a5P8VA
p:juror	AM?NUW
p:jury	<J2E]a
p:jusqu'au	IVPW.T
p:jusqu'à	;E9BYa
p:just	6^ZTKK
p:jährlich	=_]QE;
p:k	UOQ;GQ
p:ka	AJ6MEq
p:kaart	5NI5_N
p:kaartje	>F1[1_
p:kan	a,G&SR
p:kann	bHOC<E
p:kantoor	DH7GW_
p:karim	EJ=J>j
p:karte	3Fj9R>
p:kassel	;?<FaZ
p:kassenwart	NC=GO^
p:kaufdatum	<DmC<5
p:kaution	]<=Kc<
p:kd	9=OE>_
p:keep	HaYTP?
p:keer	l]aBE"
p:kein	nKT8O,
p:keine	@7La%[
p:keinen	fX[A4;
p:kennel	8KMGCb
p:kenneth	JNHODa
p:kennzeichen	ZYCE7M
p:kenteken	W8^<*G
p:kept	XN^WE>
p:kerbrat	GTaH>O
p:kettle	;^FN@W
p:kevin	EHcIBF
p:keys	K]YF4R
p:kg	?6Z?RV
p:kia	E>?ES_
p:kids	FH2GWc
p:kiezen	i0Be96
p:kilo	NMcOLB
p:kind	?BOa*a
p:kinderen	JFAKAh
p:kindervreugd	<LLOMe
p:kit	7FRHdG
p:kitchen	=A^=+U
p:kl	6EZG;U
p:klaar	a32XET
p:klant	XU2A]H
p:klantnummer	aI=KAV
p:klasse	KLDM5h
p:kleine	?FaIXF
p:klp	HMaMMB
p:km	LNQ;h7
p:knee	@NBOJe
p:knock	LLH@X_
p:know	8JPQMZ
p:kom	VEFF4g
p:komen	4:[7@]
p:kommt	,R[FKW
p:komt	FZW:EP
p:konto	LI[/QN
p:kontoauszug	BMDNIg
p:kopie	W9EKJR
p:kort	;?iBZ0
p:kost	MX?X@P
p:kosten	=7X>RZ
p:kostet	Ya(iW)
p:koud	DJ=I7l
p:kowalchuk	QAbJCD
p:kowalczyk	CK^L=K
p:kr	|0T>'#
p:kraftfahrtversicherung	aCCKFF
p:krankenkasse	Gl4?6?
p:krankheit	FIVJ>W
p:krant	HZb@?8
p:krijg	QC0GX[
p:krijgt	")=5Q~
p:kristof	FLJMKa
p:kropp	PJ^L>F
p:ks	?^XMEC
p:ksh	s;1@#H
p:kt	HMGOCe
p:kundennr	?AJONd
p:kundennummer	HA=IAf
p:kunstpa	DS=DFa
p:kunt	l>20GO
p:kurs	FHELkD
p:kurz	4EgP6I
p:kw	6FVK:a
p:kwam	bEFF<P
p:kwartaal	3rGBW-
p:kwijtscheld	8GGNCn
p:kx	QHeCZ7
p:können	MBaI?U
p:kündigen	bEVF6K
p:kündigung	(OD?Ta
p:l	<+VJ=j
p:l'abbonamento	HAF?2g
p:l'abonnement	MTN]I=
p:l'addebito	VS@DSJ
p:l'année	b8<JPL
p:l'avance	@GVDUP
p:l'hiver	LN@NHd
p:l'importo	8HYG>_
p:l'ordre	^H@=OH
p:l'échéance	<If>LB
p:laat	<<,aRY
p:laatste	.7TS^K
p:label	MI]AZ=
p:labor	8EBLEl
p:laboratoire	=<GMEi
p:laboratorio	PJ^K@E
p:labour	4IbKFV
p:lac	JI_La<
p:laid	fIZL:7
p:lambrecht	>B?M>p
p:lamp	=A4KYa
p:landkrei	VI8LGT
p:landlord	GDaTHH
p:lane	GD3CTh
p:lang	*V^?%W
p:lantern	9H=I6s
p:laptop	ICHJ?_
p:larch	>FPLFZ
p:las	DSD']R
p:lassen	:I:Y7k
p:last	KHU=PR
p:lastschrift	5gER2K
p:late	WF/;SU
p:later	AO"XHi
p:latest	3A4EIw
p:laufzeit	,UeX23
p:laut	_<:Ki6
p:lave	HJ?MId
p:lavori	7F>EHk
p:lavoro	2E>EaS
p:law	?EAY[P
p:lawn	>F=F?k
p:ld	<J>OGj
p:learn	FK>J>j
p:lease	%3[TMW
p:least	=G:a[P
p:leave	7MIUaL
p:leclerc	SHeJG>
p:lectura	^D8L=O
p:lee	DOLNKa
p:leed	9J5KcP
p:leest	DAnF>1
p:left	9N~5@3
p:legal	9D]EXQ
p:legale	JK<WH_
p:lei	[<?L5^
p:leider	X<6CcD
p:leistung	DJcFCB
p:lemoine	NNDOLa
p:lemon	9MBa=U
p:lena	;EdJ=A
p:lens	;A[Jl1
p:leo	QL?Df=
p:les	UL1@[T
p:lesen	CIcP4Q
p:less	LK1B.n
p:lesson	bZ'JBF
p:let	fJXdK(
p:lets	?Ma[C>
p:lett	8JTL:[
p:letter	aW0QPI
p:lettera	JJZ?WF
p:letting	=J6LCq
p:lettre	:BL</k
p:lettura	EI7BeD
p:letture	AK7L7s
p:letzte	B:a8,U
p:letzten	4EP<R^
p:leur	9FUJZN
p:level	^@YF=D
p:levy	i41@0D
p:lezioni	g=CHPB
p:lf	ELDNMd
p:li	3G7@Ua
p:liability	ZNbKI:
p:liable	mL@KB5
p:libero	<?_AZI
p:library	M?I;^L
p:libre	BK7S_O
p:libro	:a-AYO
p:licence	M3KSC[
p:license	N?cJEB
p:lid	=MMaCN
p:lidmaatschap	LJ@aCa
p:liebe	RLB2OU
p:lieber	a8c<O<
p:lieferschein	HMKNKa
p:lieferung	YIBK@W
p:liegt	23i72Q
p:lien	GHZL^?
p:lieu	:bV>YD
p:liever	)RQwB"
p:life	>7b?KO
p:lift	]OEL?R
p:light	0FWG:a
p:ligne	]?;<BY
p:ligt	7IRBaK
p:like	BaYNRA
p:limit	^?bD3K
p:lindenstraße	INHM;g
p:lindqvist	7>JJ4o
p:line	C4*7Zg
p:linea	GQEG8]
p:linge	FH=LGh
p:linie	Z?5A;_
p:link	K?J[XF
p:lis	CK>Nj9
p:lisa	aGHMSB
p:lisbon	HN>N@e
p:list	/<RRaN
p:lista	>GQAaM
p:listo	SZ8^5E
p:litr	aEBJ?O
p:little	S8S>=[
p:littoral	GJDG@d
p:live	LHQ>]M
p:living	FKUM=[
p:livré	>GZL9h
p:llega	RVSYX4
p:lleno	HGBNh9
p:lleva	>[aNF@
p:lm	:IBNIq
p:ln	=J?M@h
p:loan	Q/W?eA
p:local	0>/>.~
p:locale	IFDGEd
p:locataire	=:e[;;
p:location	U2RSBR
p:lock	KVZ@UD
p:loculo	EDQF>^
p:lodge	8aWM>G
p:loft	IL=KKc
p:logement	ND;[<]
p:lohn	A=dGGD
p:loket	_HJJ=F
p:london	aM^M<=
p:long	:U]A_>
p:look	O9h;DE
p:loonstrook	VC=JB[
p:loopt	0Gaf,@
p:looptijd	<;de/;
p:los	FK,@nP
p:lost	PAWG7P
p:lot	f45F.R
p:lots	dH?M^8
p:love	H=bOQA
p:lovelace	;InKI8
p:lovely	2H_AVL
p:low	M<WG<R
p:lower	XG3HIT
p:lowie	@D>LAl
p:loyer	D[,T.a
p:lr	JNBNDg
p:ltd	+e6E:f
p:luc	:ESHaK
p:luca	B@cJ@J
p:luce	LLcMK@
p:lucia	:M=F=h
p:lucky	>LAM?i
p:luego	=?>JOe
p:lugo	MLcMK>
p:lui	ACTT=Y
p:luis	BLOD<f
p:lun	FJ8K<e
p:lunch	AC4CaL
p:lund	B<KF6d
p:lundi	8GRAg>
p:lune	6AODW[
p:là	dONOR7
p:länger	HD:K?l
p:límite	B>[J;U
p:línea	(aP9aG
p:líquido	76DKHp
p:m	0aHOTS
p:ma	G>J;%u
p:maand	QKOD+[
p:maandag	MG>MYR
p:maar	d?T9TF
p:maat	;J@CRg
p:machen	>FNEN_
p:machine	FEb?UH
p:macht	a@39EP
p:machtig	ag?F4:
p:madame	=?O;Pb
p:made	YZC?XB
p:maes	^DaJ<@
p:maestro	=G@M=m
p:mag	L=TY/V
p:mahnung	?UKB7_
p:mail	/8WQWS
p:mailtje	A9:DU_
p:main	V?W=SF
p:maintenance	sB:T69
p:maintenant	=FCKbK
p:mairie	CMJMJa
p:mais	[HNA<U
p:make	E=W4?b
p:maken	M8Y>PQ
p:making	TL;KVR
p:mal	VDSI7U
p:male	@H8Y;n
p:malgré	JGILEa
p:man	YHUF.a
p:management	;J8L<s
p:manager	;O6L@n
p:manca	HC29l?
p:mancano	oJ:;;5
p:mandat	i4TW[-
p:mando	g9YE2@
p:mano	S:><_P
p:manque	]4+7bE
p:mantenimiento	1QKABb
p:manutenzione	:U_F9J
p:many	0A5@iT
p:mar	UJ<LBZ
p:march	j]EZ05
p:marché	CD7HSe
p:marcon	L3^D>S
p:mardi	J@H??d
p:margaret	P?bG5K
p:marine	@NYINT
p:marisol	BFnD:A
p:mark	:EXI<b
p:marriage	WLEK>U
p:marsh	HL[KZ@
p:marta	[>C@HY
p:martedì	FIFLBf
p:martin	5@REN^
p:mary	8HGO?j
p:masern	BJDMEi
p:match	TH<L7c
p:mate	?K;ISa
p:mateo	UHJG<Y
p:material	-<AJBw
p:maternity	4GWGR]
p:math	5CBJfI
p:matin	HIAI>f
p:matricola	5E_B7P
p:matrícula	E1S>"g
p:matter	RL:JaF
p:matur	/KRPaJ
p:maturity	1JXaET
p:may	J<QEWP
p:mayor	?H8GYW
p:mdm	HISM?[
p:me	[+AOMR
p:meal	L_@]=>
p:mean	SL@Ka@
p:med	aJ>MBU
p:medical	3>@8Up
p:mee	):I;aa
p:meer	P:mO5B
p:meet	F<)>x5
p:mehr	>4YfAE
p:mei	KLXFd8
p:meisterbetrieb	HMCNHa
p:meld	KL]I?K
p:melden	EJU@5i
p:member	DP;;gU
p:membership	YTE^:M
p:membresía	F6KY>]
p:memorial	KNCODh
p:mend	CKEIn6
p:meno	;FAB[R
p:mensen	aLEJ@S
p:mensual	0]A9KZ
p:mensualidad	SXTLa<
p:mensualité	Wf=OE-
p:mention	TJ9G?_
p:menu	9a:F[K
p:menuiserie	JB@LHa
p:mer	=I?KCk
p:merci	JR<8aO
p:mes	QY2aCI
p:mese	1R[YCN
p:mesi	9I_R@M
p:messa	a?<MCU
p:message	<G+Iae
p:messe	>I>L=o
p:met	MPIXZ=
p:meter	RW@>OQ
p:method	L_W@V9
p:mettre	9F6CdQ
p:meubl	QK_?P@
p:mevr	<EMLUW
p:mevrouw	GGD@Mb
p:mi	GE@RPV
p:mia	XK:LCZ
p:mick	ENCMFa
p:midi	EGIJ=d
p:midnight	KD.EbM
p:miete	*^C@ZK
p:mieter	:@UBWP
p:mietprei	bEMNN?
p:mietvertrag	P<KE=[
p:mietzeit	FH<N?j
p:mijn	7AY;VO
p:mijnheer	DJGMKe
p:mil	[T8EAM
p:mile	<@QGXO
p:mileage	8a=EB]
p:milk	ZC@G;Q
p:mill	K?-H]W
p:millbrook	<EFJ>n
p:million	2FBICr
p:min	k6W:E?
p:mind	?NN_DQ
p:mindestlaufzeit	>HGh<5
p:mini	EC6K;n
p:minimum	]Mj=0>
p:minut	*B5[+~
p:minute	>JFL6p
p:mir	cEP@LA
p:mis	<KAaYG
p:misma	;Pe<AF
p:mismo	1A?4,v
p:miss	==)]9v
p:mit	8LQHCd
p:mitgli	DDDBHd
p:mitgliedschaft	AFP^9L
p:mittwoch	>Y=J:a
p:mix	LMUL@R
p:mm	=GOMKb
p:mme	%PVC_N
p:mn	HN:OMg
p:mo	/=DCSb
p:mobile	]bRT8=
p:mode	[n.N/5
p:modelo	_E@G8[
p:modem	=L>KQd
p:moet	VVX?Z<
p:moeten	TA6<J_
p:mogen	9H=G9p
p:moin	/AC<.{
p:mois	"Ub_S@
p:moitié	]I8F[E
p:mollet	>WFJF[
p:moment	^K^F;?
p:mon	G;&aMW
p:monate	AWf]E-
p:monaten	AGR<ZO
p:monatlich	D3RM8_
p:monatslinsen	?^QLAM
p:monday	7A/SSg
p:money	m9>Q6G
p:monitor	>VWVAM
p:monsieur	>4a<A]
p:montant	T[>=7J
p:monte	?WINMY
p:month	P7Qa/V
p:month's	aG9J9^
p:monto	eY5?R=
p:mooi	>EB[XK
p:moor	N^TE;G
p:mora	=F<@bP
p:more	a4Yh.E
p:moroso	KK;G_K
p:mortgage	@JPJXW
p:morvan	EE@L?f
p:moss	5FaI@H
p:most	SJ?UNR
p:mostra	AN@JEg
p:mot	E<jBG<
p:motivo	aB78@Z
p:motor	5>d:;a
p:moulin	hE3G3M
p:move	P@YS.P
p:movimiento	FLAILd
p:moving	&8J]>p
p:mq	dCKMLA
p:mr	*SOGdR
p:mrs	:[U@KT
p:ms	,JIATh
p:much	ZaX=C;
p:muebl	TBB@6a
p:mulhearne	PBgD8F
p:mum	:KXMeA
p:mump	BJDMEi
p:municipal	ZSFA9T
p:museo	RJ:G<d
p:museum	aGd;W/
p:music	@LcUL=
p:muss	MUK7TN
p:must	c:T6HG
p:mutual	4g=K<B
p:mutuelle	XV;GUO
p:muy	>@*>Hu
p:mw	[D)C;W
p:mwst	JTRD,Z
p:my	U<:ZPL
p:más	MLQ?e?
p:märz	<WPX:U
p:ménage	W?CLEV
p:même	;OOP_D
p:möbelhau	CMAKCa
p:möchten	4FpRD4
p:möglich	7@b9FR
p:müssen	.OaaDD
p:n	Ma^A4H
p:n'a	Z;C9FT
p:n'avez	AWZ>AS
p:n'est	VM[EY<
p:n'ont	<WJNFa
p:n'y	CM<ERZ
p:na	.;S6aI
p:naam	?;CI>k
p:naar	OMI7f@
p:nac	@ESK?V
p:nach	^:@P;W
p:nachzahlung	r/<C<O
p:nacimiento	5<XKB]
p:nada	%b%VJY
p:nadia	?[?E<a
p:nadie	DHAJAb
p:name	8>]@Ba
p:namur	O<aHBG
p:nata	IH;M4n
p:national	7HWH;a
p:nato	IK9M:m
p:natural	iE6Y:8
p:nd	UQ6CaG
p:ne	CMP^9U
p:nearly	R4uN/1
p:nee	^0WBa;
p:need	(OV>aY
p:needn't	4N?_4i
p:neem	>IBOEa
p:nehmen	;aD]>?
p:neighbour	FE1@Ya
p:nel	0TCi8P
p:nella	5Z6>aP
p:net	?NU7;c
p:nether	ELNM;i
p:neto	8AKNLl
p:netto	8#d=,b
p:network	?GVI?S
p:neu	Q9SI,k
p:neue	^7,4UY
p:neuen	I^ZU5D
p:neuer	Xa+OT;
p:neuter	IMMM8f
p:never	k=^<-1
p:new	OH4T>f
p:news	"NPD]X
p:newsletter	3I>LGr
p:next	BY4ei<
p:ngozi	<NaMJH
p:ni	AM.I3t
p:nicht	U6JoJ;
p:niente	HF>^MS
p:nieuw	EFV:I^
p:nieuwe	%FJ<Xb
p:night	K<J8UW
p:niks	>Z<a.W
p:nil	J;CB,l
p:ningún	@_RI?J
p:nino	FK[WT?
p:nivel	EN@OHg
p:no	4UYGRV
p:nobody	X[S[89
p:noch	U>Q=WL
p:nodig	9AA?bS
p:nog	kJE'Q?
p:noi	BS<a5]
p:nombre	3CZ=8f
p:none	M>TGKQ
p:nooit	AK>IXX
p:noon	?H5BTc
p:noor	NIXK>R
p:noord	WE<KGV
p:noreen	VKiK>;
p:norma	FWZM:T
p:normal	9TZ@8]
p:normally	GNINEa
p:norte	GLFMKa
p:northern	?L;M]Z
p:nos	d?8E-[
p:nosotro	8>a3IU
p:nostro	]J;;5W
p:nota	I4V7Da
p:notary	7K;HSm
p:note	KXO>cB
p:noth	"kAa>a
p:notic	>WGG4e
p:notice	MK9>Nd
p:notifica	@MaM9S
p:nous	7D_RLR
p:nouveau	28&9ad
p:nouvell	AF7RV^
p:nouvelle	>D8@Sc
p:nov	7B4E8u
p:november	n9b4+7
p:novembre	]EB71V
p:noviembre	m9EC9<
p:now	aJMLHF
p:nowak	GI>I_T
p:nr	I<RFSV
p:nu	?WIX"[
p:nuestra	P:I<I_
p:nuestro	cE8Y4G
p:nueva	5B5hX;
p:nuevo	H^7LIR
p:nuit	DVCJ@a
p:nulla	4aJUHS
p:number	Z;aE%J
p:numeri	QB:^6V
p:numero	,<@a8h
p:nummer	-a.^)p
p:numéro	UaeZ-0
p:nun	T=L>XO
p:nuoto	@K;F>k
p:nuova	EDBDBf
p:nuovo	/SYJTG
p:nur	1HODOa
p:nursery	dMDI?J
p:nutzungsrecht	EMP;aU
p:nº	LAADEg
p:nächste	LRXaA8
p:né	PAWC;T
p:número	'XTBWU
p:o	Q)Jo.O
p:obermoser	S_QB[9
p:objet	I>PG<_
p:obra	:GW=h6
p:ochoa	EKaI@E
p:october	_YFG9H
p:oder	-@KeV>
p:odile	aH@KCS
p:off	K9/R<r
p:offen	Z)H4IS
p:offence	GG8IWX
p:offener	E::=3l
p:offer	1GR?Kk
p:offert	?S0BZZ
p:offerta	IK=[IZ
p:offerte	;ENASY
p:officer	FJ<LUa
p:official	?FVNG]
p:oficina	,;AX_N
p:og	SH=IPY
p:oggetto	SOU<4V
p:ogni	CFXO^=
p:oh	=IVL<^
p:ohne	;0ZY=]
p:oil	L>IMCg
p:ok	_ZELV8
p:okafor	>AOGWU
p:okonjo	=L]LHK
p:okoro	@MZM=X
p:old	E3_<aG
p:oltre	:VZ<_G
p:oluwaseun	<ObMEH
p:om	S'NDF_
p:oma	=G:EWa
p:omaggio	?YAMHT
p:omdat	GMeKX;
p:omschrijv	9D9LHq
p:onbeperkt	DJICBc
p:once	P@-F=j
p:onder	LWWZ6G
p:onderhoud	@U<I>e
p:one	@CXNTQ
p:ones	.d=KEa
p:online	Y8"KYK
p:only	C7D<1p
p:ons	?X_OJG
p:ont	>>cHa:
p:ontvangen	G0K0'm
p:ontvangt	/;FHYo
p:onze	[6Q;MK
p:ook	^Y5TWA
p:opa	=JBGN_
p:opdracht	>Q6W?f
p:open	P7F>RY
p:operative	;_INJK
p:operator	@HaADD
p:opnieuw	AAbK*W
p:oppure	kFbLL,
p:optician	8HOM_M
p:option	VJ9XAa
p:opvang	aADM@N
p:opzegg	;<083y
p:opzeggen	4[V6RK
p:opzegtermijn	GC6IEm
p:opération	GLKNJa
p:or	CD3POg
p:ora	a?=?LY
p:orchard	TFPL>P
p:order	Ji";IX
p:ordinaria	5aMIX@
p:ore	7LS6Cc
p:oreste	AEKJ<d
p:original	N??BO]
p:ornella	HMCN?e
p:ort	<@6EWe
p:ortega	?FEMGh
p:osei	VC6E>_
p:other	R>)AHd
p:otherwise	6@HB4j
p:otoño	HGBNh9
p:otra	9@aP[?
p:otro	0^H^CJ
p:ottobre	7?AKBo
p:ou	]P9aLG
p:ouder	S=N;s/
p:ouellet	HIEMDa
p:oui	9FPBYP
p:our	]QRC;L
p:ours	8JRJQZ
p:out	DgKFGR
p:outage	ENDNGe
p:outside	YX]D4D
p:outstand	P4&>Wa
p:ouverture	K=5HY[
p:oven	5E;@.y
p:over	M;DUYL
p:overdraft	ZD]K>F
p:overdue	c75E3O
p:overeenkomst	FGe>@I
p:overleaf	SK=c:?
p:overmaken	g2U<T6
p:overpaid	2X7EZa
p:owe	iKH=9D
p:owed	DC:E5m
p:owing	^26@QL
p:own	@CK;Ap
p:owner	g@AALN
p:oyelaran	CN=N?l
p:p	+eSKUH
p:pa	5>nF<7
p:paar	?H?CW^
p:pacht	]W:Y6B
p:paciente	A67G5u
p:pack	Y6WE/M
p:package	4bPOFW
p:padre	AKdF?G
p:paga	JZ56VQ
p:pagada	n8ADa.
p:pagado	34R@lG
p:pagamento	^.NT%P
p:pagar	]V=;CG
p:pagare	gK"M;O
p:pagata	XQ.6.Z
p:pagati	Wa5C[5
p:pagato	P7@<ZP
p:page	UE(UYS
p:pago	_bR1F7
p:pagopa	X6VK:B
p:pague	XD3APS
p:paid	Q7P@B^
p:paie	QaBH7I
p:paiement	L[4ASW
p:paint	>MENFi
p:paket	0Y/QZa
p:pakket	KID<]X
p:pancak	AMAGCi
p:panda	DD=M<s
p:panel	7CkIA=
p:papadaki	CKEN?c
p:paper	U:2SYJ
p:papier	:A3H=u
p:par	;F]WCP
p:para	dDO<QG
p:parcel	KA7HJa
p:parcela	JCP78g
p:parent	U;#J]P
p:pari	;A[@:_
p:park	4VY=_O
p:parqu	QaIHF=
p:part	hAUAR:
p:parte	AJHa%a
p:parti	AGCNJe
p:partie	QW>F9Y
p:partir	#TF^JX
p:partner	aVPNL@
p:party	H=5>[V
p:parvenir	=E?IaJ
p:pasa	+NMT]H
p:pasado	UI;Bf:
p:pasaremo	REc<=E
p:paso	M;<BaX
p:pass	B(sI6=
p:passa	<Z=aGY
p:passage	SL?CP[
p:passe	38OR/n
p:passen	EHX>^G
p:passenger	=GNKh>
p:passport	L@f=@F
p:passt	[IKaM.
p:passé	WYE?MJ
p:past	IBG;N_
p:pat	BD;K_K
p:patente	<5fG:@
p:path	4J?Km5
p:patient	O:*EZc
p:patient's	YC5K<V
p:patio	FLQL<a
p:patiënt	h>7H8H
p:patiëntenfactuur	HK=NFg
p:patrol	ADTJ?a
p:patron	=E<J:n
p:pauline	;KVU:a
p:pavilion	GNGJaD
p:paws	Y<GNLP
p:pax	CLJN<m
p:pay	TN??C^
p:payable	O%8AW^
p:payant	1s=[9.
p:payer	U@#6XZ
p:payez	=[FG7^
p:paying	V7R>YG
p:payment	hcL<N.
p:paynow	5CVLYQ
p:paypal	F?>VYR
p:payroll	9LCM^c
p:payé	5:O?Hj
p:payée	=JbOLG
p:paz	?JaK8O
p:paziente	aI>M?S
p:peak	BGdL>E
p:pec	FCW@:X
p:pedido	=D<HNc
p:pedimo	:?aC^A
p:pedrazzini	AGLLGc
p:peeter	EI@IEh
p:pena	8X4gW6
p:penalty	L?0BMb
p:pendiente	fH1=*J
p:penhallow	?BYKIS
p:pension	3<.DE~
p:pensione	:8BGGn
p:people	a@;DZD
p:per	YPH@HT
p:perché	_XZ3J0
p:perdu	ca<>N;
p:period	=CaFMY
p:periode	LS.U7W
p:periodo	CUeJIE
p:permanencia	@UVIGO
p:permesso	9CeHa9
p:permi	5Aa@3P
p:permission	FMaMEE
p:permit	U8b;QB
p:pero	aC7aU4
p:perrot	LMCNDd
p:person	C@K<*o
p:personal	CaBDYI
p:personen	8WZC7S
p:personn	V:UKFK
p:período	XU::ZP
p:pesa	9IZL:[
p:peso	ZA:GCR
p:pet	[5D?F^
p:peter	@MHN<l
p:petit	QBa:IE
p:peux	_MAHa9
p:phon	II=LR_
p:photo	%Z=8aS
p:photograph	=KEF[Y
p:pianist	bNIO>C
p:piano	dOHH#V
p:pick	F>4:YW
p:pin	GP<AR]
p:pina	JZ[GU:
p:pintura	TF9>;e
p:pirouet	SM@OF^
p:piso	d7:GQH
p:pitch	JaQY>G
p:più	(6KaOU
p:pl	DNKOMa
p:plaat	C_8=5d
p:plac	MGOC;c
p:place	MVE=eD
p:plan	Hb^MJ:
p:plann	]H>J=^
p:plant	aCQC=N
p:plaque	=HNMCg
p:plate	EEpHN2
p:platz	E>]^I;
p:play	7@kFHD
p:plaza	4@XL^F
p:pleas	<DUKXU
p:please	B[G<mB
p:pleasure	CK9MGg
p:pledg	a==I:N
p:pln	[I>LCS
p:plot	VBG>OQ
p:plumb	CNNOOa
p:plus	?aDVCV
p:pm	1U><gN
p:pneu	EI4LAm
p:po	fJVLD>
p:pohl	AFCKGc
p:poi	MQc8U@
p:point	K<W6?U
p:poli	>JZQ9J
p:police	AFa>:J
p:policy	OQbKAA
p:policyholder	LZ7JGd
p:polizia	KMEH?e
p:polizza	[T>f*I
p:poll	:NEF[M
p:ponant	KKBNGc
p:pont	^K>K:a
p:pool	BF>I-s
p:pop	HB6]0_
p:por	YQIM[?
p:porque	Y[EES@
p:port	R_PD9H
p:portal	_@@=>X
p:porte	N60IVa
p:portion	WD>I1V
p:porto	PMVL=X
p:portrait	aJ@LSE
p:pos	7BhB+J
p:pose	_;5D:[
p:position	AL8[@f
p:possible	2[PB0^
p:post	::[=dK
p:posta	KY?YBK
p:postale	VX;LBU
p:poste	OW?CWM
p:postfach	GLDNMe
p:postma	:HcJBC
p:posto	IRa?PD
p:potrà	EH5CcG
p:pottery	HKOLb>
p:pound	nE<II-
p:pounder	DM?NEc
p:pour	]L5STO
p:pourrez	A<;ESe
p:poursuivre	@K;e6O
p:pp	<E8VXW
p:pr	aK5IXG
p:practis	LN^NZ<
p:prairie	;FbFDE
p:pratica	<BWE^E
p:pre	>J3J2w
p:preavviso	?EWDHZ
p:precio	<DNQ]P
p:pregunta	?EFB8h
p:prei	=UZU6P
p:preise	ACFKKg
p:premi	BCHKCd
p:premie	LOWTT?
p:premier	B<RFXY
p:premio	KZH;4Z
p:premis	CKkIB8
p:premium	dGYL<<
p:première	JaWF<M
p:preneur	?EaMBO
p:prepaid	5>fI;F
p:prepar	VJOa:<
p:pres	QK>LXN
p:prescription	8G]F1i
p:present	DQ@PBe
p:presenta	>CVJRT
p:presentar	KGEMj6
p:presente	a?^;&G
p:president	=F>L;o
p:prestazione	8?DM>t
p:presupuesto	3BEASl
p:preventivo	b33?KP
p:previou	6AFLIp
p:prezzo	/QSe(T
p:pric	VG4KAb
p:price	L,<X1g
p:prij	6XUO1]
p:prima	FLZaMB
p:primary	7L@LTi
p:prime	7WXKRS
p:primer	bWTR;0
p:primera	YGGaZ5
p:primo	C@_>4P
p:principal	0BYIYY
p:print	EB@>]T
p:pris	N]aCM;
p:prise	FD^;WJ
p:private	aMJC;V
p:prix	GOCL2f
p:priya	Q7IE?_
p:prize	OB:J:[
p:pro	?^K]<R
p:process	0I]KER
p:prochain	;EIHJb
p:prochaine	:JQX^?
p:product	;<U@2_
p:proef	9;r=D5
p:program	6F@C7r
p:programme	;G?H9o
p:promemoria	aYIG?C
p:promise	]ZcLD0
p:pronto	bARX?<
p:proof	1HB=bM
p:property	iDVFK9
p:propietario	9GBMSf
p:proprietor	;NcKKF
p:prorroga	ASdFAA
p:prosegue	HRY^7O
p:prospetto	[<>K@K
p:prossima	<TdD=B
p:prossimo	:UJ]TC
p:protection	M8b@=E
p:protokoll	JJZL>V
p:prova	KRRa[1
p:provider	9]hGA7
p:provision	lD5F8O
p:provisional	_CPJe/
p:prueba	<ORXPJ
p:prämie	R@DS=Y
p:préavi	@^PC]D
p:préférez	<I?fL7
p:prélevé	*l7C7F
p:prélevée	5W7LUa
p:prélèvement	Jy)TO%
p:présent	35aCXO
p:présente	P@UB8W
p:préstamo	[Q;Ge2
p:prévu	-I@cNa
p:prêt	>ZSJ=U
p:prórroga	=I2K8h
p:próxima	:TIZ[A
p:próximo	69aM1I
p:public	2EAB[]
p:puede	I,5Y"r
p:puerta	9B7?gG
p:puerto	^CRU4N
p:pugh	;GFOMl
p:pump	3DK^WL
p:pune	=NcKJL
p:puoi	Ta=[=?
p:pupil	^L>M=L
p:purch	@LNONa
p:purchas	NJfH7D
p:purchase	K>LD@^
p:pure	CC5B[X
p:purpose	;IIK=b
p:pvt	JL6OGl
p:px	DJGMJa
p:période	A_6ZFR
p:póliza	O6FK3k
p:q	XD;IAR
p:qr	P=RUEQ
p:quand	9CX>XP
p:quando	EFQ@5a
p:quartal	NU?J>W
p:quarter	dWHO*A
p:quarterly	]7cG9@
p:quartier	JMHMBd
p:quatre	l8O=U8
p:quay	>HVH;Z
p:que	>Xa?FO
p:queda	d]"POE
p:quedan	[4XBc9
p:quel	BH=ZWN
p:quello	2BbMc.
p:querido	<F4F:r
p:questa	EV6LJZ
p:question	3@ABYY
p:questo	>X>EOY
p:qui	/ZUMXM
p:quick	Xa_J8<
p:quien	RE5UZJ
p:quindi	>;Me@S
p:quite	:K=KIi
p:quittance	CKINKc
p:quot	;K<=Zn
p:quota	K=c4)[
p:quote	eO67QB
p:qué	?IV^EC
p:qx	XL]Ma9
p:r	oREA>@
p:ra	;C;JVa
p:rabi	59NCj@
p:raccomandata	>EH?Pa
p:rack	LKELAb
p:rahul	CLINId
p:rail	<LCC>e
p:railcard	=IaK8C
p:rain	JLBK?c
p:rais	aMLMEC
p:raison	;CAH7n
p:ramiro	KKCNKa
p:rappel	J.X6ZN
p:rata	hF;;>C
p:rate	S8LP9Z
p:rather	S[OUY0
p:rating	IKaNKD
p:raus	DJME=a
p:rawcliffe	QF]G>O
p:ray	7EEDXa
p:raymond	@HVNaI
p:rd	^FEH>Q
p:re	aCaU4?
p:reach	^HI?MJ
p:read	:R.TNc
p:reader	1C;aSd
p:ready	[a8<h%
p:real	H;;I]X
p:reason	HE7DTa
p:rebate	UD<J[I
p:rec'd	YK[H<G
p:recall	1K4Eda
p:recargo	]=CICM
p:recedere	ALEa=a
p:receipt	7>:FQl
p:receiv	D9TA;c
p:receive	CEXE>W
p:recepción	7>6?%|
p:reception	XI5BYN
p:rechnung	aF"O%R
p:rechnungsbetrag	hYCHC5
p:rechnungsdatum	UX1A8L
p:rechnungszeitraum	R>?HAV
p:recht	?G[@JW
p:recibido	[S@X@K
p:recibimo	>FgKAF
p:recibo	MBY=CX
p:reckon	M?INIa
p:recliner	FIGMHa
p:recommandé	IJQIAa
p:recommandée	DGUA@Y
p:reconduction	<D/n5T
p:reconduit	NNLi@9
p:record	7PO?Ic
p:recordamo	b9>WV<
p:recouvrement	FA<FFi
p:recovery	=G6K^a
p:recycl	^OaOJ9
p:red	WGaA3H
p:reden	9;<K>r
p:redevance	<XaSa8
p:reed	hIFJ@B
p:ref	=CAJ7u
p:reference	J@UG;[
p:refund	470A[n
p:refundable	hLAK<J
p:refus	eJHL@B
p:refuse	e=JJa9
p:reg	5EaG2R
p:regard	fG:H<E
p:register	?6J:^Y
p:registration	Y6f:/C
p:registrato	?H[GAL
p:registro	<<NC8l
p:registry	JMINAa
p:regret	VGCE<V
p:regular	a_<JW2
p:rehearsal	8I7F?q
p:reken	00T4Qg
p:rekenen	H]KN^<
p:releas	6JZJ;Z
p:relevé	0U2FSb
p:relief	<MHONg
p:remain	[8P;a?
p:remboursement	B>97Zf
p:remedio	:7?F3x
p:remember	H]JEa;
p:remettre	A?JN>i
p:remi	DHCKBh
p:remind	bF?I[@
p:reminder	[BjE'>
p:remittance	9IEOLk
p:removal	@H@NJe
p:remplacement	RH<B;f
p:rendu	EFRH9d
p:renew	PDGq4F
p:renewal	]MCa7M
p:renouvelle	<=VaLF
p:renouvellement	=D,bT]
p:renouvelé	SIVQV=
p:renovación	&[=sN+
p:renovado	cIA:a7
p:rent	yAEAA4
p:rental	HSd?R<
p:rente	E*QBR_
p:renter	DIeLB?
p:renueva	<YWj4(
p:reopen	ANLNj8
p:repa	Q:+DWU
p:repaid	]@EMHH
p:repair	^@7>QN
p:repart	=CSUSM
p:repayment	p6=G96
p:replac	?GeHa:
p:replacement	?H@I;k
p:reply	DB8>+p
p:report	=COCjB
p:reprise	YJ8_Z5
p:republic	;JDMCk
p:request	R<"QNk
p:requir	GI6JBi
p:reserv	iG6Hb-
p:resident	)=e@,T
p:residential	GIHJ;h
p:resignation	BM/KEr
p:responsibility	aNLMJD
p:rest	a0H7ZA
p:resta	sF6M=B
p:restano	fYK><?
p:restbetrag	cZC=B:
p:reste	^8b1N>
p:restent	aJ<?9b
p:result	YE?EVJ
p:retail	eMQLE@
p:retainer	[JL]<C
p:retard	CLJNJb
p:retir	=G?JaT
p:retiro	aI@F?a
p:retour	8?9@Ya
p:retraite	?;9J?q
p:retta	h5:H]7
p:return	[R=0PQ
p:revenu	@KFNDh
p:revenue	aK@GBN
p:review	P:TJEa
p:revisado	=HIJ=f
p:revisión	i9=G>L
p:reye	<J8EXa
p:reçu	aUKS.D
p:ribera	:@;KaI
p:riceve	@X@J<a
p:ricevimento	WHaJ7?
p:ricevuta	FK9]Fa
p:ricevuto	a=BA>Z
p:richiesta	PB_G^?
p:ricotta	Nf=L@7
p:rien	1]KHOU
p:riesgo	Xa;Ib4
p:rifacimento	BB?GYV
p:rifatto	CFa=LI
p:right	J@XHCW
p:rilasciato	6BhD8G
p:rimborso	J=VG4]
p:rinnova	1_ZQL<
p:rinnovo	%QDdE^
p:rise	I<^Ba@
p:risulta	e9#;=S
p:river	@L7H<j
p:rivière	KMMOEa
p:rm	_?)H<V
p:road	:SFAT]
p:rod	CMdL?D
p:rodrigo	IC@NIc
p:rogamo	>CXEPP
p:roll	(<2o*a
p:roma	1D8AbW
p:rond	:?YX7S
p:roof	g9>E9U
p:room	JFV:f8
p:rosa	WC:K>b
p:rosalind	HMaI?I
p:rosario	RB9GXN
p:rose	;LDL]^
p:rota	8FIIVc
p:round	aYKE?A
p:route	?F2IVh
p:rowan	?KiLG:
p:roy	<GGIOb
p:rozeboom	R<[;/N
p:rs	m3KQ8>
p:rt	9IhC9E
p:ruben	@AaD?K
p:rue	L>H@Gd
p:rueda	5CIKHm
p:rule	jDUWM(
p:run	XaI@EL
p:runs	RcK4T<
p:rural	EKDNBi
p:russo	DEVH9U
p:règlement	KaM;S@
p:réception	<@]]9K
p:régler	k4B@BI
p:réglé	E6WACZ
p:réglée	RB6C=a
p:régularisation	EJAHGc
p:réponse	BJ7[ZS
p:réseau	GDcK;P
p:résiliation	>>I?.j
p:résultat	?@RJAa
p:rôle	?J=FaP
p:röteln	BJDMEi
p:rückstand	pIBFC0
p:s	WGO7AZ
p:sa	6:%I.~
p:sabato	UHQB^=
p:sache	;C^>CO
p:safe	;J>LBh
p:safety	8EXIYI
p:sagen	GK:J^J
p:said	mST@%7
p:saint	X@4BOM
p:sainte	UGAJ;_
p:saison	7A-dWF
p:sala	a8a3]6
p:salari	Ii=C^0
p:salary	7]0HA]
p:saldare	PUlEX-
p:saldo	aCbE@>
p:sale	@;'XTh
p:salida	YI6<XJ
p:salle	UB2QUV
p:salt	<<6Io1
p:saludo	KMCMId
p:salut	aafG<,
p:salvo	EQ^?<I
p:same	@RBDgI
p:samen	j53=4P
p:samt	ZH@G<Y
p:san	ECH<O_
p:sander	UC9MF_
p:sandra	7G:@bN
p:sanitaria	=H;7iT
p:sans	LD3^VP
p:santé	<^BU>R
p:sanz	B[:LFX
p:sanzione	b?3Fd8
p:sarà	VYY@EA
p:sat	E8L?Oa
p:saturday	E@8BVi
p:sauf	W8]6(U
p:save	LD/E1n
p:saved	VHMI@T
p:saver	9KRKEg
p:saving	(C2F:~
p:say	(=RjAR
p:says	[;*?E]
p:sc	RCBI6b
p:scad	^=CONI
p:scade	&TTd]7
p:scadenza	P%Ea;X
p:scaduta	<:/A9x
p:scaduto	dKF=>E
p:scaffold	;MGN?i
p:scala	DE5F0u
p:scan	QI<BLV
p:schade	:@LX=U
p:schedul	;F;FYa
p:schedule	VRWH>F
p:scheme	hG7J3F
p:schicken	W9<]6P
p:schildersbedrijf	7ELNJl
p:scholarship	/ARKj>
p:schon	.?W7Z[
p:school	Q8=?T[
p:schreiben	3T7CTb
p:schriftlich	BF5^5a
p:schriftwechsel	aKGMLD
p:schrijven	4lTG5<
p:schuldenaar	FLJMKa
p:schuldig	aC?H;J
p:schule	8>[>cA
p:scolaire	TE6?6a
p:scorso	=BB?Lb
p:scout	]LBJ^:
p:screen	:GCJ;h
p:se	BYCcAK
p:sea	?LDIaI
p:season	NQ_["I
p:seat	O<k8Y8
p:sech	aA@9QP
p:second	SJG=_C
p:seconda	[>C>UI
p:secondo	AK=]9W
p:secretaría	:KcK?E
p:section	XI)I4j
p:security	@a[D8S
p:sede	BI;LaG
p:see	RA:>Q[
p:segreteria	U<6=[Q
p:seguimo	8IANR[
p:seguir	6XYNT=
p:segundo	g:UJJ9
p:según	PX>Ea?
p:sehr	KLT6QT
p:sei	+PW6[O
p:sein	Q8GNaC
p:seis	AGWA8a
p:seit	;9l6"Q
p:seizoen	BV3X^D
p:sekretariat	JL>NAi
p:selbst	S9Y/-j
p:select	@J@M>l
p:self	^C@J=N
p:sell	<GK?3d
p:semain	8FIBgD
p:semana	=A7Bp>
p:semester	Q<XUUE
p:semestrale	cJNIFF
p:semestre	G]W^[,
p:sempre	NEObY9
p:send	>cHaKI
p:senior	VCMF?R
p:sensi	L@dB7?
p:sent	WRV:QD
p:sepa	O]@BID
p:separate	:NFNGj
p:sera	G[@WYF
p:serena	CX=D@a
p:serenazgo	QaIHF=
p:serial	:?aJAQ
p:serie	>A:IBq
p:seront	<T]EWF
p:serv	cB2ECS
p:serve	2>TSa@
p:server	;EAJEl
p:servic	;FaHVJ
p:service	6LSBJa
p:servicio	4R:D0u
p:servizi	HN<J]M
p:servizio	QDiX>;
p:servono	<F];WK
p:ses	=JD>Bi
p:session	]BY@0I
p:set	_W"5HV
p:settimana	;S6CPa
p:settimane	@ERE5_
p:settl	B=VEDe
p:settle	aP?DJG
p:settlement	WG=FBR
p:setzen	mGKIL0
p:seul	W<a0FQ
p:seven	1HTKTV
p:severn	FNKONa
p:sevilla	aIaA??
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	]FA]6?
p:señora	:BMJaO
p:shall	=Eq:E?
p:shar	O?>9Q^
p:share	a3E;ES
p:sharma	EMKNKa
p:she	4G7EbR
p:shed	1YaBBT
p:sheet	RF@E1h
p:shift	<K;NFm
p:ship	gC<L@>
p:shirt	TH:Ug5
p:shop	GM^=@X
p:short	_D,AUK
p:should	R;E3q9
p:show	C@"<C~
p:shown	KE1D@d
p:shri	9DDLIk
p:shut	1H9Haa
p:sia	aEOF<B
p:siamo	+U_R,]
p:sicher	_E4OSO
p:sicurezza	IL=LFg
p:side	6YLII]
p:sido	OJC@^L
p:sie	??AUEj
p:siempre	[5SA;T
p:sig	'6JPYa
p:sign	AYUTa7
p:signature	d<08?a
p:signor	*>[BWc
p:signora	O@^B2]
p:signore	@KFMFd
p:sigu	/CUa_1
p:sigue	hTFJ8H
p:siguient	>B>GTa
p:siguiente	MNF?9a
p:silver	S?4GaV
p:sim	.WaX3N
p:simply	<PEKCd
p:since	h5gP;1
p:sind	LLE>G]
p:singapore	fD9K^:
p:single	N]?KaF
p:sinistre	SA<GIT
p:sink	eA0E5T
p:sinon	?BFaOO
p:sint	Y;6C7U
p:siobhan	3H5NEv
p:sir	>UMFTY
p:sister	F?5I8t
p:sit	>aEa>O
p:site	3UdYCH
p:sitt	TGX]0D
p:situación	AFJO?i
p:situation	3D?H=t
p:situazione	>BCLDj
p:six	OKJKbI
p:size	IGU?aA
p:sk	9DaJ7C
p:ski	SCaF=J
p:skiing	FMEL>d
p:skip	EaMQTA
p:skonto	eFDKFA
p:sleep	6G[J=S
p:sleutel	^HYJ:D
p:slip	]:RE5Q
p:slipp	_GUJ=D
p:small	LCO@OX
p:smart	5cLT>M
p:smith	BNEOJg
p:smt	;K4MAt
p:sneek	DNbNFB
p:snow	VH8K:Y
p:so	IY9YLT
p:socia	9>/<ad
p:social	P63KB_
p:sociale	^85AUL
p:society	aCCJ_;
p:socio	J3/AEu
p:sofa	9a=INd
p:software	>JDLBk
p:soin	3;HCcT
p:soit	^[O=@E
p:sol	=L=EaL
p:sola	6^DaLE
p:solange	>KXPYG
p:sold	/?VDYT
p:solde	EHX9HV
p:solicitud	=A8?Z[
p:sollecito	73>KCo
p:soluzione	CECBdM
p:solène	8@NJ<f
p:somebody	:LAIRX
p:someth	+G;<e^
p:somm	WG[??P
p:somma	cI=@;N
p:somme	^U66:N
p:sommer	@CKCaM
p:son	_MG9RI
p:sono	da5CKG
p:sons	5H9K]e
p:sonst	9@1=bO
p:sont	V?JF8d
p:soon	>ZXNRL
p:sooner	7KMcPE
p:sorry	JR,<Ek
p:sort	NB7ETa
p:sosta	DDMG?a
p:sotto	TA;C=a
p:souhaitez	6JYJ0d
p:soup	<JHI@k
p:source	68=LEs
p:sous	U?AENY
p:souscrit	WET68U
p:soy	N=ZB=W
p:spa	@C]LDP
p:space	U[]NF:
p:special	P5<FVa
p:speed	7C?LYa
p:speeltuinver	<LLOMe
p:spend	/>/>gX
p:spent	DKcKTB
p:spesa	3F?DhH
p:spese	EZ=DBU
p:spett	aD>LFM
p:spielzeit	HFDa]9
p:split	n0<J=;
p:spread	fb5?^+
p:spring	_M7PVK
p:später	<]>I:X
p:spätesten	g,SJO@
p:squad	eN<MH@
p:square	@K9ISc
p:sr	G9,<Iv
p:sra	C6,P5}
p:srd	[8FDRJ
p:ssa	/;cB;Z
p:st	Za5BMJ
p:staan	XC4@RW
p:staat	h/[.E?
p:staff	3cXJ@F
p:stage	TF?J?Z
p:stagione	WEIJ9_
p:stair	5IZJLU
p:stall	dLILE;
p:stamp	NICD3i
p:stand	c4:;a@
p:standard	6P^9/[
p:start	AJHP:e
p:stat	JMgMN;
p:stata	aKO?TB
p:state	NGMD@_
p:statement	]A"B=i
p:station	/EBGW]
p:stationnement	M;S8FX
p:stato	LQ?>WU
p:statt	I])@VX
p:statu	T2Z>0S
p:steht	B?5[gQ
p:steigt	NN>Z?Z
p:stellen	aEQ8?N
p:stellplatz	5EcG@Q
p:stesse	AC<]NS
p:steuer	_cDG?0
p:steueramt	AHDMHh
p:still	uIK:O-
p:stilzwijgend	DDQ[<L
p:stopp	dFTZ3E
p:stoppen	;DTg0D
p:stopt	4QOTFY
p:stor	K_TME@
p:storage	[aHA3K
p:store	RGaG5K
p:storm	JF@H>^
p:storno	;=cMKO
p:stornorechnung	=MNOOd
p:str	JJ@IY]
p:straat	Ra:K*g
p:strada	SE@HG[
p:straight	1GDX=n
p:strand	EKcOE?
p:strata	f:EKA@
p:street	OBQ>GZ
p:streichen	TaED.T
p:strom	[DX<V=
p:stroom	CT>DW[
p:student	g@=BPQ
p:studio	BNT4<a
p:stuk	A><KaW
p:su	=O?VfJ
p:sua	QBP2NT
p:sub	TRaH?>
p:sube	FLDiU8
p:subject	aGBG+k
p:submitt	XK;LUE
p:subs	XJcEU:
p:subscriber	XWaB>9
p:subscription	ma8o"-
p:subsidy	FNANEd
p:successful	6LAMUa
p:suit	><7DXg
p:suite	eQC>QF
p:suivant	9=]DAZ
p:sul	5U8?Oa
p:sulla	7=:TSa
p:sum	T4E@ET
p:suma	iRIFG5
p:summary	:HCMEm
p:summe	_N8?:O
p:summer	d<_LO8
p:summon	UM@JTL
p:sun	?F6G[c
p:sunday	QA-CL^
p:suo	?NZ<?c
p:super	<GDNMi
p:supper	JKFJ<a
p:supply	aCKG>Q
p:support	VXUH>E
p:sur	IVF4<b
p:surcharge	P^=MIE
p:sure	II?LXT
p:surf	=E8KBm
p:surgery	WH1G;j
p:survey	=H9>Mc
p:surveyor	QK<L@]
p:sus	+BM;Qh
p:suscripción	PVLa<B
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
p:switch	0RGVLX
p:sycamore	?KZMDS
p:syndic	RE6KWa
p:számla	o8-A-6
p:sé	;Rg:;E
p:séanc	aFNBEG
p:série	FKANJh
p:sérénité	:CW=Da
p:sì	?LaHU<
p:sí	BYaGW:
p:t	%GCDaa
p:ta	]6F](R
p:tab	aL9K>M
p:table	cA/9SJ
p:tablet	@DAC]R
p:tacitamente	FA^H7U
p:tacite	EJAaAH
p:tacitement	FJJe9B
p:tacito	@?9aBd
p:tag	,Ab6HW
p:tage	DV'CWV
p:tagen	9c[=HI
p:take	RM"VLZ
p:taken	4cpFH<
p:taking	7F_H8O
p:talisman	;JCJ^U
p:talk	=J4KRn
p:taller	>I;GY^
p:también	=AWZGO
p:tan	2C.I;|
p:tandartspraktijk	GMKOMa
p:tanvi	W<^I8D
p:tap	;K<AHf
p:tard	Q='6Cp
p:tardar	X9W2VH
p:tarde	5<+5nE
p:targa	V@VB4L
p:tarif	3Ll>+H
p:tarifa	NZ3ZZC
p:tariff	HEXT5R
p:tarjeta	;HYm.J
p:tarrant	HNPN;_
p:tasa	OYXI:I
p:tasker	<E^J_E
p:tassa	eD0_X-
p:tax	d:;C7Y
p:taxe	N]LO6K
p:taxpayer	;IENKl
p:tb	4dIA=N
p:tds	:KHNIi
p:tea	EI;M:n
p:teacher	8JSK[L
p:team	I=>BaP
p:teatro	DJ>OaF
p:technique	FF8MGk
p:tegen	=F9CRZ
p:teilen	GE>>=d
p:tejado	a57B.[
p:telefonata	9C9c3[
p:telephone	GbRCPB
p:television	CKCNIc
p:telken	BKHI4g
p:tell	UBU>RI
p:tempo	4=X<7^
p:temporada	;Ea:bD
p:tenancy	KF_X@D
p:tenant	ZAaGX;
p:tenga	;EJX?a
p:tenzij	@Da>]@
p:ter	ZVTBX5
p:tercero	DFALCe
p:teresa	:F@LW_
p:term	l<UR4@
p:terme	]E<[?D
p:termijn	_TEH>@
p:termijnbedrag	X^GIG8
p:termijnen	[]<:U;
p:termin	T=F8g:
p:termina	OhPY(=
p:terminant	C^9ACL
p:terminat	[W<D:X
p:termine	)IL^^B
p:terrace	FJRI;]
p:terug	"WJ<<{
p:terza	8GUDTT
p:tessera	.1d9c[
p:test	0:d2aH
p:tevoren	@EFCGh
p:th	]XP;l&
p:than	QK8[<[
p:thank	@QAHBg
p:that	=XCI_U
p:that's	G:?Q1p
p:their	5XaA_?
p:then	%N%PQl
p:there	8_D;Dd
p:there's	EmM;PA
p:therefore	SKR@SC
p:these	X@^JJA
p:thing	#@FgHV
p:think	1H2@]h
p:third	V7VSTG
p:thirty	:]LGEQ
p:thoma	EC;KAm
p:thornbury	@MFM:k
p:those	WLXH6N
p:three	d;f89>
p:through	@ai:J=
p:thru	=LPL<[
p:thu	/A49gH
p:thui	6C40lR
p:thur	8H8GTm
p:thursday	eA>IUD
p:tick	^R2[1O
p:ticket	=:_;QT
p:tidwell	fKSMC6
p:tien	0>cYa8
p:tienda	GH@MBh
p:tiene	ER,,hS
p:tienen	?K>DMf
p:tier	,s?F?;
p:tijd	@@f@0O
p:tile	VJ?IYJ
p:till	sE"@5V
p:tilleul	REGHaE
p:time	DXJIfB
p:tin	S:JE2a
p:tipo	;G^KBK
p:title	/B.I,~
p:titulaire	FHaJOE
p:titular	2:YD9g
p:tn	LMaMJC
p:to	@SCE]Y
p:tobia	=G^FBS
p:toch	2@_f6:
p:todavía	W:]5WE
p:today	U7?AJ]
p:todo	B9LQNV
p:together	ODGB3c
p:togliamo	BHTG;Y
p:told	ATB9P_
p:tomador	_FhI85
p:tomato	DJPL8d
p:tommaso	8GAF^c
p:ton	RcBT)N
p:too	=[2:aT
p:took	4F_J:S
p:top	:9I<Vb
p:torneo	:LQDUR
p:tot	0CUa"f
p:totaal	kT+B=:
p:total	eh"BG?
p:totale	[b"6WC
p:touch	GIYJ>W
p:toujour	e@F?9P
p:tour	VD7Wg=
p:tout	IGa,?_
p:toute	4H=E7s
p:toward	HB8L5e
p:tower	GNJNGa
p:town	7F1KAz
p:trabajador	@LILFc
p:trabajadora	CGRK;a
p:trabajo	UIP<@W
p:train	E>CFLb
p:tran	=KFM>l
p:transaction	5D2J5s
p:transfer	A5;:Tf
p:transferencia	>3f3m5
p:transport	[C@C<W
p:trasporto	@D]KIU
p:travaux	S;6BSW
p:travel	'?m;RB
p:traveller	HLeMC=
p:treasurer	<HWG0f
p:treat	I@%F/p
p:treatment	DH@MFh
p:tree	QD@JDZ
p:treinta	<]aVX0
p:trente	SBHF:]
p:tres	NW[(l1
p:trial	ZWKXI<
p:tributi	HFLOOa
p:tried	nBAE9C
p:trim	iLHMG8
p:trimestre	fV#Z,D
p:trip	V7I8QV
p:troi	l?Q?R7
p:trop	W>A<L[
p:trotz	^?7@Ca
p:truck	HKkI8;
p:trust	[?RH^9
p:try	=Ga;1a
p:ttc	LSN<bB
p:tu	EMRb*Q
p:tua	R=(_XU
p:tue	6JB<Ne
p:tuesday	PC1?aQ
p:tuin	9Y9fS6
p:tuition	bAMF@G
p:tun	VF2c4U
p:tuning	wDNOJ,
p:tuo	HR8dNO
p:turn	B<R;Ha
p:tussen	?a:JTK
p:tutti	aG;ASI
p:tutto	SVL@5R
p:tv	R.PIZN
p:tva	aWOIE;
p:twee	D_N4eA
p:tweede	dBbaQ*
p:twelve	;?RJBa
p:twenty	aJUE^2
p:twice	?aH<VW
p:two	NLe7;L
p:tx	cMHLL?
p:type	(3i?TB
p:tyre	WY9I;Q
p:técnico	CJ=Fm=
p:téléphone	BGbYC<
p:término	?IIJD_
p:ufficio	2_HEWJ
p:uhr	=3S1lB
p:uit	FG=aDX
p:uitbetaald	10BKa_
p:uiterlijk	[2N/^F
p:uiterste	3F<:fP
p:uitker	>^GKBO
p:ulteriore	dETAKA
p:ultimo	dAOJGE
p:um	QQWVG@
p:un	79ARfW
p:una	DMV>ZM
p:under	3:O@Lm
p:unidad	a;9MJX
p:union	aEaK?<
p:unit	UUg;*B
p:university	?K_I^>
p:unles	FA:YXQ
p:unpaid	W=N9'Y
p:uns	<4IEa]
p:unser	0BO5:m
p:unsere	]=A<7_
p:unserem	c1nEM&
p:unseren	o7=F?:
p:unserer	5A:BFp
p:unter	9E8WKc
p:unterrichtsbeginn	GM@KBf
p:until	PMW9DS
p:unverändert	D^:F>V
p:up	YKXI@I
p:updat	+I5?fg
p:update	:IKIR[
p:upkeep	_L@L=H
p:upper	LIZY6M
p:ups	KKdC]3
p:ur	YJ9M^>
p:uren	IK:a;Z
p:ursina	AK5H<l
p:us	QCRR0^
p:usage	R7TJ=V
p:usd	G><U-_
p:use	E<:a9j
p:used	M7R;QT
p:user	AHELHc
p:using	GM=ZIa
p:uso	QC_96L
p:ust	Th4XH6
p:usted	P]&Tj5
p:usual	YK7FQX
p:usually	BNBLcI
p:usuario	5?j@8C
p:utensilerie	L3^D>S
p:utente	GHDLAh
p:uur	"X60a[
p:v	S6B9>e
p:va	SeZII3
p:vacacion	9HOYNN
p:vaccination	;ACAj9
p:vaccine	17VH)d
p:vacuna	;J]Ad;
p:vak	KNCOJa
p:val	9I<BXU
p:valable	QQTC5P
p:vale	*=?B^[
p:valencia	AG8LBn
p:valeur	8JaIHU
p:valid	LB@B[Z
p:valido	AKc>S9
p:valle	8BAa?_
p:valley	A@@NIn
p:vallé	HKEMJb
p:valor	Zf6D3;
p:valore	EH=IBi
p:valt	7Z9a7V
p:valu	3J@L9u
p:value	>9VJ^P
p:valuta	ACd=8J
p:van	W>J:NX
p:vanaf	'S,3Ui
p:vandamme	HHBKFf
p:vanmechelen	FLJMKa
p:varie	ABJ?dC
p:vasseur	AJ<I<q
p:vast	8=UUBW
p:vaste	HK@JUX
p:vat	dI+CaM
p:ve	CJ@bV@
p:vece	CCi9X=
p:vecino	TC9@Gc
p:veel	<_QB6[
p:veertien	=BX>d?
p:veg	AIXW:a
p:vehicle	M9bC/K
p:vehículo	W8L]6N
p:veicolo	;FWGCa
p:vence	p#2[UC
p:vencida	0JLOOp
p:vencimiento	i9E29L
p:vendredi	?F=CSa
p:venerdì	AL;GYW
p:veneto	K[=GGM
p:vengono	:[KMKT
p:vente	YI7K@a
p:verandert	@DZF6a
p:verano	;GEAaJ
p:verbale	OC2I(v
p:verde	EDVZ>P
p:verein	TI3S_C
p:vereinbart	kUA;.J
p:vereinskonto	=a?J0b
p:verleng	=X^VJ<
p:verlengd	L5MaW?
p:verlengen	=R9QQY
p:verloopt	?Fc@Z<
p:verlängert	OUTW3E
p:verlängerung	N5L^-V
p:versamento	9GKP[X
p:versare	r6I<.F
p:versata	:@_MIS
p:versato	9:dI;O
p:verschuldigd	VARJ>R
p:versement	]VG>2G
p:versichert	7GVB:Y
p:versicherte	CI9KDo
p:version	BK9NHk
p:versé	8?[=RY
p:versée	I?KMGa
p:vertrag	@KP[0X
p:vertragsbeginn	BFfB=?
p:vertragsende	;KaZQ9
p:vertragskonto	JNCLGa
p:vervaldag	Q:0KPX
p:vervaldatum	Y,+@^C
p:vervalt	695>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	UE;A:Y
p:verwerkt	DH;IGf
p:very	':6DYa
p:verzeker	E?dQX6
p:verzekerd	<<g@P=
p:verzekerde	BIHJJc
p:verzoek	?D=H;n
p:vets	=FAICe
p:vez	Q6VW'[
p:vi	A>WW1Z
p:via	#PD@aa
p:viaje	HE]W6K
p:vice	BMFNJe
p:vidal	CJHMk7
p:vidange	n6.LJ8
p:vielen	;TACcG
p:viene	4:aaFF
p:vient	>[;Mb@
p:vier	QZ&;4b
p:viern	;S^?V?
p:vieux	DD2Iaa
p:view	?IMJ_K
p:vigencia	6OW;9R
p:vigente	K>bD6C
p:vigueur	;LSAh4
p:vijf	<aQK9P
p:village	WMEM>W
p:vin	:IiIA;
p:virement	_5T7DI
p:visa	3eL>IT
p:visit	J>aEBI
p:visita	BOhCCB
p:visite	QV7FWO
p:visitor	>GcLa6
p:vittorio	L4EJIZ
p:vivienda	R:AK@a
p:vo	>BBMYW
p:voici	?J]IYD
p:voir	E<?a;G
p:vol	?K;K7p
p:voldaan	<1[I2Y
p:voldoen	g6_?-?
p:volgende	4k9PS<
p:volta	J_<L<P
p:volte	;K?J]Y
p:voluntario	a@FDHF
p:vom	KMAC9f
p:von	]H](5V
p:voor	I6AE[Y
p:voordeel	Q65>6b
p:voorstel	b>HLa7
p:voortgezet	KHHKDc
p:vor	Y>C2YO
p:vorhanden	BL7=?l
p:vorher	0TT;aC
p:vorig	LL?GTP
p:vorst	EG@J@l
p:vorstand	[aQ==H
p:vos	"am4BJ
p:voted	C@[EC_
p:voucher	t8a?.,
p:vous	:5N]VX
p:vrij	.;@f_@
p:vrijdag	ILDLaD
p:vroeg	=CMAEf
p:vroom	;E^K:T
p:vu	R>0EOd
p:vuelta	;F?DaS
p:vuole	HK@G_H
p:vystavení	eF@G>?
p:véhicule	%EX4Hb
p:vélo	TCLN<U
p:w	/8e=NH
p:waarde	>DDGaU
p:waarvan	==OK8e
p:wage	><*8Oy
p:wait	a;RUAD
p:walk	:E:EeH
p:wall	LNeLM=
p:walter	@GMKFa
p:war	7PW@Fa
p:ward	;FXH5^
p:warehouse	=L]I6Q
p:waren	cF3=*c
p:warm	9E_E^>
p:warrant	:H^J;O
p:warranty	<EbI;K
p:wartung	:?dK1O
p:was	FUC4T]
p:wasn't	{JK@4%
p:wasser	XC+GPU
p:waste	aUGLDB
p:wat	?4P1#q
p:water	a7D:%c
p:wattle	JHaMZ=
p:way	PA3W,d
p:we	RRIGaC
p:we'd	SAj6L7
p:we'll	1N"]Sh
p:we're	Q3;QJa
p:we've	L-aI2]
p:wear	:aJHZE
p:weather	BMHN@g
p:web	?JaCBQ
p:website	ILJJFc
p:wed	KHC;Ra
p:wedd	ZC]GN?
p:wednesday	+IMNQ]
p:week	=SaEPJ
p:weekend	YE?DZE
p:weekly	R:JJOQ
p:weer	5V>Y>c
p:wegen	9B9^2l
p:wei	BJ?KHg
p:weiter	PO:f<O
p:weitere	1AY[*X
p:weiterhin	QDRZ@M
p:weken	.X_:c7
p:wel	9:R9US
p:welcome	1HL@Pa
p:well	/ZG>Ff
p:wenn	L8Y;SS
p:wensen	IK?H<h
p:went	JS3H.h
p:wer	,WkK;?
p:werden	9W(:Y_
p:were	YSFB5S
p:werkdagen	2CRD7i
p:werken	AQeBa0
p:werkt	_Y=LE@
p:weten	1<0TIg
p:wharf	?IHKJa
p:what	PZ58=a
p:what's	KJQJ1j
p:whatever	WL;_PB
p:when	M1LFLY
p:whenever	FI<KGg
p:whether	BHOJ3e
p:which	^7S:3U
p:while	<@DGLa
p:whitby	?I9MEo
p:whitcombe	=N_OLN
p:white	?CfG[6
p:who	+P?1i]
p:whole	;Q)XCj
p:whom	HNABVd
p:why	8I8A/s
p:wie	?MM6XW
p:wiebe	ELDNLe
p:wieder	M1[HSG
p:wien	GKGOHe
p:wij	LX<=aO
p:wijk	HEBM@c
p:wil	ZDKQ)[
p:will	0ZEWfK
p:willkommen	BJWJ_<
p:wilma	KOCONa
p:wilt	);TUFV
p:window	_BUC=E
p:windscreen	;K]L<[
p:winifr	<KFMEi
p:winner	9LKOFj
p:winter	KA1P*{
p:wird	MAVIa?
p:wish	;BRCJY
p:wissen	JGHJDc
p:with	<ZOEdG
p:withdraw	@INBVV
p:withdrawal	1D9HQj
p:withdrawn	(G>FUo
p:within	H@KBaN
p:without	Y07OPZ
p:wo	->*AYZ
p:woche	IM=MMa
p:wochen	6]H/cJ
p:woensdag	3@@>Pg
p:wohnbau	gGBMHA
p:wohnung	=H9EWe
p:wollen	A_<VDL
p:wolter	b[;>a@
p:won	6E<HPj
p:word	+GTHs3
p:worden	S?XGe5
p:wordt	"IFcCd
p:work	F16=ad
p:worker	;ETJ?a
p:worry	WM@K?V
p:worth	(YZKQX
p:would	<PaVT=
p:wout	9CWJYK
p:wouter	EF=KBl
p:woz	8BCIWb
p:writ	FHM<=b
p:write	WGOT3W
p:written	VJSW.T
p:wrong	BC9>_Y
p:wrote	fH[B4>
p:wunsch	>H9HKh
p:wurde	<K.2.y
p:www	EIIJ?e
p:wäre	UKZ?>F
p:x	dOHD5J
p:ximena	CIBOIf
p:xx	@EUE9b
p:xxx	aG@H?G
p:y	L7XQ3_
p:ya	QLJU_=
p:year	TIuT?-
p:year's	n<V]Z"
p:yearly	Z=XZX/
p:yellow	CLBGOc
p:yes	Q<H_DI
p:yet	Q=a@W;
p:yildiz	HHGKCe
p:yilmaz	JLcM=H
p:you'd	FaZNSF
p:you'll	9P/S;t
p:you're	R/fPOA
p:you've	=XjHK@
p:yourself	9FTFaL
p:yr	V@WG:N
p:yusuf	NJfJB@
p:z	'ELGOo
p:za	V?ISME
p:zaal	R:MCPS
p:zahlbar	ZU0B;R
p:zahlen	_JF9WE
p:zahlt	:AQBX[
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Z9SF
p:zat	YLDM:[
p:zaterdag	6:M?dI
p:ze	#8b5M_
p:zeggen	SCE?^I
p:zeit	?[F>TT
p:zeitraum	9@aC<S
p:zelf	lR]2H2
p:zero	dLIH9A
p:zes	<WbF.V
p:zet	<a;X<R
p:zgraggen	]M>NLS
p:ziehen	B^YU.L
p:ziet	<F^I6i
p:zijn	G3JWOR
p:zimmer	;JEMBp
p:zin	CN?i4K
p:zinssatz	=@VD@U
p:zit	3Ob7DG
p:zitten	JLFH;j
p:zo	7XFBXN
p:zoal	FDEDIg
p:zona	KFNK7f
p:zonder	U7H8XX
p:zone	U8aC)N
p:zoo	[?_NH:
p:zorgverzekeraar	FKED?b
p:zu	a-=RVN
p:zum	<SGCdG
p:zur	M:MHQV
p:zurück	:SQAaU
p:zusammen	aZ1;5J
p:zustellung	;FUJ:a
p:zusätzliche	CGINNa
p:zwar	2DWBF_
p:zweite	Q=XAb8
p:zwischen	:GdC^7
p:zwolle	7BQDW]
p:zähler	;HWB_I
p:zürich	;?OFZT
p:{x}	@HcB^L
p:¤	mZ;K7N
p:ª	@RJH[T
p:º	EbF?SL
p:à	dGQGS<
p:ça	C;OTSQ
p:è	h9M%TJ
p:échue	c>7D<N
p:échéance	]YSR=;
p:école	FN@NBg
p:électricité	XW<KL8
p:électrique	[@aJ>?
p:émise	;FJJFa
p:énergie	XGRV>J
p:érabl	8KXK@^
p:étage	MM?OLd
p:était	dD2C7Q
p:été	QDL-TX
p:één	:3a7[R
p:êtes	-SOa,e
p:être	:@PFaI
p:última	F_AAe5
p:último	BUH8(i
p:účtu	[B8G7M
p:über	N/Z0YI
p:übergeben	=JYKKX
p:überweisen	I)J44k
p:überweisung	b6TGI=
p:überwiesen	5B2<]_
p:částka	_FDH?D
p:क	fHCJE;
p:ब	[C>F?L
p:ल	[C>F?L
p:⏎	KHS@Ug
s:! del	GN@NAg
s:! die	CLcJPB
s:! for	jHINI9
s:! il	DKBA<g
s:! it	PM3G:f
s:! je	EIaIY9
s:! last	RF,CWY
s:! the	=KCNAh
s:! your	9H[LPP
s:! {x}	EM9NGj
s:! ¤	P>MHIV
s:! ⏎	Y@5?aG
s:# !	PC6GSW
s:# %	@XaMLC
s:# .	]GaE6M
s:# :	aRGL_6
s:# ;	<HQG0f
s:# a	<NOO@e
s:# aan	)UDLZc
s:# ab	Z?1WOW
s:# ablauf	EJoLJ1
s:# abonada	:CZMMY
s:# abonado	:HGLKh
s:# abonnement	CKMKLa
s:# abono	<EGOOf
s:# acconto	B=MMLd
s:# account	TV@IFN
s:# actual	GLLOLa
s:# addebito	:[?IFO
s:# advance	=GKNKf
s:# after	a=<HRH
s:# ahead	DF7[TU
s:# al	WTKY&F
s:# all	KDAI8c
s:# am	YMaB/?
s:# an	MZC]:G
s:# and	X4HEaE
s:# ante	K?:78i
s:# appel	aGBL@G
s:# are	dZ:H;B
s:# assessment	8JJODk
s:# at	iB/B6X
s:# au	LTa62N
s:# auf	aC/E<[
s:# auszahlung	6=;HEm
s:# autopay	@cLLM?
s:# avant	a=1f9;
s:# ave	WGYJ;H
s:# avviso	BaCLLE
s:# b	J62CcY
s:# back	NE<K5^
s:# balance	[?]MIA
s:# band	JNBNOc
s:# bank	[CAK;P
s:# bar	CHINNa
s:# be	dXMD0B
s:# before	X=CUWE
s:# bei	dEaFF2
s:# being	IJ[L@V
s:# besteld	EFGNGh
s:# bestellt	BJFL@l
s:# betaal	cIMIM=
s:# betaald	?:]IJ[
s:# betaaldatum	.aEHJc
s:# betaaltermijn	S<?GJR
s:# betalen	I=]GHV
s:# bezahlt	O68LEh
s:# bill	B=_IEO
s:# bis	CIK2]R
s:# bitte	hD7Y8:
s:# bonifico	b9GE@G
s:# book	?M]LTB
s:# both	kIKOJ6
s:# bought	CINNKb
s:# bring	lIFKJ3
s:# busines	GJ9LFf
s:# by	h,KL&M
s:# c	8ASG1a
s:# call	TLBBa<
s:# canone	9^@MIW
s:# card	A*HD<r
s:# cash	rGIJW,
s:# chacun	@mCHD5
s:# charg	JDV??Y
s:# charge	mG?KG8
s:# check	KI5KeC
s:# chf	@YUQES
s:# child	cKEBT7
s:# chiuso	KOHNGa
s:# claim	<TUKHS
s:# clas	DNHM=a
s:# clear	gICMJ:
s:# clos	)B0HYp
s:# close	TF>JL_
s:# code	PAFZ?X
s:# collect	2c@L>Z
s:# come	U1:D1a
s:# commenc	6FZJIP
s:# con	Q9aC:L
s:# contract	cING<E
s:# court	>@NI;f
s:# cover	=DaJII
s:# credit	6>eLCQ
s:# cres	:F?OJn
s:# ct	:HJNMj
s:# cuota	a>>JGN
s:# da	a]]>2*
s:# dagteken	DICMFl
s:# dal	U6J?4a
s:# dalla	7f4GDR
s:# dat	C]:<ZG
s:# data	_O:H;M
s:# date	aY8FKM
s:# dated	4LJNJm
s:# datum	XE:B7^
s:# day	FHPK=^
s:# days	+_cB2R
s:# de	CP^8IO
s:# deadline	Y>??TH
s:# deal	@JHIJa
s:# debit	Rg3D40
s:# del	S=ZB#Y
s:# delinquent	hIBLJ6
s:# deliver	ALMMCd
s:# delivery	aIKLMA
s:# deposit	ICFK@c
s:# der	MWOY5P
s:# des	XIYH9H
s:# desde	B@TLLZ
s:# di	H[Q@LN
s:# die	GS7FVU
s:# direct	@^IKGK
s:# dose	7AAK^O
s:# down	3IYNJ]
s:# dr	YE=La@
s:# drie	a4MNJH
s:# du	BABUEh
s:# due	aV/CID
s:# día	WC5DKa
s:# e	9S=IAj
s:# each	Z:7J=V
s:# eerste	NSFM?S
s:# effective	:F6MKs
s:# ein	>]PONL
s:# einddatum	GKcLI=
s:# el	JI=C?j
s:# emitida	CKINLc
s:# ending	2<_IIL
s:# ends	GIpK@3
s:# entro	dB14/P
s:# est	Yc]KG6
s:# et	VB;ENU
s:# euro	GOZ?;O
s:# exp	AFoKD3
s:# expect	a?<K>H
s:# expir	B>_CDH
s:# expiry	=FZKHK
s:# f	VFVG;O
s:# facture	BHKNKc
s:# factuur	OE@LJW
s:# family	;HINBi
s:# fecha	JV&>3]
s:# fee	QF2E:a
s:# filed	HMDOCc
s:# filing	JM=NMd
s:# final	mD]LJ*
s:# finish	fIaHC7
s:# fino	.Qg;6K
s:# first	SaED6D
s:# fixed	7I[MHT
s:# for	U;E=cE
s:# fr	[F=GCQ
s:# free	aB9E1e
s:# from	G8AG<l
s:# ft	dBXI5:
s:# full	fE>IHC
s:# fällig	QQFE1S
s:# fälligkeit	Z:?_@D
s:# für	0?3XPf
s:# gas	IN@OGe
s:# geldig	KJbKJB
s:# gelieve	aFMLHB
s:# go	Sd3H6K
s:# goes	=Z<LE^
s:# good	3=YICU
s:# graag	jJIK<;
s:# guarantee	HNfNM9
s:# gutschrift	@K@LIe
s:# gültig	HHgJI>
s:# h	4FKIHg
s:# ha	aG9K=T
s:# half	HP9C6b
s:# has	aGTJ6K
s:# hasta	H?FNG]
s:# have	MJ?K:j
s:# head	gA/EWF
s:# held	_F?LAE
s:# het	=bR=?V
s:# if	aF:EQD
s:# il	JB8@[a
s:# in	VFD<XO
s:# incasso	?EFJJa
s:# inicio	[K>KDO
s:# inkl	NXE<=X
s:# installment	8CLMIj
s:# instalment	N/HKH]
s:# interest	TC8LHV
s:# ip	BGINOb
s:# is	a:VF1E
s:# iss	?KTMCT
s:# issu	DI4NLu
s:# issue	?JFNLg
s:# ist	a<_D2A
s:# it	^:MT&S
s:# it's	gK:GDM
s:# iva	Ed=D:P
s:# je	1MJG_a
s:# jeweil	aZBJE9
s:# jusqu'au	UBXA6I
s:# k	;IFKCa
s:# kindly	gGIJ8B
s:# kontostand	IJINHa
s:# kun	FKEIa?
s:# kwh	:;qEI4
s:# kč	_EBI@E
s:# la	<Z-="x
s:# laatste	SLhGD-
s:# lane	VEII?V
s:# last	S<N?UN
s:# late	1?NNNo
s:# later	IH@>Aa
s:# laufzeit	IK.HGq
s:# le	NB"KLn
s:# leave	aI;C7P
s:# left	9@bKZ@
s:# lo	IIX=[D
s:# location	=E<NMl
s:# maak	hCCKB;
s:# maand	EW?P;Z
s:# mahnung	67@J@o
s:# mes	5]5fY0
s:# mese	6;DaAg
s:# meter	HNLOHa
s:# minimum	KLkMM4
s:# mise	HLENKe
s:# mois	JZ8HA]
s:# mon	?MFLZR
s:# money	gMFJ?=
s:# month	;UKa4]
s:# mr	?NKOLf
s:# mrs	IK@NKh
s:# must	aI5C5U
s:# n	^P?FAM
s:# nd	;A@KFn
s:# need	aMFL?M
s:# net	N8AFAZ
s:# netto	U;9C<[
s:# new	u8@J@1
s:# next	CIOB#i
s:# nicht	e;<GIQ
s:# niet	fJ:EU>
s:# no	@<J50n
s:# non	dHABCE
s:# not	PC@F7^
s:# notice	<J4G?s
s:# o	@I:YBa
s:# off	?["?/}
s:# offer	GJEMIa
s:# og	AE;HLd
s:# one	G?[JFQ
s:# online	MLFJ=a
s:# ontvangen	XZFWE>
s:# op	C@OT/e
s:# open	aK9LAR
s:# or	OaN?a1
s:# order	KV>LAX
s:# our	cHHLGC
s:# out	gK.K>D
s:# over	SDRK?S
s:# p	@;bB8K
s:# pagabile	jBBAD8
s:# pagada	m8HML5
s:# pagado	?@FIaY
s:# pagamento	a_?IE5
s:# pagar	YZCKH5
s:# pagato	,B=C]c
s:# page	aNGNKC
s:# pago	U_@KF9
s:# pague	bKMMN?
s:# paid	I;LHB_
s:# par	L^AQ9O
s:# park	FMCNDc
s:# part	a34E@K
s:# pass	=IWMEU
s:# past	jH=NG:
s:# pax	FNMOGb
s:# pay	n>4E@A
s:# payable	aF@FAL
s:# payment	EdBG@U
s:# payé	9:dLIM
s:# per	L>UBHV
s:# period	/EhFGE
s:# periode	:H;D@q
s:# periodo	UH5LH^
s:# person	<GFL;p
s:# plan	3:PD<k
s:# plazo	T>B]FJ
s:# plus	7XFXF]
s:# policy	3IaIFP
s:# por	_<?T6L
s:# pour	Z=BE@N
s:# premium	;C;M9l
s:# price	@K<NHf
s:# prima	F@E=9h
s:# print	ENIOEf
s:# prossimo	=aGFV:
s:# quarter	rV>IG+
s:# que	=;K?6p
s:# r	j.HF:@
s:# rata	hU<E7=
s:# rate	tSRDB"
s:# rd	dI?NLL
s:# reach	EI:X5h
s:# read	AMCNIi
s:# receipt	:JDMaH
s:# receiv	SB?JCU
s:# rechnungsdatum	EJHMLh
s:# registration	aB_LG9
s:# return	UBR<LQ
s:# rise	9ETIBa
s:# road	7HaK<N
s:# row	TI1LFg
s:# runs	?KLMIY
s:# réglé	?YWLKG
s:# s	N<EI6a
s:# saldo	JDCF@g
s:# sale	IJFLKb
s:# salle	:MHOZR
s:# sat	:FBIKc
s:# scad	RR7KMT
s:# scade	Yb<D<E
s:# scadenza	M;M8@]
s:# schedul	S,DMJ]
s:# se	hXIS.5
s:# semestre	@A8CYc
s:# sent	BGLNDc
s:# sera	<cBJFJ
s:# service	THEK@a
s:# settl	WJ=L>g
s:# settle	rGDJ?/
s:# settlement	_>@KIE
s:# share	aJHNJB
s:# si	VXQSV/
s:# sin	9UVD@P
s:# since	WL>MAa
s:# sind	@J9FaU
s:# skip	FLaY?J
s:# skonto	cB>FDF
s:# so	UEAF6Y
s:# sold	KMAOLe
s:# solde	5GYIE[
s:# sont	6GEFTb
s:# special	c@:LaI
s:# st	1IMLFp
s:# stand	?HQNHb
s:# start	X@dG??
s:# stationnement	QL?JMT
s:# street	QE/BbO
s:# su	36PJ6p
s:# t	C<T?^K
s:# take	_M:M<O
s:# taken	Mc<KBI
s:# targa	GMEM@i
s:# tarjeta	2/fLJ]
s:# tasso	?MjKK4
s:# tax	2U8MEl
s:# tb	=HCMNi
s:# te	HADE:a
s:# term	O:]F7O
s:# termijn	Y6HMJK
s:# termin	_I<L_:
s:# termine	dE4:e6
s:# the	ZQ?PBP
s:# this	a^S8/E
s:# through	0DBNJr
s:# to	^>1IC]
s:# tot	QIaA2K
s:# total	Xi3B:8
s:# trim	DKIMLa
s:# trimestre	HQ9GD]
s:# ttc	7I]A8[
s:# two	R<FMf@
s:# u	:>+hFY
s:# uhr	5H=G5w
s:# uiterlijk	X@@:UL
s:# uiterste	O9DEJX
s:# until	AEdG>F
s:# up	=KoJ?<
s:# us	RECF<]
s:# use	8GTE5^
s:# uur	6a=E8a
s:# v	AKCNEi
s:# valable	JLrJL0
s:# valid	6CMGB[
s:# valuta	PF>HFZ
s:# van	LN3E4h
s:# vanaf	JJ;K<l
s:# vence	[6<ACV
s:# vencimiento	a[;H?-
s:# verlängert	GFAaJN
s:# versement	S=BJJS
s:# versé	;HKNLh
s:# vervaldata	aDFNLD
s:# vervaldatum	_VBAA:
s:# vi	AB>LHm
s:# vigencia	_?EJKO
s:# virement	<JNPNe
s:# visa	:5;KCr
s:# voldaan	I=LNM]
s:# volgende	a8FL9S
s:# vom	EMINMc
s:# von	LY=KFV
s:# voor	l>4I3?
s:# voucher	RKCK@a
s:# vous	R<6NaN
s:# vto	d?=MHA
s:# vóór	gHC>E=
s:# want	ZGCL?P
s:# was	LJ<MDa
s:# water	6E=LHn
s:# way	QI=MJa
s:# we	aa0<ID
s:# we'd	]KF?8S
s:# we'll	=X3FT_
s:# week	PP/C2[
s:# when	f;7H:K
s:# which	c;AI:M
s:# wij	AQCHAa
s:# will	6Q]IYL
s:# wir	d_=E@3
s:# wird	:abFCD
s:# with	8=fAUY
s:# withdrawal	la<HF*
s:# wordt	7dDJJE
s:# work	EIdLI@
s:# x	BWDD?Z
s:# xx	LKEOEe
s:# y	FSfHB<
s:# yard	GL8OKj
s:# year	^YHX6?
s:# you	Y:LLBP
s:# your	VODW8T
s:# zahlbar	a"8C?J
s:# zahlen	UF@LMR
s:# zeitraum	HMHNMa
s:# ziehen	[]JLL.
s:# zu	^=V<:E
s:# ¤	SPVG9Q
s:# º	4@;K=v
s:# à	O'Q7RV
s:# è	a:@KBT
s:# échue	_9=JHJ
s:# échéance	X%EEAY
s:# último	UHC@KX
s:# überweisung	GGDD=f
s:% #	ONQF?S
s:% .	2>gC=E
s:% a	Q@UIBN
s:% bis	LD?GE[
s:% el	;KP>>]
s:% for	QKCJ<Y
s:% new	<DaKLG
s:% the	]KYM9F
s:% with	aMKMHB
s:% {x}	YG@DFa
s:. !	[GWFf)
s:. #	SBWC?W
s:. %	OX^J:C
s:. .	?HaH>Q
s:. :	YJQ<AO
s:. a	5SS[d6
s:. abonnement	B@B>Hf
s:. account	mI6E<J
s:. agreement	INeLL<
s:. all	YK@K?S
s:. am	"R/<]W
s:. amount	e4GMI@
s:. and	MCeGK;
s:. annual	BKaLMF
s:. ante	bE1]Q/
s:. are	PCT=*[
s:. art	EH0HaM
s:. as	HL9M^K
s:. at	QH5EVY
s:. auf	BL1VBi
s:. avoid	5L>^>l
s:. away	EMCMGd
s:. b	FH3HVW
s:. be	[a/GY:
s:. before	dB,HPF
s:. begin	7IYK7Z
s:. betalen	9LMMJg
s:. bill	CE>JHb
s:. bitte	AG14v)
s:. bitten	^JGGX9
s:. blijft	YUaE=7
s:. book	<IO?RW
s:. born	LMCNNc
s:. bring	_K9IJW
s:. buchen	1cEIIF
s:. by	_8]DH<
s:. c	OG7>Rd
s:. call	aL:D;W
s:. can't	;HgHW1
s:. charg	AH?LMh
s:. charge	aV:E=H
s:. check	/X:KKb
s:. clos	2G+G4~
s:. collect	Xb>K_-
s:. come	REWK5U
s:. concert	@KDJNX
s:. concierto	IIHKb@
s:. contract	JLfGH:
s:. could	WKCKX@
s:. cover	?JaKGG
s:. cuota	>UDNJZ
s:. current	HMpLH/
s:. da	4AZ=TU
s:. dal	HGAJ?i
s:. das	P9a76O
s:. dat	cCCa=8
s:. date	]4OP"S
s:. dated	?JJNDj
s:. datum	2JaMGH
s:. day	g_KGA/
s:. de	W@J:aG
s:. debit	V^VK?7
s:. del	+Y]C7S
s:. dem	E?8GBn
s:. den	Q>XAQY
s:. deposit	PHCKfC
s:. der	JQ9;Ma
s:. detail	JMKOIa
s:. di	;T<F9e
s:. die	>MW4<c
s:. dit	eBDH=A
s:. do	hH,K8R
s:. dob	KIFMFg
s:. don't	P=HIB[
s:. du	:b^I=>
s:. due	Z6<I"a
s:. durata	HJlDB5
s:. e	MM3B:m
s:. eerste	LUQ@PN
s:. el	dADH]A
s:. en	f;M2MG
s:. ends	=Df<@B
s:. entro	SH;YS>
s:. er	iLJBJ8
s:. erste	PT0EC]
s:. est	CUA?7e
s:. este	[KFCZ?
s:. exam	XHCK1Z
s:. expect	PM?J=a
s:. expir	JNaNHD
s:. f	CLBMf=
s:. fait	;D5FRa
s:. fecha	e>@E5L
s:. fee	bKFLIB
s:. fees	=H7F;q
s:. fibre	GKGMKe
s:. final	;G@NEl
s:. first	@PEEU[
s:. for	H>@X<c
s:. free	ACWJ9W
s:. from	];0J:U
s:. geboren	FHHLLe
s:. geld	Q>@<C]
s:. get	=EGFaY
s:. good	>M?KCg
s:. got	_NUMC>
s:. h	DMDKGf
s:. haben	;FKZ1_
s:. had	@E<EDn
s:. half	HJDM=j
s:. has	8JVGdE
s:. hasta	TI;aVA
s:. have	:8S_aK
s:. he	LM?>YU
s:. heeft	>DaMGI
s:. het	f0<NCM
s:. hire	QNcOL=
s:. hold	aL;LVF
s:. huur	YZ_HF3
s:. i	^>2E3T
s:. if	dC;TQA
s:. ihr	9EnG8:
s:. ihre	7OYLGT
s:. il	b0]D>F
s:. importo	c6AKCB
s:. in	QbWRM:
s:. instalment	=7DJHl
s:. insurer	7GdMKD
s:. is	aRI=,P
s:. issu	IMIHGd
s:. ist	a6K5YJ
s:. it	Z>Y>Y5
s:. je	I5N6_P
s:. join	AL]H?W
s:. keep	R;aBIE
s:. kunnen	CLAH9h
s:. kunt	SHa0CP
s:. können	SL=9WW
s:. kündigung	HLKX>V
s:. l'assemblea	HIGJh8
s:. la	6AaAGa
s:. landlord	XF=L;Z
s:. las	FH@JNa
s:. last	a>UPL=
s:. le	_.EARM
s:. les	JW98+a
s:. let	MLSAa9
s:. letzte	BB@C^S
s:. letzter	VHRX?E
s:. like	aM?HPG
s:. link	CI>J]S
s:. lo	^@X<6L
s:. look	UKYK=N
s:. los	UR?F6^
s:. mail	GJ;GBi
s:. make	RBN@+Z
s:. maken	9KDE^a
s:. maturity	4HfLFC
s:. may	KAQ@8b
s:. me	^FZ:U8
s:. meet	6EHJOa
s:. mme	9?ZK>V
s:. money	kLFI=8
s:. mot	LNbOM=
s:. must	KEkIR,
s:. my	aNVKE>
s:. müssen	7]26Xc
s:. need	aB%[>L
s:. neue	aG8I@X
s:. new	)Y_J6U
s:. next	UGL@1a
s:. nicht	EK3XYE
s:. non	ZC0XNI
s:. nos	>F9B5q
s:. not	TH*@aR
s:. nota	@ILNGg
s:. notice	7KBV=c
s:. nous	^QHT@G
s:. nuevo	GH=IFg
s:. nuovo	aK>K?H
s:. of	j]:D>A
s:. off	hE>H;=
s:. offer	LMCLBb
s:. office	7K<H4u
s:. old	GK.KJr
s:. on	)rN[HA
s:. one	g=lE/,
s:. ons	EF6:ba
s:. op	R5)[j9
s:. open	7E2HdJ
s:. or	TMaG76
s:. order	5a?J=P
s:. other	bJ?I=F
s:. out	E@5J]W
s:. partir	JCaLHC
s:. pay	bDaI@>
s:. payment	f>=B@B
s:. per	b@YO0>
s:. period	aDAJJK
s:. periodo	GFaHHD
s:. peux	fLDE@?
s:. policy	BHaKGF
s:. por	HC6=Ua
s:. pouvez	:IWWS1
s:. precio	9H=@Bm
s:. preferisce	I?WYDF
s:. present	?AiGDA
s:. prezzo	EL5I?k
s:. pric	LLVK@P
s:. prochain	?eFM[9
s:. prossima	E[BL:[
s:. próxima	N_?EW?
s:. próximo	AgHHH6
s:. que	fW4SZ2
s:. r	=GVI@Z
s:. rate	7CSJIe
s:. read	KLINh8
s:. receiv	2KINJm
s:. rechnung	@MNOIe
s:. recht	HJVI:b
s:. renew	a?D^H>
s:. runs	aHaE?;
s:. scadenza	T4WHIS
s:. scala	FM>M:i
s:. schrijven	RaGIH9
s:. send	VC;DKW
s:. service	4HSK=^
s:. servicio	JG@NMa
s:. shall	AV@J>b
s:. share	V?ALCP
s:. should	?H>HFh
s:. si	0>@[fC
s:. sie	RK"TaE
s:. sign	:G5G6w
s:. sind	a^XI9A
s:. start	UH6JXN
s:. stay	KK8DFe
s:. still	WGM]5M
s:. stop	SBV]W4
s:. studio	FJELIc
s:. su	U4o@0G
s:. sunday	RIAG:X
s:. suo	CLfCa1
s:. swap	WH?JUI
s:. take	Td4C[8
s:. tax	?OBNaP
s:. tell	GNJ8l@
s:. term	9FIC<f
s:. termine	a@5[@S
s:. that	VeOA:G
s:. the	eMBVAG
s:. them	LNdJ<<
s:. this	YVQ8JK
s:. time	P@V@^B
s:. tip	MLFOFb
s:. to	K9ITZJ
s:. toward	/F>NXa
s:. transfer	aNJJAD
s:. tu	VMeE>*
s:. u	TS:Ta8
s:. un	SJCU=U
s:. unles	kLCEG;
s:. up	kJAD5P
s:. us	VELBc-
s:. uw	X<SR/Y
s:. valid	DJ:J^X
s:. van	ZG8F4b
s:. vanaf	NJ@MEh
s:. vi	cGBJ7H
s:. volgende	VZ?E@K
s:. vom	UKWK@N
s:. votre	0ZXB[C
s:. vous	Y;R?]@
s:. was	9H]L>T
s:. water	CI6LEm
s:. we	VZ=MVC
s:. we'll	Fd:KUI
s:. we're	0G@L=r
s:. when	bI=LBG
s:. who	SLaLF@
s:. wij	]^PJ-C
s:. will	U7S>OR
s:. wird	=XNGBW
s:. wit	UDaLLG
s:. would	MJFEaN
s:. würden	EGLKKa
s:. y	7?S;4c
s:. year	<GFG:c
s:. you	iB<OY?
s:. you'd	BNFaO=
s:. you're	nG9C8H
s:. you've	DM_>a9
s:. your	T=GIKX
s:. zahlen	9BYGCd
s:. zahlung	EHHMGa
s:. zaragoza	=FQMA^
s:. ziehen	UVJKH:
s:. zijn	JNFIBb
s:. zum	7H/6_a
s:. {x}	PMS>FM
s:. ¤	[O96:T
s:. à	>8Sh9E
s:. última	?E8@:m
s:. último	8ZWV>D
s:. überweisen	V5EE:Z
s:. übrigen	>F>I[U
s:. ⏎	HHdB1U
s:: #	R[QE7R
s:: %	O@RE:T
s:: .	3=f@1^
s:: :	4G=HGq
s:: a	ZJEA8^
s:: ab	KKFNDa
s:: al	<JU@;^
s:: am	FDdHOA
s:: and	.GcEPI
s:: b	=DSL@a
s:: be	DJ4FkC
s:: bill	?L<LLn
s:: bis	=?hEU<
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	ALV<=X
s:: date	R>>G3a
s:: days	U?RFUE
s:: de	HV)D"t
s:: del	*?GVZW
s:: der	d;8H_=
s:: dr	^@YJKA
s:: días	<HcF;L
s:: e	aG/F+l
s:: en	KB7F)p
s:: eur	^V7A1H
s:: euro	[aXM*3
s:: example	=BaBCI
s:: f	aF<LCL
s:: first	m<BLI;
s:: for	?MCNX[
s:: h	CIhN:=
s:: hrs	?FTIaM
s:: il	]@2Y,W
s:: in	:N*]UZ
s:: is	UFBE8Z
s:: j	GL=NCj
s:: la	:;BEJe
s:: las	DKWJ>U
s:: le	TIF:aG
s:: m	S@)b^B
s:: monate	>?Ea?Z
s:: month	TCMB8X
s:: n	AD=M>k
s:: of	I=P;h;
s:: office	<MFK>i
s:: on	P6]BSA
s:: op	?T1FOa
s:: order	:h^MB4
s:: p	<<_a2A
s:: pay	fI@M?>
s:: payment	N=FKKX
s:: pays	_?IJEE
s:: plus	eJWA2@
s:: pm	5@XWNO
s:: premium	=H?LLe
s:: president	DMFNIb
s:: prima	aVHM3L
s:: r	HW>JVJ
s:: rent	@JINDi
s:: rochat	CJ>MGk
s:: su	@@eG8L
s:: t	;EGB3a
s:: tax	_L8L;N
s:: the	^I<JPM
s:: to	?BaFGP
s:: todo	eLEADC
s:: tu	<C_LIS
s:: uhr	EK8L4s
s:: until	@LZHZC
s:: visit	;HWM<]
s:: vóór	mFHI>6
s:: will	WhDJ@C
s:: y	9>VFXJ
s:: year	E@mE??
s:: you	DE>H5f
s:: your	HGcEYB
s:: {x}	iR_OG*
s:: ¤	a^EG:@
s:: à	AA<FOh
s:: ⏎	N?YGUI
s:; #	KGDN>_
s:; by	_LJNZ=
s:; is	Q_1IZG
s:; la	POZF>P
s:; le	;KV?YM
s:? bitte	<N:XQD
s:? by	XHS_D-
s:? dan	>L?[U<
s:? de	9C6RPc
s:? el	=GX>RP
s:? free	HK@GXT
s:? het	7EJZS>
s:? it	.HN5aS
s:? kan	AMaAR=
s:? le	MJ4jD,
s:? moet	ANDS0a
s:? ons	8I6EfI
s:? sie	<KRUS<
s:? the	>K7^X7
s:? us	5L?]PA
s:? your	8JXCk0
s:a !	Y_GGS<
s:a #	NQ?K)b
s:a .	P@PGUN
s:a :	2<ALrG
s:a a	MJ;C7i
s:a agreement	MM6LMl
s:a and	W?SOAJ
s:a ante	]>:BVI
s:a at	aI9I-a
s:a before	iD.[5R
s:a by	aCSXT)
s:a dal	FGaZ=B
s:a date	?KKH?a
s:a del	a3S@6G
s:a di	7@=A5o
s:a el	G84@4n
s:a en	j8IGZ=
s:a entro	iFRO7=
s:a euro	4_>Da?
s:a favore	L;;<0h
s:a fee	gHKCa9
s:a for	&FJ;aY
s:a from	BFQM4f
s:a h	IMIOHa
s:a il	OEaF;F
s:a in	B=;[N]
s:a la	GIDHaN
s:a le	:O2FaO
s:a línea	=E=YCb
s:a of	5<a=pA
s:a off	_M?CZL
s:a on	4AX=G]
s:a period	^JXb5+
s:a tardar	Z<1ZII
s:a tarjeta	=b;HGI
s:a term	?Mm@F5
s:a until	7LOE<a
s:a up	;INKY[
s:a will	[S;D4R
s:a with	VI<H[I
s:a year	4XmB<2
s:a you	<KaDSI
s:a {x}	Q6sE5-
s:a ¤	KaHE=S
s:a ⏎	-BGOV_
s:aan .	/FDA_d
s:aanslag #	IKHOKa
s:ab .	CM=?R]
s:ab {x}	6_HEg0
s:ab ¤	H@>FFb
s:ab ⏎	WCR8,[
s:abbiamo la	GI6DIk
s:abc {x}	=EeKH>
s:abgabeart betrag	@H=MEm
s:abgebucht ⏎	4b?Fc9
s:abo bis	ILYWI@
s:abo zum	JNh;I>
s:abonnement #	[F0AGk
s:abonnement renouvelle	CL_UG>
s:abonné #	LNANNc
s:abono cuenta	DADNJg
s:about .	AK@B^P
s:abrechnungszeitraum bis	EKBKKb
s:abschlag #	_Q>JG@
s:abschlag ¤	L7EMM]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RO1K=d
s:account :	n@8GW9
s:account account	>LJNGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDB
s:account on	Z]GML;
s:account r	@NMONa
s:account the	jN2H?>
s:account to	^J;GaE
s:account {x}	U13DQa
s:account ¤	=9GKHi
s:account ⏎	RbJA,K
s:ach ¤	7JOOPi
s:achebe ⏎	JMKO=h
s:acquedotto colle	PU>KDQ
s:activity to	?MAMJd
s:actual el	=LSGHT
s:add to	bGDM?E
s:addebito carta	>c?UCH
s:addebito conto	<PVIGV
s:addebito ⏎	8UT=@Z
s:added your	ZG=K?P
s:addres #	[IJL>O
s:addres ⏎	EJBMFc
s:adeyemi {x}	LMHNIa
s:advice ⏎	8IMOMi
s:af uw	EI]^?:
s:after .	P@JUAZ
s:after :	?M?NaP
s:after year	<K>KBi
s:after ⏎	F@aENL
s:again {x}	9LEM2v
s:again ⏎	;J=KaV
s:agenda ⏎	KKFKbB
s:agm {x}	<LAJZT
s:agre the	5CDNKp
s:agreement #	=D@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement made	GL<LHg
s:agreement on	<JZLMM
s:agreement sign	NH@NL[
s:agreement the	HMgLK<
s:agreement this	LM@MLa
s:agreement to	MOgNM9
s:agreement {x}	T>4GaK
s:agreement ⏎	WI6I^H
s:ahead the	PKZL:M
s:aire water	KKINLa
s:al .	_E5aMD
s:al :	TF6F;d
s:al del	9=cSW9
s:al e	;[DIg7
s:al el	UX>DFK
s:al en	:eKMGB
s:al jaar	JJEHBg
s:al op	;FCLJj
s:al tardi	I<;ZYH
s:al ⏎	B5OR"i
s:all .	_B,<O[
s:all by	XK6J4U
s:all ⏎	8K:NCp
s:alla entro	SIVGT6
s:alle #	;KhH:I
s:alle .	[E;B_<
s:alle monate	AH3G<n
s:alle vrij	HIAJ;m
s:alle ⏎	EK;HZM
s:already ⏎	>MaD8S
s:also zum	aI[SD5
s:alta {x}	9IaIFN
s:altri mesi	FRXF=S
s:alumno hugo	<DINKh
s:am #	L1OAG[
s:am .	)ML;Ua
s:am dem	XMFIh7
s:am und	b?MTKC
s:am {x}	LW>ACZ
s:am ⏎	P1j7N:
s:amount #	THHB5T
s:amount :	AN@I+g
s:amount be	5eAFB]
s:amount by	aEEJ@H
s:amount on	?4GMEg
s:amount paid	:MLOLh
s:amount pay	t@KOM,
s:amount ¤	Y:TRJL
s:amount ⏎	k5FJD;
s:an .	V>Ga5I
s:an by	_IWRL7
s:an on	4ISEQU
s:an ¤	aL?ZG3
s:an ⏎	9CLDRd
s:ancora al	<J^?UC
s:and #	XaLEP?
s:and .	:?R;La
s:and :	HbAD1[
s:and a	;GRI;a
s:and again	AKINAi
s:and agreement	:L>MKl
s:and are	ZLaI4D
s:and at	KKbH[;
s:and back	DM;HgJ
s:and bathroom	gKOON:
s:and be	>Q@E3p
s:and before	BKIE7d
s:and by	_EgG5/
s:and can	NKaE:E
s:and cover	HMCJLa
s:and due	hBUK9<
s:and for	:L=]Cf
s:and have	SN:J@Z
s:and in	:LaG]>
s:and is	^JYM>=
s:and it	JE&<{0
s:and last	XWfL>4
s:and later	hLX?>0
s:and must	aMALP=
s:and new	AJ:NGn
s:and on	IKkCg/
s:and other	aJCM?N
s:and runs	JNcMI@
s:and the	KVDT3g
s:and to	GFgC;N
s:and until	PLwF4&
s:and up	[J<F<a
s:and us	=MIFaR
s:and work	CLDKFd
s:and you	8aMWQL
s:and your	9@@_?e
s:and {x}	XCPJ?O
s:and ¤	>YOQAZ
s:and ⏎	Y7?BbG
s:anno #	JKdHA@
s:anno corso	HNgMK;
s:annual :	aB>JTJ
s:annual meet	7G>J]O
s:annual statement	IL7LGh
s:annual ¤	SYSK?8
s:annual ⏎	CGGJDf
s:annuelle #	6cNIKL
s:annuo #	?d9JMT
s:another .	;>Xd6I
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	EPb9a;
s:anterior #	Q?CNLY
s:anual ¤	5UiRD4
s:any .	LNXMa@
s:any after	2I_I;V
s:any by	SJ4;f9
s:any in	SK7DOV
s:any or	IIBI9e
s:any until	ZMaX><
s:any up	bL0SLR
s:appel fond	IMEOMb
s:appointment on	KMFEj7
s:approv #	4GBLEm
s:approv ⏎	W6:JYS
s:approvato assemblea	gCJNF:
s:apt ⏎	EK=NDe
s:are #	ZE>E6V
s:are .	l?g;+6
s:are be	:M@GZb
s:are by	GL[J>S
s:are days	dLFN@@
s:are for	bC7GKJ
s:are from	UJ6J[M
s:are in	]Y7H7Q
s:are on	N=cYPB
s:are out	NIWK@K
s:are the	7HTISa
s:are to	QAUI6Y
s:are until	]F0:"h
s:are up	TNSIZ>
s:are with	7J<I9o
s:are your	NK[LV;
s:arrear #	f@GLI>
s:arriv {x}	.END4p
s:arrival ⏎	IG<9^Q
s:arrive échéance	;A]=:Q
s:art #	2SJXXK
s:as .	5a>EXV
s:as :	kV9LE:
s:as as	:^kX;.
s:as asked	_>9HBZ
s:as {x}	OK<MEg
s:ask a	GJ<EaL
s:ask the	aIEI3P
s:ask to	OLYG]/
s:asked by	BNILAc
s:asked to	8J]FH]
s:asking to	<N@D@h
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;N["W
s:at %	dHOKED
s:at .	D?93Pe
s:at :	WE[?M>
s:at addres	EKaCKG
s:at agm	=NJNKh
s:at am	aJOK1M
s:at branch	cK@MW;
s:at charge	?KFIYW
s:at corn	CNJOGb
s:at crown	JNDOaC
s:at desk	EDHP0i
s:at end	YISP4O
s:at first	ZJDM;N
s:at home	OMBMDc
s:at lane	VM=KNa
s:at latest	ZH?HTF
s:at of	ML]I^9
s:at office	<J^>YE
s:at on	CAPD"d
s:at post	]J;Ia?
s:at price	OJ7E<a
s:at request	>F@MHj
s:at street	=L;LYP
s:at time	4N=K<m
s:at ¤	fFDMD=
s:at ⏎	gELK0C
s:attiva {x}	>AU?=X
s:au #	GC5ePG
s:au .	0NW?[J
s:au :	]<7BSM
s:au de	9ePAV?
s:au du	;D]HBN
s:au jusqu'au	RF:E8g
s:au tard	R>BSOP
s:au ⏎	-[5J-n
s:auf #	;WTFaD
s:auf konto	a25D@V
s:auf ¤	iBDUL3
s:auf ⏎	:J?G@j
s:aura le	CbEJX>
s:aus ⏎	?FBA]a
s:ausgestellt :	GN:N>m
s:authority #	GMKONa
s:auto #	?>D]Ca
s:auto ⏎	>A]<?Q
s:autolettura dal	GH7Ig@
s:automatically your	8;;LMn
s:automatically ⏎	YUIXC?
s:autopay for	=PVLHa
s:autopay on	?a@NFJ
s:aux du	QV^G<A
s:aux ⏎	JMKOAe
s:avant :	PaWV;:
s:avant {x}	BXID2b
s:avant ⏎	[<_H<B
s:avez un	GEGJDc
s:avis contravention	=NKMFi
s:avise del	=L@Jc?
s:avon le	<@FK=i
s:año termina	ESZ;EN
s:años ⏎	@?LG[K
s:b #	V4ZDUC
s:b .	>b=Fb<
s:b validity	GJDKDa
s:b ¤	59nKAC
s:b ⏎	I<TG4a
s:baby due	6GBMMc
s:back on	;aaFEF
s:back the	2CZBaE
s:back us	8N@@[R
s:back you	NFbC8N
s:back your	B]HA<_
s:back {x}	9HPJQa
s:back ⏎	HC5IPa
s:baja el	FE5R=d
s:bakker vervaldatum	<LLOMe
s:balance #	F,_FLZ
s:balance your	bFDMAI
s:balance {x}	P?hMG>
s:balance ¤	V3VH9M
s:balance ⏎	BC2I>s
s:band ⏎	JNBNOc
s:bank .	ZaWG[3
s:bank be	U:7F^G
s:bank by	DH;DY[
s:bank no	fGIMF:
s:bank on	KS@HBX
s:bank or	k>?J>D
s:bank the	6[WNGO
s:bank your	aD>ICU
s:bank ⏎	4F[H=S
s:bar am	AHGNKc
s:based your	cK6NI]
s:basta telefonata	D?ZWCC
s:bathroom #	gKOON:
s:bay ⏎	HMEODf
s:baño #	@INOMb
s:be #	FcHKAH
s:be .	JDDD0h
s:be :	Q:7LBa
s:be after	IE[J9S
s:be and	9IoE2:
s:be around	TCaNMB
s:be as	]dRME,
s:be at	aCXG%D
s:be automatically	A@6LIp
s:be back	VK9H_D
s:be before	C?U?[L
s:be by	I1W<SZ
s:be for	Q1EZYO
s:be from	lPDDR9
s:be if	bIFSF9
s:be in	a)?>f;
s:be no	fKF=DE
s:be of	6FUINZ
s:be on	OUFF2Y
s:be online	PJIL:d
s:be our	lF>W5=
s:be out	3]1LCh
s:be over	QI;L^O
s:be the	O?69^S
s:be through	cC7KED
s:be to	Q^B5WG
s:be until	bDV6V:
s:be us	QF._AR
s:be with	F8QVWO
s:be within	dN?MZ5
s:be you	-HPGCk
s:be your	/9HFJl
s:be ¤	G[?J^G
s:be ⏎	/VVLHc
s:bedrag #	Bc9FCL
s:bedrag ¤	Y8aMJ?
s:been .	89c:-V
s:been at	_NSH=E
s:been by	QEHa8S
s:been for	NDeEOD
s:been on	bGHKAE
s:been since	@HaIAI
s:been the	dNBM>L
s:been to	7GAGWd
s:before .	F79?Jh
s:before close	PM?^S=
s:before ends	DObAFG
s:before on	OD@YOP
s:before whether	GMcKMA
s:before ⏎	KCVI>U
s:begin :	AK5KiC
s:begin {x}	=ISCUQ
s:begin ⏎	LMkL>9
s:beginn #	DLjL:7
s:beginn {x}	XE:D6e
s:beginn ⏎	9>V6:R
s:behandlungen {x}	HJEONd
s:bei am	]=WI:E
s:bei bis	RF1RXK
s:being .	4KCE[_
s:beitrag #	V6?YIW
s:beitrag den	aKGMLD
s:beitragsnummer #	<JJNIg
s:beitragsrechnung kraftfahrtversicherung	eCDIDC
s:benefit #	7GHLGl
s:berth #	aE:MAN
s:beste ⏎	+G5AdV
s:bestellen bis	<G=:_Q
s:betaald #	9EJK=j
s:betaald ideal	AIKN:k
s:betaalt twee	j@HJ>;
s:betal op	XV:JGH
s:betalen #	aE>ASD
s:betalen :	?H;J<l
s:betalen drie	aDFNLD
s:betalen eur	F8GMJa
s:betalen {x}	T<KJ6W
s:betalen ¤	g<GLJ?
s:betalen ⏎	^29H<T
s:betrag #	YC:G;O
s:betrag bis	a;C?:R
s:betrag eur	^WLML5
s:betrag spätesten	cHGE@A
s:betrag wir	VVLLK:
s:betrag ¤	8g@D=Y
s:betrag ⏎	a,AJCH
s:beträge ihrem	CfIKK8
s:between and	GDAIId
s:bezahlt {x}	a[SKF<
s:bezahlt ⏎	R63DcI
s:bezwaar kan	9N@=aP
s:bien votre	DJ=JIh
s:bij .	@@EEaG
s:bijdrage #	S:BJMW
s:bill #	dA<HLC
s:bill .	aJBLBJ
s:bill :	ND*I?p
s:bill for	CNBOMe
s:bill is	aKNNLD
s:bill ready	=aHNAU
s:bill rs	aMHKHB
s:bill the	aV;JEB
s:bill your	g36IVF
s:bill {x}	Z6XG8N
s:bill ¤	d@BIEG
s:bill ⏎	0E4CVp
s:binnen dagen	PE>JJa
s:birth {x}	HL:MDl
s:birth ⏎	JODOKc
s:bis #	aA9=-Z
s:bis uhr	4G2FaN
s:bis {x}	P1YNVD
s:bis ⏎	KVIQ6V
s:bitte sie	S=91iI
s:bitte zum	RE8Yb6
s:bitte {x}	WH>Z:W
s:bitten ausgleich	YHJH@T
s:blijft tot	aEAD9S
s:bloccato al	>R6F=i
s:boiler on	[>GMMK
s:boiler {x}	@LEM_H
s:boleta ⏎	i?9HA?
s:bolletta .	HKBOMi
s:bond #	;GUMaT
s:bond on	:G_FTF
s:bond ¤	BMJNEb
s:bonjour ⏎	DBaLWC
s:book #	6HXK]H
s:book :	CMFOIf
s:book midnight	GMANBe
s:book on	MISC7U
s:book the	]KBK4Z
s:book {x}	V@1KRV
s:book ⏎	YC8Je=
s:born {x}	HM?M?l
s:born ⏎	>F5JYX
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<>
s:box ⏎	DLFL<_
s:bring account	oLBKE3
s:bring on	:KFMaQ
s:bring to	bMBM9U
s:brut net	-BMLHt
s:buchen ab	7iHLK;
s:buchen am	WWCGJ3
s:bulletin paie	HMGOKb
s:bureau le	aJGH9Y
s:bus ⏎	9YaHAF
s:buy get	NOBOLa
s:by #	TB5H:a
s:by .	4BY<Le
s:by :	ME8X8[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	jD9EV=
s:by bank	FB<G7m
s:by before	QIDL<Y
s:by board	=M?M9k
s:by by	nMFJ@5
s:by company	DNJNNa
s:by debit	#bNH:V
s:by in	XIIM@O
s:by of	VH3GDY
s:by on	7[D<:p
s:by or	S?AEJW
s:by please	<HBMU^
s:by pm	XF/YZ=
s:by the	jNIK@7
s:by transfer	7ICMDk
s:by until	MLTE;V
s:by year	CNaEGF
s:by your	7HW?WV
s:by {x}	T>BDFY
s:by ¤	~5@K@(
s:by ⏎	a1>=DZ
s:c #	dJ;F0K
s:c date	HOIOKa
s:c iv	DKIMLa
s:c period	JOCNOb
s:c your	JGRNd3
s:c ⏎	AC6L[[
s:ca #	=ETB8_
s:cad :	DHKMNa
s:cada mese	=:TE=a
s:caduff .	LMCMMa
s:call .	AJFICd
s:call by	9KFL[U
s:came on	,HXKBe
s:camp ¤	_OOPP@
s:can be	4IS@RT
s:can collect	SFHM=^
s:can from	>OCNGj
s:can get	bJEI=M
s:can have	XNIIW9
s:can it	oCL7DA
s:can on	4HSBYR
s:can seen	DMGMBb
s:can the	KIU[)U
s:can used	.F]E5Y
s:can without	<K;aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZU
s:cancel #	?JMZAW
s:cancell you	?M6=9t
s:canone ¤	BZ8IMa
s:capital ¤	X?IKBO
s:card #	GKXD8Y
s:card .	b8a@=8
s:card :	:UgJI0
s:card be	aUOLJ7
s:card file	Vf9UB,
s:card on	dD8JGQ
s:card paid	>LKLEa
s:card the	Q9SD[I
s:card to	OIaK:U
s:card you	E>bE@N
s:card your	9FaKFI
s:card {x}	?MQY0X
s:card ⏎	7I]LC]
s:cargo cuenta	U]HLL5
s:cargo saldo	CC?LLh
s:cargo tarjeta	7S[a>E
s:cari ⏎	CF<IbG
s:carol candlelight	CMBF<g
s:carte le	ZJG:ZK
s:carte stationnement	MMkLK3
s:casa ⏎	II?JGe
s:cash #	HEFLBa
s:cash card	II>I<b
s:cash no	GNKOLa
s:ce dica	<K3SZH
s:ce ⏎	DK7H@l
s:cerrada {x}	HMHOKa
s:certificate #	?K^H8L
s:certificate valid	MNaNJC
s:certificate your	GLkLF3
s:certify the	?IWMHZ
s:cette avant	gLFHE>
s:cette est	cFbKD5
s:cette pour	bMMLLA
s:chang term	EMANKe
s:chang the	9I7JbN
s:change #	8HEM6m
s:charg #	Jj=^91
s:charg .	?KNONc
s:charg :	.aAK?Z
s:charg the	.O=VGk
s:charg your	5VUHAT
s:charg {x}	Sa;JHA
s:charg ¤	a9GMOO
s:charg ⏎	d73GYK
s:charge #	XQ;O@M
s:charge .	CG@ICe
s:charge automatically	bAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP7
s:charge the	dD=J^8
s:charge to	;CUTXE
s:charge {x}	KKBMJb
s:charge ¤	gS7@BA
s:charge ⏎	NC>E=h
s:che il	;aUGAE
s:check :	HFaK7G
s:check be	9HCEAk
s:check is	=E1J[a
s:check on	8]8NEZ
s:check out	VEVJ;L
s:check room	AFAM9i
s:check the	XMHJ3Y
s:check {x}	cD0H8e
s:check ⏎	4BeJL5
s:cheque .	9M?G_M
s:cher ⏎	HJ^L^?
s:chez le	;>^TGN
s:chf #	NMWE7U
s:chf each	bMOOO>
s:chf ⏎	je=<%7
s:chiusa {x}	ANDNIe
s:chiuso {x}	HLDLEc
s:chiusura :	FKDMDd
s:chèque #	A[BIaD
s:chère ⏎	IITL?^
s:ci .	YKfE96
s:ci entro	3J;VQW
s:ci il	<IHO^J
s:ciao !	TNBJ<a
s:ciao ⏎	8<f@3G
s:cimitero alle	BL?KBf
s:ck ⏎	ALMONc
s:claim #	6<PJ;_
s:claim the	8JEH?j
s:claim {x}	ICGOBd
s:claim ⏎	6HJN@n
s:clas reanudan	FH>LWV
s:clear by	uJ@F;/
s:clear {x}	6KANGn
s:cliente #	JNIONa
s:cliente la	LMaOKE
s:cliente ⏎	5JDGFn
s:clos #	NHHK3c
s:clos :	;M3H_Q
s:clos book	wJ9L<)
s:clos for	UGBLa8
s:clos on	6GSNIY
s:clos the	]M=L>M
s:clos to	IODOIb
s:clos {x}	7J0JVw
s:close account	6AUi7F
s:close busines	VEQE?N
s:cm ⏎	MN=OJe
s:co #	U@aI=@
s:co ⏎	IMINKa
s:code #	0E;@Tk
s:code l	ENIONa
s:collect #	Oa@KI;
s:collect by	<PEKaT
s:collect on	^SKMH<
s:collect the	?aKOCP
s:collecte sapin	INLN>e
s:com #	]K7L7P
s:come .	[K>U8V
s:come a	<JZKaD
s:come an	=ISJDU
s:come by	aBFJ9S
s:come for	dBD?];
s:come it	NKTKa?
s:come its	3CdG:H
s:come of	S[;NJC
s:come on	L1MG2[
s:come the	LDeA.L
s:come to	ULaL=G
s:come your	[b5E;B
s:come {x}	CF9HVa
s:come ¤	_GHL>H
s:comme :	CBHNId
s:comme nous	>:LLHf
s:commenc {x}	DJqMI/
s:commencement ⏎	DKaCFB
s:committee on	WKAN?Q
s:como el	aM9e?2
s:como tarde	N:PY7M
s:compra {x}	6LlG;9
s:compte #	T;<DE_
s:compte l'élève	BJJMGc
s:compte la	_?CIDH
s:compte le	LfJUK9
s:compte ⏎	DKGNKc
s:compter {x}	GKaKGD
s:con #	M76F:c
s:con .	:N6APa
s:con :	PHZ?;Q
s:con de	=FREAZ
s:con del	MJaL:H
s:con días	@FPW5a
s:con el	/KVKF_
s:con es	BFPBi8
s:con il	>[LGFT
s:concepto abono	CC?LLh
s:consegna :	HIDK>_
s:consumi {x}	FKINJc
s:conto il	3TAB6]
s:conto {x}	JHENDe
s:conto ⏎	B@]MJV
s:contract #	6ASCCU
s:contract .	HMMMFa
s:contract date	>I_GHD
s:contract on	JLG@H_
s:contract op	LIbNE@
s:contract the	SN=NN_
s:contract to	_MK@aA
s:contract your	8JhMJ?
s:contract {x}	=JC]GW
s:contract ¤	cB;[F>
s:contrat #	P@>@>l
s:contrat le	DH-HJt
s:contrat n	EK0KLs
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	KMaLJF
s:contrato el	]ED;=Z
s:contratto #	>_CW>G
s:contratto il	DCEC?d
s:contribution #	e[FNG4
s:contribution ¤	O?>NKY
s:copia cortesia	CKEOLe
s:copy the	ANDNDa
s:copy your	<NRMd@
s:corso al	aNDQJI
s:corso il	:D_GBM
s:corso {x}	:Ef=7H
s:cost #	TQDU7O
s:cost .	^>DLa@
s:cotisation #	laEKJ'
s:cotisation ⏎	aH:NM^
s:could be	EL@NIe
s:could have	DMHL;c
s:council #	mHCMN8
s:council ⏎	aJ@LHL
s:cour le	CGiD<B
s:course on	>M>MEi
s:court ⏎	=HKK=d
s:cover :	BGZF@M
s:cover out	BKDEWa
s:cover stop	>MFMN^
s:cover the	fKWGD8
s:cover to	7H[CZF
s:cover until	FN?LLb
s:cover your	:KZLHN
s:cover {x}	>JFa=^
s:credit #	K@<LGc
s:credit you	>JEMBg
s:credit your	5DFMHm
s:credit ¤	@A]MKW
s:credito #	<BEGBg
s:crouch mrs	KLBOMb
s:crown on	INCNaC
s:crédit {x}	ILKNJa
s:cs date	ALGNKd
s:cs ⏎	CKFM@h
s:cualquier colaboradora	ICIIGa
s:cuenta #	-cBIH^
s:cuenta ahorro	ADDHDg
s:cuenta del	O?KJ?a
s:cuenta desde	FLAILd
s:cuenta la	_ZHKD<
s:cuota #	UcKPC=
s:cuota :	JU9KLa
s:cuota de	a.?ZGS
s:cuota limpieza	QaIHF=
s:cuota ¤	3;WTJe
s:current :	@GWLMW
s:current statement	EKFNFg
s:customer #	XY]LB=
s:customer .	_L?OKJ
s:customer :	@L>LKl
s:cut on	BM>NJg
s:d #	AGKI9h
s:d b	DL-LGu
s:d pringle	LMCNNb
s:d ⏎	4CQI<a
s:d'hiver le	GHZK<P
s:d'ici {x}	AGVJ6c
s:da #	XDN<*Q
s:da .	QIaIU>
s:da a	OV:B_D
s:da entro	D2^E^A
s:da il	6[GCi5
s:da per	d;B]V7
s:da ¤	JN9NEZ
s:da ⏎	[@G38Y
s:dag ⏎	@JTBZI
s:dal .	]LPe2>
s:dal al	D;SMYM
s:dal conto	AiHKF6
s:dal ⏎	*5a3QG
s:dalla .	>MXG^H
s:dan de	W@hR41
s:dan u	PI-aTM
s:dan uw	3AOR*_
s:dan vóór	=NAQa:
s:dank ihre	SKBCe<
s:dann bis	8HR^EF
s:dans boîte	aI@C]@
s:dare ⏎	IJHMJa
s:das #	PN/:8[
s:das .	5]:FUP
s:das am	@_aE:D
s:das bis	UH0gK5
s:das endet	FIrKH/
s:das für	La>C]<
s:das in	ILGK=f
s:das ist	6EQFQc
s:das von	1CEKDq
s:das wird	9B?G@o
s:dat ?	MOEe<K
s:dat op	RW=a<G
s:dat tot	]IHRO3
s:dat we	BaGGOD
s:data descrizione	GDHKHd
s:data emissione	EB@MGf
s:data scadenza	2RiHI>
s:data {x}	K=OI^B
s:data ⏎	?EAL@k
s:date #	:7]H7X
s:date :	K7^@%V
s:date amount	<=FJ@k
s:date birth	HL@MHq
s:date charg	ACMLLf
s:date commencement	EN1NJq
s:date date	R71E5X
s:date de	Z?5^HG
s:date description	AMNNMb
s:date detail	>GINKk
s:date due	c<<G>C
s:date débit	EGKMIe
s:date expiry	9FmIH7
s:date fine	hKCMA=
s:date garage	c?MOGA
s:date inspection	MOEOMa
s:date issue	aD5FBX
s:date la	HMGOLa
s:date maturity	9LXLHQ
s:date on	@IEMFl
s:date opération	EEIKHe
s:date other	aKONKB
s:date out	EJINKc
s:date paid	gKDL;B
s:date payment	c58G@E
s:date prélèvement	)xHLL-
s:date registration	?M4MLr
s:date service	AK@NKr
s:date the	TF8_WB
s:date this	<FgA@D
s:date time	?LHN<m
s:date to	:L@NIl
s:date your	5G?I5u
s:date {x}	aS[?3?
s:date ⏎	aQPEI?
s:dated .	UL<LDb
s:dated amount	3JMONn
s:dated of	KMCMLd
s:datum :	UA:E4V
s:datum ⏎	V<XD2K
s:day .	7H4E8s
s:day :	?L4KCq
s:day day	DIHK;l
s:day payment	GF?K=a
s:day the	b>C?*W
s:day us	8IVEJW
s:day {x}	7G;MRa
s:day ⏎	GBJA>c
s:days #	;KaNKS
s:days .	AGaa:G
s:days grace	cLGIH7
s:days pay	[KHLa2
s:days the	CLZJ4V
s:days this	aJ?JCH
s:days your	JM@aZE
s:days {x}	aF.H8P
s:de #	YQ;9ZM
s:de %	MJ3KIa
s:de .	hQ?KJG
s:de ?	4CQCaQ
s:de a	_8B4+e
s:de al	DE@IIh
s:de au	=B[Z;E
s:de avant	QI-QCW
s:de begint	DE=J^J
s:de compte	3rAJG2
s:de comunidad	aTFH<F
s:de con	?F:WCd
s:de contrat	XAHS=U
s:de cuenta	9_<HXN
s:de date	aAFKGF
s:de de	5KEF^[
s:de del	aPQH7H
s:de des	ILHL:h
s:de die	X[;H7L
s:de droit	<FfB@B
s:de du	K:9B1m
s:de días	=EbL:H
s:de el	*PZ<TL
s:de en	JBcY"I
s:de es	?INU<X
s:de est	7AREaK
s:de et	La6K>L
s:de euro	=?DMGi
s:de facture	BHENLf
s:de faire	dKMHDB
s:de h	FKCL@h
s:de hacerlo	BG^J@J
s:de in	0:=YeH
s:de is	4<JD]U
s:de jusqu'au	5>3Yk8
s:de komt	_C:IPH
s:de la	JMI=UW
s:de le	aMAEAR
s:de les	?EbGZ=
s:de ley	FF:DAm
s:de loopt	<YMB@S
s:de met	?D4Aac
s:de mois	:YjS;7
s:de n	6?M@2f
s:de niet	]F^R8=
s:de no	<IAAeA
s:de op	YP=MTJ
s:de part	TBLbZ3
s:de personn	X@CMGR
s:de por	6T7G=e
s:de pour	YIBZ=I
s:de que	,QI?:c
s:de s	>[YMHE
s:de se	,jD=WA
s:de tegen	Q>>JaM
s:de van	>PG6Q_
s:de voor	KTE8UW
s:de votre	SL@EVS
s:de vóór	_@aOO,
s:de wordt	3ZV>:R
s:de y	8O,EQi
s:de {x}	L']C:Q
s:de ¤	OO<I?[
s:de à	g5/B4S
s:de émis	JNGOLa
s:de ⏎	4M1CZh
s:dear of	=K[N=[
s:dear the	=M>KEf
s:dear your	5TiKF;
s:dear ⏎	XE9HK^
s:debe ante	aAX;4L
s:debit #	;oELJ5
s:debit next	<dY_:4
s:debit the	XgALG0
s:debit we	9YML@Z
s:debit your	AgEJF=
s:debit {x}	>H?LEe
s:debit ⏎	)naI;7
s:december ⏎	JFMI@]
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=B^IBW
s:deduct your	XjFNH2
s:dei #	GL@N@l
s:dei ⏎	;HAI^N
s:del #	b3IF3X
s:del %	lICLI9
s:del .	NKO9YK
s:del :	R2c[;E
s:del al	a=J?ER
s:del ante	aCcBa1
s:del di	RKUM@T
s:del e	=L?G_K
s:del hasta	YGoB76
s:del il	TF[K6I
s:del trimestre	a:>F_=
s:del y	W@0@SY
s:del {x}	@AQFA^
s:del è	@MSI;a
s:delen ⏎	n>IJ>6
s:deliver to	GLIN@a
s:della .	CDX@;a
s:della ⏎	=B@GP_
s:dem am	Lf,G2O
s:den #	UCcE@=
s:den .	LH@E<g
s:den :	>IJK1m
s:den am	1]7W3a
s:den bis	E=O]a<
s:den für	X@]EV:
s:den geht	HK@JHc
s:den ihrer	IM@ILd
s:den {x}	Y@HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	e=GIT?
s:deposit :	NH4G;e
s:deposit the	^L@I@L
s:deposit your	S<JLCX
s:deposit {x}	<MDK[Y
s:deposit ¤	X:=I9S
s:der #	MI?9YV
s:der .	7UT9+_
s:der :	:@[CaI
s:der am	SUB8c>
s:der auf	iH_HC3
s:der bis	[ACG"c
s:der für	PQP=8X
s:der ist	i=UBD<
s:der kommt	?C:GNa
s:der läuft	CDh?<F
s:der nicht	_>GBFI
s:der vom	8@NFXU
s:der von	TWR7BN
s:der wird	+e@YH?
s:der wurde	;GUC?]
s:der {x}	Z@EZb9
s:der ⏎	W>6WQY
s:dernier de	XBGS@V
s:dernier pour	E[:^R<
s:derrama #	Va7JCA
s:derrama el	jCJGG7
s:des #	K?1ACb
s:des .	AMaHa=
s:des :	1>XIXQ
s:des de	FGBH6j
s:des du	GFTL=W
s:des et	<I@I=o
s:des le	9J<UaG
s:des vallé	HKEMJb
s:des ⏎	0A6CbT
s:description ins	ANMONa
s:descrizione avere	GDHKHd
s:desde #	aJTG:N
s:desde {x}	F1_;GS
s:desde ⏎	>@d<?E
s:detail credit	CHINKf
s:detail in	AGEM?m
s:detail ⏎	EL@NGh
s:devi #	@E7LDm
s:devuelto recibo	JCJNMd
s:deze is	AI5]>g
s:di #	OM*>[X
s:di .	-OCUFl
s:di :	<YX=;W
s:di anni	KMdNJ=
s:di anno	DJTK]@
s:di del	?FaK?J
s:di entro	aB2^:J
s:di euro	].JA.S
s:di il	=Dd?8K
s:di in	FZ_U;>
s:di mesi	DDX;A[
s:di n	HE>NLl
s:di {x}	;=OH;f
s:di ¤	YR<D_8
s:di è	>A8]b@
s:di ⏎	07<AWa
s:dicembre #	a5,LKW
s:die #	EOG7N]
s:die .	CFaAa=
s:die :	a?CS7T
s:die am	>I18_X
s:die beträge	BCJOIb
s:die bis	pB-ZD1
s:die den	=]9IET
s:die der	:HBL9p
s:die für	RX^9Q<
s:die gilt	9H^U9H
s:die halbzeit	FLFKaB
s:die hat	ACBLCh
s:die ist	T?jBI=
s:die op	69>I:u
s:die rate	]^INI7
s:die sind	TJ>IF[
s:die termine	FLFKaB
s:die von	A_a?CO
s:die wird	e@1B=T
s:die zum	:I[B@T
s:die ¤	NeBEBE
s:diese bis	SL:?cD
s:difference #	aBAJ>O
s:direct .	>W>K?a
s:direct :	?VKKGT
s:direct of	4LGMKi
s:direct on	4VDIUV
s:disdetta il	HJ;YF_
s:dit voor	cNBGC<
s:dit vóór	I@AEZW
s:dividend #	<LJMHa
s:divieto sosta	LMIN>f
s:do #	r;7G,1
s:do .	IP:FO^
s:do before	VL9=a3
s:do by	ZK=WM;
s:do have	6M>GDj
s:do want	HMae<;
s:do ⏎	HC:J;h
s:dob ⏎	=BNI6h
s:doc .	DMGOLb
s:document :	AL:H^W
s:doit parvenir	IH:ZTM
s:domain invoice	hCNLO:
s:domicile ⏎	LJ;L?j
s:domiciliër op	_F>FER
s:don't card	bAKMKC
s:don't it	8KaU6T
s:don't the	BK38gW
s:don't to	=A9e5g
s:done due	4E]GFK
s:door #	PI@F9e
s:door ⏎	?XNG?V
s:dossier #	4JFK@p
s:down the	fFLLa4
s:dr .	<I@M:p
s:dr ⏎	?LNI^G
s:draw on	9KAMXY
s:drie op	DC^H:P
s:drie ¤	h>DMJ;
s:drop your	>FaKDM
s:du #	Q0"B8m
s:du .	AKI:Hg
s:du :	=UYT,Q
s:du de	QEQZY@
s:du est	JL/a[E
s:du soit	lGPFD9
s:du {x}	DH>J4t
s:du ⏎	:,t9N8
s:dublin :	INEM3m
s:due #	c@7GRA
s:due .	O50GZQ
s:due :	a3ADi-
s:due amount	n3JLH8
s:due be	@E3J7q
s:due flat	c?MOGA
s:due of	.JCK@u
s:due paid	=MOOOd
s:due renewal	@?ZACO
s:due the	U@XGY?
s:due tuition	aKONKB
s:due you	;>8I5p
s:due your	;<:KOg
s:due {x}	05?D^n
s:due ¤	0f<J2h
s:due ⏎	d0)ESF
s:dura el	AMa@<M
s:duración el	A=VIDT
s:durata #	;EpDE3
s:débit ⏎	CHHM@k
s:début ⏎	DHhJ@:
s:délai paiement	T?BGaF
s:délivré {x}	FKeLG>
s:día pago	cJKKN=
s:días .	>F;M=l
s:días el	>GUG<^
s:dû ¤	r<>JK.
s:dürfen bis	TE=@^8
s:e #	_j#>59
s:e .	U;CX,Y
s:e by	gMAJ[0
s:e il	6<UEYS
s:e {x}	TF:K<Y
s:e ⏎	88=HaR
s:each .	X@RZ<F
s:each by	bMOOO>
s:each these	s<?NK3
s:each ⏎	[W@KDH
s:ee ee	:H@I>i
s:een .	R8U<SM
s:een met	]Ia>M<
s:een op	?EP]:U
s:een van	M>JSBX
s:een verlengd	KNAb@C
s:eens de	:K=<i=
s:eerste :	+G@DVh
s:eerste {x}	BS_D@L
s:effective :	7GLHDa
s:effective ⏎	GIgCA<
s:ein .	=HTa8Q
s:ein jahr	Q?>aBV
s:ein lastschriftmandat	EHMKLa
s:ein von	]=IFIX
s:ein wir	.@L<El
s:ein ⏎	AISI7a
s:eine ist	7@X97h
s:eine von	T<]>CU
s:einer von	:I[UF8
s:eingang kündigung	NN@ILc
s:el #	W^;D[?
s:el :	aIEJCE
s:el ;	JZ8UVC
s:el a	aV2L*Y
s:el ante	dA98AM
s:el cierra	2IQG8f
s:el con	6U6@l:
s:el de	>4O16p
s:el del	YC3?Ka
s:el el	>kF2OH
s:el en	TSJ:XH
s:el es	a@REa3
s:el hasta	aH?4VL
s:el no	]F<JON
s:el nos	H=aICS
s:el para	XF/X7a
s:el por	AZ<>]F
s:el que	aC1<5[
s:el recibo	@aDEFF
s:el se	IaJ9:Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	KXO9EQ
s:el {x}	X_MN1G
s:el ⏎	?7J2Nd
s:emessa scaduta	>HKONf
s:emisión ⏎	gF5LIA
s:emitida ⏎	^J>FDN
s:employee :	JNEOMa
s:employment ⏎	@KdLEH
s:en #	[>KD:N
s:en .	F8METV
s:en :	@@XXcC
s:en a	MB27.u
s:en app	ZG9d3E
s:en banco	4SBH^M
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	:dLBYG
s:en del	7;0M=t
s:en el	,K=BJh
s:en entidad	ICIIGa
s:en faveur	C<<D;f
s:en fecha	RfCGA6
s:en fois	nG>G9;
s:en hasta	N:OXEM
s:en junta	;GCJ_N
s:en jusqu'au	5Fh4RI
s:en la	Y<;NZF
s:en le	A7<a)f
s:en o	NFSb5D
s:en op	5;TCUV
s:en pago	V]INI:
s:en tarjeta	XM:Z;N
s:en tot	LNgML9
s:en tv	BBdJ?B
s:en vece	[>EM@P
s:en {x}	::HZIa
s:en ¤	/T;V]T
s:en ⏎	==;<Z^
s:end :	<GVFIQ
s:end contract	KKXaE;
s:end its	GNaNOE
s:end the	VH;_<W
s:end {x}	7KlQC7
s:end ⏎	_EaD:8
s:endet am	aCPD;K
s:ending #	>f?GKD
s:ending on	[R5KGI
s:ending will	DaRNND
s:ending ⏎	PbWKB8
s:ends #	8KmI<:
s:ends the	Q6VJCR
s:ends {x}	]@8Q@W
s:ends ⏎	Z:WV@F
s:enero #	[X>CFD
s:entidad .	;IKKGc
s:entrada ⏎	@KaKSA
s:entre #	W9<JQU
s:entre {x}	987JXa
s:entro #	eAJ[@;
s:entro giorni	QI:H4i
s:entro {x}	aJ%6IZ
s:er #	YVYIH@
s:er bis	QK8N<a
s:er fällig	e8HMIC
s:er op	:9_CUN
s:erhalten ⏎	?MHLFc
s:ersten abschlag	KbMKH?
s:erteilen wir	EGLKKa
s:erteilt bitte	h<JKC=
s:es #	cGKYA?
s:es .	:GY:K]
s:es am	DDY[?=
s:es bis	>DEUOZ
s:es hasta	ELa=?S
s:es zu	aNOPP?
s:es {x}	TD8D_M
s:escrito el	GJ;RaI
s:est #	bHTMJ=
s:est .	9O5:,v
s:est au	?I6JQa
s:est depui	FJ=MKe
s:est en	9]GNH_
s:est jusqu'au	/8p2DH
s:est le	g5%BOI
s:est pour	HHkCAM
s:esta .	FD?JTX
s:estimada :	W;cCY5
s:estimado :	5KIHIm
s:estimat ⏎	lEOOM6
s:estratto al	JGHLKb
s:está para	BJ[<Aa
s:et #	U[9Ga3
s:et :	[ZRLI7
s:et d'œuvre	ADnE83
s:et de	aUQK@B
s:et la	YDGEa=
s:et ⏎	:GQLF_
s:eur .	WO8PXI
s:eur am	AAEMHh
s:eur by	iKDMEB
s:eur due	bIMNC;
s:eur fällig	SWCNI?
s:eur zahlbar	H@IKJZ
s:eur échéance	[X6KK6
s:eur ⏎	eU6R48
s:euro .	J>/;Ud
s:euro a	cDLNKA
s:euro bis	DI:KEd
s:euro il	[9YK@C
s:euro in	AbFMIC
s:euro la	YXHL=K
s:euro meno	5X9^[E
s:euro ⏎	i*89>P
s:even of	;J[ZS3
s:every .	=L:[=a
s:example :	EA?@:n
s:example register	KNYM>V
s:exercis to	;G=KbO
s:exigible montant	eJLLM;
s:expedición ⏎	;CjI=8
s:expir .	aL=@RJ
s:expir the	8MjMK=
s:expir ⏎	BC^I=Q
s:expiration :	@FMIEW
s:expiry :	?EYIEM
s:expiry next	VA?JDP
s:f #	78OH9m
s:f rozeboom	HLDNBi
s:f {x}	_K?M[?
s:f ⏎	Z>PJGK
s:factura #	'47I@~
s:factura ⏎	J<=J<d
s:facture #	TK=KG[
s:facture du	GHLNNc
s:facture le	HGLLHd
s:facture régularisation	HIFNKd
s:facture {x}	HA:JEl
s:facture échéance	o<7KI7
s:facture ⏎	YB<MJV
s:factuur #	N6:JGd
s:factuur datum	@LEMIg
s:factuurdatum ⏎	T>SGCO
s:factuurnr #	<M@OLh
s:factuurnummer #	AIKMMa
s:faire virement	aNFIGB
s:faktura datum	'JGIDy
s:faktura ⏎	i?ELG9
s:fall be	hNWMJ4
s:fall on	]DTF:D
s:fall the	?N<OIn
s:familie #	?JaLHL
s:familie ⏎	8H4G0|
s:family ⏎	Y<=E([
s:fase {x}	FLENIc
s:fattura #	[9;EDZ
s:fattura .	X?CNMU
s:fattura del	TE7LG[
s:fattura il	7FIKGo
s:fattura scadenza	m85GA8
s:fatura :	eA5E<A
s:fecha :	aB<H:N
s:fecha cargo	SLFD@T
s:fecha compra	=GaLDM
s:fecha emisión	bA3JBQ
s:fecha la	<HALVa
s:fecha nacimiento	ILBMHg
s:fecha para	WL=PDM
s:fecha vencimiento	]3N=9L
s:fecha {x}	M9=Z<_
s:fecha ⏎	PZUF9B
s:fee #	BUTC/a
s:fee .	aD<JIL
s:fee be	]G=I[;
s:fee of	hECMI:
s:fee the	=a<JFP
s:fee you	CBEE@g
s:fee ⏎	[85D9V
s:fees #	[_DIE1
s:fees the	A_8D;P
s:ferien es	HK@JHc
s:fermé {x}	LL8NKj
s:festgesetzt ¤	s@KMK-
s:fibra #	7Z]LJH
s:file #	XZAK8K
s:filed the	ZNIM@W
s:fill the	DNIMd<
s:fin :	9G1I>q
s:fin la	;B[B;P
s:fin validité	HLgLL9
s:final for	fH@JY3
s:final is	a]ZOE/
s:final on	U@>NEX
s:final ⏎	BIGLEf
s:fine #	PB;G=V
s:fine .	WN<MLa
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	iLDNE:
s:finish friday	dIXHH:
s:finish {x}	_a3MGJ
s:fino {x}	aU8M;V
s:first #	Y_8KG=
s:first :	d:WE3D
s:first at	LX:L4V
s:first certificate	ELaL=G
s:first due	J;NOJ[
s:first each	a:ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Z[FG7K
s:first to	MMJKCa
s:first {x}	[PN>+L
s:first ¤	^7ILIK
s:fit ¤	gKOON:
s:five .	RDiIB5
s:five days	FMAMFc
s:fix #	AHeFLA
s:fix up	eO?L?@
s:fixed #	=LgNK=
s:fixed ⏎	NMaNa:
s:flat #	BH2I?q
s:flat total	c?MOGA
s:flight #	FJDL:k
s:fois ⏎	g;GKD>
s:follow ⏎	s@JNK1
s:for #	I1[WCQ
s:for .	J<N=ZQ
s:for :	XVIU]5
s:for ?	CJ<i7J
s:for and	cABDQE
s:for book	UJ]Kh7
s:for by	@T,7Di
s:for callum	<HAMDk
s:for days	@HEG6h
s:for file	INKM>_
s:for first	PD8I[S
s:for fixed	JMkBG6
s:for flat	XHaKV8
s:for fridge	ELUIa?
s:for from	DJPM>Y
s:for full	J]7Hf2
s:for half	dGAL@A
s:for house	:HRMGX
s:for in	dLCMc2
s:for is	i@MDR7
s:for late	VNbFC@
s:for month	?6aR,Z
s:for moor	8LFKGi
s:for new	.ESB[P
s:for next	1^>[CX
s:for of	bHNJ9B
s:for on	_PC=QJ
s:for payment	KDQL>Z
s:for period	8IMIB_
s:for price	AL3K@q
s:for quarter	^J<HCL
s:for review	KN=Ee3
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ia]W6
s:for service	CM7MVZ
s:for so	;?=I=p
s:for spring	]DEJd6
s:for tax	:MD>Zg
s:for the	WI,JaO
s:for to	PB,DQa
s:for two	FFHN:b
s:for up	DGID9d
s:for us	aIDMDI
s:for week	aJ^J8=
s:for who	2K?I:p
s:for winter	@M<NEh
s:for year	=GYaGM
s:for {x}	>A*GOf
s:for ¤	V<;B;W
s:for ⏎	X7,SG^
s:force to	EMhLC:
s:forfaitaire ¤	iLHJN:
s:form #	<K9KXm
s:form by	TI@YFM
s:form the	:LFFRX
s:forma pago	Li:F?E
s:four :	=LDOLg
s:fr #	[Z#=WG
s:fr tn	LMaMJC
s:frai #	*<aE<^
s:frau .	9ARI4a
s:frau caduff	LMCMMa
s:frau ⏎	5Va=0W
s:free charge	@FYDSL
s:free for	JMKOBe
s:free is	5YaW=C
s:free of	/YcDAD
s:free on	CJRM6W
s:free until	=Ga3YD
s:free with	7=JI9d
s:free ⏎	CK-JUh
s:fri mon	GIIM6l
s:friday .	9JCMAk
s:friday monday	@MFMEj
s:friday ⏎	gJEMLE
s:friend the	:AaLEL
s:from #	@M_?=P
s:from .	gBLJ=G
s:from :	[7aDIE
s:from account	aW=IF=
s:from am	7J=MDj
s:from and	EK]J>O
s:from bank	G^?QFH
s:from by	P@OWRE
s:from card	aN2DEG
s:from no	VN;ZV>
s:from on	m8*<1E
s:from pm	CK=MKa
s:from so	aBWMDC
s:from through	;KSIBW
s:from to	DAaDXE
s:from until	1HFDT^
s:from up	^KgKD4
s:from {x}	:L=K2w
s:from ⏎	[9m?B4
s:fue el	O=<D>h
s:full #	PKHL>[
s:full by	T<FL[V
s:full must	pNFIH5
s:full {x}	=KCMaP
s:full ⏎	8EdLCI
s:fund #	b@DLCC
s:fällig :	MXXB%H
s:fällig am	9<AL@q
s:fällig {x}	X4CJGY
s:fällig ⏎	DS9C:a
s:fälligkeit {x}	U?=JAP
s:fälligkeiten ⏎	ehBMA'
s:für #	VbXRG9
s:für :	d9DL<I
s:für bis	La?EOT
s:für jahr	a<K@HH
s:für nächste	HH;FGl
s:für ¤	9YAV9]
s:g #	8][KEC
s:gaat op	AYEB?Y
s:galette rois	;IDIVX
s:garage #	a;XJB?
s:garage ⏎	c?MOGA
s:gas #	=^UF]<
s:gas check	IL9N_K
s:gas {x}	IM?NQU
s:gas ⏎	EH8JZU
s:gb #	aMVK@O
s:geachte ⏎	ENHNJd
s:geb {x}	<AUI8_
s:geboren {x}	JMBM=g
s:geboren ⏎	IK<NMh
s:gebühr #	IG?MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_B?X
s:geen op	];;D0a
s:geht am	HK@JHc
s:geht bis	BMXF@T
s:gekündigt .	;GZN7P
s:geld bis	wI3::0
s:geldig en	JNCKIa
s:geldig m	BGP=8T
s:geldig {x}	KJiJG<
s:gemeente ⏎	EJIL>b
s:gemeinde ⏎	;E=M>m
s:general on	BMIOFg
s:general ⏎	HJMM;g
s:gesamt #	N;HIF]
s:gesloten {x}	KM?MCg
s:get #	JB<HAc
s:get by	UJ8H4a
s:get free	IN9NBh
s:get to	]K=@LI
s:gets on	eO;B4?
s:gewesene ist	?MKNI]
s:gezin omschrijv	<LLOMe
s:gift ¤	9VRNMU
s:gilt bis	BEnB>9
s:gilt {x}	CLh@D=
s:giorni ⏎	EK?K@f
s:give ¤	OK<HC[
s:given {x}	_M@KDQ
s:given ⏎	P@THMN
s:già .	j?<IK6
s:go in	=KELaG
s:go on	V6NH+V
s:go the	fD8K9H
s:go to	6G;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	@JCOLf
s:goes by	EN<ME^
s:goes of	FhHMN4
s:goes on	O^Q>6F
s:goes the	VD:DBc
s:goes to	@8MC8k
s:goes your	7:<LIo
s:good #	>M7NFl
s:good .	;LKG:e
s:good are	WO?M9c
s:good to	@C[JCO
s:good {x}	FH_J2N
s:graag voor	TMKLY?
s:grant the	KNoNL1
s:grant to	4MiG:P
s:grant you	ANeJG=
s:grati el	@@BTXT
s:grati ⏎	FI<@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	f=KJJ<
s:gst #	2WBNLe
s:guarantee your	ELjNK6
s:guten frau	GKCKFb
s:guthaben #	6KHKLk
s:guthaben ¤	1<cEC]
s:gültig {x}	DHhM@;
s:h del	?O?K=e
s:h du	MODOMa
s:h h	AL>NDn
s:h le	GLCMKb
s:h {x}	_KYMN?
s:h à	UKAN:_
s:h ⏎	CCA:V[
s:ha .	ZJC>c8
s:ha fino	dDWIC@
s:haben am	LBV9<^
s:haben sie	XFCB8X
s:had #	VDZJ@I
s:haftpflichtversicherung der	/LMNMp
s:halbzeit die	FLFKaB
s:half .	QL8HaV
s:half charge	@CHNMg
s:half from	MH:LIa
s:half on	1GXJ<a
s:half the	aH?H3Q
s:half to	dFWHC<
s:half until	AM@L>d
s:half {x}	MUMI6Y
s:half ¤	aMKNI?
s:half ⏎	[K@FET
s:hall {x}	[NFO?U
s:halten uns	@FF?TX
s:hand #	aJHKDH
s:hand on	VL@M<W
s:hand to	aM=IIM
s:hand ⏎	MOMODa
s:hanno fino	3L:G:m
s:harbour #	ANcAJE
s:has .	RING^?
s:has be	lDAaa"
s:has been	aK=E]2
s:has cancell	CM>JMh
s:has extend	GMeHG=
s:has reach	MKDF0^
s:has receiv	bMD[5@
s:has renew	ILCJKa
s:has to	?F9I=i
s:has us	MI=H>a
s:has you	gMEHO;
s:hasta #	f;nH=+
s:hasta {x}	K4M7WW
s:hasta ⏎	N<UARK
s:hausratversicherung beginn	JNaL<Q
s:hausverwaltung ⏎	FKAMBi
s:have #	^B27.]
s:have .	^IRG8O
s:have back	DK?FQb
s:have be	QLhWM+
s:have by	ND?OVV
s:have check	mMDJ2?
s:have cheque	iNJK9@
s:have direct	tEMKG3
s:have in	TK?REY
s:have money	QL<?7^
s:have on	?DI?WW
s:have out	ZFdF5>
s:have pay	UM:GCU
s:have payment	UI@=E]
s:have receiv	>NMNJd
s:have the	a9j>/:
s:have this	OLAMIa
s:have to	hLXJ<:
s:have you	8MAMBo
s:have your	=GDAAk
s:have ¤	KI9H]M
s:haven't by	RJRP]1
s:health ⏎	HHJLFa
s:hear for	FNGKEe
s:hear you	)ARaYE
s:hebben op	=@DLCk
s:heer .	DHCNIh
s:heer ⏎	7@YE9Z
s:hello !	HNEMaD
s:hello your	ELBLNc
s:hello ⏎	3@LHo;
s:hemo su	CC>LIg
s:her on	OH4J4h
s:here the	1K]L@i
s:here {x}	TMbMX:
s:hereby that	BJHNMb
s:hereby to	@O[H:U
s:herr ⏎	9D[@2[
s:het #	AJXF<U
s:het .	[JO@IK
s:het af	HdPKH>
s:het bedrag	PQ@E?Y
s:het dat	2I^7?a
s:het in	IZAa@<
s:het is	1ZLF8a
s:het loopt	AFqY@0
s:het op	PQ+QDY
s:het tot	aK8Z5P
s:het uiterlijk	UE[C.T
s:het van	VFU4VH
s:het voor	f@AEJ>
s:het vóór	NH5Fc:
s:het weten	EJWZL;
s:het wordt	7aHS;W
s:het zelf	^KIM];
s:het ⏎	EDEM@i
s:hi your	PH_I@D
s:hi ⏎	C>]CVM
s:hire #	ZG>MCS
s:hire ¤	~;KLF"
s:his on	C_7HUS
s:hogar #	F><MNm
s:hoja la	B?DK]J
s:hola !	C?ZJ;Q
s:hola :	6>FGU]
s:hold date	jMLON7
s:hold the	@LZM>R
s:hold until	UE(C][
s:holiday :	?CRLAb
s:home is	@MHM<b
s:home on	7LF9d_
s:home your	>I<Ia^
s:home ⏎	AHBFaO
s:house the	aFUN@B
s:house ⏎	VI>IQM
s:höhe #	U:8F@Y
s:i .	Z[]F<3
s:i it	XLGK>U
s:i that	OLaI=E
s:i the	PMAGBc
s:i to	=NJNIf
s:i you	,LXL?f
s:i your	SI?I:b
s:i ¤	27jFAQ
s:i ⏎	0C^ERK
s:i'd it	oN=K<8
s:i'll the	<MFNDf
s:i'll you	YMRK?K
s:ich ihnen	eJ?IC@
s:ich um	fLJGQ3
s:id #	3HKM<l
s:id de	@E>N?d
s:if #	W@:A=X
s:if after	^F@KGJ
s:if book	8LBG8p
s:if by	WC?Cd>
s:if can't	AND:j=
s:if could	tL>E4-
s:if do	KI7lID
s:if don't	4FOcZ4
s:if have	UHX;JN
s:if haven't	MEZaH@
s:if is	aEICID
s:if isn't	HHa>XF
s:if like	YDQL];
s:if money	jOEHC;
s:if order	?M7E9o
s:if rather	YNG_=@
s:if sign	FNIJ>b
s:if want	EL_^<>
s:if ¤	oMLLF1
s:ihn am	:bILKD
s:ihr #	Y5UF=R
s:ihr :	7C:FNe
s:ihr abschlag	^R?LI<
s:ihr bis	XMNQP?
s:ihr endet	<BO=]N
s:ihr für	>JVJL^
s:ihr ist	7daE[+
s:ihr vom	IM7LFm
s:ihr von	CLcLKD
s:ihr ⏎	@>7?WR
s:ihre #	d?dLK4
s:ihre .	=I7>lJ
s:ihre :	HZ?J[D
s:ihre am	V@<KAV
s:ihre bis	XDP7c>
s:ihre endet	FJUYT4
s:ihre für	n3>SC8
s:ihre ist	P;ZCJL
s:ihre vom	:EJB<m
s:ihre wird	HDCHNa
s:ihre zum	5EU<_T
s:ihre ⏎	KLLU?_
s:ihrem ab	>bONOC
s:ihrem de	:cMNNG
s:ihrem ein	DeHKK9
s:ihren bis	=N8]_;
s:ihrer wird	/LMNMp
s:il #	d^KB99
s:il .	FIG4]S
s:il abbonamento	E:Z;7S
s:il chiude	BL?KBf
s:il con	RFZF9O
s:il del	8ESCWS
s:il della	FHDM@h
s:il di	Q36CaS
s:il dura	MNeLN:
s:il entro	G=8YUQ
s:il il	2THG@j
s:il in	TCXB=P
s:il la	[E>GOR
s:il medico	HJOI@Z
s:il non	aG;>DS
s:il numero	FG?K>k
s:il passa	?Y?KZH
s:il per	]?IVPB
s:il posto	FK^Jb6
s:il può	>IMVTV
s:il resta	>J6E>m
s:il scade	ACrG>.
s:il si	6J[=7a
s:il va	hLA?^/
s:il à	UGeHY2
s:il è	FBe:CM
s:il ⏎	>BQ8l?
s:im #	2F5CVd
s:im .	=5>RPd
s:im bis	OF8<RW
s:im ⏎	XITU1I
s:imola ⏎	MLcMK>
s:importe #	PBRA:W
s:importe :	^TCLC?
s:importe límite	F?aLJJ
s:importe ¤	Kd"F<P
s:importo #	aX0>4F
s:importo pagare	l@MON7
s:importo ¤	E[9G?Y
s:importo ⏎	_6?KBG
s:in !	@=W>aI
s:in #	67X=NW
s:in :	nG@DK=
s:in a	aLD[8A
s:in account	O<;JLX
s:in and	KFkSR6
s:in app	9GVg@>
s:in area	KLGLAc
s:in at	QGFC8a
s:in bank	@3:G1w
s:in bite	p4LNL5
s:in book	SLBLc>
s:in by	mAGVC>
s:in charge	DKNNNa
s:in dal	16]B1Z
s:in delen	QMEH<Q
s:in draw	<KFMIi
s:in e	XZE?Y9
s:in entro	<UD[_5
s:in envelope	iKGKN5
s:in envelopje	aLAI:O
s:in fino	YKNM3O
s:in from	:JZK@R
s:in go	nF?LA6
s:in hall	FNWM6^
s:in hand	YKEX]2
s:in house	WNZE]9
s:in il	Xk">(M
s:in installment	dBHNNF
s:in instalment	@JOOPa
s:in is	AF^G>L
s:in keer	aa?J?.
s:in lump	Z:ELHU
s:in name	@LgL[7
s:in of	QISJ7a
s:in office	RI6NQR
s:in on	EM/MNd
s:in part	[N9LCM
s:in parti	S?EMFU
s:in payment	eBNOO>
s:in post	8JCKTd
s:in road	AL5KWa
s:in shop	ZHV@P>
s:in since	LN?NLb
s:in street	BM<MAl
s:in teilen	Y@?D>P
s:in termijnen	EdEIX;
s:in the	k^2I2K
s:in until	2ES;FY
s:in up	<MRJ@U
s:in von	Y>@KES
s:in we	cMJIDC
s:in week	PDYI1T
s:in with	6JWGWU
s:in year	DN>NKf
s:in your	aSPHS<
s:in zweite	FLFKaB
s:in {x}	AJX9aI
s:in ¤	bGKL=I
s:in ⏎	QW@:=_
s:inc ⏎	@LAMIi
s:incluido el	>aQDGG
s:ingangsdatum ⏎	B>pE?2
s:inicio {x}	9FKH>[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	BB<IZW
s:inscription #	<KOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOC
s:instalment #	gM>GG;
s:instalment be	,_CLH_
s:instalment chf	bMOOO>
s:instalment date	a7MONF
s:instalment due	hGJNE;
s:instalment of	O8>KIY
s:instalment on	;MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	DhFFFF
s:instead {x}	YK:KF]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V8=JDU
s:interest #	aHaMJ:
s:interest to	9J9LIl
s:into account	+>ELah
s:into bank	>JKMFf
s:into new	DE5_:d
s:into on	8J>NFm
s:inv :	BKFLDk
s:inv ⏎	[<CK@L
s:invoice #	d68F<E
s:invoice .	GLFLGl
s:invoice due	_=CJ:G
s:invoice {x}	ZJ7L?T
s:invoice ⏎	PAAI<U
s:ip server	BGHMNc
s:is !	UJ3C6k
s:is #	uC.@%B
s:is .	_S<7UL
s:is :	UW;H,U
s:is ;	-_4@L_
s:is a	4Db=4]
s:is after	0I^LQa
s:is and	HX?F5c
s:is at	kEWI/0
s:is be	~D,H0,
s:is before	NJ2J9b
s:is by	eZG[N%
s:is due	dLJOL@
s:is for	S2a@<R
s:is from	_<%E0d
s:is good	aHBG9T
s:is in	i?7N7P
s:is its	>ICL<j
s:is one	9KiLJ:
s:is op	aUX>.C
s:is paid	_L_LJ7
s:is so	gKaH61
s:is the	Z<3UUG
s:is through	JIoKD=
s:is thursday	CLYDc;
s:is till	QLOJ>S
s:is to	?@ZM"c
s:is tot	3;a>6X
s:is up	D;zE97
s:is voor	GIiKH9
s:is with	L@DMA_
s:is your	8C@JLc
s:is ¤	?e?KFO
s:is ⏎	2=U=4j
s:isn't by	hM1D6O
s:issu :	>GOH8a
s:issu {x}	^DYIK>
s:issu ⏎	cBLEQB
s:issue :	@KANHe
s:issue expiry	VA?JDP
s:issue {x}	fHTMF?
s:issue ⏎	FC__7A
s:ist .	9JSLOd
s:ist am	Y27EaI
s:ist bis	8ar@R(
s:ist der	?FdA7J
s:ist uns	CMDGEb
s:ist zum	QNAEbE
s:ist {x}	@CY8:_
s:it #	S[^LI;
s:it .	RBP;aL
s:it :	WY]JE0
s:it a	[MaG:?
s:it and	WNXGY;
s:it any	SK[KY8
s:it at	RI8F[K
s:it be	G9a=NL
s:it before	gJaE64
s:it by	Y:)FWP
s:it due	4IhL8K
s:it for	fF_F3:
s:it here	XNZF;=
s:it later	iK97[0
s:it me	iNFJ7=
s:it not	;LcI8T
s:it on	AO]E'S
s:it or	YMDE;O
s:it paid	jNWLJ6
s:it take	P@LFRY
s:it tell	DMEQY?
s:it the	Z9%7SZ
s:it to	]Ga7-E
s:it until	OGdG6K
s:it us	PH3UUK
s:it we	^K=BW9
s:it your	T%LCPZ
s:it {x}	9BFC[^
s:it ¤	WX<L>R
s:it ⏎	X?SE,T
s:it's on	4GeK=E
s:it's until	<LVJ=S
s:its on	OCQD7R
s:iv .	DKIMLa
s:iva ⏎	7EPLFc
s:jaar .	FBTQ2Z
s:jaar en	EWRD:U
s:jahr .	9[;b:O
s:jahr ⏎	HJ;XAa
s:jahresbeitrag #	JaFWH=
s:januari #	Ma<E<M
s:je .	V@4S3_
s:je :	,bMJBX
s:je bij	><a=WD
s:je is	59A65u
s:je les	gG:CY<
s:je loopt	GBkLI7
s:je op	2c5Z9L
s:je van	@ZRIDN
s:jeweil lastschrift	AcILL>
s:jeweil ¤	QcFLI8
s:john ⏎	BNEOJg
s:juror ⏎	CM@OZU
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAW@8P
s:just the	GOKOaA
s:k ⏎	5>YL6]
s:kan en	MJ)[h#
s:kan m	>G:cNI
s:kan tot	>M2]KU
s:kaution #	eEHGGA
s:keer #	iTAIH4
s:keer op	1iBFHK
s:kenteken #	Y9[I7D
s:kindly by	UMHE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MPT
s:kindly this	[NJKU;
s:kindly us	DJZ>SX
s:kl ⏎	@KaKFK
s:konto #	fYDMM.
s:konto .	:_<I<X
s:konto :	5^MMNR
s:kontoauszug #	BFHMIh
s:kost #	GV=a@Q
s:kraftfahrtversicherung rechnungszeitraum	fDFKF>
s:krijgt #	8EEEBk
s:krijgt ons	?EBHaZ
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	>AIONf
s:kundennummer #	AGBJFg
s:kwh el	>@dIMB
s:kyle born	LJ@MIc
s:können bis	?KL1aT
s:kündigen bis	AM:gA@
s:kündigung bis	DKAd@@
s:l #	CLEMIe
s:l'année #	h;XMJ=
s:l'eau coupée	JMEMAe
s:l'ordre jour	:NA=j;
s:l'élève adèle	BJJMGc
s:la #	U]7M3a
s:la .	CK0JXY
s:la :	O5Di/J
s:la a	Y@0X,a
s:la abre	BJ@M?i
s:la al	AaCK:a
s:la ante	Z7/Ma?
s:la avant	KM7>WP
s:la con	^D3OFU
s:la de	]g4>Z?
s:la del	>P@DdN
s:la della	>EXERN
s:la des	SE@U8d
s:la di	rSQ8Q(
s:la disdetta	EH-AIr
s:la du	a2LSHM
s:la e	SD@MLa
s:la el	NlN3L9
s:la en	-Ea_(S
s:la entro	aH9jB1
s:la est	KVLF4a
s:la et	AI;C^Q
s:la extraordinaria	FLGNCc
s:la il	a4E<0^
s:la in	GY_J>D
s:la la	<G]@TN
s:la le	Sa^4=H
s:la n	DKGNMa
s:la patente	KM@NJc
s:la per	9BLMR]
s:la polizza	MLgNM:
s:la pour	a>Q@W@
s:la que	&8WVBa
s:la rata	Y:2C<a
s:la renovación	EB2XHU
s:la resta	aBC]=E
s:la se	4<7NSg
s:la sera	:ZAI6_
s:la será	EIOIBa
s:la te	TVQ=NK
s:la termina	CGbKAH
s:la vous	GKaK:T
s:la {x}	A>TETS
s:la à	L?JDaE
s:la è	1R+ZbH
s:la ⏎	FP;>He
s:laat ons	CJX[I7
s:laat weten	HM8YU=
s:laatste :	;FSS@T
s:laatste valt	;BYCBW
s:laatste {x}	8GLWe=
s:landkrei ⏎	WK?NIN
s:landlord safety	MMENLa
s:lane ⏎	AJ:KTW
s:larch ⏎	<GOMK^
s:las .	SAWF;R
s:las :	9GZ@SO
s:las de	d=HMFD
s:las del	>B6]ZG
s:las h	@L^LBI
s:las se	FH<KWW
s:last #	JcEML;
s:last .	AIdZ8F
s:last :	FAK<+c
s:last by	XE;G5X
s:last day	E>kB8A
s:last for	c8P=[7
s:last is	BKcFMF
s:last of	MZZ:*K
s:last receiv	;MGMLi
s:last to	E<2dm3
s:last was	<I8F=o
s:last with	UG_FZ:
s:last without	aNGMGB
s:last work	BM3K<r
s:last year	>I^L7U
s:last you	aI]K?6
s:last your	;GaI;K
s:lastschrift {x}	AbILL@
s:lastschriftmandat .	Z>IHGV
s:late of	hDIOL<
s:later #	OD<h?=
s:later the	fLGJC?
s:later {x}	EJCKLe
s:latest .	7GFK:m
s:laufzeit monate	=X]XC3
s:laufzeit {x}	KK:ZJY
s:lawn ⏎	@F>G@h
s:le #	?FX^&]
s:le .	YS;<NY
s:le :	Z>SFSE
s:le a	AC1C5w
s:le au	4GaDG_
s:le avant	PCZZ5G
s:le d'ici	aE@D;R
s:le de	M^O9>Q
s:le del	EI>Z;a
s:le des	[K?D[A
s:le di	ZL?I@Y
s:le du	:2KEOg
s:le el	E[VC5R
s:le en	ZZ[VA7
s:le est	CIS7?b
s:le ferme	MNAOMb
s:le la	:OJd/a
s:le le	JV+Y[@
s:le que	V?;?gC
s:le sera	;RJCNc
s:le vous	DL[^6L
s:le {x}	(Vk:C?
s:le à	DJ7FcK
s:le ⏎	U/HY0^
s:lease :	8GSLIX
s:lease is	>KbLKC
s:lease on	FKfES<
s:lease the	;LTLHU
s:lease up	>LZMHM
s:lease {x}	SE6^=X
s:lease ⏎	JN;JLg
s:leav account	ga>HI&
s:leav bank	eHCF]1
s:leav on	2BWDAd
s:leav {x}	>J?N9o
s:leave :	;G:Cab
s:leave bank	9jELM7
s:leave in	gI><9H
s:leave on	UDTK9P
s:ledger #	AGGKGc
s:left #	:G^HZ0
s:left on	IMEMHd
s:left the	aM_L=6
s:left your	SZaMF6
s:left ⏎	6AhB'N
s:leistung netto	DJcFCB
s:lemoine le	NNEONa
s:les .	a@M<LO
s:les de	LR/PRS
s:les du	_B<J4U
s:les le	YBAG;b
s:les pour	EFA@X[
s:les ¤	[[A?@D
s:lesson #	9JEMIk
s:lesson back	JOKN@e
s:lesson on	LMaZ:L
s:lesson {x}	6H?L;q
s:lesson ¤	D_<D<R
s:let have	VG-8aD
s:let know	,HQX_5
s:letter reach	:G?aZD
s:letter {x}	^I>LJJ
s:letzte :	HQSB:X
s:letzter :	K>aP5E
s:levy #	fIILH<
s:libellé crédit	EGKMIe
s:licence #	@KdK;C
s:licence from	ON9NNg
s:licence the	9IEKBd
s:licence valid	OOaON?
s:licence your	WN^MK>
s:liebe ⏎	7AP>.h
s:liegt .	6;M><g
s:lieu #	>dDIHE
s:liever ?	7>Qj@3
s:lift out	LOFOLa
s:lift ⏎	^E>@5S
s:lighthouse on	GO;NIj
s:ligne #	eJKNM>
s:limite paiement	cA;GKD
s:limpieza serenazgo	QaIHF=
s:line #	8BUKAZ
s:line ⏎	HMEMHe
s:linge #	HJHOJa
s:list ⏎	:F6J[k
s:llega el	MNdIH=
s:lo .	HPR_4M
s:lo a	aI<aQ4
s:lo el	eD=A>H
s:lo en	0P;U7b
s:lo entro	]?VCT;
s:lo hasta	@GK]=P
s:lo por	;^VIGQ
s:loan #	Y7/HZM
s:loan on	:HZMBT
s:loan paid	@MJNMa
s:lodg the	cD9KJD
s:loft ⏎	LM?LNa
s:look for	J??H1e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	QMFIaB
s:look your	9DIK2g
s:loonstrook #	;J?LJn
s:loopt en	XJaQ?>
s:loopt m	;GU86U
s:loopt op	G1eGCH
s:loopt tot	@@=CFh
s:los #	>G<I<r
s:los .	h><;R>
s:los del	5B5FgK
s:los ⏎	:HFK;q
s:lot ⏎	VDBK7e
s:lr kxd	?LYM<T
s:lugo validità	MLcMK>
s:luis ⏎	JNEOJb
s:lun #	HK<L?b
s:läuft bis	DICGHe
s:läuft zum	KNsDK0
s:läuft {x}	HKWQZ<
s:límite pago	WA=FHQ
s:línea ⏎	AE=ESa
s:líquido percibir	DGHNKa
s:líquido ¤	>CJMMe
s:m #	;IAM<p
s:m .	AMH@SY
s:m et	9@;KCr
s:m on	TGdI9?
s:m ⏎	X4PIUK
s:maak bedrag	kHHKG:
s:maanden .	G?7A>k
s:madame vous	;M=GIl
s:madame ⏎	5=aDH]
s:made to	]MGN?H
s:mahnung #	>@HNMd
s:mail check	bI>G=K
s:maintenance the	YOaLN>
s:maintenance ⏎	_DTLL@
s:make #	@MJLFc
s:maken bedrag	1BKKIo
s:malgré rappel	FKIOFa
s:mar .	cNKNG@
s:march to	8GG]SO
s:matricola #	EJ;KDj
s:may .	WLHFa5
s:may have	iMHIV:
s:me #	RE>LYN
s:me by	OK8SZ:
s:me it	MNBIc4
s:me {x}	>IEK=n
s:medical ⏎	MOHO7m
s:meet on	?LJNNZ
s:melden sich	?NG<k7
s:member #	JG;IEj
s:member {x}	DNaJZ=
s:member ⏎	<LYLJX
s:membership #	nKFLMU
s:membership been	>KPHLX
s:membership on	TF4H@f
s:membership to	OObNO?
s:mensa periodo	aDCNNC
s:merci nous	]KAZK?
s:mese el	?9_I?W
s:mese ⏎	8F9d3Z
s:mesi ⏎	HB?FNa
s:met .	:8PTRa
s:met jaar	GLKf<9
s:met ⏎	6C3C1{
s:meter #	VGEM@[
s:mevrouw ⏎	?G:F9s
s:mi #	XLAM=Z
s:mietprei ¤	bEMNN?
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HYa
s:minimum #	VARE?Q
s:minimum due	WA@FDR
s:minimum ¤	J1KID]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	]F@VBO
s:miss .	YJ8H9[
s:mit des	?JCICc
s:mit frist	:I[UF8
s:mit ⏎	?GJJ6h
s:mme ⏎	4=ZJh@
s:mo #	AI>L<l
s:mo do	EKGMFa
s:mois #	Da:CGP
s:mois décembre	EGCMBj
s:mois le	JIQ3Da
s:mois à	KLdUK8
s:mois ⏎	<9(c<^
s:mon #	FOGNGe
s:monat wir	9TEGaW
s:monate bis	I[VXE5
s:money by	iNDJ<>
s:money on	FKFMDb
s:money the	fMXJ>1
s:money {x}	3KBNAn
s:monsieur votre	HCjI=A
s:montant #	XH5EEU
s:montant de	-sJMM0
s:montant ¤	Ka6HGH
s:month #	O4GBCa
s:month .	^;TC>E
s:month be	a;>LKP
s:month first	,g@KIY
s:month last	e:@LMU
s:month on	ObIKGH
s:month the	*AXWRR
s:month to	=LbHLH
s:month your	7?a_DT
s:month {x}	aA^QG8
s:month ⏎	[>(?8k
s:monthly #	aK<G<E
s:monthly fee	>IDLMg
s:monthly of	R[aKD=
s:monthly ¤	PW7BGM
s:moor on	8LFKGi
s:more on	jHLON9
s:more ⏎	?JIa=b
s:morn ⏎	?H@K]J
s:mot le	ALGWY4
s:mot out	LMfNL:
s:motor ⏎	=KTOId
s:moved on	:F4MHq
s:movimiento la	FLAILd
s:mr .	<7[ENU
s:mr mrs	;;GIFd
s:mr we	FMKOKb
s:mr your	<IfMX>
s:mr ⏎	<ELDMb
s:mrs .	HdFE-K
s:mrs ⏎	3AWI=Y
s:ms .	FADK@c
s:ms your	=ANH^Z
s:ms ⏎	HHIM2i
s:mump #	EJAMEh
s:muss bis	DK?W8^
s:muss zum	QM@YCQ
s:must back	aMRIK3
s:must in	wJ6;R)
s:must left	9MkA3G
s:must lodg	AM[J^4
s:must out	=LWGBT
s:must paid	aK>LAH
s:must receiv	^J=BUB
s:must the	+BIY[Z
s:must to	TLD@ZN
s:must us	LG.KaM
s:must with	AF1YQ]
s:must you	3LVE;l
s:must your	AE?aL^
s:mutuelle troi	HKEMJb
s:muy el	D?QZ6O
s:mwst #	AW]K=G
s:my by	oKC@P,
s:my on	BLHNHc
s:más el	V<5WML
s:médicaux #	<@aKHF
s:ménage #	X@CMGR
s:müssen bis	@Hj<8:
s:müssen tun	?a?EFU
s:n #	4BEG?y
s:n .	DG8L8q
s:n :	6LjE?;
s:n le	1kCKD;
s:n osei	XD>ILL
s:n ⏎	a5UD1R
s:nach ferien	<G9G7p
s:nachzahlung ¤	l4>D>P
s:nacimiento ⏎	6=ZLFY
s:named :	NN@NNa
s:nata {x}	JK>N7k
s:nato {x}	IJ<M;l
s:nd #	c8IMII
s:nd due	L=MNEX
s:nd on	hENOL@
s:nd ¤	5hJLIY
s:ne pas	S8(?Ik
s:ne plus	CBaSC@
s:need #	uGCB9-
s:need be	DIc?QE
s:need by	pKAF9:
s:need know	CJ[b9@
s:need pay	8I=HDm
s:net #	"3]KFv
s:net days	eJIMH<
s:net payer	RO>KCR
s:net ¤	0[KNLj
s:net ⏎	j@SK:9
s:netto #	.5_ECa
s:netto op	=H^NKJ
s:netto ⏎	Q;KIEV
s:neuer #	R[BZ>>
s:new #	ZZ8F?T
s:new :	7e2FTQ
s:new apply	NKCNLc
s:new by	SA]D8J
s:new from	]B=GSS
s:new in	6?]E?a
s:new is	Va7G7O
s:new ny	fBNOL;
s:new on	NG=W3b
s:new should	9JHM<l
s:new will	1?6L>{
s:new ¤	i]LIG3
s:new ⏎	BG?J9s
s:next #	cN=HBK
s:next .	3S@@dG
s:next date	X8[H>D
s:next due	8Do:EA
s:next is	:44GSe
s:next of	/]VGRL
s:next on	QF;M7d
s:next payment	mR5ID7
s:next read	3:>G4v
s:next test	HF?Lj3
s:next to	UJ@JCY
s:next up	:F:KbM
s:next will	>c>MFH
s:next {x}	aF:^6K
s:next ¤	X5D^;I
s:next ⏎	aL<LC[
s:nicht .	[SJ7LL
s:nicht sie	@K=dIA
s:nicht verlängert	KNm4F=
s:nicht zum	RNA]J@
s:nicht ⏎	[D3DNM
s:niet .	v2;:T7
s:niet ?	=?SQa9
s:niet met	:K=<i=
s:niet op	]:9W>Q
s:night ¤	?IEMGf
s:no #	=EeCCW
s:no .	]2,>T_
s:no :	e8,O6M
s:no a	BFbMX>
s:no after	7Kba;D
s:no al	hJ?AT9
s:no be	@LVMIO
s:no cs	GLJMGa
s:no date	n9IMJ7
s:no de	?M=>Y[
s:no el	EB]:SL
s:no fee	;J@E:k
s:no feeling	8J>jW7
s:no for	BA<HAh
s:no from	CLAJBl
s:no hasta	@MDPHa
s:no in	;L6bLR
s:no la	YF3_XC
s:no need	=NH?ad
s:no on	IHHA1i
s:no que	5a9UJN
s:no tarde	aGDKa?
s:no than	X?G[QA
s:no will	<BEGFh
s:no ⏎	C=DAMc
s:noch .	oJ?A<4
s:noch zum	=Ga@2V
s:noch {x}	EG=K@m
s:noch ¤	UC=D>T
s:nog #	iGDD<?
s:nog betaald	cLCKHD
s:nog betalen	L:BLLY
s:nog en	@LdX5C
s:nog tot	9EW7]G
s:nog ¤	fF@D9A
s:non pagata	aHODEA
s:non più	;@aG5W
s:non ⏎	m9B::?
s:normal date	?CDNLh
s:normally #	GOGNKa
s:nos des	FLJMHa
s:nos du	LIGNKc
s:nos el	N7G>YV
s:not .	IFUGb@
s:not :	SKaDF>
s:not after	/IXHET
s:not bill	EI@MDf
s:not by	:De3UN
s:not for	ZLdG=:
s:not it	3LEHEn
s:not on	ZF,C?e
s:not paid	COCOMa
s:not than	MEN7[N
s:not the	cI;Y7C
s:not to	DK.[7m
s:not us	UL>_EP
s:not you	8JOp98
s:not ⏎	8:AJEr
s:nota #	N?JNNW
s:nota credito	FILOMb
s:note #	AJENIk
s:note the	aJ:YF?
s:noth pay	4GDM>r
s:notice #	@I?HFk
s:notice .	DM>OIl
s:notice :	CI3S@l
s:notice the	7IOZ:[
s:notice you	ELZ9QT
s:notice {x}	HN@NMb
s:notice ⏎	P_8I4U
s:notre #	aLIMMD
s:notre du	SHBJ>d
s:nous au	KM>Pa@
s:nous avant	UK:XU;
s:nous bien	PE@G8c
s:nous le	R>HTa:
s:nous parvenir	cHLGGB
s:nous plus	7L4gIF
s:nous pour	[FJN6T
s:nous remercion	aKECZ9
s:nous un	cMC^?5
s:nous votre	DaAAa4
s:november #	?GMNKd
s:novembre #	7=AMHq
s:now #	k:UB]-
s:now .	@KFK<h
s:now until	fMZG:5
s:now ¤	PQDI@X
s:nr #	'>aEKa
s:number #	WCKG;U
s:number the	NGZJ^9
s:number {x}	PL[M<M
s:number ⏎	VCMJ:U
s:nummer #	AJBMIe
s:nuovo {x}	:I4Z3j
s:nur bis	7GZZ7P
s:nur {x}	KO@NKe
s:nur ¤	BI7G;k
s:nº #	>CDLGi
s:nächste :	aLM6(W
s:nächste fällig	22hJS4
s:nächste {x}	@:aWUA
s:né {x}	?KTLGT
s:o #	XH6I>Y
s:o .	CHWB>V
s:o a	NNAe;;
s:o box	GJ>JIe
s:o transferencia	XG@EEU
s:obra el	BH_G6P
s:of #	[SMD9Q
s:of %	QIRJ:Q
s:of .	WQF=JP
s:of account	Xg:CC.
s:of and	L?6GaU
s:of are	bM0H=X
s:of as	LMBNNa
s:of bank	X:XMFH
s:of bill	/LINLr
s:of by	SL@Ga@
s:of company	?MHKMb
s:of date	5@]E:N
s:of days	aBXMHA
s:of expir	8C]LEI
s:of is	aERJ>@
s:of lease	EL<NNg
s:of minut	:H>MEm
s:of month	S[OA=I
s:of must	GM^;NS
s:of new	:I:HbI
s:of notice	@M@I[T
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of season	<NETC_
s:of to	IEWK=V
s:of until	DKRL>U
s:of was	:AHNJl
s:of will	M?*LWg
s:of {x}	V<]E7H
s:of ¤	S29LK[
s:of ⏎	_La>:8
s:off #	BHSL5]
s:off card	IQ1A<_
s:off paid	=JHLLd
s:off the	WH>a:K
s:off you	YI:G7e
s:off {x}	-B-EYa
s:offen #	g?@D;H
s:offen ⏎	G3OF5a
s:offic clos	CNGNJa
s:office #	6KUa?J
s:office at	=OJNHg
s:office clos	DN?MEe
s:office friday	cLH?3]
s:office on	RK^L<H
s:office the	aJ<G;U
s:office your	aFAIU>
s:office {x}	7HCLSa
s:oficina el	]K:G[>
s:og ⏎	CK@KQ[
s:ohne bis	aL8M=T
s:old #	GM5ONl
s:old .	ILgFDC
s:old :	>D1KCt
s:om te	<D?g<<
s:om uur	AB<KHd
s:om weten	HIIACc
s:omschrijv voldaan	<LLOMe
s:on !	Q^2Aa@
s:on #	6PVaPS
s:on .	N;ROPQ
s:on :	61IF:k
s:on ;	b</?TL
s:on about	@YAL<b
s:on account	T8eH>>
s:on after	%RBD8y
s:on and	PPTI-W
s:on at	=FTGMa
s:on back	_B?J>L
s:on before	[;BZEK
s:on by	XF:ILU
s:on card	-1_^L[
s:on date	dEIOGB
s:on day	cD;H9H
s:on days	6M8MAn
s:on first	k49IX7
s:on for	a@Y]4B
s:on half	?XcJAD
s:on if	8LD^<a
s:on is	?[LL>Z
s:on it	9HQKZK
s:on just	PR<FCR
s:on last	ERSH>T
s:on new	8iKJ<D
s:on or	BKGILd
s:on register	8MaMWK
s:on roof	BK_Ma:
s:on so	dGaG0:
s:on statement	YIFN^:
s:on the	?VMRaN
s:on to	P;cIZ7
s:on two	6IILBg
s:on unles	ZLVX<:
s:on until	/E?8/n
s:on van	OL9LZP
s:on way	7ZCK:e
s:on will	QC]M>K
s:on with	3HaL@I
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	X[aA:9
s:on {x}	:MEJHf
s:on ¤	eXZLG/
s:on ⏎	<dZ8LE
s:one .	4HGI>s
s:one :	_I@G>R
s:one and	E>GMdJ
s:one by	rMJKK-
s:one on	A8^AAQ
s:one out	8^@MIV
s:one the	B?RH[Q
s:one you	WMbJ@5
s:one your	<JaM<S
s:one {x}	T@QZ:S
s:one ⏎	IIKE>^
s:only #	-JME>r
s:only the	aOeKB3
s:only up	<KlNH6
s:only {x}	CM<LCi
s:ons .	GSPJ>[
s:ons op	HKaV;F
s:ons vóór	CN9XT=
s:ontvangen #	:CEHLg
s:ontvangen graag	aKIKU@
s:ontvangt #	;ILLKe
s:onze op	3ASIBe
s:onze van	HIFMHa
s:op #	==bJ:P
s:op .	g1"2VQ
s:op de	WS>L?R
s:op op	@;UE;^
s:op reken	])I?VK
s:op salari	GmGF=4
s:op voor	RWaG>?
s:op {x}	L?8_QN
s:op ⏎	S=V.PJ
s:open #	PE6CUX
s:open :	9E@I[N
s:open the	=N2MVa
s:open {x}	UJFIi6
s:open ¤	<A?NJk
s:opzeggen tot	FK;g7O
s:opération crédit	EEIKHe
s:or #	@H;GaJ
s:or .	IH?FQd
s:or a	jLIGA:
s:or after	LR<GDU
s:or by	a4aMY'
s:or it	hMIAV@
s:or on	[IHC@V
s:or the	^J@9ET
s:or {x}	KCJ59f
s:or ⏎	[9;FUI
s:order #	^R;M?I
s:order :	3aDM@O
s:order the	>GGNZa
s:order your	AHaOCE
s:order {x}	A=EL:q
s:ordinaria el	aFEJf4
s:ore :	HJPX:Q
s:ore del	>AgABF
s:ore ⏎	<FIE1k
s:original date	@KENCe
s:other #	Q:AL?a
s:other due	aKONKB
s:our #	R=?LNW
s:our .	HCaG3T
s:our :	,EEKDw
s:our account	oJNKJ2
s:our at	AM<MEf
s:our by	QG[[L:
s:our for	4K<M[U
s:our from	<JEL?l
s:our no	HN??=b
s:our of	LK8IJg
s:our on	MDKJ8a
s:our to	ALaLCB
s:our will	8HAKAl
s:our ⏎	BK7LaM
s:out #	,8HIiP
s:out .	KZEH:_
s:out balance	DIIMKe
s:out date	>KoMD3
s:out in	?ENOOe
s:out service	MO?OMc
s:out the	BV4?hM
s:out use	;G1IEm
s:out your	Pd-CBP
s:out {x}	]C5BNP
s:out ⏎	:A1JDw
s:outstand #	^J=M:L
s:over #	2CdIZA
s:over ⏎	;CEL?k
s:overmaken ⏎	b9ELX?
s:overzicht bakker	<LLOMe
s:overzicht uw	V5DLKX
s:owe #	l?AHC=
s:owe service	@MYMFN
s:owe ¤	?BGKCi
s:owing #	^:GD['
s:p #	RB8I9a
s:p .	A.Y^KI
s:p a	6@gD?D
s:p ⏎	VFQL;V
s:paga el	eIGGD@
s:paga il	eIKMI>
s:pagabile al	kK;C?5
s:pagado #	OBIN>[
s:pagamento #	Q=EKFV
s:pagamento ⏎	aC6I<N
s:pagar #	W[<IE6
s:pagar del	a>AJ9U
s:pagar el	[=8EWJ
s:pagar ¤	aX;C>7
s:pagar ⏎	a>MOOE
s:pagare #	Ta<6<I
s:pagare il	[ADH;Y
s:pagare ⏎	R28HAa
s:pagata #	<EEDCk
s:pagata ⏎	aDBF@U
s:pagato {x}	1L>FBl
s:page of	RA"H=g
s:page ⏎	@H>MZZ
s:pago #	b6IMIH
s:pago del	Z9GMML
s:pago domiciliación	6jDMF;
s:pago hasta	rDDIB1
s:pago {x}	[@6F[P
s:pago ¤	TXJNJ>
s:paid #	D5GF5h
s:paid .	T=VD;Q
s:paid :	>HWIIR
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK;H:T
s:paid card	:9EI@n
s:paid full	@GhJBC
s:paid later	dNHJI>
s:paid on	fL3LOL
s:paid or	eNIILA
s:paid owe	ANNONa
s:paid paid	BENOOb
s:paid thank	?NKOLb
s:paid the	YH-FYI
s:paid to	;GlIG<
s:paid you	[F3HQP
s:paid your	0B=MEu
s:paid {x}	MBVC9W
s:paid ¤	cHJNCC
s:paid ⏎	Q7EIRS
s:paie du	@aLNND
s:paper {x}	<KAL[T
s:papier {x}	=C9MAp
s:par .	MC=])b
s:par au	2H[Y4c
s:par avant	b>DT@A
s:par du	FILNMb
s:par le	J^S>8P
s:par ou	MG7dT8
s:para .	0XXX>L
s:para :	7LB]cL
s:para ascensor	bIMJJ>
s:para el	YIZY2D
s:para la	[F.^;L
s:para tejado	bGLLL?
s:para {x}	7@3BRa
s:parent .	aABLa>
s:parent :	>J=J9l
s:park #	E?ZG3Z
s:park a	JODN>c
s:park ⏎	:IFN<l
s:parqu total	QaIHF=
s:part #	cEDMGF
s:part date	c?MOGA
s:part labour	=KWHEO
s:part the	XE6KaD
s:part {x}	dGaLK6
s:part ¤	g?AKI>
s:part ⏎	]8CD;K
s:partir {x}	=WW<DR
s:parvenir le	VG;O;Z
s:pas .	H@G;1j
s:pas :	YW9LGN
s:pas le	Y>-X9[
s:pas ⏎	@EXB;Z
s:pass to	?KXNC[
s:pass ⏎	9JPF;Z
s:passport on	GLJM@[
s:past .	<JEO>k
s:pat obermoser	FIGMGf
s:path due	7HCKm2
s:patient ⏎	CI?NKd
s:pax ⏎	INLOHa
s:pay #	Z>CH;V
s:pay .	=^aLTK
s:pay :	:@6JZa
s:pay amount	cEBKEA
s:pay by	bGPHCG
s:pay first	LaLOM=
s:pay follow	rAJNL2
s:pay in	>@ILSb
s:pay later	mLJFI:
s:pay on	<BAKGg
s:pay premium	[MeOJ5
s:pay the	TECH4T
s:pay to	bA@MKE
s:pay until	5MVKKg
s:pay your	6a@I;e
s:pay {x}	4a:H_]
s:pay ¤	YD>GXM
s:pay ⏎	7.UI8k
s:payable #	a7<JVM
s:payable :	BDGICb
s:payable plus	wLHEF+
s:payable two	aKLNJ8
s:payable you	[BAK>M
s:payable {x}	;@[NAd
s:payer #	I@DIDa
s:payer eur	j?FAC9
s:payer le	a4;AXN
s:payer plus	YFFB<U
s:payer ¤	NP=D<W
s:payer ⏎	O7:LEZ
s:payment #	Wg=F58
s:payment .	hA=>JF
s:payment :	<+9J>n
s:payment account	o5LMF8
s:payment be	>Z<C@a
s:payment by	T<?JDR
s:payment date	]/DKBJ
s:payment due	>aCMDY
s:payment for	W7=JKV
s:payment on	-d]KJK
s:payment reach	GFF5/b
s:payment to	O@DLAX
s:payment you	E=BI@c
s:payment your	Cj]LI0
s:payment {x}	P63GMa
s:payment ¤	OO?EVP
s:payment ⏎	m57E6>
s:payé le	aFEA>T
s:penalty #	aEJLFH
s:penalty notice	HJIJIe
s:penalty ¤	kKFLK8
s:pendiente #	IB>MG[
s:pendiente el	[GFK?R
s:pendiente ¤	mAFCD9
s:pension #	"9CHK~
s:pension ⏎	DI;KaM
s:per #	>ZVDUD
s:per .	fI^>:>
s:per disdetta	EJ=eI=
s:per mesi	CCVO>U
s:per {x}	@bFKW;
s:per ¤	h:Sa@1
s:per ⏎	YOKG+P
s:period #	:J_NJY
s:period :	?L7LLm
s:period on	_JF_K5
s:period to	T=]]>@
s:period {x}	KFZE8P
s:period ⏎	@J_IYA
s:periode t	FN9KKl
s:periode {x}	YK-KG^
s:periode ⏎	U2:IEV
s:periodo #	XZ]KK;
s:periodo al	GLENMb
s:periodo corso	C?UNER
s:periodo facturación	EN>NLe
s:periodo {x}	GGER;a
s:permanencia el	B;[KJ[
s:permit the	FNcMBC
s:permit to	NOjOM4
s:personal .	^L7LEY
s:pet ⏎	Z7BF@_
s:pièc main	ADnE83
s:più il	OC=Oe<
s:place the	VLbLY9
s:place to	SKDBb=
s:plan #	WMUQ.H
s:plan .	DHk=@>
s:plan :	j/AESG
s:plan by	@@5@[c
s:plan on	Y0I;>Y
s:plan to	S>>[>b
s:plan your	JLbJM?
s:plazo :	2Ci=3I
s:plazo el	nKAG?2
s:plazo ingreso	kJILM8
s:plazo pago	ZIDL_?
s:please :	eIONO@
s:please and	>M[HB]
s:please as	rAJNL2
s:please before	IK[XO3
s:please by	gD@L;W
s:please in	MN?Li1
s:please it	ODD=b2
s:please or	aJHF8X
s:please that	XJ9FNR
s:please the	.ZH@yK
s:please this	YEMa0T
s:please us	xG2DD=
s:please within	6JfOM_
s:please your	KDaAf3
s:please ¤	gBHJ;C
s:plot b	@K6LGp
s:plus #	ZT6IGS
s:plus .	:QED;h
s:plus le	N?HTNP
s:plus ⏎	HH8WCd
s:pm {x}	6I9ZaJ
s:pm ⏎	7D:KSa
s:point #	?H:A>n
s:poli #	?;MFHa
s:policy #	:AGHHc
s:policy .	5H[GKT
s:policy :	CHfRA>
s:policy date	@KaICN
s:policy on	KANU@U
s:policy renew	LGAQCc
s:policy {x}	aIsKK(
s:policy ⏎	CG6IIp
s:polizza #	aH4ZFO
s:polizza il	?FSK?X
s:ponerse día	kE<C;?
s:por #	MQA@e9
s:por .	X^O?HA
s:por ante	K<3Vg:
s:por año	BLQaS=
s:por años	JDbJEC
s:por banco	]a:@;<
s:por con	BX5[;T
s:por de	V8J</k
s:por del	@J6K?s
s:por el	JXP;4U
s:por en	TI?K>]
s:por mese	GDaFCG
s:por ¤	8D:j?J
s:por ⏎	KC[X?J
s:portal we	bAKMKC
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	?LZJ8V
s:posto #	^?fK>:
s:pour #	FaJD2P
s:pour :	VDQT?J
s:pour an	6VOQ<X
s:pour ans	?JiAV0
s:pour le	KGaQG=
s:pour mois	<QP[<P
s:pour période	GMLONa
s:pour votre	?@PUSQ
s:pour {x}	TV<DXE
s:precio hasta	9DD<2j
s:precio ¤	8:CBEp
s:premie #	7DZ_EL
s:premie ¤	;[FNIW
s:premio #	V>?BE[
s:premium #	RXZDA>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	WZEKL?
s:premium ⏎	a<>JCQ
s:première :	?aVJC=
s:prend le	<EgGCA
s:present ends	LLkLL2
s:president title	DMFNIb
s:prestation montant	CHLONa
s:presupuesto #	5F:JCo
s:preventivo approvato	gCJNF:
s:previou #	@LOONa
s:previou ¤	6CNMKl
s:price #	aPOS?B
s:price one	EM?MAf
s:price to	PG7G>a
s:price until	>IbLAD
s:prima #	D8CKKa
s:prima il	LMOM4i
s:prima ¤	M?=bBD
s:prima ⏎	KK=JBf
s:prime #	ZY]TH/
s:primer de	AE;J<l
s:primo del	HLCNIf
s:print :	=LHM8o
s:prise :	AHcMDD
s:prochain :	TA.RaM
s:prochain de	AaBK7U
s:prochaine :	a6?T=T
s:prochaine vers	IGLMHc
s:promoción del	KN@NMc
s:property #	;MCMMk
s:property ⏎	oLHM?6
s:prossima :	d8@LRL
s:prossima cialde	KKFMCd
s:prossimo :	9>GKDi
s:prossimo {x}	@WQP@O
s:prot #	HIFOLb
s:prämie #	E=FMDb
s:prélevé votre	JcOOO>
s:prélèvement #	LiBJK#
s:prélèvement {x}	[8:^U?
s:próximo :	FLB7/g
s:puede en	a>EBLQ
s:puede hasta	@I6dIQ
s:pump ⏎	DG7Maa
s:put on	gA5EO>
s:put right	Xa>F6P
s:période cour	KKaGHE
s:période du	HV0MKk
s:période {x}	IJ4MKp
s:période ⏎	CHKNKc
s:póliza #	B;GJIe
s:quarterly ⏎	bGALFH
s:que a	PR5P5]
s:que ante	7K@X_D
s:que avez	CF@I<g
s:que contrato	BL_Z>A
s:que el	OZYO.F
s:que en	MS6VaF
s:que la	LD;]BR
s:que nada	9i;EV>
s:quota #	J>a@;^
s:quota ¤	M9?GD[
s:quotation #	<FDNJk
s:quote ⏎	gCFB>M
s:r #	lB=D0D
s:r .	bI?KBG
s:r adeyemi	4lHIC6
s:r ⏎	TH5EJa
s:ra ⏎	CF@MFg
s:rabi :	;?-FgC
s:ran on	DM;NKg
s:rata #	j>AIE>
s:rata .	GjCMJ7
s:rata euro	E=KMK_
s:rata il	VEFK@W
s:rata importo	b/CF:D
s:rata scadenza	e=IMN@
s:rata ¤	V>MOON
s:rate %	S>SIEN
s:rate from	8D@NMm
s:rate the	^IZNM;
s:rate your	1WhLG;
s:rate ¤	pD?KI4
s:rate ⏎	@AGJ?g
s:raten je	hGKNI;
s:re #	0LBMHu
s:reach .	fF:GAC
s:reach end	ENaMND
s:reach no	TMA;TS
s:reach on	1HSGBh
s:reach secretary	?G@UbA
s:read #	a^HMG;
s:read :	@K?NaQ
s:read {x}	PH8KeB
s:read ⏎	AD=G>j
s:receipt #	CLCNBm
s:receipt .	EMDNKd
s:receipt :	EKGNBi
s:receiv by	DNMMIa
s:receiv thank	aJRHAE
s:receiv you	aLLMMA
s:recepción por	OGBZ;V
s:recevrez ¤	:CIHGh
s:rechnung #	>=<GEo
s:rechnung .	UE0]BO
s:rechnung fällig	u27KE/
s:rechnung vom	:IINKi
s:rechnung {x}	P><I@_
s:rechnung ⏎	=HFMJi
s:rechnungsbetrag #	dBINM@
s:rechnungsdatum ⏎	Ra;E<I
s:rechnungszeitraum {x}	Q==G?Y
s:recibo #	S5IJJa
s:recibo salario	IMHOMa
s:reducción #	hICHH>
s:ref #	9F?I9r
s:ref debit	DIJOKc
s:reference #	jG9J@;
s:refund #	F@BG<e
s:refund ¤	;IJMHf
s:reg #	@L^MFH
s:register :	AKcL8H
s:register ⏎	MN:NKh
s:registration on	aL[KF:
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB?
s:reiseversicherung am	DEU?RP
s:reken :	@EJNKd
s:reken {x}	VL<Ng:
s:reken ⏎	IMdNJ;
s:relevé compte	EEFLCe
s:relevé compteur	EE>A]Q
s:relevé zélie	HMFNLa
s:remain #	UGaL>0
s:remain .	^J=EX@
s:remain until	;NTLCW
s:remain ¤	NaBNM5
s:remedio ⏎	GD?J:l
s:remind that	VLdJD7
s:reminder {x}	6KKNJk
s:rendre le	@KHGf<
s:rendu le	;IGLJh
s:renew a	EODaEH
s:renew it	<IZEJO
s:renew on	E;QXIP
s:renew your	B?]?IH
s:renew {x}	JF>fS8
s:renew ⏎	aRIOF<
s:renewal :	;[ZTC=
s:renewal on	Fb:CLR
s:renewal policy	MN=KOd
s:renewal ¤	eEH[C2
s:renewal ⏎	j6^?C6
s:rent #	k00F:F
s:rent due	dJKOE=
s:rent for	fL?N?B
s:rent plot	FNCNLc
s:rent the	_E:I:N
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^VMJF
s:rente #	7:?LGn
s:renueva el	J97FLk
s:replacement ¤	aNKNKB
s:resident #	FIdNB?
s:resident the	DK<LIi
s:rest #	X>KFEN
s:rest {x}	.I4J2}
s:resta fino	9J5^8[
s:reste jusqu'au	7G@aVQ
s:reste payer	JF=JJ]
s:restmüll {x}	>>=MAp
s:result be	AHBNAk
s:return #	eGIM>@
s:return :	K=CMA[
s:return by	;IGM^L
s:return slip	UJWXL-
s:return the	ZK8INO
s:return to	BI@M>h
s:return you	9HCM:k
s:return ⏎	GM_L?C
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJaIAB
s:rinnovo :	D@[TCP
s:risulta .	cF9I@L
s:rm ⏎	a?2J=N
s:road ⏎	6]JHaD
s:rogamo abone	iJMLG9
s:roll for	AK@KMe
s:room ⏎	HC8KdC
s:rosa ⏎	LL>NBf
s:rs #	hG%DU?
s:rs .	^GEL@G
s:rs is	eMIMJ:
s:rs ⏎	a>/]-L
s:rufen uns	?M?Dg<
s:runs on	aBmAJ1
s:runs to	TG7KHg
s:runs {x}	d?*RJ]
s:règlement le	eHFF^5
s:régler le	[B;CMN
s:régler troi	aFFNGB
s:résiliation le	>L?eH>
s:rôle exécutoire	HKGMBd
s:röteln :	EJAMEh
s:s #	gP@@[5
s:s .	M<DF4k
s:s date	BLCG>m
s:s {x}	BKnMG1
s:s ⏎	cQ-7EM
s:sa #	>KDKDd
s:sa ⏎	KJ<MHf
s:safety ⏎	IJWL<]
s:said .	eFPLE:
s:saldo #	O*G@>a
s:saldo .	@EKNKd
s:saldo il	bDHJX:
s:saldo {x}	4>qHF4
s:saldo ¤	F5ZFGV
s:saldo ⏎	WH[JG>
s:sale :	@K>MCi
s:sale the	DLANGc
s:sale {x}	;C3L<t
s:salt ⏎	>KBMc>
s:samen #	j9<DAB
s:sans de	YGO[[.
s:sarà il	S;7C<b
s:sarà in	/]KNIX
s:sat #	>JGK7p
s:sauf vous	HM>aHH
s:saving ⏎	?L:JFk
s:say by	0D24lR
s:sc ⏎	<KQMIW
s:scade {x}	5S9GdL
s:scadenza #	dCaNN8
s:scadenza :	?RZW?J
s:scadenza ⏎	R",?K[
s:scaduta importo	6DJOLn
s:scala ⏎	KL<J<j
s:scan on	3FFLR]
s:schedul date	L<@FYW
s:schedule payment	fBMMJ=
s:schedule period	LM5ONn
s:school by	aNII:Z
s:school ⏎	Z=KINP
s:schrijven af	DbKNK=
s:schrijven bedrag	^MMNN7
s:schuldenaar kristof	FLJMKa
s:se .	XD@>OS
s:se a	?i?DY5
s:se ante	?>;B=j
s:se cada	@;TQ=]
s:se de	8jR[?4
s:se el	OMN5;W
s:se en	PH2OQZ
s:se hasta	5IT9Wa
s:se la	5aP_99
s:se le	/Lb87S
s:se par	Aa>?BH
s:se por	U7HYKL
s:se renovado	cIA:a7
s:se sola	=[6CGX
s:season #	AZc_>5
s:season on	6NBNAo
s:second #	oGGLE2
s:second due	GIJK=_
s:second on	gCCIA=
s:second ¤	P?GM]H
s:second ⏎	bGWJ:?
s:seconda #	G@JML^
s:seconda ¤	eBKIFB
s:see by	_I@J9M
s:see in	aNBM<L
s:see on	XH9L3V
s:see one	JMGNMb
s:sehr frau	<YQCNN
s:sehr herr	;GQAQW
s:sein ⏎	?HSAAe
s:seit .	SKMB6a
s:seit ⏎	<F^A=O
s:send #	mFII0N
s:send a	7L<Zj3
s:send back	1JaCCR
s:send by	]F8FJH
s:send the	QL;Fi;
s:send to	ZC=I6^
s:send your	TKRIZ?
s:send ¤	QEHL?U
s:sent your	<HCM=k
s:sepa erteilen	EGLKKa
s:sera .	_<OCIK
s:sera au	;VCG=d
s:sera de	=XfFF;
s:sera le	=hJF1L
s:sera pour	<N9B=n
s:sera sur	4d<@PG
s:sera à	>AAKBk
s:serenazgo s	QaIHF=
s:serial #	<ASJCY
s:seront le	2;WE>a
s:server #	BGHMNc
s:service .	>J=LbM
s:service :	/=U?.f
s:service for	gHBMI=
s:service on	6IpL=2
s:service s	7H^JCK
s:service {x}	8F^L8T
s:service ⏎	+?aE+S
s:session #	KHfD<F
s:session {x}	?KAM@l
s:set on	N;CJ=c
s:settle #	eIHMM<
s:settle before	LNCK@[
s:settle by	aJ=CSD
s:sex ⏎	LNAOJa
s:shall credit	<FGMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	cJHNI?
s:share the	Fa?J?a
s:share ¤	N@HL;Z
s:should by	QG8H3]
s:should here	WL@AHX
s:should in	XHGG+X
s:should it	1LFLCn
s:should to	NM=?bW
s:should with	QK=HNV
s:show #	=L<L_N
s:show the	[ZKJ:H
s:show your	4D[L>Y
s:shut #	aLFLAE
s:shut the	FN?N?e
s:shut {x}	HOAOEg
s:si abona	fLKEG<
s:si che	HJSD;a
s:si da	HHRO8Y
s:si desea	FN?W>U
s:si di	RHGQ;Y
s:si el	.G>A5s
s:si entro	+H45Fk
s:si está	WLA<b8
s:si il	'N](?Z
s:si le	=K:HXX
s:si lo	SM[Q?=
s:si ne	aK<QS7
s:si paga	mLHAG6
s:si réglez	jJJKL8
s:si {x}	aKCIe5
s:sich .	CK:TNY
s:sich bis	:M<<jF
s:sich ein	INEaMI
s:sie #	?E8@/o
s:sie .	;E6F8q
s:sie am	:ZV;JS
s:sie aus	@FLMMc
s:sie betrag	cIHECN
s:sie bis	N@-TZS
s:sie bitte	WI7Fc6
s:sie das	MGLMBa
s:sie den	a7@aa1
s:sie die	VT=[U=
s:sie drei	VE_@EI
s:sie ihn	aAUGKA
s:sie im	BHcO2>
s:sie kündigen	LNd>JC
s:sie nicht	3^.iFS
s:sie uns	OJ?h1S
s:sie zu	i6IMH<
s:sie {x}	WIZK>G
s:sie ¤	oS@AG4
s:sie ⏎	aKBNJH
s:sign before	@N=JRZ
s:sign by	7H4TMf
s:sign return	DN^@CX
s:sign the	8a?I6g
s:sign {x}	UH=H@a
s:sign ⏎	aG8LaA
s:signor ⏎	.HAFRr
s:signora ⏎	ZG?IBU
s:sin #	=KAJGh
s:sin .	Q8NX3W
s:since .	VFdGW4
s:since ⏎	=JQIBZ
s:sind zahlen	aNOPP?
s:sind ⏎	UXLB;Q
s:sint ⏎	9>9G;r
s:slip ¤	lMHM:A
s:so #	b>;G4V
s:so :	CEEI:l
s:so have	^NX>KA
s:so is	RK?L;^
s:so it	_JYEO3
s:so sie	QKQX7Q
s:so the	?W_Y8G
s:so will	3acMCA
s:so you	UIQEY@
s:socio ⏎	4?:AFv
s:soit ¤	c]@D?9
s:solde #	>DgLKG
s:solde le	o>FIG1
s:solde ¤	W0FDDU
s:solo {x}	?L3J@o
s:somme .	[8=K=K
s:somme le	^C=C<U
s:son le	2BUB/f
s:sono dal	MNBNHc
s:sort by	gNJKD:
s:sous jour	KLDLDc
s:spend #	7H;K]V
s:spring :	eMOON<
s:spring {x}	jLBMM=
s:spring ¤	k>BK<;
s:spätesten {x}	@H@MTZ
s:sr almansa	bGLLL?
s:st #	eXEKI8
s:st due	pJOON0
s:st hospital	@FCMeA
s:st notic	EJFK?e
s:st on	^?ONDP
s:st paid	<DHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e;8@3R
s:staat op	@[^FPA
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	9L7GTo
s:start #	GMJL=[
s:start and	BNhMF=
s:start on	V<;HaE
s:start the	UBaNT?
s:start {x}	,[J=9a
s:start ⏎	;@VB@X
s:stata .	^CYE;C
s:stata il	CLDMCa
s:statement .	JMFMLa
s:statement :	DD7LEr
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement due	ZFAK;K
s:statement for	=LBMId
s:statement the	>O>N_R
s:statement this	GM?NL^
s:statement to	LM@NFf
s:statement {x}	?E2IDq
s:stato il	DJIODe
s:statu #	e84GFF
s:statu ⏎	GN?NCd
s:stay until	8K8E<o
s:stellplatz geschlossen	KNgJF:
s:steuernummer #	DLHNLc
s:still .	aNBJFJ
s:still after	aK8LFF
s:still on	cJDMIA
s:still the	Ma?]V3
s:stop midnight	<MSJMS
s:stop tell	BNCg1a
s:stop the	8WZGDM
s:str #	BK@J[^
s:street #	EJ>KHe
s:street {x}	IO@N>g
s:street ⏎	fI?J2E
s:student is	HMOG9Y
s:studio ⏎	aKFHFL
s:su #	4WOKGZ
s:su .	7M=]UO
s:su :	BM=G?f
s:su ante	:54GgP
s:su con	BK<BKc
s:su de	:Wb@2W
s:su del	<^GGBS
s:su el	dH@:JO
s:su en	6gCIL?
s:su es	NYiDC6
s:su está	EN[H8^
s:su se	@=WICT
s:su vence	AJaNNF
s:su ⏎	Z^=P3?
s:sua è	9EJC8e
s:subscription on	6cXaF3
s:such .	;H8J@m
s:suffit nous	FJ;aU@
s:suit ⏎	BBHNId
s:suite notre	JLHNIa
s:suite votre	IJILGb
s:sul conto	6WCH@]
s:sum #	T>>IDW
s:summe ¤	lIGJH>
s:summer {x}	mLKOK5
s:summer ⏎	jMKMB<
s:summon appear	COCN=i
s:suo :	69CMFm
s:suo di	>DVMEb
s:suo il	DeSMC<
s:suo ¤	8<XFA_
s:supply fit	gKOON;
s:sur #	a7AIFR
s:sur carte	3SQB;^
s:sur compte	eI10HN
s:sur ⏎	EL@DIf
s:számla :	o8-A-6
s:séanc #	bHAOLB
s:séjour le	EGUBa@
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERK8X
s:t {x}	:<JX2b
s:t ⏎	=5VG^K
s:take #	Dl9CG<
s:take from	]*HLKa
s:take on	U:<H:d
s:take to	dILAN=
s:taken of	]^@LD>
s:taken the	WA9L@U
s:taken your	Tf<ES=
s:taken {x}	EK@M^I
s:tard {x}	aH<=:c
s:tard ⏎	EEDM@i
s:tardar {x}	PE:S-e
s:targa #	9@_F8T
s:tarif #	7PZ9<N
s:tasso %	ALfLK9
s:taux #	;FkML6
s:taux %	?KgKL7
s:tax #	O??I?^
s:tax ended	>NFLJe
s:tax first	gLOPO9
s:tax for	>K2L@q
s:tax if	lNJMI2
s:tax payment	lEOOM6
s:tax to	6IYLGM
s:tax ¤	LB?MLX
s:tax ⏎	aCKI:Q
s:taxe #	p@GMF3
s:tb #	?^XGJE
s:te #	G1:H6e
s:te .	A]<EXL
s:te :	KI,aMQ
s:te betaald	5JJKGk
s:te door	^>EKGG
s:te el	OPa<1P
s:te la	AF:@Fc
s:te op	tY==F-
s:te que	gFXF=<
s:te tegen	[>AI:P
s:te ten	aG@?;S
s:te voor	M@;G7d
s:te ¤	dA99?H
s:te ⏎	a?TD9E
s:teilen uns	<NVE[?
s:tejado .	bGLLL?
s:tel #	FJ@MEk
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9KFT=e
s:tempo a	YI7D>Z
s:tempo al	TA8?TR
s:ten days	3M7CGp
s:ten op	D9OaYD
s:tenancy on	IM8NJi
s:tenancy the	7K]MIH
s:tenancy {x}	KNBMJc
s:term #	z5ODG/
s:term :	0FOD9_
s:term due	vC<L84
s:term fees	GA?ID^
s:term for	VK_J?@
s:term from	@N^MMF
s:term month	=HREIT
s:term on	7JmK<A
s:term rs	aODNLC
s:term the	FIKEBa
s:term this	FLAONc
s:term to	DLRI<W
s:term {x}	2EME9n
s:term ¤	sHNON,
s:term ⏎	aGZH8C
s:termijn betalen	hAMNM:
s:termijnen ¤	?iFLF;
s:termina {x}	B]4:=Z
s:terminant #	B_?ABJ
s:termine elterncafé	DLHLbB
s:termine pagamento	aC;H@L
s:terug ⏎	:GAEVf
s:teruggaaf m	0GMNNo
s:test on	DD4J]X
s:test {x}	CMcNDB
s:test ⏎	AE>ITb
s:than .	MJ@IGc
s:than month	SLXE>S
s:thank !	CIGMAg
s:thank choos	jFBON;
s:thank your	;KFN^V
s:thank ¤	qMMOO/
s:thank ⏎	LEHD9^
s:that #	kBIF;A
s:that by	aI0>_=
s:that can	:NLC.h
s:that due	JL<LBa
s:that have	WK5Y[A
s:that hold	RJWH7S
s:that is	UGda=0
s:that passport	LOrMD.
s:that the	;FXHa?
s:that to	@HLX0b
s:that were	LOGOJa
s:that will	BKLNLb
s:that {x}	cH8I;S
s:the !	CI7EWV
s:the #	[3X>BO
s:the .	[+GOET
s:the :	Y6L@IP
s:the ;	ULO^5C
s:the ?	[K?G?Y
s:the about	4K8K_V
s:the above	YJTQ4O
s:the account	kE6CR8
s:the after	cZ[>O.
s:the amount	YE;C?Y
s:the and	H;T7aH
s:the are	GCC9>g
s:the arriv	5GYFE_
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nE?>%J
s:the back	GBl>7D
s:the balance	ON?JHU
s:the before	fP3GQA
s:the begin	[L_M@>
s:the being	O>aH<M
s:the below	JE7[E]
s:the book	hJ7L>@
s:the branch	ENCN=j
s:the by	P>IJf<
s:the call	aKDB]<
s:the came	@LHNKf
s:the card	.VoC5A
s:the centre	7IKB4j
s:the certificate	GMbNGA
s:the clos	oGNIW0
s:the club	PL^M<M
s:the come	aD_J=@
s:the company	]L6LFS
s:the contract	UIP:7W
s:the cost	uMDMB*
s:the course	?J9L]T
s:the date	IF9>Lh
s:the dated	MJ7IF_
s:the days	hK2J>F
s:the debit	9WDGGV
s:the deposit	JHGNBa
s:the desk	TK4SaB
s:the due	?B7J4p
s:the ended	BL=MKc
s:the ending	TfXB>:
s:the family	JLbNKB
s:the fee	_V6A:H
s:the finish	2JmNI<
s:the flat	9L8N@m
s:the for	O@:J[W
s:the form	EG<Y_D
s:the fund	aL@J8M
s:the gate	<LFMDd
s:the gets	aH=H[<
s:the give	aI8I;K
s:the go	DFYJ7_
s:the goes	W@JI:T
s:the half	mKJM>7
s:the has	SB</"o
s:the have	7J=GQj
s:the held	COMODb
s:the holiday	JH>LFa
s:the home	IM=W:g
s:the house	UJ@KKW
s:the if	?I?ORa
s:the in	H<OUPR
s:the insurance	IJmNK3
s:the isn't	pMDG?5
s:the itself	YBMI>Q
s:the know	?M?:eV
s:the last	=KDK@e
s:the latest	SK7JRS
s:the lease	<aPL@I
s:the leav	X;=KF[
s:the lesson	RIaH5L
s:the letter	gHLMJ<
s:the licence	BMTM?T
s:the line	DKHLAc
s:the list	1HEBcQ
s:the man	[JCL5U
s:the meet	^HCL1L
s:the money	bHBL?F
s:the month	<IZKDS
s:the must	>ECP(r
s:the no	>JFH]Y
s:the not	YL<H2S
s:the number	9I_GSF
s:the of	^IQM;K
s:the off	HLGLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	WLBM>R
s:the open	:KAI:o
s:the or	jKLb..
s:the orchard	:KGKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B:m
s:the payment	FYaK6H
s:the period	VD@CC^
s:the plan	;HfF<@
s:the please	VJJM:^
s:the pool	CMSK@W
s:the portal	SETUU>
s:the premium	FcHNM@
s:the price	[YaF67
s:the r	^JAM;O
s:the rate	?c]MGC
s:the rent	WG5LFQ
s:the report	2K[J]F
s:the road	I>>J]H
s:the runs	.FGG@e
s:the service	ZKSKY?
s:the shall	ADIIDd
s:the should	/JFFVb
s:the shown	BDNOLb
s:the shut	ZEVI<F
s:the side	8OBMBj
s:the slip	W>WBa@
s:the so	LCN>VR
s:the st	mC@MJ7
s:the stand	hDBKC<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	;E]ABP
s:the sum	YB=C@W
s:the tax	fH6MI?
s:the term	GCNQ6W
s:the th	U[3H7O
s:the that	IB->Rh
s:the the	b:9G6L
s:the three	[L;L;Z
s:the to	W9UK@M
s:the two	cJaLG5
s:the under	NIXa@:
s:the until	9>R;VU
s:the was	)IVHN^
s:the we	b[<Z9<
s:the which	_KBL=J
s:the will	=B1@8}
s:the with	T?U9a<
s:the year	S;ZUT>
s:the you	P?NC2a
s:the {x}	OKBJ>a
s:the ¤	ah6F87
s:the ⏎	Z3E7YL
s:their to	GJ<JUb
s:then #	[9HMJU
s:then on	c;EOJH
s:then until	aILNMO
s:then ⏎	BHHG@h
s:there be	?JBM=m
s:there no	MIII;a
s:there noth	>H=ODl
s:therefore on	aNWJL>
s:these :	s<?NK3
s:this .	jL'6UH
s:this :	PAK>6_
s:this agreement	LN?NKe
s:this be	UTWJ?F
s:this by	H>N]RH
s:this cover	VE:AFg
s:this direct	BiNMI:
s:this ends	LLaIMA
s:this expir	@HTLJS
s:this from	]]IOE@
s:this is	:?ZDIX
s:this on	J@CGN^
s:this shall	:IXF?T
s:this since	EN@MKg
s:this the	_AVH6D
s:this to	CIFEHd
s:this until	PGO@UJ
s:this what	0iGNLE
s:this will	;[YNJO
s:this with	PJWI;S
s:this you	ZKBDa@
s:this your	EX>LCT
s:this ¤	R;=KEc
s:this ⏎	UK:LEe
s:three .	Z>O?0T
s:three :	I1=IFb
s:three and	MH[F@M
s:three ⏎	jELO?@
s:through .	YKUJ?G
s:through door	a<<D:Z
s:through {x}	fW9MC9
s:ticket #	<IOG7f
s:ticket :	aD8L7P
s:ticket to	@LHDb>
s:tien el	>K]^?.
s:tiene el	aG8Z8Z
s:till .	aMENCL
s:time #	CJ5IRg
s:time to	aMATT>
s:time ⏎	SCRE1c
s:tip de	JJBLGb
s:tipo %	:LkJI3
s:tn valido	LMaMJC
s:to #	aZM=ME
s:to %	AH4NBq
s:to .	LaFIRL
s:to :	IEIX?[
s:to a	G>9,nH
s:to about	KNFMIb
s:to account	/L;KAr
s:to again	7J9GcX
s:to am	?L?NCn
s:to are	aN=b5>
s:to as	@LGKcH
s:to back	aK;K[@
s:to bank	E6KGQ^
s:to before	NG1NH]
s:to by	HT'MYS
s:to card	DS=]4^
s:to check	9<TOLg
s:to clear	iNJMF7
s:to clos	;LFM_N
s:to close	=IQHBV
s:to court	=L?Lk>
s:to effect	EMcLE?
s:to end	1F^F?N
s:to for	7[SDaC
s:to form	WLCK8Q
s:to free	@MVLHR
s:to from	aF<GHX
s:to given	aJ>H]0
s:to hand	KHCGbF
s:to here	dOFND=
s:to in	aL=^CI
s:to includ	XCO[N@
s:to it	d2"_3[
s:to lodg	VH?JWE
s:to no	HcD];@
s:to of	@MaL_>
s:to office	RNFH_8
s:to on	IFHDCa
s:to or	CMYF]@
s:to our	4J]AUJ
s:to out	4B^a5H
s:to paid	e@;D:H
s:to please	=M>Zb>
s:to pm	?N]IXD
s:to public	BN>NDg
s:to r	5JXNE^
s:to return	:IILaW
s:to saving	6fBNJC
s:to settl	zJ9J7'
s:to so	8LbNVC
s:to tell	@OLb;_
s:to that	LH@a1Z
s:to the	A;L[J[
s:to this	hC;I5K
s:to to	]^TK_2
s:to until	%Ba:j?
s:to up	.=aD^F
s:to us	aCCNHH
s:to visa	SY7JDO
s:to we	9K6Nba
s:to who	@NENXV
s:to with	eGLRD6
s:to without	[MDKY?
s:to you	"E8?N~
s:to your	c-YB8N
s:to {x}	.DR?:j
s:to ¤	]O<B1N
s:to ⏎	3U,adN
s:toll :	Fa6H[@
s:toll ⏎	S@@NJ]
s:too ⏎	=]BEGR
s:took on	IK=NDi
s:top up	gBANG=
s:tot .	9SZ_BB
s:tot met	L9]WEF
s:tot ⏎	]=7I;Y
s:totaal #	YO3DCO
s:total #	Te/AVC
s:total .	XZAK>H
s:total :	E:BM=j
s:total monday	d7JNIB
s:total pagar	aO=LI/
s:total pay	|>OON)
s:total ¤	WR">RQ
s:total ⏎	VYAF?@
s:totale #	IY0?8Y
s:totale ¤	SX(DaG
s:totale ⏎	Pd<G@C
s:tour #	QKCL@c
s:tout ⏎	GLEN:k
s:tran post	JMKOIa
s:transferencia del	BIKFEc
s:transferencia el	^JBJa@
s:tratta lugo	MLcMK>
s:travel ⏎	4GMCaP
s:tre .	TB;I9]
s:tre prima	HHj>=9
s:tres :	PH@E^I
s:tres de	]R?IT<
s:tres igual	YZCNL7
s:tres ⏎	CM_F:M
s:trial on	]@LEDP
s:tried collect	DCOOOd
s:trim #	DKIMLa
s:trimestre ⏎	e>MMN>
s:trip #	I@=B^W
s:trip :	BKdMH?
s:trip the	]DAI:a
s:troi .	S6?HYS
s:troi :	X:7KFR
s:troi ⏎	MWXK<L
s:ttc #	GGRIaB
s:ttc ¤	UN1DaH
s:ttc ⏎	LS=JBU
s:tu .	:I2[WY
s:tu de	h@a;;(
s:tu el	;g;J];
s:tu grati	CAK_@O
s:tu termina	ZIWNL4
s:tuition amount	aKONKB
s:turn on	=K7MHp
s:tussen en	:?6CdN
s:twee :	t9FI>1
s:twee termijnen	LcGJ@C
s:twelve month	=JaLLK
s:two #	LE7NEd
s:two .	Q7pH=7
s:two :	m<?KB:
s:two and	:FKHV[
s:two before	Laa<?7
s:two for	4KBIaN
s:two from	EJ?Md@
s:two of	Q_<LGI
s:two swept	DLGOJe
s:two ¤	V?^HLD
s:two ⏎	P?]KBI
s:type .	6J>K<r
s:u #	r5UFZ1
s:u .	WE:B6a
s:u :	<A9K5t
s:u ?	@K=0Vo
s:u bedrag	_HLKY9
s:u dan	VT<GEQ
s:u de	QTWX/H
s:u een	;[5aZ=
s:u het	NV;F@a
s:u in	k@GI>;
s:u niet	6YGOUO
s:u nog	VC-U/g
s:u ons	_CV=6N
s:u op	Z24TAV
s:u tot	[[:HQG
s:u van	?F<HVa
s:u vóór	AD5cE[
s:u ¤	;GJGFg
s:u ⏎	V>RIa>
s:uhr ⏎	;DMEV[
s:uitbetaald ⏎	20KNNs
s:uiterlijk bedrag	d?HNLA
s:uiterste :	VA;Wb2
s:um bis	kEFCI<
s:um jahr	DL:fI?
s:um monate	CZ4iA:
s:um uhr	<E8L:n
s:un .	(8VL^J
s:un a	ZLI[_3
s:un ante	aJcK49
s:un de	/@*b_P
s:una .	RHXZ2E
s:una de	?HQ@YL
s:und #	[]QGF>
s:und .	<I;I6p
s:und am	?]WLME
s:und bis	a<RS.P
s:und sie	>Gf?H<
s:und ⏎	O<+9Hj
s:under plan	IBAd?P
s:under s	YF>I@W
s:une de	IKcKG@
s:unit #	S19IE[
s:unit on	<J<M>n
s:unit ⏎	DYWK?O
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@7
s:unles receive	NH@P[K
s:unles tell	BLBg8G
s:uns .	OL4JBn
s:uns bis	;LQaIQ
s:uns bitte	CNYZ5K
s:uns zum	>G9ZD_
s:unsere vom	HL<JKi
s:until .	5XGBKa
s:until :	=McLGA
s:until and	GN=^ZF
s:up #	FWQ=,X
s:up .	HZ=I9X
s:up date	_MUIC>
s:up due	6C9Jo4
s:up the	cD[E*G
s:up {x}	;=3E,{
s:up ¤	30?L]i
s:up ⏎	_8dH3<
s:ursina geb	LMCMMa
s:us #	d4FDaD
s:us by	QHVYK6
s:us close	BJUe8C
s:us later	YM:VR>
s:us look	=NGKdD
s:us or	IM^[:6
s:us that	CF:LDk
s:us the	cUVX79
s:us this	fLYI:<
s:us you	IM:CeF
s:us your	^H=ALa
s:us {x}	0FZ;'q
s:us ¤	gBKLL:
s:us ⏎	WF=G?X
s:usd #	DHKMNa
s:use by	4GkE7C
s:use {x}	=H6JGm
s:used to	AOJJ@b
s:utiliser le	9L[?UB
s:uur het	IFXK?U
s:uw #	TAK;3^
s:uw .	17UATa
s:uw :	;a^JUH
s:uw is	F2X?M^
s:uw loopt	EFg@>B
s:uw moet	I@@Sg.
s:uw op	FR6JYQ
s:uw te	:H[A]D
s:uw uiterlijk	NHYK,Z
s:uw van	/XAC[R
s:uw verloopt	MKaEW=
s:uw verzeker	==T:BY
s:uw voor	>JK]>V
s:uw vóór	0G1>ZZ
s:uw wordt	Q;8R=g
s:uw ⏎	dC8H5I
s:v #	=K8J<n
s:v ⏎	EH;L<n
s:va entro	UDKKg3
s:va in	aMG@]7
s:va {x}	;d:KBJ
s:vak nr	MOBOKa
s:valable {x}	UH^G_8
s:vale al	@Gf;2H
s:valeur débit	EEIKHe
s:valid :	?GaF?H
s:valid {x}	HHdI;D
s:valida al	VGdG=9
s:validity {x}	LNlNJ3
s:valido al	:G^C:J
s:valido {x}	LNkMH6
s:value #	3BeJaC
s:valuta dare	GDHKHd
s:van .	TCLDaA
s:van en	IJ?KBi
s:van euro	Y@AC<b
s:van jaar	A@TN:a
s:van op	aHbM88
s:van reken	UaPI>B
s:van the	aHEK[@
s:van ¤	gL8B<>
s:van ⏎	GBB=Ra
s:vat #	XP8LIa
s:vehicle #	=IKL9f
s:vehicle for	=KYKLM
s:vence {x}	VJINb;
s:vence ⏎	M?@DD]
s:vencimiento {x}	BT[F<F
s:vencimiento ⏎	i%.=HN
s:venete c	DKIMLa
s:verlängert um	BK;gF?
s:verrà il	@c>FX;
s:versare il	KDGG?]
s:versement #	_"?HJH
s:versement le	Wa<GB=
s:versement ¤	E8JKL_
s:verser le	lBIH=7
s:vertrag bis	IMZ>CL
s:vertragsbeginn ⏎	EGaE>E
s:vervaldatum ⏎	O54EaE
s:verwachten op	d=HKe0
s:via #	/3A@_T
s:via ⏎	=JEUFf
s:vigencia del	DDaKJF
s:vigencia desde	aF6CGa
s:vigor el	;GeG;H
s:virement le	]?JHFI
s:viré votre	E4LNLl
s:visa #	1aHIDU
s:visa a	IGELHb
s:visa this	MLbON<
s:visa ⏎	QF?MDd
s:visit #	FGRL@[
s:voldoen #	f>FBEE
s:volgende :	aP>DRA
s:voluntario {x}	jJCLL7
s:vom #	:@FSKh
s:vom .	IFNK?Z
s:vom bis	P@V>+X
s:vom ist	VO<HCa
s:vom und	IMDLJd
s:vom ⏎	c/4>EK
s:von #	VOgJA5
s:von .	GH8IVb
s:von bis	UENC/X
s:von eur	U2FJGg
s:von euro	N[>ADQ
s:von konto	R^FIF8
s:von monaten	DJn<I3
s:von tagen	PF=IZO
s:von wochen	7EKX@X
s:von ¤	N50M:m
s:von ⏎	AIK@;c
s:voor #	)<LYT]
s:voor .	9BIZQW
s:voor eerst	:dCFBL
s:voor jaar	DXZD4P
s:voor ¤	NI?K<a
s:voor ⏎	a58K2]
s:vos seront	;HUHIV
s:vote the	;LBK[V
s:votre #	aC^CV=
s:votre .	a86PUL
s:votre :	P]I6dA
s:votre a	8<AAAk
s:votre au	A>-KRf
s:votre avant	ND9Ra8
s:votre d'identité	JJRJ]<
s:votre de	?MZ;Aa
s:votre du	Bh9Ca=
s:votre en	HFW^;G
s:votre est	L.G1Qc
s:votre foncière	i<KMJ;
s:votre habitation	BMoFE-
s:votre le	ON=?9^
s:votre prendra	XI>FG]
s:votre se	<WVOEJ
s:votre sera	OP_=9E
s:votre à	aC_C@B
s:votre ⏎	=NED>e
s:voucher amount	w:KNL(
s:voucher ¤	mMOPN5
s:vous #	*X696u
s:vous avant	_I;X4W
s:vous de	a7-RHS
s:vous jusqu'au	mC/Cc"
s:vous la	mCFU8P
s:vous le	HE:XD]
s:vous nous	XMDBc4
s:vous résilier	JKQ_>:
s:vous versé	A?HMIg
s:vous à	Z?4IeD
s:válido el	CMGD@a
s:vóór .	:A[BMU
s:vóór op	_CYH6D
s:vóór ⏎	b:3L8D
s:w f	LHaJ>E
s:want #	fK?E<B
s:want by	LMFL_<
s:want money	QKEK=Y
s:want renew	RMfRC;
s:want stop	BM]X:Z
s:was #	4]OI>]
s:was .	WCB<VM
s:was and	DNdMIC
s:was at	GOLOJa
s:was before	MO>NMa
s:was by	>@7GJo
s:was for	7KgJGI
s:was from	?HSNL[
s:was in	6J@F[e
s:was on	N@[J;T
s:was out	HOAOMa
s:was to	S@.I<k
s:was {x}	RF@N;b
s:water #	O=KMJ_
s:water be	FI=NIg
s:water your	IMHOMb
s:we #	_8UC4J
s:we ask	aK^K:1
s:we at	SHBL>a
s:we by	MS@HET
s:we charge	mPFGI3
s:we clos	;L_KDK
s:we collect	MbDKI@
s:we de	?_HHAN
s:we for	b>KE)O
s:we from	8B+gLN
s:we have	ICDiBH
s:we het	[HS=>P
s:we hold	^[4CUB
s:we in	TI:BTU
s:we it	Z93HLa
s:we off	OAGE:b
s:we on	PX5XDR
s:we op	+P_BWB
s:we pay	/HLLal
s:we put	.D=ICt
s:we receive	_NFKZ:
s:we send	9JFNHk
s:we take	RN=]AM
s:we the	a2;WDN
s:we this	gHVKE<
s:we to	M94MAk
s:we uw	EHME@a
s:we written	DMHMKd
s:we you	+7dA>g
s:we your	T3.HXd
s:we'd grateful	fNLLE:
s:we'd to	<K:ZE_
s:we'll again	RCGJ;Y
s:we'll it	F1S;aN
s:we'll on	^;UId5
s:we'll the	OT5T*Z
s:we'll this	4aIMGT
s:we'll to	XES>5]
s:we'll you	4I7LIt
s:we'll your	Qa5C0O
s:we'll ¤	>p9DF=
s:we're for	:OMOKh
s:we're on	SNCJ:Z
s:we're our	9LULIX
s:we're the	aK;IET
s:we're to	^G>M^>
s:we've you	;K[F;]
s:we've your	D=(DBr
s:week #	d4AMIM
s:week .	X;]AZ3
s:week :	QL[KX?
s:week hour	;JOOOe
s:week it	GOaCHF
s:week on	aaNCh%
s:week the	HFbN@K
s:week you	PE3I8i
s:week {x}	9IbL*S
s:week ⏎	RFBK>X
s:welcome ⏎	LN=OKe
s:wenn bis	OGOZ<I
s:wenn nicht	@Hn@=3
s:went on	=@7KGm
s:were for	aN<LFW
s:were on	GF=KCc
s:were the	>K]LKI
s:were until	aN?NFN
s:what left	dZ@MG4
s:when spend	JMANNb
s:which #	8DdMGC
s:which be	_V7JPF
s:which due	<LJMDb
s:which had	DNJOMb
s:which have	?NONLa
s:which to	aK=MBO
s:wie am	6NNAgE
s:wieder .	=EY^8K
s:wij de	a;TA7C
s:wij dit	Fg@G8G
s:wij het	;J9ZU^
s:wij u	g8L>PC
s:wij uw	X2LU4V
s:wij ¤	=AMGIh
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	2DUG[T
s:will automatically	*fXAKG
s:will back	:JJODg
s:will be	R5SC<W
s:will between	IJCNEd
s:will by	4Z@K@b
s:will charg	#uFP>6
s:will clos	9FQLA^
s:will collect	<ZAL@Q
s:will credit	>BAOLh
s:will debit	eO0I@F
s:will draft	9ZMOOX
s:will for	U@bG:@
s:will from	Zd9D?;
s:will hand	7J?NIm
s:will held	;KHN^J
s:will in	B6QB3c
s:will it	MN+@Ch
s:will longer	;IcJED
s:will made	8IKONj
s:will mail	AJ9C]P
s:will off	a9FH=O
s:will on	a3??]N
s:will open	]KbLD:
s:will out	BLJJ9a
s:will paid	C?:MIh
s:will place	LNLODb
s:will post	AL=MBg
s:will put	i=@ME=
s:will ready	@F=N]P
s:will releas	@F?NCh
s:will renew	GEDFHg
s:will sent	UAGM@X
s:will shut	;K8MFp
s:will taken	af4J?6
s:will the	QKW?3R
s:will this	@[GJ?W
s:will to	A7oEW5
s:will with	>HaMGN
s:will you	6<dF/c
s:will your	B[B>/_
s:will ¤	Ca:XGM
s:wilt dat	VNDc;I
s:wilt dit	UJNMa?
s:wind on	>KaKCL
s:winter ashore	GKHOIc
s:winter is	ZKVM>G
s:winter payment	0LHMEo
s:winter {x}	CM4KDq
s:wir :	U67A8]
s:wir ab	:eBG@D
s:wir am	.]8[2T
s:wir bis	FA2:Je
s:wir dann	EGLKKa
s:wir den	XVUES?
s:wir die	DXaI=G
s:wir geld	aC;?HV
s:wir ihn	IbDHF=
s:wir ihnen	O?<EaT
s:wir ihre	cE5FYS
s:wir noch	RGAGd1
s:wir sie	l?<D2A
s:wir um	PDA=]J
s:wir zum	CIa@=[
s:wir {x}	3KVF>a
s:wird .	DI=JDh
s:wird am	:c5BFR
s:wird beitrag	aKGMLD
s:wird bis	:C>E[Y
s:wird dem	g[UB45
s:wird mit	Pg@JJ@
s:wird {x}	@ZBL:^
s:wit uw	MIAJJb
s:with #	Y:cIOA
s:with .	^F:EWE
s:with :	]L8NDT
s:with before	aK4CSK
s:with card	e>G<4M
s:with check	dDaMI8
s:with employer	MN@OLd
s:with from	2>YEBV
s:with is	T9WHWH
s:with of	dMGOI=
s:with on	[B[XV5
s:with payment	RdGOM<
s:with wage	29BK9r
s:with will	?IjJ^1
s:with {x}	kMWNF2
s:with ¤	;C?LJj
s:with ⏎	GL?K_J
s:within days	V@JEXF
s:within hour	@NIKXZ
s:within week	BNFN9d
s:within work	8NHM<j
s:without up	JKP>c6
s:wo #	DLIM3n
s:wochen .	ELEL:i
s:word due	,HAKt3
s:wordt op	;h:G:H
s:wordt voor	GJkWK2
s:wordt {x}	U=@X9a
s:work #	U>=F>Y
s:work .	^A3JVO
s:work :	@LeM<B
s:work the	;LDI?e
s:work your	CK;OGi
s:world day	DK<LZU
s:worth #	=C]NJO
s:would been	9MMNKh
s:write us	=L@aQC
s:wrong us	@NGKf?
s:würden zu	EGLKKa
s:x #	]YWFK>
s:x ¤	_[AKK>
s:x ⏎	_9ODRA
s:xxx ⏎	KJENEg
s:y #	[G^>9B
s:y .	5Z.aNO
s:y :	1YKQNZ
s:y de	Y<a9+L
s:y del	=JWH?^
s:y el	NYhF>1
s:y hasta	8LG<aJ
s:y {x}	4CUKWU
s:y ⏎	8B_DGI
s:year .	<FkEX.
s:year and	E]aHI5
s:year it	=JcYF;
s:year n	XD>ILL
s:year on	RC^G4G
s:year the	1aYU6K
s:year to	8GRWQS
s:year up	?LTLJO
s:year we	7G[U@P
s:year you	?C]c@7
s:year your	3XaU7I
s:year {x}	d8/?<Z
s:year ⏎	H?UQZJ
s:yearly advance	DKNNNa
s:yearly of	VV<NMP
s:york #	fBNOM<
s:you #	&7^B+w
s:you .	Q4_2SG
s:you :	aAREO>
s:you ;	1JTK;f
s:you a	5?FUOb
s:you after	7CJE>g
s:you ask	:OFJdI
s:you at	7J_K:_
s:you be	7;iBU>
s:you before	CF-MO_
s:you book	@NWN>U
s:you by	Oa1OCY
s:you cancel	4ILITX
s:you come	8KED_]
s:you do	=W0CfQ
s:you for	O<N>PU
s:you get	MK3J5j
s:you have	>>a4"h
s:you in	b@mC.6
s:you is	JNgKX1
s:you it	{?P5J"
s:you later	=KTWMW
s:you leave	BMMa6T
s:you make	_N8D[@
s:you me	fF5E4S
s:you more	JNOcG9
s:you no	<JaJ>[
s:you not	#EUb:j
s:you noth	/?LJBp
s:you on	^:<=GW
s:you our	aM@MDF
s:you out	8AOYaF
s:you owe	cMFMJ>
s:you paid	VD>M>U
s:you pay	iQ6>3B
s:you requir	aHaCB7
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNFI<U
s:you stay	=NhKBD
s:you still	=KMK7b
s:you tell	EM5Rc9
s:you that	aMaJG9
s:you the	m5MEX5
s:you through	cL=IBE
s:you to	UNgXA2
s:you two	8JYJ<Y
s:you until	WaEaP7
s:you up	aD>@?U
s:you us	NOG_>P
s:you use	AHgK8I
s:you we	?KeVS:
s:you will	=Y^LEC
s:you with	:D[?EY
s:you you	3JPIbI
s:you your	aBK7NN
s:you {x}	?BPJPX
s:you ¤	:25DMp
s:you ⏎	a3Ea=@
s:you'll it	5LYMFg
s:you'll paid	/DENLr
s:you'll the	0EQKAm
s:you'll ¤	<DFMNg
s:you're .	VF;@E[
s:you're for	aLDKJG
s:you're the	YM?Lf9
s:you're to	%?K<]c
s:your !	8H<KgE
s:your #	X-cC0I
s:your .	T1]<GN
s:your ?	?I>VZL
s:your account	JfIGMB
s:your again	h5<JBM
s:your agreement	h=_MN2
s:your aid	FM>NZa
s:your and	K_H<TN
s:your appointment	GL@MOY
s:your are	]EkI35
s:your as	HaWD=G
s:your at	d@W@d.
s:your back	]F-XND
s:your balance	?I]ONH
s:your before	B>NSJV
s:your begin	IJ:MZS
s:your bill	YW4J4O
s:your box	;DWX7S
s:your by	E?%EOp
s:your can	EK@K?g
s:your car	>HWLD[
s:your card	X=J<YN
s:your certificate	FF5D_b
s:your charge	D=AMIg
s:your check	S9QJaA
s:your come	>E_KFK
s:your cover	R:NEOS
s:your credit	DIhMD8
s:your dated	,FJNKt
s:your day	1CCFKi
s:your debit	Aa=MHK
s:your detail	3I7DeS
s:your direct	7hDNGB
s:your ends	R<u@:.
s:your finish	BEgMH;
s:your for	M/KMZQ
s:your free	GLdJ=?
s:your from	PT?G[M
s:your goes	9=VDFT
s:your has	;9MO@i
s:your in	G0RCTW
s:your instalment	Df?LE>
s:your is	K-V=LX
s:your laps	aKLCVG
s:your last	CN^J@J
s:your lease	=DV@cC
s:your licence	NKQU>R
s:your loan	HJWL?S
s:your matur	FIhME:
s:your membership	@DbFFH
s:your meter	?GKJQZ
s:your month	N6OM^F
s:your mrs	CDDMGc
s:your must	[H+[VM
s:your no	>GaDSQ
s:your of	9Nd:1c
s:your order	X>6KbI
s:your park	CNoKD2
s:your pass	3E^FTJ
s:your passport	HJGL=a
s:your pay	C8:MKg
s:your payment	ER=@5f
s:your pension	<F5MCr
s:your phone	@HBARb
s:your plan	Wg?UR?
s:your policy	CK7Kai
s:your portal	bAKMKC
s:your premium	4R[MNR
s:your price	<MPMFV
s:your rate	8BVLKT
s:your read	CM?CbE
s:your renew	JaR]98
s:your rent	a;DJDN
s:your return	HE@GeD
s:your says	9=_J@I
s:your service	>K6NLq
s:your so	^KAG>R
s:your start	AJ0LFr
s:your statement	YB;LA]
s:your stop	CKcHJC
s:your subscription	SaQ>8N
s:your term	=KkNK9
s:your test	GLAI;j
s:your the	^WCC9O
s:your ticket	JJ^C9U
s:your to	B6g_/J
s:your trial	BYfLK7
s:your until	YEX_%>
s:your up	^GAa3T
s:your vaccination	GN=Ef?
s:your visa	aI^L=:
s:your wage	=Y=LEa
s:your was	EECHOa
s:your will	ZO_5+A
s:your with	+[gGCK
s:your within	6I>N=m
s:your year	YYaD>6
s:your {x}	6G7FQf
s:your ¤	XR7F4T
s:your ⏎	R2E?VS
s:zahlbar {x}	W?AH<_
s:zahlen #	a2EJ<Q
s:zahlen bis	_JZH<A
s:zahlen bitte	gNNKG>
s:zahlen so	@FLMMc
s:zahlen ¤	eLMLL=
s:zahlung am	FFHLAb
s:zeit {x}	ESdLK;
s:zeitraum {x}	^G7JDO
s:zeitraum ⏎	:E_E=N
s:ziehen von	8dMNMC
s:zijn op	<EBa1e
s:zijn weer	HHGLaD
s:zinssatz %	:EbB?I
s:zo #	ILCN?j
s:zone ⏎	DESH8U
s:zorg het	kEICE6
s:zu #	a>@C@U
s:zu %	9K6AHm
s:zu .	O<O5@_
s:zu :	dKKMJ;
s:zu bis	Z>VF[<
s:zu gunsten	a3AFAM
s:zum .	+UX;Qa
s:zum :	HM@bJK
s:zur {x}	fDFKF>
s:zurück ⏎	5LJJb_
s:zusätzliche #	BGHMNc
s:zweite .	FLFKaB
s:zwischen und	IK:KCm
s:{x} #	WPI>LR
s:{x} .	MKA8Ed
s:{x} :	@IO=UU
s:{x} ;	=i<;^5
s:{x} a	a:GDTB
s:{x} ab	DA8?9o
s:{x} ablauf	;DGHD^
s:{x} account	GK@MFe
s:{x} after	3aWMHa
s:{x} again	AMEOKg
s:{x} al	UBaDV;
s:{x} and	^LIH9K
s:{x} annual	4EBK9r
s:{x} anyth	[OXNL@
s:{x} are	NIS99Z
s:{x} at	]MAN>P
s:{x} au	]BlD13
s:{x} aufnahme	MMBOLc
s:{x} b	@HiMA=
s:{x} balance	dHBM?E
s:{x} be	a<.J/S
s:{x} behandlung	JMDNKa
s:{x} bezwaar	9MA>WU
s:{x} bill	DK=LGj
s:{x} bis	=L7IgC
s:{x} by	2LBE;o
s:{x} c	;GkL?8
s:{x} caduca	FKjMI9
s:{x} can	hN>LH=
s:{x} canone	>?IMLj
s:{x} charge	BIGOIf
s:{x} class	JMHNFb
s:{x} clos	AM<N>l
s:{x} collect	N;6IcL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGh
s:{x} could	_OLHS?
s:{x} cover	>KHIJ^
s:{x} cuota	i4BNN=
s:{x} da	EU4F^O
s:{x} dal	GI9J;q
s:{x} das	6YUDXH
s:{x} data	?6[K>[
s:{x} date	e;NT/B
s:{x} day	0I4IIs
s:{x} de	PKaP'S
s:{x} del	>KHLEh
s:{x} deliver	FMCK?c
s:{x} den	<WOK<]
s:{x} deposit	PA>LHZ
s:{x} der	3OYF8X
s:{x} dernier	8J_TM<
s:{x} die	3XCKMa
s:{x} disdetta	FJ:SNa
s:{x} du	HH?OGk
s:{x} due	d5_C>8
s:{x} e	LB8F6i
s:{x} einddatum	BAlG=8
s:{x} einde	GIdIG@
s:{x} el	AaD,"f
s:{x} en	E:K6De
s:{x} end	8IjIK<
s:{x} ende	2ABF;d
s:{x} ending	W>eNL>
s:{x} ends	:FWDSL
s:{x} expir	CI}KD%
s:{x} expiry	JLdNL;
s:{x} fecha	Z:hI+8
s:{x} fin	Q>N63Y
s:{x} final	aBGNKB
s:{x} fine	GEdI@>
s:{x} first	_6KBNJ
s:{x} for	=L>NHk
s:{x} fr	aAAJ;K
s:{x} free	FL?CdD
s:{x} friday	:J;K=t
s:{x} from	-e&J:_
s:{x} fällig	U1VE/M
s:{x} fälligkeitstag	R>?HAV
s:{x} für	<KWAAa
s:{x} garantía	BJeMD@
s:{x} geldig	KMiLJ8
s:{x} gültig	ILlHF3
s:{x} h	7DQB'r
s:{x} half	YJALa?
s:{x} hasta	3L_T6K
s:{x} have	eJ<H4I
s:{x} het	QANB4b
s:{x} home	CMFM>h
s:{x} i	.GaH<e
s:{x} if	2>M8c^
s:{x} ihre	9G<F[a
s:{x} il	%7d;P[
s:{x} in	GTI<VU
s:{x} instalment	oENOO4
s:{x} invoice	;MLONi
s:{x} is	LJ[M9O
s:{x} it	5DLZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HL:f@B
s:{x} l	KLBOMb
s:{x} la	?HK1Bg
s:{x} las	AGgA(M
s:{x} le	AbU9UF
s:{x} les	9HFKaO
s:{x} letzter	2TMY;Q
s:{x} loopt	GIgJI9
s:{x} m	OBA<,e
s:{x} member	VF8E9e
s:{x} mit	@HBJ<g
s:{x} new	Va,K@V
s:{x} next	@MOBUP
s:{x} no	2YO9XS
s:{x} not	7K8M_W
s:{x} notice	FLBDJg
s:{x} nächste	8NFCd>
s:{x} of	?JaMEM
s:{x} on	UWAE4V
s:{x} op	_:-;ZO
s:{x} open	<L?AAr
s:{x} our	:LHN?g
s:{x} out	9HaNJK
s:{x} ouvert	MNFNIa
s:{x} paid	^H2H<U
s:{x} part	7JlG?5
s:{x} pay	vENHB,
s:{x} payment	XaALA@
s:{x} period	@G5LMp
s:{x} periode	LN=MMf
s:{x} please	TJS<MO
s:{x} pm	FI<M2o
s:{x} price	ALCOCh
s:{x} print	;J<JFn
s:{x} prochain	;=]CVC
s:{x} prossima	8=BL_N
s:{x} próxima	29SHcC
s:{x} próximo	,O1C5k
s:{x} période	JLCKKf
s:{x} rata	_:CONL
s:{x} receiv	7MHLCk
s:{x} reminder	@ILOOd
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	a@3H@U
s:{x} rinnovo	G?8XC^
s:{x} saldata	AF@LJf
s:{x} saldo	aJJMLG
s:{x} scade	.<uK17
s:{x} scadenza	]JO==<
s:{x} se	1adF^0
s:{x} second	e=DI6L
s:{x} service	<IWH6X
s:{x} should	:I[I5^
s:{x} si	ZEFdW*
s:{x} sign	?M_J8Z
s:{x} so	UW?I:T
s:{x} start	;J>a;L
s:{x} summer	_J=M@X
s:{x} t	@LCKKg
s:{x} te	g?8FEC
s:{x} term	CJ8L@i
s:{x} terme	IJhME9
s:{x} termine	P>eQ49
s:{x} thank	TG@KMS
s:{x} that	6LaK>]
s:{x} the	aL;C7Y
s:{x} then	e?FMa=
s:{x} there	<HIMFc
s:{x} through	AM>NEi
s:{x} ticket	@H;GBi
s:{x} to	;5qPa/
s:{x} tuesday	,FJL5x
s:{x} u	3;2=Ro
s:{x} uhr	M6g:T9
s:{x} ultimo	ISSO9P
s:{x} und	NA?FJd
s:{x} unles	L^DXD@
s:{x} uns	CMJOIb
s:{x} until	:HcH@F
s:{x} uur	HKaK:P
s:{x} vacacion	AIfKG>
s:{x} valid	?GpGA5
s:{x} valido	GNlIF5
s:{x} vencimiento	CJ_D.N
s:{x} vertragsende	IEq>F2
s:{x} vervaldatum	17<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	U;FLa>
s:{x} votre	:CXCVN
s:{x} we	a6YJ=F
s:{x} we'll	a1-DcF
s:{x} we're	QIBM@^
s:{x} wij	V??G7^
s:{x} will	<IYNHV
s:{x} wir	f?QC9E
s:{x} wird	8GCJWf
s:{x} with	QJ:K>a
s:{x} wordt	DM=_BQ
s:{x} y	D=1@_W
s:{x} you	dAORAD
s:{x} your	G9BFaW
s:{x} zahlbar	VaDFH<
s:{x} {x}	Pj">@d
s:{x} ¤	VGGU?Q
s:{x} à	VBf8/H
s:{x} échéance	I0YG@N
s:{x} último	JD:<:f
s:¤ !	;J@K8k
s:¤ .	gO;D,Q
s:¤ :	dh7WA'
s:¤ acompte	>EOOOc
s:¤ af	:dTJI;
s:¤ an	<]C?SR
s:¤ and	_J0HTG
s:¤ are	[IVJ<H
s:¤ at	_G>LBK
s:¤ au	=BEJKg
s:¤ auszahlung	<A?KCg
s:¤ back	3EFJ:r
s:¤ before	eI@JIA
s:¤ beginn	a;KKa;
s:¤ bezahlt	AEFNMf
s:¤ bis	d>?/AJ
s:¤ bitte	{JHB85
s:¤ cad	CGHMMc
s:¤ card	:=]GLV
s:¤ cash	2A[KB^
s:¤ charg	:FFKMc
s:¤ clear	AJGNIc
s:¤ come	Ja1IHR
s:¤ con	c?;LHL
s:¤ das	;VC9Ed
s:¤ date	Wb+?CD
s:¤ de	7XFLKZ
s:¤ deadline	>LHMJe
s:¤ del	K9Y;:[
s:¤ den	=fJLGM
s:¤ deposit	SJIJ=U
s:¤ die	HJ<BCc
s:¤ due	NB7K;^
s:¤ each	^V=E8G
s:¤ el	QVM?UH
s:¤ en	J_VBa3
s:¤ entro	AV90#f
s:¤ er	e8HMIC
s:¤ est	@D;HJj
s:¤ excl	5ZDJNS
s:¤ exigible	gWGLF3
s:¤ fecha	Z37HCe
s:¤ for	X>(PGY
s:¤ from	WY6><J
s:¤ fällig	YU"D4H
s:¤ fälligkeit	Y,=KCR
s:¤ fälligkeiten	dHMOI?
s:¤ goes	ON9MJW
s:¤ has	]DAG4N
s:¤ hasta	=>aAJV
s:¤ hebben	GFHOMa
s:¤ if	eE?R/G
s:¤ il	S;<Q6W
s:¤ in	XO.?aG
s:¤ incl	Ya@GFB
s:¤ is	_T7H8M
s:¤ iva	2Ye@EB
s:¤ la	HV:O0V
s:¤ last	DLGKKa
s:¤ le	IS]99R
s:¤ leav	OdGKL9
s:¤ m	NV2JE[
s:¤ merci	mJNLJ4
s:¤ mes	4VZ@CS
s:¤ met	PA8KG]
s:¤ mois	5TBR;]
s:¤ must	eKI[=+
s:¤ más	1MP@Fk
s:¤ niet	aGA=II
s:¤ no	M[:ZAD
s:¤ noch	xG:A40
s:¤ nous	fQ^964
s:¤ now	hAEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLT
s:¤ ontvangen	@GNNMc
s:¤ op	BO3a6^
s:¤ open	fHFIC@
s:¤ or	^KHH>P
s:¤ over	LABH8_
s:¤ p	8ZOVDR
s:¤ paga	DaAJc6
s:¤ pagar	CAGK:c
s:¤ pagato	@FJMNc
s:¤ paid	>9bIXQ
s:¤ par	4J]CEU
s:¤ payable	Q7aFCR
s:¤ per	I[UG<L
s:¤ periodo	RB=IIV
s:¤ plazo	X>;?>O
s:¤ please	mMMME6
s:¤ plus	cT3:<K
s:¤ pp	EGGMCg
s:¤ prochain	;bCTBD
s:¤ prélevé	BcMNL?
s:¤ reach	EDTICa
s:¤ receiv	L>^JJK
s:¤ rechnungsdatum	U@GJIP
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	LY"@FV
s:¤ se	NX:>JR
s:¤ seront	T;HMIW
s:¤ should	LGFL?]
s:¤ si	ZKDaU5
s:¤ sie	e?<I6I
s:¤ so	YMGM?S
s:¤ taken	A2ENLl
s:¤ taux	;FgHFA
s:¤ te	KUDB?T
s:¤ that	-CHMGw
s:¤ this	[L>H=Z
s:¤ through	aI=JAE
s:¤ tipo	:LkJI3
s:¤ to	kIKZ+:
s:¤ total	U@LKLQ
s:¤ troi	I7KLM]
s:¤ tu	FUDG@a
s:¤ uiterlijk	hGKLL:
s:¤ until	<D4MFm
s:¤ usd	cFJMLG
s:¤ vence	>aHMLQ
s:¤ vencimento	ZY<JJ2
s:¤ vencimiento	QX6A2U
s:¤ versement	i9BJF?
s:¤ voldaan	:>dMHI
s:¤ voor	VT=JCO
s:¤ votre	b.CKFa
s:¤ vous	]>CN7S
s:¤ vóór	;FILFg
s:¤ want	TEHKb5
s:¤ was	QP7G=U
s:¤ when	aDEG^8
s:¤ which	?T@D:j
s:¤ will	?XGL@Z
s:¤ wir	LW>?<X
s:¤ wird	1jUG@B
s:¤ with	Li8J=D
s:¤ within	QK8MCY
s:¤ wordt	i0HLIA
s:¤ you	7DOL9k
s:¤ zahlbar	R3GGIT
s:¤ zahlung	kLLHG4
s:¤ zum	gOT>:5
s:¤ {x}	E<kYNI
s:¤ ¤	BR.DCf
s:¤ à	SUV8+L
s:¤ échéanc	aFFNGB
s:¤ échéance	TIH?<O
s:¤ ⏎	U_?E1Z
s:ª :	aE?EY6
s:ª entro	cKKKB@
s:º #	DRDJCd
s:º .	X=<LCV
s:º :	PD:JaG
s:º ⏎	RWRG_8
s:à #	Y?'9LW
s:à .	F;h:?M
s:à :	S]JB:J
s:à au	Z='Ya8
s:à avant	90uOF@
s:à charge	hY<FC3
s:à d'ici	bIACU;
s:à date	CAQZ@N
s:à de	D<;IAe
s:à du	.LL4W^
s:à en	b?@DZ?
s:à h	U:G=TR
s:à jour	eGKNH@
s:à jusqu'au	MHX>=V
s:à le	FRRXa?
s:à pour	X66OPN
s:à terme	HJjJI6
s:à ¤	>LgY5D
s:à à	g@<Cc-
s:à ⏎	WHRH?P
s:ça le	]HWHG?
s:è .	bE?=VD
s:è fino	2Hj8'M
s:è il	Q:BB*g
s:è in	ZC_CL?
s:è per	<YNAj6
s:échéance :	89VGJS
s:échéance {x}	aN8DGQ
s:échéance ⏎	U6Y@BI
s:établi {x}	EK0K^d
s:été .	iE;;^0
s:été le	=7-S@w
s:último de	c?UQC>
s:último para	KD=iC=
s:über #	=@YLaF
s:über ¤	M7X>ZE
s:überweisen bis	@MFDBe
s:überweisen ihnen	3KJLKn
s:übrigen :	FLFKaB
s:částka #	_FDH?D
s:द क	[C>F?L
s:न :	[C>F?L
s:ल न	[C>F?L
s:⏎ #	SUQD>N
s:⏎ %	a;+B:U
s:⏎ .	ONN@1X
s:⏎ :	DCV?WW
s:⏎ ab	D8XF:U
s:⏎ abbuchung	>f?HF<
s:⏎ abonnement	WBT>CN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBXB
s:⏎ actual	XBFC<U
s:⏎ addebito	DfDJL:
s:⏎ after	a>UF??
s:⏎ agreement	.IBHCn
s:⏎ al	:0'W%z
s:⏎ alle	HI@K:g
s:⏎ am	G?G@"s
s:⏎ amount	f;GMHC
s:⏎ an	LD8@7i
s:⏎ and	I.^=&^
s:⏎ annual	9FTJCc
s:⏎ annuelle	8WJHIY
s:⏎ ante	fVf3M"
s:⏎ anterior	BKKNKa
s:⏎ anual	CF9KFk
s:⏎ application	<L?L9k
s:⏎ as	?BFKFi
s:⏎ at	RDPH8Z
s:⏎ au	DS%<*l
s:⏎ auf	4AaECQ
s:⏎ avant	NL7X8Y
s:⏎ avez	YJU9U=
s:⏎ avvisa	MKBLCc
s:⏎ away	9J;MEo
s:⏎ b	<=vI30
s:⏎ back	AK?J]P
s:⏎ balance	R9ULIQ
s:⏎ bank	d]DMG2
s:⏎ be	JHE@5f
s:⏎ bedrag	CaKKKM
s:⏎ before	N=c^=>
s:⏎ begin	@HBK<n
s:⏎ begleichen	aLLMJD
s:⏎ bei	UE1>LY
s:⏎ betaald	9HGNMk
s:⏎ betaaldatum	p=LHL2
s:⏎ betal	PSaGCA
s:⏎ between	LMGOBb
s:⏎ bij	V=QFUF
s:⏎ bill	=^=KDS
s:⏎ bitte	aM@>Q8
s:⏎ bitten	_GJG@O
s:⏎ bond	GLhOF9
s:⏎ book	YE2Kc@
s:⏎ bought	>JHLJg
s:⏎ box	V@>@5^
s:⏎ branch	GLIMBb
s:⏎ break	HM@MFd
s:⏎ by	F+]72c
s:⏎ c	L=EIWZ
s:⏎ camp	LNFMBf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	8_NE?M
s:⏎ carte	G;iJE<
s:⏎ change	=D;>cI
s:⏎ charg	i6JLL>
s:⏎ charge	;a,DFa
s:⏎ check	D?e@.T
s:⏎ chf	MG8JG[
s:⏎ chiediamo	mIJJ=4
s:⏎ chiusa	LMJMEa
s:⏎ clas	DG:I_M
s:⏎ clear	HH@L@b
s:⏎ clos	)G-H[T
s:⏎ code	4H2L3z
s:⏎ collect	JbFK9E
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@]
s:⏎ committee	VK@N<T
s:⏎ compter	GKFMHc
s:⏎ con	K7M>YT
s:⏎ concert	<KJMSU
s:⏎ confirm	:KIN=j
s:⏎ conto	FEDKJg
s:⏎ contract	@KOIEZ
s:⏎ contrat	^:O<?R
s:⏎ contratto	G@?GHf
s:⏎ contrôle	>IhBQ/
s:⏎ corso	ILHH?a
s:⏎ course	@H?NBj
s:⏎ court	0H3IWf
s:⏎ cover	>GJKI^
s:⏎ cuota	Xa8KBA
s:⏎ d	<LTNK[
s:⏎ d'effet	GI>MHi
s:⏎ d'échéance	_7FJGI
s:⏎ da	P<2ZYJ
s:⏎ dag	F8MX,X
s:⏎ dal	?>a=(T
s:⏎ dankend	GAMNMa
s:⏎ das	1=Z@Pa
s:⏎ data	EEBKCi
s:⏎ datum	_@A[1B
s:⏎ day	J5MQcF
s:⏎ de	O8DJUa
s:⏎ deadline	FD?MQX
s:⏎ debit	2^XI@I
s:⏎ del	L4RF%d
s:⏎ deliveri	DM?MCg
s:⏎ delivery	GNFNBc
s:⏎ dem	?E9GBn
s:⏎ den	0;"DDw
s:⏎ deposit	H8DKD^
s:⏎ der	V9K9bB
s:⏎ des	D9&DbY
s:⏎ desde	@DXKIT
s:⏎ di	VBD6aG
s:⏎ dicht	HN9J=j
s:⏎ die	;Ef;VA
s:⏎ diesen	<IC@Pb
s:⏎ disc	GJbMH@
s:⏎ dit	b<=H@I
s:⏎ do	aB6GZC
s:⏎ domain	IHiAD:
s:⏎ dose	8D9HHl
s:⏎ draw	FJEOCc
s:⏎ dt	MCIJ@Y
s:⏎ du	FE?ERb
s:⏎ due	HBi@UG
s:⏎ día	d>9X:F
s:⏎ e	h0(@4I
s:⏎ earn	@KaMLC
s:⏎ eerste	?SULWJ
s:⏎ effective	EL4LMm
s:⏎ el	I#G2][
s:⏎ en	HFDGBd
s:⏎ end	0EF>Ef
s:⏎ ended	DK:NLf
s:⏎ ending	8;RKI]
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXE,
s:⏎ er	cF?GGC
s:⏎ erhalten	7CJLKj
s:⏎ erste	NLIM;d
s:⏎ eseguito	EHBL?i
s:⏎ even	AICKNa
s:⏎ expect	gE??V=
s:⏎ expir	?DMEAX
s:⏎ f	8LIONj
s:⏎ factura	:[ALEU
s:⏎ facturado	GKHNNc
s:⏎ fee	QG=L=]
s:⏎ finale	AG=JSU
s:⏎ fino	gEt4%"
s:⏎ first	=>7LBr
s:⏎ for	'6H@Zn
s:⏎ force	GHaI?D
s:⏎ form	VLAHaC
s:⏎ fr	<AGLh<
s:⏎ frist	bA:>RB
s:⏎ fällig	=(RGYb
s:⏎ für	I=2[^C
s:⏎ garantie	KG7KLl
s:⏎ garanzia	?IeHF;
s:⏎ giorno	W@WS3H
s:⏎ go	NK@NIZ
s:⏎ générale	=H?FVS
s:⏎ h	;M=KHo
s:⏎ haben	K>?E>h
s:⏎ had	9JKLHi
s:⏎ half	^8EJAI
s:⏎ hall	GMKM5n
s:⏎ has	]L4H?O
s:⏎ hasta	O7RT];
s:⏎ have	_D@BHQ
s:⏎ hear	INDKAf
s:⏎ hebben	:GXDCa
s:⏎ held	=MALFh
s:⏎ het	nFBF<2
s:⏎ ho	[GFKZ>
s:⏎ hold	[JMKX9
s:⏎ holiday	;JDOLh
s:⏎ home	9ICLDp
s:⏎ hope	ALMMBd
s:⏎ hour	BLGNGi
s:⏎ huur	C@KJB^
s:⏎ hygienist	SNHOb@
s:⏎ i	PBaJD=
s:⏎ if	UD_<W5
s:⏎ ihre	?d@MD@
s:⏎ il	aX(GGQ
s:⏎ importe	1aLLA_
s:⏎ in	S-I6S[
s:⏎ inspection	?@AFWX
s:⏎ invitiamo	dNIJK>
s:⏎ invoice	-<DKE{
s:⏎ is	T[+BSQ
s:⏎ issu	?K@BCm
s:⏎ ist	CFQHe>
s:⏎ it's	6aaT=I
s:⏎ junta	CJHMdA
s:⏎ jusqu'au	[@cM;<
s:⏎ k	<K^LGJ
s:⏎ kan	/D0iMK
s:⏎ kr	fMDLE;
s:⏎ la	Wd-8SG
s:⏎ last	WcAE8G
s:⏎ later	uJ6@12
s:⏎ lavori	JLJM9g
s:⏎ le	N@DBTY
s:⏎ lease	;AUB?W
s:⏎ leav	>HFHUU
s:⏎ leave	Q<Z;U?
s:⏎ lecture	JKINe=
s:⏎ left	JN?NIf
s:⏎ les	DFIOBi
s:⏎ lesson	)@@Im>
s:⏎ let	aMEHV6
s:⏎ letzte	<^DJFV
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I9M
s:⏎ ligne	JJGOIb
s:⏎ limite	H<ZYCP
s:⏎ lo	aPAA:L
s:⏎ look	aE<Ka9
s:⏎ límite	s?Z@H"
s:⏎ m	;Ba?2_
s:⏎ made	DJCM?k
s:⏎ mail	MG8:2l
s:⏎ make	hMDLF<
s:⏎ maken	4BFDGm
s:⏎ may	JJGAi;
s:⏎ me	]MCGa>
s:⏎ meet	/E>I@n
s:⏎ membership	@IHGL^
s:⏎ mensualité	aYCKI4
s:⏎ mi	XLHJ7]
s:⏎ mit	>RYGLP
s:⏎ mo	FKGMGe
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILbA
s:⏎ month	EK:JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHCM@J
s:⏎ mot	>CiI>D
s:⏎ move	=J9K]Z
s:⏎ must	pC82n"
s:⏎ möglich	CF6]WL
s:⏎ n	S2QG?X
s:⏎ nach	:FUIbA
s:⏎ nd	WZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	GBDH7n
s:⏎ neuen	CWaE?C
s:⏎ new	Q8LK4c
s:⏎ next	Lf5Ha4
s:⏎ night	=HaKl/
s:⏎ no	I<G?Me
s:⏎ non	HF/XPT
s:⏎ nos	GJINIe
s:⏎ not	DI?F[a
s:⏎ notice	D@=7Ao
s:⏎ nous	P?ECSQ
s:⏎ nouvell	<B>d9N
s:⏎ nr	CH1NHv
s:⏎ number	2M:NEy
s:⏎ nächste	EaEL6]
s:⏎ o	aG9=8[
s:⏎ obermoser	Cc?MH?
s:⏎ obra	CF=K7m
s:⏎ off	6@3_^a
s:⏎ office	?LGLBg
s:⏎ ohne	RM:DA_
s:⏎ old	DJ;NFk
s:⏎ on	W-@HQY
s:⏎ one	YG4HUY
s:⏎ online	8CaIVU
s:⏎ ontvangen	aCFI?H
s:⏎ op	,"S4Ep
s:⏎ open	5H9J+~
s:⏎ or	VE:TUF
s:⏎ order	RO?LYK
s:⏎ ore	DHaIFE
s:⏎ our	cJ?JCE
s:⏎ out	FRM@ST
s:⏎ over	EJRHh7
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	SaFC@H
s:⏎ pagare	jKKGH=
s:⏎ pago	.0JILw
s:⏎ paid	FE8JGf
s:⏎ par	BW3B;_
s:⏎ para	>J7[;a
s:⏎ part	kG?KH6
s:⏎ partir	JEBLJj
s:⏎ pay	aADJ?Q
s:⏎ payer	M]7=<O
s:⏎ payment	H3AHEf
s:⏎ pension	EG=OJl
s:⏎ per	W04UVM
s:⏎ period	>JaFDS
s:⏎ periode	EKeDH>
s:⏎ plan	=AdH_8
s:⏎ policy	N?aFJC
s:⏎ por	S<Q=RN
s:⏎ post	GNJN>f
s:⏎ pour	CH=Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	;H>JHp
s:⏎ present	ILnNL2
s:⏎ prevista	<IGL@d
s:⏎ previsto	;B2H;r
s:⏎ primo	CM@NFh
s:⏎ process	EFKOKd
s:⏎ prueba	GGaHFD
s:⏎ prévu	3e<IFE
s:⏎ próximo	^MdCX-
s:⏎ que	/G5ea?
s:⏎ rappel	HKGLEa
s:⏎ rata	MaAHCK
s:⏎ rate	N4LJI^
s:⏎ reach	qIa;-4
s:⏎ read	aG=L2V
s:⏎ ready	?KHMZM
s:⏎ receiv	>GKLCj
s:⏎ rechnung	<JMOMh
s:⏎ recibido	>ILOOc
s:⏎ record	>K[MXE
s:⏎ reducción	fHFJC>
s:⏎ registration	[E6K>a
s:⏎ reminder	:IENDj
s:⏎ remit	cNKNLD
s:⏎ renew	=Ch<L<
s:⏎ renewal	]C>IMV
s:⏎ rent	]I?NIK
s:⏎ rental	>EKMJc
s:⏎ report	YJ@NTH
s:⏎ request	HKB<Kd
s:⏎ rest	DFHNDb
s:⏎ return	1I>^Fc
s:⏎ review	DF;N:k
s:⏎ reçu	?IIMMg
s:⏎ ricevuto	IJDGIc
s:⏎ ricordiamo	BJIL@d
s:⏎ room	=M8Mh?
s:⏎ run	9J7MCn
s:⏎ runs	DEgHI>
s:⏎ régler	b?DGBL
s:⏎ saldo	M=DJFa
s:⏎ sale	HMEMJb
s:⏎ salt	@IJM]K
s:⏎ schedul	9i@HD<
s:⏎ school	BI_EZ?
s:⏎ schrijven	:eMMN@
s:⏎ se	5@:A6r
s:⏎ second	aK?LEI
s:⏎ seguro	CH5JKm
s:⏎ seit	FEFHBd
s:⏎ sent	BKLMHc
s:⏎ sera	I[JM>a
s:⏎ service	3=]DFN
s:⏎ set	@JGNAi
s:⏎ shut	UJ<K7Z
s:⏎ si	5?:;La
s:⏎ sign	AJRIaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?WB
s:⏎ somme	>AGDFh
s:⏎ splatnosti	dE@E;@
s:⏎ spätesten	gGDRD3
s:⏎ st	Sa@I?F
s:⏎ start	(G?INn
s:⏎ statement	?@;LAo
s:⏎ stay	]M=OGa
s:⏎ still	UM:LIV
s:⏎ stop	=JM_;Q
s:⏎ su	dUGG=C
s:⏎ sul	=IAH]L
s:⏎ sunday	0F9H_R
s:⏎ suo	<;LDaS
s:⏎ sur	6VVA5T
s:⏎ t	aBl-&1
s:⏎ tag	<DB[6_
s:⏎ take	8S;KBd
s:⏎ taken	JA:MAf
s:⏎ tarif	KF@NKf
s:⏎ tarjeta	FAiMJF
s:⏎ tax	9K@L6p
s:⏎ te	f7/7&]
s:⏎ technicien	?F>GWT
s:⏎ tempo	bKFHa,
s:⏎ term	[>EB<X
s:⏎ termijn	a48CDX
s:⏎ termin	MI>KVN
s:⏎ test	BF^@KF
s:⏎ th	hDNOO:
s:⏎ the	NAX8_D
s:⏎ this	^?[8T;
s:⏎ through	.@mB>:
s:⏎ thru	=HeIA@
s:⏎ thursday	6I9Dh?
s:⏎ till	:ISJ_G
s:⏎ time	RA7I/g
s:⏎ told	HNBKFf
s:⏎ tot	I>iFZ9
s:⏎ total	W8aIJ>
s:⏎ tried	GBOOOb
s:⏎ tuesday	FJEMBg
s:⏎ tuo	;:_A9M
s:⏎ two	eKaNF4
s:⏎ u	Z<E<B[
s:⏎ uiterlijk	RC>G6V
s:⏎ un	QAGA<a
s:⏎ und	7?2CUj
s:⏎ until	B@p;17
s:⏎ up	ZYH=Z@
s:⏎ us	A??^PK
s:⏎ used	GLBIEe
s:⏎ uw	H<ALIf
s:⏎ v	CE8K9r
s:⏎ valable	AF8G<l
s:⏎ valid	AIdH?B
s:⏎ van	<XRE9P
s:⏎ vencimiento	aPAH>O
s:⏎ versare	lJ>FD9
s:⏎ versato	<FMNMf
s:⏎ versement	SWZJ:B
s:⏎ verser	eIGH?=
s:⏎ vertrag	II9[Ja
s:⏎ via	5aDGaC
s:⏎ visa	HGbNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	YB9HHO
s:⏎ vom	B?UHaH
s:⏎ von	a;?LK_
s:⏎ voor	L::?YS
s:⏎ votre	YH]F[6
s:⏎ vous	b<;NAQ
s:⏎ vóór	EBYWU@
s:⏎ was	;J<M?t
s:⏎ wasser	FH@KIg
s:⏎ we	i?WCFD
s:⏎ week	TD'H_N
s:⏎ were	WM;MEX
s:⏎ will	0q=D*_
s:⏎ wir	eHMGAA
s:⏎ wird	6W2C1j
s:⏎ with	_7KEVB
s:⏎ work	aFZL=E
s:⏎ wrote	DLIOMb
s:⏎ x	BLDOIg
s:⏎ y	03E>bP
s:⏎ year	f@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	@I6C2q
s:⏎ you	9B%O__
s:⏎ you're	DN=Jp1
s:⏎ your	IOO;d@
s:⏎ zu	VH?F<a
s:⏎ zum	La;^8F
s:⏎ zur	<DcEY7
s:⏎ {x}	YIc=>C
s:⏎ ¤	_F9FAR
s:⏎ ª	[7?J=Y
s:⏎ º	]^;H=5
s:⏎ à	aT"[4S
s:⏎ über	JG9KIk
s:⏎ म	CLKMKa
t:! ! ⏎	aA7@bB
t:! ¤ #	Oa?I8O
t:! ⏎ #	EA=KeC
t:! ⏎ il	FL<B=i
t:! ⏎ je	EIaIY9
t:! ⏎ your	9H[LPP
t:# ! ⏎	CL>N;m
t:# # #	R8AP?f
t:# # %	@XaMLC
t:# # .	JWV@WF
t:# # :	>DCL9o
t:# # actual	GLLOLa
t:# # al	EMBLFf
t:# # band	JNBNOc
t:# # bill	>KJMM_
t:# # c	<DVJ9Y
t:# # datum	<MINJf
t:# # del	8H7MGu
t:# # du	=H?YHf
t:# # emitida	DKJNMa
t:# # euro	<:^FAQ
t:# # f	aIPG:G
t:# # h	EM=KDf
t:# # kč	_EBI@E
t:# # m	W<NG?T
t:# # on	Wc/F:K
t:# # pax	FNMOGb
t:# # r	5FWKI[
t:# # t	2@4IaR
t:# # tb	=HCMNi
t:# # uhr	5H=G5w
t:# # uur	;aBF9T
t:# # van	;@GNDm
t:# # vom	EMLOMa
t:# # will	@I_OND
t:# # {x}	ZZND4D
t:# # ¤	S7QGHR
t:# # º	6B>K?r
t:# # ⏎	E:LDMd
t:# % #	]a[FU.
t:# % .	+MbI;K
t:# % :	cJKNHB
t:# % auf	BM6HAi
t:# % de	aI=E4R
t:# % hasta	;KP>>]
t:# % jusqu'au	=KcJJH
t:# % off	7B+C3~
t:# % on	MGLF;Y
t:# % p	D;dA:G
t:# % penalty	@LAMHh
t:# % receiv	aOPOP?
t:# % si	aOKMJF
t:# % skonto	cB>FDF
t:# % to	aM@LAU
t:# % until	GGnML3
t:# % à	qILOO.
t:# % ⏎	G>^;.R
t:# . bis	)?JFWb
t:# . could	=MGLVa
t:# . date	;ENG<j
t:# . de	La_@;<
t:# . deposit	_OOPP@
t:# . due	h<>K5B
t:# . if	bLEGa-
t:# . it	a>NKEQ
t:# . kindly	iNML@<
t:# . kun	FKEIa?
t:# . last	TKBI>R
t:# . mahnung	;@@K@i
t:# . next	T@AH0^
t:# . og	AE;HLd
t:# . please	TI=Nd.
t:# . rate	sU3ED"
t:# . termine	BNEDo1
t:# . the	OX-BNT
t:# . we	aB?I6P
t:# . we'll	G?KNL_
t:# . you	HA4a;Y
t:# . your	2CQJ9e
t:# . {x}	W]ML>?
t:# . ⏎	VBF<PT
t:# : #	I?XUOK
t:# : {x}	Y].gf%
t:# : ¤	eb2C@4
t:# : ⏎	aQ7IEI
t:# a #	GIc=_8
t:# a .	0EbK7M
t:# a head	jG6FZ<
t:# a iss	?KTMCT
t:# a m	;BjA]4
t:# a month	8Ka^2S
t:# a rata	_YBH<?
t:# a week	[T6D7M
t:# a year	=^PZB>
t:# a ⏎	>FRHYJ
t:# abc #	7B^HCI
t:# al mese	6;DaAg
t:# am .	<Z?MXV
t:# am on	GCTCaA
t:# am to	AM[N^@
t:# am {x}	[H8E>Y
t:# and #	HG8DV^
t:# and we'll	M87L^V
t:# ante del	mG7K1;
t:# approvato in	gCJNF:
t:# arriv on	<KINLf
t:# arrêté au	JMCMLa
t:# at the	[F>Ia@
t:# b #	AK>IaT
t:# b .	SIoME/
t:# b :	DCEEh:
t:# b exp	EJfMH<
t:# b ⏎	5;QH-q
t:# bill date	aKJNKD
t:# bill period	@MeLM=
t:# bis #	+C+=Tg
t:# by direct	BmKNK-
t:# by friday	oLKNN8
t:# by {x}	5VFGOh
t:# c #	/BZK6Z
t:# c .	FLbOL?
t:# c ⏎	:>0FlC
t:# cad account	DHKMNa
t:# can be	ONeKH7
t:# cm ⏎	EFHM;j
t:# come off	S[:HEL
t:# come out	^Q=NMB
t:# current month	JHFMMa
t:# date :	2I=MDw
t:# date of	DNEOMe
t:# datum {x}	BB-KAk
t:# days .	QGYEM@
t:# days so	bL=L@H
t:# days to	RF8K^Q
t:# days ⏎	ZJLL<S
t:# de #	a.@I?U
t:# de la	DD8D=p
t:# del {x}	I@aF4Q
t:# delinquent after	aFLOMA
t:# desde el	BJ?JDh
t:# di ¤	AHKONa
t:# du {x}	HC3JEc
t:# due date	~H>M8#
t:# due {x}	PF6MH]
t:# e #	YC9LDS
t:# e semestre	ZH>DZH
t:# e trimestre	JU:KFY
t:# each .	mIDH>9
t:# each on	k2JNK:
t:# each payable	bMOOO>
t:# ein :	:cMNNG
t:# emessa il	KLIOMa
t:# entro il	T?:@TR
t:# er pago	H]OOP7
t:# er plazo	V@LMMP
t:# er semestre	AKFMLb
t:# er versement	J?LMNY
t:# eur .	OF>V?]
t:# eur bis	9VIKIe
t:# eur fällig	T8DNIZ
t:# eur ⏎	p["F%:
t:# euro .	aJM/1R
t:# euro è	d>ULEA
t:# euro ⏎	glEH=&
t:# excl .	5ZDJNS
t:# f #	?L?N<p
t:# fino al	aI:GBK
t:# for #	I:0G6t
t:# for the	ZI*R)a
t:# for your	P7:JG]
t:# for ¤	2KILLn
t:# from you	mI==E9
t:# from your	lBU@>9
t:# from {x}	KHWJ<R
t:# gb ⏎	HE:KHg
t:# giorni dalla	:FELIh
t:# giorni di	WGNG<Z
t:# giorni prima	IKL@Ba
t:# goes back	DJJOKa
t:# goes out	_J=NMI
t:# h #	JA@AAi
t:# h .	?B7F[a
t:# h à	=J>Ka]
t:# h ⏎	I>RJ&g
t:# has not	fOOOM;
t:# has to	^MIK>G
t:# hasta el	UJ9[@Q
t:# hebben wij	FEGOMa
t:# if it	dOIMM?
t:# if we	jMLJG8
t:# if you	1I;@1w
t:# in #	n7EMD=
t:# in credit	<EJNEg
t:# in drie	a4MNJH
t:# in the	LFGL8_
t:# in two	F@NNN^
t:# is due	|31K3:
t:# is on	^G@M>N
t:# is op	1>BNKq
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	IN=NMe
t:# iv trim	DKIMLa
t:# k #	;G8M<s
t:# k ⏎	_?DGd<
t:# kg ⏎	8AaJ?H
t:# klp ⏎	HMaMMB
t:# km h	8GULNY
t:# kr .	JD?LCZ
t:# kr by	fMDLE;
t:# kr ⏎	}5#C/%
t:# ksh #	kB=LL7
t:# l #	P7CIB]
t:# l ⏎	CKDMKc
t:# last date	]J9Me.
t:# leav your	_XAJL4
t:# m #	aE[K?<
t:# m .	FJANCl
t:# m ⏎	4@SE4b
t:# mesi ⏎	47UH:X
t:# mile ⏎	@H^M>K
t:# mo {x}	GKHNJb
t:# mois ⏎	8ZcV<<
t:# monate bis	DYR>EO
t:# monate ⏎	5WaTB4
t:# month .	7HO[[B
t:# month :	@MIIIa
t:# month commenc	6F[IIN
t:# month ending	@FXJJL
t:# month ⏎	-CWXAV
t:# more due	jHLON9
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GFF
t:# nd half	[UFK@E
t:# nd instalment	;BONNg
t:# nd part	Z><GEM
t:# nd payment	BgNON5
t:# no later	cIB>BG
t:# of #	fKFC3A
t:# of your	a=IJ;L
t:# of {x}	QI>NHV
t:# off a	BK:JFg
t:# off when	JMANNb
t:# on or	Si:D^*
t:# on the	^1BK@W
t:# on your	0SaLC_
t:# on {x}	UbLDQ@
t:# op {x}	Q>;GEY
t:# p m	MW7bUE
t:# p per	:DbJIS
t:# paid in	2I_NJc
t:# paid {x}	lKXNL1
t:# pax s	CLJN<m
t:# payment of	u7KNM.
t:# per child	cKEBT7
t:# per maand	EW?P;Z
t:# per person	=HGM;n
t:# periodo ¤	aDCNNC
t:# pl ⏎	DNKOMa
t:# pm .	N>9K@b
t:# pm ⏎	5CZFNN
t:# pound .	cHDMA<
t:# r #	/GKF[e
t:# rd part	UH=JFU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JfNN<
t:# rue des	bMZMF?
t:# s .	7EFKGk
t:# s ⏎	GMIOFa
t:# scad .	d<[NN5
t:# scadenza {x}	T=HMKS
t:# scaduta il	AFJONd
t:# server #	BGHMNc
t:# shall be	9VELGf
t:# should be	fK=LR9
t:# st .	eFHK?@
t:# st of	jHLON9
t:# st part	PA@KGT
t:# st payment	;iOOO8
t:# st quarter	b]HLL4
t:# t #	2@aJaG
t:# t m	GE>MbE
t:# t ⏎	8EML]R
t:# tb #	AHDNOd
t:# tb ⏎	EM9IDj
t:# te betalen	jD_LL+
t:# teruggaaf aan	0GMNNo
t:# th and	]B:NTF
t:# th ave	dK]LH9
t:# th instalment	dDINL@
t:# th of	2dHNIL
t:# tn ⏎	LMaMJC
t:# to #	28"Ce^
t:# to be	h33G3E
t:# to pay	nWKNJ.
t:# to the	oIDL<:
t:# to your	1R@cBZ
t:# to ¤	/XaIGH
t:# tot #	?DNGTU
t:# total ¤	9JMNMj
t:# u .	<EXIYH
t:# uhr ⏎	O:a@QA
t:# uiterlijk {x}	hJILF:
t:# up to	hL@KE:
t:# usd ¤	DHKMNa
t:# uur ⏎	:^2A)i
t:# van {x}	>AGODh
t:# vence el	e<NNK4
t:# vervallen op	@FaLJG
t:# vom {x}	AF@K@l
t:# von #	d=<NKG
t:# will be	M^TJ3I
t:# will go	KaFMLH
t:# will leave	2JFJNa
t:# with the	fWJN@9
t:# within #	dL:MFB
t:# word ⏎	,HAKt3
t:# x #	^+J</W
t:# y el	Y;>K>Y
t:# year .	>IZHGV
t:# zahlbar bis	tFLNN-
t:# zusätzliche ip	BGINOb
t:# {x} #	Z2(G8V
t:# {x} .	J^8LTE
t:# {x} pagato	;MIOOh
t:# {x} t	KO<NNg
t:# {x} {x}	1%?E9{
t:# {x} ¤	Ae[HHA
t:# {x} ⏎	FncAG5
t:# ¤ #	OMON;U
t:# ¤ .	eFGS%M
t:# ¤ :	^U<H9@
t:# ¤ a	CQR@4a
t:# ¤ abonada	:CZMMY
t:# ¤ al	6TVO?Q
t:# ¤ am	oP=JJ'
t:# ¤ ante	RDE;;[
t:# ¤ au	VX'9:Q
t:# ¤ avant	WIA?GP
t:# ¤ bei	gHHOL9
t:# ¤ bis	bB[B>;
t:# ¤ chacun	@mCHD5
t:# ¤ con	2CbILU
t:# ¤ est	RdKLI?
t:# ¤ fällig	R0<LIW
t:# ¤ für	=G<IIh
t:# ¤ hasta	aEAHa;
t:# ¤ in	i<IJE:
t:# ¤ ist	k@<H<C
t:# ¤ iva	JL?JJa
t:# ¤ jeweil	aZBJE9
t:# ¤ jusqu'au	nKCMN4
t:# ¤ la	BaHLO@
t:# ¤ le	dR2a7<
t:# ¤ par	WVBQ:N
t:# ¤ por	aB?F=J
t:# ¤ pour	Q=DDAV
t:# ¤ que	@<AGAm
t:# ¤ réglé	?YWLKG
t:# ¤ se	RV@[;E
t:# ¤ sera	<cBJFJ
t:# ¤ si	Ha:_a/
t:# ¤ tarjeta	33gMKY
t:# ¤ ttc	7I]A8[
t:# ¤ von	V[LNN>
t:# ¤ vous	U>JLES
t:# ¤ zu	Y?9<=N
t:# ¤ à	Z7>CNN
t:# ¤ échéance	M=>NM[
t:# ¤ ⏎	UP0G9_
t:# ª rata	hIKKC:
t:# º b	M?2H3a
t:# à #	XB>K7W
t:# ⏎ abonnement	CKMKLa
t:# ⏎ acconto	B=MMLd
t:# ⏎ account	V^DNM>
t:# ⏎ addebito	@LILIZ
t:# ⏎ auszahlung	7><HEl
t:# ⏎ balance	d@HMJD
t:# ⏎ besteld	EFGNGh
t:# ⏎ bestellt	BJFL@l
t:# ⏎ betaal	cIMIM=
t:# ⏎ betaaldatum	2]FIK_
t:# ⏎ betaaltermijn	S<?GJR
t:# ⏎ betalen	:CJHJh
t:# ⏎ bill	BG8KKm
t:# ⏎ bitte	hMFC><
t:# ⏎ bonifico	b9GE@G
t:# ⏎ book	@M^LBH
t:# ⏎ bought	ILGONb
t:# ⏎ by	l:4A1=
t:# ⏎ canone	9WAMI^
t:# ⏎ card	53SMNl
t:# ⏎ charg	6=CMMl
t:# ⏎ check	;K<MgA
t:# ⏎ clear	fJDMJ;
t:# ⏎ clos	+C9Lab
t:# ⏎ cuota	Y@JNMR
t:# ⏎ da	cAa?5/
t:# ⏎ dagteken	EICMFk
t:# ⏎ dal	IL;NJk
t:# ⏎ data	a13I=U
t:# ⏎ date	QO5FD[
t:# ⏎ datum	[E;B7Y
t:# ⏎ de	EW/F0j
t:# ⏎ deadline	U?A@VJ
t:# ⏎ debit	SZDKF9
t:# ⏎ delinquent	fJCLL8
t:# ⏎ delivery	aIKLMA
t:# ⏎ deposit	>BILIi
t:# ⏎ der	^aHFK<
t:# ⏎ die	<IKOLg
t:# ⏎ direct	2OLMJ[
t:# ⏎ due	S[.AHO
t:# ⏎ día	<E<GLa
t:# ⏎ eerste	T3GNA^
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	qE>B>0
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	LW)=5Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hE^MK-
t:# ⏎ first	I^0H9O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	STQF1G
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aFMLHB
t:# ⏎ good	:DVJIS
t:# ⏎ graag	aKLLCD
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@COOMd
t:# ⏎ if	EIIKAa
t:# ⏎ il	UAIC2^
t:# ⏎ in	MAUG.X
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[K>KDO
t:# ⏎ instalment	_>NOMG
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	aHLL@F
t:# ⏎ kontostand	IJINHa
t:# ⏎ la	QW7?6X
t:# ⏎ last	R=PAYJ
t:# ⏎ laufzeit	IK.HGq
t:# ⏎ le	?5P@>k
t:# ⏎ must	lMLG?:
t:# ⏎ net	6=EGCr
t:# ⏎ new	hCKMG:
t:# ⏎ next	?NTE2c
t:# ⏎ on	WD=I>Y
t:# ⏎ ontvangen	@DOOOc
t:# ⏎ op	V:@LJa
t:# ⏎ order	P@DMGa
t:# ⏎ pagabile	iBDBE:
t:# ⏎ pagamento	a_?IE5
t:# ⏎ pago	aKALIB
t:# ⏎ paid	#=5KK~
t:# ⏎ pay	v@>GH4
t:# ⏎ payment	IUCF?Z
t:# ⏎ per	:@?HCj
t:# ⏎ period	7DVGIT
t:# ⏎ periode	DL>JIk
t:# ⏎ periodo	VI/LI_
t:# ⏎ plan	=ANJJa
t:# ⏎ please	VFYT,Q
t:# ⏎ price	AK=NJd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOFc
t:# ⏎ prossimo	=aGFV:
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	ELHOKc
t:# ⏎ rechnung	CIKNNf
t:# ⏎ rechnungsdatum	GLLNLb
t:# ⏎ return	EGZ=TJ
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJGL.r
t:# ⏎ scade	Qd7EAP
t:# ⏎ scadenza	G3N9Ac
t:# ⏎ se	l:BEB9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KIE
t:# ⏎ solde	9GBKIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=ESNN]
t:# ⏎ tasso	?MjKK4
t:# ⏎ te	HDIH>^
t:# ⏎ term	UAZI;J
t:# ⏎ terme	GKELHb
t:# ⏎ termine	iF6A9M
t:# ⏎ this	SaHGAG
t:# ⏎ to	S:NT4T
t:# ⏎ total	WmBHE'
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDEA=Q
t:# ⏎ uiterste	T9DEJS
t:# ⏎ use	;GWF7Y
t:# ⏎ valid	7CNGDX
t:# ⏎ van	EI=NMj
t:# ⏎ vence	Z85BEY
t:# ⏎ vencimiento	PaAI?9
t:# ⏎ vervaldata	aDFNLD
t:# ⏎ vervaldatum	_XDAB7
t:# ⏎ vigencia	bABLKM
t:# ⏎ virement	<JNPNe
t:# ⏎ we	^L6>,U
t:# ⏎ we'd	ULG?:X
t:# ⏎ we'll	)gHIA]
t:# ⏎ withdrawal	f]?IG0
t:# ⏎ wordt	7dDJJE
t:# ⏎ your	ZH8HT]
t:# ⏎ zahlbar	['<C@M
t:# ⏎ zeitraum	HMHNMa
t:# ⏎ {x}	W%C?(^
t:# ⏎ ¤	c8EJJI
t:# ⏎ échéance	P1OGDU
t:# ⏎ último	UHC@KX
t:# ⏎ überweisung	GGDD=f
t:% # #	GNCOEh
t:% # ⏎	J_XHZ6
t:% . ⏎	BI?YBd
t:% hasta el	;KP>>]
t:% off ⏎	HLBNDe
t:% p .	6?bD?J
t:% receiv with	aOPOP?
t:% skonto bis	LD?GE[
t:. # #	#>aH@e
t:. # %	OX^J:C
t:. # .	GaH?XD
t:. # :	R@9I9_
t:. # del	4[3JAa
t:. # for	LD@I?^
t:. # h	DMDKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]F@N@L
t:. # shall	1XJMJk
t:. # toward	/F>NXa
t:. # up	fMFNH;
t:. # {x}	-^8KAm
t:. # ¤	cZO81?
t:. # ⏎	X;RL(X
t:. . .	aCVMJ@
t:. : #	<JJMLh
t:. a .	;@[D@S
t:. ab dem	J@;IGj
t:. bitte überweisen	jBHH<<
t:. box #	GJ>JIe
t:. can you	^NaH96
t:. cerrado el	JICLAc
t:. chf #	F<;GBh
t:. could you	eK:AMA
t:. das geld	R?C=GZ
t:. date amount	b8JNKC
t:. de eerste	XWSA3I
t:. de huur	[ZUJI7
t:. de nota	@ILNGg
t:. de wit	UDaLLG
t:. deposit of	_OOPP@
t:. die übrigen	FLFKaB
t:. el próximo	AgHHH6
t:. el último	:a=X@K
t:. er ist	a7>E=X
t:. et mme	9?ZK>V
t:. i'm away	EMCMGd
t:. if it	TM:EOR
t:. if this	SJV?LO
t:. if we	FG]ZW=
t:. if you'd	BNFaO=
t:. il se	H]_JH6
t:. il suo	CLfCa1
t:. it is	JJXI7N
t:. it runs	CLiLL;
t:. it should	>MIMBd
t:. it was	BMbMEF
t:. it will	8BTICT
t:. it'll be	-c>KWG
t:. kun je	FKEIa?
t:. la próxima	<cHJ_0
t:. last day	fLXID6
t:. m .	LL:M?i
t:. maak het	fIEHC>
t:. me li	[KDG[9
t:. merci de	iJACH8
t:. möchten sie	IN@a>J
t:. next meet	>JLL3n
t:. no .	9JaMHE
t:. og link	CI>J]S
t:. og recht	HJGL:j
t:. opzeggen kan	ILVS=?
t:. p .	FG5JDs
t:. pay at	eNMMH8
t:. pay by	bIGGS-
t:. please pay	kIfKG&
t:. post detail	JMKOIa
t:. pringle born	LMCNNb
t:. r .	BJDNCd
t:. rata importo	iCMOO9
t:. rate #	y)9JJ-
t:. s .	KO;NIh
t:. scadenza :	q;3KI3
t:. se non	eD6RS8
t:. se preferisce	I?WYDF
t:. si no	dHMUS%
t:. sie haben	.J6]7e
t:. sie können	SL=9WW
t:. sie müssen	?a?EFU
t:. t .	;C>LaJ
t:. tell us	ELG2p9
t:. termine ⏎	DLHLbB
t:. the charge	[I@IDN
t:. the current	JNmMI2
t:. the first	*^CKD]
t:. the insurer	7GdMKD
t:. the last	GDbEZ>
t:. the new	6acL=B
t:. the next	GZ4I,c
t:. the other	bJ?I=F
t:. the ¤	JVBJ9Z
t:. there is	_M;MJS
t:. to avoid	5L>^>l
t:. tu peux	fLDE@?
t:. u kunt	QJc0DK
t:. unles you	?MGXZG
t:. use it	AHaK;K
t:. vencimiento :	P<bI9F
t:. vous pouvez	:IWWS1
t:. we don't	bAKMKC
t:. we have	W;YCa5
t:. we hebben	ABIKDf
t:. we must	]M>a:;
t:. we need	GIDbR7
t:. we will	M5GE@i
t:. wir bitten	^JGGX9
t:. wir buchen	3aHJII
t:. wir würden	EGLKKa
t:. wir zahlen	@FLMMc
t:. wir ziehen	UVJKH:
t:. wir überweisen	-ALLHs
t:. would you	fOEM?:
t:. y el	?HAIfB
t:. you are	RLQB?U
t:. you have	PIVf<9
t:. you may	5L[B:e
t:. you must	2Kp1I7
t:. you need	WK9HKP
t:. you owe	aNGNB@
t:. you will	4ETKAe
t:. you'll have	4LVJ?h
t:. your is	:HeNCH
t:. your next	@?>INe
t:. your policy	LOdNM:
t:. {x} #	:FgLM>
t:. {x} ⏎	Mai<58
t:. ¤ #	uX8>94
t:. überweisen sie	aNMJAK
t:. ⏎ #	XMUCW@
t:. ⏎ a	=HBK=n
t:. ⏎ am	+V'=Ua
t:. ⏎ art	EH0HaM
t:. ⏎ bitte	BJ49q)
t:. ⏎ c	RHCK=^
t:. ⏎ call	EM>J?i
t:. ⏎ can	QOBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B8>[^
t:. ⏎ dal	IGCJAf
t:. ⏎ das	T<3>9h
t:. ⏎ date	Q<LU&^
t:. ⏎ dated	AJJNCi
t:. ⏎ de	KCa<PI
t:. ⏎ deposit	aLON>F
t:. ⏎ die	AO[96^
t:. ⏎ due	L<CM&j
t:. ⏎ el	G)TRWQ
t:. ⏎ en	aFCE;V
t:. ⏎ exam	]KEN=K
t:. ⏎ fait	;D5FRa
t:. ⏎ fecha	]HHL>P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKe
t:. ⏎ first	O,:GXW
t:. ⏎ free	KLQK<V
t:. ⏎ from	8D?NJt
t:. ⏎ half	8JGNAm
t:. ⏎ he	LM?>YU
t:. ⏎ het	=8LC4k
t:. ⏎ i	Z?5H<S
t:. ⏎ if	eC@US9
t:. ⏎ ihr	9EnG8:
t:. ⏎ ihre	8OZDGU
t:. ⏎ il	V8VOJL
t:. ⏎ in	VF=I5^
t:. ⏎ je	IDeE;L
t:. ⏎ kindly	aOGI[6
t:. ⏎ l'assemblea	HIGJh8
t:. ⏎ la	1IM2@o
t:. ⏎ las	FH@JNa
t:. ⏎ last	8G3YUa
t:. ⏎ le	U5G;SW
t:. ⏎ les	D@?D9n
t:. ⏎ letzter	VHRX?E
t:. ⏎ mail	GJ<GBi
t:. ⏎ new	=GHOCk
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	=L@H;p
t:. ⏎ nos	>F9B6p
t:. ⏎ nous	P]:B6Y
t:. ⏎ office	<L@J7r
t:. ⏎ on	Cc[<5@
t:. ⏎ op	:<3FiE
t:. ⏎ order	?IDMDi
t:. ⏎ pay	iD=JDC
t:. ⏎ payment	@KJNKc
t:. ⏎ prochain	LLLOb@
t:. ⏎ se	N=1XYC
t:. ⏎ send	dMDIV/
t:. ⏎ si	0>@[fC
t:. ⏎ sie	PBBF@^
t:. ⏎ sign	@L=I8n
t:. ⏎ su	Y:tH='
t:. ⏎ tell	KNK=fB
t:. ⏎ the	iR6B;O
t:. ⏎ this	aFUK<D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=ag0
t:. ⏎ tu	WOaF@,
t:. ⏎ unles	kLCEG;
t:. ⏎ uw	^AX=?C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NGe
t:. ⏎ votre	0ZaCTD
t:. ⏎ we	__*=S?
t:. ⏎ we'll	Hd;KUE
t:. ⏎ we're	;ICM?j
t:. ⏎ wij	W_Q@/F
t:. ⏎ wir	YI5DMP
t:. ⏎ you	WF"7X_
t:. ⏎ your	=GJHHe
t:. ⏎ {x}	5>SK@_
t:. ⏎ ¤	A.CG5o
t:. ⏎ à	]GTH:Q
t:. ⏎ übrigen	CHDM=h
t:: # #	H/;F+s
t:: # %	O@RE:T
t:: # .	R=f>EF
t:: # :	8H@IHm
t:: # a	9FXC2^
t:: # am	HGfIQ<
t:: # days	U?UFV@
t:: # días	BIjLI6
t:: # eur	^V7A0H
t:: # euro	[aXM*3
t:: # h	FKjN<8
t:: # hrs	?FTIaM
t:: # monate	??=]A_
t:: # month	YCFE9Z
t:: # on	M;ZG<L
t:: # p	BANa7G
t:: # pm	5@XWNO
t:: # to	RO?OL_
t:: # uhr	EK8L4s
t:: # year	5EkHB<
t:: # ¤	Y]O>/G
t:: # ⏎	M+P7H]
t:: a #	aI9NGR
t:: adèle rochat	BJJMGc
t:: avant le	TI5EcC
t:: c #	?L<NHp
t:: chf #	R]TF@=
t:: dal {x}	aBUFd3
t:: de #	?E=N>h
t:: del {x}	eDeH92
t:: du {x}	8QpI96
t:: f #	GLIOaA
t:: fam .	<JkLE8
t:: from #	CAcNLB
t:: from {x}	NOgON9
t:: h .	@F9O?m
t:: hasta el	QE<ba6
t:: invoice #	?NOOLb
t:: j .	ILCNMb
t:: m .	5=CGS_
t:: t .	FI;NCk
t:: we will	8jCMH;
t:: {x} #	M<]AEL
t:: {x} .	2@NRIb
t:: {x} a	^F@H?R
t:: {x} bis	6AcM9H
t:: {x} date	kIOL?:
t:: {x} t	JM2KCp
t:: {x} to	0HVH9U
t:: {x} {x}	AK"[Ds
t:: {x} ¤	T7=T_I
t:: {x} ⏎	aCDXEK
t:: ¤ #	V^KD6H
t:: ⏎ #	d^6G79
t:: ⏎ el	Y6VBSG
t:: ⏎ en	XD@I2b
t:: ⏎ la	A?HIM]
t:: ⏎ le	J>8CAb
t:: ⏎ su	@@eG8L
t:: ⏎ vóór	gGIJ>=
t:: ⏎ {x}	oa?D?.
t:: ⏎ ¤	ka9IF'
t:? dan moet	ANDS0a
t:? laat het	DKUUN<
t:a # :	HL@MHc
t:a # euro	4_>Da?
t:a # h	IMIOHa
t:a # zone	FNHOFe
t:a # {x}	V<jJA0
t:a # ¤	1VOHAZ
t:a # ⏎	;@6E:s
t:a . {x}	AKkNH6
t:a . ⏎	2:[A6V
t:a c #	HE_K:L
t:a check by	gLABA9
t:a cheque for	7JMMBk
t:a copy of	>N>Mj:
t:a fine of	gOCID=
t:a las #	=IKEO]
t:a m .	9CcA];
t:a month .	CEXM;Z
t:a month ⏎	-=a]EV
t:a más tardar	Z<1ZII
t:a new one	XD4aSG
t:a pagar #	YW?NJ>
t:a pagar en	iGMLN9
t:a pagar ¤	Q]@LK2
t:a partir del	>EQD<a
t:a partire dal	HHH[?W
t:a percibir #	DGHNKa
t:a rata #	LaFL?B
t:a second payment	eKOOO:
t:a week ⏎	8H=I?m
t:a year .	;DGSK^
t:a {x} #	Z<gJK)
t:a ¤ #	XH:C7X
t:aan m .	0GMNNo
t:ab # ¤	H@>FFb
t:ab . ⏎	aO3F8[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	?Da=8T
t:abc # {x}	=EeKH>
t:abgabeart zeitraum betrag	@H=MEm
t:abo läuft bis	ILYWI@
t:abonado : #	?L^LKG
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	DADNJg
t:abrechnungszeitraum {x} bis	EKBKKb
t:abschlag # ¤	L7EMM]
t:academic year #	XD>ILL
t:account # #	9:=MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@LA"
t:account ending #	@^:MCX
t:account for #	eLNOKA
t:account for the	Y=?MKV
t:account number :	?OLOLf
t:account on {x}	J2GLKi
t:account statement ⏎	CI7LBt
t:account up to	cL@KCL
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	PU>KDQ
t:addebito in conto	<PVIGV
t:addebito {x} ⏎	@VU?@S
t:added to your	ZG=K?P
t:addres : #	aI6L>W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	ANINAh
t:agenda : ⏎	KKFKbB
t:agm on {x}	<LAJZT
t:agreement come to	MOgNM9
t:agreement is made	HL<LIf
t:agreement sign :	KNCNGa
t:agreement you sign	NH@NL[
t:agreement ⏎ this	LM@MLa
t:al più tardi	I<;ZYH
t:al vier jaar	KKHJEc
t:al {x} .	^:6MVL
t:al {x} :	CJDNLc
t:al {x} ⏎	OGGH3_
t:alle ore #	KLmKH8
t:alle sech monate	DM:H>h
t:also bis zum	[M]SD7
t:altri # mesi	FRXF=S
t:alumno : hugo	<DINKh
t:am . ⏎	?L9NZa
t:am : {x}	3<II3e
t:am to #	AM@N^I
t:am {x} #	W8]E<E
t:am {x} .	*=H;Xa
t:am {x} und	d?OB7I
t:am {x} ⏎	U1j:B<
t:amende minorée #	gMHMO;
t:amount : ¤	H6[W?Q
t:amount due #	9GIN=i
t:amount due :	@ODK,f
t:amount due ¤	s3GKW-
t:amount rs #	BLEMIb
t:amount statu ⏎	V@IKIN
t:amount to pay	rBKOM.
t:amount will be	5aKNKW
t:amount ¤ #	UATB;R
t:amount ⏎ #	][AJF;
t:an end on	7J]IEL
t:ancora fino al	<J^?UC
t:and come to	NOjNN7
t:and cost ¤	:MJWHe
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	aIaLI<
t:and no later	hLX?>0
t:and reopen on	CMDMbE
t:and send it	<NGLh?
t:and should be	TK7J7g
t:and the other	aJCM?N
t:and will be	5U2MDr
t:and {x} .	FB>CGe
t:and {x} ⏎	?K?L?i
t:and ¤ #	^aMI>9
t:anno in corso	HNgMK;
t:annual general meet	;H@KYQ
t:annual meet :	HMKM;e
t:annual statement ⏎	GIBMJe
t:annuelle : #	=Z[LLI
t:annuo ¤ #	?d9JMT
t:ante de que	dI=^E7
t:ante del {x}	FPb9a:
t:anterior ¤ #	Q?DONW
t:anual # ¤	6TgTD7
t:appel de fond	IMEOMb
t:appointment is on	KMFEj7
t:approv ¤ #	5HDNIj
t:approvato in assemblea	gCJNF:
t:apt # ⏎	EK=NDe
t:are # days	cLGNAB
t:are due on	UFGN^4
t:are enclos .	dEFMM>
t:are requir to	aHaCB7
t:are to be	:M@GZb
t:are up on	QMoNG.
t:are ¤ #	ZFBF:R
t:arriv on {x}	6GWFB_
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;A]=:Q
t:art . #	2SJXXK
t:as follow :	jWHMJ1
t:as you asked	_>9HBZ
t:ask for a	GJ<EaL
t:ask for the	cJHL;D
t:ask us to	=NGKdD
t:ask you to	WNaKI2
t:asked for by	BNILAc
t:at # #	0IY_BL
t:at # %	dHOKED
t:at # .	6G2=?w
t:at # :	WG]?Q6
t:at # am	aJOK1M
t:at # on	7H<N:n
t:at any branch	eLENJ<
t:at midnight on	1J]HIK
t:at no charge	?KFIYW
t:at noon on	^IXH9C
t:at the agm	=NJNKh
t:at the corn	CNJOGb
t:at the desk	EDNP2d
t:at the first	ZJDM;N
t:at the latest	dIBJ6H
t:at the office	MK>DYP
t:at your request	>F@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	>AU?=X
t:au lieu de	>dDIHE
t:au plus tard	R>BSOP
t:au {x} .	<UUIc>
t:au {x} ⏎	-[5J,n
t:auf # ¤	iBDUL3
t:auf ihr konto	7BBKHi
t:auf unserem konto	t7AIF1
t:aura lieu le	CbEJX>
t:aus . ⏎	?FBA]a
t:ausgestellt am :	GN:N>m
t:autolettura : dal	GH7Ig@
t:avant le {x}	BXID2b
t:avere ⏎ {x}	IJHMJa
t:avis de contravention	=NKMFi
t:avise ante del	=L@Jc?
t:años . ⏎	@?LG[K
t:b # #	[EBJ@S
t:b # .	Ad@Ia1
t:b # ⏎	?A6I>k
t:b : #	PGGL>U
t:b a #	IGELHb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	6GBMMc
t:back . ⏎	FL>KTZ
t:back on your	LB>J9a
t:back on {x}	ALGNDf
t:back to the	>IVJTN
t:back to us	8N@@[R
t:back to you	4KBKAo
t:back to your	6FUMD^
t:bakker omschrijv vervaldatum	<LLOMe
t:balance # ⏎	ED,JDt
t:balance : ¤	[:TI:M
t:balance due ¤	P9KL>T
t:balance ¤ #	A-ZFNa
t:bank account by	<KDK>j
t:bank on or	aFDLJM
t:bank said no	fFIMF;
t:bank will be	b;9Ib4
t:bar bezahlt am	FMHNKa
t:based on your	cK6NI]
t:basta una telefonata	D?ZWCC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9F
t:be at the	:JANV]
t:be back on	FLFOAf
t:be charg on	@a?LKG
t:be charg to	IbTG@>
t:be clos for	>L3MDp
t:be collect from	GGIOEe
t:be collect on	:eAMIB
t:be credit to	aE@L=P
t:be debit on	QN6KFZ
t:be done by	LM4G[S
t:be finish by	9M.M;s
t:be grateful to	dOKMF<
t:be hand in	QMAFf2
t:be here by	ZNGN>U
t:be in by	OK9F9_
t:be in our	iH>W6=
t:be in the	[H=GNM
t:be in your	7;OF1m
t:be lodg by	CKELh7
t:be out of	9FPJOa
t:be paid by	HHHIAa
t:be paid in	oKENK2
t:be paid no	aNKJI@
t:be paid on	hE-JHE
t:be post to	<LZJ5X
t:be receiv by	fMDCO6
t:be return to	;IGMId
t:be shut on	CMEONd
t:be shut to	FNBOIb
t:be taken on	ZaCMC?
t:be used until	GNmLC3
t:be with the	?K?CZS
t:be with us	WH0bIB
t:be with you	.H8HFt
t:bedrag van ¤	_0KNMP
t:bedrag ¤ #	5g<GIP
t:bedrag ⏎ #	d;FNHA
t:before it ends	DObAFG
t:before we close	PM?^S=
t:before {x} .	.FLJ@o
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI>U
t:begin : {x}	@KJI@a
t:begin on :	AK5KiC
t:begin on {x}	IM_GZ<
t:begin {x} ⏎	LMkL>9
t:beginn : {x}	6F=F>h
t:beginn {x} #	DLjL:7
t:beginn {x} ⏎	9?OI>W
t:behandlungen vom {x}	HJEONd
t:bei lieferung am	eHHOL<
t:bei zahlung bis	jNMNM2
t:beitrag für den	aKGMLD
t:beitrag von #	X<@ZLR
t:beitragsnummer # #	<JJNIg
t:beitragsrechnung zur kraftfahrtversicherung	eCDIDC
t:beste klant ⏎	D?ILDh
t:beste ouder ⏎	@HBJq0
t:bestellen sie bis	<G=:_Q
t:betaalt in twee	j@HJ>;
t:betalen # eur	F8GMJa
t:betalen : ¤	c=GLJD
t:betalen bedrag ⏎	hAMNM:
t:betalen in drie	aDFNLD
t:betalen voor {x}	9E=M=k
t:betrag # eur	^WLML5
t:betrag # ¤	2gGE>a
t:betrag : #	^>CMKL
t:betrag nicht bis	XBE@FQ
t:betrag statu ⏎	hCLMM:
t:betrag wird am	2ULMMR
t:beträge von ihrem	CfIKK8
t:between # and	DKDOBh
t:between {x} and	<FJJT[
t:bill date :	VG3JC_
t:bill date {x}	cI>LAD
t:bill is ready	=aHNAU
t:bill no .	/KBNL{
t:bill period :	CL8MLm
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G2FaN
t:bis zum {x}	R:M;VL
t:bis {x} ⏎	9VJR?Y
t:bitte begleichen sie	hNKLG:
t:bitte bis zum	RE8Yb6
t:bitte bis {x}	WH>Z:W
t:bitte überweisen sie	t?FG79
t:bitten um ausgleich	YHJH@T
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTE
t:book . ⏎	aKLM;H
t:book by midnight	GMANBe
t:book for {x}	]LFO[;
t:born : {x}	KNFNCc
t:born {x} ⏎	>F5JYX
t:bought {x} ⏎	=HcG>E
t:bring it on	:KFMaQ
t:brought forward #	BFKLGd
t:buchen ihn ab	;bIMLD
t:buchen wir am	ZTCHJ4
t:bulletin de paie	HMGOKb
t:by # am	4HSGe?
t:by # pm	XF/YZ=
t:by bank transfer	=JDMEf
t:by card on	HM=NOe
t:by card ¤	gFINJ@
t:by card ⏎	<JfNN<
t:by close of	]I5HFO
t:by direct debit	#bNH:V
t:by you on	pIFMD2
t:by your bank	BFFNJg
t:by {x} .	"FR<Ps
t:by {x} ;	SKDN5a
t:by {x} and	YE7GTM
t:by {x} please	<HBMU^
t:by {x} your	=I8AIp
t:by {x} {x}	^J=K@L
t:by {x} ¤	iJIMI=
t:by {x} ⏎	6;L?Lh
t:by ¤ #	AEGOFe
t:c # #	[B+KAP
t:c # iv	DKIMLa
t:c # ⏎	FI?MAl
t:c ⏎ period	JOCNOb
t:c ⏎ your	JGRNd3
t:cad account :	DHKMNa
t:caduff geb .	LMCMMa
t:call us by	:MHR^<
t:came in on	4J[LFZ
t:camp cost ¤	_OOPP@
t:can be collect	?GJN>f
t:can be seen	DMGMBb
t:can be used	.F]E5Y
t:can you get	aNHKDD
t:can't make it	ZOC?W;
t:capital work ¤	X?IKBO
t:card automatically .	bAKMKC
t:card on file	Vf9UB,
t:card on {x}	?UNa6U
t:card will be	bV=LK:
t:card you paid	@M=LFf
t:card ¤ #	Q:UG>U
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7S[a>E
t:cargo abono saldo	CC?LLh
t:cargo en cuenta	U]HLL5
t:carol by candlelight	CMBF<g
t:carte de stationnement	MMkLK3
t:cash or card	II>I<b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZH
t:certificate for your	IMaMJ?
t:certificate number #	MN?NMb
t:certify that the	?IWMHZ
t:cette somme avant	gLFHE>
t:cette somme pour	bMMLLA
t:chang our term	EMANKe
t:charg to your	8VUGAR
t:charg ¤ #	Gk?_;&
t:charge # ¤	dKMLN?
t:charge . ⏎	=K9KEl
t:charge card automatically	bAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>FHW
t:charge of ¤	O=IMKZ
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP7
t:check out room	AFAM9i
t:check will be	9HCEAk
t:check ¤ #	@JKNNa
t:cheque no .	BNHNKe
t:chez vous le	?@Z?RO
t:chf # #	[RZF;D
t:chf # each	bMOOO>
t:chf # ⏎	if=<%7
t:chèque n #	;KOPOg
t:cimitero chiude alle	BL?KBf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LWV
t:cliente # #	JNIONa
t:cliente ⏎ la	LMaOKE
t:clos : #	DMJOAj
t:clos from {x}	GN>MDm
t:clos on {x}	?NDMa[
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MN=OJe
t:co # #	P@aI>A
t:code # l	ENIONa
t:collect it by	9GEMaZ
t:collect ¤ #	UZALK>
t:collecte des sapin	INLN>e
t:come in on	;K?NBk
t:come off the	8FiF@C
t:come off your	ab7E<?
t:come out of	S[;NJC
t:come out on	[?HL?L
t:come to a	<JZK>O
t:come to an	=ISJDU
t:come to its	6HbG:J
t:come to ¤	]HIM?J
t:comme suit :	CBHNId
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DKaCFB
t:como muy tarde	N:PY7M
t:compte de l'élève	BJJMGc
t:compte de la	_?CIDH
t:compter du {x}	GKaKGD
t:con # días	GIBaBP
t:concepto cargo abono	CC?LLh
t:confirm that the	=NKNEb
t:consegna cialde :	KKFMCd
t:conto entro il	5<DB6o
t:contract eindigt op	MLfUI5
t:contract end date	@JaHLA
t:contract price ¤	eB>GM@
t:contrat # #	IF;LAo
t:contrato de arrendamiento	KMaLJF
t:contratto scade il	NMcML@
t:copia di cortesia	CKEOLe
t:corso dal {x}	HJfII=
t:cost ¤ #	TSEW8N
t:could i have	fONNE:
t:council tax #	nHCMN7
t:council tax ⏎	eJLOO=
t:cover : from	LM5ONn
t:cover : {x}	KM?MLb
t:cover start :	KL6NJl
t:cover start {x}	MOdOO<
t:cover will stop	?NCNOa
t:credit to your	>EHNIe
t:crouch {x} mrs	KLBOMb
t:crown court on	INCNaC
t:crédit ⏎ {x}	ILKNJa
t:cs # date	ALGNKd
t:cs # ⏎	CKFM@h
t:cualquier entidad colaboradora	ICIIGa
t:cuenta # #	9@DLJp
t:cuenta ante del	O?KJ?a
t:cuenta de ahorro	ADDHDg
t:cuenta de la	_ZHKD<
t:cuenta ⏎ desde	FLAILd
t:cuota # de	a4ELKK
t:cuota # ¤	/>WTJh
t:current account statement	EKFNFg
t:current month :	AHFMMe
t:customer # #	AKLOOf
t:customer name :	NOAONa
t:customer no .	_L?OKJ
t:d # ⏎	<EHK@c
t:d . pringle	LMCNNb
t:d d .	<MHNLg
t:d o b	FM5LJm
t:d'ici le {x}	BJWL;]
t:da pagare #	S77ICZ
t:da pagare entro	s=HI[*
t:da versare entro	EEIJBb
t:dal {x} .	GNRf4G
t:dal {x} al	F<TGLS
t:dal {x} ⏎	*6a3RM
t:dan moet uw	ANDT/[
t:dank für ihre	SKBCe<
t:dans la boîte	cNKJU;
t:dare avere ⏎	IJHMJa
t:das geld bis	HLHEaK
t:das geld ist	7GEJEj
t:das geld nicht	TCU<EU
t:das wasser wird	EHAKAh
t:dat kan tot	]J;RO7
t:dat niet ?	MOEe<K
t:data di emissione	EB@MGf
t:data di scadenza	2RiHI>
t:data valuta descrizione	GDHKHd
t:date : {x}	C>WD:Y
t:date amount ⏎	rcGMC%
t:date d'envoi :	JNHOHa
t:date de la	HMGOLa
t:date de prélèvement	*vJLM.
t:date description charg	ACMLLf
t:date detail out	EJINKc
t:date due :	pMIMD0
t:date due date	UFAJ>P
t:date expiry date	VA?JDP
t:date flat garage	c?MOGA
t:date for payment	nDFMH5
t:date for the	QLFLa@
t:date item amount	BAIL@c
t:date libellé débit	EGKMIe
t:date limite de	V@6^IK
t:date next payment	VA?JDP
t:date of birth	HL@MHq
t:date of commencement	EN1NJq
t:date of expiry	9FmIH7
t:date of inspection	MOEOMa
t:date of issue	aD5FBX
t:date of maturity	9LXLHQ
t:date of registration	?M4MLr
t:date of service	AK@NKr
t:date of this	2HaAAN
t:date on the	SJBa?G
t:date ref detail	DIJOKc
t:date s :	:HZKDM
t:date tuition other	aKONKB
t:date valeur opération	EEIKHe
t:date without fine	aNHNHD
t:date {x} due	nLJNK3
t:date {x} {x}	YD>MIT
t:date {x} ⏎	J3KEPa
t:date ⏎ {x}	uDYKB%
t:dated as of	KMCMLd
t:dated due amount	3JMONn
t:dated {x} .	UL<LDb
t:datum splatnosti :	YHBG@L
t:datum vystavení :	hKEJB9
t:datum {x} ⏎	SCYE8K
t:day . ⏎	UI9JOT
t:day for payment	GE>K=a
t:day new day	DIHK;l
t:day with us	9JWG5[
t:day work :	GM4KEm
t:day {x} ⏎	6HDH1g
t:days . ⏎	SHaIFB
t:days of grace	cLGIH7
t:de # %	MJ3KIa
t:de # a	VE4J9i
t:de # euro	=?DMGi
t:de # h	FKCL@h
t:de # mois	DDfBDC
t:de # personn	X@CMGR
t:de # ¤	ZN@J?P
t:de # ⏎	YADL<V
t:de chf #	d?;FCB
t:de emisión :	FKIMHc
t:de facturación :	EN>NLe
t:de février :	R^6L7K
t:de l'élève :	BJJMGc
t:de la comunidad	aTFH<F
t:de la cuenta	FLAILd
t:de la facture	BHENLf
t:de la ley	FF:DAm
t:de nacht van	LJGMCf
t:de no hacerlo	BG^J@J
t:de nota van	EMMNIb
t:de pago :	ac9GB>
t:de pago {x}	.KJKNs
t:de paie ⏎	LBGOGg
t:de paiement :	RT6EaH
t:de plein droit	<FfB@B
t:de su cuenta	=aELZ?
t:de un año	JLeGIA
t:de validité :	EKbJHB
t:de votre compte	4rCJH/
t:de votre contrat	[DVV@C
t:de votre part	NHOaa/
t:de week van	FJEL<d
t:de ¤ #	ZKZ9.J
t:dear customer your	;GZOJM
t:dear member ⏎	@JZMLS
t:dear tenant ⏎	sIJMB-
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=B^IBW
t:deduct from your	XjFNH2
t:del # %	lICLI9
t:del # al	SD(?YT
t:del puerto ⏎	aIXV?4
t:del {x} .	RRN=RN
t:del {x} al	_?PC*Q
t:del {x} e	CMDNJf
t:del {x} hasta	GNjKI7
t:del {x} ⏎	K9J@G^
t:delen : ⏎	n>IJ>6
t:den betrag am	:ZHLIU
t:den betrag von	LbLMN;
t:den eingang ihrer	IM@ILd
t:den ferien geht	HK@JHc
t:den zeitraum vom	aKGMLD
t:deposit ¤ #	m>DL?;
t:der betrag wird	.[JMKN
t:der vertrag läuft	JHdEGB
t:dernier jour pour	E[:^R<
t:derrama # #	_a8MH1
t:derrama para el	jCJGG7
t:des tilleul ⏎	DJKLaE
t:des troi vallé	HKEMJb
t:des {x} et	EMJNIc
t:description charge ins	ANNONa
t:descrizione dare avere	GDHKHd
t:desde el {x}	Q7e>JE
t:desde {x} ⏎	?BX<CR
t:detail debit credit	CHINKf
t:detail out in	DIIMKe
t:di # euro	^/LB/P
t:di # mesi	EES<Ba
t:di # ¤	YV<D_/
t:di {x} #	=JCMh<
t:di ¤ #	[M4>0Y
t:die # ¤	NeBEBE
t:die beträge von	CfIKK8
t:die zweite halbzeit	FLFKaB
t:die übrigen termine	FLFKaB
t:direct debit .	>W>K?a
t:direct debit :	?VKKGT
t:direct debit of	;NHNLc
t:direct debit on	5WJK?Y
t:dit bedrag vóór	EBCFaW
t:dividend of #	=MKNHa
t:divieto di sosta	LMIN>f
t:do not have	6M>GDj
t:do not want	HOKf<F
t:do {x} ⏎	HLJNKa
t:dob {x} ⏎	=BNI6h
t:doc no .	DMGOLb
t:doit nous parvenir	SH:[UE
t:domain renewal invoice	hCNLO:
t:don't charge card	bAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DKJOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI>
t:drie keer ¤	h>DMJ;
t:du # au	<F9HaK
t:du {x} #	SF3GGX
t:du {x} .	EOA=Hd
t:du {x} :	IABK:a
t:du {x} au	?GVG1a
t:du {x} ⏎	;2r:D<
t:dublin # :	INEM3m
t:due # ⏎	=GFK7g
t:due : #	TEBLa5
t:due : ¤	8P?L3l
t:due amount ⏎	S2CIFT
t:due by {x}	ELCNKa
t:due date :	_2)Eb9
t:due date amount	x4KLI.
t:due date flat	c?MOGA
t:due date of	6LDK@m
t:due date tuition	aKONKB
t:due date {x}	"<7GV~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZACO
t:due in your	5DHN<n
t:due on :	iJAN@:
t:due on the	kHLON7
t:due on {x}	^JIN^=
t:due to be	=M6M9p
t:due to you	0B<J9u
t:due {x} .	5D?NDo
t:due {x} :	kOOPO5
t:due {x} paid	=MOOOd
t:due {x} {x}	>HHMLc
t:due {x} ⏎	P?-H_R
t:due ⏎ {x}	vACKF*
t:dura hasta el	AMa@<M
t:duración . el	A=VIDT
t:débit crédit ⏎	CHHMHf
t:délai de paiement	T?BGaF
t:délivré le {x}	FKeLG>
t:día de pago	cJKKN=
t:dû # ¤	r<>JK.
t:e # #	aG?NGE
t:e f .	NIVL?O
t:e termina il	KNbMHD
t:e trimestre #	ZW=MHE
t:each . ⏎	fNHLI:
t:each on these	fEKOL=
t:each payable by	bMOOO>
t:een jaar verlengd	KNAb@C
t:eens met de	:K=<i=
t:effective date :	:HOIE]
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	AIWL:[
t:ein sepa lastschriftmandat	EHMKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF8
t:eingang ihrer kündigung	NN@ILc
t:el # y	Y;>K>Y
t:el banco el	BeAJFB
t:el importe ante	YLHD>N
t:el recibo de	IGDGBa
t:el tejado sr	bGLLL?
t:el {x} .	QR=GaI
t:el {x} ;	T]99XI
t:el {x} el	;CGMGh
t:el {x} hasta	:LT;DZ
t:el {x} y	CaT<;N
t:el {x} ⏎	J7N2UW
t:emessa il scaduta	>HKONf
t:emisión {x} ⏎	gF5LIA
t:emitida {x} ⏎	^J>FDN
t:en cour jusqu'au	MMrFH.
t:en cualquier entidad	ICIIGa
t:en la app	ZG9d3E
t:en la calle	FM?K?g
t:en la cuenta	a_2:,F
t:en la junta	;GCJ_N
t:en met {x}	;;6a9o
t:en recepción o	OGBZ;V
t:en su cuenta	LXO>3T
t:en tres pago	[TMOK9
t:en troi fois	_2EKEK
t:en une fois	X^FK?D
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCJAn
t:end date :	>JWHIO
t:end of its	GNaNOE
t:end of the	WIB_<M
t:end on {x}	8LeRC=
t:ending # on	aR5KGG
t:ending # will	DaRNND
t:ending # ⏎	=cYMD=
t:ending in #	EbAHLG
t:ends on {x}	^A<QDN
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;IKKGc
t:entre el #	Y;>K>Y
t:entre el {x}	CFCODh
t:entre le {x}	?==JaR
t:entro il {x}	P5*<Kd
t:er bijna op	@;aF>P
t:er ist fällig	e8HMIC
t:er pago #	H]OOP7
t:er versement #	K@LNOX
t:ersten neuen abschlag	KbMKH?
t:erteilen . wir	EGLKKa
t:erteilt . bitte	h<JKC=
t:es de #	YJ@]FB
t:es el {x}	XF@Ha?
t:es sind zu	aNOPP?
t:escrito hasta el	GJ;RaI
t:est garanti jusqu'au	GG<L?i
t:est valable jusqu'au	DLoIW-
t:estimat tax ⏎	lEOOM6
t:estratto conto al	JGHLKb
t:et main d'œuvre	ADnE83
t:eur # by	iKDMEB
t:eur # ⏎	hT=C96
t:eur . ⏎	SS@XCH
t:eur ⏎ due	bIMNC;
t:eur ⏎ zahlbar	H@IKJZ
t:eur ⏎ échéance	[X6KK6
t:euro # .	nE7D?:
t:euro # ⏎	y8-E>.
t:euro . ⏎	RCO=DW
t:exces ¤ #	=IaNOU
t:exigible le montant	eJLLM;
t:expedición {x} ⏎	;CjI=8
t:expiration date :	@FMIEW
t:expiry date next	VA?JDP
t:f # #	C=RI<a
t:f # ⏎	AL?OMj
t:f . rozeboom	HLDNBi
t:f . ⏎	_I?LJF
t:factura # #	CILNKb
t:factura n #	AHGNMf
t:facture # #	<IJMLk
t:facture de #	aZMNM:
t:facture de régularisation	HIFNKd
t:facture du {x}	WD<JF^
t:facture vers le	IGLMHc
t:facture ⏎ échéance	kB:NM4
t:factuur # #	K6:KGg
t:factuur # datum	@LEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	T>SGCO
t:factuurnr . #	<M@OLh
t:faktura # ⏎	i?ELG9
t:faktura ⏎ datum	'JGIDy
t:fall due on	eE3I:E
t:fall to be	hNWMJ4
t:fase # {x}	FLENIc
t:fattura # #	AEGNLk
t:fattura # del	TF7LH[
t:fattura n .	X?CNMT
t:fatura tarihi :	eA5E<A
t:fecha concepto cargo	CC?LLh
t:fecha de cargo	XNQF@H
t:fecha de compra	=GaLDM
t:fecha de emisión	bA3JBQ
t:fecha de nacimiento	ILBMHg
t:fecha de vencimiento	]3N=9L
t:fee for the	GbCNLE
t:fee letter of	aILNMB
t:fee of ¤	P=FLEX
t:fee ¤ #	;XUG=Y
t:fees ¤ #	RaGJH3
t:ferien geht es	HK@JHc
t:fermé du {x}	LL8NKj
t:festgesetzt # ¤	s@KMK-
t:fill in the	ENJMb>
t:fin de la	;B[B;P
t:fin de validité	HLgLL9
t:final balance ¤	T<EMJY
t:final date for	cIAJ[8
t:fine if paid	hMJON9
t:fine of rs	iLDNE:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	RJJY?N
t:fino al {x}	VW6A@X
t:first aid certificate	ELaL=G
t:first half ¤	X=NNKL
t:first installment ¤	eOPPO;
t:first of each	a:ENOR
t:first payment :	fFNOM<
t:first payment due	K<NOMZ
t:first payment on	eCOPN=
t:first time on	P]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	FMAMFc
t:flat # #	AM9NIl
t:flat garage total	c?MOGA
t:fois : ⏎	j>ILJ:
t:follow : ⏎	s@JNK1
t:for # #	dIbMI6
t:for # days	.HMJ?g
t:for # month	-:hL8Y
t:for # on	CMENaF
t:for # year	5H@G@l
t:for # ⏎	:K3J@p
t:for : callum	<HAMDk
t:for a fixed	JMkBG6
t:for a new	9L_D8U
t:for a year	4^ZZU.
t:for another year	9C0k3[
t:for good on	bELI=F
t:for it on	SaBMED
t:for jury service	KN>MWN
t:for one year	:KhJI=
t:for payment :	dDBLAA
t:for payment by	?MNOKb
t:for the first	PD8I[S
t:for the fridge	EMFLaB
t:for the moor	8LFKGi
t:for the new	>H?KaW
t:for the next	9_?aER
t:for the period	9JIIBb
t:for the price	AL3K@q
t:for the quarter	_J@HFH
t:for the spring	UJGMe6
t:for the winter	AN?NGe
t:for the year	a>AC3U
t:for this month	PK>KJZ
t:for three year	7HgDBG
t:for twelve month	MLaLIE
t:for two year	7GpJ=6
t:for you ?	EL=i:B
t:for you on	5I<LaX
t:for you to	ZI5LZL
t:for you until	aL^IV*
t:for your book	WJLMj9
t:for {x} and	bI@MM?
t:for {x} to	/H4MZa
t:for ¤ #	70"^Gq
t:forfaitaire # ¤	iLHJN:
t:forma de pago	Li:F?E
t:fr # #	5:BJAr
t:fr # tn	LMaMJC
t:fr . #	b_&>+B
t:frai de #	2I=IAs
t:frai médicaux #	<@aKHF
t:frau mag .	DH:LGj
t:frau ursina caduff	LMCMMa
t:free . ⏎	HM<MaS
t:free cancellation until	DG;4ZQ
t:free of charge	@FYDSL
t:fri {x} mon	GIIM6l
t:friday {x} .	9JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gLFNMG
t:friend of the	:AaLEL
t:from # :	9>bFNH
t:from # am	7J=MDj
t:from # pm	CK=MKa
t:from # to	;G:KhB
t:from to ⏎	EIbMC@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@IFK
t:from your account	Wa>JHB
t:from your bank	I^@QFE
t:from your card	cB4EEL
t:from {x} #	IMlK:7
t:from {x} .	gEBD?M
t:from {x} and	EKZJ?Q
t:from {x} so	bMXMD;
t:from {x} to	KBfEBD
t:from {x} until	:IJFTV
t:from {x} up	AMhLI;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OJC4s
t:fund ¤ #	cAELCA
t:fällig am :	B7^I1S
t:fällig am {x}	^5EMIO
t:fällig gewesen am	1AGNHp
t:fällig werden :	Q]6G83
t:fälligkeiten : ⏎	ehBMA'
t:für # ¤	9YAV9]
t:für das jahr	a<ABHI
t:g # #	>EaKFM
t:galette des rois	;IDIVX
t:garage total ⏎	c?MOGA
t:gas safety check	IL9N_K
t:geb . {x}	<AUI8_
t:geboren am {x}	KNCNEc
t:geboren {x} ⏎	IK<NMh
t:gebühr # ¤	a<IZDN
t:geht es am	HK@JHc
t:gekündigt wird .	;GZN7P
t:geld nicht bis	aM=AKN
t:geldig t m	BGP=8T
t:geldig tot en	JNCKIa
t:geldig van {x}	MNoKK3
t:gesloten op {x}	LNFNFb
t:get it to	[MDCS@
t:get one free	JN9NCg
t:gewesene folgebeitrag ist	?MKNI]
t:gezin bakker omschrijv	<LLOMe
t:gilt noch bis	HGeFDD
t:giorni . ⏎	INALFc
t:go out on	HD5M@f
t:goed om te	HIBBCf
t:goes back to	9HGMFh
t:goes off on	3i9KEC
t:goes out of	FhHMN4
t:goes out on	d8-LIH
t:good up to	>C[JCO
t:gst ¤ #	3WHNMc
t:guarantee on your	ELjNK6
t:guten tag frau	GKCKFb
t:guthaben # ¤	2>dFD[
t:guthaben von #	6KHKLk
t:gültig bis :	FJjKK=
t:gültig vom {x}	HLjIC8
t:h # #	]LdKI9
t:h # h	AL>NDn
t:h # ⏎	NE6@Ka
t:h . ⏎	CJXFd8
t:ha tempo fino	eDILDE
t:haben wir am	?E^GGP
t:haftpflichtversicherung wird der	/LMNMp
t:halbzeit . die	FLFKaB
t:half of the	aI@I4T
t:half price until	HMFM>_
t:half price ⏎	@MBIJb
t:half year from	MJ<ML^
t:half year to	_GYIC@
t:half yearly charge	@CHNMg
t:half yearly in	DKNNNa
t:halten wir uns	@FF?TX
t:hanno tempo fino	3L:G:m
t:has been cancell	CM>JMh
t:has been extend	GMeHG=
t:has been receiv	bMD[5@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI:a
t:has to be	lDAaa"
t:hasta el {x}	C7<8Za
t:hasta las #	:IpI=8
t:hasta {x} ⏎	N<UARK
t:hausratversicherung ⏎ beginn	JNaL<Q
t:have it by	OF-TJ_
t:have not receiv	>NMNJd
t:have the money	ONAC;]
t:have the ¤	pMJJD4
t:have this by	hMIKV>
t:have to be	RM_XO2
t:have to pay	UM:GCU
t:have your check	pNGK71
t:hear from you	)AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	FJGMKb
t:het bedrag van	a1KNMK
t:het ons weten	HK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MCQ
t:ho # #	GNeMJ>
t:hogar # #	F?DMNi
t:hoja de la	JJJL;i
t:hold it until	UG4JNY
t:hold the date	jMLON7
t:höhe von #	Q?FLHX
t:i # ¤	;<kFCC
t:i e .	W][IB4
t:ich bitte um	]MJIR>
t:id : #	GLEOKd
t:id : de	@E>N?d
t:if it is	aJMKBD
t:if it isn't	GKbA]=
t:if the money	jOEHC;
t:if this is	lLBDR2
t:if we don't	>HWQa:
t:if we have	eJHH;D
t:if we haven't	XKaA><
t:if you book	8LBG8p
t:if you can't	AND:j=
t:if you do	IJ>gDR
t:if you don't	ALMg6B
t:if you have	9L[=RX
t:if you haven't	:I=aMM
t:if you order	?M7E9o
t:if you sign	FNIJ>b
t:if you want	EL_^<>
t:if you'd like	YDQL];
t:if you'd rather	YNG_=@
t:if ¤ #	W@:A=X
t:ihn ab am	;bIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	^R?LI<
t:ihre anfrage vom	LNFNHb
t:ihrem konto ab	>bONOC
t:ihrem konto de	:cMNNG
t:ihrem konto ein	DeHKK9
t:ihrer haftpflichtversicherung wird	/LMNMp
t:il certificato medico	HJOI@Z
t:il cimitero chiude	BL?KBf
t:il contratto dura	MNeLN:
t:il contratto scade	NMcML@
t:il contratto è	KLg@F=
t:il importo ⏎	:FLOMi
t:il scaduta il	>HKONf
t:il suo abbonamento	FEbC=H
t:il tuo abbonamento	L@KDCa
t:il {x} .	MMI9bJ
t:il {x} ⏎	LFC7iC
t:im monat .	F;ZIVQ
t:im monat ⏎	UMaZ9@
t:imola lugo ⏎	MLcMK>
t:importe # ¤	B^*GDa
t:importe : #	PRXF=G
t:importe fecha límite	F?aLJJ
t:importo da pagare	l@MON7
t:importo ¤ #	Xa;HD?
t:importo ⏎ #	]-BF;I
t:in # payment	fBNOO<
t:in . ⏎	X]>K:G
t:in a #	ENGOCh
t:in advance charge	DKNNNa
t:in assemblea il	gCJNF:
t:in by {x}	MH4IST
t:in conto il	IaKNI@
t:in corso dal	GHdIH@
t:in de app	CMCb9O
t:in de week	FJEL<d
t:in die zweite	FLFKaB
t:in drei teilen	M@@EE[
t:in drie keer	XdDKF-
t:in een envelopje	aLAI:O
t:in force since	LN?OMb
t:in force until	FKPI@W
t:in full by	cJ>IAI
t:in höhe von	Y>@KES
t:in one go	nF?LA6
t:in our hand	WLJ[<F
t:in respect of	=N[ONR
t:in the book	SLBLc>
t:in the draw	CNIOMa
t:in the hall	INEM7m
t:in the office	QK@TVI
t:in the post	8JCKTd
t:in the shop	WK5HVK
t:in the week	1G]K:U
t:in three instalment	@JOOPa
t:in tre parti	S?EMFU
t:in twee delen	SRFH<L
t:in two part	T@?MIV
t:in writ by	=J2]QW
t:in your account	#==HTs
t:in your area	KLGLAc
t:in your bank	)49I2~
t:in your name	@LgL[7
t:in your road	EM=N[U
t:in your street	IOEOIa
t:in ¤ #	NAdME@
t:inc . ⏎	BMGMJd
t:ingangsdatum {x} ⏎	B>pE?2
t:inicio : {x}	9FKH>[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	<KOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	g<INMI
t:instalment # of	O8?KJX
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNE;
t:instalment due date	a7MONF
t:instalment of chf	bMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	,_CLH_
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n=BIJ5
t:instead of {x}	YK:KF]
t:int . #	V8=JDU
t:into your account	-?EL]c
t:inv # ⏎	[<CK@L
t:inv no :	BKFLDk
t:invoice # #	6MFNFq
t:invoice # due	1KMNEp
t:invoice # ⏎	P@AI<U
t:invoice date :	aJGLJJ
t:invoice date {x}	cMHOG?
t:invoice no .	3LFMM{
t:invoice no :	2KKMCr
t:invoice number #	pLIML1
t:invoice ⏎ date	;LJNHj
t:invoice ⏎ due	~FFL@"
t:ip # server	BGHMNc
t:is book for	OB1JQY
t:is clos on	:L:N;p
t:is due by	GaPIa'
t:is due for	8DaI>L
t:is due on	W90KaJ
t:is due to	/HgH>N
t:is enclos .	dK=NIX
t:is fixed for	GN=NaI
t:is for one	=KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINHb
t:is good for	@NoLD2
t:is good through	8L_OLO
t:is good until	<K]L^:
t:is held until	UJ5MEX
t:is made on	YL=MJU
t:is not a	:I=I8n
t:is now due	dLJOL@
t:is on its	>ICL<j
t:is on the	WK:NaF
t:is on thursday	CLYDc;
t:is on {x}	BI?H@g
t:is over on	D8_HAM
t:is paid by	jL=LL<
t:is paid in	gMHNL8
t:is payable on	BLDMJb
t:is ready .	4bGMd=
t:is to be	~D,H0,
t:is up on	%?fD7J
t:is your until	=OnLE5
t:is ¤ #	fD)A(N
t:issu : {x}	]H=LSC
t:issu {x} ⏎	cBKEQC
t:issue date :	CLFNIe
t:issue date expiry	VA?JDP
t:issue date {x}	aITMFD
t:ist am {x}	1JX?Ic
t:ist bei uns	CMDGEb
t:ist bis zum	QNAEbE
t:ist fällig am	k6CLD=
t:ist vom {x}	HMAMEa
t:it . ⏎	CG6J2o
t:it back by	FK>CWX
t:it by {x}	=G>IOh
t:it can be	8MjI6E
t:it ends on	FIoPC1
t:it has to	ZMID4S
t:it in the	ZK@EOH
t:it in your	/JEK<q
t:it must be	BL6DfP
t:it no later	dK:7a5
t:it off by	N:GGXZ
t:it on {x}	;L]K:^
t:it out by	LK?F9a
t:it reach us	oNHE;8
t:it runs out	EMeMM?
t:it should be	>NINDe
t:it stop on	9M]HMM
t:it to me	hNFJ9>
t:it to the	TK9K;g
t:it to us	SL??b1
t:it to your	W?ANHR
t:it up by	jM:J;@
t:it was due	6MHNFj
t:it will be	0?RI8]
t:its end on	EMlLL7
t:iv trim .	DKIMLa
t:jaar tot en	KMXG>R
t:jaar verlengd .	MNBa@D
t:jeweil # ¤	QcFLI8
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOJg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAW@8P
t:k # ⏎	;E>N=o
t:k . ⏎	ELHNEa
t:kan t m	>G:cNI
t:kan tot en	MJ)[h#
t:keer ¤ #	iTAIH4
t:kindly let us	aLBHQ:
t:kl # ⏎	@KaKFK
t:konto ab :	>bONOC
t:konto de #	:cMNNG
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fDFKF>
t:krijgt van ons	?EBHaZ
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	>AIONf
t:kundennummer # #	BHCJFf
t:kyle renshaw born	LJ@MIc
t:können sie bis	/NV3e5
t:kündigen sie bis	AM:gA@
t:l # #	INENKa
t:l'eau sera coupée	LMKNCa
t:l'ordre du jour	:NA=j;
t:l'élève : adèle	BJJMGc
t:la cuenta de	g^:H?/
t:la cuenta del	i@AG;L
t:la cuenta ⏎	FLAILd
t:la date du	Z?YEAE
t:la invitiamo a	aMGJID
t:la junta del	5C@IQa
t:la junta extraordinaria	FLGNCc
t:la ley #	GF9DGk
t:la preghiamo di	dIDD<I
t:la prova di	@WfJD7
t:la période du	FLKOLa
t:la période en	NMdLJ9
t:la somme de	JEKJMa
t:la sua patente	KM@NJc
t:la sua polizza	MLgNM:
t:laat het ons	CJX[I7
t:landlord gas safety	MMENLa
t:las # :	9H_@IQ
t:las # h	@L^LBI
t:last date for	aGWKc*
t:last date without	aNGMGB
t:last day :	4JQB=Z
t:last day for	W;I>KP
t:last day of	)Fa=2Q
t:last day to	C@.[o3
t:last day with	=MPI;a
t:last day work	GM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKE>
t:lastschrift {x} {x}	AbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OD<h?=
t:later than {x}	EJCKLe
t:laufzeit # monate	=X]XC3
t:le : {x}	3Zc::E
t:le avant le	UL9[R7
t:le compte de	_?DH9V
t:le feste .	IMFNCb
t:le goff ⏎	EMJO<j
t:le montant ⏎	eJLLM;
t:le rogamo que	dJGKG?
t:le {x} #	H]bL@7
t:le {x} .	TDF?WR
t:le {x} le	P]LMG@
t:le {x} ⏎	O/O[9W
t:lease : {x}	IE9LEl
t:lease begin on	KNaMGC
t:lease expir on	NOaH]4
t:lease is up	?LQMJT
t:leav us on	8F?EDl
t:leav your account	ga>HI&
t:leav your bank	eHCF]1
t:leave your bank	9jELM7
t:left . ⏎	BFHM<a
t:left : #	<KZJ[1
t:left on your	U[SNI<
t:left us on	JMFNIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	[[A?@D
t:let me have	LNIIa9
t:let me know	<N<HdG
t:let us have	lI8?R)
t:let us know	9JQZLL
t:letter of {x}	^I>LJJ
t:libellé débit crédit	EGKMIe
t:lieu de #	>dDIHE
t:liever niet ?	9HTl+4
t:limite de paiement	cA;GKD
t:limpieza parqu serenazgo	QaIHF=
t:line . ⏎	JMGNMb
t:llega hasta el	MNdIH=
t:lodg with the	ME?LRY
t:look after your	BFQL@V
t:look at your	?J?N8n
t:look for it	PGCL<a
t:look forward to	QMFIaB
t:look out for	K?9H1f
t:loonstrook periode #	HO@MJe
t:loopt af op	G1eGCH
t:loopt t m	;GU86U
t:loopt tot en	XJaQ?>
t:lr # kxd	?LYM<T
t:lugo ⏎ validità	MLcMK>
t:läuft bis zum	KNsDK0
t:läuft noch bis	IM?LKf
t:límite de pago	WA=FHQ
t:líquido # ¤	>CJMMe
t:líquido a percibir	DGHNKa
t:m # ⏎	LC=MCe
t:m . et	9@;KCr
t:m . on	TGdI9?
t:m . ⏎	>HPS^E
t:m n .	N@KKEY
t:m n ⏎	fIKMM;
t:m {x} ⏎	D?Y@8U
t:maak het bedrag	hHILH<
t:may use the	JOaMAH
t:me have it	FOJKd9
t:me know by	<N<HdG
t:melden sie sich	?NG<k7
t:member # #	FJ6JGn
t:member since {x}	INaKJA
t:membership has been	>KPHLX
t:mensa # periodo	aDCNNC
t:merci de nous	]KAZK?
t:mese . ⏎	8F9d3Z
t:mesi . ⏎	IB?FN_
t:met een jaar	HM;f??
t:met {x} .	B>?XYX
t:meter # #	HNGOJa
t:mietprei # ¤	bEMNN?
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	H2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mit ablauf des	?JCICc
t:mit einer frist	:I[UF8
t:mo {x} do	GKHNJb
t:mois . ⏎	=9)d=[
t:mois de décembre	EGCMBj
t:monat . wir	:EFHa_
t:money in by	aOKMDE
t:monsieur ⏎ votre	HCjI=A
t:montant # ¤	Ka6HGH
t:montant : #	DN8HG^
t:month . the	9JSa]6
t:month . ⏎	JA1ACn
t:month commenc {x}	BMjNN6
t:month ¤ #	j=@HGE
t:monthly service fee	>IDLMg
t:moor arriv on	8LFKGi
t:more due on	jHLON9
t:mot avant le	ALGWY4
t:mot runs out	LMfNL:
t:moved out on	IO;OMg
t:movimiento de la	FLAILd
t:mr b .	=G>LDh
t:mr t .	KILNAg
t:mrs a .	ML=NKf
t:mrs p .	MKHNKa
t:ms r .	ML?OLd
t:mump röteln #	EJAMEh
t:muss bis zum	UNAaE=
t:must be in	qK9?a)
t:must be lodg	AM[J^4
t:must be paid	aK>LAH
t:must be receiv	^J=BUB
t:must be with	AF1YQ]
t:must have it	SJ=a9J
t:must have left	9MkA3G
t:must have your	LI8[XG
t:must pay the	BNHMGb
t:must reach the	6DGaWH
t:must reach us	JG<@XX
t:must tell us	GN:U[?
t:mutuelle des troi	HKEMJb
t:muy tarde el	D?QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@aKHF
t:ménage de #	X@CMGR
t:müssen nicht tun	?a?EFU
t:n # #	@B@F?o
t:n # ⏎	[7[F6L
t:n . #	>LPHAc
t:n . osei	XD>ILL
t:n º #	/5PHDd
t:nach den ferien	<G9G7p
t:nachzahlung # ¤	l4>D>P
t:nata il {x}	JK>N7k
t:nato il {x}	IJ<M;l
t:nd payment on	hENOL@
t:need it by	lNBG:?
t:need to be	PIf?Q*
t:need to know	CJ[b9@
t:need to pay	GI?IEa
t:net # days	eJIMH<
t:net # ⏎	k@SK:8
t:net pay #	-:aMGg
t:net à payer	RO>KCR
t:netto # ⏎	4<NJEm
t:netto ¤ #	7:GMMj
t:netto ⏎ #	DJcFCB
t:new balance ¤	oMOJI2
t:new day ⏎	GLIL;j
t:new york ny	fBNOL;
t:next bill date	aEdKH5
t:next check up	:F:KbM
t:next inspection due	=CgDB4
t:next meter read	DGJN:h
t:next payment due	TZ<IBJ
t:next scan is	3FFLR]
t:next schedul read	7>@GBm
t:nicht . ⏎	>L8HTa
t:nicht bis zum	RNA]J@
t:nicht tun .	DbBWE@
t:niet betaald .	hLMLJ9
t:niet eens met	:K=<i=
t:night from ¤	DLKNJd
t:no # #	;FaL<O
t:no # ⏎	ADWI@Q
t:no . #	GCdCKM
t:no . :	=KGMJi
t:no : #	4H:J9}
t:no cs #	BMJNMc
t:no earlier than	:NbB5]
t:no hard feeling	8J>jW7
t:no later than	Z?EaT>
t:no longer be	@LVMIO
t:no más tarde	aGDKa?
t:noch # ¤	SD=D@U
t:noch bis zum	=Ga@2V
t:noch bis {x}	EG=K@m
t:nog niet betaald	cLCKHD
t:nog te betalen	L:BLLY
t:nog tot en	@LdX5C
t:non oltre il	TEFW<R
t:noon on {x}	TNBY<X
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	GL<p2>
t:not have to	6M>GDj
t:not later than	OEP8VN
t:not paid by	SM?LIS
t:not receiv it	>NMNJd
t:nota # #	O?NNOU
t:nota di credito	FILOMb
t:noth to pay	4GDM>r
t:notice . ⏎	Ra9J5Q
t:notice date :	IMHIJa
t:nous au plus	7L4gIF
t:nous avant le	6L8[V>
t:nous avon bien	EHIJ@e
t:nous faire parvenir	cHLGGB
t:nous vous remercion	aKECZ9
t:now ¤ #	LA[Eb8
t:nr . #	'>]EKa
t:number # #	fGOID@
t:number # ⏎	_DVK<F
t:number . ⏎	:MBNKk
t:number : #	PHHJ?X
t:number ending #	AKLNJb
t:nur # ¤	BI7G;k
t:nur noch bis	9Ga>9S
t:nur vom {x}	KO@NKe
t:nº # #	>DINMe
t:né le {x}	?KTLGT
t:o # #	ZI;KAS
t:o . box	GJ>JIe
t:o b .	FM5LJm
t:o por transferencia	XG@EEU
t:of # %	QIRJ:Q
t:of # :	]H9LBN
t:of # is	VL8MIT
t:of # minut	:H>MEm
t:of # month	HMiMM<
t:of # on	8b;NMP
t:of # was	HBJONd
t:of # will	UA9MD[
t:of # ¤	_6CMNI
t:of # ⏎	p<GC.>
t:of birth :	JNDNIf
t:of birth {x}	JODOKb
t:of chf #	bMOOO>
t:of each month	;_=LHU
t:of eur #	eNMNG@
t:of expiry :	MNeON=
t:of expiry date	IHgM@8
t:of inspection :	MOEOMa
t:of issue :	JJJMJa
t:of r #	]W>KAD
t:of rs #	JaMJ>Q
t:of rs .	TU;I^B
t:of service :	HObMJ?
t:of the month	bBFEDJ
t:of the old	JNcN<F
t:of the season	<NETC_
t:of this notice	@M@I[T
t:of your account	Xh=CC+
t:of {x} and	WL;NIX
t:of {x} to	[LaON:
t:of {x} ⏎	IaDNHI
t:of ¤ #	VTJG=T
t:off if paid	=JHLLd
t:off on {x}	>E@K<q
t:off when you	JMANNb
t:off your card	LV6D>Z
t:offen # ⏎	;??LEf
t:offen . ⏎	hEYI=:
t:offic are clos	CNGNJa
t:office by friday	eOI?3[
t:office no later	RN@W:T
t:office of the	=L>L>o
t:og link ⏎	DLAKaM
t:ohne abzug bis	aNLJKB
t:om # uur	AB<KHd
t:om te weten	HIIACc
t:omschrijv vervaldatum voldaan	<LLOMe
t:on . ⏎	W@@JB^
t:on : {x}	FIAG(k
t:on account #	a=OPPI
t:on account for	eLNOKA
t:on account ¤	aENNHF
t:on file :	<AIMLa
t:on its way	4ZCL<d
t:on or about	@YAL<b
t:on or after	)TCE@u
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	bMMNM>
t:on sale until	LNCLEb
t:on the back	_B?J>L
t:on the day	SFBL@W
t:on the first	p5<IB9
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM@L[N
t:on these date	fEKOL=
t:on your account	?9gJAI
t:on your bill	V[EON>
t:on your card	21aE5c
t:on {x} .	H6POVT
t:on {x} :	GFSL@Y
t:on {x} ;	L=1?U_
t:on {x} and	QPTI,W
t:on {x} at	@ESGOY
t:on {x} for	PK5a;Z
t:on {x} or	BKGILd
t:on {x} so	[I]J3A
t:on {x} to	D@nNF6
t:on {x} will	QC]M>K
t:on {x} with	7IaLBF
t:on {x} {x}	RV9K>W
t:on {x} ¤	^G^MM5
t:on {x} ⏎	FU_8QB
t:on ⏎ #	.;OKCn
t:one line .	JMGNMb
t:ontvangen ¤ #	:CEHLg
t:ontvangt ¤ #	;ILLKe
t:op # en	EFEM>d
t:op je salari	GmGF=4
t:op onze reken	bD<E<O
t:op uw reken	75UEIa
t:op {x} .	g6'3aG
t:op {x} en	OXWPO@
t:op {x} {x}	XCBL<_
t:op {x} ⏎	W@V4Y@
t:open balance #	;JIMGj
t:open balance ¤	:GJOOg
t:open ¤ #	_GFK@F
t:opzeggen kan tot	FK;g7O
t:opération débit crédit	EEIKHe
t:or after {x}	HNYL:Z
t:or before {x}	OC1<3d
t:or just after	LR<GDU
t:order # #	HJHNGe
t:ore # :	HJPX:Q
t:ore # del	>AgABF
t:ore # ⏎	<FIE1k
t:other amount due	aKONKB
t:other ¤ #	g@INH?
t:our account by	gJFFC=
t:our hand by	QMK[=K
t:our record show	NMbL[7
t:our ref :	BKINLc
t:our ¤ #	R<>MNV
t:out . ⏎	CL?LSc
t:out for the	WB<K;a
t:out in balance	DIIMKe
t:out of date	DKoNH1
t:out of service	MO?OMc
t:out of the	3HJCo5
t:out of use	;G1IEm
t:out of your	Mh5GHB
t:out on {x}	aGDDY?
t:out paid in	BEOPOa
t:overzicht gezin bakker	<LLOMe
t:overzicht van uw	V5DLKX
t:owe you ¤	2JHLHn
t:owe ¤ #	fAFHFB
t:owe ⏎ service	@MYMFN
t:owing ¤ #	^:GD['
t:p # #	AJCNMd
t:p . a	6?bD?J
t:p a .	N@RICS
t:p m .	T>6cYC
t:p o .	GJ>JIe
t:p s .	?DIN@i
t:paga entro il	eIKMI>
t:paga hasta el	eIGGD@
t:pagabile fino al	kK;C?5
t:pagar # ¤	aX;C>7
t:pagar ante del	V@AJ9Z
t:pagar ¤ #	W[<IE6
t:pagare entro il	aIFI?L
t:pagare entro ⏎	l@MON7
t:pagare ¤ #	RQ@>HS
t:pagata . ⏎	aLGGDI
t:page # of	RA"H=g
t:pago # ¤	H]OOP7
t:pago : domiciliación	6jDMF;
t:pago de ¤	e=KOJB
t:paid . ⏎	cL:KX<
t:paid by :	bOKON<
t:paid by card	;;FICk
t:paid by the	1NENJp
t:paid by {x}	_GWG@C
t:paid for by	JNDM>]
t:paid in advance	dO@H5P
t:paid in balance	BEOPOa
t:paid in full	@GhJBC
t:paid into your	>IJNNe
t:paid no later	aNKJI@
t:paid on or	eNIILA
t:paid out paid	BEOPOa
t:paid to you	0J8JDx
t:paid up to	=NmIH6
t:paid with thank	?NKOLb
t:paid you owe	ANNONa
t:paid ¤ #	&=QI9w
t:paid ⏎ #	P>EKHT
t:paid ⏎ balance	wNOPN*
t:par carte le	>H8I=l
t:par mois .	<<+a3k
t:para el ascensor	bIMJJ>
t:para el tejado	bGLLL?
t:para el {x}	9D6EUX
t:para evitar la	[L>aC9
t:parent portal .	bAKMKC
t:parqu serenazgo total	QaIHF=
t:part and labour	=KWHEO
t:part due date	c?MOGA
t:part eur #	bLDNHI
t:part {x} ⏎	X@8GBP
t:parvenir avant le	TN=QMO
t:parvenir pour le	SHJN3a
t:pass on to	?KGOCi
t:pax s ⏎	INLOHa
t:pay # ⏎	/:aNGe
t:pay : ¤	s>OOG0
t:pay as follow	rAJNL2
t:pay at the	iMKL=>
t:pay by :	fEGM_4
t:pay by {x}	DGIKbJ
t:pay no later	mLJFI:
t:pay on or	jHILM<
t:pay period :	FMGOOa
t:pay period {x}	<F>MJp
t:pay the first	QaOOM8
t:pay this amount	iGBKE<
t:pay this by	dNLNM<
t:pay within #	>HdMGY
t:pay your premium	ZMfOK5
t:pay ¤ #	fA?H=J
t:payable au plus	wLHEF+
t:payable by you	wHKNB*
t:payable by {x}	=I^NA^
t:payable in two	aKLNJ8
t:payable to you	*FCLEs
t:payable ¤ #	a8DL=U
t:payer # eur	j?FAC9
t:payer # ¤	NP=D<W
t:payer # ⏎	P8:LEY
t:payer au plus	YFFB<U
t:payer avant le	];=EBO
t:payer pour le	R=GI^M
t:payment . ⏎	aGGNME
t:payment : {x}	AGGNEc
t:payment : ¤	o<OON4
t:payment date :	4FMONm
t:payment due :	F2AL@a
t:payment due date	Q/DKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	KbFNF7
t:payment must reach	AIF5/g
t:payment of #	aHLOJC
t:payment on account	o5LMF8
t:payment on {x}	KDCMCa
t:payment to you	+?FKDw
t:payment will be	7[DMC^
t:payment ¤ #	Cd?F<M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLFLKA
t:penalty ¤ #	qEKNG4
t:pendiente # ¤	jBFJD;
t:pendiente desde el	[GFK?R
t:pension ¤ #	5<JKNm
t:per altri #	G[YF?D
t:per child .	KMKHaB
t:per la disdetta	EJ=eI=
t:per lastschrift {x}	AbILL?
t:period : {x}	<HaG@N
t:period from {x}	MOjNM7
t:period {x} to	T=bFGC
t:period {x} {x}	X?6KKZ
t:periode {x} t	FN9KKl
t:periodo de facturación	EN>NLe
t:periodo in corso	C?UNER
t:periodo voluntario :	[F9IHL
t:periodo {x} al	GLENMb
t:periodo ¤ #	YZ@MMC
t:pièc et main	ADnE83
t:più tardi il	QCAPb>
t:plan ¤ #	Ka>ZBD
t:plazo de ingreso	kJILM8
t:plazo de pago	ZIDL_?
t:plazo hasta el	nKAG?2
t:please bring the	YMJMc3
t:please ignore the	3MENAo
t:please let us	nNDM;>
t:please pay :	eIONO@
t:please pay as	rAJNL2
t:please pay by	fDKKV8
t:please pay it	]K]NK?
t:please pay the	p^MNH)
t:please pay within	6JfOM_
t:please pay your	fIeOH0
t:please return the	XOJIY=
t:please send us	cKJILI
t:plot # b	@K6LGp
t:plus tard .	JGDMFd
t:plus tard le	O?GTNP
t:pm on {x}	;K<Z>d
t:policy effective date	DM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	9KGMKg
t:policy period :	LLaHFB
t:policy period {x}	XMsLM,
t:policy start date	IOaNGA
t:policy will be	UG;FKd
t:ponerse al día	kE<C;?
t:por # ¤	;H:j?A
t:por el banco	BfFJH<
t:por escrito hasta	IK<RUQ
t:por su banco	aQ>B>E
t:por transferencia ante	BIKFEc
t:por ¤ #	4Y=DbF
t:portal . we	bAKMKC
t:pos leistung zeitraum	DJcFCB
t:post detail amount	JMKOIa
t:post to you	?LZJ8V
t:pour # mois	?A4_C^
t:pour la période	GMLONa
t:pour le {x}	[=>EZF
t:pour un an	8QSR>T
t:precio garantizado hasta	=LQA9Y
t:premie ¤ #	8HZ_EH
t:premio ¤ #	=7EKMn
t:premium ¤ #	RY[DB;
t:prend fin le	<EgGCA
t:present cover runs	LOdOO<
t:prestation période montant	CHLONa
t:preventivo # approvato	gCJNF:
t:previou balance ¤	6BMMKl
t:price of #	CMCLAb
t:price of one	EM?MAf
t:price ¤ #	cQaUI5
t:prima # ¤	C@=bCJ
t:prima . ⏎	KK=JBf
t:prima rata #	H:ILLa
t:prise d'effet :	AHcMDD
t:prochain prélèvement :	aIEJ@K
t:prochain versement :	9:DM;l
t:prochaine facture vers	IGLMHc
t:promoción válida del	KN@NMc
t:property tax ⏎	oMJMI0
t:prossima consegna cialde	KKFMCd
t:prot . #	HIFOLb
t:prélevé sur votre	JcOOO>
t:put it right	aNIL>H
t:période : du	JW9NL]
t:période du {x}	JL8NLn
t:période en cour	KKaGHE
t:période montant ⏎	CHLONa
t:póliza hogar #	E=:MMn
t:quarterly tax ⏎	iINNJ7
t:que vous avez	CF@I<g
t:quota ¤ #	9AZJIa
t:r # #	kC>C.D
t:r # ⏎	SL?F5[
t:r . adeyemi	4lHIC6
t:r . ⏎	.B7JU[
t:r l .	AJENKi
t:rata # euro	E=KMK_
t:rata entro il	cKKKB@
t:rata fr .	KbHNL;
t:rata scadenza importo	b/CF:D
t:rata scaduta il	?HJOKc
t:rata ¤ #	aHLIEF
t:rate # #	BHMOOa
t:rate # %	S>SIEN
t:rate # ¤	eGKLN>
t:rate of #	<JGMHb
t:rate on your	8I^MJI
t:rate ¤ #	=:MKIf
t:raten zu je	hGKNI;
t:reach the secretary	?G@UbA
t:reach us .	hKBJD<
t:reach us no	cNG>Y8
t:reach us on	5IAHEq
t:reach you by	/I6B7v
t:read date ⏎	BFDHIb
t:receipt no .	INJOMa
t:receipt no :	GLGOEf
t:receiv it by	>NMNJd
t:recepción o por	OGBZ;V
t:recevrez # ¤	:CIHGh
t:rechnung # #	3?@KHs
t:rechnung # vom	:IINKi
t:rechnung nr .	QG5LHY
t:rechnung vom {x}	P><IA^
t:rechnung ⏎ fällig	r29LF2
t:rechnungsdatum {x} ⏎	Ra;E<I
t:rechnungszeitraum : {x}	Q==G?Y
t:recibo de #	R;JKLa
t:recibo de salario	IMHOMa
t:ref detail debit	DIJOKc
t:refund ¤ #	G@GG=b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	HMFNLa
t:relevé de compte	EEFLCe
t:remain balance ¤	fOOPO<
t:remain ¤ #	UH]MA5
t:remind you that	RMeKH8
t:renew automatically on	G>W@LW
t:renew for a	EODaEH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>G=
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:D
t:rent this plot	FNCNLc
t:rent ¤ #	d@EHDB
t:reste à payer	JF=JJ]
t:result will be	HICOHf
t:return the slip	YN_AF:
t:return this slip	NK:]R7
t:return to you	>IDN:g
t:rilasciato il {x}	FJaIAB
t:rm # ⏎	a?2J=N
t:roll over for	AKBKMc
t:room # ⏎	>B8KdD
t:rs # .	^GEL@G
t:rs # is	eMIMJ:
t:rs # ⏎	a>/]-L
t:rs . #	hG%DU?
t:rufen sie uns	?M?Dg<
t:runs from {x}	bF8GQR
t:runs out on	LFiAK>
t:runs {x} to	]I9NL_
t:régler avant le	bG<E:M
t:régler en troi	aFFNGB
t:résiliation avant le	CL@bH?
t:rôle rendu exécutoire	HKGMBd
t:röteln # :	EJAMEh
t:s # #	;L;KFk
t:s # ⏎	aU16GJ
t:s : {x}	BKmMI2
t:s a .	?COLD_
t:s r l	EKINNc
t:s ¤ #	X4LGUK
t:s ⏎ #	jXCE?(
t:s ⏎ date	HMJIBf
t:said no .	eFPLE:
t:saldo # ¤	GDcJGD
t:saldo # ⏎	YKXKK<
t:saldo ¤ #	P.+BC]
t:samen ¤ #	g9=EGD
t:sauf si vous	HM>aHH
t:say yes by	>I;BWY
t:sc # ⏎	<KQMIW
t:scadenza importo ⏎	a-CE:J
t:scadenza {x} ⏎	P62FWZ
t:scaduta il importo	6DJOLn
t:scan is on	3FFLR]
t:schedul read date	=ECHIf
t:schedule of payment	fBMMJ=
t:schedule ⏎ period	LM5ONn
t:school fees ⏎	gBOOO<
t:school office by	aOJJGD
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	]E_IG3
t:se ha renovado	cIA:a7
t:se reanudan el	FH>LWV
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ABJ
t:se termine le	5>f<?H
t:se tiendra le	GH@LDb
t:second payment of	fNOPO:
t:second payment on	aDMNKB
t:seconda rata #	G@JML^
t:see it by	NIAJ;a
t:see the one	JMGNMb
t:see you on	3K?M6q
t:sehr geehrte frau	<YQCNN
t:sehr geehrter herr	;GRAQW
t:seit # .	>KQD8d
t:seit {x} ⏎	BHcAAD
t:send it back	1JaCCR
t:send it to	TKEK;a
t:send us a	:M=[c:
t:send us the	RM?Hd<
t:sent to your	>JDN?h
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	JJJOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	QaIHF=
t:server # #	BGHMNc
t:service charge for	gHBMI=
t:service charge ⏎	DKNNNa
t:service date :	9I]D=M
t:service date s	7H^JCK
t:service from {x}	JN7OIo
t:service period :	LO:MKh
t:shall be credit	<FGMIf
t:shall commence on	DM;ILi
t:share ¤ #	cJHNI?
t:should arrive by	NHDJ=[
t:should be in	RIGI0]
t:should be with	QK=HNV
t:shut at #	aLFLAD
t:si avvisa che	MKBLCc
t:si conclude il	GGhJC8
t:si no desea	FN?W>U
t:si no está	WLA<b8
t:si no lo	SM[Q?=
t:si no paga	jNKBJ8
t:si vous le	BK@M=b
t:si vous réglez	jJJKL8
t:sich um ein	INEaMI
t:sie # ¤	oS@AG4
t:sie bitte bis	:MX[KD
t:sie den betrag	cIHECN
t:sie haben bis	[L===Z
t:sie haben zu	i6IMH<
t:sie ihn bis	aLFDY<
t:sie müssen nicht	?a?EFU
t:sie so aus	@FLMMc
t:sie spätesten am	OF?BSX
t:sie uns bis	CM9If:
t:sie uns den	FNHCc?
t:sign and return	DN^@CX
t:sign on {x}	WJ@HGV
t:sign up by	>K>D5m
t:since {x} .	ZJ[HX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP?
t:slip with ¤	lMHM:A
t:so aus :	@FLMMc
t:so that it	aKFIR<
t:so ¤ #	f@EKDB
t:socio # ⏎	5@@AKr
t:soit # ¤	c]@D?9
t:solde # #	5GhLLD
t:solde # ¤	W0FDDU
t:somme avant le	gLFHE>
t:somme pour le	bMMLLA
t:son terme le	IKfJJ;
t:sort it by	gNJKD:
t:spend ¤ #	7H;K]V
t:spring term ¤	pBHM>3
t:spätesten am {x}	@H@MTZ
t:sr . almansa	bGLLL?
t:st half paid	<DHMFi
t:st half ¤	PaKNK-
t:st payment on	gEPPO@
t:start : {x}	7^L>@T
t:start again on	V=DJ6Y
t:start on {x}	@KYMMN
t:start {x} and	GObOGB
t:start {x} ⏎	;A]BBQ
t:statement date :	FJ?NHg
t:statement date due	ZHBK>I
t:statement date {x}	EFEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	?I=MIl
t:statement period {x}	IO?MNi
t:statement will be	DEANHf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	e8DHFA
t:stellplatz vertrag geschlossen	KNgJF:
t:steuernummer # #	DLHNLc
t:stop at midnight	<MSJMS
t:str . #	BK@J[^
t:su cuenta ante	8ALK@j
t:su cuenta de	7gBGCL
t:subscription renew on	9e<^I9
t:suffit de nous	FJ;aU@
t:suit : ⏎	CBHNId
t:suite à notre	JLHNIa
t:suite à votre	IJILGb
t:sul suo conto	6QCH@c
t:sum ¤ #	GBENIa
t:summe # ¤	lIGJH>
t:summon to appear	COCN=i
t:suo conto entro	=BIHBe
t:suo conto il	EeGNE?
t:supply and fit	gKOON;
t:sur ton compte	N]FF:K
t:sur votre compte	HD?<Md
t:számla kelte :	o8-A-6
t:séanc : #	bHAOLB
t:séjour du {x}	ML:NKi
t:t # ⏎	1>HJaS
t:t m {x}	:<JX2b
t:take place on	5I@MAu
t:take ¤ #	El9CG;
t:taken from your	KcAMKH
t:taken off your	]XFFW;
t:tard . ⏎	JGDMFd
t:tard le {x}	aH<=:c
t:tardar el {x}	SE=V5^
t:tasso # %	ALfLK9
t:taux # %	?KgKL7
t:tax code #	ENIONa
t:tax invoice #	4LMONm
t:tax invoice ⏎	,LGM@z
t:tax year ended	>NFLJe
t:tax year to	FL1NKp
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ2
t:tax ⏎ first	gLOPO9
t:tax ⏎ if	lNJMI2
t:tax ⏎ payment	lEOOM6
t:tb # #	AGDNNd
t:te betalen #	M5>JGa
t:te betalen :	c=GLJE
t:te betalen op	oDLKN1
t:te betalen voor	<I?LIj
t:te betalen ¤	bJBEGA
t:te ontvangen ¤	:CEHLg
t:te storten voor	hEAJ:H
t:te voldoen ¤	l?JLG7
t:teilen sie uns	<NVE[?
t:tejado sr .	bGLLL?
t:tell the office	9KFT=e
t:tell us before	JNEDdA
t:tell us by	:I;lD<
t:tempo fino a	YI7D>Z
t:tempo fino al	TA8?TR
t:ten laatste op	D:LaYE
t:ten work days	7N=KJk
t:term # :	<NBNJi
t:term # month	=HREIT
t:term # {x}	CM4NKm
t:term : #	f?RG6C
t:term : due	tC=M86
t:term : ¤	qMNON.
t:term are #	gMIOK6
t:term begin :	FL6KGl
t:term begin on	ALANAi
t:term date {x}	EN?MKf
t:term of this	FLAONc
t:term {x} to	?MVMDP
t:term ¤ #	c@EK9I
t:termijn uiterlijk betalen	hAMNM:
t:termijnen van ¤	?iFLF;
t:terminant par #	B_?ABJ
t:termine di pagamento	aC;H@L
t:termine ⏎ elterncafé	DLHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LDMNf
t:thank for choos	jFBON;
t:thank for the	>OMOMc
t:thank for your	=KFN^U
t:thank you !	CIHMAf
t:thank you ⏎	OGCH<Y
t:that fell due	=NGMDc
t:that is by	TJ3DaA
t:that was due	[N@OKN
t:that we have	WNGJY2
t:that you were	LOGOJa
t:that ¤ #	gDFJFA
t:the # st	mC@MJ7
t:the # th	U[3H7O
t:the agreement is	@N>LKl
t:the agreement you	NH@NL[
t:the amount due	gOFON;
t:the annual meet	BNNO9l
t:the balance of	aGGNLE
t:the bank holiday	JH>LFa
t:the book for	?NIOh;
t:the camp cost	_OOPP@
t:the card ending	3q>FK4
t:the card on	5X<ILT
t:the card you	9J1KBq
t:the close of	hKQI>9
t:the co op	WLBM>R
t:the date of	[KaKE?
t:the day .	GMFNDa
t:the day before	ha>K:6
t:the desk by	DIaWAJ
t:the direct debit	9WDGGV
t:the due date	CLCK@d
t:the end of	aCT[8?
t:the first of	nL=KF9
t:the first on	GaMLCO
t:the first time	P]=KIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	@LRMC]
t:the hall on	HMNO>a
t:the instalment of	Y?FJJO
t:the keys on	?IeL9E
t:the last day	2JaUU@
t:the last on	^N?NFE
t:the last time	YKaKE>
t:the lease begin	KNaMGC
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	UMBD<X
t:the money in	eOLMD<
t:the moor arriv	8LFKGi
t:the new amount	;FJNMg
t:the new rate	<_FOKK
t:the next one	NZ?MAQ
t:the next ¤	ZaCLK5
t:the night of	]I=G:N
t:the office clos	hM?LA=
t:the one line	JMGNMb
t:the other half	kLMMB7
t:the other ¤	h@INI>
t:the payment of	)cFNB]
t:the period :	CM<NKj
t:the price of	<G-J@y
t:the remain ¤	gLNOB>
t:the reminder dated	@NOOJa
t:the rest by	PNEM@[
t:the road is	QK:MIc
t:the salt road	I>>J]H
t:the school office	fNFIF>
t:the season on	;LRBEX
t:the secretary by	=G>Re@
t:the term of	?LaMKD
t:the treasurer by	oNBK:5
t:the week of	0GaK=Y
t:the year #	jHFNK9
t:the year ended	GNDNMa
t:the year ending	5GXKDT
t:the year to	SK9J?c
t:the ¤ #	O=/A>e
t:then ¤ #	[9HMJU
t:there is no	NJJJ<^
t:there is noth	>H=ODl
t:there will be	?JBM=m
t:these date :	fEKOL=
t:this by direct	BiNMI:
t:this contract ends	ONcJO>
t:this letter .	RM@Ha>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	:WXMHK
t:this year .	iA7GCH
t:three installment of	iMMOO7
t:three part :	>BFNLe
t:three year .	9GZEFW
t:three year and	EIaLIC
t:thu # #	IOIOBd
t:ticket for the	QLaI6O
t:tien hasta el	>K]^?.
t:tiene hasta el	_I<[:I
t:time . ⏎	XKTF2a
t:time up to	]MBTU;
t:tip : de	JJBLGb
t:tipo # %	:LkJI3
t:tn ⏎ valido	LMaMJC
t:to # %	AH4NBq
t:to # :	:@mL6B
t:to # am	?L?NCn
t:to # clos	;LFM_N
t:to # pm	?N]IXD
t:to # ⏎	6:7GjA
t:to an end	6GaHBN
t:to and includ	XCO[N@
t:to be clear	iNJMF7
t:to be given	aJ>H]0
t:to be hand	KHCGbF
t:to be here	dOFND=
t:to be in	bL=ZA=
t:to be lodg	VH?JWE
t:to be on	cNBMR>
t:to be paid	kG<D<@
t:to be settl	xJ9K:)
t:to be with	^J3XQ;
t:to do :	Ha?NKN
t:to end on	:JWHHQ
t:to have effect	EMcLE?
t:to have it	uLKI8,
t:to hold the	hMJOM:
t:to invoice #	fGIMH;
t:to its end	GMlNM3
t:to keep the	YJUJ?P
t:to keep your	e>PY7?
t:to make your	BJBMFf
t:to me by	VI@SBS
t:to pay .	hFHM>@
t:to pay :	{:@MB+
t:to pay by	;cHGAU
t:to pay in	ZaIMK8
t:to pay it	U;FLAa
t:to pay the	EH=I<b
t:to pay you	&MGMIz
t:to pay ¤	rK=F;5
t:to reach the	aNBIR=
t:to reach us	hE@:a-
t:to reach you	<KCM>j
t:to renew .	GMbKJC
t:to stop it	<OHgCD
t:to tell you	MOWN?^
t:to the card	1a0J@h
t:to the end	ALBJGb
t:to the office	VNHIZ<
t:to the public	BN>NDg
t:to us by	dH/W[+
t:to you .	7JFLBh
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCQC/e
t:to you up	>O_LIJ
t:to you ¤	2DJMLn
t:to your account	,M=LFo
t:to your bank	K:QL>a
t:to your card	DKO_;X
t:to your saving	<_DNKL
t:to your visa	SY7JDO
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK==
t:to {x} ⏎	RQ1B%e
t:to ¤ #	@YUCaM
t:top it up	gBANG=
t:tot en met	L9]WEF
t:tot {x} .	>VSHKM
t:tot {x} ⏎	a?=K?U
t:totaal ¤ #	WP4DCQ
t:total # #	M68GZU
t:total # ¤	bR)>JE
t:total # ⏎	c@DLDH
t:total : #	k_EH=+
t:total : ¤	HbJK8?
t:total a pagar	aO=LI/
t:total amount due	?0HLHf
t:total chf #	WhGHH.
t:total due monday	d7JNIB
t:total s ⏎	QaIHF=
t:total to pay	z@OON*
t:total ttc #	ECCAeS
t:total ¤ #	N[/D0W
t:total ⏎ #	NjHK?2
t:totale # ¤	VX0E]>
t:totale # ⏎	Pd<G@C
t:totale ¤ #	HM5C>]
t:tran . post	JMKOIa
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_:
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HHj>=9
t:tried to collect	DCOOOd
t:trim . #	DKIMLa
t:trip date :	BKdMH?
t:troi fois #	[ZFMF=
t:troi fois .	N8LMMY
t:ttc # #	4BVJaI
t:ttc # ¤	UN1DaH
t:ttc # ⏎	LS=JBU
t:tuition other amount	aKONKB
t:tussen {x} en	DF?IdB
t:twee delen :	n>IJ>6
t:twee gelijke termijnen	LcGJ@C
t:twelve # month	=JaLLK
t:two flue swept	DLGOJe
t:two halv :	rEJMI/
t:two month before	HMd<CE
t:two year .	>HnLH3
t:u betaalt in	j@HJ>;
t:u dat niet	DHQc8Q
t:u dit bedrag	]IML[;
t:u ¤ #	t5<G[4
t:uhr . ⏎	>KVFaI
t:uiterlijk betalen bedrag	hAMNM:
t:uiterste betaaldatum :	UGF<c9
t:um # monate	E[8dD>
t:um # uhr	<E8L:n
t:um ein jahr	FM@cKC
t:um überweisung bis	_KIKX=
t:und zwar bis	]?OU2N
t:under # s	YF>I@W
t:unit # ⏎	FZ8LGZ
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	NH@P[K
t:unles you tell	BLBg8G
t:unles ¤ #	iM@KH<
t:uns bis zum	>G9ZD_
t:uns bitte bis	AN<UaJ
t:uns eingegangen .	PL>LEe
t:unsere mahnung vom	IL<KKf
t:until {x} .	7XGAL_
t:until {x} and	GN=^ZF
t:up by {x}	=LDL=k
t:up on {x}	;IOMHa
t:up to #	;Lg?=G
t:up to date	_MUIC>
t:up to {x}	^B.J:_
t:up to ¤	3BKN^X
t:up ¤ #	X4;M?_
t:ursina caduff geb	LMCMMa
t:us by {x}	2FV9*r
t:us have this	kMIJ:<
t:us no later	YM:VR>
t:us on or	IM^[:6
t:us to look	=NGKdD
t:us ¤ #	f6EJEG
t:usd ¤ #	DHKMNa
t:utiliser avant le	9L[?UB
t:uw aanvullende verzeker	==T:BY
t:uw reken .	TNVHW=
t:uw rijbewij is	OOcNL=
t:v # #	CL?K>g
t:v . ⏎	HKCNDf
t:vak # nr	MOBOKa
t:valable du {x}	JLfMK;
t:vale fino al	AGlB3>
t:valeur opération débit	EEIKHe
t:valid from {x}	KIdK@B
t:valid up to	HNiJK7
t:valida fino al	VGdG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMH6
t:valido fino al	;J^F@L
t:value ¤ #	3BeJaC
t:valuta descrizione dare	GDHKHd
t:van uw reken	VaUJH@
t:van {x} ⏎	BLW?TI
t:van ¤ #	NDCH2a
t:vehicle tax for	=KYKLM
t:vence el {x}	VJINb;
t:vence {x} ⏎	CKADEd
t:vencimiento {x} ⏎	-87BLm
t:venete c c	DKIMLa
t:verlängert sich um	BK;gF?
t:versare entro il	KDGG?]
t:versement # ¤	E8JKL_
t:versement ⏎ #	W"AKKN
t:vertrag geschlossen bis	KNgJF:
t:vertragsbeginn {x} ⏎	EGaE>E
t:vervaldatum voldaan ⏎	<LLOMe
t:vervaldatum {x} ⏎	==8GcF
t:verwachten wij op	f>KNG<
t:via roma #	=GUBf<
t:vigencia : del	DDaKJF
t:vigor hasta el	:GeG;H
t:viré sur votre	E4LNLl
t:visa b a	IGELHb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBEF
t:vom {x} bis	P@V>+X
t:vom {x} ist	VO<HCa
t:vom {x} ⏎	]/5>ES
t:von # eur	U2FJGg
t:von # euro	N[>ADQ
t:von # tagen	PF=IZO
t:von # ¤	N50M:m
t:von ihrem konto	R^FIF8
t:von sech wochen	AGZ@GV
t:von {x} bis	<MVKEQ
t:voor het eerst	:dCFBL
t:voor {x} ⏎	GA:L;j
t:voor ¤ #	)<LYT]
t:votre abonnement est	<@e9EP
t:votre abonnement se	@KcTF:
t:votre banque a	B=HMIh
t:votre carte d'identité	JJRJ]<
t:votre carte de	JFfMHC
t:votre charge #	cJJKK?
t:votre compte :	2gC=a9
t:voucher due amount	w:KNL(
t:vous avez jusqu'au	^I5Ia,
t:vous pouvez résilier	JKQ_>:
t:vous recevrez #	:IJHHf
t:vous remercion de	]KECZ8
t:válido hasta el	CMGD@a
t:vóór of op	_CYH6D
t:vóór {x} .	:A[BMU
t:w e f	NIVL?O
t:want to renew	RMfRC;
t:want to stop	BM]X:Z
t:was approv on	OOANMb
t:was cancell on	NM:JNj
t:was paid in	DNLONa
t:was servic on	;LjN>7
t:was taken on	IDHOKe
t:was ¤ #	?^8J@Z
t:water will be	FI=NIg
t:water ¤ #	D=LMKg
t:water ⏎ your	IMHOMb
t:we are clos	;L_KDK
t:we ask for	kGCK6A
t:we can hold	gH7C4Q
t:we close on	PM?^S=
t:we confirm that	DNEOMa
t:we don't charge	bAKMKC
t:we got your	;KIOIf
t:we have it	KJ6@Z[
t:we have not	>NMNJd
t:we have written	DMHMKd
t:we have your	mJKI;D
t:we hear from	)D+gMO
t:we hebben uw	EHME@a
t:we hope to	ZLHK<O
t:we look at	INDOFb
t:we must have	OD)hJE
t:we must receive	aNJRI?
t:we need it	]KJ[:9
t:we need the	_ME[O5
t:we need to	PHPXO;
t:we need your	IF:Jn4
t:we owe you	1GEMKp
t:we receiv your	<KNOMg
t:we set off	TBHG>a
t:we tried to	BBNOOf
t:we will collect	OfELJ6
t:we will pay	3HMMNm
t:we will send	9JLNIi
t:we wrote on	DKKONa
t:we'd be grateful	fNLLE:
t:we'd like to	@MELOW
t:we'll collect ¤	aPKNM:
t:we'll keep it	DCUId:
t:we'll take ¤	Kf?KM4
t:we'll try again	SFHK?U
t:we're chang our	?M?MJi
t:week . the	?HKOKd
t:week . ⏎	XJCK>R
t:week of {x}	GNaOBC
t:wenn sie nicht	BIo:@8
t:went out on	JB<LIi
t:what is left	dZ@MG4
t:when you spend	JMANNb
t:which must be	aMCLY8
t:which was due	GOCNMb
t:which would have	?NONLa
t:wij hebben uw	AE:ADh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	<bNOND
t:wij verzoeken u	jLKGB7
t:will be added	TW;MDU
t:will be at	4FYLaL
t:will be charg	#uFP>6
t:will be clos	<FRLBa
t:will be collect	<ZAL@Q
t:will be credit	>BAOLh
t:will be debit	]S2JBL
t:will be draft	9ZMOOX
t:will be hand	7J?NIm
t:will be held	;KHN^J
t:will be in	+;WG-j
t:will be made	8IKONj
t:will be mail	AJ9C]P
t:will be off	?FKJ>d
t:will be on	'4CHZa
t:will be out	FIDOHa
t:will be paid	C?:MIh
t:will be post	AL=MBg
t:will be put	i=@ME=
t:will be ready	@F=N]P
t:will be releas	@F?NCh
t:will be renew	HG1IJq
t:will be sent	UAGM@X
t:will be shut	;K8MFp
t:will be taken	af4J?6
t:will be with	DKJNId
t:will bring it	=LJN=j
t:will collect ¤	]SGNM<
t:will expire on	6D<KfQ
t:will go to	O>?NA^
t:will leave your	=f>GJE
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KIg
t:will renew automatically	H?Y@LU
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODb
t:will take ¤	+YILOa
t:wilt u dat	VNDc;I
t:wilt u dit	UJNMa?
t:wind up on	>KaKCL
t:winter storage ashore	GKHOIc
t:wir am {x}	3KVF>a
t:wir bis zum	CIa@=[
t:wir bitten um	KFA>^P
t:wir buchen den	aKMNN<
t:wir buchen ihn	3fHLKB
t:wir das geld	aC;?HV
t:wir ihnen :	DI=E=j
t:wir uns bis	@FF?TX
t:wir würden dann	EGLKKa
t:wir zahlen sie	@FLMMc
t:wir überweisen ihnen	4IMOJl
t:wird der beitrag	aKGMLD
t:wit ⏎ uw	MIAJJb
t:with a card	qG8>?3
t:with effect from	7AZDCS
t:with me by	eOEL@=
t:with the employer	MN@OLd
t:with us by	ZF]W@"
t:with us on	TMeL@;
t:with you by	*H.E:}
t:with you on	?K:M_L
t:with ¤ #	Z=KK1a
t:within # days	aAJFZ>
t:within # hour	@NIKXZ
t:word ⏎ due	,HAKt3
t:work ¤ #	X?IKBO
t:world book day	DK<LZU
t:worth ¤ #	=C]NJO
t:would have been	9MMNKh
t:write to us	=L@aQC
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	5??KGq
t:x # ¤	_[AKK>
t:x # ⏎	^:EF:N
t:x ¤ #	;a]IDF
t:xxx xx ⏎	LKEOEe
t:y el {x}	4CUKWU
t:year # n	XD>ILL
t:year # ⏎	aDB=f9
t:year . it	>JgNH;
t:year . the	<?aI>V
t:year . your	>EWX?N
t:year . ⏎	*G7WHp
t:year unles you	DDAeBE
t:year {x} to	5L1LJy
t:yearly in advance	DKNNNa
t:york ny #	fBNOL;
t:you . ⏎	U9NRBR
t:you : ¤	A=HMEb
t:you any more	LOSd<B
t:you are requir	aHaCB7
t:you asked for	FMJOJa
t:you asked on	AK7KBn
t:you at the	'IRKaV
t:you book by	4NBHPd
t:you by {x}	8E2OeN
t:you can still	ALPK9[
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	?NOKVL
t:you for the	FGTL<a
t:you for your	TG?LYM
t:you have #	QLfJA4
t:you have a	6H2]X[
t:you have not	JN]H@M
t:you have the	SDM>2Y
t:you have to	UIO9_1
t:you have until	^G?bT2
t:you let me	aOHGR@
t:you may use	JOaMAH
t:you moved out	EN;NJg
t:you must have	7Lq=.<
t:you must tell	FN9R^>
t:you need to	faI@J4
t:you on {x}	DL]G3[
t:you order by	CNFK?e
t:you owe by	bOONIB
t:you owe us	hMIKB;
t:you owe ¤	eAFIHB
t:you paid on	4NJNEj
t:you paid with	@M=LFf
t:you pay by	RbNNN3
t:you pay the	]KIG_6
t:you should see	7LINHg
t:you sign on	NH@NL[
t:you sign up	EMHI=d
t:you sort it	iLJL<7
t:you spend ¤	CLEMaE
t:you tell us	AYAcCE
t:you that the	UN>J=b
t:you through to	=MTICT
t:you to pay	PT@HBU
t:you told us	HNBKFf
t:you up to	_IUE>=
t:you want to	OLcb=;
t:you will be	T=aJED
t:you will have	3JWK@i
t:you wish to	UKhP:9
t:you ¤ #	070D9{
t:you'll be paid	/DENLr
t:you'll have the	8OVLCb
t:your # month	>DkHH;
t:your account :	=^GLIP
t:your account by	=T=?S_
t:your account on	[S4@CL
t:your bank account	/aVLRJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	aY8ID9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	N:5C7b
t:your card on	YQDO;K
t:your card will	aVKLJ7
t:your check account	7WHOLY
t:your contract ends	OOeFN=
t:your driv licence	OOfON;
t:your first aid	LMFOGa
t:your form of	HMGOJb
t:your free month	]?2RC_
t:your free trial	BYfLK7
t:your hygienist visit	SNHOb@
t:your instalment are	kGJNE;
t:your instalment of	:INOOf
t:your lease is	XMaOL<
t:your letter of	MN@NLe
t:your membership runs	OOjJN8
t:your new plan	<kDML5
t:your next bill	:>INHl
t:your parent portal	bAKMKC
t:your payment of	;@EELk
t:your payment on	-<ADMr
t:your plan renew	=MWYAH
t:your policy renew	<IPLNU
t:your policy runs	MOaOO?
t:your policy will	_G>AJa
t:your premium by	ZMfOK5
t:your premium of	BJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>MK=
t:your state pension	GJFNFe
t:your student loan	IKTL?U
t:your subscription renew	8h9]H7
t:your tax return	3LDIcO
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BL
t:your ¤ #	W1XF6N
t:zahlbar bis {x}	W?AH<_
t:zahlen # ¤	eLMLL=
t:zahlen : #	aNOPP?
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	gNNKG>
t:zahlen sie so	@FLMMc
t:zeitraum : {x}	IO>MIe
t:zeitraum betrag ⏎	@H=MEm
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	aLGNLA
t:zinssatz # %	:EbB?I
t:zo {x} #	ILCN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN@Y
t:zorg dat het	kEICE6
t:zu # %	9K6AHm
t:zu je #	Z@FLGO
t:zu rechnung #	;IIMKg
t:zu zahlen #	nIFAE5
t:zu zahlen :	aNOPP?
t:zum {x} .	6;a?+h
t:zur kraftfahrtversicherung {x}	fDFKF>
t:zusätzliche ip #	BGHMNc
t:zweite halbzeit .	FLFKaB
t:{x} ! ⏎	WC>HUO
t:{x} # #	ATF?aN
t:{x} # :	?4W<[K
t:{x} # am	6G9JW[
t:{x} # b	CJgNH<
t:{x} # h	7DQB'r
t:{x} # m	eH:M?B
t:{x} # pm	FI<M2o
t:{x} # to	HK:IOZ
t:{x} # u	>KEL0r
t:{x} # uhr	M6g:T9
t:{x} # uur	HKaK:P
t:{x} # {x}	aF=MKD
t:{x} # ⏎	JMD@;d
t:{x} . #	Uc0J4@
t:{x} . de	@WcJD?
t:{x} . el	;aO<>S
t:{x} . first	c;9G/L
t:{x} . from	7g5L@H
t:{x} . if	"AQ@cl
t:{x} . il	EBlH:;
t:{x} . it	AHVO5U
t:{x} . la	3LTB1e
t:{x} . no	@]>AAZ
t:{x} . on	JXXH>L
t:{x} . pay	pMILH-
t:{x} . please	QLW>DZ
t:{x} . se	>bCOV=
t:{x} . si	WIQ^H4
t:{x} . to	a?;aGG
t:{x} . votre	=JJFYW
t:{x} . we	WDVC<M
t:{x} . we'll	3F:G[[
t:{x} . you	aG9ZLS
t:{x} . your	S;<H3c
t:{x} . ⏎	949>al
t:{x} : #	C*5@Za
t:{x} : paid	kOOPO5
t:{x} : ¤	T;*E@[
t:{x} ; the	gDTJ:=
t:{x} ; ⏎	5S::2o
t:{x} a {x}	h?7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	P;@M"g
t:{x} and ending	XHjNM3
t:{x} and ends	KNpNI0
t:{x} and renew	KL?aIJ
t:{x} and reopen	DMENDj
t:{x} and should	=J:K:q
t:{x} and the	WC+J/b
t:{x} and then	dKIN]?
t:{x} and we	bGBI<E
t:{x} and your	@K1L]h
t:{x} and {x}	-?/>?|
t:{x} and ¤	_D@NMH
t:{x} at #	6BT:S_
t:{x} at the	RHFL6]
t:{x} au {x}	MX1?VX
t:{x} bei uns	CMJOIb
t:{x} bis {x}	DS/J8e
t:{x} chf #	3>_EGL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} do {x}	HLJNKa
t:{x} due date	nLJNK3
t:{x} e il	@F<LAk
t:{x} et le	Rb5GR@
t:{x} for ¤	;NFaJK
t:{x} from #	@J<LUT
t:{x} hasta el	EM]??S
t:{x} hasta las	GNjKI7
t:{x} mrs l	KLBOMb
t:{x} ore #	2C@>%{
t:{x} pagato il	;MIOOh
t:{x} r #	6DCNIo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCl
t:{x} t m	"EH<+n
t:{x} to #	EBsNN/
t:{x} to friday	EN>MJh
t:{x} to {x}	^3;DOU
t:{x} tot en	5EE>Me
t:{x} tot {x}	aHCL=P
t:{x} und am	XF?K9Z
t:{x} up to	>MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UCEN@[
t:{x} y el	HX=J5a
t:{x} y la	YT?G?N
t:{x} {x} #	3X/I%s
t:{x} {x} .	5_MDBW
t:{x} {x} :	IM?N@k
t:{x} {x} and	UO:KAW
t:{x} {x} to	DN<MIj
t:{x} {x} y	J@7E]Q
t:{x} {x} {x}	K|"=.3
t:{x} {x} ¤	F7?MIb
t:{x} {x} ⏎	/dpX"9
t:{x} ¤ #	LMPEbG
t:{x} à #	ZCTH6Q
t:{x} ⏎ #	sYQC"0
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	GK@MFe
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=CmI66
t:{x} ⏎ aufnahme	MMBOLc
t:{x} ⏎ balance	eIJNG>
t:{x} ⏎ behandlung	JMDNKa
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	>?IMLj
t:{x} ⏎ collect	Q;:J]P
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	ELEMKd
t:{x} ⏎ cuota	l5CNN8
t:{x} ⏎ data	?6[K>[
t:{x} ⏎ date	Y=TV9F
t:{x} ⏎ del	KO=OKf
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	9JaPP=
t:{x} ⏎ die	?D9E2r
t:{x} ⏎ disdetta	HK;W>_
t:{x} ⏎ due	V4aD@E
t:{x} ⏎ einddatum	BAlG=8
t:{x} ⏎ einde	GIdIG@
t:{x} ⏎ el	;G7>:o
t:{x} ⏎ ende	2ABF;d
t:{x} ⏎ ends	BHJG/^
t:{x} ⏎ expir	DI|KD%
t:{x} ⏎ expiry	JLdNL;
t:{x} ⏎ fecha	Z:hI+8
t:{x} ⏎ fin	U?S?8N
t:{x} ⏎ final	aBGNKB
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	6BPJZM
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	BJIMAh
t:{x} ⏎ fällig	U1VE/M
t:{x} ⏎ fälligkeitstag	R>?HAV
t:{x} ⏎ für	BLNMLa
t:{x} ⏎ garantía	BJeMD@
t:{x} ⏎ geldig	KMiLJ8
t:{x} ⏎ gültig	ILlHF3
t:{x} ⏎ hasta	6LeA>F
t:{x} ⏎ if	IMS;VL
t:{x} ⏎ ihre	@KCLFe
t:{x} ⏎ instalment	oENOO4
t:{x} ⏎ invoice	;MLONi
t:{x} ⏎ kündigung	HL:f@B
t:{x} ⏎ la	U>PB4Y
t:{x} ⏎ letzter	2TMY;Q
t:{x} ⏎ loopt	GIeJI;
t:{x} ⏎ member	>G:IEh
t:{x} ⏎ new	Wa0KAN
t:{x} ⏎ next	>PPBWK
t:{x} ⏎ notice	FLBDJg
t:{x} ⏎ nächste	8NFCd>
t:{x} ⏎ ouvert	MNFNIa
t:{x} ⏎ paid	3K>ICq
t:{x} ⏎ pay	eJDLKB
t:{x} ⏎ payment	k5ILC<
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	LN=MMf
t:{x} ⏎ please	YNJIZ=
t:{x} ⏎ prochain	;=]CVC
t:{x} ⏎ prossima	8=BL_N
t:{x} ⏎ próxima	7=TIh6
t:{x} ⏎ próximo	-P3D7i
t:{x} ⏎ période	JLCKKf
t:{x} ⏎ rata	_:CONL
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	@ILOOd
t:{x} ⏎ scade	.<uK17
t:{x} ⏎ scadenza	]JO==<
t:{x} ⏎ second	[>EJ7U
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINEc
t:{x} ⏎ summer	_J=M@X
t:{x} ⏎ term	DJ:MAh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	QFgR52
t:{x} ⏎ the	F@XIUR
t:{x} ⏎ to	.EsK;4
t:{x} ⏎ tuesday	,FJL5x
t:{x} ⏎ u	DG;L:q
t:{x} ⏎ ultimo	ISSO9P
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	CJ_D.N
t:{x} ⏎ vertragsende	IEq>F2
t:{x} ⏎ vervaldatum	17<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?CaH@R
t:{x} ⏎ you	VF6TPV
t:{x} ⏎ your	3F_K;P
t:{x} ⏎ zahlbar	VaDFH<
t:{x} ⏎ {x}	Fu)A*2
t:{x} ⏎ ¤	UV7EFI
t:{x} ⏎ à	^Ih962
t:{x} ⏎ échéance	I0YG@N
t:{x} ⏎ último	MEA?E]
t:¤ # !	;J@K8k
t:¤ # #	D,aIIZ
t:¤ # .	dI;I%V
t:¤ # :	lZ<XB-
t:¤ # af	:dTJI;
t:¤ # and	_J0HTG
t:¤ # are	[IVJ<H
t:¤ # at	_G>LBK
t:¤ # back	3EFJ:r
t:¤ # before	eI@JIA
t:¤ # cad	CGHMMc
t:¤ # card	:=]GLV
t:¤ # cash	2A[KB^
t:¤ # charg	;FGKNb
t:¤ # clear	AJGNIc
t:¤ # come	Ja1IHR
t:¤ # deadline	>LHMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	NB7K;^
t:¤ # each	^V=E8G
t:¤ # entro	FDHI=a
t:¤ # excl	5ZDJNS
t:¤ # for	X>(PGY
t:¤ # from	ZS5><O
t:¤ # goes	ON9MJW
t:¤ # has	]DAG4N
t:¤ # hebben	GFHOMa
t:¤ # if	eE?R/G
t:¤ # in	YO/A]D
t:¤ # incl	Z_GJI9
t:¤ # is	_T7H8M
t:¤ # iva	7aWCGH
t:¤ # leav	OdGKL9
t:¤ # m	NV2JE[
t:¤ # met	PA8KG]
t:¤ # must	eKI[=+
t:¤ # niet	aGA=II
t:¤ # now	hAEOL;
t:¤ # off	B@+GDt
t:¤ # on	IaDDOO
t:¤ # one	UE8MLT
t:¤ # ontvangen	@GNNMc
t:¤ # op	BO3a6^
t:¤ # open	fHFIC@
t:¤ # or	^KHH>P
t:¤ # over	LABH8_
t:¤ # p	8ZOVDR
t:¤ # paid	>9bIXQ
t:¤ # payable	G@_LHV
t:¤ # per	MMWA=R
t:¤ # please	mMMME6
t:¤ # plus	SX:MGO
t:¤ # pp	EGGMCg
t:¤ # reach	EDTICa
t:¤ # receiv	L>^JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # se	:YFCVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM?S
t:¤ # that	-CHMGw
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAE
t:¤ # to	kIKZ+:
t:¤ # uiterlijk	hGKLL:
t:¤ # until	<D4MFm
t:¤ # usd	cFJMLG
t:¤ # vence	_BTOM8
t:¤ # voldaan	:>dMHI
t:¤ # voor	VT=JCO
t:¤ # vóór	;FILFg
t:¤ # want	TEHKb5
t:¤ # was	QP7G=U
t:¤ # when	aDEG^8
t:¤ # which	?T@D:j
t:¤ # will	?XGL@Z
t:¤ # with	Li8J=D
t:¤ # within	QK8MCY
t:¤ # wordt	i0HLIA
t:¤ # you	7D=L9o
t:¤ # {x}	>EeDZS
t:¤ # ¤	BR.DCf
t:¤ # è	FCJNLa
t:¤ # ⏎	VaBA0]
t:¤ . das	BDE<Gf
t:¤ . er	e8HMIC
t:¤ . se	^PIPI:
t:¤ . si	XKF^F;
t:¤ . ⏎	_ZAJH@
t:¤ abonada el	:CZMMY
t:¤ al mes	4VZ@CS
t:¤ am {x}	r>EMM0
t:¤ ante del	RDE;;[
t:¤ au plus	cHA;AJ
t:¤ avant le	WIA?GP
t:¤ bei lieferung	eHHOL<
t:¤ en troi	I7KLM]
t:¤ fällig am	W=GOLN
t:¤ hasta el	aEAHa;
t:¤ jeweil per	AcILL>
t:¤ le {x}	U;@^;L
t:¤ par mois	5TBR;]
t:¤ si vous	]NLVK@
t:¤ wird am	@eLNO@
t:¤ wird ihnen	@FHMJb
t:¤ {x} ⏎	KO>KLW
t:¤ ⏎ #	g8MLMC
t:¤ ⏎ acompte	>EOOOc
t:¤ ⏎ an	@FF?TX
t:¤ ⏎ auszahlung	<A?KCg
t:¤ ⏎ bezahlt	CGGNNb
t:¤ ⏎ bitte	qLLFA;
t:¤ ⏎ da	aMMHMD
t:¤ ⏎ date	Yc+>CA
t:¤ ⏎ den	=fJLGM
t:¤ ⏎ entro	E[;1(]
t:¤ ⏎ exigible	eXHLF4
t:¤ ⏎ fecha	Z37HCe
t:¤ ⏎ fällig	WV"D4J
t:¤ ⏎ fälligkeit	U.=KCT
t:¤ ⏎ fälligkeiten	dHMOI?
t:¤ ⏎ il	fJBC=M
t:¤ ⏎ la	@T@HCZ
t:¤ ⏎ le	K=MLKb
t:¤ ⏎ payable	cGGEFF
t:¤ ⏎ periodo	RB=IIV
t:¤ ⏎ plazo	V?<??Q
t:¤ ⏎ rechnungsdatum	U@GJIP
t:¤ ⏎ scadenza	JZ"@FW
t:¤ ⏎ se	>aGD=Z
t:¤ ⏎ taux	;FgHFA
t:¤ ⏎ tipo	:LkJI3
t:¤ ⏎ vencimiento	Q[:B2O
t:¤ ⏎ versement	i9BJF?
t:¤ ⏎ votre	Z9DNKT
t:¤ ⏎ vous	eLHI@@
t:¤ ⏎ zahlbar	U4GHIQ
t:¤ ⏎ à	MY8;4W
t:¤ ⏎ échéanc	aFFNGB
t:¤ ⏎ échéance	TIH?<O
t:ª rata entro	cKKKB@
t:º # #	?AIMKa
t:º b :	SE>KFS
t:º b ⏎	HMHNDe
t:à # h	U:G=TR
t:à # ¤	>LgY5D
t:à compter du	67UE:i
t:à envoyer avant	FJ;]LO
t:à expiration le	LKaNJA
t:à l'ordre du	:NA=j;
t:à partir du	4HS;LY
t:à payer #	VF2C7V
t:à payer au	^?EC>M
t:à payer avant	L97@?a
t:à payer le	6cFIIT
t:à payer pour	S=HHEU
t:à remettre au	hLDC==
t:à rendre le	;E;Hk6
t:à régler avant	_G;D:O
t:à son terme	HJjJI6
t:à votre charge	k?EGC:
t:à échéance le	<@[GFN
t:è fissata per	KFIFk6
t:échéance {x} ⏎	?F>FIl
t:établi le {x}	EK0K^d
t:último día de	aC]FI6
t:último día para	KD=iC=
t:über # ¤	M7X>ZE
t:überweisen sie #	eMJIN?
t:übrigen termine :	FLFKaB
t:द न क	[C>F?L
t:न क :	[C>F?L
t:ल द न	[C>F?L
t:⏎ # #	Kg(E>L
t:⏎ # %	a;+B:U
t:⏎ # .	H[.G/V
t:⏎ # a	[TQFd1
t:⏎ # b	CIlMC5
t:⏎ # das	FLaMHC
t:⏎ # e	h01G;C
t:⏎ # er	_F@HGG
t:⏎ # kr	fMDLE;
t:⏎ # mo	GKHMHd
t:⏎ # more	jHLON9
t:⏎ # nd	WZAG=G
t:⏎ # of	cCANN?
t:⏎ # st	Sa@I?F
t:⏎ # th	hDNOO:
t:⏎ # week	7I3L^T
t:⏎ # x	CMFOKe
t:⏎ # {x}	iT"C1B
t:⏎ # ¤	|63DE4
t:⏎ # ª	a7@K=W
t:⏎ # º	]_;H=4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DM?MFi
t:⏎ acconto versato	@IMNMb
t:⏎ account #	FNMOOa
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLDEId
t:⏎ art .	AFADaM
t:⏎ at the	8MHNFl
t:⏎ attendiamo il	g@IJK8
t:⏎ autopay schedul	=jBIG8
t:⏎ balance due	X>FL>M
t:⏎ balance of	CMGNKb
t:⏎ balance on	;CNOOi
t:⏎ balance ¤	nIMOM4
t:⏎ bei zahlung	gONON8
t:⏎ bescheid vom	KLIMHe
t:⏎ betalen vóór	TJGJ@P
t:⏎ betrag dankend	GAMNMa
t:⏎ betreft :	GK=OJg
t:⏎ bill date	OC5IFc
t:⏎ bill period	DM+KJv
t:⏎ bitte zahlen	iNLJB;
t:⏎ bitte überweisen	kNLMK9
t:⏎ book #	IMCOCj
t:⏎ book by	<LaI@N
t:⏎ book for	IOGOBg
t:⏎ c #	:G^K=G
t:⏎ caduca :	AHfLG<
t:⏎ caduca el	FGCMHa
t:⏎ can you	NOBDe7
t:⏎ cette somme	>AGDFh
t:⏎ check in	=LCO]I
t:⏎ chèque n	<KOPPf
t:⏎ clos :	>JDO>o
t:⏎ clos for	FNDO:k
t:⏎ commande du	JGFNIg
t:⏎ contract period	NObMN@
t:⏎ corso :	;F0M=r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIB
t:⏎ cover ends	OOaOO?
t:⏎ cover from	KL?MMc
t:⏎ cuota #	d)BMND
t:⏎ da pagare	hKKHI>
t:⏎ da versare	lJ>FD9
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	FK1J:u
t:⏎ data :	89>KU[
t:⏎ data di	0NaICV
t:⏎ date :	#M"EN~
t:⏎ date de	0@XLDn
t:⏎ date du	?_2KGM
t:⏎ date due	b@;HZ,
t:⏎ date limite	H<ZYCP
t:⏎ date of	NH<JR[
t:⏎ dated :	<JCLBo
t:⏎ datum :	5F>K-~
t:⏎ datum der	=K>JAm
t:⏎ datum splatnosti	dE@E;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	LKANEh
t:⏎ del {x}	7M#L<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	fNKNL8
t:⏎ den betrag	TVMML<
t:⏎ deposit of	fMMON;
t:⏎ deposit paid	>NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	eDMM?>
t:⏎ der am	DNFNJc
t:⏎ derrama #	_a8MH1
t:⏎ die erste	OMLM=a
t:⏎ die rechnung	>KMPMd
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	?MKNNc
t:⏎ due :	]K"<q%
t:⏎ due by	S<BJ0Z
t:⏎ due date	XC@FXI
t:⏎ due for	DI^I?N
t:⏎ due on	jIDLF9
t:⏎ durata :	JLNH>X
t:⏎ délivré le	HLDNJd
t:⏎ día :	7=4?[Q
t:⏎ effective :	DM=NGk
t:⏎ effective date	BK8MJo
t:⏎ el recibo	bJJLEG
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	DGFL8n
t:⏎ ende :	8F.J<s
t:⏎ ends :	G@_H?D
t:⏎ ends on	CKZJ4N
t:⏎ entro il	]?B;1Q
t:⏎ estratto conto	FEDKJg
t:⏎ exigible le	lWCIC.
t:⏎ expiration :	CGiMC7
t:⏎ expire le	?EJG=[
t:⏎ factura #	?FLNKj
t:⏎ facture #	8EJLIn
t:⏎ facture du	GFLNLf
t:⏎ facture n	EHKOOd
t:⏎ factuur #	K>GLJ_
t:⏎ fait le	AHaL>N
t:⏎ fait à	EB7H5p
t:⏎ fase #	DK@NEk
t:⏎ fattura #	?@HMIs
t:⏎ fecha :	1;>H<~
t:⏎ fecha de	@JS=VT
t:⏎ fecha límite	s?Z@H"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO9
t:⏎ fibre #	CJFMIg
t:⏎ fin de	/>p@>;
t:⏎ final balance	eHINK;
t:⏎ final payment	G<KON]
t:⏎ fino al	=N;^7W
t:⏎ first day	7C3J6q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKj=
t:⏎ first payment	Y/IMJQ
t:⏎ flat #	]F0J7R
t:⏎ for the	@N9MKm
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5>
t:⏎ fällig :	aR;M?9
t:⏎ fällig am	dLRC27
t:⏎ fälligkeit {x}	eGKOM<
t:⏎ fälligkeiten :	aJMOID
t:⏎ fälligkeitstag :	R>?HAV
t:⏎ für die	@IaGa=
t:⏎ geldig t	HLoGF0
t:⏎ geldig tot	KMuLI*
t:⏎ good through	@G^JIF
t:⏎ gültig ab	LJ9MIj
t:⏎ half term	BNAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNGe
t:⏎ het bedrag	8_MMMQ
t:⏎ if paid	qLJLH.
t:⏎ if the	fK?J?D
t:⏎ if we	dLa>M*
t:⏎ if you	0J7UXV
t:⏎ ihnen wird	NNGN?e
t:⏎ ihr vertrag	MK8MKh
t:⏎ ihre zahlung	<KOONe
t:⏎ il corso	ILHH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;LDaS
t:⏎ il tuo	;:_A9M
t:⏎ in data	JGFLDf
t:⏎ in de	LMEN;l
t:⏎ in force	GHaI?D
t:⏎ inicio :	IJFL8l
t:⏎ instalment #	R8KMLS
t:⏎ instalment :	f?OOO@
t:⏎ instead of	=M>LIi
t:⏎ inv #	>LLNNd
t:⏎ invoice #	EFILHc
t:⏎ issue date	RKANGa
t:⏎ it was	JNBOIf
t:⏎ it'll be	?AELGg
t:⏎ kündbar bis	;D-r:4
t:⏎ la invitiamo	cNIJK>
t:⏎ laatste dag	9FV[5J
t:⏎ las clas	DG:I_M
t:⏎ las obra	JKIMDa
t:⏎ last date	^F2Ia8
t:⏎ last day	F;ZU^?
t:⏎ le ricordiamo	BLLLAa
t:⏎ letzte frist	oDBFV)
t:⏎ letzter tag	=FH[<U
t:⏎ line rental	@F:NKm
t:⏎ maturity date	:IeIBA
t:⏎ member #	HH=MLd
t:⏎ merci de	[JA>W?
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO<NJh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	IMULf8
t:⏎ n #	BmaF?1
t:⏎ next service	=<_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	GIMONb
t:⏎ notice date	EKEFIf
t:⏎ notice of	HKCELe
t:⏎ nous vous	a@D>GR
t:⏎ nur vom	LODNLa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ office clos	6KDI8s
t:⏎ office hour	AMKOJd
t:⏎ oggetto :	GK>L>h
t:⏎ onze monteur	KKILaB
t:⏎ op uw	H=INMa
t:⏎ op {x}	:C5KTa
t:⏎ ophalen kan	@LA=aR
t:⏎ opzeggen kan	HL>h=@
t:⏎ our record	AKaN[?
t:⏎ ouvert le	MNFNIa
t:⏎ pagar ante	MaLMK@
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNj
t:⏎ pas de	SKDJ@Z
t:⏎ patient :	GLGNEh
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	rAJKK3
t:⏎ pay date	.EFMKr
t:⏎ pay period	BMAMMk
t:⏎ pay this	hNMOM;
t:⏎ pay ¤	mCJNM6
t:⏎ payable by	Q;JKJQ
t:⏎ payable in	iNMMN8
t:⏎ payable on	tKLLN+
t:⏎ payable to	0FMMLq
t:⏎ payment date	:FNOOh
t:⏎ payment due	WJDI=O
t:⏎ payment must	|JLD?#
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKAKHc
t:⏎ period of	<ENHGZ
t:⏎ period {x}	;H"IK~
t:⏎ periode :	DM<LFj
t:⏎ periode {x}	?J'GH|
t:⏎ periodo :	<L/MG}
t:⏎ periodo facturado	GKHNNc
t:⏎ periodo in	FGdIJ?
t:⏎ periodo voluntario	YB9HHO
t:⏎ periodo {x}	>J-LHx
t:⏎ pick up	BF9KaL
t:⏎ plazo de	XK>KES
t:⏎ please let	WMFH[:
t:⏎ please remit	bNKNLE
t:⏎ please return	;ND_O<
t:⏎ policy effective	HN:MNg
t:⏎ pour le	cGTHY3
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aEBMLG
t:⏎ prima rata	O@JMKU
t:⏎ promoción válida	JM>MLc
t:⏎ prot .	LLFOLa
t:⏎ ps :	DL<HBg
t:⏎ période :	JJ8NLm
t:⏎ période {x}	HMANMe
t:⏎ quarter #	^G@MHK
t:⏎ r #	a0NHAF
t:⏎ rata #	_0DLLH
t:⏎ re :	>NJOKf
t:⏎ receiv by	=LOMJb
t:⏎ rechnung #	:HINMm
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	@MGNKe
t:⏎ ref :	IM@NHf
t:⏎ relevé de	@K?KEk
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>ILOOg
t:⏎ ren #	;BXGDQ
t:⏎ renew by	U8f.<>
t:⏎ renewal date	6]e4D5
t:⏎ reprise des	@LGMaD
t:⏎ return this	_I=<SL
t:⏎ scade il	Uf@A(D
t:⏎ scadenza :	R7dB@@
t:⏎ se lo	8SKIG_
t:⏎ second half	aGGKGC
t:⏎ service charge	:IGMNi
t:⏎ service date	.DgC8E
t:⏎ service from	KM9OIj
t:⏎ service period	LNAONb
t:⏎ settlement date	a?CKIC
t:⏎ si avvisa	MKBLCc
t:⏎ si no	QG2EWU
t:⏎ sie haben	aMHGEI
t:⏎ solde au	;DCLKk
t:⏎ start :	IJEM@m
t:⏎ start {x}	CLtKJ,
t:⏎ su tarjeta	HAdNLJ
t:⏎ suite à	?AHJFl
t:⏎ summer term	YG?KIO
t:⏎ séjour du	KI9MbF
t:⏎ taux #	@LhKM5
t:⏎ tax year	EK,LJt
t:⏎ tell us	IMIfB<
t:⏎ term #	FI?LGf
t:⏎ term :	U@PI9O
t:⏎ term date	IODNMa
t:⏎ termijn #	]a=KC2
t:⏎ termine di	cGVLJ7
t:⏎ termine per	^G9^D;
t:⏎ thank for	;HMNKf
t:⏎ thank you	6JGOJo
t:⏎ the balance	dMJONE
t:⏎ the committee	VK@N<S
t:⏎ the court	;LDNEk
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL7K
t:⏎ the office	IOLOFb
t:⏎ the payment	<KNONf
t:⏎ this certificate	MOaNK?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTM_B
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9f
t:⏎ tip :	HLCLAd
t:⏎ tipo #	:LkJI3
t:⏎ to be	I@PDDa
t:⏎ to reach	fLHE8G
t:⏎ to stop	@NEcAC
t:⏎ total amount	sKMNM-
t:⏎ total due	NcAIE;
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@JcMFB
t:⏎ uiterste betaaldatum	p=LHL2
t:⏎ ultimo giorno	XC]UB1
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5g
t:⏎ uw contract	MOcNM;
t:⏎ valable du	JIaLGB
t:⏎ valable jusqu'au	>FZBBM
t:⏎ valid thru	MMbMJ@
t:⏎ valid till	FMINbL
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIA
t:⏎ valido fino	EMgHF8
t:⏎ van {x}	ALTJ7S
t:⏎ vence :	@@eLDU
t:⏎ vencimiento :	RL3CgM
t:⏎ vertragsende :	CDX?BN
t:⏎ vervaldag :	a17I>T
t:⏎ vervaldata :	aDFNLD
t:⏎ vigencia :	?DcJBC
t:⏎ vom {x}	GN4LFp
t:⏎ votre carte	G;gJF>
t:⏎ votre contrat	a;E=AY
t:⏎ votre ligne	JJGOIb
t:⏎ vous avez	YJU9U=
t:⏎ we are	GGCJ=i
t:⏎ we can	]H:G[D
t:⏎ we expect	aINNAM
t:⏎ we have	;KCLAo
t:⏎ we hope	ALMMBd
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	7MMN_I
t:⏎ we tried	GBOOOb
t:⏎ we will	:oaE@?
t:⏎ we'll be	IMKO8j
t:⏎ we'll collect	S^MNI9
t:⏎ week of	HNKOMa
t:⏎ when :	RH;HUP
t:⏎ wij hebben	:GYEC_
t:⏎ wij schrijven	?_OOOF
t:⏎ wir bitten	_GJG@O
t:⏎ wir überweisen	8LMNNi
t:⏎ withdrawal date	f]?IG0
t:⏎ year #	CL@NHh
t:⏎ you are	TK_I%U
t:⏎ you can	QG;OUV
t:⏎ you have	cIIEQB
t:⏎ you may	JLMAg7
t:⏎ you must	OL6Fi@
t:⏎ you paid	7MBONj
t:⏎ you told	HNBKFf
t:⏎ you were	]N=MNN
t:⏎ you will	=C=NIm
t:⏎ your bill	BLENKi
t:⏎ your bond	GLhOF9
t:⏎ your card	SN^LK@
t:⏎ your first	IB;NGh
t:⏎ your hygienist	SNHOb@
t:⏎ your last	<e?JDM
t:⏎ your membership	@JEGLa
t:⏎ your new	Z@YOJF
t:⏎ your next	/Z:Jj9
t:⏎ your present	MNhON9
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^7<?S
t:⏎ zeitraum :	BN;LFl
t:⏎ zeitraum {x}	>J8IHn
t:⏎ {x} #	X0bG8C
t:⏎ {x} to	2AEI7i
t:⏎ {x} {x}	vh0=)&
t:⏎ {x} ¤	Y7CNLN
t:⏎ ¤ #	mb?@6+
t:⏎ à compter	GKFMHc
t:⏎ à partir	KEGNMe
t:⏎ à payer	L]7=<P
t:⏎ à régler	b?DGBL
t:⏎ à verser	eIGH?=
t:⏎ échéanc :	aFFNGB
t:⏎ échéance :	qBZE>"
t:⏎ échéance annuelle	?:KHJ[
t:⏎ échéance du	]9MMLI
t:⏎ échéance {x}	z::NN&
t:⏎ édité le	JMINGa
t:⏎ émise le	DLJOLb
t:⏎ établi le	CG?L[P
t:⏎ último día	gD>XF:
t:⏎ último pago	<FMMMe
t:⏎ जन म	CLKMKa
w:!	O>/3No
w:%	U=U?-^
w:;	IMJHbK
w:?	~B,BH0
w:aa	6CEK>k
w:aan	U:JBMY
w:aangetekend	EH3aCa
w:aangifte	8B9FWa
w:aankomst	@A8IeA
w:aanslag	KB=C8b
w:aanvraag	[FS>V=
w:aanvullende	==T:BY
w:ab	E]=NGX
w:abara	?MTNEY
w:abbiamo	7@5?:u
w:abbonamento	57RV3W
w:abbuchen	6BHIJl
w:abbuchung	]cA68'
w:abc	9EYJBQ
w:abende	7IAG6l
w:aber	U;bC0P
w:abgebucht	-u8BB6
w:abgegeben	FN3N:q
w:abgeholt	8@:L<s
w:abgelesen	9D?J]U
w:abgeschlossen	?JWJ?T
w:ablauf	I=ZE+P
w:able	IIW>5P
w:ablesung	@<9J8p
w:abo	QCnBU5
w:abona	oF8:7E
w:abonada	TD@IIZ
w:abonado	,=QJ@q
w:abonar	aAP=;C
w:abonará	K4>A4g
w:abone	aGH@:L
w:abonnement	EBMa,]
w:abono	<1kI3S
w:about	3CT<Za
w:above	YAY?*O
w:abre	1CP@2h
w:abrechnung	<KALIm
w:abrechnungszeitraum	>I8HCq
w:abreise	8H<KUX
w:abri	:JA<i>
w:abril	FDcNHB
w:abroad	VI>CaW
w:abschlag	Fc@HDO
w:abschläge	GcLNN:
w:abschnitt	EK9D[Y
w:abzug	oEBGE9
w:acaba	J8{6N"
w:accept	R:IYi,
w:accepté	EIIFAa
w:acces	JDm9/8
w:accesso	MOAM7o
w:accident	IEMF@^
w:accommodation	<@aEUR
w:acconto	9;KIKk
w:accord	=FHDdL
w:account	bP;LFM
w:accreditata	5?CG@l
w:accreditato	6<=>=t
w:accredito	=6@I9t
w:acct	D]@MFR
w:accè	B^:K_=
w:ach	/=ELHs
w:achat	MKBOId
w:acheté	GJEMJc
w:achetée	@C9NDr
w:achterberg	]M>KIZ
w:acompt	sJBJC+
w:acompte	O:DHFa
w:acqua	DM_?AX
w:acquitter	sF>@?0
w:acquittée	.4HKJt
w:acros	aF5H@W
w:acta	UA?I7[
w:action	E^6@KY
w:active	>?^E=M
w:activity	@L;LGm
w:actual	N;O<5]
w:acuerdo	:G?B_T
w:ad	a>S^:?
w:addebitata	?Z;J?S
w:addebiteremo	;cQUB9
w:addebito	3o:>8B
w:added	2M@C4p
w:additional	UDVF9Q
w:addres	*C[:Ea
w:adeyemi	=h8EWB
w:adhérent	IKDMIa
w:adhésion	B@FQUX
w:adjust	CMANBh
w:adjustment	;<EGJk
w:admin	P?KLM]
w:administration	QC:FDc
w:admission	SG;@8j
w:admit	6CcH6M
w:admitt	II?K<l
w:adult	>D[H9R
w:advance	k9H@2B
w:af	NuZOP"
w:affect	<H7LFp
w:afgegeven	CC8H@j
w:afgeschreven	UU8@HN
w:afgesloten	aC/@PR
w:afgesproken	<@pGA/
w:afreken	EM>MGf
w:afschrijv	*x=@=6
w:afspraak	CF;Ap1
w:after	UD^?<L
w:afternoon	<KDNaH
w:afterward	?DaA6V
w:ag	OI;KC]
w:again	EAJ?Ge
w:against	aCPDMC
w:age	>I7I>m
w:agenc	CFAK;i
w:agence	]FY<4I
w:agency	]Cb@S1
w:agent	?BS@Ia
w:aggiornamento	0Dg<DJ
w:agm	MB3@RZ
w:agre	_Aa@,G
w:agree	SL>HZL
w:agreement	9DbQDP
w:agua	U6KA.k
w:ah	<FN@VU
w:ahorro	ER=D9b
w:ahí	?WZICF
w:ai	KWQD5W
w:aid	E8b?]C
w:aids	CKaKJH
w:airline	@M?JDd
w:airport	?J:MBh
w:alarm	OED<^V
w:alegacion	AH?BhF
w:algemene	KBAKHe
w:alicante	FG=MIh
w:all	LAD?Ce
w:alla	DUZ<JN
w:alle	C=4:lQ
w:alleen	.@TIQW
w:allegato	hF6>NA
w:allen	@MDJ@_
w:allergi	8NEHj8
w:allgemeinen	HK@FCd
w:allo	H=aIV;
w:allotment	SI[I?K
w:allow	F=YB)Z
w:allowance	8J@JAm
w:almacén	BFDNAf
w:almansa	bGLLL?
w:aloi	@AEG@j
w:along	P@9GM[
w:already	1A":D~
w:als	YOS[?C
w:alta	9==I>o
w:alten	>BZ7A]
w:alter	@IJMGe
w:altijd	8b;HBW
w:altri	RRS?0X
w:altro	OaiO=%
w:alway	]H=Z:N
w:ambulance	ZG@MFX
w:amend	FL=MJh
w:amount	_F=E:U
w:an	Q=KG[Q
w:anche	K3EaEV
w:ancora	FG]*GY
w:ander	GXEhAF
w:andere	ZBU=UE
w:anderen	6dA8LU
w:andernfall	iHK[H3
w:andrea	hE8GA?
w:angabe	QNDD]?
w:angebot	@G<AYY
w:angekommen	;I<B7r
w:animal	FEDL;h
w:animali	FLAL8n
w:anmeldung	3F,9oG
w:anneli	0]LI;X
w:anni	85Z=KZ
w:annika	GMFN;k
w:anno	,HUb@M
w:announc	?L:NJj
w:annual	CV@JgG
w:annuale	NOG^5S
w:annuel	>SeJB<
w:annuelle	QJO9GV
w:annullato	BG5?<o
w:annulé	:<6S;m
w:annulée	9H;BDl
w:annuo	AO;MEc
w:année	*]e/PB
w:another	ATjZC7
w:anreise	7A8HeB
w:anruf	DLP^B;
w:ans	*:^9ZJ
w:answer	6F,:?v
w:ante	c0JVd,
w:antelación	<CYK;V
w:anterior	1<@FAu
w:antigüedad	VG<>XM
w:antiviru	FMaKCI
w:antonio	GNOL>]
w:antrag	JEX0bD
w:anträge	AK=DdB
w:antwort	1I5QXZ
w:anual	PQ_H>C
w:anualidad	@UTL?L
w:anulada	7?20>w
w:any	H8NEgK
w:anybody	RLaK=D
w:anyone	]J:;aB
w:anyth	WBG7dC
w:anzahlung	N<@E7^
w:aperta	n<8B;;
w:aperti	CGAF;j
w:apertura	@J=HYY
w:apk	28]B9R
w:app	S3^aN5
w:appareil	;KQGaD
w:appeal	>927pJ
w:appear	PG4DPY
w:appel	c?=V;A
w:appli	IAZC9U
w:applica	?MRCZK
w:applicable	A@>LLk
w:applicant	8MALBi
w:application	J@;7X[
w:apply	%C^:UZ
w:appointment	;@WAYM
w:approv	=95AJs
w:approval	?JbL?E
w:approvato	BJCM>m
w:apr	a@HE8G
w:apre	C>5Y/h
w:aprobó	@FBL:m
w:aprè	I,k["A
w:apt	;KQJ>a
w:aquí	RE;aT@
w:arbeiten	@KFL@i
w:arbeitsprei	JH?MHg
w:arbeitsverhältni	GNcMG?
w:area	?JOM6i
w:aren't	>JIA=f
w:arequipa	?E>KDm
w:around	;HEC*p
w:arrangement	]@TH=I
w:arrear	=U5@:f
w:arrendamiento	EKmHE5
w:arriendo	@JfW?9
w:arriv	S?"A&|
w:arriva	B?d=1Z
w:arrival	R6+Cj:
w:arrivata	RB;UBY
w:arrivato	=FENBj
w:arrive	Q6Z;2a
w:arrivera	>?XGDa
w:arrivo	?A=Hh<
w:arrivé	7F;H<p
w:arrivée	@@5GaG
w:arrêter	=J3n4C
w:arrêté	DJ;GEi
w:art	G:WKaE
w:as	USW@JJ
w:asamblea	BE7IbF
w:ascensor	T@EE7^
w:ash	<K@K@m
w:aside	ULQK3O
w:ask	K>PE^J
w:asked	O@BH(c
w:asking	=J:;6n
w:asks	dF:Y?C
w:assegno	C8HLDd
w:assemblea	<GBIDc
w:assembly	BI=KLa
w:assemblée	@H@FYM
w:assess	TC=H?Z
w:assessment	DC:9bX
w:assicurazioni	CD9JIg
w:assistant	LN9OLi
w:assistenza	JKFL?b
w:association	LG@I[Q
w:assurance	@?LR;_
w:así	FaRJ6K
w:atelier	FKSJb?
w:atención	<ABKFl
w:atm	;DHLBn
w:attach	bIBGQP
w:attend	O>&<aY
w:attendiamo	g@IJK8
w:attendu	oBCD[-
w:attention	<FWGVQ
w:attestation	8<UHBa
w:attiva	<E[9>_
w:attorney	YLdJE:
w:auch	6>T6/k
w:auction	AD.ILn
w:auf	Y1ZN,U
w:auffrischung	9?[KXD
w:aufhören	DLUa:?
w:aufnahme	MMBOLc
w:auftrag	=KQS7a
w:aug	GMINNb
w:aumento	=A4IVf
w:aunt	ZM=MLW
w:auntie	6G=JbD
w:aura	4^:FNV
w:aus	&HqW-R
w:ausgabe	9:OJ@a
w:ausgeführt	=E>MHl
w:ausgeglichen	K@E@Id
w:ausgestellt	@EGI=q
w:ausgleich	^aB@9<
w:aushang	LFWE;T
w:aussi	A?KA^L
w:australia	@LNK>d
w:austritt	5B=k8O
w:auswei	@HdCX7
w:auszahlung	"01C7~
w:author	=IAM2q
w:authority	TJgJL8
w:auto	DPHgCN
w:autolettura	<H7JhA
w:automatic	,f.A>Y
w:automatically	FKDd?S
w:automatico	>aSJ<L
w:automatische	EfBEU9
w:automática	8S9a?]
w:automático	4pDLG5
w:autopay	%r[A<4
w:autr	GAE><e
w:autre	=JaD@G
w:autumn	I<Qa5T
w:aux	:SO8A_
w:available	O<U@=T
w:avant	T0RaX;
w:avanti	AJd>@D
w:ave	bKeLE4
w:avec	_7:=j@
w:avenue	GMHN=j
w:avere	[@EGQI
w:avis	;6G_:a
w:avise	8IQPb5
w:aviso	89Ad/b
w:avoid	QHNbS<
w:avon	:=6EWb
w:avvisa	MKBLCc
w:avviso	DZ>;:a
w:avíseno	6L:iP8
w:award	@>PDNY
w:away	E4NFGa
w:año	NSJh/H
w:años	NLaE3M
w:b	G8d<TG
w:baby	C>*DBq
w:bachelor	@K?M?h
w:back	1@N<lT
w:badge	I9m;5B
w:bag	?EeAFF
w:bags	=M8L<o
w:bail	A=WM4U
w:baja	87Vo,C
w:balance	U@XG9U
w:balie	hDV2@@
w:ballot	,H.EkL
w:banca	IBOF@e
w:bancaire	I=XD=_
w:banco	>_I6LQ
w:bancomat	99FJGn
w:bancontact	7UUG@a
w:band	kC9G+J
w:bank	aX5>?U
w:banque	KJ;GCc
w:bar	J>5>Pc
w:barca	:DdU7>
w:barcode	0L=N@r
w:bari	BE8J5s
w:barn	EJEI;a
w:base	1<Y@2f
w:based	fG3MFZ
w:basic	?HXG]?
w:basta	dQOi*)
w:batch	:H=J=p
w:bath	8G[K;[
w:battery	;FdJY>
w:bautizo	GH=M=o
w:bay	2]NUMO
w:bb	BLDNKd
w:be	aKVDKE
w:beach	BJUM@a
w:beantragen	OCS7GX
w:bear	WG.GO^
w:beat	>E;LAo
w:becom	^EUG@I
w:become	6FaETO
w:bedarf	EMbEIF
w:bedingungen	HH>ZBa
w:bedrag	]S0>/W
w:bedroom	<N;OaK
w:bee	ML>Jd>
w:been	G@AHHk
w:before	T@UIOK
w:beforehand	bLYLG6
w:befristet	5B];,R
w:began	O?.F?p
w:begin	9:RMUV
w:beginn	=VRBXK
w:beginnen	]U@HW@
w:beginnt	AGND9_
w:begint	>>CQcE
w:begleichen	zEXAA)
w:beglichen	_F6B@T
w:begonnen	A>Qa>U
w:begun	WAOG>O
w:behandel	@DGMHh
w:behandlung	;J=LFp
w:behind	NAg@KD
w:bei	_JB@a<
w:beide	BK8EUa
w:being	a?ZQ%H
w:beitrag	GR:D=a
w:beitragsrechnung	7>?F?n
w:bekannten	EGLKKa
w:bekommen	B?=?Tb
w:bel	7E6]Bc
w:belastung	7f:E=J
w:bell	]H:H8Q
w:bellinzona	SG<LD_
w:below	RW3YRG
w:belt	KA7AcK
w:ben	KD>G<i
w:benedizione	EL@L5p
w:benefit	H:fE6L
w:bent	%WOZa?
w:bereit	;AJE>h
w:bericht	=B4;2u
w:berth	jCQa66
w:berücksichtigt	4I8?1t
w:bescheid	PA?YTH
w:besprochen	C;aEYJ
w:best	0JAD<j
w:beste	<HOLaA
w:besteht	EISa@G
w:besteld	CC<L:p
w:bestell	FBEJBe
w:bestellen	8F7SVU
w:bestellt	I?Fa3[
w:bestellung	JMJOIa
w:besten	fJDCQ>
w:bestätigen	?EZBNQ
w:betaal	s=6M/:
w:betaald	g6O>%H
w:betaaldatum	RL8=;T
w:betaalt	j_B8I3
w:betaaltermijn	_97EFL
w:betal	Pa]:H<
w:betalen	[4ED8U
w:beto	TLDD:^
w:betrag	Pe6EBJ
w:betreff	>E@H@i
w:betrieb	EIUE;[
w:betriebsferien	FM=JDf
w:betriebskostenabrechnung	FI?MEj
w:betrifft	FIDECe
w:between	BF.IYh
w:beurt	4;<H^L
w:beyond	2GgE3E
w:bezahlen	jL<P4B
w:bezahlt	-3WN8q
w:bezwaar	<E76Z]
w:biblioteca	CK>F@h
w:bici	F?FMUY
w:bicycl	5L:Mk>
w:bicycle	:JGJ[W
w:bien	o2+77N
w:big	9L:INe
w:bij	DFK_a?
w:bijdrage	a7<Y?E
w:bijna	CAgLB>
w:bike	;SXDaD
w:bilbao	:DAIAj
w:bill	aH?F>U
w:billet	:A=?Y[
w:binnen	a*CRQC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC6KWa
w:birth	@MDMUe
w:birthday	?FSG,]
w:bis	L8KPZS
w:biscuit	B@VI<b
w:biscuit's	BH8JAl
w:bisher	JJ9JJi
w:bisogno	ZY_I7:
w:bit	ZH]AW<
w:bite	Z?MNDK
w:bitte	]<;Ob:
w:bitten	aDA=a<
w:bizum	qA342B
w:black	=H:HZR
w:bleiben	-@h4+_
w:bleibt	I<CPI]
w:bles	cY=KE>
w:blijft	YFVO%K
w:blijven	7EaN.O
w:bloccato	:QKDWS
w:block	<D_E[G
w:blood	6A@AaS
w:board	C>,C^_
w:body	JJ:GaO
w:boete	ACDJAf
w:boiler	R7FAMY
w:bollettino	k=4E@@
w:bollino	;BaE:Q
w:bollo	3:e@:^
w:bolzano	<D@MFg
w:bon	@:O/eL
w:bond	Q4XB3T
w:bonifico	b%47.U
w:bonu	-AJ?Yd
w:book	W=F>ZO
w:booking	>L9K]L
w:booster	.;FAnG
w:boot	9HWH_A
w:borgo	EHCK@e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CQAc4
w:bottl	@G;DMd
w:bottle	?MJMaX
w:bought	S4HDGa
w:bound	5N6aUP
w:bowl	NKVF:X
w:box	-OnYKB
w:boxe	.AWFYO
w:boîte	WR:7Ea
w:bpay	_?MH@L
w:branch	?@>DPm
w:bras	@GBJ8k
w:brauchen	IRL^_1
w:break	?AGag@
w:breakdown	2AiEG@
w:breakfast	PH4JMa
w:brest	IG8K=m
w:bridge	4CDG:i
w:brief	0<SUH_
w:briefje	7GRaT<
w:bring	h605^C
w:british	9ELGVc
w:broadband	:_ZF6P
w:broker	X;9DaR
w:brother	6LCJ9m
w:brought	P@;HRZ
w:btw	:QJIAa
w:buchen	ap<TB"
w:buchung	<A=L^P
w:budget	>JBNFp
w:build	X@MF8P
w:builder	JK.B8o
w:built	;J7I<p
w:bulb	PKBM@]
w:bulk	>bKNID
w:bulletin	Q>9HJ]
w:bureau	kE<C1[
w:bureaux	FJ>UAb
w:burgo	DM;OAa
w:burn	=ICM6q
w:burst	6F7HY[
w:bus	L1RF:[
w:buse	<H?E;k
w:busines	b?LB=G
w:busta	RaH>^;
w:but	RB4=9n
w:buy	2?I>7m
w:buyer	LA3E]T
w:büro	UFV;4[
w:c	PDR81_
w:c'est	WHEg*H
w:c'è	1CIa)d
w:ca	VDHI8Y
w:cabin	IJYJ@V
w:cabinet	M]SEV<
w:cachet	@JO^;H
w:cada	/L<[4e
w:cadeau	U?<A3j
w:caduca	,5n=O=
w:caducidad	;:c@AI
w:café	UE:AdE
w:caisse	Qc2ET?
w:caja	BaA7WJ
w:cake	LF5G+m
w:calai	7JKOHk
w:caldaia	=IW;E^
w:caldera	DC=H9j
w:calendar	b@,?PK
w:calendario	Ra:G=B
w:calendrier	<GEK?k
w:california	GNFN>h
w:call	^?GX<P
w:calle	AFMF2l
w:calçotada	AGAJo1
w:cambia	,PZNOP
w:cambiar	IMGNFc
w:cambio	5A<DhG
w:came	4?-H3~
w:camera	DK@M:k
w:camp	:>)AhI
w:campaña	HLdMI?
w:can	Q>HK]L
w:can't	D<b5j;
w:canada	H>];5R
w:canal	=FCIZX
w:cancel	9M3p]8
w:cancela	JIU[B<
w:cancelación	C?a9f0
w:cancelado	IA26@m
w:cancelar	cHCGT6
w:cancelaremo	rIE9?/
w:cancell	L5EM6i
w:cancellation	N>(dOK
w:candidat	WN?J?T
w:candlelight	=H?D:k
w:cannot	XFrA01
w:canon	QI=IWY
w:canone	Cc9@.W
w:cantidad	eB@JAI
w:cantine	WE8>3^
w:caparra	SUEG<O
w:capital	,T?CAc
w:caption	JbK^I2
w:car	+PaQcC
w:card	ISYM;Q
w:cardinal	DJaMHP
w:care	C?h9CK
w:caretaker	CJ:BaT
w:carga	4g3>3T
w:cargaremo	^dILC2
w:cargará	UU@E?H
w:cargo	3fXNCE
w:carico	Ha=I;K
w:carnaval	HDHMBd
w:carnevale	DI9JOa
w:carnot	CL;I<m
w:carol	5FW@>i
w:carpet	?N9KTa
w:carri	<UCO[U
w:carry	@IjcN2
w:cars	BK5JaL
w:cart	WV8B=V
w:carta	%s[<"E
w:carte	OFU=NU
w:cas	7IF4Rj
w:casa	,<M7pH
w:case	K73d5^
w:casella	GGf?CB
w:cash	m7.<1N
w:cashback	8H@OKl
w:cashier	aJ=I7]
w:caso	1XJN]N
w:cassa	aAK=a9
w:castle	AK[J>N
w:cat	AKIMDa
w:causa	@@<?X]
w:ce	aTIFLC
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@IaAa<
w:cellar	9F9_=V
w:celle	AHaJFG
w:celui	]KNDa8
w:cemetery	GGFIAa
w:cena	>BH?YU
w:cent	8DQ[-g
w:centrale	<:d=1O
w:centre	5FA=Qg
w:centro	8AOBM]
w:ceremony	=J@MUW
w:cerrada	7D<H<t
w:cerrado	8D8D7s
w:cerramo	[A8X7N
w:certifi	_N_MD:
w:certificado	9ERa7M
w:certificate	3Ab=KP
w:certificato	LEaE3O
w:certify	7H@K@p
w:ces	SD>IZJ
w:cessa	EGn=C3
w:cessera	FAfCA?
w:cesserà	=AZC:P
w:chacun	Ae9B?N
w:chair	LC7GUT
w:chambre	CH;JaI
w:chang	<MH0fV
w:change	0069zL
w:channel	Y@XECF
w:chantier	dG8GDV
w:chaque	0b99Xa
w:charg	Bl:Z2M
w:charge	fQAV:E
w:charity	DI7Ie]
w:chat	5C>EUj
w:che	NdKFGI
w:check	LHL9PV
w:cheer	:HHKBj
w:cheese	K=7JPa
w:chequ	ca7?S2
w:cheque	eG::KJ
w:chez	>7=NW]
w:chf	WSK75S
w:chi	,4MZGa
w:chiavi	?JRaPG
w:chicken	8JH>Ra
w:chiediamo	kHBEN0
w:child	W?HLOP
w:child's	SCTG?T
w:childcare	WMbM@=
w:children	AHRJ?]
w:chimney	:LE?@j
w:chinese	JN>MaG
w:chiude	=RgA0C
w:chiudiamo	GI<>2j
w:chiusa	4G5D4{
w:chiusi	ILCLAe
w:chiuso	EE6B7u
w:chiusura	WF6D6a
w:choir	VF[G7K
w:choose	&=a7j6
w:chp	DKIL@i
w:chrg	FKJNKa
w:christma	GT,?#n
w:church	PA8H6a
w:chèque	nF07+H
w:ci	WG5M[M
w:cialde	FKeJ:A
w:ciclo	HLaJGE
w:cierra	J3a;-U
w:cierre	_D8LBN
w:cimitero	CN;H4p
w:cinco	5<UA7[
w:cinq	CLEBAd
w:circular	=J;JIk
w:circulation	LNKNDa
w:cirugía	AH:L[Q
w:cita	6=<CUZ
w:citation	]MaFA>
w:citizen	VL@C^G
w:city	@C2J2w
w:civil	<DaHYF
w:claim	0NN8kU
w:claimant	DD@CT[
w:clas	>7V9OW
w:class	^H5H8_
w:classe	0B2DJo
w:clause	QGLL@U
w:clean	NA?I5g
w:clear	l;;;9N
w:clearance	3GHH>e
w:clerk	_G6B-a
w:client	b=OV@E
w:client's	CO=NGe
w:clinic	(?9AcV
w:cliënte	:>[E:T
w:clock	KK9I^M
w:clos	Q=LBOZ
w:close	P4QgV;
w:cloud	<AiC5B
w:club	E7LTVR
w:club's	AKaMDI
w:clubhouse	MH<IfE
w:cm	<KAK:o
w:co	V6TCUE
w:coach	U=15PY
w:cobertura	77h:(S
w:cobra	[aSDB1
w:cobrado	6<;ICz
w:cobran	ZE=L=Y
w:cobrar	NX:@aK
w:cobraremo	Wa9W=?
w:cobrará	3]MJ?S
w:cobro	Rg9@9;
w:coche	9??EEp
w:code	;:KAfS
w:codice	?AUF@]
w:coffee	;G7J2v
w:cold	8LDJ<n
w:colette	9kFKW4
w:coli	:I:ITe
w:colin	DG:J2l
w:collect	Lu(AT9
w:collecte	>GBK1u
w:collection	RVA8AV
w:college	cEa<G:
w:collège	EMGHd@
w:colonia	8@SH9]
w:colour	9IXD5g
w:com	K=S:OS
w:come	UXZ;IE
w:comedor	5X[JFR
w:comité	DJLYi4
w:commande	YB@W>S
w:comme	ObYSY0
w:commenc	1AXF=X
w:commence	9H6GWa
w:commencement	BF:K9v
w:comment	0H1:vC
w:commission	3?@D@n
w:committee	KE-9Uc
w:communication	_D=C;V
w:communion	EKGN>j
w:community	7DAHW_
w:como	Z]Q]";
w:company	>a3>6k
w:compañía	DDER7c
w:competition	?JAHYS
w:complaint	NG;I9g
w:complet	,?^G4^
w:complete	PGB<aH
w:completion	U@NG>R
w:compra	5>VA9b
w:compreso	WRVdD.
w:compri	7>W@ZL
w:comprobante	<ECD]V
w:compt	lB;C:=
w:compte	Gb6PAM
w:compter	R78?Wa
w:compteur	FF?A^O
w:comune	1<G7Lm
w:comunica	PIZV<K
w:comunidad	SUSG9Q
w:con	VDQ6RP
w:concedida	5;cFCT
w:concepto	3DCKIr
w:concern	7M>IAp
w:concert	@?/BLf
w:concession	:K_JXB
w:concessione	8EnC19
w:concierto	IIHKb@
w:conclud	9EvE>.
w:conclude	BEeFBA
w:concluye	>7dB=G
w:condicion	;FNTTQ
w:condition	??W>HZ
w:condizioni	]T9TBU
w:condotta	FOJOBc
w:conexión	4C^JOW
w:confermiamo	ABQHf=
w:conferr	@I<M?k
w:confidential	CH:JBl
w:confidentiality	IMBKLb
w:confirm	IB5D]]
w:confirmamo	ECPIaG
w:confirmation	;D?D<j
w:conforme	;>3EWf
w:conformément	DL@gAD
w:conguaglio	GJINKc
w:congé	(>qK.H
w:consegna	QB<FMW
w:consegnato	8FXK<a
w:consent	2Kb;f>
w:consignar	eMH?DL
w:consommation	GJGNMd
w:constaté	fBGKAD
w:consular	dLBJY4
w:consult	1DaJ>h
w:consultation	DB6H:p
w:consumer	>MJJ]R
w:consumi	=XAME]
w:consumo	C=RMIc
w:contact	.GICUa
w:contant	:D?MBm
w:contanti	OA@KDY
w:contatore	WFC6aE
w:conteggio	a@0JAU
w:content	?>NFNa
w:contest	SN;<_^
w:conti	lE?C0D
w:continu	<IMW>[
w:continue	WAeVO(
w:continuou	>J6HGn
w:conto	>h"K8V
w:contract	<AkO7J
w:contractor	8M;A5k
w:contrario	,QTORO
w:contrassegno	DJ^I7N
w:contrat	W>aF0O
w:contratto	<NZP;P
w:contre	4ZfBH9
w:contribute	>F>I^Q
w:contributie	WL>UAN
w:contribution	b?.C5Q
w:contributo	>ZGMBX
w:control	9X<Ia^
w:controle	8C?EcP
w:controllo	40*8eU
w:contrôle	A=h5MA
w:convenu	[D]F;G
w:convocatoria	DJCKe?
w:convocazione	;H;KVU
w:cook	AH=J_H
w:copertura	OP^IK?
w:copi	?H.@lR
w:copia	8EV8eH
w:copie	4ELMVX
w:copre	;Zq?>,
w:copy	0CG@X^
w:corn	IG?J1m
w:corner	YEDI=Y
w:cornwall	HOJOJa
w:corporation	]B5G<Q
w:correction	IJ=Ej:
w:corrente	>a_D9I
w:correo	AEUd;A
w:corriente	8Da;RM
w:corrispondere	aIBF?T
w:corso	RFa7"H
w:cortaremo	]K[II@
w:corte	IA=H;n
w:cortesia	UH>Ka?
w:cortile	;E<BaM
w:cosa	eaSCL-
w:cost	hD-@DQ
w:costa	>XO>aE
w:costi	@F6[Ba
w:costo	5aSXIH
w:così	6C9TQ]
w:cotisation	JZQA:U
w:cottage	gHJK?D
w:cough	dLULX9
w:could	gB#>?X
w:council	3?N?@n
w:count	c;)<WH
w:counter	i;K@S6
w:country	?LaHBL
w:county	MBKG3^
w:coupon	K@'EDu
w:coupure	WFBD:a
w:coupée	;G=L7u
w:cour	2<c=PN
w:courant	Y_DJ@@
w:courier	2D9N5s
w:courrier	+8Ie9c
w:cours	@HKEXW
w:course	)>ND^X
w:court	S;TAUL
w:couvert	LEc43J
w:couverture	?BjF7;
w:cover	IEiI>C
w:coverage	D>k6N;
w:cr	<=LMIp
w:crack	QJaKEB
w:crane	DNDMBa
w:crat	<J3aYD
w:credit	=3bB>a
w:credito	:aZC8S
w:crew	QIMK@X
w:cros	[JGJ=O
w:cross	2H<H?v
w:crouch	JKDNId
w:crown	)>QGfH
w:crédit	BDIKIh
w:crédito	=^8JaD
w:cs	:K5I>q
w:cualquier	SDWA[@
w:cubierta	;FeB9D
w:cubre	2Ki=7E
w:cuenta	Zm'4<E
w:cui	FFLJ@a
w:cuisine	CM<C=f
w:cumple	DCg?DC
w:cuota	Sl45.O
w:current	F<ZBEU
w:currently	JK?MKe
w:curso	T:T>UE
w:customer	JKV@1X
w:cut	l<"<SN
w:cutt	AIAN;g
w:cycle	=;;HGn
w:cylinder	YKAL;U
w:d	49Y?+d
w:d'accordo	CD>]1i
w:d'assurance	F>dHBE
w:d'auto	:JA<i>
w:d'avance	6IIZBg
w:d'eau	9EVFXP
w:d'effet	GH<LFl
w:d'envoi	=IDI@i
w:d'expiration	=CVIDP
w:d'hiver	=EUI:Z
w:d'ici	f)<VS>
w:d'identité	7HP<q(
w:d'inverno	=EKKdA
w:d'office	:LWaB@
w:d'une	=J7IUd
w:d'échéance	VYOHF@
w:d'être	<X>D]R
w:d'œuvre	IHdH@<
w:daar	7B@>]a
w:daarna	OP_0R@
w:daarom	XEaH?J
w:dafür	SF3VRM
w:dag	6QYNON
w:dagen	R>cA;C
w:dagteken	AF@LDr
w:dai	1bN;W@
w:daily	2H2CSt
w:dak	CG?KZS
w:dal	GWCY@W
w:dall	BJ@G;j
w:dalla	3a3THY
w:dalle	B>MIJ]
w:damit	=ZIAaP
w:damo	AFR8YW
w:dan	c;aKV.
w:dana	BKCLBk
w:danach	=Zea@%
w:dance	AF<G>k
w:dank	CDBHBk
w:danke	X;GIAY
w:dankend	9=GLKg
w:dann	ZRMYU9
w:dans	^DJa4M
w:darauf	CJEf?E
w:dare	=?IEaN
w:darin	7J;=?n
w:dark	:?iAA;
w:das	NQUY>H
w:dass	H>:WXS
w:dat	CYWa/M
w:data	AdG?7W
w:dated	JD?G?p
w:datum	D?NJWT
w:daté	=JOOMd
w:dauer	5B[@<V
w:dauerauftrag	gZ?J?6
w:dauert	CJfD=I
w:daughter	HF:IAg
w:daughter's	SK=MF_
w:davon	^B8]=D
w:days	aCQ<PI
w:dazu	8N6AdK
w:dd	W?<J=a
w:dead	I>nH7<
w:deadline	P1%IiC
w:deal	79S?3a
w:dear	TNM;<V
w:death	;K]JFK
w:debe	d9QX+@
w:deberá	bBVJV/
w:debit	L~9?8-
w:debito	k:9K>=
w:debt	dE5@[9
w:dec	>IEN@l
w:december	7^?a>Z
w:decide	AL7?8l
w:decir	>AOW6[
w:decision	,F;=Hp
w:declan	eGE?IP
w:declaración	LI<?;c
w:declaration	;DRDcK
w:declin	??RONa
w:decorre	MMU@GQ
w:decorrenza	7=bA1L
w:decreto	EKBMBd
w:deduct	Lk;JCC
w:deductible	4HOECe
w:deduction	_52B1M
w:deed	HD;?Cc
w:deel	Zc:H;2
w:defendant	;G9E8m
w:degli	CE;KVU
w:degree	>J6F^]
w:dei	A_+5aL
w:dein	:AD=Q_
w:deine	6C@46r
w:deinen	9OO==a
w:deje	JHU[R>
w:delay	9K7LVi
w:delet	9HZII^
w:delhi	DIHMHe
w:delinquent	g:1F?F
w:deliver	BB;PT[
w:deliveri	?K;K@k
w:delivery	I;JA1i
w:della	<KFOEd
w:delle	@5KNcJ
w:dello	JK[F;Y
w:delà	QCl>;4
w:dem	USQB8Q
w:demand	dE;G;I
w:demande	BOL9bG
w:demander	9J4]5b
w:demandé	2SVD>X
w:demeure	cDDGDL
w:denise	dH?@Z@
w:denn	6BRi5E
w:dental	6B]@)_
w:dentro	?HL9ZY
w:dep	?@CN7m
w:depart	4IJJaH
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7W
w:depot	FK9JJg
w:depto	@HUICT
w:depui	N>(X+q
w:depósito	17gE<Q
w:derecho	=BaF=M
w:dernier	S3LX>S
w:dernière	J_VD2@
w:derrama	ic2G;,
w:derzeit	KEaEGL
w:des	O97HZ^
w:descontará	7e<G?J
w:description	DBFJHi
w:descuento	PMJ?5Z
w:desde	6FKQ;i
w:desea	9H]V4L
w:deshalb	SJh?89
w:desidera	8DcCHR
w:design	CMENEa
w:desk	]?aWD<
w:despué	78baa8
w:dessou	5XKQ;]
w:detail	?@XCYU
w:detalle	3[A@aH
w:deurwaarder	aE?F<R
w:deux	]8bD;E
w:deuxième	Ja7G<V
w:devant	BE8J=n
w:deve	ZO][9?
w:development	?LaKCQ
w:devez	XE;a=F
w:devi	<B/H]d
w:devic	<BQZ?O
w:device	D>cMOI
w:devolución	P?7C]K
w:devolver	4=9>n;
w:devolveremo	2CHG<p
w:devuelto	..@KA~
w:dex	ILCGIa
w:deze	Y9HNYI
w:dezember	@DD@_Y
w:di	WRF?UI
w:diary	VM=HYP
w:dica	4EJ]O@
w:dice	9CTY6T
w:dicembre	Kb9A8I
w:dich	HCWEa<
w:dicht	>I,E/|
w:diciembre	EI3=T_
w:did	%F(?4~
w:didn't	8J9K@o
w:died	EKDLCd
w:dienst	@E>K;r
w:dienstag	8>0?i@
w:dient	kJ]C<4
w:dies	?8qXO/
w:diese	GaWMY;
w:diesem	:XAAU^
w:diesen	AYG9YT
w:dieser	ZKVF[<
w:difference	]]<H2A
w:dimanche	@F@LYT
w:dimissioni	>ABXYO
w:dinero	f=S*G@
w:dinner	:;3ETf
w:dinsdag	AC3?kH
w:dipendente	BH8LAn
w:dir	1<[><e
w:dire	SHWa<8
w:direct	"u<?RW
w:direction	8D/M5s
w:directly	FNJOJa
w:director	[L@IaB
w:dis	7I_b58
w:disappear	/8VCYM
w:disattiva	<K9m;8
w:disc	DIgLF;
w:discharg	SF4F7k
w:discharge	WD.?ZM
w:disclosure	BJ>FEi
w:disconnect	0>XIFW
w:disconnection	kLAGFE
w:discount	Z=N>7P
w:disdetta	AJMf0J
w:disdetto	RLa@FN
w:dishwasher	?K?L@i
w:dispatch	;GAH=j
w:display	?LOL=b
w:disponibile	i?HDAC
w:disregard	#JBD?~
w:district	7E3A)x
w:dit	dUWNL2
w:dite	3J3[Oa
w:ditta	>G7F6n
w:dividend	+JFLBq
w:divieto	LMIN>f
w:dni	8CU<ZP
w:do	XXQMU:
w:dob	:D3I;~
w:doc	:IINKk
w:doce	EABd>L
w:doctor	1aEKQL
w:document	0A<CcX
w:documento	JBO=H[
w:doe	Q@1fO>
w:doen	JO=8_K
w:does	dD]@+@
w:doesn't	YHT?[B
w:doet	8AM^ON
w:dog	GIQG;^
w:doing	>N>NKl
w:doit	X?FX?S
w:doivent	]AEC[@
w:dollar	aAFC)S
w:dolor	IMaNLD
w:dom	FHBKDb
w:domain	JR_L9G
w:domanda	8K^:e6
w:domenica	QH4:gA
w:domicile	96VB7l
w:domiciliado	5QDKI^
w:domiciliation	Qa;G@E
w:domicilio	8@<=iJ
w:domiciliër	)s/>6A
w:donation	/U=G8m
w:donc	WMLQ:S
w:donderdag	W<8CaC
w:done	;:L=Ki
w:donnerstag	BM:K3t
w:donné	<Dh5@L
w:dont	RCCI@^
w:door	HM:EO_
w:dort	>J@FYW
w:dos	bM7B@X
w:dose	)3K?hN
w:dossier	@<O?Y[
w:double	+C0@__
w:dove	9L9X;e
w:dover	7JKOHk
w:dovrà	fKEa=3
w:dovuto	LEE>]^
w:down	U6];MF
w:download	>KbEZ5
w:dr	M8>@O[
w:draft	e]2<T8
w:dran	]?2ARX
w:drauf	TK]?=N
w:draw	Z9IDDV
w:drawn	d;7K@L
w:drei	J:h8a9
w:drie	R<_B:P
w:drink	-GLC5m
w:driv	AFa@ZH
w:drive	B@]?AV
w:driver	XE<DSP
w:driver's	IM@BR[
w:droit	K2RN,a
w:drop	a?CEUE
w:dropp	S?OH<T
w:dry	-CWBPW
w:dt	Y:5E4W
w:du	FMCGKf
w:dublin	DLHL,t
w:due	W=JC^F
w:dues	YV/@%S
w:dura	;GbJ4N
w:duración	7Gg?DG
w:durante	GJ=K>j
w:durarán	FJ?JDe
w:durata	7?y9.4
w:durch	L>V[4M
w:durée	5:a73O
w:duty	SEA@:Z
w:dwarka	CHHMHf
w:dès	>JJ>[O
w:débit	>k4BOF
w:débito	6u6B>5
w:débité	An>Z>.
w:début	>L?F<g
w:débute	?KC[B[
w:décembre	M96CiB
w:défaut	M=a]7<
w:délai	XEPQY>
w:délivrée	DE>K@i
w:départ	<CHHWT
w:dépense	JJGNLa
w:déplacé	DL;JAj
w:déposer	_DL5_4
w:déposé	7[6DRT
w:dépôt	>V3IWS
w:días	AEiF+J
w:dû	PV;ERJ
w:dürfen	_AU?[(
w:each	gb4BL<
w:earlier	@DY>J[
w:earliest	CC2@Ub
w:early	&BDBPm
w:earn	)@dE8M
w:east	?:II8l
w:easter	<GP@Na
w:eat	BK<FLe
w:eaux	JJ?MDi
w:ecco	dBAMGJ
w:edition	9CDLDi
w:ee	3E;B6q
w:eee	@H@H@g
w:een	.5HNfU
w:eens	<GBCaQ
w:eerst	9c@C9V
w:eerste	Z[E:Z<
w:efectivo	WFPH@P
w:efecto	Y3R:.T
w:effect	9@[@/X
w:effective	H=HC;c
w:effectuer	Y>g;@,
w:eft	bB>J5I
w:eftpo	5@MNNm
w:egger	FI>MJf
w:eigenanteil	f=AE<D
w:eight	4F_AD[
w:ein	G_?_BL
w:eind	WD9A]H
w:eindafreken	CE>MFh
w:einddatum	78s?33
w:einde	9@pVU%
w:eindigt	=NZ95R
w:eine	R9<BN_
w:einen	[CMP9U
w:einer	^=^O?1
w:einfach	a[[H5=
w:eingang	^<1XNB
w:eingegangen	<E5K4u
w:eingeht	bIFY?4
w:eingetroffen	AL8a2i
w:eingezogen	Pa:DF:
w:einkommensteuer	KLIMMa
w:einlösbar	8B[=PK
w:einmal	QF:GBc
w:einschließlich	YAE_N7
w:einspruch	9N:>r-
w:eintritt	<@9D6u
w:einverstanden	RJ@f?8
w:einzahlung	^6=FAK
w:einzug	@TVIDT
w:einzuzahlen	qF2B44
w:either	SCc?BI
w:election	6HPJ6a
w:electric	SH:K8l
w:electrical	EJQL>a
w:electricity	E9]AIR
w:electronic	9JSO_O
w:elk	GKV>CY
w:elke	NYb87C
w:ella	?Q_K?H
w:elle	LTfC=F
w:else	QG[,HU
w:eltern	6HBE3m
w:elternabend	DIBKaF
w:elterncafé	DLHLbB
w:em	G9R@5]
w:email	/DV^XL
w:embassy	aKAH9K
w:emergency	7CGJCp
w:emessa	EEFK>k
w:emesso	@CCLAe
w:emi	Y]7I>E
w:emisión	3@VG<Z
w:emissione	9<AH7k
w:emitida	?DDLEi
w:emitido	:B;K>q
w:empieza	]<QR[?
w:employee	?K=FFl
w:employer	%H=@?~
w:employment	>Ga?;T
w:empti	_E9D[B
w:empty	BD]:BW
w:encaissé	5EKOMk
w:encargo	B=[JCM
w:enclos	<EKBcR
w:encore	N?<ZGW
w:end	P<W].P
w:ende	JAY92R
w:ended	9A1>8|
w:endet	E3[XEE
w:ending	<aeE<C
w:endorsement	BJ<MAi
w:ends	.5vB4E
w:ene	dEABC@
w:energie	HICK@f
w:energy	]K=?4X
w:enero	Ff6;.S
w:enfant	<JaIe<
w:engineer	%=L;iN
w:enjoy	-AYA.m
w:enough	E[:d8S
w:enrol	JM:AYV
w:enrollment	AG@E?j
w:ensuite	=[aA?F
w:entenderá	FJ6^Fa
w:entfällt	798@Tk
w:entgelt	7D?GHn
w:entitl	)BkH;F
w:entièrement	HKCLEa
w:entlassung	LMAOKd
w:entra	=BQF=Z
w:entrada	2<*[l9
w:entre	E+'@aa
w:entrega	Z2+Uc@
w:entregado	CGDNAj
w:entretien	8@H@eG
w:entri	_EKA_5
w:entrichten	lB6B;=
w:entro	c2A^Z5
w:entry	a@T@CI
w:entré	KLIOIc
w:entrée	B@9I:m
w:envelop	IJ9K3g
w:envelope	kBU?K3
w:envelopje	aLAI:O
w:envoyé	=GBI;m
w:equal	dFDH^5
w:er	[M@QGN
w:era	(40=0~
w:erfolgt	9N<C_Y
w:erhalten	25W97p
w:erinnerung	AEKDCb
w:erlischt	:Al[<,
w:erneuern	GV;DF_
w:erneuert	GLDJMb
w:erop	bG[D;>
w:erreichbar	FMEGBg
w:erreur	FBGJIc
w:error	8E6Ddc
w:erst	2W;]<g
w:erste	Hf)?1Y
w:erstellt	>G>M@m
w:ersten	^a;D<;
w:erstlaufzeit	FJQ6EX
w:erstmal	:fd3D6
w:erteilt	UQBC?Z
w:erwarten	f>@EX8
w:esa	3;]R<X
w:esce	CE=J;n
w:escompte	ML@NMU
w:escrito	@?EUNW
w:ese	V;@HYU
w:eseguito	6;1CQ]
w:espace	V:Ke.C
w:espera	QFc=a/
w:espèc	gDB?:F
w:essensgeld	;bFGIG
w:est	GAL:Qa
w:esta	ZNSJV@
w:establish	AI;NFi
w:estacionar	AKEKDj
w:estado	:<9[;e
w:estar	]@F?WJ
w:estará	=;BIAo
w:estate	UH?J:R
w:este	?<6di<
w:estimat	2@<FTd
w:estimate	-F+BTw
w:estratto	?AN@;h
w:estudio	5?>H=q
w:está	=A^-G_
w:et	K^O@[A
w:etwa	4B;]6o
w:eur	pC">6K
w:euro	khFJ&<
w:evaluation	DLDLFc
w:ever	FDJG2c
w:every	GWA:I]
w:everybody	:C_9/i
w:everyone	GF4D2o
w:everyone's	aIELAI
w:everyth	OF8?5i
w:evitar	ZJ<^Z4
w:ex	0G3D=t
w:exam	O?I@aJ
w:examen	7AY?UM
w:examin	@MGJHb
w:examination	^B4D^F
w:example	"7_d#h
w:except	JL9LRc
w:exception	SK@@XL
w:exces	e<CE=H
w:exchang	?F5JAo
w:exchange	4=6I9v
w:excl	8LLLKa
w:execut	?KJKCb
w:execution	@MBNLi
w:exemption	;ClIF;
w:exercis	2K.H@y
w:exhibit	IJ:KAg
w:exhibition	VK1I;j
w:exigible	mK6D=7
w:exist	CJaMFN
w:exit	0AXQWJ
w:exp	(1t:.9
w:expect	U9965c
w:expedición	GK=KFi
w:expens	AHLONb
w:expir	58e@4P
w:expiration	(5a<5N
w:expire	:2e?Y?
w:expiry	"=pB<D
w:export	DMENMa
w:exposition	@M:E>j
w:expres	;HAHAi
w:expédié	HK=LHg
w:extend	QEhG9>
w:extension	JG[@c;
w:extra	J2F@Pa
w:extracto	AJBLBh
w:extrait	?EYM@V
w:eye	HI2Ka_
w:eén	YBSW9H
w:f	P9L@QS
w:faccia	_BZ>[2
w:facciamo	AD8GT[
w:factura	UL&T]I
w:facturación	?I;G]W
w:facturado	EGGNKh
w:facturation	LKCMLa
w:facture	NG;DMa
w:facturé	5DNT]S
w:facturée	MMEOKb
w:factuur	QLDE=Z
w:factuurdatum	P<AF@a
w:fahrzeug	=DMK=b
w:fail	J>STTJ
w:fair	7;@FTl
w:faire	aY&ZU7
w:fais	AIFLEd
w:faisant	ANR_A7
w:fait	"FM7Ll
w:fakturadatum	;G@JBm
w:fall	e7aQ3<
w:falta	=A5=8r
w:famiglia	2DQ?aW
w:famili	JK:HUU
w:famill	fEEBB>
w:famille	]AQ>:W
w:family	F<XAI]
w:far	4Hha9F
w:fare	[ZGOY9
w:farm	@GFENd
w:farmacia	>FIMJh
w:faro	HI=K@g
w:fase	DJ@MEl
w:fast	8=DHVa
w:fatta	a@6;OK
w:fatto	aMZR=A
w:fattura	Q^LN=F
w:fatture	PJ>J[L
w:fatura	,AEICt
w:fault	8MbJ?K
w:faut	[H^:V0
w:faute	CDI@]Y
w:favor	lCO3S)
w:favore	8977pJ
w:favour	aESL:M
w:feb	eJCKHB
w:febbraio	aY]WA6
w:febrero	Oa]E=;
w:februar	PhND?5
w:februari	Wa9IDD
w:february	bD^F;<
w:fed	>LGNJg
w:fee	lW<K/E
w:feeling	:N6r65
w:fees	u:J@#?
w:fell	8E@JRg
w:femi	QJCK@a
w:fence	7B:E8m
w:fenna	DCaD>D
w:ferie	;LhE4B
w:ferien	:IVG:Y
w:ferme	aC6D;V
w:fermeture	@G<W?f
w:fermo	>CXB6]
w:fermé	FGKJ>d
w:fermée	ED8GQa
w:ferry	KH3B8n
w:fertig	8E:XAj
w:fest	[<W?RB
w:festa	EH;LOZ
w:festivo	EC8C<m
w:fetch	<@XDaK
w:feuille	Y@:IWJ
w:few	;JMI?e
w:fibra	6=dICL
w:fibre	Q?6I@g
w:field	6DPFSU
w:fiesta	DIJC?f
w:fifty	6HZKFa
w:figur	=GFIVc
w:figura	lJBHA7
w:figure	ZX;FBK
w:fijo	:@hA=B
w:fila	9]GU6W
w:file	TYM9RF
w:filed	0GRF]O
w:filiale	7G7X_I
w:filing	EF2Hi;
w:fill	D>RFo8
w:fin	L=VOQK
w:final	[<U;IK
w:finale	<D7GN^
w:finaliza	BGeFFA
w:finally	CK=]AX
w:financial	<LTLKY
w:find	TAT6AU
w:findet	=G>FYR
w:fine	k9J7=E
w:finisce	DUt?3+
w:finish	77l<"T
w:finit	@<s:8;
w:fire	6EdF.O
w:firm	RFRI7S
w:firma	h5HQ;@
w:firmado	ND@;eC
w:firmato	8DIA^Q
w:first	XV=>@W
w:fiscal	AI?MJj
w:fish	NF]=PL
w:fissata	@BFCeG
w:fit	[GcDA=
w:fitnes	EMCMHa
w:fitt	A@.D*z
w:fitter	FI8KY^
w:five	MS5SXQ
w:fix	XBgA3:
w:fixed	:Op>L<
w:flat	;@^9]J
w:flight	7FTISU
w:flood	<JJLAc
w:floor	<@.E?r
w:flower	=L<K[^
w:flu	;L8JaU
w:flue	?KBN^L
w:fly	6?a=aE
w:flying	ZE;J<T
w:fob	:DeJBG
w:foi	ANR_A7
w:folgebeitrag	?L<MFj
w:folgenden	9[NNO[
w:follow	P^5=?[
w:foncière	@DLMKf
w:fond	]56B8^
w:food	9;OEZ[
w:force	0CbB-P
w:forecast	TH;F:W
w:forfait	3:CIBr
w:forfeit	MFbH:B
w:forget	JBSF*_
w:form	4FQHcL
w:forma	6_EW8Y
w:formation	>C>KBl
w:formule	<UaV2M
w:fornitura	a@:E@U
w:fort	?FaE;R
w:fortbildung	8CfG5D
w:fortnight	N]YJ@C
w:forward	=A6B_[
w:foto	AB6FSf
w:found	d4AV*K
w:four	J:_GSJ
w:foyer	NH=>2l
w:fr	SY#JYK
w:fra	?F?J:k
w:fraccionado	c^MNN2
w:fram	9E^H;J
w:frame	]ItF:*
w:frau	=;:OSe
w:free	4KU2De
w:frei	57VANX
w:freiburg	EIAMEd
w:freitag	SC7_SG
w:fresh	5ChK5G
w:fri	Y9LFa=
w:friday	X8SMMI
w:friend	*AlQ/M
w:frist	T<WC?Q
w:frost	Z?OE9R
w:frostline	KNENHa
w:frozen	SIMG8W
w:frühesten	:cR=8S
w:ft	8CZK:T
w:fue	2L3B<o
w:fuel	PEFG4a
w:full	O>YLQK
w:fully	,KLJ@^
w:fund	_0S95O
w:funeral	LD7D0e
w:furgone	:_:>UL
w:further	RJn??>
w:fv	;FaKFJ
w:fx	AFGMIg
w:fysiotherapie	EIILMb
w:fällig	aX]:E+
w:fälligkeit	ZMO;)J
w:fälligkeiten	z0@C2.
w:fälligkeitstag	R>?HAV
w:fällt	@FeH<C
w:fünf	<H^HBS
w:fürs	SIVHa?
w:g	G9L=2f
w:g'day	9K;KBj
w:ga	]M?APF
w:gaan	2@;SJk
w:gaat	_aCC;I
w:gal	>KGNFk
w:galette	BC=GEf
w:game	GD8H3k
w:gap	]Y1GYU
w:garag	5K]Gf:
w:garage	Y6PNGJ
w:garantie	2Jp;3=
w:garantiert	<D4B?l
w:garantito	?KXG8R
w:garantía	7<cD1O
w:garanzia	49i?7G
w:garden	<9>=/q
w:garder	YGb7P5
w:gas	M,ABW^
w:gasto	Q83<^U
w:gate	P<_="Y
w:gave	ACXD3Z
w:gb	=9j@,F
w:ge	TGOJ5Z
w:geb	ACCJCq
w:geben	GF[^@2
w:geboren	EGCHEg
w:gebucht	7JDL>o
w:gebunden	@FF?TX
w:geburtstag	JG=K>j
w:gebühr	OP0M8_
w:gebühren	V7HGIP
w:gedaan	BAXJ6Y
w:gedekt	AHP@:Y
w:geef	V838m4
w:gegenstandslo	BMA@Ah
w:gehalt	?^BKGJ
w:geht	HGmQC6
w:gekauft	AE9J?l
w:geld	lN<"8M
w:geldig	5BY<4V
w:geldt	+>P9Ra
w:geleverd	[DAK@P
w:geliefert	;E;KAs
w:gelieve	QXaAV*
w:gelöscht	6I]G>T
w:gemaild	9B@NFl
w:gemeente	@?:ASg
w:gemäß	IGaMHH
w:genannten	?ZPHDV
w:genehmigt	:F=JGj
w:general	8GJJcI
w:generat	JJAF<h
w:gennaio	]S<G?I
w:gentile	AENKBc
w:genügt	7I2cY?
w:geplaatst	>=YC9Z
w:gepland	FZFJa?
w:geschlossen	0DZ@MT
w:geschorst	[@W;;K
w:geschrieben	>J?KFi
w:gesendet	GG?G=j
w:gesloten	:?=D'~
w:gesperrt	FF:F8m
w:gestione	GI9a@Y
w:get	J8;3Vb
w:getekend	=?ZI;Q
w:gets	sF[;F0
w:gett	H>PF_E
w:geven	aBBCOI
w:gewerkt	:F>H>p
w:gewesen	1;8E<v
w:gewohnt	:jJKD<
w:gewoon	J^eBF9
w:gewähren	cNMNM9
w:gezin	KMaJ4L
w:geöffnet	CLCJ?c
w:gibt	QF2@Ma
w:gift	;S&76w
w:gigoptix	ENCNLf
w:gilt	H8cU"M
w:ging	;>AKAm
w:giorni	IPZN-S
w:giorno	[<SIIH
w:giovedì	M=4OWQ
w:girl	KKGN>b
w:giro	N8EMFZ
w:gita	NC1>UX
w:giulia	@I=GU_
w:give	]5[[F;
w:given	Q@RM8T
w:giving	/WSWRL
w:già	V1PA#b
w:glas	;GYE4Q
w:gli	R?R9-V
w:gmbh	?I>MHk
w:goed	E@O:7h
w:goede	UHAZ<O
w:goes	Pa>?TJ
w:going	Y6NC4T
w:gold	5:S@4^
w:golf	aISWN=
w:gone	#=d8ZK
w:good	RBiB=>
w:goodbye	2GgJ=G
w:got	DR]9aJ
w:graag	m>GDX"
w:grab	SI4C1c
w:grace	tA.a3/
w:gracia	S6:_:S
w:grade	=G3Da^
w:grain	=H7F3t
w:grande	?C8JdI
w:grant	<6c?)V
w:grateful	iKFI5@
w:grati	"72*S|
w:gratuit	AH5aVC
w:gratuita	1A13Wj
w:gratuite	4FM3VT
w:gratuitement	BF^S5J
w:gratuito	7E3<bN
w:grazie	VW<W1P
w:great	cL>L:G
w:green	*Dd8QK
w:gribouille	@EHK^X
w:gros	/E7I@u
w:grote	AD[?H[
w:ground	_[3?FH
w:group	.HDG;u
w:gru	C?<A9m
w:grund	@CANAh
w:grundsteuer	e;=HCF
w:grupo	;B6WK[
w:gst	:TAX;a
w:guarante	4FkE8<
w:guarantee	3DbG?L
w:guest	@BX>TN
w:guichet	eGBRCC
w:guthaben	3@XDAb
w:gutschrift	O@9GAc
w:gwen	@I;>Yj
w:gym	>ZeIA?
w:général	IFALDh
w:générale	V@;CUN
w:gültig	9E[?5W
w:gültigkeit	FFiGB9
w:h	>7MBjF
w:ha	C0;K'~
w:haar	?>aFd:
w:habe	VB9D=Z
w:haben	@;F=6s
w:habitation	AJdDBE
w:habrá	G>8E5s
w:había	=JYEIT
w:hace	KaH:6Y
w:hacerlo	DCQ_4Q
w:had	,P>RIo
w:haftpflichtversicherung	aKGMKE
w:haggi	FLHHLc
w:hai	eHWD@@
w:halen	;h;F^7
w:half	mF)BZF
w:hall	?>H=fO
w:halt	5AEEX[
w:halten	?FB>^M
w:halv	Z]QIC@
w:halve	;C^I;Q
w:hamburg	GJ?L=k
w:hammer	=H>NEm
w:hamper	7^@NDb
w:hand	Y:@WMO
w:handl	@IbNCD
w:hang	KI?FYR
w:hanno	-GaA.]
w:happen	mU(:1K
w:happy	Yb1H2R
w:harbour	Q5TS-Z
w:hard	3I/q3Q
w:harold	CJBJAg
w:has	IAL@Bg
w:hasn't	bE0U-Q
w:hast	FaaGE?
w:hasta	S0UYKE
w:hat	>@K4>q
w:hate	[F_ML9
w:have	X>FPVL
w:haven't	P@XYHC
w:having	YI4CaG
w:hay	?=VLbB
w:haya	^EGZ=B
w:hdfc	CLKNIb
w:he	O><5dN
w:he's	a?0CWG
w:head	SA@C4b
w:health	)VC;hQ
w:hear	?>NOaP
w:heard	EDKB9b
w:heat	TCYB1I
w:heb	9@;FTb
w:hebt	/PL;XU
w:hecho	P@<F8d
w:hedge	7I9?Yd
w:heeft	U,QL&X
w:heer	BDSI@V
w:held	W<4CNZ
w:hele	<D;BJi
w:helften	hEJNG:
w:hello	LB^A7M
w:help	^<XD7C
w:hem	.8I5]a
w:hemo	UB>GbE
w:henrike	LLANMc
w:her	a:@HBV
w:here	V>Y:AS
w:here's	SY?KBO
w:hereby	WG^CN@
w:herinner	<>OH:m
w:herr	7CA@_a
w:herrn	;BIGIf
w:heuer	W?a[:?
w:heur	?H>_SF
w:heure	CKbFg/
w:hi	YIO:KN
w:hier	^BJW-L
w:hierbij	e=MF;N
w:hiermit	ZHQ<bB
w:hierover	BBCKBf
w:high	DKTJ;a
w:hij	3O5>Qd
w:hill	8I=LDn
w:him	>@6=Uf
w:hip	=M?MCj
w:hire	NOa=9H
w:history	1=7JZa
w:ho	E=[OTH
w:hoeft	;SN-He
w:hoekstra	;HJNKj
w:hof	>GV>;^
w:hogar	7DEIBj
w:hoja	:=8@_T
w:hola	BFSF@X
w:hold	UFd0PC
w:holder	L@UBNS
w:holen	A[Y=a7
w:holiday	W>IA.Y
w:home	A><?Yc
w:honing	HHEMAd
w:honour	LFaD:F
w:hope	IA0A3m
w:hora	.>c;b<
w:horario	8M8[9d
w:hospice	Y=<G]C
w:hospital	X>]CMD
w:hospitalisation	LMCOMc
w:host	=>dG7H
w:hot	8FRE<]
w:hotel	e6*CNK
w:houden	Pba:+<
w:houdt	V<g99L
w:hour	*EFMXh
w:house	P>T<cA
w:household	;MQL:[
w:how	UhGQa4
w:hoy	CJ?NHb
w:hp	JK=LMc
w:hr	:GIFaQ
w:hrs	B<XB[J
w:hs	8DX]]9
w:htm	ILCGIa
w:hugo	IJ@Q?_
w:huidige	DFf?:F
w:hull	CKBJDc
w:hulp	BM_I<J
w:hundr	(EKK;p
w:hurry	[EDF=W
w:hut	THNGc=
w:huur	HHP@2^
w:höhe	LX<V>T
w:i	MOa?7V
w:i'd	nG?VJ2
w:i'll	Z>%R"a
w:i'm	V>"E"p
w:i've	NBAW+a
w:iban	3N:B^[
w:ice	<HIHDg
w:ich	iJ5K;O
w:id	):ZA^N
w:ideal	ACKLEg
w:iets	?a7KAW
w:if	SGFMdC
w:ignore	2D/D1z
w:igual	ZYOf7,
w:ihn	U[V6ID
w:ihnen	A?CCPg
w:ihr	;Cf8NQ
w:ihrem	Ib<AJI
w:ihren	N9VWOH
w:ihrer	JeUHS;
w:ii	_U.F5L
w:iii	pN@J<1
w:ik	b4E2a?
w:ill	=MHGXa
w:ilse	MJQJ;[
w:im	K@Z>SN
w:immer	_I^>9?
w:importe	Y,0;SZ
w:importo	Ji7B>C
w:impos	6H>K?l
w:inc	BHFKFi
w:incasso	FX4?NV
w:inception	XK7HE_
w:inclu	_ED]>F
w:include	<J<L?n
w:incluido	AYCC;Z
w:inclusive	SGY_39
w:income	=CPCdV
w:increase	AD?LIg
w:index	=>MKZR
w:info	<B^G[@
w:informamo	EA^<UP
w:information	6ZP@*V
w:infraction	LJAJ?g
w:ingang	UE=B:b
w:ingangsdatum	EBCJCk
w:ingresar	vDA>8/
w:ingresaremo	+>MFFw
w:ingrese	VGDJ@T
w:ingreso	M18B:e
w:inicia	B=[JBN
w:inicio	Q?9CT[
w:initial	XMbLL=
w:iniziale	DIKLLa
w:inizio	DF>G:o
w:inkl	@_UH>I
w:inleveren	6Cb3e,
w:innerhalb	Y=QTAK
w:inscription	4>O@dB
w:insieme	aZ@DDN
w:inspección	=GVHUQ
w:inspect	0CYC1a
w:inspection	*4^:LP
w:install	68:G@q
w:installation	8H7D3t
w:installment	J2YKE[
w:instalment	hS4F?C
w:instead	PL"IX_
w:instruct	kL?I@7
w:instruction	3GXj9>
w:insur	=Bb<9J
w:insurance	?8i9=P
w:insurer	3dP:3[
w:interac	67GNMn
w:interdit	LNIOHa
w:interest	_BTB-M
w:international	JLXK4Z
w:internet	A8O8[W
w:intero	_IEaJ<
w:interruption	FGaCGK
w:interview	=G.DU_
w:into	C5LT=h
w:introductory	1DhJBE
w:inv	9GEJFq
w:invece	OANa1X
w:inventaire	KHBK@f
w:inventario	.A/CZc
w:inviare	>WGAj6
w:inviato	DDRI8a
w:invierno	AN9I;k
w:invit	=LILBc
w:invitation	4E5>Gu
w:invitiamo	iLHGF9
w:invoic	YL=K?Q
w:invoice	^A5H@[
w:inès	GLHNLb
w:io	S>::MY
w:ip	AHINLc
w:ipc	FF@EHe
w:iscritto	X:aLQ6
w:iscrizioni	;I8BU[
w:isn't	U=aK.J
w:iss	>JTL@T
w:issu	2EOE4u
w:issue	MECC>d
w:ist	F3]<aN
w:it	bG_FL;
w:it'll	/hLAQR
w:it's	IMaBUC
w:item	2<HFeR
w:itemiz	GOJN@a
w:iterra	GNEMMd
w:its	KGa=)S
w:itself	X[9J2U
w:iv	c?CJ?D
w:iva	/oI63E
w:j	,ASG;q
w:j'ai	:>MH^N
w:ja	LdV7(N
w:jaar	)E^X;R
w:jaarlijkse	;6XB=a
w:jaarnota	FI=KCg
w:jab	;EFEY[
w:jahr	QKP_2G
w:jahre	0=cQ/P
w:jahren	FIAJBf
w:jahresabo	D^fCF5
w:jahresbeitrag	Pb<SB;
w:jahreshauptversammlung	?B5BaO
w:jan	OBFI>a
w:januar	Ca[C=M
w:januari	R^>BAE
w:january	GS=GH]
w:janvier	[^6E=J
w:je	VUPL:O
w:jetzt	>WY64U
w:jeudi	S?7DZO
w:jeweil	D[MY3L
w:jij	ID3UT^
w:jo	8BOJ4f
w:joan	OI@KYN
w:job	-EQA:q
w:john	9MAMJm
w:join	BTE>(j
w:joint	d=O7R>
w:jona	DL[Mf7
w:jonna	^JYMK@
w:joseph	@MCKWY
w:jour	M;JNXM
w:journey	;I]HGT
w:jouw	XN>W@M
w:jr	@GBKCi
w:judg	BLDNDf
w:judge	WK=HAR
w:judgment	;KGKXc
w:juev	=A=D^S
w:jullie	9>d1SP
w:jun	iA6F;@
w:junior	^C8H=O
w:junta	B4GBaV
w:jury	<GTHaH
w:jusqu'au	D>PXFR
w:just	@QcSU@
w:justice	?EDE@f
w:juzgado	hC=CU6
w:jährlich	CS_=HG
w:k	</Z@,h
w:kaart	EAbVY.
w:kalender	>I?K=j
w:kamer	=IbH:J
w:kamp	XMAI>V
w:kan	H9=b_=
w:kann	4AQ.]X
w:kantoor	P?JGPU
w:kanzlei	9H7a=[
w:karim	aN=NFX
w:karte	3LMNDc
w:kassa	[FODQ?
w:kasse	9C?IDk
w:kassel	AGAI;l
w:kassenzeichen	LBIJ?Z
w:kater	Q;>I?Y
w:katja	DIFNm4
w:kaufdatum	AI:MDo
w:kaution	PS<DBV
w:keep	iSY,I8
w:keer	aa4<CG
w:kehrung	?DAM:i
w:kein	[:1a4V
w:keine	.=IQIb
w:kennzeichen	IM?NFe
w:kenteken	@BQKGa
w:kept	PF9@]V
w:kerstbomen	GK<I8l
w:kes	mC@NB6
w:kestrel	JJ:JPb
w:kettle	PI2LaT
w:key	X3U9a;
w:keys	4>m6VF
w:kg	Q>5D9c
w:kick	[=?J?W
w:kids	A=@H2n
w:kilo	BKBMDf
w:kinderen	8FBHGl
w:kinderopvang	JV?JFV
w:kindly	SOO7]F
w:kit	^D5@QS
w:kita	;SGJG[
w:kitchen	Q?T9VI
w:kl	ZF;I6X
w:klaar	6Z0UK[
w:klasse	/D8J^]
w:klassen	=H;?[V
w:klassenkonto	fNHLG:
w:klein	:?aJVI
w:kleine	EKeBl+
w:klick	1HVZNK
w:km	=<;?Ne
w:knee	1FL^3]
w:knock	aBTF8K
w:know	:DRUd9
w:known	5EYJFU
w:kom	ZB>?SI
w:komen	C:U+V]
w:kommt	=?>OaR
w:komt	U1C5hB
w:konto	]Z6C7J
w:kontoauszug	@FELGk
w:kontonummer	DMINIa
w:kontostand	4B<J:v
w:kontrolle	9B5CcJ
w:kopie	>K?HW[
w:kort	TM5:WT
w:kosteloo	BD7MdA
w:kosten	QCZH:S
w:kostenlo	WH;YOI
w:kostet	ZG6?Hb
w:kowalchuk	=GaKGE
w:kr	q/.9'8
w:kraftfahrtversicherung	CJILGf
w:krankenkasse	6fDL[:
w:kreeg	7K8CAo
w:krijg	NIJ?:a
w:krijgt	1S,6"|
w:krokusvakantie	OODNEd
w:ksh	hA8J1F
w:kuchenspenden	DLHLbB
w:kun	QEICh0
w:kundennummer	>HGMCn
w:kunnen	1D[RVB
w:kunt	F?SLCZ
w:kurz	BFaJ;N
w:kw	:@LLMj
w:kwartaal	@DQb5Q
w:kwh	?6aF8Z
w:kx	?HEMEf
w:können	M<TWOB
w:kündbar	39Ko/&
w:kündigen	P?Zd+3
w:kündigung	2BKs@8
w:kündigungsfrist	EH;hEA
w:kündigungstermin	@FQ_?;
w:kč	a55>/I
w:l'abbonamento	I_QU5D
w:l'accueil	QJR[7M
w:l'addebito	<VNG<X
w:l'agence	CC:U_G
w:l'amende	RK@65a
w:l'anno	,W9cVJ
w:l'année	a=SG1J
w:l'article	;IPbF>
w:l'assemblea	EIDIaD
w:l'avis	=H?^Ma
w:l'eau	EJAD3p
w:l'envoi	;IAZFY
w:l'importo	RSB=<X
w:l'indice	CD;KCk
w:l'iscrizione	TI^NT:
w:l'ordre	QF^8_4
w:l'ufficio	TB[U6Q
w:l'ultima	4ZaC:B
w:l'échéance	UWe<D3
w:l'état	FG9EV_
w:l'étude	e[:F3?
w:laat	-8WYV@
w:laatst	4@6a3c
w:laatste	FFa_8I
w:lab	NMBNFa
w:label	B@ILf@
w:labour	2D^C4T
w:ladi	aKeNC:
w:lads	[JWK;G
w:lady	UKTE>N
w:lake	?LBL@f
w:lamb	]G9K;S
w:lamp	7J:LWa
w:lampada	<C^X:Q
w:land	<==@cR
w:landlord	a=D=-S
w:lane	MENG1_
w:lang	A>3a9h
w:lange	7LpJ=:
w:lantern	9I:A8m
w:laps	0<a=4U
w:lapse	0A]F?O
w:larkmobile	EA?JCq
w:las	9:GQ_R
w:lastschrift	)j9@?M
w:late	dI8@-U
w:later	c?PQX4
w:latest	h?FMAC
w:laufend	:DaHDI
w:laufende	>Ee61H
w:laufzeit	:?ZI5U
w:launch	=C6Ic[
w:lausanne	IJELGc
w:laut	9CQY6b
w:lave	<IEB:f
w:lavori	4BUA*h
w:lavoro	6ARB0g
w:lawyer	RK8CXW
w:lbs	HLELCa
w:le	EKMFMa
w:leaflet	JM;LHg
w:league	3HZI?_
w:leak	LHO@?[
w:learn	CL4I^O
w:lease	;EbSDF
w:leaseholder	^HEL^=
w:least	JEU>GV
w:leav	RL9TFZ
w:leave	O]>fT4
w:lector	CK=LFi
w:lectura	46<BFm
w:lecture	BKCHcD
w:leden	FJ6T:c
w:ledger	aI?LEK
w:leed	8E1GQa
w:left	=En>DF
w:legal	ZJ]K?A
w:lei	-KWLYL
w:leider	BEOKAa
w:leistung	:CVJ@a
w:lena	A@XH:c
w:lens	=GhE7K
w:lent	=M;L>n
w:les	XV"3WX
w:lessen	9HFL;m
w:lesson	96AX_W
w:let	OA_Hd+
w:let's	hHACR/
w:lets	OIlK@7
w:lett	8LII]P
w:letter	B?;QJh
w:lettr	]H?F=Y
w:lettre	2ALuE.
w:lettura	4B5>aS
w:letzte	Mc'PQL
w:letzter	JBNa#L
w:leur	VC5@/h
w:level	<EWLTN
w:lever	;G8GSY
w:levi	XKYLH@
w:levy	u=-F;9
w:ley	AC3BQh
w:li	O>;;R[
w:liability	?IcFUA
w:liable	MM8KDa
w:library	C@LBM^
w:libre	C?^H:Z
w:libro	:B8E[]
w:licence	H=nD0C
w:licens	8:L8Fc
w:license	=MaMMY
w:lid	?HPa=N
w:lidmaatschap	E@EW<_
w:lieber	DJLa=O
w:liefst	YJ><f3
w:lien	]BKF<L
w:lieu	DQ9<Q[
w:life	K@OAbE
w:lift	RSBA3]
w:light	LU1G:f
w:ligne	aP1WNN
w:ligplaat	PKmLH0
w:ligt	4<0Z[R
w:like	a<NK]:
w:limit	W?MC4R
w:limite	U7XY<F
w:limpieza	QE<?WT
w:lindqvist	IHiLB:
w:line	A;d5%V
w:linea	8BZG5T
w:linie	?HCJ<l
w:link	:<D6db
w:liquidación	FK?NFi
w:lisbon	A?CDi9
w:list	==VQKV
w:lista	W;bQ2?
w:liste	>K_SN;
w:listen	>K:][@
w:listino	:A>IBi
w:litr	JD@I1g
w:live	R>JA']
w:livraison	AKBJ7n
w:livret	JL8LKe
w:livré	AH?K?m
w:llamar	DJ9LDb
w:llc	?JTKIS
w:llega	<CZD6^
w:llegada	HIFNaC
w:lo	=GeRFI
w:load	FP?BK_
w:loan	i<HANB
w:locataire	QE;F9h
w:location	b7dT@5
w:locazione	>D^JAK
w:lock	:GlL^3
w:locker	?E^7OP
w:loculo	?HdC:G
w:lodg	?3EBcZ
w:log	HM>MZU
w:logement	9IAaBb
w:loi	EF@W@g
w:london	9@9Jp0
w:long	MSWSX<
w:longer	F?w,C;
w:look	ACL9V[
w:loonstrook	KOGMMa
w:loopt	FFhC)F
w:looptijd	5=i>0E
w:lopende	=CaE>G
w:lorry	JEPL9]
w:los	TP;BNZ
w:lose	HJ^H9J
w:loss	WHHJ>S
w:lost	A9v7"=
w:lot	_=)F?]
w:love	]G;DSN
w:lovely	<K<Lm@
w:low	7IIJT]
w:lower	HAUB6Y
w:loyer	SZ%?;]
w:lsv	8iCKH8
w:ltd	CI4MBr
w:luca	MFCE@c
w:ludlow	JL:LFf
w:lugano	:I5HM_
w:lui	X>a:a3
w:lump	L6;K>d
w:luna	FGbJGA
w:lunch	1?>HGu
w:lundi	>F9[1k
w:lune	;BEAaN
w:lunedì	NA8?^I
w:luz	=FZJBZ
w:lyon	FJDMGf
w:là	jA@Ya.
w:längsten	ZCV=6T
w:läuft	3IpK0>
w:lì	>@F?YY
w:límite	a;RX<B
w:línea	b9EL-S
w:m	=<YJYN
w:ma	H9EPRV
w:maak	x;5>L*
w:maakt	iA;F8G
w:maand	)Rr1/H
w:maandag	=B5YLa
w:maanden	*@r4<G
w:maar	GVO=HZ
w:maart	:BSD7a
w:machine	4DM=Ie
w:macht	b@:VX8
w:machtig	;;<8lD
w:madame	SA0YaQ
w:made	E?:<Qm
w:madrid	UA0C7k
w:maestra	RI9Bg4
w:mag	J=P@)e
w:mahnung	=B@J>k
w:mailbox	[?bD>?
w:mailtje	AJRYS=
w:main	9APa.U
w:maintain	bCGOL@
w:maintenance	O?ODAW
w:mairie	]E;D7b
w:maison	9E:D6v
w:make	nKE2O<
w:maken	E;>;Md
w:making	OHFOLa
w:mal	.cGX9L
w:male	BC;GDf
w:malgré	9FELDn
w:man	UAO<JS
w:manage	]H?V[=
w:management	U<2@JW
w:manager	5:@<Cj
w:mancanza	5GdA:I
w:mandamo	5C;Z8j
w:mandat	/nK7G>
w:mandate	Pa>GOM
w:mano	8IaBc8
w:manque	XD9FZE
w:mantenimiento	KHBJCd
w:manufacture	aOPOP?
w:manufacturer's	EM<MJg
w:manutenzione	BG<H&z
w:many	>LDCcK
w:mar	R>8G:^
w:march	RDYJa>
w:marché	DK<J?k
w:mardi	Q5.?fD
w:margaret	I=cEOG
w:marina	8FSM@Z
w:mark	IEIX5[
w:market	PDUH<S
w:marri	8>2D5p
w:marriage	EMHOLb
w:mars	PAU@SN
w:mart	Q9:8YQ
w:martedì	W>S@Z@
w:marzo	ZOf=9?
w:mastercard	aJ5CHC
w:mat	8CdC3R
w:mate	]?V<CB
w:material	XF:B=X
w:maternity	;GPMKd
w:math	8CGG]N
w:matrícula	i@R36J
w:matter	jK8H<A
w:mattina	>A7EfA
w:mattres	6KLI9e
w:matur	K=eA4G
w:maturity	?:r<J1
w:maureen	WLYGP?
w:max	7==EXl
w:may	RB<LN_
w:mayor	5DRB^L
w:me	p:HO7D
w:meal	]MQ>YA
w:mean	iJe<N'
w:meant	SNZ?>S
w:medical	.CC@j_
w:medien	:==K^X
w:mediodía	BFL]f1
w:mee	U3OGVH
w:meer	<1DaC[
w:meet	N@2EVX
w:mehr	A>PY,c
w:mei	>aaLJ=
w:meine	aHRE@>
w:melden	3D9+lT
w:member	[P=NET
w:membership	E?b_.G
w:membresía	@WPG>P
w:men	BHAL>j
w:mend	8H^E:Q
w:meno	DPB^5X
w:mensa	Na:DLI
w:mensual	6a[B@F
w:mensualité	HW=C>T
w:menu	0:3aIn
w:merci	l<>G[3
w:mercoledì	J?6QZO
w:mercredi	:CKHdL
w:meridian	^BaJI<
w:mese	"TaMGP
w:mesi	+FbLBO
w:message	4J9e8X
w:messe	>J:I2y
w:messr	:NXMKV
w:meter	F@>ETd
w:meterstand	6A:CbH
w:mettre	[I9h5=
w:mevrouw	AEZa8B
w:mi	dE+THK
w:mid	IO8NGl
w:midi	a<+^LD
w:midnight	U@[C4M
w:mietbeginn	T?4BAf
w:miete	aXK:/B
w:mietvertrag	>GgV>2
w:mietzeit	;KWI?Q
w:mijn	A=M]?a
w:mile	4>MI<c
w:milk	E;@CGi
w:mill	QCLF<a
w:min	J8SG<a
w:mindestlaufzeit	7K_;;L
w:mine	:LDJcG
w:mini	BDDMKf
w:minimum	J@i@>F
w:minorée	aMHIHE
w:minuit	GUjX:*
w:minut	0D=FCr
w:minute	<LBHSZ
w:mir	s;2TB+
w:mis	;HNDXV
w:mise	7C;FYg
w:misma	6^S@SJ
w:mismo	MCeM7:
w:miss	p:,BMC
w:misschien	<KFIEg
w:mit	BTP?[M
w:mitad	Y]=G<H
w:mitgli	@HeI<D
w:mitgliedschaft	MFPM>V
w:mittag	CLDe;B
w:mittwoch	Y@5R^A
w:miércol	<B5Sh?
w:mlk	:MEM>l
w:mm	AL<HAj
w:mme	JhNO)B
w:mo	A95YK^
w:mobile	P7N>3]
w:mobilfunkvertrag	JNfPH;
w:mode	6_BIE]
w:modulo	5H8MbF
w:moet	W1=QUJ
w:mogen	RH3GYW
w:moi	cE6V5S
w:moin	;Ec99U
w:mois	'aqD>=
w:moitié	^EC@:S
w:mon	S9GSaB
w:monat	]LCT;N
w:monate	,Pf]6?
w:monaten	8FW8Da
w:monatlich	=L]?FO
w:monday	TD,BKc
w:monde	;I=J>l
w:money	w8BD0C
w:moneylink	?INNOa
w:monitor	_H^G<?
w:montag	AH<ZPR
w:montanari	<FIMGi
w:montant	Zj56E9
w:monteur	;B;CgB
w:month	XVTYA>
w:month's	_9@83a
w:monthly	bEO;/K
w:montréal	FL>N>m
w:moor	IHJG>a
w:more	EHPC?a
w:morn	W;5AQU
w:morning	[L@N@O
w:mortgage	T6[=,N
w:most	7GLEUa
w:mot	/>lXC@
w:motivo	MGCa;a
w:motor	,BVA8X
w:moulin	JLALDf
w:move	.;VHQ[
w:moved	>6=?Sj
w:movimiento	;CJLKi
w:mr	]:4<D^
w:mri	FJBN9n
w:mrs	G;>?Hj
w:ms	8<A?Dq
w:much	1EWCbT
w:mulhearne	@D<LFo
w:mum	YJ<>;Y
w:museum	3FIDIe
w:music	LMO]S=
w:muss	V:R]Q8
w:mustermann	;>DIKj
w:mutuelle	Y9PIGQ
w:muy	c3UY4;
w:my	b=:R6W
w:más	_I9TL@
w:máximo	Z;XaB4
w:même	ZOZ?b0
w:möchte	;IUTKP
w:möchten	CDMbL2
w:möglich	8>HRaQ
w:müssen	8YMUCT
w:n	S]NB>K
w:n'a	;J^GGR
w:n'avez	Ej6X<@
w:n'est	_:];DF
w:na	@4[aRF
w:naam	cJVEY5
w:naar	a.;=QZ
w:nac	EJANEf
w:nach	LEL3E]
w:nacht	A?5CaW
w:nachzahlung	c:GLKJ
w:nacimiento	KLIMKa
w:nada	EfU[)6
w:nadie	fEDK@F
w:name	?>b8g@
w:named	aFVG/O
w:namely	dMLNG?
w:namen	lF;><:
w:namur	DF;MEl
w:napoli	9A=J=l
w:nascita	JDCMEh
w:nata	EE@I;m
w:national	VK<LEa
w:nationality	KNENLa
w:nato	FGFLBg
w:natural	AKgH:B
w:nature	CJFLHf
w:nd	SW4CWI
w:near	?K16ab
w:nearly	>I^MKN
w:nee	[6ELIY
w:needful	FNdND8
w:needn't	6J:G>n
w:neem	7C;GeH
w:neemt	=IJBN[
w:neft	<KHMFj
w:nehmen	AAA@[V
w:neige	;FhE=C
w:neighbour	:I;E7q
w:nel	]>ODQG
w:nella	<C;B_U
w:net	^K/@7K
w:nets	UH4J9X
w:netto	_L8>9K
w:neu	@QN>9_
w:neue	ENY>9[
w:neuen	>c^N=9
w:neuer	K^DJ<V
w:never	Z@;G;Y
w:new	:VSE8a
w:news	XJPE9N
w:ni	6@ZV2V
w:nicht	;EQ^FU
w:niemand	>J=LRc
w:niente	MCLb9O
w:niet	V<Aa:V
w:nieuw	5N>A2o
w:nieuwe	@gB^R:
w:nieuwjaarsborrel	CC9VZL
w:night	;<D>cT
w:niks	P6U62f
w:nil	(FTG;v
w:nine	<BADOf
w:nitrom	KOGOFa
w:niño	8KJFZV
w:no	B?D^Ga
w:noch	a:V0KP
w:noche	9L>W<e
w:noi	8_BZ<Y
w:noleggio	CVfFG:
w:nom	U?=BXS
w:nombre	mBGC95
w:nome	YG:@VP
w:nominat	9EGMDk
w:nomination	1I59iE
w:non	L8Vp/E
w:none	=>_?5M
w:nonostante	>HFKEh
w:noon	>?KJaO
w:normal	B]^??N
w:normally	:L7H:l
w:northbound	;H@MCn
w:nos	%HaK7a
w:nosotro	&BVSLa
w:nostra	=?>BXW
w:not	P;UU>T
w:nota	?R:B7g
w:notadatum	EKAOIi
w:notdienst	;GMHBa
w:note	GHDS9c
w:noth	-QL>Aq
w:notic	=G_K>U
w:notice	<AEpMO
w:notificato	MD>FR[
w:notre	Q6V=<a
w:notwithstand	GOEONb
w:nous	XHKZa8
w:nouveau	LWLB0Z
w:nouvell	9::b7X
w:nouvelle	=CM9Qa
w:nov	>I@NLm
w:november	7@<KFs
w:novembre	D;:BYh
w:noviembre	=CCJJh
w:now	]=HA3W
w:nr	2=]H:a
w:nu	P>RC;X
w:nuestra	T@19RZ
w:nuestro	8BiYB;
w:nueve	LNUW>U
w:nuevo	-9]0^K
w:nulla	7XTIWT
w:number	S8M;[M
w:numero	R7Z6LN
w:nummer	=GP9Oa
w:numéro	1RgW3=
w:nun	BJ@><l
w:nuova	59g7.X
w:nuovo	KG7V1k
w:nur	>=M]9a
w:nurse	:KEA<l
w:nursery	^CcIA9
w:nutzungsrecht	FHcGHB
w:ny	dBMNL@
w:nº	FLINLa
w:nächsten	UaJ]@2
w:nächster	LW=XTI
w:nämlich	_IeDB/
w:née	HHDLGh
w:o	iFBmA2
w:o'clock	WE=G:V
w:obermoser	La7B6M
w:object	EN;?fD
w:objection	'G07~2
w:objet	TC<<<a
w:oblig	WMIH9U
w:obra	2CI?Bl
w:observ	EOIOHc
w:oct	AJHNKg
w:oder	hA*aL7
w:oduya	EN>Ja]
w:off	HPU^8M
w:offen	h8;D6N
w:offence	>C0E;q
w:offer	:CB8Uk
w:offert	D>@8Jd
w:offerta	<^THBL
w:offerte	8>3EXf
w:offic	AMDMHc
w:office	U>=PaN
w:officer	/HHCcd
w:offre	C@<E:j
w:oficina	EC0MVb
w:og	HHDKGa
w:oggetto	47MHVX
w:ogni	49<HFm
w:ohne	a<S:GM
w:oil	QC8JQZ
w:ok	@@CIBh
w:old	7<M;Ag
w:oltre	d@GS?D
w:om	;/;ao:
w:once	[NbR?<
w:ondank	<KJNMg
w:one	aDSKJD
w:one's	0?U?M]
w:ones	AX7?Sb
w:online	[C1MZO
w:onlinebank	=KUOW?
w:only	>GZF_H
w:ons	H6HRLZ
w:ont	AIMD9g
w:ontslag	HM?]?P
w:ontvangen	LED<Ga
w:ontvangt	?QBD;c
w:ontvingen	45CJ@t
w:onze	_6:)F]
w:ook	1+aD?g
w:open	^>CCOR
w:operation	ZA8GJX
w:opgehaald	9:;D8q
w:opgemaakt	7<9H:t
w:ophalen	IK@:ZT
w:opname	ILDNCc
w:opposer	DI8b>T
w:opt	5;2Ze<
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QGD^
w:opzegg	=DKe5K
w:opzeggen	9BPq%(
w:opzegt	@JY^F@
w:opzegtermijn	JLbBE@
w:or	bAGaJ<
w:ora	CEUL>a
w:orario	CH<I5q
w:orchard	MH<J;e
w:order	PYB7FX
w:ordinaria	TU1Dj:
w:ordinarie	j>GLL9
w:ordinary	3CLL?e
w:ordine	AFDJEh
w:ore	%2IRx8
w:original	,AAFLp
w:originally	2>HLFn
w:ort	<<:??p
w:other	g:YHA>
w:otherwise	[[V]C,
w:otra	U^NBW>
w:otro	LLZaO8
w:ottobre	<<BLGj
w:ou	kHZ^F"
w:oud	II>IQa
w:oude	>FT<8e
w:ouder	:G=Eh?
w:our	P><A@t
w:ours	OHLB8Z
w:outage	GK;M<g
w:outside	XBG>LU
w:outstand	UA/GaM
w:ouvert	DGPF<^
w:ouverte	bC=LFG
w:ouverture	D@:J8l
w:over	MNX<ER
w:overdraft	5>bHCW
w:overdue	Q9:H6b
w:overeenkomst	?@hF>A
w:overgemaakt	Y8=GAV
w:overleaf	VL<FQU
w:overmaken	t@DC43
w:overpaid	TL=NEU
w:overpayment	A]?M;Z
w:overtime	1D8Bae
w:overzicht	H5GLKl
w:owe	a@3D1T
w:owed	Z:6D3V
w:owing	[<9GaE
w:own	BEDBLc
w:owner	^7N@QJ
w:p	8S?<aX
w:pa	DKBLJd
w:pack	FBC@Sa
w:package	R@kN;7
w:paga	Of<+YB
w:pagabile	e?2N6F
w:pagada	+9UEAn
w:pagado	H3Q@<a
w:pagamenti	OYcG5C
w:pagamento	Oa193R
w:pagar	dSO-/?
w:pagare	t>>S22
w:pagará	YH:a=D
w:pagata	8:GA?s
w:pagato	G6M:2f
w:page	L9KDVU
w:paghi	YF9P5V
w:pago	SS6?:Y
w:pagopa	k?@?9?
w:pague	o>3=?@
w:paid	UAIF<e
w:paiement	PX8>>W
w:paint	DE2<a^
w:painter	7I5LSe
w:pair	6H9J>q
w:paket	?H[J<W
w:palestra	>U7@4m
w:pan	aM=J@a
w:pancak	JLCL9l
w:panel	KQKb(N
w:panne	EK>HAg
w:panto	FE?K5h
w:paolo	OIFI@X
w:papel	[KFDZ?
w:paper	F=[4SL
w:papier	2RRC7c
w:par	B[J_>N
w:para	[)AdV?
w:parade	=I8J=m
w:paragraph	?JUQ]L
w:paramaribo	ZE:KXJ
w:parcel	CC,DIk
w:parcela	OFGV;V
w:parent	X?8DaH
w:pari	MYLJ9O
w:park	E@BDhQ
w:parkeervergunn	J[jHF3
w:parkeren	=JYP;X
w:part	W>KM=T
w:parte	Gg[>&@
w:partenza	5=8Hm?
w:parti	GBNJ3b
w:participation	uBGI<,
w:partie	WA4A6g
w:partir	AFOR6a
w:partire	BHY@GW
w:partito	:J_HBW
w:partner	JK;JAc
w:party	NEO>KV
w:parvenir	a@@NTD
w:parvenu	+GELEt
w:parvenue	:FE[Ea
w:pasa	QZ19KT
w:pasado	[?JAZH
w:pasaremo	'mKP;A
w:paso	DEVS8]
w:pass	5JvM%B
w:passa	UT/?^G
w:passage	@GCLAm
w:passano	HIUG6c
w:passe	O[O?UA
w:passer	nF6?5E
w:passera	3=.BjJ
w:passerà	B9KJbD
w:passez	dM=>_*
w:passport	H=@=bY
w:passé	AIW8E[
w:past	^=kB05
w:patente	DB_G8E
w:path	BI=McL
w:patient	J@D@Ma
w:patio	;E:GUg
w:patiënt	IMGOJd
w:paul	<K?KDk
w:pay	qI5E?M
w:payable	aI;CAQ
w:payer	^[FB&I
w:payez	gT79DB
w:paying	Z>H6PN
w:payment	_W8A=T
w:paynow	THFK>S
w:paypoint	qGDLI2
w:payroll	5<>Bcc
w:pays	9[0B6g
w:payé	;JLG>i
w:payée	TB7LHW
w:paz	VD8]7Q
w:peal	ANJM=h
w:pec	=ENb;P
w:pedido	FKCM;h
w:pedimo	fHD<]6
w:pedir	<E]K4V
w:penalty	aE5AWF
w:pencill	9H<JBk
w:pendient	C^aJF7
w:pendiente	aSGLJ@
w:penny	_LX]E6
w:pensez	Y@bCc)
w:pension	>[9<Ua
w:pensión	9BEMLl
w:people	.CTTWS
w:perché	PVEV*X
w:perdu	8C^Gb;
w:periode	TBSM;N
w:periodo	P7_F@T
w:permanecerá	CMBJAe
w:permanencia	6@mF@?
w:permanent	KL?K<i
w:permiso	8EeIY=
w:permission	0FhAU=
w:permit	HDbAHE
w:permitimo	MMENJa
w:permitt	9FGH2p
w:pero	IDXa8H
w:perro	>LIL9e
w:person	K@6A^X
w:persona	<EMUPT
w:personal	6b;G<U
w:pervenire	YMC[@>
w:período	_?<ACR
w:peso	;>BJHk
w:pet	a8S;CP
w:petit	7AV<SW
w:petra	kIDH?6
w:petrol	OI]L<L
w:peux	kH=C;A
w:phil	6LML]T
w:phone	Y4VUP@
w:photo	==WAaD
w:photograph	2L7Dr>
w:piano	GZK<MR
w:pick	)aNQXS
w:pide	;MZ@QR
w:pidió	;fBHGB
w:pie	dH@EVB
w:pieza	2I]ABV
w:pilat	KHHK@d
w:pileta	TE?C?a
w:pin	C<CGUa
w:pipe	8F9IZY
w:piscina	BH9D6p
w:pitch	HCaF;N
w:pizza	<@5@Qa
w:pièc	.B_=d:
w:pièce	;L6<jD
w:più	J2Ti=H
w:plaat	<Ya=2M
w:plac	9>E9V^
w:place	VIa=PD
w:plan	TJaaI7
w:plann	:ZJ7ZR
w:plant	2F;R3o
w:plate	>@TD8_
w:platz	4YeOBA
w:play	7DaBOL
w:plaza	B4[:&e
w:plazo	X:WOIF
w:pleas	HMFNIf
w:pledg	TIAL<[
w:pledge	j?6I9?
w:plein	E?[?=O
w:plek	ZMjH@-
w:plot	L>OZ?S
w:pls	{<89S"
w:plumber	JKDI<a
w:plus	WAZZD?
w:pm	;>@RdP
w:po	Z?YE7H
w:poder	8H6XdE
w:podremo	<GN:cG
w:podrá	C@Z6]E
w:point	"<?=Hs
w:poli	R6]65N
w:police	1BXCUT
w:policy	7CdREL
w:polizza	W5QHCS
w:poll	9H:J5q
w:pool	-FW?IZ
w:pop	aZEBQ=
w:por	C=Va8Z
w:porcelain	EJJOGe
w:porque	>CHM^Q
w:port	?FCI4l
w:porta	PEO@^E
w:portal	/><OnI
w:porti	<K?Ch=
w:portion	_I;I<U
w:porto	b=6>8M
w:portugal	RM>MD[
w:porté	;bBa@8
w:pos	I=AI=d
w:pose	X;>IZL
w:possession	6HjC=@
w:possibile	@I5VXZ
w:possible	PU9ZPJ
w:post	;<;JYg
w:postal	7X]AXF
w:postale	;D?DbO
w:poste	6?T]6M
w:poster	:D_B]F
w:postma	>G@MHg
w:postmark	hB5D4F
w:posto	Z7i<IC
w:posé	=ATKHa
w:pot	[C8H3X
w:potato	VIGK;Y
w:pottery	EJJI=a
w:pound	XI:?/Z
w:pour	UFIaNB
w:pourra	ZHSE@J
w:pourriez	VKGJd5
w:pouvez	ECAZ[@
w:power	?XgG.C
w:practice	ZBOJ4N
w:praktijk	HFaKZ@
w:pranzo	DG@F>i
w:praxi	@N>H?j
w:pre	,aUE^F
w:precio	%-MI%s
w:preferisce	FXRV@@
w:prefiere	DJZZ^2
w:preghiamo	hHBU6B
w:prei	/F94"|
w:preisgarantie	7B^80Q
w:preleveremo	FgBHE=
w:premie	XV>:<V
w:premier	UWJ;7N
w:premio	?T4=:j
w:premis	/Dp<6?
w:premium	bKN;BH
w:première	4fJ?3T
w:prend	9OiB8A
w:prepaid	T:XIUH
w:prepar	:D5E>z
w:prepayment	]F7LE_
w:prescription	?Bc?;Q
w:present	YMg@<;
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
w:preventivo	>H>JBl
w:previa	GICK@d
w:previou	=C,IDy
w:prevista	<FCJOc
w:previsto	0]6BX^
w:prezzo	)WR/Q]
w:pric	+B.>)~
w:price	ARJ=?c
w:prij	<RL@*m
w:primary	@LAM>l
w:primavera	HSaJ=@
w:prime	Db5GGR
w:primer	3cO=4U
w:primera	aQ0<]<
w:primero	9[[D4P
w:primo	5QV=WM
w:principal	ZH-A]L
w:print	N<QH%_
w:printemp	7FHYVR
w:prion	iGBDE9
w:prior	WJV>?M
w:pris	;GTD?a
w:prise	==XF;[
w:private	9J[F8L
w:prix	D9AKXZ
w:prize	NB5F1l
w:pro	h4MR4C
w:proceeding	^N]JC>
w:process	1@;K?q
w:prochain	E_W<RB
w:prochaine	bO0GBX
w:procè	G@XMAT
w:produc	EEDNJd
w:product	.BiX4A
w:prof	>FCJaB
w:professional	]LaMG;
w:profilo	?L9i2C
w:program	XKVE?N
w:programada	E[9H1f
w:programmata	JLDM?d
w:promis	JEMA1_
w:promise	6HcD:P
w:promo	?FHH9a
w:promoción	BH1JBp
w:promotion	FI9LIj
w:promptly	7KXLRV
w:pronto	<Y=H^W
w:proof	2IT?m7
w:property	Y;T@TF
w:prorroga	JI_?LR
w:prorrogable	?PcHM>
w:prorrogado	EN<_H[
w:prosegue	>TR[=L
w:prossima	EN1@YV
w:prossimo	Pa&7_<
w:prot	HIFOLd
w:protect	3Hs95:
w:protection	64vW62
w:prova	5Aa]9A
w:prove	<I>KaL
w:provision	fCI=5E
w:provvedere	aKA?<O
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	>EfT;;
w:précédent	aG@KBR
w:prélevé	4tBSG,
w:prélevée	AlAG?<
w:prélèvement	[b%DB=
w:présence	?@CH^P
w:présent	YG@YWA
w:présente	:EaHBa
w:prévenez	9KVRX:
w:prévu	LZ1EVJ
w:prévue	:<>ALi
w:prêt	;AZESI
w:prórroga	^TO4<I
w:próxima	OaB<c;
w:próximo	Cc6MRL
w:ps	@EZC:X
w:pt	GI@a>K
w:pub	>M[K>Y
w:public	[SPG8I
w:publicada	ELDL@f
w:publish	=B;C<k
w:publié	LMENFa
w:pued	IBD[=V
w:puede	Z4:SZ?
w:puis	A;[S<Q
w:pulizia	:?3CUd
w:pullman	]K<IGP
w:pump	K@GBRY
w:pune	ELAMDh
w:puoi	;H4n8?
w:pupil	MM<J<b
w:purch	9JLNNd
w:purchas	SDEI>^
w:purchase	NLIB.a
w:pursuant	YG_NK>
w:put	XL0GTU
w:può	LA8JhD
w:páguese	r@6:;3
w:póliza	S6Z9,W
w:q	GDKH2e
w:qf	XJ<LBR
w:qr	WF:HC_
w:qty	=GJOIe
w:qu'il	YIKS];
w:qu'on	QGXQ7R
w:quai	JMEL?d
w:quale	SI?EYK
w:qualify	aJ7A>e
w:quando	e[7=[.
w:quanto	TF;H=e
w:quarter	b8<A2Q
w:quarterly	?>[CaI
w:quatre	XGM>:V
w:quay	6M@IBg
w:queda	@.R4.q
w:quedará	9@hE]:
w:quel	NHh6C?
w:quello	26e2OM
w:queré	?L_];5
w:quest'anno	7ISg68
w:questa	DKAV9[
w:question	/HO=VZ
w:questionnaire	3J4>y,
w:questo	FWUA=P
w:questrade	DIKMMa
w:qui	FBNg%P
w:quid	kL=F3A
w:quien	+=4OLk
w:quiere	2DgVF0
w:quimper	JIBDAj
w:quince	EKAMHe
w:quindi	ZKW0/O
w:quoi	NFECcF
w:quot	KD@KBc
w:quota	g63U3K
w:quotation	5I3M?s
w:quote	_<1@3a
w:r	WaGA5L
w:ra	HJ=K@j
w:rabi	-3P7jD
w:raccomandata	5HA^VP
w:race	XE4J4X
w:raffle	2G6F[i
w:rahul	KONM?d
w:railcard	EEkI>7
w:rain	0A3E1y
w:rais	-C<FTr
w:ran	=J/JBq
w:rang	EOKNIc
w:rappel	C;OERa
w:rata	aa,G2E
w:rate	VMRA=R
w:raten	aHGMW?
w:rather	Y8Yf9A
w:rating	WL>KXI
w:raus	5T;?Xa
w:ravalement	aCFN?Q
w:ravi	OLAH5a
w:rawcliffe	VL;LGa
w:ray	@IXJCY
w:raymond	[>[FHL
w:rc	<B_FYJ
w:rd	^Q2B8N
w:re	S78AI[
w:reach	K4aLHS
w:read	);;?bl
w:reader	8U[JTF
w:ready	DL'BXa
w:real	Y>:FSN
w:reason	6HUChA
w:rebate	KC5E7e
w:rec'd	F<>@?e
w:recargo	X9U;:N
w:receipt	H?;AT]
w:receiv	A>9OKl
w:receive	H@YNNN
w:recepción	[;GP^:
w:reception	YHGV:Z
w:receso	9J;MHn
w:recevoir	3@a=Y[
w:recevon	dH;NC7
w:recevrez	.ACE:s
w:rechnen	ZEACR;
w:rechnung	PGMG<_
w:rechnungsabschlus	EEDFDd
w:rechnungsdatum	D;@FBg
w:rechnungszeitraum	CJILGf
w:recht	BIS@B_
w:rechtzeitig	AMa?Z?
w:recibido	5>OLHk
w:recibimo	PE;IYS
w:recibirá	1DXG:e
w:recibo	Pq#M;=
w:reckon	SEKG;U
w:recommandée	GG_XQ9
w:recommend	;FaF5I
w:reconduction	2:Sf0H
w:reconduit	1VGa5W
w:reconfirm	7N^GaA
w:record	D:QCI^
w:recordamo	W@SY5H
w:recover	Ua^HA:
w:recovery	aI?KCH
w:recuerdo	GIaE_<
w:red	(A[=O^
w:redeem	DER=1a
w:redevance	UAMH?Y
w:redirection	LNcNN?
w:reduc	fGWIBB
w:reducción	rC:B;6
w:ref	C@MG@c
w:referencia	]MaLK9
w:referr	=L]EWB
w:refresher	7C^C3X
w:refund	'=28R~
w:refus	a5fK@8
w:refusé	D?IMJf
w:refusée	V3Y>:Z
w:reg	UI;E2f
w:regalo	=Kk?4L
w:regel	ZE[;X;
w:register	>2G;jT
w:registrar	SF8FGb
w:registration	j6a@):
w:registro	5BVMTO
w:registry	VG8D]F
w:rego	L=hC6F
w:regolamento	HJPE;c
w:regular	Yf9H0=
w:rehearsal	C@5DX[
w:rein	j@LJK6
w:reiseversicherung	EEV?CQ
w:rejeté	74BLIs
w:reken	VX?8(V
w:relative	II9GJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7F9e
w:relevé	644>Um
w:relief	BLdL?C
w:remain	mGXK35
w:remainder	lC9N=?
w:remboursement	a<AHAP
w:remboursé	8?8>:u
w:remercion	]KECZ8
w:remettre	nD.;FF
w:remi	A@0Z;k
w:remind	TJmTB4
w:reminder	,CF?Fu
w:remise	/=;?Yg
w:remit	^G8F9M
w:remov	5ARCXV
w:remove	8JCAaX
w:ren	;BXGDQ
w:rendez	HH:BK[
w:rendre	Q8/8t+
w:rendu	4W<G;c
w:renew	:P]l;=
w:renewal	@Jcg->
w:renouvellement	1[9hD@
w:renovación	%TSb@B
w:renovar	=IO>bD
w:rent	hA7@HL
w:renta	?H@A;k
w:rental	1oZDK<
w:rente	4ZZF>M
w:renueva	.[K^9N
w:renvoyer	?J>?fC
w:renvoyez	,GWKaF
w:reopen	+G7G6|
w:repa	K@>KFf
w:repaid	WJ?JAV
w:repair	,BJ=+j
w:repart	AEC]>Y
w:repay	dG=C9G
w:repayment	~/*=,3
w:repeat	CJaK>V
w:replac	.CRC0p
w:replace	XEOE6Y
w:replacement	aAEQ0L
w:reply	A@=FYZ
w:report	<?KBY]
w:reprend	6=YA7^
w:reprennent	GXEK<[
w:reprise	EF<B[R
w:request	J80N[]
w:requir	S8g.N;
w:requirement	6N<MEp
w:reserve	?I7F5m
w:residence	@IaHBN
w:resident	1@VR5W
w:residential	GNBNJg
w:respect	?MZOMT
w:respinto	U5FLJe
w:respond	2I1D8p
w:rest	wQK:O)
w:resta	AR2r%S
w:restano	Wa>ZB2
w:restaurant	?LYF8U
w:restbetrag	iaC=B0
w:restent	bG;G5S
w:resterà	BL<DaG
w:restez	>KZABV
w:restitution	HI<F9g
w:restmüll	>CFNHn
w:resto	x35D;=
w:restzahlung	S38J=Z
w:result	N<J@9d
w:resume	VH>H=a
w:resumen	DCDLId
w:retail	AIBLDk
w:retest	FIMKd:
w:retir	BJ7J=o
w:retirement	=FENJh
w:retirer	?L:@k7
w:retiro	>HCZ@_
w:retour	=<JVK^
w:retrait	4l5G>O
w:return	89?Jaa
w:rev	6C9JZY
w:revenu	@BDHZV
w:revenue	]?8F9N
w:review	+3+;Wy
w:revis	:I=LIk
w:revisión	9@D@P]
w:reward	4CaKHQ
w:reye	TA=>UO
w:reçu	66OZBf
w:reçue	8@1]U[
w:rhône	GIFKGh
w:riceve	;JAH^S
w:riceviamo	PLBB@]
w:ricevuta	@W<H=d
w:ricevuto	CE9EBn
w:richiamo	aB;FVA
w:richiesta	GKDL=h
w:riconsegna	CK;GaO
w:ricordiamo	:DVFaI
w:ridgefield	JJkMJ5
w:ridotto	[H=I<Y
w:riego	DIGL@b
w:rien	0ddT'H
w:riesci	^K@Ga=
w:riesgo	^IDJ>Q
w:rifatto	PL5HWY
w:right	XPU3QD
w:rijbewij	NOiLH6
w:rilasciata	C?UH5^
w:rilasciato	DCIJ6o
w:rilevata	?H?K7s
w:rimborso	9FAY;c
w:ring	f>)HDW
w:rinnova	;X^A3L
w:rinnovata	NLAa>X
w:rinnovo	6M#iTS
w:riparte	?YL[>K
w:riscontro	>JaFY@
w:rise	Y;9C=b
w:risposta	8N6Va9
w:risulta	IQLD>_
w:risultano	BIFMFc
w:ritirato	=E<J]Y
w:ritiro	=HFHZQ
w:river	<LTLVO
w:rivièr	GJ@KCd
w:road	G;V@FW
w:roam	;D=KHm
w:rogamo	~C3GF"
w:rois	@GFL;n
w:roll	1]8VSa
w:roma	:BUD5h
w:roman	:GCK;m
w:rond	Nc>8II
w:roof	BALBCc
w:room	=<Q:m@
w:rosario	;DDMGl
w:rosenmontag	>F7H]O
w:rota	3IOGNa
w:round	R?3BT]
w:route	>E.[hQ
w:rover	CMRM>a
w:row	Q7PD3[
w:roy	BMAFKe
w:royalty	YH@K@R
w:rozeboom	;CUI=]
w:rs	fP"O:P
w:rt	:FGLFi
w:rue	[F>G<W
w:rufen	;KULXK
w:rugby	?K@JbG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	M2KBbL
w:règle	XL?D=U
w:règlement	aKa64@
w:réception	9?8]@a
w:régler	n?<7BA
w:réglez	l<@5;@
w:réglé	?WZBBP
w:réglée	)S?GBe
w:régularisation	MKANLc
w:réouverture	DHCL9j
w:réparation	jDLIB>
w:réponse	4H.No9
w:réservée	AFaCSI
w:résiliation	>PTd4<
w:résilier	;ILX3V
w:résiliez	9IXd=8
w:résilié	b7H-;[
w:résultat	=FcC9J
w:réunion	:G>IRZ
w:révision	:=9DgP
w:rôle	HLJNJa
w:rückgabe	6?2=nA
w:rücksendung	:I;A^W
w:rückzahlung	(A8FAx
w:s	LN_>KF
w:s'achève	FErCA.
w:s'arrête	>Eh[<6
w:s'il	iEAFL7
w:sa	><M>YW
w:sabato	27R2i>
w:sabrina	?E9F[T
w:safe	Q?QJ7W
w:safety	@JgI@?
w:sagen	OF:cP9
w:said	V<7A3g
w:sailing	ENJMJa
w:saint	>F=K:p
w:saison	5A=U3g
w:sala	>EVDFZ
w:salari	=_?MHP
w:salary	6V*H>p
w:salda	Za:KE?
w:saldare	qC?C97
w:saldata	EB=IFi
w:saldato	aDCGHG
w:saldo	S9GE7c
w:sale	5J)B2~
w:salida	.?+BcL
w:salle	0>1?_Z
w:salt	:H=JbR
w:salvo	:PPn2?
w:salón	UA=HTP
w:same	Q^LI?O
w:samedi	GA:<eH
w:sampl	FMAMBd
w:sample	CI:KWa
w:samstag	R?00O[
w:samt	=LAX]E
w:san	E@B<UV
w:sans	S7YD^@
w:santa	EK?LAk
w:santé	JI4J[f
w:sapere	4Jb9PP
w:sapin	?JBHR[
w:saranno	6aA==Q
w:sarà	QSR2ON
w:sat	G:A:fF
w:saturday	YC4?^G
w:sauf	D@_d;8
w:sauna	JKAJ<f
w:save	/B.E7w
w:saved	0d=KAX
w:saver	3FhI@@
w:saving	@aFD8Y
w:savoir	:M<i@E
w:saw	4GVJ?[
w:say	HaPeZ.
w:saying	5KGOHm
w:says	a3M9WG
w:scade	]MU:Y,
w:scadenza	_RUH19
w:scadenze	n5;FE4
w:scadeva	6B:KCn
w:scaduta	D>AJHk
w:scadute	8EDNLi
w:scaduto	;H8HWb
w:scaffold	1E9G6s
w:scala	8B/H[T
w:scale	=F7J=s
w:scan	-A-?aX
w:schautag	CKENIa
w:schedul	_e2@/8
w:schedule	S2/@aM
w:scheme	1@Sa0a
w:schicken	?FdB[:
w:schilder	EI;Z5b
w:schließt	DEm;;5
w:schon	KU4=5k
w:school	=<WAgC
w:schreiben	]CHa7B
w:schriftelijk	FHbV:4
w:schriftlich	7CB^b,
w:schrijven	?~&K*/
w:schutz	BEgJH:
w:sconto	_CXI9C
w:scorso	=a0Xa5
w:scout	JFHI2f
w:scrap	UL<LFU
w:screen	2BVBaL
w:scritta	JLaS<3
w:scritto	5E4E>o
w:scrutineer	8M7Km6
w:scuola	:GST=^
w:sdd	=eFI:B
w:se	HaWJAF
w:seal	5D[IEO
w:search	>I9J<l
w:season	D1TY?Y
w:seat	o63/[>
w:sec	AIKLBg
w:sech	7D[4=a
w:second	y6*B"H
w:seconda	YF3BNU
w:secondo	cH^GX0
w:secretary	PEHZW<
w:secretaría	ZI:?6_
w:secrétariat	dLEF>A
w:section	>CRCSR
w:security	>BeEKG
w:sede	7G2B]W
w:sedute	CMDOMf
w:see	b;RC4P
w:seed	HAP@<g
w:seen	RF0>Ff
w:seguir	+Ee[3E
w:seguito	EKSV:V
w:segunda	eCBB[7
w:segundo	]B;I=S
w:seguro	M0=G4i
w:según	7;VD;[
w:sehr	KH;JVT
w:sei	:;J[1b
w:sein	f66bV3
w:seis	49a[3R
w:seit	>@/@9~
w:seizoen	K=WaO:
w:selbst	aa=-_E
w:self	aI;FA_
w:sell	>CWS2Z
w:seller	DH<G:e
w:selon	HYAK@T
w:semain	^FGB6R
w:semaine	@CXIEX
w:semana	5J:UQc
w:semester	KC6XXX
w:semesterferien	ENINEa
w:semestrale	WE<FXI
w:semestre	<Z_RPK
w:sempre	N_ZH=:
w:sender	EH<GYX
w:sendung	=MHJ]W
w:senior	[GYG4K
w:sent	<;*BF{
w:senza	aAXOK:
w:sepa	5[=C;O
w:separate	>LXMEW
w:separately	AKELAg
w:september	=HaEUH
w:septembre	<^_KH?
w:ser	TBg;U5
w:sera	=cR>6Z
w:serv	-BOaNS
w:servic	,?X@D^
w:service	@3^AJW
w:servicio	>7Y73^
w:servizio	ZC3J5a
w:será	.YX7CX
w:ses	UF9HZK
w:session	M:OBTO
w:set	Za;60U
w:settembre	9T]CDW
w:settimane	6:aEPO
w:settl	H;3?#s
w:settle	~=':"8
w:settlement	n:/A4=
w:setzen	y=;B?(
w:seul	9Rj>H>
w:seven	aBDJ9T
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O>^
w:sg	LO@OHd
w:sgd	^H:M:J
w:shar	M8-DdR
w:share	YNMC2R
w:sharma	HNLM>f
w:sharp	HL=K8m
w:she	SCaK?N
w:she'll	bLU>ED
w:she's	ZJBK]@
w:shed	-@[G?c
w:sheet	FE6A_T
w:sheila	V=AKCR
w:shelf	4DFEgH
w:shift	MGRI7V
w:ship	Q83G>[
w:sho	FLJLDa
w:shoe	9FBJaS
w:shop	V8c75L
w:shopp	QIVG9R
w:short	'GDEYa
w:shot	=F3JWX
w:should	R?F4K]
w:shout	.HFV^M
w:show	FF7=Vg
w:shown	@:-:Vo
w:showroom	IN:OKi
w:shut	U<PB:V
w:si	M>QaU@
w:sia	e=?^=7
w:siamo	3?;?+{
w:sich	7NSHZT
w:sick	;L^NNY
w:side	JF0C0m
w:sie	]G@QSD
w:siempre	IeOKP?
w:siete	9LABZ[
w:sig	8G;KAr
w:signature	09E;Vb
w:signé	8=W9QX
w:signée	4I@?n6
w:sigue	->F][J
w:siguiente	'[R>3X
w:silver	2FXF2W
w:sim	A<I@9m
w:simple	<JaT@E
w:simply	4fO[BJ
w:since	-?QFJl
w:sind	M<IKHa
w:sing	>KBK>i
w:singapore	1?0I[S
w:sink	0CWKFV
w:sino	S@e@5=
w:sinon	=Z.YRP
w:sistema	3V_G;Z
w:sister	GI<HBi
w:sit	oV2A.P
w:site	USS@SG
w:sits	UJ<JLV
w:situation	bK>FCL
w:sitzung	IDWF:a
w:six	>>K>hM
w:sixty	5D@NHo
w:size	TLCN@a
w:skip	K@Fc9Q
w:skonto	gD=FCC
w:sleutel	096<fO
w:slip	R@aUW.
w:slot	5ER3W_
w:sluiten	X3]DU8
w:small	OG/J:f
w:smart	;GBI[X
w:sms	NZ8ZPF
w:smt	LO<NMf
w:sneek	<A8L>t
w:snow	OH6I5g
w:snowdrop	9LANAj
w:so	XFO?NN
w:social	M;-E[W
w:sociale	Q89V]P
w:society	ZJCJ@P
w:socio	<G>VQ_
w:sofa	KE5IXX
w:sofern	OGCaAO
w:soin	UD=J;d
w:soir	8CaPV8
w:soit	u9UEK'
w:sola	.bR@<N
w:sold	8D6ASq
w:solde	a@U>7F
w:soldé	c?AJ?D
w:solicitor	b?/D6U
w:solicitud	4EXLRP
w:solito	?V]LJH
w:sollecito	0<5G5y
w:sollte	eCTX:1
w:solo	"AS(Th
w:solution	CL:[DZ
w:soluzione	fSKHE<
w:solène	AD9L?q
w:some	HG7AMm
w:somebody	BJM?_R
w:someone	;IX>WU
w:someth	2GYCJa
w:somit	=GcC?O
w:somm	@K>><j
w:somma	]736=]
w:somme	aGB-FN
w:sommer	IN:NEi
w:son	a<Z/4I
w:sonntag	BG5UXQ
w:sono	SaWO,B
w:sonst	ET3[MU
w:sont	Z32HbG
w:soon	9I>I=j
w:sooner	2KaARV
w:sorry	]>J@)V
w:sort	_DG@*W
w:sorteo	?HDJ9h
w:sortie	KG9D_M
w:sospesa	V9H@9]
w:sosta	LMIN>f
w:sostituzione	GLEHbB
w:sotto	TC<A7Y
w:souhaitez	INEcBG
w:soup	=G?LQZ
w:sous	_FKC;P
w:souscrit	GX@IH]
w:space	=LSKYN
w:spare	4DTFFa
w:speak	MLWK@P
w:special	=J0I]b
w:specificatie	8BIF?k
w:spedito	AGCG>j
w:speed	IJ=H>h
w:spend	'Ck?GJ
w:spent	TAeE.>
w:sperren	YB=BEV
w:spese	]C?Oa>
w:splatnosti	dE@E;@
w:split	mFAKV0
w:spogliatoio	IN@IFc
w:sponsor	6D;L[g
w:sport	FEV>aF
w:spot	RKYI>N
w:spouse	GMGLHa
w:spread	a=>>PM
w:spring	TG<>7_
w:spätesten	Y9Ib>F
w:square	PC5G9^
w:sr	QL6J@c
w:staan	ZV/<;S
w:staat	LI;=T]
w:staff	G>5>Bl
w:stage	mH5H6=
w:stair	@J;LYY
w:stall	@INH=^
w:stamp	U;S;CP
w:stand	aDMJ>P
w:standard	<CYC7V
w:start	X88>Ke
w:stat	;N_KZA
w:stata	;>9LCt
w:state	9?PB7j
w:statement	2C1IO~
w:station	LD==Lg
w:stationnement	KFWI<T
w:stato	9<5@Pj
w:statt	3U,?Q_
w:statu	.?dB3R
w:stay	KTe6<J
w:steed	?M@MKi
w:stefan	FLaM>K
w:stehen	8G:?>l
w:steht	;D<H9q
w:steigt	@E<LFi
w:stellen	2?9@eT
w:stellplatz	7Kl>J8
w:step	TE7E[M
w:sternsinger	@LJNGh
w:steuer	JMDOGc
w:sticker	4Ml@3D
w:stijgt	>A5I<p
w:stilzwijgend	C=i:BF
w:stitch	+>8F[R
w:stock	2G.@:{
w:stocktak	XN;N=]
w:stood	9F;Ka_
w:stop	KCZkC8
w:stopp	.2M7ag
w:stoppen	9A;eMM
w:stopt	N4a_-@
w:stor	;IRK=c
w:storage	G<nAQ9
w:store	G6[;cE
w:storey	JM=NFe
w:storniert	4D:<Cq
w:stort	eW;J;:
w:storten	sB?=69
w:straat	BH<G9h
w:straight	ND;GWa
w:straße	]8:D:Z
w:street	(D9CIs
w:streichen	AI;F@h
w:strike	8D6KEu
w:string	6HYGXI
w:strom	M?7@8g
w:stroom	f<JBAH
w:student	<8N@Ff
w:studiedag	<FAI3r
w:study	HNgME;
w:stuurden	HGCL?g
w:stuurt	8IaNVJ
w:su	;WX?XM
w:sua	?3WGG]
w:sube	ACDDFi
w:subject	JIKG<_
w:submit	=KACaM
w:submitt	FF7C[V
w:subs	fDUC3A
w:subscription	E_gJ-@
w:successivo	<_GZW=
w:such	CI+E=v
w:suffit	4FLaPB
w:suit	jDA<L=
w:suite	DL6a0h
w:suivant	5a7G<]
w:sul	DU+=S[
w:sulla	.jC04X
w:sum	vE#?'E
w:suministro	iD:A7F
w:summary	6C3JKt
w:summe	SN;CBR
w:summer	K@;AcT
w:summon	OL2GcJ
w:sun	3?.DZY
w:sunday	YJ'O_K
w:suo	0MiFRD
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G:a
w:supply	B@5A4y
w:support	C<b@1O
w:sur	Da;0MX
w:surcharge	dF4G9I
w:sure	pN=H1:
w:surgery	WG?C(c
w:surplu	SI<J@X
w:survey	?F2Haa
w:surveyor	KM=NJe
w:sus	/?3U[Z
w:suscripción	K9Sa8H
w:suspend	XG@FXK
w:suspendu	JFP@<Z
w:suspensión	aC>E;P
w:svp	aK4LV8
w:swap	D>PQaC
w:sweep	7Fd?<L
w:swept	9H<LBt
w:swim	CLWI>S
w:swimm	AJFI6d
w:switch	"/MiIS
w:system	RG8DWS
w:sábado	8@5C^U
w:séanc	MKBOMd
w:séjour	CAQJdB
w:t	P>JQLT
w:ta	I^]=X9
w:tab	]H=L:M
w:table	KF4AaS
w:tablet	7EaEaB
w:tacitamente	IJbL=E
w:tacite	HA[3EX
w:tacitement	J=?DGf
w:tacito	JDEGId
w:tag	CZE_a;
w:tage	1AaB2^
w:tagen	C?NB>b
w:tagliando	OF;?d6
w:take	ZI>UFP
w:taken	FXH@MW
w:taking	o36AZ;
w:tale	VFOF=T
w:talk	QD^D5S
w:taller	Z>EBGR
w:tan	>JFY6f
w:tank	SAaEc4
w:tante	FF?ES[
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
w:tarihi	eA5E<A
w:tarjeta	NbH=9I
w:tarn	5H>MaL
w:tas	KNIOEc
w:tasa	]P?KIM
w:tasker	<GEGTg
w:tasso	7FjFE=
w:taufe	AIEN9m
w:taux	K@cHD@
w:tax	aFR95P
w:taxe	E^>G=U
w:taxi	RF[I6N
w:tb	=GaII[
w:te	RQ.RHY
w:tea	P@2CR[
w:teacher	3GND[Q
w:team	T6N>ZJ
w:technician	7H:HXZ
w:technicien	;@GC]M
w:tecnico	AA<FeC
w:tegen	l8J6JA
w:teil	j<9a76
w:teilen	U=SNa?
w:tel	DNCMId
w:telefonata	?XVQAI
w:telefono	IJBSEa
w:telefoontje	AI__87
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	FY[[D6
w:tell	"JBag<
w:telt	FC@B7l
w:teléfono	(@VZPE
w:temp	aAaF=>
w:tempo	ZCI9OL
w:temporada	0]WA1N
w:temporair	=KEAe@
w:temporary	2IcE5I
w:ten	W6MRLN
w:tenancy	<A]C=Q
w:tenant	E<IK]R
w:tenant's	<F[G>S
w:tendrá	PEG<WV
w:tenga	:A@;cR
w:tengo	VBf@3?
w:tenth	hB6E2G
w:tenzij	ZDHi97
w:ter	;DTGXO
w:term	Q>hIFC
w:terme	8;rA86
w:termijn	b[V>2<
w:termijnen	V[HIZ:
w:termin	l070GD
w:termina	BJgDF@
w:terminado	BHGLGc
w:terminal	UD@Dc?
w:terminan	@TbF@>
w:terminat	<@p=5@
w:terminate	@DdV;F
w:termination	YLY=BG
w:termine	a<hE?:
w:terrace	@G9KXT
w:terrier	>JIMJf
w:terug	9RCJkE
w:teruggaaf	0GMNNo
w:terza	nAFNI6
w:tessera	U?eA@<
w:test	(=CDXe
w:tetanu	AK[J>a
w:text	"WPWaL
w:th	Q=LDZP
w:than	[BONZ<
w:thandi	aJMLDC
w:thank	O?:D8i
w:that	SIbTJ<
w:that's	jNTR?2
w:theatre	7BY@>V
w:their	O@.PV[
w:theke	kI?DG4
w:then	[AfBH9
w:there'll	7MZH?a
w:there's	;K:SKi
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	R5aH@D
w:they	8Wc?TB
w:they'll	2D_Ee5
w:they're	_CXC[8
w:thing	3aOB^C
w:think	/ALHw9
w:third	rB+DP4
w:this	TSR>GS
w:those	q;IGI:
w:thousand	1KPMFe
w:three	Y.C6OY
w:through	@@bE2V
w:throw	7I=K<r
w:thru	;6c>3M
w:thu	7C8CkG
w:thui	;H;DWT
w:thur	E<N@TS
w:thursday	Y99Qc@
w:ti	N]J8WF
w:tick	VF3AgB
w:ticket	59R1dT
w:tie	4DWCYM
w:tiempo	eG2c*=
w:tien	DZ]LJ;
w:tienda	RB?AZP
w:tiendra	FG>J;j
w:tiene	RR@TSN
w:tienen	GK;HFg
w:tient	>L=C@i
w:tier	GaU>8J
w:tijd	N@[:b8
w:tijden	OODNEd
w:tijdvak	HN9NHl
w:til	6J_CPW
w:tile	7L[?YP
w:tiling	M>8MFa
w:till	F=[BNR
w:timetable	6F3A:u
w:tin	eF:IU=
w:tip	GDMG=]
w:tipo	8FdD<J
w:tisch	CJ=XCc
w:title	IG4GZU
w:titre	CEOE@_
w:tochter	KKbLJG
w:today	B=NA1g
w:todo	N^@Q&X
w:toe	?KWC=Y
w:toestel	GMENKa
w:together	M__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	9YMBTX
w:ton	:QBOaX
w:too	F^;AbJ
w:took	K=SG7X
w:top	XZG>%R
w:tope	f74W6A
w:torna	6JO4cA
w:torneo	UH=H_B
w:tot	><XLHZ
w:total	LQI?:a
w:totale	IbDHGF
w:touch	.KJY3e
w:toujour	0EMIFl
w:tour	BC:E+t
w:tournoi	N?5E8j
w:tous	:CZHNO
w:tout	E7d5KM
w:toute	E:N<?d
w:toward	RQP>[C
w:town	HB5G9o
w:tra	DCRIcB
w:trabajo	;@WF=_
w:tractor	a>6H_C
w:trade	?G]A<T
w:trae	7@5<iL
w:traer	aHACY:
w:traffico	OOFNKa
w:train	5?LO?i
w:traitement	FaJNJL
w:tram	;JNI:c
w:tran	YGVI?G
w:tranche	h?4C6C
w:transaction	@C9H7n
w:transfer	G>VE?a
w:transferencia	V+3;9[
w:transferr	9?CNKj
w:transport	QV=H<W
w:trascorso	SIM:9_
w:travaux	a?=I7U
w:travel	8@d<WH
w:tre	R<W6aC
w:treasurer	l=EB(G
w:treat	@DA>Pc
w:treatment	.@MAaW
w:tree	3?:FTe
w:tregear	BDKNHa
w:tres	V0G?TT
w:treviso	EK<K8o
w:trial	ORPU6O
w:tribunal	<I>F9m
w:tried	9<JNIr
w:trim	BKILBf
w:trimestre	OJP7KU
w:trip	E>_=:T
w:troi	9RXQ1b
w:trop	e9AMCF
w:trotz	KNGMMa
w:truck	AHKD8d
w:trust	EBbE2M
w:truste	YK>LWD
w:try	i72E4J
w:tt	ZAbI9<
w:ttc	Fa=EIT
w:tu	Ffh*;>
w:tua	QYHB<Q
w:tue	6D7G^Q
w:tues	bD6EXC
w:tuesday	ECCNaO
w:tuition	nDAJ;<
w:tun	6^OPLP
w:tuned	4E?LDr
w:tuo	3WZZHB
w:turkey	WFEK;a
w:turn	S>Ii&N
w:turnhalle	BM>HDj
w:turno	6;MC1l
w:tus	=8cFBM
w:tussen	/7':bY
w:tutti	AAcA>H
w:tutto	_UQ<PA
w:tv	TE?B6b
w:twee	kKJ9G=
w:tweede	aV1?%V
w:twelve	+B[Z8S
w:twenty	MLXG:Z
w:twice	HBaL<R
w:two	;HYFaL
w:tx	TJ<MFX
w:txt	^FJM?M
w:type	5>:JCr
w:tyre	<JHJAa
w:técnico	<B=Fi<
w:téléphone	JWYAT@
w:término	9?tRM-
w:u	T?UMOL
w:ue	?F_J@H
w:ufficio	5ET_RF
w:uhr	03>KrF
w:uit	8+X^DR
w:uitbetaald	?G?IDi
w:uitbetal	237<8w
w:uiterlijk	_:=WV?
w:uiterste	d*6a5?
w:ultimo	^CJJ+P
w:um	O?<[QQ
w:un	=BRX=[
w:una	MH;TE^
w:und	WCbK>L
w:under	SFWU=J
w:une	1aa7NQ
w:unica	i><G>M
w:unico	1<JLMq
w:uniform	NF?DHZ
w:union	P;IICZ
w:unit	F8f>>O
w:university	PBcK<C
w:unles	bJljJ"
w:uno	;H[8KX
w:unpaid	aE.B7U
w:uns	J?Ga_<
w:unser	S<V5GZ
w:unsere	2R1FMo
w:unserem	lAS;@5
w:unserer	BFU8Ga
w:unten	aY[A<9
w:unter	=FQa?B
w:unterricht	YA5?XL
w:unterrichtsvertrag	=Cb=>N
w:unterschrieben	Ca<HYI
w:untersuchung	8GFJCo
w:until	A<aDD[
w:unus	;L]KRO
w:updat	5?^?<Y
w:update	F8:AQc
w:upi	0PYE8a
w:upkeep	SE5G?W
w:upload	1I3BwA
w:upon	ZFbE==
w:upper	=D=K?o
w:upstair	>K9J4q
w:upto	d;YE7A
w:ur	GBm>DD
w:uren	CDhG?>
w:usage	AM9MEn
w:usd	SUNC9O
w:use	HBg,ME
w:used	/;k<"a
w:user	EK=L:f
w:using	J9V=]N
w:uso	6Hf@CK
w:usted	X'FDJa
w:utc	BJFY;[
w:utiliser	9L[?UB
w:utrecht	GF<KCh
w:uur	(5FQu=
w:uw	4SYA_R
w:v	E9Q@Dc
w:va	V4MNZC
w:vacacion	1]RE0Y
w:vacanc	[J8Y7X
w:vacat	4KmG9A
w:vacate	DMXaE5
w:vaccin	7FUK_N
w:vaccination	1@K@aN
w:vaccine	4=*?4y
w:vacuna	@H;LZV
w:val	EIDNBh
w:valable	5<X;GW
w:vale	%9bGPN
w:valentine's	>HBHAc
w:valeur	7]@GHO
w:valid	6@VGB[
w:valida	RXa@5>
w:valide	BILD@[
w:validez	<DjD<?
w:validity	=?b?LD
w:validità	=Bi<>@
w:validité	?DeEAA
w:valido	KAaB;G
w:valley	8E4L?s
w:valor	7B?9fU
w:valt	E:j?5G
w:valuation	8F7H^R
w:value	-98?]l
w:valuta	=a4>8Y
w:van	JaS=IO
w:vanaf	4LD9Ne
w:vanwege	HA:a@a
w:vanzelf	7]_8@G
w:variable	6HiJJ=
w:vast	K=VYBO
w:vaste	EGO@@]
w:vat	:Ul;84
w:ve	8ISa7J
w:vece	d:?I@H
w:vecino	YH]:AG
w:vehicle	J=aCGF
w:vehículo	>C_L@H
w:vence	bJa;+5
w:vencida	6@ALZa
w:vencimento	TW5EHK
w:vencimiento	ZPX9N9
w:venció	FC8KEj
w:vencía	=BENKj
w:vendredi	N<QXNL
w:ventanilla	gEa9=4
w:vente	FK=J4r
w:verandert	EI:>=m
w:verano	=IPH3]
w:verbale	CJCFOa
w:verder	:dRE:A
w:vereinsheim	WA;WKK
w:vereinskonto	dIX=@6
w:verfällt	*<z<21
w:vergader	<BCJ9m
w:vergo	EIILMb
w:verifi	IN?NIe
w:verification	FNBN9o
w:verkauf	@HFMCe
w:verlengd	97SQ5^
w:verlengen	9?QaZ8
w:verliert	HGdHC=
w:verloopt	66gB6H
w:verlängern	=KJaT5
w:verlängert	6LPO0a
w:verlängerung	:ASXBU
w:vermeld	jHEIB9
w:verrà	[hB8R4
w:vers	059ERk
w:versamento	Y6=@?R
w:versammlung	AH<KFi
w:versare	h@:@;C
w:versata	*:BEFy
w:versato	T::?7^
w:versement	T>Q<FV
w:verser	~H4:.%
w:versicherung	W@HLKU
w:versicherungsbeginn	DGFI;d
w:versicherungsteuer	>KKOOc
w:version	:=@E;o
w:verslag	GI=M<n
w:verso	RF=Hg8
w:verstuurd	BE2A9r
w:versé	LR3=6^
w:versée	36:?>t
w:vertrag	G;TOBU
w:vertragsbeginn	FB3>Gr
w:vertragsende	>:b]95
w:vervaldag	_a.9-M
w:vervaldata	aDFNLD
w:vervaldatum	RWM:6I
w:vervallen	-8WCZN
w:vervalt	W*kB5=
w:vervangen	<=UFRX
w:verwacht	XA@LAa
w:verwachten	n9EGh%
w:verwendungszweck	lE@IK7
w:very	cA0B]:
w:verzeker	R7OS:R
w:verzichten	TI1f8P
w:verzoeken	jLKGB7
w:verzonden	5C8A:y
w:vet	BKV=XP
w:veuillez	XE@=]3
w:vez	2aHA:Y
w:vi	[T?PQF
w:viene	IOP-k@
w:vient	;DWCAU
w:vieren	;=4AdJ
w:viern	^C3[X8
w:view	BF=GHg
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	5@VE2_
w:vigore	@B3D6p
w:vigueur	RAHE8b
w:villa	AMCNGe
w:village	6I[J]B
w:vindt	<[9H:^
w:violation	DJDMHf
w:virement	H,687l
w:virer	lCEID6
w:viré	:3JLIs
w:visa	@aF<-b
w:visit	9=OCXa
w:visita	2?NTXQ
w:visite	H<S:OS
w:visitor	HLcMH?
w:vivienda	YCSF=M
w:voce	@KW^6O
w:voi	3I6_IZ
w:void	,<_4bR
w:voisin	7F9?5m
w:voldaan	5/=A4y
w:voldoen	e7:?6G
w:volgende	]R:<JM
w:vollständig	TI=E>^
w:volstaat	=JZ^:7
w:volte	RDBK:W
w:voluntario	a<2DDO
w:volunteer	>NIM[V
w:vom	=EDFKo
w:von	GYL==Y
w:voor	GE>LO_
w:voorjaarsvakantie	GK<K;i
w:voortgezet	IKb[G4
w:voorwaarden	GI>K?i
w:vor	JJPQ4^
w:vorau	RDX>=P
w:voraussichtlich	8>YH:Z
w:vorauszahlungen	z8EEE(
w:vorbei	4DfDPE
w:vorher	MCo8U)
w:vorige	8SBFE_
w:vorliegen	EF3^LS
w:vormittag	CNKNMb
w:vorstand	<AUUSK
w:vos	WQU8MG
w:vostra	BJcE/M
w:vostro	8HbJ@X
w:vote	?G6:oO
w:voted	KG<LBf
w:voting	aJ?J;Z
w:voté	_FJM>G
w:voucher	7E<Eae
w:vouloir	hLBDB;
w:vous	MP>VRP
w:voyage	:AaGWC
w:vraag	IGJ9h<
w:vragen	a?^JBA
w:vrij	>H7?Dm
w:vrijdag	V2T9d8
w:vroeg	9B]EAS
w:vto	k2XIB4
w:vuelta	8I5C[a
w:vuelve	C^=IDQ
w:vuol	YEJ<aE
w:vuole	NFMn@,
w:válida	8De@>F
w:válido	9FXN9U
w:véhicule	QK?>VU
w:vóór	T2ERd>
w:vôtre	=GbFVA
w:w	A;T>YT
w:waarde	BHCM<g
w:wage	ZR,DLM
w:wait	ZBL8BR
w:walk	*AXE_V
w:wall	>FSJUZ
w:wallet	^:GA=X
w:want	fB3QRD
w:war	@L0?Go
w:ward	9C8K;v
w:warden	AKbGAH
w:warehouse	@KFNEg
w:waren	?IBFDh
w:warm	QKAAg=
w:warn	DKVI@a
w:warranty	<=a?KF
w:wartung	8?[DPS
w:was	&A5E?~
w:wash	:HMK@e
w:washington	4JjLJ8
w:wasn't	8MFNEo
w:wasser	Y55F:e
w:waste	O>VH;X
w:wat	EDM_8L
w:watch	-WS=4a
w:water	PIK@/b
w:wattle	DL:LBh
w:way	?^6AJe
w:wdl	EJJNKa
w:we'd	dACQDG
w:we'll	Rk8HNG
w:we're	d7<?PO
w:we've	E0RCQa
w:weather	5GYI7a
w:web	4G5NWg
w:website	>?fCX>
w:wed	S:6>aG
w:wedd	;;6GOj
w:wednesday	K?)EY[
w:weds	[BCL_@
w:weekend	/C.=0~
w:weekly	0CaF=W
w:weer	85WUXL
w:weg	F=^JOJ
w:wegen	FDL@+n
w:weggooien	FIDKGb
w:weight	<IBH?i
w:weil	4Yda9;
w:weiter	5[X[2F
w:weitere	XR4Z8N
w:weiterhin	aMDFLA
w:weken	8=BACr
w:wel	B<_N*Z
w:welcome	3B"Aec
w:wenn	aGUa*8
w:went	0;.E0~
w:wer	;FUSVM
w:werd	B9UC6_
w:werden	@WKATW
w:were	3I2N0~
w:werken	<G9F3r
w:werkstatt	:J=FRg
w:werkt	YAI:7[
w:wertstellung	G>?EBa
w:wet	<E=I9n
w:weten	+?_SV<
w:wettelijke	<BfLEC
w:what	FiJAQG
w:what's	^=QGIE
w:whatever	9F]Fe7
w:whatsapp	V@Ed]-
w:when	sNV91<
w:whenever	UM:I:a
w:where	0Gb=PQ
w:whereof	>MCNBi
w:whether	LK,,tL
w:which	TQO@_C
w:whichever	5GWD4c
w:while	KGEE4i
w:white	:J?@]a
w:whitlock	@EDNLi
w:whole	[A=N0[
w:whom	]LHX?E
w:whose	tJ:I?.
w:why	;LACTc
w:wi	FH?LFf
w:wie	[TMYG;
w:wieder	Ga?NIW
w:wien	AH5HZX
w:wife	VM>L=S
w:wij	TXO=NK
w:wil	Y?_Z+4
w:will	HZ[D@Q
w:willen	XIY:U=
w:willkommen	DLHLbB
w:wim	IK;]7_
w:wind	4I]E;R
w:window	dBF@(R
w:windscreen	MDeK9A
w:wine	FNGN=e
w:winter	T?D@LW
w:wiped	.@fH5J
w:wir	Je<JRK
w:wird	FmFA1M
w:wish	@HN_V>
w:with	UPQ<RL
w:withdraw	=6NCq8
w:withdrawal	U_3?X=
w:withdrawn	C=^C5V
w:withhold	AaUJ<Q
w:within	DA(@Yb
w:without	YKD4h@
w:witnes	2K=LaX
w:wk	JMIMCb
w:wo	8D7<WZ
w:woche	bF9C>O
w:wochen	YBjO3-
w:woensdag	=FNWZD
w:wohnung	:YUJ9_
w:wollen	=L]XH@
w:won	>JGNEi
w:won't	@-Yc.X
w:woning	@>3K7v
w:wood	@NBF]P
w:word	?I>aXK
w:worden	UVA;MN
w:work	&>X9Ci
w:workshop	WI?J=a
w:world	@LCGVX
w:worth	H:XC5Y
w:would	r=CH@?
w:wrist	@MUKXM
w:writ	3ICaaD
w:write	(CR_UJ
w:written	@<Q]WL
w:wrong	.J8EoQ
w:wrote	3FKJ;n
w:wurde	I9E@4k
w:wurden	=E<KEl
w:www	6MANIo
w:wyke	HICL;m
w:während	:I>G=l
w:wäre	Q>2C?h
w:würden	CFKKGd
w:x	BCJ8Ck
w:xx	PRBI?W
w:y	DOaLLG
w:ya	%UEU(f
w:yann	KMGNIb
w:yard	GH>JGb
w:year	HN[V?M
w:yellow	GIUCg4
w:yes	DAU0QX
w:yet	k@KT6:
w:yo	O@WJ5S
w:yoga	BKXK;V
w:york	cADL5U
w:you'd	Y<WSKB
w:you'll	29k7Ma
w:you're	TdNOU9
w:your	MInDHD
w:yourself	]E9B]:
w:youssef	<CQ=ZO
w:yr	aCi:L.
w:z	PELI<Z
w:za	B=6=^U
w:zaal	@B3Bw,
w:zahlbar	aT2<6M
w:zahlen	ZL3A3X
w:zahlschein	Q94B?h
w:zahlung	a97:4W
w:zahlungseingang	L<CF@Z
w:zahlungsfrist	[<EJIK
w:zahlungsziel	a+6?8H
w:zahn	@JaLBF
w:zaragoza	<C;K<p
w:zaterdag	V;56g>
w:zazzl	EJ>KEc
w:ze	4YVHa8
w:zeg	?H9k4J
w:zeggen	^?9e1@
w:zeit	UBKP.Z
w:zeitraum	W?0GBd
w:zelf	YO=8d;
w:zero	a=Q<6I
w:zes	>?@B4n
w:zet	MI2g:L
w:zettel	5GV]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tb
w:ziehen	Mo8B9-
w:zij	;FfZ:6
w:zijn	Z.,VXK
w:zimmer	>IFK[T
w:zinsen	8J<=9q
w:zit	9:gVK?
w:zitt	=DFDKc
w:zo	K:Q7NX
w:zoal	4flA9+
w:zona	AKCL;q
w:zondag	N>E_f5
w:zonder	A=i@GE
w:zone	BDcC0Q
w:zorg	gBGB9D
w:zou	[I7GE[
w:zu	pO<K@A
w:zum	M>GSG]
w:zur	41OPdF
w:zurück	8=1HmO
w:zurückgegeben	=>EM?n
w:zusammen	2VJLNW
w:zusätzliche	BGHMMb
w:zwar	ZSIXY;
w:zwei	g3LA(Q
w:zweite	UY4XX?
w:zwischen	4A*<[W
w:zwolle	SB>I?]
w:zähler	;GAK?o
w:zählerstand	BJ7=iF
w:zürich	BH>H@n
w:zł	i12:+@
w:{x}	ED@GUt
w:¤	faBG;R
w:ª	cL0@NG
w:º	RZH<WA
w:à	WFLUY?
w:änderung	;IHLJe
w:ça	pOX?9*
w:è	LAK,T^
w:échue	J7>GEb
w:échéance	RVS<6I
w:écrit	?IWbP5
w:écrivez	7IXUY1
w:édité	=>:HBm
w:élève	9FaF=d
w:émis	CJFNHj
w:émise	<FCMGp
w:énergie	<BBKGr
w:établi	BF>KZS
w:établie	<C@GEi
w:était	0F:FBt
w:été	)*/N9~
w:éviter	WHCV@L
w:één	g?hI@.
w:êtes	4]d<f&
w:être	F<<a[O
w:última	*XFLN]
w:último	HK6^*a
w:über	-He>?Y
w:übergabe	7D:J8r
w:überweisen	hD=9/R
w:überweist	bMLEHF
w:überweisung	H85:/i
w:überwiesen	13:HHx
w:übrigen	,6?8][
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	[C>F?L
w:म	CLKMKa
w:⏎	h3R39J`,
};
