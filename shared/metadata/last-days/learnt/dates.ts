// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.261, 0.515, 0.114, 0.013, 0.058, -0.024, 0.024, 1.031, 0.048, -0.192, 0.212, 0.123, 0.073, 0.004, 0.5,
    -0.034, -0.08, -0.022, -0.099, -0.225, 0.012, -0.007, -0.119, 0.228, -0.169, -0.056, 0.492, -0.114,
    -0.368, 0, -0.335, -0.253, -0.435, 0.276, -0.181, 0.046, 0.045, -0.161, 0.091, 0.18, 0.046, -0.303,
    -0.209, 0.286, -0.47, 0.194, -0.143, 0.045, 0.033, 0.54, 0.12, -0.309, -0.195, -0.066, -0.013, 0.253,
    0.43, 0.064,
  ],
  [
    0.504, 0.186, 0.859, -0.104, -0.2, -0.097, -0.008, 0.151, -0.047, 0.215, 0.181, 0.506, -0.271, 0.164,
    0.086, 0.36, -0.087, -0.107, 0.074, -0.012, 0.013, 0.485, 0.028, -0.356, -0.029, 0.602, -0.149, 1.046,
    -0.285, -0.443, -0.275, -0.342, -0.329, 0.272, 0.249, -0.202, -0.057, 0.852, 0.143, 0.092, -0.16, 0.033,
    -0.056, -0.191, -0.087, 0.046, 0.095, -0.2, 0.054, 1.089, 0.738, 0.947, -0.262, -0.351, -0.663, 0.364,
    -0.966, -0.295,
  ],
  [
    0.288, -0.056, -0.093, 0.503, 0.01, -0.075, -0.045, -0.041, 0.211, 0.115, -0.018, -0.135, 0.287, 0.016,
    -0.026, -0.026, 0.545, 0.123, -0.172, 0.073, 0.182, -0.061, 0.268, -0.059, 0.091, -0.059, -0.142, -0.078,
    0.496, 0.137, -0.047, -0.058, 0.193, -0.382, 0.501, -0.125, 0.223, -0.365, 0.053, -0.078, 0.351, -0.02,
    -0.165, 0.404, -0.026, 0.681, -0.135, -0.075, 0.19, 1.036, -0.172, 0.035, 0.457, 0.01, -0.11, -0.097,
    0.165, -0.157,
  ],
  [
    0.648, 0.077, -0.341, 0.011, 0.686, 0.064, -0.012, 0.176, 0.216, 1.028, -0.443, 0.102, 0.059, 0.192,
    -0.183, -0.457, 0.041, 1.043, 0.175, -0.077, 0.033, -0.261, 0.54, 0.146, 0.083, 0.327, 0.088, -0.202,
    -0.076, 0.827, -0.091, -0.205, -0.811, 0.136, -0.018, 0.261, -0.258, 0.471, -0.127, -0.069, -0.438, 0.767,
    -0.063, 0.326, -0.2, -0.145, -0.119, 0.787, -0.343, -0.656, 0.429, -0.102, -0.04, -0.45, 0.316, -0.072,
    -2.487, -0.496,
  ],
  [
    -0.059, 0.022, -0.072, -0.002, 0.121, 0.61, -0.022, -0.11, 0.076, 0.224, 0.081, -0.023, 0.047, 0.233,
    -0.28, -0.205, -0.099, -0.133, 0.388, -0.087, -0.084, 0.044, 0.006, -0.061, 0.198, -0.156, 0.133, -0.377,
    -0.314, -0.155, 0.588, 0.411, -0.065, -0.297, 0.188, -0.094, 0.05, -0.399, -0.329, -0.152, -0.155, -0.098,
    0.409, 0.431, 0.095, -0.152, 0.2, 0.316, -0.588, -0.44, -0.229, -0.144, -0.311, -0.028, 0.042, -0.172,
    0.28, -0.261,
  ],
  [
    -1.563, -0.072, 0.072, -0.011, 0.035, -0.018, 0.226, -0.122, -0.059, -0.028, 0.069, -0.002, 0.042, -0.055,
    -0.052, 0.045, -0.039, -0.091, -0.128, 0.346, -0.109, 0.094, -0.287, 0.129, -0.036, 0.442, -0.122, 0.031,
    0.03, -0.184, 0.011, 0.201, 0.12, 0.077, -0.428, 0.053, -0.217, 0.422, 0.033, -0.209, -0.111, 0.119,
    -0.137, -0.122, 0.105, -0.392, 0.072, -0.189, 0.271, -0.517, -0.148, -0.135, -0.072, -0.157, -0.175,
    0.166, -0.668, -0.056,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05726,
  lines: `a:!	H/*3F~
a:#	JG7Fee
a:%	P9M@4d
a:.	QFIGWa
a::	66KFWm
a:;	B>PSTS
a:?	~@,?G*
a:aan	R7S<MZ
a:abbiamo	CJ=FGi
a:abbuchen	8HHIKi
a:aber	F>UG8i
a:abgeben	XHS:QK
a:abgebucht	2o>FE8
a:ablauf	HL4S:s
a:abo	^L=Gd7
a:abonado	8C[MA]
a:abonnement	L@0d:U
a:about	K>aAAY
a:abzug	xJILJ'
a:accept	bKNKGA
a:acces	eL5IAT
a:accè	CaGLFE
a:ach	5?MMNl
a:action	WB>DVQ
a:actual	FLJNDf
a:addebiteremo	F^TNG>
a:addres	<GbATK
a:adjustment	?GKLLb
a:advance	ZDXC8G
a:af	Ul@QU*
a:affect	@LGNNc
a:afgeschreven	WF9@JT
a:afterward	BE]A8S
a:again	D?F?/k
a:agency	aEcB<3
a:agent	DJcLFJ
a:agre	U=IJFT
a:agree	cNGLFI
a:agreement	NGVC<Y
a:agua	AHTE4a
a:ahead	/]II>a
a:al	R?BIM^
a:all	@<H89p
a:alla	VD<CE[
a:alle	E5'>nK
a:alleen	9GFF@j
a:allow	IC)H:u
a:along	JH=J[R
a:already	-D,:H~
a:als	%MOaA^
a:also	I@]@NQ
a:altri	R<RK>T
a:altrimenti	PESVR?
a:altro	SEn=>0
a:alway	_H>L>O
a:am	?EQ>UY
a:amende	AMKIHc
a:amount	]=?G<P
a:an	Z0TDWG
a:anche	Z=UTLB
a:ancora	UGA=<f
a:and	MMVG;_
a:ander	V;Nk;:
a:angabe	RNDD]?
a:anmeldung	@N@JaK
a:anni	;:@?5r
a:anno	8?ZS2T
a:annual	5F7[ZO
a:annuale	SY8[>H
a:annullato	MK>FGc
a:annulé	>JD^DV
a:annulée	<JBIIe
a:année	>_X=:I
a:another	38mZD?
a:answer	@M=I<k
a:ante	aHa;?;
a:anterior	>E:IFl
a:any	J:R8YP
a:anyth	D=OEQb
a:app	X?^YD?
a:appear	ML@JI[
a:appli	?K9J<m
a:applica	@NTDaE
a:application	OLPHc:
a:apply	(Ch@BQ
a:appointment	;MGFVe
a:approv	6?3H:w
a:aprobó	@GBK9l
a:aprè	X9[R'I
a:aquí	UF<]TB
a:are	E7]GWK
a:arrive	WJ?M:Y
a:art	IHeM?A
a:as	VFO<QQ
a:ascensor	BJENFd
a:asked	@@]E;W
a:assessment	:KXMHa
a:así	:[@?=^
a:at	:>IT[T
a:atm	;EHMCm
a:auch	GGM?7c
a:auction	^H9KXD
a:auf	c2PG"U
a:aus	<8[W<W
a:authority	FLbMKB
a:auto	:GDFWc
a:automatisch	WB9>Ob
a:avant	9?d>OL
a:avanti	CKpFA0
a:avec	C>=GeN
a:avez	LJHNLa
a:avoid	GNaX^7
a:away	9CMQSZ
a:año	Q[D@CX
a:años	RPP:7Y
a:b	M6?AUW
a:back	G3M/cN
a:bag	RKTI=U
a:baja	YBL/4]
a:balanc	dMONL=
a:balance	D5Y@;c
a:balie	gI@?6O
a:banca	=<WICb
a:band	bJAK/Q
a:bank	[@:I+a
a:bar	KB>GVU
a:base	FLDJLc
a:batch	>I?K=o
a:be	T=TFQM
a:beantragen	ZFU9EN
a:because	ASaWJF
a:become	9LYIFR
a:bedrag	VgDG:?
a:been	@>6C6z
a:beforehand	aMZLK<
a:befristet	CLaI?P
a:begin	B@ZYKG
a:beginn	;CEKdK
a:beglichen	dH9A?L
a:bei	O:%I[Y
a:beim	0EK[aB
a:being	cQ^A@3
a:beitrag	9VJIK_
a:bekannten	EGLKKa
a:bel	BFAJ?k
a:below	bKCF?E
a:ben	NECKBd
a:benedizione	HMGM<h
a:bent	>E[YIA
a:berücksichtigt	6J8?4q
a:bescheid	=IPaL5
a:betaald	cFNI6C
a:betaalt	RFOA5_
a:betal	FBKKaL
a:betalen	VG8R7W
a:betrag	Y;:ZW?
a:between	IE/HXa
a:bezahlt	9B[R9c
a:bien	PE:B6h
a:bij	A7"_aJ
a:bill	7KVFW[
a:binnen	P8@WON
a:birthday	CI_M>S
a:bis	QD/BRc
a:bisogno	GKcG@F
a:bitte	I:5>Fc
a:bleibt	T?DWQL
a:bles	cY=KE>
a:blijven	?FaS:I
a:board	;LDL?l
a:bon	XGBA1f
a:book	QAR@_C
a:borrow	OL9HE^
a:both	>IaGa=
a:bought	[K?JYM
a:box	<Xg9FN
a:boîte	YK;B;a
a:branch	CLXL;Z
a:brauchen	>Y?G_F
a:bring	U6F7dA
a:british	:DLGFj
a:broadband	FEaMLB
a:burst	=J?K_L
a:bus	LAaW/I
a:busines	aIELEB
a:but	=F&B5~
a:buy	DCYG<O
a:by	KUYC@T
a:büro	XGV<6V
a:c	(@QE#s
a:c'est	2B2_6g
a:c'è	:KRd6Q
a:ca	>HBKEk
a:cachet	@JO^;I
a:cada	7Z5S?f
a:café	IKDHi8
a:cake	[KHJ7Q
a:calai	7JKOHk
a:call	J@47Ji
a:cambia	7Ha;VC
a:came	1H<M@v
a:can	G@ERj@
a:can't	WCSHe7
a:cancel	PX8^a>
a:cancelaremo	jKG<A8
a:cancell	D>E64q
a:cannot	?JkFC=
a:car	4GOWn7
a:card	Y[OI:E
a:cargo	1aGB9b
a:carri	<EaYX9
a:carry	7FkQN=
a:carta	;d]L>8
a:casa	FJ@HdA
a:cash	O<1@/c
a:caso	<>OWd>
a:ce	Z:C1VS
a:cent	EF>a3e
a:centre	4IDLO_
a:cette	NMF?^?
a:chang	=D_;RV
a:change	M;'G^X
a:channel	@I_GIE
a:chaque	HYGG?a
a:charg	D__Z3=
a:charge	XKVa)H
a:chat	?MIN=h
a:che	PdTI?E
a:check	QT<FSS
a:cheer	:GGKBk
a:chequ	fCBFX8
a:chez	WH7Z6Y
a:chf	2_U<BT
a:chi	AF5@:q
a:child	4J:Dag
a:chinese	KNAMLd
a:chiusa	@KKJGd
a:chiusi	JMGMEa
a:chp	DKIL@h
a:christma	AC?H9n
a:chèque	e77B>G
a:ci	ULAU5Z
a:cinco	FK5KCk
a:city	<KCMCj
a:claim	/BmBWB
a:clas	8IBJRY
a:classe	;FDF2o
a:clean	]M?NJP
a:clear	PF4J7a
a:client	bIXC7E
a:cliente	@a_@A<
a:clinic	:F4HWY
a:close	]E2D/c
a:club	ND<JmE
a:clubhouse	9LKM_G
a:coach	GF5<TW
a:cobrado	:A=JKr
a:cobraremo	XZ9X>A
a:code	?CP@R]
a:coffee	DKKM8j
a:collect	EfTF;J
a:collection	EVW<TT
a:com	INANKb
a:come	JRZDc:
a:coming	YDX>i-
a:comme	=XcJJ=
a:community	9JIMFh
a:como	[Tb3.=
a:company	=KBAPf
a:complete	=NBLLa
a:completion	8JZONR
a:compreso	[:NdH3
a:compri	<@dI>K
a:compte	CaC<1[
a:con	Q@M:aM
a:concern	:NFKGi
a:conexión	4C^JOV
a:consegna	ZHEK@N
a:consultation	EIJNKa
a:contact	4IF?Gj
a:continue	OKaECC
a:conto	OS6B;^
a:contract	ODja77
a:contrario	<>aXa.
a:contrat	ZCSN>E
a:contrato	@K<YaO
a:contratto	]FMJ>O
a:controle	=FEH:l
a:convocatoria	DJCKe?
a:correo	6KcW92
a:corriente	>H=JAm
a:cost	P<8B6d
a:costa	?@O>]M
a:could	2J?J>u
a:council	AM?J^J
a:count	aH9D[>
a:counter	bLaME:
a:county	<IPK?d
a:course	@KXNc<
a:court	VH2TOQ
a:cover	TRLW3N
a:coverage	JNdA??
a:cr	<>LMIo
a:credit	)<X@?i
a:cros	aMCMHB
a:cross	7MAJEn
a:crown	>HENCl
a:cuenta	^R2?*J
a:cuota	.S697q
a:current	0JOEBe
a:customer	@LKB9d
a:cut	XG0DVW
a:d	9F2G6v
a:da	BGp32[
a:daar	>CCGAh
a:daarna	S8a2XA
a:dag	6CT>XZ
a:dagen	8J>MJn
a:daily	7K=Jad
a:dal	e82YKH
a:dalla	=5BYWW
a:dalle	LD:GMZ
a:damit	0G<B]j
a:dan	o4R5Q;
a:dana	EMJNCe
a:danach	C?aYH1
a:dank	8EDJGl
a:danke	J;GIBg
a:dann	aTY<>F
a:dans	X<CU?X
a:das	YL1^PG
a:dass	QFM]8L
a:dat	97ST&h
a:date	R?NM<W
a:days	J8GBU_
a:de	_E;8ZV
a:dead	WDhKJ7
a:deadline	BF;H>h
a:debit	,qXD9A
a:deductible	7JSED_
a:dei	?Y:EQY
a:del	bSE9(W
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	SF>H8b
a:della	AB:CSd
a:dem	_E(O-W
a:denn	?L]T;P
a:deposit	=@VH7e
a:depot	DNJOFb
a:der	V7>[JV
a:dernier	fHJHG>
a:des	J>;NQ^
a:descuento	;J^IDQ
a:desde	B7UDYO
a:desk	SFaE8H
a:despué	7<V[_@
a:detail	CINJ<b
a:deuda	LJJNGa
a:deurwaarder	[E>E;T
a:deux	4IW8<_
a:deuxième	CIDJEc
a:di	GEL7Cg
a:dicht	HN;LCj
a:did	?J3B?t
a:die	7SJbEU
a:dinner	ADANLf
a:dire	XIV]@:
a:direct	&vWDL6
a:discharg	BNNOHc
a:disdetta	XEa8BG
a:ditta	AM;F;i
a:dochter	RK?L[L
a:doctor	>MSMZK
a:does	UK^D>L
a:don't	V:EYJN
a:donc	/?I:4s
a:done	>AJCNa
a:door	>BF=Xc
a:dopo	<;lW;=
a:dos	B=G63n
a:dose	NHaEW@
a:dossier	]@YAQ?
a:double	GMFLAc
a:dover	7JKOHk
a:down	=C^H:M
a:dr	aA7G>P
a:drei	?Ga4b9
a:drie	@H]=?[
a:drink	?KEIAd
a:driv	ILaH;L
a:drive	OG[H9Q
a:driver	fI=H;F
a:droit	K?/F;p
a:drop	MX9E;a
a:dry	.DHB@h
a:dublin	HMFL,t
a:due	Q@EQ:]
a:dues	RFDI?W
a:durch	=EY^9G
a:dus	@6<:5u
a:dwarka	DJIMIc
a:dès	BI>I]J
a:délai	QDRAa>
a:día	IQa:VE
a:días	?U[IIO
a:e	7@aM>a
a:each	nM=FAB
a:early	4JYKUL
a:easter	TM<M:Z
a:een	<;IGaT
a:eerste	bECG]5
a:eight	@L]GRJ
a:ein	WaBQP=
a:eine	,A=2_c
a:einer	DLaAHI
a:einfach	gAaS@0
a:eingegangen	FH6M5l
a:eingeht	cIFY>4
a:eingetroffen	AL8a2i
a:eingezogen	TZ:EG?
a:einzuzahlen	bK@I>D
a:either	SDLC>a
a:el	Y?^;>S
a:electricity	CMDMJc
a:elke	R[f9A4
a:elle	;?fS;D
a:else	]IR.QM
a:emergency	:D>MHr
a:emi	CMKNIb
a:employee	GMCGHb
a:empty	?MeJDN
a:en	T;ZFOO
a:enclos	<GUJIS
a:encore	WH8AFX
a:end	DFac4F
a:ende	DXdAE=
a:endet	XJQC8W
a:ending	4iACDM
a:ends	,EUPFY
a:energy	U?GKKY
a:engineer	:IS>YU
a:enjoy	DJ<IAf
a:enter	aLAJBF
a:entfällt	4:?EWi
a:entra	>HNJC[
a:entrada	FIAGcD
a:entre	4:.@cL
a:entrichten	TG<GAU
a:entro	aI@E4_
a:entry	BM?K@h
a:envelope	QKaEa5
a:er	>TLVGU
a:era	:D<E;n
a:erhalten	O@W<8V
a:erneuert	MMDJLa
a:erreichbar	FMDGAh
a:error	9J:LEp
a:es	;KcFGO
a:ese	JAG7^S
a:est	27"-_x
a:estimat	MOBOHb
a:está	5?8G>p
a:eur	a,3>AT
a:euro	NYaU7E
a:even	BD:QfL
a:ever	KE;H6d
a:every	Fa@F<X
a:everybody	1F[=8j
a:everyone	6JDK@q
a:exam	PK_J>F
a:example	#D9]5w
a:except	JN:MTc
a:exception	oLBI]+
a:expir	>JiH;@
a:expiry	?MJKK^
a:extend	>LiSD;
a:extra	UGAF9c
a:f	FCEB@g
a:factura	c71a.D
a:facturé	<JRU^8
a:factuur	?FCL=n
a:fail	ZDIUV;
a:faire	>I86aY
a:fait	9W@LFb
a:fall	PCa?:I
a:fancy	4K]J@R
a:fare	aZ0E]9
a:faute	PK=HaD
a:fecha	;GaRAI
a:fee	FUUY3S
a:fees	0HVJ<]
a:festivo	EB7C<m
a:file	o9QA1>
a:fin	9FH@ZT
a:final	1BcE;Q
a:finale	ILKMHa
a:find	cFEDEG
a:fine	aBBA9O
a:finish	4F5J;x
a:fino	EI>DHk
a:fire	DJ@J?g
a:first	BPP;JZ
a:fish	=J;Fa_
a:five	3L;[Fg
a:fixed	UJ@KDX
a:fois	BHQJDc
a:folgebeitrag	EN?NIf
a:follow	R@PB2Z
a:food	V@MH^C
a:for	GBCKNa
a:force	FN=N@f
a:forget	aKGM?L
a:form	.DP;eL
a:fort	IHbGBF
a:forward	8F?JBo
a:found	XHOB5S
a:four	+ETSWS
a:foyer	CIBL7j
a:fr	GB3V5n
a:frai	Z@aEX;
a:frau	KG5APb
a:free	"<K=Op
a:frei	:9VBRT
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	GLaDCE
a:from	R:_<8W
a:full	MPZHd<
a:fully	;MBNKb
a:further	X@n=<<
a:fällig	i1U=Z3
a:für	;+[QNU
a:g	S@/@8f
a:gaat	l*J=KH
a:gal	INKOFa
a:garanti	^HCS<K
a:gas	M:=E5b
a:gate	KFVB3X
a:gave	EJ:ONi
a:gb	<GUD:V
a:gebucht	:KFLCj
a:gebunden	:EC=N_
a:geen	[UK+/S
a:gegenstandslo	DMEGBd
a:geht	I?kN^%
a:gekündigt	GBVS@M
a:geld	oD?=E5
a:genehmigt	:E=JFj
a:general	FKBNDh
a:genügt	FJ6hO5
a:gepland	MKKMb@
a:geschlossen	5G0DSc
a:gesloten	;B;G1u
a:gesperrt	LGCI@b
a:get	<?5;Te
a:geven	HC?FWY
a:gewoon	7<eEKH
a:gezahlt	_M9JJO
a:geöffnet	CLCJ?c
a:gift	5H@A<p
a:gilt	@D5d;a
a:giorno	J<TH@]
a:giro	aKMNJC
a:give	:=gK:X
a:given	3HeFOL
a:già	UG]H:F
a:gli	WG<?D]
a:go	@TCON_
a:goes	SLHEk7
a:gold	>D[H>O
a:gone	9GU@dG
a:good	EEf?IC
a:got	IB9IUZ
a:gracia	W8=FBU
a:grade	=L<GaW
a:grati	5E7Aaa
a:grazie	YXBA7Q
a:group	HM9MFl
a:grupo	>B?X2_
a:gültig	>MaDAK
a:gültigkeit	HGdHC=
a:h	-6FJkH
a:ha	2=+C.~
a:haben	0LP6&s
a:haggi	INJHMa
a:half	SC5=R[
a:hall	@@0BlD
a:hand	]DJ?3N
a:happen	^=3B6W
a:hard	CL@f;O
a:has	J=;:Oh
a:hasta	ADG97l
a:hat	VD.AO^
a:hate	[F_ML9
a:have	kAAGPA
a:having	TM>MD]
a:hay	.?QO]J
a:hc	>OHOKg
a:he	9JRJSV
a:he's	ON@H]L
a:hear	9Ig?<R
a:heard	@HTNIZ
a:heat	INHMJa
a:hebben	Q6BaBW
a:hebt	:B^FTO
a:heeft	^;HT1O
a:hele	CKEM7j
a:hemo	aIDJh/
a:her	eIKFS=
a:here	GFIB5e
a:herr	6IAHBl
a:herrn	?LEKJc
a:het	9FJXVO
a:heur	>H=_UF
a:hire	9KJI=g
a:his	bJ4W;P
a:ho	:D_ST=
a:hoeft	U@W8?V
a:hold	HE*9Md
a:holiday	VFJD=R
a:home	U@E?VR
a:hope	DD7E?i
a:hora	2BT@cD
a:hospital	?MDNaF
a:hour	/GSVcI
a:house	CIEFeH
a:how	aD8BYA
a:hrs	SA,EQZ
a:hs	9DT]];
a:höhe	5RGZD[
a:i	_:^GCA
a:i'll	cD.W/S
a:i'm	dB9S7I
a:i've	TM:[AV
a:ich	WA/QC]
a:id	9KYL7]
a:if	cCJ>PI
a:ignore	aK9H@J
a:igual	=a9iE/
a:ihn	8JQ1R^
a:ihnen	NUUP#T
a:ihr	;;D8Vd
a:ihre	e<R@8G
a:ihrem	GY7AFV
a:ihren	R@ELDV
a:ihrer	<Z]R;D
a:ik	fEa?I5
a:il	]0NROL
a:immer	YJcF@<
a:importe	c9CI@H
a:inc	EJGMMd
a:incasso	EW=CVW
a:inclu	_EF]=G
a:includ	LB]G=O
a:inclusive	RGYa3:
a:inkl	A_UH>I
a:insieme	TZ@EER
a:instalment	T@HMMS
a:instead	W91>QY
a:insur	CJiKJ:
a:insurance	O8QA>V
a:intende	LMbYH6
a:interest	NDeD8H
a:internet	7=EM@p
a:into	JG_UQ@
a:is	H@LMBd
a:isn't	7J^I;]
a:issu	DGhTH=
a:issue	bZCDHB
a:ist	B6EPS[
a:it	;HYGaO
a:it'll	=I@IRe
a:it's	Y?H@YL
a:its	aEYK1H
a:iva	S]=FGE
a:j	2HDLEp
a:ja	La9D7O
a:jaar	5NL^9V
a:jahr	-;Ta9M
a:jahre	CFBG=i
a:jan	ANKNLd
a:je	WC3aCV
a:jeudi	MOMN;g
a:jeweil	AL[B3b
a:job	6LXCAj
a:join	<J1I@t
a:jour	NIFT7]
a:jusqu'au	HWAA=^
a:just	OCRB5T
a:k	8E7D:q
a:kan	;CR@3l
a:kann	CDW@QU
a:kanzlei	AMEcEF
a:karte	O]=XQ<
a:katja	DIGNl4
a:keep	X>R98V
a:kein	T>5^:S
a:keine	0>MTCa
a:keys	4KaJ<a
a:kg	DJEIBf
a:kinderen	BKCIIc
a:kindly	IICC;c
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	1=CBQ]
a:knee	EMENGa
a:komen	0BZ._V
a:kommt	9ERXAX
a:konto	VX>?@Q
a:kontonummer	FMINJa
a:kort	ZH=BCW
a:kostenlo	:J>[2_
a:kostet	HI9LIh
a:kr	f.39+B
a:krijgt	5C8B3u
a:kunnen	=IXWX5
a:kunt	6FV<5e
a:kwh	0<MJ@p
a:kündigen	[DDe:5
a:kündigung	>E[UY/
a:kündigungsfrist	KL]>IV
a:kč	a65>/I
a:l	9GXI;X
a:l'anno	6YQ_Q9
a:laatste	4WeW8:
a:label	<MXRa2
a:land	9ICMHk
a:landlord	eGUKC;
a:lane	ENIOHc
a:lang	?K>a;S
a:las	F1OW^B
a:last	QK.RDe
a:lastschrift	1l?CF?
a:late	aA:GLJ
a:later	TaXWS9
a:lease	J?Q]BJ
a:leav	QA?d4O
a:leave	]B4g6F
a:left	%CgCNQ
a:lei	>WZVS@
a:les	WO5@dD
a:lesson	6L<V?n
a:letter	TDB?4_
a:lettre	EKPa?F
a:letzte	A[C_G=
a:level	BJ@N[P
a:library	cHBG9Q
a:libro	?C<H=l
a:licence	_H[@?>
a:lieu	FK@BHf
a:life	7CGJAj
a:lift	?JFEJg
a:light	:[=I@a
a:ligne	^JB]>=
a:like	C@DJV^
a:limit	aKVMF@
a:lindqvist	BIjLD9
a:line	aHaB6@
a:link	+FG9al
a:lisbon	4>6Dk:
a:list	WBaU"G
a:litr	DJKMCg
a:little	]L?M<Q
a:live	XE6I6X
a:lo	?-hEaB
a:loan	<LEMIj
a:local	^GRK?I
a:location	WJ?KFR
a:lock	XXbT:/
a:london	9@9Jp0
a:longer	9Cp1EG
a:look	RGWF3N
a:loopt	HEaW=A
a:los	<WMM?Z
a:lose	JJiH:5
a:lost	HEt?.2
a:lot	1I:MEv
a:love	ZJ@KDU
a:lovely	>L>MaX
a:ltd	EKMMFa
a:lunch	5?GM=p
a:là	TCMSf8
a:läuft	?JOZCQ
a:m	7BGDX_
a:ma	7D_D;W
a:maand	8Ml69C
a:maanden	:>Z8Ha
a:maar	BF?I6o
a:made	]E><6W
a:mag	9G7:5p
a:mail	1^@h?J
a:mailbox	^M>JCQ
a:main	KMCMBf
a:make	dMUDU7
a:maken	lGJKA8
a:mal	9aEHEO
a:man	aK5E4b
a:many	ALDCdE
a:mar	AMKNLb
a:march	_GXLA?
a:mat	ADWE>Y
a:mate	XBQ?MD
a:matter	lK:J@<
a:mattina	?G<Gg>
a:may	VC>3;f
a:me	b;F@7M
a:mean	aJAKAH
a:mediodía	DGTCh5
a:mee	T6P;XF
a:meer	24RU1c
a:meet	FOKMbA
a:mehr	GBPQ2b
a:melden	?JF=W[
a:member	MGSB;U
a:membership	_?6d=G
a:merci	M?XGXN
a:mes	6UMRBU
a:mese	+XPOIU
a:mesi	9<HT0g
a:messe	JMDN9l
a:met	FES+R[
a:meter	MHALCi
a:mi	e>I5PC
a:midi	f=26TI
a:midnight	SFMI>V
a:miete	8<VIHe
a:mijn	G?TVIP
a:mile	>HNK@b
a:min	H9>G;j
a:minuit	K?kX;)
a:minut	@KMI/n
a:mir	XGP?WA
a:miss	aC?KPK
a:mit	N;?ASc
a:mittag	CLDe;B
a:mme	ZF@WNB
a:moet	3HY>Ca
a:moeten	KMHMGc
a:mois	;PhDHB
a:mon	SJ_^&G
a:monat	V<FY?O
a:monate	9KXBE[
a:monatlich	FYfMM7
a:monday	5K?IDm
a:money	H@POUR
a:montant	gY@C@:
a:month	ZKEbHE
a:month's	aJ;HHV
a:more	Y:P;DS
a:morn	E>6DS[
a:mortgage	SCaK?D
a:move	/EWS-Y
a:moved	YNMK5Z
a:mr	1AJH.u
a:mrs	NL^K@H
a:ms	7C=B9n
a:muss	OBa7a9
a:must	]FZ@=D
a:muy	iA?DF<
a:my	]F9D0Z
a:más	a<A9;Z
a:même	ZDYMc3
a:möglich	8HX5_K
a:müssen	DGFg7I
a:n	[5>@=T
a:n'a	;J^GGR
a:n'avez	YP=KGM
a:n'est	7FPCQ^
a:na	5A9:_]
a:naam	VKJLaA
a:naar	a8A4RS
a:nach	A:J?0p
a:nacht	AB9E_O
a:nada	YHDc:>
a:name	4IoD+Q
a:named	RIUL<P
a:ne	V5UHIO
a:need	G6O7aT
a:neft	EMKNJa
a:nella	GJAHe>
a:net	CZ@JGZ
a:netto	fXEJJ3
a:neue	2<PO2b
a:new	MKMV/Z
a:next	B:bE[E
a:ni	>CQW:X
a:nicht	:C[ZHN
a:niente	RFR[;P
a:niet	R?JR<Y
a:nieuw	??EH;g
a:nieuwe	Z^Y5V4
a:night	)CKCXZ
a:niks	YA_C;P
a:nil	)G=H=y
a:nine	9WNHSR
a:no	L1TUBW
a:noch	]>(?aI
a:nog	a=OZ/H
a:noi	8YS?WP
a:non	@2U_>U
a:none	ECcA8E
a:noon	"AI>a_
a:normal	LO^GY?
a:nos	9@]=3Z
a:nostro	KE<B:e
a:not	V?KO=V
a:noth	.2YAHh
a:notice	fCQ=[;
a:nous	a/RS[9
a:nouveau	?EW?B[
a:november	LK@LMb
a:now	W<?E2[
a:nr	HMHNCd
a:nulla	6[WNaH
a:number	X>b@)J
a:nummer	GM_=DJ
a:nuovo	BGRJ<]
a:nur	,I,:Cs
a:nächste	3BSU;U
a:o	kTGUB1
a:o'clock	WE=G9V
a:oct	FLLOJa
a:oder	eC0UGA
a:off	FLYO5R
a:offen	g8>E7N
a:offer	NHN:US
a:office	[:RE>Q
a:ogni	EJ:M7j
a:ohne	aAU.GP
a:old	)?]AOO
a:om	J8:Xv/
a:on	fSQP6A
a:once	NGQ[:P
a:onder	bMJLK@
a:one	?;S;VZ
a:ones	=Z;?V]
a:online	SS@UNP
a:only	TAGAaC
a:ons	:?9VQW
a:ont	HMBMCd
a:ontvangen	-2R?<l
a:onze	c>7;MK
a:ook	:=L<Na
a:op	Q;/O@j
a:open	e8;L9M
a:option	7L>WCi
a:or	fBXTZ"
a:order	KDL5gD
a:ore	-3%I|:
a:original	;LMKHa
a:ort	@=EMFi
a:other	dGaTE4
a:otherwise	V@U[K7
a:otro	>RTbW4
a:ou	bFaa,3
a:our	C@Y@6]
a:out	]@8FcK
a:outside	^J9CV@
a:outstand	2H>JJk
a:ouverte	cD>MGC
a:over	7JP6Jg
a:overdraft	HLDNKa
a:overleaf	RNAK?^
a:overmaken	mIEF4:
a:owe	EGMGEa
a:owner	@GZH;T
a:p	7A(A[a
a:pack	<K=JBk
a:paga	4F0>Sn
a:pagado	P>aFCO
a:pagamenti	CZbK?A
a:pagar	jKB??;
a:pagare	jDBC=;
a:pagata	'CIKJy
a:pagato	M@ZEAM
a:page	U?8F4_
a:pago	B8LFEe
a:pagopa	oHCFG0
a:paid	HA.KOf
a:pancak	KNIN<g
a:paper	iCID0J
a:par	3PLUAd
a:para	Y9H=LW
a:parent	EI<Fl<
a:pari	DIPL@]
a:parish	;KFMYR
a:park	FH7Em;
a:part	&DaPYK
a:parte	]E[JH4
a:pas	Y3[FQE
a:pasa	]JEC1a
a:pasaremo	8OER@a
a:pass	OaHV8O
a:passano	HIUF6d
a:passe	V9[HAI
a:passport	HG@G;f
a:passé	VFRBY?
a:past	EIOJ=^
a:patio	EF>I:j
a:pay	k;,SJE
a:payer	YUA=:Y
a:paying	9NGISg
a:payment	_,UCXC
a:payroll	ILINaF
a:payé	;IHMIj
a:paz	WE;];L
a:pee	@JCKe;
a:penalty	_K>JAI
a:pendiente	aAJNNA
a:penny	bNC^F=
a:pension	;K?A_[
a:people	JLBYb>
a:per	8ODJEj
a:perché	aDKZ2L
a:period	RHCC>b
a:periodo	];TRHE
a:permitt	IKNK>_
a:pet	aAWJJ>
a:petrol	]J^MC?
a:phone	L:aXI8
a:photo	MF^J;K
a:piano	DM@G_O
a:pick	9LaY9A
a:pin	UJ@LJa
a:pipe	=I>K^N
a:pièce	?M:>eK
a:più	RB0]3X
a:plac	KLaI[@
a:place	eF8BTJ
a:plann	<G?LdJ
a:play	=IeGa:
a:plaza	Q=4B0m
a:plazo	Q6aD7N
a:please	d>H8[<
a:plot	EHCL?g
a:pls	r?@=W,
a:plus	f<IW?D
a:pm	3=>Na[
a:podremo	<GN:cG
a:poi	U:SUOC
a:point	=LQIEb
a:policy	AG[[]9
a:polizza	VI=P@^
a:pop	[^FK@D
a:por	H/SO2f
a:porque	AKONa<
a:port	DL@L=i
a:porta	>IWEh4
a:portal	AI7I^R
a:post	B?JMTZ
a:poste	BNUYA=
a:posto	CJ>JXS
a:pour	JR0YKa
a:pranzo	DG@F>h
a:prei	BIPB>]
a:premium	L9EBTa
a:present	[?CG?T
a:presso	]E9@TH
a:prezzo	=YE=VW
a:pric	DJ5FAj
a:price	1V[AKQ
a:prij	SIW86_
a:prima	^AP7DM
a:prime	JKFNMa
a:print	:F]R/S
a:prix	;JKR;[
a:prize	aI?K>O
a:pro	FKAZ;a
a:prochain	_?1L<f
a:property	XDbJB@
a:prorroga	MNeIN>
a:prosegue	AHd]?:
a:protection	@>8BDo
a:provid	6FUIUS
a:préavi	IIcCCA
a:prélèvement	=_9DHT
a:présente	DKFLLc
a:pt	IIAb?H
a:public	hGWJA6
a:puis	IEWB@U
a:pump	6L9IDl
a:purch	?KMOOb
a:purchase	1ZFKBa
a:put	UTR7KJ
a:può	WKM<6[
a:póliza	aDRHBI
a:quai	JMEL?e
a:quarter	=NQMBb
a:que	ZCK/WS
a:queda	W@N:Ea
a:quel	NKj6E8
a:quello	HIg??@
a:questrade	DIKMMa
a:qui	T@5T6Z
a:quien	@J>F9l
a:quindi	7CKABe
a:quoi	UGJDd9
a:quot	dNMMGG
a:quote	DL@MEe
a:r	K^XA8F
a:rain	AJ>K;h
a:rata	QW=YEF
a:rate	V>_E:H
a:rather	]GYQ5H
a:re	U?NJBS
a:reach	.IlG6N
a:read	JI=EIf
a:ready	bIAODG
a:reason	FLMHaE
a:recargo	V;:A>U
a:receipt	GE3FaN
a:receiv	&A?IA~
a:receive	8G^DAL
a:reception	GKKJ<a
a:rechnung	[L^D<C
a:recibo	@S8TCX
a:reconduit	>GU_@E
a:record	GI?JBh
a:refund	?GJ;^X
a:reg	ZLCF>U
a:register	:BZ@[L
a:rehearsal	=EFL?j
a:rejeté	C9HMKi
a:reken	JaA=<U
a:releas	[J9JBX
a:release	]H?GCO
a:remain	g=:[9?
a:remov	EN_I?F
a:renew	+N^aMD
a:renewal	RTPg48
a:rental	JHCMMa
a:renueva	:FXT>Q
a:reopen	7NLMDn
a:repair	>LKHCa
a:replace	;LROLb
a:report	PH^F3P
a:request	AG7KFm
a:requir	<F<IcJ
a:requirement	:OANJj
a:rest	mY5>d"
a:resta	@[:g6<
a:reste	7Y<C>e
a:result	^DPE4K
a:retail	HMJNIa
a:return	F;N=Cc
a:review	YKGM@Q
a:reçu	9FSHRZ
a:rien	9WgX5B
a:right	RC_:NB
a:ring	KE<:+t
a:rinnovata	CN;dCW
a:rinnovo	LKBDHc
a:risulta	JFAJIe
a:road	KIMK:a
a:room	6B7DjD
a:rosenmontag	FJ>KfA
a:route	BG7aj4
a:rs	hB1C5I
a:rt	FKJNKa
a:run	HKBLi;
a:runs	@K]:c<
a:régler	jMIJ;:
a:réglée	/DBLGt
a:résiliation	HZU@HK
a:résilié	_FN;FM
a:s	JZWD-R
a:s'il	aJCGM@
a:sa	RG9C8h
a:said	0?7F4~
a:saint	AKDN=h
a:salary	6C?IYd
a:saldo	DO:SBa
a:sale	PFNI,Z
a:salida	AIJHaD
a:salle	8?6DhF
a:salvo	AFaP=J
a:same	CUVC?W
a:san	:E:FEd
a:sans	D;A<Uc
a:saranno	>HA?Ah
a:sarà	a7T;TA
a:sat	<LAF6l
a:saturday	;L:JYZ
a:sauf	EHc9GD
a:save	:G8G;j
a:says	WJ<IB_
a:scadenza	LMDIIa
a:schautag	CKENIa
a:scheme	HMFaC?
a:schon	8E@D;o
a:school	HBG?t4
a:schreiben	^G[NH9
a:schriftlich	<G0[g-
a:schrijven	-r6Y4;
a:sdd	AcHJ;B
a:se	EIX@OV
a:season	;L9YDh
a:seat	YE46_G
a:sec	FKILIa
a:sech	CHJ;Cc
a:second	B>=E<h
a:seconda	OX>IFV
a:security	KOeJY8
a:segunda	[IFI^=
a:sein	Y;:a^4
a:seis	:=PZ?X
a:selbst	@Z?=cL
a:sell	_N]IH6
a:semana	C?<BXa
a:sempre	DWaI@C
a:sender	II=HYS
a:sent	GF5BUa
a:senza	WCRS.P
a:sera	eP^KE/
a:seront	J<J_BQ
a:serv	AJZLa:
a:servic	>IaKHO
a:service	:AeAPJ
a:set	XIMA?[
a:settimane	=ATGUR
a:settl	0C@J<q
a:seul	EJcDV:
a:sgd	^I:M=J
a:shall	ZE]5Y4
a:sharp	IL=L9l
a:she	eHVB5@
a:sho	FLJLDa
a:shop	^EcHV.
a:short	8K9I[^
a:shout	;MUK<_
a:show	3A2=Qt
a:shown	QI;KC]
a:shut	IG[K8K
a:si	E7OWGW
a:siamo	AD?F8n
a:sich	BCVK<X
a:side	ZK;I=V
a:sie	5OW[CN
a:sig	?KIOMe
a:sign	MFW=RL
a:signature	BD5D_^
a:siguiente	41]==a
a:silver	:KXH;Q
a:sin	:4I)Yc
a:since	O<ZFNK
a:sind	6BUWIW
a:sinon	ED6aTO
a:sister	CI:ICj
a:sit	fGAJBH
a:site	;ZVG>Q
a:six	:HaJOW
a:skonto	gIDJD@
a:slip	^IPD?M
a:slot	JKa6AW
a:sluiten	[B=Fa=
a:small	NJ?KD[
a:sms	ZI>A[F
a:so	GI;:^_
a:sofa	ML@JaL
a:soir	8CaPW6
a:sola	EJjKI:
a:sold	TLIFc6
a:solicitor	lKFMJ4
a:solo	*;a5Aj
a:some	>K>IEh
a:somebody	SLT?d1
a:someone	NKA?aK
a:someth	@KJJN^
a:somme	^VC<a<
a:son	,G5<ej
a:sono	WCYU8@
a:sonst	?D9]PV
a:sont	PF6VaG
a:soon	;J?I?h
a:sorry	IH;H?f
a:sort	UGPG4U
a:sospesa	]ADE>R
a:space	>MHMaV
a:spese	fGAE@D
a:sport	@J]Eg7
a:spring	2VDD:e
a:spätesten	NOaGN?
a:st	^IBJ9O
a:staat	fA09a;
a:staff	>L=L?o
a:stamp	SJ<HSW
a:stand	i;RU,>
a:standard	AFaF9L
a:start	XDJC"]
a:stat	?NaK[?
a:state	8M?KEi
a:statement	EH9IDj
a:station	_KPE9N
a:statt	<<6BEn
a:statu	<DUH8Z
a:stay	LQf5S=
a:stehen	CMDLEa
a:steht	=FCIBi
a:stilzwijgend	DHnFD1
a:stock	;L?F@l
a:stopp	9>EBaa
a:stopt	YE:c>@
a:storage	YEUL?I
a:store	V>ZC^?
a:storniert	<KJLHf
a:straight	KK8IJk
a:straße	:D;F<n
a:street	<J5I<p
a:strom	VC@CAV
a:stroom	f=KCAF
a:student	QG=K>g
a:studiedag	EKEJ8j
a:studio	>H9J=m
a:su	,P?DhQ
a:sua	<A2EAp
a:subject	>K5KBn
a:subscription	FaaCH?
a:suit	kDAA8>
a:suite	CYD[=T
a:suivant	@UALDa
a:sul	RA6E8b
a:sulla	HdOF=C
a:sum	l91G=>
a:suministro	eIBEAC
a:summer	@LOC_O
a:sun	AM@L<l
a:sunday	LIAK:a
a:supply	UGFE@[
a:sur	A_74TV
a:sure	aQJNDA
a:t	R?,D2f
a:tag	aC=Y7F
a:tage	;G<H=s
a:tagen	;DDKIh
a:taken	G/5KWd
a:tap	]LFL<V
a:tard	_<M^B<
a:tarde	e=:?6M
a:tarjeta	Nh0<QA
a:tax	FPI@@b
a:te	KR7[UJ
a:tea	XG;H:Z
a:team	8HFKAg
a:tell	9EFaOX
a:teléfono	;HaQ4L
a:ten	UA<DWP
a:tenancy	1L=JHo
a:tendrá	:IAGX[
a:tenzij	aHT?AG
a:termina	@c.GKK
a:terminant	GS@KIV
a:termine	RBZ89P
a:terug	2EYVYT
a:text	<GXGLV
a:th	b8JK>K
a:thank	OAFF<^
a:that	SCbRT8
a:that's	c>IWJ@
a:the	cBMLIL
a:their	aFOV,J
a:theke	kI?DG5
a:them	LCQ4F]
a:then	]El?I1
a:there's	?>2XWa
a:thereafter	M]_KF<
a:they're	5JVHC]
a:third	@LBNJh
a:this	J2OH1b
a:three	/=I8Ub
a:through	3a"E8z
a:thru	HJ:MFj
a:thursday	SLEK1f
a:ti	CW;B>_
a:ticket	GAH<Of
a:tiene	B@LAAa
a:tijd	XGaDM;
a:till	%EJXiD
a:time	PD]?LK
a:to	MC?MQb
a:today	9E<MAm
a:todo	.dGZ:G
a:together	?dFLEM
a:told	SH9C;^
a:ton	WEUY=B
a:top	[6YF9N
a:tot	<B%XBp
a:total	L=FD;a
a:toujour	<JDKJi
a:tout	C>O>N^
a:trae	<D?Gh?
a:train	>F;@Uh
a:transfer	@IIKDg
a:travel	>M6KaL
a:tre	7AI=X[
a:troi	:NSA?g
a:tu	BgS77F
a:tua	8APHDg
a:turn	3O:a8d
a:tussen	<A5CXV
a:tutto	SXX?TA
a:twee	S@M=QS
a:tweede	]XAH9L
a:twelve	=IM^@V
a:two	(<H;X]
a:type	KNGOKa
a:u	:-[AJe
a:uhr	32EMpB
a:uiterlijk	XG[E6S
a:um	5?AHRa
a:un	"FYA4m
a:una	F3==Qf
a:und	ZB^I?M
a:under	WG^A6G
a:une	HWM4Ga
a:unit	RA]D0N
a:unles	aF{5F#
a:unpaid	MT@KHU
a:uns	G</S[Z
a:unser	cKAG@M
a:unserem	gCU>@9
a:unserer	>N?C[a
a:unten	_[HG?<
a:unterricht	DLAF9j
a:untersuchung	@HMLKc
a:until	[E-SR[
a:up	]9A:JY
a:upi	+R]H>X
a:upstair	ELHK7h
a:us	IVYO<N
a:use	OU.GTb
a:used	BI^F5U
a:using	Q>1FgH
a:usted	3>XB9_
a:utc	DKIL;_
a:uur	%51DwE
a:uw	LSA9ZR
a:v	<CAI4v
a:va	[=N8EP
a:valable	II;LHi
a:vale	=@P[.a
a:valid	=JGIGa
a:valt	TCeG<7
a:van	fZHC=G
a:vanaf	TC?CNW
a:vanzelf	DclHJ-
a:variable	6HfJJB
a:vast	WGDY-]
a:vat	+6q@@3
a:vehicle	aHNG=Q
a:vereinsheim	XB?EML
a:vereinskonto	lK@?B;
a:verkauf	@HFMCe
a:verlengd	=?WR9S
a:verlengen	@J_D]:
a:verlängern	BLK]U7
a:verlängert	ADQP>Z
a:verlängerung	@I]Y7>
a:vermeld	dKHKI>
a:verrà	jALAW2
a:versement	0F>Dp:
a:verser	fYHF0G
a:verso	SF=Hg8
a:vertrag	VI7aCX
a:very	bI?I<T
a:vez	>[:H?Y
a:vier	<DJEaP
a:vieren	>@6DeH
a:view	KG?L@^
a:virement	Q9:A=[
a:visa	*_.F:b
a:visit	6KZJWL
a:voi	5L:aSO
a:void	KG,=>p
a:voldaan	G=EC9e
a:vollständig	7ICH@o
a:vom	O^@EME
a:von	Oa?=IP
a:voor	ANJ&Id
a:vor	%ON[Da
a:vorbei	4DfDPE
a:vorher	6Ek4[2
a:vorliegen	FF4^NT
a:vormittag	CNKNMb
a:vos	a:GHDN
a:votre	^V"QYE
a:vous	bWa7K:
a:w	BITF;^
a:wait	bJUC4B
a:walk	4FUKcN
a:wall	CFDL?f
a:want	RE/ZG^
a:war	5S9G8n
a:warden	ALcGAE
a:warm	DLCCh=
a:was	??GB5s
a:wasn't	ANGOJf
a:water	9CME-p
a:way	UL9L<b
a:wdl	EKKNLa
a:we'd	UESI;P
a:we'll	P^R=LI
a:we're	Y?6I<W
a:we've	4DLDWa
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TNI+a
a:weekly	:IWILS
a:weer	;8aT5a
a:weg	R?b?(Q
a:wegen	RK<E3h
a:weggooien	FJDKGb
a:weil	@aT_@9
a:weiter	7BaV5K
a:weitere	WS;O9T
a:weken	AC@ENj
a:wel	BBBKBi
a:welcome	AE/Fb]
a:well	PH8I8f
a:wenn	>HXK@Y
a:went	?HBNEk
a:werden	/4NDaW
a:were	>F4H=v
a:werken	BIAL;k
a:werkstatt	@M?HYa
a:weten	:HVC_H
a:what	/Bf>FX
a:whatever	<GbK_7
a:when	a:h?,@
a:where	>M]@aC
a:whether	LI.,sF
a:whichever	6GTD4e
a:while	=J<J@r
a:white	<KC@^a
a:who	mH/EL>
a:whole	dE=GCE
a:wie	@D^AWH
a:wieder	Q]KQ#Q
a:wij	LSH5XS
a:wil	YHb??=
a:will	VIaFHA
a:wilt	EK>aJR
a:wim	KMB]<U
a:window	mN:F4F
a:wir	EG5[UV
a:wird	J6UHDX
a:wish	2JKTQW
a:with	2PO;[a
a:withdrawal	2AILAs
a:withdrawn	aJLLFF
a:within	6K1JQs
a:without	RYV5a>
a:wochen	>HhA<J
a:won't	C;Qj@G
a:worden	9@LGCf
a:wordt	R+_XT;
a:work	)HV?T_
a:worth	:EKK=k
a:would	nEMFF7
a:wrist	EN>M^P
a:write	/Da54c
a:x	CA99Ir
a:y	GKeNAG
a:ya	1XG[.Z
a:year	E9bY8N
a:yearly	;aBAe<
a:yet	iHKK>=
a:you'd	PET;VL
a:you'll	>>kA]=
a:you're	C[<_FU
a:you've	Z@G;BS
a:zaal	DI?Eo3
a:zahlen	;]BAH]
a:ze	:GU8WK
a:zeggen	eI>XD@
a:zeit	RF0S3d
a:zelf	5Z<FJg
a:zijn	W6;SNP
a:zit	EDXa:D
a:zonder	:EgEEB
a:zu	YR6ITL
a:zum	PC-Y0i
a:zur	FC5ZXK
a:zurück	*F4KlQ
a:zurückgegeben	CAJNGg
a:zusammen	8FMNOa
a:zwei	K>M58a
a:zweite	CM@[f9
a:zwischen	9B4@_L
a:zł	e25:-C
a:{x}	GG"KW~
a:¤	[PGG9[
a:º	=AeDL@
a:ça	aFYH?:
a:è	@GA13~
a:échéance	>AJNIg
a:été	7:LFEl
a:être	MDMa3C
a:über	:KSEM^
a:überweisen	oZB@<.
a:überwiesen	@<BKKi
a:übrigen	;@6DRa
a:⏎	h3S39J
aa:! !	4B9IOm
aa:# #	OG:EF^
aa:# %	S7MA/a
aa:# .	5J3UmL
aa:# :	"<OInT
aa:# ;	XF>LYE
aa:# a	;;R=fH
aa:# ab	8fDJ[;
aa:# actual	HMLOIa
aa:# af	?fBAF?
aa:# al	IZ:Jf8
aa:# alle	ME;HPW
aa:# am	)=S@aT
aa:# and	P=/Y]G
aa:# anni	?>IE=i
aa:# at	9K=IaP
aa:# b	MI6J5i
aa:# betaald	4MKONm
aa:# bezahlt	4JJMLl
aa:# bis	bB6=WF
aa:# by	[c:FZ2
aa:# c	9FSKBX
aa:# cr	<=LMIn
aa:# days	O9CD3j
aa:# de	T^4U8S
aa:# dr	WJHL=W
aa:# due	PLFL<Z
aa:# dwarka	EKJMKa
aa:# e	FB3YYM
aa:# each	l@aKA*
aa:# en	8A8BZT
aa:# eur	^35A&V
aa:# euro	S[M2IK
aa:# f	;GVHQQ
aa:# for	f<+Af5
aa:# from	aH3?8a
aa:# gal	INKOFa
aa:# gb	<GUD:V
aa:# goes	=cEEU@
aa:# h	'6CKrC
aa:# heur	>H=_UF
aa:# hora	<J]EVB
aa:# hour	<LT]BK
aa:# hrs	EA,FRa
aa:# hs	:EW]_6
aa:# in	b:-Dj2
aa:# is	FC5EOh
aa:# katja	DIGNl4
aa:# kg	EKEIFc
aa:# km	8BKESV
aa:# kr	X88A8O
aa:# kwh	9I.LB~
aa:# kč	a65>/I
aa:# l	?I?LFk
aa:# litr	HKLNDd
aa:# m	@GEL7m
aa:# maanden	GGBJAd
aa:# mese	IDGKFa
aa:# min	8JAL@p
aa:# monate	ECR>SY
aa:# month	QBBQ:a
aa:# more	fFDNK@
aa:# no	EOLMf?
aa:# noon	JNTN:Y
aa:# of	U@7H:a
aa:# off	MH=KCc
aa:# on	aP0LFK
aa:# open	pDHI@3
aa:# or	>KZYBZ
aa:# p	8E1EaP
aa:# pagata	-GLLKr
aa:# paid	-GKLJv
aa:# payable	aIJMDE
aa:# per	N5[=]D
aa:# plus	^W=GL?
aa:# pm	5=?N]Y
aa:# receiv	1FLMIo
aa:# service	>KZNKL
aa:# sho	FLJLDa
aa:# tage	=J>I>p
aa:# te	<HGIFl
aa:# till	0I5JgL
aa:# to	6U%LFl
aa:# tot	?E?REa
aa:# total	AKNNNd
aa:# u	I:#Sh@
aa:# uhr	63FNkE
aa:# und	9B4@_L
aa:# utc	DKIL;_
aa:# uur	"53EqJ
aa:# van	<2GMBt
aa:# vat	06wAB*
aa:# view	?JNNNa
aa:# will	_?0W[E
aa:# with	5H5LYZ
aa:# x	AHGNAi
aa:# y	HH;HaI
aa:# year	:C[;2T
aa:# you	9JVLIZ
aa:# zł	e25:-C
aa:# {x}	MV9F:T
aa:# ¤	aI?E6X
aa:# à	LNMMBa
aa:# ⏎	aS6C6R
aa:% #	.ECNKr
aa:% .	UC8ICa
aa:% skonto	hHDJD?
aa:. #	XM?@ET
aa:. after	]MaLE7
aa:. ask	7JLJ<e
aa:. m	FI5JaJ
aa:. no	Q>QA:Z
aa:. please	4MbL4Z
aa:. thank	dFDNLD
aa:. this	fGCLJ>
aa:. you	M@E<,f
aa:. your	G>ND8[
aa:. ¤	^<@O2Q
aa:: #	<8LGaZ
aa:: de	KODN=j
aa:: no	VK?E;T
aa:: une	>I5B:n
aa:: {x}	YQ;D[G
aa:: ¤	abOO/6
aa:; #	QKUL8Q
aa:; after	GKOV[7
aa:; de	AA6d=W
aa:; from	KLFG<^
aa:; if	KZ[A6S
aa:; in	8?SUXL
aa:; no	;E6C>p
aa:; otherwise	YLS]76
aa:; si	QIXb;4
aa:; we	XJ1?Kc
aa:; we'll	4KUK;d
aa:; your	MG?HDY
aa:a #	=6*CbT
aa:a day	bMQI_1
aa:a free	>K?@?j
aa:a further	SHjLO3
aa:a la	XHTZU4
aa:a las	O3X_X8
aa:a m	:HbGMG
aa:a month	bDJURA
aa:a new	CDlC5@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	YJ]UC6
aa:a {x}	">(G<~
aa:a ¤	EY=UBZ
aa:a été	A<?HHn
aa:aan de	hI?@0S
aa:ab #	A;2;?l
aa:ab .	ZI_SW0
aa:ab und	@a?IIY
aa:abgebucht .	7mFMH5
aa:ablauf {x}	LMDJ=g
aa:about #	GL<MaM
aa:account #	aINNKC
aa:account .	?H[IaH
aa:account is	<aFLIP
aa:ach deposit	:HMNOe
aa:af .	]TN9HG
aa:af van	9aIHKE
aa:afgeschreven .	a2HMIK
aa:after #	KG:GI^
aa:after that	LFYWS>
aa:after which	KIZA4T
aa:again .	3G2I<w
aa:again on	GLNOKa
aa:agre .	Y=ALKQ
aa:ahead .	9=VKFh
aa:ahead of	DOJOKc
aa:al {x}	+D#I2~
aa:alle #	*96>~,
aa:alle ore	AI/ADk
aa:allow .	GM@ODc
aa:altri #	ZH]UE<
aa:altrimenti il	KLAGd7
aa:alway .	eHDM@@
aa:am #	YH=JSN
aa:am .	,E*HbP
aa:am at	KODOKc
aa:am to	IL>M/w
aa:am {x}	^ZN<)M
aa:amount ¤	;GNNOf
aa:an .	2B0X]X
aa:an dem	UKB^F?
aa:an den	<K=DaN
aa:an der	jH8>K5
aa:and #	P?5FZP
aa:and a	2GPHPY
aa:and again	DJENGc
aa:and are	>KWMEb
aa:and between	KMCMMa
aa:and bring	_IaLS2
aa:and come	CK@NIe
aa:and ending	IM;ONg
aa:and ends	LN9NHj
aa:and get	1G8E:s
aa:and i'll	bG-X5I
aa:and no	TIka>1
aa:and not	^NaID1
aa:and noth	UH]D;C
aa:and open	DOJPOa
aa:and our	6K:MEq
aa:and pay	EKCT6e
aa:and renew	@aXCMI
aa:and reopen	@NLNEg
aa:and so	dcVMD.
aa:and that	CLJLHb
aa:and the	Z8a@"N
aa:and then	FWdF[4
aa:and there's	PK8[aC
aa:and we	L@NW,]
aa:and we'll	N-+MOi
aa:and we've	>L=NHj
aa:and will	.HWE8b
aa:and you'll	9HZ?aG
aa:and your	aIS0<M
aa:and {x}	TP5J0j
aa:and ¤	bV8KLB
aa:anno .	EBKF?^
aa:another year	AMcTS6
aa:any time	9L>MZU
aa:app .	aLCIU8
aa:apply for	<NbMIL
aa:approv .	?OEOId
aa:are coming	CNBDbG
aa:are not	9N3HJo
aa:art .	JJeMA>
aa:as alway	XH@N>Y
aa:as it	@NfKF>
aa:as its	aJfGH8
aa:as usual	T^7J?J
aa:as you	?=/<Mx
aa:así que	=B=KBo
aa:at #	,=WGgC
aa:at noon	9J:F_X
aa:at ¤	/<LWE_
aa:atm wdl	EKKNLa
aa:au plus	_<M^D9
aa:au soir	8CaPW5
aa:au {x}	GG"K<~
aa:auf #	IMCNKc
aa:auf das	dH6?7S
aa:auf dem	j>25<F
aa:auf ihr	4@BJIn
aa:auf ihrem	.GGGEq
aa:auf unserem	lFC@D5
aa:aus .	G:X8EX
aa:aus dem	GKGNHd
aa:aus und	LKfJK>
aa:avant le	TIbK<C
aa:avoid a	UI?DGU
aa:away .	>GXAMZ
aa:año .	FFgZM3
aa:b .	a<<FPE
aa:back .	0A9<ed
aa:back on	cF=C9J
aa:back to	YCHBe8
aa:balanc payment	dMONL=
aa:balance #	6IELJk
aa:balance ¤	2BELNo
aa:bank transfer	ELNMGa
aa:be cancell	qLE@I2
aa:be charg	0fPV=:
aa:be cut	aNKNM=
aa:be offer	KM_=T<
aa:be paid	?KDJ]R
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:OXX
aa:be the	RLWaF5
aa:be ¤	6?BMMp
aa:beantragen .	;IR?Ha
aa:because of	5H5I@u
aa:because the	XDiCP2
aa:because you	<EKHLg
aa:bedarf .	HNiJL;
aa:before then	aKcLA8
aa:before you	PJ]Ia6
aa:before {x}	UN=NFb
aa:beglichen .	:KCHFj
aa:bei der	YH=Ub+
aa:bei uns	TC4ZPK
aa:beitrag von	EGLKKa
aa:bent u	CJhBA;
aa:berücksichtigt .	7K;B7n
aa:betaald .	fNBCL=
aa:between #	P?0E]L
aa:bezahlt .	;IeIAR
aa:bij ons	BE8NOa
aa:bij u	DI@IDe
aa:bill ¤	:DLGFj
aa:binnen is	]GHaV3
aa:binnen zijn	MD>RLS
aa:bis #	cC6=^>
aa:bis zum	GMBMJg
aa:bis {x}	JE8DKo
aa:bisogno di	GK_H@J
aa:bleibt die	GEEKFb
aa:book .	SE<KAW
aa:both days	FNeL^5
aa:bring a	;IJ?i7
aa:bring it	VL?MWI
aa:bring the	^I=KQA
aa:bring your	QC?H>Z
aa:british gas	:DLGFj
aa:brought forward	AKLMJa
aa:busines check	?MNOO]
aa:but your	?L@NIg
aa:by a	?MDKXV
aa:by and	KM@MLc
aa:by bank	?MOOJd
aa:by direct	4eaJI8
aa:by phone	QJYQ;M
aa:by the	)IEG6w
aa:by then	uJMLD(
aa:by your	=GEMLj
aa:by {x}	TALG&b
aa:c #	ALINJe
aa:c .	;JPNBa
aa:can be	7KOD[V
aa:can have	FOF@bP
aa:can you	4IGLaS
aa:can't come	DM6Dag
aa:cancel .	AH>bQH
aa:cancell .	aH>;9Z
aa:card .	7GUOa@
aa:card on	XMaMN<
aa:card will	EaTHG?
aa:carri forward	FJKLKb
aa:carry on	BJYTV?
aa:cash or	hMKLC=
aa:cash to	VI<GCO
aa:caso contrario	H@VUY>
aa:chang .	MI==_U
aa:charge .	a@@c;5
aa:charge your	V<AVHP
aa:check #	6GIMFo
aa:check ¤	>MNNN_
aa:cheque #	>LHMJg
aa:chf #	2aO?DW
aa:child .	6NHMab
aa:chinese new	KNAMLd
aa:clinic #	?G?IXO
aa:clos .	TI]Fa3
aa:collect ¤	acJNJ4
aa:come .	RN>CWT
aa:come and	>KdK6N
aa:come first	<KRLPV
aa:come off	]SUIG8
aa:come to	&E_J=V
aa:comme vous	?WaKKE
aa:como muy	iA?DF<
aa:con #	LX_I7E
aa:con el	JH]IP@
aa:con il	aIOG@N
aa:con la	;EaJT?
aa:con un	EEGS?a
aa:cost ¤	9C<LGs
aa:costa #	EAYG?X
aa:credit #	<DDLJi
aa:cut off	YM>NL[
aa:d #	AKDLFc
aa:dag .	9H@B]Y
aa:dal {x}	ZJ7HWQ
aa:dalle #	LE;HOX
aa:das konto	YNIH@Q
aa:date .	UK:JGT
aa:date :	EMBNIf
aa:date due	BOOONa
aa:day .	TDJ<1]
aa:days .	ZK@KAO
aa:de #	+^7L^V
aa:de baja	aFG;9T
aa:de balie	eJA?6P
aa:de bus	TFZY2H
aa:de la	Z2KRGP
aa:de laatste	=[aH@9
aa:de quoi	RNCHa8
aa:de siempre	[EBXa5
aa:de stroom	aFLEGJ
aa:de su	BL>CYY
aa:de visa	EEBMDh
aa:debit .	JGbMJB
aa:del {x}	RK3HAl
aa:dem konto	f?::AE
aa:dem sie	?KC_GO
aa:dem uns	EGLKKa
aa:den betrag	_@LFEL
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_G=
aa:der theke	kJ@D3;
aa:di #	LJENLa
aa:did not	FN<GFi
aa:direct debit	.k[G>9
aa:do not	R]>GXI
aa:do noth	:K7K:m
aa:do {x}	IKNNFc
aa:does not	;OdNNQ
aa:door .	:EH9fP
aa:door open	@NEOGd
aa:dr .	@KFM=h
aa:drei monate	KMe?KB
aa:dublin #	IMGL,t
aa:due :	BOOONa
aa:due date	UH@IDT
aa:due {x}	SK?K;[
aa:dès #	CI?JaF
aa:e il	<AUG9b
aa:e non	:BUW;P
aa:e poi	HJaKBJ
aa:e si	EEI?5f
aa:each month	hSINN0
aa:een jaar	<7D^1a
aa:effective date	KL8MNj
aa:ein .	Pd/:a2
aa:einer kündigung	HNiJL;
aa:eingegangen .	1J=I>s
aa:eingeht .	cIFY>4
aa:eingezogen .	VU:EFD
aa:el suministro	bKDHEB
aa:el {x}	aM?QKJ
aa:else can	JOG@cJ
aa:en #	XQ8@MO
aa:en daarna	EGiJK?
aa:en dan	YLcA3C
aa:en de	WIAC@W
aa:en een	INDMDg
aa:en el	,<ZFUV
aa:en la	OU)8dH
aa:en ligne	]KC]A9
aa:en met	HJ3K>r
aa:en su	8W?E^R
aa:en wordt	BBl<9@
aa:en {x}	ZP<B"a
aa:en ¤	iGJDM?
aa:end of	HKfZ?4
aa:ends .	5HPT>W
aa:ends on	LM8MIj
aa:entre las	HH;HaI
aa:erhalten .	KJ?@Kf
aa:erhalten sie	KNbNJ@
aa:es einer	HNiJL;
aa:et #	?CDHQX
aa:et la	IGfKI@
aa:et le	OaFEV?
aa:et on	TMJa:B
aa:eur #	S6>A[O
aa:euro #	GJINJc
aa:euro .	^YR>7C
aa:even if	UN?La=
aa:f #	MK<J9j
aa:fail which	SIVWY"
aa:fall away	1I_JCT
aa:faute de	RNCHa8
aa:fee #	@KJMNb
aa:fee .	AMIJ?c
aa:fee is	LN@UJZ
aa:festivo .	HE>GAf
aa:fin de	;IRCYP
aa:follow .	aK?KEO
aa:for #	]HVSa5
aa:for a	?EdIIS
aa:for another	;BST8Y
aa:for chinese	KNAMLd
aa:for christma	OL;MFd
aa:for good	>IPKEX
aa:for the	P2NaPM
aa:for you	OG[aX2
aa:for your	OY7D5a
aa:for {x}	DNJOaH
aa:for ¤	^U#Qa3
aa:forward #	;FIJGi
aa:fr .	OC=K@g
aa:free .	7H7@_X
aa:friday {x}	JLIMEd
aa:from #	&C-H[]
aa:from the	F1fF>P
aa:from then	IKQG=U
aa:from your	7?MEDb
aa:from ¤	:D5IEq
aa:fällig .	w7aG2%
aa:für #	JA7QJe
aa:garanti seront	eNESE9
aa:gas bill	:DLGFj
aa:gebunden .	:EC=N_
aa:geht es	BKd=Q8
aa:genehmigt .	<F?KHh
aa:geschlossen .	<J7H5q
aa:get a	6KAHWa
aa:get the	4J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8FQ>4j
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	YLOI[=
aa:goes back	RCHDc>
aa:goes to	kFJC[(
aa:goes up	:EHNKm
aa:gone .	<K>BiP
aa:gültigkeit .	HGdHC=
aa:h #	#4<RKj
aa:h .	QBTQ^9
aa:h salle	GLGLk5
aa:h à	DI@I=i
aa:haben wir	66/<5|
aa:half term	@GCL?k
aa:hall .	/E;K[W
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AJn
aa:hasta las	MO:NLi
aa:hasta {x}	9IDMJm
aa:have a	XOJI?S
aa:have been	ZI*CIa
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dI<?QA
aa:hc #	>OHOKg
aa:hebben wij	7KHNKk
aa:heur .	?I@_WA
aa:holiday .	TK=ILS
aa:home .	dH8GRA
aa:home loan	CMKNIb
aa:hour of	EOX^C=
aa:how many	ALDCdE
aa:höhe von	9?JMGj
aa:if that	[L?G?P
aa:if the	KH1I6n
aa:if you	_OJMc0
aa:if you're	WH:GKR
aa:ihr konto	4@AJHo
aa:ihrem konto	RXAD=J
aa:il contratto	[HRL>L
aa:il nostro	CIBE=k
aa:il {x}	a7T]%M
aa:im büro	XGV<6V
aa:im monat	DE8LLm
aa:importe :	^<GLHL
aa:in .	BDQ?cL
aa:in a	ZG5ILS
aa:in by	SL=MUM
aa:in caso	H@VUY>
aa:in de	R<Q3aG
aa:in den	^E>U9O
aa:in der	-C3aUU
aa:in höhe	9?JMGj
aa:in our	aENJBE
aa:in the	,BKNaa
aa:in uw	;FTG9a
aa:in via	BLBG6j
aa:in your	[F*N2[
aa:inc .	EJIMMb
aa:inclu .	YEI]=I
aa:inclusive .	ZHMa;?
aa:instead of	eD>NJC
aa:insurance #	_>YGF>
aa:insurance payment	9DIMMj
aa:internet transfer	?MNOO]
aa:is added	>LHLKe
aa:is cancell	FKME;h
aa:is enclos	EL?NKf
aa:is er	=]:<Aa
aa:is for	YI<L@[
aa:is good	HN9JDi
aa:is het	^B>E2R
aa:is in	8IUJCa
aa:is no	=M;DDi
aa:is not	WL=HBU
aa:is now	BLANHe
aa:is on	3F6G:v
aa:is paid	?I>K^S
aa:is payable	9JHK^Z
aa:is renew	=Ma_I9
aa:is the	dEEaB3
aa:is unpaid	>ILOOg
aa:is your	_HKX<D
aa:is ¤	cF:KAC
aa:ist .	fG<E8K
aa:ist damit	;HENJj
aa:ist der	=J;]AX
aa:ist die	]CbF=:
aa:ist nicht	8=GB^a
aa:it .	M88S?h
aa:it back	1BPIZa
aa:it for	8INKHf
aa:it goes	7B5@s;
aa:it in	FL;JWY
aa:it is	9HmHX6
aa:it on	Qb@MFB
aa:it to	U];BX>
aa:it up	<KYMEP
aa:it was	?LRKDU
aa:j .	8LKNMg
aa:jaar verlengd	KGOE@Z
aa:je #	;KDJ6o
aa:je reken	1aBHHa
aa:k .	5LAIFm
aa:keep the	XMYJa9
aa:keep your	ZKLG>T
aa:konto .	MN7K9_
aa:konto ab	h@KMM=
aa:konto de	2kNNH?
aa:kr #	d<CB6@
aa:kunt u	:H]>?Y
aa:kwh #	<IJNKj
aa:können sie	EJY@?U
aa:kündigen wir	jLD;L7
aa:kündigung bedarf	HNiJL;
aa:l #	LOJNCb
aa:la cuenta	Oa8D6S
aa:la polizza	WK@QDX
aa:la póliza	bLDKEI
aa:la salle	@BCJHa
aa:las #	C6Q^_:
aa:last .	WJ@IHX
aa:last day	REW]U;
aa:last one	GLUH?a
aa:late fee	ECDIFb
aa:latest .	WF-X@X
aa:le #	=B4Ip6
aa:le compte	K_?@6Q
aa:le {x}	Y^4C'V
aa:les parent	FNGN;k
aa:lo que	:GVDb@
aa:loan emi	CMKNIb
aa:look at	HIEI7g
aa:m #	8D?H2x
aa:m .	#CaDPV
aa:m {x}	YE7G=V
aa:maand .	DFaCFH
aa:maken .	kHKKA8
aa:may be	eLaI=+
aa:mediodía .	DGTCh5
aa:mee .	GLCMAe
aa:mese .	BYa@5F
aa:met #	F@RMCa
aa:met een	>C]5GZ
aa:met {x}	HJ3K?r
aa:midi .	bC78XE
aa:min #	=JJLDj
aa:minuit .	AKeY>.
aa:mit der	7<AXSc
aa:monday {x}	5MLLJm
aa:money in	4MBJZ]
aa:month #	cGJOMB
aa:month .	L;/HIu
aa:month to	GNGb>D
aa:month unles	NOfJN<
aa:morn .	6K<KaJ
aa:must be	AI]K:O
aa:muy tarde	iA?DF<
aa:möglich .	;KK;aO
aa:n #	iD+IBA
aa:n .	YH:K<R
aa:n page	-JGMIt
aa:naar de	PE?CaC
aa:need .	5B9FTm
aa:need do	:K7K:m
aa:need to	N<eC]=
aa:net pay	1KJNMo
aa:new one	;GYP>P
aa:new year	KN<MMf
aa:next one	?M^MIJ
aa:nicht .	CGG>Ib
aa:nicht mehr	7DY>Bf
aa:niet .	=BP@Cb
aa:niet betaald	YN@KMM
aa:niet meer	:>TZ:V
aa:no .	IBME@a
aa:no hay	CI<Y:g
aa:no longer	"Dm7DR
aa:no need	]?BHYF
aa:no se	J?d6SA
aa:no te	?:IQ?a
aa:noch offen	AMKOMd
aa:non ci	6I5]De
aa:non risulta	ELDNNa
aa:non si	IKdVE>
aa:noon .	1IaIVL
aa:normal .	@V;MA_
aa:not a	iMVG@4
aa:not be	,E:Dbd
aa:not take	XN<L>c
aa:noth .	4J<X<o
aa:noth to	5CCNjA
aa:now .	6C>MKn
aa:nr .	HMHNCd
aa:number .	^KKK@R
aa:number of	<O;LJk
aa:o por	PL[Y<0
aa:of #	d=FE6L
aa:of it	OM8YHZ
aa:of rs	aOMOG@
aa:of the	PP?RaD
aa:of this	>MCNJh
aa:of your	<ASa3W
aa:of {x}	hG2NJH
aa:of ¤	a]SF2D
aa:off .	?<_E>b
aa:off the	ODKZ;O
aa:off your	8aYCT<
aa:offen .	?LIOJh
aa:offer to	^MV@V8
aa:ohne abzug	oJILK/
aa:om #	,=-Ov4
aa:on #	?Gh[/F
aa:on .	IE<fGK
aa:on account	hGBMG<
aa:on file	;LaMIN
aa:on for	<B_]LH
aa:on it	:KJMCk
aa:on our	LH=LGd
aa:on the	YV3=<X
aa:on us	8G8A?n
aa:on we	@jKNK6
aa:on your	3T<;Lj
aa:on {x}	UB"aCb
aa:onder vermeld	bMJLK?
aa:one .	BL1ETl
aa:online .	XD>ECS
aa:ontvangen .	0:UD=h
aa:onze reken	jBECF<
aa:op .	VBUH=T
aa:op de	I:V>UN
aa:op het	DLEL;g
aa:op onze	nADBE7
aa:op uw	%.>EA~
aa:op {x}	SQ@I6]
aa:open .	DB=J8i
aa:open again	8N>NJj
aa:or in	aN][97
aa:or it	>GHBaS
aa:or ring	bMGJHI
aa:or the	LTLUb;
aa:or we	OJ9Dk,
aa:or we'll	cNLM=C
aa:or your	TCPaR7
aa:or {x}	7JGE9s
aa:ore #	.2*J~4
aa:otherwise we'll	MI]TE@
aa:our client	bN[H>;
aa:our last	OIDH@X
aa:our standard	@K5LNp
aa:out .	OIXF@O
aa:out of	@LNNEa
aa:over .	8Ja=aO
aa:over te	c[JI@4
aa:over to	;MMNJ^
aa:overmaken ?	fLHH:A
aa:p .	5D0AUc
aa:p m	;I?IbH
aa:pagato il	5LgMJC
aa:page #	Y?9F9Y
aa:paid .	aLBK>L
aa:paid by	CIdNJH
aa:paid for	QM9HC[
aa:paid in	BLENId
aa:paid {x}	9NOONg
aa:paid ¤	cHKL@D
aa:par #	9^CICM
aa:par carte	Y5HGG[
aa:par la	FQ>GH_
aa:par le	CB>I?i
aa:par virement	9BGIFj
aa:part of	:L=FbL
aa:pay #	7IBLEn
aa:pay the	vJ:<5/
aa:pay ¤	UK>YAN
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	6EJKFp
aa:payment .	aC>M]?
aa:payment by	HGdOO>
aa:payment on	iHMNI:
aa:per l'anno	CMOY<R
aa:per lastschrift	9hDHH<
aa:per maand	<7aGET
aa:per un	>HUBIZ
aa:perché il	dM9@AG
aa:permitt .	@LCLAc
aa:plac go	YNIL<Z
aa:please .	aD.ATC
aa:please don't	TLTL?O
aa:plus tard	a=9bF<
aa:pm #	<?FKYX
aa:pm .	MF*[OV
aa:pm and	BO[K^?
aa:poi va	DKmIC3
aa:policy will	^LB^?=
aa:por #	<7aEIV
aa:por la	>GKF<g
aa:pour douze	KW>HC_
aa:pour la	aGC@DT
aa:pour le	SL?EXN
aa:pour nous	JK=Z];
aa:pour un	CUM_<D
aa:purch #	?KMOOb
aa:póliza .	dEZJD4
aa:que se	XJG?]B
aa:r #	Oa4EMF
aa:rate .	WK_NK:
aa:reach us	@NLNGe
aa:receiv thank	=NOOOe
aa:reken .	+cCGF_
aa:renew automatically	DNa_C<
aa:renew for	<MbaE=
aa:renew it	CKA=[b
aa:renew your	8^>:gB
aa:renouvelle sauf	JNgIJ4
aa:rent #	FMLMJa
aa:rent :	?NiNM8
aa:rent ¤	/=E>af
aa:reopen on	?NMNEg
aa:report {x}	KKKNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	MMaLM@
aa:roll on	>KI_@X
aa:roll over	DN^A]:
aa:room #	@F:Fm6
aa:rs #	6I:KJo
aa:rs .	oH?G86
aa:rt #	FKJNKa
aa:s .	[D9J3Z
aa:same as	ICcNJC
aa:sauf si	IKb?L>
aa:schrijven we	3g7Z6G
aa:se aprobó	@GBK:k
aa:se le	^;YBQ?
aa:se prorroga	MNeIN>
aa:se renueva	;GQWBV
aa:se terminant	GS@KIV
aa:sein .	XC,bX<
aa:send it	1IALTk
aa:send you	B_?S:U
aa:senza bisogno	HLaIIC
aa:sera résilié	cI?AJH
aa:service code	>KZNKL
aa:shall be	IMZEY;
aa:should be	6L>M=l
aa:si intende	LMbYH6
aa:si no	/FZd5A
aa:si vous	:J^Ca<
aa:sich nicht	MLdEHC
aa:sich um	LNZ@LM
aa:sie die	MN>LJe
aa:siempre .	=T6UaL
aa:sig purch	?KMOOb
aa:sign .	EMLM=a
aa:sind wir	EKENHf
aa:six month	?NaK]I
aa:sluiten we	;FCL]L
aa:small busines	?MNOO]
aa:so don't	ZG>L:M
aa:so on	P_MOL?
aa:so please	aC_I2=
aa:so that	aZ4@a.
aa:so the	/H;F^m
aa:so there's	:B<NHp
aa:so we	KK=MVY
aa:so you	VL>K@a
aa:so you're	:H=MIk
aa:soir .	8CaPW5
aa:someone else	VOE@_G
aa:staff train	GNHNFc
aa:start of	2M>OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJK>
aa:stop .	>Mi=X0
aa:struck off	@JUJJ^
aa:su cuenta	9VHL@a
aa:subject to	>K5KBn
aa:sun #	GNAMDd
aa:supply will	bMFLFB
aa:sur le	H_=A5W
aa:sur votre	C[?GCT
aa:t #	ZF@KDP
aa:t m	YE7G=V
aa:take it	MM<:aT
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cE:_P.
aa:tarde .	fCDD8I
aa:tax #	7FBMEn
aa:te maken	lGJKA8
aa:tell us	4HL^UJ
aa:terug .	@J_LGT
aa:thank .	5LIMLk
aa:thank you	K@NGAY
aa:that .	YFS[;G
aa:that day	OB@IFZ
aa:that is	9IXJBb
aa:that we	ULBCa6
aa:that you	>GVZ?T
aa:the #	oD9J;7
aa:the account	L:XIWP
aa:the addres	@MDOLe
aa:the app	CJaJEB
aa:the balance	XFb>:6
aa:the bank	DJ?KV^
aa:the book	aL<G<M
aa:the card	U^aGG2
aa:the clubhouse	<NMNe?
aa:the content	_H@MHN
aa:the day	dF2B;Z
aa:the desk	2KcJEH
aa:the door	aJ1E5^
aa:the end	HKdZ?6
aa:the fee	]BZIL?
aa:the first	fM=IY;
aa:the full	IHaLHG
aa:the hall	>LHN/v
aa:the house	=KEJ6f
aa:the last	OUH]5J
aa:the library	^IBG<U
aa:the list	PKJE8a
aa:the matter	mLBK@6
aa:the money	>HN:gN
aa:the monthly	@G>NLj
aa:the morn	?LIMTR
aa:the new	@EELCh
aa:the next	:=bQJL
aa:the old	9GZK?M
aa:the other	cL?K?B
aa:the phone	:DiCJ5
aa:the premium	]L6DaY
aa:the price	;HIFaW
aa:the rest	a^:KX4
aa:the same	T]RGS>
aa:the wait	XM_JB:
aa:the whole	dE=GCF
aa:the {x}	FM;NHj
aa:the ¤	_A:T;J
aa:then .	pFAG6=
aa:then it	ALZKc,
aa:then on	TPJG=T
aa:then the	0ChH:G
aa:then you	_JbLE6
aa:there is	PR8SO^
aa:there's no	PJQ[8U
aa:there's noth	=DFOcF
aa:this time	GJ8DBg
aa:three month	<KFH;h
aa:through {x}	;V-HAn
aa:thru {x}	HJ:MFj
aa:till #	6I6IgB
aa:till {x}	;NaMJS
aa:time .	aG5KaF
aa:time :	;L<K1w
aa:time for	NL@LA]
aa:to #	:E"F3~
aa:to a	aD]D<B
aa:to another	;O<QaF
aa:to avoid	EOaX^8
aa:to be	aFACYD
aa:to cancel	6H8cQW
aa:to do	Z>3IYK
aa:to go	PMfJE8
aa:to have	LI_G?P
aa:to keep	iIjF<&
aa:to other	gL>LX6
aa:to our	EKMJ>_
aa:to pay	lA9:X9
aa:to renew	KN?2nB
aa:to show	;LJK>f
aa:to stay	[LWFU?
aa:to take	SN@[@Z
aa:to the	aZa9P2
aa:to you	YE7=+f
aa:to your	-M@G=p
aa:to {x}	.H*IA~
aa:to ¤	7>LI9n
aa:tot #	@F=RWN
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F5JBa
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	:LNNJf
aa:tussen #	<B<CQa
aa:two year	?NSJHX
aa:u #	/E8[<o
aa:u .	P>4;ZN
aa:u de	8HQFQY
aa:u een	LMaKBC
aa:uhr .	*<FTgA
aa:uhr im	_F=GOJ
aa:um #	4>?BYV
aa:un #	;JGKGe
aa:un an	D<AY:]
aa:un anno	FDPE@Y
aa:und #	QB5B^H
aa:und am	XZRG9K
aa:und geht	FIhJI7
aa:und verlängert	JJc:FG
aa:und {x}	VE?IQV
aa:under the	@NNF?_
aa:unit #	aF6J6L
aa:unles terminat	NOiLO9
aa:unles you	'Uy?;1
aa:unpaid .	/FGNKt
aa:unserem konto	eFKDJ=
aa:untersuchung #	@HMLKc
aa:until {x}	UG%XUZ
aa:up .	GHNJ@[
aa:up by	FM@NKe
aa:up to	<FNKE_
aa:upi #	1HBLBu
aa:us .	>^9WOW
aa:use the	OG;LaU
aa:usual .	WY>LIF
aa:uur .	/;1RS[
aa:uw reken	GV?HDX
aa:va avanti	DKmIC3
aa:valt de	YGaI?8
aa:van #	RE8;]M
aa:van de	[Z4V2P
aa:van je	4W>YHU
aa:van uw	]aMFA3
aa:van ¤	KaCL=M
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:via de	]L<7d7
aa:via mijn	LM]P9@
aa:visa b	GEAMCh
aa:visit ¤	>NLOIg
aa:von #	S;28Cb
aa:von dem	=GLJKe
aa:von ihnen	ZaLY=,
aa:von ihrem	_ZEJD/
aa:von selbst	CZ@>^Q
aa:voor de	ZD7I7a
aa:voor {x}	JNMNCa
aa:vorliegen .	HG9MOa
aa:vos garanti	]ICT@J
aa:votre compte	:UCIFa
aa:votre contrat	_H7SGI
aa:vous avez	LJHNLa
aa:vous le	bDa>?8
aa:vous n'avez	YP=KGM
aa:want to	YM<LTT
aa:was ¤	<GHOLj
aa:we are	HHZCb=
aa:we can	OIYGW@
aa:we can't	OHP9j/
aa:we have	A>8Iag
aa:we het	:=X][=
aa:we know	EK?KdA
aa:we may	PM;KAf
aa:we need	kJGCF9
aa:we niet	;C=X>c
aa:we shall	VGV<LL
aa:we will	^7Q8KN
aa:we won't	@K?aEZ
aa:we ¤	=H?DGb
aa:we'll charge	1a6FIT
aa:we'll give	9A6C5r
aa:we'll have	gK@EO9
aa:we'll send	MJ?NF[
aa:we'll take	4BaNa5
aa:weather permitt	?KBLAf
aa:week .	;JKMFe
aa:weg .	EBZK5S
aa:werden .	-9>DUi
aa:werken wij	DLBM<h
aa:when the	fGSO0B
aa:when you	XJJM=Q
aa:when your	GHeMM<
aa:whether you	KN@9jB
aa:which is	YM]U;:
aa:which mean	6MBKCk
aa:which the	ULbU51
aa:which we	FJ:GQ]
aa:wij de	sD7E7:
aa:wij uw	EMAKaA
aa:will accept	gLOON<
aa:will come	NU3LDc
aa:will go	WaFNJ@
aa:will no	JMhJG:
aa:will not	J8P>XR
aa:will renew	ENOaCA
aa:will stop	DL_<SH
aa:will then	<KeNEC
aa:wir #	M?=]AW
aa:wir den	VF@?]I
aa:wir die	;[=RCX
aa:wir ihren	fLIOK8
aa:wird .	@H:a[D
aa:wird der	MF^G8H
aa:wish to	;LNVUC
aa:with a	7aIHRR
aa:with dr	HL@NRY
aa:with it	YIcLC8
aa:with no	HN>MKe
aa:with thank	7KHLJh
aa:with us	NHA[5_
aa:with you	@N]I?N
aa:with your	AGaHaN
aa:without a	7F@CSb
aa:won't be	A=ITCa
aa:wordt de	_D8B_<
aa:wordt het	67T_QE
aa:wordt stilzwijgend	NLdLM=
aa:work .	NKEH=b
aa:worth ¤	?INMCb
aa:would be	iJ;J:>
aa:write to	:JS;9d
aa:x #	BIGMDi
aa:x ¤	GNGOKb
aa:y despué	VEU]<>
aa:y el	:[aH7P
aa:y la	OUTH:P
aa:y las	IJ=ITQ
aa:y le	;>P@VX
aa:y no	+?]d&B
aa:y que	9I.?Wf
aa:y se	Q=P89[
aa:y {x}	aC<IFN
aa:year #	<KYHaD
aa:year .	PCA:J_
aa:you !	<MHOHg
aa:you .	q7?7@=
aa:you a	QLDD9_
aa:you are	OGT^_8
aa:you asked	8A8HKq
aa:you can	OF;_a@
aa:you can't	CL_XP9
aa:you do	WK?LGR
aa:you don't	=AT^EP
aa:you for	ZVa:/A
aa:you get	4M5JgM
aa:you may	6M^D:R
aa:you must	UMiKD5
aa:you need	MIGG7c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	IK:JDa
aa:you pay	_=3?AV
aa:you the	,_7S8f
aa:you to	aGhB>/
aa:you want	TLCBb;
aa:you were	AG6IAq
aa:you will	8IkEA<
aa:you wish	<KCVUU
aa:you won't	UL6b@J
aa:you would	4KVQCS
aa:you ¤	-GHLHu
aa:you'd like	6KPAeA
aa:you'll be	/I^>d=
aa:you'll need	DMQL@W
aa:your #	:MWN?a
aa:your .	XK1H@R
aa:your account	)ZFN;c
aa:your bank	(3;IC}
aa:your bill	<L[OLM
aa:your card	Qg"TPH
aa:your contract	RLaa=4
aa:your first	8a2A8l
aa:your licence	^M_KJ8
aa:your money	?MURXC
aa:your new	Ca2IJe
aa:your next	>J4KWa
aa:your old	7F^G=N
aa:your payment	AFcONJ
aa:your plan	]A;>@W
aa:your policy	]L?XU=
aa:your supply	dLEKEB
aa:zijn .	R>3S^@
aa:zijn wij	DI>J1n
aa:zu .	?I:H9n
aa:zu entrichten	VJ?JEP
aa:zu überweisen	aaILJ7
aa:zurück .	0H85oM
aa:zwischen #	9B4@_L
aa:{x} #	=>&OvH
aa:{x} .	oU,Q@O
aa:{x} ;	RDOV7V
aa:{x} ?	tG<?M(
aa:{x} a	Q?<Wn+
aa:{x} alle	AICIdA
aa:{x} and	bQ=N7L
aa:{x} as	AOcLP@
aa:{x} at	FK<MaM
aa:{x} chf	IFKNKc
aa:{x} con	JLKM6m
aa:{x} de	DHFLh<
aa:{x} e	>LILFf
aa:{x} en	e<Y:D?
aa:{x} for	4KHL]Z
aa:{x} is	>LINGi
aa:{x} la	WH=IAa
aa:{x} le	J9]]JB
aa:{x} nur	HOMO@e
aa:{x} om	FLGHg;
aa:{x} ore	GFHGd>
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<NKOIh
aa:{x} to	COKN>l
aa:{x} total	BL"NK|
aa:{x} und	eE@JSC
aa:{x} we	LM?ONe
aa:{x} y	^C5T=O
aa:{x} {x}	ad0@%G
aa:{x} ¤	":IJG~
aa:{x} à	aH5Er+
aa:{x} è	^M>A@R
aa:{x} ⏎	1LEMBs
aa:¤ #	QRAA=e
aa:¤ .	ZWH7PJ
aa:¤ am	aMNOMC
aa:¤ bezahlt	=KNOOc
aa:¤ im	AD8LJl
aa:¤ offen	h<LMM;
aa:¤ payé	<MNONe
aa:¤ {x}	HAaJFG
aa:à #	3;MS_M
aa:à la	9?4FEq
aa:à minuit	;BoR?-
aa:à votre	a8?a8?
aa:über #	KNaM>@
aa:überweisen .	j[CF?1
aa:überwiesen .	B=DLLg
aa:⏎ #	mEVB)=
aa:⏎ ¤	rT;I@*
b0:!	5GSH4i
b0:#	^U=B5Z
b0:.	XVQA,Q
b0:a	R7MK"a
b0:ab	0(B><~
b0:abbuchung	ZV>FG7
b0:abgeholt	EH?MDk
b0:ablauf	6AaC:J
b0:abono	5CEJLm
b0:about	>NVH"a
b0:account	I32FAo
b0:actual	BI:LHk
b0:addebito	FfHKJ9
b0:added	9GALEl
b0:admitt	HLBNIe
b0:after	P?_9=O
b0:again	WGFL8[
b0:agm	<H@GBe
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	PQQC<Y
b0:amount	Y2GGER
b0:and	<K#GE}
b0:anterior	BKKNKa
b0:approv	7C@MEm
b0:arequipa	AF@LEj
b0:around	07KD.q
b0:arriv	8HEL8r
b0:arrival	:@8GcC
b0:arrive	CF=L>i
b0:as	>LlLE5
b0:at	;=6D<t
b0:au	D;WA@^
b0:ausgestellt	JJCMKe
b0:autumn	?JNMMc
b0:avant	KE?Y;Y
b0:award	DI4H?k
b0:b	5BEJ4i
b0:back	/:0CAz
b0:balance	+<BIH}
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	M9OMMZ
b0:before	;9c?[Q
b0:began	9GBIIh
b0:begin	2B1E"~
b0:beginn	P:2D"q
b0:behandel	@FJNKf
b0:being	ED[J?O
b0:bellinzona	AI>MFl
b0:bestellt	BIFLGh
b0:betaaldatum	PO9@BQ
b0:betrag	JaDHH0
b0:between	:H9K>x
b0:beyond	?MfID=
b0:bezahlt	DJ1KHl
b0:bill	WD?KIP
b0:bis	L9SG[K
b0:biscuit	FHKMGc
b0:bonifico	hBKMK9
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	6C5IA{
b0:busines	iMDKI<
b0:by	_>CJhB
b0:c	IL?NJc
b0:caducidad	BElKJ0
b0:call	XF;E?Z
b0:camp	HKEI=j
b0:card	-FBKKs
b0:cash	5JLNLl
b0:charg	MR7GGT
b0:charge	GI>HGc
b0:check	,A4I[N
b0:chf	f5BJ5N
b0:clos	V6S;OL
b0:close	SE>Cd=
b0:collect	9XEL;e
b0:collection	[T=JGA
b0:commenc	CG*IBu
b0:commencement	MLGM;i
b0:complet	HH5NFn
b0:confirmation	;D?D<j
b0:corso	=HKKLa
b0:credit	aC?F:O
b0:crédit	GELLIb
b0:cuenta	=WCMJ]
b0:da	DXEG5_
b0:dag	K@Q74_
b0:dagteken	CHEMHi
b0:dal	:52?+~
b0:dall	EJEH>f
b0:data	-V8H6e
b0:date	^LKA9R
b0:dated	KB7D>n
b0:datum	O>5=fD
b0:day	R>O1+^
b0:days	gF:LA?
b0:de	IV28.o
b0:deadline	]95,RO
b0:debit	Sc<F0'
b0:decorrenza	BB0D7t
b0:del	8I:KQj
b0:deliver	BIBI1v
b0:delivery	9L:K4n
b0:dem	G,M6Tb
b0:den	S+FLRS
b0:deposit	M=CKBX
b0:depósito	:@hIE>
b0:der	S:Ab?N
b0:des	VF?G>^
b0:desde	:E>JGs
b0:di	N5,Ak<
b0:died	FLILFa
b0:dienstag	:@9Bk:
b0:dinsdag	JH;Bn7
b0:discharg	CLBNGi
b0:do	^,K.@N
b0:dob	DF;K?s
b0:donderdag	W<8B_D
b0:done	7B-F9w
b0:du	,U.E8~
b0:due	SM3=fE
b0:dû	4_DIDL
b0:efecto	<D?L>l
b0:effective	+="B7~
b0:einddatum	BCqF=0
b0:einschließlich	SIF_N9
b0:eintritt	BG?MFl
b0:el	IONACb
b0:emessa	KMLMCc
b0:emisión	=E?JFr
b0:emissione	EC;L?k
b0:emitida	ADELEf
b0:en	LY-=TX
b0:end	2?F7?j
b0:ende	EHvLG*
b0:ended	.E)IH}
b0:ending	V-a:7G
b0:ends	2<i7BH
b0:entregado	HIHNFc
b0:entro	T-OaY0
b0:er	Y@3W.T
b0:erhalten	9FKLJi
b0:et	J@<LSZ
b0:eur	p6HH?3
b0:euro	V"7E9d
b0:even	EKJL>e
b0:exp	39p?5;
b0:expect	b??L@F
b0:expedición	ILENHd
b0:expir	+1T<5]
b0:expire	H;iE77
b0:expiry	2A_ECK
b0:facture	DANONe
b0:factuurdatum	1ADHBt
b0:fakturadatum	;G@JBm
b0:fattura	7a?JIP
b0:fecha	NW&=dA
b0:fin	/GWEGN
b0:fine	oI:IC7
b0:finish	2:^B5P
b0:fitt	BJ@MFk
b0:follow	WeINM6
b0:for	LY"=Ka
b0:fr	?47>cG
b0:freitag	RD5]WC
b0:fri	Y8+Ia>
b0:friday	U=ZQU@
b0:frist	OB8<9a
b0:from	7F2E9~
b0:full	2KKNLo
b0:fund	IMCMLc
b0:fällig	A[B?HZ
b0:fälligkeit	DbQ>-P
b0:fälligkeiten	p3AC16
b0:garantie	HFfJL:
b0:gebühren	W8JGJO
b0:geplaatst	EKDNFe
b0:giorno	7>O;RU
b0:giovedì	P>9P_D
b0:given	8H7G7u
b0:grant	>G+H?x
b0:gültig	KI.LIr
b0:hall	<KKNSZ
b0:hasta	O2aY"G
b0:home	IF>L4d
b0:importe	X>DHGQ
b0:importo	]bHEF.
b0:in	_B0H%^
b0:ingang	KJJNEb
b0:ingangsdatum	EB9JCo
b0:inicio	AH?J;p
b0:inspect	CI5HCl
b0:install	=<BICh
b0:insurance	DE)LCs
b0:invoice	G@KLDh
b0:is	VD<O9^
b0:issu	3D3GB~
b0:issue	aFQHFC
b0:it	a=G50V
b0:itself	VY?BHM
b0:jeudi	?GAH_J
b0:join	JMHNGd
b0:juev	AECKdH
b0:jusqu'au	H-TUCT
b0:k	>KXLGO
b0:kaufdatum	JLDNIe
b0:kontostand	EDEK>i
b0:kč	cE@J?A
b0:l	I<LFVR
b0:laatste	iIKEC6
b0:laps	EIqJD1
b0:larkmobile	EA?I@r
b0:latest	dG<D>E
b0:le	MGJEDd
b0:leav	9CFJ:m
b0:left	LN6O=n
b0:lesson	=A@GV[
b0:limite	WI@@LM
b0:lundi	BJA]8_
b0:lune	DBICbF
b0:lunedì	EE;AYO
b0:längsten	aEADCM
b0:lì	HICNIf
b0:m	N6YOYB
b0:ma	DD<>aQ
b0:maandag	AE9ZQU
b0:made	;IDK8s
b0:mail	5B.7<{
b0:mardi	3<0AhD
b0:mart	F=3?aM
b0:martedì	W>S@YA
b0:meet	RDBH"o
b0:mercoledì	P?9TZI
b0:mercredi	AFOHhB
b0:mi	:A;6ZW
b0:midnight	YG<G<W
b0:mit	5<a@3S
b0:mittwoch	Y@5R_@
b0:miércol	=D:Ti;
b0:mon	K=.;j?
b0:monday	WI=FRP
b0:montanari	=GIMHh
b0:montant	_4IK@Q
b0:month	>LLIC]
b0:mulhearne	BHLMKb
b0:mutuelle	IJGNLa
b0:notice	P<2,@m
b0:of	0ZFF2x
b0:off	a9W;-L
b0:office	=GAG>n
b0:on	PORB?c
b0:one	IC=L@b
b0:ontvangen	6=DKEq
b0:op	EXU<4a
b0:open	1DDD(z
b0:or	(B*AU}
b0:order	:@EMHi
b0:out	GEQ;"Y
b0:over	6HJI>b
b0:owe	8LKNNk
b0:pagamento	aYHKK;
b0:pago	_;EHHI
b0:paid	;A0HFo
b0:park	@E/H^O
b0:part	U9aA;H
b0:pasado	AB=MIi
b0:pass	9E+I=w
b0:past	YFbJF6
b0:pay	S:@FIS
b0:payable	^&;D?J
b0:payment	MI8A>Z
b0:per	%P[-8o
b0:period	KJ'GI~
b0:periode	bI?FGG
b0:periodo	FHCIHf
b0:plac	CFILHe
b0:place	BK>K>h
b0:plan	=F_HLG
b0:plazo	LE=AD]
b0:pm	IF^?@R
b0:post	=JGICe
b0:prepar	=G@IEo
b0:print	2C1A<{
b0:process	HJKNLa
b0:próximo	QTaa=1
b0:purchas	DH<LEj
b0:rate	OZ@FF?
b0:read	5>[I'[
b0:receipt	GMKM6m
b0:receiv	0<EIA~
b0:rechnungsdatum	,>FIFw
b0:reg	HNLODd
b0:register	6D=J%z
b0:registration	>J<NKl
b0:repayment	r>>G9/
b0:report	GKANCj
b0:request	JJID>d
b0:return	GJ9KN[
b0:review	CEFN7m
b0:rond	G_1<:X
b0:rosenmontag	EKDL3n
b0:runs	4b7LJT
b0:sa	GH>KZM
b0:sabato	:9J:i>
b0:saldo	-=EHGy
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCG@h<
b0:samstag	V?23QW
b0:sat	Q9"=fD
b0:saturday	[F=?a?
b0:say	jHFB79
b0:says	0=jG=E
b0:scade	=<NJ:[
b0:scadenza	bRF19@
b0:schedul	7j?HF<
b0:schedule	g=NL>>
b0:school	;F)D.~
b0:seit	A?9ACq
b0:sent	CCIKAg
b0:servic	EH:HAj
b0:service	>FXHXC
b0:session	]LJO6W
b0:shop	<GaLKH
b0:sign	8F:F6n
b0:since	7E"H>~
b0:sind	1A+A+~
b0:so	oB,S+P
b0:spätesten	Z>VJFC
b0:stand	??'C8{
b0:start	@>"@C~
b0:statement	A?EK@o
b0:summe	S.IFEW
b0:sun	9>2E]R
b0:sunday	a87Tb<
b0:sur	>^TI:M
b0:swept	FLGNIe
b0:sábado	AF=HbH
b0:taken	989J=w
b0:tard	jMLHF8
b0:tarjeta	5HFMJe
b0:tegen	m,K8Q<
b0:term	X@VB@K
b0:termijn	b:RFIK
b0:terminat	GHi8B<
b0:termine	KEa83O
b0:test	GJ,D1w
b0:that's	r?IC1/
b0:this	.E0E6z
b0:through	"0jH/O
b0:thru	08g>8I
b0:thu	=DEE_J
b0:thur	A<N@VS
b0:thursday	a;7Vk0
b0:ticket	4>)Cl@
b0:til	9J[KF[
b0:till	V=W8-V
b0:time	TH7J6b
b0:to	"?~?:M
b0:today	DK?NLg
b0:toll	@KHNJg
b0:tot	?3I=Jf
b0:transferencia	>9AHGg
b0:trip	;D6ICp
b0:tue	9D7GeH
b0:tues	_C7EXF
b0:tuesday	D9;RfL
b0:tussen	GHGH0p
b0:uiterlijk	d3>VP<
b0:und	DD6IQj
b0:until	<=g@DR
b0:up	V6]AMB
b0:upto	a=TF8H
b0:us	LB>><a
b0:utrecht	FF<KCh
b0:valid	DI/JEq
b0:valuta	I]:HAN
b0:van	+H"BF~
b0:vanaf	+QL<+k
b0:vence	X[7@AK
b0:vencimento	YX=IJ2
b0:vencimiento	_XM:':
b0:vendredi	N;QXPJ
b0:versement	C;GLFc
b0:vertragsbeginn	HE2DIm
b0:vertragsende	H@_^C,
b0:vervaldag	cT.>=J
b0:vervaldatum	C[O=;P
b0:vervalt	T;XHEI
b0:verzonden	?GCMDl
b0:viern	bC6]Z-
b0:visit	3E8FNa
b0:visita	II<K2n
b0:voldaan	=DLNMe
b0:vom	;A*HL~
b0:von	GL=NIf
b0:voor	cB6K]=
b0:voraussichtlich	DD@MEh
b0:vorauszahlungen	r9GFI0
b0:vr	AAH>N]
b0:vrijdag	R3V@b;
b0:vóór	L2>OgF
b0:was	9MEL@r
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	[BCL_@
b0:when	.@^I@^
b0:wo	AF:BXS
b0:woensdag	=GNWZD
b0:y	RA;HFb
b0:year	LB^E9N
b0:you	L2.?+g
b0:your	RB;K<Z
b0:za	VC:>aE
b0:zahlungsziel	k5<BA8
b0:zaragoza	CE@MFf
b0:zaterdag	S<87g=
b0:zeitraum	FJLKJg
b0:zo	MA8EST
b0:zondag	7@Gah3
b0:zum	LA]<EX
b0:{x}	WIsLP*
b0:¤	YR)FCH
b0:º	^_=J>/
b0:échéance	=^R;6U
b0:énergie	GIFKFh
b1:#	[O?EOU
b1:%	@?kIFE
b1:.	0V]AOT
b1::	9OE<dS
b1:;	5AV8Pa
b1:a	C'JFCf
b1:abbuchung	Ng9E?2
b1:ablauf	XBSE9L
b1:abonnement	8I9h=S
b1:abono	EDILLd
b1:abzug	cHHJJ=
b1:acaba	R9r>1.
b1:accept	NB?>h7
b1:acces	FH[@EI
b1:account	T]IM0O
b1:acheté	JLGOLa
b1:active	?@]GAL
b1:actual	?H8DDo
b1:addebitata	AR@LCZ
b1:addebito	>N?HFX
b1:added	=CBNGd
b1:af	/_Z;U@
b1:agm	SG;F2^
b1:agreement	:GA<Y_
b1:ahead	dKGMDE
b1:al	3?5D9z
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
b1:annulée	DLDEJd
b1:ante	b4FSb2
b1:app	GJ@HT]
b1:appeal	7LAGNa
b1:appear	;LEL9m
b1:appli	BFcHNH
b1:application	6K?IaQ
b1:apply	9I:I9s
b1:appointment	?G8I_N
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	9:mP48
b1:are	aIOKW4
b1:arrear	GCFH<_
b1:arriv	OC3A7h
b1:arrive	J<B=Je
b1:arrêté	DJ;HEh
b1:as	"NCIDz
b1:asked	hI9KHH
b1:assessment	GF9IIa
b1:at	DC+E+u
b1:auction	:LAM@m
b1:auf	7A^C4S
b1:aus	,<gGIW
b1:ausgeführt	?GINLd
b1:ausgleich	]^EB:9
b1:australia	BMOK?b
b1:auszahlung	7GIMJj
b1:automatically	X9N:GR
b1:autopay	:iAGG=
b1:autumn	@IFLLb
b1:available	7ASA?a
b1:avant	[+FU];
b1:avez	]G4H^*
b1:avviso	=@:EGm
b1:away	I2TD;Z
b1:b	.C_G+P
b1:back	P>PHVI
b1:balance	PJ9H9]
b1:banco	O^<E;H
b1:bank	Ya0DHE
b1:bar	:KELaU
b1:bedingungen	LJ9HIi
b1:bedrag	RG@E=[
b1:before	LD2YQX
b1:befristet	=ET>4V
b1:began	BH/JCu
b1:begin	2B&GK~
b1:beginn	=DAIXQ
b1:beginnt	IK6MHm
b1:begleichen	iJNNM8
b1:beitrag	4^EMDY
b1:below	W^MLU4
b1:bescheid	DH?H>m
b1:betaald	N@3E<d
b1:betaaldatum	K=HFD_
b1:betal	QT=EAP
b1:betalen	U=@A<R
b1:betrag	?ZFGFY
b1:bezahlt	;I[LKU
b1:bill	MJRD:X
b1:birth	KNINLa
b1:bis	O8McJH
b1:biscuit	@GJMMd
b1:bitte	WBWJV(
b1:bleibt	?J9H;l
b1:blood	DIGL?c
b1:board	=K@LaT
b1:boiler	=K6KU[
b1:bon	<D_J:P
b1:book	=>MA<i
b1:booster	9??JaU
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	KKCMFb
b1:brief	KHCHEe
b1:by	WS4RAR
b1:c	-TNK9a
b1:caduca	16mC5A
b1:call	8DRZ2f
b1:came	?MGOKe
b1:canada	LGi;=2
b1:cancel	8F2f^/
b1:cancell	5C>d<Z
b1:cancellation	;D8UWQ
b1:canone	?BIMKj
b1:car	JBaDDJ
b1:card	Y>IK2Z
b1:carta	Ci[BE4
b1:carte	9h=GIC
b1:cease	@CaLEC
b1:centre	9KYFPO
b1:cesserà	AE]G>J
b1:chang	VHOJ:N
b1:change	:CYFVL
b1:charg	Oa3;=N
b1:charge	H)PB5j
b1:check	g6RA'L
b1:chiuso	CJCJCf
b1:choose	CJ@GaE
b1:christma	OG;C>]
b1:chèque	@>LMKf
b1:cierra	Q8c@7F
b1:cita	:@EH]Q
b1:claim	7^9HbH
b1:clas	5CaGTG
b1:class	>K@L?p
b1:clear	hH=H5K
b1:client	^D=R=G
b1:clinic	9HXIXI
b1:clos	/:iCAQ
b1:close	GEXaa6
b1:club	V@^52P
b1:clubhouse	UKEMaB
b1:coach	NGIG=_
b1:code	AJ9LAl
b1:collect	@_/DPT
b1:come	^K"8PQ
b1:coming	d<9I8H
b1:commande	JFHMHg
b1:commenc	CJ-MIv
b1:commence	FJ2I[[
b1:complet	4GlI<A
b1:complete	;LYL>U
b1:compra	FG=NEm
b1:compte	SR?A<O
b1:compter	;99H>x
b1:con	"G-EKx
b1:concert	ZL?M6W
b1:conclud	>JmKC7
b1:conclude	BElGB7
b1:concluye	E>fHB=
b1:constaté	@NKNCe
b1:consumi	HKEOLc
b1:conto	:gCGAF
b1:contract	9DVW8Q
b1:contrat	@Aa;DH
b1:contrato	JK9LIg
b1:controllo	;?ABeI
b1:correct	<HHMHd
b1:corso	EGXH?T
b1:cosa	^bDDE-
b1:council	BK0LDl
b1:coupon	]E4GD_
b1:cour	;GNCN^
b1:courrier	HGGLKc
b1:course	@IZNBS
b1:court	W@R;RI
b1:coverage	<G<ERj
b1:credit	HC8I8n
b1:cross	FJKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJER
b1:current	CLmL@5
b1:curso	FJII?a
b1:cut	dLFLEA
b1:d	=DZJFL
b1:d'effet	JKANIf
b1:d'ici	e)>XU:
b1:da	7C4DGm
b1:dagteken	BJDNFi
b1:dal	KF:HCk
b1:dan	5FUSc+
b1:dance	EJCKFh
b1:das	DI;BAi
b1:dat	U>La4E
b1:data	^U.BMJ
b1:dated	LHTJ?W
b1:datum	G65AQc
b1:day	SYFQ6V
b1:days	2:N>1v
b1:dd	?K>M?m
b1:de	a)OC<V
b1:deadline	IA5Jg;
b1:deal	;D^IDK
b1:debit	GZ3@OO
b1:decision	:KCIV]
b1:declaration	AF3HVk
b1:decorrenza	LKCNEf
b1:del	R0LNJS
b1:delinquent	j=2HE?
b1:deliver	MG;I^I
b1:delivery	1C?IFn
b1:demand	aJEIEF
b1:deposit	;W8GX^
b1:depui	.A3E9~
b1:der	K.X>ZF
b1:dernier	<E5;Bp
b1:des	iBBF0@
b1:desde	7G"B?~
b1:detail	1GiId5
b1:di	XFK["]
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
b1:dose	;HCKXS
b1:down	%@DG5u
b1:draw	:G@NBn
b1:dt	_>8J;R
b1:du	LMl>L6
b1:due	_8PCNF
b1:dus	SFZVZ5
b1:dès	:>WD;^
b1:débit	DY;HEW
b1:décompte	JJGNKb
b1:délivré	GJ9MHl
b1:día	8@3WaL
b1:dû	U6GL>T
b1:e	nL*E7C
b1:early	?LBNLd
b1:eerste	CaKK:L
b1:efecto	<CG?>d
b1:effect	/BeC>J
b1:effective	aI3KCN
b1:ein	XaDEZ4
b1:einddatum	@?^GAH
b1:einde	GIeGD>
b1:eindigt	T;SC@Q
b1:einlösbar	9Db>SB
b1:el	VJCac9
b1:emessa	GFHMFc
b1:emesso	@CCKAe
b1:emisión	@H;LDq
b1:empieza	AD>I^N
b1:employment	FJCKHd
b1:en	IBW?GV
b1:encaissé	8HLONj
b1:end	IEZ?BP
b1:ende	NF(HAv
b1:ended	4E;C>m
b1:endet	1;^O8I
b1:ends	)<eN3J
b1:entre	@EEJ1t
b1:entrega	AE<IDh
b1:entrichten	jHGKH4
b1:entro	a0@U]=
b1:entry	7JZK=P
b1:envelope	fLHLR6
b1:er	T.7L1a
b1:erfolgt	;XIKJa
b1:erlischt	?Bea@0
b1:erstmal	DhBLK9
b1:est	aESL_6
b1:estimat	JMDK>_
b1:et	QW4Ea>
b1:eur	LY=GEV
b1:euro	NX9EAU
b1:even	^J:=]B
b1:exam	4E@HcJ
b1:examination	7I9JaV
b1:exchange	CNLNFb
b1:exigible	mL9E=6
b1:exp	7=eD>C
b1:expect	gGBK8A
b1:expir	A@_D:M
b1:expiration	5?pI=8
b1:expire	+9UC^K
b1:expiry	8@aC>I
b1:factura	W;CI>S
b1:facture	C?KMJo
b1:factuur	7AIMGq
b1:fait	CH>L?j
b1:fall	a8.C8K
b1:fattura	@AFLGo
b1:fecha	NG2a+]
b1:fee	O><@5^
b1:fees	o@9GB5
b1:ferme	MJHKCc
b1:fermé	LKCMFf
b1:fermée	CH@L?k
b1:fest	g?8H?I
b1:file	3SFKEa
b1:filed	<J7IcM
b1:fill	/A?L>s
b1:fin	H@QM:T
b1:final	a:bF=8
b1:finaliza	JJhML7
b1:fine	WBaB8>
b1:finisce	>4qB56
b1:finish	">q@/H
b1:finit	F@kEB5
b1:fino	R5VULG
b1:first	Pc"=GL
b1:fitt	QC8I9a
b1:fixed	6DJH7f
b1:flat	:LTJb@
b1:fly	CHTE7a
b1:follow	HR5G2a
b1:for	R7P<ZJ
b1:force	9DZE>R
b1:form	S@0QPS
b1:forward	AEKLEe
b1:free	Y?9DH_
b1:from	I9(C1v
b1:frühesten	Cf>EFO
b1:full	X>5HVO
b1:fund	BHYC5a
b1:fällig	XXK@P8
b1:fälligkeit	a,OB9M
b1:fälligkeiten	cGKLKB
b1:fälligkeitstag	R>?HAV
b1:für	<D?GbD
b1:gaat	Li2C@G
b1:gate	7CPMEf
b1:gave	?MIKIh
b1:geb	BD1KC|
b1:geboren	HIGLHd
b1:geht	8;mO9@
b1:gekauft	CFFNHb
b1:geld	aS;A9O
b1:geldig	BCXE?T
b1:geldt	@JWH[?
b1:geliefert	AHCMGi
b1:geschlossen	BIkE79
b1:gesloten	JICMCg
b1:gilt	8EU75]
b1:ging	;?BKBk
b1:given	_I9B8Q
b1:go	e:EC4T
b1:going	XK_MB>
b1:gone	9GPJ>^
b1:good	>9_>BP
b1:graag	aC=@Z2
b1:grace	dJFCL9
b1:gültig	BFOB9]
b1:h	GGaI1R
b1:haben	YL>>=a
b1:had	>L=DSj
b1:half	aU:D2M
b1:hall	CG>IEe
b1:hand	MA?]GW
b1:harbour	@H;E>o
b1:has	)L->]]
b1:hasta	W-NSYC
b1:hat	@H=H<l
b1:have	nD7aL2
b1:hear	HK?GT[
b1:held	a@*H0T
b1:here	lH>BEE
b1:herinner	BGGMFf
b1:het	b3CSQ>
b1:him	KLFK?[
b1:hire	:LVLD^
b1:hold	=FbC2K
b1:home	QG3I[L
b1:honour	[KWJ=>
b1:hour	JJNK>^
b1:hut	AMMNaB
b1:ich	E=TD=b
b1:ideal	DDMONa
b1:ihnen	HAM@[Q
b1:il	_@8E+n
b1:in	BG"EXl
b1:incasso	@QBKFY
b1:includ	aHU^C9
b1:inicio	IIFL8l
b1:inizio	GI;L?l
b1:inspection	CJ5MeR
b1:instalment	UQ9GHQ
b1:insurance	;FJFHa
b1:invoice	GA>GEg
b1:is	N7>K^P
b1:issu	AI2KA{
b1:issue	,FUJFa
b1:ist	Q2=D]T
b1:it	VCN@OQ
b1:item	ZIKL=X
b1:itself	NW>IBS
b1:jaar	AF@JGf
b1:january	BBPMEa
b1:je	A?:BWd
b1:join	>KBICj
b1:journey	?JaK<X
b1:judgment	DLLOMa
b1:junta	0>?HEm
b1:jusqu'au	>GacJ-
b1:just	PR3FEX
b1:kan	T@=PNT
b1:keer	MSIL9a
b1:keys	?GdLP@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	/HRQa1
b1:kommt	6L6DVV
b1:komt	[94CKU
b1:konto	jC8>:D
b1:kontostand	FLKOIa
b1:kr	ZI;JAK
b1:ksh	mB=ML4
b1:kündbar	=>Me<1
b1:kündigung	CI8]BW
b1:kündigungstermin	GK>aJD
b1:l	AG7KFn
b1:la	+(DMMi
b1:laatst	6E@]6]
b1:laatste	R3EUPM
b1:lady	TL;KFX
b1:laps	1BMD?^
b1:lapse	5HOIFZ
b1:last	QH@1Ac
b1:late	B>AKAi
b1:latest	RJT<VA
b1:laufzeit	EHa6<P
b1:lausanne	IKFLHb
b1:le	H4@Xq9
b1:lease	0@N<[R
b1:leav	/>2EOi
b1:leave	4=BZ6f
b1:lectura	FIJNHc
b1:left	GGaI=K
b1:les	<@^IJL
b1:lesson	R?WGb<
b1:letter	:E;AQh
b1:letzter	R6P>6W
b1:lieferung	T@XIPI
b1:lieu	>a:F@U
b1:line	@KdHAB
b1:list	:FW<D]
b1:live	BK=KEe
b1:livré	IJEMDc
b1:loan	QH;G7b
b1:lock	5:WAd>
b1:lodg	KC;M^O
b1:loi	HHCLEe
b1:loopt	8=UA=V
b1:lost	>HcIHF
b1:lot	XLLM@S
b1:lyon	FJDMGf
b1:läuft	?7Y9;S
b1:m	U=U].D
b1:maanden	ILeNL:
b1:made	;D1EXh
b1:mahnung	DHELEb
b1:mail	1?)K<v
b1:make	EJAMDd
b1:matur	;FmKC7
b1:maturity	0CkF?<
b1:me	NH3FCc
b1:meet	VB>G+b
b1:member	E>a@7R
b1:met	>:Sg8S
b1:meter	@EWJKS
b1:mich	XJCE7S
b1:midnight	MFbF<D
b1:minut	BIBLFd
b1:mit	C7XLF]
b1:moet	fFGY45
b1:monate	FIZ@GM
b1:monaten	IMdGM>
b1:money	fEH8.K
b1:montant	@lEFH1
b1:month	H=C73o
b1:monthly	aFLOOD
b1:more	8H]ETX
b1:motor	HGMK@W
b1:move	WG[I6J
b1:moved	9I?JaY
b1:mr	nAEIB6
b1:mrs	BBHMDd
b1:muss	OD82aO
b1:must	[L8>AU
b1:möglich	7C4][T
b1:n	ek(D</
b1:name	6HVFH]
b1:namur	FIAMHf
b1:nata	GGBIBg
b1:nato	HIGLBd
b1:nd	JT=JHV
b1:need	L:^/MK
b1:netto	gFILL@
b1:new	;U^LEP
b1:next	g:=9UE
b1:nicht	oC7I;>
b1:niet	[C0YJO
b1:night	6E:H_P
b1:no	/HLa-^
b1:noch	-EU5L[
b1:nog	RH98(r
b1:non	cMEUF>
b1:noon	PDaOX<
b1:not	bI/@6a
b1:nota	HIMOMb
b1:noth	=LELCh
b1:notice	.DQWPQ
b1:notificato	GGEIDf
b1:now	OD>K:]
b1:numero	ADfG8C
b1:nuovo	]F;D<Q
b1:nur	9DT7RU
b1:nächste	8V)?hH
b1:né	JIFJHc
b1:née	JHGLHe
b1:obermoser	;a<F=I
b1:obra	ILCMEb
b1:of	^FA@:Y
b1:off	RXc49>
b1:offer	KK>EFc
b1:office	HC6]YS
b1:on	SF7Gt@
b1:one	DJRA4d
b1:online	UB7Tb>
b1:only	8GZG7Y
b1:ontvangen	WW?@@I
b1:op	B8;Yy5
b1:open	aB>ADQ
b1:opgemaakt	DEFNHf
b1:order	ALR@8a
b1:original	?F<LIi
b1:our	FMKNLa
b1:out	E3c@LP
b1:ouvert	LLCIDb
b1:over	R.b?*M
b1:owe	bOOOIA
b1:pagabile	RBA?CY
b1:pagamento	>0HGFm
b1:pagar	CEFJJa
b1:pagata	5G=IJn
b1:pagato	RB;DD^
b1:pago	;"<BEr
b1:paid	]BPG=L
b1:paiement	b8CDDH
b1:panne	HLBHCb
b1:paper	?J?I9k
b1:para	O92N@e
b1:parent	^LGM9O
b1:park	CK;M>m
b1:part	^7F<4R
b1:parte	8L6HAl
b1:partir	7CK@:l
b1:partire	KH3GIq
b1:party	VJ<I6a
b1:pas	EHDIAg
b1:passage	BJGNJh
b1:passport	FK3LYg
b1:passé	<BXIBY
b1:patient	HJZL;Q
b1:pay	OcEF;R
b1:payable	^H:DBK
b1:payer	9a]?GT
b1:payment	gT<C7A
b1:payé	DB@NIm
b1:pension	6dAL=H
b1:per	tE)Wa)
b1:period	2=DBBp
b1:periode	6E]SCJ
b1:periodo	CHEIEg
b1:phone	6H?V5o
b1:più	AFEO;_
b1:plaat	E]=KFN
b1:place	5GKK5k
b1:plan	RbRD[8
b1:plann	Gb;=RH
b1:play	8IUH;[
b1:plazo	RACD@U
b1:please	XHFaH3
b1:plus	jMLHF8
b1:point	?KSLYK
b1:policy	8C/DFv
b1:portal	5EUULR
b1:post	QA4E,d
b1:pour	u*&Ma.
b1:preisgarantie	HKOA<[
b1:premium	4YPFC]
b1:prepar	ALBMGh
b1:present	Q>8KDa
b1:previou	LMFMGa
b1:pric	?M@K;h
b1:price	(ZKG2a
b1:print	aI3H1[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	:jILL7
b1:prélevée	?cHLLD
b1:prélèvement	ZL9=5U
b1:prévue	@H5D;p
b1:próximo	899FUe
b1:public	ENFOHc
b1:purchase	:C;KJl
b1:période	HK@MKi
b1:quarter	W=9E?Z
b1:que	?=NH:i
b1:quote	f=BE=B
b1:r	#@UH=g
b1:rata	TG>IJT
b1:rate	h2^F:6
b1:read	3E/<St
b1:ready	QD9E9b
b1:receipt	<J>HLa
b1:receiv	ZA:TSF
b1:rechnung	LEHLJa
b1:rechnungsdatum	AJGLGh
b1:recibo	?nDJB4
b1:reconduction	>G7iDC
b1:record	5C8G;n
b1:redeem	EEM>6a
b1:refund	AKIMFc
b1:register	9F2Gda
b1:registration	>DMG8]
b1:registrato	GH;LEk
b1:reken	^L8C4R
b1:relevé	H?INHc
b1:reminder	AJIKCh
b1:remit	bMLMKA
b1:rendre	<F;Hj7
b1:renew	LaS"-V
b1:renewal	.JaP7P
b1:renouvelle	IKb?L>
b1:renovación	9ZMU9H
b1:rent	a1OG0O
b1:reopen	>K?L@o
b1:repair	9HbK<J
b1:replac	DNcL@B
b1:reply	;DNLEa
b1:report	?K8M@p
b1:reprend	A@@KCj
b1:request	TK>JXN
b1:requir	P@h?8=
b1:rest	Z@HD1W
b1:retir	DL:NCi
b1:return	6C5;YZ
b1:review	6B>G[c
b1:reward	;IdMJA
b1:reçu	PC?IG[
b1:rhône	GIFKFh
b1:rilasciata	LK9NFj
b1:rilasciato	II=LAl
b1:ring	;KAV7g
b1:road	:HQF7f
b1:roof	>IAMBi
b1:room	8D7LJl
b1:run	QI;MH[
b1:runs	+>U=5]
b1:réglée	?7KLKh
b1:résilié	CIEEKa
b1:s	8G;FVp
b1:s'achève	FErC@-
b1:s'arrête	HHcJE@
b1:salary	RO=NIS
b1:saldo	C;:DAk
b1:sale	6>7H8z
b1:saving	?<;MHk
b1:scade	[QX:a"
b1:scadenza	UET99J
b1:scaduta	4>CMKq
b1:scaduto	>H>LBk
b1:scan	>I<GIa
b1:schedul	ZJ<E7N
b1:school	2K][LF
b1:season	8EO<ZP
b1:second	^HFH=K
b1:secretary	JLBRc6
b1:see	5IBK>n
b1:seen	?J=K;k
b1:seit	JL>MGh
b1:semestre	?F]GGL
b1:send	RI@I1_
b1:sent	;DAI2w
b1:servic	?M;HRa
b1:service	<CGEOd
b1:será	9VMBC]
b1:session	J<;B^I
b1:set	[B;CLO
b1:settl	pD<E67
b1:settle	ZKFF>Q
b1:settlement	aCGLGB
b1:ship	H:<LDc
b1:shop	CGW=FX
b1:show	HMGOHa
b1:shut	I@IERX
b1:si	MIFEeA
b1:sign	UE3F[L
b1:signé	EC8J<r
b1:sind	?HVAcB
b1:sino	TBeC8:
b1:site	dIALCB
b1:slip	8Lga?4
b1:slot	:J?HLc
b1:so	W7EDaA
b1:soit	gCY?3.
b1:sola	<]9GIW
b1:sold	>K?G>i
b1:solde	8?BKIp
b1:somit	MCeFDC
b1:sonntag	LI=YQP
b1:souscrit	LJ=JJf
b1:spent	YBiI:.
b1:splatnosti	YHBG@L
b1:spring	=JJMMd
b1:spätesten	W9%eBK
b1:st	N9DLGZ
b1:staat	71CDAs
b1:start	DR#FGv
b1:stay	:IiE7@
b1:stop	:;m@/E
b1:stopt	KGhAE9
b1:store	=L:KdI
b1:storten	nFLKA3
b1:street	DK<K9m
b1:subscription	:Q6THa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AGdLC?
b1:t	O7NP[I
b1:take	a@7D4P
b1:taken	OXN;VE
b1:tard	N>JVSI
b1:tardar	V;7YRD
b1:tarde	O;NaM?
b1:tardi	OB<aa8
b1:tarihi	eA5E;@
b1:tarjeta	VD7@Ea
b1:tax	LQYG=L
b1:teacher	CN8HYV
b1:ten	fIKEB;
b1:tenant	=KZK:W
b1:term	:?ZA7Z
b1:terme	<?hE=?
b1:termijn	m3SMJ3
b1:termin	W>8CNO
b1:termina	K4k;6@
b1:terminat	;FaO;I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	7?>BlA
b1:test	2BJPQ]
b1:th	aHKOGJ
b1:than	UL=aHJ
b1:thank	?NNOOb
b1:that	C;Q@XT
b1:the	JW?>"j
b1:them	1AY=aI
b1:there	>BLF1i
b1:this	dS/A>I
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	?HdGBG
b1:till	NK8GXT
b1:time	aXAW%F
b1:to	L6>NCg
b1:tot	6BkAL;
b1:total	0fHMMa
b1:train	:H[J=O
b1:transfer	QA@KCY
b1:transferencia	kCBKM6
b1:travel	YJPI9O
b1:treasurer	nNBL:5
b1:treatment	=EOK[I
b1:trip	>J.J:v
b1:tuesday	ILJMEa
b1:tweede	UU@G:U
b1:término	HIkLE6
b1:u	8>aQCX
b1:uhr	EKQK@X
b1:uiterlijk	Q0COaD
b1:uiterste	e6>7:C
b1:und	G9@AEm
b1:unit	6HcF;P
b1:unpaid	^C<HDJ
b1:uns	U9?Q_;
b1:until	C=URIQ
b1:up	L2YALQ
b1:us	a>8VVE
b1:use	(DY@:_
b1:used	9GkE8B
b1:uw	@1BKIs
b1:v	9E4J0|
b1:va	YBU@0V
b1:valable	6@M=.b
b1:valid	G?SB;Z
b1:validity	CFFG?a
b1:validité	AHfHE=
b1:valt	;A_CAR
b1:value	0@=FdQ
b1:van	aAQE[:
b1:vanaf	JIBH7p
b1:vence	^#c?5:
b1:vencimiento	T<I>aJ
b1:venció	GC8KEi
b1:verfällt	9@nIA3
b1:verliert	IGiKE6
b1:verloopt	<;fE;F
b1:vers	959GTe
b1:versammlung	GIAN:i
b1:versato	CHMOJa
b1:versement	QR:I6T
b1:versé	9>GLFo
b1:vertrag	3Ck96K
b1:vertragsende	CDY?AN
b1:vervaldag	a0?G=P
b1:vervaldatum	mJWGG%
b1:vervallen	3?XE=R
b1:vervalt	R@aHDG
b1:vigore	KKFNGd
b1:visa	SZ>FCS
b1:visite	BG9L=m
b1:void	1BnH:>
b1:voldoen	M>MLKW
b1:volgende	AS?J2h
b1:voluntario	'JFLKx
b1:voor	VIAI_?
b1:vor	CIW<;_
b1:voraussichtlich	?GBLEh
b1:vos	^.7G6M
b1:vous	M7XVZB
b1:vto	g5?KI>
b1:válida	AGgJJ9
b1:vóór	ZI?Q8J
b1:wage	VZ6J:J
b1:want	aI4@NP
b1:war	[FBI:U
b1:ward	@GCNCg
b1:warranty	EHhJI9
b1:was	,B>J;~
b1:way	KH@L;e
b1:we	2l8<;S
b1:week	IB8?<q
b1:werden	P]3F4?
b1:wet	DI@J@f
b1:weten	CHMVR;
b1:when	]f?K;8
b1:which	WJ<<dN
b1:wie	a>UU<B
b1:wieder	>JGI[M
b1:wij	VN@HGS
b1:will	TDXG7L
b1:window	YI8I<T
b1:winter	BMEMHa
b1:wird	J]P;-J
b1:with	I:)>W_
b1:withdrawal	Se>G=9
b1:withdrawn	YI^NI?
b1:without	bLDL?G
b1:wordt	[G.=2e
b1:work	4CM=Oa
b1:writ	CK9[a3
b1:written	]A=FHO
b1:wurde	:?1E=w
b1:y	IE%DOi
b1:year	N:2:?q
b1:yes	:H49Ta
b1:you	b<1K<a
b1:your	[3U?a?
b1:yourself	gJHJ@C
b1:zahlbar	KX7><X
b1:zahlungsziel	K?FKHY
b1:zeggen	FF?g>8
b1:zeitraum	?I=KHn
b1:zijn	X>5JaA
b1:zimmer	BIINFf
b1:zone	ENKOKb
b1:zu	XB;C5Z
b1:zur	BD]K7a
b1:zwar	X[XX?0
b1:{x}	UJQD8^
b1:¤	bESECD
b1:º	?=BLEl
b1:à	2;1=[d
b1:è	P;_Dp"
b1:échue	F<CJIf
b1:échéance	k4G?;G
b1:édité	>>:HBm
b1:émis	DJGNIh
b1:émise	>IIMJj
b1:établi	HIKMCc
b1:último	FU:@Cb
b1:überweisung	aEHHDF
b1:überwiesen	<GENMf
b2:#	P=UCI]
b2:%	-?f:7V
b2:.	HV=BEa
b2::	05aMSZ
b2:;	P=/]aO
b2:a	I:cIaB
b2:ab	;FUIFX
b2:abo	IIe8DO
b2:abono	9=ZG?X
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	7dJNLN
b2:accept	QJ>IaI
b2:acconto	CDNONa
b2:account	G]NE9P
b2:actual	]HaE@7
b2:addebito	CiEML7
b2:after	iD,F7H
b2:again	6BGJ_T
b2:against	WG]J@B
b2:agre	8FRC?d
b2:agreement	@JbEGB
b2:al	BS=EPa
b2:all	NGGD/_
b2:alla	H:aCEG
b2:allgemeinen	JLAJJa
b2:also	iIPR<8
b2:am	:=KFjG
b2:amount	a;DI@M
b2:an	M:W@PQ
b2:and	USvN=,
b2:annual	4C/ATe
b2:ante	_=DIHM
b2:any	@BQQZL
b2:app	LH:X^5
b2:are	^;A8AZ
b2:as	;aTF:O
b2:asked	KK?G;^
b2:at	N=SDFU
b2:au	ZDR=0W
b2:aura	DaHL1Q
b2:auto	R_IcA3
b2:avant	JHZ_P4
b2:avis	>=DDEn
b2:avise	=L@Jc>
b2:b	a=;AMX
b2:back	2F2EMm
b2:baja	@K8Y<a
b2:balance	JT<KDW
b2:bank	Ua6Ba?
b2:bar	<IIMCh
b2:be	CKX=Ja
b2:bedrag	ZL@ECO
b2:been	ZD=W+X
b2:before	JB:J@a
b2:begin	]LEMk1
b2:bei	^6LGTD
b2:betal	Td5FB9
b2:betalen	aA:A:G
b2:betrag	dM@@8H
b2:between	9FJJVZ
b2:bien	<CCNLh
b2:bij	]GT?,W
b2:bill	C<9IBs
b2:bis	>F?S0m
b2:bitte	_D0aH3
b2:bizum	kKC?88
b2:blijft	]H3G=S
b2:bloccato	>F7F=p
b2:blood	GK?FbB
b2:boiler	Y>QFQK
b2:bond	XJfMA7
b2:bonifico	L:FC?a
b2:box	^:WI@E
b2:brought	<DIK[T
b2:buchen	UfBDD*
b2:by	GaV9.[
b2:c	3a_JEJ
b2:calendar	aI=K>F
b2:call	MB6BXU
b2:came	SH@J?Z
b2:camp	CLCL@i
b2:can	9E0=gS
b2:cancele	FM@_IF
b2:car	AIcM=C
b2:card	KHU:VP
b2:cargo	?]KLML
b2:carri	?KQK>W
b2:case	4G7A[f
b2:cash	SIII=Z
b2:ce	Ec=D<M
b2:certificate	HGOJ@V
b2:change	=I<JW[
b2:charg	WN;LHO
b2:charge	]OL=]=
b2:che	6_QGYC
b2:check	3SdEX>
b2:chez	=>XTKQ
b2:chf	dG:MMC
b2:chiuso	GNEIFc
b2:claim	:GEB<h
b2:clas	4C_BPF
b2:clear	tI@F;0
b2:clinic	IL>K;h
b2:clos	HB?H*m
b2:close	eL@Z@=
b2:club	LKJG@a
b2:code	WJXJ7K
b2:collect	gN9GE@
b2:collection	:=YKFa
b2:come	CMQB&a
b2:committee	]JEK<L
b2:como	aI8d@.
b2:compte	Ih>VK<
b2:con	JT]O=G
b2:conto	IW?@3U
b2:contract	DHa6DP
b2:contrat	CKCEGf
b2:contrato	XG@<XZ
b2:contratto	CEHU>a
b2:corso	YARA;K
b2:counter	mCDHC9
b2:course	<G8K=t
b2:court	FG>J[U
b2:cover	8DSC:W
b2:crown	FK?Kd?
b2:cuenta	GO;C7d
b2:current	@:DDYc
b2:cut	eL>KEK
b2:d	BGFMJf
b2:d'hiver	?GUI;X
b2:da	CUSPi0
b2:dal	L;XN_A
b2:dan	CI7NaE
b2:das	kR6]09
b2:dat	VN=OJQ
b2:data	*cSF>L
b2:date	I?UEQT
b2:datum	V7.?(]
b2:day	M=ARRU
b2:days	lBY>6/
b2:dear	b?EDBE
b2:debit	_P9HBS
b2:deduction	mAFKC6
b2:deel	ad:J<,
b2:del	aBaI??
b2:delivery	<AYFa>
b2:dem	Te)EV?
b2:den	/UVX7W
b2:deposit	]?JFSF
b2:dernière	<XYI@F
b2:derzeit	KDdGHF
b2:des	RE?AUP
b2:description	U=JFDR
b2:devi	IJ=MGf
b2:di	<AkM#X
b2:dica	:IPHXR
b2:die	J:1ONc
b2:direct	%R8AVd
b2:discount	8IfIFC
b2:dit	]BR?0T
b2:do	TA4HTU
b2:doen	;XCC0d
b2:door	8C3Z4h
b2:dos	dEHL[8
b2:dossier	FL?NGe
b2:down	;K=JXT
b2:dr	LE@IMY
b2:draw	=JAL;h
b2:du	D=YFQQ
b2:due	O/DCeG
b2:dura	CMb@@I
b2:délai	UCS^8C
b2:día	aD>BIN
b2:días	:DSC?_
b2:e	M;];>R
b2:each	KF;HGZ
b2:een	@ELE=g
b2:eerste	<TSHYS
b2:effective	?GcFGD
b2:el	Yo:78J
b2:electricity	<F<FZd
b2:en	0:GVFf
b2:enclos	LOLN@b
b2:end	T?Y6@H
b2:endet	[EF_?A
b2:ending	aFKKJI
b2:ends	BL@J4g
b2:enter	BMBIEc
b2:er	_Q/7PP
b2:era	7DGKIj
b2:es	OGEPh?
b2:escrito	IK<RUQ
b2:est	X2Z15W
b2:estratto	JGGLJa
b2:et	BAOI5^
b2:euro	S.?D4a
b2:even	BNBK7h
b2:every	?I;KeK
b2:exchange	CMJOFc
b2:expect	8LSJ=]
b2:expir	=FyJF&
b2:expiration	@FVIDO
b2:extra	^@@JXB
b2:f	B?LHWa
b2:facture	K<IJI]
b2:factuur	YG?LJL
b2:fall	XCLB9O
b2:fase	GLFNJb
b2:fattura	?BHLHu
b2:fecha	E:]N-X
b2:fee	Q=?HTP
b2:fell	8MDLCg
b2:fin	_A@?:X
b2:final	g41H:J
b2:finish	[IVD;K
b2:fino	LIAW7a
b2:fissata	@EGF]Q
b2:fixed	ZHaJ_0
b2:force	@LZI>L
b2:form	lLFZO)
b2:four	>LXBAa
b2:fr	5gLOJD
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9A9[
b2:fue	?=?KCl
b2:fund	cIIL=?
b2:fällig	YKgB&1
b2:für	<H<B9p
b2:gaat	F43DBs
b2:geb	ILEOLd
b2:geht	GJL_;K
b2:geld	bA<6a8
b2:geldig	CJI?<[
b2:gesendet	GG>G=j
b2:get	[ATF0R
b2:gets	aO8AV@
b2:gibt	BJCGPd
b2:gilt	@E]@@P
b2:give	lI7H7@
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	H]W=2K
b2:good	UCfG5?
b2:got	WK@J@U
b2:graag	]KHHS?
b2:grati	6<M:V]
b2:gratuita	=I2;cZ
b2:grundsteuer	f<=IDD
b2:h	aGNI>I
b2:haben	7?59Ye
b2:had	AaFA9T
b2:half	PU;F]F
b2:hall	?G;G]R
b2:hand	JK=J]O
b2:has	eM[D=;
b2:hasta	XHMg??
b2:hat	CESM=c
b2:haven't	RJRQ]1
b2:hear	AK@H;m
b2:hebben	DEGNKc
b2:held	]JIN?F
b2:her	SEGI0a
b2:het	bA>JRI
b2:hire	4CWIHN
b2:his	V].BLT
b2:hold	^A0@YT
b2:home	AI9BVa
b2:hour	@NANCf
b2:huur	G@?JHf
b2:hygienist	>IBMK]
b2:i	P]0G@P
b2:ich	UECD7X
b2:if	Y?9B_D
b2:ihn	aPaD=7
b2:ihnen	>BIBCh
b2:ihr	TG*G:a
b2:ihre	L4@2[]
b2:ihrem	[Q<IUB
b2:ihren	=IUBXP
b2:ihrer	GC:BWV
b2:il	LG8RZN
b2:im	]C8@SM
b2:importe	YLHD=N
b2:inspection	?B_I%X
b2:instalment	BIILJc
b2:insurance	=HD<Ii
b2:interest	4D9MIp
b2:into	6I:MBq
b2:invoice	QH<KF]
b2:isn't	dLKB7K
b2:issu	LN3OKn
b2:issue	4G3JBx
b2:ist	E=b;b<
b2:it	^HVO?C
b2:it's	MAjB2<
b2:its	OAP?DS
b2:jaar	JFf?A?
b2:je	;f/>YF
b2:joint	=JTAaN
b2:junta	:EDKWa
b2:kan	7ESLUM
b2:keep	SB9BK^
b2:kindly	SMGEa9
b2:kitchen	OI5FUa
b2:km	BKFLBg
b2:know	RKFNa@
b2:komt	@JIMbB
b2:konto	2[JMMY
b2:kundennummer	GMKNJa
b2:kündigen	BM:eAC
b2:kündigung	BINa:E
b2:la	ac>>CL
b2:laat	CIWL[6
b2:laatste	0?bW)L
b2:landlord	_L;H;N
b2:last	A6a7"_
b2:late	=CCK>l
b2:later	UL=aHJ
b2:le	SNWSO>
b2:lease	TCEG>]
b2:leav	L8^?aE
b2:leave	O>TH/Y
b2:left	8C0KFn
b2:leistung	:GKKFh
b2:les	:9/;Va
b2:lesson	OJ>J5Y
b2:letzte	I[;@6[
b2:letzter	O?eS;9
b2:lieu	I=ILgN
b2:lift	aJTNA@
b2:limite	mLONO4
b2:line	@H5KCl
b2:list	>JCHUZ
b2:lo	OS4?:_
b2:loan	6GUL@Y
b2:loopt	6/T75]
b2:los	NFENFa
b2:läuft	@YV?AK
b2:límite	qGHLL/
b2:m	=RB;Ob
b2:made	MNDNDa
b2:mail	4FmH^*
b2:make	cIBM3U
b2:mandat	8hX?<;
b2:me	kG3RR'
b2:meet	0JDKiA
b2:member	@C?IEi
b2:membership	=EY@FS
b2:mensualité	9RIIEX
b2:met	VF=GB[
b2:meter	CH=I:r
b2:minimum	^J^LL:
b2:mir	bE:XAB
b2:mit	[6NE4V
b2:mme	3;;ICq
b2:mois	RSQ5?X
b2:money	rJ<FC4
b2:montant	T]KJJ=
b2:month	TV@:ZK
b2:monthly	bI<F=G
b2:mot	<IKWRM
b2:move	AGNI2d
b2:moved	7ETE[S
b2:mr	NE/FXV
b2:mrs	AH6GRa
b2:muss	WK;^>H
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5YWA
b2:müssen	?HXN:U
b2:n	547KE~
b2:nach	[G<JYC
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	l1DKC=
b2:need	UJ5@UR
b2:net	mDDI@7
b2:netto	aECGCD
b2:neuer	EPHM>d
b2:new	>cTB+N
b2:next	PFa=U:
b2:nicht	JV*a7R
b2:niet	X74S>Z
b2:no	K@NTJS
b2:noch	6Kf?.N
b2:nog	@F4P^Q
b2:noi	PW>[6S
b2:non	WA@W>P
b2:nos	>@4F>t
b2:not	>?Y-SX
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	RD@H?b
b2:nous	FFM[P7
b2:now	aFUAN@
b2:nr	KL?OMd
b2:number	]LGN3Q
b2:nur	YJI]/K
b2:nächste	HGY>&_
b2:o	VFLP=M
b2:obra	BH_G6O
b2:off	P9E[UM
b2:offer	EG=K?j
b2:office	NG5<Q^
b2:ohne	TF8O?a
b2:old	PFKG;]
b2:on	RJ7RM[
b2:one	aOTAJC
b2:only	7JREVR
b2:ons	9I2[XA
b2:onze	^A:E:X
b2:op	8OJ@Jf
b2:opzeggen	DK>h=?
b2:or	UMY9XA
b2:order	/^GIJT
b2:ordinaria	[FEJj0
b2:ore	;@gA@F
b2:original	?KEMEf
b2:other	UHCH5]
b2:out	X77?+a
b2:ouvert	MMDLEa
b2:owe	NF>LC[
b2:own	>KGHPZ
b2:p	9FLJf?
b2:paga	wBDGB.
b2:pagabile	kK;C?5
b2:pagamento	:]?EB]
b2:pagar	V^FDC5
b2:pagare	gJHHC?
b2:pagata	_L>GDI
b2:page	>KENMe
b2:pago	?]LKLY
b2:paid	_DXB?F
b2:paie	?aONMD
b2:par	H^2S>P
b2:para	GF7YaH
b2:parent	@DQFIa
b2:parish	UKGI@W
b2:park	8J@FFm
b2:parvenir	XI@PFO
b2:pas	Z@/T8[
b2:pass	BKdGDD
b2:past	^I;KGT
b2:pay	N;AF=a
b2:payable	CbIKLK
b2:payer	U8?A?V
b2:payment	LT7F?Y
b2:pension	QA=L?_
b2:per	QZOJ8K
b2:period	GEK^=S
b2:periodo	7@DGEs
b2:permanencia	AJgJJ<
b2:pick	9H8E^Y
b2:più	NA9aa:
b2:place	5JRHWO
b2:plan	68H8Wa
b2:plazo	n:5A<K
b2:please	_FTR7T
b2:plus	MBaUP?
b2:pm	HJ;]XC
b2:poli	N=@IEe
b2:policy	6?PDA]
b2:polizza	?FSK?X
b2:poll	@MFL<g
b2:por	IW3A>_
b2:post	IH;JN]
b2:pour	TGMQc1
b2:prei	EI:G>i
b2:premium	UCgLK:
b2:prend	=EfGCB
b2:present	EHdJIA
b2:previou	FLFLMa
b2:previsto	?aHKJQ
b2:pric	FL7JHj
b2:price	C4QF7_
b2:prima	>GPGM_
b2:print	@KAM[P
b2:prochain	Sa5:[:
b2:prochaine	bLA@BL
b2:prossima	e9DL<U
b2:prossimo	:7GJAl
b2:prélèvement	4oDJH3
b2:próxima	L(QD_H
b2:próximo	HV.A9a
b2:période	HJ@KLg
b2:r	T.0H8Y
b2:rabi	9<?CaK
b2:ran	DM;NKg
b2:rata	W8ACAT
b2:rate	C>CHFe
b2:rd	OB<LH]
b2:reach	dB?HLF
b2:read	FLBL?h
b2:receipt	>KGLM_
b2:receiv	'GHIB~
b2:recibo	2@HHGl
b2:record	@KBMHc
b2:refund	FMILFa
b2:register	]>]M9D
b2:registration	_KgIE2
b2:reiseversicherung	EEV?CQ
b2:reken	^W@C=B
b2:relevé	DDLNAc
b2:remain	JBh<N6
b2:rendre	@LGGf=
b2:rendu	=FHLKi
b2:renew	53XR@Z
b2:renewal	JVSL9L
b2:rent	fA8KT?
b2:renueva	J97FLk
b2:report	GM@LI_
b2:resident	EK_V??
b2:resta	<KEFFg
b2:reste	>J@bAM
b2:return	3HVFZM
b2:ring	XI@8k8
b2:roof	>MOL=c
b2:rota	=K<J5l
b2:round	FI@KK_
b2:rs	c@DI=D
b2:run	)BaGXM
b2:runs	X?RD@Q
b2:règlement	eIIGI>
b2:régler	bEBD5J
b2:résiliation	<B;fEG
b2:s	2CoF65
b2:saldare	dMJIC?
b2:saldo	c?EIIA
b2:sale	BB1EXf
b2:sans	aE1Pa6
b2:sarà	R96BTZ
b2:saving	O_=MGK
b2:say	-C/Zk@
b2:says	YFDJ<U
b2:scadenza	AUm<C5
b2:school	[E6E7^
b2:schrijven	SZFG>N
b2:se	BKa=3X
b2:season	4JSI<h
b2:second	QC?H3^
b2:see	SH:K8Y
b2:seguro	BHFMLa
b2:semestre	6CTLEe
b2:send	]D0C>[
b2:sera	<iFA/N
b2:seront	4B[HXN
b2:service	<;cB*V
b2:session	AK?NAn
b2:set	E:BJDg
b2:settle	oK:C<5
b2:settlement	iIDJA8
b2:shop	YI>L<a
b2:should	MC6G0b
b2:show	BKBOEg
b2:shut	4JaK>H
b2:si	KHW"JV
b2:sich	CL=AgA
b2:sie	W?G?cE
b2:sign	0F-RLl
b2:signé	@La<^1
b2:sin	cCRDAD
b2:sind	]I?C9S
b2:slip	FNTEa;
b2:so	KA<G7f
b2:solde	d:AFDI
b2:somme	aFHDCH
b2:son	6ChDEL
b2:sono	HHAGHc
b2:sort	hNDKD<
b2:spend	8KaCLP
b2:spring	eI?JCN
b2:st	e6XI^4
b2:staat	_eAJ26
b2:stand	GI]J=T
b2:start	QBcFb6
b2:stata	E@FMGg
b2:statement	8KELGv
b2:station	?L?FZX
b2:stato	C@EJ@g
b2:stay	7HEE<e
b2:still	nBAHB:
b2:stop	<EUc<C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANFe
b2:studio	DCKSGb
b2:su	]R=@.P
b2:subscription	>d]AI4
b2:such	TJ8H@_
b2:summer	eI6Fb;
b2:sunday	SKEL;[
b2:suo	BdYJ><
b2:t	2?R^-U
b2:tagen	FI<IFb
b2:take	i96B9N
b2:taken	Kg4LAN
b2:taller	/G@KTa
b2:tard	aMCEa4
b2:tardar	bKHX=;
b2:tarif	BF<LBf
b2:tarjeta	;cGEAJ
b2:tax	SBRF>R
b2:te	YNSa=C
b2:teil	j=<C=:
b2:teilen	N=BGJZ
b2:tell	7H5_a(
b2:tempo	ZG6>UL
b2:ten	X;HSZ>
b2:tenancy	IL8NLj
b2:term	G>[>JP
b2:termijn	Pc8G>L
b2:termin	iA2DJ@
b2:termine	cI7Qa0
b2:test	7ATEaC
b2:text	=J7UPW
b2:than	QK<>a@
b2:that	KDJaf5
b2:their	LI;BV[
b2:them	SJTH;Q
b2:then	aF@KYR
b2:these	_@aNM4
b2:they	@JcK<G
b2:this	U4IVRL
b2:thursday	5I7J2s
b2:ticket	DMRN;X
b2:tiene	cI;Z=O
b2:till	QFZF3F
b2:time	^H?AGN
b2:top	@[aG>I
b2:total	A%;CAl
b2:transfer	IJaNLI
b2:trial	AHFFIa
b2:trim	FKKNGa
b2:trimestre	JF>GaI
b2:trip	EL4MEn
b2:troi	L8GKJ]
b2:tu	7g;JYC
b2:turn	6M;F;p
b2:tussen	=?>IcK
b2:two	<>b9ZI
b2:u	a3&c6S
b2:uiterste	F==_FW
b2:ultimo	c<.;3Y
b2:um	qHJE=2
b2:un	^G;8:a
b2:und	NSRS1S
b2:une	@aPKCM
b2:unit	L?0HXY
b2:uns	1BS[GW
b2:until	1GNI4^
b2:up	VAS?-R
b2:us	/CSXAm
b2:use	0EsC/<
b2:used	>EXMLX
b2:uw	"WIGQa
b2:va	MEa:LG
b2:valable	IKmJD3
b2:vale	=JcC/I
b2:valid	=FTCWM
b2:valida	XIYH?D
b2:validity	AGqH@1
b2:valido	:HUC=U
b2:van	"0aA#_
b2:vencimiento	7/hGBK
b2:versement	J9BIBa
b2:verser	bILKF@
b2:vervaldag	0bQMFM
b2:verwachten	aEKL[7
b2:via	:RBI>c
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	]=HDFJ
b2:visit	=GMJaI
b2:visita	BESG8b
b2:volgende	aO=COE
b2:vom	:JYD7V
b2:von	WKUJ@I
b2:votre	3eHP.P
b2:vous	b;'@i/
b2:válida	@KXC@R
b2:válido	CMJD@_
b2:vóór	ZDZH7G
b2:was	FA:JHn
b2:wasser	II?LGd
b2:water	SIQJ@Y
b2:we'll	c6UI8I
b2:week	_<OEa;
b2:wenn	GDNY9U
b2:went	?@9LHk
b2:were	LF7I>c
b2:when	WKEN@W
b2:which	[W.HYN
b2:who	7L?KSc
b2:wie	JGF9VX
b2:wij	>A>>aT
b2:will	IKH?YS
b2:wind	>KaKBL
b2:winter	FMINGa
b2:wird	9[,?Q^
b2:with	>;U=Ge
b2:withdrawal	W>>EaC
b2:without	aIB=RJ
b2:wordt	9a?HTH
b2:work	=HGHaO
b2:written	;M<^WH
b2:x	CMIOLc
b2:y	FXcZO3
b2:year	=AbC<K
b2:yearly	@EBNIi
b2:you	X?DWNN
b2:you're	:F;ETg
b2:your	UV:A:b
b2:zahlen	aF>GAO
b2:zahlung	IEDDAa
b2:zeitraum	BMBMJd
b2:zijn	KG=^:W
b2:zone	@J@LEe
b2:zu	_DWFB@
b2:zum	]D2gU=
b2:zwar	aH6L@R
b2:{x}	WX@<PN
b2:¤	PD8D@j
b2:à	9NOOOY
b2:ça	_HUFF?
b2:è	09&AUp
b2:échéance	h/_EE9
b2:était	4H<KFn
b2:été	?:6TCo
b2:última	>CR;5a
b2:über	AHaJBC
b2:überweisung	VLHH>U
b:!	NYA=[J
b:#	aOOEDU
b:%	WE]<+N
b:;	XZ>6cB
b:?	/X2XV_
b:aa	:EIMCd
b:aan	TD<RPS
b:aangifte	KB6CTa
b:aankomst	@A8Ie@
b:aanslag	KB=C8c
b:aanvraag	]FT?O@
b:aanvullende	==T:AZ
b:ab	BTABAe
b:abbiamo	>D?F?k
b:abbonamento	?7S75[
b:abbuchung	a_C;:&
b:abc	<EZJFM
b:abende	7IAG6l
b:abgebucht	>dCHJF
b:abgeholt	BG=MDo
b:abgelesen	;EDKHo
b:abgeschlossen	?JXJ?S
b:ablauf	K;^>1H
b:able	TL]D9E
b:ablesung	A<9J8p
b:abo	<DsA4C
b:abona	qG9;7B
b:abonado	6E=JIn
b:abonar	dC:ACF
b:abonará	J4=A3g
b:abone	aGH@;K
b:abonnement	F>QP1]
b:abono	22r=6R
b:about	1HI=c]
b:above	_B[?.I
b:abre	4CRD9b
b:abrechnung	<KBLIl
b:abrechnungszeitraum	?K8IDp
b:abri	;LA=k8
b:abroad	VI>CaW
b:abschnitt	EK:D[Y
b:acaba	P8x=/'
b:accept	P8O[c/
b:acces	6Eq;55
b:accesso	MOEM7m
b:accident	4F?FCo
b:acconto	:;KIKk
b:accord	>FAEdO
b:account	]T:J=R
b:accreditata	6?CG?k
b:accreditato	8=?B>q
b:accredito	=7@I9s
b:acct	E^@NIM
b:ach	5GFNHp
b:acheté	GJENJb
b:acompt	sKCJD+
b:acompte	L=GJI]
b:acquitter	lHFED7
b:acros	fH<JG@
b:action	9_=J8Z
b:active	??_F@K
b:activity	@L;LGl
b:actual	N:O;8a
b:ad	ED9a@V
b:add	^F=LTF
b:addebitata	>[<J@R
b:addebito	*n1?9C
b:added	3P3I7p
b:addres	2CMAEi
b:adeyemi	>h:E]<
b:adhérent	IKDLHb
b:adhésion	C@GMTY
b:adjust	HNENBb
b:admission	SG:A8f
b:admit	6CcH5M
b:admitt	II@K?j
b:adult	EF_I<J
b:advance	]?7I?O
b:af	BeeFM)
b:afgegeven	CC8H@k
b:afgesloten	aE2BYE
b:afreken	EM>MGf
b:afschrijv	0y>DA-
b:afspraak	CG?Bp/
b:after	W@a8:N
b:again	N=GAPa
b:against	UEXI?J
b:age	?I9H?j
b:agenc	CFAK;j
b:agent	FEABMc
b:agm	KC4A-i
b:agre	WLaA3F
b:agreement	8F^UDP
b:agua	Y84G>n
b:ah	=FI@WZ
b:ahead	fB1DIL
b:ahorro	/X@E>e
b:aid	/?a@^J
b:airline	@M?JCd
b:airport	?J9MBi
b:alarm	?JI=T]
b:algemene	KBAKHe
b:alla	;X[>ML
b:alle	>>L9Ad
b:alleen	<G]QIE
b:allegato	cF7@OE
b:allen	@MDJ@_
b:allgemeinen	HK@FCd
b:allo	7?_J^?
b:allotment	SI[I?J
b:allow	MAXE1O
b:allowance	;KELNh
b:almacén	BGDNBf
b:almansa	bGLLL?
b:aloi	@AEG@j
b:along	TEEK8[
b:already	@I>OLi
b:als	nRTMD0
b:also	QJSP[;
b:alta	9==I>o
b:alter	CIKNJa
b:altri	RZZB7H
b:amend	IL?NJe
b:amende	mLGJM5
b:amount	dI7E;N
b:an	DF<EZa
b:anche	4ABZKa
b:ancora	D<a0OL
b:and	QKaC^@
b:ander	/UDTPY
b:anderen	<g6C=O
b:anfrage	LNFNHb
b:angebot	;F<AT_
b:animal	HGJLDa
b:anmeldung	8G2<kI
b:anneli	9B>J<s
b:anni	EHjJZ4
b:anno	6PRaPC
b:annual	H9E;dO
b:annuale	C:MW>W
b:annuel	=TeJB<
b:annuelle	LMO:KU
b:annulée	DLDEJd
b:année	6<W>ZO
b:another	S9_PN@
b:anreise	7A8HfB
b:ans	-=a=WE
b:answer	;F3;Ek
b:ante	a1IXc-
b:anterior	7ALJFi
b:antigüedad	>H?DaW
b:antiviru	FMaKCI
b:antrag	KE[6ZH
b:anträge	@K=DeB
b:anual	EJh:H?
b:anulada	?B56@p
b:any	P:CLaK
b:anyone	NLA?dI
b:anyth	eQK;]2
b:anzahlung	N=AE7]
b:apertura	@J=HYY
b:apk	88aE<K
b:app	L?H_Y8
b:appeal	A;37pC
b:appear	EJ9KSZ
b:appel	aB>W=C
b:appli	OCYF?P
b:applicable	IG?NLf
b:applicant	8MALBi
b:application	PD)<Pd
b:apply	=G,A_a
b:appointment	1ASFXO
b:approv	H<ICRa
b:approval	?JbL?E
b:approvato	DJGMAh
b:apr	d?IE8C
b:apre	GA;<8n
b:aprè	>4i[1<
b:apt	=O=NJl
b:arbeiten	@KFLAh
b:arbeitsverhältni	HNbMH?
b:are	^<MHQH
b:area	LLHOGb
b:arequipa	?E>KDm
b:around	>7GC+r
b:arrangement	[DVH=J
b:arrear	985@;r
b:arrendamiento	LNgNM9
b:arriendo	DLhJH?
b:arriv	Q?+A'x
b:arriva	CAa=2a
b:arrival	1;,Dk>
b:arrive	O6[;6Y
b:arrivera	?@XHD^
b:arrivo	?@=Gh;
b:arrivée	@@6GaG
b:arrêter	AL;j9=
b:arrêté	DJ;HEh
b:art	==F<]Y
b:as	LPbC<M
b:ascensor	[DJE<Q
b:ask	PAI7dB
b:asked	S=;L,a
b:asking	>K>@9k
b:asks	_F;YBF
b:assemblée	AH@FXO
b:assess	6D>KEo
b:assessment	MD+9cR
b:assistenza	JKFL?b
b:association	:JDKaS
b:assurance	B?SW=W
b:at	^AG@UQ
b:atelier	FKTKb>
b:atención	<ABKFl
b:attend	C=)>aY
b:attendiamo	g@IJK9
b:attendu	pBCD[,
b:attestation	;=NHDa
b:attiva	<E[9>_
b:attorney	MMcLJ@
b:auch	<Fa><]
b:auction	3I;L:v
b:auf	I9aOBL
b:aufhören	FMMa;C
b:aufnahme	MMBOLb
b:auftrag	ELS;<c
b:aunt	ZN;NLX
b:aura	4^=GNU
b:aus	&RdM3X
b:ausgabe	9:OJ@a
b:ausgeführt	=E>MHl
b:ausgestellt	@EGI<q
b:ausgleich	]aC@8=
b:aussi	LBZG=]
b:australia	BMOK?b
b:austritt	8CCe8S
b:auswei	=HiFO9
b:auszahlung	"13C8~
b:auszug	KJAIIc
b:author	HKBM6m
b:authority	YN^LO=
b:auto	RUNj76
b:autolettura	=H7JhA
b:automatic	2g5DAO
b:automatically	AP@SDa
b:automatico	B]8R@O
b:automática	@;3VGh
b:automático	7mIMG6
b:autopay	(pHD?<
b:autumn	I=T]6R
b:aux	7VU8=]
b:available	P<Q@=V
b:avant	W0M]X:
b:avec	j<G5a:
b:avenue	HMJOBf
b:avere	[@EFPJ
b:avez	U:GLTK
b:avis	399^<c
b:avise	9K>Pc:
b:aviso	D:%g2_
b:avoid	PC8c6R
b:avoir	QA>]BO
b:avon	@A;F;q
b:avvisa	MKBLCd
b:avviso	5a2AAZ
b:avíseno	9L;fR9
b:award	G?ME.^
b:away	E3S<=b
b:año	QFOc4C
b:años	DEhED@
b:b	E2c<NJ
b:baby	?@/FDq
b:back	4GL=hT
b:badge	7;o?=C
b:bag	7HeER?
b:bail	0?XN9U
b:baja	#:Xu";
b:balance	RDWH9V
b:ballot	+I0FiK
b:bancaire	UKZG@O
b:banco	IbB?RD
b:bancomat	CJKNMa
b:bancontact	;W@IBa
b:bank	O_-<JV
b:banque	JM;GCa
b:bar	SE/AKa
b:barca	:DdV7>
b:barcode	1L=NAr
b:bari	DF?K=j
b:barn	@LHMCa
b:based	cK6NI]
b:basta	d4Pl*+
b:bath	=KaL@T
b:bay	=H@WZU
b:beach	CJUM@a
b:bear	^J:L[C
b:beat	>F;L@o
b:because	W>XF:J
b:becom	aHNMJK
b:bedingungen	HH>ZCa
b:bedrag	^I6?:X
b:bee	ML>Jd>
b:before	U<NJQM
b:befristet	7CY=2S
b:began	3C0F?z
b:begin	>?LDTY
b:beginnen	^UFIX=
b:beginnt	BGJF9c
b:begint	B@=FeD
b:begleichen	j@DA9G
b:begun	XHYI?E
b:behandel	@DGMHh
b:behandlung	;J=LFp
b:behind	KBa@TJ
b:bei	ZTW?W8
b:beim	PZ9ADW
b:being	P4MV(Z
b:beitrag	LN8E<^
b:beitragsrechnung	7>?F?n
b:bekommen	IC?@WW
b:bel	=M=_FS
b:belastung	8m=F@5
b:bell	]H:H9P
b:bellinzona	SH=LD^
b:below	>Y7aXL
b:benefit	N:cF8K
b:bent	3^A:WQ
b:bereit	:AKE=h
b:berth	nCDW@:
b:bescheid	XC.:[W
b:besprochen	C<aEZI
b:besteld	CC<L:p
b:bestell	FBEJCe
b:bestellen	<F;7ZY
b:bestellt	KA:H;d
b:bestätigen	@E[CNP
b:betaal	~E><2&
b:betaald	R7R6-Z
b:betaaldatum	QL9=>T
b:betaalt	ge7@6/
b:betaaltermijn	^97EEL
b:betal	U_Z:#?
b:betalen	Z4M:AO
b:betrag	Nh993N
b:betreff	>E@ICg
b:betriebsferien	GM=JDf
b:betriebskostenabrechnung	GKDNHf
b:beträge	<bMNMH
b:between	>F8IOn
b:beurt	4;<H^L
b:beyond	7G_F4N
b:bezahlt	05QFAk
b:bezwaar	/I99^W
b:biblioteca	CK>F@h
b:bicycle	:JGJZW
b:bien	e95A5N
b:bijdrage	_;BFEI
b:bike	A@YEc@
b:bill	cF>H6U
b:bin	7CTHPS
b:binnen	h2N5S9
b:bins	<@2J?r
b:birch	BMHONc
b:bird	2D7KZj
b:birth	IMFNKi
b:birthday	NKNK>W
b:bis	L7RRVM
b:biscuit	EAWJ@^
b:biscuit's	:I9KBm
b:bisher	KL9KJh
b:bit	c;aMG8
b:bitte	]A@Qe+
b:bitten	YDB>a>
b:bizum	rI@961
b:bleiben	6D_>0]
b:bleibt	8HJ@Dd
b:blijft	VNZR+F
b:bloccato	=RLELW
b:block	+DaGVL
b:blood	9C4B^R
b:board	F<.BdV
b:body	CJ;G^R
b:boete	AFFLDe
b:boiler	E7KAOa
b:bollettino	j=8FC?
b:bollo	3:f?:^
b:bolzano	<D@MFg
b:bon	1?T5m=
b:bond	H5[H:T
b:bonifico	a%46,U
b:bonu	9DJBZZ
b:book	U=A>L[
b:booking	@L?LUT
b:booster	/;4EqC
b:borgo	FIDKBc
b:born	CI?JEp
b:borrow	[Ga@??
b:both	tE?EO4
b:bottl	>K=HT]
b:bought	K=:F9h
b:bowl	NKWF:X
b:box	>>]YGQ
b:boxe	2B>H]W
b:boîte	UV0>WS
b:branch	FA+DWg
b:brauchen	S=Q_V0
b:break	EBPSk8
b:breakdown	6F[JKN
b:breakfast	UJ8LNU
b:bremen	EMGNEc
b:brest	IJALDe
b:bridge	8EGI=d
b:brief	1?NMNe
b:bring	o;"9CN
b:broadband	AaLH7Z
b:broker	[<=EbA
b:brought	QB=IXS
b:buchen	_lBCD"
b:budget	>JBNFp
b:build	TAPF:Q
b:builder	NL/C<k
b:bulletin	P>9HJ]
b:bureau	eGAE8M
b:bureaux	FJ>UAb
b:burgo	FM>=Di
b:burn	HLIN=g
b:bursary	GLFL@a
b:burst	BKCM>k
b:bus	J6E;Jb
b:buse	CJHJ?a
b:busines	VBQB;P
b:but	cDK1HM
b:buy	3G.B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	MIR7BX
b:c'est	hS_^4(
b:c'è	:I=C;i
b:cabin	@L^MJW
b:cabinet	L]TEV<
b:caduca	16qA5>
b:caducidad	;;d@BH
b:café	VI?G?X
b:caisse	Qc4ET>
b:caja	Ib3<4S
b:cake	QI8L;c
b:caldaia	AKX@IX
b:caldera	KKDKGa
b:calendar	dB/ASE
b:calendrier	<GEK>l
b:call	dCNW>C
b:calle	AFRH=a
b:cambia	9TFX@Y
b:came	?@2H8w
b:camera	DK@M:k
b:camp	0>*AhI
b:can	P=GJQW
b:can't	7<d-ZM
b:canada	I>^;6Q
b:cancel	.?AiX=
b:cancela	JIU[B<
b:cancelación	C?a9f0
b:cancelado	UB27@e
b:cancelar	cHCGT7
b:cancele	FM@_IF
b:cancell	H;PS>[
b:cancellation	HA/ePJ
b:cannot	aK]I6@
b:canone	Id.A0S
b:cantidad	aBFKCM
b:cantine	YE:?;Y
b:caparra	SUEG;O
b:capital	3P8HFe
b:car	99aKHS
b:care	EBd<LK
b:carga	6j:G>C
b:cargará	WS@E@H
b:cargo	Ca/SPF
b:carnaval	JJINDb
b:carnevale	EI;JQY
b:carol	BKFE>e
b:carpet	>N9KTa
b:carri	EO:6Wd
b:carry	QDIg1H
b:cars	BK5JaK
b:carta	"ma:"I
b:carte	QIT/CW
b:cas	EKU<^R
b:casa	1DD;iS
b:case	H7=eCT
b:cash	m:<@<A
b:cashier	]K=L8Y
b:caso	@ZM97[
b:cassa	aBN>]:
b:castle	CLaJ?L
b:causa	BAEF;l
b:ceas	<CuF?.
b:cease	4@yI8*
b:celle	>EaIAK
b:cemetery	FGFIBa
b:cent	@N[NFT
b:central	=JXVa>
b:centrale	@C_A5P
b:centre	FID=Qa
b:centro	8AOBN[
b:ceremony	>K@MUW
b:cerrada	>I>J>n
b:cerrado	9D7D7r
b:cerramo	_G=MAL
b:certificado	>GWZ:M
b:certificate	,A_=IU
b:certificato	8FaH3S
b:certify	<IULG^
b:cesserà	>AYE;P
b:cette	QDRa1Q
b:chacun	CfCIE>
b:chair	OC8HRS
b:chang	@:=7e^
b:change	"6G/wC
b:chaque	5a4?]U
b:charg	Lc"T6U
b:charge	dS8DHI
b:chat	=DAE[a
b:che	E^@LJS
b:check	MDO:OT
b:chequ	Oc?FDA
b:cheque	hJ/9FI
b:chez	-9IFaU
b:chf	g*<;3Q
b:chi	8;ISAe
b:chiediamo	kGBEM0
b:child	aA9RGJ
b:childcare	ENdMCA
b:children	FKNL@a
b:chimney	:LE?@j
b:chiude	=?jD<=
b:chiusa	7J6G7v
b:chiuso	<H8E8u
b:chiusura	@F7J:r
b:choir	KG]H:S
b:choose	*BQ9n;
b:christma	NX/A)_
b:church	PC;I>Z
b:chèque	jP=:0G
b:ci	BJ6JfK
b:ciclo	HLaJGE
b:cierra	L3a<-S
b:cierre	_D8LAN
b:cinco	9?cE>F
b:cita	6==CTZ
b:city	OE8L8h
b:civil	BK_L>G
b:claim	9K#:ag
b:clas	98Y9LV
b:class	_I6I:X
b:classe	>H?L[T
b:clean	DBEJ5h
b:clear	q;=:>B
b:clearance	9HJH?a
b:clerk	ZI?C/^
b:client	]@&^/O
b:cliente	^<=TKJ
b:clinic	0EDEaR
b:clock	IL9I_N
b:clos	U;NBC[
b:close	G5Wi[6
b:cloud	;AiC5A
b:club	?9aT6Y
b:clubhouse	TJ=L_I
b:co	Q<VDVE
b:coach	QA4ANa
b:cobertura	J:nA;=
b:cobro	R]>B;C
b:coche	;BCMJi
b:code	:;JG]S
b:codice	?DPHC_
b:colette	9kFKV4
b:colin	DG:J2l
b:collect	No"@Y9
b:collecte	>GCL5r
b:collection	[T7C1P
b:college	_F^K;=
b:colonia	9@3I:t
b:com	M<W9PM
b:come	WXQ;@L
b:coming	KTBB=[
b:comme	>[CCXW
b:commenc	1AXF=X
b:commence	9H6GWa
b:commencement	DF>K9s
b:comment	0H1:vC
b:commission	:C@HBj
b:committee	PF69WT
b:community	8IFI[U
b:como	UV<d*F
b:company	@_7E3b
b:complaint	NG:I9f
b:complet	.@aH5Y
b:complete	QIH=aD
b:completion	XC5G?V
b:compra	6>V@9a
b:compt	lC<D><
b:compte	Va'UBC
b:compter	89FF<u
b:compteur	EF?A^O
b:comune	4<1:Pn
b:comunica	FMM]>S
b:con	a=RKHK
b:concedida	6@LKFh
b:concepto	:DHKJl
b:concert	@@5FCj
b:concessione	9EnC29
b:concierto	IIHKc@
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D>lFA6
b:condicion	>Ja?WD
b:condition	B>Y>JT
b:condizioni	YY8FIX
b:confermiamo	JE[J^;
b:conferr	@I<M>k
b:confidential	CG:JBk
b:confirm	BD&Daa
b:confirmamo	FEVJaB
b:confirmation	;D?D<j
b:conforme	?K=AaO
b:congé	)AmL/K
b:consegna	BG@HN]
b:consegnato	:FXK:a
b:conseil	IIKM5m
b:consent	6K[?cG
b:consommation	IKGOMc
b:constaté	aCHKAL
b:consultation	JE6I:i
b:consumi	AHBNIl
b:consumo	C=RMIc
b:contant	;FDNFl
b:conteggio	UE6LDd
b:content	2DMHSa
b:contest	]O>JDa
b:continue	YCYNV3
b:conto	/i,3HR
b:contract	9BbF>T
b:contractor	8M;B6j
b:contrario	DZMD8V
b:contrat	K3XA4Y
b:contrato	O;_G@K
b:contratto	/RaKCO
b:contre	;[gC96
b:contribution	]@/D6U
b:contributo	AEIMEf
b:controllo	A67<]R
b:contrôle	2=i7PA
b:copertura	R;_N)G
b:copi	HH/AeP
b:copia	@G@JaX
b:copie	;GJD[U
b:copper	^KVKa3
b:copy	2CLAX[
b:corn	>MINDh
b:corner	ZFQJ@L
b:cornwall	GOJOJa
b:corporation	[A9H=O
b:correction	,J=FlB
b:corrente	B]cE:C
b:correo	PI5fCO
b:corso	T5c7"G
b:corte	HA=H:n
b:cosa	abWAV(
b:cost	dJ,DOJ
b:costo	@XXD:N
b:cotisation	Ha4C=Z
b:could	nA%=DL
b:council	2?K@,w
b:count	]>2COQ
b:counter	a;CAUA
b:country	DMcJC?
b:county	VELJ:V
b:coupon	U@'FEp
b:coupure	WFAD:a
b:coupée	<H>L>p
b:cour	3;c<NM
b:courier	5E>I9o
b:courrier	3?Bf;a
b:cours	7HPHZT
b:course	/@AEOl
b:court	K:Y;XO
b:couverture	?BjG6;
b:cover	G>dA@L
b:coverage	:>e=S@
b:crat	<J3aYD
b:credit	K3UDAa
b:credito	H_EF=U
b:cros	;LTLEY
b:cross	AIELCh
b:crouch	JKDNIc
b:crown	.BVHbD
b:crédit	FDLLIc
b:crédito	=^8JaD
b:cs	BLDLIg
b:cubierta	;FfB:B
b:cubre	9>uA9/
b:cuenta	Po%6HE
b:cumple	IGhDH>
b:cuota	_cGA:<
b:current	D;bCKJ
b:curso	.A[CWH
b:customer	JRaJ@H
b:cut	j>*@OI
b:cycle	=<;HGm
b:d	7:[B1a
b:d'assurance	E>dHBE
b:d'auto	;LA=k8
b:d'effet	GH<LFl
b:d'envoi	=IDJ@i
b:d'expiration	=DWIEN
b:d'hiver	=EVH:Y
b:d'ici	e)>WS<
b:d'identité	AIaGa0
b:d'inverno	=EKKdA
b:d'un	T>?UWQ
b:d'échéance	W[OIE>
b:da	MKLEaD
b:daarom	XEaH?J
b:dafür	SF3VRM
b:dag	?TYTIH
b:dagen	aAaD?<
b:dagteken	AF@LCr
b:dai	5c4Ba?
b:dal	<[DRC[
b:dall	CJ@G;j
b:dalla	9g-C4V
b:dalle	@ETODU
b:damage	UD@J_L
b:dan	.6V]TH
b:danach	?_RW:E
b:dance	BGBICf
b:dankend	E@ILK^
b:dann	EN<ba9
b:dans	X4SZ?I
b:darauf	EKDcAK
b:darin	8K>DAj
b:das	JP^R8N
b:dass	CD4@aS
b:dat	E^Sa8H
b:data	EcA@8X
b:dated	IE?G?o
b:datum	F?=JZY
b:daté	>JOOMd
b:dauert	BJfD=H
b:daughter	NF:KAb
b:day	P@DCXV
b:days	cDQ<?F
b:dazu	DF@HfD
b:dd	Z@<J<a
b:dead	0GcL:I
b:deadline	T3(Jj<
b:deal	9:V@5]
b:dear	QLT=FP
b:debe	d9QX+@
b:deberá	gECU=8
b:debit	X{*>:,
b:debito	a=;LBL
b:debt	cH:IDG
b:dec	@JHNBh
b:december	<@DLGk
b:decide	@L7?7l
b:decir	?IQW7U
b:decision	/H<?Nk
b:declan	UGE?JZ
b:declaration	;DQDcK
b:decorrenza	7=bA2K
b:deduct	Od=KDF
b:deductible	BLCNMe
b:deduction	d72B1H
b:deed	3F@@Ek
b:deel	Yc:H;2
b:degree	>J7F^a
b:dei	Ka-:XJ
b:dein	=HRA9a
b:deine	=DC7?j
b:deinen	;Q;CDd
b:del	A?QHTa
b:delinquent	j<1FAB
b:deliver	8A0CTa
b:deliveri	?K:K?k
b:delivery	C8M@SW
b:della	BRPV;Y
b:delle	C89AfM
b:dello	[KaH<K
b:dem	KZN5BW
b:demand	aF;G<Q
b:demande	CF9@T[
b:demandé	BIIIFa
b:den	KQ[<WE
b:denise	ZLE@[H
b:dental	9GZC/_
b:depart	;J;LbE
b:department	6a3EQP
b:departure	;C:KO_
b:deposit	a?7B>W
b:depot	MM=KO_
b:depui	H@-T/t
b:depósito	48fG@N
b:derecho	BDaI?N
b:dernier	@4NYCY
b:dernière	NQXE3L
b:derrama	l]6GA'
b:derzeit	KDhEGD
b:des	Q4=IaV
b:description	N>HHF[
b:descuento	XPBB;X
b:desde	AGAR8l
b:desea	EN?W?U
b:deshalb	ZKaA9>
b:desidera	;JaJNM
b:desk	aBPYK?
b:detail	B>[D^J
b:detalle	3[A@aF
b:deux	P6fRCA
b:deuxième	Q^=KBH
b:deve	^QT^<>
b:development	>LaKBQ
b:devez	]H?a<8
b:devi	=B/H^a
b:devic	>BP[AO
b:devolución	OA:E]J
b:devolver	8E:Aq6
b:devolveremo	2CHH<p
b:devuelto	00CLF~
b:deze	[=DQVK
b:dica	4EJ]O@
b:dicembre	L]>D<K
b:dicht	AI3D2u
b:diciembre	LK8A9_
b:did	)I3I?|
b:died	FKFLEb
b:dienst	FJFMCh
b:dienstag	7>7@i>
b:dient	jLIDC9
b:dies	?9lWL;
b:diese	X@QLX?
b:diesen	?Z;9YW
b:diesmal	;YD[HH
b:difference	X]?I6D
b:dimanche	@HBLYS
b:dinero	^AB=4R
b:dinner	CB;FVX
b:dinsdag	HD8Ak@
b:dir	3I@K>n
b:direct	"d)?Lc
b:director	aLGIa=
b:dis	:Jac58
b:disappear	6;aI[=
b:disc	FJbMH?
b:discharg	YG4F9c
b:discharge	XE1HFV
b:disclosure	BK@JHg
b:disconnect	.?cKHM
b:discount	]=I=6Q
b:disdetta	5@Es3A
b:dishwasher	?K?L@i
b:disponibile	MGKFKe
b:disregard	0LIKEq
b:district	=I9C.q
b:dit	fVVP@4
b:dite	3J2[Oa
b:dividend	+JGLCp
b:divieto	LMIN>f
b:do	bSSSN5
b:dob	:D3I;~
b:doc	>MINMf
b:document	4D?F]W
b:documento	1CQ>Ia
b:doe	AB2hQ@
b:doen	VQ5?[I
b:does	bHHMBH
b:doet	0EEbHQ
b:doivent	]CFD^<
b:dollar	_A?C*W
b:dolor	IMaNLD
b:dom	EGBKDb
b:domain	2Bi7;J
b:domiciliation	R];JAG
b:domicilio	8@<=iJ
b:domiciliër	.k5A9F
b:don	ZF=ICW
b:don't	1=KaN_
b:donation	2C?I9q
b:donderdag	W<8B_D
b:done	6;M?Ng
b:door	NP;PFZ
b:dopo	^:0BaH
b:dort	?KCGaQ
b:dos	lS.;JD
b:dose	'61CfY
b:dossier	/H=J<x
b:double	.E2AcY
b:down	V9X=NH
b:dr	=<9CRa
b:draft	]]5CSB
b:draw	P9FGI_
b:drawn	g<9MBE
b:drei	N?aKYD
b:drie	]?WUDC
b:driv	0HQCaQ
b:drive	7DXBIV
b:driver	@JBIZ[
b:driver's	GM?BS[
b:droit	8=bS7H
b:drop	c.I3Z?
b:dt	[:6E4S
b:du	@OCICl
b:due	X>IBaC
b:dues	RY7E.R
b:dura	@Km=<A
b:duración	BCaEFI
b:durante	KJGMEb
b:durata	8A{9.0
b:durée	B@]D;M
b:dus	]aSNZ/
b:duty	ZF=B?S
b:duurt	KKQG?W
b:dès	G<SC0c
b:débit	@h4BRH
b:débito	8u8C@1
b:débité	Dn@GG1
b:début	>M?F<g
b:décembre	8@9HjA
b:décompte	IJFMKc
b:défaut	[FFX@M
b:délai	Y1UVMB
b:délivrée	DE>K@i
b:départ	@F.I^V
b:dépense	IJGNLa
b:déposer	XD37a?
b:déposé	8[6DQT
b:dépôt	?W5J?^
b:día	aEE_Q<
b:días	H;aP3I
b:dû	RV;DRH
b:dürfen	gF@Da/
b:e	]AY9MD
b:each	Ve*BUC
b:earlier	8K_@OT
b:earliest	DE3BW^
b:early	1C9CDx
b:earn	/C]E9R
b:east	ZNHN=T
b:easter	)IVAX^
b:eat	CK=J:g
b:ecco	HFBNHh
b:edition	=DGMEl
b:ee	9IBC8l
b:een	8@OXYP
b:eerst	9d@D:U
b:eerste	O]H=PH
b:efecto	Z3V;.P
b:effect	;@_@2Q
b:effective	L=GB9b
b:effectuer	KJh;A1
b:eft	XE>J6V
b:egger	EI>MJf
b:eigenanteil	f=BE<C
b:eight	BHJF;l
b:ein	<THd;Q
b:eindafreken	CF>MFh
b:einddatum	89v@6/
b:einde	<AwP;*
b:eindigt	I1[=7O
b:eine	b>JF,R
b:einen	aJPQ6I
b:einer	]?XTA.
b:eingang	U=7SPO
b:einkommensteuer	m:?G?7
b:einlösbar	8Ba=OK
b:einschließlich	YAF_N7
b:eintritt	BG?MFl
b:einverstanden	VKJ^E?
b:einzahlung	a8@FCL
b:election	7HPJ7a
b:electric	YIJL<Z
b:electrical	EJPL>]
b:electricity	/?aBLO
b:elle	YRM@,U
b:elterncafé	DLHLbB
b:em	/=WD@a
b:email	5DPaRI
b:embassy	VLBI;[
b:emessa	DEFK>l
b:emesso	@CCKAe
b:emisión	4@SH=]
b:emissione	9<AI7k
b:emitida	?DDLEi
b:emitido	:B;K=q
b:empieza	AD:I^O
b:employee	FNKNMa
b:employer	'H8@?}
b:employment	AHUH@W
b:empti	aE;E[D
b:empty	KEO<EZ
b:encaissé	8HLONj
b:encargo	B=[JCM
b:enclos	<I.CiP
b:end	Q?SW3S
b:ende	D6RA3W
b:ended	4A8>8x
b:endet	A3[YLC
b:ending	HMiH;E
b:ends	24uA2C
b:energy	b<B?7O
b:enero	GhBE<F
b:engineer	+>8EgP
b:enjoy	1DaD3b
b:enrol	JM:AYV
b:enter	9HNFTZ
b:entgelt	@FBHIg
b:entitl	.D_JBT
b:entrada	6?0]e=
b:entre	N-/CNf
b:entrega	[2+V[F
b:entregado	DGDN>k
b:entretien	8@H@dF
b:entri	bIGCa,
b:entrichten	pG@GC/
b:entro	d2A_a1
b:entry	V@^BJC
b:entré	KLIOIc
b:entrée	CD<LEe
b:envelop	RJ:K9_
b:envelope	pE=E<<
b:envelopje	aLAI:O
b:envoyé	>GBI;l
b:er	YL@DMQ
b:era	.86D9|
b:erfolgt	6O=HDi
b:erhalten	%8SEAr
b:erlischt	:Ama<,
b:erst	=ZIMLU
b:erste	I_*A2b
b:erstellt	>H>M@l
b:ersten	aaDE<:
b:erstlaufzeit	FLV9FR
b:erstmal	9fe3D6
b:erwarten	s@@GY)
b:esce	CE=J<m
b:escrito	DG5aRP
b:ese	ZDAW>Q
b:eseguito	6;1CQ]
b:espace	;>Oa:K
b:espèc	aEEF?I
b:essensgeld	>_IIII
b:est	V@N=IU
b:esta	VQQ:SG
b:estar	^B3AXJ
b:estará	=;CI@o
b:estate	LJAJ;Z
b:este	CA9Z]Q
b:estimat	5@CFPa
b:estimate	/G.G<{
b:estratto	ACOD?g
b:está	GJd/KP
b:et	DaN-l=
b:eu	EILLDa
b:eur	nS#?*D
b:euro	kc,@.C
b:even	WQRX=J
b:every	R7;;N]
b:everybody	JJXF<Y
b:everyone	RJ8F8e
b:everyth	SJ;D8e
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_N
b:examen	9C;CWV
b:examination	OB-GcQ
b:example	-;da0D
b:exces	gC:HBD
b:exchang	?F5JAo
b:exchange	4@7I:u
b:execut	FL@KGd
b:exemption	<DhLG>
b:exercis	6K4IAs
b:exhibit	@L>LFf
b:exhibition	<L1I=s
b:exigible	nK7D<6
b:exp	)1t:/9
b:expect	S9;6/e
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+5_@5O
b:expire	;2e?Y>
b:expiry	"<pB;C
b:exposition	GN:JDf
b:extend	YEW5@J
b:extra	I4ODXX
b:extrait	AGCM@n
b:eye	BI2MVd
b:eén	YBSW9H
b:f	Q8QB[I
b:fa	^U=D5L
b:facciamo	FH>J@g
b:factura	FN2:eP
b:facturación	BM<G]S
b:facturado	EHGNKh
b:facturation	LKCMLa
b:facture	EK@FKf
b:facturée	MMDOKb
b:factuurdatum	P=AF>a
b:fahren	GO;MPf
b:fahrzeug	=DML=b
b:fail	1ETHDo
b:fair	HE3KV_
b:faire	Wa1aE2
b:fait	.:N:Lf
b:fakturadatum	;G@JBm
b:fall	e6PV2?
b:famiglia	7E:Fa^
b:famille	^DR@=S
b:family	G@UH;_
b:far	8IjG?G
b:farm	@GFENd
b:fase	DJ@MEl
b:fast	;>:KZ]
b:fatto	aMZR=A
b:fattura	CaKF@N
b:fatture	MK=HcB
b:fatura	,BEICt
b:faut	fLAHE:
b:favor	gJ<>Q4
b:favore	;=A<]_
b:februar	QhAF@5
b:februari	Xb>JF<
b:february	dE]H<;
b:fed	>LHNJg
b:fee	hR4?;J
b:fees	z8>?)8
b:fell	;EGJ>i
b:fence	7C:E8n
b:fenna	DDaE?D
b:ferien	:IXH<V
b:ferme	ZF;IAY
b:fermeture	DH<WCb
b:fermé	EHKJ?d
b:fermée	AF=K=q
b:ferry	VJ8B9f
b:fertig	AH?NDh
b:fest	e?SG9C
b:fetch	ECXEg>
b:feuille	Y?:IXI
b:fibra	7=dICL
b:fibre	R?9JAd
b:field	5DQFTU
b:fiesta	GMANEh
b:fifty	BMgONB
b:file	2aE:_R
b:filed	7IIH^Q
b:filiale	>J=GdD
b:filing	GF2Ii;
b:fill	K?9IaL
b:fin	P2XSGF
b:final	hAN=BC
b:finale	?E8HPZ
b:finaliza	CHlGH5
b:finance	PEAMCa
b:financial	=LTLKY
b:find	@Ga:Ea
b:fine	k;I:EA
b:finisce	;Qu@3-
b:finish	;8p<"M
b:finit	?>t>;-
b:fino	Q8QUJK
b:fire	;IhJ5D
b:firm	RFJI9U
b:firma	c9KSBA
b:firmado	OC@:eC
b:firmato	7DIA]Q
b:first	YW6>>V
b:fiscal	AI?MIk
b:fish	UJe@KA
b:fissata	?BFCdI
b:fit	WKaG;B
b:fitnes	FNCMHa
b:fitt	L?2E2o
b:fitter	PJ<K@b
b:five	]H@A[A
b:fix	]EiB62
b:fixed	7Pp=H=
b:flat	<@Q;]U
b:flight	;G3J1~
b:floor	:H3K<q
b:flower	@L>LdU
b:flu	;L9JaT
b:flue	AKHOJg
b:fly	3AU?ZS
b:flying	ZE;J<T
b:fois	JbLCTD
b:follow	Oa%>IS
b:fond	X;@E>Y
b:food	4CIINk
b:force	3BdB2K
b:forderung	?HKNMd
b:forfait	4BSLFf
b:forfaitaire	bNIMOA
b:forget	3G[K6e
b:form	?IGN]K
b:forma	9bCG>W
b:formule	B>PX5Z
b:fortnight	Y^9KGE
b:forward	JC<CcI
b:foto	AB5FRf
b:found	aA4[:K
b:four	T>W>;T
b:fr	Sa(>aB
b:fra	@GBK:i
b:fraccionado	c^MNN2
b:fram	9E^H<J
b:frame	AJtF>/
b:frau	9>?CUb
b:free	5>X3Da
b:freiburg	EIAMEd
b:freitag	WC;]V@
b:fri	W9*H^D
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	W;CICU
b:frost	[@8J;V
b:frühesten	<cN?;T
b:fue	88:E@s
b:fuel	KIOL?X
b:full	c;KQ?M
b:fund	X9W8"T
b:funeral	BE?G5j
b:further	R<PBLR
b:fv	<FaKGJ
b:fällig	Z[a=A3
b:fälligkeit	YMO;)J
b:fälligkeiten	v1@C12
b:fälligkeitstag	R>?HAV
b:février	a]OJQ7
b:fête	ZKMM@[
b:fünf	GKbIED
b:für	RE?ROU
b:g	8B[G=X
b:gaat	9kE9'N
b:garag	<KMJg<
b:garage	W8TO@I
b:garanti	3Q[2SO
b:garantie	3Kn<3?
b:garantito	=J^G8L
b:garantía	9ChE2E
b:garanzia	5<g?9H
b:garden	7=@=.p
b:gas	6AICbQ
b:gasto	U?8@[O
b:gate	E>]C%Z
b:gave	BE^C2U
b:gb	F<kI8=
b:geb	@DDJBq
b:geben	BG]ZE3
b:geboren	EGBHEg
b:geburtstag	LICK@e
b:gebühr	SQ3D?V
b:gebühren	V8IGJO
b:gedaan	BAXK8X
b:geef	=95:o:
b:geen	W5XDWF
b:geht	RJhO%A
b:gekauft	AE:J?l
b:geld	eQ5%;S
b:geldig	<CT>6Y
b:geldt	2CN;TU
b:geleverd	ZEAL@R
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gelten	GGXH@a
b:gemeente	L@:G/k
b:general	9IJKg?
b:generat	AJDF>i
b:gennaio	]S<G>I
b:gentile	EGOKBa
b:geplaatst	DE=D@l
b:geschlossen	<GgB2@
b:geschrieben	>JBLHf
b:gesendet	GG>G=j
b:gesloten	EFFH5p
b:gesperrt	CLBKAh
b:gestione	MI9a@W
b:get	U8I2MV
b:gets	rGP;I4
b:gett	<A=M]Q
b:gewesen	6<@LFl
b:gewohnt	;kKLJ7
b:gezahlt	8GWGF_
b:gibt	RF2@TY
b:gift	B[.?-e
b:gilt	L;jE'F
b:ging	;>AK@l
b:giorni	U5P63V
b:giovedì	P>9P_D
b:giro	I?HNJ]
b:gita	4E3A]]
b:giulia	@J>HYY
b:give	a>KaP9
b:given	]@>S"Y
b:giving	7GWY5V
b:già	N45C,l
b:gmbh	?H>LHk
b:go	P^O<6S
b:goed	ECR;9c
b:goes	He?<#Z
b:going	R:MG:Y
b:gold	@AGF>d
b:gone	(@e>0Q
b:good	G:cF@I
b:goodbye	3GbL@M
b:got	N:];ZF
b:graag	k?K4V'
b:grace	sD/a7.
b:grand	EKIO?e
b:grande	AF?MXT
b:grant	:6b>*X
b:grateful	mMIK?2
b:grati	(99,Ny
b:gratuit	BI8aZ;
b:gratuita	3A36Wg
b:gratuite	4HO4PX
b:grave	fN[OO8
b:green	3HTE_I
b:gribouille	@FHK^X
b:gros	/E5J@u
b:ground	[]6H8H
b:group	8JJH>d
b:grundsteuer	e<=HBF
b:gst	5T9Y;f
b:guarante	4EiE8=
b:guarantee	<EcHAF
b:guest	5ISD7a
b:guthaben	5CZFC_
b:gutschrift	7@=JCp
b:gym	5ZiJE?
b:général	HFALDh
b:générale	NB<CUQ
b:gültig	@EVA8Y
b:h	[>a2?L
b:ha	R5LL6c
b:habe	WF;E@U
b:haben	J3HFCa
b:habitation	BJgECB
b:hacerlo	KFaY<E
b:had	+T.MGx
b:haftpflichtversicherung	/LLNMq
b:hai	eI9IDM
b:half	qL0EQ>
b:halte	@LHH7i
b:hamburg	GJ<L:n
b:hammer	=H>NFm
b:hamper	7^@NDb
b:hand	P;BQUS
b:hanno	.K[A1_
b:happen	j[6C@:
b:harbour	P5VT0W
b:hard	:L9d>V
b:harold	DKCKCe
b:hasn't	jG4V0D
b:hasta	V.XYM?
b:hat	&CV45s
b:have	Q@MQ[G
b:haven't	EAc[I<
b:having	TK=CaE
b:he	Y?#6dE
b:he'll	LH]J2T
b:he's	eA>HQC
b:head	UEBD7_
b:health	+XC<iN
b:hear	H>:SZS
b:heard	SIUD<P
b:heat	UB[B3E
b:hebben	@PX3OZ
b:hebt	@?5AWa
b:hecho	8ECJCk
b:hedge	8I9?Zc
b:heeft	.5W<5b
b:heer	BESI@V
b:held	[<%DA_
b:hello	-CaD>Q
b:help	f>FE;D
b:hem	29P9U_
b:hemo	BHDK>i
b:her	Q:27El
b:here	XAZ>II
b:hereby	GIaD:J
b:herinner	B@DK>j
b:herr	OG=EbE
b:heuer	[A^D<B
b:hey	>LOI^H
b:hi	V4SBQM
b:hier	YG7^6Q
b:hierbij	dB?IDQ
b:hiermit	[IR>QL
b:hierover	BBCKBg
b:high	MMGL?a
b:hij	;P<EFd
b:hill	7I=LCn
b:him	DA==V]
b:hire	U8e@3A
b:his	FXI6SR
b:history	3>>J[]
b:hoeft	6X@;Pa
b:hoekstra	;IJNKj
b:hof	CIY?>W
b:hogar	8EILLd
b:hoja	>?9DbO
b:hold	OHh6S<
b:holiday	T@KD0W
b:home	<?=CYe
b:honour	LFaE:F
b:hope	QJ:I6_
b:hospice	HF?I_H
b:hospital	^@aD.A
b:hospitalisation	MMCOMc
b:host	=?_H8M
b:hot	@GUE?V
b:hotel	^8-ETL
b:hour	5F8EEx
b:house	QAa@4I
b:how	;aSLYF
b:hp	JK=LMc
b:hrs	8D^IaE
b:huidige	CFg?:E
b:hurry	TEEF>]
b:huur	LMLB8a
b:hygienist	KH=LUP
b:höhe	WX?IEM
b:i	IEM@@d
b:i'd	xJ7GM'
b:i'll	QB2B/a
b:i'm	+E.C4~
b:i've	UG?I7^
b:ice	>KLIFd
b:ich	h46J<P
b:id	4;XBcH
b:ideal	ACKLDg
b:iets	@a:KET
b:if	W>CGdF
b:ignore	"F:G5~
b:igual	a7aY=1
b:ihn	aZWF@1
b:ihnen	=.?<^d
b:ihr	:>j:DP
b:ihrem	QaHEM?
b:ihrer	%aC@VR
b:ii	_U0F5J
b:iii	kODKB5
b:ik	A6,9dQ
b:im	CCX>WU
b:importe	^;8>0W
b:importo	Ci8B>H
b:incasso	ET<E>V
b:inception	VK7HEa
b:includ	L6PZLN
b:income	@EKFfQ
b:increase	4E@LLr
b:info	<B^G[@
b:inform	>NIET^
b:information	=[XB5I
b:infraction	<KCMAo
b:ingang	>FBG?m
b:ingangsdatum	EBCJCj
b:ingresar	mEFD?8
b:ingresaremo	,>MFFv
b:ingreso	V:=D=W
b:inicia	B=[JBO
b:inicio	Q@9CS[
b:initial	YMiNN2
b:inizio	DF>G:o
b:inleveren	6Cb3e,
b:innerhalb	]<;WBK
b:inscription	5@QBg=
b:inspección	=JWI?[
b:inspect	/CYC1a
b:inspection	+6_<ET
b:install	785G@s
b:installment	J2ILHa
b:instalment	bV5G@G
b:instead	CD/Tad
b:instruction	6H7k:D
b:insur	CDO=;[
b:insurance	">j:CS
b:insurer	6aF<8_
b:interac	77INMm
b:interest	Z4GD3X
b:internet	KDS<XL
b:interview	=G.DU_
b:into	G6;SGh
b:introductory	2EiJBB
b:inv	8GEJGq
b:invece	SCR_6O
b:inventario	7F5G]Z
b:invierno	AN9I<k
b:invit	DM>MHa
b:invitation	;I9ASm
b:invitiamo	iLHFF9
b:invoic	QL<EWM
b:invoice	WA8IC]
b:inès	ILJNLa
b:io	KD9>1i
b:ip	BHINOa
b:iscritto	?FcO3H
b:iscrizioni	>I9BVW
b:isn't	]AaN7B
b:iss	>ITLAT
b:issu	'FGB4~
b:issue	C@FF5k
b:ist	P7c4^B
b:it	c@]EL?
b:it'll	6cRDNL
b:it's	UNfDR5
b:item	8;JEhI
b:its	>J[>4Y
b:itself	W^8D3R
b:iva	)jb@<7
b:j	>GaKCR
b:j'ai	<?LIQ]
b:ja	NZX<4S
b:jaar	4DfLFG
b:jaarlijkse	<6XB=a
b:jaarnota	FH=KCg
b:jab	<GBEYa
b:jahr	]EFT:J
b:jahre	:DlA9?
b:jahresbeitrag	Nb=SB;
b:jahreshauptversammlung	?B6BbO
b:jan	SBIJ?V
b:januar	KaZC=I
b:januari	R^>BAE
b:january	JT?HNX
b:janvier	Oa9H?L
b:je	GSW=?X
b:jetzt	FYN86X
b:jeudi	W?9FZK
b:jo	@EOK=^
b:job	<GWKBa
b:john	9MBMJl
b:join	HBA?,o
b:joint	SBQ>[G
b:jour	A8TNYI
b:journey	;IaHGT
b:judg	BLDNDf
b:judge	VK<H@R
b:judgment	=KKOJh
b:juev	ADAJcJ
b:jullie	>AV8XT
b:jun	kC9G@;
b:junior	aD9I:L
b:junta	=70BbY
b:jury	?GVIYN
b:jusqu'au	E:TYFN
b:k	U9YE1P
b:kaart	BBdYO1
b:kan	E;?ea7
b:kann	8IO2aV
b:kantoor	[CMI0Y
b:karte	5FS::c
b:kassa	[GPDS<
b:kassel	IICKGa
b:kater	E@@JBc
b:kaufdatum	AI:MDn
b:kaution	OT<DBV
b:keep	aXY2N;
b:keer	^Z8A4P
b:kennzeichen	HM?NFe
b:kept	OG;GUV
b:kerbrat	FEHMAh
b:kes	aDBODC
b:kestrel	BK:JSd
b:key	S=Z;a9
b:keys	D@j9O<
b:kg	T@9H>Y
b:kick	[=?J?W
b:kids	G@BK;f
b:kind	XHUW;F
b:kinderopvang	JW?JFT
b:kindly	^CN:X@
b:kit	RE9DSZ
b:kitchen	V@W<a?
b:kl	[G<J<R
b:klaar	9a3=M]
b:klasse	/D7J^a
b:klein	9?aJUJ
b:km	7G5I<z
b:knock	cBCK@I
b:know	8EVXc/
b:kom	ZB=?RJ
b:kommt	FA%<cO
b:komt	S5E:^K
b:konto	]U4Q6C
b:kontoauszug	AFDLGj
b:kontostand	?CBK<p
b:kontrolle	=F:G]M
b:kopie	@LGIEc
b:kort	JR@A]M
b:kr	aG8I=E
b:kraftfahrtversicherung	CJILGf
b:krijgt	A:9=1t
b:ksh	fA7J1H
b:kun	LG<Fi3
b:kundennummer	AIGMIi
b:kw	:@LLMj
b:kwartaal	>DQb5S
b:kwh	.6nEEH
b:kx	?JGNJc
b:kündbar	79Cp3*
b:kündigen	EBbW0>
b:kündigung	9DEl*F
b:kündigungstermin	AFR_?:
b:kč	cE@J?A
b:l	G7ADOc
b:l'abbonamento	4ZXL;K
b:l'addebito	?W@H?W
b:l'agence	CC9U_G
b:l'anno	<SL7YQ
b:l'année	X?UH3N
b:l'assemblea	GIFJf;
b:l'assemblée	=EBITW
b:l'eau	GKAE9i
b:l'importo	UTDA<T
b:l'ultima	4[aB;A
b:l'échéance	RWe=D6
b:l'étude	jA>G7@
b:laat	1:OXYB
b:laatst	6E@]6]
b:laatste	M?U^=I
b:label	MD1@cG
b:labour	:FaD7M
b:lads	PMYM?M
b:lady	XL;KDT
b:lamb	aG9K;S
b:lamp	=J;LZ[
b:land	K@,AdG
b:landlord	Y@6=1b
b:lane	PEIG3a
b:lang	H?;@Bj
b:laps	4>c=7L
b:lapse	2F^G?M
b:laptop	gGQLH9
b:larkmobile	EA?I@r
b:las	36FRT]
b:lastschrift	8WBHCX
b:late	ZE@>"[
b:later	b7MPW9
b:latest	iBEOF=
b:laufend	:DaHDI
b:laufende	>Ee61G
b:laufzeit	;@[I5S
b:launch	=C6Ic[
b:lausanne	IJELGc
b:laut	;GaF>^
b:lavori	6E6C1y
b:lavoro	<F<E6n
b:law	YGHI@T
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	AJDKAd
b:leak	;HUGF^
b:lease	<HaJFI
b:least	CFW>KV
b:leav	LN6/Lc
b:leave	AWGW]?
b:lector	CK=LFi
b:lectura	67<CGk
b:lecture	BKCHcD
b:ledger	aI?LEK
b:leed	BJ:LaQ
b:left	FKd?CG
b:lei	67FBaY
b:leistung	9CIJBm
b:leistungsdatum	?ECJ@h
b:lena	F@ZH;_
b:lens	HGZI>W
b:lent	@M=MBk
b:les	Ma(6Da
b:less	OI<HWT
b:lessen	;KHNBh
b:lesson	=4GVeN
b:let	LAYKi)
b:let's	mHCC56
b:lets	;KnLB6
b:letter	A@GURY
b:lettre	6CLqE/
b:lettura	4B6@dN
b:letzte	P_)3SQ
b:letzter	JBNa%L
b:level	AH^N>O
b:lever	;G8GPa
b:levy	iA5HAB
b:ley	BD4C:t
b:li	R?>;SV
b:library	5DOFS_
b:licence	@DiH2H
b:licens	;GQ?KX
b:license	MNaNMC
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:lieferung	O>RFIV
b:liefst	ZJ?<g0
b:liegt	KFQW-W
b:lieu	<R5DRY
b:life	RIaEZ2
b:lift	TUAD/Y
b:ligne	W70:SW
b:ligt	5?3>Rj
b:like	rAHA],
b:limit	R?CE6Z
b:limite	U8YZ?D
b:line	'<a:2Y
b:linea	9B[H:O
b:liquidación	JOBOLc
b:list	">APaa
b:listino	=B?JDg
b:litr	LGAJ5b
b:little	6DWGP[
b:live	MEWE4U
b:livraison	FLDL8k
b:livré	GIAK=j
b:llega	>C[E9[
b:llegada	HIFNaC
b:load	HP?C1e
b:loan	h>BBOC
b:local	>=>JX[
b:locataire	TI1H:i
b:location	a8kWE.
b:locazione	BGcKCC
b:lock	"3c:dB
b:locker	.Fj9PL
b:loculo	GH]J<M
b:lodg	?3EBcZ
b:lodge	SE3DaM
b:log	DNA>aV
b:loi	FFBKEh
b:longer	JEf=K@
b:look	;8:9^c
b:loonstrook	KOGMMa
b:loopt	GGf0.J
b:looptijd	7@l@4>
b:lopende	=CaE?F
b:lorry	UFPM9R
b:los	YL5H]L
b:loss	:JJMDi
b:lost	MBa?3J
b:lot	i@5HF@
b:low	:KGLYW
b:lower	:GYI=S
b:loyer	Va(?=P
b:lsv	8iCKH8
b:ltd	LM9OFj
b:lump	V6<KG]
b:luna	GGbJGA
b:lunch	ALGMCd
b:lundi	>F9[0k
b:lune	DBICbF
b:lunedì	EE;AYO
b:lyon	FJDMGf
b:längsten	[CW=6S
b:läuft	5Ir00>
b:lì	HICNIf
b:límite	];RX<A
b:línea	[;LP8Q
b:m	H8^PMD
b:ma	O=)SYN
b:maak	w;:?I*
b:maakt	bH<G:O
b:maand	9[UKCN
b:maandag	AE9ZQU
b:maanden	1EoC5?
b:maar	OGY@SN
b:machine	@FEGEe
b:madame	8G2ZbU
b:made	=?;ASm
b:maestra	RI9Bh3
b:mag	XA[U6H
b:mahnung	ADAKBg
b:mail	I8QSGU
b:main	=@Qb1L
b:maintenance	VB<JET
b:mairie	]E;D7b
b:maison	:HDI;m
b:make	i9C3OE
b:maken	5??<Pl
b:mal	9X:[AR
b:malgré	@GFMDi
b:man	MBP=XM
b:management	PB5CKX
b:manager	?;A=Ee
b:manca	@GCXXN
b:mandat	2iN9JA
b:mandate	.UBJQ]
b:mano	=MeGY:
b:manufacturer's	GM>MLe
b:manutenzione	EH?I+u
b:mar	UA7G:X
b:march	8JRLaO
b:marché	DL<J?j
b:mardi	S8.@gA
b:margaret	Y>eF:E
b:mark	?FJY<Y
b:market	XGWJ=I
b:mart	D<1?[T
b:martedì	W>S@YA
b:marzo	a:WIE?
b:match	7D8HTa
b:maternity	<GPMKc
b:math	9CHJaH
b:matrícula	iEF=AI
b:matur	N=fA3C
b:maturity	A:s=34
b:me	k;AW@B
b:mean	eL_BV%
b:medical	5DC@jT
b:medien	:=>K^Z
b:mee	XGN:PO
b:meer	9H-aRN
b:meet	L?3EO^
b:mehr	@IVVAY
b:melden	;I73kJ
b:member	_SA;NN
b:membership	4;eO4N
b:mend	=JSI;^
b:meno	,R2b8f
b:mensa	Ob<H<G
b:mensual	7XSECT
b:mensualité	JW>D?R
b:menu	3;:GLq
b:merci	oD.KZ&
b:mercoledì	J?6QYP
b:mercredi	:CKHdL
b:mes	SXGbV2
b:mese	/H^?OQ
b:mesi	4PjL)D
b:messe	AMCK@j
b:meter	3AGEVa
b:meterstand	6A;CbH
b:mettre	]L:h66
b:mi	V.%_GT
b:mich	XJCE7S
b:mid	IO8NHl
b:midnight	TAaC7K
b:mietbeginn	T?4BAf
b:miete	_a:<1:
b:mietvertrag	BJlF?3
b:mietzeit	;KWI>Q
b:mijn	?I9Y4h
b:mile	<CNMG[
b:mill	SCLG@X
b:mindestlaufzeit	:<a<;M
b:mine	?MGLf@
b:mini	CDDMKe
b:minimum	L@i@?D
b:minorée	eNLLN<
b:minut	4F7IUb
b:minute	<LBGSZ
b:mir	q@0R9:
b:mise	:D>H?r
b:miss	p=2<JC
b:mit	>aVFYA
b:mitad	]^BIA8
b:mitgliedschaft	:ISL?X
b:mittwoch	Y@4R^A
b:miércol	=D:Ti;
b:mme	>jT:.B
b:mo	2:8[M]
b:mobile	H=QF9_
b:mobilfunkvertrag	JNfPH<
b:mode	7_BIF[
b:modulo	7J;N_H
b:moet	_2(T[<
b:moeten	M8NSHU
b:moi	_G;Y9O
b:moin	=Ga::W
b:mois	+ffLE;
b:mon	S93KhF
b:monat	[RJ;FN
b:monate	9=ab8<
b:monaten	HLiDL9
b:monday	ZG/EMX
b:money	~701">
b:monitor	<HaJCG
b:montag	HI@IQT
b:montanari	<GIMGi
b:montant	Ve9;9@
b:monteur	=D>Dh?
b:month's	Y:L;5_
b:monthly	dL>;4J
b:moor	LIBG>b
b:more	7SPOEa
b:morning	ZLBO@O
b:mortgage	S:S?2S
b:mot	/>lYB@
b:motor	-BZA9Z
b:move	8;L>YW
b:moved	)::@Zm
b:movimiento	;CILKi
b:mr	_=0=RS
b:mrs	L;<?:k
b:ms	N@OGQU
b:mulhearne	@D<LEn
b:mum	AKCEKa
b:museum	8GGDTa
b:music	MOR^:F
b:muss	W@0f?M
b:mutuelle	Y;VJHK
b:muy	N;R[:I
b:my	a<:XET
b:más	YN3^M:
b:möchten	FFXaE3
b:möglich	4B1aRY
b:müssen	;[O@MY
b:n	K^SC5M
b:n'est	c?_C7<
b:na	L:[[.H
b:naar	S7=X3^
b:nach	V/H7RR
b:nacht	LJFMCf
b:nachzahlung	c9FLKI
b:nacimiento	KLIMKa
b:nada	.gYN5>
b:name	;<L<mF
b:named	iMJL<;
b:namely	eNLNG=
b:namur	DH;MEk
b:nant	KNFO>i
b:nata	FGAI?j
b:national	AL?MGf
b:nato	GHFLBf
b:nature	CJFLGe
b:nd	RY7FEM
b:near	BM59a_
b:nearly	<I^MKO
b:need	SGKVU@
b:neemt	=IJBNa
b:neft	BMLNJa
b:neighbour	<K<F<m
b:nel	TCXG=N
b:nella	@HEG=k
b:net	e73@8F
b:nets	UH4J9X
b:netto	R1<@:a
b:neu	EUVF?P
b:neue	WTO7CR
b:neuen	B__N>7
b:neuer	KYEJ;]
b:new	5ZI=Eb
b:ni	AJaC;T
b:niet	NC;a9[
b:nieuwe	&]@[RM
b:nieuwjaarsborrel	FE=?aM
b:night	J=BAfI
b:niks	<7=:5p
b:nine	BD9I@h
b:niño	@KTH[L
b:no	;B?aOc
b:noch	S@c2?M
b:noi	G[2].Y
b:noleggio	DXaGG=
b:nominat	=FINJf
b:nomination	4J9<dJ
b:non	V9Ql4:
b:none	=H<MHh
b:nonostante	?IFKEg
b:nord	NMGNKa
b:normal	GaPE0Z
b:normally	:L7H;l
b:nos	.GUL@b
b:nosotro	3EMK1i
b:nostro	ZK=aV=
b:not	L;UIIT
b:nota	EU=C9a
b:note	P69U9c
b:noth	AJ=@%o
b:notic	=G_K>U
b:notice	:<5tFY
b:notificato	BD>FUa
b:notre	a8U=AO
b:nous	VM;^TC
b:nouveau	PU4N5Y
b:nouvell	;;=d7S
b:nov	DKBNMg
b:november	8ADNHl
b:novembre	5;?E[j
b:now	a7R>>N
b:nr	4=^I@X
b:nuestra	JB;@5h
b:nuestro	8BiYB:
b:nueva	NSJ?VR
b:nuevo	9=*<fQ
b:nulla	HNC;9b
b:number	W8A9gE
b:numero	29_?+X
b:nummer	?H3GSc
b:numéro	5;jK5B
b:nuova	9;UA1f
b:nuovo	NJ3Z7d
b:nur	G>Kc<U
b:nurse	;LIABe
b:ny	gBNOM;
b:nächste	FAY3TO
b:nächster	8X@YTJ
b:né	HH>ZF[
b:née	IHFLGg
b:número	R]OGX:
b:o	a:;p=E
b:obermoser	Ka7B6M
b:objection	-H6:z0
b:objet	aGH@FQ
b:obra	2CL@Id
b:oder	ZL?aV8
b:off	KRPb8L
b:offence	'C2E;|
b:offer	1C2@Sq
b:offert	GDA<6f
b:offerta	=_VIDG
b:offerte	:>5F>r
b:offic	CNGNJb
b:office	QA8S[Q
b:officer	8ILFbQ
b:offre	DB=E=h
b:oficina	JE9:-o
b:og	IHELHa
b:oggetto	@DMJZL
b:ogni	9=PB:h
b:ohne	aAOMN@
b:oil	QC?KWT
b:ok	BC<LFk
b:old	1KA>6s
b:oltre	aDGSAE
b:om	&3IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1@aB5_
b:online	Z74G^M
b:only	>?aLPM
b:ons	H7GOK^
b:ont	FJSF?^
b:ontvangen	WM5ANQ
b:onze	S962De
b:ook	94UM1l
b:operation	KL>JN_
b:opgehaald	99:C7r
b:opgemaakt	7<9H:t
b:opgezegd	4GNVaG
b:ophalen	IK@:ZU
b:opname	ILDNCc
b:opposer	DI8c>T
b:opt	4<2Ye<
b:optician	JNaM@K
b:option	JN=LWY
b:opvang	:@QGC^
b:opzegg	AG6b7S
b:opzeggen	:EKq%.
b:or	YF?_8R
b:orario	CJ=I7o
b:orchard	NI=K@a
b:order	J[C@/b
b:ordinaria	M?<Fp:
b:ordinarie	j>GLL9
b:ordinary	8E7N@t
b:ordine	AFDJEh
b:ore	3=aa1K
b:original	5C5ISn
b:other	a:U>GK
b:otherwise	ZaSW8:
b:ottobre	<<EMHi
b:ou	]@SVW"
b:oud	IJ?KBh
b:our	N@*CAz
b:out	<QLDJa
b:outage	GK;M<g
b:outside	3FOF/e
b:outstand	aE6KQG
b:ouvert	DGPF<^
b:ouverture	GBBLEc
b:overdraft	8?eHFQ
b:overdue	W><I9^
b:overeenkomst	BBhHD?
b:overmaken	fBKLH;
b:overtime	2F?Fab
b:overzicht	H5FLKl
b:owe	hA1F4K
b:owed	[:8D4Q
b:owing	[@FKFL
b:own	:I<FLh
b:owner	a=/BVJ
b:p	B;FAWa
b:package	TAmE?2
b:paga	[iC1Z+
b:pagabile	e?688F
b:pagada	8@UFA_
b:pagado	G<?FBf
b:pagamenti	TJXK>J
b:pagamento	Oa294P
b:pagar	^U:98D
b:pagare	jEEX9:
b:pagata	S>JA>Y
b:pagato	D;0=5r
b:page	E??GaS
b:paghi	^G@<>R
b:pago	TU6A=S
b:pague	n>5=??
b:paid	WBRE?[
b:paiement	YZ2??N
b:paint	RG:L>^
b:painter	9J6L9p
b:pair	?KHMJd
b:paket	DH]L=M
b:palestra	BA?C>h
b:panel	3@Hd3V
b:panne	EK>HAg
b:panto	FE?K5h
b:papel	aKFDY?
b:paper	0A[8WR
b:papier	3SNE8f
b:par	Q];aAB
b:para	U(,lW@
b:parcel	GE-EJl
b:parcela	SFI^>G
b:parent	S??H?b
b:parish	WHHH3]
b:park	H@EGUY
b:parkeren	>JZP<V
b:part	c=NP3K
b:parte	5dTA*M
b:partenza	6?;KdI
b:parti	PBNH9X
b:partie	XC6C8d
b:partir	BBRW(_
b:party	9G8@Qg
b:parvenir	aBERJA
b:pas	TL<JKZ
b:pasa	5M7CYR
b:pasado	[?6GZK
b:pasaremo	4sFKF/
b:pass	65wG,B
b:passa	VW3@aA
b:passage	AGCLAm
b:passe	Hc4C[@
b:passer	cLAC:N
b:passera	4@5ClB
b:passport	+?C@hW
b:passé	/;R@,h
b:past	a@hE<1
b:patente	EBaG9D
b:patiënt	IMGOJd
b:pay	eM=D6V
b:payable	^K1B;R
b:payer	aZKH+D
b:payez	j=79DC
b:paying	_>:9TJ
b:payment	[a2@5X
b:paynow	XIJL>M
b:paypoint	fIINJ>
b:payroll	7=ACXm
b:pays	>[1D7a
b:payé	BLNH?_
b:payée	UC9NLT
b:pec	DGJ_@S
b:pedido	FKCM;h
b:pedimo	jIDA_-
b:pedir	=F_K5R
b:penalty	eF>C?F
b:pencill	:I?JCh
b:pension	Fa@FKV
b:pensión	;FINNg
b:people	/FVFDb
b:perdu	:E_Gc8
b:periode	TCOM=P
b:periodo	I=aDAW
b:permanecerá	BMBJCd
b:permanencia	8FsGG.
b:permiso	>IkKD;
b:permission	8HOEQY
b:permit	?FoBN6
b:permitt	8IHK9l
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	ZMC[?>
b:período	_A=GFN
b:peso	:>BJHk
b:pet	@?R=Fa
b:petit	>BW<TR
b:petra	kIDH?6
b:peux	jJBE?<
b:phone	P?COSS
b:photo	AE6CeK
b:photograph	4L:DnB
b:piano	L[Q@,N
b:pick	2W?=]a
b:pidió	;fBIGB
b:pie	aK@GY>
b:pieza	6;iFEI
b:pileta	=E@HCj
b:pin	F>PHVU
b:piscina	EI?I?i
b:pitch	[EbF<>
b:pizza	BJALcJ
b:pièc	3CaA^<
b:più	B7QaQK
b:plaat	<[a=4G
b:plac	;?9<Rd
b:place	KKd=NC
b:plan	IDaaP6
b:plann	Aa8=KZ
b:plant	6J>B8n
b:plate	7BUF>]
b:platz	<aUWN9
b:play	LITH:U
b:plaza	2>[A8a
b:plazo	^&SUK@
b:pledge	l?9KC8
b:plein	HBeA@B
b:plek	BNnIB2
b:pls	hHAHL4
b:plumber	IKDI<a
b:plus	MFbYM<
b:pm	M?JXYI
b:podrá	KD;=_Q
b:poi	A^:ZCK
b:point	&=9ALp
b:poli	H7_;9P
b:police	;D^EYD
b:policy	;DcD?R
b:polizza	V:OBKR
b:poll	9H:J5q
b:pool	1FU@/b
b:port	FHFK>c
b:portal	9@EReI
b:portfolio	@AGCT_
b:portion	cL=KAO
b:porto	e>9C=F
b:pos	9FCKAk
b:pose	Y;?I?Y
b:possession	9HfH>C
b:possible	cB<^;?
b:post	B=F8Re
b:postal	BZaKRA
b:postma	?G@MHg
b:postmark	jB5C3G
b:posto	_;jF48
b:posé	=BCLIh
b:pot	OFBJ;c
b:potato	WJGK=V
b:pottery	EJKI=a
b:pound	aJ=?5L
b:pour	^?MaU4
b:power	HAaH.N
b:practice	aCWL9G
b:praxi	@O?H@h
b:pre	,aUE^F
b:precio	%3NF+o
b:preferisce	H?T]AC
b:preghiamo	iICC7H
b:prei	5S0:%z
b:preisgarantie	8Ca:1R
b:premie	OX4CBV
b:premier	UX5<7P
b:premio	HF6?Bg
b:premis	1Dl?8B
b:premium	jJT=;<
b:première	8gLE9H
b:prend	:BhD:D
b:prepaid	P<QJVN
b:prepar	1D7H@~
b:prescription	AGd@@M
b:present	MLnC89
b:presentar	8I7?bM
b:presente	6=7TbX
b:president	?K@LBi
b:pressure	?G:MBk
b:prestado	CD>E_I
b:presupuesto	=I7K@m
b:preventivo	=H>IBk
b:previa	FIBK@d
b:previou	4E-HB}
b:prevista	;FCJMd
b:previsto	1]4CX_
b:prezzo	3SR8*i
b:pric	0F9B-w
b:price	IT:?@g
b:prij	/T?P4i
b:prima	?QCQ9h
b:primary	ALAMFg
b:prime	I^9GHR
b:primer	4ZQ?5a
b:primera	aS:@a5
b:primero	9[[D4Q
b:primo	:R[D5R
b:principal	UI4F_I
b:print	T>B=2a
b:printemp	>H;?X_
b:prior	aKT?AF
b:pris	=HVEEZ
b:private	FJAGBe
b:prix	6@D@Ra
b:prize	4I:I8q
b:pro	k7D=>A
b:process	5A;K@n
b:prochain	AaX=S@
b:prochaine	aP7HCY
b:procè	F@XM@T
b:produc	EEDNId
b:product	2EjY6<
b:program	ENXG@U
b:programmata	JLDM@d
b:promis	LF5A0a
b:promise	;HfD:G
b:promo	?FHH9a
b:promoción	CI2JCn
b:promotion	EI9LIj
b:pronto	<Z=I^W
b:proof	5I1?q>
b:property	a@3HVZ
b:prossima	EN2@ZU
b:prossimo	Ra(8a7
b:prot	GHFOLd
b:protect	6IoD5<
b:protection	==vZ;(
b:protokoll	FHBJ>g
b:prova	@AbF=E
b:provid	dMJMFA
b:provision	aIKNKC
b:provvedere	aKA?<N
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4tBRH+
b:prélevée	0jCKEB
b:prélèvement	_a*HD<
b:présent	bI;TX<
b:prévenez	;LAUY>
b:prévu	MZ3FWG
b:prévue	>B>BQd
b:prêt	<B[FRI
b:próxima	OWC<c>
b:próximo	E_6NRN
b:ps	@EZC:X
b:public	5X:M?l
b:publish	=B<C<k
b:pued	UET7EV
b:puede	Y;([^-
b:pulizia	<A7DRd
b:pune	DLAMDh
b:purch	<LNOOe
b:purchase	B;QD:g
b:put	]I%MMT
b:può	IB/Nm:
b:páguese	r@59:3
b:póliza	B:Z:8W
b:q	JF:L6f
b:quando	d]:?X/
b:quarter	a7?A9O
b:quay	:NBJEc
b:queda	'8V?4s
b:quedará	=CgH?@
b:quello	59X:ST
b:questa	DKAV9[
b:question	4KU>XT
b:questionnaire	4J4>v1
b:qui	FIUb/L
b:quien	2?>TLf
b:quiere	9FYZL3
b:quimper	LJCDCg
b:quindi	aO[>::
b:quot	7EAMGm
b:quota	f<;Z:@
b:quotation	5I3M@t
b:quote	a=0B:]
b:r	[M:B?T
b:ra	IKDKDc
b:rabi	06T<eE
b:raccomandata	7J7aXH
b:race	WE4J4X
b:railcard	EEkI>7
b:rain	7F;J?n
b:rais	0D@GXl
b:ran	AL2KDn
b:rappel	0?2HVi
b:rata	a_.=3G
b:rate	WRP?=N
b:raten	aKLNX?
b:rather	S@;aMB
b:rating	YL>MGP
b:rawcliffe	WM<LG^
b:rc	=CZGZN
b:rd	aR3C<J
b:re	I?5CO_
b:reach	P8UNMP
b:read	4:??e^
b:reader	EWaL>B
b:ready	9O.BQc
b:real	Z>=G[E
b:rebate	LD6F8a
b:rec'd	L?C@A^
b:receipt	MB4DJb
b:receiv	Q>8QN[
b:recepción	Z>FQa5
b:reception	dLEYC?
b:recevon	eH;OB6
b:recevrez	.ACE:s
b:rechnung	JGAICh
b:rechnungsabschlus	EECFDe
b:rechnungsdatum	F<AFBe
b:rechnungszeitraum	ELJMJb
b:recibido	8EFMHl
b:recibimo	PD;IYS
b:recibirá	4EHH=o
b:recibo	Zl.:1=
b:reckon	LFNG:Z
b:recommandée	IIaWF@
b:recommend	:FaF4I
b:reconduction	8<1g8U
b:reconduit	;L?O;e
b:reconfirm	<N_ISI
b:record	F@QEE[
b:red	:H_Jc:
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nFBC>6
b:ref	2BQHBd
b:reference	WD5JMS
b:referencia	]MaLK9
b:refresher	8DaD7W
b:refund	*?0DJ}
b:refusée	X3=JG]
b:reg	>KCL9s
b:regalo	HLgHD;
b:regel	cFM<Y<
b:register	B4B?jU
b:registrar	VH=GIX
b:registration	^<]@/D
b:registry	MJ=HWT
b:rego	L=hC6F
b:regolamento	IKRE?^
b:rehearsal	OF7E[O
b:reiseversicherung	EEV?CQ
b:rejeté	?DGNMg
b:reken	_N<:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	543=Un
b:relief	JLeNC?
b:remain	^WW;<=
b:remboursé	?D?A@k
b:remercion	aKECZ8
b:remettre	sD:;F1
b:remi	CB9B=s
b:remind	TLcVK3
b:reminder	+B7JMv
b:remise	9FGBbM
b:remit	^G8F9M
b:remov	9B?H^U
b:ren	:BYGEP
b:rendez	KI<CG^
b:rendre	S82:w%
b:rendu	7>CH=t
b:renew	MTUa2A
b:renewal	>Jc_"D
b:renouvellement	7Q8dFK
b:renovación	%TSb@B
b:rent	g=-;<V
b:renta	?HAA:k
b:rental	;i]EL:
b:rente	8[XHAK
b:renueva	=TCRHX
b:renvoyer	?J>?eC
b:renvoyez	.HXCbH
b:reopen	8H7H:r
b:repa	CIENMg
b:repair	&BH@.k
b:repay	dG=C9G
b:repayment	|2->/3
b:repeat	CJaK>V
b:replac	2DMC3r
b:replace	aIQF8M
b:replacement	]F?R0Q
b:reply	)B>FYa
b:report	B?DDUa
b:reprend	7>YA7]
b:reprennent	GXEK=Z
b:reprise	EG=C[P
b:request	V:2RZO
b:requir	U;p1,:
b:reserv	=MLKPY
b:residence	@IaHAN
b:resident	4@WR5U
b:respect	>NaONR
b:rest	j3QA#C
b:resta	K>.a/b
b:restaurant	@MCHDb
b:reste	gPJ^,E
b:resterà	EM=DaD
b:restmüll	?CFNHn
b:resto	x7AFA0
b:restzahlung	S39K<[
b:result	2BLF0o
b:resumen	CCDLHd
b:retail	CKENIe
b:retir	AJ7J=o
b:retirement	=FENIi
b:retiro	>I9[Ac
b:retour	>>9XMa
b:retrait	6m5H>M
b:return	<;>Naa
b:rev	9EAK>n
b:revenue	TA<H=X
b:review	"4";Y}
b:revisión	;A3AW]
b:reward	4CaKHQ
b:reye	UA<>UM
b:reçu	<5L]6a
b:reçue	EA3^8b
b:rhône	GIFKFh
b:ricevuta	=X=I=b
b:ricevuto	CE9EBn
b:richiamo	aC>KXD
b:ricordiamo	AIGK;i
b:rien	<aXO6M
b:right	TUG;UO
b:rijbewij	NOkLG5
b:rilasciata	CAVH5a
b:rilasciato	DDIJ9m
b:rimborso	<GHG=g
b:ring	bA)NVC
b:rinnova	@^NF?O
b:rinnovo	8O"gWP
b:rise	D<;EEn
b:risposta	8N6Va9
b:risulta	LUJE?Z
b:river	<LTLVO
b:rivièr	IKALHa
b:rk	s6?H=.
b:road	B@V@JU
b:roam	;C=KHm
b:rogamo	~C>6I'
b:roll	7?/BXf
b:roma	DJXH>[
b:rond	Pd0:2N
b:roof	6@OAGe
b:room	G;S<aJ
b:rosario	<DCMGl
b:rosenmontag	EKDL3n
b:rota	4IGGSa
b:round	R@.DPa
b:row	WITG7J
b:royalty	YH@K@Q
b:rozeboom	:BUI=_
b:rs	XP/CDT
b:rt	:FGLFi
b:rue	aI?HBQ
b:rufen	>KVMY?
b:run	M2MBPW
b:rundfunkbeitrag	9YHNCa
b:runn	9LRLGa
b:runs	IKUF6W
b:règlement	bN:98G
b:régler	e>=:GH
b:réglez	i<C7=C
b:réglé	?XZCBP
b:réglée	>WJIJR
b:réouverture	DHCL9j
b:réservée	DGaE>Q
b:résiliation	@=Qh5<
b:résilier	?JLS:X
b:résiliez	:K@i>>
b:résilié	R;I6=c
b:résultat	=GcC:J
b:révision	;@;GaU
b:rôle	ILKNJa
b:rückgabe	6?2=n?
b:rücksendung	:I;A^W
b:rückzahlung	,C?GFs
b:s	T.b>a:
b:s'achève	FErC@-
b:s'arrête	DFhGD;
b:sa	4>WEaI
b:sabato	57B7jA
b:safe	V@[K;I
b:safety	AJgJA=
b:sagen	1H=cU?
b:said	cE;FLD
b:sail	DBXH8R
b:sailing	ENJMJa
b:saint	IJEMGc
b:saison	:CLB6a
b:sala	AHYH:U
b:salari	=_@MJN
b:salary	@Y*JAc
b:saldare	rDAC<1
b:saldata	GC=IEg
b:saldo	T.N>8a
b:sale	4L"C@~
b:salida	4C,HYX
b:salle	=K=F;n
b:salt	:H=JcQ
b:salvo	BG4n;8
b:same	UY.?OY
b:samedi	IA;=fF
b:sampl	GMAMCd
b:sample	DI;LY^
b:samstag	U?13WR
b:san	OI<EXO
b:sans	[4[Ja0
b:santa	HMCNKd
b:santé	EI4Kaf
b:sapin	@KCHUW
b:sarà	=[J<JV
b:sat	J9>=gB
b:saturday	[D;?aA
b:sauf	KBSj=0
b:save	9H?LDk
b:saver	8GiIA;
b:saving	BbBD9Y
b:saw	7G3KBv
b:say	NaJaa0
b:says	[3V=UB
b:scade	]MW:Y(
b:scadenza	_SVI17
b:scadeva	6B:KCn
b:scaduta	==BLIp
b:scadute	9EDNLi
b:scaduto	<H;I[]
b:scaffold	6E9G6r
b:scala	9C3HdI
b:scale	FK=LAj
b:scan	/A/?_W
b:schedul	Tf3A/@
b:schedule	a3:Ff=
b:scheme	4BPC4l
b:schicken	BKXF]>
b:schilder	HJBE:f
b:schließt	DEm;;5
b:schon	SX:D>W
b:school	@<aFIR
b:schreiben	EL5d9Z
b:schrijven	Nm/569
b:schutz	CGgJI8
b:sconto	_BXI9C
b:scout	QKLL=Z
b:screen	3EQDaO
b:scritto	6F9FEh
b:scuola	AIUT=V
b:se	M^NF@L
b:sea	DM?aYB
b:seal	5D[IFN
b:search	?J9K<k
b:season	D7XXES
b:seat	nG8?R=
b:sech	@JdAEE
b:second	~:-D%<
b:seconda	[43EVQ
b:secondo	cI^G>5
b:secretary	PFJZ[8
b:secretaría	FM>G?c
b:security	CATH=Y
b:sede	DH<If@
b:sedute	CMDOMe
b:see	f;RD3H
b:seed	PCAG>a
b:seen	LF7C3m
b:segreteria	PD9RQV
b:seguir	8Ib]:8
b:seguro	H/3K7m
b:sei	>>=^9a
b:seis	BGbS;C
b:seit	@@1@9|
b:seizoen	SA_Y89
b:selbst	cXU:H;
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	DH<G9e
b:semaine	@CXIEX
b:semana	=@1Y3l
b:semester	LD6XXV
b:semestrale	WE=FXI
b:semestre	>Tc8RO
b:senior	aGZH8F
b:sent	@<5FBu
b:senza	_GYMY.
b:sepa	5[<C;O
b:sera	"aI38n
b:seront	MOI;SS
b:serv	1E-b/n
b:servic	4BSAH]
b:service	G2]CKR
b:servicio	39X87^
b:servizio	DE8M<f
b:será	0ZX9EU
b:session	O:FCVP
b:set	b-1;7a
b:settl	T?6@'e
b:settle	~B*:"0
b:settlement	q=7B95
b:setzen	s>?EA/
b:seul	FUaHC=
b:seven	_CFK<N
b:shall	DQZ5<Y
b:shar	:?/EXk
b:share	OQRD8V
b:she	+JTOFb
b:shed	0AdHEW
b:sheet	AG9BcR
b:shift	RHYJ:N
b:ship	Y82G:U
b:shipp	FJBMAh
b:shop	Q9[73U
b:short	;LNKDa
b:shot	>F5KWV
b:should	L>?3Qa
b:shout	8J9WaA
b:shown	;=7<Yh
b:shut	S>KC@Y
b:si	a6IWZ>
b:siamo	<IGE8i
b:sich	/MSIaS
b:side	1J9H:u
b:sie	_E:QZA
b:siempre	9laF?1
b:sig	:HDKEn
b:sign	B<FJT^
b:signature	/>TAGZ
b:signé	8=W:PY
b:sigue	4DFU^I
b:siguiente	5i0J>U
b:sim	D=IA>h
b:since	)E=GLz
b:sind	O<:ALd
b:sing	?KBKAg
b:singapore	3@9K_M
b:sino	TBeC8:
b:sit	]]:E7[
b:site	aDUEOB
b:sitzung	<EYI;^
b:six	I=>6kK
b:ski	[J@JKY
b:skip	G?Gb>Q
b:sleutel	6D<Cn:
b:slip	HAcX]"
b:slot	/G5E^^
b:small	9J4M?s
b:sms	<GC]<U
b:snow	PI9J9d
b:so	eDaG@=
b:social	3@3HYa
b:sociale	:=DXcD
b:socio	K=16^b
b:sofa	MG>NDg
b:sofern	QI?cBG
b:soin	XEBL>a
b:soit	w<VGN"
b:sola	4e4BCQ
b:sold	0E1D-~
b:solde	SDY?8L
b:soldé	gEIMH;
b:solicitor	.A8F9u
b:solicitud	4EXLRQ
b:sollecito	2@6G5w
b:solo	4JR6aP
b:soluzione	gT@HE?
b:solène	IHKMDc
b:some	PK=LKa
b:someth	7K]FJW
b:somit	MCeFDC
b:somm	@K>><j
b:somma	U;<9?^
b:somme	]G56-V
b:sommer	IN:NEi
b:son	g?a4"?
b:sonntag	HG:WWN
b:sono	BZQ?6U
b:sonst	[Z7@BM
b:sont	Q5;8]Q
b:sorry	WB7F7U
b:sort	aI8C7V
b:sortie	7I<G^X
b:sosta	LMIN>f
b:sous	ZGLD=W
b:souscrit	LJ=JJf
b:special	8J1IYe
b:spedito	AGCG>j
b:speed	LL:KEc
b:spend	)Ch?GN
b:spent	VBiG05
b:spese	9K=SaF
b:splatnosti	eE@E;@
b:split	fGBL[3
b:sport	IHHF<_
b:spot	OM[K@O
b:spread	j>B?TA
b:spring	S<8B?_
b:spätesten	Y8@c>I
b:square	LK<H:^
b:staan	aa8FAG
b:staat	AMNE#i
b:staff	2A<>Im
b:stage	hJBKE=
b:stairwell	<KONE_
b:stall	5KNID_
b:stamp	]>aB7<
b:stand	SHN:CW
b:start	Q:<@Oc
b:stata	C>:MDn
b:state	NAYG?R
b:statement	+D6JK~
b:station	3G:CUk
b:stationnement	BFWI<W
b:stato	;=7DTf
b:statt	=_BIZG
b:statu	5EcFBP
b:stay	IOX91Y
b:stefan	FLaM>K
b:steigt	AEBMHe
b:stellen	>G@AgC
b:stellplatz	7Kl>I8
b:step	UF:H^C
b:sticker	97eF:I
b:stijgt	BD7I>m
b:stitch	+>8F[R
b:stop	H<Zl<?
b:stopp	-:S?=b
b:stoppen	ADFh=@
b:stopt	88fS5B
b:storage	<AjBW<
b:storey	JM=NFe
b:storniert	=G>=Ii
b:stort	fV;J;:
b:storten	oCA>6>
b:street	,DDENh
b:strike	8D7KEu
b:string	:IVI_F
b:strom	;J>KBj
b:student	<9aA,]
b:study	INeME=
b:stuur	QH6[h+
b:su	DV[<LP
b:sua	K:a66]
b:sube	ACCCFj
b:submit	>KACaL
b:submitt	IH9CaO
b:subs	eDUC4A
b:subscription	IahL.=
b:such	TJ8H@_
b:suffit	@J8eR=
b:suite	5>6W=o
b:suivant	9^>JBT
b:suivante	DW4IWV
b:sul	BZ7@UM
b:sulla	1^=5?c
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
b:sur	I[E6KU
b:surcharge	dG9I:F
b:sure	lJ@I5=
b:surgery	YI9H-b
b:survey	BH=IaQ
b:sus	:B5YdG
b:suscripción	89Ta<K
b:suspendu	;JRHHY
b:swap	SG9IaA
b:sweep	6Fd?<L
b:swept	9H<MBt
b:swim	CMRI>X
b:swimm	AJGI6c
b:switch	"0LhKU
b:system	@HBKZa
b:sábado	@@:FaM
b:séjour	CAQJdB
b:ta	Ja_CV4
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B]P
b:tablet	?GaK_7
b:tag	"^L[a:
b:tage	<GeK<@
b:tagen	LH9FCa
b:tagliando	OF;?d6
b:take	dL@GHI
b:taken	JcN=AN
b:taking	a;5GaG
b:talk	2DNE9m
b:taller	[?5BKR
b:tank	WDcFM9
b:tap	XI=JSM
b:tard	T=DTVG
b:tardar	a;6ZM?
b:tarde	V5K_V8
b:tardi	I<9^XF
b:tarif	LN?=6e
b:tarifa	BABEBe
b:tariff	;?gH<C
b:tarihi	eA5E;A
b:tarjeta	PUTE%N
b:tarn	=ICNaF
b:tas	KNIOEb
b:tasa	_C?LJO
b:tasker	<GFGVd
b:tasso	:EjHG;
b:taux	9GdHED
b:tax	YBW::P
b:taxi	RF[I6N
b:tb	=G]IIa
b:te	YH)GH]
b:tea	HF<H[T
b:teacher	7ISDRW
b:team	MBT>^E
b:technician	<I;IPa
b:technicien	>B6E]O
b:tecnico	AB=Fg?
b:tegen	l;K7M?
b:teil	j<9a76
b:teilbetrag	QHAF@O
b:teilen	U>QNaC
b:telefonata	?XWQ@H
b:telefoontje	AJ__96
b:telephone	KC9C>a
b:tell	"L8^i:
b:teléfono	0EJYXH
b:tempo	[C@9PO
b:temporada	6EMF5b
b:temporary	3IbE6J
b:ten	Q:OTGR
b:tenancy	7A[EAR
b:tenant	3<>7e_
b:tenant's	=G]I@O
b:tenga	;C3?eS
b:tengo	AHhB=>
b:tenth	jB8F8B
b:tenzij	RJ2l?3
b:term	T>d?3K
b:terme	8;oA79
b:termijn	bVI>7B
b:termijnen	P^HIZ<
b:termin	m2:7F@
b:termina	G)i7ID
b:terminan	@UbF?>
b:terminat	3Bs@5:
b:terminate	<EjW<<
b:termine	^.eMD9
b:terrace	@H>LXS
b:terrier	?JKNMc
b:terug	BT05iC
b:teruggaaf	0GMNNo
b:terza	gDFNJ>
b:tessera	:CgCB@
b:test	%<BEUh
b:tetanu	AKZJ>a
b:text	+DMY]G
b:thank	R>9C8a
b:that's	fO_I@/
b:their	HC*EaZ
b:them	J6VQTG
b:then	M,IURY
b:there	A=L>@i
b:there's	G@;J<f
b:therefore	b;SGCF
b:these	a8aI@;
b:they	@:i>JB
b:they'll	8FMKo/
b:they're	eGUI^3
b:thing	8[OEe=
b:think	<L<>q>
b:third	mD0ES6
b:thirty	]EaI:>
b:those	c:P7?G
b:three	e1K=-O
b:through	K,nF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	:C9D]V
b:thur	E<N@TS
b:thursday	X9;Sf=
b:ti	QUC@[E
b:tick	[H8D]H
b:ticket	.:V3eL
b:tiempo	fJ8d-+
b:tien	2^aR0?
b:tiendra	EF=J=g
b:tient	>L=CAi
b:tier	Gb<F<N
b:tijdvak	HN:NHl
b:til	8JaKCU
b:tiling	N>8NLZ
b:till	K<Z65Y
b:time	iP8JBI
b:timetable	9H4A=q
b:tip	AHOI=Z
b:title	;I9I0z
b:titre	BENE@a
b:today	MCTB7Y
b:todo	Z>67.a
b:together	YPaL<8
b:told	8H3UMp
b:toll	;ZPDVO
b:tom	?JOJ:^
b:ton	'U68Sm
b:too	MA<GaM
b:took	3C[J;b
b:top	PaC@0O
b:tope	g74W5@
b:tot	A:]HMR
b:total	ORT>=P
b:totale	IbDHGF
b:tour	,E-F7{
b:tous	=CaHPJ
b:tout	E@i=U<
b:toute	H?F>Ad
b:toward	-YW@dH
b:town	NC8IEa
b:tra	HICLGc
b:trabajo	<AZHBX
b:trade	@H]A<R
b:traer	bGABY:
b:train	:BYA-a
b:tram	=KOK@^
b:tran	<IAMGi
b:tranche	h?4C7C
b:transaction	EC:H8j
b:transfer	J<ZECY
b:transferencia	Q,6;9_
b:transferr	9?DNKi
b:travaux	QC<J<a
b:travel	;Ag=JK
b:tre	V<g?P=
b:treasurer	a>HC/Q
b:treat	0IKC?h
b:treatment	/@LAaW
b:tree	5?;HV_
b:tregear	BDKMHa
b:tres	Q6C;]N
b:trial	T>R@7R
b:tried	;>LNJo
b:trim	FKKNGa
b:trimestre	MMG:QU
b:trip	3=]A@X
b:troi	ATVA>[
b:trotz	KNGMLa
b:truck	9J9I@k
b:trust	GIbL?H
b:truste	aMFM=N
b:try	b86G:Q
b:ttc	8];EIZ
b:tu	K[e0BB
b:tue	8D7G^O
b:tues	bC6EXD
b:tuesday	F2CNaQ
b:tuition	pEFJ?6
b:tun	7^PPNN
b:tuned	5E?LDr
b:tuo	5W[UJB
b:turn	V6Rc-G
b:turno	7<MC2j
b:tussen	7;3?Z^
b:tv	ZI<H<^
b:twee	gTJD8:
b:tweede	WO;C/^
b:twelve	6DePAI
b:twice	8FGNIl
b:two	BPV@[L
b:tx	WL=NJT
b:type	7><JGn
b:tyre	=KJKB_
b:técnico	=B=Gi<
b:término	;B{;5*
b:u	V?NPTG
b:ue	?F_J@H
b:ufficio	6GUaT@
b:uhr	4AG>T^
b:uit	(0ZaLI
b:uitbetaald	@G@JFh
b:uitbetal	237<7w
b:uiterlijk	b/;YX<
b:uiterste	d+6a5>
b:ultimo	_IJJ+L
b:um	XC8fR7
b:un	Z<@aHG
b:una	QNHg?F
b:under	WKRY,I
b:une	8VPKOX
b:unica	i>=G=M
b:uniform	NF?DGY
b:union	H;QJG^
b:unit	>9b?JR
b:university	:FaK<L
b:unles	hI6zI"
b:unpaid	b12A5S
b:uns	JHSaa/
b:unser	6>S8La
b:unsere	7C4FNo
b:unserer	KJa=9X
b:unterricht	aC<F_>
b:unterrichtsvertrag	<Ce=@K
b:untersuchung	@MGLFg
b:until	>=cBBU
b:updat	7EXC@a
b:update	H8*BRb
b:upi	GJAKDa
b:upload	1I3BwA
b:upon	aLZMI?
b:upper	DH@LAi
b:upto	d;YE7A
b:ur	GBmB<D
b:uren	DGiJC:
b:us	L;L]^C
b:usage	FNAMGg
b:usd	W?SE;Q
b:use	>8o*KE
b:used	">j>)]
b:using	9AaA<S
b:uso	7I^CEW
b:usted	i*:BJW
b:usual	d;?MFN
b:utiliser	9L[?UB
b:utrecht	FF<KCh
b:uur	NEjYa'
b:uw	#M_GaQ
b:v	C=RAUS
b:va	O8YQa9
b:vacacion	5BSE1b
b:vacanc	aJ=Y6V
b:vaccin	7FVK_M
b:vaccination	4BUDl:
b:val	EIDNBh
b:valable	6=[<IS
b:vale	'?a/XI
b:valeur	7]@FHO
b:valid	:@TAD]
b:valida	RWa@5>
b:valide	BILD@[
b:validez	<EkE>=
b:validity	=?a?KD
b:validità	>Cj<?=
b:validité	?DeEA@
b:valido	MCaB;E
b:valt	;A^C?S
b:valuation	8F7I^R
b:value	1;IB^a
b:valuta	>b5>8X
b:van	>PV>OW
b:vanaf	*OG;Cl
b:vast	:A_RXD
b:vat	Pa8IEP
b:vece	T>FMFV
b:vehicle	9>fGND
b:vence	aLT:29
b:vencida	7ABNJj
b:vencimento	TW6EGK
b:vencimiento	[QX9N6
b:venció	GC8KEi
b:vencía	>BENKj
b:vendredi	N;QXPJ
b:ventanilla	gEa9=4
b:vente	JLFK:j
b:verbale	>KCFNd
b:verfällt	3=tH>-
b:vergader	<ACJ9m
b:verlengd	C?DQEd
b:verlengen	?A:fQ@
b:verliert	IGiKE6
b:verloopt	76gB6G
b:verlängert	7SLL2]
b:verlängerung	BD5QR^
b:verrà	0lAAR=
b:vers	869GTf
b:versamento	W6<A>S
b:versammlung	BI>LIg
b:versare	gA;A=C
b:versato	U;>?7a
b:versement	T?H?+a
b:verser	|2:>5+
b:versicherungsbeginn	DGFI;c
b:versicherungsteuer	>KLOOc
b:version	C>JF=d
b:versé	>U3>7c
b:versée	36:?>t
b:vertrag	C;XIFT
b:vertragsbeginn	FB5=Gq
b:vertragsende	>:b]95
b:vervaldag	a].9/K
b:vervaldata	aDFNKD
b:vervaldatum	UXM:5E
b:vervallen	.;WD8T
b:vervalt	X.kA6:
b:vervangen	>>ZGAZ
b:verwacht	XA@LB[
b:verwachten	n:FH_)
b:very	ZF9Hc4
b:verzeker	R7LN>V
b:verzoeken	jLKFB7
b:verzonden	;C;J;v
b:veuillez	RHB@]5
b:vi	c>1B-^
b:via	?S>TMZ
b:viene	PSQ3aH
b:vient	=FZGCP
b:vier	MIR[E:
b:viern	bC4aY1
b:view	=LDITa
b:vigencia	^9[@9E
b:vigente	;GdA;D
b:vigor	5AVE2^
b:vigore	CG<F;i
b:vigueur	TEPF<X
b:village	7I[J^A
b:vindt	?a=JEU
b:virement	E3@:>j
b:virer	lDFJE4
b:viré	93JLIs
b:visa	LRA<1b
b:visit	=:LBS_
b:visita	8@I@ZU
b:visite	5BS<OW
b:visitor	GLdMH?
b:vivienda	=FVIDU
b:void	+?g=eA
b:voldaan	47BHCr
b:voldoen	d7;C<E
b:volgende	YT1=FQ
b:voluntario	a<3DCO
b:volunteer	=NIM[V
b:vom	:ACFKr
b:von	JKUE9Z
b:voor	LD>VOW
b:voorwaarden	GI>K?i
b:vor	[>KA-[
b:vorau	SFBG@S
b:voraussichtlich	8>YH:Y
b:vorauszahlungen	y8EEE(
b:vorige	<<BFEf
b:vorstand	DG?H]R
b:vos	NVY3VD
b:vostro	8HbK@X
b:vote	&G7=qX
b:votre	<VZGNL
b:voucher	?F5F_d
b:vouloir	aNDHIF
b:vous	<@5SUg
b:voyage	<AaH6J
b:vr	AAH>N]
b:vraag	IGB9i>
b:vrij	FN<I;i
b:vrijdag	Q3U=d:
b:vto	k3YIB5
b:vuelta	7I6D[a
b:vuelve	F@?LFe
b:vuole	WHSi10
b:válida	8De@>E
b:válido	?Lb=<K
b:véhicule	PK@>WS
b:vóór	U1FRc<
b:vôtre	AKgH>A
b:w	B=RDaI
b:wage	RS1EUO
b:wait	RF:AF^
b:walk	6GWH8_
b:wallet	^:GA<X
b:want	d9?FZ=
b:war	PB:BO^
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@dB/H
b:wartung	9C]JSI
b:was	"B,FG~
b:wash	>HUK:c
b:wasser	Z57G;b
b:waste	L?FIAb
b:watch	.WP=4^
b:water	PNOB=Y
b:wattle	GM:LBg
b:way	9_3:T^
b:we	TY8R4a
b:we'd	[F3RLM
b:we'll	Sb2;NP
b:we're	S;E@SU
b:we've	C6ZIPS
b:web	7H?O[]
b:website	A@eFT?
b:wed	T:->^J
b:wedd	LB6GPa
b:wednesday	O>.H]S
b:weds	[BCL_@
b:weekend	1C1=5z
b:weer	CBMPf8
b:weg	=JOS^F
b:wegen	=G@J>r
b:weight	>KELBg
b:weiter	EaFV>H
b:weken	@EBI9j
b:wel	GEbP.K
b:welcome	8I/G[^
b:well	;ZWGKP
b:wenn	gLJa1+
b:went	5>0J>w
b:werden	N^*;)T
b:were	;E9H5x
b:wertstellung	F>@E?a
b:wet	>F?I9l
b:weten	9EUYP>
b:wettelijke	<CfLEC
b:what	Ul&FX9
b:what's	eA>IM?
b:when	|M-<@;
b:where	8H]H7Y
b:while	9LTIAY
b:whitlock	?FCNLi
b:whole	HGLT8a
b:whom	WMHX@L
b:whose	rKDJB.
b:wi	GI?LGe
b:wie	[RLZH=
b:wieder	5D3C]S
b:wien	AH5I[W
b:wil	WG7c7E
b:will	>[V>;_
b:wilt	RF9>d:
b:wind	8IaF?K
b:window	OBSE6X
b:windscreen	SHgLA9
b:winter	U?<CPW
b:wiped	6BbL@G
b:wir	LiGCOC
b:wird	Ir:?1I
b:wish	VKZaM0
b:with	^MS>OB
b:withdraw	A70Er?
b:withdrawal	^a3@Z0
b:withdrawn	9?[H:[
b:withhold	FbUJ<K
b:within	H@3?Na
b:without	X:3;gL
b:witnes	=L@MEj
b:wo	7D7<WZ
b:wochen	aF_W=(
b:woensdag	=GNWZD
b:won	>JGNEi
b:won't	H5Q8*c
b:worden	aV<?SA
b:wordt	Pc+N@T
b:work	1>a;@a
b:workshop	;J?K>j
b:world	DL?H<f
b:would	f==DFJ
b:writ	4JAae4
b:write	(H6g]7
b:written	G<B_JU
b:wrong	0L:EoM
b:wrote	7H:LCu
b:wurde	/=H@5t
b:wyke	KJEMId
b:wäre	R=2C>g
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
b:yet	^DMU=C
b:yoga	BKXK;V
b:york	gBNOM;
b:you	O@_FHT
b:you'd	^A3UKH
b:you'll	0:[7/q
b:you're	]QX,[7
b:you've	VQ@GbC
b:your	DHkDKL
b:yourself	aF:C^:
b:yr	MJjBL4
b:za	B=6=^U
b:zaal	IG>Kg=
b:zahlbar	]T1;5K
b:zahlen	]=8>3Y
b:zahlung	T:::4]
b:zahlungseingang	F=DGAa
b:zahlungsfrist	_=FKIF
b:zahlungsziel	c+6?8E
b:zaragoza	?D<K<n
b:zaterdag	S<87g=
b:ze	>Z]Oa,
b:zeg	?H?f5P
b:zeggen	RC8d6D
b:zeit	RGXF=N
b:zeitraum	V?1GBd
b:zelf	g6F=j)
b:zero	aIaLA>
b:zes	@ACG9i
b:zet	AL>iE6
b:zettel	7HQ^NG
b:zgraggen	GNaMDD
b:ziehen	Nl>C9,
b:zijn	N5&S]O
b:zimmer	BIINFf
b:zinsen	8J=@<o
b:zit	?Ae5TC
b:zo	<=B<S[
b:zoal	8aeJB/
b:zona	AKHLDi
b:zondag	7@Gah3
b:zone	AEdC1O
b:zorg	hAGA9D
b:zou	aJ9GEY
b:zu	o::C.M
b:zum	N?NPLT
b:zur	63Q;aI
b:zusätzliche	BHINOa
b:zwar	YTKY3G
b:zwei	j:I?2H
b:zwischen	DK8F;q
b:zwolle	;E>L@l
b:zähler	DIDLBh
b:zählerstand	DK9?fK
b:{x}	MDgDOM
b:¤	f^=F<R
b:ª	^43BPQ
b:º	Va-BZB
b:à	UDXT[7
b:ça	bSZCB5
b:è	NDV;aB
b:échue	J7?HEa
b:échéance	TVT;7G
b:écrit	AL:dR<
b:écrivez	7IXUZ0
b:édité	>>:HBm
b:élève	9FaF=c
b:émis	DJGNIj
b:émise	<FCMGp
b:énergie	GFCKEl
b:établi	BF=K[Q
b:était	0F:FCs
b:été	20-R<~
b:één	aF_ME:
b:êtes	@Xi@_%
b:être	GB;KcQ
b:última	.YG2N_
b:último	OF9^.Z
b:über	5I]>3Z
b:übergabe	7D:J8s
b:überweisen	a:A;3[
b:überweist	bMKEGE
b:überweisung	C<:<1k
b:überwiesen	7<AKKn
b:übrigen	5>E>^U
b:जन	CLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>G?L
b:म	CLKMKa
bb:# #	EONJAa
bb:# %	A>c<,Z
bb:# .	ReGEKA
bb:# :	VXqV?*
bb:# ;	IDWK@X
bb:# a	XP_;T7
bb:# abc	<EZJFM
bb:# actual	FLKOKa
bb:# al	J9#=iK
bb:# am	M5aAY?
bb:# and	XK=EFV
bb:# ante	mG8J2:
bb:# are	PJgKA:
bb:# au	;@4IaN
bb:# avant	DI;iJ;
bb:# b	#?eBZA
bb:# back	<D=A1p
bb:# becom	eMNOM<
bb:# before	aD)<XK
bb:# bill	8JaKLN
bb:# bis	-H0>Su
bb:# by	{K3K89
bb:# c	/ETJ<Z
bb:# cad	DHKMNa
bb:# can	NNeKH7
bb:# card	:=TGK^
bb:# cash	>ELNNd
bb:# charg	.FDKMi
bb:# come	Xa7KKC
bb:# con	W:7KEa
bb:# credit	:HGNKj
bb:# d	CHIKMa
bb:# dagteken	HLLOMa
bb:# dal	BKIONc
bb:# das	GKfIJ=
bb:# date	AE6I?s
bb:# dated	8MMNMj
bb:# datum	BV<J;e
bb:# days	a:YHQ;
bb:# de	EaAB;X
bb:# del	/RXUCV
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	8F?abC
bb:# dollar	hJ1F0O
bb:# du	KECMKk
bb:# due	];>HWG
bb:# días	8CnXB1
bb:# e	b)/FSL
bb:# each	QZDH@M
bb:# el	>lPI6K
bb:# en	=:E5(v
bb:# endet	HL>LJd
bb:# ends	BMiKL:
bb:# entro	XA<@^D
bb:# er	_J<FBG
bb:# et	@FPLQY
bb:# eur	qU&@0;
bb:# euro	][-2.X
bb:# expir	:FbKHG
bb:# f	aHQI;I
bb:# fall	U@XIKH
bb:# fecha	9[FLCa
bb:# fino	aK<IDI
bb:# first	9HHLKb
bb:# for	X7NA0Y
bb:# from	Z[I=;C
bb:# fällig	^C^ND?
bb:# giorni	R7[A6M
bb:# goes	HY1JD[
bb:# h	V?]E"Q
bb:# has	aI5G8Q
bb:# hasta	VJ9Z@P
bb:# hebben	FEGOMa
bb:# hrs	8D^IaE
bb:# if	^G@R/P
bb:# il	2[MI[F
bb:# in	E[3GTU
bb:# is	zHGE33
bb:# issu	7LRMFf
bb:# ist	9LTLe=
bb:# jahre	?IaHCI
bb:# kg	T@9H?Y
bb:# km	<JCKBn
bb:# kr	ZI;JAK
bb:# ksh	kB<LK7
bb:# kwh	=I=MIj
bb:# kč	cE@J?A
bb:# l	NF:J:d
bb:# last	QG0GcE
bb:# le	Q;OJ@Y
bb:# leav	WaZDG1
bb:# left	LEbL>A
bb:# lessen	;KHNBh
bb:# litr	;LINCh
bb:# maanden	;KmH?8
bb:# mese	<3rDF5
bb:# mesi	A>PK?a
bb:# minut	CMENHc
bb:# mo	@GBLGh
bb:# mois	:8a<XL
bb:# monate	>D_[B=
bb:# month	A+c>9T
bb:# must	[H:V,P
bb:# nd	Q[?G;M
bb:# ne	aIVTG7
bb:# niet	]KE?KG
bb:# no	^D=;@X
bb:# of	LRSE8S
bb:# off	XB4G@[
bb:# on	]lCDE:
bb:# ontvangen	7FMNMk
bb:# op	DP1=D^
bb:# order	<HCOHl
bb:# p	FB_E<O
bb:# paid	AB3KGi
bb:# parte	;_AMGO
bb:# payable	I;=GD]
bb:# payment	p9MNK8
bb:# per	N1RI@Y
bb:# pm	O?NYZD
bb:# q	BMGOKc
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	,FIMJv
bb:# reduc	aNOOOA
bb:# reward	<JeNN<
bb:# s	T@1EWT
bb:# sat	TH@N=X
bb:# scad	c<aNN5
bb:# scade	M:GNa8
bb:# scadenza	j+LLM@
bb:# scaduta	AFKONd
bb:# se	DaDH9U
bb:# shall	CCDIIe
bb:# should	>G<LV_
bb:# so	N_SE6D
bb:# st	WS9HaA
bb:# staat	>GZKF^
bb:# stand	QM8OE_
bb:# start	aJaNG<
bb:# tage	<GeK<@
bb:# tagen	NI9FE]
bb:# taken	29^NK]
bb:# th	KT)HF_
bb:# that	-CHMGv
bb:# the	W;NK]E
bb:# this	;JAMHh
bb:# through	aH6J@J
bb:# till	:G;MGk
bb:# to	sC"BCG
bb:# tot	DM9Z_H
bb:# uhr	9EKD)m
bb:# uiterlijk	a:FE>I
bb:# until	AF2MAn
bb:# up	hL@KE:
bb:# uur	:HeZX1
bb:# van	EKJOLe
bb:# vence	b<LMJ?
bb:# vervallen	>EgKG>
bb:# vom	@LFNIm
bb:# vóór	;FILGg
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	IV;KB[
bb:# will	PSGF=U
bb:# wird	4ZREEL
bb:# with	MhKI:?
bb:# within	@MBMDd
bb:# wordt	r4HMI.
bb:# x	=DVKEW
bb:# y	TWJE=N
bb:# year	"=b>0U
bb:# your	ALgNM@
bb:# yr	55oI57
bb:# zahlbar	tFLNN-
bb:# {x}	dAXC/@
bb:# ¤	aT??6R
bb:# ª	Y6>HSP
bb:# º	Z].D[6
bb:# à	LAdC6D
bb:# è	ECJNKb
bb:# über	BFIMNc
bb:% #	9a6NLa
bb:% jusqu'au	;LkJK>
bb:% off	>E7I@o
bb:% until	9KpNL3
bb:. :	CMJMKb
bb:. bis	*C(HYo
bb:. by	^M?N_7
bb:. date	BIBNGg
bb:. on	TGeI9?
bb:. {x}	:CWI9[
bb:. ¤	]a9IE?
bb:: #	QNQH;S
bb:: a	[G;MGK
bb:: am	EKFJ;h
bb:: avant	UJ6EcA
bb:: between	GKGObD
bb:: bis	UJGA3a
bb:: biscuit	BFHMGg
bb:: bonifico	a9ALEG
bb:: dal	Z;LDe;
bb:: das	9Fj7[:
bb:: de	MY8@Aa
bb:: del	U=VG6M
bb:: der	<?GA8h
bb:: desde	_H2JDT
bb:: die	YE];V=
bb:: du	@AcI6H
bb:: due	tC=NW'
bb:: el	0lCC9E
bb:: from	?HaKEG
bb:: hasta	P@U[R=
bb:: il	=E[Gk4
bb:: in	S>[H5M
bb:: invoice	4MMOJm
bb:: it	DOgNH9
bb:: la	SaZG6;
bb:: last	7HPIEf
bb:: le	GiSHX1
bb:: mr	IMGN?c
bb:: no	HJ7?2k
bb:: on	9E;NHq
bb:: r	kGJOJ6
bb:: samstag	;D;@Bh
bb:: saturday	3D8IP_
bb:: su	GKdNK@
bb:: the	L]@B.V
bb:: thursday	>LBKVR
bb:: tuesday	aIELLB
bb:: vendredi	@KAaMJ
bb:: votre	4?W]>Y
bb:: we	DUJG:_
bb:: you	kBZ;+6
bb:: your	cReDJ*
bb:: {x}	HAfFJI
bb:: ¤	hF1F=I
bb:: à	LH3QeC
bb:; #	bFZM=8
bb:; el	8a5:4Y
bb:; the	[:_D4G
bb:; we	R?8a<T
bb:; your	BJ=M]T
bb:a #	O@g?L?
bb:a .	JDSK?S
bb:a c	b??MFE
bb:a card	tC@;5>
bb:a check	lG87+M
bb:a cheque	jGBF2E
bb:a copy	;MVJi4
bb:a cuenta	9EOOOh
bb:a fine	UNCJ[?
bb:a head	gJ=JGF
bb:a m	8HaF9M
bb:a member	SL^G=E
bb:a más	a;6ZM?
bb:a new	G8a>4U
bb:a pagar	m9CCB9
bb:a partir	?ERGA_
bb:a payment	p=HKE4
bb:a rata	aYBH;?
bb:a su	7eWF@A
bb:a tu	C_8J^N
bb:a week	bCILIB
bb:a year	:_SYG;
bb:a {x}	_DCX;J
bb:a ¤	[9EILR
bb:a été	@74BAy
bb:aan :	YKCJ8_
bb:aan de	V><GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	==T:AZ
bb:ab :	4m^H=2
bb:ab am	aHNMN8
bb:ab dem	70-B;~
bb:ab {x}	Z?:GZV
bb:abbuchung :	Qa?GA7
bb:abc #	<EZJFM
bb:ablauf :	AHqME0
bb:ablauf des	ZGHF@R
bb:able to	TL]D9E
bb:abo bis	MOi7JF
bb:abo läuft	MNfGM;
bb:abonnement est	>@]:HZ
bb:abonnement se	EIQ@KX
bb:abono en	DADNJg
bb:about our	BL@GbD
bb:about the	5KDK^X
bb:abre el	7DWJAV
bb:abrechnungszeitraum :	DM?MFi
bb:abrechnungszeitraum {x}	FMAKKb
bb:abzug bis	bNLJKB
bb:acaba el	R9s>1-
bb:accept it	SN:Ih8
bb:accept until	VI;Ee0
bb:acconto versato	AHMNMb
bb:account #	99JMMm
bb:account :	-98IXo
bb:account and	<hCMK?
bb:account are	6<JKaX
bb:account before	QIA]8W
bb:account by	TQRM"X
bb:account ending	GR?ML[
bb:account for	O=:I?e
bb:account no	?NJUK_
bb:account number	bLJOH?
bb:account on	YX.N@K
bb:account to	bA>IDH
bb:account up	cM@KCL
bb:ach deposit	8JOOPi
bb:acheté le	JLGOLa
bb:actual :	<HNDBY
bb:actual read	HMIOIa
bb:actual {x}	_IILK@
bb:addebitata il	AR@LCZ
bb:addebito il	BkFNN5
bb:addebito in	@QGLJV
bb:added to	EX>NIY
bb:advance charge	DKNNNa
bb:af op	0Yl<-=
bb:after the	KD?HYV
bb:again by	>HALTc
bb:again from	IMHM?g
bb:again on	YEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM<JKk
bb:agreement is	ELIJHa
bb:agreement sign	@K>KGd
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
bb:am :	B;kI(E
bb:am mittwoch	>G>DKc
bb:am samstag	aKFKc2
bb:am {x}	cI/?[I
bb:amount due	V:DIBS
bb:amount on	dGHMM>
bb:amount will	8aMOKa
bb:an der	DIIKCd
bb:an die	aECHZ@
bb:an dies	=JFDYR
bb:an end	;J[ICM
bb:ancora fino	<J^?TC
bb:and #	8E6M@s
bb:and a	8H5GOk
bb:and come	[GbL?D
bb:and content	DJ7LHm
bb:and ending	@MjNM8
bb:and ends	HMaNKB
bb:and is	p=NJ[)
bb:and it	ZJEH6X
bb:and let	4OKKlA
bb:and no	hLX?=0
bb:and on	eDQKF;
bb:and pay	eC;J=E
bb:and reopen	DMENDj
bb:and return	@LY?NS
bb:and runs	KMpNK2
bb:and send	3L>Ju/
bb:and should	LJ:K7h
bb:and the	Y4aA^8
bb:and then	dKJOMF
bb:and two	9H7JTf
bb:and we'll	S99L_L
bb:and will	)<Y>9g
bb:and you	ULPH8O
bb:and ¤	aWTKJ6
bb:annual meet	9JFK&y
bb:annuelle :	=XPG]J
bb:annulée le	DLDEJd
bb:another #	>JTG:a
bb:another year	AK8^C[
bb:ante de	WYMd:.
bb:ante del	^"HSe4
bb:any branch	]J:JX@
bb:any day	RI7I3g
bb:any time	YG6^FM
bb:anyone who	MMGL?]
bb:anzahlung #	PLKH?X
bb:appear on	;LGL<k
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL@NHh
bb:apply to	;M@MCl
bb:appointment is	MMGOf8
bb:appointment on	IM@NQY
bb:apr jun	lGFIC4
bb:aprè le	9:mP48
bb:are #	gMGNH?
bb:are back	BNLOHc
bb:are clos	;M=LHn
bb:are due	ZB4JaA
bb:are in	>LJL2j
bb:are on	0LRI]K
bb:are open	>M?KaG
bb:are those	JI@MH^
bb:are to	?M?JU]
bb:are up	PLmMG.
bb:arriv by	TJ@CIU
bb:arriv on	4H<MJt
bb:arrive by	ND)<N_
bb:arrive à	=AbFDG
bb:arrêté au	DJ;HEh
bb:art .	=DSCaH
bb:as a	FHtHY+
bb:as at	9C4KEx
bb:as follow	,fFNKN
bb:as from	;<^JJJ
bb:as of	,>>JH~
bb:as on	AI8NGm
bb:as you	SH[C;J
bb:ask for	MG9DaM
bb:ask us	BOKLaB
bb:asked for	R@3E5^
bb:asked you	:MKNKh
bb:asking for	EMJHBa
bb:at #	UAkCT4
bb:at :	HMHOCc
bb:at any	bE0Ca8
bb:at least	>GWELW
bb:at mine	?MGLf@
bb:at noon	^IXH5D
bb:at our	4KZFQ[
bb:at the	iQE<V8
bb:at your	N>EFI^
bb:attendiamo il	g@IJK9
bb:au plus	S?ETWG
bb:auction on	<MGOCh
bb:auf dem	T:3F;_
bb:auf den	>BgS6?
bb:auf ihr	1C<CIo
bb:aura lieu	BaAIQG
bb:aus :	8CBJLl
bb:aus den	LJ5JJj
bb:ausgeführt am	>FFNKg
bb:australia day	CMEK?h
bb:auszug aus	MK<KJd
bb:autolettura :	=H7JhA
bb:automatically on	Z9O:JQ
bb:autopay schedul	8n@GF6
bb:autumn term	VK_LI@
bb:avant le	W+HV^;
bb:avec le	eHaH9F
bb:avez jusqu'au	]G3Ga)
bb:avis de	C?KLJf
bb:avise ante	=L@Jc>
bb:aviso de	A@7X?_
bb:avviso del	EJEKJf
bb:away from	A@ALHl
bb:away on	R?bIEA
bb:b #	JAZGe2
bb:b .	MGaJ?B
bb:b f	8DDMIj
bb:baby is	7HCM3o
bb:back at	6IcEUA
bb:back by	=D(L^Z
bb:back for	OKaJ8H
bb:back from	Nf<KT;
bb:back in	[HOGa;
bb:back on	b8QCLB
bb:back the	DL5CfG
bb:back to	;BA=bV
bb:back with	KL9L_G
bb:baja hasta	GM=X=V
bb:balance #	I8XJEV
bb:balance as	ADFONe
bb:balance at	>KHMKf
bb:balance by	b<KMJM
bb:balance due	b5AJ;D
bb:balance is	EaLONA
bb:balance on	(VAMJe
bb:balance ¤	e>JNLB
bb:banco el	Sa;D:C
bb:bank account	6aOKPQ
bb:bank as	;fNON<
bb:bank holiday	]C>LEK
bb:bank on	bX7JB;
bb:bank transfer	GECKAa
bb:bank will	t7;MJ/
bb:bar erhalten	<LLNKf
bb:basta una	C?YZ@B
bb:be able	TL]D9E
bb:be added	DV;MD^
bb:be back	JF+GPe
bb:be bill	nL>NN/
bb:be cancell	;HeIM@
bb:be charg	Xs"FE1
bb:be clear	mLCJC3
bb:be clos	6ECLDh
bb:be collect	-R;J6e
bb:be credit	Q=;LC^
bb:be debit	[Y;LG?
bb:be draft	9ZMOOX
bb:be finish	9LDM=e
bb:be given	fNHME;
bb:be grateful	fMKLE8
bb:be hand	:F;EgU
bb:be held	:KHN^L
bb:be here	]LBN=R
bb:be in	S5KO8^
bb:be left	aG5MCX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	:J9B<q
bb:be off	5CTD8f
bb:be on	;19ElJ
bb:be out	6GaHHS
bb:be paid	nE"I>J
bb:be post	DL>NEg
bb:be put	O?aH[@
bb:be ready	@F=N]O
bb:be receiv	dJ;AN?
bb:be releas	AGFOId
bb:be renew	8Aa@AO
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	XMFL>[
bb:be sent	F@AJV[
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
bb:been on	KN;NHg
bb:been paid	JNYJ_:
bb:been receiv	jOKaC/
bb:before i	eMLLJ;
bb:before it	8LEa>e
bb:before midnight	>JNKCb
bb:before the	oDBW"B
bb:before we	]E=aM?
bb:before you	rI.I79
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	<EX>4R
bb:began on	@H5JCq
bb:begin :	GJEK<d
bb:begin on	3DIHgD
bb:beginn {x}	HNbNI>
bb:begint op	EA@G1q
bb:begleichen sie	lKIC=;
bb:bei uns	XBaNN/
bb:bei zahlung	iNHGC7
bb:beitrag #	;PGLJd
bb:beitrag für	M@EMI]
bb:beitragsrechnung zur	DKLLHd
bb:bescheid für	IMLMLa
bb:bescheid vom	JKHKHa
bb:bestellen sie	=G=;^R
bb:betaal uiterlijk	hLLEB:
bb:betaald op	OB;JJ[
bb:betaalt u	ZWIJ;I
bb:betalen op	hAIIL;
bb:betalen voor	?CHHFe
bb:betalen vóór	[FAC7K
bb:betrag am	;]GLJP
bb:betrag dankend	F@KML]
bb:betrag nicht	eFIBEB
bb:betrag von	6gLMNM
bb:betrag wird	0YJMLO
bb:between {x}	;FKJXU
bb:bezahlt am	<IHNNg
bb:bij de	QOZ7[9
bb:bij ons	SLNQ5a
bb:bill :	RX@MFL
bb:bill by	_LDI8I
bb:bill date	?@XGB_
bb:bill for	LNBMKc
bb:bill no	@MMNNe
bb:bill period	0DFHGj
bb:bill to	mK=KG5
bb:birth date	JMGNKa
bb:bis #	1F.?1|
bb:bis :	a/_["@
bb:bis einschließlich	SIF_N9
bb:bis freitag	]KC_5@
bb:bis längsten	aEADCM
bb:bis zum	Q?JSUK
bb:bis {x}	E@)a4k
bb:bitte begleichen	aNMMFH
bb:bitte bis	Y@OWR'
bb:bitte zahlen	pMKG<5
bb:bitte zum	fLKKC<
bb:bitte überweisen	pLHF=7
bb:bitten um	PIC?a9
bb:bloccato fino	>F7F=p
bb:blood test	GM?Lc>
bb:board meet	IMKN6j
bb:boiler man	<NHLZK
bb:bon #	?G9NCp
bb:bond matur	?H_I?G
bb:bonifico entro	OKID?V
bb:book #	FLAO>o
bb:book :	DL<N:k
bb:book before	2L@J5q
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI5L56
bb:bought on	EGDOOc
bb:box #	0=a?9U
bb:breakdown cover	9GLLMa
bb:brest le	KKCMFb
bb:bring a	JJBG;e
bb:bring this	FL:JDi
bb:brought forward	AEKLEe
bb:buchen den	aLMNN=
bb:buchen ihn	8cMMNC
bb:buchen wir	XaAFF(
bb:bus pass	CLhMJ9
bb:but only	BMcHV?
bb:by #	HA[]]5
bb:by :	^;GR7R
bb:by bank	AJDLDd
bb:by card	;=CKIk
bb:by close	^I5GFO
bb:by direct	.aEI;Q
bb:by fri	ZJ?WO=
bb:by itself	4b7KFT
bb:by our	bM>I@F
bb:by paying	qKEF>/
bb:by sat	nNII=5
bb:by the	W8VO=N
bb:by us	7@WD:b
bb:by you	zC3E.1
bb:by your	0DHNGr
bb:by {x}	PC"OAe
bb:c #	TEbD0B
bb:cad account	DHKMNa
bb:caduca :	AGfLG<
bb:caduca el	58fD8G
bb:calendar year	_KCL>G
bb:calendrier des	=HGKCi
bb:call for	cZaC=8
bb:call on	RA4DTa
bb:call us	JGTUa.
bb:came on	AMGOKc
bb:can ask	;N@G_O
bb:can be	>=Y:=a
bb:can do	2I8@Nb
bb:can hold	fG6C4R
bb:can still	=JWIMO
bb:can you	XLZ;R,
bb:can't be	8HuL:-
bb:cancel by	9G6e[0
bb:cancel your	?HGGK_
bb:cancele ante	FM@_IF
bb:cancell on	9GFBLg
bb:cancellation until	DG;3[Q
bb:car park	CH@K4m
bb:card #	YE.KJ_
bb:card again	f59KIQ
bb:card and	;KBL_Q
bb:card by	X+"U<[
bb:card in	07GHaa
bb:card on	fJ+@EL
bb:card payment	Ha@KHD
bb:card valid	KJkMK7
bb:card you	8DQK]N
bb:cargo a	;W>AHV
bb:cargo en	R_IKK4
bb:carri on	XAE@5Z
bb:carta il	Dg9FHB
bb:carte de	CCdH<U
bb:carte le	9i=GIB
bb:cash or	nJJLG3
bb:cash to	VMDM@O
bb:ce lo	ZALIV<
bb:ce montant	YVG@@G
bb:cease on	@CaLEC
bb:cease to	<IsL>,
bb:cerrada el	JJKNGa
bb:cerrado el	JIDLBb
bb:certificate is	GM]K;H
bb:cesserà il	@BUF<S
bb:cette somme	_P@?;M
bb:chang on	XIYLD@
bb:change on	?JGM<i
bb:change your	6EaBc/
bb:charg credit	bHJIEC
bb:charg for	<KGLLg
bb:charg from	?AFKMk
bb:charg on	Rf8BF7
bb:charg to	Ea2HKM
bb:charg {x}	<FTIJV
bb:charge :	]I6E?S
bb:charge for	aC9JAN
bb:charge of	8::DAq
bb:charge {x}	7@?LKp
bb:charge ¤	KaGGKG
bb:che il	DF=L>j
bb:che la	@A5Jm8
bb:check account	7WHOLY
bb:check by	sL>@8,
bb:check date	5G>N:v
bb:check in	TG2LaB
bb:check on	cF8NGE
bb:check out	-?LKWY
bb:check up	8I9LQg
bb:check will	9HBE@k
bb:chez vous	;>F=YX
bb:chf #	a4@<@S
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKEc
bb:choose by	BJ@GaI
bb:chèque n	;KOPPg
bb:chèque à	hMHD<?
bb:cierra el	Q8c@7F
bb:cierra por	BE9H;p
bb:clas :	7F2IXU
bb:class begin	MNMNEa
bb:class start	BMFNJe
bb:classe de	AIAONe
bb:clear by	zJ<E5,
bb:clear it	UOCMX=
bb:clear on	:KFNFl
bb:clos :	8E=N:p
bb:clos balance	BDFLKf
bb:clos for	JI,G/v
bb:clos from	?N>MGr
bb:clos on	78rDGA
bb:clos to	XM+K;g
bb:clos {x}	BM/L>x
bb:close of	]EXB7D
bb:close on	:EYXa<
bb:coach leav	=JEK[R
bb:cobro en	9iJMJ9
bb:collect :	==CL5r
bb:collect by	@MEK_K
bb:collect from	B6>LBk
bb:collect it	GBGMaV
bb:collect on	Gl>K9@
bb:collect the	aa?JU9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	KcBMLD
bb:come and	3ISKAg
bb:come back	WINL7Q
bb:come by	aH>=.[
bb:come down	ZK6LER
bb:come in	aG9[5G
bb:come off	Ian?65
bb:come on	"8,Ea^
bb:come out	VP5J<T
bb:come to	BDbFRE
bb:coming up	iAYK<9
bb:commande du	JFFMGi
bb:commenc on	<HOLDY
bb:commenc {x}	BMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[:I
bb:compra :	HJ@OGh
bb:compte :	5eGKAD
bb:compte de	a<@G>L
bb:compte le	YL@CBP
bb:compter du	89FF<u
bb:con #	EY5YHX
bb:con efecto	DC6HFl
bb:con fecha	8D3^7k
bb:con la	J@SR-i
bb:con scadenza	@JRMKY
bb:con tarjeta	W><F@[
bb:con valuta	;RFML]
bb:concepto importe	CJLMLa
bb:concert is	<KIMVS
bb:conclud on	>JmKC7
bb:conclude il	GGiJD7
bb:concluye el	E>fHB=
bb:condition général	HFALDh
bb:confirm that	=MBLDf
bb:confirm your	:L<NJe
bb:conseil de	KOLO7i
bb:constaté le	@NKNCe
bb:conto al	JGGLJa
bb:conto entro	6<DB6o
bb:conto il	@oGJD0
bb:contract eindigt	NLlKN4
bb:contract period	NObMN?
bb:contract runs	LNBKJa
bb:contract with	;LQ?IV
bb:contrato se	@Eh:EG
bb:contratto del	;DZJJZ
bb:contratto scade	NMdML@
bb:corso :	BJAM<i
bb:corso dal	KMgMK:
bb:corso finisce	GFfMG9
bb:cosa importo	ZcIFF/
bb:could start	?IMOFe
bb:could you	lL=B<?
bb:council on	EL@OLa
bb:coupure d'eau	HMKL<e
bb:coupée le	JJINEc
bb:cour jusqu'au	LMaEGD
bb:courrier du	GGGKKd
bb:court jusqu'au	9Ha<TA
bb:court on	1I6KaV
bb:cover :	@GLIEY
bb:cover ends	BIjLK8
bb:cover from	FIAKHc
bb:cover stop	KNhIL7
bb:cover will	>LUIJQ
bb:cover you	BMAIFb
bb:cover {x}	>HELJa
bb:credit card	VH:IIV
bb:credit on	8FANJn
bb:credit to	WC9K9Z
bb:crown court	DN:NaL
bb:cs #	CMHMJc
bb:cuenta :	QaIJJ4
bb:cuenta ante	O?KJ?a
bb:cuenta de	<qCE?>
bb:cuenta del	l@EKB6
bb:cumple el	KHjGL7
bb:cuota #	hE?KJ<
bb:current account	I=JMKa
bb:current month	AHFMMe
bb:curso :	FHPH>Z
bb:cut off	oG=H@6
bb:d #	:@_HHJ
bb:d .	;KNMIb
bb:d d	<MINLg
bb:d o	DM5LJm
bb:d'effet :	JKANIf
bb:d'ici au	e2MOQ;
bb:d'ici le	X5/[UF
bb:da lei	A89D_X
bb:da pagare	jHJGF;
bb:da versare	TE=EAV
bb:da {x}	@F:F4q
bb:dagteken :	BJDNFi
bb:dal {x}	O=]9UD
bb:dalle ore	CFFFIb
bb:dan moet	<L?Z,Y
bb:dan op	JIaZC;
bb:dan uiterlijk	:L8XZ6
bb:dance school	HKCLGe
bb:dankend erhalten	F@IML^
bb:dann zu	EHMKLa
bb:dans votre	69=];j
bb:das geld	cV.)TD
bb:das jahr	a<BCIH
bb:das nicht	@HS^N=
bb:dat het	aDD=BL
bb:dat kan	S?QVKE
bb:dat op	aA9Z@B
bb:dat uiterlijk	5LAaBQ
bb:data :	W48ISQ
bb:data de	FDFNKg
bb:data di	*OaE=Z
bb:date amount	W5IIHN
bb:date and	JNJOBd
bb:date by	lN<LE6
bb:date d'envoi	HMHNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	W[OIE=
bb:date de	*X[IBa
bb:date des	FGDMHh
bb:date description	S>HHFU
bb:date detail	@IIMKg
bb:date du	R[LA:K
bb:date due	^;6DRB
bb:date for	q@THa"
bb:date gros	6JMNMk
bb:date is	0BLa5Z
bb:date item	>JLMId
bb:date limite	Y8XV@B
bb:date of	:EUHHb
bb:date on	RDZG=J
bb:date s	7H^JBK
bb:date transaction	?HMMHe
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
bb:daté du	>JOOMd
bb:day :	"CK?%r
bb:day before	_a9E9J
bb:day for	]>L>^9
bb:day of	0<Z:/[
bb:day on	/MR^VE
bb:day to	TA0al"
bb:day with	9JWG6[
bb:days :	e@2L>J
bb:days after	BKBB;f
bb:days ahead	cJELAF
bb:days and	9I^NXH
bb:days before	BaRV:M
bb:days of	AFKG3g
bb:days so	bM9L>N
bb:days that	HKaCQG
bb:dd :	UEDM?a
bb:de #	X7_;/S
bb:de :	b<HKKC
bb:de app	DMAa7_
bb:de baja	5Ca^1@
bb:de compra	HJENJe
bb:de compte	HFFLCc
bb:de eerste	TbC@FC
bb:de emisión	>HFLFm
bb:de facturación	BM<G]S
bb:de février	R]PJ7B
bb:de garantie	D^gKJ0
bb:de invierno	AN9I<k
bb:de la	P<B>Bh
bb:de laatste	FSdC>B
bb:de location	ELkML6
bb:de nacht	LJFMCf
bb:de nota	J_IM?F
bb:de nous	VIS[B7
bb:de pago	UD:DEU
bb:de paiement	eY@CB;
bb:de periode	BOBNLe
bb:de premie	YX=CCK
bb:de printemp	EHADAk
bb:de que	[F7a8P
bb:de su	;mBS5C
bb:de tu	;_aKB?
bb:de validité	CJfIH=
bb:de vencimiento	P4[J@M
bb:de verser	dHDJI>
bb:de votre	NoGaW"
bb:de week	GJEL<d
bb:de ¤	eETB5A
bb:deadline :	UA;La4
bb:deal on	=K?NLe
bb:dear mr	rAIHA/
bb:debit :	5[IK@S
bb:debit credit	DHLNIa
bb:debit on	XX9H:E
bb:debit order	Kj<LE3
bb:debit your	^]MMN4
bb:decorrenza :	KKANEh
bb:deduct from	XjFNH2
bb:deduction date	pDGLF0
bb:deel #	Ph;I;5
bb:del #	NDI=g?
bb:del periodo	>KcHFC
bb:del {x}	K:eGEF
bb:delinquent after	j=2HE?
bb:delinquent if	hMJLK6
bb:deliver by	>KEKaF
bb:deliver on	HNIOe=
bb:delivery on	EM@LAd
bb:den betrag	[^EA:?
bb:den eingang	JMMILa
bb:den ferien	?I>K@i
bb:den vertrag	:G<SZ_
bb:deposit by	IF?G]M
bb:deposit date	7FFNIn
bb:deposit of	]G@L8M
bb:deposit on	5^BOHS
bb:deposit paid	>NOPPb
bb:deposit receiv	9LONMi
bb:deposit ¤	b@KL>C
bb:depui le	+A2E8~
bb:der am	;HEMJh
bb:der beitrag	cDHLKB
bb:der betrag	aY?AAD
bb:der vertrag	FE_;BN
bb:dernier délai	DK=a?Q
bb:dernier jour	LCJV/W
bb:derrama #	aa7LF0
bb:derrama para	bIMJJ>
bb:derzeit bis	MOkIL4
bb:des prochain	BA>M@m
bb:des {x}	CLINGf
bb:description charg	T>IHES
bb:description charge	BILONd
bb:desde el	JNJM9_
bb:desde las	LM(MH{
bb:detail amount	CKNNMa
bb:detail out	CIIMJe
bb:di #	?U@75l
bb:di emissione	DB@MGf
bb:di gennaio	7WCJB[
bb:di pagamento	cAFKHC
bb:di scadenza	1biKL1
bb:di sosta	MNKN>d
bb:di via	JGWL>Z
bb:di ¤	MD>K;f
bb:die #	SaZ@=@
bb:die erste	MZ:G8[
bb:die karte	DJcH>E
bb:die miete	aHSG@F
bb:die neue	>[@H=a
bb:die nächste	:V]LX?
bb:die rechnung	eIGGE?
bb:die zeit	FLdLJ@
bb:die übrigen	FLFKaC
bb:dies angebot	=JFDYR
bb:dies on	UCiI:8
bb:direct debit	"c4@J^
bb:dis le	;LUf6;
bb:disappear on	:?]J]>
bb:disdetta del	MMZ9IX
bb:disdetta entro	ELAe>C
bb:disregard the	@NKOJb
bb:divieto di	MNKN>d
bb:do it	:K9S_P
bb:do not	6K:dIY
bb:do so	bK[IT)
bb:dob :	<I;L@q
bb:dob {x}	ILJNLa
bb:doc no	?MJNNd
bb:documento di	HGEMAc
bb:doen we	3XEEZI
bb:doit nous	[G:Z@J
bb:done by	BM5EbS
bb:done on	2EfJ=F
bb:door by	]L<K:R
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGDGW=
bb:down on	3C[KGa
bb:draft on	9[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drop in	PLGL/l
bb:drop it	bI6EU=
bb:drop off	Q>bB8K
bb:dt .	_>8J=Q
bb:du #	O:5I_L
bb:du lundi	FIAH<l
bb:du {x}	EC]G9U
bb:due :	S>e:a(
bb:due after	fI=MLG
bb:due amount	rAMML1
bb:due around	=J:L7k
bb:due back	8C8Ik<
bb:due before	FIaG-Q
bb:due by	LVaCBM
bb:due date	m;8FGA
bb:due dt	a?DH8F
bb:due for	?7c>=O
bb:due in	:99EMk
bb:due on	[3%GTW
bb:due to	";YCBr
bb:due {x}	179H[l
bb:due ¤	hLMON;
bb:dura hasta	AMa@=M
bb:durata :	GKTG=R
bb:dès le	:>WD;^
bb:débit crédit	GELLIb
bb:débité le	>dHMK?
bb:début de	GV9MAb
bb:délivrée le	IGCMFa
bb:déposé le	=]@F]A
bb:dépôt :	E<=LGm
bb:día :	1<O=XO
bb:día de	_9V@0M
bb:día para	WH@eJ1
bb:dû le	U6GL>T
bb:e #	jC=G/H
bb:e .	U^XGB:
bb:e f	MIWL@O
bb:e il	IF=MAf
bb:e la	>79IXb
bb:e mail	8CSRUX
bb:e termijn	S@HMKQ
bb:e termina	KNbLHC
bb:e va	OLAIc<
bb:each month	4g=JIR
bb:each on	c7MOMB
bb:each payable	bMOOO>
bb:each to	aJFK>N
bb:early bird	=KBMCk
bb:early on	?LBNMc
bb:ee ee	BKFI>c
bb:een envelopje	aLAI:O
bb:een jaar	BWNXZ3
bb:effect from	8AaDFO
bb:effect on	9L[LEP
bb:effective :	CM<NFm
bb:effective date	]H'HGS
bb:effective {x}	KKrLL/
bb:einde van	BGn>I6
bb:eindigt op	T=aC@E
bb:eine monat	cJFKLA
bb:einer frist	@Jk5H:
bb:eingang ihrer	ILLIJc
bb:einlösbar bis	8Ba=PH
bb:einzahlung bis	dMMLJ=
bb:el #	i<@KE@
bb:el ascensor	aGIIHB
bb:el banco	>h@IE>
bb:el contrato	8Cb;7J
bb:el día	QSYW6B
bb:el importe	SaHC=K
bb:el mart	TE7BRZ
bb:el pasado	AB=MIi
bb:el primer	?a=GEQ
bb:el próximo	@cWVM2
bb:el recibo	H]AE:O
bb:el seguro	7ESJGa
bb:el taller	PJAI;_
bb:el viern	aF7]V/
bb:el {x}	OZI7aD
bb:elle sera	IbELIA
bb:email of	HNCNMb
bb:emessa il	GFHMFc
bb:emesso il	@CCKAe
bb:emisión :	@H;LDq
bb:empieza el	AD>I^N
bb:en #	.DK>Rm
bb:en congé	BK3?;m
bb:en cour	EBh=8D
bb:en cuenta	M];G]<
bb:en curso	FHcHDB
bb:en dat	8ARDFa
bb:en de	LDAF>c
bb:en dos	aYBI6F
bb:en eindigt	MKmMK2
bb:en el	P;GOYM
bb:en is	JIFNBb
bb:en la	OQ"]f>
bb:en ligne	a@=D_>
bb:en met	PE_VH?
bb:en op	>AZJ[C
bb:en recepción	EC5Xc=
bb:en service	MNDMFc
bb:en su	VJ<ANU
bb:en troi	J7KLL]
bb:en tu	We:E=7
bb:en vigor	5AVE2^
bb:en vigueur	?HSJ?^
bb:encaissé le	8HLONj
bb:end :	4K@FJe
bb:end date	:FfCF?
bb:end of	h=]V;0
bb:end {x}	?M=JMe
bb:ende :	;F.J<s
bb:ended on	:F/EBs
bb:endet am	0;U_7H
bb:endet mit	BCZF]-
bb:ends :	A<WC<N
bb:ends at	>MaK@I
bb:ends on	'BhQ1F
bb:entgelt für	FIEHJd
bb:entitl to	8K7LGn
bb:entre el	Y8:L<^
bb:entre le	879FV^
bb:entro :	@IeLM3
bb:entro il	]%;TaB
bb:entro {x}	[V*UFP
bb:envelope by	eLIKN8
bb:er ist	VD?F?^
bb:er op	eA>A<G
bb:erlischt am	:Ama<,
bb:erstmal am	DhBLK9
bb:es am	QC;H7i
bb:es el	_DFP_9
bb:escrito hasta	IK<RUQ
bb:est en	=JFE<g
bb:est fermé	KNCNJb
bb:est garanti	GIAL?e
bb:est valable	DMxJA)
bb:est à	b>H?c3
bb:estará en	><8KBr
bb:estimat delivery	BFBJ:h
bb:estratto conto	FDDKHh
bb:et le	UaLEV>
bb:eur fällig	^:FOJN
bb:euro è	d>CLEF
bb:exam :	GMEMaB
bb:exigible le	oO;F>2
bb:exp .	=@HFD^
bb:expect it	CLEH=c
bb:expect the	OLCH?Y
bb:expect to	-I7E0x
bb:expir :	UBaD;?
bb:expir at	:NcNNE
bb:expir on	,AcF>L
bb:expiration :	<CpK@1
bb:expiration date	6AMFBZ
bb:expiration le	MKaNJA
bb:expire le	;=]E-L
bb:expire on	1DBJeP
bb:expiry :	@HOHBW
bb:expiry date	-@kEAB
bb:expiry of	FKpMM0
bb:f #	PB@LDX
bb:f .	JG_JZ=
bb:factura #	1?GLGr
bb:factura del	>GCEaG
bb:facturación :	EN?NLe
bb:facture #	6EHLJq
bb:facture du	E?KMJl
bb:facture n	CFGOMi
bb:factuur #	K?BKIc
bb:factuur van	Y9EIGQ
bb:faire parvenir	kGKC@;
bb:fait le	@G[K;R
bb:fait à	DA0G3t
bb:fall due	k?HC3=
bb:fall on	_?+F=K
bb:fase #	DKANEk
bb:fattura #	>@FLHw
bb:fattura del	<DaKDN
bb:fattura n	HHKONd
bb:fecha :	%Q8E6y
bb:fecha concepto	EEMLLd
bb:fecha de	@KR<OZ
bb:fecha del	EM@HCk
bb:fecha límite	^=TZ?<
bb:fecha tope	g74W5@
bb:fee for	?MCMGe
bb:fee letter	AMNONa
bb:fee of	DCIMIa
bb:fee period	>IELMf
bb:fees are	aJCMIG
bb:fees for	dKALL@
bb:fell due	?F<K@g
bb:ferme du	MNAOMb
bb:fermé du	KL:MJj
bb:fermé le	JKDKEe
bb:fermée le	GIHMDc
bb:fibre #	CJPMIa
bb:file :	=AIMLa
bb:fill in	BNHLe=
bb:fin de	N:t::2
bb:fin le	I@Q4;W
bb:final balance	Y^GNJ4
bb:final bill	4KKLHl
bb:final date	uGANE-
bb:final day	IFWI:Q
bb:final instalment	MC@MK^
bb:finaliza el	CHlGH5
bb:fine if	mMHLF5
bb:fine of	hJCL@>
bb:finisce il	@8iE<>
bb:finish by	5G'G3z
bb:finish on	?=uB>7
bb:finit le	FDlA@5
bb:fino a	QFNa0M
bb:fino al	P5SRLL
bb:first aid	:DZK;Q
bb:first day	E>&FJl
bb:first half	O<LMDW
bb:first instalment	TaNMN7
bb:first lesson	=<=FkC
bb:first of	gM@LGD
bb:first on	Ja7J?N
bb:first one	f[@M><
bb:first payment	Q*?JCa
bb:first quarter	T=HLLQ
bb:first time	NZ=KIO
bb:fissata per	?BFCdI
bb:fixed for	AL2MaW
bb:fixed rate	9DeMKF
bb:fixed until	?LTKGS
bb:flat #	OHQK;W
bb:flat on	6K?LgC
bb:flight from	KNGOLa
bb:fois .	N9LMMX
bb:fois le	>gUJB:
bb:follow by	8G?I9k
bb:for #	?6WYHX
bb:for :	*@THgI
bb:for a	8aKPYN
bb:for all	<^[Ka5
bb:for another	:LZI9S
bb:for anyone	?NEM>f
bb:for by	CNCK<d
bb:for free	=FhLW3
bb:for good	bFLJBA
bb:for it	dY&?%M
bb:for jury	MOFOaB
bb:for new	?B4LGn
bb:for one	;KOLHX
bb:for our	:L^L?W
bb:for payment	c=@J?D
bb:for renewal	>?a>CO
bb:for service	6LiM=;
bb:for the	^L6CE[
bb:for three	EObLHB
bb:for twelve	IJELJa
bb:for two	8ETZCP
bb:for which	]LZ]H4
bb:for year	3L:KLr
bb:for you	M=]Gn0
bb:for your	a7UEDE
bb:for {x}	WC.JQT
bb:for ¤	M>8Q7_
bb:force since	LN?OMb
bb:force until	FKPI@W
bb:form #	UK@I4U
bb:form back	CNKZa0
bb:form by	XF=TJM
bb:form of	CGFNDh
bb:form to	?NKGRU
bb:forward to	QMFIaB
bb:fr #	FIJNIa
bb:fr .	X_8K7A
bb:frai de	7JLNHk
bb:free cancellation	CG:3YV
bb:free entry	7ERJ>Z
bb:free for	@K3N5v
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ8A@a
bb:frist von	@Jk5H:
bb:from #	(@7HbZ
bb:from :	FM9NJl
bb:from monday	=JAKJg
bb:from sunday	>JLLHh
bb:from the	>NK@jE
bb:from us	NFM90_
bb:from you	s2MZT"
bb:from your	hb?@41
bb:from {x}	CDoE@>
bb:from ¤	DKMOMc
bb:full amount	oLFKH2
bb:full by	aJ>IAL
bb:fund by	TMAE8Y
bb:further to	<D;KGn
bb:fv #	<FaKGJ
bb:fällig :	RCaHV,
bb:fällig am	q5QCN1
bb:fällig betrag	%zMNN8
bb:fällig gewesen	6<@LFl
bb:fällig werden	Q]7G73
bb:fällig zum	I<CKI^
bb:fälligkeit :	cL[IB/
bb:fälligkeit betrag	x"JKJ7
bb:fälligkeit grundsteuer	e=KJJ<
bb:fälligkeit {x}	eHKOM<
bb:fälligkeiten :	iFJMI:
bb:fälligkeitstag :	R>?HAV
bb:février :	R^6L7K
bb:für #	V=R]]9
bb:für das	RJPa;@
bb:für den	#WNGQa
bb:für die	6@RH1l
bb:für ihre	^M]HE>
bb:g #	;E]KIN
bb:gaat in	H:5EEo
bb:gaat op	;e4GCP
bb:galette des	HILN5l
bb:gas used	KO<ONf
bb:gate on	ALANFg
bb:gave on	HNEKCh
bb:geb .	ADDJCp
bb:geben sie	:JUaL;
bb:geboren am	KMIMJa
bb:geht am	<=dEIN
bb:geht bis	HHXa0A
bb:gekauft am	AF=L@i
bb:geld bis	HLIFaJ
bb:geld ist	6GFJFj
bb:geld nicht	WG:?Fa
bb:geldig t	DKI>=Z
bb:geldig tot	@FZD=P
bb:geldt tot	6HKAXR
bb:geliefert am	CIHNMd
bb:general meet	>LENSX
bb:gesendet :	GG>G=j
bb:gesloten op	FH@K;n
bb:get it	PK6?XU
bb:get the	aJ^L8@
bb:get your	FJ9CfE
bb:get ¤	iNNME8
bb:gibt es	8G8DMf
bb:gift card	4@;JBq
bb:gift of	@ZSONJ
bb:gilt bis	;Ja65T
bb:gilt noch	JNkKH5
bb:give you	hJMA7F
bb:go back	0J;M<v
bb:go on	O^JE7L
bb:go out	FWPL>U
bb:go to	N=4@Kd
bb:go up	563H;z
bb:goes back	9C?KDk
bb:goes off	3i6GEK
bb:goes on	3CLJ=b
bb:goes out	Vc&J@A
bb:goes up	4A=LCp
bb:going to	V<OJCV
bb:good after	8L[a<J
bb:good for	9LgMBE
bb:good on	aELI=C
bb:good through	,>^E?N
bb:good till	?MBMGd
bb:good to	9GOK>Z
bb:good until	*FTERP
bb:got it	[M=D<T
bb:got your	1GFNHp
bb:graag uiterlijk	dMIGAB
bb:graag voor	iJJK5A
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	cOKMF<
bb:ground rent	cHDNH@
bb:guarantee on	DKkMK7
bb:gültig ab	KI2KHp
bb:gültig bis	AIb?7H
bb:h #	XHWJ5M
bb:haben bis	ZL=>=[
bb:haben sie	9E?J@l
bb:haben wir	Z<V<QK
bb:haben zu	_JMMJ@
bb:had your	aI<IAP
bb:half on	aaFNE=
bb:half price	7K<K<k
bb:half term	SJ4F4c
bb:half year	]DPG?G
bb:half yearly	:AILGo
bb:half ¤	YYJLF>
bb:hall on	7LENXX
bb:hand by	LKXaS4
bb:hand in	DJ[Aj2
bb:hand it	AJ=I9l
bb:hand on	^MAL>L
bb:hand out	RG6DDa
bb:hand over	TG=J?a
bb:hanno tempo	3L:G9m
bb:has been	[F=TSL
bb:has not	PLBD5Z
bb:has to	^BQS?H
bb:has until	)L->]]
bb:hasta :	VH]5.J
bb:hasta el	P,IXZG
bb:hasta las	AKqIC2
bb:hat am	BI>LDi
bb:have a	@M=YZJ
bb:have been	>JUB?_
bb:have it	KG4SL^
bb:have not	BK[F<a
bb:have paid	?MCMLf
bb:have the	JBK/Ba
bb:have this	qMKJ5:
bb:have to	VCS3c8
bb:have until	nE2aN5
bb:have written	GNJMLb
bb:have your	[BR[J=
bb:he has	<NIN?i
bb:health form	DMIIf6
bb:hear on	LLCM@_
bb:hebben uw	HDBFBg
bb:hebben wij	MEGILa
bb:held on	9LGN6u
bb:held until	f?*F5K
bb:here by	vK9D07
bb:here on	EK=NbI
bb:het bedrag	aN;><J
bb:het eerst	:dCFBK
bb:het nieuwe	=e@]<;
bb:het ons	@IaSE8
bb:het uiterlijk	B@@_Z9
bb:hij is	BJFH>g
bb:him by	;HECTb
bb:history :	@I>M_J
bb:hogar #	=IBMNj
bb:hold for	9KhJ>E
bb:hold it	aF8ILS
bb:hold on	@JXG?Y
bb:hold the	fNKOM<
bb:hold until	7IaE5N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKAI9T
bb:hp #	JK=LMc
bb:hygienist visit	BJCMj5
bb:höhe von	a?DNJE
bb:i #	H<hE<;
bb:i e	V^aIC3
bb:i have	kLII<B
bb:i lavori	CKBGId
bb:i will	[F6LFO
bb:i'm away	CMBLFd
bb:if it	OJBQ9a
bb:if it's	eLHSF;
bb:if not	?GX6^K
bb:if paid	^E<GBJ
bb:if this	]IR>IG
bb:if we	bD[,a;
bb:if you	1?=HBw
bb:if you'd	aJAJd0
bb:if your	6MC[B^
bb:if ¤	W@:A=X
bb:ignore the	7KEKCk
bb:ihn bis	aKCCW9
bb:ihnen bis	TH??0^
bb:ihnen das	>K?QaK
bb:ihnen wird	MNGN?d
bb:ihr abo	KMo:G7
bb:ihr konto	8EELLg
bb:ihr schutz	CGgJI8
bb:ihr vertrag	=H8>En
bb:ihre kündigung	@J8b;[
bb:ihre letzte	;HFJ@i
bb:ihrem konto	S[FIH?
bb:il bonifico	LI==<a
bb:il contratto	>]^8@D
bb:il corso	CHFF;f
bb:il est	KIQE<Y
bb:il giorno	UYAI.e
bb:il pagamento	dCEB>E
bb:il primo	FGaI?L
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l67
bb:il saldo	iA9DB;
bb:il se	FaaHF4
bb:il suo	O:d<R?
bb:il tecnico	EDAJcA
bb:il tuo	CGeMDA
bb:il vous	?BB[<_
bb:il {x}	_:M@?P
bb:im vorau	SFBG@S
bb:immer zum	e?=JJD
bb:importe ante	YLHD=N
bb:in #	daG>R=
bb:in :	CKIN8j
bb:in a	eKBI3U
bb:in advance	_E@KFI
bb:in and	VNCLZ@
bb:in any	CK:FGe
bb:in at	XH=H^@
bb:in balance	@IIMKh
bb:in before	aMJLZ;
bb:in by	lC#OW4
bb:in conto	;WIK@Q
bb:in corso	T:r<9-
bb:in data	6Z=J?X
bb:in de	.I)JY]
bb:in der	.C[LKY
bb:in dienst	HJFNDf
bb:in een	aLAI:O
bb:in effect	GNHK@a
bb:in for	YH9K@[
bb:in force	3BbA2N
bb:in full	V?5F<_
bb:in my	VMZ[M3
bb:in on	X;1G*a
bb:in one	mF?LC6
bb:in our	_E;]-J
bb:in segreteria	[MHBa<
bb:in studio	A>JSa=
bb:in the	S?1CiI
bb:in three	98BKJp
bb:in twee	aMNOM?
bb:in vigore	DJAH>e
bb:in writ	9K3]i'
bb:in your	"?RNUj
bb:incasso van	C3KNMn
bb:includ in	I9=MK_
bb:inicia el	B=[JBO
bb:inicio :	IIFL8l
bb:inspection :	LNCOIc
bb:inspection due	;BjDA0
bb:installment due	5DNNIl
bb:installment of	eHEOOA
bb:installment ¤	jKKOM8
bb:instalment :	o7MNN7
bb:instalment are	kGJNF:
bb:instalment of	Z;DJJO
bb:instalment will	1aCLHW
bb:instead of	JE5I=l
bb:insurance is	?JWKZF
bb:insurance you	HMfON<
bb:interest paid	=NAOMj
bb:interest rate	3DNNMb
bb:into a	aFPHI@
bb:into the	ZG8JCS
bb:into your	)7@JC}
bb:inv #	<JJNLi
bb:invitiamo a	dNIJK=
bb:invoice #	8FIKEr
bb:invoice date	IHAJId
bb:invoice of	AMNNNa
bb:is asked	uKCKG*
bb:is being	3IEH?e
bb:is book	(DAJW^
bb:is by	TJ3Cc?
bb:is charg	5h;MEB
bb:is clos	,K'J4~
bb:is coming	@HXMSU
bb:is dated	8J]IGR
bb:is due	aLOCR@
bb:is effective	<KCOHh
bb:is er	CJBI@b
bb:is fixed	GN<NaI
bb:is free	=H;L8m
bb:is gesloten	KL>MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K8L
bb:is in	9BOU5a
bb:is left	aZUMF1
bb:is made	WK8LHa
bb:is need	VH.HYZ
bb:is no	8KKIB^
bb:is not	=EWB@Z
bb:is now	aI@JXG
bb:is on	#O+?kU
bb:is only	<KaG7K
bb:is op	5%7;jZ
bb:is open	OJ3J[W
bb:is over	"[eF8I
bb:is paid	kIVIE6
bb:is payable	e>:LDE
bb:is plann	W@CL@W
bb:is receiv	JJ=HI]
bb:is register	LOjMF8
bb:is requir	9JTJB^
bb:is shut	;N3M@q
bb:is still	MM=NK[
bb:is taken	_W@NE<
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNPa:5
bb:is up	">oC1D
bb:is valid	5IUH@T
bb:is van	DNVM@V
bb:is want	cLINJ?
bb:is your	GCqF1?
bb:is ¤	KS=LEX
bb:issu :	FLBMHg
bb:issu by	?J[H;P
bb:issu on	JL2NKr
bb:issu {x}	ELDKHa
bb:issue :	7KJMIl
bb:issue date	*DHKBw
bb:issue of	@GPJIU
bb:ist ab	GH;L5p
bb:ist am	[6"8aS
bb:ist bis	=GO8k<
bb:ist der	U?:[EU
bb:ist die	dH?M?A
bb:ist fällig	[=]M<8
bb:ist mit	ICaA=H
bb:ist vom	LOBN?j
bb:it :	WMbLE1
bb:it again	6_ANOR
bb:it arriv	dMFIK6
bb:it at	aJ]K8=
bb:it back	FHa<MO
bb:it before	SAL6CZ
bb:it by	T><HWS
bb:it can	7NkH8@
bb:it come	AJeMJ@
bb:it ends	=Hw9B+
bb:it from	Y75E:a
bb:it has	OJaD/M
bb:it in	a@LYAA
bb:it is	Z>d^F/
bb:it must	DL6CeO
bb:it no	aL:8[9
bb:it off	eBZCU-
bb:it open	>NVNFW
bb:it out	UB.BMY
bb:it reach	oNHE:7
bb:it runs	>JnFJ3
bb:it should	OLDK9_
bb:it stop	8MaCLJ
bb:it to	a=L9LI
bb:it until	PC@AiA
bb:it up	lIGR?9
bb:it was	7]FL?^
bb:it will	*=NF5d
bb:it'll be	%X8HT[
bb:item amount	AMNNMb
bb:its door	;J<K>p
bb:its end	EMlLL8
bb:jaar en	KKmKH3
bb:jaar tot	JM]G>K
bb:je #	]RLON@
bb:je dat	]K>G=Z
bb:je op	AAEKDg
bb:jour pour	MJ;_T<
bb:junta del	8EAIP_
bb:junta extraordinaria	CKGNLa
bb:junta ordinaria	JGGKn1
bb:jury service	?KaMa>
bb:jusqu'au :	AHa_<-
bb:jusqu'au {x}	HM6X_K
bb:just after	MS?IJR
bb:k #	]CIJ?M
bb:kan t	>G:cNJ
bb:kan tot	VD"aa<
bb:kan weer	MLBX?a
bb:keep it	H@ZHb3
bb:keep the	aIRJ:O
bb:keep your	sG5K9/
bb:keer ¤	aZGJK7
bb:keys on	?IeL8E
bb:kindly pay	cNNOM?
bb:klasse #	;H<L_P
bb:km h	HMFOId
bb:know by	.GRT^1
bb:kommt am	3K4AXU
bb:komt op	]@:Ja<
bb:konto ab	>bNNOC
bb:kr by	gMDLE:
bb:ksh #	hA<K8A
bb:kun je	LG<Fi3
bb:kundennummer #	AIGMIi
bb:kunt u	8L,6a]
bb:können sie	XJWLP(
bb:kündbar bis	:C)u93
bb:kündigen sie	:M5o7=
bb:kündigung bis	JNDaDA
bb:kündigung muss	CN9j:=
bb:kündigung vom	NNE>Jh
bb:kündigungstermin :	DJ;eA@
bb:l #	FG:MKo
bb:l'assemblée générale	?FDJVS
bb:la app	WG8cL1
bb:la baja	AI:aBT
bb:la casa	KKGMh7
bb:la cotisation	7bFMLM
bb:la cuenta	_c@E3<
bb:la cuota	]a=H??
bb:la date	S<UB?O
bb:la disdetta	BI;jE;
bb:la facciamo	HIDKCc
bb:la factura	=DHLKk
bb:la facture	@HDLKh
bb:la garanzia	@AUGBW
bb:la junta	1>5G_V
bb:la ley	FF8D?o
bb:la loi	JLHNLa
bb:la mairie	]JHH9]
bb:la mitad	]^CIA7
bb:la piscina	GJEKBc
bb:la polizza	K>LF:]
bb:la preghiamo	hJHE=;
bb:la primera	cU?KA:
bb:la prossima	9]AGYK
bb:la próxima	9]?FOL
bb:la période	EJcJHC
bb:la renovación	5=Tc6<
bb:la scala	@EALVU
bb:la semana	GH@K@g
bb:la solicitud	@KWE8W
bb:la somma	ZCB@4Y
bb:la sua	1F[<MV
bb:la última	>HY@[C
bb:laat het	AJYWJ:
bb:laatste dag	3DdX2@
bb:laatste op	E:M]ZB
bb:lady day	TL;KFX
bb:lang op	=HECLa
bb:laps on	1CKEAa
bb:lapse on	5HOIFZ
bb:las #	;IjH=>
bb:las clas	CF8HXT
bb:las obra	FG@J;i
bb:last date	lBDFi"
bb:last day	H;WM[F
bb:last done	FK>KBe
bb:last instalment	4AFKIl
bb:last on	^N?NEE
bb:last one	L9aGBP
bb:last payment	>@DKFf
bb:last service	@NBJEc
bb:last until	4HmF9A
bb:late fee	:GJNKi
bb:later than	aBIPY=
bb:latest by	ZLT=U.
bb:laufzeit bis	FJg5=E
bb:le #	S]U[N7
bb:le :	M>]R2M
bb:le avant	VL9[Q7
bb:le bail	GJcHEA
bb:le contrat	AJj=B@
bb:le informamo	KL;LEh
bb:le mardi	@E=HfD
bb:le mercredi	BGTIaM
bb:le montant	_WHDI>
bb:le premier	:IEFDd
bb:le prochain	@cFMHG
bb:le vendredi	RC1GVZ
bb:le verrà	:[DG?X
bb:le virement	9@HHGl
bb:le {x}	^JJPj,
bb:lease expir	OOjON6
bb:lease is	2aKLGN
bb:lease on	;LFG^T
bb:lease term	?KQJLU
bb:leav the	(TX:=_
bb:leav us	8F?FDl
bb:leav your	tU4CF(
bb:leave begin	IJELFd
bb:leave it	pC=C33
bb:leave your	Gc<AID
bb:left #	CMhNI8
bb:left the	9KhC5I
bb:left us	JNGNJa
bb:lesson on	aLDKBG
bb:let me	DM:Fk6
bb:let the	NJZ:b:
bb:let us	^IQVL+
bb:let you	5JaA1Z
bb:letter of	;HCJDo
bb:letzte frist	sB>DT&
bb:letzter tag	3CB_5[
bb:ley #	CD5CAq
bb:licence is	KOfNM;
bb:licence was	MM@NN_
bb:lieu le	>b9FXE
bb:lift out	IK:NIj
bb:like to	cI=WX:
bb:limite de	[@I^GA
bb:line rental	>DLLI_
bb:list for	9K;ENa
bb:livré le	IJDMCe
bb:llega hasta	LMdIH=
bb:lo dica	5FLYQC
bb:lock in	:I_N@R
bb:lodg by	GJBKg4
bb:lodg with	ED=JOb
bb:loi du	HHCLEe
bb:longer be	@LUMIO
bb:look after	aL_LB<
bb:look again	?LKL[R
bb:look at	)H8EYo
bb:look for	NFCK9a
bb:look forward	QMFIbA
bb:look out	HE:I5f
bb:loonstrook periode	KOGMMa
bb:loopt af	F0gGCE
bb:loopt t	;GU99S
bb:loopt tot	TG[<:K
bb:los #	_:];:N
bb:los días	]F:HIT
bb:lot #	4I?MIq
bb:lyon le	FJDMGf
bb:läuft am	C8a@?M
bb:läuft bis	CGC;Ag
bb:läuft noch	JN@MMc
bb:m .	K6X?5X
bb:maak het	nECF=4
bb:made by	EJJNcG
bb:made on	NEPL@V
bb:mail by	8J;=Cj
bb:mail date	GJ;HFh
bb:mail it	aMCAJI
bb:mail to	IOAMEf
bb:mail you	6KFLCm
bb:make payment	eLLOL=
bb:make your	7J:EfW
bb:matur on	5DgG<B
bb:maturity date	/BkD><
bb:may use	JOaM@I
bb:me before	[NB^<A
bb:me by	kJ8HHA
bb:me have	JNJJa9
bb:me know	<N<HdG
bb:me la	YH_G@4
bb:me li	bJDEZ4
bb:me lo	mCSR6/
bb:meet :	9IDIIa
bb:meet is	<KILbD
bb:meet on	VF<JVL
bb:melden sie	=LE:m5
bb:member #	DG<LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@LJ
bb:membership year	GMlIK4
bb:mensualité :	aYCKH4
bb:merci de	aH2SZ*
bb:mese y	GDfHH>
bb:mesi prima	AJYY89
bb:met de	9A8G^X
bb:meter read	:B?HLf
bb:mi #	RLGL8^
bb:mid term	IO8NHl
bb:midnight on	NF_F>F
bb:minimum term	2GhHG?
bb:minut of	DJHMAd
bb:mir bis	hJ9P4@
bb:mise en	<HAJBm
bb:mit #	S]?JBN
bb:mit ablauf	?JCICc
bb:mit dem	(lOI:B
bb:mit der	gNKEh-
bb:mit einer	@Jk5H:
bb:mo {x}	BKDK@d
bb:moet uiterlijk	YLJ:_9
bb:moet uw	@NET/[
bb:mois avant	FHk5G<
bb:monate bis	HKU@GP
bb:money by	dJ6;3O
bb:money in	nMIJ=/
bb:money is	aJBM?I
bb:money on	eD>M<C
bb:month :	2FDHHk
bb:month and	GLkLL4
bb:month before	OLRX?=
bb:month commenc	8FRJJW
bb:month ending	>EWIGO
bb:month of	?KWGIU
bb:month start	^]EMI:
bb:month to	=JPJJW
bb:month until	;>LKBe
bb:mot due	<GmH49
bb:mot runs	KMfNK9
bb:motor insurance	KJ:DCh
bb:move in	[G@M>S
bb:move to	SK8I-h
bb:moved out	CMSG?X
bb:moved to	?@;FaW
bb:muss bis	WI9V_-
bb:muss uns	ENBW:a
bb:must be	[BXB_0
bb:must end	>L8FIi
bb:must have	IFf^?.
bb:must reach	DF*[RX
bb:must receive	eNJRI8
bb:must tell	AM9RSW
bb:muy tarde	N;R[:I
bb:más tardar	a;6ZM?
bb:más tarde	[HDK[?
bb:möglich bis	8E5][R
bb:müssen sie	THdB<:
bb:n #	Ka>B7R
bb:n .	7WTLHT
bb:n a	dE;JFB
bb:n º	AB@KJh
bb:n'est pas	jBDID7
bb:nach dem	Y;NIBN
bb:nach den	?I>K@i
bb:nacht van	LJFMCf
bb:name :	@K?N>m
bb:namur le	IJANId
bb:nata il	GGBIBg
bb:nato il	GHFLBf
bb:nd half	aXKNG4
bb:nd payment	IaOOO8
bb:need before	AJSC:a
bb:need by	M=[1a'
bb:need it	eK9W/K
bb:need not	-M=MHt
bb:need the	dJZc.-
bb:need your	IF:Jn4
bb:net #	aCAIDD
bb:new amount	>:KNNi
bb:new one	[C6HUS
bb:new plan	<jDML5
bb:new price	SbaL;.
bb:new rate	3Q8NLj
bb:new tariff	IF>NKa
bb:new year	GH0K]P
bb:next bill	O-^H>K
bb:next check	*>nE%W
bb:next inspection	59c>KE
bb:next instalment	aZ@LD8
bb:next meet	3FDIDd
bb:next meter	CGJN:h
bb:next on	aYDNC:
bb:next payment	BG:FBg
bb:next read	JI=NZO
bb:next schedul	<>FL=n
bb:next service	79VGWI
bb:next statement	>9GM>l
bb:nicht bis	mA.V@9
bb:nicht kündigen	BJfE?=
bb:nicht tun	>aU=BS
bb:niet betaald	fIZCF7
bb:niet dan	;AJH@f
bb:niet op	DH@G?g
bb:niet vóór	]I6[M?
bb:night of	=M;K:l
bb:no .	4BI?Zc
bb:no :	CMF^:U
bb:no desea	EN?W?U
bb:no good	:LQWTM
bb:no later	ZBGTW?
bb:no lesson	9MFLBi
bb:no lo	MJT_>A
bb:no longer	;IeIEE
bb:no más	[HDK[?
bb:no school	BM?G5n
bb:no se	I>>?cR
bb:noch bis	'Ec2?W
bb:nog tot	NFSO;Y
bb:non oltre	cGHSAB
bb:noon on	_DZTT1
bb:nos bureaux	HKDJDd
bb:not after	hKEHL2
bb:not be	2EaB3[
bb:not later	RFQ8SM
bb:not paid	uM5HF1
bb:not reach	XMED7O
bb:not want	HOLc@G
bb:nota #	N=MNNW
bb:noth is	CE5L>k
bb:noth to	6IHMKm
bb:notice :	>DY<c?
bb:notice by	DNEf<@
bb:notice date	DKDCGj
bb:notice issu	ELJDGe
bb:notice of	EJACKi
bb:notice to	9KRf:H
bb:notificato il	GGEIDf
bb:notre technicien	EL?LTV
bb:nous au	7M5iJ:
bb:nous avant	6L8[V<
bb:nous faire	bILGGD
bb:nous le	BIaXM7
bb:nous ne	_K=PAE
bb:nous parvenir	QH:YSE
bb:nous vous	O[8=3a
bb:now due	bIHNEC
bb:nr .	9@dJAM
bb:number #	aKOL9J
bb:number :	,J8M>y
bb:number by	SJ=Da@
bb:number on	KI?LSX
bb:numero del	DGTH?X
bb:nur bis	8GF8R^
bb:nur noch	:Lc?;N
bb:nur vom	LOBNLc
bb:ny #	gBNOM;
bb:nächste abbuchung	AaSHG8
bb:né le	IIEJGe
bb:née le	IHFLGg
bb:o b	EM6LJl
bb:o por	KGSYW,
bb:of #	SVBC?S
bb:of account	EHCIJg
bb:of assessment	HMGMLa
bb:of birth	KMINMc
bb:of busines	VEQE?N
bb:of charge	<BXEUM
bb:of chf	bMOOO>
bb:of cover	<GTIHS
bb:of each	:d=LIP
bb:of expiry	;GeJI@
bb:of grace	kIACI3
bb:of hire	DLaNFE
bb:of inspection	MOEOMa
bb:of issue	_G9IFO
bb:of it	PKVIa;
bb:of its	HOeOP<
bb:of op	_CYH6D
bb:of our	6L9IeO
bb:of payment	Z9HKHK
bb:of registration	AM:NLm
bb:of rs	O]?LBM
bb:of service	=JPKFZ
bb:of term	[JbIM9
bb:of the	8<^NZO
bb:of these	O9cMK;
bb:of this	B>RE<_
bb:of which	EHlNJ3
bb:of work	GM6OJl
bb:of your	[YHHY8
bb:of {x}	YFAJ;Z
bb:off for	aJ<LEO
bb:off from	CL8LGl
bb:off if	@JGKCd
bb:off on	KYe7,@
bb:off the	+CdWaC
bb:off to	HJ>F:c
bb:off your	jfEC?,
bb:offic are	CNGNJb
bb:office :	TJEM<^
bb:office by	BIU^a/
bb:office clos	[H4D+Z
bb:office hour	AMKOJd
bb:office is	YN2G:^
bb:office no	SN@W:S
bb:office on	6HDNBp
bb:office until	aM[H0J
bb:oggetto :	GJJL?a
bb:ohne abzug	jGFIG8
bb:om op	:BWf;5
bb:on :	'5FCRa
bb:on account	i7HMM?
bb:on all	EK7L?k
bb:on file	HZLG?P
bb:on friday	UHlG::
bb:on from	CLDNLg
bb:on it	ZL[L4J
bb:on monday	HY2DOY
bb:on our	WGZH;E
bb:on sale	AJ9J>o
bb:on sat	HJ<LcD
bb:on saturday	MSUIn0
bb:on sunday	]C=J[B
bb:on the	RB[<UG
bb:on this	5JdIV@
bb:on thur	:JDK8q
bb:on thursday	VEQEi2
bb:on to	<FNCVW
bb:on tuesday	X=3DaA
bb:on until	8JMJ@^
bb:on vous	G@AEV[
bb:on wednesday	IA7Gs?
bb:on your	<[f@PA
bb:on {x}	PD7OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Q]:MGL
bb:one with	bE?L^7
bb:one year	=KLIFZ
bb:online before	aMHKX:
bb:online by	[H>@XB
bb:online from	AKIM>i
bb:only until	ALcG?K
bb:ons kantoor	IH?G?g
bb:ons uiterlijk	<KZ=_>
bb:ontvangen op	_W>?<B
bb:onze monteur	IKILc@
bb:onze reken	hJJH?8
bb:op :	9QI@dA
bb:op de	Z[XEK>
bb:op donderdag	BFDHcD
bb:op het	5B2<3t
bb:op maandag	AE9ZQU
bb:op onze	pABC99
bb:op uw	7ZME5Y
bb:op vrijdag	W8^ENA
bb:op vóór	BMC]V;
bb:op zaterdag	9CECQX
bb:op {x}	KPIFaE
bb:open again	EOKOFe
bb:open balance	4IJMLr
bb:open day	TJ@KZG
bb:open for	0MPL7l
bb:open from	XL9IbC
bb:open on	.J1J%~
bb:open to	eK5MEI
bb:open {x}	<N=N_M
bb:opgemaakt op	DEFNHf
bb:opzeggen kan	DJPb/7
bb:or about	AYAL<b
bb:or after	*T(FCz
bb:or before	c=OaM5
bb:or by	[MHI:Q
bb:or in	lNMMJ4
bb:or just	QR?HHN
bb:or transfer	pIKKG4
bb:order :	P<XMJN
bb:order before	4H:E<n
bb:order by	2DLEJh
bb:order date	:aFMHE
bb:order of	ALJNIg
bb:order plac	>GBLVU
bb:order until	DJbK:C
bb:ore #	3=aa3I
bb:other half	jLLMB7
bb:other ¤	a@LOKG
bb:ou virement	cKMLM>
bb:our account	mHDEB9
bb:our client	fJ@GC@
bb:our hand	WLJ[<F
bb:our invoice	aNNMM@
bb:our office	<J[<N[
bb:our reminder	<MKOJf
bb:our term	XL<LIZ
bb:our van	>NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IhL5=
bb:out at	/EINFo
bb:out by	7M]DZM
bb:out for	O<3F*i
bb:out in	7E8J]d
bb:out of	SX8Ak=
bb:out on	S5RE6Z
bb:out to	9APF<i
bb:out {x}	RI3NDc
bb:ouvert le	LMDLDc
bb:over #	-DSGdN
bb:over de	HEBNKe
bb:over on	+4_E8Z
bb:over the	NKEJ=_
bb:over vóór	WG?G>V
bb:overzicht van	I5GLKk
bb:owe by	bOOOIA
bb:owe ¤	;GNNNf
bb:p #	:D9LaR
bb:paga entro	eIKMH>
bb:pagabile entro	RBA?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	UaAHE<
bb:pagar en	lFLEB6
bb:pagare entro	eGFGCE
bb:pagata il	?HHNLf
bb:pagato il	8C?LKo
bb:pagato in	GIFMHb
bb:page #	+G9LJz
bb:pago :	XI;C@P
bb:pago de	i=KNK=
bb:paid at	iNENF;
bb:paid by	ND-I@e
bb:paid for	OLcH?B
bb:paid in	ZJ>LHN
bb:paid no	bNJIG?
bb:paid not	aODONA
bb:paid on	aD)GBS
bb:paid out	8L8NJp
bb:paid plan	YH8GKV
bb:paid to	<G[ICP
bb:paid until	gMXJJ,
bb:paid up	WMxCA%
bb:paid with	1E>NJt
bb:paid within	oMFND3
bb:paid you	LK8@Aj
bb:paid ¤	:KBOLl
bb:paiement :	VU:HDL
bb:papier :	GD>M@i
bb:par carte	b9FEBX
bb:par chèque	E>KKKe
bb:par la	?hEKG<
bb:par mois	?b9GDP
bb:para el	d2&IOK
bb:parent even	0J@H*}
bb:parish hall	RNKN;a
bb:part and	?KUMFQ
bb:part eur	gMNOJ8
bb:part of	S>UJ>O
bb:part until	kFbHE-
bb:parte il	7NTG=a
bb:partir de	FJ>MId
bb:partir du	5JF@=g
bb:party on	aLEMCG
bb:parvenir pour	QJKO8Y
bb:pas de	MI9R=b
bb:pass is	FMeLJ=
bb:pass on	BLCONh
bb:passport expir	JM4LAm
bb:passé le	9AVH9_
bb:past due	hJ@MK?
bb:patient :	<FAKaU
bb:patiënt :	IMGOJd
bb:pay :	rGCML1
bb:pay at	oKLL?6
bb:pay before	UC=BAR
bb:pay by	nWCD77
bb:pay date	)8@JI|
bb:pay in	mDFLF6
bb:pay it	C@EI<g
bb:pay me	eNOOO;
bb:pay no	nNKFJ6
bb:pay noth	1MENLp
bb:pay of	<lIOM?
bb:pay online	wJJI@*
bb:pay period	@K?LMm
bb:pay the	]A>G<M
bb:pay until	4JaMHc
bb:pay within	AJJNHa
bb:pay without	gMDIF;
bb:pay you	"IJMH~
bb:pay your	l@>K?;
bb:pay ¤	~@HLL)
bb:payable by	D]>E@Z
bb:payable jusqu'au	fBEIL<
bb:payable on	g9?HHB
bb:payable to	&BAI=y
bb:payer au	e?FBCC
bb:payer avant	EA>CBa
bb:payer pour	T=IIES
bb:paying the	ZH=J<L
bb:payment #	e3HNLB
bb:payment :	Y]:F?C
bb:payment by	hQGF?>
bb:payment date	N0BIGX
bb:payment due	UF>G7U
bb:payment is	5a6JBh
bb:payment must	LHB2*a
bb:payment of	0_?FBj
bb:payment on	M^7AHL
bb:payment plan	[D8AEN
bb:payment receiv	/GNMNs
bb:payment to	@BFICg
bb:payment ¤	GiINN;
bb:paypal on	P6IOM]
bb:pension on	7eENGA
bb:per il	~W=R+&
bb:per la	9=5aaD
bb:per non	:LAi9A
bb:per person	EMNODe
bb:period :	5HLF?d
bb:period cover	CMFMIa
bb:period end	:M;LNg
bb:period ending	L:KEH[
bb:period of	ZEaEH>
bb:period {x}	3HbEHK
bb:periode #	HNBNNd
bb:periode :	AK9YD^
bb:periode {x}	;I"EE~
bb:periodo :	:KJLCb
bb:periodo de	@LVMGR
bb:periodo facturado	GKHNNc
bb:periodo voluntario	XB7HGQ
bb:periodo {x}	>G'IG~
bb:permit for	JNaMID
bb:período voluntario	dD>IIC
bb:phone by	JMDW6b
bb:photo of	;N?Kl4
bb:piano lesson	WB=J=R
bb:pick up	6[(EcT
bb:più tardi	I<9^XF
bb:plac on	>LDM<m
bb:place at	DNFNAc
bb:place de	@DfG=H
bb:place on	4I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE4YZ1
bb:plan renew	::@bAa
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Ec9B&T
bb:plazo #	M<KLIY
bb:plazo de	oA:GB?
bb:please bring	dNCHE9
bb:please by	HMHbJ6
bb:please do	^N<HJ?
bb:please let	UM@VO?
bb:please pay	bGLKFH
bb:please remit	bNKNLE
bb:please return	ONB_L5
bb:please send	^HCH>Z
bb:please settle	fNIL@E
bb:please tell	FMM=g;
bb:pls pay	aMKNM<
bb:plus tard	T?GTVE
bb:po box	=BUHDV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	CFkDE:
bb:policy renew	;CJKMa
bb:policy which	<HaCMa
bb:policy will	VE:EKh
bb:polizza scade	AJhND>
bb:poll day	ALFK>e
bb:pool is	NOCOJa
bb:por el	:fBHY<
bb:por escrito	EI:ZSL
bb:por la	=F@YBc
bb:por obra	IM@LFg
bb:por transferencia	LCH@B]
bb:por vacacion	ENCIFa
bb:por ¤	?ZJMLR
bb:portal by	7HVUWD
bb:post by	LK=G<a
bb:post on	FJDMIf
bb:post to	CLFNCb
bb:pour la	Z?YD8V
bb:pour le	r*#:f-
bb:pour les	6K@EPa
bb:pour toute	2H59Gj
bb:preghiamo di	iICC7H
bb:preisgarantie bis	EJ]A7L
bb:premie ¤	@PKNOa
bb:premis on	8Jj?=?
bb:premium of	[]@LG:
bb:premium ¤	aB?LJN
bb:prend fin	<EjFC?
bb:prepar :	HNGNIa
bb:present cover	LNeOO;
bb:presente contrato	LN9JNh
bb:previou balance	:GNNOg
bb:price held	;KCNGi
bb:price is	_Z+J[F
bb:price until	5GQJ;a
bb:price ¤	7XENNU
bb:prima del	LFNK/b
bb:prima rata	O@JMKU
bb:print on	cMJND@
bb:prise d'effet	KJANId
bb:prochain contrôle	:KjCF9
bb:prochain prélèvement	^UFLC5
bb:prochain relevé	D>FJ5i
bb:prochain versement	2X>K7a
bb:promoción válida	JM>MLc
bb:proof of	:L8@p2
bb:prot .	GHFOLd
bb:prova di	BFgKF;
bb:provvedere entro	]LBA=Q
bb:prélevé le	:jILL7
bb:prélevé sur	IaNOO@
bb:prélevée le	?cHLLD
bb:prélèvement :	]FHJ=W
bb:prélèvement de	gFFKL4
bb:prélèvement du	A3KLCl
bb:prélèvement le	TW=AFH
bb:prévenez nous	>NCPZ@
bb:próximo cobro	^NCG>E
bb:próximo recibo	BmDHG2
bb:période :	JI8NLm
bb:période du	HL9NNo
bb:période facturée	MMDOKb
bb:période {x}	HLANLf
bb:q #	;JENAi
bb:quarter due	iINNJ7
bb:que el	:A[?LT
bb:que la	]@UDU@
bb:que le	:==X=g
bb:que lo	RFGfD>
bb:que nos	;IAab9
bb:que se	4:_?<c
bb:que vous	AD;I;k
bb:r #	[XBB0L
bb:rabi #	;>VF_B
bb:rata #	OO:F<X
bb:rata entro	cKKKBA
bb:rata fr	KbINL;
bb:rata ¤	iMOOM8
bb:rate #	o)III8
bb:rate of	:IRNM[
bb:rate on	1NfLIA
bb:re :	7LCLDo
bb:reach the	LHO_T<
bb:reach us	aC3BYI
bb:reach you	&J/>/~
bb:reach your	59FLBr
bb:read :	aFJNAJ
bb:read by	EOC>h:
bb:read date	DMHOLc
bb:read on	<LANXZ
bb:receipt #	HMLOFd
bb:receipt for	:JIMMj
bb:receiv :	>IMLHj
bb:receiv by	bH<Ub+
bb:receiv it	ANKH@c
bb:receiv on	6JD]G]
bb:receiv with	4MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	_J?>Y:
bb:recepción o	aLD[G?
bb:rechnung #	9NJMLk
bb:rechnung begleichen	IGGI?c
bb:rechnung vom	IKLNLa
bb:rechnungsdatum :	AJGLGh
bb:rechnungszeitraum :	ELJMJb
bb:recibido su	EJGMKc
bb:recibimo su	AE@WIc
bb:recibo de	C5FJEm
bb:record date	;LENHk
bb:ref :	=G<JDm
bb:refund to	<MCMKh
bb:refusée le	ECFKJb
bb:register on	IM>N=l
bb:registration expir	@ISKNQ
bb:registrato il	GFCLDh
bb:reken op	aS>LDI
bb:releas on	GJ=MI^
bb:relevé de	9@7>Om
bb:relevé du	M?HNIa
bb:remain balance	hNJON9
bb:remettre au	gMDC=>
bb:reminder :	@IKOId
bb:remit by	bMLMKA
bb:ren #	:BYGEP
bb:rendez vous	7IEHHa
bb:rendre le	6E:Fm6
bb:renew automatically	@<IVG_
bb:renew by	QLi'1B
bb:renew for	LN?XIa
bb:renew on	OV1/<c
bb:renew your	>GTL=a
bb:renewal date	6]c3B9
bb:renewal on	:DPCFY
bb:renouvelle le	IKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	C?2ZIe
bb:rent account	IBBLHb
bb:rent due	GCJN@^
bb:rent is	d_8G9>
bb:reopen on	?K@L@m
bb:replac the	CK=LHh
bb:reply by	;DNLEa
bb:reply to	=M9>Df
bb:report on	BMEO:n
bb:reprend le	@?MKAg
bb:reprise des	:JFL_J
bb:request to	aM>WGC
bb:requir by	UFdD;0
bb:requir to	GI]85T
bb:rest by	QNEM@Z
bb:restmüll #	EKMOLb
bb:retir on	DL9NDh
bb:return by	CNHLcB
bb:return for	<L;KWa
bb:return submitt	LMLM=f
bb:return the	9Ma=OU
bb:return this	[F3e@J
bb:return to	7M@BiO
bb:reward expir	<JeNN<
bb:reçu le	.BaEDa
bb:rhône énergie	GIFKFh
bb:riceverà sul	CBLJFa
bb:ricordiamo che	HJDNFe
bb:right to	7KBG]Q
bb:rijbewij is	OOeNL:
bb:rilasciata il	KK>NJh
bb:rilasciato il	II=LAl
bb:ring us	7NF8n6
bb:road is	<KFK@d
bb:road tax	IJhK?;
bb:roll over	?H1JHq
bb:room #	+F:CdY
bb:round on	DH>HWV
bb:rs #	LO=D1^
bb:rs .	u=7IT/
bb:rt #	:FGLFi
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	]JiL;.
bb:runs from	BF8LGp
bb:runs out	N@~DB*
bb:runs to	/>DB8f
bb:runs until	@IR>6Y
bb:runs {x}	CL5MIm
bb:règlement de	aIHICJ
bb:régler avant	iJCEAB
bb:réglé le	BGENJi
bb:réglée le	?7KLKh
bb:résiliation avant	CL@bH?
bb:s :	:HZKCM
bb:s ¤	o>3GC8
bb:s'achève le	FErC@-
bb:s'arrête le	HHcJE@
bb:sa #	EOINHa
bb:sagen sie	3L<_VA
bb:salary on	RO=NJR
bb:saldare entro	eMJHG@
bb:sale el	F9;HXZ
bb:sale of	GNBOMa
bb:sale until	LNDLEb
bb:salt road	GNJNFe
bb:salvo que	DK<h?=
bb:sans frai	8J6Nf?
bb:sans règlement	hIEF@<
bb:sarà accreditato	/FKMGp
bb:sat {x}	?K=MaM
bb:saving account	Z[>MJ@
bb:saving on	BCGLEf
bb:say yes	;H79_U
bb:scade il	MY[;_"
bb:scadenza :	_._A>5
bb:scaduta il	3=BLIs
bb:scadute il	9EDNLi
bb:scaduto il	>H>LBk
bb:schedul for	OPAI=V
bb:schedul read	=DHNFh
bb:schedule of	eCKMJ=
bb:school office	hOGJG7
bb:schriftlich bis	FN?aQ;
bb:schrijven we	;d48:O
bb:se abonará	K6AA7d
bb:se acaba	]E_IF3
bb:se ha	=I=JFf
bb:se il	l?8>A>
bb:se la	97>_XL
bb:se le	Qj6>6>
bb:se lo	4;?ECq
bb:se non	e?NWK%
bb:se paga	iGKIH9
bb:se renouvelle	IKb?L>
bb:se renueva	BN4DJd
bb:se termine	4?d<>I
bb:se tiendra	EF=J=g
bb:season #	CMBMEf
bb:season on	8LIAAa
bb:season ticket	HLbF8J
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	G>ILK_
bb:secretary by	KNDS_9
bb:see it	NK@LB]
bb:see you	CJML-i
bb:seit dem	IK>MEi
bb:send a	NL]E[0
bb:send back	@NFLl7
bb:send by	NJ@I3b
bb:send it	XCS;6_
bb:send the	bLHLX3
bb:send us	HH6Uf6
bb:send your	9EFI?m
bb:sent :	LKGI4i
bb:sera coupée	@KDNCh
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeFFB
bb:server #	BHINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	,DfB6G
bb:service due	<C^JOE
bb:service from	JM8NHm
bb:service on	MKKL8^
bb:service period	JN9MKi
bb:será el	7UKBB_
bb:session #	9><Gf>
bb:session :	EJEL0j
bb:session from	IOJOKa
bb:session {x}	YJ<N?X
bb:set for	_G@ISE
bb:set up	a=9D7W
bb:settl at	[L?M@M
bb:settl by	aFAE9I
bb:settle by	bJAF=H
bb:settle it	fNGE@A
bb:settle up	gNAKA?
bb:settlement date	f?BJF<
bb:shall be	:YRC9^
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	JG>J;a
bb:should be	VDD>HU
bb:should have	5KBK:q
bb:should reach	,L:;_a
bb:show on	J[@L@U
bb:shown are	9H;LGh
bb:shut to	GNBOIb
bb:si conclude	FFmGC2
bb:si no	j><TT8
bb:si vous	TF6a8P
bb:si è	?J9GZ]
bb:sie #	jLJHN:
bb:sie am	SS.=Ia
bb:sie bis	?>KbMH
bb:sie bitte	IIR^K3
bb:sie den	[B0Ud1
bb:sie die	RH6aPH
bb:sie haben	SE2R1]
bb:sie ihn	aIY;K2
bb:sie in	dH??;J
bb:sie können	UN4MWW
bb:sie mir	dMCSE;
bb:sie sich	0Z74aT
bb:sie sie	VM=V^7
bb:sie so	@FLMMc
bb:sie uns	HATLa6
bb:sig ra	IKDKDc
bb:sign before	DN?JQY
bb:sign by	;KBGQ]
bb:sign for	BHLL:f
bb:sign on	TI9JA[
bb:sign up	8HMA0l
bb:signé le	CAMJ;c
bb:since {x}	KOaNN@
bb:sind bis	UJ:>b@
bb:sino al	TBeC8:
bb:six month	8F;CfH
bb:slip by	:M=aa4
bb:so aus	@FLMMc
bb:so by	CI3OcM
bb:so on	JWaLB<
bb:so the	LGJC=Z
bb:so we	]I]II9
bb:so you	VKUJ=K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWD64
bb:soit le	aFYII=
bb:solde au	7?AKIp
bb:somme avant	gMIHG9
bb:somme pour	bMMMLA
bb:son terme	GJjJI6
bb:son échéance	VEaFLC
bb:sont à	WHB@[E
bb:sort it	gLDH=D
bb:souscrit le	LJ=JJf
bb:spedito il	AGHJ>h
bb:spend it	4JbAHL
bb:spend ¤	=KDNBh
bb:splatnosti :	YHBG@L
bb:spring term	aI<KKM
bb:spätesten am	Y9-gQ<
bb:st of	jILON9
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZJEd
bb:staat uiterlijk	<@JDFh
bb:stand order	P^>HWB
bb:start :	CH?K<m
bb:start again	V9>J2Z
bb:start date	9JLKAc
bb:start of	dI-JHM
bb:start on	JX=I3b
bb:start {x}	KKuK?.
bb:statement clos	HKCMMc
bb:statement date	+HHKB~
bb:statement for	@M;NLi
bb:statement period	KO?MNh
bb:statement will	DEANHf
bb:statement {x}	GMEMHh
bb:stay up	CN3NDn
bb:still be	8KV<OP
bb:still unpaid	oJELH1
bb:stop it	aNA_;>
bb:stop on	L;h"2D
bb:stop work	=Dc<BF
bb:stopt op	KGhAE9
bb:stopt uw	<BKXBW
bb:street on	IKINEa
bb:su abono	GLoGC2
bb:su contrato	S?RG:W
bb:su cuenta	Jd??4J
bb:su pago	;?KMLk
bb:su póliza	9DHCDd
bb:su seguro	FD@HMc
bb:su tarjeta	TGcD>L
bb:subscription renew	Ch<EL:
bb:suite à	=@CIBp
bb:sul conto	PVFE:T
bb:sul suo	<DGHBg
bb:sulla carta	8e782]
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IGeB?B
bb:suo conto	7_CF<O
bb:sur le	S>VFON
bb:sur les	@@MOLe
bb:sur votre	@Y-QGT
bb:swept on	>LDOLf
bb:switch off	??MaEI
bb:séjour du	JH7MbH
bb:t m	K6NXWH
bb:table for	AMBMdD
bb:take it	VC?Di5
bb:take place	.H=L4{
bb:take the	O:<J7k
bb:take this	R.]LES
bb:take ¤	<oDJN5
bb:taken by	,5c=QV
bb:taken from	:e?NKS
bb:taken on	a[-E2C
bb:taken out	@^:OMV
bb:tard le	Q?IVUF
bb:tardar el	[<7TPE
bb:tarde el	M<Pb7B
bb:tardi il	QCBPb>
bb:tarihi :	eA5E;@
bb:tarjeta el	WI<HFY
bb:tax #	3J9MEt
bb:tax for	<KYMLO
bb:tax invoice	ALKLHj
bb:tax on	GXaLBA
bb:tax return	<NCM[Q
bb:tax year	4H"JI~
bb:tb #	CHHKMb
bb:te betalen	Q=DCGU
bb:te lo	4?3=@r
bb:te storten	oEJI@1
bb:te voldoen	W8?FER
bb:te zeggen	;F?g?<
bb:teilen aus	0DCKMq
bb:teilen sie	<NVJW@
bb:tell the	7I<VKa
bb:tell us	5H-iZ"
bb:tell you	<NGJGh
bb:tempo fino	aD-;RP
bb:ten laatste	f9IXS2
bb:tenancy is	FMmNL4
bb:tenancy start	FNDOLc
bb:term #	R==GDh
bb:term :	N>U@PO
bb:term begin	BL?N@q
bb:term ends	>HPD?U
bb:term is	<KaJEG
bb:term of	:KAJGd
bb:term on	4JjMJ@
bb:term start	EOEN=l
bb:term {x}	9JZKDL
bb:terme :	@BZJAL
bb:terme le	IJgJI9
bb:termijn #	]a=KC2
bb:termin :	QB8I;]
bb:termin ist	WJ=JWG
bb:termina el	Q4g?<>
bb:termina il	=BV?=U
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	ZHX@W0
bb:termine le	4?d<>I
bb:termine per	^G9^C;
bb:test :	DN;GU_
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	<K7K7t
bb:th and	]B:NTE
bb:th instalment	fCLNN9
bb:than #	DK8aUS
bb:thank for	4GJKAo
bb:that fell	=NGMDc
bb:that is	aB>Y[=
bb:that it	eK]DI-
bb:that make	GFWG8V
bb:that the	2J:GYf
bb:that was	QBDI?Y
bb:that you	cGUT;<
bb:that your	9GjD8C
bb:the #	]O?B-Q
bb:the account	h;>a98
bb:the agm	PJ<G7^
bb:the agreement	3I^a7K
bb:the amount	dNNON=
bb:the annual	7LULaE
bb:the assessment	aNJNIF
bb:the bank	X70<NV
bb:the board	3J>HZb
bb:the boiler	;G3J?n
bb:the book	aDXIg-
bb:the budget	CLKOKe
bb:the car	QFdH;=
bb:the card	"eI?GY
bb:the cash	AK9K5n
bb:the charge	HMDMIc
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NH9HUS
bb:the concert	UI>IHW
bb:the contract	UNU@KM
bb:the corn	@NLNFd
bb:the council	@ERD4c
bb:the county	]G>LCY
bb:the course	=KUKH_
bb:the court	dA-GEI
bb:the current	@LWH]C
bb:the date	cD3D6J
bb:the day	ec=aD1
bb:the desk	EERZ>U
bb:the difference	M^@J;N
bb:the door	;@FLIk
bb:the draw	<LDNDl
bb:the enclos	@MCJSU
bb:the end	aE[X?8
bb:the fee	RD@KTS
bb:the final	2aQMBW
bb:the first	P_@ELL
bb:the flat	,ITHNV
bb:the follow	RFHN_;
bb:the form	bKBD@Q
bb:the free	@CdM=G
bb:the full	]HDJ9O
bb:the gate	5KXI8_
bb:the green	6K<GVb
bb:the half	.LaKJa
bb:the hall	3K=L1t
bb:the hear	]J4@FR
bb:the holiday	]I[H9B
bb:the house	[HMF?K
bb:the hut	XK=K]C
bb:the instalment	_>DJFH
bb:the insurer	6GVHF^
bb:the issue	?FQIHT
bb:the key	_LLL>E
bb:the landlord	ZM>ICW
bb:the last	SVc<#D
bb:the late	<MLNIe
bb:the latest	jIAa78
bb:the lease	:KVE[J
bb:the library	aLSL/V
bb:the licence	>NjMH;
bb:the lift	?KKNGc
bb:the lock	>LQK^H
bb:the lot	^MGL=K
bb:the mail	3J^<1_
bb:the money	~=@6#3
bb:the month	nADE>B
bb:the museum	?KGG^X
bb:the new	2Ua>HQ
bb:the next	Ha"W-j
bb:the night	;KVJ6Y
bb:the notice	_J><SF
bb:the office	UF-YWB
bb:the old	GVLH6Y
bb:the one	"U^G6d
bb:the open	bM5MPL
bb:the other	gDDEV=
bb:the parish	eMXLC9
bb:the parti	KKUJ>S
bb:the payment	<aDMAX
bb:the plan	;>aQ?K
bb:the policy	<LZWEL
bb:the pool	:JbD:K
bb:the portal	DL7IeG
bb:the post	6IEKNh
bb:the premis	8Kj@;?
bb:the present	?ClGM7
bb:the price	?MHOMa
bb:the public	<J>NBk
bb:the register	_NaM<:
bb:the remain	eLJND?
bb:the rest	bG:K4L
bb:the room	aE_D89
bb:the same	d[>H5B
bb:the school	aKLALH
bb:the season	,KER;g
bb:the second	lKGLA6
bb:the secretary	RMBX^6
bb:the shar	SM=Ha@
bb:the shed	8B[KUW
bb:the shop	OI,HU]
bb:the sign	:KAaHM
bb:the slip	7MZ@YK
bb:the statement	@NaONG
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LgNL?
bb:the term	VIhJE:
bb:the third	WKAL]@
bb:the time	XKdCY6
bb:the treasurer	YL@J8X
bb:the two	;I;N>m
bb:the unit	BLeI>:
bb:the water	:MHM?f
bb:the wedd	XK>K:T
bb:the week	XE9X3Q
bb:the whole	_NYLE;
bb:the work	AMBM=h
bb:the year	[?HE4R
bb:the ¤	JH?F1c
bb:them by	BI[D_?
bb:there by	MN4H7d
bb:there is	9JNLFe
bb:this bill	SJ=K?^
bb:this by	{b?FD"
bb:this card	4G;_^I
bb:this certificate	MOdNJ;
bb:this estimate	3I8G@p
bb:this form	:KDF:k
bb:this is	gK@LF?
bb:this lease	HIaGID
bb:this letter	>D[F?Y
bb:this month	KC:HG^
bb:this must	lKAID7
bb:this notice	AK:IEl
bb:this one	aLgV@2
bb:this price	&BKCaW
bb:this slip	ZIVaK5
bb:this sum	dKCNBE
bb:this time	]HEI@I
bb:this to	JJEMDa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7RWMER
bb:this year	fK9LGN
bb:three days	UM>MBS
bb:three installment	hMMOO7
bb:three year	EOhLG;
bb:through :	7GgD>@
bb:through on	LB2LFa
bb:through the	VKXY8N
bb:through to	=MYG@Q
bb:through your	S><F[S
bb:ticket #	;JTK0d
bb:ticket is	@MEN>b
bb:tiendra le	GH@LGa
bb:tiene hasta	fL@[@2
bb:tiene que	[E;@RM
bb:till #	;JaHCJ
bb:time :	SK?G5d
bb:time on	a[aC86
bb:time up	]MBTU;
bb:tip :	GKCLAd
bb:title title	ENGNIa
bb:to #	<=]>"a
bb:to :	WEeE:=
bb:to a	7HZK:R
bb:to an	=JSJGT
bb:to any	QM8Fb<
bb:to appear	CO@N:l
bb:to be	{6BPb"
bb:to change	3E;>q2
bb:to clear	aNEJ9V
bb:to collect	DANNMf
bb:to come	[?U>JH
bb:to date	kLTH>4
bb:to finish	3M'E9w
bb:to follow	GJ=H8b
bb:to get	CL9DQ]
bb:to give	QKRW2[
bb:to have	kJ^DE-
bb:to hold	aMIOCE
bb:to its	2GaF:L
bb:to keep	O[QIY=
bb:to know	>KC_V?
bb:to leave	5<R_5P
bb:to look	<L>K_S
bb:to make	NI>IDZ
bb:to me	eL>SG@
bb:to midnight	WMkMJ2
bb:to mr	VM=Ai6
bb:to our	AH=JFl
bb:to pay	QW,A4W
bb:to reach	pE27W+
bb:to remain	KLiD?8
bb:to renew	DH8XLa
bb:to say	YLKaP5
bb:to see	jJ9IY4
bb:to send	QG@I6g
bb:to stay	OLmJ?.
bb:to stop	JCGa,a
bb:to the	aI9J_C
bb:to this	<L:Jk@
bb:to us	jF=OX6
bb:to you	">Q@@~
bb:to your	5M-A={
bb:to ¤	AV>L@^
bb:told us	BL@ZWQ
bb:top #	EK>NJg
bb:top up	M_U?4G
bb:tot #	KNA[a;
bb:tot en	PE_VH?
bb:total #	J<@GGa
bb:total amount	hFHLI<
bb:total due	NcAID;
bb:total to	jKPPP7
bb:total ¤	49LNMo
bb:town hall	aKHN>O
bb:tra il	HICLGc
bb:train #	ZN=FA]
bb:train on	EL:JFj
bb:transfer by	mFLLH7
bb:transfer on	CIIMMb
bb:transferencia ante	BIKFEc
bb:treasurer by	nNBL:5
bb:trial of	CIsNL-
bb:trip date	@JcMEB
bb:troi rivièr	IKALHa
bb:try again	SFHK@U
bb:tu peux	aMGICC
bb:tu tarjeta	6l?IJ:
bb:tuesday from	ILJMEa
bb:turn #	9DcFDF
bb:turn off	<C7jIC
bb:tussen {x}	DF?IdB
bb:twelve month	=KlHG<
bb:two days	Ba2L>_
bb:two month	RL_O@>
bb:two year	@JrLD1
bb:u dit	iEIKB;
bb:u het	]DCU8M
bb:u hierover	CDEKCf
bb:u kunt	VGaKC=
bb:u nog	aNQFa8
bb:u tot	UNH:c:
bb:u vóór	0IaYEP
bb:uit de	DF7GaM
bb:uiterlijk op	d8WIS:
bb:uiterlijk {x}	TD4MUO
bb:uiterste betaaldatum	f6ICIA
bb:uiterste datum	b@Ba:=
bb:ultimo giorno	a;ZL?1
bb:um #	GMIbL=
bb:um ausgleich	_HIE<S
bb:um ein	HNEbLH
bb:um überweisung	iMMLK5
bb:un an	=H^@@N
bb:un anno	HJCP>_
bb:una telefonata	D?ZWBC
bb:und #	iKJNH;
bb:und am	R;9I7i
bb:und die	5]>]^:
bb:und zwar	YTMY3E
bb:under the	_=8?;P
bb:unica soluzione	eCDKIE
bb:unit #	)DOCVd
bb:unles we	QC+gV/
bb:unles you	<>0pR1
bb:unles ¤	iM@KI:
bb:unpaid after	QG?JHU
bb:unpaid on	kIFMI5
bb:uns bis	OB'^TE
bb:uns bitte	FM=U[G
bb:uns das	QZ@aB?
bb:uns den	GNICaA
bb:until #	.MII:j
bb:until :	<GR>2V
bb:until the	]J@Z-U
bb:until {x}	?J4KWa
bb:up :	aH>L8Q
bb:up at	6LNG9e
bb:up before	TG5H?e
bb:up by	mAB93S
bb:up for	BKaHGG
bb:up front	aLILLB
bb:up in	HNIOKa
bb:up on	11p>%P
bb:up the	iH>MD9
bb:up to	L>]NY?
bb:up until	BK)Fah
bb:up with	a@7G,V
bb:us a	9M<[e7
bb:us before	WJ(4fM
bb:us by	SDCbV5
bb:us have	eJ=@T-
bb:us in	BLELIe
bb:us is	9KcH>H
bb:us know	<KVZL9
bb:us no	VM6^N=
bb:us on	G5HM"k
bb:us the	LI5=cJ
bb:us to	]J:T]0
bb:us until	2J?PJc
bb:us your	<K;@cK
bb:use by	,DVAA_
bb:use code	7K5A[Y
bb:use it	1EeE2R
bb:use them	>KlJ85
bb:used by	<LbF>K
bb:used until	GNmLC3
bb:used up	;N_H@P
bb:uur en	IMHMg:
bb:uw aanvullende	==T:AZ
bb:uw betal	P+9H:f
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOfNK9
bb:v #	DIaGHH
bb:v .	BJ@NDi
bb:vacacion del	KOBOJc
bb:valable du	GHcKEA
bb:valable jusqu'au	5AN;H]
bb:vale fino	ELsG9.
bb:valid for	<LaLEM
bb:valid till	^IFLaH
bb:valid to	EFbF?B
bb:valid until	=FKE<]
bb:valid up	HNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	FJCLIa
bb:valida fino	WH]G=@
bb:validity :	CGUG<S
bb:validité :	CJgIF;
bb:valido fino	;J_F@K
bb:valt op	?DhFFE
bb:value date	ME?LDb
bb:van #	=FaG]=
bb:van de	K9RRaC
bb:van februari	Yb?KG:
bb:van het	;AS;SZ
bb:van je	abOK?8
bb:van uw	K]VE0F
bb:van {x}	IGP;<^
bb:van ¤	C:4CBm
bb:vanaf {x}	KJDKBj
bb:vast tot	<B]Y@J
bb:vehicle is	AOfN^4
bb:vence :	@@gLDU
bb:vence el	g&a?53
bb:vencimiento :	VLC@]E
bb:vencimiento del	9?iIJ:
bb:venció el	GC8KEi
bb:verfällt am	9@nIA3
bb:verliert am	IGiKE6
bb:verloopt op	E<ZFDO
bb:verlängert sich	EA^B@W
bb:vers le	959GTe
bb:versato il	CHMOJa
bb:versement #	a7KMNH
bb:versement :	49BM9q
bb:versé le	9>GLFo
bb:vertrag :	MNAMMa
bb:vertrag bis	CLVQY/
bb:vertrag läuft	JDCCFb
bb:vertragsende :	CDY?AN
bb:vervaldag :	a0?G=P
bb:vervaldata :	aDFNKD
bb:vervaldatum :	nN3KJ)
bb:vervallen op	<BgKE?
bb:vervalt op	S@[HCJ
bb:verwachten wij	j?JLA8
bb:vigencia :	X@aG?@
bb:vigente hasta	HLcHD@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng1
bb:virement d'ici	aLMMMD
bb:viré sur	E4LNLl
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MO^
bb:visit of	eJEN;@
bb:visit {x}	VNAN;_
bb:void after	1BlH:A
bb:volgende termijn	hMIMH5
bb:voluntario :	[F9IHL
bb:vom {x}	JITC4Z
bb:von #	K2G3:p
bb:von ihnen	aH=JCF
bb:von ihrem	VVKLL>
bb:von {x}	<MVKEQ
bb:voor :	8J6?6u
bb:voor de	59F9Wa
bb:voor het	3eGVKM
bb:voor uw	9=@J?n
bb:vor dem	ZEW<5S
bb:voraussichtlich am	BIHNGc
bb:votre abonnement	NJPI<W
bb:votre banque	OQ?IGV
bb:votre carte	.a[@TI
bb:votre chèque	cHGH:D
bb:votre compte	?a6LCK
bb:votre contrat	I<RL<X
bb:votre espace	;>Oa:K
bb:votre facture	IDMMLc
bb:votre part	MHOaa/
bb:vous est	9HCKXQ
bb:vous le	L7]A?W
bb:vous nous	dEADV?
bb:vous pouvez	BEJiM#
bb:vous recevrez	3DHG>n
bb:vous sera	8:HJ:p
bb:vous seront	AGKNLb
bb:voyage à	JNFO>j
bb:vto .	k3YIB5
bb:válida del	KM@NMc
bb:válida hasta	>JaA>K
bb:válido hasta	?L^=<P
bb:vóór :	YJCT;J
bb:vóór of	_CYH6D
bb:w e	MIWL@O
bb:wage on	^T8K:F
bb:want by	ZJ5@MS
bb:want it	fKF>_0
bb:want to	@ISNOY
bb:ward #	DGDMFi
bb:was cancell	OO2LNo
bb:was due	>E=L:o
bb:was last	HL7LDm
bb:was on	;L@LGk
bb:was op	MHHKGa
bb:was paid	2NIOMn
bb:was payable	<MOOOd
bb:was taken	C7BOIo
bb:was to	>N@NEm
bb:wash machine	CL^M>Z
bb:wasser wird	DB=JCk
bb:water on	9J5K<r
bb:we af	AWdK86
bb:we are	RD6C@b
bb:we can	XD,VFV
bb:we close	PM?^S=
bb:we collect	NgKNK9
bb:we don't	PJ8Kb>
bb:we expect	iEGK?B
bb:we got	9KINIh
bb:we had	2^AJB]
bb:we have	VVK:MN
bb:we haven't	XKaA><
bb:we hear	*GIiN@
bb:we hebben	EEJJFd
bb:we hold	TH?IN[
bb:we hope	[LKK>L
bb:we inspect	BNDNFg
bb:we keep	aJPKY2
bb:we last	DG<L@i
bb:we look	VLJN@U
bb:we must	SI.c7L
bb:we need	X?=a]"
bb:we op	-n@@-R
bb:we pay	.DKMJr
bb:we receiv	3DJLFt
bb:we receive	^H@P[5
bb:we schrijven	]SEJJ?
bb:we shall	^]VF4<
bb:we want	LJ?FB]
bb:we will	T9LB4[
bb:we wrote	AJ?MKk
bb:we'll be	[@GN7Y
bb:we'll collect	W_LM@6
bb:we'll debit	:iNON<
bb:we'll have	d?L>7H
bb:we'll keep	W@TIX7
bb:we'll send	ACAJ<l
bb:we'll take	a@AJLM
bb:we'll try	c;<I?K
bb:we're clos	9MaIAQ
bb:we're shut	2LIMJn
bb:we've had	dNFWC6
bb:week #	EK4G[X
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	9C;KHp
bb:week from	CMIOKf
bb:week of	)F7J<~
bb:week to	ANFMEd
bb:week van	GJEL<d
bb:weekend :	DM>NJe
bb:wenn sie	LH:VSS
bb:wenn wir	SZVTF4
bb:went out	IB<LIi
bb:went through	=LEOOe
bb:werden :	R]4D72
bb:were due	4KMOJl
bb:wet van	LJBKId
bb:weten vóór	IM6La?
bb:what is	e[8MH4
bb:what you	cG9TR;
bb:when :	Xe5FP@
bb:when the	_HUJ=C
bb:when we	f?BLIC
bb:when you	n@+E4H
bb:which is	bAHK6L
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	NRSE@Q
bb:which will	6X6OaI
bb:which would	?NONLa
bb:which you	PK[Fa=
bb:wie gewohnt	;kKLJ7
bb:wie immer	ZL=EGQ
bb:wieder am	?IEH3n
bb:wij hebben	V?AHCV
bb:wij maken	-@JKHr
bb:wij moeten	E<a[Y3
bb:wij op	^;BK=U
bb:wij schrijven	XSNON;
bb:wij zijn	IGFK?j
bb:will be	"_U@>k
bb:will bring	>KCL6i
bb:will call	:GTJSP
bb:will cease	@FgKA>
bb:will come	I4NK5f
bb:will end	RG@KJa
bb:will expire	5D>KfP
bb:will go	bX2LE@
bb:will have	+EXB,m
bb:will leave	#dBIKQ
bb:will no	<JaJFK
bb:will not	7G7FFp
bb:will pay	3>aMK]
bb:will reach	9B<KIm
bb:will renew	aDN<HM
bb:will send	5JKNFn
bb:will stop	9I^III
bb:will take	aUGLD=
bb:will therefore	;@ZLLR
bb:wilt u	QG<?b;
bb:wind up	8JaF@J
bb:wir ab	;UAJDa
bb:wir am	TR/>3V
bb:wir bis	F7aSb,
bb:wir bitten	aIEDU>
bb:wir buchen	eaIFE%
bb:wir den	4La8;W
bb:wir ihnen	5HODW_
bb:wir ihre	AJBb<H
bb:wir uns	:WD=RW
bb:wir wie	<e>JEG
bb:wir würden	EHMKLa
bb:wir zahlen	@FLMMc
bb:wir zum	%SCI9r
bb:wir überweisen	*BKKJv
bb:wird am	L^W?3@
bb:wird bis	7?AC@m
bb:wird ihnen	@CFLKe
bb:with a	mD2>L=
bb:with effect	8AaDFO
bb:with fine	oI;LA2
bb:with it	CI^@_H
bb:with me	eOEL@=
bb:with our	9K>KGm
bb:with thank	#EFIEz
bb:with the	T^L;MH
bb:with us	B>hO3Q
bb:with you	"ALCGn
bb:with your	2bMF_S
bb:with ¤	^CSL:O
bb:withdrawal date	f]?IE0
bb:withdrawal deposit	8IMMGm
bb:within #	UC3GaG
bb:within the	^IQJ:I
bb:without a	6D7VXX
bb:without fine	dMDNF@
bb:without surcharge	fMCJH;
bb:won't be	1E4GDu
bb:wordt op	e+1;La
bb:work :	<LNH?_
bb:work days	<L9K4m
bb:work in	9KCG7k
bb:work on	?HYD<R
bb:work out	EK?NMd
bb:work start	aOGN>E
bb:would have	/E;D?t
bb:would you	cNFIU4
bb:wrap up	>KVLEW
bb:writ by	BL>_U9
bb:write to	7K6a]6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	DKKNNb
bb:wurde am	AC9HCo
bb:würden dann	EHMKLa
bb:x #	<L;L?i
bb:y #	d_EH96
bb:y el	RR,BXV
bb:y la	TNQC8U
bb:y se	c[]HA-
bb:year #	Z<)E/d
bb:year and	?KtIA/
bb:year clos	FKmHJ3
bb:year ended	5I7KKr
bb:year ending	"?QC@a
bb:year ends	GJ;AJh
bb:year from	TH%IEd
bb:year on	9H]KEa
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
bb:you as	TKiKG4
bb:you at	)JfKVL
bb:you book	2NLFJg
bb:you bought	8KWLEX
bb:you by	<@AV:l
bb:you can	A?AOaT
bb:you can't	>M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaX
bb:you for	9CGJ9m
bb:you gave	>LWJF[
bb:you get	[LZHA=
bb:you had	AJ<BAn
bb:you have	V@faN*
bb:you haven't	5GQ]TF
bb:you hold	.JyJ@.
bb:you in	/B5P[g
bb:you join	GN?KCe
bb:you last	?H4K?n
bb:you left	KNFNJb
bb:you let	WM=P[;
bb:you may	5JLW[I
bb:you moved	BM8MEl
bb:you must	FFg2c(
bb:you need	UKRJ?R
bb:you on	W<"CHc
bb:you order	UJ2E8_
bb:you owe	^E>H:Q
bb:you paid	&JKL?v
bb:you pay	jAQJS6
bb:you ring	[KCA<X
bb:you settl	-J@NEr
bb:you should	,K]G5b
bb:you sign	0IaFMU
bb:you sort	eNGJE8
bb:you tell	=K?gL=
bb:you the	&H:I9~
bb:you through	7MaHAN
bb:you to	aER=FH
bb:you until	hHI;Z;
bb:you up	bLVF>6
bb:you were	NK0I=h
bb:you will	IAOH8[
bb:you ¤	:HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KS@6s
bb:you're in	BM]Ng4
bb:you've been	LLDKGd
bb:your #	cB^=J;
bb:your account	VQ:J+[
bb:your addres	<JaLKS
bb:your appointment	@H9K?l
bb:your area	MMHOHa
bb:your balance	.ZcNNE
bb:your bank	;b>HJY
bb:your benefit	^@@M?M
bb:your bill	YW;MHG
bb:your boiler	W<EFEX
bb:your bond	<K_MFE
bb:your breakdown	9GNMMZ
bb:your car	EGEK@b
bb:your card	]EBJ'Z
bb:your case	WE6G4]
bb:your check	aT8G,O
bb:your cheque	lYDG<6
bb:your child's	4CWJNY
bb:your claim	?FCN>j
bb:your complaint	@I?I;k
bb:your contract	8GS[?M
bb:your cover	?IbIHD
bb:your deposit	Ca<K?V
bb:your door	3CAB.n
bb:your driv	OOdOO=
bb:your final	Q@^LEF
bb:your first	/C?JTg
bb:your flat	7HFLWX
bb:your flight	LNBOIa
bb:your form	?KAH_P
bb:your free	[>]CT9
bb:your instalment	gT>IB3
bb:your is	?HhMa8
bb:your last	1=9D9t
bb:your late	^MBC<O
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	CAH9Ed
bb:your mortgage	aIGDBC
bb:your name	:KcKc6
bb:your new	3^">aa
bb:your next	aQ'Fh;
bb:your nominat	=FJNJe
bb:your notice	?M;n;=
bb:your number	ZI7FTT
bb:your old	OFLH;a
bb:your on	ME:J=a
bb:your parcel	;H8G6m
bb:your passport	=HMKe=
bb:your pay	3oGNJF
bb:your payment	a-1=DX
bb:your pension	QWLM@P
bb:your pet	JB=JKg
bb:your phone	9LWKC_
bb:your plan	TBGH4a
bb:your policy	RBa;HJ
bb:your premium	nD?NI5
bb:your present	FKtMI,
bb:your rent	h:IMD@
bb:your request	@L<XRZ
bb:your return	7LCK.t
bb:your road	:H;LLb
bb:your salary	1T>NIc
bb:your saving	1[=KEb
bb:your season	GMnJF3
bb:your service	9M_MDM
bb:your share	[X<L>I
bb:your storage	KOcNM<
bb:your street	BK7LCm
bb:your student	IIWL?R
bb:your subscription	:dcZG)
bb:your tax	RL2JbE
bb:your tenancy	DI=KFg
bb:your ticket	A@a@m*
bb:your to	iI@J@I
bb:your two	<IfMCI
bb:your until	;NsJ?1
bb:your van	JNeMK=
bb:your vehicle	SFaMB8
bb:your visa	T_8ICI
bb:your wage	cP8H[;
bb:your wallet	dIOB?H
bb:your was	KMBNCe
bb:your water	aK9MFV
bb:your will	9ETMYP
bb:your work	>Lm@?C
bb:your ¤	B<ZLFX
bb:yourself by	lJJLC1
bb:zahlbar bis	OY7=<S
bb:zahlen bis	_I>HIG
bb:zahlen sie	uFD@3<
bb:zahlen wir	4FCLMn
bb:zeitraum :	BN<MFk
bb:zeitraum {x}	:H7IGr
bb:zelf over	hJHID;
bb:zes maanden	CDFJBc
bb:ziehen wir	McAG=>
bb:zijn op	W>6J]A
bb:zimmer #	BIINFf
bb:zorg dat	kEICD5
bb:zu entrichten	pG@GC/
bb:zum {x}	iI9F?G
bb:zur kraftfahrtversicherung	CJLLHd
bb:zwar bis	_BPU9B
bb:{x} #	c,]@a2
bb:{x} .	VT9F<O
bb:{x} :	cDMH8G
bb:{x} ;	RZ@-YO
bb:{x} a	a@YFAD
bb:{x} al	P>R>HV
bb:{x} am	eLAMC@
bb:{x} at	aLYMc3
bb:{x} au	;CWH9_
bb:{x} bis	.Ea:"b
bb:{x} date	_a<K>=
bb:{x} de	cUCMA@
bb:{x} do	>KANFh
bb:{x} due	_G_L<<
bb:{x} e	B>Z=GT
bb:{x} el	;BGMGh
bb:{x} en	SPR?XD
bb:{x} fin	ZKdJJ.
bb:{x} for	9L6MAq
bb:{x} hasta	NIp?>3
bb:{x} in	[C?NJT
bb:{x} or	EI@DU^
bb:{x} rechnungszeitraum	ELJMJb
bb:{x} report	HLAOFg
bb:{x} rt	EIINKa
bb:{x} so	QJ?J6_
bb:{x} t	"FJ<,j
bb:{x} the	ZA;K;Q
bb:{x} through	/GGFBc
bb:{x} to	%B^F=_
bb:{x} tot	-HB?Cl
bb:{x} und	Z>FBDZ
bb:{x} until	,DKBRZ
bb:{x} up	CNeKH>
bb:{x} will	@K]NAN
bb:{x} with	GL=NDe
bb:{x} y	SaS?)L
bb:{x} you	XNA?GY
bb:{x} your	EJ5AIq
bb:{x} {x}	~j";+(
bb:{x} ¤	d#6IAJ
bb:¤ #	aTGF9U
bb:¤ :	h<@L>@
bb:¤ am	fV?KL+
bb:¤ ante	SCE;;Z
bb:¤ au	ZY,;<K
bb:¤ avant	WIA?FQ
bb:¤ bis	gD=DDA
bb:¤ chacun	=gEIH@
bb:¤ con	39cJLW
bb:¤ fällig	R0<LIV
bb:¤ für	=G=JIh
bb:¤ in	a?JMHD
bb:¤ jusqu'au	nKCMN4
bb:¤ le	gI7FB?
bb:¤ par	]aEHJ;
bb:¤ que	ADEIFf
bb:¤ sera	>dGKLF
bb:¤ si	U]<]C1
bb:¤ ttc	=N:EId
bb:¤ von	V[LNN>
bb:¤ vous	U>KLFS
bb:¤ {x}	4=aLK[
bb:¤ à	_9?DQF
bb:¤ échéance	N>?NNY
bb:ª rata	hIKKC9
bb:º #	AD@LKf
bb:à #	L4NE/b
bb:à compter	89FF<u
bb:à expiration	MKaNJA
bb:à la	n/C27W
bb:à nous	_EFA]9
bb:à partir	3IA?;l
bb:à payer	RY474R
bb:à remettre	fJ<>S7
bb:à rendre	J<7Ar-
bb:à régler	T9>@NT
bb:à son	@HlGB:
bb:à verser	t9AE</
bb:à votre	6U3W8m
bb:à échéance	3UaFCJ
bb:è bloccato	CL=LDh
bb:è fissata	KFIFj6
bb:è il	S=bE]2
bb:è stata	D>>MFk
bb:è stato	?==I8p
bb:échue le	Q9@HFZ
bb:échéanc :	bFGNGB
bb:échéance :	d9CB:L
bb:échéance annuelle	=6WDEQ
bb:échéance au	M]9KGP
bb:échéance du	OPaDHF
bb:échéance le	:?_GEK
bb:échéance {x}	z:;ON&
bb:écrivez nous	:IZRW5
bb:édité le	>>:HBm
bb:émis le	DJGNIh
bb:émise le	CKJNKe
bb:établi le	BF=K[Q
bb:último día	j:M_?,
bb:último pago	4@KKLm
bb:über einkommensteuer	EKGLLe
bb:überweisen ihnen	4IMOJl
bb:überweisen sie	xFD?58
bb:überweisen wir	5LLLJk
bb:überweisung bis	zIIHC%
bb:übrigen termine	FLFKaC
bb:त थ	eGBID>
f:!	O3BRfH
f:#	HSIFMe
f:%	aEZ>7K
f::	@OLGLb
f:;	G3dJXG
f:?	9xU.S?
f:aan	BRDFaM
f:aangetekend	<BcI>E
f:aangifte	BMAG>i
f:aanslag	T>?JWO
f:aanslagnummer	FKHNId
f:aanvraag	a;WF[1
f:aanwezig	CD4IaU
f:abbiamo	EaTF5T
f:abbonamento	DE6:?r
f:abbraccio	UM/YPK
f:abbuchung	T6i;B@
f:aber	GHZa@C
f:abfahrt	dH8KF[
f:abgebucht	Cg]A>6
f:ablauf	;=YC&f
f:able	bIVA8I
f:ablesung	FIBKFd
f:abo	[DP=ZG
f:abona	/h1LDW
f:abonada	6>gNEH
f:abonado	GFEMIb
f:abonar	K]4DAV
f:abone	EIGMLb
f:abonnement	5POW;[
f:abonné	:[:I;[
f:abono	]5V8XE
f:about	%F]<:k
f:above	N]OJ1P
f:abrazo	1RGZ]I
f:abre	aG6I5V
f:abschlag	BC@MKc
f:absent	=JJW?a
f:acaba	9]DaT8
f:accept	;?AVRe
f:acces	2HRWOR
f:accident	<CaDFH
f:accord	BHXK^@
f:account	OgBDBQ
f:accredito	<8DLBl
f:accru	dC<IHB
f:acct	^KUM[>
f:accè	HJZK_@
f:achter	A=HB8h
f:acqua	QJTM=X
f:acquittée	:;YLI[
f:act	<LSMG]
f:action	RP;EC[
f:active	W[>HG=
f:actual	AC7Haa
f:ad	UELF:Z
f:add	cW_G66
f:addebito	7i8a-P
f:added	aDOHEG
f:addres	4EiKBJ
f:adeyemi	?J<IFi
f:adjust	;F>LFn
f:adjustment	;HWMK[
f:admin	7ECMGr
f:administratie	L;UF@U
f:administration	CJFOIg
f:admission	bCAL?M
f:adult	AK>MIa
f:adulto	DI>Mk;
f:advance	/IQ[PP
f:advice	RN>O@c
f:af	1^J3EY
f:affect	9LJHaT
f:afraid	9H[_4P
f:afschrijv	<aQW3J
f:afspraak	@IXB]C
f:after	eJZ^>3
f:afterward	KFZ?9P
f:again	HEf@.O
f:against	EEgHL?
f:age	9LLY?_
f:agent	]A-J=_
f:agre	^F;GDP
f:agree	GF<B]T
f:agreement	_ULE?H
f:agua	;B8D9q
f:ah	>FNX[D
f:ahead	=?XDC_
f:ahí	:Fc_=2
f:ai	?75>hR
f:aid	.6cG=K
f:akela	]H?K9W
f:akkoord	Z@EE^?
f:alarm	QIeFa6
f:alcuna	IAYN=V
f:alguien	EEBDp3
f:alguna	CI@?;i
f:all	H=8M@p
f:alla	0ap7%G
f:alle	DT[W;M
f:alleen	aZUV8@
f:allegato	n;<I?@
f:allen	[E2;f>
f:allo	OX_I>?
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DFfE;F
f:already	T7"A0z
f:als	j4KU3M
f:also	dYDZAA
f:altijd	D>J]EV
f:altri	RBGg>C
f:altro	A:ZG/]
f:alumno	O;]LGM
f:alway	aEAF>S
f:am	S9KLXK
f:amende	bI@LYA
f:amici	<^2^NI
f:anche	OJI8Ea
f:ancora	G=X:<d
f:ander	ZPaHR7
f:andere	@FQFMZ
f:anderen	]E8R/b
f:andernfall	^FRUM7
f:angeben	XEAM?R
f:anmeldung	HXBJc?
f:anneke	aLCCOE
f:anni	E9Q8YX
f:anno	NIUUW@
f:annual	l*H@JD
f:annuale	aB?DBV
f:annuelle	AEEV;d
f:annuler	ACUAdF
f:annullato	4DGH<n
f:annulée	/03IFy
f:annuo	;IdMMJ
f:année	1WI8/d
f:another	GYaY<=
f:ans	HGF5^V
f:answer	/AQBYb
f:ante	d2GDg:
f:antelación	ASUE?S
f:anterior	M5>BMg
f:anticipación	DFeKHA
f:anticipato	ILML@b
f:anticipo	JdOFEA
f:antrag	=@_:?R
f:anual	[6T>/M
f:anualidad	BFPA9_
f:anula	dQ>KG?
f:anulada	5<3K:s
f:anybody	7FdD4V
f:anyone	T<C8SZ
f:apartment	PI<D^V
f:aperta	F;GE?b
f:apk	?C;J6p
f:apologi	6CIMGn
f:appartient	]@NK;L
f:appeal	I?TD/b
f:appear	SKIL>X
f:appli	FCeF2M
f:applicant	KNILLa
f:appointment	3D;CgO
f:approv	0F8K>x
f:apr	KF?KD^
f:april	>B=M?l
f:aprè	hI/a"U
f:aquí	aN?G8V
f:arbeid	>IVK>[
f:arbeit	NOAMJb
f:arbeitsprei	<FjH79
f:are	aKZWK<
f:area	WJZM]<
f:aren't	7HfKJL
f:around	5GtG3=
f:arrangement	A[aH@H
f:arrear	iT;HA<
f:arriv	6I<UWX
f:arriva	NL>UBa
f:arrival	KLBNBg
f:arrive	0N<^H[
f:art	(2RTST
f:articl	DJDM3n
f:artikel	7<BTPa
f:as	L*2HYn
f:ascensor	<j2?JK
f:asegurado	EH_L?H
f:ashworth	IK@UHa
f:ask	KFP>RS
f:asked	=?BGbT
f:asking	>H8J[a
f:assemblée	gAKNG;
f:assessment	<G5E7|
f:assicurata	XH<KH]
f:assicurazione	AaDI7H
f:assur	ZI_L?>
f:assuranc	OK@NMb
f:assurance	5^SC9Y
f:assureur	_@CKJN
f:asunto	BA:K:t
f:así	[>YIDI
f:atención	?D7B=m
f:atentamente	BH(0Qk
f:atiende	<JBXCb
f:att	s<4H7/
f:attach	]<5HDR
f:attend	-AEAW^
f:attestation	<ZRLFS
f:attivo	[B0OGX
f:attract	gI3FQ3
f:auch	[.c0Y5
f:aucun	ML^43P
f:aucune	P]=GEO
f:auf	YN_R*D
f:auftrag	HB=D8i
f:aura	X@JFaB
f:aus	<I,/Kw
f:ausgeglichen	AMOOOa
f:ausgenommen	:GX>:]
f:ausgleich	Q]DG?C
f:aussi	VIELh7
f:australia	KNBOEc
f:author	BM>MNZ
f:authority	EAfIDK
f:auto	DNB4hP
f:automatically	b:BR?S
f:automatico	*d[7TG
f:automatique	>j??[H
f:automatiquement	E]DJ<Y
f:automatisch	IWH2+_
f:automatische	7hJY6E
f:automática	7TGC<b
f:automático	:q2KH8
f:autopay	CaCL:Q
f:autre	dOc=B6
f:aux	DNR=XQ
f:außer	BESDh:
f:available	cX?^P5
f:avant	2YR=aF
f:avec	a'PYKJ
f:avere	=XPY7Q
f:avez	?T^:2Q
f:avis	hV<a2?
f:avise	DR>L@d
f:aviso	ZJ:a2N
f:avoid	ad>E>;
f:avviso	o?U@6?
f:avíseno	=Q;CaM
f:award	6KCOGo
f:away	PIjL?E
f:años	<NR2WR
f:b	COHG"n
f:bacheca	^BaCQ4
f:back	UFLJ;Y
f:bad	CLZL7d
f:badge	<D_JEJ
f:bag	;GcL3D
f:bail	^_Z?.5
f:bailiff	MMNM?W
f:baja	5[:TRX
f:bal	<FfNM=
f:balance	DBNOHa
f:balie	>?MH>f
f:ball	VJ:BaE
f:banca	KV5A5f
f:bancaria	-sGD:A
f:banco	WaY^G1
f:bancontact	65<L@s
f:band	GKMNAd
f:bank	WV3HBY
f:banque	NaXLK?
f:bar	Q5]1XB
f:barca	>CQK9a
f:barn	8G6IaQ
f:base	<FALBm
f:basic	6HULJ[
f:basta	=_TZ:@
f:battery	MLeNJ=
f:bay	LESH5U
f:baz	aF;E:H
f:beantragen	YLdIV7
f:beantragt	>_^LL:
f:because	C3a[9M
f:bed	I@VH3[
f:bedankt	JFBK=e
f:bedrag	WL'AGU
f:been	JO@>Q]
f:beforehand	8Oc?:N
f:begin	q>7F7N
f:beginnt	:KX@9g
f:begint	9F6E^c
f:begleichen	I:;Di:
f:beglichen	3?dH=T
f:behalten	=C]a:Q
f:behandlung	ILGMDh
f:bei	V>NL^C
f:beide	8EBLHm
f:beim	SAa[S,
f:being	fK9B0U
f:beitrag	ZSJU+L
f:beiträge	?D2c7b
f:bel	BE6]D^
f:beleg	aBRLHD
f:belege	bJFJHI
f:bell	5UZI4V
f:bellen	n?H[<3
f:below	6BOGW[
f:belt	XC;JFR
f:ben	O=OGQK
f:bene	<ABZ5d
f:benefit	#[2@8r
f:bent	a1I@_F
f:bereit	d;G?2Y
f:bericht	-REUWV
f:beroep	_GBL@R
f:berth	b@RFM@
f:bescheid	GB5E<s
f:besoin	:CSTKW
f:best	NF.?W_
f:beste	3S1C5q
f:besteht	]ZYCH-
f:bestellt	OO;c=D
f:besten	IKGMGc
f:betaal	V<K_:G
f:betaald	F41>Yb
f:betaalt	H3DaYJ
f:betaalwijze	4m;KM6
f:betal	_16IAZ
f:betalen	IC+C+u
f:betalingskenmerk	l^G@6/
f:betrag	FFCO4f
f:betreft	R?3H>q
f:betrifft	CJ8KJj
f:beträge	gEAKD=
f:beträgt	ILY@QM
f:better	RIfG>=
f:between	+V*AX[
f:beurt	_ECI8N
f:bewij	==XIYL
f:beyond	>KbK>I
f:bezahlt	C6Q<Q[
f:bezwaar	WS?C5Z
f:bici	QID@>a
f:bien	_E>9GW
f:bientôt	3R8b2c
f:big	6EI>cH
f:bij	d"NAAT
f:bijdrage	YS6XFF
f:bike	AKDN;i
f:bill	PA>IAb
f:billet	?IOM;k
f:bin	HC8JWa
f:binnen	K.?QJc
f:bins	bHGJa:
f:bis	@CKSSW
f:biscuit	>JTG[I
f:bise	@JAB_T
f:bisher	7>FPZa
f:bist	<Y_=?H
f:bit	<JTMZJ
f:bite	fCAK=H
f:bitte	XLT-OL
f:bizum	Y?;GIS
f:black	3I1BiD
f:blanket	FOIOMa
f:bleiben	4=>[7j
f:bleibt	dTFNI?
f:blijft	X4eUA:
f:blijven	@>oE:A
f:bloccato	CEiI[?
f:blood	>FTK8Z
f:boat	iZMLD0
f:boete	:9GAPk
f:boiler	4DO9T[
f:boise	GLFMGa
f:bollettino	n6MG<;
f:bollo	;HPJ_G
f:bon	=_M7p,
f:bond	a@@BVN
f:bonifico	^'QB8P
f:bonjour	9CB@=m
f:bonne	5@O>Pf
f:bono	M?JH<e
f:book	<9:=wH
f:booking	FMaN?D
f:boot	WI[HW=
f:borrow	:IHIZW
f:both	/C8K]a
f:bowl	GL=K>i
f:box	7V4cC^
f:boxe	?XIH6_
f:boy	JLHOBg
f:bpay	l<GK::
f:brand	]JFD>Y
f:brandt	>M=LYa
f:brauchen	,b[?SI
f:break	MFcU1E
f:brengen	MMIMFa
f:bring	C=@F[X
f:bringen	GNYN=T
f:british	eaNJG2
f:broadband	]J@K@P
f:brother	=LELWT
f:brought	@EZL>R
f:brut	JE>NLk
f:brutto	KKAMJc
f:btw	=TAD9f
f:buchen	?7a@<Z
f:building	NObOO>
f:buiten	@D9IXU
f:bulletin	a7CU6H
f:buon	>H?LfE
f:buone	>a4XPS
f:bureau	4F34i[
f:burn	VF4E;d
f:bus	EG8AYa
f:buse	INDM<h
f:busines	eB3[/G
f:busta	kMCBE6
f:but	a>QDLH
f:buy	M?[FUK
f:büro	T;a?2O
f:c	B^W<)W
f:c'est	8M<gJO
f:c'è	:Q8EeO
f:ca	7D4?&~
f:cabin	aJAL^6
f:cada	A9)]Sb
f:cadeau	YaUa66
f:caduca	ADLLAk
f:café	;K6BJa
f:caisse	V;PGRM
f:caja	(O^LSV
f:cajero	X]JNM:
f:cake	<B;IgG
f:calendar	6EaHHR
f:call	9OLAfK
f:cambia	Q7@7YW
f:cambio	9Z7FYU
f:came	NB?IXR
f:can	9[T:KZ
f:can't	=5gba,
f:cancel	OmLUm"
f:cancelación	UWP[j*
f:cancelada	8>=NKk
f:cancelar	FaSI];
f:cancell	T4)=1q
f:cancellation	WA.Yk3
f:cannot	Q<cA[6
f:canone	N2^UU=
f:capital	4;[LHc
f:car	;AoA8I
f:caravan	AHaZ8E
f:card	[C[KU<
f:care	1@aJ=a
f:carer	FIaM<I
f:cargará	FB9GHi
f:cargo	NjG31J
f:carico	SZ4G]=
f:carnaval	7X<K6d
f:carnevale	J@C^^?
f:caro	=B8UMb
f:carpet	BMBKBe
f:carri	F4C4dW
f:carry	6K[STD
f:cars	>E7I5o
f:carta	O%kR;?
f:carte	:=cb.D
f:cas	SZHYV:
f:casa	)4SFv0
f:case	?IH?>i
f:cash	ePM;Q<
f:caso	aWB<OB
f:cassa	HKELAf
f:cassetta	_CZB<;
f:cat	>KCKAf
f:caus	?YCKGa
f:cela	@GFD>f
f:cent	B?eF8B
f:centre	W=QV[:
f:centro	3Fi=H>
f:certificado	XA@aPJ
f:certificat	GB_?3S
f:certificate	CL]=?O
f:certify	DI;KBo
f:cette	R:UZAK
f:chair	dGILDF
f:chambre	FGY?0l
f:chance	EHZKa?
f:chang	CVJD9]
f:change	BO^39Z
f:changement	:^?H:i
f:chantier	ND<LDb
f:chaque	>TbZ=<
f:charg	LVXE<Q
f:chat	GD<HQa
f:che	E]aRH=
f:check	a/J<i=
f:cheer	=B.QJj
f:chequ	tFCG=1
f:cheque	^MD@2P
f:cher	<C/J:{
f:chez	M@bBU>
f:chf	=K]N8T
f:chi	gNXKV0
f:chiamate	:E^KEI
f:chiavi	NCb@:K
f:child	LD3CBn
f:child's	fIHOA@
f:chiusa	KG:;3k
f:chiuso	;[=<aL
f:choisi	eK7JJD
f:choose	4:nFK<
f:christma	*F>I0}
f:church	MNENHa
f:chèque	j%V=^6
f:chère	=@7H;q
f:ci	5cO%VO
f:ciao	M?5;3p
f:cierra	]I>I>X
f:cinco	9[WHWG
f:cinq	5HJBcW
f:cita	6CWG/c
f:city	]L[MI@
f:claim	ITVC'_
f:claimant	EMENJf
f:clas	T5a<W>
f:class	aFYI;E
f:clean	REGI9U
f:clear	9=ZEUW
f:clerk	UD:K;a
f:client	C?NBBj
f:cliente	D^A=0X
f:clinic	P@4BHb
f:clos	N2VNFY
f:close	R[PD4M
f:club	^8;U>V
f:cláusula	=WcDC=
f:clés	CJaJAG
f:cm	BFDI8n
f:co	Z>_E?>
f:coach	0E5HOd
f:cobertura	UZSE<F
f:cobra	AE9JCm
f:cobrado	%35JH{
f:cobranza	ZF8D:^
f:cobro	8<?]Ha
f:coche	DDSG@W
f:cod	DI;YCh
f:code	cBOSU?
f:codice	R=SGZG
f:coffee	=EOIaG
f:coin	PZIL@T
f:cold	^L:GXR
f:coli	NKEY8a
f:colin	UJAK@Y
f:collect	)USBHe
f:collecte	?K@G[W
f:collection	YGaG>G
f:college	SGeH<>
f:comandante	FNDGDb
f:comedor	;C6L6t
f:coming	E=Ba]J
f:comité	SCaG[?
f:comme	S6cD>G
f:comment	HI:JeC
f:committee	IBB>aU
f:communication	r>6D<2
f:como	EMYU)R
f:company	?SaITI
f:complaint	KN<LKf
f:complete	FLcL@E
f:compost	IL<BEa
f:compresa	BCNIh9
f:compreso	DKN^?K
f:compri	:FaF<b
f:compte	N_=4LR
f:computer	@NbHCB
f:comunale	E:HISY
f:comune	OXA:7^
f:comunidad	m33H[@
f:concepto	a>6A<Q
f:concern	ME7LBe
f:concerne	DIBNHj
f:concert	aDRI9P
f:concession	88UI9h
f:concessione	DK8N>e
f:condition	3;^BJW
f:condizioni	Y?3ZAX
f:condominio	g>DIA<
f:confirm	4G=K>s
f:confirmation	AG>LBl
f:conforme	6URE8_
f:congé	?DjHBC
f:consegna	?_b@?;
f:conseil	@L?N5o
f:consommation	8aITEV
f:consulta	=[WFDQ
f:consumi	HL?M@h
f:consumo	:PAJaT
f:consumption	INHOId
f:contact	<@=FUa
f:container	dJCH@R
f:contant	2F@IFs
f:contanti	QBM<6X
f:contatore	DJ7J8s
f:content	aaaL<6
f:continu	CKFGFa
f:continue	)Wdl53
f:continuer	IGcMLE
f:conto	Gv/S/8
f:contract	:U>VQV
f:contrario	pDF@T*
f:contrato	^HT;1R
f:contratto	AT>T.i
f:contributie	BMERKa
f:contribution	1IIMaV
f:contrôle	;F=G?n
f:convient	>D]J?P
f:copi	WBSI5U
f:copia	6TiHJ>
f:copie	XE;L]G
f:copy	ERKB-c
f:cordial	5Y:CWZ
f:cordiali	8@U]ZD
f:cordialmente	=<8A<t
f:corner	@MXL9W
f:correo	8VV]7L
f:corso	3PB>5m
f:corte	q<YII/
f:cosa	5UWRXB
f:cost	K=QaMN
f:costo	7Aa:7X
f:costume	dJ<I@V
f:cotisation	22a^8L
f:couch	IKAJDb
f:could	P?REWK
f:council	1BZG7a
f:count	WYRS7E
f:counter	^W5EaC
f:county	AGNJ?a
f:coupon	iA>J5T
f:courrier	=HMP]F
f:course	ZDaE'J
f:court	[CEC/a
f:cover	jPV8)?
f:coverage	FCbB;P
f:cr	BILOJf
f:credit	8=>PKo
f:credito	e]=J??
f:cross	QDFD8a
f:crown	aC]GS=
f:cualquier	STJ?8S
f:cuatro	9JLFYU
f:cubre	7AYC6[
f:cucina	FM>MGd
f:cuenta	Rj86,G
f:cuota	S[F@aD
f:current	-^LPEW
f:curso	8ZYK@J
f:customer	I:PAPW
f:cut	4DUF:_
f:côté	JCPO9R
f:d	D3G:#t
f:d'année	<?a;]E
f:d'assurance	SZ?JDN
f:d'avance	FKaG>N
f:d'ici	>9E8ZY
f:d'identité	>JGDZN
f:d'un	R:Y@a<
f:d'une	QES@8W
f:d'été	LLYMd9
f:d'être	?E@I9l
f:da	;HeKZF
f:daar	?=Q@-j
f:daarna	NMPMa?
f:daarvoor	EWdLA9
f:dabei	aFB_8E
f:dafür	QRK;;V
f:dag	K=E>Ff
f:dagen	&XS8FY
f:dagvaarden	VF@IHV
f:dahin	i=PK?=
f:daily	_HdIH4
f:dal	FWQS4R
f:dalla	G9Ha7[
f:dalle	SDEI4d
f:dan	U9oZa"
f:danach	PC^a(?
f:dank	^.5D<V
f:danke	NUNB/a
f:danken	Tb8K@K
f:dankend	:=CI?n
f:dann	M9rU53
f:daran	aF;_AC
f:dare	aB^JE;
f:dass	a@FD@W
f:dat	XAIJ:a
f:data	NLTX1J
f:date	U;GKUT
f:dated	JI2G=q
f:dati	:KEHbU
f:dato	ODXI=N
f:datum	N?aF<N
f:dauert	JGYC@P
f:days	KSXa*P
f:deadline	6@FNFn
f:deal	AL8MAm
f:dealer	LOaMJA
f:dear	%71@_d
f:death	?I6MGq
f:debe	:::TaO
f:debit	6{5O.N
f:debt	oK7J9:
f:december	]0NEBM
f:decision	OF>JYN
f:declan	_D==:a
f:declaración	6@<]?e
f:decorso	MI_@<@
f:deduct	Qa3HFK
f:deductible	<IhKHB
f:deduction	EA;KJf
f:deel	Ve:I:4
f:default	aBAMMD
f:dei	T<1^DR
f:dein	9YNA2^
f:deine	=E>JJi
f:deinen	dD6Bb3
f:dejar	EJXaX7
f:deje	U]7EXA
f:del	]V@G;W
f:delay	UJ<K3h
f:delen	[E?HUI
f:delinquent	iILNN7
f:deliver	GT,L=r
f:delivery	TF6JFZ
f:delle	,7I:Qp
f:delà	fFaQ57
f:demande	[6QSOG
f:demander	AFJG8e
f:demandé	C?D6Tb
f:demeure	KB@JGa
f:denken	7XBM?Z
f:dentro	@I=[UP
f:departamento	CLBEhC
f:department	9IWJaQ
f:departure	:E:LaI
f:deposit	-9=>Vj
f:deposito	WBSJ;J
f:depot	VI<Ha>
f:depui	GRaCc7
f:depósito	9@WH@V
f:dernier	]@Z>5H
f:dernière	<d;LXF
f:derrama	Qk6D:5
f:des	B;@Na[
f:description	TI;LB_
f:descrizione	GAELIe
f:descuento	La9G>G
f:desde	P9cO'O
f:desea	;LNZUJ
f:desk	JQkT.=
f:despué	QPcUa&
f:detail	W?bFPA
f:deuda	Y@.C>X
f:deurwaarder	WG>KEV
f:deux	TLb7:G
f:deuxième	2F^Y5M
f:deve	#K7WSc
f:devengado	DL:MEk
f:devez	LB>JbI
f:devi	8UXT4U
f:devolución	R7bFEF
f:devuelto	5:<D_N
f:dezember	NCCKCa
f:di	CNZ3[L
f:dica	FDZL?R
f:dice	M=eN:E
f:dicembre	4AaMGa
f:dicha	FIIMKa
f:dicht	CF8FXZ
f:diciembre	g5/H;N
f:didn't	@FBM@j
f:die	GOiF5N
f:dieci	NG;FWS
f:dienst	EKGMLd
f:dienstag	VLZIX>
f:diese	UKFB&a
f:diesem	a?YAa9
f:dieser	OK0Z<a
f:diez	GKaI?O
f:difetto	nK8EB:
f:difference	JNEOLb
f:diffida	BF>K@m
f:diga	4aWE]:
f:digital	:GM];U
f:dikke	@A<AUX
f:dinner	2EVHc>
f:dios	UA;C<a
f:dir	CJVJ:_
f:dire	ATMZ0X
f:dirección	?BZHAU
f:direct	?}"N1H
f:diretto	La0<@Q
f:diritto	SBUE=U
f:dis	FUQF@U
f:discharg	aJ<FDS
f:discharge	JM@OEg
f:discount	<XCH]R
f:disdetta	8I_BHO
f:display	7;lHB>
f:disregard	AN:NMm
f:distinti	RLa;F?
f:district	DGCI=g
f:dit	RY*8DV
f:diversion	FL:IPa
f:dix	VEPH>U
f:dl	EG@NDh
f:dni	EEeB^7
f:do	/PHVPa
f:doce	@Je]<3
f:doch	9[a>W9
f:dock	INGNAd
f:doctor	PCoI7;
f:document	T:EG@a
f:documento	a@>H9R
f:dodici	?HF^RH
f:doen	0LMPVX
f:does	>Pfb1G
f:doesn't	N<PQFX
f:doet	^=a?X3
f:dog	>BcKXB
f:dogs	6MHM^M
f:doing	@LXM[D
f:doit	[@YEEH
f:dollar	ER8NGa
f:domiciliación	PfC=I8
f:domiciliado	Ak@GCC
f:domiciliation	FdH@<B
f:domiciliazione	9m;MG6
f:domicilio	CARa>K
f:domiciliër	9c3V;S
f:don	eARE^2
f:don't	?LeVM@
f:donc	A<?B;s
f:donderdag	=GAK7o
f:done	K>>R_O
f:donne	SJaJ;Q
f:donné	CGeAHB
f:door	2aIX<T
f:dopo	IGQo4A
f:dos	E?[IVO
f:dose	8DCJWW
f:dossier	P8I@3c
f:dott	REFK7b
f:double	>L@N[M
f:douze	ECKU?[
f:dovrà	OKENaA
f:dovuto	0^0X1]
f:down	4]]CLQ
f:dr	.A1C-~
f:draft	_ZENF?
f:drei	R<aaL7
f:drie	/OY6'_
f:drink	AJBGRa
f:drip	>MFMHg
f:driv	T=bG1C
f:drive	MAfEZ:
f:driver	aD0FRR
f:droit	<LZJFQ
f:drop	O?7E_P
f:due	_;EQMQ
f:dues	UK<LBa
f:dura	4Z5AY[
f:duración	<EZH:^
f:durante	>DN]CL
f:durata	ZB";=q
f:durch	ZV3C4F
f:during	7MBa=_
f:durée	>DUDRN
f:dus	/Z9:YV
f:duty	VHW@8M
f:dwell	JMaLKB
f:dès	Z:HMWB
f:débit	PeSE=0
f:débito	@fZ?V2
f:débité	<]9^@C
f:décembre	a7CMAR
f:défaut	i@a^7.
f:déjà	dDZB=;
f:délai	Z;PST9
f:démarche	6UBKHd
f:départ	PUXE8S
f:déposer	>KVLYJ
f:días	(EZTSO
f:dû	?=WIEb
f:dürfen	>KELGg
f:e	S:UJZF
f:each	iAR9]8
f:earlier	6GrF9A
f:early	0:7c[X
f:easter	<SiE/O
f:easy	GLSCf9
f:eat	>AaK0M
f:een	BWPX/W
f:eens	@S=<T]
f:eerder	>@a<BR
f:eerste	^:Pa+D
f:eet	HLAaUC
f:efectivo	C83J?h
f:efecto	UF9_?J
f:eft	]D?JDL
f:eigen	=VTH]O
f:eight	9]UJ[?
f:ein	SG]X8E
f:eind	KLFNAg
f:einddatum	ECGE8j
f:einde	YD2G/d
f:eindigt	Z_7EY5
f:eine	X6g2?D
f:einen	_:HIEN
f:einer	T=Z=WH
f:einfach	,?bbX@
f:eingang	dY6AXA
f:eingegangen	aA<L:L
f:eingezogen	7fBCGS
f:einheit	BH?LDk
f:einkommensteuer	DHCMIf
f:einmal	L>eW@D
f:einmalig	@?aMDF
f:eintritt	HJ:NDl
f:einwendungen	JIKJDa
f:electricity	]>YK@G
f:eleven	<JV?6c
f:ella	1@YHM]
f:else	=KLUTV
f:eltern	BC5F^R
f:email	&N=NTi
f:emergency	<MSMYK
f:emissione	aFIHGE
f:empieza	SGaC<G
f:employee	FL7MKj
f:employment	?LaH@P
f:empty	2KjLR=
f:en	K[a@NA
f:enclos	X:[M<N
f:encore	@DDI>h
f:end	GNTG/a
f:ende	:AL_NP
f:ended	<SYZV>
f:endet	/mR4PL
f:ends	a:@:h>
f:energia	@HTLEU
f:energy	>aACN_
f:enero	*C.;3|
f:enfant	LE2XWO
f:engineer	.=ODST
f:enjoy	BFF[f;
f:enkel	WDQJ>N
f:enough	QhVH:2
f:enroll	[A6JBg
f:enrolment	eF>KCA
f:ensuite	Y8r0V+
f:enter	8IDK=n
f:entfällt	U7OF7e
f:entidad	eE:DDF
f:entiende	=ENa?Q
f:entonc	29i>1R
f:entra	8DCKHl
f:entre	3>aRJO
f:entrega	:H]BRL
f:entri	KJbHb1
f:entrichtet	@M]D<R
f:entro	HL?I[S
f:entry	/ESHVV
f:entrée	@L9J<m
f:entstehen	XCTI;M
f:envelope	OE9GRZ
f:environ	dE?J=C
f:equipo	TXF6JT
f:era	OCPI;W
f:eras	EKpI94
f:erfolgt	SAdU;<
f:erhalten	/CTCJi
f:erhoben	]H@MKL
f:erhöht	KF?[@X
f:erledigt	>JAGaI
f:erneuert	KKaDFD
f:erneuerung	GV@SEX
f:erop	R>Ja8D
f:erreur	CGAL?i
f:erstattet	LO@[IU
f:erstattung	X;<L@Z
f:erste	iCJE;F
f:ervoor	DDEHAb
f:erwachsene	<RSJUI
f:es	LRO3JW
f:esa	RabWF2
f:escrito	:aKO>W
f:ese	K+oGJ>
f:esos	6Z2>^[
f:espace	FbF[B;
f:esporre	0AhMJH
f:essere	1TKDmC
f:est	@PPXTJ
f:esta	JZU?XC
f:este	VYBc-G
f:estimado	W9DE?a
f:está	eX=?3H
f:euer	FKAN9j
f:eur	Z5H<BX
f:euro	E:PZCY
f:even	M)VWEQ
f:event	EK?LBk
f:ever	BKAGQa
f:every	V:P9e>
f:everybody	YV6FJK
f:everyone	2aRFNX
f:everyth	^H>APV
f:exam	eG/KS>
f:examen	OIaF<G
f:examination	^H>H3N
f:example	@7P@B_
f:exces	@ITLGR
f:exchange	6H^K@X
f:excl	KMjMB;
f:excus	COCN?g
f:exigible	DMINNa
f:exit	6BVY>T
f:expect	2DBKHn
f:expir	LO6DdR
f:expiration	?ESK>^
f:expire	LXYI8J
f:expiry	8FPIDh
f:explain	ANGKCh
f:extend	8EJ;7c
f:extension	Z]>BDZ
f:extra	ROSC;T
f:extract	C[=KRU
f:f	Q4@AgG
f:fa	V<a:[<
f:face	aL8H?R
f:factura	[6B?OW
f:factuur	O8LG9_
f:fahren	CW;IZK
f:fahrt	XHCF<[
f:fail	eHSI<B
f:fair	FMSZ;_
f:faire	*WIAC^
f:fait	c5_;Q<
f:fall	dIA1aC
f:fallen	ZJ:CFc
f:fam	DHJMFe
f:famili	hI_EI/
f:familie	AH<LBi
f:famille	l:LIG6
f:family	3?=IjA
f:fancy	TDbM@A
f:far	SI;LDf
f:fare	4[@VB]
f:faschingsdienstag	IMBLKa
f:fascia	JMANLc
f:fase	JLIOJb
f:fast	:J[GPS
f:fattura	N(L<2d
f:fatture	VF@G[J
f:fault	CKPL=_
f:faut	@K[La>
f:favor	d52CbG
f:favorable	BE9L@k
f:favore	NF>XaC
f:febbraio	aCLD>I
f:febrero	P;UDFV
f:februar	DHTd:F
f:fecha	GIJ^1S
f:fee	R@4LQ]
f:fees	O>@TH^
f:feet	9I[HaE
f:feliz	GB@FcH
f:female	ALDNIe
f:ferie	:ICMKm
f:ferien	]A?CHQ
f:ferme	[L@H?V
f:fermé	<HW?aF
f:fermée	HJFMAe
f:fest	IC4JCn
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	UaWF9A
f:fibre	9IDBXi
f:field	FFNJ>^
f:figura	FJF?Gf
f:figure	NL=_CL
f:file	VSTAb7
f:fill	/DaB=f
f:fin	HW=;)d
f:finale	E5;H_P
f:finance	d<XJ<@
f:financial	cIBI?A
f:finca	W]AK]8
f:find	>BEIQg
f:fine	[<@K6a
f:finger	Ca<MCV
f:finisce	8D5XYX
f:finish	a@cF2<
f:fino	G?YNSL
f:firm	RLWLa:
f:firma	:[THYC
f:firmato	BHTL9]
f:first	^5_AN?
f:fissata	GXZNG>
f:fit	bK>J?P
f:five	LZa?a8
f:fix	_D6J7R
f:fixe	@[PKBL
f:fixed	2Z3G9m
f:flat	VE2Gj?
f:flight	aGKHX@
f:floor	<QLLYP
f:flower	>LAJ8k
f:fois	dJN=T@
f:folk	RNC^?N
f:follow	n=OAP=
f:fond	U8GF2^
f:food	h>@AU6
f:force	SX8K8N
f:forfait	]CeI?9
f:forget	9L]EBM
f:form	7@U=V]
f:forma	<fKQEB
f:formule	@B@GSb
f:fort	>MaA:Q
f:fortnight	?MWNAZ
f:forty	;MXJ4c
f:forward	5D>L@t
f:foto	MUM<WL
f:found	9<dG7X
f:four	[>QBSD
f:fr	ORQNa@
f:fragen	6a=D=^
f:frai	?+YNaJ
f:frame	aIlCR-
f:frau	@D1H;x
f:free	?2LKKb
f:freitag	;FUEe=
f:fresh	8H^KFY
f:freundliche	WGaMU=
f:freundlichen	O_9L5U
f:fri	7E2E]Y
f:friday	n@BC6G
f:fridge	=KCN>h
f:friend	;IaM?V
f:frist	3<aIVL
f:fristlo	dG@EAC
f:front	IQbU2@
f:frontscheibe	BHbBKJ
f:ft	SGAM>a
f:fuel	?I]K?O
f:full	/-RLRf
f:función	CF@IUV
f:further	X7AQ5[
f:fällig	U>0H?^
f:fälligkeitstag	=]HKFP
f:fällt	CFLIIa
f:fête	>aXK8H
f:für	8^aQMF
f:fürs	7_:HKa
f:g	@TSA+_
f:gaan	W>fS.C
f:gaat	YQK?KM
f:galette	aH4a5Q
f:game	SLZL3N
f:gap	JNkOM5
f:garage	aCCW=M
f:garanti	RT5Q[T
f:garantie	E9JA4m
f:garantía	QSX:b<
f:garanzia	BF4F7p
f:garden	_Q6F?L
f:garder	A8cC9L
f:gas	P_=ROI
f:gasto	E/bG]E
f:gate	aMZCP=
f:gave	Q]@EFU
f:gb	;Ol><D
f:ge	AFYU6T
f:geachte	AF=LDo
f:geben	d9.DUO
f:gebruik	aH@E>^
f:gebühr	L>f<O=
f:geehrte	CH?KDi
f:geehrter	AH?KEi
f:gefragt	CH?L@k
f:gegen	aC;F@U
f:gehen	KL8VCf
f:geht	a?H-MV
f:gekündigt	CA^:AP
f:geld	D:)=_Z
f:geldig	HB;HT^
f:geldt	^MaS3:
f:gelieve	a:BLWB
f:gemeinde	FMAMEd
f:general	5GX;C]
f:gennaio	ICBI?g
f:gent	[C4<QR
f:gentile	%L@<Lq
f:genügt	>C[Xa7
f:geplaatst	CC:aDW
f:gern	ADcOBI
f:gesamtbetrag	q39LF3
f:geschlossen	QM4X/^
f:gesloten	QVV]8@
f:gesperrt	AGJA,e
f:gestructureerde	dFHJC?
f:get	>D_C4^
f:gets	HBUCeB
f:gett	HIUI8Z
f:geven	;B9K[a
f:gewohnt	AG;MBk
f:gewone	^CN^<4
f:gewoon	8Ag]8C
f:giada	KLDM@d
f:gibt	_DKB[@
f:gift	1BUI6]
f:gilt	<C@d0Y
f:gino	dKD>0V
f:giorni	CWNP=V
f:giorno	,3]:+a
f:giovedì	5YTD7[
f:girokonto	2^cC;K
f:give	,Xb@5X
f:given	OBcX/@
f:giving	9ZPIZE
f:già	G=fCc3
f:glas	]HdL^/
f:glass	@L9Lk=
f:gli	M>FZJT
f:glov	?LBKdC
f:gmbh	NZ1J:L
f:go	aH[2CD
f:god	9JIKEj
f:goed	D].APU
f:goes	Y/RPQH
f:going	M=a@LI
f:gold	?X?^AM
f:gone	8^RaBF
f:got	VBaHS>
f:graag	:ZcG0E
f:grab	8?a<9V
f:grace	f:KGD=
f:gracia	i=EE'W
f:grant	HEGE-o
f:grati	"2TWWS
f:gratuita	_I:Fi6
f:gratuite	AGCDaG
f:gratuitement	FUaG]:
f:gratuito	4<SHdA
f:grazie	l0@?PC
f:green	aBBb-S
f:groet	ONT]3N
f:groeten	3<JV*i
f:groetj	WUWM@I
f:gros	BB(]2n
f:ground	FKaL:V
f:group	>L@KPb
f:grund	LBJH6o
f:grundgebühr	U4EJHR
f:grupo	D?SEaH
f:gruß	_@N=RA
f:grüsse	RHaL6M
f:grüße	-SVF_C
f:grüßen	R^:K;P
f:gst	FL>M7l
f:gto	?F<MBk
f:guarante	J[_IL5
f:guarantee	8CBF=m
f:guard	aL@KGM
f:guardamo	AJBEaE
f:guest	6a3FZH
f:guichet	EC^IX@
f:gut	9GSAO[
f:gute	aDCS2R
f:guten	>BLF<f
f:guthaben	RA>KJV
f:gym	>aIK@L
f:générale	dDELE@
f:gültig	4]_C2J
f:h	[K@?OP
f:ha	XZ6?*d
f:haar	GJCKf=
f:habe	a;>BAX
f:haben	KBIGCb
f:haber	HF_<n+
f:habitual	@B[MGT
f:habrá	G?aBGG
f:hace	RWMa8?
f:hacer	FY>;1c
f:hacerlo	_HINY2
f:had	/T0>_b
f:haga	XR[V<9
f:hai	;fWH=B
f:hal	AG>DRX
f:halen	Ha?K?F
f:hall	DY*>_Q
f:halle	Ra<IBP
f:hallo	7C-H7y
f:halten	RJ@J>b
f:hand	c9a<C>
f:handset	@LOHDZ
f:hanno	?N8IW_
f:happen	BPaD=I
f:happy	+IRWBd
f:hard	jG5Y;=
f:hart	JIEJFe
f:hartelijk	f:<ICB
f:hartelijke	1Ce_/8
f:has	NYKO=T
f:hast	<U>G;g
f:hasta	3RNEUY
f:hat	]="VaU
f:haus	>FRF6e
f:hausrat	6i;HEE
f:haven't	ZC/FVa
f:having	BJFNKa
f:hay	H9=aRS
f:he	a@QBXB
f:he'll	4D@IQg
f:he's	7JaI=a
f:head	WJOI1a
f:health	G5PDI_
f:hear	@N<agF
f:heat	GA1H^X
f:hebben	<=IEYT
f:hebt	/fTS]9
f:heeft	K/=<+t
f:heer	=@4G;u
f:heft	HMaW9V
f:held	NPj<R8
f:hele	]D8Z6U
f:helft	@YEMHX
f:hello	GC^D4J
f:hem	7@d7b;
f:hemo	1XK9YS
f:her	OAQ?^H
f:here	]:K9LL
f:herinner	FCBa@X
f:herr	c=S@-K
f:herzlich	8D;B^Y
f:herzliche	4;S?aE
f:het	GL]:AY
f:heur	]?7DQQ
f:heure	SF6@i:
f:heute	EK[=>^
f:hi	65.=hB
f:hier	KJ[E:W
f:hieronder	@J]G+_
f:hiervoor	V^WHC:
f:high	[LZMZ=
f:hij	1WY]Y;
f:hill	WLCH;]
f:him	YF6Eq6
f:hinter	?GdARH
f:hire	4GXIWQ
f:ho	R:SEXI
f:hochachtungsvoll	UK<FUP
f:hoeft	=P6C4p
f:hola	AB4G;s
f:hold	YSM=FK
f:holder	EDaIWD
f:holiday	Bc=AQT
f:home	B9I;]T
f:hon	gEVFI7
f:honorair	>YHI=_
f:hoogachtend	?@ZBSL
f:hope	:LZa=a
f:hora	#V@5q8
f:horen	9HSa7>
f:hors	CIDNNe
f:hotel	GKRJ>^
f:houden	-XYa.F
f:houdt	@CbA=K
f:hour	EEDCKd
f:hous	:IYMCT
f:house	PPID,a
f:how	6e4FLS
f:hoy	DH:JFj
f:hr	/WaF6W
f:hrs	8F8KBv
f:ht	@E_MHI
f:hu	^H=K@O
f:hurry	cKAMJA
f:hut	DKEKcC
f:huur	O?FUNV
f:huurder	IGRK_=
f:hängt	<JVJ?]
f:höhe	CIGJ>i
f:hören	FXOb>8
f:i'd	ZEVE=H
f:i'll	LF4CPi
f:i'm	-BaY;g
f:i've	KDXEc<
f:iban	ah?D9.
f:ich	JKOH7^
f:id	1i^<T8
f:identification	=MgKM>
f:iemand	AKa?QQ
f:iets	>bXKNB
f:if	oRQKN0
f:igiene	GY?YEO
f:igual	2UR>7W
f:ihn	8?c:UK
f:ihrem	2f3H<Z
f:ihren	YWS98Q
f:ihrer	6X^D7R
f:ii	FT@NIY
f:iii	][LNL7
f:ik	P=HSTJ
f:ils	ULXLa=
f:im	0cNSHK
f:immer	6YUD:^
f:importe	K69S;k
f:importo	aI>>*U
f:in	QLWI^<
f:incasso	Ed'N7Q
f:inchangé	a?RT;L
f:incl	ZG9IEQ
f:includ	Q^jCH5
f:incluido	>IaaD;
f:income	SJ2F7i
f:increase	8B@MLm
f:indeterminato	FLAKJb
f:indicando	g>LNL<
f:indienen	Y@?H;[
f:info	QcS?9.
f:information	"7<A*~
f:ingrese	8GINIk
f:ingreso	[+bE7G
f:inicial	8I]NHK
f:innerhalb	O@1@Nd
f:innert	L[:HaF
f:inscription	AA9JaM
f:inside	EKYJ@M
f:inspect	CJSA=b
f:inspection	cHUKGD
f:inspector	=IdH=G
f:installation	?EBE=j
f:installment	iILML<
f:instalment	Z/:DB[
f:instead	8Fb=3]
f:instruction	4AOK@g
f:insur	<EPW?V
f:insurance	/VeDXF
f:insurer	9@_H>U
f:intende	a@P>:K
f:interac	H8TMCZ
f:interdit	EOLOKa
f:interes	Y<cC8=
f:interessi	:IaHBN
f:interest	q6WS)2
f:internet	Q<XIXF
f:into	)<Za4X
f:intérêt	^BdW+4
f:invece	9SCYWN
f:invito	KLGOLa
f:invoice	8S=GiO
f:iron	;IBNGl
f:iscritto	?Ba_.J
f:isn't	c<1=FU
f:issu	IXXE.Q
f:issue	ZE][4@
f:ist	MLScN?
f:it	>O_JCW
f:it'll	f?PJB>
f:it's	UMa[D7
f:item	<TLFTV
f:its	.YJT1j
f:itself	Z2UA,P
f:iva	AMn7Q:
f:j	f9XE2C
f:j'ai	<BJLHj
f:ja	3VI9-a
f:jaar	DEAZ3e
f:jab	FOIOMa
f:jahr	HCU^9K
f:jahre	EDLB2g
f:jahren	7E?[M[
f:jan	H[?I<Y
f:january	FAUI<^
f:je	PUOH<R
f:jean	aZCG7O
f:jeden	IFaCe;
f:jeder	iFA@J;
f:jederzeit	8b;?6L
f:jetzt	S9V6CU
f:jeun	HIVIi6
f:jeweil	6XZ=;Q
f:jij	@CBK>n
f:jo	8LDL9n
f:joan	ELINFb
f:job	BKCNEf
f:join	5ICF8p
f:joint	bLWC@=
f:jour	<A=SPf
f:journalier	MM@OLe
f:jullie	T>E=aL
f:junta	]:?B1[
f:jusqu'au	LKJI@]
f:jusqu'à	7J@f=D
f:just	FXfJK=
f:kaart	A7eH>M
f:kaffee	IOGOaB
f:kalender	AKHNHe
f:kan	hMKRK@
f:kann	N:V:7Y
f:kannst	>GCMMg
f:kantoor	BZRZU:
f:karte	<RhPFK
f:kasse	CJ3A_L
f:kassenzeichen	[B>L>P
f:katja	BIHNk6
f:kaution	MDaM<H
f:keep	BOtKG8
f:keer	P=OGG^
f:kein	^(a=TD
f:keine	DPdZ5D
f:kenmerk	AF@M=s
f:kennen	CFZJ;R
f:kept	:B_Cc8
f:ketel	MJIMFa
f:kettle	<JWK7]
f:kev	8[^RGV
f:key	fE=EJF
f:kg	-8iBLE
f:kids	@LMM@d
f:kies	[DXJ>K
f:kindly	=[Q[cA
f:kit	^X6I2K
f:kitchen	[CaFH>
f:kl	FG@M9l
f:klaar	3_0TRP
f:klant	:X7B_K
f:klantnummer	<D:I8q
f:klein	QA<G]H
f:km	.8T>fA
f:know	V5UNLL
f:koffie	=@^CDR
f:kom	^I9L[>
f:komen	SSa7Q>
f:kommen	9E6hY?
f:kommt	INl;DC
f:komt	T:VCd=
f:konto	WZ"?-U
f:kopie	WaDJH2
f:kost	XE0IdE
f:kosten	Z4R9VG
f:kostet	,K>]5h
f:kr	w%&7#1
f:kraan	XJ<a5[
f:kreditkarte	ZGaJC:
f:krippe	JMLOHa
f:ksh	fAIH7C
f:kunnen	aIZ@E?
f:kunt	75aOYM
f:kurz	RKa@>C
f:kus	?J=A_K
f:kwh	VOYE+K
f:kwijt	UL_JJ>
f:können	OZR5_>
f:küche	^::F3P
f:kündbar	A@=Bab
f:kündigen	lGZ927
f:kündigung	8YH[%[
f:kündigungsfrist	DGq8C4
f:kč	a8:?1I
f:l	KL+K0l
f:l'abbonamento	;?]TSB
f:l'abonnement	>DN8^P
f:l'agence	>EaKHF
f:l'année	MB6d2c
f:l'app	aIKM^:
f:l'article	DX>IJ^
f:l'attestation	V[ZMM=
f:l'avance	[@OBZF
f:l'eau	TG?LE]
f:l'importo	9aCMKU
f:l'occasione	>a8<VR
f:l'ordre	bJHK^7
f:l'échéance	]K]KI<
f:l'équipe	ESAB8c
f:laat	A8YaND
f:laatste	IW<A.a
f:labor	YJ<LDZ
f:laboratorio	:C6H_Z
f:labour	<DaH;Q
f:lads	UIDL=R
f:lag	CJGNGd
f:lamb	aJSOAD
f:lamp	I^CK@P
f:land	^@FBWB
f:landlord	>EYB2[
f:lane	S?6HRa
f:lang	aT@>IJ
f:laps	bEIDQ>
f:large	@H=GX]
f:las	'bZHe7
f:last	c<WLa3
f:laste	BKAMGe
f:lastschrift	5l?JEE
f:lastschriftmandat	qL2EF-
f:lastschriftverfahren	4ZFKHa
f:late	[/"SaI
f:laten	:UYH]C
f:later	GFghE5
f:latest	(D2Jba
f:laufende	BW;IF]
f:laufzeit	DDL@9d
f:laut	=HTKH]
f:lavori	ID=JFf
f:lavoro	f=MHB?
f:le	T=TKJS
f:lead	hLKMM9
f:leaflet	DL@IWP
f:leak	9KaMHR
f:lease	P>RE8V
f:leav	?>H?Oa
f:lectura	X>CLBe
f:left	EIGF=c
f:legen	4C^a6R
f:lei	P8^HAV
f:leider	bAl551
f:leistung	JJBKGd
f:lena	EF@M>m
f:lens	BFFIBf
f:les	a9;RMO
f:less	;;dG@X
f:lesson	EECQFb
f:let	1EdH^H
f:letter	O7:8We
f:lettera	ZJFK@S
f:letting	Y^JJ>@
f:lettre	OEWA<P
f:lettura	NKFK>d
f:letzte	R;KH:a
f:letzter	5Y=E.n
f:level	;K?N?m
f:lever	;CeF?B
f:levée	;GEN@k
f:lg	ZI>Da?
f:li	?G;JOd
f:library	=J:DUk
f:libre	;J_:NQ
f:libro	/A[VPS
f:licence	e?@;OP
f:lid	6NFX5a
f:lidmaatschap	R>;W?a
f:liebe	1<JSLa
f:lieber	?S>Y5a
f:lief	=G=ENg
f:lieferung	L95C,i
f:liegt	YQBA@R
f:lieu	T@GD4^
f:liever	a^E<U?
f:life	FK3JBm
f:lift	XT/E,a
f:light	6G5a:i
f:ligne	Q6a:CW
f:lim	DGCKBc
f:limit	XG6Y>Z
f:line	C40XAo
f:lisbon	:C6KfD
f:list	VYZ;IC
f:lista	YJ^?Z>
f:listino	hLZKC2
f:little	EK7L_O
f:live	;DWJ9a
f:llega	UA=K9d
f:lleve	TJQ?g0
f:lo	MQU7ZE
f:loan	1<TFeC
f:local	V@:HVM
f:location	9D;9[k
f:lock	>G_CYA
f:locker	;@]W;T
f:lodg	cEQJ8I
f:loft	GOHN?e
f:london	;C<Li;
f:long	@HUBC[
f:longer	]-aRI@
f:look	/QaM@W
f:looptijd	JaGL@J
f:lordo	<BaIHO
f:los	S>VaL?
f:lose	EJQLl1
f:lot	M@WOb;
f:lower	aAOIb5
f:loyer	U6vA53
f:ltd	BH_[8J
f:luca	FGMK<d
f:luego	PEUg/7
f:lugar	oCZF?,
f:lui	P=J;TW
f:lukt	NC@B]O
f:lun	EMAIEf
f:lunch	1BH@f[
f:lundi	<K@BaI
f:lune	P<4P7f
f:luz	WG]SJ=
f:là	=NESaG
f:läuft	6UCaHN
f:lì	[NFK7]
f:límite	=AFMKm
f:línea	SHWV7H
f:m	BDXB:_
f:ma	U9T9aC
f:maak	=:aLcF
f:maand	0MId2V
f:maanden	;RfM/F
f:maar	fAU?JA
f:maart	UITJ<Z
f:maat	EGFM@d
f:machen	I]YEU=
f:machine	9FNJCe
f:madame	%9'AC~
f:made	A3T?:h
f:mahngebühr	BEGOJb
f:mahnkosten	2BBBAp
f:mahnung	8A;KBr
f:mail	NSgB;F
f:main	JFB>=o
f:maintain	_e?LG4
f:maintenant	NBBFdB
f:mairie	aHcIB9
f:majoration	aIGNNE
f:make	FPYT?S
f:maken	U]?CLG
f:making	?JcMAB
f:mal	l;N<;8
f:male	=FDICi
f:man	>J6YV^
f:manage	]C@NGP
f:management	J^@NJP
f:manager	:NdK7S
f:mancanza	ZLSa;:
f:mandat	SZ,@4N
f:mando	@A=_BR
f:mano	?FYFHS
f:mantenimiento	=CgIEL
f:many	2IiJYK
f:march	AFbHTD
f:marcu	LG3H>h
f:mark	P[3KUN
f:mart	UC:K<Z
f:martedì	L<XDUJ
f:marzo	X8h8O>
f:mat	O<CGHa
f:match	;FWI;a
f:materia	KKCNHh
f:material	HMIOMa
f:maternity	@K^MHI
f:matrícula	XJB?<_
f:matter	TM;IVP
f:may	Y9UDJN
f:mdm	EJFMAa
f:me	[5F0PW
f:mean	_GbRT.
f:mededel	p@@>=4
f:mediante	BG@I_M
f:medical	<6l<*b
f:medico	CFSG:_
f:medio	C?VLIT
f:mee	H2WHu)
f:meer	HV^;3V
f:meet	W=BGG[
f:mehr	2;[G>]
f:meilleur	EA=GCi
f:melden	LFH@UW
f:member	^@Q]GB
f:membership	,=DfWN
f:memorial	d?HK@G
f:meneer	;C5KAr
f:mensa	aCENLF
f:mensile	07kaES
f:mensual	KBeaX0
f:mensualité	?bCVEC
f:mention	AFba?>
f:menu	^E>KJN
f:mer	@H7I8p
f:merci	XU@9DS
f:mercoledì	<CEW7c
f:mercredi	DHZJ;O
f:mese	F8VaKI
f:mesi	O-C_>a
f:message	L]>GBL
f:met	%bY>IZ
f:meter	]QT@JE
f:method	%zKJ;@
f:metton	JIKOLa
f:mettre	d<FJNJ
f:metà	<C8a9W
f:mevrouw	;@2H9w
f:mg	FI@LAj
f:mi	aS?&<[
f:mid	7LGNIi
f:midnight	SC,I,u
f:miete	S:3<[R
f:mietzin	JLbJCC
f:migliori	>J<FfD
f:mijn	c;I9WD
f:mile	/=]HIL
f:mileage	CJIOKb
f:milk	ZJAE4Y
f:min	M<VH:Y
f:mind	aPHD=L
f:mindesten	AHKKcE
f:mine	@L>K7l
f:minute	ANMN2l
f:mir	9Ec?C]
f:mise	cN:B>G
f:miss	dQ^LS2
f:misschien	INCL<g
f:mit	RRa:0P
f:mitbringen	aD2J^A
f:mitnehmen	GLhH]1
f:mitteilung	@>HNKi
f:ml	CKDMHg
f:mm	OCAG:Z
f:mme	U>-BGe
f:mo	FBGX^?
f:modalità	ba3GF,
f:mode	9n@V;<
f:modello	gA:HIE
f:modem	7C7MJs
f:moet	U6a7BP
f:moeten	aIVLI<
f:mogen	0AR@_N
f:moi	JE>MFg
f:moin	a8OCa<
f:moira	SK2KfD
f:mois	?IaS9K
f:moitié	]D8Y;K
f:molestia	@LZH;V
f:moment	<WNS4V
f:momento	@CgGBD
f:mon	CP+>cL
f:monat	V>aP4B
f:monate	0HLUAa
f:monatlich	GCO8Ca
f:monday	JA?G6f
f:money	BV@OYZ
f:monitor	JOJOIa
f:monsieur	7R;=Ej
f:montage	VJEK<R
f:montant	UU3@7]
f:month	aNQN6M
f:monthly	=IaB;P
f:moor	f?8IEJ
f:mora	[F=BAW
f:more	MPT;<R
f:morn	QH<DK^
f:morning	cMCKFB
f:most	3IdI5P
f:mot	]E]H6B
f:motivo	/KEE=r
f:motor	DEWK>X
f:move	0?aEIW
f:moved	SY7DOX
f:mr	G:7@Br
f:mrs	c?+C&b
f:ms	068HLx
f:much	.[9JEe
f:multa	ZG6IDa
f:muss	DVE6]M
f:must	ALaKa?
f:mutuelle	985JCw
f:muy	B5X=L[
f:mw	CE<K?h
f:mwst	6]ND7S
f:my	B?d:=W
f:más	.aOPIR
f:même	R<]aU;
f:mí	f9PEEC
f:móvil	BHPMaD
f:möchten	?Ep>4>
f:möglich	_U[QJ1
f:müssen	H^KU:Q
f:n	5Nf5=R
f:n'a	4NXR5[
f:n'avez	VOT=3M
f:n'est	EJH@S]
f:na	;]AaFM
f:naam	eA5QS?
f:naar	WZL2NI
f:nach	DF>KW[
f:nachtvissen	IBcMKD
f:nada	"gXY6G
f:nadat	FJJNLb
f:nadie	4=ZFMY
f:nadien	[Ia<EA
f:name	FG8Ha[
f:named	QE7I>k
f:namen	WE@I@[
f:navidad	Z>?I9_
f:nd	YU@J<J
f:near	9NQNDe
f:necesita	1@d9RF
f:need	5CROGb
f:needn't	0G4KAu
f:neem	DKEJp5
f:nehmen	@HVJ?_
f:nei	BLDKDc
f:neige	XK9KFb
f:neighbour	<AMI8h
f:neither	lI<L9B
f:nel	FSJV5Z
f:nella	e<>]U6
f:nemen	>GOF=a
f:nessun	:YSIXG
f:nessuno	;IFAOa
f:net	MG2JGb
f:netto	]ALF<K
f:neu	VX[=4J
f:neuen	2TEj-O
f:neuer	B:g:;I
f:never	>AMH9i
f:new	;FUX?a
f:ni	DRyG1(
f:niemand	ZBL=[=
f:niente	7/PG=l
f:nieuw	88_7U[
f:nieuwe	@AYaXD
f:night	V<OLWF
f:niks	J@aDZE
f:nil	:/OJAl
f:nine	CQAE>b
f:ninguna	6RFC;c
f:ningún	DBKJCd
f:niño	>IXUDO
f:nl	Dt<H?-
f:no	ASZO;W
f:nobody	ODSF@V
f:noch	IEVP7a
f:nodig	1cEAKR
f:nog	I2WY@T
f:noi	FTQ:PS
f:noleggio	>G:HTc
f:nom	VWFU:M
f:non	H=bDFQ
f:none	28CEiO
f:noon	L=bD;N
f:nor	eI;J8N
f:normal	MPKF;a
f:normalidad	KMCLGd
f:nos	Q+WWCQ
f:nostro	[IYD8N
f:nota	660E-~
f:note	VVDX0N
f:notfälle	MOJOHa
f:noth	"ARVEm
f:notifica	:<?[@g
f:notre	3_MFWH
f:nous	MFP>SU
f:nouveau	J?kM3;
f:nouvell	6Z?hMF
f:nouvelle	=<eQBE
f:november	]CVC;I
f:novembre	09YH]a
f:now	=K_A?W
f:nr	U;#CKd
f:nu	U7AB=_
f:nuestra	CCLV>X
f:nuestro	aZ3D2W
f:nueva	C6GOXX
f:nuevo	FN>0W]
f:nuit	?G>JaK
f:nulla	'TXM-m
f:number	aBZ@X9
f:numero	;<J@^R
f:numéro	HAa[P>
f:nuovo	;BF@/o
f:nur	UGFQ6Z
f:nuts	CLIGaG
f:nächste	H5AX,e
f:nächsten	;CaD>L
f:nötig	;A]=DT
f:o	dFGBMJ
f:ob	>K]IRK
f:obermoser	=b5LGF
f:objection	cO]MN8
f:objet	6?7J8~
f:obligatoire	:Dh<e-
f:obra	L?ZCTJ
f:occorre	:aRV5H
f:oder	d[TZP'
f:off	LFei'<
f:offen	W;P>4W
f:offence	2HUJ[P
f:offener	?EIKKe
f:offer	SDB?aL
f:offerte	EL>L7n
f:office	GNS>LW
f:officer	@K;YSV
f:oficina	GGLQ-c
f:oggetto	=?2I7~
f:ogni	IPb@S?
f:ohne	b-SS3O
f:ok	aW5I9J
f:oktober	FMbUH@
f:old	Y=d=CD
f:oltre	VAPTZ@
f:om	H7K6^L
f:omschrijv	aD<I;D
f:on	@NRM]N
f:once	d-Rca%
f:onderhoud	PT<KBT
f:onderwerp	GGALBh
f:one's	^FZJE@
f:ones	AHlK>>
f:online	Q1q=X7
f:only	j.0IUK
f:ontvangen	8/P@gQ
f:ontvangt	YC8KF_
f:onze	/>P_QN
f:ook	a/fI%J
f:op	CHW8[R
f:open	N3>D[Z
f:openstaand	18>K^W
f:opgehaald	=F;J;o
f:opnieuw	;aC=;[
f:opvang	hLFI@8
f:opzegg	D@NIEa
f:opzeggen	JbUN0?
f:opzegt	>?EX?a
f:opzegtermijn	6Up747
f:or	i?R<Z9
f:orario	J8Z9a=
f:order	Ek:JaA
f:ordinaria	4[:F>j
f:ordinary	TG>LAW
f:ordine	]9>PCY
f:ordre	Ua8JKG
f:ore	KRFL*e
f:original	eA:J?G
f:other	X9IYHQ
f:otherwise	mDeZK"
f:otra	NTiN2;
f:otro	<GOf?K
f:ou	uA>UG1
f:oude	V?6?g@
f:oui	7^>KaH
f:our	;AZMF^
f:out	CBWTaD
f:outside	UE0H<e
f:outstand	5Q>J@p
f:ouvert	8J5=>m
f:ouverte	>LXNFX
f:ouverture	?E8LcW
f:over	ISZTN>
f:overleaf	N9SG8_
f:overmaken	<XINIS
f:owe	M85Y;m
f:owed	C4FCPf
f:owing	)3IHA}
f:own	4T_XMG
f:owner	IASD@W
f:p	O-]<AM
f:paar	RE>HEd
f:pack	KE@DUa
f:padre	5@7M<t
f:paga	U[@=NE
f:pagada	?8UHAa
f:pagado	,?hC?[
f:pagamenti	WCaG[2
f:pagamento	@hP;BC
f:pagar	UB%E?j
f:pagare	O72ESh
f:pagarle	;W4I>d
f:pagará	ABaNGI
f:pagata	,FAKBx
f:pagate	cIELWF
f:page	Y>REKK
f:paghi	^9?H>^
f:pago	Qn<4-B
f:pagopa	n>9LG;
f:pague	aYAHDA
f:paid	NBCEBe
f:paiement	sO4<N%
f:pancak	;G?J-t
f:panel	9XMIFV
f:papel	MA]E^<
f:paper	I6Y?RR
f:papier	5@BF<m
f:par	U.ORVN
f:paragraph	8N>PNp
f:parc	J]9J9T
f:parcela	G_]7CI
f:parent	1>GEaW
f:park	*GOMJd
f:part	Z5SJ?P
f:parte	&e]XPD
f:parti	?AIFSZ
f:particular	DC?@WZ
f:partir	]>cJO8
f:partner	DGTFaD
f:party	gKQIa.
f:parvenir	_CVER@
f:pas	Q7L<YU
f:pasa	^<M;c<
f:pasada	YEYWF<
f:pasar	a<4?PR
f:pasaremo	7XYIGK
f:paso	6E:KbP
f:pass	:CFBNh
f:passa	[@]J=<
f:passer	>QADCb
f:passport	a8ZCV>
f:passt	=S>FgA
f:passé	Q;XWO;
f:past	9aaBZ8
f:patience	:LYG<_
f:patient	,q/?HF
f:patiënt	8b>K=J
f:payable	XVTG*J
f:payer	BRS=KV
f:payez	PA=I;f
f:paying	QXCC7W
f:payment	IU?IQZ
f:payroll	.W6IVp
f:pays	&_U_V;
f:payé	F7UG9a
f:pedir	7FNH7g
f:penalty	C@<TBg
f:pendant	R@E?.g
f:pendiente	L08<Cl
f:penney	3LHNNx
f:penningmeester	mIAAT0
f:pensez	=FTE@^
f:pension	Ha.IVR
f:pensioner	XK<M:b
f:people	A?RLQ]
f:per	R;U^KF
f:period	aQ_^-;
f:periode	C?LGEa
f:periodo	I_8<@]
f:permanent	P^?N<H
f:permission	bMAN8Q
f:permit	HDG>X]
f:person	M8BDK]
f:personal	LGb>+H
f:personen	DJ8M_Q
f:pervenire	>HALJj
f:período	2FTZ<[
f:pete	1_AJ<h
f:petersen	FM=LJg
f:petit	<F9F7q
f:peut	?BQSPQ
f:photo	_/g?W2
f:piano	R=M4TN
f:pick	2FJa9^
f:pickup	:JLJYS
f:pide	AB?JXS
f:pierde	5RYW=N
f:pin	5BSH<e
f:piscina	b@NE:R
f:piso	e;;G_?
f:pièc	WCJ:YP
f:più	QaJ/7]
f:plaat	WERJa<
f:plac	P=^Bq(
f:placa	;RM@ZL
f:place	@Pm0LI
f:plakken	EKdW?<
f:plan	VRXBT>
f:plann	FGCHFl
f:planung	FLFKaC
f:platz	PTX<TC
f:plaza	d;F;WI
f:plazo	M7QBMX
f:plein	VI_NL@
f:plenty	@MBN>l
f:plot	]F4S[=
f:pls	n;7K;D
f:plus	7MdQ8P
f:pm	0DCGW^
f:po	<LFN]P
f:podrá	iGV=66
f:poi	OOhDI;
f:point	SCiHE=
f:poli	E6W[8P
f:policy	c1G;IQ
f:polizza	RI<=P^
f:pool	l>;I6H
f:pop	:JpI@6
f:popcorn	?JYI>V
f:porque	:UMEBX
f:port	@JWF<^
f:portal	WDRD^?
f:portare	FHAJdC
f:porte	8AAJYa
f:porto	<K6DYY
f:pos	Y21@5V
f:posizione	EC?MBj
f:possibilité	?a[JJD
f:possible	QHZIa1
f:posso	bKBKDF
f:post	J4TCE]
f:poste	_STJE>
f:posto	Q>BQ[L
f:posé	aS:H^:
f:pot	7JGNLj
f:pound	GKJK<f
f:pourrez	ILaGFB
f:poursuit	JM?LNc
f:pouvez	5MO=i@
f:pp	?JHEaQ
f:preavviso	8Bc?2W
f:precedenti	OJ?Jg8
f:precio	4aZ93R
f:prefer	dGAMKI
f:prega	ZA:T7V
f:preghiamo	=IaKLT
f:prei	:@mET6
f:premie	P@kS%;
f:premier	XG>VDU
f:premio	S8nK,5
f:premium	K<a@=F
f:première	ZW:Y@G
f:prend	^CBH>U
f:prenez	LQUNb:
f:prepar	]MFH?X
f:prepayment	ZL<K:_
f:present	V?@EF[
f:presente	4L7;Mq
f:presidente	;@^>W?
f:pressure	ACTL<Y
f:presto	VLZA6M
f:presupuesto	@<?KXc
f:prevail	;J]MMN
f:preventivo	@J@I9n
f:previa	BDTJ6[
f:previou	aECJCK
f:previsto	>AbHZD
f:prezzo	3Aia)>
f:pric	4<U<Ja
f:price	Q[D?[I
f:prij	.5YZLJ
f:prima	00a;;[
f:prime	J5[?]D
f:primer	Q9^F@M
f:primero	=WYBVF
f:principal	V>RU4N
f:print	,=;aY^
f:printemp	>Dg@DG
f:pris	KIEKIc
f:private	@H=EZc
f:prix	I>b]AB
f:prize	VL=Mh9
f:pro	;EIEUV
f:procederá	[@BDDR
f:procedimiento	_A]JC<
f:prochain	AMLf*M
f:prochaine	e@J=DQ
f:product	?F@JAk
f:profilo	EIR[;K
f:program	=BfEHC
f:promi	UJ?]:W
f:promise	5F7A@o
f:proof	PGQE1^
f:proper	M==L>f
f:propriétaire	>ICFcH
f:prorroga	@@b@?I
f:prosegue	BF;a=[
f:prossima	<OJNOY
f:prossimo	S@V89T
f:protection	7COLCd
f:provider	@J1GDn
f:provision	aB3@0Y
f:prämie	=EjF;;
f:préavi	?BoVB0
f:préférez	^M@DGK
f:prélevée	C?VVHW
f:prélèvement	?j7LGJ
f:présence	IIIMc@
f:présent	CB@LZN
f:présente	2FDDfO
f:présenter	HLaJCA
f:prévenez	AS3Jn7
f:prêt	>gCMA@
f:prórroga	<B]@?T
f:próxima	s:;G=6
f:próximo	W(EV8W
f:public	W@^9@I
f:pued	XOVGH>
f:puede	MFTHj:
f:puesto	1H_:XG
f:pump	6G4H@t
f:puoi	ZZ;DAL
f:purchas	=I;MJl
f:purchase	<a4H>f
f:purple	XKYM<K
f:purtroppo	YKPI[;
f:put	A>YRWG
f:può	kMM:S5
f:périod	?>LFId
f:période	3]S]7D
f:póliza	I4PC9[
f:pünktlich	d6@JAC
f:qr	p15D7>
f:qty	[F9J<a
f:qté	SD?LFT
f:qualora	FFbK>G
f:quand	>JFFWa
f:quando	:GC@Hg
f:quarter	_9;X0S
f:quatre	a?a>4F
f:quay	GOGN=e
f:que	JXU3WI
f:queda	<MFj*T
f:quedará	V=QAZF
f:quel	BGLE@a
f:quella	eIKV]-
f:quello	DH3CYa
f:queri	k_9N>5
f:questa	Z97Z4f
f:question	:]QPj=
f:questionnaire	FNAN,w
f:qui	aKNMGD
f:quien	eFIVg'
f:quier	Cc<KLI
f:quiere	B?ZI9Y
f:quiet	fGGD8O
f:quince	IIEJFa
f:quindi	=@Sa5T
f:quinze	:IBECk
f:quota	*:AMPc
f:quote	6>2FjA
f:qué	=C4<ab
f:ra	VC@J>X
f:rabi	JCKGaC
f:raccomandata	CA_W:H
f:rail	JM?OMe
f:rain	CMA^:X
f:rappel	O>PCVP
f:rappelon	[HbK[1
f:rata	aWBLP@
f:rate	==_@B[
f:raten	XW?GG=
f:rather	C]B@SV
f:ray	FJKOHc
f:re	A?2D;v
f:reach	-=U[A]
f:read	VNDQc@
f:ready	N?IRZM
f:real	=H>I.u
f:rear	FDcKGK
f:reason	NEHG1j
f:recargo	eG8:BJ
f:recedere	B@aF>V
f:receipt	G;PDKa
f:receiv	><;FSl
f:receive	@DMK=e
f:recepción	E>?]_H
f:recesso	B[DG?V
f:recevoir	D@>KEk
f:rechnung	1PD5gQ
f:rechnungsbetrag	FE7NHb
f:rechtzeitig	Z:aK?=
f:recibido	47V@9i
f:recibo	nSW8B2
f:recital	AMEMDh
f:recommend	=KDMKj
f:reconduction	.fO9<P
f:reconduit	?=LW=Y
f:reconduite	CKU[8W
f:reconexión	aLGEBI
f:record	M<LTaL
f:recordamo	>c_MF5
f:recouvrement	e[IA@9
f:recuerde	^WDJ>F
f:red	;L[^@H
f:redevance	9?IQ=b
f:reducción	AIFNIe
f:reed	7KELKj
f:ref	S:3D4c
f:reference	k:OG3A
f:referencia	S@9H9c
f:referr	hGCLI@
f:refresher	FLkLA8
f:refund	A@T[LN
f:register	1D?F2~
f:registration	UFaFN7
f:regular	7][KJJ
f:rehearsal	[GAJ-a
f:rejeté	EDKONa
f:reken	Qe@:4N
f:rekenen	UE<Rb>
f:rekent	B;gB1A
f:releas	:HTE=Y
f:release	ZL;MDN
f:relevé	<a;JJY
f:remain	R>2b]A
f:remboursé	7DOR?c
f:remettre	cICLg1
f:reminder	:HWH?e
f:remit	T[<MIJ
f:remplacement	FJAL;l
f:rendez	WD^Bg#
f:renew	?AZJ[G
f:renewal	:aTPKD
f:renouveler	EDfLCA
f:renouvelle	<YGEVT
f:renouvellement	9<9Z;h
f:renouvelé	?KLYZI
f:renovación	4RKI?a
f:renovado	KHbMJC
f:rent	H@_PHL
f:renta	5>O[<c
f:rental	@L8L]Y
f:rente	;=fJ<E
f:renueva	:a_>?9
f:renvoyez	FIhMF=
f:reopen	<NJLNe
f:repa	GMFOLd
f:repair	FC=J8k
f:repart	:[aYW2
f:reparti	6ZJf=8
f:repartira	ENSI_=
f:repay	:LCLFh
f:repayment	THVL^;
f:replac	Ba_DL=
f:replacement	4FQI1l
f:reply	Ca@[8a
f:report	BBADaQ
f:reprend	YI?H@b
f:request	:RBAXf
f:requir	6NZD_U
f:reserve	ALKOJf
f:resident	?GEER_
f:residuo	<UZLIN
f:responsabile	MMFM:j
f:rest	]"G@[H
f:resta	QQ>W8X
f:restano	BDGNHe
f:restant	>ECR]U
f:reste	&ORQDd
f:rester	>WK]=I
f:restmüll	FJ?NHi
f:resto	m>]JB1
f:restzahlung	7GMNOj
f:result	<F7CbU
f:retail	9M:H@m
f:retard	a<FLEI
f:retira	BJ]V]1
f:retirement	EJFNLb
f:retour	'3-I8~
f:retro	^?@GAN
f:return	@O5BPi
f:reverse	aHaK<>
f:review	r0^C/2
f:reçu	LC5G:a
f:riceve	UC[F@K
f:ricevuta	a=aD,@
f:ricevuto	F?@K@a
f:ridotto	DH>K9n
f:rien	;SgG"R
f:right	a;CDKV
f:rijdt	IHcLI?
f:rimborso	>G9LBn
f:ring	NXP=NM
f:rinnova	1>jC=Q
f:rinnovo	IIe4+I
f:riparte	DEU?>X
f:risico	=UPG@[
f:risposta	@DBB[Y
f:risulta	>JFNFi
f:rita	NDBF9]
f:road	KBPF>[
f:rogamo	_4ENc<
f:roll	<Xh[.9
f:roma	186E^M
f:ron	=IDL>g
f:rond	1WYHaJ
f:roof	QC4HN_
f:room	N:QDWK
f:rope	EN=MHj
f:rosa	@H:]@d
f:rota	@J5DPk
f:round	TBaP&E
f:route	4A_Q=U
f:router	1<cKGY
f:row	;H@FTS
f:rt	?FGOMg
f:rue	@L8a=Z
f:rule	9:aZ@]
f:run	M?RGJV
f:rund	5BXN2a
f:règlement	KkKA6<
f:réception	[>8ACa
f:réf	KCXF>S
f:régler	S=8HC_
f:réglé	X)jGC<
f:réglée	1A[KFZ
f:réponse	M@BSYL
f:résiliation	E:S6@_
f:résilier	J>YDHM
f:résilié	bFNC;?
f:résultat	??6DTe
f:rückseite	aQTIG<
f:s	O4RJKV
f:s'arrête	ADYNZ;
f:sa	VZ8AXB
f:sabato	6B2FcL
f:safe	:QPI:d
f:safety	WKbM:C
f:sagen	=HSU_;
f:said	a>Q=AJ
f:saison	3Da^2N
f:sala	@JXQ]B
f:salaire	aL@MIU
f:salario	BNHMIa
f:salary	;GSKaR
f:saldata	895MKl
f:saldo	NKB@HZ
f:sale	=E[4Cg
f:salle	VB8IYN
f:saludo	WQ%*TZ
f:saluto	:=;^LX
f:salvo	4:W<KV
f:samedi	BGDLaH
f:samen	9?<GZ[
f:samstag	[Z1ZOD
f:samuel	KK?M]Q
f:san	;G4J6t
f:sanitaria	EB_Ei1
f:sans	ZAWTd1
f:sanzione	^G?KFL
f:sarà	<a[RNC
f:sat	"=D^Md
f:saturday	5UU[0P
f:sauf	89a@6R
f:save	I<QJ<]
f:saving	4EGJa[
f:say	#Saa<J
f:says	X<WF9M
f:scade	C72KeP
f:scadenza	RJ;@4b
f:scaduta	CHGMHe
f:scan	HMCLaO
f:schade	SFZ?<K
f:schalter	=DSF9a
f:schedul	?@ELFj
f:schedule	IMYT@P
f:schlüssel	AHmG^.
f:schon	a[.]V5
f:school	a9]<T=
f:schreiben	eFEO<F
f:schriftelijk	HC0D=r
f:schrijven	Gac:5=
f:schätzen	9N;Ak>
f:sconto	^8?J2U
f:scritto	kCDJ=>
f:scuola	_EQH3J
f:scusiamo	9HQK<j
f:sdd	7bQJHL
f:se	VW]A?D
f:sea	B@IJZQ
f:season	-HZQSO
f:seat	Y?[ZT:
f:sech	8BYUNM
f:second	h1=DUI
f:seconda	Q?>HAZ
f:section	bG?GKK
f:security	'YiC2=
f:sede	?DOH6g
f:sedute	AIENGh
f:see	5MUIKZ
f:seen	7H@HnD
f:segreteria	B@lBLO
f:seguir	a]R76<
f:segundo	=>[A6a
f:seguro	?_J@>V
f:según	8B8EZe
f:sehr	>F:J@t
f:sei	BQT<f?
f:sein	]Wb7Z0
f:seis	.RUV]C
f:seit	8?<>;u
f:seizoen	ZCM@@Z
f:selbst	KO>YbJ
f:semaine	=L4eO@
f:semana	8<K@Ma
f:semestre	5DMGjD
f:sempre	@=EDaT
f:send	T[A;IU
f:senden	]MaMB?
f:senior	VFZG6T
f:sent	^WEZ+R
f:senza	PQgAZ2
f:sepa	>z.B67
f:separate	BHTK?[
f:separately	;Z^MGE
f:sept	;L>B[U
f:ser	89dYYD
f:sera	gIEHJL
f:seront	aKH7:U
f:serv	LJdHDD
f:serve	1YF=]O
f:service	]XIH:M
f:servicio	RG?a:T
f:servizio	9QcI_6
f:será	X>RDW?
f:session	3CDKNa
f:set	T.NGGa
f:settimane	;BLHVX
f:settl	QE/I<e
f:settle	RGQJ7W
f:settlement	YB=JCQ
f:seul	]:^D=A
f:seule	UG<]@N
f:señor	2B)J;~
f:señora	VDFX2c
f:sgd	EI?NDd
f:shall	U@[_U3
f:shar	5=@H9v
f:share	YC3HAX
f:she	:GUGcL
f:shed	@HeH;O
f:sheet	ZGBJ@[
f:shop	W6aC9H
f:shopp	:AaIDa
f:short	FE<CQ]
f:shot	NEaK@C
f:should	0<QC>m
f:shout	FFCKaR
f:show	H5]@-[
f:shut	LZSF1R
f:si	<T]aCE
f:sich	KHaD?P
f:sichtbar	FLdBJB
f:side	=RTJ_C
f:sie	TPN?CR
f:siempre	"7^8OW
f:sig	N>2F2i
f:sight	JN@NYM
f:sign	0BU@gO
f:signature	DAL>_O
f:signor	=A/H3w
f:signora	=B9J@l
f:signé	RD_H>E
f:sigue	):G31u
f:siguiente	PKaX,@
f:sim	Z?NJDR
f:sin	U<[OHJ
f:since	LRR?MP
f:sincerely	4aBQYK
f:sind	>:JTN]
f:singapore	6BGJbC
f:single	6Df=CQ
f:siniestro	CEaGDF
f:sinon	a=FSML
f:sir	BHQI@Z
f:sister	9I[IUQ
f:sitt	YcFNC:
f:six	5N[VNI
f:size	<FaYAM
f:skip	e;=J<H
f:sleutel	ZFPJg4
f:slip	iFM[+A
f:slot	>F=I[Y
f:small	CK>N8l
f:sms	UA6Z1f
f:smt	DN>ONg
f:snow	;>:LVc
f:social	XC8E]J
f:sociale	>ASE1g
f:society	8E]GVM
f:socio	<;NQ7e
f:sofern	CGdB[+
f:soin	PGP:]J
f:soir	EJGNLb
f:soit	WG@FVS
f:sola	>S-;6p
f:sold	?KaKZB
f:solde	04+Gav
f:solicitor	dMRJK:
f:solidarity	;H<FXa
f:solito	<GRJC]
f:sollecito	>GCNHn
f:sollten	>IAGdH
f:solo	9UWLRL
f:some	PAaJIF
f:somebody	P@UPYA
f:someone	=WT=UN
f:someth	1Ca?@Y
f:somewhere	9XAME]
f:somm	UUVN=F
f:somma	AE@LAk
f:somme	PA<JF]
f:sommer	BH_H=I
f:son	55aAXO
f:sonntag	AK<K?l
f:sono	g2M^%?
f:sonst	?=S^[?
f:sont	aYFa8D
f:soon	?AbO6X
f:sooner	VZQJ9I
f:sorgen	XV_I?C
f:sorry	0JOS@l
f:sort	i=PB*D
f:sostituzione	7EIH]S
f:souhaitez	@DDCPb
f:soup	>G@L7o
f:sous	ZWf@88
f:spare	DJ7MbY
f:spend	6IKKRd
f:spesa	GL:OJi
f:spese	9<-GWe
f:spielzeit	EG@IdG
f:sport	@JNGQ]
f:spring	WD-GZM
f:später	@IMa8U
f:spätesten	/>FBV]
f:sq	[J?MEZ
f:sr	O=HB7b
f:sra	-MLF4i
f:st	q4@C0J
f:staat	WZ+3XI
f:staff	8JLJ=j
f:stage	@KBNdD
f:stair	CK=M4p
f:stall	LWEDp+
f:stamp	bFa@0=
f:stand	Bc@?NS
f:standard	EIlI>=
f:start	B9KWO[
f:stata	5HCJ[_
f:state	7FYD]O
f:statement	?^CLGW
f:station	KJZK9T
f:stato	_I;H;P
f:statt	BJ>@5i
f:statu	'67F6~
f:stay	"B_G2g
f:std	<K?NIl
f:steed	INeFI@
f:steht	IFUBi3
f:steigt	DEQ;aP
f:stellen	L>VA]G
f:stempel	RFfH=<
f:steuer	DM9LHf
f:sticker	OXIE@W
f:still	X8l<C<
f:stilzwijgend	:TXAAL
f:stitch	iIFK:=
f:stop	TbTQ'D
f:stopp	BH6GBp
f:stopt	UDaH?F
f:stor	8DHHBl
f:storage	JMCNFa
f:store	2[5H[c
f:storniert	=FaI2X
f:strand	:I@L_P
f:street	7D0C=w
f:strip	SLGN?X
f:strom	[DcH2=
f:strookje	9KEMMX
f:stroom	^?1<5k
f:studio	D^7G;^
f:su	*eN>PT
f:sua	Dd16VQ
f:subs	LNJM?b
f:subscription	n=*dG8
f:succede	@DeE@C
f:sufficient	Zi7LF2
f:suit	J>SHUR
f:suite	NGP@ZN
f:suivant	V>ZU;G
f:suivante	>WaV>@
f:sul	NpG3,2
f:sulla	>DHQ2d
f:sum	l=bG;1
f:summe	E<:HFl
f:summer	aAYQ4G
f:summon	UO;N>]
f:sun	6A6CT]
f:sunday	a_IB[7
f:suo	9a)R*p
f:supplier	FCNKGa
f:supply	[K;G=]
f:support	HI@aDG
f:sur	*hIKZL
f:sure	WSAN]<
f:surgery	9FYKQQ
f:survey	JKCO@d
f:sus	RA[O8M
f:suspend	a]CNE>
f:suspendue	eIFFHC
f:suya	AL:a=V
f:swap	5<GH7t
f:swimm	KM@H?g
f:switch	8]S]5D
f:sábado	=H6W;i
f:sé	aK?L@S
f:séance	aD@K?R
f:sì	;OhF6K
f:sí	1BXA:Z
f:t	IOHI3a
f:t'embrasse	LNENIa
f:ta	NLZYS@
f:table	2G9B^V
f:tablet	@JBNaD
f:tacitamente	aFIHAD
f:tacite	5^:>Ac
f:tacitement	F?NCCZ
f:tacito	7FTBAW
f:tag	49U6jD
f:tage	2RQFIa
f:tagen	I[6>OZ
f:tags	8_HLd7
f:taille	ZG;MBU
f:take	QH]bH<
f:taken	R>DUHY
f:taking	7L[Za;
f:talk	9FX?.[
f:taller	[D[V1H
f:también	>V@?^L
f:tan	Da<MGT
f:tank	NITJ6Y
f:tanker	=J:K<k
f:tap	SG6GD^
f:taquilla	CL]>GP
f:tard	M9CNP]
f:tardar	/f3C>R
f:tarde	P;UTXC
f:tardi	EY9GaG
f:tarief	8J_D;T
f:tarif	8=]P3O
f:tarifa	>@2L@g
f:tariff	JKnMa+
f:tarjeta	>YIMPV
f:tasa	8Cd^C4
f:tassa	AE<]7a
f:tasso	:H:[3i
f:taux	X[<KEF
f:tax	G6K<Ua
f:taxe	NAKTd5
f:taxpayer	GLJKKa
f:te	=WGa/Z
f:tea	dDGBQ@
f:teacher	HI5JaL
f:team	T:26El
f:tear	+HAI>z
f:tegen	P>@9aV
f:teil	d;6F8G
f:teilbetrag	U:<H@R
f:telefon	II>AcG
f:telefoon	ENGM0a
f:telephone	OFME4a
f:telken	9YGA7_
f:tell	)]XGCV
f:teléfono	PCfXC4
f:temp	<WUL@R
f:tempo	M>;FXY
f:temporada	;G6dWD
f:ten	aRN7JI
f:tenancy	:J<VUa
f:tenant	BBNH8_
f:tenemo	@H]]R5
f:tener	W[>Ki.
f:ter	)eDBVQ
f:term	DX3JVb
f:terme	<>QE7]
f:termijn	UR3X9Y
f:termijnbedrag	=KAMHi
f:termin	X;CARR
f:termina	JRT>^D
f:terminal	LJ=MAi
f:termine	WNX<P@
f:terug	AYN0l9
f:tessera	@A[Aj3
f:test	TGeEZ5
f:tevoren	FUSD;T
f:tevreden	=I<DbN
f:text	385FWq
f:th	LCIT=a
f:thank	V9:IUR
f:that	LCk_N1
f:that's	[DF:FV
f:their	VSVCZ?
f:them	RPqT@.
f:then	mEra6"
f:there	<H?IUd
f:there'll	@J>LDk
f:thereafter	mFT@;+
f:therefore	@J8I@t
f:these	6YU=Pa
f:they	VLKe"M
f:they'll	SN]H<F
f:they're	JIS?WG
f:thing	;Z3XXU
f:think	E4JBfK
f:this	9@MQHf
f:those	a[LF-D
f:three	];@A@[
f:thru	aLCNGI
f:thu	AG9Ij=
f:thui	9@LHeA
f:thursday	WBYC>P
f:ti	0KLU#g
f:ticket	/<Q9_S
f:tien	aYX;M9
f:tiene	@eF:ZG
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5N>EZ
f:till	HRHN&c
f:time	DPCSl?
f:timetable	JNCNHb
f:tin	dLaH99
f:tip	Q93b5[
f:title	aH;MCQ
f:titre	P<1;9h
f:titulaire	>GdJ<R
f:titular	@?<DDl
f:toch	4XI94a
f:today	1YMBOV
f:todo	R>*QR[
f:together	Y[2H:a
f:toi	>HHKEc
f:told	AGIIEa
f:toll	BN=MAo
f:tom	6?^I5V
f:ton	H?WD<Z
f:too	fW[])5
f:tool	=KaIGM
f:top	VQ@E>c
f:torna	:GbY5B
f:torneo	>KDL9l
f:tot	<Z?aDW
f:totaal	"42Fbb
f:totale	@1.J@x
f:touch	BJ;MBj
f:toujour	CJTL@^
f:tour	>HPIh9
f:tous	BH9C6r
f:tout	0BePFM
f:toute	a@U@6T
f:towel	XL8KB]
f:town	XERJ7V
f:traer	a=:Io0
f:traiga	UBFIbE
f:train	J=d@<I
f:transfer	X(.@#g
f:transferable	KLgNK<
f:transferencia	v72BA=
f:transport	;DaJ7H
f:travaux	[F;H=U
f:travel	2DfGGH
f:tre	IA>AX_
f:treasurer	JF3EcH
f:treat	dG5D+a
f:treatment	INaNNB
f:tree	;FAK1y
f:trente	_LYJG@
f:treppenhau	@J<KFh
f:tres	[P&5Qa
f:trial	IM<LXS
f:trimestre	K6S9'a
f:trip	ZHbI9@
f:troi	X8S;ZF
f:trop	EL<ZA]
f:truck	NKCK;a
f:try	RN+@?g
f:très	7TTV4Z
f:trésor	eEAIFA
f:trésorier	6A>JCo
f:trésorière	XJ@JB^
f:ttc	a5J?DN
f:tu	?=[A6a
f:tua	BBEEMb
f:tues	KOHOHa
f:tuesday	R;/E7i
f:tuition	8JJNJk
f:tun	H^??Aa
f:tuo	;F4Y.b
f:turno	6E1a1d
f:tussen	TATA1^
f:tutte	CJ@MUW
f:tutti	-E<]Ie
f:tutto	5SVAQS
f:tv	OJ>J4l
f:twee	HOW?^E
f:tweede	c4@M>J
f:twelve	:I[Ha8
f:twice	.HAK_h
f:two	0AdAYL
f:type	DGfLI?
f:tyre	7IHJ>f
f:técnico	:K^[V@
f:título	9CCJaB
f:uhr	KKS;cA
f:uit	9R[Q"V
f:uiterlijk	7PaB0a
f:ultimo	HC2@=r
f:um	>L]BOK
f:un	BSaQ]:
f:una	YO^F<F
f:unas	HFBLaP
f:unbefristet	FD_;CM
f:unbestimmte	@NDb?N
f:und	P=IK7d
f:under	SPDB=^
f:une	S?b=Y?
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unique	;MZAZG
f:unit	A=aTLM
f:unles	>>lJN;
f:uno	OWTEX?
f:unpaid	pS=G:7
f:uns	]"H,?a
f:unser	j8+3VL
f:unsere	YF3XRF
f:unter	SE=L=c
f:unterricht	VGG[.V
f:unterschrieben	aG:KF]
f:unverändert	WD7E<V
f:updat	3_YMKR
f:update	eDQIA;
f:upload	LKTNa7
f:ups	<J?LbH
f:upto	QM@ON_
f:us	6a^IOH
f:usa	CHjJV5
f:use	b[1@QL
f:used	4:<R8w
f:ust	<AUG>a
f:usted	KXG4WL
f:usual	UDTJ=S
f:uur	F+>4gJ
f:uw	fMCE<M
f:v	Q6VBZE
f:va	@dXIT<
f:vacacion	@_6D6X
f:vacanc	BV@M?_
f:vaccination	AHZLn1
f:vacuna	XH>M9b
f:valable	CFNJBf
f:vale	+;VNdH
f:valid	S>??Ec
f:validità	>JDI[R
f:valido	5B2ASl
f:valor	@9ZH:W
f:valt	G<EBX]
f:valu	_NEL;V
f:value	Z@[E7C
f:valuta	IJHNKa
f:valve	NE4F=a
f:vamo	C@VJDT
f:van	8MOJEa
f:vanaf	7JKc7^
f:vanno	QAaHDG
f:vans	BN<[<a
f:vanzelf	P7c>>M
f:variable	BJnKB6
f:vas	>ZaG>H
f:vast	5U^XW3
f:vaste	WBUX8H
f:vat	-6aC?N
f:vecchio	AL9CaK
f:vece	B=GG@f
f:veel	6@3XZZ
f:vehicl	>N_NHH
f:vehicle	4[k@;;
f:vehículo	ROaB;H
f:ven	CH=M>k
f:vence	B@XK:W
f:vencimento	N@HOOZ
f:vencimiento	h=OC0E
f:venerdì	:CTVTN
f:venir	OF;G^K
f:verbale	TYAI?O
f:verband	ACaF?C
f:verbrauch	;I6Q?s
f:verbruik	9A:J>t
f:verbruikt	JL<JGf
f:verde	T@9@aH
f:verder	OZQD9L
f:verfällt	==JNNg
f:vergo	=ATMKb
f:vergunn	BGhJI<
f:verleng	><J?:a
f:verlengd	KM[<RI
f:verlengen	9Am@S8
f:verlof	<GaNGE
f:verloopt	AGBN?j
f:verlängern	@DeD]+
f:verlängert	@IUQ3V
f:verlängerung	4>Q_4U
f:vermeld	h?ILK9
f:vero	NY]@:E
f:vers	[NXD>B
f:versamento	de@D92
f:versare	9ABL@o
f:versata	DH^L>Q
f:versato	VJ4?]L
f:verschuldigd	@B?KIk
f:versement	b-2U?I
f:verser	JA7E2l
f:version	TA?F@c
f:verstreicht	iJCGG8
f:versé	09cR>J
f:vertrag	U@OU1S
f:vertragsende	?R8D9k
f:vervaldag	7=VLBj
f:vervaldatum	GJGMEc
f:vervallen	6CZF@a
f:vervalt	/=VD:i
f:verwachten	AMNOMb
f:verwarnungsgeld	JNJOFc
f:very	<EcUEP
f:verzeker	P@9]WM
f:verzekeraar	>BYIEZ
f:verzekerd	^L@T<R
f:vet	DDaKIG
f:veuillez	K<TIQS
f:veux	?C7E=p
f:vez	VDlJF)
f:vi	9H5A<r
f:via	_I@@VD
f:viel	8E:F:p
f:vielen	H<DHIe
f:viene	:I5Y<k
f:vier	8Fa;9P
f:vigencia	DIHMDd
f:vigente	]U2YKF
f:vindt	CK@KBe
f:virement	f?<@NH
f:visa	LL^O0I
f:visible	@JZNFR
f:visit	87UDRa
f:visita	>MP<9g
f:visitor	9DYLBN
f:vite	=TW>7[
f:voce	QFWK?S
f:void	8UaG<a
f:voir	AKTZ>Q
f:voldaan	"ThEbQ
f:voldoen	49IMLt
f:volgende	NO[G=N
f:volgt	[IYLY=
f:volta	]R6G6X
f:vom	8X*YO[
f:voor	@J_MAU
f:vooraf	^@aLD@
f:voortgezet	KLfKJ<
f:voorwaarden	BF?Y=c
f:vor	QR[:KE
f:voraussichtlich	=MEM9l
f:vorauszahlungen	BY=KDa
f:vorher	P<hM[6
f:vorliegen	MJDJHa
f:vorstand	WJL>NP
f:vos	=aIH<]
f:vote	[JGM_:
f:votre	:iL1RR
f:voucher	kDVLG5
f:voulez	F7]E@O
f:vous	FOgIU;
f:vragen	[J=J=Q
f:vriendelijke	@aBU9Y
f:vrijdag	CL8Y9a
f:vto	V@7IFW
f:vuelta	;C<]=d
f:vuole	9faAa%
f:véhicule	9Y7CbE
f:vóór	AJ;3Tb
f:w	QGXE6W
f:wage	^G;C<T
f:wait	U;aD+O
f:waiv	LH=G?e
f:walk	7AUD^K
f:wall	^B8HCO
f:want	>Ua;7W
f:warden	HMiMK7
f:warm	VI/aj1
f:warrant	fK;KEB
f:was	"MKA9~
f:wash	=JCK9o
f:wasser	AHbId4
f:water	JD0I-}
f:way	JSYG7T
f:we'd	:@U>Oa
f:we'll	DHCZ<e
f:we're	RS@?BX
f:we've	I=4AdW
f:web	XXUXB=
f:website	p8V:@;
f:wed	BD;K7s
f:wednesday	>LEMPa
f:week	9>VLNZ
f:weekday	SaAM?L
f:weekend	S>W=3Z
f:weekly	EL=NcD
f:weg	@Ml42G
f:wegen	?GO]=W
f:weil	?ETD^E
f:weiter	02cd>9
f:weitere	mH+T8^
f:weiteren	gRA?G9
f:weken	]@c@J@
f:wel	U>>R9a
f:welcome	<VTE3c
f:weld	RNGO?V
f:well	E2CCRg
f:wenn	O>TFPQ
f:went	3J<[Ap
f:wer	g7CJk/
f:werden	OYC57a
f:were	BB?DU_
f:werkdagen	aGaE;<
f:werkstatt	fF[D?1
f:wet	VISF=R
f:weten	8PY9QM
f:what's	aa=E>I
f:whatever	MEl>8@
f:whatsapp	b>SG?B
f:when	V3BEWT
f:whenever	<M=ACl
f:where	0?IY7c
f:whether	MHTKb>
f:which	:OhTHC
f:while	G@e@DH
f:white	6KDBfH
f:who	^?KW(U
f:whole	UEBeIE
f:whom	AG;MCj
f:whose	JG@JaJ
f:why	6[SG:O
f:widerspruch	f@:>?D
f:wie	-UDW]Q
f:wieder	C8cOPC
f:wij	F_CI=W
f:wil	a7]@5@
f:will	aCQ?HN
f:willen	=?:HDn
f:wilt	=3TRQS
f:window	2><F5x
f:windscreen	EJcLG@
f:winter	UGIS6W
f:wir	PJcO[5
f:wird	'^J?aV
f:wish	P<LXWJ
f:withdraw	Z?RHFM
f:withdrawal	=J>[]Q
f:withdrawn	<MJMMh
f:within	C>TN<b
f:without	YKe6a3
f:wo	EJ=I_H
f:wochen	;5WODY
f:wollen	RCVJ=R
f:won't	CHX3BX
f:worden	::]?ZJ
f:wordt	GFXC>Y
f:work	+MPJVc
f:world	JL6MAl
f:worldwide	=LXMEN
f:worth	?IXI8Y
f:would	UKb>V<
f:writ	1[SDLT
f:write	aF=CQO
f:written	6GOHZ[
f:wrong	D>DF7i
f:wunsch	9IIF9c
f:wurde	S@T;2U
f:x	I>3ERd
f:xx	YA@B[L
f:xxx	^E@JZB
f:xxxx	Y=DKFQ
f:y	QE?PSR
f:ya	gP6a8F
f:yard	aE8WTC
f:year	3LH_D_
f:year's	Y3eA>E
f:yearly	GLBMGe
f:yes	L9T?aG
f:yet	DIKJAa
f:yo	=ADFaL
f:you	:KRFLe
f:you'd	)UfLa?
f:you'll	)5hSZF
f:you're	]AIb5J
f:you've	4;RT/b
f:yourself	R;@LYT
f:zaal	@E4[ZH
f:zahlbar	W;WG9R
f:zahlen	INC=Q[
f:zahlschein	b7?G>S
f:zahlt	ZL@?e:
f:zahlung	Q5RA0Z
f:zahlungsart	GaGMD9
f:ze	EAZ>MM
f:zeg	?CNBB_
f:zeggen	EEdKKC
f:zegt	Da@KCV
f:zeit	.GDaaT
f:zelf	M[H;JM
f:zero	aG@I5O
f:zes	X@AZ,Z
f:zet	_B8?XG
f:zetten	ZGH]9B
f:zich	GEbKGL
f:ziehen	_]UDG4
f:ziekenfond	8B8J9t
f:zijn	3KNTcD
f:zin	DfXLD6
f:zinsen	5?ha=D
f:zit	O>DbZ5
f:zo	DEa<9^
f:zoal	L;9OCe
f:zoekt	PJLM7h
f:zolang	EDHNFd
f:zondag	TGbH]8
f:zonder	W@]LY7
f:zone	6AiIQ<
f:zorgt	cQWKN-
f:zu	WaHDN@
f:zur	9RFGW[
f:zurück	aA.H7_
f:zusätzlich	>MA^BY
f:zutritt	9aDIG]
f:zwei	/>UBWU
f:zweite	HGMI>a
f:zwischen	AaFI?Y
f:zwolle	7EKG>c
f:zł	^9@B6G
f:{x}	IMCFIp
f:¤	SMNECa
f:ª	MUUD:K
f:º	TY5@%V
f:ändert	WC6YZ>
f:ça	9SKa*S
f:è	?JKSC_
f:électricité	MLDONb
f:étant	mFSH=7
f:été	H=PBNV
f:één	XMWB;K
f:êtes	9NXa>E
f:última	PB;DZP
f:último	]2aE=E
f:über	DU3SFg
f:übertragbar	<@h<A>
f:überweisen	]U9>SB
f:überweisung	l&?E:B
f:überwiesen	[K9HDY
f:übrigen	KYQ^b.
ff:! !	PB_;a;
ff:# !	3ASD>j
ff:# #	fa2ADM
ff:# %	aEZ>7K
ff:# .	IPP>JX
ff:# :	HH3@t>
ff:# ;	aLLOIA
ff:# a	<:GWJe
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O<_JOE
ff:# am	a>"Zi?
ff:# an	gB=EIM
ff:# and	HP=BgJ
ff:# anni	W?8FAf
ff:# ans	aVDFY:
ff:# appli	iMCNF>
ff:# auto	GD6LbE
ff:# años	3>N=Ra
ff:# b	X<XH@Q
ff:# bar	:EUMj5
ff:# betaald	<KRNYN
ff:# bezahlt	<KSMLY
ff:# bis	CNcYK;
ff:# by	O?FLNZ
ff:# c	V7aC2K
ff:# cash	DK:NcE
ff:# cent	JAfH?<
ff:# charg	FGbMHA
ff:# clos	eI<LCM
ff:# cm	CGDI8m
ff:# come	BH4g:N
ff:# con	ZI<KCR
ff:# cr	EKMOKb
ff:# d	]L?JAN
ff:# da	:MNONg
ff:# dagen	2TY?BR
ff:# day	?IAM:l
ff:# days	(Tg^6O
ff:# de	TY[a79
ff:# del	YN@F<W
ff:# deposit	0G4LT^
ff:# di	<F?K]N
ff:# do	q;6KI/
ff:# du	@[6_>T
ff:# due	eHZL=;
ff:# días	/*_P[I
ff:# e	a*I;OQ
ff:# each	b@DN9J
ff:# en	^@H?3Q
ff:# entro	dDHMBJ
ff:# er	KTaI=H
ff:# eur	O5M;9_
ff:# euro	L?STJQ
ff:# f	ZF;JaE
ff:# fee	bHTLD?
ff:# first	CH>MS_
ff:# for	C7NZaA
ff:# from	FC=I@l
ff:# ft	ALKODh
ff:# g	@BMKD[
ff:# gb	=Qn><>
ff:# giorni	G[_U:A
ff:# go	aLFOLD
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IVf
ff:# heur	aA<IXE
ff:# hora	5[<D)c
ff:# hour	ZEWIS?
ff:# hrs	8F8KBv
ff:# if	SI1I:i
ff:# il	;K@[:a
ff:# in	&<Ta&^
ff:# instead	ENj?E:
ff:# is	g5OEa=
ff:# iva	=@XF[G
ff:# jaar	A>.9Nv
ff:# jahr	IKAaEI
ff:# jahre	LIFG8g
ff:# jour	-SSRXN
ff:# k	?E7K?q
ff:# katja	BIHNk6
ff:# kg	.8dBNK
ff:# kl	KIDMGa
ff:# km	/8NAhA
ff:# kr	n/(;);
ff:# ksh	eF?MI?
ff:# kwh	FU"I:}
ff:# kč	a8:?1I
ff:# l	QAFI7a
ff:# le	;BPI@f
ff:# left	7I9CBr
ff:# m	Q<aC"Y
ff:# maanden	<?RB7X
ff:# mese	U3ZQ'D
ff:# mesi	A3Ba*e
ff:# mg	IJBLCg
ff:# mile	8EQKKV
ff:# min	=KDK=o
ff:# minut	<G:KXS
ff:# ml	CKDMHg
ff:# mm	PEBH@X
ff:# mois	68DZ:_
ff:# monate	3KKW4a
ff:# month	-[L6O]
ff:# more	e>fLD3
ff:# must	eI?Y9D
ff:# nd	YU@J<J
ff:# night	@D6AXa
ff:# no	=;UG>W
ff:# noch	EJ@L<p
ff:# nr	DK<LWT
ff:# of	e?HF8L
ff:# oltre	_K?ISF
ff:# on	cSLUV7
ff:# open	SH<LaK
ff:# or	5>IH1l
ff:# ore	ED[@GP
ff:# over	;KAIIk
ff:# p	B8[BKL
ff:# paar	GIGNHa
ff:# paid	-GfKTL
ff:# parte	?Z?MDW
ff:# payment	aDBJLJ
ff:# people	LOMOBa
ff:# per	G=hT0C
ff:# plus	8IgACH
ff:# pm	0DCGX^
ff:# r	5AUJ?[
ff:# rate	BJENKf
ff:# receiv	=FEK][
ff:# ref	eI@IH@
ff:# se	^E;LII
ff:# si	@UA[XE
ff:# so	UJ[K;F
ff:# st	l7MJF?
ff:# std	<K?NIl
ff:# steht	FLFKaC
ff:# t	?D9K@q
ff:# tage	3RKG4k
ff:# tagen	I[8>OY
ff:# tax	ENBOBi
ff:# te	7a;KHa
ff:# th	LCIT=a
ff:# the	UJeKZ/
ff:# this	<KMKUc
ff:# to	YTM=BP
ff:# tot	_U?D2P
ff:# total	=H@L>t
ff:# u	0?RAXR
ff:# uhr	NKU<e=
ff:# uur	G*A5hH
ff:# van	@C7Z:g
ff:# vat	7AjHH7
ff:# visit	;F_MJK
ff:# vom	JJGAJe
ff:# week	8IXKTQ
ff:# weken	]N]NN;
ff:# which	6[Ea6T
ff:# will	.YMIMS
ff:# with	6]PK7a
ff:# wochen	FLpCA2
ff:# work	?COICd
ff:# x	B@CHHf
ff:# xxx	:KGNIm
ff:# y	3<^ZAM
ff:# year	@LS=QU
ff:# zahlbar	FI=MBm
ff:# zł	^9@B6G
ff:# {x}	^oaCO'
ff:# ¤	WTIC;Z
ff:# ª	OWRE<I
ff:# º	T[<B-N
ff:# à	;I>HTa
ff:% #	&MEB5r
ff:% .	DMg>;L
ff:% and	YKbMI9
ff:% by	dMLON=
ff:% fino	EJDK<j
ff:% of	eFWL@;
ff:% off	qAEK68
ff:% p	bC8KDK
ff:% per	aK;IJG
ff:% ¤	:J5MKt
ff:% à	aH1MJZ
ff:. #	R:VH9W
ff:. gracia	c@>G@N
ff:. no	8F@LKk
ff:. van	@L?MGj
ff:. ¤	K@_a+K
ff:: #	AMVGcD
ff:: a	QF<G]W
ff:: dal	AA@L?k
ff:: de	X<%a(_
ff:: die	?X7E]P
ff:: dr	EI<M=n
ff:: du	?D_LDI
ff:: el	Hb@U4O
ff:: hasta	::A^:a
ff:: il	aY9A<;
ff:: ja	BFTK>P
ff:: la	N5aB9S
ff:: le	:aT]A8
ff:: m	GHAK?g
ff:: mise	HKIOMa
ff:: mme	FMJNKb
ff:: mrs	AKHNHg
ff:: n	FHeGH>
ff:: nil	2BKNMq
ff:: no	Y8jG>?
ff:: non	@>cE[>
ff:: none	=E>MGl
ff:: nous	IGaA:I
ff:: on	ID=CBm
ff:: oui	8aAK^C
ff:: paid	cHBL;J
ff:: please	6LC?V[
ff:: r	=TFF>^
ff:: remplacement	MNINAb
ff:: rosa	FH<MIg
ff:: rose	3LHNNx
ff:: rs	>J]KGQ
ff:: s	VI=C>^
ff:: se	>U]KAH
ff:: t	RbEN>@
ff:: the	^BNE5G
ff:: uw	6>WUBZ
ff:: votre	BH<LXa
ff:: wenn	BKaWBB
ff:: yes	bGQJHL
ff:: you	SB:K_F
ff:: your	HK<MUY
ff:: {x}	TR,GK^
ff:: ¤	SUhBM5
ff:: à	_8QGEG
ff:; de	9=MF3m
ff:; it	@KSLIa
ff:; la	ICQ=ST
ff:; the	bM:M^N
ff:a #	LR]Q%P
ff:a .	a5]A6D
ff:a :	EI>K7o
ff:a bill	<=aI9Z
ff:a c	7C?LHk
ff:a carico	B=ALAm
ff:a check	7AUGj4
ff:a copy	QVMG8S
ff:a day	.?QC[O
ff:a fee	RN_O]9
ff:a free	NL7I7i
ff:a further	CMbZE<
ff:a head	;LEL=k
ff:a kettle	BMYL9V
ff:a la	X2dFK>
ff:a las	-c[A^7
ff:a late	cIGMHA
ff:a look	@LiH;?
ff:a los	SF8a?S
ff:a m	DIcKZ<
ff:a member	[JHZ2S
ff:a metà	<D9a>T
ff:a month	ODYV1M
ff:a más	.j1A>O
ff:a mí	g;9HFK
ff:a new	+6sHDA
ff:a nuestro	dSGKB=
ff:a pagar	:AJNLk
ff:a partir	a2dTW/
ff:a payment	GX6MZR
ff:a penalty	dKK[:3
ff:a prepayment	ZL<K:_
ff:a quarter	E@QAF^
ff:a questa	DH>L8m
ff:a quiet	kJCKA8
ff:a second	eI?NHX
ff:a ser	GLkFB7
ff:a short	?MNJSW
ff:a su	5BV9K_
ff:a sunday	Xb?KD6
ff:a suo	S[;I?G
ff:a table	>JDJaC
ff:a tempo	FLAKJb
ff:a thing	<=OJFe
ff:a time	SI?JUV
ff:a tu	[KXB?D
ff:a un	:EGDLf
ff:a versare	EJEMFb
ff:a very	@K=Z@a
ff:a wait	5JbHAO
ff:a warrant	fK;KEB
ff:a week	2C;H:v
ff:a year	3BDb2_
ff:a {x}	5=:G=u
ff:a ¤	USPZU>
ff:a été	PD0HWZ
ff:aan de	SH.>fH
ff:aan vast	8HIYa@
ff:aanslagnummer #	FKHNId
ff:ab #	?NCFP]
ff:ab .	J9IaaP
ff:ab dem	MHaMEB
ff:ab {x}	Y=S;BR
ff:abgebucht .	0j7FDG
ff:ablauf :	DGFM;k
ff:ablauf {x}	FICL0v
ff:able to	bIVA8I
ff:ablesung der	FIBKFd
ff:abone dicha	FIIMLa
ff:abonnement #	IEELLg
ff:abono saldo	FLAILd
ff:about it	OY@LDS
ff:about the	0M=EHw
ff:about your	?VEHPY
ff:about {x}	;J7L<s
ff:about ¤	CHmLL5
ff:abre el	eJALF@
ff:account #	aWFHD>
ff:account .	6aRF>[
ff:account by	;^FOCS
ff:account for	hCMNM:
ff:account is	.A5L?|
ff:account no	@LJONe
ff:account on	4aMI<a
ff:achter de	DAKB=c
ff:addebito diretto	La0<@Q
ff:addebito in	?[[DCQ
ff:addebito sdd	?ZTJJN
ff:added .	aOKNMB
ff:af .	Cal:9<
ff:af op	=;7BKi
ff:after #	C]4;Ca
ff:after .	fBLHS;
ff:after due	gNNNL:
ff:after easter	PZdJC1
ff:after that	V>bcQ)
ff:after the	SG@]7V
ff:after {x}	Y>E@2]
ff:afterward .	QM=MAa
ff:again .	W@[E-N
ff:again before	=_eNF4
ff:again by	4?DMIn
ff:agréer monsieur	RLYB[?
ff:ah y	AJQS]@
ff:ahead .	;EUI;f
ff:al banco	5aZZ86
ff:al día	2BH?aM
ff:al mes	ELdXD5
ff:al mese	1QGTST
ff:al {x}	:SKPQW
ff:all .	aLWA[:
ff:all at	_G<D9O
ff:all day	ELHK;i
ff:all of	^H;I7X
ff:all paid	=MAMAi
ff:all the	WG1X4Z
ff:alla scadenza	>^aMG>
ff:alle #	C7NDI_
ff:allo sportello	PZ^KF8
ff:allzeit gute	EKI@>f
ff:already paid	kIGNH>
ff:als u	X@RB4]
ff:also bis	EIGL>m
ff:altri #	BIAbKK
ff:altro .	CC?HCe
ff:altro anno	GH[V>G
ff:alway .	LMWI@Q
ff:am #	DY<LAc
ff:am .	NI<]ZB
ff:am :	FMGM?m
ff:am on	BEGNEf
ff:am {x}	Z8]HPA
ff:amende forfaitaire	aMINGG
ff:amount :	@DLKE^
ff:amount due	a=KDSI
ff:amount paid	eKYOM<
ff:amount ¤	:W*H1k
ff:an #	EHFF:i
ff:an .	XHW[Q>
ff:an account	ZA_KF=
ff:an den	BJ;KVS
ff:an der	;?_F[<
ff:an die	b@TP4A
ff:an extra	;H[MER
ff:an hour	;L;K;q
ff:an offence	>MXLa=
ff:and #	Y?4Cj9
ff:and a	_EOTR=
ff:and all	[K9MIa
ff:and bring	9K^L8V
ff:and cost	aO<FRI
ff:and get	?JCM@g
ff:and have	_NYJ9E
ff:and i'll	QK=LH]
ff:and includ	NW8K<_
ff:and is	VH8IXU
ff:and it	?HZE2a
ff:and it's	PGba>3
ff:and jab	FOIOMa
ff:and mail	aLONBP
ff:and may	aEL_D9
ff:and noth	9K7JFs
ff:and pay	<FWJ>^
ff:and return	TB6I7^
ff:and send	OFcNEE
ff:and the	W<JHEY
ff:and then	F]?D]G
ff:and there's	BH?a=]
ff:and we	aMFAZG
ff:and we'll	XMLX0Q
ff:and will	0WRF3f
ff:and you	VP]5+S
ff:and you'd	>MTVAN
ff:and you'll	@HRDXJ
ff:and your	B>]FZC
ff:and {x}	MU2I:g
ff:and ¤	bL9d?;
ff:anni .	@Je=UB
ff:anno .	8DURWH
ff:annual #	tCNON-
ff:année .	GCaGDG
ff:another year	:NSR;S
ff:another ¤	iNOOO7
ff:ans .	=F<IPb
ff:ante .	>Ad=WD
ff:ante de	a2FBYH
ff:ante del	Z=9PXQ
ff:anterior ¤	@JHNMg
ff:antrag auf	KKbMGB
ff:any more	GL8LIl
ff:any time	H^?UMP
ff:anyth .	4A1I?|
ff:app .	>S?FXV
ff:app or	5ATLJk
ff:appli for	BN>OFg
ff:apply .	9K8_Ua
ff:apply for	LH>F6g
ff:aprè .	KCHMKe
ff:aprè la	Z[cCG2
ff:aprè on	bI<D?N
ff:are .	]D8E;g
ff:are clos	QMbBX6
ff:are free	3HPG4f
ff:are no	9GJIFk
ff:are not	aaL@M>
ff:are request	SYSMZ=
ff:are still	7HUKDc
ff:are to	>MANaG
ff:around {x}	4JYLB_
ff:arriv {x}	BLCMAj
ff:art .	)2KTSY
ff:article #	GKHMJb
ff:artikel #	==EUUY
ff:as a	0F3YUb
ff:as agre	BN>ONg
ff:as before	IN1MKp
ff:as it	>M@L_T
ff:as reference	hIHNG;
ff:as the	^ANV:H
ff:as usual	SH<LAa
ff:as we	BOdMAD
ff:as well	T?=K9f
ff:as you	TA8CMh
ff:ask for	R<;BYQ
ff:ask us	?[;LEY
ff:asked for	FG:KaX
ff:asunto :	BA:K:t
ff:así que	a@]JFD
ff:at #	MM:MfD
ff:at a	O@NI@Z
ff:at any	MaLTBH
ff:at home	AH8KUY
ff:at no	aNYMA@
ff:at noon	=LcN@I
ff:at once	SG9HZP
ff:at your	^=RC1M
ff:at {x}	[K=LEO
ff:at ¤	X@4ARb
ff:attach .	_>>MIH
ff:au delà	fFaQ57
ff:au guichet	KDaLHC
ff:au lieu	BMPJ?]
ff:au moin	HHaKe3
ff:au même	EKQZ;U
ff:au plus	O9F;Ic
ff:au {x}	G^B<6a
ff:aucune démarche	6UBKHd
ff:auf #	=gWBU<
ff:auf das	a?GMJM
ff:auf den	EDOD5a
ff:auf der	WSaIC@
ff:auf ihr	9D_NJT
ff:auf unbestimmte	@NDb?N
ff:auf unser	h>BKB@
ff:auf verlängerung	MOaNIB
ff:aura lieu	[CXJ=H
ff:aus .	@5F<3k
ff:aus dem	BKLOKc
ff:aus der	H?=ICc
ff:australia day	KNBOEc
ff:auto renew	=C[F=M
ff:automatically .	]=cII9
ff:automatico .	=_]I]6
ff:automatique #	LJ1KKo
ff:automatische incasso	>l8HEA
ff:autre avis	kHDCH8
ff:aux même	GMGFBa
ff:avant le	<Z2AbR
ff:avec le	e8_IV6
ff:avec nos	<G<FZ]
ff:avec un	?MVZEJ
ff:avez choisi	SO;LLP
ff:año .	=@;g4R
ff:años .	4AV7[N
ff:b #	IaHD7R
ff:b .	B2YQ-a
ff:back .	X>bZ1=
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
ff:balance #	J>HKF_
ff:balance :	:E5NNq
ff:balance nil	9DHNEh
ff:balance of	iG=MEA
ff:balance on	5FHJaL
ff:balance ¤	I=4KAh
ff:banco .	_JVEX:
ff:banco el	=?DLLl
ff:bank .	eHVH<<
ff:bank account	MV:LC^
ff:bank by	EMLOMb
ff:bank holiday	BaEMb<
ff:bank transfer	[9LKFN
ff:bar erhalten	4G?MEp
ff:base #	@K9MEq
ff:basic #	9JINNf
ff:be #	j8;I>G
ff:be able	aIOA9Q
ff:be at	ZL?LBY
ff:be back	LKVH.a
ff:be carri	ELXKZ;
ff:be collect	DXTM8X
ff:be credit	6L>OCr
ff:be given	7McJBM
ff:be held	_M?M;K
ff:be in	ID4UfH
ff:be issu	Oa<NEG
ff:be lodg	^JUL@J
ff:be made	1;[LFe
ff:be off	ANAZ9c
ff:be offer	WNcM@>
ff:be on	6INHbH
ff:be paid	c>NIb6
ff:be put	aLSMWA
ff:be refund	BL<a;a
ff:be renew	AT^A]<
ff:be seen	;JMJaJ
ff:be sent	aaCM:J
ff:be serv	TN@MTN
ff:be taken	aGMIIF
ff:be there	BH;KZO
ff:be used	BJ>NEk
ff:be with	)C=M5~
ff:beantragen sie	IMaLY?
ff:beantragt werden	>_^LL:
ff:because of	AEDMEg
ff:because the	;Lb^H>
ff:because you	<;[FHP
ff:bedrag :	7L8J[Q
ff:bedrag ¤	S;@D6Y
ff:been paid	YM6MG^
ff:before .	U>BH9a
ff:before departure	;E>M^L
ff:before that	PHzJ>%
ff:before then	UAZ@2M
ff:before we	8CRL:f
ff:before you	OG:EOZ
ff:before {x}	EX4E<i
ff:begin on	KMQK?U
ff:begin {x}	q@6IGG
ff:begleichen sie	9GIN1q
ff:beglichen .	8HDMLl
ff:behind .	aaFMJ@
ff:behind the	NH<HYQ
ff:bei der	U>7=[Y
ff:bei uns	G<N<=b
ff:bei zahlung	aJGNJG
ff:beitrag #	aAQB7K
ff:bellen .	j?QJK9
ff:benefit ¤	BK=NKk
ff:bent u	b:KE^;
ff:besoin de	BFUW:_
ff:beste meneer	<E?LEl
ff:besten dank	>KHOJf
ff:betaal je	6EO_;J
ff:betaald .	UJ6CYO
ff:betaalt u	F6:?^a
ff:betaalwijze automatische	7iBMN<
ff:betalen .	S?=H7k
ff:betalen :	a?>MKP
ff:betalen ¤	?DJNFm
ff:betrag #	E=BHFc
ff:betrag :	@GAMBh
ff:betrag eur	r@JMJ/
ff:betrag von	>_BMLN
ff:betreft :	@@4J?y
ff:beträgt #	DMa@SI
ff:between #	5E9HgC
ff:between {x}	<^ELEY
ff:bezahlt {x}	>GaLEa
ff:bezwaar maken	e=GJ@M
ff:bien à	N@-=V_
ff:bij .	hL;A:E
ff:bij de	[8V7d:
ff:bij ons	a:6H<Z
ff:bij u	AD8J<m
ff:bill .	X28FIX
ff:bill for	HMCMJd
ff:bill to	9a=I@X
ff:bill will	9K]ONV
ff:bill ¤	fZ8HF<
ff:binnen de	FJ?MaG
ff:bins will	dL=NDF
ff:bis #	AMUX[@
ff:bis :	BD3HDo
ff:bis dahin	i=PK?=
ff:bis spätesten	NNFOJa
ff:bis zum	JL5]"f
ff:bis {x}	<HI9aZ
ff:bitte bis	M48D[Y
ff:bitte denken	<MGOAi
ff:bitte die	EY:IZL
ff:bitte nicht	7i7I?O
ff:bitte zahlen	d68K7J
ff:bitte überweisen	i>6FY<
ff:blanket and	FOIOMa
ff:bleibt die	V_JJJ<
ff:blijft het	PI:UOW
ff:bloccato fino	EFkJa:
ff:bollettino allegato	e@EJCG
ff:bon pour	XI[J]7
ff:book .	?G>JaQ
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
ff:bring this	D>JCYN
ff:bring your	G8_FSM
ff:bringen sie	GNYN=T
ff:british gas	faOJH1
ff:brut #	LMBOMc
ff:brutto #	KLDMLa
ff:buchen wir	5=TAGe
ff:buiten .	@D:IVW
ff:bulletin qr	h@@JH;
ff:buon anno	FJBDbG
ff:bus .	?MFDcE
ff:but the	>JWNa<
ff:by #	:@6IiT
ff:by a	OLc@Y9
ff:by card	d5@HER
ff:by cheque	bFWLD@
ff:by direct	P,7JHo
ff:by email	=LLOKd
ff:by friday	fM_NF5
ff:by giving	JNdML>
ff:by itself	:9SE=W
ff:by our	>JZNI_
ff:by phone	R>UG9W
ff:by post	fKDMCA
ff:by the	>PXDKW
ff:by then	vBb?="
ff:by you	Z@BN;a
ff:by your	6iAMDB
ff:by {x}	KO9FMd
ff:c #	;_VC1K
ff:c .	;aP@5R
ff:c c	Lc;EGI
ff:c ¤	FN@OIe
ff:c'est #	IJ]N]<
ff:caduca :	EKCNBk
ff:call .	HEYL<T
ff:call to	UB,K]O
ff:call us	^VSER=
ff:can be	/ac9RL
ff:can do	CEaIAO
ff:can keep	9IAOLh
ff:can pay	lCDN=>
ff:can renew	=KJNh3
ff:can take	YWCC:]
ff:can you	S><M8a
ff:can't be	2DXYa5
ff:can't come	:F9Kj=
ff:can't do	VEZJ<R
ff:can't make	>I7MIf
ff:can't manage	^D@NHN
ff:can't renew	NKdHM>
ff:cancel .	?gPST0
ff:cancel by	A_EFe8
ff:cancel with	NKAJMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AIA
ff:cancell on	9?FNKi
ff:cannot be	AJ_KW?
ff:canone #	?DWUCP
ff:card .	a5L?8R
ff:card :	eWDHC6
ff:card and	L@_E7M
ff:card ending	D;N[ZH
ff:card on	47XF7k
ff:card or	e=aJ98
ff:card you	=]8E;l
ff:cargará en	=E=IKk
ff:cargo a	:ZTBEX
ff:cargo abono	FLAILd
ff:carnevale :	TJJKa<
ff:carri forward	9EMMJi
ff:carri on	_;D6G]
ff:carri over	:GOJXU
ff:carry on	E@VZ<N
ff:carta .	CCDX?a
ff:carte .	?RaIGE
ff:carte le	FGL^<P
ff:cas de	ZMO?4U
ff:case .	ML?NKc
ff:cash .	bGC;QI
ff:cash in	TXZKG?
ff:cash or	^>:JOO
ff:caso di	XZBDX=
ff:ce délai	QAQUY6
ff:ce jour	BHA[>[
ff:ce montant	<VCMHW
ff:cent .	>JQLBa
ff:certificate is	;JPJXQ
ff:certify that	DI;KBo
ff:cette date	KBU]3G
ff:chang .	DJaKIH
ff:change .	Y<EM>W
ff:change the	6LNOGi
ff:chaque mois	BXU_G:
ff:charg #	[K>MCP
ff:charg .	G@JI@b
ff:charg on	EGANLd
ff:charg {x}	IKdNN<
ff:charg ¤	NHFKAa
ff:charge #	0_K<3X
ff:charge .	,8P@]W
ff:charge and	cDSa=>
ff:charge for	OH?LIe
ff:charge of	^JDK<R
ff:charge rise	fMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	48KR9b
ff:che il	;GCBeL
ff:che si	EKPL5e
ff:check #	7FILHk
ff:check .	fECH;J
ff:check in	CI?Me<
ff:check up	HG=KaE
ff:chequ to	pGJMC1
ff:chez vous	NI=W>a
ff:chf #	5K]N8X
ff:chi non	aaaCU'
ff:choisi le	fL8JJA
ff:choose a	LMgMM9
ff:chèque à	eHDJa3
ff:chère cliente	IHELHa
ff:chère madame	FKINLc
ff:ci joint	@EcKJR
ff:ci scusiamo	9HQK<j
ff:clas :	cG<L@E
ff:clear .	gJ?L=K
ff:clear fund	<J=NUd
ff:client #	GKCIIe
ff:client :	?LKNJf
ff:cliente #	<b8KDK
ff:cliente :	9:ZFBX
ff:clos #	<GAL7o
ff:clos .	AKBMIg
ff:clos balance	GMBMHe
ff:clos for	QG:J8a
ff:clos on	QGAJh7
ff:clos {x}	o3ZFM2
ff:co #	9CcMJB
ff:code #	eHAKA@
ff:code de	@aJTFL
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>I@FKg
ff:come back	:HWFXG
ff:come da	bDUK=>
ff:come in	[NOMh1
ff:come off	RAOg;=
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	@E996n
ff:come sempre	D@8F<n
ff:come to	VY?I6U
ff:como muy	@AdEGI
ff:compte .	?REJ;a
ff:compte de	aBCMZ>
ff:con #	SIZS6H
ff:con bonifico	bCINL@
ff:con cargo	5fRHIP
ff:con el	I5iODF
ff:con este	gAGKJ;
ff:con i	RF9FdA
ff:con il	X5CEYU
ff:con la	B_ZKS?
ff:con las	KJDMbE
ff:con los	]IPF?I
ff:con normalidad	KMCLGd
ff:con nosotro	WJ2aJW
ff:con tarjeta	EK&D8l
ff:con un	6Ba?SH
ff:concepto cargo	FLAILd
ff:concerne :	IJENKd
ff:confirm that	FL@LJb
ff:conformément à	[[>EJN
ff:consommation #	?IHNKh
ff:consumo #	HL>MId
ff:consumption #	INHOId
ff:copy of	:aNLCS
ff:cordiali saluti	8@U]ZD
ff:corte a	pFKMN1
ff:cosa succede	@DeE@C
ff:cost .	D<ZLFd
ff:cost noth	5I5_RV
ff:cost you	ZUNZE:
ff:cost ¤	LL.QX_
ff:could you	aD?M=M
ff:count .	LLYV=C
ff:coupon à	LNDO;j
ff:cover ends	bLGOKH
ff:cover the	_@<KHP
ff:credit on	9N=LBj
ff:credit to	8L?ODp
ff:credito ¤	JLHNKb
ff:cuenta de	aF2I<T
ff:cuota #	t*:@>@
ff:cuota de	SAZC<O
ff:d #	HL?M@k
ff:d .	OF3I5d
ff:d'ici au	@I_LY@
ff:d'ici le	5B.HSa
ff:d'ici là	:IN>ZO
ff:d'un an	?AZICV
ff:da .	^LBIW@
ff:da noi	ATYD;S
ff:da pagare	I>8IY[
ff:da sola	6ZAGH]
ff:da solo	?Bc]4A
ff:da un	_GXNM?
ff:daarna gaat	YDb6T/
ff:damit ist	AGKOLa
ff:dan ?	@;lG;6
ff:dan de	CD6J?n
ff:dan niet	=B^Ec2
ff:dan zetten	[JK^=7
ff:danach ist	9CU]?G
ff:danach wird	aKaHF8
ff:dank !	m3:HA<
ff:dank .	?NMONa
ff:danke für	HWWK?M
ff:dankend erhalten	<=FJBj
ff:dann #	WEZ<DK
ff:dans la	XAaHZ2
ff:dans le	TM>IAd
ff:dans les	5JCLFo
ff:dans votre	7WSCWQ
ff:das geld	KD8CWX
ff:das nicht	T@6D^R
ff:dat is	D?GNKh
ff:dat kan	NI=L.d
ff:dat niet	]CB>[R
ff:dat u	_=OQOE
ff:data di	P@@IJ]
ff:date .	OD_B]9
ff:date :	NA?E_L
ff:date de	_?9@?[
ff:date for	6LCKXW
ff:date of	MIAI7g
ff:date payable	DKNNNa
ff:date with	aOLOKA
ff:date {x}	59:HSu
ff:dated {x}	LJ4IAn
ff:day .	GZFaa<
ff:day :	VJFG?[
ff:day after	GJjI?C
ff:day and	GAWH4X
ff:day before	JMFODc
ff:day for	RHPI;a
ff:day is	CKBNEg
ff:day of	DEEK<e
ff:day weekend	d?HK@G
ff:day {x}	<EPH5a
ff:days .	=]Va3K
ff:days after	XJAZ@U
ff:days and	8CUIWS
ff:days before	@?IK;e
ff:days beforehand	KScCL?
ff:days notice	;Vf[?:
ff:days of	PBSaLD
ff:days so	]K:HTZ
ff:days ¤	YD2M<d
ff:de #	Db=XJR
ff:de ahí	?J^[B9
ff:de anticipación	DFeKHA
ff:de app	e=YH(J
ff:de baja	GU7H3d
ff:de balie	??CJAk
ff:de clas	^B;IEM
ff:de cobranza	ZF8D:^
ff:de cuenta	iGEFA9
ff:de dag	JLBNEd
ff:de deurwaarder	WG>KEV
ff:de deux	>HOL>h
ff:de devolución	G9_LHM
ff:de diciembre	aB9LHN
ff:de eerste	c=TX7:
ff:de enero	3E3@Ds
ff:de ese	LBVU;N
ff:de factuur	S@HJ?V
ff:de garantía	a]9EVC
ff:de huur	FGNHAa
ff:de la	K9MSPT
ff:de lo	aF7=a8
ff:de los	?D_C]:
ff:de navidad	^@FLEQ
ff:de ne	9b=JFQ
ff:de nieuwe	@ESd]5
ff:de no	bDI?b/
ff:de nota	IHGNGb
ff:de nous	NaED7Y
ff:de nuevo	aCTB8I
ff:de pago	^a@=8=
ff:de plus	CG@QEc
ff:de premie	CX3P:g
ff:de printemp	@FbJW?
ff:de prélèvement	RO<HI_
ff:de règlement	FbAMI:
ff:de résiliation	EGhIL>
ff:de siempre	3BWFA[
ff:de su	PV[E<C
ff:de séjour	aMINME
ff:de un	IU@KJa
ff:de usted	HIMEi9
ff:de vencimiento	CLDMLg
ff:de verser	?IGL;n
ff:de votre	EXYH2Q
ff:de vous	5[WWa/
ff:de {x}	<8AWCg
ff:de ¤	U<lAA4
ff:dear mr	/<GD7l
ff:dear mrs	?H9JAp
ff:dear parent	BKALBl
ff:dear sir	BHQI@Z
ff:debe haber	KMHNm2
ff:debit .	M?GMFc
ff:debit on	UWcLE<
ff:debit so	R9BKIa
ff:declaración de	6@<]?e
ff:del #	cOUM6;
ff:del ascensor	4gCF>D
ff:del condominio	g>DIA<
ff:del {x}	OHC>Dd
ff:delinquent after	oKMNO4
ff:delivery to	aOPOP?
ff:dem {x}	FBZK?Q
ff:demeure de	AHJNLc
ff:den antrag	LMcNH?
ff:den betrag	BHOZ=a
ff:den vertrag	fL@GF>
ff:den {x}	9GgHDJ
ff:denken sie	8_FO@O
ff:department of	<KWJ]L
ff:departure .	;E>M^L
ff:deposit of	9H;M_L
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	RZ<I@U
ff:der beitrag	U[0?BQ
ff:der betrag	ZVTGB@
ff:der rückseite	ZTSLH?
ff:der unterricht	DIMa4Y
ff:der vertrag	5DUZ9O
ff:der vorstand	SM@KXF
ff:dernier jour	EC=D<j
ff:dernier paiement	iMKLK8
ff:derrama del	4gCF>D
ff:des frai	aGFUBE
ff:desde el	aECS1P
ff:despué de	D[T[D@
ff:deux ans	GH@LFf
ff:deux mois	FZj=4<
ff:deve fare	:SDUI[
ff:devengado #	DL:MEk
ff:devolución #	H:_LHL
ff:deze brief	NYM=OO
ff:deze factuur	HGKOMa
ff:di #	T6U=EP
ff:di disdetta	LN^VG@
ff:di non	<H;[XS
ff:di pagamento	NX>MJN
ff:di preavviso	@GoB9>
ff:di un	DJY>YF
ff:di una	aF_LI7
ff:di via	LCMF-d
ff:di {x}	7@=DWR
ff:di ¤	7DEB^P
ff:dice nada	ABgU>B
ff:dicha cantidad	FIIMKa
ff:did you	EIZN_?
ff:die #	CZ@UIP
ff:die beträge	gEAKD=
ff:die dag	WGaBU=
ff:die erste	DJLE<a
ff:die gebühr	TEe>==
ff:die krippe	JMLOHa
ff:die lieferung	O;>F6_
ff:die miete	ABAEFh
ff:die neue	UL^SC4
ff:die planung	FLFKaC
ff:die rechnung	2SRG<h
ff:diese rechnung	4WDI/k
ff:diesem tag	BFQBbD
ff:diez días	IKaLHF
ff:dikke kus	BL@EZO
ff:direct debit	>y(Q4J
ff:direct deposit	@GEMKf
ff:discount ¤	@G>MNh
ff:disdetta :	JHqEK1
ff:disdetta entro	BOC=<d
ff:distinti saluti	RLa;F?
ff:dit bedrag	=_GMLH
ff:dit jaar	DU?DBb
ff:dix ans	PF=J>^
ff:dl #	EG@NDh
ff:do .	_)GEBZ
ff:do a	=>QKJb
ff:do anyth	4OBE>h
ff:do it	XFeH>>
ff:do not	*WA<Tl
ff:do noth	:G]Y=J
ff:do the	YHR]9=
ff:do {x}	5:5]G[
ff:dodici mesi	?HF^RH
ff:doen .	<48GHt
ff:doen ?	FGGMEd
ff:does not	,Ua]5W
ff:doet u	TEVAZ=
ff:domiciliación bancaria	2hNHLB
ff:domiciliado en	9hNMK3
ff:don't have	-aKAPZ
ff:don't hear	MKDaGT
ff:don't need	7?AI9n
ff:don't want	^F3I]F
ff:donc pas	@GHNNd
ff:donderdag {x}	=GAK7o
ff:done !	;MDISa
ff:done .	[K5D]N
ff:door .	R6.YLb
ff:dopo la	eH>ZX1
ff:dos mese	;DLVYM
ff:dossier #	<C>MIl
ff:douze mois	ECKV?Z
ff:down .	;McMDH
ff:dr .	7FBG4v
ff:drei monate	IGb>CI
ff:drie maanden	4Vd:2H
ff:driver will	ANBOHf
ff:du code	Da;TGX
ff:du jour	MM?LgE
ff:du parc	L^:J?P
ff:du {x}	U@NN6Y
ff:due .	VG7j>;
ff:due :	BELI@j
ff:due by	4JINKp
ff:due date	<@SI]P
ff:due for	=K>MAo
ff:due giorni	CL6FS]
ff:due mesi	^B^?5>
ff:due on	^@NJ[E
ff:due {x}	c:9FTH
ff:due ¤	a<PGQD
ff:duración #	KLENJd
ff:dus niet	6aBJES
ff:dès le	WDFOZ@
ff:défaut de	^IaJK<
ff:délai de	>GVK<a
ff:délai il	@N=Ee?
ff:démarche à	6UBKHd
ff:día .	VSVY3K
ff:día de	<B6H@s
ff:días .	==^X=M
ff:días ante	=>Z=a?
ff:dû #	CGLMMd
ff:e #	aAQG=F
ff:e .	>C[MC[
ff:e ci	FMYM8R
ff:e il	SPZ:6M
ff:e la	ZI>F]B
ff:e mail	=XTG3]
ff:e non	B?SZPM
ff:e poi	PVAI]@
ff:e se	WK7E]F
ff:e si	aI7EFO
ff:e transfer	BICM;g
ff:each .	<MKOWP
ff:each month	n=I<AO
ff:each time	R?_K4T
ff:een jaar	Q@Qa+N
ff:een paar	HMCIIb
ff:eens met	CYF@YN
ff:eigen risico	>VNIGZ
ff:ein .	[[L?4L
ff:ein jahr	<CIO5a
ff:ein neuer	?Aa;FO
ff:ein sepa	IV=KEU
ff:ein weiter	?BYZ@B
ff:eind maart	LNFOCd
ff:einddatum {x}	HJCK@j
ff:eindigt op	VY?Ja6
ff:eine monat	eB<H@J
ff:eine verlängerung	?KaDKS
ff:einen neuen	GGjG>E
ff:eingezogen .	7fBCGS
ff:el #	TPePY/
ff:el ascensor	R^;J;V
ff:el banco	bOTC==
ff:el contrato	ZLQ=8U
ff:el día	[O7H9Y
ff:el equipo	AHU=8_
ff:el nuevo	:FGKYR
ff:el pago	Q=OCBY
ff:el primer	^@OKEI
ff:el próximo	8C^HBU
ff:el recibo	a1J<PI
ff:elle est	3E@ZaN
ff:emissione {x}	aFIHGE
ff:en #	2hE9WI
ff:en cas	WZJ=[>
ff:en casa	?C:Gp/
ff:en charge	Y87MIS
ff:en cour	8WIaV=
ff:en cualquier	Y=cKGC
ff:en cuenta	4aNHIV
ff:en dan	K4cD1M
ff:en de	S:hG0?
ff:en demeure	KB@JGa
ff:en dos	Y8CKGZ
ff:en el	U"ENXM
ff:en la	JCP98f
ff:en las	;TEKC^
ff:en ligne	I<eF9L
ff:en met	Pa2B4Z
ff:en ordre	RH?L<Z
ff:en place	O]9GRB
ff:en su	*aPY7O
ff:en tres	[B=?PT
ff:en un	U>M@cA
ff:en {x}	JHRMaB
ff:enclos .	OI]Q?G
ff:end of	L;NN5a
ff:ended {x}	IMINLa
ff:endet auf	:jCHE>
ff:endet mit	>b;HFP
ff:ends on	_E0De?
ff:ends {x}	9BND@a
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XRMJQ
ff:entonc no	6?X?5g
ff:entro #	JRQa;M
ff:entro e	;GTJ]F
ff:entro il	TK8;bP
ff:entro {x}	5NL>Q_
ff:entrée libre	GN:K=i
ff:er een	NG?_:U
ff:er nicht	ECZ=QN
ff:er verlängert	JHaEII
ff:erhalten .	8E>G=p
ff:erhalten am	WIfNH9
ff:erhalten sie	>R>KaN
ff:es #	RaUJC7
ff:es de	9XiH;9
ff:es el	4YR>6[
ff:es ist	E?AJIe
ff:es liegt	ZZEMH7
ff:es nicht	;C:@7n
ff:es wird	JJCLj:
ff:esa fecha	RWcWF9
ff:escrito hasta	AU:KGd
ff:ese día	E5iODD
ff:est due	aH;fB3
ff:est en	-a5a4a
ff:est reconduit	CAb]A5
ff:est à	a3A@WR
ff:este documento	iMQMM5
ff:estimado sr	ILANNb
ff:et de	?JTJE_
ff:et la	[CQ;?V
ff:et le	aAgE<:
ff:et les	iJKAMD
ff:et on	<T9^CU
ff:et rien	>CN;<e
ff:et signature	KMaM_8
ff:et votre	6;JJEn
ff:et vous	DX?[a8
ff:et à	a;6_FK
ff:eur #	o>5GV=
ff:euro #	PF>IBc
ff:euro .	K:6aZN
ff:even if	<NHV4k
ff:excl .	KMjMB;
ff:exigible le	DMINNa
ff:exit fee	>G[JJJ
ff:expir :	GJ?JIi
ff:expir on	[J8KU[
ff:expir {x}	;T,IfJ
ff:expiration date	ENENHi
ff:expiry date	?GCLFk
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@E]
ff:extend it	HNaMGB
ff:extension #	XaSMI;
ff:f #	W<KJ@U
ff:f .	RI8JJa
ff:facture du	?FGMHj
ff:factuur #	KGDKDc
ff:faire .	;R:IEa
ff:fait à	DKdLGA
ff:fall away	4JcLJe
ff:fall due	cJ8HGH
ff:fam .	DHJMFe
ff:famili who	eJYL=8
ff:fare niente	AHG[X@
ff:fare nulla	@[?W9X
ff:fase #	JLIOJb
ff:favor :	a>CMBS
ff:fecha concepto	EK?IJg
ff:fecha de	K<HC>a
ff:fecha límite	ADGMLi
ff:fee #	>HLLEd
ff:fee .	I].[K]
ff:fee :	GL;Lh?
ff:fee is	bK,T7X
ff:fee of	g@JI[;
ff:fee rs	_MOM^<
ff:fee ¤	'@[C-b
ff:fees .	YH=M_:
ff:fermé le	ENDFdA
ff:fibre #	@JHNLj
ff:file .	aJPMa>
ff:fill a	AL<MBi
ff:fill in	?HMK1h
ff:fin de	?EHDDl
ff:fin le	aH?JDT
ff:fin {x}	KMGNKa
ff:final #	@F?L_M
ff:final notice	BE7L@o
ff:fine .	>JJ[:d
ff:fine of	^GPL?J
ff:fine ¤	:K?MCp
ff:finish {x}	?IaJAI
ff:fino a	N?RF8_
ff:first .	ZG=LZG
ff:first day	9JKKaL
ff:first of	aD]LC7
ff:first one	dL^NI6
ff:first payment	?KdOIB
ff:first ¤	GMZA?W
ff:fissata per	GXZNG>
ff:five minut	GNOLd;
ff:five year	=JYJAT
ff:fixed rate	?E?KGo
ff:flat #	XH@JBX
ff:fois le	fTDKI9
ff:for .	dK3LCU
ff:for :	9LYNEQ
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
ff:for the	<XT]f6
ff:for this	dEBKFT
ff:for those	@LGNCh
ff:for three	FM8LEm
ff:for two	DFhJQ;
ff:for up	EZBL?a
ff:for which	aL^MB;
ff:for you	ZZA=VM
ff:for your	V@E?@a
ff:for {x}	>D:JYa
ff:for ¤	O?oC8=
ff:forfait journalier	MM@OLe
ff:form back	hNJN>@
ff:form by	9LSJK^
ff:form to	SLBODa
ff:form you	2MCNFq
ff:forma de	=hMFI:
ff:fr .	SXPV"N
ff:fr {x}	,6U5e@
ff:frai de	:@TJRa
ff:free entry	@KXMAW
ff:free for	;J8^Jc
ff:free of	J?S[PM
ff:fresh water	GNCNKh
ff:freundliche grüsse	XI]N9D
ff:freundlichen grüßen	Q_AN?M
ff:fri {x}	?F:GWW
ff:friday {x}	hG[H<:
ff:frist von	?FUATR
ff:from #	9I[H3T
ff:from :	GM>NIg
ff:from mr	GMENJa
ff:from the	a8OCa?
ff:from then	@GLi4F
ff:from you	O@F[ZJ
ff:from your	9>RB7d
ff:from {x}	PSN9QP
ff:from ¤	*BTGYS
ff:front desk	JXcX83
ff:full amount	bHCMY?
ff:full year	TJAR?Y
ff:fund .	VALH_8
ff:fund ¤	5L>NLo
ff:further #	MNfKN<
ff:fällig .	aHALFF
ff:fällig am	cF8LGL
ff:fällig {x}	/CHLIt
ff:fälligkeitstag :	DKLLHc
ff:für #	4>aIZM
ff:für das	=HRG<e
ff:für die	2R[5/Y
ff:für ein	CILA@_
ff:für ihre	H<DJK_
ff:g .	TaTE<J
ff:gaat het	[HJPZ1
ff:gaat niet	G13?@t
ff:garantía .	U];JZ?
ff:gas #	JHHLGa
ff:gas bill	faOJH1
ff:gasto de	G9_LHM
ff:gate .	YJTJ[9
ff:gate code	aIGNLB
ff:gate on	NO@NI]
ff:gb #	FCDMKj
ff:geachte heer	EJANIe
ff:geachte mevrouw	HLHNKc
ff:geben sie	Y>8KSZ
ff:geben wir	bF=I@M
ff:gebühr #	;EaEUD
ff:geehrte frau	DI@LDh
ff:geehrter herr	AH@KEi
ff:geen zin	DfXLD6
ff:geht es	BEK?C]
ff:gekündigt wird	IAP?DY
ff:geld nicht	SI>HHU
ff:geldig tot	AEKLFc
ff:gentile cliente	=Z>MKT
ff:gentile signora	BD;JDh
ff:gesamt #	ELFNKc
ff:gesamtbetrag #	q39LF3
ff:geschlossen .	]RBa@;
ff:gestructureerde mededel	dFHJC?
ff:get a	^EZK=F
ff:get in	JN>OLf
ff:get it	LJV<NP
ff:get on	=FLNJg
ff:gibt es	;HPDKZ
ff:giorni .	MRMV9U
ff:giorni dalla	=<9Z@g
ff:giorni di	SbaE?1
ff:giorni prima	FGeFAF
ff:giorno .	3@eLKK
ff:give it	8]_I=F
ff:give us	EKkKB;
ff:give you	HM;NFg
ff:given .	:KTLEZ
ff:given {x}	INANIf
ff:go .	;DYHA]
ff:go ahead	;LCNKf
ff:go back	UGGI=X
ff:go on	W>ZA6K
ff:go out	U?3HdF
ff:go to	aIEI5W
ff:go up	0^ELaP
ff:goes on	N?Y_'C
ff:goes to	[>Z.PE
ff:goes up	J@KIEf
ff:good until	PX^J@;
ff:grace .	_KILN:
ff:gracia !	e4.C<U
ff:gracia por	Q?VMDV
ff:gute fahrt	]IDF<W
ff:guten tag	>CNJ>b
ff:gültig bis	@=bD3J
ff:h #	R4-?Na
ff:h .	d_VIa&
ff:h et	DL5XWO
ff:h à	XC;J[I
ff:habe ich	c<?EDR
ff:haben sie	;LW<]G
ff:haben wir	RB*Y2i
ff:hace falta	:Y^HCF
ff:hacer nada	6eGD;S
ff:had enough	?XRMJQ
ff:had from	>M9N_L
ff:half of	KI@N_K
ff:hand in	SMFN=[
ff:hand over	kLBH:8
ff:hartelijk dank	f:<IEA
ff:hartelijke groet	:GaX5F
ff:has a	1F9HAt
ff:has been	CTDDIc
ff:has to	QQaFNB
ff:hast du	<U>G;g
ff:hasta :	?O;MCi
ff:hasta el	9_A3aQ
ff:hasta entonc	CDeH<D
ff:hasta las	KG0M[X
ff:hasta {x}	N77a8^
ff:have a	K>UE0_
ff:have been	YH3DaG
ff:have it	<A[IYJ
ff:have no	KJeMM>
ff:have not	jNOPO7
ff:have noth	6I[MHd
ff:have the	U>dDCI
ff:have to	=_OGTN
ff:have until	=g4FHD
ff:have your	W>[H_;
ff:have ¤	?EAOKg
ff:he's coming	GMDMDb
ff:health form	QM?N8X
ff:hear from	ECF]d=
ff:hear noth	YBCVa4
ff:hebben wij	GE;K]M
ff:hebt u	8_jGC3
ff:held #	>HbNKF
ff:help .	RLdL?B
ff:here by	DMFGaD
ff:herzliche grüße	4;S?aE
ff:het bedrag	?7GL@p
ff:het betalingskenmerk	^^HA:;
ff:het niet	ZXaB.>
ff:het nieuwe	DD:IT_
ff:heur #	]J>NMJ
ff:heure .	=K9CeD
ff:him a	]L5H=S
ff:hoeft niet	%KBK.r
ff:hoeft ons	aCFKKH
ff:hoeft zelf	<cJNJ@
ff:hold the	aF?NHF
ff:holiday the	9bLMJI
ff:home .	OD>NFa
ff:home and	INTMf3
ff:home {x}	ZMGM>U
ff:hon .	gEVFI7
ff:hora :	;?6C_I
ff:hora del	MK9OKl
ff:houden .	8[Te60
ff:hour #	VD5LGc
ff:hour .	>MYN>_
ff:house .	SI]K>H
ff:how you	;_LNIK
ff:how your	6_AHRJ
ff:hrs #	CLIOOb
ff:hrs ¤	BK<LIi
ff:i #	=EUEFU
ff:i .	]ARK<Q
ff:i have	ZK<K0a
ff:i migliori	>J<FfD
ff:i shall	[NL>a:
ff:i'm afraid	9H[_4P
ff:i'm sorry	CNRKFa
ff:id .	[GXFX>
ff:if it	I8L<WX
ff:if it's	WVU?7L
ff:if paid	nDZMH&
ff:if that	Na4HMQ
ff:if that's	Ma<MAa
ff:if the	jBMDK<
ff:if this	kH6H5C
ff:if we	k?:]Y8
ff:if you	XGfMK9
ff:if you'd	;aQCTM
ff:if your	JbJA5T
ff:ihr vertrag	EH<D>h
ff:ihre rechnung	<CILm3
ff:ihrem konto	6i>JFB
ff:ihren auftrag	aHFKGM
ff:il bollettino	a:NLEI
ff:il canone	aAD[V;
ff:il comandante	FNDGDb
ff:il contratto	GQIX3[
ff:il est	BDSS>T
ff:il medico	JGSJ?Z
ff:il ne	AHkG^3
ff:il posto	[FEVX4
ff:il premio	;LKB:d
ff:il presente	FHIGEa
ff:il presidente	=Aa>XA
ff:il prezzo	AHdGBE
ff:il repart	@VTFZB
ff:il repartira	EOGIa@
ff:il rinnovo	^FaF=5
ff:il se	FFHGFa
ff:il sera	=H@XEe
ff:il sollecito	FLKOKa
ff:il suo	K;>;4j
ff:il tuo	EL<[5U
ff:il vous	ARWI2_
ff:il y	=U:KaT
ff:il {x}	JN.FhR
ff:im monat	=LNaCJ
ff:importe #	@H@NJf
ff:importe :	ELDNFg
ff:importo #	h<8KK=
ff:importo :	aM;C9N
ff:importo ¤	3VQH=T
ff:in #	5<:E2{
ff:in .	A9ERr;
ff:in a	NH_<2U
ff:in advance	:KUaCK
ff:in an	ALaKLP
ff:in any	VBSM?T
ff:in arrear	d]>MH9
ff:in by	aDOKV;
ff:in casa	GE@Jh<
ff:in cash	bMXB5:
ff:in caso	aZBCV=
ff:in conto	Rb;JH4
ff:in corso	CYKD>T
ff:in de	O4#aWK
ff:in den	UAMAc@
ff:in der	_D<J[E
ff:in die	ND[D:R
ff:in difetto	nK8EB:
ff:in een	OM?NSa
ff:in for	?HBa6[
ff:in force	SX8K8N
ff:in full	*;8PSr
ff:in het	IEJK<a
ff:in it	cJRH@:
ff:in mancanza	ZLSa;:
ff:in march	GKfJ^5
ff:in mora	EJDLJb
ff:in my	9K=K<n
ff:in one	gEPFC:
ff:in open	CI?Me<
ff:in our	1CUJ<a
ff:in segreteria	:B_JCa
ff:in solidarity	IK=FXR
ff:in the	GcU=BO
ff:in three	FIJOJa
ff:in two	3VSL?a
ff:in writ	7]EFXT
ff:in your	RJ>^VH
ff:incl .	ZG9IEQ
ff:includ .	:abHSB
ff:includ {x}	NW8K<^
ff:information .	6H7LDr
ff:ingreso en	e1CLJJ
ff:innerhalb eine	aKFHF>
ff:innerhalb von	6C5CRj
ff:innert #	U]FLX=
ff:inspection due	LMCMKa
ff:installment ¤	fNOPO;
ff:instalment #	X=DLMN
ff:instalment due	DMIMNd
ff:instalment {x}	L=INM[
ff:instead .	<IXK;c
ff:instead of	KMjLN8
ff:insurance payment	EHMNLa
ff:insurance ¤	INaOMC
ff:insurer has	AIBNIj
ff:interes .	YN7I@a
ff:interest #	PL:KKb
ff:interest .	/IXaC[
ff:interest at	NBaKJ?
ff:interest is	aI?J@S
ff:into a	;EbLLN
ff:into issue	CMXa@?
ff:into your	<H@LHl
ff:invoice #	BHJMHd
ff:invoice .	.APIm7
ff:is #	^^;@KE
ff:is .	YT:MTJ
ff:is a	1W7Y2h
ff:is added	dHQIG?
ff:is an	HKWK_=
ff:is attach	1K@KKr
ff:is charg	O[bNM;
ff:is clos	:I?LXa
ff:is coming	@KFYaD
ff:is de	?C?LAn
ff:is due	YJ[ZV9
ff:is een	:C^E;T
ff:is fine	gOIa78
ff:is for	UG5G9c
ff:is free	9KHIQ^
ff:is gesloten	ZIPbA8
ff:is good	<b7M?R
ff:is in	Z<;LWI
ff:is left	DKa@[D
ff:is need	IM6KCf
ff:is niet	>9YKAb
ff:is no	<>V;RX
ff:is not	;>_T.]
ff:is noth	9HGKX]
ff:is now	W7KIAR
ff:is off	b:aJY0
ff:is on	,Wb7PT
ff:is op	ZW8J?S
ff:is over	]JQ]B<
ff:is owed	88YJZN
ff:is paid	dG.IA[
ff:is payable	[;8M0h
ff:is requir	@AKMLb
ff:is still	c<_I^/
ff:is taken	XN6WG]
ff:is the	+J^I7T
ff:is then	2LfJFH
ff:is unpaid	KLINGc
ff:is up	aJ^KI<
ff:is valid	HJSI9V
ff:is your	;IN^XK
ff:is {x}	U:FFGa
ff:is ¤	XDS;4W
ff:issu on	HL>N@j
ff:issue #	AHSa=I
ff:ist .	L>LB]I
ff:ist ab	ALHVa9
ff:ist am	PZ3[a<
ff:ist bis	WD7=:Z
ff:ist der	LAEea2
ff:ist die	RK=c@E
ff:ist nicht	<=WI@a
ff:it .	JEUH/a
ff:it ?	b<MI;J
ff:it a	5]=MFa
ff:it again	=GfN=D
ff:it and	_]EYC9
ff:it at	HKELGa
ff:it back	DZcC7G
ff:it before	Z?WM?J
ff:it by	L=FJT^
ff:it cost	AGbZAH
ff:it does	;JaI9_
ff:it doesn't	T@WKIL
ff:it ends	OOeIW9
ff:it for	<>RH;^
ff:it goes	S>U2YD
ff:it has	ZI:J;e
ff:it in	DTI@QX
ff:it is	_K^2;J
ff:it isn't	MDLK?Z
ff:it may	8EOLCc
ff:it out	NH:a<Z
ff:it renew	EG86;p
ff:it ring	_C;MaA
ff:it runs	KN_SN:
ff:it the	CL6@kH
ff:it then	6EA]G[
ff:it to	WCeG7B
ff:it up	aIEMLJ
ff:it will	)BDF9q
ff:it with	_CMG[9
ff:it within	ENGOMc
ff:it without	GKaNBF
ff:it won't	X?kKI9
ff:it {x}	;I_OLZ
ff:it's your	;[aJBE
ff:it's ¤	7JRT<U
ff:item #	>XXKCL
ff:its mot	KNFNEb
ff:itself .	W5IH?X
ff:iva #	UV<JCN
ff:iva .	BY^@LF
ff:j .	d>]G5>
ff:jaar .	[NaG@>
ff:jaar verlengd	F@YODP
ff:jaar ¤	FL2GKo
ff:jab card	FOIOMa
ff:jahr .	7CaU<K
ff:jahr weiter	JN0]Fd
ff:jahren .	8F@[NY
ff:je #	HY8K<e
ff:je dat	aCJIIO
ff:je de	;XLd=3
ff:je hoeft	<FAVDe
ff:je ne	XE@H>Y
ff:je nieuwe	:V;XCQ
ff:je pas	LLDNGc
ff:je reken	ILQK9_
ff:je t'embrasse	LNENIa
ff:je vous	=GEGCe
ff:joint .	m@WDF0
ff:jour .	V89RFb
ff:jour avant	NMXK^>
ff:jour de	SK=IDc
ff:jour là	VNF_G@
ff:journalier #	MM@OLe
ff:k #	;BUMBZ
ff:k .	cTQGZ-
ff:kaart wordt	ONcNMA
ff:kaffee und	IOGOaB
ff:kan in	PIZL0T
ff:kan tot	aYG@[6
ff:kassenzeichen #	<GAMEl
ff:keep a	HJdLL;
ff:keep it	3H^G?Q
ff:keep the	J=_YLC
ff:keep this	>JV@5a
ff:keep you	5FBIEk
ff:keep your	BHYJ5c
ff:kein sepa	q/FIE7
ff:kenmerk :	GHDNHg
ff:kies je	^E[KL<
ff:kind regard	;[DX@a
ff:klaar .	IGEM<g
ff:klantnummer #	<D:I8q
ff:know by	=>ZINT
ff:kommen sie	?G@]XH
ff:komt er	ZHDJ;X
ff:konto .	L>:H@a
ff:konto de	Lb:KG8
ff:kosten #	9HENEs
ff:kr #	h8FG=:
ff:krijgt u	=W?BYR
ff:ksh #	fAIH7C
ff:kunt de	7FYNM]
ff:kwh #	JI:MFd
ff:kwh ¤	EN6NJn
ff:können sie	HaCGd<
ff:können wir	SHm:?1
ff:kündigen .	]FaE=?
ff:kündigen wir	jJ?B@6
ff:l #	?AFJCf
ff:l .	=[8SA[
ff:l ¤	GLFM?k
ff:l'article l	EZ<IJ^
ff:l'avance .	DGYC]?
ff:l'ordre du	^KJL_8
ff:la app	HaFNIA
ff:la baja	@bb>F8
ff:la bici	QID@>a
ff:la caisse	RK:IZO
ff:la casa	?Ee7QG
ff:la cláusula	HIdIJ@
ff:la comunidad	m33H[@
ff:la consommation	BaNUIC
ff:la cotisation	?K>a<R
ff:la cuenta	bAAB7U
ff:la cuota	H_W;Z8
ff:la date	GJXABa
ff:la derrama	4gCF>D
ff:la disdetta	FUQ?AT
ff:la factura	1;;EAr
ff:la facture	_TWV7:
ff:la fattura	7ESF:j
ff:la fecha	?EWMIW
ff:la liste	BK9UYL
ff:la main	YKW@HK
ff:la oficina	6OS=4e
ff:la piscina	cBSI?A
ff:la place	8Fe>>O
ff:la plaza	aI@G[A
ff:la polizza	Z:RB:R
ff:la preghiamo	=IaKLT
ff:la première	XY>JGL
ff:la prochaine	XD]?GI
ff:la prossima	CR1XC[
ff:la présente	3GFEXd
ff:la période	FG=_;X
ff:la póliza	;?TKDV
ff:la quota	EIVC>a
ff:la renouveler	LHdNI;
ff:la renta	6@Ta>^
ff:la salle	[DAL?U
ff:la somma	HJCNGd
ff:la sua	TU5>[J
ff:la tarjeta	F@RKaK
ff:la tassa	FLB^;Q
ff:la temporada	>G:^XH
ff:la tua	DCUK=]
ff:laatste op	T@KKFZ
ff:labour #	9H8KJp
ff:large print	FIDLBb
ff:las #	0dN>_<
ff:las misma	LHLLaD
ff:las molestia	@LZH;V
ff:last .	BOVM>_
ff:last date	aI6G_8
ff:last day	BPI@1d
ff:last one	Z8:LaD
ff:late .	hHIMK=
ff:late fee	ZA=G:P
ff:late payment	J=9FYZ
ff:later .	UNa;T/
ff:later than	?JIUI^
ff:latest .	5J?MZa
ff:le #	AGaY@J
ff:le bail	d^QC91
ff:le bureau	CL?B@f
ff:le contrat	6=VWVO
ff:le dossier	iHQB;>
ff:le délai	SLHL?a
ff:le guardamo	AJBEaE
ff:le loyer	a=eJH4
ff:le montant	R]VKH=
ff:le numéro	IGaFX;
ff:le prélèvement	dJQHHA
ff:le recordamo	>c_MF5
ff:le solde	YJ<Nd@
ff:le trésorier	6A>JCo
ff:lead to	hLKMM9
ff:leave .	KL^Oa?
ff:leave at	AQ@L9i
ff:leave it	]>UO1K
ff:left #	BI9BKk
ff:left to	4?<HDs
ff:left {x}	MMMOEa
ff:leider nicht	THo:<-
ff:les #	9HMKGi
ff:les enfant	YL@K^B
ff:les frai	TBZH^?
ff:less than	OKmJG6
ff:let it	YYYLH>
ff:let the	NKZM;K
ff:let us	2:c@IW
ff:let you	CM]NZ>
ff:letter .	QK=LEc
ff:letzte mahnung	?H?MDn
ff:letzter tag	IK5L?p
ff:licence is	bLNCA;
ff:liebe eltern	BE6GXW
ff:liegt kein	i4JNM?
ff:liegt nicht	g68GB[
ff:lieu de	BMQK?a
ff:lieu le	_C]I?=
ff:lift out	GMLOFc
ff:like .	RA4A^U
ff:like to	3XHK?d
ff:list .	U=P2QS
ff:list of	;N]MAP
ff:lo contrario	dHKBS3
ff:lo dica	FDZL?R
ff:lo que	,T_8k9
ff:look again	9]EM_N
ff:look at	3?fAIG
ff:loopt af	>:7K^^
ff:loopt tot	<c6EAN
ff:los recibo	]WOF9C
ff:lost .	SG;NGa
ff:lot #	=HRIJa
ff:lui ne	_L<LBK
ff:là .	1D>YVT
ff:läuft der	II?bIE
ff:läuft er	LN^YI6
ff:límite de	>AINKk
ff:m #	I2ZG4T
ff:m .	B66AIu
ff:maand .	9;JY:a
ff:maanden .	I@lV76
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP=S
ff:mag u	AG_Y_.
ff:mahnkosten #	=ELNKb
ff:mail .	AL]@8Z
ff:mail it	>E<N_R
ff:main .	UN@JH]
ff:maintain sufficient	beALK-
ff:majoration de	aIGNNE
ff:make it	>I5LIh
ff:make sure	WSAN]<
ff:maken .	8bDHX@
ff:maken kan	e=GJ@M
ff:mandat vor	ZZEMH7
ff:maternity pay	@K^MHI
ff:maturity .	aG/JVE
ff:maturity value	;LUNMR
ff:may ask	IEOL;[
ff:may be	S9CW1a
ff:may concern	@G<MDj
ff:may have	dBeK>2
ff:may lead	hLKMM9
ff:me .	dGaFZ-
ff:me lo	EEWK>V
ff:mededel #	dHKKM>
ff:mee .	XF4@bA
ff:meer .	TGW6NR
ff:meer te	:86IGt
ff:meet is	BMD=Ya
ff:mehr .	KFS<AT
ff:memorial day	d?HK@G
ff:merci !	o60LE6
ff:merci de	8ZF?PX
ff:mercoledì {x}	=HJX:]
ff:mese .	-95USp
ff:mese más	=GI]BS
ff:mesi #	=KLB?[
ff:mesi .	.8GbUQ
ff:mesi di	NFOE=_
ff:mesi prima	BGiE?A
ff:met #	AS_H@F
ff:met de	PTa6a7
ff:met deze	AE=K<k
ff:met een	>^^?B?
ff:met het	?L[M.a
ff:met vriendelijke	@aBU9Y
ff:met {x}	VH0F4h
ff:meter .	UJWI;I
ff:meter read	<]EMHY
ff:method direct	'{NLA%
ff:midnight on	aG>NDR
ff:migliori saluti	>J<FfD
ff:mind ?	H>MKFa
ff:minut .	PF>IPa
ff:mise en	cN:B?F
ff:mit .	bD6JBL
ff:mit der	naW?M&
ff:mit freundlichen	O_9L5U
ff:mo {x}	JLLNIa
ff:modalità :	c]5HI1
ff:mode de	KaQJH'
ff:moet u	@B[H=Y
ff:moin #	JJ>Nh;
ff:moin de	b;9JGH
ff:mois .	3<PUUM
ff:mois à	MGeCB@
ff:molestia .	@LZH;V
ff:mon {x}	>H=HUR
ff:monat vorher	DK_>CJ
ff:monat zum	GKhCI?
ff:monate vorher	IKtGE2
ff:monday {x}	PC=I9_
ff:money .	5_]FQP
ff:money is	7]7a]M
ff:money on	=IBIaL
ff:monsieur nos	@MCF]X
ff:montant #	a=6D>N
ff:montant :	IL=ONh
ff:montant ttc	B@<IIf
ff:month .	aON^N<
ff:month and	]KK<BT
ff:month at	GLjTH7
ff:month from	IJ5KJl
ff:month to	QVEP<[
ff:month until	iMNLB8
ff:month ¤	GKaMLH
ff:monthly charge	KAfMNC
ff:monthly payment	YD=LK^
ff:more than	_C2ESS
ff:more to	JNCNMa
ff:morn .	9MNGU[
ff:mot runs	IM>M>k
ff:motivo :	CGML>]
ff:move to	>L^M[@
ff:mr .	<=ZI>U
ff:mr ashworth	JLAMMa
ff:mrs .	DNKNJa
ff:ms .	DLENJe
ff:must be	cX]UK.
ff:must have	.FOK[X
ff:must reach	7GMNJk
ff:must tell	9BYDDX
ff:mutuelle à	KH=NIg
ff:muy tarde	AAaIIM
ff:mw .	CE<K?h
ff:mwst #	<B5H?n
ff:más tardar	/f3C>R
ff:más tarde	8IVX^>
ff:même .	_7TGGG
ff:möchten sie	ICeG<E
ff:möglich .	aD]>;=
ff:möglich bis	?^YAEE
ff:müssen nicht	?Y7EFg
ff:n #	2]l<0<
ff:n .	D0D<Dn
ff:n de	BLKMLa
ff:n v	aJXLH=
ff:n º	U<9J?c
ff:n'a pas	5NQT9^
ff:n'avez aucune	9WBKKb
ff:n'avez rien	*Ug?4G
ff:n'est pas	F=EBYZ
ff:na de	MC;YZJ
ff:naar de	QYY5IH
ff:nach #	9H;F:r
ff:nach der	?AKIUa
ff:nada .	0kV;I=
ff:nada :	?^CZFH
ff:name :	7GWJ<X
ff:name of	gI=L:B
ff:navidad .	^@FLEQ
ff:nd payment	TYOON9
ff:ne le	GB@JDe
ff:ne pas	M<9F:j
ff:ne sera	XA^^A8
ff:ne vaut	bC^MM?
ff:ne vous	.I*2ak
ff:need .	/;9BNn
ff:need a	K=DBHe
ff:need do	FJ<]Db
ff:need not	@M[IPM
ff:need the	FK?HYT
ff:need to	)AUX7f
ff:needn't do	=HCLDg
ff:neue jahr	^XQJ<C
ff:new balance	GK@MNd
ff:new card	1<jD@G
ff:new customer	CLRH@Z
ff:new one	7VgA=@
ff:new ones	HNgML9
ff:new price	IJ9[Ah
ff:new rate	FL>OMf
ff:new year	<J[X8M
ff:next bill	X8[NJJ
ff:next day	GGRa>:
ff:next inspection	KL@LJd
ff:next one	BKWa>V
ff:next work	LcGMG<
ff:nicht .	4UAHY^
ff:nicht ?	8P2D6j
ff:nicht bis	CHqEH9
ff:nicht mehr	49TJ2e
ff:nicht mit	dBKBAD
ff:nicht spätesten	MMBNNa
ff:nicht von	DB^]7A
ff:nicht vor	q+0BOS
ff:nicht zu	4_UHVJ
ff:nicht übertragbar	<@h<A>
ff:niente .	2A4SKd
ff:niet .	RMaQP<
ff:niet ?	POP>DQ
ff:niet betaald	]H<LJN
ff:niet dan	WBD_T9
ff:niet door	R?<FJc
ff:niet eens	CYF@YN
ff:niet mee	PB@MBa
ff:niet meer	INdC?K
ff:niet nodig	6hKJ<C
ff:niet over	;cFLFE
ff:niet te	XLHO=T
ff:night before	aG?MBM
ff:niks dan	VJ_M5A
ff:nil .	;LGNLh
ff:nl #	En>H?3
ff:no .	P<%V+s
ff:no :	^G9L=V
ff:no action	5;FNLq
ff:no cash	AD_J:L
ff:no change	<CdF?E
ff:no es	:BUJ>a
ff:no extension	LN:JIg
ff:no fee	cI.DTa
ff:no further	[AMC<P
ff:no hace	9Y[[AA
ff:no hacerlo	]IMAa2
ff:no la	=9fB8L
ff:no le	:FaFUJ
ff:no lesson	UG@U7Z
ff:no lo	OBEZ2[
ff:no longer	_1VTOA
ff:no me	c5X@6J
ff:no money	cLAI[@
ff:no more	XEXE>F
ff:no need	5^GJ7^
ff:no nos	@AaWCC
ff:no obligation	CJFNKa
ff:no quier	Cc<KLI
ff:no school	9E4FFp
ff:no se	"*aMVY
ff:no te	PZHa.J
ff:no tiene	HOC?1e
ff:no use	DW<I8i
ff:nobody will	QMaLCC
ff:noch #	GLaMCF
ff:noch bis	[A6V<U
ff:noch nicht	WH9G]I
ff:nodig .	4f@BOM
ff:nog een	==RWXC
ff:nog niet	gBHE>C
ff:nog te	>HMOOd
ff:non c'è	>S9FeJ
ff:non ci	;CV<1i
ff:non deve	-S;O@l
ff:non le	>[@@aJ
ff:non lo	V^RGC>
ff:non risulta	@KIOIe
ff:non serve	7=YK<^
ff:non si	N<YY4K
ff:non è	^:[=Y:
ff:nos salutation	7BXJRW
ff:not a	(?aG4o
ff:not an	BF<JHi
ff:not be	QI^F?L
ff:not for	Ib_?99
ff:not have	?K:M@q
ff:not in	iI?H3>
ff:not later	KJWL;Z
ff:not need	G8hLFO
ff:not paid	aG4J6^
ff:not pay	3<;I<y
ff:not receiv	WIdLM-
ff:not renew	_=rJL)
ff:not send	9]DH^Q
ff:not the	^J=LHN
ff:not to	:FCJ:k
ff:not transferable	KLgNK<
ff:not valid	=HAH<f
ff:not what	@]9NHf
ff:noth .	.;YBJ^
ff:noth and	<Ja^=>
ff:noth else	;@XaIS
ff:noth for	:ZAL>Y
ff:noth further	<>8MJs
ff:noth has	@NGaAE
ff:noth is	%6QI>k
ff:noth more	D>VKFW
ff:noth to	)TGBIj
ff:noth will	<KdJAD
ff:noth you	A8ZHXa
ff:noth your	bJ4;XJ
ff:notice .	OJ;XQa
ff:notice of	LMONaA
ff:nous avant	GQ>Kk8
ff:nous devez	>DCMGg
ff:nous ne	8BaDLK
ff:nous vous	CUaB4O
ff:nouvell de	@]@aSJ
ff:november #	JMCLDg
ff:now #	AXbLJ?
ff:now .	1ETFVX
ff:now :	[ZaOH8
ff:now due	:@ONMj
ff:now ¤	6:]IHR
ff:nr .	I;'DMj
ff:nulla .	@H_=7b
ff:nulla è	8=9B<p
ff:number #	SF;GAY
ff:number :	:F<MAu
ff:number as	fECNI?
ff:number of	jBdJE6
ff:number on	A>YIm.
ff:numero verde	CK;AbI
ff:nur für	8Z4?>o
ff:nur mit	AKdK;C
ff:nächste abbuchung	<DUHIb
ff:nötig .	;A]=DT
ff:o en	P7WRQL
ff:o por	e8QDCD
ff:objet :	EE:L9w
ff:obligation .	CJFNKa
ff:of #	X7NR8S
ff:of a	JJLF<c
ff:of charge	J?R[PN
ff:of each	hEPIJF
ff:of expiry	CNENLk
ff:of grace	a;RHDD
ff:of it	ZHTH:L
ff:of our	@LSMDa
ff:of payment	P@GNMZ
ff:of r	aGEJEI
ff:of rs	QWUH5H
ff:of that	BH8LHi
ff:of this	ERO[7U
ff:of us	BXAJg9
ff:of your	CWLG6^
ff:of {x}	HS1DUe
ff:of ¤	b6LGKL
ff:off .	T8aHHG
ff:off for	fDDJ<E
ff:off if	tCNON-
ff:off the	aV8aP8
ff:off your	:EMaBa
ff:offen .	9HaIJS
ff:offence .	?MXLa<
ff:offener betrag	CIMMOa
ff:offer to	[LNN7J
ff:office .	aAUL@J
ff:office by	6]aMAM
ff:office clos	<J;Haa
ff:oggetto :	=?2I7~
ff:ohne kündigung	EE;cCY
ff:ohne weitere	l<CIG8
ff:old one	PHTK=R
ff:oltre il	QGVJ^>
ff:om #	UC?GbA
ff:on #	HZW^X8
ff:on .	+XV7=g
ff:on :	>GdJj4
ff:on a	+<KF3o
ff:on account	i;DLR<
ff:on after	XKgGD+
ff:on anyth	ZI<GWL
ff:on as	eM<FFJ
ff:on by	;F8JFo
ff:on file	:BZHYH
ff:on for	>CBk+S
ff:on from	DLDJcM
ff:on it	OBQJ7]
ff:on ne	9OHCVV
ff:on or	?ENDQa
ff:on our	^FXFU@
ff:on saturday	GKF^@M
ff:on that	kGMJA/
ff:on the	XZR@DL
ff:on this	8GOHD^
ff:on thursday	CLQJ:Z
ff:on time	bOIKEA
ff:on us	@GCLZ]
ff:on vous	@GVF<]
ff:on with	gKUMH9
ff:on work	TBcGF=
ff:on your	JRKNh7
ff:on {x}	8NMEZ]
ff:onderwerp :	GGALBh
ff:one .	CDU=F]
ff:one ?	M49I5g
ff:one day	ZBTIf3
ff:one go	_J;HDI
ff:one in	fGcMG2
ff:one of	aK]K@@
ff:one year	AGWH@R
ff:online .	>GOJWN
ff:online by	hAKOC?
ff:only .	[94?WL
ff:only ¤	bLFNEG
ff:ons kantoor	BZRZU:
ff:ons niet	i>HJJ>
ff:ontvangen op	N>HNJa
ff:ontvangen {x}	aI_J;>
ff:onze reken	FMMOEc
ff:ook niet	OC;BE_
ff:op .	X>X@a4
ff:op de	8Ma5j>
ff:op onze	<IKJaI
ff:op te	GKdII@
ff:op tijd	[:SBPI
ff:op uw	SPfH8:
ff:op {x}	MB;JT]
ff:open #	SF3IaT
ff:open .	_LRGU?
ff:open balance	AMDNHf
ff:open day	XM^MX8
ff:open memorial	d?HK@G
ff:open on	OM@MCb
ff:open the	IMdHDL
ff:openstaand :	>AIOJh
ff:opzeggen kan	SS@B>W
ff:opzegtermijn .	LMbIK>
ff:or #	<B6Jj;
ff:or a	Ba5B<^
ff:or at	c7]LB=
ff:or before	EG@IXa
ff:or card	SK@N^G
ff:or ring	<]WNEI
ff:or the	aAIG8V
ff:or transfer	:GFNGi
ff:or your	V=EBNU
ff:order by	@G<L<q
ff:ore #	RW6P,b
ff:other half	bOLOEB
ff:other ¤	aN@N=T
ff:otherwise .	aNf:G3
ff:otherwise the	YN=A]A
ff:otro #	@KZaB8
ff:otro año	?CEa7Q
ff:otro particular	DC?@WZ
ff:our account	QNBNGa
ff:our bank	aMKN]=
ff:our client	8LCIEm
ff:our company	HJCOKe
ff:our record	dDIZFA
ff:our standard	KLeNM<
ff:out .	S=_FJI
ff:out at	CJ?MPX
ff:out by	6BZJVR
ff:out in	B>;La]
ff:out of	>@eCPJ
ff:out on	YG(OZV
ff:outstand :	6GOOOj
ff:outstand ¤	6AAMIm
ff:ouvert le	FMAG?e
ff:over #	*X[UZB
ff:over .	O@a>GN
ff:over te	Q_@GW8
ff:over the	HE>^A_
ff:over ¤	[J7J<Z
ff:owe noth	JM>NKd
ff:owe us	C<FMFm
ff:owed at	BB2LAp
ff:owing .	7MOMLb
ff:owing ¤	6=MNOm
ff:p #	GKANCj
ff:p .	B:iAEE
ff:p a	hD^JB0
ff:p m	R?;Ea_
ff:p u	UE@MGQ
ff:pack lunch	HLHFbA
ff:pagar #	<EMOOd
ff:pagata .	@KBNIh
ff:pagato il	dUHGD8
ff:page #	aI8K9W
ff:pago :	KGQG>Y
ff:pago de	bDDCDH
ff:pago domiciliación	9eQHM8
ff:pago {x}	a=FNNK
ff:pague en	?aGNMT
ff:paid .	ZIKJ@M
ff:paid :	iJcNL.
ff:paid after	aOOOO?
ff:paid by	fYAG^3
ff:paid for	dE?I?P
ff:paid in	,EUHYa
ff:paid on	0J<L?u
ff:paid online	r@CL8=
ff:paid to	<KNN_I
ff:paid up	9GaL<M
ff:paid with	6L=MW^
ff:paid {x}	9C[J5a
ff:paid ¤	CIbLJF
ff:paiement {x}	AKHNKb
ff:paper .	>KjJA;
ff:par carte	J@aIFO
ff:par chèque	S1<H@Y
ff:par le	9JU[a8
ff:par mois	8Fa=OI
ff:par virement	b16DVL
ff:par votre	a9<NMI
ff:para la	aFIZU5
ff:para no	XH=MKS
ff:para que	D]?KHU
ff:parish hall	CMLOIa
ff:park .	5MYLG]
ff:part .	VS:JUT
ff:part eur	fNOOM;
ff:part of	3KIMLg
ff:part until	eJHNL?
ff:part {x}	L<aJFE
ff:partir de	P5ZQPF
ff:partir del	PCaTY9
ff:partir du	_TMF<C
ff:pas .	@C6G;n
ff:pas besoin	?EOV5e
ff:pas de	m/aP.4
ff:pas une	OF=KBd
ff:pasaremo por	>FZKIR
ff:passé ce	L@RSX@
ff:passé cette	YFaY73
ff:patient :	>CAK@h
ff:pay .	7IIAOg
ff:pay :	;Z:KO^
ff:pay a	Ob@a@<
ff:pay at	R[AM7P
ff:pay by	a)>F7X
ff:pay date	FMEMMf
ff:pay for	?LaH:O
ff:pay in	g9BHBH
ff:pay it	_4;JaL
ff:pay the	a7XIc7
ff:pay until	EKJM@h
ff:pay within	;G^MYJ
ff:pay you	4EBJ[i
ff:pay ¤	MaIY2G
ff:payable :	DKNNNa
ff:payable by	?c=G9N
ff:payable in	aGUVE<
ff:payable to	WA>H@Z
ff:payable ¤	CEaOOF
ff:payer #	DIENEe
ff:payer :	CF<HLl
ff:payment #	]3IJDN
ff:payment .	6G0COz
ff:payment :	T:?MJY
ff:payment by	gF?N<=
ff:payment due	g4KKCC
ff:payment for	BLAa@[
ff:payment is	XLaMK?
ff:payment must	6HNNYd
ff:payment of	L?UIVL
ff:payment on	p;KMH6
ff:payment plan	fL?KZ4
ff:payment ¤	=jUNJ@
ff:penalty is	FL@NIa
ff:penalty of	bM:I>E
ff:penalty ¤	;KCN<k
ff:pendiente #	BFIDGd
ff:people on	aM:LFJ
ff:per altri	8FOj4A
ff:per day	aLUJS:
ff:per favore	SIBY]<
ff:per il	gU#6;U
ff:per iscritto	@GfX3E
ff:per la	5?VSTP
ff:per maand	:AHZ5Z
ff:per month	eI?VGK
ff:per non	@AXBDQ
ff:per un	S:^[/A
ff:per {x}	<[RP5U
ff:period .	>MX^CG
ff:period :	aLgKB4
ff:period {x}	e=<JEC
ff:periodo {x}	IE4FKo
ff:person .	UJ>MVM
ff:person discount	AG=MMi
ff:phone .	IMWI@V
ff:phone or	a@[MHD
ff:photo id	S@ID^F
ff:pick up	8HBM=n
ff:più tardi	EY9GaG
ff:place .	8CfE?N
ff:plan .	<E@W;d
ff:plan ¤	2JNLGe
ff:planung für	FLFKaC
ff:plazo #	E=GLCa
ff:please !	aF=C2Q
ff:please .	YGWH*W
ff:please bring	]J4?RV
ff:please disregard	AO?NMi
ff:please do	>KBLeM
ff:please don't	3AAK?o
ff:please ignore	AMHLJe
ff:please keep	TR4M<]
ff:please let	=G[MYH
ff:please pay	[/ZJNI
ff:please send	L]JM9U
ff:please sign	8JSL:g
ff:plus .	GJ=SH_
ff:plus rien	9;JFAg
ff:plus tard	O9F;T]
ff:pm .	HV:G+o
ff:poi ?	EVfK@9
ff:poi la	ZHU=8T
ff:poi si	EESC=a
ff:point .	@L]LFI
ff:poli #	>=XH?U
ff:policy will	ZC@JJ]
ff:pool open	i?HK@@
ff:por #	=@O77a
ff:por carta	?CZE=S
ff:por el	NDY<VD
ff:por escrito	:aIO>X
ff:por favor	i8;EWB
ff:por otro	AFXf?3
ff:por su	*IZB=g
ff:por transferencia	i9=JGB
ff:por un	=R[S9N
ff:post it	LMFNKa
ff:post office	L77J?b
ff:pour la	9@[Mi;
ff:pour le	P:@AEe
ff:pour les	LN@F:f
ff:pour un	GPPQ5V
ff:preavviso .	CGiC<F
ff:preavviso di	@HQJAa
ff:prega di	ZA:T7V
ff:preghiamo di	=IaKLT
ff:premie ¤	@:gD:@
ff:premium :	@L]LKG
ff:premium is	ZGRKL:
ff:premium ¤	?KhJH;
ff:prend fin	WI@KEX
ff:present :	HLKMBf
ff:previou read	JNHOLa
ff:price .	BHTZ=T
ff:price :	Ca9DaN
ff:price is	<A8IaZ
ff:price ¤	9;PA6_
ff:prima .	AFaFQI
ff:print {x}	EL>^LV
ff:proof of	=IaK9S
ff:prorroga por	JLaFJF
ff:prämie chf	FMaLJB
ff:préavi de	EHaZH9
ff:prélèvement automatique	AiGDW(
ff:puede pagar	W;4GCa
ff:put in	EMg>W<
ff:put the	9FQaWB
ff:può recedere	CFgKBF
ff:qté p	UE@MGQ
ff:que abone	FIIMLa
ff:que el	XVDLb9
ff:que hacer	0VE?5i
ff:que la	WZY@7=
ff:que le	BX@J=^
ff:que lo	6a;Cd8
ff:que no	KP_4];
ff:que nos	8PCMFd
ff:que se	=C[JDS
ff:que usted	FW]IH?
ff:que vous	YTaFCB
ff:queda por	;DLNNf
ff:queda sin	b@QIAD
ff:quel giorno	BGLE@a
ff:question :	aFNIW@
ff:question ?	;aN@6U
ff:question à	HMILf;
ff:quiet word	kJCKA8
ff:quince días	IIEJFa
ff:quinze jour	:IBECk
ff:quota di	LN^M=F
ff:r #	A_7F2a
ff:r .	S<K=3a
ff:rata #	PK<G@V
ff:rata {x}	V;LLLQ
ff:rate #	1AVICb
ff:rate ¤	GL?NLe
ff:rather not	6bPFKK
ff:re :	AB0H@u
ff:reach us	6Bc^6I
ff:reach you	AHPNBc
ff:read {x}	FGBNEe
ff:real tree	EJHN9n
ff:recargo del	dLDFF?
ff:receipt .	DJXL?O
ff:receiv .	DJ=MaX
ff:receiv after	pM>JA5
ff:receiv from	INDOLd
ff:receiv it	eNNOHA
ff:receiv your	BOMOKb
ff:receiv {x}	7EIG^X
ff:receiv ¤	dJLOMA
ff:rechnung #	EFBADl
ff:rechnung begleichen	/<DKi=
ff:rechnung ist	7[AEC^
ff:rechnungsbetrag #	HE6NHa
ff:recibo .	YXcKF5
ff:recibo de	7F=EHq
ff:recibo domiciliado	?RKMOc
ff:recibo se	8ZTH;Q
ff:reconduction tacite	@[&BFq
ff:record show	gGEJI>
ff:recordamo que	?]aNG8
ff:ref :	AE<LEo
ff:refund ¤	JO@N@i
ff:regular #	BJDOMe
ff:remain our	aNMNNJ
ff:remain ¤	XG@FaH
ff:remplacement de	MMEN@g
ff:rendez vous	XEdC^)
ff:renew .	;Zg6P?
ff:renew at	A[gMF4
ff:renew automatically	]?ATAV
ff:renew before	NOeOO>
ff:renew by	?<QGBX
ff:renew for	HG[[D<
ff:renew in	]KF<a5
ff:renew is	LNnMF2
ff:renew on	aFG_?H
ff:renovación automática	;YAFGa
ff:rent .	JMhLL:
ff:rent is	6MCMNe
ff:rent ¤	5BcI<O
ff:renueva solo	;fX@C9
ff:repa à	HNHOMa
ff:repart pour	?^_[C1
ff:reply to	DN:a;h
ff:request for	;KGMHi
ff:requir .	4=@KFq
ff:rest #	6DAKBn
ff:rest by	hJOOL7
ff:reste dû	6@IMLi
ff:reste en	@H?N@m
ff:reste à	3]9MVX
ff:restmüll #	FJ?NHi
ff:return it	AG;NLm
ff:return the	GG9M:l
ff:return to	CJ^L_9
ff:reçu le	gM?LIA
ff:rien .	VA9GCa
ff:rien ne	O8MT4X
ff:rien à	3Ya;.Q
ff:right to	fCFH@F
ff:rinnova da	:EVFIa
ff:rinnova per	MNcLJA
ff:rinnovo :	GGiLK8
ff:rinnovo automatico	;RQ>AT
ff:rinnovo tacito	B:8GKm
ff:rise to	aMEOd7
ff:roll on	@_GJLR
ff:roll over	<Eaa?-
ff:roof ¤	BMLNKc
ff:room #	;G7NaU
ff:room .	NL]M?F
ff:rose penney	3LHNNx
ff:rs #	3VIG5j
ff:rs .	i9aDJ7
ff:run out	>JcJW@
ff:runs from	]E;LHW
ff:runs until	PH;LFg
ff:réf .	KCXF>S
ff:réglé #	[-9NNN
ff:s #	iDAW4A
ff:s .	,:@B4~
ff:s ¤	1EaHVM
ff:sa #	CI9GaF
ff:sagen sie	=HSU_;
ff:salario base	EO?NJg
ff:salary #	ELENJf
ff:saldo .	0V@LEa
ff:saldo :	8EELGp
ff:saldo a	[A5J9R
ff:saldo anterior	@JHNNf
ff:saldo final	DH?MLd
ff:saldo ¤	K@GIMZ
ff:salle des	ELBLAg
ff:salvo que	;@UB?V
ff:same .	J@ANId
ff:same as	GMGOJa
ff:same day	bGUIU<
ff:same term	KN:MMg
ff:samedi {x}	DHGMaE
ff:samen ¤	;AGJ9m
ff:samstag {x}	_[=aU3
ff:sans autre	kHDCH8
ff:sans frai	@;DH^L
ff:sans nouvell	?a>hQC
ff:sans objet	:EFMKj
ff:sans réponse	NF8T[G
ff:sat {x}	/?:_Dc
ff:saturday {x}	<XNa8N
ff:save ¤	M?DMJc
ff:say so	>[KL<Y
ff:scade il	L<5LaS
ff:scade {x}	?GFNCk
ff:scadenza .	Q]XLK;
ff:scadenza :	:E?MDq
ff:scadenza {x}	a-2E>X
ff:scaduta il	CHGMHe
ff:schedul for	>IHNKf
ff:school {x}	AL?MDh
ff:schrijven we	EIb<<L
ff:schätzen wir	9N;Ak>
ff:scusiamo per	>LZM>c
ff:se cargará	=D:GIm
ff:se entiende	=ENa?Q
ff:se ha	CJbGIF
ff:se invece	=UDZ<X
ff:se le	c;HD<S
ff:se lo	3DIB4h
ff:se non	)XL3XT
ff:se paga	[a9L^5
ff:se poursuit	JM?LNc
ff:se procederá	[@BDDR
ff:se prorroga	@@b@?I
ff:se queda	[=_F6B
ff:se renouvelle	<YBFVW
ff:se renueva	:a_>?9
ff:se termine	@R0H<i
ff:seat #	4E9CWQ
ff:sech wochen	;C^FRL
ff:second half	T=FGAT
ff:second payment	rDNNI2
ff:see it	>E^LHJ
ff:see the	[KRK2R
ff:see you	@EGDLb
ff:sehr geehrte	CH?KDi
ff:sehr geehrter	AH?KEi
ff:sein .	^B[JV:
ff:seis mese	7CVWOJ
ff:seit {x}	AFBH?k
ff:selbst .	QD?CaM
ff:sell you	HJBMKd
ff:send a	6EXHaJ
ff:send back	DN=O>l
ff:send it	XUGH;P
ff:send the	S=O>4a
ff:send us	Y]9HRG
ff:send you	[KdNG;
ff:senza tacito	IJhLE5
ff:sepa lastschrift	<hBKG;
ff:sepa mandat	TX9F=I
ff:sera prélevé	KJbLLB
ff:sera reconduit	II?HHe
ff:service due	HM>MHi
ff:set up	h9TMEG
ff:settl .	VO@MHU
ff:sgd #	EI?NDd
ff:shall be	RCFY>S
ff:shop .	UJcHH?
ff:should be	/CAK:x
ff:show this	9FBKHh
ff:si intende	^ENA=I
ff:si no	WYQgI,
ff:si può	VJ_EC?
ff:si rinnova	6BdCBR
ff:si se	UBA@TR
ff:si su	KKBLEb
ff:si te	:HMd=A
ff:si vous	HKW=YI
ff:si ya	TWNA=O
ff:sich der	MEV_>0
ff:sich nicht	EKT<aL
ff:sich um	BQO;?W
ff:sichtbar hinter	FLdBJB
ff:sie #	9Bi;7O
ff:sie bis	6CMbUD
ff:sie bitte	,^R>YI
ff:sie brauchen	0eaC5N
ff:sie das	=CLYA[
ff:sie den	n7QI3B
ff:sie die	_7O?WG
ff:sie es	ZEaJ<@
ff:sie für	^?AXDZ
ff:sie haben	7Q]@>M
ff:sie im	GGTK<_
ff:sie ist	ILALFf
ff:sie können	6@0H5t
ff:sie müssen	SXC>EX
ff:sie nicht	%^VIdB
ff:sie sind	=F:WEe
ff:sie uns	U?SC]C
ff:siempre .	<BZCDZ
ff:sig .	>F8I<n
ff:sig ra	VC@J>X
ff:sign .	-G[I]R
ff:sign :	aE<HNK
ff:sign before	KNBNcA
ff:sign by	:E9KaX
ff:sign up	9HGJAe
ff:sin costo	CG:F>i
ff:sin interes	DN9KEi
ff:sin otro	DC?@WZ
ff:since {x}	SWPH5N
ff:sind #	GL;E;g
ff:sind .	PI<J;c
ff:sind noch	NOaNMB
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	:WOTVF
ff:six month	?KTZSH
ff:slip below	ONaOMA
ff:slot .	UM>O;b
ff:smt .	DN>ONg
ff:so .	KGK[?P
ff:so don't	a^?KCC
ff:so far	KK=NGg
ff:so it	^:QMKF
ff:so no	DH:K;h
ff:so on	iHKNG=
ff:so please	o6TLZ.
ff:so that	5?[FaO
ff:so there's	99dK=W
ff:so we	;G_BAM
ff:so you	7]bJ>B
ff:so you're	@]DMHY
ff:so your	aE9J]O
ff:sofern er	LKjHH4
ff:soit jusqu'au	KMIOIa
ff:sola .	:F<HJj
ff:solde #	7AEJJr
ff:solo .	PAo?:1
ff:sonst läuft	DJRXZ2
ff:soon .	6BfG<Z
ff:sorry !	@;Ta3a
ff:sorry for	8Y<IYN
ff:sorry to	;HgLHH
ff:sort code	iH@J?=
ff:sort it	[DBM>M
ff:spese di	BI@LAo
ff:spring term	TI@MLQ
ff:spätesten am	=H@KBh
ff:spätesten {x}	@IGFaN
ff:sr .	Q>JB7_
ff:sra .	-MLF4i
ff:st .	4DAG?q
ff:st of	c@aNN=
ff:st payment	gGNNM;
ff:staat klaar	IHEL:g
ff:stand order	ZjDI:*
ff:standard variable	MMbON>
ff:start on	bL0KBa
ff:statt #	>JHF>f
ff:statu :	8E@K;m
ff:stay at	CI?LCi
ff:stay on	7TeJMI
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	RNbWA?
ff:std .	<K?NIl
ff:steht .	FLDKaF
ff:stellen sie	LM^N[;
ff:steuer #	DM9LHf
ff:still open	bN[KD<
ff:still to	>LGNMg
ff:stop it	>X;^FN
ff:stop on	BD4G>n
ff:stop using	KNIOHa
ff:stop work	ZBa<>B
ff:straight away	8CZMXT
ff:su abono	GHEKb@
ff:su cuenta	MaAA=M
ff:su dni	LHDDbA
ff:su favor	JJ@MDg
ff:su tarjeta	A;EZOX
ff:su vencimiento	=a<KGT
ff:sua posizione	HE@NCg
ff:subject :	<H?I+w
ff:subject to	aIYMO:
ff:subscription ¤	tHBKJ-
ff:sufficient balance	Yf9MG8
ff:suivant :	=HV[CK
ff:sul conto	Rl1;97
ff:sulla carta	@G[U8P
ff:sum insur	=KVLLS
ff:sum of	KO=OOf
ff:summe #	<INNNe
ff:suo credito	JLHNKb
ff:sur la	N]9GXF
ff:sur le	HU2@WS
ff:sur les	6WW[?R
ff:sur votre	,a6>cZ
ff:surcharge ¤	AMHNLf
ff:switch off	JGaLCK
ff:t #	VJ?MGU
ff:t .	MDSI2Y
ff:t l	N=IMEW
ff:ta !	RLaM@@
ff:tacite #	IH3ELm
ff:tacito rinnovo	=OpHC1
ff:tag frau	FJ@MFg
ff:take it	0^NaQ=
ff:take the	VHbX8G
ff:take you	aV?MKP
ff:take your	WAXM^=
ff:taken from	TI;NJb
ff:talk to	GMdLD=
ff:tard .	AKAKbI
ff:tard le	a=G;1^
ff:tardar el	/a4D>Y
ff:tarjeta .	YBV]E7
ff:tarjeta :	?^_NKB
ff:tax #	CM<OMj
ff:tax deduct	@M?ONl
ff:te bellen	j@IKK;
ff:te betalen	IV4GDY
ff:te doen	6PLRBa
ff:te lo	Wa6E;R
ff:te maken	8bDHX@
ff:te veel	IG;G=i
ff:te voldoen	69IMLs
ff:te zijn	;UCAZP
ff:tea .	hHHL3I
ff:tear up	0NJOMp
ff:tegen {x}	<G3APd
ff:tell the	4WgR9C
ff:tell us	"_S?F[
ff:tell you	IHXNb=
ff:tempo indeterminato	FLAKJb
ff:ten instalment	]GYHJ@
ff:ten laatste	]?KKFS
ff:ten laste	BKAMGe
ff:ten minut	TOXL?M
ff:ten work	>JWNQO
ff:term #	6C/JEz
ff:term .	7^>JcP
ff:term :	eXEME>
ff:term begin	XN>MIa
ff:term {x}	QB7I;^
ff:termijn van	KI=KFf
ff:termine :	GM?Mf=
ff:termine le	@R0H<i
ff:termine per	DGbJKI
ff:terug .	=WR9AZ
ff:tevreden ?	JM?Ld=
ff:textform gekündigt	KLCKLa
ff:th instalment	nFKON7
ff:than #	aFYEU>
ff:than {x}	DKLD/a
ff:thank for	?CVGaR
ff:thank you	OA<@]R
ff:that .	F@l?:?
ff:that date	dI_F[)
ff:that day	d<aPJ*
ff:that is	.a8LWT
ff:that it	aGF7A[
ff:that it's	AMDb9T
ff:that the	6a<bM^
ff:that time	JM:MDl
ff:that was	BK?NLl
ff:that we	[^4C4X
ff:that you	4GDVbO
ff:that you're	;MMl;0
ff:that your	6Cj<a4
ff:that ¤	bI6KJa
ff:that's ¤	?NHO@j
ff:the #	P:aR8I
ff:the above	:HKNJh
ff:the account	WkDH=3
ff:the agreement	J^YKI@
ff:the amount	=MWNJV
ff:the back	jEWG8A
ff:the balance	nIZK@5
ff:the bank	La9FXL
ff:the bar	aG[FV4
ff:the big	IL>M[L
ff:the bill	Q7QGAZ
ff:the bin	:M=NaV
ff:the board	TH>LSN
ff:the boiler	>M[?XC
ff:the book	eI5Ja6
ff:the bowl	<MBLHh
ff:the box	NZ@[9P
ff:the branch	?FVLFU
ff:the card	=]:XRX
ff:the charge	jI@LE<
ff:the claim	6^CK7i
ff:the committee	LEL@fF
ff:the company	?KGL[Z
ff:the cost	;:IMHm
ff:the council	3FYJ<b
ff:the counter	V[7KVM
ff:the course	bL5K3_
ff:the date	PCaM?O
ff:the day	KB_D/W
ff:the deposit	eLCJ=J
ff:the desk	DAbF=S
ff:the door	@GJBZQ
ff:the driver	<K?NaP
ff:the enclos	K@OK.f
ff:the end	9FTP7^
ff:the file	L]ZMH=
ff:the first	a;ZE-I
ff:the flower	HMGK=b
ff:the form	/HaBS_
ff:the fridge	=KCN>h
ff:the front	MXaT;5
ff:the full	Y??AMX
ff:the hall	6^7AaE
ff:the hear	CNHOJb
ff:the holder	JMfMI;
ff:the house	TGRH9Y
ff:the keys	?LYL8T
ff:the landlord	;LGJ=c
ff:the last	rBFV05
ff:the latest	;M;LX[
ff:the lease	@DhH>>
ff:the licence	_KTI6M
ff:the list	;X;>^Y
ff:the lot	7L@N]P
ff:the matter	[N<JWJ
ff:the name	]BP6:P
ff:the new	"PGaDb
ff:the next	RaZ]C5
ff:the night	_F?MAK
ff:the notice	[JbOK<
ff:the number	;aYJ9Q
ff:the office	2@a?U[
ff:the old	ZEKG%_
ff:the one	fD<H7D
ff:the original	GNDODh
ff:the other	WHaM:>
ff:the pack	=LPOIb
ff:the parish	CMLOIa
ff:the payment	DIGNFe
ff:the plan	ADLFDa
ff:the policy	jJ?HF;
ff:the post	:FDLOg
ff:the price	9D5>Wb
ff:the public	8JfB6C
ff:the register	@NUOKa
ff:the remain	UNE[]<
ff:the reminder	>M_MEQ
ff:the rest	e;MI?E
ff:the right	dB3JBT
ff:the road	JJcMK?
ff:the roof	FM?MS]
ff:the school	aOGOW=
ff:the second	W;@K<X
ff:the secretary	<IUKQS
ff:the slip	QKcL?D
ff:the spring	QJ=LZJ
ff:the summer	SMdU:>
ff:the tax	cC>MCF
ff:the term	ELDKBc
ff:the test	cB]N?9
ff:the two	>NaNJN
ff:the unit	>KV]b6
ff:the van	GKMGCa
ff:the vehicle	EKaMFM
ff:the wait	aEgL)>
ff:the way	EK@MAf
ff:the whole	UEBeIE
ff:the year	GB5d5a
ff:the {x}	f_DG59
ff:the ¤	.C=LkB
ff:them .	'Eha1M
ff:then .	W>k<:9
ff:then and	aFKG;P
ff:then on	ME<j5K
ff:then the	YJYa>:
ff:then you	AXaLMB
ff:there .	?[OMGR
ff:there are	MERI@W
ff:there is	2@IQV_
ff:there'll be	@J>LDk
ff:there's a	=TjD5D
ff:there's no	;PQA]L
ff:there's noth	2-aHRd
ff:they are	eED[9J
ff:thing .	1]1HAm
ff:thing we	<H>NaL
ff:this card	O=dG9?
ff:this certificate	;GLH;m
ff:this is	<1PBQe
ff:this letter	UA8BOa
ff:this one	MYOG=O
ff:this plan	WA^WD=
ff:this policy	KAaMMF
ff:this the	aMQ^G5
ff:this time	9H=GTZ
ff:this up	7AANOp
ff:this week	HN>LAf
ff:those who	^HBH;N
ff:three month	LNeMJB
ff:three year	DM7JAq
ff:through the	@H?L_M
ff:through {x}	IX&ZNT
ff:thu {x}	BH:Jk<
ff:thursday {x}	TG7JKa
ff:ticket .	;MOBXN
ff:tien que	CPNJ?^
ff:tiene que	"WG>Rb
ff:till #	DN>OHh
ff:till {x}	IGOJ4a
ff:time .	NHF:3n
ff:time :	=C?Hk8
ff:time and	HN<ONg
ff:time on	<^;aAC
ff:to #	P9WRML
ff:to :	>JCMKs
ff:to a	n?O:9B
ff:to account	7^IOHV
ff:to all	7H;[5d
ff:to an	aHOLJE
ff:to and	NW8K<_
ff:to any	dAeLC/
ff:to avoid	^dDHH1
ff:to be	>5PL^Q
ff:to book	;G9LeE
ff:to cancel	4na>])
ff:to claim	CLHNCh
ff:to come	=KfM?O
ff:to continue	?YuHJ#
ff:to do	)TDA1n
ff:to drive	IIlMF6
ff:to extend	LMeNL=
ff:to get	MYXE?J
ff:to go	#Ua:0f
ff:to have	S?[XP@
ff:to keep	8@~E?1
ff:to leave	EKkNK<
ff:to look	9aaM?L
ff:to make	3KXNIa
ff:to mobil	IKBOKe
ff:to month	7[IS=[
ff:to mr	LG9L7m
ff:to our	3J_@YX
ff:to pay	Oa+W0R
ff:to put	IMgNL;
ff:to renew	FJtMH+
ff:to say	CITa;G
ff:to see	=@bJ?L
ff:to send	@aJLIQ
ff:to sign	:F[Ca@
ff:to site	aOPOP?
ff:to stay	@WpLD/
ff:to stop	9aWHAE
ff:to tell	EAaKa:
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
ff:top up	cBMKFC
ff:tot #	R93A,o
ff:tot de	:KZWBS
ff:tot eind	LMINBd
ff:tot en	Q]3C5X
ff:tot {x}	BM=]WN
ff:totaal ¤	)95HcX
ff:total #	F31I8z
ff:total :	DJFOMg
ff:total a	?KKOMe
ff:total amount	eDaNJ9
ff:total charg	CKAMGk
ff:total chf	LI@NMg
ff:total due	cMDN>D
ff:total now	:AONMi
ff:total ttc	jC;NM4
ff:total ¤	d]1F*@
ff:totale #	KA6LHb
ff:totale ¤	?KENKi
ff:tous les	LLJOHa
ff:tout est	:JCM?m
ff:tout moment	AY6Y<^
ff:tout seul	T?bD?C
ff:train on	OHEL>X
ff:transfer the	8B?OHk
ff:transferable .	KLgNK<
ff:transferencia .	dV>KJ;
ff:tre mesi	BE@C<i
ff:tres años	Ua6@UO
ff:tres mese	aE>LZH
ff:troi ans	=F^B[A
ff:try again	WR@MLH
ff:très vite	=UT>8a
ff:trésor public	eEAIFA
ff:ttc #	hA0LLH
ff:tu tarjeta	:CiE?A
ff:tu veux	?C7E=p
ff:tues {x}	KOHOHa
ff:tun .	=a7DJa
ff:turn up	@I:K[[
ff:two days	^B?K=X
ff:two month	>JcKIE
ff:two week	BH3KAs
ff:u #	GKHL9j
ff:u .	P@L?7a
ff:u aan	LKUE=]
ff:u dan	@E[Fd4
ff:u dat	G=T?YP
ff:u de	V;_UQ@
ff:u doen	FGGMEd
ff:u een	AY=A9b
ff:u er	BHN_a1
ff:u hebt	?a6EeG
ff:u heeft	HKEMJa
ff:u het	X:jG7>
ff:u hoeft	IVB7)b
ff:u krijgt	6KaYJA
ff:u kunt	BEVDaC
ff:u niet	ZU8]PF
ff:u nog	BHUa@;
ff:u ontvangt	IK<NJh
ff:u voor	V^IF=>
ff:u wel	YA9JJT
ff:u zelf	[:NFVF
ff:uhr .	S[7DSK
ff:uhr im	QYCLf6
ff:uit de	BC7E;m
ff:uiterlijk {x}	CRXC6Y
ff:ultimo giorno	H=5C?p
ff:um #	XUWYZ3
ff:um ein	AFW5CV
ff:un abbraccio	UM/YPK
ff:un abrazo	5TI[<_
ff:un altro	BGdM8E
ff:un an	:I@S/g
ff:un anno	VTSXO5
ff:un año	;PaKJL
ff:un mes	^M_99B
ff:un mois	Z6J98a
ff:un nouveau	>Ip<97
ff:un saludo	TZ/4C]
ff:una mail	JXgDE1
ff:unbestimmte zeit	@NDb?N
ff:und am	@E=^<[
ff:und danach	7W0E?i
ff:und die	YJ<W5^
ff:und wird	BHDKKf
ff:und {x}	IMAMg;
ff:under the	aELMZ<
ff:unit #	XK=I8]
ff:unles we	>GGEaG
ff:unles you	;AdBAE
ff:unpaid .	CIJNJf
ff:uns bis	<GGACd
ff:uns nicht	i7QLH:
ff:unser konto	h>DLB>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	SBfHE?
ff:until {x}	Ra7DKW
ff:up .	7?JBDj
ff:up and	_K_LA<
ff:up by	_=HJAQ
ff:up for	7J=U[U
ff:up from	ELDNFb
ff:up front	=FaKEH
ff:up on	)]8KUf
ff:up the	FKAIBh
ff:up until	<G@M<o
ff:uren #	HN>OKh
ff:us .	NJ[=>P
ff:us a	iW<IX>
ff:us and	T]?KXI
ff:us by	6bMDDW
ff:us for	IKaC[=
ff:us have	<FaM@J
ff:us in	<^9YFa
ff:us know	8?dDSP
ff:us noth	EGOONa
ff:us on	TB]M@E
ff:us that	FKCOLd
ff:us the	^KEM@K
ff:us to	LaVG8G
ff:us ¤	G>bMBD
ff:usd #	KLZLZ@
ff:use the	oD5FXE
ff:use your	gIIOJ;
ff:used #	F@HMKe
ff:using your	KNEMJb
ff:usted .	F@MC[Q
ff:usual .	5KHOIo
ff:uw nieuwe	W=NH[S
ff:uw reken	AhUKA>
ff:uw verzekeraar	IIENLc
ff:v #	YGPMa<
ff:v .	aD@H9K
ff:valable jusqu'au	KLEMHe
ff:valid to	IJ:JKg
ff:valid until	XDMH9S
ff:valido fino	JJ<JAm
ff:value ¤	bJ?ILC
ff:van #	T*V@YN
ff:van de	:ULW]F
ff:van het	7ADT/j
ff:van je	EE>F4n
ff:van ons	8Ba88T
ff:van tevoren	HUKE=Y
ff:van uw	Nc1E]?
ff:van {x}	38FcGW
ff:van ¤	=<FB;n
ff:vanaf #	:AJI-n
ff:variable rate	CMfMG<
ff:vast .	;ILV^;
ff:vencimiento :	^=:MFP
ff:vencimiento del	eEHLN<
ff:vencimiento {x}	W70H<b
ff:venerdì {x}	6DHWUS
ff:verbrauch #	=KCLIi
ff:verlengd .	V;cH<E
ff:verlengen .	KKeLJ;
ff:verlängert sich	?L_S9G
ff:verlängerung #	KL5]Ga
ff:verlängerung kann	OOcNO<
ff:vers le	[PFE@H
ff:versement #	^@LMNF
ff:vertrag endet	KKcHGE
ff:vervalt {x}	<F=MIo
ff:via dei	GLJM@e
ff:via mijn	g?7Da;
ff:via roma	9==F_H
ff:vielen dank	J=FIEb
ff:vier wochen	:H^==P
ff:visit {x}	UI:JUN
ff:voldoen ¤	:@MNOj
ff:vom {x}	4X,Z1n
ff:von #	1=TO@e
ff:von ihnen	5eH_6B
ff:von ihrem	6j>KI>
ff:von selbst	?EM=QW
ff:voor de	;PUDQS
ff:voor een	<^Z=[5
ff:voor het	>KCDOa
ff:voor u	<NXT8R
ff:voor uw	PaTK?>
ff:voor {x}	F/4FNn
ff:vor .	hL?>RA
ff:vor ablauf	EFbEDG
ff:vorauszahlungen #	AI>LGl
ff:vorher .	HMXKa<
ff:votre abonnement	LIbKJF
ff:votre assurance	9_8MFV
ff:votre carte	L4PE@[
ff:votre charge	4_VHAB
ff:votre compte	5g8DGZ
ff:votre contrat	QY1B<c
ff:votre demande	a:9CB]
ff:votre facture	LIFN?c
ff:votre ligne	RG>ID]
ff:vous .	ZE9FFV
ff:vous avez	DQb;6L
ff:vous convient	>D]J?P
ff:vous metton	JIKOLa
ff:vous n'avez	VOT=3M
ff:vous ne	6OX?XK
ff:vous pouvez	6NP=dE
ff:vous préférez	^M@DGK
ff:vous sera	SWE46a
ff:vous souhaitez	I>CKTc
ff:vous êtes	9NXa>E
ff:vriendelijke groet	C]QW>G
ff:vrijdag {x}	CL8Y9a
ff:vto .	V@7IFW
ff:vóór {x}	CL83=m
ff:wait .	:H3DCp
ff:wait list	XCnI%>
ff:want it	c6GHBI
ff:want to	1ZiG8B
ff:was a	;@GMFf
ff:was due	CKENLe
ff:wat moet	DEFMEd
ff:water ¤	?K<MFu
ff:way .	GLHM?c
ff:we also	UaVMK:
ff:we are	JVR?5W
ff:we can	VR&W.d
ff:we can't	HDaaC;
ff:we do	OaaKD5
ff:we don't	NCTYZ<
ff:we had	FJCIFg
ff:we have	L:@EUa
ff:we haven't	ZM;KA_
ff:we hear	X?@Tj,
ff:we hold	6EXLFc
ff:we hope	;MT]=a
ff:we may	_Hi?79
ff:we must	8HXMD_
ff:we need	4VUFXJ
ff:we pay	@F?L^Q
ff:we shall	TKSa??
ff:we still	aN?NM]
ff:we will	^U2D3j
ff:we won't	H=Q@?Y
ff:we would	aKHLFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kc=:K
ff:we'll send	4CEFDi
ff:we'll take	TDRk4:
ff:website .	hBBKS?
ff:wed {x}	BD=L9q
ff:week .	EGRF4a
ff:week before	TH]H8K
ff:week notice	GI:J_U
ff:weekend .	c?DK?M
ff:weer een	aJV^;;
ff:weiter .	HB;f<S
ff:weiter jahr	?BYZ@B
ff:weiter und	?LbD@I
ff:well .	T@TK@Z
ff:well done	7KAGaP
ff:werden .	MT;BCa
ff:werden sie	Z60@>X
ff:what you	:S<X[V
ff:what you'd	IGEKEa
ff:whatever is	EOhBB<
ff:when it	RIAL;c
ff:when you	?<8GcS
ff:which is	?MVGB]
ff:who has	PL>[D[
ff:wie gewohnt	AG;MBk
ff:wij de	WFI[Q9
ff:wij een	FKAMEj
ff:wij niet	OHP]9C
ff:wil je	<<ZEFV
ff:will be	VGL=VL
ff:will call	PK@NHc
ff:will collect	Ja@MKW
ff:will come	:KYJ3T
ff:will have	QKaMBD
ff:will leave	A?YLF[
ff:will not	^@iC;7
ff:will reach	IIGNKb
ff:will renew	MH*KMv
ff:will ring	^LSK8M
ff:will show	@HLMIe
ff:will still	^M[H<A
ff:wilt u	@5IFU^
ff:wir .	@H=@Sa
ff:wir am	;JZ@YL
ff:wir auf	OFbHX<
ff:wir bitten	DKEFHb
ff:wir das	UJfE;7
ff:wir den	Y;NP5N
ff:wir die	_KVJ[0
ff:wir ihnen	@YaUD?
ff:wir nicht	@VLa6O
ff:wird .	I@Q>@Y
ff:wird am	CGDKCh
ff:wird der	>J_Ia:
ff:wird nicht	?C];AT
ff:wish to	FEgI;J
ff:with any	EK5I@m
ff:with fine	bNDNGB
ff:with it	CN^]K<
ff:with kind	LKIL@]
ff:with me	YKTKY>
ff:with our	:LFMGk
ff:with thank	S:CJ5Y
ff:with the	<>HASd
ff:with this	aDDC[?
ff:with two	FM_I?M
ff:with us	>R>TGd
ff:with you	7EVMFe
ff:with your	DKV@?Y
ff:within #	:>?T5u
ff:without any	JN=NLf
ff:without further	_LYLG>
ff:without it	EJWJd0
ff:wo {x}	IK?J4p
ff:wochen .	=JNAYR
ff:wochen frist	LObHEC
ff:won't be	]CN9>V
ff:won't open	CNjGH6
ff:work .	.DGF:m
ff:work day	9cSMJC
ff:would be	?MWIIU
ff:would have	hJYMF9
ff:write to	_F_JC>
ff:written notice	?IKHZY
ff:während der	HJDM@g
ff:x #	FC%IAt
ff:x ray	FJKOHc
ff:x ¤	-D6LaS
ff:xxxx #	Y=DKFQ
ff:y #	PH>JRX
ff:y a	BMK>T[
ff:y el	F9[=%c
ff:y la	V@aICH
ff:y le	DF<CJb
ff:y los	X?XG=J
ff:y no	V71bFV
ff:y se	U;CC=a
ff:y si	>T(eY<
ff:y {x}	_K@Z=A
ff:ya no	VZIL;K
ff:year #	CK?GAi
ff:year .	A[Wa'F
ff:year :	E>GGaN
ff:year and	RA;Y;b
ff:year fixed	KICKKe
ff:year old	IKcH]6
ff:year on	AJCFFe
ff:year to	;FiSZ4
ff:year ¤	RHBKAc
ff:you !	_D@JSB
ff:you .	<QZ@DV
ff:you ?	^^aA81
ff:you about	JNbOKD
ff:you agree	HG=B^S
ff:you and	<J0K@w
ff:you are	?aQW0R
ff:you asked	BI8MCo
ff:you at	BL3NMq
ff:you book	>CJNIh
ff:you by	R@KC[M
ff:you can	@aK;^J
ff:you can't	Z<XFPD
ff:you come	BL6LRa
ff:you don't	5M^YAR
ff:you fancy	@M_NBH
ff:you for	CL@>V]
ff:you get	8G>HTn
ff:you go	5>EKAi
ff:you had	5X8L^M
ff:you have	Ea8=Hb
ff:you haven't	[FAM]?
ff:you in	G?ECVZ
ff:you like	HU7<;e
ff:you must	L>GE9e
ff:you need	32UQRa
ff:you needn't	0G4KAu
ff:you now	DMEOHh
ff:you on	0KGFUb
ff:you owe	E8;[=m
ff:you paid	_C]EW4
ff:you pay	8SYZYA
ff:you say	HNeDZ<
ff:you sign	0H]K;W
ff:you so	^DZNM?
ff:you tell	D@GKCa
ff:you think	H>JHYV
ff:you used	9J8JCp
ff:you wait	<GWLDV
ff:you want	R98E4q
ff:you were	CIFGaF
ff:you will	PF]H:H
ff:you wish	JMUM>Y
ff:you won't	VUS==Q
ff:you would	?WULLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH;a
ff:you'd have	5HjUV-
ff:you'd like	<TaKBF
ff:you'd rather	3QIGaT
ff:you'll be	@ECPcC
ff:you'll get	<LXMHU
ff:you'll have	EMaMIG
ff:you'll need	JOgNW3
ff:you're a	ENUM?Y
ff:you're in	HOEaBE
ff:you're on	S=]I9O
ff:you've done	JN>MIe
ff:you've had	>KaCIQ
ff:you've paid	]L8MBa
ff:your #	]KNJ:S
ff:your .	LW<J9X
ff:your account	JGZE7V
ff:your badge	IMkNJ6
ff:your balance	>D_MJJ
ff:your bank	&aHJ?h
ff:your car	<LYHUS
ff:your card	ZBL8PM
ff:your check	eFUJ<<
ff:your child's	fIHOA@
ff:your contract	DH>KT]
ff:your cover	hGjA>+
ff:your deposit	DNVM7a
ff:your doctor	GKbLAK
ff:your employer	a]TII9
ff:your file	FJ5JIn
ff:your first	JI9K]N
ff:your health	YB?K>Z
ff:your id	JKeL?A
ff:your last	BLM[=U
ff:your licence	fH8AY7
ff:your membership	4CL_6[
ff:your mind	Z;LIDQ
ff:your money	7GYJ>a
ff:your name	=I>GgE
ff:your new	RT9MAa
ff:your number	YDOJ>U
ff:your old	EMrI>.
ff:your passport	>FVJaG
ff:your payment	G;MK=c
ff:your pension	LKGOIb
ff:your plan	8YPWSJ
ff:your policy	e<=BR[
ff:your receipt	DKLJ;_
ff:your record	>IFM[S
ff:your salary	FLPMa=
ff:your saving	;LJNS^
ff:your share	?H@NMl
ff:your sincerely	CaHTY?
ff:your stand	XkEK;+
ff:your subscription	SJ@NMW
ff:your tenancy	?M<WV[
ff:your ticket	BH2E_O
ff:your to	WK?LJX
ff:your visa	<CcUEA
ff:your ¤	XH9L[G
ff:zahlbar bis	X@YGAI
ff:zahlen #	6?GLEm
ff:zahlen sie	Y-PCMO
ff:zelf een	DKVJ:X
ff:zelf niet	<cJNJ@
ff:zelf over	T5HJ[S
ff:zes maanden	QFL^7N
ff:zes weken	]G@I?Y
ff:ziekenfond #	BKAMGe
ff:zijn .	J?5B]Q
ff:zorgt u	cQWKN-
ff:zu #	KGPB@[
ff:zu .	dFNF6D
ff:zu den	QZ=d>9
ff:zu zahlen	-Z7DU^
ff:zu überweisen	PbFKH8
ff:zum ende	>JWZ>G
ff:zum {x}	JD2PXa
ff:zurück .	ZE6K=[
ff:zwei wochen	9C3H=s
ff:{x} !	3FfNSE
ff:{x} #	wY,F9=
ff:{x} .	VM0EeU
ff:{x} :	VU4[KK
ff:{x} ;	JT>8iG
ff:{x} ?	B36H[a
ff:{x} a	'eY;NK
ff:{x} al	7V"P4s
ff:{x} all	CL_F8O
ff:{x} an	:BJSYL
ff:{x} and	<USBJ[
ff:{x} aprè	aD;H?P
ff:{x} are	6L=OFr
ff:{x} as	3MbH:Q
ff:{x} at	U?*EDp
ff:{x} au	KVN>ET
ff:{x} auf	09<JCx
ff:{x} balance	HN?NNe
ff:{x} bei	?GIHQ]
ff:{x} bij	XFQG;Y
ff:{x} bis	0QQaSC
ff:{x} bleibt	V_JJJ<
ff:{x} bring	gIBI<I
ff:{x} british	faOJH1
ff:{x} but	DMKOEb
ff:{x} card	HJLNIb
ff:{x} cash	@GKNEh
ff:{x} chf	<9U[CL
ff:{x} con	M;EEO]
ff:{x} de	HE5]aP
ff:{x} do	JLLNIa
ff:{x} e	aB&4Oa
ff:{x} en	a*N@YO
ff:{x} et	Dc5YCN
ff:{x} for	5ZaA_=
ff:{x} free	8DcHV?
ff:{x} from	?JWN<h
ff:{x} geschlossen	_LEZ>D
ff:{x} has	ENKMMb
ff:{x} home	<FF@cA
ff:{x} if	<YAD[U
ff:{x} il	@?[^BD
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
ff:{x} mon	IYIL<Y
ff:{x} no	.>6H0~
ff:{x} nur	?F5a4S
ff:{x} o	AI7MEl
ff:{x} ohne	gE;MJT
ff:{x} om	ZD>H:^
ff:{x} on	EDhMX9
ff:{x} op	@J>L=j
ff:{x} or	?>%FKp
ff:{x} ore	ZSOS0H
ff:{x} paid	=NKOMf
ff:{x} para	bDINJD
ff:{x} payment	/HJMHv
ff:{x} please	MF=J.j
ff:{x} por	G59G>g
ff:{x} pour	aF8J;R
ff:{x} r	/b@L9N
ff:{x} rent	;EKLJj
ff:{x} report	MOKOAc
ff:{x} salary	FLMNKa
ff:{x} saldo	RS>IHR
ff:{x} sans	_IY?=I
ff:{x} se	Y=PG?Q
ff:{x} si	>BhJ>A
ff:{x} sin	DD@IBe
ff:{x} so	"QVES_
ff:{x} sonst	CL>IFg
ff:{x} t	N=DY:[
ff:{x} thank	NMFO<f
ff:{x} the	_D8GWH
ff:{x} through	IU<H;[
ff:{x} to	_]3?1U
ff:{x} tot	FH4_;a
ff:{x} u	V>VK@U
ff:{x} um	bW@Jd/
ff:{x} und	H?)SS_
ff:{x} unterschrieben	^J?NMU
ff:{x} until	>K@MXW
ff:{x} van	BKGJ6m
ff:{x} von	:EL[_7
ff:{x} was	SF>KaB
ff:{x} we	aG9LIZ
ff:{x} we'll	=I]KHL
ff:{x} weer	VI:VRM
ff:{x} whether	SITM9T
ff:{x} wieder	?JH<aO
ff:{x} will	aFAI?M
ff:{x} with	mE6J=F
ff:{x} y	LMCN:a
ff:{x} you	NTjMI5
ff:{x} your	LKBLDe
ff:{x} {x}	#MoE"a
ff:{x} ¤	}W5GK)
ff:{x} à	dU<CY<
ff:{x} è	4eCKDH
ff:¤ .	?^a(TG
ff:¤ a	f96JBU
ff:¤ al	?FH_;P
ff:¤ am	eIENZ7
ff:¤ au	eLNH>M
ff:¤ en	<aRMFK
ff:¤ fällig	fIMOO;
ff:¤ iva	=BcH>H
ff:¤ jusqu'au	aNLOMC
ff:¤ le	Z;YKHI
ff:¤ offen	aDbNN>
ff:¤ par	5C_YKA
ff:¤ per	j=K[7-
ff:¤ pour	nKIOK9
ff:¤ que	8A>LFn
ff:¤ réglé	=LfMH?
ff:¤ se	aB7LJN
ff:¤ sera	LEaGAC
ff:¤ ttc	=HhCJ?
ff:¤ wird	LKGNId
ff:¤ {x}	XaaHE4
ff:ª .	?WZJDD
ff:ª rata	VW?HDJ
ff:º {x}	Y^DLB4
ff:à #	I?A?[W
ff:à ce	D@;CFh
ff:à charge	MJCNJd
ff:à défaut	jA^X70
ff:à faire	-ULE:^
ff:à l'agence	>EaKHF
ff:à l'article	Ga?ILZ
ff:à l'avance	[@OBZF
ff:à l'ordre	bJHK^7
ff:à la	Q:W10d
ff:à partir	]RID;F
ff:à payer	6VW>PV
ff:à présenter	HMaLDB
ff:à régler	W@<JEX
ff:à sa	ZF=KFQ
ff:à tout	AY6Y<^
ff:à très	7TTV4Z
ff:à vous	G>'8On
ff:à ¤	HN@MLd
ff:è a	a9K_=A
ff:è automatico	?JeMGQ
ff:è di	>Ic75]
ff:è dovuto	5=5Y5o
ff:è fissata	GXZNG>
ff:è in	K];K[@
ff:è stata	5HCJ[_
ff:échéance :	>[FMBU
ff:échéance {x}	ZCBM?S
ff:último día	>EAKBh
ff:übertragbar .	ABb>CE
ff:überweisen .	Y?EKFT
ff:überweisen sie	r8JEW3
first	NX"V6a
ka:after	H>oNF>
ka:already	FJFC>j
ka:amount	gC8A>V
ka:apply	@8b=TJ
ka:before	JDm3FM
ka:bill	O:FXNT
ka:born	<EPJ@f
ka:by	DI?FDn
ka:cancel	U?SZ:M
ka:closed	f22E@[
ka:confirm	^FMF?N
ka:contract	U:a[0H
ka:cut	q8./XH
ka:dated	P=bK-Q
ka:day	O?WM>X
ka:debit	IsNF:B
ka:deliver	a:R3:S
ka:discount	Z>W=*T
ka:dunning	t>C1@B
ka:ends	<IRESY
ka:form	I7C;aT
ka:free	"8FCLu
ka:goeson	&Ig]BI
ka:guarantee	P8V>(W
ka:if	N@X@HX
ka:instalment	LSbJ>F
ka:insurance	KI[P2S
ka:itself	@[THMI
ka:leave	P.Ds8L
ka:money	[OJH9Z
ka:month	ASnM2E
ka:must	J4g?TI
ka:new	DFfMCK
ka:not	I8]Y@Y
ka:notice	]Nd4T7
ka:offer	KET:RR
ka:owed	[PDC?U
ka:paid	D;AG<t
ka:pay	f9=>:_
ka:period	S4PXJN
ka:permit	<UOH(b
ka:please	^@B?VJ
ka:premium	:OCR-n
ka:price	?JT>@a
ka:received	//ZABs
ka:refund	3JTREa
ka:renew	%BihK<
ka:rent	E=MLHa
ka:send	=F=OUc
ka:starts	W5LXBQ
ka:subscri	aGSf;>
ka:tell	7FZZFT
ka:thanks	LA@?6k
ka:trial	4@a_U6
ka:unless	N?_ZL;
ka:valid	87]5*a
ka:visit	9<TBIc
ka:want	O>L_EJ
ka:week	3EU8?m
ka:within	L6:[H[
ka:year	KHU]@N
kaa:after if	[BU>NC
kaa:after lateby	MI^7TG
kaa:after money	OCZHb@
kaa:after month	=EaI[E
kaa:after not	UMic:*
kaa:after renew	FK]O<D
kaa:after we	ST,BcO
kaa:after year	BL<W?g
kaa:after you	CPV:AU
kaa:already day	?Y]KFC
kaa:already if	Ka;H?a
kaa:already month	8B^a2B
kaa:already year	JWbCL>
kaa:already you	D[EE4^
kaa:amount owed	dKSNM:
kaa:amount you	R6DH@c
kaa:apply you	XFU>KL
kaa:before cancel	NN]KM@
kaa:before if	XJXF@I
kaa:before money	8AV:ZU
kaa:before month	:Hd9<K
kaa:before new	[KGVT>
kaa:before not	@H]HHM
kaa:before tell	8LU<>^
kaa:before we	aGF]7A
kaa:before year	?XGA5]
kaa:bill amount	JMENLa
kaa:bill money	1Vb<^Q
kaa:bill not	<NDIJg
kaa:bill you	C?"ZeS
kaa:by closed	HLLMBa
kaa:by from	@M[Q6Z
kaa:by lateby	BMBADk
kaa:by money	kH@L;A
kaa:by new	_M4K@U
kaa:by not	KKZT?L
kaa:by owed	JnZF65
kaa:by pay	4JILDn
kaa:by tell	HN_BW?
kaa:by we	RH=J;a
kaa:by year	ENZM?U
kaa:by you	Q@UQUE
kaa:can by	0Z28Wj
kaa:can cancel	6J=[ZS
kaa:can debit	^MZK@@
kaa:can leave	]M>e>8
kaa:can not	RGaUAB
kaa:can pay	;N^MCN
kaa:can send	fMMJ:O
kaa:can we	5I1ReE
kaa:can you	7A[3@f
kaa:cancel before	?^THLL
kaa:cancel by	EJT>JZ
kaa:cancel can	GZ:UHQ
kaa:cancel contract	BK<GLk
kaa:cancel day	AJqHM8
kaa:cancel lateby	FJi:I7
kaa:cancel month	GFO:IY
kaa:cancel not	<@RZa=
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L4
kaa:cancel you	_?'AFc
kaa:closed we	_A6BTG
kaa:contract cancel	ZH8EIT
kaa:contract goeson	BJUa?H
kaa:contract if	KN>aJL
kaa:contract month	AEUL>a
kaa:contract renew	QL;cBB
kaa:cut we	eKKJI?
kaa:cut you	NHVF<S
kaa:day after	TY?HGa
kaa:day before	-GZ;6a
kaa:day from	>MBMEj
kaa:day money	?JFLLg
kaa:day not	<NO_]<
kaa:day pay	aA_GH@
kaa:day year	EKX_F:
kaa:day you	/9m9UA
kaa:debit money	[i:R97
kaa:debit not	2Uh2^5
kaa:debit pay	M7AED^
kaa:debit you	ZkLE54
kaa:discount you	WI6IAb
kaa:dunning you	^JBH=O
kaa:ends dated	8KFJFi
kaa:ends if	UM=E?_
kaa:ends not	@J@W[P
kaa:ends you	DQiT?>
kaa:from by	IK=NDj
kaa:from money	QA+G;k
kaa:from we	BHbLZ;
kaa:from you	kUWP=6
kaa:goeson before	SYe>>2
kaa:goeson closed	@NEMBh
kaa:goeson money	@L][G@
kaa:goeson month	?RILB]
kaa:goeson not	GElACA
kaa:goeson year	BFRf>=
kaa:goeson you	J:ZaY<
kaa:if already	nC8FY3
kaa:if apply	>MJBYU
kaa:if cancel	aK[LF<
kaa:if money	Ha;KGS
kaa:if not	NBYW8M
kaa:if paid	gMAKE9
kaa:if pay	=DH=[S
kaa:if renew	3@aR9L
kaa:if tell	8AAAX]
kaa:if visit	JMSM;a
kaa:if want	SKgI<A
kaa:if we	/ElP4C
kaa:if you	S?aDW@
kaa:insurance by	8MA]J]
kaa:insurance cancel	rKC8I5
kaa:insurance ends	LNT@]L
kaa:insurance leave	]I[;D?
kaa:insurance money	@N?N]]
kaa:insurance not	IKFIFa
kaa:insurance pay	9DIMMj
kaa:insurance premium	=M[NJW
kaa:insurance renew	4M;q7>
kaa:insurance you	HYXA:K
kaa:itself money	BEO_@N
kaa:itself not	_LTMK>
kaa:itself renew	CG]V@G
kaa:itself year	C@fBBL
kaa:itself you	<f9GGP
kaa:lateby day	P8PcO@
kaa:lateby money	8^YICG
kaa:lateby month	9@_>GT
kaa:lateby tell	NIYD?S
kaa:lateby trial	DCeH?=
kaa:lateby year	QH>CPa
kaa:lateby you	[EFaR5
kaa:leave you	V=POHN
kaa:money already	8Vba?3
kaa:money before	[aKH><
kaa:money by	jbWE[%
kaa:money closed	nFEIF4
kaa:money day	_J=MFG
kaa:money debit	aJF?DC
kaa:money from	YeV>;8
kaa:money if	lL@J?9
kaa:money month	?6gUBL
kaa:money new	i<a]@*
kaa:money not	F<6ZNa
kaa:money owed	XO>CYH
kaa:money paid	"AFKI~
kaa:money pay	aBOK>K
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>KZNKL
kaa:money tell	aaPB;8
kaa:money thanks	;MMONd
kaa:money we	T<]JCK
kaa:money week	0W2FT]
kaa:money year	TQ_U.:
kaa:money you	ZcHR,>
kaa:month after	]Wa>>8
kaa:month before	-9m0EL
kaa:month by	XHZ<CL
kaa:month ends	dH6NEC
kaa:month if	BMiBD9
kaa:month money	1ERa2T
kaa:month premium	@EGNMh
kaa:month price	@L^T>G
kaa:month rent	ZL[JK?
kaa:month we	AKEC?f
kaa:month you	<OjCF8
kaa:must by	FJ_K<J
kaa:must new	HNpLI0
kaa:must not	DKAE6k
kaa:must paid	cN7^A8
kaa:must tell	_F_?@<
kaa:must we	[EI:XE
kaa:must you	-DRCZV
kaa:new amount	@^DJGM
kaa:new day	:MDMCc
kaa:new debit	>X[HGF
kaa:new lateby	aK=M]?
kaa:new not	>K_FIH
kaa:new premium	8GJMLa
kaa:new starts	>L9JHk
kaa:new subscri	@KJ[FU
kaa:new year	YCPg:9
kaa:new you	6Ha3[J
kaa:not after	KJ>DAf
kaa:not already	JNbLDF
kaa:not apply	PA9@9f
kaa:not before	DEhY3?
kaa:not bill	9GOQ^N
kaa:not contract	LL:bFI
kaa:not cut	aMGIIP
kaa:not day	dIXC89
kaa:not debit	/AeY3J
kaa:not dunning	KH6?@a
kaa:not ends	YMUH]9
kaa:not from	@LJe9A
kaa:not goeson	M?uE-=
kaa:not if	K;cRHA
kaa:not insurance	@IwAD+
kaa:not itself	8HaERR
kaa:not lateby	HLa@FE
kaa:not money	SC@a=P
kaa:not month	DISL?X
kaa:not must	D899b_
kaa:not new	JG]]R9
kaa:not notice	OM?HDa
kaa:not owed	KG<GRa
kaa:not paid	y>0B44
kaa:not pay	<K4SLf
kaa:not premium	sKEEJ/
kaa:not price	UKaBCE
kaa:not received	1GbDLL
kaa:not refund	?YV^<@
kaa:not renew	(OlFi(
kaa:not send	?>4aRa
kaa:not tell	VWa[1:
kaa:not valid	NMdHF=
kaa:not visit	NKbC9G
kaa:not want	LDOa>J
kaa:not we	hS>SBF
kaa:not you	>;C]]T
kaa:notice month	HKe<EB
kaa:owed after	aCDJGL
kaa:owed by	RMHH<a
kaa:owed dated	YF9F4R
kaa:owed day	4MaLE[
kaa:owed money	O?CJBZ
kaa:owed not	[LVK7H
kaa:owed we	BIKMGb
kaa:owed year	DF@Y=_
kaa:owed you	KCAK=g
kaa:paid before	UL9ID[
kaa:paid by	YDVH4L
kaa:paid money	gHFK@C
kaa:paid thanks	@NLNNa
kaa:paid you	@H?I^T
kaa:pay amount	dLHH;D
kaa:pay by	O=RG=Y
kaa:pay can	=LFCW^
kaa:pay debit	XN>IJQ
kaa:pay from	LL>NH]
kaa:pay money	aAON4O
kaa:pay not	IHS=JZ
kaa:pay received	EELNMc
kaa:pay we	XG:T:S
kaa:pay within	8L@LIo
kaa:pay you	P??HVV
kaa:period month	>LPJGX
kaa:permit debit	B>DMJf
kaa:please pay	jNCKA9
kaa:please tell	0JNDWg
kaa:please we	MJ?GCc
kaa:please you	JEbXP;
kaa:premium money	%9WGDs
kaa:premium not	[H=ECT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%9dW9O
kaa:received thanks	<MNOOe
kaa:received you	@GWW[G
kaa:refund money	GIAKKd
kaa:renew by	BLdKKA
kaa:renew if	MOhFN:
kaa:renew itself	A@NV@X
kaa:renew money	=L[eC8
kaa:renew month	@KgX@9
kaa:renew we	>H]aE7
kaa:renew year	CGIGBf
kaa:renew you	-SLXd>
kaa:rent by	aMDIJD
kaa:rent money	?T];[N
kaa:rent month	FLAb;L
kaa:send by	PFTKg9
kaa:send we	RC[@>S
kaa:send you	FZ%]KX
kaa:subscri cancel	kIG<G9
kaa:subscri goeson	;EB_@S
kaa:subscri money	O:ZP:N
kaa:subscri year	aLDc-B
kaa:subscri you	4]:aJV
kaa:tell by	EFRK;g
kaa:tell cancel	@KGl<9
kaa:tell day	GWgAJ<
kaa:tell month	9Dg0=G
kaa:tell not	TK=c:I
kaa:tell we	?>Y_IB
kaa:tell you	M;HL<a
kaa:unless can	BOY9c=
kaa:unless cancel	XFa7EK
kaa:unless goeson	UHPf42
kaa:unless if	GKj>C4
kaa:unless renew	GKLa=F
kaa:unless we	OEVQS@
kaa:valid by	?FCKIe
kaa:visit money	RL?MHa
kaa:visit new	CLaL;L
kaa:visit premium	<MHCWb
kaa:visit you	6HAL9q
kaa:want leave	ILX]C?
kaa:want renew	BM8HfA
kaa:want we	XLV>9S
kaa:want you	MHRHa@
kaa:we after	9XXJ@N
kaa:we amount	@]G^?I
kaa:we before	RAW7+W
kaa:we by	)H^a8Z
kaa:we can	TD=5aU
kaa:we cancel	^J>I_1
kaa:we closed	WI;H3a
kaa:we day	]L?JGL
kaa:we debit	UX,N=X
kaa:we discount	aNBHDI
kaa:we dunning	p=8BS6
kaa:we ends	YJ>I@T
kaa:we form	;J]CNV
kaa:we goeson	FJiA]0
kaa:we lateby	V[8E9L
kaa:we leave	aIOaK5
kaa:we money	RiHZ";
kaa:we month	EZeL>7
kaa:we must	^E>W1U
kaa:we new	KXK<HV
kaa:we not	O1XZRB
kaa:we offer	TNZJZ:
kaa:we owed	M?JG@_
kaa:we pay	YBP8]B
kaa:we premium	aJ5I;a
kaa:we renew	G?:LFk
kaa:we starts	N?nI@4
kaa:we subscri	dGXFB9
kaa:we thanks	AMKMKa
kaa:we want	WLUU8E
kaa:we week	JNi@G9
kaa:we within	SG=NNO
kaa:we year	ACcCMH
kaa:week before	BKlK::
kaa:week you	E@QNYQ
kaa:within day	1GTJG_
kaa:within week	;LRIJ^
kaa:within you	GH9cKH
kaa:year after	7EMPRU
kaa:year ends	^J[KH>
kaa:year guarantee	HL;MJc
kaa:year if	@JYSCJ
kaa:year money	,7Ul5E
kaa:year not	R]S:@L
kaa:year premium	6I9g8T
kaa:year price	ZJI?FW
kaa:year renew	ENB;:f
kaa:year subscri	XaE=:I
kaa:year unless	BITQ?P
kaa:year we	>KR=_T
kaa:year you	.<bTBK
kaa:you after	ZF<D@a
kaa:you already	?TL82b
kaa:you amount	QM.E]U
kaa:you bill	SFRfBB
kaa:you by	2BEWVY
kaa:you cancel	YPYC6I
kaa:you closed	VFdC[6
kaa:you contract	a?Q[G=
kaa:you cut	lB6>V7
kaa:you day	a?KC9Y
kaa:you debit	IkBPW:
kaa:you ends	9ZPVUE
kaa:you form	PC]>a9
kaa:you free	8CZLJP
kaa:you from	aGK?2Q
kaa:you goeson	+ZX6aO
kaa:you guarantee	eBSK8B
kaa:you if	&=dD[M
kaa:you instalment	4DYCUV
kaa:you insurance	e;<[;U
kaa:you itself	MN<LLg
kaa:you lateby	O;P;VO
kaa:you leave	ACVgC<
kaa:you money	;GXC6h
kaa:you month	%aMO>T
kaa:you must	IGrB:@
kaa:you new	ASDCIh
kaa:you not	@IhZ0E
kaa:you notice	aLaJ[0
kaa:you owed	@ZG?;c
kaa:you pay	ZQY>;I
kaa:you premium	3RYR:S
kaa:you price	@<Y7IZ
kaa:you received	f:G8SC
kaa:you refund	BD?D>l
kaa:you renew	T@]KY8
kaa:you subscri	aGGWV@
kaa:you tell	3QhQ6M
kaa:you unless	<FiC:J
kaa:you visit	K?WEVK
kaa:you we	7F[XEV
kaa:you week	NH^D<J
kaa:you within	FC=Z?a
kaa:you year	:aP_&N
kb:after	PL^D6N
kb:amount	g^C@3Q
kb:apply	B2A;^e
kb:before	X<HQZG
kb:bill	UW,JBh
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	R;B[i=
kb:cancel	"+A~J+
kb:closed	;>E@>}
kb:confirm	;76,k[
kb:contract	1;sM4T
kb:cut	G1;B-z
kb:dated	LIIELb
kb:debit	M~@@71
kb:deliver	>+=;af
kb:discount	LR44Kg
kb:dunning	SFH7G[
kb:ends	QEvD<=
kb:form	7AJFpJ
kb:free	8JF5bW
kb:from	DQDHHg
kb:goeson	9TcVBA
kb:guarantee	,7~0(6
kb:if	XSK^T6
kb:instalment	e^7C6R
kb:insurance	7Dv@2U
kb:itself	Am5V?R
kb:lateby	a=R]N>
kb:leave	<If|91
kb:money	ib;F;L
kb:month	JWjO8;
kb:must	gDR[G2
kb:new	=eI@UM
kb:not	R=KjDK
kb:notice	4<4}FX
kb:offer	"D"2?~
kb:owed	bS??NF
kb:paid	S:LA6n
kb:pay	~S4>2T
kb:period	K@YK?_
kb:permit	,9|CFD
kb:please	tBECj"
kb:premium	qa'6,R
kb:price	IDF)Il
kb:received	=?;KJv
kb:refund	',O8M~
kb:renew	.UW|&B
kb:rent	UGp=<;
kb:send	%E1Aya
kb:starts	>=E>Th
kb:subscri	?Ge_;D
kb:tell	0AErVN
kb:thanks	^=.L?W
kb:trial	*8U:Ie
kb:unless	Aa=~%-
kb:valid	1?y=7K
kb:visit	D8B9^d
kb:want	J>^rF+
kb:we	TP@MJZ
kb:within	a6CMJN
kb:year	BJfRU<
kb:you	HJdFNP
kbb:after dated	;Z8MBc
kbb:after lateby	PCa>4P
kbb:after owed	Z@aJGD
kbb:after renew	RaAXI>
kbb:after tell	QIT[7O
kbb:after we	GaXXS3
kbb:after year	:a=KHd
kbb:after you	N^T96M
kbb:already by	5?JVYT
kbb:already from	F[:LGT
kbb:already if	?]AKf5
kbb:already month	<bWAHB
kbb:already not	:>5Fa_
kbb:already paid	0E9IFs
kbb:already you	Q['SFZ
kbb:amount already	=LEMCk
kbb:amount before	ZKZ<4F
kbb:amount by	m923'O
kbb:amount debit	KeHFBA
kbb:amount ends	3Z[LKL
kbb:amount from	[aYLB5
kbb:amount instalment	;ADLKi
kbb:amount lateby	T=M9:X
kbb:amount must	pAA>>7
kbb:amount not	i5/83L
kbb:amount owed	a[-A-I
kbb:amount paid	iG>KB;
kbb:amount pay	[:pG:3
kbb:amount please	eJNNL;
kbb:amount received	<?KLKc
kbb:amount we	XMPD8N
kbb:amount within	aMMMMD
kbb:amount you	:_I91d
kbb:apply before	SG;BUO
kbb:apply form	aNPL<M
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;ZE
kbb:apply tell	UMZ7]@
kbb:apply we	6KZ?NX
kbb:apply you	Z</WSa
kbb:before amount	[aKNM8
kbb:before by	bIQ>8L
kbb:before can	NL8>PZ
kbb:before debit	=^ELIL
kbb:before ends	VAFU9V
kbb:before if	[FQ6IR
kbb:before instalment	O5GLKZ
kbb:before money	?^1_:P
kbb:before month	]@bHA;
kbb:before new	XUEd5I
kbb:before not	:WY::W
kbb:before owed	cLINH@
kbb:before we	WY1WMC
kbb:before year	VCU;[>
kbb:before you	tBKVF.
kbb:bill by	PB1TZN
kbb:bill cancel	@JAGJj
kbb:bill dated	>QLIEe
kbb:bill debit	JgCFA>
kbb:bill ends	T/)D<b
kbb:bill from	NH>MJZ
kbb:bill if	daAC?2
kbb:bill lateby	MGD?UU
kbb:bill money	cJ5BAN
kbb:bill not	b;3EBR
kbb:bill owed	J<?H4c
kbb:bill pay	Ga>?8V
kbb:bill received	BMKMHg
kbb:bill we	Za<@P>
kbb:bill year	O79e[J
kbb:bill you	XX2]CJ
kbb:born by	EN>aHU
kbb:born dated	ILGNKb
kbb:by after	IK1FaT
kbb:by already	O@QQML
kbb:by amount	e/KGFD
kbb:by before	SK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJfKB1
kbb:by day	IF4=Pe
kbb:by debit	:;@HGn
kbb:by ends	?EOb0Q
kbb:by from	6HZJ7X
kbb:by if	BK8TCc
kbb:by itself	Gb6KDN
kbb:by money	[@UJDJ
kbb:by owed	+dPH;N
kbb:by pay	[@2@2Z
kbb:by permit	>MbK;M
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	bL8IVG
kbb:by tell	UK9NUH
kbb:by we	<<E;Qi
kbb:by year	ZL^B?>
kbb:by you	gNG5V=
kbb:can after	9GYJ=V
kbb:can before	UGXWH=
kbb:can bill	AGAKDe
kbb:can by	L=PTk1
kbb:can cancel	)E?Xo"
kbb:can ends	5J8lPO
kbb:can from	I;RWLP
kbb:can lateby	9IhAFD
kbb:can leave	bI:d(J
kbb:can money	8CWHUa
kbb:can not	GC<ALf
kbb:can paid	xK0L@+
kbb:can pay	~E/<7+
kbb:can please	5M?FbP
kbb:can price	7G89r4
kbb:can send	,IX?c=
kbb:can tell	SJPIa8
kbb:can trial	EM7K?j
kbb:can visit	9MTJ<e
kbb:can we	bCWJ7P
kbb:can you	o;URE*
kbb:cancel before	+C<k*P
kbb:cancel by	"@"|d,
kbb:cancel can	8ALfS'
kbb:cancel contract	KGk8??
kbb:cancel day	=LIUI[
kbb:cancel ends	7?-[g7
kbb:cancel free	=I7Iq)
kbb:cancel from	GIRg?8
kbb:cancel if	fJ5O?D
kbb:cancel lateby	OF3n62
kbb:cancel money	<NNMHe
kbb:cancel month	GV_8BL
kbb:cancel must	9K2p2G
kbb:cancel not	-<4TqC
kbb:cancel received	CF;_9X
kbb:cancel renew	JOeAC>
kbb:cancel tell	@IMv+7
kbb:cancel we	XNV]0;
kbb:cancel you	e8Fa2D
kbb:closed after	XKgLI4
kbb:closed already	aJ7HDT
kbb:closed amount	2HIMLt
kbb:closed by	QBA1O_
kbb:closed day	NB6ETU
kbb:closed from	OG)FV]
kbb:closed we	;9aJ4M
kbb:closed you	ZFMJ=S
kbb:confirm by	7M5CcX
kbb:confirm you	K;H@ZQ
kbb:contract before	HMf[I5
kbb:contract by	%EGaUU
kbb:contract can	;JIW=a
kbb:contract cancel	QDU8>T
kbb:contract closed	CLkGA9
kbb:contract ends	;?Z>>V
kbb:contract form	UCBD7_
kbb:contract from	HLbMMA
kbb:contract goeson	FDQ9DX
kbb:contract if	a@k9@8
kbb:contract lateby	>NaJFK
kbb:contract leave	IGT@FR
kbb:contract money	KX=cO7
kbb:contract month	9AcNDJ
kbb:contract not	<IRVBT
kbb:contract pay	eKA=GF
kbb:contract period	LNiLM9
kbb:contract price	DHDMNc
kbb:contract renew	;FGOCb
kbb:contract rent	:EhT=G
kbb:contract starts	GA.B?x
kbb:contract we	6MP[YQ
kbb:contract year	EFvBA1
kbb:contract you	J?lE9=
kbb:cut by	TFQ=7W
kbb:cut money	[H?M?L
kbb:cut we	5D>EFr
kbb:cut you	^7)@:a
kbb:dated amount	;WFF?g
kbb:dated apply	ANINLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE9@
kbb:dated cancel	@J;;<p
kbb:dated cut	8DaMLS
kbb:dated ends	=RnC=<
kbb:dated insurance	FKDLKc
kbb:dated lateby	a5R[8=
kbb:dated new	-8hG<M
kbb:dated notice	XI>ECR
kbb:dated owed	a94CNE
kbb:dated paid	IIJMBc
kbb:dated pay	LO>G@W
kbb:dated premium	VEDJ:S
kbb:dated received	AHLMHf
kbb:dated refund	XD>Gf=
kbb:dated send	EIFNEf
kbb:dated starts	HK>NKi
kbb:dated tell	8GVKEX
kbb:dated trial	KNGNIa
kbb:dated visit	@JAL_I
kbb:dated we	]F5^CB
kbb:dated you	CYWV=J
kbb:day before	V_RH/N
kbb:day by	WBZOL?
kbb:day cancel	?G8l8;
kbb:day ends	'@_A@P
kbb:day from	5E2FWa
kbb:day if	<BOB:]
kbb:day lateby	cKXDC>
kbb:day not	3G7ga>
kbb:day pay	d<>7;E
kbb:day we	,EO:aV
kbb:day you	8;L^aE
kbb:debit amount	T[HJL@
kbb:debit before	Z^2>-P
kbb:debit by	I%KPXU
kbb:debit dated	Yb]E>3
kbb:debit ends	SJi?;:
kbb:debit from	4UQHB[
kbb:debit if	5W?X5a
kbb:debit insurance	C?DLIh
kbb:debit lateby	^X=E>J
kbb:debit leave	78mGA=
kbb:debit money	Ui'a=,
kbb:debit must	CEaF>N
kbb:debit new	;p5IC6
kbb:debit not	:1NN^Z
kbb:debit paid	^M^ML:
kbb:debit pay	[a7<4G
kbb:debit period	EJ;JLf
kbb:debit please	gMMKJ=
kbb:debit send	C<CI[]
kbb:debit valid	AChEA?
kbb:debit we	EeVX5I
kbb:debit year	cT?[A:
kbb:debit you	MgJ4R<
kbb:deliver by	;BH=Kd
kbb:deliver dated	WCaIi)
kbb:deliver money	lKJ[:1
kbb:deliver owed	<FKN@j
kbb:deliver you	YF1XUK
kbb:discount by	K=;C@]
kbb:discount money	AERJ<d
kbb:discount you	'g@GTT
kbb:dunning by	VCZ6KH
kbb:dunning money	bEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	UU?LFT
kbb:ends amount	r1>IG7
kbb:ends bill	2a4LKP
kbb:ends by	.GTQUW
kbb:ends contract	5;ac?:
kbb:ends dated	"=mA:E
kbb:ends day	MD^a>>
kbb:ends from	4DWKCV
kbb:ends if	ODUW6L
kbb:ends instalment	2e7HGH
kbb:ends insurance	KMoMM0
kbb:ends lateby	gJXJJ0
kbb:ends money	N8GNH_
kbb:ends month	YH=?d?
kbb:ends not	W97>=g
kbb:ends paid	BMKONa
kbb:ends pay	Xj9LI;
kbb:ends period	bDGAF@
kbb:ends tell	<A>aVK
kbb:ends we	9;Pa6b
kbb:ends year	5RUZ<I
kbb:ends you	[LIU@K
kbb:form before	,EU3]N
kbb:form by	4?(WnF
kbb:form dated	EJ?LDe
kbb:form from	5FVDNa
kbb:form if	CZgGJ6
kbb:form money	wVNE%*
kbb:form month	FFhHD;
kbb:form must	7M9dU4
kbb:form not	PKF<XW
kbb:form owed	[KFKb3
kbb:form pay	=A<L[a
kbb:form permit	<LOH2^
kbb:form send	3_b>SC
kbb:form we	KH_Y<K
kbb:form year	CE]H?M
kbb:form you	"9s.k*
kbb:free by	A;?ThF
kbb:free cancel	=C/*dT
kbb:free deliver	JN:NEf
kbb:free ends	EKDJFa
kbb:free if	:L;DO]
kbb:free month	hO?D@A
kbb:free you	SOh?)=
kbb:from already	'<SO]L
kbb:from by	D@QXLP
kbb:from ends	:J^IIL
kbb:from if	NY^KX5
kbb:from lateby	:L_JY<
kbb:from money	,bLG;]
kbb:from month	eL[NG6
kbb:from not	8cKaY2
kbb:from we	[;Y5NG
kbb:from you	m^=SQ,
kbb:goeson by	Q4Y2:X
kbb:goeson closed	BNGNIf
kbb:goeson ends	@ANE?Y
kbb:goeson from	7;nER6
kbb:goeson money	Wj:HI2
kbb:goeson month	1]PV4N
kbb:goeson new	<b;LLM
kbb:goeson not	GYb<:H
kbb:goeson tell	>M@d<L
kbb:goeson we	UJQcA:
kbb:goeson year	PFV;[H
kbb:goeson you	>CXfb%
kbb:guarantee by	':l-8K
kbb:guarantee goeson	LEfLK9
kbb:guarantee year	=HPJAX
kbb:guarantee you	=JlON8
kbb:if already	TZ1M2[
kbb:if amount	qJ=GA1
kbb:if apply	=E9H<l
kbb:if before	V=3=Ia
kbb:if by	a8"YON
kbb:if can	_@S=]6
kbb:if cancel	SHWc7A
kbb:if cut	DMELGf
kbb:if day	@IPIFa
kbb:if debit	Kg9@9?
kbb:if deliver	f<<J^7
kbb:if discount	<k<MH=
kbb:if ends	4IaH_>
kbb:if form	2?dQIE
kbb:if from	5gIE>H
kbb:if lateby	=Oc;>G
kbb:if leave	FJMX?Z
kbb:if money	t_26,1
kbb:if not	J:UhX3
kbb:if owed	^@,X5T
kbb:if paid	gE:E<C
kbb:if pay	N.B<aT
kbb:if received	hI?WV2
kbb:if renew	,YJP+^
kbb:if send	7HFa<e
kbb:if starts	9=ZI=R
kbb:if tell	6A<S]U
kbb:if visit	8J;KdK
kbb:if want	BNsKG(
kbb:if we	kGVRF2
kbb:if year	1DWb5I
kbb:if you	1]DbaE
kbb:instalment before	SL;L?Y
kbb:instalment bill	@eDNM=
kbb:instalment by	T]Y?L=
kbb:instalment ends	bS>I@E
kbb:instalment if	aR9C<O
kbb:instalment lateby	4ZKGF_
kbb:instalment money	w08JGC
kbb:instalment new	aIDOJF
kbb:instalment not	R<QA;Y
kbb:instalment owed	@M=G7d
kbb:instalment premium	AMNONa
kbb:instalment received	;KINLh
kbb:instalment year	9NFOOc
kbb:instalment you	PIcD?D
kbb:insurance by	IVi7T8
kbb:insurance cancel	aEdS;3
kbb:insurance dated	6E@HCm
kbb:insurance debit	@H[LET
kbb:insurance ends	<@vB<8
kbb:insurance from	K>_D:K
kbb:insurance goeson	8eZMM<
kbb:insurance if	i<6L<]
kbb:insurance leave	1AU9:Y
kbb:insurance money	L=aaHE
kbb:insurance must	3L=>9o
kbb:insurance not	]DR;Z?
kbb:insurance paid	XK9HCT
kbb:insurance period	CFhDE@
kbb:insurance permit	JN9OMh
kbb:insurance renew	@5;T9m
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IcK<G
kbb:insurance we	AHP@Ha
kbb:insurance year	lQQ@=8
kbb:insurance you	@DeS.B
kbb:itself by	eJXD<9
kbb:itself debit	DgIKF:
kbb:itself from	1^BHWV
kbb:itself lateby	>LA=k7
kbb:itself renew	'NBg9U
kbb:itself we	>X?BAT
kbb:itself you	787R?o
kbb:lateby bill	8QWADZ
kbb:lateby by	^PZ@<C
kbb:lateby cancel	4@-s;7
kbb:lateby dated	j>UEg"
kbb:lateby day	K/^cU8
kbb:lateby debit	8J==V]
kbb:lateby deliver	>KUDAZ
kbb:lateby from	>LAG@k
kbb:lateby instalment	BY?JCa
kbb:lateby money	acTHI%
kbb:lateby month	*a]O2Q
kbb:lateby owed	-m298V
kbb:lateby pay	[0,<>Y
kbb:lateby premium	Vf5ID9
kbb:lateby received	DLCJCe
kbb:lateby send	hE=Z=D
kbb:lateby tell	^K>WK?
kbb:lateby valid	LImIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	0VCSaP
kbb:lateby week	NEMYV?
kbb:lateby you	@BaWBM
kbb:leave after	;FRBEX
kbb:leave before	6J?dW8
kbb:leave by	?SU[CI
kbb:leave can	RI7bW3
kbb:leave closed	>LmHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9h;A
kbb:leave not	<GVIYM
kbb:leave starts	=H[KCP
kbb:leave tell	8JCv(<
kbb:leave we	E8*dMX
kbb:leave you	ef8a)5
kbb:money after	[gBNF2
kbb:money already	NjQG?6
kbb:money apply	g<HNMA
kbb:money before	ZSA;0O
kbb:money bill	fN?JI<
kbb:money by	jCJB7J
kbb:money can	qBO>U*
kbb:money closed	ZOMO_:
kbb:money dated	XU9KIQ
kbb:money debit	1a;O3[
kbb:money deliver	gFEKE>
kbb:money dunning	QKGN>a
kbb:money ends	i[MGC-
kbb:money form	_??K6X
kbb:money from	]X%N?F
kbb:money if	Mf)]U:
kbb:money instalment	LdOECA
kbb:money itself	5hHMIJ
kbb:money lateby	]>832S
kbb:money month	GfMD:I
kbb:money must	~B:K'/
kbb:money new	L5:aBS
kbb:money not	s8)'0G
kbb:money owed	a3=JQP
kbb:money paid	6GWHBf
kbb:money pay	FN=GHc
kbb:money please	mH?C0E
kbb:money price	GBBM?b
kbb:money received	P7:C9a
kbb:money refund	J>^Dd;
kbb:money send	NBUG0[
kbb:money starts	i6LNL<
kbb:money subscri	d[?LJ6
kbb:money tell	Q]7D=T
kbb:money unless	VKGfD3
kbb:money want	eAEK@D
kbb:money we	YXJ?=J
kbb:money week	_W8XG?
kbb:money within	RE>K?U
kbb:money year	<fR@;N
kbb:money you	Oa.J)[
kbb:month amount	V?@IJR
kbb:month before	.KhUH-
kbb:month by	J>dN1I
kbb:month debit	L]9DFK
kbb:month ends	R1a=:K
kbb:month free	@KGMBa
kbb:month from	<[;>4e
kbb:month if	S9MWWD
kbb:month instalment	DHKMNa
kbb:month lateby	R3e>Z:
kbb:month leave	[8oII/
kbb:month money	UX.J@M
kbb:month new	NRFE9U
kbb:month not	3WaD]<
kbb:month notice	8HRW[G
kbb:month owed	4;?Lae
kbb:month pay	=F=I<i
kbb:month premium	L[;IHR
kbb:month rent	a]AMA0
kbb:month starts	ZWNB;J
kbb:month tell	]]1V>J
kbb:month unless	CH6m<;
kbb:month we	aaa;-0
kbb:month you	HNaaQ6
kbb:must apply	7NXEYN
kbb:must before	a=[(FA
kbb:must by	H:QcX9
kbb:must cancel	UIOVP;
kbb:must deliver	DK@F;h
kbb:must dunning	NL;GbG
kbb:must ends	.FDV8j
kbb:must form	+KYaV0
kbb:must from	JLPV5T
kbb:must lateby	UW2Qa6
kbb:must money	~B;;6%
kbb:must month	>M5d;V
kbb:must not	%dH,Om
kbb:must paid	oI9KB8
kbb:must pay	c=8:.N
kbb:must please	JNeE3J
kbb:must received	_E7EWA
kbb:must refund	rJ4C39
kbb:must send	VK7AJV
kbb:must tell	/FFaNP
kbb:must you	P7VGRM
kbb:new amount	0aAJF_
kbb:new apply	<G?KDj
kbb:new before	B<YNJQ
kbb:new bill	W^Y@2?
kbb:new by	@5_/PQ
kbb:new can	.Bc9AZ
kbb:new closed	GI?N>i
kbb:new day	[W2E4Q
kbb:new debit	=v1IT0
kbb:new deliver	:JPI5j
kbb:new ends	JGS91T
kbb:new from	E<7HLl
kbb:new if	HSY;,a
kbb:new instalment	iY%D;=
kbb:new lateby	S4b1S>
kbb:new money	Nd1]6>
kbb:new month	b<UJCB
kbb:new must	>Fd=K@
kbb:new owed	/QY;aE
kbb:new pay	]>*@IT
kbb:new period	d@4a7E
kbb:new permit	:;bEU:
kbb:new premium	QmBKH/
kbb:new price	A[IB2X
kbb:new rent	Ia=B4V
kbb:new starts	=EbH8M
kbb:new subscri	7iEX??
kbb:new trial	9@jCM3
kbb:new visit	.2VBYR
kbb:new we	>Q7F8m
kbb:new year	2N9fRN
kbb:new you	@_M]HB
kbb:not after	O@aP.I
kbb:not already	YI3aUF
kbb:not amount	X]>EBG
kbb:not apply	7W=NPc
kbb:not before	N=LSIP
kbb:not bill	RW9XCN
kbb:not by	b:G^J9
kbb:not can	AF8@aa
kbb:not cancel	99oK*J
kbb:not closed	6GfF8G
kbb:not cut	c?L:?M
kbb:not dated	]HLE@J
kbb:not day	4GG?Ii
kbb:not debit	G<FUUZ
kbb:not deliver	TNF]=N
kbb:not dunning	aM<LFW
kbb:not ends	Y:Z=PE
kbb:not form	7]V[]2
kbb:not from	EUI6A_
kbb:not goeson	KORpB)
kbb:not if	=8JU]Z
kbb:not insurance	jHSHB6
kbb:not itself	R:FEK]
kbb:not lateby	P=Bd7L
kbb:not money	;h9M8Z
kbb:not must	"U<ITt
kbb:not new	.Cca@=
kbb:not paid	~=W,-,
kbb:not pay	Z?JD=Q
kbb:not please	SK=Y=R
kbb:not premium	PI;CA^
kbb:not price	[J6D]E
kbb:not received	aCD@HS
kbb:not renew	&Eac*A
kbb:not send	=J9@Z^
kbb:not subscri	eR;^E9
kbb:not tell	"@Ocf1
kbb:not valid	8IaGAM
kbb:not visit	1J:GJm
kbb:not want	"T"~"X
kbb:not we	_VOOY0
kbb:not week	;[UGWE
kbb:not year	4:5<bc
kbb:not you	,SPi^A
kbb:notice by	<K7u12
kbb:notice dated	BKCBFn
kbb:notice must	+MLae0
kbb:notice pay	FGGDJa
kbb:notice rent	0MXHKd
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	1C37Uh
kbb:offer ends	:>9E=m
kbb:offer valid	8E"@<~
kbb:offer we	=JFDYR
kbb:offer you	EMHL;^
kbb:owed after	OHCF?Z
kbb:owed amount	^Z4@<1
kbb:owed before	FBaB+W
kbb:owed by	cNVAE?
kbb:owed dated	iL6FEB
kbb:owed day	a<cKC1
kbb:owed debit	YI_NI:
kbb:owed ends	GbTE:G
kbb:owed from	Z6@H7Y
kbb:owed if	VDMC4Z
kbb:owed instalment	Y^?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NHECa
kbb:owed money	[F=@KT
kbb:owed new	agFOK0
kbb:owed not	@FW?Ba
kbb:owed paid	<NIONg
kbb:owed pay	cN@G?F
kbb:owed received	A>DNLj
kbb:owed refund	6FHK=m
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRU3
kbb:paid after	YJ:HFR
kbb:paid before	oG:?7;
kbb:paid by	cJQ@1K
kbb:paid debit	2M?JDa
kbb:paid ends	4K7MJs
kbb:paid lateby	MK=BZN
kbb:paid money	A@;MEg
kbb:paid not	[IODY7
kbb:paid owed	4BHLCn
kbb:paid pay	B=KMLc
kbb:paid thanks	=NLONc
kbb:paid we	EFAJ:f
kbb:paid within	yMAM@(
kbb:paid you	HUI=4_
kbb:pay after	>DZNJ[
kbb:pay already	eaCF>1
kbb:pay amount	aDAA9M
kbb:pay before	g>08'U
kbb:pay bill	WGC>3Y
kbb:pay by	tP;?1F
kbb:pay can	_LW>E=
kbb:pay dated	FK:EB_
kbb:pay day	o8>F<:
kbb:pay debit	6t>D>9
kbb:pay ends	H,NG>a
kbb:pay form	uFTHT&
kbb:pay from	VR5J@Q
kbb:pay goeson	gaQHF'
kbb:pay if	lHW868
kbb:pay instalment	~HJML"
kbb:pay insurance	(:dKQT
kbb:pay lateby	_<,?IO
kbb:pay leave	MVcKH<
kbb:pay money	PO@BA_
kbb:pay month	@?FLKd
kbb:pay must	n:5,%F
kbb:pay new	<NGF]W
kbb:pay not	_<I)<P
kbb:pay owed	TT7F3S
kbb:pay period	BJ=KLm
kbb:pay please	tK@:1<
kbb:pay premium	J:BDG]
kbb:pay received	G?IHHb
kbb:pay refund	@NNONa
kbb:pay rent	iH8FA@
kbb:pay starts	Hf7MRB
kbb:pay subscri	aI1_9>
kbb:pay tell	dKC5[E
kbb:pay we	m@/2>H
kbb:pay year	W><<7[
kbb:pay you	Va":.d
kbb:period already	bG/KEH
kbb:period bill	=I7LFu
kbb:period by	V>XG4M
kbb:period if	TZ[T69
kbb:period insurance	;CgGDB
kbb:period money	K7=DFa
kbb:period month	<EaF_B
kbb:period owed	T=HLGS
kbb:period pay	M=BJK[
kbb:period starts	;C9A?w
kbb:period we	DKKLBb
kbb:permit before	?M1Xa=
kbb:permit by	BCa>^<
kbb:permit cancel	INaJKB
kbb:permit dated	CK:K@k
kbb:permit ends	3BVQ.W
kbb:permit insurance	EKaLGC
kbb:permit must	6JlA3G
kbb:permit not	HJb=Y:
kbb:permit owed	5EmF,N
kbb:permit period	@LSKKY
kbb:permit premium	_G5GEK
kbb:permit valid	HIiI?=
kbb:permit year	9IXZ=K
kbb:permit you	;Aq>@:
kbb:please amount	kKILB6
kbb:please before	OBTJW@
kbb:please bill	BV<D<g
kbb:please by	U@DTc*
kbb:please form	>I>@k?
kbb:please lateby	dKT=6C
kbb:please money	qD>H97
kbb:please not	4B_XGW
kbb:please pay	~GGH6-
kbb:please send	eF/Oc)
kbb:please tell	8RG6^W
kbb:please visit	ELYG9[
kbb:please we	aDJTE>
kbb:please within	aHC>5Q
kbb:please you	R6D+t8
kbb:premium before	XG<><W
kbb:premium by	X;90A]
kbb:premium debit	?_AGFG
kbb:premium ends	=[;NKZ
kbb:premium from	J9?C@m
kbb:premium if	Ag;H@R
kbb:premium insurance	BY>LI[
kbb:premium lateby	aC=?@P
kbb:premium money	S_-CCS
kbb:premium month	gC@HI=
kbb:premium must	kJ=F6>
kbb:premium new	[a7[8A
kbb:premium not	fG:8;I
kbb:premium owed	P0AD/a
kbb:premium paid	iA6IBG
kbb:premium pay	O^?HEM
kbb:premium period	VUOD>K
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONa
kbb:premium we	Ea@G?U
kbb:premium year	cWJ>><
kbb:premium you	WTLH?I
kbb:price apply	JECNId
kbb:price by	=6J2Sa
kbb:price from	E@;aB]
kbb:price guarantee	<GT<TP
kbb:price if	X=*5YS
kbb:price money	<VZ;.Z
kbb:price new	=HHL@g
kbb:price owed	i;;M8B
kbb:price paid	eOKND<
kbb:price valid	HL6MBl
kbb:price you	K;Q?8a
kbb:received after	RB<IET
kbb:received amount	P?D@@[
kbb:received before	TB,a0N
kbb:received by	c@>UU;
kbb:received ends	7aKKIT
kbb:received from	,a]HaB
kbb:received lateby	NK;aEK
kbb:received money	;>@EDn
kbb:received not	VF<J+a
kbb:received owed	@L<LFk
kbb:received paid	7MANJn
kbb:received please	lGGIW/
kbb:received premium	+BLKKt
kbb:received send	:FDGNb
kbb:received thanks	fJJMJ>
kbb:received visit	@MIMKe
kbb:received we	RE-]b/
kbb:received you	I48J?n
kbb:refund amount	QAEG?W
kbb:refund bill	7NRMB_
kbb:refund by	QH3;ZP
kbb:refund debit	VF6IIX
kbb:refund money	:4SDCf
kbb:refund received	5?aFHP
kbb:refund we	aGCF9I
kbb:refund you	92?U9p
kbb:renew before	*Z_XC?
kbb:renew by	BAPc=N
kbb:renew contract	BHOKDa
kbb:renew dated	4aa1?>
kbb:renew ends	a=MDIK
kbb:renew from	TBR]7G
kbb:renew if	]aM<FF
kbb:renew itself	1JET3i
kbb:renew money	KXCdF6
kbb:renew month	P?Jj;@
kbb:renew not	M?9l3I
kbb:renew please	QN@XRI
kbb:renew tell	GJ<j4W
kbb:renew unless	BIUaE5
kbb:renew we	X@@^Z9
kbb:renew year	3e4r6>
kbb:renew you	<IYbS;
kbb:rent before	VA^93L
kbb:rent by	B<_-VH
kbb:rent cancel	HKhHH:
kbb:rent ends	I4YD:R
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7L
kbb:rent lateby	hLXAD2
kbb:rent leave	UIaCCB
kbb:rent money	W_<H?E
kbb:rent month	7B^@ZF
kbb:rent must	JM>AAb
kbb:rent not	ZE<a6G
kbb:rent owed	aS0HNE
kbb:rent pay	g=9J<D
kbb:rent period	]KYML>
kbb:rent starts	IHEF@e
kbb:rent we	6Z3KBm
kbb:rent year	)VdWCE
kbb:rent you	Z1lU15
kbb:send before	B?JIaM
kbb:send bill	>XCJa>
kbb:send by	I>1Bq@
kbb:send debit	5_9_@L
kbb:send ends	AHAJ@g
kbb:send form	4DaH^?
kbb:send lateby	AE>USW
kbb:send money	KM;B"f
kbb:send owed	/9>Kaf
kbb:send pay	PBJF6[
kbb:send we	O=WLf/
kbb:send year	PL;GK]
kbb:send you	BF)7c]
kbb:starts amount	?JNNOb
kbb:starts by	LBgE1F
kbb:starts dated	AGHK@d
kbb:starts ends	SDmD@3
kbb:starts from	7Fi=:?
kbb:starts month	WVRL@J
kbb:starts you	1CQT8]
kbb:subscri before	3HB9Ta
kbb:subscri cancel	4=X_7O
kbb:subscri dated	?J7EIm
kbb:subscri ends	[>^DAA
kbb:subscri goeson	Y<QX<L
kbb:subscri if	I:GVAa
kbb:subscri lateby	/FEm8P
kbb:subscri leave	0<NROW
kbb:subscri money	diRXB%
kbb:subscri month	K9aYB?
kbb:subscri not	^=Dg,@
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDhGJ1
kbb:subscri renew	'VDaPV
kbb:subscri valid	DIdBH>
kbb:subscri want	RL7aAP
kbb:subscri we	SH7>Ja
kbb:subscri year	8J[FYF
kbb:subscri you	O:TMWF
kbb:tell already	?@HI3h
kbb:tell amount	JFO@IZ
kbb:tell before	>=CWXM
kbb:tell by	"?Jf[F
kbb:tell can	ZN<>b9
kbb:tell cancel	CKOYQ:
kbb:tell contract	:K<G?p
kbb:tell dated	<>7E=v
kbb:tell ends	g]=A9>
kbb:tell form	KLV?]?
kbb:tell from	L<GXe9
kbb:tell if	>?6W0m
kbb:tell insurance	JOdFN@
kbb:tell lateby	(CUhF>
kbb:tell must	'H,zL<
kbb:tell not	&BFoBR
kbb:tell notice	=N;h9F
kbb:tell pay	hAE[C8
kbb:tell permit	@I0XFm
kbb:tell send	QCY>4Z
kbb:tell we	+HGje,
kbb:tell year	@DaHYE
kbb:tell you	D:QJPZ
kbb:thanks money	bMOOO?
kbb:thanks you	aA3DOR
kbb:trial by	:FaRFJ
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ2
kbb:trial premium	CElKI4
kbb:unless cancel	IUGaF<
kbb:unless if	HM>aHH
kbb:unless tell	BHEh;<
kbb:unless we	Ha7^MD
kbb:unless you	TB1n89
kbb:valid by	5Cf<;P
kbb:valid day	@GcAEB
kbb:valid from	QA]D;L
kbb:valid year	FOiMH7
kbb:valid you	a<fD9:
kbb:visit before	NJX;@R
kbb:visit by	YCD9TM
kbb:visit from	FKLL=e
kbb:visit if	NH?C[L
kbb:visit lateby	?LMB]H
kbb:visit money	[GBK@M
kbb:visit pay	gJFFB?
kbb:visit premium	cIAGAI
kbb:visit we	6JZGDf
kbb:visit you	UM+?L]
kbb:want by	S?DEi7
kbb:want goeson	3TbO4I
kbb:want if	PJ;Vj.
kbb:want leave	+RBv=;
kbb:want money	eEFF=F
kbb:want must	2MjFJ:
kbb:want not	+WBp.S
kbb:want pay	rK@B>3
kbb:want renew	NMMg8E
kbb:want tell	.HX^ME
kbb:want we	YAKc(G
kbb:want you	I=caO"
kbb:we after	b=BA+W
kbb:we already	SX9G:X
kbb:we amount	[Y/70S
kbb:we apply	MK=GFa
kbb:we before	[?,R_D
kbb:we bill	SY=IAO
kbb:we by	MD;ZSP
kbb:we can	NASaP>
kbb:we cancel	m3Z-7E
kbb:we closed	VI6HNZ
kbb:we confirm	SC[G8N
kbb:we contract	5@eC:L
kbb:we cut	K@5JDe
kbb:we dated	TI>K>a
kbb:we day	VXWU7@
kbb:we debit	_eFHE(
kbb:we deliver	DJDaaF
kbb:we ends	g3G8.R
kbb:we form	&DTDiE
kbb:we free	CKaM=K
kbb:we from	Pa(?0Z
kbb:we goeson	Da[PY0
kbb:we guarantee	DLVJ?R
kbb:we if	XfC63O
kbb:we instalment	VQaLE<
kbb:we insurance	8I4J[b
kbb:we leave	]2=+2c
kbb:we money	NaDD8K
kbb:we month	D;[7-b
kbb:we must	bH>nO&
kbb:we new	cR;O=I
kbb:we not	:+aMSW
kbb:we notice	8M[b=M
kbb:we offer	MNCOJb
kbb:we paid	MIAEcB
kbb:we pay	"*??A~
kbb:we permit	?KGJR[
kbb:we please	n?DPU%
kbb:we price	FD;J[T
kbb:we refund	)7XZ>]
kbb:we renew	PWEk5A
kbb:we rent	/FPBYT
kbb:we send	(<E2Ow
kbb:we starts	K93HaW
kbb:we subscri	-CVU[I
kbb:we tell	*DRa@_
kbb:we valid	=[K@aM
kbb:we visit	j>NDFA
kbb:we want	VILC9T
kbb:we week	YI>J?X
kbb:we within	kLFH;D
kbb:we year	X7aA1L
kbb:week already	EJ@NEj
kbb:week before	^Ih727
kbb:week by	RG<@P[
kbb:week from	IJDLEh
kbb:week money	?LG]XE
kbb:week paid	5AFLIn
kbb:week starts	8EQGTS
kbb:week you	eaPC4<
kbb:within before	RLB<UP
kbb:within by	LH?FZO
kbb:within day	>?ZC=Z
kbb:within we	aK=MJL
kbb:within week	YL?G6S
kbb:year already	ANgICA
kbb:year before	9:(NeU
kbb:year by	Q5]>SD
kbb:year debit	PbDLFA
kbb:year ends	F<jD?D
kbb:year from	V9TBTN
kbb:year guarantee	;DrEU/
kbb:year if	,GVi-X
kbb:year instalment	aJ>KGS
kbb:year insurance	@QGHD^
kbb:year lateby	;MdH]9
kbb:year leave	6BITXS
kbb:year money	hjEN2&
kbb:year new	RDVGc2
kbb:year not	9J[d@<
kbb:year offer	=JFDYR
kbb:year owed	^AUFT<
kbb:year paid	IMdMJB
kbb:year premium	XO;GCS
kbb:year price	Z^aIF7
kbb:year renew	CDcMDF
kbb:year rent	6]>F?Z
kbb:year subscri	YWOSc1
kbb:year tell	CH,SV[
kbb:year unless	IL8dGB
kbb:year visit	@HFIYR
kbb:year we	aY2@SL
kbb:year you	4[_c=B
kbb:you after	JAdM2P
kbb:you already	>[4MXX
kbb:you amount	cNf=98
kbb:you apply	<?L<aU
kbb:you bill	fF;MLG
kbb:you born	LMZK=O
kbb:you by	J<TO_I
kbb:you can	@>@fWQ
kbb:you cancel	;?>r=K
kbb:you closed	V?HO/W
kbb:you confirm	;CKHFa
kbb:you contract	S;bR-H
kbb:you cut	K7P?OW
kbb:you dated	VC[[>D
kbb:you day	@ZG5WU
kbb:you debit	EbYM:H
kbb:you deliver	4:a7NT
kbb:you discount	O;dF5P
kbb:you dunning	_EOHZ@
kbb:you ends	S=n?F7
kbb:you form	;ab@OG
kbb:you free	ULj/D:
kbb:you from	ZZ:JAU
kbb:you goeson	<Dn89E
kbb:you guarantee	,M^90V
kbb:you if	BKS:4b
kbb:you instalment	V[X?8D
kbb:you insurance	Q;cH+M
kbb:you itself	=VDP]N
kbb:you lateby	YR[MK>
kbb:you leave	EGgV:A
kbb:you money	>P:=?s
kbb:you month	=M]KOM
kbb:you must	NaQLd/
kbb:you new	Ke)>h>
kbb:you not	+VU^LP
kbb:you notice	0H>m]8
kbb:you offer	7YIB;Y
kbb:you owed	QFJ@Ca
kbb:you paid	1ODG/v
kbb:you pay	iUK?/E
kbb:you period	>:nYG=
kbb:you permit	2MlIV>
kbb:you please	N?KU[@
kbb:you premium	neBF):
kbb:you price	a9f7+>
kbb:you refund	9:H6'x
kbb:you renew	>DGf?T
kbb:you rent	f+Z?5J
kbb:you send	C9%I[e
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	FKJ^]>
kbb:you trial	S8dN*B
kbb:you valid	8FbMS?
kbb:you visit	XG78YO
kbb:you want	IDafV"
kbb:you we	FFfJT@
kbb:you week	b7[=G@
kbb:you within	<CSA1j
kbb:you year	NDhIP:
kf:after	^Iai?(
kf:amount	KH<GGk
kf:apply	A;bGQM
kf:before	CKh?KN
kf:bill	SF4EVY
kf:born	@6[A:Z
kf:can	VOY=a9
kf:cancel	*YTElG
kf:closed	HB/JCr
kf:confirm	6CLW"l
kf:contract	IV@N0d
kf:cut	t6>9+W
kf:dated	Q;JTLX
kf:day	:DaHRT
kf:debit	1~QR>4
kf:deliver	LL@8YW
kf:discount	UaA>TI
kf:dunning	~B</-D
kf:ends	KJFHOa
kf:free	J-MEoD
kf:goeson	4fY_AA
kf:guarantee	LJZ?PL
kf:if	^TaKR3
kf:insurance	Se]A)E
kf:itself	7jJ@QP
kf:leave	MaIGRI
kf:money	SMNECa
kf:month	M@aa5J
kf:must	;FTIaQ
kf:new	L=Ua7W
kf:not	JOgOBF
kf:notice	8LrICA
kf:offer	A:BMRa
kf:owed	OM*LKj
kf:paid	3/a@Ap
kf:pay	[o3CIJ
kf:permit	R8l=O>
kf:please	WFJ;aH
kf:premium	PFdRR9
kf:received	81K>Sn
kf:refund	82QRSa
kf:renew	,PoJ=H
kf:send	PW>@H[
kf:starts	a@EDFS
kf:subscri	VADfLI
kf:tell	7ISKUZ
kf:thanks	f@/AJT
kf:trial	MDY?]E
kf:unless	O4^^M<
kf:valid	=FDK7m
kf:visit	@IR>N^
kf:want	IZcB>D
kf:week	4B_NGW
kf:year	@FLaHZ
kf:you	=YTHOW
kk: {D} 	CBL;Po
kk: {D} after	48M70r
kk: {D} already	W>9DDa
kk: {D} amount	-EEIEs
kk: {D} before	Q:(?XV
kk: {D} by	W?=@aI
kk: {D} by you	9MIMDl
kk: {D} can	JN?MGb
kk: {D} closed	O8+>O]
kk: {D} day	>>D?)p
kk: {D} debit	^9BIBL
kk: {D} debit money	Bb>HHD
kk: {D} ends	?ESE6c
kk: {D} form	EHHK9g
kk: {D} from	O3%5Bh
kk: {D} from you	<DaE?M
kk: {D} goeson	QA5A5g
kk: {D} if	P?+6Ne
kk: {D} if you	]CK;RF
kk: {D} insurance	3<LC?c
kk: {D} lateby	X;,P+a
kk: {D} lateby day	;JLfE9
kk: {D} lateby trial	DCeH?=
kk: {D} money	iAP?3F
kk: {D} money closed	hFKKG9
kk: {D} money from	:IJNBj
kk: {D} money owed	j=GLK9
kk: {D} money paid	"DJLL~
kk: {D} money pay	bGJNHB
kk: {D} money we	=MFOJi
kk: {D} money you	<cAFFF
kk: {D} month	Y?1GBY
kk: {D} new	?F4H3x
kk: {D} not	Q<"1"~
kk: {D} not if	;K6AYZ
kk: {D} not you	9:7^4]
kk: {D} paid	";?HA~
kk: {D} pay	a:6D9J
kk: {D} pay within	CNINKa
kk: {D} period	XJDF?a
kk: {D} permit	744?;p
kk: {D} please	R>>DGX
kk: {D} premium	-A]E9a
kk: {D} received	4<<CAn
kk: {D} send	@=7?){
kk: {D} starts	<KOI=^
kk: {D} tell	CG?D>o
kk: {D} thanks you	3H=KHt
kk: {D} valid	CD:D=f
kk: {D} visit	<G;HNa
kk: {D} we	".@<:{
kk: {D} we before	ME7K7b
kk: {D} we money	da5:78
kk: {D} we not	<GaF<N
kk: {D} we you	.=*HQl
kk: {D} year	U>S<KM
kk: {D} you	U%"+bW
kk: {D} you before	QJZL8L
kk: {D} you can	=O8]^H
kk: {D} you from	EK?KCj
kk: {D} you money	YZ>KBF
kk: {D} you not	FIRG@a
kk: {D} you pay	SLGL:a
kk: {D} you received	IMDJ=i
kk: {D} you subscri	DD6FeG
kk: {D} you we	>B4BTa
kk:after {D} 	^-H9LN
kk:already by {D} 	8??Ba^
kk:already {D} 	6*H;7p
kk:already {D} money	5DAMFp
kk:amount before {D} 	NQ]=:J
kk:amount by {D} 	i;9</J
kk:amount lateby {D} you	>GMKKd
kk:amount money {D} 	d;3JGG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY9I3K
kk:amount we {D} 	FEJNIa
kk:amount {D} 	J=1A9j
kk:amount {D} money	'8@JK~
kk:amount {D} you	7SINN]
kk:apply from {D} 	IGBMHf
kk:apply {D} 	9H9H7v
kk:before by {D} 	ZJT@<P
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	NGA<Ed
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]4:]:
kk:before you {D} 	_SHF2G
kk:before {D} 	>%]a_8
kk:before {D} money	D9A@Jb
kk:before {D} we	ZK?H=[
kk:bill by {D} 	[D5VTF
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	^50H=R
kk:bill from {D} 	IICOMg
kk:bill money {D} 	W?HNMN
kk:bill owed {D} 	S?AI5V
kk:bill period {D} 	8JIF]S
kk:bill you {D} 	>S>JNb
kk:bill you {D} money	GHNONb
kk:bill {D} 	?=AFJt
kk:bill {D} money	8=MMKp
kk:born {D} 	CC<HA~
kk:by already {D} 	I3LLTU
kk:by before {D} 	YMDJb2
kk:by dated {D} 	fM_MI3
kk:by day {D} 	@MEK^S
kk:by debit {D} 	BFFNNc
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	VJAI=]
kk:by from {D} 	:HaLEI
kk:by itself {D} 	Ja>CHM
kk:by lateby {D} 	SE^=-W
kk:by owed {D} 	8_KL>K
kk:by owed {D} money	FjMMJ.
kk:by we {D} 	S?YG?O
kk:by you {D} 	dK2E.L
kk:by {D} 	7/Y,Hm
kk:by {D} closed	BM8HAi
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AQ7
kk:by {D} money	U7.=6Y
kk:by {D} not	XH[RI9
kk:by {D} pay	aL>@?P
kk:by {D} please	7I;GpE
kk:by {D} we	IB(;Ej
kk:by {D} you	J=3_C^
kk:by {D} you can	MKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>XSG
kk:can by {D} 	D=Naa>
kk:can from {D} 	8FMC*j
kk:can pay {D} 	hM?GH9
kk:can you {D} 	TEH]6I
kk:can {D} 	5=18:u
kk:cancel before {D} 	9FNX5T
kk:cancel by {D} 	'?*s^2
kk:cancel by {D} you insurance	CODdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	F?6:Am
kk:cancel {D} 	"%RK"j
kk:closed already {D} 	]J9JFO
kk:closed amount {D} 	@LLNMg
kk:closed by {D} 	TBN4NR
kk:closed day {D} 	SC8FYM
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	aFKK?P
kk:closed {D} 	%;<@Lt
kk:closed {D} by	KNJN<i
kk:confirm you {D} 	IC>KdA
kk:contract by {D} 	2HMP+c
kk:contract dated {D} 	LMAMLc
kk:contract ends {D} 	%AN?Ca
kk:contract form {D} 	VF.F9d
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	33V.8a
kk:contract {D} renew year	ONdJO>
kk:cut by {D} 	<FT?>Y
kk:cut from {D} 	BJ@LIk
kk:cut you {D} 	]>;GBN
kk:cut {D} 	.</C+~
kk:dated amount {D} 	*6HG<|
kk:dated bill {D} 	5BIMKu
kk:dated born {D} 	IJDMKl
kk:dated by {D} 	QLqIA+
kk:dated cut {D} 	>EHNNi
kk:dated ends {D} 	SEiB;5
kk:dated lateby {D} 	[8YM9B
kk:dated new {D} 	>=cK?E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s<5ES%
kk:dated pay {D} 	US@HAL
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	AHLMHf
kk:dated refund {D} 	1G?JgA
kk:dated send {D} 	EIFNEf
kk:dated starts {D} 	KLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	1X0a>U
kk:dated {D} 	4E-BS|
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@MHMGh
kk:dated {D} pay	5MINJo
kk:day after {D} 	8CZICT
kk:day before {D} 	HaUT8H
kk:day cancel {D} 	?G8l8;
kk:day ends {D} 	8BUBBT
kk:day from {D} 	?H<G8p
kk:day lateby {D} 	eMLGH=
kk:day pay {D} 	p>C?C7
kk:day you {D} 	@>9_SN
kk:day {D} 	"6))cd
kk:debit before {D} 	]X4@0Q
kk:debit by {D} 	P)IYOR
kk:debit ends {D} 	4LlF=>
kk:debit from {D} 	A=;LHl
kk:debit insurance {D} 	E@@LIh
kk:debit money {D} 	Hj8ED5
kk:debit new {D} 	AkGJF5
kk:debit not {D} 	L6AD9h
kk:debit pay {D} 	Ge@LK9
kk:debit year {D} money	gHBMI=
kk:debit you {D} 	X^,AND
kk:debit {D} 	Ya>5'B
kk:deliver by {D} 	:C9BQa
kk:deliver you {D} 	GMFa=W
kk:deliver {D} 	"4E=Lo
kk:deliver {D} money	W@FIAR
kk:discount by {D} 	M>>EAZ
kk:discount {D} 	DD?K^U
kk:dunning by {D} 	ZDK>PN
kk:dunning by {D} if renew	JNlHG/
kk:dunning {D} 	OO)A#k
kk:ends amount {D} 	aCCKIC
kk:ends amount {D} money	p4IMO2
kk:ends by {D} 	67TMTV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN<
kk:ends contract {D} 	<<Y]E=
kk:ends dated {D} 	1>k@<?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D_KFK
kk:ends insurance {D} 	KMmNN3
kk:ends period {D} 	cCKAF8
kk:ends year {D} 	6TM>CW
kk:ends you {D} 	gNT21>
kk:ends {D} 	NGd5:H
kk:ends {D} money	k+*IBC
kk:form before {D} 	0GK5bP
kk:form by {D} 	:@*AeS
kk:form by {D} if you	VM=^<L
kk:form by {D} please	COLKj1
kk:form you {D} 	6GaFVA
kk:form {D} 	A0(6Kn
kk:free by {D} 	)ADT[R
kk:free ends {D} 	IMBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOW[P
kk:from money {D} 	=EJN?k
kk:from you {D} 	aj7@1>
kk:from you {D} money	^aHNK;
kk:from you {D} you	a@BLCJ
kk:from {D} 	H9)ESx
kk:from {D} already	MJFMAl
kk:from {D} closed	CLKOIa
kk:from {D} if	JGFJBc
kk:from {D} money	Z5BFHN
kk:from {D} new	MH<LJf
kk:from {D} we	AGELDf
kk:from {D} we money	]e@IJ2
kk:from {D} you	D8=A3{
kk:from {D} you pay	7H<KLp
kk:from {D} you we	HG/G4|
kk:goeson by {D} 	U8M4B[
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKF7
kk:goeson {D} 	(&=NPl
kk:guarantee by {D} 	.:d1?P
kk:guarantee you {D} 	C?YIDO
kk:guarantee {D} 	4=Y?3O
kk:if already {D} 	aZ<I<=
kk:if before {D} 	N@7?N^
kk:if by {D} 	K:"@[W
kk:if debit {D} 	@jEJG6
kk:if lateby {D} 	:EcF@E
kk:if not {D} 	KEP68a
kk:if renew {D} 	;WA>?]
kk:if renew {D} unless if	IKb?L>
kk:if we {D} 	BAFI8l
kk:if you {D} 	7[D46h
kk:if {D} 	J"+RX_
kk:instalment by {D} 	W?_AO7
kk:instalment ends {D} 	oVBJC1
kk:instalment money {D} 	j+BLLB
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	HU?H<V
kk:instalment owed {D} money	kGJNF:
kk:instalment paid {D} 	7GJNNj
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	@MMOMb
kk:instalment you {D} 	9;UKFZ
kk:instalment {D} 	If">5Y
kk:insurance by {D} 	VEcCG@
kk:insurance cancel {D} 	KLgFJ:
kk:insurance dated {D} 	8EFKFe
kk:insurance ends {D} 	5BoA>?
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW=<U
kk:insurance period {D} 	GIaDED
kk:insurance renew {D} 	?:RHJV
kk:insurance starts {D} 	EI0J?q
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	DKdJA@
kk:insurance {D} 	J+a9"U
kk:itself by {D} 	aLFHCG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	D?7aEd
kk:itself {D} 	X8DGAU
kk:lateby by {D} 	UAQ8>S
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	TBRGi/
kk:lateby day {D} 	O3dJ9C
kk:lateby from {D} 	>LAG@k
kk:lateby money {D} 	JdHKL4
kk:lateby month {D} cancel	IMaFMF
kk:lateby pay {D} 	g13;=F
kk:lateby pay {D} money	-BKJMt
kk:lateby visit {D} 	2C[>JT
kk:lateby we {D} 	CL@HAf
kk:lateby you {D} 	;B_AXA
kk:lateby {D} 	N"%<Rl
kk:lateby {D} you	IHEP=]
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	I<9A>h
kk:leave you {D} 	bWS:<2
kk:leave {D} 	"7+YXd
kk:leave {D} money	?FKLCh
kk:money after {D} 	;eGNMR
kk:money before {D} 	S4O<7V
kk:money by {D} 	_HMC.P
kk:money by {D} money by	fLNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	m>[JI,
kk:money by {D} you insurance	kLI?L7
kk:money can {D} 	ZCS@Z=
kk:money dated {D} 	aKLOMA
kk:money debit {D} 	<[QDFN
kk:money ends {D} 	lHUHD.
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	YC8LKT
kk:money if {D} 	2IAGGl
kk:money lateby {D} 	_A<64P
kk:money month {D} 	1aDJMU
kk:money not {D} 	VE<>@W
kk:money owed {D} 	s0@K?>
kk:money paid {D} 	";VKLw
kk:money received {D} 	1?@KIw
kk:money starts {D} 	a;IOND
kk:money we {D} 	dK@LD=
kk:money you {D} 	cD5B/S
kk:money {D} 	SKUA8N
kk:money {D} money	5%BIJt
kk:month before {D} 	<InG93
kk:month by {D} 	/6aR9S
kk:month debit {D} 	[a=FF6
kk:month ends {D} 	V8T@@N
kk:month lateby {D} 	^8V@a2
kk:month leave {D} 	GFbLKC
kk:month money {D} 	06HMNs
kk:month new {D} 	RI5H:^
kk:month starts {D} 	[YGH?I
kk:month {D} 	X)@7Ea
kk:month {D} money	>D8BLk
kk:must before {D} 	BD^7PM
kk:must by {D} 	E9_aR9
kk:must ends {D} 	<K6DIk
kk:must lateby {D} 	VE>P_.
kk:must not {D} 	EKZ7ZL
kk:must we {D} 	a;5Z.K
kk:must {D} 	n9;=74
kk:new amount {D} 	2XBKHa
kk:new before {D} 	H@U=NR
kk:new bill {D} 	0S8G<a
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:7E4S
kk:new debit {D} 	.w3D58
kk:new deliver {D} 	;J8K9r
kk:new ends {D} 	=IL:2_
kk:new from {D} 	H?:I>u
kk:new instalment {D} 	m86HBH
kk:new lateby {D} 	Q7^1SB
kk:new money {D} 	AiFLK6
kk:new owed {D} 	8FR?h?
kk:new pay {D} 	A?>BFi
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9V79a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	EGCKAl
kk:new visit {D} 	295DT]
kk:new you {D} 	D==BPb
kk:new {D} 	35#8[l
kk:new {D} money	q69I93
kk:not after {D} 	RAW=7K
kk:not before {D} 	8?X.Hc
kk:not by {D} 	C;7aUS
kk:not cancel {D} 	?EQ_@G
kk:not closed {D} 	?IdM?E
kk:not ends {D} 	W>SDBL
kk:not owed {D} 	aD;J?M
kk:not paid {D} 	LG+DBa
kk:not pay {D} 	a:AG@G
kk:not renew {D} 	9EW]DC
kk:not visit {D} 	;K?JT]
kk:not you {D} 	%9O9U_
kk:not {D} 	K4*@#~
kk:notice dated {D} 	CKCBGl
kk:notice {D} 	T>;3:a
kk:offer by {D} 	<G7A4m
kk:offer ends {D} 	<?-G@v
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	x6?ED2
kk:owed amount {D} money	<lHKJ%
kk:owed before {D} 	<CbF1Y
kk:owed by {D} 	QUK<QN
kk:owed by {D} money	S=CJAT
kk:owed dated {D} 	dO6EED
kk:owed dated {D} paid money	xNPOL(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V5HNJd
kk:owed money {D} amount money	2GNNOn
kk:owed not {D} 	HH]@7X
kk:owed paid {D} 	:NJONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	7]GITV
kk:owed {D} 	TPC4e9
kk:owed {D} money	6#3D)t
kk:owed {D} money month	V:KONV
kk:paid before {D} 	eJ>CA?
kk:paid by {D} 	aE^C4D
kk:paid debit {D} 	;NCJIZ
kk:paid money {D} 	2BANMr
kk:paid not {D} 	WMFEZ9
kk:paid owed {D} 	4BHLCn
kk:paid pay {D} 	8?MONk
kk:paid subscri {D} money	,I=JLw
kk:paid you {D} 	:Z6KF[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'?ILM{
kk:pay already {D} 	oKGOO1
kk:pay amount {D} 	K?EIFZ
kk:pay before {D} 	p>/9-E
kk:pay before {D} money	vMNLK)
kk:pay by {D} 	jI9>3O
kk:pay by {D} discount	qJMNM,
kk:pay by {D} you	DH=G@a
kk:pay dated {D} 	LN<HEW
kk:pay dated {D} pay	,KNNNs
kk:pay day {D} 	e;AHFC
kk:pay debit {D} 	AkHMN3
kk:pay ends {D} 	e8UIE;
kk:pay from {D} 	R<<MGV
kk:pay lateby {D} 	e>7.RC
kk:pay money {D} 	Xa>EDA
kk:pay money {D} money	d@NOO?
kk:pay not {D} 	cCZ61;
kk:pay owed {D} 	ZH3F/P
kk:pay owed {D} money	y=NLL*
kk:pay period {D} 	AL?LMm
kk:pay received {D} money	2EONOp
kk:pay we {D} 	Z9FHCN
kk:pay within {D} 	;IJNJg
kk:pay you {D} 	FT=E8_
kk:pay you {D} money	?<JLKi
kk:pay {D} 	WN/8)Y
kk:pay {D} money	I"EFEa
kk:period already {D} 	fI0LFB
kk:period bill {D} 	EJGNKd
kk:period by {D} 	UGOK6R
kk:period ends {D} 	YD^HC;
kk:period from {D} 	AJaLKF
kk:period money {D} 	P>GMNT
kk:period owed {D} money	iINNJ7
kk:period pay {D} already	,JOONs
kk:period starts {D} 	@C>B@r
kk:period you {D} 	GH@MLh
kk:period {D} 	=D*D>~
kk:period {D} already	:KLNLj
kk:period {D} by	KNJNIb
kk:period {D} money	P=FIKU
kk:permit by {D} 	*DgC]5
kk:permit ends {D} 	@EbG9F
kk:permit valid {D} 	EJdKF?
kk:permit you {D} 	3FbC9J
kk:permit {D} 	2-g5"J
kk:please before {D} 	XDX:["
kk:please by {D} 	R>CRa2
kk:please lateby {D} 	fLLDD>
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DGY
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	M<@3Fc
kk:premium from {D} 	KIGIDd
kk:premium money {D} 	G.BILc
kk:premium owed {D} 	O9CL8a
kk:premium paid {D} 	<G;LJm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	BJENLd
kk:premium tell {D} 	AMNONa
kk:premium {D} 	<:D<In
kk:premium {D} money	u0GGH/
kk:price by {D} 	85O3Wa
kk:price from {D} 	GBALDm
kk:price money {D} 	03AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KIa
kk:received before {D} 	JD7a4X
kk:received by {D} 	iCKYR,
kk:received by {D} money	CLIGBc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?9V
kk:received {D} 	I:6A1s
kk:received {D} money	.:MKLw
kk:refund by {D} 	SH7@NV
kk:refund money {D} 	P=:MMX
kk:refund you {D} 	T99JF^
kk:refund {D} 	1C:H>z
kk:refund {D} money	4GJMHp
kk:renew by {D} 	F7OYBQ
kk:renew dated {D} 	4aa1?>
kk:renew itself {D} 	E326@u
kk:renew itself {D} money	G8Z=IZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	;[S/5V
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	6BJF?_
kk:rent money {D} 	H[?NJQ
kk:rent owed {D} 	^X=LY,
kk:rent we {D} 	:]9MEa
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N@2LG]
kk:send by {D} 	^="7aF
kk:send pay {D} 	JFKI:_
kk:send you {D} 	@B@K7o
kk:send {D} 	(+'>Ya
kk:send {D} money	8jIKE:
kk:starts by {D} 	MGhF2D
kk:starts dated {D} 	<G6LFs
kk:starts ends {D} 	8EmGA9
kk:starts from {D} 	9IaMDN
kk:starts {D} 	(;/A[l
kk:starts {D} ends	HICH8f
kk:subscri before {D} 	7I0@Xe
kk:subscri by {D} 	R9XJPH
kk:subscri ends {D} 	1Bd>BH
kk:subscri from {D} 	JKANKd
kk:subscri renew {D} 	J8A@@h
kk:subscri you {D} 	ZE@DCV
kk:subscri {D} 	"%?A"}
kk:subscri {D} money	8H4JLs
kk:tell already {D} 	@A@67n
kk:tell before {D} 	J=GCQ_
kk:tell by {D} 	%8E^_F
kk:tell by {D} if you	=N17t<
kk:tell by {D} money	cLKJCM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	???IAp
kk:tell lateby {D} 	2HVYOA
kk:tell not {D} 	5G-dQU
kk:tell pay {D} money	rHOMO-
kk:tell we {D} 	V>8@YQ
kk:tell you {D} 	TK@F9b
kk:tell {D} 	U7J&"m
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKFK@^
kk:trial by {D} 	?FXT2S
kk:trial ends {D} 	DFaKBF
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFfLJ:
kk:trial {D} 	<BBEO^
kk:valid by {D} 	=Cf=9M
kk:valid by {D} if renew	NOiHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	MK8MMl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	^=_G=>
kk:valid {D} 	/6f:(K
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ)KGx
kk:visit before {D} 	6L^?4Z
kk:visit by {D} 	VDAAaD
kk:visit from {D} 	KNBNBi
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	AB4FRZ
kk:visit {D} 	2;7@Qh
kk:visit {D} money	:IMMGh
kk:visit {D} you	>D>DFb
kk:want by {D} 	aC39a4
kk:want {D} 	W?2:.a
kk:we after {D} 	eG8I8I
kk:we amount {D} you	[SMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=EJMJk
kk:we by {D} 	a<?XNG
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMFA
kk:we by {D} we can	aNLLQ>
kk:we by {D} we not	ZOB^2Y
kk:we by {D} you	:K6Bca
kk:we closed {D} 	?LEMAn
kk:we contract {D} 	?KNGH[
kk:we ends {D} 	+EHE@g
kk:we from {D} 	0h3E=R
kk:we lateby {D} 	]TSM"H
kk:we leave {D} 	;G8GFl
kk:we money {D} 	5VaKET
kk:we must {D} 	GK^K<L
kk:we new {D} 	i:=J>I
kk:we not {D} 	K<SK6a
kk:we owed {D} premium we	EHMKLa
kk:we pay {D} 	CBCL@d
kk:we received {D} 	<GHMHm
kk:we starts {D} 	OIDJcC
kk:we tell {D} 	GC6eSG
kk:we visit {D} 	CLIL4j
kk:we year {D} 	@J@N=m
kk:we you {D} 	KbL:VC
kk:we you {D} money	2aHKEb
kk:we you {D} you	7VCHQR
kk:we {D} 	_D"B4h
kk:we {D} before	AFAIbE
kk:we {D} by	[IEE6_
kk:we {D} closed	CFJL>c
kk:we {D} from	BD@J7n
kk:we {D} lateby	K_NML?
kk:we {D} money	FCHJCb
kk:we {D} not	JF0G>g
kk:we {D} you	aJ3?TC
kk:we {D} you not	>KEJCj
kk:week by {D} 	QH<ATY
kk:week from {D} 	HKEMGg
kk:week starts {D} 	<GRIVO
kk:week {D} money	CMFOKd
kk:within you {D} 	b@GE=P
kk:year before {D} 	C>-SaP
kk:year by {D} 	V6Y-TD
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	/C_F=T
kk:year from {D} 	2IFKFj
kk:year owed {D} 	bE?KX5
kk:year you {D} 	K:YJIR
kk:year {D} 	O)73Qh
kk:year {D} money	0BaKGQ
kk:year {D} year	EJ8G?i
kk:you after {D} 	WC^E:O
kk:you already {D} 	6DGEdJ
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9DLK1g
kk:you before {D} 	H*OHPV
kk:you before {D} pay	VKEI;V
kk:you bill {D} 	;DELHs
kk:you by {D} 	A9_HLV
kk:you by {D} after	8NfC8S
kk:you by {D} apply	@Ih@H8
kk:you by {D} lateby	BO?@4i
kk:you by {D} money	NKS=^A
kk:you by {D} not	(I1JMo
kk:you by {D} pay	jK774L
kk:you by {D} pay amount	cNKJ=C
kk:you by {D} please	SM=H]5
kk:you by {D} send	8K:>aZ
kk:you by {D} we	]JaAU1
kk:you by {D} we not	=NR[a5
kk:you by {D} we you	,F8O[^
kk:you by {D} you	PGSN@U
kk:you can {D} 	8A>JLl
kk:you contract {D} 	0@gS;B
kk:you cut {D} 	9FEMDb
kk:you dated {D} 	IM4Z;Z
kk:you debit {D} 	^TK:7F
kk:you deliver {D} 	GCcI6U
kk:you ends {D} 	GGj?D>
kk:you from {D} 	[R9F6a
kk:you from {D} money	<aMMNF
kk:you from {D} you	KK=NGh
kk:you goeson {D} 	C5aA4U
kk:you if {D} 	1:^EOT
kk:you instalment {D} 	CSlFE9
kk:you instalment {D} money	bVEKK0
kk:you insurance {D} 	@SUB@T
kk:you lateby {D} 	L59OGe
kk:you leave {D} 	aAUF=F
kk:you money {D} 	gOIE8>
kk:you money {D} money	X/ILLN
kk:you new {D} 	UP/AZH
kk:you not {D} 	J<V9TR
kk:you owed {D} 	N<JJ+c
kk:you paid {D} 	BI@MHg
kk:you pay {D} 	QV:B7U
kk:you pay {D} money	[=LMKL
kk:you period {D} 	UHhDE7
kk:you permit {D} 	X_iF9+
kk:you please {D} 	NJFK?Y
kk:you received {D} 	WZWG^1
kk:you refund {D} 	=JDF:l
kk:you renew {D} 	=@2[P]
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	89DHRd
kk:you starts {D} 	>R0E[Q
kk:you subscri {D} 	T8g;7?
kk:you tell {D} 	1a%R;^
kk:you visit {D} 	MD-GUU
kk:you we {D} 	U1M83a
kk:you week {D} 	YDWI>G
kk:you year {D} 	,9NA9g
kk:you {D} 	4KB;Sj
kk:you {D} already	FH>H:l
kk:you {D} by	LK=OGf
kk:you {D} from	FF8Gs1
kk:you {D} if you	<GPI8b
kk:you {D} money	>"2@db
kk:you {D} not	EJdF>@
kk:you {D} not you	<GXD<V
kk:you {D} we	6=;Caa
kk:you {D} you	F66@@t
km:	IEN@Mv
km:after	=7^UMK
km:after money	PG=IbF
km:after not	UMed;-
km:after we	>X@;T]
km:after year	EM=W?e
km:after you	MC[<CM
km:already	7BBGGu
km:already not	>DPSTT
km:already paid	.LaIEh
km:already you	S_WI:A
km:amount	f::>BV
km:amount pay	hNLGI8
km:apply	*?]HMW
km:before	M"(Cab
km:before money	9D=C]a
km:before you	]:YZQ4
km:bill	QE;5Dc
km:bill money	9DLHFj
km:born	FIFLEd
km:by	AD5BMr
km:by closed	HLLMBa
km:by pay	7JJMDl
km:by we	LI=J<c
km:by you	3FUX=Y
km:can	=9LFPa
km:can not	RKbC>B
km:can we	6J7TbF
km:can you	8CG;Sb
km:cancel	73N_"i
km:cancel not	BD][<C
km:cancel you	QE4J;b
km:cancel you insurance	bKFAIH
km:closed	Q0":Hn
km:closed we	OD8CVP
km:contract	EAOQ4_
km:cut	P9P:=_
km:dated	U<^K-N
km:day	GIJ;SZ
km:day you	IDdIY9
km:debit	6x6D3Q
km:debit money	2d+VBJ
km:debit you	X_X=<:
km:deliver	NA)=-q
km:discount	O>X?-X
km:dunning	I:M9VU
km:ends	(2M?Gu
km:ends dated	GN2NIo
km:ends not	DL5ZZN
km:ends you	<<p71D
km:form	E;>8^W
km:free	%<7K+~
km:from	I:RGRU
km:from by	KMDOFf
km:from money	XF<KG[
km:from we	CHdL[7
km:goeson	75NPVZ
km:goeson month	BIADIf
km:goeson year	JLjYE.
km:goeson you	<;WM[G
km:guarantee	AG5B9l
km:if not	S?OcAB
km:if not you	;KWYQD
km:if renew	5AZF=U
km:if renew itself	LIjHJ7
km:if renew year	GF?;Hg
km:if tell	=KHGZP
km:if we	3FiS7B
km:if you not	dUQ^K'
km:if you owed	ZLBK5O
km:if you want	WJYDW0
km:instalment	YVFC6P
km:insurance	DK]K,T
km:insurance pay	9DIMMj
km:insurance premium	=M[NJW
km:insurance you	?IVLCT
km:itself	O_G1SL
km:itself renew	FIcFIC
km:lateby	^>Da@F
km:lateby day	S8PeP;
km:lateby trial	DCeH?=
km:lateby you	NIRe<5
km:leave	>0Bb6f
km:money	aJAB;]
km:money amount pay	DKNNNa
km:money before	IJ@NH^
km:money by	dFLLKB
km:money closed	oFEIF2
km:money debit	^92@GQ
km:money from	4aGLAW
km:money month	K'YCCZ
km:money paid	"BHKK~
km:money pay	eAFL=B
km:money pay by	AOOPKd
km:money received	1FKNMo
km:money we	HDBMDb
km:money week	8>5JVc
km:money year	T=dV39
km:money you	[]CC:G
km:money you debit	Ya6C?G
km:money you pay	?MNNJc
km:month	gWJ/IK
km:month after	bP^KA4
km:month premium	EJHNNc
km:must	'9d/ZR
km:new	BKI5@j
km:not	O/IT@d
km:not apply	TC@E=Z
km:not before	1KfZ8D
km:not bill	:KJTYN
km:not by	aN?MKJ
km:not cancel	OCaQV6
km:not cut	cOMLLC
km:not day	cNUIA:
km:not debit	4ASW4_
km:not dunning	QH6@A]
km:not ends	ZMXJY;
km:not goeson	:Bh@=Q
km:not itself	>LaLJT
km:not money	TG5]=P
km:not must	[94AeK
km:not new	RH^F=E
km:not notice	@NPMK_
km:not paid	~>3DB)
km:not pay	C=-4Dn
km:not premium	nMKGM;
km:not received	6I4FNl
km:not renew	8Fe9d5
km:not tell	>aGd7K
km:not valid	EMeJH>
km:not want	EHM@A^
km:not we	_W1WHQ
km:not year	^N@GSO
km:not you	I*5a]P
km:notice	NEh;A?
km:notice month	JKd=FD
km:owed	d2=;<]
km:owed we	DLBNHi
km:paid	15T@9y
km:paid before	UL9ID[
km:paid by	IIaNLH
km:paid by owed	KJaNNA
km:paid money	eJKMAA
km:paid you	BK?I_N
km:pay	h:,93a
km:pay amount	aNKI=G
km:pay debit	_@AIKK
km:pay from	6M@OLn
km:pay from money	ENEPPc
km:pay money	aD<@4Q
km:pay not	;LDC[^
km:pay received	FELNMb
km:pay within	@NINKc
km:pay you	TD%RQZ
km:period	d;FB3P
km:permit	*NIR0k
km:please	gCD:Z>
km:please we	PK?GCa
km:please you	HFaIV?
km:premium	0AU@1n
km:premium money	+<WKLl
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;:"8C|
km:price money	5GALBr
km:received	"0YJ+~
km:received thanks	=MNOOd
km:received you	=LaLEN
km:refund	KCL9I[
km:refund money	IKENLa
km:renew	7KkZ3@
km:renew by	KNcNO>
km:renew itself year	LOfGN<
km:renew unless	NNSYL?
km:renew year	FKcPEC
km:renew you	9]aTF@
km:rent	0-PM0w
km:rent money	D:c?=Z
km:send	5N>B]_
km:send you	=^4;Q^
km:starts	B?Y>0a
km:subscri	Q3]Q*O
km:tell	/>2_Rk
km:tell we	KEEbJI
km:tell you	U>UIRF
km:thanks	JEB>.l
km:thanks you	6RLEBe
km:thanks you money	BMOPPa
km:unless	T=QaN8
km:unless can	JOG@cJ
km:unless goeson	XJ;b:=
km:unless if	GKi>C7
km:unless if you	IKb?L>
km:unless renew	PNK_H<
km:unless you	:GTVH]
km:valid	.:U80g
km:valid by	GGALJf
km:visit	2=<;Et
km:visit money	GMKNIb
km:want	T@DLC_
km:we	OS;;Oc
km:we before	NAU91a
km:we by	1KYL?e
km:we can	IHA:aW
km:we can you	>N]MEX
km:we cancel	UKC>b8
km:we cancel you	WLEC[<
km:we closed	XL?I;X
km:we debit	Y].ABG
km:we debit money	WX;HHL
km:we discount	aOHIEA
km:we dunning	c??DWA
km:we form	1LYEP[
km:we if	ELQJAa
km:we lateby	La=F<S
km:we leave	aIAaK9
km:we money	Ul&U";
km:we money you	^D7@FQ
km:we must	YGL<:V
km:we must you	7LHFDj
km:we new	UaI>=U
km:we not	D:WaPI
km:we not you	IHa[X4
km:we offer	TNZJZ:
km:we owed	Y@@I@X
km:we pay	aD6?XJ
km:we received	JEMH=_
km:we renew	G?7MFn
km:we send	TFR9RM
km:we tell	:DH<Fi
km:we tell you	HHC@4k
km:we year	FDa=5O
km:we you	?OQJVR
km:we you pay	FEaOOD
km:week	>:?N%u
km:within	N7<PPa
km:year	B0:=ag
km:year money	8AZb:I
km:year premium	;J?^Aa
km:year renew	HEB@;f
km:you	CHKGIh
km:you after	KGAICe
km:you already	4FDCDj
km:you apply	4GH?aX
km:you bill	_WcBM3
km:you by	9EP[e@
km:you can	ODS[S:
km:you can not	GMVJ?W
km:you cancel	[Da=7O
km:you contract	L?T_L@
km:you cut	eH>J^5
km:you debit	WgW-Q3
km:you discount	^M]LH@
km:you ends	@[FY[A
km:you form	YIbCV4
km:you free	=FR[;R
km:you from	_IRB7I
km:you goeson	:YSKBY
km:you if	8DW?aN
km:you insurance	[DA[1T
km:you insurance cancel	oKE=I5
km:you insurance renew	<MAj:@
km:you lateby	SG?G9a
km:you leave	KGjOQ4
km:you money	DQYP@S
km:you month	,E=TDk
km:you must	QFaD>J
km:you new	=XH;Qb
km:you not	/IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IBw
km:you not pay	WJJdC=
km:you not you	7@N9?j
km:you owed	6^;LF]
km:you owed money	9KLOMh
km:you paid	QGM@SO
km:you pay	XOFC'W
km:you pay money	SJ=YEN
km:you permit	bIFKHD
km:you price	B=[;<X
km:you received	GATC=d
km:you refund	FGGHGa
km:you renew	KMN?aO
km:you rent	L>0aWP
km:you send	OXGJ8U
km:you subscri	U5AQcL
km:you tell	>HaP<^
km:you want	ND5JWc
km:you want renew	NOF<cJ
km:you we	B4>WMd
km:you within	UE@JI_
km:you year	'ZQV/[
kn:	H@C;G~
kn:after	W8^<DK
kn:after you	Z=?C;[
kn:already	I;OEH_
kn:already by	6?<Z[T
kn:already from	LL?MLf
kn:already paid	?KANMi
kn:amount	MY;B=d
kn:amount already	=LEMCk
kn:amount before	YKZ;4F
kn:amount by	l;59*J
kn:amount debit	9cMNNN
kn:amount debit you	5aMNKI
kn:amount from	=b]MJ;
kn:amount lateby	T>A=<Z
kn:amount money	T.9IHa
kn:amount money by	mKKOM3
kn:amount money owed	aIMNMG
kn:amount not	XICG@S
kn:amount not by	jIGDG7
kn:amount owed	[a6E1?
kn:amount owed by	R8CJ?V
kn:amount paid by	kMALE5
kn:amount pay	?AcJLR
kn:amount pay before	dONNK=
kn:amount pay by	qHGNM2
kn:amount pay money	kLPPP6
kn:amount we by	mEMKC4
kn:amount you	EaEHFF
kn:apply	@9>B"~
kn:apply before	TI<CWL
kn:apply from	HF;LFl
kn:before	M3OObG
kn:before by	bIQ>8L
kn:before debit	=^ELIL
kn:before ends	aG@<DZ
kn:before lateby	KH;MWQ
kn:before not	@O^GFU
kn:before we	aa1YU1
kn:before year	DHbB;L
kn:before you	cK>BKG
kn:bill	7L9GC~
kn:bill by	VB4T[G
kn:bill dated	AEOIFe
kn:bill ends	Z4.G=Y
kn:bill from	IICOMg
kn:bill money	Z0ELLP
kn:bill money ends	TN:LLP
kn:bill money owed	7GLNJl
kn:bill owed	I=@G4a
kn:bill pay	SeEEFA
kn:bill period	5EJEaV
kn:bill we	S^IM?D
kn:bill you	MU=ILX
kn:born	EF>IA~
kn:by	V<UPZG
kn:by after	IK1FaT
kn:by already	Q5SRLL
kn:by amount	c/KGGF
kn:by before	SK?Eg.
kn:by dated	oL_MH+
kn:by day	>L=K]]
kn:by debit	2AEMLp
kn:by ends	UJJE<X
kn:by from	9HaK:O
kn:by itself	Ic;BHJ
kn:by money by	eJHNJ?
kn:by owed	7hJK=B
kn:by we	M>aG?S
kn:by we by	>LTC6]
kn:by you	aJ2E.Q
kn:can	42;JMp
kn:can after	9GYJ=V
kn:can before	RK>XSG
kn:can by	I=NRg:
kn:can from	6BIB"v
kn:can lateby month	JMcDLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH>D3h
kn:can we by	qMLF9/
kn:can you	WCEa2N
kn:can you by	cGZHJ2
kn:cancel	""Zq"V
kn:cancel before	0CBh,M
kn:cancel by	"@"|a-
kn:cancel can	JLCaCB
kn:cancel can by	>CKiD7
kn:cancel contract	@I_ACM
kn:cancel free by	?I6Km0
kn:cancel lateby	QF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	;M7STU
kn:cancel not by	FK5Oc7
kn:cancel tell by	KMAk9;
kn:cancel we	8ChKB;
kn:cancel you	@<J7>h
kn:cancel you by	PL0dQ:
kn:closed	"=IAB|
kn:closed after	YLbMI9
kn:closed already	aJ9JFP
kn:closed amount	4IIMLs
kn:closed by	ZBI5TP
kn:closed by already	,K2>2{
kn:closed day	NB6ETU
kn:closed from	BI;J?p
kn:closed from already	HK1J4v
kn:closed you	ZFIK>T
kn:confirm	QB4CPX
kn:confirm you	IC>KdA
kn:contract	,A_B7a
kn:contract by	)EIV[S
kn:contract cancel	?Ia@IM
kn:contract dated	EKHFIb
kn:contract ends	BAY<AS
kn:contract form	UE2E9f
kn:contract goeson by	FHS9DV
kn:contract rent ends	JLgNL9
kn:contract starts	JH&EG|
kn:contract year ends	KMtLL,
kn:cut	A2J>3o
kn:cut by	DFQ=7a
kn:cut you	Z;:EAU
kn:dated	NEBEMf
kn:dated amount	>YEE?a
kn:dated amount owed	?JONKd
kn:dated bill	.8ILI}
kn:dated born	IJEMKl
kn:dated by	]LYE:C
kn:dated cut	8DaMLS
kn:dated ends	UOiA;0
kn:dated ends amount	DJINKd
kn:dated insurance	JLBLKa
kn:dated lateby	b8YM7:
kn:dated lateby pay	_=>CGH
kn:dated new	>=cK?E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	l;4DR1
kn:dated owed dated	WIGK?N
kn:dated pay	KQ@GAV
kn:dated premium	VEDJ:S
kn:dated received	AHLMHf
kn:dated refund	aE?Gf9
kn:dated send	EIFNEf
kn:dated starts	KLCNLd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNIa
kn:dated visit	@JAL_I
kn:dated you	FTRZ2N
kn:day	P2Q?RU
kn:day before	WaQS2E
kn:day by	ZCXPN=
kn:day cancel	?G8l8;
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	dLZEF7
kn:day pay	e=@=AB
kn:day we	7HU@2b
kn:day you	9=<^YR
kn:debit	E~/7:B
kn:debit before	UW4?/Y
kn:debit bill	6YHJAV
kn:debit by	K&KPXS
kn:debit dated	U_ZJE9
kn:debit ends	KGpE>6
kn:debit from	229IFw
kn:debit insurance	E@@LIh
kn:debit leave	9;hHAA
kn:debit money	?i2@CA
kn:debit new	@nFJC1
kn:debit not	L6AD9h
kn:debit paid by	aM_NL7
kn:debit pay	>cAKKF
kn:debit pay by	oGILI6
kn:debit period	EJ<KMe
kn:debit valid by	CFaFBF
kn:debit year	_X>KGC
kn:debit you	Ua&>VA
kn:deliver	0-><B{
kn:deliver by	;BH=Kd
kn:deliver owed	<FKN@j
kn:deliver you	BJ=[aA
kn:discount	0N9FNi
kn:discount by	H>=D@_
kn:dunning	IB:>>m
kn:dunning by	WCa:LC
kn:dunning tell	9L[MHP
kn:ends	P>q:5K
kn:ends amount	r1?IH7
kn:ends by	0;SMWY
kn:ends contract	<<Y]E=
kn:ends dated	->p@<;
kn:ends day	NFaa?9
kn:ends from	5EaKEO
kn:ends insurance	KMmNN3
kn:ends period	cCKAF8
kn:ends year	6SW>CL
kn:ends you	aHW3/E
kn:ends you contract	=G]HJI
kn:form	S952If
kn:form before	,EW3]L
kn:form by	8@+WlE
kn:form dated	EJ?LDe
kn:form money by	pJCI0:
kn:form must by	;M=]a9
kn:form you	6GcEU@
kn:free	%0Y<aD
kn:free by	H=AXYK
kn:free by already	6JL9e=
kn:free cancel by	@F9.cK
kn:free ends	IMBKJa
kn:free you by	aIL@2N
kn:from	3I>D7~
kn:from already	(=VF_J
kn:from by	;@RYNP
kn:from ends	:J^IIL
kn:from money	8UIM?e
kn:from we	e>B?:J
kn:from you	ai<@,=
kn:from you by	_@[WU*
kn:from you debit	f>6JJK
kn:from you not	LM8UUN
kn:goeson	-OQDHX
kn:goeson by	S<Z%;W
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFBW
kn:goeson from	C=jJE:
kn:guarantee	(Mg5.E
kn:guarantee by	-:l0>G
kn:guarantee by already	:JR?7X
kn:guarantee you	@?ZCAR
kn:if	U=M=JW
kn:if already	]W4B6U
kn:if before	M=5>La
kn:if by	a:"UQM
kn:if debit	4eCHEF
kn:if debit you	NaIKK0
kn:if lateby	@?c<>H
kn:if not	OA[C)a
kn:if not by	=DOaVK
kn:if not paid	nCCBG1
kn:if paid before	jMKJG5
kn:if pay by	kIHKG9
kn:if renew	6MH0=d
kn:if tell by	=H63Wb
kn:if we	R@DH7^
kn:if we by	oAKPB8
kn:if you	4^@4=e
kn:if you before	5JP:1m
kn:if you by	&B"aaa
kn:if you dated	eZGIB5
kn:instalment	]c6=7H
kn:instalment before	SL;L?Y
kn:instalment by	V?aAO=
kn:instalment ends	bS?I@D
kn:instalment from	=?HLLe
kn:instalment money	_)AKKO
kn:instalment money by	tLMNL,
kn:instalment money month	DHKMNa
kn:instalment money owed	b<HNME
kn:instalment owed	HN>H8a
kn:instalment premium tell	AMNONa
kn:instalment received	<KLNMf
kn:instalment you	39VKF]
kn:insurance	5O^;'a
kn:insurance by	JCo>M8
kn:insurance cancel	6I_UGE
kn:insurance dated	8E@HCl
kn:insurance ends	DBeB>G
kn:insurance ends by	FLqLH/
kn:insurance from	=>YIEP
kn:insurance leave	5DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	GJhEE=
kn:insurance period from	INcNN?
kn:insurance renew	25<BHn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G&F<z
kn:insurance year	dFPEF=
kn:insurance you	@JhH@<
kn:insurance you ends	CLnNM4
kn:itself	Ia8#+^
kn:itself by	^KZE=?
kn:itself lateby	>LA=k7
kn:itself renew	D8/]Af
kn:lateby	^0=WOR
kn:lateby by	^>^E?A
kn:lateby cancel	=C0p=3
kn:lateby dated	TBRGi/
kn:lateby dated not	eMEMD@
kn:lateby dated pay	mJJNK5
kn:lateby day	L3bM6H
kn:lateby day cancel	?G8l8;
kn:lateby day pay	e=@=AB
kn:lateby day we	9JXB5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K>==d
kn:lateby from	>LAG@k
kn:lateby money	JdHKL4
kn:lateby month	8D^S?Y
kn:lateby pay	U15;?Y
kn:lateby pay by	aK<JLI
kn:lateby pay received	@LLJL_
kn:lateby visit	2C[>JT
kn:lateby we	=H?G@k
kn:lateby you	0;[;TP
kn:lateby you cancel	GK?cK@
kn:leave	)%uG>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	EI6GDp
kn:leave starts	IJELFd
kn:leave we	E;5>:n
kn:leave you	gaL47*
kn:money	LWDC>^
kn:money after	CiENLB
kn:money already	WY4JAG
kn:money before	X2L;2V
kn:money by	sCNA,A
kn:money by already	aF=GKJ
kn:money by lateby	=NMLNd
kn:money can	ZCS@Z=
kn:money dated	X?LNLN
kn:money debit	9ZPCFS
kn:money debit you	JaNNN>
kn:money ends	kAQGD7
kn:money ends you	IfCOM:
kn:money from	ML1GFa
kn:money from you	MN@KLV
kn:money if	;G@GFi
kn:money if by	eKONG@
kn:money lateby	a?;42P
kn:money leave you	/]GLNS
kn:money month	1aDJMU
kn:money month by	J98KKe
kn:money month lateby	^4?NMO
kn:money month starts	]]JNN:
kn:money must by	aGBX4E
kn:money not	RC<<?]
kn:money not by	oJB7C9
kn:money owed	Y/AK=Z
kn:money owed by	fBAKAC
kn:money owed from	W>LOOU
kn:money paid	/;UKKk
kn:money paid by	BK?MMb
kn:money pay	RHCG<S
kn:money pay by	?9DJCh
kn:money pay you	8INOOh
kn:money please by	sKHE6<
kn:money received	0?@KIy
kn:money starts	l:FNN8
kn:money want by	bMNOHC
kn:money we	^U8HB=
kn:money we by	Z@O@NI
kn:money you	i<0B0P
kn:money you before	cFGG<F
kn:money you by	"5JA-~
kn:money you debit	1d.AIU
kn:money you from	>[MNKQ
kn:money you pay	>aHMNS
kn:money you tell	1]IKLa
kn:month	OHN=;Z
kn:month before	6IqF80
kn:month by	C5_P4O
kn:month debit	Yc<FF4
kn:month ends	T8Z??J
kn:month from	MI9CAn
kn:month if lateby	KMcML>
kn:month lateby	V3X?[F
kn:month leave	GFbLKC
kn:month money	0DBKMq
kn:month new	RI5H:^
kn:month pay	J>DJD^
kn:month starts	XWGB;O
kn:must	m*NE3G
kn:must before	ED^.KO
kn:must by	K:U_Y2
kn:must ends	7I5>Do
kn:must lateby	[:9T_%
kn:must money by	pKEIE4
kn:must not	4aT1VX
kn:must paid by	WK?MEN
kn:must paid not	dNKLH?
kn:must received by	UMFD^7
kn:must tell by	:JOXMM
kn:must we	T5-Y)[
kn:must we by	TDZJW>
kn:must we lateby	aMB^>:
kn:must we not	]OBYF7
kn:must you by	DGRV*[
kn:must you lateby	@MEK0e
kn:new	?D"7_d
kn:new amount	2XBKHa
kn:new before	C?Z7KT
kn:new bill	/U7G<_
kn:new bill dated	ZBcIE7
kn:new by	@4a/QO
kn:new closed	HJ@N?g
kn:new day	[W2E4Q
kn:new debit	Oo/B6/
kn:new debit money	<kAJL9
kn:new deliver	;J8K9r
kn:new ends	KHI90[
kn:new from	G>9I3}
kn:new if by	SL:I>a
kn:new instalment	gK6HBB
kn:new lateby	Q7^1SB
kn:new money	AiFLK6
kn:new owed	5LP?fA
kn:new pay	[8;@BU
kn:new pay money	c/FMEI
kn:new price	Cb<KII
kn:new renew	:FJ.2l
kn:new rent	=[7K>]
kn:new starts	CF:K@t
kn:new visit	193CV]
kn:new you	9;5aSR
kn:new you by	bM;GCF
kn:not	I6EF;t
kn:not after	P@Y<6J
kn:not before	O=MSJO
kn:not by	_<BaE<
kn:not by already	WMQPS>
kn:not cancel	9DXc?=
kn:not cancel by	=JDhB9
kn:not closed	?IdM?E
kn:not dated	^I=FAK
kn:not debit	:CV@^G
kn:not ends	[>QDAI
kn:not from	9ZX@6O
kn:not from you	JLCO>l
kn:not lateby	MG;g;D
kn:not owed	aD9I>S
kn:not paid	Y?I==Q
kn:not paid by	sL,C@=
kn:not pay	o6:B=8
kn:not pay before	5H:ACq
kn:not pay by	RIY9;P
kn:not received by	YKHB:Z
kn:not renew	9EW]DC
kn:not visit	;K?JT]
kn:not we	WWUDB@
kn:not we by	KJ7Re?
kn:not you	@2<0Uh
kn:not you by	IK+aZE
kn:notice	R9B1P_
kn:notice by	<K7u12
kn:notice dated	BKCAFm
kn:offer	48>C;u
kn:offer by	1C47Ug
kn:offer ends	;>:E=l
kn:offer valid by	EI,BBp
kn:offer we by	=JFDYR
kn:owed	SP<<^L
kn:owed after	OHCF?Z
kn:owed amount	X[;CB2
kn:owed amount by	cONNN@
kn:owed before	:BaC0]
kn:owed dated	eM5EFE
kn:owed dated amount	~GMMJ"
kn:owed ends	GcTE;F
kn:owed from	K2CMFo
kn:owed lateby	>>DLGg
kn:owed money by	nMMOK3
kn:owed money owed	M=CNEb
kn:owed not	HH]@7X
kn:owed paid	:NJONh
kn:owed refund	=ILMHe
kn:owed renew	?>a@?H
kn:owed we	=X_La;
kn:owed we by	]MHaH9
kn:owed you by	9HCM;l
kn:paid	2.QE?z
kn:paid after	YJ:HFR
kn:paid before	kH<@><
kn:paid by	fCV>.F
kn:paid by debit	5BEMLm
kn:paid debit	8NBJHa
kn:paid money	+B@NLy
kn:paid not	WMFEZ9
kn:paid owed	4BHLCn
kn:paid pay	4=MNNo
kn:paid subscri	YH8GKV
kn:paid thanks	?NLONa
kn:paid you	4Y1JCb
kn:paid you by	<K[KB[
kn:paid you owed	@NNONb
kn:pay	cN-=2a
kn:pay already	^]DLE6
kn:pay amount	W:EHFP
kn:pay before	c>/7(Y
kn:pay by	pF=?0M
kn:pay by already	aH0F>M
kn:pay by dated	kOOON5
kn:pay dated	EL<FE_
kn:pay day	e;AHEB
kn:pay debit	AmGLL0
kn:pay ends	c8TIE>
kn:pay from	I<;KCa
kn:pay instalment money	pJMOO0
kn:pay lateby	b?7@JH
kn:pay money	UX?GFJ
kn:pay money before	LAE@G]
kn:pay money by	caFGK6
kn:pay money lateby	9JK@Ik
kn:pay money owed	hIOPN<
kn:pay must by	tB@D=-
kn:pay must we	gEKFK8
kn:pay not	[BY31E
kn:pay not by	aJ?@CL
kn:pay owed	^J6F2L
kn:pay owed by	DbFJ>T
kn:pay owed dated	Q0HLEV
kn:pay period	?K?LMn
kn:pay please by	oMB;5B
kn:pay received	C@KJJd
kn:pay starts	6_GN<V
kn:pay we	d5@G@E
kn:pay we by	pEB;(A
kn:pay within	;IJNJg
kn:pay you	KK<C8b
kn:pay you before	dG:>HI
kn:pay you by	^?07"a
kn:pay you lateby	aLLKGH
kn:pay you money	i<JLL<
kn:pay you not	MM@HC]
kn:pay you please	fLKKC<
kn:period	BBLN?j
kn:period already	bG/KEH
kn:period bill	FJGNKd
kn:period by	X>QH5Q
kn:period ends	SDaGBA
kn:period from	6I_KJK
kn:period if	E@aFED
kn:period insurance from	CBkLJ9
kn:period money	E8ALMa
kn:period owed	P=IMHW
kn:period pay	:=GKLl
kn:period pay already	kLIOO5
kn:period starts	;C;A?v
kn:period you	EH@MKi
kn:permit	4BaCAW
kn:permit by	0C]?b?
kn:permit dated	HL<OJg
kn:permit ends	6BTE5Y
kn:permit ends dated	MNdMN=
kn:permit owed by	7HqG/7
kn:permit valid	EJfKF=
kn:permit valid by	FMlKD7
kn:permit you	2DhB6E
kn:permit you by	FN^J?I
kn:please	R9,;bH
kn:please before	YCPKY/
kn:please by	R?FUd)
kn:please lateby	hKD?;H
kn:please money by	oKDMC2
kn:please not	AN]DV7
kn:please pay	oGMML5
kn:please pay before	tKHKD-
kn:please pay by	|HKKE-
kn:please pay you	eHMNB>
kn:please send by	QNEKa0
kn:please tell by	RJ5<J]
kn:please we by	XKa<D%
kn:please you	U66>IV
kn:please you before	]M:Ib0
kn:please you by	VK)8d8
kn:please you lateby	jDHC?:
kn:premium	aL966T
kn:premium bill	=JIMIh
kn:premium by	T;91Ba
kn:premium debit	?_AGFG
kn:premium ends	CF<NLh
kn:premium from	E?DHDm
kn:premium money	R"=FIa
kn:premium money debit	8MBKM_
kn:premium money ends	j=:ON@
kn:premium money owed	tBGON+
kn:premium money paid	0DGNOr
kn:premium money received	BKKOOc
kn:premium owed	L69H4b
kn:premium paid	9G;LJo
kn:premium paid by	kOFMF6
kn:premium pay by	vGGMI*
kn:premium period by	aLGNLA
kn:premium received	BJENLd
kn:premium tell	AMNONa
kn:premium you	_V=LB?
kn:price	=NL33f
kn:price by	25N3Ua
kn:price by already	GL8J?i
kn:price from	GBALEm
kn:price guarantee by	DHY?YH
kn:price money	/2ALIv
kn:price money by	8?eIIG
kn:price owed	b=CNBG
kn:price you	WD=KFS
kn:received	*AE=A~
kn:received after	RB<IET
kn:received amount	HBJGIa
kn:received before	XC-a2I
kn:received by	e@@VJ?
kn:received money	6EMONl
kn:received not	aHF?9V
kn:received thanks	3NNOKm
kn:received we	8J@C_S
kn:received you	?FPKYO
kn:received you by	lE>>1?
kn:received you money	4EJOMm
kn:received you pay	8DINLk
kn:received you tell	LJ>HFg
kn:refund	7;-BUo
kn:refund amount	:LKLCh
kn:refund by	QH3;ZP
kn:refund money	K9[LLP
kn:refund you	N87JFd
kn:renew	8RGE&l
kn:renew before	.EcVD?
kn:renew by	E5NfAH
kn:renew dated	4aa1?>
kn:renew from	JD(EDz
kn:renew from by	GM][F8
kn:renew itself	A':,>z
kn:renew you	?9X7]G
kn:rent	9HX47]
kn:rent before	ZF[B6H
kn:rent by	C<a.VJ
kn:rent ends	2AME>^
kn:rent from	9ECMIn
kn:rent leave	AIbIDG
kn:rent money	G[>NJR
kn:rent month starts	9HSLJU
kn:rent owed	_U6JS=
kn:rent starts	AH@GBj
kn:rent starts dated	FNBOLe
kn:rent we	:]9MEa
kn:rent year from	<N:NLn
kn:rent you	e9NHEC
kn:send	3N&0Wi
kn:send before	B?JIaM
kn:send by	V=3Dk:
kn:send form by	,I7WIa
kn:send money by	L@BG)]
kn:send owed	7<@L]Y
kn:send pay	HEJH9a
kn:send we before	UI;WZ7
kn:send we by	VL;V[(
kn:send you	=B>J2t
kn:send you by	>EE=n>
kn:starts	9?"@Y|
kn:starts by	LBgE1F
kn:starts dated	8GMKAd
kn:starts ends	6EqFA6
kn:starts from	8H]G>J
kn:starts you	CI7MAo
kn:subscri	*GTCBb
kn:subscri before	7I0@Xe
kn:subscri by	J6YQNH
kn:subscri cancel	GJaDKD
kn:subscri dated	?K7EIm
kn:subscri ends	H>f9@F
kn:subscri ends by	OOaJOC
kn:subscri from	JI<MJi
kn:subscri if renew	F;_<HM
kn:subscri not	=KS_@D
kn:subscri renew	?W68=a
kn:subscri year	=DaDBN
kn:subscri year ends	MMkMN6
kn:subscri you	YE@CBW
kn:tell	GNL8/j
kn:tell already	?A>J4k
kn:tell before	D=GSQT
kn:tell before we	?MC_U?
kn:tell by	':CdaJ
kn:tell dated	>??HAq
kn:tell ends	]HZJG:
kn:tell from	DI[J@N
kn:tell lateby	*GSeJ<
kn:tell not	/GOfGN
kn:tell pay	rHOMO-
kn:tell we	V>8@YQ
kn:tell we before	1K4Pm/
kn:tell we by	"EKpP>
kn:tell we lateby	3KVSZ5
kn:tell you	X?JA9Y
kn:tell you after	;N?JHl
kn:tell you before	;K[7h0
kn:tell you by	4H,VZY
kn:thanks	JD?A<d
kn:thanks you	OKFK@b
kn:thanks you money	tFLOO-
kn:trial	);8=Tp
kn:trial by	;FVRHQ
kn:trial from	KM<MEe
kn:trial owed	BEZIZ2
kn:trial premium	EFfLJ:
kn:unless	8?3a;d
kn:valid	&7c7,Y
kn:valid by	:Dh<4N
kn:valid by already	BAQ9,_
kn:valid from	EC@JFl
kn:valid from already	HIlG:8
kn:valid from by	]LaID:
kn:valid you	^=_G=>
kn:visit	46,<ap
kn:visit before	4Ka<CV
kn:visit by	[CI;WG
kn:visit from	HM>M>n
kn:visit we	:KAKHg
kn:visit year	FJ=INa
kn:visit you	M=;CSX
kn:want	Z6(41a
kn:want before	9K.HWa
kn:want by	T?EHd9
kn:want tell by	8JUTPQ
kn:want you	JC[5a>
kn:want you before	bLFFL<
kn:we	[T2<9h
kn:we after	dDGF4L
kn:we already	VCAI@Y
kn:we amount	UaDDB;
kn:we amount lateby	CHLKGa
kn:we before	R@8Nf@
kn:we bill	6DHLIs
kn:we by	Q><aXJ
kn:we by owed	FdMMC<
kn:we can by	lJDVE;
kn:we closed	<JCK:s
kn:we contract	?KNGH[
kn:we debit	]]CFK7
kn:we ends	)DDD?i
kn:we from	(f-D8d
kn:we from you	fRHLI9
kn:we lateby	PPRYT9
kn:we leave	:FCFBg
kn:we money	7a^?CN
kn:we money by	wD=G@1
kn:we money you	1=LMMk
kn:we must	GK^K<L
kn:we must by	gI6TL+
kn:we new	c8;I8R
kn:we not	J<PG?b
kn:we not by	NN^PC;
kn:we owed	AEEK?q
kn:we owed you	^]KLL6
kn:we pay	97@J?o
kn:we pay before	cNOML<
kn:we pay by	QFBE@W
kn:we pay you	5>JMKo
kn:we please by	LIQXL=
kn:we received	0]DJET
kn:we rent	8H[LCP
kn:we send	ZBW?TC
kn:we send by	9HCHDk
kn:we starts	=FDJbR
kn:we tell	L>KTFY
kn:we tell before	CJXWJ>
kn:we tell by	8FVOPS
kn:we tell lateby	HMT]:@
kn:we tell you	CMALIe
kn:we visit	b?AFMH
kn:we want by	LJ?FB]
kn:we year	a;aJ7F
kn:we you	;^C;aP
kn:we you before	0I+]aS
kn:we you by	_:X&m&
kn:we you debit	b;:MJI
kn:we you from	JKBNGk
kn:we you lateby	@G>a?T
kn:we you pay	K7FLEc
kn:we you tell	JG;GFi
kn:week	S8H:RT
kn:week before	^Lg:95
kn:week by	PH<ATZ
kn:week from	BJDLEn
kn:week starts	;FQGUQ
kn:within	T0>QTP
kn:within before	RLB<UP
kn:within by	MH@FZN
kn:within week by	XM?G5U
kn:within you	a@FE;R
kn:year	D<R2>k
kn:year before	<<(OaU
kn:year before debit	DKNNNa
kn:year by	W5XCNF
kn:year by already	JNME>Y
kn:year debit	9_JNIQ
kn:year ends	=CfF?K
kn:year from	SE<ICa
kn:year from already	JNhK@9
kn:year from you	EE4KFm
kn:year goeson by	LNmLL3
kn:year money	dM6KGB
kn:year owed	aB9GU@
kn:year we	7_:HBX
kn:year we by	_G=6WL
kn:year you	I8WGaI
kn:year you by	FIWQ,]
kn:you	JQG<Qd
kn:you after	NBdB9M
kn:you already	3>DC_S
kn:you amount	+YALGg
kn:you amount before	cLKMK>
kn:you amount lateby	fMLLH;
kn:you apply	5BQI+f
kn:you apply by	KL]C[>
kn:you before	K,EE_P
kn:you bill	HT@KG_
kn:you bill by	QJ;Za=
kn:you bill you	W9HKXP
kn:you by	J;UQYM
kn:you by already	,FhP_%
kn:you by lateby	:ODSg=
kn:you can	8A>JLl
kn:you can by	9Dj"DO
kn:you can from	CLEJ6q
kn:you can pay	kL<IJ6
kn:you cancel	2B6X9j
kn:you cancel by	?J7]JV
kn:you closed	TFRU>L
kn:you contract	-<dM8J
kn:you contract by	;J'g7k
kn:you contract starts	LJ,HKu
kn:you cut	+?IHV_
kn:you dated	QK-X-a
kn:you dated you	Y?YFAF
kn:you day	?MQCK]
kn:you debit by	P69=Mb
kn:you debit ends	C9VIAV
kn:you deliver	FBbH4W
kn:you ends	ECk>H>
kn:you ends by	aKLDEI
kn:you form by	1I?>Kc
kn:you free	AKaGW:
kn:you from	Q[7B3a
kn:you from by	<G.YeO
kn:you goeson	A0a=0T
kn:you goeson by	3JdB.J
kn:you guarantee	>ZUCEJ
kn:you guarantee by	GMDKFb
kn:you if	(7^BE]
kn:you if by	3IUH>h
kn:you if you	:B@IdS
kn:you instalment	ITf>?B
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV?@X
kn:you insurance by	QGWF;Q
kn:you insurance cancel	:J]KJK
kn:you insurance ends	OFjCA8
kn:you insurance leave	EEUA@T
kn:you insurance renew	9=ADJf
kn:you lateby	J7CV<b
kn:you lateby by	nBg?4&
kn:you lateby day	OAm@;2
kn:you leave	V>d;4>
kn:you money	hSDE:<
kn:you money before	dI]LE2
kn:you money by	5>VB=m
kn:you money ends	R<aLK=
kn:you money from	>@@OMk
kn:you money owed	>LINLd
kn:you money pay	<HLMLg
kn:you must by	DIY4c3
kn:you must not	<bZC@A
kn:you new	OY+@ZH
kn:you new bill	<AJOJh
kn:you new by	<INJaP
kn:you new debit	EgLMF6
kn:you new owed	;a?OVD
kn:you new visit	LMJOd;
kn:you not	G9T@]N
kn:you not before	IHaZ2D
kn:you not you	>AXA;T
kn:you owed	GHNH'g
kn:you owed by	ZDIDh%
kn:you owed money	0CLNNq
kn:you paid	3F9LGx
kn:you paid by	6BaK?]
kn:you paid money	=NMPOe
kn:you pay	TX3A8U
kn:you pay before	JC8><_
kn:you pay by	r<eB4(
kn:you pay lateby	RGC=;X
kn:you pay money	A.?MLj
kn:you period	FEaa67
kn:you permit	NYGT3V
kn:you permit by	ADcEf'
kn:you permit ends	FIkKE9
kn:you please	NJFK?Y
kn:you please by	PHHOZ7
kn:you premium	]7?GEN
kn:you premium by	bGBB<K
kn:you premium money	K>ELK]
kn:you premium period	V[^MK:
kn:you price	@I^FHH
kn:you price by	]KFL5Q
kn:you received	TXVF^5
kn:you received by	LI6=O^
kn:you refund	;IBF:n
kn:you renew	79ISL_
kn:you renew by	>JPR6Y
kn:you rent	a.MCSM
kn:you rent by	SG^E4G
kn:you rent ends	=IRKHT
kn:you send	65:AOm
kn:you send by	ZK5Da>
kn:you send owed	8=EMXa
kn:you starts	<R-EZT
kn:you subscri	M3[33R
kn:you subscri renew	Db4AHP
kn:you tell	"a>MUa
kn:you tell before	LM>Je5
kn:you tell by	D@<_WH
kn:you trial by	HIIX>Y
kn:you trial ends	DGhKF<
kn:you valid by	CJ^C5K
kn:you visit	J:"C^U
kn:you visit by	?L]FHU
kn:you visit you	aGDKNG
kn:you we	K*K4+k
kn:you we by	?DR5YT
kn:you we from	KEANEi
kn:you we you	<A5JU_
kn:you week	WCME3R
kn:you year	J4XA3[
kn:you year by	;LTI>]
kn:you year ends	EFtJ@/
kp:after	FCW>YM
kp:amount	ab:?GN
kp:apply	W?*EY^
kp:before	aFS9TI
kp:bill	vG+A3Y
kp:born	#5WAY[
kp:can	b8I;TQ
kp:cancel	"RH><t
kp:closed	K4=;Za
kp:confirm	32?>@u
kp:cut	_S57F^
kp:dated	fBI@II
kp:day	@@U8ZW
kp:debit	SyKY?0
kp:deliver	V?K>QL
kp:discount	M.CJMb
kp:dunning	Y>MCMK
kp:form	:RDGhL
kp:free	3G/^Ph
kp:from	;IaKTJ
kp:goeson	2dIxF;
kp:guarantee	;L{3=8
kp:instalment	nfJCD-
kp:insurance	;TpK7F
kp:itself	7r4x99
kp:lateby	NIQ?XN
kp:leave	5VVxF=
kp:money	jZ;K9O
kp:month	<Ua_CE
kp:must	JHS:aN
kp:new	/a9]cL
kp:offer	&GK@A{
kp:owed	mX5=LF
kp:paid	J>R6YU
kp:pay	s[76PD
kp:period	WaNQC?
kp:permit	-CzHM=
kp:please	FUAAaO
kp:premium	lj>L.=
kp:price	EYNa9P
kp:received	I<MI<i
kp:refund	&1?2G~
kp:renew	/FL~4=
kp:rent	MLdIJB
kp:starts	8@pLT7
kp:subscri	LWCkQ;
kp:tell	=HEJa[
kp:thanks	@K@<Va
kp:trial	6JfcV5
kp:unless	G3a7TO
kp:valid	+?~G7/
kp:visit	F5U6oB
kp:want	0JVnCI
kp:week	7XR7^M
kp:within	2BZ=]V
kp:year	8[_a@F
last	GEh<Af
n:!	MCKF2a
n:%	66o=:Q
n:.	NVSA:V
n:;	KN;HN]
n:?	A[>Y<L
n:a	R4RJBa
n:aan	a9487a
n:aangifte	<EFMDh
n:aankomst	@A8Ie@
n:aanvraag	]HU@Q<
n:ab	;LCCAk
n:abbuchung	Wh0?;'
n:abc	<EZJFM
n:abgeholt	BG=MDo
n:abgelesen	;EDKHo
n:ablauf	K;^>1H
n:ablesung	A=:K;m
n:abo	EIg1<U
n:abonado	8FDJIj
n:abonnement	H=CX6e
n:abono	-4TC>r
n:about	4MMGQa
n:above	XM<LDc
n:abre	:F4D:q
n:abrechnung	=KCMIk
n:abrechnungszeitraum	?K8IDp
n:abschlag	IaFIEJ
n:abschnitt	;L;Eaa
n:abzug	gGGIH;
n:acaba	R9s>1-
n:accept	W>3Vh/
n:acces	?Gh<;;
n:accident	=FDKFg
n:acconto	2;KILq
n:account	L[9K=[
n:accreditata	6@DG?j
n:accredito	@;CMAm
n:acheté	JLGOLa
n:acompte	?DMNMe
n:active	??_F@K
n:activity	DL@LIf
n:actual	RBQ>:V
n:ad	GH>ZA^
n:addebitata	@V@LBV
n:addebito	4l5B@?
n:added	/>:IAo
n:addres	=I0HFm
n:adeyemi	3i>F^5
n:admission	8I>D:m
n:admit	9CaJ9P
n:admitt	BJ>MDm
n:adult	EF_I<J
n:advance	Q@>JEY
n:af	)bh9P0
n:afgegeven	CC8H@k
n:afgesloten	YH5EAa
n:afschrijv	<jGJG:
n:after	T=[9@P
n:again	O>EAUX
n:against	TF]J@E
n:agent	NG:CS]
n:agm	KC4A-i
n:agre	MCWB;T
n:agreement	CFF=Pb
n:agua	<GBKGl
n:ahead	bC8HTF
n:aid	9C[GTH
n:airport	FLCNJa
n:al	I>SGOW
n:all	^UM;@K
n:alla	I8fFHA
n:alle	;DZESM
n:allgemeinen	HK@FCd
n:allow	OBSF8R
n:almansa	bGLLL?
n:als	aFXU57
n:also	kNM[=(
n:alta	9=>I?n
n:alter	CIKNJa
n:amount	c-BGAP
n:an	KDI?L_
n:ancora	=KdBU=
n:angebot	GL?HEb
n:anmeldung	8G3=hL
n:anno	=B9@We
n:annual	I@4<Sa
n:annuale	FB@JJc
n:annuelle	<5UA:X
n:annulée	DLDEJd
n:another	L>M=4a
n:anreise	7A8HfB
n:ans	<KdG<H
n:answer	0K>2<p
n:ante	f2ERa1
n:anterior	<EAJGj
n:antrag	?I:G[X
n:anual	2;fC9F
n:any	Y9OILK
n:anyone	?NHMAd
n:anzahlung	P>GK@W
n:apertura	@J=HYY
n:app	FB,W_A
n:appeal	-J<>Za
n:appear	9LDK7p
n:appli	?EaHHR
n:application	0H3BY_
n:apply	9I8I8t
n:appointment	5AKF^K
n:approv	2AQDU]
n:approvato	DJHNAg
n:apr	aBQE9C
n:apre	GA;<8n
n:aprè	9:mP48
n:are	i5H:CN
n:area	LLHOGb
n:arequipa	AF@LEj
n:around	77ID-r
n:arrear	FBDH<a
n:arriv	L?0A+v
n:arriva	SD_F=J
n:arrival	3;0DfB
n:arrive	B7T<Aa
n:arrivo	?B@HbC
n:arrivée	@@6GaG
n:arrêté	DJ;HEh
n:as	+TUDDc
n:ascensor	aFGIFD
n:asked	SF2E6^
n:assessment	DE5HT[
n:at	I=@ADp
n:attend	UKDH9a
n:attendu	lFGJJ6
n:attiva	JKbJDF
n:au	J?XJGV
n:auction	3I=L=u
n:auf	C2e88P
n:aufnahme	MMBOLb
n:auftrag	JL>NId
n:aus	,<_FG]
n:ausgabe	<;7KCo
n:ausgeführt	=E>MHl
n:ausgestellt	AFIJ>o
n:ausgleich	]^EB:9
n:australia	BMOK?b
n:austritt	AFK^<P
n:auszahlung	(9>G<z
n:auto	LaDb?<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	5k@FF<
n:aux	CPTF?R
n:available	6AU@=^
n:avant	X+K]Y:
n:avec	>DaE:W
n:avenue	JMKOBd
n:avez	aDHEa-
n:avis	=:BAAq
n:avise	=L@Jc>
n:aviso	EH>QEc
n:avoir	=JIMJh
n:avviso	9;6AAq
n:award	YAJE3S
n:away	O2L<E]
n:año	ZHa8GF
n:b	C2^?GU
n:baby	EC9H/m
n:back	D:?>aY
n:baja	2B[d-C
n:balance	PHIH<]
n:bancaire	WN@HAZ
n:banco	La6@UA
n:bancomat	CJKNMa
n:bancontact	;W@IBa
n:bank	Oj(BIM
n:bar	-E=ITl
n:bath	=KaL@T
n:be	HTY=EW
n:bedingungen	KI9GGj
n:bedrag	[L8B;U
n:before	B9UCWW
n:befristet	<EW>3S
n:began	4C,F@|
n:begin	<@"DUi
n:beginn	H7/COa
n:beginnt	DG4G:t
n:begint	B@=FeD
n:begleichen	fACD:K
n:behandel	@DGMHh
n:behandlung	;I>LFo
n:bei	a?RBV<
n:beim	Q[?E8]
n:being	I<[A7U
n:beitrag	5_AH>^
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LD^
n:below	LZ@HUL
n:benefit	O?[IDK
n:bereit	>BLE?e
n:bescheid	MG=G=k
n:besteld	CDCNDm
n:bestell	FBEJCe
n:bestellen	<F;7ZY
n:bestellt	KA:H;d
n:betaal	uGI?<.
n:betaald	S<L?7W
n:betaaldatum	QL9=>T
n:betaaltermijn	W9>FFP
n:betal	Yc';.@
n:betalen	U94<4W
n:betrag	Ya<;7B
n:betriebsferien	GM=JDf
n:between	6F>JIr
n:beurt	4;=I]M
n:beyond	?MfID=
n:bezahlt	35EGBu
n:bezwaar	9MC@UX
n:bien	V><IAa
n:bijdrage	e>BGFA
n:bike	XE>J:Z
n:bill	M;JE<g
n:bin	@EHL^H
n:binnen	Z<<@]A
n:birth	JMHNKf
n:bis	N7RSWI
n:biscuit	9AIJCo
n:bisher	KL9KJh
n:bitte	iAJTS"
n:bizum	kKC?88
n:bleibt	8IJB4i
n:blijft	W@&?7d
n:bloccato	>F7F=p
n:block	BM:L_N
n:blood	<C;BWT
n:board	9@4F__
n:boat	GNENHf
n:boiler	N;PDSP
n:bon	;D_J:Q
n:bond	CA[F:R
n:bonifico	T+;>8[
n:book	:=X?Fa
n:booster	4<8IfR
n:born	DIBJEn
n:both	^J=IPP
n:bought	9=6F;}
n:box	C3P>Be
n:boxe	;D@I^Q
n:boîte	JC:C]T
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	NGH>eE
n:brest	KKCMFb
n:brief	BC5OTa
n:bring	QD<AHZ
n:brought	<CHK[U
n:buchen	RkACC%
n:budget	DLHOKd
n:build	?K=LGh
n:bulletin	TA>J6a
n:bureau	aHHH>V
n:burgo	FM>=Di
n:busines	ZCRB:L
n:but	_KaC9>
n:by	]DAJaG
n:c	ERH<P[
n:caduca	16qA5>
n:caducidad	=<mAE:
n:caja	HZ4@6]
n:calendar	aH8K[>
n:call	M5DPOV
n:calle	GHFK@g
n:came	MD7I<g
n:camp	1B6ChB
n:can	L=17^a
n:can't	9HkJ:G
n:canada	I>];6R
n:cancel	1A"qRG
n:cancelado	UB27@e
n:cancele	FM@_IF
n:cancell	*7FZId
n:cancellation	8D6VUT
n:canone	R]5E6N
n:car	C=[B9W
n:care	CD^E4U
n:carga	<a=IDN
n:cargo	Ha6V;H
n:carnaval	JJINDa
n:carnevale	EI>JQX
n:carol	CMFF?d
n:carri	5<KC6_
n:carta	<l_<80
n:carte	PZ.<T_
n:casa	5J>@^]
n:case	NCGeLG
n:cash	Y@:DNN
n:cashier	DLCL<k
n:ce	Ga]8H>
n:ceas	@DnHB4
n:cease	>AhK?<
n:centrale	@C_A5P
n:centre	9KXFMU
n:centro	EG>IaQ
n:ceremony	>K@MUW
n:cerrada	DLDKBf
n:cerrado	?F>I=k
n:certificate	>AJ@Va
n:cesserà	AE]G>J
n:chang	P?DG.c
n:change	+;X<UU
n:chaque	?;8@Tj
n:charg	Oc"<;O
n:charge	CKB6Li
n:chat	=DAE[a
n:che	)XR<RP
n:check	^Da<JA
n:chez	;>VRVK
n:chf	j0-E3I
n:chi	WJ=E6_
n:chiusa	?K:H;o
n:chiuso	?H:E<r
n:chiusura	GKEMHb
n:choose	<IZDa7
n:christma	EB6B1j
n:chèque	O8EH@c
n:ci	S>IO[D
n:cierra	O5b>6K
n:cierre	_D9LBM
n:cita	9?AG[T
n:civil	DK_M?F
n:claim	KY7@RV
n:clas	09]:TI
n:class	=J@L?p
n:classe	LNLN9h
n:clean	8AJK7l
n:clear	c=-@;T
n:clerk	]LGL>L
n:client	[A5Z8J
n:cliente	[CD[8L
n:clinic	3EEEZV
n:clos	T9VAHS
n:close	A7Uha5
n:cloud	AGYD>S
n:club	O=VILP
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	IB9CT[
n:cobro	[LDF=J
n:code	J@S8HT
n:collect	]b">HD
n:collecte	BIFM?i
n:collection	aNIE>G
n:com	b@V;2I
n:come	OIJ3=^
n:coming	U9/D+^
n:commenc	6C5G?w
n:commence	DI1IX^
n:commencement	DF?K9r
n:commission	AI@JCd
n:committee	WH;J5Y
n:como	X?Fh2=
n:company	7aTKCH
n:complaint	@I?I;k
n:complet	0AdH7P
n:complete	9KXIPS
n:completion	WC8IBT
n:compra	6?Y@:]
n:compte	Q^1a9<
n:compter	896H<{
n:compteur	EF@AVa
n:comune	>C6H2o
n:concedida	7ABLGk
n:concepto	ADKKKg
n:concert	HC7HK^
n:conclud	9EsE>2
n:conclude	BElGB7
n:concluye	E>fHB=
n:confirm	NI7HcG
n:confirmation	;D?D<j
n:congé	BM9?<j
n:conseil	KOLO7i
n:consommation	IKGOMc
n:constaté	@NKNCe
n:consumi	AHBNIl
n:consumo	D>COKk
n:conto	<f2;.Q
n:contract	,AQD8c
n:contrat	/=a5>P
n:contrato	R?=PMc
n:contratto	99SM;Y
n:contribution	NH8G<a
n:controllo	D7<@hB
n:contrôle	=AQJYS
n:copertura	?Gh??>
n:copy	7GRHCe
n:correct	<HHMHd
n:corso	N8d;,E
n:corte	MC?H<i
n:cosa	^bDDE-
n:cost	FH;HZW
n:cottage	AK<MIk
n:council	AEOG;b
n:count	<C8ETd
n:counter	U;LDPO
n:county	KL?M@f
n:coupon	RC3?0p
n:coupure	MJBE;f
n:cour	4>M=Aj
n:courrier	FEGKJf
n:cours	?LELZR
n:course	6C>I3u
n:court	O<K;RS
n:couverture	CEaI;F
n:cover	G?VA<Y
n:coverage	3ARBEZ
n:credit	M8UC/]
n:cros	AMHMKd
n:cross	DJIMFc
n:crouch	JKDNIc
n:crown	4C9JfC
n:crédit	GELLIb
n:cs	CMEMIf
n:cubierta	;FfB:B
n:cuenta	Lb/@3T
n:cumple	IGhDH>
n:cuota	KI<GA_
n:current	L:VCPP
n:curso	=EeF7G
n:customer	GJ:MIj
n:cut	jG8G6K
n:cycle	=<;HGm
n:d	->WC8^
n:d'effet	GH<LFl
n:d'envoi	=IDJ@i
n:d'expiration	?F[KJI
n:d'hiver	>EWH:W
n:d'ici	f)>WU9
n:d'inverno	=EKKdA
n:d'un	Z?>HaP
n:d'échéance	W[OIE=
n:da	;NRObC
n:dag	A7])OR
n:dagteken	=F@LCt
n:dal	>TBFFc
n:dall	CJ@G;j
n:dalla	8VAII_
n:dalle	AEDFFg
n:dan	<PBNf=
n:dance	BGBICf
n:dankend	E@ILK^
n:dans	VBFX8R
n:dass	PM;GBc
n:dat	TJ:ZKM
n:data	Ia>@:W
n:dated	PD;F>l
n:datum	E0@:][
n:dauert	BJfD=H
n:day	TEKE4[
n:days	V7X66R
n:dd	TF>M?a
n:deadline	Q3*Kl;
n:deal	2@bEBP
n:dear	b?EDBE
n:debe	aAX;4M
n:debit	Uc%=>F
n:decision	3I>ANi
n:declan	@H=>Ma
n:declaration	<DTEaO
n:decorrenza	7=bA2K
n:deduction	v9:F80
n:deel	Zd:I<0
n:deine	JM==Hj
n:delinquent	h;1GAE
n:deliver	AC2D_Q
n:deliveri	AL>KAg
n:delivery	L8N?UP
n:della	8?QD=a
n:dem	VVR2GN
n:demand	UF?H@V
n:depart	=K<LXQ
n:departure	AD;KOa
n:deposit	RH6CPX
n:depot	TM=KO[
n:depui	KA1C2t
n:depósito	48fG@N
n:dernier	58GY'h
n:dernière	<WcH==
n:derrama	d_6ID/
n:derzeit	KDhEGD
n:des	T8>CI[
n:description	S;HGEV
n:desde	7L.?=~
n:detail	(B_EcI
n:deuxième	NECMDa
n:devi	EI<KRe
n:devuelto	<JJNJh
n:deze	aGS?T9
n:di	KG?R^K
n:dica	9HOLWK
n:dicht	DJ9G4o
n:did	.K7JCw
n:die	BC5KLk
n:died	FKFLEb
n:dienst	FJFMCh
n:dienstag	7>8@i=
n:dies	E;nZ;5
n:diese	OBTO_?
n:diesmal	;YD[HH
n:dimanche	@HDLYQ
n:dinner	GG=FXQ
n:dinsdag	JF:Bn9
n:direct	.X4?V]
n:disappear	8>aIaA
n:discharg	_G4F9a
n:discharge	YG5I3Y
n:disconnect	5EgMJA
n:disdetta	<ABk=I
n:district	5IAF6n
n:dit	eGY7D<
n:do	i&N7M;
n:dob	=D8J=~
n:document	?J@KW]
n:documento	<L?DaR
n:doe	JC=eT8
n:doen	CS?AI[
n:dom	EGBKDb
n:domain	5BY:Ca
n:domiciliër	3c7B:M
n:donc	;FM_QE
n:donderdag	W<8B_D
n:done	C=I@S_
n:door	BV%NHg
n:dopo	U<1BaO
n:dort	?KEGaQ
n:dos	bR?HW<
n:dose	'61CfY
n:dossier	EK?NGf
n:down	=<YAKV
n:dr	F?7GaP
n:draft	WV7C=R
n:draw	+C9H2~
n:drei	MCHABa
n:driv	2I8EcT
n:drive	3E[DMN
n:droit	>EXB:V
n:drop	Q:=@cG
n:dropp	<K;MFq
n:dt	[:6E4S
n:du	;RHEGl
n:due	X?D@_G
n:dues	>^@K?R
n:dura	AMf?=G
n:durata	LKfLD?
n:dès	:>WD;^
n:débit	Cd8EAM
n:débité	:kCJI7
n:début	@A?F>h
n:décompte	JJGNKb
n:délai	a:GX0C
n:délivré	DI4LEq
n:délivrée	HGBMFb
n:départ	@G3J^R
n:dépôt	BY8J@X
n:día	aI5VX?
n:días	N>a?;H
n:dû	GX>F7S
n:e	a>ZCE?
n:each	Ya3D=J
n:early	EG1JBo
n:earn	9IaIBF
n:easter	;LBJV^
n:edition	>EHMFl
n:ee	;JEG=h
n:een	7AE<5s
n:eerst	<XJGA]
n:efectivo	CIDMHa
n:efecto	]:>>0W
n:effect	.A_B3T
n:effective	M=IB9_
n:eft	DICJAd
n:ein	Q]RXQ/
n:eindafreken	CF>MFh
n:einddatum	89v@6/
n:einde	DFoBB5
n:eindigt	I1Z=8P
n:eine	ZHV?=K
n:einen	^A]C:G
n:eingang	Q>8TQP
n:einkommensteuer	m:?G?7
n:einlösbar	9D^>RE
n:einschließlich	YAF_N7
n:eintritt	BG?MFl
n:einzahlung	R:FHFU
n:electric	[JGM@R
n:electricity	1?ZCPT
n:elle	YNgIG7
n:em	5>XFEX
n:email	>H:XPa
n:emergency	DMFLHe
n:emessa	DEFK>l
n:emesso	@CCKAe
n:emisión	4@SH=]
n:emissione	=?UJ=]
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	AD>I^N
n:employer	CMEOLd
n:employment	EJDKDf
n:empty	DG*@Ne
n:en	H<MKPa
n:encaissé	8HLONj
n:enclos	@MIKJ]
n:end	E?TF=Y
n:ende	@7PB3Z
n:ended	%@1B=|
n:endet	C6aZ)@
n:ending	RIg=;B
n:ends	)<pC4G
n:energie	KKELJa
n:engineer	5A<J[U
n:enter	CHQF>a
n:entrada	@B<GaF
n:entre	@EEJ1t
n:entrega	:B6FQ]
n:entregado	DGDN>k
n:entretien	@BTEaF
n:entrichten	nGEIE1
n:entro	d-A]^1
n:entry	[GQF8M
n:entré	KLIOJa
n:envelope	dGEIM?
n:envoyé	CIBJ;j
n:er	^=0M5Z
n:era	2>;J>t
n:erfolgt	9VAJGd
n:erhalten	,9CHDu
n:erinnerung	DFGHFa
n:erlischt	:Ama<,
n:erstellt	>H>M@l
n:erstmal	<be3E9
n:erwarten	kCAJY0
n:es	O@AVZN
n:esce	CE=J<m
n:escrito	HH7QSW
n:eseguito	;<4IaQ
n:est	a,V.AX
n:estar	aE6D;P
n:estimat	:AEGHe
n:estimate	1H8G>s
n:estratto	HEEKId
n:está	ZHUF@P
n:et	PIG@US
n:eu	FJ<MDh
n:eur	_U4@2L
n:euro	X>'<"j
n:even	WA09J_
n:event	RJ=K[I
n:every	DA4F^Y
n:everyth	7L@G?j
n:ex	ELGHIa
n:exam	+@5DaX
n:examen	9D<CXT
n:examination	0D6Jb^
n:example	>@hN7@
n:exchang	@G<JBi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	lL8E=7
n:exp	)1p:/>
n:expect	a9HD'Q
n:expedición	ILDMGf
n:expir	.8g@6O
n:expiration	.6fA6F
n:expire	;2g?Y<
n:expiry	,=mB=A
n:extend	>Kd=FG
n:extra	K;9HUY
n:eye	BI;MVZ
n:f	E:LEVY
n:fa	aJGLAC
n:factura	Q1<BQZ
n:facturado	EHGNKh
n:facture	DQDIFc
n:factuur	L;>IDb
n:factuurdatum	P=AF>a
n:fair	;KIMYR
n:faire	dIFPD>
n:fait	<>)D-}
n:fakturadatum	;G@JBm
n:fall	c6@</K
n:famiglia	:FELDk
n:family	:EHLFj
n:far	>JfJCI
n:fare	8GOC]_
n:farm	9HIGBk
n:fase	EKFNIf
n:fattura	)U4F@o
n:fatura	-FEICr
n:february	eGPI?<
n:fee	[21=>U
n:fees	l:1D;<
n:fell	EJALBa
n:fenna	DDaE?D
n:ferme	ZF;IAY
n:fermeture	LMFOFc
n:fermé	HJ5KBt
n:fermée	BF>L>o
n:fest	g?NG=B
n:fetch	GDYFbB
n:fibre	DLLOJa
n:field	?IKJ^K
n:file	MT:<ST
n:filed	9J1HaX
n:fill	S>;L:]
n:fin	T7UA.N
n:final	[IQ;+K
n:finale	?E8HPZ
n:finaliza	CHlGH5
n:financial	>LTLFY
n:fine	]:T=DF
n:finisce	;Qs@4/
n:finish	':p<"Q
n:finit	?>t>;-
n:fino	R6TVIH
n:fire	?J_K7L
n:firma	g>OB1@
n:firmado	9F?=cO
n:firmato	9D=BaU
n:first	YY6?LM
n:fissata	?BFCdI
n:fitt	G@3G4p
n:five	WJKD>R
n:fix	XL]C9?
n:fixed	??UCOT
n:flat	;DSFTT
n:flight	=J:M;t
n:flue	AKHOJg
n:fly	3AU?ZS
n:flying	YE;J<U
n:follow	Oa1F/U
n:food	:GCM@j
n:force	4B_C3P
n:form	P>'TaG
n:formule	C>AY9b
n:forward	7DAGZd
n:four	@FU@-i
n:fr	C[4?bD
n:frai	1CPNdG
n:fram	>FaKAD
n:frame	DLmG?6
n:frau	@G:K6s
n:free	<3O2Fc
n:freitag	WC3]WB
n:fri	X8*H^C
n:friday	V:aPQA
n:frist	a<*3)[
n:from	?RCEFi
n:front	VH=HXI
n:frost	[@8J;V
n:frühesten	?d=EFV
n:fue	=;:E@o
n:full	Q<MCUQ
n:fund	TBR@,Y
n:funeral	<HAJ:l
n:further	ZG8LJR
n:fällig	WaZ=B6
n:fälligkeit	YMO;)J
n:fälligkeiten	u2@C12
n:fälligkeitstag	R>?HAV
n:fête	ZKMM@[
n:für	^,"T[K
n:g	8H0KCt
n:gaat	Ch":2^
n:garage	b=YDN=
n:garanti	:@X6UP
n:garantie	@T[A=H
n:garanzia	;FqE=-
n:garden	7II?5f
n:gas	JB<FWX
n:gate	EAVH4_
n:gave	QJ?G@X
n:geb	AD/KC~
n:geboren	FFDHFe
n:gebühren	W8JGJO
n:geen	[7DF?T
n:geht	<7lW,?
n:gekauft	AE?KFg
n:geld	fH"+?R
n:geldig	<CL>6a
n:geldt	6GJAVT
n:geliefert	<F;KBq
n:gemeente	>G;J9l
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=D@l
n:geschlossen	<HfB2B
n:geschrieben	@KDMIc
n:gesendet	GG>G=j
n:gesloten	FG<I9q
n:gestione	HL>LDe
n:get	K=a;JO
n:gets	dNG@Q=
n:gewesen	6<@LFl
n:gibt	<I>FLj
n:gift	RF=H>X
n:gilt	P=d.)O
n:ging	;?BKBk
n:giorni	N8XE;Q
n:giovedì	P>9P_D
n:give	aEAQ0M
n:given	WC)U%g
n:già	3<?E1v
n:go	i.L=#S
n:goes	YZX<-B
n:gold	IH@IAd
n:gone	*AaB4Z
n:good	A7b>;N
n:got	WF5EQS
n:graag	fB9=Z+
n:grace	lE=[?-
n:grant	OBBC9c
n:grati	2;>1Zk
n:gratuita	=I2;fT
n:green	8JKFXS
n:gros	6JAMKi
n:grundsteuer	e<=HBF
n:gst	:DDDDj
n:guarante	;GjG=;
n:guest	DMBH>g
n:guthaben	AGFIJd
n:gutschrift	@KHMGc
n:gym	>[iKF:
n:générale	9D>E[M
n:gültig	AEVB:X
n:h	QB]F'R
n:ha	bD_H=8
n:haben	T6-1Ta
n:had	E[3KA_
n:half	_R)BVI
n:hall	3AODQ_
n:halte	@LHH7i
n:halv	Z=KMKM
n:hamburg	GJ<L:n
n:hammer	DI?NFi
n:hand	M@9ZRW
n:happen	g[:D@:
n:harbour	:@KZ8b
n:hasn't	VH?[6T
n:hasta	X-S[O@
n:hat	8?RF0m
n:have	eBTNC<
n:haven't	VHQNS@
n:health	5a<BhI
n:hear	O?.SZN
n:heard	cI>KAW
n:hebben	7<<@Yf
n:hebt	@?5BRa
n:hecho	>EDKDf
n:heeft	@DFHCe
n:held	c='F%V
n:hem	5A9B^W
n:her	T>4<VY
n:here	VEZ@FM
n:herinner	8@DL>o
n:herr	@KCLVW
n:het	gHEBPD
n:heuer	aB^D>@
n:hij	CHFG7j
n:him	>E;BX^
n:hire	L>aA5J
n:his	V[+=UP
n:history	6>FK;l
n:hoekstra	FKKNNa
n:hof	CI[?>T
n:hold	X:T9JN
n:holiday	N>RD5Y
n:home	B@:=Za
n:honour	WIVJ=E
n:hot	@GWE@S
n:hotel	BA:GXV
n:hour	CH>HKj
n:house	XERE:N
n:hp	JL?MNb
n:hrs	>FQIaO
n:huidige	JIaJHC
n:hut	?LXMaA
n:huur	<:>G?n
n:hygienist	>H>LUR
n:i	BQYB4X
n:i'm	4JAJ?q
n:ice	@LPI:a
n:ich	X7L;>[
n:id	8=_Ce=
n:ideal	ACKLDg
n:if	L=B6aW
n:ignore	3JCKGk
n:ihn	_VT8F8
n:ihnen	A:D8Qd
n:ihr	D6RFEa
n:ihre	6NRLQY
n:ihrem	Ta?IT=
n:ihren	5G[XV@
n:ihrer	FA9BZS
n:ii	a;6J;M
n:im	HSG:_Q
n:importe	[=?@9S
n:importo	Ja<DCI
n:in	DA<EWg
n:incasso	5S>GCZ
n:includ	VBT[M@
n:income	6GEGba
n:increase	8FKMMl
n:ingang	>FBG?m
n:ingangsdatum	EB9JBo
n:ingreso	Z??GEP
n:inicio	2@@ETa
n:inizio	DF6G:t
n:inleveren	:F^6b0
n:inspect	7D[D5W
n:inspection	5;JBSZ
n:install	79;HAo
n:instalment	bE5DAL
n:instead	DNINId
n:insur	<GLE<]
n:insurance	/>J8>j
n:interest	M9RGAW
n:internet	BIWH<a
n:interview	@J6HaK
n:into	29OI<k
n:intérêt	6TJJHY
n:inv	:GGLIm
n:inventario	FL>IXS
n:invierno	AN9I<k
n:invoice	MA;IDf
n:isn't	RJR8@T
n:issu	0G9IA~
n:issue	NCQF8Z
n:ist	J1Y9eE
n:it	a@IEGP
n:it's	^9i=;7
n:its	O<W?EL
n:itself	RZ3?:U
n:iva	<c^KI7
n:jaar	<8a1-U
n:jaarnota	FH=KCg
n:jab	=G;GZ_
n:jahr	QSN:AP
n:jahre	?I^G?L
n:jahreshauptversammlung	@D7C^R
n:jan	RF<LFV
n:januar	bEALLG
n:january	LWDJ>V
n:je	JY3CZS
n:jetzt	9YN:7Y
n:jeudi	?GAH_J
n:join	1H4D8|
n:joint	OGR?aH
n:jour	L<UPTF
n:journey	>I]I7X
n:judg	BLDNDf
n:judgment	DLLOMa
n:juev	ADAJcJ
n:jullie	IG9HPa
n:jun	gD<FA=
n:junta	A::DaT
n:jusqu'au	G.UYBQ
n:just	OR0LUU
n:k	V=XG>J
n:kan	O=8SaE
n:kann	AK?7^[
n:karte	:4:HFu
n:kassa	[GPDS<
n:kassel	JJDKGb
n:kaufdatum	AI:MDn
n:keep	Q3@<J^
n:keer	WO@D7_
n:key	[C^@K8
n:keys	?GdLP@
n:kg	3@;I@q
n:kids	JLCL>a
n:kindly	^KF@a2
n:kitchen	XAW?UC
n:klaar	;]:>8a
n:klasse	=H>LAm
n:km	;JAJ?p
n:know	0FWXa%
n:kom	^EBDX;
n:kommt	,I+?ZY
n:komt	W62AWP
n:konto	^P6S7E
n:kontoauszug	DJHMId
n:kontostand	?CBK<p
n:kr	ZI;JAK
n:krijgt	;A>?6p
n:ksh	hA<K9@
n:kundennummer	DLINJd
n:kunt	9H_3EX
n:kwh	5=kGGC
n:können	/MHE[U
n:kündbar	79Cp3*
n:kündigen	<K3g?S
n:kündigung	;EGj6B
n:kündigungstermin	DGTYF=
n:kč	cE@J?A
n:l	A9?ERa
n:l'abbonamento	?BVRGP
n:l'agence	AC?X[F
n:l'année	ZB@>5W
n:l'échéance	SXaAH9
n:l'étude	gBJK=>
n:la	ZS8KJU
n:laat	:EYPa)
n:laatst	6E@]6]
n:laatste	O*XW@L
n:labour	?GmH9>
n:lady	TL;KFX
n:land	RE6E^H
n:landlord	_D<C;R
n:laps	/@bB:L
n:lapse	2F^G?M
n:larkmobile	EA?I@r
n:las	H>OBNW
n:last	H<P;5h
n:lastschrift	9XDHDU
n:late	N6JC,^
n:latest	iBG2K?
n:laufende	@Ha69K
n:laufzeit	=A^/5T
n:lausanne	IJELGc
n:laut	=IFLGe
n:lavori	DLCGJc
n:lavoro	CHDL?i
n:league	<JEKBg
n:lease	=6L8P]
n:least	aGKF<P
n:leav	LLD2QZ
n:leave	@=GS"q
n:lectura	<BBL6n
n:left	+;aF'_
n:leistung	9CIJBm
n:leistungsdatum	5DCJ?l
n:lena	G?aH@Y
n:les	CR@/Q[
n:lessen	;KHNBh
n:lesson	D6T=aO
n:let	GISO[2
n:letter	S?3<G[
n:lettura	AG?IRX
n:letzte	HX15%f
n:letzter	N-[E)P
n:lever	;G8GPa
n:ley	CD5CAq
n:li	NFA?ZR
n:library	OFUI]?
n:licence	BFbDCJ
n:licens	<HR@LV
n:lieferung	P>RFIU
n:liefst	QKDAj2
n:liegt	9HTY1T
n:lieu	<Q8EXT
n:lift	IAUE2_
n:ligne	AF;@QZ
n:ligt	=D=E:m
n:like	eJ^GT+
n:limit	aC4H:S
n:limite	a9VQAB
n:line	+?S=?a
n:liquidación	JOBOLc
n:list	2AJ8Kc
n:little	=HIL?h
n:live	AK7JBl
n:livré	GIAK=j
n:llega	@GVF;_
n:llegada	HIFNaC
n:loan	V9CCUS
n:local	@?=NaS
n:location	BKeKI>
n:lock	,4d=i4
n:lodg	=>3JXf
n:lodge	WF9HUV
n:loi	HHCLEe
n:look	QC3AVV
n:loopt	J-X42Z
n:looptijd	=DeB:E
n:los	U9>=L^
n:loss	@NHMGe
n:lost	;FaHEL
n:lot	ZH;J;Y
n:low	BK=NCg
n:lundi	?I;[4f
n:lune	DBICbF
n:lunedì	EE;AYO
n:lyon	FJDMGf
n:längsten	[CW=6S
n:läuft	9Kb56K
n:lì	HICNIf
n:límite	V;UV@H
n:m	J:^RQ@
n:ma	S?-K^C
n:maak	j?@@P5
n:maandag	AE9ZQU
n:maanden	=2VE?a
n:machine	@GJIFa
n:made	6A-?Rz
n:maestra	RK>B]:
n:mahnung	BDBKBf
n:mail	"9Z=Jf
n:main	@A^[<?
n:mairie	]JHH9]
n:make	a>OAAJ
n:maken	?BFE9m
n:mal	9X;[BP
n:man	PH9DST
n:management	RC9DMT
n:manager	A<5=El
n:mandat	8fX?9>
n:manutenzione	GKBL/o
n:mar	NC=I@a
n:mardi	3=0AhE
n:mart	E<2>aR
n:martedì	W>S@YA
n:match	2E:KV_
n:matur	S=hB7=
n:maturity	B<s=33
n:may	EIaE:W
n:me	]?2RLO
n:mean	[@=G]9
n:medical	?GEHN_
n:medien	:=>K^Z
n:meet	O@8EBd
n:member	FXI8IX
n:membership	2=a7?V
n:meno	9:>A@p
n:mensualité	KV?D>R
n:menu	<I6K7v
n:mercoledì	P?9TZI
n:mercredi	:CKHdL
n:mese	=HNC9a
n:mesi	A:]6;Z
n:met	M<WSAQ
n:meter	:BOF;g
n:meterstand	6A;CbH
n:mi	3=45Y_
n:mich	XJCE7S
n:mid	JO=OIg
n:midnight	TD]D6J
n:mietbeginn	T?4BAf
n:miete	Yg;B59
n:mietzeit	;KWI>Q
n:mindestlaufzeit	:<a<;M
n:mine	?MGLf@
n:minimum	KDeIFF
n:minut	:F=J?m
n:mir	nA1T5=
n:mise	<HBJCl
n:miss	UB1DQU
n:mit	;dU8UB
n:mitgliedschaft	JKa>GQ
n:mittwoch	Y@4R^A
n:miércol	=D:Ti;
n:mme	F0XF;R
n:mo	:A;aQS
n:mobile	>MYMKV
n:moet	^56Od,
n:moeten	D<8ZRT
n:mois	AUU/TP
n:mon	U:,7mE
n:monat	aZRDK6
n:monate	?AcY@=
n:monaten	HLiDL9
n:monday	ZH7FOS
n:money	r@>5.D
n:monitor	BImKD7
n:montag	HI@IQT
n:montanari	<GIMGi
n:montant	Ri@A=6
n:month	MWC?EY
n:monthly	bD4D9O
n:more	6G]CJ_
n:morn	YH?L@N
n:mortgage	.J[HBZ
n:mot	2BiYD>
n:motor	GFOC@Y
n:move	G>PCMU
n:moved	,AEC_^
n:movimiento	;CILKi
n:mr	b<)BNH
n:mrs	:?2EMn
n:ms	[KDM@U
n:mulhearne	@D<LEn
n:mum	AKCEKa
n:muss	SA,aPI
n:must	VAW?PJ
n:mutuelle	F>DMLi
n:muy	N;R[:I
n:my	d@0<?a
n:más	^99YS:
n:möglich	4B1aRY
n:müssen	E_a9R=
n:n	Sf<E<E
n:na	==Za0N
n:naar	X>2Z6V
n:nach	X8;?WQ
n:nacimiento	KLIMKa
n:nada	6cJQ>K
n:name	A?L@fE
n:namely	eNLNG=
n:namur	DH;MEk
n:nant	KNFO>i
n:nata	FGAI?j
n:nato	GHGLBe
n:nd	Ra6F=J
n:need	W3S?DT
n:neemt	?L<E4p
n:nella	FKHM>f
n:net	k73A8>
n:netto	R3=A;[
n:neue	UA?IMW
n:neuen	:a[DR;
n:neuer	BZEJ;_
n:new	:aM@5Z
n:next	a4d9OA
n:nicht	gR"^-D
n:niet	S3%ZDa
n:nieuwe	7EJZ4^
n:nieuwjaarsborrel	GG>@]L
n:night	I?PAcE
n:nine	>K@JCg
n:niño	AL;IaS
n:no	I@FV=d
n:noch	7Cf2<T
n:nog	F;DYD]
n:noi	NU:P2a
n:non	a<QY4<
n:normal	T[5J:R
n:nos	4>.R4x
n:not	K;P/I_
n:nota	X[?F?I
n:note	=ECIaW
n:noth	O<.E.e
n:notic	=HALBh
n:notice	0<-p9e
n:notificato	CE@GCj
n:notre	a>WC8H
n:nous	V:6b?T
n:nouveau	O[?ICN
n:november	9BLOMh
n:now	_:N?DM
n:nr	?E-MGx
n:nuestra	aFIMFK
n:nuevo	BD=Ag?
n:number	OA.;fL
n:numero	6;]?,X
n:nummer	FL9KIe
n:numéro	><UB9W
n:nuova	?@YH<X
n:nuovo	S?+5Hd
n:nächste	:MJ6YS
n:nächster	8ZEHSO
n:né	IIEJGe
n:née	JHGLHe
n:o	[@<UMV
n:obermoser	9a9E:L
n:obra	8FTE1a
n:of	CKKDBj
n:off	NNaT8E
n:offence	.G9G@t
n:offer	6D1@Xk
n:offic	CNGNJb
n:office	EA?OX[
n:officer	:IRGcH
n:offre	IJ@JDa
n:ohne	^E2CUQ
n:old	HB@D9j
n:oltre	cGHSAB
n:om	CGYG<W
n:once	5HhJRC
n:one	UIQ81a
n:one's	3@LF6l
n:online	X?.KbD
n:only	"AZUIY
n:ons	;@OSOU
n:ontvangen	SO8;>V
n:onze	b;KB9P
n:ook	;;O<@j
n:opgehaald	@<;D;m
n:opgemaakt	7<9H:t
n:opname	ILDNCc
n:opt	;>8IcO
n:opzegg	DLAf@>
n:opzeggen	<ERg.2
n:orchard	NI=K@a
n:order	>XI@5c
n:ordinaria	XA<Fp3
n:ordinarie	l@KLM6
n:ordine	LKILHa
n:ore	5>aX9K
n:original	9C7J@q
n:other	YF4FHU
n:our	V?OOKO
n:out	CDU;7b
n:outstand	fIALF<
n:ouvert	HI<G>k
n:over	P.a="V
n:overzicht	I6IMLk
n:owe	UF<J?Z
n:owing	O@KLLX
n:own	=K?GO^
n:owner	PA=J7f
n:p	>=SCcG
n:pack	6HCIT]
n:package	XFgHD6
n:paga	u_?E>'
n:pagabile	e?688F
n:pagada	8@UFA_
n:pagado	I>?FAc
n:pagamento	Fa8><U
n:pagar	PY:>@P
n:pagare	cHFZ>:
n:pagata	VD4BA[
n:pagato	O>7C=d
n:page	?AEJaT
n:pago	ML6A>]
n:pague	cABIIG
n:paid	[CRE?W
n:paie	?_LNMF
n:paiement	]W>@AG
n:panel	8@Ae8U
n:panne	FLAHCd
n:paper	:G6H2w
n:papier	>@9K;s
n:par	PZ"[,O
n:para	V6NTPH
n:parish	PJFI5d
n:park	.B=BWb
n:part	c.UQF@
n:parte	9_QC3U
n:partenza	6?;KdI
n:parti	QARI;T
n:partir	/FFV.l
n:partire	KH3GIq
n:party	>H:A/m
n:parvenir	aE@SEL
n:pas	W;'@)p
n:pasa	=P@EVP
n:pasado	a@;KCT
n:pass	1@U>3_
n:passage	AGCLAm
n:passport	9BEDN_
n:passé	6?KD4i
n:past	_AaE@<
n:patient	;AQEVQ
n:pay	cV=F=M
n:payable	ZO7C?O
n:payer	LZS18R
n:paying	ZEJ=SK
n:payment	^Q,C:U
n:paypoint	fIINJ>
n:payroll	8=BDYk
n:pays	Ia9I<P
n:payé	O=:IAa
n:pedido	FKCM;h
n:penalty	cE<E=E
n:pension	J^FF1T
n:people	5MII:k
n:per	VN<K?Y
n:period	ICHQCc
n:periode	UBSN>L
n:periodo	-ASEBp
n:permanencia	=IlII8
n:person	CE<KJm
n:personal	EICLFb
n:período	XC=HG_
n:peso	=AHLJf
n:pet	D@9@Jn
n:petra	kIDH?6
n:phone	DG6GBo
n:photo	MI9IPX
n:piano	T:9I:W
n:pick	88-AcZ
n:pin	EA<K@g
n:pitch	>ITJ@W
n:pièc	8G]Fd3
n:più	H<5^WH
n:plac	)A8E_[
n:place	LAGC:d
n:plann	Aa9<OV
n:play	8IUH;[
n:plaza	@ECJCi
n:plazo	W+P.QL
n:plot	FJdI?C
n:pls	kKFJ>4
n:plus	Q@bRR:
n:pm	P?PYZA
n:point	6CJGaU
n:poli	L9[C?P
n:policy	=>SAAa
n:polizza	J>OF9[
n:poll	=JAJ9i
n:pool	?IWF;X
n:por	HQL?YQ
n:port	FHFK>c
n:portal	;AGSgB
n:porto	YB?C?T
n:possible	YC@^;H
n:post	L<,ABj
n:postma	?G@MHg
n:postmark	gB7D7H
n:posé	=BCLIh
n:pour	r*"S]7
n:practical	HK[L;M
n:praxi	@O?H@h
n:pre	7c?J]=
n:precio	<D9=6p
n:prei	=F5@6p
n:preisgarantie	9C]:1R
n:premie	:O<MKd
n:premier	;_FJAN
n:premis	4Hl?<>
n:premium	LO[B@O
n:prend	<DiD>@
n:prepar	6E9H@y
n:present	FSXB<M
n:preventivo	BJ?JDg
n:previou	9E8IDu
n:prevista	>FDJNc
n:previsto	3^3FFg
n:pric	9I6D2u
n:price	MP?@Ca
n:prij	<I;>=m
n:prima	KIEFCb
n:primo	=XUF7T
n:print	N>E>8b
n:printemp	>H;?X_
n:prior	?MU?Ca
n:pris	HJ@GKc
n:prise	IHAMHg
n:private	GK;HBi
n:pro	ZAYA@C
n:process	@B<LDf
n:prochain	J['9i<
n:prochaine	aE=>C^
n:produc	EEDNId
n:programmata	JLDM@d
n:promotion	GI?LLd
n:property	ZA7IXW
n:prossima	PJ9CJZ
n:prossimo	,Y1:fB
n:prot	HIGOLb
n:protect	8JkD8?
n:protection	B>m[?-
n:prueba	C:H@>d
n:prämie	AGCNLe
n:prélevé	:jILL7
n:prélevée	?cHLLD
n:prélèvement	S^3K2E
n:prévenez	@MDZQC
n:prévu	O[;H>I
n:prévue	?C3CRj
n:próxima	UQJ?UE
n:próximo	AQ:R=b
n:public	=MBNFj
n:publish	DB>MHd
n:puede	LE6cGJ
n:pulizia	<A=ET^
n:pump	XC9HYL
n:pune	DLDMDf
n:purchas	3DNJAg
n:purchase	3COHBj
n:put	fGND3M
n:può	BKTQa7
n:páguese	r@59:3
n:période	EH8IHw
n:q	DKFN?h
n:quarter	W50D>Z
n:que	T<OLHV
n:quello	?B7>Yc
n:questionnaire	>J;Bm6
n:qui	YTa5?C
n:quote	b=1B:[
n:r	M<?D0e
n:rabi	06N@dC
n:railcard	IGiK?8
n:rais	5GGKFo
n:ran	AL2KDn
n:rappel	8A7H5u
n:rata	^S4?6K
n:rate	^GS@7H
n:rating	YL>MGP
n:rd	YS6D>O
n:re	QA@H[K
n:reach	S;SPBR
n:read	*>F?Rg
n:ready	H95D/n
n:rec'd	L?C@A^
n:receipt	1F:EEo
n:receiv	?==SGm
n:receive	PDW:ON
n:reception	^MFYI?
n:rechnung	KEEKEc
n:rechnungsabschlus	EECFDe
n:rechnungsdatum	G<BFBd
n:rechnungszeitraum	ELJMJb
n:recibido	>IIMJe
n:recibo	Ti1@;@
n:reconduction	=@2dAP
n:record	M?ED/b
n:redeem	DEL>4b
n:reference	ME:LR]
n:refresher	8DaD7W
n:refund	*B>GUl
n:reg	EMJM;l
n:register	B65@ga
n:registration	O@^A1K
n:registrato	GH;LEk
n:rehearsal	8G?FaK
n:reiseversicherung	EEV?CQ
n:reken	dS1<.L
n:releas	NG:MFZ
n:relevé	;5;?Mo
n:remain	SAd;G<
n:remi	DF?H>o
n:reminder	-F@J=x
n:remit	fH>I>E
n:ren	:BYGEP
n:rendez	:JGLj@
n:rendre	O;7@r-
n:rendu	7?DIBq
n:renew	QUJE'Z
n:renewal	/O]U,M
n:renouvelle	IKb?L>
n:renovación	/WZU-C
n:rent	aK4=PM
n:rente	;]6IDT
n:renueva	BN4DJd
n:reopen	=H9H=o
n:repa	FKJOMc
n:repair	/EVC3^
n:repayment	m;6B4<
n:replac	7GVH8h
n:reply	0CFELd
n:report	L@>H9p
n:reprend	A@@KCj
n:reprise	9HBJ^M
n:request	EE5I_O
n:requir	U>i?77
n:resident	@EGT<b
n:rest	^6SB.J
n:resta	OD-Z3^
n:reste	OH7e:Q
n:restmüll	FJINIe
n:result	AI;H<l
n:resumen	CCDLHd
n:retail	HMHOLa
n:retir	DK8N@l
n:retirement	AGHNLc
n:retour	@>9GPa
n:return	"@6Ya[
n:rev	9EAK>n
n:revenue	IK@I>a
n:review	*:-@as
n:revisión	AC?IO]
n:reward	:FaLII
n:reçu	I>VT?T
n:reçue	;D:[;e
n:rhône	GIFKFh
n:ricevuta	HECJHc
n:ricevuto	EH?LEf
n:richiamo	BHEMCg
n:right	TH1EaS
n:rilasciata	HG.K=s
n:rilasciato	FH;K@p
n:rimborso	<GHG=g
n:ring	KD4CXV
n:rinnovo	<31b4e
n:road	>C_B>M
n:roll	@H9HaS
n:rond	Q^0;4S
n:roof	3FCISa
n:room	K:-<bS
n:rosenmontag	EKDL3n
n:rota	8K9IOf
n:round	ZC9FNO
n:row	<JXKFR
n:rozeboom	@FAMFm
n:rs	P77F4^
n:run	N8LDQU
n:rundfunkbeitrag	=ZLNEZ
n:runs	AKTA8a
n:règlement	X=@?CQ
n:régler	_;AC5O
n:réglez	SKJA>W
n:réglé	A.@FFu
n:réglée	>WJIJR
n:réouverture	FHGL;g
n:résiliation	7>2p><
n:résilier	?JLS:X
n:résilié	BICDHd
n:rückgabe	7?3<o<
n:s	.?fAOH
n:s'achève	FErC@-
n:s'arrête	HHcJE@
n:sa	:BQGSV
n:sabato	98H:l;
n:sail	LC[H:J
n:saison	@H@ICf
n:salary	KN9MDa
n:saldare	kECHA9
n:saldata	=C@LIj
n:saldo	R0L@:a
n:sale	2O&DFy
n:salida	8E0I[T
n:same	T[4FWH
n:samedi	MBE@g>
n:sampl	GMAMCd
n:sample	LKHMCc
n:samstag	U?13WR
n:sans	Z@JMa8
n:sarà	K65BX]
n:sat	P9"=eF
n:saturday	ZE:?c>
n:saving	Db4J@Z
n:saw	>G3KBp
n:say	Y=-a]3
n:says	B8aA+Y
n:scade	]NU9Y*
n:scadenza	aNSJ2;
n:scadeva	6B:KCn
n:scaduta	4>CMKq
n:scaduto	>H>LBk
n:scala	:C5IdG
n:scale	HKEMFc
n:scan	;E;F[O
n:schedul	Vf3@/>
n:schedule	g6CHb/
n:scheme	>EZIDW
n:schließt	DEm;;5
n:school	K>IP9a
n:schreiben	IM8]>]
n:schrijven	Ua?D<>
n:screen	:JYLe<
n:scritto	9G;<He
n:se	<CX,Db
n:seal	?G^KMC
n:season	%AN9R_
n:second	k:8@(I
n:seconda	O>IM^L
n:secretary	DH6Vc<
n:security	EGSJ=Z
n:see	JB@EK^
n:seen	IG8D4m
n:segreteria	RE<TTP
n:seguro	>?8A?o
n:seit	A@3BAw
n:semana	CH9H:o
n:semester	GE<LGb
n:semestre	1;eD>V
n:send	b<S71X
n:sent	4><G5~
n:senza	cL<RV5
n:sera	/fI=LO
n:seront	:=YCTT
n:serv	:G9D9r
n:servic	5FDBIj
n:service	/=WAHd
n:servicio	@A8H?o
n:será	6TM=Aa
n:session	P;1BWQ
n:set	^32=CW
n:settl	XB-D2a
n:settle	wE4>/9
n:settlement	o??G=4
n:shall	N:[A>O
n:shar	8K@KaR
n:shed	8AXJTZ
n:sheet	1HDKRn
n:shift	RHYJ:N
n:ship	Y82G:U
n:shop	I:Y;;U
n:shot	>F5KWV
n:should	:?J>.u
n:shout	<K=Yc5
n:show	PD<I1f
n:shut	B>TCIZ
n:si	Y?EOJQ
n:sich	7DH6oN
n:side	7L:K@m
n:sie	Z>@TSG
n:sign	<=7JDp
n:signature	7@aDAS
n:signé	9>R:R^
n:sim	UG:DCh
n:sin	Y0RPLK
n:since	8F"H?~
n:sind	B<;5Jm
n:singapore	7E>LaG
n:sino	TBeC8:
n:site	aFVH8D
n:six	aB2@eC
n:slip	;CjWG6
n:slot	8I=GU[
n:sms	?HC^=R
n:so	k48PEG
n:socio	PI@IAc
n:sofa	CIHOIf
n:soit	fAW?S*
n:sola	8a5CFY
n:sold	6H6F1z
n:solde	X3:DBX
n:solicitor	9B>IBj
n:sollecito	?C?M<l
n:solo	>CI;>g
n:some	RL=KK_
n:somit	MCeFDC
n:somme	]4BAAM
n:son	f5U;&E
n:sonntag	HG:WWN
n:sono	CGaC>O
n:sort	_K=D:Q
n:souscrit	LJ=JJf
n:spedito	BHJJ@f
n:spend	2GgACH
n:spent	XBmH5+
n:spese	=L?UXO
n:splatnosti	eE@E;@
n:sportello	FH[=WC
n:spring	W>;F>V
n:spätesten	Z8@d>G
n:staat	FR081f
n:staff	4I;ENh
n:stamp	fH7F?@
n:stand	E6F;5k
n:standard	EHGHIa
n:start	UD;BM_
n:stata	D?CMFi
n:statement	9DCJEv
n:station	5GHDVa
n:stationnement	BFXJ>U
n:stato	@>BI;l
n:statu	9GPHCg
n:stay	(CU>&d
n:stefan	FLaM>K
n:steigt	AEBMHe
n:stellplatz	=KfID?
n:step	MG?H_K
n:still	c9<TQE
n:stop	E8ma%:
n:stopt	F>p3@6
n:stor	BJBMDi
n:storage	@FBEPi
n:storten	qDC?<1
n:street	/D,FRi
n:strom	<L@LCg
n:student	4D4J<u
n:studio	>:LS<_
n:su	TP@8RT
n:sua	@GICWZ
n:submitt	RH=HUQ
n:subs	]HXH>C
n:subscription	PaML7K
n:such	TJ8H@_
n:suivant	:^?JBS
n:sul	RYFE;P
n:sulla	DcVGG9
n:sum	jG@JD?
n:summary	;GALMg
n:summe	RO?EDQ
n:summer	Q>/=]U
n:summon	DNCLcJ
n:sun	9>2E]R
n:sunday	]7.QeD
n:suo	EaZA1I
n:supper	9HAIOh
n:supply	AEAJJi
n:sur	XaI?C<
n:surcharge	gMCIG;
n:surgery	]K@I<S
n:suspendu	@L[LIM
n:sweep	AGdLC?
n:swept	AKGMIi
n:switch	39YX>Q
n:sábado	@@:FaM
n:séjour	FCJJf@
n:t	L5OVTK
n:table	II<L4l
n:tag	-6La]D
n:tagen	FI<IFb
n:take	bIC6"X
n:taken	G]?<MZ
n:talk	:GQF9f
n:taller	-D<FPc
n:tank	7H<JWd
n:tard	T?HTWD
n:tardar	a;6ZM?
n:tarde	X5MaL<
n:tardi	I<9^XF
n:tarif	<?VD>^
n:tariff	>CaI?G
n:tarihi	eA5E;A
n:tarjeta	BM4;:h
n:tasker	FIJMFb
n:tax	UITD7N
n:te	_E@YBK
n:teacher	AL2HW^
n:team	9HPHbD
n:technician	@J<J4o
n:tegen	n,J8P;
n:teil	j=<C=:
n:teilbetrag	S0CFAS
n:teilen	M=@TGX
n:telefoontje	AJ__96
n:telephone	9E<D?k
n:tell	4GFaa"
n:tempo	[D+:RQ
n:ten	X8OXPA
n:tenancy	;C;FAm
n:tenant	3ASEL_
n:tenzij	SK=eC5
n:term	:=Y=9b
n:terme	9<oA89
n:termijn	bR@@;F
n:termin	i3":MB
n:termina	J4s:19
n:terminat	6BtA66
n:terminate	AGnX<5
n:termine	Z8hBD:
n:terrace	@H>LXS
n:terug	=759lD
n:test	*<DIUe
n:text	9I6QWS
n:th	T;9K3a
n:thank	IDBB<f
n:that	SJQT_:
n:that's	s<V>-(
n:their	FF37:p
n:them	7>Y9aG
n:there	<BWF1c
n:these	V=dML0
n:they	*<fF1K
n:they're	_KaL;?
n:third	PKIL?W
n:this	V?FJCY
n:those	M?CCN[
n:three	c5QF5F
n:through	>/oB"M
n:thru	27i>6G
n:thu	:C6D]W
n:thur	F<N@UQ
n:thursday	X9)SfA
n:ti	RZR;X7
n:ticket	+<U<fE
n:tiendra	GH@LGa
n:tiene	^D?YLO
n:til	8JaKCU
n:tiling	N>8NLZ
n:till	N:Y56W
n:time	bS8N7O
n:timetable	:I4A>p
n:title	GL@K6o
n:to	HAdCTM
n:today	9IOLJe
n:told	CL@ZWO
n:toll	LICNHb
n:ton	5aEJMV
n:took	?J9K=m
n:top	HXOC4X
n:tope	h8>]72
n:tot	B9ZIIV
n:total	HVX@?P
n:tout	;EdF=H
n:toute	7GP9N]
n:town	WGDK7X
n:trade	IK@MKc
n:train	;FXG9V
n:transaction	QE=I8a
n:transfer	L:TE8[
n:transferencia	L/7<<a
n:transport	<WBJFZ
n:travaux	BE@LBj
n:travel	PE]@-P
n:treasurer	a@1E2W
n:treatment	8CNK[P
n:trial	8CIC<d
n:trim	FKKNGa
n:trimestre	U7;@UR
n:trip	+<OC,f
n:troi	G6IIHb
n:truste	:NIN?m
n:try	b;:H>M
n:tu	Jh@DWC
n:tue	9D7GeH
n:tues	bC7EXC
n:tuesday	N51OaN
n:turn	:FI@7n
n:tussen	9<:CY[
n:tweede	ZP=E5W
n:two	V;Y:SI
n:tx	WL=NJT
n:término	=Cy;;+
n:u	_-HXEK
n:uhr	:ELD*j
n:uit	<DXSRF
n:uitbetal	9:9?9p
n:uiterlijk	b/;YX;
n:uiterste	e+8Z7A
n:ultimo	ZLAG,W
n:um	lFGD;A
n:un	U8CC<c
n:una	^FKY6E
n:under	2AJX:g
n:unica	i?BJG=
n:unit	C:bAGI
n:unles	_J@a;>
n:unpaid	^71E;P
n:uns	BHIbQC
n:unser	;BU<4h
n:unsere	EKKMBb
n:unterricht	_FAHW?
n:untersuchung	@MGLFg
n:until	9=gABU
n:updat	7EYDA[
n:update	d@3D8^
n:upper	DH@LAi
n:upto	_<ZE7C
n:us	F;C^RV
n:usage	FNBMHe
n:use	=;k0GI
n:used	.?gA4U
n:using	9BbA<R
n:usted	e8;B4X
n:usual	^<@MHW
n:utrecht	FF<KCh
n:uur	AKh[T.
n:uw	'HMJJc
n:v	1A(E^[
n:va	X:XFY9
n:vacacion	BK=I;j
n:vaccination	5CGFhI
n:valable	4>[<+W
n:vale	/Ek?R<
n:valeur	9^JKHJ
n:valid	A@TBC[
n:valida	UFjE95
n:valide	BILD@[
n:validity	6>a@3M
n:validità	@Dh>E=
n:validité	?EcE@C
n:valido	:FbB:J
n:valt	;A_CAR
n:valuation	<G:JYS
n:value	/@7FcU
n:valuta	?_5?8Y
n:van	5NOBGd
n:vanaf	+PJ<#r
n:vast	;A[TZD
n:vat	9]AKKO
n:vehicle	@B^K>V
n:vence	aLT:29
n:vencimento	TW6EGK
n:vencimiento	]NR8P;
n:venció	GC8KEi
n:vencía	>BENKj
n:vendredi	N;QXPJ
n:verfällt	3=tH>-
n:verlengd	LA8>Hl
n:verliert	IGiKE6
n:verloopt	76gB6G
n:verlängert	AC;6:l
n:verrà	5cFCUE
n:vers	869GTf
n:versamento	<=CJLg
n:versammlung	GI@N9j
n:versato	L<DF;a
n:versement	FB/B-j
n:verser	m:AEB9
n:versicherungsbeginn	DGBJ;f
n:versé	M=;J?f
n:vertrag	0@VALW
n:vertragsbeginn	FB/CGt
n:vertragsende	>:b]95
n:vervaldag	a].9/K
n:vervaldatum	UXM:5E
n:vervallen	.;WD8T
n:vervalt	[0^A8B
n:verwachten	g@HHa.
n:verzeker	=:J<Eb
n:verzonden	<D>L;t
n:via	BU2@K_
n:viern	bC6]Z-
n:vigencia	5?KB;c
n:vigente	?HfCA?
n:vigor	5AVE2^
n:vigore	DJAH>e
n:village	<K:KcF
n:virement	U;GDET
n:visa	AXDB@a
n:visit	J8DBS[
n:visita	=@CBGi
n:visite	=D1EKf
n:void	0AnH9@
n:voldaan	07BIEu
n:voldoen	a7<D?H
n:volgende	YN3=EU
n:voluntario	V?8ED[
n:vom	4A>GF|
n:von	c,[31T
n:voor	X=6E^K
n:vor	LBQC5b
n:voraussichtlich	:?8I>r
n:vorauszahlungen	y8EEE(
n:vos	a-AE3R
n:votre	3f5TLS
n:voucher	;JNK^N
n:vous	T&HFaL
n:voyage	?B_H<I
n:vr	AAH>N]
n:vrij	FN<I;i
n:vrijdag	R3V@b;
n:vto	g5=KH>
n:vuelve	F@?LFe
n:válida	8Df@>D
n:válido	?Lb=<K
n:vóór	R1HOcA
n:wage	JY5H8W
n:wait	aL1HOG
n:walk	<H6I:r
n:want	c95,LK
n:war	VC6F2b
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@DZF<L
n:wartung	9C]JSI
n:was	1B0JA~
n:wash	?HXL:a
n:wasser	[58H<_
n:watch	>FT=8X
n:water	CE6E7t
n:way	GB=K9l
n:we	Mg@BQE
n:we're	EDYE7[
n:website	>B^LYC
n:wed	T:->^J
n:wedd	SD7JWO
n:wednesday	U?/IaM
n:weds	[BCL_@
n:week	I<@=Qb
n:weekend	>K8KCl
n:wel	ULZX86
n:well	7]^J<L
n:wenn	TWE_5C
n:went	7?1JEt
n:werden	M^/@0L
n:were	ED5I=j
n:wertstellung	F>@E?a
n:wet	DI@J@f
n:weten	@GTXO9
n:what	Z?AD_C
n:when	aZBADC
n:which	^K:6bH
n:who	DH5QUa
n:wie	U>IMVL
n:wieder	5D8EaN
n:wien	EICM<i
n:wij	JC1KcN
n:wil	DI=_@R
n:will	HHT@A[
n:wind	8IaF?K
n:window	RE<H;[
n:winter	5F4G1z
n:wir	>_GCRR
n:wird	9^C6;^
n:with	EYQ<GX
n:withdrawal	Wb4?Z5
n:within	BA;I3h
n:without	_D;0]L
n:wo	9D7<WY
n:woche	aKBIDJ
n:wochen	RLe9@7
n:woensdag	=GNWZD
n:won't	7ANFBh
n:worden	UW=@SL
n:wordt	OV'6>g
n:work	1BT>[S
n:workshop	KL?LIb
n:world	DL?H<f
n:would	:?4?.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	3J:gT4
n:written	Q<'WPa
n:wrote	CKKNMb
n:wurde	9>+E:|
n:wäre	C?4IBo
n:x	>D=MFq
n:year	F;L=7k
n:year's	BSaL;E
n:yearly	;:IGEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FaH3r
n:you're	a>@:GW
n:you've	YJVIX<
n:your	QVB@LX
n:yourself	gJHJ@C
n:yr	/TeE0C
n:z	QF:JBY
n:za	F@:=_N
n:zaal	JGBKg;
n:zahlbar	TV7=;P
n:zahlen	gD<D>C
n:zahlung	N:=>9a
n:zahlungsfrist	_=FKIF
n:zahlungsziel	c+6?8E
n:zaragoza	?D<K<n
n:zaterdag	S<87g=
n:ze	BDa<Y:
n:zeg	AHB^@S
n:zeggen	BE?g<<
n:zeit	9K[I@O
n:zeitraum	7G4HC~
n:zelf	S?SBe4
n:ziehen	V]DG<9
n:zijn	Q9*UNZ
n:zimmer	BIINFf
n:zinsen	@LAI>g
n:zo	D?FAQX
n:zondag	7@Gah3
n:zone	5HHJ=h
n:zu	d9K@2J
n:zur	<8X=XI
n:zurück	aBIM<K
n:zwar	]UBZ4H
n:zwei	aFXIK>
n:zwischen	INEJHd
n:zähler	HIFMBe
n:zählerstand	DK9?fK
n:{x}	PDhEDN
n:¤	fHAC>U
n:ª	Z8=J:Z
n:º	a]2E4<
n:à	CJfNV<
n:ça	aHTED>
n:è	AGT0eF
n:échue	=9BIGo
n:échéance	VPU<7G
n:édité	>>:HBm
n:émis	DJGNIh
n:émise	<FCMGp
n:énergie	GHDKEk
n:établi	HIKMCc
n:était	4H<KFn
n:été	?:6TCo
n:être	<FDZ9]
n:última	:@K90j
n:último	DQ19<i
n:über	?BdG>A
n:übergabe	7D<J<o
n:überweisen	T:CB>X
n:überweisung	H>>=3e
n:überwiesen	7<AKKn
n:übrigen	9?SDZM
n:त	eGBID>
n:थ	eGBID>
p:!	78G5[n
p:%	KM]:?T
p:;	KU;8aQ
p:?	"8D~]6
p:a	?QOQRT
p:aalst	?HZI8M
p:aan	EJ[a@Q
p:aangetekend	FFb?9O
p:aangifte	S;FB_H
p:aankoop	?HeC^2
p:aanman	;B?M[Y
p:aanslag	GAA>cL
p:aanslagbiljet	BLGMIi
p:ab	8UIRcC
p:abbiamo	[@6?Ja
p:abbonamento	3ZL_KH
p:abbuchen	aCJLAN
p:abbuchung	27<TbD
p:aber	a?N9XG
p:abgabeart	?H=MEn
p:abgebucht	4aK@a?
p:abgeholt	HDZI@S
p:abgelesen	>J>HTa
p:abgerechnet	aK8B,U
p:ablauf	;@JRJZ
p:able	K[@M^>
p:abo	9:;VaM
p:abonado	QFgE7C
p:abonar	m:CI@7
p:abone	[=4FOW
p:abonnement	L]8r'H
p:abono	1ZPB]J
p:about	'FRAoI
p:abrechnung	]@DMDa
p:abroad	2M[K^U
p:abschlag	VW6E=J
p:academic	[C;G@K
p:acc	EhHM><
p:accept	T::="m
p:accepté	eHLNJ>
p:acces	>K@MaQ
p:acceso	@FcE@L
p:accident	<C@F:q
p:accolta	TA@K@W
p:acconto	[ECD[9
p:accord	bNZLK=
p:account	WH>HIW
p:achebe	GK;LWW
p:acht	0@QAHd
p:achter	CYAL7Z
p:achterstand	d;MJ=L
p:acorn	bH>L?K
p:act	RLDK@a
p:acta	BFCL;j
p:acte	@BaG>S
p:action	?S:W8f
p:activa	H]=NNY
p:actual	Ye5<AP
p:ad	JBbB@F
p:ada	;InKI8
p:add	aH=KSN
p:addebiteremo	DGGZa9
p:addebito	DQDO+d
p:added	W:9aSK
p:additional	aTGMJ>
p:addres	<?U>Ic
p:adeyemi	@QGJaS
p:adjust	<E9JUf
p:admin	c=HLCF
p:administration	BELMJb
p:admission	PH3I'l
p:adre	6F>K^I
p:adult	O=e>/D
p:advance	e@A>;Q
p:advice	1GANHu
p:aert	<F<LCl
p:af	Kg]V17
p:affect	9Z?KSa
p:afgegeven	?VeH5@
p:afschrijv	/;Kp19
p:afvalstoffenheff	@KGNMd
p:ag	MF9H9^
p:again	[2CLaE
p:against	GF[I6O
p:age	?E4JLl
p:agence	=E>H:m
p:agency	YB^DO;
p:agenda	>D6GZV
p:agent	5FiASI
p:agm	]I2DMN
p:agre	W5WDGN
p:agreement	F1NKaL
p:agriturismo	EG=Kh;
p:ahead	(;@TpM
p:ahorro	7^[H?O
p:ahoy	CNQK:c
p:ahí	Z?;T6]
p:ai	<;c6FU
p:aid	CCcHh/
p:air	UNYM=H
p:aktenzeichen	8JLMAm
p:al	BLQR2a
p:alarm	+>a=[D
p:alder	JNWM@V
p:all	BN7@]a
p:alla	PYF?#a
p:alle	H@<YBd
p:alleen	:A_?g1
p:allegato	bG^I8>
p:allemaal	^J>L;O
p:allen	Y=NH0[
p:aller	<<5d7M
p:allow	Z>UXX<
p:allowance	:aaKN?
p:almeno	C@Z;6^
p:almost	13ZK=j
p:along	5IXIPU
p:alquiler	9aPIGP
p:already	:CWO&n
p:als	MSF1ZN
p:also	=SP1aL
p:alta	4Bf>7R
p:alte	WW5=_B
p:alto	;L:D4p
p:altogether	EcGLFI
p:altri	<Y/Z5R
p:altro	,LEm7O
p:alumna	bB7EYG
p:alumno	1<LJ=n
p:am	@JX6_L
p:amende	<EDKLg
p:amount	DKKFGa
p:amrani	BJ>[Cc
p:amt	Y<]B:G
p:an	,ZPU0i
p:anbei	8XRH8]
p:anche	)INVPR
p:ancora	mQYH@2
p:andere	TY.h1B
p:anderen	9I<HTY
p:angekommen	N@HEVT
p:angepasst	@LNNMa
p:angestellt	BN?LVS
p:anil	LNJODb
p:animal	DLSH:_
p:anke	5AYANb
p:anne	<GAH]P
p:anneli	c:dAR9
p:anni	-3RGLa
p:annika	:ZOGb?
p:anniversary	AIqF86
p:anno	3Q]eG?
p:annuale	IP0N4m
p:annuel	O1c[E<
p:annuelle	MeI89G
p:annulée	<HFMKh
p:annuo	@]<IIa
p:année	-a7SMY
p:another	DXBg3R
p:anreise	DJ=>iH
p:ans	2N_5b?
p:answer	VI6EOZ
p:ante	MZV2OG
p:anterior	VQ9I:V
p:antigüedad	JN?OJf
p:antrag	6Ba@RR
p:anual	S:Kb/L
p:anulada	+G<G<u
p:any	"VERVe
p:anyone	9JTE5b
p:anyth	+jPV_=
p:anzahlung	jD=L@<
p:apk	?AQE;c
p:app	XKHc+G
p:appareil	=AJHE]
p:appartement	7G9KMj
p:appeal	ME?F1a
p:appear	TJ9IVZ
p:appli	SC8^(c
p:applianc	SLAN=e
p:applicable	U]>MHI
p:applicant	6GJEVa
p:application	^M@DTI
p:apply	3FSHEh
p:appointment	OF9>3m
p:approach	JMAMGh
p:approv	:A6CTl
p:approvato	a?<J2T
p:apr	WH6HA]
p:apre	>HCMl7
p:april	G^a>:K
p:aprobó	e?IL?B
p:aprè	A:OKO[
p:apt	>JLLC_
p:aquí	Q=5Bi;
p:arbeitsprei	I>Q<=X
p:are	M:RI]I
p:area	CGLKBb
p:aren't	ILaDHP
p:arequipa	AG?MCj
p:armando	JK6LBm
p:around	;G?HdI
p:arrear	i;/D5H
p:arriv	7aD@E^
p:arrival	A@76iH
p:arrivato	aEVECA
p:arrive	W7QW"W
p:arrivé	?Y?G^J
p:arrivée	?DX>aD
p:art	RV>bY9
p:article	IGTE;[
p:artikel	<EbHZA
p:as	LR7BOa
p:ascensor	RY:F?T
p:ash	DNMNGb
p:ask	aDXCY8
p:asked	Y=FMUL
p:asks	?NRa7M
p:assess	_BYK9?
p:assessment	j?-DXG
p:assicurazione	YBXC^7
p:assicurazioni	>b:Gd;
p:assistance	8MXBNa
p:assur	8EaIJO
p:assuré	EScIQ=
p:así	"aSV7c
p:at	MCJHdJ
p:atelier	9G=CKc
p:atención	BGHLBf
p:atla	=C<Kaa
p:attach	9LCJc[
p:attend	2G(9lO
p:attestation	;GP@>a
p:attiva	_5C[2O
p:attivo	MUcCG@
p:au	<NFHaW
p:auch	JaMZ%S
p:auction	H]9C0a
p:aucun	XPh:W,
p:aucune	7[9RLa
p:auf	ZJT@<S
p:aufenthaltserlaubni	<JbHW;
p:auftrag	aGCL=P
p:aunt	[@aX7=
p:auparavant	MMgHF9
p:auprè	@KINUX
p:aus	ROQG1^
p:ausgeglichen	aJ?B:Y
p:ausgestellt	<BnE7=
p:aussi	Q>N@VO
p:auswei	@GS>US
p:auszahlung	'8bG<W
p:authoriz	CI7LFl
p:auto	U[8e:A
p:autodraft	d?HK@G
p:automatic	0qESA8
p:automatically	UTAd1J
p:automatico	HU_W4<
p:automatique	MT:X[L
p:automatisch	6],eLQ
p:automatische	7f;OIH
p:automática	2Y2j1L
p:autopay	9m6JBE
p:autr	QH>JaN
p:autumn	HAPJ@_
p:aux	0<PB8l
p:außer	JL?MDh
p:av	:FWK8[
p:available	ZEVK<I
p:avant	PLS6GT
p:ave	]G8K9V
p:avec	"=^W8]
p:avere	FGEJEd
p:avez	_W&aTA
p:avis	MF8V9i
p:aviso	NRD<NY
p:avoid	4IGMb^
p:avoir	DEGLHh
p:avon	2;K8]e
p:avviso	h.G=)S
p:award	"6aAKg
p:away	P<>4Kf
p:aydın	Z@INKN
p:ayuda	06<EVe
p:az	aFVH7F
p:año	"aKj@M
p:años	&,W6XY
p:aún	HGBNh8
p:b	9MTDdJ
p:baby	:KfIV;
p:back	CY>POX
p:bad	GC_G5[
p:badge	FWq?18
p:bags	:YN>?^
p:bail	79qL95
p:baja	SHUGd>
p:bajo	0=3^7a
p:bakker	YG@N?M
p:bal	f>?K?C
p:balanc	QACNCd
p:balance	H0QH.i
p:balcony	;ICM]Q
p:bald	ASeR:<
p:balie	HE_GaD
p:ballot	;J?KaM
p:banca	b==_6C
p:bancaria	^[;A6M
p:banco	jaQ<"7
p:band	UK<L;a
p:bank	JX;ISU
p:banque	^49CQY
p:bar	LCI6TV
p:barca	[FaG7G
p:barn	LEeHH?
p:base	O>XAa@
p:basic	9[6JGg
p:basso	@J;FIj
p:basta	EK>H?i
p:batch	GK5I=g
p:bath	HMHO?e
p:bathroom	aKMMV9
p:baustelle	=KZF[G
p:bay	RI6L8l
p:baño	;DEMGj
p:be	?KF:^X
p:beach	INFMEc
p:beagle	HBYJ?N
p:bean	AI3JTe
p:beat	CJ;LHk
p:beatrix	JM?Ig>
p:because	>UYDVR
p:becom	aJ>H?S
p:bedankt	^=SEOE
p:bedrag	3hO6TS
p:been	IBh6LI
p:before	eAF8DL
p:beforehand	:KGaUF
p:begin	a2SMGF
p:beginn	>6S2NS
p:begint	CI9cPG
p:begleichen	VC[Ja8
p:beglichen	?HVLC]
p:begun	<KOI@Z
p:behalten	?Jo2O0
p:behind	fAH>NA
p:bei	V<Z6LP
p:beim	>@a>TH
p:being	?AT9YV
p:beitrag	Z]8VM=
p:beitragsnummer	<JJNIg
p:beitragsrechnung	]?7C@U
p:beiträge	NaLNN>
p:bel	;AMEOa
p:beleg	;7FJ>l
p:bell	ILHJ3d
p:bellen	FGNK?a
p:below	W>CBEY
p:ben	^R:F@K
p:bene	BJXB:T
p:beneficiary	@M8NKm
p:benefit	C84CGw
p:bent	aO",oC
p:berechnen	l;9F^3
p:bereit	6H6@8t
p:berth	VE-X5n
p:bescheid	aX6F<A
p:besoin	cD;B5W
p:best	bICJ>O
p:beste	=PG@WX
p:besteht	=?aU6Z
p:besteld	QJ>I9j
p:bestellt	]@3JUH
p:bestätigen	?ICE@g
p:betaald	]>TIX>
p:betaaldatum	3EV<^M
p:betaalt	eZ9<%@
p:betal	D[XDcE
p:betalen	i5+1*]
p:betrag	JL=<WV
p:betreft	ND4C:n
p:betreibung	@FiJT5
p:betrieb	HL@KP_
p:betriebskosten	EO@LGf
p:beträge	>_DKFP
p:beträgt	hVB<5@
p:better	?JSF=d
p:between	;V>6Me
p:beur	91JMIp
p:beurt	:R@He@
p:bewoner	=C<JS[
p:bezahlt	@K/?]]
p:biblioteca	?C;JEl
p:bibliotheek	FD;I:i
p:bic	BEINJd
p:bicycle	<_[L@E
p:bien	K5P>UW
p:bij	HWE2i@
p:bijdrage	Ll6A<G
p:bijna	H>X9f>
p:bike	PHfAa5
p:bill	jW-I<H
p:bin	4WAK;i
p:binnen	5MW4Ac
p:bins	LJ;K:e
p:birch	GAFNHc
p:bird	8HAGcF
p:birth	7HOJaQ
p:birthday	;IPIZH
p:bis	IS@NHa
p:biscuit	I;B@aX
p:bisher	]^4:PI
p:bist	EI_H_5
p:bit	MaSH4P
p:bite	o4KNK7
p:bitte	NG8DMa
p:bitten	4V?]<e
p:bl	DJMOJb
p:bleibt	IF=Y*f
p:blijft	GLMZ0T
p:blijven	4L[T0Z
p:block	PD@JSY
p:blood	+@<F[^
p:blue	PDlI6:
p:board	hM"GGK
p:boat	EIULbA
p:bodega	?H>a<a
p:body	@MKRJe
p:boete	QH4=dL
p:boiler	E=aEh4
p:bois	?[MMIQ
p:boleta	Z41<O]
p:bolletta	4d,@<k
p:bollettino	i<K^2;
p:bollino	?<RJ]G
p:bon	[DHB5T
p:bond	O8CMTa
p:bonifico	a5U?C?
p:bonjour	C,QMVX
p:bonne	CG7E4s
p:bono	1Bc?FF
p:bonu	2A?EXm
p:book	PF1;_U
p:boot	<MCNBm
p:booth	ZNDM=V
p:borgo	DINJ9e
p:born	;E8ITa
p:borrow	fL?L:B
p:borrower	TJ>M]@
p:bote	>@h?9B
p:both	]b=IK=
p:bought	P9v;*0
p:bovengenoemde	HEDIIb
p:bowl	SGUGc8
p:box	DPKaIQ
p:boxe	;HUE<_
p:boy	aHCL^:
p:boîte	7W_>TI
p:bramble	MF^@Y9
p:branch	)BQbTU
p:brandt	DBRF4d
p:brauchen	8GNg<L
p:bravo	=?]KAX
p:break	h@DX.>
p:breakdown	6aCMK_
p:breakfast	=I>WUZ
p:brest	LLCLHa
p:bridge	g?7KC?
p:brief	19N9YX
p:bring	9UG@lC
p:broadband	B>CR_R
p:broken	S?@L:a
p:brother	hC>H6G
p:brought	SCRE5U
p:bruno	aMFLGF
p:brut	(=fJdC
p:bruto	77dLBJ
p:brutto	b@EIDG
p:buchen	CaaM>@
p:buchung	BE?I^H
p:budget	Wa7Ka<
p:bueno	:C[J_C
p:build	@CbKCH
p:buiten	FB^K=Q
p:bulletin	TA^9MF
p:bundle	BN^Ma4
p:bureau	RDO@E[
p:burial	iEQK>3
p:burn	9GaL4Z
p:bursary	%CUG<x
p:bus	STWa)I
p:but	v9=JK6
p:buy	=C&AH}
p:buyer	2aAK?g
p:bv	=I9MGo
p:c	3HTHRU
p:c'est	XLU@2a
p:ca	>AT@F_
p:cabin	^MAK>P
p:cabinet	F@>H?h
p:cable	HK;JAh
p:cada	M:NB<a
p:cadeau	S8[ALO
p:caduca	>K_6>W
p:caduff	JM?LLc
p:caffè	[KVBW=
p:caisse	7]7H;X
p:caja	&aMNSV
p:cake	HIAHBe
p:caldaia	/Xa65Y
p:caldera	8KSCGZ
p:calendar	6^CZ<X
p:calendario	;[<Ab@
p:call	UZbSF7
p:calle	.7W;(l
p:callum	4ISH^M
p:cambio	a?9FZ<
p:came	F5e?=Q
p:camera	;H<C6p
p:camp	j>KAb2
p:campo	^E>F[C
p:can	RRZN6Q
p:can't	I>P9XT
p:canada	=KaL@M
p:cancel	9aTf=B
p:cancell	9C4P+z
p:cancellation	=^^]>=
p:canone	Tma<%3
p:cantidad	O8Z96Y
p:cantine	gLIMG?
p:cap	@J@M^N
p:capital	CnTQ,8
p:cara	DL>LVX
p:caravan	XMLM>Z
p:card	K;mY9C
p:care	>DAAa]
p:carer	?LbLa9
p:carga	6AHe7S
p:cargo	6gNs";
p:cari	@A:G_N
p:carico	fL@C6U
p:carnaval	:J_MAO
p:caro	GL?VSW
p:carol	EG4F[g
p:carpet	?L<ITc
p:carri	+aMTb6
p:carrowbeg	?HPKUS
p:carry	^8YTT:
p:carta	7RTFUS
p:carte	OOr8B7
p:cas	?D[I@U
p:casa	@;LYXK
p:case	35BN+}
p:casella	?DSNEc
p:cash	X;B=;a
p:cashier	>K@I1r
p:caso	V[+:aF
p:cassa	0>6F>x
p:castle	LMCOJb
p:caught	TM^L@D
p:cave	>K<EAl
p:cd	@><GZU
p:ce	@HVPGT
p:cedolino	<EDOFl
p:cello	>KaN_>
p:cent	PVaT/D
p:center	JM>LIi
p:central	R_VG7D
p:centre	D@QZUK
p:centro	7@L?RX
p:certifi	_K;M?[
p:certificado	>B]FZH
p:certificat	a?O?*Z
p:certificate	"C[>Mb
p:certificato	=FOGUS
p:certify	GKBNEg
p:cette	%d.VXL
p:cfa	aKAI@M
p:chair	I;@L8e
p:chambre	Z<X>FL
p:chang	KQ/pFP
p:change	F6a6>V
p:chapel	ANGOEc
p:chaque	?DLUMX
p:charg	LaPL3J
p:charge	rH2JEH
p:che	@USRLK
p:check	KQR8WJ
p:chemin	KLHMBe
p:chequ	?KKLI_
p:cheque	fd68U,
p:cher	T=_JNG
p:chez	2ROOQQ
p:chf	dgCP48
p:chi	FMa4_:
p:chiara	CMWK_=
p:chiedere	TEYCb6
p:chien	9=aA[D
p:chiesto	>KG@;e
p:child	eB?:d5
p:children	8IEHY[
p:chimney	KGhLB8
p:chip	=BbJ:G
p:chiusa	@NHJ>_
p:chiuso	5KCAZR
p:chiusura	EI<K2s
p:choos	PfQKI@
p:choose	7H?4d^
p:chose	YUGL=J
p:chosen	5hBJ<V
p:christma	aAEEFO
p:church	fFLB,J
p:chèqu	sHLON-
p:chèque	N9E4K^
p:chère	>EaVY<
p:ci	7CRaKP
p:ciao	-.d0TL
p:ciclo	GWSM]>
p:cierre	^6WG9@
p:cimitero	AL@I9l
p:cine	<I7[9b
p:cinq	JBUB<a
p:circolazione	D?JLAe
p:circular	NL;LaK
p:circulation	DK2M@t
p:cita	1:I=dH
p:citation	aHDH@L
p:city	HI8JAg
p:ck	ALMONc
p:claim	"OK=_w
p:claimant	CH9JRb
p:clarinette	aFBL<N
p:clas	@7a;c;
p:clase	SD9JAe
p:classe	7?2HP^
p:classic	9ZST<R
p:clause	GOW[@P
p:clean	:W/BPf
p:cleaner	AaJJUE
p:clear	fK4:FE
p:clearance	aKOL?G
p:clerk	<NBLbM
p:client	YCJ7CX
p:cliente	CXL;DZ
p:clienti	@?THOR
p:clinic	1A7BfH
p:clinique	VKBK>Z
p:clos	:;COY^
p:close	bOOB'L
p:club	T<:MN]
p:clínica	BGBNJj
p:cm	7C6HPl
p:co	FKaF)Z
p:coach	K9RCg>
p:coast	DLENIg
p:coat	GI9K6q
p:cobertura	_SZ82A
p:cobra	QG>Z=Z
p:cobranza	]8@K<P
p:cobro	a8AOR?
p:coche	ZC1M;Z
p:code	8I5U8w
p:codice	aK>H>T
p:coffee	=G8J,x
p:col	?LMEAa
p:colaboradora	;JLLGc
p:cold	]I<Oa=
p:cole	=T>LAg
p:coli	<J5=Z^
p:collect	BbEXBR
p:collection	aM6AFB
p:college	=G[E2[
p:collège	ML@Jb@
p:com	]B1GZF
p:come	fR"UTI
p:comedor	X+4A9_
p:comincia	=LU@a>
p:coming	=Y^R?Q
p:commande	LG6I<d
p:comme	85>XJm
p:commenc	9M]ITL
p:commencement	<I]BCH
p:comment	6ES=bM
p:commission	8BQHVa
p:committee	WH<JaL
p:common	3fbKF9
p:communication	IM<NIh
p:community	HNANAe
p:como	PZGT]>
p:company	3AS>Nd
p:compensation	1@9LBv
p:complaint	7MANCm
p:complet	,AgC:Y
p:complete	GEaG<I
p:completion	[aaJ>7
p:completo	>JKNLd
p:complémentaire	*aVLJg
p:compra	,AZAPR
p:compresa	TWXFS<
p:compreso	Va9<GM
p:compri	YJ/AVW
p:compte	DCVP;a
p:compter	>CUXa@
p:compteur	FJ[J[@
p:comptoir	EDDDk<
p:comune	a4EAOQ
p:comunicamo	2IJKEl
p:comunidad	e8G?ZE
p:con	AK=UaN
p:concepto	V35HB]
p:concern	=N9M:l
p:concerne	AGcNH@
p:concert	GIY:DV
p:concession	bHTCF>
p:condicion	^R@C:T
p:condition	DEUJ7[
p:condizioni	@B<aLX
p:condominio	^H<H2]
p:conduttore	EHYJ>S
p:confidentiality	JN@NHc
p:confirm	%8ZCIe
p:confirmation	@I6JZX
p:congratulation	6I@JMo
p:conseil	KMIOBa
p:consent	HJ_F>R
p:consideración	BDaG7Q
p:consommation	DLEgF3
p:consulta	;DNDk3
p:consumo	^G3FCO
p:contact	L@QCi6
p:contant	dK?H3I
p:continue	:N<XRa
p:continuent	=gHK3D
p:conto	-X0;Zi
p:contract	a2PX;H
p:contraente	aHOW@B
p:contrario	LHKIi6
p:contrassegno	9WOX@]
p:contrat	=HIbDW
p:contrato	C4MWLZ
p:contratto	LaHQ@R
p:contre	[_RB@<
p:contributie	^JL=9Q
p:contribution	TdFM-I
p:controllo	?:a=c:
p:contrôle	>A]C._
p:cook	KO>NFf
p:coopérative	_J<?:V
p:copertura	@GUL>Y
p:copi	^Ka?T:
p:copia	iB4E9G
p:copie	+]>JEf
p:copier	KMjML6
p:copper	CL_D?W
p:copre	>WC@>a
p:copropriété	aA5JaT
p:copy	CEMF-j
p:cordial	KMCMId
p:corn	aI7E2Y
p:corner	NZ5I9^
p:corona	[<IKg5
p:corporation	ELAOMe
p:corre	@B9G9j
p:correo	2VQRSK
p:corresponde	IVIDf2
p:corriente	[_>B_4
p:corso	(SKJMc
p:corte	aD:G@O
p:cosa	1]T<aC
p:cost	uY,V<5
p:costo	Z>PZV>
p:costume	rGFI?0
p:cotisation	vZ"BI;
p:could	a;LM5M
p:couldn't	fCOHH<
p:council	]NFS;J
p:count	LG1G]Q
p:counter	f?:Z?>
p:country	;MCASe
p:county	HB4FaR
p:coupon	a?&W5j
p:coupée	WA?EVI
p:cour	VPaUL:
p:courrier	GDk;S7
p:course	a5>>ZE
p:court	[E>N?W
p:cover	MX[P0H
p:coverage	KAmE<6
p:coûte	[]?K?=
p:cpr	8=mA7<
p:cr	%69H1~
p:crat	5cDL[A
p:credit	TENE"a
p:crediti	@JDIQ[
p:creditnota	IMKOHc
p:credito	*7R?5u
p:creek	=JAM]N
p:cres	;GFOKl
p:crew	:^ANDT
p:cros	:DNJPa
p:cross	S@4JNa
p:crown	^?RFO@
p:cs	?JDM?m
p:ct	:BDPHi
p:cualquier	VDCJ?R
p:cuatro	JD=BTZ
p:cucina	:EF=Wa
p:cuenta	TMXXG@
p:cumple	IYYKE?
p:cuota	m];^"/
p:current	ANKAJb
p:currently	@FaHYD
p:curso	CFZJ>]
p:curti	EMANLb
p:custom	II@H=b
p:customer	a=3DF_
p:cut	a?;E.c
p:código	^B88_C
p:cómo	W@[>>O
p:cœur	II?N>k
p:d	F1a@?Y
p:d'acier	>WFJF[
p:d'eau	CG9K9o
p:d'effet	AGc?EJ
p:d'habitation	a?>LGL
p:d'hiver	XK9aTH
p:d'ici	=BG?Hd
p:d'octobre	CELKJb
p:d'un	G2G9V_
p:d'une	EFC?Ji
p:d'échéance	?F<LLh
p:d'être	=gET0B
p:da	IY:Xd?
p:daar	8[A_3V
p:daarna	5MLPaO
p:dafür	DI3c;b
p:dag	D=BLgC
p:dagen	%+V6aY
p:dagteken	@KYKAR
p:dal	P:aKIF
p:dalla	W;H<C]
p:damit	[bJZ:?
p:dan	E?8LGh
p:danach	JMY:CX
p:dance	dL?KW?
p:daniel	EaTL4O
p:dank	4LJ?]O
p:danke	O<MB0i
p:dann	Ua>Y*N
p:dans	J>NOWP
p:dare	IJHMJa
p:dass	32KIU_
p:dat	FZZR[8
p:data	%+RARx
p:date	fMEDKC
p:dated	6C?G9{
p:dati	9a:LGY
p:datum	g*<=OC
p:daughter	XIRL8Y
p:davide	:EaGCO
p:day	]@2CP]
p:days	N/[MPJ
p:de	KQN@TU
p:deadline	5G:MHr
p:dear	6HFFWh
p:death	EGEMKb
p:debe	p576'O
p:deberá	CE]aa0
p:debit	"~GII5
p:debt	hA<AS9
p:dec	L;=E;a
p:december	^h88(H
p:decid	FLIL>a
p:declin	eHBC:P
p:decorrenza	/:sAQ9
p:deduct	HV7J?^
p:defunto	^DIH?J
p:dei	>76:pB
p:dein	0W1Y:e
p:deine	<^LB5c
p:deinen	aBDLGL
p:dejarlo	8C.m>9
p:dekk	?GaB<P
p:del	a=K4XR
p:delay	<J@L=m
p:delen	RN>CTM
p:delight	9KFJHf
p:delinquent	EHHM@e
p:deliver	A<H:Bg
p:delivery	M=2?O_
p:della	W9MB;]
p:delle	R,/;a^
p:dello	N=<C=c
p:delphine	DJ[K>L
p:dem	OYM9GT
p:demand	oE>LC5
p:demande	;?FD5j
p:demandé	?CXAQR
p:demeure	eGZ>A?
p:denise	BI9MXa
p:dent	;aINMT
p:dental	XEQF5V
p:dentro	U?8A3f
p:deposit	h5G?EI
p:depot	NK9JTY
p:depui	X:J5J[
p:depósito	5>9H>q
p:der	==CH]Y
p:derecho	8<=LAl
p:dermot	@JFNg=
p:dernier	aPYT(?
p:dernière	8_nF=4
p:derrama	aW/B&L
p:derung	HLGOHd
p:des	I4F=_Y
p:description	%=CLE|
p:descrizione	IJHMJa
p:descuento	jDEI?:
p:desde	VDQD+a
p:deshalb	W7;H_K
p:desk	M:NY^F
p:despué	9WQCXK
p:dessu	ZJD>]E
p:destino	;EbJ6Q
p:detail	+BIFMm
p:deuda	VA=C?V
p:deux	R2Q?ZM
p:deuxième	]J6>:_
p:devant	>_NNAJ
p:deve	3F_=2a
p:development	ZMCI>R
p:devez	^I8D>Z
p:devi	NB;CZS
p:devolución	,38F0{
p:devolver	@C@^7]
p:devuelto	Q=A@@a
p:deze	d62;[G
p:dezember	[^2B0J
p:dhr	V?UF=M
p:di	HLEBaP
p:diallo	CG9MBp
p:dice	_O3?=R
p:dicembre	i28>1L
p:dich	7SU]?L
p:dicht	DL8MDk
p:diciembre	jLH11G
p:did	ZDSE<M
p:die	HSJ9[R
p:dieci	9[DQYF
p:dienst	?CKG@c
p:dienstag	9G2Cj?
p:dies	8I:F;m
p:diese	2B5Gc^
p:dieser	IKOP?Y
p:diez	Y?1B3e
p:difference	Ld=I@D
p:different	5G=Te;
p:diffida	]J=IDR
p:digital	YHIL>]
p:dinero	YE:a.]
p:dinner	7?]:3h
p:dir	S4[@PI
p:dire	8X]V;F
p:direct	2nCLEO
p:directly	6LHNBl
p:director	-D;IZp
p:diritto	PCI<g7
p:discharg	e?EOLH
p:disclosure	DLBLHf
p:discount	;CaMHT
p:discretionary	WD@ONR
p:disfrutar	HGBNh8
p:disponible	QHGE;]
p:distribution	:KNNLb
p:district	FH@GZT
p:dit	OO(OPZ
p:dite	:I9lX0
p:dividend	"<=J]x
p:dix	=WSFSM
p:dlamini	GKBNCh
p:do	FO<OXY
p:dob	<B_G3R
p:doc	OF@JCX
p:doce	BFW?Aa
p:dock	?K9DaT
p:doctor	RG4CUW
p:document	K>XCRL
p:documento	N>Z=ZB
p:doe	?QIHXP
p:doen	'a#aF]
p:does	T[P3LQ
p:doesn't	iB>Da.
p:doet	]EaAV<
p:dog	[SX:1J
p:doing	1K6Waa
p:doit	AF3EU[
p:dollar	E>aD3R
p:dom	DI>L<n
p:domain	U3[41M
p:domicile	?F4CfT
p:domiciliación	Ta<>8J
p:domiciliër	aU9Z?<
p:dominio	6>P]@G
p:don	Z4@8T]
p:don't	a[M[2J
p:donc	BPW6OX
p:donderdag	?E>B;m
p:done	SKS2PJ
p:door	LR5UVP
p:dopo	;:EBaa
p:dos	=CQ2Sa
p:dose	,9/FOu
p:dossier	J,7=Wd
p:dott	.:cB;[
p:double	OEV<]C
p:douze	6=aP4U
p:dove	<^RKBK
p:dovuto	e>CH;S
p:down	W7CR'a
p:dozen	AL9LIj
p:dr	43M<Za
p:draft	bC3F]M
p:drain	QH@D9[
p:draw	C@8G0n
p:drei	U0UCa?
p:drie	aRaB4D
p:drive	7GBEgI
p:driver	I?aFMP
p:droit	BAe]1@
p:drop	ZA4F:[
p:dropp	BE9LZd
p:dry	PBBG1i
p:ds	JLFNAe
p:du	:TZ@]H
p:dublin	DNGM7k
p:dues	W?;EWL
p:duración	-IqL48
p:durata	/;YH4X
p:durch	5C;YeQ
p:during	XYRI9L
p:durée	8;nMR5
p:dus	PTS17d
p:duty	eA>G3E
p:dwayne	BJhMF:
p:dès	6@CCjG
p:débiteur	0CENJq
p:début	3DbILH
p:décembre	_/7@QP
p:décompte	?@7EX_
p:déjà	I=L?Ba
p:délai	@H/ARf
p:délivrée	:LvJH+
p:démarche	AVCF8c
p:déménagez	?K9^:Y
p:départ	:JZ?]?
p:dépôt	PAAD4e
p:día	;X7D)t
p:días	b4[:HD
p:dû	m=0>4L
p:e	BUZ>SK
p:each	^?PY<I
p:early	UBUF/T
p:earn	6>_EYF
p:earning	=IENGi
p:east	7I:LNs
p:easter	5G;GOo
p:easy	LH0IZP
p:eat	9M[L;[
p:eb	FMPM>X
p:edie	GOHOIc
p:edificio	E?GF^N
p:een	2DMTWW
p:eens	3J74jJ
p:eerder	EISJ6c
p:eerste	S)N2%c
p:efecto	IZ~G0"
p:effect	8CJH=o
p:effective	@5n9/F
p:effetto	GFgLM:
p:egregio	<JMHaP
p:eigen	Gh.GBM
p:eigenaar	1JoKH5
p:eigenanteil	o?[GD/
p:eight	[GXJ:I
p:einddatum	;:6a=c
p:einde	=]4DaC
p:eindigt	??]P7Q
p:eine	B?X0Dd
p:einem	A?PL?d
p:einen	(Yi1Z<
p:einer	9F(;dR
p:einfach	aO=R9L
p:eingang	M:UB<W
p:eingegangen	^C?B5Z
p:einladung	HLXIa>
p:einmal	WSWY7C
p:einschließlich	;Z;>aN
p:eintritt	CO?MFd
p:einzuzahlen	@JZGYD
p:ejercicio	J>hI<=
p:election	HE>Ig<
p:electric	+FVIFn
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FMb
p:eleven	9GdESI
p:eligible	6LLMGk
p:elke	EHj;G>
p:ella	BKZM^?
p:elle	6<eENE
p:elm	VK;N=_
p:else	LCR>ZO
p:eltern	aAL6ET
p:elternabend	>E=GcA
p:email	1CGHYb
p:emergency	TJ:M>e
p:emessa	3CUK@a
p:emil	a<^@8B
p:emisión	eEGJ;A
p:emitida	W=9EAc
p:employ	WJ6MOY
p:employee	3G%J@~
p:employer	/<R?cY
p:employment	+D:CYr
p:empresa	@DAKXU
p:empty	ZK>CAa
p:en	>NDK^X
p:encargo	^C?J>P
p:enclos	]7&CRa
p:encore	j7S>Y5
p:end	OMaK>F
p:ende	0H8Z^S
p:ended	:JPFSa
p:endet	7DTRPL
p:ending	,uR?UA
p:ends	R.QSPK
p:energie	GHDMHa
p:energy	7RWD7c
p:enero	ZgX,);
p:enfant	D@OI:g
p:engineer	Ma2JXE
p:enjoy	=_<GJ^
p:enough	:I/lV<
p:enroll	d?EK?J
p:ensuite	AH5a?P
p:enter	WDZ?EI
p:entonc	IC=CS]
p:entrada	[FbMU1
p:entre	?:::Kq
p:entretien	Q[7Fa9
p:entri	XK<aR4
p:entrichten	aG;@[D
p:entré	JDbEV;
p:entrée	7JcF7L
p:entsprochen	FHINMb
p:equipment	8aa8]E
p:equipo	@DCL?j
p:er	U7BLYS
p:era	S<?<*p
p:ergibt	W9@FD^
p:erhalten	G4JM?a
p:erheben	6C7ERi
p:erinnerung	K5)X.p
p:erneuert	?MWY5N
p:erreur	ULR=/S
p:erst	aC>I8Q
p:erstattung	8IDJGi
p:erste	]NRB/S
p:ersten	aU[B/J
p:erteilen	EGLKKa
p:erteilt	iNaF93
p:es	9CMCAh
p:esa	?iCKG<
p:escrito	@CV@g8
p:esito	W=e@7@
p:eso	<AVICb
p:espera	ZB5?k/
p:esposito	TKEM>]
p:essensgeld	cPCKK?
p:essere	DL8I3n
p:esta	-[]?GK
p:estado	COdBEO
p:estimada	<AZA]M
p:estimado	(;aC2k
p:estimat	n@5Ia3
p:estimate	TE3K:d
p:estratto	@GKKBe
p:está	QWUQ%Q
p:están	5B;@Xh
p:et	H<bN:L
p:etwa	WE91XK
p:eu	[A8B;Z
p:euch	HHTW@T
p:euer	dHaH>6
p:eur	ra"DD:
p:euro	za0ND6
p:europa	CIfDED
p:even	T=U3OP
p:event	6LELBd
p:ever	FLEW?_
p:every	/;6Y__
p:everybody	6I@M^U
p:everyone	0GX_;X
p:everyth	LD@HO^
p:examen	dDWK^/
p:examination	oF4J1?
p:example	,EYR&W
p:exces	J=YJ;V
p:exchange	YL;KRI
p:exemption	>LaMWC
p:exigible	j97DQD
p:exp	>HZL=M
p:expect	5H=Aw*
p:expedición	4>lG87
p:expediente	>a@LEE
p:expens	+f;JCV
p:expensa	g<>KFB
p:expir	[3i=;>
p:expire	.Y^XY7
p:expiry	O3kC-9
p:extend	">kU&O
p:extension	eB8DU@
p:extra	aN:<1X
p:extract	GMcNJF
p:eyes	7[;HRX
p:f	SI[;:O
p:fa	5RORSN
p:face	<JmMK4
p:factura	VR3=)c
p:facture	pO+D7G
p:factuur	U@Z@>P
p:factuurdatum	c<QC:B
p:fahrzeug	>DYI<Q
p:fail	PKWId7
p:fair	>N=_Ea
p:fais	;CJBbG
p:fait	7;VLTQ
p:faktura	R74B4Z
p:falegnameria	cGU>DC
p:fall	_5?>IS
p:fallen	EQUL=Y
p:falta	eH4<RF
p:faltan	aJGB^=
p:fam	0CgA7D
p:famiglia	:WE?0k
p:famili	aG.HTP
p:familia	KWTK?R
p:familiar	ZFaKH>
p:familie	F9UU%[
p:famille	5GLPB^
p:family	V0Y8^>
p:far	aJFD8S
p:fare	C9QLSW
p:farm	LCaJ3I
p:farmacia	DJAK?g
p:faro	BG@NCk
p:fase	>J8L@m
p:fast	NTU?ER
p:fattura	a%47@Z
p:fatture	6G8KCr
p:faveur	CK;>:c
p:favor	M46A1m
p:favore	_98>1O
p:fd	@NZNLL
p:feb	WZ9H<K
p:febbraio	P;3ZGU
p:febrero	[ZPN><
p:februar	ZXFO9K
p:februari	UT2c.J
p:february	:8?_>k
p:fecha	_FSC=G
p:federal	aFCMJE
p:fee	dZOFE<
p:feeling	:IC]b=
p:fees	f^6>"E
p:feet	@K@Le?
p:fehlen	H?<A]W
p:fehlt	nF<D<9
p:fell	XH:KLS
p:fellside	CDNN?f
p:femi	AKGN6m
p:fence	T?XG:K
p:fenland	C>FM>l
p:fenna	I:cAQG
p:ferien	EMDJ;g
p:ferme	JS>NXL
p:fermeture	CG9F:k
p:fermo	=W=COU
p:fermé	LN@ObD
p:ferrand	@HAC<g
p:ferrante	JM@O>m
p:ferrari	>JFMEh
p:ferreira	GJLI<_
p:ferri	l:@I>8
p:ferry	UJ_JB>
p:fest	L?^I>Q
p:feste	?K?I<l
p:festgesetzt	r;;K<<
p:fetch	Wa>KY;
p:few	08BEQj
p:fiat	GFCN?m
p:fibra	LX@[9Q
p:fiche	BIDMCd
p:field	RE6?[M
p:fiesta	?J@GDh
p:fila	23X8&l
p:file	RVCT:T
p:filed	;KCD^_
p:filing	XM9MKb
p:fill	Le0V+W
p:film	Kc[F;>
p:fin	D4WOTI
p:final	8YD?Qa
p:finance	f>BL>?
p:finanzamt	;F@JEr
p:finca	6T;J^_
p:finch	5^HK=a
p:find	[II@>V
p:findet	4D,?Kl
p:fine	a>4M^B
p:finger	PaXZF8
p:finish	I]S@JL
p:fino	@SPM=a
p:finocchi	GV7M;a
p:fire	'9^BWK
p:firma	5W]ZAQ
p:first	^P9>CY
p:fiscale	UA>KDa
p:fish	AGaI9Y
p:fisioterapia	4@7@Rc
p:fitnes	=LfD?I
p:fitt	1BO<=l
p:five	^<aA%B
p:fix	1Dh9BF
p:fixe	DIOY=a
p:fixed	V9rLJ(
p:flat	_HZ3R>
p:fleur	EKBELc
p:flexible	7J3GfG
p:flight	LD4EHf
p:flood	@AMH6l
p:floor	;AIJIi
p:flower	LMEFaB
p:flown	aGbK>9
p:flue	YK:NGW
p:foglio	DIJFDc
p:fois	j/0@^E
p:follow	^0HNEV
p:fond	dI6@aB
p:fondo	L_:FZC
p:food	8BZF_D
p:for	WP=POP
p:forfait	GS]c0;
p:form	CT:Oq8
p:forma	FiCF?B
p:formula	=@6SGh
p:formulario	<IU=UU
p:formule	-cX30X
p:fort	aE7]>N
p:fortnight	aHaIW1
p:forward	K]EJ]<
p:found	BEaJ=K
p:four	W<ZBGK
p:fr	SN6RcE
p:frai	c1TQ2I
p:frattempo	BC@_AO
p:frau	@LT=M[
p:free	?K0ABu
p:freeze	P:?F;d
p:freezer	BJDM=e
p:frei	IY@MH]
p:freitag	8J?IW[
p:fri	=@.@bL
p:fridge	0EPGaI
p:friend	S;RD(X
p:from	@JVHLY
p:frozen	]NJJ=J
p:ft	a@UHN:
p:fue	VJ]VD?
p:fuel	OZ<LDX
p:full	O6fOO=
p:fully	2JD?Zo
p:fumi	;=aDg7
p:fund	cSAE=G
p:funeral	cMLIA?
p:fuori	<FHI9f
p:furniture	BFDMHg
p:further	2DLSYZ
p:fx	DI9NAn
p:fz	?H[KHO
p:fähre	>L>I=j
p:fällig	N65<UU
p:fälligkeit	M;8b9O
p:fälligkeiten	dhBL@(
p:fällt	HL@MFe
p:février	Va?G^7
p:fête	A?U?VL
p:fünf	?G_E:S
p:fürs	2DYAU_
p:g	JUR@(V
p:g'day	>JCKYZ
p:gaan	[26aNM
p:gaat	T[P[H=
p:galette	9;>GMe
p:ganz	<FUE[E
p:ganze	?CRX;X
p:gar	@I6]<a
p:garage	aMDK3Q
p:garanti	>X]HVA
p:garantie	?;q40J
p:garantía	>>XCDS
p:garanzia	7E*BSd
p:garde	EGSF=]
p:garden	CSC>aW
p:gas	,PRDaM
p:gasto	a?GD?O
p:gate	DP_=ZB
p:gb	CQ^7AO
p:ge	>FbE*_
p:geachte	T3M@FX
p:geb	=AQI9a
p:geben	AWPa6L
p:gebi	KN_N=E
p:geboren	:FRJ7c
p:gebühr	U3[R6V
p:gedaan	FM7J9n
p:gedacht	AI?H>j
p:geehrte	HROD7[
p:geel	EKAI5m
p:geen	D6C_MV
p:gegen	:H:AZa
p:geht	5_'[h9
p:gekauft	@DgIA:
p:gekocht	JHbKBA
p:gekregen	PbM>a9
p:gekündigt	4AdM/G
p:geld	19BWR[
p:geldt	^?PJ>R
p:geleverd	7>WIYZ
p:gelijke	PaAE;F
p:gemachtigd	;iGNI8
p:gemeente	?ATC,l
p:gemeentelijke	FKHNJb
p:gemeinde	6C7IcH
p:gender	GJJN?g
p:general	:BDFaJ
p:genitori	D;/FdE
p:gennaio	W_SFL;
p:gentile	:FZ8Gb
p:genügt	GFZD7X
p:geom	EFUK>V
p:geprüft	E8VE]?
p:geraghty	IMFNMd
p:gerlinde	7cJK:D
p:gerät	DLGKAb
p:gesamt	RS;>3T
p:geschlossen	@B=X_H
p:geschrieben	IHbC@E
p:gesine	aUJW-J
p:gesloten	@IYD:^
p:gesperrt	<<>J6o
p:gestorneerd	<<>KDn
p:get	/3KO#u
p:gets	bD1DSH
p:gett	5D^GJQ
p:geven	;ESWd5
p:geweest	BJYa>F
p:gewesen	6BaICa
p:gewohnt	;GF<Eb
p:gewoon	A[2_VC
p:gezahlt	J9BEMa
p:gezin	3?I?Xb
p:gh	?HXMBZ
p:gialla	AJ=a7W
p:gibt	-AZ1;k
p:gift	+9hU2K
p:gilt	-YNP^J
p:gimnasio	?UNHBS
p:ging	>J??:l
p:giorni	21W1SX
p:giorno	]:XW1E
p:giovedì	A?a@OT
p:giro	^EDLa<
p:giulia	?>FJ]I
p:give	X>NOCN
p:given	X7V9X=
p:giving	%]:ARf
p:già	_M49d;
p:glas	>GaM<H
p:glass	GL:GIb
p:gli	;;K6Eh
p:gm	KLIOHc
p:gmbh	=D2H:x
p:go	^M9TMK
p:godelieve	aF4D_?
p:goed	4L]?:a
p:goedgekeurd	EKhJ>=
p:goes	L_;NVD
p:goff	NIFM:a
p:going	);bZ*V
p:gold	<a+Z;a
p:gone	MV.W(d
p:good	DEd;GM
p:goodbye	;L9MBm
p:got	9AEOX]
p:gouden	GLFNAc
p:gov	=JBI:i
p:govern	>LGNJi
p:graag	aVNYC?
p:grab	?Ji?:?
p:grace	RKY[;:
p:gracia	V0b2NI
p:grado	EK?NFh
p:grand	@G6Y:d
p:grant	:?NE1j
p:grati	@X0CQd
p:gratuit	5>QjX6
p:gratuita	-C2bXM
p:grazie	d8<AaB
p:green	<<jC;D
p:groene	@F@K@f
p:gros	9AbK:W
p:ground	XF9HQN
p:group	Z@9LWK
p:grove	SH<N7d
p:grundschule	EK9IaQ
p:grupo	8B9I2v
p:grüezi	JMdLJ?
p:gsm	AKHMLd
p:gst	^T?G4V
p:guarante	;GcLV<
p:guarantee	@J^IYB
p:guest	4E6JiA
p:gunsten	V0/B;X
p:guten	4QJG:d
p:guthaben	"P:>]q
p:gutschein	,CZ5^@
p:gutter	@=:IXa
p:gv	LMmMK/
p:gwen	,@PIT[
p:gérard	LMbNL@
p:gîte	aHIMm/
p:gültig	F:iZ27
p:h	CBM3Qa
p:ha	FN73Mh
p:haar	4ATYNO
p:hab	XI^A;A
p:haben	SLCD#c
p:habitant	LNTN?Z
p:habitation	=EQTBT
p:hace	:O7L6g
p:hacer	3C2XYW
p:had	jIaT=/
p:haga	6AQLHa
p:haggi	<LDHKg
p:hai	<ZFc/E
p:halbjahr	:I]Oc7
p:halbzeit	FLFKaC
p:hale	_J>M<P
p:half	u94B9M
p:hall	K>RMd@
p:hallo	R4c7@N
p:halv	oVAK>*
p:hand	V@<RC]
p:handl	R;FMG^
p:hang	aGb>;?
p:hannah	KK:NGh
p:happen	iW35MK
p:happy	ZHad2;
p:hard	K>7[OU
p:harold	4EZNJh
p:hart	?NVMIV
p:has	RAR7E[
p:hasn't	]HbB36
p:hast	=^VDa6
p:hasta	O5Z-OQ
p:hat	2ZP.Ra
p:hatchback	AK]L=O
p:haus	S=8Ci;
p:hausrat	ZY7EGE
p:hausratversicherung	JNaL<Q
p:hausverwaltung	9Y<I;f
p:have	7SSAdM
p:haven	aISIa0
p:haven't	==k8a5
p:having	;ITK:a
p:hay	bDS9X7
p:hb	9ANFBa
p:he	QH5=_L
p:he's	ONZF[>
p:head	jQPFQ-
p:health	2@^E_G
p:hear	4?;cR[
p:heard	_GbDP2
p:heat	C?dWBG
p:heb	d@[Ga&
p:hebben	QL@QYN
p:hebt	Q5PBUQ
p:hedge	MHVM?T
p:heeft	=g86UP
p:heer	*:LB/s
p:heizung	TF=KCa
p:heizöl	T<DMIT
p:hello	8Nn?e3
p:help	->Y?Jh
p:hem	LFV?OT
p:hemo	4OGM0f
p:her	bELL<K
p:here	B<FJR]
p:here's	;VR@bF
p:hereby	TMCMc=
p:herinner	VD;L@a
p:heron	DLSNDa
p:herr	FCd=RH
p:herrn	:GUH-f
p:het	NY9[NM
p:heuer	>G_BFN
p:heur	H9ED9g
p:heute	Za8A<H
p:hey	W@S<NI
p:hh	MNcOO?
p:hi	A;WCcN
p:hier	5@Ya/F
p:hierbij	ZAaB<@
p:hiermit	LDZB=N
p:high	P]:IZC
p:hij	3ZaYU2
p:hill	CKFJDg
p:him	XI6D1b
p:hire	s7NHM9
p:his	_D0<2a
p:hiver	EJJJ8c
p:hiya	EFbI8P
p:hm	;IWMAT
p:ho	^NR=0T
p:hoa	iJGLT4
p:hoeft	,]ZQ#U
p:hoekstra	<AaE;R
p:hof	?G:JBk
p:hogar	T0:BAs
p:hoi	W4a9%T
p:hoja	DH<L<q
p:hola	45]7OY
p:hold	b4C7JR
p:holder	8C]B3Q
p:holiday	M;E@ZT
p:home	N=</dV
p:honda	HM7NMk
p:hope	8;fE8O
p:hora	5G^CUJ
p:horario	GJQM?]
p:host	8a^IE>
p:hot	PF6E1^
p:hotel	)8-Cv6
p:houden	,i_9FH
p:hour	5UP@Qc
p:hous	O[,HEW
p:house	aLF?TF
p:household	M;4HVb
p:how	=Y^DRG
p:hr	/F5I:{
p:hrs	DXQJ>T
p:hst	7[NNJW
p:ht	8VBL]H
p:hugo	5<;ZVa
p:husband's	=KIOIg
p:hut	[<5;_B
p:huur	@G<:En
p:huurcontract	>EEJ;j
p:huurder	>EEBdP
p:huurt	:@mDS7
p:huésp	@JGNEi
p:hx	AL[Li5
p:hábil	D>=DWa
p:höhe	OU2>^L
p:i'd	eF7YE?
p:i'll	_EM[/C
p:i've	_E]H_*
p:iban	c45GZD
p:ibarlucea	U;JFAX
p:ice	VK?I7[
p:ich	[NaMQ7
p:ici	AE:G?k
p:id	-8a<ZJ
p:idea	<L<lS1
p:ideal	<FEEFj
p:if	a6+jEL
p:ignore	;UFN?^
p:igual	OV4S2[
p:ihn	Za5@(a
p:ihnen	W3hP/@
p:ihr	8YKXWI
p:ihrem	8Zc?OG
p:ihren	>Fc6WN
p:iii	<HYKA]
p:ik	a;59g1
p:im	?L_UU@
p:immer	PT6>[J
p:imola	MLcMK>
p:impaga	hI[:97
p:impayé	jAaJG4
p:impayée	YI9<AX
p:important	7E@NHo
p:importe	:^O@ZW
p:importo	_9B9BO
p:impuesto	DXCE9^
p:impôt	U8VKBU
p:in	QL?IWT
p:inc	>K4J@u
p:incasso	_^BOE8
p:incl	Xa5A>N
p:inclu	UF=EDb
p:includ	ZZ[BR8
p:incluido	;XUXBJ
p:income	5A5CDn
p:index	1<aFQI
p:indicando	4A]DUK
p:inform	eMYOB7
p:información	CJ@a=^
p:information	4?^A.T
p:ingang	IHcIGA
p:ingangsdatum	B>pE>2
p:ingreso	CADJDe
p:ingrid	GK[K]?
p:inh	?A>J^T
p:inicio	T4c:7=
p:initial	YGiLG7
p:inizio	0GUHWL
p:inkl	]e,M&C
p:ins	7U][L@
p:inscripción	QA]B[3
p:inscription	;KKNJg
p:insieme	8JZ<cA
p:inspect	=>WFKQ
p:inspection	<YPHJR
p:install	1<eG;M
p:installment	f<WH;C
p:instalment	jeIK2(
p:instead	1B_JTL
p:institution	*CcA@g
p:instruct	EJ9HHj
p:instruction	;QBH4g
p:instrument	<KBM_J
p:insur	3AaG@T
p:insurance	I8e??J
p:insurer	_D?DaO
p:int	O56G?a
p:interac	aEJN]:
p:interessi	=FJNCi
p:interest	M6FB?b
p:internet	99RJ=k
p:interruption	^NJL@K
p:into	X:DfR8
p:intérêt	/k8J[<
p:inv	P;=J3^
p:investment	;E7LHm
p:invierno	<H8F5m
p:invit	<M_LVF
p:invitiamo	]CoE40
p:invoice	i:;F4P
p:inès	V]OHA<
p:io	aJIA6Z
p:ip	BHHNLc
p:iqbal	HL;OJl
p:iron	aACM?P
p:is	aGP>EU
p:iscritto	8Aa:JJ
p:island	8G@LGm
p:isn't	NBHBg?
p:issu	_7RENE
p:issue	aHac*6
p:ist	aKTAP?
p:it	aDISS>
p:it'll	8KZDMO
p:it's	TUc3o#
p:item	T-OAVL
p:itemiz	5LJNAn
p:its	KMA=PZ
p:itself	T<1_BP
p:iva	>W1ORa
p:j	(7[D.d
p:j'ai	KHD;7f
p:ja	-aCO^<
p:jaar	-HIUFa
p:jaarafreken	IL=KFk
p:jacaranda	AE>DP]
p:jahr	KSOa3O
p:jahre	F5QESU
p:jahren	<QfC;F
p:jahresabrechnung	FL=J]R
p:jahresbeitrag	aK@S9H
p:jan	e>2G@J
p:januar	XX6B7U
p:januari	NVQ?(a
p:january	Jk(A#O
p:janvier	Zd=8*G
p:je	K_H?GR
p:jeden	>LA[YL
p:jens	R5YCSM
p:jess	DCMPOd
p:jetzt	LG8Ej;
p:jeudi	VE9AXU
p:jeweil	TaLJK?
p:jo	V]YG<?
p:job	2;8H5|
p:john	=L?MEo
p:join	*B=>Uh
p:joint	W?i3U2
p:jona	aC<ED^
p:jone	:H]NLU
p:jonte	_KDL^;
p:joseph	ALDOHc
p:jour	/GWGR^
p:journey	RE:MD^
p:jouw	@9:;=q
p:joven	IKTX[?
p:julie	MF7MMk
p:julián	>H:MDn
p:jullie	,HV9aL
p:june	EA=H9p
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	a5P8VA
p:juror	AM?NVV
p:jury	<J2E]a
p:jusqu'au	IVRX.R
p:just	7^ZUKK
p:jährlich	=_aQE:
p:k	WOQ;FP
p:ka	AJ6MDq
p:kaart	5OI5_M
p:kaartje	>F1[1a
p:kan	b-G&TQ
p:kann	dJRD>>
p:kantoor	DH8GW^
p:karim	EJ=J?j
p:karte	4Fj9R>
p:kassel	;?<FaZ
p:kassenwart	OC=GP]
p:kaufdatum	<DmC<5
p:kaution	]<=Kd<
p:kd	9=PF=_
p:keep	GaYTP?
p:keer	k]aBD"
p:kein	oLT8O,
p:keine	A8Na&Y
p:keinen	fX[A3:
p:kennel	8KMHCb
p:kenneth	JNHODa
p:kennzeichen	ZYCE6M
p:kenteken	W8^<*G
p:kept	WN^WE>
p:kerbrat	GTaH>O
p:kettle	;^FN@W
p:kevin	EHcIBF
p:keys	K]YF4S
p:kg	?7Z?QV
p:kia	E=?ES_
p:kids	FH1GWc
p:kiezen	i0Be97
p:kilo	NMcOLB
p:kind	?BPa*a
p:kinderen	KFAKAg
p:kindervreugd	<LLOMe
p:kit	8FRHdF
p:kitchen	=A^=+U
p:kl	6DZG:U
p:klaar	a32XFT
p:klant	XU3A]H
p:klantnummer	aI>KAU
p:klasse	KLCM6h
p:kleine	>GaIXG
p:klp	HMaMMB
p:km	LNQ;h8
p:knee	@NAOJe
p:knock	KLH@Xa
p:know	7IPQMZ
p:kom	VDFF4g
p:komen	4:[7@]
p:kommt	&QYDK]
p:komt	GZY9IJ
p:konto	LI[/PO
p:kontoauszug	BMENIe
p:kopie	W8EKJR
p:kort	:?iBZ0
p:kost	LX?ZAP
p:kosten	=7Y>QZ
p:kostet	Ya)iW(
p:koud	DJ=I6l
p:kowalchuk	PAaJCE
p:kowalczyk	CK^L=K
p:kr	|0T>'#
p:kraftfahrtversicherung	aCDKFF
p:krankenkasse	Gl4?7?
p:krankheit	FIVJ=W
p:krijg	QC0GX[
p:krijgt	")A8T}
p:kristof	FLJMKa
p:kropp	PJ^L>F
p:ks	?^XMEC
p:ksh	t;1@#H
p:kt	IMGOCe
p:kundennr	?BJONd
p:kundennummer	GA=I@g
p:kunstpa	DS=DEa
p:kunt	l>30FP
p:kurs	FHFLkD
p:kurz	4DgP6H
p:kw	6FVK;a
p:kwam	bEFF<P
p:kwartaal	0sGFX-
p:kx	QHeCZ7
p:können	LBaI?U
p:kündigen	bEVF6J
p:kündigung	(OD?Ta
p:l	;,VJ;k
p:l'abbonamento	GAF?2g
p:l'abonnement	LTN]I=
p:l'addebito	VS@DSI
p:l'année	b8<JON
p:l'avance	@GVETP
p:l'hiver	KN?MGd
p:l'importo	8HYF>_
p:l'ordre	]H@<RF
p:l'échéance	;If>LB
p:laat	:<,aRY
p:laatste	.7US^K
p:label	MI]AZ<
p:labor	8FBLEl
p:laboratoire	<;EMDj
p:laboratorio	PJ^K@E
p:labour	4IaLFV
p:lac	JI_La=
p:laid	fIZL:7
p:lambrecht	>B?M?p
p:lamp	=A4KYa
p:landkrei	VI8LGT
p:landlord	GDaTGH
p:lane	HD3CSh
p:lang	*U^?%W
p:lantern	8H=I5s
p:laptop	ICHJ?_
p:larch	>FPLFZ
p:las	DSD']R
p:lassen	9I9Y7k
p:last	KHU=PR
p:lastschrift	6gDR2K
p:late	WG1:SS
p:later	AO"XHj
p:latest	3A5EIv
p:laufzeit	,UfX12
p:laut	_<:Kh6
p:lave	HJ?MId
p:lavori	6F=EHk
p:lavoro	1E>EaS
p:law	?EAY[P
p:lawn	>F=F?k
p:ld	<J?OGj
p:learn	FK?J>j
p:lease	&3[TMW
p:least	=F:a[P
p:leave	8MIU_L
p:leclerc	SHdJG?
p:lectura	^D8L=O
p:lee	DNLNKa
p:leed	;K:KcL
p:leest	CAnF>1
p:left	9N~5?3
p:legal	8D]EXR
p:legale	JK=WH_
p:lei	[<?L5^
p:leider	Y<6CcC
p:leistung	DJcFCB
p:lemoine	NNDOLa
p:lemon	9MBa=U
p:lena	;EdI=A
p:lens	;A[Jl3
p:leo	QL?Df=
p:les	VK1>XU
p:lesen	CIcP4R
p:less	LK1B-n
p:lesson	bZ'JCE
p:let	fJXdK)
p:lets	?Na[C>
p:lett	7JSL:a
p:letter	aW0QPI
p:lettera	JJZ?WF
p:letting	=J6LCq
p:lettre	:BL;0k
p:lettura	EI7BfC
p:letture	@K8L7s
p:letzte	B:a8+V
p:letzten	4EP<R^
p:leur	9ETJZN
p:level	^@YG<E
p:levy	h51@0D
p:lezioni	h>DIR?
p:lf	DLDNMd
p:li	3G7@Ta
p:liability	YNbLI:
p:liable	mL@KC5
p:libero	<>^AZI
p:library	L?I;_L
p:libre	CK7S_N
p:libro	:a.AXP
p:licence	M3LSCZ
p:license	N?cJDB
p:lid	<MMaCN
p:lidmaatschap	LJ@[Ba
p:liebe	RLB2OU
p:lieber	a9b<O=
p:lieferschein	HMKNJa
p:lieferung	aH@H9T
p:liegt	23i71Q
p:lien	GHZL^?
p:lieu	9bV=YD
p:liever	)RPwB"
p:life	?7b?JP
p:lift	]OEM?R
p:light	0FWG:a
p:ligne	^@;<AX
p:ligt	7IRBaL
p:like	CaYNRA
p:limit	_?bD3J
p:lindenstraße	INHM;g
p:lindqvist	6?JJ4o
p:line	C4*7Yg
p:linea	GQEG7]
p:linge	FH=LGh
p:linie	Z?5A;_
p:link	K?J[XE
p:lis	DK>Nj8
p:lisa	aGHMSC
p:lisbon	IN>N@e
p:list	/<RRaN
p:lista	>GQAaM
p:listo	RZ8^5F
p:litr	aEBJ:R
p:little	S8S>>Z
p:littoral	GJEGAd
p:live	LHQ>]M
p:living	EKVM=a
p:livré	>G[L8i
p:llega	RVRYX4
p:lleno	HGBNh8
p:lleva	>[aNF@
p:lm	:IBNIp
p:ln	=J>M=i
p:loan	P/W?eA
p:local	0>.>.~
p:locale	IFDGEe
p:locataire	<:e[:;
p:location	U2RRBQ
p:lock	KVZ@UD
p:loculo	DDQF>_
p:lodge	8aWM>G
p:loft	IL=KKd
p:logement	OD<[<a
p:lohn	A>dGGD
p:loket	_HKJ=F
p:london	aM^M<=
p:long	:U]A_?
p:look	O9h;CE
p:loonstrook	VC=JB[
p:loopt	.Gaf,@
p:looptijd	<;de/;
p:los	FK,@mP
p:lost	PAWG8P
p:lot	e45F.R
p:lots	dH@M^8
p:love	I=bOQA
p:lovelace	;InKI8
p:lovely	2H_AVL
p:low	M<WG<R
p:lower	XG4HIT
p:lowie	@D>LAl
p:loyer	E[,T-a
p:lr	JNBNDg
p:ltd	+e6E:f
p:luc	:ESHaK
p:luca	B@cJ@J
p:luce	LLcMK@
p:lucia	:M=F=h
p:lucky	>LAM?i
p:luego	=?>JNf
p:lugo	MLcMK>
p:lui	?ATS=[
p:luis	BLOD<f
p:lun	FJ7K:f
p:lunch	BD3CaL
p:lund	A<KF6e
p:lundi	8GRAh<
p:lune	6@ODVa
p:luz	@D^JAO
p:là	cOMOS8
p:länger	HD:KAk
p:límite	B>[K<U
p:línea	(]P:aG
p:líquido	76DKHp
p:m	0aHOST
p:ma	G>J;%v
p:maand	QKOD+[
p:maandag	LH?MYQ
p:maar	d>T9TF
p:maat	:J@CRh
p:machen	>FNDN_
p:machine	FEb?UH
p:macht	a@39EO
p:machtig	_c?G5;
p:madame	=?N<Pb
p:made	YZC?XB
p:maes	^DaJ<@
p:maestro	=G@M=m
p:mag	K=TY/V
p:mahnung	>UKB8_
p:mail	-9WQWT
p:mailtje	A::EU^
p:main	V?W=TF
p:maintenance	sB:T69
p:maintenant	>FCKaK
p:mairie	CNJMJa
p:mais	aHN@=T
p:make	F=W4?b
p:maken	M8X>PQ
p:making	TL;KVR
p:mal	VDSI6V
p:male	@H8Y;n
p:malgré	KGILFa
p:man	XHTF.a
p:management	;J8L<s
p:manager	<N5L@o
p:manca	HC19k@
p:mancano	oJ:;;5
p:mandat	i4SWa-
p:mando	g9YE2@
p:mano	S:><_P
p:manque	Z4+8bG
p:mantenimiento	1QKABb
p:manutenzione	:U_F9K
p:many	0A5@hU
p:mar	UJ;LB[
p:march	j]EZ05
p:marché	CD8HSe
p:marcon	L3_D>S
p:mardi	I@H>Bd
p:margaret	P@bG5K
p:marisol	BFnD:A
p:mark	:DXI<b
p:marriage	XLFK?U
p:marsh	HL[K[@
p:marta	[>CAHY
p:martedì	FHFLCg
p:martin	5@REM_
p:masern	BJDMEi
p:match	UH<L8b
p:mate	?K;ISa
p:mateo	UIJG;Y
p:material	.<AJAw
p:maternity	4GWGRa
p:math	4CBJgI
p:matin	HHAI=f
p:matricola	5E_B6P
p:matrícula	F2T>"e
p:matter	RL9JaG
p:matur	/KSPaJ
p:maturity	1JYaES
p:may	J<QEWQ
p:mayor	?H8GYW
p:mdm	HISM?[
p:me	Z+BONQ
p:meal	L_@]==
p:mean	SL@Kb@
p:med	[J>MBV
p:medical	3>A8Up
p:mee	,:K=bW
p:meer	P:mO5D
p:meet	F<)>x4
p:mehr	>4YfBE
p:mei	KLXFd7
p:meisterbetrieb	HMCNHa
p:meld	JL]I?K
p:melden	EIT?5i
p:member	YP9;fI
p:membership	XTE^:N
p:membresía	F6KY>]
p:memorial	JNDODg
p:mend	CKEIn6
p:meno	;FAB[R
p:mensen	aLEJ@S
p:mensual	0^A9KZ
p:mensualidad	TXTLa;
p:mensualité	Wf=OD,
p:mention	TJ:G>_
p:menu	9a9F[M
p:menuiserie	JCAMHa
p:mer	<I?KCk
p:merci	JR=8aO
p:mes	OY2aBK
p:mese	5R[YCN
p:mesi	9I_R@N
p:messa	a?<MCV
p:message	<G+Iad
p:messe	=I=L=o
p:met	PQHWZ<
p:meter	SWA>NQ
p:method	L_W@V9
p:mettre	7F5BfP
p:meubl	QK_?O@
p:mevr	<EMLUW
p:mevrouw	EFE?Lc
p:mia	WK:LCZ
p:mick	ENCMFa
p:midi	EGHJ=e
p:midnight	KD.EcM
p:miete	)_CAZK
p:mieter	:@UBVP
p:mietprei	bENNN?
p:mietvertrag	O<LF=[
p:mietzeit	FH<N?j
p:mijn	6@Y;VP
p:mijnheer	DJGMKe
p:mil	[T7E@M
p:mile	<@PGXO
p:mileage	9a=EB]
p:mill	K?,H]W
p:millbrook	<EFJ>m
p:million	2FAICr
p:min	k7W:D?
p:mind	?NN_DQ
p:mindestlaufzeit	?HGh<4
p:mini	EC6K<m
p:minimum	^Mj=0>
p:minut	-C9[,~
p:minute	>JFL5q
p:mir	dEQ@L@
p:mis	<JAaYG
p:misma	<Qe<@E
p:mismo	1A?3,v
p:miss	>=)]:u
p:mit	9MPHDd
p:mitgli	DDEBHc
p:mitgliedschaft	AFO^9L
p:mittwoch	>Y>J;_
p:mix	LMTL@R
p:mm	<FOMIe
p:mme	%PVD_O
p:mn	HN:OMg
p:mo	1=FCSa
p:mobile	abRT8=
p:mode	al*N-5
p:modelo	^E@G8[
p:modem	=L>KQd
p:moet	WWX?Z;
p:moeten	TA6<Ka
p:mogen	8H<G9p
p:moin	/AC</{
p:mois	"Ub^RA
p:moitié	]I7F[E
p:mollet	>WFJF[
p:moment	]K_F<@
p:mon	F;'aLW
p:monate	AWgaD-
p:monaten	AHS<YN
p:monatlich	M0RL7a
p:monatslinsen	?^QLAM
p:monday	7A/SSg
p:money	m9>Q6G
p:monitor	=VWVBL
p:monsieur	>4a<@^
p:montant	QZ==PJ
p:monte	@WHNMX
p:month	P7Qa0V
p:month's	aG9J9^
p:monto	eY5?Q>
p:mooi	>FB[XK
p:moor	X^WH?<
p:mora	=F<@bQ
p:more	a5Yh/F
p:moroso	KK;G_L
p:mortgage	@JPJXW
p:morvan	EFALAe
p:moss	3FaI@I
p:most	TJ?UMR
p:mostra	AN@JEg
p:mot	E<jBG<
p:motivo	aB68@Z
p:motor	5>d:;a
p:moulin	hF3G3M
p:move	P@YS/P
p:movimiento	FLAILd
p:moving	&8J]?o
p:mq	dCKMLA
p:mr	*SPGdR
p:mrs	:[U@JU
p:ms	,JIATh
p:much	[aX=B;
p:muebl	TDC@7a
p:mulhearne	PBgD8E
p:mum	:KXMeA
p:mump	BJDMEi
p:municipal	ZSFA9S
p:museo	RJ:G<d
p:museum	]Gd;W/
p:music	@LcUL=
p:muss	NUK7SN
p:must	b:T6HG
p:mutual	4g>K=B
p:mutuelle	XV<HUN
p:muy	>@*>Hu
p:mw	[D)C;X
p:mwst	KSSD*Z
p:my	U;:ZPL
p:más	MMQ>d?
p:märz	<WQX:U
p:ménage	W?CLCW
p:même	;OOP_D
p:möbelhau	CNBKCa
p:möchten	4EpRE2
p:möglich	7Ab8FR
p:müssen	,O_aLC
p:n	La]A5I
p:n'a	Z:B9FU
p:n'avez	CWZ>@S
p:n'est	VL[EX=
p:n'ont	=XJNG[
p:n'y	CM<ERZ
p:na	-;S5aJ
p:naam	?;CJ>k
p:naar	OMH7f@
p:nach	_;AP<U
p:nachzahlung	p0=D=P
p:nacimiento	4<[JAV
p:nada	%c%VJX
p:nadia	?[?E<a
p:nadie	EHAKBb
p:name	8>^@Ba
p:namur	N<aHBG
p:nandakumar	bCEKHA
p:nata	JH;M4n
p:national	6HWH;a
p:nato	IK9M:m
p:natural	iE6Y98
p:nd	UQ6CaH
p:ne	CMQ_8T
p:nearly	R5uN.1
p:nee	^0WB[:
p:need	)OW>aY
p:needn't	4N?_4i
p:nehmen	;aD]>@
p:neighbour	FE1@Wb
p:nel	0TCi7P
p:nella	5Z6>_Q
p:net	>LU7;d
p:nether	DLNM;i
p:neto	8AKNKl
p:netto	3"d>,g
p:network	?GVI?S
p:neu	O8SI,m
p:neue	^7,4WX
p:neuen	I^ZU5D
p:neuer	Vc*OR;
p:neuter	IMMM8f
p:never	k=^<-1
p:new	PG4U=f
p:news	"NPD]Y
p:newsletter	2I>LGr
p:next	BY4ei<
p:ngozi	;NaMJI
p:ni	BM/J3p
p:nicht	U6JoK;
p:niente	HF>^LT
p:nieuw	FFU9I^
p:nieuwe	%GJ;Wc
p:night	K<J8UW
p:niks	>Z<a.W
p:nil	K;CB,l
p:ningún	@^RI>K
p:nino	FK[WT?
p:nivel	FN@OHg
p:no	4UZGQV
p:nobody	X[S[88
p:noch	X>S>QM
p:nodig	9A@>bT
p:nog	lKE'Q=
p:noi	CS<a5]
p:nombre	3DZ=8f
p:none	M?TGKQ
p:nooit	AJ>IXX
p:noon	?H5BSd
p:noor	NIXL>R
p:noord	UD9KFZ
p:noreen	VKhK><
p:norma	FWYM9U
p:normal	9TZ@8]
p:normally	GNINEa
p:norte	GLFMLa
p:northern	>L;M]Z
p:nos	d?8E,Z
p:nosotro	7>a3JU
p:nota	G4U7D]
p:notary	7K;HSm
p:note	LXO>bB
p:noth	"lAa;a
p:notic	?WGG5e
p:notice	LK:>Nd
p:notifica	@MaM8S
p:nous	*FaRLV
p:nouveau	37%9_e
p:nouvell	BF8SU_
p:nouvelle	>D8@Sc
p:nov	6B4E9u
p:november	g:c578
p:novembre	]FB60V
p:noviembre	m9EC9;
p:now	aJMLGE
p:nowak	GI>I_T
p:noé	FK@MZR
p:nr	I<QFSV
p:nu	?XIX"[
p:nuestra	P:I<I_
p:nuestro	cE8Y4G
p:nueva	5B5hW;
p:nuevo	G^7LJQ
p:nuit	CVCJ@a
p:nulla	4aJUHS
p:number	V:aE%M
p:numeri	PB:_6V
p:numero	,<Aa8g
p:nummer	,a.^)p
p:numéro	Vae[..
p:nun	T=L>XO
p:nuoto	@K;F>k
p:nuova	EDBDBf
p:nuovo	0SYIUG
p:nur	5HODP_
p:nursery	dMDI?I
p:nutzungsrecht	EMO<aU
p:nº	LAADDf
p:nächste	LRXa@9
p:né	PAXC;T
p:número	'YTBWT
p:o	Q)Jo1M
p:obermoser	S_QC[9
p:objet	H>PG<a
p:obra	9GX=g6
p:ochoa	FKaI@D
p:october	_YEG8H
p:oder	-@LeV>
p:odile	aH@LCS
p:off	K9/S=q
p:offen	[)H4IR
p:offence	HG8IWX
p:offener	E;:>2l
p:offer	1GR?Kk
p:offert	?S/A[Z
p:offerta	IK=[IZ
p:offerte	;EMASY
p:officer	FJ<LVa
p:official	@FVNG]
p:oficina	,:BXaM
p:og	RG<IO[
p:oggetto	SOU<4V
p:ogni	CFXO^=
p:oh	=IVL<^
p:ohne	:/TX=b
p:oil	L>IM@h
p:ok	_ZELU8
p:okafor	>AOGVU
p:okonjo	=L]LGK
p:okoro	@MZN=W
p:old	E3_<aH
p:oltre	:VZ<_H
p:oluwaseun	<ObMEH
p:om	T'NDH]
p:oma	=G:EW[
p:omaggio	?YBMHT
p:omdat	GMeKX;
p:omschrijv	9D9LIq
p:onbeperkt	DIICAc
p:once	P?-F=j
p:onder	KVVZ6H
p:onderhoud	?T<I>e
p:one	@CXNTQ
p:ones	.d=KEa
p:online	Y8"KYL
p:only	C7D<1p
p:ons	@Y_OJG
p:ont	>>cHa:
p:ontvangen	E/K0&n
p:ontvangt	/;EHYo
p:onze	a6Q;LK
p:ook	^Y5TWA
p:opa	=JAGN_
p:opdracht	>Q6W?f
p:open	P8F>RY
p:operative	;_INJK
p:operator	?HaADD
p:opnieuw	AAbJ*W
p:oppure	kEbLL,
p:optician	8HOM_M
p:option	VJ9XAa
p:opvang	aADM@O
p:opzegg	;<083x
p:opzeggen	4ZV6RK
p:opzegtermijn	GC6IEm
p:opération	GLKNJa
p:or	CD3PPg
p:ora	a?=?LY
p:orchard	TFPL>P
p:order	Ei";G]
p:ordinaria	5aMHX@
p:ore	7LS6Ad
p:oreste	AEKJ;e
p:original	M@?BO]
p:ornella	HMCN?f
p:ort	;@6EWe
p:ortega	?FEMFh
p:osei	VC6E>_
p:other	R=)AHe
p:otherwise	6@IB4j
p:otoño	HGBNh8
p:otra	9@aO[?
p:otro	0^G^CJ
p:ottobre	7?AKBo
p:ou	aP:aJH
p:ouder	S>N;s.
p:ouellet	HJFMDa
p:oui	9FQBZO
p:our	]QRC;L
p:ours	8JSJQZ
p:out	DgKFGR
p:outage	FNDNGd
p:outside	ZX]D4D
p:outstand	P4&>V[
p:ouverture	K=5HY[
p:oven	4F;@-z
p:over	O;CTXK
p:overdraft	ZDaK>F
p:overdue	c75E3O
p:overeenkomst	FGe>@I
p:overleaf	TK=c:?
p:overmaken	h2U<T5
p:overpaid	2X7EZa
p:owe	hKH=9E
p:owed	DC:E5n
p:owing	^26@PM
p:own	@CK;Aq
p:owner	g@AALN
p:oyelaran	CN=N@l
p:p	;dUKSD
p:pa	5?nF;7
p:paar	?H?DV^
p:pacht	]W;Y6A
p:paciente	A64G5v
p:pack	Z6WF/L
p:package	5bOOGW
p:padre	AKdF?G
p:paga	MZ45VO
p:pagada	n8ADa.
p:pagado	45R@kH
p:pagamento	a.OT&M
p:pagar	aV?;CG
p:pagare	eL%M6Q
p:pagata	XQ.6.Z
p:pagati	Wa5C[5
p:pagato	P7@<YR
p:page	UF(UZS
p:pago	aaP1F8
p:pagopa	Y6VK:B
p:pague	YC3AOS
p:paid	Q7P@B^
p:paie	QaBH8H
p:paiement	M[1BSM
p:paint	>MENEi
p:paket	0Y0QZa
p:pakket	KID<]X
p:pancak	AMAGCi
p:panda	DD=M<s
p:panel	7CkIA=
p:papadaki	CKEN?c
p:paper	T:2SYJ
p:papier	:A3H;t
p:par	=F^UFN
p:para	fDO<UB
p:parcel	LA7HI_
p:parcela	JCO78g
p:parent	V;%J]P
p:pari	;A[?:_
p:park	4UX<_P
p:parqu	PaIHG=
p:part	h@V?U6
p:parte	AJGa#a
p:parti	BGDNJd
p:partie	QW>F9Y
p:partir	%TF_HX
p:partner	aVPNL@
p:party	H<6>ZV
p:parvenir	=E?IaJ
p:pasa	,NMT]H
p:pasado	UH:Bg:
p:pasaremo	QDc<=E
p:paso	M;=B[X
p:pass	B(rI5>
p:passa	=Z=aFZ
p:passage	RL?CPZ
p:passe	39NS/l
p:passen	EHX>^G
p:passenger	=GNKh>
p:passport	M@f=@G
p:passt	aIKaM.
p:passé	WYD?KL
p:past	IBG;N_
p:pat	BD;KaK
p:patente	<5fG:@
p:path	4J?Km5
p:patient	O:*EZc
p:patient's	YC5L=U
p:patio	FKRL;a
p:patiënt	h>7I8H
p:patiëntenfactuur	HK=NEg
p:patrol	ADTJ?a
p:patron	<E<J:n
p:pauline	;KVU:[
p:pavilion	GNGJaD
p:paws	X<GNLQ
p:pax	CLJN<m
p:pay	UN@?C^
p:payable	O%8AW^
p:payant	1s=[9.
p:payee	"HBNK}
p:payer	U?#6WZ
p:payez	<[EG6_
p:paying	V7S>ZF
p:payment	idL<M-
p:paynow	4CWLYQ
p:paypal	F?>VYR
p:payroll	9LCM^c
p:payé	6:N?Gj
p:payée	=JcOLG
p:paz	?IaK7O
p:paziente	aI>M?S
p:peak	BGdL>E
p:pec	FCW@:Y
p:pedido	>D<HMc
p:pedimo	:>aB^B
p:pedrazzini	CHLLGb
p:peeter	EI@IEh
p:pena	8X5gW6
p:penalty	M@0BMa
p:pendiente	gF1>*J
p:penhallow	>BYKIT
p:pension	3<.DE~
p:pensione	:9BFGn
p:people	a@;DZE
p:per	YPI?GT
p:perché	_XZ3J0
p:perdu	ca;>O;
p:period	<CaFNZ
p:periode	RS-U4S
p:periodo	DUdJJE
p:permanencia	@UVIGO
p:permesso	9CeHa9
p:permi	5Ba@4O
p:permission	FMaMEE
p:permit	U8b;QB
p:pero	]C7aU4
p:perrot	LMCNEc
p:person	C@K<)o
p:personal	CaBDYJ
p:personen	8W[C7R
p:personn	V:UKDL
p:período	YU;:ZP
p:pesa	9IZL;[
p:peso	ZA:GCR
p:pet	Z5D?F_
p:peter	@MHN<l
p:petit	QBa:IE
p:peux	_MAH_9
p:phon	II=LR_
p:photo	%Z78aW
p:photograph	=KEFZY
p:pianist	bNIO>B
p:piano	cOHH"V
p:piave	DI@E]P
p:pick	I?69YU
p:pin	GP<AR]
p:pina	JZ[GU:
p:pintura	TF9>;e
p:pirouet	SM@OF^
p:piso	d7;GQH
p:pitch	IaQY>H
p:più	*6KaPS
p:pl	CNKOMb
p:plaat	>_8@5d
p:plac	NGPC:b
p:place	MUE=dD
p:plan	Gb^MJ;
p:plann	aH>J=^
p:plant	aCQC<N
p:plaque	=HMMCh
p:plate	EEpHN2
p:platz	E>]^I<
p:play	6@jFHD
p:plaza	4@XL_E
p:pleas	;DUKXU
p:please	BaG<mB
p:pleasure	CK9MHf
p:pledg	a==I9N
p:pln	[I>LBT
p:plot	VBG>MR
p:plumb	CNNOOa
p:plus	?aCVCV
p:pm	2U>=gN
p:pneu	EI4LBm
p:po	dGVLAA
p:pohl	@FCKGc
p:poi	MQc8TA
p:point	K<W5CT
p:poli	>JZQ9J
p:police	BFa>8J
p:policy	OQbK@A
p:policyholder	LZ7JHd
p:polizia	JLEH>e
p:polizza	[T>f+I
p:poll	:NEFZM
p:ponant	KKBNGc
p:pont	^L?K;a
p:pool	BF>I.r
p:pop	GB6]1_
p:por	YQIMa>
p:porque	Y[EES@
p:port	Q_PD9I
p:portal	]??=>Z
p:porte	M70IVa
p:portion	WD>I1V
p:porto	PMVL<X
p:portrait	]J@LSE
p:pos	7BhB+J
p:pose	_;5D:a
p:position	AL8[@f
p:possible	2[PB0_
p:post	9:a=cK
p:posta	KY?YBK
p:postale	WW;L@U
p:poste	NW?CWM
p:postfach	GLDNMd
p:postma	:HbJBD
p:posto	IRa?OD
p:potrà	EH6CcG
p:pottery	GKPLc>
p:pound	nE<II-
p:pounder	DM?NEc
p:pour	]L9TVJ
p:pourrez	B<;ERf
p:poursuivre	@K;e7O
p:pp	<E8VYV
p:pr	aK5IWG
p:practis	LN^NZ<
p:prairie	;GbFDE
p:pratica	<BWE]F
p:pre	>J3J3w
p:preavviso	?EWDHZ
p:precio	;DMQ]Q
p:pregunta	?EFB8h
p:prei	=U[U4Q
p:preise	ACGLKf
p:premi	BCHKCd
p:premier	A<RFV[
p:premio	KZH;4Z
p:premis	CKkIC7
p:premium	dGYL<<
p:première	KaVF;M
p:preneur	?FaMBO
p:prepaid	6>fI8J
p:prepar	UHJa4E
p:pres	QK>LYN
p:prescription	8G]F1i
p:present	DQ@PBe
p:presenta	=CVJRU
p:presentar	KGEMj7
p:presente	a?_;&G
p:president	=G>L;o
p:prestazione	8?DM>s
p:presupuesto	3BFASl
p:preventivo	c23?JO
p:previou	6AFLHp
p:prezzo	/QSe(T
p:pric	WH5KA_
p:price	L+<X1h
p:prij	6XUO1]
p:prima	FLZaLB
p:primary	7LALTi
p:primavera	9H[a<J
p:prime	8WXKRR
p:primer	aWTR;0
p:primera	YGHaZ5
p:primo	B@_>4P
p:principal	/AZHYX
p:print	EBA>]T
p:pris	N]aBL<
p:prise	FDa<^D
p:private	aMJC;V
p:prix	HOHM2a
p:priya	Q7IE?_
p:prize	NC;J:a
p:pro	B_K]<O
p:process	0I]KFR
p:prochain	;EHHJc
p:prochaine	:JQW_>
p:product	;;U@2_
p:proef	8;r=C5
p:program	5F@C7r
p:programme	BICL>m
p:promise	]ZcLD0
p:pronto	bAQX?<
p:proof	1HC=bM
p:property	jDVFK9
p:propietario	9FBMSf
p:proprietor	;NcKKF
p:prorroga	ASdFB@
p:prosegue	HRY^7O
p:prospetto	[<>K?K
p:prossima	<TdD=B
p:prossimo	;UI]UC
p:protection	M8b@=E
p:protokoll	IJZL>V
p:prova	KRSaZ1
p:provider	8^hG@7
p:provision	lD5G8O
p:provisional	_CPJe0
p:prueba	<ORXPJ
p:prämie	R@CS=Z
p:préavi	@^QCaD
p:préférez	=I?gK7
p:prélevé	*l7C6G
p:prélevée	6W8LTa
p:prélèvement	Iy)TO%
p:présent	35_CXP
p:présente	P@UB8W
p:préstamo	[Q;Ge2
p:prévu	-H?cQa
p:prêt	>ZTJ>U
p:prórroga	<I2K7h
p:próxima	:SIZ[A
p:próximo	69aM1J
p:public	2EABa]
p:puede	I-5Y"r
p:puerta	9D7?gF
p:puerto	^DRU4O
p:pugh	;GFOLm
p:pump	3DK^WL
p:pune	>NcKJL
p:puoi	Ua=Z=?
p:pupil	^L>M=L
p:purchas	MJfH7D
p:purchase	J>LD@^
p:pure	CC5B[X
p:purpose	:HHK=b
p:pvt	JL6OGl
p:px	DJGMJa
p:période	A_6YFR
p:póliza	O7FK3j
p:q	YE=JAQ
p:qr	Q=RUDQ
p:quand	9CX>XO
p:quando	EEQ@5a
p:quartal	NU?I=X
p:quarter	dWHO*A
p:quarterly	]7cG9@
p:quartier	JMHMBd
p:quatre	]=O>WB
p:quay	>HWH;Z
p:quayside	QLCNFa
p:que	7Za?FS
p:queda	d]"POE
p:quedan	[4XBc9
p:quel	AH=ZWO
p:quello	1BbMd.
p:querido	<F4F:r
p:questa	FV7LJY
p:question	3@ABYY
p:questo	>X>EOY
p:qui	2[WOZG
p:quick	Xa_J8<
p:quien	QE5UZJ
p:quindi	>;Ld?T
p:quite	:K=KIi
p:quittance	CKINKc
p:quot	;K<=[n
p:quota	G=d5+a
p:quotation	>H9NLn
p:quote	]K42UH
p:qué	?IV^EC
p:qx	XL]Ma9
p:r	nREA=@
p:ra	;C;JVa
p:rabi	59NCj@
p:raccomandata	>EG?Qa
p:rack	LKELBb
p:rahul	CLINId
p:rail	<LCC>d
p:railcard	<IaK8C
p:rais	aMLMEC
p:raison	;BAH7n
p:ramiro	KKCNKa
p:rappel	K.X6YM
p:rata	iF;;>C
p:rate	S9LP9Z
p:rather	T[OUY0
p:rating	IKaNKD
p:raus	CJME<a
p:rawcliffe	QFaG>O
p:ray	7DEDWa
p:raymond	@HVNaI
p:rd	^FDH=Q
p:re	aBaT4?
p:reach	]HI?MJ
p:read	:R.TNc
p:reader	1C;aSd
p:ready	[a9<g%
p:real	I:;I^W
p:reason	HE7DTb
p:rebate	UD<J[J
p:rec'd	YK[H<G
p:recall	1K4Eda
p:recargo	]>CICM
p:recedere	ALEa=_
p:receipt	7>:FQl
p:receiv	D9TA:d
p:receive	EFXE<W
p:recepción	7?7@'w
p:reception	XI5BYN
p:rechnung	aF"O%R
p:rechnungsbetrag	gYDHC5
p:rechnungsdatum	VX1B9K
p:rechnungszeitraum	R>?HAV
p:recht	?G[@JX
p:recibido	[S@Y@K
p:recibimo	=EgKBF
p:recibo	MBX=CX
p:reckon	N@INI[
p:recliner	FJGMHa
p:recommandé	IKQIAa
p:recommandée	DGUA@Y
p:reconduction	;D/n5U
p:reconduit	NNLi@:
p:record	7PO>Ic
p:recordamo	b9>WW<
p:recouvrement	FA=FFi
p:recovery	=G6K^]
p:recycl	^OaOI9
p:red	WG_A3H
p:reden	9;<K=r
p:redevance	<X]S_9
p:reed	hHEJ?B
p:ref	=CBJ6u
p:reference	J@TG:a
p:refund	571AZm
p:refundable	hLBK<J
p:refus	eJHL@B
p:refuse	e=JJa9
p:reg	5EaG2R
p:regard	fF:H<D
p:register	=7J:^Z
p:registration	Y6f:/C
p:registrato	?H[GAL
p:registro	@=OC;i
p:registry	KMIN@a
p:regret	VGCE<W
p:regular	a_<JV2
p:rehearsal	7I7F>r
p:reken	00T4Qg
p:rekenen	H]KN^<
p:releas	6JZJ;Z
p:relevé	1V5GT^
p:relief	9NHONi
p:remain	[8P;a@
p:remboursement	A>:7[e
p:remboursé	=?KNJh
p:remedio	:7?F3x
p:remember	H]JEb;
p:remettre	A?JN>i
p:remi	DHCLBg
p:remind	bF@I[@
p:reminder	[ClF06
p:remittance	:IEOLj
p:removal	@H@NJe
p:remplacement	SH;B<f
p:rendu	EFRH9d
p:renew	PDGq4G
p:renewal	]MCa7M
p:renouvelle	<=VaMF
p:renouvellement	=E,bT]
p:renouvelé	TJURU>
p:renovación	&Z=sM,
p:renovado	cIB:a7
p:rent	yAEAA4
p:rental	HSd?Q=
p:rente	E*QCQ_
p:renter	DIeLC?
p:renueva	;YXj4)
p:reopen	ANLNk8
p:repa	O:+DWW
p:repaid	]@EMGH
p:repair	^@8>RM
p:repart	=CSUSM
p:repayment	p6=G96
p:replac	?GeHa:
p:replacement	?H@I;k
p:reply	DA8>,p
p:report	=COCiC
p:reprise	ZJ8_Y6
p:republic	;JDMCk
p:request	R<"QNj
p:requir	GI6JBi
p:reserv	iG6Hb-
p:resident	)=e@,T
p:residential	GIHJ;h
p:resignation	@M/KEr
p:responsibility	aNLMID
p:rest	a0G7ZB
p:resta	sF6M<C
p:restano	gYJ><?
p:restbetrag	b[C=B:
p:reste	^8b1N?
p:restent	aJ<?9a
p:result	YE?EVI
p:retail	eMQLE@
p:retainer	[JL]<C
p:retard	CKJNJb
p:retention	aJANCF
p:retir	=G@JaS
p:retiro	aIAE?a
p:retour	8?8@Y_
p:retraite	?;9J?q
p:retta	h5:H]7
p:return	ZQ>1OQ
p:revenu	@KFNEh
p:revenue	aK@GBN
p:review	P;TJE[
p:revisado	=IJJ=e
p:revisión	j9>G=L
p:reye	;J8EXa
p:reçu	cUKS-C
p:ribera	:B;KaI
p:riceve	?X@J<a
p:ricevimento	WHaJ7?
p:ricevuta	FK9]F_
p:ricevuto	[=BA>[
p:richiesta	QBaIWB
p:ricotta	Mf=L@6
p:rien	1]NIOR
p:riesgo	X[;Ib4
p:rifacimento	CB?GYU
p:rifatto	CFa=LI
p:right	K?XGCW
p:rilasciato	5ChD9F
p:rimborso	J<VG2^
p:ring	IDS^@M
p:rinnova	2_ZQL=
p:rinnovo	%QDdD_
p:rise	I<^B[@
p:risulta	f9%;@O
p:river	@L7H<j
p:rivière	KMMOEa
p:rm	_?)H<V
p:road	;SFAT]
p:rod	CMcL?E
p:rodrigo	IC@NIc
p:rogamo	?CXEOP
p:roll	)<2o*a
p:roma	1D8AbX
p:rond	:?YX7R
p:roof	h:?G=P
p:room	JFV:f8
p:rosa	WB:K=c
p:rosalind	HMaI?I
p:rose	;LEL]^
p:rota	8EIIVb
p:round	aYKE>B
p:route	?F2HUi
p:rowan	?KiLG:
p:roy	<GGIOc
p:rozeboom	R<[;/N
p:rs	m3KQ8>
p:rt	9IhC9E
p:ruben	AAaD?K
p:rue	L>I@Fc
p:rueda	5CIKHm
p:rule	jDUWM(
p:run	XaI@EL
p:runs	ScL5V8
p:rural	DJCNBj
p:russo	DEVH9U
p:règlement	R^K;R?
p:réception	<@]];K
p:régler	k4C@BI
p:réglé	F6WAB[
p:réglée	RB6C=a
p:régularisation	EJAHGc
p:réponse	BJ7[ZT
p:réseau	GDcK;P
p:résidence	O[GFW>
p:résiliation	>>I@0j
p:résultat	>@RJAa
p:rôle	?J=FaP
p:röteln	BJDMEi
p:rückstand	pIBFC0
p:s	WGO7@Z
p:s'élève	T]HG@H
p:sa	6:%I-~
p:sabato	UHQB]>
p:sache	?D^?EL
p:safety	8EXHYI
p:sagen	GK9J^J
p:said	mST@%7
p:saint	Y@4BLN
p:sainte	UG@J:_
p:saison	7A-dVF
p:sala	a8a3]5
p:salari	Ii=C]0
p:salary	8^2HBa
p:saldare	PUlEX-
p:saldo	]CZE>B
p:sale	?;'XUg
p:salida	YI6<WK
p:salle	UB4R[R
p:salt	<<6Io1
p:saludo	KMCMId
p:salut	aafF<,
p:salvo	EQ^?<I
p:same	@RCDgI
p:samen	j59C<G
p:samt	ZH@G<Y
p:san	EBI<O_
p:sander	UC9MF_
p:sandra	7G:@bN
p:sanitaria	>H;8iU
p:sans	MD5_VL
p:santé	<^BV>R
p:sanz	B[:MFW
p:sanzione	b@3Fe9
p:sarà	WYY@FA
p:sat	E8L?O]
p:saturday	D@9BUj
p:sauf	V8]6)V
p:save	LD/E1n
p:saver	9KRKDg
p:saving	(C3F:~
p:say	(=RjAR
p:says	[;*?E]
p:sc	RCCJ6b
p:scad	^=CONI
p:scade	'TUd]7
p:scadenza	P%Da;X
p:scaduta	<;/A9x
p:scaduto	dKE=>E
p:scaffold	;MGN?i
p:scala	CE5F0v
p:scan	QI<BKV
p:schade	:@LX;V
p:schedul	;F;FYa
p:schedule	WRWH>F
p:scheme	hG7J2F
p:schicken	V9<]6Q
p:schildersbedrijf	6EKMJl
p:scholarship	/ARKj>
p:schon	.@W7Z[
p:school	R8=?T[
p:schreiben	3T8CUa
p:schriftlich	BF6^5a
p:schrijven	4lTG5<
p:schuldenaar	FLJMKa
p:schuldig	aC?H;J
p:schule	8>a>bA
p:scolaire	TE6?6b
p:scorso	=BB?Kb
p:scout	]LBJ^:
p:screen	:GCJ<h
p:se	BYCcAK
p:sea	?LDIaH
p:season	NQ_["I
p:seat	O<k8Y7
p:sech	a@A9PP
p:second	RIF<aC
p:seconda	[>C>UJ
p:secondo	AK=]9W
p:secretaría	:KdK?E
p:section	WI*I5j
p:security	@a[D8T
p:sede	BI:L_H
p:see	P@:>Q[
p:segreteria	V<5=ZQ
p:seguimo	8IANR[
p:seguir	6XYNT=
p:segundo	g;UJJ9
p:según	QX>Ea?
p:sehr	JLT6PT
p:sei	+PW6ZO
p:sein	R8GNaC
p:seis	AFWA8b
p:seit	;9l6"Q
p:seizoen	BW3X_D
p:sekretariat	JK=NCi
p:selbst	S9Y/-j
p:select	?J@M>l
p:self	]C@J>O
p:sell	<GK?3d
p:semain	9FIBgD
p:semana	=@7Bo?
p:semester	Q<XVUE
p:semestrale	cJMIFF
p:semestre	G]W^Z,
p:sempre	MENaY<
p:send	>cHaKI
p:senior	VCMF?S
p:sensi	L@dB7?
p:sent	VRV:QD
p:separate	:NFNGj
p:serena	CX=D@a
p:serenazgo	PaIHG=
p:serial	:?aJAR
p:serie	>A9IBr
p:seront	=T]EVG
p:serv	cB2ECT
p:serve	3>TSa@
p:server	;DAJEl
p:servic	<FRHVU
p:service	6LSBJa
p:servicio	4R:D0u
p:servizi	GN<JaN
p:servizio	PCiX?:
p:servono	<F];WK
p:ses	<JD>Ch
p:session	]BY@1J
p:set	_X"5FW
p:settimana	;S6CPa
p:settimane	AERE5a
p:settl	B=VECe
p:settlement	WG=FBR
p:setzen	mHKIK1
p:seul	W=a/FQ
p:seven	1ITKTV
p:severn	ENJONb
p:sevilla	[I]A>>
p:sewer	gK@LL:
p:sex	AHOL9c
p:sezione	]FA]5?
p:señora	:BMJaO
p:shall	=Eq:E@
p:shar	O?>:P]
p:share	[3E<DT
p:sharma	EMKNKa
p:she	4G7EbR
p:shed	1YaBBT
p:sheet	RF@E0h
p:shift	<K<NFl
p:ship	gC<L@>
p:shirt	TH:Ug5
p:shop	FL^=@Y
p:short	_D-ATK
p:should	R;F3p9
p:show	C@"<C~
p:shown	KE1D?d
p:shri	9DDLIk
p:shut	1H9Haa
p:sia	aEOF<B
p:siamo	+U_R,a
p:sicher	aD4OSL
p:sicurezza	JL<LFh
p:side	5YLII^
p:sido	OJC@^L
p:sie	@?AUEi
p:siempre	[5S@;T
p:sig	&6IPXa
p:sign	AYUTb7
p:signature	d<-9?X
p:signor	*>ZBWd
p:signora	O?^B2a
p:signore	@JFMFd
p:sigu	/CUa^1
p:sigue	hTEJ8H
p:siguient	>B>GTa
p:siguiente	MNF?8b
p:silver	R?4GaW
p:sim	.WaX3N
p:simply	<PEKCd
p:since	h5gP;2
p:sind	LMF>H]
p:singapore	eD9K^:
p:single	N]?KaF
p:sinistre	S@<GHT
p:sink	gB1H6M
p:sinon	?BFaPN
p:sint	Y;6C8U
p:siobhan	2H5NEw
p:sir	?UMFTY
p:sister	G@5H8s
p:sit	>aEa>O
p:site	3UdYBH
p:sitt	TGX]0D
p:situación	AFJO?i
p:situation	3D?H=t
p:situazione	>BCLDj
p:six	PKJKbI
p:size	IGU@aA
p:sk	9DaJ6C
p:skiing	FMEL?d
p:skip	EaNQTA
p:skonto	dFCKFA
p:sleep	6G[J=T
p:sleutel	]HYJ:D
p:slip	a:RE5P
p:slipp	_GUJ>E
p:small	LCO@OW
p:smart	5cMT>L
p:smith	BNEOIg
p:smt	;K4MAt
p:snow	WH8K;W
p:so	IY9YLU
p:socia	8>/;ac
p:social	Q53KA_
p:sociale	^85ATL
p:society	aCCJ_<
p:socio	?41BIy
p:sofa	9a=IMe
p:software	>JELBj
p:soin	3<HCdS
p:soit	_[O=@E
p:sol	=L=EbL
p:sola	6^DaKF
p:solange	>KWQXH
p:sold	/?VDZT
p:solde	BHV8HY
p:solicitud	=@8?Z[
p:sollecito	93@LGl
p:soluzione	CDBBdL
p:solène	9@OJ<e
p:somebody	:LAISX
p:someth	+G;=e_
p:somm	XG[@>O
p:somma	cI=@<N
p:somme	^U66:N
p:sommer	@CLCaL
p:son	_MF9RI
p:sono	da5DKH
p:sons	5H9K]e
p:sonst	9@1=aP
p:sont	[@L:.g
p:soon	=ZXNQM
p:sooner	7KMcOE
p:sorry	JR,<Dl
p:sort	NB7ETa
p:sosta	EDLG?_
p:sotto	TA;C=a
p:souhaitez	7IYJ/d
p:soup	<JHI@k
p:source	37;KCv
p:sous	U?BEOX
p:souscrit	WEU68T
p:soy	N>ZB<V
p:spa	?D]LDP
p:space	U[]NE:
p:special	O5<FVa
p:speed	7C?LZa
p:speeltuinver	<LLOMe
p:spend	.>/>gX
p:spent	EKcKTB
p:spesa	4G?DgH
p:spese	EZ<DAV
p:spett	aD>LFM
p:spielzeit	IFCa]:
p:split	o/<J<;
p:spot	@C<Km6
p:spread	ee5?]*
p:spring	_M7PVK
p:später	;]>I:Y
p:spätesten	g,RJOA
p:squad	fN<MH@
p:square	@K9ISc
p:sr	G9,<Iv
p:sra	B6,P5}
p:srd	[8FERI
p:ssa	/;cB;Y
p:st	Za5BMJ
p:staan	YD5@RW
p:staat	h0[.E>
p:staff	3cXI?F
p:stage	SF?J@Z
p:stagione	WEIJ:_
p:stair	5IZJLV
p:stall	dLILF;
p:stamp	NICD3i
p:stand	c3;<_A
p:standard	6P^9/[
p:start	@IHP9f
p:stat	JMgMM;
p:stata	aLO>SB
p:state	NGMD@a
p:statement	^@"B=i
p:station	/EAGW]
p:stationnement	M:R8FY
p:stato	LQ?>WU
p:statt	I^*AVX
p:statu	T2Z>0S
p:steht	B?5[gP
p:steigt	NO=Z>Y
p:stellen	aEQ8>N
p:stellplatz	4FcG@Q
p:stesse	AC<]NS
p:steuer	^cDG?0
p:steueramt	AHDMHh
p:still	uHK:M-
p:stilzwijgend	DDQ[<M
p:stopp	dFTZ3F
p:stoppen	;DTg0D
p:stopt	4ROTFY
p:stor	K_TMD@
p:storage	[aHA2K
p:store	RG]G5K
p:storm	JF@H>^
p:storno	<=cMKO
p:stornorechnung	=NNOOd
p:str	JK>IX_
p:straat	Ra:J*g
p:strada	SE@HF[
p:straight	2FDX=n
p:strand	DLcOE?
p:strata	f:EKA@
p:street	OBP>G[
p:streichen	UaED/S
p:strom	[DZ;V;
p:stroom	CT>DW[
p:student	gA=BPQ
p:studio	BNT4;a
p:stuk	A=<KaX
p:su	>O@VfJ
p:sua	PCP2OT
p:sub	URaH?=
p:sube	FLDiT7
p:subject	aGBG+k
p:submitt	XK;LUE
p:subs	XJcEU:
p:subscriber	XWaB>9
p:subscription	la8o"-
p:subsidy	GNANEc
p:successful	6L@MU_
p:suit	><8EWh
p:suite	eQF>PF
p:suivant	9=]DAY
p:sul	9U9@Q]
p:sulla	7=:TSa
p:sum	T4E@ET
p:suma	iRIFF5
p:summary	:HCMEn
p:summe	]Q9@9M
p:summer	d<_LO8
p:summon	VM@JTL
p:sun	?F7G[c
p:sunday	QA-CL^
p:suo	?NZ<>c
p:super	<GCNMi
p:supper	JKFJ<a
p:supply	aCKG=Q
p:support	VXUH>D
p:sur	JUF3;b
p:surcharge	P^=MIE
p:sure	II?LXT
p:surf	=E8KBm
p:surgery	WH1G<i
p:survey	=H8>Mc
p:surveyor	QK<L@^
p:sus	+BM;Qh
p:suscripción	PVLa<C
p:suspend	UJ=KWK
p:suya	7D5>;r
p:sven	=LaNKP
p:svwz	6?@K6w
p:swap	4b>aa=
p:swept	VFfK?5
p:swim	@LTU=[
p:swimm	cF:L?D
p:swimmer	aNYLP<
p:swing	;E@M]R
p:switch	0RFVLY
p:sycamore	?KZMCS
p:syndic	RE6KTb
p:számla	o9-A-6
p:sé	;Rg:;E
p:séanc	aFMADH
p:série	FKANJh
p:sérénité	:CW=Da
p:sì	?LaHV<
p:sí	BZaGW:
p:t	%GCDb_
p:ta	Y6E^(V
p:tab	aL9K>L
p:table	cA/9SI
p:tablet	@DAC]Q
p:tacitamente	FA^H8U
p:tacite	DIAa@I
p:tacitement	FJJf9B
p:tacito	@?9aBd
p:tag	,Ab7HW
p:tage	DV'CWV
p:tagen	:c[=IH
p:take	RN#WNX
p:taken	4cpGH<
p:taking	7F_H9O
p:talisman	;JCJ^U
p:talk	=J4KSn
p:taller	=I;GY^
p:también	=AWZGO
p:tan	2C.I;|
p:tandartspraktijk	GMKOMa
p:tanvi	W=^I8D
p:tap	:K<AHg
p:tard	Q<'6Dp
p:tardar	X9V3VH
p:tarde	5<+5nF
p:targa	V@VB3L
p:tarif	4Km>+H
p:tarifa	NZ3ZZC
p:tariff	HEWT5R
p:tarjeta	<HYm2E
p:tarrant	HNPN;_
p:tasa	NXYI;H
p:tasker	=E^JaD
p:tassa	dD0_Y.
p:tax	c:;C6[
p:taxe	@_MO7W
p:taxpayer	;HENJm
p:tb	4dJA=N
p:tds	9KHNIk
p:tea	DJ;M:n
p:teacher	7JSK[L
p:team	I=>BaO
p:teatro	CI>OaF
p:technique	FE8MGl
p:tegen	=F:CR[
p:teilen	GE?>=c
p:tejado	a47B.a
p:telefonata	9C9c2a
p:telephone	HbQCPB
p:television	CKCNIc
p:telken	BKHI5g
p:tell	SCU>RJ
p:tempo	4=X<7^
p:temporada	:Ea:bE
p:tenancy	KFaX@C
p:tenant	YAaFX;
p:tener	@FLARa
p:tenga	;EJX?[
p:tenzij	@Da>]@
p:ter	ZVTBX5
p:tercero	CFALCe
p:teresa	:F@LW^
p:term	l<UR4@
p:terme	aE<[>D
p:termijn	_TEH>@
p:termijnbedrag	X^GIG8
p:termijnen	[]=;U<
p:termin	a?G;a:
p:termina	OhOY(=
p:terminant	B^9ACL
p:terminat	[W<D:X
p:termine	)IL^^B
p:terrace	FJSI;]
p:terug	"WJ<;{
p:terza	8GUDST
p:tessera	-1d9ca
p:test	0:d2aG
p:tevoren	@FFCGg
p:th	]XP;l&
p:than	QK9[<[
p:thank	ATAIBe
p:that	<XCIaT
p:that's	I:@R%r
p:their	5XaA_?
p:then	&N&PKo
p:there	8_D;Cd
p:there's	FmM:PA
p:therefore	SKR@SC
p:these	Y@^JJA
p:thing	#@EgHV
p:think	1H2@]h
p:third	W7VSTG
p:thirty	:]LGEQ
p:thoma	EC;KAm
p:thornbury	?MFM:l
p:those	WLXH6M
p:three	d;f87?
p:through	@ai:J=
p:thru	=LPL<Z
p:thu	/A49gH
p:thui	6C41lR
p:thur	8H8GTm
p:thursday	eA>IUC
p:tick	^R2[1O
p:ticket	=:_<QS
p:tidwell	eKUMC6
p:tien	0>cYa8
p:tienda	GG@MAi
p:tiene	ES.,hR
p:tienen	?K>DMg
p:tier	,s?F?:
p:tijd	W?c>,K
p:tile	VJ?IYI
p:till	rD"@5V
p:tilleul	SEGHbE
p:time	EXJJeB
p:tin	S:JE1a
p:tipo	<GaKBI
p:title	0B.I,~
p:titular	2:ZD9f
p:to	@TBE^Y
p:tobia	=G^FBS
p:toch	2@_f6:
p:todavía	V9]5VG
p:today	U7?AI^
p:todo	B9LQNV
p:together	ODGB4b
p:togliamo	CHSG<Y
p:told	BTC9P_
p:tomador	_HhI85
p:tomato	DJPL8d
p:tommaso	9GAF^c
p:ton	Qc@T)O
p:too	>[2:aT
p:took	4F_J:S
p:top	88I<Vb
p:torneo	;LQEUR
p:tot	8BUa"d
p:totaal	jT+B<;
p:total	eh"BF>
p:totale	[b"6VC
p:touch	GIYJ>W
p:toujour	e@F?9P
p:tour	UD7Wh<
p:tout	IH]+>_
p:toute	4H=E7s
p:toward	HB8L5e
p:tower	GNJNGa
p:town	7G1K@y
p:trabajador	@LMMFa
p:trabajadora	CGTK;[
p:trabajo	WHP;@V
p:train	D>CFLb
p:tran	>KFM>l
p:transaction	5D2J5s
p:transfer	A5::Sf
p:transferencia	>3e3m5
p:transport	[C@C<W
p:trasporto	@D]KIT
p:travaux	S;5BSX
p:travel	'?m;QC
p:traveller	HLeMC=
p:treasurer	=HWG0e
p:treat	IA%F0p
p:treatment	DH@MEh
p:tree	QD@JC[
p:treinta	<]aVX0
p:trente	SBIF:a
p:tres	NV[(l1
p:trial	YWKXI<
p:tried	nBAE8C
p:trim	iLHMG8
p:trimestre	eV#[+E
p:trip	V7I8QV
p:troi	m?Q?Q6
p:trop	X>B<LZ
p:trotz	^?6@Ca
p:truck	HKjI8;
p:trust	[?RH^9
p:try	=Ga;2a
p:ttc	ITV8]A
p:tu	FMRb(Q
p:tua	S=(_WU
p:tue	7JB<Od
p:tuesday	OC1?aQ
p:tuin	9Y9eT6
p:tuition	bAMF?G
p:tun	VF2b4V
p:tuning	wDNOJ,
p:tuo	HQ8dNO
p:turn	A<R;Ga
p:tussen	@a:JTK
p:tutti	aG;ASI
p:tutto	SVL@5R
p:tv	R.PIZN
p:tva	aXPIE:
p:twee	D_O5g>
p:tweede	dBbaQ*
p:twelve	;?RJBa
p:twenty	aJUE^2
p:twice	?aH<VW
p:two	NLe7:M
p:tx	cMILL?
p:type	(3j?TA
p:tyre	WY9I;Q
p:técnico	CJ<Fm<
p:téléphone	AGbYC<
p:término	?IHJD_
p:ufficio	2_HEVJ
p:uhr	?3U2jC
p:uit	FF=aCX
p:uitbetaald	10BKa_
p:uiterlijk	[2N/^F
p:uiterste	3F<:fP
p:uitker	=^FKBP
p:ulteriore	dETAJA
p:ultimo	dAOJGE
p:um	RPWUF@
p:un	79AReW
p:una	DMV>YN
p:under	4:P@Km
p:unidad	a;9MJX
p:union	aDaK@=
p:unit	UUf;*C
p:university	?K_I^>
p:unles	FA:YXQ
p:unpaid	W=N9'Y
p:uns	;5JEa]
p:unser	0BO59n
p:unsere	]>B<7^
p:unserem	b1nEM%
p:unseren	n7=F>:
p:unserer	4@:BFq
p:unter	:E8WJc
p:unterrichtsbeginn	GM?KBf
p:until	PMW9DS
p:unverändert	D^<F>T
p:up	YJXI?I
p:updat	+I5?fg
p:update	:IKIQ[
p:upkeep	^L@L=H
p:upper	LIZY6M
p:ups	KKdC]3
p:ur	YJ:M^>
p:uren	IK:a;Z
p:ursina	AK5H<l
p:us	QCRR0_
p:usage	R8TJ>V
p:usd	H><U._
p:use	C<:a9l
p:used	L7R;QU
p:user	AHELHc
p:using	HM=YIa
p:uso	QCa96L
p:ust	Th4XH4
p:usted	P^%Tj4
p:usual	YK7FRX
p:usually	BNBLcI
p:usuario	5?j@9C
p:utensilerie	L3_D>S
p:utente	GHDLBg
p:utenza	WJEK@a
p:uur	"X60a[
p:v	R6B9>e
p:va	SdZII3
p:vacacion	9HOYNO
p:vaccination	<ACAj9
p:vaccine	17VH)d
p:vacuna	;J]@d<
p:vak	KNCOJa
p:val	9I<BXU
p:valable	QQTC5P
p:vale	-=?CdT
p:valencia	EI9LFk
p:valeur	8JaIGV
p:valid	KB@B[Z
p:valido	AKc>S:
p:valle	8CBa?^
p:valley	B@BNJk
p:vallé	IKEMIb
p:valor	Yf7D2<
p:valore	EH=IAi
p:valt	7Z9a7V
p:valu	3J@L9u
p:value	>9UJ^P
p:valuta	ACc=7J
p:van	V>J:MY
p:vanaf	&S,2Ui
p:vandamme	IIBLFf
p:vanmechelen	FLJMKa
p:varie	ABJ?cC
p:vasseur	AJ<I:q
p:vast	8=UUBW
p:vaste	HK@JTX
p:vat	dI+CaL
p:ve	CJ@bW@
p:vece	CCi9X=
p:vecino	SC9@Fd
p:veel	<_QB4]
p:veertien	=BX>d?
p:veg	AIXW:a
p:vehicle	N9bC/J
p:vehículo	W8L]6N
p:veicolo	;FWGCa
p:vence	p#1[UC
p:vencida	0JLOOp
p:vencimiento	i9F29K
p:vendredi	?E=CSa
p:venerdì	BL;GYW
p:veneto	K[=GGM
p:vengono	:[KNKT
p:vente	YJ7K@a
p:verandert	>DZE6]
p:verano	;GEAbJ
p:verbale	PC2I(t
p:verde	EDVY>P
p:verein	TI5S_B
p:vereinskonto	=a?J0a
p:verleng	=X^VJ=
p:verlengd	K5MaW?
p:verlengen	<R8PQZ
p:verloopt	?Fc@Z<
p:verlängert	PUTV3D
p:verlängerung	N4M^-V
p:versamento	9GKP[X
p:versare	q7I<-G
p:versata	:@_MHS
p:versato	9:dI;O
p:verschuldigd	VARI=R
p:versement	aVG>2G
p:versichert	7GUB:Y
p:versicherte	CH9KDo
p:version	BK9NHk
p:versé	8?[=RY
p:versée	J?KMF[
p:vertrag	@KP[0W
p:vertragsbeginn	CFfB=>
p:vertragsende	;KaZQ9
p:vervaldag	Q:1KPX
p:vervaldatum	X,+@]D
p:vervalt	694>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	UE;A9Y
p:verwerkt	DH;IGf
p:very	':6EYa
p:verzeker	D>cQX8
p:verzekerd	<<g@O=
p:verzekerde	@IHJJd
p:verzoek	?D=H;n
p:vets	=FBICe
p:vez	Q6VW'[
p:vi	A>WW1Z
p:via	"QF@aa
p:viaje	HE]W6L
p:vice	BMFNIe
p:vidal	CJHMk7
p:vidange	n6/LJ7
p:vielen	;TACcG
p:viene	3:aaFF
p:vient	>Z;Mb?
p:vier	QZ(;8_
p:viern	;S]?V@
p:vieux	DD2Ia[
p:view	>IMJ_K
p:vigencia	6OW;9R
p:vigente	K>aD6C
p:vigueur	<LSBg5
p:vijf	=aQK9O
p:village	XMEM?W
p:vin	:IiIA;
p:virement	f0N8CG
p:visa	2eL>IT
p:visit	J>aEBI
p:visita	CNhCBC
p:visite	QV8FWO
p:visitor	>GdLa6
p:vittorio	L2AIFa
p:vivienda	R:AK@a
p:vo	>BBNYW
p:voici	?J]IYD
p:voir	E<?a;G
p:vol	?K;K6q
p:voldaan	=1[I1Y
p:voldoen	g7_?-?
p:volgende	4k9PS<
p:volta	J_<L<P
p:volte	;K@J]Y
p:voluntario	a@FDHF
p:vom	NNAC8e
p:von	]H](4V
p:voor	K7@E[Y
p:voordeel	Q65>5b
p:voorstel	a>HLa7
p:voortgezet	KHGKDc
p:vor	Y>C2YO
p:vorhanden	BL6=?l
p:vorher	/TT;aD
p:vorig	KL?GTP
p:vorst	EG@I@l
p:vorstand	[aQ==H
p:vos	"bm3AJ
p:voted	B@[EC_
p:votre	@P^PVJ
p:voucher	t8b?.-
p:vous	57N]T[
p:vrij	.;?f_@
p:vrijdag	ILDLaE
p:vroeg	=DMAEf
p:vroom	;E_K:T
p:vu	S>0EOd
p:vuelta	;F?D_T
p:vuole	HK@F_H
p:vystavení	eF@G>?
p:véhicule	%EX4Gc
p:vélo	VALO<S
p:w	08e?NH
p:waarvan	==OK9d
p:wage	><*8Ny
p:wait	a;RU>E
p:walk	;E:DeH
p:wall	LNeLM<
p:walter	BGLKFa
p:war	7PW@Ga
p:ward	;FXH6^
p:warehouse	=LaI6Q
p:waren	QI4>:g
p:warm	9E_E^?
p:warrant	:H^J;P
p:warranty	<EcI;K
p:wartung	;?dK2N
p:was	FUC4Ta
p:wasn't	{JK@5%
p:wasser	XC+GPU
p:waste	aUHLDB
p:wat	@3T4&l
p:watch	ELaNEL
p:water	a7E:%d
p:wattle	JHaMZ=
p:way	OA3W-d
p:we	RRIGaB
p:we'd	SAj6K8
p:we'll	1N"aTg
p:we're	Q3<QJa
p:we've	M-aI2]
p:wear	:aJHYE
p:weather	BMGN@g
p:web	?JaCBQ
p:wed	LHC;R[
p:wedd	YD]GN?
p:wednesday	+IMNQ]
p:week	=SaEPI
p:weekend	YE@DZE
p:weekly	R:JJOQ
p:weer	KV;X<]
p:wegen	:B9^2l
p:wei	BJ?KHg
p:weiter	PO:f<O
p:weitere	1AY[)W
p:weiterhin	QDRZ@L
p:weken	.Xa:f3
p:wel	:;R9US
p:welcome	1HL@Pa
p:well	/ZH>Ff
p:wenn	L8Z;TR
p:wensen	IK?H<h
p:went	JS4H.h
p:wer	-XkK;?
p:werden	;X):X]
p:were	ZSGB5S
p:werkdagen	2CQD7i
p:werken	AQeBa0
p:werkt	_Y=LF@
p:weten	0;1THh
p:wharf	?IJKJa
p:what	PZ69@Z
p:what's	KJRJ1j
p:whatever	WL;^PB
p:when	M1LFLX
p:whenever	FI<KGg
p:whether	BHPJ3e
p:which	^7S:3U
p:while	<@DGKa
p:whitby	?I9MEo
p:whitcombe	<N_OLN
p:white	@CfG[6
p:who	+O?1i]
p:whole	9Q)XBl
p:whom	HNABVd
p:why	8I8A.s
p:wie	@MN6XW
p:wieder	L1[HSF
p:wien	GKHOHe
p:wij	KX=>]N
p:wijk	HEAM@c
p:wil	ZDKQ)[
p:will	1ZEWfK
p:willkommen	BJXJ_;
p:wilma	KOCONa
p:wilt	);TUFW
p:window	_BUC=E
p:windscreen	;K]L<[
p:winifr	<KFMEh
p:winner	9KKOEj
p:winter	KA0Q*{
p:wird	NAWIa>
p:wish	;BSCJY
p:wissen	JGJJDb
p:with	<ZOEdG
p:withdraw	@INBVU
p:withdrawal	2D9HQj
p:withdrawn	'F=FTp
p:within	H@LBaM
p:without	Y06OPZ
p:wo	->*AYZ
p:woche	HM=MMa
p:wochen	6]H/cK
p:woensdag	3@A?Pg
p:wohnbau	fGBMHB
p:wohnung	>I9EXd
p:wollen	A_<WDK
p:wolter	a[;>aB
p:won	6E<HOj
p:word	,HUHs3
p:worden	S@WGe5
p:wordt	"JFcBd
p:work	F17=ac
p:worker	;ETJ?a
p:worry	WM@K?V
p:worth	(YZKQX
p:would	;P]VS=
p:wout	8CWJYK
p:wouter	EF<KBl
p:writ	FHM<=b
p:write	WGPT4W
p:written	VISW-U
p:wrong	BC9?_Z
p:wrote	fHZB5>
p:wunsch	>G8HKh
p:wurde	<J.1.y
p:www	DIIJ?e
p:wäre	UKZ@>F
p:x	bPGE6K
p:ximena	CIBOIg
p:xx	@EUE9c
p:xxx	aG@I@F
p:y	L8XQ2_
p:ya	QLJU_=
p:yann	XUXLI@
p:year	TIuT?-
p:year's	o<VaZ"
p:yearly	Z=XZX.
p:yellow	CLBGPc
p:yes	Q<G_DJ
p:yet	Q=[@W;
p:yildiz	HHGKCd
p:yilmaz	JLcM=H
p:you'd	GaZNRF
p:you'll	:P/S;s
p:you're	R/ePOA
p:you've	>YjHK@
p:yourself	9FUFaL
p:yr	U@WG:N
p:yusuf	MJfJA@
p:z	'ELGOo
p:za	V?ISME
p:zaal	R:MCPS
p:zahlbar	ZU1B;Q
p:zahlen	_JF9WE
p:zahlt	:AQBXZ
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Y9SF
p:zat	YLDM:[
p:zaterdag	6:M?dI
p:ze	"8b5M_
p:zeggen	SCF?^I
p:zeit	?[F>ST
p:zeitraum	8@]C<R
p:zelf	mR]1H2
p:zero	dLIH9A
p:zes	;WbF.W
p:zet	<a;X<R
p:zgraggen	]M>NLS
p:ziehen	B^YU.K
p:ziet	<F^I6i
p:zijn	G4KWOR
p:zimmer	;JEMBp
p:zin	CN?i4K
p:zinssatz	<C]D@M
p:zit	2Ob7CG
p:zitten	JLFH;j
p:zo	6XEBXN
p:zoal	FEEDIf
p:zona	NFMJ7e
p:zonder	U7H8XX
p:zone	U8aC)N
p:zoo	[?_NH:
p:zorgverzekeraar	FKED?b
p:zu	a,;QUO
p:zur	L;LHQV
p:zurück	;SQAaU
p:zusammen	aZ1;5J
p:zustellung	;EUJ;_
p:zusätzliche	CGINNa
p:zwar	3DWBF^
p:zweite	Q=XAb8
p:zwischen	;HgDZ9
p:zwolle	6BQDWa
p:zähler	;HWB_I
p:zürich	;?PFZT
p:{x}	AHcB^L
p:¤	mZ;K7N
p:ª	@RJHZU
p:º	EbF?SL
p:à	cGQFT<
p:ça	D;OURQ
p:è	h9M%UI
p:échue	c>7D;N
p:échéance	aXSR><
p:école	FN@NBg
p:électricité	XX<KK8
p:électrique	]?aJ>>
p:émise	;FJJFa
p:énergie	XGRV>J
p:érabl	7KXK@^
p:étage	MM@OLc
p:était	dD2C7Q
p:été	RDJ-SY
p:één	:3[7aR
p:êtes	-SOa,e
p:être	:@PFaJ
p:última	E_AAe5
p:último	BVI9(i
p:účtu	ZB8G8M
p:über	N0[1YG
p:übergeben	=JYKKX
p:überweisen	I)J45k
p:überweisung	b6TGI=
p:überwiesen	7B3<]^
p:částka	_FDH?D
p:क	fHCJE;
p:ब	[C>G?L
p:ल	[C>G?L
p:⏎	KHS@Ug
s:! del	GNANAg
s:! die	CLcJPB
s:! for	jHINI:
s:! il	DKBA<h
s:! it	PM3G:f
s:! je	FIaIZ9
s:! last	QF,CWY
s:! the	<KCN@i
s:! your	9H[LPP
s:! {x}	EM9NGj
s:! ¤	P>MHIV
s:! ⏎	Z@5?aG
s:# !	PC7GSX
s:# %	@WaMLB
s:# .	aH]E6M
s:# :	aOIL^6
s:# ;	<GQG0g
s:# a	=NOO@d
s:# aan	)UDLZd
s:# ab	Z?1WOW
s:# ablauf	EJoLJ2
s:# abonada	:C[MLX
s:# abonado	:HFLKi
s:# abonnement	CKMKLa
s:# abono	<EGOOg
s:# acconto	B=MMLd
s:# actual	FMLOLa
s:# addebito	:[?IFO
s:# advance	=GKNKf
s:# after	a==HSH
s:# ahead	EF7[TU
s:# al	WTKY%F
s:# all	KDBI8b
s:# am	]MaB.=
s:# an	NZBa6I
s:# and	X4HEaE
s:# ante	L?:78h
s:# appel	aHBL@G
s:# are	dZ:H;B
s:# assessment	8KJODk
s:# at	iB/B7X
s:# au	LSa60M
s:# auf	aC0E<[
s:# auszahlung	5=;HFn
s:# autopay	@cLLM?
s:# avant	a=1f8;
s:# ave	XGYJ;H
s:# avviso	DaCLLB
s:# b	J62CcY
s:# back	NE<K5_
s:# balance	[?]MIA
s:# band	JNCNOb
s:# bank	[CAK;P
s:# bar	CHINNa
s:# be	dXMD/B
s:# before	W=CUWF
s:# bei	eFaFG1
s:# being	IJaL@V
s:# besteld	EFGNGh
s:# bestellt	BJFL@l
s:# betaal	cHLIM=
s:# betaald	?:]IJZ
s:# betaaldatum	,[EGJf
s:# betaaltermijn	R<>GIS
s:# betalen	H=]GGV
s:# bezahlt	N68LDi
s:# bill	B=_IEO
s:# bis	FIA2^W
s:# bitte	hD7Y7:
s:# bonifico	b9FE?F
s:# book	?M]LSB
s:# both	kIKOJ6
s:# bought	CINNKa
s:# bring	lJFKI3
s:# busines	GJ9LFf
s:# by	g-LM&N
s:# c	8@SG1a
s:# call	TLBB_=
s:# canone	9^@MIW
s:# card	@*GD<r
s:# cash	rGIJW,
s:# certificate	EK?JAg
s:# chacun	@mCHD5
s:# charg	IDW@>Y
s:# charge	mG?KF8
s:# check	LI6KeC
s:# chf	@XVQES
s:# child	cKECU7
s:# chiuso	KOHNGa
s:# choose	=IA?k7
s:# claim	;TTKGS
s:# clas	CNHM=_
s:# clear	gICMI:
s:# clos	)B0HYo
s:# close	TG?JL_
s:# code	PAFZ?X
s:# collect	1cAL<[
s:# come	U1;D1a
s:# commenc	6FZJIP
s:# con	Q9aC:L
s:# contract	cINF<E
s:# court	>@NI;f
s:# cover	<D[JII
s:# credit	4>eLCR
s:# cres	:G?OJn
s:# ct	:HJNMj
s:# cuota	a>>JHN
s:# da	a]]>2*
s:# dagteken	DICMFk
s:# dal	U5J?4a
s:# dalla	7f4GDR
s:# dat	D]:<[F
s:# data	]P;H;M
s:# date	aY9GIM
s:# dated	4LJNIm
s:# datum	XD8B4a
s:# day	GGPK=^
s:# days	+_cB2S
s:# de	DR^8HN
s:# deadline	Z>??RH
s:# deal	@JHIJa
s:# debit	Rg3D30
s:# del	T<YA#Y
s:# delinquent	hIBLJ6
s:# deliver	>IKKaL
s:# delivery	W?:Hl1
s:# deposit	IBFJ@c
s:# der	LWOY6P
s:# des	aDYG7E
s:# desde	B@TMLZ
s:# di	HaP@KN
s:# die	GT8FVV
s:# direct	@^IKGK
s:# dose	7AAK^O
s:# down	3IZNJ]
s:# dr	YE=La@
s:# drie	_4MNJI
s:# du	BABUEg
s:# due	aU0CGD
s:# día	VC5DK]
s:# e	9S<I@k
s:# each	Z:7J=V
s:# eerste	OSFM@S
s:# effective	:F6MKs
s:# eiche	9BCLm4
s:# einddatum	GKcLI=
s:# einkommensteuer	IMJMMa
s:# el	KI=C?i
s:# emitida	DKKNLa
s:# ending	2<_IIL
s:# ends	GIpK@3
s:# entro	dB04.P
s:# est	Yc]KG6
s:# et	VB;ENU
s:# euro	;P[B@N
s:# exp	AFoKD3
s:# expect	a?=K>H
s:# expir	A>_CDH
s:# expiry	=FZKGK
s:# f	TFVG;Q
s:# facture	BHKNKc
s:# family	;HINBi
s:# fecha	JV&>2]
s:# fee	QF3E:a
s:# filed	HNEOCc
s:# filing	JM=NMd
s:# final	lE]LJ+
s:# finish	fI_HC7
s:# fino	.Qk;7G
s:# first	S_FD5D
s:# fixed	7I]MGQ
s:# for	U;E=cE
s:# fr	ZF=GCR
s:# frau	GLFNFd
s:# free	aB9E1e
s:# from	G7CG<k
s:# ft	dBYI5:
s:# full	fE>IGC
s:# fällig	QQFE1S
s:# fälligkeit	Z:?_@D
s:# für	0?3XPf
s:# gas	IN@OGe
s:# geldig	KJbKJB
s:# gelieve	aGMLHB
s:# go	Td3H6J
s:# goes	=Y<LD_
s:# good	3=YHBT
s:# graag	iKKL@:
s:# guarantee	HNfNM9
s:# gutschrift	@K@LIe
s:# gültig	HHgJI>
s:# h	4FHIIh
s:# ha	aG9K=T
s:# half	HP9C6b
s:# has	aGTJ6K
s:# hasta	IB9MFa
s:# have	MI>K:j
s:# head	hA/EWF
s:# held	_F?LAE
s:# het	=bR>?V
s:# i	HDMJAa
s:# if	aF;EQD
s:# il	IB8?^Z
s:# in	WGE<XN
s:# incasso	?EFJJa
s:# inicio	[L?KDO
s:# inkl	OXE<=X
s:# installment	8CLMHj
s:# instalment	P.HKH[
s:# interest	SC8LHW
s:# ip	BGINOb
s:# is	a:WF1E
s:# iss	?KTMCT
s:# issu	DI4NLu
s:# issue	?JFNKg
s:# ist	_<^D2B
s:# it	^:MT&S
s:# it's	gK:GDM
s:# iva	Ed=D:P
s:# je	1MJG_a
s:# jeweil	aZCJE9
s:# jusqu'au	QBaA6B
s:# k	;IFKCa
s:# kindly	hHIJ8B
s:# kontostand	IJINHa
s:# kun	FKEIa>
s:# kwh	:;qEI5
s:# kč	_FBI@E
s:# la	<Z-="x
s:# laatste	SLhGD.
s:# lane	VEII?V
s:# last	S<N?TN
s:# late	1?NNNo
s:# later	IH@>Aa
s:# laufzeit	IK.HGq
s:# le	NB"KLn
s:# leave	aI;C6Q
s:# left	9@bKZ@
s:# lo	IIX=ZD
s:# location	=E=NMk
s:# maak	hCCJC<
s:# maand	EV?P;Z
s:# mahnung	79BKDm
s:# mes	5]4fY0
s:# mese	6<DaAg
s:# meter	INLOHa
s:# minimum	LLkMM4
s:# mise	HLENKd
s:# mois	I[8HBa
s:# mon	?MELZQ
s:# money	hMFJ?=
s:# month	;UKa4]
s:# mr	?NKOLf
s:# mrs	IK?NKh
s:# must	aI6C4U
s:# n	^O@FAM
s:# nd	;A?KFn
s:# need	aMFL?M
s:# net	N8AFBZ
s:# netto	U;:C<Z
s:# new	u8@J@2
s:# next	CIOB#j
s:# nicht	e;<GIQ
s:# niet	fJ;EU=
s:# no	A<J5/n
s:# non	dHABBE
s:# not	PC@F7^
s:# notice	;J4G?s
s:# o	AH:YBa
s:# off	?["?/}
s:# offer	GJEMHa
s:# og	AE:HLe
s:# one	G?[JFP
s:# online	MLFJ=a
s:# ontvangen	XYFWE?
s:# op	C@OT/e
s:# open	[K9LAR
s:# or	NbN?a1
s:# order	KV>L@X
s:# our	cHHLGC
s:# out	gJ.K=E
s:# over	SESK@S
s:# p	D>aB9L
s:# pagabile	kABAC8
s:# pagada	m9HML5
s:# pagado	?@FIaY
s:# pagamento	[a?IE5
s:# pagar	ZZDKH4
s:# pagato	,C=C]c
s:# page	bNGNKB
s:# pago	V^@KF8
s:# pague	bKMMM>
s:# paid	I;LHA_
s:# par	L^AR9O
s:# park	FMCNDc
s:# part	a33E@L
s:# pass	=IVMDV
s:# past	jH=NG:
s:# pax	GNMOFb
s:# pay	p>4E@@
s:# payable	aF@FAL
s:# payment	DdBG@V
s:# payé	9:cLHN
s:# per	L>UAHV
s:# period	0EfEFF
s:# periode	:I;DAq
s:# periodo	UH5LH_
s:# person	<GEL;p
s:# plan	3;PD;k
s:# plazo	T>B]FJ
s:# plus	7XFXG]
s:# policy	3HaIFP
s:# por	_?AU9J
s:# pour	[=BE@M
s:# premium	;C;M9l
s:# price	@K<NIf
s:# prima	F@D=9i
s:# print	ENIOEe
s:# prossimo	>aGFV:
s:# quarter	qV>IF+
s:# que	=;K?6p
s:# r	j.IF:?
s:# rata	iT<E6<
s:# rate	xPRCB"
s:# rd	dI?NLL
s:# reach	EI:X4h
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
s:# réglé	>YWLLH
s:# s	N<FI5a
s:# saldo	JDCF@g
s:# sale	JJELKb
s:# salle	:MHOZS
s:# sat	9FBIJd
s:# scad	QR8LMT
s:# scade	Yb<D;E
s:# scadenza	N;K8?]
s:# schedul	S,DMI^
s:# se	hXHS-5
s:# semestre	@A9CXc
s:# sent	BGLNDc
s:# sera	<cBJFK
s:# service	THEK@a
s:# settl	WJ=L>g
s:# settle	rHDJ?0
s:# settlement	_>@KHE
s:# share	aJINJB
s:# si	XXQSU-
s:# sin	8VVD@P
s:# since	WL?MAa
s:# sind	@J9F[V
s:# skip	FLaY>J
s:# skonto	cB>FDF
s:# so	UEAF6Y
s:# sold	KMAOLe
s:# solde	5GYIE[
s:# sont	6GEFSc
s:# special	c@:LaI
s:# st	1IMLFp
s:# stand	?HQNHa
s:# start	X@dG>?
s:# stationnement	RL?IMT
s:# street	QE/BbO
s:# su	36PJ6o
s:# sur	_B@GDW
s:# t	C<T>^K
s:# take	_M:M;P
s:# taken	Lc;KAJ
s:# targa	GMEM@j
s:# tarjeta	3/fLJ]
s:# tax	2U:MEl
s:# tb	=HDMNi
s:# te	IADE:a
s:# term	O:]F7O
s:# termijn	Y6HMJK
s:# termin	_I<L_:
s:# termine	dE4:e6
s:# the	aQ@PBN
s:# this	a^T8.D
s:# through	0DCNKr
s:# to	^>2JA]
s:# tot	RIWB3O
s:# total	Xh3B97
s:# trim	CKIMLa
s:# trimestre	GQ:GD]
s:# ttc	3Ge:4N
s:# two	S=GMf?
s:# u	9=+hFZ
s:# uhr	5H<G5w
s:# uiterlijk	X@@:TL
s:# uiterste	P9DEIW
s:# until	AEcG>F
s:# up	<KoJ?<
s:# us	RECF<a
s:# use	8GTE5^
s:# uur	6a=E7a
s:# v	@JBMDk
s:# valable	ILhJK;
s:# valid	6CNGAZ
s:# valuta	PF>HFZ
s:# van	MN3E4g
s:# vanaf	JJ;K<l
s:# vence	[6<ACV
s:# vencimiento	a[;H>-
s:# verlängert	GFAaJN
s:# versement	T=BJIS
s:# versé	?JLOLe
s:# vervaldata	aDFNKD
s:# vervaldatum	aVAA@:
s:# vi	AB=LHm
s:# vigencia	_?EJJP
s:# virement	<JNPNe
s:# visa	:5;KCr
s:# voldaan	I=LNM]
s:# volgende	a8FL9S
s:# vom	EMIOMb
s:# von	LY=KFV
s:# voor	i@5J7B
s:# voucher	SKCK@a
s:# vous	R<7NaN
s:# vto	c@=MHA
s:# vóór	fHC>E>
s:# want	ZHCL@P
s:# was	LJ<MDa
s:# water	5E<LHo
s:# way	RI=MJa
s:# we	]a/<HD
s:# we'd	^KE?7S
s:# we'll	>X3FT_
s:# week	OP/B2a
s:# when	f;7H:K
s:# which	e;AI:K
s:# wij	ARCHAa
s:# will	6Q^IYL
s:# wir	d_>E@3
s:# wird	:acFCD
s:# with	9=fBVX
s:# withdrawal	la<HE*
s:# wordt	7eCJIE
s:# work	EIdLI@
s:# would	GMFLAa
s:# x	AXED>Y
s:# xx	LKEOEe
s:# y	ESgHB<
s:# yard	GL8OKi
s:# year	^YHX6?
s:# you	Y:MLAO
s:# your	WQDW7S
s:# zahlbar	a"9C?J
s:# zahlen	VG@LMR
s:# zeitraum	HNHNMa
s:# ziehen	aaJLL/
s:# zu	^=V<9E
s:# ¤	RPRF@Q
s:# º	4@;K=v
s:# à	O'P7VT
s:# è	_:?KBU
s:# échue	^9<JGJ
s:# échéance	W&FFAZ
s:# último	VHC@KW
s:# überweisung	GGDD=f
s:% #	NNUF>Q
s:% .	7AfC>E
s:% a	O@UIBO
s:% bis	LD@HE[
s:% for	QKCJ=Y
s:% new	<DaKLG
s:% the	aKZM9F
s:% with	aMKMHB
s:% {x}	YG@DFa
s:. !	[GWFf)
s:. #	SBVC>X
s:. %	OX]J9C
s:. .	>HaH=Q
s:. :	YJQ<AO
s:. a	5SS[d6
s:. abonnement	B@B>Hf
s:. account	lI6E<K
s:. agreement	INeLL<
s:. all	ZK@K?S
s:. am	"R/<]X
s:. amount	e4GMI@
s:. and	MCeGJ;
s:. annual	BKaLMF
s:. ante	bE1]Q/
s:. are	PCT=*[
s:. art	EH0HbM
s:. as	HL9M_K
s:. at	QH5EVY
s:. auf	BL0VBi
s:. avoid	5K>^?l
s:. away	EMCMGc
s:. b	FH3GVX
s:. be	[a/GY:
s:. before	dB,HQF
s:. begin	8IYK7Z
s:. betalen	9LMMJg
s:. bill	CE>JHb
s:. bitte	AF14v)
s:. bitten	_JGHW9
s:. blijft	YUaE=7
s:. book	<IO@RW
s:. born	KMANNd
s:. bring	aK9IJW
s:. buchen	1cEIIF
s:. by	_8]DH=
s:. c	OF6>Rd
s:. call	aL:D;W
s:. can't	;HgHW1
s:. charg	@H?LMi
s:. charge	aV:E=H
s:. check	/X:KKb
s:. clos	3G+G5~
s:. collect	Wa>K_0
s:. come	REWK5U
s:. concierto	IIHKc@
s:. contract	JLfGH:
s:. could	WKCKX?
s:. cover	?JaKGG
s:. cuota	>UDNJZ
s:. current	HMpLH/
s:. da	5AZ=UT
s:. dal	HGAI?i
s:. das	P9a77O
s:. dat	cCCa=7
s:. date	^4PQ"S
s:. dated	?JJNDj
s:. datum	2KaMGH
s:. day	g_KGA/
s:. de	X9I:aH
s:. debit	V^VK?7
s:. del	,Z]B7R
s:. dem	E@8GCn
s:. den	Q>XAQZ
s:. deposit	PHCKfC
s:. der	KQ9;Na
s:. detail	JMKOIa
s:. di	;T=F9e
s:. die	>MW4<d
s:. dit	eBDH=A
s:. do	hH,K9Q
s:. dob	KIFMFf
s:. don't	P=HIB[
s:. du	;b^I=>
s:. due	Z6<I"b
s:. durata	HJlDB5
s:. e	MM3B:l
s:. eerste	KUQ@PO
s:. el	eBDH]@
s:. en	e;M2LH
s:. ends	=Cf<@B
s:. entro	SH;YS>
s:. er	iLJBJ8
s:. erste	PT0EB]
s:. est	CT@@8e
s:. este	aKFCY?
s:. exam	YHCK1Z
s:. expect	PM?J=a
s:. f	CLBMf=
s:. fait	<D4FRb
s:. fall	MIa^;B
s:. fecha	e>@D4M
s:. fee	bKFLIB
s:. fees	=H7F;q
s:. fibre	GKGMKe
s:. final	;G@NEk
s:. first	@PEEU[
s:. for	H>AX<b
s:. free	ACWJ9W
s:. from	];0J9U
s:. geboren	FHHLLd
s:. geld	Q>@<C]
s:. get	=EGFaX
s:. good	>M?KCg
s:. got	^NUMC?
s:. h	DMDKGf
s:. haben	;GKZ1_
s:. had	@E<EDn
s:. half	IJDM=i
s:. has	7JVHeE
s:. hasta	TI<aVA
s:. have	;8S_aI
s:. he	LM?>YU
s:. heeft	>DaMFI
s:. het	f0<NCM
s:. hire	QNcOL=
s:. hold	aL;LVF
s:. huur	YZ_HF3
s:. i	^>2E4T
s:. if	dC;SQA
s:. ihr	9EoF79
s:. ihre	7OZLGT
s:. il	^0^E?H
s:. importo	c6AKCB
s:. in	QbWRM:
s:. instalment	=7DJHk
s:. insurer	7HdMKD
s:. is	aRI=,P
s:. issu	IMIHGd
s:. ist	Z5I5YL
s:. it	Z>Y>Y5
s:. je	I5N6_P
s:. join	AL]H?W
s:. kan	aKSNO2
s:. keep	M;^AEO
s:. kunt	RHa0BP
s:. können	TL=9WW
s:. kündigung	HLKX>V
s:. l'assemblea	HIGJg9
s:. la	7AaBHZ
s:. landlord	XF=L;Z
s:. las	EG@JL^
s:. last	_>UPL=
s:. le	_.EARM
s:. les	JW98+a
s:. let	OLSAZ9
s:. letzte	BB?C^R
s:. letzter	VHRX?E
s:. like	[L>FUE
s:. link	BI=K^S
s:. lo	^?W:5N
s:. look	UKYK=N
s:. los	UR?F7^
s:. mail	GJ;GBi
s:. make	QBN@+Z
s:. maken	9KDE^a
s:. maturity	4HfLFB
s:. may	KAP@7c
s:. me	^FZ:U8
s:. meet	6FHJN]
s:. mme	9@aL@T
s:. money	kLFI=8
s:. mot	LNbOM=
s:. must	KEkIR-
s:. my	aNVKE>
s:. müssen	7]26Xc
s:. need	aB%[>L
s:. neue	aF8I@X
s:. new	)Y_J6T
s:. next	UGL@0a
s:. nicht	EK3XYE
s:. non	YC0XNJ
s:. nos	>F9B6r
s:. not	SH*@aR
s:. notice	7KBV=c
s:. nous	^QGT@G
s:. nuevo	GH=IFg
s:. nuovo	aK>K?H
s:. of	j]:D>@
s:. off	e?6D:G
s:. offer	LMCLBb
s:. office	7K<H4u
s:. old	GK.KKr
s:. on	)qNZIA
s:. one	e<mE0,
s:. ons	EF6;b]
s:. op	R5)[j:
s:. open	7E2HdJ
s:. or	TMaG76
s:. order	5a@J=P
s:. other	iMEMB9
s:. out	F@6JaW
s:. partir	JCaLHC
s:. pay	[A[I@G
s:. payment	c>>A@E
s:. per	b@XO0>
s:. period	aDAJJK
s:. periodo	GFaHHE
s:. peux	fLDE@?
s:. policy	BHaKGF
s:. por	HB5=Ta
s:. pouvez	:IVYS0
s:. precio	9H>@Bl
s:. preferisce	I?WYCF
s:. present	?AiGCA
s:. prezzo	EL4I?l
s:. prochain	?eGMZ:
s:. prossima	E[BL9[
s:. próxima	N_?EV@
s:. próximo	@gHHH6
s:. que	fV3SZ2
s:. r	=GVI@[
s:. rate	7CRJIe
s:. read	KLINh8
s:. receiv	2KINJm
s:. rechnung	@MNOJd
s:. recht	HIVI:b
s:. renew	a?D^H>
s:. runs	aHaE?;
s:. scadenza	T4WHIS
s:. scala	FM>M:i
s:. schrijven	VXIJK;
s:. send	WC;DJW
s:. service	4HSK=^
s:. servicio	JG@NMa
s:. shall	AV@J>c
s:. share	V?BLDP
s:. should	>H>HFi
s:. si	/>@[eD
s:. sie	RK"SaE
s:. sign	;G5G5w
s:. sind	a^XI8A
s:. start	UH6JXN
s:. stay	KK8DFe
s:. still	WGL]6M
s:. stop	RBV]W5
s:. studio	GJFMIb
s:. su	U4n@0H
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
s:. them	LNdK;<
s:. this	YVQ8JK
s:. time	P@V@^B
s:. tip	MLFOFb
s:. to	L:ITYK
s:. toward	.F>NYa
s:. transfer	aNJJBE
s:. tu	VMeE>*
s:. u	RT:U]8
s:. un	TJCU=U
s:. unles	kLCEH;
s:. up	kJ@D5P
s:. us	KELBi+
s:. uw	X<RR.Y
s:. valid	EJ4I^c
s:. van	ZF8F4b
s:. vanaf	NI?MEh
s:. vi	bGBJ7H
s:. volgende	UZ?E@K
s:. vom	XJVJ@L
s:. votre	1YXBZC
s:. vous	Y;S@a?
s:. was	9H]L>T
s:. water	CJ6LFm
s:. we	WZ=MUC
s:. we'll	Fd:KUI
s:. we're	1G@L>r
s:. when	aI=LBG
s:. who	RLaLF@
s:. wij	a^PJ,C
s:. will	U8S>OR
s:. wird	<XOGAW
s:. wit	UDaLLG
s:. would	LJFDaN
s:. würden	EGLKKa
s:. y	7>S;5c
s:. year	<FFG:c
s:. you	iB<OY?
s:. you'd	CNFaO=
s:. you're	nF9C8G
s:. you've	DM_>a:
s:. your	T=GIKX
s:. zahlen	9BYFBe
s:. zahlung	DHHMFa
s:. zaragoza	<ESM@]
s:. ziehen	WVJKG9
s:. zijn	INEIAc
s:. zum	7H/6_a
s:. {x}	OMT=FM
s:. ¤	aO869T
s:. à	@8Sh7E
s:. última	?E8@:m
s:. último	8[WV>D
s:. überweisen	W6DE9Y
s:. übrigen	?F>I[T
s:. ⏎	KHdB1T
s:: #	R[QE:R
s:: %	N@KF:Z
s:: .	@6d@1a
s:: :	4G=HGq
s:: a	ZJEA5^
s:: ab	KKFNDa
s:: al	<IU@;_
s:: am	FDdHPA
s:: and	.GcEPH
s:: b	=DSLAa
s:: be	DJ4FkC
s:: bill	?L<LLn
s:: bis	<?iEU;
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	ALV<=X
s:: date	Q=>G2b
s:: days	T?RFVE
s:: de	GV)D"u
s:: del	*?GVZX
s:: der	d;8H_=
s:: dr	^@YKKA
s:: días	<HcF;K
s:: e	aF/F+l
s:: en	JB6F)p
s:: eur	^V8A*I
s:: euro	[aXM*3
s:: example	=BaBDI
s:: f	]F<LDK
s:: first	m<BLI;
s:: for	?MCNX[
s:: h	CIgN:=
s:: hrs	?FTIaM
s:: il	]@2Y,W
s:: in	9O*]UZ
s:: is	UFBE9Y
s:: j	GL>NCj
s:: la	:;BEJe
s:: las	CKVJ>U
s:: le	JLH:aN
s:: m	S?*b^B
s:: monate	>?Fa?Z
s:: month	TCMB8X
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
s:: plus	dJWB3A
s:: pm	4?XVNO
s:: premium	>H?MLe
s:: president	CMFNHb
s:: prima	bVGM3L
s:: r	HW>JVJ
s:: rent	@JINDi
s:: rochat	BJ>MGk
s:: su	@@eG8K
s:: t	;EGB3a
s:: tax	_L8L;N
s:: the	^I<JPN
s:: to	?BaFGP
s:: todo	eLHADB
s:: tu	<DaLIP
s:: uhr	FK8L4s
s:: until	@LZHZC
s:: visit	;HWM<]
s:: vóór	mEHI=6
s:: will	WhDJAC
s:: y	9>VFXJ
s:: year	E@mE??
s:: you	DE>H5f
s:: your	HGdFYA
s:: {x}	iR^OG*
s:: ¤	a^DG:@
s:: à	BB<FMi
s:: ⏎	O?XGUI
s:; #	KGDN>^
s:; by	_LJNZ=
s:; is	Q_1IZG
s:; la	QPZF>O
s:; le	;KV?XN
s:? bitte	<N;XRC
s:? by	XHS_D-
s:? dan	<K>ZW;
s:? de	7B6ROe
s:? el	=GX>QQ
s:? het	7EJZT>
s:? it	.HN5aT
s:? kan	AMaAQ=
s:? le	MJ4jF+
s:? moet	@NES0a
s:? ons	8I6EfI
s:? sie	<KSUS<
s:? the	>K7_W8
s:? us	5L?]PA
s:? your	8JWCk1
s:a !	Y_GGS<
s:a #	NQ@K)b
s:a .	P@PGUO
s:a :	2<ALqH
s:a a	MJ;C7i
s:a agreement	MM6LMl
s:a and	W?TO@K
s:a ante	]>:BVI
s:a at	aI9I-a
s:a before	hD.[5R
s:a by	]CSXR)
s:a dal	FGaZ=B
s:a date	?KKH?a
s:a del	a2T@6G
s:a di	7@=A5o
s:a el	H:3@4m
s:a en	i8IGY=
s:a entro	iFRN8=
s:a euro	4_>Ca?
s:a favore	M;;;/h
s:a fee	gHKC[:
s:a for	&FJ;aY
s:a from	BFQM4f
s:a il	ODaF;F
s:a in	C=<[N]
s:a la	FIDHaO
s:a le	9N3FaO
s:a línea	=D=YCb
s:a of	5<Y=pC
s:a off	_M?CZK
s:a on	3@Y=H]
s:a period	^JXb6+
s:a tardar	Z;1ZIH
s:a tarjeta	=b;HGJ
s:a term	?Mm@F5
s:a until	6LOD<a
s:a up	;INKY[
s:a will	aS;D5R
s:a with	VI;H[I
s:a year	4XmB<2
s:a {x}	R6qD5/
s:a ¤	KaID=R
s:a ⏎	-BHOW]
s:aan .	0FDA_c
s:aanslag #	IKHOJa
s:ab .	CM=?R]
s:ab {x}	6_HEg/
s:ab ¤	H@>FFb
s:ab ⏎	WCR8+a
s:abbiamo la	HI6DIk
s:abc {x}	=EfKH>
s:abgabeart betrag	?H=MEn
s:abgebucht ⏎	4b?Fc9
s:abo bis	ILYWI@
s:abo zum	JNh;J=
s:abonnement #	[F1AGk
s:abonnement renouvelle	CL_UG>
s:abonnement ⏎	JL@[GX
s:abonné #	LNANNc
s:abono cuenta	DADNJg
s:about .	AK?B^P
s:abrechnungszeitraum bis	EKBKJb
s:abschlag #	_Q=JFA
s:abschlag ¤	K7EMM]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RO1K=d
s:account :	o@7HV9
s:account account	>LJNGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDB
s:account on	Y]GMK;
s:account r	ANNONa
s:account the	jN2H??
s:account to	^K;GaE
s:account {x}	U13DQa
s:account ¤	=9GKHi
s:account ⏎	RbJ@,L
s:ach ¤	8JOOPi
s:achebe ⏎	JMKO=g
s:acquedotto colle	PU>KDP
s:activity to	?MAMJd
s:actual el	>LTGHT
s:add to	bGDM@E
s:addebito carta	>b?UCH
s:addebito conto	=PTIFV
s:addebito ⏎	8TS=@Z
s:added your	ZG=K?P
s:addres #	[IKL>O
s:addres ⏎	EJBMCc
s:adeyemi {x}	LMHNIa
s:advice ⏎	8IMOMj
s:af uw	EI]^>:
s:after .	O@JUBZ
s:after :	?M?NaP
s:after year	<K>KBi
s:again {x}	8LEM2v
s:again ⏎	;J=KaV
s:agenda ⏎	KJFKbB
s:agm {x}	<LAJYU
s:agre the	5CDNKp
s:agreement #	=D@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement made	GL<LHg
s:agreement on	>KZMML
s:agreement sign	NI@NLa
s:agreement the	HMgLK<
s:agreement this	LM@MLa
s:agreement to	MOgNM9
s:agreement {x}	T=4G]K
s:agreement ⏎	WI6I^H
s:ahead the	PKZL;L
s:al .	_E5aLE
s:al :	TF6F;e
s:al del	9=cSW9
s:al e	;[DJg8
s:al el	UY=DFK
s:al en	:dKMGB
s:al jaar	KJEHBg
s:al op	;FCLJj
s:al tardi	I<;ZYI
s:al ¤	@D[IEO
s:al ⏎	C6OR"i
s:all .	_C,<O[
s:all by	ZK6J6R
s:all ⏎	8K:NBp
s:alla entro	SIVHT6
s:alle #	<KhG:J
s:alle .	[E;B_<
s:alle monate	AH3G;n
s:alle vrij	HIAJ;m
s:alle ⏎	EK:HZN
s:already ⏎	>MaD8S
s:also zum	aI[SD6
s:alta {x}	8IbIFN
s:altri mesi	FRXF=S
s:alumno hugo	<EINKg
s:am #	K1OAE]
s:am .	:JJ;U]
s:am dem	WMFIh7
s:am und	b?MTLC
s:am {x}	LX>ACZ
s:am ⏎	O1j7O:
s:amount #	THHB4T
s:amount :	AN@I(g
s:amount be	4dAFB]
s:amount by	aEEK@H
s:amount on	?4GMEg
s:amount paid	:MLOLh
s:amount pay	w@KOL*
s:amount ¤	Y:TRGL
s:amount ⏎	k5FJD;
s:an .	V>Ga5I
s:an angebot	=JFDYR
s:an by	_IWRL7
s:an on	5ISERU
s:an ¤	aL?ZF3
s:an ⏎	9CMDRd
s:ancora al	<J^?TC
s:and #	XaKEP@
s:and .	3?R:Ma
s:and :	HbAE1[
s:and a	;GRI;[
s:and again	ALINAi
s:and agreement	<L>MKk
s:and are	[LaI4F
s:and at	KKbHa;
s:and back	EM;HgJ
s:and bathroom	gKOON:
s:and be	>Q@E3p
s:and before	BKHE7d
s:and by	_EgG5/
s:and can	NKaE:F
s:and cover	HMCJLa
s:and due	hBUK9=
s:and for	:L=]Cf
s:and have	RN:J@Z
s:and in	:LaG^>
s:and is	^JYM>=
s:and it	KE&<z0
s:and last	XWeL>4
s:and later	hLX?=0
s:and must	aM@LP=
s:and new	AJ:NGn
s:and on	IKjCg/
s:and other	aJCL?O
s:and runs	JNcMI@
s:and the	JVDT2g
s:and to	GFgC;N
s:and until	PLwF4&
s:and up	ZJ<F=]
s:and us	9MHDfP
s:and work	BLDKFd
s:and you	8aMWQM
s:and your	9AA_@d
s:and {x}	XBPJ=O
s:and ¤	?XNQAZ
s:and ⏎	Y7?BbG
s:anno #	IKdH@@
s:anno corso	HNfMK;
s:annual :	aB?JTJ
s:annual meet	6G>J]O
s:annual statement	HK7LGi
s:annual ¤	SYTK@8
s:annual ⏎	CGGJDf
s:annuelle #	6cNIKL
s:annuo #	?d9IMU
s:another .	;>Xd6I
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	FQb9a;
s:anterior #	Q?ENLX
s:anual ¤	6UiRD4
s:any .	LNXMa@
s:any after	2H^I;W
s:any by	TJ4;f9
s:any in	SK7DOV
s:any or	GIAI8f
s:any until	ZMaX>;
s:any up	bL0SLR
s:appel fond	IMEOMb
s:appointment on	KMFEj7
s:approv #	4GBLDn
s:approv ⏎	W6:JYS
s:approvato assemblea	gCJNE;
s:apt ⏎	EK=NEe
s:are #	YE>E6V
s:are .	l?g;)8
s:are be	:M@GZb
s:are by	GL[J=S
s:are days	dLFNA@
s:are for	bD7GGM
s:are from	UJ6J[M
s:are in	]Y7G7Q
s:are on	N=cYPB
s:are out	NIWK@K
s:are the	7ITIS[
s:are to	QAUI6Y
s:are until	]G0:"h
s:are up	TNTIZ>
s:are with	7K<I9o
s:are your	OK[LV:
s:arrear #	f@GLI>
s:arriv {x}	6GPG6h
s:arrival ⏎	IG<9^Q
s:arrive échéance	;Ba=;Q
s:arrivée du	LKGOKa
s:art #	2SJYXJ
s:as .	4a?EYW
s:as :	lV:LE:
s:as as	;^kX;.
s:as asked	_>9HBZ
s:as {x}	OK<NFg
s:ask a	GJ<EaL
s:ask the	aIDI3P
s:ask to	OLXG]/
s:asked by	BNIL@c
s:asked to	8K]FG]
s:asking to	=N@D@g
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;N["W
s:at %	cHPKEC
s:at .	D?93Qe
s:at :	WE[>M>
s:at addres	FKaCKG
s:at agm	<NJNKh
s:at am	[JNK1M
s:at branch	cK?MW:
s:at charge	>KFIYW
s:at corn	BNJOGc
s:at crown	JNDOaC
s:at desk	EDHP0h
s:at end	ZISP5O
s:at first	[JDN:N
s:at home	OMBMDc
s:at lane	WM=KM]
s:at latest	ZH?HTF
s:at of	ML]I^9
s:at office	=K^>YD
s:at on	DAPD"d
s:at post	^J;Ia?
s:at price	PJ7E<a
s:at request	>G@MHj
s:at street	=L<LYP
s:at time	4M=K;m
s:at ¤	fEDMD<
s:at ⏎	gELK0C
s:attiva {x}	>AU?=X
s:au #	GD7fQF
s:au .	0NW?aI
s:au :	_=:ETG
s:au de	9fPAV?
s:au du	;D]HCN
s:au jusqu'au	RF:E9g
s:au tard	R>BSOP
s:au ⏎	-[6J,m
s:auf #	;WTFaC
s:auf konto	a26D?W
s:auf ¤	iBDUL3
s:auf ⏎	:J?G@i
s:aura le	CaEJW?
s:aus ⏎	?GBA]Z
s:ausgestellt :	GN9N>m
s:authority #	GMJONa
s:auto #	?>D]C[
s:auto ⏎	=A]<?Q
s:autolettura dal	GH7Ig@
s:automatically your	9<;LMn
s:automatically ⏎	YVIXC?
s:autopay for	=PVLHa
s:autopay on	?a@NFJ
s:aux du	RV^G<@
s:aux ⏎	JMKOAe
s:avant :	OaWV<:
s:avant {x}	CWID3c
s:avant ⏎	[<_I<B
s:avez un	HEGJDb
s:avis contravention	=NKMFh
s:avise del	=L@Jc>
s:avon le	=@FK=i
s:award ¤	=DEMaQ
s:año termina	ESZ;EN
s:años ⏎	@?MG[K
s:b #	U4[DTC
s:b .	@a<Eb<
s:b validity	GJDKDa
s:b {x}	DKKMAa
s:b ¤	5:nKAC
s:b ⏎	H<TG4a
s:baby due	7HBMMc
s:back on	;aaFEF
s:back the	2CZBaE
s:back us	8N@A[R
s:back you	NFbC8N
s:back your	B]IB=_
s:back {x}	9HOJQa
s:back ⏎	HC5IPa
s:baja el	FE5R=d
s:bakker vervaldatum	<LLOMe
s:balance #	F,aFLY
s:balance your	aGDMAI
s:balance {x}	O?gMG>
s:balance ¤	W3VH8M
s:balance ⏎	BC2I>s
s:band ⏎	JNCNOb
s:bank .	ZaVG[3
s:bank be	U:7F]G
s:bank by	DH;DXa
s:bank no	fGIMF:
s:bank on	JT@HBX
s:bank or	k>?J>D
s:bank the	6[WNHO
s:bank your	aD?ICU
s:bank ⏎	4F[H=S
s:bar am	AHGNKc
s:based your	cK6NI]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOON:
s:bay ⏎	HMEOCf
s:baño #	@INOMb
s:be #	FcIKAH
s:be .	IEED1h
s:be :	Q:7LAa
s:be after	IE[I9S
s:be and	9IpE2:
s:be around	UCaNMB
s:be as	]dRME,
s:be at	aCXF%D
s:be automatically	A@6LIp
s:be back	VK9H_D
s:be before	C?U?[L
s:be by	I1W<SZ
s:be for	Q1EZXO
s:be from	lPDDR:
s:be if	bIFSF9
s:be in	a)?>f;
s:be no	gKE<BE
s:be of	6FUINZ
s:be on	OUFF2Z
s:be online	PJIL:c
s:be our	mG>W5:
s:be out	3]1LCh
s:be over	RI;L^O
s:be the	O>69_S
s:be through	dC7KDD
s:be to	Q^B5WG
s:be until	bDV5V:
s:be us	QF._AR
s:be with	F8QVWO
s:be within	eN?MY5
s:be you	-HPGCk
s:be your	/9HFKl
s:be ¤	F[?J^H
s:be ⏎	0VVLHb
s:bedrag #	Bc8FCK
s:bedrag ¤	Y9aMJ?
s:been .	8:c:.V
s:been at	_NSH=E
s:been by	QEHa8S
s:been for	NDeEOD
s:been on	bGHKAE
s:been since	@HaIAI
s:been the	dNAM>K
s:been to	7GAGWd
s:before .	I7;@;k
s:before and	@MXMa@
s:before close	PM?^S=
s:before ends	DObAFG
s:before on	PD@XOO
s:before whether	GMcKMA
s:before ⏎	KCVI>U
s:begin :	AK5KiC
s:begin {x}	>ISCUQ
s:begin ⏎	LMkL>9
s:beginn #	DLjL;7
s:beginn {x}	YE:D6e
s:beginn ⏎	9>V6:R
s:behandlungen {x}	GJEONd
s:bei am	]=WI:D
s:bei bis	RF2RXK
s:being .	4KCE[_
s:beitrag #	U6?YIX
s:beitragsnummer #	<JJNIg
s:beitragsrechnung kraftfahrtversicherung	eCDJDC
s:benefit #	7GHLGl
s:berth #	aE:M@N
s:bescheid #	GMIMKd
s:bescheid einkommensteuer	FLHNLa
s:beste ⏎	+G5AdV
s:bestellen bis	=G=;^R
s:betaald #	9EJK=i
s:betaald ideal	AIKN:k
s:betaalt twee	hFHJ><
s:betal op	WV:JGI
s:betalen #	bE>ARC
s:betalen :	FH:I:g
s:betalen drie	aDFNKD
s:betalen eur	F8GMGa
s:betalen {x}	T<KJ7V
s:betalen ¤	f<GLIA
s:betalen ⏎	_29H<T
s:betrag #	YC;G:O
s:betrag bis	a;C?:R
s:betrag erhalten	D@PKYR
s:betrag eur	^WLMJ5
s:betrag spätesten	bGGE?A
s:betrag wir	SXLML;
s:betrag ¤	8gAD<Y
s:betrag ⏎	a,AJBH
s:beträge ihrem	;jHJJ6
s:between and	GDAIId
s:bezahlt {x}	a[SKE<
s:bezahlt ⏎	R63CcH
s:bezwaar kan	9N@=aP
s:bien votre	EJ=JIg
s:bij .	A@EEaG
s:bijdrage #	S:BJLW
s:bill #	dA<HLB
s:bill .	aJBKAK
s:bill :	ND*I?p
s:bill for	CNBOMe
s:bill is	aKNNLD
s:bill ready	=aHNAU
s:bill rs	aMHKHC
s:bill the	^V;KHC
s:bill your	g37IVF
s:bill {x}	Z6XG8N
s:bill ¤	d@BIDG
s:bill ⏎	0E4CVp
s:binnen dagen	PE=JJa
s:birth {x}	HL:MCm
s:birth ⏎	JOCOKc
s:bis #	aA:=-Y
s:bis uhr	4G2FaN
s:bis {x}	O2YNWD
s:bis ⏎	KVKQ6T
s:bitte sie	R=91jI
s:bitte zum	SE7Ya6
s:bitte {x}	XH>Z9V
s:blijft tot	[EAD9S
s:bloccato al	>R6F=i
s:boiler on	[?GMMK
s:boiler {x}	@LFM_G
s:boleta ⏎	i?8HA?
s:bolletta .	HKBOMi
s:bond #	;GUMaT
s:bond on	:G_FTG
s:bond ¤	BLJNEb
s:bonjour ⏎	EBaLVC
s:book #	7HXK]H
s:book :	CMFOIf
s:book midnight	GMANBd
s:book on	MISC8T
s:book the	]KBK4Z
s:book {x}	V@1KRV
s:book ⏎	YC8Je>
s:born {x}	HM?M?l
s:born ⏎	>F5JYY
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<?
s:box ⏎	BLFL<a
s:bring account	oLBKE3
s:bring on	;KFMaP
s:bring to	bMBM9U
s:brut net	-CMLGt
s:buchen ab	7iHLK;
s:buchen am	WWCGJ3
s:bulletin paie	HMGOKb
s:bureau le	aKHH9X
s:bus ⏎	8YaHAE
s:buy get	NOBOMa
s:by #	TC5H:a
s:by .	4CY;Le
s:by :	NE7X7[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	jD9EV=
s:by bank	FB<G7m
s:by before	QJDL;Y
s:by board	=M?M9k
s:by by	nMFJ@4
s:by company	CNJNNa
s:by debit	#aNH:X
s:by in	WIIN@O
s:by of	VH3GDY
s:by on	8[D<9p
s:by or	S>AEJW
s:by please	<HBMU^
s:by pm	XF0YZ=
s:by the	jNIK@7
s:by transfer	7ICMDk
s:by until	MLTE;V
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
s:cad :	DHKMNa
s:cada mese	>:SE=a
s:caduff .	MMCMMa
s:call .	AJFIDd
s:call by	9KFL[U
s:came on	-HXKBe
s:camp ¤	_OOPP@
s:can be	4IS?RT
s:can collect	TFHM=]
s:can from	>ODNGj
s:can get	bJEH=M
s:can have	XNIHW8
s:can it	oCL6DB
s:can on	3HSBYS
s:can seen	DMGMBb
s:can the	KIU[)U
s:can used	.F]E5Y
s:can without	=K<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZU
s:cancel #	>JLZAX
s:cancele del	FM@_IF
s:cancell you	?M6=9t
s:canone ¤	BY8IMa
s:capital ¤	X?HKBP
s:card #	HKXD7Y
s:card .	b8a@>8
s:card :	:UgJI0
s:card be	aVOLJ7
s:card file	Vf9UB,
s:card on	dC8JGQ
s:card paid	?LLLEa
s:card the	Q9TD[I
s:card to	OIaK;U
s:card you	D>bE@N
s:card your	9FaKFI
s:card {x}	?MQY0Y
s:card ⏎	7I]LC]
s:cargo cuenta	R_IKK4
s:cargo saldo	BC?KKi
s:cargo tarjeta	8S[]>E
s:cari ⏎	CF<IbG
s:carol candlelight	CMBF=g
s:carte le	ZJH:[K
s:carte stationnement	LMkLK3
s:casa ⏎	JI?JGe
s:cash #	HEFLBa
s:cash card	II>I<b
s:cash no	GNKOLa
s:ce dica	<K3SZH
s:ce ⏎	CK7HAl
s:cerrada {x}	HMHOKa
s:certificate #	?K^H8L
s:certificate valid	MNaNJB
s:certificate your	GLlLG3
s:certify the	?IWMG[
s:cette avant	gLFHE>
s:cette est	cFcKD4
s:cette pour	bMMMLA
s:chang term	DM@NKf
s:chang the	9I7JbM
s:change #	8GEM4o
s:charg #	Jj=^91
s:charg .	>KNONc
s:charg :	.aAK@Z
s:charg the	-O=VGk
s:charg your	5VUHAT
s:charg {x}	Sa:JGA
s:charg ¤	a9HMOO
s:charg ⏎	c73FYM
s:charge #	XQ;O@M
s:charge .	CG@ICd
s:charge automatically	bAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP8
s:charge the	dD=J^8
s:charge to	;CUTXE
s:charge {x}	KKBMIb
s:charge ¤	gS7@@A
s:charge ⏎	NC>E=h
s:che il	;aUGAE
s:check :	HFaJ6G
s:check be	9HBE@k
s:check is	=E1J[a
s:check on	8]9NE[
s:check out	VEVJ;L
s:check room	AFAM9i
s:check the	XMHJ2Y
s:check {x}	cD0H8e
s:check ⏎	4BeJL5
s:cheque .	8M?G_N
s:cher ⏎	IJ_L^?
s:chez le	;>^TFO
s:chf #	MMWE7U
s:chf each	bMOOO>
s:chf ⏎	je=<%7
s:chiusa {x}	ANCNHe
s:chiuso {x}	HLEMFc
s:chiusura :	FKDMDd
s:chèque #	A[BIaC
s:chère ⏎	IJTM>^
s:ci .	YKfF96
s:ci entro	4J;VQW
s:ci il	=IHO]K
s:ciao !	TNBJ<a
s:ciao ⏎	8=g@3G
s:cimitero alle	BL?KBf
s:ck ⏎	ALMONc
s:claim #	5<PJ;_
s:claim the	8JEH?j
s:claim {x}	ICGOBd
s:claim ⏎	5HJN@n
s:clas reanudan	FH>LWW
s:clear by	uJ@F;/
s:clear {x}	6KANFn
s:cliente #	JNIONa
s:cliente la	LMaOKE
s:cliente ⏎	6JDGEm
s:clos #	MHIK3b
s:clos :	;M3H_Q
s:clos book	wJ9L<)
s:clos for	UHCMa8
s:clos on	6GSNIX
s:clos the	]M=L>M
s:clos to	IODOIb
s:clos {x}	7I/JUw
s:close account	6AVi7F
s:close busines	VEQE?N
s:cm ⏎	MO=OIe
s:co #	V@aI>@
s:co ⏎	HMINKa
s:code #	0E;@Uj
s:code l	EOIONa
s:collect #	Oa@KJ=
s:collect by	<PEKaT
s:collect on	^TKMH<
s:collect the	@aKOCP
s:collecte sapin	INLN>e
s:com #	]K7L8Q
s:come .	[K>U8V
s:come a	<IZKaD
s:come an	>ISJDU
s:come by	aBFJ:S
s:come for	dBE?a;
s:come it	OKTKa?
s:come its	4CdG:I
s:come of	S[;NJC
s:come on	L1MG2[
s:come the	LEeA.L
s:come to	UL_L<G
s:come your	[b4E;B
s:come {x}	CF9HVa
s:come ¤	aGHL>H
s:comme :	BBHNId
s:comme nous	>:LLGf
s:commenc {x}	DJqMI/
s:commencement ⏎	DLaCFB
s:committee on	WKAN?Q
s:como el	]L9e?2
s:como tarde	N:PY7M
s:compra {x}	6LlG;9
s:compte #	S;;CDa
s:compte l'élève	BJJMGd
s:compte la	_@CIDH
s:compte le	MfJUJ9
s:compte ⏎	CKENKd
s:compter {x}	HJaKGE
s:con #	D89G9f
s:con .	:N6AOa
s:con :	QGZ?:P
s:con de	=GREAZ
s:con días	@EPW5a
s:con el	/LWKG^
s:con es	CFPBh8
s:con il	>[KHFT
s:concepto abono	BC?KKi
s:consegna :	HIDK=a
s:consumi {x}	FKINJc
s:conto il	3TAA5]
s:conto {x}	IGDNCf
s:conto ⏎	B@]MJV
s:contract #	6ASCCU
s:contract date	>I_GHD
s:contract on	JLG@H_
s:contract op	LIbNE@
s:contract the	SN=NM_
s:contract to	_MK@aB
s:contract your	8JhMJ?
s:contract {x}	=JD]GW
s:contract ¤	cB;[E>
s:contrat #	PA9@>o
s:contrat le	EH-HJt
s:contrat n	EK0KLs
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	JMaLJG
s:contrato el	]FD;=Y
s:contratto #	>_CW=H
s:contratto il	DCEC>d
s:contribution #	eaFNF4
s:contribution ¤	P?>NJY
s:copia cortesia	CKFOLe
s:copy the	ANDNDa
s:copy your	<NRMc@
s:corso al	aNEQJI
s:corso il	9C^GBM
s:corso {x}	:Ef>7H
s:cost #	UQDU8O
s:cost .	^>DLa@
s:cotisation #	laEKI'
s:cotisation ⏎	aH:NM^
s:could be	EL@NHe
s:could have	EMHK;c
s:council #	nHDMN8
s:council ⏎	aJ?LHM
s:cour le	CGjD<A
s:course on	>M>MDi
s:court ⏎	=HJK=d
s:cover :	BGZF@M
s:cover out	BKDEXa
s:cover stop	>MGMN^
s:cover the	fJWGC8
s:cover to	6HaCZE
s:cover until	FN@MLb
s:cover your	:KZLHN
s:cover {x}	>JFa=]
s:credit #	I@<KFd
s:credit you	>JEMBg
s:credit your	5DFMHm
s:credito #	<AEGAh
s:crouch mrs	KLBOMb
s:crown on	INCNaC
s:cs date	ALGNKe
s:cs ⏎	CKFM@h
s:cualquier colaboradora	IDIIGa
s:cuenta #	-cBIH_
s:cuenta del	O?KJ?a
s:cuenta desde	FLAILd
s:cuenta la	^ZHKD<
s:cuota #	SfKOC<
s:cuota :	KT8KLa
s:cuota de	a.?ZFR
s:cuota limpieza	PaIHG=
s:cuota {x}	_@HNMN
s:cuota ¤	3;WTIe
s:current :	@GWLMW
s:current statement	EKFNFf
s:customer #	XX]LC<
s:customer .	^L?OKJ
s:customer :	?L>LJl
s:cut on	BM>NJg
s:d #	AGKI9h
s:d b	CL-LGu
s:d pringle	LMBNNc
s:d ⏎	4CQI<a
s:d'hiver le	GHZK;Q
s:d'ici {x}	AGUJ6d
s:da #	XDN<)Q
s:da .	SKaIa,
s:da a	NV:B_C
s:da entro	D3^E^A
s:da il	6[GCi5
s:da per	d;B]U8
s:da ¤	JN;MEZ
s:da ⏎	[@G37Z
s:dag ⏎	@JSBZI
s:dal .	]MPe2>
s:dal al	D;SMXM
s:dal conto	AiHKE7
s:dal ⏎	*5a3QG
s:dalla .	>MXG^H
s:dan de	W@hR31
s:dan u	OI,[WL
s:dan uw	2APR*_
s:dan vóór	<M@Oc9
s:dank ihre	SJBCe<
s:dann bis	8HR^EF
s:dans boîte	ZI?A_>
s:dare ⏎	IJHMJa
s:das #	PN/:9[
s:das .	5]:FUQ
s:das am	A_aE:D
s:das bis	RE,fIC
s:das endet	FIqKH/
s:das für	La>D]<
s:das in	ILGK=f
s:das ist	6FQFRc
s:das von	0DEKCq
s:das wird	9B@G@o
s:dat ?	MOEe<K
s:dat op	RV=a;H
s:dat tot	]IHRO4
s:dat we	BbGGOD
s:data descrizione	GDHKHd
s:data emissione	DB@MGf
s:data scadenza	3SiHI=
s:data {x}	K=NI^A
s:data ⏎	?DAL?k
s:date #	;7]G7X
s:date .	YJ9KJO
s:date :	L7^@%U
s:date amount	9=GJ@m
s:date birth	HL@MHq
s:date charg	T=JGFR
s:date commencement	EM1NJq
s:date date	R71E5W
s:date de	Z@6^HG
s:date description	;LMMKi
s:date detail	=GINJl
s:date due	c<<G>C
s:date débit	EHKMJc
s:date expiry	9FnIH7
s:date fine	hKCMA=
s:date garage	c@MOGA
s:date inspection	MOEOMa
s:date issue	aD5FBX
s:date la	HMGOLa
s:date maturity	:LXLHQ
s:date on	?IFMFk
s:date opération	EEIKGe
s:date out	DJINKd
s:date paid	gKDL;C
s:date payment	d69H@E
s:date prélèvement	)xHLK-
s:date qté	<?JL=l
s:date registration	?M4MKr
s:date service	@K@NKr
s:date the	UF8_WB
s:date this	<FgA?D
s:date time	?LHN;m
s:date to	:L@NIk
s:date your	5F?I4u
s:date {x}	aS[?2@
s:date ⏎	bQPEI>
s:dated .	UL<LDb
s:dated amount	3JMONn
s:dated of	KMCMLd
s:datum :	UA9E3U
s:datum ⏎	U<XD2L
s:day .	7H4E8s
s:day :	?L4KCq
s:day day	DIHK;l
s:day payment	GF?K=a
s:day the	b>C?*W
s:day us	8IVEJW
s:day {x}	6G;MRa
s:day ⏎	FBJA>d
s:days #	:KaNKU
s:days .	AGaa;G
s:days grace	cLGIH7
s:days pay	aKHLa2
s:days the	CLZJ4V
s:days this	aJ?JDH
s:days your	JM@aZE
s:days {x}	aF.H7P
s:de #	ZM;9ZM
s:de %	LJ4KIa
s:de .	hR@KJG
s:de ?	/CN@aO
s:de a	^8B4+e
s:de al	AC?IHj
s:de au	<B[Z;E
s:de avant	RI-QBW
s:de begint	DE=J^J
s:de compte	4qBJG2
s:de comunidad	_TFH<F
s:de con	?F:WCd
s:de contrat	XAIS=T
s:de cuenta	8a>GYI
s:de de	4LEF][
s:de del	aPQH7G
s:de des	ILHL;h
s:de die	X[;H6M
s:de droit	=FfB@B
s:de du	J;:B1l
s:de días	=EbL;H
s:de el	*PZ;TL
s:de en	JBdY"I
s:de es	?JNU<W
s:de est	6AQE^M
s:de et	La6K<M
s:de euro	<?DMGh
s:de facture	BIENLf
s:de faire	dKMHDB
s:de h	FKBL?h
s:de hacerlo	BG]J@J
s:de in	0:=YeH
s:de is	4<KD]T
s:de jusqu'au	5>2Yl8
s:de komt	_C:IPH
s:de la	KLI=UW
s:de le	aMAEAS
s:de les	?EbGZ=
s:de ley	FG9DAm
s:de loopt	=YMB?S
s:de met	?D5Aad
s:de mois	;YjR;7
s:de n	6>M@2g
s:de niet	]F^Q8>
s:de no	<IAAeA
s:de op	YP<MTJ
s:de part	TCLbZ3
s:de personn	X@CMES
s:de por	6S7G=f
s:de pour	YIBZ=J
s:de que	,QI?:c
s:de s	=[YMIE
s:de se	-kD=W@
s:de tegen	Q>>J[L
s:de van	?PG6P_
s:de voor	LTE8UV
s:de votre	RL@EWS
s:de vóór	_@aOP,
s:de wordt	3ZV>:R
s:de y	8N,ERi
s:de {x}	K'aC:R
s:de ¤	PP;I>Z
s:de à	g5.B4S
s:de émis	JNGOLa
s:de ⏎	3N0CZh
s:deal on	CKaMNE
s:dear of	=L[N=[
s:dear the	=L>KEf
s:dear your	5TiKF;
s:dear ⏎	WE9HK^
s:debe ante	aAX;4M
s:debit #	;oDLJ5
s:debit next	=eX_:3
s:debit the	XgALG0
s:debit we	:ZML@Y
s:debit your	BgELF=
s:debit {x}	>H?LEe
s:debit ⏎	)naI;7
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=B]IBW
s:deduct your	XjFNH2
s:dei ⏎	;I@I^M
s:del #	b3IF3W
s:del %	jKFMG9
s:del .	HLP9XN
s:del :	R1c[:E
s:del al	a=J?DR
s:del ante	aCcBa0
s:del di	RKUM?V
s:del e	>L=G^N
s:del hasta	YGoB76
s:del il	TF[K6I
s:del trimestre	_:>F_=
s:del y	X@/?RZ
s:del {x}	ACQF@]
s:del è	@MUJ=Y
s:delen ⏎	n=HJ>6
s:deliver to	FLHN>b
s:delivery #	XABK>O
s:della .	CDX?;a
s:della ⏎	<B@GOa
s:dem am	Ke-G2P
s:den #	UCdE><
s:den .	LHAF<g
s:den :	>IJK1m
s:den am	0a7W3]
s:den bis	D=P]a=
s:den für	W@]EV;
s:den geht	HK@JHc
s:den ihrer	IM@IKd
s:den {x}	Y@HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	e=HIS?
s:deposit :	NH4G;e
s:deposit the	^L@J@L
s:deposit your	R<JLCY
s:deposit {x}	<MDK[Y
s:deposit ¤	X:=I9T
s:der #	MI@9YV
s:der .	4US9+a
s:der :	;@aCaI
s:der ab	MKEM@g
s:der am	SUB8c>
s:der auf	iH_HB3
s:der bis	aADG"b
s:der für	TPO=8V
s:der hat	<I@FBg
s:der ist	i>VBD;
s:der kommt	?C:GO_
s:der läuft	CDi?;F
s:der nicht	_>GCGI
s:der vom	9AOGWU
s:der von	TWS7CM
s:der wird	,eAYH?
s:der wurde	<GUC?]
s:der {x}	Z@FYb9
s:der ⏎	W>7WPY
s:dernier de	XCGS@U
s:dernier pour	D[:^S<
s:derrama #	Ta7JBB
s:derrama el	jCJGG7
s:des #	L?1ABa
s:des .	BM^H_=
s:des :	1>XIXP
s:des de	FHBH6i
s:des du	GFUL>V
s:des et	;I@I=o
s:des le	8J<UaH
s:des vallé	IKEMIb
s:des ⏎	0B6CbT
s:description ins	@NMONb
s:descrizione avere	GDHKHd
s:desde #	aJUG:M
s:desde {x}	G1_;GS
s:desde ⏎	=@d<?D
s:detail credit	DIJOKd
s:detail in	@GEM?n
s:detail ⏎	EL@NGh
s:devi #	AE7LDl
s:devuelto recibo	IDJNMc
s:deze is	AI4]>g
s:di #	NM+>aW
s:di .	-OCUFl
s:di :	<YX<;W
s:di anni	KMeNJ<
s:di anno	DJTK]@
s:di del	>EaK?J
s:di entro	bB2^9J
s:di euro	].JA/S
s:di il	=Dd?7K
s:di in	EZ_U;>
s:di mesi	DEX;A[
s:di n	HD>NLm
s:di {x}	:=OH:g
s:di ¤	YQ;D_8
s:di è	>A8]b@
s:di ⏎	07<AVa
s:dicembre #	a5-LKW
s:die #	EOG7N]
s:die :	a?CS7T
s:die am	=I18_Y
s:die beträge	ACIOIc
s:die bis	pB-ZD1
s:die den	=]9IEU
s:die der	:GBL9p
s:die für	RW^9O=
s:die gilt	8H^U9H
s:die haben	CIHKDa
s:die halbzeit	FLFKaC
s:die hat	GDFMGf
s:die ist	T?jBJ<
s:die op	69>I9u
s:die rate	a^INI9
s:die sind	SJ>IF[
s:die termine	FLFKaC
s:die von	?ca?CM
s:die wird	e@1B<U
s:die zum	:I[B@U
s:die ¤	NeBEBE
s:diese bis	SL:?bD
s:difference #	aB@J>O
s:direct .	?U>K?_
s:direct :	?VKKGT
s:direct of	4LGMKi
s:direct on	4VDIUV
s:disdetta il	HJ;YF_
s:dit voor	cNBGC<
s:dit vóór	J@AEYW
s:dividend #	=MKNHa
s:divieto sosta	LMIN>f
s:do #	r;7G,1
s:do .	HP:FO_
s:do before	WL9=a3
s:do by	ZK<WN;
s:do have	6M>GDj
s:do want	HMae<;
s:do ⏎	GC;J<h
s:dob ⏎	=BNI6h
s:doc .	CMGOKb
s:document :	AL:H^W
s:doit parvenir	LH;YVJ
s:domain invoice	hCNLO:
s:domicile ⏎	LJ;L?j
s:domiciliër op	_F>FFS
s:don't card	bAKMKC
s:don't it	7KaU6U
s:don't the	BK38gW
s:don't to	=A9e5g
s:done due	4E^GFK
s:door #	OI@F8e
s:door ⏎	?XNG=W
s:dossier #	3JFK@q
s:down the	fGLLa4
s:dr .	<I@M:p
s:dr ⏎	@LNI^G
s:draw on	9KAMXY
s:drie op	DC^H:P
s:drie ¤	h>DMJ;
s:drop your	>FaKDM
s:du #	P1"B8n
s:du .	AKI:Gg
s:du :	<UYT-Q
s:du de	QEPZX@
s:du est	KL/a[E
s:du soit	lGPFB:
s:du {x}	EH>J3u
s:du ⏎	9,t9N8
s:dublin :	IMEM3m
s:due #	dA7GQA
s:due .	N50G[Q
s:due :	a3ADg/
s:due amount	n3JLH8
s:due be	@E3J7q
s:due flat	c@MOGA
s:due of	.JCK@u
s:due paid	=MOONd
s:due renewal	@?ZADO
s:due the	U@XGY?
s:due you	<>9I7n
s:due your	;<:KOg
s:due {x}	15?D^n
s:due ¤	0f;J1h
s:due ⏎	d0)ESF
s:dura el	AMa@=M
s:duración el	A<VIDT
s:durata #	;FpDE3
s:débit ⏎	BHGM?l
s:début ⏎	DHgJ@:
s:délai paiement	T@BGaF
s:délivré {x}	FKeLG>
s:día pago	cJKKN<
s:días .	?F;M=l
s:días el	>GUG<]
s:dû #	HFFBCa
s:dû ¤	r=>JJ.
s:e #	^j%>4:
s:e .	S;DX-Z
s:e by	hMAJ[0
s:e il	6<UEXT
s:e {x}	UF:K;X
s:e ⏎	88=HaR
s:each .	WARZ<G
s:each by	bMOOO>
s:each these	r<?NK3
s:each ⏎	[W?KDH
s:ee ee	:H@I?i
s:een .	R8U<RM
s:een met	]Ia>M<
s:een op	?EP]:U
s:een van	M>JSBX
s:een verlengd	KNAb@D
s:eerste :	+G@DUi
s:eerste {x}	BS_D@L
s:effective :	7GLHCa
s:effective ⏎	GIgCA<
s:ein .	<HS_9Q
s:ein jahr	Q?>aBV
s:ein lastschriftmandat	EHMKLa
s:ein von	]=IFJW
s:ein wir	.@L<Em
s:ein ⏎	AITI7a
s:eine ist	7@W97h
s:eine von	T<]>CU
s:einer von	:I[UF8
s:eingang kündigung	NN@ILc
s:el #	W^;D[?
s:el :	bIDJBD
s:el ;	JZ8UVC
s:el a	aV2L*X
s:el ante	cA98AM
s:el cierra	2IQG7g
s:el con	6U6@l;
s:el de	>6O16o
s:el del	YC3?Ja
s:el el	>kF2NH
s:el en	TSJ:XH
s:el es	a@REa4
s:el hasta	aHA4VK
s:el no	]F;JON
s:el nos	H=aIBS
s:el para	YF/X7Z
s:el por	AZ<>]F
s:el que	aC1=5[
s:el recibo	?aCEFE
s:el se	IaJ99Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	LXO:DQ
s:el {x}	X_MN1G
s:el ⏎	B8E1Ne
s:emessa scaduta	>HKOOf
s:emisión ⏎	gG5LIB
s:employee :	JNEOMa
s:employment ⏎	@KdLDH
s:en #	[>LD8N
s:en .	G8MFYQ
s:en :	?EXXbC
s:en a	MB27.u
s:en app	ZG9e2F
s:en banco	4RCH^M
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	:dMBYF
s:en del	7;0M<t
s:en du	aH@NIO
s:en el	,J<BIi
s:en entidad	IDIIGa
s:en faveur	D;<D;f
s:en fecha	RfCGA6
s:en fois	hJ?G9@
s:en hasta	M:PXEM
s:en junta	:GCJ^O
s:en jusqu'au	4Ea4RM
s:en la	Y<:MZF
s:en le	A7<a(f
s:en o	NFSb5E
s:en op	4;TCUV
s:en pago	V]INJ:
s:en tarjeta	XL:Z;N
s:en tot	LNgML9
s:en tv	BAdJ>B
s:en vece	[>EM?P
s:en {x}	N9HZHY
s:en ¤	/T;V^T
s:en ⏎	?=<<Z^
s:enclos and	;OEJl8
s:end :	<GVFHQ
s:end contract	KKXaE;
s:end its	GNaNOE
s:end the	VH;_<W
s:end {x}	7KlQC7
s:end ⏎	_EaD;8
s:endet am	[DPD;L
s:ending #	>f?GLD
s:ending on	[R5KFH
s:ending will	CaRNND
s:ending ⏎	PbWKB7
s:ends #	8KmI<:
s:ends the	Q6VJCQ
s:ends {x}	]@7Q@W
s:ends ⏎	Z:WV@F
s:enero #	YY>CGE
s:entidad .	;JLLGc
s:entrada ⏎	@KaKSB
s:entre #	W9<JQU
s:entre {x}	977JY_
s:entro #	eBJ[@;
s:entro giorni	QI:H4i
s:entro {x}	aJ%6IY
s:er #	ZUYIH?
s:er bis	RK8N<_
s:er fällig	e8HMIC
s:er op	89^AYL
s:erhalten ⏎	?MILFc
s:ersten abschlag	KbMKH?
s:erteilen wir	EGLKKa
s:erteilt bitte	g=JKC=
s:es #	cGKYA?
s:es .	:FY:J^
s:es am	DCY[>>
s:es bis	>EEUOZ
s:es hasta	EL[=?T
s:es zu	aNOPP@
s:es {x}	TD8D_M
s:escrito el	GJ;RaI
s:est #	bHTMI=
s:est .	9O5:-v
s:est au	?I6JQa
s:est depui	FJ=MJf
s:est en	:]GNI^
s:est jusqu'au	08o2EH
s:est le	g5%BNI
s:est pour	IHkD@N
s:esta .	ED?JSY
s:estimada :	V;cCZ5
s:estimado :	6KJHHl
s:estimat ⏎	lEOOM6
s:estratto al	IFGLJb
s:está para	BJZ<@]
s:et #	Ta9G[3
s:et :	[YQLE8
s:et d'œuvre	ADnE83
s:et de	aURK@B
s:et la	YDFEa=
s:et ⏎	:HRLF_
s:eur .	WO8PXI
s:eur am	AAEMHh
s:eur by	iKCMDC
s:eur due	cIMN?=
s:eur fällig	SXCNF@
s:eur zahlbar	H@JKHZ
s:eur échéance	ZY6KI5
s:eur ⏎	eU5R29
s:euro .	M=.;Uc
s:euro a	cCLNKA
s:euro bis	DI:KEd
s:euro il	[9YK@C
s:euro in	AbFMIC
s:euro la	YXHL=K
s:euro meno	5X9^[F
s:euro ⏎	j*88>O
s:even of	;JZZS3
s:every .	>L:[=a
s:example :	DA?@9n
s:example register	KMYM=V
s:exercis to	;G=KbN
s:exigible montant	fJLMM:
s:expedición ⏎	;CjI=8
s:expir .	aM>@RI
s:expir the	8MjMK=
s:expir ⏎	BC^I>Q
s:expiration :	@FMIDW
s:expiry :	?EYIDL
s:expiry next	VA?JDP
s:f #	78NH9o
s:f rozeboom	EKCMAj
s:f {x}	_K?M[?
s:f ⏎	Z>PJFK
s:factura #	'47I@~
s:factura ⏎	K;=J<d
s:facture #	SK=KGZ
s:facture du	HHLONc
s:facture le	HGLLHd
s:facture régularisation	HIFNKc
s:facture {x}	HA;JEm
s:facture échéance	o=7KJ6
s:facture ⏎	YB<MJU
s:factuur #	N6:JGd
s:factuur datum	@LEMIg
s:factuurdatum ⏎	T>SGDN
s:factuurnr #	<M@OLh
s:factuurnummer #	AJKMMa
s:faire virement	aNFIGB
s:faktura datum	'JGIDy
s:faktura ⏎	i?ELG:
s:fall be	hNWMH4
s:fall on	]DTF:D
s:fall the	?N<OJn
s:familie #	?JaLHK
s:familie ⏎	9H5G0{
s:family ⏎	Y<=E([
s:fase {x}	FLFNJc
s:fattura #	[9:EDY
s:fattura .	X?CNMU
s:fattura del	TE7LG[
s:fattura il	7FIKGo
s:fattura scadenza	m85GA8
s:fatura :	eA5E;@
s:fecha :	aA=I:N
s:fecha cargo	SK8E@W
s:fecha compra	<H_LDM
s:fecha emisión	bB3JBQ
s:fecha la	;HALVb
s:fecha nacimiento	HLBMHg
s:fecha para	XL=PDM
s:fecha vencimiento	]3N=9L
s:fecha {x}	M9>Z<_
s:fecha ⏎	O[UF:C
s:fee #	AUTC/a
s:fee .	aD<JIL
s:fee be	]G=I[<
s:fee of	hFCMI:
s:fee the	=a<JFP
s:fee you	CBEE@g
s:fee ⏎	[85D9V
s:fees #	[_CID1
s:fees the	A_8D;P
s:ferien es	HK@JHc
s:fermé {x}	LL8NKj
s:festgesetzt ¤	s@KMK-
s:fibra #	7Z]LJH
s:file #	YZ@K8K
s:filed the	ZNJM@V
s:fill the	DNIMd<
s:fin :	9H1I>q
s:fin la	;B[B:Q
s:fin validité	HLgLL9
s:final for	fH@JY3
s:final is	]]ZOE/
s:final on	VA>NEW
s:final ⏎	BIGLEf
s:fine #	PB;G=V
s:fine .	WN<MLa
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	hLDNE:
s:finish friday	eIXHI:
s:finish {x}	_a3LGJ
s:fino {x}	aU8M:V
s:first #	Y_8KG=
s:first :	d:WE3D
s:first at	MX:L4V
s:first certificate	ELaL=G
s:first due	I;NOJ[
s:first each	a;ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Z[FG6K
s:first to	MMJKBa
s:first {x}	aPN>+L
s:first ¤	^7ILIK
s:fit ¤	gKOON:
s:five .	REiIB4
s:five days	FMBMIb
s:fix #	AHeFKB
s:fix up	eO?L??
s:fixed #	=LgNK<
s:fixed ⏎	MM_Na:
s:flat #	BH2I?q
s:flat total	c@MOGA
s:flight #	FJDL9l
s:follow ⏎	s@KNK1
s:for #	H0aWBQ
s:for .	G<L;ZV
s:for :	XWIUa5
s:for ?	CJ<i8J
s:for and	cABDQE
s:for book	UI]Ki7
s:for by	@T,7Ci
s:for callum	<G@LDl
s:for days	AGEG5h
s:for file	JNKM>_
s:for first	PD8I[S
s:for fixed	JMkBG6
s:for flat	XHaKV8
s:for fridge	EKUJa?
s:for from	DJPM?Y
s:for full	I]8Hf2
s:for half	dFAL@A
s:for house	:HRMGX
s:for in	dLCMc2
s:for is	j@MDS7
s:for late	VNbFC@
s:for month	?6aR-Z
s:for new	.ESBaP
s:for next	0^>[DX
s:for of	bHNJ:B
s:for on	_PC=PK
s:for payment	KDQL>Z
s:for period	8IMIB_
s:for price	AL3K@p
s:for quarter	]J<HCL
s:for review	KN=Ee2
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ia]W6
s:for service	CM7MVZ
s:for so	;?=I<p
s:for spring	]DEKd7
s:for tax	:MD>Zg
s:for the	WI-JaO
s:for to	PB,DQa
s:for two	FEHN:b
s:for up	EGID:c
s:for us	aIDMDI
s:for week	aJ^J8=
s:for who	1K?I;p
s:for winter	@M=NEh
s:for year	=GXaGM
s:for {x}	>@*GOf
s:for ¤	V<;B;W
s:for ⏎	Y8-SJZ
s:force to	EMhLC:
s:forfaitaire ¤	iLHJN:
s:form #	<K9KXm
s:form by	UI@YFM
s:form the	9LFFRX
s:form {x}	WFT@SF
s:forma pago	Ki<G?G
s:four :	=LDOLg
s:fr #	[Z%>WG
s:frai #	*<]F:]
s:frau .	9ARI4_
s:frau caduff	MMCMMa
s:frau ⏎	5Va=0W
s:free for	KMLODd
s:free is	5YaW=C
s:free of	/YdDBC
s:free on	CIRM5X
s:free until	<Ga3YD
s:free with	7=JI:d
s:free you	^M>I>K
s:free ⏎	CK-JTh
s:fri mon	GIIM7k
s:friday .	:JCMAk
s:friday monday	@MFMEj
s:friday ⏎	hJEMLE
s:friend the	:AaLFL
s:from #	@M_?>P
s:from .	fBLJ<G
s:from :	Z7_DIE
s:from account	aW=IF=
s:from am	8J=MDj
s:from and	EJ]J?O
s:from bank	F_?QGH
s:from by	P?OWRE
s:from card	aN2DDG
s:from no	VN;ZU>
s:from on	m8*<1E
s:from pm	CK=MKa
s:from so	aBWMDC
s:from through	;KSIBW
s:from to	DAaDXE
s:from until	1HGDT]
s:from up	_KgKE4
s:from {x}	:L>K2w
s:from ⏎	[9m?C4
s:fue el	O=<D>h
s:full #	OKHL=[
s:full by	U<FL[V
s:full must	pNFIH5
s:full {x}	=JCMaQ
s:full ⏎	8EdLBI
s:fund #	b@DLCC
s:fällig :	LXXA%I
s:fällig am	8<AL?r
s:fällig {x}	X4CJGY
s:fällig ⏎	LR9C9[
s:fälligkeit {x}	U?>KBP
s:fälligkeiten ⏎	dhBL@'
s:für #	VbYRG9
s:für :	d9DL=J
s:für bis	@a=EYR
s:für jahr	a<K@IH
s:für nächste	HH;FGl
s:für ¤	9YBV9]
s:für über	IMJMMa
s:g #	8][KED
s:gaat op	AYEB?Y
s:galette rois	;ICIWY
s:garage #	a;XJA?
s:garage ⏎	c@MOGA
s:gas #	>^UF];
s:gas check	IL9N_J
s:gas {x}	IM>NQU
s:gas ⏎	EH8JYU
s:gb #	aMVK@O
s:geachte ⏎	FMHNJc
s:geb {x}	<AUI8a
s:geboren {x}	JMAM=g
s:geboren ⏎	IK<OMh
s:gebühr #	IG?MM^
s:gebühr ¤	a<IZCN
s:geen .	:K_B?X
s:geen op	];;D0[
s:geht am	HK@JHc
s:geht bis	BMXF>U
s:gekündigt .	;GZN7P
s:geld bis	wI3:91
s:geldig en	JNCKIa
s:geldig m	BGP=9T
s:geldig {x}	KJhIG<
s:gemeente ⏎	DJIL>c
s:gemeinde ⏎	;D=M>m
s:general on	BMIOFg
s:general ⏎	HJMM;g
s:gesamt #	O;GIFa
s:gesamt eur	^GKH>S
s:gesloten {x}	KM?MCg
s:get #	IB<HBc
s:get by	UJ8H4a
s:get free	IN9NBh
s:get to	]L=@MI
s:gets on	eO;B4?
s:gewesene ist	?MKNI]
s:gezin omschrijv	<LLOMe
s:gift ¤	9VRNMU
s:gilt bis	BEnB?9
s:gilt {x}	CLh@D>
s:giorni ⏎	FKELAc
s:give ¤	PK<HC[
s:given {x}	_N@KDQ
s:given ⏎	P@THLN
s:già .	j?<IK6
s:go on	U6NH+V
s:go the	fD8K9H
s:go to	6G;?Wr
s:go your	D[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	IIBBCf
s:goes #	@JCOLf
s:goes by	EN=ME^
s:goes of	FgHMN4
s:goes on	O^Q>6G
s:goes the	VD:DAd
s:goes to	@8MC7k
s:goes your	7:<LIp
s:good #	>M7NFl
s:good .	;LKF:e
s:good are	WO?M9c
s:good to	@C[KDN
s:good {x}	EH_J2O
s:graag voor	UMKMY@
s:grant the	KNoNL1
s:grant to	4MiG:P
s:grant you	ANeJG=
s:grati el	@?BTXT
s:grati ⏎	FI<@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	e=KJJ<
s:gst #	3WCNLd
s:guarantee your	ELjNK6
s:guten frau	HKCKFc
s:guthaben #	6KIKLk
s:guthaben ¤	5>EIGl
s:gültig {x}	DHhM@;
s:h #	PG_GV?
s:h del	?O>K<f
s:h du	MOCOMa
s:h h	AL=NDn
s:h le	FLCMKb
s:h {x}	_KYMO?
s:h à	UKAN:_
s:h ⏎	CC@;W[
s:ha .	YKC?c8
s:ha fino	dDWIC@
s:haben am	LCV9<^
s:haben sie	XFCB8W
s:had #	VDZJ@I
s:haftpflichtversicherung der	/LMNMp
s:halbzeit die	FLFKaC
s:half .	QL8HaV
s:half charge	@CHNMg
s:half from	MH:LIa
s:half on	1GXJ<a
s:half the	aH?H3Q
s:half to	dFXHC<
s:half until	AM@L?d
s:half {x}	MUMI6Z
s:half ¤	aMKMI?
s:half ⏎	[K@FET
s:hall {x}	[NEO?V
s:hand #	aJHKCH
s:hand on	VL@M<W
s:hand the	EJaF@X
s:hand to	aM=IIM
s:hand ⏎	MONODa
s:hanno fino	3L:G9m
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
s:hasta #	f:nH=,
s:hasta {x}	M3M7VW
s:hasta ⏎	M<UARK
s:hausratversicherung beginn	JNaL<Q
s:have #	^B17.^
s:have .	^ISG8O
s:have be	QLhWM+
s:have by	LD>OWU
s:have check	mLDJ2?
s:have cheque	iNJK9@
s:have direct	tELKG2
s:have in	TJ?REY
s:have money	QL<?7^
s:have on	?DI?WW
s:have out	ZFdF5>
s:have pay	TM:GCU
s:have payable	AOONLa
s:have payment	UI@=E]
s:have receiv	>NMNJd
s:have the	]9j>.:
s:have this	PLAMHa
s:have to	hLWJ;:
s:have you	8MAMBo
s:have your	=GDA@l
s:have ¤	KI9H]M
s:haven't by	RJRQ]1
s:health ⏎	GHJLEa
s:hear for	ENGKEe
s:hear you	)ARaYE
s:hebben op	=@DLCl
s:heer .	DHCMIh
s:heer ⏎	7@YE8Z
s:hello !	HNFMaD
s:hello your	ELBLNc
s:hello ⏎	3@LHo;
s:hemo su	CC>LIg
s:her on	OH4J4h
s:here the	1K]L@i
s:here {x}	UMbMX9
s:hereby that	BJHNMb
s:hereby to	AO[H:U
s:herr ⏎	8D[@2Z
s:het #	AJXE<U
s:het .	[KO@IL
s:het af	GdPKG>
s:het bedrag	PQ@E@Y
s:het dat	3I^7@[
s:het in	IZAa@<
s:het is	1ZLF7a
s:het loopt	@EqY@0
s:het op	PQ+QDY
s:het tot	aK8Z5Q
s:het uiterlijk	TE[C.U
s:het van	VFV5VH
s:het voor	f@AEJ=
s:het vóór	NH5Fc:
s:het weten	EJWZL;
s:het wordt	7aHS:X
s:het zelf	^KIM];
s:het ⏎	EDEM@i
s:hi your	PH_I@D
s:hi ⏎	C>]CVM
s:hire #	ZG>MCT
s:hire ¤	~;KLF"
s:his on	C_6GTT
s:hogar #	FC<NNk
s:hoja la	B?DK]J
s:hola !	D?ZK;Q
s:hola :	7>GGUa
s:hold date	jMLON7
s:hold the	AMZM?Q
s:hold until	VE(C][
s:holiday :	?CRLAb
s:home is	@MHM<b
s:home on	7LF9d_
s:home your	=I<Ia^
s:home ⏎	AHBFaO
s:house the	aFUN@B
s:house ⏎	VI>IQM
s:hrs cerrado	KKDMHa
s:höhe #	U:8F@Y
s:i .	Y[]F<4
s:i it	YLGK>T
s:i that	OKaI=E
s:i the	QMAGBb
s:i to	=NJNIf
s:i you	-LXL?f
s:i your	RI?I:b
s:i ¤	28jFAQ
s:i ⏎	0C^ERK
s:i'd it	oN=K<8
s:i'll the	:MBMCi
s:i'll you	YMRK?K
s:ich bis	<LGH;i
s:ich ihnen	eJ?ICA
s:ich um	gLIGQ3
s:id #	4HKM;l
s:id de	@E>N?d
s:if #	W@:A=X
s:if after	^F@KGJ
s:if book	8LBG8p
s:if by	WC?Cd>
s:if can't	AND:j=
s:if could	tL>E4-
s:if do	KI7lID
s:if don't	4FOcY5
s:if have	UHX;JO
s:if haven't	MEZaG@
s:if is	aEICJD
s:if isn't	HHa?XF
s:if like	YDQM];
s:if money	iOEHC;
s:if order	?M7E9o
s:if rather	YNG_=@
s:if sign	FNIJ>b
s:if want	EL_]=>
s:if ¤	pMLLG1
s:ihn am	9cILKD
s:ihr #	Y6TF>R
s:ihr :	7C;GPb
s:ihr abschlag	]R>LH<
s:ihr bis	YMNQO?
s:ihr endet	<BO=]N
s:ihr für	>JWJL^
s:ihr ist	7daE[+
s:ihr vom	IM7LEm
s:ihr von	CLcLKD
s:ihr ⏎	?>7?WR
s:ihre #	d?dLK4
s:ihre .	=I7>lJ
s:ihre :	I[@J[D
s:ihre am	V@<KAV
s:ihre bis	YDP8b>
s:ihre endet	FJUYT4
s:ihre für	n3>SD8
s:ihre ist	P<ZCKK
s:ihre vom	:EJC=l
s:ihre wird	IECHNb
s:ihre zum	FHV??U
s:ihre ⏎	KLLU?_
s:ihrem ab	>bNNOC
s:ihrem ein	DeIKK9
s:ihren bis	>N8^^;
s:ihrer wird	/LMNMp
s:il #	c^KB99
s:il .	FIH4]S
s:il abbonamento	E:Y;7T
s:il chiude	BL?KBf
s:il con	SEYF8P
s:il del	8ESCWS
s:il di	Q36CaT
s:il dura	MNeLN:
s:il entro	G=8YUQ
s:il il	1TIGAj
s:il in	TCXB<P
s:il la	[E=GNR
s:il medico	HJOI@Z
s:il non	aG;>DS
s:il numero	FG?K?j
s:il passa	?Y@KZI
s:il per	]>IVPC
s:il posto	EK]Jb6
s:il può	>IMVTU
s:il resta	?J7E>m
s:il scade	ACrG=.
s:il si	6J[=7a
s:il va	iLA?]/
s:il à	VGdHZ3
s:il è	GCe:CL
s:il ⏎	>BQ8l?
s:im #	2F4CWb
s:im .	>6>QOc
s:im bis	PF7<RW
s:im ⏎	XJSU/I
s:imola ⏎	MLcMK>
s:importe #	OBSA:W
s:importe :	^TCLD?
s:importe límite	G?aLJI
s:importe ¤	Kd"E;P
s:importo #	XU0>4L
s:importo pagare	l@MON6
s:importo ¤	ST:F?O
s:importo ⏎	_6@KBG
s:in !	@=W>[I
s:in #	77X=NW
s:in :	nG@DJ>
s:in a	aLD[8A
s:in account	O=;JLX
s:in and	KGkSR6
s:in app	9GVg@>
s:in area	KLFLAc
s:in at	QGEC8b
s:in bank	@3:G1w
s:in bite	p4LNL5
s:in book	SLBLb>
s:in by	mAGVC>
s:in charge	DKNNNa
s:in dal	16]B2Z
s:in delen	RMEH<Q
s:in draw	=KFMIi
s:in e	WZE@Y9
s:in entro	=UD[_6
s:in envelope	iKGKN5
s:in envelopje	aLAI:O
s:in fino	YKNM3O
s:in from	9JZK@R
s:in go	nF?LB6
s:in hall	FNWM6^
s:in hand	ZKEX]2
s:in house	WNZE]9
s:in il	Xk">'M
s:in installment	dBHNNF
s:in instalment	@JOOPa
s:in is	:F^G?O
s:in keer	aa?J?/
s:in lump	Z:ELHU
s:in name	@LgLZ7
s:in of	QISJ8a
s:in office	SI6NQR
s:in on	EM0MNc
s:in part	[N9LCM
s:in parti	R?FMFV
s:in payment	eBNOO>
s:in post	8JDKTd
s:in road	AL4KWa
s:in shop	ZHU@P?
s:in since	LN?NLb
s:in street	BM<MAl
s:in teilen	Y@?D>P
s:in termijnen	5fFIY=
s:in the	j^2I2L
s:in until	2FT;GX
s:in up	<MRJ@U
s:in von	Y>@KER
s:in we	cMJIEB
s:in week	PDYI1S
s:in with	5JWGWU
s:in year	DN=NKg
s:in your	aSPHR<
s:in zweite	FLFKaC
s:in {x}	AJX9aI
s:in ¤	bGKL=I
s:in ⏎	QX@:<_
s:inc ⏎	ALAMIh
s:incluido el	>bQDGG
s:ingangsdatum ⏎	B>pE?2
s:inicio {x}	9GKH>[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	BB;IZW
s:inscription #	<KOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOC
s:instalment #	gM>GG;
s:instalment be	,_CLH_
s:instalment chf	bMOOO>
s:instalment date	b7MONE
s:instalment due	hGJNE;
s:instalment of	O7>JIX
s:instalment on	<MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	DhFFFF
s:instead {x}	YK:KF]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V8=ICU
s:interest #	aHaMJ:
s:interest to	9J8LIm
s:into account	+>ELai
s:into bank	>JKMFf
s:into new	DE5_9d
s:into on	8J>NFm
s:inv :	BLGLCk
s:inv ⏎	[<CK?L
s:invoice #	d69F;D
s:invoice .	GLFLGl
s:invoice due	a=CJ:F
s:invoice {x}	ZJ7L@T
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
s:is at	kDWI/0
s:is back	TFOIa@
s:is be	~D,H0,
s:is before	NJ2J9b
s:is by	fZG[N%
s:is due	dLJOL@
s:is for	S2a@=Q
s:is from	_<%E0e
s:is good	aHBG9T
s:is in	i?7N7P
s:is its	>ICL=j
s:is one	9KiLJ;
s:is op	[UW>-D
s:is paid	_L_LJ7
s:is so	gKaH52
s:is the	Z<4UUG
s:is through	JIoKD=
s:is thursday	CKYDc:
s:is till	QLPJ>S
s:is to	?@SM"h
s:is tot	2;a>6Y
s:is up	D;yE87
s:is voor	GIiKH9
s:is with	M@DMA_
s:is your	8D@KLb
s:is ¤	?e?KFO
s:is ⏎	2=U=4j
s:isn't by	hM1D5O
s:issu :	?GOH9a
s:issu {x}	^DYIK?
s:issu ⏎	cBLEQB
s:issue :	@KANGf
s:issue expiry	VA?JDP
s:issue {x}	fHTMF?
s:issue ⏎	FC__7A
s:ist .	9JSLOd
s:ist am	X27E[J
s:ist bis	9]uAJ(
s:ist der	?FdA7I
s:ist uns	CMDHEb
s:ist zum	RNADbD
s:ist {x}	?CY8;^
s:it #	S[^LI:
s:it .	RCQ;]K
s:it :	WX]JE0
s:it a	[MaG:?
s:it and	WNXGY;
s:it any	SK[KY8
s:it at	QI8FZK
s:it be	G9a=NL
s:it before	gJaE74
s:it by	X:)FWQ
s:it due	3IiL8J
s:it for	fF_F3:
s:it here	XNZF;>
s:it later	jK97Z0
s:it me	iNFJ8=
s:it not	;LcI8T
s:it on	BO]E(Q
s:it or	YMDE;O
s:it paid	jNWLJ6
s:it take	P@LFQY
s:it tell	DMEQY@
s:it the	Z9%7SZ
s:it to	aGa7-E
s:it until	OHdG6K
s:it us	PH3UTK
s:it we	]K=BW9
s:it your	T&LCPZ
s:it {x}	:BFC[^
s:it ¤	WX<L>R
s:it ⏎	W?SE,T
s:it's on	4GeK=E
s:it's until	<LVJ=T
s:its on	OCQD7S
s:iv .	CKIMLa
s:iva ⏎	6EPLFc
s:jaar .	EBTQ2Z
s:jaar en	EWQD9V
s:jahr .	8[<b:O
s:jahr ⏎	HJ;XAa
s:jahresbeitrag #	JaFWH=
s:januari #	La<E<M
s:je .	V@4S4_
s:je :	,bNJBX
s:je bij	><a=WC
s:je is	59A65u
s:je les	gG9CY<
s:je loopt	GBlLI6
s:je op	2c4Z9M
s:jeweil lastschrift	AcILL>
s:jeweil ¤	PcFLJ9
s:john ⏎	BNEOIg
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAV@8Q
s:just the	HOKOaA
s:k ⏎	6?YL7[
s:kan en	MJ)[h%
s:kan m	>G:cNJ
s:kan tot	CN6_OJ
s:kaution #	dEHGGB
s:keer #	iUAIH4
s:keer op	1iBFHK
s:kenteken #	Y9[I7D
s:kindly by	UMGE_9
s:kindly payment	aNNOKE
s:kindly the	TM:MOT
s:kindly this	[NJKV;
s:kindly us	DJZ>SX
s:kl ⏎	@KaKFJ
s:konto #	kXFNL,
s:konto .	;_=I<W
s:konto :	4_MMNR
s:kontoauszug #	CFHMIh
s:kost #	GV>a@Q
s:kraftfahrtversicherung rechnungszeitraum	fDFKF=
s:krijgt #	8EEEBk
s:krijgt ons	@FBH[Z
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	>AIONf
s:kundennummer #	AHBJEf
s:kwh el	>@dIMB
s:kyle born	LJ@MIc
s:können bis	/MM2aV
s:kündigen bis	AN:g@@
s:kündigung bis	DKAd@@
s:l #	CKEMEg
s:l'année #	h<WMJ=
s:l'eau coupée	JMDMAe
s:l'élève adèle	BJJMGd
s:la #	Ua7M3[
s:la .	BK0JYY
s:la :	O5Dj/J
s:la a	Y@0X,a
s:la abre	BJ@M?i
s:la al	AaCK:a
s:la ante	Y60Ma?
s:la avant	KM7>WQ
s:la con	^D3OFU
s:la d'ici	aIBIFO
s:la de	]h4>Z?
s:la del	9Q@CdN
s:la della	>EXERN
s:la des	RE@U8d
s:la di	rSQ8Q(
s:la disdetta	EH-AIr
s:la du	[2LSHM
s:la e	SD@MKa
s:la el	NlN3L9
s:la en	-Eb_(S
s:la entro	aH9jB1
s:la est	KVKF5a
s:la et	BI;C^P
s:la extraordinaria	ELGNCc
s:la il	a4E<0_
s:la in	GY_J>D
s:la la	<G]@SN
s:la le	Ra^4>H
s:la n	EKGNMa
s:la patente	LM@NJc
s:la per	<BNO>b
s:la polizza	MLgNM:
s:la pour	]>Q@W@
s:la que	'8WVC_
s:la rata	Y:2C<]
s:la renovación	EB2XHV
s:la resta	aBC]=E
s:la se	6;7NSg
s:la sera	;ZAI6a
s:la será	EJOIBa
s:la te	TVP=OK
s:la termina	CGbLAH
s:la vous	GKaL;T
s:la {x}	B>TETS
s:la à	L?IDaE
s:la è	1R+ZbH
s:la ⏎	GQ:>He
s:laat ons	CIW[I7
s:laat weten	HM8YU=
s:laatste :	;FSS@T
s:laatste valt	;BYCAW
s:laatste {x}	8GLWe=
s:landkrei ⏎	XK?NIN
s:landlord safety	NMENLa
s:lane ⏎	AJ:KTW
s:larch ⏎	<GPMK^
s:las .	UCWF<Q
s:las :	9GY@SO
s:las de	c=HMED
s:las del	=B6]YH
s:las h	@L^LBI
s:las se	FH<KVW
s:last #	JcEML;
s:last .	AIdZ8G
s:last :	FAK<+c
s:last by	XE;G5X
s:last day	E>kB9A
s:last for	c9P=Z7
s:last is	BKcFNF
s:last of	NZZ:*K
s:last receiv	;MGMLi
s:last to	E<2dm3
s:last was	<I8F<o
s:last with	UG_FZ:
s:last without	aNGMFB
s:last work	BM3K<r
s:last year	>I^L7T
s:last you	aI]K>7
s:last your	:GaI;K
s:lastschrift {x}	BbILL@
s:lastschriftmandat .	Y?IIGV
s:late of	hDIOL<
s:later #	OC<h?=
s:later the	fLGIC?
s:later {x}	EJCKLd
s:latest .	7GFK:m
s:laufzeit monate	=Y]XC3
s:laufzeit {x}	KK:YJZ
s:lawn ⏎	AF=G@h
s:le #	AFX^&a
s:le .	YS:=NY
s:le :	Z>SFRF
s:le a	AC1C5w
s:le au	4FaEG_
s:le avant	QCZZ4H
s:le d'ici	bEAD;P
s:le de	M^O9>P
s:le del	EI=Z;a
s:le des	[K@DZA
s:le di	[L>I?Y
s:le du	:2KEOg
s:le el	D[WC4T
s:le en	ZZ[VA7
s:le est	DIS7@a
s:le ferme	MNAOMb
s:le la	9OJd0^
s:le le	KV+YZ@
s:le pour	UFOGb8
s:le que	W@;@gC
s:le sera	<SIDNb
s:le vous	=I[^5U
s:le {x}	'Vk:C?
s:le à	DJ7FcK
s:le ⏎	U/HY3]
s:lease :	8GSLIX
s:lease is	>KbLKC
s:lease on	FKfES<
s:lease the	;LSLIU
s:lease up	>LZMIM
s:lease {x}	SE6^<X
s:lease ⏎	JN;KLf
s:leav account	ga>HJ&
s:leav bank	eHBFa2
s:leav on	2BXDAc
s:leav {x}	>J>N9o
s:leave :	;G:Cab
s:leave bank	9jELM7
s:leave in	gI><8H
s:leave on	VDTK9P
s:ledger #	@GGKGd
s:left #	:G^HZ0
s:left on	IMEMHd
s:left the	aM_M=7
s:left your	S[aMF6
s:left ⏎	6BhB'N
s:leistung netto	DJcFCB
s:lemoine le	NNEONa
s:les .	a@M<KP
s:les de	LR/PRT
s:les du	_B=J5T
s:les le	ZBBF;b
s:les ¤	[[A?@D
s:lesson #	9JEMIk
s:lesson back	JOKN@f
s:lesson on	LMaZ:L
s:lesson {x}	7H?L;q
s:lesson ¤	E_;D<S
s:let have	UG-8bC
s:let know	,IQX_5
s:letter reach	:G?aZE
s:letter {x}	^I>LJJ
s:letzte :	IQSA8X
s:letzter :	K>aP5D
s:levy #	fIILH<
s:libellé crédit	EHKMJc
s:licence #	@KdK;C
s:licence from	ON:NNg
s:licence the	:IEKBd
s:licence valid	PObON?
s:licence your	WN^MK>
s:liebe ⏎	8AP?.h
s:lieferung {x}	aKIKCD
s:liegt .	6;M>;g
s:lieu #	=dDIHD
s:liever ?	7>Qj@3
s:lift out	LOFOLa
s:lift ⏎	^E?@5R
s:lighthouse on	GO;NIj
s:ligne #	fJLNN;
s:limite paiement	cB<GJC
s:limpieza serenazgo	PaIHG=
s:line #	8BUKA[
s:line ⏎	HMEMHe
s:linge #	IJHOJa
s:list ⏎	:F7J[j
s:llega el	LMdIH=
s:lo .	GPR_4N
s:lo a	aI<aP4
s:lo el	eD=A>H
s:lo en	0P;U7b
s:lo entro	]?VCT;
s:lo hasta	@GL]=P
s:lo por	;_VIGP
s:loan #	Y7/HZM
s:loan on	:HYMBT
s:loan paid	@MJNMb
s:lodg the	cC9KJD
s:loft ⏎	LM?LNa
s:look for	J??H1e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	QMFIaB
s:look your	9DIK2h
s:loonstrook #	;J?LJn
s:loopt en	WJ]R>?
s:loopt m	;GU86U
s:loopt op	F2fGCH
s:loopt tot	@@=CFh
s:los #	>G<I<r
s:los .	h><;S>
s:los del	4B5FgL
s:los ⏎	:IEK:q
s:lot ⏎	VDBK7e
s:lr kxd	?LYM<T
s:lugo validità	MLcMK>
s:luis ⏎	INEOIc
s:lun #	HK<L=b
s:läuft bis	DICGHd
s:läuft zum	LNrDK0
s:läuft {x}	HKWQZ<
s:límite pago	XA=FHP
s:línea ⏎	AE=DSa
s:líquido ¤	>DJMMe
s:m #	;IAM;p
s:m .	AMI@SX
s:m et	9@<LDp
s:m on	TGeI9?
s:m ⏎	Y4PIUK
s:maak bedrag	kGHKG9
s:maanden .	G?6A>l
s:madame vous	:L=GIl
s:madame ⏎	5=[DG^
s:made to	]MGN?H
s:mahnung #	=AGNMe
s:mail check	bI>H=K
s:maintenance the	YOaLN?
s:maintenance ⏎	_DULL@
s:make #	@MJLFc
s:maken bedrag	1BKKIo
s:malgré rappel	FKIOFa
s:mar .	cNKNG@
s:march to	9GG]SN
s:matricola #	EJ<KDj
s:may .	WMHFa6
s:may have	iLGHV9
s:me #	RE>LYM
s:me by	PK8SZ9
s:me it	NNCIc4
s:me {x}	?IEK=n
s:medical ⏎	MOHO7m
s:meet on	?KINM[
s:melden sich	?NG<k7
s:member #	JG:IDj
s:member {x}	DNaJZ=
s:member ⏎	9LXKI[
s:membership #	nKFLMV
s:membership been	>KPHLX
s:membership on	TF4H@f
s:membership to	OObNO?
s:mensa periodo	aDCNNC
s:merci nous	aKAYL?
s:mese el	?9_I>W
s:mese ⏎	8E9d2Z
s:mesi ⏎	HB?FNa
s:met .	V8OUPQ
s:met jaar	GLKf<:
s:met van	UHSF@T
s:met ⏎	6C3C1|
s:meter #	WGEM?[
s:mevrouw ⏎	?G<F9r
s:mi #	WLAM=Z
s:mietprei ¤	bENNN?
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9@3HYa
s:minimum #	VARE?Q
s:minimum due	VA@FDR
s:minimum ¤	K1JIC]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	]F@VBN
s:miss .	YI8H9[
s:mit des	?JCICc
s:mit frist	:I[UF8
s:mit ⏎	@G7J7r
s:mme ⏎	4>ZJh@
s:mo #	CIBL=h
s:mo do	EKGMFa
s:mode règlement	Va7JDD
s:mois #	Ea:CGO
s:mois décembre	DGCMBj
s:mois le	JIQ3Da
s:mois à	KLdUK9
s:mois ⏎	=9'd9_
s:mon #	FOFNGe
s:monat wir	:TEH[W
s:monate bis	I[WXE5
s:money by	iNDJ<>
s:money on	EKFMDb
s:money the	fMXJ>2
s:money {x}	2KBNAn
s:monsieur votre	HCjI=A
s:montant #	ZG6CBS
s:montant :	EPBJdE
s:montant de	-sJML/
s:montant ¤	Ka6HEI
s:month #	P4HCCa
s:month .	^;TC?D
s:month be	a;>LKP
s:month first	,g@KIX
s:month last	e;@LMT
s:month on	ObIKGG
s:month the	+AXWRR
s:month to	=LcHLH
s:month your	7?a_DT
s:month {x}	aA^QG8
s:month ⏎	Z>(?8k
s:monthly #	aK<G=E
s:monthly fee	>IELMf
s:monthly of	R[aKD=
s:monthly ¤	PW6BFM
s:more on	jILON9
s:more ⏎	>IIa<b
s:morn ⏎	?H@KaK
s:mot le	ALGWY4
s:mot out	LMeNL:
s:motor ⏎	=KTOJd
s:moved on	:F4MHq
s:movimiento la	FLAILd
s:mr .	;7[ENU
s:mr mrs	:;GIFd
s:mr we	EMKOKb
s:mr your	<IfMX>
s:mr ⏎	<EKDMc
s:mrs .	HdFE-K
s:mrs ⏎	4AWI=Y
s:ms .	FADK@c
s:ms your	=ANH^Z
s:ms ⏎	HHIM2i
s:mump #	DJAMEh
s:muss bis	DK?W8^
s:muss zum	QM@YBQ
s:must back	aMRIK4
s:must in	wI6;S(
s:must left	9MkB3G
s:must lodg	AM[J^4
s:must out	=LWGBT
s:must paid	aK=K@H
s:must receiv	^J=BUB
s:must the	+BIY[Z
s:must to	TLD@ZN
s:must us	LG.KaM
s:must with	AF1YQ]
s:must you	2LVE;l
s:must your	AE?aL^
s:mutuelle troi	IKEMIb
s:muy el	D>QZ6O
s:mwst #	@V]K<H
s:my by	nKC@P-
s:my on	BLHNHc
s:más el	V;5WML
s:médicaux #	<@bKFE
s:ménage #	X@CMES
s:müssen bis	@Hj;8:
s:müssen tun	?a?EFV
s:n #	6CEG>w
s:n .	DG8L8q
s:n :	5LjE?<
s:n le	0kCKD;
s:n osei	XD>ILL
s:n ⏎	[6VD0R
s:nach ferien	<G9G7p
s:nachzahlung ¤	k5?D?P
s:nacimiento ⏎	6=aKES
s:named :	NN@NNa
s:nandakumar payment	bCEKHA
s:nata {x}	JK>N7j
s:nato {x}	IJ<M;l
s:nd #	b8IMII
s:nd due	M=MNEW
s:nd on	hDNOK?
s:nd ¤	4hJLIY
s:ne pas	S8'@Jk
s:ne plus	DBaSC@
s:need #	uGCB9-
s:need be	EIc?RE
s:need by	pKAF9:
s:need know	CJ[b9?
s:need pay	8I=HDm
s:net #	"3]KFv
s:net days	eJIMH<
s:net payer	RK9KAT
s:net ¤	/[JNLj
s:net ⏎	j@RJ:9
s:netto #	/7_ECZ
s:netto op	=H^NKI
s:netto ⏎	R=KIEU
s:neuer #	RZCZ;>
s:new #	ZZ8F?S
s:new :	6e3FSQ
s:new apply	MKBNLd
s:new by	S@]D8J
s:new from	^B=GRS
s:new in	5?]E?]
s:new is	Va7G7O
s:new ny	gBNOM;
s:new on	NG>W4a
s:new should	9JHM<l
s:new will	1?5L>z
s:new ¤	i]LIF4
s:new ⏎	BG?J9s
s:next #	cO=HBK
s:next .	3S@@dG
s:next date	W8[G=D
s:next due	8Do:E@
s:next is	:44GSe
s:next of	/]VGRL
s:next on	QF;M7d
s:next payment	mR4IE7
s:next read	3:>G4v
s:next test	HF?Lj3
s:next to	UJ@JDY
s:next up	:F:KbM
s:next will	>c>MFH
s:next {x}	aF:^5K
s:next ¤	W5D^;I
s:next ⏎	aL<LC[
s:nicht .	aSJ7KL
s:nicht sie	@K<dGA
s:nicht verlängert	KNm4F=
s:nicht zum	RNA]J@
s:nicht ⏎	aE3ENL
s:niet .	v2;9T6
s:niet ?	=?RQa9
s:niet op	^:8V=Q
s:night ¤	?IEMFf
s:no #	<EeDCW
s:no .	]2,>Ra
s:no :	e8,O6N
s:no a	CFbMX>
s:no after	8Kaa;D
s:no al	hJ?AT9
s:no be	@LUMIO
s:no cs	GMJMFa
s:no date	n9IMJ7
s:no de	>M=>Ya
s:no el	EB^:SM
s:no fee	;J?E:k
s:no feeling	7J>jW7
s:no for	BA<HAh
s:no from	CLAJBl
s:no hasta	9MEPH]
s:no in	;L6bMR
s:no la	YF3_XC
s:no need	=NI?ad
s:no on	IHHA1i
s:no que	5a9UJN
s:no tarde	[HDK[?
s:no than	X?G[RA
s:no will	;CEGFi
s:no ⏎	C=DALd
s:noch .	oK@A>3
s:noch zum	>Ga@2V
s:noch {x}	EG=K@m
s:noch ¤	VC=D>T
s:nog #	lKDE;9
s:nog betaald	cLBKHC
s:nog betalen	M:BLLY
s:nog en	FLhZ<-
s:nog tot	9EW7aH
s:nog ¤	fE@D9A
s:non più	AA]F7S
s:non ⏎	m9B::?
s:normal date	?CDNLh
s:normally #	GOGNKa
s:nos des	FLJMHa
s:nos du	KIFMKd
s:nos el	N7G>YU
s:not .	IFUHb?
s:not :	SKaDF>
s:not after	/IXHET
s:not bill	EI@MDf
s:not by	9De3UN
s:not for	YLdG=:
s:not it	3LEHEn
s:not on	ZF,C@e
s:not paid	COCOMa
s:not than	NEN7[N
s:not the	^B4X6O
s:not to	DK/Z7m
s:not us	UL>_EP
s:not you	8JOp98
s:not ⏎	8:BJEr
s:nota #	N@JNNW
s:nota credito	FILOLb
s:note #	AKENHk
s:note the	aJ:YF?
s:noth pay	4GDM?r
s:notice #	AI?HEk
s:notice .	DM>OIl
s:notice :	CI3S>m
s:notice the	6HOZ:[
s:notice you	ELZ9RS
s:notice {x}	HN@NLb
s:notice ⏎	P_8I3U
s:notre #	aLIMLD
s:notre du	RHBJ>e
s:nous au	IM>P]@
s:nous avant	QK:YW;
s:nous bien	RE@G8a
s:nous d'ici	bIG^A3
s:nous le	Q>GTa:
s:nous parvenir	cHLGHC
s:nous plus	7L4gIF
s:nous pour	YFJN6U
s:nous remercion	aKEC[8
s:nous un	bMC^?5
s:nous votre	DaAAa5
s:november #	?GMNJd
s:novembre #	7=AMIp
s:now #	k:UB]-
s:now .	?KFK<h
s:now until	fMYG:6
s:now ¤	OQDI?X
s:nr #	'>]DJa
s:number #	WCLG:U
s:number the	NGZJ^8
s:number {x}	PL[M<M
s:number ⏎	VCNJ;T
s:nummer #	AJBMIe
s:nuovo {x}	:I4Z3j
s:nur bis	8GZZ6P
s:nur {x}	KO@NKe
s:nur ¤	BI7G;k
s:nº #	>CCLGi
s:nächste :	aLL6'W
s:nächste fällig	22hJR5
s:nächste {x}	@9aWSB
s:né {x}	?KTLGT
s:o #	WI6I>Z
s:o .	BHWB>V
s:o a	ONAe;;
s:o box	GJ>JIe
s:o transferencia	XG@EEU
s:obra el	BH_G6O
s:of #	[SMD9Q
s:of %	QJOJ:S
s:of .	WQF=JP
s:of account	Xg:CC.
s:of and	L@6GaT
s:of are	bM0H=X
s:of as	LMBNNa
s:of bank	X:XMFH
s:of bill	0LINKq
s:of by	UMAHa>
s:of company	?MHLMb
s:of date	5@]E:N
s:of days	aBXMHA
s:of expir	8C]LEI
s:of is	aERK>@
s:of lease	EL<NNh
s:of minut	:H>MEm
s:of month	S[OA=I
s:of must	GM^;NS
s:of new	:J:HcG
s:of notice	@M@I[S
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of season	;NDTCa
s:of to	IEWK=W
s:of until	CKRL?U
s:of was	:AHNJl
s:of will	N?*LWg
s:of {x}	V<]E7H
s:of ¤	P29LK^
s:of ⏎	aLa>;8
s:off #	BHRL5]
s:off card	JQ0A<_
s:off paid	=JILLd
s:off the	WH?a;K
s:off you	YI:G7e
s:off {x}	-B-EXa
s:offen #	kBBF@B
s:offen ⏎	G3NF6a
s:offic clos	CNGNJb
s:office #	7KU_?J
s:office at	=OJNHg
s:office clos	DN?MEe
s:office friday	cLH?3]
s:office on	RL^L<I
s:office the	aJ=G;U
s:office your	aFAIT>
s:office {x}	6HCKSa
s:oficina el	]K:GZ>
s:og ⏎	AJ?JP]
s:ohne bis	aL8L<T
s:old #	FM6ONk
s:old .	HLgFDC
s:old :	>D1KDt
s:om te	<D?g=<
s:om uur	AB<KHd
s:om weten	HIHACc
s:omschrijv voldaan	<LLOMe
s:on !	Q^2A]@
s:on #	6PUaPS
s:on .	O;SOPP
s:on :	71IF:k
s:on ;	b</?TK
s:on about	AYAL<b
s:on account	U8eH>>
s:on after	%RBD8y
s:on and	PPTI-V
s:on at	=FTGMa
s:on back	]C@K?O
s:on before	[;BZEJ
s:on by	WG:GTP
s:on card	-1_^NZ
s:on date	dEIOGB
s:on day	cD;H9H
s:on days	7M8MAn
s:on first	k48IX7
s:on for	[AZ]4B
s:on half	@XcJ@D
s:on if	8LC^<a
s:on is	?[LL>Y
s:on it	9HQKZK
s:on just	PR<FCR
s:on last	ERSH>T
s:on new	8iKJ<D
s:on or	BKGIKd
s:on register	8MaMWK
s:on roof	BK_M]9
s:on so	dGaG0:
s:on statement	YIFN^:
s:on the	?VMSaN
s:on to	P;bIY8
s:on two	6IILBf
s:on unles	[LVX<:
s:on until	0E?8.n
s:on van	NL9LZP
s:on way	8ZCK;d
s:on will	RC]M?J
s:on with	3HaL@I
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	X[_A:9
s:on {x}	:MEJHf
s:on ¤	dXZLG.
s:on ⏎	=d[9LE
s:one .	4HHI>s
s:one :	_I@G>R
s:one and	E>GMdI
s:one by	rMJKL-
s:one on	@8^ABQ
s:one out	8^@MIV
s:one the	C?RHZQ
s:one your	<JaM<S
s:one {x}	TAQZ:R
s:one ⏎	IIKE>^
s:only #	-JME=r
s:only the	aOeKB3
s:only up	=KmNH6
s:only {x}	CM<LCi
s:ons .	FSPJ>[
s:ons op	HKaV;E
s:ons vóór	CN9XT=
s:ontvangen #	:DEHKg
s:ontvangen graag	aJIKU@
s:ontvangt #	;ILLKe
s:onze op	3ASIBd
s:onze van	HIFMHa
s:op #	<;bJ:Q
s:op .	f1"2VQ
s:op de	WS>L>R
s:op op	?;UE;^
s:op reken	])I?VK
s:op salari	HmGF<4
s:op voor	SWaG>?
s:op {x}	L?8_PN
s:op ⏎	T=V.PJ
s:open #	OE6CUY
s:open :	9E@I[N
s:open the	=N2MVa
s:open {x}	TJFIi6
s:open ¤	<@>NIk
s:open ⏎	XAL@ZD
s:opzeggen tot	FK:g7O
s:opération crédit	EEIKGe
s:or #	@G;GaJ
s:or .	HH?FRd
s:or a	jLIGA:
s:or after	LR<GDU
s:or by	]5aMY'
s:or it	gMIAVA
s:or on	[IHC?V
s:or the	^J@9ES
s:or {x}	KCJ69f
s:or ⏎	[9;FUI
s:order #	]R<M?J
s:order :	3aDM?Q
s:order the	>GGNZ_
s:order your	AHaOCE
s:order {x}	A>EL9q
s:ordinaria el	aFEJf4
s:ore :	HJOX9Q
s:ore del	=@gABF
s:ore ⏎	<FIE0k
s:original date	AKENCd
s:other #	P:AK?a
s:our #	R=?LNW
s:our .	HCaG4T
s:our :	,EEKDv
s:our account	oJNKJ1
s:our at	AM<MEf
s:our by	QG[[L:
s:our for	5K<M[T
s:our from	<JDL>l
s:our no	IN??=b
s:our of	LK8IJf
s:our on	MDJJ8]
s:our to	@LaLCB
s:our will	8HAKAl
s:our ⏎	BK7LaN
s:out #	,9HIiP
s:out .	KYDH:_
s:out balance	CIIMJe
s:out date	>KoMB3
s:out in	?ENOOe
s:out service	MO?OMc
s:out the	BV4?hM
s:out use	;G1IEm
s:out your	Pd-CBP
s:out {x}	]D5BNQ
s:out ⏎	:A1JDw
s:outstand #	^J=M:L
s:over #	2CdIZA
s:over ⏎	:CEL?k
s:overmaken ⏎	c9DLX>
s:overzicht bakker	<LLOMe
s:overzicht uw	W5DLKX
s:owe #	k?@HC=
s:owe service	@MXMFN
s:owe ¤	?BGJCi
s:owing #	^:FDZ(
s:p #	RC9J9a
s:p .	>.Z^KK
s:p a	<CfD@C
s:p nandakumar	bCEKHA
s:p ⏎	TFQL:X
s:paga il	eIKMH>
s:pagabile al	kK;C?5
s:pagado #	OBIN=[
s:pagamento #	Q=DKFV
s:pagamento ⏎	aC5I;N
s:pagar #	X[<IE5
s:pagar del	Y@AJ8X
s:pagar el	Z=7EWJ
s:pagar ¤	aX;C>7
s:pagar ⏎	a=MOOE
s:pagare #	Va<5;H
s:pagare il	[ADH;Y
s:pagare ⏎	S28HA[
s:pagata #	;EEDCk
s:pagata ⏎	aDBF@T
s:pagato {x}	1L>FAl
s:page of	RA"H>g
s:page ⏎	@H>MZZ
s:pago #	c5IMIH
s:pago del	[9HMMK
s:pago hasta	rCDIC1
s:pago {x}	[@6F[O
s:pago ¤	TXJNJ=
s:paid #	D5GF4h
s:paid .	T=VC;Q
s:paid :	>HWIIS
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK;H:T
s:paid card	:9EI@n
s:paid full	AGhJ@C
s:paid later	eNHJF=
s:paid on	eL3LNL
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
s:paid ⏎	Q7FISR
s:paie du	@aLNND
s:paper {x}	<KAL[U
s:papier {x}	=C:MAp
s:par .	MC<^)b
s:par au	2H[Y4b
s:par avant	b>DTAA
s:par du	GILNMa
s:par le	J^S?8P
s:par ou	LG7dU8
s:para .	0XXY>M
s:para :	8LB]cL
s:para ascensor	bIMJJ>
s:para el	YJZY2D
s:para la	[F.^;L
s:para tejado	bGLLL?
s:para {x}	=A5BU[
s:parent .	aABL[>
s:parent :	>J=J9l
s:park #	E?YG2[
s:park a	JODN>c
s:park ⏎	9IFN<m
s:parqu total	PaIHG=
s:part #	aD?CSB
s:part date	c@MOGA
s:part labour	=LWHDO
s:part the	XE6K[D
s:part {x}	dGaLK6
s:part ¤	g?AKI?
s:part ⏎	]8CE;K
s:partir {x}	=WW<DQ
s:parvenir le	WF;N?V
s:pas .	H@G;2j
s:pas :	YW9LGM
s:pas le	X>-X9[
s:pas ⏎	@EWB;[
s:pass to	?KXNC[
s:pass ⏎	9JPF;Z
s:passport on	GLKM@[
s:past .	<JEO>k
s:pat obermoser	EIGMGf
s:path due	6HCKm2
s:patient ⏎	CI@NKd
s:pax ⏎	JNLOHa
s:pay #	Z?CH:V
s:pay .	=^aLTL
s:pay :	9@6JZb
s:pay amount	dEBKD@
s:pay by	cGPHCG
s:pay first	LaKOM=
s:pay follow	rAKNL2
s:pay in	>@ILSb
s:pay later	mLJEI:
s:pay on	=BAKGg
s:pay premium	[MeOJ5
s:pay the	UECH4T
s:pay to	cA@MKD
s:pay until	6MVKKg
s:pay your	6a@I:e
s:pay {x}	4a;Iaa
s:pay ¤	YD>GXL
s:pay ⏎	7/UI8k
s:payable #	]7<JUM
s:payable :	CDGIBb
s:payable plus	wLHEF,
s:payable two	aKLNJ8
s:payable you	[BBK>M
s:payable {x}	<@[NAd
s:payer #	IAEIAa
s:payer eur	k@FA@9
s:payer le	[4;AWO
s:payer plus	YGGB;U
s:payer ¤	NL8C<X
s:payer ⏎	P9:LEY
s:payment #	Vg=F59
s:payment .	gA<>JF
s:payment :	G)7H;c
s:payment account	o5LMF8
s:payment be	>Z<C@a
s:payment by	T=?JES
s:payment date	]/EKBJ
s:payment due	;aBMC]
s:payment for	X7>JKT
s:payment on	.d]KJJ
s:payment reach	IFE5/a
s:payment to	P@DLAX
s:payment you	E>BI@c
s:payment your	Ci]LI0
s:payment {x}	P63GNa
s:payment ¤	OO?EUP
s:payment ⏎	n67E6>
s:payé le	aFE@>T
s:penalty #	cDIKEF
s:penalty notice	GJIKHf
s:penalty ¤	kKFLK8
s:pendiente #	HB?MF[
s:pendiente el	[GFK?R
s:pendiente ¤	p=DCC7
s:pension #	"9DHK~
s:pension ⏎	DI;KaN
s:per #	>ZVDUD
s:per .	gI^>:=
s:per disdetta	EJ=eJ=
s:per mesi	CCUO>V
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	YOKG+P
s:period #	:J^NKY
s:period :	?L7LLl
s:period on	_JF_K5
s:period to	T=a]?B
s:period {x}	KFZE8P
s:period ⏎	@J_IY@
s:periode t	FN9KKk
s:periode {x}	YK-KG^
s:periode ⏎	U2:IEW
s:periodo #	WZ]KK;
s:periodo al	GLENMb
s:periodo corso	C?UNER
s:periodo facturación	EN?NLe
s:periodo {x}	GHGR<Y
s:permanencia el	A;aKJZ
s:permit the	FNcMBC
s:permit to	NOjOM5
s:personal .	^L7LEY
s:pet ⏎	Y7AF?a
s:pièc main	ADnE83
s:più il	OC=Oe<
s:place the	WLbLY9
s:place to	SKDBb=
s:plan #	WMVQ-H
s:plan .	CHk=@>
s:plan :	j/AESG
s:plan by	@@5@[c
s:plan on	Y0J;=Y
s:plan to	R=>[?d
s:plan your	JLbJM?
s:plazo :	2Ci=3J
s:plazo el	mKAG?3
s:plazo ingreso	kJILM8
s:plazo pago	[IDL_>
s:please :	eIONO@
s:please and	>M[HB]
s:please as	rAKNL2
s:please before	IK[XO3
s:please by	gDAL;V
s:please in	NN?Li1
s:please it	PDD=b/
s:please or	aJHF9W
s:please that	WJ8FPQ
s:please the	/ZH@yJ
s:please this	ZEMa1S
s:please us	yG2DD=
s:please within	6JfOL_
s:please your	KDaBf2
s:please ¤	hBHJ;C
s:plot b	@K6LGo
s:plus #	ZT6IGS
s:plus .	:QED;i
s:plus le	N?ITNP
s:plus ⏎	HH8WBd
s:pm {x}	6I9ZaJ
s:pm ⏎	7D:KSa
s:point #	?H:A<n
s:poli #	?;MFHa
s:policy #	:AGHHc
s:policy .	5H[GKT
s:policy :	CHfR@>
s:policy date	@KaICN
s:policy renew	KGAQCd
s:policy {x}	aItKK'
s:policy ⏎	CG6IIp
s:polizza #	aH4ZFO
s:polizza il	?FSK?X
s:ponerse día	jE<C;?
s:por #	LQB@e9
s:por .	X^O?H@
s:por ante	L;3Vg:
s:por año	CLQaS=
s:por años	JDbJFC
s:por banco	]a:@;;
s:por con	BX5[;T
s:por de	V8J<.k
s:por del	@J6J>s
s:por el	8YP>8U
s:por en	TI@K>]
s:por mese	GDaFCG
s:por ¤	8D:j?J
s:por ⏎	LC[X?J
s:portal we	bAKMKC
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	>LZJ8V
s:posto #	_@fK>:
s:pour #	GaJD2P
s:pour :	VDQT?J
s:pour an	7VOQ<X
s:pour ans	?JiAV0
s:pour le	JGaRG>
s:pour mois	=QP[=P
s:pour période	GMLONa
s:pour votre	?@PUTQ
s:pour {x}	TV<C]@
s:precio hasta	9DD<2j
s:precio ¤	89BBDp
s:premie #	8DZ_EL
s:premie ¤	;[FNIW
s:premio #	V>?BFZ
s:premium #	RXZD@>
s:premium the	iH9MJ>
s:premium {x}	8GZN;a
s:premium ¤	WZEKK?
s:premium ⏎	a<>JBP
s:première :	?aVJB=
s:prend le	<EgGCA
s:present ends	LLkLL2
s:president title	CMFNHb
s:prestation montant	CHLONa
s:presupuesto #	6F;KBo
s:preventivo approvato	gCJNE;
s:previou #	@LOONa
s:previou ¤	6CMMKl
s:price #	aPOS>B
s:price one	EM?MAf
s:price to	PG7G>a
s:price until	>IcLBC
s:prima #	D7BKKa
s:prima il	LLNM4i
s:prima ¤	M?=bBD
s:prima ⏎	KK>JBf
s:prime #	ZY]TH/
s:primer de	AF;J<l
s:primo del	HMCNJe
s:print :	=LHN8o
s:prise :	AIbMDD
s:prochain :	TB.RaM
s:prochain de	AaBK7U
s:prochaine :	a6?T=T
s:prochaine vers	IGLMIc
s:promoción del	KM@NMc
s:property #	;MCMMk
s:property ⏎	oLHM?7
s:prossima :	d8@LQN
s:prossima cialde	KKFMCd
s:prossimo :	9>GKDi
s:prossimo {x}	@WQP@O
s:prot #	GHGOLc
s:prämie #	D<FMDc
s:prélevé votre	JcOOO>
s:prélèvement #	LjBJJ#
s:prélèvement {x}	[8:^V?
s:próximo :	FMA7.g
s:puede en	a=EBKQ
s:puede hasta	@I6dHQ
s:pump ⏎	DG7M[a
s:put on	hA5EO>
s:put right	X[>F6P
s:période cour	KJaFHD
s:période du	HV0MKk
s:période {x}	IJ3MKq
s:période ⏎	CHKNKc
s:póliza #	B?HJJd
s:quarterly ⏎	bGALFH
s:que a	PR5P5]
s:que ante	7K@X_D
s:que avez	CF@I=g
s:que contrato	BL^Z>A
s:que el	O[YO/E
s:que en	MS6VaF
s:que la	LC:]CR
s:que nada	8h;EV>
s:quota #	D?]CA^
s:quota ¤	M9@GD[
s:quotation #	=GFNKi
s:quote :	TLE@WB
s:quote ⏎	hCGB=M
s:r #	lB>D/D
s:r .	aI?KBG
s:r adeyemi	4lHID6
s:r ⏎	TH6EIa
s:ra ⏎	CFAMGg
s:rabi :	;?-GgC
s:raccomandata r	DIBJCa
s:ran on	DM;NKg
s:rata #	j>AHD>
s:rata .	HjBMK7
s:rata euro	F=KMK_
s:rata il	UEFJ@W
s:rata importo	c0CF:C
s:rata scadenza	e>IMN@
s:rata ¤	V>MOON
s:rate %	R>TIEN
s:rate from	9D@NMm
s:rate the	_IZNM;
s:rate your	1WiLG:
s:rate ¤	pC?KI4
s:rate ⏎	?AIJ?f
s:raten je	hGKNI;
s:re #	0LBMHu
s:reach .	hE9G@B
s:reach by	PB@DRY
s:reach end	ENaMND
s:reach no	TMA;SS
s:reach on	1HSGBh
s:reach secretary	>G@UbA
s:read #	a^HMG;
s:read :	@K?NaQ
s:read {x}	PH8KeB
s:read ⏎	AD=G?i
s:receipt #	CLCNBm
s:receipt .	EMDNKd
s:receipt :	EKGN@j
s:receiv by	DNMLIa
s:receiv payment	AMOPPa
s:receiv thank	aJRHAE
s:receiv you	aLKMMA
s:recepción por	OGBZ;V
s:recevrez ¤	:CIHGh
s:rechnung #	<=<GFp
s:rechnung .	UE1]BN
s:rechnung fällig	u37KF/
s:rechnung vom	:IINKi
s:rechnung {x}	P><I@_
s:rechnung ⏎	>IFMJi
s:rechnungsbetrag #	dBINMA
s:rechnungsdatum ⏎	Ra:E<I
s:rechnungszeitraum {x}	Q>=G?Y
s:recibo #	S6IJJa
s:recibo salario	IMGOMa
s:ref #	9G?I9q
s:ref debit	DIJOKd
s:reference #	jF9J?<
s:refund #	F@BG<e
s:refund ¤	;IJMHf
s:reg #	@L^MEH
s:register :	AKcL8G
s:register ⏎	MN:NKh
s:registration on	aL[KF:
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB?
s:reiseversicherung am	DEV?RP
s:reken :	>DHNJf
s:reken {x}	VL<Ng:
s:reken ⏎	IMdNJ;
s:relevé compte	EEDKCf
s:relevé compteur	EE>A]Q
s:relevé zélie	GMFNLa
s:remain #	UGaL=0
s:remain .	^J=EX@
s:remain until	;NTLCW
s:remain ¤	NaBNM5
s:remedio ⏎	GD?J:l
s:remind that	VLdJD7
s:reminder {x}	6KKNJk
s:rendre le	@LGGf=
s:rendu le	;IGLJh
s:renew a	FODaEH
s:renew it	<IZEJO
s:renew on	E;QXIP
s:renew your	B?]?IH
s:renew {x}	IF>fS8
s:renew ⏎	aRIOE<
s:renewal :	;[ZTB>
s:renewal on	Fb:CKR
s:renewal policy	MN=KOd
s:renewal ¤	eEHaA2
s:renewal ⏎	j6^?C6
s:rent #	k00F9F
s:rent due	dJKOE<
s:rent for	eL>M>D
s:rent plot	FNCNLc
s:rent the	_E:I:M
s:rent we	BLKOLb
s:rent ⏎	:MJNMi
s:rental #	<^WMJF
s:rente #	7:@LGm
s:renueva el	J97FLk
s:replacement ¤	aNKNKB
s:resident #	FIdNB@
s:resident the	DK<LIh
s:rest #	X?KFDM
s:rest {x}	.I3I0~
s:resta fino	8J3]7]
s:reste jusqu'au	>I@]?U
s:reste payer	JF>JJa
s:restmüll {x}	>>=MAo
s:result be	BHBNBk
s:return #	dGIM>@
s:return :	K=CMAa
s:return by	;IGM^L
s:return slip	UJXXL-
s:return the	ZK8INO
s:return to	BI@M>h
s:return you	9HDM:k
s:return ⏎	GM_L?B
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJaIAB
s:rinnovo :	D@[UCP
s:risulta .	cF9I@L
s:rm ⏎	a?2J=N
s:road ⏎	6]JHaD
s:rogamo abone	iJMLG9
s:roll for	AK@KMe
s:room ⏎	HC9LdC
s:rosa ⏎	LL>NBf
s:rs #	fG%DU?
s:rs .	^GEL@G
s:rs is	eMIMJ:
s:rs ⏎	[>/].L
s:rufen uns	?M?Dg<
s:runs on	aAmAJ1
s:runs to	UG7KIf
s:runs {x}	e@*RJ]
s:règlement le	dHFF^5
s:régler le	ZB;CNN
s:régler troi	bFGNGB
s:résiliation le	>L?eH>
s:rôle exécutoire	HKGMCd
s:röteln :	DJAMEh
s:s #	fP@@[6
s:s .	M<DF4k
s:s date	BLCG>m
s:s {x}	BKnMG1
s:s ⏎	cQ.7DM
s:sa #	>KDKCe
s:sa ⏎	KJ<MHf
s:safety ⏎	IJWL<]
s:said .	eFPLE:
s:saldo #	Q*,A>]
s:saldo .	?DLNKe
s:saldo il	aDHJX;
s:saldo {x}	2=uGE/
s:saldo ¤	K66HI^
s:sale :	@K=MCi
s:sale the	DLANHc
s:sale {x}	;C3L<t
s:salt ⏎	>KBLc>
s:samen #	h9;DAE
s:sans de	YHO[[.
s:sarà il	S;7C<b
s:sarà in	/]KNIX
s:sat #	?JGK7p
s:sauf vous	HM>aHH
s:saving ⏎	?L:JFk
s:say by	0D24lR
s:sc ⏎	<KQMIW
s:scade {x}	5S9GdL
s:scadenza #	dC[NN8
s:scadenza :	@SYW?I
s:scadenza ⏎	R"-?K[
s:scaduta importo	6EKOLn
s:scala ⏎	KL<J<j
s:scan on	3FFLR]
s:schedul date	L<@FYX
s:schedule payment	eBMMJ=
s:schedule period	LM5ONn
s:school by	aNII:Z
s:school ⏎	[=KIMP
s:schrijven af	DcKMK<
s:schrijven bedrag	^NMNN7
s:schuldenaar kristof	FLJMKa
s:se .	XC@>OS
s:se a	Bi>CY5
s:se ante	>><B=j
s:se cada	@;SQ=]
s:se de	8jR[?4
s:se el	PMN5:V
s:se en	PG2OQZ
s:se hasta	6IU9Wa
s:se la	5aP_99
s:se le	/Lb89R
s:se par	@a=?DH
s:se por	U8GYLK
s:se renovado	cIB:a7
s:se sola	>[6CGX
s:season #	AZc_>6
s:season on	6NBNAo
s:second #	oGGLE2
s:second due	HIJK>^
s:second on	gCCIA>
s:second ¤	P?GM]I
s:second ⏎	bGWJ:?
s:seconda #	F@JML_
s:seconda ¤	eBKIEB
s:see by	_IBJ9M
s:see in	_NBM<L
s:see on	XH8L3V
s:see one	JMGNMb
s:sehr frau	<XQCNO
s:sehr herr	:GQAQX
s:sein ⏎	@HSA@d
s:seit .	SKMB6a
s:seit ⏎	;E^A<O
s:send #	mFII0M
s:send a	8L<Zj3
s:send back	1JaCBS
s:send by	]F8FJH
s:send the	FK:Bm8
s:send to	[B=I5_
s:send your	TKRIZ?
s:send ¤	QEHL?U
s:sent your	<HCM=k
s:sepa erteilen	EGLKKa
s:sera .	^<NCIL
s:sera au	;VCG>d
s:sera de	=XeFF;
s:sera le	=hIF0N
s:sera pour	;N9B=n
s:sera sur	4d;@QG
s:sera à	?AAKBj
s:serenazgo s	PaIHG=
s:serial #	<ASJCY
s:seront le	2;WE>a
s:server #	BGHNNc
s:service .	>J>LaM
s:service :	/=U?-f
s:service for	gHBMI=
s:service on	6IpL=2
s:service s	7H^JBK
s:service {x}	8F^L8T
s:service ⏎	+?aE+S
s:session #	KHfD<G
s:session {x}	?KAM@l
s:set on	N;CJ=c
s:settle by	aJ=DSE
s:sex ⏎	LNAOJa
s:shall credit	<FFMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	dJHNI?
s:share the	Fa?J?a
s:share ¤	M@HL;[
s:should by	QG9H4]
s:should here	WL@AHW
s:should in	XHFG+X
s:should it	1LFLCn
s:should to	OM=?aW
s:should with	PK=HOV
s:show #	=K<L_O
s:show the	[ZKJ;H
s:show your	4D[L>Y
s:shut #	aLFLAE
s:shut the	FM?N>e
s:shut {x}	HOAOEg
s:si abona	fLKEG<
s:si che	HJSD:a
s:si da	HHRO8Y
s:si desea	EN?W?U
s:si di	RHGP:Z
s:si el	.H>A5r
s:si entro	-H56@n
s:si está	WL@<b8
s:si il	'N^(?Z
s:si le	=K;IXW
s:si lo	RM[Q?=
s:si ne	aK<QS6
s:si réglez	jKJKL9
s:si {x}	aKCIe5
s:sich .	CK:TNY
s:sich bis	:M<<jE
s:sich ein	INEaMI
s:sie #	@E8?.o
s:sie .	;E6F8q
s:sie am	9[V;JT
s:sie aus	@FLMMc
s:sie betrag	cIHFCM
s:sie bis	L@-T[S
s:sie bitte	VI7Fc6
s:sie das	NGLMAa
s:sie den	]7?aa/
s:sie die	VT=[U=
s:sie drei	UE_@FI
s:sie ihn	aAUGJA
s:sie im	BHcN2>
s:sie kündigen	LNd>JC
s:sie nicht	3^-iET
s:sie uns	OJ?g1T
s:sie zu	h6IMH<
s:sie zum	RD@TZB
s:sie {x}	WIZK?F
s:sie ¤	oS@AE4
s:sie ⏎	aKANJG
s:sign before	@N=JRZ
s:sign by	7H4TMf
s:sign return	DN^@BX
s:sign the	8a?I6g
s:sign {x}	UI=H@a
s:sign ⏎	aG8LaA
s:signor ⏎	.H@FPs
s:signora ⏎	ZG?IAU
s:sin #	=KAJGi
s:sin .	Q8NY3V
s:since .	VFcGW4
s:since ⏎	=JPIB[
s:sind zahlen	aNOPP@
s:sind ⏎	UXMB:R
s:sint ⏎	9>9G;r
s:slip ¤	kMHM:A
s:so #	b>;G3V
s:so :	DEDI:l
s:so have	^NX>IB
s:so is	RK@L;^
s:so it	aJZEN3
s:so sie	QKQX7Q
s:so the	>W_Y8H
s:so will	4acMC@
s:so you	VIPEY@
s:socio ⏎	4@:AFv
s:soit ¤	b]AD@9
s:solde le	o>FHF1
s:solde ¤	T/WBBK
s:solo {x}	?L3KAo
s:somme .	[8>K=K
s:somme le	_C=C;T
s:son le	2BUB/g
s:sono dal	MMBNFd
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
s:st on	]?ONCQ
s:st paid	<DHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e;8@3R
s:staat op	@[^FOB
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	:L7GSn
s:start #	GMJL=a
s:start :	Y@IMHU
s:start and	BNgMF=
s:start on	V<;HaE
s:start the	VBaNT>
s:start {x}	,[K=8a
s:start ⏎	;@VB@X
s:stata .	^CYE<C
s:stata il	CMDMDa
s:statement .	JMFMLa
s:statement :	ED8LEr
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement due	ZF@K;K
s:statement for	=LCMHe
s:statement the	>O>N_R
s:statement this	GM?NL^
s:statement to	LM@NFf
s:statement {x}	>E2ICq
s:stato il	DJIODe
s:statu #	e84GEF
s:statu ⏎	GN?NCd
s:stay until	8K8E<o
s:stellplatz geschlossen	KNgJF:
s:steuernummer #	CLGNLd
s:still .	aNBJFI
s:still after	aK9LFF
s:still on	cJDMJA
s:still the	Ma?]V3
s:stop midnight	<MSJMR
s:stop tell	ANCg1a
s:stop the	8WZGDN
s:str #	BK@J[^
s:street #	EJ>KHe
s:street {x}	IOAN>g
s:street ⏎	fJ?J3E
s:student is	IMNG9Y
s:studio ⏎	aKEHEL
s:su #	3WOKGY
s:su .	7M=]UO
s:su :	BK>G@f
s:su ante	;64GgP
s:su con	BK<BKc
s:su de	9Xc?1V
s:su del	<^GGBS
s:su el	dHA:JO
s:su en	6gBIL@
s:su es	NYhDC7
s:su está	EN[H8^
s:su se	?=XICS
s:su vence	BJaNNF
s:su ⏎	Z^=P3?
s:sua è	9EJC8e
s:subscription on	6cXaF3
s:such .	:H8J@m
s:suffit nous	EJ;aU@
s:suit ⏎	BBHNId
s:suite notre	JLHNIa
s:suite votre	IJILFb
s:sul conto	6WCH@]
s:sum #	T>>IEW
s:summe ¤	qOKLL-
s:summer {x}	mLKOK5
s:summer ⏎	jMKMB;
s:summon appear	COCN=i
s:suo :	69CMEm
s:suo di	>DVMEb
s:suo il	CeSMC<
s:suo ¤	8<XE@a
s:supply fit	gKOON;
s:sur #	a8AIFR
s:sur carte	3SRB;^
s:sur compte	eI10HM
s:sur ⏎	EL@DIe
s:számla :	o9-A-6
s:séanc #	bHBNLB
s:séjour le	FGUBa@
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERK8X
s:t {x}	:<JX2c
s:t ⏎	<5UG^K
s:take #	Ek9CG=
s:take from	]*HLJa
s:take on	U:;H:e
s:take to	cIL@N=
s:taken of	]^@LD?
s:taken the	V@9L@U
s:taken your	Tf<ER=
s:tard {x}	aH<=;c
s:tard ⏎	EECL@i
s:tardar {x}	PE9S-e
s:targa #	9@_F8T
s:tarif #	8OY9<O
s:tax #	O??I@^
s:tax ended	>NFLIe
s:tax first	gLOPO9
s:tax for	>K2L@p
s:tax if	lNJMI3
s:tax payment	lEOOM6
s:tax to	6IYLFM
s:tax ¤	MC?MLW
s:tax ⏎	]CLI:O
s:tb #	?^XGJE
s:te #	G1:H4f
s:te .	@]<EWL
s:te :	KI,aLQ
s:te betaald	5JJKGj
s:te door	^>EKEG
s:te el	OPa<1P
s:te la	AE:@Fc
s:te op	tY==G-
s:te que	gEXF=<
s:te tegen	[>AI9P
s:te ten	aG@?<S
s:te voor	M?;G7d
s:te ¤	eB89?G
s:te ⏎	a?TE9E
s:teilen uns	=NVEZ@
s:tejado .	bGLLL?
s:tel #	FJAMBl
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9LFT=e
s:tempo a	ZI7D>Z
s:tempo al	TA9?TR
s:ten days	4N7CGp
s:ten op	C9OaYD
s:tenancy on	IM8NJi
s:tenancy the	7K]MIH
s:tenancy {x}	KNBMJc
s:term #	z5ODH/
s:term :	/FOD9_
s:term due	vC<L74
s:term fees	GA?ID^
s:term for	VK_J??
s:term month	=HREIS
s:term on	6JmK<A
s:term rs	aODNKD
s:term the	FIKEBa
s:term this	FLAONc
s:term to	DKRI<W
s:term {x}	2EME:n
s:term ¤	sHNOM,
s:term ⏎	_FZH7C
s:termijn betalen	hAMNM:
s:termijnen ¤	@iFLF:
s:termina {x}	C^4:=Z
s:terminant #	B_?ADJ
s:termine elterncafé	DLHLbB
s:termine pagamento	aC:H@M
s:terug ⏎	:GAEVf
s:teruggaaf m	0GMNNo
s:test on	DE4J]X
s:test {x}	CMcNEB
s:test ⏎	AE@ITa
s:than .	LJ@IGd
s:than month	SLXE=S
s:thank !	CHGMAg
s:thank choos	jFBON;
s:thank your	=KFN^U
s:thank ¤	pMMOO0
s:thank ⏎	KDGD8_
s:that #	kAHF<A
s:that by	aI0>_=
s:that can	:NLC-h
s:that due	JL<LBa
s:that have	XK5YZA
s:that hold	PJWH7S
s:that is	UFda<1
s:that passport	LOqMD.
s:that the	:FXGb?
s:that to	@HKX0b
s:that were	KOGOJa
s:that will	BLLNLc
s:that {x}	bH:I;R
s:the !	CI7EWV
s:the #	[3X>BN
s:the .	Y1EOEU
s:the :	Y6L@HP
s:the ;	ULO^5B
s:the ?	[K>G?Y
s:the about	5K8K^V
s:the above	YJTQ4O
s:the account	kE6CR8
s:the after	b[Z>O.
s:the amount	YE;C?Y
s:the and	H;T8aG
s:the are	GDC9>g
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nE?>%I
s:the back	GBl>7D
s:the balance	ON>JHT
s:the before	fP3GQA
s:the begin	[L_M@?
s:the being	O>[H<M
s:the below	KE7[D]
s:the book	gJ7L>A
s:the branch	ENCN=j
s:the by	Q>IJf<
s:the call	aKDB]<
s:the came	@LHNKf
s:the card	.VnC5A
s:the centre	7IKB4j
s:the certificate	GMcNG@
s:the clos	oGNIW0
s:the club	PL^M<L
s:the come	aD^J=@
s:the company	]L6LFS
s:the contract	UIP:7W
s:the cost	uMDMB*
s:the course	>J9L]T
s:the date	IF9>Lh
s:the dated	MI7IF_
s:the days	hK2J>G
s:the debit	9WDGGV
s:the deposit	JHGNBa
s:the desk	TK4SaB
s:the due	?C7J4p
s:the ended	BL=MKc
s:the ending	TfXB>;
s:the family	KLcNKB
s:the fee	_V6A9H
s:the finish	2JmNI<
s:the flat	9L8N@m
s:the for	N@9J[X
s:the form	EG<Y_D
s:the fund	aL@J9M
s:the gate	<LFMDd
s:the gets	aH=H[;
s:the give	aI9I;K
s:the go	DFYJ7_
s:the goes	W@JI:T
s:the half	lKJM>7
s:the has	TB</"o
s:the held	COMODb
s:the holiday	JH>LFa
s:the home	IM=W:g
s:the house	UJ@KKW
s:the if	?I?PRa
s:the in	H<PUPR
s:the insurance	JJmNK3
s:the isn't	pMDG?4
s:the itself	YBLI>R
s:the know	?M?:eU
s:the last	=KDK@e
s:the latest	TK7JRS
s:the lease	;aPL@I
s:the leav	X;=KG[
s:the lesson	RJaH5L
s:the letter	gILMJ<
s:the licence	CMTM@T
s:the line	DKHLAc
s:the list	1HEBbQ
s:the man	aJDL5T
s:the meet	^HDL1M
s:the money	bHBL?F
s:the month	<IZKDS
s:the must	=DBP(r
s:the no	>JFHaY
s:the not	YL<H2S
s:the number	9I_GSG
s:the of	]JQM<K
s:the off	HLFLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	VLBM>S
s:the open	;JAI:o
s:the or	jKLb..
s:the orchard	9KFKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B9m
s:the payment	FYaK6H
s:the period	VD@CC^
s:the person	@KRME^
s:the plan	;HfF<@
s:the please	VJJM:]
s:the pool	CMSK@X
s:the portal	SETUU>
s:the premium	FcHNN@
s:the price	[YaF67
s:the r	^JAM;P
s:the rate	@c]MGC
s:the rent	XG5LFP
s:the report	3K[J]F
s:the road	I>>J]I
s:the runs	/GGG@d
s:the service	ZKSKX?
s:the shall	ADIIBd
s:the should	/JFFVb
s:the shown	BDNOLb
s:the shut	ZEVI<F
s:the side	7NAMBk
s:the slip	W>WBa@
s:the so	LCO>VR
s:the st	mD?MJ7
s:the stand	hDAKB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	:E]ABP
s:the sum	YB=C?W
s:the tax	fH6MI?
s:the term	FCOQ6X
s:the th	Va3H7N
s:the that	IB->Rh
s:the the	b:9G6L
s:the three	[L;L<Z
s:the time	VaQH@A
s:the to	W9UK@M
s:the two	bJaLG5
s:the under	OIXa@:
s:the until	9>R;VT
s:the was	)IVIN]
s:the we	b[<Z9<
s:the which	_KBL=J
s:the will	<B1@8}
s:the with	T?T9a<
s:the year	S;ZUT>
s:the you	P?NC2a
s:the {x}	NKCI=a
s:the ¤	ah5F87
s:the ⏎	Z3F7YL
s:their to	GJ<JSb
s:then #	[9HMJU
s:then on	c;EOJH
s:then until	aIKNMO
s:then ⏎	BHHGBg
s:there be	?JBM=m
s:there no	MIII;a
s:there noth	>H=OEl
s:therefore on	aNWJL>
s:these :	r<?NK3
s:this .	jL'6UI
s:this :	PAK>6^
s:this agreement	KN>NKe
s:this be	UTWJ>G
s:this by	I>M]RH
s:this cover	VE:AFg
s:this direct	AiNMI:
s:this ends	LLaIMA
s:this from	]]IOE@
s:this is	:?ZDIW
s:this on	J@CGO^
s:this shall	:HWF?U
s:this since	EN@MKg
s:this the	_AVH5D
s:this to	DIFEHd
s:this until	PFO@UK
s:this what	0iGNLE
s:this will	;[YNJO
s:this with	PJVI;T
s:this you	ZKBDa@
s:this your	DY>LCT
s:this ¤	R;=KEc
s:this ⏎	VK:LEe
s:three .	Z>O?0T
s:three :	I1=IFb
s:three and	MH[F?N
s:three ⏎	iELN@@
s:through .	YKUJ>H
s:through door	a<<D:Y
s:through {x}	fW9MC9
s:ticket #	;ING8f
s:ticket :	aD8L7P
s:ticket to	@LGCb>
s:tien el	>K]^@.
s:tiene el	aG8Z8Z
s:till .	aMENCL
s:time #	CJ5IRg
s:time to	aMATT>
s:time ⏎	SCRE1c
s:tip de	JJBLGc
s:to #	]ZC=MJ
s:to %	@H4NBq
s:to .	MaGIRJ
s:to :	IEIX>[
s:to a	G>9-nH
s:to about	KNFMHb
s:to account	.L;KAs
s:to again	7J9GcW
s:to am	@L?NCm
s:to are	aN>b5>
s:to as	@LGKcG
s:to back	]K;K[?
s:to bank	E6KGQ^
s:to before	NG1NI]
s:to by	HT&MYS
s:to card	CS=]4_
s:to check	8<TOLg
s:to clear	jNJME7
s:to clos	;MFM_O
s:to close	=IQHBV
s:to court	=L?Lk>
s:to effect	EMcLD?
s:to end	0F^F?N
s:to for	5[RBdB
s:to form	WLCK8Q
s:to free	@MVLHR
s:to from	aF<GGX
s:to given	aJ>H]0
s:to hand	KHBFbF
s:to here	dOFND=
s:to in	aL=^CI
s:to includ	XCP[N@
s:to it	e2"_2[
s:to lodg	VH>JWE
s:to no	HcD];@
s:to not	?D1E@r
s:to of	@M[L_>
s:to office	RNFH_8
s:to on	IFHDBa
s:to our	3J]ATK
s:to out	4B^a5H
s:to paid	e@<D9H
s:to please	=M>Zb<
s:to pm	?N]IXD
s:to public	BN>NDg
s:to r	6JWNE^
s:to return	:JILaW
s:to saving	6fBNJC
s:to settl	zJ:J7(
s:to so	8LbNVC
s:to tell	@OLb;_
s:to that	LH@a1[
s:to the	A;MZJ[
s:to this	hC;I5K
s:to to	]^TK_2
s:to until	%Ba:j>
s:to up	.<aD^F
s:to us	bCBNHH
s:to visa	SY7JDO
s:to we	8K6Nba
s:to who	@NENXU
s:to with	eGLRD6
s:to without	[MDKY?
s:to you	"E9?N~
s:to your	d-YB8M
s:to {x}	.ER?:j
s:to ¤	aO>B0P
s:to ⏎	3U-adM
s:today #	FHLMLa
s:toll :	Ea6H[@
s:toll ⏎	T@@NJa
s:too ⏎	<^BEGR
s:took on	IK=NDi
s:top up	gBANG=
s:tot .	7SZ_BB
s:tot met	P8]WFD
s:tot ⏎	a=7I;Y
s:totaal #	YO3DBO
s:total #	Te1AUC
s:total .	XZ@K>H
s:total :	E9CM=j
s:total monday	e7JNHB
s:total pagar	aO=LI/
s:total pay	|>OON)
s:total ¤	WR">PP
s:total ⏎	VYAF?@
s:totale #	IY0?7Z
s:totale ¤	SX(D[G
s:totale ⏎	Pd<G?C
s:tour #	QKCL?c
s:tout ⏎	HLEN:k
s:tran post	JMKOIa
s:transferencia del	BIKFEc
s:tratta lugo	MLcMK>
s:travel ⏎	5GMCaP
s:tre .	TB;I:]
s:tre prima	HHj>=9
s:tres :	PH@E^I
s:tres de	^R?IT<
s:tres igual	YZCNL7
s:tres ⏎	CM_F:M
s:trial on	a?LDDP
s:tried collect	DCOOOd
s:trim #	CKIMLa
s:trimestre le	LFJI@_
s:trimestre ⏎	d>LNN>
s:trip #	I@=B^W
s:trip :	BKdMG?
s:trip the	]EAI:a
s:troi .	T6?HXS
s:troi :	Y:7KFQ
s:troi ⏎	NWXK<L
s:ttc #	EGIGeE
s:ttc ¤	VP4E@O
s:ttc ⏎	MS=KDU
s:tu .	:I2[WY
s:tu de	h@a;;'
s:tu el	;g;J];
s:tu grati	CAK_@O
s:tu termina	ZIWNL4
s:turn on	=K7MIp
s:tussen en	:?6CdO
s:twee :	q=FI=2
s:twee termijnen	KcGJ@C
s:twelve month	=JaLLK
s:two #	LE6NEe
s:two .	Q7pH=7
s:two :	m<?KA:
s:two and	:FKHV[
s:two before	Kaa<?8
s:two for	4KBIaM
s:two from	DJ?Md@
s:two of	Q_<LGI
s:two swept	DLGOJe
s:two ¤	V?^HLE
s:two ⏎	Q?]KBI
s:type .	7J?K<r
s:u #	r5VFY1
s:u .	VF;B6a
s:u :	<A9K5t
s:u ?	?K>0Vo
s:u bedrag	_HLKY9
s:u dan	VT<GEP
s:u de	QUWX.H
s:u een	AH6aaB
s:u het	OV;F@a
s:u in	hFHI><
s:u niet	5XGMXN
s:u nog	UC-U/h
s:u ons	aCV=6N
s:u op	Z25TAU
s:u tot	[[:HPG
s:u van	@F<HVa
s:u vóór	>D5dF[
s:u ¤	;GJGFg
s:u ⏎	U>RIa>
s:uhr ⏎	;DMEU[
s:uitbetaald ⏎	20KNNs
s:uiterlijk bedrag	d?HNL@
s:uiterlijk ⏎	YH@J[C
s:uiterste :	VB;Xb2
s:um bis	kEFCI<
s:um jahr	CL:fI?
s:um monate	DZ3iA:
s:um uhr	<E8L9n
s:un .	(8UL]K
s:un a	ZLI[_4
s:un ante	[JdK49
s:un de	7@+b^M
s:una .	RHXZ1D
s:una de	?HR@YL
s:und #	[]QGF>
s:und .	=I<I6p
s:und am	:aWLML
s:und bis	a<RR.O
s:und sie	>Gf?G=
s:und ⏎	O<+:Ij
s:under plan	IBAd>P
s:under s	YF>I@W
s:une de	IKcKG@
s:unit #	S19IE[
s:unit on	<J<N?m
s:unit ⏎	CYWK>P
s:unles #	iM@KH<
s:unles hear	1H9iR:
s:unles is	ZJ5c@7
s:unles receive	NH@P[K
s:unles tell	BLCh8G
s:uns .	OL5JBn
s:uns bis	;LQaIQ
s:uns bitte	BNZZ5J
s:uns zum	?H:ZE_
s:unsere vom	HL;KKi
s:until .	4XFAJb
s:until :	=McLGA
s:until and	GN=^ZF
s:up #	IWR=,U
s:up .	H[>I9X
s:up date	_MUJB>
s:up due	6C9Jo3
s:up the	bD[E*G
s:up {x}	;=3E,{
s:up ¤	31?L]i
s:up ⏎	a8dH2<
s:ursina geb	MMCMMa
s:us #	c3FD[C
s:us by	RHVYK6
s:us close	BJUe8C
s:us later	ZM:VQ>
s:us look	=NGKdC
s:us or	IM^[:6
s:us that	CG:LDk
s:us the	cUVY6:
s:us this	gLYI8<
s:us you	IM:CeG
s:us your	^H=BLa
s:us {x}	0F[;'p
s:us ¤	gBKLL:
s:us ⏎	WE=G?X
s:usd #	DHKMNa
s:use by	4FkE6C
s:use {x}	=H6JGm
s:used to	AOJJ@b
s:utiliser le	9L[?UB
s:uur het	IFXK>U
s:uw #	TAJ;3_
s:uw .	07UAT]
s:uw :	;a^JTI
s:uw is	E1X?M_
s:uw loopt	EFg?>B
s:uw moet	F@@Sh-
s:uw op	GS6JZP
s:uw te	:H[A]C
s:uw uiterlijk	NHZK+Z
s:uw van	/YAC[R
s:uw verloopt	MKaEW=
s:uw verzeker	==T:AZ
s:uw voor	>JK]>V
s:uw vóór	0G1>ZZ
s:uw wordt	R;8Q<g
s:uw ⏎	dC8H4J
s:v #	=K8J<n
s:v ⏎	CH;L<n
s:va entro	UDKKf3
s:va in	_MG@]7
s:va {x}	<d:KBJ
s:vak nr	MOCOKa
s:valable {x}	UH^G_8
s:vale al	?Ge;2H
s:valeur débit	EEIKGe
s:valid :	?H]F?H
s:valid {x}	HHcI;D
s:valida al	VGdG=9
s:validity {x}	LNlNJ3
s:valido al	:G^C;K
s:valido {x}	LNkMH6
s:value #	3BeJaD
s:valuta dare	GDHKHd
s:van .	TCLDaA
s:van en	HJ?KAj
s:van euro	Z@AC<c
s:van jaar	A@TN:a
s:van op	aGbM88
s:van reken	UaPI>B
s:van the	aHEK[@
s:van ¤	gL7B<>
s:van ⏎	FBB=Qa
s:vat #	XP8LI]
s:vehicle #	=IKL9f
s:vehicle for	=KYKLL
s:vence {x}	VJINb<
s:vence ⏎	N>@DD]
s:vencimiento {x}	AU[F<F
s:vencimiento ⏎	i%.<HN
s:venete c	CKIMLa
s:verlängert um	BK;gG?
s:versare il	LDGG?]
s:versement #	_"@HJH
s:versement le	Wa=GA=
s:versement ¤	F8JKL_
s:verser le	lBHH>7
s:vertrag bis	IMZ?DL
s:vertragsbeginn ⏎	FGaE>D
s:vervaldatum ⏎	N54EaE
s:verwachten op	d>IKd0
s:via #	.3A@_T
s:via ⏎	=JEVFf
s:vigencia del	DDaKJF
s:vigencia desde	aF7CGa
s:vigor el	:GdF:I
s:virement le	]?JHGH
s:viré votre	E4LNLl
s:visa #	1aHIDU
s:visa a	IGDLHb
s:visa this	MLbON<
s:visa ⏎	RF?MDd
s:visit #	EGRL@[
s:voldoen #	f>EBDE
s:volgende :	aP>DRA
s:voluntario {x}	jJCLL7
s:vom #	:@FSKh
s:vom .	HFNK?Y
s:vom bis	O@V>,X
s:vom ist	VO<HB]
s:vom und	IMDLJd
s:vom ⏎	c/4>DL
s:von #	WOgJA4
s:von .	FH8IVb
s:von bis	VEND/W
s:von eur	V2FJGg
s:von euro	N[>ADQ
s:von konto	S^FIE8
s:von monaten	DJn<I3
s:von tagen	QF=IZO
s:von wochen	7EKX@Y
s:von ¤	N51M9m
s:von ⏎	AIK@;c
s:voor #	)<KYT]
s:voor .	8BHZQX
s:voor eerst	:dCFBK
s:voor jaar	DWZD3Q
s:voor ¤	?K@MBh
s:voor ⏎	a58K2]
s:vos seront	;HUHHV
s:vote the	;LBK[V
s:votre #	[C^DV>
s:votre .	]87QUJ
s:votre :	O]J6dA
s:votre a	8<@AAk
s:votre au	A>-KSf
s:votre avant	ND9Ra8
s:votre d'identité	JJRJ]<
s:votre de	>NZ;Ba
s:votre doit	OL<i<9
s:votre du	Ai:Ca=
s:votre en	HFX^;F
s:votre est	M.H1Qc
s:votre habitation	CMnFF.
s:votre le	OO>?9^
s:votre part	YID@W@
s:votre prendra	XI>FF^
s:votre se	<WVOEJ
s:votre sera	OP_=9F
s:votre à	aD^C@C
s:votre ⏎	=NCD>f
s:voucher amount	w:KNL(
s:voucher ¤	mMOPN5
s:vous #	+X697t
s:vous avant	aI<X4V
s:vous de	a7.RIS
s:vous jusqu'au	jC-Bb"
s:vous la	mCFV9O
s:vous le	IE:XC^
s:vous nous	XMDBc4
s:vous versé	A?HMIg
s:vous à	Y?4IeD
s:válido el	CMJD@_
s:vóór .	9A[BMU
s:vóór op	_CYH6D
s:vóór ⏎	b:3L8D
s:w f	KHaJ>E
s:want #	fK?E<A
s:want money	QKEK>X
s:want renew	RMfRC;
s:want stop	BM]X:Z
s:was #	4]PJ>]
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
s:water be	FI<NJg
s:we #	_8VC5J
s:we ask	aK^K:1
s:we at	SHBL>a
s:we by	NS@HFT
s:we charge	mPFGI3
s:we clos	;L_KDK
s:we collect	MbDKI@
s:we de	>aGHAM
s:we for	c>LE)O
s:we from	8B+fLN
s:we have	ICEiBG
s:we het	[HS=>O
s:we hold	][4CUC
s:we in	TI:BTU
s:we it	Z93HLa
s:we off	PAGF:a
s:we on	HV5XEZ
s:we op	*Q_BWA
s:we pay	0HLL]k
s:we put	.D=ICt
s:we receive	_NFKZ9
s:we send	9JFNHk
s:we take	RM>]AM
s:we the	]3;WCN
s:we this	gHVKE<
s:we to	M94M@l
s:we uw	EHME?a
s:we written	DMHMKd
s:we you	,8dA>g
s:we your	U4-HXd
s:we'd grateful	fMLLD:
s:we'd to	<K:ZBa
s:we'll again	RCGJ;Y
s:we'll it	G2T;aL
s:we'll on	a<TId4
s:we'll the	OT5T*Z
s:we'll this	4]IMGS
s:we'll to	XES>5]
s:we'll you	3I7LIu
s:we'll your	Qa5C0O
s:we'll ¤	=o9DF?
s:we're for	:OMOKh
s:we're on	SNCJ:Z
s:we're our	9LULIX
s:we're the	aK;IDT
s:we're to	^G?M]>
s:we've you	;K[F;]
s:we've your	D=(DBr
s:week #	d4AMIM
s:week .	X;^AZ3
s:week :	QL[KX?
s:week hour	;KOOOe
s:week it	GOaCHF
s:week on	aaNCi%
s:week the	HFbN?K
s:week you	QE3I8i
s:week {x}	9IbL+S
s:week ⏎	RFBK=X
s:welcome ⏎	LN=OKe
s:wenn bis	PGOY<I
s:wenn nicht	@Hn@=3
s:went on	=@7KGm
s:were for	aN<LFW
s:were on	FF=KCc
s:were the	>K^LKI
s:were until	aN?NFN
s:what left	d[?MG4
s:when spend	JMANNb
s:which #	8DdMHC
s:which be	_V7JPF
s:which due	<LIMCc
s:which had	DNJOMb
s:which have	?NONLa
s:which to	bK=MBO
s:wie am	6NOAgE
s:wieder .	=EY^8K
s:wij de	a;T@7B
s:wij dit	Fg?G7G
s:wij het	;J9ZU^
s:wij u	g9L>PC
s:wij uw	X2LU3V
s:wij ¤	=AMGIh
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	2DUG[T
s:will automatically	*fXAKG
s:will back	:JJODg
s:will be	R5SC<W
s:will between	IJCNEc
s:will by	4ZAK@b
s:will charg	#uFP>6
s:will clos	9FQLA^
s:will collect	<ZAL@Q
s:will credit	=BAOLi
s:will debit	eO0I@F
s:will draft	9ZMOOX
s:will for	U@bG;@
s:will from	Zd9E?;
s:will hand	7J?NIm
s:will held	;KHN^J
s:will in	B6QB4c
s:will it	MN+@Ci
s:will longer	;IcJED
s:will made	8HKONj
s:will mail	AJ9C]P
s:will off	a:FI=N
s:will on	]3??]M
s:will open	]KaLD;
s:will out	BMKJ9a
s:will paid	B?:MIh
s:will place	LNLODa
s:will post	AL=MBg
s:will put	i=@LD=
s:will ready	@F=N]O
s:will releas	@F?NCi
s:will renew	GEDFHf
s:will sent	UAGM@X
s:will shut	<K8MGp
s:will taken	af4K?6
s:will the	RKW?3Q
s:will this	@[GJ>W
s:will to	A7oEW5
s:will with	>HaMGN
s:will you	5=dF/b
s:will your	B[B>/a
s:will ¤	Da:XGN
s:wilt dat	MOEe<K
s:wilt dit	VJNL[?
s:wind on	>KaKBL
s:winter ashore	GKHOIc
s:winter is	ZKVM>G
s:winter payment	0LGMFo
s:winter {x}	CM4KDq
s:wir :	V78A8a
s:wir ab	;dBG@D
s:wir am	/^8[2S
s:wir bis	IA3;Kb
s:wir dann	EGLKKa
s:wir den	WVUER@
s:wir die	;aaI=F
s:wir geld	]C;>HV
s:wir ihn	M_DHE>
s:wir ihnen	O?;DaT
s:wir ihre	cE5FYS
s:wir sie	m?;D1@
s:wir um	QDB>]J
s:wir {x}	3KVF>[
s:wird .	DI<IDi
s:wird am	9d5BGR
s:wird bis	:C?E[X
s:wird dem	f[UB46
s:wird mit	Pg@JJ@
s:wird {x}	?ZBL:^
s:wit uw	MIAJJb
s:with #	Y:cINA
s:with .	^F9EWE
s:with :	^L8MCS
s:with before	aK4CSK
s:with card	f>G<4M
s:with check	dE]MI8
s:with employer	MN@OLd
s:with from	2>YEBV
s:with is	T9WHWH
s:with of	dMGOI=
s:with on	[B[XV5
s:with payment	RdGOM;
s:with wage	2:BK9r
s:with will	?IjJ^1
s:with {x}	kMWNF2
s:with ¤	;C?LJj
s:with ⏎	GL>K^K
s:within days	V@JEXF
s:within hour	?NIKYZ
s:within week	CNFN9d
s:within work	8NHM=j
s:without up	JKP>c6
s:wo #	DLIM3o
s:wochen .	DLEL:i
s:word due	,IAKt3
s:wordt op	<h:G:H
s:wordt voor	GJkWK2
s:wordt {x}	U=@X9a
s:work #	T>=F>Z
s:work .	^A3JVN
s:work :	@LeM<B
s:work the	;LDI?e
s:work to	NNKJ@X
s:work your	CK;OGi
s:world day	DK<LZT
s:worth #	=C]NJO
s:would been	9MMNKh
s:write us	=L@aPC
s:wrong us	@NGKe?
s:würden zu	EGLKKa
s:x #	]ZXFK>
s:x ¤	_[BKK>
s:x ⏎	^9QDR@
s:xxx ⏎	KJENEg
s:y #	ZF^>9B
s:y .	5Y.aNO
s:y :	0YKQOZ
s:y de	X=a9+L
s:y del	=KVI?^
s:y el	NYhE?1
s:y hasta	8LH<aJ
s:y {x}	4BUKWU
s:y ⏎	8B_DGI
s:year .	<FkEX.
s:year and	D]aHI5
s:year it	=JcYF;
s:year n	XD>ILL
s:year on	RC^G4G
s:year the	0aZU7K
s:year to	8GRWQT
s:year up	?LTLJO
s:year we	8H[U@O
s:year you	?C]c@8
s:year your	3XaU7I
s:year {x}	d8/><Z
s:year ⏎	H>TQZJ
s:yearly advance	DKNNNa
s:yearly of	VV;NMP
s:york #	fBNOM<
s:you #	'8_B+v
s:you .	Q4_2SG
s:you :	bAQEO>
s:you ;	1JTK;f
s:you a	4@GUOb
s:you after	7CKE>f
s:you ask	:OFIdI
s:you at	7J_K:_
s:you be	7;iBT>
s:you before	BF-MO_
s:you book	@NVN>U
s:you by	PW1OC[
s:you cancel	4ILITX
s:you come	8KED_a
s:you do	=W0CfQ
s:you for	O=N>PU
s:you get	MK3J4k
s:you have	=>a4"i
s:you in	b@mC.6
s:you is	JNgLX1
s:you it	z>P5K"
s:you later	>KTWLV
s:you leave	CNLa6T
s:you make	_N8D[@
s:you me	fF5E3S
s:you more	JNOcG9
s:you no	<JaJ>[
s:you not	#EUa:k
s:you noth	/?LJBp
s:you on	_;<=GW
s:you our	aM@NDE
s:you out	8AOYaF
s:you owe	cMFMJ>
s:you paid	VE>M>U
s:you pay	iQ6>3B
s:you requir	aHbCB7
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNEI<U
s:you stay	=NhJBD
s:you still	=KMK7b
s:you tell	EM5Rb9
s:you that	aM[JF9
s:you the	m5MEX5
s:you through	cL=IBE
s:you to	VNhXA2
s:you two	8JYJ<Y
s:you until	VaEaP8
s:you up	aD>@?T
s:you us	OOG_=P
s:you use	@HfK8J
s:you we	?KeVS:
s:you will	<Y^LDC
s:you with	:E[?EY
s:you you	3JPIbI
s:you your	aBL7NM
s:you {x}	?BOIPY
s:you ¤	;15DLp
s:you ⏎	_3Da=B
s:you'll it	5LXMEg
s:you'll paid	0DENLr
s:you'll the	0EQKAm
s:you'll ¤	<DEMMg
s:you're .	VF;@E[
s:you're for	aLDKJG
s:you're the	YM@Lf9
s:you're to	%?K<]c
s:your !	8H<KfF
s:your #	X-dB/H
s:your .	O0a<GQ
s:your :	]V>ATG
s:your ?	?I>UZL
s:your account	JfIGMB
s:your again	h5<JBM
s:your agreement	h=_MN2
s:your aid	FM>NZa
s:your and	L_I<QO
s:your appointment	GL@MPY
s:your are	^EjI35
s:your as	HaWD=G
s:your at	d@W@c.
s:your back	aE,XND
s:your balance	?I]ONH
s:your before	B>MSJV
s:your begin	HI9MZS
s:your bill	YW4J4O
s:your box	:DWX7S
s:your by	E?%EOo
s:your can	EK@K>f
s:your car	>HWLC[
s:your card	X=J<YN
s:your certificate	FF6D_a
s:your charge	D=AMIh
s:your check	S9QJ[B
s:your come	>E_KEK
s:your cover	S;NEOS
s:your credit	DIiMC8
s:your dated	,FJNKt
s:your day	0DDFLh
s:your debit	Ba=MHJ
s:your detail	4I7DdS
s:your direct	6hDNGB
s:your ends	R<u@:.
s:your finish	CEgMH;
s:your for	M/KM[Q
s:your free	GLdJ=?
s:your from	PT@GaM
s:your goes	9=VDFT
s:your has	;9MO@i
s:your in	G0RCTX
s:your instalment	Df?LE?
s:your is	K,V=LX
s:your laps	aKMCVF
s:your last	CN^J?K
s:your lease	=DV@cB
s:your licence	NKQU>R
s:your loan	IJWL?S
s:your matur	GJgMF:
s:your membership	@DbFFH
s:your meter	?GKJQZ
s:your month	O6OM^F
s:your mrs	CDDMGc
s:your must	ZH+[VM
s:your no	>GaDSQ
s:your of	9Nd:0b
s:your order	X?6KbH
s:your park	CNoKD3
s:your pass	3E^FTK
s:your passport	HJGL=b
s:your pay	C9:MKg
s:your payment	ER<@5f
s:your pension	<F5MBr
s:your phone	@HBASb
s:your plan	Wg?UQ?
s:your policy	DK7K[i
s:your portal	bAKMKC
s:your premium	4R[MNR
s:your price	<MPMGV
s:your rate	8BXLKS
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
s:your subscription	SaP>8M
s:your term	=LkNK9
s:your test	GLAI;j
s:your the	^WCC9O
s:your ticket	JJ^C9U
s:your to	B6g_/J
s:your trial	BYfLK7
s:your until	ZEY_#>
s:your up	^GAa3T
s:your vaccination	GN=Ef@
s:your visa	aI^L=:
s:your wage	>Y=LE[
s:your was	EECHOa
s:your will	[O_5+A
s:your with	+afGCK
s:your within	6I?N=m
s:your year	YYaD>6
s:your {x}	6G9EQe
s:your ¤	XR7F4T
s:your ⏎	R2F?VS
s:zahlbar {x}	V?AH<_
s:zahlen #	a2EK<R
s:zahlen bis	_JZH<A
s:zahlen bitte	fNNKFA
s:zahlen so	@FLMMc
s:zahlen ¤	eLMLK=
s:zahlung am	FFGLAc
s:zeit {x}	ESdLJ;
s:zeitraum {x}	^H8JEO
s:zeitraum ⏎	:E_E=M
s:zijn op	<EBa1f
s:zijn weer	HHGLaD
s:zo #	ILCN?j
s:zone ⏎	DESH8U
s:zorg het	kEICD5
s:zu #	a>AC?U
s:zu %	9K6AHm
s:zu .	O>P5?^
s:zu :	dKLMJ;
s:zu bis	Z>VFZ<
s:zu gunsten	a4BFBL
s:zum .	5V[>-^
s:zum :	HM@bJK
s:zur {x}	fDFKF=
s:zurück ⏎	5LJJb_
s:zusätzliche #	BGHNNc
s:zweite .	FLFKaC
s:zwischen und	IK:KCl
s:{x} #	VPJ>KR
s:{x} .	MKA8Ed
s:{x} :	@IO=UT
s:{x} ;	=i<;^5
s:{x} a	a:HDTB
s:{x} ab	DA8?9o
s:{x} ablauf	;DGHD^
s:{x} account	GKAMFe
s:{x} after	3]WMHa
s:{x} again	ANEOKg
s:{x} al	UBaDV<
s:{x} and	^LIH9K
s:{x} annual	4FCK9r
s:{x} anyth	[OWNM@
s:{x} are	NIS99[
s:{x} at	aMAN>Q
s:{x} au	]BlD13
s:{x} aufnahme	MMBOLb
s:{x} b	@HhMA>
s:{x} balance	dHBM?E
s:{x} be	a<.J/S
s:{x} behandlung	JMDNKa
s:{x} bezwaar	8MA>XT
s:{x} bill	DL=LGj
s:{x} bis	>L7JgB
s:{x} by	2LBE;o
s:{x} c	;HiL?:
s:{x} caduca	FKjMI9
s:{x} can	hN>LH<
s:{x} canone	>?IMLj
s:{x} charge	CIGOIe
s:{x} class	JMHNFb
s:{x} clos	AM<N>l
s:{x} collect	N;6IdL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGi
s:{x} cover	>KHIJ^
s:{x} cuota	i4CNN=
s:{x} da	EV4E^O
s:{x} dal	GI9J;q
s:{x} das	4XUDXJ
s:{x} data	?7aK?Z
s:{x} date	e;OT.B
s:{x} day	1I4IIr
s:{x} de	QMZQ,P
s:{x} del	>KJLEf
s:{x} deliver	FMBJ=d
s:{x} den	<WOK<]
s:{x} deposit	QA>LHZ
s:{x} der	2OZE8X
s:{x} dernier	8J_TN<
s:{x} die	2WDKM[
s:{x} disdetta	FJ:SNa
s:{x} du	HH?OGk
s:{x} due	d5_C>7
s:{x} e	LB8G6i
s:{x} einddatum	BAlG=8
s:{x} einde	GIdIG@
s:{x} el	AaD,"f
s:{x} en	D:J5Df
s:{x} end	8IjIK<
s:{x} ende	6ABF;c
s:{x} ending	W>eNL>
s:{x} ends	:FWDSL
s:{x} expir	CI}KD%
s:{x} expiry	JLdNL;
s:{x} fecha	Z;hI+8
s:{x} fin	Q?N63Y
s:{x} final	aBFNKB
s:{x} fine	GEdI@>
s:{x} first	_6KBNJ
s:{x} for	=L>NHk
s:{x} fr	aAAJ<J
s:{x} free	FL@CdC
s:{x} friday	:J;K>t
s:{x} from	-e&J:_
s:{x} fällig	U1UE/N
s:{x} fälligkeitstag	R>?HAV
s:{x} für	;KWA@a
s:{x} garantía	AJeMD@
s:{x} geldig	KMiLJ8
s:{x} gültig	ILlHF3
s:{x} h	7CQB(r
s:{x} half	YJALa?
s:{x} hasta	3L_T7K
s:{x} have	eJ<H4I
s:{x} het	PANB3c
s:{x} home	CMFM>h
s:{x} i	.GaH<e
s:{x} if	2>M8c^
s:{x} ihre	-B:DZi
s:{x} il	%7d;Pa
s:{x} in	GTI<VT
s:{x} instalment	oENOO4
s:{x} invoice	;MLOMi
s:{x} is	MJ[M8O
s:{x} it	6CMZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HL:f@A
s:{x} l	KLBOMb
s:{x} la	>HK1Cg
s:{x} las	AGfA(M
s:{x} le	AbU8VF
s:{x} les	9HGKaO
s:{x} letzter	1UMY;Q
s:{x} loopt	GIgJI9
s:{x} m	OCA;-f
s:{x} member	VF8E9e
s:{x} mit	@HDK=f
s:{x} new	Va,K?V
s:{x} next	@MOBUP
s:{x} no	2YO9XS
s:{x} not	7K8M_W
s:{x} notice	GLBDJf
s:{x} nächste	8NFCd>
s:{x} of	?JaMEM
s:{x} on	UWAE4V
s:{x} op	^:-;ZO
s:{x} open	<L>AAr
s:{x} our	:LHN?g
s:{x} out	9HaNJK
s:{x} ouvert	NNFNIa
s:{x} paid	^G2H;U
s:{x} part	7JlG?5
s:{x} pay	uEOHC,
s:{x} period	@G5LMo
s:{x} periode	LN=MNf
s:{x} please	UKS<MN
s:{x} pm	FI<M2o
s:{x} price	@LCOCh
s:{x} print	;J<JFn
s:{x} prochain	;=]CVC
s:{x} prossima	8=BL_M
s:{x} próxima	29SHcC
s:{x} próximo	+O1C5l
s:{x} période	JLEKKd
s:{x} rata	^;CONM
s:{x} receiv	7MHLCj
s:{x} reminder	@ILOOd
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	a@4H@U
s:{x} rinnovo	G?8XC^
s:{x} saldata	BF@LJf
s:{x} saldo	aJJMLG
s:{x} scade	.<uK17
s:{x} scadenza	]JO==<
s:{x} se	1[dF^0
s:{x} second	e=DI6L
s:{x} service	<IXH6W
s:{x} should	:I[I5^
s:{x} si	YEFdW+
s:{x} sign	?M_J8[
s:{x} so	VW?I:S
s:{x} start	8J>a:N
s:{x} summer	_J=M@X
s:{x} t	@LCKKg
s:{x} te	g?8FEC
s:{x} term	CJ8LAi
s:{x} terme	IJhME9
s:{x} termine	P>eQ49
s:{x} thank	TG@KMS
s:{x} that	6LaK?]
s:{x} the	aL<C7W
s:{x} then	e?FMa=
s:{x} there	<IIMFc
s:{x} through	AM>NEh
s:{x} ticket	?H:GBi
s:{x} to	;5qPa/
s:{x} tuesday	,FJL6x
s:{x} u	3;2=Ro
s:{x} uhr	M6g:T9
s:{x} ultimo	ISSO:Q
s:{x} und	NA?FJd
s:{x} unles	L^DXD@
s:{x} uns	CMJOIa
s:{x} until	:HcH@F
s:{x} uur	HKaK:P
s:{x} vacacion	AIfKG=
s:{x} valid	?GoGA5
s:{x} valido	GNkIF5
s:{x} vencimiento	CJ^D.O
s:{x} vertragsende	IEq>F2
s:{x} vervaldatum	27<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	U;FLa>
s:{x} votre	;CYDTO
s:{x} we	a6YJ=F
s:{x} we'll	a0-DcF
s:{x} we're	QIBM@^
s:{x} wij	V@?G7^
s:{x} will	<IYNHV
s:{x} wir	g?QC9E
s:{x} wird	8GCJWf
s:{x} with	PJ:K?]
s:{x} wordt	DM=_AQ
s:{x} y	D=1@_V
s:{x} you	dANRAE
s:{x} your	G9AEZY
s:{x} zahlbar	WaDFI<
s:{x} {x}	Pj">@d
s:{x} ¤	VGGT?Q
s:{x} à	VBf8.I
s:{x} échéance	H1YG@N
s:{x} último	KD:<:f
s:¤ !	;J@K8k
s:¤ .	gO;D,Q
s:¤ :	dh7WA(
s:¤ acompte	>EOOOc
s:¤ af	:dTJI;
s:¤ an	?]EATP
s:¤ and	_J0HTG
s:¤ are	[IVJ<H
s:¤ at	_G>LBK
s:¤ au	=BEJHg
s:¤ auszahlung	<ABKDf
s:¤ back	2DFJ:s
s:¤ before	eIAJIA
s:¤ beginn	a;KKa;
s:¤ bezahlt	@EFNMf
s:¤ bis	d>?/AJ
s:¤ bitte	{KHC85
s:¤ cad	CGIMMc
s:¤ card	:=]GLV
s:¤ cash	2A[KA^
s:¤ charg	:FFKMd
s:¤ clear	AKGNHc
s:¤ come	Ja1IHR
s:¤ con	b@<LFL
s:¤ das	;VC:Ed
s:¤ date	Wb,?AC
s:¤ de	7XFLKZ
s:¤ deadline	>LHMJe
s:¤ del	L9Y;:Z
s:¤ deposit	SJIJ=U
s:¤ die	GJ<BCd
s:¤ due	NB7K;^
s:¤ each	_V=E8F
s:¤ el	PVO?UH
s:¤ en	J_VBa3
s:¤ entro	AV:0"f
s:¤ er	e8HMIC
s:¤ est	9E;KLn
s:¤ excl	4ZDJNS
s:¤ exigible	gVHLF2
s:¤ fecha	Z39HCd
s:¤ for	W>(PGY
s:¤ from	W[6><J
s:¤ fällig	ZU"D4H
s:¤ fälligkeit	X-BKCQ
s:¤ fälligkeiten	fHMOI>
s:¤ goes	ON9MJW
s:¤ has	]DBG4N
s:¤ hasta	?>a@JV
s:¤ hebben	FFHOMa
s:¤ if	eE?R.G
s:¤ il	S;<Q5W
s:¤ in	WO.AaH
s:¤ incl	Ya@GFB
s:¤ is	_T7G8M
s:¤ iva	2Ye@EB
s:¤ la	LW:O0S
s:¤ last	CKGKKa
s:¤ le	HT]98S
s:¤ leav	PcGKL9
s:¤ lieferung	aFGNID
s:¤ m	MV2JE[
s:¤ merci	mKNLJ4
s:¤ mes	5VY@BS
s:¤ met	P@8KG]
s:¤ mois	6TBS:]
s:¤ must	eKI[<+
s:¤ más	2MQ@Fj
s:¤ niet	]GA=HI
s:¤ no	M[:ZAD
s:¤ noch	xG:A41
s:¤ nous	fQ^954
s:¤ now	hAEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLT
s:¤ ontvangen	?GNNMc
s:¤ op	BO3a6^
s:¤ open	kMGJC6
s:¤ or	]KHH>P
s:¤ over	NBBH8^
s:¤ p	8ZOVDR
s:¤ paga	FaBIc6
s:¤ pagato	@FJMNc
s:¤ paid	>8bIXQ
s:¤ par	5J[CEW
s:¤ payable	Q8aFCQ
s:¤ per	J[VG<L
s:¤ periodo	RB=IIV
s:¤ plazo	X><>>P
s:¤ please	mMMMF5
s:¤ plus	cT3;<J
s:¤ pp	EGGMCg
s:¤ prochain	;bDTBD
s:¤ prélevé	BcMNM?
s:¤ reach	EDTICa
s:¤ receiv	L>^JJK
s:¤ rechnungsdatum	U@HJIP
s:¤ reduc	aNOOOA
s:¤ reward	<JeNN<
s:¤ scadenza	MY"?EU
s:¤ se	NW;>JR
s:¤ seront	T;HMHW
s:¤ should	LGFL?]
s:¤ si	ZKDaU5
s:¤ sie	c@=I6J
s:¤ so	YMGM>R
s:¤ taken	A2ENLl
s:¤ taux	9GfHFA
s:¤ te	KUDC?U
s:¤ that	-DHMGw
s:¤ this	[L>H=Z
s:¤ through	aI=JAF
s:¤ to	lILZ+9
s:¤ total	T@LKKQ
s:¤ troi	J7KLL]
s:¤ tu	GVDF@a
s:¤ uiterlijk	hGKLL:
s:¤ until	<D4MFm
s:¤ usd	cFJMLG
s:¤ vence	?aHMLQ
s:¤ vencimento	YX=IJ2
s:¤ vencimiento	QX8A1T
s:¤ versement	i:CJE>
s:¤ voldaan	:>dMGI
s:¤ voor	VS>JCO
s:¤ votre	e-CGEa
s:¤ vous	a=>FPN
s:¤ vóór	;FILGg
s:¤ want	TEHKb5
s:¤ was	QP8G=T
s:¤ when	aDEG^8
s:¤ which	?T@D:j
s:¤ will	@XGL?Z
s:¤ wir	KW@?<X
s:¤ wird	0jUG@B
s:¤ with	Li8J=C
s:¤ within	QK8MCY
s:¤ wordt	i0HLIA
s:¤ you	7DNL9k
s:¤ zahlbar	R3GGIU
s:¤ zahlung	kLMHG4
s:¤ zum	hOU><3
s:¤ {x}	E<kZNI
s:¤ ¤	BR-DAf
s:¤ à	TTV8+L
s:¤ échéanc	bFGNGB
s:¤ échéance	RJI?<P
s:¤ ⏎	U_AE5X
s:ª :	aE?EY6
s:ª entro	cKKKBA
s:º #	ERDICd
s:º .	W=;LCW
s:º :	PD:JaG
s:º ⏎	RWRG^8
s:à #	W>&9LZ
s:à .	F;h:>N
s:à :	SaKB8J
s:à au	[<'Xa7
s:à avant	:0tPDA
s:à charge	hZ<FC3
s:à d'ici	cIBDS:
s:à date	BAQZ@N
s:à de	D=:I@f
s:à du	,LK3Y^
s:à en	f?@CY=
s:à h	T:F=US
s:à jour	eGKNG?
s:à jusqu'au	BCb99I
s:à le	ERQXa@
s:à pour	W55OTM
s:à terme	GJjJI6
s:à ¤	ALf[5D
s:à à	hA;Cc,
s:à ⏎	XHRH?O
s:ça le	]HWHG?
s:è .	bF@>WA
s:è fino	2Hk9(L
s:è il	Q:BB*h
s:è in	ZC_CL?
s:è per	<XOAh8
s:échéance :	89VGIR
s:échéance {x}	aN8DGQ
s:échéance ⏎	U6Y@AI
s:établi {x}	EK0K_c
s:été .	iE:;^0
s:été le	=7-SAw
s:último de	c?UQC>
s:último para	KD=iC=
s:über #	;@ZLaF
s:über ¤	M7Y>ZE
s:überweisen bis	@MGDAe
s:überweisen ihnen	6LMMLk
s:übrigen :	FLFKaC
s:částka #	_FDH?D
s:द क	[C>G?L
s:न :	[C>G?L
s:ल न	[C>G?L
s:⏎ #	UVKE?P
s:⏎ %	_;,C:S
s:⏎ .	LNP@2Y
s:⏎ :	DCU>XW
s:⏎ ab	D8XF:T
s:⏎ abbuchung	>f?HF<
s:⏎ abonnement	WBT>DN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBXB
s:⏎ actual	XBFC<U
s:⏎ addebito	DfDJL:
s:⏎ after	a>TF??
s:⏎ agreement	.IBHCn
s:⏎ al	90(W%z
s:⏎ alle	HI@K9g
s:⏎ am	H?H@"s
s:⏎ amount	f;GMGC
s:⏎ an	LD8@7i
s:⏎ and	I.^=&^
s:⏎ annual	:FTJCc
s:⏎ annuelle	9WJHIY
s:⏎ ante	eWf3M"
s:⏎ anterior	BKKNKa
s:⏎ anual	CG9KFl
s:⏎ application	<L>L9l
s:⏎ as	?BFKFh
s:⏎ at	RDPH8Z
s:⏎ au	DS'<*k
s:⏎ auf	4AaECQ
s:⏎ aus	KKDKJa
s:⏎ avant	NL7X8X
s:⏎ avez	ZHQ3W8
s:⏎ avvisa	MKBLCd
s:⏎ away	9J;MEo
s:⏎ b	==uI32
s:⏎ back	@K?J]P
s:⏎ balance	Q9ULIQ
s:⏎ bank	c]EMG2
s:⏎ be	JHE?5f
s:⏎ bedrag	CaKKKM
s:⏎ before	N=c^=>
s:⏎ begin	?HBK<n
s:⏎ begleichen	bLLMJB
s:⏎ bei	TE1>LY
s:⏎ betaald	:HGNMj
s:⏎ betaaldatum	r=KGK0
s:⏎ betal	OSaGBB
s:⏎ between	LMGOCa
s:⏎ bij	V=QFUE
s:⏎ bill	<^=KCR
s:⏎ bitte	aM@=S8
s:⏎ bitten	^HKH@O
s:⏎ bond	GLhOG9
s:⏎ book	ZE2Kd@
s:⏎ bought	>JHLJg
s:⏎ box	W@?@5]
s:⏎ branch	GLIMBb
s:⏎ break	HM@MFd
s:⏎ by	F+a7>a
s:⏎ c	L=DIW[
s:⏎ camp	LNFMBf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	8_OE?M
s:⏎ carte	G;iJE<
s:⏎ certificate	HKaLED
s:⏎ change	=C;>dH
s:⏎ charg	h6JLL?
s:⏎ charge	<a,DEa
s:⏎ check	D?e@.T
s:⏎ chf	LG8JHa
s:⏎ chiediamo	mIJJ<4
s:⏎ chiusa	LMJMEa
s:⏎ clas	DG:I_M
s:⏎ clear	HH@L@b
s:⏎ clos	)G-H[T
s:⏎ code	4H2L4z
s:⏎ collect	JbFK:D
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@a
s:⏎ committee	VK@N<T
s:⏎ compter	GMHMHa
s:⏎ con	M7M>YS
s:⏎ concert	<KJMSU
s:⏎ confirm	:KIN=j
s:⏎ conto	FEDKIf
s:⏎ contract	@KPIEZ
s:⏎ contrat	^:O<?Q
s:⏎ contratto	G@@GHf
s:⏎ contrôle	>IhBQ/
s:⏎ corso	ILHH?a
s:⏎ course	?I?NAj
s:⏎ court	0H3IWf
s:⏎ cover	>GJKI^
s:⏎ cuota	Xa8KAA
s:⏎ d	;LTNJa
s:⏎ d'effet	GI>MHi
s:⏎ d'échéance	a7FJFI
s:⏎ da	O<2ZYJ
s:⏎ dag	E8MX,Y
s:⏎ dal	?>a=)T
s:⏎ dankend	FAMNMa
s:⏎ das	1=Z@P_
s:⏎ data	EFBKCi
s:⏎ datum	_@A[2B
s:⏎ day	J5LQbH
s:⏎ de	P;FIUY
s:⏎ deadline	FD?LQX
s:⏎ debit	1^XI?J
s:⏎ del	L4RG#d
s:⏎ deliveri	DM>MCg
s:⏎ delivery	GNFN<e
s:⏎ dem	>E9GAn
s:⏎ den	/:"CDx
s:⏎ deposit	I8CKD^
s:⏎ der	V9M9b@
s:⏎ des	C9&EaY
s:⏎ di	VCD6aF
s:⏎ dicht	HN9I=j
s:⏎ die	<Ef;VA
s:⏎ dies	=JFDYR
s:⏎ diesen	=IC@Pb
s:⏎ disc	GJbMG@
s:⏎ dit	a<>H?L
s:⏎ do	aB6GYC
s:⏎ domain	IHiAD:
s:⏎ dose	8D9HHl
s:⏎ draw	GJEOCc
s:⏎ dt	MCIJ@X
s:⏎ du	FE?ERb
s:⏎ due	HCi@UG
s:⏎ día	e>9W:F
s:⏎ e	i0'@4H
s:⏎ earn	?KcMLA
s:⏎ eerste	?SULXJ
s:⏎ effective	EL4LLn
s:⏎ el	I"I2aZ
s:⏎ en	EKFGBc
s:⏎ end	/DE>Ef
s:⏎ ended	DK:NLg
s:⏎ ending	8;RKI]
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXD,
s:⏎ er	cF?GFC
s:⏎ erhalten	8CKLKj
s:⏎ erste	KLIM;f
s:⏎ eseguito	EHBL?i
s:⏎ expect	gE??U>
s:⏎ expir	?DNEAX
s:⏎ f	8LIONi
s:⏎ factura	:[ALEU
s:⏎ facturado	GKHNNc
s:⏎ fee	QG=L=]
s:⏎ finale	BG=JSU
s:⏎ fino	fFt4%"
s:⏎ first	>>6LBr
s:⏎ for	'6I@[m
s:⏎ force	GHaI?D
s:⏎ form	VLAHaB
s:⏎ fr	<AGLh=
s:⏎ frist	cA:>RB
s:⏎ fällig	<)SGYc
s:⏎ für	H>1[]D
s:⏎ garantie	KG7KLl
s:⏎ garanzia	?IeHF;
s:⏎ giorno	W@WS3I
s:⏎ go	NK@NJZ
s:⏎ générale	=H?FXQ
s:⏎ h	<M<KHo
s:⏎ haben	K>?E=h
s:⏎ had	9JKLHi
s:⏎ half	_8EJAI
s:⏎ hall	GMKM5n
s:⏎ has	]L4H?P
s:⏎ hasta	O7RT];
s:⏎ have	^D@BGQ
s:⏎ hear	INDKAf
s:⏎ hebben	:GXDCa
s:⏎ held	=MBLFh
s:⏎ het	oFBF<2
s:⏎ ho	[GFKY>
s:⏎ hold	[JMKX9
s:⏎ holiday	;JEOLh
s:⏎ home	9ICLDp
s:⏎ hope	@LMMCd
s:⏎ hour	ALGNGi
s:⏎ huur	C@KJB^
s:⏎ hygienist	SNHOb@
s:⏎ i	PBaJC=
s:⏎ if	UD^<W5
s:⏎ ihre	?d@ME@
s:⏎ il	aX(FEQ
s:⏎ importe	1[LLA_
s:⏎ in	T-I6S[
s:⏎ inspection	>@AFXX
s:⏎ invitiamo	dNIJK=
s:⏎ invoice	-<DKD{
s:⏎ is	R[+BSU
s:⏎ issu	?K@BCm
s:⏎ ist	CFQHf=
s:⏎ it's	6aaT=I
s:⏎ junta	BJGMdB
s:⏎ jusqu'au	ZA^M:B
s:⏎ k	<K]LGJ
s:⏎ kan	/D0iLL
s:⏎ keep	XJAMa>
s:⏎ kr	gMDLE:
s:⏎ la	Wd-8SG
s:⏎ last	XcAE8G
s:⏎ later	uJ6@02
s:⏎ lavori	JLJM9h
s:⏎ le	N@EATX
s:⏎ lease	;AUB?W
s:⏎ leav	>HEHUU
s:⏎ leave	Q<Z;U>
s:⏎ lecture	JKINe=
s:⏎ left	JN?NIf
s:⏎ les	DFIOBi
s:⏎ lesson	)@@Im>
s:⏎ let	bMEHU7
s:⏎ letzte	>^DJFV
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I:L
s:⏎ ligne	JJGOHb
s:⏎ limite	H<[YBP
s:⏎ lo	aPBA:L
s:⏎ look	aE<Ka:
s:⏎ límite	s?Z@G"
s:⏎ m	:Ba?2a
s:⏎ made	EJCM?k
s:⏎ mail	MG8:2l
s:⏎ make	hNDLE<
s:⏎ maken	4BFCHm
s:⏎ may	JIG@i;
s:⏎ me	]MCGa?
s:⏎ meet	/E>I@n
s:⏎ membership	@IHGK^
s:⏎ mensualité	aYCKH4
s:⏎ mit	?RYGLO
s:⏎ mo	EKGMGf
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILb@
s:⏎ month	DK:JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHBM@J
s:⏎ mot	>CiI>D
s:⏎ move	=J9K]Y
s:⏎ must	pC82n"
s:⏎ möglich	CF6]WJ
s:⏎ n	Q2PG?Z
s:⏎ nach	:FUIbA
s:⏎ nd	WZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	FCDH7n
s:⏎ neuen	CWaE>D
s:⏎ new	Q9MK4b
s:⏎ next	Lf5Ha4
s:⏎ night	=H_Kl/
s:⏎ no	I<H?Me
s:⏎ non	GG/XPT
s:⏎ nos	FJINIe
s:⏎ not	CI?E[a
s:⏎ notice	D@=7@o
s:⏎ nous	P?FCSQ
s:⏎ nouvell	<B>d9N
s:⏎ nr	CH1NGv
s:⏎ number	3M:NDz
s:⏎ nächste	EaEL7a
s:⏎ o	aG9=8a
s:⏎ obermoser	Cc>MH?
s:⏎ obra	CE<K7n
s:⏎ off	5@3_^]
s:⏎ office	?LGLBg
s:⏎ ohne	RM;C@_
s:⏎ old	DJ;NFk
s:⏎ on	W-@HQY
s:⏎ one	YG4HUY
s:⏎ online	8CaHUU
s:⏎ ontvangen	aBFI?H
s:⏎ op	,"S4Ep
s:⏎ open	5H9J+~
s:⏎ or	VE:TUF
s:⏎ order	RO?LXL
s:⏎ ore	DHaIFF
s:⏎ our	cJ?IBE
s:⏎ out	FRM@TS
s:⏎ over	DJRHh7
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	UVEB?L
s:⏎ pagare	jKKGH=
s:⏎ pago	./JILw
s:⏎ paid	FE8JGf
s:⏎ par	DW4B;_
s:⏎ para	?J7[;a
s:⏎ part	kG?KH6
s:⏎ partir	JDBLJj
s:⏎ pay	[ADJ?R
s:⏎ payer	N]7=;O
s:⏎ payment	G3AHEg
s:⏎ pension	EG>OIk
s:⏎ per	W04UVN
s:⏎ period	>JaFDS
s:⏎ periode	EKdDH>
s:⏎ plan	=BeH_8
s:⏎ policy	N?aFJC
s:⏎ por	S<Q=SM
s:⏎ post	GNJN>f
s:⏎ pour	DH>Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	;H>JHp
s:⏎ present	ILnNL2
s:⏎ prevista	<IGL>e
s:⏎ previsto	;B2H<r
s:⏎ primo	CM@NGg
s:⏎ process	DFKOKd
s:⏎ prueba	GHaHFD
s:⏎ prévu	3d<KEE
s:⏎ próximo	]McCX.
s:⏎ que	/G5ea?
s:⏎ rappel	HKGLEa
s:⏎ rate	N4NJIa
s:⏎ reach	qHa;-5
s:⏎ read	aG<L3V
s:⏎ ready	@KHMZM
s:⏎ receiv	>GKLDj
s:⏎ rechnung	AEHJAm
s:⏎ recibido	>ILOOc
s:⏎ record	?K[MYD
s:⏎ registration	[E7K>a
s:⏎ reminder	9IENDj
s:⏎ remit	cNKNLD
s:⏎ renew	=Ch<L<
s:⏎ renewal	]C>IMU
s:⏎ rent	^I?NIK
s:⏎ rental	>EKMJc
s:⏎ report	YK@NTH
s:⏎ request	HKB<Kd
s:⏎ rest	EFGNDb
s:⏎ return	1I?^Fb
s:⏎ review	DF;N:k
s:⏎ reçu	@JJMMf
s:⏎ ricevuto	IJDGIc
s:⏎ ricordiamo	BJJL?d
s:⏎ room	=M7Mh?
s:⏎ run	9J7MCn
s:⏎ runs	DEgHI>
s:⏎ régler	a>CGAM
s:⏎ saldo	O>FKHa
s:⏎ sale	HMEMJb
s:⏎ salt	@IJM]K
s:⏎ schedul	9i@HD<
s:⏎ school	BI_EY@
s:⏎ schrijven	:eMMN@
s:⏎ se	5@:A6s
s:⏎ second	aK?LEI
s:⏎ seguro	BH5JJn
s:⏎ seit	FEFHBd
s:⏎ sent	BKLMHc
s:⏎ sera	I[JM=a
s:⏎ service	3=^DFN
s:⏎ set	@JGNAi
s:⏎ shut	UJ<K7Z
s:⏎ si	5?:;La
s:⏎ sign	BJRIaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?XA
s:⏎ somme	>AGDGg
s:⏎ splatnosti	eE@E;@
s:⏎ spätesten	gGDRD3
s:⏎ st	Sa?I?F
s:⏎ start	(G?INo
s:⏎ statement	?@;LAo
s:⏎ stay	]M=OGa
s:⏎ still	UM;LJV
s:⏎ stop	=JM_;Q
s:⏎ su	dUHG=B
s:⏎ sul	=HAH]M
s:⏎ sunday	0F9H_R
s:⏎ suo	<;LDaS
s:⏎ sur	5VUA5U
s:⏎ t	aBl-&1
s:⏎ tag	<DB[6_
s:⏎ take	8T;KBd
s:⏎ taken	JA:MAf
s:⏎ tarif	KFBNLe
s:⏎ tarjeta	FAiMJE
s:⏎ tax	9K@L6p
s:⏎ te	f7/7&]
s:⏎ technicien	@F>GWT
s:⏎ tempo	bKFHa,
s:⏎ term	[>EB<Y
s:⏎ termijn	a48CDX
s:⏎ termin	NI>KUN
s:⏎ test	BF^@KF
s:⏎ th	iDMON9
s:⏎ the	NAX8^D
s:⏎ this	^?Z8T;
s:⏎ through	/?mB>:
s:⏎ thru	=HeIA@
s:⏎ thursday	6I9Eg@
s:⏎ till	:JTJ_F
s:⏎ time	RA7I/h
s:⏎ told	HNBKFg
s:⏎ tot	H>iEZ9
s:⏎ total	W8aII>
s:⏎ tried	GBOOOb
s:⏎ tuesday	FJEMBf
s:⏎ tuo	;:aA9M
s:⏎ two	eJaMF4
s:⏎ u	Z<F<BZ
s:⏎ uiterlijk	RC>G6V
s:⏎ un	QBGA<a
s:⏎ und	9?2CUi
s:⏎ until	B@p;17
s:⏎ up	ZYH=Z?
s:⏎ us	A??^PL
s:⏎ used	GLBIFe
s:⏎ uw	H<ALHf
s:⏎ v	CE8K:r
s:⏎ valable	BF7G<m
s:⏎ valid	AIeH?@
s:⏎ van	<XRE9P
s:⏎ vencimiento	aOAH>O
s:⏎ versamento	QD@CAW
s:⏎ versare	lJ>FE9
s:⏎ versato	<FMNMf
s:⏎ versement	UW[J9A
s:⏎ verser	dIGH?>
s:⏎ vertrag	II9[Ja
s:⏎ via	4aDGaC
s:⏎ virement	F@LHGc
s:⏎ visa	IGaNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	YA:HHO
s:⏎ vom	C@UHaH
s:⏎ von	a;?LK_
s:⏎ voor	I;:@ZU
s:⏎ votre	YH]F[6
s:⏎ vous	c=;NAQ
s:⏎ was	;J<M?t
s:⏎ wasser	GHAKIf
s:⏎ we	g@WCGD
s:⏎ week	TC'H_N
s:⏎ were	WM;MEX
s:⏎ will	0q=D*a
s:⏎ wir	cINHEA
s:⏎ wird	6W2C1i
s:⏎ with	_7KEVC
s:⏎ work	aFZL>E
s:⏎ wrote	ELIOMa
s:⏎ x	CLDOJg
s:⏎ y	03E>bQ
s:⏎ year	f@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	?I6C2q
s:⏎ you	:B#O__
s:⏎ you're	DN=Jp1
s:⏎ your	IOO;c@
s:⏎ zu	VH?F<a
s:⏎ zum	L[;^6F
s:⏎ zur	<DcEZ7
s:⏎ {x}	ZIb=?C
s:⏎ ¤	aF8FAQ
s:⏎ ª	[7?J=Y
s:⏎ º	]^;H=5
s:⏎ à	bT"[4R
s:⏎ über	EF:JHl
s:⏎ म	CLKMKa
t:! ! ⏎	aA7@bB
t:! ¤ #	Pa?I8O
t:! ⏎ #	FA=KdC
t:! ⏎ il	FL<B=j
t:! ⏎ je	FIaIZ9
t:! ⏎ your	9H[LPP
t:# ! ⏎	CL>N;m
t:# # #	R9AP>f
t:# # %	@WaMLB
t:# # .	JWW@VF
t:# # :	>DCL7o
t:# # actual	FMLOLa
t:# # al	ELBLEf
t:# # band	JNCNOb
t:# # bill	>KJMM_
t:# # c	<DVJ9Y
t:# # datum	=MJNJe
t:# # del	8G6MGv
t:# # du	>H?YHf
t:# # euro	<:]F@R
t:# # f	aIPG:G
t:# # kč	_FBI@E
t:# # m	X<NG@S
t:# # on	Wc/F:J
t:# # pax	GNMOFb
t:# # r	5FWKI[
t:# # t	2@4IaR
t:# # tb	=HDMNi
t:# # uhr	5H<G5w
t:# # uur	;aBF:S
t:# # van	;@GNEm
t:# # vom	EMLOMa
t:# # will	@I_OND
t:# # {x}	ZZND5C
t:# # ¤	S7FEUR
t:# # º	6C>K?r
t:# # ⏎	D:LDOe
t:# % #	aa]FV.
t:# % .	,LbI;K
t:# % :	dJKNGA
t:# % auf	BM7HAh
t:# % de	aI?E4Q
t:# % jusqu'au	;LjKK@
t:# % off	7B,C3~
t:# % on	LGPF:X
t:# % p	H>bB:G
t:# % penalty	@LBMHg
t:# % receiv	aOPOP?
t:# % skonto	cB>FDF
t:# % to	aM@LAU
t:# % until	GGmML4
t:# % à	qILOO.
t:# % ⏎	F>_;.Q
t:# . bis	(@LFWa
t:# . could	=MGLVa
t:# . date	;FOG<i
t:# . de	La^@:=
t:# . deposit	_OOPP@
t:# . due	h<?K6B
t:# . if	cLEGa-
t:# . it	a>NKER
t:# . kindly	iNML@<
t:# . kun	FKEIa>
t:# . last	TKBI>R
t:# . mahnung	>BCLDf
t:# . next	T@AH0]
t:# . og	AE:HLe
t:# . please	TI=Nd-
t:# . rate	wR1DC"
t:# . termine	BNDDo1
t:# . the	OX,BMT
t:# . we	aB@I6P
t:# . we'll	G?KNL_
t:# . you	HA4a<Y
t:# . your	2CRJ9e
t:# . {x}	W]LL@?
t:# . ⏎	UBH=OU
t:# : {x}	Y]/gf%
t:# : ¤	db3D=5
t:# : ⏎	]Q8IEI
t:# a #	FHc=a8
t:# a .	0FbK8K
t:# a head	jG6FZ<
t:# a iss	?KTMCT
t:# a m	;CjA]3
t:# a month	8Ka^2S
t:# a rata	aYBH;?
t:# a week	[T6D7N
t:# a year	=^QZB=
t:# a ⏎	>FRHYJ
t:# abc #	7B^HDI
t:# al mese	6<DaAg
t:# am .	<Z?MXV
t:# am on	GCTDaA
t:# am to	AMZN^@
t:# am {x}	ZH8E=Z
t:# and #	HG8DV^
t:# and we'll	M87L^V
t:# ante del	nF7K1:
t:# approvato in	gCJNE;
t:# arriv on	;KINKg
t:# at the	[F>IaA
t:# b #	AK>IaS
t:# b .	TImMF1
t:# b :	DCFEh:
t:# b exp	EJfMH<
t:# b ⏎	5;RH-p
t:# bill date	aKJNKC
t:# bill period	@MfLM=
t:# bis #	+D+=Tg
t:# by direct	BnKNK-
t:# by friday	oLKNN9
t:# by {x}	5VFGOh
t:# c #	/BZK6Z
t:# c ⏎	:>1FkC
t:# cad account	DHKMNa
t:# can be	NNeKH7
t:# cm ⏎	FFIM;j
t:# come off	S[:HEL
t:# come out	^Q=NMB
t:# date :	2I=MCw
t:# date of	CNEOMe
t:# datum {x}	BB-KAk
t:# days .	QGZEM?
t:# days so	bL=L@G
t:# days to	RE9J^P
t:# days ⏎	ZJLL=S
t:# de #	a/@I>U
t:# de la	DE8D=p
t:# del {x}	J?aF4Q
t:# delinquent after	aFLOMA
t:# desde el	BJ?JDh
t:# di ¤	AHKONa
t:# du {x}	ID3JEb
t:# due date	~H>M8#
t:# due {x}	PG6MH]
t:# e #	ZC8LDS
t:# e semestre	ZH?EZH
t:# e termijn	S@HMKQ
t:# e trimestre	JU;KEY
t:# each .	nIDH>8
t:# each on	k2JNL:
t:# each payable	bMOOO>
t:# emessa il	KLIOMa
t:# entro il	R>9?aN
t:# er pago	H]OOP6
t:# er plazo	V@LMLP
t:# er semestre	AKFMLb
t:# er versement	J>LMMY
t:# eur .	OF>V>]
t:# eur bis	9VIKHe
t:# eur fällig	T8DNHZ
t:# eur ⏎	nZ"EL8
t:# euro .	aJM.1Q
t:# euro è	c>ULEB
t:# euro ⏎	hlEH<%
t:# excl .	4ZDJNS
t:# f #	@L@N<p
t:# fino al	aI:GBK
t:# for #	I:0G6s
t:# for the	]J+S*W
t:# for your	Q7:JG]
t:# for ¤	2KILLn
t:# from you	nI=>E8
t:# from your	lFU@>9
t:# from {x}	KHWJ<R
t:# gb ⏎	HE:KHh
t:# giorni dalla	:FELIh
t:# giorni di	WGNG<Z
t:# giorni prima	IKK@C]
t:# goes back	DJJOKa
t:# goes out	_J=NMI
t:# h #	JB@BCh
t:# h .	@B8FaY
t:# h à	=J>K[^
t:# h ⏎	J>RJ%g
t:# has not	fOOOM;
t:# has to	^MIK>H
t:# hasta el	VJ9Z@P
t:# hebben wij	FEGOMa
t:# if it	dOIMM?
t:# if we	iMLJG8
t:# if you	1I;@1w
t:# in #	n7EMD<
t:# in credit	<EJNEh
t:# in drie	_4MNJI
t:# in the	LFGL7_
t:# in two	G?NNN^
t:# is due	|31K29
t:# is on	^G@M>N
t:# is op	1>BNKq
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	IN>NMe
t:# iv trim	CKIMLa
t:# k #	;G8M<s
t:# k ⏎	_?CGd<
t:# kg ⏎	9AaJ?H
t:# klp ⏎	HMaMMB
t:# km h	8GULNZ
t:# kr .	IE@LC[
t:# kr by	gMDLE:
t:# kr ⏎	}5#C/%
t:# ksh #	kB<LK7
t:# l #	P7DIB]
t:# l .	:;<KIp
t:# l ⏎	CKDMJc
t:# last date	]J8Md/
t:# leav your	_XAJM3
t:# m #	aE[K@<
t:# m .	FJANCl
t:# m ⏎	4@TF4a
t:# mesi ⏎	47TH:Y
t:# mile ⏎	@H^M>J
t:# mo {x}	GKHNJb
t:# mois ⏎	8ZcV;<
t:# monate bis	DYS>DN
t:# monate ⏎	5XaTB4
t:# month .	7HO[[B
t:# month :	@MIIHa
t:# month commenc	6F[IIN
t:# month ending	@GXJJL
t:# month ⏎	.DXXAV
t:# more due	jILON9
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GGF
t:# nd half	[UFK@E
t:# nd instalment	<BONNf
t:# nd part	Y>;GEM
t:# nd payment	BgNON4
t:# no later	cIB>BH
t:# of #	gKEC3A
t:# of your	a=IJ<L
t:# of {x}	QI>NGV
t:# off a	BK;JFf
t:# off when	JMANNb
t:# on or	Si:D^*
t:# on the	]1AK@W
t:# on your	0SaLC_
t:# on {x}	TbLDQ@
t:# op {x}	Q>;GDY
t:# p m	LW8bTE
t:# p per	9DbJIT
t:# paid in	2H_NIc
t:# paid {x}	lKXNL1
t:# pax s	CLJN<m
t:# payment of	u7KNM.
t:# per child	cKECU7
t:# per maand	EV?P;Z
t:# per person	=HFL;n
t:# periodo ¤	aDCNNC
t:# pl ⏎	CNKOMb
t:# pm .	N>9KAb
t:# pm ⏎	5CZFNN
t:# pound .	cHDMA<
t:# r #	/GKF[e
t:# rd part	UH<JEU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JeNN<
t:# rue des	aL[MD@
t:# s .	7FFKGk
t:# s ⏎	HMJOFa
t:# scad .	c<aNN5
t:# scadenza {x}	T=HMKS
t:# scaduta il	@FJOMe
t:# server #	BGHNNc
t:# shall be	9VELGf
t:# should be	fK=LS9
t:# st .	eFHK@?
t:# st of	jILON9
t:# st part	PA@KHT
t:# st payment	;iOOO8
t:# st quarter	a]HLK4
t:# t #	2@aJaF
t:# t m	FE?MbE
t:# t ⏎	8EML]R
t:# tb #	BHENNc
t:# tb ⏎	DM9IDj
t:# te betalen	jD_LL,
t:# teruggaaf aan	0GMNNo
t:# th and	]B:NTE
t:# th ave	dK^LI8
t:# th instalment	eCIML?
t:# th of	2eGNIL
t:# to #	28"Ce^
t:# to be	i33G3E
t:# to pay	nWKNJ.
t:# to the	oIEL<9
t:# to your	1R@cBY
t:# to ¤	0XaIGH
t:# tot #	?DNGTU
t:# total ¤	8JMNMj
t:# u .	;EWIYH
t:# uhr ⏎	O;b@Q@
t:# uiterlijk {x}	hJILF9
t:# up to	hL@KE:
t:# usd ¤	DHKMNa
t:# uur ⏎	:^2A)i
t:# van {x}	>AFODi
t:# vence el	e<NNK4
t:# vervallen op	@G_LJG
t:# vom {x}	FE?JAi
t:# von #	e=<NJG
t:# will be	M^TJ2I
t:# will go	KaFMLH
t:# will leave	1KFJNa
t:# with the	fWJN@9
t:# within #	dL:MFB
t:# word ⏎	,IAKt3
t:# x #	a,C</Z
t:# y el	Y;>K>X
t:# year .	>IZHGV
t:# zahlbar bis	tFLNN-
t:# zusätzliche ip	BGINOb
t:# {x} #	Z2(G8V
t:# {x} .	I^9LTF
t:# {x} pagato	;MIOOh
t:# {x} t	JO=NNg
t:# {x} {x}	0%?E9{
t:# {x} ¤	Ae[HGA
t:# {x} ⏎	GmcAG4
t:# ¤ #	OMON:U
t:# ¤ .	dFHS#N
t:# ¤ :	^U<H8@
t:# ¤ a	DQR@3_
t:# ¤ abonada	:C[MLX
t:# ¤ al	6TVO?Q
t:# ¤ am	nP=JJ(
t:# ¤ ante	SCE;;Z
t:# ¤ au	WX'99Q
t:# ¤ avant	WIA?FQ
t:# ¤ bei	hIIOL9
t:# ¤ bis	bB[C?:
t:# ¤ chacun	@mCHD5
t:# ¤ con	3BbILU
t:# ¤ est	RdKLI?
t:# ¤ fällig	R0<LIV
t:# ¤ für	=G<IIi
t:# ¤ hasta	YGDHa<
t:# ¤ in	i<IJE:
t:# ¤ ist	k@<H<D
t:# ¤ iva	JL@JKa
t:# ¤ jeweil	aZCJE9
t:# ¤ jusqu'au	nKCMN4
t:# ¤ la	BaHLOA
t:# ¤ le	eR0a7;
t:# ¤ par	WVBS9N
t:# ¤ pour	R<DEAV
t:# ¤ que	@<AG@m
t:# ¤ réglé	>YWLLH
t:# ¤ se	QW@[<E
t:# ¤ sera	<cBJFK
t:# ¤ si	Ja9_a.
t:# ¤ tarjeta	43fMKY
t:# ¤ ttc	3Ge:4N
t:# ¤ von	V[LNN>
t:# ¤ vous	T>KLFT
t:# ¤ zu	Y?:<;O
t:# ¤ à	[7=CMM
t:# ¤ échéance	L>?NM[
t:# ¤ ⏎	WP'G:a
t:# ª rata	hIKKC9
t:# º b	M?2H3a
t:# à #	XB>K7W
t:# über einkommensteuer	IMJMMa
t:# ⏎ abonnement	CKMKLa
t:# ⏎ acconto	B=MMLd
t:# ⏎ account	U^ENM>
t:# ⏎ addebito	@LILIZ
t:# ⏎ auszahlung	6><HEm
t:# ⏎ balance	dAGMJD
t:# ⏎ besteld	EFGNGh
t:# ⏎ bestellt	BJFL@l
t:# ⏎ betaal	cHLIM=
t:# ⏎ betaaldatum	/aFHJb
t:# ⏎ betaaltermijn	R<>GIS
t:# ⏎ betalen	:CJHIh
t:# ⏎ bill	BG8KJm
t:# ⏎ bitte	hMFC><
t:# ⏎ bonifico	b9FE?F
t:# ⏎ book	@M^LAH
t:# ⏎ bought	ILGOMb
t:# ⏎ by	g>8B3A
t:# ⏎ canone	9WAMI]
t:# ⏎ card	53SMNl
t:# ⏎ charg	5=CMMl
t:# ⏎ check	;K<Mh@
t:# ⏎ clear	fJDMJ;
t:# ⏎ clos	,C9Laa
t:# ⏎ cuota	Y@JNMS
t:# ⏎ da	cBa?5/
t:# ⏎ dagteken	DICMFk
t:# ⏎ dal	IL;NJk
t:# ⏎ data	a23I=U
t:# ⏎ date	RP5FBa
t:# ⏎ datum	[E;B7Y
t:# ⏎ de	FW/F0k
t:# ⏎ deadline	V@A@TJ
t:# ⏎ debit	SZDKE9
t:# ⏎ delinquent	fJCLL8
t:# ⏎ delivery	W?:Hl1
t:# ⏎ deposit	>BILIi
t:# ⏎ der	^aHFK<
t:# ⏎ die	<IKNKg
t:# ⏎ direct	2OLMJ[
t:# ⏎ due	S[.AEO
t:# ⏎ día	;E;GLa
t:# ⏎ eerste	T3GNA^
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE>A=/
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	LX)>4Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	gF^MK.
t:# ⏎ first	I^1H8O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	STQF0H
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aGMLHB
t:# ⏎ good	:CVIGT
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@BOOMd
t:# ⏎ if	EIHK@a
t:# ⏎ il	UAID2^
t:# ⏎ in	MBUG.X
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[L?KDO
t:# ⏎ instalment	a=NOMG
t:# ⏎ issu	HJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	aHLL?F
t:# ⏎ kontostand	IJINHa
t:# ⏎ la	QW7>5X
t:# ⏎ last	R=OAYK
t:# ⏎ laufzeit	IK.HGq
t:# ⏎ le	=5P@>m
t:# ⏎ must	lMKG>:
t:# ⏎ net	6=EGCr
t:# ⏎ new	hCKMG:
t:# ⏎ next	?MTE2d
t:# ⏎ on	WC<I>Y
t:# ⏎ ontvangen	?DOOOc
t:# ⏎ op	V:@LJa
t:# ⏎ order	PADMFa
t:# ⏎ pagabile	iBDBE9
t:# ⏎ pagamento	[a?IE5
t:# ⏎ pagar	LaMML@
t:# ⏎ pago	bIALHB
t:# ⏎ paid	#=4KJ~
t:# ⏎ pay	w@>GG4
t:# ⏎ payment	HUCF>[
t:# ⏎ per	:@@HCi
t:# ⏎ period	7ESFHW
t:# ⏎ periode	DL>JJj
t:# ⏎ periodo	VI.LHa
t:# ⏎ plan	=BOJIa
t:# ⏎ please	WFYU+P
t:# ⏎ price	AK=NKd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOFc
t:# ⏎ prossimo	>aGFV:
t:# ⏎ read	INIOLa
t:# ⏎ receipt	ELIOKc
t:# ⏎ rechnung	DJKNNd
t:# ⏎ rechnungsdatum	GMLNLc
t:# ⏎ return	EGZ>TJ
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJGL-r
t:# ⏎ scade	Rd7EAP
t:# ⏎ scadenza	G3M8@d
t:# ⏎ se	m:AEA9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KHE
t:# ⏎ solde	9HBKIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=DSNNa
t:# ⏎ te	HDHH=^
t:# ⏎ term	VAZI:J
t:# ⏎ terme	GKELGb
t:# ⏎ termine	hF6A9M
t:# ⏎ this	SaHG@G
t:# ⏎ to	T:NT2U
t:# ⏎ total	WmBHE'
t:# ⏎ u	?IKMJc
t:# ⏎ uiterlijk	TDDA;Q
t:# ⏎ uiterste	U9DEIR
t:# ⏎ use	;GWF7Y
t:# ⏎ valid	8COGCX
t:# ⏎ van	EI=NMj
t:# ⏎ vence	Z76BEY
t:# ⏎ vencimiento	P_BI?9
t:# ⏎ vervaldata	aDFNKD
t:# ⏎ vervaldatum	_XCAA7
t:# ⏎ vigencia	bABLKM
t:# ⏎ virement	<JNPNe
t:# ⏎ we	_L5>+T
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	)gHI@a
t:# ⏎ withdrawal	f]?IE0
t:# ⏎ wordt	7eCJIE
t:# ⏎ your	ZH8HT^
t:# ⏎ zahlbar	['<DAM
t:# ⏎ zeitraum	HNHNMa
t:# ⏎ zu	aLLNMB
t:# ⏎ {x}	W%C?&^
t:# ⏎ ¤	c8FKJI
t:# ⏎ échéance	O2NGDU
t:# ⏎ último	VHC@KW
t:# ⏎ überweisung	GGDD=f
t:% # #	GNDOEg
t:% # ¤	?[IONW
t:% # ⏎	J_WHZ6
t:% . ⏎	AI>YCe
t:% off ⏎	GLBNCe
t:% p .	;BaD@J
t:% receiv with	aOPOP?
t:% skonto bis	LD@HE[
t:. # #	#=aH@e
t:. # %	OX]J9C
t:. # .	FaH?WD
t:. # :	VC:J9a
t:. # del	4a4JA[
t:. # for	LD@I?^
t:. # h	DMDKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]E@N@L
t:. # shall	1XJMJk
t:. # toward	.F>NYa
t:. # up	fNFOI;
t:. # {x}	-^8LAm
t:. # ¤	dYO80?
t:. # ⏎	W;SM'Y
t:. . .	aCVMI@
t:. : #	<JJMKh
t:. a .	9?_C?O
t:. ab dem	J@;IHj
t:. bitte überweisen	kBHH;<
t:. box #	GJ>JIe
t:. can you	_N_H96
t:. cerrado el	JIDLBb
t:. chf #	F<;GAg
t:. could you	eK:ALA
t:. das geld	R?C=GZ
t:. date amount	b8JNKC
t:. de eerste	XWSA3I
t:. de huur	[ZUJH7
t:. de wit	UDaLLG
t:. deposit of	_OOPP@
t:. die übrigen	FLFKaC
t:. el próximo	@gHHH6
t:. el último	:]=X@K
t:. er ist	a7>E>X
t:. et mme	9@aL@T
t:. i'm away	EMCMGc
t:. if it	TM:EOR
t:. if this	SJV?LO
t:. if we	FGaZW=
t:. if you'd	CNFaO=
t:. il se	H]^JG6
t:. il suo	CLfCa1
t:. it is	JJYI7N
t:. it runs	CKiLL;
t:. it should	>MIMAd
t:. it was	BMbMEF
t:. it will	8BTICT
t:. it'll be	-c>KWF
t:. kun je	FKEIa>
t:. la próxima	<cHJ^1
t:. last day	fLXID6
t:. m .	LL:M@i
t:. maak het	fIEHC=
t:. me li	[JDGa8
t:. merci de	iJBCG8
t:. möchten sie	INAa>J
t:. nandakumar ⏎	bCEKHA
t:. next meet	>JLL3m
t:. no .	9JaMGE
t:. og link	BI=K^S
t:. og recht	HIGK:j
t:. opzeggen kan	ILVS=@
t:. p .	EG4JDt
t:. pay at	eNMMH8
t:. pay by	cIGGS,
t:. please pay	lJfKG&
t:. post detail	JMKOIa
t:. pringle born	LMBNNc
t:. r .	@JDNAf
t:. rata importo	iCMOO9
t:. rate #	y(7JI-
t:. s .	KO;NIh
t:. se non	eD6RS8
t:. se preferisce	I?WYCF
t:. si no	cHMUS%
t:. sie haben	.J6]7e
t:. sie können	TL=9WW
t:. sie müssen	?a?EFV
t:. t .	;C>LaJ
t:. tell us	ELG2p9
t:. termine ⏎	DLHLbB
t:. the charge	[I@HDN
t:. the current	JNmMI2
t:. the first	*^CKD^
t:. the insurer	7HdMKD
t:. the last	GDbEZ>
t:. the new	6]dL<A
t:. the next	GZ4I+c
t:. the other	iMEMB9
t:. the ¤	JVAJ9Z
t:. there is	^M;MJT
t:. to avoid	5K>^?l
t:. tu peux	fLDE@?
t:. u kunt	PJc0CK
t:. unles you	?MGXZG
t:. use it	AHaK;K
t:. vencimiento :	Q;bI9F
t:. vous pouvez	:IVYS0
t:. we don't	bAKMKC
t:. we have	W;YCa5
t:. we hebben	BBILEf
t:. we must	]M>a:;
t:. we need	GHDbS7
t:. we will	M6GE@i
t:. we'd like	<LCG_I
t:. wir bitten	_JGHW9
t:. wir buchen	3aGJIH
t:. wir würden	EGLKKa
t:. wir zahlen	@FLMMc
t:. wir ziehen	WVJKG9
t:. wir überweisen	-BLLHs
t:. would you	fOEM?:
t:. y el	?HAIfA
t:. you are	RLQB?U
t:. you have	OIUf<:
t:. you may	5L[B:f
t:. you must	2Kp1I7
t:. you need	WK9HKP
t:. you owe	aNFMB@
t:. you will	4ESKAe
t:. you'll have	4LVJ?i
t:. your is	:HfNDH
t:. your next	@?>INf
t:. your policy	LOcNM:
t:. {x} #	:FdLNA
t:. {x} ⏎	Kaj<59
t:. ¤ #	uX9>93
t:. überweisen sie	aNMJAK
t:. ⏎ #	YMVCW?
t:. ⏎ a	=HBK=m
t:. ⏎ am	+V'=T]
t:. ⏎ art	EH0HbM
t:. ⏎ bitte	BJ49q)
t:. ⏎ c	RHBK=^
t:. ⏎ call	EM>J?i
t:. ⏎ can	QOBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B8?[]
t:. ⏎ dal	HGCJAf
t:. ⏎ das	T<4>:g
t:. ⏎ date	Q<LU&^
t:. ⏎ dated	AJJNDh
t:. ⏎ de	JEa<QH
t:. ⏎ deposit	aLON=F
t:. ⏎ die	AO[96^
t:. ⏎ due	M<CM&i
t:. ⏎ el	G*TRVQ
t:. ⏎ en	aGCE;W
t:. ⏎ exam	]KEN=K
t:. ⏎ fait	<D4FRb
t:. ⏎ fecha	]GHL>P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKe
t:. ⏎ first	O+:GXW
t:. ⏎ free	KLRK<V
t:. ⏎ from	8D?MJt
t:. ⏎ half	9KHNAm
t:. ⏎ he	LM?>YU
t:. ⏎ het	<8LC4l
t:. ⏎ i	Z?6H<S
t:. ⏎ if	eC?US9
t:. ⏎ ihr	9EoF79
t:. ⏎ ihre	8OZDGT
t:. ⏎ il	V8WOJL
t:. ⏎ in	VF=I6_
t:. ⏎ je	GCdE:O
t:. ⏎ kindly	aOGH[6
t:. ⏎ l'assemblea	HIGJg9
t:. ⏎ la	1HM3Cm
t:. ⏎ las	EG@JL^
t:. ⏎ last	8G3YU_
t:. ⏎ le	U5G;RX
t:. ⏎ les	D@?D9n
t:. ⏎ letzter	VHRX?E
t:. ⏎ mail	GJ<GBh
t:. ⏎ new	=GHOCl
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	>L?H;p
t:. ⏎ nos	>F:B6p
t:. ⏎ nous	Q]:B7Y
t:. ⏎ office	=L@J7r
t:. ⏎ on	Dc[<5@
t:. ⏎ op	:;3FiF
t:. ⏎ order	?IEMDi
t:. ⏎ pay	jD=JDA
t:. ⏎ payment	<KJNKf
t:. ⏎ prochain	KLLOaA
t:. ⏎ se	N=2XYC
t:. ⏎ send	dMDIU/
t:. ⏎ si	/>@[eD
t:. ⏎ sie	PBBF@^
t:. ⏎ sign	AK=I8n
t:. ⏎ su	Y9tH=(
t:. ⏎ tell	KNK=fB
t:. ⏎ the	iR6B;O
t:. ⏎ this	aFUK<D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	IK=ag0
t:. ⏎ tu	WObF@,
t:. ⏎ unles	kLCEH;
t:. ⏎ uw	_@X=?D
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NGe
t:. ⏎ votre	1ZaDSD
t:. ⏎ we	_^*=R@
t:. ⏎ we'll	Hd;KUE
t:. ⏎ we're	;ICM@j
t:. ⏎ wij	W_Q@.F
t:. ⏎ wir	ZJ5DMP
t:. ⏎ you	WF"7W_
t:. ⏎ your	=GKHHd
t:. ⏎ {x}	5>SLA^
t:. ⏎ ¤	A.CG5o
t:. ⏎ à	]GTG9R
t:. ⏎ übrigen	DHDM>g
t:: # #	I.9BMm
t:: # %	N@KF:Z
t:: # .	P=f>EF
t:: # :	8H@IHm
t:: # a	9FXC2^
t:: # am	HGfIR<
t:: # days	U?UFV@
t:: # días	AIjLI6
t:: # eur	^W8A*I
t:: # euro	[aXM*3
t:: # h	FKjN<8
t:: # hrs	?FTIaM
t:: # monate	??>]A_
t:: # month	YCFE9Z
t:: # on	M;YG<L
t:: # p	AAOa7G
t:: # pm	4?XVNO
t:: # to	RO?OL_
t:: # uhr	FK8L4s
t:: # year	6EkHB;
t:: # ¤	Z^M>.H
t:: # ⏎	M+P7H]
t:: a #	aI9NGR
t:: adèle rochat	BJJMGd
t:: avant le	TI6EcC
t:: c #	?L<NGq
t:: chf #	Q]TF@>
t:: cs #	HMINFa
t:: dal {x}	aBUFd3
t:: de #	?E=N=h
t:: del {x}	eDeH92
t:: du {x}	8QpI:6
t:: f #	GLIOaA
t:: fam .	;KkLD8
t:: from #	CAcNKB
t:: from {x}	NOgON9
t:: h .	?G9O?m
t:: hasta el	PE<ba5
t:: invoice #	>NOOLc
t:: j .	ILCNMb
t:: m .	4?CFT_
t:: p .	a@OJDB
t:: t .	EI<NBj
t:: we will	8jCMH;
t:: {x} #	M<]ACM
t:: {x} .	1@NRIc
t:: {x} a	^FAH?R
t:: {x} bis	6@cM9H
t:: {x} date	kIOL?9
t:: {x} t	JM3KCp
t:: {x} to	/HVH9U
t:: {x} {x}	AJ"[Ds
t:: {x} ¤	T7<TaH
t:: {x} ⏎	aCDWEL
t:: ¤ #	U^KD9H
t:: ⏎ #	e^6G68
t:: ⏎ el	Y6WBSG
t:: ⏎ en	WD?I2b
t:: ⏎ la	@?HIM]
t:: ⏎ le	2F:DDs
t:: ⏎ su	@@eG8K
t:: ⏎ vóór	hFHJ><
t:: ⏎ {x}	o_?D?-
t:: ⏎ ¤	ka9IF'
t:? dan moet	@NES0a
t:? laat het	DKUUO<
t:a # :	HL@MGd
t:a # euro	4_>Ca?
t:a # zone	FNHOFe
t:a # {x}	V<jJA0
t:a # ¤	1VPHAZ
t:a # ⏎	:@5E:t
t:a . {x}	ALhNI9
t:a . ⏎	09^A5T
t:a c #	HD_K9M
t:a check by	gLABA8
t:a cheque for	7JMMBk
t:a copy of	>N>Mj:
t:a fine of	gOCID>
t:a las #	<IKEOa
t:a m .	8CcA]<
t:a month .	BEXM;[
t:a month ⏎	-=a]EU
t:a más tardar	Z;1ZIH
t:a new one	XD4aSG
t:a pagar #	XW?NJ>
t:a pagar en	iGNLN8
t:a pagar ¤	R]@LK2
t:a partir del	>ERD=a
t:a partire dal	HHH[?X
t:a rata #	LaEL>B
t:a second payment	eLOOO:
t:a week ⏎	8H=I?m
t:a year .	;CGSL^
t:a {x} #	Y<gJK*
t:a ¤ #	YH9C7X
t:aan m .	0GMNNo
t:ab # ¤	H@>FFb
t:ab . ⏎	aO3F7[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	?D[=8T
t:abc # {x}	=EfKH>
t:abgabeart zeitraum betrag	?H=MEn
t:abo läuft bis	ILYWI@
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	DADNJg
t:abrechnungszeitraum {x} bis	EKBKJb
t:abschlag # ¤	K7EMM]
t:academic year #	XD>ILL
t:account # #	8:=MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@L@"
t:account ending #	?^:MDW
t:account for #	dMNOJB
t:account for the	X=>LKX
t:account number :	>OLOLf
t:account on {x}	J2GLKj
t:account statement ⏎	CI7LBt
t:account up to	cM@KCL
t:account ¤ #	aCLLCI
t:ach deposit ¤	8JOOPi
t:acquedotto del colle	PU>KDP
t:addebito in conto	=PTIFV
t:addebito {x} ⏎	@VT?@S
t:added to your	ZG=K?P
t:addres : #	aI6M>W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	@NINAi
t:agenda : ⏎	KJFKbB
t:agm on {x}	<LAJYU
t:agreement come to	MOgNM9
t:agreement is made	HL<LIf
t:agreement sign :	LNCNHa
t:agreement you sign	NI@NLa
t:agreement ⏎ this	LM@MLa
t:al più tardi	I<;ZYI
t:al vier jaar	KKGJEc
t:al {x} .	]:6MVL
t:al {x} :	CJDNLc
t:al {x} ¤	AFfMM>
t:al {x} ⏎	NFGH2a
t:alle ore #	KLmKI8
t:alle sech monate	DM:H=i
t:also bis zum	[MaSC7
t:altri # mesi	FRXF=S
t:alumno : hugo	<EINKg
t:am . ⏎	@L9NZb
t:am : {x}	3<II3e
t:am to #	AM@N^J
t:am {x} #	V8]E<E
t:am {x} .	(=H;Xa
t:am {x} und	d?OB7I
t:am {x} ⏎	T1j;C<
t:amende minorée #	gMHMO;
t:amount : ¤	H6[W=R
t:amount due #	9GJN>i
t:amount due :	AODK)f
t:amount due ¤	t4GKW-
t:amount rs #	BLEMIb
t:amount to pay	tAKOM,
t:amount will be	5aKNKW
t:amount ¤ #	VATB:R
t:amount ⏎ #	][@JG;
t:an dies angebot	=JFDYR
t:an end on	8J]IEL
t:ancora fino al	<J^?TC
t:and come to	NOjNN7
t:and cost ¤	:LJWIe
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	aIaLI<
t:and no later	hLX?=0
t:and reopen on	CMDMbE
t:and send it	<NGLh>
t:and should be	TK7J8g
t:and the other	aJCL?O
t:and will be	5U2MDr
t:and {x} .	<B>CHf
t:and {x} ⏎	?K?L@i
t:and ¤ #	^aLI>8
t:anno in corso	HNfMK;
t:annual general meet	;H@KYP
t:annual meet :	HMKM;f
t:annual statement ⏎	GIBMJe
t:annuelle : #	=Z[KLJ
t:annuo ¤ #	?d9IMU
t:ante de que	dI=^E7
t:ante del {x}	FQb9a:
t:anterior ¤ #	Q?FONV
t:anual # ¤	6SgSD7
t:appel de fond	IMEOMb
t:appointment is on	KMFEj7
t:approv ¤ #	5HDMIk
t:approvato in assemblea	gCJNE;
t:apt # ⏎	EK=NEe
t:are # days	cLGNBB
t:are due on	UFGN^4
t:are enclos .	dFFMM>
t:are requir to	aHbCB7
t:are to be	:M@GZb
t:are up on	RMoNG/
t:are ¤ #	YFBF:S
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;Ba=;Q
t:art . #	2SJYXJ
t:as follow :	jWIMJ1
t:as you asked	_>9HBZ
t:ask for a	GJ<EaL
t:ask for the	cJHL<D
t:ask us to	=NGKdC
t:ask you to	WNaKI2
t:asked for by	BNIL@c
t:at # #	0IY_BM
t:at # %	cHPKEC
t:at # .	6H1=?w
t:at # :	WG]?Q6
t:at # am	[JNK1M
t:at # on	6H<N:n
t:at any branch	eLDNJ;
t:at midnight on	1J]HHK
t:at no charge	>KFIYW
t:at noon on	^IXH9C
t:at the agm	<NJNKh
t:at the corn	BNJOGc
t:at the desk	FDNQ2c
t:at the first	[JDN:N
t:at the latest	dIBJ5H
t:at the office	MK?DYP
t:at your request	>G@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	>AU?=X
t:au lieu de	=dDIHD
t:au plus tard	R>BSOP
t:au {x} .	<UUIc>
t:au {x} ⏎	-[6I,m
t:auf # ¤	iBDUL3
t:auf ihr konto	7CCKHi
t:auf unserem konto	t7AHE1
t:aura lieu le	CaEJW?
t:aus . ⏎	?GBA]Z
t:ausgestellt am :	GN9N>m
t:autolettura : dal	GH7Ig@
t:avant le {x}	CWID3c
t:avere ⏎ {x}	IJHMJa
t:avis de contravention	=NKMFh
t:avise ante del	=L@Jc>
t:años . ⏎	@?MG[K
t:b # #	[FBK@S
t:b # .	Db?Ha1
t:b # ⏎	?A4I>l
t:b : #	PGHL>U
t:b a #	IGDLHb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	7HBMMc
t:back . ⏎	FL>KTZ
t:back on your	MB@K;]
t:back on {x}	ALFNDf
t:back to the	>IVJTN
t:back to us	8N@A[R
t:back to you	4KBKAo
t:back to your	5ETLDa
t:bakker omschrijv vervaldatum	<LLOMe
t:balance # ⏎	ED,JDt
t:balance : ¤	[:TI8M
t:balance due ¤	P:KL=T
t:balance ¤ #	A-aFMa
t:bank account by	<KDK>j
t:bank on or	aEDLIM
t:bank said no	eGIMF;
t:bank will be	b<9Ib4
t:based on your	cK6NI]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9F
t:be added to	FY@NIV
t:be at the	:JANV]
t:be back on	FLEOAf
t:be charg on	@a?LKH
t:be charg to	IbTG@>
t:be clos for	>L3MDp
t:be collect from	HGIOEe
t:be collect on	;eAMIA
t:be credit to	[E@L>Q
t:be debit on	QN6KEZ
t:be done by	LM4G[S
t:be finish by	9M/M;r
t:be grateful to	cOKMF<
t:be hand in	QMAFf2
t:be here by	ZNGN?T
t:be in by	OK9F9^
t:be in our	jG>W6=
t:be in the	[H=GOM
t:be in your	7;OF1m
t:be lodg by	CKELh6
t:be out of	9FPJOa
t:be paid by	HGIIAa
t:be paid in	nKFNK2
t:be paid no	bNJIG?
t:be paid on	iE-JHD
t:be post to	<LZJ5Y
t:be receiv by	fMDCO6
t:be return to	;IGMHd
t:be shut on	CMEONd
t:be shut to	GNBOIb
t:be taken on	ZaCMC?
t:be used until	GNmLC3
t:be with the	?K?C[S
t:be with us	WH0bHB
t:be with you	.H8HEt
t:bedrag van ¤	^0KNMO
t:bedrag ¤ #	5g<GHO
t:bedrag ⏎ #	e;FNH@
t:been payable by	AOONLa
t:before it ends	DObAFG
t:before we close	PM?^S=
t:before {x} .	.FLJBn
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI>U
t:begin : {x}	@KJJ@a
t:begin on :	AK5KiC
t:begin on {x}	IM_GZ<
t:begin {x} ⏎	LMkL>9
t:beginn : {x}	8F=F>h
t:beginn {x} #	DLjL;7
t:beginn {x} ⏎	:?OI>W
t:behandlungen vom {x}	GJEONd
t:bei lieferung am	eIIOL;
t:bei zahlung bis	iNMNM2
t:beitrag von #	W<@ZLR
t:beitragsnummer # #	<JJNIg
t:beitragsrechnung zur kraftfahrtversicherung	eCDJDC
t:bescheid für #	GMIMKd
t:bescheid über einkommensteuer	FLHNLa
t:beste klant ⏎	D?ILDh
t:beste ouder ⏎	@HBJq0
t:bestellen sie bis	=G=;^R
t:betaalt in twee	hFHJ><
t:betalen # eur	F8GMGa
t:betalen : ¤	c=GLIE
t:betalen bedrag ⏎	hAMNM:
t:betalen in drie	aDFNKD
t:betalen voor {x}	8E=M>k
t:betrag # eur	^WLMJ5
t:betrag # ¤	2hHE>_
t:betrag : #	^>CMKL
t:betrag bis spätesten	^JHJ@F
t:betrag dankend erhalten	D@PKYR
t:betrag nicht bis	XBE@FQ
t:betrag statu ⏎	hCLMM:
t:betrag wird am	3TLMMS
t:beträge von ihrem	;jHJJ6
t:between # and	DKDOBh
t:between {x} and	<FJJT[
t:bill date :	VG3JB_
t:bill date {x}	cI=LBD
t:bill is ready	=aHNAU
t:bill no .	.KBML{
t:bill period :	CL8MLn
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G2FaN
t:bis zum {x}	R9M;XK
t:bis {x} ⏎	9WLR@W
t:bitte begleichen sie	hNKLF:
t:bitte bis zum	SE7Ya6
t:bitte bis {x}	XH>Z9V
t:bitte überweisen sie	t?FG79
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTE
t:book . ⏎	aKLM:H
t:book by midnight	GMANBd
t:book for {x}	]LFO[;
t:born : {x}	KNFNCc
t:born {x} ⏎	>F5JYY
t:bought {x} ⏎	=HcG=E
t:bring it on	;KFMaP
t:brought forward #	BFKLGd
t:buchen ihn ab	:bIMLD
t:buchen wir am	ZTCHJ4
t:bulletin de paie	HMGOKb
t:by # am	4HSGe?
t:by # pm	XF0YZ=
t:by bank transfer	=JDMEf
t:by card on	HM=NOe
t:by card ¤	fFINJA
t:by card ⏎	<JeNN<
t:by close of	^J5HFO
t:by direct debit	#aNH:X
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
t:c # ⏎	FI?M@k
t:c ⏎ period	JOCNOa
t:c ⏎ your	JGRNd3
t:cad account :	DHKMNa
t:caduff geb .	MMCMMa
t:call us by	:MHR^;
t:came in on	4J[LFZ
t:camp cost ¤	_OOPP@
t:can be collect	@GJN>f
t:can be seen	DMGMBb
t:can be used	.F]E5Y
t:can you get	bNHKCD
t:can't make it	ZOC?X;
t:cancele ante del	FM@_IF
t:capital work ¤	X?HKBP
t:card automatically .	bAKMKC
t:card on file	Vf9UB,
t:card on {x}	>UNa6U
t:card will be	bV=LK:
t:card you paid	AM>LFf
t:card ¤ #	Q:UG=V
t:card ⏎ your	<JeNN<
t:cargo a tarjeta	8S[]>E
t:cargo abono saldo	BC?KKi
t:cargo en cuenta	R_IKK4
t:carol by candlelight	CMBF=g
t:carte de stationnement	LMkLK3
t:cash or card	II>I<b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZH
t:certificate for your	IMaMJ?
t:certificate number #	MN?NMc
t:certify that the	?IWMG[
t:cette somme avant	gLFHE>
t:cette somme pour	bMMMLA
t:chang our term	DM@NKf
t:charg to your	8WUHAR
t:charg ¤ #	Fk?_:'
t:charge # ¤	eKMLM?
t:charge . ⏎	=K9KEl
t:charge card automatically	bAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>FHV
t:charge of ¤	O=IMKZ
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AFAM9i
t:check will be	9HBE@k
t:check ¤ #	@JJNNa
t:cheque no .	ANHNKe
t:chez vous le	?@ZAQO
t:chf # #	[RZF:C
t:chf # each	bMOOO>
t:chf # ⏎	if=<%8
t:chèque n #	;KOPPg
t:cimitero chiude alle	BL?KBf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LWW
t:cliente # #	JNIONa
t:cliente ⏎ la	LMaOKE
t:clos : #	DMJOAi
t:clos from {x}	GN>MDm
t:clos on {x}	?NDMaZ
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MO=OIe
t:co # #	Q@aI?A
t:code # l	EOIONa
t:collect it by	9GEMaZ
t:collect ¤ #	UYALK?
t:collecte des sapin	INLN>e
t:come in on	;K?NBk
t:come off the	8FiF@B
t:come off your	ab7E<?
t:come out of	S[;NJC
t:come out on	[?HL?L
t:come to a	<J[K>O
t:come to an	>ISJDU
t:come to its	6HaG:J
t:come to ¤	]HIM?I
t:comme suit :	BBHNId
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DLaCFB
t:como muy tarde	N:PY7M
t:compte # #	INJOMa
t:compte de l'élève	BJJMGd
t:compte de la	_@CIDH
t:compte n #	HLHMMa
t:compter du {x}	HJaKGE
t:con # días	GIBaAQ
t:concepto cargo abono	BC?KKi
t:confirm that the	=NKNEb
t:consegna cialde :	KKFMCd
t:conto entro il	6<DB6o
t:contract eindigt op	MLfUI5
t:contract end date	@JaHLA
t:contract price ¤	eB>FLA
t:contrat # #	JF4LAs
t:contrato de arrendamiento	JMaLJG
t:contratto scade il	NMdML@
t:copia di cortesia	CKFOLe
t:corso dal {x}	HJfIH>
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
t:cs # date	ALGNKe
t:cs # ⏎	CKFM@h
t:cualquier entidad colaboradora	IDIIGa
t:cuenta # #	9@DLJp
t:cuenta ante del	O?KJ?a
t:cuenta de la	^ZHKD<
t:cuenta ⏎ desde	FLAILd
t:cuota # de	a5ELKJ
t:cuota # ¤	/>WTJh
t:current account statement	EKFNFf
t:current month :	AHFMMe
t:customer # #	AKLOOf
t:customer name :	NOAONa
t:customer no .	^L?OKJ
t:d # ⏎	<EHK@c
t:d . pringle	LMBNNc
t:d d .	<MINLg
t:d o b	EM5LJn
t:d'ici le {x}	BJWL;^
t:da pagare #	S87ICZ
t:da pagare entro	s=HIW,
t:da versare entro	FDHIBa
t:dal {x} .	GNSf4G
t:dal {x} al	F<TGLT
t:dal {x} ⏎	*6a3RM
t:dan moet uw	@NET/[
t:dank für ihre	SJBCe<
t:dans la boîte	cNKIT;
t:dare avere ⏎	IJHMJa
t:das geld bis	HLIFaJ
t:das geld ist	6GFJFj
t:das geld nicht	TDT<EU
t:das wasser wird	EHAKAh
t:dat kan tot	]J;RO8
t:dat niet ?	MOEe<K
t:data di emissione	DB@MGf
t:data di scadenza	3SiHI=
t:data valuta descrizione	GDHKHd
t:date : {x}	B>WD9Z
t:date amount ⏎	rcGMC%
t:date d'envoi :	JNHOGa
t:date de la	HMGOLa
t:date de prélèvement	*vJLL.
t:date description charg	T=JGFR
t:date detail out	DJINKd
t:date due :	pMIMD0
t:date due date	UFAJ>O
t:date expiry date	VA?JDP
t:date flat garage	c@MOGA
t:date for payment	oEFMH4
t:date for the	RKFLa@
t:date item amount	CAIL@b
t:date libellé débit	EHKMJc
t:date limite de	V@7^IK
t:date next payment	VA?JDP
t:date of birth	HL@MHq
t:date of commencement	EM1NJq
t:date of expiry	9FnIH7
t:date of inspection	MOEOMa
t:date of issue	aD5FBX
t:date of maturity	:LXLHQ
t:date of registration	?M4MKr
t:date of service	@K@NKr
t:date of this	2HaAAN
t:date on the	SIBa>G
t:date patient description	?LMMLe
t:date ref detail	DIJOKd
t:date s :	:HZKCM
t:date valeur opération	EEIKGe
t:date without fine	aNHNHD
t:date {x} due	nLJNK3
t:date {x} {x}	YD>MIT
t:date {x} ⏎	J3KEPa
t:date ⏎ {x}	uDZKB%
t:dated as of	KMCMLd
t:dated due amount	3JMONn
t:dated {x} .	UL<LDb
t:datum splatnosti :	YHBG@L
t:datum vystavení :	hKEJB9
t:datum {x} ⏎	SCYE9K
t:day . ⏎	UI9JOT
t:day for payment	GE>K=a
t:day new day	DIHK;l
t:day with us	9JWG6[
t:day work :	GM4KEm
t:day {x} ⏎	6HDH2g
t:days . ⏎	SIaIFB
t:days of grace	cLGIH7
t:de # %	LJ4KIa
t:de # a	VE5J:h
t:de # euro	<?DMGh
t:de # h	FKBL?h
t:de # mois	DDgBCC
t:de # personn	X@CMES
t:de # ¤	[N@J>O
t:de # ⏎	XADL<W
t:de chf #	d?;FEB
t:de compte n	HLHMMa
t:de emisión :	FKJNHc
t:de facturación :	EN?NLe
t:de février :	R^6L7K
t:de l'élève :	BJJMGd
t:de la comunidad	_TFH<F
t:de la cuenta	FLAILd
t:de la facture	BIENLf
t:de la ley	FG9DAm
t:de nacht van	LJFMCf
t:de no hacerlo	BG]J@J
t:de nota van	EMLNIb
t:de pago :	_b;GB>
t:de pago {x}	.KJKNs
t:de paie ⏎	LBGOGg
t:de paiement :	QU7FaH
t:de plein droit	=FfB@B
t:de un año	JLeGIA
t:de validité :	EKbJHB
t:de votre compte	5rDJH/
t:de votre contrat	[DWV@C
t:de votre part	MHOaa/
t:de week van	GJEL<d
t:de ¤ #	ZMZ9.J
t:dear customer your	;GZOJM
t:dear member ⏎	@JZMLT
t:dear tenant ⏎	sIJMB-
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=B]IBW
t:deduct from your	XjFNH2
t:del # %	jKFMG9
t:del # al	TD(?YT
t:del puerto ⏎	aIXV?4
t:del {x} .	ISO=RQ
t:del {x} al	_?PC)R
t:del {x} e	CMCNIg
t:del {x} hasta	GNjKI7
t:del {x} ⏎	K9J@G^
t:delen : ⏎	n=HJ>6
t:den betrag am	:YHLIU
t:den betrag von	KbLMN<
t:den eingang ihrer	IM@IKd
t:den ferien geht	HK@JHc
t:deposit ¤ #	m>DL>:
t:der beitrag für	]>@KGK
t:der betrag wird	/ZJMKN
t:der vertrag läuft	JHdEFB
t:dernier jour pour	D[:^S<
t:derrama # #	]b9MH1
t:derrama para el	jCJGG7
t:des tilleul ⏎	DJKLaE
t:des troi vallé	IKEMIb
t:des {x} et	EMJNIc
t:description charge ins	ANNONa
t:descrizione dare avere	GDHKHd
t:desde el {x}	Q6e>JE
t:desde {x} ⏎	?CX<CR
t:detail debit credit	DIJOKd
t:detail out in	CIIMJe
t:di # euro	^/MB0P
t:di # mesi	EER<Aa
t:di # ¤	YV<D_/
t:di {x} #	<JCMi;
t:di ¤ #	[M4>0Z
t:die # ¤	NeBEBE
t:die beträge von	;jHJJ6
t:die zweite halbzeit	FLFKaC
t:die übrigen termine	FLFKaC
t:direct debit .	?U>K?_
t:direct debit :	?VKKGT
t:direct debit of	;NHNLc
t:direct debit on	5WJK?X
t:dit bedrag vóór	EBCFaW
t:dividend of #	=MLNH_
t:divieto di sosta	LMIN>f
t:do not have	6M>GDj
t:do not want	HOKf<F
t:do {x} ⏎	HLJNKa
t:dob {x} ⏎	=BNI6h
t:doc no .	CMGOKb
t:doit nous parvenir	UH;ZVB
t:domain renewal invoice	hCNLO:
t:don't charge card	bAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DLKOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI>
t:drie keer ¤	h>DMJ;
t:du # au	<E9HaK
t:du {x} #	RF4GFY
t:du {x} .	EOA=Gd
t:du {x} :	IACK:a
t:du {x} au	?GVG1a
t:du {x} ⏎	;1r:C<
t:dublin # :	IMEM3m
t:due # ⏎	=GFK7g
t:due : #	TEBLa6
t:due : ¤	8P?L2m
t:due amount ⏎	S1CIFS
t:due by {x}	ELCNKa
t:due date :	_3)Ea:
t:due date amount	x4KLI-
t:due date flat	c@MOGA
t:due date of	6LCK@n
t:due date {x}	"<7GU~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZADO
t:due in your	5DHN<n
t:due on :	iJANA:
t:due on the	kHKON7
t:due on {x}	^JIN]=
t:due to be	=M6M9p
t:due to you	1C>J<s
t:due {x} .	5D?NDo
t:due {x} :	kOOPO6
t:due {x} paid	=MOONd
t:due {x} {x}	>HIMLc
t:due {x} ⏎	O?-H_R
t:due ⏎ {x}	vACKF*
t:dura hasta el	AMa@=M
t:duración . el	A<VIDT
t:débit crédit ⏎	CHHMHg
t:délai de paiement	T@BGaF
t:délivré le {x}	FKeLG>
t:día de pago	cJKKN<
t:dû # ¤	r=>JJ.
t:e # #	aG?NGE
t:e f .	MIWL@O
t:e termina il	KNaMID
t:e trimestre #	YW>MGE
t:each . ⏎	fNHLI:
t:each on these	fEKOL=
t:each payable by	bMOOO>
t:een jaar verlengd	KNAb@D
t:effective date :	:HOID]
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	AIXL:[
t:ein sepa lastschriftmandat	EHMKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF8
t:eingang ihrer kündigung	NN@ILc
t:el # y	Y;>K>X
t:el banco el	BeAJFA
t:el importe ante	XLHD>O
t:el recibo de	IHDGBa
t:el tejado sr	bGLLL?
t:el {x} .	RR=H]G
t:el {x} ;	S]99XI
t:el {x} el	;BGMGh
t:el {x} hasta	:LT;DZ
t:el {x} y	CaT<;O
t:el {x} ⏎	M8H2UY
t:emessa il scaduta	>HKOOf
t:emisión {x} ⏎	gG5LIB
t:en cour jusqu'au	LMaEGD
t:en cualquier entidad	IDIIGa
t:en la app	ZG9e2F
t:en la calle	FM?K?g
t:en la cuenta	b^2:,E
t:en la junta	:GCJ^O
t:en met {x}	P:5a6a
t:en recepción o	OGBZ;V
t:en su cuenta	MWN>3T
t:en tres pago	aSMOK9
t:en troi fois	b2EKDI
t:en une fois	X_FK?D
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCJAn
t:end date :	>IWHHO
t:end of its	GNaNOE
t:end of the	WHB_<M
t:end on {x}	8LeRC>
t:ending # on	aR5KGF
t:ending # will	CaRNND
t:ending # ⏎	=cYMD=
t:ending in #	DbAHLH
t:ends on {x}	^A<QDN
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;JLLGc
t:entre el #	Y;>K>X
t:entre el {x}	CFCODh
t:entre le {x}	?<=J]R
t:entro il {x}	P5+<Kc
t:er bijna op	@;aF>P
t:er ist fällig	e8HMIC
t:er pago #	H]OOP6
t:er versement #	L?LNNW
t:ersten neuen abschlag	KbMKH?
t:erteilen . wir	EGLKKa
t:erteilt . bitte	g=JKC=
t:es de #	YJ@]FB
t:es el {x}	XF@Ha?
t:es sind zu	aNOPP@
t:escrito hasta el	GJ;RaI
t:est garanti jusqu'au	GG=LAi
t:est valable jusqu'au	DLoIW-
t:estimat tax ⏎	lEOOM6
t:estratto conto al	IFGLJb
t:et main d'œuvre	ADnE83
t:eur # by	iKCMDC
t:eur # ⏎	hS=C77
t:eur . ⏎	RS?XCH
t:eur ⏎ due	cIMN?=
t:eur ⏎ zahlbar	H@JKHZ
t:eur ⏎ échéance	ZY6KI5
t:euro # .	oD5D>:
t:euro # ⏎	y8-D=.
t:euro . ⏎	SBO=DV
t:exces ¤ #	=IaNNU
t:exigible le montant	fJLMM:
t:expedición {x} ⏎	;CjI=8
t:expiration date :	@FMIDW
t:expiry date next	VA?JDP
t:f # #	B=QI;b
t:f # ⏎	BL?OMk
t:f . rozeboom	EKCMAj
t:f . ⏎	_I>LJF
t:factura # #	CJKNKb
t:factura n #	AIGOMf
t:facture # #	<IIMLk
t:facture de #	aZMNM:
t:facture de régularisation	HIFNKc
t:facture du {x}	WD<KF^
t:facture vers le	IGLMIc
t:facture ⏎ échéance	jC;NM4
t:factuur # #	K7:KGg
t:factuur # datum	@LEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	T>SGDN
t:factuurnr . #	<M@OLh
t:faktura # ⏎	i?ELG:
t:faktura ⏎ datum	'JGIDy
t:fall due on	eE2I:E
t:fall to be	hNWMH4
t:fase # {x}	FLFNJc
t:fattura # #	@EGNLk
t:fattura # del	TF8LHZ
t:fattura n .	X?CNMU
t:fatura tarihi :	eA5E;@
t:fecha concepto cargo	BC?KKi
t:fecha de compra	<H_LDM
t:fecha de emisión	bB3JBQ
t:fecha de nacimiento	HLBMHg
t:fecha de vencimiento	]3N=9L
t:fee for the	GbCNLE
t:fee letter of	aJLNMB
t:fee of ¤	P=FLDX
t:fee ¤ #	;XUG=Y
t:fees ¤ #	SaGJH3
t:ferien geht es	HK@JHc
t:fermé du {x}	LL8NKj
t:festgesetzt # ¤	s@KMK-
t:fill in the	ENJMb>
t:fin de la	;B[B:Q
t:fin de validité	HLgLL9
t:final balance ¤	U<EMJY
t:final date for	dIAJ[8
t:fine if paid	hMJON9
t:fine of rs	hLDNE:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	RJJX?N
t:fino al {x}	VW6A@Y
t:first aid certificate	ELaL=G
t:first half ¤	X=NNKL
t:first installment ¤	fOPPO;
t:first of each	a;ENOR
t:first payment :	fFNOM<
t:first payment due	J<NOLa
t:first payment on	eCOPN=
t:first time on	O]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	FMBMIb
t:flat # #	AM9NHl
t:flat garage total	c@MOGA
t:follow : ⏎	s@KNK1
t:for # #	dJbMH5
t:for # days	.HMJ?g
t:for # month	-:hL8Y
t:for # on	CMENaF
t:for # year	5H@G@l
t:for # ⏎	:K3J@p
t:for : callum	<HAMEk
t:for a fixed	JMkBG6
t:for a new	9LaD8T
t:for a year	4^ZZU.
t:for another year	9C0k3[
t:for good on	bELI<G
t:for jury service	KN>MWN
t:for one year	:KhJI=
t:for payment :	dDBLAA
t:for payment by	?MNOLb
t:for the first	PD8I[S
t:for the fridge	EMFLaB
t:for the new	=H?KaW
t:for the next	9_?aER
t:for the period	9JIIBb
t:for the price	AL3K@p
t:for the quarter	_J?HFH
t:for the spring	UJGMe6
t:for the winter	AN?NGe
t:for the year	a>AC3U
t:for this month	PK>KJZ
t:for three year	7HgDBH
t:for twelve month	MLaLIE
t:for two year	7GpJ=6
t:for you ?	EL=i:B
t:for you on	5I<LaX
t:for you to	ZI5LZL
t:for you until	aL]IV-
t:for your book	WILMj9
t:for {x} and	bI@MM@
t:for {x} to	/H4MYa
t:for ¤ #	80"^Gr
t:forfaitaire # ¤	iLHJN:
t:forma de pago	Ki<G?G
t:fr # #	5:BJAr
t:fr . #	b_'?+C
t:frai de #	2I<I@s
t:frai médicaux #	<@bKFE
t:frau mag .	DH9LGj
t:frau ursina caduff	MMCMMa
t:free . ⏎	HM<MaS
t:free cancellation until	DG;3[Q
t:fri {x} mon	GIIM7k
t:friday {x} .	:JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gMFNMG
t:friend of the	:AaLFL
t:from # :	9>bFNH
t:from # am	8J=MDj
t:from # pm	CK=MKa
t:from # to	;G9KhB
t:from to ⏎	EIbMB@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@IFK
t:from your account	Wa>JHB
t:from your card	dA4EDL
t:from {x} #	IMlK:7
t:from {x} .	fEBD?M
t:from {x} and	EKZJ?Q
t:from {x} so	cMXMD;
t:from {x} to	JBfEBD
t:from {x} until	:IKFUV
t:from {x} up	BMhLI;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OKC4s
t:fund ¤ #	cAELCA
t:fällig am :	A7^I1S
t:fällig am {x}	^5EMHO
t:fällig gewesen am	0@GNGq
t:fällig werden :	Q]7G73
t:fälligkeiten : ⏎	dhBL@'
t:für # ¤	9YBV9]
t:für # über	IMJMMa
t:für das jahr	a<BBII
t:g # #	>FaKEM
t:galette des rois	;ICIWY
t:garage total ⏎	c@MOGA
t:gas safety check	IL9N_J
t:geb . {x}	<AUI8a
t:geboren am {x}	KNCNEc
t:geboren {x} ⏎	IK<OMh
t:gebühr # ¤	a<IZCN
t:geht es am	HK@JHc
t:gekündigt wird .	;GZN7P
t:geld nicht bis	aM=AKN
t:geldig t m	BGP=9T
t:geldig tot en	JNCKIa
t:geldig van {x}	MNoKK3
t:gesamt # eur	^GKH>S
t:gesloten op {x}	LNENFb
t:get it to	[MDCS?
t:get one free	JN:NCg
t:get ¤ #	KCAIBa
t:gewesene folgebeitrag ist	?MKNI]
t:gezin bakker omschrijv	<LLOMe
t:gilt noch bis	HGeGDC
t:go out on	GD4M?g
t:goed om te	IIBBCf
t:goes back to	9HGMFh
t:goes off on	3i9KEC
t:goes out of	FgHMN4
t:goes out on	d8-LIH
t:good up to	>C[JDO
t:gst ¤ #	3WGNMc
t:guarantee on your	ELjNK6
t:guten tag frau	HKCKFc
t:guthaben # ¤	7@GIHj
t:guthaben von #	6KIKLk
t:gültig bis :	FJjKK=
t:gültig vom {x}	HLjIC8
t:h # #	^LeLJ6
t:h # h	AL=NDn
t:h # ⏎	ME5ALa
t:h . ⏎	CJXFc8
t:ha tempo fino	eDILDE
t:haben wir am	@E_GGO
t:haftpflichtversicherung wird der	/LMNMp
t:halbzeit . die	FLFKaC
t:half of the	aI@I4T
t:half price until	HMFM@^
t:half price ⏎	?MBIJb
t:half year from	MJ<ML^
t:half year to	aGYID?
t:half yearly charge	@CHNMg
t:half yearly in	DKNNNa
t:hanno tempo fino	3L:G9m
t:has been cancell	CM?JMh
t:has been extend	GMeHG=
t:has been receiv	bMD[6@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI:[
t:has to be	lDAaa"
t:hasta el {x}	D6<8Za
t:hasta las #	:HpI=8
t:hasta {x} ⏎	M<UARK
t:hausratversicherung ⏎ beginn	JNaL<Q
t:have been payable	AOONLa
t:have it by	MF-SN_
t:have not receiv	>NMNJd
t:have the money	ONAC;]
t:have the ¤	oMJJD5
t:have this by	iMIKV>
t:have to be	RM_XO2
t:have to pay	TM:GCU
t:have your check	pNGK61
t:hear from you	*AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	EJGMKc
t:het bedrag van	a1KNMK
t:het ons weten	HK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MDQ
t:ho # #	GNeMJ=
t:hogar # #	GCDNNf
t:hoja de la	JJJL<h
t:hold it until	UG4JNY
t:hold the date	jMLON7
t:hrs . cerrado	KKDMHa
t:höhe von #	R?FLHW
t:i # ¤	;<kFCC
t:i e .	V][IC5
t:ich bitte um	]MJIR>
t:ich mich bis	@LHH;g
t:id # ⏎	aI;LBa
t:id : #	GLEOJd
t:id : de	@E>N?d
t:if it is	aJNKBD
t:if it isn't	GKbA^>
t:if the money	iOEHC;
t:if this is	lLBDR2
t:if we don't	>HWQa:
t:if we have	eJHH;D
t:if we haven't	XKaA><
t:if you book	8LBG8p
t:if you can't	AND:j=
t:if you do	IJ>fER
t:if you don't	ALMg6C
t:if you have	9L[=RX
t:if you haven't	;I=aLM
t:if you order	?M7E9o
t:if you sign	FNIJ>b
t:if you want	EL_]=>
t:if you'd like	YDQM];
t:if you'd rather	YNG_=@
t:if ¤ #	W@:A=X
t:ihn ab am	:bIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	]R>LH<
t:ihre anfrage vom	LNFNHb
t:ihrem konto ab	>bNNOC
t:ihrem konto ein	DeIKK9
t:ihrer haftpflichtversicherung wird	/LMNMp
t:il certificato medico	HJOI@Z
t:il cimitero chiude	BL?KBf
t:il contratto dura	MNeLN:
t:il contratto scade	NMdML@
t:il contratto è	KLg@F=
t:il importo ⏎	:GMOMi
t:il scaduta il	>HKOOf
t:il suo abbonamento	FDbC=H
t:il tuo abbonamento	L@KCDa
t:il {x} .	MMI:aJ
t:il {x} ⏎	LFC7hD
t:im monat .	G;YIUQ
t:im monat ⏎	UMaY8@
t:imola lugo ⏎	MLcMK>
t:importe # ¤	B^*GDa
t:importe : #	ORYF=H
t:importe fecha límite	G?aLJI
t:importo # ¤	OUAG?P
t:importo da pagare	l@MON6
t:importo ¤ #	Ya:HD>
t:importo ⏎ #	^.BF;H
t:in # payment	fBNOO=
t:in . ⏎	X]?K:F
t:in a #	ENGOCh
t:in advance charge	DKNNNa
t:in assemblea il	gCJNE;
t:in by {x}	MH4IST
t:in conto il	IaKNI@
t:in corso dal	GHdIH@
t:in de app	CMCc9O
t:in de week	GJEL<d
t:in die zweite	FLFKaC
t:in drei teilen	MA@EE[
t:in drie keer	XdDKF-
t:in een envelopje	aLAI:O
t:in force since	LN?OMb
t:in force until	FKPI@W
t:in full by	cJ>IAI
t:in höhe von	Y>@KER
t:in one go	nF?LB6
t:in our hand	WLJ[<F
t:in respect of	>NaONR
t:in the book	SLBLb>
t:in the draw	CNIOMa
t:in the hall	INEM7m
t:in the office	QK@TVH
t:in the post	8JDKTd
t:in the shop	WK5HVL
t:in the week	2G]K:T
t:in three instalment	@JOOPa
t:in tre parti	R?FMFV
t:in twee delen	TRFH;K
t:in two part	T@?MIV
t:in writ by	=J2]QW
t:in your account	#>=HTs
t:in your area	KLFLAc
t:in your bank	(49I2~
t:in your name	@LgLZ7
t:in your road	EM=NaU
t:in your street	IOEOIa
t:in ¤ #	OAcME@
t:inc . ⏎	BMGMJd
t:ingangsdatum {x} ⏎	B>pE?2
t:inicio : {x}	9GKH>[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	<KOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	g<INMI
t:instalment # of	P7?JIW
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNF:
t:instalment due date	b7MONE
t:instalment of chf	bMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	,_CLH_
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n=BIJ5
t:instead of {x}	YK:KF]
t:int . #	V8=ICU
t:into your account	-?ELac
t:inv # ⏎	[<CK?L
t:inv no :	BLGLCk
t:invoice # #	7MFNFp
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
t:is clos on	:L:N:p
t:is due by	HaPIa%
t:is due for	7DaI>L
t:is due on	T80KaL
t:is due to	/IhH>M
t:is enclos .	dK=NIX
t:is fixed for	GN<NaI
t:is for one	>KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINGb
t:is good for	@NoLD2
t:is good through	9LaOLO
t:is good until	<K]L^:
t:is held until	UJ5MFX
t:is made on	YL=MJT
t:is not a	:I=I8m
t:is now due	dLJOL@
t:is on its	>ICL=j
t:is on the	WK;NaE
t:is on thursday	CKYDc:
t:is on {x}	BI?I?g
t:is over on	E8_HAL
t:is paid by	jL=LK<
t:is paid in	hMHNL8
t:is payable on	BLDMKa
t:is ready .	4bGMd=
t:is to be	~D,H0,
t:is up on	%?fD7J
t:is your to	YNZJC@
t:is your until	=OnLE5
t:is ¤ #	gD)A'N
t:issu : {x}	]I=LSD
t:issu {x} ⏎	cBKERC
t:issue date :	CLFNHf
t:issue date expiry	VA?JDP
t:issue date {x}	aITMFD
t:ist am {x}	0JX@Jc
t:ist bei uns	CMDHEb
t:ist bis zum	RNADbD
t:ist fällig am	j6CLD>
t:ist vom {x}	HMBMFa
t:it . ⏎	CG6J2o
t:it back by	FK>CVY
t:it by {x}	=G>INh
t:it can be	8MiI6F
t:it ends on	FIoPC1
t:it has to	YMID4S
t:it in the	ZK@EOJ
t:it in your	/JEK<q
t:it must be	BL7DfP
t:it no later	dK:7[5
t:it off by	N;GGXX
t:it on {x}	;L]K9^
t:it out by	KK?F9a
t:it reach us	oNHE:7
t:it runs out	EMeMN?
t:it should be	?NINDe
t:it stop on	8M]HLM
t:it to me	hNFJ9=
t:it to the	TK8K;g
t:it to us	SL??b1
t:it to your	W?ANHQ
t:it up by	jM9J<@
t:it was due	6MGNFj
t:it will be	0?RI8]
t:its end on	EMlLL8
t:iv trim .	CKIMLa
t:jaar tot en	JMXG=S
t:jaar verlengd .	MNBa@E
t:jeweil # ¤	PcFLJ9
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOIg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAV@8Q
t:k # ⏎	<E>N=n
t:k . ⏎	ELINEa
t:kan t m	>G:cNJ
t:kan tot en	MJ)[h%
t:keer ¤ #	iUAIH4
t:kindly let us	aLBHP:
t:kl # ⏎	@KaKFJ
t:konto ab :	>bNNOC
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fDFKF=
t:krijgt van ons	@FBH[Z
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	>AIONf
t:kundennummer # #	BHCJEe
t:kyle renshaw born	LJ@MIc
t:können sie bis	2NV3d5
t:kündigen sie bis	AN:g@@
t:l # #	INFNKa
t:l'eau sera coupée	LMKNDa
t:l'élève : adèle	BJJMGd
t:la cuenta de	g^:H?/
t:la cuenta del	i?AG;L
t:la cuenta ⏎	FLAILd
t:la date du	Y?YFAF
t:la invitiamo a	bMGJID
t:la junta del	8EAIQ^
t:la junta extraordinaria	ELGNCc
t:la ley #	GF9DGk
t:la preghiamo di	dIDD<I
t:la prova di	@WfJC7
t:la période du	FLKOLa
t:la période en	NMdKJ9
t:la somme de	IEKJMa
t:la sua patente	LM@NJc
t:la sua polizza	MLgNM:
t:laat het ons	CIW[I7
t:landlord gas safety	NMENLa
t:las # :	9H_@IQ
t:las # h	@L^LBI
t:last date for	[GXKc*
t:last date without	aNGMFB
t:last day :	4KQB=Z
t:last day for	W;I>KP
t:last day of	)Fa=3Q
t:last day to	C@.[o3
t:last day with	=MPI;b
t:last day work	GM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKE=
t:lastschrift {x} {x}	BbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OC<h?=
t:later than {x}	EJCKLd
t:laufzeit # monate	=Y]XC3
t:le : {x}	3Zc::F
t:le avant le	VL9[Q7
t:le compte de	_?DH9V
t:le feste .	IMFNCb
t:le goff ⏎	EMJO;k
t:le montant ⏎	fJLMM:
t:le rogamo que	dJGKG?
t:le {x} #	H]aL@7
t:le {x} .	SDE@XR
t:le {x} le	QaLMF@
t:le {x} ⏎	N/O[:W
t:lease : {x}	IE9LEk
t:lease begin on	KNaMGC
t:lease expir on	NOaH]4
t:lease is up	?MRMJT
t:leav us on	8F?FDl
t:leav your account	ga>HJ&
t:leav your bank	eHBFa2
t:leave your bank	9jELM7
t:left . ⏎	BFHM;a
t:left : #	<KZJZ1
t:left on your	UaRNH<
t:left us on	JMFNIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	[[A?@D
t:let me have	LNIIa9
t:let me know	<N<HdG
t:let us have	hI7>U)
t:let us know	:JQZKM
t:letter of {x}	^I>LJJ
t:libellé débit crédit	EHKMJc
t:lieu de #	=dDIHD
t:liever niet ?	8HTl+4
t:limite de paiement	cB<GJC
t:limpieza parqu serenazgo	PaIHG=
t:line . ⏎	JMGNMb
t:llega hasta el	LMdIH=
t:lodg with the	ME?LRY
t:look after your	BFQL?W
t:look at your	?J?N8n
t:look for it	PGCL<a
t:look forward to	QMFIaB
t:look out for	K?9H2f
t:loonstrook periode #	HO@MJe
t:loopt af op	F2fGCH
t:loopt t m	;GU86U
t:loopt tot en	WJ]R>?
t:lr # kxd	?LYM<T
t:lugo ⏎ validità	MLcMK>
t:läuft bis zum	LNrDK0
t:läuft noch bis	IM@LKe
t:límite de pago	XA=FHP
t:líquido # ¤	>DJMMe
t:m # ⏎	LC>MBe
t:m . et	9@<LDp
t:m . on	TGeI9?
t:m . ⏎	>HOS^F
t:m n .	N@LKEY
t:m n ⏎	fIKMM;
t:m {x} ⏎	D?Y@8V
t:maak het bedrag	hHILH;
t:may use the	JOaM@I
t:me have it	FOJKd:
t:me know by	<N<HdG
t:melden sie sich	?NG<k7
t:member # #	DJ5JGo
t:member since {x}	INaKIA
t:membership has been	>KPHLX
t:mensa # periodo	aDCNNC
t:merci de nous	aKAYL?
t:mese . ⏎	8E9d2Z
t:mesi . ⏎	IB?FN_
t:met een jaar	HM;f>@
t:met {x} .	Z=>XVK
t:meter # #	HNHOJa
t:mietprei # ¤	bENNN?
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	H2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mit ablauf des	?JCICc
t:mit einer frist	:I[UF8
t:mo {x} do	GKHNJb
t:mode de règlement	Va7JDD
t:mois . ⏎	=8(d;]
t:mois de décembre	DGCMBj
t:monat . wir	;EFH[_
t:money in by	aOKMDD
t:monsieur ⏎ votre	HCjI=A
t:montant # ¤	Ka6HEI
t:montant : #	IM9EDa
t:month . the	9JSa]6
t:month . ⏎	IA1ACn
t:month commenc {x}	BMjNN6
t:month ¤ #	j=@HGE
t:monthly service fee	>IELMf
t:more due on	jILON9
t:mot avant le	ALGWY4
t:mot runs out	LMeNL:
t:moved out on	IO;OMg
t:movimiento de la	FLAILd
t:mr b .	=G>LDh
t:mr t .	KILNAg
t:mrs a .	ML=NKg
t:mrs p .	MKHNKa
t:ms r .	ML?OMd
t:mump röteln #	DJAMEh
t:muss bis zum	UNAaD=
t:must be in	qK9?a)
t:must be lodg	AM[J^4
t:must be paid	aK=K@H
t:must be receiv	^J=BUB
t:must be with	AF1YQ]
t:must have it	SJ=a9J
t:must have left	9MkB3G
t:must have your	LI8[XG
t:must pay the	BNGMGb
t:must reach the	6DGaWI
t:must reach us	JG<@XX
t:must tell us	GN:U[?
t:mutuelle des troi	IKEMIb
t:muy tarde el	D>QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@bKFE
t:ménage de #	X@CMES
t:müssen nicht tun	?a?EFV
t:n # #	BBAF?m
t:n # ⏎	Z8[F5M
t:n . #	@MPH@a
t:n . osei	XD>ILL
t:n º #	/5PHCd
t:nach den ferien	<G9G7p
t:nachzahlung # ¤	k5?D?P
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
t:net à payer	RK9KAT
t:netto # ⏎	5>NJEk
t:netto ¤ #	8;GMMi
t:netto ⏎ #	DJcFCB
t:new balance ¤	nMOJH3
t:new day ⏎	GLIL;i
t:new york ny	gBNOM;
t:next bill date	aEdKG5
t:next check up	:F:KbM
t:next inspection due	=CgDB4
t:next meter read	CGJN:h
t:next payment due	TZ<ICJ
t:next scan is	3FFLR]
t:next schedul read	8>@GBm
t:nicht . ⏎	?L8IUa
t:nicht bis zum	RNA]J@
t:nicht tun .	DaBWDA
t:niet betaald .	iLMLJ8
t:night from ¤	DLKNJd
t:no # #	;FaL<O
t:no # ⏎	BDWI?P
t:no . #	FCeCKM
t:no . :	=KHMJi
t:no : #	4H:J7}
t:no : cs	HMKMGa
t:no cs #	BMJNMc
t:no earlier than	:NbB5a
t:no hard feeling	7J>jW7
t:no later than	Y?E[U>
t:no longer be	@LUMIO
t:no más tarde	[HDK[?
t:noch # ¤	TD=D?U
t:noch bis zum	>Ga@2V
t:noch bis {x}	EG=K@m
t:nog niet betaald	cLBKHC
t:nog te betalen	M:BLLY
t:nog tot en	FLhZ<-
t:non oltre il	TEFW<R
t:noon on {x}	UNBY;Y
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	GL<p2>
t:not have to	6M>GDj
t:not later than	OEP9VN
t:not paid by	SM?LIS
t:not receiv it	>NMNJd
t:nota # #	O@NOOT
t:nota di credito	FILOLb
t:noth to pay	4GDM?r
t:notice . ⏎	Ra9J5P
t:notice date :	IMHHIb
t:nous au plus	7L4gIF
t:nous avant le	7L8[V>
t:nous avon bien	FHIJ@e
t:nous faire parvenir	cHLGHC
t:nous vous remercion	aKEC[8
t:now ¤ #	LA[Eb8
t:nr . #	'>]DKa
t:number # #	fGOID@
t:number # ⏎	_DVK<E
t:number . ⏎	:MBNKk
t:number : #	PHHJ>X
t:number ending #	AKLNJb
t:nur # ¤	BI7G;k
t:nur noch bis	9Ga>9S
t:nur vom {x}	KO@NKe
t:nº # #	>DHNMe
t:né le {x}	?KTLGT
t:o # #	YJ;KAU
t:o . box	GJ>JIe
t:o b .	EM5LJn
t:o por transferencia	XG@EEU
t:of # %	QJOJ:S
t:of # :	]H9LBN
t:of # is	VL9MIS
t:of # minut	:H>MEm
t:of # month	HMiMM<
t:of # on	8b;NMP
t:of # was	GBJONd
t:of # will	UA9ME[
t:of # ¤	_6BMMI
t:of # ⏎	p<GC.?
t:of birth :	JNDNIg
t:of birth {x}	JODOKb
t:of chf #	bMOOO>
t:of each month	:_=LHU
t:of eur #	eNMNG@
t:of expiry :	MNeON<
t:of expiry date	IHgM@8
t:of inspection :	MOEOMa
t:of issue :	JJJMIa
t:of r #	]W>K@D
t:of rs #	JaMJ>Q
t:of rs .	TU;I^B
t:of s ¤	@MLONb
t:of service :	HObMJ?
t:of the month	bBFEDJ
t:of the old	JNcN<F
t:of the season	;NDTCa
t:of this notice	@M@I[S
t:of your account	Yh=CC+
t:of {x} and	WL<NIX
t:of {x} to	[LaON:
t:of {x} ⏎	IaDNGI
t:of ¤ #	VTJG=T
t:off if paid	=JILLd
t:off on {x}	>E@K<q
t:off when you	JMANNb
t:off your card	LV6C=Z
t:offen # ⏎	;??LEg
t:offen . ⏎	hEYI=9
t:offic are clos	CNGNJb
t:office by friday	eOI?3Z
t:office no later	SN@W:S
t:office of the	=L>L>o
t:og link ⏎	BK@K_O
t:ohne abzug bis	bNLJKB
t:om # uur	AB<KHd
t:om te weten	HIHACc
t:omschrijv vervaldatum voldaan	<LLOMe
t:on . ⏎	W@@JB^
t:on : {x}	FIAH)k
t:on account #	a=OPPI
t:on account for	dMNOJB
t:on account ¤	aENNHF
t:on file :	=AIMLa
t:on its way	4ZCL=c
t:on or about	AYAL<b
t:on or after	*TCE@u
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	bMMNM?
t:on sale until	LNDLEb
t:on the back	]C@K?O
t:on the day	TFBL@W
t:on the first	p6<IB9
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM@LZN
t:on these date	fEKOL=
t:on your account	?9gJAI
t:on your bill	V[EON>
t:on your card	21aE6b
t:on {x} .	J5POVS
t:on {x} :	HFSL@Y
t:on {x} ;	L=1?U_
t:on {x} and	PQSI-W
t:on {x} at	@ESGOY
t:on {x} for	PK5_;Y
t:on {x} or	BKGIKd
t:on {x} so	[I]J3A
t:on {x} to	D@nNE6
t:on {x} will	RC]M?J
t:on {x} with	7IaLBF
t:on {x} {x}	RV9K=W
t:on {x} ¤	^G^MM4
t:on {x} ⏎	FU_9QB
t:on ⏎ #	.;NLDn
t:one line .	JMGNMb
t:ontvangen ¤ #	:DEHKg
t:ontvangt ¤ #	;ILLKe
t:op # en	EFEM>e
t:op je salari	HmGF<4
t:op onze reken	bD<E<O
t:op uw reken	75UEIa
t:op {x} .	f6'3]H
t:op {x} {x}	WCBL;_
t:op {x} ⏎	W?U4X@
t:open balance #	;JIMGk
t:open balance ¤	:GJOOg
t:open ¤ #	_GFK@G
t:opzeggen kan tot	FK:g7O
t:opération débit crédit	EEIKGe
t:or after {x}	HNYL:Z
t:or before {x}	OC1<4d
t:or just after	LR<GDU
t:order # #	IJHOHe
t:ore # :	HJOX9Q
t:ore # del	=@gABF
t:ore # ⏎	<FIE0k
t:other ¤ #	g?INH@
t:our account by	gJFFC=
t:our hand by	QMK[=K
t:our record show	NMbL[7
t:our ref :	BJHNKc
t:our ¤ #	S<>MNV
t:out . ⏎	BL?LSc
t:out for the	WB<K;a
t:out in balance	CIIMJe
t:out of date	CKoNH1
t:out of service	MO?OMc
t:out of the	3HJDo5
t:out of use	;G1IEm
t:out of your	Nh5GHB
t:out on {x}	aGDDY?
t:out paid in	BEOPOb
t:overzicht gezin bakker	<LLOMe
t:overzicht van uw	W5DLKX
t:owe you ¤	2JHLGo
t:owe ¤ #	fAFHEB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	^:FDZ(
t:p # #	BJCNMd
t:p . a	;BaD@J
t:p . nandakumar	bCEKHA
t:p a .	L@RICT
t:p m .	S>7cXC
t:p o .	GJ>JIe
t:p s .	?EIN@i
t:paga entro il	eIKMH>
t:pagabile fino al	kK;C?5
t:pagar # ¤	aX;C>7
t:pagar ante del	SABK9]
t:pagar ¤ #	X[<IE5
t:pagare entro il	aIFI?L
t:pagare entro ⏎	l@MON6
t:pagare ¤ #	SP?>GR
t:pagata . ⏎	aLGGDJ
t:page # of	RA"H>g
t:pago # ¤	H]OOP6
t:pago de ¤	e=KOJC
t:paid . ⏎	cL:KX<
t:paid by :	bOKON<
t:paid by card	;<FICk
t:paid by the	1NENJp
t:paid by {x}	_GXG@B
t:paid for by	JNDM>]
t:paid in advance	dO@H5P
t:paid in balance	BEOPOb
t:paid in full	AGhJ@C
t:paid into your	>IJNNe
t:paid no later	bNJIG?
t:paid on or	fNIIL@
t:paid out paid	BEOPOb
t:paid to you	0J8JDx
t:paid up to	=NmIG6
t:paid with thank	?NKOKb
t:paid you owe	ANNONa
t:paid ¤ #	&=QI9w
t:paid ⏎ #	Q>ELHT
t:paid ⏎ balance	wNOPN*
t:par carte le	>H8I=k
t:par mois .	;<*a3k
t:para el ascensor	bIMJJ>
t:para el tejado	bGLLL?
t:para el {x}	CE8EYR
t:para evitar la	[L>aC9
t:parent portal .	bAKMKC
t:parqu serenazgo total	PaIHG=
t:part : #	TLE@WB
t:part and labour	=LWHDO
t:part due date	c@MOGA
t:part eur #	aLDNHJ
t:part {x} ⏎	X@8GBP
t:parvenir avant le	QN=PRO
t:parvenir pour le	QHJN2^
t:pass on to	?KGODi
t:pax s ⏎	JNLOHa
t:pay # ⏎	0:aNGd
t:pay : ¤	s>OOG0
t:pay as follow	rAKNL2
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
t:pay ¤ #	fB?H<I
t:payable au plus	wLHEF,
t:payable by you	wHKNA*
t:payable by {x}	=I^NA^
t:payable in two	aKLNJ8
t:payable to you	*FCLEs
t:payable ¤ #	a8DL<U
t:payer # eur	k@FA@9
t:payer # ¤	NL8C<X
t:payer # ⏎	Q9;LEX
t:payer au plus	YGGB;U
t:payer avant le	a;>DBP
t:payer pour le	S=GH]M
t:payment . ⏎	aGGNME
t:payment : {x}	AGGNEc
t:payment : ¤	n<OON5
t:payment date :	R<EJHS
t:payment due :	C3ALAc
t:payment due date	Q/EKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	HbENED
t:payment must reach	AIF5/h
t:payment of #	aHLOJB
t:payment on account	o5LMF8
t:payment on {x}	JDCMCa
t:payment to you	+?GKDx
t:payment will be	7aDMD_
t:payment ¤ #	Be?F;M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLFLKA
t:penalty ¤ #	pDJMF3
t:pendiente # ¤	m=DJC8
t:pendiente desde el	[GFK?R
t:pension ¤ #	3;JKMo
t:per altri #	G[YF?D
t:per child .	JMKHaB
t:per la disdetta	EJ=eJ=
t:per lastschrift {x}	AbILL?
t:period : {x}	<H]G@N
t:period from {x}	MOjNM7
t:period {x} to	T=aFFE
t:period {x} {x}	W?6KK[
t:periode {x} t	FN9KKk
t:periodo de facturación	EN?NLe
t:periodo in corso	C?UNER
t:periodo voluntario :	[F9IHL
t:periodo {x} al	GLENMb
t:pièc et main	ADnE83
t:più tardi il	QCBPb>
t:plan ¤ #	Ka>ZAE
t:plazo de ingreso	kJILM8
t:plazo de pago	[IDL_>
t:plazo hasta el	mKAG?3
t:please bring the	YMJMc3
t:please ignore the	3MFN@o
t:please let us	nNDM:>
t:please pay :	eIONO@
t:please pay as	rAKNL2
t:please pay by	fDLKV8
t:please pay it	]K]NJ?
t:please pay the	q^MNH(
t:please pay within	6JfOL_
t:please pay your	fIdOH0
t:please return the	XOKIY=
t:please send us	dJJIKI
t:plot # b	@K6LGo
t:plus tard .	JFDMFd
t:plus tard le	O?GTNP
t:pm on {x}	:J<Z>d
t:policy effective date	EM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	9KGMLf
t:policy period :	LLaHFB
t:policy period {x}	XMsLM+
t:policy start date	IOaNGA
t:policy will be	UG;FKd
t:ponerse al día	jE<C;?
t:por # ¤	:H:j?A
t:por escrito hasta	IK<RUQ
t:por su banco	aQ>B>E
t:por transferencia ante	BIKFEc
t:por ¤ #	4X=DbF
t:portal . we	bAKMKC
t:pos leistung zeitraum	DJcFCB
t:post detail amount	JMKOIa
t:post to you	>LZJ8V
t:pour # mois	?A4_D^
t:pour la période	GMLONa
t:pour le {x}	[<>E^@
t:pour un an	8QSR>T
t:precio garantizado hasta	=LQA9Y
t:premie ¤ #	9HZ_EH
t:premio ¤ #	=7EKMm
t:premium ¤ #	RY[DA;
t:prend fin le	<EgGCA
t:present cover runs	LOdOO<
t:prestation période montant	CHLONa
t:preventivo # approvato	gCJNE;
t:previou balance ¤	6BMMKl
t:price of #	CMDLAb
t:price of one	EM?MAf
t:price ¤ #	cQ[UH5
t:prima # ¤	C@=bCJ
t:prima . ⏎	KK>JBf
t:prima rata #	H:ILLa
t:prise d'effet :	AIbMDD
t:prochain prélèvement :	aIEJAK
t:prochain versement :	9:DM:l
t:prochaine facture vers	IGLMIc
t:promoción válida del	KM@NMc
t:property tax ⏎	oMJMI0
t:prossima consegna cialde	KKFMCd
t:prot . #	GHGOLc
t:prélevé sur votre	JcOOO>
t:put it right	aNIL>H
t:période : du	JW9NL^
t:période du {x}	JK8NLn
t:période en cour	KJaFHD
t:période montant ⏎	CHLONa
t:póliza hogar #	EB9MNm
t:quarterly tax ⏎	iINNJ7
t:que vous avez	CF@I=g
t:quota ¤ #	9AZIIa
t:quote part :	TLE@WB
t:r # #	kC>C-D
t:r # ⏎	SL?F4a
t:r . adeyemi	4lHID6
t:r . ⏎	.B7JV[
t:r l .	AJENKi
t:raccomandata a r	DIBJCa
t:rata # euro	F=KMK_
t:rata entro il	cKKKBA
t:rata fr .	KbINL;
t:rata scadenza importo	c0CF:C
t:rata scaduta il	?HJOKc
t:rata ¤ #	aHLIDG
t:rate # %	R>TIEN
t:rate # ¤	eFKLN>
t:rate of #	<JJMH_
t:rate on your	8I_MJH
t:rate ¤ #	=:LKIg
t:raten zu je	hGKNI;
t:reach the secretary	>G@UbA
t:reach us .	jK@ID;
t:reach us no	dNG>X8
t:reach us on	6IAHEq
t:reach you by	0I6B7v
t:read date ⏎	BFDHIb
t:receipt no .	HNJOLa
t:receipt no :	GLHOCg
t:receiv it by	>NMNJd
t:receiv your payment	AMOPPa
t:recepción o por	OGBZ;V
t:recevrez # ¤	:CIHGh
t:rechnung # #	2?@KHt
t:rechnung # vom	:IINKi
t:rechnung nr .	QH5LHY
t:rechnung vom {x}	P><IA^
t:rechnung ⏎ fällig	r39LG2
t:rechnungsdatum {x} ⏎	Ra:E<I
t:rechnungszeitraum : {x}	Q>=G?Y
t:recibo de #	Q;JKLa
t:recibo de salario	IMGOMa
t:ref detail debit	DIJOKd
t:refund ¤ #	G@GG<b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	GMFNLa
t:relevé de compte	EEDKCf
t:remain balance ¤	fOOPO<
t:remain ¤ #	VG]M@6
t:remind you that	RMeKH8
t:renew automatically on	G>W@LW
t:renew for a	FODaEH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>F>
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:C
t:rent this plot	FNCNLc
t:rent ¤ #	d@DHDA
t:reste à payer	JF>JJa
t:result will be	HIDOHe
t:return the slip	YN_AF:
t:return this slip	NK:]R8
t:return to you	>IDN:g
t:rilasciato il {x}	FJaIAB
t:rm # ⏎	a?2J=N
t:roll over for	AKBKMc
t:room # ⏎	>B8LdD
t:rs # .	^GEL@G
t:rs # is	eMIMJ:
t:rs # ⏎	[>/].L
t:rs . #	fG%DU?
t:rufen sie uns	?M?Dg<
t:runs from {x}	bF9GQQ
t:runs out on	LFiAK>
t:runs {x} to	]I9NM_
t:régler avant le	bH<E:M
t:régler en troi	bFGNGB
t:résiliation avant le	CL@bH?
t:rôle rendu exécutoire	HKGMCd
t:röteln # :	DJAMEh
t:s # #	;L;KFk
t:s # ⏎	aU26FI
t:s : {x}	BKmMI2
t:s a .	?COLDa
t:s r l	EKINNc
t:s ¤ #	W5KGUL
t:s ⏎ #	jXBE?(
t:s ⏎ date	HMJIAf
t:said no .	eFPLE:
t:saldo ¤ #	O./BCa
t:samen ¤ #	e9<EFG
t:sauf si vous	HM>aHH
t:say yes by	?I;BWY
t:sc # ⏎	<KQMIW
t:scadenza importo ⏎	].CE:J
t:scadenza {x} ⏎	P62FWZ
t:scaduta il importo	6EKOLn
t:scan is on	3FFLR]
t:schedul read date	=EBHIf
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	LM5ONn
t:school fees ⏎	gBOON;
t:school office by	aOJJGD
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	]E_IF3
t:se ha renovado	cIB:a7
t:se reanudan el	FH>LWW
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ADJ
t:se termine le	5>f<>H
t:se tiendra le	GH@LGa
t:second payment of	fNOPO:
t:second payment on	aDMNKA
t:seconda rata #	F@JML_
t:see it by	NIBJ;a
t:see the one	JMGNMb
t:see you on	3K?M7p
t:sehr geehrte frau	<XQCNO
t:sehr geehrter herr	:FQAQX
t:seit # .	>KQD8d
t:seit {x} ⏎	AHcAAD
t:send it back	1JaCBS
t:send it to	UKEK;a
t:send us a	:M>[c:
t:send us the	DL=Ci8
t:sent to your	>JDN?i
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	JJJOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	PaIHG=
t:server # #	BGHNNc
t:service charge for	gHBMI=
t:service charge ⏎	DKNNNa
t:service date :	9I]D;M
t:service date s	7H^JBK
t:service from {x}	JN6OIo
t:service period :	LO:MKh
t:shall be credit	<FFMIf
t:shall commence on	DM;ILi
t:share ¤ #	dJHNI?
t:should arrive by	NHDJ=[
t:should be in	RIGI0]
t:should be with	PK=HOV
t:shut at #	aLFLAD
t:si avvisa che	MKBLCd
t:si conclude il	GGiJD7
t:si no desea	EN?W?U
t:si no está	WL@<b8
t:si no lo	RM[Q?=
t:si vous le	BK@M>a
t:si vous réglez	jKJKL9
t:sich um ein	INEaMI
t:sie # ¤	oS@AE4
t:sie bitte bis	9MX[MD
t:sie bitte zum	fLKKC<
t:sie den betrag	cIHFCM
t:sie haben bis	ZL=>=[
t:sie haben zu	h6IMH<
t:sie ihn bis	]LFDY;
t:sie müssen nicht	?a?EFV
t:sie so aus	@FLMMc
t:sie spätesten am	MF>BSY
t:sie uns bis	BM9If:
t:sie uns den	GNICaA
t:sign and return	DN^@BX
t:sign on {x}	WJ@HGV
t:sign up by	>K>D5m
t:since {x} .	ZJZHX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP@
t:slip with ¤	kMHM:A
t:so aus :	@FLMMc
t:so that it	aKFIQ=
t:so ¤ #	g@EKDB
t:socio # ⏎	5@@AKq
t:soit # ¤	b]AD@9
t:solde # ¤	T/WBBK
t:somme avant le	gLFHE>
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
t:start on {x}	?KZMMM
t:start {x} and	GObOGB
t:start {x} ⏎	<AaBBQ
t:statement date :	GJ@NHf
t:statement date due	ZHAK>I
t:statement date {x}	DFEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	@I=MIl
t:statement period {x}	IO?MNi
t:statement will be	DEANHf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	e8DHFA
t:stellplatz vertrag geschlossen	KNgJF:
t:steuernummer # #	CLGNLd
t:stop at midnight	<MSJMR
t:str . #	BK@J[^
t:su cuenta ante	8@LK@i
t:su cuenta de	6hEFBI
t:subscription renew on	9e<^I9
t:suffit de nous	EJ;aU@
t:suit : ⏎	BBHNId
t:suite à notre	JLHNIa
t:suite à votre	IJILFb
t:sul suo conto	6QCH@c
t:sum ¤ #	GBENHa
t:summe # ¤	qOKLL-
t:summon to appear	COCN=i
t:suo conto entro	=CIHBe
t:suo conto il	EeFNE?
t:supply and fit	gKOON;
t:sur ton compte	N]FF:K
t:sur votre compte	HE?<Md
t:számla kelte :	o9-A-6
t:séanc : #	bHBNLB
t:séjour du {x}	ML:NKi
t:t # ⏎	1>HJaS
t:t m {x}	:<JX2c
t:take place on	4I@MAu
t:take ¤ #	Fk9CG<
t:taken from your	KcAMJH
t:taken off your	aXFFV=
t:tard . ⏎	JFDMFd
t:tard le {x}	aH<=;c
t:tardar el {x}	SE=V5^
t:tax code #	EOIONa
t:tax invoice #	5LMONm
t:tax invoice ⏎	-LGM@y
t:tax year ended	>NFLIe
t:tax year to	EL1NKp
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ2
t:tax ⏎ first	gLOPO9
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	lEOOM6
t:tb # #	AGENNd
t:te betalen #	M5>JDa
t:te betalen :	b=GLIF
t:te betalen op	oDLKN1
t:te betalen voor	<I?LIj
t:te betalen ¤	cJBEG@
t:te ontvangen ¤	:DEHKg
t:te storten voor	hEAJ9H
t:te voldoen ¤	l?JLF7
t:teilen sie uns	=NVEZ@
t:tejado sr .	bGLLL?
t:tell the office	9LFT=e
t:tell us before	JNEDdA
t:tell us by	:I;lD<
t:tempo fino a	ZI7D>Z
t:tempo fino al	TA9?TR
t:ten laatste op	D:LaYE
t:ten work days	7N=KJk
t:term # :	<NBNJi
t:term # month	=HREIS
t:term # {x}	CM4NKm
t:term : #	f?RG6C
t:term : due	tC=M77
t:term : ¤	qMNON.
t:term are #	fMIOK6
t:term begin :	FL6KGl
t:term begin on	ALANAi
t:term date {x}	EN?MKf
t:term of this	FLAONc
t:term {x} to	?MVMDP
t:term ¤ #	d@EK9I
t:termijn uiterlijk betalen	hAMNM:
t:termijnen van ¤	@iFLF:
t:terminant par #	B_?ADJ
t:termine di pagamento	aC:H@M
t:termine ⏎ elterncafé	DLHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LCMOf
t:thank for choos	jFBON;
t:thank for the	>ONOLd
t:thank for your	=KFN^U
t:thank you !	CIHMAf
t:thank you ⏎	NGCH<Z
t:that fell due	=NGMDc
t:that is by	SJ3CaA
t:that was due	[N@OKN
t:that we have	WNGJY2
t:that you were	KOGOJa
t:that ¤ #	gCFJFA
t:the # st	mD?MJ7
t:the # th	Va3H7N
t:the agreement is	@N>LKl
t:the agreement you	NI@NLa
t:the amount due	gOFON;
t:the annual meet	BNNO9l
t:the balance of	aGGNLE
t:the bank holiday	JH>LFa
t:the book for	?NIOh;
t:the camp cost	_OOPP@
t:the card ending	3p>GK4
t:the card on	5X<ILT
t:the card you	9J1KBq
t:the close of	hKQI>9
t:the co op	VLBM>S
t:the date of	[KaKE?
t:the day .	GMFNDa
t:the day before	ha>K:6
t:the desk by	DIaWAJ
t:the direct debit	9WDGGV
t:the due date	CLCK@d
t:the end of	aCT[8?
t:the first of	nL<KF9
t:the first on	GaMLBO
t:the first time	O]=KIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	@LRMC]
t:the hall on	HMNO>a
t:the instalment of	Y?FJJO
t:the keys on	?IeL8E
t:the last day	1J_UU@
t:the last on	^N?NEE
t:the last time	YKaKE=
t:the lease begin	KNaMGC
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	TMBD<X
t:the money in	fOLMD;
t:the new amount	;FJNMg
t:the new rate	<_FOKL
t:the next one	MZ?MBR
t:the next ¤	ZaCLK5
t:the night of	]I=G:N
t:the office clos	hM?LA=
t:the one line	JMGNMb
t:the other half	jLLMB7
t:the other ¤	h?INI?
t:the payment of	)dGNC]
t:the period :	CL<NKj
t:the price of	<G-J@x
t:the remain ¤	gKNOA>
t:the reminder dated	@NOOJa
t:the rest by	QNEM@Z
t:the road is	QK;MIc
t:the salt road	I>>J]I
t:the school office	fNFIF>
t:the season on	:LRBEX
t:the secretary by	<G>Re@
t:the term of	?LaMKD
t:the treasurer by	nNBL:5
t:the week of	0G]K=X
t:the year #	jHFNK9
t:the year ended	HNDNMa
t:the year ending	3GXJDT
t:the year to	SJ9J?c
t:the ¤ #	O=/A>e
t:then ¤ #	[9HMJU
t:there is no	NJKJ<^
t:there is noth	>H=OEl
t:there will be	?JBM=m
t:these date :	fEKOL=
t:this by direct	AiNMI:
t:this contract ends	ONdJO>
t:this lease agreement	MOCNLa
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
t:tien hasta el	>K]^@.
t:tiene hasta el	_I<Z9J
t:time . ⏎	XKTF3a
t:time up to	aMBTU<
t:tip : de	JJBLGc
t:to # %	@H4NBq
t:to # :	:@mL6B
t:to # am	@L?NCm
t:to # clos	;MFM_O
t:to # pm	?N]IXD
t:to # ⏎	697Gk@
t:to an end	7GaHBN
t:to and includ	XCP[N@
t:to be clear	jNJME7
t:to be given	aJ>H]0
t:to be hand	KHBFbF
t:to be here	dOFND=
t:to be in	bL=ZA=
t:to be lodg	VH>JWE
t:to be on	cNBMR>
t:to be paid	kG<D:@
t:to be settl	wJ:K:)
t:to be with	^J3XQ;
t:to do :	Ha?NKN
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKI7-
t:to hold the	hMJOM:
t:to invoice #	gHJMI:
t:to its end	GMlNM3
t:to keep the	ZJUJ?P
t:to keep your	e?QY7>
t:to make your	CJBMFf
t:to me by	WI@SCS
t:to pay .	hGHM?@
t:to pay :	{:@M@+
t:to pay by	<cHGBT
t:to pay in	ZaIMK8
t:to pay it	U<FMB[
t:to pay the	EH=I<b
t:to pay you	&MGNIy
t:to pay ¤	tL<F:4
t:to reach the	aNBIS=
t:to reach us	hF?:a-
t:to reach you	<KCM>j
t:to renew .	GMbKJC
t:to stop it	;OHgCD
t:to tell you	MOWN?]
t:to the card	1a0J@g
t:to the end	@LBJHb
t:to the office	VNHIZ<
t:to the public	BN>NDg
t:to us by	dH/W[+
t:to you .	:KJMFe
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCQC/e
t:to you up	>O_LIJ
t:to you ¤	1CJMKo
t:to your account	,M=LEo
t:to your bank	L:QL=a
t:to your card	CKO_:Z
t:to your saving	<_DNKL
t:to your visa	SY7JDO
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK<=
t:to {x} ⏎	RQ0B%e
t:top it up	gBANG=
t:tot en met	P8]WFD
t:tot {x} .	<VSHLM
t:tot {x} ⏎	a?=K@U
t:totaal ¤ #	WO3DBQ
t:total # #	M6:GYU
t:total # ¤	aR*>JE
t:total # ⏎	c?DLDH
t:total : #	laFH=+
t:total : ¤	IbJK7?
t:total a pagar	aO=LI/
t:total amount due	?0HLHf
t:total chf #	XhFHH-
t:total due monday	e7JNHB
t:total s ⏎	PaIHG=
t:total to pay	z@OON*
t:total ¤ #	NZ.DIT
t:total ⏎ #	LjHK?3
t:totale # ¤	UX1Fa>
t:totale # ⏎	Pd<G?C
t:totale ¤ #	HN4C<^
t:tran . post	JMKOIa
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_:
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HHj>=9
t:tried to collect	DCOOOd
t:trim . #	CKIMLa
t:trip date :	BKdMG?
t:troi fois #	[ZFME<
t:troi fois .	N9LMMX
t:ttc # #	2BMHeK
t:ttc # ¤	VP4E@O
t:ttc # ⏎	MS=KDU
t:tussen {x} en	DF?IdB
t:twee delen :	n=HJ>6
t:twee gelijke termijnen	KcGJ@C
t:twelve # month	=JaLLK
t:two flue swept	DLGOJe
t:two halv :	rEJMI/
t:two month before	HMd<CE
t:two year .	>HnLH3
t:u betaalt in	hFHJ><
t:u dat niet	DHQc8P
t:u dit bedrag	]IML[:
t:u ¤ #	t5=GZ3
t:uhr . ⏎	>KUF[J
t:uiterlijk betalen bedrag	hAMNM:
t:uiterlijk {x} ⏎	YH@J[C
t:uiterste betaaldatum :	UGF<c9
t:um # monate	E[8dD>
t:um # uhr	<E8L9n
t:um ein jahr	EM@cKC
t:um überweisung bis	aKIJX=
t:und zwar bis	^>OU2N
t:under # s	YF>I@W
t:unit # ⏎	FZ8LHZ
t:unles it is	OK9dC;
t:unles we hear	1H9iR:
t:unles we receive	NH@P[K
t:unles you tell	BLCh8G
t:unles ¤ #	iM@KH<
t:uns bis zum	?H:ZE_
t:uns bitte bis	BN=U[J
t:uns eingegangen .	OL>LEe
t:unsere mahnung vom	IL<KKf
t:until {x} .	6XFAKa
t:until {x} and	GN=^ZF
t:up by {x}	=LCL=k
t:up on {x}	;IOMHa
t:up to #	;Lf?=G
t:up to date	_MUJB>
t:up to {x}	^B.K:a
t:up to ¤	3CKN^X
t:ursina caduff geb	MMCMMa
t:us by {x}	2FW9*q
t:us have this	lMIJ9;
t:us no later	ZM:VQ>
t:us on or	IM^[:6
t:us to look	=NGKdC
t:us ¤ #	e5EJEG
t:usd ¤ #	DHKMNa
t:utiliser avant le	9L[?UB
t:uw aanvullende verzeker	==T:AZ
t:uw reken .	TNVHW=
t:uw rijbewij is	OOeNL:
t:v # #	CL?K>g
t:v # ⏎	IL@NCf
t:v . ⏎	HKCNDf
t:vak # nr	MOCOKa
t:valable du {x}	JLfMK;
t:vale fino al	@GkB3>
t:valeur opération débit	EEIKGe
t:valid from {x}	KIdK@B
t:valid up to	HNiJK7
t:valida fino al	VGdG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMH6
t:valido fino al	;J_F@K
t:value ¤ #	3BeJaD
t:valuta descrizione dare	GDHKHd
t:van uw reken	WaUJH@
t:van {x} ⏎	CLW?TI
t:van ¤ #	NDBI2b
t:vehicle tax for	=KYKLL
t:vence el {x}	VJINb<
t:vence {x} ⏎	BKADEd
t:vencimiento {x} ⏎	-87BLm
t:venete c c	CKIMLa
t:verlängert sich um	BK;gG?
t:versare entro il	LDGG?]
t:versement # ¤	F8JKL_
t:versement ⏎ #	W"BKJO
t:vertrag geschlossen bis	KNgJF:
t:vertragsbeginn {x} ⏎	FGaE>D
t:vervaldatum voldaan ⏎	<LLOMe
t:vervaldatum {x} ⏎	==7GcF
t:verwachten wij op	f?KOG<
t:via roma #	=GUBf<
t:vigencia : del	DDaKJF
t:vigor hasta el	:GdF:I
t:viré sur votre	E4LNLl
t:visa b a	IGDLHb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBDE
t:vom {x} bis	O@V>,X
t:vom {x} ist	VO<HB]
t:vom {x} ⏎	]/5>DT
t:von # eur	V2FJGg
t:von # euro	N[>ADQ
t:von # tagen	QF=IZO
t:von # ¤	N51M9m
t:von ihrem konto	S^FIE8
t:von sech wochen	AFY@GW
t:von {x} bis	<MVKEQ
t:voor het eerst	:dCFBK
t:voor {x} ⏎	FA:L;j
t:voor ¤ #	)<KYT]
t:votre abonnement est	=?e9FP
t:votre abonnement se	@KcTF:
t:votre banque a	B=HMIh
t:votre carte d'identité	JJRJ]<
t:votre carte de	KFfMHC
t:votre charge #	cJJKK>
t:votre compte :	1gC=a8
t:votre quote part	YID@W@
t:voucher due amount	w:KNL(
t:vous avez jusqu'au	]G3Ga)
t:vous recevrez #	:IJHHf
t:vous remercion de	aKECZ8
t:válido hasta el	CMJD@_
t:vóór of op	_CYH6D
t:vóór {x} .	9A[BMU
t:w e f	MIWL@O
t:want to renew	RMfRC;
t:want to stop	BM]X:Z
t:was approv on	OOANMa
t:was cancell on	NO:LNh
t:was paid in	DNLONa
t:was servic on	;LjN?6
t:was taken on	IDHOKe
t:was ¤ #	?^9J@Y
t:water will be	FI<NJg
t:water ¤ #	E>LMKg
t:we are clos	;L_KDK
t:we ask for	kGCK6B
t:we can hold	gG6C4R
t:we close on	PM?^S=
t:we confirm that	DNEOMa
t:we don't charge	bAKMKC
t:we got your	;KIOIf
t:we have it	LJ6?Y[
t:we have not	>NMNJd
t:we have written	DMHMKd
t:we have your	mJJI;D
t:we hear from	)D+gMO
t:we hebben uw	EHME?a
t:we hope to	ZLHK<O
t:we look at	INDOFb
t:we must have	ND)hJE
t:we must receive	aNJRI?
t:we need it	^KI[:9
t:we need the	_ME[O5
t:we need to	PGPXO;
t:we need your	IF:Jn4
t:we owe you	2GEMJo
t:we receiv your	<KNOMg
t:we set off	UBHG>[
t:we tried to	BBNOOf
t:we will collect	OfFLJ6
t:we will pay	3HMMNm
t:we will send	9JLNIi
t:we wrote on	EKKONa
t:we'd be grateful	fMLLD:
t:we'll collect ¤	[OKNN?
t:we'll keep it	DCVJd9
t:we'll take ¤	Kf?KM3
t:we'll try again	SFHK@U
t:we're chang our	?M?MJi
t:week . the	?HKOJd
t:week . ⏎	XJBK=R
t:week of {x}	GNbOBC
t:wenn sie nicht	BIo:@8
t:went out on	JB<LIi
t:what is left	d[?MG4
t:when you spend	JMANNb
t:which must be	aMCLY8
t:which was due	GOCNMb
t:which would have	?NONLa
t:wij hebben uw	AE9@Dh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	;bNOND
t:wij verzoeken u	jLKFB7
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
t:will be made	8HKONj
t:will be mail	AJ9C]P
t:will be off	?FKJ>d
t:will be on	&4BH[[
t:will be out	FIDOHa
t:will be paid	B?:MIh
t:will be post	AL=MBg
t:will be put	i=@LD=
t:will be ready	@F=N]O
t:will be releas	@F?NCi
t:will be renew	HG1IKq
t:will be sent	UAGM@X
t:will be shut	<K8MGp
t:will be taken	af4K?6
t:will be with	DKJNId
t:will bring it	>LJN=j
t:will collect ¤	^SGNM;
t:will expire on	6D<KfQ
t:will go to	O>?NA_
t:will leave your	=f>GJE
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KIg
t:will renew automatically	H?Y@LT
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODa
t:will take ¤	+XILO]
t:wilt u dat	MOEe<K
t:wilt u dit	VJNL[?
t:wind up on	>KaKBL
t:winter storage ashore	GKHOIc
t:wir am {x}	3KVF>[
t:wir bitten um	KFB>^O
t:wir buchen den	aLMNN=
t:wir buchen ihn	3gHLKB
t:wir das geld	]C;>HV
t:wir ihnen :	DI=E=j
t:wir würden dann	EGLKKa
t:wir zahlen sie	@FLMMc
t:wir überweisen ihnen	4IMOJl
t:wit ⏎ uw	MIAJJb
t:with a card	qF8>>3
t:with effect from	8AZECS
t:with me by	eOEL@=
t:with the employer	MN@OLd
t:with us by	[F]V@"
t:with us on	TMeL@;
t:with you by	*H.E:}
t:with you on	?K:M_L
t:with ¤ #	Z=KK1a
t:within # days	aAJFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,IAKt3
t:work ¤ #	X?HKBP
t:world book day	DK<LZT
t:worth ¤ #	=C]NJO
t:would have been	9MMNKh
t:write to us	=L@aPC
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	1??KEt
t:x # ¤	_[BKK>
t:x # ⏎	]:FF:N
t:x ¤ #	;a]IBF
t:xxx xx ⏎	LKEOEe
t:y el {x}	4BUKWU
t:year # n	XD>ILL
t:year # ⏎	aDB=f9
t:year . it	>JgNI;
t:year . the	<?aI>W
t:year . your	>EWX@N
t:year . ⏎	)G7WHp
t:year unles you	DDAeBE
t:year {x} to	5L1LJy
t:yearly in advance	DKNNNa
t:york ny #	gBNOM;
t:you . ⏎	U9NRBR
t:you : ¤	A=HMDb
t:you any more	LOSd<C
t:you are requir	aHbCB7
t:you asked for	FMJOJa
t:you asked on	AK7KBn
t:you at the	(IRKaV
t:you book by	4NBHPd
t:you by {x}	8E2OeN
t:you can still	ALPK9[
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	?NOKVL
t:you for the	GGTL<[
t:you for your	TG?LYM
t:you have #	QLeJA4
t:you have a	6H2]Y[
t:you have not	JN]H@M
t:you have the	SDN>2Y
t:you have to	UIO9_1
t:you have until	]G>bS4
t:you let me	aOIHQ?
t:you may use	JOaM@I
t:you moved out	FN;NJg
t:you must have	7Lq=.<
t:you must tell	FN9R^>
t:you need to	faI@J5
t:you on {x}	DL]F3[
t:you order by	CNFK?e
t:you owe by	bOOOIA
t:you owe us	hMIKB;
t:you owe ¤	eAFIGB
t:you paid on	4NJNDj
t:you paid with	AM>LFf
t:you pay by	T]NNO6
t:you pay the	]KIG_6
t:you should see	7LINHg
t:you sign on	NI@NLa
t:you sign up	EMHI=c
t:you sort it	iLJL=7
t:you spend ¤	CLFMaE
t:you tell us	AYAcBE
t:you that the	UN=J=b
t:you through to	=MSICT
t:you to pay	PT@HBU
t:you told us	HNBKFg
t:you up to	_IVE>=
t:you want to	OLcb=;
t:you will be	T=aJFD
t:you will have	3JWK?j
t:you wish to	UKhP:9
t:you ¤ #	07/D8|
t:you'll be paid	0DENLr
t:you'll have the	8OVLCb
t:your # month	>DlHH:
t:your account :	=^GLIP
t:your account by	=T=?S^
t:your account on	[R4@CM
t:your bank account	/aULQJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	bY8ID9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	N96C9a
t:your card on	YQDO;K
t:your card will	aVKLJ7
t:your check account	7WHOLY
t:your contract ends	OOeFN=
t:your driv licence	OOgON:
t:your form of	GMFOJb
t:your free month	^@2RC_
t:your free trial	BYfLK7
t:your hygienist visit	SNHOb@
t:your instalment are	kGJNF:
t:your instalment of	:INOOf
t:your lease is	XMaOL=
t:your letter of	MN@NLe
t:your membership runs	OOjJN8
t:your new plan	<jDML5
t:your next bill	:>INHl
t:your parent portal	bAKMKC
t:your payment of	<@EELk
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
t:your student loan	IKTL?U
t:your subscription renew	8h9]H7
t:your tax return	4LDIcO
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BL
t:your ¤ #	W1XF5M
t:zahlbar bis {x}	V?AH<_
t:zahlen # ¤	eLMLK=
t:zahlen : #	aNOPP@
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	fNNKFA
t:zahlen sie so	@FLMMc
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	?H=MEn
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	aLGNLA
t:zo {x} #	ILCN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN?Y
t:zorg dat het	kEICD5
t:zu # %	9K6AHm
t:zu je #	Z@FLGN
t:zu rechnung #	;IINKg
t:zu zahlen #	nIFAB5
t:zu zahlen :	aNOPP@
t:zum {x} .	6;a>.f
t:zur kraftfahrtversicherung {x}	fDFKF=
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	FLFKaC
t:{x} ! ⏎	VC=HUO
t:{x} # #	@TF@aO
t:{x} # :	?4W<[K
t:{x} # am	6G9JW[
t:{x} # b	CKfNH<
t:{x} # h	7CQB(r
t:{x} # m	eH:M@B
t:{x} # pm	FI<M2o
t:{x} # to	HK:INZ
t:{x} # u	>KEL0r
t:{x} # uhr	M6g:T9
t:{x} # uur	HKaK:P
t:{x} # {x}	aF=MKD
t:{x} # ⏎	JME?;d
t:{x} . #	Uc0K4A
t:{x} . de	@VcJD?
t:{x} . el	:aO<>S
t:{x} . first	c;9G.L
t:{x} . from	7g5L@H
t:{x} . if	"AQ@cl
t:{x} . il	EBlH:;
t:{x} . it	AHVO5T
t:{x} . la	3LTB1e
t:{x} . no	@]>AAZ
t:{x} . on	JYXH>L
t:{x} . pay	pMILH-
t:{x} . please	QLW>CZ
t:{x} . se	>bCOV=
t:{x} . si	WIQ^H4
t:{x} . to	a?;aHG
t:{x} . votre	>JJGXX
t:{x} . we	WDVC<M
t:{x} . we'll	3F9G[[
t:{x} . you	_G9ZLT
t:{x} . your	S;=H3c
t:{x} . ⏎	:49>al
t:{x} : #	B*6@Ya
t:{x} : paid	kOOPO6
t:{x} : ¤	T;)D>a
t:{x} ; the	fDSJ:=
t:{x} ; ⏎	5T::2n
t:{x} a {x}	h?7KAB
t:{x} ach deposit	8JOOPi
t:{x} al {x}	P;@M"h
t:{x} and ending	XHjNM3
t:{x} and ends	KNpNI0
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=J:K:q
t:{x} and the	WC+I/c
t:{x} and then	dKHN]>
t:{x} and we	bGBI<E
t:{x} and your	@K1L]h
t:{x} and {x}	.?/>?|
t:{x} and ¤	_E@NLH
t:{x} at #	5BT:S_
t:{x} at the	RHFL6]
t:{x} au {x}	LX1?VW
t:{x} bei uns	CMJOIa
t:{x} bis {x}	CS.J8f
t:{x} chf #	3>_EGL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} do {x}	HLJNKa
t:{x} due date	nLJNK3
t:{x} e il	@F<LAk
t:{x} et le	Rb5GS@
t:{x} for ¤	;NFaKK
t:{x} from #	@J;LVT
t:{x} hasta el	DN^??S
t:{x} hasta las	GNjKI7
t:{x} mrs l	KLBOMb
t:{x} ore #	2C?>#|
t:{x} pagato il	;MIOOh
t:{x} r #	7DCNJo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCm
t:{x} t m	"EG<+n
t:{x} to #	EBsNN/
t:{x} to friday	EN>MJg
t:{x} to {x}	]3<DOU
t:{x} tot en	3ED=Lh
t:{x} tot {x}	aHDL>P
t:{x} und am	XF?K:Z
t:{x} up to	?MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UBEN@[
t:{x} y el	HX<J5a
t:{x} y la	YT?F>O
t:{x} {x} #	3W.I%s
t:{x} {x} .	5_MDCW
t:{x} {x} :	IM?N?k
t:{x} {x} and	UO:KAW
t:{x} {x} to	DN<MIj
t:{x} {x} y	K@7E]Q
t:{x} {x} {x}	K}"=.3
t:{x} {x} ¤	E6>MIb
t:{x} {x} ⏎	.dpX":
t:{x} ¤ #	KMTDaF
t:{x} à #	ZDSH6Q
t:{x} ⏎ #	sYQC"1
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	GKAMFe
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	<CmH65
t:{x} ⏎ aufnahme	MMBOLb
t:{x} ⏎ balance	eIJNH>
t:{x} ⏎ behandlung	JMDNKa
t:{x} ⏎ bill	DL=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	>?IMLj
t:{x} ⏎ collect	Q;:J]P
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	ELENKd
t:{x} ⏎ cuota	l4DNN8
t:{x} ⏎ data	?7aK?Z
t:{x} ⏎ date	Y=UV9F
t:{x} ⏎ del	KO@OLd
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	9JaPQ=
t:{x} ⏎ die	>C9E2s
t:{x} ⏎ disdetta	GK;V>_
t:{x} ⏎ due	V4aDAE
t:{x} ⏎ einddatum	BAlG=8
t:{x} ⏎ einde	GIdIG@
t:{x} ⏎ el	:F6>:p
t:{x} ⏎ ende	6ABF;c
t:{x} ⏎ ends	BHIG/^
t:{x} ⏎ expir	DI|KD%
t:{x} ⏎ expiry	JLdNL;
t:{x} ⏎ fecha	Z;hI+8
t:{x} ⏎ fin	U@S?8M
t:{x} ⏎ final	aBFNKB
t:{x} ⏎ fine	:FhJB<
t:{x} ⏎ first	6BPJZM
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	BJIMAh
t:{x} ⏎ fällig	U1UE/N
t:{x} ⏎ fälligkeitstag	R>?HAV
t:{x} ⏎ für	BLNMLa
t:{x} ⏎ garantía	AJeMD@
t:{x} ⏎ geldig	KMiLJ8
t:{x} ⏎ gültig	ILlHF3
t:{x} ⏎ hasta	6LeA>F
t:{x} ⏎ if	HMS;VL
t:{x} ⏎ ihre	2FBJBp
t:{x} ⏎ instalment	oENOO4
t:{x} ⏎ invoice	;MLOMi
t:{x} ⏎ kündigung	HL:f@A
t:{x} ⏎ la	U>QB4Y
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	1UMY;Q
t:{x} ⏎ loopt	GIeJI<
t:{x} ⏎ member	>G:IEh
t:{x} ⏎ new	Wa0KAN
t:{x} ⏎ next	>PPBWJ
t:{x} ⏎ notice	GLBDJf
t:{x} ⏎ nächste	8NFCd>
t:{x} ⏎ ouvert	NNFNIa
t:{x} ⏎ paid	4K?ICq
t:{x} ⏎ pay	eJDLKC
t:{x} ⏎ payment	l6ILC;
t:{x} ⏎ period	@G5LMo
t:{x} ⏎ periode	LN=MNf
t:{x} ⏎ please	ZNJIZ=
t:{x} ⏎ prochain	;=]CVC
t:{x} ⏎ prossima	8=BL_M
t:{x} ⏎ próxima	7=TIi6
t:{x} ⏎ próximo	-P3D7i
t:{x} ⏎ période	JLEKKd
t:{x} ⏎ rata	^;CONM
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	@ILOOd
t:{x} ⏎ scade	.<uK17
t:{x} ⏎ scadenza	]JO==<
t:{x} ⏎ second	[>EJ6U
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINFc
t:{x} ⏎ summer	_J=M@X
t:{x} ⏎ term	DJ:MBh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	PFgR52
t:{x} ⏎ the	E@XIUR
t:{x} ⏎ to	.EsL;4
t:{x} ⏎ tuesday	,FJL6w
t:{x} ⏎ u	EG<M:p
t:{x} ⏎ ultimo	ISSO:Q
t:{x} ⏎ vacacion	AIfKG=
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNkIF5
t:{x} ⏎ vencimiento	CJ^D.O
t:{x} ⏎ vertragsende	IEq>F2
t:{x} ⏎ vervaldatum	27<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	@CaH@Q
t:{x} ⏎ you	VF6UPV
t:{x} ⏎ your	1E]K5T
t:{x} ⏎ zahlbar	WaDFI<
t:{x} ⏎ {x}	Fu)A*2
t:{x} ⏎ ¤	UW7EFI
t:{x} ⏎ à	^Ih962
t:{x} ⏎ échéance	H1YG@N
t:{x} ⏎ último	NEA?Ea
t:¤ # !	;J@K8k
t:¤ # #	D+]IHY
t:¤ # .	dI;I%V
t:¤ # :	lZ<XB-
t:¤ # af	:dTJI;
t:¤ # and	_J0HTG
t:¤ # are	[IVJ<H
t:¤ # at	_G>LBK
t:¤ # back	2DFJ:s
t:¤ # before	eIAJIA
t:¤ # cad	CGIMMc
t:¤ # card	:=]GLV
t:¤ # cash	2A[KA^
t:¤ # charg	;FGKNb
t:¤ # clear	AKGNHc
t:¤ # come	Ja1IHR
t:¤ # deadline	>LHMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	NB7K;^
t:¤ # each	_V=E8F
t:¤ # entro	FDHI:a
t:¤ # excl	4ZDJNS
t:¤ # for	W>(PGY
t:¤ # from	ZU5><O
t:¤ # goes	ON9MJW
t:¤ # has	]DBG4N
t:¤ # hebben	FFHOMa
t:¤ # if	eE?R.G
t:¤ # in	XO/C]E
t:¤ # incl	Z_GJI9
t:¤ # is	_T7G8M
t:¤ # iva	7aWCGG
t:¤ # leav	PcGKL9
t:¤ # m	MV2JE[
t:¤ # met	P@8KG]
t:¤ # must	eKI[<+
t:¤ # niet	]GA=HI
t:¤ # now	hAEOL;
t:¤ # off	B@+GDt
t:¤ # on	IaDDOP
t:¤ # one	UE8MLT
t:¤ # ontvangen	?GNNMc
t:¤ # op	BO3a6^
t:¤ # open	kMGJC6
t:¤ # or	]KHH>P
t:¤ # over	NBBH8^
t:¤ # p	8ZOVDR
t:¤ # paid	>8bIXQ
t:¤ # payable	H@_LHV
t:¤ # per	NMWA=Q
t:¤ # please	mMMMF5
t:¤ # plus	RX:MHP
t:¤ # pp	EGGMCg
t:¤ # reach	EDTICa
t:¤ # receiv	L>^JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JeNN<
t:¤ # se	:YECVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM>R
t:¤ # that	-DHMGw
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAF
t:¤ # to	lILZ+9
t:¤ # uiterlijk	hGKLL:
t:¤ # until	<D4MFm
t:¤ # usd	cFJMLG
t:¤ # vence	aBSOM8
t:¤ # voldaan	:>dMGI
t:¤ # voor	VS>JCO
t:¤ # vóór	;FILGg
t:¤ # want	TEHKb5
t:¤ # was	QP8G=T
t:¤ # when	aDEG^8
t:¤ # which	?T@D:j
t:¤ # will	@XGL?Z
t:¤ # with	Li8J=C
t:¤ # within	QK8MCY
t:¤ # wordt	i0HLIA
t:¤ # you	7D=L9o
t:¤ # {x}	>EeDZS
t:¤ # ¤	BR-DAf
t:¤ # è	FCJNLa
t:¤ # ⏎	U[CA4a
t:¤ . das	BDF<Gf
t:¤ . er	e8HMIC
t:¤ . se	^PIPI:
t:¤ . si	XKF^F;
t:¤ . ⏎	_Z@JG@
t:¤ abonada el	:C[MLX
t:¤ al mes	5VY@BS
t:¤ am {x}	r>DMM1
t:¤ ante del	SCE;;Z
t:¤ au plus	cHA;AJ
t:¤ avant le	WIA?FQ
t:¤ bei lieferung	eIIOL;
t:¤ en troi	J7KLL]
t:¤ fällig am	W>GOLN
t:¤ hasta el	YGDHa<
t:¤ jeweil per	AcILL>
t:¤ le {x}	T;>^;L
t:¤ par mois	6TBS:]
t:¤ si vous	]NLWK@
t:¤ wird am	?eLNO@
t:¤ wird ihnen	AFHMKb
t:¤ {x} ⏎	KO>LLX
t:¤ ⏎ #	h9NLMB
t:¤ ⏎ acompte	>EOOOc
t:¤ ⏎ auszahlung	<ABKDf
t:¤ ⏎ bezahlt	CGGNNb
t:¤ ⏎ bitte	qLLFA:
t:¤ ⏎ da	aMMHME
t:¤ ⏎ date	Yc-?AA
t:¤ ⏎ entro	E[=1)]
t:¤ ⏎ exigible	fWHLF3
t:¤ ⏎ fecha	Z39HCd
t:¤ ⏎ fällig	WU"D4J
t:¤ ⏎ fälligkeit	T.CKCT
t:¤ ⏎ fälligkeiten	fHMOI>
t:¤ ⏎ il	fJCB<M
t:¤ ⏎ la	@TAICY
t:¤ ⏎ le	C=MLIf
t:¤ ⏎ payable	dHHEFE
t:¤ ⏎ periodo	RB=IIV
t:¤ ⏎ plazo	V?=?>R
t:¤ ⏎ rechnungsdatum	U@HJIP
t:¤ ⏎ scadenza	KZ"?EU
t:¤ ⏎ se	>aHD=Z
t:¤ ⏎ taux	9GfHFA
t:¤ ⏎ vencimiento	QZ=B1O
t:¤ ⏎ versement	i:CJE>
t:¤ ⏎ votre	^8DJJN
t:¤ ⏎ vous	_IA>S9
t:¤ ⏎ zahlbar	U4HHIQ
t:¤ ⏎ à	MX8;4W
t:¤ ⏎ échéanc	bFGNGB
t:¤ ⏎ échéance	RJI?<P
t:ª rata entro	cKKKBA
t:º # #	?AIMKa
t:º b :	RE>KFS
t:º b ⏎	HMHNEe
t:à # h	T:F=US
t:à # ¤	ALf[5D
t:à compter du	87UE:h
t:à envoyer avant	FJ:]NN
t:à expiration le	MKaNJA
t:à partir du	4HS;LY
t:à payer #	VD0C6W
t:à payer au	a=EC=L
t:à payer avant	L98@@a
t:à payer le	7cFIJS
t:à payer pour	S=HHDU
t:à remettre au	hLDC<>
t:à rendre le	<F;Hj7
t:à régler avant	_G;D:O
t:à régler en	dIIMF>
t:à son terme	GJjJI6
t:à votre charge	k?FGD:
t:à échéance le	;A[GFO
t:è fissata per	KFIFj6
t:échéance {x} ⏎	?F>FIl
t:établi le {x}	EK0K_c
t:último día de	bC]FI6
t:último día para	KD=iC=
t:über # ¤	M7Y>ZE
t:über einkommensteuer #	FLHNLa
t:überweisen sie #	eMJIN?
t:übrigen termine :	FLFKaC
t:द न क	[C>G?L
t:न क :	[C>G?L
t:ल द न	[C>G?L
t:⏎ # #	Jh)E=L
t:⏎ # %	_;,C:S
t:⏎ # .	Ga0H/V
t:⏎ # a	aTRFe0
t:⏎ # b	DIkND7
t:⏎ # das	FLaMIC
t:⏎ # e	i01G;C
t:⏎ # er	_F@HFG
t:⏎ # kr	gMDLE:
t:⏎ # mo	GKHMHd
t:⏎ # more	jILON9
t:⏎ # nd	WZAG=G
t:⏎ # of	cCANN?
t:⏎ # st	Sa?I?F
t:⏎ # th	iDMON9
t:⏎ # week	7I3L]T
t:⏎ # x	CMFOKe
t:⏎ # {x}	kT"C1@
t:⏎ # ¤	}51DE3
t:⏎ # ª	a7?J=W
t:⏎ # º	]_;H=4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DM?MFi
t:⏎ acconto versato	AHMNMb
t:⏎ an dies	=JFDYR
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLDEJd
t:⏎ art .	AFADaM
t:⏎ at the	7MHNFm
t:⏎ attendiamo il	g@IJK9
t:⏎ autopay schedul	=jBIG8
t:⏎ balance due	X>FL?M
t:⏎ balance of	CMFNKc
t:⏎ balance on	;DNOOi
t:⏎ balance ¤	mIMOM5
t:⏎ bei zahlung	fONON8
t:⏎ bescheid vom	KLIMId
t:⏎ betrag dankend	FAMNMa
t:⏎ betreft :	GK=OIg
t:⏎ bill date	NC5IEc
t:⏎ bill period	DM+KJv
t:⏎ bitte zahlen	iNLJB;
t:⏎ bitte überweisen	kNLMK:
t:⏎ book #	HMCOCj
t:⏎ book by	<LaI?O
t:⏎ book for	IOGOBg
t:⏎ c #	:G_K=F
t:⏎ caduca :	AGfLG<
t:⏎ caduca el	FGCMHa
t:⏎ can you	NOBDe7
t:⏎ cette somme	>AGDGg
t:⏎ check in	=LCO^I
t:⏎ chèque n	<KOPPf
t:⏎ clos :	>JDO>o
t:⏎ clos for	ENDO:k
t:⏎ commande du	KGFNIg
t:⏎ contract period	NObMN?
t:⏎ corso :	;F0M=r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIB
t:⏎ cover ends	OOaOO?
t:⏎ cover from	KL?MMc
t:⏎ cuota #	d(CMND
t:⏎ da pagare	iKKHI>
t:⏎ da versare	lJ>FE9
t:⏎ dagteken :	ILFNId
t:⏎ dal {x}	FK1J:v
t:⏎ data :	7:?KUa
t:⏎ data di	1OaICT
t:⏎ date :	"M"EJ~
t:⏎ date de	0BXLCm
t:⏎ date du	?_3KGM
t:⏎ date due	b@<IZ,
t:⏎ date limite	H<[YBP
t:⏎ date of	NH=JRZ
t:⏎ dated :	<JCLBo
t:⏎ datum :	6F>K,~
t:⏎ datum der	=K>JAm
t:⏎ datum splatnosti	eE@E;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	KKANEh
t:⏎ del {x}	8M%L<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eMKNL9
t:⏎ den betrag	[VLJJ1
t:⏎ deposit of	fMMON;
t:⏎ deposit paid	>NOPPb
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	eDMM>>
t:⏎ der am	DNFNJc
t:⏎ derrama #	]b9MH1
t:⏎ die erste	LMLM=c
t:⏎ die rechnung	?KMPMc
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	?MKNNd
t:⏎ due :	]K"<o%
t:⏎ due by	S=BJ0[
t:⏎ due date	XD@FVJ
t:⏎ due for	CI^I?O
t:⏎ due on	jIELG9
t:⏎ durata :	JLNH>X
t:⏎ délivré le	ILDNJd
t:⏎ día :	7=4@[Q
t:⏎ effective :	DM=NFk
t:⏎ effective date	AK9LIo
t:⏎ el recibo	aKJLEG
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	CFFL7n
t:⏎ ende :	;F.J<s
t:⏎ ends :	G@_H?D
t:⏎ ends on	CKZJ4N
t:⏎ entro il	^?C;1Q
t:⏎ estratto conto	FEDKIf
t:⏎ exigible le	mWCIC.
t:⏎ expiration :	CHiMB7
t:⏎ expire le	?EJG<[
t:⏎ factura #	?GLNKj
t:⏎ facture #	9FJLJn
t:⏎ facture du	GGLNLf
t:⏎ facture n	EHKOOd
t:⏎ fait le	AH]L=N
t:⏎ fait à	EB6H5p
t:⏎ fase #	DKANEk
t:⏎ fattura #	?AHMIs
t:⏎ fecha :	0;>H<~
t:⏎ fecha de	@NS=UR
t:⏎ fecha límite	s?Z@G"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO:
t:⏎ fibre #	CJFMIf
t:⏎ fin de	/?q@>;
t:⏎ final balance	eHINK;
t:⏎ final payment	E<KON_
t:⏎ fino al	=N;]7W
t:⏎ first day	7C3J7q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKj=
t:⏎ first payment	X0IMIR
t:⏎ flat #	]F0J7Q
t:⏎ for the	@N9NKm
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5?
t:⏎ fällig :	_R<M>9
t:⏎ fällig am	dKRC17
t:⏎ fälligkeit {x}	eHKOM<
t:⏎ fälligkeiten :	aJMOID
t:⏎ fälligkeitstag :	R>?HAV
t:⏎ für die	@IaHa=
t:⏎ geldig t	HLoGF/
t:⏎ geldig tot	KMuLH*
t:⏎ good through	@F]JHG
t:⏎ gültig ab	LJ9MIj
t:⏎ half term	BNAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNHe
t:⏎ het bedrag	8_MMMQ
t:⏎ if paid	qLILH.
t:⏎ if the	fK?J?D
t:⏎ if we	dLa>L*
t:⏎ if you	/J7UXW
t:⏎ ihnen wird	MNGN?d
t:⏎ ihr vertrag	MK8MKh
t:⏎ ihre zahlung	<KOONe
t:⏎ il corso	ILHH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;LDaS
t:⏎ il tuo	;:aA9M
t:⏎ in data	JGFLDe
t:⏎ in de	LMDN;l
t:⏎ in force	GHaI?D
t:⏎ inicio :	IIFL8l
t:⏎ instalment #	S8KMLR
t:⏎ instalment :	g?OOO?
t:⏎ instead of	=M>LIi
t:⏎ inv #	?LLNNd
t:⏎ invoice #	EGILIb
t:⏎ issue date	RKANFa
t:⏎ it was	JNBOIf
t:⏎ it'll be	?AELFg
t:⏎ kündbar bis	;D-r:4
t:⏎ la invitiamo	cNIJK>
t:⏎ laatste dag	9FU[5J
t:⏎ las clas	DG:I_M
t:⏎ las obra	JJHMBb
t:⏎ last date	]F2Ia9
t:⏎ last day	F;ZU^?
t:⏎ le ricordiamo	BLLL?a
t:⏎ le virement	:AMLHj
t:⏎ letzte frist	oCBFU*
t:⏎ letzter tag	=FH[<V
t:⏎ line rental	@F:NKm
t:⏎ maturity date	:IdIBB
t:⏎ member #	HH=MLd
t:⏎ merci de	[JA>V?
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO;NKh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	HMULf8
t:⏎ n #	BmaF?1
t:⏎ next service	=<_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	FHMONc
t:⏎ notice date	EKEFHg
t:⏎ notice of	HKCELe
t:⏎ nous vous	aAD>FR
t:⏎ nur vom	LODNLa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ office clos	6KDI9s
t:⏎ office hour	AMKOJd
t:⏎ oggetto :	GK>L>g
t:⏎ onze monteur	KKILaB
t:⏎ op uw	H=HNLa
t:⏎ op {x}	9C5KS]
t:⏎ ophalen kan	@LA=aR
t:⏎ opzeggen kan	HL>h<@
t:⏎ our record	AKaN[?
t:⏎ ouvert le	NNFNIa
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNj
t:⏎ pas de	TKDJ@Z
t:⏎ patient :	HLGNEg
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	qAJKI2
t:⏎ pay date	-FFMKt
t:⏎ pay period	BMAMMk
t:⏎ pay this	hNLOM;
t:⏎ pay ¤	mCJNM6
t:⏎ payable by	Q;JKIR
t:⏎ payable in	iNLMN8
t:⏎ payable on	sKLLN,
t:⏎ payable to	0FMMLq
t:⏎ payment date	V;EKHN
t:⏎ payment due	XJDI=N
t:⏎ payment must	|KLD?#
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKBKHb
t:⏎ period of	<ENHHY
t:⏎ period {x}	;H"HK~
t:⏎ periode :	DM<LFj
t:⏎ periode {x}	@K'HH{
t:⏎ periodo :	;L/MF{
t:⏎ periodo facturado	GKHNNc
t:⏎ periodo in	FGdIJ@
t:⏎ periodo voluntario	YB:HHO
t:⏎ periodo {x}	>J-LHx
t:⏎ pick up	BF9KaL
t:⏎ plazo de	YK>KES
t:⏎ please let	XMFHZ;
t:⏎ please remit	aNKNLE
t:⏎ please return	;ND_O<
t:⏎ policy effective	HN:MMg
t:⏎ pour le	^HUHY7
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aFBMLG
t:⏎ prima rata	O@JMKU
t:⏎ promoción válida	JM>MLc
t:⏎ ps :	DL<HBg
t:⏎ période :	JI8NLm
t:⏎ période {x}	HMANMe
t:⏎ quarter #	_G@MHK
t:⏎ r #	a0NH@F
t:⏎ rata #	_0ELLH
t:⏎ re :	>OJOJe
t:⏎ receiv by	=LOMIb
t:⏎ rechnung #	;IJNMl
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	@MGNKf
t:⏎ ref :	IM@NHf
t:⏎ relevé de	@K>KEl
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>ILONg
t:⏎ ren #	:BYGEP
t:⏎ renew by	U8f.;>
t:⏎ renewal date	6]e3B6
t:⏎ reprise des	@LGMaD
t:⏎ return this	_I=<TL
t:⏎ scade il	Uf@A'D
t:⏎ scadenza :	R7cB??
t:⏎ se lo	8SKIG^
t:⏎ second half	aGGKGB
t:⏎ service charge	:IGMNi
t:⏎ service date	.DgB7E
t:⏎ service from	KM9OIk
t:⏎ service period	LNAONb
t:⏎ settlement date	a?BKHC
t:⏎ si avvisa	MKBLCd
t:⏎ si no	QG2EWU
t:⏎ sie haben	aMHGDJ
t:⏎ solde au	;DDLKk
t:⏎ start :	IJEM@m
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	HAdNLJ
t:⏎ suite à	?BHJFk
t:⏎ summer term	YG>KIO
t:⏎ séjour du	KI8MbF
t:⏎ tax year	EK,LJu
t:⏎ tell us	IMIfB<
t:⏎ term #	FI@LHe
t:⏎ term :	VAPI7O
t:⏎ term date	IOENMa
t:⏎ termijn #	]a=KC2
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9^C;
t:⏎ thank for	;HMNJf
t:⏎ thank you	9JGOJm
t:⏎ the balance	dNJOOD
t:⏎ the committee	VKAN<S
t:⏎ the court	;LDNEl
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL7K
t:⏎ the office	IOLOFb
t:⏎ the old	DKENFd
t:⏎ the payment	<KNONf
t:⏎ this certificate	MOaNJ?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTMaB
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9f
t:⏎ tip :	GKCLAd
t:⏎ to be	I@PDCa
t:⏎ to reach	fLHE7G
t:⏎ to stop	@NEcAD
t:⏎ total amount	sKNNM-
t:⏎ total due	NcAID;
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@JcMEB
t:⏎ uiterste betaaldatum	r=KGK0
t:⏎ ultimo giorno	XC]UC1
t:⏎ unles we	^LCJa<
t:⏎ use by	=HEF5h
t:⏎ uw contract	MObNM;
t:⏎ valable du	JIaLHC
t:⏎ valable jusqu'au	>FTAAT
t:⏎ valid thru	LMbMJ@
t:⏎ valid till	EMKNbJ
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIA
t:⏎ valido fino	EMgHF9
t:⏎ van {x}	ALTJ7R
t:⏎ vence :	@@gLDU
t:⏎ vencimiento :	RK3CgL
t:⏎ vertragsende :	CDX?AN
t:⏎ vervaldag :	a17I>T
t:⏎ vervaldata :	aDFNKD
t:⏎ vigencia :	?DcJAC
t:⏎ vom {x}	GN5LFo
t:⏎ votre carte	G;hJF=
t:⏎ votre contrat	a;F>AX
t:⏎ votre ligne	JJGOHb
t:⏎ vous avez	ZHQ3W8
t:⏎ we are	HGCJ=i
t:⏎ we can	aG:GZF
t:⏎ we expect	aINN?P
t:⏎ we have	<KCLAo
t:⏎ we hope	@LMMCd
t:⏎ we need	nLC@=7
t:⏎ we receiv	AMOPOa
t:⏎ we start	7MMN_I
t:⏎ we tried	GBOOOb
t:⏎ we will	;oaE@?
t:⏎ we'll be	IMKO8j
t:⏎ we'll collect	S]MNI9
t:⏎ week of	HNKOMa
t:⏎ when :	RH;IUP
t:⏎ wij hebben	:GYEC_
t:⏎ wij schrijven	>_OOOF
t:⏎ wir bitten	^HKH@O
t:⏎ wir überweisen	7LNNNi
t:⏎ withdrawal date	f]?IE0
t:⏎ year #	BL@NHh
t:⏎ you are	SK_I%U
t:⏎ you can	QG;OUV
t:⏎ you have	bIIEQB
t:⏎ you may	JLMAg8
t:⏎ you must	OL6Fi@
t:⏎ you paid	7MBONj
t:⏎ you told	HNBKFg
t:⏎ you were	]N=MNN
t:⏎ you will	<C=NIm
t:⏎ your #	BERGaJ
t:⏎ your bill	CMFOKf
t:⏎ your bond	GLhOG9
t:⏎ your first	IA;NFh
t:⏎ your hygienist	SNHOb@
t:⏎ your last	<e?JDM
t:⏎ your membership	@JEGLa
t:⏎ your new	Z@ZOJE
t:⏎ your next	/Z:Jj9
t:⏎ your present	MNhON9
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^7<>S
t:⏎ zeitraum :	BN<MFk
t:⏎ zeitraum {x}	?J9IHn
t:⏎ {x} #	X0dG9B
t:⏎ {x} to	2AEI7i
t:⏎ {x} {x}	vh0=)&
t:⏎ {x} ¤	Y7BNLN
t:⏎ ¤ #	mb@@5,
t:⏎ à compter	GMHMHa
t:⏎ à partir	KEGNMf
t:⏎ à payer	M]7=;O
t:⏎ à régler	a>CGAM
t:⏎ à verser	dIGH?>
t:⏎ échéanc :	bFGNGB
t:⏎ échéance :	sBXE="
t:⏎ échéance annuelle	>:KHI[
t:⏎ échéance du	]8NMLJ
t:⏎ échéance {x}	z:;ON&
t:⏎ édité le	JMINGa
t:⏎ émise le	DLJOLb
t:⏎ établi le	CG>L]N
t:⏎ último día	hC>XE9
t:⏎ último pago	<FMMMd
t:⏎ जन म	CLKMKa
w:!	O>/3No
w:%	W>S>,^
w:;	IMJHaL
w:?	~C-BH1
w:aa	6CFK>k
w:aan	U:IBMY
w:aangetekend	EH3aDa
w:aangifte	KB5DSa
w:aankomst	@A8Ie@
w:aanslag	KB=C8c
w:aanvraag	[FS>V=
w:aanvullende	==T:AZ
w:ab	D]=NHX
w:abara	?MTNEY
w:abbiamo	7@5?:u
w:abbonamento	67RV3W
w:abbuchen	6BHIJl
w:abbuchung	acB68'
w:abc	9EYJCQ
w:abende	7IAG6l
w:aber	U;cC0O
w:abgebucht	,u8BB6
w:abgegeben	FN3N:q
w:abgeholt	;A;M?u
w:abgelesen	9D?J]U
w:abgeschlossen	?JXJ?S
w:ablauf	I=ZE+P
w:able	JIW>4P
w:ablesung	A<9J8p
w:abo	RCmBU5
w:abona	pF8;6E
w:abonada	SD@IIZ
w:abonado	,=SK>q
w:abonar	bAP=;B
w:abonará	J4=A3g
w:abone	aGH@;K
w:abonnement	DBM]-]
w:abono	;1kI2S
w:about	3CT<Ya
w:above	ZAY?*O
w:abre	2CP@2h
w:abrechnung	<KBLIm
w:abrechnungszeitraum	>I8HCq
w:abreise	9H<KUX
w:abri	;J@<i>
w:abril	FDcNHB
w:abroad	VI>CaW
w:abschlag	Ec@HDO
w:abschläge	FcLNN:
w:abschnitt	EK:D[Y
w:abzug	nEBGE:
w:acaba	J8{6N"
w:accept	R:IYi,
w:accepté	CIGFBa
w:acces	JDm9/8
w:accesso	MOAM7o
w:accident	IEMF@]
w:accommodation	<@]EUQ
w:acconto	:;KIKk
w:accord	=FHDcL
w:account	bP;LFL
w:accreditata	5?BG?l
w:accreditato	5<=>=t
w:accredito	=6@I9s
w:acct	D]@NFR
w:accè	A^9K_>
w:ach	0=ELGs
w:achat	MJBOIe
w:acheté	GJENJb
w:achetée	AC:NCq
w:achterberg	aM>KIZ
w:acompt	sKCJD+
w:acompte	P:DHF[
w:acqua	CM_?BX
w:acquitter	sF=@>0
w:acquittée	/5HKJt
w:acros	[F5HBX
w:act	FNINLa
w:acta	UA?I6a
w:action	E^7@KX
w:active	>?^E?N
w:activity	@L;LGm
w:actual	N;O<6]
w:acuerdo	?I@BaN
w:ad	a>T^;>
w:addebitata	>[<J@R
w:addebiteremo	;bQUB9
w:addebito	2o:>8B
w:added	2MAC4p
w:additional	UDVF9Q
w:addres	'B[:Dd
w:adeyemi	=h8EWB
w:adhérent	IKDLHb
w:adhésion	C@FQSX
w:adjust	BMANBh
w:adjustment	7<EGJm
w:admin	P@LLMa
w:administration	QC:FDc
w:admission	SG;@7j
w:admit	6CcH5M
w:admitt	II@K<k
w:adult	8D[G8T
w:advance	k9K@1A
w:af	OtZOP"
w:affect	<H7LFp
w:afgegeven	CC8H@k
w:afgeschreven	UT8?IN
w:afgesloten	aB/@OR
w:afgesproken	<@pGA/
w:afreken	EM>MGf
w:afschrijv	*x=@=6
w:afspraak	CF;Ap1
w:after	UE_?<L
w:afternoon	>LDNaG
w:afterward	?DaA6V
w:ag	PI;KA]
w:again	EAJ?Ge
w:against	aCPDMC
w:age	>I7I>m
w:agenc	CFAK;j
w:agence	aFZ<4H
w:agency	]Cc@R1
w:agent	?BS@Ia
w:aggiornamento	0Dg<CK
w:agm	MB4@RZ
w:agre	_B]@,G
w:agree	SL>HZL
w:agreement	9DbQCP
w:agua	U6K@-l
w:ah	<FN@VU
w:ahorro	CT=D8a
w:ahí	?W[ICF
w:ai	KWRD5W
w:aid	E8b?]B
w:aids	CKaKJH
w:airline	@M?JCd
w:airport	?J9MBi
w:alarm	OED<^V
w:alegacion	AH?BhF
w:algemene	KBAKHe
w:alicante	FG=MIi
w:all	K@D?Bf
w:alla	DUZ<IN
w:alle	C=5:kQ
w:alleen	.@TIRW
w:allegato	iE6>NA
w:allen	@MDJ@_
w:allergi	8MEHj8
w:allgemeinen	HK@FCd
w:allo	H>]IV;
w:allotment	SI[I?J
w:allow	H=YB)Z
w:allowance	8J@JAm
w:almacén	BGDNBf
w:almansa	bGLLL?
w:aloi	@AEG@j
w:along	P@8GN[
w:already	2A":D~
w:als	YOS[?C
w:alta	9==I>o
w:alten	?BZ7@]
w:alter	@IJMGe
w:altijd	8b;HBW
w:altri	SRS?/W
w:altro	OaiO<&
w:alway	]H=Z:M
w:ambulance	ZH@MFX
w:amend	FL>MJh
w:amount	_F=E;U
w:an	P=KG[R
w:anche	K3DaEW
w:ancora	FG]*FY
w:ander	GXEhAF
w:andere	[BU=VE
w:anderen	6dB8LU
w:andernfall	iHK[H2
w:andrea	hE8GA?
w:angabe	RNDD]?
w:angebot	;F<AT_
w:angekommen	;I;B7s
w:animal	FEDL<h
w:animali	FLAL8n
w:anmeldung	3F,9oG
w:anneli	0]LI;X
w:anni	84Z=KY
w:annika	GMFN;k
w:anno	-HUb@M
w:announc	?L:NJj
w:annual	CV@JgG
w:annuale	NPG^5S
w:annuel	=TeJB<
w:annuelle	QJO9GV
w:annullato	BG5?;o
w:annulé	:<6S<m
w:annulée	9H<BEl
w:annuo	BN<MEc
w:année	+]d/PB
w:another	@TjZC8
w:anreise	7A8HfB
w:anruf	ELP^B;
w:ans	*:^:ZJ
w:answer	5E+9Bu
w:ante	b0JVd,
w:antelación	<CYK<V
w:anterior	0<@FAu
w:anticipo	@]ODFL
w:antigüedad	UG=>XM
w:antiviru	FMaKCI
w:antonio	GNOL=]
w:antrag	JDX0bD
w:anträge	@K=DeB
w:antwort	1I5PYY
w:anual	QL]H?G
w:anualidad	@UUL?L
w:anulada	7?20>w
w:any	G8NEgK
w:anybody	RLaK=D
w:anyone	]J:;aB
w:anyth	WBG7dC
w:anzahlung	N=AE7]
w:aperta	m<8B;;
w:aperti	CGAF<j
w:apertura	@J=HYY
w:apk	28]B9R
w:app	S3^aN5
w:appareil	<KQGaE
w:appeal	>927pJ
w:appear	PG4DOY
w:appel	c@=W;A
w:appli	IAZC9U
w:applica	?MRCZK
w:applicable	A@?LLk
w:applicant	8MALBi
w:application	J@;7Y[
w:apply	%C_:UZ
w:appointment	:@WAYN
w:approv	=96AJs
w:approval	?JbL?E
w:approvato	AIDM<n
w:apr	a?GE8G
w:apre	B>5Y/h
w:aprobó	?FBK:n
w:aprè	J,k["A
w:apt	;KQJ>a
w:aquí	SE;aSA
w:arbeiten	@KFLAh
w:arbeitsprei	JH?MHg
w:arbeitsverhältni	HNbMH?
w:area	?JNM6i
w:aren't	>JJA=f
w:arequipa	?E>KDm
w:around	;IEC*p
w:arrangement	^@TH=H
w:arrear	=U5@;f
w:arrendamiento	EKmHF5
w:arriendo	@JfW?9
w:arriv	S>"A%{
w:arriva	B@d=1Z
w:arrival	Q6+Cj:
w:arrivata	RB<UCY
w:arrivato	<FENAi
w:arrive	Q6Z;2a
w:arrivera	?@XHD^
w:arrivo	?@=Hh<
w:arrivé	8F;H<p
w:arrivée	@@6GaG
w:arrêter	>J3m5C
w:arrêté	DJ;HEh
w:art	G;XKaE
w:as	USW@JJ
w:asamblea	AD7IbF
w:ascensor	VAEE7[
w:asciende	FKKOIa
w:ash	<L@KAl
w:aside	ULQK3O
w:ask	K>PE^J
w:asked	O@BH'c
w:asking	>J:;6m
w:asks	dF:Y?B
w:assegno	D8HKDd
w:assemblea	<JBLQZ
w:assembly	BI=KM_
w:assemblée	AH@FXO
w:assess	TC=H?Z
w:assessment	CC:9bW
w:assicurazioni	CD:JIg
w:assistant	LN9OLi
w:assistenza	JKFL?b
w:association	LG@I[Q
w:assurance	@?YT<T
w:así	FaRJ6K
w:atelier	FKTKb>
w:atención	<ABKFl
w:atm	;DHLBm
w:attach	cIBGQP
w:attend	O=%<]X
w:attendiamo	g@IJK9
w:attendu	pBCD[,
w:attention	;FWGTT
w:attestation	:=MHAb
w:attiva	<E[9>_
w:attorney	WLdJE;
w:auch	7>T5.k
w:auction	AD.ILn
w:auf	Z1[N,S
w:auffrischung	9?[KXD
w:aufhören	DLUa:?
w:aufnahme	MMBOLb
w:auftrag	=KQS7]
w:aug	GLINNb
w:aumento	=A5IUf
w:aunt	ZM=MLW
w:auntie	6G=JbD
w:aura	4^:FMV
w:aus	'HpW,S
w:ausgabe	9:OJ@a
w:ausgeführt	=E?MHl
w:ausgestellt	@EGI<q
w:ausgleich	]aC@8=
w:aushang	MFWE;S
w:aussi	A?JA_L
w:australia	@LNK?d
w:austritt	5B=k8N
w:auswei	@HdCX7
w:auszahlung	"02C7~
w:auszug	HJaEHH
w:author	=IAM2q
w:authority	TJgJL8
w:auto	CPHgCN
w:autolettura	<H7JgA
w:automatic	,f.A=Y
w:automatically	FKDd?S
w:automatico	?aSJ<L
w:automatische	EfBEU9
w:automática	>:6aBc
w:automático	5oDLF6
w:autopay	%r[A<4
w:autr	GAE>;e
w:autre	=JbD@F
w:autumn	I<Qa5T
w:aux	;SP7@_
w:available	O=V@=U
w:avant	T0QaY;
w:avanti	BJd>@D
w:ave	bKfLE3
w:avec	^79>k>
w:avenue	GMIN=j
w:avere	[@EFPJ
w:avis	;6G_:a
w:avise	8IPPb5
w:aviso	;9Ad.a
w:avoid	QHNbS<
w:avon	:>6EWb
w:avvisa	MKBLCd
w:avviso	FZ=;9Z
w:avíseno	6L:iP8
w:award	@>PDNY
w:away	E4NFGa
w:año	NSJi/H
w:años	NLaE4M
w:b	G8d;TG
w:baby	D>*DBq
w:bachelor	@K?M?h
w:back	1@N<lT
w:badge	J9m;5B
w:bag	?EeAFF
w:bags	<N8L;o
w:bail	A=WM4U
w:baja	87Wo,C
w:balanc	aFLMKC
w:balance	U@XF9U
w:balie	gDV2?A
w:ballot	,H-EkL
w:banca	HBNF@e
w:bancaire	I=XD>^
w:banco	=aI6LQ
w:bancomat	:9FJGm
w:bancontact	7TUG@a
w:band	kC9G+I
w:bank	aX5>?U
w:banque	JK;GCc
w:bar	J>5>Pc
w:barca	:DdV7>
w:barcode	1L=NAr
w:bari	BE8I5s
w:barn	DHBI4f
w:base	3<RA3l
w:based	fG3MFZ
w:basic	>HXG]?
w:basta	cQOi))
w:batch	:H=J<p
w:bath	8G[K;[
w:battery	;FdJZ>
w:bautizo	GH=M=o
w:bay	2]NUMO
w:bb	BLDNKd
w:be	aKVDKE
w:beach	CJUM@a
w:beantragen	OCS7FY
w:bear	WG.GO^
w:beat	>F;L@o
w:becom	^EUG@I
w:become	6FaETN
w:bedarf	EMaEIF
w:bedingungen	HH>ZCa
w:bedrag	]T0=/W
w:bedroom	;N;OaK
w:bee	ML>Jd>
w:been	G@AHHk
w:before	T@UIOK
w:beforehand	bLYLG6
w:befristet	5B^;,R
w:began	O?/F?p
w:begin	::RMTU
w:beginn	=VSBWL
w:beginnen	]U@HW@
w:beginnt	AGND9_
w:begint	>>CQcE
w:begleichen	p@U>89
w:beglichen	_F6B@S
w:begonnen	A>Qa>U
w:begun	WAOG>O
w:behandel	@DGMHh
w:behandlung	;J=LFp
w:behind	NAg@KD
w:bei	_JC@a<
w:beide	CK8DUb
w:being	a@ZQ%H
w:beitrag	IQ9D=a
w:beitragsrechnung	7>?F?n
w:bekannten	EGLKKa
w:bekommen	C?>?Ta
w:bel	7E6^Bc
w:belastung	7f:E>J
w:bell	]H:H8Q
w:bellinzona	SG<LD_
w:below	RW3YRG
w:belt	KA8AbK
w:ben	KD>G<i
w:benedizione	EL@L5q
w:benefit	H:fE6L
w:bent	%WOZa?
w:bereit	:AKE=h
w:bericht	=B3<2u
w:berth	jCQa66
w:berücksichtigt	6J8?4q
w:bescheid	OA?YSK
w:besprochen	C<aEZI
w:best	0JAD=j
w:beste	<IOLaA
w:besteht	EISa@G
w:besteld	CC<L:p
w:bestell	FBEJCe
w:bestellen	8F7SVU
w:bestellt	I?Ga3Z
w:besten	fJDCP?
w:bestätigen	@EZBNQ
w:betaal	s=7N/;
w:betaald	g7O>%H
w:betaaldatum	QL8=;U
w:betaalt	iaB8I4
w:betaaltermijn	^97EEL
w:betal	Oa]:I<
w:betalen	a4ED7T
w:beto	TLCD:^
w:betrag	Rf5DAH
w:betreff	>E?HAh
w:betrieb	EIUE<[
w:betriebsferien	GM=JDf
w:betriebskostenabrechnung	GKDNHf
w:betrifft	FIDECe
w:beträge	<bLNMJ
w:between	BF.IYh
w:beurt	4;<H^L
w:beyond	2GfE3E
w:bezahlen	iL<P3B
w:bezahlt	-3WO7q
w:bezwaar	<E77Y^
w:biblioteca	CK>F@h
w:bici	F>FMUZ
w:bicycl	5L:Mk>
w:bicycle	:JGJZW
w:bien	m2*88R
w:big	:L:IOe
w:bij	DFK_a?
w:bijdrage	a7<Y?E
w:bijna	CAgLB>
w:bike	<SYDaC
w:bilbao	:DAIAj
w:bill	aI?F>U
w:billet	:A<@YZ
w:binnen	b*CRPC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC6KWa
w:birth	@MCMUf
w:birthday	?FTG,]
w:bis	L9KPZS
w:biscuit	B@VI=b
w:biscuit's	CH8JAl
w:bisher	JJ9JJi
w:bisogno	ZY_I7:
w:bit	ZH]AW<
w:bite	[?NNDK
w:bitte	a==Pc7
w:bitten	aDA=a<
w:bizum	qA342B
w:black	=G:HZR
w:bleiben	-@h4+a
w:bleibt	I<DPHa
w:bles	cY=KE>
w:blijft	YFVO%K
w:blijven	6EbN.O
w:bloccato	:QKDWS
w:block	;D_E[G
w:blood	6B@AaS
w:board	C=,C^_
w:body	KJ;GaN
w:boete	ACEJAf
w:boiler	R7FALY
w:bollettino	k=4E@A
w:bollino	:BbE:R
w:bollo	3:f?:^
w:bolzano	<D@MFg
w:bon	A9O0dM
w:bond	P4XB3T
w:bonifico	b%47-U
w:bonu	.AD@Zh
w:book	V=F>ZO
w:booking	=L9K]M
w:booster	/<ICp@
w:boot	9HWH_A
w:borgo	EHCK?e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CRAc4
w:bottl	<J=FPa
w:bottle	?MIMaV
w:bought	S4HDGa
w:bound	5N6aUP
w:bowl	NKVF:X
w:box	,OnYJC
w:boxe	/AVFUR
w:boîte	VR96H^
w:bpay	_?MH@L
w:branch	>@>DPn
w:bras	@GBJ8k
w:brauchen	JRL^_1
w:break	?AGagA
w:breakdown	2@iEG?
w:breakfast	PH3JMa
w:brest	IG8K=m
w:bridge	4BDG:i
w:brief	0<SUH_
w:briefje	6GSaT<
w:bring	g604^C
w:british	9DLGVc
w:broadband	:_ZF6P
w:broker	X;8DaR
w:brother	6LCJ9m
w:brought	P@;HRY
w:btw	9QJI@a
w:buchen	ap<SB"
w:buchung	<B=K^P
w:budget	>JBNFp
w:build	X@MF8P
w:builder	JK.B7o
w:built	;J7I<p
w:bulb	PKBM@]
w:bulk	=bKNED
w:bulletin	P>9HJ]
w:bureau	lE<C0[
w:bureaux	FJ>UAb
w:burgo	DM;OAa
w:burn	=ICM6q
w:burst	6F8IYa
w:bus	L1RF:[
w:buse	<H?E;k
w:busines	b?LB=G
w:busta	QaH>^;
w:but	RB4=9n
w:buy	3?I>6m
w:buyer	LA3E]S
w:büro	UGU;4[
w:c	ODS71_
w:c'est	WHEf)H
w:c'è	1EIa-b
w:ca	WDHI8Y
w:cabin	IJYJ?V
w:cabinet	L]TEV<
w:cachet	@JO^;I
w:cada	/L<[4e
w:cadeau	U?;A3j
w:caduca	-5o=O=
w:caducidad	;;c@AI
w:café	TE:AcF
w:caisse	Pc3ET?
w:caja	AaA7WJ
w:cake	KF5G+m
w:calai	7JKOHk
w:caldaia	=IW<F^
w:caldera	DC=H9j
w:calendar	b@,?PK
w:calendario	>E<K@l
w:calendrier	<GEK>l
w:california	GNFN>h
w:call	]?GX<P
w:calle	@FMF2m
w:calçotada	AFAJo0
w:cambia	,P[NOO
w:cambiar	IMGNFd
w:cambio	4A<DhF
w:came	4?-H3~
w:camera	DK@M:k
w:camp	:>)AhI
w:campaña	HLdMI?
w:can	Q>HK]L
w:can't	C=b5k;
w:canada	H>];5R
w:canal	=FCI[X
w:cancel	9M3p]9
w:cancela	JIU[B<
w:cancelación	C?a9f0
w:cancelado	I@26@m
w:cancelar	cHCGT7
w:cancelaremo	sIE9@.
w:cancell	L5EM6i
w:cancellation	N>(dOK
w:candidat	WN?J?T
w:candlelight	=H?D:k
w:cannot	XErA00
w:canon	QH=IWY
w:canone	Cb9@.W
w:cantidad	eA?JAJ
w:cantine	WE8>3^
w:caparra	SUEG;O
w:capital	-T?CAc
w:caption	JbK^I2
w:car	+PaQbC
w:card	ISYM;Q
w:cardinal	=IaMHX
w:care	C?h9CK
w:caretaker	CJ:BaU
w:carga	4g3>4T
w:cargaremo	^eILB1
w:cargará	UU@E?H
w:cargo	3gVOCE
w:carico	Ha=I;K
w:carnaval	HDHMBd
w:carnevale	DI9JOa
w:carnot	CL:I=l
w:carol	5FX@>i
w:carpet	>N9KTa
w:carri	<VBO[U
w:carry	AIjcN2
w:cars	BK5JaK
w:cart	WW6B=W
w:carta	&r[<"E
w:carte	OFT=OU
w:cas	6IF4Sj
w:casa	,=N7pI
w:case	K72d5^
w:casella	FGf?CB
w:cash	m7.<0O
w:cashback	8H@OKl
w:cashier	aJ=I7]
w:caso	1XJNaN
w:cassa	aBK=[9
w:castle	@KaJ>N
w:cat	AKIMEa
w:causa	@@<?X]
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@IaAa<
w:cellar	9E9_=V
w:celle	>EaIAK
w:celui	]LNDa7
w:cemetery	GGFIAa
w:cena	>AH?YU
w:cent	8DQ[-h
w:centrale	<:e=1O
w:centre	6FA=Rf
w:centro	8ANBM]
w:ceremony	>K@MUW
w:cerrada	6D;H<t
w:cerrado	8D7D7s
w:cerramo	[@8X7N
w:certifi	_N_MD:
w:certificado	9ESa6L
w:certificate	3Aa=JQ
w:certificato	KEaE2P
w:certify	7H@K@p
w:ces	SD>IZJ
w:cessa	FGo=C3
w:cessera	FAfC@?
w:cesserà	=AZC:P
w:chacun	Be9B?N
w:chair	LC7GVT
w:chambre	CH;JaI
w:chang	=NH0fU
w:change	0069zL
w:channel	Z@XEDF
w:chantier	dG8GEU
w:chaque	0b:9Wa
w:charg	Dl9Y1M
w:charge	eQAV9F
w:charity	DI7Ie]
w:chat	6C=EVj
w:che	NdKFGI
w:check	LHK9PW
w:cheer	:GGKBk
w:cheese	K=7JPa
w:chequ	ca7?S1
w:cheque	fG::KI
w:chez	=7=MW^
w:chf	VSL85T
w:chi	/5NZF_
w:chiavi	?JRaPG
w:chicken	8JH>Ra
w:chiediamo	kGBEM0
w:child	W?HLNP
w:child's	RBTG?T
w:childcare	WMbMA=
w:children	AHRJ?]
w:chimney	:LE?@j
w:chinese	JN>MaG
w:chiude	=RgA0B
w:chiudiamo	FI<>2j
w:chiusa	4G5D4{
w:chiusi	ILCL@e
w:chiuso	EE5A6v
w:chiusura	VE6D5a
w:choir	VF[G7K
w:choose	';Z7l7
w:chp	DKIL@h
w:chrg	FKJNKa
w:christma	GT,?#n
w:church	PA8H6a
w:chèque	oG/6+H
w:ci	VG5M[M
w:cialde	FKeJ:A
w:ciclo	HLaJGE
w:cierra	J3_;-V
w:cierre	_D8LAN
w:cimitero	CN;G3p
w:cinco	5=UA8Z
w:cinq	CLFBBc
w:circular	=J;JIk
w:circulation	KNKNDa
w:cirugía	AH;L[P
w:cita	6=<CT[
w:citation	]MaF@>
w:citizen	VL@C^G
w:city	AC4J2v
w:civil	<DaHZF
w:claim	2NO8iU
w:claimant	DD@CT[
w:clas	>8V9OV
w:class	^H5H9_
w:classe	0B2DIp
w:clause	QGLL?U
w:clean	NA?I4g
w:clear	l:;;9N
w:clearance	3GHH>e
w:clerk	_G6B,a
w:client	a=OV@E
w:client's	DO=NGe
w:clinic	(?:AcW
w:cliënte	:>[E;U
w:clock	KK9I^M
w:clos	Q=LBOZ
w:close	P4QgV;
w:cloud	;AiC5A
w:club	E7MTVQ
w:club's	@KaLDI
w:clubhouse	MH<IfE
w:cm	=LBK;n
w:co	V6TCUE
w:coach	U=15QY
w:cobertura	77h:(S
w:cobra	[aSDB1
w:cobrado	6<:ICy
w:cobran	ZE=L=X
w:cobrar	NX:@aL
w:cobraremo	Wa9W=?
w:cobrará	4]MJ@S
w:cobro	Rg9@9<
w:coche	9?>EDq
w:code	<:KBcT
w:codice	?AUF@]
w:coffee	;G7J2v
w:cold	9LDJ<n
w:colette	9kFKV4
w:coli	:I:ITd
w:colin	DG:J2l
w:collect	Ku(AT9
w:collecte	=GBK1u
w:collection	SV@8@V
w:college	cE]<H:
w:collège	EMGHbB
w:colonia	8@SH9]
w:colour	9IXD5g
w:com	J=S:OT
w:come	UXZ;JD
w:comedor	4X[JFS
w:comité	DILYi4
w:commande	YB@W?T
w:comme	ObYTZ0
w:commenc	1AXF=X
w:commence	9H6GWa
w:commencement	BF:K9v
w:comment	0H1:vC
w:commission	3@@D@n
w:committee	KE-9Uc
w:communication	_D=C:V
w:communion	EKGN>j
w:community	7DAHW_
w:como	Z]Q]";
w:company	>a3>6k
w:compañía	CCDR7d
w:competition	?KAHXS
w:complaint	NG:I9f
w:complet	,@_G4]
w:complete	PGC<aI
w:completion	U@NG?R
w:compra	6>V@9a
w:compreso	XRVdD.
w:compri	6>V@ZL
w:comprobante	<ECD]V
w:compt	kB:C9?
w:compte	Gb6P@M
w:compter	K89AXc
w:compteur	EF?A^O
w:comune	1<F7Lm
w:comunica	PIZV<K
w:comunidad	SUSG9R
w:con	UEQ6RP
w:concedida	5<cFCS
w:concepto	3DCKIr
w:concern	7M>IAp
w:concert	@@0CMe
w:concession	:K^JXC
w:concessione	9EnC29
w:concierto	IIHKc@
w:conclud	9EvE>.
w:conclude	BEfFB@
w:concluye	>7dB=G
w:condicion	;FOTTP
w:condition	??W>HZ
w:condizioni	]U8TBU
w:condotta	FOJOBc
w:conexión	4C^JOV
w:confermiamo	ADQHf=
w:conferr	@I<M>k
w:confidential	CH:JBl
w:confidentiality	IMBKLb
w:confirm	HB5Da]
w:confirmamo	ECPIaG
w:confirmation	;D?D<j
w:conforme	:>2EWf
w:conformément	CM@gAD
w:congé	'=qK-H
w:consegna	QC;FIY
w:consegnato	:FXK:a
w:consent	1Ja;f?
w:consignar	dMH?CL
w:consommation	HJGNMd
w:constaté	fBGKAE
w:consular	dLBJZ4
w:consult	1DaJ>h
w:consultation	DB6H:p
w:consumer	<MJJ^R
w:consumi	=XAMD]
w:consumo	C=RMIc
w:contact	.GICTa
w:contant	:D?MBm
w:contanti	OA@KDY
w:contatore	WID7bA
w:conteggio	a@0JBT
w:content	?>NFNa
w:contest	SN;<^^
w:conti	lE?D0D
w:continu	;JMW>[
w:continue	WAeWO)
w:continuou	>J6HGn
w:conto	=h"K@T
w:contract	<AkO6J
w:contractor	8M:A5k
w:contrario	-QTORO
w:contrassegno	CJ^J8N
w:contrat	V>ZG0Q
w:contrato	H:]JIL
w:contratto	=NZP;P
w:contre	3ZfBH:
w:contribute	=F>I^Q
w:contributie	WL?UAN
w:contribution	b?.C5Q
w:contributo	>ZGMBX
w:control	9X<Ia^
w:controle	8C?EcQ
w:controllo	40*8eV
w:contrôle	A<g5MB
w:convenu	[E]F;G
w:convocatoria	DJCKe?
w:convocazione	:H<KUW
w:cook	AH=J_H
w:copertura	OP^IK?
w:copi	?G.@lR
w:copia	8EV8dH
w:copie	4ELMVY
w:copre	<Zq?>,
w:copy	0CIAX^
w:corn	JG?J1m
w:corner	YEDI>Y
w:cornwall	GOJOJa
w:corporation	]B6G<Q
w:correction	JJ=Ej9
w:corrente	>a_D9I
w:correo	AFUd;A
w:corriente	8Da;RN
w:corrispondere	aHBF?U
w:corso	RFa7"H
w:cortaremo	]K[II@
w:corte	HA=H:n
w:cortesia	UH>Ka?
w:cortile	:E<BaM
w:cosa	eaSCM-
w:cost	gD.@EQ
w:costa	>XO>aE
w:costi	@F6[Ba
w:costo	5aRWII
w:così	6C9SP^
w:cotisation	KZQA:U
w:cottage	hHJK?D
w:cough	dLULX9
w:could	gB#>@Y
w:council	3?N?@n
w:count	c;)=WG
w:counter	i;K@S6
w:country	?LaHBM
w:county	NBKG3^
w:coupon	K@'ECu
w:coupure	WFAD:a
w:coupée	:G=K7u
w:cour	2<a=OP
w:courant	X_DJ@?
w:courier	2D9N5s
w:courrier	,8Je9b
w:cours	@HKEXW
w:course	)>ND^Y
w:court	S;SAUM
w:couvert	KEc43J
w:couverture	?BjG6;
w:cover	HEiI>D
w:coverage	D>k6N<
w:cr	<=LMIp
w:crack	QJaKEB
w:crat	<J3aYD
w:credit	B2bA=^
w:credito	:aZC8S
w:crew	QIMK@X
w:cros	aJGJ=N
w:cross	2H<H?v
w:crouch	JKDNIc
w:crown	)>QGfH
w:crédit	BDIKIg
w:crédito	=^8JaD
w:cs	:K5J>q
w:cualquier	SDWA[?
w:cubierta	;FeB9D
w:cubre	2Ki<6D
w:cuenta	Yn'4<D
w:cui	EFLJ?b
w:cuisine	BM<C=f
w:cumple	DCg@EC
w:cuota	Sl45.O
w:current	F;ZBFU
w:currently	JK@MKd
w:curso	T;T>UF
w:customer	JJW@1X
w:cut	l<"<SM
w:cutt	@IAN;h
w:cycle	<<;HGn
w:cylinder	YK@L;T
w:d	49Z@,b
w:d'accordo	CD>^1i
w:d'assurance	E>dHBE
w:d'auto	;J@<i>
w:d'avance	6IIZBg
w:d'eau	9EVFWP
w:d'effet	GH<LFl
w:d'envoi	=IDJ@i
w:d'expiration	=DWIDO
w:d'hiver	=EUI:[
w:d'ici	e)=VS?
w:d'identité	7GP<q(
w:d'inverno	=EKKdA
w:d'office	:LWa@A
w:d'une	>K7ITe
w:d'être	<X>D]R
w:d'œuvre	IHdH@=
w:daar	7B@>]a
w:daarna	OOa0R?
w:daarom	XEaH?J
w:dafür	SF3VRM
w:dag	6QYNON
w:dagen	R>cA<C
w:dagteken	AF@LCr
w:dai	0bN;W@
w:daily	2H2CTt
w:dak	CG?K[S
w:dal	HWCY@W
w:dall	CJ@G;j
w:dalla	3a3THY
w:dalle	B?MJK[
w:damit	3aKDaR
w:damo	AFR8YW
w:dan	c;aKX.
w:dana	BKCLBj
w:danach	@Z^aB,
w:dance	AF<G>k
w:dank	CDBIBj
w:danke	W;GHAY
w:dankend	8=GLKh
w:dann	YRMYV9
w:dans	]CIa7M
w:darauf	CJEf?E
w:dare	>?IFaN
w:darin	7J;=?n
w:dark	:?iAA;
w:das	MQUY>I
w:dass	H>9WXS
w:dat	BZWb/N
w:data	FbG@6W
w:dated	JD?G?p
w:datum	D?MJWT
w:daté	>JOOMd
w:dauer	4B[@<V
w:dauerauftrag	gZ?J?7
w:dauert	BJfD=H
w:daughter	HF:I@g
w:daughter's	SK=MG_
w:davon	^B8]=D
w:days	[CQ<OJ
w:dazu	9M6AdK
w:dd	W?<J=b
w:dead	I>nH7<
w:deadline	Q1%IiD
w:deal	69T?4a
w:dear	TOL;>V
w:death	;K]JGJ
w:debe	d9QX+@
w:deberá	bBWJV/
w:debit	L~8?7-
w:debito	k:9K>=
w:debt	dE5@[9
w:dec	>IENAk
w:december	8^?a>Y
w:decide	@L7?7l
w:decir	>ANW6[
w:decision	,E;=Hp
w:declan	eFE?IP
w:declaración	LI;?:c
w:declaration	;DQDcK
w:declin	?@QONa
w:decorre	MMU@GQ
w:decorrenza	7=bA1L
w:decreto	EKBNBd
w:deduct	Lk;JCC
w:deductible	5HOEBe
w:deduction	^53B1M
w:deed	HE;?Cc
w:deel	Yc:H;2
w:defendant	;G9E8l
w:degli	CD;KVU
w:degree	>J7F^]
w:dei	A_.5aK
w:dein	:AD=P_
w:deine	6C@46r
w:deinen	9OO>=a
w:deje	IHV[Q>
w:delay	9K8LVh
w:delet	9HZII^
w:delhi	DIHMGe
w:delinquent	h90F>F
w:deliver	@@:PVZ
w:deliveri	?K:K?k
w:delivery	D7G@Ic
w:della	=KEOEd
w:delle	A5KNcJ
w:dello	JK[F;Y
w:delà	PCl>;4
w:dem	VSPB8P
w:demand	dF;G<I
w:demande	CPM9aG
w:demander	.I1aP_
w:demandé	1SVD?X
w:demeure	bDEGDL
w:denise	eH>@Z@
w:denn	6BRi5E
w:dental	8B]?(^
w:dentro	>HK9[Z
w:dep	>@BN7m
w:depart	0IJJ_I
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7W
w:depot	FK9JIh
w:depto	@HUICT
w:depui	N>)Y+p
w:depósito	47gG@L
w:derecho	=BaE<M
w:dernier	S3LW@R
w:dernière	J_WD2@
w:derrama	id3F<*
w:derzeit	KDbEGK
w:des	P87HY^
w:descontará	7e<G?J
w:description	M>DGD^
w:descuento	PMJ?6Z
w:desde	6FKQ:i
w:desea	9H]V4L
w:deshalb	SJh?79
w:desidera	8DcCGR
w:design	CMENEa
w:desk	]?aWC<
w:despué	;8Z]]<
w:dessou	5XKQ;^
w:detail	<AXCYV
w:detalle	3[A@aG
w:deurwaarder	[E>E;T
w:deux	]7bD:E
w:deuxième	Ja7G=V
w:devant	BE8J=n
w:deve	ZO][9>
w:development	>LaKBQ
w:devez	YE;[<F
w:devi	=B/H^b
w:devic	=BQZ@N
w:device	D>dMOH
w:devolución	N?7C]L
w:devolver	5=9>o:
w:devolveremo	2CHH<p
w:devuelto	./@KA~
w:dex	ILCGIa
w:deze	Y9GNZI
w:dezember	@DD@_Y
w:di	WSF?UJ
w:diary	VM=HZP
w:dica	4EJ]O@
w:dice	9BTY6T
w:dicembre	Kb9A8I
w:dich	GCXEa;
w:dicht	>I,E/{
w:diciembre	GI2<T_
w:did	%F(@4~
w:didn't	7J9K?o
w:died	EKDLBe
w:dienst	@E>K;r
w:dienstag	7>/?h@
w:dient	kJ]C=4
w:dies	>9qWL6
w:diese	N[VKU8
w:diesem	9XAAV^
w:diesen	BZG9YS
w:dieser	[KUF[<
w:difference	^a<H2A
w:dimanche	@F@LYU
w:dimissioni	>ABXYO
w:dinero	f=T*G@
w:dinner	:;3ETf
w:dinsdag	BC3?kH
w:dipendente	BI8MBm
w:dir	1<[>;e
w:dire	RHWa;8
w:direct	"u<?QW
w:direction	7D/L5t
w:directly	FNJOIa
w:director	aL@IaB
w:dis	8I_c49
w:disappear	/8WCYM
w:disattiva	<K9m;8
w:disc	DIgLF;
w:discharg	TF4F7k
w:discharge	WD.?XN
w:disclosure	AJ>FEi
w:disconnect	0>YIFW
w:disconnection	kLAGGE
w:discount	Z=N=6P
w:disdetta	AJMf0J
w:disdetto	RLa@FN
w:dishwasher	?K?L@i
w:dispatch	;GAH>i
w:display	?LOL=b
w:disponibile	j?HEAC
w:disregard	#JBD?~
w:district	7E4A)x
w:dit	cUWNK3
w:dite	3J2[Oa
w:ditta	?G7F6n
w:dividend	*JFLCq
w:divieto	LMIN>f
w:dni	8CU<ZP
w:do	YXRMS:
w:dob	:D3I;~
w:doc	9JINKk
w:doce	FBBd>L
w:doctor	1aEKPL
w:document	0A<CcX
w:documento	JBP=H[
w:doe	Q@1fO>
w:doen	UO<7^G
w:does	dE]@+@
w:doesn't	YHT?[B
w:doet	8BJ^OQ
w:dog	GIQG;^
w:doing	=N>NKm
w:doit	Z?FV@Q
w:doivent	]AEC[@
w:dollar	aAFC)S
w:dolor	IMaNLD
w:dom	EGBKDb
w:domain	IRaL8G
w:domanda	8K^:e7
w:domenica	QH4:gA
w:domicile	86UB6m
w:domiciliado	5QDLI^
w:domiciliation	Qa;G@D
w:domicilio	8@<=iJ
w:domiciliër	)s0?6A
w:donation	/U=G8m
w:donc	WMKR:S
w:donderdag	W<8B_D
w:done	;:L=Ki
w:donnerstag	FM:K9o
w:donné	<Dh5@L
w:dont	RCCI@^
w:door	HL:EO_
w:dort	>I@EYV
w:dos	bM7B?X
w:dose	(3J?hQ
w:dossier	?<O?Y[
w:double	+C0?a_
w:dove	:L9X;e
w:dover	7JKOHk
w:dovrà	gKEa<3
w:dovuto	LEE>]^
w:down	U6a;MF
w:download	>KbEZ5
w:dr	M8>@N[
w:draft	e]2<T8
w:dran	_B6BTS
w:drauf	SK]?=N
w:draw	Z9JDCV
w:drawn	d;7KAL
w:drei	J:i8a9
w:drie	R<_B:P
w:drink	-GLC5m
w:driv	AFb@ZH
w:drive	B@]?@V
w:driver	XE<DSQ
w:driver's	GM?BS[
w:droit	K3RN,a
w:drop	a?CEUE
w:dropp	S?PI=S
w:dry	-CWBPW
w:dt	X:5E4W
w:du	FNBGKg
w:dublin	DLHL,t
w:due	W=JC]F
w:dues	YV/@%S
w:dura	;GcJ4M
w:duración	7If?CG
w:durante	FI<K=j
w:durarán	FJ>JCf
w:durata	7?z:.3
w:durch	K>W[4M
w:durée	5:a73N
w:duty	SEB@:Y
w:dwarka	CHHMHf
w:dès	>JK>[O
w:débit	?k3BOE
w:débito	6u7B>6
w:débité	@n>Z?.
w:début	>M?F<g
w:débute	?LC[Aa
w:décembre	S96ChA
w:défaut	L>a]8<
w:délai	XFQQZ>
w:délivrée	DE>K@i
w:départ	<CHHWT
w:dépense	IJGNLa
w:déplacé	DL;JAi
w:déposer	_DL5^5
w:déposé	8[6DQT
w:dépôt	>V4JVS
w:días	AEiF*J
w:dû	PV;ERJ
w:dürfen	hFXCa(
w:each	ga4BL=
w:earlier	@DY>Ja
w:earliest	DE3BW^
w:early	(BDBPl
w:earn	(@eD8K
w:east	?:II8l
w:easter	<GP@Na
w:eat	BK<FMe
w:eaux	JJ?MDi
w:ebenso	GOGCLa
w:ecco	eB@MFI
w:edition	:CDLDi
w:ee	4E;B6q
w:eee	@H@H@g
w:een	/5HNfU
w:eens	<GBCaQ
w:eerst	9d@C9V
w:eerste	ZaE:Z<
w:efectivo	WEPH@P
w:efecto	Y4R:.T
w:effect	9@[@/X
w:effective	H=HC;c
w:effectuer	Z>g;@,
w:eft	bB>J6I
w:eftpo	5@MNNn
w:egger	EI>MJf
w:eigenanteil	e=BF=D
w:eight	4F_BC[
w:ein	H_?aCK
w:eind	XD9A]H
w:eindafreken	CF>MFh
w:einddatum	78s?33
w:einde	9@pVU%
w:eindigt	=NZ95Q
w:eine	R9=BN_
w:einen	ZCNP:T
w:einer	_=^O?1
w:einfach	aaZH5=
w:eingang	^<1XNC
w:eingegangen	<E4K4u
w:eingeht	cIFY>4
w:eingetroffen	AL8a2i
w:eingezogen	Pa:DF:
w:einkommensteuer	m:?G?7
w:einlösbar	8Ba=OK
w:einmal	QF:GBc
w:einschließlich	YAF_N7
w:einspruch	;N:>r,
w:eintritt	<@9D6u
w:einverstanden	RJ@f?9
w:einzahlung	]6=EAL
w:einzuzahlen	qF2B44
w:either	SCc>CJ
w:election	6HPJ6a
w:electric	RH:K8l
w:electrical	EJQL>a
w:electricity	E9]AIR
w:electronic	9JSO_O
w:elk	GKV>CY
w:elke	NYb87D
w:ella	?Q_K?H
w:elle	PUeD%H
w:else	RG[,GU
w:eltern	6HBE3m
w:elterncafé	DLHLbB
w:em	G8R@5a
w:email	/CV^XL
w:embassy	aKAH:K
w:emergency	5CGJCq
w:emessa	DEFK>l
w:emesso	@CCKAe
w:emi	Z]7I>E
w:emisión	4@SH=]
w:emissione	9<AH7k
w:emitida	?DDLEi
w:emitido	:B;K=q
w:empieza	^;QR[>
w:employ	VL@LCZ
w:employee	?K=FFl
w:employer	%H=@?~
w:employment	>Ga?;T
w:empti	_E9D[B
w:empty	BD]:BW
w:encaissé	6FLOMj
w:encargo	B=[JCM
w:enclos	:EKAeR
w:encore	O@>ZQP
w:end	P<W].P
w:ende	?BZ;2R
w:ended	HA1>8t
w:endet	E3[XEE
w:ending	<beE<C
w:endorsement	BJ<MAi
w:ends	.5vB4E
w:ene	dEABD@
w:energie	HICK@f
w:energy	]L=?5X
w:enero	Gf6</R
w:enfant	<J[Ie=
w:engineer	%=L;iN
w:enjoy	-AYA.m
w:enough	E[:d8S
w:enrol	JM:AYV
w:enrollment	AG@E?j
w:ensuite	?[UA?V
w:entenderá	FJ6_Ga
w:entfällt	798ATk
w:entgelt	7D?GHn
w:entitl	)BkH;G
w:entlassung	LMBOLc
w:entra	=BQF=Z
w:entrada	2;*[l9
w:entre	A*%?aZ
w:entrega	[2*UaB
w:entregado	DGDN>k
w:entretien	8@H@dF
w:entri	_EKA_5
w:entrichten	mB6B;=
w:entro	b2@^Z5
w:entry	a@T@CI
w:entré	KLIOIc
w:entrée	A@9I:m
w:envelop	IJ9K3g
w:envelope	lCV@L/
w:envelopje	aLAI:O
w:envoyé	>GBI;l
w:equal	dFDH^5
w:er	[M@QHN
w:era	(4/=0~
w:erfolgt	9O<C_Y
w:erhalten	25W97o
w:erinnerung	@EJCCb
w:erlischt	:@m[<,
w:erneuern	GV;DG_
w:erneuert	GLDJLb
w:erop	aG[D;?
w:erreichbar	FMDGAh
w:erreur	GCGJIb
w:error	8E6Ddc
w:erst	2W;]<g
w:erste	Gf)@1Y
w:erstellt	<G=L>n
w:ersten	^b;D<<
w:erstlaufzeit	FJS5EV
w:erstmal	9fe3D6
w:erteilt	UQBC?Z
w:erwarten	f@@FX9
w:esa	3;^R<W
w:esce	CE=J<m
w:escrito	@?EUNW
w:ese	V;@HYU
w:eseguito	6;1CQ]
w:espace	U:Ke.D
w:espera	QFc=a.
w:espèc	gDC?:G
w:essensgeld	;bFGIG
w:est	FAL:Pa
w:esta	ZNSJV@
w:establish	@I;NFi
w:estacionar	AKEKEi
w:estado	9<8[;e
w:estar	]@F?WK
w:estará	=;BI@p
w:estate	UH?J:R
w:este	?<6di<
w:estimat	3A<FOg
w:estimate	-F+CTv
w:estratto	@BPA<g
w:estudio	5?>H=q
w:está	=A^-G_
w:et	I^O@_?
w:etwa	4B;a5o
w:eur	pC">4K
w:euro	khFJ&<
w:evaluation	DLELFc
w:ever	GDJG2b
w:every	HWA:Ia
w:everybody	:B_9.i
w:everyone	HF4D2o
w:everyone's	aIELAH
w:everyth	OF9?4i
w:evitar	ZJ<^[4
w:ex	0G3D=t
w:exam	O?I@aJ
w:examen	8AY?TM
w:examin	@MGJHb
w:examination	^B4D^F
w:example	"7_d"h
w:except	JL9LSc
w:exception	SKA@XL
w:exces	e<CE=G
w:exchang	?F5JAo
w:exchange	4=5I9v
w:excl	8LLLLa
w:execut	?KJKCa
w:execution	@MANLj
w:exemption	;ClIF;
w:exercis	2K.H@x
w:exhibit	IJ:KAg
w:exhibition	VK1I;j
w:exigible	nK6D<6
w:exist	DJaMFN
w:exit	1AXRWJ
w:exp	(1t:.9
w:expect	V9963c
w:expedición	GK=KFi
w:expens	AHLOMb
w:expir	58e@4P
w:expiration	)5a<4N
w:expire	;2e?Y?
w:expiry	"=pB;D
w:exposition	@M8E>k
w:expres	;HAH@i
w:expédié	HK=LHg
w:extend	QEhG9>
w:extension	KG[@b;
w:extra	J2F?Pa
w:extrait	?EYM>V
w:eye	HI2Ka_
w:eén	YBSW9H
w:f	P9L@PS
w:faccia	_BZ>[2
w:facciamo	AD7GTa
w:factura	TM&T]I
w:facturación	>J;G]V
w:facturado	EHGNKh
w:facturation	LKCMLa
w:facture	MH;DMa
w:facturé	6DMTaS
w:facturée	MMDOKb
w:factuur	PMDE=[
w:factuurdatum	P=AF>a
w:fahrzeug	=DML=b
w:fail	J>STTJ
w:fair	7:@FTl
w:faire	[Y&ZU9
w:fais	AIFLEd
w:faisant	ANS_A7
w:fait	"FM7Ll
w:fakturadatum	;G@JBm
w:fall	e7]Q+<
w:falta	=A5=8r
w:famiglia	3DQ@[X
w:famili	NL>HLX
w:famill	eFDBA?
w:famille	]AQ>;V
w:family	F<YAI]
w:far	5Hh[9F
w:fare	ZZGOY9
w:farm	@GFENd
w:farmacia	>FIMKh
w:fase	DJ@MEl
w:fast	8=DHVa
w:fatta	a@6;OL
w:fatto	aMZR=A
w:fattura	Q_LN=F
w:fatture	JI=IbE
w:fatura	,BEICt
w:fault	8LaJ?K
w:faut	[H^:V0
w:faute	CDI@]Y
w:favor	lCO3T(
w:favore	8977pK
w:favour	aETL:L
w:feb	dJCKHB
w:febbraio	aY]WA6
w:febrero	Oa]E=;
w:februar	PhND>5
w:februari	Va8ICD
w:february	_BZDV8
w:fed	>LHNJg
w:fee	lW<K0E
w:feeling	:N6r65
w:fees	v:J@#>
w:fell	9E@JRg
w:femi	QJCK@a
w:fence	7C:E8n
w:fenna	DCaD>D
w:ferie	;LhE4A
w:ferien	:IWG9Y
w:ferme	aC6D:W
w:fermeture	@G<W?f
w:fermo	=CYB6]
w:fermé	EHKJ?d
w:fermée	ED7GQa
w:ferry	LH3B8n
w:fertig	8E:XAj
w:fest	a=H@RH
w:festa	EH:LOZ
w:festivo	EB7C<m
w:fetch	=@XDaK
w:feuille	Y?:IXI
w:few	;KMI?e
w:fibra	7=dICL
w:fibre	Q?7IAg
w:field	5DQFTU
w:fiesta	CHJC>g
w:fifty	6HZKEa
w:figur	>GFIUc
w:figura	lJBHA7
w:figure	[X;FAJ
w:fijo	:Ai@>B
w:fila	8]GU6W
w:file	RYM9SG
w:filed	0GSF]N
w:filiale	7G7X_I
w:filing	GF2Ii;
w:fill	D>RFn8
w:fin	L3VOQM
w:final	[<U;IK
w:finale	<D7GM_
w:finaliza	BGeFFA
w:finally	CK=]AX
w:financial	=LTLKY
w:find	TAT6AU
w:findet	=H>FXR
w:fine	k9J7=E
w:finisce	DTt?3,
w:finish	77l<"T
w:finit	@<s:7<
w:fire	6EdF.P
w:firm	RFRI8S
w:firma	g5HQ;A
w:firmado	OC@:eC
w:firmato	7DIA]Q
w:first	XV=>@W
w:fiscal	AI?MIk
w:fish	NF]=PL
w:fissata	?BFCdI
w:fit	[FcD@=
w:fitnes	EMCMHa
w:fitt	@@.D){
w:fitter	FI8KY^
w:five	NF5TXS
w:fix	XBgA3:
w:fixed	:Oq>L;
w:flat	;@^9]J
w:flight	8FSIRV
w:flood	<JJLAc
w:floor	=@.E@r
w:flower	=L<K[]
w:flu	;L9JaT
w:flue	?KBN_L
w:fly	6?a>aD
w:flying	ZE;J<T
w:fob	:DdJBH
w:foi	ANS_A7
w:folgebeitrag	>L;MFk
w:folgenden	9[NNO[
w:follow	Q[6=?a
w:foncière	AELNLe
w:fond	^65B7^
w:food	9;PEZ[
w:force	1BbB-P
w:forecast	TH;F;W
w:forfait	3;DICp
w:forfeit	NFbH8E
w:forget	JBSF*_
w:form	5FQHcK
w:forma	5aEW8X
w:formation	=C>JAl
w:formule	<U[V2N
w:fornitura	aA:EAV
w:fort	?FaE;Q
w:fortbildung	8CfG4D
w:fortnight	O]YJ@B
w:forward	=A6B_[
w:foto	AB5FRf
w:found	b5BV*M
w:four	K9_HMK
w:foyer	LH=>3l
w:fr	SX%JZK
w:fra	@GBK:i
w:fraccionado	c^MNN2
w:fram	9E^H<J
w:frame	]ItF:*
w:frau	=;;PSe
w:free	4KU2Df
w:frei	67WAOV
w:freiburg	EIAMEd
w:freitag	SC8^SG
w:fresh	5ChK5G
w:fri	Y9LFa=
w:friday	X8SMMI
w:friend	*AlQ/M
w:frist	U<WC?Q
w:frost	Z?NE9S
w:frostline	KNENHa
w:frozen	TIMG8V
w:frühesten	;cR=8S
w:ft	7CZJ:T
w:fue	2L3B<p
w:fuel	PEFG4a
w:full	O>YLQL
w:fully	,KLJ@^
w:fund	a0T:,P
w:funeral	LC7D1e
w:furgone	:_9>TM
w:further	RJn??>
w:fv	<FaKGJ
w:fx	AFGMIg
w:fällig	aXa:E*
w:fälligkeit	YMO;)J
w:fälligkeiten	v1@C12
w:fälligkeitstag	R>?HAV
w:fällt	?FeH;B
w:fünf	<H^HAS
w:fürs	SIVHa?
w:g	G9L=1e
w:g'day	:K;KBj
w:ga	]L?BOG
w:gaan	1A9QOj
w:gaat	_aCD:I
w:gal	=JGNEk
w:galette	FE@JGb
w:game	GC8H3k
w:gap	]Y1GYU
w:garag	5K]Gf:
w:garage	Y7PNGJ
w:garantie	2Kn;2@
w:garantiert	<D5B>l
w:garantito	=J^G8L
w:garantía	7<cD1N
w:garanzia	49i@7G
w:garden	<9>=/q
w:garder	ZGb7P6
w:gas	M,BBW^
w:gasto	Q92<^T
w:gate	P<_="Y
w:gave	@CXD3Z
w:gb	<9j@,F
w:ge	SGOJ5Z
w:geb	@DDJBq
w:geben	GF[^A1
w:geboren	EGBHEg
w:gebucht	7JDL=o
w:gebunden	:EC=N_
w:geburtstag	KGAK?g
w:gebühr	PO0M8^
w:gebühren	V8HGHP
w:gedaan	BAXK6Y
w:gedekt	AHP@9Y
w:geef	V828m4
w:gegenstandslo	BMA@Ah
w:gehalt	>^BKGK
w:geht	HFmPB7
w:gekauft	AE:J?l
w:geld	lN<"8M
w:geldig	5BY<4V
w:geldt	+>P9R]
w:geleverd	ZEAL@R
w:geliefert	;E;J@s
w:gelieve	QXaBV*
w:gelöscht	6I]G=U
w:gemaild	9B@NEm
w:gemeente	A?9ARg
w:gemäß	IGaMHG
w:genannten	?ZPHDU
w:genehmigt	:E=JFj
w:general	7GJJcI
w:generat	JJAF<h
w:gennaio	]S<G>I
w:gentile	AENKBc
w:genügt	7I2cY@
w:geplaatst	==YC9Z
w:gepland	FYEJ_@
w:geschlossen	0DZ@MT
w:geschorst	[@W;<K
w:geschrieben	>J?KFh
w:gesendet	GG>G=j
w:gesloten	9?<D&~
w:gesperrt	FE:F8m
w:gestione	MH9a@X
w:get	J8;3Ub
w:getekend	>?ZI;P
w:gets	sFZ;E0
w:gett	H>QG_E
w:geven	aBCCNJ
w:gewerkt	:F>I>o
w:gewesen	0;7E;v
w:gewohnt	:jJJD<
w:gewoon	H^eCF9
w:gewähren	cNNNM9
w:gezin	KMaK4M
w:geöffnet	CLCJ?c
w:gibt	PF1?Lb
w:gift	;S&76v
w:gigoptix	DNCNLg
w:gilt	H8cU"M
w:ging	;?AKAl
w:giorni	JPZO-R
w:giorno	[<SIIH
w:giovedì	N>4OWP
w:girl	KKGM>a
w:giro	N8EMEZ
w:gita	NC0>UX
w:giulia	?H=GU_
w:give	]5[[F;
w:given	Q@RM7T
w:giving	.VRWRL
w:già	V1OA"b
w:glas	;GZE4Q
w:gli	P>R8IR
w:gmbh	?H>LHk
w:goed	D@O:7h
w:goede	UHAZ<P
w:goes	Pa=?YG
w:going	Y6OC5T
w:gold	5;S@5^
w:golf	aITWM=
w:gone	#=d8YK
w:good	RBiB=>
w:goodbye	2GgJ=G
w:got	ES]9]I
w:graag	m>GDX"
w:grab	SI4B2c
w:grace	tA.a4.
w:gracia	T6:_:R
w:grade	=G3Da]
w:grain	=H6F2t
w:grande	?C8JcJ
w:grant	<6c?)V
w:grateful	iKFI5@
w:grati	"72*S|
w:gratuit	AG5aWC
w:gratuita	0A13Wj
w:gratuite	4FM3VT
w:gratuitement	BE^U5I
w:gratuito	7E3;bN
w:grazie	UX<W1P
w:great	cL>L:G
w:green	)Dd8PK
w:gribouille	@FHK^X
w:gros	.E7I@v
w:grote	BD[?HZ
w:ground	^[3?EH
w:group	.HDG;u
w:gru	C?<A9m
w:grund	@CANBg
w:grundsteuer	e<=HBF
w:grupo	;B6WL[
w:gst	:TBX;b
w:guarante	4FkE8<
w:guarantee	3DbG?M
w:guest	@BX>TN
w:guichet	eGCSBC
w:guthaben	3@XD@b
w:gutschrift	N@9GAd
w:gwen	@I;>Yj
w:gym	>ZeIA?
w:général	HFALDh
w:générale	U@<CUN
w:gültig	9E[?5W
w:gültigkeit	FFiGB9
w:h	>8MBjF
w:ha	C1;K'~
w:haar	>>aFd;
w:habe	VB9E=Y
w:haben	?;F=6t
w:habitation	BJbECG
w:habrá	H?8E5r
w:había	>JYEIT
w:hace	LaH:6Y
w:hacerlo	ECQ_4Q
w:had	,O>RIo
w:haggi	FLHHLc
w:hai	eHWD@@
w:halen	;h;F^7
w:half	lF)BZF
w:hall	@?H=fO
w:halt	5AEEX[
w:halte	@LHH7i
w:halten	AGE@_K
w:halv	Z]QIC@
w:halve	;C_I;P
w:hamburg	GJ<L:n
w:hammer	=H>NFm
w:hamper	7^@NDb
w:hand	Y:@WMO
w:handl	@IaNBE
w:hang	KI?FZR
w:hanno	-GaA.]
w:happen	mU(:1J
w:happy	Yb1I2S
w:harbour	Q5TS-Z
w:hard	2I/q3R
w:harold	BJBJ@g
w:has	IAL@Bg
w:hasn't	aE0U-R
w:hast	FaaGD@
w:hasta	S0TYKE
w:hat	9@I2=u
w:hate	[F_ML9
w:have	X>GPVK
w:haven't	P@YYHC
w:having	YI4CaG
w:hay	>=VLbA
w:haya	^EGZ<C
w:hdfc	DLKNIb
w:he	O>=5dN
w:he's	a>/CVG
w:head	SA@C4c
w:health	&VC;hR
w:hear	?>NOaP
w:heard	EDKB9c
w:heat	TCYB2I
w:heb	9@;FSb
w:hebt	/PL<XU
w:hecho	P@<F9d
w:hedge	7I9?Yc
w:heeft	U,QL&Y
w:heer	BESI@V
w:held	V<5CNZ
w:hele	<D;BJi
w:helften	iEJNG:
w:hello	LB^@7M
w:help	^<XD7C
w:hem	.8J5aa
w:hemo	UB>GbE
w:henrike	MLANLc
w:her	a:@HCV
w:here	V>X:AS
w:here's	SY@KBN
w:hereby	WG^CN@
w:herinner	=?OH:m
w:herr	7CA@_a
w:herrn	;BIGHg
w:heuer	W?a[9@
w:heur	>H=_UF
w:heure	CKbFg/
w:hi	YIO:KM
w:hier	^AJW-L
w:hierbij	f=LF;N
w:hiermit	ZHQ<bA
w:hierover	BBCKBg
w:high	EKTJ:a
w:hij	3O6>Qd
w:hill	7I=LCn
w:him	>@6=Ug
w:hip	=M?MCj
w:hire	MOa=:H
w:history	1=7JZa
w:ho	E=[OTH
w:hoeft	;SN-He
w:hoekstra	;IJNKj
w:hof	=HV>;]
w:hogar	7DEIAk
w:hoja	;=7A_T
w:hola	BFSF@W
w:hold	UFd0PC
w:holder	L@UBNS
w:holen	BZY=a7
w:holiday	W>IA.Y
w:home	A><?Yb
w:honing	HHEMAd
w:honour	LEaE:G
w:hope	IA0A3m
w:hora	.=c;a=
w:horario	8M7[9d
w:hospice	Y=<G]C
w:hospital	Y>aCMD
w:hospitalisation	MMCOMc
w:host	=>dG7H
w:hot	8FRE=a
w:hotel	e6*CML
w:houden	Pba:+<
w:houdt	V<g99L
w:hour	+EFNUi
w:house	P>U<cA
w:household	<MQL:[
w:how	UhGQa4
w:hoy	CI>NHb
w:hp	JK=LMc
w:hr	:GIFaQ
w:hrs	B<XB[J
w:hs	8DX]a9
w:htm	ILCGIa
w:hugo	IJ@Q@_
w:huidige	CFg?:E
w:hull	CKBJDc
w:hulp	BM_I;K
w:hundr	(EKK;p
w:hurry	aEDF=W
w:hut	THNGc=
w:huur	HHQ@3^
w:höhe	LW<V>U
w:i	LOa?7W
w:i'd	nG?VJ2
w:i'll	Z>#R"a
w:i'm	U>"E"p
w:i've	OCAW+_
w:iban	4N;C^Z
w:ice	<HIHDg
w:ich	jI5J;O
w:id	(:ZA]O
w:ideal	ACKLDg
w:iets	?a8KAW
w:if	THFMeB
w:ignore	2D/D1z
w:igual	ZYNf7,
w:ihn	XXW6IE
w:ihnen	B?CCNg
w:ihr	:Cf8NR
w:ihrem	Jb<AJI
w:ihren	O:VWNH
w:ihrer	GeWIR<
w:ii	_U.F5L
w:iii	pM@J=1
w:ik	a4F2a?
w:ill	>NHGX[
w:ilse	NJQJ;Z
w:im	K@[=SN
w:immer	_I^>9?
w:importe	X+1;S[
w:importo	Ki7B>C
w:impos	6H>K@l
w:inc	AHFKFj
w:incasso	FX4?MV
w:inception	XK7HE_
w:inclu	_EF]=G
w:include	<J<L?m
w:incluido	BYCD<Z
w:inclusive	SGY_39
w:income	=CPCeU
w:increase	AD?LIg
w:index	=>MKZS
w:info	<B^G[@
w:informamo	EB^<UO
w:information	5ZP@*W
w:infraction	LJAJ?g
w:ingang	TE<B:c
w:ingangsdatum	EBCJCj
w:ingresar	vDA>8/
w:ingresaremo	,>MFFv
w:ingrese	WGDJ@S
w:ingreso	M18B:e
w:inicia	B=[JBO
w:inicio	Q@9CS[
w:initial	WMaLL=
w:iniziale	DIKLLa
w:inizio	DF>G:o
w:inkl	A_UH>I
w:inleveren	6Cb3e,
w:innerhalb	Y<QUAK
w:inscription	4>NAdB
w:insieme	aZ?DCN
w:inspección	<HVHUQ
w:inspect	/CYC1a
w:inspection	*5^:LP
w:install	78:G@q
w:installation	8H7D3t
w:installment	J2YKE[
w:instalment	gT4G?D
w:instead	PL"IW_
w:instruct	kL?I@7
w:instruction	3HWj9=
w:insur	=Bb<9J
w:insurance	?9i9<P
w:insurer	3dP:3[
w:interac	67GNMm
w:interdit	LNIOHa
w:interest	^BVB.L
w:international	JLXK3Z
w:internet	A8O8[W
w:intero	aIDaJ;
w:interruption	GGaCGK
w:interview	=G.DU_
w:into	A5KTGf
w:introductory	1DiJBD
w:inv	8FEJFr
w:invece	OANa1X
w:inventaire	IGBK?g
w:inventario	/A/BZc
w:inviare	>WGAj6
w:inviato	DDRI8a
w:invierno	AN9I<k
w:invit	=LJLBd
w:invitation	4F5>Gu
w:invitiamo	iLHFF9
w:invoic	QL<EWM
w:invoice	^A5H?[
w:inès	HKHNLb
w:io	S>;:LZ
w:ip	BHINLc
w:ipc	FF@EHe
w:iscritto	X:aLQ6
w:iscrizioni	;I8BU[
w:isn't	U=aK.J
w:iss	>ITL@T
w:issu	2EOE4u
w:issue	MFDC>c
w:ist	G3^<aN
w:it	bG_FM:
w:it'll	.hLAQR
w:it's	IMaBUC
w:item	2<HFeS
w:itemiz	GOJN@a
w:iterra	FNEMLd
w:its	KGa=)S
w:itself	X[9J1U
w:iv	b?CJ?D
w:iva	/pI64E
w:j	+ASG;q
w:j'ai	:>MH^N
w:ja	KdV8(N
w:jaar	)E^X<R
w:jaarlijkse	<6XB=a
w:jaarnota	FH=KCg
w:jab	;EFEYZ
w:jahr	RKP_2G
w:jahre	/=dQ.P
w:jahren	GJBKCe
w:jahresabo	D^fCF5
w:jahresbeitrag	Qb<SB;
w:jahreshauptversammlung	?B6BbO
w:jan	OAFI>a
w:januar	JaZB=K
w:januari	R^>BAE
w:january	GS=HH^
w:janvier	[^6E=J
w:je	VTPL:O
w:jean	LJ@IO^
w:jetzt	=WZ64U
w:jeudi	S?7DZP
w:jeweil	KZLY3I
w:jij	HD3UT^
w:jo	7BOJ3g
w:joan	OI@KYN
w:job	-ERA:q
w:john	9MAMJm
w:join	BTE>(j
w:joint	d=N7Q?
w:joseph	@MCKWX
w:jour	M;KNWN
w:journey	;IaHGT
w:jouw	YN>W@M
w:jr	@GBKDi
w:judg	BLDNDf
w:judge	VK<H@R
w:judgment	;KGKWd
w:juev	=A=D^S
w:jullie	9>d1SQ
w:jun	iA7F;?
w:junior	^C8H<P
w:junta	D4GAaV
w:jury	=GTHaH
w:jusqu'au	D>RWDQ
w:just	@QdSU@
w:justice	?FDE@f
w:juzgado	hC=CT7
w:jährlich	CSa=HF
w:k	</Z@,h
w:kaart	EAbVY.
w:kalender	=I>J<k
w:kamer	=IbH:I
w:kamp	XM@I>V
w:kan	H8>b_<
w:kann	4AQ.]W
w:kantoor	O?JGPV
w:kanzlei	9H7a<a
w:karim	[N=NFW
w:karte	:ONNCa
w:kassa	[FODQ?
w:kasse	9C?IDk
w:kassel	AGAI;l
w:kassenzeichen	NAHJ?Y
w:kater	Q;?I@X
w:katja	DIGNl4
w:kaufdatum	AI:MDn
w:kaution	OT<DBV
w:keep	iSY,H;
w:keer	aa4;CF
w:kehrung	?DAM:i
w:kein	[:1a3U
w:keine	.=IQIb
w:kennzeichen	HM?NFe
w:kenteken	@BQKG[
w:kept	QE9@]U
w:kes	lC@NB6
w:kestrel	KJ:JPa
w:kettle	PI2LaT
w:key	X3U9a;
w:keys	4>m6UG
w:kg	Q>5D9c
w:kick	[=?J?W
w:kids	B=@H2n
w:kilo	CKBMDf
w:kinderen	8EBHGl
w:kinderopvang	JW?JFT
w:kindly	SOO7]E
w:kit	^D5@QR
w:kita	;SGJG[
w:kitchen	Q?S9WI
w:kl	ZF;I6X
w:klaar	6Z0UK[
w:klasse	/D7J^a
w:klassen	=H;?[V
w:klassenkonto	fNHLG;
w:klein	9?aJUJ
w:kleine	EKfBl+
w:klick	1HVZNK
w:km	<<;@Ne
w:knee	1FL^3^
w:knock	aBTF8K
w:know	:DQUd9
w:known	5EXJGU
w:kom	ZB=?RJ
w:komen	B:U+V^
w:kommt	<?>NaR
w:komt	U1C5hB
w:konto	^Y7C6J
w:kontoauszug	@FDLGk
w:kontonummer	DMINJb
w:kontostand	4B<J:v
w:kontrolle	9B6CdH
w:kopie	>K?HW[
w:kort	TM5:XT
w:kosteloo	BD7MdA
w:kosten	QCZG:R
w:kostenlo	XH;YPI
w:kostet	[G5?Gb
w:kowalchuk	=GaKGE
w:kr	p/.9(:
w:kraftfahrtversicherung	CJILGf
w:krankenkasse	6fCL[:
w:kreeg	7K8CAn
w:krijg	NIJ?:a
w:krijgt	1S-7"|
w:krokusvakantie	OODNEe
w:ksh	hA7J1G
w:kuchenspenden	DLHLbB
w:kun	QEJCh0
w:kundennummer	=IFLCo
w:kunnen	-DaSZ<
w:kunt	E?RLEZ
w:kurz	AFaJ<N
w:kw	:@LLMj
w:kwartaal	>DQb5S
w:kwh	?6aF9Z
w:kx	?HEMEf
w:können	J<UWOC
w:kündbar	39Ln.%
w:kündigen	P?[d+3
w:kündigung	2BKs@8
w:kündigungsfrist	EG;gEA
w:kündigungstermin	AFR_?:
w:kč	a65>/I
w:l'abbonamento	I_QU5D
w:l'accueil	QIS[7L
w:l'addebito	<VNG;X
w:l'agence	CC9U_G
w:l'amende	QK@66a
w:l'anno	,W8cVJ
w:l'année	b=RG0J
w:l'article	<JPcG=
w:l'assemblea	EIDIaE
w:l'avis	>H?^M[
w:l'eau	EJ@D3o
w:l'envoi	;IAZFY
w:l'importo	RSB=;X
w:l'indice	DD;KDk
w:l'iscrizione	SI^MU;
w:l'ordre	OG_8a4
w:l'ufficio	UB[U6Q
w:l'ultima	4[aB;A
w:l'échéance	VWf<D3
w:l'état	GG6EVa
w:l'étude	e[:F2?
w:laat	-8VXV@
w:laatst	4@6]3d
w:laatste	FFa_8I
w:lab	MMBNFa
w:label	C@ILfA
w:labour	2D^C3T
w:ladi	aKeNC:
w:lads	[JWK;G
w:lady	UKTE>N
w:lake	?LBL@f
w:lamb	aG9K;S
w:lamp	7J:LWa
w:lampada	=C^X:P
w:land	<==@cR
w:landlord	a=D=.S
w:lane	NENG1^
w:lang	@>3a9h
w:lange	7LoJ=:
w:lantern	9I:A8m
w:laps	1<a=4U
w:lapse	0A]F?O
w:larkmobile	EA?I@r
w:las	9:HQaQ
w:lastschrift	)j9@?M
w:late	dI8@-U
w:later	b?PQX3
w:latest	h?EMAD
w:laufend	:DaHDI
w:laufende	>Ee61G
w:laufzeit	;?[I5T
w:launch	=C6Ic[
w:lausanne	IJELGc
w:laut	:ERY7a
w:lave	<IFB:f
w:lavori	3BUA*h
w:lavoro	7ARB0g
w:lawyer	SK8CWW
w:lbs	HLELCa
w:le	DLMFMa
w:leaflet	JM;LHg
w:league	3IZI?_
w:leak	KHO@?[
w:learn	CL4I^O
w:lease	;FbSDF
w:leaseholder	_HEL^=
w:least	JEU>GV
w:leav	SL:TFY
w:leave	O]>fT4
w:lector	CK=LFi
w:lectura	47<BFm
w:lecture	BKCHcD
w:leden	FJ6T:d
w:ledger	aI?LEK
w:leed	=I2GQ^
w:leest	Fa[C@E
w:left	>Fn>CF
w:legal	ZJ]K?A
w:lei	,JWLYM
w:leistung	4BWI?b
w:leistungsdatum	RDCJ@[
w:lena	@?YG9c
w:lens	=GhE7K
w:lent	=M;L>n
w:les	YV"4VX
w:lessen	:HEL;m
w:lesson	96AX_W
w:let	OA_He+
w:let's	hHBCR/
w:lets	OIlK@6
w:lett	8LII]P
w:letter	B@;QJh
w:lettre	2AMv<0
w:lettura	4B5=aS
w:letzte	Mc'PQL
w:letzter	JBMa#M
w:leur	WC5@0h
w:level	9DYLSO
w:lever	;G8GPa
w:levi	WKZLG@
w:levy	u=-F;9
w:ley	AC3BQi
w:li	P>;:QZ
w:liability	?IcFUA
w:liable	MM8KDa
w:libre	C?^H:Y
w:libro	:B8E[a
w:licence	H=nC0C
w:licens	8:L9Fc
w:license	=MaMMY
w:lid	?HQ[=O
w:lidmaatschap	E@EW<_
w:lieber	DJLa=O
w:liefertermin	7?6GgA
w:lieferung	Y>OEHR
w:liefst	ZJ>;e3
w:lien	]AKF;L
w:lieu	DQ9<Qa
w:life	L@OAbD
w:lift	QSBA4]
w:light	MU1G:f
w:ligne	_O1WML
w:ligplaat	PKmLH0
w:ligt	4<0[[R
w:like	a<NJ^:
w:limit	W?MC4R
w:limite	T8XY<F
w:limpieza	QD=?VT
w:lindqvist	IHiLB;
w:line	A;d5%V
w:linea	8B[G5T
w:linie	?ICJ<l
w:link	;<E6da
w:liquidación	FK@NFh
w:lisbon	A?BDi9
w:list	<=UQKV
w:lista	W;bQ1@
w:liste	>K_SN;
w:listen	>K:]a@
w:listino	:A>IBi
w:litr	JD@I0h
w:live	R>JB']
w:livraison	AKBJ6o
w:livré	BH?K=m
w:llamar	DJ9LDb
w:llc	?JUKHS
w:llega	<CZD7^
w:llegada	HIFNaC
w:lo	=HfQEI
w:load	GP>BL_
w:loan	i<HANB
w:locataire	RE;F9g
w:location	b7eT@4
w:locazione	?E_JAJ
w:lock	;GkK^3
w:locker	>E^7NQ
w:loculo	?HdC;H
w:lodg	?3EBcZ
w:log	HM>LZU
w:logement	:IAaAb
w:loi	EF@W@f
w:london	9@9Jp0
w:long	MSWSX<
w:longer	G?w,C;
w:look	ACL9V[
w:loonstrook	KOGMMa
w:loopt	EFiC)F
w:looptijd	5=h>/F
w:lopende	=CaE?G
w:lorry	JEPL9]
w:los	UP;BNY
w:lose	IJ^H:I
w:loss	XHIJ?R
w:lost	A9v7"=
w:lot	_=)F?^
w:love	]G;CRO
w:lovely	<K<Lm@
w:low	6IIJTa
w:lower	HAUB6Y
w:loyer	SZ%?=]
w:lsv	8iCKH8
w:ltd	BI4L@r
w:luca	NFCE?c
w:ludlow	JL:LFg
w:lugano	:I5HM_
w:lui	^?a=Q6
w:lump	L6;K>d
w:luna	GGbJGA
w:lunch	1?>HGu
w:lundi	>F9[0k
w:lune	;BEA_N
w:lunedì	MB8?^I
w:luz	=FZJAZ
w:lyon	FIDMFg
w:là	jA@Za.
w:längsten	[CW=6S
w:läuft	3HoK/>
w:lì	=@F?YZ
w:límite	];RX<A
w:línea	b9FL-S
w:m	=<YJYN
w:ma	G9EOSU
w:maak	y:5>G*
w:maakt	iA:F8H
w:maand	(Rs1.G
w:maandag	=B5YM[
w:maanden	*@r4<G
w:maar	GUO=HZ
w:maart	:BSD7b
w:machine	5DM=He
w:macht	b@:VX8
w:machtig	;;;8lD
w:madame	SA0YaQ
w:made	E?;<Pm
w:madrid	UA0C7k
w:maestra	RI9Bh3
w:mag	J=PA)e
w:mahnung	?DAKAi
w:mailbox	[?bD>?
w:mailtje	AJRYS>
w:main	9APa.U
w:maintain	bCGOL@
w:maintenance	O?ODBW
w:mairie	]E;D7b
w:maison	9E:D6v
w:majoration	BCLLJa
w:make	oKE2O<
w:maken	E;>;Md
w:making	OHFOLa
w:mal	-cGX9L
w:male	BC;GDf
w:malgré	8GELDn
w:man	VBO<JR
w:manage	]H>VZ=
w:management	U<2@JW
w:manager	5:@<Cj
w:manca	@GCXXN
w:mancanza	5GdA:I
w:mandamo	5C;Z8i
w:mandat	/nK7F?
w:mandate	Pa>GNM
w:mano	8IaBc8
w:manque	XE>Hb=
w:mantenimiento	KHBJCd
w:manufacture	aOPOP?
w:manufacturer's	EM<MJg
w:manutenzione	BG<H&z
w:many	>LDCdK
w:mar	R@7F9]
w:march	RDXJ]?
w:marché	DK;J?k
w:mardi	Q5.?eE
w:margaret	I=cEOG
w:marina	8FSM@Z
w:mark	IEIX5[
w:market	PDUH<T
w:marri	8>2D5p
w:marriage	EMHOLc
w:mars	PAU@TN
w:mart	Q9;8YQ
w:martedì	W>S@YA
w:martin	?I[MDY
w:marzo	[Of=:?
w:mastercard	aJ6CHC
w:mat	9CdC3Q
w:mate	a?V<CC
w:material	XF:C>X
w:maternity	<GPMKc
w:math	8CGG]N
w:matrícula	i@S37J
w:matter	jK8H<A
w:mattina	>A7EfB
w:mattres	7LMI7e
w:matur	K=eA3G
w:maturity	?:r<J1
w:maureen	XLXFP?
w:max	7==EXl
w:may	SB<LN^
w:mayor	5DQB_K
w:me	o:IO6E
w:meal	]MQ>YA
w:mean	iJd<O'
w:meant	RNZ?>T
w:medical	.CC@j_
w:medien	:==K^Z
w:mediodía	BFM]f1
w:mee	T3OHVH
w:meer	<1EaC[
w:meet	O@2EVX
w:mehr	B>QX+c
w:mei	>aaLJ=
w:meine	aHSE@>
w:melden	3D9+kT
w:member	ZP>NET
w:membership	E?b_.H
w:membresía	@WPG?P
w:men	BIBL>i
w:mend	8H_E:Q
w:meno	DPB^5X
w:mensa	Ma:DKJ
w:mensual	6][B@E
w:mensualité	IW=C=T
w:menu	0:2aJo
w:merci	l==FZ3
w:mercoledì	J?6QYP
w:mercredi	:CKHdL
w:meridian	^BaJI;
w:mese	"T[MGP
w:mesi	+FbLBO
w:message	5J9e7X
w:messe	>J:I2x
w:messr	9NXMKV
w:meter	F@>ESe
w:meterstand	6A;CbH
w:mettre	[I9g4>
w:mevrouw	AEZa8B
w:mi	bD+TNI
w:mich	XJCE7S
w:mid	IO8NHl
w:midi	[<+^LD
w:midnight	U@[C4M
w:mietbeginn	T?4BAf
w:miete	[XK:/B
w:mietvertrag	>GgV>2
w:mietzeit	;KWI>Q
w:mijn	B=M]?]
w:mile	4>MI<c
w:milk	E;?CFi
w:mill	QCLF;[
w:min	J8SG<a
w:mindestlaufzeit	8Ka;;K
w:mine	:LDJcH
w:mini	CDDMKe
w:minimum	IAi@>G
w:minorée	aMGJIE
w:minuit	FUjX:*
w:minut	0E=FCr
w:minute	<LBGSZ
w:mir	p;1TB4
w:mis	=HNEVW
w:mise	7C;FYg
w:misma	6^T@SJ
w:mismo	MCeM89
w:miss	p:,BNC
w:misschien	;KEHDh
w:mit	BTQ?[L
w:mitad	Z]<F;H
w:mitgli	@GeI<E
w:mitgliedschaft	MEPM>V
w:mittag	CLDe;B
w:mittwoch	Y@4R^A
w:miércol	<B6Si?
w:mlk	:MEM>l
w:mm	<I;H?n
w:mme	IhOO??
w:mo	B:6YJ]
w:mobile	P7N>3]
w:mobilfunkvertrag	JNfPH<
w:mode	6_BIE]
w:modulo	7H:N_I
w:moet	V1=QVJ
w:mogen	RH4GXW
w:moi	bE5V5T
w:moin	<Fc9:T
w:mois	'aqD?=
w:moitié	^EB?;S
w:mon	S9GS_B
w:monat	aLDT;N
w:monate	,Pga6?
w:monaten	8FV8Da
w:monatlich	=L]?FO
w:monday	TD,BKc
w:money	w8CD0C
w:moneylink	?JNNOa
w:monitor	_H^G<?
w:montag	AH<ZPS
w:montanari	<GIMGi
w:montant	_g5958
w:monteur	;B;CgB
w:month	XVTYA>
w:month's	_9@83a
w:monthly	bEO;0K
w:montréal	FL>N?m
w:moor	JHIG>a
w:more	EHPC?a
w:morn	W;5AQT
w:morning	[L@N@O
w:mortgage	T6a=,M
w:most	7GLEUa
w:mot	/>lYB@
w:motivo	LGCa:a
w:motor	-BVA7X
w:moulin	JLALDf
w:move	-;WHRZ
w:moved	>6=?Sj
w:movimiento	;CILKi
w:mr	]:4<D^
w:mri	FJBN:n
w:mrs	H;>?Hj
w:ms	8<A?Cq
w:much	1FWCaT
w:mulhearne	@D<LEn
w:multa	CAV@VU
w:mum	YJ<>;Y
w:museum	3FJDIe
w:music	KMO]T=
w:muss	U;R^R8
w:mustermann	;>DIKk
w:mutuelle	Y9PIGQ
w:muy	c3TY5:
w:my	c=:R6V
w:más	aI9TL@
w:máximo	Z;XaB4
w:même	_P[Ca3
w:möchte	;IVTKO
w:möchten	CDMbL2
w:möglich	7>IR]P
w:müssen	8YNUDU
w:n	T]NB>J
w:n'a	;J^GGR
w:n'avez	Ej5X<@
w:n'est	b:];CC
w:na	@4[aRF
w:naam	cJWEY5
w:naar	a,<=SX
w:nach	LEM3E]
w:nacht	@?5CaW
w:nachzahlung	c9FLKJ
w:nacimiento	KLIMKa
w:nada	EfU[*6
w:nadie	eEDK?G
w:name	?>b7g@
w:named	aGVH/O
w:namely	dMLNG?
w:namen	lE:>;:
w:namur	DF;MDl
w:napoli	9A=J<l
w:nascita	IDCMEh
w:nata	EE@I;m
w:national	VL<LEa
w:nationality	KNDNLa
w:nato	FGFLAg
w:natural	AKgH:A
w:nature	BJFLGf
w:nd	RW4CVK
w:near	>K16aa
w:nearly	?I^MJN
w:nee	[7ELIY
w:needful	FNeND8
w:needn't	5J9G>n
w:neem	6C;GeH
w:neemt	=IJBNa
w:neft	<KHMFj
w:nehmen	@AA@aU
w:neige	;FgE>C
w:neighbour	:I;E7r
w:nel	]>ODQG
w:nella	<C:B_U
w:net	]L/@7L
w:nets	UH4J9X
w:netto	^L8>9L
w:neu	@QO>:^
w:neue	FNY>9[
w:neuen	=c_N=9
w:neuer	K^DJ;W
w:never	Z@;G:X
w:new	:VSE9a
w:news	XJPE9N
w:ni	6@ZV2U
w:nibbl	AG@LZQ
w:nicht	;ER]EU
w:niemand	@JDNBg
w:niente	LCKb9O
w:niet	V=Aa:V
w:nieuw	5N@A2n
w:nieuwe	@hB^R:
w:nieuwjaarsborrel	CB9VZL
w:night	;<C>dT
w:niks	O7U61f
w:nil	(FTG;v
w:nine	:R@DNc
w:nitrom	KOGOFa
w:niño	8JOFZU
w:no	B?D^H_
w:noch	]:W0KP
w:noche	9L>W<f
w:noi	7^BZ<Y
w:noleggio	CVfFG:
w:nom	V?<BWS
w:nombre	mCFC96
w:nome	YG9@VQ
w:nominat	9DGMDk
w:nomination	0I59iE
w:non	L8Vp0E
w:none	<>_@5M
w:nonostante	?HEKEh
w:noon	?@KJaO
w:normal	B]^??N
w:normally	:L7H;l
w:northbound	;H@MCn
w:nos	%IaK7_
w:nosotro	&BVSKa
w:nostra	<?>BXW
w:nostri	HKUJ@X
w:not	P;UU>T
w:nota	AS:B6f
w:notadatum	DKANHj
w:notdienst	<GMHBa
w:note	HHDS8c
w:noth	-QL>Bp
w:notic	=G_K>U
w:notice	<AEpMO
w:notificato	LD>FRa
w:notre	Q7W=<a
w:notwithstand	GOFONa
w:nous	XHKZ[8
w:nouveau	LXLC0Z
w:nouvell	9::b6Y
w:nouvelle	>CM9R[
w:nov	>I@NLn
w:november	7?<KFs
w:novembre	D;:BYg
w:noviembre	=CBJJh
w:now	]=IA3W
w:nr	0=]G8_
w:nu	P>RC;X
w:nuestra	S@29R[
w:nuestro	8BiYB:
w:nueve	LNUW>V
w:nuevo	-9^0^K
w:nulla	7XSIWT
w:number	S8M;[M
w:numero	R7Z6KN
w:nummer	<GP9O]
w:numéro	0RgX4=
w:nun	BJ@>;l
w:nuova	59g7.X
w:nuovo	KF7U1k
w:nur	>=M]:_
w:nurse	:KEA;m
w:nursery	^CbI@9
w:nutzungsrecht	FHcGHB
w:ny	dBMNL@
w:nº	FLHNLa
w:nächsten	UaK]@2
w:nächster	8X@YTJ
w:nämlich	_IeDB/
w:née	IHDLGg
w:o	iFCmA2
w:o'clock	WE=G9V
w:obermoser	Ka7B6M
w:object	EN;?fD
w:objection	'G07~2
w:objet	UC<<<a
w:oblig	WMIH:U
w:obra	1CI?Bk
w:observ	EOIOHc
w:oct	AJHNJh
w:oder	gA*aM7
w:oduya	EN>Ja]
w:off	HPU^9M
w:offen	h8;D5N
w:offence	=C0E;q
w:offer	:CB8Uk
w:offert	D>?8Id
w:offerta	<^THBL
w:offerte	8>2EXf
w:offic	CNFNJa
w:office	U><PaN
w:officer	/HHCcd
w:offre	C@<D:j
w:oficina	DC0MVb
w:og	IHELHa
w:oggetto	37NHWX
w:ogni	49<GFm
w:ohne	a=T;GL
w:oil	QC8JQZ
w:ok	@@CIBh
w:old	7<M<Ag
w:oltre	dAGS?D
w:om	;/;ao:
w:once	[NaR?<
w:ondank	<KJNMg
w:one	aDSKKE
w:one's	0?U?M]
w:ones	AX7?Sb
w:online	aC1MZO
w:onlinebank	=KUNW?
w:only	>GZF_I
w:ons	H5HRLZ
w:ont	AHLE9h
w:ontslag	HM?]?P
w:ontvangen	LED<Ha
w:ontvangt	>PBC:e
w:ontvingen	45CJ?t
w:onze	_6:(E]
w:ook	0+aD?g
w:open	^>CCOR
w:operation	ZA8GJX
w:opgehaald	99:C7r
w:opgemaakt	7<9H:t
w:ophalen	IK@:ZU
w:opname	ILDNCc
w:opposer	DI8c>T
w:opt	4<2Ye<
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QGC^
w:opzegg	=DKe5J
w:opzeggen	9BPq%)
w:opzegt	AJY^F@
w:opzegtermijn	JLbBE@
w:or	bAGaL<
w:ora	CEUL=a
w:orario	BH<I5q
w:orchard	MH<J;e
w:order	PYC6EX
w:ordinaria	TU1Dj;
w:ordinarie	j>GLL9
w:ordinary	3CLL?e
w:ordine	AFDJEh
w:ore	%3ISy7
w:original	,AAFLp
w:originally	2>HLFn
w:ort	<<:??p
w:other	h:ZIB<
w:otherwise	Z[V]C,
w:otra	U^MBW>
w:otro	LLZaO9
w:ottobre	<<BLFk
w:ou	kHZ^G"
w:oud	II>IQ_
w:oude	>FT<8e
w:ouder	:G=Eh?
w:our	P><A@t
w:ours	OHLC8Z
w:outage	GK;M<g
w:outside	XBG>LU
w:outstand	UA.GaM
w:ouvert	DGPF<^
w:ouverte	bC=LFG
w:ouverture	EA;J9l
w:over	MNW<ER
w:overdraft	5>bHCW
w:overdue	P9:H6b
w:overeenkomst	?@hF>A
w:overgemaakt	X8=GAW
w:overleaf	VL<GPU
w:overmaken	t@DE33
w:overpaid	TM=NFT
w:overpayment	A]?M;Z
w:overtime	1D9Bae
w:overzicht	H5FLKl
w:owe	b@5D1T
w:owed	Z:6D3U
w:owing	Z<9GaF
w:own	CEDBLc
w:owner	^7N@QJ
w:p	:S6<a[
w:pa	DKBLJd
w:pack	FBC@Sa
w:package	R@lN:7
w:paga	Pf;)YA
w:pagabile	e?2N6F
w:pagada	+9UEAn
w:pagado	I3Q@;a
w:pagamenti	OYcG5C
w:pagamento	QY192R
w:pagar	cTP-/@
w:pagare	t>>S13
w:pagará	YH:a=D
w:pagata	8:GA?s
w:pagato	G6M:1f
w:page	J:LDWV
w:paghi	ZF9P5U
w:pago	QU6?:Y
w:pagopa	k>@?9?
w:pague	n>5=??
w:paid	TAIF?d
w:paiement	PY8>=V
w:paint	EE2<a]
w:painter	7I5LSd
w:pair	7H9I?q
w:paket	?H[J<W
w:palestra	>U8@4m
w:pan	ZL>J?a
w:pancak	JLCL9l
w:panel	KQKb(N
w:panne	EK>HAg
w:panto	FE?K5h
w:paolo	OIFI?X
w:papel	aKFDY?
w:paper	E=[4TL
w:papier	2SRC7b
w:par	BaJa=N
w:para	Y)AeV@
w:parade	=H8J=m
w:paragraph	?JUQ]L
w:paramaribo	ZE:KXJ
w:parcel	CC-DIj
w:parcela	OFGV;V
w:parent	X?8DaG
w:pari	LYLJ9O
w:park	E@BDhQ
w:parkeervergunn	J[kHG3
w:parkeren	>JYP;X
w:part	W>KM=T
w:parte	Gg[>&A
w:partenza	5=8Hm?
w:parti	GBNJ3c
w:participation	uBGI<,
w:partie	WA4A6h
w:partir	AFNR6a
w:partire	BHY@GW
w:partito	:JaHAW
w:partner	JK;JAc
w:party	MEO=JW
w:parvenir	a@@NUB
w:parvenu	,GELEs
w:parvenue	9FE[F]
w:parviendra	<IEI;j
w:pasa	P[09KT
w:pasado	Z?KAZH
w:pasaremo	'mLP;A
w:paso	DEWT7]
w:pass	5JvM%B
w:passa	VU/?_E
w:passage	AGCLAm
w:passano	HIUF6d
w:passe	O[O?UA
w:passer	oF6?5F
w:passera	3=/CjJ
w:passerà	A8KIbD
w:passez	cM<>^*
w:passport	H=@=cY
w:passé	AIW8EZ
w:past	^<kB05
w:patente	EB_G7F
w:path	BI=McL
w:patient	I?E@Ma
w:patio	;E:GUg
w:patiënt	IMGOJd
w:paul	<K?KEk
w:pay	pI5E?M
w:payable	aI;CAR
w:payer	^[FB&I
w:payez	gS69CB
w:paying	[>I6PN
w:payment	aV8A<S
w:paynow	RHFK=U
w:paypal	?V_LHO
w:paypoint	qGDLI2
w:payroll	5<>Bcc
w:pays	9[0B6g
w:payé	;JKG=j
w:payée	TB7LHW
w:paz	VD8a7Q
w:peal	ANJM>h
w:pec	=ENb<P
w:pedido	FKCM;h
w:pedimo	fHD<]6
w:pedir	<E]K4V
w:pee	@JCKe;
w:penalty	aE6AWF
w:pencill	:I<JBj
w:pendant	?JXAZJ
w:pendient	C^aIF6
w:pendiente	aTGLJ@
w:penny	_LY]E6
w:pensez	Z@bCc*
w:pension	<Z8<_X
w:pensión	9CFMLk
w:people	.CTTWR
w:perché	PVFV*X
w:perdu	8C_Gb:
w:periode	TBRM;O
w:periodo	Q6_E@T
w:permanecerá	CMBJBe
w:permanencia	6@mE@>
w:permanent	KL?K<i
w:permiso	8EgIZ;
w:permission	0FhAU<
w:permit	IDcAHD
w:permitimo	MMENJa
w:permitt	9FHH2p
w:pero	IDXa8G
w:perro	=LIL9e
w:person	K@6A^X
w:persona	<DNUOT
w:personal	5c<G<U
w:pervenire	ZMC[?>
w:período	_?=BCR
w:peso	:>BJHk
w:pet	a8S;CO
w:petit	7AV<SW
w:petra	kIDH?6
w:petrol	OI]L<L
w:peut	?FI^PE
w:peux	kH=C;@
w:phil	5LML]U
w:phone	Y4VUO@
w:photo	==WAaD
w:photograph	2L7Dr>
w:piano	GZK=LR
w:pick	)aOQXS
w:pide	:MZ@RR
w:pidió	;fBIGB
w:pie	dJ@FX>
w:pieza	1I]ABV
w:pilat	KHHK@d
w:pileta	TE?C>a
w:pin	B<DGUa
w:pipe	8F:IYY
w:piscina	BH9D6q
w:pitch	HCaF<N
w:pizza	=@5@Ra
w:pièc	.B_=d:
w:pièce	<L6<jE
w:più	J2Ti<I
w:plaat	<Za=2K
w:plac	8>E9V^
w:place	VIa=PD
w:placement	8HVId@
w:plan	SJaaI8
w:plann	:ZJ7YR
w:plant	2F;R4o
w:plate	>@TD8_
w:platz	4YeOCA
w:play	7DaBOL
w:plaza	A4[:&e
w:plazo	Y;WPJE
w:pleas	HMFNIf
w:pledg	SIAL=Z
w:pledge	i?5I;?
w:plein	F@[?=O
w:plek	YMjH?-
w:plot	L>OZ?R
w:pls	z<8:S"
w:plumber	IKDI<a
w:plus	WAZZD?
w:pm	;>@RdP
w:po	Y?YE8I
w:poder	8I6XdD
w:podremo	<GN:cG
w:podrá	C@Z6]E
w:point	"<?=Hs
w:poli	R6]65N
w:police	1BYCUT
w:policy	7CdREL
w:polizza	W5QHCT
w:poll	9H:J5q
w:pool	-EX?IZ
w:pop	a[EBR=
w:por	D>Va8Y
w:porcelain	DJJNGg
w:porque	>CHM^Q
w:port	?FCI4l
w:porta	PGPCa@
w:portal	/>;OnJ
w:porti	<K?Ch>
w:portion	_I;I;U
w:porto	b=6>8M
w:portugal	RM>MD[
w:porté	<bBa@8
w:pos	I=AI<d
w:pose	X;>IZL
w:possession	6HjC<A
w:possibile	@J5VXZ
w:possible	UV:[:M
w:post	<<;JXg
w:postal	7X]AWE
w:postale	;D?DbO
w:poste	5>T]6M
w:poster	:D_B^E
w:postma	?G@MHg
w:postmark	iB5D3F
w:posto	Z7i<HC
w:posé	=ATKHa
w:pot	aC8H4X
w:potato	VIGK;X
w:pottery	EJKI=a
w:pound	XI:?.Z
w:pour	TFHaNA
w:pourriez	VKFJd4
w:pouvez	DCAZ[?
w:power	?XgG.C
w:practice	ZBOJ4N
w:praktijk	HF^L[=
w:pranzo	DG@F>h
w:praxi	@N=H?k
w:pre	,aUE^F
w:precio	%-NI%r
w:preferisce	FXRV?@
w:prefiere	DJZZ^2
w:preghiamo	hHBU6B
w:prei	/F:4"{
w:preisgarantie	8Ca:1R
w:preleveremo	FgBHD=
w:premie	XV=:<V
w:premier	VWJ;7N
w:premio	?T5=:j
w:premis	/Dp<6@
w:premium	bKN;BG
w:première	4gJ?3S
w:prend	9OiB6A
w:prepaid	T:XIUI
w:prepar	;D5E>{
w:prepayment	]F7LE_
w:prescription	?Bc?;R
w:present	YMg@=:
w:presenta	?G@GEj
w:presentar	4FT5aN
w:presente	7<FPaQ
w:president	9I:J>r
w:presidente	XJ9I;^
w:presso	aD3SGR
w:pressure	8DAJ;m
w:prestado	CD>E_I
w:presupuesto	=I7K@m
w:prevent	aJ5]6H
w:preventivo	=H>IAm
w:previa	FIBK>e
w:previou	=C,IDy
w:prevista	;FCJMd
w:previsto	0a6BW_
w:prezzo	)WQ/Q^
w:pric	,B.>)~
w:price	AQJ=@c
w:prij	<RK@*n
w:primary	@LAM>l
w:primavera	HSaJ=@
w:prime	Db5GGQ
w:primer	3cO=4U
w:primera	aQ0<]<
w:primero	9[[D4Q
w:primo	6QV=WM
w:principal	ZH-A]K
w:print	N<RH%_
w:printemp	7GHXUS
w:prion	jHCDE8
w:prior	WJV>?M
w:pris	;GSD>c
w:prise	?>YG<X
w:private	9J[F9K
w:prix	H<CKKa
w:prize	NB5F1l
w:pro	h4LR4C
w:proceeding	^NaJC?
w:process	1@;K?q
w:prochain	E_W<QB
w:prochaine	bO0FAY
w:procè	F@XM@T
w:produc	EEDNId
w:product	.BhX4B
w:prof	>FCJaC
w:professional	]LaMG;
w:profilo	?L9i2C
w:program	XKVE?N
w:programada	E[9H1f
w:programmata	JLDM@d
w:promis	IEMA1_
w:promise	6HcD:P
w:promo	?FHH9a
w:promoción	BH1JCp
w:promotion	EI9LIj
w:promptly	7KXLRV
w:pronto	<Z=I^W
w:proof	2IT?n7
w:property	Z<T@TF
w:prorroga	IJ_?LQ
w:prorrogable	?QcHM>
w:prorrogado	EN<_H[
w:prosegue	>TR[=M
w:prossima	EN1@YV
w:prossimo	Pa&7_<
w:prot	GHFOLd
w:protect	3Hs95:
w:protection	64vW62
w:prova	5Aa]9A
w:prove	<I>KaL
w:provision	fCI=5E
w:provvedere	aKA?<N
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	>EgT::
w:précédent	aG@KBR
w:prélevé	4tBRH+
w:prélevée	AlBG?<
w:prélèvement	[b%DB<
w:présence	?@CH_P
w:présent	YG@YVA
w:présente	:EaHB[
w:prévenez	9KVSX:
w:prévu	LY1FVJ
w:prévue	:<>ALi
w:prêt	<B[FRI
w:prórroga	a@J5?O
w:próxima	NaC=c;
w:próximo	Bd6NRL
w:ps	?DZC:Y
w:pt	GH@a>K
w:pub	=M[K>Z
w:public	[SPG7I
w:publicada	ELDL@f
w:publish	=B<C<k
w:publié	MMFNGa
w:pued	JBD[>U
w:puede	Z4;SZ?
w:puis	A;ZS<Q
w:pulizia	:?3CUd
w:pullman	^K<IFP
w:pump	K@GBRY
w:pune	DLAMDh
w:puoi	;H4n8?
w:pupil	MM<J<b
w:purch	9JLNNd
w:purchas	SCGI>a
w:purchase	NLIB.a
w:pursuant	ZG_NK>
w:put	XL0GTV
w:può	LA8JhC
w:páguese	r@59:3
w:póliza	S6Z9,X
w:q	GDKH1e
w:qf	XJ<L@R
w:qr	WF9HC_
w:qty	=GJOIf
w:qu'il	YIKSa;
w:qu'on	?HXS8V
w:quai	JMEL?e
w:quale	TI?EZK
w:qualify	aK7A>e
w:quando	f[7=Z.
w:quanto	TF;H=e
w:quarter	b8<A2Q
w:quarterly	??[CaI
w:quatre	XGM>:V
w:quay	6M@ICg
w:queda	9/S3/t
w:quedará	9@hE]:
w:quel	NHh6C>
w:quello	26e2ON
w:queré	?L_];4
w:quest'anno	7IRg68
w:questa	DKAV9[
w:question	/HP=Va
w:questionnaire	4J4>y,
w:questo	FVUA=Q
w:questrade	DIKMMa
w:qui	FBNf%P
w:quid	kL=F2A
w:quien	+=3NLl
w:quiere	2DgVF1
w:quimper	JIBD@j
w:quince	EKAMGe
w:quindi	ZKW0/O
w:quoi	NFEDcG
w:quot	LD@KBc
w:quota	j73U4H
w:quotation	5I3M@t
w:quote	_<1@3a
w:r	WaHA5L
w:ra	HJ=K@j
w:rabi	,3P7iE
w:raccomandata	4HA^VP
w:race	WE4J4X
w:raffle	2G6F[i
w:rahul	KONM?d
w:railcard	EEkI>7
w:rain	1B4G3w
w:rais	-C<FSr
w:ran	=J0JCq
w:rang	EOKNId
w:rappel	C;PEQa
w:rata	aa+G2D
w:rate	SNSA=R
w:raten	aHGMV@
w:rather	X8Yf9B
w:rating	WL>KXI
w:raus	5T;?X]
w:ravalement	aBFN>R
w:ravi	OLAH5a
w:rawcliffe	VL;LGa
w:ray	@IXJCY
w:raymond	[>[FHL
w:rc	<B_FYJ
w:rd	^Q2B8N
w:re	S78BJ[
w:reach	K4aLHR
w:read	);;?cl
w:reader	8U[JTF
w:ready	DL'BXa
w:real	Y>:FSN
w:reason	6IVCh@
w:rebate	KD5F9b
w:rec'd	F<>@?e
w:recargo	W9V;:N
w:receipt	H?;AT^
w:receiv	A>:OKl
w:receive	H@YNMO
w:recepción	[;GP^:
w:reception	ZHGV:Y
w:receso	9J:MGn
w:recevoir	3@a=Z[
w:recevon	eH;OB6
w:recevrez	.ACE:s
w:rechnung	OGLG:a
w:rechnungsabschlus	EECFDe
w:rechnungsdatum	D<@FBg
w:rechnungszeitraum	CJILGf
w:recht	BIS@B^
w:rechtzeitig	AMa?Z@
w:recibido	5>OLHk
w:recibimo	PD;IYS
w:recibirá	1CXG:e
w:recibo	Uk#N<@
w:reckon	SEKG:T
w:recommandée	HHaYD;
w:recommend	:FaF4I
w:reconduction	2:Tf0H
w:reconduit	1VGa5W
w:reconfirm	<N_ISI
w:record	@:PCEa
w:recordamo	RBSY7K
w:recover	Ua^HA:
w:recovery	aI?KCH
w:recuerdo	GIaE_<
w:red	)A[=O^
w:redeem	DER=1a
w:redevance	VAMH?Z
w:redirection	LNcNN?
w:reduc	fHWIBA
w:reducción	rD;A95
w:ref	B@MG@d
w:referencia	]MaLK9
w:referr	=L]EXB
w:refresher	7C]C4X
w:refund	&=28R~
w:refus	a5fK?7
w:refusé	C?IMJf
w:refusée	U3Y>:Z
w:reg	TI;E2g
w:regalo	<Kk?4M
w:regel	ZE[;X;
w:register	>2G;jT
w:registrar	SF8FGb
w:registration	j6a@):
w:registro	4BVMTO
w:registry	UG8D]G
w:rego	L=hC6F
w:regolamento	HJPE;c
w:regular	Yg9H0=
w:rehearsal	C@5DX[
w:rein	j@LJK5
w:reiseversicherung	EEV?CQ
w:rejeté	84BLIs
w:reken	VX?8(V
w:relative	II9FJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7F9f
w:relevé	543=Un
w:relief	BLdL?C
w:remain	mGXK35
w:remainder	kC;N=?
w:remboursement	[<AHAQ
w:remboursé	8?8>;u
w:remercion	aKECZ8
w:remettre	nD.;DF
w:remi	A@1Z;k
w:remind	TJmTC4
w:reminder	,CF?Fu
w:remise	/=;?Yg
w:remit	^G8F9M
w:remov	5ARCYU
w:remove	8JCAaW
w:ren	:BYGEP
w:rendez	IH:BKa
w:rendre	S82:w%
w:rendu	5W<G<c
w:renew	:P]l;=
w:renewal	@Jcg,>
w:renouvellement	2[9hCA
w:renovación	%TSb@B
w:renovar	=IO>bD
w:rent	hA7@HL
w:renta	?H@A:k
w:rental	1oZDK<
w:rente	7[VG?O
w:renueva	.aK^9M
w:renvoyer	?J>?eC
w:renvoyez	-GWKaG
w:reopen	+G7G6|
w:repa	K@=KEf
w:repaid	WJ?JAW
w:repair	-BJ=+j
w:repart	AEB]=Y
w:repay	dG=C9G
w:repayment	~/*=,3
w:repeat	CJaK>V
w:replac	.CSC0p
w:replace	XEOE7Y
w:replacement	aAER0L
w:reply	A@=FXZ
w:report	<?LBY]
w:reprend	6=YA7^
w:reprennent	GXEK=Z
w:reprise	EF=CZR
w:request	J80N[a
w:requir	S8g.N;
w:requirement	5N<MEp
w:reserve	>I7F5n
w:residence	@IaHBN
w:resident	1@VR5W
w:residential	GNBNJg
w:respect	?MZOMS
w:respinto	U5FLJe
w:respond	2I1D8q
w:rest	xRK;O)
w:resta	AQ3q#R
w:restano	Wa=ZB1
w:restaurant	>LYF9U
w:restbetrag	i]C=B0
w:reste	^WAY9M
w:restent	aG;G7S
w:resterà	BL<DaG
w:restez	>KZACV
w:restitution	HI<F9f
w:restmüll	?CFNHn
w:resto	x35D;=
w:restzahlung	S39K<[
w:result	N<J@9d
w:resume	VH>H=a
w:resumen	CCDLHd
w:retail	@IALDl
w:retest	EIMKd:
w:retir	AJ7J=o
w:retirement	=FENIh
w:retirer	?L:Ak7
w:retiro	>HCZ@_
w:retour	==JVK^
w:retrait	4l5G=O
w:return	8:?Jaa
w:rev	6D9JZY
w:revenue	]?8F9N
w:review	+3*;Wy
w:revis	:I>LIj
w:revisión	9?CAVY
w:reward	4CaKHQ
w:reye	UA<>UM
w:reçu	66OZBf
w:reçue	9@1]UZ
w:rhône	GIFKFh
w:riceve	;JAH^S
w:riceviamo	OLBB@^
w:ricevuta	HX=H=_
w:ricevuto	CE9EBn
w:richiamo	aB;FUA
w:richiesta	GKCL=h
w:riconsegna	BK;GaO
w:ricordiamo	:CVF[J
w:ridgefield	JJkMJ5
w:ridotto	aH=I<X
w:riego	DIGL@b
w:rien	/ddT(H
w:riesci	_K@Ga=
w:riesgo	^HCJ>Q
w:rifatto	OL5HWY
w:right	XPU3QC
w:rijbewij	NOkLG5
w:rilasciata	C?UH5^
w:rilasciato	CCHJ6p
w:rilevata	?H@K8s
w:rimborso	9F@Y;c
w:ring	f>)HDW
w:rinnova	;X^A3L
w:rinnovata	NLDa@U
w:rinnovo	6M#iTS
w:riparte	@YL[?K
w:riscontro	?JaFYB
w:rise	Y;9C>b
w:risposta	8N6Va9
w:risulta	JQLD>^
w:risultano	CIFMFc
w:ritirato	=E<J]Y
w:ritiro	<HFHZQ
w:river	<LTLVO
w:rivièr	GJ?KDd
w:rk	s6?H=.
w:road	G;V@FW
w:roam	;C=KHm
w:rogamo	~C3GE"
w:rois	>FEL;n
w:roll	1a8VSa
w:roma	:BUD5h
w:roman	:GCK;m
w:rond	Oc>8HI
w:roof	BALBDc
w:room	<<Q:m@
w:rosario	<DCMGl
w:rosenmontag	>F7H]O
w:rota	3IOGN_
w:round	R?2BT]
w:route	>E.[hR
w:rover	CMSM>a
w:row	Q7PD3[
w:roy	CMBFJe
w:royalty	YH@K@Q
w:rozeboom	:BUI=_
w:rs	eP"O:P
w:rt	:FGLFi
w:rue	ZF=G;W
w:rufen	;KULXK
w:rugby	?K@JaG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	L2LBbL
w:règle	XK>D<U
w:règlement	aKa64@
w:réception	9@8]?a
w:régler	o><8AA
w:réglez	l<@5;A
w:réglé	?XZCBP
w:réglée	)S?GCf
w:réouverture	DHCL9j
w:réparation	jDLIC>
w:réponse	4H.Mp8
w:réservée	AFaCSI
w:résiliation	>PTd4<
w:résilier	;JMX4U
w:résiliez	8IXd=8
w:résilié	b7H-:[
w:résultat	=GcC:J
w:réunion	:H>IR[
w:révision	;>9DgP
w:rôle	ILKNJa
w:rückgabe	6?2=nA
w:rücksendung	:I;A^W
w:rückzahlung	)A8FAx
w:s	MN_>KG
w:s'achève	FErC@-
w:s'arrête	>Eg[;6
w:s'il	iEAFL7
w:sa	>;M>YW
w:sabato	27S2i>
w:sabrina	>D9FaU
w:safe	Q?QJ7V
w:safety	@JgI@>
w:sagen	MF:cS9
w:said	V<7A4g
w:sailing	ENJMJa
w:saint	>F=K9p
w:saison	5A=U3g
w:sala	@GWFUL
w:salari	<_?MHP
w:salary	4U(GSl
w:salda	[a:KE?
w:saldare	qC?C97
w:saldata	EB=IEi
w:saldato	aDCGHG
w:saldo	Q:HE7d
w:sale	5J)B2~
w:salida	-?+BcL
w:salle	1?1@aY
w:salt	:H=JbR
w:salvo	;PPn2?
w:salón	UA=HTP
w:same	P^LI?O
w:samedi	GB:<dI
w:sampl	GMAMCd
w:sample	CI:KWa
w:samstag	R?00OZ
w:samt	=LAX]E
w:san	F@B<UV
w:sans	S7YD_?
w:santa	EK?K@k
w:santé	JI4K[f
w:sapere	4Jb9PP
w:sapin	?JBHRZ
w:saranno	6aA=<R
w:sarà	PSR1ON
w:sat	H:B:fE
w:saturday	XC3?^H
w:sauf	D@ad<7
w:sauna	JKAJ<f
w:save	/B.E7w
w:saved	0d=KBW
w:saver	4FhI@@
w:saving	@aED8Y
w:savoir	;M<i>E
w:saw	4FVJ?a
w:say	HaPeZ/
w:saying	5KGOHm
w:says	]3M9VG
w:scade	]MU:Y,
w:scadenza	_SUH18
w:scadeva	6B:KCn
w:scaduta	D=AJHk
w:scadute	9EDNLi
w:scaduto	;H9HVb
w:scaffold	1E9G5s
w:scala	8B/G[T
w:scale	=F7J=s
w:scan	-A.?aX
w:schautag	CKENIa
w:schedul	_e1@/8
w:schedule	S2/@aN
w:scheme	1@Sa0a
w:schicken	?FdB[9
w:schilder	EJ;Z5b
w:schließt	DEm;;5
w:schon	KU4=4l
w:school	=<WAgC
w:schreiben	^CHa7@
w:schriftelijk	FHbV:4
w:schriftlich	7CC^b,
w:schrijven	@~&K+/
w:schutz	BEgJH:
w:sconto	_BXI9C
w:scorso	=a0Xa5
w:scout	JFHI2f
w:scrap	UK<LFV
w:screen	2BVBaL
w:scritta	JL_S;3
w:scritto	5E4E=o
w:scrutineer	8M7Kn6
w:scuola	:GST<^
w:sdd	<eFI:B
w:se	HaWKAF
w:seal	5D[IFO
w:search	?I9K<l
w:season	D1SY@Y
w:seat	o63/[>
w:sec	AIKLBg
w:sech	7D[4=a
w:second	y6*B"H
w:seconda	YG3ANU
w:secondo	cI^GW0
w:secretary	OEHZW=
w:secretaría	YI:?6_
w:secrétariat	dLEF>A
w:section	>CRCTS
w:security	?BeDKF
w:sede	7G2B]W
w:sedute	CMDOMe
w:see	b;RC4P
w:seed	HAO@<g
w:seen	RF0>Ef
w:seguir	+Ef[3E
w:seguito	EKSV;U
w:segunda	eCAB[7
w:segundo	]B;I=S
w:seguro	N0=F4h
w:según	7;VD;[
w:sehr	KH;JUT
w:sei	:;J[0b
w:sein	f66bW3
w:seis	49a[3R
w:seit	>@0@9~
w:seizoen	K<WaP:
w:selbst	a_=.^F
w:self	aI<FA^
w:sell	?DVS3Z
w:seller	DH<G9e
w:selon	HYAK@T
w:semain	^EGB7R
w:semaine	@CXIEX
w:semana	4J:UQb
w:semester	KC6XXX
w:semesterferien	ENINEa
w:semestrale	WE=FXI
w:semestre	;Z_ROK
w:sempre	N_[H=;
w:sender	FH<GYX
w:sendung	=MHJ]W
w:senior	ZGYG4K
w:sent	<;)BFz
w:senza	a@XOK:
w:sepa	5[<C;O
w:separate	?LXMEW
w:separately	AKELAf
w:september	>IaFUH
w:septembre	;^_KI?
w:ser	TBg;U5
w:sera	=cR>7Z
w:serv	-BOaMT
w:servic	,?X@D^
w:service	A3^AIW
w:servicio	?7Y63^
w:servizio	ZC3J5a
w:será	.YX7CX
w:ses	VF9HZK
w:session	L:OBTO
w:set	Z]<60U
w:settembre	9U]CDW
w:settimane	6;aEON
w:settl	H;3?#s
w:settle	~=':"8
w:settlement	n:/A3=
w:setzen	y=;B?(
w:seul	?Rj@Q4
w:seven	aCCJ9U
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
w:she's	VB9FaL
w:shed	-AaG>c
w:sheet	GE6A_T
w:sheila	V=AKCR
w:shelf	4DEEgH
w:shift	MGRI7V
w:ship	P82G:]
w:shipp	XIBM@Y
w:sho	FLJLDa
w:shoe	9FBJaS
w:shop	V8c74L
w:shopp	PHVG9R
w:short	&GDEYa
w:shot	=F3JWX
w:should	R?F4K]
w:shout	.GFV^M
w:show	FF7=Vg
w:shown	@:-:Vp
w:showroom	IN:OKi
w:shut	U=PB:V
w:si	M>RaTA
w:sia	e=?^=7
w:siamo	3?;?+{
w:sich	7NSHZT
w:sick	:L^NNY
w:side	IF/C1m
w:sie	]G@QTC
w:siempre	HeOKP?
w:siete	9LABZ[
w:sig	8G;K@r
w:signature	19E;Ub
w:signé	8=W:PY
w:signée	4I@?n6
w:sigue	->F][J
w:siguiente	'[R>3X
w:silver	2FXF3W
w:sim	@<IA9m
w:simple	<JaT@E
w:simply	4fO[BI
w:since	-@QFJl
w:sind	Q9HKHZ
w:sing	>KBK>i
w:singapore	1?0I[S
w:sink	0DWKEV
w:sino	S?d?5=
w:sinon	=Z.YRQ
w:sistema	4V_G<Z
w:sister	GI;HBh
w:sit	nV2A.P
w:sits	UJ<JKW
w:situation	dL@FCF
w:sitzung	HEXF;a
w:six	?>J>hM
w:sixty	5D@NHo
w:size	TLCN@a
w:ski	[J@JKY
w:skip	K@Fc9P
w:skonto	fD@GCB
w:sleutel	096<fO
w:slip	R@aVW-
w:slot	6ER3Va
w:sluiten	X3]DU8
w:small	NG/J:f
w:smart	;GBIZZ
w:sms	NZ8ZPF
w:smt	LO<NMf
w:sneek	>A8L=s
w:snow	OH6I5h
w:snowdrop	9LANAj
w:so	XFO?NN
w:social	M;-E[W
w:sociale	P8;V]O
w:society	ZJCJ@O
w:socio	@H>VQ]
w:sofa	KE5IXX
w:sofern	OGCaAO
w:soin	UD=J:d
w:soir	8CaPW8
w:soit	u9UEK'
w:sola	.bR@=O
w:sold	8D6ARq
w:solde	a@U>6F
w:soldé	b?AJ?E
w:solicitor	b?/C5V
w:solicitud	4EXLRQ
w:solito	?V]LII
w:sollecito	0<5F4y
w:sollte	eCTX:1
w:solo	"AS(Ti
w:solution	CL:[DZ
w:soluzione	fSLHD<
w:solène	@D9L>q
w:some	GG7AMm
w:somebody	BJM?_R
w:someone	;IX>WV
w:someth	1GYCJa
w:somit	HCcC?L
w:somm	@K>><j
w:somma	]736=^
w:somme	aHD-DN
w:sommer	IN:NEi
w:son	a<Y-HH
w:sonntag	BF5VXQ
w:sono	S]WO*C
w:sonst	ET2[NU
w:sont	[33IgC
w:soon	9J>I=j
w:sooner	2KaAPV
w:sorry	]>J@)V
w:sort	aDG@*W
w:sorteo	?HDJ9h
w:sortie	LG:D_L
w:sospesa	U9G@8^
w:sosta	LMIN>f
w:sostituzione	GKEHbB
w:sotto	TC<A7Y
w:souhaitez	IMDaDF
w:soup	=G?LQZ
w:sous	_FKC:Q
w:souscrit	HX@IH^
w:space	=LSLYN
w:spare	4CSEEa
w:special	=J0I]b
w:spedito	AGCG>j
w:speed	IJ=H>h
w:spend	'Ck?GK
w:spent	SAeE.>
w:sperren	YC=BEV
w:spese	]B?O[?
w:splatnosti	eE@E;@
w:split	mFAKV0
w:spogliatoio	IN@IFc
w:sponsor	6D;L[g
w:sport	EEV?aG
w:spot	RKYI>N
w:spouse	GMGLHa
w:spread	a=>>QL
w:spring	TG<>8_
w:spätesten	Y9Jb=F
w:square	PC5G9^
w:sr	PL7JAa
w:staan	YV/<:T
w:staat	LI;<S^
w:staff	H>7>Bk
w:stage	mH6H7<
w:stair	@J;LYY
w:stall	?INH=_
w:stamp	U<S;BO
w:stand	[CMJ?P
w:standard	<CZC8V
w:start	X88>Kd
w:stat	;NaKZA
w:stata	;>8LCt
w:state	9?PB6i
w:statement	1C2JO~
w:station	LD==Lf
w:stationnement	KFWI<U
w:stato	:<5AOl
w:statt	3U,?Qa
w:statu	.?dB3R
w:stay	KTd6<J
w:steed	>M@MKi
w:stefan	FLaM>K
w:stehen	8G:??l
w:steht	;D<G8q
w:steigt	@E<LFi
w:stellen	2?8@eT
w:stellplatz	7Kl>I8
w:step	TE7E[L
w:sternsinger	@LJNGh
w:steuer	JMDOGc
w:sticker	4Ml@3D
w:stijgt	>A5I<p
w:stilzwijgend	C=i:BF
w:stitch	+>8F[R
w:stock	2G.@:{
w:stocktak	XN;N=]
w:stood	9F;Ka_
w:stop	JCZkC9
w:stopp	/2M8ag
w:stoppen	9A;eMM
w:stopt	M4a_,@
w:stor	;IRK=c
w:storage	G<nAQ9
w:store	F6[;cE
w:storey	JM=NFe
w:storniert	4D;<Cq
w:stort	fV;J;:
w:storten	sB?=59
w:straat	BH<G9h
w:straight	ND;GWa
w:straße	]8:D:Z
w:street	(D9CIs
w:streichen	BI<F@h
w:strike	8D7KEu
w:string	6HZGXH
w:strom	M@7A9f
w:stroom	f;IB@H
w:student	<8M@Gg
w:studiedag	<FAI3r
w:study	HNgME;
w:stuurden	HGBL?g
w:stuurt	8IaNVJ
w:su	;WX?WM
w:sua	>3WGG]
w:sube	ACCCFj
w:subject	JILG<^
w:submit	>KACaL
w:submitt	FF7CZW
w:subs	fEUC3A
w:subscription	D_gJ-@
w:successivo	=_EZW=
w:such	DI+E>v
w:suffit	4FLaPA
w:suit	iDA=L>
w:suite	DL6a0i
w:suivant	5a7G;^
w:sul	EU-=La
w:sulla	.jC16V
w:sum	uE"?'F
w:suministro	hD:A7G
w:summary	8C4JKs
w:summe	SN<CBS
w:summer	K@;AdT
w:summon	NL2GcJ
w:sun	3?.DZY
w:sunday	ZJ'O_K
w:suo	0MiFRD
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G9a
w:supply	A@6A3y
w:support	C<a@2O
w:sur	Ca;1RV
w:surcharge	dF5H9H
w:sure	rN=H17
w:surgery	XG?C(c
w:surplu	TI<K?X
w:survey	?F3Hba
w:surveyor	LM=NJe
w:sus	.?2U[Z
w:suscripción	K9Sa8H
w:suspend	aIBL@N
w:suspendu	JFP@<Y
w:suspensión	aD>D;O
w:svp	aK4LU9
w:swap	C>PQaD
w:sweep	6Fd?<L
w:swept	9H<MBt
w:swim	CLWI>S
w:swimm	AJGI6c
w:switch	"/MiHT
w:system	RG8DWS
w:sábado	8@5D^U
w:séanc	MKBOLd
w:séjour	CAQJdB
w:t	P>JRLT
w:ta	P^]=Y2
w:tab	]H=L:L
w:table	KF4AaS
w:tablet	3DZD[F
w:tacitamente	IJbL<E
w:tacite	HA[3EX
w:tacitement	J=@DGf
w:tacito	JEDGJe
w:tag	BZF_a;
w:tage	1@]B2^
w:tagen	B@OB>b
w:tagliando	OF;?d6
w:take	ZH?UGP
w:taken	FXH@MW
w:taking	o36AZ;
w:tale	UFOF=U
w:talk	QD^D5S
w:taller	Z>EBGR
w:tan	>JFY6f
w:tank	SCaEd2
w:tante	FF?ESZ
w:tanto	A[PJ=U
w:tap	^G9HKR
w:taquilla	9JcM?:
w:tard	Y<GYOD
w:tardar	e7+UP>
w:tarde	d/G]J;
w:tardi	S7/YaA
w:tarif	IJL85a
w:tarifa	>@RB>a
w:tariff	D?gG<A
w:tariffa	DKc8RG
w:tarihi	eA5E;A
w:tarjeta	NbI=9I
w:tarn	5H>MaL
w:tas	KNIOEb
w:tasa	]P?KIM
w:tasker	<GEGTg
w:tasso	:EiHG<
w:taufe	@IEN9m
w:taux	I@cHD?
w:tax	aFQ:5Q
w:taxe	E^>G<U
w:taxi	RF[I6N
w:tb	=G]IIa
w:te	PR/RGZ
w:tea	P@2CR[
w:teacher	3GNDaQ
w:team	T6N>ZI
w:technician	7H:HXZ
w:technicien	<AGC]M
w:tecnico	AA<FfC
w:tegen	l9J6JB
w:teil	j<9a76
w:teilbetrag	QHAF@O
w:teilen	U>TNa?
w:tel	DNCMHd
w:telefonata	?XVQ@I
w:telefono	IJBSEa
w:telefoontje	@I__77
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	FYZ[D6
w:tell	"JBah<
w:telt	EC@B7m
w:teléfono	(@VYOF
w:temp	aAaF<>
w:tempo	ZCI9OL
w:temporada	0]WB1N
w:temporair	=KEAe@
w:temporary	2IcE5I
w:ten	W6MRLN
w:tenancy	<AaC=Q
w:tenant	E<IK]S
w:tenant's	<F[G>S
w:tendrá	PFH=WV
w:tenga	:A@;cR
w:tengo	VBf@3?
w:tenth	hB6E2H
w:tenzij	[DHi87
w:ter	9DTGXQ
w:term	Q>hICD
w:terme	7;sA86
w:termijn	b[V>2;
w:termijnen	P^HIZ<
w:termin	l060GD
w:termina	BJgDF@
w:terminado	BHHLGc
w:terminal	VD@Fb?
w:terminan	@UbF?>
w:terminat	=@p=5@
w:terminate	@DdV;F
w:termination	YLY=BG
w:termine	a;hE?;
w:terrace	?G:KXU
w:terrier	=JIMJf
w:terug	8RCIkF
w:teruggaaf	0GMNNo
w:terza	nAFNI6
w:tessera	U?eA@<
w:test	(=BDXe
w:tetanu	AKZJ>a
w:text	"WPWaL
w:th	R=LDZP
w:than	ZBONZ<
w:thank	O?9D8i
w:that	SJbTJ<
w:that's	jNUR@1
w:theatre	7BY@=V
w:their	O@.PU[
w:theke	kI?DG5
w:then	[AgBH9
w:there'll	7MZH>]
w:there's	;K;SKh
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	S5aH?D
w:they	9Wc?TB
w:they'll	2D_Ee5
w:they're	_BXC[8
w:thing	4aOB^C
w:think	/ALGv:
w:third	rB+DP4
w:this	TSR>GS
w:those	q;HGI:
w:thousand	0KPMFe
w:three	Y.B6OX
w:through	@@bE2V
w:throw	7I=K<r
w:thru	:6c>3M
w:thu	7B8CkG
w:thui	;H;DWT
w:thur	E<N@TS
w:thursday	Y99Qc@
w:ti	M]I7WF
w:tick	VF3BgB
w:ticket	59R1dT
w:tie	4DWCYN
w:tiempo	eH2c*>
w:tien	DZ]LJ;
w:tienda	QB?A[P
w:tiendra	EF=J=g
w:tienen	GK;HFg
w:tient	>L=CAi
w:tier	GaU?7J
w:tijd	NA[:b8
w:tijden	OODNEe
w:tijdvak	HN:NHl
w:til	6J_CPW
w:tile	7LZ?YQ
w:tiling	M>8MFa
w:till	F=[BNQ
w:timetable	6G3A:u
w:tin	eF:IT=
w:tip	GDMG=]
w:tipo	HJGI@d
w:tisch	DJ=XDc
w:title	IG4GYU
w:titre	BENE@a
w:tochter	KKbMIG
w:today	B=OA1g
w:todo	N^@Q&W
w:toe	@KWC=Y
w:toestel	HMENKa
w:together	N__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	9YMBTX
w:tomorrow	TDAM@a
w:ton	;QBOaX
w:too	F^;AbJ
w:took	K=SG8X
w:tooth	@JONH[
w:top	XZG>%R
w:tope	g74W5@
w:torna	6JP4cA
w:torneo	UH=H_C
w:tot	=<XLIZ
w:total	LRI?:a
w:totale	IbDHGF
w:touch	.KJY2e
w:toujour	/EMIFm
w:tour	BC:E+u
w:tournoi	M?5E8j
w:tous	:CZGLP
w:tout	E7d6QI
w:toute	E:N<>e
w:toward	RQP>[C
w:town	HB5G9o
w:tra	DCRIcC
w:trabajo	;@XF=]
w:tractor	a>6H_C
w:trade	?G]A<T
w:trae	7@5<iL
w:traer	bGABY:
w:traffico	OOFNKa
w:train	5?LO@i
w:traitement	FaJNJL
w:tram	;KNJ?a
w:tran	YGUI?H
w:tranche	h?4C7C
w:transaction	@C9H6o
w:transfer	G>WE?_
w:transferencia	V+3;9[
w:transferr	9?DNKi
w:transport	QV=H<W
w:trascorso	SIM:9_
w:travaux	a@<I8U
w:travel	8@d<WH
w:tre	R;W5aC
w:treasurer	k=EB)G
w:treat	@DA>Pc
w:treatment	-@MAaX
w:tree	3?:FTd
w:tregear	BDKMHa
w:tres	V0H?TT
w:treviso	EK<K8o
w:trial	NSPU6O
w:tribunal	<I>F9m
w:tried	:<JNIq
w:trim	BKILBf
w:trimestre	OJP8KU
w:trip	E>_=:T
w:troi	:QYQ1b
w:trop	e9BMDE
w:trotz	KMGMLa
w:truck	AIKD9d
w:trust	EBbE2N
w:truste	XK?LWD
w:try	i72E5K
w:tt	ZAbI9<
w:ttc	Ea;EIU
w:tu	Gfh*:>
w:tua	QYHB;Q
w:tue	6D7G]Q
w:tues	bC6EXD
w:tuesday	ECCNaP
w:tuition	mDAJ;=
w:tun	6^OPMP
w:tuned	5E?LDr
w:tuo	3WZZGB
w:turkey	WFEK;a
w:turn	S?Ii&N
w:turnhalle	BM>HCj
w:turno	6:MC1l
w:tus	>8cFBN
w:tussen	/7(:bZ
w:tutti	AAcA>H
w:tutto	_UQ<OB
w:tv	UE?B6b
w:twee	jMJ9G>
w:tweede	aV1?%V
w:twelve	+B[Z8T
w:twenty	MLWG:Z
w:twice	HBaL=S
w:two	;HYFaM
w:tx	TJ<MEX
w:txt	^FIM@M
w:type	5>:JCr
w:tyre	<JHJAa
w:técnico	<B=Fi<
w:téléphone	KWYAT@
w:término	9?sSM-
w:u	S?TMOM
w:ue	?F_J@H
w:ufficio	5ET_QG
w:uhr	/3>KqF
w:uit	7+Y^DR
w:uitbetaald	?G>IDj
w:uitbetal	237<7w
w:uiterlijk	_:=WV?
w:uiterste	d+6a5?
w:ultimo	^CIJ+P
w:um	O?=[RP
w:un	:CSW<a
w:una	MH;TE_
w:und	WCaK>M
w:under	UFWU>I
w:une	6aa7JP
w:unica	i>=G=M
w:unico	1<JLMq
w:uniform	NF?DGY
w:union	P;IICZ
w:unit	F8f>>O
w:university	PBcK;C
w:unles	aKljJ"
w:uno	;H[7LX
w:unpaid	aE.B7U
w:uns	K?Ga_<
w:unser	R<V5GZ
w:unsere	2R1FMo
w:unserem	kCS;?5
w:unserer	CIW7G^
w:unten	[YZA<:
w:unter	=FQa?B
w:unterricht	YA5?YK
w:unterrichtsvertrag	<Cc=?M
w:unterschrieben	Ca<GZI
w:untersuchung	7FFICo
w:until	A<aDDa
w:unus	;LaKLS
w:updat	5?_?<Y
w:update	F89AQc
w:upi	0PYE8a
w:upkeep	SE5G?W
w:upload	1I3BwA
w:upon	ZFcE==
w:upper	=D=K?o
w:upstair	>K9J4q
w:upto	d;YE7A
w:ur	GBm>DD
w:uren	CDhG?>
w:usage	AM:MEn
w:usd	TUNC9O
w:use	HBg,LF
w:used	/;k="a
w:user	EK=L:f
w:using	J9V=]M
w:uso	6Hf@CK
w:usted	W'FDJ]
w:utc	BJFY:a
w:utiliser	9L[?UB
w:utrecht	FF<KCh
w:uur	(5FQu=
w:uw	3SYA_R
w:v	E9Q@Dc
w:va	V3MNZD
w:vacacion	0]SE0X
w:vacanc	XI7XKO
w:vacat	4KmG9A
w:vacate	DMXaE5
w:vaccin	7FUK_N
w:vaccination	2AMAcJ
w:vaccine	4=)?4z
w:vacuna	@H:LZV
w:val	EIDNBh
w:valable	6<Z<HV
w:vale	%9bHOM
w:valentine's	>HBHAc
w:valeur	7]@FHO
w:valid	6@VGB[
w:valida	RWa@5>
w:valide	BILD@[
w:validez	<DjD<?
w:validity	=?a?KD
w:validità	=Bh<>@
w:validité	?DeEA@
w:valido	LAaB;F
w:valley	8E4L?s
w:valor	7B@8gU
w:valt	D:j?5G
w:valuation	8F7I^R
w:value	,98?]m
w:valuta	>a4>8Y
w:van	J]S=IO
w:vanaf	4MD9Nd
w:vanwege	HA:aA_
w:vanzelf	7]_8@G
w:variable	6HfJJB
w:vast	K<XYBN
w:vaste	EGN@?_
w:vat	:Ul;94
w:ve	9ITa7I
w:vece	d:?I@H
w:vecino	XH^:AG
w:vehicle	J=aCGF
w:vehículo	>D_L@H
w:vence	bJa;+5
w:vencida	6@ALZa
w:vencimento	TW6EGK
w:vencimiento	ZPX9N:
w:venció	GC8KEi
w:vencía	>BENKj
w:vendredi	N<QXNK
w:ventanilla	gEa9=4
w:vente	FK=J4r
w:verandert	EI:>=m
w:verano	=IPH3]
w:verbale	CIBFMb
w:verder	:eRE:A
w:vereinsheim	WA;WKK
w:vereinskonto	dIX=@5
w:verfällt	*<z<21
w:vergader	<ACJ9m
w:verifi	JN@NId
w:verification	FNBN9p
w:verkauf	@HFMCe
w:verlengd	97RQ5^
w:verlengen	9?QaZ7
w:verliert	HGdHC=
w:verloopt	76gB6G
w:verlängern	=KJaT5
w:verlängert	6MPO0a
w:verlängerung	:ATXCT
w:vermeld	jHEIB8
w:verrà	[iB9T1
w:vers	169DQk
w:versamento	X6<@>R
w:versammlung	AH=KGh
w:versare	i@:@;B
w:versata	):BDFz
w:versato	T::>6^
w:versement	N=N;^Q
w:verser	~H47""
w:versicherung	X@HLKU
w:versicherungsbeginn	DGFI;c
w:versicherungsteuer	>KLOOc
w:version	:=@E<n
w:verslag	FI=M<n
w:verso	SF=Hg8
w:verstuurd	BE2A9r
w:versé	MR2=5]
w:versée	36:?>t
w:vertrag	G<TOBU
w:vertragsbeginn	FB5=Gq
w:vertragsende	>:b]95
w:vervaldag	_a.9+M
w:vervaldata	aDFNKD
w:vervaldatum	RWM:6I
w:vervallen	-8WCZN
w:vervalt	W*jB5=
w:vervangen	==UFRW
w:verwacht	XA@LAa
w:verwachten	n:EGh%
w:verwendungszweck	lE@IK7
w:very	cA0C]:
w:verzeker	R7OS:R
w:verzichten	TI1f8Q
w:verzoeken	jLKFB7
w:verzonden	5C8A:y
w:vet	BKV=XP
w:veuillez	XE@>]2
w:vez	3aHA;Y
w:vi	[U?PQF
w:viene	IOP-kA
w:vient	;DWCAV
w:vieren	<=4AdJ
w:viern	_C3[W9
w:view	@E=GIh
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	5@VE2_
w:vigore	@B4D7p
w:vigueur	SAJE8a
w:villa	AMCNHe
w:village	6I[J]B
w:vindt	<[:H;^
w:violation	DJDMHf
w:virement	I-888k
w:virer	lCDID6
w:viré	93JLIs
w:visa	@aF<-b
w:visit	9=OCXa
w:visita	2?NTXR
w:visite	I;S:OS
w:visitor	GLdMH?
w:vivienda	YCTF>L
w:voce	@KW^6O
w:voi	3H6_JZ
w:void	-<_4aR
w:voisin	7F9?5m
w:voldaan	6/=A4y
w:voldoen	e7:?6G
w:volgende	]R:<JM
w:vollständig	TI=E>^
w:volstaat	<JZ^:7
w:volte	RDBK9X
w:voluntario	a<3DCO
w:volunteer	=NIM[V
w:vom	=EDFKo
w:von	HYL==Y
w:voor	FF>LO_
w:voorjaarsvakantie	FK<K;i
w:voortgezet	IKa[G4
w:voorwaarden	GI>K?i
w:vor	IJPQ4^
w:vorau	RDX>=P
w:voraussichtlich	9>YH:Y
w:vorauszahlungen	y8EEE(
w:vorbei	4DfDPE
w:vorher	MCo9U)
w:vorige	7SBFE^
w:vorliegen	EF3^LS
w:vormittag	CNKNMb
w:vorschus	V@EIAX
w:vorstand	;AUUSJ
w:vos	VRU8LH
w:vostra	CJcE/M
w:vostro	8HbK@X
w:vote	?G6:oP
w:voted	KG<LBe
w:voting	aJ?J;Z
w:voté	_FJM>G
w:voucher	7E<Eae
w:vouloir	iLBDB;
w:vous	MP>VRP
w:voyage	:AaGWC
w:vr	@AEVKX
w:vraag	IGJ9h<
w:vragen	a?^JBB
w:vrij	AI8CHl
w:vrijdag	V2T9d9
w:vroeg	:B]E@S
w:vto	k3XIB5
w:vuelta	7I6D[a
w:vuelve	C^=IDQ
w:vuol	XEJ<aF
w:vuole	NFMn@-
w:válida	8De@>E
w:válido	9FXO9T
w:véhicule	PK?>VU
w:vóór	U2FRd=
w:vôtre	=FbFVB
w:w	A;T>YU
w:wage	YR,DKN
w:wait	YBL8BR
w:walk	*AXE_V
w:wall	>FTJUY
w:wallet	^:GA<X
w:want	gB3QQD
w:war	@M3?Hm
w:ward	8B8K:v
w:warden	AKbGAH
w:warehouse	@KFNEg
w:waren	>IBFDh
w:warm	QKAAg=
w:warn	DKVI@a
w:warranty	==a?KF
w:wartung	8?[CPS
w:was	&A5E?~
w:wash	:HMK@e
w:washington	4JkMJ8
w:wasn't	8MENDp
w:wasser	Y54F9e
w:waste	O>VH;W
w:wat	EDM_8L
w:watch	-WS=4a
w:water	PIK@/b
w:wattle	EL:LBh
w:way	@^6AKe
w:wdl	EJJNKa
w:we	KWBN@_
w:we'd	dABPFG
w:we'll	Sk8HNF
w:we're	d7<?OO
w:we've	E0QCQa
w:weather	5GYI7a
w:web	4H5NWh
w:website	>@fCZ<
w:wed	S:6>aG
w:wedd	;;7GPj
w:wednesday	K?)EY[
w:weds	[BCL_@
w:weekend	7C.=0}
w:weekly	0B]F=U
w:weer	85WUXK
w:weg	E=_JOJ
w:wegen	FDLA+m
w:weggooien	FJDKGb
w:weight	<IBH?i
w:weil	4Yda9;
w:weiter	5[X[2F
w:weitere	XR4Z7O
w:weiterhin	aMDFLA
w:weken	8=B@Br
w:wel	A<_N)[
w:welcome	3B"Adc
w:wenn	aGUa+9
w:went	0;.E/~
w:wer	;FUSVM
w:werd	B9TC5a
w:werden	@XLBTV
w:were	4I2N0~
w:werken	<G9F3r
w:werkstatt	:J=FRg
w:werkt	XAJ:7[
w:wertstellung	F>@E?a
w:wet	=E=I9n
w:weten	+?_SV<
w:wettelijke	<CfLEC
w:what	EiJAQG
w:what's	^=QGIE
w:whatever	8F]Ge6
w:whatsapp	V@Ed]-
w:when	tMV90<
w:whenever	UM:I:a
w:where	0Gb=PR
w:whereof	=MCNBj
w:whether	II*,vF
w:which	SQP@_C
w:whichever	5GWD4c
w:while	JGEE4i
w:white	:J@@]a
w:whitlock	?FCNLi
w:whole	ZA=N1a
w:whom	]LHX?F
w:whose	tJ:I?.
w:why	;LACUc
w:wi	FH?LFf
w:wie	[TMYG;
w:wieder	Ga?NJV
w:wien	AG5HZX
w:wife	VM>L=S
w:wij	UWP=OJ
w:wil	X?_Z+3
w:will	HZ[D@Q
w:willen	YIZ:U=
w:willkommen	DLHLbB
w:wim	IK;]7_
w:wind	4IaE:R
w:window	cBG@'R
w:windscreen	MDeK9A
w:wine	GNHN>d
w:winter	T?C@LW
w:wipe	ONIMaF
w:wiped	.@fH5J
w:wir	If<JQK
w:wird	FmFB1M
w:wish	?HN_V=
w:with	TPQ<TL
w:withdraw	=6NCq7
w:withdrawal	U_2?W=
w:withdrawn	C=^C5V
w:withhold	AaUJ<Q
w:within	DA(@Yb
w:without	YKD4h@
w:witnes	2K=LaY
w:wk	JMIMCb
w:wo	7D7<WZ
w:woche	^I;G@T
w:wochen	YBjO3-
w:woensdag	=GNWZD
w:wohnung	:ZUJ9_
w:wollen	>LaXI?
w:won	>JGNEi
w:won't	@-Yc/X
w:woning	>=1K<t
w:wood	@NBF]P
w:word	?I>aVL
w:worden	UV@;MO
w:work	(>X9Ci
w:workshop	WI?K=a
w:world	@LCGVX
w:worth	H:XC5Y
w:would	r=CH@?
w:wrist	@MUKXM
w:writ	3ICaaD
w:write	(CR_UJ
w:written	@<Q]WM
w:wrong	.J8EoR
w:wrote	3FKJ;n
w:wurde	I9E@4l
w:wurden	<E<KDm
w:www	6M@MIo
w:wyke	HICL;m
w:während	:I>G=l
w:wäre	Q=2C>h
w:würden	CFJKFd
w:x	CCJ8Bk
w:xx	PRBI>W
w:y	COaLLG
w:ya	%UET(f
w:yann	HLGMHa
w:yard	GH?JGb
w:year	JN[V?L
w:yellow	GITCg3
w:yes	DAU/QX
w:yet	k@KT6:
w:yo	P@WJ5S
w:yoga	BKXK;V
w:york	cADL5U
w:you'd	Y<VSKB
w:you'll	29k7La
w:you're	TdNPU9
w:your	MInDHD
w:yourself	]E9C]:
w:youssef	;CQ=YO
w:yr	aCj:L.
w:z	OELI=Z
w:za	B=6=^U
w:zaal	@B3Bw-
w:zahlbar	aT2<6M
w:zahlen	ZL3A2X
w:zahlschein	P94A>i
w:zahlung	a:9;5W
w:zahlungseingang	L<CF@Z
w:zahlungsfrist	[<FJIK
w:zahlungsziel	a+6?8H
w:zahn	;HaKBH
w:zaragoza	;C;K<p
w:zaterdag	V;56g>
w:zazzl	EJ>KEc
w:ze	5YVHa8
w:zeg	?H8k4L
w:zeggen	]?9e0A
w:zeit	UBLP.Z
w:zeitraum	V?1GBd
w:zelf	YO<8e;
w:zero	b=P<6H
w:zes	>?@B4n
w:zet	MI3g:M
w:zettel	5GV]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tb
w:ziehen	No7A8,
w:zij	;FfZ:6
w:zijn	Y.,VYK
w:zimmer	?IFKZU
w:zinsen	7J<=9q
w:zit	9:gUK?
w:zo	J:Q7NX
w:zoal	4elA8+
w:zona	AKDL<q
w:zondag	N=E_e5
w:zonder	A>i@HE
w:zone	ADcC0Q
w:zorg	hAGA9D
w:zou	aI7GE[
w:zu	oO<KBA
w:zum	M>GSH]
w:zur	41NPdF
w:zurück	8=1HmN
w:zurückgegeben	=>EM<o
w:zusammen	1VKLNW
w:zusätzliche	BGIMMb
w:zwar	ZSIXY;
w:zwei	g3KA(R
w:zweite	UY4XY?
w:zwischen	6A*=aU
w:zwolle	SB>J?]
w:zähler	;GAK?o
w:zählerstand	CJ8=hG
w:zürich	BH>H@n
w:zł	h13:,@
w:{x}	ED@GTt
w:¤	f[BG:R
w:ª	cL0@NF
w:º	SZI<W@
w:à	WFNUY=
w:änderung	;IHLJf
w:ça	pNX?9*
w:è	MAK,T]
w:échue	J7?GDb
w:échéance	SUT<7H
w:écrit	?IWbQ5
w:écrivez	7IXUZ0
w:édité	>>:HBm
w:élève	9F[F=d
w:émis	DJGNIj
w:émise	<FCMGp
w:énergie	<BBKEr
w:établi	BF=K[Q
w:établie	=CAGEi
w:était	0F:FBs
w:été	**.O9~
w:éviter	WHCV?L
w:één	g?hI@.
w:êtes	5]f<h"
w:être	F<<aZP
w:última	*XELN]
w:último	JK6]*_
w:über	,He>@Y
w:übergabe	7D:J8s
w:überweisen	iD>9/P
w:überweist	bMKEGE
w:überweisung	H85:/i
w:überwiesen	23:GHx
w:übrigen	,6?8][
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	[C>G?L
w:म	CLKMKa
w:⏎	h3S39J`,
};
