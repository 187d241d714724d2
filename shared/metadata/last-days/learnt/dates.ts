// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.302, 0.513, 0.116, 0.017, 0.057, -0.03, 0.025, 1.049, 0.063, -0.202, 0.206, 0.114, 0.075, 0.001, 0.508,
    -0.027, -0.075, -0.008, -0.095, -0.22, 0.054, -0.036, -0.124, 0.217, -0.15, -0.033, 0.494, -0.124, -0.351,
    0.004, -0.357, -0.24, -0.399, 0.267, -0.158, 0.046, 0.024, -0.084, 0.099, 0.197, 0.032, -0.308, -0.225,
    0.288, -0.457, 0.21, -0.182, 0.05, 0.051, 0.608, 0.118, -0.274, -0.203, -0.08, -0.022, 0.266, 0.447,
    0.079,
  ],
  [
    0.482, 0.183, 0.858, -0.105, -0.206, -0.117, -0.009, 0.131, -0.071, 0.224, 0.195, 0.52, -0.249, 0.146,
    0.088, 0.36, -0.09, -0.092, 0.085, -0.012, 0.015, 0.478, 0.053, -0.358, -0.047, 0.537, -0.143, 1.059,
    -0.277, -0.463, -0.262, -0.337, -0.247, 0.281, 0.286, -0.219, -0.073, 0.915, 0.138, 0.115, -0.165, 0.056,
    -0.068, -0.169, -0.052, 0.009, 0.137, -0.178, 0.058, 1.197, 0.706, 0.902, -0.244, -0.322, -0.682, 0.357,
    -0.927, -0.288,
  ],
  [
    0.26, -0.063, -0.088, 0.504, 0.006, -0.074, -0.042, -0.032, 0.212, 0.117, -0.021, -0.138, 0.278, 0.012,
    -0.025, -0.009, 0.54, 0.107, -0.15, 0.069, 0.186, -0.074, 0.285, -0.063, 0.086, -0.068, -0.142, -0.072,
    0.499, 0.135, -0.064, -0.049, 0.211, -0.329, 0.498, -0.168, 0.21, -0.322, 0.07, -0.104, 0.362, -0.007,
    -0.168, 0.391, -0.067, 0.681, -0.128, -0.055, 0.181, 0.926, -0.194, 0.023, 0.464, 0.031, -0.086, -0.125,
    0.185, -0.161,
  ],
  [
    0.642, 0.069, -0.336, 0.01, 0.685, 0.07, -0.008, 0.165, 0.187, 1.024, -0.438, 0.097, 0.076, 0.218, -0.177,
    -0.448, 0.029, 1.024, 0.189, -0.11, 0.002, -0.248, 0.508, 0.144, 0.054, 0.303, 0.09, -0.217, -0.087,
    0.814, -0.094, -0.193, -0.837, 0.189, -0.014, 0.263, -0.245, 0.411, -0.14, -0.107, -0.464, 0.76, -0.041,
    0.367, -0.211, -0.13, -0.107, 0.789, -0.335, -0.661, 0.435, -0.093, -0.005, -0.451, 0.279, -0.078, -2.216,
    -0.513,
  ],
  [
    -0.104, 0.014, -0.079, 0.002, 0.125, 0.618, -0.014, -0.109, 0.091, 0.236, 0.075, -0.03, 0.038, 0.234,
    -0.278, -0.206, -0.073, -0.136, 0.379, -0.091, -0.075, 0.051, 0.018, -0.071, 0.177, -0.18, 0.116, -0.374,
    -0.311, -0.147, 0.573, 0.423, -0.073, -0.341, 0.143, -0.032, 0.2, -0.361, -0.325, -0.16, -0.172, -0.101,
    0.4, 0.374, 0.108, -0.202, 0.247, 0.302, -0.572, -0.395, -0.229, -0.143, -0.302, -0.04, 0.037, -0.175,
    0.296, -0.277,
  ],
  [
    -1.541, -0.067, 0.074, -0.003, 0.035, -0.024, 0.231, -0.127, -0.059, -0.028, 0.065, 0.007, 0.038, -0.055,
    -0.051, 0.042, -0.039, -0.082, -0.126, 0.344, -0.128, 0.093, -0.278, 0.12, -0.026, 0.438, -0.131, 0.034,
    0.02, -0.186, 0.007, 0.21, 0.109, 0.1, -0.379, 0.047, -0.247, 0.354, 0.039, -0.197, -0.127, 0.109, -0.136,
    -0.109, 0.109, -0.383, 0.076, -0.195, 0.255, -0.521, -0.142, -0.147, -0.081, -0.157, -0.158, 0.177,
    -0.677, -0.049,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05728,
  lines: `a:!	H/*3G~
a:#	JG7Ffe
a:%	P9M@5d
a:.	QFJGWa
a::	66KFWm
a:;	C?PSTR
a:?	~@-?G*
a:aan	R7S<M[
a:abbiamo	CJ=FGi
a:abbuchen	8HHIKi
a:aber	F>UG8i
a:abgeben	WHS:RK
a:abgebucht	2o>FE9
a:ablauf	HL4S:s
a:abo	^L=Gd7
a:abonado	8C[MBa
a:abonnement	M@0d:U
a:about	K>aAAY
a:abzug	xJILJ'
a:accept	cKNKGA
a:acces	eL5IAT
a:accè	CaGLFE
a:ach	5?MMNl
a:action	VB>DVQ
a:actual	GLJNCf
a:addebiteremo	F^TNG>
a:addres	CHb@UD
a:advance	ZDVC:H
a:af	Vl?QU*
a:affect	@LGNNc
a:afgeschreven	WF9@JT
a:afterward	BF]A8S
a:again	D?F?/k
a:agency	aEcB<3
a:agent	DJbKFJ
a:agre	U<IJFU
a:agree	cNGLFJ
a:agreement	NGVC<Y
a:agua	AHTE3a
a:ahead	/]II>a
a:al	R?BIL^
a:all	?<H99p
a:alla	VD<CE[
a:alle	E5'>nK
a:alleen	9GFF@j
a:allow	IC)H;u
a:along	JH=J[R
a:already	-D,:H~
a:als	%MOaA^
a:also	J@]@NP
a:altri	R<RK>U
a:altrimenti	PESVR?
a:altro	REn=>0
a:alway	_H>L>O
a:am	@EQ>UY
a:amende	AMKIHc
a:amount	]=?G<Q
a:an	[0SCWG
a:anche	Z>UTLB
a:ancora	UGA=<f
a:and	MLVH<_
a:ander	W:Nk;:
a:angabe	QNDD]?
a:anmeldung	@N@JaK
a:anni	<:@?5q
a:anno	8@ZS2T
a:annual	5F7[ZN
a:annuale	SY8[>H
a:annullato	MK>FGc
a:annulé	>JE^DV
a:annulée	<JBIIe
a:année	>_X=9I
a:another	58mZD?
a:answer	@M=I<k
a:ante	aHa;>;
a:anterior	?F:IFl
a:any	J:R8YP
a:anyth	C=OERb
a:app	W?^YE?
a:appear	ML@JH[
a:appli	?K8J<m
a:applica	@NTDaE
a:application	OLQHc:
a:apply	(Ch@BQ
a:appointment	;MGFWe
a:approv	6?3H:w
a:aprobó	@GBK9l
a:aprè	V:[R'K
a:aquí	UF<]TB
a:are	E7]GXK
a:arrive	XJ?M:Y
a:art	IHeM@A
a:as	VFO<QQ
a:ascensor	BJENFd
a:asked	@@]E;W
a:assessment	:KXMHa
a:así	;a@?=^
a:at	:>IT[T
a:atm	;EHMBm
a:auch	GGM?7c
a:auction	]H9KYD
a:auf	b2PG"V
a:aus	;8]W>U
a:authority	FLbMKB
a:auto	:GDFWc
a:automatisch	WC:>Nb
a:avant	:?d>OK
a:avanti	CKpFA0
a:avec	D>=GcQ
a:avez	LJGNMa
a:avoid	GNaX^8
a:away	9CMQS[
a:año	Q[D@CX
a:años	SPP:6Y
a:b	M6@AUW
a:back	F3M/dN
a:bag	RKTI=U
a:baja	YBL/4]
a:balance	D5Y@;c
a:balie	gI@?6O
a:banca	=<WICb
a:band	bJAK/Q
a:bank	a?:I,[
a:bar	KB>GVV
a:base	FLDJLc
a:batch	>I?K=o
a:be	T=TFQM
a:beantragen	ZFU9FN
a:because	@SaWJG
a:become	9LYIFR
a:bedrag	VgDG:?
a:been	@>6C6z
a:beforehand	aMZLJ<
a:befristet	CL[I@P
a:begin	B@ZYKF
a:beginn	;CEKdK
a:beglichen	dH9A@L
a:bei	N9%I[Z
a:beim	0EKZaC
a:being	cQ^A@3
a:beitrag	9VJIK_
a:bekannten	EGLKKa
a:bel	BFAJ?k
a:below	bKCF>E
a:ben	NECKBd
a:benedizione	HMGM<h
a:bent	>E[YIA
a:berücksichtigt	6J8>3r
a:bescheid	=IPaL6
a:betaald	cFMI7C
a:betaalt	SFOA5_
a:betal	FBKKaL
a:betalen	VG8R6W
a:betrag	W;;ZW@
a:between	IE/HXa
a:bezahlt	9BZR;c
a:bien	PE;B6g
a:bij	B7"__J
a:bill	7LVFW[
a:binnen	P8@WOO
a:birthday	BI_M=S
a:bis	PD/BQc
a:bisogno	GKcG@F
a:bitte	H:5>Ec
a:bleibt	T?DWRK
a:bles	bY=KE>
a:blijven	?FaS:I
a:board	;LDM?l
a:bon	XGBA1e
a:book	RAR@_C
a:borrow	OL9HF^
a:both	>IaGa<
a:bought	[K?JYM
a:box	<Xg9FN
a:boîte	YK;B;a
a:branch	CLXL;Z
a:brauchen	>Y>G_F
a:bring	U6F7dA
a:british	:ELGFj
a:broadband	FEaMLB
a:burst	=J?K_K
a:bus	LAaW0I
a:busines	aIELEB
a:but	>F&B6~
a:buy	DCYG<O
a:by	LUYC@S
a:büro	XGW<7U
a:c	(@QE#s
a:c'est	2B2_6g
a:c'è	:KRd6Q
a:ca	=HBKEk
a:cachet	AJO^;H
a:cada	7Z5S?f
a:café	IKDHi8
a:cake	[LHJ7Q
a:calai	7JKOHk
a:call	J@48Ji
a:cambia	7Ha;VC
a:came	1H<MAv
a:can	GAERj@
a:can't	WCTHe7
a:cancel	PX8^a?
a:cancelaremo	jKG<A8
a:cancell	D>E74q
a:cannot	?JkFC=
a:car	3GOWo7
a:card	Y[PI:E
a:cargo	0bGB:b
a:carri	;EaYY9
a:carry	7FkQN=
a:carta	;d]L>8
a:casa	FJ?HdA
a:cash	O<1@0c
a:caso	<>OWd>
a:ce	Z:C1VR
a:cent	EF>a3e
a:centre	4IDLOa
a:cette	LMF?_>
a:chang	=D_;SV
a:change	M;'G^X
a:channel	@I_GIE
a:chaque	HYFG?a
a:charg	D__Z3<
a:charge	XKVa)H
a:chat	?MIN=g
a:che	PdTI>E
a:check	RT=GSR
a:cheer	:GHKBk
a:chequ	fCBFX8
a:chez	WH7Z6Y
a:chf	2_U<BT
a:chi	AG5@:q
a:child	4J:Daf
a:chinese	LNAMLd
a:chiusa	@KKJGd
a:chiusi	JMGMEa
a:chp	DKIL@h
a:christma	@C?H9n
a:chèque	e77B>G
a:ci	ULAU6Z
a:cinco	FK5KBk
a:city	<KCMCk
a:claim	/CmBWA
a:clas	7IBIRZ
a:classe	<GCF2n
a:clean	]M?NJP
a:clear	PF4J7a
a:client	bIXC7E
a:cliente	@a_@A<
a:clinic	9F4GXY
a:close	]E2D/c
a:club	ND<JmE
a:clubhouse	9LKM_G
a:coach	GF5<TW
a:cobrado	:A=JKr
a:cobraremo	XZ9X=A
a:code	?CP@R]
a:coffee	DKKM8j
a:collect	EfTF;J
a:collection	EVW<UT
a:com	INANKb
a:come	JRZDc:
a:coming	YDX>i-
a:comme	=YcJI=
a:community	9JIMGh
a:como	[Tb3.<
a:company	=KBAPf
a:complete	=NBLKa
a:completion	8JZONR
a:compreso	[:NdH3
a:compri	<@dI>K
a:compte	BaC<3Z
a:con	Q@M:aM
a:concern	9NFKGi
a:conexión	4C^JOW
a:consegna	ZHEK?N
a:consultation	EIJNKa
a:contact	4IF?Gj
a:continue	OKaECC
a:conto	OS6B<^
a:contract	ODja67
a:contrario	<>aX[.
a:contrat	YCSN=E
a:contrato	@K<YaO
a:contratto	]FMJ>O
a:controle	=FEH:l
a:convocatoria	DJCKe?
a:correo	6KcW:2
a:corriente	>H=JAm
a:cost	P<8B6e
a:costa	?@O>]M
a:could	2J?J>u
a:council	AM?J^I
a:count	aH:D[>
a:counter	bLaME:
a:county	<IPK?d
a:course	@KXNc<
a:court	VH2TOQ
a:cover	XTOX3H
a:coverage	JMdA??
a:cr	<=LMIo
a:credit	)<X@?h
a:cros	aMCMHB
a:cross	7MAJFm
a:crown	?IFNDk
a:cuenta	_R2?)J
a:cuota	.S697r
a:current	0JOEBe
a:customer	@LJB9e
a:cut	XG0EWW
a:d	9F2G7v
a:da	BGp33[
a:daar	>CCGAh
a:daarna	S8a2WA
a:dag	6DT>XZ
a:dagen	8J>MJn
a:daily	7K=Jad
a:dal	e82YKH
a:dalla	=5BYWX
a:dalle	LD:GMZ
a:damit	0G<B]j
a:dan	o4R5Q;
a:dana	DMJNCe
a:danach	C?aYI1
a:dank	8EDJGl
a:danke	J;HIBg
a:dann	]TY;<G
a:dans	Y<CU?X
a:das	YL0^OH
a:dass	PFM]8M
a:dat	97ST&h
a:date	R?NM<W
a:days	J8GBU_
a:de	aE:7ZV
a:dead	WChKJ7
a:deadline	AG;H>h
a:debit	,qXD9A
a:deductible	7ISEE_
a:dei	?Y:EQY
a:del	bSD9(W
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	SF>H9a
a:della	AB9CSd
a:dem	_E(O-V
a:denn	?L]T;P
a:deposit	=@VH7e
a:depot	DNJOFb
a:der	V7>[KV
a:dernier	fHJHG>
a:des	J><NQ^
a:descuento	;J^IDQ
a:desde	B7UEYO
a:desk	SFaE8H
a:despué	7=V[_@
a:detail	BINJ<b
a:deuda	LJJNGb
a:deurwaarder	[E>E;T
a:deux	4JW8=_
a:deuxième	CIDJFc
a:di	GEL7Cg
a:dicht	HN;LCj
a:did	?J3B?t
a:die	7SJbEV
a:dinner	ADANLf
a:dire	XIV]A:
a:direct	&vWDL6
a:discharg	BNNOHc
a:disdetta	XEa8BG
a:ditta	AM;F;i
a:dochter	SK?LaK
a:doctor	>NSMYK
a:does	UK^D>L
a:don't	V9EYKN
a:donc	.?I:3s
a:done	>AJCMa
a:door	>BF=Xc
a:dopo	<<lW;=
a:dos	B=G63n
a:dossier	]@YAQ?
a:double	GMGLAc
a:dover	7JKOHk
a:down	<D^H:M
a:dr	aA7G?P
a:drei	>Ga4b:
a:drie	@H]=?[
a:drink	?KEIAd
a:driv	ILaH;L
a:drive	OGZH9Q
a:driver	fI=H;E
a:droit	K?.E;p
a:drop	MX9F;]
a:dry	/DHB@h
a:dublin	HMFL,t
a:due	Q@EQ:]
a:dues	RFDI?W
a:durch	=EY^9H
a:dus	@6<:5u
a:dwarka	DJIMHd
a:dès	BI>I]J
a:délai	QDR@a=
a:día	JRa:VD
a:días	?U[IIO
a:e	7@aM>a
a:each	nO>FAB
a:early	4JYKUL
a:easter	TM<M:Y
a:een	=;IGaT
a:eerste	bECG]5
a:eight	@L]GRJ
a:ein	WaBQP=
a:eine	-A=2_c
a:einer	DLaAHJ
a:einfach	gAaS@0
a:eingegangen	FH6M5l
a:eingeht	bIFY?4
a:eingetroffen	AL8a2i
a:eingezogen	TZ:EG?
a:einzuzahlen	bK@I>D
a:either	SDLC>a
a:el	Y?^;>S
a:electricity	DMDMJc
a:elke	R[f9A4
a:elle	;?fR;D
a:else	]IR.QM
a:emergency	=E>NHq
a:emi	CMKNIb
a:employee	GMCGHb
a:empty	?MeJEM
a:en	U;ZFOO
a:enclos	;GUJJS
a:encore	WH8AEY
a:end	DFac4E
a:ende	DXdAE=
a:endet	XJPC8X
a:ending	3iACDM
a:ends	,EUPFY
a:energy	U?GKKZ
a:engineer	:JT>YU
a:enjoy	DJ<IAf
a:enter	aLAJBF
a:entfällt	5:?EXi
a:entra	>HNJC[
a:entrada	FIAGcD
a:entre	7<2B]O
a:entrichten	TG<GAU
a:entro	aI@E4_
a:entry	BM?K?h
a:envelope	QKaEa6
a:er	>TLVGU
a:era	:D<E;n
a:erhalten	O@W<8W
a:erneuert	MMDJMa
a:erreichbar	EMDGBg
a:error	9J:LEp
a:es	;KcFFO
a:ese	KAG7^S
a:est	27"-_x
a:estimat	MOBOGb
a:está	5?8G>p
a:eur	_,4>BT
a:euro	NYaT7E
a:even	BD:QfL
a:ever	KE;H6e
a:every	Fa@F<X
a:everybody	2F[>9j
a:everyone	6JDK@q
a:exam	PK_J>F
a:example	#D8]5w
a:except	JN:MSc
a:exception	oLBH]+
a:expir	>JiH<@
a:expiry	@MJKK^
a:extend	>LiSD;
a:extra	UGAF:b
a:f	GCEB@g
a:factura	c71a.C
a:facturé	<JST^8
a:factuur	?ECL>n
a:fail	ZDIUV;
a:faire	?H86aW
a:fait	9W@LEb
a:fall	PCa?9I
a:fancy	4L]J@R
a:fare	aZ0Ea9
a:faute	QJ=GaD
a:fecha	;GaR@J
a:fee	FUVY3S
a:fees	0HVJ;]
a:festivo	EB7C<m
a:file	t:R@18
a:fin	9FH@ZT
a:final	1CcE;Q
a:finale	ILKMHa
a:find	cFEDEG
a:fine	aBBA9O
a:finish	4F5J;x
a:fino	FI>DHk
a:fire	DJ@J?g
a:first	AQP;IZ
a:fish	=J;Faa
a:five	3L;[Ff
a:fixed	UJ@KEX
a:fois	BHQJDc
a:folgebeitrag	EM?NIf
a:follow	RAPB2Y
a:food	V@NH^C
a:for	DBCLNb
a:force	EN<N@g
a:forget	bKGM?L
a:form	.DQ;eL
a:fort	IHbGBF
a:forward	8F?JBn
a:found	XHNB5T
a:four	-FTTWR
a:foyer	CIBL7j
a:fr	GB3V5m
a:frai	Y@aEY;
a:frau	KG5AOb
a:free	"<K=Op
a:frei	99VBQU
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	GLaDDE
a:from	R:_<8W
a:full	MPZHc<
a:fully	;MBNKb
a:further	Y@n=<<
a:fällig	j1U=Z2
a:für	;+[QNU
a:g	S@/@8f
a:gaat	l*J=KH
a:gal	INKOHa
a:garanti	_HCS<K
a:gas	M:=E5b
a:gate	KFVB2X
a:gave	EJ:ONi
a:gb	<GUD9W
a:gebucht	:KFLCj
a:gebunden	@FF?TX
a:geen	[UK+/S
a:gegenstandslo	DMEGBd
a:geht	I?kN^%
a:gekündigt	FBVS@N
a:geld	oD?=E5
a:genehmigt	:E=JFk
a:general	FKBNDh
a:genügt	FJ6hO5
a:gepland	MKKMb@
a:geschlossen	5G0DSc
a:gesloten	;B;G1u
a:gesperrt	LGCI@b
a:get	<?5;Te
a:gets	=LaMCU
a:geven	HC?FWY
a:gewoon	9<eDJH
a:gezahlt	_M:JJO
a:geöffnet	CLCJ?c
a:gift	5I@A<p
a:gilt	@D6d;a
a:giorno	J<TH@]
a:giro	aKMNKB
a:give	:=gK:X
a:given	3HdFOL
a:già	UG]H:F
a:gli	VG<?F]
a:go	@TCON_
a:goes	TMIEh9
a:gold	>D[H>O
a:gone	9GT@dG
a:good	EEf?IB
a:got	IB9HUZ
a:gracia	W8=EBU
a:grade	=L;GaW
a:grati	5E7A[a
a:grazie	ZXBA7Q
a:group	HM9MFl
a:grupo	>C?X2_
a:gültig	>MaD@K
a:gültigkeit	HFdHC=
a:h	-5FJkH
a:ha	2=+C.~
a:haben	0LP6&s
a:half	SC5=R[
a:hall	@@0ClD
a:hand	]DJ?3N
a:happen	_=3B6W
a:hard	CL@f;O
a:has	J=;:Ph
a:hasta	ADG97l
a:hat	VD.AO_
a:hate	[G_ML9
a:have	kAAGPA
a:having	TL=ME]
a:hay	.?QO]J
a:hc	>OHOKg
a:he	9JRJTV
a:he's	ON@H]L
a:hear	9Ig?<R
a:heard	@HTNJY
a:heat	INHMJa
a:hebben	Q6BaBW
a:hebt	:B^FSO
a:heeft	^;GT1O
a:hele	CKEM7j
a:hemo	aIDJh0
a:her	eIKFS=
a:here	GFIB5e
a:herr	6IAHBl
a:herrn	?LDJKc
a:het	9FJXVO
a:heur	?H=_TF
a:hire	9KII=g
a:his	bK4W;O
a:ho	;E_ST=
a:hoeft	U@W8?V
a:hold	HE*9Md
a:holiday	VFKD=R
a:home	U@E?VR
a:hope	DD7E>i
a:hora	2BT@dD
a:hospital	?MDNaF
a:hour	0GTVbI
a:house	EIFFeG
a:how	aD8BYA
a:hrs	SB,EQZ
a:hs	9DT]];
a:höhe	5RGZCa
a:i	_:^GCA
a:i'll	cD.W/S
a:i'm	dB:S7I
a:i've	TM:[AV
a:ich	WA/QB^
a:id	9KYL7a
a:if	bCJ>QI
a:ignore	aJ9HAJ
a:igual	=a9iE/
a:ihn	7JQ1R^
a:ihnen	NUUP#T
a:ihr	<;D8Vd
a:ihre	e<R@8H
a:ihrem	HY7AEV
a:ihren	S@ELCV
a:ihrer	<Z]R:D
a:ik	fEa?I5
a:il	]0NROL
a:immer	XJcF@=
a:importe	c9BI?H
a:inc	EJGMMd
a:incasso	EW=CVW
a:inclu	_ED]?G
a:includ	LBaG=O
a:inclusive	QGYa3:
a:inkl	@_UH>I
a:insieme	UZ@DER
a:instalment	T?HMMS
a:instead	W:0>QY
a:insur	CJiKI:
a:insurance	O8QA>W
a:intende	LMbYH6
a:interest	NDeD8H
a:internet	7=EMAp
a:into	MIaV3D
a:is	H@LM@e
a:isn't	7J^I;]
a:issu	DGhTH>
a:issue	aZCDHC
a:ist	A6EPS[
a:it	;IYG_P
a:it'll	=J@IRe
a:it's	Y@H@YL
a:its	_FYK1H
a:iva	T]=FGE
a:j	2HDLEp
a:ja	Ma8C5P
a:jaar	5NL^9V
a:jahr	-;Ta9M
a:jahre	CFBG=i
a:jan	@NKNKd
a:je	WC3aDV
a:jeudi	MOMN<f
a:jeweil	AL[B3b
a:job	7LXCAj
a:join	<J1I@t
a:jour	NJFT7]
a:jusqu'au	HWAA=^
a:just	OCRB5U
a:k	8E7D:q
a:kan	;DR@3k
a:kann	CDW?PV
a:kanzlei	@MEcEG
a:karte	N]=XR=
a:katja	DIGNl4
a:keep	W>R98W
a:kein	T>5^9S
a:keine	1>MTCa
a:keys	4KaJ=a
a:kg	DJEIBf
a:kinderen	BKCIIc
a:kindly	IICC;c
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	1=CBQ]
a:knee	EMENHa
a:komen	0BZ._V
a:kommt	9ERXAX
a:konto	UX>?@R
a:kontonummer	FMINJa
a:kort	ZH=BCW
a:kostenlo	:J>[2_
a:kostet	HI8LJh
a:kr	h.28+A
a:krijgt	5C8B3u
a:kunnen	=IXWW5
a:kunt	6FV;4e
a:kwh	0<MJ@p
a:kündigen	[DCf:5
a:kündigung	>E[UY/
a:kündigungsfrist	KL]>IV
a:kč	a65>/I
a:l	8GXI<X
a:l'anno	6YQ_Q9
a:laatste	4WeW9:
a:label	;MXR]2
a:land	9ICMHk
a:landlord	eGUKC;
a:lane	ENIOHc
a:lang	?K?a;S
a:las	F1OW_B
a:last	QK.RDe
a:lastschrift	1l?CF@
a:late	aA:FLJ
a:later	TaXWS9
a:le	GUUK@R
a:lease	J?Q]BJ
a:leav	QA?d4O
a:leave	]B4g5F
a:left	%CgCOP
a:lei	?WZVS@
a:les	XO6@cE
a:lesson	5L<V?n
a:letter	TDB?4_
a:lettre	EKPa?E
a:letzte	A[C_G<
a:level	FK@N[N
a:library	cHBG9Q
a:libro	?C<I=l
a:licence	_H[@??
a:lieu	FK@BHf
a:life	7CGJAj
a:lift	?JFEJg
a:light	:[=I@]
a:ligne	^JC]?<
a:like	C@DJV]
a:limit	aKUMF@
a:lindqvist	BIjLD9
a:line	aHaB6@
a:link	+FG:al
a:lisbon	4>6Dk;
a:list	WBaU"F
a:litr	DJKMDg
a:little	]L?M<P
a:live	XE6I6X
a:lo	@-hDaB
a:loan	<LFMIj
a:local	^GQK?J
a:location	VJ?KFR
a:lock	XXbT:/
a:london	9@9Jp0
a:longer	9Cp1EG
a:look	RGWF3N
a:loopt	HEaW=A
a:los	<WMM?Z
a:lose	JJiH:5
a:lost	GEt?.2
a:lot	1I:MDu
a:love	[J@KDU
a:lovely	>L>MaX
a:lunch	5@GM=p
a:là	TCMSf7
a:läuft	?IOZBQ
a:m	8BGDX_
a:ma	7D^D:W
a:maand	8Ml68C
a:maanden	:>Z8Ha
a:maar	AF?I6o
a:made	]E><6W
a:mag	9G7:5p
a:mail	1^@h?J
a:mailbox	^M>JCQ
a:main	KMDNCf
a:make	cMUDU8
a:maken	lGJKA8
a:mal	9aEHDP
a:man	aK5E4b
a:many	ALDCdE
a:mar	AMKNLb
a:march	_GXL@>
a:mat	ADWE>Y
a:mate	YBQ>MD
a:matter	lK:J@<
a:mattina	?G;Gh=
a:may	UC?3;f
a:me	b;F@7M
a:mean	aJAKAI
a:mediodía	DGTCh5
a:mee	T6P;XF
a:meer	24RU1c
a:meet	FOKMbA
a:mehr	GBPQ2b
a:melden	>IF=XY
a:member	MHSB:U
a:membership	_?6d=G
a:merci	M?XGXN
a:mes	6UMRBU
a:mese	+XPOIT
a:mesi	9<HT0g
a:messe	JMDN9l
a:met	FDS+R[
a:meter	MHALCh
a:mi	e>I5QC
a:midi	g=26SI
a:midnight	RFMI>W
a:miete	8<VIHe
a:mijn	G?TVIO
a:mile	?INK@b
a:min	H9>G;j
a:minuit	K?kX;)
a:minut	@KMI.n
a:mir	XGP?WB
a:miss	aC?KPK
a:mit	M;?ASc
a:mittag	CLDe;B
a:moet	4HY>Ca
a:moeten	KMHMFc
a:mois	;PgDHC
a:mon	SJ^]&G
a:monat	W<FY?N
a:monate	8KXBE[
a:monatlich	EYfMM7
a:monday	5K?HCm
a:montant	gY?B@9
a:month	[HEbIF
a:month's	aJ;HHV
a:more	Z:P;DS
a:morn	E>6DSa
a:mortgage	SCaK@D
a:move	/EWS-Y
a:moved	YNMK5Z
a:mr	1AJH.u
a:ms	7B=B8n
a:muss	PAa6a9
a:must	]FZ@=D
a:muy	iA?DG<
a:my	]F9D0Z
a:más	a<A9;Z
a:même	ZDXMc3
a:möglich	8HX5^K
a:müssen	DGFg8H
a:n	[5>@=T
a:n'a	;J^GGS
a:n'avez	YP=KHM
a:n'est	8FPCQ]
a:na	5B9:^]
a:naam	VKJLaA
a:naar	a8A4RS
a:nach	A:J?0p
a:nacht	BB9E_P
a:nada	YHDb:>
a:name	4IoD+Q
a:named	SIUL<P
a:ne	V5UHIO
a:need	F6O7aT
a:neft	EMKNJa
a:nella	GJAHe>
a:net	EZ@JGX
a:netto	fXEJJ3
a:neue	1<PO2b
a:new	MKMV/Z
a:next	B:bE[E
a:ni	>CQW:X
a:nicht	:C[ZHN
a:niente	RFR[;P
a:niet	R?IR<Y
a:nieuw	??DH;g
a:nieuwe	Z^Y5V4
a:night	*CKCXZ
a:niks	YA_C;P
a:nil	)G=H=x
a:no	L1TUBW
a:noch	a>(?aI
a:nog	a=OZ/G
a:noi	9XS?WP
a:non	@2U_>U
a:none	FCcA8E
a:noon	"AH=a^
a:normal	LO^GY>
a:nos	9@a=3Z
a:nostro	KE<B>d
a:not	V?KO>U
a:noth	.2YBHh
a:notice	fCR=[;
a:nous	a/QR[9
a:nouveau	?EW?A[
a:november	LK@LMb
a:now	V<?E3a
a:nr	HMHNCd
a:nulla	6[WNaH
a:number	X>b@)J
a:nummer	GM_=DJ
a:nuovo	BGRJ;^
a:nur	,I,:Cs
a:nächste	4BSU;U
a:o	kTGUC0
a:o'clock	WE=G:V
a:oct	FLLOKa
a:oder	eB/UFA
a:off	FLYO5R
a:offen	g8>E7N
a:offer	NHN:US
a:office	[:RE>Q
a:ogni	EJ:M7j
a:ohne	aAU.HO
a:old	*?]AOO
a:om	J89Xv/
a:on	fRQP7B
a:once	MGQ[:P
a:onder	bMJLK@
a:one	?;S;VY
a:ones	=Z;@V]
a:online	SS@UNP
a:only	TBGAaC
a:ons	:?9VQW
a:ont	HLCMCc
a:ontvangen	-2R?<l
a:onze	c?7;MK
a:ook	:=L<Na
a:op	Q;/O@k
a:open	e8;L8M
a:option	7L>WCi
a:or	fBYTY"
a:order	KDK5gE
a:ore	-3%I|9
a:original	;LMKHa
a:ort	@=EMFi
a:other	dHaTE3
a:otherwise	V@U[K7
a:otro	>RTbW4
a:ou	bF[_,3
a:our	C@Y@5^
a:out	]@9FcJ
a:outside	^J9CVA
a:outstand	2H>JIk
a:ouverte	cC>MGC
a:over	7JO6Jh
a:overdraft	HLDNKa
a:overleaf	RNAJ?^
a:overmaken	mIEF4:
a:owe	EGMGEa
a:owner	@GZH<T
a:p	7@(A[a
a:pack	<K=JCk
a:paga	4F0>So
a:pagado	P>aFDN
a:pagamenti	CZbK?B
a:pagar	jKB??;
a:pagare	jDBC=;
a:pagata	'CIKKy
a:pagato	M@ZEBM
a:page	U?8F4_
a:pago	C8LGEe
a:pagopa	oHCFG0
a:paid	IB/LKg
a:pancak	KNIN<g
a:paper	iCID0J
a:par	3OKUAd
a:para	Z9H=LW
a:parent	EI<Fl;
a:pari	DIQL@]
a:parish	:KFMXR
a:park	FH7Em;
a:part	%DaPYK
a:parte	]E[JH4
a:pas	Y3[FQE
a:pasa	]JEC1_
a:pasaremo	8OER@a
a:pass	OaHV8O
a:passano	HIUF6d
a:passe	U9[HBI
a:passport	HG@G;f
a:passé	VFRBY@
a:past	EIOJ=^
a:patio	EF>I:j
a:pay	l;,SIE
a:payer	ZUA=:X
a:paying	9NHISg
a:payment	Z,UCYG
a:payroll	JLINaD
a:payé	;IHMJj
a:paz	WF;];K
a:penalty	aK>JAI
a:pendiente	aAJNNA
a:penny	bNC^F=
a:pension	;K>A_Z
a:people	JLBYa?
a:per	8NDJFj
a:perché	[DKY2L
a:period	RHCC>b
a:periodo	];TRHF
a:permitt	IKNK>a
a:pet	aAWJJ?
a:petrol	]J^MC?
a:phone	L:aXI8
a:photo	MF^J;K
a:piano	DM@G_O
a:pick	9LaY9A
a:pipe	=I=K^N
a:pièce	>M9>fJ
a:più	RB0]3X
a:plac	LLaIZ@
a:place	fF8BTK
a:plann	<G?LeI
a:play	=IeGa:
a:plaza	R=4A0m
a:plazo	Q6aD7N
a:please	d>H8[<
a:plot	DHCL@g
a:pls	r?@=V,
a:plus	f<IW@D
a:pm	3=>Na[
a:podremo	<GN:cG
a:poi	U:TUOC
a:point	=LQIEb
a:policy	AG[[]:
a:polizza	VH=P@^
a:pop	[^FK@D
a:por	H/SO2f
a:porque	AKONa<
a:port	DL@L=i
a:porta	>IWEh4
a:portal	@I7I^Q
a:post	B?JMUZ
a:poste	BNUZA<
a:posto	BJ>JXS
a:pour	HR1YK^
a:pranzo	DG@F>h
a:prei	AIPB>]
a:premium	K9EBTa
a:present	a?CG?T
a:presso	]E9@TH
a:prezzo	=YD=VX
a:pric	DK5FAk
a:price	1V[AKQ
a:prij	SIW86_
a:prima	^BP7DM
a:prime	JKFNMa
a:print	:F]R/S
a:prix	;JLR:Z
a:prize	]I?K>O
a:pro	FKAZ;a
a:prochain	_?1L<e
a:property	XDbJB@
a:prorroga	MNeIN>
a:prosegue	AHd]?:
a:protection	@>8BDo
a:provid	6FUITS
a:préavi	IIbCCB
a:prélèvement	=^9DHS
a:présente	DKFLLc
a:pt	IIAb?H
a:public	hGWJB5
a:puis	IEXB@U
a:pump	6L9ICl
a:purch	?KMOOc
a:purchase	1ZGKBa
a:put	UTR7LK
a:può	WKM<6[
a:póliza	bDRHAI
a:quai	JMEL?e
a:quarter	=NQMBb
a:que	ZCK/WR
a:queda	W@N:Ea
a:quel	NKj6E8
a:quello	HIg??A
a:questrade	DIKMMa
a:qui	T@5T7Z
a:quien	@K>F:k
a:quindi	7DKABe
a:quoi	UGJDd9
a:quot	dNMMGG
a:quote	CK@LEf
a:r	L^XA8F
a:rain	AJ>K;h
a:rata	QW=YEG
a:rate	V?_E:H
a:rather	]GYQ5H
a:re	U?NJBS
a:reach	.IlG6N
a:read	JI=EIf
a:ready	bIAODG
a:reason	FLMHaE
a:recargo	V;:A>U
a:receipt	GE3FaN
a:receiv	&A>IA~
a:receive	7G^C@L
a:reception	GKKJ<a
a:rechnung	aL]D;C
a:recibo	@S8TCX
a:reconduit	>GT_@F
a:record	GI?JBh
a:refund	?GJ;^X
a:reg	ZLCG>U
a:register	:BZ@[L
a:rehearsal	=EFL?j
a:rejeté	C8HMKi
a:reken	IaA=<U
a:releas	[J9JBY
a:release	^H?GBO
a:remain	g=:[9?
a:remov	EN_I?F
a:renew	+N^aMD
a:renewal	QUPg48
a:rental	JHCMMa
a:renueva	:FXT>Q
a:reopen	7NLMDn
a:repair	>LKHCa
a:replace	;LROLb
a:report	QH^F3O
a:request	AG7KEm
a:requir	<F<IcJ
a:requirement	:OANJi
a:rest	mY5>d"
a:resta	@[9g6<
a:reste	7Y<C>e
a:result	^DQE4K
a:retail	JMJNIa
a:return	F:M=Cd
a:review	YKGL@P
a:reçu	9FSHTZ
a:rien	8WgX5B
a:right	RC_:NB
a:ring	LE;:,t
a:rinnovata	CN;dCW
a:rinnovo	LKBDHc
a:risulta	JFAJIe
a:road	JIMK:a
a:room	8C8EjD
a:rosenmontag	FJ>KfA
a:route	BG7aj4
a:rs	hB1C5I
a:rt	FKJNKa
a:run	HKCLh;
a:runs	AL]:c<
a:régler	iMHI=:
a:réglée	.CBLHu
a:résiliation	HZU@IK
a:résilié	_FN;FM
a:s	KZWD-R
a:s'il	aJCGM@
a:sa	RG9C9h
a:said	0@8F4~
a:saint	AKDN>h
a:salary	5FFKDs
a:saldo	DO:SBa
a:sale	PFNI-Z
a:salida	BIJHaC
a:salle	7?6DhF
a:salvo	AFaP=J
a:same	EOVC?X
a:san	9E:FDe
a:sans	C;@<Ud
a:saranno	>HA?Ah
a:sarà	a7T;TA
a:sat	<LAF5l
a:saturday	;L:JYZ
a:sauf	EHb:GF
a:save	:G8G;k
a:says	WJ<IBa
a:scadenza	LMDIIa
a:schautag	CKENIa
a:scheme	HMFaC?
a:schon	8E@D;o
a:school	HCH?t4
a:schreiben	^G[NG9
a:schriftlich	<G0[g-
a:schrijven	-r6Y5:
a:sdd	AcHJ;B
a:se	EHX@NV
a:season	;L9YDh
a:seat	YE46_G
a:sec	EKILIb
a:sech	CHJ;Cb
a:second	B>=E<h
a:seconda	PX>IFV
a:security	KOeJY8
a:segunda	[IFI^=
a:sein	Z;9a^4
a:seis	:=PZ?X
a:selbst	@Z?=cL
a:sell	_NaIH6
a:semana	D?<BWa
a:sempre	DWaI@C
a:sender	II=HYS
a:sent	FF5BUb
a:senza	WCRS.P
a:sera	eP^KE0
a:seront	K;J_BQ
a:serv	AJZLa:
a:servic	>IaKHO
a:service	:AeAPJ
a:set	YINA?[
a:settimane	=ATGUR
a:settl	0C@J<q
a:seul	DJcDW:
a:sgd	]I:M=J
a:shall	ZE]5Y4
a:sharp	IL=L9l
a:she	eHVB5@
a:sho	FLJLCa
a:shop	^EdHV.
a:short	8K9I[^
a:shout	<MUK<_
a:show	3A1=Qt
a:shown	QI;KC]
a:shut	IG[K8K
a:si	E7OWGW
a:siamo	AD?F7n
a:sich	CCVK<X
a:side	ZK;I<V
a:sie	5OW[CN
a:sig	?KIOMf
a:sign	MFW=RL
a:signature	AC5Da]
a:siguiente	41]==a
a:silver	:KXH;Q
a:sin	:4I)Yc
a:since	O<ZFNK
a:sind	6BUWIW
a:sinon	ED6aSO
a:sister	CI:ICj
a:sit	fFAJBH
a:site	:ZTG?R
a:six	;HaJPW
a:skonto	gIDJE@
a:slip	^IOD?M
a:slot	JLa6BW
a:sluiten	[B=Fa=
a:small	NJ?KD[
a:sms	ZI>A[F
a:so	GJ;:^_
a:sofa	NL@JaL
a:soir	9DaPW6
a:sola	EJjKI:
a:sold	TLHFc6
a:solicitor	lKFMJ4
a:solo	*;a5Aj
a:some	?K>IEh
a:somebody	SLT?d1
a:someone	NKA?aL
a:someth	@KJJN^
a:somme	^VC<]<
a:son	3H7@Vo
a:sono	WCYU8@
a:sonst	>D:]PV
a:sont	PF6VaF
a:soon	;J?I?h
a:sorry	IG;H?f
a:sort	TGPG5U
a:sospesa	]ADE>R
a:space	>MHMaV
a:spese	eGAE@D
a:sport	@J]Eg7
a:spring	2VDD:e
a:spätesten	NO_GN?
a:st	LICK:c
a:staat	fA09a:
a:staff	>L=L?o
a:stamp	SI<HSW
a:stand	i;RU,>
a:standard	AFaF9L
a:start	XDJC"]
a:stat	?NaK[@
a:state	8M?KFi
a:statement	EH9IDj
a:station	_KPE9N
a:statt	<<6BEn
a:statu	<DUH8Z
a:stay	LQf5S=
a:stehen	CMDLEb
a:steht	>FDJCi
a:stilzwijgend	DHnFD1
a:stock	;L?F@l
a:stopp	9?EBaa
a:stopt	YE:c>@
a:storage	YEUL?I
a:store	V>ZC^?
a:storniert	<KJLGf
a:straight	KK8IJk
a:straße	:D;F;n
a:street	<J5I<p
a:strom	VB@CAW
a:stroom	f=KCAF
a:student	QG=K>f
a:studiedag	EKEJ8j
a:studio	>H9J=m
a:su	,P?DhR
a:sua	<A2E@p
a:subject	>K5KBn
a:subscription	FaaCH?
a:suit	lEAA9>
a:suite	CYC[=T
a:suivant	@VALDa
a:sul	RA6E8b
a:sulla	HdOF=C
a:sum	l92G>=
a:suministro	eIBEAC
a:summer	@LNB_O
a:sun	AMAL<l
a:sunday	GJBK;e
a:supply	TGFE@[
a:sur	Da:5EZ
a:t	R?,D2g
a:tag	aD=Y7E
a:tage	;H<H=s
a:tagen	;EDKIh
a:taken	G/5KWd
a:tap	]LFL<V
a:tard	_<M^B<
a:tarde	f=;?6M
a:tarjeta	Oh0;QA
a:tax	FOI@Ab
a:te	KR7[UJ
a:tea	XG;H;Z
a:team	8HFKAg
a:tell	9EFaOX
a:teléfono	;HaQ4L
a:ten	UA<DWP
a:tenancy	1L=JGo
a:tendrá	:IAGX[
a:tenzij	aHT?AG
a:termina	@c.GKK
a:terminant	GS?KJV
a:termine	QBZ89P
a:terug	2EYVYT
a:text	<GXGLW
a:th	b8IK=K
a:thank	OAFF<^
a:that	S?bRU9
a:that's	b>HWIA
a:the	cAMLJL
a:their	aFOV,J
a:theke	kI?DG5
a:them	LCQ4F^
a:then	]Fk?I1
a:there's	?>1XWa
a:thereafter	M]_KF<
a:they're	5JVHC]
a:third	@LCNKh
a:this	K2OH1b
a:three	0=I8Ub
a:through	3a"E7z
a:thru	HJ;MGj
a:thursday	TLEK2e
a:ti	CX;B=_
a:ticket	GAH<Of
a:tiene	B@LAAa
a:tijd	XGaDM;
a:till	%EJXiD
a:time	PE^?LK
a:to	MC?MQb
a:today	9E<MAm
a:todo	.dGZ:G
a:together	?dFLEM
a:told	SH9C;^
a:ton	WEUY>C
a:top	a6XF:N
a:tot	<B%XBo
a:total	L=FD;a
a:toujour	<JDKJi
a:tout	C>N>O]
a:trae	<D?Gh?
a:train	>F;@Ug
a:transfer	?IIKDh
a:travel	>M6KaL
a:tre	8AI=X[
a:troi	:NQA?h
a:tu	AhS77F
a:tua	8APHDg
a:turn	3O:a9d
a:tussen	<A5CYV
a:tutto	SXX?TA
a:twee	S@M=QS
a:tweede	]XAH9L
a:twelve	=IM^@V
a:two	(<H;Y]
a:type	KNGOKa
a:u	:-[AJe
a:uhr	32EMpB
a:uiterlijk	XG[E6S
a:um	5?AHQa
a:un	"FYA4m
a:una	F4==Qf
a:und	ZB^I?M
a:under	WF^A7G
a:une	CWM3Ia
a:unit	RA]D0N
a:unles	aF{5G#
a:unpaid	MT@KHU
a:uns	G<.T[Z
a:unser	cJAF@M
a:unserem	hBU>A8
a:unserer	>N?D[a
a:unten	aZGF>;
a:unterricht	DLAF9j
a:untersuchung	@HMMKc
a:until	[E-SRa
a:up	]9A:JY
a:upi	+R]H>X
a:upstair	EMHK7h
a:us	HVYO<O
a:use	RU0GU_
a:used	BI^F4V
a:using	Q>1FgH
a:usted	3>XB9a
a:utc	DKIL<_
a:uur	%51DwE
a:uw	LSA9YR
a:v	<BAI4v
a:va	[=O8FP
a:valable	II;LIi
a:vale	=@P[.a
a:valid	=JGIGa
a:valt	UCeG<7
a:van	fZHC=H
a:vanaf	TC?CNW
a:vanzelf	DclHJ-
a:variable	6HfJJA
a:vast	WFDY,]
a:vat	,6q@@3
a:vehicle	aHNG=Q
a:vereinsheim	XB?EML
a:vereinskonto	lK@?C<
a:verkauf	@HFMCe
a:verlengd	=?WR9S
a:verlengen	@J_D]:
a:verlängern	BLK]U7
a:verlängert	ADQP>Z
a:verlängerung	@I]Y7>
a:vermeld	dKHKI>
a:verrà	jALAV2
a:verso	SF=Hg8
a:vertrag	UI7aCX
a:very	bI?I<S
a:vez	>[:H>Y
a:vier	<DJEaP
a:vieren	>@6DeH
a:view	OH?M@[
a:virement	R:9A=Y
a:visa	*_.F:b
a:visit	6KZJWL
a:voi	6L:aRO
a:void	JH-=>p
a:voldaan	G=EC9e
a:vollständig	7ICH@o
a:vom	O^@EME
a:von	Oa@=HP
a:voor	BMJ&Id
a:vor	&ON[Da
a:vorbei	4DfDPE
a:vorher	6Ek3[2
a:vorliegen	EF4^MT
a:vormittag	CNKNMb
a:vos	]:FGDN
a:votre	_V"QZD
a:vous	cW[7K:
a:w	BITF;]
a:wait	bJUC5B
a:walk	4FUKcN
a:wall	CFDL@e
a:want	RE/ZG_
a:war	5S9G8n
a:warden	ALcGAE
a:warm	CLCCh=
a:was	>>FB5t
a:wasn't	ANGOIf
a:water	9CME-q
a:way	UL9L<c
a:wdl	EKKNLa
a:we'd	UESI;P
a:we'll	P^R=LH
a:we're	Y@6I<W
a:we've	4DLDWa
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TNI+a
a:weekly	:IWILS
a:weer	<8aT5a
a:weg	R?a?(Q
a:wegen	RK<E3h
a:weggooien	FIDKGb
a:weil	@aT_@9
a:weiter	7BaV5K
a:weitere	WS;O:T
a:weken	AC@ENi
a:wel	BBBKBi
a:welcome	@E/Fa]
a:well	PH8I8f
a:wenn	>HYK@X
a:went	?HBNEk
a:werden	/4NDaW
a:were	>F4H=v
a:werken	BIAL;k
a:werkstatt	@M?HYa
a:weten	:HVC_H
a:what	/Bf>EX
a:whatever	<GbK_7
a:when	a:h?.?
a:where	>M]@aC
a:whether	PL1,pL
a:whichever	6FTD4e
a:while	=J<J@r
a:white	<KC@^a
a:who	mH/EL>
a:whole	dE=GCE
a:wie	@D^AVH
a:wieder	Q]KQ"R
a:wij	LSH5XR
a:wil	YHb??=
a:will	WIbFH@
a:wilt	EK>aJR
a:wim	KMB]<U
a:window	mN;F4F
a:wir	FG5aUV
a:wird	J6THDX
a:wish	2JKTQW
a:with	2QP;Xb
a:withdrawal	2AILAt
a:withdrawn	aJLLFF
a:within	6K1JQt
a:without	RYU5a>
a:wochen	>HhA<J
a:won't	C;Qj@G
a:worden	9@LGCf
a:wordt	R+_XT;
a:work	)JV?T^
a:worth	:EKL=k
a:would	nEMFE7
a:wrist	EN>M^P
a:write	/Da54c
a:x	DA99Ir
a:y	HKeNAG
a:ya	1XG[.Z
a:year	?9bY9P
a:year's	UKUZ@@
a:yearly	;aAAe<
a:yet	iHKK>=
a:you'd	PET;VK
a:you'll	=?kA]=
a:you're	C[<_GU
a:you've	Z@G;BS
a:your	OPPJ@U
a:zaal	DI?Eo3
a:zahlen	;]BAH]
a:ze	:GU8WK
a:zeggen	eI>XD@
a:zeit	RE/S2d
a:zelf	5Z<FJg
a:zijn	W6;SNP
a:zit	EDWa:D
a:zonder	:EgEEB
a:zu	[S7IQL
a:zum	PC-Y0i
a:zur	FD5ZXK
a:zurück	*F3JlR
a:zurückgegeben	BAJNHg
a:zusammen	8FMNOa
a:zwei	J>M47a
a:zweite	CM@[f9
a:zwischen	9B3@_K
a:zł	e25:-C
a:{x}	GG"KW~
a:¤	[PGG9[
a:º	>AeDL@
a:ça	aFXH@:
a:è	@GA13~
a:échéance	>AJNIg
a:été	6:MFEl
a:être	MDNa3C
a:über	:KSEL^
a:überweisen	oZB@<.
a:überwiesen	@<CKKi
a:übrigen	;@6DRa
a:⏎	h3R39J
aa:! !	4B9IOm
aa:# #	KI:EGa
aa:# %	S7LA0a
aa:# .	5J3UmM
aa:# :	"<OImT
aa:# ;	XF>LZE
aa:# a	;;R=fH
aa:# ab	8fDJ[;
aa:# actual	HMLOIa
aa:# af	@fBAF>
aa:# al	IZ:Jf8
aa:# alle	ME;HPW
aa:# am	)=S@aT
aa:# and	P=0YaG
aa:# anni	@>JF=h
aa:# at	9K=IaO
aa:# b	MI6J6i
aa:# betaald	4MKONm
aa:# bezahlt	5JJMMl
aa:# bis	bB6=WF
aa:# by	Zc:FZ2
aa:# c	:FSKBX
aa:# cr	<=LMIn
aa:# days	O9CD2j
aa:# de	T^4U8S
aa:# dr	WJIL=W
aa:# due	PLFL<Z
aa:# dwarka	EJJMKa
aa:# e	FA4YZM
aa:# each	lAaKA*
aa:# en	8A8B[T
aa:# eur	]46A'V
aa:# euro	T[M2JK
aa:# f	;GVHQQ
aa:# for	f<+Ag5
aa:# from	aH4?8a
aa:# gal	INKOHa
aa:# gb	<GUD9W
aa:# goes	=cEEV@
aa:# h	'6CKrC
aa:# heur	?H=_TF
aa:# hora	<J]EWA
aa:# hour	=LT]BJ
aa:# hrs	EB,FRa
aa:# hs	:EW]^6
aa:# in	b:-Di2
aa:# is	FB5EPg
aa:# katja	DIGNl4
aa:# kg	EKFIFc
aa:# km	9BKESV
aa:# kr	Y88A8N
aa:# kwh	:I.LB~
aa:# kč	a65>/I
aa:# l	>I?MGk
aa:# litr	HKMNFc
aa:# m	CHEL7k
aa:# maanden	GGBJAe
aa:# mese	IDGKFa
aa:# min	8JAL@p
aa:# monate	ECS>SY
aa:# month	RBBR:a
aa:# more	fFDNJ@
aa:# no	EOLMf>
aa:# noon	JNTN9Y
aa:# of	U@8H:a
aa:# off	MH=KCb
aa:# on	aP0LFK
aa:# open	pDHI@3
aa:# or	>KZYCZ
aa:# p	9E1EaO
aa:# pagata	-GLLKr
aa:# paid	-GKLJv
aa:# payable	aIJMDE
aa:# per	N5[=]C
aa:# plus	^W=GL?
aa:# pm	5=?N]X
aa:# receiv	2GLMIo
aa:# service	>KZNKL
aa:# sho	FLJLCa
aa:# tage	<J=I>p
aa:# te	<HGIFl
aa:# till	0H5JgL
aa:# to	5U%LFl
aa:# tot	?E?REa
aa:# total	AKNNNd
aa:# u	I:#Si@
aa:# uhr	63FNkE
aa:# und	9B3@_K
aa:# utc	DKIL<_
aa:# uur	"53EqJ
aa:# van	<2GMBt
aa:# vat	06w@B*
aa:# will	_>0WZE
aa:# with	5H5LYY
aa:# x	BHGNAg
aa:# y	HH:H]I
aa:# year	<D[<2S
aa:# you	9JVLIZ
aa:# zł	e25:-C
aa:# {x}	OU9F:S
aa:# ¤	[I?E6X
aa:# ⏎	aR6C6R
aa:% #	.ECNJr
aa:% .	UC8ICa
aa:% skonto	hHDJD?
aa:. #	YM?@FT
aa:. after	]NaLF7
aa:. ask	7JLJ<e
aa:. m	FI6JaJ
aa:. no	Q>QA:Z
aa:. please	4MbL4[
aa:. thank	dFDNLD
aa:. this	fGCLJ>
aa:. you	M@E<,f
aa:. your	G>ND9[
aa:. ¤	^<@O2P
aa:: #	<9LGaZ
aa:: de	KODN=j
aa:: no	WL?E;S
aa:: une	?I5B:n
aa:: {x}	YQ;D[G
aa:: ¤	abOO/6
aa:; #	QJUL8Q
aa:; after	GKNV[7
aa:; de	AA6d=W
aa:; from	KLFG<_
aa:; if	KZZA7S
aa:; in	8?SUXL
aa:; no	;E7C>p
aa:; otherwise	YLS]76
aa:; si	QIXb:4
aa:; we	XJ1?Kc
aa:; we'll	4KUK;d
aa:; your	MG?HDZ
aa:a #	=5*CbT
aa:a day	bNQI_1
aa:a free	>K?@?j
aa:a further	SHjLO4
aa:a la	YHTZU4
aa:a las	O3X_W8
aa:a m	:HbGMH
aa:a month	bDJURA
aa:a new	DDlC5@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	ZJ]UD6
aa:a {x}	">(G<~
aa:a ¤	EY=UBZ
aa:a été	A<?HHo
aa:aan de	hI?@0S
aa:ab #	A;2;?l
aa:ab .	ZI_SW0
aa:ab und	@a?IJY
aa:abgebucht .	6mFMH6
aa:ablauf {x}	LMEJ=g
aa:about #	GL<MaM
aa:account #	cHNNJ@
aa:account .	@H[IaG
aa:account is	=aFLIP
aa:ach deposit	:HMNOe
aa:af .	]TN9HH
aa:af van	:bIIKD
aa:afgeschreven .	a2HMIK
aa:after #	KH;GJ]
aa:after that	KGYWS>
aa:after which	KIZA4T
aa:again .	3G2I<w
aa:again on	GLNOKa
aa:agre .	Y=ALKQ
aa:ahead .	9=VKFh
aa:ahead of	COJOKc
aa:al {x}	+D#I2~
aa:alle #	+:7>~,
aa:alle ore	AI/ACk
aa:allow .	GM@ODc
aa:altri #	ZH]UE<
aa:altrimenti il	KLAGd7
aa:alway .	eHDM?@
aa:am #	YH<IUL
aa:am .	,E*HbP
aa:am at	JOCOKd
aa:am to	HL>M0w
aa:am {x}	_ZN<)M
aa:amount ¤	;GNNOf
aa:an .	2B0X]Y
aa:an dem	UKB^F@
aa:an den	<K=DaN
aa:an der	jH7>L5
aa:and #	P@5FYP
aa:and a	2GPHPY
aa:and again	DJENGc
aa:and are	>KWMEb
aa:and between	KMCMMa
aa:and bring	_IaLS2
aa:and come	CL@NIe
aa:and ending	IM;ONf
aa:and ends	LN9NHj
aa:and get	1H8E:s
aa:and i'll	bG-X5I
aa:and no	TIka>1
aa:and not	^OaID2
aa:and noth	VH]D;C
aa:and our	6K:MEq
aa:and pay	DKCT6f
aa:and reopen	@NLNEg
aa:and so	dcVMD.
aa:and that	CMJLHb
aa:and the	Z8aA"M
aa:and then	FWdF[5
aa:and there's	QK8[aC
aa:and we	L@NW,]
aa:and we'll	N-+MNi
aa:and we've	>L=NHk
aa:and will	.HWE8b
aa:and you'll	9HZ?aG
aa:and your	aIS0=M
aa:and {x}	TQ5J0j
aa:and ¤	bV8KLC
aa:anno .	FBKF?^
aa:another year	BMcTS6
aa:any time	9L>MYU
aa:app .	aLCIV8
aa:apply for	<NbMIL
aa:approv .	?OEOId
aa:are coming	CNBDbG
aa:are not	9N3HJo
aa:art .	JJeMB>
aa:as alway	XH?M>Z
aa:as it	@NeKF?
aa:as its	aKfGH8
aa:as usual	T^7J?K
aa:as you	@=/;Mx
aa:así que	=B=KBo
aa:at #	-=WGgC
aa:at noon	9J9F_X
aa:at the	Q@RESL
aa:at ¤	1<LWD^
aa:atm wdl	EKKNLa
aa:au plus	_<N^E9
aa:au soir	9DaPW5
aa:au {x}	GG"K<~
aa:auf #	IMCNKc
aa:auf das	dH6>7S
aa:auf dem	j>25<E
aa:auf ihr	4@BJIn
aa:auf ihrem	.GGGEq
aa:auf unserem	lEC@E4
aa:aus .	F;Z9GU
aa:aus dem	GKFNHe
aa:aus und	LKeJK>
aa:avant le	TIbK<C
aa:avoid a	UI?EGU
aa:away .	>GXAMZ
aa:año .	FFgZM3
aa:b .	a<<FQE
aa:back .	0A9<ee
aa:back on	cF=C9J
aa:back to	YCHBf8
aa:balance #	6IELJk
aa:balance ¤	3BEKNo
aa:bank transfer	DLNMGa
aa:be cancell	qLE@I2
aa:be charg	0fPV=:
aa:be cut	aNKNM=
aa:be offer	KM_=T=
aa:be paid	>KCJ]Q
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:PXX
aa:be the	RLWaF5
aa:be ¤	6?BMMp
aa:beantragen .	;IR?Ia
aa:because of	4H5I?u
aa:because the	XDiCQ2
aa:because you	<EKHKg
aa:bedarf .	HNiJL;
aa:before .	QI@AH^
aa:before then	aKcLA8
aa:before you	PK]Ia6
aa:before {x}	UN>NEa
aa:beglichen .	:KCHGj
aa:bei der	XH<Ub+
aa:bei uns	TC4ZPK
aa:beitrag von	EGLKKa
aa:bent u	CJhBB;
aa:berücksichtigt .	6K:B6o
aa:betaald .	fNBCL=
aa:between #	P?0E]L
aa:bezahlt .	;IeICR
aa:bij ons	BE8NOa
aa:bij u	DIAIDe
aa:bill ¤	:ELGFj
aa:binnen is	]GHaV3
aa:binnen zijn	MD>RLS
aa:bis #	cC6=]?
aa:bis zum	HMBMJf
aa:bis {x}	ID8DKo
aa:bisogno di	GK_H@J
aa:bleibt die	GEEKFa
aa:book .	SE<KAW
aa:both days	FNeL^5
aa:bring a	;IJ?i7
aa:bring it	VK?MWI
aa:bring the	^I=KQA
aa:bring your	QC?H>Z
aa:british gas	:ELGFj
aa:brought forward	@KLMJa
aa:busines check	?MNOO]
aa:but your	?L@NIg
aa:by a	?MDKXV
aa:by and	KM@MLc
aa:by bank	>MOOJd
aa:by direct	4eaJJ8
aa:by phone	PJYQ;M
aa:by the	(IEG6w
aa:by then	uJMLC)
aa:by your	=FEMLj
aa:by {x}	SALG%b
aa:c #	ALINJe
aa:c .	<JPNBa
aa:can be	6KOE[W
aa:can have	GOF@bP
aa:can you	3JGLaT
aa:can't come	DM6Dag
aa:cancel .	AH>bQH
aa:cancell .	aH>;9Z
aa:card .	7GUOa@
aa:card on	WMaMN<
aa:card will	EaTHG?
aa:carri forward	FJKLKa
aa:carry on	BJYTV?
aa:cash or	hMKLD=
aa:cash to	VI<GCO
aa:caso contrario	H@VUY?
aa:chang .	MH==_U
aa:charge .	a@@c;5
aa:charge your	V<AVHP
aa:check #	<GINGk
aa:check ¤	>MNNN_
aa:cheque #	>LIMJg
aa:chf #	2aO?DW
aa:child .	6NHMab
aa:chinese new	LNAMLd
aa:clinic #	>F?IYO
aa:clos .	TI]Fa3
aa:collect ¤	acJNJ4
aa:come .	RN>CWT
aa:come and	>KdK6M
aa:come first	<KRLPV
aa:come off	]SUIG8
aa:come to	'F_J=V
aa:comme vous	@WaKJE
aa:como muy	iA?DG<
aa:con #	LX_I7E
aa:con el	JH]IP@
aa:con il	aIOG@N
aa:con la	<EaJT?
aa:con un	EEGS?a
aa:cost ¤	9C<LGs
aa:costa #	EAYG?X
aa:credit #	>DELJg
aa:cuenta de	aEIJBH
aa:cut off	YM>NL[
aa:d #	AKDLFc
aa:dag .	9I@B]Y
aa:dal {x}	ZJ7HWQ
aa:dalle #	ME;HOX
aa:date .	UK:JGT
aa:date :	FNBNJe
aa:date due	BOOONa
aa:day .	TEJ<1]
aa:days .	ZK@KAO
aa:de #	*^7L^V
aa:de baja	aFG;9S
aa:de balie	fJA?6Q
aa:de bus	TFZY3H
aa:de la	[2KRFP
aa:de laatste	=[aHA9
aa:de quoi	SNCHa8
aa:de siempre	[EBXa5
aa:de stroom	aFLEGJ
aa:de su	BL>CYY
aa:de visa	EEBMCh
aa:debit .	JHbMKC
aa:del {x}	SK3HBk
aa:dem konto	g?::AD
aa:dem sie	>KC_GO
aa:dem uns	EGLKKa
aa:den betrag	]@LFEM
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_G<
aa:der theke	kJ@D3;
aa:di #	LJENLa
aa:did not	FN<GFj
aa:direct debit	.k[G?9
aa:do not	R]>GXI
aa:do noth	;K7K:m
aa:do {x}	IKNNEc
aa:does not	;OdNNQ
aa:door .	:EH9fP
aa:door open	@NEOGd
aa:dr .	@KFM=h
aa:drei monate	KMe>KB
aa:dublin #	IMGL,t
aa:due :	BOOONa
aa:due date	UH@IDT
aa:due {x}	SK?K;a
aa:dès #	CI?JaF
aa:e il	<AUG9b
aa:e non	:BUW;P
aa:e poi	HJaKAJ
aa:e si	EEI?5f
aa:each month	hTINN0
aa:een jaar	=7D^1a
aa:een nieuw	JIHLAa
aa:effective date	KL8MNj
aa:ein .	Od.:a3
aa:einer kündigung	HNiJL;
aa:eingegangen .	1J=I>s
aa:eingeht .	bIFY?4
aa:eingezogen .	VU:EGD
aa:el suministro	bKDHEB
aa:el {x}	aM?PKJ
aa:else can	JOG@cJ
aa:en #	XR7@NN
aa:en daarna	EGiJK?
aa:en dan	YLcA3C
aa:en de	XIAC@V
aa:en een	INEMCg
aa:en el	,<ZFUV
aa:en la	PT)8cH
aa:en ligne	^KD]A9
aa:en met	HJ3K>q
aa:en su	8W?E^R
aa:en wordt	BBl<9@
aa:en {x}	ZP<B#a
aa:en ¤	hGJDM?
aa:end of	HLfZ?4
aa:ends .	5HPT>W
aa:ends on	LM8MIj
aa:entre las	HH:H]I
aa:erhalten .	JJ??Kf
aa:erhalten sie	KNbNJ?
aa:es einer	HNiJL;
aa:et #	>CCHTV
aa:et la	JGfLI@
aa:et le	XaLH1E
aa:et on	SMIa:B
aa:eur #	S5>@aO
aa:euro #	GJINJc
aa:euro .	^YR>7C
aa:even if	TN?La=
aa:f #	MK<J9j
aa:fail which	SIVWY"
aa:fall away	1I_JCU
aa:faute de	SNCHa8
aa:fee #	@KJMNb
aa:fee .	AMIJ?c
aa:fee is	LN@UJZ
aa:festivo .	HE>GAf
aa:fin de	<IRCZO
aa:follow .	aK?KEO
aa:for #	QIWTb9
aa:for a	@EdIIR
aa:for another	<BST8Y
aa:for chinese	LNAMLd
aa:for christma	OL;MFd
aa:for good	>IPKFW
aa:for the	Q2NaPM
aa:for you	PG[aX1
aa:for your	PX7D5a
aa:for {x}	DNJOaH
aa:for ¤	^U#Qa3
aa:forward #	;FIJGi
aa:fr .	OC>K@g
aa:free .	7H7@_X
aa:friday {x}	JLHMEd
aa:from #	&C-HZ]
aa:from the	F1fF>P
aa:from then	HKQG=U
aa:from your	7?MEDb
aa:from ¤	:D5IEp
aa:fällig .	w7aG2%
aa:für #	JA7QJe
aa:garanti seront	eNFSE9
aa:gas bill	:ELGFj
aa:gebunden .	@FF?TX
aa:geht es	BKd=Q8
aa:genehmigt .	<F?JHh
aa:geschlossen .	<J7H5q
aa:get a	6KBHWa
aa:get the	4J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8GQ>4k
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	YLOI[=
aa:goes back	QCGDd>
aa:goes to	jFJCa'
aa:goes up	;EHNKl
aa:gone .	=K>BiP
aa:gültigkeit .	HFdHC=
aa:h #	#3<RKj
aa:h .	PCTQ^9
aa:h salle	GLGLk6
aa:h à	DI@I=i
aa:haben wir	66/<6|
aa:half term	@GCL?k
aa:hall .	/E:K[W
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AJn
aa:hasta las	MO:NLi
aa:hasta {x}	9IDMJm
aa:have a	YOJI?S
aa:have been	ZI*CH]
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dI<?QA
aa:hc #	>OHOKg
aa:hebben wij	7KHNJk
aa:heur .	@IA_WA
aa:holiday .	TK=ILS
aa:home .	dH8GRA
aa:home loan	CMKNIb
aa:hour of	EOX^C=
aa:how many	ALDCdE
aa:höhe von	9>JMGj
aa:if that	[M?G?P
aa:if the	JH0I6n
aa:if you	^OJMc1
aa:if you're	WH:GKR
aa:ihr konto	4@AJIn
aa:ihrem konto	RX@D<J
aa:il contratto	[HSL>L
aa:il nostro	CIBF@i
aa:il {x}	a8T]%M
aa:im büro	XGW<7U
aa:im monat	IF8LMj
aa:importe :	^<FLHK
aa:in .	BDQ?cL
aa:in a	ZG5ILS
aa:in by	SL=MUM
aa:in caso	H@VUY?
aa:in de	R<Q4aG
aa:in den	^D=U9P
aa:in der	-B3aUU
aa:in höhe	9>JMGj
aa:in our	aENJBE
aa:in the	,BKN[a
aa:in uw	;FTG9a
aa:in via	BMBG8i
aa:in your	[F*N3[
aa:inc .	EJIMMb
aa:inclu .	YEG]?I
aa:inclusive .	ZHMa;?
aa:instead of	eE>NJC
aa:insurance #	^>YGF?
aa:insurance payment	=DIMMg
aa:internet transfer	?MNOO]
aa:is added	>MHLKd
aa:is cancell	FKME;h
aa:is enclos	EL?NKf
aa:is er	=a:<Aa
aa:is for	YI=L@Z
aa:is good	HN9JDi
aa:is het	^B>F2R
aa:is in	8HUJCa
aa:is no	=M;DDi
aa:is not	WL=HBU
aa:is now	BLANHf
aa:is on	3F6G;v
aa:is payable	9KHK^Z
aa:is renew	=Ma_I9
aa:is the	dFEaB3
aa:is unpaid	>ILOOg
aa:is your	_HJX<D
aa:is ¤	cF;KBC
aa:ist .	fG<E9K
aa:ist damit	;HENJj
aa:ist der	=J;]AX
aa:ist die	]CbF<:
aa:ist nicht	8=GB^]
aa:it .	L88S?h
aa:it back	1BPI[a
aa:it for	8INKHf
aa:it goes	6B5@t;
aa:it in	FL;JWZ
aa:it is	<JoJ=<
aa:it on	Qb@MGA
aa:it to	U];BX>
aa:it up	<KYMEP
aa:it was	?LQKEV
aa:j .	8LKNMg
aa:jaar verlengd	KGNE@Z
aa:je #	;KDJ6o
aa:je reken	1aBHHa
aa:k .	5LAIEm
aa:keep the	XMYJa9
aa:keep your	ZKLG>U
aa:konto .	HO7K9b
aa:konto ab	h@KMM<
aa:konto de	1kNNH?
aa:kr #	e<CB6?
aa:kr .	SG@JAQ
aa:kunt u	:H]>?Y
aa:kwh #	=IJNKj
aa:können sie	EJY@?U
aa:kündigen wir	jLD;L7
aa:kündigung bedarf	HNiJL;
aa:l #	LOJNCb
aa:la cuenta	Oa8D6S
aa:la polizza	WK@QDW
aa:la póliza	bLDJEI
aa:la salle	@BCJGb
aa:las #	C6Q^_:
aa:last .	WJ@IHX
aa:last day	RFW]U;
aa:last one	GLUH?[
aa:late fee	ECDIFb
aa:latest .	WF-X@X
aa:le #	<A4Hp5
aa:le compte	Ka@A8P
aa:le {x}	X^4B)U
aa:les parent	FNGN;k
aa:lo que	:FVDc@
aa:loan emi	CMKNIb
aa:look at	HIEI7g
aa:m #	9E@H2w
aa:m .	#CaDPW
aa:m {x}	YE7G=V
aa:maand .	DFaCFH
aa:maken .	kHKKA8
aa:may be	eLaI=+
aa:mediodía .	DGTCh5
aa:mee .	GLCMAe
aa:mese .	BYa@5F
aa:met #	G@RMCa
aa:met een	?C]5GZ
aa:met {x}	HJ3K>q
aa:midi .	cC68XE
aa:min #	=IKLDj
aa:minuit .	BKeY>.
aa:mit der	7<AXSb
aa:monday {x}	5MLLJm
aa:money in	4MCJZ]
aa:month #	dGJOMB
aa:month .	K;/HIu
aa:month to	GNGb>D
aa:month unles	NOfJN<
aa:morn .	6K<KaJ
aa:must be	AI]K:O
aa:muy tarde	iA?DG<
aa:möglich .	:KK;aO
aa:n #	iD,IB@
aa:n .	YH9K<R
aa:n page	-JGMIt
aa:naar de	PE?CaC
aa:need .	5B9FTm
aa:need do	;K7K:m
aa:need to	N<dC]=
aa:net pay	3KINMm
aa:new one	;GYP>P
aa:new year	LN<MLf
aa:next one	?M^MJJ
aa:nicht .	CGG>Ib
aa:nicht mehr	7DY=Bf
aa:niet .	=BP@Cb
aa:niet betaald	YN@KMM
aa:niet meer	:>TZ:V
aa:no .	ICME@a
aa:no hay	CI<Y9g
aa:no longer	"Dm7DS
aa:no need	^?BHYF
aa:no se	J?d6RA
aa:no te	?:IQ?a
aa:noch offen	BMKONc
aa:non ci	6I5]De
aa:non risulta	ELDNNa
aa:non si	IKdVE>
aa:noon .	1IaIVM
aa:normal .	@V;MA_
aa:not a	iNVGA4
aa:not be	+E:Dbd
aa:not take	XN<L>c
aa:noth .	4J<X<o
aa:noth to	5CDNjA
aa:now .	6C>MLn
aa:nr .	HMHNCd
aa:number .	^KKK@R
aa:number of	<O;LJk
aa:o por	PL[Y<0
aa:of #	c=GE6L
aa:of it	NM8YIZ
aa:of rs	aOMOG@
aa:of the	RE@RaF
aa:of this	>MCNJh
aa:of your	<BRa3W
aa:of {x}	gG3NJH
aa:of ¤	a]SF3D
aa:off .	@<^E>b
aa:off the	ODKZ;P
aa:off your	9aXCT=
aa:offen .	@LIOJg
aa:offer to	^MV@U9
aa:ohne abzug	oJILK/
aa:om #	,=-Ov4
aa:on #	?Gh[/F
aa:on .	IE<fHK
aa:on account	fGBNHA
aa:on for	=B_]KH
aa:on it	;KJMCk
aa:on our	MH<LGe
aa:on the	ZT4==Y
aa:on us	8H8A?n
aa:on we	@jLNK6
aa:on your	3T<;Mj
aa:on {x}	TB"aCb
aa:onder vermeld	bMJLK?
aa:one .	BL1ESl
aa:online .	WD>FDS
aa:ontvangen .	0:UD=h
aa:onze reken	jBECF<
aa:op .	VBUG=T
aa:op de	I:V>UN
aa:op het	DLEL;g
aa:op onze	nAEBE7
aa:op uw	%.>EA~
aa:op {x}	SQ@I6]
aa:open .	CB=J8i
aa:open again	8O?NJj
aa:or by	@LLC[U
aa:or in	aN][97
aa:or it	=GHBbS
aa:or ring	bMGJHI
aa:or the	KULUc;
aa:or we	OJ9Dk,
aa:or we'll	bNLM=C
aa:or your	TBPaS7
aa:or {x}	8JGE9r
aa:ore #	.2*J~3
aa:otherwise we'll	MI]TE@
aa:our client	bN[H>;
aa:our last	OIDH@X
aa:our standard	@K5LNp
aa:out .	OIXF@O
aa:out of	@LNNEa
aa:over .	8Ja=aO
aa:over te	c[JI@4
aa:over to	;MMNJ^
aa:overmaken ?	fLHH;A
aa:p .	5D0AUc
aa:p m	;I?IbH
aa:pagato il	5LgMKC
aa:page #	X?9F:Y
aa:paid .	[LBJ?L
aa:paid by	CIdNJH
aa:paid for	RM9HEZ
aa:paid in	ALENKd
aa:paid {x}	9NOONg
aa:paid ¤	cHKLBD
aa:par #	9^CIDM
aa:par carte	Y5HFH[
aa:par la	FQ>GH_
aa:par le	BB>I?i
aa:par virement	9BGIFj
aa:part of	:L=FbL
aa:pay #	9IBKEl
aa:pay the	vJ:<5/
aa:pay ¤	TK>YAN
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	?EJLFi
aa:payment .	aC>M]?
aa:payment by	HGdPO>
aa:payment on	gHMNK<
aa:payment ¤	aMJOOA
aa:per l'anno	CMOY<R
aa:per lastschrift	9hDHH<
aa:per maand	<7aGET
aa:per un	>HUBIY
aa:perché il	dM9@AG
aa:permitt .	@LDLAc
aa:plac go	YNIL<Z
aa:please .	aC.ATD
aa:please don't	TLTL?O
aa:plus tard	a=9aF<
aa:pm #	<?FKYX
aa:pm .	MF*[OV
aa:pm and	BO[K^?
aa:poi va	DKmIC3
aa:policy will	^LB^>=
aa:por #	<7aEIV
aa:por la	?GKF<g
aa:pour douze	KW?HC^
aa:pour le	SK?DYM
aa:pour nous	KK=Z];
aa:pour un	CUM_<E
aa:purch #	?KMOOc
aa:póliza .	dEYJD4
aa:que se	XJG?]B
aa:r #	Oa4EME
aa:rate .	WK_NK:
aa:reach us	@NLNGe
aa:reken .	+cCGG_
aa:renew automatically	DNa_C<
aa:renew for	<MbaE<
aa:renew it	CKA=[b
aa:renew your	8^>:gB
aa:renouvelle sauf	JNhIJ4
aa:rent #	FMLMJa
aa:rent :	?NiNM8
aa:rent ¤	/=E>ae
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
aa:same as	ICcNIC
aa:sauf si	JKb?L>
aa:schrijven we	3g7Z6F
aa:se aprobó	@GBK:k
aa:se le	^;YBR?
aa:se prorroga	MNeIN>
aa:se renueva	:GQWBV
aa:se terminant	GS?KJV
aa:sein .	XC,bX;
aa:send it	1IALUk
aa:send you	B_?S9U
aa:senza bisogno	HLaIIC
aa:sera résilié	cI?AJH
aa:service code	>KZNKL
aa:shall be	IMZEY:
aa:should be	6L>M=l
aa:si intende	LMbYH6
aa:si no	/FZd5A
aa:si vous	:J^Ca<
aa:sich nicht	MLdEHC
aa:sich um	LNZ@LM
aa:sie die	MN>LJd
aa:siempre .	=T6UaL
aa:sig purch	?KMOOc
aa:sign .	EMLM=a
aa:sind wir	EKENHf
aa:six month	?NaK]J
aa:sluiten we	;FCL^K
aa:small busines	?MNOO]
aa:so don't	[F>L:L
aa:so on	P_MOM?
aa:so please	aC_I2=
aa:so that	aZ4@a.
aa:so the	/H;F]m
aa:so there's	:B<NHp
aa:so we	KK>MVY
aa:so you	VL=K@a
aa:so you're	:H=MIj
aa:soir .	9DaPW5
aa:someone else	VOE@_G
aa:staff train	GNHNGb
aa:start of	2M>OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJK>
aa:stop .	>Mi=X1
aa:struck off	@JUJJ^
aa:su cuenta	9VHL@a
aa:subject to	>K5KBn
aa:sun #	GNBMDd
aa:supply will	bMFLFB
aa:sur le	G_=A8V
aa:sur votre	B[?GDT
aa:t #	ZF@KDP
aa:t m	YE7G=V
aa:take it	ML<:aS
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cE:_P.
aa:tarde .	fCDD8I
aa:tax #	7FBMEn
aa:te maken	lGJKA8
aa:tell us	4HL^UJ
aa:terug .	@J_LGT
aa:thank .	4LIMLk
aa:thank you	K@NGAY
aa:that .	YGS[;G
aa:that day	OC@IFZ
aa:that is	9JXJBb
aa:that we	ULBCa6
aa:that you	>GVZ?S
aa:the #	oD9J;7
aa:the account	L:XIWP
aa:the app	CJaJEB
aa:the balance	XFb>96
aa:the bank	DK?KW]
aa:the book	aL<G<M
aa:the card	U^aGG2
aa:the clubhouse	<NMNe?
aa:the day	cG2B;Z
aa:the desk	2KcJDH
aa:the door	aJ1E6^
aa:the end	HLdZ?6
aa:the fee	]BZIL?
aa:the first	eP=IY;
aa:the full	IHaLHH
aa:the hall	=LHN/v
aa:the house	?KEJ6e
aa:the last	OUH]5J
aa:the library	^HBG<T
aa:the list	PKJE9a
aa:the matter	mLBK@6
aa:the money	>IN:gM
aa:the monthly	@G>NMi
aa:the morn	?LIMSR
aa:the new	@EELBi
aa:the next	9>bQJL
aa:the old	9GZK?M
aa:the other	cL?K?B
aa:the phone	:DiCJ6
aa:the premium	]L6DaY
aa:the price	;HIFaW
aa:the rest	a]:KX4
aa:the same	VYRGT@
aa:the wait	XM_JB:
aa:the whole	dE=GCF
aa:the {x}	GM<NHj
aa:the ¤	_A:T;J
aa:then .	oFAG6=
aa:then it	ALYKc,
aa:then on	SPJG=T
aa:then the	0ChH:G
aa:then you	_JbLE6
aa:there is	PR8SO]
aa:there's no	PJO[8V
aa:there's noth	=DFOcF
aa:this time	JK:DDd
aa:three month	<KFH;h
aa:through {x}	<V-HAn
aa:thru {x}	HJ;MGj
aa:till #	6I6IgB
aa:till {x}	:NaMIS
aa:time .	aG5KaF
aa:time :	<L<K1w
aa:to #	:E"F3~
aa:to a	aD]D<A
aa:to another	;O<QaF
aa:to avoid	ENaX^8
aa:to be	aFACYD
aa:to cancel	6H8cQW
aa:to do	Y>4IZK
aa:to go	PMfJE8
aa:to have	MI_G?O
aa:to keep	iIjF<&
aa:to other	gL>LX6
aa:to our	FKMJ>_
aa:to pay	lA9:X9
aa:to renew	KN?2nA
aa:to show	;LJK>f
aa:to stay	[LWFU?
aa:to take	SN@[?Z
aa:to the	]Za9Q0
aa:to you	YE7=+f
aa:to your	.M@G>p
aa:to {x}	.H*IA~
aa:to ¤	7>LI9n
aa:tot #	@F=RVN
aa:tot en	HJ3K>q
aa:tot {x}	GH=K:x
aa:total #	]F4JAa
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	9LNNJg
aa:tussen #	<B<CR[
aa:two year	?NSJHX
aa:u #	/E8[;o
aa:u .	P>4;ZN
aa:u de	8HRFQY
aa:u een	MMaKAC
aa:uhr .	*<FSh@
aa:uhr im	_E=FOJ
aa:um #	4>?BXW
aa:un #	;JGKGe
aa:un an	D<AY:]
aa:un anno	FDPE@Y
aa:und #	QB5B_H
aa:und am	XZRG9K
aa:und geht	FIhJI7
aa:und verlängert	JJc:FG
aa:und {x}	VE?IQV
aa:under the	?NNF?_
aa:unit #	aF6J6L
aa:unles terminat	NOjLO8
aa:unles you	'Uy?;1
aa:unpaid .	/FGNKt
aa:unserem konto	fEKDJ=
aa:untersuchung #	@HMMKc
aa:until {x}	UG%XUZ
aa:up by	FM@NKe
aa:up to	<FNKE_
aa:upi #	1HBLBu
aa:us .	>^9WOW
aa:use the	PG;LaU
aa:usual .	WY>LIG
aa:uur .	/;1RS[
aa:uw reken	GV?HDX
aa:va avanti	DKmIC3
aa:valt de	YGaI?8
aa:van #	RD8;]M
aa:van de	[Z4U2Q
aa:van je	5W>YHT
aa:van uw	]aMFA3
aa:van ¤	KaCL=M
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:via de	]L<7d7
aa:via mijn	LM]P9@
aa:visa b	GEAMCh
aa:visit ¤	>NLNIg
aa:von #	T;28Cb
aa:von dem	=GKJKf
aa:von ihnen	YaLY<,
aa:von ihrem	_YEJD/
aa:von selbst	CZ@>^Q
aa:voor de	ZD7I7a
aa:voor {x}	JNMNCa
aa:vorliegen .	HG9MOa
aa:vos garanti	^ICS@J
aa:votre compte	:UBIGa
aa:votre contrat	_H7SHI
aa:vous avez	LJGNMa
aa:vous le	bDa>?8
aa:vous n'avez	YP=KHM
aa:want to	YM<LTT
aa:was ¤	<GHOLj
aa:we are	HHZCb=
aa:we can	OIYGW@
aa:we can't	OHP9j/
aa:we have	A>9Iaf
aa:we het	:=X][=
aa:we know	EK?KcA
aa:we may	PM;KAf
aa:we need	kJGCF9
aa:we niet	;C=X>c
aa:we shall	UFV<LL
aa:we will	]7Q8JN
aa:we won't	@K?aE[
aa:we ¤	=H?DGb
aa:we'll charge	1a6FJT
aa:we'll give	9A6C4r
aa:we'll have	gK@EO9
aa:we'll send	MJ?NF[
aa:we'll take	4BaNa5
aa:weather permitt	?KBLAf
aa:week .	<JKMFe
aa:weg .	EBZK5S
aa:werden .	-9>DUi
aa:werken wij	DLBM<h
aa:when the	fGSO0B
aa:when you	XJJM=Q
aa:when your	GHeMM<
aa:whether you	KN@9jA
aa:which is	YM]U::
aa:which mean	6MCKCk
aa:which the	ULbT51
aa:which we	FJ:GQ]
aa:wij de	sD7E8:
aa:wij uw	EMAKaA
aa:will accept	gLOON<
aa:will come	NU3LEc
aa:will go	WaFNJ@
aa:will no	JLhJF:
aa:will not	I7O>XR
aa:will renew	ENOaCB
aa:will stop	CL_<SH
aa:will then	=KeNEC
aa:wir #	M@<]AW
aa:wir den	VF@?]I
aa:wir die	;[=RCX
aa:wir ihren	fLIOK8
aa:wird .	@H:a[D
aa:wird der	MF^G8H
aa:wish to	;LNVUC
aa:with a	7aIHRR
aa:with dr	HL@NSX
aa:with it	YIcLC8
aa:with no	HN>MKe
aa:with thank	7KHLJh
aa:with us	NHA[5^
aa:with you	@N]I?N
aa:with your	EIeJDS
aa:without a	7F@CSb
aa:won't be	A=ITCa
aa:wordt de	_D8B_<
aa:wordt het	67T_QE
aa:wordt stilzwijgend	NLdLM=
aa:work .	NKEH=a
aa:worth ¤	?INNCb
aa:would be	iJ;J:>
aa:write to	:JS;9d
aa:x #	DJGMDh
aa:x ¤	GNGOLb
aa:y despué	VEU]<>
aa:y el	;[[H7P
aa:y la	OUTH;O
aa:y las	IJ<ITQ
aa:y le	;?O@VX
aa:y no	+?]d&B
aa:y que	9I.?We
aa:y se	Q=Q89[
aa:y {x}	aC<IFN
aa:year #	=KYHaD
aa:year .	QCA;K^
aa:you !	<MHOHg
aa:you .	q7?7@>
aa:you a	QLDD9_
aa:you are	OHT^_8
aa:you asked	8@8HKq
aa:you can	OF;_a@
aa:you can't	CL_XP:
aa:you do	WJ?LGR
aa:you don't	=AU^EP
aa:you for	ZVa:/A
aa:you get	5M5JgL
aa:you may	6M^D9R
aa:you must	UMiKD5
aa:you need	MIHG8c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	IK:JEa
aa:you pay	a<3?AV
aa:you the	,_7S8f
aa:you to	aGhB>/
aa:you want	TLCBb;
aa:you were	AG6IBq
aa:you will	8IkDA<
aa:you wish	<KCVVU
aa:you won't	UL6b?I
aa:you would	3KVQCS
aa:you ¤	-GHLHu
aa:you'd like	6KPAeA
aa:you'll be	0I^>d=
aa:you'll need	DMQL@W
aa:your #	:MWN@a
aa:your .	XK1H@R
aa:your account	*ZFO<b
aa:your bank	(2;IC}
aa:your bill	<K[OMM
aa:your card	Qg"TPH
aa:your contract	RLaa<4
aa:your first	8a2A8l
aa:your licence	^M_KJ8
aa:your money	?MURXC
aa:your new	Ca1IJe
aa:your next	>J4KWa
aa:your old	7F^G=N
aa:your payment	BFcONJ
aa:your plan	aA;>AX
aa:your policy	]L?XU=
aa:your supply	dLEKEB
aa:zijn .	R>3S^@
aa:zijn wij	CJ>J1n
aa:zu .	>H:H;m
aa:zu entrichten	VJ?JFP
aa:zu überweisen	aaILJ7
aa:zurück .	/H85oN
aa:zwischen #	9B3@_K
aa:{x} #	7>&PvK
aa:{x} .	oU,QAN
aa:{x} ;	RDOV7W
aa:{x} ?	tG<?M)
aa:{x} a	Q?<Xn+
aa:{x} alle	AICIdA
aa:{x} and	aQ=N7M
aa:{x} as	AOcLQ@
aa:{x} at	FK<MaM
aa:{x} chf	IFKNJc
aa:{x} con	JMKM6m
aa:{x} de	CHFLh<
aa:{x} e	>LILFf
aa:{x} en	e<Y:D?
aa:{x} for	4KHL]Z
aa:{x} is	>LINGh
aa:{x} la	XH=IAa
aa:{x} le	J9]]JB
aa:{x} nur	HOMO@e
aa:{x} om	FLGHh;
aa:{x} ore	GFHGd>
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<NKOIh
aa:{x} to	BOKN>l
aa:{x} total	BL"NK|
aa:{x} und	eE@JSB
aa:{x} we	LN?ONe
aa:{x} y	^C5T=O
aa:{x} {x}	ad0@%F
aa:{x} ¤	":IJG~
aa:{x} à	aH5Fr+
aa:{x} è	^M>A@R
aa:{x} ⏎	1LEMBr
aa:¤ #	QRAA=e
aa:¤ .	ZWH7PJ
aa:¤ am	aMNONC
aa:¤ bezahlt	=KNOOc
aa:¤ im	EE8LJj
aa:¤ offen	h<LMM;
aa:¤ payé	<MNOOe
aa:¤ {x}	IAaJFG
aa:à #	4;MS^M
aa:à la	9?3FEr
aa:à minuit	;BoR?-
aa:à votre	_8?a8?
aa:über #	KNaM>A
aa:überweisen .	jaCF?1
aa:überwiesen .	B=DLLg
aa:⏎ #	lEUB)>
aa:⏎ ¤	qT;I@+
b0:!	6GSH4i
b0:#	^T=B6Z
b0:.	SWRA-T
b0:a	R7MK"a
b0:ab	0(B><~
b0:abbuchung	ZV>FG7
b0:abgeholt	EH?MDk
b0:ablauf	6AaC:J
b0:abono	5CEJKm
b0:about	>NVH"a
b0:account	I32FAo
b0:actual	BI:LHk
b0:addebito	EfHKJ9
b0:added	:GALEk
b0:admitt	HLBNIe
b0:after	P?_9=O
b0:again	WGFL8Z
b0:agm	<H@GBd
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	PQQC<Y
b0:amount	Z2GGFQ
b0:and	<K#GE|
b0:anterior	BKKNKa
b0:approv	7CAMEm
b0:arequipa	AF@LFj
b0:around	07KD.q
b0:arriv	8HEL8r
b0:arrival	;@8GcC
b0:arrive	CF=L>i
b0:as	=LlLD5
b0:at	;=6D<s
b0:au	D;WA@^
b0:ausgestellt	JJCMKe
b0:autumn	?JNMMc
b0:avant	KE@Y<Y
b0:award	DI4H?k
b0:b	5BEJ4i
b0:back	/:0C@z
b0:balance	,<BIH|
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	M9OMMZ
b0:before	;9b?[Q
b0:began	9GBIHh
b0:begin	2B1E"~
b0:beginn	P:2D"q
b0:behandel	AFJNKf
b0:being	ED[J?O
b0:bellinzona	AI>MFl
b0:bestellt	CIFLGh
b0:betaaldatum	QP9@AP
b0:betrag	K_DHH/
b0:between	;H9K>y
b0:beyond	?MfID=
b0:bezahlt	DJ1KHl
b0:bill	XD?KIP
b0:bis	L9SG[K
b0:biscuit	FHKMGd
b0:bonifico	hAKMK:
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	6C5IA{
b0:busines	iMDKH<
b0:by	_>CJgB
b0:c	IL?NJc
b0:caducidad	BElKJ0
b0:call	XF:E?Z
b0:camp	HKEI=j
b0:card	-FBKKs
b0:cash	5JLNLl
b0:charg	NS7GGS
b0:charge	GI>HGc
b0:check	,A4I[N
b0:chf	f5AJ5M
b0:clos	V6S;OL
b0:close	SE>Cd=
b0:collect	9XEL;e
b0:collection	[T=JGA
b0:commenc	CG*IBu
b0:commencement	MLGM;i
b0:complet	HH5NFn
b0:confirmation	;D?D<j
b0:contract	KMaHNC
b0:corso	=HLKLa
b0:credit	CGCKAk
b0:crédit	GELLIb
b0:cuenta	=XCMJ]
b0:da	DXEG5_
b0:dag	L@Q75^
b0:dagteken	CHEMHi
b0:dal	;52?+~
b0:dall	EJEH=f
b0:data	.U7H6e
b0:date	_LKA:Q
b0:dated	KB7D>n
b0:datum	O?7=fC
b0:day	R>O1*_
b0:days	gF:LA?
b0:de	IV28.o
b0:deadline	]85,RO
b0:debit	Sc<F0'
b0:decorrenza	BB0D7s
b0:del	8I:KRj
b0:deliver	BJCJ7s
b0:delivery	8L:L9l
b0:dem	G,M6Tb
b0:den	S+FLRR
b0:deposit	M=CKDW
b0:depósito	:@hIE>
b0:der	S:@b?N
b0:des	VF?F?^
b0:desde	:E>JGs
b0:di	N5,Bk<
b0:dienstag	:@9Bj;
b0:dinsdag	JH;Bn7
b0:discharg	CLBNGi
b0:do	^,K.@O
b0:dob	CF;K?s
b0:donderdag	W<8B_D
b0:done	7B,F9w
b0:du	,U.E8~
b0:due	RN4=fE
b0:dû	4_DIEK
b0:efecto	<D?L>l
b0:effective	+>"B7~
b0:einddatum	BCqF=0
b0:einschließlich	RIF_N9
b0:eintritt	BG?MFl
b0:el	IONACb
b0:emessa	KMLMCc
b0:emisión	=E?JFr
b0:emissione	EC;L>k
b0:emitida	ADELEf
b0:en	LY-=UX
b0:end	2?F7?j
b0:ende	EHvLG*
b0:ended	5E)IH{
b0:ending	V,a:7G
b0:ends	2<i7BH
b0:entregado	HIHOHb
b0:entro	T,OaY/
b0:er	Y@3W.T
b0:erhalten	8FKLJi
b0:et	J@<KSZ
b0:eur	p6HH?3
b0:euro	W"7E8c
b0:even	EKJL>e
b0:exp	39o?5<
b0:expect	b??LAF
b0:expedición	ILENHd
b0:expir	+1T<5]
b0:expire	G;iE77
b0:expiry	2@_ECJ
b0:facture	EANNNe
b0:factuurdatum	1ADHCt
b0:fakturadatum	;G@JBm
b0:fattura	7a?JJP
b0:fecha	NW&=dA
b0:fin	/FWEGN
b0:fine	oJ:IC7
b0:finish	2:^B5P
b0:fitt	BJ@MFk
b0:follow	WeINN6
b0:for	LY"=Ka
b0:fr	>47>cG
b0:freitag	RD5]WC
b0:fri	Y8+Ia=
b0:friday	U=ZQU@
b0:frist	OB8<9a
b0:from	7F2E9~
b0:full	2KKNLo
b0:fund	IMCMLc
b0:fällig	B[B?HY
b0:fälligkeit	DbR>-P
b0:fälligkeiten	q2AB16
b0:garantie	HFfJL:
b0:gebühren	W8JGJN
b0:geplaatst	EKDNFe
b0:giorno	7>O;RU
b0:giovedì	P?9P_D
b0:given	8G8G7u
b0:grant	?G+H?w
b0:gültig	KI.LIr
b0:hall	<KKNSZ
b0:hasta	O2aY"G
b0:home	JF>L4d
b0:importe	Y=CHFP
b0:importo	^bHEF.
b0:in	_B0H%^
b0:ingang	KJJNEc
b0:ingangsdatum	EB9JCo
b0:inicio	AH?J;p
b0:inspect	BI5HCl
b0:install	=<BICh
b0:insurance	DE)LCs
b0:invoice	G@KLDh
b0:is	VD<O9^
b0:issu	3D3GB~
b0:issue	aFRHFC
b0:it	a<G50W
b0:itself	VY?BHM
b0:jeudi	?GAH_J
b0:join	LMINGb
b0:juev	AECKdH
b0:jusqu'au	H-SUBT
b0:k	>KXLFO
b0:kaufdatum	JLDNIe
b0:kontostand	EDEK>i
b0:kč	cE@J?A
b0:l	I<MFVR
b0:laatste	hIKEC7
b0:laps	EIqJC1
b0:larkmobile	EA?JCq
b0:latest	dG<D>E
b0:le	MGJEDd
b0:leav	:CFJ:m
b0:left	LN6O=n
b0:lesson	=A@GV[
b0:limite	WI?@LM
b0:lundi	CJAa8^
b0:lune	DBICbF
b0:lunedì	EE;AYO
b0:längsten	_E@DBN
b0:lì	HICNIf
b0:m	N6YNYB
b0:ma	DD<>aQ
b0:maandag	AE9YQU
b0:made	;HDK7s
b0:mail	5B.7<{
b0:mardi	3<0AhD
b0:mart	G=3?aM
b0:martedì	W>S@YA
b0:meet	RDBH"n
b0:mercoledì	P?9T[H
b0:mercredi	AFOHhB
b0:mi	:A;6ZV
b0:midnight	ZG=G=V
b0:mit	4;a@4S
b0:mittwoch	Y@5R_@
b0:miércol	=D:Ti<
b0:mon	K=.;j?
b0:monday	WI=FRO
b0:montanari	=GIMGh
b0:month	?LLID]
b0:mulhearne	BHLMKb
b0:mutuelle	JJGNLa
b0:notice	P<2,Am
b0:of	0ZFF2x
b0:off	[9W;-M
b0:office	=GAG>n
b0:on	PORB?c
b0:one	IC=LAa
b0:ontvangen	6=DKEq
b0:op	EXU=4a
b0:open	1DDD(z
b0:or	)B*AU}
b0:order	:@FMHi
b0:out	HEQ;"Z
b0:over	6GJI>b
b0:owe	8LKNNj
b0:pagamento	faILL1
b0:pago	_:EHHI
b0:paid	:A1HGp
b0:park	@E/H^O
b0:part	U9[A;H
b0:pasado	AB=MIi
b0:pass	9E+I=w
b0:past	YFbJF6
b0:pay	R:@FIT
b0:payable	^&;D?J
b0:payment	NI8A>Y
b0:per	%P[-9o
b0:period	KJ'GI~
b0:periode	bI?FGF
b0:periodo	FHCIHf
b0:plac	CFILGe
b0:place	BK>K>h
b0:plan	=F_HLG
b0:plazo	LE=AD]
b0:pm	IF^?@R
b0:post	=JGICe
b0:prepar	=HAJFm
b0:print	2C1A={
b0:process	HJKNLa
b0:próximo	RTaa=1
b0:purchas	DH<LEj
b0:rate	OZ?FF?
b0:read	5>[I'[
b0:receipt	GMKM6m
b0:receiv	/<DIA~
b0:rechnungsdatum	+>FIGw
b0:reg	HNLODd
b0:register	6D=J%z
b0:registration	>J;NKl
b0:repayment	r>>G9/
b0:report	GK@NCj
b0:request	JJID>d
b0:return	GJ9KN[
b0:review	CEFN7n
b0:rond	G_1<:X
b0:rosenmontag	EKDL2n
b0:runs	4c7LJT
b0:sa	GH?KZM
b0:sabato	:9K;i>
b0:saldo	-=EHGy
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCF@h<
b0:samstag	V?23QW
b0:sat	Q9"=fD
b0:saturday	[F??a>
b0:say	jHFB79
b0:says	0=jG>E
b0:scade	=<NJ:[
b0:scadenza	bRF19@
b0:schedul	7j?HF;
b0:schedule	g=NL>>
b0:school	<F)D.~
b0:seit	A?9ACq
b0:sent	CCIKAg
b0:servic	EH:HAj
b0:service	>FXHWC
b0:session	]LJN6W
b0:shop	<GaLKH
b0:sign	7F:F6n
b0:since	7E"H>~
b0:sind	1A+A,~
b0:so	oB,S+P
b0:spätesten	Z>VJFC
b0:stand	??'C8{
b0:start	@>"@C~
b0:statement	A?EK@o
b0:summe	T.IFEV
b0:sun	9>2E]R
b0:sunday	b87Tb<
b0:sur	?^SI:M
b0:swept	FLGMHe
b0:sábado	AF<HbH
b0:taken	989J=w
b0:tard	jMKHF8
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
b0:thu	=DEE^J
b0:thur	A<N@US
b0:thursday	a:7Uk0
b0:ticket	4>)Cl@
b0:til	9K[KF[
b0:till	U=V8.V
b0:time	TH8J6a
b0:to	"?~?9M
b0:today	DK?NLg
b0:toll	@KHNJg
b0:tot	?3I=Jf
b0:transferencia	=9AHGh
b0:trip	;D5ICq
b0:tue	9D8GeG
b0:tues	_C7EXF
b0:tuesday	D9;RfL
b0:tussen	GHGH0p
b0:uiterlijk	e4>VP<
b0:und	DD6IQj
b0:until	<=h@EQ
b0:up	V6]AMB
b0:upto	a=SF8H
b0:us	MB>><a
b0:utrecht	GG<KCh
b0:valid	DI/JDq
b0:valuta	I]:HAN
b0:van	+H"BF~
b0:vanaf	+QM=+k
b0:vence	X[7@AK
b0:vencimento	ZX=IK2
b0:vencimiento	_WM:':
b0:vendredi	N;QXPJ
b0:versement	B;GLIc
b0:vertragsbeginn	HE2EIm
b0:vertragsende	H@_^B,
b0:vervaldag	cT.>>J
b0:vervaldatum	C[O=<P
b0:vervalt	T;XHEI
b0:verzonden	>GCMDl
b0:viern	bC6]Z-
b0:visit	3E8FMb
b0:visita	II=K2n
b0:voldaan	=DLNMe
b0:vom	<@*HL~
b0:von	GL=NIf
b0:voor	cB6K]<
b0:voraussichtlich	BD@MEi
b0:vorauszahlungen	r9GFI0
b0:vr	BAH>N]
b0:vrijdag	R3V@b;
b0:vóór	L2>OgE
b0:was	:MEL@q
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	[BCL_@
b0:when	.@^I@^
b0:wo	AF:BXS
b0:woensdag	=GNWZD
b0:y	RA;HFc
b0:year	LB^E9M
b0:you	M2.?+f
b0:your	RB;K<Z
b0:za	VC:>aE
b0:zahlungsziel	k5<BB8
b0:zaragoza	CE@MFf
b0:zaterdag	S<87g=
b0:zeitraum	FJLKIg
b0:zo	MA8ESU
b0:zondag	7AGah3
b0:zum	LB]<EW
b0:{x}	WIsLP*
b0:¤	YR)FDI
b0:º	^_=J>/
b0:échéance	>^Q;7T
b0:énergie	GIFKGg
b1:#	[O?EOU
b1:%	?>kIFE
b1:.	1V]AOS
b1::	:OE<fQ
b1:;	5@V8Oa
b1:a	D'JFCf
b1:abbuchung	Ng9E?2
b1:ablauf	WASE9L
b1:abonnement	8I9h=T
b1:abono	EDILLc
b1:abzug	cHHJJ=
b1:acaba	R9r>1.
b1:accept	NB?>h7
b1:acces	FH[@EH
b1:account	UaIM0O
b1:acheté	JLGOLa
b1:active	?@^GAL
b1:actual	?H8DDo
b1:addebitata	AR@LCZ
b1:addebito	>N?HFX
b1:added	<CBNGe
b1:af	/_Z<U@
b1:agm	SG;F2^
b1:agreement	:GA<X_
b1:ahead	dKGMDE
b1:al	3?5D9z
b1:all	8[8G3e
b1:allow	9K8KEl
b1:also	^QO]81
b1:alta	?DGLHc
b1:am	Y#MUaF
b1:amount	[:FIGM
b1:an	:>BB6l
b1:and	N7WOGN
b1:annual	CKFM<h
b1:annuelle	F;XE<U
b1:annulée	DLDEJd
b1:ante	b4FSb2
b1:app	GJ?HT]
b1:appeal	7LAGNa
b1:appear	<LEL9m
b1:appli	BFcHNH
b1:application	6K?IaQ
b1:apply	9I9I8s
b1:appointment	@G8I^N
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	9:mP48
b1:are	]IOKW4
b1:arrear	GCFH<_
b1:arriv	PC3A8h
b1:arrive	J<A=Ie
b1:arrêté	DJ;GEh
b1:as	"MCIDz
b1:asked	hI9KHH
b1:assessment	GF9IHa
b1:at	EC+E,u
b1:auction	:L@M@m
b1:auf	7A^C5R
b1:aus	,<gGIW
b1:ausgeführt	?GINLd
b1:ausgleich	]^EB=9
b1:australia	BMOK>c
b1:auszahlung	6GIMKj
b1:automatically	X9N:GR
b1:autopay	:iAGG=
b1:autumn	@IFLLb
b1:available	7ASA?a
b1:avant	a+FUa<
b1:avez	^I7J^-
b1:avviso	=@:DGm
b1:away	I2TD;Z
b1:b	/C_G+P
b1:back	P>QHVI
b1:bail	HJaLLC
b1:balance	PJ9H9]
b1:banco	O^<E;I
b1:bank	Ya0DHE
b1:bar	:KELaU
b1:bedingungen	KJ9GHi
b1:bedrag	QG@E=[
b1:before	LD2YQX
b1:befristet	=ET>4V
b1:began	BH/JCu
b1:begin	2C&GK~
b1:beginn	=DAIXQ
b1:beginnt	IK6MHm
b1:begleichen	gINNM:
b1:beitrag	4^EMDY
b1:below	W^MLV5
b1:bescheid	CH>H>m
b1:betaald	N?3E<e
b1:betaaldatum	K=HFE_
b1:betal	RT=E@O
b1:betalen	V=@A<Q
b1:betrag	?[FGFY
b1:bezahlt	;I[LKV
b1:bill	MJRE:X
b1:birth	KNINLa
b1:bis	O7McII
b1:biscuit	@GJMMd
b1:bitte	UCWKV+
b1:bleibt	?J8H;l
b1:blood	DIGL?c
b1:board	=K@L]S
b1:boiler	=K6KU[
b1:bon	<D_J:P
b1:book	=>MA<i
b1:booster	9>?JaT
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	KKCMFb
b1:brief	KHCHEe
b1:by	WS4RBR
b1:c	-TNK9a
b1:caduca	16mC5A
b1:call	8CQZ2g
b1:came	?MGOKe
b1:canada	KGi;=2
b1:cancel	9F2f^.
b1:cancell	5C>d<Z
b1:cancellation	;D8UWQ
b1:canone	?BIMKj
b1:car	JBaDDK
b1:card	Y>IK2Z
b1:carta	Ci[BE4
b1:carte	9h=GIC
b1:cease	@DaLEC
b1:centre	9KYFPO
b1:cesserà	AE]G>J
b1:chang	VHOJ;N
b1:change	:CYFVL
b1:charg	Ea4>AT
b1:charge	G)OB5j
b1:check	g5RA'L
b1:chiuso	CJCJCf
b1:christma	OG;C>]
b1:chèque	@>LMKf
b1:cierra	Q8c@7F
b1:cita	;@EH]P
b1:claim	7^9HbH
b1:clas	5CaGTG
b1:class	>K@L?p
b1:clear	hH=H5K
b1:client	^D=R<G
b1:clinic	9HXIXJ
b1:clos	.:iCAQ
b1:close	GEXaa6
b1:club	V@^52P
b1:clubhouse	UKEMaC
b1:coach	NGIG=_
b1:code	@J9LAl
b1:collect	@_/DQS
b1:come	^K"8PQ
b1:coming	d<9H8I
b1:commande	JFHMHg
b1:commenc	CJ-MIv
b1:commence	FJ2I[Z
b1:complet	5GlI<A
b1:complete	:LYL>U
b1:compra	FG=NEm
b1:compte	TR?A<O
b1:compter	;9:H>x
b1:con	"G-EKx
b1:concert	ZL?M6W
b1:conclud	>JmKC7
b1:conclude	BElGB6
b1:concluye	E>fHB=
b1:constaté	@NKNCf
b1:consumi	HKEOLc
b1:conto	9gCGAF
b1:contract	9DUW8R
b1:contrat	@Aa;DI
b1:contrato	JK9LIg
b1:controllo	;?ABeI
b1:correct	<HHMHe
b1:corso	EGXH?T
b1:cosa	_bEEE.
b1:council	BK0LDl
b1:coupon	]E4GDa
b1:cour	;GVDNZ
b1:courrier	HGGLKd
b1:court	W@R;RH
b1:coverage	<G<ERj
b1:credit	LC8I8k
b1:cross	EJKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJER
b1:current	CLmL?5
b1:curso	FJII@_
b1:cut	dLFLEA
b1:d	=DZJFL
b1:d'effet	JKANIf
b1:d'ici	f(>XV8
b1:da	7C4DFm
b1:dagteken	BJDNGi
b1:dal	KF:HCk
b1:dan	4FUSc+
b1:dance	EJCKFh
b1:das	CI;BAi
b1:dat	V>La4D
b1:data	^Y.BNH
b1:dated	LHTJ?W
b1:datum	G65@Rd
b1:day	SYFQ5W
b1:days	2:M>1v
b1:dd	?K>M?m
b1:de	[(OC<V
b1:deadline	IA5Jh:
b1:deal	<D^IDK
b1:debit	HZ3@PN
b1:decision	:KCIV]
b1:declaration	@F3HVl
b1:decorrenza	LKCNFf
b1:del	R0LNJS
b1:delinquent	j=2HE?
b1:deliver	PI<KVQ
b1:delivery	0C?IRd
b1:demand	aJEIEF
b1:deposit	;V8GX^
b1:depui	.A3E9~
b1:der	K.X>ZF
b1:dernier	<E5;Bp
b1:des	jBBF0@
b1:desde	8G"B?~
b1:detail	0GiId5
b1:di	XFKZ"]
b1:dicht	HLCLBc
b1:die	2[QYa@
b1:dies	TChI99
b1:direct	PZIM@F
b1:disappear	:?]J]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV=N
b1:do	a=cH32
b1:dob	>HCKDn
b1:done	5CWF[Q
b1:door	N]E;.P
b1:dose	:HCKXS
b1:down	%@DG5u
b1:draw	:G@NBn
b1:dt	a>8I;P
b1:du	LMl>L6
b1:due	_8OCNE
b1:dus	TFZVZ5
b1:dès	:>VD<^
b1:débit	EY;HEW
b1:décompte	JJGNKc
b1:délivré	GJ9MHl
b1:día	9@3WaK
b1:dû	U6GL>T
b1:e	nL*E8B
b1:early	@LBNLc
b1:eerste	CaKK:L
b1:efecto	<CG?=d
b1:effect	.BeC>J
b1:effective	aI3KDN
b1:ein	YaDEZ3
b1:einddatum	@?^GAH
b1:einde	GIeGD>
b1:eindigt	T;SC@Q
b1:einlösbar	9Db>SB
b1:el	UJCac9
b1:emessa	GFHMFc
b1:emesso	@CCKAe
b1:emisión	@G;LDq
b1:empieza	AD>I^N
b1:employment	FJCKHd
b1:en	JBW?FU
b1:encaissé	8HLONj
b1:end	IEZ?BP
b1:ende	NE(HAv
b1:ended	5E;C>m
b1:endet	1;^N8I
b1:ends	)<eN4J
b1:entre	@EEJ2s
b1:entrega	@D;IGg
b1:entrichten	jHGKH4
b1:entro	a0@Ua=
b1:entry	7JZK=P
b1:envelope	fLHLR6
b1:er	T/7L1a
b1:erfolgt	;XJKJ_
b1:erlischt	?Bea@0
b1:erstmal	DhBLL9
b1:est	aETL_6
b1:estimat	JMDK@^
b1:et	QW4Ea>
b1:eur	LY=GFV
b1:euro	NX9EAV
b1:even	^J:=]B
b1:exam	4E@HcJ
b1:examination	7I9JaV
b1:exchange	CNLNGb
b1:exigible	mL9E>6
b1:exp	8>eD>C
b1:expect	gGBK:@
b1:expir	A@_D:M
b1:expiration	5?pH=8
b1:expire	+9UC^K
b1:expiry	8@aC>I
b1:factura	W;CI>S
b1:facture	B?KMJo
b1:factuur	7AIMGq
b1:fait	CH>L?j
b1:fall	a8.C8J
b1:fattura	@AFLGo
b1:fecha	NG1a+]
b1:fee	P><@5^
b1:fees	p@9GB5
b1:ferme	LJHKDc
b1:fermé	LKCMFf
b1:fermée	CH@L?k
b1:fest	g?8H@I
b1:file	3SFKEa
b1:filed	<J7IcM
b1:fill	/A?L>s
b1:fin	H@QM:T
b1:final	a:aF<9
b1:finaliza	JJhML7
b1:fine	WBaB8>
b1:finisce	>4qB56
b1:finish	">q@0H
b1:finit	F@kEB5
b1:fino	R5VULG
b1:first	Pc"=GM
b1:fitt	QC8I9a
b1:fixed	6DIH7f
b1:flat	:LTJc@
b1:fly	BHTD7]
b1:follow	HR5G2a
b1:for	R7P<[J
b1:force	9DZE>R
b1:form	S?/PPS
b1:forward	AEKKEf
b1:free	Y?9DG_
b1:from	I9(C1w
b1:frühesten	Cf>EFP
b1:full	X>5HVO
b1:fund	BHYC5a
b1:fällig	WYK@Q9
b1:fälligkeit	a,OB9M
b1:fälligkeiten	cHKLLB
b1:fälligkeitstag	R>?HAV
b1:für	;D?GbD
b1:gaat	Li2C@G
b1:gate	7CPMEf
b1:gave	?MJKIg
b1:geb	CE1KC{
b1:geboren	IIGLHd
b1:geht	9;nO9@
b1:gekauft	CFFNHb
b1:geld	aS;A:P
b1:geldig	ACXE?T
b1:geldt	@JWHZ?
b1:geliefert	AHCMGi
b1:geschlossen	BIkE79
b1:gesloten	JICMCg
b1:gilt	8EU75]
b1:ging	;?BKBk
b1:given	_I9B8R
b1:go	e:EC4S
b1:going	XK_MB?
b1:gone	9GPJ>^
b1:good	>9^>BP
b1:graag	aC=@Z2
b1:grace	dJFCL9
b1:gültig	BFNB8]
b1:h	GGaI0R
b1:haben	YK=>=[
b1:had	>L=DSj
b1:half	aU:D2M
b1:hall	CG>IEe
b1:hand	MA?]GW
b1:harbour	@H;E>o
b1:has	*L,>]]
b1:hasta	W-NSYC
b1:hat	?H=H<k
b1:have	nD7aL2
b1:hear	HK?GT[
b1:held	a?*H0U
b1:here	mH>BEE
b1:herinner	BGGMFf
b1:het	b3CSQ=
b1:him	KLFK?[
b1:hire	:LVKD^
b1:hold	=FbC2K
b1:home	RG3IZM
b1:honour	[KWJ=>
b1:hour	JJNK?_
b1:hut	AMMNaC
b1:ich	1@TF>k
b1:ideal	DDMONa
b1:ihnen	HAM?[P
b1:il	_?8E,n
b1:in	BG"EXl
b1:incasso	?QBKFY
b1:includ	aHU]D9
b1:inicio	IIFL8l
b1:inizio	GI;K?l
b1:inspection	CJ5MfR
b1:instalment	UQ9GHP
b1:insurance	<FJFH_
b1:invoice	FA>GEg
b1:is	N7?K^P
b1:issu	AI2KA{
b1:issue	,FUJFa
b1:ist	Q2=C]T
b1:it	VCN@OQ
b1:item	YIKL=Y
b1:itself	NW>JBS
b1:jaar	AF@JHf
b1:january	BBOMEa
b1:je	A?;BWd
b1:join	?KBICj
b1:journey	?JaK<X
b1:judgment	DLLOMa
b1:junta	0>?HFm
b1:jusqu'au	>G[bL-
b1:just	OR2FEY
b1:kan	T@=PNT
b1:keer	MSIL9a
b1:keys	?GdLQ@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	/HRQa1
b1:kommt	6L6DVV
b1:komt	[94CKU
b1:konto	jC7>:D
b1:kontostand	FLKOJa
b1:kr	[H;JAJ
b1:ksh	mB=ML4
b1:kündbar	==Me=1
b1:kündigung	CI8]BW
b1:kündigungstermin	GK>aJD
b1:l	@G7KFo
b1:la	+(DMMi
b1:laatst	6E@]6]
b1:laatste	R3EUPM
b1:lady	SL;KFX
b1:laps	1BMD?^
b1:lapse	5HNIFZ
b1:last	QH@1Ac
b1:late	B>AKBi
b1:latest	QJT<VA
b1:laufzeit	EIa5<P
b1:lausanne	IKFLHb
b1:le	H4@Wr9
b1:lease	0@N<[R
b1:leav	/>2EOi
b1:leave	4=BZ6f
b1:lectura	FIJNHc
b1:left	GGaI=K
b1:les	<@^IJL
b1:lesson	R@WGb;
b1:letter	;E;AQg
b1:letzter	R6P>6X
b1:lieferung	YEYJY?
b1:lieu	>a:F?U
b1:line	@KdHAB
b1:list	:FW<D]
b1:live	BK=KEe
b1:livré	IJEMEc
b1:loan	QH;G7a
b1:lock	5:WAd>
b1:lodg	KC;M^O
b1:loi	HGCLEe
b1:loopt	9=UB=V
b1:lost	>HcIHF
b1:lot	XLLM@S
b1:lyon	GJDMGf
b1:läuft	@8Z:<R
b1:m	U=U].D
b1:maanden	ILeNL:
b1:made	;D1EXh
b1:mahnung	DHELEb
b1:mail	1?)K<v
b1:make	EJAMDd
b1:matur	;FlKC8
b1:maturity	0CkF@<
b1:me	NH3FBc
b1:meet	UB>G+c
b1:member	E>a@7R
b1:met	>:Rg8T
b1:meter	@EWJJT
b1:midnight	LFbF<D
b1:minut	BIBLFd
b1:mit	C7XLF]
b1:moet	fFGY46
b1:monate	FHZ@FM
b1:monaten	IMdGM>
b1:money	fEH8.K
b1:montant	DlEFH1
b1:month	H=C73o
b1:monthly	aFLOOC
b1:more	8H]ESY
b1:motor	HGNK@W
b1:move	WG[I6J
b1:moved	9I?JaY
b1:mr	nAEIB6
b1:mrs	BBHMDd
b1:muss	OD82aO
b1:must	[L8>AU
b1:möglich	7C4][T
b1:n	ek(D</
b1:name	6HUFI]
b1:namur	FIAMIf
b1:nata	GGBIBg
b1:nato	HIGLBd
b1:nd	JT=JHV
b1:need	L:^/MJ
b1:netto	gFILL@
b1:new	;U^LEP
b1:next	g:>9TE
b1:nicht	oC7I;>
b1:niet	[C0YJO
b1:night	6E:H_O
b1:no	/HLa.^
b1:noch	-EU5L[
b1:nog	RH98(r
b1:non	cMEUF>
b1:noon	ODaOX=
b1:not	bI/@6a
b1:nota	HIMOMb
b1:noth	=LELCh
b1:notice	.CQVPQ
b1:notificato	GGEIDf
b1:now	OD>K:]
b1:numero	ADfG8C
b1:nuovo	]F;D<Q
b1:nur	9DT7SU
b1:nächste	8V)?gH
b1:né	IIFJHb
b1:née	IIGLHe
b1:obermoser	;a<F=I
b1:obra	ILCMEb
b1:of	^FA@9Y
b1:off	SYd59;
b1:offer	KK>EFc
b1:office	HC6]XS
b1:on	RF8Gt@
b1:one	DJRA4d
b1:online	TB7Tb>
b1:only	8GZG8Y
b1:ontvangen	WW?@@H
b1:op	B8;Yx5
b1:open	aB>ADQ
b1:opgemaakt	DEFNHe
b1:order	AMR@8a
b1:original	?F<LIi
b1:our	FMKNLa
b1:out	E3c@LO
b1:ouvert	LLCIDb
b1:over	R.b?*M
b1:owe	bOOOIB
b1:pagabile	RBB?CY
b1:pagamento	?/HGGm
b1:pagar	CEFJJa
b1:pagata	5G=IJn
b1:pagato	RA;DD^
b1:pago	;"<BEr
b1:paid	]BQG=L
b1:paiement	a7CDDI
b1:panne	HLBHCb
b1:paper	?J?I9k
b1:para	O92N?e
b1:parent	^LGM9O
b1:park	CK;M>m
b1:part	^7F<4R
b1:parte	8L6HAl
b1:partir	6CL@:k
b1:partire	KH3GIq
b1:party	WJ<I6a
b1:pas	DHDIAg
b1:passage	BJGNJh
b1:passport	FK3LYg
b1:passé	<BXIBY
b1:patient	HJZL;Q
b1:pay	QcEF;P
b1:payable	^H:DBK
b1:payer	9a]>GT
b1:payment	gS;C6A
b1:payé	DB@NIl
b1:pension	6dAL>H
b1:per	tE)Wa)
b1:period	2<DBBp
b1:periode	6E]SCK
b1:periodo	CIEIEg
b1:phone	6H?V5o
b1:più	AFEO;^
b1:plaat	E]=KFO
b1:place	5HKK5j
b1:plan	RbRD[8
b1:plann	Gb;=RH
b1:play	8IUH;[
b1:plazo	RACD@T
b1:please	XGFaG5
b1:plus	jMKHF8
b1:point	?KSLYJ
b1:policy	8C/DFu
b1:portal	5EUULS
b1:post	Q@4D-d
b1:pour	u*&MY.
b1:preisgarantie	HKOA<[
b1:premium	4YPFC^
b1:prepar	ALAMGh
b1:present	Q>8KCa
b1:previou	LMFMGa
b1:pric	?M@K;h
b1:price	)[KG3a
b1:print	aI2H2[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	;iILM7
b1:prélevée	?cHLLD
b1:prélèvement	ZL9=5U
b1:prévue	@H5D:p
b1:próximo	898FUe
b1:public	EOGOHc
b1:purchase	:C:KJl
b1:période	HK@MKi
b1:quarter	X=:E?Y
b1:que	?=NH:i
b1:quote	f=AD=B
b1:r	#@UH>g
b1:rata	TG>IJT
b1:rate	h2^F:6
b1:read	3E/<St
b1:ready	QD9E:b
b1:receipt	<J>GLa
b1:receiv	ZA:TSF
b1:rechnung	KEGLIb
b1:rechnungsdatum	AJGLHh
b1:recibo	?nDJB4
b1:reconduction	>G8iEC
b1:record	<D;IDp
b1:redeem	EEL>6a
b1:refund	AKIMGc
b1:register	9F2Gea
b1:registration	>DMG8]
b1:registrato	GG;LEk
b1:reken	^L8C4R
b1:relevé	I>INGb
b1:reminder	AJIKCh
b1:remit	bMLMKA
b1:rendre	<F;Hk7
b1:renew	LaS"-V
b1:renewal	.JaP7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU8H
b1:rent	a1PG0O
b1:reopen	>K?L?o
b1:repair	9HbK<J
b1:replac	DNcL@B
b1:reply	;DNKFa
b1:report	?K8M?p
b1:reprend	A@@KBj
b1:request	SJ>JXN
b1:requir	P@h?8=
b1:rest	Y@HD2W
b1:retir	DL:NCi
b1:return	6C6;YZ
b1:review	6B>G[c
b1:reward	;IdMJA
b1:reçu	PC?IF[
b1:rhône	GIFKGg
b1:rilasciata	LK9NFj
b1:rilasciato	II=LAk
b1:ring	;KBV7g
b1:road	:HQF7f
b1:roof	>IAMBi
b1:room	8D7LJm
b1:run	QI;MH[
b1:runs	+>V=4]
b1:réglée	?7KKKh
b1:résilié	CIEEKa
b1:s	8G;GVp
b1:s'achève	FErCA.
b1:s'arrête	HHcJE@
b1:salary	QO=NJS
b1:saldo	C;:DAk
b1:sale	5>7H8z
b1:saving	?<;MIk
b1:scade	[QX:a"
b1:scadenza	UET9:J
b1:scaduta	4>CMKq
b1:scaduto	>H>LAk
b1:scan	>I<GJa
b1:schedul	ZJ<E7N
b1:school	2K][LF
b1:season	9EO<ZP
b1:second	_HFH<J
b1:secretary	LLBRc6
b1:see	5IBK>n
b1:seen	?J=K;k
b1:seit	JL?MGh
b1:semestre	?F]GGL
b1:send	RI@I1_
b1:sent	;DAJ2w
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	9VMBC]
b1:session	J<;B^I
b1:set	[B;CLO
b1:settl	pD<E68
b1:settle	ZKFF>Q
b1:settlement	aCGLHB
b1:ship	H:<LEc
b1:shop	CGW=FY
b1:show	HMGOHa
b1:shut	I@IERX
b1:si	MIFEeB
b1:sign	UE3F[M
b1:signé	EC8J<r
b1:sind	>HVAcC
b1:sino	TAeC8:
b1:site	dIALDA
b1:slip	8Lga?3
b1:slot	:J?HNa
b1:so	W7EDaA
b1:soit	gCZ?4.
b1:sola	<]9GIW
b1:sold	>K@G>i
b1:solde	8?BKIo
b1:somit	DHfFDF
b1:sonntag	LI=YQP
b1:souscrit	LJ=JJf
b1:spent	ZBiI:.
b1:splatnosti	YHBG@L
b1:spring	=JJMMd
b1:spätesten	W9%eBK
b1:st	N9DLGZ
b1:staat	60CDAt
b1:start	CS#FGv
b1:stay	:IiE6?
b1:stop	:;n@/E
b1:stopt	KGhAE9
b1:store	=M:KdI
b1:storten	nFLKB3
b1:street	EK<K9m
b1:subscription	:Q6THa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AGdLC?
b1:t	O7NP[I
b1:take	a@7D4Q
b1:taken	PXN;VE
b1:tard	N>JWSI
b1:tardar	V;7YRD
b1:tarde	O;NaM?
b1:tardi	OB<aa8
b1:tarihi	eA5E;A
b1:tarjeta	VD7@Ea
b1:tax	MQYG=L
b1:teacher	CN8IYV
b1:ten	fIKEB;
b1:tenant	>KZK9W
b1:term	:?[A7Z
b1:terme	<?iE=?
b1:termijn	m3SMK3
b1:termin	W>8COO
b1:termina	K4k;6@
b1:terminat	;FaO;I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	8?>BkA
b1:test	2BKPP]
b1:th	aHKOFJ
b1:than	UM=aII
b1:thank	>NNOOb
b1:that	C<Q@XT
b1:the	KW?>"j
b1:them	1AY>_J
b1:there	=BLF1i
b1:this	cS/A>I
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	?HdGCG
b1:till	NK8GXT
b1:time	aWAW%F
b1:to	L6?NCg
b1:tot	6BkAL;
b1:total	0fHMMa
b1:train	:H[J=O
b1:transfer	QA@KCY
b1:transferencia	kCCKM7
b1:travel	YJPI9O
b1:treasurer	oNBK:5
b1:treatment	=EOK[I
b1:trip	>J.J:v
b1:tuesday	ILJMEb
b1:tweede	UU@G:U
b1:término	HIkLE6
b1:u	8>aQBX
b1:uhr	EKQK@X
b1:uiterlijk	Q0COaD
b1:uiterste	d6>7;C
b1:und	F9?@Fn
b1:unit	6HcF;P
b1:unpaid	^C<HDJ
b1:uns	U8?Q_;
b1:until	C=TRIQ
b1:up	L2YALQ
b1:us	a>8VWE
b1:use	(DY@:_
b1:used	8GkE8B
b1:uw	?1BKIs
b1:v	9E4J0|
b1:va	YBU?0V
b1:valable	6@M=.b
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	BHfHE=
b1:valt	;A_CAR
b1:value	0@=FdR
b1:van	aAQE[:
b1:vanaf	JIBH7p
b1:vence	_#c?5:
b1:vencimiento	T<I>aJ
b1:venció	FC9KEi
b1:verfällt	9@nIA3
b1:verliert	IGhKE6
b1:verloopt	<;fE;F
b1:vers	859GTe
b1:versammlung	GIAN:i
b1:versato	CHMOJa
b1:versement	QR9I9S
b1:versé	9>GLFp
b1:vertrag	3Ck96K
b1:vertragsende	CDY?BN
b1:vervaldag	a0?G>P
b1:vervaldatum	mJWGH%
b1:vervallen	3?XE=R
b1:vervalt	R@_HDG
b1:vigore	KKFNGd
b1:visa	SY>FCS
b1:visite	BG9L<m
b1:void	1BnH:>
b1:voldoen	M>MLKW
b1:volgende	AS?J2h
b1:voluntario	'JFLKx
b1:voor	VIAI_?
b1:vor	CIW<;_
b1:voraussichtlich	?GBLFg
b1:vos	^.7G8M
b1:vous	M7XVZB
b1:vto	h4>KI<
b1:válida	AGgJJ9
b1:vóór	VJ@R:N
b1:wage	UZ6J:J
b1:want	[I4@MP
b1:war	[FBI:U
b1:ward	@GCNCg
b1:warranty	EHiJI9
b1:was	-B>J;~
b1:way	LH@L;e
b1:we	2l8<;S
b1:week	IB8?<r
b1:werden	P]3F4>
b1:wet	DI@J@f
b1:weten	CHMVR;
b1:when	]f?K<8
b1:which	VJ;<eN
b1:wie	a>UU<B
b1:wieder	>JGI[L
b1:wij	WN@HGS
b1:will	TDXG8L
b1:window	XI8I<U
b1:winter	BMEMHa
b1:wird	J]P;-J
b1:with	I;)>W_
b1:withdrawal	Se>H@8
b1:withdrawn	YI^NI@
b1:without	bLDL?G
b1:wordt	[G.=2e
b1:work	4CM=Oa
b1:writ	CK9[a3
b1:written	]A=FHO
b1:wurde	:?1E>w
b1:y	IE%DOi
b1:year	N92:?q
b1:yes	9H39Ta
b1:you	b<1K;a
b1:your	[3V?a?
b1:yourself	fJHJ@C
b1:zahlbar	KX7><X
b1:zahlungsziel	K?FKHY
b1:zeggen	FF?g>8
b1:zeitraum	?I=KHn
b1:zijn	X>5JaB
b1:zimmer	BIINFf
b1:zone	ENKOKb
b1:zu	XB:B5Z
b1:zur	BD]K7a
b1:zwar	W[XX?0
b1:{x}	TJQD8^
b1:¤	bERECD
b1:º	?=BLEl
b1:à	2;1=[c
b1:è	P;_Dp"
b1:échue	F<CJIf
b1:échéance	g7I>:I
b1:édité	>>:HAm
b1:émis	DJGNIh
b1:émise	>IIMJj
b1:établi	HIKMBc
b1:último	FU:@Cb
b1:überweisung	aEHHDG
b1:überwiesen	<GENMf
b2:#	P=UCH^
b2:%	.?f97V
b2:.	IU=BF_
b2::	/5aMTZ
b2:;	O=/][O
b2:a	I:bI]B
b2:ab	:FTIFX
b2:abo	IIe8DO
b2:abono	9=YG?X
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	7dJNLN
b2:accept	QJ>IaJ
b2:acconto	CDNONa
b2:account	G]ME9P
b2:actual	]HaE?7
b2:addebito	CiEML7
b2:after	iD,F7H
b2:again	6BGJ_T
b2:agre	8FRC?d
b2:agreement	@JbEFC
b2:al	BS=EPa
b2:all	SGIF2X
b2:alla	G:aCFG
b2:allgemeinen	JLAJJa
b2:also	iIPR=8
b2:am	:=KFkF
b2:amount	a;EI@M
b2:an	M;W@OQ
b2:and	TTvN=,
b2:annual	4C/ATe
b2:ante	_=EJHM
b2:any	@BQQZM
b2:app	LH:X]5
b2:are	^;A8@Z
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
b2:back	3F2EMm
b2:baja	@K8Y<a
b2:balance	JT<KDW
b2:bank	VZ6B]?
b2:bar	<IIMCh
b2:be	CKX=Ja
b2:bedrag	[L@ECM
b2:been	ZD<W+X
b2:before	JB:J@a
b2:begin	]LEMk1
b2:bei	]6KGTD
b2:betal	Td5FB9
b2:betalen	]B:B<J
b2:betrag	eM@@9G
b2:between	9FJJVY
b2:bien	<CCNLh
b2:bij	]GT?,W
b2:bill	C<9ICs
b2:bis	>F?S0l
b2:bitte	^D0aH3
b2:bizum	kKC?88
b2:blijft	]H3G=S
b2:bloccato	>F7F=p
b2:blood	GK@FbB
b2:boiler	Y>QFQK
b2:bond	XJfMA7
b2:bonifico	M:FC?a
b2:box	^:WI@E
b2:brought	<CIK[T
b2:buchen	UfBDD)
b2:by	GaV9.[
b2:c	2a_JEJ
b2:calendar	aI=K>F
b2:call	MB6BXU
b2:came	TH@J>Y
b2:camp	DLCL@i
b2:can	9E0=gS
b2:cancele	FM@_IF
b2:car	AIcM=C
b2:card	KHU:VP
b2:cargo	?^KLML
b2:carri	?KQK>V
b2:case	4G7A[f
b2:cash	SIII=[
b2:ce	Fb=D<L
b2:certificate	HG[J@L
b2:change	=I<JX[
b2:charg	YN;LHM
b2:charge	]OL=]=
b2:che	6_QGYC
b2:check	3SdEX>
b2:chez	=>XTKQ
b2:chf	dG:MMC
b2:chiuso	INGLGa
b2:claim	;GEB<h
b2:clas	5C_BPF
b2:clear	tJAF;0
b2:clinic	IL>K;h
b2:clos	HB?H*m
b2:close	eL@Z@=
b2:club	LKJG@a
b2:code	WJXJ7K
b2:collect	gN9GE@
b2:collection	:=YKFa
b2:come	CMQB&a
b2:committee	^JEK<L
b2:como	aI8d@.
b2:compte	Hh>VL<
b2:con	JT]O=H
b2:conto	IW?@5T
b2:contract	DHa6DP
b2:contrat	CKCDGf
b2:contrato	XG@<XZ
b2:contratto	CEHU>a
b2:corso	YARA;K
b2:counter	lCDHC9
b2:course	<G8K=t
b2:court	GG>J[U
b2:cover	8DSC:W
b2:crown	FK?Kc?
b2:cuenta	GO;C7d
b2:current	@:DDYc
b2:cut	dL>KDL
b2:d	CGGMKe
b2:d'hiver	?GUI<W
b2:da	CUSPh0
b2:dal	L:XN_A
b2:dan	CI7NaE
b2:das	nS9^21
b2:dat	VN=OJQ
b2:data	*cSE>L
b2:date	I?UERS
b2:datum	U7.?(]
b2:day	M>CRSS
b2:days	lBY>6/
b2:dear	c?EDBE
b2:debit	_P9HBS
b2:deduction	nAFKF5
b2:deel	ad:J<-
b2:del	aBaI@>
b2:delivery	LK]J=L
b2:dem	Te)EV?
b2:den	/UVX8W
b2:deposit	]?JFRF
b2:dernière	=XYI@F
b2:derzeit	KDdGHF
b2:des	RD?AUP
b2:description	?CMLKh
b2:devi	IJ=MGf
b2:di	<@kM#X
b2:dica	;IPHXR
b2:die	J:1ONc
b2:direct	%R8AVd
b2:discount	8IfIED
b2:dit	]BR?1T
b2:do	T@3HTU
b2:doen	=XCD1c
b2:door	7C3Z3i
b2:dos	dEHL[8
b2:dossier	FL?NGe
b2:down	;K=JXT
b2:dr	LE@JLY
b2:draw	=JAL;h
b2:du	D>YFQR
b2:due	O/DCgF
b2:dura	CMb@@I
b2:délai	UCS^9C
b2:día	aD>BIN
b2:días	:DSC?a
b2:e	M;];>R
b2:each	LF;HFZ
b2:een	@ELE=g
b2:eerste	=TSHYR
b2:effective	?GcFGD
b2:el	Yo:79J
b2:electricity	<F<FZd
b2:en	17HVFe
b2:enclos	LOLNAb
b2:end	T?Y7@H
b2:endet	[EF_?A
b2:ending	aFKKJI
b2:ends	BL@J4g
b2:enter	BMBIEc
b2:er	_Q/7PQ
b2:era	7DGKIj
b2:es	OGDPh?
b2:escrito	IK<RUQ
b2:est	X2Z15W
b2:estratto	JGGLKa
b2:et	BAOI5^
b2:euro	S.?D4a
b2:even	BNBK6h
b2:every	?I;KeL
b2:exchange	CMJOFc
b2:expect	8LSJ<^
b2:expir	=FyJF'
b2:expiration	@FVIEN
b2:extra	^@@JXB
b2:f	B?LHWa
b2:facture	K;III]
b2:factuur	YG?LJL
b2:fall	XCLB9O
b2:fase	GLFNJb
b2:fattura	?BHLHt
b2:fecha	E:]N-Y
b2:fee	Q=?HTP
b2:fell	8MDLCg
b2:fin	_A@?:X
b2:final	h41H:I
b2:finish	[IVD;L
b2:fino	LIAW7a
b2:fissata	@EGF]Q
b2:fixed	[HaJ_0
b2:force	@LZI>L
b2:form	lLFZO)
b2:four	>LXBAa
b2:fr	5gLOJD
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9A:[
b2:fue	?=?KCl
b2:fund	cIJL=?
b2:fällig	ZJgB&0
b2:für	=H<B:o
b2:gaat	F43DBs
b2:geb	ILEOLd
b2:geht	FJK_=J
b2:geld	bA<6a8
b2:geldig	CJI?<[
b2:gesendet	GG?G=j
b2:get	[ATF0Q
b2:gets	aO8AV@
b2:gibt	BJCGOd
b2:gilt	@E]@AP
b2:give	lI8H8@
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	H]W=2K
b2:good	UCfG5?
b2:got	VK@J@U
b2:graag	]KHHS?
b2:grati	6<M:V]
b2:gratuita	=I2;cZ
b2:grundsteuer	f;=IDD
b2:h	_GMJ?I
b2:haben	7?59Ye
b2:had	AaFA9T
b2:half	OU;F]F
b2:hall	>G;F]R
b2:hand	JK=K]O
b2:has	eNZD=;
b2:hasta	WHMg@?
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
b2:home	AI9BVa
b2:hour	@NANCf
b2:huur	G@?JHf
b2:hygienist	>IBMK]
b2:i	Q]0G@P
b2:if	Y?9B_D
b2:ihn	aPaD=7
b2:ihnen	>BIACh
b2:ihr	SG*G:a
b2:ihre	K3@2[^
b2:ihrem	[Q<IVB
b2:ihren	=IUBYP
b2:ihrer	GB9BXU
b2:il	KG8RZO
b2:im	]C8@SM
b2:importe	XLHD=N
b2:inspection	?B_I%X
b2:instalment	BIILJc
b2:insurance	=HD<Ii
b2:interest	4D9MIp
b2:into	6H:MBq
b2:invoice	QG<KF]
b2:isn't	dLKB7K
b2:issu	LN3OKn
b2:issue	4G3JCx
b2:ist	E<b;b<
b2:it	]HVO@C
b2:it's	MAjB2<
b2:its	OAP?DS
b2:jaar	JFf?A?
b2:je	;f/>YF
b2:joint	=JTAaN
b2:junta	:EDKWa
b2:kan	7ESLUM
b2:keep	QB8BKa
b2:kindly	SMHEa:
b2:kitchen	OH5FVa
b2:km	BKFLBg
b2:know	QKFN]?
b2:komt	AJJMbB
b2:konto	2[JMMX
b2:kundennummer	GMKNJa
b2:kündigen	BM:eAC
b2:kündigung	BINa:D
b2:la	ac>>CL
b2:laat	BIWL[6
b2:laatste	0?bW)L
b2:landlord	_L;H;N
b2:last	@6a7"_
b2:late	=CCK>m
b2:later	UM=aII
b2:le	SNWSP>
b2:lease	TCEG>]
b2:leav	L8^?aF
b2:leave	O>TH.Y
b2:left	8C0KFn
b2:leistung	;GKKFh
b2:les	;9/:Xa
b2:lesson	NJ>J5Y
b2:letzte	I[;@6[
b2:letzter	PAfT<7
b2:lieu	I=ILfN
b2:lift	aJTNA@
b2:limite	mLONO5
b2:line	@H5JCl
b2:list	>JCHUZ
b2:lo	OS4?:^
b2:loan	6GUL@Y
b2:loopt	6/S75^
b2:los	NFENFa
b2:läuft	?YU?AL
b2:límite	rGHLM/
b2:m	=RB;Ob
b2:made	MNDNDa
b2:mail	4FmH^*
b2:make	cIBM3V
b2:mandat	8hX?=;
b2:me	kG3RQ'
b2:meet	1JDKiA
b2:member	@C?IEi
b2:membership	=EY@FS
b2:mensualité	9RIIEX
b2:met	VF=GC[
b2:meter	CH=H;r
b2:minimum	^J^LL9
b2:mir	aD:X@E
b2:mit	[6NE4V
b2:mme	3;;IEq
b2:mois	RSQ5?W
b2:money	rJ<FC3
b2:montant	VaJIJ=
b2:month	SV@:[K
b2:monthly	aI<F=G
b2:mot	<IKWRN
b2:move	AGNI2d
b2:moved	7ETE[S
b2:mr	OE/FXV
b2:mrs	AH6GRa
b2:muss	WK;^?H
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5YWA
b2:müssen	?HXN:U
b2:n	548KF~
b2:nach	[G<JZC
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	l2DKC=
b2:need	UJ5@UR
b2:net	mCDI@7
b2:neuer	EPHM?d
b2:new	>cTB*N
b2:next	PFa=U:
b2:nicht	JV*a7R
b2:niet	X84S>Y
b2:no	L@NUHT
b2:noch	6Kf?.N
b2:nog	@F4P_Q
b2:noi	PW>[6S
b2:non	WA@W>P
b2:nos	>@4E>t
b2:not	>?X-SY
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	SD@H>a
b2:nous	HFM[Q7
b2:now	aFUAN@
b2:nr	KL?OMc
b2:number	aLGN3R
b2:nur	YJI]/K
b2:nächste	HGY>'_
b2:o	WFLP=M
b2:obra	BH_G6O
b2:off	P9E[UM
b2:offer	EG=K?j
b2:office	MG5<R^
b2:ohne	TF8O@a
b2:old	QFKG;]
b2:on	RK7RKa
b2:one	aOTAJC
b2:only	7JSEWR
b2:ons	9I2[XA
b2:onze	]A:E:Y
b2:op	8OJ@Jf
b2:opzeggen	DK>h=?
b2:or	UMY9XA
b2:order	/^GIJU
b2:ordinaria	[FEJj0
b2:ore	;@gA@F
b2:original	?KEMEf
b2:other	UHCH5a
b2:out	X67?+a
b2:ouvert	MMDLEa
b2:owe	NF>LC[
b2:own	>KGHQZ
b2:p	9FLJf?
b2:paga	wBDGC.
b2:pagabile	kK;C?5
b2:pagamento	:a?DA^
b2:pagar	V^FDD5
b2:pagare	gJHHC?
b2:pagata	_L>GDI
b2:page	=KENMe
b2:pago	?]LKLY
b2:paid	_DXB@F
b2:paie	?aONMD
b2:par	H^2R>P
b2:para	GF7YaH
b2:parent	@DQFIa
b2:parish	UKGI@W
b2:park	8J@FEm
b2:parvenir	VI@QGR
b2:pas	[@.T8[
b2:pass	BKdGCD
b2:past	^I;KGT
b2:pay	N;AE=a
b2:payable	CbIKLK
b2:payer	U8>A?U
b2:payment	HU8G@]
b2:pension	QA=L?_
b2:per	QZOJ8K
b2:period	GEL^=S
b2:periodo	7@DGEs
b2:permanencia	AJgJJ<
b2:pick	9H8E^Z
b2:più	NA9aa:
b2:place	5JSGXN
b2:plan	68H8Wa
b2:plazo	n:5A<K
b2:please	_ETR7U
b2:plus	MBaUP?
b2:pm	HJ;]XC
b2:poli	N=@IEe
b2:policy	6?PDA]
b2:polizza	?FSK?X
b2:poll	@MFL;g
b2:por	IW3A>_
b2:post	IH;JM]
b2:pour	TGMQc1
b2:prei	EI:G>i
b2:premium	UCgLK:
b2:prend	=EfGCB
b2:present	EHdJIA
b2:previou	FLFLMa
b2:previsto	?aHKKQ
b2:pric	FM7JHj
b2:price	C4QF7_
b2:prima	>GPGM_
b2:print	@KAM[P
b2:prochain	Sa5:a:
b2:prochaine	bLA@CL
b2:prossima	e8DL<U
b2:prossimo	:6GJAl
b2:prélèvement	4oDJI4
b2:próxima	L(QD_H
b2:próximo	HV.A9a
b2:période	HJ@KLg
b2:r	T.0H9Y
b2:rabi	9<>CaL
b2:ran	DM;NKg
b2:rata	W8AC@T
b2:rate	C>CHFe
b2:rd	OB<LG]
b2:reach	dB?HLG
b2:read	FLBL?h
b2:receipt	>KGLM^
b2:receiv	&GHIB~
b2:recibo	2@HHGl
b2:record	>KBMGd
b2:refund	FMILGa
b2:register	]>]M9D
b2:registration	^KgIE2
b2:reiseversicherung	EEV?CQ
b2:reken	^W@C=B
b2:relevé	DDLNAd
b2:remain	JBh<N6
b2:rendre	@LGGf=
b2:rendu	<FHLKi
b2:renew	53XR@Z
b2:renewal	JVSL9L
b2:rent	eA8KT?
b2:renueva	J97FLk
b2:report	GM@LI^
b2:resident	EK_V??
b2:resta	<KEFFg
b2:reste	>J@bAM
b2:return	4HVFZM
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J6l
b2:round	FI@KK_
b2:rs	c@DI<D
b2:run	)BaGXN
b2:runs	X?RD@Q
b2:règlement	eIIGI=
b2:régler	bEBD5J
b2:résiliation	<A;fEG
b2:s	2CoF65
b2:saldare	dMJIC?
b2:saldo	c?EIIA
b2:sale	BB1EXf
b2:sans	aE2Pa6
b2:sarà	R96BTZ
b2:saving	O_=MGK
b2:say	-C/ZkA
b2:says	XFDJ<U
b2:scadenza	AUm<C5
b2:school	[E6E7^
b2:schrijven	SZFG>N
b2:se	BKa=3X
b2:season	4JSI<h
b2:second	QC?H3^
b2:see	SH:K8Y
b2:seguro	CHGMMa
b2:semestre	6CTLEe
b2:send	]D0C?[
b2:sera	<iFA/N
b2:seront	4B[HXN
b2:service	=;cB*V
b2:session	AK?NAn
b2:set	E:BJDg
b2:settle	pK:C<4
b2:settlement	iIDJC8
b2:shop	ZI>L<a
b2:should	MD6G0b
b2:show	CKBOEf
b2:shut	4JaK>H
b2:si	KHW"IV
b2:sich	CL=Bg@
b2:sie	T?G@cG
b2:sign	0F-RLk
b2:signé	@Lb<^1
b2:sin	cCRDBD
b2:sind	^I>C:R
b2:slip	FNTEa;
b2:so	KA<G8f
b2:solde	d:AFEI
b2:son	6ChDEL
b2:sono	HHAHHb
b2:sort	gNDKD<
b2:spend	8KaCLP
b2:spring	eI?JCN
b2:st	e6XI^4
b2:staat	_eAJ26
b2:stand	GI]J=T
b2:start	QBcFb6
b2:stata	E@FMGg
b2:statement	9KELGu
b2:station	?L?FZX
b2:stato	C@EJAg
b2:stay	7HEE<f
b2:still	nBAHB:
b2:stop	<EUc<C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANFe
b2:studio	DCKSGb
b2:su	^R=@/P
b2:subscription	>d]AI4
b2:such	TJ8H@_
b2:summer	eI6Fb;
b2:sunday	TKEL;[
b2:suo	BdYJ><
b2:t	2?R^-U
b2:tagen	HI<IFa
b2:take	i96B9N
b2:taken	Kg4LAN
b2:taller	/G@KTa
b2:tard	aMCDa4
b2:tardar	cKHW=;
b2:tarif	CF<LBf
b2:tarjeta	;cGEAK
b2:tax	SBRF>R
b2:te	YNRa=C
b2:teil	j=<C=:
b2:teilen	N=BGJZ
b2:tell	7H5_a(
b2:tempo	ZG6>UL
b2:ten	X;HS[>
b2:tenancy	IL9NLj
b2:term	F>[>JP
b2:termijn	Pc8G>L
b2:termin	iA2DJ@
b2:termine	bH7Qa1
b2:test	7ATEaC
b2:text	=J7UPW
b2:than	QK<>a?
b2:that	KDJaf5
b2:their	KI;BV[
b2:them	SJTH;Q
b2:then	aF@KYR
b2:these	^@aNM4
b2:they	@JcK<G
b2:this	W3IURK
b2:thursday	5I7J1s
b2:ticket	DMRN;X
b2:tiene	cI;Z=O
b2:till	RFZF3F
b2:time	^H?AFN
b2:top	?[aG>I
b2:total	A%;CBl
b2:transfer	HJaNLI
b2:trial	AHFFIa
b2:trim	FKKNGa
b2:trimestre	JF=GaI
b2:trip	FL4NFm
b2:troi	M7GKJ]
b2:tu	7g;JYC
b2:turn	6M;F;p
b2:tussen	=?>IcK
b2:two	<>b9ZI
b2:u	a3&c6S
b2:uiterste	F==_GW
b2:ultimo	c<.;3Y
b2:um	pHJE=2
b2:un	]G;7:a
b2:und	PSRT3O
b2:une	AaOKCL
b2:unit	M?0HXY
b2:uns	1BS[GW
b2:until	1GNI4]
b2:up	VAS?-R
b2:us	.CSXAm
b2:use	0EsC/<
b2:used	>EXMLX
b2:uw	"WIGQ[
b2:va	MEa:MF
b2:valable	IKmID3
b2:vale	>JcC/I
b2:valid	=FTCXN
b2:valida	XIYH?D
b2:validity	@GqH@1
b2:valido	:HUC=U
b2:van	"0bA#_
b2:vencimiento	7/hHBK
b2:versement	I9CIDa
b2:verser	aILJG@
b2:vervaldag	0bQMFM
b2:verwachten	aEKL[7
b2:via	:RBI>c
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	a<HDFK
b2:visit	=GMJaI
b2:visita	BESG7b
b2:volgende	aO=COD
b2:vom	9JYD7V
b2:von	WKUJ@I
b2:votre	3dHP.P
b2:vous	c:)Aj1
b2:válida	@KXC@R
b2:válido	CMID@a
b2:vóór	[DZH7G
b2:was	FA:JHn
b2:wasser	II?LGd
b2:water	RIQJ@Y
b2:we'll	b5UI8I
b2:week	_<OEa;
b2:wenn	GDNY:U
b2:went	?@9LHk
b2:were	MF7I>b
b2:when	XKEN@W
b2:which	aW.HYN
b2:who	7L?KSc
b2:wie	JGF9VX
b2:wij	?A>>aS
b2:will	IKH?YS
b2:wind	>KaKCK
b2:winter	FMINGa
b2:wir	@ZXKYG
b2:wird	9[,?Q^
b2:with	>;U=Ge
b2:withdrawal	W>>EaC
b2:without	aIB=RJ
b2:wordt	9a?HTH
b2:work	=HGHaO
b2:written	;M<^WH
b2:x	CMIOLc
b2:y	FXcZO3
b2:year	<@bC<K
b2:yearly	@EBNIi
b2:you	W?DWNO
b2:you're	:F;ETg
b2:your	UV:A:b
b2:zahlen	aF>GAO
b2:zahlung	IECDAa
b2:zeitraum	BMBMJe
b2:zijn	LG=^:W
b2:zone	@J?LEe
b2:zu	_DWFB@
b2:zum	]D2gU=
b2:zwar	aH6L@R
b2:{x}	WX@<QM
b2:¤	PD8D@j
b2:à	;OGPQa
b2:ça	_HUFF?
b2:è	09&ATp
b2:échéance	h/^EE9
b2:était	5H<KFn
b2:été	?:6TCo
b2:última	>CR;6a
b2:über	DHaJBC
b2:überweisung	VLHH>U
b:!	MYA=[J
b:#	aOOEDU
b:%	WE]<+N
b:;	WZ>6cB
b:?	/X2XV_
b:aa	:EIMCd
b:aan	TC<RPS
b:aangifte	7B:EVa
b:aankomst	@A8Ie@
b:aanslag	KB=C8b
b:aanvraag	]FT?O?
b:aanvullende	==T:AZ
b:ab	BTABAe
b:abbiamo	>D?F?k
b:abbonamento	?7S75[
b:abbuchung	a_C;:&
b:abc	<EZJFM
b:abende	7IAG6l
b:abgebucht	>dCHJF
b:abgeholt	BG=MDn
b:abgelesen	;EDLHo
b:abgeschlossen	?JXJ?S
b:ablauf	K;^>1H
b:able	TL]D9E
b:ablesung	@;9J8p
b:abo	<DsA5C
b:abona	qG9;7B
b:abonado	6E=JIn
b:abonar	dC9ACF
b:abonará	J4>A3g
b:abone	aGHA;K
b:abonnement	F>RP1]
b:abono	22r=6R
b:about	2II=da
b:above	_C[?.I
b:abre	4CRD8b
b:abrechnung	<KBLJl
b:abrechnungszeitraum	?K8IDp
b:abri	<MA=k8
b:abroad	VI>CaW
b:abschnitt	EK:D[X
b:acaba	P8x=/'
b:accept	O8O[c/
b:acces	6Eq;55
b:accesso	MOEM6m
b:accident	4F?FCn
b:acconto	:;KIKk
b:accord	=FADeO
b:account	^T:J=R
b:accreditata	6?CG?k
b:accreditato	8=?B>q
b:accredito	=7@I9s
b:acct	E^@NIM
b:ach	5GFNIo
b:acheté	GJENJc
b:acompt	sKBJC+
b:acompte	L=GJI]
b:acquitter	lHFED7
b:acros	fH;JG@
b:action	:_=J8Z
b:active	??_F@K
b:activity	@L;LGl
b:actual	N:O;8a
b:ad	ED9a@V
b:add	^F=LTF
b:addebitata	>[<J?R
b:addebito	*n1?9C
b:added	3P3I8p
b:addres	1CMAEi
b:adeyemi	>h:E]<
b:adhérent	IKDLHb
b:adhésion	C@GMUY
b:adjust	HNENBb
b:admission	SG:A8f
b:admit	6CcH6M
b:admitt	II@K?j
b:adult	DF_I<J
b:advance	]?7I?O
b:af	BeeFM)
b:afgegeven	CC8H@k
b:afgesloten	aE2BYD
b:afreken	EM>MGf
b:afschrijv	0y>DA-
b:afspraak	CG?Bp/
b:after	WAa8:N
b:again	N=GAPa
b:against	TEXJ@K
b:age	?I:H?j
b:agenc	CFAK:j
b:agent	FEABMc
b:agm	KC4A,i
b:agre	WKaA3F
b:agreement	8F^UDP
b:agua	Y84G>n
b:ah	=FI@WY
b:ahead	fB1DIL
b:ahorro	/X@E>e
b:aid	/>a@]K
b:airline	@M?JDd
b:airport	?J:MAi
b:alarm	@JI=T]
b:algemene	KBAKHe
b:alla	;W[>NL
b:alle	>>L9Ad
b:alleen	=G]QHE
b:allegato	cF7@OD
b:allen	@MDJ@_
b:allgemeinen	HK@FCd
b:allo	7?^J_?
b:allotment	SI[I?K
b:allow	LAXE2P
b:allowance	;KELNh
b:almacén	BGDNBf
b:almansa	bGLLL?
b:aloi	@AEG@j
b:along	TEEK9[
b:already	@I=OLi
b:als	nRTME0
b:also	QJSP[;
b:alta	9==I>o
b:alter	CIKNJb
b:altri	RZZB7H
b:amend	IL?NJe
b:amende	mLGJM6
b:amount	dI7E:N
b:an	EF<E[a
b:anche	4ABZJa
b:ancora	C<a0PL
b:and	QKaC^@
b:ander	/UDTOZ
b:anderen	<g6C=O
b:anfrage	LNFNHb
b:angebot	@G<AYY
b:animal	GGILCa
b:anmeldung	8G2<kI
b:anneli	9B>J<s
b:anni	EHjJZ4
b:anno	6PRaPD
b:annual	H9E;dO
b:annuale	C:MW>W
b:annuel	>SeJB<
b:annuelle	LMO:KU
b:annulée	DLDEJd
b:année	6<X>ZO
b:another	S9_PN@
b:anreise	7A8HeB
b:ans	-=a<VE
b:answer	<G3;Cm
b:ante	a1IXc-
b:anterior	7ALJFi
b:antigüedad	>H?DaW
b:antiviru	FMaKCI
b:antrag	KD[6ZH
b:anträge	@K=DdB
b:anual	EJh:H?
b:anulada	?B56@p
b:any	Q:CLaK
b:anyone	NLA?dI
b:anyth	eQK;]2
b:anzahlung	O=AE6]
b:apertura	@J=HYY
b:apk	88aE<K
b:app	L?H_Y8
b:appeal	A<37pD
b:appear	EJ9KTY
b:appel	aB>W=C
b:appli	OCYF?P
b:applicable	IH?NLf
b:applicant	8MALBi
b:application	PD)<Pd
b:apply	=G,A_a
b:appointment	1ASFXO
b:approv	H<ICR]
b:approval	?JbL?E
b:approvato	DJGNBg
b:apr	d?IE8C
b:apre	GA;<8n
b:aprè	>4i[1;
b:apt	=O>NJl
b:arbeiten	@KFL@i
b:arbeitsverhältni	GNcMG?
b:are	^<MHQH
b:area	LLHOGb
b:arequipa	?E>KDm
b:around	>7GC+r
b:arrangement	ZDVH=J
b:arrear	985@;r
b:arrendamiento	LNgNM9
b:arriendo	DLhJH?
b:arriv	Q?+A(x
b:arriva	CAa=2a
b:arrival	1:,Dk>
b:arrive	O6a;6Y
b:arrivera	>?XHD_
b:arrivo	?@=Hh;
b:arrivée	@@5GaG
b:arrêter	AL:j9=
b:arrêté	DJ;GEh
b:art	==E<]Z
b:as	LPbC=M
b:ascensor	[DJE<Q
b:ask	PAI7dC
b:asked	S=;L,a
b:asking	>K>@9k
b:asks	_F:YBF
b:assemblée	@H@FXN
b:assess	6D>KEo
b:assessment	MD+9cR
b:assistenza	JKFL?b
b:association	:JDKaS
b:assurance	B?SW>V
b:at	^AG@UP
b:atelier	FKSKb?
b:atención	<ABKFl
b:attend	C=)>aZ
b:attendiamo	g@IJK9
b:attendu	oBCDZ-
b:attestation	:=UIDZ
b:attiva	<E[9>_
b:attorney	MMcLJ@
b:auch	<Fa>=]
b:auction	2I;L:w
b:auf	J9aOBL
b:aufhören	FMMa;C
b:aufnahme	MMBOLc
b:auftrag	EKS;<c
b:aunt	ZN;NLX
b:aura	4^=GNU
b:aus	'RdM3Y
b:ausgabe	9:OJ@a
b:ausgeführt	=E>MHl
b:ausgestellt	@EGI=q
b:ausgleich	]aC@:=
b:aussi	KBZG>a
b:australia	BMOK>c
b:austritt	8CCe9T
b:auswei	=HiFO9
b:auszahlung	"13C9~
b:auszug	KJAIIc
b:author	HKBM6m
b:authority	YN^LO=
b:auto	RUNj76
b:autolettura	=H7JhA
b:automatic	2g5DAO
b:automatically	AQ@SDa
b:automatico	A]8R@O
b:automática	@;3VGh
b:automático	6mIMG6
b:autopay	(pHD?<
b:autumn	I=T]6R
b:aux	7VT8>a
b:available	Q<Q@=V
b:avant	X0M]W:
b:avec	j<G5a9
b:avenue	HMJOBf
b:avere	[@EFQJ
b:avez	U:IMSM
b:avis	389^=b
b:avise	9K>Pc:
b:aviso	D:&g2_
b:avoid	PC8c6R
b:avoir	QA?]CN
b:avon	@A;F;q
b:avvisa	MKBLCc
b:avviso	5a2AAZ
b:avíseno	9M;fR9
b:award	G?LE-^
b:away	E3S<=b
b:año	QFOc4C
b:años	DEhED@
b:b	E2c<NJ
b:baby	>@/FDq
b:back	4GL=gT
b:badge	7;n?=C
b:bag	7HeER?
b:bail	0?WN9V
b:baja	#:Xu";
b:balance	SDWH9U
b:ballot	+I0FiK
b:bancaire	ULZG@O
b:banco	IbC?RD
b:bancomat	CJKNMa
b:bancontact	;W@IBa
b:bank	O_-<JV
b:banque	LL;GCa
b:bar	TE/AKa
b:barca	;DdU7>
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
b:because	W>YF;J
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
b:begint	B@=FeD
b:begleichen	tEIDC2
b:begun	XHYI?E
b:behandel	@DGMHh
b:behandlung	;J=LFp
b:behind	KBa@TJ
b:bei	ZTW?W8
b:beim	PZ9ADX
b:being	P4MV(Y
b:beitrag	JO9E<_
b:beitragsrechnung	7>?F?n
b:bekommen	IC?@WX
b:bel	=M=_FS
b:belastung	8m=F?5
b:bell	]H:H9P
b:bellinzona	SH=LD^
b:below	>Y7aXK
b:benefit	N:bF8K
b:bent	3^A:WQ
b:bereit	;AKE>h
b:berth	nCEW?:
b:bescheid	YD.:aU
b:besprochen	B<aEZJ
b:besteld	CC<L:p
b:bestell	FBEJCe
b:bestellen	<F;7ZY
b:bestellt	KA:H;d
b:bestellung	JMJOIa
b:bestätigen	?E[COP
b:betaal	~E><2&
b:betaald	S7Q6-Y
b:betaaldatum	RM8==S
b:betaalt	ge7@60
b:betaaltermijn	_97EFL
b:betal	U_Z:#>
b:betalen	Z4M:AO
b:betrag	Nh993O
b:betreff	>E@IBg
b:betriebsferien	FM=JDf
b:betriebskostenabrechnung	GKDNHf
b:beträge	<bMNMG
b:between	>F8IOn
b:beurt	4;<H^L
b:beyond	6G_F4N
b:bezahlt	15QFAk
b:bezwaar	/I99^W
b:biblioteca	CK>F@h
b:bicycle	:JGJ[W
b:bien	e95A5N
b:bijdrage	_;AFEI
b:bike	A@YEbA
b:bill	cF>H7U
b:bin	7CTHPS
b:binnen	h2N5S9
b:bins	<@2J?r
b:birch	BMHONc
b:bird	2D7KYj
b:birth	IMFNKi
b:birthday	NKNK>W
b:bis	L7RRVM
b:biscuit	EAXJ@^
b:biscuit's	9I9KBm
b:bisher	KL9KJh
b:bit	c;aMG8
b:bitte	]@@Qe,
b:bitten	YDB>]?
b:bizum	rI@961
b:bleiben	6D_>0]
b:bleibt	8HJ@Dd
b:blijft	VMZR+F
b:bloccato	=RLEKW
b:block	*DaGVL
b:blood	9C4B^R
b:board	F<.BdV
b:body	CJ;G^R
b:boete	AFFLDe
b:boiler	E7KAOa
b:bollettino	j=8FC?
b:bollo	3:f@:^
b:bolzano	<D@MFg
b:bon	1?T5m;
b:bond	H4[H:U
b:bonifico	a#47-U
b:bonu	9DJBZZ
b:book	U=A>La
b:booking	@L?LUT
b:booster	/;5EqC
b:borgo	FIDKBc
b:born	CI?JFp
b:borrow	[Ga@??
b:both	tE?EN5
b:bottl	>K=HT^
b:bought	K=:F9i
b:bowl	NKVF:X
b:box	>>]YHQ
b:boxe	2B>H]W
b:boîte	UV0>WT
b:branch	FB+DWg
b:brauchen	R=Q_W/
b:break	EBPSk7
b:breakdown	5F[JKN
b:breakfast	UJ8LNU
b:bremen	DLGNEc
b:brest	IJALDe
b:bridge	8EHI=d
b:brief	1?NMNe
b:bring	o;"9BN
b:broadband	AaLH7Z
b:broker	[<=EbA
b:brought	QB=IXS
b:buchen	_lBCC"
b:budget	?JBNFp
b:build	TAPF:Q
b:builder	NL/D<l
b:bulletin	P>9HI]
b:bureau	eGAE7N
b:bureaux	FJ>UBa
b:burgo	FM>=Di
b:burn	HLIN=g
b:bursary	GLFL@a
b:burst	BKCM>j
b:bus	J6E;Jb
b:buse	CJHJ?a
b:busines	VAPA;Q
b:but	dDK1HL
b:buy	3G.B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	MIR7BW
b:c'est	hS_^4(
b:c'è	:I=C;i
b:cabinet	M]SEV<
b:caduca	16qA5>
b:caducidad	;;d@AH
b:café	VI@G?W
b:caisse	Qc4ET>
b:caja	Ib3<4S
b:cake	QI8K;c
b:caldaia	AKX@IX
b:caldera	KKDKGa
b:calendar	dB/ASE
b:calendrier	<GEK?k
b:call	cCNW>C
b:calle	AFRI=a
b:cambia	9TFX@Y
b:came	?@2H8w
b:camera	DK@M:k
b:camp	0>*AhI
b:can	P=GJQW
b:can't	8<d,ZM
b:canada	I>^;5Q
b:cancel	/?AiY=
b:cancela	IIU[B<
b:cancelación	C?a:f0
b:cancelado	VB27@e
b:cancelar	cHCGT7
b:cancele	FM@_IF
b:cancell	H;PS>Z
b:cancellation	HA0ePJ
b:cannot	aK]I6A
b:canone	Hd.A0S
b:cantine	YE:?:Y
b:caparra	SUEG<O
b:capital	3P8HFe
b:car	89aKHS
b:care	DBd<MK
b:carga	6j:G>C
b:cargará	WS@E?H
b:cargo	D_/TOF
b:carnaval	JJINDb
b:carnevale	EI;JQY
b:carol	BLFE>e
b:carpet	?N9KTa
b:carri	EO:6Wd
b:carry	QCIg1H
b:cars	BK5JaL
b:carta	"ma:"I
b:carte	QIT/BX
b:cas	EKU<^R
b:casa	1DD;iS
b:case	H7=eDT
b:cash	m:<@<A
b:cashier	]K=L8Y
b:caso	@ZM97[
b:cassa	aBM>]9
b:castle	CLaJ?L
b:causa	BAEF:m
b:ceas	<CuF?-
b:cease	4@yI8*
b:celle	@HaIFH
b:cemetery	FGFIBa
b:cent	@N[NET
b:central	=JXV[>
b:centrale	@C_A5P
b:centre	FID=Qa
b:centro	8AOBNa
b:ceremony	>J@MVW
b:cerrada	>I>J>n
b:cerrado	:D7D7r
b:cerramo	_G=MAL
b:certificado	>GWZ:M
b:certificate	+Aa=JT
b:certificato	8FaH4R
b:certify	<IULG^
b:cesserà	>AYE;P
b:cette	QDPa1Q
b:chacun	CfCIE>
b:chair	OC8HRS
b:chang	@:=7e^
b:change	"6G.wC
b:chaque	5a4?]U
b:charg	Ic"U7W
b:charge	eS8DIH
b:chat	=DAEZa
b:che	E^@LJS
b:check	MDN:OT
b:chequ	Oc?FDA
b:cheque	hJ/9FI
b:chez	,9IFaU
b:chf	g*<;3Q
b:chi	8;IRAe
b:chiediamo	kHBEN1
b:child	aA9RGJ
b:childcare	ENdMDA
b:children	FKNL@a
b:chimney	:LE?@j
b:chiude	=?jD<=
b:chiusa	7J6F7w
b:chiuso	<H8F9u
b:chiusura	@F7J9r
b:choir	KG]H;S
b:choose	)DS:k;
b:christma	NX.A)_
b:church	PC;I>Z
b:chèque	jP>:0G
b:ci	CJ6JgK
b:ciclo	HLaJGE
b:cierra	L3a<.S
b:cierre	_D8LAN
b:cinco	9?cE>F
b:cita	6==CTZ
b:city	OE8L8i
b:civil	BK_M>G
b:claim	9K#:ag
b:clas	98Y9MV
b:class	_I6I:X
b:classe	>H?L[U
b:clean	DAEJ7h
b:clear	r;=:>B
b:clearance	9HJH?_
b:clerk	ZI?C/^
b:client	]@']/O
b:cliente	^<=TKI
b:clinic	0EDEaR
b:clock	IL9I_N
b:clos	V<NBC[
b:close	G5Wi[6
b:cloud	;AiC5B
b:club	>9aT7Y
b:clubhouse	TJ=L_I
b:co	R<VDVD
b:coach	R@4ANa
b:cobertura	J:nA;=
b:cobro	R]>B;D
b:coche	;BDMKi
b:code	:;JG]S
b:codice	?DPHC_
b:colette	9kFKW4
b:colin	DG:J2l
b:collect	No"@Z:
b:collecte	?GCL5r
b:collection	[T7C1P
b:college	_F^K<=
b:colonia	9@3I:t
b:com	N<W9PM
b:come	WXQ;@L
b:coming	KTAB=a
b:comme	?[BCXV
b:commenc	1AXF=X
b:commence	9H6GW_
b:commencement	DF>K9s
b:comment	0H1:vD
b:commission	9C@HBj
b:committee	QF69WS
b:community	8IFI[U
b:como	UV<d*F
b:company	?_7E3b
b:complaint	MG;I9g
b:complet	.?aH4Y
b:complete	PIH=aC
b:completion	XB5G?V
b:compra	6>V@9a
b:compt	lC<D>;
b:compte	Wa'UBC
b:compter	89GF<u
b:compteur	FF?A^O
b:comune	4<1:Pn
b:comunica	FMM]>S
b:con	a=RKHK
b:concedida	6@LKFh
b:concepto	:DHKJl
b:concert	@@5FCk
b:concessione	9EnC29
b:concierto	IIHKc@
b:conclud	9EvE>.
b:conclude	BElGB6
b:concluye	D>lFA6
b:condicion	>Ja?WD
b:condition	B>Y>JT
b:condizioni	YY8FIX
b:confermiamo	JE[J^;
b:conferr	@I<M?k
b:confidential	DG:JBk
b:confirm	BD&Da_
b:confirmamo	FEVJaB
b:confirmation	;D?D<j
b:conforme	?K>AaO
b:congé	)BmL0J
b:consegna	AG?HQZ
b:consegnato	9FXK<a
b:conseil	IIKM5m
b:consent	7KZ?cG
b:consommation	HKGOMd
b:constaté	aCHKAK
b:consultation	KE6I:i
b:consumi	AHBNIl
b:consumo	C=RMIc
b:contact	DKYP]@
b:contant	<FDNFk
b:conteggio	UE6LDe
b:content	2DMHS_
b:contest	aO?JDa
b:continue	YCYNV3
b:conto	0i,3?T
b:contract	9BaF?T
b:contractor	8M;B6j
b:contrario	DZMD8V
b:contrat	K3YA4W
b:contrato	O;_G?K
b:contratto	/RaKCO
b:contre	;[hC86
b:contribution	a@/D6U
b:contributo	AEIMEf
b:controllo	A67<]R
b:contrôle	2=i7PA
b:copertura	R;_N)G
b:copi	HH0BeQ
b:copia	@G@J[X
b:copie	;GJD[U
b:copper	^KVKa4
b:copy	3CLAX[
b:corn	>MINEg
b:corner	ZEPJ?L
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J=FkC
b:corrente	B]cE;C
b:correo	PI5fCO
b:corso	T5c7"G
b:corte	HA=H:n
b:cosa	abWAV)
b:cost	dJ,DOJ
b:costo	@XXD:N
b:cotisation	Ha4C=Z
b:could	nA%=DL
b:council	2?K@,w
b:count	a>2COQ
b:counter	a;CAUA
b:country	DMcJC?
b:county	UELJ:V
b:coupon	U@'FEp
b:coupure	WFBD:a
b:coupée	=H>L>p
b:cour	3;e=NK
b:courier	5E>I9o
b:courrier	3>Bg;[
b:cours	7HQHZS
b:course	/A@EPl
b:court	K:Y;WO
b:couverture	?BjG8;
b:cover	G>cA@M
b:coverage	:>e=S@
b:crat	<J3aYD
b:credit	F4VFB_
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
b:cuenta	Po%6HD
b:cumple	IGhDH>
b:cuota	_cFA:<
b:current	D;bCKJ
b:curso	.A[CWH
b:customer	KRaJ@H
b:cut	j>*?OJ
b:cycle	=;;HGm
b:d	79[B1[
b:d'assurance	E>dHBF
b:d'auto	<MA=k8
b:d'effet	GH<LFl
b:d'envoi	=IDI@i
b:d'expiration	=DWIEN
b:d'hiver	=EVH:Y
b:d'ici	f)=XT;
b:d'identité	BI]Ga0
b:d'inverno	=EKKdA
b:d'un	U>?UWQ
b:d'échéance	W[OIF>
b:da	MKLEaD
b:daarom	XEaH?J
b:dafür	RF3VRN
b:dag	?TYTIH
b:dagen	aAaD?<
b:dagteken	AF@LCr
b:dai	5c4Ba?
b:dal	<[CRC[
b:dall	BI@G;j
b:dalla	9f-C4V
b:dalle	@ETODU
b:damage	UD@J^L
b:dan	.6V]SI
b:danach	?_RW:E
b:dance	BGBICf
b:dankend	E@ILL^
b:dann	FN<ba9
b:dans	X4SZ?I
b:darauf	EKDcAK
b:darin	9K>D@j
b:das	KP^R8M
b:dass	CE4AaS
b:dat	E^Sa8I
b:data	@eA@8X
b:dated	IE?G?o
b:datum	F?=J[X
b:daté	>JOOMd
b:dauert	CJfD=H
b:daughter	NF:KAb
b:day	O@DCXV
b:days	bDQ<?G
b:dazu	DFAHfD
b:dd	Y@<J=a
b:dead	0GcL9I
b:deadline	T3(Jk<
b:deal	9:V@5]
b:dear	QLT=FP
b:debe	d9QX+A
b:deberá	gECU=8
b:debit	X{+?:,
b:debito	_=;LBL
b:debt	cH:HDG
b:dec	@JGNAi
b:december	<@DLGk
b:decide	AL7?8l
b:decir	?IQW7U
b:decision	/H<?Nj
b:declan	UHE?JZ
b:declaration	;DQDcK
b:decorrenza	7=bA2K
b:deduct	Od=KDF
b:deductible	ALCNMe
b:deduction	d72B2G
b:deed	3F@@Ek
b:deel	Yc:H;2
b:degree	>I7F^]
b:dei	Ka-:XJ
b:dein	=HRA9a
b:deine	=DC7?j
b:deinen	;Q;BDe
b:del	A?RHS]
b:delinquent	j<1FAB
b:deliver	9C2ERb
b:deliveri	?K:K@k
b:delivery	I=QC;]
b:della	ARQV;Z
b:delle	C89AfL
b:dello	[KaG<K
b:dem	KZN5BV
b:demand	aF;G;Q
b:demande	CF8@UZ
b:demandé	BIIIEa
b:den	JQ[<VF
b:denise	ZLE@[I
b:dental	9GZC/_
b:depart	;J;LbE
b:department	6a3EPP
b:departure	;C:KO_
b:deposit	a?7B>W
b:depot	MM=KO_
b:depui	I@-T/t
b:depósito	48fG@N
b:derecho	CDaI?N
b:dernier	@5NYCY
b:dernière	NQWD4K
b:derrama	m]6GA'
b:derzeit	KDgEGD
b:des	P4=I]W
b:description	FBJKKe
b:descuento	XPBB;W
b:desde	AGAR8l
b:desea	EN?W?U
b:deshalb	ZKaA9?
b:desidera	;JaJOM
b:desk	aBPYL?
b:detail	E=[C^H
b:detalle	4[A@aF
b:deux	P6fSCB
b:deuxième	Q^=KAH
b:deve	^QT]<>
b:development	?LaKCQ
b:devez	[H?]>9
b:devi	<B/H_b
b:devic	=BP[AO
b:devolución	PA:E]J
b:devolver	7E:Aq5
b:devolveremo	2CHH<p
b:devuelto	00CLF~
b:deze	[=DQVK
b:dica	4EJ]O@
b:dicembre	L]>D<K
b:dicht	AI3D2u
b:diciembre	LK8A9_
b:did	)J3I?|
b:died	FKFLEb
b:dienst	FJFMCh
b:dienstag	7>7@i>
b:dient	jLIDC9
b:dies	A9lXP4
b:diesen	?Z;9XX
b:diesmal	;YD[HH
b:difference	X]?I7E
b:dimanche	@HBLYS
b:dinero	^AB=5R
b:dinner	BB;FVX
b:dinsdag	HD8Ak@
b:dir	4I@K>n
b:direct	"d)?Lc
b:director	aLGIa=
b:dis	9Jac58
b:disappear	6:aI[=
b:disc	FJbMH@
b:discharg	YG4F9c
b:discharge	WE1HGV
b:disclosure	CK@JHg
b:disconnect	.?cKHM
b:discount	]=I>7Q
b:disdetta	5@Es3@
b:dishwasher	?K?L?i
b:disponibile	MGKFKe
b:disregard	0LIKEq
b:district	=I9C.q
b:dit	fVVP@4
b:dite	4J3[Oa
b:dividend	,JGLCp
b:divieto	LMIN=f
b:do	bSRSN5
b:dob	:D3I;~
b:doc	>MINMf
b:document	5D?F^V
b:documento	1CQ>Ia
b:doe	AB2hQ@
b:doen	IR5@[N
b:does	bHHMBH
b:doet	0EGbIN
b:doivent	]CFD^<
b:dollar	^A?C)X
b:dolor	IMaNLD
b:dom	FGBKDc
b:domain	3Bi7<J
b:domiciliation	Ra;JAG
b:domicilio	8@<=iI
b:domiciliër	.k5A9F
b:don	[F=ICW
b:don't	1=JaN_
b:donation	2C?I9q
b:donderdag	W<8B_D
b:done	6;M?Mg
b:door	MP:PF[
b:dopo	]:0BaH
b:dort	?KCGaR
b:dos	lR.;JD
b:dose	&50CeY
b:dossier	/H=J<w
b:double	.E2AcY
b:down	U9X=NH
b:dr	=<9CRa
b:draft	]]5BSC
b:draw	P9FGI^
b:drawn	g<9LBE
b:drei	N?bKYC
b:drie	]?WUDC
b:driv	0HQCaQ
b:drive	7DXBIV
b:driver	@JBIZ[
b:driver's	GM?BR[
b:droit	8=bS7H
b:drop	c.I3Z?
b:dt	a:6E4S
b:du	@ODICl
b:due	X>IBaC
b:dues	RY7E-R
b:dura	@Km=;A
b:duración	BCaEEI
b:durante	KJGMEb
b:durata	8A{9.0
b:durée	B@]D;M
b:dus	]aSNZ/
b:duty	[F=B>S
b:duurt	KKQG?W
b:dès	G<SC0c
b:débit	@h4BQH
b:débito	8u8C@1
b:débité	Dn@GG0
b:début	>M?F<g
b:décembre	8A9HjA
b:décompte	IJFMKc
b:défaut	[FFX?M
b:délai	Y0TVMC
b:délivrée	DE>K@i
b:départ	@F.I^V
b:dépense	JJGNLa
b:déposer	XD47b>
b:déposé	8[6DRS
b:dépôt	?W5J?]
b:día	aDE_Q<
b:días	H;aP4I
b:dû	RV;DSH
b:dürfen	fF@Da0
b:e	]AY9KE
b:each	Vd)BUC
b:earlier	7K_@OT
b:earliest	DE3BW^
b:early	1C9CDx
b:earn	/C]E9R
b:east	YNHN=T
b:easter	)IVAX^
b:eat	DK=J:g
b:ecco	HFBNHh
b:edition	=DGMEl
b:ee	9IBB7m
b:een	8@OXYP
b:eerst	9d@D:U
b:eerste	O]H=PH
b:efecto	Z3V;.P
b:effect	;@_@2Q
b:effective	L=FB9b
b:effectuer	LJh;A1
b:eft	XE>J6V
b:egger	FI=MJf
b:eigenanteil	f=AE<C
b:eight	AHJF;l
b:ein	<THd;Q
b:eindafreken	CE>MFh
b:einddatum	89v@6/
b:einde	;AwP;*
b:eindigt	I1[=7O
b:eine	b>JF,R
b:einen	aJPQ6I
b:einer	]?XTA.
b:eingang	U<7SQO
b:einkommensteuer	JLIMMa
b:einlösbar	7Ba=PK
b:einschließlich	XAE_N7
b:eintritt	BG?MFl
b:einverstanden	WKJ^E?
b:einzahlung	a8@FDL
b:election	6HPJ7a
b:electric	ZIIL<Z
b:electrical	EJPL>]
b:electricity	/>aBLO
b:elle	YRM@,U
b:elterncafé	ELHLbB
b:em	/>WD@a
b:email	5EPaRJ
b:embassy	VLBI;[
b:emessa	DEFK>l
b:emesso	@CCKAe
b:emisión	4@SH=]
b:emissione	9<AI7k
b:emitida	?DDLEi
b:emitido	:B;K>q
b:empieza	AD:I^O
b:employee	FNKNMa
b:employer	'H8@?}
b:empti	aE;D[E
b:empty	KEO<EZ
b:encaissé	8HLONj
b:encargo	B=[JCM
b:enclos	?I.DfP
b:end	Q?SW3S
b:ende	D6RA3W
b:ended	:A8>8v
b:endet	B2ZYLC
b:ending	HMiH;E
b:ends	25uA2C
b:energy	c<B?7O
b:enero	GhBE<F
b:engineer	+>8EgP
b:enjoy	1DaD3b
b:enrol	JM:AYV
b:enter	9HNFSZ
b:entgelt	@FBHIg
b:entitl	.C_JBT
b:entrada	6?0]e=
b:entre	N-/CPe
b:entrega	[2+V_C
b:entregado	CGENAj
b:entretien	8@H@dG
b:entri	bIGCa,
b:entrichten	pF@GC0
b:entro	d2A_[1
b:entry	V@^BJC
b:entré	KLIOIc
b:entrée	CD<LEe
b:envelop	RJ:K:_
b:envelope	pE=E<<
b:envelopje	aLAI:O
b:envoyé	=GBI;m
b:er	YL@DMQ
b:era	.86D:|
b:erfolgt	6O=HEi
b:erhalten	%9SEBr
b:erlischt	:Ala<,
b:erst	=ZIMLU
b:erste	K_*@2a
b:erstellt	=H=M@l
b:ersten	aaDE<9
b:erstlaufzeit	FLV9ER
b:erstmal	9fd3D6
b:erwarten	s?@GY(
b:esce	CE=J<m
b:escrito	DG5aRP
b:ese	ZDAW>Q
b:eseguito	6;1CQ]
b:espace	;>Oa:K
b:espèc	aEEF?I
b:essensgeld	?_IIII
b:est	V@N=JU
b:esta	VQQ:SG
b:estar	^B3AXI
b:estará	=;CI@o
b:estate	LIAJ;Z
b:este	CA9Z]Q
b:estimat	4@CFV^
b:estimate	.G.G<{
b:estratto	ACOC@g
b:está	GJd/KP
b:et	CaN-l=
b:eu	EILLDa
b:eur	oS#?+C
b:euro	lc,@-D
b:even	VQRX=J
b:every	R7;;N]
b:everybody	JJXF<Y
b:everyone	SJ8F8e
b:everyth	SJ;D9d
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_N
b:examen	9C;CWV
b:examination	OB-GbR
b:example	.;da1D
b:exces	gB:HBD
b:exchang	?F5JAo
b:exchange	4@7I:t
b:execut	FL@KFe
b:exemption	<DhKF>
b:exercis	6K4IAs
b:exhibit	@L>LEf
b:exhibition	<L1I=s
b:exigible	nK7D=6
b:exp	)1t:/9
b:expect	S9;60e
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+5_@6O
b:expire	;2e?Y>
b:expiry	"<pB;C
b:export	DMFNMa
b:exposition	GN<JDe
b:extend	YEW5@J
b:extra	I3ODXY
b:extrait	AGCMAn
b:eye	BI2MVd
b:eén	YBSW9H
b:f	Q8QB[I
b:fa	]U=D5M
b:facciamo	FH>J@g
b:factura	FN2:eP
b:facturación	BM<G]R
b:facturado	EHGNKh
b:facturation	LKCMLa
b:facture	EK@EKf
b:facturée	MMDOLb
b:factuurdatum	P=AF@a
b:fahren	GO;MQf
b:fahrzeug	=DMK=b
b:fail	1ETHDo
b:fair	IE3KV_
b:faire	W[1aF2
b:fait	.:N:Kf
b:fakturadatum	;G@JBm
b:fall	e6PV3>
b:famiglia	6E:E]a
b:famille	^DR?<T
b:family	F@UH;_
b:far	8IjG?G
b:farm	@GFENd
b:fase	DJAMEl
b:fast	;>:KZ]
b:fatto	aMZR=A
b:fattura	CaKF@N
b:fatture	SL=JaI
b:fatura	,BEICt
b:faut	fLAHF:
b:favor	fJ<>Q5
b:favore	;=B=]_
b:februar	QhAFA5
b:februari	Wb>JF<
b:february	cE]H=;
b:fed	>LHNJg
b:fee	hR4?;J
b:fees	y8>?)9
b:fell	;EGJ>i
b:fence	7C:E9m
b:fenna	DDaD?D
b:ferien	:IXH<U
b:ferme	ZF;IAY
b:fermeture	DH<WCb
b:fermé	FHKJ?d
b:fermée	AF=K=p
b:ferry	VJ8B9f
b:fertig	AH?NDh
b:fest	e?SG9C
b:fetch	ECXEg>
b:feuille	Y?:HYI
b:fibra	6=dIDL
b:fibre	R?9J@d
b:field	6DQFSU
b:fiesta	GMANEh
b:fifty	BMgOMB
b:file	2aE:_S
b:filed	7IIH^Q
b:filiale	>J=GdD
b:filing	FF2Hi;
b:fill	K?8IaL
b:fin	P2XSHF
b:final	hAN=BC
b:finale	?E8HPZ
b:finaliza	CHlGH5
b:financial	=LTLKY
b:find	@Ga:Ea
b:fine	k;I:DA
b:finisce	;Qu@3-
b:finish	;7p<"L
b:finit	@>s?;-
b:fino	Q8QUJK
b:fire	;IhJ5D
b:firm	RFJI9U
b:firma	c9KSBA
b:firmado	OCA;eC
b:firmato	8DIA]Q
b:first	YW6>>V
b:fiscal	AI?MJj
b:fish	UJf@KA
b:fissata	@BFDdI
b:fit	WKaG;B
b:fitnes	FNCMHa
b:fitt	L?2E2o
b:fitter	PJ<K@b
b:five	]H@A[A
b:fix	]EiB62
b:fixed	7Qo=H=
b:flat	<@Q;]U
b:flight	;G3J2~
b:floor	:H3K<q
b:flower	@L>LdU
b:flu	;L9JaU
b:flue	AKHOJg
b:fly	3@U?ZS
b:flying	ZE;J<T
b:fois	KaLCTD
b:follow	Oa%>IS
b:fond	X;@E>Y
b:food	4CIINl
b:force	3BdB2K
b:forderung	?IKNMc
b:forfait	4BQLFh
b:forfaitaire	bNJMOA
b:forget	2G[K6e
b:form	?IGN]K
b:forma	:bCG>W
b:formule	B>PX5Y
b:fortnight	X^9KGE
b:forward	JC;CcI
b:foto	AB5FSf
b:found	^@3[:H
b:four	T>W>;T
b:fr	Sa(>aB
b:fra	@GBK:i
b:fraccionado	c^MNN2
b:fram	9E^H<J
b:frame	BJtF>/
b:frau	9==CUb
b:free	6>X3Da
b:freiburg	EIAMEd
b:freitag	VC;]W@
b:fri	W9*H^D
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	W;CIDV
b:frost	[@8J;V
b:frühesten	<cN?;T
b:fue	88:EAs
b:fuel	KIOL?X
b:full	b;KQ@L
b:fund	X9W8"T
b:funeral	BE?G5j
b:further	R<PBLR
b:fv	;FaKFJ
b:fällig	Y[a=A3
b:fälligkeit	YMO;)J
b:fälligkeiten	w1@C11
b:fälligkeitstag	R>?HAV
b:février	a]OJQ7
b:fête	ZKMM@[
b:fünf	GKaIED
b:für	QE@RNU
b:g	8B[G=X
b:gaat	9kE9'N
b:garag	<KMJg<
b:garage	W8TO?J
b:garanti	2Q[2SO
b:garantie	3Km<3@
b:garantito	=J^G8L
b:garantía	9ChE2E
b:garanzia	5<g?9H
b:garden	7=@=/p
b:gas	6@ICbR
b:gasto	U?8@[O
b:gate	E>]C%Z
b:gave	BE^C2U
b:gb	E<kI8=
b:geb	BDDJCq
b:geben	BG]ZE3
b:geboren	FGCHEg
b:geburtstag	LICK@e
b:gebühr	RQ3D?W
b:gebühren	V8IGIO
b:gedaan	BAXK7X
b:geef	=95:o:
b:geen	W5XDWF
b:geht	RJhO%@
b:gekauft	AE:J?l
b:geld	dQ5%;S
b:geldig	<CS>6Z
b:geldt	3CN;TU
b:geleverd	[DAK@O
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gelten	GGXH@a
b:gemeente	L@:G/k
b:general	:IJKg?
b:generat	AJDF>i
b:gennaio	]S<H>I
b:gentile	EGOKBa
b:geplaatst	DE=D@l
b:geschlossen	<GgB2@
b:geschrieben	>JBLHf
b:gesendet	GG?G=j
b:gesloten	EFFH5o
b:gesperrt	CLBKAh
b:gestione	GJ9a@X
b:get	U8I2MV
b:gets	sFP;J4
b:gett	<A=M]R
b:gewesen	7<@MGl
b:gewohnt	;kKLJ7
b:gezahlt	8GVGF_
b:gibt	RF3@UZ
b:gift	A[.?-f
b:gilt	L;jE'G
b:ging	;>AK@m
b:giorni	U4P63V
b:giovedì	P?9P_D
b:giro	I?GNJ]
b:gita	4E3A]]
b:giulia	@J>HYY
b:give	a?KaP9
b:given	]@>R"Y
b:giving	7GWY5V
b:già	O45C,k
b:gli	SDXB4J
b:gmbh	?I>MHk
b:go	P^N<7S
b:goed	EDR;9c
b:goes	Ge?<#Z
b:going	R:LG:Y
b:gold	@AGF>d
b:gone	'@e>0Q
b:good	G:cF@I
b:goodbye	3GbL@M
b:got	N:];ZF
b:graag	k?J4V'
b:grace	sD/a7.
b:grand	EKIO?e
b:grande	AF?MXT
b:grant	:6b>)W
b:grateful	mMIK?3
b:grati	(99,My
b:gratuit	CI8aZ;
b:gratuita	4A36Wg
b:gratuite	4HN4RW
b:grave	eN[OO7
b:green	4HTE_I
b:gribouille	@FHK^X
b:gros	0E5J@t
b:ground	a]6H8H
b:group	7JJH>d
b:grundsteuer	e;=HBF
b:gst	6T9Y<e
b:guarante	4EiE8=
b:guarantee	<EcHAF
b:guest	5ISD7a
b:guthaben	5CZFC_
b:gutschrift	7@=JCp
b:gym	5ZiJD?
b:général	IFALCh
b:générale	NB;CUQ
b:gültig	@EVA8Y
b:h	[>a2>L
b:ha	R6LL5c
b:habe	WE;E@V
b:haben	J3HFCb
b:habitation	BJgEBB
b:hacerlo	JFaY<E
b:had	+T.MGx
b:haftpflichtversicherung	/LLNMq
b:hai	eI9IDM
b:half	qL0ER>
b:halten	@FF?TX
b:hamburg	GJ<L:n
b:hammer	=H>NFm
b:hamper	7^@NDb
b:hand	P;BQUS
b:hanno	.K[A1_
b:happen	j[6C@:
b:harbour	P5VT0W
b:hard	:L9d>V
b:harold	DKCKCd
b:hasn't	jG4V0D
b:hasta	V.XYM?
b:hat	+DY66n
b:have	Q@MQ[G
b:haven't	EAbZJ=
b:having	SK=CaE
b:he	Y?#6dE
b:he'll	LH]J2T
b:he's	fA>HPC
b:head	UEBD7_
b:health	+XC<iO
b:hear	H>:SZS
b:heard	SIUD=O
b:heat	UB[B3E
b:hebben	>PX3O[
b:hebt	??5AXa
b:hecho	8ECJCk
b:hedge	8I9?Zc
b:heeft	.5W<5b
b:heer	BESI@V
b:held	[<%DB_
b:hello	-DaD>Q
b:help	f>FE;D
b:hem	29P9U_
b:hemo	BHDK?i
b:her	Q:28Dl
b:here	XA[>IJ
b:hereby	GIaD:J
b:herinner	B@DK>j
b:herr	OG=EbE
b:heuer	[A^D=B
b:hey	>LOI^G
b:hi	U4SAQN
b:hier	YG7^6Q
b:hierbij	dB?IDQ
b:hiermit	[IQ>PM
b:hierover	BBCKBg
b:high	MMGL?b
b:hij	;P<EFc
b:hill	8I=LDn
b:him	EA==V]
b:hire	U8d@3A
b:his	FXI6SQ
b:history	4>>J[]
b:hoeft	6X@;Pa
b:hoekstra	;IJNKj
b:hof	BIY?>W
b:hogar	8EILLe
b:hoja	>?9DbO
b:hold	OHh6S<
b:holiday	S@KD0X
b:home	<?=CYe
b:honour	LFaE:F
b:hope	QJ:H6_
b:hospice	HF?I_H
b:hospital	^@aD/A
b:hospitalisation	LMCOMc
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
b:huur	LMLB8[
b:hygienist	KH>LUP
b:höhe	XX@IEK
b:i	IDM@@d
b:i'd	xJ7GM'
b:i'll	QC3B0_
b:i'm	+E.C3~
b:i've	UG?I7^
b:ice	>JLIFd
b:ich	g57K?N
b:id	4;XBcH
b:ideal	ACKLDg
b:iets	@a9KET
b:if	W>CGdF
b:ignore	"G:G5~
b:igual	a7aY=1
b:ihn	aZWFA2
b:ihnen	<.><_d
b:ihr	:>j:DP
b:ihrem	PaHEM?
b:ihrer	%aC@WR
b:ii	_U0F5J
b:iii	jODKB5
b:ik	A6,9dQ
b:im	CCX>VU
b:importe	^;8>0V
b:importo	Di7B>H
b:incasso	ET<E>V
b:inception	VK7HEa
b:includ	L6PZLN
b:income	@EKEfQ
b:increase	4E@LLr
b:info	<B^G[@
b:inform	>NIES^
b:information	=[XC5I
b:infraction	<KCM@o
b:ingang	>FBG?m
b:ingangsdatum	EBCJCj
b:ingresar	mEFD@8
b:ingresaremo	,>MFFv
b:ingreso	V:=D=W
b:inicia	B=[JBO
b:inicio	Q@9CS[
b:initial	YMiNN2
b:inizio	DF>G:o
b:inleveren	6Cb3e,
b:innerhalb	]<;WBL
b:inscription	5@QBg=
b:inspección	=JWI?[
b:inspect	/CYC1a
b:inspection	+6_<ET
b:install	785GAs
b:installment	J2ILHa
b:instalment	bV5G@G
b:instead	CD/Tad
b:instruction	6H7k:C
b:insur	CDO=;[
b:insurance	">j:DS
b:insurer	6aF<8_
b:interac	77INMm
b:interest	Z4GD3X
b:internet	KDS<XL
b:interview	=G.DU_
b:into	F6;SIg
b:introductory	2EiJBB
b:inv	9GEJHp
b:invece	SCR_6P
b:inventario	7F5G]Z
b:invierno	AN9I<k
b:invit	DM>MHa
b:invitation	;I9ARm
b:invitiamo	iLHFF9
b:invoic	ZL=K?P
b:invoice	XA8IC]
b:inès	HLJNLa
b:io	KD9?1i
b:ip	BHINOa
b:iscritto	?FcO3H
b:iscrizioni	>I9BVX
b:isn't	]AaN7B
b:iss	>ITL@T
b:issu	'FGB4~
b:issue	C@FF6k
b:ist	P7b4^C
b:it	c@]EL?
b:it'll	6cRDNM
b:it's	UNeDR5
b:item	8;JEhH
b:its	>J[>4Y
b:itself	W^8D3R
b:iva	)jb@<7
b:j	?GaKCQ
b:j'ai	<?LIQ]
b:ja	NZX<5S
b:jaar	3DfLFH
b:jaarlijkse	;6XB=a
b:jaarnota	FH=KCg
b:jab	<GBEY]
b:jahr	]EFT:J
b:jahre	:DlA:?
b:jahresbeitrag	Nb=SB;
b:jahreshauptversammlung	?B5BaO
b:jan	SBIJ?V
b:januar	Ea[C>K
b:januari	R^>BAE
b:january	KT?HNW
b:janvier	Oa9H?L
b:je	GTW<?X
b:jetzt	GYM86X
b:jeudi	W?9F[J
b:jo	@EOK<^
b:job	<GWKBa
b:john	9MAMJl
b:join	HCA?,o
b:joint	SBP>[G
b:jour	A8SNZI
b:journey	;IaHGT
b:judg	BLDNDf
b:judge	VK<H@R
b:judgment	=KKOKh
b:juev	ADAJcJ
b:jullie	=AV8XT
b:jun	kC:G@;
b:junior	aD9I9L
b:junta	=70BcY
b:jury	>GVIYN
b:jusqu'au	E;RYFN
b:k	U9YE1P
b:kaart	BBdYO2
b:kan	E;?ea7
b:kann	8IO2aV
b:kantoor	[CMI0Y
b:karte	4FS::c
b:kassa	[GPDS<
b:kassel	IIBKFa
b:kater	E@@JBc
b:kaufdatum	AI:MDn
b:kaution	PT<DBV
b:keep	^XY2P6
b:keer	^Z7A4P
b:kennzeichen	HM?NFe
b:kept	NG;GUW
b:kerbrat	FEHMBh
b:kes	aDBODC
b:kestrel	AK:JSd
b:key	S=Z;a9
b:keys	C@j9O<
b:kg	T@9H>Y
b:kick	[=?J?W
b:kids	H@BK;f
b:kind	WHTW;G
b:kinderopvang	JW?JFT
b:kindly	^CN:X@
b:kit	SE9DR[
b:kitchen	U@W<a?
b:kl	[G<J<R
b:klaar	9a4=M]
b:klasse	/D7J^a
b:klein	:?aJUI
b:km	7G4I<{
b:knock	cBCK@I
b:know	8EVXc/
b:kom	ZB=?RJ
b:kommt	FA%<cO
b:komt	S5E:^K
b:konto	]U4Q7C
b:kontoauszug	AFDLGj
b:kontostand	?CBK<p
b:kontrolle	=E9G]M
b:kopie	@LGIEc
b:kort	KR@A]M
b:kr	bG8I=D
b:kraftfahrtversicherung	CJILGf
b:krijgt	A:9=1t
b:ksh	fA8J1H
b:kun	LG<Fi3
b:kundennummer	AIGMIi
b:kw	:@LLMj
b:kwartaal	?DQb5R
b:kwh	.6nEEH
b:kx	?JGNJc
b:kündbar	79Cp3*
b:kündigen	EBbW0>
b:kündigung	9DEl*F
b:kündigungstermin	AFR_?:
b:kč	cE@J?A
b:l	G7@DOc
b:l'abbonamento	4ZXL:K
b:l'addebito	?W@H@V
b:l'agence	CC9U_G
b:l'anno	<SL7YQ
b:l'année	X?UH3N
b:l'assemblea	GIFJf;
b:l'assemblée	>EBITW
b:l'eau	HKBE9j
b:l'importo	UTDA=S
b:l'ultima	4[aC:A
b:l'échéance	QWe=E6
b:l'étude	jA?G7@
b:laat	1:OXYB
b:laatst	6E@]6]
b:laatste	M?U^=I
b:label	LD1@cG
b:labour	:FaD7M
b:lads	OMYM?N
b:lady	XL;KCT
b:lamb	]G9K;S
b:lamp	=J;LZ[
b:land	J@,AdG
b:landlord	X@6=1b
b:lane	PEIG3a
b:lang	H@;@Bj
b:laps	4>c=7L
b:lapse	1F]G?M
b:laptop	fGQLH9
b:larkmobile	EA?JCq
b:las	36FRT]
b:lastschrift	8WBHCX
b:late	[E@>"Z
b:later	b7MPW:
b:latest	hBEOF=
b:laufend	:DaHDI
b:laufende	?Ee62G
b:laufzeit	;@[I5S
b:launch	=C6Ic[
b:lausanne	IJELFc
b:laut	;GaF>^
b:lavori	6E6C1y
b:lavoro	<F<E6n
b:law	YGHI@T
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	BJDKAd
b:leak	;HUGF^
b:lease	<HaJFI
b:least	DFW>KV
b:leav	LN6/Lc
b:leave	@XGV]?
b:lector	CK=LFi
b:lectura	67<CGk
b:lecture	BKCHcD
b:ledger	aI?LEK
b:leed	BJ:L]P
b:left	FKd?CH
b:lei	57FB]X
b:leistung	9CIJBm
b:leistungsdatum	?DCKCg
b:lena	F@ZH;_
b:lens	HGZI>W
b:lent	@M=MBk
b:les	Ma(6Ea
b:less	PI<HVT
b:lessen	;KHNBh
b:lesson	=5GVeN
b:let	LAYKh*
b:let's	mHCC56
b:lets	;KnLB6
b:letter	A@GURY
b:lettre	6CLrD.
b:lettura	4B6@dN
b:letzte	O_)3SR
b:letzter	JCNa%K
b:level	AH^N>O
b:lever	;G8FSY
b:levy	iA5HAC
b:ley	BD4C:t
b:li	Q?>;SU
b:library	5DOFS_
b:licence	@CiH2H
b:licens	;GQ?KX
b:license	MNaNMC
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:liefst	ZJ?<g0
b:liegt	LFPW-W
b:lieu	<R5DRY
b:life	RIaEZ2
b:lift	UUAD.Y
b:ligne	T71;TX
b:ligt	5?4>Rj
b:like	rAIBa,
b:limit	R?CE6Y
b:limite	U8YZ?D
b:line	&<_:2Y
b:linea	9C[H:O
b:liquidación	JOBOLc
b:list	">AP[a
b:listino	=B?JDg
b:litr	LGAJ5b
b:little	5DWGP[
b:live	LEWE4U
b:livraison	FLCL8k
b:livré	FIAK?i
b:llega	>CZE8[
b:llegada	HIFNaC
b:load	HP?C1e
b:loan	h>BBOC
b:local	>=>JX[
b:locataire	SI1H;i
b:location	a8kWE.
b:locazione	BGcKCC
b:lock	"3c:dB
b:locker	.Fj9PL
b:loculo	GH]J<M
b:lodg	?3EBcZ
b:lodge	RE3DaM
b:log	DNA>aW
b:loi	FFAKDh
b:longer	JEf=K@
b:look	;8:9^c
b:loonstrook	JOGMMa
b:loopt	GGf0.J
b:looptijd	7@l@4?
b:lopende	=CaE?F
b:lorry	UFQM9R
b:los	YL5H]L
b:loss	9JJMDi
b:lost	LBa?3J
b:lot	i@5HE@
b:low	:KGLYW
b:lower	:GYI=S
b:loyer	Va(?=P
b:lsv	8iDKH8
b:ltd	LM9OFj
b:lump	V6<KG]
b:luna	GGbJGA
b:lunch	ALGMCd
b:lundi	>F9[1j
b:lune	DBICbF
b:lunedì	EE;AYO
b:lyon	GJDMGf
b:längsten	ZCW=6T
b:läuft	5Jr01=
b:lì	HICNIf
b:límite	];RX<A
b:línea	[;MP8Q
b:m	H8^PMD
b:ma	O=)SYN
b:maak	w;:?I*
b:maakt	bH<G:O
b:maand	9[UKCN
b:maandag	AE9YQU
b:maanden	1EoC5?
b:maar	OGY@SN
b:machine	@FEGEd
b:madame	8G2ZbU
b:made	=?;ASm
b:maestra	QI9Bh3
b:mag	XA[U6H
b:mahnung	BDAKBf
b:mail	I8QSHU
b:main	>@Qb1L
b:maintenance	WB<JET
b:mairie	]E;D7b
b:maison	:GDI;m
b:make	i9C3NE
b:maken	6??<Pl
b:mal	9X:[AR
b:malgré	@GFMEi
b:man	MBP=WN
b:management	PB5CKX
b:manager	?;A=De
b:manca	@GCXXN
b:mandat	2iN9KA
b:mandate	-UBJR]
b:mano	=MeGY:
b:manufacturer's	GM>MLe
b:manutenzione	EH?I+u
b:mar	UB8G:X
b:march	8JRLaO
b:marché	DL<J?j
b:mardi	S8.@gA
b:margaret	Y>eF:E
b:mark	?FKY;Y
b:market	XGWJ=I
b:mart	D<1?[T
b:martedì	W>S@YA
b:marzo	a:WIE?
b:match	8D8HTa
b:maternity	;GPMKd
b:math	9CHJaH
b:matrícula	hEF=AI
b:matur	N=fA4C
b:maturity	A:s=34
b:me	k;AW@B
b:mean	eL_BV%
b:medical	5DC@jT
b:medien	:==K^X
b:mee	XGN:OO
b:meer	:H.aRM
b:meet	L?3EO^
b:mehr	@IVVAX
b:melden	;I73kJ
b:member	_SA;NN
b:membership	4;eO4N
b:mend	=JSI;^
b:meno	,R2b8f
b:mensa	Ob<H=G
b:mensual	7XSECT
b:mensualité	JW>D?R
b:menu	3;:GLq
b:merci	oD.KZ'
b:mercoledì	J?6QYP
b:mercredi	:CKHdL
b:mes	SXFbV2
b:mese	0H^?NQ
b:mesi	4PjL)D
b:messe	AMCKAj
b:meter	3AGEWa
b:meterstand	6A;CbH
b:mettre	]L:h66
b:mi	U.%_HT
b:mid	IO8NHl
b:midnight	TA]C7J
b:mietbeginn	T?4BAf
b:miete	aa:=1:
b:mietvertrag	BJkF?3
b:mietzeit	;KWI?Q
b:mijn	>I9Y4h
b:mile	<CNMG[
b:mill	RCLG@X
b:mindestlaufzeit	9<a<;M
b:mine	?MGLf?
b:mini	CDDMKe
b:minimum	L@i@?D
b:minorée	eNLLN<
b:minut	4F7IUb
b:minute	<LBGRZ
b:mir	sB3S:2
b:mis	?JQF[M
b:mise	:D>H?r
b:miss	p<2<IC
b:mit	>aUFXB
b:mitad	]^BH@8
b:mitgliedschaft	:ISL?X
b:mittwoch	Y@4R^A
b:miércol	=D:Ti<
b:mme	>jT:2B
b:mo	3:8[Na
b:mobile	H=QF9_
b:mobilfunkvertrag	JNfPH<
b:mode	7_BIF[
b:modulo	7J;N_G
b:moet	_2(T[<
b:moeten	M8NSHU
b:moi	_G;Y9O
b:moin	<G_::W
b:mois	*ffMD;
b:mon	S94KhF
b:monat	ZRJ;FN
b:monate	9<ab8<
b:monaten	HLiDL9
b:monday	ZH/EMX
b:money	~601">
b:monitor	<HaJCG
b:montag	HI@IQT
b:montanari	<GIMGi
b:montant	Oh9:7C
b:monteur	=D>Dh?
b:month's	Y:L;5^
b:monthly	dL>;4J
b:moor	LHBG>b
b:more	7SPOEa
b:morning	ZLBO@O
b:mortgage	S:S?2S
b:mot	/>lYC@
b:motor	-BZA:Z
b:move	9;L>YW
b:moved	)::@Zn
b:movimiento	;CILKi
b:mr	_=0=RS
b:mrs	L;<?:k
b:ms	N@OGRT
b:mulhearne	@D<LEo
b:mum	AKCELa
b:museum	8GGDTa
b:music	MOS^:E
b:muss	W@0f?M
b:mutuelle	Y;VJHK
b:muy	N;R[9I
b:my	a<:WFT
b:más	YN3^M:
b:möchten	FEXaE3
b:möglich	4B1aRY
b:müssen	<[O@MY
b:n	K^SB4M
b:n'est	c?_C7;
b:na	L:[[/H
b:naar	R7=X3_
b:nach	V.H7RR
b:nacht	LJGMCf
b:nachzahlung	c9FLKI
b:nacimiento	KLIMKa
b:nada	.gYN5>
b:name	;<L<mF
b:named	iMJL<;
b:namely	eNLNG=
b:namur	EH;MEk
b:nant	KNFO>i
b:nata	FGAI?j
b:national	BL?MGf
b:nato	GHFLBf
b:nature	DJFLGe
b:nd	RY7FEM
b:near	BM59a_
b:nearly	<I^MKO
b:need	SGKVU@
b:neemt	=IJBNa
b:neft	BMLNJa
b:neighbour	<K<F=m
b:nel	TCXG=N
b:nella	@HEG=k
b:net	e73@8F
b:nets	UH4J9X
b:netto	S1<@:[
b:neu	EUVE>P
b:neue	WTO6BS
b:neuen	B__O>7
b:neuer	KXEJ<a
b:new	5ZI>Eb
b:ni	AJaC;T
b:niet	NC;a9[
b:nieuwe	&]@[RM
b:nieuwjaarsborrel	FE=?aM
b:night	J=BAeI
b:niks	=7=:5p
b:nine	BD9IAh
b:niño	@KQH[N
b:no	;B?aNc
b:noch	S@c2?N
b:noi	F[2].Y
b:noleggio	CXaGG=
b:nominat	=FINJf
b:nomination	5J9<dI
b:non	V9Ql5:
b:none	=H<MHh
b:nonostante	?IFKEg
b:nord	NMGNLa
b:normal	GaPE0Z
b:normally	:L7H;l
b:nos	-HUL@b
b:nosotro	3EMK1i
b:nostro	ZK=aV=
b:not	L;UIIU
b:nota	FU=C9a
b:notdienst	@I[MIN
b:note	O59U:c
b:noth	AJ=@%o
b:notic	=G_K>U
b:notice	:<5tFY
b:notificato	BD>FUa
b:notre	]8U=AN
b:nous	TM:^UB
b:nouveau	PU4N5Y
b:nouvell	;;=d8S
b:nov	DKBNMg
b:november	8ADNGl
b:novembre	5;?E[j
b:now	a7R>>N
b:nr	5=^I@X
b:nuestra	KB;@5g
b:nuestro	8BiYB;
b:nueva	NTJ?VR
b:nuevo	8=*<fP
b:nulla	HNC;9b
b:number	W8A:gD
b:numero	3:_?,X
b:nummer	?H3GSc
b:numéro	5;jK5B
b:nuova	9;UA1f
b:nuovo	NK3Z7d
b:nur	G>Jc<U
b:nurse	;LIACe
b:ny	fBNOL;
b:nächste	FAX3TO
b:nächster	8X@YTJ
b:né	HH>YF[
b:née	IHFLGf
b:número	Q]OGY:
b:o	a:;p=E
b:obermoser	La7B6M
b:objection	-H6:z0
b:objet	aGH@GQ
b:obra	2CL@Hd
b:oder	ZL?aU8
b:off	KSPc8L
b:offence	(C2E<|
b:offer	1C2@Sr
b:offert	HDA<6f
b:offerta	=_VIDH
b:offerte	9>5F>r
b:offic	CNGNJb
b:office	QB8S[Q
b:officer	8ILFbQ
b:offre	CB=E=h
b:oficina	JE9:-o
b:og	IHELHa
b:oggetto	@DNJZL
b:ogni	9=PB:h
b:ohne	aAOMN@
b:oil	QC?KWT
b:ok	BC<LEk
b:old	1KA>5s
b:oltre	aDGSAE
b:om	&3IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1@aB5_
b:online	Z74G^M
b:only	>?aLQM
b:ons	H7GOK^
b:ont	FKTF?a
b:ontvangen	WM5ANQ
b:onze	T962Dd
b:ook	94UM0l
b:operation	KL>JN_
b:opgehaald	99:D7r
b:opgemaakt	7<9H:t
b:opgezegd	4GNVaG
b:ophalen	IK@:ZU
b:opname	ILDNCc
b:opposer	DI8b>T
b:opt	4<2Ze<
b:optician	JNaM@K
b:option	JN=LWY
b:opvang	:@QGD^
b:opzegg	AG6b7S
b:opzeggen	:EKq%.
b:or	YF?_8R
b:orario	CJ=I7o
b:orchard	NI=KAa
b:order	J[C@/a
b:ordinaria	M@<Fp:
b:ordinarie	j>GLL9
b:ordinary	8E7N@t
b:ordine	AFDJEh
b:ore	3=aa1K
b:original	5C5ISn
b:other	a:U>GJ
b:otherwise	ZaSW8:
b:ottobre	<<EMHi
b:ou	^@SVW"
b:oud	IJ?KBh
b:our	N@*CA{
b:out	<QLDJa
b:outage	GK;M<g
b:outside	3FOF/e
b:outstand	aE6KRF
b:ouvert	DGPF<^
b:ouverture	GBBLEc
b:overdraft	8?eHEQ
b:overdue	X><I9]
b:overeenkomst	BBgHD?
b:overmaken	fBKLH;
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	gA1F3L
b:owed	[:8D4Q
b:owing	a@FKFK
b:own	:I<FMh
b:owner	a=/BUJ
b:p	B;FAWa
b:package	TAmE?2
b:paga	ahC1Z+
b:pagabile	e?688F
b:pagada	8@UFA_
b:pagado	G<?FBf
b:pagamenti	TJXK>J
b:pagamento	N_184O
b:pagar	^U:98D
b:pagare	jEEX:9
b:pagata	T>JA>Y
b:pagato	D;0=5s
b:page	G=?GaR
b:paghi	]G@<>R
b:pago	TU6A=T
b:pague	o>5=??
b:paid	XBRE=a
b:paiement	YZ2??N
b:paint	QG:L>_
b:painter	9I6L9p
b:pair	?KHMJd
b:paket	DH]L=M
b:palestra	BA?C>h
b:panel	3@Hd3V
b:panne	EK>HAg
b:panto	FE?K5h
b:papel	aKFDY?
b:paper	1B[8WR
b:papier	3SNE8f
b:par	Q];aAB
b:para	U(,lW@
b:parcel	FE-EJl
b:parcela	SFH^>G
b:parent	S??H?b
b:parish	XHIH3a
b:park	H@EGUZ
b:parkeren	=JZP<W
b:part	c=MP3K
b:parte	5eTA*M
b:partenza	6@;KdI
b:parti	PBMH9X
b:partie	XC6B8d
b:partir	BBRW(_
b:party	9G8@Qf
b:parvenir	aBESJB
b:pas	TL<JKZ
b:pasa	6M7DYS
b:pasado	[@6GZK
b:pasaremo	4sFKF/
b:pass	65wG,B
b:passa	VW2@aA
b:passage	@GCLAm
b:passe	Ic4C[@
b:passer	cLAC:N
b:passera	4@5ClB
b:passport	+?C@hW
b:passé	/;R@,h
b:past	_@hE;1
b:patente	EBaG9D
b:patiënt	IMGOJd
b:pay	eM=D6V
b:payable	^J1B<R
b:payer	aZKH,D
b:payez	j=79EB
b:paying	^>;9TJ
b:payment	[a2@5X
b:paynow	YIJL?L
b:paypoint	gIINJ>
b:payroll	7=ACXm
b:pays	>[1D7a
b:payé	ALNH?_
b:payée	UC9NLT
b:pec	DGJ_@S
b:pedido	FKCM;h
b:pedimo	jHDAa-
b:pedir	=F_K5R
b:penalty	dF?D?G
b:pencill	:I?JCi
b:pension	Fa@FMU
b:pensión	;FINNg
b:people	/FVFDb
b:perdu	:E_Gc8
b:periode	TCPN=P
b:periodo	I=aDAW
b:permanecerá	CMBJBd
b:permanencia	8FsGG.
b:permiso	>IkKD<
b:permission	8HOEQY
b:permit	?FnBN7
b:permitt	8IHK9l
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	ZMC[?>
b:período	_A=GFN
b:peso	:>BJHj
b:pet	@?R=Fa
b:petit	>BW<UR
b:petra	kIDH?6
b:peux	jJAE>=
b:phone	P?COTS
b:photo	@E6CeK
b:photograph	4L:DnB
b:piano	L[Q@+N
b:pick	2W?=]a
b:pidió	;fBIGB
b:pie	aK@GY?
b:pieza	6;iFEI
b:pileta	>E@HCj
b:pin	F>OHWU
b:piscina	EI?J?i
b:pitch	[EbF<>
b:pizza	AJALbK
b:pièc	3CaA^=
b:più	B7QaQK
b:plaat	<[a=4H
b:plac	;?9<Sd
b:place	JKd=OC
b:plan	IDaaP6
b:plann	Aa8=KZ
b:plant	6J=B8n
b:plate	7BUF>]
b:platz	;aUWN9
b:play	LITH9U
b:plaza	2>[A8a
b:plazo	^&SUK@
b:pledge	l?9KB8
b:plein	HBeA@B
b:plek	BNnIB2
b:pls	hHAHM3
b:plumber	JKDI<a
b:plus	MFbYM<
b:pm	M@KXXI
b:podrá	KD;=_Q
b:poi	A^:ZCK
b:point	&=9ALq
b:poli	H7_;9P
b:police	;D^EZD
b:policy	;DcD?R
b:polizza	V:OBKR
b:poll	9H:J5q
b:pool	1FU@/b
b:port	FHFK>b
b:portal	9@EReI
b:portfolio	@AGCS_
b:portion	cL=KAO
b:porto	e>9C=F
b:pos	9FCKBk
b:pose	Y;?I>Y
b:possession	9IfH?C
b:possible	bB<^;@
b:post	B=F8Re
b:postal	BZaKRA
b:postma	?G@MHg
b:postmark	jB5D3G
b:posto	^;jF48
b:posé	=BCLIh
b:pot	OFBJ:c
b:potato	WJHK=V
b:pottery	EJJI=a
b:pound	bJ=?5L
b:pour	^?MaV4
b:power	HAaH.M
b:practice	aCWL9G
b:praxi	@O?H@i
b:pre	,aUE^F
b:precio	%3MF+o
b:preferisce	H?T]AC
b:preghiamo	iICC7H
b:prei	5R0:%z
b:preisgarantie	8Ca:1R
b:premie	OX4CBV
b:premier	UX5;8P
b:premio	HF6?Ag
b:premis	1Dl?8B
b:premium	jJT=;=
b:première	9gLE:H
b:prend	:BhD;D
b:prepaid	P<RJVN
b:prepar	1D7H@}
b:prescription	AGd@@M
b:present	MLnC89
b:presentar	8I7?bM
b:presente	6<7TbX
b:president	>K@LBi
b:pressure	?G:LAk
b:prestado	CD>E_I
b:presupuesto	=I7K@m
b:preventivo	=H>JCk
b:previa	FIBK@d
b:previou	4E-HB}
b:prevista	;ECJOd
b:previsto	1]4CX_
b:prezzo	3SR8)i
b:pric	0F9B-w
b:price	IT:?@f
b:prij	/T?P4i
b:prima	?QCQ9h
b:primary	ALAMFg
b:prime	I^9GHR
b:primer	4YQ?5a
b:primera	aS:@a5
b:primero	9[[D4P
b:primo	:R[E5R
b:principal	UJ4F_I
b:print	T>B=2a
b:printemp	>H;?X_
b:prior	]KT?AF
b:pris	=IWEEY
b:private	FJAGBe
b:prix	6@D@Ra
b:prize	4I:I8q
b:pro	k7D=>A
b:process	5A;K@n
b:prochain	AaY=T@
b:prochaine	aP7HCY
b:procè	G@XMAT
b:produc	EEDNJd
b:product	2EjY7<
b:program	ENXG@U
b:programmata	JLDM?d
b:promis	LF5A0a
b:promise	;HfE:G
b:promo	?FHH9a
b:promoción	CI2JCn
b:promotion	FI9LIj
b:pronto	<Y=H^W
b:proof	5I1?q>
b:property	a@3HUZ
b:prossima	EN2@ZU
b:prossimo	Ra(8a7
b:prot	GHFOLd
b:protect	6IoD5;
b:protection	==uZ;(
b:protokoll	FHBJ>g
b:prova	@AbF=E
b:provid	cMJMFA
b:provision	aIJNLC
b:provvedere	aKA?<O
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4tBSH+
b:prélevée	0jCKEB
b:prélèvement	aa*HE<
b:présent	bI;TX<
b:prévenez	;LAUY?
b:prévu	MZ3FWG
b:prévue	>B>BQd
b:prêt	;BZFSI
b:próxima	OWC<c=
b:próximo	E_6NRN
b:ps	@EZC:X
b:public	5X:M@l
b:publish	=B<C<k
b:pued	UET7EV
b:puede	Y;([^-
b:pulizia	<A7DRc
b:pune	ELAMDh
b:purch	<LNOOe
b:purchase	B;QD;g
b:put	]I%MNT
b:può	IB/Nm:
b:páguese	r@59:3
b:póliza	B:Z:8W
b:q	JF:L6f
b:quando	d];?Y/
b:quarter	a7?A8O
b:quay	:NBJDc
b:queda	'8V?3s
b:quedará	=CgH?@
b:quello	59X:TT
b:questa	DKAV9[
b:question	3KU>XT
b:questionnaire	3J4>v0
b:qui	FIUa/K
b:quien	2?>TLf
b:quiere	9FYZL3
b:quimper	LJCDCg
b:quindi	aO[>::
b:quot	7EAMGl
b:quota	e<;Z:@
b:quotation	5I3M?s
b:quote	a=0B:^
b:r	[M:B@T
b:ra	IKDKDc
b:rabi	16S<eE
b:raccomandata	7J7aXI
b:race	XE4J4X
b:railcard	EEkI>7
b:rain	7F;J?n
b:rais	0D@GXk
b:ran	AK1KDo
b:rappel	0?2HVi
b:rata	a_.=3G
b:rate	WRP?=N
b:raten	]KLNX>
b:rather	S@;aMA
b:rating	YL>MGP
b:rawcliffe	WM<LG^
b:rc	=CYGZN
b:rd	aR3C<J
b:re	I?5COa
b:reach	O8UNMQ
b:read	4:??e_
b:reader	EWaL>B
b:ready	9O.BRc
b:real	Z>=G[E
b:rebate	LD6G9a
b:rec'd	K?C@A^
b:receipt	MB4DJb
b:receiv	R>8QMZ
b:recepción	Z?FQa5
b:reception	dLEYC@
b:recevon	eH;NC6
b:recevrez	.ACE:s
b:rechnung	KHAIFe
b:rechnungsabschlus	EECFDe
b:rechnungsdatum	E<AFCe
b:rechnungszeitraum	FLJMJb
b:recibido	8EFMHl
b:recibimo	PD;IYS
b:recibirá	4EHH=o
b:recibo	Zl.:1=
b:reckon	LFNG:Z
b:recommandée	IIaWF@
b:recommend	;FaF5I
b:reconduction	8<1g8U
b:reconduit	;L?O;e
b:reconfirm	<N_ISJ
b:record	K@QEIW
b:red	;H_Jd9
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nFBC?6
b:ref	2BQHBd
b:reference	XD6JNQ
b:referencia	aMaLK9
b:refresher	9DaD7W
b:refund	+?0DJ|
b:refusée	X3=JG]
b:reg	>KCL9s
b:regalo	HLgHD:
b:regel	cFM<Z<
b:register	B4B?jU
b:registrar	VH=GIW
b:registration	^;]@/D
b:registry	MJ<HWT
b:rego	M=hC6F
b:regolamento	IKRE?^
b:rehearsal	OF7E[O
b:reiseversicherung	EEV?CQ
b:rejeté	?DGNMg
b:reken	_N<:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	643=Um
b:relief	ILeNC?
b:remain	^WW;<=
b:remboursé	?D?A@k
b:remercion	]KECZ8
b:remettre	rE:;G1
b:remi	CB8B=t
b:remind	TLcVK3
b:reminder	+B7JMv
b:remise	9FGCaM
b:remit	^G8F9M
b:remov	9B?H^U
b:ren	;AXGDP
b:rendez	KI<CG^
b:rendre	S83:w%
b:rendu	6>CH=t
b:renew	MTUa2A
b:renewal	=Jc_"D
b:renouvellement	7P8dGJ
b:renovación	&TSb@B
b:rent	g=-;<V
b:renta	?HAA;k
b:rental	;i]EL:
b:rente	8[XHAK
b:renueva	=TCRHX
b:renvoyer	>J>?fB
b:renvoyez	.GXCbG
b:reopen	8H7H:r
b:repa	CIENMg
b:repair	&BH@.k
b:repay	dG=C9G
b:repayment	|2.>/3
b:repeat	CJaK>V
b:replac	2DMC3r
b:replace	aIQF8M
b:replacement	]F?R0Q
b:reply	)B>FZ[
b:report	B?DDUa
b:reprend	7>YA7]
b:reprennent	GXDK=[
b:reprise	EF<C[P
b:request	V:2RZO
b:requir	T;o1,:
b:reserv	<MLKQY
b:residence	@IaHBN
b:resident	3@XR5U
b:respect	=N[ONR
b:rest	i3QA#C
b:resta	L>.a/a
b:restaurant	AMDHCa
b:reste	gPJ^,E
b:resterà	EM=DaD
b:restmüll	>CFNHn
b:resto	x7AFA0
b:restzahlung	S39K=Z
b:result	2BLF0n
b:resumen	CCDLHd
b:retail	DKENIe
b:retir	BJ7J=o
b:retirement	=FENJh
b:retiro	>I9[Ac
b:retour	>>9WMa
b:retrait	6m5H>M
b:return	<;>Naa
b:rev	:EAK>m
b:revenue	TA<H=X
b:review	#4";Y}
b:revisión	;@3AW]
b:reward	4CaKHQ
b:reye	TA=>UM
b:reçu	=5La6a
b:reçue	EA3^8b
b:rhône	GIFKGg
b:ricevuta	=X=I=b
b:ricevuto	CE9EAn
b:richiamo	aC=KXD
b:ricordiamo	AIGK<h
b:rien	=aXO6M
b:right	SUG;UO
b:rijbewij	NOiLH7
b:rilasciata	CAVH5a
b:rilasciato	DDIJ9m
b:rimborso	<HHG=g
b:ring	bA)NVC
b:rinnova	@^NF?O
b:rinnovo	8O"gWP
b:rise	D<:EDn
b:risposta	8N6Va9
b:risulta	LUJE?Z
b:river	<LTLVO
b:rivièr	IKALHa
b:road	B@V@JU
b:roam	;D=KHm
b:rogamo	~C>6J'
b:roll	7?/BXf
b:roma	DJXH>a
b:rond	Pd0:2N
b:roof	6@OAFe
b:room	G;S;aK
b:rosario	;DCMGl
b:rosenmontag	EKDL2n
b:rota	4IFGSa
b:round	R@.DPa
b:row	WHTG7J
b:royalty	YH@K@R
b:rozeboom	:BUI=^
b:rs	YP/CDT
b:rt	:FGLFi
b:rue	aI?HCQ
b:rufen	>KVMY?
b:run	M2MBPW
b:rundfunkbeitrag	:YHNCa
b:runn	9LSKFa
b:runs	HKUF6X
b:règlement	bN:98F
b:régler	d?=:GH
b:réglez	i<B7=B
b:réglé	?XZCCP
b:réglée	=WJIJR
b:réouverture	EHCL9j
b:réservée	DGaE>Q
b:résiliation	@=Qh5<
b:résilier	?JLS:X
b:résiliez	;L@i>>
b:résilié	R;I6=c
b:résultat	=FcC9J
b:révision	;@;GaU
b:rôle	ILKNJa
b:rückgabe	6?2=n@
b:rücksendung	:I;A]W
b:rückzahlung	,C?GFs
b:s	S.b>a:
b:s'achève	FErCA.
b:s'arrête	DFhGD;
b:sa	4>WEaI
b:sabato	57B7jA
b:safe	U@[K;I
b:safety	@JgJA>
b:sagen	2H=cU?
b:said	bE;FLE
b:sail	DBXH9R
b:sailing	ENJMJa
b:saint	IJEMGc
b:saison	:CLB6a
b:sala	AHYH9U
b:salari	=_@MJN
b:salary	@Y+JCc
b:saldare	rDAC<1
b:saldata	GC=IEg
b:saldo	T.M>8a
b:sale	4L"C@~
b:salida	4C,HYX
b:salle	=K=F;n
b:salt	:H=JcQ
b:salvo	BG4n;8
b:same	UY.?OY
b:samedi	HA;=fF
b:sampl	FL@MBe
b:sample	DI;LY^
b:samstag	U?13WR
b:san	OI=EXO
b:sans	[4[Ja0
b:santa	HMCNKd
b:santé	EI4K[f
b:sapin	@KCHUW
b:sarà	=[J<JV
b:sat	J9>=gB
b:saturday	[D=?a@
b:sauf	KBSj=0
b:save	:H?LDk
b:saver	8GiIA;
b:saving	BbBD9Y
b:saw	7G3KBv
b:say	NaJa[0
b:says	[4V=UB
b:scade	]MW:Y(
b:scadenza	_SVI17
b:scadeva	6B:KBn
b:scaduta	==BLIp
b:scadute	9EDNLi
b:scaduto	<H;I[]
b:scaffold	6E9G7q
b:scala	9C3HdI
b:scale	GK=LAj
b:scan	/A/?_X
b:schedul	Tf3A/@
b:schedule	a3:Ff<
b:scheme	4CQC4l
b:schicken	BKXF]?
b:schilder	HJBE:f
b:schließt	DEm;;5
b:schon	SX:D@W
b:school	?<[FIR
b:schreiben	EL5d9Z
b:schrijven	Nm0569
b:schutz	CGgJI9
b:sconto	_BXI9C
b:scout	PKLL=[
b:screen	3EQDaO
b:scritto	7F9FEh
b:scuola	AIUT>V
b:se	M^NF@L
b:sea	DM>aYB
b:seal	5D[IEO
b:search	?J9K<l
b:season	D7XXES
b:seat	nG7?R=
b:sech	@JdAEE
b:second	~:-D%<
b:seconda	[43EVQ
b:secondo	cI^G>5
b:secretary	PFJZZ8
b:secretaría	FM>G?c
b:security	BATH=Y
b:sede	DH<If@
b:sedute	CMDOMe
b:see	f;RD3H
b:seed	PCAG>a
b:seen	LF7C3m
b:segreteria	PD9RPV
b:seguir	8Ib]:8
b:seguro	H/3K8m
b:sei	?>=^9a
b:seis	BGbS;C
b:seit	@@1@9|
b:seizoen	SA_Y89
b:selbst	cXU:I;
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	DH<G:e
b:semaine	@CXIEX
b:semana	=@1Y3l
b:semester	LD6XXV
b:semestrale	WE=FXI
b:semestre	?Tc8RO
b:senior	aFZH7F
b:sent	@<5FBu
b:senza	_GYLY.
b:sepa	5[<C;O
b:sera	"aH28n
b:seront	LOI;SS
b:serv	1E.b.n
b:servic	3BSAH]
b:service	G2]CKR
b:servicio	39X87^
b:servizio	DE8M<f
b:será	0ZX9EV
b:session	O:FCVP
b:set	a-1;7a
b:settl	T?5@(e
b:settle	~B*:"0
b:settlement	q=7B;5
b:setzen	r>?EA/
b:seul	FUaIC>
b:seven	_CFK<N
b:shall	DQY4<Y
b:shar	;?/EXj
b:share	OQRD8V
b:she	+JTOFb
b:shed	0AcHEX
b:sheet	AG9BcR
b:shift	RHYJ:N
b:ship	Z83G>S
b:shipp	FKCMDh
b:shop	Q9[73U
b:short	<MNKD_
b:shot	>F5KWV
b:should	L>?3Qa
b:shout	8J9WaA
b:shown	;<7<Yh
b:shut	S>KC@Y
b:si	a6IWZ>
b:siamo	<IGE8i
b:sich	/MSIaS
b:side	1J9H:u
b:sie	_E:QZB
b:siempre	9laF?1
b:sig	:HDKEn
b:sign	D<FJR^
b:signature	/>TAHZ
b:signé	8=W:PY
b:sigue	4DFU^H
b:siguiente	5i0J>U
b:sim	E=IA>h
b:since	)E=GLz
b:sind	O<:ALd
b:sing	?KBKAf
b:singapore	4@9K_L
b:sino	TAeC8:
b:sit	]]:E6[
b:site	aDUFPB
b:sitzung	<EYI;^
b:six	I=>6kK
b:ski	[J@JKY
b:skip	G?Fb>Q
b:sleutel	7D<Cn:
b:slip	HAcX]"
b:slot	/G5E_]
b:small	9J4M?s
b:smith	RL@MFX
b:sms	<GC]<U
b:snow	PI:J9d
b:so	eDaH@<
b:social	3@3HYa
b:sociale	;<DXcD
b:socio	K=16^b
b:sofa	MG?NDg
b:sofern	QI>cBG
b:soin	XEBL>a
b:soit	w<VGN"
b:sola	4e4BCQ
b:sold	0D1D-~
b:solde	TDY?9L
b:soldé	hEIMH;
b:solicitor	.A8F:u
b:solicitud	4EXLRP
b:sollecito	2@6G5w
b:solo	4JR6aO
b:soluzione	gT@HE?
b:solène	IHKMEc
b:some	PK=LKa
b:someth	7K]FJV
b:somit	DHfFDF
b:somm	@K==<j
b:somma	U<<9@^
b:somme	^E46.U
b:sommer	IN:NEi
b:son	f?a3#?
b:sonntag	HG:WXM
b:sono	BZQ?6U
b:sonst	[Z7@BN
b:sont	Q5;8aQ
b:sorry	XB7F7U
b:sort	aI8C7U
b:sortie	7I<G^Y
b:sosta	LMIN=f
b:sous	ZGLD=W
b:souscrit	LJ=JJf
b:special	8J1IYe
b:spedito	AGCG>j
b:speed	LL:KDd
b:spend	)Ch?HN
b:spent	VBiG05
b:spese	9K=SaE
b:splatnosti	dE@E;@
b:split	fGCL[3
b:sport	JIHF<_
b:spot	OM[K@O
b:spread	j>B?TA
b:spring	T<8B?_
b:spätesten	Y8@c>I
b:square	LK<H:^
b:staan	]a8FAF
b:staat	AMNE#i
b:staff	2A;>In
b:stage	hJAJE=
b:stairwell	;JNNE_
b:stall	5KOID_
b:stamp	]>aA7<
b:stand	SHN9BW
b:start	Q:<@Od
b:stata	C>:MDn
b:state	NAYG?R
b:statement	+C5JK~
b:station	3G9CUk
b:stationnement	BFXI=V
b:stato	:<7CUe
b:statt	=_BIZG
b:statu	5EcFBP
b:stay	IOX91Y
b:stefan	FLaM>K
b:steigt	AEBMHe
b:stellen	>G?AgD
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
b:stort	fV;J;:
b:storten	oCA>6?
b:street	,DDENh
b:strike	8D6KEu
b:string	:IVH_F
b:strom	;J=KBj
b:student	<9aA,]
b:study	INeME=
b:stuur	QH6[h+
b:su	DV[<LP
b:sua	L:a66a
b:sube	ACCDFi
b:submit	=KACaM
b:submitt	IH9CaO
b:subs	eDUC4A
b:subscription	IahL.=
b:such	TJ8H@_
b:suffit	@J8dR>
b:suite	5>5X=n
b:suivant	9^>JCT
b:suivante	DW4IWV
b:sul	BZ7@VM
b:sulla	1^=5?c
b:sum	mO?A1A
b:summary	7C3JKs
b:summe	VO>DDM
b:summer	O?2E_V
b:summon	<M8JeL
b:sun	9>2E]R
b:sunday	]7+PcH
b:suo	3Sm>U;
b:supper	9G:INl
b:supplier	KJ<G:a
b:supply	2D1H9z
b:support	>AfI:B
b:sur	I[D6NT
b:surcharge	dG9I:F
b:sure	lJ?I5=
b:surgery	YI9H-c
b:survey	BH=IaR
b:sus	:B6YdG
b:suscripción	89Ta<K
b:suspendu	;JRHHY
b:swap	SG9IaA
b:sweep	7Fd?<L
b:swept	9H<LBt
b:swim	CMRI?X
b:swimm	AJFI6d
b:switch	"0LhMT
b:system	@HBKZa
b:sábado	@@:FaM
b:séjour	CAQJdB
b:ta	Ja_CV4
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B]P
b:tablet	?GaK^7
b:tag	"^L[a:
b:tage	<GeK<@
b:tagen	MG9EBa
b:tagliando	OF;?d6
b:take	dM@GHH
b:taken	JcN=AN
b:taking	a;5GaG
b:talk	1DNE9m
b:taller	[?4BKR
b:tank	WDcFM9
b:tap	XI=JSM
b:tard	U=DTVG
b:tardar	a;6ZM?
b:tarde	V5K_W8
b:tardi	I<9^XF
b:tarif	MN?=6e
b:tarifa	BABEBe
b:tariff	;?gH=C
b:tarihi	eA5E<A
b:tarjeta	PUTE%N
b:tarn	=ICNaF
b:tas	KNIOEb
b:tasa	_C?LJO
b:tasker	=GFGWd
b:tasso	:EjHG;
b:taux	8GdHFD
b:tax	YBW::P
b:taxi	QF[I6N
b:tb	=GaIIa
b:te	YH)GH]
b:tea	HE<H[T
b:teacher	7ISDRW
b:team	MBT>^E
b:technician	<I;IPa
b:technicien	=B5E]O
b:tecnico	AB=Fg?
b:tegen	l;K7M?
b:teil	j<:a76
b:teilen	U=QNaC
b:telefonata	?XWQAH
b:telefoontje	AJ__96
b:telephone	KC9C>a
b:tell	"L8^i:
b:teléfono	0EJYXH
b:tempo	[C@9PO
b:temporada	6EME5b
b:temporary	3IbE6J
b:ten	Q:OTGR
b:tenancy	6A[EAR
b:tenant	3=>7e_
b:tenant's	=F]I@O
b:tenga	;C3?eS
b:tengo	AIhB>>
b:tenth	jB8F9A
b:tenzij	RJ2l?3
b:term	T>d?3K
b:terme	8;oA89
b:termijn	bVI>7B
b:termijnen	P^HIZ<
b:termin	m2:7F@
b:termina	G)i7ID
b:terminan	@UbF@>
b:terminat	3Bs@5:
b:terminate	<EjW<<
b:termine	^.eMD9
b:terrace	AH>LXS
b:terrier	?JKNMc
b:terug	BT05iC
b:teruggaaf	0GMNNo
b:terza	gDFNJ>
b:tessera	:CgCB@
b:test	%<BEUh
b:tetanu	AKZJ>a
b:text	+DMY]H
b:thank	S>9C8a
b:that's	fO^I@/
b:their	HC*Ea[
b:them	J7VQSH
b:then	M+IURY
b:there	A=K>@j
b:there's	G@;I<f
b:therefore	b;SGDF
b:these	a8aI@;
b:they	@:i>KB
b:they'll	8FMKo/
b:they're	eGUI^3
b:thing	8[NEe=
b:think	<L<>q>
b:third	mD0ES6
b:thirty	]EaI:=
b:those	c:P7?G
b:three	d1K=-O
b:through	K,nF6E
b:throw	@NGOLd
b:thru	27g>5I
b:thu	:C9D]W
b:thur	E<N@TS
b:thursday	X9;Rf=
b:ti	QUC@[E
b:tick	ZH8D]H
b:ticket	.:V3dL
b:tiempo	fJ8d-+
b:tien	2^aR/?
b:tiendra	EG>J=h
b:tient	>L=CAi
b:tier	Gb<F<O
b:tijdvak	HN:NHl
b:til	8KaKBU
b:tiling	N>8NLZ
b:till	K<Z65Y
b:time	hP8JBI
b:timetable	9H4A=q
b:tip	AHOI=Z
b:title	;I9I1z
b:titre	BENE@a
b:today	MDTB7Y
b:todo	Z>68.a
b:together	YQaL<8
b:told	8H3UMp
b:toll	<ZPDVO
b:tom	?JOJ:^
b:ton	'U78Sm
b:too	MA<GaM
b:took	3C[J:b
b:top	PaC@0O
b:tope	g74W5A
b:tot	A:]HMR
b:total	ORT?>O
b:totale	IbDHGF
b:tour	,E.F7{
b:tous	=DaHPJ
b:tout	E@h=U=
b:toute	I?F>Bd
b:toward	-YW@dG
b:town	NC8IEa
b:tra	HJCLHd
b:trabajo	<AZHBX
b:trade	@H]A<R
b:traer	bGACY:
b:train	:BYA-a
b:tram	=KOJ;a
b:tran	<IAMGi
b:tranche	h?4C6D
b:transaction	FC:H8i
b:transfer	J<YECY
b:transferencia	Q,7;:_
b:transferr	9?CNKj
b:travaux	QC<J<a
b:travel	;Ag=KK
b:tre	V<g?P=
b:treasurer	a>HC/Q
b:treat	0IKC?h
b:treatment	/@LAaW
b:tree	5?;HV_
b:tregear	BDKNHa
b:tres	Q6C;]N
b:trial	T>R@7R
b:tried	;>LNJo
b:trim	FKKNGa
b:trimestre	MMF:RV
b:trip	3=]AAX
b:troi	ATVA>[
b:trotz	KMGMLa
b:truck	9J9I@k
b:trust	GIbL?H
b:truste	aMFM=N
b:try	b86G:P
b:ttc	8]=EJY
b:tu	K[e0BB
b:tue	8D7G_N
b:tues	bD6EXD
b:tuesday	F2CNaQ
b:tuition	qEFJ?6
b:tun	7^PPNN
b:tuned	4E?LDr
b:tuo	5W[UJB
b:turn	V6Rc-H
b:turno	7<MC2j
b:tussen	6;2>Z_
b:tv	ZI<H<_
b:twee	gTJD8:
b:tweede	WO;C/]
b:twelve	6DePBI
b:twice	8FGNIl
b:two	BPV@[K
b:tx	WL=NJT
b:type	7><JGn
b:tyre	=KJKB_
b:técnico	=B=Gi<
b:término	;B{;5*
b:u	W?NPTG
b:ue	?F_J@H
b:ufficio	6GUaT@
b:uhr	4AG>U^
b:uit	(0ZaLJ
b:uitbetaald	@G?JFh
b:uitbetal	237<8w
b:uiterlijk	b/;XX<
b:uiterste	d*6a5>
b:ultimo	_HJJ+L
b:um	XC8fR7
b:un	Z<@aHG
b:una	QNGg?F
b:under	WKRY,I
b:une	4VOKNY
b:unica	i>=G=M
b:uniform	NF?DHZ
b:union	H;QJG^
b:unit	>9b?IR
b:university	:GaK=L
b:unles	hI6zI"
b:unpaid	b11A5S
b:uns	IHSaa/
b:unser	5>S8La
b:unsere	7C4FNo
b:unserer	JJa=9Y
b:unterricht	aC<F^>
b:unterrichtsvertrag	<Ce=@K
b:untersuchung	@MGLEg
b:until	>=dBBU
b:updat	7EXC@]
b:update	H8*BRb
b:upi	GJAKDa
b:upload	1I3Bw@
b:upon	aLZMJ?
b:upper	EH@LAi
b:upto	d;YE7A
b:ur	HBmB<D
b:uren	DGiJC:
b:us	M;L]aC
b:usage	FNAMGg
b:usd	W>SE<P
b:use	=7o*KE
b:used	">j>)]
b:using	9AaA<T
b:uso	7I^CEW
b:usted	i*:BJW
b:usual	d;@MFN
b:utiliser	9L[?UB
b:utrecht	GG<KCh
b:uur	NEjYa'
b:uw	%M^GaQ
b:v	D=RAUS
b:va	O8YQa9
b:vacacion	5BSE0c
b:vacanc	aJ=Y7U
b:vaccin	7FVK_L
b:vaccination	4BUDk:
b:val	EIDNBh
b:valable	6=[;IS
b:vale	'?a/XH
b:valeur	7]@FHO
b:valid	:@TAD]
b:valida	RXa@5>
b:valide	BILD?[
b:validez	<EkE>=
b:validity	=?b?LD
b:validità	>Cj<?=
b:validité	?DeE@@
b:valido	MCaB;E
b:valt	;A^C@S
b:valuation	8F7H^R
b:value	1;IB^a
b:valuta	>a5>8Y
b:van	>PV>OX
b:vanaf	*OG;Bl
b:vast	:A_RXD
b:vat	Pa8IEP
b:vece	T>FMFU
b:vehicle	9>fGOD
b:vence	aLT:29
b:vencida	6ABNJj
b:vencimento	TW6EHK
b:vencimiento	[QX9O6
b:venció	FC9KEi
b:vencía	>BENKj
b:vendredi	N;QXPJ
b:ventanilla	gEa9=4
b:vente	JLFK:j
b:verbale	>JCFNc
b:verfällt	3=uH>-
b:vergader	<ACJ9m
b:verlengd	C?DQEd
b:verlengen	?A:fQ@
b:verliert	IGhKE6
b:verloopt	76gB6H
b:verlängert	7SLL2]
b:verlängerung	BD5QR^
b:verrà	1lAAS=
b:vers	859GTf
b:versamento	W6=A?S
b:versammlung	BI>LHg
b:versare	gA;A=C
b:versato	U;>?7a
b:versement	S@G?1a
b:verser	|2:>4+
b:versicherungsbeginn	DGFI;d
b:versicherungsteuer	>KLOOc
b:version	C=JE<d
b:versé	>U3>7c
b:versée	36:?>t
b:vertrag	B;WIFU
b:vertragsbeginn	FB5=Gq
b:vertragsende	>:b]95
b:vervaldag	a].90K
b:vervaldata	aDFNLD
b:vervaldatum	UXM:6E
b:vervallen	.;WD8T
b:vervalt	Y-kA69
b:vervangen	>>ZGAZ
b:verwacht	XA@LB[
b:verwachten	n:FH^*
b:very	ZF9Hc4
b:verzeker	R7LN>V
b:verzoeken	jLKFB7
b:verzonden	;C;J;v
b:veuillez	RGA@]6
b:vi	c>1B,^
b:via	?S>TMZ
b:viene	OSP3aG
b:vient	=E[GDP
b:vier	LIR[E:
b:viern	bC4aY1
b:view	=LDITa
b:vigencia	^9[@:E
b:vigente	;GdA;D
b:vigor	5AVE2^
b:vigore	CG<F;i
b:vigueur	TEPG=X
b:village	7I[J_@
b:vindt	?[=JEU
b:virement	E2?;=k
b:virer	lDFJE5
b:viré	:3JLIs
b:visa	LSA<1b
b:visit	=:LBS_
b:visita	8@I@ZV
b:visite	5BS<NW
b:visitor	GLdMH?
b:vivienda	=FVIDU
b:void	+?g=eA
b:voldaan	37BHCr
b:voldoen	d7;C<F
b:volgende	YT1=FQ
b:voluntario	a<2DDO
b:volunteer	>NIM[V
b:vom	;ACFKr
b:von	JKUE9Z
b:voor	LD=VOW
b:voorwaarden	GI>K?i
b:vor	[>KA-a
b:vorau	SFBG@S
b:voraussichtlich	7>YH:Z
b:vorauszahlungen	y8EEE(
b:vorige	<;BFEf
b:vorstand	DG>H]S
b:vos	OUX3WD
b:vostro	8HbK@X
b:vote	&H7=pX
b:votre	:VZGOL
b:voucher	?F5F_d
b:vouloir	aNDHJF
b:vous	<?5STg
b:voyage	<@aH5J
b:vr	BAH>N]
b:vraag	IGB9i>
b:vrij	FN<I;i
b:vrijdag	Q3T=d:
b:vto	l2XIB4
b:vuelta	7I6C[a
b:vuelve	G@?LFe
b:vuole	WHSi10
b:válida	8De@>E
b:válido	@La=<L
b:véhicule	QK@>WS
b:vóór	U1FRd=
b:vôtre	BKhH>A
b:w	B<RDaI
b:wage	SR1EUN
b:wait	RF:AF^
b:walk	6GWH7_
b:wallet	^:GA=X
b:want	c:?FZ<
b:war	PA:BN_
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@cB/H
b:wartung	9C]JSI
b:was	"B,FG~
b:wash	>HTK:c
b:wasser	Z57G;b
b:waste	L?FI@b
b:watch	.WP=4^
b:water	PNOB=Y
b:wattle	FM:LBg
b:way	9_3:S^
b:we	TY7R4a
b:we'd	[G3SJN
b:we'll	Sa2;OQ
b:we're	S;E@TT
b:we've	C6ZIPS
b:web	7H?O[]
b:website	A@eFT?
b:wed	T:->^I
b:wedd	LB6GO]
b:wednesday	O>.HaS
b:weds	[BCL_@
b:weekend	1C1=5z
b:weer	DBMPf8
b:weg	=JOS^F
b:wegen	=G@J>s
b:weight	>KELBg
b:weiter	EaFV>H
b:weken	@EBI9j
b:wel	GEbP.K
b:welcome	7I/G[^
b:well	;ZVGKQ
b:wenn	gLJa0,
b:went	5>0J>w
b:werden	N^*;*S
b:were	;E:H5x
b:wertstellung	G>?EBa
b:wet	>F?I9l
b:weten	9EVYP>
b:wettelijke	<CfLEC
b:what	Ul&FY8
b:what's	eA>IN?
b:when	|N-<@<
b:where	8HaH7Y
b:while	9KSIAY
b:whitlock	@FCNLi
b:whole	GGLT8a
b:whom	WMHX@L
b:whose	rKDJA/
b:wi	GI?LGe
b:wie	[RLYH=
b:wieder	5D3C^S
b:wien	AH5I[W
b:wil	XG6b7D
b:will	>[V>;_
b:wilt	RF9>d:
b:wind	8IaF?K
b:window	NBSE6X
b:windscreen	SHgMA9
b:winter	U?<COW
b:wiped	6BbL@G
b:wir	MiGCPB
b:wird	Ir9?1I
b:wish	VKZaL0
b:with	^MS>OB
b:withdraw	@80Er?
b:withdrawal	^a3@[/
b:withdrawn	9?[H:[
b:withhold	FbVJ<K
b:within	H@4@Na
b:without	X:3:gL
b:witnes	=L@MEj
b:wo	8D7<WZ
b:wochen	_F_W<(
b:woensdag	=GNWZD
b:won	>JGNFi
b:won't	G5Q8*c
b:worden	aV<?SB
b:wordt	Pc+N@T
b:work	0>a;Aa
b:workshop	;J?K>j
b:world	DL?H<f
b:would	f==DFJ
b:writ	4JAae4
b:write	(H6g]7
b:written	G<B_JU
b:wrong	1L:EoL
b:wrote	6H:LCv
b:wurde	/=H@5u
b:wyke	KJEMId
b:wäre	S>2C?g
b:würden	EHMKLa
b:x	J?TH:Z
b:xx	TSBI@R
b:ya	698R>q
b:yann	KMGNIa
b:yard	JJ5LOa
b:year	MLXN<N
b:yearly	INLQ9Y
b:yes	7FL1U[
b:yet	^DMU<C
b:yoga	BKXK;W
b:york	fBNOL;
b:you	O@_FHT
b:you'd	^A3TKH
b:you'll	0:[7/q
b:you're	]QX,[8
b:you've	VQ@GaC
b:your	DHkDKL
b:yourself	aE:C^:
b:yr	MJjBM4
b:z	QEMI@V
b:za	B=6=^U
b:zaal	IG?Kg=
b:zahlbar	]T1;5K
b:zahlen	]<8>4Y
b:zahlung	S:::4^
b:zahlungseingang	F=EGBa
b:zahlungsfrist	_=FKJF
b:zahlungsziel	c+6?8E
b:zaragoza	?D<K<n
b:zaterdag	S<87g=
b:ze	>[]Oa,
b:zeg	@H>f5P
b:zeggen	RC8d6D
b:zeit	QGXF=N
b:zeitraum	W?0GBd
b:zelf	g6F=j(
b:zero	aIaLA>
b:zes	@ACG9i
b:zet	@L>iE6
b:zettel	7HQ^NG
b:zgraggen	GNaMDD
b:ziehen	Ml>C9.
b:zijn	N5'SaO
b:zimmer	BIINFf
b:zinsen	8J=@<o
b:zit	?Ae5TC
b:zo	<=B<S[
b:zoal	8aeJB/
b:zona	AKHLDi
b:zondag	7AGah3
b:zone	BEdC1O
b:zorg	hAGA9D
b:zou	aJ9GEY
b:zu	o::C.M
b:zum	O?NPLT
b:zur	63Q;aI
b:zusätzliche	BHINOa
b:zwar	XTKY3H
b:zwei	j:I?2H
b:zwischen	DK8F:r
b:zwolle	;E=L@m
b:zähler	DIDLAh
b:zählerstand	DK9?gK
b:{x}	MDgDOM
b:¤	f^=F<R
b:ª	^43BPQ
b:º	Va-BZB
b:à	UDVTa7
b:ça	cSZCB5
b:è	NDV<aB
b:échue	J7>HEa
b:échéance	SWT;7G
b:écrit	AL:dR<
b:écrivez	7IXUY0
b:édité	>>:HAm
b:élève	9FaF=c
b:émis	CJFNIj
b:émise	<GCMGp
b:énergie	GFCKGl
b:établi	BF>K[Q
b:était	0F:FBs
b:été	21-R<~
b:één	aF_ME:
b:êtes	@Xi@_%
b:être	HA;LcP
b:última	.YG2N_
b:último	OF9^.Z
b:über	6I^>3Y
b:übergabe	7D:J8r
b:überweisen	a9@;3[
b:überweist	bMKEGF
b:überweisung	C;:<1k
b:überwiesen	7<AKKn
b:übrigen	5>D>]V
b:जन	CLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>G?L
b:म	CLKMKa
bb:# %	A>c<-Z
bb:# .	UdGDK?
bb:# :	VXqV?+
bb:# ;	IDWK@X
bb:# a	XP_;T7
bb:# abc	<EZJFM
bb:# actual	FLKOKa
bb:# al	J9#=iK
bb:# am	N5aAY?
bb:# and	XK=EGV
bb:# ante	mG8J2:
bb:# are	PJhKA:
bb:# au	:@4IaN
bb:# avant	DI;iJ:
bb:# b	#?eBZA
bb:# back	=E>B1o
bb:# becom	eMNOM<
bb:# before	_D)<XK
bb:# bill	8JaKLN
bb:# bis	1H2?Fw
bb:# by	zK3K9:
bb:# c	/ETJ<Z
bb:# cad	DHKMNa
bb:# can	ONeKH7
bb:# card	:=UGK]
bb:# cash	>ELNNd
bb:# charg	/FDKMi
bb:# come	Xa7KKC
bb:# con	X:7KEa
bb:# credit	<HGNLi
bb:# d	CHIKMa
bb:# dagteken	HLLOMa
bb:# dal	BKIONc
bb:# das	GKfIJ>
bb:# date	BE6IAr
bb:# dated	8MMNMj
bb:# datum	BV<J;d
bb:# days	a:YHQ;
bb:# de	EaAB;X
bb:# del	/RXUCV
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	8F?abD
bb:# dollar	hJ1E/P
bb:# du	KDCMLk
bb:# due	];>HVH
bb:# días	8CnXB1
bb:# e	b)0FSM
bb:# each	QZDH@M
bb:# el	>lPI7K
bb:# en	=:E5(v
bb:# endet	HL=LIe
bb:# ends	CMiKL9
bb:# entro	ZB<AVH
bb:# er	_K=FCF
bb:# et	@FPLPX
bb:# eur	pU&@1;
bb:# euro	aa-2.X
bb:# expir	:FaKHH
bb:# f	aHPI;I
bb:# fall	U@XIJH
bb:# fecha	:ZFLCa
bb:# fino	aK<HDH
bb:# first	9HHLKb
bb:# for	X6NA0Y
bb:# from	ZYI=;C
bb:# giorni	R7[A6M
bb:# goes	HY1JE[
bb:# h	V?]E"P
bb:# has	aI5G8Q
bb:# hasta	VJ9Z@P
bb:# hebben	FEGOMa
bb:# hrs	8D^IaE
bb:# if	^G@R/P
bb:# il	2[MI[E
bb:# in	E[3GTU
bb:# is	yHFE34
bb:# issu	7LRMFf
bb:# ist	9LTLe=
bb:# jahre	?IaHCI
bb:# kg	T@9H?Y
bb:# km	<JBKBn
bb:# kr	[H;JAJ
bb:# ksh	kB<LL7
bb:# kwh	=I=MIj
bb:# kč	cE@J?A
bb:# l	NF9J:e
bb:# last	QG0GcE
bb:# le	Q;OJAX
bb:# leav	WaZDG1
bb:# left	LEbL=A
bb:# lessen	;KHNBh
bb:# litr	;LINCh
bb:# maanden	;KmH?8
bb:# mese	;3rDF5
bb:# mesi	A>PK@a
bb:# minut	CMENHc
bb:# mo	@GBLGh
bb:# mois	98[<XM
bb:# monate	>D_[B=
bb:# month	A+c>9T
bb:# must	[H:V,P
bb:# nd	Q[?G:N
bb:# ne	aIVTG7
bb:# niet	]KE?LG
bb:# no	^D=;@X
bb:# of	LRSE8S
bb:# off	XB4G@[
bb:# on	]lCDF:
bb:# ontvangen	7FMNMk
bb:# op	DP1=D^
bb:# order	<HBOIl
bb:# p	FB_E<O
bb:# paid	AB3KGj
bb:# parte	;_AMFO
bb:# payable	I;=GD]
bb:# payment	p9MNK8
bb:# per	N1RI@Y
bb:# pm	O?NYZD
bb:# q	CMGOLc
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	-FIMJu
bb:# reduc	aNOOOA
bb:# reward	<JeNN<
bb:# s	T@1DWT
bb:# sat	TH@N=X
bb:# scad	d<aNN5
bb:# scade	M;GNa8
bb:# scadenza	j+LLL@
bb:# scaduta	AFKONd
bb:# se	DaDH9U
bb:# shall	CCDIIe
bb:# should	>G<LV_
bb:# so	N_SE6D
bb:# st	WS9H]A
bb:# staat	>GZKF^
bb:# stand	QM8OE_
bb:# start	aJaNG<
bb:# tage	<GeK<@
bb:# tagen	OH9ED]
bb:# taken	29^NK]
bb:# th	KT)HF_
bb:# that	-CHMGw
bb:# the	W;NK]E
bb:# this	;JAMIh
bb:# through	aH6J@J
bb:# till	:G;MGj
bb:# to	sC"BDG
bb:# tot	DM:Z^H
bb:# uhr	9EKD)l
bb:# uiterlijk	a:FE>H
bb:# until	AF2MBn
bb:# up	hL@KE:
bb:# uur	:HeZX1
bb:# van	EKJOLe
bb:# vence	b<MMJ@
bb:# vervallen	>EgKG>
bb:# vom	@LFMIm
bb:# vóór	;FILFg
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	IV;KA[
bb:# will	PSGF=V
bb:# wird	4ZREEL
bb:# with	MhKI:@
bb:# within	@LBMDd
bb:# wordt	r4HMI.
bb:# x	<DVKEW
bb:# y	TWJE=O
bb:# year	"=b>0U
bb:# your	BLgNM@
bb:# yr	55oI56
bb:# zahlbar	tFLNN-
bb:# {x}	dAXC/@
bb:# ¤	aT??6R
bb:# ª	Y6>HSP
bb:# º	Z].Da6
bb:# à	KAdC6D
bb:# è	ECJNKb
bb:# échéance	]@DJLM
bb:# über	CFIMNc
bb:% #	8a6NLa
bb:% jusqu'au	;LkJK>
bb:% off	>E7I@o
bb:% until	9KpNL3
bb:. :	CMJMLb
bb:. bis	*C(HXn
bb:. by	_M?N_7
bb:. date	BJBNGg
bb:. on	TGeI8?
bb:. {x}	:CWI9[
bb:. ¤	]a9IE?
bb:: #	QNQH<R
bb:: a	[G;MGK
bb:: am	EKFI<h
bb:: avant	UJ6EdA
bb:: between	GKGObD
bb:: bis	UJGA2a
bb:: biscuit	BFHMFg
bb:: bonifico	a8ALEG
bb:: dal	Z:LDe;
bb:: das	8Fj7[:
bb:: de	MY8@Aa
bb:: del	U=VG6M
bb:: der	=ARB;a
bb:: desde	_H2JDT
bb:: die	YE];V=
bb:: du	@AbI5H
bb:: due	tC=NX'
bb:: el	0lCB9E
bb:: from	?H_KEG
bb:: hasta	P@U[R=
bb:: il	=E[Gk4
bb:: in	S>[H5M
bb:: invoice	4MMOJn
bb:: it	DOgNH9
bb:: la	TaZG6;
bb:: last	7HPIEf
bb:: le	GiSHX1
bb:: mr	IMGN?b
bb:: no	GJ7?2k
bb:: on	9E;NIq
bb:: r	kGJOJ7
bb:: samstag	;D;@Bi
bb:: saturday	6E=JR[
bb:: su	GKdNK@
bb:: the	L]@B.V
bb:: thursday	>LBKUR
bb:: tuesday	aHELMB
bb:: vendredi	@K@aMJ
bb:: votre	4>W]=Z
bb:: we	CTJG:a
bb:: you	kBZ<+5
bb:: your	cReDJ*
bb:: {x}	HAeFJI
bb:: ¤	gG0F>I
bb:: à	KH4QeB
bb:; #	bFZM=8
bb:; el	8a5:3Y
bb:; the	[:_D4G
bb:; we	Q?8a<T
bb:; your	BJ=M]T
bb:a #	P@g?K>
bb:a .	KDSK?S
bb:a c	b??MFD
bb:a card	tD@;5>
bb:a check	lG88+M
bb:a cheque	jGBF2E
bb:a copy	;MUJi4
bb:a cuenta	8EOOOh
bb:a fine	UNCJZ@
bb:a head	gJ=JGF
bb:a iss	@MXNDN
bb:a m	9HaF9M
bb:a member	TL_G=E
bb:a más	a;6ZM?
bb:a new	G8a>4V
bb:a pagar	m9CCB9
bb:a partir	?ERGA_
bb:a payment	p=HKE5
bb:a rata	_YBH<?
bb:a su	7eWF@A
bb:a tu	B_8J^N
bb:a week	bCILIA
bb:a year	:_SYG;
bb:a {x}	^DCX;J
bb:a ¤	[9EILR
bb:a été	@74BAy
bb:aan :	YKCJ8_
bb:aan de	V><GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	==T:AZ
bb:ab :	4m^H=2
bb:ab am	aHNMN8
bb:ab dem	70-B<~
bb:ab {x}	Z?:GZV
bb:abbuchung :	Qa?GA7
bb:abc #	<EZJFM
bb:ablauf :	AHqME0
bb:ablauf des	ZFHF@R
bb:able to	TL]D9E
bb:abo bis	LOi7JF
bb:abo läuft	MNfGM;
bb:abonnement est	>@]:GY
bb:abonnement se	EIQ@KX
bb:abono en	DADNJg
bb:about our	BL@GbD
bb:about the	5KDK^X
bb:abre el	7DWJAV
bb:abrechnungszeitraum :	DM?MFi
bb:abrechnungszeitraum {x}	FMAKKb
bb:abzug bis	aNLJKB
bb:acaba el	R9s>1-
bb:accept it	SN:Hh8
bb:accept until	VI;Ed0
bb:acconto versato	AHMNMb
bb:account #	9:JMMm
bb:account :	-98IXn
bb:account and	;hBMK?
bb:account are	6<JKaX
bb:account before	PIA]8W
bb:account by	TQRM"X
bb:account ending	GR?ML[
bb:account for	P=<I?d
bb:account no	@NJUK_
bb:account number	bLJOI?
bb:account on	ZX.N@K
bb:account to	cB>IDG
bb:account up	cM@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:actual :	<HNDBY
bb:actual read	HMIOIa
bb:actual {x}	_IILK@
bb:addebitata il	AR@LCZ
bb:addebito il	BkFNN5
bb:addebito in	@QGLJV
bb:added to	EX?NIY
bb:advance charge	DKNNNa
bb:af op	0Yk<-=
bb:after the	KD?HYV
bb:again by	>HALUb
bb:again from	IMHM?g
bb:again on	YEQF"U
bb:agreement come	KNmLL4
bb:agreement dated	IM<JKk
bb:agreement is	DLIJHa
bb:agreement sign	@K>KGd
bb:agreement you	4LYLFW
bb:ahead of	]IAM@L
bb:aid certificate	KN@OaV
bb:al cobro	8hKLI;
bb:al più	I<:ZYJ
bb:al {x}	;D4=9x
bb:alla maestra	RK>C]:
bb:alle #	=M8K9p
bb:alle ore	LMnLJ3
bb:allow until	9K:LEk
bb:als u	MLZa92
bb:also bis	WJbQ92
bb:am :	C;kI(E
bb:am mittwoch	>G>DJc
bb:am samstag	aKFKc2
bb:am {x}	cI/?[I
bb:amount due	V:DIAS
bb:amount on	dGHMM>
bb:amount will	9aMOKa
bb:an der	DIHKCe
bb:an die	_ECHZ@
bb:an end	;IZICM
bb:ancora fino	;J^?UC
bb:and #	8E6M@s
bb:and a	8H5HNk
bb:and come	[GbL@D
bb:and content	EJ7LHm
bb:and ending	@MjNM8
bb:and ends	HMaNKB
bb:and is	p=NJ[)
bb:and it	ZJDI6Y
bb:and let	9OLMgC
bb:and no	hLX?>1
bb:and on	eDQKF;
bb:and pay	dC;J=E
bb:and reopen	DMENDj
bb:and return	@LY?OR
bb:and runs	JMpNK1
bb:and send	3L=Ju/
bb:and should	LJ:K7h
bb:and the	X4aA^9
bb:and then	dKJOMF
bb:and two	9H7JTf
bb:and we'll	S99LaL
bb:and will	);Y>9g
bb:and you	ULPH8O
bb:and ¤	aWTKJ6
bb:annual meet	9JFK&y
bb:annuelle :	=XPH]J
bb:annulée le	DLDEJd
bb:another #	>ITG:a
bb:another year	AK8^C[
bb:ante de	WYMd:.
bb:ante del	^"HSe4
bb:any branch	]J:JY@
bb:any day	RI7I3g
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
bb:are back	BOLOHc
bb:are clos	;M=LGn
bb:are due	YB4J_@
bb:are in	>LKL2j
bb:are on	0LRIaK
bb:are open	>M?KaG
bb:are those	JI@MH^
bb:are to	?L?JU]
bb:are up	PLmMF.
bb:arriv by	TJ@CJU
bb:arriv on	5H<MJs
bb:arrive by	ND)<N_
bb:arrive à	=@cFCF
bb:arrêté au	DJ;GEh
bb:art .	<CSCaH
bb:as a	FHtHX+
bb:as at	9C4KEw
bb:as follow	,fFNKM
bb:as from	;<^JJJ
bb:as of	,>>JH~
bb:as on	AI8NGm
bb:as you	SH[C;J
bb:ask for	MG9DaN
bb:ask us	BOKLaA
bb:asked for	R@3E5^
bb:asked you	:MKNKh
bb:asking for	EMJHBa
bb:at #	VAkCT3
bb:at :	HMHOCc
bb:at any	cE0Ca8
bb:at least	?GWELW
bb:at mine	?MGLf?
bb:at noon	^IXH5D
bb:at our	4KZFQ[
bb:at the	iQE<V8
bb:at your	N>EFI^
bb:attendiamo il	g@IJK9
bb:au plus	S?ETWG
bb:auction on	<MGOCh
bb:auf dem	T:3F:_
bb:auf den	>BgS7?
bb:auf ihr	1C<CIo
bb:aura lieu	BaAIRF
bb:aus :	8CBJLm
bb:aus den	LJ5JJj
bb:ausgeführt am	>FFNKg
bb:australia day	DMEK?i
bb:auszug aus	MK<KJc
bb:autolettura :	=H7JhA
bb:automatically on	Z9O:JQ
bb:autopay schedul	8n@GF6
bb:autumn term	VK_LH@
bb:avant le	W+IV]<
bb:avec le	eHaH9F
bb:avez jusqu'au	^I5Ia,
bb:avis de	C?KLJf
bb:avise ante	=L@Jc>
bb:aviso de	B@7X?_
bb:avviso del	EJEKJf
bb:away from	A@ALHl
bb:away on	R?bIEA
bb:b #	JAZGe2
bb:b .	NHaJ@A
bb:b f	8DDMIj
bb:baby is	7HCM3o
bb:back at	6IcEUA
bb:back by	<D(L^[
bb:back for	OKaJ8H
bb:back from	Me<KT;
bb:back in	[HNGa;
bb:back on	b8QCLB
bb:back the	CL5BfG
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
bb:bank account	7[OLQQ
bb:bank as	;fNON<
bb:bank holiday	]C>LEK
bb:bank on	bY7JB;
bb:bank transfer	GECKAa
bb:bank will	t7;MJ/
bb:bar erhalten	<LLNLf
bb:basta una	C?YZ@B
bb:be able	TL]D9E
bb:be added	DV;ME^
bb:be back	JF+GPe
bb:be bill	nK>NN/
bb:be cancell	;HeIM@
bb:be charg	Ys"FE1
bb:be clear	mLCJC3
bb:be clos	6ECLDh
bb:be collect	-R;J6e
bb:be credit	S=<LCa
bb:be debit	[Y;LG?
bb:be draft	9ZMOOX
bb:be finish	9LDM=e
bb:be given	fNHME;
bb:be grateful	fMKLE9
bb:be hand	:F<EgU
bb:be held	:KHN^K
bb:be here	^LBN=R
bb:be in	S5KO8^
bb:be left	aG5MCX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	:J9B=q
bb:be off	5CTD8f
bb:be on	;19ElJ
bb:be out	6GaHHS
bb:be paid	mE"I?K
bb:be post	DL>NEg
bb:be put	O?aH[@
bb:be ready	@F=NaP
bb:be receiv	dJ;BN?
bb:be releas	AFFOId
bb:be renew	8Aa@AO
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	WMFL>[
bb:be sent	F@AJV[
bb:be settl	fK5H7G
bb:be shut	?L;NJl
bb:be spent	3JkJ8?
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
bb:before i	eLLLI:
bb:before it	8LEa>e
bb:before midnight	?JNKBb
bb:before the	oDBW"B
bb:before we	[D=aM@
bb:before you	rI.I69
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	<EY>3R
bb:began on	@H5JCq
bb:begin :	GJEK=d
bb:begin on	3DIHgD
bb:beginn {x}	HNbNI>
bb:begint op	EA@G1q
bb:begleichen sie	fLLFEB
bb:bei uns	YBaNM/
bb:bei zahlung	iNHFC7
bb:beitrag #	<PGLJc
bb:beitrag für	DCIMJd
bb:beitragsrechnung zur	DKLLHd
bb:bescheid vom	IKGKGa
bb:bestellen sie	<G=;^R
bb:betaal uiterlijk	hLLEA:
bb:betaald op	OB;JJ[
bb:betaalt u	ZWIJ;I
bb:betalen op	hAIIL;
bb:betalen voor	?CHHGe
bb:betalen vóór	XFAD9M
bb:betrag am	<]GLJO
bb:betrag dankend	F@KML]
bb:betrag nicht	eFIADB
bb:betrag von	6gLMNM
bb:betrag wird	0YJMLO
bb:between {x}	;FKJXU
bb:bezahlt am	<IHNNg
bb:bij de	QOZ7[9
bb:bij ons	SLNQ4a
bb:bill :	RW?MFL
bb:bill by	_LDI9I
bb:bill date	?@XGC_
bb:bill for	LNBMKc
bb:bill no	AMMNNd
bb:bill period	0DEHGk
bb:bill to	nK=LH4
bb:birth date	JMGNKa
bb:bis #	1F.?2|
bb:bis :	a/_[#@
bb:bis einschließlich	RIF_N9
bb:bis freitag	]KC_5A
bb:bis längsten	_E@DBN
bb:bis zum	R?JSTL
bb:bis {x}	E@)a5k
bb:bitte bis	Y@OWQ*
bb:bitte zahlen	pMKG=5
bb:bitte überweisen	oLHF=7
bb:bitten um	PIC?a9
bb:bloccato fino	>F7F=p
bb:blood test	GM?Lc>
bb:board meet	IMKN8h
bb:boiler man	<NILZK
bb:bon #	?F8NCp
bb:bond matur	?H_I@G
bb:bonifico entro	OKID?V
bb:book #	FLAO?o
bb:book :	CL<N:l
bb:book before	2L@J5q
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	oI5L66
bb:bought on	EGDOOc
bb:box #	1=a?9U
bb:breakdown cover	9GLLMa
bb:brest le	KKCMFb
bb:bring a	KJBG;d
bb:bring this	GL:JDi
bb:brought forward	AEKKEf
bb:buchen den	aLMNN=
bb:buchen ihn	8dMMNC
bb:buchen wir	XaAFF(
bb:bus pass	CLhMJ9
bb:but only	BMdHV?
bb:by #	H@[]^4
bb:by :	^;GR8Q
bb:by bank	AJDLDd
bb:by card	;=CKIk
bb:by close	^I5GFO
bb:by direct	.aEI;Q
bb:by fri	ZJ@WP=
bb:by itself	4b7KFT
bb:by our	cM>I@F
bb:by paying	rKEF>/
bb:by sat	nNII=5
bb:by the	W8VO=N
bb:by us	7@WD9b
bb:by you	zC4E.1
bb:by your	0DHNFr
bb:by {x}	PC"OAe
bb:c #	TFbD0B
bb:cad account	DHKMNa
bb:caduca :	AGfLG<
bb:caduca el	58fD8G
bb:calendar year	_KCL>G
bb:calendrier des	=HGKDh
bb:call for	cZ]C=8
bb:call on	RA4DTa
bb:call us	JGTUa.
bb:came on	AMHOKb
bb:can ask	;N@G_O
bb:can be	>=Y:<a
bb:can do	1I8ANb
bb:can hold	fH7C5Q
bb:can still	=JWIMO
bb:can you	XLZ;S,
bb:can't be	8HuL:-
bb:cancel by	9G7e[0
bb:cancel your	?HGGK_
bb:cancele ante	FM@_IF
bb:cancell on	9GFBLg
bb:cancellation until	DG;4ZQ
bb:car park	CH@K5m
bb:card #	YF.KJ_
bb:card again	f59KIQ
bb:card and	;KBLaR
bb:card by	X+"U<[
bb:card in	07HHaa
bb:card on	eJ+@EL
bb:card payment	Ga@KHE
bb:card valid	KJkMK7
bb:card you	8DQK]N
bb:cargo a	;W>AHV
bb:cargo en	U^JLK5
bb:carri on	XAE@5Z
bb:carta il	Dg9FHB
bb:carte de	BCdH;U
bb:carte le	9i=GIB
bb:cash or	nIJLG3
bb:cash to	VMDM@O
bb:ce lo	ZALIV<
bb:ce montant	[UF@@F
bb:cease on	@DaLEC
bb:cease to	<IsL>,
bb:cerrada el	KJKNGa
bb:cerrado el	JIDLBb
bb:certificate is	GMaK<I
bb:certificate valid	NOmOM2
bb:cesserà il	@CUF<S
bb:cette somme	^P@?<M
bb:chang on	XIYLE@
bb:change on	?JGM<i
bb:change your	7EaBc/
bb:charg for	<KGLLf
bb:charg from	@AFKMj
bb:charg on	Te9BF5
bb:charg to	Fa2HJM
bb:charg {x}	>FTIJU
bb:charge :	]I7E?S
bb:charge for	_C9IBO
bb:charge of	8::DAq
bb:charge {x}	7@?LKp
bb:charge ¤	KaGGKG
bb:che il	DF=L>j
bb:che la	@A5Jm8
bb:check account	7WHOLY
bb:check by	sL>@8,
bb:check date	5G>N;v
bb:check in	SG2LaA
bb:check on	cF8NGE
bb:check out	-?LKWZ
bb:check up	8I9LPg
bb:check will	9HCE@k
bb:chez vous	:>F=YX
bb:chf #	]4@<@S
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKEd
bb:chèque n	;KOPPg
bb:chèque à	hMHD=?
bb:cierra el	Q8c@7F
bb:cierra por	BF9H;p
bb:clas :	7F2IXU
bb:class begin	MNMNEa
bb:class start	BMFNJe
bb:classe de	AIAONe
bb:clear by	zJ<E5,
bb:clear it	TOCMX=
bb:clear on	:KFNFl
bb:clos :	8E=N:p
bb:clos balance	BDFLLf
bb:clos for	JI,G/v
bb:clos from	?N>MGr
bb:clos on	68rDGA
bb:clos to	XM+K;g
bb:clos {x}	BM/L=x
bb:close of	aEXB7D
bb:close on	:EYXa=
bb:coach leav	=JEK[R
bb:cobro en	9iJMJ9
bb:collect :	==CL6r
bb:collect by	@MDK_K
bb:collect from	B6>LBk
bb:collect it	GBGMaV
bb:collect on	Gl>K9@
bb:collect the	aa?JV9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	LbBMLE
bb:come and	3ISKAg
bb:come back	WINL7Q
bb:come by	aH>=.[
bb:come down	ZK6LER
bb:come in	aG9[5G
bb:come off	Han?65
bb:come on	"7,E]^
bb:come out	VP5J<S
bb:come to	BDbFQE
bb:coming up	i@YK=9
bb:commande du	IFEMGj
bb:commenc on	<HOLDY
bb:commenc {x}	BMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[9I
bb:complete the	VN@H[B
bb:compra :	HJ@OGh
bb:compte :	5eGK@D
bb:compte de	a;@G?L
bb:compte le	YL@BBP
bb:compter du	89GF<u
bb:con #	EY5YHX
bb:con efecto	DC6HGl
bb:con fecha	9D3^7k
bb:con la	J@SR-i
bb:con scadenza	@JRMKY
bb:con tarjeta	W><F@[
bb:con valuta	;RFML]
bb:concepto importe	CJLMLa
bb:concert is	<LIMVS
bb:conclud on	>JmKC7
bb:conclude il	GGiJD7
bb:concluye el	E>fHB=
bb:condition général	IFALCh
bb:confirm that	=MALDf
bb:confirm your	;L<NJd
bb:conseil de	KOLO7i
bb:constaté le	@NKNCf
bb:conto al	JGGLKa
bb:conto entro	5<DB6o
bb:conto il	@oGJD0
bb:contract eindigt	NLlKN4
bb:contract period	NObMN@
bb:contract runs	LNBKJa
bb:contract with	;LQ?IV
bb:contrato se	@Eh:EG
bb:contratto del	;DZJJZ
bb:contratto scade	NMcML@
bb:corso :	BJAM<i
bb:corso dal	KMgMK:
bb:corso finisce	GFfMG9
bb:cosa importo	[cIFG0
bb:could start	?IMOFe
bb:could you	lL=B=?
bb:council on	EL@OLa
bb:coupure d'eau	HMKL<e
bb:coupée le	JJINEc
bb:cour jusqu'au	MMrFH.
bb:courrier du	GGGKKe
bb:court jusqu'au	9Gb<TA
bb:court on	1I6KaV
bb:cover :	@GLIEY
bb:cover ends	BIjLK8
bb:cover from	FIAKIc
bb:cover stop	KNhIL7
bb:cover will	>LTIJR
bb:cover you	BM@IFb
bb:cover {x}	?HELJa
bb:credit card	XH:IIU
bb:credit on	<FBNKk
bb:credit to	YC9K9X
bb:crown court	DN:NaL
bb:cs #	CMHMKc
bb:cuenta ante	O?KJ?a
bb:cuenta de	<qCE?>
bb:cuenta del	l@EKB6
bb:cumple el	KHjGL7
bb:cuota #	hE?KJ<
bb:current account	I=JMKa
bb:current month	AHFMMe
bb:curso :	FHPH?Z
bb:cut off	nG<H?7
bb:d #	:@_HHJ
bb:d .	;KNMIb
bb:d d	<MINLg
bb:d o	EM6LJl
bb:d'effet :	JKANIf
bb:d'ici au	d2MOQ<
bb:d'ici le	[5.aUB
bb:da lei	A88D_W
bb:da pagare	jHJGF;
bb:da versare	SF=EAV
bb:da {x}	@F:F4q
bb:dagteken :	BJDNGi
bb:dal {x}	O=]9UE
bb:dalle ore	CFFFIb
bb:dan moet	<L?Z,Y
bb:dan op	JIaZC;
bb:dan uiterlijk	:L8XZ6
bb:dance school	HKDLGe
bb:dankend erhalten	F@IML^
bb:dann zu	EHMKLa
bb:dans votre	79=]:j
bb:das geld	cV.)TD
bb:das jahr	a<BCII
bb:das nicht	@HS^O=
bb:dat het	aDD=BK
bb:dat kan	S?QVKE
bb:dat op	aA9Z@B
bb:dat uiterlijk	6KAaBQ
bb:data :	X27HSQ
bb:data de	GCFNKg
bb:data di	*O_E=Z
bb:date amount	W5IIHN
bb:date and	JNJOBd
bb:date by	lM<LF6
bb:date d'envoi	HMHNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	W[OIF=
bb:date de	)X[JCa
bb:date des	GGDMHg
bb:date detail	@HIMKg
bb:date du	S[LA;K
bb:date due	^;5DSB
bb:date for	q?SHa"
bb:date gros	8JMNMj
bb:date is	0BLa6Z
bb:date item	?JLMIb
bb:date limite	Y8XVAB
bb:date of	:EUHIb
bb:date on	RDZG=J
bb:date s	7H^JCK
bb:date transaction	?HMMJe
bb:date valeur	BDKLJd
bb:date with	lJDME6
bb:date without	aNGMGB
bb:date {x}	g;ZH@:
bb:dated :	<JCLBo
bb:dated as	KMCMLd
bb:datum :	;Q1I&~
bb:datum bedrag	0?ONNp
bb:datum der	=K>JAm
bb:datum splatnosti	dE@E;@
bb:daté du	>JOOMd
bb:day :	"DM?(o
bb:day before	_a9E9J
bb:day for	a>L>^9
bb:day of	0<Y:/[
bb:day on	/MR^UF
bb:day to	TA0]l"
bb:day with	9JWG6[
bb:days :	e@2L>J
bb:days after	CJBB;f
bb:days ahead	cJELAG
bb:days and	9I^NWH
bb:days before	BaRV:M
bb:days of	AFKG4g
bb:days so	bM9L>O
bb:days that	GKaCQG
bb:dd :	UEDM?a
bb:de #	X7_</T
bb:de :	b<HKKC
bb:de app	DMAa7_
bb:de baja	5Ca^1@
bb:de compra	HJENJe
bb:de compte	HFFLCc
bb:de eerste	TbC@EC
bb:de emisión	>HFLFm
bb:de facturación	BM<G]R
bb:de février	R]OK7C
bb:de garantie	D^gKJ0
bb:de ingreso	aHILMD
bb:de invierno	AN9I<k
bb:de la	P<B>Ch
bb:de laatste	FSdC>B
bb:de location	ELkML7
bb:de nacht	LJGMCf
bb:de nota	I_IM?F
bb:de nous	WISZB7
bb:de pago	UC:DEU
bb:de paiement	eX@CB<
bb:de premie	YX=CBK
bb:de printemp	EHADAk
bb:de que	[F7a8P
bb:de su	;mBS5C
bb:de tu	;_aKB?
bb:de validité	CJfIH>
bb:de vencimiento	P4[J@M
bb:de verser	dGDIH>
bb:de votre	OoFaW"
bb:de week	GJEL<d
bb:de ¤	eEUB5A
bb:deadline :	UA;Lb3
bb:deal on	=K?NLe
bb:dear mr	rAIHA/
bb:debit :	5[IK@S
bb:debit on	XX9H:F
bb:debit order	Kj<LE3
bb:debit your	^^MMN3
bb:decorrenza :	LKANEh
bb:deduct from	XjFNH2
bb:deduction date	pDGLG/
bb:deel #	Ph;I;5
bb:del #	QDI>bD
bb:del periodo	>LcHFC
bb:del {x}	K:eGEF
bb:delinquent after	j=2HE?
bb:delinquent if	hMJLK6
bb:deliver by	@NFLVQ
bb:deliver on	HNIOf<
bb:delivery on	EM@MEc
bb:den betrag	W^EB;C
bb:den eingang	JMMILa
bb:den ferien	?I>K@i
bb:den vertrag	9G<TZa
bb:deposit by	IF?G]M
bb:deposit date	6FENIn
bb:deposit of	]G@L8M
bb:deposit on	5]BOHT
bb:deposit paid	>NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	bAKL?C
bb:depui le	+A2E8~
bb:der am	;HEMJh
bb:der betrag	]Y?ABC
bb:der vertrag	FE^;BN
bb:dernier délai	EK=a?P
bb:dernier jour	LCJV/W
bb:derrama #	ba6LF0
bb:derrama para	bIMJJ>
bb:derzeit bis	MOkIL4
bb:des prochain	B@>MAm
bb:des {x}	CLINGf
bb:description charg	ADLLLg
bb:description charge	DIMONc
bb:desde el	JNJM9_
bb:desde las	LM(MH{
bb:detail amount	BKNNMa
bb:detail out	DIIMJe
bb:di #	?U@75l
bb:di emissione	DB@MGf
bb:di gennaio	8WCJB[
bb:di pagamento	c@FJHC
bb:di scadenza	1biKL1
bb:di sosta	MNKN>d
bb:di via	JGWL?Y
bb:di ¤	MD>K;f
bb:die #	SaZ@=@
bb:die erste	MZ:H8[
bb:die karte	DJcH>E
bb:die miete	]HSG@D
bb:die neue	>[@H=a
bb:die nächste	:V]LX?
bb:die rechnung	dIFGD?
bb:die zeit	FLdLK?
bb:die übrigen	GLFKaB
bb:dies on	TChI99
bb:direct debit	"c4@J^
bb:dis le	;LUe7:
bb:disappear on	:?]J]>
bb:disdetta del	MMZ9IX
bb:disdetta entro	ELAe?C
bb:disregard the	@NKOJb
bb:divieto di	MNKN>d
bb:do it	:K9R_P
bb:do not	6K:dIY
bb:do so	bK[IT)
bb:dob :	<I;L@q
bb:dob {x}	ILJNMa
bb:doc no	?MJNNd
bb:documento di	HGEMBc
bb:doen we	4YEFZI
bb:doit nous	YH9Z@K
bb:done by	BM5EaS
bb:done on	2EfJ=F
bb:door by	]L<K:R
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGEGW=
bb:down on	3D[KGa
bb:draft on	:[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drop in	PLGL/l
bb:drop it	bI5EU=
bb:drop off	Q>bA8K
bb:dt .	a>8J<O
bb:du #	O:5I_L
bb:du lundi	FIAH>k
bb:du {x}	DC]G9V
bb:due :	T=e:a&
bb:due after	fI=MMF
bb:due amount	qAMML2
bb:due around	=J:L7k
bb:due back	9C8Ik<
bb:due before	GIaG,P
bb:due by	LVaCCM
bb:due date	m:7FI@
bb:due dt	a>CH8F
bb:due for	?7b>@N
bb:due in	:99ELk
bb:due on	a3%GSV
bb:due to	";XCAs
bb:due {x}	179HZm
bb:due ¤	hLMON:
bb:dura hasta	AMa@<M
bb:durata :	GKTG=R
bb:dès le	:>VD<^
bb:débit crédit	GELLIb
bb:débité le	>eHMK?
bb:début de	GV9M@c
bb:délivrée le	IGCMFa
bb:déposé le	=]?G]A
bb:dépôt :	E<=LGm
bb:día :	1<O=YO
bb:día de	_9V@0M
bb:día para	WH@eJ1
bb:dû le	U6GL>T
bb:e #	jC>G/I
bb:e .	V]XHB9
bb:e f	MIWL@O
bb:e il	IF=MAf
bb:e la	>79IXb
bb:e mail	8CSRUX
bb:e termijn	S@HMKQ
bb:e termina	JNbLHC
bb:e va	OLAId<
bb:each month	4g=JIR
bb:each on	c7MOMB
bb:each payable	bLOOO=
bb:each to	aJFK>N
bb:early bird	=KBMCk
bb:early on	@LBNMc
bb:ee ee	BKFI>c
bb:een envelopje	aLAI:O
bb:een jaar	BWNXZ3
bb:effect from	7AaDFO
bb:effect on	9LaLEO
bb:effective :	CM<NFm
bb:effective date	]H'HHR
bb:effective {x}	KKrLL/
bb:einde van	BHn>I6
bb:eindigt op	T=aC@F
bb:eine monat	cJFKLA
bb:einer frist	@Jl5H:
bb:eingang ihrer	ILLIJb
bb:einlösbar bis	8B_=QG
bb:einzahlung bis	dMMLJ=
bb:el #	i<@KE@
bb:el ascensor	aGIIHB
bb:el banco	>h@IE>
bb:el contrato	8Cb;7J
bb:el día	PSYW6C
bb:el importe	SaHC=K
bb:el mart	TE7BQZ
bb:el pasado	AB=MIi
bb:el primer	?a=GEQ
bb:el próximo	AcWVM2
bb:el recibo	H]AE:N
bb:el seguro	7ESJGa
bb:el taller	PJAI;_
bb:el viern	aF7]V/
bb:el {x}	NZI7aD
bb:elle sera	IbELIA
bb:email of	HNCNMb
bb:emessa il	GFHMFc
bb:emesso il	@CCKAe
bb:emisión :	@G;LDq
bb:empieza el	AD>I^N
bb:en #	.DK>Rm
bb:en congé	DM3><k
bb:en cour	ECj=:B
bb:en cuenta	P[;G^<
bb:en curso	FHcHDB
bb:en dat	8ARDFa
bb:en de	MDAF>c
bb:en dos	aYBI5F
bb:en eindigt	MKmMK2
bb:en el	P;GOYM
bb:en is	JIFNBb
bb:en la	OQ"]e>
bb:en ligne	X@=Da@
bb:en met	QE_VH?
bb:en op	>AZJZD
bb:en recepción	EC5Xc=
bb:en service	MNDMEc
bb:en su	VJ<ANV
bb:en troi	J7KLLa
bb:en tu	We:E=7
bb:en vigor	5AVE2^
bb:en vigueur	?HRJ@_
bb:encaissé le	8HLONj
bb:end :	4K@FJe
bb:end date	:FfCF?
bb:end of	h=]V;0
bb:end {x}	?M=JMe
bb:ende :	;F.J<s
bb:ended on	:F/FBs
bb:endet am	0;U_7H
bb:endet mit	BCZF]-
bb:ends :	A<WC=N
bb:ends at	>MaK@I
bb:ends on	'BhQ1F
bb:entgelt für	FIEHJe
bb:entitl to	8K7LGn
bb:entre el	Y8:L<^
bb:entre le	979FW]
bb:entro :	@IeLM2
bb:entro il	]&;TaB
bb:entro {x}	ZV*UFP
bb:envelope by	eLIKN8
bb:er ist	VD?F?^
bb:er op	eA>A<G
bb:erlischt am	:Ala<,
bb:erstmal am	DhBLL9
bb:es am	QC;H7i
bb:es el	_DFP_9
bb:escrito hasta	IK<RUQ
bb:est en	=JDE;i
bb:est fermé	KNCNIb
bb:est garanti	GIAL?e
bb:est valable	DMwJA*
bb:est à	b>I?d2
bb:estará en	><8KBr
bb:estimat delivery	AFCKAd
bb:estratto conto	FDDKIg
bb:et le	VaLEV>
bb:eur fällig	_:FOJM
bb:euro è	d>CLEF
bb:exam :	GMENaA
bb:exigible le	oO;F?2
bb:exp .	>@IFD^
bb:expect it	BLEH=c
bb:expect the	OLCH?Y
bb:expect to	-H7E1x
bb:expir :	UBaD<?
bb:expir at	:NdNNE
bb:expir on	,AcF>M
bb:expiration :	;CpK@1
bb:expiration date	6AMFCY
bb:expiration le	LKaNJ@
bb:expire le	;=]E-L
bb:expire on	2DBJeP
bb:expiry :	@HOHCW
bb:expiry date	-@kEAB
bb:expiry of	FKpMM0
bb:f #	OB@LDX
bb:f .	KG_JZ=
bb:factura #	1?GLGs
bb:factura del	=GCEaG
bb:facturación :	EN?NLe
bb:facture #	6EHLIr
bb:facture du	D?KMJm
bb:facture n	BFGOMi
bb:factuur #	K?BKIc
bb:factuur van	Y9EIHQ
bb:faire parvenir	jFKC@;
bb:fait le	@GZK<R
bb:fait à	DA1G3t
bb:fall due	k@HC3=
bb:fall on	_?+F=K
bb:fase #	DKANEk
bb:fattura #	>@FLHv
bb:fattura del	<DaKDN
bb:fattura n	IHKONd
bb:fecha :	%Q7E5y
bb:fecha concepto	EEMLLd
bb:fecha de	@KR;OY
bb:fecha del	EM@HCk
bb:fecha límite	_=TZ@<
bb:fecha tope	g74W5A
bb:fee for	?MCMGe
bb:fee letter	AMNONa
bb:fee of	DCIMIa
bb:fee period	>IELMf
bb:fees are	aKCMIG
bb:fees for	cKALLA
bb:fell due	?F<K@g
bb:ferme du	MNAOMb
bb:fermé du	KL:MJj
bb:fermé le	JKDKEe
bb:fermée le	GIHMDc
bb:fibre #	CJPMIa
bb:file :	=AIMLa
bb:fill in	BNHLe=
bb:fin de	M:t::2
bb:fin le	I@Q4<W
bb:final balance	X^GNJ3
bb:final bill	4KKLHl
bb:final date	uGANF-
bb:final day	HFVI:R
bb:final instalment	MC@MK^
bb:finaliza el	CHlGH5
bb:fine if	nMHLF5
bb:fine of	hJCL@>
bb:finisce il	@8iE<>
bb:finish by	5G'G2z
bb:finish on	?=uB>7
bb:finit le	FDlAA5
bb:fino a	QFN[0M
bb:fino al	P5SRLL
bb:first aid	:DZK;Q
bb:first day	E>&FJm
bb:first half	O<LMDW
bb:first instalment	TaNMN7
bb:first lesson	=<=FlB
bb:first of	gM@LGD
bb:first on	Ja7J?N
bb:first one	f[@M><
bb:first payment	R*?JC[
bb:first quarter	T=HLLQ
bb:first time	NZ=KIO
bb:fissata per	@BFDdI
bb:fixed for	AL2MaX
bb:fixed rate	9DeMKF
bb:fixed until	?LTKFS
bb:flat #	OHQK;W
bb:flat on	5K?LhC
bb:flight from	KNGOLa
bb:fois .	O8LMMX
bb:fois le	?gUJB:
bb:follow by	8G?I9k
bb:for #	?6WYHX
bb:for :	+@THgI
bb:for a	5aKPXP
bb:for all	<^[Ka5
bb:for another	;LZI9S
bb:for anyone	?NEM>f
bb:for by	CNCK<d
bb:for free	=FhLW3
bb:for good	bELJBA
bb:for it	dY&>%M
bb:for jury	MOFOaB
bb:for new	?B4MGn
bb:for one	<KOMHW
bb:for our	:L^L>W
bb:for payment	b=@J?D
bb:for renewal	>?a>CO
bb:for service	6LiM<<
bb:for the	^L6CE[
bb:for three	EObLHB
bb:for twelve	IJELJa
bb:for two	8ETYCO
bb:for which	]LZ]H4
bb:for you	M=]Gn/
bb:for your	b6UEDE
bb:for {x}	WC.JQU
bb:for ¤	N>8Q7_
bb:force since	LN?OMb
bb:force until	FKPI@W
bb:form #	UK@I4U
bb:form back	CNKZa1
bb:form by	XF<SKM
bb:form of	CGFNDh
bb:form to	?NKGRU
bb:forward to	QMFIaB
bb:fr #	FIJNIb
bb:fr .	X_8K8A
bb:frai de	7JLNHk
bb:free cancellation	CG:3YV
bb:free entry	7ERJ>Z
bb:free for	EK5N5s
bb:free of	FI^FX@
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ8A@a
bb:frist von	@Jl5H:
bb:from #	(@7HaZ
bb:from :	FM:NJl
bb:from monday	=JAKIg
bb:from sunday	>JLLHh
bb:from the	>NKAjE
bb:from us	NGM90_
bb:from you	s2MZT"
bb:from your	hb@@41
bb:from {x}	CDoE@?
bb:from ¤	DKMOMc
bb:full amount	oLFKH2
bb:full by	aJ>IAL
bb:fund by	UMAE8Y
bb:further to	<D;KGn
bb:fv #	;FaKFJ
bb:fällig :	SCaHV+
bb:fällig am	p5QCN3
bb:fällig betrag	%zMNN7
bb:fällig gewesen	7<@MGl
bb:fällig werden	Q]6F73
bb:fällig zum	I<CKI^
bb:fälligkeit :	cLZIC/
bb:fälligkeit betrag	x"JKJ7
bb:fälligkeit grundsteuer	f=KJJ<
bb:fälligkeit {x}	eGKOM<
bb:fälligkeiten :	iFJMI:
bb:fälligkeitstag :	R>?HAV
bb:février :	R^6L7K
bb:für #	Z=S]Y8
bb:für das	RJOa;A
bb:für den	%WNGQ_
bb:für die	5?RH1l
bb:für ihre	^M]HF>
bb:für januar	DaGMNE
bb:g #	;E]KIN
bb:gaat in	G:5EEo
bb:gaat op	;e4GCP
bb:galette des	HIMN5l
bb:gas used	KO<ONf
bb:gate on	BLANEg
bb:gave on	INEKDh
bb:geb .	BDDJCp
bb:geben sie	:JUaL;
bb:geboren am	KMIMJa
bb:geht am	<=dEJM
bb:geht bis	HHXa0A
bb:gekauft am	AF=L@i
bb:geld bis	HLIEaK
bb:geld ist	7GFJFj
bb:geld nicht	WG:@Fa
bb:geldig t	DKJ>=Z
bb:geldig tot	@FYD=Q
bb:geldt tot	7HKAXR
bb:geliefert am	CIGNMd
bb:general meet	?LENRX
bb:gesendet :	GG?G=j
bb:gesloten op	FH@K;n
bb:get it	PK6?XU
bb:get the	aJ^L8@
bb:get your	FJ9CfE
bb:get ¤	iNNME8
bb:gibt es	7G8DMf
bb:gift card	3@;JBq
bb:gift of	@ZSONJ
bb:gilt bis	:Ja65T
bb:gilt noch	JNkKH5
bb:give you	hJMA7F
bb:go back	0J;M<v
bb:go on	O^JE7L
bb:go out	FWPL>U
bb:go to	N=4@Kd
bb:go up	663H;z
bb:goes back	8C?KDk
bb:goes off	3i6GEK
bb:goes on	3DLJ=b
bb:goes out	Vc&JAA
bb:goes up	4A=LCp
bb:going to	V<NJBV
bb:good after	8Laa<J
bb:good for	9LgLBE
bb:good on	aDMI>C
bb:good through	,?^F?N
bb:good till	?MBMGd
bb:good to	9GOK>[
bb:good until	)FTERP
bb:got it	[M=E=T
bb:got your	1GGNHp
bb:graag uiterlijk	dMIGAB
bb:graag voor	iJJL5A
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	cOKMF<
bb:ground rent	cHENH@
bb:guarantee on	DKkMK7
bb:gültig ab	KI2KHp
bb:gültig bis	AIb?7H
bb:h #	XHWJ5M
bb:haben bis	[L=>=Z
bb:haben sie	9E?J@l
bb:haben wir	Z<V<QL
bb:haben zu	aJMMJ@
bb:had your	aI<IAP
bb:half on	aaFNF=
bb:half price	6K<K<k
bb:half term	SJ4F3c
bb:half year	]DPG?G
bb:half yearly	9AILGo
bb:half ¤	YYJLF>
bb:hall on	7LENWX
bb:halten wir	@FF?TX
bb:hand by	LKXaS4
bb:hand in	DK[Aj2
bb:hand it	AJ=I9m
bb:hand on	^MAL>L
bb:hand out	RG6DDa
bb:hand over	TG<J?a
bb:hanno tempo	3L:G:m
bb:has been	[F=TSL
bb:has not	PLBD5Z
bb:has to	^BQR?H
bb:has until	*L,>]]
bb:hasta :	VH]5-J
bb:hasta el	P,IXZG
bb:hasta las	AKqIC2
bb:hat am	BI?LDh
bb:have a	@M=Y[J
bb:have been	>JUB?a
bb:have it	LG4SJ^
bb:have not	CK[F<a
bb:have paid	?MCMLf
bb:have the	JBK/Ca
bb:have this	pMKJ5:
bb:have to	VCS3c8
bb:have until	nE2aM5
bb:have written	GNJMLb
bb:have your	[BR[J=
bb:he has	;NIN?i
bb:health form	DMIIf6
bb:hear on	LLCM@_
bb:hebben uw	HDBFBg
bb:hebben wij	MEGILa
bb:held on	9LGN6u
bb:held until	f?*F5K
bb:here by	vK9D07
bb:here on	EK=NbI
bb:het bedrag	aN;><K
bb:het eerst	:dCFBK
bb:het nieuwe	=e@]<;
bb:het ons	@IaSE8
bb:het uiterlijk	B@@_Z9
bb:hij is	BJFH>g
bb:him by	;HECTb
bb:history :	@I>M_J
bb:hogar #	=IBMNj
bb:hold for	8KhJ>E
bb:hold it	]F8ILS
bb:hold on	@JWG?Y
bb:hold the	fNJOM<
bb:hold until	7I_E5N
bb:holiday :	HKaLGK
bb:home on	aI4KYC
bb:hope to	XKAI9T
bb:hp #	JK=LMc
bb:hygienist visit	BJCMj5
bb:höhe von	a?DNJE
bb:i #	H<hE<;
bb:i e	W^[IC2
bb:i have	kLII<C
bb:i lavori	CKBGId
bb:i will	[F6LFO
bb:i'm away	CMBLFd
bb:if it	OJBQ9a
bb:if it's	eLHSF;
bb:if not	?GX6^L
bb:if paid	^E<GBJ
bb:if this	]IR>IG
bb:if we	bDZ,];
bb:if you	1?=HBw
bb:if you'd	aJAJd0
bb:if your	6MC[B^
bb:if ¤	W@:A=X
bb:ignore the	7KEKCk
bb:ihn bis	aKCCW:
bb:ihnen bis	TH??1]
bb:ihnen das	=K>QaL
bb:ihnen wird	MNGN?e
bb:ihr abo	KMo:H7
bb:ihr konto	8EELLg
bb:ihr schutz	CGgJI9
bb:ihr vertrag	=H8>En
bb:ihre kündigung	@J8b;[
bb:ihre letzte	:GFJ@j
bb:ihrem konto	S[FIH@
bb:il bonifico	LI==<a
bb:il contratto	>]^8@D
bb:il corso	CHFF;f
bb:il est	KIRE<X
bb:il giorno	UYAI.e
bb:il pagamento	cBEB>E
bb:il primo	FGaI@L
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l67
bb:il saldo	iA9DC;
bb:il se	FaaHG4
bb:il suo	O:d<R?
bb:il tecnico	FDAJcA
bb:il tuo	CGeMCA
bb:il vous	?BBZ<_
bb:il {x}	_:M@@P
bb:im vorau	SFBG@S
bb:immer zum	e?=JID
bb:importe ante	XLHD=N
bb:in #	daG>R=
bb:in :	CKIN9h
bb:in a	dKBI3U
bb:in advance	_E@KFI
bb:in and	VNDLZ@
bb:in any	CK:FGe
bb:in at	XH=H^@
bb:in balance	AIIMKh
bb:in before	aMJLZ;
bb:in by	lC#OW4
bb:in conto	;WIKAQ
bb:in corso	T:r<9.
bb:in data	7Z=J?W
bb:in de	.I)JY^
bb:in der	.BaLKY
bb:in dienst	HJFNDf
bb:in een	aLAI:O
bb:in effect	GNHK?]
bb:in for	YH9K?[
bb:in force	3BbA2N
bb:in full	U?5F=_
bb:in my	VMZ[N3
bb:in on	X;1G*a
bb:in one	lF?LC6
bb:in our	_F;]-J
bb:in segreteria	[MHBa<
bb:in studio	@>JSa=
bb:in the	S?1CiI
bb:in three	98BKJp
bb:in twee	aMNOM?
bb:in vigore	DJAH=e
bb:in writ	9K3]i'
bb:in your	"?RNUj
bb:incasso van	C3KNNn
bb:includ in	H9=MKa
bb:inicia el	B=[JBO
bb:inicio :	IIFL8l
bb:inspection :	LNCOIc
bb:inspection due	;BjCB0
bb:installment due	5ENNIl
bb:installment of	eHEOOA
bb:installment ¤	jKKOM8
bb:instalment :	n7MNN8
bb:instalment are	kGJNE:
bb:instalment of	Z;DJKO
bb:instalment will	2aCLHW
bb:instead of	JE5I=l
bb:insurance is	?JWK[F
bb:insurance you	IMfON<
bb:interest paid	=NBOMj
bb:interest rate	3DNNMc
bb:into a	aFPHI?
bb:into the	ZG8IDR
bb:into your	(7@JD~
bb:inv #	;JJNLi
bb:invitiamo a	dNIJK=
bb:invoice #	8FIKEr
bb:invoice date	IHAJJc
bb:invoice of	AMNNNa
bb:is asked	uKCKG*
bb:is being	3IEG?e
bb:is book	(DAJW^
bb:is by	TJ3Cc?
bb:is charg	5h;MEA
bb:is clos	,J'J4~
bb:is coming	@HXMSU
bb:is dated	8J]IGQ
bb:is due	aLNCR@
bb:is effective	<KCOHh
bb:is er	CJCI@b
bb:is fixed	GN=NaI
bb:is free	>H;L8n
bb:is gesloten	KL>MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K9L
bb:is in	9BOU5a
bb:is left	aZUMG1
bb:is made	VK8LHa
bb:is need	VH.HYZ
bb:is no	7KKIB^
bb:is not	=EWB@Z
bb:is now	_I@JXG
bb:is on	"O+?kV
bb:is only	<KaG7K
bb:is op	5%8;jZ
bb:is open	NJ3J[W
bb:is over	"[eF8I
bb:is paid	mIWIF4
bb:is payable	e>:LDE
bb:is plann	W@CL@W
bb:is receiv	JJ=HI]
bb:is register	LOjMG9
bb:is requir	9JTJB^
bb:is shut	;N3M@q
bb:is still	MM=NK[
bb:is taken	_W@NE<
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNPa95
bb:is up	">oC1D
bb:is valid	5ITH@U
bb:is van	DNWM@V
bb:is want	cLINJ?
bb:is your	GCqF2?
bb:is ¤	KS=LFX
bb:issu :	FLBMIg
bb:issu by	@J[H;P
bb:issu on	JL2NKr
bb:issu {x}	ELDKHa
bb:issue :	8KJMIl
bb:issue date	)DGKCw
bb:issue of	?GPJIU
bb:ist ab	GH;L5p
bb:ist am	[6"8aS
bb:ist bis	=GO8l;
bb:ist der	U?:[DW
bb:ist die	dH?M@B
bb:ist fällig	[=]M<8
bb:ist mit	ICaA=H
bb:ist vom	LOBN>k
bb:it :	WMbLF1
bb:it again	6_ANOR
bb:it arriv	dMFIK6
bb:it at	aJ]K8=
bb:it back	EHa<NN
bb:it before	RAL6DZ
bb:it by	T><HVS
bb:it can	7NkH8@
bb:it come	AJeMJ@
bb:it ends	>Hw9B+
bb:it from	Y65D9a
bb:it has	NKaD/M
bb:it in	b@LYAA
bb:it is	Z>d^F/
bb:it must	DL6CeO
bb:it no	aL:8a8
bb:it off	eBZCU-
bb:it open	>NVNFW
bb:it out	UB.BMY
bb:it reach	oNHE:8
bb:it runs	?JnFJ3
bb:it should	NLDK9_
bb:it stop	8MaCLI
bb:it to	a=L9LI
bb:it until	OC@AiA
bb:it up	lIGR?9
bb:it was	7]FL?]
bb:it will	*=NF5d
bb:it'll be	%X8HT[
bb:item amount	@MNNMb
bb:its door	;J<K>p
bb:its end	EMlLL7
bb:jaar en	KKmKH3
bb:jaar tot	JM]G>K
bb:je #	]RLON@
bb:je dat	]K>G=[
bb:je op	BAEKDg
bb:jour pour	MJ;_T<
bb:junta del	8EAIP^
bb:junta extraordinaria	CKGNKa
bb:junta ordinaria	IGGKn1
bb:jury service	?KaMa>
bb:jusqu'au :	AHa_<.
bb:jusqu'au {x}	IM5W_K
bb:just after	MS?IJR
bb:k #	]CIJ?M
bb:kan t	>G:cNJ
bb:kan tot	VD"aa<
bb:kan weer	MLBX@a
bb:keep it	G@ZHa4
bb:keep the	^ISJ;M
bb:keep your	sG6K9/
bb:keer ¤	aZGJK7
bb:keys on	?IeL8E
bb:kindly pay	cNNOL?
bb:klasse #	;H<L_Q
bb:km h	HMFOId
bb:know by	.GRT^1
bb:kommt am	4K4AXU
bb:komt op	]@:Ja<
bb:konto ab	>bNNOC
bb:kr by	fMDLE;
bb:ksh #	hA<K8A
bb:kun je	LG<Fi3
bb:kundennummer #	AIGMIi
bb:kunt u	9L,6aa
bb:können sie	XJWLP(
bb:kündbar bis	:C)u:3
bb:kündigen sie	9M5o8=
bb:kündigung bis	JNCaDA
bb:kündigung muss	CN9j:=
bb:kündigung vom	NNE>Jh
bb:kündigungstermin :	DJ;eA@
bb:l #	FG:MKn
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
bb:la facture	@GELKh
bb:la garanzia	@AUGBX
bb:la junta	1>5G_V
bb:la ley	FF8D?o
bb:la loi	JLHNLa
bb:la mairie	]JHH9]
bb:la mitad	]^CI@7
bb:la piscina	GJEKBc
bb:la polizza	K>LF:]
bb:la preghiamo	hJHE=;
bb:la primera	cU?KA:
bb:la prossima	8]AGYK
bb:la próxima	9]?GOL
bb:la période	EJcJHC
bb:la renovación	6=Tc6<
bb:la scala	@EBLVU
bb:la semana	GH@K@g
bb:la solicitud	@KWE9W
bb:la somma	ZCB@4Y
bb:la sua	1F[<LV
bb:la última	>HY@[C
bb:laat het	AJYWJ:
bb:laatste dag	3DdX2@
bb:laatste op	E:M]ZB
bb:lady day	SL;KFX
bb:lang op	=HECLa
bb:laps on	1CKEAa
bb:lapse on	5HNIFZ
bb:las #	;IjH=>
bb:las clas	CF8HXT
bb:las obra	FG@J:i
bb:last date	lADFi"
bb:last day	G;VM[F
bb:last done	FK=KAe
bb:last instalment	4AFKIl
bb:last on	^N?NFE
bb:last one	L:aGBP
bb:last payment	?@DKFf
bb:last service	@NBJEc
bb:last until	4HmF:A
bb:late fee	:GJNKi
bb:later than	]BIQX=
bb:latest by	ZLT=U.
bb:laufzeit bis	FJg5<E
bb:le #	S]T[N8
bb:le :	N>]R3L
bb:le avant	UL9[R7
bb:le bail	GJcHFA
bb:le contrat	AJj=B@
bb:le informamo	KL;LFh
bb:le mardi	?E=HgD
bb:le montant	aWHCH=
bb:le premier	:IEFEd
bb:le prochain	@cFMHG
bb:le vendredi	RC1GVZ
bb:le verrà	:[DG@X
bb:le virement	>@HIHh
bb:le {x}	^JJQj-
bb:lease expir	OOjON6
bb:lease is	2aKLGM
bb:lease on	;LFG^U
bb:lease term	@KQJLU
bb:leav the	(TX:<_
bb:leav us	8F?FDl
bb:leav your	tU4CF(
bb:leave begin	IJELFd
bb:leave it	pC=C33
bb:leave your	Gc<AHD
bb:left #	CMhNI8
bb:left the	9JhC5I
bb:left us	JNGNIa
bb:lesson on	aLDKBG
bb:let me	DM:Fk6
bb:let the	NJZ:b:
bb:let us	bIQVJ+
bb:let you	5JaA0Z
bb:letter of	;HCJDn
bb:letzte frist	sB>DU&
bb:letzter tag	3CB_5[
bb:ley #	CD5CAq
bb:licence is	KOfNM;
bb:licence was	MM@NN_
bb:lieu le	>b9FXE
bb:lift out	IK:NHj
bb:like to	cI=WY9
bb:limite de	[?I^GA
bb:line rental	>DLLI_
bb:list for	:K;EMa
bb:livré le	IJDMDe
bb:llega hasta	LMdIH=
bb:lo dica	5FLYQC
bb:lock in	:I_N@R
bb:lodg by	GJBKg4
bb:lodg with	ED=JOb
bb:loi du	HGCLEe
bb:longer be	@LVMIO
bb:look after	aL_LB=
bb:look again	?LKL[R
bb:look at	*H8EYn
bb:look for	MFCK9a
bb:look forward	QMFIbA
bb:look out	HE:I5f
bb:loonstrook periode	JOGMMa
bb:loopt af	F0gGCE
bb:loopt t	;GU99T
bb:loopt tot	TG[=:K
bb:los #	_:];:N
bb:los días	]F:HIT
bb:lot #	4I?MIq
bb:lyon le	GJDMGf
bb:läuft am	D:^ABK
bb:läuft bis	BGC;Ag
bb:läuft noch	JN@LMc
bb:m .	K6X?5X
bb:maak het	nECF=4
bb:made by	EJJNcG
bb:made on	NEPL@V
bb:mail by	8J;=Cj
bb:mail date	GJ;HGh
bb:mail it	aMCAKH
bb:mail to	IOAMEf
bb:mail you	6KFLCm
bb:make payment	eLLOM=
bb:make your	6J:EfX
bb:matur on	5DfG=B
bb:maturity date	/BkE?<
bb:may use	JOaM@I
bb:me before	[NB^<A
bb:me by	kJ8HHA
bb:me have	JNIJb9
bb:me know	<N<HdG
bb:me la	YH_G@5
bb:me li	bJDEZ4
bb:me lo	mCSR6/
bb:meet :	:IDIIa
bb:meet is	<KILbD
bb:meet on	VF<JVM
bb:melden sie	=LE:m5
bb:member #	DG<LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@LJ
bb:membership year	GMlIK4
bb:mensualité :	aYCKI4
bb:merci de	aH2S[*
bb:mese y	GDfHH>
bb:mesi prima	AJYY89
bb:met de	9A8G^X
bb:meter read	9B?HLe
bb:mi #	RLGL9]
bb:mid term	IO8NHl
bb:midnight on	MF_F>F
bb:minimum term	2GhHG?
bb:minut of	DJHMAd
bb:mir bis	gJ8O4B
bb:mise en	<HAJBm
bb:mit #	S]?JBN
bb:mit ablauf	?JCICc
bb:mit dem	(lOI:B
bb:mit der	gNJEh-
bb:mit einer	@Jl5H:
bb:mo {x}	BKDK@d
bb:moet uiterlijk	YLJ:_9
bb:moet uw	@NET/[
bb:mois avant	FHk5G<
bb:monate bis	HKV@FP
bb:money by	dJ6:3O
bb:money in	nMIJ=0
bb:money is	aJBM?I
bb:money on	eD>M<C
bb:month :	2FDHHk
bb:month and	GLkLL4
bb:month before	PLRX?=
bb:month commenc	9FRJJW
bb:month ending	>EWIGN
bb:month of	?KWGHU
bb:month start	^]EMI:
bb:month to	=JPJJW
bb:month until	;>KKAe
bb:mot due	<GmH49
bb:mot runs	KMfNK9
bb:motor insurance	KJ:DDg
bb:move in	ZG@M>S
bb:move to	SK8I-h
bb:moved out	CMSG?X
bb:moved to	>A:FaW
bb:muss bis	WI9Va-
bb:muss uns	FNBW:a
bb:must be	[CXB_0
bb:must end	>L8FIi
bb:must have	IFf^@.
bb:must reach	DF*[RX
bb:must receive	eNJRI9
bb:must tell	AM9RSW
bb:muy tarde	N;R[9I
bb:más tardar	a;6ZM?
bb:más tarde	[HDKa?
bb:möglich bis	8E5][R
bb:müssen sie	THdB<:
bb:n #	Ka>A7R
bb:n .	7WTLIT
bb:n a	dE;JFB
bb:n º	@B@KIh
bb:n'est pas	jBDID7
bb:nach dem	Y;NICN
bb:nach den	?I>K@i
bb:nacht van	LJGMCf
bb:name :	@K?N?m
bb:namur le	IJANId
bb:nata il	GGBIBg
bb:nato il	GHFLBf
bb:nd half	aXKNG4
bb:nd payment	IaOOO9
bb:need before	@JSC:a
bb:need by	M=[0a'
bb:need it	eK:W/L
bb:need not	-M=MGt
bb:need the	dJZc.-
bb:need your	IF:Jn4
bb:net #	aCAICD
bb:new amount	>:KNNi
bb:new one	[C6HUS
bb:new plan	<jDML5
bb:new price	SbaL;.
bb:new rate	3Q8NLj
bb:new tariff	IF>NKa
bb:new year	GH0K]P
bb:next bill	O-^H>K
bb:next check	*>nE#W
bb:next inspection	49b>KF
bb:next instalment	_Z@LE8
bb:next meet	3FDIDe
bb:next meter	DGJN:h
bb:next on	aYDNC:
bb:next payment	BF:EBg
bb:next read	JI=NZO
bb:next schedul	<>FL=n
bb:next service	79VGWH
bb:next statement	>9GM>l
bb:nicht bis	lA.V?9
bb:nicht kündigen	BJfE?=
bb:nicht tun	>aU=BS
bb:niet betaald	fIZCF7
bb:niet dan	;AJH@f
bb:niet op	DI@G?g
bb:niet vóór	]I6[L?
bb:night of	=M;K:l
bb:no .	5BI?Zc
bb:no :	CMF^:U
bb:no desea	EN?W?U
bb:no good	:MQWTM
bb:no later	[BGTV?
bb:no lesson	8MFKBj
bb:no lo	MJT_>A
bb:no longer	:IeIEE
bb:no más	[HDKa?
bb:no school	BM?G5n
bb:no se	I>>?cS
bb:noch bis	'Ec2?W
bb:nog tot	NFSO;Y
bb:non oltre	cGHSAB
bb:noon on	_DZTT1
bb:nos bureaux	HKDJDd
bb:not after	hKEHL2
bb:not be	2EaB3[
bb:not later	QFQ8TM
bb:not paid	uM5HF1
bb:not reach	XMED7O
bb:not want	IOLc@G
bb:nota #	N=MNNW
bb:nota van	NMLNHa
bb:noth is	CE5L?k
bb:noth to	5IHMJm
bb:notice :	>DY<c?
bb:notice by	DNEf<@
bb:notice date	DKDCHj
bb:notice issu	ELJDGe
bb:notice of	EJACKi
bb:notice to	9KRf:H
bb:notificato il	GGEIDf
bb:notre technicien	DL?LUV
bb:nous au	7M5iJ:
bb:nous avant	6L8[V<
bb:nous faire	bHLGGC
bb:nous le	BHaYM6
bb:nous ne	_K=P@E
bb:nous parvenir	OH9ZSF
bb:nous vous	O[8=2_
bb:now due	bIHNED
bb:nr .	:@dJAL
bb:number #	aKOL9J
bb:number :	.J8M?w
bb:number by	TJ=Da@
bb:number on	KI?LSY
bb:numero del	DGTH?X
bb:nur bis	8GF8R^
bb:nur noch	:Lc?;N
bb:nur vom	KOBNLc
bb:ny #	fBNOL;
bb:nächste abbuchung	AaSHH8
bb:né le	IIEJGd
bb:née le	IHFLGf
bb:o b	FM6LJl
bb:o por	KGSYW,
bb:of #	SVBC?S
bb:of account	DHCIJg
bb:of assessment	HMGMLa
bb:of birth	KMINMc
bb:of busines	VEQE?N
bb:of charge	<BWEWL
bb:of chf	bLOOO=
bb:of contract	KMaHNC
bb:of cover	<GTIHS
bb:of each	:d=LIP
bb:of expiry	;GeJI@
bb:of grace	kIACH3
bb:of hire	DLaNFE
bb:of inspection	MOEOMa
bb:of issue	_G9IFO
bb:of it	PKVI];
bb:of its	GOeOP<
bb:of op	_CYH6D
bb:of our	6L9IeO
bb:of payment	Z8HKHK
bb:of r	M[@LFO
bb:of registration	AM:NMm
bb:of rs	O]?LBM
bb:of service	>JPKFY
bb:of term	[JbIM9
bb:of the	8<_NZO
bb:of these	O9cMK;
bb:of this	F=RE<a
bb:of which	EHlNJ3
bb:of work	HM6OJl
bb:of your	[YHHY8
bb:of {x}	YFAJ;Z
bb:off for	aJ<LEO
bb:off from	CL8LGl
bb:off if	@JGKCd
bb:off on	MZf8,=
bb:off the	+CdWaD
bb:off to	HJ>F:d
bb:off your	jfEC?,
bb:offic are	CNGNJb
bb:office :	TJEM<^
bb:office by	BIU^a/
bb:office clos	[H4D+Z
bb:office hour	AMKOJd
bb:office is	YN2G:^
bb:office no	RN@W:S
bb:office on	5HDNBp
bb:office until	aM[H0J
bb:oggetto :	GJJL?a
bb:ohne abzug	jGFIG8
bb:om op	:BWf;5
bb:on :	'4FCRa
bb:on account	i7HMM?
bb:on all	DK7L?l
bb:on file	IYLG?P
bb:on friday	UHlG::
bb:on from	CLDNLg
bb:on it	ZLaL5J
bb:on monday	HZ3DOY
bb:on our	VGZH;E
bb:on sale	AJ9J>o
bb:on sat	GJ<LcD
bb:on saturday	MSTIn1
bb:on sunday	]C=J[C
bb:on the	SAa<UF
bb:on this	5JcIVA
bb:on thur	:JDL9q
bb:on thursday	VEQEi2
bb:on to	<FNCVW
bb:on tuesday	X=3DaA
bb:on until	8JMJ@^
bb:on vous	F@AEV[
bb:on wednesday	IA7Gs?
bb:on your	<[f?PA
bb:on {x}	PD7OU]
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Q]:MGL
bb:one with	cE?L^7
bb:one year	=KLIFZ
bb:online before	aMHKX:
bb:online by	[H>@XB
bb:online from	@KIM>i
bb:only until	ALbG@K
bb:ons kantoor	IH?H?g
bb:ons uiterlijk	<KZ=_>
bb:ontvangen op	_W>?<B
bb:onze monteur	IKILc@
bb:onze reken	hJJH?8
bb:op :	:QI@dA
bb:op de	Y[XEL>
bb:op donderdag	BFDHcD
bb:op het	5B2<3t
bb:op maandag	AE9YQU
bb:op onze	pABC99
bb:op uw	7ZME5Y
bb:op vrijdag	W8^ENA
bb:op vóór	BMC]V;
bb:op zaterdag	9BECQX
bb:op {x}	KPIFaE
bb:open again	EOKOFe
bb:open balance	5IJMLr
bb:open day	UJ@KZF
bb:open for	0LPL7l
bb:open from	XL9IbB
bb:open on	-J1J%~
bb:open to	eK5MEI
bb:open {x}	<N=N^M
bb:opgemaakt op	DEFNHe
bb:opzeggen kan	DJPb/7
bb:or about	@YAL<b
bb:or after	*T(FCz
bb:or before	c=NaM5
bb:or by	ZMHI:R
bb:or in	lNNMJ4
bb:or just	QS?HHN
bb:or transfer	pIKKG4
bb:order :	P<XMJN
bb:order before	4H9E<o
bb:order by	2DLEJg
bb:order date	:aFMHF
bb:order of	ALKNJg
bb:order plac	>GBLWU
bb:order until	CJbK9C
bb:ore #	3=aa3I
bb:other half	jLLMB7
bb:other ¤	a@LOKG
bb:ou virement	aKMLL?
bb:our account	lHDEB9
bb:our client	fJ@GB@
bb:our hand	WLJ[<G
bb:our invoice	aNNMM@
bb:our office	<JZ<N[
bb:our reminder	<NKOJf
bb:our term	XL<LIY
bb:our van	>NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IhL5=
bb:out at	/EINFo
bb:out by	7M]DZM
bb:out for	O<3F+i
bb:out in	7D8J^d
bb:out of	SX8Ak=
bb:out on	R5RE6Z
bb:out to	9AOF<i
bb:out {x}	SI4NDb
bb:ouvert le	LMDLCc
bb:over #	-DSGdN
bb:over on	+4^E8Z
bb:over the	NKEJ=_
bb:over vóór	WG?G>V
bb:overzicht van	I5GLKk
bb:owe by	bOOOIB
bb:owe ¤	;GNNNf
bb:p #	:D9LaS
bb:paga entro	eIKMI>
bb:pagabile entro	RBB?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	UaAHE<
bb:pagar en	lFLEB6
bb:pagare entro	eGFGCE
bb:pagata il	?HHNLf
bb:pagato il	8B?LKo
bb:pagato in	GIFMHb
bb:page #	*G9LJz
bb:pago :	XI;C@P
bb:pago de	i=KNK=
bb:paid at	iNENG;
bb:paid by	ND-I@e
bb:paid for	OLcH?B
bb:paid in	ZK>LIN
bb:paid no	aNKJI@
bb:paid not	aOEONA
bb:paid on	]D)GBS
bb:paid out	8L8NKp
bb:paid plan	YH8GKU
bb:paid to	<G[IDP
bb:paid until	fMYJJ,
bb:paid up	WMxCA%
bb:paid with	1D>MJt
bb:paid within	oMFNF3
bb:paid you	LK8@Aj
bb:paid ¤	:KBOLl
bb:paiement :	UU:GEL
bb:papier :	GD>M@i
bb:par carte	b9FDCX
bb:par chèque	E>KKKe
bb:par la	>hEKG<
bb:par mois	?b9GDP
bb:para el	d2&IOK
bb:parent even	/J?H*}
bb:parish hall	RNKN;a
bb:part and	?KUMFQ
bb:part eur	gMNNJ8
bb:part of	T>UJ>N
bb:part until	kFcHD-
bb:parte il	7NTG=a
bb:partir de	FI>MId
bb:partir du	5JG@=f
bb:party on	aLEMCG
bb:parvenir pour	TJKN9W
bb:pas de	LI9R=b
bb:pass is	FMeLJ=
bb:pass on	BLCONg
bb:passport expir	JM4LAm
bb:passé le	9AVH9_
bb:past due	hJ@MK?
bb:patient :	<FAKaU
bb:patiënt :	IMGOJd
bb:pay :	rGCMM1
bb:pay at	nKLL?7
bb:pay before	UC=BAR
bb:pay by	mWCC78
bb:pay date	-7@JJx
bb:pay in	mDFLG6
bb:pay it	C@EI<g
bb:pay me	eNOOO;
bb:pay no	mNKFJ6
bb:pay noth	1MENLp
bb:pay of	<lIOM?
bb:pay online	wJII@*
bb:pay period	?K>LMn
bb:pay the	aA>G<M
bb:pay until	4JaMGc
bb:pay within	AJJNIa
bb:pay without	fMDIF;
bb:pay you	"IJMH~
bb:pay your	k@>K?<
bb:pay ¤	~@HLL)
bb:payable by	E]>E@Z
bb:payable jusqu'au	fBEHL<
bb:payable on	g9?HHB
bb:payable to	&BAI=y
bb:payer au	e?FBEC
bb:payer avant	FA=CBa
bb:payer pour	T=IIES
bb:paying the	YH>J<M
bb:payment #	e3HNLA
bb:payment :	Y]:F?D
bb:payment by	hPGF??
bb:payment date	@7HLMf
bb:payment due	UF>G7V
bb:payment is	7a6JBf
bb:payment must	LHB2*a
bb:payment of	/_?FAk
bb:payment on	M^7AHL
bb:payment plan	[D8AEN
bb:payment receiv	0FNMNs
bb:payment to	<BGJDk
bb:payment ¤	HiINN:
bb:paypal on	O6IOM]
bb:pension on	7eFNGA
bb:per il	~W=R+&
bb:per la	9=5aaD
bb:per non	:LAi9A
bb:per person	EMNODf
bb:period :	5HLF?d
bb:period cover	BMFMIa
bb:period end	:M;LNg
bb:period ending	L:KEH[
bb:period of	ZEaEH>
bb:period {x}	3HcEHJ
bb:periode #	HNBNNd
bb:periode :	AK9YD^
bb:periode {x}	<I"FG~
bb:periodo :	:KJLCb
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
bb:place de	@DgG>H
bb:place on	4I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE3YZ1
bb:plan renew	::@bAa
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Eb9B'T
bb:plazo #	M<KLIX
bb:plazo de	oA:GB?
bb:please bring	dNCHF:
bb:please by	GMHbI8
bb:please do	_N<HJ@
bb:please let	TM@VP?
bb:please pay	aGLKFH
bb:please remit	bNKNLD
bb:please return	PNB_L5
bb:please send	]HCH>[
bb:please settle	fNIL@F
bb:please tell	EMM=g;
bb:pls pay	aMKNM=
bb:plus tard	T?GTVE
bb:po box	=BTHDV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	CFkDE;
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VE:EKi
bb:polizza scade	AJhND>
bb:poll day	ALFK=e
bb:pool is	NODOJa
bb:por el	:fBHY<
bb:por escrito	EI:ZSL
bb:por la	=F@YBc
bb:por obra	IM@LFg
bb:por transferencia	LBH@C]
bb:por vacacion	ENCIGa
bb:por ¤	?ZJMLR
bb:portal by	7HVUVE
bb:post by	LK=G<a
bb:post on	FJDMIe
bb:post to	CLFNCb
bb:pour la	Z?YD8V
bb:pour le	r*#:e-
bb:pour les	5K@ER[
bb:pour toute	2H59Hj
bb:preghiamo di	iICC7H
bb:preisgarantie bis	EJ]A7L
bb:premie ¤	@PKNOa
bb:premis on	8Jj?=?
bb:premium of	[]@LG;
bb:premium ¤	aB?LJM
bb:prend fin	<EiFC?
bb:prepar :	HNFNIb
bb:present cover	LNeOO;
bb:presente contrato	LN9JNh
bb:previou balance	:GNNOg
bb:price held	:KCNGi
bb:price is	_Z+J[G
bb:price until	7GQJ<^
bb:price ¤	7XENNV
bb:prima del	MFNK/b
bb:prima rata	O@JMKU
bb:print on	cLJMD@
bb:prise d'effet	KJANId
bb:prochain contrôle	:KjCF9
bb:prochain prélèvement	^UFLC5
bb:prochain relevé	D>FJ5i
bb:prochain versement	1X=K9a
bb:promoción válida	JM>MLc
bb:proof of	:L8@p2
bb:prot .	GHFOLd
bb:prova di	BFgKF;
bb:provvedere entro	]LBA=R
bb:prélevé le	;iILM7
bb:prélevé sur	IaNOO@
bb:prélevée le	?cHLLD
bb:prélèvement :	]FHJ=V
bb:prélèvement de	gFFKL4
bb:prélèvement du	A4KLDl
bb:prélèvement le	TW=AFH
bb:prévenez nous	>NCO[@
bb:próximo cobro	^NCG>E
bb:próximo recibo	CmDHG2
bb:période :	JJ8NLl
bb:période du	HL:NNo
bb:période facturée	MMDOLb
bb:période {x}	HLANMf
bb:q #	<JENBi
bb:quarter due	iINNJ7
bb:que el	:A[?LT
bb:que la	]@UDU@
bb:que le	:==X=g
bb:que lo	RFGfD?
bb:que nos	;IAab9
bb:que se	4:_?<c
bb:que vous	AD:I;k
bb:r #	[XBB0L
bb:rabi #	;>VF_B
bb:rata #	ON:F<X
bb:rata entro	cKKKBA
bb:rata fr	KbHNL;
bb:rata ¤	iMOOM7
bb:rate #	o)III8
bb:rate of	:IRNL[
bb:rate on	1NfLIA
bb:re :	7LCLDo
bb:reach the	LHN_T<
bb:reach us	aC3BZJ
bb:reach you	&J/>/~
bb:reach your	59FLAr
bb:read :	aFJNAI
bb:read by	EOC>h:
bb:read date	EMHOLc
bb:read on	<KANXZ
bb:receipt #	HMLOFd
bb:receipt for	:JIMMj
bb:receiv :	>IMLHk
bb:receiv by	bH<Ub+
bb:receiv it	ANKH?c
bb:receiv on	6JD]G]
bb:receiv with	4MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	^J?>Z:
bb:recepción o	aLD[G?
bb:rechnung #	8MIMKm
bb:rechnung vom	HKLNLb
bb:rechnungsdatum :	AJGLHh
bb:rechnungszeitraum :	FLJMJb
bb:recibido su	EJGMKb
bb:recibimo su	AE@WId
bb:recibo de	C5FJEm
bb:record date	;LENGk
bb:ref :	=G<JDm
bb:refund to	<MBMKg
bb:refusée le	EBFKJb
bb:register on	IM>N=k
bb:registration expir	@ISKNQ
bb:registrato il	GFCLDh
bb:reken op	aS=LDI
bb:releas on	GJ=MI^
bb:relevé de	9A7>Om
bb:relevé du	M?HNIa
bb:remain balance	gNJON9
bb:remettre au	gMEC>>
bb:reminder :	@IKOId
bb:remit by	bMLMKA
bb:ren #	;AXGDP
bb:rendez vous	7IEHHa
bb:rendre le	6E;Fn5
bb:renew automatically	@<IVGa
bb:renew by	QLi'2B
bb:renew for	LN?XIa
bb:renew on	OV1/<c
bb:renew your	>GTL=]
bb:renewal date	6]c3C9
bb:renewal on	:DPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	C?2ZIe
bb:rent account	IBBLHb
bb:rent due	GCJN@^
bb:rent is	d_8G9=
bb:reopen on	?KAL@m
bb:replac the	CJ=LHh
bb:reply by	;DNKFa
bb:reply to	=M9>Df
bb:report on	BMEO:n
bb:reprend le	@?LKAg
bb:reprise des	9JEL_J
bb:request to	aM>WGC
bb:requir by	UEdD;0
bb:requir to	GI]86T
bb:restmüll #	EKMOLb
bb:retir on	DL9NDi
bb:return by	CNHMcB
bb:return for	;L;KWa
bb:return submitt	LNLM=f
bb:return the	8Ma=OV
bb:return this	[F3e@J
bb:return to	7M@BiN
bb:reward expir	<JeNN<
bb:reçu le	.BaEEa
bb:rhône énergie	GIFKGg
bb:riceverà sul	CBLJFa
bb:ricordiamo che	HJDNFe
bb:right to	8KBGaQ
bb:rijbewij is	OOcNL=
bb:rilasciata il	KK>NJh
bb:rilasciato il	II=LAk
bb:ring us	7NF8n5
bb:road is	<KFK@d
bb:road tax	IKhK?;
bb:roll over	?I1JHq
bb:room #	+E9CdY
bb:round on	EG>HVV
bb:rs #	LP=D1^
bb:rs .	v=7IS.
bb:rt #	:FGLFi
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	]JiL;.
bb:runs from	BF7LGp
bb:runs out	M@~DB*
bb:runs to	/>DB8f
bb:runs until	@IR>6Y
bb:runs {x}	CK5MIm
bb:règlement de	aIHIDJ
bb:régler avant	iJCEAB
bb:réglé le	BGENKi
bb:réglée le	?7KKKh
bb:résiliation avant	CL@bH?
bb:s :	:HZKDM
bb:s ¤	o>3GE8
bb:s'achève le	FErCA.
bb:s'arrête le	HHcJE@
bb:sa #	EOINIa
bb:sagen sie	4L<_UA
bb:salary on	RO=NJR
bb:saldare entro	eMJHG@
bb:sale el	F9;HXZ
bb:sale of	GNBOMa
bb:sale until	LNDLEb
bb:salt road	GNJNGe
bb:salvo que	DK<h?=
bb:sans frai	8J6Of?
bb:sans règlement	hIEF@<
bb:sarà accreditato	0FKMGp
bb:sat {x}	?K=MaM
bb:saving account	Z[>MJ@
bb:saving on	BCGLDg
bb:say yes	;H79_U
bb:scade il	LY[;^"
bb:scadenza :	_._B>5
bb:scaduta il	3=BLIs
bb:scadute il	9EDNLi
bb:scaduto il	>H>LAk
bb:schedul for	OPAI=V
bb:schedul read	=DHNFh
bb:schedule of	eBKMJ=
bb:school office	hOGJG7
bb:schriftlich bis	GN?aQ;
bb:schrijven we	;d48:O
bb:se abonará	K6AA7d
bb:se acaba	]E_IG3
bb:se ha	=I=JFe
bb:se il	l?8>A>
bb:se la	97>_XL
bb:se le	Qj6>6>
bb:se lo	4;?ECq
bb:se non	e?NWK%
bb:se paga	iGKII9
bb:se renouvelle	JKb?L>
bb:se renueva	BN4DJd
bb:se termine	4?d<>I
bb:se tiendra	EG>J=h
bb:season #	CMBMEf
bb:season on	9LIAAa
bb:season ticket	HLbF8J
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	H>ILK_
bb:secretary by	LNDS^9
bb:see it	NK@LB]
bb:see you	CJML-i
bb:seit dem	IK?MEi
bb:send a	NL]E[0
bb:send back	?NFLl6
bb:send by	NJ@I3b
bb:send it	XCS:6^
bb:send the	bLILX2
bb:send us	PH6Va8
bb:send your	9EFI?l
bb:sent :	LKGI4i
bb:sera coupée	@KDNCh
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeFFB
bb:server #	BHINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	-DfB8F
bb:service due	<C^JNE
bb:service from	JM8NHm
bb:service on	MKKL8^
bb:service period	JN:MKi
bb:será el	7ULBB_
bb:session #	:><Gf>
bb:session :	EJEL0j
bb:session from	IOJOLa
bb:session {x}	YJ<N?Y
bb:set for	_G?ISD
bb:set up	a=9D7W
bb:settl at	[L?M@M
bb:settl by	aFAE9I
bb:settle by	bJAF=H
bb:settle it	fNGD@@
bb:settle up	gNAKA?
bb:settlement date	f@BJH<
bb:shall be	:YRC9]
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	JG>J;a
bb:should be	VDD>HU
bb:should have	5KBK:q
bb:should reach	,L:;a_
bb:show on	J[@L@U
bb:shown are	9H;LGh
bb:shut to	FNBOIb
bb:si conclude	FFmGC2
bb:si no	j><TT8
bb:si vous	TF6a8P
bb:si è	?J9GZ]
bb:sie #	jLJHN9
bb:sie am	SS.=Ja
bb:sie bis	@>KbMH
bb:sie bitte	?JT_N5
bb:sie den	[B/Ve1
bb:sie die	RH6]OH
bb:sie haben	TD2R1]
bb:sie ihn	aIY;K3
bb:sie in	dH??;J
bb:sie können	UN4MWW
bb:sie mir	dMCSE;
bb:sie sich	0Z75aT
bb:sie sie	VM=V^7
bb:sie so	@FLMMc
bb:sie uns	HATLa6
bb:sig ra	IKDKDc
bb:sign before	DN>JQZ
bb:sign by	;KBGQ]
bb:sign for	BHLL:e
bb:sign on	TI9JA[
bb:sign up	8HMA1l
bb:signé le	CAMJ;d
bb:since {x}	JOaNN@
bb:sind bis	TJ:>bA
bb:sino al	TAeC8:
bb:six month	8F;CfH
bb:slip by	:M=aa4
bb:so aus	@FLMMc
bb:so by	CI3OcM
bb:so on	JWaLB<
bb:so the	LGJC=Z
bb:so we	]I]IJ8
bb:so you	VKVJ=K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWC64
bb:soit le	aFXII=
bb:solde au	7?AKIp
bb:somme avant	gMIHI9
bb:somme pour	bMMLLA
bb:son terme	HJjJI6
bb:son échéance	VEaFLC
bb:sont à	WHB@[D
bb:sort it	gLCH>D
bb:souscrit le	LJ=JJf
bb:spedito il	AGHJ>h
bb:spend it	4JbAHL
bb:spend ¤	=KDNAh
bb:splatnosti :	YHBG@L
bb:spring term	aI<KJN
bb:spätesten am	Y9-gQ<
bb:st of	jILON9
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZJEd
bb:staat uiterlijk	;@JDFh
bb:stand order	P^>HWB
bb:start :	CH>K<m
bb:start again	V9>J2Z
bb:start date	9JLKBb
bb:start of	dI-JHM
bb:start on	IX=I3b
bb:start {x}	LKtK?.
bb:statement clos	GKCMMc
bb:statement date	+HHKB~
bb:statement for	@M;NLi
bb:statement period	KO>MNi
bb:statement will	DEANHf
bb:statement {x}	GMEMHg
bb:stay up	CN3NDn
bb:still be	9KV<OP
bb:still unpaid	oIELH1
bb:stop it	aNA_;>
bb:stop on	L<h"2C
bb:stop work	=Dc<BF
bb:stopt op	KGhAE9
bb:stopt uw	<BKXBW
bb:street on	IKINFa
bb:su abono	GLoGC2
bb:su contrato	S?RG:W
bb:su cuenta	Jd??4J
bb:su pago	;?KMLk
bb:su póliza	9DHCDd
bb:su seguro	FD@HMd
bb:su tarjeta	TGcD>K
bb:subscription renew	Ch<EL:
bb:suite à	<@CIBq
bb:sul conto	PVFE;T
bb:sul suo	<DGHBg
bb:sulla carta	8e782]
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IGeB?B
bb:suo conto	7_CF=O
bb:sur le	S>VFQM
bb:sur les	@@MOLe
bb:sur votre	@X-QHU
bb:swept on	>LDOLf
bb:switch off	?>MaEI
bb:séjour du	JH7MbH
bb:t m	K6NXWH
bb:table for	AMBMdD
bb:take it	VC?Di6
bb:take place	.G<L4{
bb:take the	O:=J7k
bb:take this	R.]LES
bb:take ¤	<oDJN5
bb:taken by	,5c=PV
bb:taken from	:e?NKS
bb:taken on	a[-E2C
bb:taken out	A^:OMU
bb:tard le	R?IVVF
bb:tardar el	[<7TOE
bb:tarde el	M<Pb7B
bb:tardi il	QCBPb>
bb:tarihi :	eA5E;A
bb:tarjeta el	VH<HFY
bb:tax #	3J9MEt
bb:tax for	;KXMLO
bb:tax invoice	ALKLHj
bb:tax on	GXaLB@
bb:tax return	;NCM[Q
bb:tax year	4H"JI~
bb:tb #	CHHKMc
bb:te betalen	R=CCFT
bb:te lo	4?3=@r
bb:te storten	oEJI@1
bb:te voldoen	W8?FER
bb:te zeggen	;F?g><
bb:teilen aus	1DCKMq
bb:teilen sie	;NUJX?
bb:tell the	7I<VKa
bb:tell us	5H-iZ"
bb:tell you	<NGJGg
bb:tempo fino	aD-;RP
bb:ten laatste	f9IXS2
bb:tenancy is	FMmNL4
bb:tenancy start	FNDOLc
bb:term #	Q>=GDh
bb:term :	N>UAQO
bb:term begin	BL?N@q
bb:term ends	?HPD?U
bb:term is	<KaJEG
bb:term of	:KAJGd
bb:term on	4JjMJ@
bb:term start	FOEN=k
bb:term {x}	9JZKDL
bb:terme :	@BZJAL
bb:terme le	IJgJI9
bb:termijn #	]a=KC2
bb:termin :	QB8I<a
bb:termin ist	WJ=JVH
bb:termina el	Q4g?<>
bb:termina il	=BV?=U
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	ZHX@W0
bb:termine le	4?d<>I
bb:termine per	^G9^C;
bb:test :	DN;GV_
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	<K7K7t
bb:th and	]B:NTF
bb:th instalment	fCLNN:
bb:than #	DK8aUS
bb:thank for	5GJKAo
bb:that fell	=NGMDc
bb:that is	aB>Y[=
bb:that it	eK]DJ-
bb:that make	HFWH7U
bb:that the	2J;GYf
bb:that was	QBDI?Y
bb:that you	bGUT;=
bb:that your	9GjD8C
bb:the #	]O?B-R
bb:the account	h;>a:8
bb:the agm	QJ<G7^
bb:the agreement	3I^a8J
bb:the amount	dNNON=
bb:the annual	7LULaE
bb:the assessment	aNJNIF
bb:the bank	X70<NV
bb:the board	3J>HZc
bb:the boiler	;G3J?n
bb:the book	aDXIg-
bb:the budget	CLKOKe
bb:the car	QFdH;=
bb:the card	"dJ?GY
bb:the cash	AK9K5n
bb:the charge	HMDMIc
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NH9HUS
bb:the concert	TI>IHW
bb:the contract	UNU@KL
bb:the corn	@NLNGd
bb:the council	AERD4c
bb:the county	aG>LCY
bb:the course	=KUKI_
bb:the court	cA-GEJ
bb:the current	@LWH]C
bb:the date	cD5D7H
bb:the day	ec=aD2
bb:the desk	EESZ>V
bb:the difference	M^@J;N
bb:the door	;@FLHk
bb:the draw	<LENDl
bb:the enclos	?MBJST
bb:the end	]E[X?7
bb:the fee	RD@KTS
bb:the final	3aQMBW
bb:the first	P_@ELL
bb:the flat	,ITHOV
bb:the follow	RFHN_;
bb:the form	bKBCAQ
bb:the free	@CdM=G
bb:the full	]HDJ:O
bb:the gate	6KXI8_
bb:the green	7K<GVa
bb:the half	.LaKJb
bb:the hall	3K=L1t
bb:the hear	aJ4@FS
bb:the holiday	]I[H9B
bb:the house	[HMF?K
bb:the hut	XK=K]C
bb:the instalment	_>DJFI
bb:the insurer	5GVHF_
bb:the issue	?FRIHT
bb:the key	_LLL?E
bb:the landlord	ZM>ICW
bb:the last	SVd<#D
bb:the late	<MLNHe
bb:the latest	iIAa78
bb:the lease	:KVE[J
bb:the library	aLSL/V
bb:the licence	=NjMH;
bb:the lift	?LKNGc
bb:the lock	>LPK^H
bb:the lot	^MGL>K
bb:the mail	3J^<1_
bb:the money	~=@6#3
bb:the month	nADE>B
bb:the museum	?KGG^X
bb:the new	3Ta>HQ
bb:the next	Ha"W-j
bb:the night	;KVJ6X
bb:the notice	_J><SF
bb:the office	UF-YWB
bb:the old	GVLH6Y
bb:the one	"U^G6d
bb:the open	bM5MPL
bb:the other	gDEEW=
bb:the parish	eMXLC9
bb:the parti	KKTJ?T
bb:the payment	<aCMAX
bb:the plan	;>aQ@K
bb:the policy	;LZWEM
bb:the pool	:JbD:K
bb:the portal	DL7IeG
bb:the post	6IEKNh
bb:the premis	8Kj@;?
bb:the present	?ClGM7
bb:the price	?MHOMa
bb:the public	;J>NBk
bb:the register	_NaL<:
bb:the remain	eLJNE?
bb:the rest	bG:K5L
bb:the room	aE_D89
bb:the same	d[>H5B
bb:the season	-KER;g
bb:the second	lKGLA6
bb:the secretary	SMBX]6
bb:the shar	UM=Ha?
bb:the shed	8B[KUW
bb:the shop	OI,HU]
bb:the sign	:KAaIL
bb:the slip	7MZ@YK
bb:the statement	@NaONG
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LgNL?
bb:the term	VJhJE:
bb:the third	WKAL]@
bb:the time	XKdCY6
bb:the treasurer	YL@J9W
bb:the two	;I:N>m
bb:the unit	ALeI>:
bb:the water	:MHM?f
bb:the wedd	WK>K:T
bb:the week	XE9X3Q
bb:the whole	_NYLE;
bb:the work	AMBM=h
bb:the year	[?HE4R
bb:the ¤	II?F1c
bb:there by	LN4I7d
bb:there is	9JNLFe
bb:this bill	SJ=K?_
bb:this by	zb?FE"
bb:this card	4G;_^J
bb:this certificate	MOdNK;
bb:this estimate	3I9G@p
bb:this form	:KDF:k
bb:this is	gKALF?
bb:this lease	HIaGID
bb:this letter	=DZE?Z
bb:this month	KC:HG_
bb:this must	lKBHD8
bb:this notice	AK:IEl
bb:this one	aLgV@2
bb:this price	(BKCaV
bb:this slip	ZIVaK5
bb:this sum	dKCNBE
bb:this time	]HEI?I
bb:this to	JJEMDa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SWMFR
bb:this year	fK9LGN
bb:three days	UM>MBR
bb:three installment	hMMOO7
bb:three year	EOhLG;
bb:through :	7GgD>@
bb:through on	LB2LF_
bb:through the	VKXY7N
bb:through to	=MYGAP
bb:through your	S=<F[T
bb:ticket #	;JUK1c
bb:ticket is	?MFN>b
bb:tiendra le	GH@LFa
bb:tiene hasta	fL@[@2
bb:tiene que	[E;@RM
bb:till #	;JaHCJ
bb:time :	SK?G4d
bb:time on	a[aC96
bb:time up	]MBTU;
bb:tip :	HKCLAd
bb:title title	ENGNIa
bb:to #	<=]>"a
bb:to :	WEeE:=
bb:to a	8HZK:R
bb:to an	<JSJGT
bb:to any	QM8Fb<
bb:to appear	CO@N:l
bb:to be	{6APb"
bb:to change	3E;>q2
bb:to clear	aNEJ9V
bb:to collect	DBNNMf
bb:to come	[?U>IH
bb:to date	lLTI@3
bb:to finish	3M(E9w
bb:to follow	GJ=H8b
bb:to get	CL9DQ]
bb:to give	RKRW2[
bb:to have	kJ^DF-
bb:to hold	aMINBF
bb:to its	1GaF:L
bb:to keep	N[QIY>
bb:to know	?KC_V?
bb:to leave	5<R_5P
bb:to look	<L>K_R
bb:to make	NI>IDZ
bb:to me	eL>SGA
bb:to midnight	WMkMJ1
bb:to mr	VM=Ai6
bb:to our	AH=JFl
bb:to pay	PW,A3W
bb:to reach	oE27W,
bb:to remain	KLiD?8
bb:to renew	DH8XKa
bb:to say	YLKaP5
bb:to see	jJ9IY4
bb:to send	QG@I6g
bb:to stay	OLmJ?.
bb:to stop	JCGa,a
bb:to the	aI9K_C
bb:to this	<L:Jk@
bb:to us	jF=OX6
bb:to you	">Q@@~
bb:to your	5M-A=z
bb:to ¤	AV=L@^
bb:told us	CL@ZWP
bb:top #	EK>NJg
bb:top up	L_U?5G
bb:tot #	KNA[_;
bb:tot en	QE_VH?
bb:total #	J<@GGa
bb:total amount	gFHLI=
bb:total due	NcAIE;
bb:total to	jKPPP7
bb:total ¤	49LNMo
bb:town hall	aKHN>O
bb:tra il	HJCLHd
bb:train #	ZN=FA]
bb:train on	EL:JFj
bb:transfer by	mFLLH6
bb:transfer on	BIIMMb
bb:transferencia ante	BIKFEc
bb:treasurer by	oNBK:5
bb:trial of	CIsNL-
bb:trip date	@JcMFB
bb:troi rivièr	IKALHa
bb:try again	SFHK?U
bb:tu peux	aMGIAC
bb:tu tarjeta	6l>IJ:
bb:tuesday from	ILJMEb
bb:turn #	9DbFDF
bb:turn off	<C7jID
bb:tussen {x}	DF?IdB
bb:twelve month	=KlHG<
bb:two days	Ba2L>_
bb:two month	RL_O@>
bb:two year	@KrLD1
bb:u dit	iEIKB;
bb:u het	]DCU8M
bb:u hierover	CDEKCf
bb:u kunt	VGaKC=
bb:u nog	aNQFa8
bb:u tot	VNH:c:
bb:u vóór	0IaYEQ
bb:uit de	DF7G_M
bb:uiterlijk op	d8WIS:
bb:uiterlijk {x}	TD4MUO
bb:uiterste betaaldatum	d6ICIB
bb:uiterste datum	b@Ba9=
bb:ultimo giorno	a;[L?1
bb:um #	GMIbL=
bb:um ausgleich	_HIE<T
bb:um ein	INEbLH
bb:um überweisung	iMMLK5
bb:un an	<H^@@N
bb:un anno	HJCP>_
bb:una telefonata	D?ZWCC
bb:und #	iKJNH:
bb:und am	Q;9I7i
bb:und die	5]>]^:
bb:und zwar	YTMY3E
bb:under the	_=8?;P
bb:unica soluzione	eCDKIE
bb:unit #	*DOCVc
bb:unles we	QC+gV/
bb:unles you	<>0pR1
bb:unles ¤	iM@KI:
bb:unpaid after	QG?JHU
bb:unpaid on	kHFMI5
bb:uns bis	NA'^TF
bb:uns bitte	EM<U[G
bb:uns das	PZ?aB@
bb:uns den	FNHCc@
bb:until #	.MII:k
bb:until :	;GR=1W
bb:until the	]J@Z-U
bb:until {x}	?J4KWa
bb:up :	aH>L8Q
bb:up at	6LNG9e
bb:up before	TG5H?e
bb:up by	lAB93S
bb:up for	BKaHGG
bb:up front	aLILKB
bb:up in	HNIOKa
bb:up on	11p>&P
bb:up the	iH>ME9
bb:up to	M>]NY?
bb:up until	BK)Fai
bb:up with	a@7G,V
bb:us a	9M<[f7
bb:us before	VJ(4fM
bb:us by	SDCbV4
bb:us have	iJ=AQ.
bb:us in	BLELIe
bb:us is	9KcH>G
bb:us know	;KVZM9
bb:us no	UM6^O<
bb:us on	G5HM"k
bb:us the	SJ5@]L
bb:us to	]J:T]0
bb:us until	2J?PJc
bb:us your	<K;@cK
bb:use by	,DVBA^
bb:use code	7K5A[Y
bb:use it	1EeE1R
bb:use them	>KlJ94
bb:used by	<LbF>K
bb:used until	GNmLC3
bb:used up	;M_H@P
bb:uur en	JMHMg:
bb:uw aanvullende	==T:AZ
bb:uw betal	Q+9H:e
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOdNL<
bb:v #	CIaGIG
bb:v .	CJ@NDh
bb:vacacion del	KOBOJc
bb:valable du	GHbKEB
bb:valable jusqu'au	4AO;I]
bb:vale fino	ELsG9.
bb:valid for	;MaLEM
bb:valid till	^IFLaI
bb:valid to	FFbF?B
bb:valid until	=FLE<a
bb:valid up	HNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	EJCLIa
bb:valida fino	WH]G=A
bb:validity :	CGUG<S
bb:validité :	CJgIF;
bb:valido fino	;J_F@K
bb:valt op	?DhFFE
bb:value date	NE?LDb
bb:van #	=FaG]=
bb:van de	J9RRaD
bb:van februari	Xb?KG:
bb:van het	;AS;SZ
bb:van je	abOK?8
bb:van uw	K]VE0F
bb:van {x}	HGP;<^
bb:van ¤	C:4CBm
bb:vanaf {x}	KJDKBj
bb:vast tot	<B]Y@J
bb:vehicle is	AOfN^4
bb:vence :	@@gLDU
bb:vence el	f&a?53
bb:vencimiento :	UMC@^E
bb:vencimiento del	9?iIJ:
bb:venció el	FC9KEi
bb:verfällt am	9@nIA3
bb:verliert am	IGhKE6
bb:verloopt op	E<ZFDO
bb:verlängert sich	EA^B@W
bb:vers le	859GTe
bb:versato il	CHMOJa
bb:versement #	a7LMNI
bb:versement :	48BL;q
bb:versé le	9>GLFp
bb:vertrag :	MNAMMa
bb:vertrag bis	CMUQY/
bb:vertrag läuft	JDCCGb
bb:vertragsende :	CDY?BN
bb:vervaldag :	a0?G>P
bb:vervaldata :	aDFNLD
bb:vervaldatum :	nO3KK)
bb:vervallen op	<BgKE?
bb:vervalt op	R@[HCJ
bb:verwachten wij	j?JLA8
bb:vigencia :	X@bG?@
bb:vigente hasta	HLcHD@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng1
bb:virement avant	aNLHHC
bb:viré sur	E4LNMl
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MP^
bb:visit of	eJEN;@
bb:visit {x}	VNAN;_
bb:void after	1BlH:@
bb:volgende termijn	hMIMH5
bb:voluntario :	[F9IHL
bb:vom {x}	JITC3Z
bb:von #	K2G3:p
bb:von ihnen	aH=JBF
bb:von ihrem	VVKLM=
bb:von {x}	<MVKEQ
bb:voor :	9J6?6t
bb:voor de	59E9Wa
bb:voor het	3eFVKM
bb:voor uw	:=@J?n
bb:vor dem	ZEW<5R
bb:voraussichtlich am	BIGNFc
bb:votre abonnement	NJPI<V
bb:votre banque	PP?IGV
bb:votre carte	.aa@TI
bb:votre chèque	cHGH:C
bb:votre compte	>a6LCK
bb:votre contrat	I<RL<X
bb:votre espace	;>Oa:K
bb:votre facture	IDMMLc
bb:votre part	NHOaa/
bb:vous est	9HCKXQ
bb:vous le	L7]A?W
bb:vous nous	dEADV>
bb:vous pouvez	CEJiL#
bb:vous recevrez	3DHG>n
bb:vous sera	8:HJ:q
bb:vous seront	@GKNLb
bb:voyage à	JNFO>j
bb:vto .	l2XIB4
bb:válida del	KM@NMc
bb:válida hasta	>J_A>L
bb:válido hasta	?L]=<P
bb:vóór of	_CYH6D
bb:w e	MIWL@O
bb:wage on	^T8K:F
bb:want by	ZJ5@MS
bb:want it	fKF>_0
bb:war am	@HAIYS
bb:ward #	DGDMGh
bb:was cancell	OO2LNo
bb:was due	>E=L:n
bb:was issu	ONDOMa
bb:was last	HL7LDm
bb:was on	;L?LGk
bb:was op	MHHKGa
bb:was paid	2NIOMo
bb:was payable	=MOOOd
bb:was taken	C7BOIo
bb:was to	>N@NEm
bb:wash machine	BK^M>Z
bb:wasser wird	CB=JBk
bb:water on	9J5K<r
bb:water will	KLCOJa
bb:we af	AWdK86
bb:we are	RD6C@b
bb:we can	XE-VFV
bb:we close	PM?^S=
bb:we collect	NgKNK9
bb:we don't	PJ8Kc>
bb:we expect	iFGK@A
bb:we got	8KINIh
bb:we had	2^AJB^
bb:we have	UUK:MN
bb:we haven't	XKaA?;
bb:we hear	*GIiN@
bb:we hebben	EEJJFc
bb:we hold	TG>IN[
bb:we hope	[LKK>L
bb:we inspect	BNDNFg
bb:we keep	aJOKY3
bb:we last	DG<L@i
bb:we look	VLJN@U
bb:we must	SI.c7L
bb:we need	X?=a]"
bb:we op	-n@@.R
bb:we receiv	2DJLFu
bb:we receive	^H@P[5
bb:we schrijven	aSEJJ@
bb:we shall	^]VF4<
bb:we want	KJ?FB]
bb:we will	T9LB4[
bb:we wrote	@J?MKl
bb:we'll be	[@GN7Y
bb:we'll collect	WaLM@6
bb:we'll debit	:iNON<
bb:we'll have	d?L>8H
bb:we'll keep	V@TIW9
bb:we'll send	ACAJ<l
bb:we'll take	a@AJLL
bb:we'll try	c;<I?K
bb:we're clos	9MaIAQ
bb:we're shut	2LIMJn
bb:we've had	dNFWC6
bb:week #	EK4G[X
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	:C;KHp
bb:week from	CMIOKf
bb:week of	(F7J<~
bb:week to	ANFMEd
bb:week van	GJEL<d
bb:weekend :	EM>NJe
bb:wenn sie	MH:VRS
bb:wenn wir	SZVTF4
bb:went out	IB<LIi
bb:went through	=LEOOe
bb:werden :	S]4D72
bb:were due	4KMOJk
bb:wet van	LJBKId
bb:weten vóór	IM6La?
bb:what is	e[8MH5
bb:what you	cG9TR;
bb:when :	We5FQ@
bb:when the	_GUJ=C
bb:when we	e?BLID
bb:when you	n@+E4I
bb:which is	bAGK6M
bb:which must	UMILa>
bb:which was	GNBNKd
bb:which we	MRSE@Q
bb:which will	6X6OaI
bb:which would	?NONLa
bb:which you	PK[Fa=
bb:wie gewohnt	;kKLJ7
bb:wie immer	[L=EGQ
bb:wieder am	>IDH4m
bb:wij hebben	U?AHCW
bb:wij maken	.@JKHr
bb:wij moeten	E<a[Y3
bb:wij op	^;BK=U
bb:wij schrijven	XSNOO;
bb:wij zijn	IGEK?j
bb:will be	"_U@>k
bb:will bring	=KCL6i
bb:will call	:GTJRP
bb:will cease	@FfKA>
bb:will come	I4NK6f
bb:will end	QGAKJa
bb:will expire	6D>KfP
bb:will go	bX2LE@
bb:will have	+EXB,m
bb:will leave	#dAIKP
bb:will no	<JaJFK
bb:will not	6G7FFp
bb:will pay	3>aMK]
bb:will reach	9B<KIm
bb:will renew	aDN<HM
bb:will send	5JKNFm
bb:will stop	9I^IJI
bb:will take	aUFLD=
bb:will therefore	;@ZLLR
bb:wilt u	QG<?b<
bb:wind up	8JaFAJ
bb:wir ab	;U@JDa
bb:wir am	SQ/>3X
bb:wir bis	F6aTb-
bb:wir bitten	_IEDU>
bb:wir buchen	eaIFE%
bb:wir den	3La8;W
bb:wir ihnen	5HODW_
bb:wir ihre	@JBb=H
bb:wir uns	7WB;RY
bb:wir wie	<e>JEG
bb:wir würden	EHMKLa
bb:wir zahlen	@FLMMc
bb:wir überweisen	*BKKJv
bb:wird am	L^W?3@
bb:wird bis	7?AC@l
bb:wird ihnen	@CFLKe
bb:with a	mD2?M=
bb:with effect	7AaDFO
bb:with fine	oI;LA2
bb:with it	CI^@_H
bb:with me	fOEL@=
bb:with our	9K>KGm
bb:with thank	#EFIEz
bb:with the	T]L;MH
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
bb:wordt op	e+1;La
bb:work :	<LNH>_
bb:work days	<L9K4m
bb:work in	9KCG7k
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
bb:y #	d_EH96
bb:y el	RR,BWV
bb:y la	TNQC9U
bb:y se	c[]HA-
bb:year #	Y<(E/e
bb:year and	?KtIA/
bb:year clos	FKmIJ3
bb:year ended	>J7KKm
bb:year ending	"?QC@a
bb:year ends	HJ;AKg
bb:year from	TH%JEd
bb:year on	9H]KEa
bb:year to	FWDE6a
bb:year unles	BC<h=D
bb:year {x}	.H"I@~
bb:yearly charge	@BOOMd
bb:yearly in	DKNNNa
bb:yes by	<G6?YY
bb:york ny	eCNOL<
bb:you #	?F8H:l
bb:you :	U=6G8X
bb:you after	<NIMIf
bb:you and	PM>O_G
bb:you are	CC[K=V
bb:you as	TKiKG4
bb:you at	)JeKVL
bb:you book	2NLFIg
bb:you bought	8KWLEY
bb:you by	=@BV:k
bb:you can	A?AOaU
bb:you can't	>M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaY
bb:you for	8BGJ9n
bb:you gave	>LWJF[
bb:you get	[LZHA=
bb:you had	AJ<BAn
bb:you have	V@faM*
bb:you haven't	5GQ]TE
bb:you hold	.JyJ@-
bb:you in	/C5Pag
bb:you join	HN?KCe
bb:you last	?H4K?n
bb:you left	KNFNJb
bb:you let	VM=Pa;
bb:you may	5JLW[I
bb:you moved	BN8MEk
bb:you must	FFg3c(
bb:you need	UKRJ?R
bb:you on	V<"CHc
bb:you order	UJ2E7_
bb:you owe	^E>H9P
bb:you paid	&IKL?v
bb:you pay	jAQJS6
bb:you ring	[KCA<X
bb:you settl	-J@NEr
bb:you should	,K]G6b
bb:you sign	0I[FMU
bb:you sort	eNGJE8
bb:you tell	=K?gL=
bb:you the	&H:I9~
bb:you through	7MaHAN
bb:you to	]ER=FH
bb:you until	hHI:[:
bb:you up	bLVF>6
bb:you were	NK0I<h
bb:you will	JAOH8[
bb:you ¤	:HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KS@6s
bb:you're in	BM]Ng4
bb:you've been	LLDKGd
bb:your #	cB^=J<
bb:your account	UR:J+Z
bb:your addres	<JaKJS
bb:your appointment	@H9K@k
bb:your area	MMHOHa
bb:your balance	.ZcNNE
bb:your bank	;b>HKY
bb:your benefit	^@@M?M
bb:your bill	YW;MIG
bb:your boiler	W<EFEX
bb:your bond	<K_MFE
bb:your breakdown	9GNMMZ
bb:your car	EGEKAb
bb:your card	]EBJ'Z
bb:your case	WE6G4]
bb:your check	bT8G-O
bb:your cheque	lYDG<6
bb:your child's	4CWKNY
bb:your claim	?FCN>j
bb:your complaint	@I?J;k
bb:your contract	8GS[@M
bb:your cover	?IbIHD
bb:your deposit	Ca<K?V
bb:your door	3CAB.n
bb:your driv	OOcOO>
bb:your final	Q@^LFG
bb:your first	/B?JTh
bb:your flat	7HFLWX
bb:your flight	LNBOIa
bb:your form	?KAH_P
bb:your free	[>]CU9
bb:your instalment	gT?IB3
bb:your is	?HhMa8
bb:your last	1=9D9t
bb:your late	^MBC<O
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	CAH9Ed
bb:your mortgage	aJGDBC
bb:your name	:KcKc5
bb:your new	3^">aa
bb:your next	aQ'Fh;
bb:your nominat	=FJNJf
bb:your notice	?M;n;=
bb:your number	ZI7FTT
bb:your old	OFLH;]
bb:your on	ME:J=a
bb:your parcel	:H8G5n
bb:your passport	=HNKe=
bb:your pay	3oGNJF
bb:your payment	]-1=DX
bb:your pet	JB=JKg
bb:your phone	9LWKC_
bb:your plan	TBGH4a
bb:your policy	QBa:GJ
bb:your premium	nD?NI5
bb:your present	FKtMH,
bb:your rent	h:HMD@
bb:your request	@L=XRZ
bb:your return	7LCK.u
bb:your road	:H;LLb
bb:your salary	1T>NJc
bb:your saving	1[=KEb
bb:your season	GMnJF3
bb:your service	9M_MEL
bb:your share	[X<L>I
bb:your storage	KObNM<
bb:your street	BJ7LCm
bb:your student	IIWL?R
bb:your subscription	:dcZG)
bb:your tax	RL2JbE
bb:your tenancy	DI=KFg
bb:your ticket	B@a@l*
bb:your to	iI@JAI
bb:your two	<IfMCI
bb:your until	;NsJ?1
bb:your van	INeMK=
bb:your vehicle	SFaMB8
bb:your visa	T_8ICH
bb:your wage	cO8H[<
bb:your wallet	dIOB?H
bb:your was	KMBNCe
bb:your water	aK9MFV
bb:your will	9ETMYP
bb:your work	>Lm@?C
bb:your ¤	A<ZLFX
bb:yourself by	lJJLC1
bb:zahlbar bis	OY7=<S
bb:zahlen bis	_I>HIF
bb:zahlen sie	vFD@3;
bb:zahlen wir	3ECLMn
bb:zeitraum :	BN;MFl
bb:zeitraum vom	aKGMLD
bb:zeitraum {x}	:H7IGr
bb:zelf over	hJHID;
bb:zes maanden	CDFJBc
bb:ziehen wir	LcAG=?
bb:zijn op	W>6J]A
bb:zimmer #	BIINFf
bb:zorg dat	kEICD5
bb:zu entrichten	pF@GC0
bb:zum {x}	iI9F?G
bb:zur kraftfahrtversicherung	CJLLHd
bb:zwar bis	_APU9B
bb:{x} #	d,]@a2
bb:{x} .	VU9F<N
bb:{x} :	cDMH9G
bb:{x} ;	RZ@-YO
bb:{x} a	a@YFAD
bb:{x} al	P>R>HV
bb:{x} am	eLAMC@
bb:{x} at	aLYMc3
bb:{x} au	;CVH:_
bb:{x} bis	.Ea:"b
bb:{x} date	_a=K?=
bb:{x} de	cUDMA@
bb:{x} do	>KANFh
bb:{x} due	_H_L<<
bb:{x} e	B>Z=HT
bb:{x} el	:BGMGh
bb:{x} en	TPR?XD
bb:{x} fin	ZKdJJ-
bb:{x} for	9L6MEp
bb:{x} hasta	NIp??3
bb:{x} in	[B?NJT
bb:{x} rechnungszeitraum	FLJMJb
bb:{x} report	HL@OFg
bb:{x} rt	EIINKa
bb:{x} so	QJ?J7_
bb:{x} t	"FJ<,j
bb:{x} the	ZA;K;Q
bb:{x} through	/GGFBc
bb:{x} to	%B_F=^
bb:{x} tot	-HB?Cl
bb:{x} und	Z>FBDZ
bb:{x} until	+DKBRZ
bb:{x} up	CNeKH>
bb:{x} will	@K]NAN
bb:{x} with	GL=NDe
bb:{x} y	SaS?*L
bb:{x} you	XNA>GY
bb:{x} your	EJ5AIq
bb:{x} {x}	~j";+(
bb:{x} ¤	c#6IAJ
bb:¤ #	aTGF9U
bb:¤ :	h<AL>@
bb:¤ am	gV?KL*
bb:¤ ante	SCE;;Z
bb:¤ au	YY,:=K
bb:¤ avant	WIA?GQ
bb:¤ bis	fD=DDA
bb:¤ chacun	=gEIH@
bb:¤ con	39cJLW
bb:¤ fällig	S/<LIV
bb:¤ für	=G=JJh
bb:¤ in	a?JMHD
bb:¤ jusqu'au	nKCMN4
bb:¤ le	gI7FC?
bb:¤ par	]aEHJ;
bb:¤ que	ADEIFe
bb:¤ sera	>eGKKF
bb:¤ si	U]<]C2
bb:¤ ttc	=O<EJc
bb:¤ von	V[LNN>
bb:¤ vous	U>KLES
bb:¤ {x}	4=aLL[
bb:¤ à	^9@DRF
bb:¤ échéance	N=?NNX
bb:ª rata	hIKKC9
bb:º #	AD@KKg
bb:à #	L4NE/b
bb:à compter	89GF<u
bb:à expiration	LKaNJ@
bb:à la	m/C28V
bb:à nous	^EF@^9
bb:à partir	3IB?;k
bb:à payer	RY475R
bb:à remettre	fJ<>S6
bb:à rendre	I<7@s-
bb:à régler	S9?@OU
bb:à son	?GmGB9
bb:à verser	t9AD</
bb:à votre	6U4W8l
bb:à échéance	3TaFBJ
bb:è bloccato	CL=LDh
bb:è fissata	KFIFj7
bb:è il	T=bE]2
bb:è stata	C>>MFk
bb:è stato	?=<I9p
bb:échue le	Q:?HFZ
bb:échéanc :	bFGNGB
bb:échéance :	c9DB;L
bb:échéance annuelle	=6WDFQ
bb:échéance au	N]9KFP
bb:échéance du	OOaDHF
bb:échéance le	:?_GDK
bb:échéance {x}	y:;NN'
bb:écrivez nous	;IZRW5
bb:édité le	>>:HAm
bb:émis le	DJGNIh
bb:émise le	CKJNKe
bb:établi le	BF>K[Q
bb:último día	j:M_@,
bb:último pago	4@KKLm
bb:über einkommensteuer	JLIMMa
bb:überweisen ihnen	4IMOJl
bb:überweisen sie	xFD>57
bb:überweisen wir	5LLLJl
bb:überweisung bis	zIIHC%
bb:übrigen termine	GLFKaB
bb:त थ	eGBID>
f:!	O3BRgH
f:#	HRIFLe
f:%	aE[?8I
f::	?OLGMb
f:;	G3dJXG
f:?	9yU.S?
f:aan	ARDFaM
f:aangetekend	<BcI=E
f:aanslag	U>?JWN
f:aanslagnummer	GKHNId
f:aanvraag	a;WF[1
f:aanwezig	DD4IaU
f:abbiamo	E[TF6T
f:abbonamento	EF6:?q
f:abbraccio	UM/YOL
f:abbuchung	T6i<C?
f:aber	FHZa@C
f:abfahrt	dH8KF[
f:abgebucht	Cf]A>6
f:ablauf	:=XC&g
f:able	bIVA8I
f:ablesung	FIBKFd
f:abo	[DP=ZF
f:abona	/g2LDX
f:abonada	6>gNEH
f:abonado	HFEMJb
f:abonar	La4DAU
f:abone	EIGMLb
f:abonnement	5POW<Z
f:abonné	;[:I;Z
f:abono	]5V8XE
f:about	%F_<<i
f:above	N]OJ1Q
f:abrazo	1RGZ]I
f:abre	aG6I5V
f:abschlag	BC@MKd
f:absent	=JJW?a
f:acaba	9]DaT8
f:accept	;?AVSe
f:acces	2HRWOS
f:accident	<CaDFH
f:accord	BHXK^@
f:account	MgBDCR
f:accredito	<8DLBl
f:accru	dC;IHC
f:acct	^KUM[>
f:accè	HJZK_@
f:achter	A>HB8h
f:acqua	QJTM>X
f:acquittée	:;YLI[
f:act	<LTMG]
f:action	RP;EC[
f:active	W[>HG>
f:actual	@C7Haa
f:ad	UELF:Z
f:add	cW_G66
f:addebito	7i9a-P
f:added	aDOHEF
f:addres	4DhKCK
f:adeyemi	?J<IEi
f:adjust	;F>LEn
f:admin	7DCMGs
f:administratie	L;UF@U
f:administration	CJFOIg
f:admission	bCAM?M
f:adult	AK>LMa
f:adulto	CI>Mk;
f:advance	/IQ[QO
f:advice	RN>O@c
f:af	1^J3EY
f:affect	9LJHaT
f:afraid	9H[_4Q
f:afschrijv	<aQW3I
f:afspraak	@IXB]C
f:after	eJZ^>3
f:afterward	JFZ?9P
f:again	HEf@.O
f:against	FEgHL>
f:age	9LLY?_
f:agent	]A-J>a
f:agre	^F;GDP
f:agree	HE<B^T
f:agreement	_ULE?H
f:agua	;B8D9q
f:ah	>FMX[D
f:ahead	=?XDC_
f:ahí	:Fd_=2
f:ai	?75>hR
f:aid	.6cG=K
f:akela	]H?K9W
f:akkoord	Z@EE^?
f:alarm	QIeFa6
f:alcuna	IAYN=V
f:alguien	EEBDp3
f:alguna	CI@?;i
f:all	G=9M@p
f:alla	0]p7%G
f:alle	DT[W;M
f:alleen	]ZUV8@
f:allegato	o;;I?@
f:allen	[E2;g=
f:allo	OX_I>?
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DFfE;F
f:already	S7"A1z
f:als	j4KU3M
f:also	eYDZB@
f:altijd	D>J]EV
f:altri	RBGg>C
f:altro	B:ZG/]
f:alumno	O;]LGM
f:alway	aEAF>T
f:am	S9KLXK
f:amende	bI@LYA
f:amici	=^3^MI
f:anche	OJI8Ea
f:ancora	H=X:<d
f:ander	ZPaHR8
f:andere	@FQFLZ
f:anderen	]E8R/b
f:andernfall	^FRUN6
f:angeben	XEAM>S
f:anmeldung	HXBJc?
f:anneke	aLCCOF
f:anni	J:R9Qa
f:anno	NIUVX?
f:annual	k*H@KE
f:annuale	aB?DBV
f:annuelle	AEEV;e
f:annuler	BCUAdE
f:annullato	4DFH<n
f:annulée	//3IGy
f:annuo	;IdMMI
f:année	2VI8/d
f:another	GYaY<=
f:ans	SHH7RV
f:answer	.AQBZb
f:ante	d2GDg;
f:antelación	ASUE?S
f:anterior	M5>BMg
f:anticipación	DFeKHA
f:anticipato	ILML@b
f:anticipo	JdOFEA
f:antrag	=@_:?R
f:anual	[6T>0M
f:anualidad	BFPA9_
f:anula	dQ>KG?
f:anulada	5<3K:s
f:anybody	7FdD4U
f:anyone	U<C8SZ
f:apartment	PI<D^V
f:aperta	F;GE?a
f:apk	?C;J6q
f:apologi	6CIMGn
f:appeal	J?SD/b
f:appear	SKIL>X
f:appli	ECeF2M
f:applicant	KNILLa
f:appointment	3D;CfO
f:approv	0F8K>x
f:apr	KF@KD]
f:april	>B=M?l
f:aprè	hI/a"T
f:aquí	aM?G9V
f:arbeid	>IVK>[
f:arbeit	NO@MJc
f:arbeitsprei	<FjH99
f:are	]KZWL;
f:area	WJZM]<
f:aren't	7HfKJL
f:around	5GtG3=
f:arrangement	A[aH?H
f:arrear	iT;HB<
f:arriv	6I<UWX
f:arriva	NL>UBa
f:arrival	KLBNBg
f:arrive	0O<^H[
f:art	(2QTTT
f:articl	DJDM5m
f:artikel	7<BTPa
f:as	M*2HYm
f:ascensor	<j2?JK
f:asegurado	EH_L?H
f:ashworth	IK@UHa
f:ask	KFP>SS
f:asked	>?BGbS
f:asking	>H8Jaa
f:assemblée	g@KNH;
f:assessment	<G5E7|
f:assicurata	WH<KH]
f:assicurazione	AaDI7H
f:assur	ZI_L>=
f:assurance	4^SC9Y
f:assureur	_@CJKN
f:asunto	BA:K:t
f:así	[>YJDI
f:atención	?D7B=m
f:atentamente	BH(0Rj
f:atiende	<JBXCb
f:att	s<4H8/
f:attach	]<5HDR
f:attend	-ADAV^
f:attestation	=ZSLHQ
f:attivo	[B0OGY
f:attract	gI3FQ3
f:auch	[.c0Y5
f:aucun	NL^42P
f:aucune	P]>GEO
f:auf	XN_R+E
f:auftrag	HB=D9i
f:aura	X@JFaB
f:aus	=I,/Lv
f:ausgeglichen	AMOOOa
f:ausgenommen	:GX>:]
f:aussi	VIELh8
f:australia	KNCOEc
f:author	BM>MOY
f:authority	E@gIDK
f:auto	CNB4hQ
f:automatically	b:BR@S
f:automatico	*d[7TG
f:automatique	>i>?aI
f:automatiquement	F]CJ@Y
f:automatisch	IWH2+_
f:automatische	7gJY6E
f:automática	7TGC<b
f:automático	:q2KI8
f:autopay	CaCK:Q
f:autre	dOc=C6
f:aux	DNR=XQ
f:außer	BESDh:
f:available	bX?^P5
f:avant	2YQ=aF
f:avec	a'PZEK
f:avere	=XPY7P
f:avez	9V^;2R
f:avis	hV<]5>
f:avise	DR>L@d
f:aviso	ZJ;a2N
f:avoid	ad>E>;
f:avviso	o>U@5?
f:avíseno	=Q;C_M
f:award	6KCOHo
f:away	PJjL@E
f:años	<NR2WR
f:b	COHG"n
f:bacheca	^BaCQ4
f:back	VFLJ<X
f:bad	CLZL7e
f:badge	=D_JEJ
f:bag	;GcL3D
f:bail	^_Z?.5
f:bailiff	MMNM?W
f:baja	5[:TRX
f:bal	<FfNM=
f:balanc	eGDLKB
f:balance	DBNOHa
f:balie	>?MH>f
f:ball	VJ9BaF
f:banca	KV5A5f
f:bancaria	-sGD;A
f:banco	WaY^H1
f:bancontact	65<L@s
f:band	GKMNAd
f:bank	XV3HCY
f:banque	MaXLK@
f:bar	Q5^1XA
f:barca	>CQK9a
f:barn	8H7JaP
f:base	<FALBm
f:basic	6GTLJ[
f:basta	9_TZ:@
f:battery	MLeNJ=
f:bay	KESH5U
f:baz	aF;E:H
f:beantragen	YLdIV6
f:beantragt	=_^LL:
f:because	B3a[:M
f:bed	I@VH3[
f:bedankt	JFBK=e
f:bedrag	WL'AGU
f:been	JO@>Q]
f:beforehand	8Oc?:N
f:begin	q>7F7N
f:beginnt	;KX@9g
f:begint	9F6E^c
f:beglichen	3?dH>T
f:behalten	=C][;P
f:behandlung	IKGMDh
f:bei	V>NL^C
f:beide	8EBLHm
f:beim	TA_[S,
f:being	fK9B0T
f:beitrag	[SKU-J
f:beiträge	?D2c7b
f:bel	BE6]D^
f:beleg	aCRLGD
f:belege	bJFJHJ
f:bell	5UZI4V
f:bellen	n?H[<3
f:below	6BOGW[
f:belt	XC;JFQ
f:ben	O>OGQK
f:bene	<ABZ5d
f:benefit	#[2@8r
f:bent	a1I@aF
f:bereit	d;G?2Y
f:bericht	-QEUWV
f:beroep	_GBL@R
f:berth	b@RFM@
f:bescheid	GB5E<t
f:besoin	:CSTKV
f:best	NF.?W_
f:beste	3S1C5q
f:besteht	aZYCI.
f:bestellt	ON;c=E
f:besten	IKGMGb
f:betaal	V<J_:F
f:betaald	F41>Za
f:betaalt	H3DaZJ
f:betaalwijze	4m;KM5
f:betal	_06HBZ
f:betalen	KC-C,r
f:betalingskenmerk	e^HA:5
f:betrag	FFCP4f
f:betreft	Q?3I>q
f:betrifft	DJ8KJj
f:beträge	dFEMHA
f:beträgt	HLY@QM
f:better	RIfG>=
f:between	+V*AX[
f:beurt	_ECI8N
f:bewij	<=XIYM
f:beyond	>KbK>H
f:bezahlt	C6Q<Q[
f:bezwaar	WS?C5Z
f:bici	QID@>a
f:bien	_E>9GW
f:bientôt	2R8b2c
f:big	6EI>cH
f:bij	d"NAAT
f:bijdrage	YS7XFF
f:bike	AKDN;i
f:bill	PA>IFa
f:billet	@IOM;k
f:bin	HC8JW_
f:binnen	L/?QJb
f:bins	bHGJ[;
f:biscuit	>JTF[I
f:bisher	7>EPZa
f:bist	<Y_=?H
f:bit	<JTMZJ
f:bite	fCAK=G
f:bitte	WLT-RK
f:bizum	Y?;GIS
f:black	3I1BiD
f:blanket	FOIOMa
f:bleiben	4=>[7j
f:bleibt	eTFMI?
f:blijft	X4eUA:
f:blijven	@>oE:A
f:bloccato	CEiI[>
f:blood	>FTK8Z
f:boat	iZMLC0
f:boete	:9GAOk
f:boiler	4DO9Sa
f:boise	GLFMGa
f:bollettino	n6MG<:
f:bollo	;HPJ_G
f:bon	@^M8m/
f:bond	a@@BVN
f:bonifico	^'QB9O
f:bonjour	9CB@=m
f:bonne	5@O>Pf
f:bono	M?JH<e
f:book	<9:=wG
f:booking	FMaN?D
f:boot	WI[HW=
f:borrow	:IHI[W
f:both	/C8K]a
f:bowl	HL=J=i
f:box	7V4cC^
f:boxe	?XIH6_
f:boy	JLIOEf
f:bpay	l<GK::
f:brand	]JFD>Y
f:brandt	>M=LYa
f:brauchen	,bZ?TH
f:break	MFcU1F
f:brengen	MMIMFa
f:bring	C<@FaX
f:bringen	GNYN=S
f:british	eaNJH2
f:broadband	]J@K@P
f:brother	<LEMWT
f:brought	@EZL>R
f:brut	JE>NLj
f:brutto	KKAMKc
f:btw	?UAE:d
f:buchen	@7a@>Z
f:building	NObOO>
f:buiten	@D9IXU
f:bulletin	a7BV7H
f:buon	?I@OgB
f:buone	>a4XPS
f:bureau	4F34i[
f:burn	VF4E;d
f:bus	DG8AYa
f:buse	INCM;h
f:busines	dB3[0G
f:busta	kMCBF6
f:but	]>QDLG
f:buy	M@[FUK
f:büro	T;a?2O
f:c	B^W<*W
f:c'est	8M<gJO
f:c'è	:Q8EeO
f:ca	7D4?&~
f:cabin	aJAL^6
f:cada	A9)]Tb
f:cadeau	YaUa56
f:caduca	ACLLAk
f:café	<K7BKa
f:caisse	W;OGSM
f:caja	)O^LSV
f:cajero	X]JNM:
f:cake	<B;IgG
f:calendar	6EaIHQ
f:call	9PLAfJ
f:cambia	R7@7YW
f:cambio	9Z7FYU
f:came	NC@IXR
f:can	9[T:LZ
f:can't	:5gba,
f:cancel	OmLUm"
f:cancelación	UWP[j*
f:cancelada	8>=NKk
f:cancelar	FaSI];
f:cancell	T4)=1q
f:cancellation	VA.Yk3
f:cannot	R<cA[6
f:canone	N2^VU=
f:capital	4;[LHc
f:car	:AnA9I
f:caravan	AIaZ8E
f:card	[C[KV<
f:care	1@aJ=_
f:carer	FIaM<I
f:cargará	FB:GIi
f:cargo	NjG31J
f:carico	SZ4G]=
f:carnaval	8X<K6d
f:carnevale	J@C^^?
f:caro	>B8WMa
f:carpet	AMBKBe
f:carri	L4C4eT
f:carry	6K[SUC
f:cars	>E7I4o
f:carta	N%kR;?
f:carte	:=cb/D
f:cas	SZHYV;
f:casa	)4SFv0
f:case	?IH?>i
f:cash	ePM;Q<
f:caso	aWB<OC
f:cassa	IKELAf
f:cassetta	^CZB<;
f:cat	DLGLCa
f:caus	?YCKGa
f:ce	DJUa?R
f:cela	@GED>f
f:cent	E?eF9A
f:centre	X=QV[:
f:centro	2Fi=H>
f:certificado	XA@aPJ
f:certificat	FB_?3S
f:certificate	CL]=?O
f:certify	DI;KCo
f:cette	R:UZBK
f:chair	dGIKDF
f:chambre	FGX?/l
f:chance	EHZKa?
f:chang	CVJD:]
f:change	BO^3;Y
f:changement	:^?H:i
f:chaque	>TaY>=
f:charg	LVXE=Q
f:chat	ID;HQa
f:che	E]aRI=
f:check	a/J<j<
f:cheer	=B.QJj
f:chequ	tFCG=1
f:cheque	^ME@3Q
f:cher	<C/J;{
f:chez	N@bAW>
f:chf	>K]N9T
f:chi	gNXKV0
f:chiamate	:E^KEI
f:chiavi	NCb@:K
f:child	LD2CCo
f:child's	eIHOB@
f:chiusa	KG:;3k
f:chiuso	;[=<aK
f:choisi	cM8JJF
f:choose	4:nFK=
f:christma	*F>I0~
f:church	MNENHb
f:chèque	j%V=_6
f:chère	=@7H<q
f:ci	5cO%VN
f:ciao	M?5;3p
f:cierra	]I>I>X
f:cinco	9[WHWG
f:cita	6CWG/c
f:city	]L[LI@
f:claim	ITVC'_
f:claimant	DMENJf
f:clas	U5a<W>
f:class	aGYI;E
f:clean	SEII:S
f:clear	:<ZDUW
f:clerk	TD:K;a
f:client	C?NACj
f:cliente	D]A=0Y
f:clinic	O@4BHb
f:clos	M1VNFY
f:close	R[QD4M
f:club	^8;U?U
f:cláusula	=WcDC=
f:clés	CJaJAG
f:cm	BFCI8n
f:co	Z>_E?=
f:coach	0E6HNd
f:cobertura	UZSE<F
f:cobra	AE9JCm
f:cobrado	%35JH{
f:cobranza	ZF8D:^
f:cobro	8<?]Ha
f:coche	DDSG@W
f:cod	DI;YCh
f:code	dBOSU>
f:codice	R=SGZG
f:coffee	=EOI[G
f:coin	OZIL@T
f:cold	]L:GXR
f:coli	MKEY8a
f:colin	UJAK@Y
f:collect	)USBHe
f:collecte	?K@G[W
f:collection	YGaG>G
f:college	SGeH=>
f:comandante	ENDGDb
f:comedor	;C6L6t
f:coming	E<Ba]J
f:comité	SCaGZ@
f:comme	S6cD>G
f:comment	GI:JeC
f:committee	JBB>aT
f:communication	s=6D>1
f:como	EMYU)R
f:company	?S_HUI
f:complaint	KN<LKf
f:complete	GLcL@E
f:compost	IL<BEa
f:compresa	BCNIh9
f:compreso	DKN^?K
f:compri	9FaF=a
f:compte	M_=4NQ
f:computer	@NbHDA
f:comunale	E:HISZ
f:comune	OXA:7^
f:comunidad	m33H[@
f:concepto	a>6A<P
f:concern	ME7LBe
f:concerne	DIBNHj
f:concert	aDRI9P
f:concession	88UI;h
f:concessione	DK8N>e
f:condition	3;^BJW
f:condizioni	Y?3ZAY
f:condominio	g>DIA<
f:confirm	4G=K>s
f:confirmation	BG>LBl
f:conforme	6URE9_
f:congé	>DjHBC
f:consegna	?_b@?;
f:conseil	@L?N5o
f:consommation	8aITEV
f:consulta	=[WEDQ
f:consumi	HL?M@h
f:consumo	:OAJaT
f:consumption	INHOId
f:contact	<@=FVa
f:container	dJCH@R
f:contant	2F@IHs
f:contanti	QBM<6X
f:contatore	CJ7J8s
f:content	aaaL<6
f:continu	CKFGFa
f:continue	)Wdl52
f:continuer	IGcMLE
f:conto	Gv/S/8
f:contract	:U>VQV
f:contrario	pDG@T*
f:contrato	^HT;1R
f:contratto	AT>T.i
f:contributie	BMERKa
f:contribution	1IHM_V
f:contrôle	;F=F@n
f:convient	>D]IAQ
f:copi	WBSI5V
f:copia	6TiHK>
f:copie	XE;L]G
f:copy	FRKB.b
f:cordial	5Y:CWZ
f:cordiale	@BDaPO
f:cordiali	8@T]YD
f:cordialmente	=;8A<t
f:corner	@MXL9W
f:correo	8VV]6L
f:corso	3PB>5m
f:corte	q<YII/
f:cosa	5UWRXB
f:cost	K>QaMN
f:costo	7Aa:7X
f:costume	dJ<I@V
f:cotisation	12[^9L
f:couch	IK@JDc
f:could	P?REWK
f:council	0BZG6a
f:count	WYRS7E
f:counter	^X5EaC
f:county	AGNI>b
f:coupon	iA>J6U
f:courrier	>HLP]G
f:course	ZD[E'J
f:court	[CCC/]
f:cover	jPV8)?
f:coverage	FCbB;P
f:cr	BILOJf
f:credit	9==PLn
f:credito	e]=J?>
f:cross	PDFD9a
f:crown	aC]GS=
f:cualquier	STJ?8S
f:cuatro	9JLFYU
f:cubre	6AYC6Z
f:cucina	FM>MGd
f:cuenta	Rj86,G
f:cuota	S[E@]D
f:current	1^LPEV
f:curso	9ZYK@J
f:customer	I;PAQW
f:cut	4DUF:_
f:côté	JCPO:R
f:d	D2G:%s
f:d'année	;?_;]E
f:d'assurance	RZ?JEN
f:d'avance	FKaG>N
f:d'ici	>9D8ZY
f:d'identité	>JGDZN
f:d'un	R:Y@a=
f:d'une	RER@8W
f:d'été	LLYMd9
f:d'être	?E@I9l
f:da	;HeKZE
f:daar	?=Q@-j
f:daarna	OMPMa?
f:daarvoor	EWdLA9
f:dabei	aFB_9E
f:dafür	QRK;<V
f:dag	K=E>Ff
f:dagen	'XS8FY
f:dagteken	]HGJ@T
f:dagvaarden	VF@IHU
f:dahin	i=OK@=
f:daily	_HdJH4
f:dal	FVQS4S
f:dalla	G8Ha7[
f:dalle	SDEI3d
f:dan	U9oZa"
f:danach	QC^_(?
f:dank	^.5D<V
f:danke	NUNB/a
f:danken	Sb8K@K
f:dankend	:=CI@n
f:dann	M9rU53
f:daran	aF;_AD
f:dare	aB^JE;
f:dass	a@FD@X
f:dat	XAIJ:a
f:data	NKTX2J
f:date	V;GKVT
f:dated	JJ2G>q
f:dati	:KEHbU
f:dato	ODXI=N
f:datum	M?aF=N
f:dauert	JGYC@Q
f:days	LTXa*P
f:deadline	6@FNGo
f:deal	AL8MAm
f:dealer	LOaMJA
f:dear	%71@_d
f:death	?I6MGq
f:debe	:::TaO
f:debit	6{5O/M
f:debt	oK7J9:
f:december	a0OEBM
f:decision	OF>JYN
f:declan	_D==:a
f:declaración	6@<]>e
f:decorso	MI_@<@
f:deduct	Qa3HGK
f:deductible	<IhKHB
f:deduction	EA;KJf
f:deel	Ve9I:4
f:default	aB@MMD
f:dei	U<0^ER
f:dein	9YNA2^
f:deine	=E>JJh
f:deinen	eD6Bb3
f:dejar	EJXaX7
f:deje	U]7EWA
f:del	]V@G;W
f:delay	TJ<K3h
f:delen	[E?HUI
f:delinquent	iIMNN7
f:deliver	GT,L>r
f:delivery	TF6JHY
f:delle	,7I:Pp
f:delà	eFaQ57
f:demande	[6QSOG
f:demander	AFJG8e
f:demandé	C?D6Va
f:demeure	KB@JHa
f:denken	7YBM?Z
f:dentro	@I=[TP
f:departamento	CLBEgC
f:department	9IWJ]Q
f:departure	:E:LaI
f:deposit	.9>>Vi
f:deposito	XBSJ;J
f:depot	VI<Hb>
f:depui	HRaCd7
f:depósito	9@WH@V
f:dernier	]@Z>6H
f:dernière	<d;LWG
f:derrama	Rk6D:5
f:des	;;@Oa[
f:description	TI;LD_
f:descrizione	G@DLIf
f:descuento	Ma9G>G
f:desde	P:cO'O
f:desea	:LNZUJ
f:desk	JQkT.=
f:despué	QPcUa&
f:detail	W?bFQA
f:deuda	X@.C>X
f:deurwaarder	WG>KEV
f:deux	TLb7;G
f:deuxième	2F^Y6M
f:deve	#K7WSc
f:devengado	DL:MEk
f:devez	LB>JbJ
f:devi	8UXT5U
f:devolución	R7bFEG
f:devuelto	5:<D_N
f:dezember	NCCKCa
f:di	DNZ3YM
f:dica	FDZL?R
f:dice	M=eN9E
f:dicembre	4AaMFa
f:dicha	FIIMKa
f:dicht	CF8FXZ
f:diciembre	g5/H;N
f:didn't	@FBMAj
f:die	FOkF4N
f:dieci	VI<H?c
f:dienst	DKGMKd
f:dienstag	VLZIX>
f:diese	YMHB;S
f:diesem	]?YA_9
f:dieser	OK1Z<a
f:diez	GKaI@O
f:difetto	nK8EB9
f:difference	JNEOLb
f:diffida	BF>K@m
f:diga	4aVE]:
f:digital	;GL];V
f:dikke	@A<AUX
f:dinner	2EVHc>
f:dios	UA;C<a
f:dir	CJUJ:_
f:dire	@TLZ0Y
f:dirección	?BZHAU
f:direct	?|"N2G
f:diretto	La0<@Q
f:diritto	RBUF>T
f:dis	EUQE@U
f:discharg	aJ<FDS
f:discharge	JM@OFg
f:discount	<WCH]R
f:disdetta	9I_BHO
f:display	7;lHB>
f:disregard	AN:NMm
f:distinti	RLa<F?
f:district	DGCI=g
f:dit	QY*8EV
f:diversion	FK:IPa
f:dix	UEPH>U
f:dl	EG@NDh
f:dni	EEeB^7
f:do	/PHUQa
f:doce	@Je]<3
f:doch	9[a>V9
f:dock	INGNAd
f:doctor	OCoI7<
f:document	T9DGAa
f:documento	a@>H9R
f:dodici	?HG^RH
f:doen	0LOPWU
f:does	>Pfb2G
f:doesn't	M<QQFX
f:doet	]=a?X3
f:dog	>BcKWC
f:dogs	6MHM^M
f:doing	@LXM[D
f:doit	[@ZEFH
f:dollar	ER8NGa
f:domiciliación	PfC=I8
f:domiciliado	Bk@GDC
f:domiciliation	GdH@>A
f:domiciliazione	9m;MH6
f:domicilio	CARa>K
f:domiciliër	9c3V;S
f:don	eARE^2
f:don't	?LeUM?
f:donc	A;?B<t
f:donderdag	=GAK7o
f:done	K>>R_O
f:donne	RJ[J<Q
f:donné	CFfAHB
f:door	2aIX<U
f:dopo	JHQo4@
f:dos	E?[IVO
f:dose	7DCJVX
f:dossier	P8H?4c
f:dott	SEFK7b
f:double	>L@NaL
f:douze	ECKU?[
f:dovrà	OKENaA
f:dovuto	0]0X1_
f:down	4]]CLQ
f:dr	.A1C.~
f:draft	_ZENG?
f:drei	S<aaM6
f:drie	/OZ6(^
f:drink	AJAGRa
f:drip	>MFMHg
f:driv	T=bG1C
f:drive	MAfEZ:
f:driver	aD0FRR
f:droit	;LZJGP
f:drop	O?7EaP
f:due	_;DQMQ
f:dues	VK<LBa
f:dura	3Z5AYZ
f:duración	<EZH:^
f:durante	>DN]CL
f:durata	ZB";=q
f:durch	ZV3C7E
f:during	7MBa<_
f:durée	>DUDRN
f:dus	/Z9:YV
f:duty	VGW@8M
f:dwell	KMaLLB
f:dès	Z:HLXB
f:débit	PeSE=0
f:débito	@fZ?V2
f:débité	<]9^@C
f:décembre	a7BMAR
f:défaut	iAa^8-
f:déjà	dDZB=;
f:délai	Z;QUR:
f:démarche	7UBKId
f:départ	QUXE9R
f:días	(EZTSO
f:dû	@=WIEa
f:dürfen	?KELGg
f:e	S:UJ[F
f:each	iBR9]8
f:earlier	6GrF9A
f:early	0:7c[X
f:easter	<SiE/O
f:easy	FLSCf9
f:eat	>AaJ0M
f:een	BWPX/W
f:eens	@S=<T]
f:eerder	>@a<AR
f:eerste	^:Pa+D
f:eet	HLAaUC
f:efectivo	C83J?h
f:efecto	UF9_?J
f:eft	]D?JDK
f:eigen	=VTH]O
f:eight	9]UJ[?
f:ein	RF]X9E
f:eind	KLFNAg
f:einddatum	ECGE8j
f:einde	YD2G/e
f:eindigt	Z_6EY5
f:eine	Y5g1@C
f:einen	_:GIEO
f:einer	T=Z<WH
f:einfach	,?abX@
f:eingang	a[7BYC
f:eingegangen	aA<L:L
f:eingezogen	7fACGS
f:einkommensteuer	DHCMIf
f:einmal	K>eW@D
f:einmalig	@?aMDF
f:eintritt	HJ:NDk
f:einwendungen	JIKJDa
f:electricity	]>YK@G
f:eleven	<JV?7b
f:ella	1@YHM]
f:elle	RLHR.]
f:else	=KLUTV
f:eltern	BC5F_Q
f:email	&N=MTi
f:emergency	<MSMZK
f:emissione	aFJHGE
f:empieza	TGaC<G
f:employee	FL7MKj
f:employment	?LaH@P
f:empty	2KjLR=
f:en	L[a@N@
f:enclos	X:[M<N
f:encore	@DEI>i
f:end	GNTG/a
f:ende	:AK_NP
f:ended	<SYZW<
f:endet	/mR4PL
f:ends	_:@:i>
f:energia	@HTLEU
f:energy	>aACN_
f:enero	*C/;3|
f:enfant	LE2XXO
f:engineer	.=ODST
f:enjoy	BFF[f;
f:enkel	WDQJ@M
f:enough	QhVH;2
f:enroll	^A6JBf
f:enrolment	eF>KCA
f:ensuite	Y8q0V,
f:enter	8IDK>n
f:entfällt	U7OF7e
f:entidad	eE:DCF
f:entiende	=ENa>Q
f:entonc	29i>1R
f:entra	7DCKHl
f:entre	3>aRJO
f:entrega	:H]BRM
f:entri	KJcHb1
f:entrichtet	AM]E<R
f:entro	HL?I[T
f:entry	/ESHVU
f:entrée	?L;J<m
f:entstehen	XCTI<M
f:envelope	OE9GRZ
f:environ	cE?J=C
f:equipo	TXF6JT
f:era	PCPI<W
f:eras	EKpI95
f:erfolgt	RAdU<<
f:erhalten	/BTDKh
f:erheben	JKJJFa
f:erhoben	aH?MKM
f:erhöht	KF?[AW
f:erledigt	>JAGaH
f:erneuert	KKaDED
f:erneuerung	GV@SEX
f:erop	R>Ja8D
f:erreur	DGAL@i
f:erstattet	LO@[HU
f:erstattung	X:<LAX
f:erste	jCJE;F
f:ervoor	DDEHAc
f:erwachsene	<RSJUI
f:es	LSP4KU
f:esa	QabWF2
f:escrito	:aKO>W
f:ese	K+oGJ>
f:esos	6Z2>^[
f:espace	:bG[E>
f:esporre	0@hMJH
f:essere	1TKDmC
f:esta	JZU?XC
f:este	VYBc-G
f:estimado	W9DE?a
f:está	eX=?3H
f:euer	FKAN9k
f:eur	Z5H<BX
f:euro	F:OZCX
f:even	M)VWEQ
f:event	EL@MFi
f:ever	BKAGQa
f:every	V:P9e>
f:everybody	YV5FIK
f:everyone	2aRFOV
f:everyth	^H>APV
f:exam	eG0KS?
f:examen	OIaE=G
f:examination	^H>G3N
f:example	@7P?C_
f:exces	@ITLGR
f:exchange	6H^K@X
f:excl	KMjMB;
f:excus	DOCN?g
f:exigible	DMINNa
f:exit	6BVY>T
f:expect	2DBKHn
f:expir	KO5DdR
f:expiration	?ERK>^
f:expire	LXYI7J
f:expiry	8FOIDi
f:explain	BNGKCg
f:extend	8EJ;7c
f:extension	Z]?BEZ
f:extra	ROSC;S
f:extract	C[=KRU
f:f	R3?AgG
f:fa	V<a:[<
f:face	aL8H?Q
f:factura	[6B?QV
f:factuur	P8KG;]
f:fahren	CW;IZL
f:fahrt	XHCF<[
f:fail	eHSI<B
f:fair	FMS[;_
f:faire	*WIAC^
f:fait	b5_;Q<
f:fall	dIA1aC
f:fallen	ZJ:CFc
f:falta	L]aFA@
f:fam	EHJMFe
f:famili	gI_EI/
f:familie	AH<LCi
f:famille	l:MIH6
f:family	3?=IjA
f:fancy	TDbM@@
f:far	SI;LDf
f:fare	4[@VB]
f:faschingsdienstag	IMBLKa
f:fascia	KMANLc
f:fase	JLIOJb
f:fast	:J[GPS
f:fattura	O(L<5c
f:fatture	VF@GaH
f:fault	CKPL>_
f:faut	@KZLa?
f:favor	d52CaH
f:favorable	BE9L@k
f:favore	MF>XaC
f:febbraio	aCLD>I
f:febrero	P;UDFV
f:februar	DHTd:F
f:fecha	GIJ^1S
f:fee	R@4LR]
f:fees	O>@UH^
f:feet	9I[HaD
f:feliz	GB@FbH
f:female	@LDNIe
f:ferie	:ICMKm
f:ferien	]A?CHQ
f:ferme	aL@H?U
f:fermé	<HW?aF
f:fermée	HJFMAe
f:fest	IC4JBn
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	UaWF9A
f:fibre	9IDBXh
f:field	FFNJ>^
f:figura	FJE?Gf
f:figure	ML=_CL
f:file	YTUAY<
f:fill	&EaB=h
f:fin	HVC;)a
f:finale	F5;H_P
f:finance	c<XJ<A
f:financial	cIBI>A
f:finca	W]AK]9
f:find	>BEIRg
f:fine	[;@K6a
f:finger	Ca<MCV
f:finisce	8D5XYX
f:finish	a@cF3<
f:fino	G?YNSM
f:firm	RLWLa:
f:firma	9[THYC
f:firmato	BHTL9]
f:first	]5aAP>
f:fissata	GXZNH>
f:fit	bK>J?P
f:five	KZa?a8
f:fix	_D6J8R
f:fixe	@[PKCL
f:fixed	2Z2G9n
f:flat	VE2Gj?
f:flight	aGKHY@
f:floor	<QKLZO
f:flower	?LAJ8k
f:fois	eJM=U@
f:folk	RNB^?O
f:follow	n=OAO=
f:fond	U8GF2_
f:food	h>@AU6
f:force	SX8J8N
f:forfait	]CeI@9
f:forget	9L]EBM
f:form	8@U=Va
f:forma	<fJQEB
f:formule	@B@GSb
f:fort	>M_A:R
f:fortnight	?MWNAY
f:forty	;MXJ4c
f:forward	:E>LBp
f:foto	MUL<WL
f:found	9<cG7X
f:four	a>QBTB
f:fr	ORPNa@
f:fragen	6a=D=^
f:frai	@*YNaI
f:frame	[IlCR,
f:frau	AC2G;v
f:free	?2KKKb
f:freitag	<FUEe=
f:fresh	8H^KFY
f:freundliche	WGaMU>
f:freundlichen	N_9L5U
f:fri	7E1E]Y
f:friday	n@BC6G
f:fridge	=LCN>h
f:friend	:IaM@V
f:frist	2<aIVL
f:fristlo	dG@EBC
f:front	IQcU2@
f:frontscheibe	CHbBKJ
f:ft	TGAM>a
f:fuel	?I]K?O
f:full	/-RLSe
f:función	CF@IUV
f:further	X7AQ5[
f:fällig	S>0H@_
f:fälligkeitstag	=]HKFP
f:fällt	CFLIHa
f:fête	?aXJ8H
f:für	8^aQMF
f:fürs	6_:HKa
f:g	@TRA+_
f:gaan	W>fS.C
f:gaat	YQK?KM
f:galette	aH4a4Q
f:game	SLZL4O
f:gap	JNlOM5
f:garage	aCCW=M
f:garanti	RT5Q[T
f:garantie	E9JA4m
f:garantía	QSX:b<
f:garanzia	CF4F7p
f:garden	^Q6F?L
f:garder	B8cC8L
f:gas	P_=ROI
f:gasto	E/bG]F
f:gate	aMZCP=
f:gave	Q]@EFU
f:gb	;Ol><D
f:ge	AGYT5T
f:geachte	@F=LDo
f:geben	d9.DVO
f:gebruik	aH@E>^
f:gebühr	L>f<P=
f:geehrte	CH@KCh
f:geehrter	@H?KDi
f:gefragt	CH?K?k
f:gegen	_C;F@W
f:gehen	JL8VBg
f:geht	a?H-MV
f:gekündigt	CA^:AP
f:geld	E:)<_Y
f:geldig	IB;HT]
f:geldt	^MaS3:
f:gelieve	a:BKXA
f:gemeinde	FMAMEd
f:general	5GX:C]
f:gennaio	IDBI?g
f:gent	[C4<QR
f:gentile	&L@;Mp
f:genügt	=B[Wa7
f:geplaatst	CC:aDV
f:gern	BCcOAI
f:gesamtbetrag	r39LF3
f:geschlossen	QM4X/^
f:gesloten	QVW]9@
f:gesperrt	@FJA-e
f:gestructureerde	dFHJE>
f:get	?D_C6]
f:gets	HBUCeA
f:geven	;B9K[a
f:gewohnt	BG;MBk
f:gewone	^CN^<4
f:gewoon	9Ag]8C
f:geworden	ENCLHa
f:giada	KLCM@d
f:gibt	_DKB[@
f:gift	1BUI6]
f:gilt	<C@d0Y
f:gino	dKD>0V
f:giorni	CXNP=V
f:giorno	,3]:+a
f:giovedì	5YTD7[
f:girokonto	2^cC=J
f:give	,Xb@5X
f:given	OBcX/@
f:giving	9ZPIZE
f:già	E>fCd3
f:glas	]HdL^/
f:glass	@L9Lk=
f:gli	M>FZJT
f:glov	CMDLdB
f:gmbh	NZ1J:L
f:go	aH[2CD
f:god	8JIKFj
f:goed	D].APU
f:goes	Y0QPSG
f:going	M=a@LH
f:gold	?X?^AM
f:gone	8^RaBF
f:got	VBaHT>
f:graag	:ZcG0E
f:grab	8?[<9V
f:grace	f:KGC=
f:gracia	i=EE'W
f:grant	IEGE-n
f:grati	#2TWWS
f:gratuita	_I:Fi6
f:gratuite	AGBDbG
f:gratuitement	FUaG]9
f:gratuito	4<SHdA
f:grazie	l1@?PD
f:green	aABb-S
f:groet	ONT]3O
f:groeten	3<JV*i
f:groetj	WTWM@I
f:gros	DA(]1n
f:ground	FKaL:V
f:group	=L@KQb
f:grund	LBJH6o
f:grundgebühr	V4EIGQ
f:grupo	D?SEaH
f:gruß	_@N<RA
f:grüsse	RH[L6M
f:grüße	-SUF_D
f:grüßen	Q^:K;P
f:gst	FL>M8l
f:gto	?F<MBk
f:guarante	I[_IL5
f:guarantee	7CAF=n
f:guard	[L@KGN
f:guardamo	AJBEbE
f:guest	6a3F[G
f:guichet	EC^HX@
f:gut	9GSAO[
f:gute	aDCS2R
f:guten	>BKF<f
f:guthaben	RA=KIV
f:gym	>aIK@L
f:générale	dDDKE@
f:gültig	4a_C2J
f:h	aJ@?NP
f:ha	WZ6?*e
f:haar	GJCKf=
f:habe	a;>BAX
f:haben	KBIGCa
f:haber	HF_<n+
f:habitual	@B[MGT
f:habrá	G?aBGG
f:hace	SWMa8>
f:hacer	FY>;1c
f:hacerlo	_HINY2
f:had	/T0>_a
f:haga	XR[V<9
f:hai	;fWH=B
f:hal	@G>DRX
f:halen	Ha?K?F
f:half	IEHMaL
f:hall	DY*>_Q
f:halle	Ra;IBP
f:hallo	7C-H8y
f:halten	RJ@J>b
f:hand	c9a<C>
f:handset	@LOHDZ
f:hanno	?N7IW_
f:happen	BPaD<I
f:happy	+IRWCd
f:hard	jG5Y;=
f:hartelijk	f:<ICB
f:hartelijke	1Ce_/8
f:has	NYKO=T
f:hast	;U>G;g
f:hasta	3RNEUY
f:hat	]="VaV
f:haus	@GSG9b
f:hausrat	6i;HFE
f:haven't	ZC/FWa
f:having	BJFNJb
f:hay	H9=aRS
f:he	[@QBWB
f:he'll	4C?IQh
f:he's	7JaI=a
f:head	WJOI1a
f:health	J6ODJ]
f:hear	AO=adH
f:heat	GA1H]X
f:hebben	<=IEYT
f:hebt	/fTS]9
f:heeft	K/=<+t
f:heer	=@4G;u
f:heft	HMaW9V
f:held	PPj<R7
f:hele	aD8Z6U
f:helft	@YEMHX
f:hello	FC^D4J
f:hem	7@d7b;
f:hemo	1YK:XR
f:her	NAR?^H
f:here	]:K9LL
f:herinner	ECBa@X
f:herr	c=S?,L
f:herzlich	8D:A^Z
f:herzliche	4;R?aF
f:het	GL]:AY
f:heur	]?8DQQ
f:heure	SF6@h:
f:heute	EK[=>^
f:hi	54.=hB
f:hier	JJ[E:X
f:hieronder	@J]G,_
f:hiervoor	V^VHC:
f:high	[LZMZ=
f:hij	1WZ]Y;
f:hill	WMCH<]
f:him	YF6Eq7
f:hinter	?GdARH
f:hire	3GXIWQ
f:ho	R:SEXI
f:hochachtungsvoll	TK<FUQ
f:hoeft	=P6C4p
f:hola	AB4G;s
f:hold	ZSM>GI
f:holder	EDaIWD
f:holiday	Bc=AQT
f:home	B9I;]T
f:hon	gEVFI7
f:honorair	>YHI<_
f:hoogachtend	?@ZBSL
f:hope	:LZa=a
f:hora	#V@5q8
f:horen	9HSa7>
f:hors	CIDNNe
f:hotel	JLTJ?Z
f:houden	-XYa.F
f:houdt	@CbA=K
f:hour	FFECMa
f:hous	:IYMCT
f:house	PPID-[
f:how	4e3FMS
f:hoy	DH:JFj
f:hr	/WaF8V
f:hrs	8F8KAv
f:ht	CDaNHG
f:hu	_H=K@O
f:hurry	cLAMJA
f:hut	CKEKcD
f:huur	O?FUNV
f:huurder	IGRK_=
f:hängt	;JVJ?]
f:höhe	CIGJ>i
f:hören	FXOb?8
f:i'd	ZDVE=H
f:i'll	LF4CPi
f:i'm	-BaY;g
f:i've	KDXFc<
f:iban	ah?D:.
f:ich	JKOH9^
f:id	1i^<U8
f:identification	=MgKM>
f:iemand	AKa?QQ
f:iets	>bXKNB
f:if	oSRKM1
f:igiene	GY?YEO
f:igual	2UR>7W
f:ihn	=?c:IM
f:ihre	NVEA<Z
f:ihrem	2f3H<Z
f:ihren	YWS98P
f:ihrer	7X]D7R
f:ii	FU@NIZ
f:iii	][LNL8
f:ik	Q=HSTJ
f:ils	ULXLa=
f:im	/cNSIL
f:immer	8YUD:]
f:importe	K69S;k
f:importo	aI>>*U
f:in	PLWI_;
f:incasso	Ed'O7Q
f:inchangé	a?RS:L
f:incl	ZG9IEQ
f:includ	Q^jCH5
f:incluido	>IaaD;
f:income	SJ2F8i
f:increase	9B@MLm
f:indeterminato	FLAKJb
f:indicando	g>LNL<
f:indienen	Y@?H;[
f:info	QcS?9.
f:information	"7<A+~
f:ingrese	8GINIk
f:ingreso	[+bE6G
f:inicial	8I]NGK
f:innerhalb	N@2@Od
f:innert	J[:G]F
f:inscription	BA9JaN
f:inside	EKYJ@M
f:inspect	CJSA=b
f:inspection	cHUKGD
f:inspector	=IdH=G
f:installation	?FBE>j
f:installment	iILML=
f:instalment	Z/:DB[
f:instead	7Fb=3]
f:instruction	4AOK?h
f:insur	<EPW?W
f:insurance	1VeEYF
f:insurer	9@_H>U
f:intende	a@P>:K
f:interac	H8TMC[
f:interdit	ENKOKa
f:interes	Y<cC8=
f:interessi	:IaHBN
f:interest	r6WS)1
f:internet	Q<XIYF
f:into	)<Za5W
f:intérêt	HBfZ?6
f:invece	:SCYWN
f:invito	LLGOLa
f:invoice	?VDJGb
f:iron	;IBNGl
f:iscritto	@Ba_.J
f:isn't	b<1=GU
f:issu	HXYE.Q
f:issue	ZE][4@
f:ist	LLScP?
f:it	>O_KBW
f:it'll	e?OJB>
f:it's	UMa[D8
f:item	<TLETV
f:its	.YKT1j
f:itself	Z2UA,P
f:iva	AMn7Q:
f:j	f8XE3C
f:j'ai	;BJLHj
f:ja	4VI9-a
f:jaar	DEAZ3e
f:jab	FOIOMa
f:jahr	HCU]9K
f:jahre	EDLB2g
f:jahren	6E?ZNZ
f:jan	Ha?I<Y
f:january	FAUH=]
f:je	PUOH=R
f:jean	aZCG7P
f:jeden	IFaCe;
f:jeder	iFA@I;
f:jederzeit	8b;?6M
f:jetzt	S9V6CU
f:jeun	HIVIi6
f:jeweil	6WZ=;R
f:jij	@CBK>n
f:jo	8LDL9n
f:joan	ELINGa
f:join	6ICF8o
f:joint	bLWC@=
f:jour	<A=SPf
f:journalier	MM@OMe
f:jullie	U>E=aL
f:junta	]:?B1[
f:jusqu'à	7J@f=D
f:just	FXfJJ=
f:kaart	A7eH>M
f:kaffee	HOGOaB
f:kalender	AKHNHf
f:kan	hMKRK@
f:kann	Q;X>9S
f:kannst	>GCMMg
f:kantoor	B[RZU:
f:karte	<QhPGJ
f:kasse	DJ3AaK
f:kassenzeichen	[B>L>P
f:katja	BJHNk6
f:kaution	MDbN=H
f:keep	AOsKH9
f:keer	O=OGG^
f:kein	^([=UC
f:keine	DPdZ5D
f:keller	CHWK@W
f:kenmerk	AF@M<t
f:kennen	AEZJ:S
f:kept	;B_Cc8
f:ketel	MJIMFa
f:kettle	=JWK7]
f:kev	8[^RHV
f:key	fE=EIF
f:keys	@CaFPP
f:kg	-8iBLF
f:kids	?LLM?e
f:kies	[DXJ>K
f:kindly	=[Q[bA
f:kit	^X6I2K
f:kitchen	[CaFH=
f:kl	GG@M9l
f:klaar	3_0TRP
f:klant	:X7B_K
f:klantnummer	<D:I8q
f:klein	QA<G]H
f:km	.7T>fA
f:know	V5VNLL
f:koffie	=@^CDR
f:kom	^I9L[>
f:komen	SSa7Q>
f:kommen	8E6hY@
f:kommt	INl;EB
f:komt	T:VCd=
f:konto	V[#?.V
f:kopie	WaDJI2
f:kost	XE0IdE
f:kosten	Z4R9VF
f:kostet	,K>]5h
f:kr	x%&7#0
f:kraan	XJ;a6[
f:kreditkarte	ZGaJC;
f:krippe	JMKOHa
f:ksh	fAJH7C
f:kunnen	aIZ@E?
f:kunt	75aOYN
f:kurz	RKa?>C
f:kus	@J=A_K
f:kwh	VPYE+K
f:kwijt	UL_JJ>
f:können	PZR5_=
f:küche	]9:F3Q
f:kündbar	A@=Bab
f:kündigen	lHZ938
f:kündigung	7YH[%[
f:kündigungsfrist	DGq8C3
f:kč	a8:?0H
f:l	KL+K0l
f:l'abbonamento	<?^TTB
f:l'abonnement	?DN8^O
f:l'agence	>EaKHF
f:l'année	MB5d2c
f:l'app	aIKM^:
f:l'article	EX=IJ^
f:l'attestation	V[YML=
f:l'avance	[@OBZF
f:l'eau	TG?LF]
f:l'importo	9aCMLU
f:l'occasione	>a8<VQ
f:l'ordre	bJHK^7
f:l'échéance	]K]KI<
f:l'équipe	ESAB8c
f:laat	A8XaND
f:laatste	IW<A.a
f:labor	YJ<LEZ
f:laboratorio	:C6H_Z
f:labour	<DaH:Q
f:lads	UHDL=R
f:lag	CJGNHc
f:lamb	aJSOAD
f:land	]@FBWB
f:landlord	=EYB1[
f:lane	S?6HRa
f:lang	aT@>IJ
f:laps	bFIDQ?
f:large	@H=GX]
f:las	'bZHe7
f:last	d<WLa3
f:laste	BJAMFf
f:lastschrift	6l?JGE
f:lastschriftmandat	oK4FG1
f:lastschriftverfahren	4ZFKH_
f:late	[/"SaI
f:laten	:VYH]C
f:later	HFghE4
f:latest	(C2Jba
f:laufende	BW;IF]
f:laufzeit	DDL@9d
f:laut	=HTKH]
f:lavori	ID=JGf
f:lavoro	f=MHB?
f:le	T=TKGT
f:lead	hLKMM9
f:leaflet	IOAJ@a
f:leak	9KaMHR
f:lease	P>RE8V
f:least	ERNJ@X
f:leav	?>H?Oa
f:lectura	X>CLBe
f:lee	ZJCL@T
f:left	EIGF>c
f:legen	5C_b6Q
f:lei	P8]HBU
f:leider	aAl561
f:leistung	IJBKGd
f:lens	BFFIBf
f:les	a9;QNO
f:less	;;dG@X
f:lesson	EECQGb
f:let	1EdH^H
f:letter	O7:8Xe
f:letting	Y^JJ>A
f:lettre	NEVA<P
f:lettura	NKFK>d
f:letzte	S;KH;[
f:letzter	5X=E/n
f:level	<K?N?m
f:lever	;CeF?B
f:levée	;GEN@k
f:lg	ZI>Ca?
f:li	?G;JOd
f:library	=J;DUk
f:libre	:Ja:NP
f:libro	/A[VPR
f:licence	e?@;PO
f:lid	7NFX5a
f:lidmaatschap	R>;W@[
f:liebe	1<JSLa
f:lieber	?S>Y5a
f:lief	>G=ENg
f:lieferung	M95C,i
f:lieu	T@GD3^
f:liever	a^D<T?
f:life	FK3JBm
f:lift	XT/E-a
f:light	6G5a:i
f:ligne	R6a:DV
f:lim	DGCKBc
f:limit	XG6Y>Z
f:line	C40XBn
f:lisbon	:C6KfD
f:list	VYZ;IC
f:lista	YJ]?Z>
f:liste	@DRSSN
f:listino	hLZKC2
f:little	EK7L_O
f:live	;DVJ8b
f:llega	UA=K:c
f:lleve	TJP?g0
f:lo	LQU7ZE
f:loan	2<TFeC
f:local	V@:HVM
f:location	:D:9[j
f:lock	?G_CYB
f:locker	;@]W;T
f:lodg	cEQJ7J
f:loft	GOHN?e
f:london	;C<Li;
f:long	@IUBC[
f:longer	^-aRI?
f:look	.QaM@W
f:looptijd	IaFL@J
f:lordo	<BaIHO
f:los	S>VaL?
f:lose	EJQLk1
f:lot	M@WOb;
f:lower	aAOIb5
f:loyer	U6vA53
f:ltd	BH_[8J
f:luca	FGMK<c
f:luego	PETg/8
f:lugar	oCZF>,
f:lui	P=J;UW
f:lukt	NC@B]O
f:lun	FMAIEf
f:lunch	1BI@fZ
f:lundi	<K@BaI
f:lune	P<4P7f
f:luz	WG]SJ=
f:là	=MERaG
f:läuft	6UCaHO
f:lì	[NFK7]
f:límite	=AFMKm
f:línea	SHWV8G
f:m	BDXB;_
f:ma	T9T9aB
f:maak	=:aLcF
f:maand	1MId2U
f:maanden	:RfM/F
f:maar	fAU?JA
f:maart	UITJ<Z
f:maat	EGFM@d
f:machen	IaYFU=
f:machine	9FNJCe
f:madame	%9'AC~
f:made	A3T?;h
f:mahngebühr	BEGOJb
f:mahnkosten	2ABBAp
f:mahnung	9A;KBr
f:mail	NSgB;F
f:main	JFB><o
f:maintain	_e?LG4
f:maintenant	MBBEdA
f:mairie	aHcIC9
f:majoration	aIGNNF
f:make	FPYT?R
f:maken	U]?CLG
f:making	?KcMAB
f:mal	l;N<;9
f:male	=FDICi
f:man	>J6YU^
f:manage	]C?NGO
f:management	J]@NJP
f:manager	:NdK7S
f:mancanza	YLSa;:
f:mandat	TZ+@4N
f:mando	@A=_BQ
f:mano	?FXFHS
f:mantenimiento	=CgIFL
f:many	2JiJYK
f:march	@FbHTD
f:marcu	KG3H?h
f:mark	O[3KUN
f:mart	UC:K<Z
f:martedì	L<XDUJ
f:marzo	X8h8O>
f:mat	O=CGHa
f:match	<FWI;b
f:materia	KKCNHh
f:material	HMIOMa
f:maternity	@L^MHH
f:matrícula	XJB?<_
f:matter	SM;IVP
f:may	Y9UDJN
f:mdm	EJFMAa
f:me	[5E0PW
f:mean	[HdSU1
f:mededel	q@@>?3
f:mediante	CG@I_M
f:medical	<6l<*b
f:medico	CFSG:_
f:medio	C@VLJT
f:mee	H2WHu)
f:meer	HV^;3U
f:meet	W=AGG[
f:mehr	1;ZG>]
f:meilleur	EA=GCi
f:melden	LFH@UW
f:member	a@Q]H@
f:membership	-=DfWM
f:memorial	d?HKAG
f:meneer	;C5KAr
f:mensa	aCENLF
f:mensile	07kaES
f:mensual	JBdaX0
f:mensualité	>bCVEC
f:mention	AFaa@>
f:menu	^E>KJN
f:mer	AH7I8p
f:merci	XU@9ES
f:mercoledì	<CEW7c
f:mercredi	DHYJ:P
f:mese	F8VaJI
f:mesi	O-C_=a
f:message	K]=GCL
f:met	%bY>IZ
f:meter	]PT@JE
f:method	%zKJ<@
f:metton	JIKOLa
f:mettre	d<EJNJ
f:metà	<C8a:V
f:mevrouw	;@2H9w
f:mg	FI@LAj
f:mi	aS?&<[
f:mid	7LGNIi
f:midnight	SC,I,u
f:miete	T:3<[R
f:mietzin	JLbJBC
f:migliori	>J<FeD
f:mijn	c;I9WD
f:mile	/=]HIL
f:mileage	BJIOKc
f:milk	ZJAE4Y
f:min	M<VH:Y
f:mind	aPHD=L
f:mindesten	AHKKcE
f:mine	@L>K6l
f:minute	ANMN3l
f:mir	9Ec?C]
f:mise	cN:B>G
f:miss	dQ^LS2
f:misschien	INDL<g
f:mit	QRa:1Q
f:mitbringen	aD2J^@
f:mitnehmen	GLhH]1
f:mitteilung	?>HNKj
f:mm	PDAG:Y
f:mme	U>-BGe
f:mo	GAGX^?
f:modalità	ba3GF,
f:mode	9n@V<=
f:modem	6C7MJs
f:moet	U6a7BP
f:moeten	aIVLI<
f:mogen	0AR@_N
f:moi	JE>MFg
f:moin	a8ND_<
f:moira	SK2KfD
f:mois	>IaR:K
f:moitié	]D8Y;K
f:molestia	@LZH;V
f:moment	<XMS4V
f:momento	@CgGBD
f:mon	CP*>cL
f:monat	W>aP4B
f:monate	/HKUAa
f:monatlich	GCO8Ca
f:monday	JA?G6f
f:money	BW@OZY
f:monitor	JOJOIa
f:monsieur	7R;=Dj
f:montage	UJEJ=S
f:montant	VU3@7a
f:month	aNQN6M
f:monthly	<IaB;P
f:moor	f?8IEK
f:mora	[F=BAW
f:more	LPS;<R
f:morn	QH<DK^
f:morning	cMCLGB
f:most	2IdI5P
f:mot	]E]H7B
f:motivo	.KEE=r
f:motor	BDWJ>Y
f:move	0?aEIW
f:moved	SY7DOX
f:mr	G:8@Cr
f:mrs	c?+C&b
f:ms	068HMx
f:much	.[9JEe
f:multa	ZG6IDa
f:muss	CVE6]M
f:must	ALaKb>
f:mutuelle	985JDw
f:muy	B5X=K[
f:mw	CD<K?h
f:mwst	5]MD7T
f:my	B?d:=W
f:más	.aOPIR
f:même	Q<]aV;
f:mí	f9PEDC
f:móvil	BHPMaD
f:möchten	?Do>4?
f:möglich	_U[QJ1
f:müssen	H^JU;P
f:n	5Mf5=R
f:n'a	4MXR5[
f:n'avez	VOT=3M
f:n'est	EJH@T]
f:na	;]AaFM
f:naam	eA6QS@
f:naar	WZL2NI
f:nach	CE>KX[
f:nachtvissen	IBcMKD
f:nada	"gXY7H
f:nadat	FJJNLb
f:nadie	4=ZFLZ
f:nadien	aIa<DA
f:name	FF8Ha[
f:named	QD6I=k
f:namen	WE@I@[
f:navidad	[>>I9_
f:nd	ZU@J<I
f:near	9NQNDe
f:necesita	1@d9RF
f:need	5AROHb
f:needn't	0H4KBt
f:neem	DKEJp5
f:nehmen	?HUJ?_
f:nei	BLDKDc
f:neige	YK9KFc
f:neighbour	<ALI9g
f:neither	lI<L9B
f:nel	FSJV5Z
f:nella	e<>]U6
f:nemen	>GOF=a
f:nessun	:YSIXG
f:nessuno	;IFAOa
f:net	MG1JGb
f:netto	]AKF=L
f:neu	XX[>4G
f:neuen	2UJj/E
f:neuer	B:g::I
f:never	=AMH:i
f:new	;FUX?]
f:ni	CRyG1)
f:niemand	ZBM=[<
f:niente	8/PG=l
f:nieuw	88_7T[
f:nieuwe	@BYaYD
f:night	V<OMWF
f:niks	K@aDZE
f:nil	:/NJAl
f:nine	CPAE>b
f:ninguna	6RFC;c
f:ningún	CBKJCd
f:niño	?IXUDN
f:nl	Dt=IA,
f:no	BRZO<W
f:nobody	NDSF@W
f:noch	IEVP7]
f:nodig	1cEAKR
f:nog	I2WYAT
f:noi	FTQ:PS
f:noleggio	>G:HTc
f:nom	VWFU:M
f:non	G=bDGP
f:none	28CEiO
f:noon	L=bD;O
f:nor	eI;J7N
f:normal	MPKF<[
f:normalidad	KMCLGd
f:nos	Q+WWCQ
f:nostro	[IYD8N
f:nota	660E0~
f:note	UVCX2M
f:notfälle	MOIOHa
f:noth	"ASVAn
f:notifica	:<?[@g
f:notre	3_MFXH
f:nous	IHR>UT
f:nouveau	L?kM3:
f:nouvell	6Z?hNF
f:nouvelle	=<eQBF
f:november	]CVC;I
f:novembre	09YH]a
f:now	=K_A@W
f:nr	U:"CLd
f:nu	U7AB=^
f:nuestra	CCLV>X
f:nuestro	]Z3D2W
f:nueva	C6GOXX
f:nuevo	EN>0W]
f:nuit	?F>JaK
f:nulla	'SWM-n
f:number	fDaA:A
f:numero	;<J@^R
f:nummer	OI]BZ@
f:numéro	LAa[6A
f:nuovo	;BF@.o
f:nur	UGFQ6Z
f:nächste	G4AX,e
f:nächsten	;C[D>M
f:nötig	;A]=DT
f:o	dFGBNJ
f:ob	>KaIRK
f:obermoser	>b5LFF
f:objection	cO]MN8
f:objet	6?7J9~
f:obligatoire	:Dh<e-
f:obra	K?ZCTJ
f:occorre	:aRW5H
f:oder	e[TZP'
f:off	LFei(<
f:offen	V;P>3W
f:offence	2HUJZP
f:offener	?EIKKe
f:offer	SDA?aL
f:offerte	EL>L7n
f:office	FNS>LW
f:officer	@K;YSV
f:oficina	GGLQ,c
f:oggetto	>?1I6~
f:ogni	IPb@S?
f:ohne	e-SS+O
f:ok	aW5I8J
f:oktober	FMbUH@
f:old	Y=d=DD
f:oltre	VAPTZ@
f:om	H7K6^L
f:omschrijv	aD<I;D
f:on	@NRMZP
f:once	a-Scb%
f:onderhoud	PT<KBT
f:onderwerp	GGALBg
f:one's	^FZJF@
f:ones	AHkK>?
f:online	Q1q=X7
f:only	j.0IUK
f:ontvangen	8/P@gQ
f:ontvangt	YC9KF_
f:onze	/>P_RN
f:ook	a/fI%J
f:op	CHW9[R
f:open	N3>D[[
f:openstaand	18>K^W
f:opgehaald	>G;J;o
f:opnieuw	;aC=;[
f:opvang	hLFI?8
f:opzegg	D@NIEa
f:opzeggen	JbVN0?
f:opzegt	>?EX?a
f:opzegtermijn	7Up747
f:or	j?R<Z9
f:orario	J8Z9a=
f:order	Jl>K4J
f:ordinaria	4[:F>j
f:ordinary	VG>LAT
f:ordine	]9>PDX
f:ordre	Ta8JKG
f:ore	KRFL*e
f:original	eA:K?G
f:other	X9IYHQ
f:otherwise	mDeYK"
f:otra	NTiN2;
f:otro	<GOf@K
f:ou	uA>UI1
f:oude	V?6@g@
f:oui	7^?KaH
f:our	:AZMG^
f:out	CBWTaC
f:outside	VE0H;e
f:outstand	5Q>J@q
f:ouvert	8J5=?m
f:ouverte	>LXNFW
f:ouverture	?E8LcW
f:over	JSYTO>
f:overdue	aJJMHD
f:overleaf	N9SG8_
f:overmaken	<XINJR
f:owe	M86Y;m
f:owed	C4FBPf
f:owing	*3IHA}
f:own	4T_XNG
f:owner	IASD@W
f:p	P-]<BM
f:paar	RE>HEc
f:pack	KF@DU[
f:padre	5@7M<t
f:paga	U[@=OE
f:pagada	@8UHBa
f:pagado	+>hC?[
f:pagamenti	WCaG[2
f:pagamento	AhP;CC
f:pagar	UB%E?j
f:pagare	P72ESh
f:pagarle	;W4I>d
f:pagará	ABaNGI
f:pagata	,FAKDx
f:pagate	cIELXF
f:page	Y>RELK
f:paghi	^9>H>^
f:pago	Qm<4.A
f:pagopa	o=9LH;
f:pague	aYAHDA
f:paid	MACECe
f:paiement	nQ9<P&
f:pancak	;G?J.t
f:panel	9XNIFV
f:papel	MAaE^<
f:paper	I6Y?SQ
f:papier	5@BF<m
f:par	T.OQWN
f:paragraph	8N=PNp
f:parc	J]9J9U
f:parcela	G_]7CI
f:parent	1>GEaX
f:park	*GONJd
f:part	[5SIAO
f:parte	&e]XPD
f:parti	@AIFS[
f:particular	DC?@WZ
f:partir	]>cJO8
f:partner	DGTFaD
f:party	gKQIa.
f:parvenir	_CWFS@
f:pas	R7K<YU
f:pasa	^<M;c<
f:pasada	YEXWF=
f:pasar	a<4?QR
f:pasaremo	7XYIHK
f:paso	6E;KbP
f:pass	9CFBNh
f:passa	[@]J=<
f:passer	?QADCb
f:passez	CCSG@a
f:passport	a8ZCW>
f:passt	=S>FgA
f:passé	Q;ZXK=
f:past	9aaBZ8
f:patience	:MYG<_
f:patient	.q0?GD
f:patiënt	8b>K=J
f:payable	YVTG+J
f:payer	BRS=MU
f:payez	QA=I<e
f:paying	QXCC8V
f:payment	IU?IRY
f:payroll	.W6IVo
f:pays	&_U_W:
f:payé	F7UG:a
f:pedir	7FNH7g
f:penalty	C@;TCh
f:pendant	R@E?.g
f:pendiente	L08<Cl
f:penney	3LHNNw
f:penningmeester	mIAAT0
f:pensez	=FSE@^
f:pension	Ga/IVR
f:pensioner	XK=M:c
f:people	A?RLQ]
f:per	R;U_IG
f:period	aQ_^-;
f:periode	C?LGEa
f:periodo	I_8<?]
f:permanent	P^?N<H
f:permission	bM@N8R
f:permit	HDH>X]
f:person	M8BDK]
f:personal	LGb>+H
f:personen	DJ8M_P
f:pervenire	>IALJj
f:período	2FTZ<[
f:pete	1_AJ=h
f:petersen	FM=LJg
f:petit	;F9F7q
f:peut	?AQSPR
f:photo	_/g?W2
f:piano	R=M4UM
f:pick	2FKa9^
f:pickup	:JKJYS
f:pide	AB>JXS
f:pierde	5RYW=N
f:pin	6CRH=d
f:piscina	b@NE:R
f:piso	e;;G_?
f:pièc	WCJ:XP
f:più	QaJ/8a
f:plaat	WERJa<
f:plac	P=^Bq)
f:placa	;RM@ZL
f:place	@Pm0LI
f:plakken	EKdW?<
f:plan	_SYCI=
f:plann	FGCHFl
f:planung	GLFKaB
f:platz	OTX<TD
f:play	OFRK@X
f:plaza	d;F;WI
f:plazo	M7QBMX
f:plein	VI_NL@
f:plenty	@MBN>l
f:plot	aF4S[=
f:pls	n;7K;D
f:plus	7MdQ8P
f:pm	1DBGX^
f:po	<LFN]P
f:podrá	hGV=66
f:poi	OOhDI;
f:point	SChHE>
f:poli	E6W[8P
f:policy	c0G;IQ
f:polizza	RI;=Q^
f:pool	l>;I7H
f:pop	:JpI@7
f:popcorn	?IYI>V
f:porque	:UMEBX
f:port	@JWF<]
f:portare	GHAJdC
f:porte	8BAJZ_
f:porto	;K6D[W
f:pos	[35D8P
f:posizione	EC?MBj
f:possibilité	@a[JJD
f:possible	PHZIa1
f:posso	cKBJDF
f:post	J4TCE]
f:poste	_STJF>
f:posto	Q>BQ[L
f:posé	aS:H^;
f:pot	7JGNLj
f:pound	GKJK<f
f:pourrez	ILaGFB
f:poursuit	JM?LNd
f:pouvez	5MN=j@
f:pp	?JHEaP
f:preavviso	8Bc?2W
f:precedenti	OJ>Jh8
f:precio	4aZ93S
f:prefer	dGAMKH
f:prega	ZB:T7V
f:preghiamo	=IaKLT
f:prei	:@mDU5
f:premie	P@kS%;
f:premier	XG>VDU
f:premio	S8nK-5
f:premium	K<a@=F
f:première	ZW:Y@G
f:prend	]CBH?U
f:prenez	LQUNb:
f:prepar	]MFH@X
f:prepayment	ZL<L:_
f:present	V?@EF[
f:presente	4L7;Nq
f:presidente	;@^>W?
f:pressure	ACTL<Y
f:presto	VLZA6N
f:presupuesto	@<?KXc
f:prevail	;J]MMN
f:preventivo	@J@I9n
f:previa	CDTJ6[
f:previou	aECJCK
f:previsto	>AbHZE
f:prezzo	3Aia)>
f:pric	3<U;La
f:price	Q[D?[I
f:prij	.5YZLJ
f:prima	00a;:[
f:prime	Q7aB=J
f:primer	Q9^F@M
f:primero	=WYBVF
f:principal	V>RU4N
f:print	,=;aY^
f:printemp	=Dg@EG
f:pris	KIDKHd
f:private	@G=EZc
f:prix	I>baCB
f:prize	VL=Mh9
f:pro	BFKG<^
f:procederá	[@BDDR
f:procedimiento	_A]JC<
f:prochain	ALLf+N
f:prochaine	e@I=DQ
f:product	?F@JAk
f:profilo	EIR[;K
f:program	=BfEHC
f:promi	UJ>a:W
f:promise	5F7A@o
f:proof	PGQE0^
f:proper	L==L=g
f:property	SSQYS@
f:propriétaire	>ICFcH
f:prorroga	@@b@?I
f:prosegue	AF;a=a
f:prossima	;OJNOY
f:prossimo	R@V89T
f:protection	7COLDd
f:provider	@I1GDn
f:provision	aB3@0Y
f:prämie	=EjF<;
f:préavi	@BoVB0
f:préférez	^N@DGK
f:prélevée	C?UVIW
f:prélèvement	@i7LIK
f:présence	IIIMcA
f:présent	CB@LZN
f:présente	2FDDfO
f:présenter	HLaJCB
f:prévenez	AS3Jn7
f:prêt	>gCMAA
f:prórroga	<B]@?T
f:próxima	s::G=6
f:próximo	W(EV8W
f:public	W@^9@J
f:pued	XOVGH>
f:puede	MFTHj:
f:puesto	1I_:XG
f:pump	7G4H@t
f:puoi	YZ;DAL
f:purchas	=I;MJl
f:purchase	<a4H>f
f:purple	XKYM;K
f:purtroppo	YKPIa:
f:put	B>YRWG
f:può	jMM:S5
f:périod	?>KFHd
f:période	3]S]6D
f:póliza	I4PC9[
f:pünktlich	e6@JAB
f:qr	p15D7>
f:qty	[F9J<[
f:qté	VE>MFQ
f:quale	aJ@FZC
f:qualora	FFbK>H
f:quand	>JFEWa
f:quando	:GC@Hg
f:quarter	_9;X/S
f:quatre	a?a>3F
f:quay	GOGN=e
f:que	JXT3WI
f:queda	=MFj*T
f:quedará	V=QAZF
f:quel	CGLE?a
f:quella	eIKV]-
f:quello	DH3CXa
f:queri	k_9N>5
f:questa	Z97Y5e
f:question	:]QOj>
f:questionnaire	FNAN+w
f:qui	aKNMGD
f:quien	eFIVg'
f:quier	Bc<KLI
f:quiere	B?ZI9Y
f:quiet	eGGD9O
f:quince	IIEJFa
f:quindi	>@Sa6T
f:quinze	:IBECk
f:quota	*:AMQc
f:quote	GH?JAi
f:qué	=C4<ab
f:ra	VC@J>X
f:rabi	JCKGaC
f:raccomandata	CA_W:H
f:rail	JM?OMf
f:rain	CMA^:X
f:rappel	N>PCVQ
f:rappelon	aHbK[1
f:rata	aVBLP@
f:rate	>=_@CZ
f:raten	XX>GG<
f:rather	C]B@SU
f:ray	FJKOHc
f:re	A?3D;v
f:reach	-=U[A]
f:read	VNDPd@
f:ready	O@NR]H
f:real	=I>I.v
f:rear	FDcKGK
f:reason	PEHG1j
f:recargo	dG8:BJ
f:recedere	C@aF>V
f:receipt	H;ODL[
f:receiv	?<;FTk
f:receive	@DLK>f
f:recepción	E>?]_H
f:recesso	B[EG>V
f:recevoir	D@>KFk
f:rechnung	8TI7Tb
f:rechnungsbetrag	GE7NIb
f:rechtzeitig	Z:aK?=
f:recibido	47V@9i
f:recibo	nSW8E1
f:recital	AMEMDh
f:recommend	=KDMKj
f:reconduction	.eO9<Q
f:reconduit	?=LW>Y
f:reconduite	CKU[8W
f:reconexión	aLGEAI
f:record	M<LT]K
f:recordamo	>c_MF5
f:recouvrement	eZIA@9
f:recuerde	^WDJ>F
f:red	<LZ^@H
f:redevance	9?IQ>a
f:reducción	AIFNIe
f:reed	7LDLKj
f:ref	R:3D4c
f:reference	l:OG5A
f:referencia	S@9H9c
f:referr	gGCLI@
f:refresher	FLkLA8
f:refund	A@T[LN
f:register	1D?F2~
f:registration	UFaFP6
f:regular	6][KJJ
f:rehearsal	[GAJ-a
f:rejeté	EDKONa
f:reken	Qe@:4N
f:rekenen	TE<Rb>
f:rekent	B;gB1A
f:releas	:HTE<Y
f:release	ZL;MDN
f:relevé	<a;JKY
f:remain	R>2b]A
f:remboursé	7COR?c
f:remettre	cIBLg1
f:reminder	;HWH?e
f:remit	T[<MIJ
f:remplacement	FJAL;l
f:rendez	WD_Bg#
f:renew	?@ZJ[G
f:renewal	:bTPKC
f:renouveler	EDfLCA
f:renouvelle	<XGEVT
f:renouvellement	9<9Z<h
f:renouvelé	?KLYZI
f:renovación	3RKI?a
f:renovado	KHbMJC
f:rent	H@_PHL
f:renta	5?O[<c
f:rental	@L8L^Y
f:rente	:=fJ=E
f:renueva	:a_>@:
f:renvoyez	FIgLG=
f:reopen	<NJLOe
f:repa	GMFOKe
f:repair	FC=J8k
f:repart	:[[YW2
f:reparti	6ZJf=8
f:repartira	ENRHa<
f:repay	:LCLFh
f:repayment	THVL^;
f:replac	Ba_DM=
f:replacement	4FQI1l
f:reply	Ca@[8a
f:report	ABADaQ
f:reprend	YI?HCa
f:request	:RBAXe
f:requir	6NZD_U
f:reserve	ALKOJf
f:resident	?GEER_
f:residuo	<UYLIO
f:responsabile	MMFM:j
f:rest	]"G@[G
f:resta	QQ>W8X
f:restano	BDGNHe
f:restant	>ECR]U
f:reste	&ORQEd
f:rester	>WK]=I
f:restmüll	FJ?NIi
f:resto	m>]JB1
f:restzahlung	7GMNOj
f:result	=F7DbU
f:retail	9M:H@m
f:retard	a<FLEI
f:retira	BJ]V]1
f:retirement	EJFNMb
f:retour	'2-I8~
f:retro	^??GAN
f:return	AO6AQg
f:reverse	aHaK?=
f:review	r0^C02
f:reçu	LC5G:a
f:ricevuta	a=aD+@
f:ricevuto	F?@KAa
f:ridotto	DH>K9n
f:rien	<SgG"Q
f:right	a;CDMU
f:rijdt	IHcLI?
f:rimborso	>G8LBm
f:ring	OXP=NM
f:rinnova	1>jC=Q
f:rinnovo	IIe4+I
f:riparte	DEU?>X
f:risico	=UPG@[
f:risposta	@DBB[Y
f:risulta	>JFNGi
f:rita	NDBF:]
f:road	KBPF>[
f:rogamo	_4ENc<
f:roll	;Xh[/9
f:roma	186E^M
f:ron	=IDL>g
f:rond	1WYHaJ
f:roof	PC4HN_
f:room	O:QDWK
f:rope	EN=MHj
f:rosa	@H:a@d
f:rota	AK5DPk
f:round	SBaP&E
f:route	5A^Q=U
f:router	1<cKGY
f:row	;H@FST
f:rt	@FGOMg
f:rue	AL8a>Z
f:rule	9;ZZ@^
f:run	O?RGJU
f:rund	5BXN2a
f:règlement	KkKA7<
f:réception	[>8ACa
f:réf	KCXF?S
f:régler	S<8HC^
f:réglé	W(jGD=
f:réglée	1A[KHZ
f:réponse	TCHT6U
f:résiliation	E9S6@_
f:résilier	J>YDHM
f:résilié	bFNC;?
f:résultat	??6DTf
f:rückseite	aQTIG<
f:s	O4RJLV
f:s'arrête	ADYNZ;
f:sa	UZ8AXB
f:sabato	7B2FcL
f:safe	;QPI:d
f:safety	WKbL9D
f:sagen	<HSU^;
f:said	a>Q=AJ
f:saison	3Da^2N
f:sala	@JXQ]B
f:salaire	aL@MJU
f:salario	BNHMIa
f:salary	;IVMG[
f:saldata	895MKl
f:saldo	NKB@HZ
f:sale	=EZ4Dg
f:salle	VB8IYN
f:saludo	WQ%*T[
f:saluto	;=;_LV
f:salvo	4:W<KV
f:samedi	BGDLaH
f:samen	9?<GZ[
f:samstag	[Z1ZOD
f:samuel	KK?MaQ
f:san	;G4J5t
f:sanitaria	EB_Ei0
f:sans	^AXU[4
f:sanzione	]G?KGL
f:sarà	<a[RNC
f:sat	"=D^Md
f:saturday	5UU[1P
f:sauf	89b@6R
f:save	I<QJ=a
f:saving	4EGJ]Z
f:say	#Saa<J
f:says	X<WF:M
f:scade	C72KfP
f:scadenza	RJ;@3b
f:scaduta	DHGMIe
f:scan	GMCLaO
f:schade	SFZ?<K
f:schalter	=DSF;a
f:schedul	?@ELFj
f:schedule	IMYT@P
f:schlüssel	BHmG^.
f:schon	aZ.]U6
f:school	a9]<T=
f:schreiben	eFEO=F
f:schriftelijk	HC0D=r
f:schrijven	Gac:5=
f:schätzen	?N=AgC
f:schön	UHaL@F
f:sconto	^8?J2U
f:scritto	kCDJ>>
f:scuola	_EQH3J
f:scusiamo	9HQK<j
f:sdd	7bQJIL
f:se	VWaA@D
f:sea	B@IJZQ
f:season	-HZQSO
f:seat	Z?[ZT:
f:sech	8AYTNN
f:second	h1=DUI
f:seconda	Q?>HAZ
f:section	bG?GJL
f:security	'YiC2=
f:sede	?DOH6g
f:sedute	AIENGi
f:see	5MUIKZ
f:seen	7H@HnD
f:segreteria	B@lBLO
f:seguir	a]R75<
f:segundo	>?[A6a
f:seguro	?_J@>V
f:según	8B8EZf
f:sehr	=F:I?s
f:sei	BQT<f?
f:sein	]Wb7[0
f:seis	.RTV]C
f:seit	9?=>;u
f:seizoen	ZCM@@Z
f:selbst	LN>YaK
f:semaine	<L4dQ@
f:semana	8<K@Ma
f:semestre	5DMGjD
f:sempre	?=EDaT
f:send	SYA;KV
f:senden	]M]MB>
f:senior	VF[G6T
f:sent	^WEZ+R
f:senza	PQgAZ2
f:sepa	>z/B78
f:separate	AHTK?[
f:separately	;Z^MGE
f:sept	;L>B[V
f:ser	89dYYD
f:sera	gIEHLK
f:seront	aKH6<T
f:serv	LJdHDD
f:serve	1YF=]O
f:service	^XIH:M
f:servicio	RG?a9T
f:servizio	9QcI_6
f:será	X>RDW?
f:session	3CDKNa
f:set	T.NGGa
f:settimane	;ALHVX
f:settl	QD/I>e
f:settle	RGQJ8W
f:settlement	YB=JCQ
f:seul	]:^D=A
f:seule	UG<]AN
f:señor	2B)J;~
f:señora	UDFX2d
f:sgd	EI?NDd
f:shall	U@[_U3
f:shar	9=@I9t
f:share	ZC3HBV
f:she	:GUGcL
f:shed	AGeH;O
f:sheet	ZGBJ@[
f:shop	W6aC8H
f:shopp	:AaIDa
f:short	FE<CQ]
f:shot	NEaK@C
f:should	0=QC?l
f:shout	FFBKaR
f:show	I5]@.Z
f:shut	LZRF1S
f:si	<T][DE
f:sichtbar	FLdBJB
f:side	=RTJ_C
f:sie	TQM?EQ
f:siempre	"7^8OW
f:sig	N=1F2i
f:sight	JN?NYL
f:sign	0BU?hN
f:signature	DAR>_J
f:signor	=A/H3x
f:signora	=A9I@m
f:signé	RD_H@E
f:sigue	):G31u
f:siguiente	PKaX,@
f:sim	Z?OJER
f:sin	V<[OHJ
f:since	LRQ?MP
f:sincerely	3aBQYK
f:sind	?:JTNa
f:singapore	6BGJbB
f:single	6Df=BQ
f:siniestro	CEaGDF
f:sinon	a=FSML
f:sir	BHQI@Z
f:sister	9I[ITQ
f:sitt	YcFNC9
f:six	4N[VNI
f:size	<FaYBM
f:skip	e;=J;H
f:sleutel	ZFPJg4
f:slip	iEM[+B
f:slot	>F=I[Y
f:small	CK>N9l
f:sms	UA6Z2f
f:smt	DN>ONg
f:snow	;>:LWc
f:social	YC8E]J
f:sociale	>ARE1g
f:society	7D]GVM
f:socio	=;OQ8d
f:sofern	CGeB[+
f:soin	PGP:]J
f:soir	EJGNMb
f:soit	WF@FVS
f:sola	>S-;6p
f:sold	?JaKZB
f:solde	041Gaq
f:solicitor	dMRJK:
f:solidarity	<H<FW_
f:solito	<GRJC]
f:sollecito	>GCNHn
f:sollten	>IAGdH
f:solo	9UWLRL
f:some	QAaJJF
f:somebody	P@UPYA
f:someone	=WT=UN
f:someth	1Ca?AY
f:somewhere	9XAMF]
f:somm	UUUN=F
f:somma	AE@LAk
f:somme	PA<JG]
f:sommer	BH^H>I
f:son	56aAXO
f:sonntag	AK<K?l
f:sono	g3M^&>
f:sonst	>=S^a?
f:sont	aXGa8D
f:soon	@AaN5X
f:sooner	VZQJ9I
f:sorgen	XU_I?D
f:sorry	0KOSAl
f:sort	i=PB*D
f:sostituzione	7EIH]R
f:souhaitez	@DDCPb
f:soup	>G@L7o
f:sous	YWf@88
f:spare	DJ7MbY
f:spend	6IKKRd
f:spesa	GL:OJi
f:spese	9<-GWe
f:spielzeit	EG@IeF
f:sport	@JNGQ]
f:spring	WD-GZM
f:später	KLQ];B
f:spätesten	.>FBVa
f:sq	[J?MEZ
f:sr	O=HB7b
f:sra	-NLE5h
f:st	p4AD1N
f:staat	WZ+3XI
f:staff	8JLJ=j
f:stage	AKBNdD
f:stair	CK<M4p
f:stall	LWEDp,
f:stamp	bFa@2<
f:stand	Bc@?NS
f:standard	EIlI>>
f:start	B9KWO[
f:stata	5HCJa^
f:state	7FYD]O
f:statement	9_DMIY
f:station	LJZK8T
f:stato	_I;G<P
f:statt	BJ>@5i
f:statu	'67F6~
f:stay	"B_G3f
f:std	=K?NIl
f:steed	INeFI@
f:steht	IFUBi2
f:steigt	DEQ;aP
f:stellen	L>VA]G
f:stempel	QFeH=<
f:steuer	EM9LHf
f:sticker	OYIE@W
f:still	X9l<D;
f:stilzwijgend	:TXAAL
f:stitch	iIFK:=
f:stop	TaTQ(D
f:stopp	BH6GBp
f:stopt	UDaH?G
f:stor	8DHHBk
f:storage	JMCNFa
f:store	2[5H[b
f:storniert	=FaI2X
f:strand	:I@L_O
f:street	7C0D=w
f:strip	RLGN?X
f:strom	[DcH2=
f:strookje	9KFMMX
f:stroom	^?1<5k
f:studio	D^7G;_
f:su	*eN>QS
f:sua	Dc16WP
f:subs	LNJM?b
f:subscription	EB,dIV
f:succede	@DeE@B
f:sufficient	Yi7LF2
f:suit	J?THTR
f:suite	MGP@aN
f:suivant	W>ZU;F
f:suivante	>WaV??
f:sul	NpG4.1
f:sulla	>DHQ2d
f:sum	l=bG<1
f:summe	G=@JGh
f:summer	aAYQ4H
f:summon	UO;N>]
f:sun	6A5CS]
f:sunday	a_IB[8
f:suo	9a)R+p
f:supply	aK;G>a
f:support	GH@aDG
f:sur	3iLMDQ
f:sure	WTAN]<
f:surgery	9FYKPQ
f:survey	JKBO@d
f:sus	RA[O8M
f:suspend	a^CNE=
f:suspendue	eIFGHC
f:suya	AL9a=V
f:swap	5=GH7t
f:swimm	KM@H>g
f:switch	:]S]5C
f:sábado	=H6W;i
f:sé	aK?L@S
f:séance	_D?K@R
f:sì	;OhF6K
f:sí	2BXA:Z
f:t	IOHI3a
f:t'embrasse	LNENHa
f:ta	PMZZ-F
f:table	2G8B_W
f:tablet	@JBNaD
f:tacitamente	aFIHAE
f:tacite	5^:>Ac
f:tacitement	F?NCCZ
f:tacito	7FUCAV
f:tag	49U6jD
f:tage	3RQFIa
f:tagen	H[6>QY
f:tags	9_HLd7
f:taille	ZG;MCU
f:take	QH]bI<
f:taken	R>DUIY
f:taking	6L[Za;
f:talk	9FX?/[
f:taller	[D[V1G
f:también	>V@?^L
f:tan	Da<MGT
f:tank	NHTJ6Y
f:tanker	=J:K<k
f:tap	SG6HD_
f:taquilla	CL]>GP
f:tard	M9CNP]
f:tardar	/f3C>Q
f:tarde	P;UTXC
f:tardi	EY9G]G
f:tarief	9J_D;T
f:tarif	8=aO4P
f:tarifa	>@2L@g
f:tariff	JKnMa+
f:tarjeta	?YIMPV
f:tasa	8Cd^C5
f:tassa	AE<]7a
f:tasso	:H:[3i
f:taux	W[<KEF
f:tax	G6K<Ua
f:taxe	NAKTd5
f:taxpayer	GLJKKa
f:te	>WGa0Y
f:tea	dDGBQA
f:teacher	HI5JaL
f:team	T:25El
f:tear	+G@I?z
f:tegen	P>@9aV
f:teil	d;6F8G
f:teilbetrag	V:=HBQ
f:telefon	II>BcG
f:telefoon	ENGM0a
f:telephone	OFLE5]
f:telken	9YGA7_
f:tell	*]XGCV
f:teléfono	PCfXC4
f:temp	<WULAR
f:tempo	M>;FXX
f:temporada	;G6dWD
f:ten	aRP7KF
f:tenancy	9J;VVa
f:tenant	ABNH8a
f:tenemo	@H]]Q5
f:tener	W[>Ki.
f:ter	)eDBVQ
f:term	DY3JVb
f:terme	<>QE6]
f:termijn	UR2X9Y
f:termijnbedrag	=KAMHi
f:termin	X;CASR
f:termina	JRT>_C
f:terminal	LJ=MBi
f:termine	WNX<P?
f:terug	AYM0l9
f:tessera	A@aAk3
f:test	TGeEZ6
f:tevoren	FUSD;T
f:tevreden	>I<DbN
f:text	385FWq
f:th	KCIT=a
f:thank	W9:IUR
f:that	LCk_N1
f:that's	[DF:FW
f:their	VSVCY?
f:them	RPqS@.
f:then	mEra6"
f:there	<H?IUd
f:there'll	@J>LDk
f:thereafter	mFT@;+
f:therefore	?J8I@t
f:these	6YU=Qa
f:they	ULJe"N
f:they'll	RN]H=E
f:they're	JIS?WH
f:thing	;Z3XXU
f:think	E4JBfK
f:this	;ANQ<k
f:those	a[LF-C
f:three	];?A@[
f:thu	AG9Ij=
f:thui	9@MHeA
f:thursday	WCYC>Q
f:ti	0LLU#g
f:ticket	/<Q9_S
f:tien	aYX;M9
f:tiene	@eF:[F
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5N>EZ
f:till	HRHN&c
f:time	DPCSm?
f:timetable	JNCNHb
f:tin	eLaI:9
f:tip	Q93b5[
f:title	aH;MCQ
f:titre	P<1;:h
f:titulaire	>GdJ<R
f:titular	@?<DDl
f:toch	4XJ94a
f:today	1YMBQV
f:todo	R>*QR[
f:together	X[2H;a
f:toi	>HHKFc
f:told	AGIIEa
f:toll	BN<MAp
f:tom	6?^I5V
f:ton	B?WD>a
f:too	fW[])5
f:top	VQ@E>c
f:torna	:GbY5B
f:torneo	?KDL9l
f:tot	;Z?aDW
f:totaal	"42Fbb
f:totale	?1.J@x
f:touch	BJ;MBj
f:toujour	CJTL@^
f:tour	>HPIh9
f:tous	AH9C6r
f:tout	/BePHM
f:toute	[?U@6S
f:towel	XL8KB^
f:town	XERJ8W
f:traer	a=:Io0
f:traiga	UBFIaE
f:train	K=d@<I
f:transfer	Z(.@%e
f:transferable	KLfNK<
f:transferencia	t83BB>
f:transport	:DaJ7H
f:travaux	[F;H=U
f:travel	2DfGGH
f:tre	HA>AX_
f:treasurer	JF3EcH
f:treat	dG5D,a
f:treatment	INaNNB
f:tree	;FAK1y
f:trente	_LZJH?
f:treppenhau	@J<KFh
f:tres	[P&5Qa
f:trial	IM<LXS
f:trimestre	K7S9(a
f:trip	ZHbI9@
f:troi	X7S:[E
f:trop	EL=ZA]
f:truck	OKCK;a
f:try	RN+@?g
f:très	7TTV4Z
f:trésor	eEAIGA
f:trésorier	6A>JCo
f:trésorière	XJ@JB^
f:ttc	a5I?CN
f:tu	?=[A7a
f:tua	BBEEMb
f:tues	KOHOHa
f:tuesday	S;/F7h
f:tuition	8JJNKj
f:tun	G^??Aa
f:tuo	;F4Y/b
f:turno	6E1a1c
f:tussen	TATA1^
f:tutte	CJ@MUW
f:tutti	-E<]Id
f:tutto	:SWC5Z
f:tv	OJ>J4l
f:twee	HOW?^E
f:tweede	c4@M>J
f:twelve	:I[Ha8
f:twice	.HAK_h
f:two	0BdAYM
f:type	DGfLJ>
f:tyre	7IHJ>e
f:técnico	9K_[U@
f:título	9CCJbB
f:uhr	LKT;bA
f:uit	9R[Q"W
f:uiterlijk	7P[B0a
f:ultimo	HC2@>q
f:un	BSaQ^:
f:una	YP^F<F
f:unas	HFBKaP
f:unbefristet	FD_;CM
f:unbestimmte	@NDb>N
f:und	O=IK8d
f:under	XPDB=[
f:une	S?b=Z>
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unique	;MZBZG
f:unit	A<aTKM
f:unles	>=lJO;
f:uno	OWTEX?
f:unpaid	pS=G:7
f:uns	]"I,@a
f:unser	j8+3WK
f:unsere	YF3XSE
f:unter	SE=L>c
f:unterricht	VGG[.V
f:unterschrieben	aG:KFa
f:unverändert	WD7E<U
f:updat	3_YMKR
f:update	eDQIA;
f:upload	LKSNa7
f:ups	<J?LbH
f:upto	QM@ON_
f:us	8_]IPG
f:usa	CHjJU5
f:use	b[1@QL
f:used	4:<R8w
f:using	XJPH@U
f:ust	<AUG>a
f:usted	KXG4WL
f:usual	UDTJ=S
f:uur	F+>4gJ
f:uw	fMCE=M
f:v	S7WCOJ
f:va	AdXIU<
f:vacacion	@_6D6X
f:vacanc	CV@M?_
f:vaccination	AHZLn1
f:vacuna	YH>M9b
f:valable	CFNJBf
f:vale	+;VNdH
f:valid	S>??Ec
f:validità	>JDI[R
f:valido	5B2ASl
f:valor	A8ZG:W
f:valt	H<EBXa
f:valu	_NEL;V
f:value	Z@[E7C
f:valuta	IJHNKa
f:valve	ND4F<a
f:vamo	C@VJDS
f:van	:MOJE_
f:vanaf	7JKc7^
f:vanno	QAaHDG
f:vans	BN<[<a
f:vanzelf	Q7c>>L
f:variable	BJnKB6
f:vas	>ZaG>H
f:vast	5U_XW3
f:vaste	WBUX8H
f:vat	-6aC@M
f:vecchio	AL9CaK
f:vece	B=GG@f
f:veel	6@3X[Z
f:vehicl	>NaNHH
f:vehicle	3[k@;;
f:vehículo	ROaB;H
f:ven	CH=M>k
f:vence	B@WK:X
f:vencimento	N@HOOZ
f:vencimiento	h=OC0E
f:venerdì	:CTVTO
f:venir	PF:F^K
f:verbale	TYAI?O
f:verband	ACaF?C
f:verbrauch	;I6Q?t
f:verbruik	9A:J>t
f:verbruikt	JL<JGg
f:verde	T@9@aH
f:verder	OZQD9L
f:verfällt	==JNNg
f:vergo	=ATMKb
f:vergunn	BGhJI<
f:verleng	><J?:a
f:verlengd	KM[<RI
f:verlengen	9Am@S8
f:verlof	;GaNGE
f:verloopt	AFBN?k
f:verlängern	@DeD],
f:verlängert	@IUP3W
f:verlängerung	4>Q_3U
f:vermeld	h?ILK9
f:vero	NY]@:F
f:vers	[NXD?B
f:versamento	ee@D:2
f:versare	9ABL@o
f:versata	DH^L>Q
f:versato	VK4?]L
f:verschuldigd	@C?KIk
f:versement	b-2U@I
f:verser	JA7E3l
f:versichert	IMaGEB
f:version	TA?F?c
f:verstreicht	iJCGH8
f:versé	19cRAI
f:vertrag	U@NU1S
f:vertragsende	?R8D9k
f:vervaldag	8=VLDj
f:vervaldatum	GJFLEd
f:vervallen	6CYF@a
f:vervalt	0=VD:i
f:verwachten	AMNOMb
f:verwarnungsgeld	JMJOEc
f:very	<EcUEP
f:verzeker	P@9]WM
f:verzekeraar	>BYIEY
f:verzekerd	^L@T<R
f:vet	DDaKIG
f:veuillez	K<TIPT
f:veux	?C7E=p
f:vez	UDlJF)
f:vi	9H5A<r
f:via	_I@@VD
f:viel	8E:F;p
f:vielen	I<CHJd
f:viene	;I5Y=k
f:vier	8Fb;:O
f:vigencia	DIHMDd
f:vigente	]U2YKF
f:vindt	CK@KBe
f:virement	f>;@OH
f:visa	LL^O0I
f:visit	87UDRa
f:visita	>MP<9g
f:visitor	9DYLBN
f:vite	=TW>7[
f:void	8UaG<a
f:voir	AKTZ>Q
f:voldaan	"ThEbQ
f:voldoen	49IMMt
f:volgende	NO[G=N
f:volgt	[IYLY>
f:volta	]R6G6X
f:vom	8X*YO[
f:vooraf	^@aLD@
f:voortgezet	KLfKJ<
f:voorwaarden	AF>Y=c
f:vor	PQ[9LF
f:vorauszahlungen	BY=KEa
f:vorher	P<hMZ6
f:vorstand	XJL>NP
f:vos	=aIH=a
f:vote	[JGM_:
f:votre	?jM2HS
f:voucher	kDVLG5
f:voulez	F7]E@O
f:vous	FOfIW:
f:vragen	[J=J=P
f:vriendelijke	@aBU9Y
f:vrijdag	CL8Y9a
f:vto	W@7IFW
f:vuelta	<C<]=d
f:vuole	9faAa%
f:véhicule	9Y7CbE
f:vóór	BJ=3Ta
f:w	QGXE6W
f:wage	^G;C=S
f:wait	V:aD+N
f:waiv	MH=G>e
f:walk	7AUD^K
f:wall	^B8HCO
f:want	?Ua;7W
f:warden	HLiMK7
f:warm	VI/aj2
f:warrant	fK;KEB
f:was	"MKA9~
f:wash	=JCK9o
f:wasser	AGbId4
f:water	JD0I,}
f:way	JSYG7T
f:we'd	:@U>Oa
f:we'll	DHCZ=e
f:we're	RS@?CX
f:we've	I=5AeW
f:web	XXUXB=
f:website	p8V:@;
f:wed	BD;K7s
f:wednesday	?LENPa
f:week	9?VLNZ
f:weekday	SaAM@L
f:weekend	S>W=3Z
f:weekly	EL=NcD
f:weg	CMm43D
f:wegen	@FO]=W
f:weil	?DTC^E
f:weiter	/1bd?:
f:weitere	mG+U9^
f:weiteren	gRA?F9
f:weken	]@c@J@
f:wel	T>>R9a
f:welcome	<VTE3c
f:weld	RNGO?V
f:well	D2CCRh
f:wenn	O>TFQQ
f:went	3J<[Ap
f:wer	f6CJk/
f:werden	OYC46a
f:were	BB>DU_
f:werkdagen	aGaE<<
f:werkstatt	fF[D>1
f:wet	VISF=R
f:weten	8PY9RM
f:what's	aa=E>I
f:whatever	MEl>8@
f:whatsapp	b>SG?B
f:when	V3BEWS
f:whenever	<L=ACl
f:where	0?IY7c
f:whether	LHTKb>
f:which	;OhTHC
f:while	F@e@DH
f:white	6KDBfH
f:who	^>KW(U
f:whole	UEBeIF
f:whom	@G;MCj
f:whose	KG@JaJ
f:why	6[SG9O
f:widerspruch	f@;>AD
f:wie	-UDW^Q
f:wieder	C8bOPC
f:wij	F_CI>W
f:wil	a7]@6@
f:will	aCQ?IN
f:willen	=?:HDn
f:wilt	=3TRQS
f:window	2><F5x
f:windscreen	EJcLG@
f:winter	VGIS6W
f:wir	SKdPJ<
f:wird	+^J@]S
f:wish	P<LXWJ
f:withdraw	Z?RHFM
f:withdrawal	=J>[]Q
f:withdrawn	<MJNMg
f:within	D>TN=b
f:without	YJe6a3
f:wo	EJ=I_H
f:wochen	:5WOEY
f:wollen	RCUJ=S
f:won't	CHX3BW
f:worden	::]?ZJ
f:wordt	GFXC>Y
f:work	+MPJUc
f:world	JL7MAl
f:worldwide	=LXMEN
f:worth	?IXI8Y
f:would	UKb>V<
f:writ	1[SDKT
f:write	aF=CQO
f:written	5GOHZ[
f:wrong	D>DF7i
f:wunsch	:IIF8c
f:wurde	R@S;4U
f:x	I>3ERd
f:xx	YA@B[L
f:xxx	^E@JZB
f:xxxx	Y=CKEQ
f:y	QE?PSR
f:ya	gP6a8F
f:yard	aE9WTC
f:year	3LH_E^
f:year's	Y3eA?E
f:yearly	HLBMGe
f:yes	L9T@aF
f:yet	DIKJBa
f:yo	=ADFaL
f:you	:KRFMd
f:you'd	*UfLa?
f:you'll	)5hS[E
f:you're	aAIb6J
f:you've	4;RT/b
f:yourself	S:?LYS
f:zaal	@E5[ZH
f:zahlbar	W<WG:R
f:zahlen	DND>S]
f:zahlschein	b7?G?R
f:zahlt	ZL@>e9
f:zahlung	Q5R@2Y
f:zahlungsart	GaGME9
f:ze	EAZ>MM
f:zeg	?CNBB_
f:zeggen	EEdKKC
f:zegt	Da@KCV
f:zeit	/GDa[T
f:zelf	M[H;JM
f:zero	aG@I6O
f:zes	X@AZ,Z
f:zet	_B8?XG
f:zetten	ZGH]:B
f:zich	FEaKGL
f:ziehen	_]TDH4
f:ziekenfond	8B8J9t
f:zijn	3KNTcD
f:zin	EfXLD6
f:zinsen	5?ha=D
f:zit	O>Db[5
f:zo	EEa<9^
f:zoal	L;9OCf
f:zoekt	PJLM7h
f:zolang	EDHNFd
f:zondag	TGbH]8
f:zonder	W@]LY7
f:zone	6AiIQ<
f:zorgt	cQWKN-
f:zu	WaIFQ;
f:zur	9QFGW[
f:zurück	^C/H8a
f:zusätzlich	>MA^BY
f:zutritt	9aDIH]
f:zwei	3?UBXS
f:zweite	HGMI>a
f:zwischen	A[FI?Y
f:zwolle	7EKG>c
f:zł	_9@B6F
f:{x}	IMCFIp
f:¤	SMNEDa
f:ª	MUUD:L
f:º	TY5@%V
f:ändert	WC6YZ>
f:ça	9SKa*S
f:è	>IKSD_
f:électricité	MLDONb
f:étant	mFSH=7
f:été	H=PBOV
f:één	XMWB;L
f:êtes	9NWa?E
f:última	PB<DZP
f:último	]2aE=E
f:über	CV9TIa
f:übertragbar	<@h<A>
f:überweisen	]U9>TB
f:überweisung	l%?E=B
f:überwiesen	[K9HDY
f:übrigen	KYQ^c.
ff:! !	OB_;a;
ff:# !	3ASD=j
ff:# #	c]3AEO
ff:# %	aE[?8I
ff:# .	JPQ?GW
ff:# :	HH3@t>
ff:# ;	eLMOI=
ff:# a	<:GWJe
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O=_JOE
ff:# am	a>"Zi?
ff:# an	hC<EIM
ff:# and	HP=BgJ
ff:# anni	W?8FBf
ff:# ans	aVDF[:
ff:# appli	iMCNF>
ff:# auto	GD6LbE
ff:# años	3>N=Ra
ff:# b	Y=XI@O
ff:# bar	;EUMj4
ff:# betaald	<KRNYN
ff:# bezahlt	=KSMMY
ff:# bis	CNcYK;
ff:# by	P@FLNY
ff:# c	U7aC2K
ff:# cash	DK:NcE
ff:# cent	NAfH@<
ff:# charg	FGbMIA
ff:# clos	dI<LCM
ff:# cm	BGDI8m
ff:# come	CH4g:N
ff:# con	ZI<KCR
ff:# cr	EKMOKb
ff:# d	]L?JAN
ff:# da	:MNONg
ff:# dagen	2TY?CR
ff:# day	?IAM;l
ff:# days	)Tg^6O
ff:# de	TY[a79
ff:# del	YN@F<W
ff:# deposit	2G5LUa
ff:# di	<F?K]N
ff:# do	q;6KI/
ff:# du	@[6_?U
ff:# due	eHYL=<
ff:# días	/*_P[I
ff:# e	a*H;OQ
ff:# each	b@DN9J
ff:# en	_@H?3Q
ff:# entro	dDHMCJ
ff:# er	KT_I=H
ff:# eur	O5M;9_
ff:# euro	M?STJP
ff:# f	ZF;JaE
ff:# fee	bHTLD?
ff:# first	DH>MR_
ff:# for	C7NZ_A
ff:# from	FC=I@l
ff:# ft	BLKODh
ff:# g	?CLKEa
ff:# gb	=Qn><?
ff:# giorni	G[_U:A
ff:# go	aLFOLD
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IWf
ff:# heur	aA=IXE
ff:# hora	5[<D)c
ff:# hour	ZDWIR@
ff:# hrs	8F8KAv
ff:# if	TI2J;i
ff:# il	;K@[;a
ff:# in	&<Ta&]
ff:# instead	ENj?E:
ff:# is	f5OEa=
ff:# iva	=AXF[G
ff:# jaar	A=.9Nv
ff:# jahr	HKAaEI
ff:# jahre	LIFG8g
ff:# jour	-SSRWO
ff:# k	?E7K?q
ff:# katja	BJHNk6
ff:# kg	.8dBNK
ff:# kl	KIDMGa
ff:# km	/8NAgA
ff:# kr	o/(;):
ff:# ksh	eF>MI?
ff:# kwh	FU"I9}
ff:# kč	a8:?0H
ff:# l	QAFH6a
ff:# le	:BOI@f
ff:# left	7I9CBr
ff:# m	Q<aC"Y
ff:# maanden	<?RB7X
ff:# mese	U3ZQ'D
ff:# mesi	A3Ba*e
ff:# mg	IJBLCg
ff:# mile	8EQKKV
ff:# min	<KDK<o
ff:# minut	<G:KYS
ff:# mois	68DZ9_
ff:# monate	3KKW5a
ff:# month	-[L6O]
ff:# more	e>fLD3
ff:# must	eI?Z9D
ff:# nd	ZU@J<I
ff:# night	AD6AWa
ff:# no	=;UG>W
ff:# noch	FJ@L<o
ff:# nr	DK<LWT
ff:# of	e?HF8K
ff:# oltre	_J?ISF
ff:# on	cSLUV7
ff:# open	SH<LaK
ff:# or	5>IH1l
ff:# ore	ED[@GP
ff:# over	<KAIIk
ff:# p	B8[BLK
ff:# paar	GIGNHa
ff:# paid	-GfKSL
ff:# parte	?Z?MCW
ff:# payment	aDBJLJ
ff:# people	LOMOBa
ff:# per	H=hT1C
ff:# plus	8IgACH
ff:# pm	1DCGX]
ff:# r	6BUJ@[
ff:# rate	AJENKg
ff:# receiv	=GEK][
ff:# ref	eI@IH@
ff:# se	^E;LII
ff:# si	@UA[XE
ff:# so	UJ[K;F
ff:# st	k6MJGB
ff:# std	=K?NIl
ff:# steht	GLFKaB
ff:# t	?D9K@q
ff:# tage	3RKG4k
ff:# tagen	H[7>RX
ff:# tax	EMAOAj
ff:# te	7a;KHa
ff:# th	KCIT=a
ff:# the	UJdKZ/
ff:# this	<KMKVb
ff:# to	YTM=AP
ff:# tot	_U?D3P
ff:# total	=H@L=t
ff:# u	0?RAXR
ff:# uhr	NKU<d=
ff:# uur	G*A5hH
ff:# van	@C7Z;g
ff:# vat	7AjHH7
ff:# visit	;F_MJK
ff:# vom	JJGALd
ff:# week	7IXKTQ
ff:# weken	]N]NN;
ff:# which	6[Ea6T
ff:# will	.YMINS
ff:# with	6]PK6a
ff:# wochen	FLpCA3
ff:# work	?COICd
ff:# x	B@CHIf
ff:# xxx	:KGNIm
ff:# y	3<^ZAM
ff:# year	ALS=QU
ff:# zahlbar	FI=MBm
ff:# zł	_9@B6F
ff:# {x}	_oaCO&
ff:# ¤	YTIC;X
ff:# ª	NWRE<I
ff:# º	T[<B-N
ff:# à	:I>GTa
ff:% #	&NDB4r
ff:% .	CMf><M
ff:% and	YKbMI9
ff:% by	dMLON=
ff:% fino	EJDK<j
ff:% of	eFVL@;
ff:% off	qAEK69
ff:% p	aB8KDL
ff:% per	bK;IJG
ff:% ¤	;J4MKt
ff:% à	aH7NMR
ff:. #	R:WI;V
ff:. gracia	b@>G@N
ff:. no	8F@LKk
ff:. van	@L?MGj
ff:. ¤	K@_a+K
ff:: #	AMUGdD
ff:: a	PF<G]W
ff:: dal	AA@L?k
ff:: de	Y=%a(_
ff:: die	?X8E^P
ff:: dr	EI<M=n
ff:: du	?D_LDI
ff:: el	Gb@U4O
ff:: hasta	::@^:a
ff:: il	aY9A<;
ff:: ja	BFTK>P
ff:: la	D;dB;T
ff:: le	;aU]B8
ff:: m	GHAK@g
ff:: mise	HKIONa
ff:: mme	FMJNKb
ff:: mrs	AKHNHh
ff:: n	FHeGH>
ff:: nil	2BKNMp
ff:: no	Y8jG>?
ff:: non	@>cEZ>
ff:: none	=E>MHl
ff:: nous	IFaA:I
ff:: on	ID=CBm
ff:: oui	8aAK^C
ff:: paid	cHBL;J
ff:: please	6LC?V[
ff:: r	=TFF?^
ff:: remplacement	MNINAb
ff:: rosa	FH<MIg
ff:: rose	3LHNNw
ff:: rs	>J]KGQ
ff:: s	VI=C>^
ff:: se	>U]KAH
ff:: t	RbEN>@
ff:: the	^BNE5G
ff:: uw	6>WUBZ
ff:: votre	BH<LX[
ff:: wenn	BKaWCB
ff:: yes	bGQJHK
ff:: you	SB9K_F
ff:: your	HJ<MVX
ff:: {x}	TQ,GL]
ff:: ¤	SUhBM5
ff:: à	_8QGFF
ff:; de	9=MF3m
ff:; la	ICQ<ST
ff:; the	bM:M^N
ff:a #	LR]Q#Q
ff:a .	a5aA6D
ff:a :	EI>K7o
ff:a bill	<=aI;Y
ff:a c	7C?LHk
ff:a carico	B>ALBl
ff:a check	7AUGj4
ff:a copy	SWMG9Q
ff:a day	.?QC[O
ff:a fee	QN_O]9
ff:a free	NL7I8h
ff:a full	C@[URG
ff:a further	CMbZE<
ff:a head	;LEL=k
ff:a kettle	BMYL9V
ff:a la	X2dFK>
ff:a las	-c[@]8
ff:a late	cIGMIA
ff:a look	@LjH;?
ff:a los	SF8a?S
ff:a m	DIcKZ<
ff:a member	[IHZ2R
ff:a metà	<D9a>T
ff:a month	ODYV1M
ff:a más	.j1A>N
ff:a mí	g;:HFK
ff:a new	+7sHEA
ff:a nuestro	dSGKB=
ff:a pagar	:AJNLk
ff:a partir	_3dTW/
ff:a payment	GX6M[R
ff:a penalty	dKK[:3
ff:a prepayment	ZL<L:_
ff:a quarter	F@QAF^
ff:a questa	DH>L9l
ff:a quiet	kJCKB8
ff:a second	eI?NHY
ff:a ser	GLkFA7
ff:a short	?MNJSW
ff:a su	5BU9K_
ff:a sunday	Wb?KD6
ff:a suo	S[;I@G
ff:a table	>JDJaC
ff:a tempo	FLAKJb
ff:a thing	<=OJFe
ff:a time	SI?JUV
ff:a tu	[KXB?D
ff:a un	:EGDMf
ff:a versare	EJEMFb
ff:a very	AK>Z@_
ff:a wait	5KbHAO
ff:a warrant	fK;KEB
ff:a week	2C<H:v
ff:a year	3BDb2^
ff:a {x}	5=:G=u
ff:a ¤	VSPZV=
ff:a été	PD0HXZ
ff:aan de	SH.>fH
ff:aan vast	8HIYa@
ff:aanslagnummer #	GKHNId
ff:ab #	@NCFPa
ff:ab .	K9HaaP
ff:ab dem	NHaMFA
ff:ab {x}	Y=S<CR
ff:abgebucht .	0j7FEG
ff:ablauf :	DGFM;l
ff:ablauf {x}	FICL0v
ff:able to	bIVA8I
ff:ablesung der	FIBKFd
ff:abone dicha	GIIMLa
ff:abonnement #	JEELLg
ff:abono saldo	FLAIKd
ff:about it	OY@LDS
ff:about the	0M=EHx
ff:about your	?UEHQY
ff:about {x}	;J7L;s
ff:about ¤	CHmLL5
ff:abre el	eJALF@
ff:account #	aWFHD:
ff:account .	6aRF?[
ff:account by	;^FOCR
ff:account is	.A5L?|
ff:account no	@LJOOe
ff:account on	4aMI=_
ff:achter de	DAKB=c
ff:addebito diretto	La0<@Q
ff:addebito in	?[[DCQ
ff:addebito sdd	?ZTJIM
ff:added .	aOKNMB
ff:af .	Cal:9<
ff:af op	<;7BKi
ff:after #	C]4;Da
ff:after .	fBLHS;
ff:after due	hNNNL9
ff:after easter	PZdJC1
ff:after that	V?bcQ)
ff:after the	RG@]6W
ff:after {x}	Y>E@2]
ff:afterward .	QM=MAa
ff:again .	W@[E-N
ff:again before	=_eNF4
ff:again by	4?DMIn
ff:agréer madame	AJ@PH^
ff:agréer monsieur	SLYB[?
ff:ah y	AJQS]@
ff:ahead .	;EUI;f
ff:al banco	5aZZ86
ff:al día	2BH?aM
ff:al mes	ELdXD5
ff:al mese	1QHTST
ff:al {x}	:SKPQV
ff:all .	aLWA[:
ff:all at	]H<D9Q
ff:all day	ELHK;i
ff:all of	^H;I7X
ff:all paid	=MAMAi
ff:all the	XG1X4Y
ff:alla scadenza	>^aMG>
ff:alle #	C7NDI_
ff:allo sportello	QZ]KF8
ff:allzeit gute	EKI@>f
ff:already paid	kIGNI>
ff:als u	WARB4]
ff:also bis	DIGL>m
ff:altri #	BIAbKJ
ff:altro .	CC@HCe
ff:altro anno	GH[V>G
ff:alway .	LMVH@Q
ff:am #	DY<L@c
ff:am .	OI<]ZB
ff:am :	FMGM?m
ff:am on	BEGNEf
ff:am {x}	Z8aHQA
ff:amende forfaitaire	aMINHG
ff:amount due	a=KDSH
ff:amount paid	fKYOM<
ff:amount ¤	;W*H1j
ff:an #	EHEF:i
ff:an .	XHW[Q>
ff:an account	[A_KF<
ff:an den	CJ;KVS
ff:an der	<>_Fa<
ff:an die	_DUP6F
ff:an extra	<H[MER
ff:an hour	;K;K<q
ff:an offence	?MXLa=
ff:and #	Y?4Cj9
ff:and a	aEOTS;
ff:and all	[K9MIa
ff:and bring	9K_L8U
ff:and cost	aN<FRI
ff:and get	?JCM@g
ff:and have	_NYJ9E
ff:and i'll	QK=LH]
ff:and includ	NW8K<_
ff:and is	VH8IWU
ff:and it	?HZE3a
ff:and it's	PGba>3
ff:and jab	FOIOMa
ff:and mail	aKNNCP
ff:and may	aEL_D9
ff:and noth	9K7JFs
ff:and pay	<FWJ>]
ff:and return	TB6I8]
ff:and send	EGdNEG
ff:and the	W<JHFX
ff:and then	F]?D]G
ff:and there's	BI?a=]
ff:and we	aMEA[G
ff:and we'll	YMKX0Q
ff:and will	0WRF3f
ff:and you	VP]5,S
ff:and you'd	>MTVAN
ff:and you'll	@HRDXJ
ff:and your	B>]F[B
ff:and {x}	MU2I9h
ff:and ¤	aL9d?;
ff:anni .	HKf>;I
ff:anno .	8DURWH
ff:annual #	sCNON-
ff:année .	GCaGDH
ff:another year	:NSR;S
ff:another ¤	iNOOO7
ff:ans .	<G<IRa
ff:ante .	>Ad=XD
ff:ante de	a2FBYH
ff:ante del	Z=9PXR
ff:anterior ¤	@JHNMg
ff:antrag auf	KKbMFB
ff:any more	GL8LIl
ff:any time	H^?UMP
ff:anyth .	6;1I?~
ff:app .	>S?FXV
ff:app or	5ATLJk
ff:appli for	BN>OEg
ff:apply .	9K8_Ua
ff:apply for	LH>F6g
ff:aprè .	KCHMKe
ff:aprè la	Z[cCG2
ff:aprè on	bI<D?N
ff:are .	]D8E;g
ff:are clos	RMbBX6
ff:are free	3GOF4f
ff:are no	9GIIFk
ff:are not	_aL@N>
ff:are request	SYRMZ=
ff:are still	7HUKDc
ff:are to	?MANaG
ff:around {x}	4JYLB_
ff:arriv {x}	BLCMAj
ff:art .	(1KTTY
ff:article #	GKHMJb
ff:artikel #	==EUUZ
ff:as a	/F3YUb
ff:as agre	BN>ONg
ff:as before	IN1MKp
ff:as it	=M@L_T
ff:as reference	hIHNH;
ff:as the	^ANV;G
ff:as usual	SH<LAa
ff:as we	BOdMAD
ff:as well	T?=K9g
ff:as you	UB9CMh
ff:ask for	R<;BZQ
ff:ask us	?[;LFZ
ff:asked for	FG:KaX
ff:asunto :	BA:K:t
ff:así que	a@]JFC
ff:at #	MM:MfD
ff:at a	P@NI@Z
ff:at any	MaLTCH
ff:at home	AH9KUY
ff:at least	ERNJ@X
ff:at no	[NYMA@
ff:at noon	>LcN@I
ff:at once	QH9HZR
ff:at your	^=RC1L
ff:at {x}	aK<LEN
ff:at ¤	X@4ARb
ff:attach .	_>>LIH
ff:au delà	eFaQ57
ff:au guichet	KDaLHC
ff:au lieu	BMPJ?]
ff:au moin	IH]Ke3
ff:au même	DKQZ<U
ff:au plus	O9F;Ic
ff:au {x}	G^B=7a
ff:aucune démarche	7UBKId
ff:auf #	=gWBV;
ff:auf das	a>GMJM
ff:auf den	FDOD5a
ff:auf der	WSaIB@
ff:auf ihr	9D_NKT
ff:auf unbestimmte	@NDb>N
ff:auf unser	h>BKB?
ff:auf verlängerung	MOaNIB
ff:aura lieu	ZCXJ=H
ff:aus .	@5G<5j
ff:aus dem	BKKOKd
ff:aus der	H?=ICc
ff:australia day	KNCOEc
ff:auto renew	=C[F=M
ff:automatically .	]=cIJ:
ff:automatico .	=_]I]6
ff:automatique #	LJ1KKo
ff:automatische incasso	>l8HEA
ff:autre avis	jHDCI8
ff:aux même	FMGFDa
ff:avant le	<Z2AbR
ff:avec le	g9aJA7
ff:avec nos	<G<F[a
ff:avec un	?MVZFI
ff:avez choisi	PQ;LMQ
ff:año .	=@;g4R
ff:años .	4AV7aN
ff:b #	JaHD8Q
ff:b .	B2YQ-[
ff:back .	X>cZ1=
ff:back by	aY]>4D
ff:back for	DMZD4c
ff:back from	;LTK8_
ff:back in	FKYM:W
ff:back on	XI7G8[
ff:back to	G=7CPh
ff:back with	WJ[J:K
ff:back ¤	JN=NMe
ff:baja a	Q@FCD^
ff:balance #	L?HKF]
ff:balance :	:E5NNq
ff:balance nil	9CHNEh
ff:balance of	iG=MEA
ff:balance on	6FHJaL
ff:balance ¤	I=4KBh
ff:banco .	_JVEY:
ff:banco el	=?ELLl
ff:bank .	eHVH<<
ff:bank account	MV:LC^
ff:bank by	EMKOMb
ff:bank holiday	BaEMb<
ff:bank transfer	a9LLGM
ff:bar erhalten	4G@NGp
ff:base #	@K9MEp
ff:basic #	9JINNf
ff:be #	j8;I?G
ff:be able	aIOA9Q
ff:be at	ZL?LBY
ff:be back	LKVH.a
ff:be carri	ELXKZ;
ff:be collect	DXTM7X
ff:be credit	7L>ODq
ff:be given	7McJBM
ff:be held	^M?M;L
ff:be in	ID3UhG
ff:be issu	Oa<NEG
ff:be lodg	^JUK@J
ff:be made	1;[LFf
ff:be off	ANAZ9c
ff:be offer	WNcM@>
ff:be on	6HNGbH
ff:be paid	c>NIb6
ff:be put	aLRMVA
ff:be refund	BL<a:a
ff:be renew	AT^A]<
ff:be seen	;JMJaJ
ff:be sent	aaCM:J
ff:be taken	aGLIJF
ff:be there	BH;KZP
ff:be used	BJ>NEk
ff:be with	)C=M4~
ff:beantragen sie	IMaLY?
ff:beantragt werden	=_^LL:
ff:because of	AEDMEg
ff:because the	;Lb^H>
ff:because you	=;[FHP
ff:bedrag :	7L8J[R
ff:bedrag ¤	S;@D5Z
ff:been paid	YN6MF^
ff:before .	U>BG8a
ff:before departure	;E?M]L
ff:before that	PHzJ>%
ff:before then	UBZ@1M
ff:before we	8CRL:f
ff:before you	PG:EPZ
ff:before {x}	EX4D=i
ff:begin on	JMQK?U
ff:begin {x}	q@6IGG
ff:beglichen .	8HDMLl
ff:behind .	aaFMJ@
ff:behind the	NG<HYQ
ff:bei der	U>7=[Y
ff:bei uns	G<N<=b
ff:beitrag #	_AQB7K
ff:bellen .	j?QJK9
ff:benefit ¤	BK=NJk
ff:bent u	b:KE^;
ff:besoin de	BFVW:^
ff:beste meneer	<E?LEl
ff:besten dank	>KHOJf
ff:betaal je	6EO_;J
ff:betaald .	UJ6CYO
ff:betaalt u	G6:?_a
ff:betaalwijze automatische	7iBMN;
ff:betalen .	T?<H7k
ff:betalen :	a?=MKP
ff:betalen ¤	?DINFm
ff:betrag #	E=AHEc
ff:betrag :	AHAMBh
ff:betrag eur	r?JMK/
ff:betrag von	>_BMMN
ff:betreft :	@@4J?y
ff:beträgt #	DMa@SI
ff:between #	5E9HgC
ff:between {x}	<^ELEY
ff:bezahlt {x}	?GaLDa
ff:bezwaar maken	e=GJ@M
ff:bien à	N@-=V_
ff:bij .	hL;A:E
ff:bij de	[8U7d:
ff:bij ons	a:6H<Z
ff:bij u	AD8J<m
ff:bill .	X28FLX
ff:bill for	HMCMKd
ff:bill to	9a=JBX
ff:bill will	9K]ONV
ff:bill ¤	eZ8HG;
ff:binnen de	FJ?M_G
ff:bins will	dL=NDF
ff:bis :	BD3HDo
ff:bis dahin	i=OK@=
ff:bis spätesten	NNEOJa
ff:bis zum	JL5](d
ff:bis {x}	<HI9aZ
ff:bitte bis	M48D[Z
ff:bitte denken	<MGOAj
ff:bitte die	EY:IZL
ff:bitte nicht	7i7I>O
ff:bitte zahlen	a9:L9O
ff:bitte überweisen	i>6FY<
ff:blanket and	FOIOMa
ff:bleibt die	V_JJJ=
ff:blijft het	PI:UOW
ff:bloccato fino	EFkJa:
ff:bollettino allegato	e@EJCG
ff:bon pour	WIZJ]7
ff:book .	>G>JaQ
ff:book before	@M9L^a
ff:book by	CIEN:r
ff:both time	=GFNJj
ff:bought {x}	DJBMIi
ff:box #	1C3HA~
ff:brauchen nicht	4hVKF=
ff:bring a	gY.Y;M
ff:bring glov	HMJLd?
ff:bring it	8JVLA_
ff:bring the	<CB>Mh
ff:bring this	E>JC[M
ff:bring your	G8_FSL
ff:bringen sie	GNYN=S
ff:british gas	eaOJI1
ff:brut #	LMBOMc
ff:brutto #	KLDMLa
ff:buchen wir	5=TAHe
ff:buiten .	@D:IVW
ff:bulletin qr	h@@JG;
ff:bus .	?MFDcE
ff:but the	>JWNa<
ff:by #	:@6IiS
ff:by a	OLb@Y:
ff:by card	e5@HGQ
ff:by cheque	bGWLD@
ff:by direct	P,7JHo
ff:by email	=LLOKd
ff:by friday	fM_NF4
ff:by giving	JNdML>
ff:by itself	:9TE=W
ff:by our	=JZNI_
ff:by phone	R>UG8W
ff:by post	fKDMDA
ff:by the	>PXDKW
ff:by then	vBb?>"
ff:by you	Z@BN;a
ff:by your	6iAMFB
ff:by {x}	IO:FMe
ff:c #	:_VC1L
ff:c .	;aP@4R
ff:c c	Lc;DGJ
ff:c ¤	GN@OId
ff:c'est #	IJ]Na<
ff:caduca :	EKCNBk
ff:call .	IEYL<T
ff:call to	UB,K]N
ff:call us	_VSER=
ff:can be	/ac9RL
ff:can do	CEaIAO
ff:can keep	:IAOLh
ff:can pay	lCCN==
ff:can renew	=JJNh3
ff:can see	@QaMDI
ff:can take	XWCC:]
ff:can you	S><M8a
ff:can't be	2DXYa5
ff:can't come	:F9Kj>
ff:can't do	VEZJ<R
ff:can't make	>I7MJf
ff:can't manage	^D@NHN
ff:can't renew	NKdHM?
ff:cancel .	?gPST0
ff:cancel by	A_EFe8
ff:cancel with	NKAIMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AKA
ff:cancell on	9?FNKi
ff:cannot be	AJ_KW?
ff:canone #	?DWUCP
ff:card .	b5L?9R
ff:card :	eWDHD6
ff:card and	K@_D8L
ff:card ending	D;N[ZH
ff:card on	47XF8k
ff:card or	e=aJ:8
ff:card you	=]9E;l
ff:cargará en	>E>IKj
ff:cargo a	:ZTBEX
ff:cargo abono	FLAIKd
ff:carnevale :	TJJKa<
ff:carri forward	?FNMKd
ff:carri on	_;D6H]
ff:carri over	9GOJXV
ff:carry on	F@VZ<N
ff:carta .	CCDX?a
ff:carte .	>SaIGE
ff:carte le	FGL^=O
ff:cas de	ZMO?3U
ff:case .	ML?NKc
ff:cash .	bGC;PI
ff:cash in	TXZKG?
ff:cash or	^?:JOO
ff:caso di	XZBDX=
ff:ce délai	PASWX7
ff:ce jour	CHA[?Z
ff:ce montant	<VCMIW
ff:cent .	>IPLAa
ff:certificate is	<JPJXQ
ff:certify that	DI;KCo
ff:cette date	LBU]4G
ff:chang .	DJaKHH
ff:change .	Y<EM>W
ff:change the	6LNOGi
ff:chaque mois	CYU_H:
ff:charg #	[K>MCP
ff:charg .	F?JIAb
ff:charg on	EGANLe
ff:charg {x}	IKdNN<
ff:charg ¤	NHFKAa
ff:charge #	0_K<3X
ff:charge .	,8Q@]W
ff:charge and	bDSa=>
ff:charge for	OH?LHf
ff:charge of	^JDK<R
ff:charge rise	fMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	48KR9b
ff:che il	;GCBeL
ff:che si	EKPL5e
ff:check #	8FILHj
ff:check .	fECH<J
ff:check in	BI?Me<
ff:check up	HG=KaE
ff:chequ to	pGKMC1
ff:chez vous	MI=X>a
ff:chf #	6K]N9X
ff:chi non	aaaCU'
ff:choisi le	eN9KKC
ff:choose a	LMgMM9
ff:chèque à	dHDJa3
ff:chère cliente	IHELHa
ff:chère madame	FKINLc
ff:ci joint	@FcLJR
ff:ci scusiamo	9HQK<j
ff:clas :	cG<L@E
ff:clear .	gJ?L=K
ff:clear fund	<J=NUd
ff:client #	GKBJIe
ff:client :	?LKNJf
ff:cliente #	<a8KDL
ff:cliente :	9;ZFBW
ff:clos #	<GAL7o
ff:clos .	AKBMIg
ff:clos balance	GMBMHe
ff:clos for	QG:J8a
ff:clos on	QGAJi7
ff:clos {x}	o3ZFN2
ff:co #	9CcMJB
ff:code #	eHAKA@
ff:code de	@aJTFL
ff:collect from	=<^DCP
ff:collect ¤	XH?NLa
ff:come and	>I@FJg
ff:come back	:HWFXH
ff:come da	bDUK=>
ff:come in	aNOMh0
ff:come off	RAOg<=
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	@E9:6m
ff:come sempre	C@8F<o
ff:come to	UY?I6U
ff:como muy	@AdEGI
ff:compte .	=REJ>a
ff:compte de	aBCM[>
ff:con #	SIZS6H
ff:con bonifico	bCINL@
ff:con cargo	5fRHIP
ff:con el	I5iODF
ff:con este	gAGKK;
ff:con i	RF9FdA
ff:con il	X5CEYU
ff:con la	B_ZKS?
ff:con las	KJDMbE
ff:con los	]IPF?I
ff:con normalidad	KMCLGd
ff:con nosotro	WJ2aKW
ff:con tarjeta	FK&D8l
ff:con un	6Ba?SH
ff:concepto cargo	FLAIKd
ff:concerne :	IJENKd
ff:confirm that	FL@LKb
ff:conformément à	[[>EJO
ff:consommation #	?IHNJh
ff:consumo #	HL>MId
ff:consumption #	INHOId
ff:copy of	:aNLCS
ff:cordiale saluto	@BDaPO
ff:cordiali saluti	8@T]YD
ff:corte a	pFKMN1
ff:cosa succede	@DeE@B
ff:cost .	D<[LHd
ff:cost noth	5I5_SV
ff:cost you	ZUOZF:
ff:cost ¤	LM.QX_
ff:could you	aD?M>M
ff:count .	KLYV=C
ff:coupon à	LNDO;j
ff:cover ends	bLGOKH
ff:cover the	_@<KIP
ff:credit on	9N=LBj
ff:credit to	8L?OEo
ff:credito ¤	JLHNKa
ff:cuenta de	aF2I<T
ff:cuota #	t+:@>@
ff:cuota de	SAZC<P
ff:d #	GL>M@l
ff:d .	NF3I5e
ff:d'ici au	@I_LZ@
ff:d'ici le	5B-HTa
ff:d'ici là	9IN=ZO
ff:d'un an	?AYICV
ff:da .	^LBIW@
ff:da noi	ATYD;S
ff:da pagare	J>8IZ[
ff:da sola	6ZAGH]
ff:da solo	@Bc]4@
ff:da un	_GXNM?
ff:daarna gaat	YDb6T/
ff:damit ist	BGKOLa
ff:dan ?	@;lG;5
ff:dan de	CC6J?n
ff:dan niet	=B^Ed2
ff:dan zetten	[JK^=7
ff:danach ist	9CU]?H
ff:danach wird	]KaGF8
ff:dank !	m3;HA<
ff:dank .	?NMONa
ff:danke für	HWWK?M
ff:dankend erhalten	<=GJCj
ff:dann #	WEZ<DK
ff:dans la	XAaHY2
ff:dans le	TM=IAd
ff:dans les	5JCLFo
ff:dans votre	7WSCXQ
ff:das geld	KD8CWX
ff:das nicht	T@6D^R
ff:dat is	D?GNKh
ff:dat je	F@YFaL
ff:dat kan	NI=L.d
ff:dat niet	aCB>[R
ff:dat u	_=OQOE
ff:data di	P@@IJ]
ff:date .	OD_B]9
ff:date :	NA?E_M
ff:date de	_?:@>[
ff:date for	6LCJXV
ff:date of	MIAI7g
ff:date payable	DKNNNa
ff:date with	aOLOLA
ff:date {x}	499GSv
ff:dated {x}	LJ4IBn
ff:day .	FZF[]<
ff:day :	UKGG@Z
ff:day after	FJiI?D
ff:day and	G@WH4X
ff:day before	JMFODc
ff:day for	RHPI;[
ff:day is	CKBNDg
ff:day of	EEEK<d
ff:day weekend	d?HKAG
ff:day {x}	<EPH5a
ff:days .	=]Va3K
ff:days after	WJAZ@U
ff:days and	8CUIWS
ff:days before	@?IK;e
ff:days beforehand	KScCL?
ff:days notice	;Ve[?:
ff:days of	PBSaLD
ff:days so	]K:HT[
ff:days ¤	YD2M<e
ff:de #	Db<WJR
ff:de ahí	?J^[B8
ff:de anticipación	DFeKHA
ff:de app	e=YH(K
ff:de baja	GU7H3d
ff:de balie	??CJAk
ff:de clas	^B;IEM
ff:de cobranza	ZF8D:^
ff:de cuenta	iGEFA9
ff:de dag	JLBNEd
ff:de deurwaarder	WG>KEV
ff:de deux	>HNL>i
ff:de devolución	G9_LHM
ff:de diciembre	aB9LHN
ff:de eerste	c=TX7:
ff:de enero	4E4@Ds
ff:de ese	LBVU;N
ff:de factuur	T?GJ@U
ff:de garantía	a]9EVC
ff:de huur	FGNHAa
ff:de la	K9MSPT
ff:de lo	aF7=a8
ff:de los	?D_C]:
ff:de navidad	^@FLEP
ff:de ne	9b=JFR
ff:de nieuwe	@ERd]5
ff:de no	bDI?b/
ff:de nota	IIGNHb
ff:de nous	OaED7Y
ff:de nuevo	aCTB8I
ff:de pago	^a@=9=
ff:de plus	CG?QEc
ff:de premie	BX2P:g
ff:de printemp	?EbIW>
ff:de prélèvement	RP<HH_
ff:de règlement	FaAMJ;
ff:de résiliation	FGhIL>
ff:de siempre	3BWFA[
ff:de su	PV[E;C
ff:de séjour	aMINME
ff:de un	HV@KJa
ff:de usted	HIMEi9
ff:de vencimiento	CLDMLg
ff:de verser	?IGL;n
ff:de votre	DXYH5Q
ff:de vous	4[WWa/
ff:de {x}	<8AWCg
ff:de ¤	U<lAA4
ff:dear mr	/<GD8l
ff:dear mrs	?H9JBp
ff:dear parent	CKALBk
ff:dear sir	BHQI@Z
ff:debe haber	KMHNm2
ff:debit .	N?GMFc
ff:debit on	UWcLF;
ff:debit so	R9BKIa
ff:declaración de	6@<]>e
ff:del #	cOTM6<
ff:del ascensor	4gCF>D
ff:del condominio	g>DIA<
ff:del {x}	OHC>Dd
ff:delinquent after	oKMNO3
ff:delivery to	aOPOP?
ff:dem {x}	FCZK?Q
ff:demeure de	BHJNLc
ff:den antrag	LMcNH?
ff:den betrag	BHOZ=a
ff:den vertrag	fL@GG?
ff:den {x}	9GgHDI
ff:denken sie	8_FO@O
ff:department of	<KWJ]L
ff:departure .	;E?M]L
ff:deposit of	8H:MaL
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	RZ<I@U
ff:der beitrag	U[0?CQ
ff:der betrag	ZVSGC@
ff:der rückseite	ZTSLH@
ff:der unterricht	DIMa5Y
ff:der vertrag	5DUZ9O
ff:der vorstand	SM@KXG
ff:dernier jour	EC=D<j
ff:dernier paiement	iMJLL8
ff:derrama del	4gCF>D
ff:des frai	aHFUDD
ff:desde el	aEDS1P
ff:despué de	D[T[D@
ff:deux ans	GJALHd
ff:deux mois	GZj=5<
ff:deve fare	:SDUI[
ff:devengado #	DL:MEk
ff:devolución #	H:_LHL
ff:deze brief	NYM=OO
ff:deze factuur	HGKONa
ff:di #	T6U=EP
ff:di disdetta	LN^VG@
ff:di non	<H;[WS
ff:di pagamento	NX>MJM
ff:di preavviso	@GoB9>
ff:di un	DJY>YE
ff:di una	aF_LI7
ff:di via	LCMF-d
ff:di {x}	7@=DWR
ff:di ¤	7DEB^P
ff:dice nada	ABgU=A
ff:dicha cantidad	FIIMKa
ff:did you	EIZN_?
ff:die #	DZ@UIP
ff:die beträge	dFEMHA
ff:die dag	WGaBU=
ff:die erste	EJLE<a
ff:die gebühr	TEe>>=
ff:die krippe	JMKOHa
ff:die lieferung	O;>F6_
ff:die miete	ABAEGi
ff:die neue	UL^SC4
ff:die planung	GLFKaB
ff:die rechnung	2SRG>f
ff:dieci anni	KLEKEd
ff:diesem tag	BFQBbD
ff:diez días	IKaLHF
ff:dikke kus	BL@EYO
ff:direct debit	>y(P5I
ff:direct deposit	DHEMKc
ff:discount ¤	@G>MNh
ff:disdetta :	JHqEK1
ff:disdetta entro	BOC=<d
ff:distinti saluti	RLa<F?
ff:dit bedrag	=_GMLG
ff:dit jaar	DU?DBb
ff:dix ans	PF=J?^
ff:dl #	EG@NDh
ff:do .	_)FEBZ
ff:do a	=>QKJb
ff:do anyth	4PBE>g
ff:do it	WFdH>?
ff:do not	*WA<Uk
ff:do noth	9G]Y=K
ff:do the	YHR]9=
ff:do {x}	5:5]Ga
ff:dodici mesi	?HG^RH
ff:doen .	<48GIt
ff:doen ?	FGFMEd
ff:does not	+Ta]5W
ff:doet u	TEVA[>
ff:domiciliación bancaria	1hNHLB
ff:domiciliado en	9hNMK3
ff:don't have	-aKAPZ
ff:don't hear	LKDaHS
ff:don't need	7@AI9n
ff:don't want	^G3I]F
ff:donc pas	@GHNNd
ff:donderdag {x}	=GAK7o
ff:done !	;MDIRa
ff:done .	[K5D]N
ff:door .	Q6/YLb
ff:dopo la	eH>ZX1
ff:dos mese	;DLVYM
ff:dossier #	<C>MIl
ff:douze mois	DCKV?Z
ff:down .	;McMDH
ff:dr .	7FBG4v
ff:drei monate	IGb>CI
ff:drie maanden	4Vd:2I
ff:driver will	@NBOIf
ff:du code	Da:TGY
ff:du jour	LM?LgE
ff:du parc	L^:J?P
ff:du {x}	U@NN7X
ff:due .	VG7j?;
ff:due :	CEKI@i
ff:due by	5JINKp
ff:due date	<@SI]P
ff:due for	=K>MAo
ff:due giorni	CL6FS^
ff:due mesi	^B^?5>
ff:due on	^@NJ[E
ff:due {x}	c:9FTH
ff:due ¤	a<PGQD
ff:duración #	KLFNJd
ff:dus niet	6aBJES
ff:dès le	WDFN[@
ff:défaut de	^IaJK<
ff:délai de	>GVK<a
ff:délai il	>N<Cf>
ff:démarche à	7UBKId
ff:día .	VSVY3K
ff:día de	<B6H@s
ff:días .	==^X<M
ff:días ante	=>Z=a>
ff:dû #	BGLMMd
ff:e #	aAQG=F
ff:e .	>B[MD[
ff:e ci	FMYM8R
ff:e il	SPZ:6M
ff:e la	ZI>F^B
ff:e mail	=XTG2]
ff:e non	B?SZPM
ff:e poi	PUAI]@
ff:e se	WK7E]F
ff:e si	aI8EFO
ff:e transfer	BICM;g
ff:each .	<MKOWP
ff:each month	n=I<AO
ff:each time	R?_K5S
ff:een jaar	Q@Ra+M
ff:een paar	HMCIIb
ff:eens met	CYF@YN
ff:eigen risico	>VNIGZ
ff:ein .	Z[L?5L
ff:ein jahr	<BIO4a
ff:ein neuer	@Aa;FO
ff:ein sepa	FU?KEX
ff:ein weiter	?BYZAB
ff:eind maart	LNFOCd
ff:einddatum {x}	HJCK@j
ff:eindigt op	VY>Ja6
ff:eine monat	gC<H@G
ff:eine verlängerung	@KaDJT
ff:einen neuen	FGiG>F
ff:eingezogen .	7fACGS
ff:el #	TPePY/
ff:el ascensor	R^;J:V
ff:el banco	bOTC>=
ff:el contrato	YLQ=8V
ff:el día	[O7H:Y
ff:el equipo	AIU=9_
ff:el nuevo	:FGKYS
ff:el pago	Q=OCBY
ff:el primer	^@OKEI
ff:el próximo	8C^HBU
ff:el recibo	a1J<RH
ff:emissione {x}	aFJHGE
ff:en #	2hE9WI
ff:en cas	WZJ=[>
ff:en casa	?C:Gp/
ff:en charge	Y77MIS
ff:en cour	9WIbV<
ff:en cualquier	Y=cKGC
ff:en cuenta	4aNHIV
ff:en dan	K4cD1M
ff:en de	T:hG0>
ff:en demeure	KB@JHa
ff:en dos	Y8CKGZ
ff:en el	U"ENWN
ff:en la	JCP99f
ff:en las	;TEKC^
ff:en ligne	J<eF9L
ff:en met	Pa2B4Z
ff:en ordre	RH?L<Z
ff:en place	N]9GSC
ff:en su	+aPY7N
ff:en tres	[B>?PT
ff:en un	U?M@cA
ff:en {x}	JHRMaC
ff:enclos .	OJ]Q?F
ff:end of	L;NN5b
ff:ended {x}	IMINLa
ff:endet auf	:jCHE>
ff:endet mit	>b;HFP
ff:ends on	_D0De>
ff:ends {x}	9BNDAa
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMJQ
ff:entonc no	6?X?5g
ff:entro #	JRQa;M
ff:entro e	;GTJ]F
ff:entro il	TK8;bP
ff:entro {x}	5NL>R_
ff:entrée libre	GN;K=i
ff:er een	NG>_:V
ff:er nicht	DCZ=RN
ff:er verlängert	JGaEIH
ff:erhalten .	8E=G=p
ff:erhalten am	WIfNI9
ff:erhalten sie	=R>KaN
ff:erheben .	JKJJFa
ff:es #	OaWIC9
ff:es de	9XiG<9
ff:es el	4YR>6[
ff:es ist	E@@JJe
ff:es liegt	[ZDMH6
ff:es nicht	;B:@6o
ff:es wird	JJCLi:
ff:esa fecha	RWcWF9
ff:escrito hasta	AU:KGd
ff:ese día	E5iODD
ff:est due	aH;fC3
ff:est en	-a5a4a
ff:est reconduit	CAc]B4
ff:est à	a3@?XR
ff:este documento	iMQMM5
ff:estimado sr	ILANNb
ff:et de	@JTJE_
ff:et la	ZCP;?V
ff:et le	aAgE<:
ff:et les	iJLAMD
ff:et on	;T9^DU
ff:et rien	>CN;=e
ff:et sans	PKaHHC
ff:et signature	JMaM_9
ff:et votre	5;JJEn
ff:et vous	DX?[a9
ff:et à	];6_FK
ff:eur #	o>5GV=
ff:euro #	PF>IBc
ff:euro .	L:6aZM
ff:even if	=NHV4k
ff:excl .	KMjMB;
ff:exigible le	DMINNa
ff:exit fee	>G[JJJ
ff:expir :	GJ?JIi
ff:expir on	[J8KV[
ff:expir {x}	;T,IfJ
ff:expiration date	ENENIi
ff:expiry date	?GCLFk
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@D]
ff:extend it	HNaMGB
ff:extension #	WaSMI<
ff:f #	X;JJ?T
ff:f .	RI8JJa
ff:facture du	?FGNJj
ff:factuur #	KGDKFb
ff:faire .	<R;IEa
ff:fait à	DKdLFB
ff:fall away	4JcLJe
ff:fall due	cJ8HGH
ff:fam .	EHJMFe
ff:famili who	dJYL=9
ff:fare niente	AHG[X@
ff:fare nulla	@Z?W9X
ff:fase #	JLIOJb
ff:favor :	a>CMBS
ff:fecha concepto	EK?IJg
ff:fecha de	K<HC>a
ff:fecha límite	ADGMLi
ff:fee #	>HLLEd
ff:fee .	I].[Ka
ff:fee :	GK;Lh?
ff:fee is	bK,T7X
ff:fee of	g@IIa;
ff:fee rs	_MOM^<
ff:fee ¤	&@[C-b
ff:fees .	YH=M_:
ff:fermé le	ENDFdA
ff:fibre #	@JHNLi
ff:file .	aKPMa=
ff:fill a	BL<MBi
ff:fill in	6JNL1l
ff:fin de	?EHCDl
ff:fin le	aH?JET
ff:fin {x}	KMFNJa
ff:final #	DH?MLd
ff:final notice	BF8LAo
ff:fine .	>JJ[:d
ff:fine of	^GPL@J
ff:fine ¤	:K?MCp
ff:finish {x}	?I_JAI
ff:fino a	N?RF8_
ff:first .	YG=LYH
ff:first day	9JKKaK
ff:first of	aD]LC7
ff:first one	dL^NI6
ff:first payment	?KdOIB
ff:first ¤	HMYA@W
ff:fissata per	GXZNH>
ff:five minut	GNOLd;
ff:five year	=JYJ@T
ff:fixed rate	?E?KHp
ff:flat #	XH@JBX
ff:fois le	fTDKJ9
ff:for #	5LT]PK
ff:for .	cK3LCU
ff:for :	9LYNEP
ff:for a	D6VgS=
ff:for another	4IO^FM
ff:for being	aHLNCG
ff:for free	BL?MCf
ff:for information	7H[KCU
ff:for it	.IHIQb
ff:for more	@K;HZX
ff:for one	>IIIS[
ff:for payment	3LLNKn
ff:for renewal	AK?LAh
ff:for that	LIXH:N
ff:for the	=XT]f6
ff:for this	dECKGT
ff:for those	@LGNCh
ff:for three	FM8LEm
ff:for two	DFhJR;
ff:for up	EZBL?a
ff:for which	aL^MB;
ff:for you	[ZA=VL
ff:for your	WAE?B[
ff:for {x}	>D:JYa
ff:for ¤	O?oC8=
ff:forfait journalier	MM@OMe
ff:form back	hNJN>@
ff:form by	9LSJJ^
ff:form to	SMBODa
ff:form you	2MCNFq
ff:forma de	=hMFI:
ff:fr .	SXOV"O
ff:fr {x}	,6V5e@
ff:frai de	;@TJR[
ff:free entry	@KXM@W
ff:free for	;J8^Jc
ff:free of	J?R[PN
ff:fresh water	GNCNKh
ff:freundliche grüsse	XI]N9E
ff:freundlichen grüßen	P_@N?M
ff:fri {x}	?F:GWW
ff:friday {x}	iG[H<:
ff:frist von	?FTATR
ff:from #	9I[H4T
ff:from :	GM>NJf
ff:from mr	GMENJa
ff:from the	a8OCa?
ff:from then	@GLj4F
ff:from you	N@F[[J
ff:from your	9>QB7d
ff:from {x}	PSN9QP
ff:from ¤	*BTGYS
ff:front desk	JXcX83
ff:full amount	bHCMZ>
ff:full year	TJAR?Y
ff:fund .	VALH_8
ff:fund ¤	5L>NLp
ff:further #	MNfKN<
ff:fällig .	aH@LFF
ff:fällig am	^G9LHP
ff:fällig {x}	/CHLIs
ff:fälligkeitstag :	DKLLHc
ff:für #	4>aI[L
ff:für das	?HTH?a
ff:für die	2R[5/Y
ff:für ein	CIKA@_
ff:für ihre	H<DJL_
ff:g #	@KMMLZ
ff:g .	TaTE<J
ff:gaat het	[HJPZ1
ff:gaat niet	G13?@t
ff:garantía .	U];JZ?
ff:gas #	JHHLGb
ff:gas bill	eaOJI1
ff:gasto de	G9_LHM
ff:gate .	YJTJ[9
ff:gate code	aIHNLA
ff:gate on	OO@NI]
ff:gb #	FCDMKj
ff:geachte heer	EJANIe
ff:geachte mevrouw	HLHNKc
ff:geben sie	Y>8KSZ
ff:geben wir	bF=IAL
ff:gebühr #	:EaEVC
ff:geehrte frau	CHALDg
ff:geehrter herr	AH?KEi
ff:geen zin	EfXLD6
ff:geht es	BEK?C]
ff:gekündigt wird	IAP?DY
ff:geld nicht	SI>HHU
ff:geldig tot	BEKLFc
ff:gentile cliente	=Y>MKT
ff:gentile signora	BC;JDh
ff:gesamt #	ELFNKc
ff:gesamtbetrag #	r39LF3
ff:geschlossen .	]RBa@:
ff:gestructureerde mededel	dFHJE>
ff:get a	^EZK=F
ff:get in	JN>OLf
ff:get it	LJV<OP
ff:get on	=FLNJg
ff:gibt es	;HPDKZ
ff:giorni .	MRMV9U
ff:giorni dalla	=<9ZAg
ff:giorni di	SbaE?0
ff:giorni prima	FGeFAF
ff:giorno .	3@eLKK
ff:give it	8]_I=F
ff:give us	EKkKB;
ff:give you	HM;NFg
ff:given .	:KTLEZ
ff:given {x}	INANHf
ff:go .	;DYHA]
ff:go ahead	;LCNKf
ff:go back	UGGI>X
ff:go on	W>ZA6K
ff:go out	U?3HdF
ff:go to	aIEI5W
ff:go up	0^ELaP
ff:goes on	M?Y_'C
ff:goes to	[>Y.PE
ff:goes up	J@KIFf
ff:good until	PX^J@;
ff:grace .	_KILN:
ff:gracia !	e4.C<U
ff:gracia por	Q?VMDV
ff:gute fahrt	]IDF<W
ff:guten tag	>CNJ>b
ff:gültig bis	@=bD3J
ff:h #	S3-?Na
ff:h .	d_VIa&
ff:h et	EL5XWO
ff:h à	WC;J[H
ff:habe ich	b<?EDR
ff:haben sie	;LW<]G
ff:haben wir	QB*Y3h
ff:hace falta	:Y^HCF
ff:hacer nada	6eGD;S
ff:had enough	?XQMJQ
ff:had from	>M9N_L
ff:half of	KI@N^K
ff:half term	@BOHZP
ff:hand in	SMFN<a
ff:hand over	kLBH;7
ff:hartelijk dank	f:=IEB
ff:hartelijke groet	;GaX5F
ff:has a	1F9HBt
ff:has been	CTDDIc
ff:has to	QQaFOB
ff:hast du	;U>G;g
ff:hasta :	?P;MCh
ff:hasta el	9_A3aQ
ff:hasta entonc	CDeH<E
ff:hasta las	KG0M[X
ff:hasta {x}	N77a8^
ff:have a	K>UE0_
ff:have been	YH3DaH
ff:have it	<AZIYJ
ff:have no	KJeMM>
ff:have not	iNOPO7
ff:have noth	6H[MHd
ff:have the	U>dDCJ
ff:have to	=_OGSN
ff:have until	=g4FHD
ff:have your	W=[H_;
ff:have ¤	?EAOKg
ff:he's coming	FMDMDc
ff:health form	QM?N8X
ff:hear from	DCF]d<
ff:hear noth	_DEVZ9
ff:hebben wij	GE;K^M
ff:hebt u	8_jGC3
ff:held #	AIbNKD
ff:help .	RLdL?C
ff:here by	DMGGaD
ff:herzliche grüße	4;R?aF
ff:het bedrag	?7GL@q
ff:het betalingskenmerk	_^HA::
ff:het niet	ZXaB.?
ff:het nieuwe	ED:IT_
ff:heur #	]J?NMJ
ff:heure .	=K9CeD
ff:him a	]L5H=T
ff:hoeft niet	&KBK.r
ff:hoeft ons	aCFKKH
ff:hoeft zelf	<cJNJ@
ff:hold the	aF?NHF
ff:holiday the	9bLMII
ff:home .	OD>NFa
ff:home and	INTMf3
ff:home {x}	ZMGM=U
ff:hon .	gEVFI7
ff:hora :	;?6BaI
ff:hora del	MK9OJl
ff:houden .	9[Te60
ff:hour #	XC4LGb
ff:hour .	>MYN>_
ff:house .	SI]K@G
ff:how you	;_LNJK
ff:how your	7_AHSI
ff:hrs #	DLIOOa
ff:hrs ¤	BK;LIi
ff:i #	=EUEFU
ff:i .	]ARK<Q
ff:i have	ZK<K0a
ff:i migliori	>J<FeD
ff:i shall	[NL>a:
ff:i'm afraid	9H[_4Q
ff:i'm sorry	CNRKFa
ff:id .	ZGXFX>
ff:if it	I8L<WX
ff:if it's	WVU?7L
ff:if paid	nDZMI&
ff:if that	Na4GLQ
ff:if that's	N]<MBa
ff:if the	jBMDM;
ff:if this	kH6H5C
ff:if we	o@;]T;
ff:if you	VGfML9
ff:if you'd	<]QCTM
ff:if your	IbJA5T
ff:ihr vertrag	DH<D>h
ff:ihrem konto	6i>JGB
ff:ihren auftrag	aHFKHM
ff:il bollettino	a:NLEI
ff:il canone	[AD[V;
ff:il comandante	ENDGDb
ff:il contratto	FQIX3[
ff:il est	BDSR>T
ff:il medico	JGSJ?Z
ff:il ne	AHkG^3
ff:il posto	aFEVW4
ff:il premio	;LKB:d
ff:il presente	FHIGFa
ff:il presidente	=Ba>WA
ff:il prezzo	AHdGCE
ff:il repart	@VSFZC
ff:il repartira	EOFHa?
ff:il rinnovo	^FaF=4
ff:il se	FFHGEa
ff:il sera	=H@WEe
ff:il sollecito	FLKOKa
ff:il suo	K;>;4j
ff:il tuo	EL<[6T
ff:il vous	ARVI3^
ff:il y	>U9KaT
ff:il {x}	KM.FiQ
ff:im monat	;LMaBJ
ff:importe #	@H@NJf
ff:importe :	ELDMFg
ff:importo #	h;8KJ=
ff:importo :	aM;C8N
ff:importo ¤	4VQH<T
ff:in #	5<9E2{
ff:in .	A9ERr;
ff:in a	NH_<2U
ff:in advance	;KUaDK
ff:in an	ALaKNO
ff:in any	VBSM?T
ff:in arrear	d]>MH9
ff:in by	aDOKV;
ff:in casa	GE@Jh<
ff:in cash	bMXB69
ff:in caso	aZBCV=
ff:in conto	Rb;JH4
ff:in corso	CYKD?T
ff:in de	P4#aWK
ff:in den	V@LAc@
ff:in der	_D<K]D
ff:in die	OD[D;R
ff:in difetto	nK8EB9
ff:in een	OM?NS[
ff:in for	?HBa6[
ff:in force	SX8J8N
ff:in full	*;8PSr
ff:in het	IEJK<_
ff:in it	cJRH@:
ff:in mancanza	YLSa;:
ff:in march	GKfJ^5
ff:in mora	EJDLIb
ff:in my	9K=K<n
ff:in one	gEPFC:
ff:in open	BI?Me<
ff:in our	1CUJ<a
ff:in segreteria	:B_JCa
ff:in solidarity	JK=FXR
ff:in the	FcU<BO
ff:in three	GIKOJa
ff:in two	3VSL@]
ff:in writ	7]EFXT
ff:in your	SJ>^VG
ff:incl .	ZF9IEQ
ff:includ .	;]bHRA
ff:includ {x}	NW8K<^
ff:information .	6H7LDr
ff:ingreso en	f1BLJJ
ff:innerhalb eine	aKFHE?
ff:innerhalb von	6C5CSj
ff:innert #	S]EKY=
ff:inspection due	LMCMKa
ff:installment ¤	fNOPO;
ff:instalment #	W=DLMN
ff:instalment due	DMIMNd
ff:instalment {x}	L=INM[
ff:instead .	<JXK<c
ff:instead of	KMjLN8
ff:insurance ¤	INaOMC
ff:insurer has	@IBNJj
ff:interes .	YN7I@a
ff:interest #	OK:KKc
ff:interest .	/IXaC[
ff:interest at	NBaKJ?
ff:interest is	aJ?J@R
ff:into a	;EbLLN
ff:into issue	BMXa@?
ff:into your	<H@LHl
ff:invoice #	CHJMKc
ff:is #	]^:@JE
ff:is .	YT:MTJ
ff:is a	1W6Y2h
ff:is added	dHRIG?
ff:is an	HKWK_=
ff:is attach	1K@KLr
ff:is charg	P[bNM;
ff:is clos	:I?LXa
ff:is coming	@LFY_E
ff:is de	?C?LAn
ff:is due	XJ[ZV9
ff:is een	:C^E;T
ff:is er	JL@JUQ
ff:is fine	gOI[78
ff:is for	VG5G<b
ff:is free	9KHIQ_
ff:is gesloten	ZIPbA8
ff:is good	=b7M?R
ff:is in	Z<:LXI
ff:is left	DKa@[C
ff:is need	IM6KBf
ff:is niet	>9YKAb
ff:is no	<>V;SW
ff:is not	;>_T/]
ff:is noth	9HGKX]
ff:is now	X7KIAR
ff:is off	c:aJY0
ff:is on	,Wb7QS
ff:is op	ZW8J?S
ff:is over	]JQ]B<
ff:is owed	88YJZN
ff:is paid	cG.IA[
ff:is payable	[;8M0h
ff:is requir	AALMLb
ff:is still	c<_I_/
ff:is taken	XN6WG]
ff:is the	+J^I7T
ff:is then	2LfJFH
ff:is unpaid	KLINHb
ff:is up	aJ^KI<
ff:is valid	HJSI:U
ff:is your	<IO^XK
ff:is {x}	U:FFGa
ff:is ¤	XCS;4W
ff:issu on	GL>NAi
ff:issue #	AGSa=I
ff:ist .	M>MC]E
ff:ist ab	ALHVa9
ff:ist am	PZ3[[<
ff:ist bis	XD7>;Y
ff:ist der	9DEeb5
ff:ist die	RK=c@E
ff:ist nicht	<=WI@a
ff:it .	JEUH0a
ff:it ?	b<MI;J
ff:it a	4]<MFa
ff:it again	=GfN=D
ff:it and	_]EYD9
ff:it at	GKELGa
ff:it back	DZcC7G
ff:it before	Z?WM?J
ff:it by	L=FJT]
ff:it cost	AGbZAH
ff:it does	;JaI9_
ff:it ends	OOeIX8
ff:it for	<>QH;^
ff:it goes	S>U3ZD
ff:it has	ZI:J:f
ff:it in	ETH@QX
ff:it is	_K^2;I
ff:it isn't	MDLK?Z
ff:it may	8EOLCc
ff:it out	NH:a=Z
ff:it renew	EG86;p
ff:it ring	_C:MaA
ff:it runs	KN_SN:
ff:it the	CL6@kH
ff:it then	6EA]G[
ff:it to	WCeF7B
ff:it up	aIELLJ
ff:it will	+CDF:q
ff:it with	aFRIFA
ff:it within	ENGOMc
ff:it without	GKaNBF
ff:it won't	Y?kKI9
ff:it {x}	;I_OLZ
ff:it's your	:[aJBE
ff:it's ¤	7JRT<U
ff:item #	>XXKCL
ff:its mot	KNFNEb
ff:itself .	X5IH?X
ff:iva #	UV<JCN
ff:iva .	BY^@LF
ff:j .	c>]F5>
ff:jaar .	[NaG@>
ff:jaar verlengd	G@YODP
ff:jaar ¤	FL2GKo
ff:jab card	FOIOMa
ff:jahr .	7C[U<K
ff:jahr weiter	JN1]Fd
ff:jahren .	8F@[OX
ff:je #	LY8K<c
ff:je dat	aCJIIO
ff:je de	;XLd=3
ff:je hoeft	=GAVDe
ff:je ne	YE@H>X
ff:je nieuwe	:W<XCQ
ff:je pas	MLDNGc
ff:je reken	ILQK9_
ff:je t'embrasse	LNENHa
ff:je vous	=GEGCe
ff:joint .	m@WDF0
ff:jour .	U89RGb
ff:jour avant	NMWK^?
ff:jour de	SK=IDc
ff:jour là	VNF_H@
ff:journalier #	MM@OMe
ff:k #	;BUMBZ
ff:k .	cTQGZ-
ff:kaart wordt	ONcNMA
ff:kaffee und	HOGOaB
ff:kan in	PHZL0U
ff:kan tot	_YG@[6
ff:kassenzeichen #	<GAMEl
ff:keep a	HJdLL<
ff:keep it	3H^G?R
ff:keep the	J=_YKD
ff:keep this	>JV@8[
ff:keep you	5FBIEk
ff:keep your	BHXJ6b
ff:kein sepa	r/EIF6
ff:kenmerk :	GHDNHg
ff:kies je	^E[KL<
ff:kind regard	;[DW@a
ff:klaar .	IGEM<f
ff:klantnummer #	<D:I8q
ff:know by	=>ZINT
ff:kommen sie	?G@]WH
ff:komt er	[HDJ;X
ff:konto .	HA<HBc
ff:konto de	Lb:JG8
ff:kosten #	9HENFr
ff:kr #	i7EF=9
ff:krijgt u	=W?BYR
ff:ksh #	fAJH7C
ff:kunt de	7FYNM^
ff:kwh #	JI:MFd
ff:kwh ¤	EN5NJn
ff:können sie	HaCGd<
ff:können wir	RHn:@1
ff:kündigen .	]FaD=?
ff:kündigen wir	jJ?BB6
ff:l #	?AEJCf
ff:l .	=[8SA[
ff:l ¤	GLFM?k
ff:l'article l	EZ;IJ^
ff:l'avance .	CGYC]?
ff:l'ordre du	^KJL_9
ff:la app	HaFNIA
ff:la baja	@bb>F8
ff:la bici	QID@>a
ff:la caisse	SJ9IZN
ff:la casa	@Ee8QG
ff:la cláusula	HIdIJ@
ff:la comunidad	m33H[@
ff:la consommation	BaNUIC
ff:la cotisation	?K>a<R
ff:la cuenta	bAAB7U
ff:la cuota	H_W;Z8
ff:la date	GJXAAa
ff:la derrama	4gCF>D
ff:la disdetta	FUQ?AT
ff:la factura	1;;EBr
ff:la facture	_TWV::
ff:la fattura	7ESF<i
ff:la fecha	?EWMIW
ff:la liste	AK9UYL
ff:la main	YKW@HK
ff:la oficina	6OS=4e
ff:la piscina	cBSI@A
ff:la place	8Ee>>P
ff:la plaza	aI@F[A
ff:la polizza	Z:RB:R
ff:la preghiamo	=IaKLT
ff:la première	XY>JGK
ff:la prochaine	XD]@GI
ff:la prossima	CR1XC[
ff:la présente	3GFEXd
ff:la période	FG=_:Y
ff:la póliza	;?TKDW
ff:la quota	EJVC?a
ff:la renouveler	LHdNI<
ff:la renta	6@Ta>^
ff:la salle	[DAL?U
ff:la somma	HJCNGd
ff:la sua	TU5>aJ
ff:la tarjeta	F@RKaK
ff:la tassa	FLB^;Q
ff:la temporada	>H:^XH
ff:la tua	DCTK=]
ff:laatste op	T@KKFZ
ff:labour #	9I8KJp
ff:large print	FIDLBb
ff:las #	0dN>_<
ff:las misma	LHLLaD
ff:las molestia	@LZH;V
ff:last .	BOVM>_
ff:last date	bI6G_7
ff:last day	BPH@1e
ff:last one	Z8:LaD
ff:late .	hHIMK=
ff:late fee	ZA=G;P
ff:late payment	J=9FYZ
ff:later .	UNa:T/
ff:later than	?JIUJ^
ff:latest .	5J?MZ[
ff:le #	AG[Y@L
ff:le bail	d^QC91
ff:le bureau	CL?BAf
ff:le compte	UYGMY@
ff:le contrat	6=VWVO
ff:le dossier	hHPA<>
ff:le délai	TLHL?a
ff:le guardamo	AJBEbE
ff:le loyer	a>eJH4
ff:le montant	R]VKI>
ff:le numéro	OHaGF?
ff:le prélèvement	eIQHIA
ff:le recordamo	>c_MF5
ff:le solde	YJ<Nd@
ff:le trésorier	6A>JCo
ff:le {x}	M@EQOV
ff:lead to	hLKMM9
ff:leave .	KL^Oa?
ff:leave at	AR@L9h
ff:leave it	]>UO1L
ff:left #	BI9BKk
ff:left to	5?<HCs
ff:left {x}	MMMOEa
ff:leider nicht	THp:<-
ff:les #	9HMKGh
ff:les frai	TAZH^?
ff:less than	OKmJG6
ff:let it	YYYLH>
ff:let the	MKZM;K
ff:let us	2:c@IW
ff:let you	CM]NZ?
ff:letter .	QK=LEc
ff:letzte mahnung	@H?MDn
ff:letzter tag	IK5L@p
ff:licence is	bLNCA;
ff:liebe eltern	BE6GXX
ff:liegt bei	REZO@G
ff:liegt kein	i4JNM?
ff:liegt nicht	g68GBZ
ff:lieu de	BNQK?a
ff:lieu le	_C]I?=
ff:lift out	HMLOGc
ff:like .	RA4A^U
ff:like to	3XHK?c
ff:list .	T=P2RS
ff:list of	;N]MAP
ff:lo contrario	dHKBS3
ff:lo dica	FDZL?R
ff:lo que	,T_8k9
ff:look again	9]EM_O
ff:look at	3?gAJF
ff:loopt af	>:7K^^
ff:loopt tot	;b6E@N
ff:los recibo	]WOF:C
ff:lost .	SG;NGa
ff:lot #	=HRIJa
ff:lui ne	_L<LBL
ff:là .	1C>YVT
ff:läuft der	II?bIE
ff:läuft er	LN^YI6
ff:límite de	>AINKk
ff:m #	I2ZG4T
ff:m .	C66AIu
ff:maand .	:;JY:[
ff:maanden .	I@lV76
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP<T
ff:mag u	AG_Y_.
ff:mahnkosten #	=ELNKb
ff:mail .	AL]?8Z
ff:mail it	>E=N_R
ff:main .	UN@JH]
ff:maintain sufficient	aeALK-
ff:majoration de	aIGNNF
ff:make it	>I5LIh
ff:make sure	WTAN]<
ff:maken .	8bDHX@
ff:maken kan	e=GJ@M
ff:mandat vor	[ZDMH6
ff:maternity pay	@L^MHH
ff:maturity .	aG/JVE
ff:maturity value	<LUNMQ
ff:may ask	IEOL:[
ff:may be	S9CW1a
ff:may concern	@G<MEj
ff:may have	dBeK>2
ff:may lead	hLKMM9
ff:me .	cGaFZ-
ff:me lo	EEWK>V
ff:mededel #	dGKKM>
ff:mee .	XF4@bA
ff:meer .	TGW7NR
ff:meer te	:86IGt
ff:meet is	BMD=Ya
ff:mehr .	KFS<BT
ff:memorial day	d?HKAG
ff:merci !	o60LF6
ff:merci de	8YF?QX
ff:mercoledì {x}	=HJX:]
ff:mese .	-95USp
ff:mese más	=GI]BS
ff:mesi #	=KLB>[
ff:mesi .	.8GbUQ
ff:mesi di	NFOE=_
ff:mesi prima	BGiE?@
ff:met #	@S_H@F
ff:met de	PTa7a7
ff:met deze	AE=K<k
ff:met een	>^^?C?
ff:met het	?L[M.a
ff:met vriendelijke	@aBU9Y
ff:met {x}	VH0G4h
ff:meter .	UJWI;I
ff:meter read	<]EMHY
ff:method direct	'{NLC%
ff:midnight on	aG>NDR
ff:migliori saluti	>J<FeD
ff:mind ?	H>MKFa
ff:minut .	PF>IPa
ff:mise en	dN:B?F
ff:mit .	bD6JBL
ff:mit der	naW?N&
ff:mit freundlichen	N_9L5U
ff:mo {x}	JLLNIa
ff:modalità :	c]5HH2
ff:mode de	KaPJI(
ff:moet u	@B[I=Y
ff:moin #	JK>Nh;
ff:moin de	c::JGH
ff:mois .	3<PUUM
ff:mois à	NGeCBA
ff:molestia .	@LZH;V
ff:mon {x}	>H=HUR
ff:monat .	?NH_FM
ff:monat vorher	DK_>CJ
ff:monat zum	FKhCJ@
ff:monate vorher	IKtGE2
ff:monday {x}	PC=I9_
ff:money .	5a]ESO
ff:money is	7]7a^M
ff:money on	=ICJbL
ff:monsieur nos	@MCF]W
ff:montant #	a=6D=O
ff:montant :	IL=OMh
ff:montant ttc	B@<IIf
ff:month .	_ON_N;
ff:month and	]KK<BT
ff:month at	GLjTH7
ff:month from	IJ5KJl
ff:month to	QVEO<Z
ff:month until	iMNLB8
ff:month ¤	GKaMLH
ff:monthly charge	KAfMNC
ff:monthly payment	YD=LL^
ff:more than	_C3ESS
ff:more to	JNCNMa
ff:morn .	8MNGVa
ff:mot runs	IL>M>k
ff:motivo :	CGML>]
ff:move to	>L^M[A
ff:mr .	<=ZI>U
ff:mr ashworth	JLAMMa
ff:mrs .	DNKNJa
ff:ms .	DLENJf
ff:must be	bX]UN-
ff:must have	.FOK[X
ff:must reach	8GMNJk
ff:must tell	9BYDDX
ff:mutuelle à	KH=NJg
ff:muy tarde	AAaIIM
ff:mw .	CD<K?h
ff:mwst #	<B5H?n
ff:mwst .	B_XJ@A
ff:más tardar	/f3C>Q
ff:más tarde	8IVX^>
ff:même .	_7TGHG
ff:möchten sie	HCdG<E
ff:möglich .	aDa><=
ff:möglich bis	?^YAEE
ff:müssen nicht	?Z7EFg
ff:n #	2al<1<
ff:n .	D0D<Dn
ff:n de	BLKMLa
ff:n v	aJXLI=
ff:n º	U<9J>c
ff:n'a pas	5NQT9^
ff:n'avez aucune	9WBKKb
ff:n'avez rien	*Ug?4G
ff:n'est pas	F>FBZZ
ff:na de	MC;YZI
ff:naar de	QYY6IH
ff:nach #	9H:F;r
ff:nach der	>AKIVa
ff:nada .	0kV;I=
ff:nada :	?^CZFH
ff:name :	7GVJ<X
ff:name of	gI=L:A
ff:navidad .	^@FLEP
ff:nd payment	VYOON8
ff:ne le	FB@JEd
ff:ne pas	L<9F:j
ff:ne sera	XA]^A8
ff:ne vaut	bD^MM@
ff:ne vous	,I*2]k
ff:need .	/;9BNn
ff:need a	K=EBHe
ff:need do	FJ<]Db
ff:need not	@M[IPM
ff:need the	FK?HYT
ff:need to	*>UX7g
ff:needn't do	=HCLEg
ff:neue jahr	^XQJ<C
ff:new balance	GK@MNd
ff:new card	1<jD@G
ff:new customer	CLRH@Z
ff:new one	7VgA=@
ff:new ones	HNgML9
ff:new price	IJ9[Ah
ff:new rate	GL>OMf
ff:new year	<J[X8M
ff:next bill	X8[NKJ
ff:next day	GGRa>:
ff:next inspection	KL@LJd
ff:next one	BKVa>W
ff:next work	LcGMG<
ff:nicht .	4VAHY_
ff:nicht ?	8P2D7j
ff:nicht bis	CHqEI9
ff:nicht mehr	39TJ2e
ff:nicht mit	dBKBAE
ff:nicht spätesten	MMANNa
ff:nicht von	CB]]7A
ff:nicht vor	o,1BPW
ff:nicht zu	5_UHVI
ff:nicht übertragbar	<@h<A>
ff:niente .	2B4SKd
ff:niet .	RMaQQ<
ff:niet ?	POP>DQ
ff:niet betaald	]H<KKN
ff:niet dan	WBD_U9
ff:niet door	Q?<FJc
ff:niet eens	CYF@YN
ff:niet mee	QB@MB_
ff:niet meer	INdC?K
ff:niet nodig	6hKJ<C
ff:niet op	]@CJVH
ff:niet over	;cFLFE
ff:niet te	XLGO=T
ff:night before	]G?MBM
ff:niks dan	VJ_M5A
ff:nil .	;LGNMh
ff:nl #	Fn@IA2
ff:no .	P<%V+t
ff:no :	^H8L>U
ff:no action	5;FNLq
ff:no cash	AD_J:L
ff:no change	<CdF?E
ff:no es	9AUJ>a
ff:no extension	LN:JHg
ff:no fee	cI.DUa
ff:no further	ZAMC<P
ff:no hace	9Y[[AA
ff:no hacerlo	^IMAa2
ff:no la	=9fB8L
ff:no le	:F[FUJ
ff:no lesson	UG@U7Z
ff:no lo	OBEZ2[
ff:no longer	_1VTNA
ff:no me	c5X@6J
ff:no money	cLAI[@
ff:no more	XEWE>G
ff:no need	9ZHJ7a
ff:no nos	@AaWCC
ff:no obligation	CJFNKa
ff:no quier	Bc<KLI
ff:no school	9E4FFp
ff:no se	"*aMVY
ff:no te	QZHa.I
ff:no tiene	HPC?1e
ff:no use	DW<I8h
ff:nobody will	QMaLCC
ff:noch #	GLaMCF
ff:noch bis	ZA6V<U
ff:noch nicht	WH9GaI
ff:nodig .	4f@BOM
ff:nog een	==RWXC
ff:nog niet	gBHE>C
ff:nog te	>HMOOd
ff:non c'è	>S9FeJ
ff:non ci	;CV<2i
ff:non deve	-S;O@l
ff:non le	>[@@aJ
ff:non lo	V^RHC>
ff:non risulta	?KIOJe
ff:non serve	7=YK<^
ff:non si	N<YY5K
ff:non è	]:a=Y:
ff:nos salutation	7BYJQW
ff:not a	(?aG5n
ff:not an	BF>KJh
ff:not be	QH^F?L
ff:not for	Ib_?99
ff:not have	?K:M@q
ff:not in	iI?H3?
ff:not later	KJWL;Z
ff:not need	F9hLFO
ff:not paid	[F3J5^
ff:not pay	4<;I>y
ff:not receiv	VIdLM.
ff:not renew	^=rJM)
ff:not send	9]DH^Q
ff:not the	^J=LHN
ff:not to	:FCJ9k
ff:not transferable	KLfNK<
ff:not valid	=HAG;f
ff:not what	@]9NHf
ff:noth .	.;ZBK^
ff:noth and	<Ja^=>
ff:noth else	;@XaJR
ff:noth for	:ZAL>Y
ff:noth further	<>8MJs
ff:noth has	@NGaAE
ff:noth is	%6QI?k
ff:noth more	D>VKFV
ff:noth to	*TGCIi
ff:noth will	<JdJBD
ff:noth you	@8ZGYa
ff:noth your	bJ4;ZI
ff:notice .	PJ;XQa
ff:notice of	KMONaA
ff:nous avant	GR>Kk8
ff:nous devez	>DCMGh
ff:nous ne	8BaDMJ
ff:nous vous	CUaB4O
ff:nouvell de	?]AaSJ
ff:november #	JMCLDg
ff:now #	AXbLJ?
ff:now .	2EUFVX
ff:now :	[ZaOH8
ff:now due	9@ONMj
ff:now ¤	6:]IHR
ff:nr .	I;&DNj
ff:nulla .	?H_=7b
ff:nulla è	8=9B<p
ff:number #	SF<GDY
ff:number :	;F<MEs
ff:number as	fECNJ>
ff:number of	jBdJG5
ff:number on	YH^MK?
ff:numero verde	CK;AbI
ff:nur für	8Z4?>o
ff:nur mit	AKdK;C
ff:nächste abbuchung	<DUHJb
ff:nötig .	;A]=DT
ff:o en	P7WRQL
ff:o por	e8QDCD
ff:objet :	EE:L:v
ff:obligation .	CJFNKa
ff:of #	X7NR9S
ff:of a	JJMF<c
ff:of busines	^LQGC@
ff:of charge	J?RZPN
ff:of each	hEQIJE
ff:of expiry	CNENLk
ff:of grace	a;RHCE
ff:of it	ZHTH:L
ff:of our	@LSMDa
ff:of payment	Q?GNMY
ff:of r	aGEJEJ
ff:of rs	QWUH5I
ff:of that	BH8LHi
ff:of this	ERO[8U
ff:of us	BXAJg9
ff:of your	CWLG7_
ff:of {x}	IS1DVe
ff:of ¤	b5LGLL
ff:off .	T8aHIG
ff:off for	gDCJ<E
ff:off if	sCNON-
ff:off the	aV8aP8
ff:off your	:EMaCa
ff:offen .	9HaIJS
ff:offence .	?MXMa<
ff:offener betrag	BIMMOa
ff:offer to	[LON6J
ff:office .	aAULAJ
ff:office by	6]aM@M
ff:office clos	;J;Haa
ff:oggetto :	>?1I6~
ff:ohne kündigung	EE;cDY
ff:ohne weitere	l<BIG9
ff:old one	PHTK?Q
ff:oltre il	RGVJ^>
ff:om #	UC?GbA
ff:on #	IZW^X8
ff:on .	+XU7?f
ff:on :	>FdJj4
ff:on a	+<LF5o
ff:on account	f:EMS@
ff:on after	XKgGE+
ff:on anyth	ZI<GWL
ff:on as	fM<FFJ
ff:on by	<F8KFo
ff:on file	:BZHYG
ff:on for	=CBk*S
ff:on from	DLDJcM
ff:on it	NCPJ8a
ff:on ne	8OHCWV
ff:on or	@ENDRa
ff:on saturday	GKF^@M
ff:on that	kGNJA.
ff:on the	XZR@EK
ff:on this	8GOHE]
ff:on thursday	CLQJ:Z
ff:on time	aOIKEA
ff:on us	@HCMZ]
ff:on vous	@GVF<]
ff:on with	gKUMH:
ff:on work	TBcGG=
ff:on {x}	8NMD[]
ff:onderwerp :	GGALBg
ff:one .	CDU>F]
ff:one ?	M49J5h
ff:one day	ZBTIf3
ff:one go	_K;HDI
ff:one in	fGcMG2
ff:one of	aK]KA@
ff:one year	AGWH@Q
ff:online .	>GOJWN
ff:online by	hAKOD?
ff:only .	[94?WL
ff:only ¤	bLFNDG
ff:ons kantoor	B[RZU:
ff:ons niet	i>HJJ>
ff:ontvangen op	N>HNKa
ff:ontvangen {x}	[IaJ;>
ff:onze reken	FMMOEc
ff:ook niet	OC;BE_
ff:op .	X=W@a5
ff:op de	8Ma5j>
ff:op onze	<IKJaI
ff:op te	GKdII@
ff:op tijd	[:SBPI
ff:op uw	SPfH8:
ff:op {x}	MB;JT]
ff:open #	SF3IaT
ff:open .	^LRGU@
ff:open balance	AMDNHe
ff:open day	XM^MX8
ff:open memorial	d?HKAG
ff:open on	QM@NCb
ff:open the	IMdHDL
ff:openstaand :	>AJOJh
ff:opzeggen kan	SS@B>W
ff:opzegtermijn .	LMbIK?
ff:or #	<B6Jj;
ff:or a	Aa5B<^
ff:or at	d7]LC=
ff:or before	EG@IXa
ff:or card	SK@N^G
ff:or ring	<]WNDI
ff:or the	aAIG7W
ff:or transfer	:GFNGi
ff:or your	W=EBNU
ff:order by	@H<L?p
ff:ore #	RW6P,b
ff:other half	bOLOEC
ff:other ¤	[N@N=T
ff:otherwise .	aNf:F3
ff:otherwise the	ZN=A]@
ff:otro #	@KZaB8
ff:otro año	?CEa7Q
ff:otro particular	DC?@WZ
ff:our account	QNBNGa
ff:our bank	aMKN]=
ff:our client	7KCHEn
ff:our company	HKCOKe
ff:our record	dEIZGA
ff:our standard	KLeNN<
ff:out .	S<_FJI
ff:out at	CJ?MPX
ff:out by	6AZIWR
ff:out in	C?;L]a
ff:out of	>@dDRJ
ff:out on	YG(O[V
ff:outstand :	6GOOOj
ff:outstand ¤	6AAMHm
ff:ouvert le	FMAG>e
ff:over #	*XZUZC
ff:over .	O@a>GN
ff:over de	aCHLCK
ff:over te	Q_@GW8
ff:over the	HE>^Ba
ff:over ¤	aJ7J<Y
ff:owe noth	KM>NKd
ff:owe us	C<FMFm
ff:owed at	BB2LBp
ff:owing .	7MOMLb
ff:owing ¤	6=MNOm
ff:p #	GKANDi
ff:p .	B:iAEE
ff:p a	hD^JB0
ff:p m	S>;Ea_
ff:p u	VF?MGP
ff:pack lunch	HLGFaA
ff:pagar #	<EMOOd
ff:pagata .	@KBNIh
ff:pagato il	dUHGD8
ff:page #	aI8K9W
ff:pago :	LGQG?Y
ff:pago de	bDDDDH
ff:pago domiciliación	9eQHM8
ff:pago {x}	a=FNNK
ff:pague en	?aGNMT
ff:paid .	ZIKJ@M
ff:paid :	iJcNL.
ff:paid after	aOOOO?
ff:paid by	fYAG^3
ff:paid for	cE?I>Q
ff:paid in	,EUHYa
ff:paid on	0J<L?u
ff:paid online	r@CL9=
ff:paid to	<KNN_I
ff:paid up	9GaL;M
ff:paid with	6L=MW^
ff:paid {x}	9C[J5a
ff:paid ¤	CIbLKF
ff:paiement {x}	AKHNKb
ff:paper .	>KjJD:
ff:par carte	K@aIGO
ff:par chèque	S1<HAY
ff:par le	9JU[a8
ff:par mois	8Fa=OI
ff:par virement	b15DWK
ff:par votre	a9;NNH
ff:para la	]FIZU5
ff:para no	XH=MKS
ff:para que	D]?KHU
ff:park .	4MYLG]
ff:part .	WS:JTT
ff:part eur	fNOON:
ff:part of	3KIMLh
ff:part until	eJHNK?
ff:part {x}	L<aJFE
ff:partir de	P5ZQPF
ff:partir del	OCaTY9
ff:partir du	^TNF=C
ff:pas .	@C6G:n
ff:pas besoin	@EOV5e
ff:pas de	m/_P/5
ff:pas une	OF=KDc
ff:pasaremo por	>FZKIR
ff:passé cette	YF[Y83
ff:patient :	=BAK?i
ff:pay .	8JHAPf
ff:pay :	<Z:KO]
ff:pay a	Pb@a?<
ff:pay at	S[AM7P
ff:pay by	Y*?G8d
ff:pay date	FMDMMf
ff:pay for	?LaI;N
ff:pay in	g9BHBG
ff:pay it	b5?LIT
ff:pay the	a7XIc7
ff:pay until	FKJMAh
ff:pay within	;G^MYJ
ff:pay you	4EBKah
ff:pay ¤	NaIY2F
ff:payable :	DKNNNa
ff:payable by	?c=G9N
ff:payable in	aGUVE<
ff:payable to	WA>HAY
ff:payable ¤	DEaOOE
ff:payer #	CIENEf
ff:payer :	CE;HLl
ff:payment #	a5JKEI
ff:payment .	6G0COz
ff:payment :	T:?MKX
ff:payment by	gF?N==
ff:payment due	h4KKCB
ff:payment for	BKAa@Z
ff:payment is	XLaMK?
ff:payment must	6HNNYd
ff:payment of	L?UIVL
ff:payment on	r:LMI6
ff:payment plan	fL?KZ4
ff:payment receiv	bCBKGI
ff:payment ¤	>iUNK?
ff:penalty is	FL@NIa
ff:penalty of	bM:I>E
ff:penalty ¤	;KCN<k
ff:pendiente #	BFIDGd
ff:people on	aM:LFJ
ff:per altri	8FPj4A
ff:per day	aLVJT9
ff:per favore	SHBY]<
ff:per il	gU#6<U
ff:per iscritto	@GfX2E
ff:per la	5?VSTP
ff:per maand	;AHZ5Z
ff:per month	eI?WHJ
ff:per non	@AWBDQ
ff:per un	S:^[/A
ff:per {x}	<[RP5U
ff:period .	>MX^CG
ff:period :	aLgKC4
ff:period {x}	e==JFC
ff:periodo {x}	IE4FKo
ff:person .	UK>MUM
ff:person discount	AG=MMi
ff:phone .	IMWI@V
ff:phone or	a@[MHD
ff:photo id	S@ID]F
ff:pick up	8HBN=o
ff:più tardi	EY9G]G
ff:place .	8CfE?O
ff:plan .	<F@W=c
ff:plan ¤	2JNLHd
ff:planung für	GLFKaB
ff:plazo #	E=GLCa
ff:please !	aF=C2Q
ff:please .	YGWH+W
ff:please bring	]J4?RV
ff:please disregard	AO?NMi
ff:please do	>KBLeM
ff:please don't	3AAK?o
ff:please ignore	AMHLJe
ff:please keep	TR4M<^
ff:please let	=H[MYH
ff:please pay	[.ZJNH
ff:please send	M]JM:S
ff:please sign	8JRL:h
ff:plus .	GJ=SH_
ff:plus rien	8;KFAf
ff:plus tard	O9F;T]
ff:pm .	IV:G+n
ff:poi ?	EVfK@9
ff:poi la	ZHU=7U
ff:poi si	EESC=a
ff:point .	@L]LFI
ff:poli #	>=XH?U
ff:policy will	ZC@JJ]
ff:pool open	i?HKA@
ff:por #	=@O77a
ff:por carta	?CZE<S
ff:por el	NDY<WD
ff:por escrito	:aIO?X
ff:por favor	i8;EWB
ff:por otro	AFXf?3
ff:por su	*IZB=g
ff:por transferencia	i9=JGB
ff:por un	=RaS9N
ff:post it	LMFNKa
ff:post office	L77J?b
ff:pour la	9@[Mi:
ff:pour le	P:@AGd
ff:pour les	KN@F:g
ff:pour un	FQPQ5W
ff:preavviso .	CGiC<F
ff:preavviso di	@HQJAa
ff:prega di	ZB:T7V
ff:preghiamo di	=IaKLT
ff:premie ¤	@:gD:@
ff:premium :	@L]LLG
ff:premium is	ZGRKL:
ff:premium ¤	?KhJH;
ff:prend fin	WI?KFX
ff:present :	HLKMBf
ff:previou read	JNHOLa
ff:price .	BHTZ=T
ff:price :	Da9DaO
ff:price is	<A8IaZ
ff:price ¤	9;PA6_
ff:prima .	AFaFPJ
ff:print {x}	EL>^LV
ff:proof of	=IaK9S
ff:prorroga por	JLaFJF
ff:provid .	]MUMQ@
ff:prämie chf	FMaLJB
ff:préavi de	FGaZG9
ff:prélèvement automatique	AhGDX)
ff:puede pagar	W;4GDa
ff:put in	EMg>W<
ff:put the	9FQaWB
ff:può recedere	CFgJBF
ff:qté p	VF?MGP
ff:que abone	GIIMLa
ff:que el	XVDLb9
ff:que hacer	0VE?5i
ff:que la	WZY@8=
ff:que le	BX@J>^
ff:que lo	6a;Ce8
ff:que no	KP_4];
ff:que nos	8PCMFd
ff:que se	=C[JDT
ff:que usted	FW]IH?
ff:queda por	:DLNNf
ff:queda sin	b@QIAC
ff:quel giorno	CGLE?a
ff:question :	aFNIW@
ff:question ?	;aN@6U
ff:question à	HMILf;
ff:quiet word	kJCKB8
ff:quince días	IIEJFa
ff:quinze jour	:IBECk
ff:quota di	LN^M>F
ff:r #	A^6F2a
ff:r .	S<K=3a
ff:r ¤	X@GNK[
ff:rata #	PK<G@V
ff:rata {x}	V;LLLQ
ff:rate #	2AUICa
ff:rate ¤	GL?NKf
ff:rather not	6aQFKK
ff:re :	AB0H@u
ff:reach us	6Bc^8I
ff:reach you	AHPNBc
ff:read {x}	FGBNEe
ff:real tree	FJHN9n
ff:recargo del	dLDFE?
ff:receipt .	DJXL@O
ff:receiv .	DJ=MaX
ff:receiv after	pM>JA5
ff:receiv from	INCOLd
ff:receiv it	eNNOJ@
ff:receiv your	BOMOKb
ff:receiv {x}	7EIG^Y
ff:receiv ¤	eJLOMA
ff:rechnung #	IJGALe
ff:rechnung ist	7[AEE]
ff:rechnungsbetrag #	HE6NIa
ff:recibo .	ZWcKG5
ff:recibo de	8F=EIq
ff:recibo domiciliado	?RKMOb
ff:recibo se	8ZTH<Q
ff:reconduction tacite	@[&BFq
ff:record show	gGEJI?
ff:recordamo que	?]aNG8
ff:ref :	AE<LEo
ff:refund ¤	JO@N@j
ff:regular #	BJDOMe
ff:remain our	aNMNNJ
ff:remain ¤	XG@F]G
ff:remplacement de	MMEN?g
ff:rendez vous	XEdC^)
ff:renew .	;Zg6P?
ff:renew at	A[gME4
ff:renew automatically	]?ATAV
ff:renew before	NOeOO>
ff:renew by	@<QGBX
ff:renew for	IG[[C<
ff:renew in	]KF<a5
ff:renew is	LNnMF2
ff:renew on	aFG_?H
ff:renovación automática	;Y@FGa
ff:rent .	JMhKL:
ff:rent is	6MCMNf
ff:rent ¤	6BcI<N
ff:renueva solo	;fX@C9
ff:repa à	HNHOMa
ff:repart pour	?^_[C1
ff:reply to	DN:a;h
ff:request for	;KGMHh
ff:requir .	4=@KFq
ff:rest #	6DBKBn
ff:rest by	hJOOL6
ff:reste dû	6@IMLi
ff:reste en	AH?N@m
ff:reste à	2a9MVX
ff:restmüll #	FJ?NIi
ff:return it	@G;NLm
ff:return the	FG9M:m
ff:return to	BJ^L_9
ff:reçu le	gM?LIA
ff:rien .	VA8GD[
ff:rien ne	Q8MT5W
ff:rien à	2Ya;.Q
ff:right to	fCEH@E
ff:rinnova da	:EVFIa
ff:rinnova per	MNcLJA
ff:rinnovo :	GGiLK8
ff:rinnovo automatico	;RR>AT
ff:rinnovo tacito	B:8GKm
ff:rise to	aMEOd7
ff:roll on	@_GJLR
ff:roll over	<Eaa?,
ff:roof ¤	BMLNKc
ff:room #	;G7NaU
ff:room .	NL]M?F
ff:rose penney	3LHNNw
ff:rs #	3VIG6j
ff:rs .	i9[DJ8
ff:run out	>JcJWA
ff:runs from	]E;LHW
ff:runs until	PH;LFg
ff:réf .	KCXF?S
ff:réglé #	Z,9NMO
ff:s #	iDAW5A
ff:s .	,:@B4~
ff:s ¤	1E_HVM
ff:sa #	CI9GaF
ff:sagen sie	<HSU^;
ff:salario base	EO?NJg
ff:salary #	EMENKf
ff:saldo .	0V?LD]
ff:saldo :	8EELFp
ff:saldo a	[A5J8R
ff:saldo anterior	@JHNNf
ff:saldo final	DH?MLd
ff:saldo ¤	K@GIMZ
ff:salle des	ELBL@g
ff:salvo que	;@UB?V
ff:same .	K@ANJd
ff:same as	GMGOJa
ff:same day	bFUIU<
ff:same term	KM:MMg
ff:samedi {x}	DHGMaE
ff:samen ¤	;AGJ9m
ff:samstag {x}	_[=aU3
ff:sans autre	jHDCI8
ff:sans frai	?;DH_K
ff:sans nouvell	>a>hRC
ff:sans objet	:EFMKj
ff:sat {x}	/?:_Ec
ff:saturday {x}	<XOa9M
ff:save ¤	N?DMKc
ff:say so	=[KL<X
ff:scade il	L<6LaS
ff:scade {x}	?GFNCk
ff:scadenza .	Q]XLK;
ff:scadenza :	:E>MDq
ff:scadenza {x}	a-2E>Y
ff:scaduta il	DHGMIe
ff:schedul for	>IHNKf
ff:school {x}	AL?MDh
ff:schrijven we	EIb<<L
ff:schätzen wir	?N=AgC
ff:scusiamo per	>LZM>c
ff:se cargará	=D;GIm
ff:se entiende	=ENa>Q
ff:se ha	CJbGIF
ff:se invece	=UDZ<Y
ff:se le	c;ID<S
ff:se lo	3DIB4h
ff:se non	)XL3XT
ff:se paga	[a9L^5
ff:se poursuit	JM?LNd
ff:se procederá	[@BDDR
ff:se prorroga	@@b@?I
ff:se queda	[=_F6B
ff:se renouvelle	<YCFWW
ff:se renueva	:a_>@:
ff:se termine	@R0H=i
ff:seat #	4E9CWR
ff:sech wochen	:B^FRL
ff:second half	T=FGAT
ff:second payment	rDNNJ1
ff:see it	>E^LHJ
ff:see the	[JSK2Q
ff:see you	@EGCMb
ff:sehr geehrte	CH@KCh
ff:sehr geehrter	@H?KDi
ff:sein .	^B[JV:
ff:seis mese	7CVWOK
ff:seit {x}	AFBH?k
ff:selbst .	RD?CaM
ff:sell you	HKBMLd
ff:send a	6EXHaI
ff:send it	UWHI;R
ff:send the	T=O>4_
ff:send us	[Z9HTG
ff:send you	[KbNG=
ff:senza tacito	IJhLE5
ff:sepa lastschrift	=hBKH;
ff:sepa mandat	UX8F=G
ff:sera prélevé	KJbLLB
ff:sera reconduit	II?HHe
ff:service due	HM>MHj
ff:set up	h9TMEG
ff:settl .	VO@MHU
ff:sgd #	EI?NDd
ff:shall be	RCFY>S
ff:shop .	UJcHH?
ff:should be	/CAK:x
ff:show this	9FBKHh
ff:si intende	^ENA>I
ff:si no	WYQgI,
ff:si può	VJaEC?
ff:si rinnova	6BdCBR
ff:si se	UBA@TS
ff:si su	KKBLEb
ff:si te	:HNd=@
ff:si vous	IJW=ZH
ff:si ya	TWNA=N
ff:sich der	MEV_>0
ff:sich nicht	EKT<aL
ff:sich um	BQO;@W
ff:sichtbar hinter	FLdBJB
ff:sie #	9Bi;8O
ff:sie bis	7CMbUC
ff:sie bitte	3_R>a=
ff:sie brauchen	0eaB5N
ff:sie das	>CKY@[
ff:sie den	n7QI2B
ff:sie die	Y9P@YL
ff:sie es	ZEaJ<@
ff:sie für	^?AXD[
ff:sie haben	7Qa@>N
ff:sie im	GGTK<_
ff:sie ist	JLALFe
ff:sie können	6@1H6s
ff:sie müssen	SXC>EX
ff:sie nicht	#^VIdB
ff:sie sind	=F:VEe
ff:sie uns	U?SC]C
ff:siempre .	<BYCDZ
ff:sig .	>E7I<n
ff:sig ra	VC@J>X
ff:sign .	,G[I_P
ff:sign :	aE<HNL
ff:sign before	KNBNcA
ff:sign by	:E8KaY
ff:sign up	:HGJAd
ff:sin costo	CG:F?i
ff:sin interes	DN9KEi
ff:sin otro	DC?@WZ
ff:since {x}	SWPH5N
ff:sind #	GL;E:h
ff:sind .	PI<J;c
ff:sind noch	NOaMMB
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	:WPTUF
ff:six month	?KSZSH
ff:slip below	ONaOMA
ff:slot .	UM>O;b
ff:smt .	DN>ONg
ff:so .	KGK[?P
ff:so don't	a]?KCD
ff:so far	KK=NGg
ff:so it	_:QMKF
ff:so no	EH:K;h
ff:so on	iHKNG=
ff:so please	o6TLZ-
ff:so that	5?[FaO
ff:so there's	99dK=V
ff:so we	;G_BBM
ff:so you	7]bJ?B
ff:so you're	@]DNHY
ff:so your	aE9J]O
ff:sofern er	LKjHH4
ff:soit jusqu'au	KMIOJa
ff:sola .	:F<HJj
ff:solde #	6@DJJs
ff:solo .	PAo?:1
ff:sonst läuft	DJRXZ2
ff:soon .	6BfG<[
ff:sorry !	@;Ta3a
ff:sorry for	8Y=IYM
ff:sorry to	;HgLHH
ff:sort code	iH@J?=
ff:sort it	[DBM>M
ff:spese di	BI@LAo
ff:spring term	TI@MLQ
ff:spätesten am	=H@KBh
ff:spätesten {x}	@IGFaN
ff:sr .	Q>JB7_
ff:sra .	-NLE5h
ff:st .	5DAH?q
ff:st of	c@aNN=
ff:staat klaar	IHEM;g
ff:stand order	ZjDI?*
ff:standard variable	MMbON>
ff:start on	bL0KBa
ff:statt #	>JHF>f
ff:statu :	8E@K;n
ff:stay at	CI?LDi
ff:stay on	7TeJNI
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	QNbWA?
ff:std .	=K?NIl
ff:steht .	FLDKaE
ff:stellen sie	LM^N[;
ff:steuer #	EM9LHf
ff:still open	aM[KD<
ff:still to	>LGNMg
ff:stop it	>W;^EN
ff:stop on	BD4G?n
ff:stop using	KNIOHa
ff:stop work	ZBa<>B
ff:straight away	8CZMXT
ff:su abono	HHEKb@
ff:su cuenta	MaAA>M
ff:su dni	KHDDbA
ff:su favor	IJ@MDg
ff:su tarjeta	A;EZOX
ff:su vencimiento	=a<KGT
ff:sua posizione	HE@NCg
ff:subject :	=H?I,w
ff:subject to	aIYMO:
ff:sufficient balance	Yf9MG8
ff:suivant :	=HV[CK
ff:sul conto	Rl1;87
ff:sulla carta	?G[U8P
ff:sum insur	=KULLT
ff:sum of	KO=OOe
ff:summe #	<HNNNf
ff:suo credito	JLHNKa
ff:sur la	M]9GYF
ff:sur le	RV7BGX
ff:sur les	6WW[?R
ff:sur votre	4a7AR[
ff:surcharge ¤	AMHNLf
ff:switch off	JGaLCL
ff:t #	VJ?MHU
ff:t .	LDSI1Z
ff:t l	O<IMEW
ff:ta !	RLbMC?
ff:tacite #	IH2ELm
ff:tacito rinnovo	=OpHC1
ff:tag frau	EI@MEg
ff:take it	0^NaR=
ff:take the	VHaX8G
ff:take you	[V?MLP
ff:take your	WAXM^=
ff:taken from	TI;NKb
ff:taken off	@NDMU^
ff:talk to	GNdLE=
ff:tard .	AKAKbI
ff:tard le	[=G;1^
ff:tardar el	/a3D?Y
ff:tarjeta .	ZBV]D7
ff:tarjeta :	?^_NKB
ff:tax #	CM;OMj
ff:tax deduct	@M?ONl
ff:te bellen	j@IKK;
ff:te betalen	IV3GEZ
ff:te doen	6PLRB[
ff:te lo	Wa5E;R
ff:te maken	8bDHX@
ff:te veel	IG;G=i
ff:te voldoen	69IMMr
ff:te zijn	;UCAZP
ff:tea .	hHHL2I
ff:tear up	0NJOMp
ff:tegen {x}	;G3APd
ff:tell the	4WgR9B
ff:tell us	"_R?FZ
ff:tell you	IHXNa=
ff:tempo indeterminato	FLAKJb
ff:ten instalment	]GYHJ@
ff:ten laatste	]?KKFS
ff:ten laste	BJAMFf
ff:ten minut	SOWL>N
ff:ten work	>JWNQO
ff:term #	6C/JEz
ff:term .	6^>JcQ
ff:term :	eXEMJ=
ff:term begin	XN=MHa
ff:term {x}	RB7I<^
ff:termijn van	KI=KFf
ff:termine :	HM?Mf=
ff:termine le	@R0H=i
ff:termine per	DGaJKH
ff:terug .	<XR9AZ
ff:tevreden ?	KM?Ld=
ff:textform gekündigt	KLCKKa
ff:th instalment	nFKON7
ff:than #	aFYEU>
ff:than {x}	DKLD/a
ff:thank for	?CVGaR
ff:thank you	RA<@]Q
ff:that .	F@m?:?
ff:that date	dI_F[)
ff:that day	d<aPJ*
ff:that is	.a8LWT
ff:that it	aGF7Aa
ff:that it's	AMDb9T
ff:that the	5a<bM_
ff:that time	JL:MCl
ff:that was	AK?NLl
ff:that we	[^5C4W
ff:that you	4GEVbO
ff:that you're	;MMl;0
ff:that your	5Cj<a4
ff:that ¤	bI6KJa
ff:that's ¤	?NHO@j
ff:the #	Q:aR8I
ff:the above	:HKNJh
ff:the account	WkDH>3
ff:the agreement	J^YKI@
ff:the amount	>MWNJV
ff:the back	kEXG8@
ff:the balance	nIZK@5
ff:the bank	La8FXL
ff:the bar	aG[FW4
ff:the big	IL>M[L
ff:the bill	Q7QGBZ
ff:the bin	9M=N]U
ff:the board	TH>LSO
ff:the boiler	>M[?XC
ff:the book	eI4Jb6
ff:the bowl	<MBLHh
ff:the box	NZ@[9P
ff:the branch	?FVLEU
ff:the card	=]:XRX
ff:the charge	jI@LE=
ff:the claim	6^CL7i
ff:the committee	MEL@fE
ff:the company	?KGL[Y
ff:the cost	;:IMIm
ff:the council	3FYJ<b
ff:the counter	V[7KWM
ff:the course	bL5K2_
ff:the date	PCaM?O
ff:the day	JB_D/X
ff:the deposit	eLCJ>K
ff:the desk	DAbF=S
ff:the door	@GJBZQ
ff:the driver	;K>N[Q
ff:the enclos	K@OK.g
ff:the end	9FTP7_
ff:the file	L]ZMH=
ff:the first	];ZE,I
ff:the flower	HMGK=b
ff:the form	0HbCT]
ff:the fridge	=LCN>h
ff:the front	MXaT;5
ff:the full	Y?>ANW
ff:the hall	6^7AaE
ff:the hear	CMHOJb
ff:the holder	JMfMI;
ff:the house	TGRH;X
ff:the keys	?LZL7T
ff:the landlord	;LFJ=c
ff:the last	rBFV05
ff:the latest	:M;LXZ
ff:the lease	@DhH>>
ff:the licence	_KTI6M
ff:the list	;X;=_X
ff:the lot	7L@N]P
ff:the matter	[N<JWJ
ff:the name	^BP6:P
ff:the new	"PFaDc
ff:the next	SaZ]E4
ff:the night	_F?MAK
ff:the notice	[JaOK=
ff:the number	:aYJ;O
ff:the office	2@a?T[
ff:the old	[EKG#_
ff:the one	fD<I8D
ff:the original	GNDODh
ff:the other	WHaM9>
ff:the pack	=LPOIb
ff:the payment	DIGNFe
ff:the plan	BDLFDa
ff:the policy	jJ?HF;
ff:the post	:FDLOf
ff:the price	9D5>Wb
ff:the public	8JfB6C
ff:the register	?NUOKa
ff:the remain	TNE[^<
ff:the reminder	>M_MEQ
ff:the rest	f;MI>D
ff:the right	dB3JBT
ff:the road	JJcMK?
ff:the roof	FM?MS]
ff:the school	aOGOW>
ff:the second	W;@K<X
ff:the secretary	=IUKPS
ff:the slip	PKcL?D
ff:the spring	RJ=LZK
ff:the summer	RMdU:>
ff:the tax	cC>MCG
ff:the term	ELDKBc
ff:the test	cA]N?9
ff:the two	>N_NJO
ff:the unit	>KV]b6
ff:the van	GKMGDa
ff:the vehicle	DJaMEM
ff:the wait	aEgL)>
ff:the way	EJ@MAf
ff:the whole	UEBeIF
ff:the year	FA5d6a
ff:the {x}	f_DG69
ff:the ¤	.C<LkB
ff:them .	(Eha1M
ff:then .	W>k<:9
ff:then and	aFKG=O
ff:then on	ME<j5K
ff:then the	YJYa>:
ff:then you	AXaLMB
ff:there .	?[OMGS
ff:there are	MERI@W
ff:there is	2@IQW_
ff:there'll be	@J>LDk
ff:there's a	=UkD5D
ff:there's no	?>RA^M
ff:there's noth	2-aHRd
ff:they are	eED[9J
ff:thing .	1]1HAm
ff:thing we	<H>NaL
ff:this card	P=dF:?
ff:this certificate	;GLH<m
ff:this is	<2OBRe
ff:this letter	UA8BP_
ff:this one	NYOG?N
ff:this plan	WA^WE<
ff:this policy	KAaMMF
ff:this the	aNQ^G5
ff:this time	9H=GUY
ff:this up	7AANOp
ff:this week	HN>LBf
ff:those who	^HBH;N
ff:three month	LNeMJA
ff:three year	DL7JAp
ff:through the	@H?L_M
ff:through {x}	HX&ZOT
ff:thu {x}	BH:Jk<
ff:thursday {x}	TG7JKa
ff:ticket .	;MOBXM
ff:tien que	CQNJ?^
ff:tiene que	"WF>Rb
ff:till #	DN>OHh
ff:till {x}	IGNJ4b
ff:time .	MHF:4n
ff:time :	=C?Hk8
ff:time and	HN<ONg
ff:time on	=^;aAC
ff:to #	P9WRML
ff:to :	>ICMKr
ff:to a	n?O::B
ff:to account	8^IOHU
ff:to all	7H;[5d
ff:to and	NW8K<_
ff:to any	dAeLC/
ff:to avoid	^eDHH1
ff:to be	>6PL^Q
ff:to book	>G:LfB
ff:to cancel	4na>](
ff:to claim	CLHNCh
ff:to come	=KfM?O
ff:to continue	?YuHJ#
ff:to do	)UCA2n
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
ff:to pay	Ia+W2V
ff:to put	IMgNL;
ff:to renew	FKtMH+
ff:to say	CITa;G
ff:to see	=@bJ?L
ff:to sign	9F[Cb?
ff:to site	aOPOP?
ff:to stay	?WpLD/
ff:to stop	9aWHAE
ff:to tell	EAaKa9
ff:to the	^1>2^Q
ff:to this	DM:a:i
ff:to us	D@cH>N
ff:to you	9<PFOe
ff:to your	R92W0h
ff:to {x}	Q>4A?o
ff:to ¤	Y?NFYF
ff:toch liever	>ZQ@CO
ff:todo el	EHAL:l
ff:together with	A^8MHb
ff:top #	9H<K9u
ff:top up	cBMKEC
ff:tot #	R93A,o
ff:tot de	:KZWBS
ff:tot eind	LMINBd
ff:tot en	Q]3C5X
ff:tot {x}	BM=]WN
ff:totaal ¤	)95HcX
ff:total #	E31I8z
ff:total :	DJFOMg
ff:total a	?KKOMd
ff:total amount	eD]NJ9
ff:total charg	CKAMFk
ff:total chf	LI?NMg
ff:total due	bMDN>D
ff:total now	:AONMi
ff:total ttc	kB:NM4
ff:total ¤	c]1F*A
ff:totale #	KA6LHb
ff:totale ¤	?KENKi
ff:tous les	LLJOHa
ff:tout est	:JCM?m
ff:tout moment	AY6Y=^
ff:tout seul	U?bD>C
ff:train on	OHEL?X
ff:transfer the	8B?OIk
ff:transferable .	KLfNK<
ff:transferencia .	dV>KJ;
ff:tre mesi	BE@C<i
ff:tres años	Ua6@UO
ff:tres mese	aE>LZH
ff:troi ans	<F^Ba@
ff:try again	WS@MLH
ff:très vite	=UT>8a
ff:trésor public	eEAIGA
ff:ttc #	h@0LKH
ff:tu tarjeta	:CiE?A
ff:tu veux	?C7E=p
ff:tues {x}	KOHOHa
ff:tun .	=a7DJa
ff:turn up	@I:K[[
ff:two days	^B?K=X
ff:two month	>JcKIE
ff:two week	BH3KBr
ff:u #	GKHL9j
ff:u .	RAL?7Z
ff:u aan	LKUE=]
ff:u dan	@E[Fd4
ff:u dat	F=T?YP
ff:u de	V<_UQ@
ff:u doen	FGFMEd
ff:u een	AY=A9b
ff:u er	BHN_a1
ff:u hebt	?a6EeG
ff:u heeft	HKEMJa
ff:u het	W:jG7>
ff:u hoeft	IVB7)b
ff:u krijgt	6KaYJA
ff:u kunt	BEVDaC
ff:u niet	[U8]PE
ff:u nog	BHUa@;
ff:u ontvangt	IK<NJh
ff:u voor	V^JF=>
ff:u wel	YA9JJU
ff:u zelf	[:NFVF
ff:uhr .	S[7DRL
ff:uhr im	RYCLf6
ff:uit de	BC7E;m
ff:uiterlijk {x}	CRXC6Y
ff:ultimo giorno	H=5C?p
ff:um #	WUWYZ3
ff:um ein	@FW5BV
ff:un abbraccio	UM/YOL
ff:un abrazo	5TI[;_
ff:un altro	CGdM8E
ff:un an	:J@S/h
ff:un anno	VTSXO5
ff:un año	;PaKJL
ff:un cordiale	@BDaPO
ff:un mes	]M_99B
ff:un mois	Z6J98a
ff:un nouveau	>Ip<97
ff:un saludo	TZ/4C]
ff:una mail	IXgDE1
ff:unbestimmte zeit	@NDb>N
ff:und am	?E=^<a
ff:und danach	7W1E?i
ff:und die	ZJ<W5^
ff:und wird	AHCKKf
ff:und {x}	IMAMf;
ff:under the	aELMZ<
ff:unit #	XK=I8]
ff:unles we	?GGEaF
ff:unles you	;AdBAE
ff:unpaid .	CIJNKe
ff:uns bis	<GGADd
ff:unser konto	i>CLB>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	SBfHE?
ff:until {x}	Qa7DKW
ff:up .	8?JBDj
ff:up and	_K_LA<
ff:up by	_=HJ@Q
ff:up for	8J=U[U
ff:up from	ELDNFb
ff:up front	=FaKEG
ff:up on	)]8KUf
ff:up the	FKAIBh
ff:up until	<G@M<o
ff:uren #	HN>OJh
ff:us .	NJ[=?O
ff:us a	iW=IX=
ff:us and	T]?KXI
ff:us by	7bMDDW
ff:us for	IKaC[<
ff:us have	=FaM@I
ff:us in	<^8YGa
ff:us know	8?dDTP
ff:us noth	EGOONa
ff:us that	FLCOMd
ff:us the	^KEM@K
ff:us to	MaUG7G
ff:us ¤	G>bMBD
ff:usd #	LLZLZ@
ff:use the	oC5FXD
ff:use your	gIIOK;
ff:used #	F@HNKe
ff:using your	KNEMJb
ff:usted .	F@MC[Q
ff:usual .	5KHNIo
ff:uw nieuwe	W=NH[S
ff:uw reken	AhUKA>
ff:uw verzekeraar	IHENLc
ff:v .	aD@H:J
ff:valable jusqu'au	KLEMGe
ff:valid to	IJ:JKg
ff:valid until	XDMH:S
ff:valido fino	JJ=JAm
ff:value ¤	bJ?ILC
ff:van #	U*V@YM
ff:van de	:ULWaF
ff:van het	7ADT/j
ff:van je	EE>F4n
ff:van ons	8Ba88T
ff:van tevoren	HVKE=Y
ff:van uw	Nc1E]?
ff:van {x}	38FcGW
ff:van ¤	><FB;n
ff:vanaf #	:AJI-m
ff:variable rate	CMfMG=
ff:vast .	:ILV_;
ff:vencimiento :	^=:MFP
ff:vencimiento del	eEHMN<
ff:vencimiento {x}	W70H<c
ff:venerdì {x}	6DHWTS
ff:verbrauch #	=KCLHj
ff:verlengd .	U;cH=E
ff:verlengen .	KKeLJ;
ff:verlängert .	QGKR@V
ff:verlängert sich	>L_S9H
ff:verlängerung #	KL5]Fa
ff:verlängerung kann	OOcNO<
ff:vers le	aPEF@H
ff:versement #	^@LMNF
ff:vertrag endet	KKcHGE
ff:vervalt {x}	<F=MIp
ff:via dei	GLJMAd
ff:via mijn	f?7Da<
ff:via roma	9>=F_G
ff:vielen dank	K<FIEa
ff:vier wochen	:H^=>P
ff:visit {x}	UI:JTN
ff:voldoen ¤	:@MOOi
ff:vom {x}	4Y,[1n
ff:von #	0=TN@e
ff:von ihnen	5eG_7B
ff:von ihrem	6i>KI=
ff:von selbst	?EM=QW
ff:voor de	:PUDQS
ff:voor een	<^Z=[6
ff:voor het	?KCDOa
ff:voor u	<OXT8Q
ff:voor uw	PaTK?>
ff:voor {x}	G.4FNn
ff:vor .	gK@>RD
ff:vor ablauf	EFbEDH
ff:vorauszahlungen #	AI?LHl
ff:vorher .	GMXKa<
ff:votre abonnement	LIbKKE
ff:votre assurance	8_9MGW
ff:votre carte	L4PE@[
ff:votre charge	4_VHBB
ff:votre compte	4g8CJZ
ff:votre contrat	RY1B=c
ff:votre demande	a:9CC]
ff:votre facture	LIFNCb
ff:votre ligne	RG>HE]
ff:vous .	[D9FGU
ff:vous avez	?Sc;6M
ff:vous convient	>D]IAQ
ff:vous metton	JIKOLa
ff:vous n'avez	VOT=3M
ff:vous ne	6OW?XK
ff:vous pouvez	6NP=dE
ff:vous préférez	^N@DGK
ff:vous sera	SWE47[
ff:vous souhaitez	I>CKSc
ff:vous êtes	9NWa?E
ff:vriendelijke groet	D]QW>F
ff:vrijdag {x}	CL8Y9a
ff:vto .	W@7IFW
ff:vóór {x}	CL73=m
ff:wait .	:G3DCp
ff:wait list	XCnI%>
ff:want it	c6GHBI
ff:want to	1[hG7B
ff:was a	;@GMGf
ff:was due	CKENLe
ff:wat moet	DEFMEd
ff:water ¤	?K<MEu
ff:way .	GLHM?c
ff:we also	UaVMK:
ff:we are	IVR?6W
ff:we can	VR&W.d
ff:we can't	HDaaC;
ff:we do	OaaKD5
ff:we don't	MCTX[;
ff:we had	FKBIFg
ff:we have	L:@EVa
ff:we haven't	YM;KB_
ff:we hear	]AAUe1
ff:we hold	6EXLGc
ff:we hope	;MTa>_
ff:we may	_Hi?89
ff:we must	8HXMD_
ff:we need	4VUFYJ
ff:we pay	CIGOIf
ff:we shall	TJSa??
ff:we still	aN?NM]
ff:we will	^U2D4j
ff:we won't	H=Q@?Y
ff:we would	aKHLFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kc=:J
ff:we'll send	5DEFCj
ff:we'll take	SDRj4:
ff:website .	hBBKS?
ff:wed {x}	BD=L9q
ff:week .	EGRF5a
ff:week before	UH]H8K
ff:week notice	GI:J_U
ff:weekend .	c?DK?M
ff:weer een	aJV^;;
ff:weiter .	HB:f<S
ff:weiter jahr	?BYZAB
ff:weiter und	?LbD@H
ff:well .	T@TKAZ
ff:well done	7KAGaP
ff:werden .	MU;BBa
ff:werden sie	Z60@?X
ff:what you	;S<XaV
ff:what you'd	IFEKEa
ff:whatever is	EOhBB<
ff:when it	RIAL:c
ff:when you	?<8GcS
ff:which is	?MVGB]
ff:who has	PL>[D[
ff:wie gewohnt	BG;MBk
ff:wij de	WFI[Q9
ff:wij een	FKAMFj
ff:wij niet	OHP]9C
ff:wil je	<<ZEFV
ff:will be	VFL=VL
ff:will call	PK@NHc
ff:will collect	Ja@MKW
ff:will come	:KZJ4T
ff:will have	QJaMBE
ff:will leave	A?ZLF[
ff:will not	^@iC<7
ff:will reach	IIGNKb
ff:will renew	MH*KMv
ff:will ring	^KSK8M
ff:will show	BHLMIc
ff:will still	^M[H<A
ff:wilt u	@5IFU_
ff:wir .	>H<@U_
ff:wir am	:JY@ZL
ff:wir auf	OFbHY;
ff:wir bitten	DKEFIa
ff:wir das	UJfE<6
ff:wir den	Z;OQ6L
ff:wir die	jKXLL3
ff:wir ihnen	?YaUE?
ff:wir nicht	?VLa6O
ff:wird .	I@Q=@Y
ff:wird am	CFDKCi
ff:wird der	>J^Ia;
ff:wird nicht	>Ca:AU
ff:wish to	FEgJ;J
ff:with any	DK5I@m
ff:with fine	bNDNHB
ff:with it	CN^]K<
ff:with kind	MKIL@]
ff:with me	XKTKY?
ff:with our	;LFMHj
ff:with thank	S:CJ5Z
ff:with the	;>HATd
ff:with this	aDCCa?
ff:with two	FM_I?M
ff:with us	>R>TGd
ff:with you	6EVMGe
ff:with your	BLW@"a
ff:within #	:>?T5t
ff:without any	JN=NLf
ff:without further	aLYLG=
ff:without it	EJWJd0
ff:wo {x}	IK?J4p
ff:wochen .	=JNAYR
ff:wochen frist	LOaHED
ff:won't be	]CN9>V
ff:won't open	CNjGH6
ff:work .	.DGF:m
ff:work day	9cSMJC
ff:would be	?MWIIU
ff:would have	hJYMF9
ff:write to	_F_JD>
ff:written notice	?IKHZY
ff:während der	HJDM?g
ff:x #	FC%IBs
ff:x ray	FJKOHc
ff:x ¤	/D6L_S
ff:xxxx #	Y=CKEQ
ff:y #	PH>JRX
ff:y a	BMK>U[
ff:y el	F9[=%c
ff:y la	V@aIBH
ff:y le	DF<CKb
ff:y los	X?XG=K
ff:y no	V71bGV
ff:y se	U;CC=a
ff:y si	>T(eZ<
ff:y {x}	_K@Z=A
ff:ya no	V[IL;K
ff:year #	CK?GAj
ff:year .	A[Wa(E
ff:year :	F>GGaN
ff:year and	RA;Y;b
ff:year fixed	KICKKe
ff:year old	IKcH]7
ff:year on	AJCFFd
ff:year to	:FhSZ4
ff:year ¤	QHBKAc
ff:you !	_D@JSB
ff:you .	<QZ@DW
ff:you ?	^]aA81
ff:you about	JNaOKE
ff:you agree	HG=B^R
ff:you and	<J0KAv
ff:you are	?aQW/S
ff:you asked	BI8MCo
ff:you at	BL2NMq
ff:you book	>CJNIh
ff:you by	Q@KCaM
ff:you can	@aK;_J
ff:you can't	W<YFQF
ff:you come	BL6LRa
ff:you don't	5M^YAR
ff:you for	CL@>W]
ff:you get	8G>GUn
ff:you go	5>EKAi
ff:you had	5X8L^M
ff:you have	Ea8=Hb
ff:you haven't	[FBM]?
ff:you in	G?DCVZ
ff:you like	IU7<;e
ff:you must	M>GE9e
ff:you need	42UQR_
ff:you needn't	0H4KBt
ff:you now	EMEOHg
ff:you on	0KGFUa
ff:you owe	E8;[=m
ff:you paid	^C]EW4
ff:you pay	2RZZ[A
ff:you say	INeDZ;
ff:you sign	0H]K:X
ff:you so	_CZNM?
ff:you tell	D@GKCa
ff:you the	[CKK[@
ff:you think	H>JHYV
ff:you used	9J8JCp
ff:you wait	<GWLDV
ff:you want	R98E4q
ff:you were	CIFGaF
ff:you will	QE]H:H
ff:you wish	JMUM>Y
ff:you won't	WUS=>Q
ff:you would	?WULLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH;a
ff:you'd have	5HiUV-
ff:you'd like	<UaKCF
ff:you'd rather	3PIGaT
ff:you'll be	?ECPcC
ff:you'll get	<LXMIU
ff:you'll need	JOgNW3
ff:you're a	FNUM?Y
ff:you're in	HOEaCE
ff:you're on	S=]I:O
ff:you've done	JN>MIf
ff:you've had	>KaCJQ
ff:you've paid	]L8MBa
ff:your #	]KNJ;S
ff:your .	LW<J:Y
ff:your account	KHZE8U
ff:your badge	IMjNJ6
ff:your balance	>C_LJJ
ff:your bank	'aIJ@g
ff:your bill	JHDM_@
ff:your car	<LYHVR
ff:your card	ZBL8QL
ff:your check	eFTJ><
ff:your child's	eIHOB@
ff:your contract	DI>KTa
ff:your cover	hGjA>+
ff:your deposit	DNUM6b
ff:your doctor	FJbLAJ
ff:your employer	a]TIK9
ff:your file	FJ5JJn
ff:your first	;J:L_Q
ff:your health	XB?K?Z
ff:your id	JKeL@@
ff:your last	BLM[=T
ff:your licence	fH8A[7
ff:your membership	5CL_7Z
ff:your mind	Z;LIDQ
ff:your money	7FYJ@a
ff:your name	<I>FgE
ff:your new	QU9MA_
ff:your number	YDOJ?T
ff:your old	DMrI>.
ff:your passport	>FUJ]F
ff:your payment	G:MK>c
ff:your pension	MKHOIa
ff:your plan	8YPWUI
ff:your policy	e<=BR[
ff:your receipt	DKLJ;_
ff:your record	>IFM[S
ff:your saving	;LJMT]
ff:your share	?H@MMm
ff:your sincerely	CaHTZ>
ff:your stand	XkEK@+
ff:your subscription	UJ@NNS
ff:your tenancy	?M<VWY
ff:your ticket	BH2E_O
ff:your to	WK?LJX
ff:your visa	<CcUEA
ff:your ¤	WH9MaG
ff:zahlbar bis	X@YGAI
ff:zahlen #	7?GKDm
ff:zahlen sie	U/QEQR
ff:zelf een	DKVJ:X
ff:zelf niet	<cJNJ@
ff:zelf over	T5HJ[S
ff:zes maanden	QFK^7N
ff:zes weken	]G@I>Y
ff:ziekenfond #	BJAMFf
ff:zijn .	I?5B]Q
ff:zorgt u	cQWKN-
ff:zu .	dFNF7D
ff:zu erheben	JKJJFa
ff:zu zahlen	-Z6CU]
ff:zu überweisen	PbEKH8
ff:zum ende	>JWZ?H
ff:zum {x}	RH4Q)h
ff:zurück .	YE6K=[
ff:zwei wochen	9C3H>s
ff:{x} !	3FfNSE
ff:{x} #	tZ-F9?
ff:{x} .	WM0EdU
ff:{x} :	VU3[JK
ff:{x} ;	JT>8iH
ff:{x} ?	B36H[a
ff:{x} a	'eY;NK
ff:{x} al	8V"P4s
ff:{x} all	DL_F8N
ff:{x} an	:BJSZK
ff:{x} and	<USBK[
ff:{x} aprè	aD:H?P
ff:{x} are	6L=OFr
ff:{x} as	3MbH:Q
ff:{x} at	U?*EDo
ff:{x} au	KVN>FT
ff:{x} auf	09<JDx
ff:{x} balance	HN?NMf
ff:{x} bei	?GHHQ]
ff:{x} bij	XFPH<Y
ff:{x} bis	0QQaSD
ff:{x} bleibt	V_JJJ=
ff:{x} bring	gHAI<J
ff:{x} british	eaOJI1
ff:{x} but	DMKOFb
ff:{x} card	HJLNIb
ff:{x} cash	@GKNEh
ff:{x} chf	=:U[CL
ff:{x} con	L;DEO^
ff:{x} de	HE5]aP
ff:{x} do	JLLNIa
ff:{x} e	aB&4Oa
ff:{x} en	a*M@YN
ff:{x} et	Dc4YEN
ff:{x} for	5ZaAa=
ff:{x} free	9DcHU?
ff:{x} from	?JWN<h
ff:{x} geschlossen	_LEZ>C
ff:{x} has	ENKMMb
ff:{x} home	<FF@cA
ff:{x} if	<YADaU
ff:{x} il	@?[^BD
ff:{x} im	4R2KPf
ff:{x} in	LOD>OZ
ff:{x} insurance	=ILNLf
ff:{x} is	-FGDVe
ff:{x} ist	;ZEJ=a
ff:{x} it	ALcLHK
ff:{x} je	aK>I=X
ff:{x} la	ISbXA>
ff:{x} late	8FHKEk
ff:{x} mit	HLWN>Y
ff:{x} mon	IYIL<Y
ff:{x} no	.>6H0~
ff:{x} nur	>F5a5S
ff:{x} o	AI7MEl
ff:{x} ohne	gE;MKS
ff:{x} om	ZD>H:^
ff:{x} on	GDhMX8
ff:{x} op	@J>L=j
ff:{x} or	?>%FKp
ff:{x} ore	ZSOS0H
ff:{x} paid	>NKOMf
ff:{x} para	bDINJD
ff:{x} payment	7HJMIo
ff:{x} please	MF=J.i
ff:{x} por	G59G>g
ff:{x} pour	aE8J;R
ff:{x} r	/b@L8N
ff:{x} rent	;EKLJj
ff:{x} report	MOKOAc
ff:{x} salary	FLNOLa
ff:{x} saldo	RS>IHR
ff:{x} sans	_IY?=I
ff:{x} se	Y=PG?Q
ff:{x} si	>BhJ>A
ff:{x} sin	DD@IBe
ff:{x} so	"QVES_
ff:{x} sonst	CL>IFh
ff:{x} t	N>DY:[
ff:{x} thank	NMFO<f
ff:{x} the	_D8GWI
ff:{x} through	IU<I;a
ff:{x} to	_]3?2U
ff:{x} tot	FH4_;a
ff:{x} u	V>VJ@U
ff:{x} um	bW@Jd0
ff:{x} und	G?)SSa
ff:{x} unterschrieben	^J@NMT
ff:{x} until	>K@MXW
ff:{x} van	CKGJ6m
ff:{x} von	:EL[_8
ff:{x} was	SF>KaB
ff:{x} we	aH9LIZ
ff:{x} we'll	=I]KHL
ff:{x} weer	VI:VRL
ff:{x} whether	SITM9T
ff:{x} wieder	?JG<aO
ff:{x} will	aFAI?M
ff:{x} with	lE6J>F
ff:{x} y	LMCN:a
ff:{x} you	NTjMI5
ff:{x} your	LKCLEe
ff:{x} {x}	#MoE"_
ff:{x} ¤	|V5GK*
ff:{x} à	dU<CY<
ff:{x} è	4eCKEH
ff:¤ .	?^a(TG
ff:¤ a	f96JCU
ff:¤ al	?FI_;P
ff:¤ am	dHENZ8
ff:¤ au	dLNH>M
ff:¤ en	<aRMGK
ff:¤ fällig	fIMOO;
ff:¤ im	?L]LEG
ff:¤ iva	=BcH>H
ff:¤ jusqu'au	aNLOLC
ff:¤ le	Z;WKHI
ff:¤ offen	aDbNN>
ff:¤ par	5CaXLA
ff:¤ per	j=K[7-
ff:¤ pour	nKIOL9
ff:¤ que	8A>LFn
ff:¤ réglé	=LfMH?
ff:¤ se	aB7LJN
ff:¤ sera	LEaGAB
ff:¤ ttc	=GhCJ?
ff:¤ wird	KKGNId
ff:¤ {x}	XaaHF4
ff:ª .	?WZJDD
ff:ª rata	VV?HDJ
ff:º {x}	Y^DLB4
ff:à #	I@A?aW
ff:à ce	D?;CFh
ff:à charge	LJCNJd
ff:à défaut	iA^X80
ff:à faire	-ULE;^
ff:à l'agence	>EaKHF
ff:à l'article	Ga>ILZ
ff:à l'avance	[@OBZF
ff:à l'ordre	bJHK^7
ff:à la	Q:[11a
ff:à partir	]RJD<F
ff:à payer	6VW>QV
ff:à régler	W@<JEX
ff:à sa	ZE=JFQ
ff:à tout	AY6Y=^
ff:à très	7TTV4Z
ff:à vous	F>'8On
ff:à ¤	HN@MLd
ff:è a	a9K_=A
ff:è automatico	?JeMGQ
ff:è di	?Ic76]
ff:è dovuto	5<5Y5o
ff:è fissata	GXZNH>
ff:è in	K];K[@
ff:è stata	5HCJa^
ff:échéance :	=ZEMCV
ff:échéance {x}	ZCBM>S
ff:último día	>EAKBh
ff:übertragbar .	ABb>CE
ff:überweisen .	Y?ELFT
ff:überweisen sie	r8JEW3
first	NX"V6[
ka:after	H:oNF>
ka:already	EKFC>j
ka:amount	gD8A>V
ka:apply	@8b=UJ
ka:before	IEl3FN
ka:bill	O:FXNS
ka:born	<EPJ@f
ka:by	DI?FDn
ka:cancel	U?RY:M
ka:closed	f22E@[
ka:confirm	^FMF@N
ka:contract	V;a[0G
ka:cut	q8./YG
ka:dated	P=bK-Q
ka:day	O<WM>X
ka:debit	IsNF:A
ka:deliver	b:R3:R
ka:discount	Z>W=*T
ka:dunning	s>C0AC
ka:ends	6IRES[
ka:form	I7C;aS
ka:free	"8EDKu
ka:goeson	&Jg]CI
ka:guarantee	P8V>(W
ka:if	N@X@HX
ka:instalment	LSbJ>F
ka:insurance	LJ[Q2R
ka:itself	@[THMI
ka:leave	P.Ds8K
ka:money	[OJH:Y
ka:month	BRnM3E
ka:must	J4g?SI
ka:new	DFfMCK
ka:not	I8aYAY
ka:notice	]Nd4T6
ka:offer	KET:RR
ka:owed	[PCC?U
ka:paid	E;AG9u
ka:pay	f9=>:_
ka:period	S4PXJM
ka:permit	;UOH(b
ka:please	_@B?VJ
ka:premium	:OCR-o
ka:price	?JT>@a
ka:received	//ZABs
ka:refund	4ITSFa
ka:renew	%BihK<
ka:rent	E=MLHa
ka:send	>F>OUb
ka:starts	W5LXCP
ka:subscri	]GRf;=
ka:tell	7FZZFT
ka:thanks	LA@?6k
ka:trial	4@a_U6
ka:unless	N?_ZL;
ka:valid	77]5*a
ka:visit	9=TBIb
ka:want	O>L_EK
ka:week	0EU8?m
ka:within	L6:[H[
ka:year	IHU]@O
kaa:after if	[CU>NC
kaa:after lateby	MI^7UH
kaa:after money	OCZHb@
kaa:after month	=EaI[E
kaa:after not	UMic:*
kaa:after renew	FK]O<D
kaa:after we	ST,BcO
kaa:after year	BM<W?g
kaa:after you	CPV:@U
kaa:already day	?Z]KFC
kaa:already if	Ka;H?a
kaa:already month	8B^a2B
kaa:already year	JWbCL=
kaa:already you	D[EE4^
kaa:amount owed	dKSNM:
kaa:amount you	P5DH@c
kaa:apply you	XEU>KK
kaa:before cancel	NN]KM@
kaa:before if	XJXF@I
kaa:before money	8AV:ZT
kaa:before month	:Hd9<K
kaa:before new	[KGVT>
kaa:before not	@H]GHM
kaa:before tell	8LU<>^
kaa:before we	aGF]7A
kaa:before year	?XGA5]
kaa:bill amount	JMENLa
kaa:bill money	1Vb<^Q
kaa:bill not	<NDIJg
kaa:bill you	C?"ZeS
kaa:by closed	HLLMBa
kaa:by from	@M[Q6Y
kaa:by lateby	AMBADk
kaa:by money	kH@L;A
kaa:by new	_M4K@U
kaa:by not	KKZT?L
kaa:by owed	JnZF75
kaa:by pay	9KILEj
kaa:by tell	GN_BW?
kaa:by we	QH=J;a
kaa:by year	ENZM@T
kaa:by you	Q@UQUE
kaa:can by	0Z28Xi
kaa:can cancel	6K=[ZS
kaa:can debit	^MZK@@
kaa:can leave	]M>e>8
kaa:can not	RGaUAB
kaa:can pay	;N^MCM
kaa:can send	fMMJ:O
kaa:can we	5I2SeF
kaa:can you	7A[3Af
kaa:cancel before	?^THLL
kaa:cancel by	EJT>JZ
kaa:cancel can	GZ:UHQ
kaa:cancel contract	BK<GLk
kaa:cancel day	AJqHM8
kaa:cancel lateby	FJi:I7
kaa:cancel month	GFN:IZ
kaa:cancel not	<@RZ]=
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L5
kaa:cancel you	_?'AFc
kaa:closed we	_A6BUG
kaa:contract cancel	ZH9EIU
kaa:contract goeson	BJUa?H
kaa:contract if	KN>aJL
kaa:contract month	AEUL>a
kaa:contract renew	QL;cBB
kaa:cut we	eKKJJ>
kaa:cut you	NGVF;T
kaa:day after	SZ?HG[
kaa:day before	,HZ;5b
kaa:day from	?NBMEj
kaa:day money	?KFLLg
kaa:day not	<NO_]=
kaa:day pay	aA_GH@
kaa:day year	EKX_F:
kaa:day you	.9m9UA
kaa:debit money	[i:R98
kaa:debit not	2Th2^5
kaa:debit pay	N7AED^
kaa:debit you	YkLE54
kaa:discount you	WI6IAb
kaa:dunning you	^JBH=P
kaa:ends dated	8KFKFh
kaa:ends if	UM=E@^
kaa:ends not	AJ@W[P
kaa:ends you	DQiT?>
kaa:from already	RaML@L
kaa:from by	HK=NDj
kaa:from money	QA+G;k
kaa:from we	BHbLZ;
kaa:from you	kUWP=6
kaa:goeson before	SYe>>2
kaa:goeson closed	@NEMBh
kaa:goeson money	@L][G@
kaa:goeson month	?RILBa
kaa:goeson not	GElACA
kaa:goeson year	BFRf>=
kaa:goeson you	J:ZaY<
kaa:if already	nC8FY3
kaa:if apply	>MIBYU
kaa:if cancel	aK[LF<
kaa:if money	Ha;KGS
kaa:if not	NBYW9M
kaa:if paid	gMAKE9
kaa:if pay	=EH=[S
kaa:if renew	3@aR9L
kaa:if tell	8AAAX]
kaa:if visit	JMSM;a
kaa:if want	SKgI<A
kaa:if we	/ElP4C
kaa:if you	S?aDW?
kaa:insurance by	8MA]J]
kaa:insurance cancel	rKC8H5
kaa:insurance ends	LNT@aL
kaa:insurance leave	aI[;D@
kaa:insurance money	@N?N]]
kaa:insurance not	HJFIFa
kaa:insurance pay	=DIMMg
kaa:insurance premium	=M[NJX
kaa:insurance renew	4M;q7>
kaa:insurance you	HYXA;K
kaa:itself money	BEO_@N
kaa:itself not	_LTML>
kaa:itself renew	CG]V@G
kaa:itself year	D@gBBL
kaa:itself you	<f9GGP
kaa:lateby day	P8PcN@
kaa:lateby money	7^YICG
kaa:lateby month	9A_>GT
kaa:lateby tell	NIYD?S
kaa:lateby trial	DCeH?=
kaa:lateby year	RH>CPa
kaa:lateby you	[EFaR5
kaa:leave you	V=QOHN
kaa:money already	8Vba?3
kaa:money before	aaKH@;
kaa:money by	ibVE[%
kaa:money closed	nFEIF4
kaa:money day	_J=MFG
kaa:money debit	aJF?DC
kaa:money from	YeV>;8
kaa:money if	lL@I?9
kaa:money month	@7gUBK
kaa:money new	i;a]@*
kaa:money not	F<6ZNa
kaa:money owed	XO>CYH
kaa:money paid	"AFKI~
kaa:money pay	aBOK>K
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>KZNKL
kaa:money tell	aaPB<7
kaa:money thanks	;MMONd
kaa:money we	T<]JBK
kaa:money week	0W2FT]
kaa:money year	TR_V.:
kaa:money you	ZcHR->
kaa:month after	_Ra>>9
kaa:month before	-9m0EL
kaa:month by	XIZ<CL
kaa:month ends	dH6NFC
kaa:month if	BMjBD9
kaa:month money	1ERa2T
kaa:month premium	@EGNNh
kaa:month price	AL^T>G
kaa:month rent	ZL[JK?
kaa:month we	AKEC?g
kaa:month you	=OjCF8
kaa:must by	FJaK<J
kaa:must new	HNpLI0
kaa:must not	DKAE6k
kaa:must paid	cN7^A8
kaa:must tell	_F_?@<
kaa:must we	aEH:WE
kaa:must you	-DSDZU
kaa:new amount	@^DJFM
kaa:new day	:MDMCc
kaa:new debit	>X[HGF
kaa:new lateby	aK=M^?
kaa:new not	>K_FIH
kaa:new premium	8GIMLa
kaa:new starts	>M9JHk
kaa:new subscri	?KJ[FV
kaa:new year	YCPg;8
kaa:new you	6Ha3aJ
kaa:not after	KJ>DAf
kaa:not already	JNbLDF
kaa:not apply	PA9@:f
kaa:not before	DEhY3?
kaa:not bill	9GOQ^N
kaa:not by	PJ^SI@
kaa:not contract	LL:bFI
kaa:not cut	aMGIIP
kaa:not day	dJXC99
kaa:not debit	/AeY3J
kaa:not dunning	JH6?@b
kaa:not ends	YMVHa8
kaa:not from	@LJe:A
kaa:not goeson	M?uE-=
kaa:not if	K;cRHA
kaa:not insurance	@IwAD+
kaa:not itself	8HaERR
kaa:not lateby	HLa@FE
kaa:not money	SC@a=P
kaa:not month	DISL@X
kaa:not must	C899a_
kaa:not new	JG]]R9
kaa:not notice	OM@HDa
kaa:not owed	KG<GSa
kaa:not paid	y>0B54
kaa:not pay	<K4SLf
kaa:not premium	sKEEJ/
kaa:not price	UKaBCE
kaa:not received	1GbDML
kaa:not refund	?YV^<@
kaa:not renew	)OlFi(
kaa:not send	?>4aRa
kaa:not tell	VWa[1:
kaa:not valid	NMdHF=
kaa:not visit	MKbC9G
kaa:not want	KDOa>J
kaa:not we	hS>SAF
kaa:not you	>;C]]T
kaa:notice month	HKe<EB
kaa:owed after	aDDJGK
kaa:owed by	RMHH<a
kaa:owed dated	YF9F4R
kaa:owed day	4M]LEZ
kaa:owed money	O?CJBZ
kaa:owed not	[LVK7H
kaa:owed we	BIKMHb
kaa:owed year	DF@Y=_
kaa:owed you	LCAK=g
kaa:paid before	TL9IF[
kaa:paid by	YDVH5L
kaa:paid money	gHFKBB
kaa:paid thanks	@NLNNa
kaa:paid you	BLEKJd
kaa:pay amount	cLGG>C
kaa:pay by	O=QG=Z
kaa:pay can	=LGCW^
kaa:pay debit	YN>IJP
kaa:pay from	LL>NH]
kaa:pay money	]AON3M
kaa:pay not	IHS=JZ
kaa:pay received	EELNMb
kaa:pay we	XG:T:S
kaa:pay within	8L@LIo
kaa:pay you	P??GVV
kaa:period month	?LPJFY
kaa:permit debit	B>DLJf
kaa:please not	NYS@OG
kaa:please pay	jNCKA9
kaa:please tell	0JMDWg
kaa:please we	MJ>GCc
kaa:please you	JEbXP;
kaa:premium money	%8WGDs
kaa:premium not	[G=ECT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%9dW9O
kaa:received thanks	;MNOOe
kaa:received you	@GWW[G
kaa:refund money	HIAKKd
kaa:renew by	BLdKK@
kaa:renew if	MOhFN:
kaa:renew itself	A@NV@X
kaa:renew money	=L[eC8
kaa:renew month	AKfX@9
kaa:renew we	>H]aE7
kaa:renew year	CGIGBf
kaa:renew you	-RLXc>
kaa:rent by	aMDIJD
kaa:rent money	?T];[N
kaa:rent month	FLAb;L
kaa:send by	PETKf9
kaa:send we	RC[@?S
kaa:send you	FZ%]KX
kaa:subscri cancel	kIG<G:
kaa:subscri goeson	;EB_@S
kaa:subscri money	P:YP:N
kaa:subscri year	aLDb-B
kaa:subscri you	4]:aJV
kaa:tell by	EERK;g
kaa:tell cancel	@KGl;9
kaa:tell day	FXgAJ<
kaa:tell month	9Dg0=G
kaa:tell not	TK=c:I
kaa:tell we	?>Y_IB
kaa:tell you	N;HL<a
kaa:unless can	BOY9c=
kaa:unless cancel	XF[7EL
kaa:unless goeson	UHPf42
kaa:unless if	GKj>C4
kaa:unless renew	GKLa<G
kaa:unless we	OEVQS@
kaa:valid by	?FCKJe
kaa:visit money	RL?MHa
kaa:visit new	CLaL;L
kaa:visit premium	;MHCWb
kaa:visit you	6HAL9q
kaa:want leave	ILX]C?
kaa:want renew	BM8HgA
kaa:want we	XLV>9S
kaa:want you	MHRHa@
kaa:we after	9XXJ@N
kaa:we amount	@^G^?I
kaa:we before	PAW7+Y
kaa:we by	(I^a8Z
kaa:we can	UD=5[U
kaa:we cancel	]J>I_1
kaa:we closed	VI;H3a
kaa:we day	]L?JGL
kaa:we debit	UY+N=X
kaa:we discount	aNCHDH
kaa:we dunning	o=8BT7
kaa:we ends	YJ>I?T
kaa:we form	;J]CNV
kaa:we goeson	FJiA]0
kaa:we lateby	V[8E9M
kaa:we leave	aIOaK5
kaa:we money	SiHZ":
kaa:we month	EZeL>6
kaa:we must	]E>W1U
kaa:we new	JXK<HV
kaa:we not	O1XYRB
kaa:we offer	SNZKZ:
kaa:we owed	M?JG@^
kaa:we pay	ZBP8]B
kaa:we premium	aJ5I;a
kaa:we renew	G?:LEk
kaa:we starts	N?nI@4
kaa:we subscri	eGXFB8
kaa:we thanks	AMKMKa
kaa:we want	WLUV8F
kaa:we week	JNi@G9
kaa:we within	SG=NNO
kaa:we year	BCcCNH
kaa:week before	BKlK::
kaa:week you	E@QNYQ
kaa:within day	1GTJH_
kaa:within week	<LRIJ]
kaa:within you	HH9cLH
kaa:year after	7EMPSU
kaa:year guarantee	HL;MJb
kaa:year if	@JZSCJ
kaa:year money	,7Ul5E
kaa:year not	R]S:@M
kaa:year premium	6I9g8T
kaa:year price	YJI?FW
kaa:year renew	ENB;:f
kaa:year subscri	YaD=:I
kaa:year unless	BITQ?P
kaa:year we	>KR=^T
kaa:year you	/=cUBK
kaa:you after	ZG<D@a
kaa:you already	?TK82b
kaa:you amount	QL.E]U
kaa:you bill	TFRfBB
kaa:you by	2BEWVY
kaa:you cancel	YPYC5I
kaa:you closed	VFdC[6
kaa:you contract	a?Q[G=
kaa:you cut	lB6=V7
kaa:you day	a@KC8Y
kaa:you debit	IkBPW:
kaa:you ends	9ZPVVE
kaa:you form	PC]=]8
kaa:you free	8DZLJP
kaa:you from	bFK?2Q
kaa:you goeson	+ZX6aO
kaa:you guarantee	fBSK8B
kaa:you if	'=dD[M
kaa:you instalment	4DYCUV
kaa:you insurance	e;;Z;U
kaa:you itself	MN<LLg
kaa:you lateby	O;P;VO
kaa:you leave	ACVgD=
kaa:you money	;FXC7h
kaa:you month	%aMO>T
kaa:you must	IGrB9@
kaa:you new	ASDCIh
kaa:you not	AIhZ0E
kaa:you notice	aLaI[0
kaa:you owed	@ZG?;c
kaa:you pay	[QX>;I
kaa:you premium	3RYR:S
kaa:you price	@;Y7IZ
kaa:you received	f:G8SC
kaa:you refund	CD?D>l
kaa:you renew	T@]LY8
kaa:you subscri	aGGWWA
kaa:you tell	3QhQ6M
kaa:you unless	<FiC9I
kaa:you visit	K?WEUK
kaa:you we	6F[XEV
kaa:you week	NH^D<J
kaa:you within	GC=Z?a
kaa:you year	;aP_&N
kb:after	PL^D6N
kb:amount	g^C@2Q
kb:apply	B2A;^e
kb:before	X<HQZG
kb:bill	UW,JBh
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	R;B[j=
kb:cancel	"+A~J+
kb:closed	;>E@>}
kb:confirm	;76,k[
kb:contract	1;tM5T
kb:cut	G1;B-{
kb:dated	LJIELb
kb:debit	N~?@81
kb:deliver	C-?<Qk
kb:discount	LR44Kg
kb:dunning	SFH7G[
kb:ends	QEvD<=
kb:form	7AJFoK
kb:free	8JF5cW
kb:from	DQDHHg
kb:goeson	9TcVBA
kb:guarantee	,7~0(5
kb:if	XSK^T6
kb:instalment	e^7C6R
kb:insurance	7Dv@2T
kb:itself	Am4V@R
kb:lateby	a=R]N=
kb:leave	<Ie|:1
kb:money	ib;F;L
kb:month	JWjO8;
kb:must	gDR[H3
kb:new	=eI@UM
kb:not	R=KjDK
kb:notice	4<4}FX
kb:offer	"D"2A~
kb:owed	bS??NF
kb:paid	T:LB5n
kb:pay	~S4>2S
kb:period	K@YK?_
kb:permit	,9|CFD
kb:please	tBEBj"
kb:premium	qa(6,R
kb:price	IDF)Il
kb:received	=?;KKv
kb:refund	%-O8N~
kb:renew	.UW|&B
kb:rent	UGp=;;
kb:send	%F1Axa
kb:starts	==E>Th
kb:subscri	?Ge_<D
kb:tell	/AErVN
kb:thanks	_=/L?V
kb:trial	*8U:Ie
kb:unless	Aa=~%-
kb:valid	1?y=7K
kb:visit	D8B9^d
kb:want	K>^rF+
kb:we	TP?MJZ
kb:within	a5CMJN
kb:year	CJfRU<
kb:you	HJdFNP
kbb:after dated	:Z8MBc
kbb:after lateby	PCa=4Q
kbb:after owed	Y@aJFD
kbb:after renew	QaAXI>
kbb:after tell	QHT[7O
kbb:after we	GaXXS3
kbb:after year	:a=KHd
kbb:after you	N^T96M
kbb:already by	5?JVYT
kbb:already from	F[:LGT
kbb:already if	?]AKf4
kbb:already month	<bWAHB
kbb:already not	:>5Fa_
kbb:already paid	0E9IGs
kbb:already you	Q['SFZ
kbb:amount already	=LDMCl
kbb:amount before	YKZ<5F
kbb:amount by	m823'O
kbb:amount debit	LdHFBA
kbb:amount ends	3Z[LKL
kbb:amount from	[aYLB6
kbb:amount instalment	;ADLKi
kbb:amount lateby	T=M9:X
kbb:amount must	qAA=>6
kbb:amount not	i5/83L
kbb:amount owed	a[-A-I
kbb:amount paid	iG>KB;
kbb:amount pay	Z;pG:3
kbb:amount please	dJNNL<
kbb:amount received	<?KKKc
kbb:amount we	SNQE8R
kbb:amount you	:_I91d
kbb:apply before	SG;BUO
kbb:apply form	aNPL<M
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UG
kbb:apply renew	6La;ZE
kbb:apply tell	UMY7]@
kbb:apply we	6KZ?NX
kbb:apply you	Z</WS]
kbb:before amount	[aKNM8
kbb:before by	bIQ>8K
kbb:before can	NL8>P[
kbb:before debit	>^ELHL
kbb:before ends	VAFU9V
kbb:before if	ZFQ6IR
kbb:before instalment	N4GLKZ
kbb:before money	?^1_:P
kbb:before month	]AbHA;
kbb:before new	XUEd5I
kbb:before not	:WY::X
kbb:before owed	cKINH@
kbb:before we	WY1WMC
kbb:before year	UCU;[?
kbb:before you	tBKVE.
kbb:bill by	RC2TTQ
kbb:bill cancel	@JAGJj
kbb:bill dated	>QLIFe
kbb:bill debit	JgDF@=
kbb:bill ends	T/)D<b
kbb:bill from	NH>MJZ
kbb:bill if	daAC?2
kbb:bill lateby	NGD?UU
kbb:bill money	bJ5BAN
kbb:bill not	a;3DBR
kbb:bill owed	J<?H4c
kbb:bill pay	FcAA=T
kbb:bill we	Za;@P>
kbb:bill year	O78e[J
kbb:bill you	XX2]CJ
kbb:born by	EN>aHU
kbb:born dated	ILGNKb
kbb:by after	IJ1FaT
kbb:by already	O@QQML
kbb:by amount	e0KGGD
kbb:by before	SK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJfKB1
kbb:by day	IF5=Pe
kbb:by debit	:;@HGn
kbb:by ends	?EOb0Q
kbb:by from	6HZJ7X
kbb:by if	BK9TCc
kbb:by itself	Gb6KDN
kbb:by money	[@UJDJ
kbb:by owed	+dPH;M
kbb:by pay	Z@2@2[
kbb:by permit	>MbK;L
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	bL8IVG
kbb:by tell	UK9NUI
kbb:by we	<<E;Qi
kbb:by year	ZL^B?>
kbb:by you	gNG5V=
kbb:can after	9GYJ=V
kbb:can before	UGXWH=
kbb:can bill	@GAKEe
kbb:can by	L=PTk2
kbb:can cancel	)E?Xo"
kbb:can ends	5J8lPO
kbb:can from	I;RWLP
kbb:can lateby	9IhAFD
kbb:can leave	bI:d(J
kbb:can money	8CWHVa
kbb:can not	FC<AMf
kbb:can paid	xK1L@+
kbb:can pay	~E/<7+
kbb:can please	5M?FbQ
kbb:can price	9H89r3
kbb:can send	,IX?c>
kbb:can tell	SJPIa8
kbb:can trial	EM7K@j
kbb:can visit	9NTJ=e
kbb:can we	cCWJ7P
kbb:can you	o;URE*
kbb:cancel before	+C<k*O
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
kbb:cancel received	DF;_9X
kbb:cancel renew	JOeAC>
kbb:cancel tell	@IMv+7
kbb:cancel we	WNV]0<
kbb:cancel you	e8Fa1D
kbb:closed after	XKhLI4
kbb:closed already	aJ7HCT
kbb:closed amount	3HIMLt
kbb:closed by	QBB2P^
kbb:closed day	NB6EUT
kbb:closed from	PG)FV]
kbb:closed we	;9aJ5M
kbb:closed you	YFMJ>S
kbb:confirm by	7M5CcW
kbb:confirm you	K;H@ZQ
kbb:contract before	GMfZI5
kbb:contract by	%EJaVR
kbb:contract can	;JHW=a
kbb:contract cancel	QDU8>T
kbb:contract closed	CKkGA9
kbb:contract ends	;?Z>>V
kbb:contract form	TCBD8_
kbb:contract from	HLbMMA
kbb:contract goeson	FDQ9DX
kbb:contract if	a@k9?9
kbb:contract lateby	>NaJFK
kbb:contract leave	IGT@FR
kbb:contract money	KX=cO7
kbb:contract month	9AbNDK
kbb:contract not	<IRVBT
kbb:contract pay	eK@=FG
kbb:contract period	LNiLM9
kbb:contract price	DHDMNc
kbb:contract renew	;FGOCb
kbb:contract rent	:DgT=H
kbb:contract starts	GA.B?x
kbb:contract we	5MP[ZQ
kbb:contract year	EFuBA2
kbb:contract you	J?mE9=
kbb:cut by	TFQ=7W
kbb:cut money	[H?M@L
kbb:cut we	4D>EFr
kbb:cut you	^7)@:a
kbb:dated amount	<VEE>f
kbb:dated apply	ANINLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE:@
kbb:dated cancel	@J;<=p
kbb:dated cut	9DaMLS
kbb:dated ends	>QnC=<
kbb:dated insurance	HKDLKc
kbb:dated lateby	a5R[9=
kbb:dated new	-8hG=M
kbb:dated notice	XI>ECR
kbb:dated owed	a94CND
kbb:dated paid	IIJMBc
kbb:dated pay	NT>G@T
kbb:dated premium	VEDJ:S
kbb:dated received	AHLMHf
kbb:dated refund	<HAKgC
kbb:dated send	EIFNFe
kbb:dated starts	HK>NKi
kbb:dated tell	8GVKFX
kbb:dated trial	KNGNIa
kbb:dated we	]F5^DB
kbb:dated you	DYWV>J
kbb:day before	V_RH/N
kbb:day by	XBZOL?
kbb:day cancel	?G8l8;
kbb:day ends	'@_B@P
kbb:day from	5E2FVa
kbb:day if	;BOB;]
kbb:day lateby	cKXDC>
kbb:day not	3G7ga>
kbb:day pay	d<>7;F
kbb:day we	,EO:aV
kbb:day you	8;L^aF
kbb:debit amount	U[HJL@
kbb:debit before	Z]2>-P
kbb:debit by	I%KPXT
kbb:debit dated	Yb]E?3
kbb:debit ends	SJi?;:
kbb:debit from	5UQHB[
kbb:debit if	5V?X5a
kbb:debit insurance	C?DLIh
kbb:debit lateby	^X=E>J
kbb:debit leave	78mGA=
kbb:debit money	Ui'a=,
kbb:debit must	BEaF=N
kbb:debit new	;q5IC6
kbb:debit not	91NN]Z
kbb:debit paid	^M^ML:
kbb:debit pay	Za7<4H
kbb:debit period	EJ;JLf
kbb:debit please	gMMKJ=
kbb:debit send	C<CIa]
kbb:debit valid	BChEA?
kbb:debit we	DeVX5I
kbb:debit year	cT?[A:
kbb:debit you	LgJ4R<
kbb:deliver by	<CI>Fg
kbb:deliver money	lKJ[:1
kbb:deliver owed	;FKNBi
kbb:deliver you	YF1XVJ
kbb:discount by	K=;CA]
kbb:discount money	AESJ<d
kbb:discount you	'g@FUT
kbb:dunning by	VCZ6KH
kbb:dunning money	bEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	UU?LFT
kbb:ends amount	n8>IF9
kbb:ends bill	2a4LKP
kbb:ends by	.GTQUW
kbb:ends contract	5;ac?:
kbb:ends dated	"=mA;E
kbb:ends day	MD^a>>
kbb:ends from	4DWKCV
kbb:ends if	ODUW6L
kbb:ends instalment	1e7HGH
kbb:ends insurance	KMoMM0
kbb:ends lateby	gJXJJ0
kbb:ends money	M8FNH_
kbb:ends month	aH=?d<
kbb:ends not	X97>=g
kbb:ends paid	CMKONa
kbb:ends pay	Yj9LI:
kbb:ends period	bDGAF@
kbb:ends tell	<A>aVK
kbb:ends we	9:P]5a
kbb:ends year	5QVZ=I
kbb:ends you	[LIU@K
kbb:form before	,EU3]N
kbb:form by	4?(VnF
kbb:form dated	EJ@LEe
kbb:form from	5FVDNa
kbb:form if	BZgGK6
kbb:form money	wVNE%*
kbb:form month	FEhHD;
kbb:form must	7M9dU4
kbb:form not	PKF<XW
kbb:form owed	[KFKb3
kbb:form pay	=A<L[a
kbb:form permit	<LNH2_
kbb:form send	3_b>SB
kbb:form we	QH_Y/K
kbb:form year	CE]H?M
kbb:form you	"9s.k*
kbb:free by	A;?TgF
kbb:free cancel	=C/*dT
kbb:free deliver	JN;NGf
kbb:free ends	EKDJFa
kbb:free if	:L;DO]
kbb:free month	hO>D@B
kbb:free you	TOh?*<
kbb:from already	'<SO]L
kbb:from by	D@QXLP
kbb:from ends	:J^IIL
kbb:from if	NY^KX5
kbb:from lateby	:L^KY<
kbb:from money	,bLG;]
kbb:from month	dL[NG6
kbb:from not	8cKaY2
kbb:from we	[;Y5NF
kbb:from you	m^>SQ-
kbb:goeson by	Q4Y2:X
kbb:goeson closed	CNGNIf
kbb:goeson ends	@ANE>Z
kbb:goeson from	7;nER7
kbb:goeson money	Wj:HI2
kbb:goeson month	2]PV4N
kbb:goeson new	<b;LLM
kbb:goeson not	GYb<:H
kbb:goeson tell	>M@d<K
kbb:goeson we	UJQcA:
kbb:goeson year	OFV;[H
kbb:goeson you	>CXfb%
kbb:guarantee by	':l-8K
kbb:guarantee goeson	LEfLK9
kbb:guarantee year	=HOJAX
kbb:guarantee you	=JlPM8
kbb:if already	TZ1M2[
kbb:if amount	qJ=GB1
kbb:if apply	=E9H=k
kbb:if before	V=2=Ia
kbb:if by	a8"XON
kbb:if can	_@S=]6
kbb:if cancel	SHWc7A
kbb:if cut	DMELGf
kbb:if day	@IPIFa
kbb:if debit	Kg9@9@
kbb:if deliver	f<<J^7
kbb:if discount	<k<MI=
kbb:if ends	4IaH_=
kbb:if form	2?dQID
kbb:if from	5gIE>H
kbb:if lateby	=Oc;>G
kbb:if leave	FJMX?Z
kbb:if money	t_26,1
kbb:if not	J:UhX3
kbb:if owed	^@,X5T
kbb:if paid	gE:E<C
kbb:if pay	N.B<bT
kbb:if received	hI?WV1
kbb:if renew	,YJP+^
kbb:if send	6HE[=e
kbb:if starts	9=ZI>R
kbb:if tell	6A<S]V
kbb:if visit	8J;KeK
kbb:if want	BNsJG(
kbb:if we	kGVRF2
kbb:if year	2DWb5I
kbb:if you	0]Db[E
kbb:instalment before	SL;L?Y
kbb:instalment bill	@eDNM=
kbb:instalment by	S]Y?L=
kbb:instalment ends	bS>I@E
kbb:instalment if	aR9C=O
kbb:instalment lateby	4ZKGF_
kbb:instalment money	w18JGC
kbb:instalment new	aIEOKF
kbb:instalment not	R<QA;Y
kbb:instalment owed	@L=G7d
kbb:instalment premium	AMNONa
kbb:instalment received	;KINKh
kbb:instalment year	8NFOOc
kbb:instalment you	OIcD?D
kbb:insurance by	IVi7T8
kbb:insurance cancel	aEdS;3
kbb:insurance dated	6D?HDm
kbb:insurance debit	@G[LEU
kbb:insurance ends	<@vB<8
kbb:insurance from	K>_D:K
kbb:insurance goeson	8eZMM<
kbb:insurance if	i<6L=]
kbb:insurance leave	1AU9;Y
kbb:insurance money	L=aaHE
kbb:insurance must	3L=>9o
kbb:insurance not	]DQ;Z@
kbb:insurance paid	XK9HCT
kbb:insurance pay	DGELHa
kbb:insurance period	BFhDE@
kbb:insurance permit	IM9OMh
kbb:insurance renew	@5;T9m
kbb:insurance starts	>G<F<m
kbb:insurance tell	;IcK<G
kbb:insurance we	AHO@Ia
kbb:insurance year	lQQ@=8
kbb:insurance you	@DhS.?
kbb:itself by	eJXD<9
kbb:itself debit	DfIKF:
kbb:itself from	1^BGXV
kbb:itself lateby	?LA=k7
kbb:itself renew	'NBg9U
kbb:itself we	>Y?BAT
kbb:itself you	787S?o
kbb:lateby bill	8QWADZ
kbb:lateby by	^PZ@=C
kbb:lateby cancel	4@-s;7
kbb:lateby dated	j>UEg"
kbb:lateby day	K/^cU9
kbb:lateby debit	8J>=Wa
kbb:lateby deliver	>KUDDY
kbb:lateby from	?LAG@l
kbb:lateby instalment	BY?JCa
kbb:lateby money	acTHI&
kbb:lateby month	*a]O2Q
kbb:lateby owed	-m298V
kbb:lateby pay	[0,;>Y
kbb:lateby premium	Wg;KE5
kbb:lateby received	DLDJCd
kbb:lateby send	iE=Z=C
kbb:lateby tell	^K>WK@
kbb:lateby valid	MImIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	1VCSaP
kbb:lateby week	NEMYV?
kbb:lateby you	@A[WBM
kbb:leave after	;FRBEX
kbb:leave before	5J?dX8
kbb:leave by	?RU[CI
kbb:leave can	RI7bW3
kbb:leave closed	>LmHK4
kbb:leave ends	^GWOQ1
kbb:leave from	RC:E[_
kbb:leave lateby	:Y9h:A
kbb:leave not	<GVIYM
kbb:leave starts	=H[KCP
kbb:leave tell	9JCv(<
kbb:leave we	F8*dNW
kbb:leave you	ef8a)5
kbb:money after	[gBNF3
kbb:money already	NjQG@6
kbb:money apply	g<HNMB
kbb:money before	ZSA;0O
kbb:money bill	fN?JI<
kbb:money by	jCJB7J
kbb:money can	pBO>U*
kbb:money closed	[OMO_:
kbb:money dated	YU9KIQ
kbb:money debit	1a;O3a
kbb:money deliver	fGFKF?
kbb:money dunning	QKGN>a
kbb:money ends	i[MGC-
kbb:money form	_??K6X
kbb:money from	]U%N?F
kbb:money if	Lf)]U:
kbb:money instalment	LcOECA
kbb:money itself	5gHMIJ
kbb:money lateby	]>831T
kbb:money month	GfMD:I
kbb:money must	~B:K'/
kbb:money new	L5:aBS
kbb:money not	s8)'0F
kbb:money owed	a3=JQO
kbb:money paid	6GWHBf
kbb:money pay	FN=GHc
kbb:money please	lH?C0F
kbb:money price	GBBM?b
kbb:money received	Q7:C9a
kbb:money refund	K>^Dd;
kbb:money send	NBUF0a
kbb:money starts	i6LNL;
kbb:money subscri	d[?LJ6
kbb:money tell	P]7D=U
kbb:money unless	VKGfD3
kbb:money want	eADK@C
kbb:money we	YXJ?=J
kbb:money week	_W7XG?
kbb:money within	QE>K?U
kbb:money year	<gR@<M
kbb:money you	Oa.J)Z
kbb:month amount	V?@IJS
kbb:month before	.KhUH-
kbb:month by	I=cN1J
kbb:month debit	K^9DFK
kbb:month ends	R1a=:K
kbb:month free	@KGMAb
kbb:month from	<[;>4f
kbb:month if	S9MWWE
kbb:month instalment	DHKMNa
kbb:month lateby	R3e>Z:
kbb:month leave	[8oII/
kbb:month money	TX.J@M
kbb:month new	MRFE9V
kbb:month not	3WaD]<
kbb:month notice	8HRW[F
kbb:month owed	4;?Lae
kbb:month pay	=F=I<i
kbb:month premium	M[;IHP
kbb:month rent	a]AMA0
kbb:month starts	YWNB;J
kbb:month tell	]]1V>J
kbb:month unless	CH6m<;
kbb:month we	^aa;--
kbb:month you	HNaaP6
kbb:must apply	7NXEYN
kbb:must before	a=[(FB
kbb:must by	H:QcX9
kbb:must cancel	UIOWO;
kbb:must deliver	DK@F<g
kbb:must dunning	NL;GbH
kbb:must ends	.FDV8j
kbb:must form	+KYaV0
kbb:must from	JLPV5T
kbb:must lateby	TW1R]6
kbb:must money	~B;;6%
kbb:must month	>M5d;V
kbb:must not	%dI,Pm
kbb:must paid	oI9KC8
kbb:must pay	c=8:.N
kbb:must please	JNeE3J
kbb:must received	_E8EWA
kbb:must refund	rJ4C38
kbb:must send	WL7AJV
kbb:must tell	/FFaNP
kbb:must you	P7VGQM
kbb:new amount	0[AJF_
kbb:new apply	<G?KEi
kbb:new before	B<YNJP
kbb:new bill	V^Y@3?
kbb:new by	@5_/PQ
kbb:new can	.Bc9@Z
kbb:new closed	GJ?N>i
kbb:new day	[W2E4Q
kbb:new debit	=v1IS1
kbb:new deliver	9IPI5j
kbb:new ends	JGS91T
kbb:new from	E<7HMk
kbb:new if	GSY;,]
kbb:new instalment	hY%D;=
kbb:new lateby	S4b1S>
kbb:new money	Nd1]6>
kbb:new month	a<UJCB
kbb:new must	>Fd=K@
kbb:new owed	/QY;aE
kbb:new pay	^>*@IT
kbb:new period	d@4a7E
kbb:new permit	:;bEU:
kbb:new premium	QmBJH/
kbb:new price	A[IB2X
kbb:new rent	Ia=B4V
kbb:new starts	=EbH8M
kbb:new subscri	7iEY??
kbb:new trial	9@jCN3
kbb:new visit	.2VBYR
kbb:new we	>P7E8m
kbb:new year	2N9fRN
kbb:new you	@_M]HB
kbb:not after	O@aP.I
kbb:not already	YI3aUF
kbb:not amount	X]>EBG
kbb:not apply	7W=NPc
kbb:not before	N=LSIP
kbb:not bill	RW9XCM
kbb:not by	b:G^J9
kbb:not can	AF8@aa
kbb:not cancel	99oK*J
kbb:not closed	6GfF8G
kbb:not cut	c?L:?M
kbb:not dated	]HLE@J
kbb:not day	4GG?Jh
kbb:not debit	F<FUUZ
kbb:not deliver	SNF]?L
kbb:not dunning	aM<LGV
kbb:not ends	Y:[=PE
kbb:not form	7]V[]2
kbb:not from	DUI6Ba
kbb:not goeson	LOQpC)
kbb:not if	=8JU]Z
kbb:not insurance	jHSGB6
kbb:not itself	S:FEKa
kbb:not lateby	P=Cd7L
kbb:not money	9i9M9[
kbb:not must	"U<ITt
kbb:not new	.Cca@=
kbb:not paid	~=V,-,
kbb:not pay	Z?JD=Q
kbb:not please	SK=Y=R
kbb:not premium	QI;CA^
kbb:not price	[J6D]F
kbb:not received	aCC@HS
kbb:not renew	&Eac)A
kbb:not send	=J9@Z^
kbb:not subscri	eR;^E9
kbb:not tell	"@Pcf0
kbb:not valid	8IaG@M
kbb:not visit	1J:GJl
kbb:not want	"T"~"X
kbb:not we	_VNNY0
kbb:not week	;[UGWE
kbb:not year	4:5<bc
kbb:not you	-RPi^A
kbb:notice by	<K7u12
kbb:notice dated	BKCAGm
kbb:notice must	+MLae0
kbb:notice pay	FGGDJa
kbb:notice rent	0MXHKd
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	1C37Ti
kbb:offer ends	:>9E=m
kbb:offer valid	8E"@;~
kbb:offer you	EMHL;^
kbb:owed after	OHCF?Z
kbb:owed amount	_Y4@<0
kbb:owed before	FBaB+W
kbb:owed by	cNUAE?
kbb:owed dated	iK6FGA
kbb:owed day	a<cKC1
kbb:owed debit	YI_NI:
kbb:owed ends	GcTE:G
kbb:owed from	Y6@H7Y
kbb:owed if	UDMC4Z
kbb:owed instalment	Y^?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NHECa
kbb:owed money	[F=@KS
kbb:owed new	agEOK0
kbb:owed not	@FW?Ca
kbb:owed paid	<NHONg
kbb:owed pay	cM@G?F
kbb:owed received	A>DNLk
kbb:owed refund	8FHK>l
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRU4
kbb:paid after	XJ:HFS
kbb:paid before	oG:?7:
kbb:paid by	cJQ@2K
kbb:paid debit	2M@JDa
kbb:paid ends	4K8MJs
kbb:paid lateby	LK=B[N
kbb:paid money	A@;MFg
kbb:paid not	fIPHH:
kbb:paid owed	5BHLCn
kbb:paid pay	B=KMMc
kbb:paid thanks	=NLONc
kbb:paid we	EFAJ;f
kbb:paid within	yMBMB(
kbb:paid you	HUI=5_
kbb:pay already	eaBF>1
kbb:pay amount	aDAA9M
kbb:pay before	g>08(V
kbb:pay bill	WGB>4Y
kbb:pay by	sP:?1F
kbb:pay can	_LW>E=
kbb:pay dated	BM<FEb
kbb:pay day	o7>F<:
kbb:pay debit	6t>D>9
kbb:pay ends	H+NG>a
kbb:pay form	uFTHT&
kbb:pay from	VR5I@Q
kbb:pay goeson	gaQHF'
kbb:pay if	lHW868
kbb:pay instalment	~IJML"
kbb:pay insurance	(:dKQT
kbb:pay lateby	_<,?IO
kbb:pay leave	LVcKH<
kbb:pay money	QO@B@_
kbb:pay month	@?FLKd
kbb:pay must	m95-#G
kbb:pay new	=NGF]W
kbb:pay not	^<I)=P
kbb:pay owed	UT7F3R
kbb:pay period	CJ<KKn
kbb:pay please	tK@:2=
kbb:pay premium	J:BDG]
kbb:pay received	G?IHHc
kbb:pay refund	BNNOMa
kbb:pay rent	jH9FA@
kbb:pay starts	He7MRC
kbb:pay subscri	aI1_9>
kbb:pay tell	dJC5[E
kbb:pay we	nA/2>F
kbb:pay year	X>;<7Y
kbb:pay you	Ua":/d
kbb:period already	bG/KEH
kbb:period bill	=I7LGu
kbb:period by	V>XG4M
kbb:period if	TZ[T69
kbb:period insurance	;CgGDB
kbb:period money	L7=DFa
kbb:period month	<EaF_B
kbb:period owed	T=HLGS
kbb:period pay	M<BJK[
kbb:period starts	;C9A?w
kbb:period we	EKKLBa
kbb:permit before	?M1Xa=
kbb:permit by	BCa>^=
kbb:permit cancel	INaJKB
kbb:permit dated	CK:K@k
kbb:permit ends	3BVQ.W
kbb:permit insurance	DKaLHD
kbb:permit must	7JlA3G
kbb:permit not	HJb=Y:
kbb:permit owed	5EmF,N
kbb:permit period	@LSKKY
kbb:permit premium	_G5GEK
kbb:permit valid	HIqI?5
kbb:permit year	9IXZ=K
kbb:permit you	;Aq>@:
kbb:please amount	kKIKA7
kbb:please before	OBTJW@
kbb:please bill	AV<C<h
kbb:please by	V@ETc"
kbb:please form	=I>@k@
kbb:please lateby	eKT>6C
kbb:please money	qD>H97
kbb:please not	4B_XGW
kbb:please pay	~GGH5-
kbb:please send	dF/Od*
kbb:please tell	8RF5]X
kbb:please visit	ELYG8a
kbb:please we	aDJTF?
kbb:please within	aHB?5Q
kbb:please you	S6D+r9
kbb:premium before	WG;><W
kbb:premium by	X;90B]
kbb:premium debit	?_AGEG
kbb:premium ends	=[;NKZ
kbb:premium from	K9>C@m
kbb:premium if	Ag;H@R
kbb:premium insurance	BY?LI[
kbb:premium lateby	aC=?@Q
kbb:premium money	R_-CCS
kbb:premium month	gC@HI>
kbb:premium must	kJ=F6=
kbb:premium new	[a7[8A
kbb:premium not	fG:8;I
kbb:premium owed	M2CD/c
kbb:premium paid	iA6IBG
kbb:premium pay	O^?HEM
kbb:premium period	WUOD>K
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONa
kbb:premium we	Ea@G?U
kbb:premium year	cWJ>><
kbb:premium you	WTLH?I
kbb:price apply	JECNIc
kbb:price by	>6J2Sa
kbb:price from	E@;aB]
kbb:price guarantee	<FT<TP
kbb:price if	X=*5YR
kbb:price money	<VZ;.Z
kbb:price new	=HHL@g
kbb:price owed	h;;M8C
kbb:price paid	eOKND<
kbb:price valid	HL7MBl
kbb:price you	K;Q?7a
kbb:received after	RB<IET
kbb:received amount	P?D@@[
kbb:received before	TB,a0N
kbb:received by	c@>UU;
kbb:received ends	7aKKIT
kbb:received from	,a^HaB
kbb:received lateby	MK;aEK
kbb:received money	;?@ECn
kbb:received not	UF<J+a
kbb:received owed	@L<LFk
kbb:received paid	<NBNJj
kbb:received please	lGGIW/
kbb:received premium	+BLKKt
kbb:received send	:FDGNb
kbb:received tell	NIABAa
kbb:received thanks	fJJMJ>
kbb:received visit	@MIMJe
kbb:received we	SE-]b/
kbb:received you	I49J?n
kbb:refund amount	QADG@W
kbb:refund bill	8ORMB_
kbb:refund by	RH3;ZO
kbb:refund debit	XF6IIV
kbb:refund money	;4SCCe
kbb:refund received	4?aFJP
kbb:refund we	aGCF9I
kbb:refund you	;2@U9o
kbb:renew before	*Z_XC?
kbb:renew by	B@Pc=N
kbb:renew contract	BHOKDa
kbb:renew dated	4aa1A>
kbb:renew ends	a=MDIK
kbb:renew from	TBR]7G
kbb:renew if	]aM<FG
kbb:renew itself	1JET3i
kbb:renew money	KXCdF6
kbb:renew month	P?Jj;@
kbb:renew not	M?9l2I
kbb:renew please	QN@XQI
kbb:renew tell	GJ<j5W
kbb:renew unless	BIUaE5
kbb:renew we	X@@^Z9
kbb:renew year	3e4r6>
kbb:renew you	<IYbS;
kbb:rent before	VA^93K
kbb:rent by	B<_-UH
kbb:rent cancel	HKhHH:
kbb:rent ends	I4YD;Q
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7K
kbb:rent lateby	hLXAD2
kbb:rent leave	UHaCCB
kbb:rent money	W_<H?E
kbb:rent month	7B^@ZF
kbb:rent must	KM>AAb
kbb:rent not	[E<a6G
kbb:rent owed	aS1HNE
kbb:rent pay	f=9J<E
kbb:rent period	]KYML>
kbb:rent starts	IHEF@e
kbb:rent we	6Z3KBm
kbb:rent year	)VdWBE
kbb:rent you	Y1lU06
kbb:send before	B>JI]L
kbb:send by	H>1Bq@
kbb:send debit	6_9_?L
kbb:send ends	AHAJ@g
kbb:send form	4DaG_?
kbb:send lateby	BE>USV
kbb:send money	KM;B"g
kbb:send owed	/9>Kaf
kbb:send pay	PBJF6[
kbb:send we	S=WLc/
kbb:send year	PL;GK]
kbb:send you	BF)7c]
kbb:starts amount	?JNNOc
kbb:starts by	LBgE1G
kbb:starts dated	AGHKAd
kbb:starts ends	SDmD@3
kbb:starts from	7Fi=9?
kbb:starts month	WVRL@K
kbb:starts you	1CPT8^
kbb:subscri before	3HB9Ta
kbb:subscri cancel	4=X_7O
kbb:subscri dated	?J7FIm
kbb:subscri ends	[>_DAA
kbb:subscri goeson	Y<QX<L
kbb:subscri if	I:GVAa
kbb:subscri lateby	/FFm8Q
kbb:subscri leave	/<NROW
kbb:subscri money	eiRXB%
kbb:subscri month	K9aYB?
kbb:subscri not	^=Dg,@
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDhGK1
kbb:subscri renew	'VDaPV
kbb:subscri valid	CIdBH?
kbb:subscri want	SL7aAO
kbb:subscri we	RH7>Ka
kbb:subscri year	8JaFYF
kbb:subscri you	O:TMWF
kbb:tell already	?@HI4h
kbb:tell amount	IFO@IZ
kbb:tell before	>=CWXM
kbb:tell by	"?Jf[F
kbb:tell can	ZN<>b9
kbb:tell cancel	CKOYQ:
kbb:tell contract	:K<H?p
kbb:tell dated	<>7F>v
kbb:tell ends	g]=A9>
kbb:tell form	KLV?a>
kbb:tell from	L<GXe9
kbb:tell if	>?6W0n
kbb:tell insurance	JOdFN@
kbb:tell lateby	(CUhF>
kbb:tell must	(H,zK;
kbb:tell not	&BFoCR
kbb:tell notice	=N:h9F
kbb:tell pay	h@E[C9
kbb:tell permit	@I0XFm
kbb:tell send	RCY>4Z
kbb:tell we	+HGje,
kbb:tell year	@DaHYE
kbb:tell you	D:QIPZ
kbb:thanks money	bMOOO?
kbb:thanks you	]A3DNR
kbb:trial by	:FaRFJ
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ3
kbb:trial premium	CElKI4
kbb:unless cancel	IUGaF<
kbb:unless if	HM>aHH
kbb:unless tell	CHEh;<
kbb:unless we	Ha7^ME
kbb:unless you	TB1n89
kbb:valid by	5Cg<;O
kbb:valid day	@GcAEB
kbb:valid from	QA]D;L
kbb:valid year	FOiMH7
kbb:valid you	a<eD9:
kbb:visit before	MJX;@R
kbb:visit by	YCC9UM
kbb:visit from	FLLL=e
kbb:visit if	NH?C[L
kbb:visit lateby	?LMB]H
kbb:visit money	[GBK@L
kbb:visit pay	gIFFB?
kbb:visit premium	cIAGAI
kbb:visit we	6JZGCf
kbb:visit you	UM,?L]
kbb:want by	R?DEi7
kbb:want goeson	3TbO4I
kbb:want if	PJ;Vj.
kbb:want leave	+RBv=;
kbb:want money	dEFF=F
kbb:want must	2MjFK:
kbb:want not	+WBp.S
kbb:want pay	rK@B>3
kbb:want renew	NMMg8E
kbb:want tell	/HX^ME
kbb:want we	YAKc(G
kbb:want you	J=caO"
kbb:we after	b=BA+W
kbb:we already	SX9G:X
kbb:we amount	[Y/71S
kbb:we apply	MK=GFa
kbb:we before	[?+RaD
kbb:we bill	SY=IBO
kbb:we by	MD;ZSP
kbb:we can	NBSaO>
kbb:we cancel	n3Z-7E
kbb:we closed	VJ6HNZ
kbb:we confirm	SCZG8N
kbb:we contract	5@eC:L
kbb:we cut	K@5JDe
kbb:we dated	UIAK?X
kbb:we day	UXWU6@
kbb:we debit	_eFHE)
kbb:we deliver	DJDabE
kbb:we ends	g3G8.R
kbb:we form	%DUDjD
kbb:we free	CKaM=K
kbb:we from	Pa(?0Z
kbb:we goeson	Da[PY0
kbb:we guarantee	DLVJ?R
kbb:we if	XfC63O
kbb:we instalment	VQaKE<
kbb:we insurance	8I4J[b
kbb:we leave	a1=+2d
kbb:we money	NaED8K
kbb:we month	D;[7-b
kbb:we must	bH>nP&
kbb:we new	cR<O=I
kbb:we not	:+aMTW
kbb:we notice	8M[b=M
kbb:we offer	MNCOJb
kbb:we pay	"+?>A~
kbb:we permit	?KGJSa
kbb:we please	n>DPU%
kbb:we price	EC;J[T
kbb:we refund	*7XZ?[
kbb:we renew	PWFk5A
kbb:we rent	/FPBYU
kbb:we send	)<E2Pw
kbb:we starts	J93HaW
kbb:we subscri	-CVU[I
kbb:we tell	*DRa@_
kbb:we valid	=[K@aM
kbb:we visit	j>NDFA
kbb:we want	UILC9T
kbb:we week	YI>J?X
kbb:we within	jLFH;D
kbb:we year	X7aA1L
kbb:week already	EJ?NEj
kbb:week before	^Ih727
kbb:week by	QG<@P[
kbb:week from	IJDLEh
kbb:week money	?LG]XF
kbb:week paid	6AFLJn
kbb:week starts	9EQGTT
kbb:week you	faPC4<
kbb:within before	RLB<UO
kbb:within by	LH?FZO
kbb:within day	??ZC<Y
kbb:within we	aK=MJK
kbb:within week	YL?G6T
kbb:year already	ANgICA
kbb:year before	9:(NeU
kbb:year by	Q5]>SD
kbb:year debit	ObDLFA
kbb:year ends	H<jD?D
kbb:year from	V9TBTN
kbb:year guarantee	<DqEU/
kbb:year if	,GVi-X
kbb:year instalment	aJ>KGS
kbb:year insurance	@QGHD^
kbb:year lateby	;MdH]9
kbb:year leave	6BIUXS
kbb:year money	hjEN2&
kbb:year new	SDUGc2
kbb:year not	9J[d@<
kbb:year owed	^AUFT<
kbb:year paid	IMdMJA
kbb:year premium	XO;GCS
kbb:year price	[^[IF7
kbb:year renew	BDcMDG
kbb:year rent	7]>F?Y
kbb:year subscri	YVOSc1
kbb:year tell	CH,SV[
kbb:year unless	IL8dGB
kbb:year visit	@HFIYR
kbb:year we	aY2@SL
kbb:year you	4[_c>A
kbb:you after	IBcL2P
kbb:you already	>[4MXX
kbb:you amount	cNf<98
kbb:you apply	<?L<aU
kbb:you bill	iF<MMC
kbb:you born	KMYK=O
kbb:you by	H<SO_I
kbb:you can	?>@eWQ
kbb:you cancel	:?>r=K
kbb:you closed	V?HO/W
kbb:you confirm	<CLHFa
kbb:you contract	T;cR-G
kbb:you cut	K7P?NW
kbb:you dated	VC[[>D
kbb:you day	AZI5YR
kbb:you debit	FbYM:H
kbb:you deliver	2:a7QS
kbb:you discount	O:dF5P
kbb:you dunning	_EOHZ@
kbb:you ends	S=n?F7
kbb:you form	;ab@OG
kbb:you free	ULj/E:
kbb:you from	ZZ:JAU
kbb:you goeson	<Dm89E
kbb:you guarantee	-M]90V
kbb:you if	BKS:4b
kbb:you instalment	VZX?8D
kbb:you insurance	Q;cH+N
kbb:you itself	=VDP]N
kbb:you lateby	YR[MK>
kbb:you leave	EFgV:A
kbb:you money	>P:=?s
kbb:you month	=M]JOM
kbb:you must	MaQMd/
kbb:you new	Ke)>h>
kbb:you not	*VU^LP
kbb:you notice	0H>m]8
kbb:you offer	7YHB:Y
kbb:you owed	QFJ@Ea
kbb:you paid	1ODG0v
kbb:you pay	iUK?.F
kbb:you period	>9oYH<
kbb:you permit	2MkIV?
kbb:you please	L?LV[A
kbb:you premium	neBF):
kbb:you price	a9f7+>
kbb:you refund	;:H5'w
kbb:you renew	>CGf?T
kbb:you rent	f+Z?5K
kbb:you send	C9%I[e
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	GKJ_a?
kbb:you trial	S8dN*B
kbb:you valid	9FbMS?
kbb:you visit	XG78YO
kbb:you want	IDafV"
kbb:you we	FFfITA
kbb:you week	b8[=F@
kbb:you within	<CSA0j
kbb:you year	NDhIP:
kf:after	]Iaj?)
kf:amount	KH<GGj
kf:apply	A;aGQM
kf:before	CKg?LN
kf:bill	VH6FD_
kf:born	C5[A:Y
kf:can	WOX=b8
kf:cancel	)YTElG
kf:closed	HB/JCr
kf:confirm	6CMW"l
kf:contract	JV@N0c
kf:cut	t6>9,V
kf:dated	Q;JTLX
kf:day	:DaHST
kf:debit	2~PR@4
kf:deliver	LL@8ZV
kf:discount	Ua@>TI
kf:dunning	~B</-E
kf:free	J-MEpD
kf:goeson	5fX_A@
kf:guarantee	LJZ?QL
kf:if	^UaKR3
kf:insurance	Td]A)E
kf:itself	8iJ@QP
kf:leave	LaIGRI
kf:money	SMNEDa
kf:month	M@aa5I
kf:must	;DTIaQ
kf:new	M=Ua8W
kf:not	JOgOBF
kf:notice	8LqID@
kf:offer	A:BMRa
kf:owed	OM*LKk
kf:paid	3.a@Bp
kf:pay	Zo4CFK
kf:permit	R8l=P>
kf:please	WFJ;bH
kf:premium	QGdRN9
kf:received	81K>Tn
kf:refund	92QRTa
kf:renew	,PoJ>H
kf:send	QW>AI[
kf:starts	a@EDFS
kf:subscri	MBEgIN
kf:tell	7IRKUZ
kf:thanks	g@/AJT
kf:trial	MDY?aE
kf:unless	N3^^M<
kf:valid	=FDK8m
kf:visit	@IR>N]
kf:want	IZcB?D
kf:week	4B_NHW
kf:you	>YUHMX
kk: {D} 	BBL;Qo
kk: {D} after	48M70r
kk: {D} already	W>9DDa
kk: {D} amount	-EEIEs
kk: {D} before	R:'?YV
kk: {D} by	W?=@aI
kk: {D} by you	9MIMDl
kk: {D} can	JN?MGb
kk: {D} closed	O8+>O]
kk: {D} day	>@D?(o
kk: {D} debit	^8BHBL
kk: {D} debit money	Ba>HHE
kk: {D} ends	?ESE7b
kk: {D} form	EHHK9g
kk: {D} from	O3%5Ah
kk: {D} from you	<DaE?M
kk: {D} goeson	QA5A5g
kk: {D} if	P?+6Ne
kk: {D} if you	]CK;RF
kk: {D} insurance	=BPG@[
kk: {D} lateby	W;,P+a
kk: {D} lateby day	<JLfE9
kk: {D} lateby trial	DCeH?=
kk: {D} money	iAP?2F
kk: {D} money closed	hFKKG:
kk: {D} money from	:IJNBj
kk: {D} money owed	j=GLK9
kk: {D} money paid	"DJLL~
kk: {D} money pay	bGJNHB
kk: {D} money we	=MFOJi
kk: {D} money you	<cAFFF
kk: {D} month	Y?1GBY
kk: {D} new	?F4H3x
kk: {D} not	P<"1"~
kk: {D} not if	;K6AYZ
kk: {D} not you	<:7^4[
kk: {D} paid	"<?HD~
kk: {D} pay	b;6D9I
kk: {D} pay within	COINKa
kk: {D} period	XJDF?a
kk: {D} permit	744?;p
kk: {D} please	T>ADIU
kk: {D} premium	-A]E9a
kk: {D} received	4<<CAn
kk: {D} send	?=7?)|
kk: {D} starts	;KOI=]
kk: {D} tell	DG?D>o
kk: {D} thanks you	3H=KHt
kk: {D} valid	CD:D=f
kk: {D} visit	>G;HNa
kk: {D} we	".@<;{
kk: {D} we before	ME7K7a
kk: {D} we money	da5:77
kk: {D} we not	<GaF<N
kk: {D} we you	.=*HQm
kk: {D} year	V>S<KM
kk: {D} you	V&"+aW
kk: {D} you before	RJZL8L
kk: {D} you can	=O8]^H
kk: {D} you from	EK?KCj
kk: {D} you money	YZ>KBF
kk: {D} you not	FIRG@]
kk: {D} you pay	SLGL:a
kk: {D} you received	IMDJ=i
kk: {D} you subscri	DD6FeG
kk: {D} you we	>B4BTa
kk:after {D} 	^-H9LN
kk:already by {D} 	8??Ba^
kk:already {D} 	6*I;7p
kk:already {D} money	5DAMFp
kk:amount before {D} 	NQ]=;J
kk:amount by {D} 	i;8<.J
kk:amount lateby {D} you	>GMKKd
kk:amount money {D} 	d<3JGG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY9I3K
kk:amount {D} 	J=1A:i
kk:amount {D} money	&8@JK~
kk:amount {D} you	7SJNNa
kk:apply from {D} 	IGBMHf
kk:apply {D} 	9H9H7v
kk:before by {D} 	ZJT@<P
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	NGA<Ed
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]4:];
kk:before you {D} 	aSHE2F
kk:before {D} 	?%^a]9
kk:before {D} money	D9A@Jb
kk:before {D} we	ZK?H=[
kk:bill by {D} 	]D6WMJ
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	^50H>R
kk:bill from {D} 	IICOLg
kk:bill money {D} 	W?INMO
kk:bill owed {D} 	S?AI5W
kk:bill period {D} 	8JHF]S
kk:bill you {D} 	=S>JNb
kk:bill you {D} money	FHNONb
kk:bill {D} 	?<AFJt
kk:bill {D} money	8=MMKp
kk:born {D} 	CC<HA~
kk:by already {D} 	I3LLUU
kk:by before {D} 	YMDJb2
kk:by dated {D} 	fM_MI3
kk:by day {D} 	@MEK]R
kk:by debit {D} 	BFFNNc
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	VJAI=]
kk:by from {D} 	:H_LEJ
kk:by itself {D} 	Ja>CIL
kk:by lateby {D} 	SE^=-W
kk:by owed {D} 	8_KL>K
kk:by owed {D} money	FiMMJ.
kk:by we {D} 	S?YG?O
kk:by you {D} 	dL2E.L
kk:by {D} 	70X,Im
kk:by {D} closed	BM8HAi
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AQ7
kk:by {D} money	U7-=7Y
kk:by {D} not	WH[RJ9
kk:by {D} pay	]L>@?P
kk:by {D} please	7I;GpF
kk:by {D} we	JB';Ej
kk:by {D} you	K=3_C^
kk:by {D} you can	NKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>XSG
kk:can by {D} 	D=Naa>
kk:can from {D} 	8FMC+j
kk:can pay {D} 	hM?GH9
kk:can you {D} 	TEH]6I
kk:can {D} 	5=18:v
kk:cancel before {D} 	:FNX5S
kk:cancel by {D} 	'?*s^2
kk:cancel by {D} you insurance	CODdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	E?6:Am
kk:cancel {D} 	"%RK"k
kk:closed already {D} 	]J9JFO
kk:closed amount {D} 	@LLNMg
kk:closed by {D} 	TBN4NR
kk:closed day {D} 	SC8FYM
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	aFKK@P
kk:closed {D} 	%;<@Lu
kk:closed {D} by	KNJN<i
kk:confirm you {D} 	IC>KdA
kk:contract by {D} 	1HQP+_
kk:contract dated {D} 	LMAMKc
kk:contract ends {D} 	%AO?Ca
kk:contract form {D} 	VF.F9e
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	33U.8a
kk:contract {D} renew year	ONdJO>
kk:cut by {D} 	;FT?>Y
kk:cut from {D} 	BJ@LIk
kk:cut you {D} 	]>;GBN
kk:cut {D} 	.</C+~
kk:dated amount {D} 	*3GG:}
kk:dated bill {D} 	5AIMKv
kk:dated born {D} 	IJDMKl
kk:dated by {D} 	QLqIB+
kk:dated cut {D} 	>EHNNi
kk:dated ends {D} 	TDiB<5
kk:dated lateby {D} 	[8YM:B
kk:dated new {D} 	>=cK@E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s;5ET%
kk:dated pay {D} 	TY?HAI
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	AHLMHf
kk:dated refund {D} 	@IALg>
kk:dated send {D} 	EIFNFe
kk:dated starts {D} 	KLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	0X/a>U
kk:dated {D} 	5E-BUy
kk:dated {D} amount money	=J]LHI
kk:dated {D} dated	@MHMHh
kk:dated {D} pay	6MINJn
kk:day after {D} 	8CZICT
kk:day before {D} 	HaTT8G
kk:day cancel {D} 	?G8l8;
kk:day ends {D} 	8BUBAT
kk:day from {D} 	?H<G8q
kk:day lateby {D} 	eMLGH=
kk:day pay {D} 	o=C?C7
kk:day you {D} 	@?9_SN
kk:day {D} 	"6))be
kk:debit before {D} 	^X4@0Q
kk:debit by {D} 	P*HYPQ
kk:debit ends {D} 	4LlF>>
kk:debit from {D} 	A=;LHl
kk:debit insurance {D} 	E@@LIh
kk:debit money {D} 	Hj8EE6
kk:debit new {D} 	AkGJF5
kk:debit not {D} 	K6AD9i
kk:debit pay {D} 	GeALK9
kk:debit year {D} money	gHBMJ=
kk:debit you {D} 	W_,AND
kk:debit {D} 	[a>5'A
kk:deliver by {D} 	<E9CNe
kk:deliver you {D} 	FMFa>W
kk:deliver {D} 	"8G>@s
kk:deliver {D} money	X@FJHO
kk:discount by {D} 	N>>EBZ
kk:discount {D} 	DD?K^U
kk:dunning by {D} 	ZDK>PM
kk:dunning by {D} if renew	JNlHG/
kk:dunning {D} 	NO)A#k
kk:ends amount {D} 	bBBKIB
kk:ends by {D} 	67TMTV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN<
kk:ends contract {D} 	<<Y]E=
kk:ends dated {D} 	2>kA=?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D^KFL
kk:ends insurance {D} 	KMmNN3
kk:ends period {D} 	cDKAF8
kk:ends year {D} 	6TM>CV
kk:ends you {D} 	gNT21>
kk:ends {D} 	OGd5:H
kk:ends {D} money	k+*JBC
kk:form before {D} 	0GL5bP
kk:form by {D} 	:@*AeS
kk:form by {D} if you	VM=^<L
kk:form by {D} please	DOLKj1
kk:form you {D} 	7GaFVA
kk:form {D} 	B0(6Kn
kk:free by {D} 	)@ET[R
kk:free ends {D} 	HMBKJa
kk:free {D} 	47DBaI
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOV[P
kk:from money {D} 	=EJN>l
kk:from you {D} 	[j7@1>
kk:from you {D} money	^aHNK;
kk:from you {D} you	a@CLCJ
kk:from {D} 	H9)ESx
kk:from {D} already	MJFMAl
kk:from {D} closed	CLKOIa
kk:from {D} if	JGFJAc
kk:from {D} money	Z5BFHN
kk:from {D} new	MH<LJf
kk:from {D} we	AGELCf
kk:from {D} we money	]e@II2
kk:from {D} you	D8<A2{
kk:from {D} you pay	7H;KLp
kk:from {D} you we	HG/G5|
kk:goeson by {D} 	U8M5Ba
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKF7
kk:goeson {D} 	(&>NPj
kk:guarantee by {D} 	-:d1?P
kk:guarantee you {D} 	C?YIDO
kk:guarantee {D} 	4=Y?3O
kk:if already {D} 	aZ<I<=
kk:if before {D} 	N@7?N^
kk:if by {D} 	K:"@aW
kk:if debit {D} 	@jEJG6
kk:if lateby {D} 	:EbF@E
kk:if not {D} 	KEQ68a
kk:if renew {D} 	;WA>>]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	BAFI8l
kk:if you {D} 	7[D46h
kk:if {D} 	J"+RXa
kk:instalment by {D} 	W?_AO7
kk:instalment ends {D} 	oVBJC1
kk:instalment money {D} 	j+BLLB
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	HU?H<V
kk:instalment owed {D} money	kGJNE:
kk:instalment paid {D} 	7GJNNj
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	@MMOMb
kk:instalment you {D} 	9:UKFZ
kk:instalment {D} 	If">5Y
kk:insurance by {D} 	UEcCG@
kk:insurance cancel {D} 	KLfFJ:
kk:insurance dated {D} 	8EFKGe
kk:insurance ends {D} 	5BoA>?
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW==T
kk:insurance period {D} 	GJaDED
kk:insurance renew {D} 	@:RHJV
kk:insurance starts {D} 	EI0J?q
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	DKdJA@
kk:insurance {D} 	J+a9"U
kk:itself lateby {D} 	<MA=k8
kk:itself renew {D} 	E>7aEd
kk:itself {D} 	X9DGAU
kk:lateby by {D} 	UAQ8>T
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	TBRGj.
kk:lateby day {D} 	O3dJ9D
kk:lateby from {D} 	?LAG@l
kk:lateby money {D} 	JcGKL4
kk:lateby month {D} cancel	IMaFLF
kk:lateby pay {D} 	g13;=F
kk:lateby pay {D} money	-AKJMt
kk:lateby visit {D} 	2C[>IU
kk:lateby we {D} 	DL@HAf
kk:lateby you {D} 	;B_AXA
kk:lateby {D} 	N"%<Sl
kk:lateby {D} you	IHEP<a
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	I<9A>h
kk:leave you {D} 	bWS:=3
kk:leave {D} 	"7+YXe
kk:leave {D} money	?FKLCh
kk:money after {D} 	;eGNMS
kk:money before {D} 	S4O<7V
kk:money by {D} 	_HMC.P
kk:money by {D} money by	fLNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	m>[JI,
kk:money by {D} you insurance	kLI?L7
kk:money can {D} 	ZCS@Z=
kk:money dated {D} 	aKLONA
kk:money debit {D} 	<[QDFO
kk:money ends {D} 	lHUHD.
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	YD8LKT
kk:money if {D} 	2IAGGl
kk:money lateby {D} 	_A<63P
kk:money month {D} 	1aDJMU
kk:money not {D} 	UE=>@W
kk:money owed {D} 	s0@K?>
kk:money paid {D} 	":VKLx
kk:money received {D} 	0??KIx
kk:money starts {D} 	a;IOND
kk:money we {D} 	dK?LD=
kk:money you {D} 	cD5B/S
kk:money {D} 	SKUA9N
kk:money {D} money	6%BIJs
kk:month before {D} 	<InG93
kk:month by {D} 	.6aR9S
kk:month debit {D} 	Za=FF6
kk:month ends {D} 	V8U@@M
kk:month lateby {D} 	_7V@a2
kk:month leave {D} 	GFbLKC
kk:month money {D} 	06HMNr
kk:month new {D} 	QI5H:_
kk:month starts {D} 	[YGH?I
kk:month {D} 	W)@7Ea
kk:month {D} money	>D8BLk
kk:must before {D} 	CD^7PM
kk:must by {D} 	E9_aR9
kk:must ends {D} 	<K6DIk
kk:must lateby {D} 	UE>P_.
kk:must not {D} 	DKZ7[L
kk:must we {D} 	_;5a.L
kk:must {D} 	n9;=75
kk:new amount {D} 	2XBKHa
kk:new before {D} 	G@U=OR
kk:new bill {D} 	0S8G<a
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_;8E4S
kk:new debit {D} 	.w3C58
kk:new deliver {D} 	;J8K:r
kk:new ends {D} 	=IL:2_
kk:new from {D} 	H?:I>u
kk:new instalment {D} 	m87HBH
kk:new lateby {D} 	Q7^1SB
kk:new money {D} 	AiFLK5
kk:new owed {D} 	8FR?g?
kk:new pay {D} 	@?=BFi
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9U79a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGCKBl
kk:new visit {D} 	295DT]
kk:new you {D} 	C==BPb
kk:new {D} 	35#8al
kk:new {D} money	q69I:3
kk:not after {D} 	R@W=7K
kk:not before {D} 	9?W.Hc
kk:not by {D} 	C;7aVS
kk:not cancel {D} 	?EQ_@G
kk:not closed {D} 	?IdM@E
kk:not ends {D} 	W>TEBL
kk:not owed {D} 	aD;J?M
kk:not paid {D} 	LG+DCa
kk:not pay {D} 	a9AGAF
kk:not renew {D} 	9EW]DC
kk:not visit {D} 	;K?JT]
kk:not you {D} 	&9O9T_
kk:not {D} 	J4*@%~
kk:notice dated {D} 	CKCBHk
kk:notice {D} 	T>;3:a
kk:offer by {D} 	;G7A3n
kk:offer ends {D} 	<?-G@v
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	x5?ED1
kk:owed amount {D} money	=lGKJ%
kk:owed before {D} 	<CbF1Y
kk:owed by {D} 	PUK<PO
kk:owed by {D} money	S<CJAT
kk:owed dated {D} 	dN6EGD
kk:owed dated {D} paid money	xNOOM(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V5HNJd
kk:owed money {D} amount money	2GNNOn
kk:owed not {D} 	GH]@8X
kk:owed paid {D} 	:NJONh
kk:owed pay {D} 	dTMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	6]GITV
kk:owed {D} 	SPC4e:
kk:owed {D} money	6"3D)t
kk:owed {D} money month	V:KONV
kk:paid before {D} 	fJ>CA?
kk:paid by {D} 	aE^C4D
kk:paid debit {D} 	;NCJIZ
kk:paid money {D} 	2BANMr
kk:paid not {D} 	dNHJI>
kk:paid owed {D} 	5BHLCn
kk:paid pay {D} 	8>MONk
kk:paid subscri {D} money	,I=JLw
kk:paid you {D} 	:Z6KG[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'?ILM{
kk:pay already {D} 	oKGOO1
kk:pay amount {D} 	K?EIFZ
kk:pay before {D} 	o=/9.F
kk:pay before {D} money	wMNLK)
kk:pay by {D} 	jI9>3O
kk:pay by {D} discount	qJMNM,
kk:pay by {D} you	EH=G@a
kk:pay dated {D} 	CQ?JI^
kk:pay dated {D} pay	/KNNNp
kk:pay day {D} 	d;AHFC
kk:pay debit {D} 	AkHMN3
kk:pay ends {D} 	e8UIE;
kk:pay from {D} 	R;<MGW
kk:pay lateby {D} 	d>8.RC
kk:pay money {D} 	Ya>EDA
kk:pay money {D} money	c@NOO@
kk:pay not {D} 	cCZ62;
kk:pay owed {D} 	ZH3F/P
kk:pay owed {D} money	y=NLL+
kk:pay period {D} 	AL>LMm
kk:pay received {D} money	2DONOp
kk:pay we {D} 	a<IJHF
kk:pay within {D} 	;IJNJg
kk:pay you {D} 	HU<E7]
kk:pay you {D} money	?<JLKi
kk:pay {D} 	WN/8)Z
kk:pay {D} money	I"EFEa
kk:period already {D} 	fI0LFB
kk:period bill {D} 	FJGNKd
kk:period by {D} 	VGPK6Q
kk:period ends {D} 	YD^HC;
kk:period from {D} 	EJaLKE
kk:period money {D} 	O>GMNT
kk:period owed {D} money	iINNJ7
kk:period pay {D} already	,JOONs
kk:period starts {D} 	@C>B@r
kk:period you {D} 	GI@MKh
kk:period {D} 	<D+D>~
kk:period {D} already	:KLNLj
kk:period {D} by	KNJNIb
kk:period {D} money	P=FIKU
kk:permit by {D} 	*DgC^6
kk:permit ends {D} 	@EbG9G
kk:permit valid {D} 	EJaKFC
kk:permit you {D} 	3EbC9J
kk:permit {D} 	2-f5"J
kk:please before {D} 	WDX:["
kk:please by {D} 	S>DRa"
kk:please lateby {D} 	fLLDE>
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DHX
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	M<A3Fc
kk:premium money {D} 	G.BILc
kk:premium owed {D} 	P9CL8a
kk:premium paid {D} 	<G;LJm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	BJENLd
kk:premium tell {D} 	AMNONa
kk:premium {D} 	<:C<Im
kk:premium {D} money	t0GGG/
kk:price by {D} 	85O3Wa
kk:price from {D} 	GBALDm
kk:price money {D} 	03AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KIa
kk:received before {D} 	JD7a4X
kk:received by {D} 	iCKYR,
kk:received by {D} money	CLIGBc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?:V
kk:received {D} 	I:6A1r
kk:received {D} money	.;MKLw
kk:refund by {D} 	TH7@NU
kk:refund money {D} 	Q=:MMX
kk:refund you {D} 	T99JF]
kk:refund {D} 	7D<H?v
kk:refund {D} money	6GJMHn
kk:renew by {D} 	F7OYBQ
kk:renew dated {D} 	4aa1A>
kk:renew itself {D} 	E326@u
kk:renew itself {D} money	G8Z=IZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	;[S/5V
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	7BJF@_
kk:rent money {D} 	H[?NKQ
kk:rent owed {D} 	^X=LY,
kk:rent we {D} 	9]9MEa
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N@2LG]
kk:send by {D} 	]="7aE
kk:send pay {D} 	JFKI:_
kk:send you {D} 	@B@K7o
kk:send {D} 	'+'>Ya
kk:send {D} money	7jIKG:
kk:starts by {D} 	MGhF2D
kk:starts dated {D} 	<G6LGr
kk:starts ends {D} 	8EmGA9
kk:starts from {D} 	9IaMDN
kk:starts {D} 	(;/A[l
kk:starts {D} ends	IJDI8f
kk:subscri before {D} 	7I0@We
kk:subscri by {D} 	Q9XJQH
kk:subscri ends {D} 	1Bd>BH
kk:subscri from {D} 	JKBNKd
kk:subscri renew {D} 	J8A@@g
kk:subscri you {D} 	ZE@DCV
kk:subscri {D} 	"&?B"}
kk:subscri {D} money	8H4JLs
kk:tell already {D} 	@A@68n
kk:tell before {D} 	J=GCQ_
kk:tell by {D} 	%8E^_F
kk:tell by {D} if you	=N17s<
kk:tell by {D} money	bLKJCM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	??@IBo
kk:tell lateby {D} 	2HVYOA
kk:tell not {D} 	5G-cRT
kk:tell pay {D} money	rHOMO.
kk:tell we {D} 	W>8@YQ
kk:tell you {D} 	TK@F9b
kk:tell {D} 	U7J&"l
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKEK@^
kk:trial by {D} 	?GXT2S
kk:trial ends {D} 	DFaKBF
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFfLJ:
kk:trial {D} 	<BBEO]
kk:valid by {D} 	=Cf=9M
kk:valid by {D} if renew	NOiHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	MK8MMl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	^=_G=>
kk:valid {D} 	/6f:)K
kk:valid {D} already	LG6LLj
kk:valid {D} by	KJ)KGx
kk:visit before {D} 	6L^?4Z
kk:visit by {D} 	VCAAaD
kk:visit from {D} 	KNBNBh
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	@B4FRZ
kk:visit {D} 	1;7@Qh
kk:visit {D} money	:IMMGh
kk:visit {D} you	=D>DGa
kk:want by {D} 	aC39a4
kk:want {D} 	W?2:._
kk:we after {D} 	eG8I9I
kk:we amount {D} you	[SMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=EJMJk
kk:we by {D} 	_<?XNG
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMGA
kk:we by {D} we can	_NLLQ>
kk:we by {D} we not	ZOB^2Y
kk:we by {D} you	:K6Bca
kk:we closed {D} 	?LEMBm
kk:we contract {D} 	?KNGH[
kk:we ends {D} 	*DHE@g
kk:we from {D} 	0h3E=R
kk:we lateby {D} 	]TSM"H
kk:we leave {D} 	;F8GFm
kk:we money {D} 	6VaKES
kk:we must {D} 	HK^K<L
kk:we new {D} 	i:=J>I
kk:we not {D} 	J<SK8_
kk:we owed {D} premium we	EHMKLa
kk:we pay {D} 	PJCM@W
kk:we received {D} 	<FHMGm
kk:we starts {D} 	NIDJcC
kk:we tell {D} 	GC6eRG
kk:we visit {D} 	CLIL4j
kk:we year {D} 	?J@N=m
kk:we you {D} 	KbM:WC
kk:we you {D} money	2aHKEb
kk:we you {D} you	7VCHRR
kk:we {D} 	_C"B4h
kk:we {D} before	BFAIbE
kk:we {D} by	[IEE6_
kk:we {D} closed	BFJL>c
kk:we {D} from	CD@J7n
kk:we {D} lateby	K_NML?
kk:we {D} money	FCHJCc
kk:we {D} not	JF0G>g
kk:we {D} you	aJ3?SC
kk:we {D} you not	>KEJBj
kk:week by {D} 	PH<ATZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	=GRIUO
kk:week {D} money	CMFOKd
kk:within you {D} 	b@GE=O
kk:year before {D} 	C>-SaP
kk:year by {D} 	V6Y-UD
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	4C_F=S
kk:year from {D} 	2IFKFj
kk:year owed {D} 	bE?KX5
kk:year you {D} 	K:YJIR
kk:year {D} 	O)73Qh
kk:year {D} money	0BaKGP
kk:year {D} year	FJ8G?i
kk:you after {D} 	WD^E:O
kk:you already {D} 	6DGEdJ
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9DLK1g
kk:you before {D} 	H*OHPV
kk:you before {D} pay	VKEI;V
kk:you bill {D} 	:DEKHt
kk:you by {D} 	D9_HIV
kk:you by {D} after	8NeC8S
kk:you by {D} apply	@Ih@H8
kk:you by {D} lateby	BO?@3i
kk:you by {D} money	NKS=^A
kk:you by {D} not	(I1JMo
kk:you by {D} pay	jK773K
kk:you by {D} pay amount	bNJI?B
kk:you by {D} please	SM=Ha5
kk:you by {D} send	8K:=aZ
kk:you by {D} we	]JaAU1
kk:you by {D} we not	=NR[a5
kk:you by {D} we you	+E8O[]
kk:you by {D} you	2GUPMW
kk:you can {D} 	8A>JKl
kk:you contract {D} 	0@gS;C
kk:you cut {D} 	9FEMDb
kk:you dated {D} 	IM4Z;Z
kk:you debit {D} 	^TK:8F
kk:you deliver {D} 	FCcI6T
kk:you ends {D} 	GGj?D>
kk:you from {D} 	[R9F5a
kk:you from {D} money	<aMMNF
kk:you from {D} you	KJ=NFh
kk:you goeson {D} 	C5ZA5V
kk:you if {D} 	1:^EOS
kk:you instalment {D} 	CSlFE9
kk:you instalment {D} money	bUEKK0
kk:you insurance {D} 	@SUB@T
kk:you lateby {D} 	L59OFe
kk:you leave {D} 	aAUF=F
kk:you money {D} 	fOJE8>
kk:you money {D} money	Y/ILLM
kk:you new {D} 	UP/AZH
kk:you not {D} 	I<V9TR
kk:you owed {D} 	N<JJ*c
kk:you paid {D} 	BI@MHg
kk:you pay {D} 	QV:B7U
kk:you pay {D} money	[=LMLL
kk:you period {D} 	UHhDD8
kk:you permit {D} 	X_jF9+
kk:you received {D} 	WZWG^1
kk:you refund {D} 	?JDF:l
kk:you renew {D} 	=A2[Qa
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	79DGRe
kk:you starts {D} 	>R0E[Q
kk:you subscri {D} 	U8f;7?
kk:you tell {D} 	2a%R<^
kk:you visit {D} 	MD-GVU
kk:you we {D} 	U1M83a
kk:you week {D} 	YDWI>G
kk:you year {D} 	,9NA9g
kk:you {D} 	3LB;Tj
kk:you {D} already	FH>H:l
kk:you {D} by	LK=OGg
kk:you {D} from	FF8Gs1
kk:you {D} if you	<FPI8b
kk:you {D} money	?"2@da
kk:you {D} not	EJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} we	6<:C[]
kk:you {D} you	F66@@s
km:	IEN@Mv
km:after	=9^UMK
km:after money	PG>JbF
km:after not	UMed;-
km:after we	?X@:T]
km:after year	EM=W?e
km:after you	LC[<CM
km:already	7BBGGu
km:already not	=DPSTS
km:already paid	.MaIFg
km:already you	S_WI:A
km:amount	f;:>BV
km:amount pay	hNLGI8
km:apply	*?]HMW
km:before	N"'Cab
km:before money	:D=C][
km:before you	]:YZQ4
km:bill	RE:4Cc
km:bill money	9DLHFj
km:born	FIFLEe
km:by	BD5BMr
km:by closed	HLLMBa
km:by pay	<LJMEg
km:by we	LI=J<c
km:by you	3FUX=Y
km:can	=9LFPa
km:can not	SKbC>B
km:can we	6J7TbF
km:can you	8CG;Sb
km:cancel	73N_"h
km:cancel not	BD][=C
km:cancel you	QE4J;b
km:cancel you insurance	bKFAIH
km:closed	Q0":Hn
km:closed we	OD8DVP
km:contract	GAOQ4^
km:cut	P9P:?^
km:dated	U=^K-N
km:day	HDJ;S[
km:day you	HDdIY9
km:debit	6x6D3Q
km:debit money	2d+VBK
km:debit you	Y_X=<:
km:deliver	NA(=.q
km:discount	O>X?-X
km:dunning	I:M9UU
km:ends	)2M?Gt
km:ends dated	HN2NIo
km:ends not	DL4ZZN
km:ends you	<<p71D
km:form	E;>8_W
km:free	%<7K+~
km:from	I:RGRU
km:from already	RaML@L
km:from by	KMCOFf
km:from money	XF<KG[
km:from we	CHdL[7
km:goeson	75NPVZ
km:goeson month	BJADIf
km:goeson year	JLjYE.
km:goeson you	<;WM[G
km:guarantee	AG5B9m
km:if not	S?OcBB
km:if not you	<KWYPD
km:if renew	5AZF=U
km:if renew itself	LIjHJ7
km:if renew year	GF@;Hg
km:if tell	=KHGZP
km:if we	3FiS7B
km:if you not	dTQ^K'
km:if you owed	ZLBK5O
km:if you want	WJYDW1
km:instalment	YWFC6P
km:insurance	FL^L,Q
km:insurance pay	=DIMMg
km:insurance premium	=M[NJX
km:insurance you	?IUKDT
km:itself	O_G1SL
km:itself renew	FIcFIC
km:lateby	^>DaAF
km:lateby day	T9PeP:
km:lateby trial	DCeH?=
km:lateby you	MIRe=5
km:leave	>0Bb6f
km:money	aJAB;]
km:money amount pay	DKNNNa
km:money before	IJ@NH]
km:money by	cFLLKB
km:money closed	oFEIF2
km:money debit	^92@GQ
km:money from	4aGLAW
km:money month	L(YCCZ
km:money paid	"BHKK~
km:money pay	eAFL=B
km:money pay by	AOOPKd
km:money received	1FKNMo
km:money we	HDAMCb
km:money week	8>5JVc
km:money year	T=dV38
km:money you	[]CC:G
km:money you debit	Ya6C@G
km:money you pay	?MNNJc
km:month	fXJ/IJ
km:month after	bS^KA4
km:month premium	EJHNNc
km:must	'9d/YR
km:new	BKI5Aj
km:not	O/HT@d
km:not apply	TC@E=Z
km:not before	1KfZ8C
km:not bill	:KITZN
km:not by	aN?MKJ
km:not cancel	OCaQV6
km:not cut	cOMLLC
km:not day	cNUIB:
km:not debit	4ASW4_
km:not dunning	QH6@A]
km:not ends	ZMXJY:
km:not goeson	:Bh@=Q
km:not itself	>LaLJT
km:not money	TG5]>Q
km:not must	[94AdK
km:not new	RH^F=E
km:not notice	?NPMK_
km:not paid	~=3DC)
km:not pay	C=-4Cn
km:not premium	nMKGM;
km:not received	6I3FNk
km:not renew	8Fd9d5
km:not tell	>aGd7K
km:not valid	EMeJH>
km:not want	EHN@A^
km:not we	_W1XGQ
km:not year	]N@GSO
km:not you	J*5aaP
km:notice	NFh;B?
km:notice month	JKd=FD
km:owed	d2=;;^
km:owed we	DLBNHi
km:paid	25TA+z
km:paid before	TL9IF[
km:paid by	IIaNLG
km:paid by owed	KJaNNA
km:paid money	eJKMCA
km:pay	f9,93c
km:pay amount	aNJH?F
km:pay debit	a@AIKK
km:pay from	7M@OLn
km:pay from money	ENEPPb
km:pay money	]D<@4O
km:pay not	;LDC[^
km:pay received	FELNMa
km:pay within	@NINKc
km:pay you	UD%QRY
km:period	d;FB3P
km:permit	*NIR/k
km:please	gCD:[>
km:please we	PK?GCa
km:please you	HEaIV?
km:premium	0AU@1n
km:premium money	+<WKLl
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;9"8C|
km:price money	6G@LBr
km:received	"0YJ+~
km:received thanks	<MNOOd
km:received you	=LaLEN
km:refund	LCL9J[
km:refund money	IKENLa
km:renew	7KkZ3@
km:renew by	KNcNO>
km:renew itself year	LOfGO;
km:renew unless	NNSYL?
km:renew year	FKcPEC
km:renew you	9]aTG@
km:rent	0.PM0w
km:rent money	D:c?=Z
km:send	7N?C^]
km:send you	=^4;Q_
km:starts	B?Y>1[
km:subscri	R3]Q*M
km:tell	/>2_Rk
km:tell we	KEEbII
km:tell you	U>UIRF
km:thanks	JEB>.l
km:thanks you	6QMEBe
km:thanks you money	BMOPPa
km:unless	S=QaN9
km:unless can	JOG@cJ
km:unless goeson	XJ;b:=
km:unless if	GKi?C7
km:unless if you	JKb?L>
km:unless renew	ONK_H<
km:unless you	:GTVH]
km:valid	.:U80g
km:valid by	HGALJf
km:visit	2=<;Fs
km:visit money	GMKNIb
km:want	T@DLC_
km:we	OS:;Oc
km:we before	KAV91^
km:we by	1LYL?e
km:we can	JHA:aW
km:we can you	=N]MEX
km:we cancel	UKC>b8
km:we cancel you	WLECa<
km:we closed	XL?I;Y
km:we debit	Y].ABG
km:we debit money	WX;HHL
km:we discount	aOHIE@
km:we dunning	c??DXA
km:we form	1LYEP[
km:we lateby	La=G=S
km:we leave	aIAaK9
km:we money	Vl'U";
km:we money you	_D7AFP
km:we must	YGM<:V
km:we must you	7LHFDj
km:we new	UaI>=U
km:we not	D:WaPI
km:we not you	IHa[X4
km:we offer	SNZKZ:
km:we owed	Y@@IAX
km:we pay	aD6?XJ
km:we received	JEMH=_
km:we renew	G?7MFn
km:we send	TFR9QM
km:we tell	:DH<Fi
km:we tell you	HHC@5k
km:we year	GDa=6N
km:we you	?OQJVR
km:we you pay	FEaOOD
km:week	?:?N%u
km:within	O7<PPa
km:year	C0:=af
km:year money	8AZb:I
km:year premium	<J?^A[
km:year renew	HEA@;f
km:you	BHKGJg
km:you after	KGAICe
km:you already	3EDCDj
km:you apply	4GH?aX
km:you bill	aWcBN3
km:you by	9EP[eA
km:you can	ODS[S:
km:you can not	GMVJ?W
km:you cancel	[Da=7O
km:you contract	L?T_L@
km:you cut	eH>J^5
km:you debit	WgW.Q3
km:you discount	^M]LH@
km:you ends	@[FYa@
km:you form	YIcCV4
km:you free	=FR[<R
km:you from	aHRB7I
km:you goeson	:YSKBY
km:you if	8DW?aN
km:you insurance	[DA[1T
km:you insurance cancel	oKE=I5
km:you insurance renew	<MAj:@
km:you lateby	SG?G:a
km:you leave	KGjOQ3
km:you month	,E=TDk
km:you must	RFaD>J
km:you new	=XH;Qb
km:you not	0IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IAw
km:you not pay	WIJdC=
km:you not you	7@N9?j
km:you owed	6^;LE]
km:you owed money	9JLOMh
km:you paid	QGL@TO
km:you pay	XPFC'W
km:you pay money	TJ=YEM
km:you permit	bIFKID
km:you price	B=[;;X
km:you received	GATC=d
km:you refund	FGFHGa
km:you renew	KMN?aO
km:you rent	L>0aWP
km:you send	OXHJ7V
km:you subscri	U5AQcL
km:you tell	>G[P<^
km:you want	ND4JWb
km:you want renew	NOF<cJ
km:you we	B4>WNe
km:you within	VE@JI_
km:you year	(ZQV/[
kn:	H@C;G~
kn:after	V8^<DK
kn:after you	Z=?C:[
kn:already	I;OEH_
kn:already by	6?<Z[T
kn:already from	ML?MLf
kn:already paid	>KBNMi
kn:amount	MY;B<c
kn:amount already	=LDMCl
kn:amount before	YKZ<4F
kn:amount by	l:58*I
kn:amount debit	:cMNNN
kn:amount debit you	4aMNKI
kn:amount from	=b]MK;
kn:amount lateby	T>A=<Z
kn:amount money	T.9IHa
kn:amount money by	mKKOM3
kn:amount money owed	aIMNMG
kn:amount not by	jIGDF7
kn:amount owed	[a6E0?
kn:amount owed by	R8CJ?V
kn:amount paid by	kMALE5
kn:amount pay	>AcKLR
kn:amount pay before	dONNK=
kn:amount pay by	pIGNM4
kn:amount pay money	kLPPP6
kn:amount you	EaEHFF
kn:apply	@:=B"~
kn:apply before	TI<CWM
kn:apply from	HF;LFl
kn:before	M3PObG
kn:before by	bIQ>8K
kn:before debit	>^ELHL
kn:before ends	aG@<DZ
kn:before lateby	KH;MVQ
kn:before not	@O^GFU
kn:before we	[[1YU1
kn:before year	DHbB;L
kn:before you	dK=AKG
kn:bill	7L9GC~
kn:bill by	XC4UVJ
kn:bill dated	AEOIGe
kn:bill ends	Z3.G=Y
kn:bill from	IICOLg
kn:bill money	Z0ELLP
kn:bill money ends	TN:LLP
kn:bill money owed	7GLNJl
kn:bill owed	I<@G4a
kn:bill pay	SeEEEA
kn:bill period	5EJEaV
kn:bill we	S^IM?C
kn:bill you	MU=ILX
kn:born	EF>IA~
kn:by	V<UPZG
kn:by after	IJ1FaT
kn:by already	Q5SRLL
kn:by amount	c0KGGF
kn:by before	SK?Eg.
kn:by dated	oL_MI+
kn:by day	>M>K]]
kn:by debit	2AEMLp
kn:by ends	UIJE<X
kn:by from	9HaK:O
kn:by itself	Ic;BHJ
kn:by money by	eJHNJ?
kn:by owed	7hJK<B
kn:by we	M>aG?S
kn:by we by	?LTC6^
kn:by you	_J2E.Q
kn:can	42;JMp
kn:can after	9GYJ=V
kn:can before	RK>XSG
kn:can by	I=NRg:
kn:can from	6BIB"v
kn:can lateby month	JMcDLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH>D3h
kn:can we by	qNLF:/
kn:can you	WCEa2M
kn:can you by	cGYGJ2
kn:cancel	""Zq"V
kn:cancel before	1CBh,L
kn:cancel by	"@"|b-
kn:cancel can	JLCaCB
kn:cancel can by	?CKiD7
kn:cancel contract	@I_ACM
kn:cancel free by	?I6Km0
kn:cancel lateby	QF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	;M7RTU
kn:cancel not by	FK5Oc7
kn:cancel tell by	KMAj9;
kn:cancel we	7CiKB;
kn:cancel you	@<J7>h
kn:cancel you by	QL0dQ9
kn:closed	"=IAB}
kn:closed after	YLbMI8
kn:closed already	aJ9JFP
kn:closed amount	5IIMLs
kn:closed by	YBI4TP
kn:closed by already	-K3@2z
kn:closed day	NB6EUT
kn:closed from	BI;J?p
kn:closed from already	GK1J5u
kn:closed you	ZFIK?T
kn:confirm	QB4CPX
kn:confirm you	IC>KdA
kn:contract	,A_B7a
kn:contract by	)EKV[P
kn:contract cancel	?Ia@IM
kn:contract dated	EKHFIb
kn:contract ends	BAY<AS
kn:contract form	UE2E9f
kn:contract goeson by	FHS9EV
kn:contract rent ends	JLgNL9
kn:contract starts	JH&EG|
kn:contract year ends	KMtLL,
kn:cut	A2I>3o
kn:cut by	DFQ=7a
kn:cut you	Z;:EAU
kn:dated	OECEKg
kn:dated amount	?XEE>a
kn:dated amount owed	@JNNKd
kn:dated bill	/8ILJ~
kn:dated born	IJEMKl
kn:dated by	]KYE;C
kn:dated cut	9DaMLS
kn:dated ends	UOiA;0
kn:dated ends amount	DJINKc
kn:dated insurance	JLBLKa
kn:dated lateby	b8YM8:
kn:dated lateby pay	_==CHH
kn:dated new	>=cK@E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	l;4DS1
kn:dated owed dated	WIGK?N
kn:dated pay	IW?HBT
kn:dated premium	VEDJ:S
kn:dated received	AHLMHf
kn:dated refund	?IALg@
kn:dated send	EIFNFe
kn:dated starts	KLCNLd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNIa
kn:dated you	FTQZ3N
kn:day	P2Q?SU
kn:day before	WaQS2E
kn:day by	[BXPO<
kn:day cancel	?G8l8;
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	dLZEF7
kn:day pay	e<@=BC
kn:day we	7HU@2b
kn:day you	9=<^YR
kn:debit	F~/7:A
kn:debit before	UW4?/Y
kn:debit bill	6YHJAV
kn:debit by	J&KPXS
kn:debit dated	V_ZJE9
kn:debit ends	KGpE>6
kn:debit from	229IFw
kn:debit insurance	E@@LIh
kn:debit leave	9;hHBA
kn:debit money	?i2@DB
kn:debit new	@nFJD1
kn:debit not	K6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	>cAKKG
kn:debit pay by	oGILJ6
kn:debit period	EJ<KMe
kn:debit valid by	CFaFBF
kn:debit year	_X>KHC
kn:debit you	Ua%>VB
kn:deliver	3/?=;}
kn:deliver by	<CI>Fg
kn:deliver owed	;FKNBi
kn:deliver you	AJ=[aA
kn:discount	0N8FNi
kn:discount by	H>=DB_
kn:dunning	IB:>>m
kn:dunning by	WC]:LC
kn:dunning tell	9L[MHP
kn:ends	P>q:5K
kn:ends amount	n8?JH9
kn:ends by	0;SMWY
kn:ends contract	<<Y]E=
kn:ends dated	.>p@=;
kn:ends day	NEaa?9
kn:ends from	5DaKEO
kn:ends insurance	KMmNN3
kn:ends period	cDKAF8
kn:ends year	6SW>DL
kn:ends you	aHX3/D
kn:ends you contract	=G]HKJ
kn:form	S952If
kn:form before	,EW3]L
kn:form by	7@+WlE
kn:form dated	EJ@LEe
kn:form money by	pJCI0:
kn:form must by	;M=]a9
kn:form you	6GcET@
kn:free	%0Y<[D
kn:free by	H=AXYK
kn:free by already	6JL9e>
kn:free cancel by	@F9.cL
kn:free ends	HMBKJa
kn:free you by	aIM@2K
kn:from	3I>D7~
kn:from already	(=VF_J
kn:from by	;@RXNP
kn:from ends	:J^IIL
kn:from money	8UIM?e
kn:from we	e>B?:J
kn:from you	ai<@,=
kn:from you by	_@[WU*
kn:from you debit	f>6JJK
kn:from you not	LM8UUN
kn:goeson	.OQEHW
kn:goeson by	S<Z%;W
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFBW
kn:goeson from	C=jJE:
kn:guarantee	(Mg5.E
kn:guarantee by	,:l0>G
kn:guarantee by already	:JR?7X
kn:guarantee you	@?ZBAR
kn:if	T=M=JW
kn:if already	]W4B6U
kn:if before	M=5>La
kn:if by	a:"URM
kn:if debit	4eCHDF
kn:if debit you	MaIKK0
kn:if lateby	@?c<>H
kn:if not	NA[C*]
kn:if not by	=COaVK
kn:if not paid	nCCBG1
kn:if paid before	jMKJG5
kn:if pay by	kIHKG9
kn:if renew	6MH0<d
kn:if tell by	=H63Wb
kn:if we	R@DH7^
kn:if we by	oAKPB8
kn:if you	4^@4=e
kn:if you before	5JP:1l
kn:if you by	&B"aaa
kn:if you dated	eZFIB5
kn:instalment	]c6=7H
kn:instalment before	SL;L?Y
kn:instalment by	V?aAO=
kn:instalment ends	bS?I@D
kn:instalment from	<?HLLe
kn:instalment money	_*AKKP
kn:instalment money by	tLMNM,
kn:instalment money month	DHKMNa
kn:instalment money owed	c<HNME
kn:instalment owed	HN>H8a
kn:instalment premium tell	AMNONa
kn:instalment received	<KLNMf
kn:instalment you	38VKF]
kn:instalment you money	aKMOOA
kn:insurance	5P^;']
kn:insurance by	JBo>M8
kn:insurance cancel	6I_UGE
kn:insurance dated	8E@HDk
kn:insurance ends	DBeB>G
kn:insurance ends by	FLqLH/
kn:insurance from	=>YIEP
kn:insurance leave	5DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	GJhEE=
kn:insurance period from	HNcNN?
kn:insurance renew	26<BHn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G&F=z
kn:insurance year	dFPEF=
kn:insurance you	@JhH@=
kn:insurance you ends	CLnNM5
kn:itself	Ia8#,^
kn:itself by	^KZE=?
kn:itself lateby	?LA=k7
kn:itself renew	D8/]Af
kn:lateby	^0=WOR
kn:lateby by	]>^E?A
kn:lateby cancel	=C0p=3
kn:lateby dated	TBRGj.
kn:lateby dated not	eMEMD@
kn:lateby dated pay	mJJNK5
kn:lateby day	L3aM6H
kn:lateby day cancel	?G8l8;
kn:lateby day pay	e<@=BC
kn:lateby day we	9JXB5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K>=>d
kn:lateby from	?LAG@l
kn:lateby money	JcGKL4
kn:lateby month	8D^S?Y
kn:lateby pay	U05;?Y
kn:lateby pay by	aK<JKI
kn:lateby pay received	@LLJL_
kn:lateby visit	2C[>IU
kn:lateby we	>H?G@k
kn:lateby you	0;[;SP
kn:lateby you cancel	GK?cK@
kn:leave	)%uG>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	DI6GDp
kn:leave starts	IJELFd
kn:leave we	F;5>:n
kn:leave you	gaL48*
kn:money	LWDC>^
kn:money after	ChENLB
kn:money already	WY4JCG
kn:money before	X2L;2V
kn:money by	sCNA,B
kn:money by already	aF=FKJ
kn:money by lateby	=NMLNd
kn:money can	ZCS@Z=
kn:money dated	X?KNLM
kn:money debit	8[PCFS
kn:money debit you	JaNNN>
kn:money ends	kAQGD7
kn:money ends you	IgCOM:
kn:money from	ML1GGa
kn:money from you	ML@KLX
kn:money if	;G@GEi
kn:money if by	eKONG@
kn:money lateby	a?;42P
kn:money leave you	/]GLNS
kn:money month	1aDJMU
kn:money month by	J99KKe
kn:money month lateby	^4@NMO
kn:money month starts	]]INN:
kn:money must by	aGBX5E
kn:money not	RC==?]
kn:money not by	oJB7D9
kn:money owed	Y/AK>Z
kn:money owed by	eBAKAC
kn:money owed from	X>LOOU
kn:money paid	/;UKKk
kn:money paid by	BK@MMb
kn:money pay	SHCG<S
kn:money pay by	?9DJCh
kn:money pay you	8INOOh
kn:money please by	rKGE6=
kn:money received	0?@KIy
kn:money starts	l;FNN8
kn:money want by	bMNOHC
kn:money we	^U8HA=
kn:money we by	Z@O@NJ
kn:money you	i=0B0P
kn:money you before	cFGG<F
kn:money you by	"5JA-~
kn:money you debit	1e.AIU
kn:money you from	>[MNKQ
kn:money you pay	=aHMNT
kn:money you tell	1]IKLa
kn:month	OHN=;Z
kn:month before	6IqF80
kn:month by	C5^P3P
kn:month debit	Yc<FF4
kn:month ends	T8Z??J
kn:month from	MI9DAn
kn:month if lateby	KMcML>
kn:month lateby	V4W?[F
kn:month leave	GFbLKC
kn:month money	0DBKMq
kn:month new	QI5H:_
kn:month pay	J=DJD_
kn:month starts	XWGB;O
kn:must	m*NE3G
kn:must before	ED^.KO
kn:must by	K:U_Y2
kn:must ends	6I5>Do
kn:must lateby	Z:8Ta%
kn:must money by	pKEIE4
kn:must not	4aT1VW
kn:must paid by	WK>MEN
kn:must paid not	cOKLJ@
kn:must received by	UMFD^7
kn:must tell by	;JOXMM
kn:must we	Q5-Z*a
kn:must we by	TDZJW>
kn:must we lateby	]MB^>:
kn:must we not	]OBZF7
kn:must you by	DGRV*[
kn:must you lateby	AMEK0d
kn:new	?D"7_d
kn:new amount	2XBKHa
kn:new before	C>Z7KT
kn:new bill	/U7G<_
kn:new bill dated	ZBcIF7
kn:new by	@4a/QO
kn:new closed	GJAN?g
kn:new day	[W2E4Q
kn:new debit	Oo/B6/
kn:new debit money	<kAJL9
kn:new deliver	;J8K:r
kn:new ends	KHI90[
kn:new from	G>9I3}
kn:new if by	SL:I>a
kn:new instalment	gK6HBB
kn:new lateby	Q7^1SB
kn:new money	AiFLK5
kn:new owed	6LP?fA
kn:new pay	[8;@BU
kn:new pay money	d/FMEH
kn:new price	Cb<KII
kn:new renew	:FJ.1l
kn:new rent	=[7K>]
kn:new starts	CF:K@t
kn:new visit	182CV]
kn:new you	9:4aSR
kn:new you by	bM;GCF
kn:not	I6EF:t
kn:not after	P@Y<6J
kn:not before	O=MSJO
kn:not by	_<CaE<
kn:not by already	WMQPR>
kn:not cancel	9DXc?=
kn:not cancel by	=JDhB9
kn:not closed	?IdM@E
kn:not dated	^I=FAK
kn:not debit	:CV@^G
kn:not ends	[>RDBI
kn:not from	:ZX@6O
kn:not from you	JLCO>l
kn:not lateby	MG;g;D
kn:not owed	aD9I>T
kn:not paid	Y?I=>Q
kn:not paid by	sL,B@<
kn:not pay	p6:B=8
kn:not pay before	5H:ACq
kn:not pay by	RIY9;P
kn:not received by	YKHB:Z
kn:not renew	9EW]DC
kn:not visit	;K?JT]
kn:not we by	KJ7Re?
kn:not you	@2<0Uh
kn:not you by	IK+aZE
kn:notice	R9B1P_
kn:notice by	<K7u12
kn:notice dated	BKCAGl
kn:offer	48>C;u
kn:offer by	1C47Uh
kn:offer ends	;>:E=l
kn:offer valid by	DI,BBq
kn:owed	SP<<^L
kn:owed after	OHCF?Z
kn:owed amount	ZZ:CB2
kn:owed amount by	cONNN@
kn:owed before	:BaC0]
kn:owed dated	eM5EHD
kn:owed dated amount	~FMMJ"
kn:owed ends	GcTF;F
kn:owed from	K2CMFo
kn:owed lateby	>>DLGg
kn:owed money by	nMMOK3
kn:owed money owed	M=CNEa
kn:owed not	GH]@8X
kn:owed paid	:NJONh
kn:owed refund	?ILMIc
kn:owed renew	?>a@?H
kn:owed we	=W_La;
kn:owed we by	aMHaG9
kn:owed you by	9HCM;l
kn:paid	2.PD@z
kn:paid after	XJ:HFS
kn:paid before	kH<@><
kn:paid by	fCV>/F
kn:paid by debit	5BEMMm
kn:paid debit	8NBJHa
kn:paid money	+B@NMy
kn:paid not	dNHJI>
kn:paid owed	5BHLCn
kn:paid pay	4=MNNo
kn:paid subscri	YH8GKU
kn:paid thanks	?NLONa
kn:paid you	4Y1JDa
kn:paid you by	;K[KC[
kn:paid you owed	ANNONa
kn:pay	cO,=2a
kn:pay already	^]DLE5
kn:pay amount	X:EHFP
kn:pay before	b>/7(Y
kn:pay by	oF=?0M
kn:pay by already	aG0F=M
kn:pay by dated	kOOOO5
kn:pay dated	?N?HHb
kn:pay day	e;AHEC
kn:pay debit	@mGLL0
kn:pay ends	c8TIE?
kn:pay from	I;;KCb
kn:pay instalment money	pJMOO0
kn:pay lateby	b?7@KH
kn:pay money	UX?GFJ
kn:pay money before	LAE@G]
kn:pay money by	caFGJ6
kn:pay money lateby	9JK@Ik
kn:pay money owed	hIOPN<
kn:pay must by	tB@D=-
kn:pay not	[BY42E
kn:pay not by	aJ?@CM
kn:pay owed	_J6F2J
kn:pay owed by	CbGJ>T
kn:pay owed dated	Q0HLEV
kn:pay period	?K>LMo
kn:pay please by	oMB;6D
kn:pay received	C@KJJd
kn:pay starts	6_GN<V
kn:pay we	g7CID?
kn:pay we by	pDB;(B
kn:pay within	;IJNJg
kn:pay you	MK;B8a
kn:pay you before	dG:>HJ
kn:pay you by	^?07"a
kn:pay you lateby	aLLKFJ
kn:pay you money	i<JLL<
kn:pay you not	KL@HD^
kn:period	BBLN?j
kn:period already	bG/KEH
kn:period bill	FJGNKd
kn:period by	X>QH6P
kn:period ends	SDaGBA
kn:period from	8I_KJJ
kn:period if	E@aFED
kn:period insurance from	CBkLJ9
kn:period money	E8ALMa
kn:period owed	P=IMHW
kn:period pay	:=GKLl
kn:period pay already	kLIOO5
kn:period starts	;C;A?v
kn:period you	EI@MKi
kn:permit	4B[CAW
kn:permit by	0Ca?b@
kn:permit dated	HL<OJg
kn:permit ends	6BTE5Y
kn:permit ends dated	MNdMN=
kn:permit owed by	7HqG/7
kn:permit valid	EKcKFA
kn:permit valid by	GM~LE"
kn:permit you	2DhB6E
kn:permit you by	FN^J?I
kn:please	O9,=dI
kn:please before	YCPKY/
kn:please by	T?FUd"
kn:please lateby	hKD@;I
kn:please money by	pKCMC2
kn:please not	AN]DV7
kn:please pay	nGMML5
kn:please pay before	tKHKD-
kn:please pay by	|HKKE.
kn:please pay you	eHMNB>
kn:please send by	QMEKa0
kn:please tell by	RJ5<J]
kn:please we by	WKa<E%
kn:please you	U66>JU
kn:please you before	]M;Ib0
kn:please you by	YK*9a;
kn:please you lateby	jDHC?:
kn:premium	aL:66T
kn:premium bill	=JIMIh
kn:premium by	T:91Ba
kn:premium debit	?_AGEG
kn:premium ends	CF<NLh
kn:premium from	E?CGDn
kn:premium money	S"=FIa
kn:premium money debit	8MBKM_
kn:premium money ends	j=:ONA
kn:premium money owed	tBGON+
kn:premium money paid	0DGNOr
kn:premium money received	BKKOOc
kn:premium owed	M69H4a
kn:premium paid	9G;LJo
kn:premium paid by	kOFMG6
kn:premium pay by	vGHMI*
kn:premium period by	aLGNLA
kn:premium received	BJENLd
kn:premium tell	AMNONa
kn:premium you	_V=LB@
kn:price	=ML33f
kn:price by	25N3Ua
kn:price by already	GL8J?i
kn:price from	GBALDm
kn:price guarantee by	DHX>XH
kn:price money	/2ALIv
kn:price money by	8?eIIG
kn:price owed	b=CNBG
kn:price you	WD=KFS
kn:received	*AE=A~
kn:received after	RB<IET
kn:received amount	HBJGIb
kn:received before	XC-a1I
kn:received by	e@@VK?
kn:received money	6EMONl
kn:received not	aHF?:V
kn:received thanks	4NNOKm
kn:received we	8J@C_S
kn:received you	?FPKYO
kn:received you by	lE>>1?
kn:received you money	4EJOMm
kn:received you pay	7DIMLk
kn:received you tell	LJ>HFg
kn:refund	"=.DWw
kn:refund amount	:KKLCg
kn:refund by	RH3;ZO
kn:refund money	K9[LMP
kn:refund you	O87JFc
kn:renew	9RGE&l
kn:renew before	.EcVD>
kn:renew by	E5NfBH
kn:renew dated	4aa1A>
kn:renew from	JD(EDz
kn:renew from by	GM][F8
kn:renew itself	A':,>z
kn:renew you	?9X7aG
kn:rent	9HX47]
kn:rent before	ZF[B7H
kn:rent by	B<a.VJ
kn:rent ends	2AME>^
kn:rent from	9ECMIn
kn:rent leave	AIbIDG
kn:rent money	G[>NKR
kn:rent month starts	9HSLJU
kn:rent owed	_U7JR<
kn:rent starts	AH@GAj
kn:rent starts dated	FNBOLe
kn:rent we	9]9MEa
kn:rent year from	<N:NLn
kn:rent you	e9NHEC
kn:send	3N&1Xh
kn:send before	B>JI]L
kn:send by	V=4Dl:
kn:send form by	,I7WIa
kn:send money by	LABH+]
kn:send owed	7<@L]Y
kn:send pay	HEJH9b
kn:send we before	UI;Va7
kn:send we by	UK:V](
kn:send you	<B>J1t
kn:send you by	>EE=n>
kn:starts	9?"@Y|
kn:starts by	LBgE1G
kn:starts dated	8GMKBc
kn:starts ends	6EqFA6
kn:starts from	8H]G>J
kn:starts you	CI7MAo
kn:subscri	+GTCCb
kn:subscri before	7I0@We
kn:subscri by	J6YQOG
kn:subscri cancel	GJaDKD
kn:subscri dated	?K8FJl
kn:subscri ends	H>f9@F
kn:subscri ends by	OOaJOC
kn:subscri from	JI=MJi
kn:subscri if renew	F;_<HM
kn:subscri not	<KS^AD
kn:subscri renew	@W68=a
kn:subscri year	=DaDBN
kn:subscri year ends	MMkMN6
kn:subscri you	YE@CBW
kn:tell	GNL8/j
kn:tell already	?A>J4k
kn:tell before	D=GSQT
kn:tell before we	?MC_U?
kn:tell by	&:CdaJ
kn:tell dated	>??IBq
kn:tell ends	]HZJG;
kn:tell lateby	+GSeJ;
kn:tell not	/GOfHM
kn:tell pay	rHOMO.
kn:tell we	W>8@YQ
kn:tell we before	1K4Pm/
kn:tell we by	"EKpP>
kn:tell we lateby	4KVSZ5
kn:tell you	X?JA9Y
kn:tell you after	;N?JHl
kn:tell you before	;K[6h0
kn:tell you by	4H,VZX
kn:thanks	JD?A<d
kn:thanks you	OKFK@b
kn:thanks you money	tFLOO,
kn:trial	);8=Tp
kn:trial by	;FVRHQ
kn:trial from	KM<MEe
kn:trial owed	BEZIZ3
kn:trial premium	EFfLJ:
kn:unless	8?3a<d
kn:valid	&8c8,Y
kn:valid by	:Dh<5N
kn:valid by already	BAQ9,_
kn:valid from	EC@JFl
kn:valid from already	HIlG:8
kn:valid from by	]LaID:
kn:valid you	^=_G=>
kn:visit	46,<ap
kn:visit before	3Ka<CV
kn:visit by	ZCI;WG
kn:visit from	HM>M>n
kn:visit we	:KAKHg
kn:visit year	FJ=INa
kn:visit you	M>;CSX
kn:want	Z6(41a
kn:want before	9K/HWa
kn:want by	S?EHe9
kn:want tell by	8JUTPQ
kn:want you	JC[5]>
kn:want you before	bLFFL<
kn:we	ZT2<9h
kn:we after	cDGF4L
kn:we already	VCAI@Z
kn:we amount	U_EDB;
kn:we amount lateby	CHLKGa
kn:we before	S@8Ng@
kn:we bill	6DHLIs
kn:we by	Q>;]XJ
kn:we by owed	FdMMC;
kn:we can by	kJDVD<
kn:we closed	=JCK;s
kn:we contract	?KNGH[
kn:we debit	]]CFK7
kn:we ends	)DED?i
kn:we from	'f-D8d
kn:we from you	eRGLI9
kn:we lateby	PPRYS9
kn:we leave	9ECFBg
kn:we money	7a^?CN
kn:we money by	vD>GA1
kn:we money you	1=LMMk
kn:we must	HK^K<L
kn:we must by	gI6TL+
kn:we new	c8;I8S
kn:we not	I<PGAb
kn:we not by	NN^PC;
kn:we owed	AEEK?q
kn:we owed you	^]KLL6
kn:we pay	A<@K?g
kn:we pay before	cNOML<
kn:we pay by	PFCE@X
kn:we pay you	4>JMKo
kn:we please by	LIQXL?
kn:we received	/]DJDT
kn:we rent	7H[LCP
kn:we send	[BW@SC
kn:we send by	9HCHDk
kn:we starts	<FDJaS
kn:we tell	L>KTFY
kn:we tell before	CJWWJ>
kn:we tell by	8FVOPS
kn:we tell lateby	HMT]:@
kn:we tell you	CMALIe
kn:we visit	b?AFMH
kn:we want by	KJ?FB]
kn:we year	a;aJ7F
kn:we you	;^C;]P
kn:we you before	0I+aaS
kn:we you by	_:W&n&
kn:we you debit	b;:MJI
kn:we you from	JKBNGk
kn:we you lateby	?G>aAT
kn:we you pay	J7FLEc
kn:we you tell	JG;GFi
kn:week	S8H:RT
kn:week before	^Lg:95
kn:week by	PH<ATZ
kn:week from	BJDLEn
kn:week starts	;FQGTQ
kn:within	T0>QTP
kn:within before	RLB<UO
kn:within by	LH@FZN
kn:within week by	XM?G6U
kn:within you	a@FE<R
kn:year	D<R2>k
kn:year before	<<(OaU
kn:year before debit	DKNNNa
kn:year by	V5XCNF
kn:year by already	JNME>Y
kn:year debit	9_JNIQ
kn:year ends	@CfF?J
kn:year from	SE<ICa
kn:year from already	JNhK@9
kn:year from you	EE4KEl
kn:year goeson by	LNmLL3
kn:year money	cM6KGB
kn:year owed	_B9GU@
kn:year we	7_:HBX
kn:year we by	_G=6WM
kn:year you	I8WGaI
kn:year you by	FIWQ-a
kn:you	JPF<Qd
kn:you after	NBdB9M
kn:you already	3>DC_S
kn:you amount	+YALGg
kn:you amount before	cLKMK>
kn:you amount lateby	fMLLI;
kn:you apply	5BQI+f
kn:you apply by	KL]D[>
kn:you before	K,EE_P
kn:you bill	HT@KG_
kn:you bill by	PJ;Za=
kn:you bill you	W8HJXP
kn:you by	H;UQYM
kn:you by already	,FhP_%
kn:you by lateby	:ODSg=
kn:you can	8A>JKl
kn:you can by	9Dj"DO
kn:you can from	CMEJ6q
kn:you can pay	kL<II6
kn:you cancel	2C5X9j
kn:you cancel by	?J7]JV
kn:you closed	TFRU=L
kn:you contract	-<dM8J
kn:you contract by	<K,h8d
kn:you contract starts	LJ,HJu
kn:you cut	+?IHU_
kn:you dated	RK-X-a
kn:you dated you	Z?YFBE
kn:you day	@NTDNY
kn:you debit by	P6:=Ma
kn:you debit ends	C9VIAV
kn:you deliver	FBbH4W
kn:you ends	ECk>H>
kn:you ends by	aKKDEI
kn:you form by	1I??Jc
kn:you free	AKaGW:
kn:you from	Q[7B3_
kn:you from by	<G.YeP
kn:you goeson	@0_=1U
kn:you goeson by	3JdB.J
kn:you guarantee	>ZUCEK
kn:you guarantee by	GMDKFb
kn:you if	(7^BE]
kn:you if by	3IUH?g
kn:you if you	;BAIdS
kn:you instalment	JTf>?A
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV??Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	9K]KJK
kn:you insurance ends	NFjCB8
kn:you insurance leave	EEUA@T
kn:you insurance renew	9=ADJf
kn:you lateby	J7CV<b
kn:you lateby by	nBg?5&
kn:you lateby day	OAn@;2
kn:you leave	V>d;3?
kn:you money	iSDE:<
kn:you money before	dI]LF2
kn:you money by	4>VB=m
kn:you money ends	R<aLK=
kn:you money from	>@@OMk
kn:you money owed	=LINLe
kn:you money pay	<HLMLg
kn:you must by	DIY4c3
kn:you must not	<bZC@@
kn:you new	OY+@ZH
kn:you new bill	=AJOJg
kn:you new by	<INJaP
kn:you new debit	EgLMF6
kn:you new owed	;a?OVE
kn:you new visit	LMJOd;
kn:you not	F9T?^N
kn:you not before	IHaZ2D
kn:you not you	?AXA;T
kn:you owed	GHNH&g
kn:you owed by	ZDIDh%
kn:you owed money	1CLNNp
kn:you paid	3F9LHw
kn:you paid by	6BaK?^
kn:you paid money	=NMPOe
kn:you pay	SX3A8U
kn:you pay before	KC8>;_
kn:you pay by	s<eB4'
kn:you pay lateby	RGC<;X
kn:you pay money	A.?MLj
kn:you period	FEaa66
kn:you permit	NYFT3V
kn:you permit by	ADcEf'
kn:you permit ends	FIkKE9
kn:you please by	RHGOY8
kn:you premium	]7?GEN
kn:you premium by	bGBB=K
kn:you premium money	K>ELKa
kn:you premium period	V[^MK:
kn:you price	@I^FHH
kn:you price by	]KFL5Q
kn:you received	TXVF^5
kn:you received by	KI6=O^
kn:you refund	>JBF:m
kn:you renew	79ISM^
kn:you renew by	>JPR6Y
kn:you rent	a.MCSN
kn:you rent by	RG^F4G
kn:you rent ends	=IRKHT
kn:you send	65:AOn
kn:you send by	ZK5Da>
kn:you send owed	8=EMXa
kn:you starts	;R-EZT
kn:you subscri	M3[33Q
kn:you subscri renew	Db4AHP
kn:you tell	"a>MUa
kn:you tell before	LM>Je4
kn:you tell by	EA=_TJ
kn:you trial by	HIIX>Y
kn:you trial ends	DGhKF<
kn:you valid by	DJ^C5K
kn:you visit	J:"C^U
kn:you visit by	?L]FGU
kn:you visit you	aGDKNG
kn:you we	J*K4+k
kn:you we by	?DR5XT
kn:you we from	JEANEi
kn:you we you	<A5JU_
kn:you week	WCME4R
kn:you year	J4XA2[
kn:you year by	;LTI?^
kn:you year ends	EFtJ@/
kp:after	ECW>YM
kp:amount	ab:?GN
kp:apply	W?*EY]
kp:before	[FT9TJ
kp:bill	vG+A4X
kp:born	#5VAY[
kp:can	b8I;TQ
kp:cancel	#RH><t
kp:closed	L4=;Za
kp:confirm	31?>Au
kp:cut	_S57F^
kp:dated	fBI@JI
kp:day	@@U8ZW
kp:debit	TyJY?0
kp:deliver	W?K?TJ
kp:discount	M.CJMb
kp:dunning	Y>LCMK
kp:form	:SCGhL
kp:free	3G/^Qh
kp:from	;IaKUJ
kp:goeson	2dIxF;
kp:guarantee	:Lz3=9
kp:instalment	mfJCD-
kp:insurance	;TpK7G
kp:itself	6r4x:9
kp:lateby	NIQ?XN
kp:leave	4VVxF=
kp:money	k[:K9O
kp:month	<Ua_CE
kp:must	JHT:aN
kp:new	/a9]cL
kp:offer	'GK@Bz
kp:owed	mX5=LF
kp:paid	J=R6ZU
kp:pay	t[66PC
kp:period	VaNQC@
kp:permit	.CzHM=
kp:premium	lj?L/<
kp:price	EWNa:P
kp:received	I<MJ:j
kp:refund	(1>1H~
kp:renew	/FK~4=
kp:rent	MKcIJC
kp:starts	8@pLU6
kp:subscri	GWDkR>
kp:tell	=HEJa[
kp:thanks	@I@<Va
kp:trial	6JfbV5
kp:unless	G3a7TN
kp:valid	,?~G6/
kp:visit	E5U6oB
kp:want	0JVnDI
kp:week	7YR7^M
kp:within	2BZ=aW
kp:year	8[_a?F
last	GEg<@f
n:!	MCKF2a
n:%	66o=:Q
n:.	JWTB:X
n:;	JN;HO^
n:?	A[>Y<M
n:a	R4RJCa
n:aan	a9487a
n:aangifte	>EFMDf
n:aankomst	@A8Ie@
n:aanvraag	]HU@Q<
n:ab	;LCCAk
n:abbuchung	Wh0?;'
n:abc	<EZJFM
n:abgeholt	BG=MDn
n:abgelesen	;EDLHo
n:ablauf	K;^>1H
n:ablesung	A=:K;m
n:abo	FIg1=U
n:abonado	8FDJIj
n:abonnement	H=DX6e
n:abono	-4TC>r
n:about	4MMGQa
n:above	XM<LDc
n:abre	:F4D:q
n:abrechnung	=KCMJk
n:abrechnungszeitraum	?K8IDp
n:abschlag	IaFIFJ
n:abschnitt	;L;Eaa
n:abzug	gGGIH;
n:acaba	R9s>1-
n:accept	V>4Vi/
n:acces	?Gh<;;
n:accident	=FDKFg
n:acconto	2;KILq
n:account	M[9K=[
n:accreditata	6@DG@j
n:accredito	@;CMAm
n:acheté	JLGOLa
n:acompte	>DMNMf
n:active	??_F@K
n:activity	DL@LIf
n:actual	RBQ>:V
n:ad	GH>ZA^
n:addebitata	@U@LBV
n:addebito	3l5B@?
n:added	0>:IAo
n:addres	=I0HFm
n:adeyemi	4i>F^5
n:admission	8I>D;m
n:admit	:CaJ:P
n:admitt	CJ>MDm
n:adult	DF_I<J
n:advance	Q@>JFY
n:af	)bh9P0
n:afgegeven	CC8H@k
n:afgesloten	YH5EAa
n:afschrijv	<jGJG:
n:after	T=[9@P
n:again	O>EAUX
n:agent	NG:CS]
n:agm	KC4A,i
n:agre	MCWA;T
n:agreement	CFF=Pb
n:agua	<GBKGl
n:ahead	aC8HTF
n:aid	9C[GTH
n:airport	FMCNJa
n:al	I>SGOW
n:all	aUL;CF
n:alla	I8fFIA
n:alle	;DZESM
n:allgemeinen	HK@FCd
n:allow	OBSF9R
n:almansa	bGLLL?
n:als	aFXU57
n:also	kMM[<(
n:alta	9=>I?n
n:alter	CIKNJb
n:amount	c-BGAP
n:an	JDI?Ka
n:ancora	=KdBV<
n:angebot	FK>HCc
n:anmeldung	8G3=iK
n:anno	=B9@We
n:annual	I@4=Sa
n:annuale	FB@JJc
n:annuelle	<5UB;X
n:annulée	DLDEJd
n:another	L>M=4a
n:anreise	7A8HeB
n:ans	<KdG<H
n:answer	1L?37r
n:ante	f2ERa1
n:anterior	<EAJGj
n:antrag	@I:GZY
n:anual	2;fC9F
n:any	Y9NILK
n:anyone	?NHMAc
n:anzahlung	P>GK@W
n:apertura	@J=HYY
n:app	FB,W_B
n:appeal	-J<?Za
n:appear	:LDK8o
n:appli	?EaHHR
n:application	1H3CY_
n:apply	9I8I8t
n:appointment	5AKF^K
n:approv	2AQDU]
n:approvato	DJHNBf
n:apr	aAQE9C
n:apre	GA;<8n
n:aprè	9:mP48
n:are	i5H:DN
n:area	LLHOGb
n:arequipa	AF@LFj
n:around	67ID-r
n:arrear	FBDH<a
n:arriv	L@0A+v
n:arriva	SC_F<J
n:arrival	3;0DfB
n:arrive	B6T<Aa
n:arrivo	?B@HbC
n:arrivée	@@5GaG
n:arrêté	DJ;GEh
n:as	,TUDDc
n:ascensor	aFGIFD
n:asked	SF2E6_
n:assessment	DE5HSa
n:at	I=@ADp
n:attend	UKDG9a
n:attendu	kEGJJ6
n:attestation	@IaNJK
n:attiva	JKbJDF
n:au	J?XJHV
n:auction	3I=L=u
n:auf	B1e89P
n:aufnahme	MMBOLc
n:auftrag	JL>NHd
n:aus	,<_FG^
n:ausgabe	<;7KCo
n:ausgeführt	=E>MHl
n:ausgestellt	AFIJ=o
n:ausgleich	]^EB=9
n:australia	BMOK>c
n:austritt	AFK^<P
n:auszahlung	)9>G<y
n:auto	LaDb@<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	5k@FF<
n:aux	CPTE?R
n:available	6AU@=^
n:avant	Y+L]X:
n:avec	>DaE;W
n:avenue	JMKOBd
n:avez	aEJGa0
n:avis	=:BAAq
n:avise	=L@Jc>
n:aviso	EH>QEc
n:avoir	>JJMLf
n:avviso	9;6AAq
n:award	YAJE3S
n:away	O2L<E]
n:año	ZHa8GF
n:b	C2^?GT
n:baby	EC9H/m
n:back	D:?>aY
n:baja	2B[d.C
n:balance	QHIH;]
n:bancaire	WN@HAY
n:banco	Ma6@UA
n:bancomat	CJKNMa
n:bancontact	;W@IBa
n:bank	Oi(BJN
n:bar	-E=ITl
n:bath	=KaL@T
n:be	HTY=EW
n:bedingungen	KI9GFj
n:bedrag	aL8B;T
n:before	B9UCWW
n:befristet	<EX>3S
n:began	4C,F@|
n:begin	<@"DUi
n:beginn	H7/COa
n:beginnt	DG4G:t
n:begint	B@=FeD
n:begleichen	pFIHD5
n:behandel	@DGMHh
n:behandlung	;I?LGo
n:bei	_?RBV<
n:beim	R[?E8]
n:being	I<[A7U
n:beitrag	7_@H>]
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LD^
n:below	LZ@HVL
n:benefit	O?aIDK
n:bereit	>AKE?f
n:bescheid	OG=G>j
n:besteld	CDCNDn
n:bestell	FBEJCe
n:bestellen	<F;7ZY
n:bestellt	KA:H;d
n:betaal	uGI?<.
n:betaald	S<L?7V
n:betaaldatum	RM8==S
n:betaaltermijn	W9>FGP
n:betal	Yb';/@
n:betalen	T84<5X
n:betrag	Xa<;7B
n:betriebsferien	FM=JDf
n:between	6F>JIq
n:beurt	4;=I]M
n:beyond	?MfID=
n:bezahlt	35EGBv
n:bezwaar	9MC@UX
n:bien	U><IAa
n:bijdrage	e>BFEA
n:bike	XF>J:Z
n:bill	M;JE<g
n:bin	@EHL^I
n:binnen	Z<<@^@
n:birth	JMHNLe
n:bis	N7RSWI
n:biscuit	9AIJCo
n:bisher	KL9KJh
n:bitte	gAJTT"
n:bizum	kKC?88
n:bleibt	8IJA4i
n:blijft	W@&?7d
n:bloccato	>F7F=p
n:block	BL:L_N
n:blood	<C;BWT
n:board	9@4F__
n:boat	GNENHf
n:boiler	N<PDSP
n:bon	;D_J:Q
n:bond	CA[F:R
n:bonifico	T*;>8[
n:book	:=X?Fa
n:booster	4<8IfR
n:born	DIBJFn
n:both	^I=IPQ
n:bought	8<5F:}
n:box	C3P>Ce
n:boxe	;D@I^Q
n:boîte	JC:C]T
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	NGH>eE
n:brest	KKCMFb
n:brief	BC5OTa
n:bring	QD<AHY
n:brought	<CHJ[U
n:buchen	RkACC%
n:budget	DLHOKd
n:build	?K=LGh
n:bulletin	TA>J6a
n:bureau	aHHH>V
n:burgo	FM>=Di
n:busines	ZCRB:L
n:but	_KaC9>
n:by	aDAJaG
n:c	ERH<P[
n:caduca	16qA5>
n:caducidad	=<mAE:
n:caja	H[4@6]
n:calendar	aG8K[>
n:call	M5DPOV
n:calle	GHFK@g
n:came	ND7I<g
n:camp	2B6ChB
n:can	K=17^a
n:can't	9HkJ:G
n:canada	I>];5R
n:cancel	2A"qRG
n:cancelado	VB27@e
n:cancele	FM@_IF
n:cancell	*7FZId
n:cancellation	8D6VUT
n:canone	R^5E6N
n:car	C=[B:W
n:care	CD^E4U
n:carga	<a=IDN
n:cargo	I[6V;H
n:carnaval	JJINDb
n:carnevale	EI>JQX
n:carol	CMFF?d
n:carri	5;KC6_
n:carta	<l_<80
n:carte	PZ.<T_
n:casa	5J>@_]
n:case	MCGeMG
n:cash	Y@:DON
n:cashier	CLCL<l
n:ce	Ha]8H>
n:ceas	@DnHB4
n:cease	>AhK?<
n:centrale	@C_A5P
n:centre	9KXFMU
n:centro	EG>IaQ
n:ceremony	>J@MVW
n:cerrada	DLDKBf
n:cerrado	?F>I=k
n:certificate	>AM@VX
n:cesserà	AE]G>J
n:chang	P?DG.c
n:change	+;X<UU
n:chaque	?;9@Tj
n:charg	Kc#>=Q
n:charge	CKB6Lj
n:chat	=DAEZa
n:che	)XR<RP
n:check	^Da<JA
n:chez	:>VSVK
n:chf	j0-E3H
n:chi	WJ=E6_
n:chiusa	?J:H;p
n:chiuso	@H;G=q
n:chiusura	GKEMHb
n:christma	EB6B1j
n:chèque	O8EH@b
n:ci	S>IN[D
n:cierra	O5b>6K
n:cierre	_D9LBM
n:cita	9?AG[T
n:civil	DK_M?F
n:claim	KY7@SV
n:clas	09]:TI
n:class	=J@L?p
n:classe	KNLN9g
n:clean	8AIK9k
n:clear	c=-@;T
n:clerk	]LGL>L
n:client	aA5Z8J
n:cliente	[CD[8L
n:clinic	3EEEZV
n:clos	T9VAGS
n:close	A7Uha5
n:cloud	AGYD>S
n:club	O=VILP
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	JB9CT[
n:cobro	ZLDF=K
n:code	J@S8HT
n:collect	]b">IC
n:collecte	CIFM?i
n:collection	aNIE>G
n:com	b@U;2I
n:come	OIJ3=^
n:coming	U9/D+^
n:commenc	6C5G?w
n:commence	DI1IX^
n:commencement	DF?K9r
n:commission	AI@JCd
n:committee	WH;J5Y
n:como	X?Fh2=
n:company	7aTKCH
n:complaint	@I?J;k
n:complet	0AdH7P
n:complete	9KWHPS
n:completion	WC8IAT
n:compra	6?Y@:^
n:compte	Q^1a:<
n:compter	897H<{
n:compteur	FF@AVa
n:comune	?C6H2o
n:concedida	7ABLGk
n:concepto	ADKKKg
n:concert	HC7HK^
n:conclud	9EsE>2
n:conclude	BElGB6
n:concluye	E>fHB=
n:confirm	NI7HcG
n:confirmation	;D?D<j
n:congé	BL8><j
n:conseil	KOLO7i
n:consommation	HKGOMd
n:constaté	@NKNCf
n:consumi	AHBNIl
n:consumo	D>COKk
n:conto	<f2;0P
n:contract	,AQD8c
n:contrat	/=a5>Q
n:contrato	R?=PMc
n:contratto	99SM;Y
n:contribution	NH8G<a
n:controllo	D7<@hB
n:contrôle	=AQJYS
n:copertura	@Gh??>
n:copy	6GRGCe
n:corner	[G@MDN
n:correct	<HHMHe
n:corso	N8d<,E
n:corte	MC?H<i
n:cosa	_bEEE.
n:cost	FH;HZW
n:cottage	AK<MIk
n:council	@EOG;b
n:count	<B8ETd
n:counter	U;LDPO
n:county	JL?M@f
n:coupon	RC4?/p
n:coupure	MJBE;f
n:cour	4>N=Ai
n:courrier	EEGKJg
n:cours	?LEL[R
n:course	6C>I3t
n:court	P<L;RS
n:couverture	CFaI=E
n:cover	G?VA<Y
n:coverage	4ARBFZ
n:credit	C:VE1c
n:cros	AMGMKd
n:cross	DJIMFc
n:crouch	JKDNIc
n:crown	4C9JfC
n:crédit	GELLIb
n:cs	CMEMIe
n:cubierta	;FfB:B
n:cuenta	Mb/@2T
n:cumple	IGhDH>
n:cuota	KH<GB_
n:current	L;VCPP
n:curso	=EeF7G
n:customer	GJ:MIi
n:cut	jG8G6K
n:cycle	=;;HGm
n:d	->WC9]
n:d'effet	GH<LFl
n:d'envoi	=IDI@i
n:d'expiration	?F[KJI
n:d'hiver	=EWH;W
n:d'ici	g)>XU8
n:d'inverno	=EKKdA
n:d'un	Z?>HaP
n:d'échéance	W[OIF>
n:da	:ORObD
n:dag	B7])OR
n:dagteken	=F@LCt
n:dal	=TBFFc
n:dall	BI@G;j
n:dalla	8VAIIa
n:dalle	AEDFFg
n:dan	<PANe>
n:dance	BGBICf
n:dankend	E@ILL^
n:dans	VBFX8R
n:dass	PM;GBc
n:dat	UJ:ZKM
n:data	Ec>?:V
n:dated	PD;F>l
n:datum	E/@9][
n:dauert	CJfD=H
n:day	TFKE4[
n:days	W7X66R
n:dd	TG>M?a
n:deadline	Q2*Kl;
n:deal	2@aEBP
n:dear	c?EDBE
n:debe	aAX;4M
n:debit	Uc&=?F
n:decision	4I>ANi
n:declan	@H=>M_
n:declaration	<DTEaO
n:decorrenza	7=bA2K
n:deduction	v9:F9/
n:deel	Zd:I<1
n:deine	JM==Hj
n:del	CELGOa
n:delinquent	h;1GAE
n:deliver	BE4E]S
n:deliveri	AL>KAg
n:delivery	R=RB=W
n:della	8?QE>a
n:dem	VVR2FN
n:demand	UF?H@V
n:depart	>K<LXQ
n:departure	AD;KOa
n:deposit	RH6CQX
n:depot	TM=KO[
n:depui	KA1C2t
n:depósito	48fG@N
n:dernier	59GY(g
n:dernière	<WcH>=
n:derrama	e^6ID.
n:derzeit	KDgEGD
n:des	U7>CI[
n:description	K@KKJ_
n:desde	7M.?=~
n:detail	(B_EcH
n:deuxième	NECMCa
n:devi	EI=KRe
n:devuelto	<JJNJh
n:deze	aGS?T9
n:di	KG?R^K
n:dica	9HOLWK
n:dicht	DJ9G4o
n:did	.K7JCw
n:die	BC4KLk
n:died	FKFLEb
n:dienst	FJFMCh
n:dienstag	8>8@i=
n:dies	C;mZ;7
n:diese	PCTO_>
n:diesmal	;YD[HH
n:dimanche	@HDLYQ
n:dinner	GG=FXQ
n:dinsdag	IF:Bn9
n:direct	.X4?U]
n:disappear	8>aIaA
n:discharg	_G4F:a
n:discharge	YG5I3Y
n:disconnect	5EgMJA
n:disdetta	<ABk=I
n:district	5IAF6n
n:dit	dGY8D<
n:do	i&N7L;
n:dob	<D8J=~
n:document	?J@KW]
n:documento	<L?DaR
n:doe	JC=eT8
n:doen	ES?AIZ
n:dom	FGBKDc
n:domain	5BY:Ca
n:domiciliër	3c7B:M
n:donc	;FM_QE
n:donderdag	W<8B_D
n:done	C=I@S_
n:door	BV%NHg
n:dopo	U<1BaO
n:dort	?KEGaQ
n:dos	bR?HW<
n:dose	&50CeY
n:dossier	EK?NGe
n:down	=<YAKV
n:dr	F?7GaP
n:draft	WV6C=R
n:draw	+C9H2~
n:drei	MCHABa
n:driv	2I8EcS
n:drive	3E[DMM
n:droit	>EXB:V
n:drop	Q:=@cG
n:dropp	<K;MFq
n:dt	a:6E4S
n:du	;RHEGl
n:due	X?D@aF
n:dues	=^@K?S
n:dura	AMf?<G
n:durata	LKfLD?
n:dès	:>VD<^
n:débit	Dd8EAL
n:débité	:kBJI7
n:début	@A?F>h
n:décompte	JJGNKc
n:délai	a:GX1C
n:délivré	DI4LEq
n:délivrée	HGBMFc
n:départ	@G3J^R
n:dépôt	BY8J@Y
n:día	aH5VX?
n:días	N>a?;H
n:dû	GX>F7R
n:e	b>ZCE?
n:each	Ya3D<J
n:early	EG1JBo
n:earn	9IaIBF
n:easter	;LBKV^
n:edition	>EHMEl
n:ee	;JEG=h
n:een	6AE<5s
n:eerst	<XJGA]
n:efectivo	CIDMHa
n:efecto	]:>>0W
n:effect	.A_B2T
n:effective	M=IB9_
n:eft	DICJAd
n:ein	Q]RXR/
n:eindafreken	CE>MFh
n:einddatum	89v@6/
n:einde	DFoBB5
n:eindigt	I1Z=8P
n:eine	ZHV?=K
n:einen	_A]C:G
n:eingang	P>9TRP
n:einkommensteuer	JLIMMa
n:einlösbar	8C^>RE
n:einschließlich	XAE_N7
n:eintritt	BG?MFl
n:einzahlung	R9FHFU
n:electric	aJGM@R
n:electricity	1?ZCPT
n:elle	YNgIH7
n:em	5>XFEX
n:email	>H:XO]
n:emergency	DMFLHe
n:emessa	DEFK>l
n:emesso	@CCKAe
n:emisión	4@SH=]
n:emissione	=>UJ<]
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	AD>I^N
n:employer	CMEOLe
n:employment	EJEKDe
n:empty	DG*@Ne
n:en	G<MKQa
n:encaissé	8HLONj
n:enclos	?MIKK]
n:end	E?TF=Y
n:ende	A7OA3Z
n:ended	*@1B=z
n:endet	C6aZ)@
n:ending	RIg=;B
n:ends	)<pC5G
n:energie	KKELJa
n:engineer	5A<JZU
n:enter	DHQF>a
n:entrada	@B<GaF
n:entre	@EEJ2s
n:entrega	9A6FUZ
n:entregado	CGENAj
n:entretien	@CTEaF
n:entrichten	mGEIE2
n:entro	d-A]^1
n:entry	aGQF8M
n:entré	KLIOIa
n:envelope	dGEIM?
n:envoyé	BIBJ;j
n:er	^>0M5Z
n:era	3>;J>t
n:erfolgt	9WAJHd
n:erhalten	+9CHEu
n:erinnerung	DFGHFa
n:erlischt	:Ala<,
n:erstellt	=H=M@l
n:erstmal	<be3E9
n:erwarten	lAAJY/
n:es	O@AWZN
n:esce	CE=J<m
n:escrito	HH7QSW
n:eseguito	;;4IaQ
n:est	],U.BX
n:estar	aE6D;P
n:estimat	9AEGNb
n:estimate	1I8G>s
n:estratto	HEEKJd
n:está	ZHUF@P
n:et	PIG@TS
n:eu	FJ<MDh
n:eur	aU4@2K
n:euro	X='<"j
n:even	WA09J_
n:event	RJ=K[I
n:every	EA4F]Y
n:everyth	7L@G@i
n:ex	ELGHIa
n:exam	+@5DaX
n:examen	9D;CXT
n:examination	0D6Ja^
n:example	>@hN7@
n:exchang	@G<JCi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	lK8E>8
n:exp	*1p:/>
n:expect	_9HD)Q
n:expedición	ILEMGf
n:expir	-7g@6O
n:expiration	.6fA7F
n:expire	;2g?Y<
n:expiry	,=mB>A
n:extend	>Jd=FG
n:extra	L;9GUY
n:eye	BI;MWY
n:f	E:LEVZ
n:fa	aIGLBC
n:factura	Q1<BQZ
n:facturado	EHGNKh
n:facture	DQDIGc
n:factuur	L;>IDc
n:factuurdatum	P=AF@a
n:fair	;KJMYS
n:faire	dIFPD>
n:fait	<>*D-}
n:fakturadatum	;G@JBm
n:fall	c6?</K
n:famiglia	:FELDk
n:family	:EHLFj
n:far	>JfJCI
n:fare	8GOC]_
n:farm	9HIGBk
n:fase	EKFNHf
n:fattura	)U5F@n
n:fatura	-FEICr
n:february	eGPI@<
n:fee	[11=>T
n:fees	k:2D;=
n:fell	EJALBa
n:fenna	DDaD?D
n:ferme	ZF;IAY
n:fermeture	LMFOFc
n:fermé	HI5KBt
n:fermée	BG>L?n
n:fest	g?NG>B
n:fetch	GDYFbB
n:fibre	DLLOJa
n:field	?IKJ^K
n:file	MS:<ST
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
n:finit	@>s?;-
n:fino	R6TVIH
n:fire	?J_K7L
n:firma	g>OB1?
n:firmado	9F?=cO
n:firmato	9D=BaU
n:first	YX6?LM
n:fissata	@BFDdI
n:fitt	G@3G4p
n:five	WJKD>S
n:fix	XL]C9?
n:fixed	??UCNT
n:flat	;DSETT
n:flight	=J:M;t
n:flue	AKHOJg
n:fly	3@U?ZS
n:flying	YE;J<U
n:follow	Oa1F0T
n:food	:GCM@j
n:force	3B_C3P
n:form	P>'T]G
n:formule	C>AY9b
n:forward	7DAGZd
n:four	@FU@-i
n:fr	C[4>bD
n:frai	1CPNdG
n:fram	>FaKAD
n:frame	ELmG?6
n:frau	@F:K6s
n:free	<3O2Fc
n:freitag	VC3]WB
n:fri	X8*H_B
n:friday	V:aPQA
n:frist	a<*3*[
n:from	?SCEFi
n:front	VI=HYI
n:frost	[@8J;V
n:frühesten	?d=EEV
n:fue	<;;EAp
n:full	Q<MCVQ
n:fund	TBR@,Y
n:funeral	<HAJ:l
n:further	ZG8LJR
n:fällig	WaZ=B6
n:fälligkeit	YMO;)J
n:fälligkeiten	v1@C12
n:fälligkeitstag	R>?HAV
n:fête	ZKMM@[
n:für	]-#TZM
n:g	8H0KCt
n:gaat	Ch":3^
n:garage	b=YDM>
n:garanti	8@X6UP
n:garantie	@T[A=I
n:garanzia	;GqE=-
n:garden	7II?5f
n:gas	JB<EWX
n:gate	EAVH4a
n:gave	QJ?G@X
n:geb	BD/KC~
n:geboren	FFDHFe
n:gebühren	W8JGJN
n:geen	[7DF?T
n:geht	<7lW.?
n:gekauft	AE?KFg
n:geld	fH"+?R
n:geldig	<CL>6a
n:geldt	7GJAVT
n:geliefert	<F;KBq
n:gemeente	>G;J9l
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=D@l
n:geschlossen	<HfB2B
n:geschrieben	@KDMHc
n:gesendet	GG?G=j
n:gesloten	FG<I9q
n:gestione	HL>LDe
n:get	K>a;KN
n:gets	eMG?Q=
n:gewesen	7<@MGl
n:gibt	<I>FLj
n:gift	RF=H?X
n:gilt	P=d-)O
n:ging	;?BKBk
n:giorni	N8XE;Q
n:giovedì	P?9P_D
n:give	aEAQ0M
n:given	WC)U%g
n:già	3<?E1v
n:go	i.K=#S
n:goes	XZX<-C
n:going	LFPK@U
n:gold	IH@IAe
n:gone	*AaB4Z
n:good	A8b>;N
n:got	WF5EQT
n:graag	fB9=Z+
n:grace	lE=[?-
n:grant	OBBC9c
n:grati	2;>1Zk
n:gratuita	=I2;fT
n:green	9JKFXR
n:gros	8JAMKh
n:grundsteuer	e;=HBF
n:gst	;DDDDi
n:guarante	;FjG=;
n:guest	DMBH=g
n:guthaben	AFFIJc
n:gutschrift	AJHMGc
n:gym	>[iKF:
n:générale	:D>E[L
n:gültig	AEVB:Y
n:h	QB]F'R
n:ha	bD_H=8
n:haben	T6,1T_
n:had	D[3KA_
n:half	_R)AWH
n:hall	3AOCQ_
n:halv	Y=LMKM
n:hamburg	GJ<L:n
n:hammer	EI?NFi
n:hand	M@9ZRW
n:happen	g[:D@:
n:harbour	:@KY8b
n:hasn't	VH?[6T
n:hasta	X-S[O@
n:hat	7?QF0n
n:have	eBTNB<
n:haven't	VHQNT?
n:health	5a<CgI
n:hear	O?.SZO
n:heard	cI>K@W
n:hebben	7=<AYf
n:hebt	??5BRa
n:hecho	>EDKEf
n:heeft	@DFHCe
n:held	c='F%V
n:hem	5A9B^W
n:her	T>4<VY
n:here	VEZ@FM
n:herinner	8@DL>o
n:herr	@KCLWW
n:het	gHEBPD
n:heuer	[B^D@@
n:hij	CHFG7j
n:him	>E;BX^
n:hire	K?aA6J
n:his	V[+=UP
n:history	6>FK;l
n:hoekstra	FJKNNa
n:hof	CI[?>U
n:hold	Y:S9JM
n:holiday	N>RD5Y
n:home	C@:=Ya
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
n:hygienist	>H?LUR
n:i	BQYB4X
n:i'm	4JAJ?q
n:ice	@LPI9a
n:ich	U:N>CX
n:id	8=_Ce=
n:ideal	ACKLDg
n:if	L=B6aW
n:ignore	4KCKGk
n:ihn	_VT8F9
n:ihnen	A:D8Rc
n:ihr	E7SFEa
n:ihre	5MQLQZ
n:ihrem	Ta?IU=
n:ihren	5G[XW@
n:ihrer	EA9B[R
n:ii	a;5J:M
n:im	HSG:^Q
n:importe	a<?@9S
n:importo	Ka<DCI
n:in	D@<EWg
n:incasso	5S>GCZ
n:includ	VBT[M@
n:income	6GEGba
n:increase	8FKMMl
n:ingang	>FBG?m
n:ingangsdatum	EB9JBo
n:ingreso	Z??GEP
n:inicio	2@@ETa
n:inizio	DF6G:t
n:inleveren	9F^5c0
n:inspect	7D[D4W
n:inspection	5;JBSZ
n:install	79;HAo
n:instalment	bE5DAL
n:instead	CNINId
n:insur	<GLE<]
n:insurance	0>J8>j
n:interest	M9RGAW
n:internet	BIWH<a
n:interview	@J6HaK
n:into	19OI=k
n:intérêt	7TJJHY
n:inv	;HGLJl
n:inventario	FL>IXS
n:invierno	AN9I<k
n:invoice	MA;IDf
n:isn't	RJR8@T
n:issu	/F8IA~
n:issue	NCQF8Z
n:ist	J1Y8eE
n:it	a@IEGP
n:it's	^9i=;7
n:its	O<W?EL
n:itself	RZ3?:U
n:iva	<c^KI7
n:jaar	;9a1-U
n:jaarnota	FH=KCg
n:jab	=G;GZ_
n:jahr	PSN:AP
n:jahre	?I^G?L
n:jahreshauptversammlung	@D7C^S
n:jan	RF<LFV
n:january	MWDJ>U
n:je	JY3CZS
n:jetzt	9YN:7Y
n:jeudi	?GAH_J
n:join	2H4D8|
n:joint	OGR?aH
n:jour	K<UPUE
n:journey	>I]I7X
n:judg	BLDNDf
n:judgment	DLLOMa
n:juev	ADAJcJ
n:jullie	IG9HP_
n:jun	gD<FA=
n:junta	A:9DaT
n:jusqu'au	G-TYBQ
n:just	NR/KWU
n:k	V=XG>J
n:kan	O=8SaE
n:kann	AK?7^[
n:karte	:4:HFu
n:kassa	[GPDS<
n:kassel	IICKGc
n:kaufdatum	AI:MDn
n:keep	U3B<MX
n:keer	WO@D7_
n:key	[C^@K8
n:keys	?GdLQ@
n:kg	3@;I@q
n:kids	JLCL>a
n:kindly	^KG@a2
n:kitchen	XAW?UC
n:klaar	;]:>8a
n:klasse	<H>LAm
n:km	;JAJ?p
n:know	0FWXa%
n:kom	^EBDX;
n:kommt	,J+?ZY
n:komt	X62AWP
n:konto	^P5S8E
n:kontoauszug	DJHMId
n:kontostand	?CBK<p
n:kr	[H;JAJ
n:krijgt	;A>?5p
n:ksh	hA<K9@
n:kundennummer	ELINJd
n:kunt	9H_3EX
n:kwh	5=kGGC
n:können	.MHDaU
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
n:l'étude	fBJK=>
n:la	ZS8KJU
n:laat	:EYPa)
n:laatst	6E@]6]
n:laatste	O*XW@L
n:labour	?GmH:>
n:lady	SL;KFX
n:land	RE6E^H
n:landlord	_D<C;R
n:laps	/@bB:M
n:lapse	1F]G?M
n:larkmobile	EA?JCq
n:las	H>OBNW
n:last	H<P;5h
n:lastschrift	9XDHCU
n:late	N6JC,^
n:latest	hBG2K?
n:laufende	@Ha69K
n:laufzeit	=A^/5T
n:lausanne	IJELFc
n:laut	=IFLGe
n:lavori	DLCGJc
n:lavoro	CHEL?i
n:league	=JDKAg
n:lease	=6L8P]
n:least	aGKF<P
n:leav	LMD2QZ
n:leave	?<GS"q
n:lectura	<BBL6n
n:left	+:aF'_
n:leistung	9CIJBm
n:leistungsdatum	5DCKCk
n:lena	F@_H@Y
n:les	DR?.RZ
n:lessen	;KHNBh
n:lesson	D6T=aO
n:let	GJSO[2
n:letter	R>3<Fa
n:lettura	AG?IRX
n:letzte	GX15%f
n:letzter	O.aE*O
n:lever	;G8FSY
n:ley	CD5CAq
n:li	MFA?ZR
n:library	OFUI]?
n:licence	BFbDCJ
n:licens	<HS@LV
n:liefst	QKDAj2
n:liegt	9HTY1T
n:lieu	<Q8EXT
n:lift	IAUE2_
n:ligne	3F;@Ra
n:ligt	=D>E:m
n:like	eJ^GU*
n:limit	aC5H:S
n:limite	a9VQBB
n:line	+?S<?a
n:liquidación	JOBOLc
n:list	2AJ8Kc
n:little	<HIL@h
n:live	AK7JBl
n:livré	FIAK?i
n:llega	@GVF;_
n:llegada	HIFNaC
n:loan	W9CDUS
n:local	@?=NaS
n:location	BKeKI>
n:lock	,4d=i4
n:lodg	=>3JXf
n:lodge	WF9HUV
n:loi	HGCLEe
n:look	QC3AVV
n:loopt	J-X42Z
n:looptijd	=DeB:E
n:los	U9>=L^
n:loss	>MHMFf
n:lost	;FaHDL
n:lot	ZH;J;Y
n:low	BK=NCf
n:lundi	?I;[5e
n:lune	DBICbF
n:lunedì	EE;AYO
n:lyon	GJDMGf
n:längsten	ZCW=6T
n:läuft	9Kb58J
n:lì	HICNIf
n:límite	V;UV@H
n:m	J:^RQ@
n:ma	S?-K^C
n:maak	j@@@P5
n:maandag	AE9YQU
n:maanden	=2VE?[
n:machine	@GJIG_
n:made	6A-?Rz
n:maestra	RK>C]:
n:mahnung	BCBJBe
n:mail	"9Z=Jf
n:main	@A^[<?
n:mairie	]JHH9]
n:make	a?OAAJ
n:maken	?BFD9m
n:mal	9X;[BP
n:man	PH9DSU
n:management	RC9DMT
n:manager	A<5=El
n:mandat	8fX?:>
n:manutenzione	GKBL/o
n:mar	OD>J@[
n:mardi	3=0AhE
n:mart	E<2?aR
n:martedì	W>S@YA
n:match	2E:KW_
n:matur	S=gB8=
n:maturity	B<s=33
n:may	FIaE:W
n:me	a?2RLO
n:mean	[A=G]9
n:medical	?GEHNa
n:medien	:==K^X
n:meet	O@8EBe
n:member	FXI8IX
n:membership	2=a7>V
n:meno	9:>A@p
n:mensualité	LV>D?Q
n:menu	<I6K7v
n:mercoledì	P?9T[H
n:mercredi	:CKHdL
n:mese	=HNC9a
n:mesi	A:]6;Z
n:met	N<WSAP
n:meter	:BOF<g
n:meterstand	6A;CbH
n:mi	3=45Y^
n:mid	JO=OIg
n:midnight	TD]D7J
n:mietbeginn	T?4BAf
n:miete	Yg;B59
n:mietzeit	;KWI?Q
n:mindestlaufzeit	9<a<;M
n:mine	?MGLf?
n:minimum	LCeIFE
n:minut	:F=I?m
n:mir	pC4U65
n:mise	<HAJCl
n:miss	UB2DQV
n:mit	;dU8UB
n:mitgliedschaft	JKa>FQ
n:mittwoch	Y@4R^A
n:miércol	=D:Ti<
n:mme	F0XF=R
n:mo	:A;aQS
n:mobile	>MYMKV
n:moet	^66Od,
n:moeten	D<8ZRT
n:mois	@UU/TP
n:mon	U:,7mE
n:monat	aZRDK6
n:monate	?@cY@=
n:monaten	HLiDL9
n:monday	ZI7FOS
n:money	r@>5.D
n:monitor	BImKD7
n:montag	HI@IQT
n:montanari	<GIMGi
n:montant	Em@A:<
n:month	MWC?FZ
n:monthly	bD4D9O
n:more	6G]CJ_
n:morn	ZH?K@N
n:mortgage	.J[HBZ
n:mot	2BiYE>
n:motor	GFOC@Y
n:move	H?QCLU
n:moved	,AEC_^
n:movimiento	;CILKi
n:mr	b<)BMH
n:mrs	:?2ELn
n:ms	[KDM@V
n:mulhearne	@D<LEo
n:mum	AKCELa
n:muss	SA,aPI
n:must	WAW?PJ
n:mutuelle	F>DMLi
n:muy	N;R[9I
n:my	d@0<?a
n:más	^::YS:
n:möglich	4B1aRY
n:müssen	F_a9R=
n:n	Sf<E<E
n:na	==Za0N
n:naar	W>3Z6W
n:nach	X8;?WQ
n:nacimiento	KLIMKa
n:nada	6cJQ>K
n:name	A?L@gE
n:namely	eNLNG=
n:namur	EH;MEk
n:nant	KNFO>i
n:nata	FGAI?j
n:nato	GHGLBe
n:nd	Qa6F<K
n:need	W3S?DT
n:neemt	?L<E4p
n:nella	FKHM>f
n:net	k73A8>
n:netto	S2=A;Z
n:neue	UA?IMW
n:neuen	:a[DR;
n:neuer	BZEJ<^
n:new	;aM@4Z
n:next	a4d9NA
n:nicht	gR"^.E
n:niet	S3%ZDa
n:nieuwe	7EJZ4^
n:nieuwjaarsborrel	GG>@]K
n:night	I?PAcE
n:nine	>L@KCg
n:niño	AL;IaS
n:no	I@FV<d
n:noch	6Cf2<T
n:nog	F;CYD^
n:noi	MU:P2a
n:non	a;QY5<
n:normal	T[5J;R
n:nos	5>.R4x
n:not	K;O/I_
n:nota	X[?F?H
n:note	=FCIaV
n:noth	O<.E.e
n:notic	=HALBh
n:notice	0<-p9e
n:notificato	CE@HCj
n:notre	b>WC7H
n:nous	U:6b@S
n:nouveau	P[@IDN
n:november	9BLOMh
n:now	_:N?DM
n:nr	?E-MGx
n:nuestra	aFIMFJ
n:nuevo	BD=Ah>
n:number	NA.;fL
n:numero	6;]?,X
n:nummer	FL9KIe
n:numéro	><UB8W
n:nuova	?@YH;X
n:nuovo	S?+5Hd
n:nächste	:MJ6YS
n:nächster	8YEGSO
n:né	IIEJGd
n:née	IIGLHe
n:o	[@<UMV
n:obermoser	:a9E:L
n:obra	9FTE1a
n:of	CKKDCi
n:off	NNaT8D
n:offence	.G9G@s
n:offer	6D1@Xk
n:offic	CNGNJb
n:office	EA?OX[
n:officer	:IRGcH
n:offre	JJ@JDa
n:ohne	^E2CUQ
n:old	HB@D9j
n:oltre	cGHSAB
n:om	CGYG<W
n:once	5HgJRC
n:one	UHQ81a
n:one's	3@LF6l
n:online	X?.KbD
n:only	"AZUJY
n:ons	:@OSOU
n:ontvangen	SO8;>V
n:onze	b;KB9P
n:ook	;;O<?j
n:opgehaald	@<;D;m
n:opgemaakt	7<9H:t
n:opname	ILDNCc
n:opt	<>8IcN
n:opzegg	DLAf@>
n:opzeggen	<ERg.2
n:orchard	NI=KAa
n:order	>XI@5b
n:ordinaria	XA<Fp3
n:ordinarie	l@KLM6
n:ordine	LKILHa
n:ore	4>aX9K
n:original	9C7J@q
n:other	YF4FHT
n:our	V?OOKN
n:out	CDU;7b
n:outstand	fIALG<
n:ouvert	HI<G=k
n:over	P-a="V
n:overzicht	I6IMLk
n:owe	VF<J?Y
n:owing	P@KLLW
n:own	=K?HP^
n:owner	OA=J7f
n:p	>=SCdG
n:pack	6HCIT]
n:package	XFgHD6
n:paga	u_@E?'
n:pagabile	e?688F
n:pagada	8@UFA_
n:pagado	I>?FBc
n:pagamento	C_8><T
n:pagar	PY:>@P
n:pagare	cHFZ>:
n:pagata	WD4BAZ
n:pagato	O>7C=d
n:page	C?DJaS
n:pago	ML6A>]
n:pague	cABIIF
n:paid	[CRE@W
n:paie	>_LNMF
n:paiement	]W>@BG
n:panel	8@Be8U
n:panne	FLAHCd
n:paper	;H7H3v
n:papier	>@9K;s
n:par	PZ"[,O
n:para	V6NTPH
n:parish	QJFI5d
n:park	/B=BWb
n:part	c.UQG@
n:parte	9_QC3U
n:partenza	6@;KdI
n:parti	QAQI;T
n:partir	.FGV-l
n:partire	KH3GIq
n:party	>H:A/l
n:parvenir	[E?SEN
n:pas	W;&@)p
n:pasa	=P@EUP
n:pasado	a@;KBS
n:pass	1@U>3_
n:passage	@GCLAm
n:passport	9BEDN_
n:passé	6?KC4i
n:past	_AaE@<
n:patient	?BPFVQ
n:pay	dV=F<L
n:payable	ZO7C?O
n:payer	MZS18Q
n:paying	YEJ=SL
n:payment	^Q,C:T
n:paypoint	gIINJ>
n:payroll	8=BDYk
n:pays	Ia9I<P
n:payé	O=:IBa
n:pedido	FKCM;h
n:penalty	cE<E=E
n:pension	J^FG2T
n:people	5MII:k
n:per	VN<K@Y
n:period	ICIQCc
n:periode	UBRN=L
n:periodo	-ASEBp
n:permanencia	=IlII8
n:person	BD<KJn
n:personal	EICLFb
n:período	XC=HG_
n:peso	>AHLJf
n:pet	D@9@Jn
n:petra	kIDH?6
n:phone	CF6GBp
n:photo	MI9IPW
n:piano	U;9I:W
n:pick	88-AcZ
n:pin	FA<K@g
n:pitch	>ITJ@X
n:pièc	9G]Fd3
n:più	H<5^WH
n:plac	)A8E_[
n:place	LAHC;c
n:plann	Aa9=PV
n:play	9ITH;[
n:plaza	@ECJCi
n:plazo	W+P.QL
n:plot	FJeI>C
n:pls	kKFJ>4
n:plus	Q@bRR:
n:pm	P?PYZA
n:point	6CJGaU
n:poli	K9[C?P
n:policy	=>RAAa
n:polizza	J>OF9[
n:poll	=JAJ9i
n:pool	?JWF;Y
n:por	HQL?YQ
n:port	FHFK>b
n:portal	;AHSfB
n:porto	YB?C?T
n:possible	XC@^;H
n:post	L<,ABj
n:postma	?G@MHg
n:postmark	gB7D8H
n:posé	=BCLIh
n:pour	r*"Sa7
n:practical	HK[L;M
n:praxi	@O?H@i
n:pre	7c?J]=
n:precio	<D9=6p
n:prei	=F5@7p
n:preisgarantie	9C];2R
n:premie	:O<MKd
n:premier	;_FJAO
n:premis	4Hl?<>
n:premium	LO[B@O
n:prend	<DiD>@
n:prepar	6E9H@x
n:present	FRXB<M
n:preventivo	BJ?JDg
n:previou	9E8IDu
n:prevista	>FCJOb
n:previsto	3^3FGg
n:pric	9I6D2u
n:price	MP?@Ca
n:prij	<I;>=m
n:prima	KIDFDb
n:primo	=WUF7T
n:print	N>E>8a
n:printemp	>H;?X_
n:prior	?MU?Ba
n:pris	ILAGLb
n:prise	IHAMHg
n:private	GK;HBi
n:pro	ZAYA?C
n:process	@B<LDf
n:prochain	J['9i<
n:prochaine	aE=>C^
n:produc	EEDNJd
n:programmata	JLDM?d
n:promotion	GI?LLd
n:property	ZB7IXW
n:prossima	PK9CJZ
n:prossimo	,X1:fB
n:prot	HIGOLb
n:protect	8JkD7?
n:protection	B>m[?-
n:prueba	C:H@>d
n:prämie	AHCNLe
n:prélevé	;iILM7
n:prélevée	?cHLLD
n:prélèvement	S^3K3E
n:prévenez	?MDZQD
n:prévu	O[;H?I
n:prévue	?C3CRj
n:próxima	UQJ?UE
n:próximo	AQ:R=b
n:public	=MBNFj
n:publish	CB>MHd
n:puede	LE6cGJ
n:pulizia	<A=ET^
n:pump	XC9HYK
n:pune	ELDMDf
n:purchas	3DMJAg
n:purchase	3CPHBi
n:put	fGND3M
n:può	BKTQa7
n:páguese	r@59:3
n:période	EH7IHx
n:q	DKFN?h
n:quarter	X50D>Z
n:que	T<OLHV
n:quello	?B7>Zc
n:questionnaire	>J;Bm7
n:qui	XTa5?D
n:quote	b=1B:[
n:r	M<?D0e
n:rabi	06N@dC
n:railcard	IGiK?8
n:rais	5GGKGo
n:ran	AK1KDo
n:rappel	8A7H5u
n:rata	]S4?6L
n:rate	^HS@7H
n:rating	YL>MGP
n:rd	YS6D>O
n:reach	R;SPBR
n:read	*>F?Rh
n:ready	H95D/n
n:rec'd	K?C@A^
n:receipt	1F:EEo
n:receiv	?==SGm
n:receive	PDW:PN
n:reception	]MFYI?
n:rechnungsabschlus	EECFDe
n:rechnungsdatum	G<AFCd
n:rechnungszeitraum	FLJMJb
n:recibido	>IIMJe
n:recibo	Ti2@;@
n:reconduction	=@2dAP
n:record	T?EE0^
n:redeem	EEL>4b
n:reference	NE;LSZ
n:refresher	9DaD7W
n:refund	,B>GUj
n:reg	EMJM;l
n:register	C64@ga
n:registration	O?^A2K
n:registrato	GG;LEk
n:rehearsal	9G>FaK
n:reiseversicherung	EEV?CQ
n:reken	dS1<.L
n:releas	NG:MFZ
n:relevé	<5;?Mo
n:remain	SAc;G<
n:remi	DF?H=o
n:reminder	-F@J=x
n:remit	fH>I?E
n:ren	;AXGDP
n:rendez	:JGLj@
n:rendre	N;7@r-
n:rendu	7?DIBq
n:renew	QTJE'Z
n:renewal	/O]U,M
n:renouvelle	JKb?L>
n:renovación	/WZU-D
n:rent	aK4=PM
n:rente	;a5ICT
n:renueva	BN4DJd
n:reopen	=H9H=o
n:repa	GLJOMc
n:repair	/EUC3^
n:repayment	m;6B5<
n:replac	6GVH8h
n:reply	0CFELd
n:report	L@>H9p
n:reprend	A@@KBj
n:reprise	9HAJ^M
n:request	EE5I_O
n:requir	U>i?77
n:resident	@EGT<a
n:rest	^6SB.J
n:resta	PD-[4]
n:reste	OH8e:P
n:restmüll	FJINIe
n:result	AI;H<l
n:resumen	CCDLHd
n:retail	HMHOLa
n:retir	DK8NAl
n:retirement	AGHNLc
n:retour	@>9FPa
n:return	"@6Ya[
n:rev	:EAK>m
n:revenue	IK@I>a
n:review	+:-@as
n:revisión	AC?IN]
n:reward	:FaLII
n:reçu	I=US?T
n:reçue	;D:[;e
n:rhône	GIFKGg
n:ricevuta	HECKHc
n:ricevuto	EH?LEg
n:richiamo	BHEMCg
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	GH;K@p
n:rimborso	<HHG=g
n:ring	KD4CXV
n:rinnovo	<31b5e
n:road	>CaB>M
n:roll	@H9HaS
n:rond	Q^0;4S
n:roof	3FCISa
n:room	K:-<bS
n:rosenmontag	EKDL2n
n:rota	8K9IOf
n:round	ZC:FNO
n:row	;JXKFR
n:rozeboom	AFAMFl
n:rs	P77F4^
n:run	N8LDQU
n:rundfunkbeitrag	?ZLNEX
n:runs	@LTA8a
n:règlement	X=@?CQ
n:régler	a;AC5N
n:réglez	SJJA>W
n:réglé	A.@FFu
n:réglée	=WJIJR
n:réouverture	FIGL:g
n:résiliation	7>2p><
n:résilier	?JLS:X
n:résilié	BIBDHd
n:rückgabe	7?3=o<
n:s	.?fAPH
n:s'achève	FErCA.
n:s'arrête	HHcJE@
n:sa	9BQGTV
n:sabato	99H:l;
n:sail	LC[H;J
n:saison	@H@ICf
n:salary	KN9MEa
n:saldare	kECHA9
n:saldata	>C@LIj
n:saldo	S0L@:a
n:sale	2O&DFy
n:salida	8E0I[T
n:same	T[4FWH
n:samedi	MBE@g>
n:sampl	FL@MBe
n:sample	LKHMCc
n:samstag	U?13WR
n:sans	Z@JMa8
n:sarà	K65BX]
n:sat	P9"=eF
n:saturday	ZE;?c=
n:saving	Db4J@Z
n:saw	>H3KBp
n:say	Y=-a]3
n:says	B8aA+Y
n:scade	]NU9Y*
n:scadenza	aNSJ3;
n:scadeva	6B:KBn
n:scaduta	4>CMKq
n:scaduto	>H>LAk
n:scala	:D5IdG
n:scale	HKEMFc
n:scan	;E;F[O
n:schedul	Vf3@/>
n:schedule	g6CHb/
n:scheme	>EZIDW
n:schließt	DEm;;5
n:school	L?JP8a
n:schreiben	HM8]>]
n:schrijven	Ua?D<?
n:screen	:JYLe<
n:scritto	9G;<He
n:se	<CX,Db
n:seal	?G^KLC
n:season	%AN9R_
n:second	k:8@(I
n:seconda	O>IM^L
n:secretary	EH6Vc<
n:security	DGSJ=[
n:see	JB@EL^
n:seen	IG8D4m
n:segreteria	RE<TTP
n:seguro	>?8A@n
n:seit	A@3BAw
n:semana	CH9H:o
n:semester	GE=LGb
n:semestre	1;eD>V
n:send	a<S72X
n:sent	4><G5~
n:senza	cL<RV5
n:sera	/eH=LO
n:seront	9=YCTU
n:serv	9G8D8s
n:servic	5FDBIj
n:service	.=WAHd
n:servicio	@A8H?o
n:será	7TM=Aa
n:session	P;1BWQ
n:set	^32=BW
n:settl	XB-D2a
n:settle	xE4>/8
n:settlement	o??G?4
n:shall	N;[A>O
n:shar	8K@KaR
n:shed	8AXJTZ
n:sheet	1HDKRn
n:shift	RHYJ:N
n:ship	Z83G>T
n:shop	I:Y;:U
n:shot	>F5KWV
n:should	:?J>.u
n:shout	<K=Yc5
n:show	PD<I1f
n:shut	B>TCIZ
n:si	Y?EOJQ
n:sich	7DH6oO
n:side	6L:K@m
n:sie	Y>ATTG
n:sign	;=7JEp
n:signature	7@aDAS
n:signé	9>R:R]
n:sim	UG:DCg
n:sin	Y0RPLK
n:since	8F"H?~
n:sind	B<;5Jm
n:singapore	7E>LaG
n:sino	TAeC8:
n:site	bFVI9C
n:six	aB2@eC
n:slip	;CjWF6
n:slot	8I=GVZ
n:smith	RL@MFX
n:sms	?HC^=R
n:so	k48PEG
n:socio	PI@IAc
n:sofa	CIHOIf
n:soit	fAW?S*
n:sola	8a5CFY
n:sold	6H6F1z
n:solde	X3:DBY
n:solicitor	9B>ICj
n:sollecito	?C?M<l
n:solo	>CI;?g
n:some	RL=KK_
n:somit	DHfFDF
n:somme	_2BABL
n:son	e5U;(E
n:sonntag	HG:WXM
n:sono	CG[C=O
n:sort	_K=D:P
n:souscrit	LJ=JJf
n:spedito	BHJJ@f
n:spend	2GgACG
n:spent	XBmH5+
n:spese	=L?UXP
n:splatnosti	dE@E;@
n:sportello	FH[<XC
n:spring	X>:F>V
n:spätesten	Z8@d>G
n:staat	FR081g
n:staff	4I<ENh
n:stamp	fH7F?@
n:stand	E6F;6k
n:standard	DHGHIa
n:start	UD;BN_
n:stata	D?CMFi
n:statement	9DCJFv
n:station	5GHDVa
n:stationnement	BFXJ?U
n:stato	?=BI;l
n:statu	9GPHCf
n:stay	(CU=&d
n:stefan	FLaM>K
n:steigt	AEBMHe
n:stellplatz	=KfID?
n:step	MG?H_L
n:still	c9<TQE
n:stop	E8ma%:
n:stopt	F>p3@6
n:stor	BJBMDi
n:storage	@FBEPj
n:storten	pDC?<1
n:street	/D,FRi
n:strom	<L@LCh
n:student	4E5J<t
n:studio	>:LS<_
n:su	TP@8RT
n:sua	@GICWZ
n:submitt	RH=HUQ
n:subs	^HXH>C
n:subscription	PaML7K
n:such	TJ8H@_
n:suivant	:^?JDS
n:sul	QYFE<P
n:sulla	DcVGF9
n:sum	jG@JD?
n:summary	:G@KMh
n:summe	SO>EDP
n:summer	Q>/=]U
n:summon	DNCLcJ
n:sun	9>2E]R
n:sunday	]7.QeD
n:suo	FaYA1I
n:supper	9HAIOh
n:supply	AEAJJi
n:sur	XaI?F<
n:surcharge	gMCIG:
n:surgery	]K@I<S
n:suspendu	@L[LIM
n:sweep	AGdLC?
n:swept	AKGMHi
n:switch	39YX>Q
n:sábado	@@:FaM
n:séjour	FCJJf@
n:t	L5OVTK
n:table	II<L4m
n:tag	.6La]D
n:tagen	HI<IFa
n:take	bHC6"X
n:taken	G]?<MZ
n:talk	;HQF:f
n:taller	-D<FQc
n:tank	8H<JVd
n:tard	T?HTWD
n:tardar	a;6ZM?
n:tarde	X5MaL<
n:tardi	I<9^XF
n:tarif	<?VD>^
n:tariff	>CaI?G
n:tarihi	eA5E<A
n:tarjeta	BM4;:h
n:tasker	FIJMGb
n:tax	UITD7M
n:te	_E@YBK
n:teacher	AL2HW^
n:team	9HOHbD
n:technician	AJ<J5o
n:tegen	n,J8Q;
n:teil	j=<C=:
n:teilbetrag	R0CFBS
n:teilen	M=@TGX
n:telefoontje	AJ__96
n:telephone	9E<D?k
n:tell	4GFaa"
n:tempo	[D+:RQ
n:ten	X8OXPA
n:tenancy	;C;FAm
n:tenant	4ASEL^
n:tenzij	SK=eC6
n:term	:=Y=9a
n:terme	9<oA89
n:termijn	bR@@;F
n:termin	i3":MB
n:termina	J4s:19
n:terminat	6BtA66
n:terminate	@GnX<6
n:termine	Z8hBD:
n:terrace	AH>LXS
n:terug	>759lD
n:test	*=DIUe
n:text	9I6QWS
n:th	T;9K3a
n:thank	IDBB<f
n:that	SKQT_:
n:that's	s<V>-(
n:their	GF37;o
n:them	7>Z:_H
n:there	;BWF0d
n:these	V=dML0
n:they	*<fF1K
n:they're	_KaL;?
n:third	PKIL?W
n:this	W>FJCY
n:those	M?CCN[
n:three	c5QF5F
n:through	>/oB"M
n:thru	27i>7G
n:thu	:C6D]W
n:thur	F<N@UQ
n:thursday	X9)SfA
n:ti	RZR;W8
n:ticket	+<U<fE
n:tiendra	GH@LFa
n:tiene	^D?YLO
n:til	8KaKBU
n:tiling	N>8NLZ
n:till	N:Y56W
n:time	bS8N7O
n:timetable	:I4A>p
n:title	GL@K7o
n:to	HAdCTN
n:today	9IOLJe
n:told	CL@ZWN
n:toll	LICNIb
n:ton	5aEJMV
n:took	?I9K=m
n:top	GXOC4Y
n:tope	h8>]62
n:tot	B9ZIIV
n:total	HVX@?P
n:tout	;EcF=H
n:toute	7GP9O]
n:town	WFDK7X
n:trade	HK@MKc
n:train	;FXG9V
n:transaction	QE=I9a
n:transfer	L:TE8[
n:transferencia	L/7=<a
n:transport	<WBJFZ
n:travaux	CE@LBj
n:travel	PE^@-P
n:treasurer	a@1E2W
n:treatment	9CNK[P
n:trial	8CIC<d
n:trim	FKKNGa
n:trimestre	U7:@UR
n:trip	+<OC-f
n:troi	H5IIHb
n:truste	:NIN?m
n:try	b;:H=M
n:tu	Jh?DXC
n:tue	9D8GeG
n:tues	bD7EXC
n:tuesday	N50OaN
n:turn	:FI@7n
n:tussen	9;:CYa
n:tweede	ZP=D5W
n:two	V<Y:SI
n:tx	WL=NJT
n:término	=Cx;;+
n:u	_-HXEK
n:uhr	;ELE*j
n:uit	<DXSRF
n:uitbetal	9:9?9p
n:uiterlijk	b/;YX;
n:uiterste	e+8Z7A
n:ultimo	ZLAG,W
n:um	lFGD;A
n:un	U8BC=c
n:una	^FKY6E
n:under	2AJX:g
n:unica	i?BJG=
n:unit	C:bAGI
n:unles	_J@a;>
n:unpaid	^71E;P
n:uns	BHIbQD
n:unser	;BU<4i
n:unsere	EJKMBb
n:unterricht	_F@GW@
n:untersuchung	@MGLEg
n:until	9=gACU
n:updat	7EYDA[
n:update	d@3D7^
n:upper	EH@LAi
n:upto	_<ZE7C
n:us	F;C^RV
n:usage	FNBMHe
n:use	=;k0GI
n:used	.?gA4U
n:using	9AbA<R
n:usted	e8;B4X
n:usual	^<@MHW
n:utrecht	GG<KCh
n:uur	@Kh[T.
n:uw	'HMJJb
n:v	1A(E^[
n:va	X:XFY9
n:vacacion	BK=I;j
n:vaccination	5CGFhH
n:valable	4>[<+V
n:vale	/Ek?R<
n:valeur	9^JKIJ
n:valid	@@TBC[
n:valida	UFjE95
n:valide	BILD?[
n:validity	6>a@4M
n:validità	@Dh>E=
n:validité	?EcE@C
n:valido	:FaB:J
n:valt	;A_CAR
n:valuation	;F:JYS
n:value	/@7FcU
n:valuta	?_5?8Z
n:van	5NOBGd
n:vanaf	+PJ<#r
n:vast	;A[TZD
n:vat	9]AKKO
n:vehicle	@B^K>V
n:vence	aLT:29
n:vencimento	TW6EHK
n:vencimiento	]NR8P<
n:venció	FC9KEi
n:vencía	>BENKj
n:vendredi	N;QXPJ
n:verfällt	3=uH>-
n:verlengd	LA8>Hl
n:verliert	IGhKE6
n:verloopt	76gB6H
n:verlängert	AC;6:l
n:verrà	5cFCUE
n:vers	859GTf
n:versamento	<=CJLg
n:versammlung	GI@N9j
n:versato	L<DF;a
n:versement	EB/B3j
n:verser	l9ADC8
n:versicherungsbeginn	DGBJ;g
n:versé	M=;J?f
n:vertrag	/@VAMW
n:vertragsbeginn	FB/CGt
n:vertragsende	>:b]95
n:vervaldag	a].90K
n:vervaldatum	UXM:6E
n:vervallen	.;WD8T
n:vervalt	a0^A8A
n:verwachten	g@HHa.
n:verzeker	=:J<Eb
n:verzonden	;D>L<t
n:via	BU2@K_
n:viern	bC6]Z-
n:vigencia	5?KB;d
n:vigente	?HfCA?
n:vigor	5AVE2^
n:vigore	DJAH=e
n:village	<K:KcE
n:virement	U;GDEU
n:visa	AXDB@_
n:visit	I8DBR[
n:visita	<@CBGi
n:visite	=D1FKg
n:void	0AnH:?
n:voldaan	07BIEu
n:voldoen	a7<D?H
n:volgende	YN3=EU
n:voluntario	V?8ED[
n:vom	5A>GF|
n:von	c,Z31T
n:voor	X=6F_J
n:vor	KBQC5b
n:voraussichtlich	9>8I>s
n:vorauszahlungen	y8EEE(
n:vos	a-AD4R
n:votre	4f5TMR
n:voucher	;JNK^N
n:vous	W%IF]K
n:voyage	?B_H<I
n:vr	BAH>N]
n:vrij	FN<I;i
n:vrijdag	R3V@b;
n:vto	h4=KH=
n:vuelve	G@?LFe
n:válida	8Df@>D
n:válido	@La=<L
n:vóór	Q1HOcA
n:wage	LY5H8U
n:wait	aL1HOG
n:walk	<H6I:r
n:want	c95,LK
n:war	VC6F2c
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@DZF<L
n:wartung	9C]JSI
n:was	1B0JA~
n:wash	>HXL;_
n:wasser	[58H<_
n:watch	=FT=8X
n:water	CE6E7t
n:way	GB=K9l
n:we	Pg@BQC
n:we're	EDYE7[
n:website	>B^LYC
n:wed	T:->^I
n:wedd	SE7JWO
n:wednesday	U?/IaM
n:weds	[BCL_@
n:week	I<@=Qb
n:weekend	?K9KCl
n:wel	ULZX87
n:well	7]^J;M
n:wenn	SWE_6B
n:went	7?1JEt
n:werden	M^/@1L
n:were	ED5I=j
n:wertstellung	G>?EBa
n:wet	DI@J@f
n:weten	@HTXO8
n:what	[?AD_B
n:when	a[BADC
n:which	]K:6bH
n:who	DH5QUa
n:wie	U>IMVL
n:wieder	6D8EaN
n:wien	EICM<i
n:wij	JD1KcN
n:wil	FI=^@Q
n:will	IHS@A[
n:wind	8IaF?K
n:window	RE<H;[
n:winter	6F4G1z
n:wir	@_GBRQ
n:wird	9^B6;^
n:with	EYQ<GX
n:withdrawal	Wb4@[4
n:within	BA;I4h
n:without	_D;0]L
n:wo	9D7<WY
n:woche	aKBJDI
n:wochen	RLe9@7
n:woensdag	=GNWZD
n:won't	7ANFBh
n:worden	TW=@SL
n:wordt	OU'6?g
n:work	1BT>[R
n:workshop	KL?LIb
n:world	DL?H<f
n:would	:?4?.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	3K:gT4
n:written	Q;'WPa
n:wrote	BKKNMc
n:wurde	9>+E:|
n:wäre	C?4ICn
n:x	>D=MGq
n:year	F;L=7j
n:year's	BSaL;E
n:yearly	;:IFEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FaH4r
n:you're	a>@:GW
n:you've	YJWIX<
n:your	QVB@LX
n:yourself	fJHJ@C
n:yr	/TeE0C
n:z	RF:JBY
n:za	F@:=_N
n:zaal	IGBKg;
n:zahlbar	TV7=<P
n:zahlen	hC<C>C
n:zahlung	M:=>9a
n:zahlungsfrist	_=FKJF
n:zahlungsziel	c+6?8E
n:zaragoza	?D<K<n
n:zaterdag	S<87g=
n:ze	BDa<Y:
n:zeg	AHB^@S
n:zeggen	BE?g<<
n:zeit	9K[I@O
n:zeitraum	7F4HC~
n:zelf	S?SBe4
n:ziehen	U]DG<:
n:zijn	Q9*UMZ
n:zimmer	BIINFf
n:zinsen	@LAI>g
n:zo	D?FAQX
n:zondag	7AGah3
n:zone	5HHJ=h
n:zu	d9K@2J
n:zur	=8Y=XI
n:zurück	aBIM<J
n:zwar	]TBY4H
n:zwei	aGYIK>
n:zwischen	INEJHd
n:zähler	HIFMBd
n:zählerstand	DK9?gK
n:{x}	PDhEDN
n:¤	fHAC>U
n:ª	Z8=J:Z
n:º	a]2E4<
n:à	DKcOV>
n:ça	bGTED>
n:è	AGT0eF
n:échue	>9AIGo
n:échéance	URU;7G
n:édité	>>:HAm
n:émis	DJGNIh
n:émise	<GCMGp
n:énergie	GHDKGj
n:établi	HIKMBc
n:était	5H<KFn
n:été	?:6TCo
n:être	<FDZ9]
n:última	:@K90j
n:último	DQ29<i
n:über	ABdG?@
n:übergabe	8D=J<o
n:überweisen	T:CB?X
n:überweisung	H>>=3e
n:überwiesen	7<AKKn
n:übrigen	8?RDZN
n:त	eGBID>
n:थ	eGBID>
p:!	78G5[m
p:%	LMa:=T
p:;	KU;8aR
p:?	"8D~]5
p:a	?POQRT
p:aalst	?HZH8M
p:aan	EJZa@R
p:aangetekend	FFb?9O
p:aangifte	K;MDbK
p:aankoop	?HeC^2
p:aanman	;B?M[Y
p:aanslag	GAA>cL
p:aanslagbiljet	BLGMIi
p:ab	8UIRcD
p:abbiamo	[@6?Ja
p:abbonamento	3ZL_KG
p:abbuchen	aCILAN
p:abbuchung	27<TbD
p:aber	a?N9WH
p:abgabeart	@H=MFn
p:abgebucht	4aK@a>
p:abgeholt	HDZI@S
p:abgelesen	>J>HTa
p:abgerechnet	aK8B,V
p:ablauf	;AJRJZ
p:able	KZ@M_>
p:abo	::<VaL
p:abonado	QFgE7C
p:abonar	m:CI@7
p:abone	[=4FOW
p:abonnement	L]8r'H
p:abono	1ZPB]J
p:about	'FQAoI
p:abrechnung	]@DMEa
p:abroad	2M[K^U
p:abschlag	VW6E>J
p:abschläge	V[@JDE
p:academic	aC;G@J
p:acc	EhHM?<
p:accept	U::="m
p:accepté	eHLNJ>
p:acces	>KAM]Q
p:acceso	@FcE@L
p:accident	<C@F:q
p:accolta	TA@K@W
p:acconto	[ECD[9
p:accord	aNZLK=
p:account	WH>HJW
p:achebe	GK<LWW
p:acht	/@Q@Ge
p:achter	CYAL7Z
p:achterstand	d;MJ=L
p:acorn	bH>L?L
p:act	RLDK@a
p:acta	BFCL;j
p:acte	@BaG>S
p:action	?S:W9f
p:activa	H]=NNX
p:actual	Ye5<AP
p:ad	JBaB@F
p:ada	;InKI8
p:add	aH=KSO
p:addebiteremo	DGGZa9
p:addebito	DQDO+d
p:added	W:9aSK
p:additional	aTGMJ>
p:addres	<?T>Ic
p:adeyemi	@QGJaS
p:adjust	<E9JUf
p:admin	c=HLCF
p:administration	CELMJa
p:admission	PH3I'l
p:adre	6F>K^I
p:adult	O=e>/D
p:advance	d?@>:R
p:advice	1GAMHu
p:aert	=F<LCl
p:af	Kg]V07
p:affect	9Z?KSa
p:afgegeven	?VeH5@
p:afschrijv	/;Kp09
p:afvalstoffenheff	@KGNMd
p:ag	LF9H:^
p:again	[2CLaE
p:against	GF[I7O
p:age	?E4ILk
p:agence	=E>H:m
p:agency	YA^DP<
p:agenda	>D6GYW
p:agent	5FiASI
p:agm	]I2DMN
p:agre	V5WDGN
p:agreement	F1NKaL
p:agriturismo	EG=Kh;
p:ahead	);@TpM
p:ahorro	7^[H?O
p:ahoy	CNQK:b
p:ahí	Z?;T6]
p:ai	<<c6GU
p:aid	CCaHh0
p:air	VNYM>H
p:aktenzeichen	8JKM@n
p:al	BLQR2a
p:alarm	+>a=ZD
p:alder	JNXM@U
p:all	BN7@]a
p:alla	OYF?#a
p:alle	G@;YBd
p:alleen	:A_?g1
p:allegato	bG^I8>
p:allemaal	^J>L;O
p:allen	Y=NH0a
p:aller	<<5d7M
p:allow	Y>UXX<
p:allowance	:aaKN?
p:almeno	C@Z;6^
p:almost	23ZK>j
p:along	6IXIPU
p:alquiler	9aPIGP
p:already	:CWO&n
p:als	MSF1ZN
p:also	=SP1aL
p:alta	5Bf>7Q
p:alte	WW5=_B
p:alto	<L:D4p
p:altogether	EcGLFI
p:altri	<Y/Z5Q
p:altro	,LEm7O
p:alumna	bB7EYF
p:alumno	1<LJ>n
p:am	@JX6_L
p:amende	<EEKLg
p:amount	DKKFIa
p:amrani	BJ>[Cd
p:amt	Y<]B:G
p:an	-ZPU-i
p:anbei	8XRH8]
p:anche	)INVPR
p:ancora	mQYHA1
p:andere	TY.h1B
p:anderen	9H<HTY
p:angekommen	N@HEVT
p:angepasst	@LNNMa
p:angestellt	BN?LVS
p:anil	LNJODb
p:animal	DLSH:_
p:anke	5BYANb
p:anne	<GAH^P
p:anneli	c:dAR9
p:anni	-3RGLa
p:annika	:ZOGb?
p:anniversary	AJpF87
p:anno	3Q]eH?
p:annuale	IP1N4m
p:annuel	O0c[E<
p:annuelle	LeI8:G
p:annulée	;HFLKh
p:annuo	A]<IIa
p:année	-a7SMZ
p:another	DXBg3R
p:anreise	CJ=>iH
p:ans	1N_5b?
p:answer	VI6EOZ
p:ante	MZV2OG
p:anterior	VQ9I9V
p:antigüedad	JN?OJf
p:antrag	6Ba@SR
p:anual	S;Kb/K
p:anulada	+G<G<u
p:any	"VERWe
p:anyone	9JTE6a
p:anyth	+jPV_=
p:anzahlung	jD=L@<
p:apk	@AQE;c
p:app	XKHc+G
p:appareil	=AJHE]
p:appartement	6G9KMi
p:appeal	ME?F1a
p:appear	SJ9IWY
p:appli	RC8^(c
p:applianc	ULAN<d
p:applicable	T]>LGI
p:applicant	6GKEW[
p:application	^M?DUI
p:apply	3FSHFh
p:appointment	NF9>3m
p:approach	JMAMFh
p:approv	9A6CTl
p:approvato	_?<J2T
p:apr	WH6HA]
p:apre	>HCMl7
p:april	G^a>:K
p:aprobó	e?IL?B
p:aprè	A:OKP[
p:apt	>JLLC_
p:aquí	Q=6Bi;
p:arbeitsprei	I?Q<>X
p:are	N9RI^H
p:area	CGLKBb
p:aren't	ILaDHP
p:arequipa	AG?MCj
p:armando	KK6LBm
p:around	:G?GeI
p:arrear	i;/D5H
p:arriv	7aD@E^
p:arrival	A@76hI
p:arrivato	aEVECA
p:arrive	W7RW#W
p:arrivé	>Y?G^J
p:arrivée	@DX>aC
p:art	RV>bZ8
p:article	MFTD;Z
p:artikel	<EbHZB
p:as	NR7BQ^
p:ascensor	RX:F?T
p:ash	DNMNGb
p:ask	aEXCY9
p:asked	X=FLUL
p:asks	?NRa7M
p:assess	_BYK9>
p:assessment	k>-DXF
p:assicurazione	YBXC^7
p:assicurazioni	>a;Gd<
p:assistance	8MYBNa
p:assur	8FaIKO
p:assuré	EScIQ=
p:así	"aSV7c
p:at	MCIHdJ
p:atelier	9G=CKc
p:atención	BGHLBf
p:atla	=C<Kaa
p:attach	9LCJc[
p:attend	2G(9mM
p:attestation	<GPA>a
p:attiva	_5C[2O
p:attivo	MUcCG@
p:au	<NHHaU
p:auch	JaLZ%T
p:auction	H]9C0a
p:aucun	XQh:X+
p:aucune	7[8RLa
p:auf	ZJT@=S
p:aufenthaltserlaubni	<JbHW<
p:auftrag	aFCL>N
p:aunt	[@aX6=
p:auparavant	MMgHF9
p:aus	UOSI2Z
p:ausgeglichen	aJ?B:Y
p:ausgestellt	<BnE6=
p:aussi	P>M@WO
p:auswei	@GS>UT
p:auszahlung	'7bG>W
p:authoriz	CI7LGl
p:auto	Ua9e:@
p:autodraft	d?HKAG
p:automatic	0qESA9
p:automatically	UTAd1K
p:automatico	HU_W4<
p:automatique	MT:XaK
p:automatisch	6],eLQ
p:automatische	8f;OIH
p:automática	2Z2j2L
p:autopay	9m6JAE
p:autr	PH>JaN
p:autumn	GAQJ@_
p:aux	1<PB8k
p:außer	JL?MDh
p:av	:FWK9[
p:available	ZEVK=J
p:avant	PLS6GT
p:ave	]G8K9V
p:avec	"=^W8a
p:avere	FGEJEd
p:avez	_W&aTA
p:avis	LF8V:i
p:aviso	NRD<NY
p:avoid	4IGMb^
p:avoir	DEGLIh
p:avon	2;K8]e
p:avviso	h.F=)S
p:award	"6bB0k
p:away	P;>4Jf
p:aydın	Z?INKN
p:ayuda	06<EVe
p:az	aFVH7F
p:año	"aLjAM
p:años	&,W6XY
p:aún	IGCNh8
p:b	9MTDdJ
p:baby	:KfIV;
p:back	CY>PMY
p:bad	GC_G5[
p:badge	FWq?09
p:bags	;YN>@^
p:bail	79qL85
p:baja	SHUGd>
p:bajo	0=3^7a
p:bakker	YG@N?M
p:bal	f>?K@C
p:balanc	QACNCc
p:balance	H0QH0i
p:balcony	;ICM]Q
p:bald	ASeR:<
p:balie	HE_GaD
p:ballot	;J?KaM
p:banca	b==_6C
p:bancaria	^[;A6M
p:banco	jaQ<"7
p:band	VK<L;a
p:bank	JX;ITU
p:banque	^49CQY
p:bar	LCI6TW
p:barca	[F[G8G
p:barn	LEeHH@
p:base	O>XAa@
p:basic	=[6JHd
p:basso	@J;FIj
p:basta	EK>H>i
p:batch	GK5I=h
p:bath	HMHO@d
p:bathroom	aKMMV9
p:baumbach	aKGMLD
p:baustelle	=KZF[G
p:bay	QH6L8l
p:baño	;DEMGj
p:be	?KE:^X
p:beach	INFMEc
p:beagle	HBYJ?N
p:bean	AI3JTf
p:beat	CJ;LHk
p:beatrix	JM?Ig>
p:because	=UYDVR
p:becom	aJ>H?S
p:bedankt	^>SEOE
p:bedrag	3gN6TS
p:been	HBh6LJ
p:before	eAE8DL
p:beforehand	;KGaUF
p:begin	a2SMGF
p:beginn	>6S2NS
p:begint	CI9cPG
p:begleichen	VC[Ja8
p:beglichen	>HULC^
p:begun	<KOI@Z
p:behalten	?Jo2O0
p:behind	fAH>NA
p:bei	V<Z6KP
p:beim	?Aa>TH
p:being	?AT8YV
p:beitrag	Z^9VN<
p:beitragsnummer	=IJNIg
p:beitragsrechnung	a?7B@U
p:beiträge	NaLNN>
p:bel	;AMDOa
p:beleg	;7FJ>l
p:bell	ILHJ4c
p:bellen	FGMK?a
p:below	W>CBEZ
p:ben	^R:F@K
p:bene	BJXB:U
p:beneficiary	@M8NKm
p:benefit	C84CFw
p:bent	aO",oC
p:berechnen	l;9F^4
p:bereit	6H6@8t
p:berth	VE-X6n
p:bescheid	aX6F<A
p:besoin	dD<B4X
p:best	bICJ?O
p:beste	<PG@WX
p:besteht	<?aU6Z
p:besteld	QJ>I8j
p:bestellt	a@3JTI
p:bestätigen	?ICE@h
p:betaald	]>TIY>
p:betaaldatum	3EV<]N
p:betaalt	eZ9<%A
p:betal	F[WCbC
p:betalen	i5+1+^
p:betrag	KL=<TV
p:betreft	NC4C:n
p:betreibung	?FiJU5
p:betrieb	HL@KO_
p:betriebskosten	EO@LGf
p:beträge	>_DKFO
p:beträgt	hVB<5A
p:better	?JSF=d
p:between	;V>6Nd
p:beur	91JMIp
p:beurt	:R@He@
p:bewoner	=C<JS[
p:bezahlt	@K/>a^
p:biblioteca	?C;JEl
p:bibliotheek	FD;I:i
p:bic	BEINKc
p:bicycle	<_[L@E
p:bien	K5P>UW
p:bij	HWE2i@
p:bijdrage	Ll6A<G
p:bijna	H>X9f?
p:bike	PHfAa5
p:bill	jW-I<I
p:bin	4XAK;h
p:binnen	5MV4Ad
p:bins	MJ;K:f
p:birch	GAFNHc
p:bird	8HAGcF
p:birth	7HOJaQ
p:birthday	;IPIZH
p:biscuit	I;B@aX
p:bisher	]^4:PI
p:bist	EI_Ha5
p:bit	NaSH4O
p:bite	o4KNL7
p:bitte	NG7DMa
p:bitten	4U?];e
p:bleibt	IF<Y*f
p:blijft	HLMZ0T
p:blijven	5L[U0Z
p:block	PD@ISY
p:blood	+@<F[^
p:blue	PDlI6:
p:board	hN"GGK
p:boat	DJULbB
p:bodega	?H>a<a
p:body	@MKRJd
p:boete	QH4<dM
p:boiler	E=[Eh4
p:bois	>[MMIR
p:boleta	Z41<P]
p:bolletta	4d,@<k
p:bollettino	i<K^2;
p:bollino	?=RJ]G
p:bon	[CHB4T
p:bond	O8BMUa
p:bonifico	a5U?C@
p:bonjour	C,PMWW
p:bonne	CG7E3t
p:bono	1Bc?EF
p:bonu	2A?EXm
p:book	PF1;_U
p:boot	<MCNBm
p:booth	YNCM=W
p:borgo	DINJ9e
p:born	;E8ITa
p:borrow	eL?L:B
p:borrower	TJ>M]@
p:bote	>@h?9B
p:both	]b=IK>
p:bought	O9v;+0
p:bovengenoemde	HEDIIb
p:bowl	SGUGc8
p:box	DPJaIQ
p:boxe	:HUEAZ
p:boy	aHCL^:
p:boîte	7W_>SI
p:bramble	MF^@X9
p:branch	)BQbTU
p:brandt	EBQF4d
p:brauchen	8GMh<L
p:bravo	=?]K@Y
p:break	h@DX.>
p:breakdown	6aCMK_
p:breakfast	>I>WUY
p:brest	LLCLGb
p:bridge	g?7KD?
p:brief	29N9YY
p:bring	9UF@lC
p:broadband	B>CR_R
p:broken	S?AL:a
p:brother	hC=H6G
p:brought	RCRE5U
p:bruno	aMFLGF
p:brut	-?iNKK
p:bruto	67dLBI
p:brutto	c@GKJE
p:buchen	CaaM>@
p:buchung	BF?J^H
p:budget	Wa7Ka<
p:bueno	:C[J_C
p:build	@CbKDH
p:buiten	FB^K<Q
p:bulletin	TA^9MF
p:bundle	BN^Ma4
p:bureau	RDO@D[
p:burial	iEQK>3
p:burn	9GaL4Z
p:bursary	%CUG>x
p:bus	TTWa(I
p:but	v9<JK6
p:buy	=C&AI}
p:buyer	2aAK>h
p:bv	=I9MGo
p:c	3HTHRU
p:c'est	VLU@2]
p:ca	>AT@Fa
p:cabin	]MAK>Q
p:cabinet	C@>H@i
p:cable	HL;JAh
p:cada	M:NB<a
p:cadeau	S8[ALN
p:caduca	>K^6>X
p:caduff	JM?LLc
p:caffè	[KVBW=
p:caisse	6]7H;X
p:caja	&aMNRV
p:cake	IIAHBd
p:caldaia	/Xa64Y
p:caldera	8KSCGZ
p:calendar	6^CZ<X
p:calendario	;[<Ab@
p:call	UZbSF7
p:calle	.7W;(l
p:callum	4JTH^L
p:cambio	b?9FZ<
p:came	F5e?=Q
p:camera	;H<C6p
p:camp	j>KAb2
p:campo	^E>FZC
p:can	RQYN6Q
p:can't	I>P:WT
p:canada	=KaLAL
p:cancel	:aSf=C
p:cancell	9C4P+z
p:cancellation	=^^]>=
p:canone	Tm]<&3
p:cantidad	O8[96Y
p:cantine	gLIMG?
p:cap	@J@M_N
p:capital	CnTQ-8
p:cara	DL>LVX
p:caravan	XMLM>Y
p:card	J;mY:C
p:care	>DAAa]
p:carer	?LbL[9
p:carga	6AHe7S
p:cargo	6gOs";
p:cari	@A:H_N
p:carico	fL@C6U
p:carnaval	:J_MAO
p:caro	GL?VSV
p:carol	DG4F[g
p:carpet	?L<ITc
p:carri	+aLTb6
p:carrowbeg	?HPKUS
p:carry	]8YTT:
p:carta	7RTFUS
p:carte	OOr8B7
p:cas	?EZI@V
p:casa	A;LYXK
p:case	35BN,}
p:casella	?DSNFc
p:cash	X;B=<a
p:cashier	>K@I1s
p:caso	V[+:aF
p:cassa	0>6F>x
p:castle	LMCOJb
p:caught	UM^L@E
p:cave	>K<EAl
p:cd	@><GZU
p:ce	?HVPHS
p:cedolino	<EDOFl
p:cello	=KaN_>
p:cent	OVaT/D
p:center	JM>LIh
p:central	R_VG8D
p:centre	D@QZUL
p:centro	7@L@RX
p:certificado	>B]FZH
p:certificat	a?O@*Z
p:certificate	"D[>Mb
p:certificato	=FOGUS
p:certify	GKBNEg
p:cette	%d.VXK
p:cfa	aKAI@M
p:chair	I;AL9d
p:chambre	Z<X>FL
p:chang	KQ/qAR
p:change	F6_6?V
p:chapel	BNGOEc
p:chaque	?DMUMX
p:charg	MaPL4I
p:charge	sG2IEH
p:che	@USQMJ
p:check	KQR8VJ
p:chemin	KLHMBf
p:chequ	?KJLI_
p:cheque	fd68T,
p:cher	T=^JNG
p:chez	3SOORP
p:chf	dfCQ48
p:chi	FMa4_:
p:chiara	CMWK_=
p:chiedere	TEXCb6
p:chien	8=aA[D
p:chiesto	>KG@;e
p:child	dB?:d5
p:children	8IEHY[
p:chimney	KGhLB8
p:chip	=AbJ:H
p:chiusa	@NHJ>_
p:chiuso	5KCAZR
p:chiusura	EI<K2s
p:choos	PfQKI@
p:choose	6G>3ea
p:chose	YUGL=J
p:chosen	5hBJ<V
p:christma	aAEEFO
p:church	fFKB,J
p:chèqu	sHLON,
p:chèque	N8E4L^
p:chère	=DaVY<
p:ci	8CRaLP
p:ciao	-.d0TL
p:ciclo	GWSM]>
p:cierre	^6WG9@
p:cimitero	AL@I9l
p:cine	<I7[9b
p:cinq	JBUB<a
p:circolazione	D?JLAe
p:circular	NL;LaK
p:circulation	DK2M@t
p:cita	2:J>dH
p:citation	aHDHAL
p:city	HI8JBg
p:ck	ALMONc
p:claim	"OK=_w
p:claimant	CH9JRc
p:clarinette	[FBL<N
p:clas	@7a;c;
p:clase	TD9JAe
p:classe	8?2HP^
p:classic	:ZST<R
p:clause	GOW[@P
p:clean	9W/BQf
p:cleaner	@aJJVE
p:clear	fK4:FE
p:clearance	]KOL>G
p:clerk	<NBLbM
p:client	aEL8CS
p:cliente	CXL<DZ
p:clienti	@?THOR
p:clinic	1A7BfG
p:clinique	VKAK=Z
p:clos	;;COY^
p:close	bOOB'L
p:club	T<:NNa
p:clínica	BGBNJj
p:cm	7C6HPl
p:co	FKaF)Z
p:coach	K9RCg?
p:coast	DLENIg
p:coat	EI9K7q
p:cobertura	_SZ82A
p:cobra	QH>Z=Z
p:cobranza	]8@K<P
p:cobro	a8AOR?
p:coche	ZC1M:Z
p:code	8I5U9w
p:codice	aK>H>T
p:coffee	=G8J-w
p:col	?LMEA_
p:colaboradora	;JLLGc
p:cold	]I<Oa=
p:cole	=T>LAg
p:coli	<J5<[a
p:collect	BbEXBR
p:collection	aM6AFB
p:college	=G[E2[
p:collège	LL@Jb@
p:com	]B1GZF
p:come	fR"VSJ
p:comedor	X+4A9_
p:comincia	=LUAa>
p:coming	=Y^R>Q
p:commande	LG6I<d
p:comme	85>XJm
p:commenc	9M]ITM
p:commencement	<I]BCH
p:comment	8FT?]R
p:commission	8BQIVa
p:committee	XH<JaL
p:common	3fbKF9
p:communication	IM<NJh
p:community	HNANAe
p:como	PZGTa>
p:company	3BS>Od
p:compensation	1@9LBv
p:complaint	7MANDl
p:complet	,AgC:X
p:complete	GDaG<I
p:completion	[aaJ>7
p:completo	>JKNLd
p:complémentaire	*aWLJg
p:compra	,AZAPR
p:compresa	TWXFS<
p:compreso	Va9<FM
p:compri	YJ/AWW
p:compte	DBVP;a
p:compter	>CUXa@
p:compteur	FJ[Ja?
p:comptoir	EDDDj<
p:comune	a3EAOQ
p:comunicamo	2IJKEk
p:comunidad	e8G?YE
p:con	AK=UaN
p:concepto	V35HCa
p:concern	=N9M:l
p:concerne	AGcNH@
p:concert	GIZ:DU
p:concession	bHTCF>
p:condicion	^R@C:T
p:condition	DFVJ7Y
p:condizioni	AB<aLX
p:condominio	^H<H1]
p:conduttore	EHYJ>S
p:confidentiality	JN@NHd
p:confirm	%8ZBJe
p:confirmation	@I6JZY
p:congratulation	6I@JMo
p:conseil	KMIOBa
p:consent	GI^F>R
p:consideración	BDaF7Q
p:consommation	ELFgF3
p:consulta	;DNDk3
p:consumo	^G3FDO
p:contact	K@QCi6
p:contant	dK?H3I
p:continue	9N<XRa
p:continuent	=gHK4D
p:conto	-X0;Zi
p:contract	a3PX;H
p:contraente	aHOWAB
p:contrario	LHKIi6
p:contrassegno	9WOX@]
p:contrat	=HHbDX
p:contrato	C4MWLZ
p:contre	[_RB@<
p:contributie	^JK=9Q
p:contribution	UdFM-I
p:controllo	@:_=c;
p:contrôle	>A]C/_
p:cook	KO>NFf
p:coopérative	_J<?;U
p:copertura	@GUL>Y
p:copi	]Ka?S;
p:copia	iB4E9G
p:copie	*]>JEf
p:copier	KMjML6
p:copper	CL_D?W
p:copre	>WC@=a
p:copropriété	]A5JaT
p:copy	BEMF-j
p:cordial	KMCMId
p:corn	aI7E2Y
p:corner	NZ5I;a
p:corona	[<IKg5
p:corporation	ELAOMe
p:corre	@B9G9j
p:correo	2VQRRK
p:corresponde	IVIEf2
p:corriente	[_>B_4
p:corso	)TLJMa
p:corte	aD:GAO
p:cosa	1]U<aC
p:cost	vV-V=6
p:costo	Z>PYV=
p:costume	rGFI?0
p:cotisation	vY"BJ;
p:could	a;LM5M
p:couldn't	fCOHH<
p:council	]NES;K
p:count	WH3HaE
p:counter	f?:Z@>
p:country	;MCASe
p:county	HB4FaQ
p:coupon	a?&W5j
p:coupée	VA?EVI
p:cour	VOaUL9
p:courrier	FDk;T7
p:course	a5>>ZE
p:court	ZE>N?X
p:cover	MX[P0H
p:coverage	KAmE<6
p:coûte	[]?K?=
p:cpr	8=mA7<
p:cr	%69H2~
p:crat	5cDL[A
p:credit	TENE"a
p:creditnota	IMJOIc
p:credito	*7R@6u
p:creek	>JAM]N
p:cres	;GFOKl
p:crew	:^ANDT
p:cros	:DNJP]
p:cross	SA4JNa
p:crown	^?RFO@
p:cs	>JDM@m
p:ct	:BEPIh
p:cualquier	VDCJ@R
p:cuatro	JD=BTZ
p:cucina	:EF=Xa
p:cuenta	TMXXG@
p:cumple	IYYKE?
p:cuota	n[;^"/
p:current	@NKAJb
p:currently	@FaHYD
p:curso	CFZJ>]
p:curti	EMANLb
p:custom	II@H>b
p:customer	a=3EEa
p:cut	a?;E.c
p:código	^A88_C
p:cómo	W@[>>O
p:cœur	II?N?k
p:d	F1a@?Y
p:d'acier	>WFJF[
p:d'eau	CG9K9o
p:d'effet	AGc?EJ
p:d'habitation	a>>LFL
p:d'hiver	YK9aTH
p:d'ici	=BG?Ge
p:d'octobre	CELKIb
p:d'un	G2G9W_
p:d'une	DFC?Ki
p:d'échéance	?F<KLi
p:d'être	=gET1B
p:da	IY:Xd?
p:daar	9[A_3V
p:daarna	5MLPaO
p:dafür	DI3c;b
p:dag	D=BLgC
p:dagen	%+V6aY
p:dagteken	?KYKAS
p:dal	P:aKIF
p:dalla	W;H;C]
p:damit	[bJZ;>
p:dan	F?8LGh
p:danach	JMY:DX
p:dance	dL?KX>
p:daniel	FaTL5N
p:dank	4LI?]O
p:danke	O<MA0h
p:dann	Ta>Y+N
p:dans	J?NOWP
p:dare	IJHMJa
p:dass	32KIU_
p:dat	FZYR[8
p:data	%+RARx
p:date	gNEDLC
p:dated	5C?G9{
p:dati	9a:LHY
p:datum	g*<=OC
p:daughter	WIRL9Z
p:davide	9EaGCO
p:day	]@2CP]
p:days	N/[MPJ
p:de	JRN@TU
p:deadline	5G:MHr
p:dear	6HEFWh
p:death	EGEMKb
p:debe	o576&O
p:deberá	CE]aa0
p:debit	"~GII5
p:debt	hB<AS9
p:dec	L;=E;a
p:december	^h88(I
p:decid	FLIL>a
p:declin	eHBC:P
p:decorrenza	0:sAQ:
p:deduct	HV7J>^
p:defunto	^DIG?J
p:dei	=76:qB
p:dein	0W1Y:e
p:deine	<^LB4d
p:deinen	aBCLGL
p:dejarlo	8C.m>9
p:dekk	?GaB<P
p:del	a=K4XR
p:delay	<J@L=m
p:delen	RN>CTM
p:delight	:KFJHf
p:delinquent	EHHM@e
p:deliver	@<H:Cg
p:delivery	L=2?P_
p:della	W9MB;]
p:delle	R,/;a^
p:dello	N=<C>c
p:delphine	DJaK?L
p:dem	RZN:HQ
p:demand	pE@LC4
p:demande	<?FD5i
p:demandé	@DYARP
p:demeure	eG[>B?
p:denise	BI9MXa
p:dent	;aINMT
p:dental	XEQF5W
p:dentro	U?8A2f
p:deposit	h5G@FI
p:depot	MK:JTZ
p:depui	W:J5Ja
p:depósito	5>9H?q
p:der	>=CHaZ
p:derecho	7<>L@m
p:dermot	@JFNg=
p:dernier	aQYT'?
p:dernière	7_nF=4
p:derrama	]W/B&K
p:derung	GLGOHd
p:des	J4F=_Y
p:description	(=CLDy
p:descrizione	IJHMJa
p:descuento	jCEI@:
p:desde	VDQD+a
p:deshalb	W7;H_K
p:desk	M;MX^F
p:despué	:WQCXK
p:dessu	[JD>aE
p:destination	HMaMLC
p:destino	;EbJ6P
p:detail	+BIFLl
p:deuda	VA=C?V
p:deux	Q1Q?[M
p:deuxième	]J6=:^
p:devant	>_NNBJ
p:deve	3F_=2a
p:development	ZMCI>Q
p:devez	^I8D>Z
p:devi	NB;CZS
p:devolución	,38F0{
p:devolver	@C@^6]
p:devuelto	Q=A@@a
p:deze	d62;[G
p:dezember	[^2B/J
p:dhr	V?UF=M
p:di	HLEBaP
p:diallo	CG9MBp
p:dice	_O3?=Q
p:dicembre	i28>1L
p:dich	7SU]?L
p:dicht	DL8MDk
p:diciembre	jLH11G
p:did	ZDSE<M
p:die	HSK9ZR
p:dieci	9[DQYF
p:dienst	?CKG@d
p:dienstag	9G2Cj?
p:diese	2B5Gc^
p:dieser	IKOP?Y
p:diez	Y?1B3e
p:difference	Ld=I@E
p:different	5G=Td;
p:diffida	]J=IDR
p:digital	YHIL?a
p:dinero	YE:a.]
p:dinner	7?]:3h
p:dir	T4[@PI
p:dire	8X]V;F
p:direct	2nCLEO
p:directly	6LHNBl
p:director	,C;IZp
p:diritto	PCI=g7
p:discharg	e?EOLH
p:disclosure	DLBLHf
p:discount	;CaMHS
p:discretionary	XD@ONQ
p:disfrutar	IGCNh8
p:disponible	RGGD:]
p:distribution	:KNNLb
p:district	FH@GZT
p:dit	PO(OOZ
p:dite	9I9kY0
p:dividend	";=J]w
p:dix	=WSFTM
p:dlamini	HKBNDh
p:do	FO<OXY
p:dob	<B_G3R
p:doc	OF@JCX
p:doce	AFW?Aa
p:dock	?K9DaT
p:doctor	RF4CUW
p:document	K>XCSL
p:documento	N>Z=ZB
p:doe	?QHHXP
p:doen	(a#aF]
p:does	T[P3KQ
p:doesn't	iB=Ca.
p:dog	[SX:1J
p:doing	1K5Waa
p:doit	AF3EU[
p:dollar	D>aD3R
p:dom	DI>K<n
p:domain	U3[41M
p:domicile	@F4CeU
p:domiciliación	Ta<>8J
p:domiciliër	aU9Z><
p:dominio	6>P^@G
p:don	Z4@8T]
p:don't	a[M[2K
p:donc	CPW6OX
p:donderdag	?D=C;m
p:done	SKS3OJ
p:door	LR5UVP
p:dopo	;:EBaa
p:dos	=CP2Ta
p:dose	,9/FOu
p:dossier	J,7=Wd
p:dott	.:cB;[
p:double	OEV<]C
p:douze	5=aO5T
p:dove	<^RKDJ
p:dovuto	f=BH;S
p:down	V7CR'a
p:dozen	AL9LJj
p:dr	53M<[a
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	C@8G0n
p:drei	T0UCb?
p:drie	]RaB4D
p:drive	7GBDgI
p:driver	I?[FMP
p:droit	BAd]1@
p:drop	ZA4F9[
p:dropp	BE9LZd
p:dry	PBBG2i
p:ds	JLFNAd
p:du	:T[@^G
p:dublin	DNGM7l
p:dues	W?;EWK
p:duración	-JqL48
p:durata	/;XH4X
p:durch	5C;YeQ
p:during	XYRI9L
p:durée	8;nMS5
p:dus	QSS17d
p:duty	eA>G3E
p:dwayne	BJhMG:
p:dès	7@CCjG
p:débiteur	0CENJq
p:début	3DbIMH
p:décembre	a/6?QP
p:décompte	?@7EX_
p:déjà	I=L?Ba
p:délai	@H/ASf
p:délivrée	:LvJH,
p:démarche	@VBF8c
p:déménagez	?K:];X
p:départ	;JZ?]?
p:dépôt	PAAD4e
p:día	<X7D)s
p:días	b4Z:HD
p:dû	m=0>5K
p:e	CUZ>SK
p:each	^?PY=I
p:early	UBUF/T
p:earn	6>_EYF
p:earning	=IENHh
p:east	7I:LNs
p:easter	5G;GOo
p:easy	LH0IZP
p:eat	9M[L;[
p:eb	FMPM>X
p:edie	GOHOIc
p:edificio	E@GF^N
p:een	2DMTWW
p:eens	3J74jK
p:eerder	EISJ6c
p:eerste	S(N2%c
p:efecto	IZ~G/"
p:effect	8CJH=n
p:effective	@5n9/F
p:effetto	GFgLM:
p:egregio	<JMHaP
p:eigen	Fh.GBN
p:eigenaar	2JoKG5
p:eigenanteil	o>[GD/
p:eight	ZGXJ;I
p:einddatum	;:6a=c
p:einde	=]4DaC
p:eindigt	??]P7Q
p:eine	B?W0Dd
p:einem	A?PL@d
p:einen	(Yh0Z<
p:einer	9E';eR
p:einfach	aO=S9L
p:eingang	M:UB<W
p:eingegangen	^C?A6[
p:einladung	HLXIa>
p:einmal	WSWX7C
p:einschließlich	;Z;>]N
p:eintritt	CO@MFd
p:einzuzahlen	@JZGYD
p:ejercicio	J=hI;=
p:election	HE>Ig<
p:electric	,FVIFn
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FMb
p:eleven	9GdESJ
p:eligible	9LLMGh
p:elke	EHj;G>
p:ella	BKZM]?
p:elle	6<eENE
p:elm	VK;N=_
p:else	LCR>ZO
p:eltern	aAL6EU
p:elternabend	?E=Gc@
p:email	1CGHYb
p:emergency	TJ:M>e
p:emessa	3CUK@a
p:emil	a<^@7C
p:emisión	eEFJ;A
p:emitida	W=9EAc
p:employ	VJ6MNZ
p:employee	5G%J@~
p:employer	/<R?cY
p:employment	+D:CZr
p:empresa	@DAKXU
p:empty	[K>CA[
p:en	=NDK_W
p:encargo	^C?J?P
p:enclos	]7&CR_
p:encore	i7S>X5
p:end	OMaJ>F
p:ende	0H8Z^S
p:ended	:JPFSa
p:endet	7CTROM
p:ending	,uS?UA
p:ends	R.QSOK
p:energie	GHDMHa
p:energy	7RWC7c
p:enero	acX,)<
p:enfant	D@OI:g
p:engineer	Ma2JXD
p:enjoy	=_<GJ^
p:enough	:I0lV<
p:enroll	c?EK?J
p:ensuite	BH5a?P
p:enter	WDZ?EH
p:entonc	IC=CS]
p:entrada	[FbMT1
p:entre	?:::Kq
p:entretien	Q[7Fb9
p:entri	XK<aQ4
p:entrichten	_G;@[D
p:entré	JDbEV;
p:entrée	7JcF7K
p:entsprochen	FHINMb
p:equipment	8aa8aE
p:equipo	@DCL>j
p:er	U7ELYQ
p:era	S<?<*q
p:ergibt	X9@FD]
p:erhalten	G3JM@a
p:erheben	AEAH=g
p:erinnerung	K5)X0o
p:erneuert	?MWY5N
p:erreur	TLR=/T
p:erst	aC>I8Q
p:erstattung	8IDJFi
p:erste	]NRB/S
p:ersten	aU[B0I
p:erteilen	EGLKKa
p:erteilt	iNaF93
p:es	9CMCBh
p:esa	?iCKG<
p:escrito	ACV@g8
p:esito	W=e@7@
p:eso	;AVIDb
p:espera	ZB5?k/
p:esposito	TKEM>]
p:essensgeld	cPCKK?
p:essere	DL8I3n
p:esta	-[]?GK
p:estado	COdBEO
p:estimada	<BZAaM
p:estimado	(;aC1k
p:estimat	m@5Ia3
p:estimate	TE3K:d
p:estratto	@GLKBe
p:está	QWUQ%Q
p:están	5B;@Xg
p:et	H;bN;L
p:etwa	WE91XL
p:eu	[A9B<Z
p:euch	IHTW@T
p:euer	dH_H?6
p:eur	rb"D5=
p:euro	ya/ND7
p:europa	CIfDED
p:even	T=U3OQ
p:event	6LELBd
p:ever	FLEW?_
p:every	/;6Y__
p:everybody	6I@M^U
p:everyone	0GX_;W
p:everyth	LD@HO]
p:examen	dDWL^/
p:examination	oF4J1?
p:example	,EYR&W
p:exces	J=YJ<V
p:exchange	YL;KRI
p:exemption	>LaMWC
p:exigible	j97DPD
p:exp	>HZL=M
p:expect	5H=Ax+
p:expedición	4>lG88
p:expediente	=a@LDE
p:expens	,f;JDV
p:expensa	g;>KFB
p:expir	[3i=;>
p:expire	.Y^XZ6
p:expiry	O3kC-9
p:extend	">kU&O
p:extension	eC8DU@
p:extra	[N:<1X
p:extract	GMcNKF
p:eyes	7[;HSX
p:f	UJ[;;N
p:fa	5RORSM
p:face	<ImMK4
p:factura	VR3=)c
p:facture	qO*D7F
p:factuur	U@Z@>P
p:factuurdatum	c<QC9B
p:fahrzeug	>CXI<Q
p:fail	PKWId7
p:fair	>N=_Ea
p:fais	;BJBcG
p:fait	7;WLTQ
p:faktura	R74B4Z
p:falegnameria	cGU>DC
p:fall	_5?>IS
p:fallen	FQUL=Z
p:falta	eH4<RF
p:faltan	aJGB^<
p:fam	1CgA7D
p:famiglia	9WE?0l
p:famili	_G-HSP
p:familia	KWSK>R
p:familiar	ZFaKI>
p:familie	F9UU%[
p:famille	5GLPC]
p:family	W0Y9^>
p:far	aJGD8S
p:fare	C9QLSW
p:farm	LCaJ3H
p:farmacia	DJAK?g
p:faro	BG@NDk
p:fase	>J8L@m
p:fast	NTU?DR
p:fattura	a%57@Z
p:fatture	6G8KCr
p:faveur	CL;>:c
p:favor	M46A1m
p:favore	_98>1O
p:fd	?NZNLL
p:feb	WZ9H<K
p:febbraio	P;3ZGU
p:febrero	[ZPN><
p:februar	ZXFO9K
p:februari	US2c.J
p:february	:8?_>k
p:fecha	_ESC=G
p:federal	aFCMJD
p:fee	dZOFE=
p:feeling	:IC]b=
p:fees	f^7>#E
p:feet	@K@Le?
p:fehlen	H?;@^W
p:fehlt	nF<C<:
p:fell	XH:KLS
p:fellside	CDNN?f
p:femi	AKGN6l
p:fence	T?XG:L
p:fenland	D>FM?k
p:fenna	I:cAQG
p:ferien	EMDJ;g
p:ferme	JS>NXL
p:fermeture	DG9F:k
p:fermo	=W=COU
p:fermé	LN@ObD
p:ferrand	AHAC<g
p:ferrante	JM@O>m
p:ferrari	>JFMFh
p:ferreira	GJLI<_
p:ferri	l:@I>8
p:ferry	UJ_JB>
p:fest	K?^H=S
p:feste	?L?I<l
p:festgesetzt	r;;K=<
p:fetch	Wa>LY<
p:few	18BEQj
p:fiat	GFCN?m
p:fibra	LX@[9Q
p:fibre	OFIGBa
p:fiche	BIDMCd
p:field	RE6?[L
p:fiesta	?K@GDh
p:fila	23X8&l
p:file	SVDT:R
p:filed	;KCD^_
p:filing	XM8MKb
p:fill	Le0V+W
p:film	Jc[F;>
p:fin	C4WOTI
p:final	8YE?Q_
p:finance	f>BL=?
p:finanzamt	@HBLHl
p:finca	6T;J^_
p:finch	5^HK=[
p:find	[II@>V
p:findet	4D,?Kl
p:fine	a>4M^B
p:finger	QaXZG8
p:finish	I]R@KL
p:fino	@SPM=a
p:finocchi	GV7M;a
p:fire	'9^BVK
p:firma	5W]ZAP
p:first	^P8>CZ
p:fiscale	UA>KDa
p:fish	AGaI9Y
p:fisioterapia	4@7@Rc
p:fitnes	=LfD>I
p:fitt	1CO<=l
p:five	^<aA%A
p:fix	1Dh9CE
p:fixe	DIMY=^
p:fixed	R9sMK*
p:flat	aHZ3R>
p:fleur	EKBELc
p:flexible	7J3GfG
p:flight	LD4EHf
p:flood	@AMH6l
p:floor	;AIJIi
p:flower	LMEFaB
p:flown	aFcK=9
p:flue	YK:NGW
p:foglio	DIJFDc
p:fois	k/0@_E
p:follow	^0HNEW
p:fond	dI6@aB
p:fondo	L_:FZD
p:food	8BZF_D
p:for	WP=POP
p:forfait	GS]c0;
p:form	CT:Oq9
p:forma	EiCF>C
p:formula	=@6SFh
p:formulario	<IU>VU
p:formule	-bW30X
p:fort	aE7]>N
p:fortnight	aHaIW2
p:forward	K]EJ]<
p:found	CEaJ=K
p:four	W<ZBGK
p:fr	SN6RcE
p:frai	b1TQ3I
p:frau	@LT=M[
p:free	?K0ACu
p:freeze	P:?F;e
p:freezer	BJDM<e
p:frei	HY@MH]
p:freitag	7J?JW[
p:fri	<@.@bL
p:fridge	0FPGaH
p:friend	T;RD(X
p:from	@JUHLY
p:frozen	aNJJ>J
p:ft	a@THN:
p:fue	VJ]VD?
p:fuel	OZ<LDX
p:full	N6fOO=
p:fully	3JD?Zo
p:fumi	;=aDg7
p:fund	cSAE>G
p:funeral	cMLIA?
p:fuori	<FHI9f
p:furniture	BFDMHg
p:further	2DLSYZ
p:fx	DI9NBn
p:fz	?H[KHO
p:fähre	>L>I=j
p:fällig	N65<UU
p:fälligkeit	M;8b8O
p:fälligkeiten	ehBL@(
p:fällt	HK?MFe
p:février	Wa?G^7
p:fête	A>U?VL
p:fünf	?G_E:S
p:fürs	2DYAUa
p:g	JUQ@(V
p:g'day	>JCKYZ
p:gaan	[16aNM
p:gaat	T[P[H=
p:galette	9;>GMe
p:ganz	<FVE[D
p:ganze	>CRX:X
p:gar	?I6]<a
p:garage	bMDK3P
p:garanti	>X^HVA
p:garantie	?;p41J
p:garantía	>>XDCS
p:garanzia	7E*BSd
p:garde	EGSE=]
p:garden	CTC=aV
p:gas	,PQDaM
p:gasto	a?GD?O
p:gate	DP^=ZB
p:gb	CQ]7BO
p:ge	>FbE*^
p:geachte	T3M@FY
p:geb	=AQI9a
p:geben	AWPa6L
p:gebi	KN_N=E
p:geboren	:FRJ7c
p:gebühr	U3ZR6V
p:gedaan	FM7J9n
p:gedacht	AI>H=j
p:geehrte	HROC7[
p:geel	FKAI5m
p:geen	D6C_MV
p:gegen	9H:AZa
p:geht	5_'[h:
p:gekauft	@DhIA9
p:gekocht	JHbKBA
p:gekregen	PbM>a9
p:gekündigt	4AcM/H
p:geld	19BWRa
p:geldt	^?PJ>R
p:geleverd	7>XIYZ
p:gelijke	PaAE;F
p:gemachtigd	;iGNI8
p:gemeente	@ATC,k
p:gemeentelijke	GKHNJb
p:gemeinde	5C7IcH
p:gender	HJJN?g
p:general	:BCFaJ
p:genitori	D;/FdE
p:gennaio	W_SFK;
p:gentile	:FZ8Gb
p:genügt	HFZD8X
p:geom	EFUK?V
p:geprüft	F8VF]>
p:geraghty	IMFNMd
p:gerlinde	7cJK:D
p:gerät	DLGKBb
p:gesamt	OT;A9S
p:geschlossen	@B=X_H
p:geschrieben	IHaC@E
p:gesine	[UJW-J
p:gesloten	@IYD:^
p:gesperrt	;<>J6p
p:gestorneerd	<<>KDn
p:get	/3KO"u
p:gets	bD1DSI
p:gett	5C^GJR
p:geven	;ESWd5
p:geweest	BJYa>F
p:gewesen	6BaICa
p:gewohnt	;GF<Eb
p:gewoon	B[2_VC
p:gezahlt	J9BELa
p:gezin	3?I?Xb
p:gh	?HXMB[
p:gialla	@J=a7W
p:gibt	-AZ1<k
p:gift	+9hT2K
p:gilt	-YNP_J
p:gimnasio	?UNHBS
p:ging	>J??:l
p:giorni	21V1SX
p:giorno	]:XW1E
p:giovedì	A?a@OT
p:giro	_EDLa;
p:giulia	?>FJ]I
p:give	X>NOCN
p:given	W7V9X=
p:giving	%]:ARg
p:già	_M49d;
p:glas	>GaM<H
p:glass	GL:GIb
p:gli	;;K6Dh
p:gm	JKIOHc
p:gmbh	=D2H:x
p:go	^N;TMH
p:godelieve	aF4D_?
p:goed	5L]?:a
p:goedgekeurd	EKhJ>=
p:goes	K_;NWD
p:goff	NIFM:a
p:going	);bZ*V
p:gold	=a*Z;a
p:gone	MV.W(d
p:good	DEd;HM
p:goodbye	;L9MBm
p:got	9AEOX]
p:gouden	GLFNAc
p:gov	=JBI:i
p:govern	>LGNJi
p:graag	aVNYC@
p:grab	?Ji?:?
p:grace	RKY[<:
p:gracia	V0b2NI
p:grado	EK>NFh
p:grand	@G6Y;d
p:grant	??PG7e
p:grati	@X0CQd
p:gratuit	5>QjX6
p:gratuita	-C2bXM
p:grazie	d8<AaB
p:green	<<jC;D
p:groene	@F?K@f
p:gros	9AbK;X
p:ground	XF9HQN
p:group	Z@9LWK
p:grove	SH<N7d
p:grundschule	EK9IaQ
p:grupo	8B8I3v
p:grüezi	JMcLJ@
p:gsm	AKHMMd
p:gst	aS?G4T
p:guarante	;GcLW<
p:guarantee	@J]IYB
p:guest	4E6JiA
p:gunsten	V0/B;X
p:guten	4QJG:d
p:guthaben	"P:>]q
p:gutschein	,CZ5^@
p:gutter	@=:IXa
p:gv	LMmMK/
p:gwen	,@PITa
p:gérard	LMbNL@
p:gîte	aHIMm/
p:gültig	F:iZ27
p:h	DBM3Q_
p:ha	FN73Mh
p:haar	4ATYNO
p:hab	XI^A:B
p:haben	SLCD#c
p:habitant	LNTN>Z
p:habitation	=EQUBT
p:hace	:O7L6g
p:hacer	3C2XYW
p:had	jIaT=0
p:haga	6AQLHa
p:haggi	<LDHKf
p:hai	<ZFc/E
p:halbjahr	:I]Oc7
p:halbzeit	GLFKaB
p:hale	^J>M<P
p:half	u94B9M
p:hall	K>RMd@
p:hallo	R4c7@N
p:halv	oVAK>)
p:hand	U@;RC]
p:handl	R;GMH^
p:hang	aGb>;?
p:hannah	KK:NFh
p:happen	iW35MJ
p:happy	ZHad2;
p:hard	K>7[NU
p:harold	4EYNJi
p:hart	?NVMJV
p:has	RAR7D[
p:hasn't	]HbB36
p:hast	=^VDa6
p:hasta	O5Z-OQ
p:hat	2ZP.Ra
p:hatchback	AJ]L=O
p:haus	S=8Ci;
p:hausrat	ZZ7EGE
p:hausratversicherung	JNaL<Q
p:hausverwaltung	9Y<I:g
p:have	7SSAdM
p:haven	aISIa0
p:haven't	==k8a5
p:having	:ITK:a
p:hay	bDS9X7
p:hb	9ANFBa
p:he	PH5=_L
p:he's	PNZF[>
p:head	iQPFQ-
p:health	2@^E_G
p:hear	4?;cR[
p:heard	_GbDP2
p:heat	B?dWCG
p:heb	d@[Ga&
p:hebben	QL@QXN
p:hebt	Q5PBUQ
p:hedge	MHWM?T
p:heeft	=g86UP
p:heer	*:KB/s
p:heizung	TF=JBa
p:heizöl	T<DMIS
p:hello	8Nn?e3
p:help	->Y?Jh
p:hem	LFV?OT
p:hemo	4OGM0f
p:her	bELL;L
p:here	B<FJQ]
p:here's	;VR@aF
p:hereby	TMCMc=
p:herinner	VD;L@a
p:heron	DLSNDa
p:herr	GCd=RH
p:herrn	:GUH-f
p:het	OY:[NL
p:heuer	>G_BFO
p:heur	H9ED8g
p:heute	Ya8A=H
p:hey	W@S<NI
p:hh	MNcOO?
p:hi	A;WCcN
p:hier	6@Ya0F
p:hierbij	ZAaB<@
p:hiermit	MDYB=N
p:high	P]:IYD
p:hij	3ZaYU2
p:hill	CKFJDg
p:him	XI5D1b
p:hire	r6NHM9
p:his	_D0<1]
p:hiver	FJKJ8c
p:hiya	DFbI<N
p:hm	<IWMAU
p:ho	^NR=0T
p:hoa	iJGLT4
p:hoeft	-]ZQ#U
p:hoekstra	>C]F<P
p:hof	?G:JAk
p:hogar	S0:BAs
p:hoi	W4a9%T
p:hoja	DH<L<q
p:hola	35]7OY
p:hold	a4C7JS
p:holder	8C]A3P
p:holiday	M;E@YU
p:home	N=</dV
p:honda	HM8NMk
p:hope	8;fE8O
p:hora	5G^CUJ
p:horario	GJQM?]
p:host	9a^IF>
p:hot	PF6E1_
p:hotel	*8-Cv6
p:houden	,i_9FG
p:hour	5UO@Qc
p:hous	O[,HFW
p:house	[LF?TF
p:household	M;4HVb
p:how	=Y^DQG
p:hr	0F5I:z
p:hrs	DYQJ>T
p:hst	6[NNJW
p:ht	=XCM^C
p:hugo	5<:ZVa
p:husband's	=KIOIg
p:hut	[<5;_C
p:huur	@G<:En
p:huurcontract	>EEJ;j
p:huurder	>EEBdP
p:huurt	;@mDS6
p:huésp	AJGNEh
p:hx	AL[Li5
p:hábil	D>=DWa
p:höhe	OU3>^L
p:i'd	eG7YE>
p:i'll	_EM[/C
p:i've	_E]H_*
p:iban	c35GZC
p:ibarlucea	T;JFAX
p:ice	VK?I7Z
p:ich	[NaMQ7
p:ici	AD;G?k
p:id	,7c<[I
p:idea	<L<lS1
p:ideal	>FEEGh
p:if	a6+jEK
p:ignore	;UFN@^
p:igual	OV4S2Z
p:ihn	Z];@)Z
p:ihnen	W3hP/A
p:ihr	9YKXWI
p:ihrem	8Zb?OG
p:ihren	>Fc6WN
p:ihrer	BKDYAa
p:iii	<HYKB]
p:ik	a;49g1
p:im	@L_UV@
p:immer	QT5>[J
p:imola	MLcMK>
p:impaga	hI[:97
p:impayé	jAaJG4
p:impayée	XI9<BX
p:important	7E@NHo
p:importe	:^O@ZW
p:importo	_>B8CO
p:impuesto	DXBE9^
p:impôt	U8UKDU
p:in	QK?IWT
p:inc	>K4JAu
p:incasso	_^BOE8
p:incl	Ya5A>N
p:inclu	UF=EDb
p:includ	Y[[BS7
p:incluido	;XUXBJ
p:income	<B8EHj
p:index	1<aFRI
p:indicando	4A]DUK
p:inform	eMYOA7
p:información	CJ@a=^
p:information	4?^A.T
p:ingang	IHcIGA
p:ingangsdatum	B>pE>2
p:ingreso	CADJDe
p:ingrid	GK[K]?
p:inh	?A>J^T
p:inicio	T4c:6=
p:initial	YGiLG7
p:inizio	0GUHWL
p:inkl	ae+M'D
p:ins	7U][L@
p:inscripción	QA]B[3
p:inscription	;KKNJg
p:insieme	8JZ<cA
p:inspect	=>WFJQ
p:inspection	<YPHJR
p:install	1<eG;M
p:installment	f<WH:C
p:instalment	jeHK2(
p:instead	1B_JSL
p:institution	*BcA?g
p:instruct	EJ9HHj
p:instruction	;QAH4g
p:instrument	<KBM_J
p:insur	4AaG@S
p:insurance	H8e??J
p:insurer	_D?DaO
p:int	O56G?_
p:interac	aEJN]:
p:interessi	=FJNCi
p:interest	N6FB?a
p:internet	89RJ>k
p:interruption	^NIL@K
p:into	X:DeR8
p:intérêt	/k9J[<
p:inv	P;=J4]
p:investment	;E7LGm
p:invierno	<H8F5m
p:invit	=M_LVG
p:invitiamo	]CoE40
p:invoice	j;;F4N
p:inès	W]OIA<
p:io	aJIA5Z
p:ip	BHHNLc
p:iqbal	HL;OJl
p:iron	a@BM?P
p:is	[GR>ET
p:iscritto	8Aa:JJ
p:island	9G@LGl
p:isn't	NBHBg?
p:issu	_7RENE
p:issue	aH_c*6
p:ist	aKTAO?
p:it	aDISS?
p:it'll	8KZDNO
p:it's	SUc3o#
p:item	T-OAVL
p:itemiz	5KJNAn
p:its	KNA=OZ
p:itself	T<1_BP
p:iva	>W1OSa
p:j	)7[D.d
p:j'ai	KHC;7f
p:ja	-aCO^<
p:jaar	.HIUFa
p:jaarafreken	IL=KEk
p:jacaranda	AE>DP]
p:jahr	KSOa3O
p:jahre	E5QESU
p:jahren	<QfC;F
p:jahresabrechnung	FL=J]R
p:jahresbeitrag	]K@S;G
p:jan	e>2G@J
p:januar	XX6A8U
p:januari	NVP?(_
p:january	Ik(A%N
p:janvier	ad=8*F
p:je	K_K?GQ
p:jens	S5YCSM
p:jess	DCMPOd
p:jetzt	KG8Ej;
p:jeudi	VE9AXU
p:jeweil	TaLJL?
p:jo	V]YG<?
p:job	2;8H5|
p:john	=L?MFo
p:join	*C=>Ug
p:joint	W?i3U2
p:jona	aB<ED^
p:jone	:H]NLU
p:jonte	_KDL^;
p:joseph	AKDOHc
p:jour	/GWGR^
p:journey	RE:ME]
p:jouw	@9:;=q
p:joven	IKTX[?
p:julie	MF7MMk
p:julián	>H:MDn
p:jullie	,HW9aL
p:june	FB<H:o
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	a5P8VA
p:juror	AM?NUW
p:jury	<J2E]a
p:jusqu'au	IVRX.R
p:just	7^ZTKK
p:jährlich	=_]QE;
p:k	UOQ;FQ
p:ka	AJ6MEq
p:kaart	5NI5_N
p:kaartje	>F1[1a
p:kan	b-G&TQ
p:kann	dJRD>>
p:kantoor	DH8GW^
p:karim	EJ=J>j
p:karte	4Fj9R>
p:kassel	;?<FaZ
p:kassenwart	NC=GO^
p:kaufdatum	<DmC<6
p:kaution	]<=Kd<
p:kd	9=PE>^
p:keep	GaYTP?
p:keer	k]aBD"
p:kein	nLT8O,
p:keine	A8Na&Y
p:keinen	eX[A3;
p:kennel	8KMHCb
p:kenneth	JNHODa
p:kennzeichen	ZYCE7M
p:kenteken	W8^<*G
p:kept	XN^WE>
p:kerbrat	GTaH>O
p:kettle	;^FN@X
p:kevin	EHcIBF
p:keys	K]YF4S
p:kg	?6Z?RV
p:kia	E=?ES^
p:kids	FH1GWc
p:kiezen	i0Be97
p:kilo	NMcOLB
p:kind	?BOa*a
p:kinderen	JFAKAh
p:kindervreugd	<LLOMe
p:kit	7FRHdG
p:kitchen	=A^=+U
p:kl	6DZG;U
p:klaar	a32XET
p:klant	WU3A]H
p:klantnummer	aI=KAU
p:klasse	KLDM6h
p:kleine	?GaIXF
p:klp	GMaMMB
p:km	MNQ;h7
p:knee	@NBOJe
p:knock	KLH@Xa
p:know	8JPQMZ
p:kom	VEFF4g
p:komen	4:[7@]
p:kommt	,R[FLW
p:komt	GZY9IJ
p:konto	LI[/PO
p:kontoauszug	BMENIe
p:kopie	V8EKJS
p:kort	;?iBZ0
p:kost	KX?ZAP
p:kosten	=7X>RZ
p:kostet	Ya)iW(
p:koud	DJ=I6l
p:kowalchuk	QAbJCD
p:kowalczyk	CK^L=K
p:kr	{0T>'#
p:kraftfahrtversicherung	aCCKFG
p:krankenkasse	Gl4?6?
p:krankheit	FIVJ>W
p:krijg	QC0GX[
p:krijgt	")A8T|
p:kristof	FLJMKa
p:kropp	PJ^L?F
p:ks	?^XMEC
p:ksh	s;1@#H
p:kt	HMGOCe
p:kundennr	?BJONd
p:kundennummer	HA=IAf
p:kunstpa	ES=DEa
p:kunt	l>30FP
p:kurs	FHFLkD
p:kurz	4EgP6H
p:kw	6FVK:a
p:kwam	bEFF<P
p:kwartaal	1sGFX-
p:kx	QHeCZ7
p:können	LBaI?U
p:kündigen	bEVF6J
p:kündigung	(OD?Ta
p:l	<+VJ=j
p:l'abbonamento	HAF?2g
p:l'abonnement	MTO]I=
p:l'addebito	VS@DSJ
p:l'année	b8<JQM
p:l'avance	@GVEUO
p:l'hiver	KN?MHd
p:l'importo	8HYF>a
p:l'ordre	]H@<RF
p:l'échéance	;If>LB
p:laat	;<,aRY
p:laatste	.7US^K
p:label	MI]AZ<
p:labor	8FBLEl
p:laboratoire	=;EMEi
p:laboratorio	PJ^K@E
p:labour	4IaKFV
p:lac	JI_La=
p:laid	fIZL:7
p:lambrecht	>B>M>q
p:lamp	=A4KXa
p:landkrei	VI8LGT
p:landlord	GDaTHI
p:lane	GD3CTh
p:lang	*V^?%W
p:lantern	9H=I6s
p:laptop	ICHJ?_
p:larch	>FPLFZ
p:las	DSD']R
p:lassen	9I9Y7k
p:last	KGU=PR
p:lastschrift	5gER2K
p:late	WG1:ST
p:later	AO"XHj
p:latest	3A4EIw
p:laufzeit	,UfX12
p:laut	_<:Kh6
p:lave	HJ?MId
p:lavori	6F=EHk
p:lavoro	2E>EaS
p:law	?EAY[P
p:lawn	>F=F?k
p:ld	<J?OGj
p:learn	FK?J=j
p:lease	%3[TMW
p:least	=F:a[P
p:leave	7MIUaL
p:leclerc	SHdJG?
p:lectura	^D8L=O
p:lee	DOLNKa
p:leed	;K:KdK
p:leest	DAnF>1
p:left	9N~5@3
p:legal	9D]EXQ
p:legale	JK=WH^
p:lei	[<?L5^
p:leider	Y<5CcD
p:leistung	DJcFCB
p:lemoine	NNDOLa
p:lemon	9MBa=U
p:lena	;EdI=A
p:lens	;B[Jl1
p:leo	RL?Df=
p:les	VL1>YT
p:lesen	CIbP4R
p:less	LK1B.n
p:lesson	bZ'JCE
p:let	fJXdK)
p:lets	?Ma[C>
p:lett	8JSL:a
p:letter	aW0QPI
p:lettera	JJZ?WG
p:letting	=J6LCq
p:lettre	:BL<0k
p:lettura	EI7AfC
p:letture	@K8L7r
p:letzte	B:a8,U
p:letzten	4EP<R^
p:leur	9ETJYO
p:level	^@YF=E
p:levy	i51@0D
p:lezioni	h>DIR?
p:lf	ELDNMd
p:li	4G7@Ta
p:liability	ZNbKI:
p:liable	nL@KB4
p:libero	<>^AZI
p:library	L?I;^L
p:libre	CK7S_N
p:libro	:a.AYO
p:licence	M3LSCZ
p:license	N?cJEB
p:lid	=MMaCN
p:lidmaatschap	LJ@aBa
p:liebe	RLB2NV
p:lieber	a9b<N<
p:lieferschein	HMKNKa
p:lieferung	XIBK@W
p:liegt	33i72Q
p:lien	GHZL^?
p:lieu	:bV<ZD
p:liever	)RPwB"
p:life	>7b?KO
p:lift	]OEL?R
p:light	0FWG:a
p:ligne	^@;<AX
p:ligt	7IRBaK
p:like	BaYNRA
p:limit	_?bD3K
p:lindenstraße	INHM;f
p:lindqvist	7?JJ4o
p:line	C4*7Zg
p:linea	GQEG8]
p:linge	FH=LGh
p:linie	Z?5A;^
p:link	K?I[XG
p:lis	DK>Nj9
p:lisa	aGHMSB
p:lisbon	IN>N@e
p:list	/<RRaO
p:lista	>GQAaM
p:listo	SZ8^5F
p:litr	aEBJ?O
p:little	S8S>=[
p:littoral	GJDG@e
p:live	LHQ>]M
p:living	EKVM=[
p:livré	>GZL9h
p:llega	RVSYY4
p:lleno	IGCNh8
p:lleva	>[aNF@
p:lm	:IBNIq
p:ln	=J>M?h
p:loan	Q/W?eA
p:local	0>/>.~
p:locale	IFDGEe
p:locataire	=:e[;;
p:location	U2RRBQ
p:lock	KVZ@UD
p:loculo	DDQF=_
p:lodge	8aWM>G
p:loft	IL=KKd
p:logement	ND<[<a
p:lohn	A=dGGD
p:loket	_HKJ=F
p:london	aM^M<=
p:long	:U]A_?
p:look	O9i;CE
p:loonstrook	VC=JB[
p:loopt	0Gaf,@
p:looptijd	<;de/;
p:los	FK,?mQ
p:lost	PAWG7P
p:lot	e45F.R
p:lots	dH@M^8
p:love	H=bOQA
p:lovelace	;InKI8
p:lovely	2H_AVL
p:low	M=WG<R
p:lower	XG4HIT
p:lowie	@D>LAl
p:loyer	D[,T-a
p:lr	JNBNDf
p:ltd	*e6E:f
p:luc	:ESHaK
p:luca	B@cJ@J
p:luce	LLcMK@
p:lucia	;M=F=h
p:lucky	=LAM?j
p:luego	=?>JNf
p:lugo	MLcMK>
p:lui	ACTT>Y
p:luis	BLOD<f
p:lun	FJ7K;f
p:lunch	AC4CaL
p:lund	B<KF6e
p:lundi	8GRAh=
p:lune	6AODVa
p:luz	@D^JAP
p:là	dOMOR8
p:länger	HD:KAk
p:límite	B>[K<U
p:línea	(]P9aG
p:líquido	76DKHp
p:m	0aHOTS
p:ma	G>J;%u
p:maand	QKOD+[
p:maandag	LH?MYQ
p:maar	d>T9TF
p:maat	;J@CRg
p:machen	>FNDN_
p:machine	FEb?UH
p:macht	a@39EP
p:machtig	_c?G5<
p:madame	=?O<Pb
p:made	YZC@XB
p:maes	^DaJ<@
p:maestro	=G@M=m
p:mag	K=TY.V
p:mahnung	>UKB7_
p:mail	/8WQWS
p:mailtje	A::EU^
p:main	V?W=SF
p:maintenance	rB:T69
p:maintenant	=FCKbK
p:mairie	CMJMJa
p:mais	[HNA=T
p:make	E=V4?b
p:maken	M8X>PQ
p:making	TL;KVR
p:mal	VDSI7V
p:male	?H8Y;n
p:malgré	KGILEa
p:man	YHTF.a
p:management	;J8L<s
p:manager	<O6L@n
p:manca	HC19k?
p:mancano	oJ:;;5
p:mandat	i4SWa-
p:mando	g9YE2@
p:mano	S:><_P
p:manque	Z4+8bG
p:mantenimiento	1QKABb
p:manutenzione	:U_F9K
p:many	0A5@iU
p:mar	UJ;LB[
p:march	j]EZ05
p:marché	DD7HSe
p:marcon	L3^D>S
p:mardi	I@G>Cd
p:margaret	Q@bG5J
p:marine	@NYINT
p:marisol	BFnD:A
p:mark	;DXI<b
p:marriage	XLFK>U
p:marsh	HL[K[@
p:marta	[>C@HY
p:martedì	FHFLBg
p:martin	5@SEN^
p:masern	BJDMDi
p:match	UH<L8c
p:mate	?K;ISa
p:mateo	UIJG<Y
p:material	-<AJBw
p:maternity	4GWGS]
p:math	5CBJfI
p:matin	HHAI>f
p:matricola	5D_B7P
p:matrícula	F2T>#e
p:matter	RL9JaG
p:matur	.KSPaI
p:maturity	1JXaES
p:may	J<QEWP
p:mayor	>H8GYW
p:mdm	HISM?[
p:me	Z+BONQ
p:meal	L_@]=>
p:mean	SL@KaA
p:med	aJ>MBU
p:medical	3>@8Up
p:mee	,:K=bW
p:meer	P:mO5D
p:meet	F<)>x4
p:mehr	>4YeBF
p:mei	KLXFd8
p:meisterbetrieb	HMCNHa
p:meld	KL]I?K
p:melden	EJT@5i
p:member	DP;;gU
p:membership	YTE^:M
p:membresía	F6KY>]
p:memorial	KNDODh
p:mend	CKEIn6
p:meno	<FAB[R
p:mensen	aLEJ@S
p:mensual	0^A9KZ
p:mensualidad	SXTLa;
p:mensualité	Wf=OE,
p:mention	TJ:G?_
p:menu	9[9F]J
p:menuiserie	JCAMHa
p:mer	=I?KDk
p:merci	JR=8aO
p:mes	OY2aBK
p:mese	4RZYCN
p:mesi	9I_R@N
p:messa	a?<MCV
p:message	;G+Iae
p:messe	=I=L=o
p:met	MQIW[=
p:meter	RW@>OQ
p:method	L_W@V9
p:mettre	8F5BfO
p:meubl	RK_?O@
p:mevr	<EMLUW
p:mevrouw	EFE?Lc
p:mia	XK:LCZ
p:mick	ENCMFa
p:midi	EGHJ<e
p:midnight	KD.EcM
p:miete	*^CAZK
p:mieter	:@UBVP
p:mietprei	bENNN?
p:mietvertrag	P<KF=[
p:mietzeit	FH<N?j
p:mijn	6AY;VP
p:mijnheer	DJGMKe
p:mil	[T7E@M
p:mile	<@PGXO
p:mileage	8a=EC]
p:mill	L?,H]W
p:millbrook	<EFJ>n
p:million	2FAICr
p:min	k6W:D?
p:mind	?NN^DQ
p:mindestlaufzeit	?HGh<4
p:mini	EC6K;n
p:minimum	]Mj=0>
p:minut	,C9[,~
p:minute	>JFL6p
p:mir	dEP@L@
p:mis	<JAaYG
p:misma	<Qe<AE
p:mismo	1A?4,v
p:miss	==)]9v
p:mit	8LPHEd
p:mitgli	DDEBHc
p:mitgliedschaft	AFP^9L
p:mittwoch	>Y=J;_
p:mix	LMUL@R
p:mm	>GOMKb
p:mme	%PVC_N
p:mn	HN:OMg
p:mo	0=FCSa
p:mobile	]bRT8=
p:mode	[n.N/6
p:modelo	^E@G8[
p:modem	=L>KQd
p:moet	VWX?Z;
p:moeten	TA6<Ja
p:mogen	8H<G9q
p:moin	/AC<.{
p:mois	"Ub^SA
p:moitié	]I7F[E
p:mollet	>WFJF[
p:moment	^K^F;@
p:mon	F;&aMW
p:monate	AWgaD,
p:monaten	AHS<ZN
p:monatlich	D3RM7a
p:monatslinsen	?^QLAM
p:monday	7A/SSg
p:money	l9>Q6G
p:monitor	>VWVAM
p:monsieur	>4a<A^
p:montant	T[?>7J
p:monte	@WINMX
p:month	P7Qa0V
p:month's	aG9J9_
p:monto	dY5?Q>
p:mooi	>FB[XK
p:moor	X^WH?<
p:mora	=F<@bQ
p:more	a5Yh.F
p:moroso	KK;G_K
p:mortgage	@JPJXW
p:morvan	EFALAe
p:moss	5FaI@H
p:most	SJ?UNR
p:mostra	AN@JEg
p:mot	E<jBG<
p:motivo	aB68@Z
p:motor	5>c:;a
p:moulin	hE3G4M
p:move	P@YS/P
p:movimiento	FLAIKd
p:moving	&8J]?o
p:mq	dCKMLA
p:mr	*SOGdR
p:mrs	:[T@KU
p:ms	,JIATh
p:much	ZaX=C:
p:muebl	TDC@6a
p:mulhearne	PBgD8F
p:mum	:KXMeA
p:mump	BJDMDi
p:municipal	ZSFA9T
p:museo	RJ:G<d
p:museum	aGd;W/
p:music	@LcUL=
p:muss	MUK7TN
p:must	c:T6HG
p:mutual	4g=K<B
p:mutuelle	XV;GUN
p:muy	>@*>Gu
p:mw	[D)C:X
p:mwst	JSSC,Z
p:my	U;:ZPL
p:más	MMQ?d?
p:märz	<WQX:U
p:ménage	W?CLDW
p:même	;ONP_D
p:möbelhau	CNBKCa
p:möchten	4EpRE3
p:möglich	7Ab8FR
p:müssen	.OaaDE
p:n	Ma]A5I
p:n'a	Z:B9EU
p:n'avez	CWZ>?S
p:n'est	VM[EY<
p:n'ont	<XJNG[
p:n'y	CM<ERZ
p:na	-;S5aJ
p:naam	?;CI>k
p:naar	OMH7fA
p:nach	_;@Q<V
p:nachzahlung	q/=D=P
p:nacimiento	4<[JAV
p:nada	%c%VJX
p:nadia	?[?E<a
p:nadie	EHAKAb
p:name	8>]@Ba
p:namur	O<aHBG
p:nata	JH;M4n
p:national	7HWH;a
p:nato	IK9M:m
p:natural	iE6Y98
p:nd	TQ6CaG
p:ne	DMQ_9S
p:nearly	R4uN/1
p:nee	^0WB[;
p:need	(OV>aY
p:needn't	4N?_4i
p:nehmen	;aD]>?
p:neighbour	FE1@Xb
p:nel	0TCi8P
p:nella	5Y6>aQ
p:net	?NU7;c
p:nether	ELNM;i
p:neto	8@KNLl
p:netto	8#d=-b
p:network	?GVI?S
p:neu	Q9SI,k
p:neue	^7+4WX
p:neuen	I^ZU5D
p:neuer	Vc*OS:
p:neuter	IMMM8f
p:never	k=^<-1
p:new	OG4T=f
p:news	"NPD]X
p:newsletter	3I>LGr
p:next	BY4ei<
p:ngozi	<NaMJH
p:ni	AM/J3p
p:nicht	U5JoK<
p:niente	HF>^MS
p:nieuw	EFV9H^
p:nieuwe	%GJ<Xb
p:night	K<J8UW
p:niks	>Z<a.W
p:nil	K;CB,l
p:ningún	@^RI?J
p:nino	FK[WT?
p:nivel	EN@OHg
p:no	4UYGRW
p:nobody	X[S[89
p:noch	X>S>QM
p:nodig	9A@>bS
p:nog	kKE'Q>
p:noi	CS<a5]
p:nombre	3CZ=8g
p:none	M?TGJQ
p:nooit	AJ>IXX
p:noon	?H5BTc
p:noor	NIXK>R
p:noord	UD9KFZ
p:noreen	VKhK>;
p:norma	FWYM:T
p:normal	9TZ@8]
p:normally	GNINEa
p:norte	FLGMKa
p:northern	?L;M]Z
p:nos	d?8E,Z
p:nosotro	8>a3IU
p:nota	H4U7C]
p:notary	7K;HSm
p:note	KXN>cB
p:noth	"lAa:]
p:notic	>WGG4e
p:notice	MK9>Nd
p:notifica	@MaM9S
p:nous	+EaRLV
p:nouveau	27%9_e
p:nouvell	AF7RV^
p:nouvelle	>D8@Sc
p:nov	7B4E9u
p:november	g:c578
p:novembre	]FB72U
p:noviembre	m9EC9;
p:now	aKMLGF
p:nowak	GI>I_T
p:noé	FK@MZR
p:nr	I<RFSV
p:nu	?XIX"[
p:nuestra	P:I<I_
p:nuestro	cE8Y4G
p:nueva	5B5hX;
p:nuevo	G^7LJQ
p:nuit	CVCJ@a
p:nulla	3aJUGS
p:number	Z;aE%J
p:numeri	QB:_6V
p:numero	,<@a8g
p:nummer	-a.^)p
p:numéro	Vae[/.
p:nun	T=L>XO
p:nuoto	@K;F>k
p:nuova	EDBDBf
p:nuovo	/SYJTG
p:nur	5HODPa
p:nursery	dMDI?J
p:nutzungsrecht	DMO;aV
p:nº	LAADEf
p:nächste	LRXaA9
p:né	PAXC;T
p:número	'YTBWT
p:o	Q)Jo1L
p:obermoser	S^QC[9
p:objet	I>PG<_
p:obra	9GX=g6
p:ochoa	FKaI@E
p:october	_YFG8H
p:oder	-@KeV>
p:odile	aH@KCS
p:off	K9/S=r
p:offen	[)H4IS
p:offence	HG8IWX
p:offener	E;:=3l
p:offer	1GR?Kk
p:offert	?S0BZ[
p:offerta	IK=[IZ
p:offerte	;EMASY
p:officer	FJ<LUa
p:official	?FVNG]
p:oficina	,:BX_M
p:og	SG<IN[
p:oggetto	SOU<4V
p:ogni	CFXO^=
p:oh	=IVL<^
p:ohne	:0ZY=^
p:oil	L>IMDg
p:ok	_ZELU8
p:okafor	>AOGWU
p:okonjo	=L]LGK
p:okoro	@MZN=X
p:old	E3_<aG
p:oltre	:VZ<_H
p:oluwaseun	<ObMEH
p:om	T'NCH]
p:oma	=G:EWa
p:omaggio	?YBMHT
p:omdat	GMeKX;
p:omschrijv	9D9LHq
p:onbeperkt	DJICBc
p:once	P@-F=j
p:onder	KWWZ6H
p:onderhoud	@T<I>e
p:one	@CXNTQ
p:ones	.d=KEa
p:online	Y8"KYL
p:only	C7D<1p
p:ons	?Y_OJG
p:ont	>>cHa:
p:ontvangen	E/K0&o
p:ontvangt	/;FHYo
p:onze	a6Q;LL
p:ook	^Y5TWA
p:opa	<JAGM_
p:opdracht	>Q6W?f
p:open	P8F>RY
p:operative	;_INJK
p:operator	?HaADD
p:opnieuw	AAbJ*W
p:oppure	kEbLL,
p:optician	8HOM_M
p:option	VJ9XAa
p:opvang	aADM@O
p:opzegg	;<083y
p:opzeggen	4[V6RK
p:opzegtermijn	GC6IDm
p:opération	GLKNJa
p:or	CD3PPg
p:ora	a?=?LY
p:orchard	TFPL>P
p:order	Ii";IX
p:ordinaria	5aMHX@
p:ore	6LR6Bc
p:oreste	AEKJ;d
p:original	N??BO]
p:ornella	HMCN?f
p:ort	;@6EWe
p:ortega	?FEMFi
p:osei	VC6E>_
p:other	R>)AHe
p:otherwise	6@IB4j
p:otoño	IGCNh8
p:otra	9@aP[?
p:otro	0^G^CJ
p:ottobre	7?AKBo
p:ou	]P9aKH
p:ouder	S>M;s/
p:ouellet	HJFMDa
p:oui	:FPBZO
p:our	]QRC;L
p:ours	8JRJQZ
p:out	DgKFGR
p:outage	FNDNGe
p:outside	YX]D4D
p:outstand	P4&>Wa
p:ouverture	K=5HY[
p:oven	5E;@.y
p:over	L;CUYM
p:overdraft	YD]K>F
p:overdue	c75E4O
p:overeenkomst	FGe>@I
p:overleaf	SK=c:?
p:overmaken	h2U<T6
p:overpaid	2X7EZa
p:owe	iKH=9E
p:owed	CC:D5n
p:owing	^26@QM
p:own	@CK;Aq
p:owner	g@AALN
p:oyelaran	CN=N?l
p:p	+eVKTF
p:pa	5?nF<7
p:paar	?H?DV^
p:pacht	]W;Y6A
p:paciente	A64G5v
p:pack	Y6WE/M
p:package	4bOOFW
p:padre	AKdF?G
p:paga	MZ45VO
p:pagada	n8ADa.
p:pagado	44R@lG
p:pagamento	a.OT'L
p:pagar	aV?;CG
p:pagare	dK%M6Q
p:pagata	XQ.6-Z
p:pagati	Wa5C[5
p:pagato	P7@<ZQ
p:page	UE(UYR
p:pago	aaO1F8
p:pagopa	X6VK:B
p:pague	YC3AOS
p:paid	Q7P@B^
p:paie	QaBH7I
p:paiement	M[2BSM
p:paint	>MENFi
p:paket	0Y0QZa
p:pakket	KID<]X
p:pancak	AMAGCi
p:panda	DD=M<s
p:panel	7CkIA=
p:papadaki	CKEN?c
p:paper	T:2SYJ
p:papier	:A3H<t
p:par	=F^UFO
p:para	fDO<UB
p:parcel	KA7HJa
p:parcela	JCO78g
p:parent	U;#J]Q
p:pari	;A[?:_
p:park	4VY=_O
p:parqu	QaIHF=
p:part	hAXAR8
p:parte	AJGa#a
p:parti	AGCNJe
p:partie	QW>F9X
p:partir	%TF_IX
p:partner	aVPNL@
p:party	H=5>[V
p:parvenir	=E?IaJ
p:pasa	,NMT]H
p:pasado	UH:Bg:
p:pasaremo	QDc<=F
p:paso	M;=BaX
p:pass	B(rI6=
p:passa	=Z=aFZ
p:passage	SL?CPZ
p:passe	38OS/l
p:passen	EHX>^G
p:passenger	=GNKh>
p:passport	L@f=@G
p:passt	aIKaL.
p:passé	WYD?LK
p:past	IBG;N_
p:pat	BD;K_K
p:patente	<5fG:@
p:path	4J?Km5
p:patient	O:*EZc
p:patient's	YC5L<U
p:patio	FKQL;a
p:patiënt	h>7H8G
p:patiëntenfactuur	HK=NFg
p:patrol	ADTJ?a
p:patron	=E<J:n
p:pauline	;KVU:a
p:pavilion	GNGJaD
p:paws	Y<GNLP
p:pax	CLJN=m
p:pay	TM??C^
p:payable	P%7AW^
p:payant	1s=[9.
p:payer	V@#6WY
p:payez	<[EG7^
p:paying	V7R>YF
p:payment	hcL<N.
p:paynow	4CVLYQ
p:paypal	F?>VYS
p:payroll	9LCM_c
p:payé	4:O?Gj
p:payée	=JbOLG
p:paz	?IaK7O
p:paziente	aI>M?S
p:peak	BGdL>E
p:pec	FCW@:Y
p:pedido	>D;HNc
p:pedimo	:?aB^B
p:pedrazzini	CHLLGb
p:peeter	EI@IEh
p:pena	8X5fW6
p:penalty	L?0BMb
p:pendiente	fH2>*J
p:penhallow	?BYKIS
p:pension	3<.DE~
p:pensione	:8BFGn
p:people	a@;DZE
p:per	YPI?HT
p:perché	_XZ3J0
p:perdu	ca<>O;
p:period	<CaFMY
p:periode	LS.U7W
p:periodo	DUeJIE
p:permanencia	@UVIGO
p:permesso	:CeHa9
p:permi	5Ba@3O
p:permission	FMaMEE
p:permit	U8b;QB
p:pero	]C7aU4
p:perrot	LMCNDc
p:person	C@K<*n
p:personal	CaBDYJ
p:personen	7W[C7S
p:personn	V:UKFK
p:período	YU;:ZP
p:pesa	9IZL;[
p:peso	ZA:GCR
p:pet	[5D?F^
p:peter	@MHN<l
p:petit	QBa:JE
p:peux	_MAHa9
p:phon	II=LR_
p:photo	%Z=8aS
p:photograph	=KEF[Y
p:pianist	bNIO>C
p:piano	cOHH#V
p:piave	DJ@E]P
p:pick	I?69YU
p:pin	HP<AQ]
p:pina	JZ[GU:
p:pintura	TF9>;e
p:pirouet	SM@OF^
p:piso	d7;GQH
p:pitch	IaQY>G
p:più	+6KaPS
p:pl	DNKOMa
p:plaat	>_8@5d
p:plac	MGPC;b
p:place	MUE=dD
p:plan	Ib^MJ9
p:plann	]H>J=^
p:plant	aCQC=N
p:plaque	=HNMCh
p:plate	EEpHN2
p:platz	F>a^H<
p:play	7@kFHD
p:plaza	4@XL^E
p:pleas	<DUKXU
p:please	BaG<mB
p:pleasure	CK9MGg
p:pledg	a==I:N
p:pln	[I>LCS
p:plot	VBG>OQ
p:plumb	CNNOOa
p:plus	?aDVCV
p:pm	1U><gN
p:pneu	EI4LBm
p:po	fJVLD=
p:pohl	AFBKGc
p:poi	MQc8U@
p:point	K<W5CT
p:poli	>JYQ9J
p:police	AFa>:J
p:policy	OQbK@A
p:policyholder	LZ7JHd
p:polizia	JMEH>e
p:polizza	[T>f*I
p:poll	:NEFZM
p:ponant	KKBNGc
p:pont	^K?K:_
p:pool	BF>H-s
p:pop	HB6]1_
p:por	YQIMa>
p:porque	Y[EES@
p:port	Q_PD9I
p:portal	_@@=>X
p:porte	M60IUa
p:portion	WD>I1V
p:porto	PMVL=X
p:portrait	aJ@LSE
p:pos	7BhB+J
p:pose	_;5D:a
p:position	AL8[@f
p:possible	2[PB0_
p:post	::[=cK
p:posta	KY?YBK
p:postale	WW;LBT
p:poste	NW?CWM
p:postfach	GLDNMe
p:postma	:HbJAD
p:posto	IRa?OD
p:potrà	EH6CcG
p:pottery	HKOLb>
p:pound	nE<IH-
p:pounder	DM?NEc
p:pour	^L9TVJ
p:pourrez	A<;ERf
p:poursuivre	@K;e7O
p:pp	<E8VXV
p:pr	aK5IXG
p:practis	LN^NZ<
p:prairie	;GbFDE
p:pratica	<BWE^F
p:pre	>J3J2w
p:preavviso	?EWDHZ
p:precio	;DMQ]Q
p:pregunta	?EFB8h
p:prei	=UZU6P
p:preise	ACFKKf
p:premi	BCHKCd
p:premier	A<RFV[
p:premio	KZH;4Z
p:premis	CKkIB8
p:premium	dGYL<<
p:première	JaVF<M
p:preneur	?FaMBO
p:prepaid	5>fI;F
p:prepar	VJOa:<
p:pres	QK>LXN
p:prescription	8G]F1i
p:present	DQ@PBe
p:presenta	=CVJRU
p:presentar	KGEMj6
p:presente	a?_;&G
p:president	=G>L;o
p:prestazione	9?DM>s
p:presupuesto	3BFASl
p:preventivo	b23?JP
p:previou	6AFLIo
p:prezzo	/QSe(T
p:pric	VH5KAa
p:price	L,<X1h
p:prij	6XUO1]
p:prima	FLZaMB
p:primary	7LALTi
p:prime	7WXKRR
p:primer	bWTR;0
p:primera	YGHaZ5
p:primo	B@_>4P
p:principal	/BZHYX
p:print	EB@>]T
p:pris	M]aBL;
p:prise	GDa<^C
p:private	aLIC;W
p:prix	GPIM3a
p:priya	Q7IE?_
p:prize	OB:J:[
p:pro	B_K]<P
p:process	1I]KFR
p:prochain	;EHGJc
p:prochaine	:JPW_?
p:product	;;U@2_
p:proef	8;r=C5
p:program	5F@C7r
p:programme	BIDL>m
p:promise	]ZcLD0
p:pronto	bAQX?<
p:proof	1HC=bM
p:property	iDVFK9
p:propietario	9FBMSf
p:proprietor	;NcKKG
p:prorroga	ASdFA@
p:prosegue	HRY^7O
p:prospetto	[<>K?K
p:prossima	<TdD=B
p:prossimo	;UI]TC
p:protection	M8b@=E
p:protokoll	IJZL>V
p:prova	KRSaZ1
p:provider	8]hGA6
p:provision	lD5G8O
p:provisional	_CPJe/
p:prueba	<ORXPJ
p:prämie	R@CS=Y
p:préavi	@^QCaD
p:préférez	=I?gK7
p:prélevé	*l7C7G
p:prélevée	6W8LUa
p:prélèvement	Jy)TP%
p:présent	35_CXP
p:présente	P@UB8W
p:préstamo	[R;Gd2
p:prévu	,I?bQa
p:prêt	>ZTJ>U
p:prórroga	<I2K7h
p:próxima	:SIZ[A
p:próximo	69aM1J
p:public	2EAB[]
p:puede	I,5Y"r
p:puerta	9D7?gF
p:puerto	^DRU4N
p:pugh	;GFOMl
p:pump	3DK^WL
p:pune	>NcKJL
p:puoi	Ta=Z<?
p:pupil	^L>M=L
p:purch	@LNONa
p:purchas	NJfH7D
p:purchase	J>LD@^
p:pure	CC5B[X
p:purpose	;IHK=b
p:pvt	JL6OGl
p:px	DJGMJa
p:période	A_6YFR
p:póliza	O7FK3j
p:q	XD<JAR
p:qr	Q=RUDQ
p:quand	9CX>XO
p:quando	EEQ@5a
p:quartal	NU?I>W
p:quarter	dWHO*A
p:quarterly	]7cG9@
p:quartier	JMGMBd
p:quatre	]=P>WB
p:quay	>HWH;Z
p:quayside	QLCNGa
p:que	7Ya?FS
p:queda	d]"PNE
p:quedan	[4XBc9
p:quel	AH=ZWO
p:quello	2BbMc.
p:querido	<F4F:r
p:questa	FV7LJY
p:question	3@ABYY
p:questo	=X>EPY
p:qui	2[WOZG
p:quick	Xa_J8<
p:quien	RE5UZJ
p:quindi	>;Le?T
p:quite	:K=KIi
p:quittance	CKINKc
p:quot	;K<=Zn
p:quota	G=d5+a
p:quote	dO77QB
p:qué	?IV^EC
p:qx	XL]Ma9
p:r	oREA=@
p:ra	;C;JWa
p:rabi	59NCj@
p:raccomandata	=EG?Qa
p:rack	LKELBb
p:rahul	CLINId
p:rail	<LCD>d
p:railcard	<IaK8C
p:rais	aMLMEC
p:raison	;BAH7n
p:ramiro	KKCNKa
p:rappel	K.X6ZM
p:rata	hF:;>C
p:rate	S9LP9Z
p:rather	S[OUY0
p:rating	IKaNKD
p:raus	DJME<a
p:rawcliffe	QF]G>O
p:ray	7EEDXa
p:raymond	@HVNaH
p:rd	^FDH>Q
p:re	aBaT4?
p:reach	]HI?MJ
p:read	:R.TOc
p:reader	1C;aSd
p:ready	[a9<g%
p:real	H:;I]X
p:reason	GE7DTb
p:rebate	UD<J[I
p:rec'd	YK[H<G
p:recall	1K4Eda
p:recargo	]>CICM
p:recedere	ALDa=_
p:receipt	7>:FQl
p:receiv	D9TA;d
p:receive	EFXE>V
p:recepción	7?7@'w
p:reception	XI5BYN
p:rechnung	aF"O%R
p:rechnungsbetrag	gYCHD5
p:rechnungsdatum	UX1A8L
p:rechnungszeitraum	R>?HAV
p:recht	?G[@JX
p:recibido	[S@Y@K
p:recibimo	=EgKAF
p:recibo	MBX=CX
p:reckon	M?INIa
p:recliner	FJGMHa
p:recommandé	IKQIAa
p:recommandée	DGUA@Y
p:reconduction	;D/n5T
p:reconduit	NNLi@:
p:record	7PO?Ic
p:recordamo	b9>WV<
p:recouvrement	FA=FFh
p:recovery	=H6K^]
p:recycl	^OaOJ9
p:red	VGaA3H
p:reden	9;<K>r
p:redevance	<X]Sa7
p:reed	hIEJ?B
p:ref	=CAJ7u
p:reference	J@UG;a
p:refund	471A[m
p:refundable	hLBK=J
p:refus	dJHL@B
p:refuse	e=JJa9
p:reg	5EaG2R
p:regard	fG:H<E
p:register	?6J:^Y
p:registration	Y6f:/C
p:registrato	?H[GAL
p:registro	@=OC;i
p:registry	JMINAa
p:regret	VGDE<V
p:regular	a_<JW2
p:rehearsal	7I7F>r
p:reken	00T4Qg
p:rekenen	H]KN^<
p:releas	6JZJ;Z
p:relevé	1V5GS^
p:relief	<MHONg
p:remain	a8P;a?
p:remboursement	A>:7Zf
p:remedio	:7?F3x
p:remember	H]JEa;
p:remettre	A?JN>i
p:remi	DHCLCg
p:remind	bF@I[@
p:reminder	[ClF06
p:remittance	9IEOLj
p:removal	@H@NJe
p:remplacement	SH<B;f
p:rendu	FFRH9d
p:renew	PDGq4G
p:renewal	]MCa7M
p:renouvelle	<=VaMF
p:renouvellement	=E,bT]
p:renouvelé	TIUQV>
p:renovación	&[=sN+
p:renovado	cIA:a7
p:rent	yAEAA4
p:rental	HSd?R<
p:rente	E*PCR_
p:renter	DIeLC?
p:renueva	<YXj4)
p:reopen	ANLNj8
p:repa	P:+DWW
p:repaid	]@EMGH
p:repair	^@8>QM
p:repart	=CSUSM
p:repayment	p6=G96
p:replac	?GeH[:
p:replacement	?H@I;k
p:reply	CA8>,p
p:report	=COCiC
p:reprise	YJ8_Y6
p:republic	;JDMCk
p:request	R<"QNk
p:requir	GI6JBi
p:reserv	hG6Hb-
p:resident	)=e@+T
p:residential	GIHJ;h
p:resignation	BM/KEr
p:responsibility	aNLMJD
p:rest	a0G7ZB
p:resta	rF6M=B
p:restano	fYJ>=@
p:restbetrag	b[C=B:
p:reste	^8b1N>
p:restent	[J<?9a
p:result	YE?EVI
p:retail	eMPLE@
p:retainer	[JL]<C
p:retard	CKJNJb
p:retir	=G@JaT
p:retiro	aIAE?a
p:retour	8?8@Y_
p:retraite	?;9J?q
p:retta	h5:H]7
p:return	[R=1PQ
p:revenu	@KFNDh
p:review	P;TJEa
p:revisado	=IJJ>e
p:revisión	j9>G>L
p:reye	<J8EXa
p:reçu	bUKS.C
p:ribera	:B;KaI
p:riceve	@X@J<a
p:ricevimento	WHaJ7?
p:ricevuta	FK9]Fa
p:ricevuto	[=BA>Z
p:richiesta	RBaIWB
p:ricotta	Mf=L@7
p:rien	2]NIOR
p:riesgo	X[;Ib4
p:rifacimento	CC?GYV
p:rifatto	CFa=LI
p:right	J@XHCW
p:rilasciato	5ChD8F
p:rimborso	I<WG3^
p:rinnova	2_ZQL<
p:rinnovo	%QDdF^
p:rise	I<^B[@
p:risulta	f9%;AO
p:river	@L7H<j
p:rivière	JMMOEa
p:rm	_?)H<V
p:road	:SFAT]
p:rod	CMcL?E
p:rodrigo	IC@NIc
p:rogamo	?CXEOP
p:roll	)<2o*a
p:roma	1D8AbX
p:rond	:?YX7S
p:roof	h:?G=P
p:room	JFV:f8
p:rosa	WB:K=c
p:rosalind	HMaI?I
p:rose	;LDL]^
p:rota	8FIIVc
p:round	aYKE>B
p:route	?F2HVh
p:rowan	?KiLG:
p:roy	<GGIOc
p:rozeboom	R<[;/N
p:rs	m3KR8?
p:rt	9IhC9E
p:ruben	AAaD?K
p:rue	L>H@Gd
p:rueda	5CIKHm
p:rule	jDUWM(
p:run	XaI@EL
p:runs	SdL5V8
p:rural	CJCNBj
p:russo	DEVH9U
p:règlement	KaM;R@
p:réception	<@]];K
p:régler	k4B@AI
p:réglé	F6WACZ
p:réglée	RB6C=a
p:régularisation	EJAHGc
p:réponse	BJ7[ZT
p:réseau	GDcK;P
p:résidence	O[HFW>
p:résiliation	>>I@0i
p:résultat	?@RJBa
p:rôle	?J=F_P
p:röteln	BJDMDi
p:rückstand	pIBFC0
p:s	WGN7@Z
p:s'élève	T]HG@I
p:sa	6:%I.~
p:sabato	UHQB^>
p:sache	?C^?EL
p:safety	8EYIYI
p:sagen	GK:J^J
p:said	mST@%7
p:saint	X@4BNM
p:sainte	UHAJ:_
p:saison	7A-cWF
p:sala	a8a3]5
p:salari	Ih=C]0
p:salary	7]1HBa
p:saldare	PUlEX-
p:saldo	^CZE@A
p:sale	?;'XTh
p:salida	YI6<WK
p:salle	UB4R[R
p:salt	<<6Io1
p:saludo	KMCMId
p:salut	aafG<,
p:salvo	EQ^?<I
p:same	@RBDgJ
p:samen	k59C<F
p:samt	ZH@G<Y
p:san	EBI=Oa
p:sander	UC9MF_
p:sandra	7G:@bO
p:sanitaria	=H;8iT
p:sans	LD5^VL
p:santé	<^BU>R
p:sanz	B[:LFW
p:sanzione	a@3Fe8
p:sarà	WYY@FA
p:sat	E8L?O]
p:saturday	D@8BVi
p:sauf	V8]6)V
p:save	LD/E1n
p:saver	9KRKEg
p:saving	(C3F:~
p:say	(=RjAR
p:says	a;*?E]
p:sc	RCBI6b
p:scad	^=CONI
p:scade	'TUd]7
p:scadenza	P%Da;X
p:scaduta	<;/A9x
p:scaduto	dKE=>E
p:scaffold	;MGN?i
p:scala	CE4F0v
p:scan	QI<BKV
p:schade	9@KX=V
p:schedul	;F;FYa
p:schedule	WRWH>F
p:scheme	hG7J3F
p:schicken	W9<]6Q
p:schildersbedrijf	7EKNJl
p:scholarship	/ARKj>
p:schon	.?W7Y[
p:school	R8=?T[
p:schreiben	2S7CTb
p:schriftlich	BF5^5a
p:schriftwechsel	aKGMLD
p:schrijven	4lTG5<
p:schuldenaar	FLJMKa
p:schuldig	aC?H;J
p:schule	8>[>cA
p:scolaire	TE6?6a
p:scorso	=BB?Kb
p:scout	]LBJ^:
p:screen	:GCJ<h
p:se	CYCc@K
p:sea	@LDIaI
p:season	NQ_["J
p:seat	O<k8Y8
p:sech	a@A9QQ
p:second	SJG=_D
p:seconda	[>C>UJ
p:secondo	AK=]9W
p:secretaría	:KdK?E
p:section	XI)I4j
p:security	@a[D8S
p:sede	BI:LaG
p:see	P@:>Qa
p:segreteria	V<5=ZQ
p:seguimo	8IANR[
p:seguir	6XYNT=
p:segundo	g;UJJ9
p:según	QX>Ea?
p:sehr	KLS6QT
p:sei	+PW6[O
p:sein	Q8GNaC
p:seis	AFWA8b
p:seit	;9l6"Q
p:seizoen	BW4X_D
p:sekretariat	JL=NBi
p:selbst	S9Y/-j
p:select	@J@M>l
p:self	^C@J=N
p:sell	<GK?3d
p:semain	9FIBgD
p:semana	=@7Bo?
p:semester	Q<XUUE
p:semestrale	cJMIFG
p:semestre	G]W^Z,
p:sempre	NEObY9
p:send	>cHaLI
p:senior	VCMF?S
p:sensi	L@dB7?
p:sent	VRV:QD
p:sepa	O]@BID
p:separate	:NFNGj
p:serena	CX=D@a
p:serenazgo	QaIHF=
p:serial	:?aJAQ
p:serie	>A9IAq
p:seront	=T]EVG
p:serv	cB2ECT
p:serve	2>TSaA
p:server	;EAJEl
p:servic	;FaHVJ
p:service	6LSBJa
p:servicio	4R:D0u
p:servizi	HN<J]M
p:servizio	QCiX?:
p:servono	<G];WK
p:ses	<JD>Ch
p:session	aBY@0J
p:set	_X"5HW
p:settimana	;S6CPa
p:settimane	AERE5_
p:settl	A=VEDe
p:settlement	WG=FBR
p:setzen	mHKIL1
p:seul	W=a0FR
p:seven	1HTKTV
p:severn	FNJONb
p:sevilla	aI]A?>
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	]F@]6?
p:señora	:BMJaO
p:shall	=Eq:E?
p:shar	O?>9Q]
p:share	a3E<ES
p:sharma	EMKNKa
p:she	4G7EbR
p:shed	1YaBBU
p:sheet	RF@E1h
p:shift	<K<NFm
p:ship	gC;L@>
p:shirt	TH:Ug5
p:shop	GM^=@Y
p:short	_D,ATL
p:should	R;E3q9
p:show	C@"<C~
p:shown	KF1D@d
p:shri	9DDLIk
p:shut	1H9Ha]
p:sia	aFOF<B
p:siamo	+U_R,a
p:sicher	aD3OSL
p:sicurezza	JL<LFh
p:side	6YLII]
p:sido	OJC@^L
p:sie	@?AUFj
p:siempre	[5S@;T
p:sig	&6IPYa
p:sign	AYUTb8
p:signature	d<-9@W
p:signor	*?ZBWd
p:signora	O?^B2a
p:signore	@JFMFd
p:sigu	/CUa_1
p:sigue	hTEJ8H
p:siguient	?B>GTa
p:siguiente	MNF?8b
p:silver	R?4GaW
p:sim	.WaX3N
p:simply	<PEKCd
p:since	h5gP;1
p:sind	LMF>G]
p:singapore	eD9K^:
p:single	N]?KaF
p:sinistre	S@<GIT
p:sink	gB1H6M
p:sinon	?BFaPN
p:sint	Y;6C7U
p:siobhan	4H6NEv
p:sir	>UMFTY
p:sister	G?5H8s
p:sit	>aEa>O
p:site	3UcYBH
p:sitt	TGX]0D
p:situación	AFJO@h
p:situation	3E?H=t
p:situazione	>BCLDj
p:six	OKJKbI
p:size	IGU?aA
p:sk	9DaJ7C
p:skiing	FMEL?d
p:skip	EaMQTA
p:skonto	dFCKFA
p:sleep	6G[J=T
p:sleutel	]HYJ:D
p:slip	]:RE5Q
p:slipp	_FUJ=D
p:small	LCN@OX
p:smart	5cNT>L
p:smith	BNEOJg
p:smt	;K4MAt
p:snow	WH8K;X
p:so	IY9YLU
p:socia	9>/;ac
p:social	Q63KB_
p:sociale	^85@TL
p:society	aCCJ_;
p:socio	@41CIx
p:sofa	9a=INd
p:software	>JDLBk
p:soin	2;HCdU
p:soit	_[O=@E
p:sol	=L=EbL
p:sola	6^DaKF
p:solange	>KWPXH
p:sold	/?WDYT
p:solde	BHW8IX
p:solicitud	=@8?Z[
p:sollecito	92@LHl
p:soluzione	CDCBdM
p:solène	9@NJ<e
p:somebody	:LAISX
p:someth	+G;<e^
p:somm	XG[?>O
p:somma	cI=@<N
p:somme	^U66:N
p:sommer	@CKCaM
p:son	_MG9RI
p:sono	da5CJH
p:sons	5H9K]e
p:sonst	9@1=aP
p:sont	a@L:.g
p:soon	>ZXNRL
p:sooner	7KMcPE
p:sorry	JR,<Dk
p:sort	NB7ETa
p:sosta	EDLG?_
p:sotto	TA;C=a
p:souhaitez	6IYJ0d
p:soup	<JHI@k
p:source	68=LFs
p:sous	U?BENX
p:souscrit	WEU58T
p:soy	N>ZB=W
p:spa	@C]LDP
p:space	U[]NE:
p:special	O5<FVa
p:speed	7C?LYa
p:speeltuinver	<LLOMe
p:spend	/>/>gX
p:spent	DKcKTB
p:spesa	4G?DgH
p:spese	EZ<DBV
p:spett	aC>LFM
p:spielzeit	IFDa]:
p:split	n0<J=;
p:spread	fb5?^+
p:spring	_M7PVK
p:später	<]>I:X
p:spätesten	g-RJOA
p:squad	fN<MH@
p:square	@K9ITc
p:sr	G9,<Iv
p:sra	C6,P4}
p:srd	[8FERI
p:ssa	/;cB;Z
p:st	Za5BMK
p:staan	XD4@RW
p:staat	i0[.E>
p:staff	3cXJ@G
p:stage	SF?J@Z
p:stagione	WEIJ9_
p:stair	5IZJLV
p:stall	dLILF;
p:stamp	NICD3i
p:stand	c3:;aA
p:standard	6P^9/Z
p:start	AIHP9e
p:stat	JMgMN;
p:stata	aLO>TB
p:state	NGMD@_
p:statement	]A"B=i
p:station	/EAGW]
p:stationnement	M;Q8GY
p:stato	LQ?>WU
p:statt	I])@VX
p:statu	T2Z>0S
p:steht	A?5[gQ
p:steigt	NO>Z?Y
p:stellen	aEP8?N
p:stellplatz	5FcG@Q
p:stesse	AC<]NS
p:steuer	_cCG?0
p:steueramt	AHDMHh
p:still	uHK9N-
p:stilzwijgend	DDQ[<L
p:stopp	dFTZ3E
p:stoppen	;DTg0D
p:stopt	4ROTFY
p:stor	K_TME@
p:storage	[aHA3K
p:store	RFaG5K
p:storm	JF@H>^
p:storno	<=cMKO
p:stornorechnung	=MNOOd
p:str	JJ@IX]
p:straat	Ra:J*g
p:strada	RE@HFa
p:straight	1GDX>n
p:strand	ELcOE?
p:strata	f:EKA@
p:street	OBQ>GZ
p:streichen	TaED.T
p:strom	[CZ;W;
p:stroom	CT>DW[
p:student	gA=BPQ
p:studio	BNU4;a
p:stuk	A><KaX
p:su	>O@VfJ
p:sua	PBP2OT
p:sub	TRaH?>
p:sube	FLDiT8
p:subject	aGBG+k
p:submitt	XK;LUE
p:subs	XJcEU:
p:subscriber	XWaB>9
p:subscription	ma8n"-
p:subsidy	GNANEc
p:successful	6LAMUa
p:suit	><8DXg
p:suite	eQC>QF
p:suivant	9>]DAY
p:sul	9U9?Q]
p:sulla	7=:TSa
p:sum	T4E@ET
p:suma	iRJFG5
p:summary	:HCMEm
p:summe	]Q9@;L
p:summer	d<_LO8
p:summon	UM@JTL
p:sun	?F7G[b
p:sunday	QA-CM^
p:suo	?NZ<?b
p:super	<GDNMi
p:supper	JKFJ<a
p:supply	aCKG=Q
p:support	VXUH>D
p:sur	IUF3<b
p:surcharge	P^=MIE
p:sure	II?LXT
p:surf	=E8KBm
p:surgery	WH1G;j
p:survey	=H8>Mc
p:surveyor	QK<L@^
p:sus	*BM;Qh
p:suscripción	QVLa<C
p:suspend	UJ=KWK
p:suya	7D5>;r
p:sven	=LaNKP
p:svwz	7?@K6w
p:swap	4b=aa>
p:swept	VFfK?5
p:swim	ALTU=[
p:swimm	cF:L?D
p:swimmer	aNYLP<
p:swing	:D@M]R
p:switch	0RGVLX
p:sycamore	?KZMDS
p:syndic	RE6KTb
p:számla	o9-A-6
p:sé	;Rg:;E
p:série	FKANJh
p:sérénité	:CW=Da
p:sì	?LaHV<
p:sí	CZaGW:
p:t	%GCDb_
p:ta	Y6F^)T
p:tab	aL9K>M
p:table	cA/9SJ
p:tablet	@DAC^Q
p:tacitamente	FA^H8T
p:tacite	DIAa@I
p:tacitement	FJJf9B
p:tacito	@?9aBd
p:tag	,Ac7HW
p:tage	DV&CWV
p:tagen	9c[=HJ
p:take	RN#WNX
p:taken	4cpFH<
p:taking	7F_H8O
p:talisman	;JCJ^U
p:talk	=J4KRn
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
p:tarif	3Lm=+G
p:tarifa	NZ3ZZC
p:tariff	HEWT5S
p:tarjeta	;HYm2E
p:tarrant	HNPN;_
p:tasa	NXYI;H
p:tasker	=E^J_E
p:tassa	eD0_Y.
p:tax	d:<C7Y
p:taxe	@_MO8W
p:taxpayer	<IENKl
p:tb	4dJA=N
p:tds	:KHNIi
p:tea	DJ;M:n
p:teacher	8JSK[L
p:team	I=>BaP
p:teatro	DJ>OaF
p:technique	FE8MGk
p:tegen	=F:CR[
p:teilen	GE?>=d
p:tejado	a47B.a
p:telefonata	9C9c3[
p:telephone	GbQCPB
p:television	CKCNIc
p:telken	BKHI4g
p:tell	SCU>RJ
p:tempo	4=X<7^
p:temporada	:Ea:aE
p:tenancy	KF_X@C
p:tenant	YAaGX;
p:tener	@FLARa
p:tenga	;EJX?[
p:tenzij	@Da?]@
p:ter	ZVTBX5
p:tercero	CFALBe
p:teresa	:E@LW_
p:term	l<UR4@
p:terme	]E<[>D
p:termijn	_TEH>@
p:termijnbedrag	X^GIG8
p:termijnen	[]=:U<
p:termin	a?G;a:
p:termina	OhOY(=
p:terminant	C^9ABL
p:terminat	[W<D:X
p:termine	)IL^^B
p:terrace	FJSI;]
p:terug	"WJ<;{
p:terza	8GUDST
p:tessera	-1d9c[
p:test	0:d2aG
p:tevoren	@EFCGh
p:th	]XP;l&
p:than	QK8[<[
p:thank	BQAICf
p:that	<XCI_T
p:that's	I:@R%q
p:their	5XaA_?
p:then	&N&PKo
p:there	8_D;Dd
p:there's	EmM:PA
p:therefore	SKR@SC
p:these	X?^JJA
p:thing	#@EgHV
p:think	1H2@]h
p:third	W7VSTG
p:thirty	:]MGEQ
p:thoma	EC;KAm
p:thornbury	AMFM:k
p:those	WLXH6N
p:three	d;f8:>
p:through	@ai:J=
p:thru	=LPL<Z
p:thu	/A49gH
p:thui	6C41lR
p:thur	8H8GTm
p:thursday	eA>IUD
p:tick	^R2[1O
p:ticket	=:_<QT
p:tidwell	eKTMC6
p:tien	0>cYa8
p:tienda	GG@MAi
p:tiene	ES-,hR
p:tienen	?K>DMf
p:tier	,s?F?;
p:tijd	@@f@0O
p:tile	VJ?IYI
p:till	rE"@5V
p:tilleul	SEGHaE
p:time	DXJIfB
p:tin	S:JE2a
p:tipo	<GaKBI
p:title	/B.H,~
p:titular	2:ZD9f
p:tn	LMaMJC
p:to	?TCE]Y
p:tobia	=G^FBS
p:toch	2@_f6:
p:todavía	V9]5VG
p:today	U8?AJ^
p:todo	B9LQNV
p:together	ODGB3c
p:togliamo	CHSG;Y
p:told	ATB9P_
p:tomador	_HhI85
p:tomato	DJPL8d
p:tommaso	8GAF^c
p:ton	QcAT)O
p:too	=[2:aT
p:took	4F_J:S
p:top	78I<Vc
p:torneo	:LQDUS
p:tot	0BVa"f
p:totaal	jT+B=:
p:total	eh"BD?
p:totale	[b"6WB
p:touch	GIYJ>W
p:toujour	e@E?9P
p:tour	VD7Wg=
p:tout	IG]+?_
p:toute	4H=E7s
p:toward	HB8L5f
p:tower	GNJNHa
p:town	7F1KAz
p:trabajador	@LMMFa
p:trabajadora	CGTK;Z
p:trabajo	WHP<@V
p:trad	GJZL@R
p:train	E>CFLb
p:tran	=KFM?l
p:transaction	5D2J5s
p:transfer	A5::Tf
p:transferencia	>3e3m6
p:transport	[C@C<W
p:trasporto	@D]KIT
p:travaux	T;5BRX
p:travel	'?m;RC
p:traveller	HLeMC=
p:treasurer	<GWF0f
p:treat	I@%F0p
p:treatment	DH@MFh
p:tree	QD@JC[
p:treinta	<]aVX0
p:trente	SBIF:]
p:tres	NV[(l1
p:trial	YWKXI=
p:tried	mB@E9C
p:trim	iLHNH8
p:trimestre	fV#Z+D
p:trip	V7I8QV
p:troi	m?Q?R7
p:trop	W>B=L[
p:trotz	^?6@Ca
p:truck	HKkI8;
p:trust	[@RH^9
p:try	=Ga;2a
p:ttc	MTP<ZE
p:tu	FMRb)Q
p:tua	R=(_XU
p:tue	6JB<Ne
p:tuesday	PC1?aQ
p:tuin	9Y9eS6
p:tuition	bAMF@G
p:tun	VF1c4V
p:tuning	wDNOJ,
p:tuo	HR8dNO
p:turn	A<R;Ga
p:tussen	@a:JTK
p:tutti	aG;ATI
p:tutto	SVL@5R
p:tv	R.PIZN
p:tva	aWPIE:
p:twee	D_O5g>
p:tweede	dBbaQ+
p:twelve	;?RJBa
p:twenty	aJTE^2
p:twice	?aH<VW
p:two	NLe7;L
p:tx	cMHLL?
p:type	(3i?TA
p:tyre	WY9I<Q
p:técnico	CJ<Fm<
p:téléphone	BFbYC<
p:término	?IHJD_
p:ufficio	2_HEWI
p:uhr	?3U2jC
p:uit	FF=aDX
p:uitbetaald	10BKaa
p:uiterlijk	[2N/]F
p:uiterste	3F<:fP
p:uitker	=^GKBP
p:ulteriore	dETAJA
p:ultimo	dAOJGE
p:um	RPWUF@
p:un	79ARfW
p:una	DMV>YN
p:under	3:O@Lm
p:unidad	a;9MJX
p:union	aDaK@<
p:unit	UUg;*C
p:university	?K_I^>
p:unles	FA:YXQ
p:unpaid	W=N9'Y
p:uns	<5JE]]
p:unser	0BO5:m
p:unsere	]>B<7^
p:unserem	b1nEM&
p:unseren	o7=F?9
p:unserer	5@:BEp
p:unter	:E8WJc
p:unterrichtsbeginn	GM?KBf
p:until	PMW9DS
p:unverändert	D^<F>T
p:up	YKXI@I
p:updat	+I5?fg
p:update	:IKIRZ
p:upkeep	_L@L=H
p:upper	LJZY6M
p:ups	KKdC]3
p:ur	YJ9M^>
p:uren	IK:a;Z
p:ursina	AK5G<l
p:us	QCRR0_
p:usage	R7TJ=V
p:usd	G><U-_
p:use	E<:a9k
p:used	L7R;QU
p:user	AHEKHc
p:using	GM=YIa
p:uso	QC_96L
p:ust	Th4XG6
p:usted	P^%Tj4
p:usual	YK7FQX
p:usually	BNBLbI
p:usuario	4?j?8C
p:utensilerie	L3^D>S
p:utente	GHDLAh
p:utenza	WJEK@a
p:uur	"X60a[
p:v	T6B9>d
p:va	SeZII4
p:vacacion	9HOYNN
p:vaccination	;ACAj9
p:vaccine	17VH)d
p:vacuna	;J]Ad<
p:vak	KNCOJa
p:val	9I<BXU
p:valable	QQTC5P
p:vale	-=?CdT
p:valencia	EI9LFk
p:valeur	9JaIHU
p:valid	KB@B[Z
p:valido	AKc>S:
p:valle	8CBa?_
p:valley	B@BNIk
p:vallé	HKEMJb
p:valor	Yf7D3<
p:valore	EH=IAi
p:valt	7Z9a7U
p:valu	3J@L9u
p:value	>9VJ^P
p:valuta	ACc=8J
p:van	V>I:NY
p:vanaf	'S,2Ui
p:vandamme	HHBKFf
p:vanmechelen	FLJMKa
p:varie	ABJ?dC
p:vasseur	AJ<I;q
p:vast	8=UUBW
p:vaste	HK@JUX
p:vat	dI+C]L
p:ve	CJ@bW@
p:vece	CCi9X=
p:vecino	SC9@Fd
p:veel	;_QB4]
p:veertien	=BX>d?
p:veg	AIXW:a
p:vehicle	N9bC/J
p:vehículo	W7M]5N
p:veicolo	;FWGCa
p:vence	p%1[UC
p:vencida	0JLOOp
p:vencimiento	i9F29K
p:vendredi	?E=CSa
p:venerdì	AL;GZW
p:veneto	K[=GGM
p:vengono	:[KMKT
p:vente	YJ7K@a
p:verandert	?DZE6]
p:verano	;GEAaJ
p:verbale	PC2I(u
p:verde	EDVY>P
p:verein	TI4S_B
p:vereinskonto	=a>J0b
p:verleng	=X^VJ=
p:verlengd	K6MaW?
p:verlengen	=R8PQZ
p:verloopt	?Fc@Z<
p:verlängert	PUTV3E
p:verlängerung	N4M^-V
p:versamento	9GKP[X
p:versare	q6H<.G
p:versata	:@_MHS
p:versato	9:dI;O
p:verschuldigd	VARJ>R
p:versement	aVF>3G
p:versichert	7GVB:Y
p:versicherte	CI9KDn
p:version	BK9NHk
p:versé	7?[=SX
p:versée	J?KMF[
p:vertrag	?KP[1W
p:vertragsbeginn	CFfB=>
p:vertragsende	;KaZQ9
p:vertragskonto	JNCLGa
p:vervaldag	R:0KPW
p:vervaldatum	X,+@]D
p:vervalt	694>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	UE;A:Y
p:verwerkt	DH;IHf
p:very	':6EYa
p:verzeker	E>cQX8
p:verzekerd	<<g@P=
p:verzekerde	@IHJJe
p:verzoek	?D=H;m
p:vets	=FBICe
p:vez	Q6VW'[
p:vi	A>WW1Z
p:via	#QF@aa
p:viaje	HE]W6L
p:vice	BMFNJe
p:vidal	CJHMk7
p:vidange	n6/LJ8
p:vielen	;SACcG
p:viene	3:aaFF
p:vient	>Z;Mb?
p:vier	QZ(;9_
p:viern	;S]?U@
p:vieux	DD2Iaa
p:view	?IMJ_K
p:vigencia	6OW;9R
p:vigente	K>aD6C
p:vigueur	;LSAh4
p:vijf	=aQK9P
p:village	WMEM>W
p:vin	:IiIA;
p:virement	_5T8DI
p:visa	2eL>IT
p:visit	J>aEBI
p:visita	BNhCCB
p:visite	QV8FWN
p:visitor	>GdLa6
p:vittorio	M3EJIZ
p:vivienda	R:AK@a
p:vo	>BBNYW
p:voici	?J]IYD
p:voir	F<?a;G
p:vol	?K;K6q
p:voldaan	<1[I2Y
p:voldoen	g7_?-?
p:volgende	4k9PS<
p:volta	J_<L<P
p:volte	;K@J]Y
p:voluntario	a@FDHF
p:vom	NM@C9e
p:von	]H](5V
p:voor	I7AE[Z
p:voordeel	Q65>7a
p:voorstel	b>HLa7
p:voortgezet	KHGKDc
p:vor	Y>C2YO
p:vorhanden	BL6=?l
p:vorher	/TT;aC
p:vorig	KK?GTP
p:vorst	EG@I@l
p:vorstand	[aQ==H
p:vos	"am3BJ
p:voted	C@[EC_
p:votre	>P^PVJ
p:voucher	t8a?.-
p:vous	56M]U[
p:vrij	.;@f_@
p:vrijdag	ILDLaD
p:vroeg	=DMAEf
p:vroom	;E^K:T
p:vu	S>0EPd
p:vuelta	;F?D_T
p:vuole	HK@G_H
p:vystavení	eF@G>?
p:véhicule	%EX4Hb
p:vélo	VALN<S
p:w	08e=NH
p:waarvan	==OK8e
p:wage	><+8Ny
p:wait	a;RUAD
p:walk	:E;EeH
p:wall	LNeLM<
p:walter	AGLKFa
p:war	7PW@Ga
p:ward	;FXH5^
p:warehouse	=KaI6Q
p:waren	QI4>:g
p:warm	9E_E^?
p:warrant	:H^J;P
p:warranty	<EbI;K
p:wartung	:?cJ1O
p:was	FUC4T]
p:wasn't	{JK@5%
p:wasser	XC+GPU
p:waste	aUHLDB
p:wat	A3T4&l
p:water	a7D:%c
p:wattle	JHaMZ=
p:way	PA3W,d
p:we	RRIGaC
p:we'd	SAj6L7
p:we'll	1N"]Sh
p:we're	Q3;QJa
p:we've	L-aI2]
p:wear	9aJHZE
p:weather	BMGN@g
p:web	?JaCBQ
p:wed	KHC<Ra
p:wedd	YD]GN?
p:wednesday	+IMNQ]
p:week	<SaEPJ
p:weekend	YE?DZF
p:weekly	R:JJOQ
p:weer	5W?Y>b
p:wegen	:A9^2l
p:wei	BJ?KHg
p:weiter	PO:f<P
p:weitere	1AY[)X
p:weiterhin	QDRZ@L
p:weken	.Xa:e3
p:wel	9;R9US
p:welcome	1HL@P_
p:well	/ZG>Gf
p:wenn	L8Z;SR
p:wensen	IK?H<h
p:went	IS4H.h
p:wer	,WkK:?
p:werden	:X(:Y]
p:were	YSFB5S
p:werkdagen	2CQD7i
p:werken	AQeBa0
p:werkt	^Y=LE@
p:weten	0;1THh
p:wharf	?IJKJa
p:what	PZ69?Z
p:what's	JJRJ1j
p:whatever	WL;^PB
p:when	M1LFLX
p:whenever	FI<KGg
p:whether	BHOJ3e
p:which	^6S:3U
p:while	<@DGLa
p:whitby	?I9MEo
p:whitcombe	<N_OLN
p:white	@CfG[6
p:who	+O?2i]
p:whole	;Q)XCk
p:whom	HNABVd
p:why	8I8A/s
p:wie	@MM6XW
p:wieder	L1[HSF
p:wien	GKHOHe
p:wij	KX=>]N
p:wijk	HEBM@c
p:wil	ZDKQ)[
p:will	1ZEWfK
p:willkommen	BJXJ_;
p:wilma	KOCONa
p:wilt	);TUFV
p:window	^BUC=E
p:windscreen	;K]L<[
p:winifr	<KFMEi
p:winner	9LKOFj
p:winter	JA0P){
p:wird	NAWIa>
p:wish	;BRCJY
p:wissen	JGJJDb
p:with	<ZOEdG
p:withdraw	@INBVV
p:withdrawal	2D9HQj
p:withdrawn	(F>FTo
p:within	H@KBaN
p:without	Y07OPZ
p:wo	->*AYZ
p:woche	HM=MMb
p:wochen	6]H/cK
p:woensdag	3@A?Pg
p:wohnbau	fGBMHA
p:wohnung	>I9EXd
p:wollen	A_<WDK
p:wolter	a[;>aA
p:won	6E<HPj
p:word	+GTHs3
p:worden	S@WGe5
p:wordt	"JFcBd
p:work	F16=]d
p:worker	;ETJ?a
p:worry	WM@K?V
p:worth	(YZKQX
p:would	<PaVS=
p:wout	9CWJXK
p:wouter	EF<KBl
p:writ	FHM<=b
p:write	WGPT4W
p:written	VISW.T
p:wrong	BC9>_Y
p:wrote	fHZB4>
p:wunsch	>G8HKh
p:wurde	=J.1.y
p:www	EIIJ?d
p:wäre	UKZ?>G
p:x	bPFE6K
p:ximena	CIAOIg
p:xx	@EUE9b
p:xxx	aG@I@F
p:y	L8XQ2_
p:ya	QMJU_=
p:year	TIuT?-
p:year's	n<V]Z"
p:yearly	Z=WZX/
p:yellow	CLBGOc
p:yes	P<G_DJ
p:yet	Q=[@W;
p:yildiz	GGGKCe
p:yilmaz	JLcM=H
p:you'd	FaZNSF
p:you'll	:P/S;s
p:you're	R/ePNA
p:you've	>YjHK@
p:yourself	9FTFaL
p:yr	V@WG9N
p:yusuf	MJfJB@
p:z	'ELGOo
p:za	V?ITME
p:zaal	R:MCPS
p:zahlbar	ZU1B;R
p:zahlen	_JF9WE
p:zahlt	:AQBX[
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Z9RF
p:zat	YLDM:[
p:zaterdag	6:M?dI
p:ze	"8b5M_
p:zeggen	SCF?^I
p:zeit	?[E>TT
p:zeitraum	9@]C<R
p:zelf	mR]1H2
p:zero	dKIH9A
p:zes	;WbF.W
p:zet	<a;X<R
p:zgraggen	]M>NLR
p:ziehen	B^YU.L
p:ziet	<F^I6i
p:zijn	H3JWOR
p:zimmer	;JEMBp
p:zin	CN?i4K
p:zinssatz	=C]D@L
p:zit	2Pb7CG
p:zitten	JLFH;j
p:zo	6XEBXN
p:zoal	FEEDIf
p:zona	NFMJ7e
p:zonder	U7H8XX
p:zone	U8aC)N
p:zoo	[?_NH:
p:zorgverzekeraar	FKED?b
p:zu	a,=RUN
p:zur	N<NIQT
p:zurück	;SPAaU
p:zusammen	aZ1;5J
p:zustellung	;EUJ;_
p:zusätzliche	CGINNa
p:zwar	3DVBF_
p:zweite	Q=XAb8
p:zwischen	<HgDZ9
p:zwolle	7BQDW]
p:zähler	;HWBaI
p:zürich	;?PFZT
p:{x}	@HcB^L
p:¤	mZ;K6O
p:ª	@RJHZU
p:º	EbF?SL
p:à	dGQFU<
p:ça	C;OTSQ
p:è	h9M%UI
p:échue	c>7D<N
p:échéance	aXSR=<
p:école	FN@NBg
p:électricité	XW<KL8
p:électrique	]?aJ>>
p:émise	;FJJFa
p:énergie	XGRV>J
p:érabl	7KXK@^
p:étage	MM@OLc
p:était	dD2C7Q
p:été	QDJ-TX
p:één	:3[7[R
p:êtes	-SNa,e
p:être	:@PFaI
p:última	E_AAe5
p:último	BVI9(i
p:účtu	[B8G8M
p:über	M0[0YF
p:übergeben	=JYKKX
p:überweisen	I)J44k
p:überweisung	b6TGI=
p:überwiesen	5B2<a_
p:částka	_FDH?D
p:क	fHCJE;
p:ब	[C>G?L
p:ल	[C>G?L
p:⏎	KHS@Ug
s:! del	GNANAg
s:! die	CLcJPB
s:! for	jHINI9
s:! il	DKBA<h
s:! it	PM3G:f
s:! je	FIaIY9
s:! last	QF,CWY
s:! the	<LCN@h
s:! your	9H[LPP
s:! {x}	EM9NGj
s:! ¤	P>MHIV
s:! ⏎	Z@5?aG
s:# !	PC7GSX
s:# %	@WaMLB
s:# .	]H]E6N
s:# :	aOIL_6
s:# ;	<GQG0f
s:# a	<NOO@d
s:# aan	)UDLZd
s:# ab	Z?1WOW
s:# ablauf	EJoLJ1
s:# abonada	:B[MLX
s:# abonado	:HFLKh
s:# abonnement	CKMKLa
s:# abono	<EGOOf
s:# acconto	B=MMLc
s:# actual	GMLOLa
s:# addebito	:[?IFO
s:# advance	=GKNLf
s:# after	a==HRH
s:# ahead	DF7[TU
s:# al	WTKY%F
s:# all	KDAI8c
s:# am	YMaB/?
s:# an	MZC]9H
s:# and	X4HEaE
s:# ante	L?:77h
s:# appel	aHBL@G
s:# are	dZ:H;B
s:# assessment	8JJODk
s:# at	iB/B6X
s:# au	LTa61M
s:# auf	aC0E<[
s:# auszahlung	6=;HEn
s:# autopay	@cLLM?
s:# avant	a=1f9;
s:# ave	WGYJ;H
s:# avviso	EaCLLB
s:# b	J62CcY
s:# back	ME<K5_
s:# balance	[?]MIA
s:# band	JNBNOc
s:# bank	[CAK;P
s:# bar	CHINNa
s:# be	dXMD0B
s:# before	W=CUWE
s:# bei	dEaFG1
s:# being	IJ[L@V
s:# besteld	DFGNHh
s:# bestellt	BJFL@l
s:# betaal	cHLIM=
s:# betaald	?:]IJ[
s:# betaaldatum	.aEHJc
s:# betaaltermijn	R<?GJS
s:# betalen	I=]GHV
s:# bezahlt	O68LEh
s:# bill	B=_IEO
s:# bis	FIA2^W
s:# bitte	hD7Y89
s:# bonifico	b9FE?G
s:# book	?M]LTB
s:# both	kIKOJ6
s:# bought	CINNKa
s:# bring	lIFKJ3
s:# busines	GJ9LFf
s:# by	g-LL'N
s:# c	8@SG1a
s:# call	TLBBa=
s:# canone	9^@MIW
s:# card	A*GD<r
s:# cash	rGIJW,
s:# chacun	@mCHD5
s:# charg	JCW??X
s:# charge	mG?KG8
s:# check	LI5KeC
s:# chf	@XVQES
s:# child	cKEBT7
s:# chiuso	KOHNGa
s:# claim	;TUKGS
s:# clas	DNHM=_
s:# clear	gICMJ:
s:# clos	)B0HYp
s:# close	TF?JL_
s:# code	PAFY?X
s:# collect	2c@L>Z
s:# come	U1:D1a
s:# commenc	6FZJIP
s:# con	Q9aC:L
s:# contract	cING<D
s:# court	>@NI:f
s:# cover	=D[JII
s:# credit	6>fLCQ
s:# cres	:G?OJn
s:# ct	:HJNMj
s:# cuota	a>>JHN
s:# da	a]]>2*
s:# dagteken	DICMFk
s:# dal	U6J?4a
s:# dalla	7f4GDR
s:# das	SV@GCW
s:# dat	D]:<[F
s:# data	^O;H;M
s:# date	aY8FKL
s:# dated	4LJNJm
s:# datum	XD9B6_
s:# day	FHPK=^
s:# days	,_cB2R
s:# de	CR^8IN
s:# deadline	Y>??TH
s:# deal	@JHIJa
s:# debit	Rg3D40
s:# del	T<YB#Y
s:# delinquent	hIBLJ6
s:# deliver	ALMMCd
s:# delivery	aIKLMA
s:# deposit	ICFK@c
s:# der	LWOY6P
s:# des	XIZH9H
s:# desde	B@TMLZ
s:# di	HaP@LN
s:# die	GS8FVV
s:# direct	@^IKGK
s:# dose	7AAK^O
s:# down	3IZNJ]
s:# dr	YE=La@
s:# drie	_4MNJI
s:# du	BABUEg
s:# due	aV0CID
s:# día	WC5DK]
s:# e	9T<IAk
s:# each	Z:7J=V
s:# eerste	OSFM@S
s:# effective	;F6MKs
s:# einddatum	GKcLI=
s:# el	KI=C?i
s:# emitida	DKKNLa
s:# ending	2<_IIL
s:# ends	GIpK@3
s:# entro	dB04.P
s:# est	Yc]KG6
s:# et	VB;ENU
s:# euro	;Q[B@N
s:# exp	AFoKC3
s:# expect	a?=K>H
s:# expir	A>_CDH
s:# expiry	=FZKHK
s:# f	UFVG;O
s:# facture	BHKNKc
s:# family	;HINBi
s:# fecha	JV&=2]
s:# fee	QF3E;a
s:# filed	HMEOCc
s:# filing	JM=NMd
s:# final	lD]LJ*
s:# finish	fI_HC7
s:# fino	.Qk;7G
s:# first	SaFD6D
s:# fixed	7I]MHQ
s:# for	U;F=cE
s:# fr	ZF=GCR
s:# free	aB9E1e
s:# from	G7BG<k
s:# ft	dBYI5:
s:# full	fE>IHC
s:# fällig	QQFE1S
s:# fälligkeit	Z:?_@D
s:# für	0?3XPf
s:# gas	IN@OGe
s:# geldig	KJbKJB
s:# gelieve	aGMLHB
s:# go	Td3H6J
s:# goes	=Z<LE^
s:# good	3=ZICT
s:# graag	iKKL@:
s:# guarantee	HNfNM9
s:# gutschrift	@K@LIe
s:# gültig	HHgJI>
s:# h	4FJIIg
s:# ha	aG9K=T
s:# half	HP9C6a
s:# has	aGTJ7K
s:# hasta	IB:MFa
s:# have	LI>K:j
s:# head	gA/EWF
s:# held	_F?LAF
s:# het	=bR>?V
s:# if	aF;EQD
s:# il	JB8@Z]
s:# in	VFE<XN
s:# incasso	?EFJJa
s:# inicio	[L?KDO
s:# inkl	OXE<=X
s:# installment	8CLMIj
s:# instalment	P.HKH[
s:# interest	TC8LHV
s:# ip	BHINOb
s:# is	a:WF1E
s:# iss	?KTMCT
s:# issu	DI4NLt
s:# issue	?JFNLg
s:# ist	_<^D2A
s:# it	^:MT&S
s:# it's	gK:GDM
s:# iva	Ed>D:P
s:# je	2MJG_a
s:# jeweil	aZCJE9
s:# jusqu'au	QBaA7A
s:# k	;IFKCa
s:# kindly	gGIJ8B
s:# kontostand	IJINHa
s:# kun	FKEIa>
s:# kwh	:;qEI4
s:# kč	_EBI@E
s:# la	<Z-="x
s:# laatste	SLhGD.
s:# lane	VEJI?V
s:# last	R<N?UN
s:# late	1?NNNo
s:# later	IH@>Aa
s:# laufzeit	IK.HGq
s:# le	OB"KLm
s:# leave	aI;C7Q
s:# left	9@bKZA
s:# lo	IIX=ZD
s:# location	=E=NMk
s:# maak	hCCJC;
s:# maand	EV?P;Z
s:# mahnung	79BKDm
s:# mes	5]5fY0
s:# mese	6;DaAg
s:# meter	HNLOHa
s:# minimum	LLkMM4
s:# mise	HLENKd
s:# mois	JZ8HAa
s:# mon	?MELZR
s:# money	gMFJ?=
s:# month	;UKa4]
s:# mr	?NKOLf
s:# mrs	IK?NKi
s:# must	aI5C5U
s:# n	]O@FAM
s:# nd	;A@KFn
s:# need	aMFL?M
s:# net	N8AFAZ
s:# netto	U;:C<Z
s:# new	u8@J@1
s:# next	CIOB#i
s:# nicht	e;<GIQ
s:# niet	fJ;EU=
s:# no	@<J50n
s:# non	dHABBE
s:# not	PC@F8^
s:# notice	=J4G?s
s:# o	@H:YAa
s:# off	?["?/}
s:# offer	GJEMIa
s:# og	AE:HLe
s:# one	G?[JFQ
s:# online	MLFJ=a
s:# ontvangen	XYFWE>
s:# op	C@OT/e
s:# open	[K8LAR
s:# or	OaN?a1
s:# order	KV>LAX
s:# our	cHHLGC
s:# out	gK.K>D
s:# over	SERK?S
s:# p	F>aB9L
s:# pagabile	kBBAD8
s:# pagada	m8HML5
s:# pagado	?@FIaY
s:# pagamento	[_?IE5
s:# pagar	ZZDKH4
s:# pagato	,B=C]c
s:# page	aNGNKC
s:# pago	V^@KF8
s:# pague	bKMMN?
s:# paid	I;LHB_
s:# par	L^AR9O
s:# park	FMCNDc
s:# part	a33EAK
s:# pass	=IVMEV
s:# past	jH=NG:
s:# pax	FNMOGb
s:# pay	n>4E@A
s:# payable	aF@FAL
s:# payment	EdBG@U
s:# payé	9:dLIN
s:# per	M>UAHV
s:# period	/EhFGE
s:# periode	:H;DAq
s:# periodo	UH5LH_
s:# person	<GEL;p
s:# plan	3;PD<k
s:# plazo	T>B]FJ
s:# plus	7XFXF]
s:# policy	3I[IFP
s:# por	_?AU9K
s:# pour	[=BE@N
s:# premium	;C;M9l
s:# price	@K=NIe
s:# prima	F@D=9i
s:# print	ENIOFf
s:# prossimo	=aGFV:
s:# quarter	rV>IG+
s:# que	=<K?6p
s:# r	j.HF:@
s:# rata	iT<E6<
s:# rate	wPRCA"
s:# rd	dI?NLM
s:# reach	EI:X4g
s:# read	AMCNIi
s:# receipt	:JEMaH
s:# receiv	SB@JCU
s:# rechnungsdatum	EJHMLh
s:# registration	aB_LF9
s:# return	UBR<LQ
s:# rise	9ETIBa
s:# road	7HaK<N
s:# row	TI1LFg
s:# runs	?KLMIY
s:# réglé	?YWLKH
s:# s	N<EI6a
s:# saldo	JDCFAg
s:# sale	IJELKb
s:# salle	:MHOZS
s:# sat	9FBIKd
s:# scad	RR7KMT
s:# scade	Yb<D<E
s:# scadenza	N;L8?]
s:# schedul	S,DMJ]
s:# se	hXHS.5
s:# semestre	AA9CYb
s:# sent	BGLNDc
s:# sera	<cBJFK
s:# service	THEK@a
s:# settl	WJ=L>g
s:# settle	rGDJ?0
s:# settlement	_>@KIE
s:# share	aJHNJB
s:# si	XXQSU-
s:# sin	8VVD@P
s:# since	WL?MAa
s:# sind	@J9F[V
s:# skip	FLaY>J
s:# skonto	bB>FDF
s:# so	UEAF6Y
s:# sold	KMAOLe
s:# solde	5GYIE[
s:# sont	6GEFSc
s:# special	c@:LaI
s:# st	1IMLFp
s:# stand	?HQNHb
s:# start	X@dG??
s:# stationnement	QL?JMT
s:# street	QE/BbO
s:# su	35PJ6o
s:# sur	_B@GDW
s:# t	B<T>^K
s:# take	_M:M<O
s:# taken	Mc<KBI
s:# targa	GMEM@j
s:# tarjeta	2/fLJ]
s:# tax	3U:MEk
s:# tb	=HDMNh
s:# te	HADD:a
s:# term	O:]F7O
s:# termijn	Y6HMJK
s:# termin	_I<L_:
s:# termine	dE4:e6
s:# the	[R?PBN
s:# this	a^T8/E
s:# through	0DCNKr
s:# to	^?1IC]
s:# tot	RIWB3O
s:# total	Xh3B:8
s:# trim	DKIMLa
s:# trimestre	HQ:GD]
s:# ttc	7I]A8a
s:# two	S=GMf?
s:# u	9=+gFZ
s:# uhr	4H<G5w
s:# uiterlijk	X@@:UL
s:# uiterste	O9DEJX
s:# until	@EcG>F
s:# up	=KoJ?<
s:# us	RECF<a
s:# use	8GTE5^
s:# uur	6a=E8a
s:# v	AKCNEi
s:# valable	KLqJL0
s:# valid	6CMGBZ
s:# valuta	PG>HFZ
s:# van	LO3E4g
s:# vanaf	JJ;K;l
s:# vence	Z6=ACV
s:# vencimiento	a[;H?-
s:# verlängert	GFAaJN
s:# versement	T=BJJS
s:# versé	>JLNLe
s:# vervaldata	aDFNLD
s:# vervaldatum	_VBAA:
s:# vi	AB>LHm
s:# vigencia	_?EJKP
s:# virement	<JNPNe
s:# visa	95;KCr
s:# voldaan	I=LNM]
s:# volgende	a7FL9S
s:# vom	EMINMc
s:# von	LY=KFV
s:# voor	i@5J7B
s:# voucher	RKCK@a
s:# vous	R<6NaM
s:# vto	d?<MHA
s:# vóór	gHC>E=
s:# want	ZHCL@P
s:# was	LJ<MDa
s:# water	6E<LHn
s:# way	RI=MJa
s:# we	]a0<ID
s:# we'd	]KE?8S
s:# we'll	=X3FT_
s:# week	PP/C2[
s:# when	f;7H:K
s:# which	c;@I:M
s:# wij	ARCHAa
s:# will	6P^JYL
s:# wir	d_>E@3
s:# wird	:acFCD
s:# with	8=fBUY
s:# withdrawal	la<HF*
s:# wordt	7dCJJE
s:# work	EIdLI@
s:# x	AXED?Y
s:# xx	LKEOEe
s:# y	FSgHB<
s:# yard	GL8OKi
s:# year	^XHX7?
s:# you	Y:MLAO
s:# your	WODW8T
s:# zahlbar	a"8C?J
s:# zahlen	VF@LMR
s:# zeitraum	HNHNMa
s:# ziehen	a]JLL/
s:# zu	^=V<:E
s:# ¤	SPSG9R
s:# º	4@;K=v
s:# à	O'R7RV
s:# è	_:?KBU
s:# échue	^9<JGJ
s:# échéance	X%EFAY
s:# último	VHC@KX
s:# überweisung	GGDD=e
s:% #	NNTF?Q
s:% .	7AeC>E
s:% a	P@UIBO
s:% bis	LD@HF[
s:% for	QKCJ<Y
s:% new	<DaKLG
s:% the	aKZM9F
s:% with	aMKMHB
s:% {x}	YG@DFa
s:. !	[GWFf)
s:. #	SBVC?X
s:. %	OX^J:C
s:. .	?HaH=P
s:. :	YKQ<AO
s:. a	5SS[d6
s:. abonnement	B@B>Hf
s:. account	lI6E<J
s:. agreement	INeLL<
s:. all	YK@K?S
s:. am	"R/<]X
s:. amount	e4GMIA
s:. and	MCeGK;
s:. annual	BKaLMF
s:. ante	bE1aQ/
s:. are	PCT=*[
s:. art	EH0HaM
s:. as	HL9M_K
s:. at	QH5EVY
s:. auf	BL1VBi
s:. avoid	5L>^>l
s:. away	EMCMGd
s:. b	FH3HVX
s:. be	[a/GY:
s:. before	dB,HQF
s:. begin	8IYK7Z
s:. betalen	9LMMJg
s:. bill	CF>JHb
s:. bitte	@G14v)
s:. bitten	^JFGX9
s:. blijft	YUaE=7
s:. book	<IO?RW
s:. born	KMANNd
s:. bring	_K9IIW
s:. buchen	1cEIIF
s:. by	_8]DH=
s:. c	OF7>Rd
s:. call	aL:D;W
s:. can't	;HgHW1
s:. charg	AH?LMh
s:. charge	aV:E=H
s:. check	/X:KKc
s:. clos	3G+G4~
s:. collect	Ya>K_0
s:. come	REWK4U
s:. concierto	IIHKc@
s:. contract	JLfGH:
s:. could	XKCKX?
s:. cover	?JaKGG
s:. cuota	>UDNJZ
s:. current	HMpLH/
s:. da	5AZ=UT
s:. dal	HGAI?i
s:. das	P9_77O
s:. dat	cCCa=7
s:. date	]4OQ"S
s:. dated	?JJNDj
s:. datum	2JaMGH
s:. day	g_KGA/
s:. de	X8I:aH
s:. debit	V^VK?7
s:. del	,Z]C7R
s:. dem	E?8GCn
s:. den	Q=XAQZ
s:. deposit	PHCKfC
s:. der	JQ9;Ma
s:. detail	JMKOIa
s:. di	;T=F9e
s:. die	>MW4<c
s:. dit	eBDH>A
s:. do	hH,K8R
s:. dob	KIFMFf
s:. don't	P=HIB[
s:. du	:b]I=>
s:. due	Z5<I"b
s:. durata	HJlDB5
s:. e	MM3B:l
s:. eerste	LUQ@PN
s:. el	eBDH]@
s:. en	e;M2LH
s:. ends	=Cf<@B
s:. entro	SH;YS>
s:. er	iLJBJ8
s:. erste	PT0EC]
s:. est	CT@@7e
s:. este	aKFCY?
s:. exam	XHCK1Z
s:. expect	QM?J=a
s:. expir	JNaNHD
s:. f	CLBMf=
s:. fait	<D5FRb
s:. fall	LHa^;C
s:. fecha	e>@D5L
s:. fee	bKFLIB
s:. fees	=H7F;q
s:. fibre	GKGNKe
s:. final	;G@NEl
s:. first	@PEEU[
s:. for	H>@X<b
s:. free	ACWJ9W
s:. from	];/J:U
s:. geboren	FHHLLd
s:. geld	Q>@<C]
s:. get	=DGFaX
s:. good	=M?KCg
s:. got	^NUMC?
s:. h	DMDKGf
s:. haben	;GKZ1_
s:. had	@E<EEn
s:. half	HJDM=j
s:. has	8JVGeE
s:. hasta	TI<aVA
s:. have	;8S_]I
s:. he	LM?>YU
s:. heeft	>DaMGI
s:. het	f0<NCM
s:. hire	QNcOL=
s:. hold	aL;LVF
s:. huur	YZ_HF3
s:. i	^>2E4T
s:. if	dC;TQA
s:. ihr	9EnF89
s:. ihre	7OYLGT
s:. il	_0]E?H
s:. importo	c6AKCB
s:. in	QbWRM:
s:. instalment	=7DJHk
s:. insurer	7HdMKD
s:. is	aRI=,P
s:. issu	IMIHGd
s:. ist	[6K5YK
s:. it	Z>Y>Y6
s:. je	I5N6_P
s:. join	AL]H?W
s:. kan	aKSNO2
s:. keep	R;aBIE
s:. kunt	SHa0BP
s:. können	TL=9WW
s:. kündigung	HLKX>V
s:. l'assemblea	HIGJg9
s:. la	6AaBHZ
s:. landlord	XF=L;Z
s:. las	EG@JL^
s:. last	a>UPM=
s:. le	_-DASM
s:. les	JW98+a
s:. let	MLSA[9
s:. letzte	BB?C^S
s:. letzter	VHRX?E
s:. like	aM?HPG
s:. link	BI=K^T
s:. lo	^?X<6L
s:. look	UKYK=N
s:. los	UR?F6^
s:. mail	GJ;GBi
s:. make	QCN@+Z
s:. maken	9KDE^a
s:. maturity	4HfLFB
s:. may	KAQ@7c
s:. me	^FZ:U8
s:. meet	6FHJO]
s:. mme	9@aL@T
s:. money	kLFI=8
s:. mot	LNbOM=
s:. must	KEkIR,
s:. my	aNVKE>
s:. müssen	7]26Xc
s:. need	aB%[>L
s:. neue	aF8I@X
s:. new	)Y_J6T
s:. next	UGL@0a
s:. nicht	EK3XYE
s:. non	ZC0XNI
s:. nos	>F9B6r
s:. not	TH*@aR
s:. notice	7KAV=c
s:. nous	^QHT@G
s:. nuevo	GH=IFg
s:. nuovo	aK>K?H
s:. of	j]:D>A
s:. off	hF>H;=
s:. offer	LMCLBb
s:. office	7K<H4u
s:. old	GK.KJr
s:. on	)qNZIA
s:. one	e<mE0,
s:. ons	EF6;ba
s:. op	R5)[j:
s:. open	7E2HdJ
s:. or	TMaG76
s:. order	5a@J=P
s:. other	iMEMB9
s:. out	E@5J]W
s:. partir	JCaLHC
s:. pay	bDaI@>
s:. payment	f>=B@B
s:. per	b@XO0>
s:. period	aDAJJK
s:. periodo	GFaHHE
s:. peux	fLDE@?
s:. policy	BGaKGF
s:. por	HB5=Ta
s:. pouvez	:IVYS0
s:. precio	9H>@Bl
s:. preferisce	I?WYCF
s:. present	?AiGDA
s:. prezzo	EL4I?l
s:. prochain	?eGMZ9
s:. prossima	E[BL:[
s:. próxima	N_?EV@
s:. próximo	@gHHH6
s:. que	fV3SZ2
s:. r	=GVI@[
s:. rate	7CRJIe
s:. read	KLINh8
s:. receiv	2KINIm
s:. rechnung	@MNOIe
s:. recht	HIVI:b
s:. renew	a?D^H>
s:. runs	aHaE?;
s:. scadenza	T4WHIS
s:. scala	FM>M:i
s:. schrijven	VXIJK<
s:. send	VC;DKW
s:. service	4HSK=^
s:. servicio	JG@NMa
s:. shall	AV@J>b
s:. share	V?ALDP
s:. should	?H>HFh
s:. si	/>@[eD
s:. sie	RK"SaE
s:. sign	:G5G6w
s:. sind	[^XI8B
s:. start	UH6JXN
s:. stay	KK8DFe
s:. still	WGM]5M
s:. stop	SBVaW5
s:. studio	FJELIc
s:. su	U4n@0H
s:. sunday	SIAG:X
s:. suo	CLfCa1
s:. swap	WH?JUI
s:. take	Td4C[8
s:. tax	?OBNaP
s:. tell	GNJ8k@
s:. term	9FIC<f
s:. termine	a@5[@S
s:. that	VeOA:G
s:. the	eMBVAH
s:. them	LNdJ<<
s:. this	XVQ8JK
s:. time	P@V@^B
s:. tip	MLFOFb
s:. to	K9ITZK
s:. toward	/F>NXa
s:. transfer	aNIJAE
s:. tu	VMeE>*
s:. u	ST:U]8
s:. un	TJCU=U
s:. unles	kLCEH;
s:. up	kJ@D5Q
s:. us	UELBd-
s:. uw	Y<RR.Y
s:. valid	EJ:I^Y
s:. van	ZF8F4c
s:. vanaf	NI@MEh
s:. vi	cGBJ7H
s:. volgende	V[?E@K
s:. votre	0YXB[D
s:. vous	Z;S?]?
s:. was	9H]L>T
s:. water	CI6LEm
s:. we	VZ=MVC
s:. we'll	Fd:KUI
s:. we're	0G@L=r
s:. when	bI=LBG
s:. who	SLaLF@
s:. wij	a^PJ,C
s:. will	U8S>OR
s:. wird	=XOGAW
s:. wit	UDaLLG
s:. would	MJFEaN
s:. würden	EGLKKa
s:. y	7>S;5c
s:. year	<GFG:c
s:. you	iB<OY?
s:. you'd	BNFaO<
s:. you're	nG9C8H
s:. you've	DM_>a:
s:. your	T=GIKX
s:. zahlen	9BYGCd
s:. zahlung	EHHMFa
s:. zaragoza	<ERM@a
s:. ziehen	WVJKH9
s:. zijn	INEIAc
s:. zum	7H/6^]
s:. {x}	OMT=FM
s:. ¤	[O85:T
s:. à	?8Sh8D
s:. última	?E8@:m
s:. último	8[WV>D
s:. überweisen	V6DE:Z
s:. übrigen	>F>I[U
s:. ⏎	HHdB1U
s:: #	R[QE7R
s:: %	N@KF;Z
s:: .	37f@1a
s:: :	4G=HGq
s:: a	ZJEA7^
s:: ab	KKFNDa
s:: al	<IU@;^
s:: am	FDdHOB
s:: and	.GcEPI
s:: b	=DSL@a
s:: be	DJ4FkC
s:: bill	?L<LLn
s:: bis	<?iEU;
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	ALV<=X
s:: date	R>>H3a
s:: days	U?RFUE
s:: de	GV)D"u
s:: del	*?GVZW
s:: der	d;8H_=
s:: dr	^@YKKA
s:: días	<HcF;K
s:: e	aG/F+l
s:: en	KA6F)p
s:: eur	^V7A1H
s:: euro	[aXM*3
s:: example	=BaBDI
s:: f	aF<LCK
s:: first	m<BLI;
s:: for	?MCNX[
s:: h	CIgN:=
s:: hrs	?FTIaM
s:: il	]@2Y,W
s:: in	9N*]U[
s:: is	VFBE9Y
s:: j	GL>NCj
s:: la	:;BEJe
s:: las	CJVJ>V
s:: le	JLG:aM
s:: m	S?*b^B
s:: monate	>?Fa?Z
s:: month	TCMB8X
s:: n	AD=M>k
s:: of	I=Q;h;
s:: office	<NFK>i
s:: on	P6]BSA
s:: op	?T1FOa
s:: order	:h^MB4
s:: p	<<_a2A
s:: pay	fI@M??
s:: payment	N=FKKX
s:: pays	_?IJEE
s:: plus	eJWA2@
s:: pm	5@XWNO
s:: premium	=H?LLe
s:: president	DMFNIb
s:: prima	bVGM3L
s:: r	HW>JVJ
s:: rent	@JINDi
s:: rochat	BJ>MGk
s:: su	@@eG8L
s:: t	;EGB3a
s:: tax	_L8L;O
s:: the	^I=JPM
s:: to	?BaFGP
s:: todo	eLGADC
s:: tu	<CaLIQ
s:: uhr	EK8L3s
s:: until	@LYHZC
s:: visit	;HWM<]
s:: vóór	mEHI=6
s:: will	WhDJAC
s:: y	9>VFXJ
s:: year	E@mF??
s:: you	DE>H5f
s:: your	HGcFYB
s:: {x}	iR_OG*
s:: ¤	a^CG;@
s:: à	AA<FOh
s:: ⏎	N?YGUI
s:; #	KGDN>_
s:; by	_LJNZ=
s:; is	Q_1IZG
s:; la	PPZF>O
s:; le	;KV?YM
s:? bitte	<N;XRC
s:? by	XHS_D-
s:? dan	<K>ZW;
s:? de	8B6RPe
s:? el	=GX>RP
s:? free	HK@GXU
s:? het	7EJZS?
s:? it	.HN5aT
s:? kan	AMaAQ=
s:? le	LJ4jG+
s:? moet	@NES0a
s:? ons	8I6EfI
s:? sie	<KRUT<
s:? the	>K7^X8
s:? us	5L?]PA
s:? your	8JXCk1
s:a !	Y_GGS<
s:a #	NQ@K)b
s:a .	P?PGUO
s:a :	2<ALqG
s:a a	MJ;C7i
s:a agreement	MM6LMl
s:a and	W?TOAJ
s:a ante	]>:BVI
s:a at	aI9I-a
s:a before	hD.[5R
s:a by	aCSXT)
s:a dal	FGaZ=B
s:a date	?KKH?_
s:a del	a2T@6G
s:a di	7@=A5o
s:a el	G:3@4m
s:a en	j8IGY=
s:a entro	iFRO8=
s:a euro	4_>Ca?
s:a favore	M;;;/h
s:a fee	gHKCa:
s:a for	&FJ;aY
s:a from	BFQM4f
s:a il	ODaF;G
s:a in	C=<[N]
s:a la	GICHaO
s:a le	9N3FaO
s:a línea	=D=YCb
s:a of	5<Y=pC
s:a off	_M?CZL
s:a on	4@Y=G]
s:a period	^JXb6+
s:a tardar	[;1ZIH
s:a tarjeta	=b;HGJ
s:a term	?Mm@F5
s:a until	6LOD<a
s:a up	;INKY[
s:a will	[S;D4R
s:a with	VI<HaI
s:a year	4XmB<2
s:a {x}	R6qD4/
s:a ¤	KaHD>R
s:a ⏎	,BHOW]
s:aan .	/FDA_c
s:aanslag #	IKHOKa
s:ab .	BM=?R]
s:ab {x}	6_HEg/
s:ab ¤	H@>FFb
s:ab ⏎	WCR8,a
s:abbiamo la	GI6DIk
s:abc {x}	=EfKH>
s:abgabeart betrag	@H=MFn
s:abgebucht ⏎	4b?Fc9
s:abo bis	ILYWI@
s:abo zum	JNh;I=
s:abonnement #	[F1AGk
s:abonnement renouvelle	CL_UG>
s:abonnement ⏎	JL@[GX
s:abonné #	LNANNc
s:abono cuenta	DADNJg
s:about .	AK?B^Q
s:abrechnungszeitraum bis	EKBKJb
s:abschlag #	_Q=JFA
s:abschlag ¤	K7EMM]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RO1K=d
s:account :	n@7HW9
s:account account	>LJNGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDB
s:account on	Z]GML;
s:account r	ANNONa
s:account the	jN2H?>
s:account to	^J;GaE
s:account {x}	U13DQa
s:account ¤	=9GKHi
s:account ⏎	RbJ@,K
s:ach ¤	7JOOPi
s:achebe ⏎	JMKO=g
s:acquedotto colle	PU>KDQ
s:activity to	?MAMJd
s:actual el	=LTGHT
s:add to	bGDM@E
s:addebito carta	>b?UCH
s:addebito conto	=PTIGV
s:addebito ⏎	8TS=@Z
s:added your	ZG=K?P
s:addres #	[IJL>O
s:addres ⏎	EJBMFc
s:adeyemi {x}	LMHNIa
s:advice ⏎	8IMOMi
s:af uw	EI]^>:
s:after .	O@JUAZ
s:after :	?M?NaP
s:after year	<K>KBi
s:after ⏎	F@]ENK
s:again {x}	9LEM2v
s:again ⏎	;J=KaV
s:agenda ⏎	KKFKbB
s:agm {x}	<LAJZT
s:agre the	5CDNKp
s:agreement #	=D@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement made	GL<LHg
s:agreement on	>KZMML
s:agreement sign	NH@NL[
s:agreement the	HMfLK<
s:agreement this	LM@MLa
s:agreement to	MOgNM9
s:agreement {x}	T=4GaK
s:agreement ⏎	WI6I^H
s:ahead the	PKZL;L
s:al .	_E5aLE
s:al :	TF6F;e
s:al del	9=cSW9
s:al e	;[DJg8
s:al el	UY>DFK
s:al en	:dKMGB
s:al jaar	JJDHAg
s:al op	;FCLJj
s:al tardi	I<;ZYI
s:al ¤	@D[IEO
s:al ⏎	C5OR"j
s:all .	_B,<Oa
s:all by	XK6J5U
s:all ⏎	8K:NCp
s:alla entro	SIVGT6
s:alle #	;KhH:J
s:alle .	[E;B_=
s:alle monate	AH3G<n
s:alle vrij	HIAJ;m
s:alle ⏎	EK:HZN
s:already ⏎	>MaD8S
s:also zum	aI[SD6
s:alta {x}	8IbIFN
s:altri mesi	FRXF=R
s:alumno hugo	<DINKg
s:am #	L1PAG[
s:am .	(MK;Ua
s:am dem	WMFIh7
s:am und	b?MTKC
s:am {x}	LX>ACZ
s:am ⏎	O1j7N:
s:amount #	THHB5T
s:amount :	AN@I+g
s:amount be	5dAGB]
s:amount by	aEEK@H
s:amount on	>4GMEg
s:amount paid	:MLOLh
s:amount pay	u@JOM,
s:amount ¤	Y:TQJL
s:amount ⏎	k5FJD;
s:an .	V>Ga5I
s:an by	_IWRL8
s:an on	4ISEQU
s:an ¤	aL?ZG3
s:an ⏎	9CMDRd
s:ancora al	;J^?UC
s:and #	XaKEP@
s:and .	3?R:Ma
s:and :	HbAE1[
s:and a	;GRI;[
s:and again	ALINAi
s:and agreement	<L>MKk
s:and are	ZLaI5D
s:and at	JKbHa;
s:and back	DM;HgJ
s:and bathroom	gKOON:
s:and be	>Q@E3p
s:and before	BKIE7d
s:and by	_EgG5/
s:and can	NKaE:F
s:and cover	HMCJLa
s:and due	hBUK9<
s:and for	:L=]Cf
s:and have	RN:J@Z
s:and in	:LaG^>
s:and is	^JYM>=
s:and it	JE&<z0
s:and last	XWeL>4
s:and later	hLX?>1
s:and must	aMALP=
s:and new	AJ:NGn
s:and on	IKkCg/
s:and other	aJCL?O
s:and runs	JNcMI@
s:and the	JVDT3g
s:and to	GFgC;N
s:and until	PLwF4&
s:and up	ZJ<F<a
s:and us	=MIFaR
s:and work	CLDKFd
s:and you	8aMWQM
s:and your	9AA^@d
s:and {x}	XBPJ?O
s:and ¤	?XNQAZ
s:and ⏎	Y7?BbG
s:anno #	IKdH@@
s:anno corso	HNfMK;
s:annual :	aB>JTJ
s:annual meet	6G>J]P
s:annual statement	IL7LGi
s:annual ¤	RYTKA8
s:annual ⏎	CGGJEf
s:annuelle #	6cNIKL
s:annuo #	?d9JMT
s:another .	;>Xd6J
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	FQb9a;
s:anterior #	Q?ENLX
s:anual ¤	6UiRD3
s:any .	LNXMa@
s:any after	2I^I;W
s:any by	SJ4;f9
s:any in	SK7DOV
s:any or	HIAI8f
s:any until	ZMaX><
s:any up	bL0SLR
s:appel fond	IMEOMb
s:appointment on	KMFFj7
s:approv #	4GBLDn
s:approv ⏎	W6:JYS
s:approvato assemblea	gCJNE;
s:apt ⏎	EK=NEe
s:are #	ZE>E6V
s:are .	l?g;+6
s:are be	:M@GZb
s:are by	GL[J>S
s:are days	dLFN@@
s:are for	aC7GKK
s:are from	UJ6J[M
s:are in	]Y7G7Q
s:are on	N=cYPB
s:are out	NIWK@K
s:are the	7ITIS[
s:are to	QAUI6Y
s:are until	]F0:"h
s:are up	TNTIZ>
s:are with	7J<I9o
s:are your	NK[LV:
s:arrear #	f@GLI>
s:arriv {x}	6GPG6h
s:arrival ⏎	IG<9^Q
s:arrive échéance	;A]=:Q
s:art #	2SJXXK
s:as .	4a>EXW
s:as :	kV:LE:
s:as as	;^jX;.
s:as asked	_>9HBZ
s:as {x}	NK<MEg
s:ask a	GJ<EaL
s:ask the	aIEI3P
s:ask to	OLXG]/
s:asked by	BNILAc
s:asked to	8J]FHa
s:asking to	<N@D@h
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;NZ"W
s:at %	cHPKEC
s:at .	D?93Qe
s:at :	WE[?M>
s:at addres	EKaCKG
s:at agm	=NJNKh
s:at am	aJNK1M
s:at branch	cK@MW;
s:at charge	?KFIYW
s:at corn	CNJOGb
s:at crown	JNDOaC
s:at desk	DDHP0i
s:at end	YISP4O
s:at first	ZJDN;N
s:at home	OMBMDc
s:at lane	VM=KN]
s:at latest	ZH?HTF
s:at of	ML]I^9
s:at office	<J^>YE
s:at on	CAPD"d
s:at post	]J;Ia?
s:at price	OJ7E<a
s:at request	>F@MHj
s:at street	=L;LYP
s:at time	4M=K<m
s:at ¤	fEDMD=
s:at ⏎	gELK0C
s:attiva {x}	>AU?=X
s:au #	HD7fQE
s:au .	0NV?aJ
s:au :	_=:ETF
s:au de	9fPAV?
s:au du	;D]HBN
s:au jusqu'au	RF:E9g
s:au tard	R>BSOP
s:au ⏎	-[5I,n
s:auf #	;WTFaC
s:auf konto	a36D@V
s:auf ¤	iBDUL3
s:auf ⏎	:J?G@i
s:aura le	CaEJW?
s:aus ⏎	?FBAaa
s:ausgestellt :	GN9N>m
s:authority #	FMJONa
s:auto #	?>D]Ca
s:auto ⏎	>A]<?Q
s:autolettura dal	HH7Ig@
s:automatically your	9;;LMn
s:automatically ⏎	YUIXC?
s:autopay for	=PVLHa
s:autopay on	?a@NFJ
s:aux du	RV^G;A
s:aux ⏎	JMKOAe
s:avant :	OaWV<:
s:avant {x}	CXID2c
s:avant ⏎	[<_I<B
s:avez un	HEGJEc
s:avis contravention	=NKMFh
s:avise del	=L@Jc>
s:avon le	<@FK<i
s:año termina	FSZ;EN
s:años ⏎	@?MG[K
s:b #	U3ZDUC
s:b .	@a<Eb<
s:b validity	GJDKDa
s:b {x}	DKKMAa
s:b ¤	5:nKAC
s:b ⏎	I<TG4a
s:baby due	7HBMMc
s:back on	;aaFEF
s:back the	2CZBaE
s:back us	8N@@[R
s:back you	NFbC8N
s:back your	B]JB=^
s:back {x}	9HOJQ]
s:back ⏎	HC5IPa
s:baja el	FE5R=d
s:bakker vervaldatum	<LLOMe
s:balance #	F+aFLY
s:balance your	aFDMAI
s:balance {x}	O?gMG>
s:balance ¤	W3VH8M
s:balance ⏎	CC2I>s
s:band ⏎	JNBNOc
s:bank .	ZaVG[3
s:bank be	U:7F]F
s:bank by	DI;DYa
s:bank no	fGIMF:
s:bank on	KR@HBX
s:bank or	k>?J>D
s:bank the	6[WNHO
s:bank your	aD?ICT
s:bank ⏎	4F[H=S
s:bar am	AHGNKc
s:based your	cK6NI]
s:basta telefonata	D?ZWCC
s:bathroom #	gKOON:
s:bay ⏎	HMEODf
s:baño #	@INOMb
s:be #	FcJKAH
s:be .	JDDD0h
s:be :	Q:7LBa
s:be after	IE[I9S
s:be and	9IoE2:
s:be around	TCaNMB
s:be as	]dRME,
s:be at	aCXG%D
s:be automatically	A@6LIp
s:be back	VK9H_E
s:be before	C?U?[L
s:be by	I1W<SZ
s:be for	Q1EYXO
s:be from	mPDDR9
s:be if	bIFSF9
s:be in	a)?>f<
s:be no	fKF=DE
s:be of	6FUINZ
s:be on	OUFF2Y
s:be online	PJIL:d
s:be our	mG>W5:
s:be out	3]1LCh
s:be over	RI;L^O
s:be the	O>69^S
s:be through	dC8KED
s:be to	Q^B5WG
s:be until	bDV5V:
s:be us	QF._AR
s:be with	F8QVWO
s:be within	dN?MZ5
s:be you	-HPGCk
s:be your	/9HFJm
s:be ¤	G[?J^H
s:be ⏎	0VVLHb
s:bedrag #	Bc8FDL
s:bedrag ¤	Y9aMJ?
s:been .	89c:.V
s:been at	_NSH>E
s:been by	QEHa8S
s:been for	NDeEOD
s:been on	bGHKAE
s:been since	@HaIAI
s:been the	dNBM>L
s:been to	7GAGWd
s:before .	I7;@:k
s:before and	AMXMa@
s:before close	PM?^S=
s:before ends	DObAFG
s:before on	PD@YOO
s:before whether	GMcKMA
s:before ⏎	KCVI>U
s:begin :	AK5KiC
s:begin {x}	=ISCUQ
s:begin ⏎	LMkL>9
s:beginn #	DLjL:7
s:beginn {x}	YE:D6e
s:beginn ⏎	9>V6:R
s:behandlungen {x}	HJEONd
s:bei am	]=WI:E
s:bei bis	RF2RXK
s:being .	4KBE[_
s:beitrag #	V6?YIW
s:beitrag den	aKGMLD
s:beitragsnummer #	=IJNIg
s:beitragsrechnung kraftfahrtversicherung	eCDJDC
s:benefit #	7GGLGl
s:berth #	aE:MAN
s:beste ⏎	+F5AdV
s:bestellen bis	<G=;^R
s:betaald #	9EJK=j
s:betaald ideal	AIKN:k
s:betaalt twee	hFHI><
s:betal op	XV:JGH
s:betalen #	aE>ASD
s:betalen :	?H;J<l
s:betalen drie	aDFNLD
s:betalen eur	F8GMJa
s:betalen {x}	T<KJ7V
s:betalen ¤	f<GLI@
s:betalen ⏎	^29H<T
s:betrag #	YC;G;N
s:betrag bis	a;C?:R
s:betrag erhalten	D@OKYR
s:betrag eur	^WLML4
s:betrag spätesten	cGGE@A
s:betrag wir	TXLLK:
s:betrag ¤	8g@D=X
s:betrag ⏎	a,AKCH
s:beträge ihrem	;jHJJ6
s:between and	GDAIId
s:bezahlt {x}	a[SKF<
s:bezahlt ⏎	R63DcH
s:bezwaar kan	9N@=aP
s:bien votre	EJ=JIg
s:bij .	A@EEaG
s:bijdrage #	S:BJLW
s:bill #	dA<HLB
s:bill .	aJBLBJ
s:bill :	ND*I?o
s:bill for	DNBOMe
s:bill is	aKNNLD
s:bill ready	=aHNAU
s:bill rs	aMHKHC
s:bill the	^V;KHC
s:bill your	g37IVF
s:bill {x}	Y6XG8N
s:bill ¤	d@BIEG
s:bill ⏎	0E4CVp
s:binnen dagen	PE=JJa
s:birth {x}	HL:MDl
s:birth ⏎	JODOKc
s:bis #	[A:=-Z
s:bis uhr	4G1FaN
s:bis {x}	O1XNWD
s:bis ⏎	KVKQ6T
s:bitte sie	S=91iI
s:bitte zum	RE7Yb6
s:bitte {x}	WH>Z9W
s:blijft tot	[EAD9S
s:bloccato al	>R6F=i
s:boiler on	[>GMMK
s:boiler {x}	@LEM_H
s:boleta ⏎	i?8HA?
s:bolletta .	HKBOMi
s:bond #	;GUMaT
s:bond on	:G_FTF
s:bond ¤	BMJNEb
s:bonjour ⏎	DBaLVC
s:book #	6HXK]H
s:book :	CMFOIf
s:book midnight	GMANBe
s:book on	MIRC8U
s:book the	]KBK4Z
s:book {x}	V@1KRV
s:book ⏎	YD8Je>
s:born {x}	HM?M?l
s:born ⏎	>F5JYX
s:bought {x}	HOAMHb
s:bought ⏎	WEcG=>
s:box ⏎	BLFL<_
s:bring account	oLBKE2
s:bring on	:KFMaQ
s:bring to	aMBM9U
s:brut net	-BMLHt
s:buchen ab	7iHLK;
s:buchen am	WWCGJ3
s:bulletin paie	HMGOKb
s:bureau le	aKHH9X
s:bus ⏎	9YaHAE
s:buy get	NOBOMa
s:by #	TB5H:a
s:by .	4CY<Le
s:by :	MF7X8[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	iD9EV=
s:by bank	FB<G7m
s:by before	QJDL<Y
s:by board	=M?M9k
s:by by	nMFJ@5
s:by debit	%aNH:X
s:by in	XIIM@O
s:by of	VH3GDY
s:by on	7[D<:p
s:by or	S>AEJW
s:by please	<HBMU^
s:by pm	XF0YZ=
s:by the	jNIK@7
s:by transfer	7ICMDk
s:by until	NLTE;V
s:by year	CNaEGF
s:by your	7HW?WV
s:by {x}	T>BDFY
s:by ¤	~6@K@(
s:by ⏎	a1>=DZ
s:c #	cJ<F0K
s:c date	GOIOKa
s:c iv	DKIMLa
s:c period	JOCNOb
s:c your	JGRNd3
s:c ⏎	AC6L[Z
s:ca #	=ETB8a
s:cad :	DHKMNa
s:cada mese	>:SE=a
s:caduff .	LMCMMa
s:call .	AJFICd
s:call by	9KFL[U
s:came on	-HXKBe
s:camp ¤	_OOPP@
s:can be	4IS@RT
s:can collect	TFHM=]
s:can from	>OCNGj
s:can get	bJEH<M
s:can have	XNIHW8
s:can it	oCL6DB
s:can on	4HSBYS
s:can seen	DMGMAb
s:can the	KIU[)U
s:can used	.F]E5Y
s:can without	=K<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZU
s:cancel #	?JMZAW
s:cancele del	FM@_IF
s:cancell you	?M6=9t
s:canone ¤	BY8IMa
s:capital ¤	X?HKBO
s:card #	GKXD8Y
s:card .	b8b@=8
s:card :	:UgJI0
s:card be	aVOLJ7
s:card file	Wf9UB,
s:card on	dD8JGQ
s:card paid	>LKLEa
s:card the	Q9TD[J
s:card to	OIaK;U
s:card you	E>bE@N
s:card your	9FaKFI
s:card {x}	?MQY0Y
s:card ⏎	7I]LC]
s:cargo cuenta	U^JLK5
s:cargo saldo	CC?LLh
s:cargo tarjeta	7S[a=E
s:cari ⏎	CF<IbG
s:carol candlelight	CMBF=g
s:carte le	ZJH:[K
s:carte stationnement	MMkLK3
s:casa ⏎	II?JGe
s:cash #	HEFLBa
s:cash card	IJ>I<b
s:cash no	GNKOLa
s:ce dica	<K3SZH
s:ce ⏎	CK7HAl
s:cerrada {x}	HMHOKa
s:certificate #	?K^H8L
s:certificate valid	MNaNJC
s:certificate your	GLkLF3
s:certify the	?IWMHZ
s:cette avant	fLFHF>
s:cette est	cFaKD5
s:cette pour	bMMLLA
s:chang term	DMANKe
s:chang the	9I7JbM
s:change #	8GEM6m
s:charg #	Jj=^91
s:charg .	?KNONc
s:charg :	.aAK?Z
s:charg the	.O=VGk
s:charg your	5VUHAT
s:charg {x}	Sa;JGA
s:charg ¤	a9GMOO
s:charg ⏎	d74GYK
s:charge #	XQ;O@M
s:charge .	CG@ICe
s:charge automatically	bAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP7
s:charge the	dD=J^8
s:charge to	;CUTXE
s:charge {x}	KKBMIb
s:charge ¤	gS8@AA
s:charge ⏎	NC>E=h
s:che il	;aUG@E
s:check :	HFaK7G
s:check be	9HCE@k
s:check is	<E1I[b
s:check on	8]8NEZ
s:check out	VEVJ;L
s:check room	AFAM9i
s:check the	XMHJ3Y
s:check {x}	cD0H8f
s:check ⏎	4BeJL5
s:cheque .	9M?G_M
s:cher ⏎	HJ^L^?
s:chez le	;>^TGN
s:chf #	MMWE7T
s:chf each	bLOOO=
s:chf ⏎	je=<%7
s:chiusa {x}	ANDNIe
s:chiuso {x}	HLDLEc
s:chiusura :	FKDMDd
s:chèque #	A[BIaD
s:chère ⏎	IJTM?^
s:ci .	ZKfE96
s:ci entro	4J;VQW
s:ci il	=HHO^J
s:ciao !	TNBJ<a
s:ciao ⏎	8=g@3G
s:cimitero alle	BL?KBf
s:ck ⏎	ALMONc
s:claim #	5<PJ;_
s:claim the	8JEH?j
s:claim {x}	ICGOBd
s:claim ⏎	5HJN@n
s:clas reanudan	FH>LWW
s:clear by	uJ@F</
s:clear {x}	6KANGn
s:cliente #	JNIONa
s:cliente la	LMaOKE
s:cliente ⏎	6JDGFm
s:clos #	MHIK3b
s:clos :	;M3H_Q
s:clos book	wJ9L<)
s:clos for	UGBMa8
s:clos on	6GSNIX
s:clos the	]M=L>M
s:clos to	IODOIb
s:clos {x}	7I/JUw
s:close account	6AUi7F
s:close busines	VEQE?N
s:cm ⏎	MO=OIe
s:co #	U@aI=@
s:co ⏎	HMINKa
s:code #	0D;@Uk
s:code l	ENIONa
s:collect #	P_AKJ=
s:collect by	=PDKaT
s:collect on	^TKMH<
s:collect the	@aKOCP
s:collecte sapin	INLN>e
s:com #	]K7L7P
s:come .	[K>U7V
s:come a	;IZKaD
s:come an	=ISJDU
s:come by	aBFJ9S
s:come for	dBE?];
s:come it	NKTKa?
s:come its	4CdG:I
s:come of	S[;NJC
s:come on	L1MG2[
s:come the	LDeA.L
s:come to	UL_L<G
s:come your	[b5E;B
s:come {x}	CF9HVa
s:come ¤	_GHL>H
s:comme :	BBHNId
s:comme nous	>:LLGf
s:commenc {x}	DJqMI/
s:commencement ⏎	DKaCFB
s:committee on	WKAN?Q
s:como el	]L9e>2
s:como tarde	N:PY7M
s:compra {x}	6LlG;9
s:compte #	T;;CDa
s:compte l'élève	BJJMGd
s:compte la	_?CIDH
s:compte le	LfJUK9
s:compte ⏎	CKENKd
s:compter {x}	HJaKGE
s:con #	D89G:f
s:con .	:N6AOa
s:con :	QGZ?;P
s:con de	=GREAZ
s:con días	@EPW5a
s:con el	/LWKF^
s:con es	CFPBi8
s:con il	>[LHFT
s:concepto abono	CC?LLh
s:consegna :	HIDK>_
s:consumi {x}	FKINJc
s:conto il	3TAA6]
s:conto {x}	JHDNCf
s:conto ⏎	B@]MJV
s:contract #	6ASCCU
s:contract date	>I_GHD
s:contract on	JLG@H_
s:contract op	LIbNE@
s:contract the	SN=NN_
s:contract to	^MK@aB
s:contract your	8JgMJ?
s:contract {x}	=JC]GW
s:contract ¤	cB;[F>
s:contrat #	P@=@>l
s:contrat le	DH-HJt
s:contrat n	DK0KLs
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	JMaLJG
s:contrato el	]FD;=Y
s:contratto #	>_CW=H
s:contratto il	DCEC?d
s:contribution #	eaFNG4
s:contribution ¤	O?>NKY
s:copia cortesia	CKFOLe
s:copy the	ANDNDa
s:copy your	<NRMc@
s:corso al	aNEQJI
s:corso il	:D^GBM
s:corso {x}	:Ef>7H
s:cost #	UQDU7O
s:cost .	^>DLa@
s:cotisation #	laEKJ'
s:cotisation ⏎	aH:NM^
s:could be	EL@NIe
s:could have	EMHK;c
s:council #	mHCMN8
s:council ⏎	aJ?LHL
s:cour le	CGiD<B
s:course on	>M>MEi
s:court ⏎	=HJK=d
s:cover :	BGZF@M
s:cover out	BKDEXa
s:cover stop	>MFMN^
s:cover the	fKXGD8
s:cover to	6H[CZF
s:cover until	FN?MLb
s:cover your	:K[LHN
s:cover {x}	>JFa=^
s:credit #	K@<LGb
s:credit you	>JFMBg
s:credit your	5DFMHm
s:credit ¤	@B]MKX
s:credito #	<AEGAh
s:crouch mrs	KLBOMb
s:crown on	INCNaC
s:cs date	ALGNKd
s:cs ⏎	CKFMAh
s:cualquier colaboradora	IDIIGa
s:cuenta #	-cBIH^
s:cuenta del	O?KJ?a
s:cuenta desde	FLAIKd
s:cuenta la	^ZHKC<
s:cuota #	UbLPD=
s:cuota :	KU8KLa
s:cuota de	a.?ZGR
s:cuota limpieza	QaIHF=
s:cuota ¤	3;WTJe
s:current :	@GWLMW
s:current statement	EKFNFf
s:customer #	XY]MB=
s:customer .	_L?OKJ
s:customer :	@L>LKl
s:cut on	BM>NJg
s:d #	AGKI9h
s:d b	DL-LGu
s:d pringle	LMBNNc
s:d ⏎	4CQI<b
s:d'hiver le	GHZK<P
s:d'ici {x}	AGUJ6d
s:da #	XDN<*Q
s:da .	SKaIa,
s:da a	NV:B_C
s:da entro	C2^E^B
s:da il	6[GCi5
s:da per	d:B]V8
s:da ¤	KN:MEZ
s:da ⏎	[@G36Z
s:dag ⏎	@JSBZI
s:dal .	]MPe2>
s:dal al	D;SMYM
s:dal conto	AiHKF7
s:dal ⏎	*5a3QG
s:dalla .	>MXG^H
s:dan de	W@hR31
s:dan u	OI,[VM
s:dan uw	2APR*_
s:dan vóór	<M@Oc9
s:dank ihre	SJBCe<
s:dann bis	8HR^FE
s:dans boîte	ZI?A_>
s:dare ⏎	IJHMJa
s:das #	PN/:8[
s:das .	6]9FUQ
s:das am	@_aE:D
s:das bis	UH0gJ5
s:das endet	FIrKH/
s:das für	La>D]<
s:das in	ILGK=f
s:das ist	6FQFRc
s:das von	1DEKDq
s:das wird	9B@G@o
s:dat ?	MOEe<K
s:dat op	RV=a;H
s:dat tot	]JHRO4
s:dat we	CaGGOD
s:data descrizione	GDHKHd
s:data emissione	DB@MGf
s:data scadenza	3RiHH=
s:data {x}	K=OI^A
s:data ⏎	?EAL?k
s:date #	:6]G7Y
s:date .	XJ9LJO
s:date :	K7^@%U
s:date amount	<=GJ@k
s:date birth	HL@MHq
s:date charg	ACMLLe
s:date commencement	EM1NJq
s:date date	R71E5X
s:date de	Z@6^HG
s:date description	AMNNMb
s:date detail	>GINKk
s:date due	c<<G>C
s:date débit	EHKNJc
s:date expiry	9FnIH7
s:date fine	hKCMA=
s:date garage	c?MOGA
s:date inspection	MOEOMa
s:date issue	aD5FBX
s:date la	HMGOLa
s:date maturity	9LXLHQ
s:date on	@IFMFl
s:date opération	EEIKHe
s:date out	DJINKc
s:date paid	gKDL;B
s:date payment	c59G@F
s:date prélèvement	)xHLL-
s:date registration	?M4MLr
s:date service	AK@NKr
s:date the	TF9_WB
s:date this	<FgA@D
s:date time	?LHN<m
s:date to	:L@NIk
s:date your	5F?I5u
s:date {x}	aS[?3?
s:date ⏎	bQPEI?
s:dated .	UL<LDb
s:dated amount	3JMONn
s:dated of	KMCMLd
s:datum :	UA9E4V
s:datum ⏎	V<XD2K
s:day .	7H4E8s
s:day :	?L4KCp
s:day day	DIHK;l
s:day payment	GF?K=a
s:day the	b?C?*W
s:day us	8IVEJW
s:day {x}	7G;MS_
s:day ⏎	GBJA>d
s:days #	;KaNKT
s:days .	AGaa;G
s:days grace	cLGIH7
s:days pay	[KHLa2
s:days the	DLZJ4V
s:days this	aJ?JDH
s:days your	JM@aZE
s:days {x}	aF.H8O
s:de #	ZM<8ZM
s:de %	LJ4KIa
s:de .	hR?KJG
s:de ?	/CN@bN
s:de a	^8B4+e
s:de al	AC?IHj
s:de au	=B[Z;E
s:de avant	RI-QCW
s:de begint	EE=J^J
s:de compte	4qBJG2
s:de comunidad	_TFH<F
s:de con	@F:WCd
s:de contrat	XAHS=T
s:de cuenta	9a>GYI
s:de date	aAFKHF
s:de de	4LEF][
s:de del	aPQH8G
s:de des	ILHL:h
s:de die	X[;H6L
s:de droit	=FfB@B
s:de du	K;:B2l
s:de días	=EbL;H
s:de el	*PZ;TL
s:de en	JCdY"I
s:de es	?JNU<W
s:de est	6AQEaL
s:de et	La6K>M
s:de euro	<?DMGh
s:de facture	BIENLf
s:de faire	dKMHDB
s:de h	FKBL@h
s:de hacerlo	BG]J@J
s:de in	0:=YeH
s:de is	4<KD]T
s:de jusqu'au	5>3Yk8
s:de komt	_C:IPH
s:de la	LLI=UW
s:de le	aMAEAS
s:de les	?EbGZ=
s:de ley	FG:DAm
s:de loopt	=YMB?S
s:de met	?D5Aad
s:de mois	;YiS;7
s:de n	6>M@2g
s:de niet	]F^R8>
s:de no	<IAAeA
s:de op	YQ=MTJ
s:de part	TCKbZ3
s:de personn	X@CMGR
s:de por	6S7G=f
s:de pour	YIBZ=I
s:de que	,QI?:c
s:de s	>[YMIE
s:de se	.kD=WA
s:de tegen	Q>>JaL
s:de van	>PG6P_
s:de voor	LTE8UV
s:de votre	RL@EVS
s:de vóór	_@aOP,
s:de wordt	3ZV>9R
s:de y	8O,EQi
s:de {x}	L'aC:R
s:de ¤	PP;I?Z
s:de à	g5/B4S
s:de émis	JNGOLa
s:de ⏎	4N0CZh
s:dear of	=L[N=[
s:dear the	=L>KEf
s:dear your	5TiKF;
s:dear ⏎	WE:HK^
s:debe ante	aAX;4M
s:debit #	;nDLJ5
s:debit next	<eY_:3
s:debit the	XgALG0
s:debit we	9ZML@Y
s:debit your	BgELF<
s:debit {x}	>H?LEe
s:debit ⏎	)naI;8
s:december ⏎	JFMI@]
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=B^IBW
s:deduct your	XjFNH2
s:dei ⏎	;H@I^M
s:del #	b3IF3W
s:del %	jKFMH9
s:del .	HLP9XN
s:del :	R1c[;E
s:del al	_=J?ER
s:del ante	aCcBa0
s:del di	RKUM@T
s:del e	=L=G_L
s:del hasta	YGoB76
s:del il	TF[K6I
s:del trimestre	_:>F_=
s:del y	X@0@RZ
s:del è	@MUJ=Y
s:delen ⏎	n=HI>6
s:deliver to	FLIN@a
s:della .	CDX?;a
s:della ⏎	<A@GOa
s:dem am	Ke-G2P
s:den #	UCcE@<
s:den .	LH@E<g
s:den :	>IJK1m
s:den am	1a7W3a
s:den bis	D=O]a<
s:den für	X@]EV:
s:den geht	HK@JHc
s:den ihrer	IM?IKd
s:den {x}	Y?HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	d=GIT?
s:deposit :	NH4G;e
s:deposit the	^L@J@L
s:deposit your	S<JLCX
s:deposit {x}	<MDK[Y
s:deposit ¤	X:=I:S
s:der #	MI@9YV
s:der .	7US9+_
s:der :	:@[CaI
s:der am	SUB8c>
s:der auf	iH_HC4
s:der bis	aACG"b
s:der für	PQO=8X
s:der ist	i=VBD<
s:der kommt	?C:GNa
s:der läuft	CDi?<F
s:der nicht	_>GCGI
s:der vom	8AMFXU
s:der von	TWR7CM
s:der wird	+eAYH?
s:der wurde	;GTC>^
s:der {x}	Z@FYb9
s:der ⏎	W>7WQX
s:dernier de	XCGS@U
s:dernier pour	D[:^R<
s:derrama #	Ua7JCB
s:derrama el	jCJGG7
s:des #	K?1ADb
s:des .	BMaH_>
s:des :	1>XHXQ
s:des de	FGBI6i
s:des du	GFTL>W
s:des et	<I@I=o
s:des le	9J<UaG
s:des vallé	HKEMJb
s:des ⏎	0B7CbT
s:description ins	ANMONa
s:descrizione avere	GDHKHd
s:desde #	aJUG:M
s:desde {x}	F1_;GS
s:desde ⏎	=@d<?D
s:detail credit	DIJOKd
s:detail in	AGEM?m
s:detail ⏎	EL@NGh
s:devi #	@E7LDm
s:devuelto recibo	IDJNMc
s:deze is	AI5]>g
s:di #	NM+>aW
s:di .	-OCUFl
s:di :	<YX<;X
s:di anni	KMeNJ<
s:di anno	DJTK]@
s:di del	>FaK?J
s:di entro	bB2^9J
s:di euro	].JA/S
s:di il	=Dd?7K
s:di in	FZ_U;>
s:di mesi	DEX;@[
s:di n	HD>NLm
s:di {x}	:=OH:g
s:di ¤	YQ;D_8
s:di è	>A8]b@
s:di ⏎	07<AVa
s:dicembre #	a5-LKV
s:die #	EOG7N]
s:die .	CGaBa=
s:die :	a?CS7T
s:die am	=I18_Y
s:die beträge	BCIOIc
s:die bis	pB.ZD1
s:die den	=]9IEU
s:die der	:HBL9p
s:die für	RW^9Q<
s:die gilt	9H^U9H
s:die halbzeit	GLFKaB
s:die hat	GEFMGe
s:die ist	T?jBI<
s:die op	69>I:u
s:die rate	]^INI7
s:die sind	SJ>IF[
s:die termine	GLFKaB
s:die von	?ba?CN
s:die wird	e@1B<U
s:die zum	:I[B@T
s:die ¤	NeBEBE
s:diese bis	SL:?cD
s:difference #	aBAJ>O
s:direct .	?T>K?_
s:direct :	?VKKGT
s:direct of	4LGMKi
s:direct on	4VDIUV
s:disdetta il	HJ;YF_
s:dit voor	cNBGC<
s:dit vóór	J@AEYW
s:dividend #	<LJNHa
s:divieto sosta	LMIN=f
s:do #	r;7G,1
s:do .	IP:FO^
s:do before	VL9=a3
s:do by	ZK=WM;
s:do have	6M>GDj
s:do want	HMae<;
s:do ⏎	HC;J<h
s:dob ⏎	>BNI6h
s:doc .	CMGOLb
s:document :	AL:H^W
s:doit parvenir	HH:ZWL
s:domain invoice	hCNLO:
s:domicile ⏎	LJ;L?j
s:domiciliër op	_F>FES
s:don't card	bAKMKC
s:don't it	7KaU6U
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
s:du #	P0"B8n
s:du .	AKI:Hf
s:du :	<UYT,Q
s:du de	QEQZY@
s:du est	JL/a[E
s:du soit	lGPFB:
s:du {x}	DH>J4t
s:du ⏎	:,t9N8
s:dublin :	INEM3m
s:due #	c@7GRA
s:due .	O40FZQ
s:due :	a3ADi-
s:due amount	n3JLH8
s:due be	@E3J7q
s:due flat	c?MOGA
s:due of	.JCK@u
s:due paid	=MOOOd
s:due renewal	@?ZACO
s:due the	UAXGY?
s:due you	<>9I7n
s:due your	;<:KOg
s:due {x}	05?D^n
s:due ¤	0f;J2h
s:due ⏎	d0)ESG
s:dura el	AMa@<M
s:duración el	A=VIDT
s:durata #	;FpDF3
s:débit ⏎	CHGM@k
s:début ⏎	DHgJ@:
s:délai paiement	T@BGaF
s:délivré {x}	FKeLG>
s:día pago	dJKKN<
s:días .	?F;M=l
s:días el	>GUG<^
s:dû ¤	r=>JK/
s:e #	^j%>59
s:e .	T;DX,Y
s:e by	gMAJ[0
s:e il	6<UEXT
s:e {x}	UF:K;X
s:e ⏎	88=HaR
s:each .	X@RZ<F
s:each by	bLOOO=
s:each these	s<?NK3
s:each ⏎	[W?KDH
s:ee ee	:H@I?i
s:een .	R8U<RN
s:een met	]Ia>M<
s:een op	?EP]:U
s:een van	M>JSBX
s:een verlengd	KNAb@D
s:eerste :	,G@CUi
s:eerste {x}	BS_D@L
s:effective :	7GLHDa
s:effective ⏎	GIgCA<
s:ein .	<HS_9Q
s:ein jahr	Q?>aBV
s:ein lastschriftmandat	EHMKLa
s:ein von	]=IFIX
s:ein wir	.@L<El
s:ein ⏎	@ISI7a
s:eine ist	7@W97h
s:eine von	U<]>CU
s:einer von	:I[UF8
s:eingang kündigung	NN?ILc
s:el #	W^;D[>
s:el :	aIDJCD
s:el ;	JZ8UVC
s:el a	aV2L*X
s:el ante	cA98AM
s:el cierra	2IQG7g
s:el con	7U6@l;
s:el de	>6O25o
s:el del	YC3?Ja
s:el el	>kF2OH
s:el en	TSJ:XH
s:el es	a@REa3
s:el hasta	aHA4VK
s:el no	]F<JON
s:el nos	H=aICR
s:el para	YF/X7Z
s:el por	AZ<>]F
s:el que	aC1=5Z
s:el recibo	?aCEFE
s:el se	IaJ99Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	LXO9DQ
s:el {x}	X_MN1G
s:el ⏎	B8D1Ne
s:emessa scaduta	>HKONf
s:emisión ⏎	gG5LIB
s:employee :	JNEOMa
s:employment ⏎	@KdLEH
s:en #	[>KD:N
s:en .	G8MFYQ
s:en :	@@XXcC
s:en a	MB27.u
s:en app	ZG9d3F
s:en banco	4RCH^M
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	:dLBYF
s:en del	7;0M=t
s:en el	,K<BIh
s:en entidad	IDIIGa
s:en faveur	D<<D;f
s:en fecha	RfCGA6
s:en fois	hJ?G:@
s:en hasta	M:PXDM
s:en junta	:GCJ^O
s:en jusqu'au	5Fh5RI
s:en la	Y<;MZF
s:en le	A7<a)f
s:en o	NFSb5E
s:en op	5;TCUV
s:en pago	V]INJ:
s:en tarjeta	XL:Z;N
s:en tot	LNgML9
s:en tv	CAdJ?B
s:en vece	[>EM?P
s:en {x}	::HZI_
s:en ¤	/T;V^T
s:en ⏎	?<;<Z^
s:end :	<GVFIQ
s:end contract	KKXaE;
s:end its	GNaNOE
s:end the	VH;_<W
s:end {x}	7KlQC7
s:end ⏎	_EaD:8
s:endet am	aCOD;L
s:ending #	>f?GKD
s:ending on	[R5KGH
s:ending will	DaRNND
s:ending ⏎	PbWKB8
s:ends #	8KlI<:
s:ends the	Q6VJCQ
s:ends {x}	]@7Q@X
s:ends ⏎	Z:WV@F
s:enero #	YY>CGE
s:entidad .	;JLLGc
s:entrada ⏎	@KaKSB
s:entre #	W9<JQU
s:entre {x}	987JY_
s:entro #	eAJ[A:
s:entro giorni	QI9H4i
s:entro {x}	aJ%6IY
s:er #	YUXIH@
s:er bis	QK8N<a
s:er fällig	e8HMIC
s:er op	79^AXL
s:erhalten ⏎	?MHLFc
s:ersten abschlag	KbMKH?
s:erteilen wir	EGLKKa
s:erteilt bitte	g=JKC=
s:es #	cGKYA?
s:es .	:FY:K]
s:es am	DCY[>>
s:es bis	>EEUOZ
s:es hasta	ELa=?T
s:es zu	aNOPP@
s:es {x}	TC8D_M
s:escrito el	GJ;RaI
s:est #	bHTMJ=
s:est .	9O5:-v
s:est au	?I6JQa
s:est depui	FJ=MJf
s:est en	:]GNI_
s:est jusqu'au	/8o2EH
s:est le	g5%BNI
s:est pour	IHkC@N
s:esta .	FD?JTY
s:estimada :	W;cCY5
s:estimado :	6KIHHl
s:estimat ⏎	mEOOM6
s:estratto al	IFGLJb
s:está para	BJZ<@]
s:et #	U[9Ga3
s:et :	[YQLI7
s:et d'œuvre	ADnE83
s:et de	aUQK@B
s:et la	YCFEa<
s:et ⏎	:HQLF_
s:eur .	WO8PXI
s:eur am	AAEMHh
s:eur by	iKCMEC
s:eur due	bIMNC;
s:eur fällig	SWBNI?
s:eur zahlbar	H@JKJZ
s:eur échéance	[X6KK6
s:eur ⏎	fU5R49
s:euro .	M=.;Uc
s:euro a	cCLNKA
s:euro bis	DI:KEd
s:euro il	[9YK@C
s:euro in	AbFMIC
s:euro la	YXHL=K
s:euro meno	5X9^[F
s:euro ⏎	j*89>O
s:even of	;J[ZS3
s:every .	>L:[=a
s:example :	EA?@:n
s:example register	KMYM=V
s:exercis to	;G=KbO
s:exigible montant	fJKLM:
s:expedición ⏎	;CjI=8
s:expir .	aL=@RI
s:expir the	8MjMK=
s:expir ⏎	BC^I=Q
s:expiration :	@FMIEW
s:expiry :	?EYIEL
s:expiry next	VA?JDP
s:f #	78OH9n
s:f rozeboom	EKCMAj
s:f {x}	_K?M[>
s:f ⏎	Z>PJGK
s:factura #	&47I@~
s:factura ⏎	K;=J<d
s:facture #	TK=KGZ
s:facture du	GHLONc
s:facture le	HGLLHd
s:facture régularisation	HIFNKc
s:facture {x}	HA;JEl
s:facture échéance	o<7KI7
s:facture ⏎	YB=MJV
s:factuur #	M6:JGd
s:factuur datum	@LEMIg
s:factuurdatum ⏎	T>SGCO
s:factuurnr #	<M@OLh
s:factuurnummer #	AJKMMa
s:faire virement	aNFIGB
s:faktura datum	'JGIDy
s:faktura ⏎	i?ELG9
s:fall be	hNWMJ4
s:fall on	]DTF;D
s:fall the	?N<OJn
s:familie #	?JaLHK
s:familie ⏎	8H5G0|
s:family ⏎	Y<=E(Z
s:fase {x}	FLFNIc
s:fattura #	[9:EDZ
s:fattura .	X?CNMU
s:fattura del	TE7LG[
s:fattura il	7FIKGo
s:fattura scadenza	m85GA8
s:fatura :	eA5E;A
s:fecha :	aB=I:N
s:fecha cargo	SL8EAV
s:fecha compra	<G_LDM
s:fecha emisión	bB3JBQ
s:fecha la	;HALVb
s:fecha nacimiento	HLBMHg
s:fecha para	XL=PDM
s:fecha vencimiento	]3N=9L
s:fecha {x}	M9>Z<_
s:fecha ⏎	O[UF9C
s:fee #	BUTC0a
s:fee .	aD<JIL
s:fee be	]G=I[<
s:fee of	hFCMI:
s:fee the	=a<JFP
s:fee you	CBEE@g
s:fee ⏎	[85D9V
s:fees #	[_CIE1
s:fees the	A_8D;P
s:ferien es	HK@JHc
s:fermé {x}	LL8NKj
s:festgesetzt ¤	s@KMK-
s:fibra #	7Z]LJG
s:file #	XZ@K8L
s:filed the	ZNJM@W
s:fill the	DNIMd<
s:fin :	9H1I>q
s:fin la	;B[B:P
s:fin validité	HLgLL9
s:final for	fH@JY3
s:final is	a]ZOE0
s:final on	VA>NEW
s:final ⏎	AIGLEf
s:fine #	PB;G=V
s:fine .	WN<MLa
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	hLDNE:
s:finish friday	dIXHH:
s:finish {x}	_a3LGJ
s:fino {x}	aU8M;V
s:first #	Y_8KG=
s:first :	d:WE3D
s:first at	MX:L4V
s:first certificate	ELaL=G
s:first due	J;NOJ[
s:first each	a:ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Y[FG7K
s:first to	MMJKCa
s:first {x}	aPN>+L
s:first ¤	^7ILIK
s:fit ¤	gKOON:
s:five .	REiIB5
s:five days	FMBMIa
s:fix #	AHeFLA
s:fix up	eO?L?@
s:fixed #	=LgNK<
s:fixed ⏎	NM_Na:
s:flat #	BH2I?q
s:flat total	c?MOGA
s:flight #	FJDL;k
s:follow ⏎	s@KNK1
s:for #	I0[WCQ
s:for .	J<N=ZR
s:for :	XVIU]5
s:for ?	CJ<i7J
s:for and	cABCQE
s:for book	UI]Ki7
s:for by	@T,7Ci
s:for callum	<HAMDk
s:for days	@GEG6h
s:for file	JNKM>_
s:for first	PD8I[S
s:for fixed	JMkBG6
s:for flat	XHaKV8
s:for fridge	ELUJa?
s:for from	DJPM>Y
s:for full	J]7Hf2
s:for half	cGAL@A
s:for house	:HRMGX
s:for in	dLCMc2
s:for is	i@MDR7
s:for late	VNbFC@
s:for month	?6aR,Z
s:for new	.ESB[P
s:for next	1^>[CX
s:for of	bHNJ9B
s:for on	_PC=QK
s:for payment	KDQL>Z
s:for period	8IMIB_
s:for price	AL3K@q
s:for quarter	]J<HCL
s:for review	KN=Ee3
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ia]W6
s:for service	CM7MVZ
s:for so	;?=I<p
s:for spring	]DEJd6
s:for tax	9MD>Zg
s:for the	WI,JaO
s:for to	PB,DQa
s:for two	FEHN;b
s:for up	EGID9c
s:for us	aIDMDI
s:for week	aJ^J8=
s:for who	2K?I;p
s:for winter	@M=NEh
s:for year	=GXaGN
s:for {x}	>A*GOf
s:for ¤	V<;B;W
s:for ⏎	Y8-SJZ
s:force to	EMhLC:
s:forfaitaire ¤	iLHJN:
s:form #	<K9KXm
s:form by	TI@YFN
s:form the	:LFFRX
s:forma pago	Kh<G?G
s:four :	>LDOLg
s:fr #	[Z%>WG
s:fr tn	LMaMJC
s:frai #	*<aF<]
s:frau .	9AQI4a
s:frau caduff	LMCMMa
s:frau ⏎	5Va=0W
s:free charge	@FYDSL
s:free for	JMLOBe
s:free is	5YaW=C
s:free of	/YcDAD
s:free on	CIRM6X
s:free until	=Ga3YD
s:free with	7=JI9d
s:free ⏎	CK-JTh
s:fri mon	GIIM6k
s:friday .	9JCMAk
s:friday monday	@MFMEj
s:friday ⏎	gJEMLE
s:friend the	:AaLEL
s:from #	@M_?>P
s:from .	fAKJ=G
s:from :	[7_DIE
s:from account	aW=IF=
s:from am	8J=MDj
s:from and	EK]J?O
s:from bank	G^?QGH
s:from by	P@OWRE
s:from card	aN2DDH
s:from no	VN;ZV>
s:from on	m8*<1E
s:from pm	CK=MKb
s:from so	aBWMDC
s:from through	;KSIBW
s:from to	DAaDXE
s:from until	1HFDT]
s:from up	^KgKD4
s:from {x}	:L>K2w
s:from ⏎	[9m?C4
s:fue el	O=<D>h
s:full #	OKHL=[
s:full by	U<FL[V
s:full must	pNFIH5
s:full {x}	=JCMaQ
s:full ⏎	8EdLCI
s:fund #	b@DLCC
s:fällig :	MXXA%I
s:fällig am	9<AL@r
s:fällig {x}	X4CJGY
s:fällig ⏎	KR9C9[
s:fälligkeit {x}	U?=KAP
s:fälligkeiten ⏎	ehBLA'
s:für #	VbXRG9
s:für :	c9DL=J
s:für bis	La?EOT
s:für jahr	a<J@HH
s:für nächste	HH;FGl
s:für ¤	9YBV9]
s:g #	8][KED
s:gaat op	AYEB?Y
s:galette rois	;IDIWY
s:garage #	a;XJA?
s:garage ⏎	c?MOGA
s:gas #	>^UF];
s:gas check	IL9N_J
s:gas {x}	IM?NQU
s:gas ⏎	EH8JZT
s:geachte ⏎	EMHNJd
s:geb {x}	<AUI8a
s:geboren {x}	JMAM=g
s:geboren ⏎	IK<NMh
s:gebühr #	IG?MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_B?X
s:geen op	];;D0[
s:geht am	HK@JHc
s:geht bis	BMXF@U
s:gekündigt .	;GZN7O
s:geld bis	wI3::0
s:geldig en	JNCKIa
s:geldig m	BGP=9T
s:geldig {x}	KJhJG<
s:gemeente ⏎	DJIL>c
s:gemeinde ⏎	;D=M>m
s:general on	BMIOFg
s:general ⏎	HJMM;g
s:gesamt #	N;GIFa
s:gesloten {x}	KM?MCg
s:get #	IB<HAc
s:get by	UJ8H4a
s:get free	IN9NBh
s:get to	]K=@MI
s:gets on	eO;B4?
s:gewesene ist	?MKNI]
s:gezin omschrijv	<LLOMe
s:gift ¤	9VRNMU
s:gilt bis	BEnB?9
s:gilt {x}	CLh@D>
s:giorni ⏎	FKDLAc
s:give ¤	PK<HC[
s:given {x}	_M@KDQ
s:given ⏎	P@THMN
s:già .	j?<IK6
s:go on	V6NH+V
s:go the	fD8K9H
s:go to	6G;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	@JCOLf
s:goes by	EN=ME^
s:goes of	FgHMN5
s:goes on	O^Q>6G
s:goes the	VD:DAd
s:goes to	?8MC8k
s:goes your	7:<LIo
s:good #	>M7NFl
s:good .	;LKG:e
s:good are	WO?M9c
s:good to	@CZKCO
s:good {x}	EH_J2N
s:graag voor	VMKLY@
s:grant the	KNoNL1
s:grant to	5MiG:O
s:grant you	ANeJG=
s:grati el	@?BTXT
s:grati ⏎	FI;@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	f=KJJ<
s:gst #	3WCNLd
s:guarantee your	ELjNK6
s:guten frau	GKCKFb
s:guthaben #	5KIKLk
s:guthaben ¤	5>EIGl
s:gültig {x}	DHhM@;
s:h #	PH_HV?
s:h del	?O?K<f
s:h du	MODOMa
s:h h	AL=NDn
s:h le	FLCMKb
s:h {x}	_KYMO?
s:h à	UK@N:_
s:h ⏎	CC@;W[
s:ha .	ZKC?c8
s:ha fino	dDWIC@
s:haben am	LBU9<^
s:haben sie	WFCB8X
s:had #	VDZJ@I
s:haftpflichtversicherung der	/LLNMp
s:halbzeit die	GLFKaB
s:half .	QL8HaV
s:half charge	@CHNMg
s:half from	MH:LIa
s:half on	1GXJ=a
s:half the	aH?H4Q
s:half to	dFXHC<
s:half until	AM@L>d
s:half {x}	MUMI6Z
s:half ¤	aMKMI?
s:half ⏎	[K@GET
s:hall {x}	[NFO?U
s:halten uns	@FF?TX
s:hand #	aJHKDH
s:hand on	VL@M<W
s:hand the	EJaF@X
s:hand to	aM=IIM
s:hand ⏎	MONOCa
s:hanno fino	3L:G:m
s:harbour #	ANcAJE
s:has .	RING^?
s:has be	lDAaa"
s:has been	aK=E]2
s:has cancell	CM?KMh
s:has extend	GMeHG=
s:has reach	MKDF0^
s:has receiv	bMD[5@
s:has renew	ILCJKa
s:has to	@F9I=i
s:has us	MI=H>a
s:has you	gMEHO;
s:hasta #	f;nH=,
s:hasta {x}	M3M7VW
s:hasta ⏎	M<UARK
s:hausratversicherung beginn	JNaL<Q
s:have #	^B17.^
s:have .	^ISG8O
s:have be	QLhWM+
s:have by	MD>OVV
s:have check	mMDJ2?
s:have cheque	iNJK9@
s:have direct	tDLKG2
s:have in	TJ?REY
s:have money	QL<>7^
s:have on	?DI?WW
s:have out	ZFdF5>
s:have pay	UM:GCU
s:have payment	UI@=E]
s:have receiv	>NMNJd
s:have the	a9j>/:
s:have this	PLAMIa
s:have to	hLWJ<:
s:have you	8MAMBo
s:have your	=GDAAk
s:have ¤	KI9H]M
s:haven't by	RJRP]1
s:health ⏎	GHJLFa
s:hear for	ENFKEe
s:hear you	)ARaYE
s:hebben op	=@DLCk
s:heer .	DHCNIh
s:heer ⏎	7?YE9Z
s:hello !	HNFMaD
s:hello your	ELBLNc
s:hello ⏎	3@LHo;
s:hemo su	CC>LJg
s:her on	OH4J4h
s:here the	1K]L@i
s:here {x}	TMbMX:
s:hereby that	BJHNMb
s:hereby to	AO[H:U
s:herr ⏎	8D[@2Z
s:het #	@JXE<U
s:het .	[KO@HL
s:het af	GdOKG>
s:het bedrag	PQ@E@Y
s:het dat	3I^7@[
s:het in	IZ@a@<
s:het is	1ZLF7a
s:het loopt	AEqY@0
s:het op	PQ+QDY
s:het tot	aK8Z5Q
s:het uiterlijk	TE[C.U
s:het van	VFV5VH
s:het voor	f@AEJ=
s:het vóór	NH5Fc:
s:het weten	EJWZL;
s:het wordt	7aHS;X
s:het zelf	^KIM];
s:het ⏎	EDEM@i
s:hi your	PH_I@D
s:hi ⏎	C>]CVM
s:hire #	ZG>MCS
s:hire ¤	~;KLF"
s:his on	C_6GTT
s:hogar #	FC<NNk
s:hoja la	B?DKaJ
s:hola !	D?[K<Q
s:hola :	7>GGUa
s:hold date	jMLON7
s:hold the	@LZM?R
s:hold until	UE(C][
s:holiday :	?CRLAb
s:home is	@MHM=b
s:home on	7LF9d_
s:home your	>I<Ia]
s:home ⏎	AHBFaO
s:house the	aFUN@C
s:house ⏎	VI>IQM
s:hrs cerrado	KKDMHa
s:höhe #	U:8F@Y
s:i .	Z[]F<3
s:i it	YLGK>U
s:i that	OLaI=E
s:i the	QMAGBb
s:i to	=NJNIf
s:i you	,LXL>f
s:i your	RI?I:b
s:i ¤	28jFAQ
s:i ⏎	0C^ERK
s:i'd it	oN=K<8
s:i'll the	<MFNDf
s:i'll you	YMRJ?K
s:ich ihnen	eJ?ICA
s:ich um	gLIGQ3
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
s:if is	aEICJD
s:if isn't	HHa>XF
s:if like	YDQL];
s:if money	iOEHC;
s:if order	?M7E9o
s:if rather	YNG_=@
s:if sign	FNIJ>b
s:if want	EL_^<>
s:if ¤	oMLLF1
s:ihn am	9cILKD
s:ihr #	Y6TF>R
s:ihr :	7C:GPb
s:ihr abschlag	]R>LI<
s:ihr bis	XMNQP?
s:ihr endet	<BO=]N
s:ihr für	>JWJL^
s:ihr ist	7daE[+
s:ihr vom	IM7LFm
s:ihr von	CLcLKD
s:ihr ⏎	@>7?WR
s:ihre #	d?dLK4
s:ihre .	=I7>lJ
s:ihre :	HZ@J[D
s:ihre am	V@<KAV
s:ihre bis	YDP8c>
s:ihre endet	FJVYT4
s:ihre für	m3>SD8
s:ihre ist	P;ZCKL
s:ihre vom	:EJB<l
s:ihre wird	HECINb
s:ihre zum	FHV??U
s:ihre ⏎	KLLU?^
s:ihrem ab	>bNNOC
s:ihrem ein	DeHKK9
s:ihren bis	=N8^_;
s:ihrer wird	/LLNMp
s:il #	c^KB99
s:il .	FIH4]S
s:il abbonamento	E:Y;7T
s:il chiude	BL?KBf
s:il con	SEYF8P
s:il del	8ESCWS
s:il di	Q36C_T
s:il dura	MNeLN:
s:il entro	G=8YVQ
s:il il	1TIGAj
s:il in	TCXB<P
s:il la	[E=GNR
s:il medico	HJOI@Z
s:il non	aF;>DS
s:il numero	FG?K?j
s:il passa	?Y?KZI
s:il per	a>IVPC
s:il posto	EK]Ja6
s:il può	>IMVTU
s:il resta	>J7E>m
s:il scade	BDrG>.
s:il si	6J[=7a
s:il va	iLA?]0
s:il à	VGeHZ2
s:il è	GCe:CL
s:il ⏎	>BQ8l?
s:im #	2F4CXa
s:im .	>6>QOc
s:im bis	PF7<RW
s:im ⏎	YJSU0I
s:imola ⏎	MLcMK>
s:importe #	PBSA:W
s:importe :	^TCLD?
s:importe límite	G?aLJI
s:importe ¤	Kc"E<P
s:importo #	aW0>4F
s:importo pagare	l@MON6
s:importo ¤	E[:G?Y
s:importo ⏎	a6@KBG
s:in !	@=W>[I
s:in #	67X=NW
s:in :	nG@DJ>
s:in a	aLD[8A
s:in account	O=;JLX
s:in and	KFkSR6
s:in app	9GVg@>
s:in area	KLGLAc
s:in at	QGEC8b
s:in bank	@3:G1w
s:in bite	p4LNM5
s:in book	SLBMc>
s:in by	mAGVD>
s:in charge	DKNNNa
s:in dal	16]B1Z
s:in delen	RMEH<Q
s:in draw	=KFMIi
s:in e	XZE?Y9
s:in entro	=UD[_6
s:in envelope	iKGKN6
s:in envelopje	aLAI:O
s:in fino	YKNM3O
s:in from	9JZK@R
s:in go	nF?LA6
s:in hall	FNWM6^
s:in hand	ZKEX]2
s:in house	WNZE]9
s:in il	Xk">'M
s:in installment	dBHNNF
s:in instalment	@JOOPa
s:in is	AF^G?L
s:in keer	aa?J?.
s:in lump	Z:ELHU
s:in name	@LgL[7
s:in of	QISJ7a
s:in office	RI6NQR
s:in on	EM0MOc
s:in part	[N9LCM
s:in parti	S?EMFU
s:in payment	eBNOO>
s:in post	8JDKTd
s:in road	AL5KWa
s:in shop	ZHV@P?
s:in since	LN?NLb
s:in street	BM=NAl
s:in teilen	Y@?D>P
s:in termijnen	5fFIY=
s:in the	k^2I2L
s:in until	2ET;FY
s:in up	<MRJ@U
s:in von	Y>@KES
s:in we	cMJIEC
s:in week	PDYI1S
s:in with	6JWGWU
s:in year	DN>NKf
s:in your	aSPHR<
s:in zweite	GLFKaB
s:in {x}	AJX9aI
s:in ¤	bGKL=I
s:in ⏎	QX@:<_
s:inc ⏎	@LAMIi
s:incluido el	>bQDGG
s:ingangsdatum ⏎	B>pE>2
s:inicio {x}	9GKH>[
s:inicio ⏎	AGlHB5
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	BB<IZW
s:inscription #	<KOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOC
s:instalment #	gM>GG;
s:instalment be	,_CLH_
s:instalment chf	bLOOO=
s:instalment date	b7MONE
s:instalment due	hGJNE;
s:instalment of	P7>JIX
s:instalment on	<MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	DhFFFG
s:instead {x}	YJ:KF]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V8=IDU
s:interest #	aHaMJ:
s:interest to	9J8LIm
s:into account	+>ELai
s:into bank	>JKMFf
s:into new	DE5_:d
s:into on	8J>NFm
s:inv :	BKFLDk
s:inv ⏎	[<CK@L
s:invoice #	d68F<E
s:invoice .	GLFLGl
s:invoice due	_=CJ:G
s:invoice {x}	ZJ8L@T
s:invoice ⏎	P@AI<U
s:ip server	BGHNNc
s:is !	UJ3B6k
s:is #	uC.@%B
s:is .	_S<7VL
s:is :	UW;H,U
s:is ;	-_4@L_
s:is a	4Db=4]
s:is after	1I^LQa
s:is and	HX?F5c
s:is at	kEWI/0
s:is be	~D,H0,
s:is before	MJ2J9b
s:is by	fZG[N%
s:is due	dLJOL@
s:is for	S2a@<R
s:is from	_<%E0e
s:is good	aHBG9T
s:is in	i?7M8P
s:is its	>ICL<j
s:is one	9KiLJ;
s:is op	[UW>-D
s:is paid	_L_LJ7
s:is so	gKaH61
s:is the	Z<3UUG
s:is through	JIoKD=
s:is thursday	CKYDc;
s:is till	QLOJ>S
s:is to	?@ZM"c
s:is tot	3;[>6Y
s:is up	E;yE97
s:is voor	GIiKH9
s:is with	L@DMA_
s:is your	8C@JLc
s:is ¤	?e?KFO
s:is ⏎	2=U=4j
s:isn't by	hM1D6O
s:issu :	?GOH9a
s:issu {x}	^DYIK>
s:issu ⏎	cBLEQB
s:issue :	@KANHe
s:issue expiry	VA?JDP
s:issue {x}	fHTMF?
s:issue ⏎	FC__7A
s:ist .	9JSLOd
s:ist am	Y27E[J
s:ist bis	9]tAK(
s:ist der	>FdA7J
s:ist uns	CMDHEa
s:ist zum	QNADbD
s:ist {x}	?CY8:_
s:it #	S[^LI;
s:it .	RBQ;aL
s:it :	WX]JE0
s:it a	[MaG:?
s:it and	WNXGY;
s:it any	SK[KY8
s:it at	RI8F[K
s:it be	G9a=NL
s:it before	gJaE74
s:it by	X:)FWP
s:it due	3IhL8K
s:it for	fF_F3:
s:it here	XNZF;=
s:it later	iK97[0
s:it me	iNFJ8=
s:it not	;LcI8T
s:it on	AO]E)Q
s:it or	YMDE;O
s:it paid	jNWLJ6
s:it take	P@LFQY
s:it tell	DMEQY?
s:it the	Z9%7SZ
s:it to	]G_7-E
s:it until	OHdG6L
s:it us	PH3UUK
s:it we	]K=BW9
s:it your	S%LCPZ
s:it {x}	9BFC[^
s:it ¤	WX<L>R
s:it ⏎	W?SE,T
s:it's on	4GeK=E
s:it's until	<LVJ=T
s:its on	OCQD7R
s:iv .	DKIMLa
s:iva ⏎	7EPLFc
s:jaar .	EBTQ2Z
s:jaar en	EWQD9V
s:jahr .	8[<b:O
s:jahr ⏎	HJ;XAa
s:jahresbeitrag #	IaFWH=
s:januari #	La=E<M
s:je .	V@4S4_
s:je :	,bNJBX
s:je bij	>=a=WC
s:je is	69A65u
s:je les	gG:CY<
s:je loopt	GBlLI6
s:je op	2c4Z:M
s:je van	@ZRIDN
s:jeweil lastschrift	AcILL>
s:jeweil ¤	QcFLI8
s:john ⏎	BNEOJg
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAV@8Q
s:just the	GOKOaA
s:k ⏎	5>YL6a
s:kan en	MK)[g%
s:kan m	>G:cNJ
s:kan tot	CN6_OJ
s:kaution #	dEHGGA
s:keer #	hTAIH4
s:keer op	1iBFHK
s:kenteken #	Y9[I7D
s:kindly by	UMHE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MPT
s:kindly this	[NJKV;
s:kindly us	DJZ>SX
s:kl ⏎	@KaKFK
s:konto #	kXFNM,
s:konto .	;_=I<W
s:konto :	5_MMNR
s:kontoauszug #	BFHMIh
s:kost #	GV=a@Q
s:kraftfahrtversicherung rechnungszeitraum	fDFKG>
s:krijgt #	8EEEBk
s:krijgt ons	@EBH[Z
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	>AIONf
s:kundennummer #	AGBJFf
s:kwh el	>@dIMB
s:kyle born	LJ@MIc
s:können bis	/MM2aU
s:kündigen bis	AN:g@@
s:kündigung bis	DKAd@@
s:l #	CLEMIe
s:l'année #	h<WMJ=
s:l'eau coupée	JMEMAe
s:l'élève adèle	BJJMGd
s:la #	U]6M3a
s:la .	CK0JYY
s:la :	O5Dj/J
s:la a	Y@0X,a
s:la abre	BJ@M?i
s:la al	AaCK:a
s:la ante	Z70Ma?
s:la avant	JM7>WQ
s:la con	^D3OFU
s:la de	]h4>Z?
s:la del	9Q@CdN
s:la della	>EXERN
s:la des	SE@U8d
s:la di	rSQ8Q(
s:la disdetta	EH-AIr
s:la du	[1LSHM
s:la e	SD@MKa
s:la el	NlN3L:
s:la en	-Ea_)T
s:la entro	aH9jB2
s:la est	KVLE5a
s:la et	BI;C^P
s:la extraordinaria	ELGNCc
s:la il	a4E<0_
s:la in	GX_J>D
s:la la	<G]@SO
s:la le	Ra^4>H
s:la n	EKGNMa
s:la patente	LM@NJc
s:la per	<BNO>b
s:la polizza	MLfNM:
s:la pour	]>Q@W@
s:la que	'8WVC_
s:la rata	Y92C<]
s:la renovación	EB2XHV
s:la resta	aBC]<E
s:la se	6;7NSg
s:la sera	:ZAI6_
s:la será	EIOIBa
s:la te	TUP=NK
s:la termina	CGbLAH
s:la vous	GKaK;T
s:la {x}	B>TETS
s:la à	K>HDbD
s:la è	1R+ZbH
s:la ⏎	FQ;>He
s:laat ons	CIW[I7
s:laat weten	HM8YU=
s:laatste :	;FSS@T
s:laatste valt	;BYCBW
s:laatste {x}	8GLWe=
s:landkrei ⏎	WK?NIN
s:landlord safety	MMENLa
s:lane ⏎	AJ;KTW
s:larch ⏎	<GPMK^
s:las .	UCWF<Q
s:las :	9GY@SO
s:las de	c=HMED
s:las del	=B6]YH
s:las h	@L^LBI
s:las se	FH<KVX
s:last #	JcEML;
s:last .	AIdZ8G
s:last :	FAK<+c
s:last by	XE;H5X
s:last day	E>kB9A
s:last for	c9P=[7
s:last is	CJcFME
s:last of	MZZ:*K
s:last receiv	;MGMLi
s:last to	E<2dm3
s:last was	<I8F=o
s:last with	UG_FZ:
s:last without	aNGMGB
s:last work	BM3K<r
s:last year	>I^L7T
s:last you	bH]K?6
s:last your	:GaI;K
s:lastschrift {x}	BbILL@
s:lastschriftmandat .	Z?IIGV
s:late of	hDIOL<
s:later #	OD<h?=
s:later the	fLGJC?
s:later {x}	EJCKLe
s:latest .	7GFK:m
s:laufzeit monate	=Y]XC3
s:laufzeit {x}	KK:YJZ
s:lawn ⏎	@F=GAh
s:le #	AFX^&[
s:le .	YS:=NY
s:le :	Z>SFSF
s:le a	AC1C5w
s:le au	4FaEG_
s:le avant	PCYZ5G
s:le d'ici	aEAD;Q
s:le de	M^O9>P
s:le del	EI>Z;a
s:le des	[K@D[A
s:le di	ZL>I@Y
s:le du	:2KEOg
s:le el	D[VC4T
s:le en	[Z[VA7
s:le est	DIS7?a
s:le ferme	MNAOMb
s:le la	:OJd0^
s:le le	KV+Y[@
s:le pour	UFOGc8
s:le que	V@;@gC
s:le sera	;RICNc
s:le vous	DL[^6L
s:le {x}	(Vk:C?
s:le à	DJ7FbK
s:le ⏎	U/HY3]
s:lease :	8GSLIX
s:lease is	>KbLKC
s:lease on	FKfES<
s:lease the	;LTLHU
s:lease up	>LZMIL
s:lease {x}	SE6^=X
s:lease ⏎	JN;KLg
s:leav account	ga>HI&
s:leav bank	eHCFa1
s:leav on	2BWDAd
s:leav {x}	>J?N9o
s:leave :	;G:Cab
s:leave bank	9jELM7
s:leave in	gI><9H
s:leave on	VDTK9P
s:ledger #	AGGKGc
s:left #	:G^HZ0
s:left on	IMEMHd
s:left the	aM_M=6
s:left your	R[aMF6
s:left ⏎	6BhB'N
s:leistung netto	DJcFCB
s:lemoine le	NNEOMa
s:les .	a@M<LP
s:les de	KR/PST
s:les du	_B=J5T
s:les le	ZBAF;a
s:les pour	EFA@X[
s:les ¤	[[A?@E
s:lesson #	9JEMIk
s:lesson back	JOKN@e
s:lesson on	LMaZ:L
s:lesson {x}	6H?L<q
s:lesson ¤	D_;D<R
s:let have	VG-8aD
s:let know	,IQX_5
s:letter reach	:G?aZD
s:letter {x}	^I>LJJ
s:letzte :	IQSA:X
s:letzter :	K>aP5D
s:levy #	fIILH<
s:libellé crédit	EHKNJc
s:licence #	@KdK;C
s:licence from	ON:NNg
s:licence the	9IEKBd
s:licence valid	POaON?
s:licence your	WN^MK>
s:liebe ⏎	7AP>.h
s:liegt .	6;M>;g
s:lieu #	>dDIHD
s:liever ?	7>Qj@3
s:lift out	LOFOLa
s:lift ⏎	^E?@5R
s:lighthouse on	GO;NIj
s:ligne #	fJLNN;
s:limite paiement	bB<GKD
s:limpieza serenazgo	QaIHF=
s:line #	8BUKA[
s:line ⏎	HMEMHe
s:linge #	IJHOJa
s:list ⏎	:F6K[k
s:llega el	LMdIH=
s:lo .	HPR_4M
s:lo a	aI<aQ4
s:lo el	eC=A>H
s:lo en	0P;U7b
s:lo entro	]?VCT<
s:lo hasta	@GL]=P
s:lo por	;_VIGP
s:loan #	Y7/HZM
s:loan on	:HYMBT
s:loan paid	@MJNMb
s:lodg the	cD9KJD
s:loft ⏎	LM?LNa
s:look for	J??H1e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	QMFIaB
s:look your	9DIK2g
s:loonstrook #	;J?LJn
s:loopt en	XJaQ>?
s:loopt m	;GT86U
s:loopt op	F2fGCH
s:loopt tot	@@=CEh
s:los #	>G<I<r
s:los .	h><;R>
s:los del	5B5FgL
s:los ⏎	:HEK9q
s:lot ⏎	VDBK7e
s:lr kxd	?LYM<T
s:lugo validità	MLcMK>
s:luis ⏎	INEOJc
s:lun #	HK<L=b
s:läuft bis	DICGHd
s:läuft zum	KNrDK0
s:läuft {x}	HKWQZ<
s:límite pago	XA=FHP
s:línea ⏎	AE=ESa
s:líquido percibir	DGHNKa
s:líquido ¤	>CKMMe
s:m #	;IAM<o
s:m .	AMH@SX
s:m et	:@<LDp
s:m on	TGeI8?
s:m ⏎	Y4PIUK
s:maak bedrag	kHHKG:
s:maanden .	G?6A>l
s:madame vous	:L=GIl
s:madame ⏎	5=[DG^
s:made to	]MGN?H
s:mahnung #	=@GNMe
s:mail check	bI>G=K
s:maintenance the	YOaLN?
s:maintenance ⏎	_DULL@
s:make #	@MJLFc
s:maken bedrag	1BKKIo
s:malgré rappel	FKHOFa
s:mar .	cNKNG@
s:march to	8GF]SO
s:matricola #	EJ;KDj
s:may .	WLHFa6
s:may have	iLGHV9
s:me #	RE>LYM
s:me by	PK8SZ9
s:me it	MNBIc4
s:me {x}	?IEK=n
s:medical ⏎	MOHO7m
s:meet on	?LINNZ
s:melden sich	?NG<k8
s:member #	JG;IEi
s:member {x}	DNaJZ=
s:member ⏎	<LYKJX
s:membership #	nKFLMU
s:membership been	>KPHLX
s:membership on	TF4H@f
s:membership to	OObNO@
s:mensa periodo	aDCNNC
s:merci nous	]KAYL?
s:mese el	?9_I>W
s:mese ⏎	8E9d2Z
s:mesi ⏎	HB?FNa
s:met .	:8PUS[
s:met jaar	GLKf<:
s:met van	UHSF@T
s:met ⏎	7C4C1{
s:meter #	VGEM@[
s:mevrouw ⏎	?G;F9s
s:mi #	WLAM=Z
s:mietprei ¤	bENNN?
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HYa
s:minimum #	VARE?Q
s:minimum ¤	J1JID]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	]F@VBO
s:miss .	YJ8H9[
s:mit des	?JCICc
s:mit frist	:I[UF8
s:mit ⏎	@G7J7r
s:mme ⏎	4>ZJh@
s:mo #	CIBL=h
s:mo do	EKGMFa
s:mois #	Da:CGO
s:mois décembre	DGCMBj
s:mois le	JIQ3Da
s:mois à	KLdUK8
s:mois ⏎	<8'c:_
s:mon #	FOFNGe
s:monat wir	9TEGaW
s:monate bis	I[WXE5
s:money by	iNEJ<>
s:money on	FKFMDb
s:money the	fMXJ>1
s:money {x}	3KBNAn
s:monsieur votre	HCjI=A
s:montant #	XH5FFU
s:montant de	-sJMM0
s:montant ¤	K[6HGI
s:month #	P4HCDa
s:month .	^;TC>E
s:month be	a;>LKP
s:month first	,g@KIY
s:month last	e:@LMU
s:month on	ObIKGG
s:month the	*AXWQR
s:month to	=LcHLH
s:month your	7?a_DU
s:month {x}	aA_QG8
s:month ⏎	[>(?8k
s:monthly #	aK<G<E
s:monthly fee	>IELMf
s:monthly of	R[aKD=
s:monthly ¤	PW6BGM
s:more on	jILON9
s:more ⏎	?JIa=b
s:morn ⏎	@H@K]K
s:mot le	ALGWY4
s:mot out	LMfNL:
s:motor ⏎	=KTOId
s:moved on	:F4MHq
s:movimiento la	FLAIKd
s:mr .	<7[ENU
s:mr mrs	;;GIFd
s:mr we	FMKOKb
s:mr your	<IfMX>
s:mr ⏎	<EKDMc
s:mrs .	HdFE-K
s:mrs ⏎	3AWI=Y
s:ms .	FADK@c
s:ms your	=ANH^Z
s:ms ⏎	HHIM2i
s:mump #	EJAMEi
s:muss bis	DK?W8^
s:muss zum	QM@YBQ
s:must back	aMRIK4
s:must in	wI6;R)
s:must left	9MkA3G
s:must lodg	AN[J^4
s:must out	=LWGBT
s:must paid	aK=LAH
s:must receiv	^J=BUB
s:must the	+BIY[Z
s:must to	TLD@YN
s:must us	LG.KaM
s:must with	AF1YQ]
s:must you	3LVE;l
s:must your	AE?aL^
s:mutuelle troi	HKEMJb
s:muy el	D>QZ6O
s:mwst #	AV]K=G
s:my by	nKC@P,
s:my on	BLHNHc
s:más el	V;5WML
s:médicaux #	<@bKHF
s:ménage #	X@CMGR
s:müssen bis	@Hj;8:
s:müssen tun	?a?EFU
s:n #	6CEG?w
s:n .	DG8L8q
s:n :	6KiE?<
s:n le	1kCKD;
s:n osei	XD>ILL
s:n ⏎	a6VD1R
s:nach ferien	<G9G7p
s:nachzahlung ¤	l4?D?P
s:nacimiento ⏎	6=aKES
s:named :	NNANNa
s:nata {x}	JK>N7j
s:nato {x}	IJ<M;k
s:nd #	b8IMII
s:nd due	L=MNEX
s:nd on	hENOL@
s:nd ¤	5hJLIY
s:ne pas	S8(@Ik
s:ne plus	DBaSC@
s:need #	uGCB9-
s:need be	EIc?QE
s:need by	pKAF9:
s:need know	CJ[b9?
s:need pay	8I=HDm
s:net #	"3]KFv
s:net days	eJHMH<
s:net payer	SO>KCQ
s:net ¤	0[KNLj
s:net ⏎	j@RK:9
s:netto #	/5_EC[
s:netto op	=H^NKJ
s:netto ⏎	Q;KIEV
s:neuer #	RZCZ>>
s:new #	ZZ8F?T
s:new :	7e3FTP
s:new apply	MKBNLd
s:new by	S@]D7J
s:new from	]B=GSS
s:new in	6?]E?a
s:new is	Va7G7O
s:new ny	fBNOL;
s:new on	NG=W3a
s:new should	9JHM<l
s:new will	1?5L>y
s:new ¤	i]LIG3
s:new ⏎	BG?J9s
s:next #	cN=HBK
s:next .	3S@@dG
s:next date	X8[H>C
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
s:next ¤	X5D^;H
s:next ⏎	aL<LC[
s:nicht .	[SJ7LL
s:nicht sie	?K<dHA
s:nicht verlängert	KNm4F=
s:nicht zum	RNA]J@
s:nicht ⏎	[E3DNL
s:niet .	v2;:S7
s:niet ?	=?RQa9
s:niet op	]:8V>Q
s:night ¤	?IEMGf
s:no #	<EeDCW
s:no .	]2,>Ta
s:no :	e8,O6N
s:no a	DEbLX>
s:no after	7Kba;D
s:no al	hJ?AT9
s:no be	@LVMIO
s:no cs	GLJMGa
s:no date	n9IMJ7
s:no de	>M=>Ya
s:no el	EB^:SL
s:no fee	;J?E:k
s:no feeling	8J>jV7
s:no for	BA<HAh
s:no from	CLAJBl
s:no hasta	9MEPH]
s:no in	;L6bLR
s:no la	YF3_XC
s:no need	=NI?ad
s:no on	IHHA2i
s:no que	5a9UIN
s:no tarde	[HDKa?
s:no than	X?G[QB
s:no will	<BEGFh
s:no ⏎	C=DAMc
s:noch .	oJ?A<3
s:noch zum	=Ga@2V
s:noch {x}	EG=K@m
s:noch ¤	VC=D?T
s:nog #	lKDE<9
s:nog betaald	cLBKHD
s:nog betalen	L:BLLY
s:nog en	FLhZ<-
s:nog tot	9EW7aH
s:nog ¤	fE@D9A
s:non pagata	aHODEA
s:non più	AA]F7S
s:non ⏎	m9B::?
s:normal date	?CDNLh
s:normally #	GOGNKa
s:nos des	FLJMHa
s:nos du	KIFMKd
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
s:not ⏎	8:BJEr
s:nota #	N@JNNW
s:nota credito	FILOMb
s:note #	AKENIk
s:note the	aJ:YF?
s:noth pay	4GDM>r
s:notice #	@I?HFk
s:notice .	DM>OIl
s:notice :	CI3S@l
s:notice the	7IOZ:[
s:notice you	ELZ9QT
s:notice {x}	HN@NMb
s:notice ⏎	O_8I3U
s:notre #	aLIMMD
s:notre du	SHBJ=d
s:nous au	JM>Qa@
s:nous avant	TK:XW:
s:nous bien	RE@G8a
s:nous le	R>GTa:
s:nous parvenir	cHLGGC
s:nous plus	7L4gIF
s:nous pour	[EIM7S
s:nous remercion	aKECZ9
s:nous un	cMC^?5
s:nous votre	DaAAa5
s:november #	?GMNJd
s:novembre #	7=AMHp
s:now #	k:VB]-
s:now .	@KFK<h
s:now until	fMYG:6
s:now ¤	PQDI@X
s:nr #	'>aDKa
s:number #	WCKG;U
s:number the	NGZJ^9
s:number {x}	PL[M<N
s:number ⏎	VCNJ:U
s:nummer #	AJBMIe
s:nuovo {x}	:I4Z3j
s:nur bis	7GYZ6P
s:nur {x}	KO@NKe
s:nur ¤	BI7G;k
s:nº #	>CCLGi
s:nächste :	aLL6(W
s:nächste fällig	22hJR4
s:nächste {x}	@9aWTB
s:né {x}	?KTLFT
s:o #	WH6I=Y
s:o .	CHWB=V
s:o a	ONBe;;
s:o box	GJ>JHe
s:o transferencia	XG@EEU
s:obra el	BH_G6O
s:of #	[SMD9Q
s:of %	QJOJ:S
s:of .	WQF=JP
s:of account	Xg:CC.
s:of and	L?5GaT
s:of are	bM0H=X
s:of as	LMANNa
s:of bank	X:XMFH
s:of bill	/LINKr
s:of by	SL@Ga@
s:of company	?MHKMb
s:of date	5@]E:N
s:of days	aBXMHA
s:of expir	8C]LEI
s:of is	aERJ>?
s:of lease	EL<NNh
s:of minut	:G>MEm
s:of month	R[OA=I
s:of must	GM^;NS
s:of new	:J:IbH
s:of notice	@M@I[T
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of season	<NETC_
s:of to	IEWK=W
s:of until	CKRL>U
s:of was	:AHNJl
s:of will	M?*LXg
s:of {x}	V<]E7I
s:of ¤	S29LK[
s:of ⏎	_La>;8
s:off #	AHSL5]
s:off card	IQ0A<_
s:off paid	=JILLd
s:off the	WH>a:K
s:off you	YI:G7e
s:off {x}	-B-EYa
s:offen #	kBBF@B
s:offen ⏎	G3NF5a
s:offic clos	CNGNJb
s:office #	7KU_?J
s:office at	>OJNHg
s:office clos	DN?MEe
s:office friday	cLH?3]
s:office on	RL^L<H
s:office the	aJ=G;U
s:office your	aFAIT>
s:office {x}	7HCLSa
s:oficina el	]K:G[>
s:og ⏎	AJ?JO]
s:ohne bis	aL8L=T
s:old #	GM6ONk
s:old .	ILgFDC
s:old :	>D2KCt
s:om te	<D?g=<
s:om uur	AC<KHd
s:om weten	HIHACc
s:omschrijv voldaan	<LLOMe
s:on !	Q^2Aa@
s:on #	5PUaPT
s:on .	N;ROPP
s:on :	61IF:k
s:on ;	b</?TL
s:on about	@YAL<b
s:on account	T8eH=>
s:on after	%RBD8y
s:on and	PPTI-V
s:on at	=FTGMa
s:on back	_B?K>L
s:on before	[;BZEK
s:on by	YH;JLT
s:on card	-1_^NZ
s:on date	dEIOGB
s:on day	cD;H9H
s:on days	6M8MAn
s:on first	k48IX7
s:on for	a@Z]4B
s:on half	?XcJ@D
s:on if	8LD^<a
s:on is	?[LL>Y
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
s:on to	P;cIZ8
s:on two	6IILBf
s:on unles	ZLVX<:
s:on until	/E?8/n
s:on van	OL8LZP
s:on way	8ZCK:d
s:on will	RC]M>K
s:on with	3GaL@J
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	X[_A:9
s:on {x}	:MEJHf
s:on ¤	dXZLG.
s:on ⏎	<dZ8LE
s:one .	4HHJ>s
s:one :	_I@G>R
s:one and	E>GMdI
s:one by	rMJKL-
s:one on	@8^AAQ
s:one out	8^@MIV
s:one the	B?RHZR
s:one your	<JaM<S
s:one {x}	TAQZ:R
s:one ⏎	IIKE>^
s:only #	-JME>r
s:only the	aOeKB3
s:only up	<KmNH6
s:only {x}	CM<LCi
s:ons .	FSPJ>Z
s:ons op	HKaV;F
s:ons vóór	CN9XT=
s:ontvangen #	:CEHLg
s:ontvangen graag	aJIKU@
s:ontvangt #	;ILLKe
s:onze op	3ASIAd
s:onze van	HIFMHa
s:op #	<<bJ:Q
s:op .	f1"2VQ
s:op de	WS>L?R
s:op op	@;UE;^
s:op reken	])H?VK
s:op salari	GmGF=4
s:op voor	RWaG>@
s:op {x}	L?8_QN
s:op ⏎	T=V.PJ
s:open #	PE6CUY
s:open :	9E?I[N
s:open the	=N2MVa
s:open {x}	TJFIi6
s:open ¤	<@>NJk
s:opzeggen tot	FK;g7O
s:opération crédit	EEIKHe
s:or #	@G;GaK
s:or .	IH?FQd
s:or a	jLIGA:
s:or after	LS<GDU
s:or by	a4aMY'
s:or it	gMIAV@
s:or on	[IHC?V
s:or the	^J@9ET
s:or {x}	KCJ59e
s:or ⏎	[9;FUI
s:order #	]R;M?J
s:order :	3aDM@P
s:order the	>GGNZa
s:order your	AHaOCE
s:order {x}	@=EL9q
s:ordinaria el	aFEJf4
s:ore :	HJOX9R
s:ore del	=AgABF
s:ore ⏎	<FIE1k
s:original date	@KENCe
s:other #	Q:AK?a
s:our #	R=?LNW
s:our .	HCaG4T
s:our :	,EEKDw
s:our account	oJNKJ2
s:our at	AM<MEf
s:our by	RG[[L:
s:our for	5K<M[U
s:our from	<JDL?l
s:our no	HN@?=b
s:our of	LK8IJf
s:our on	MDKJ8]
s:our to	ALaLCB
s:our will	8HAKAl
s:our ⏎	BK7LaM
s:out #	,8HIiP
s:out .	KYDH:_
s:out balance	DIIMJe
s:out date	>KoMD3
s:out in	?ENOOe
s:out service	MO?OMc
s:out the	BV4?hM
s:out use	;G1IEm
s:out your	Pd-CBP
s:out {x}	]D5BNP
s:out ⏎	:A1JDw
s:outstand #	^J=M:L
s:over #	2CdIZA
s:over ⏎	;CEL?k
s:overmaken ⏎	b9DLX?
s:overzicht bakker	<LLOMe
s:overzicht uw	W5DLKX
s:owe #	k?AHC=
s:owe service	@MXMFN
s:owe ¤	?BGKCi
s:owing #	^:FD[(
s:p #	SB8J8_
s:p .	@.Z^KJ
s:p a	<CfD@C
s:p ⏎	VFQL;W
s:paga il	eIKMI>
s:pagabile al	kK;C?5
s:pagado #	OBIN>[
s:pagamento #	Q=DKFV
s:pagamento ⏎	aC5I;N
s:pagar #	X[=IF6
s:pagar del	Y@AJ8X
s:pagar el	Z=7EWJ
s:pagar ¤	aX;C?7
s:pagar ⏎	a>MOOE
s:pagare #	Ua<6<H
s:pagare il	[ADH;Y
s:pagare ⏎	R28HAa
s:pagata #	<FEDCk
s:pagata ⏎	aDBF@U
s:pagato {x}	1L>FBl
s:page of	RA"H=g
s:page ⏎	@H>MZZ
s:pago #	c5IMIH
s:pago del	[9HMMK
s:pago hasta	rCDIB1
s:pago {x}	[@6F[O
s:pago ¤	TXJNJ>
s:paid #	D5GF5g
s:paid .	T=VC:Q
s:paid :	?HWIIR
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK;H:T
s:paid card	:9EI@n
s:paid full	@GhJAC
s:paid later	dNHJI>
s:paid on	eL3LOK
s:paid or	fNIIL@
s:paid owe	ANNONa
s:paid paid	BENOOb
s:paid thank	?NKOLb
s:paid the	YH-FYI
s:paid to	;GlIG<
s:paid you	[F3HQP
s:paid your	0B=MEu
s:paid {x}	MBVC9W
s:paid ¤	cHJNCC
s:paid ⏎	Q7FIRR
s:paie du	@aLNND
s:paper {x}	<KAM[U
s:papier {x}	=C9M@p
s:par .	MC<^(b
s:par au	2H[Y4b
s:par avant	b=DTAA
s:par du	GILNMb
s:par le	J^S?8P
s:par ou	MG7dU8
s:para .	0XXY>M
s:para :	8LB]cL
s:para ascensor	bIMJJ>
s:para el	YJZY2D
s:para la	[F.^;L
s:para tejado	bGLLL?
s:para {x}	=A5BU[
s:parent .	aABL[>
s:parent :	>J=J9l
s:park #	E?ZG2[
s:park a	JOEN>c
s:park ⏎	:IFN<l
s:parqu total	QaIHF=
s:part #	bECMHF
s:part date	c?MOGA
s:part labour	=LWHDO
s:part the	XE6K[D
s:part {x}	dGaLK6
s:part ¤	g?AKI>
s:part ⏎	]8BD;K
s:partir {x}	>WW<DQ
s:parvenir le	UG:O?Y
s:pas .	H@F;2k
s:pas :	YW9LGN
s:pas le	Y>,X9[
s:pas ⏎	@DWB:[
s:pass to	?KXNC[
s:pass ⏎	9JPF;Z
s:passport on	GLJM@[
s:past .	<JEO>k
s:pat obermoser	FIGMGe
s:path due	7HCKm2
s:patient ⏎	CI@NKd
s:pax ⏎	INLOHa
s:pay #	Z?CH;V
s:pay .	=^aLTK
s:pay :	:@6J[a
s:pay amount	cEBKEA
s:pay by	bGPHCG
s:pay first	LaKOM=
s:pay follow	rAKNL2
s:pay in	>@ILSc
s:pay later	lLJFI:
s:pay on	<BAKGg
s:pay premium	[MeOJ5
s:pay the	TECH4T
s:pay to	bA@MKE
s:pay until	6MVKKg
s:pay your	6a@I;e
s:pay {x}	4a:I_]
s:pay ¤	YC>GXM
s:pay ⏎	7.UI8k
s:payable #	a7<JVM
s:payable :	BDGICb
s:payable plus	wLHEG,
s:payable two	aKLNJ8
s:payable you	[BAK>M
s:payable {x}	;@[NAd
s:payer #	I@DIDa
s:payer eur	j?FAC9
s:payer le	a4;AWO
s:payer plus	XGGB<U
s:payer ¤	OP=D<V
s:payer ⏎	O7:LEZ
s:payment #	Wg=F58
s:payment .	hA<>JF
s:payment :	<+9J?n
s:payment account	o5LMF8
s:payment be	>Z<C@a
s:payment by	T<?JDR
s:payment date	]/DKBJ
s:payment due	>aCMDY
s:payment for	W7=JKV
s:payment on	-d]KJK
s:payment reach	GFF5/b
s:payment to	P@DLAX
s:payment you	E=BI@c
s:payment your	Bj]LI0
s:payment {x}	P63GMa
s:payment ¤	OO?EVP
s:payment ⏎	m68E6>
s:payé le	aFE@>T
s:penalty #	aEJLFG
s:penalty notice	HJIJIe
s:penalty ¤	kKFLK8
s:pendiente #	HB?MG[
s:pendiente el	[GFK@R
s:pendiente ¤	mBFCD8
s:pension #	"9DHK~
s:pension ⏎	DI;KaN
s:per #	>ZVDUD
s:per .	fI^>9>
s:per disdetta	EJ=eI=
s:per mesi	CCUO>V
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	YOKG+P
s:period #	:I^NJY
s:period :	?L7LLm
s:period on	_JF_K5
s:period to	T=]]?@
s:period {x}	KFZE8Q
s:period ⏎	@J_IYA
s:periode t	FN9KKl
s:periode {x}	YK-KG^
s:periode ⏎	U2:IEV
s:periodo #	WZ]KK;
s:periodo al	GLENMb
s:periodo corso	C?UNER
s:periodo facturación	EN?NLe
s:periodo {x}	HHGR<Y
s:permanencia el	A;aKJZ
s:permit the	FNcMBC
s:permit to	NOjOM5
s:personal .	^L7LEY
s:pet ⏎	Z6BF?_
s:pièc main	ADnE83
s:più il	OC=Oe<
s:place the	VLbLY9
s:place to	SKDBb=
s:plan #	WMVQ.G
s:plan .	DHk=@>
s:plan :	j/AERG
s:plan by	@@5@[c
s:plan on	Y0I;>Y
s:plan to	S=>[?c
s:plan your	JLbJM?
s:plazo :	2Ci=2J
s:plazo el	mKAG?3
s:plazo ingreso	kJILM8
s:plazo pago	[IDL_>
s:please :	eIONO@
s:please and	>M[HB]
s:please as	rAKNL2
s:please before	IK[XO3
s:please by	gD@L;W
s:please in	NN?Li1
s:please it	ODD=b2
s:please or	aJGF8X
s:please that	WJ8FPQ
s:please the	.ZG@yL
s:please this	YELa0T
s:please us	xG2DE=
s:please within	6JfOM_
s:please your	KDaAf3
s:please ¤	hBHJ;C
s:plot b	@K6LGp
s:plus #	ZT6IGS
s:plus .	:QED;i
s:plus le	N?ITNP
s:plus ⏎	HH8WCc
s:pm {x}	6I9ZaJ
s:pm ⏎	7D:KSa
s:point #	?H:A>n
s:poli #	?;MFHa
s:policy #	:AGHHc
s:policy .	5H[GKT
s:policy :	CHfRA>
s:policy date	@KaICN
s:policy on	KANU@V
s:policy renew	KGAQCc
s:policy {x}	aIsKK(
s:policy ⏎	CH6JIo
s:polizza #	aH4ZFO
s:polizza il	?FSK?X
s:ponerse día	jE<C;?
s:por #	MPB@e9
s:por .	X^O?HA
s:por ante	L;3Vg:
s:por año	CLQaT=
s:por años	JDbJEC
s:por banco	aa:@;;
s:por con	BX5[;T
s:por de	V8J</k
s:por del	@J6J>s
s:por el	8YP>9U
s:por en	TI@K>]
s:por mese	GDaFBG
s:por ¤	8D:j?J
s:por ⏎	LC[X?J
s:portal we	bAKMKC
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	?LZJ8V
s:posto #	^@fK?:
s:pour #	FaJD2P
s:pour :	VDQT>K
s:pour an	7VOQ<X
s:pour ans	?JiAV0
s:pour le	KFaRG=
s:pour mois	<QP[<P
s:pour période	GMLONa
s:pour votre	?@PUTQ
s:pour {x}	TV<Ca@
s:precio hasta	9DD<2j
s:precio ¤	8:BBEp
s:premie #	8DZ_EL
s:premie ¤	;ZFNIW
s:premio #	V>@BE[
s:premium #	RXZDA>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	VZEKL?
s:premium ⏎	a<>JCQ
s:première :	?aVJC=
s:prend le	<EgGCA
s:present ends	LLkLL2
s:president title	DMFNIb
s:prestation montant	CHLONa
s:presupuesto #	6F;KCo
s:preventivo approvato	gCJNE;
s:previou #	@LOONa
s:previou ¤	6CMMKl
s:price #	aPOS?B
s:price one	EM?MAf
s:price to	OG7G>a
s:price until	>IbLBD
s:prima #	D8BKKa
s:prima il	LLOM4i
s:prima ¤	M?=bBD
s:prima ⏎	KK>JBf
s:prime #	ZY]TH0
s:primer de	AF;J<l
s:primo del	IMCNJd
s:print :	=LHM8o
s:prise :	AHbMDD
s:prochain :	TB.RaM
s:prochain de	@aBK7U
s:prochaine :	a6?T=T
s:prochaine vers	IGLMHc
s:promoción del	KM@NMc
s:property #	;MCNMk
s:property ⏎	oLHM?7
s:prossima :	d8@LQM
s:prossima cialde	KKFMCd
s:prossimo :	9>GKDj
s:prossimo {x}	@WQP@O
s:prot #	GHFOLc
s:prämie #	E<FMDb
s:prélevé votre	JcOOO>
s:prélèvement #	KjBJK#
s:prélèvement {x}	[8:^V?
s:próximo :	FMA7.g
s:puede en	a=EBKQ
s:puede hasta	@I6cIQ
s:pump ⏎	DG7Maa
s:put on	gA5EO>
s:put right	X[>F6P
s:période cour	KKaGHE
s:période du	HV0MKk
s:période {x}	IJ3MKq
s:période ⏎	CHKNKc
s:póliza #	B?HJId
s:quarterly ⏎	bGALFH
s:que a	PR5P5]
s:que ante	7K@X_D
s:que avez	CF@I=g
s:que contrato	BL^Z>A
s:que el	O[YO.F
s:que en	MS6VaF
s:que la	LC:]CR
s:que nada	8h;EV>
s:quota #	D?]CA^
s:quota ¤	M9@GD[
s:quotation #	<FDNJk
s:quote ⏎	gCFB>L
s:r #	lB=D0D
s:r .	aI?KBG
s:r adeyemi	4lHIC6
s:r ⏎	TH5EJa
s:ra ⏎	CFAMGg
s:rabi :	;?.GgC
s:ran on	DM;NKg
s:rata #	j>AHE>
s:rata .	HjBMJ7
s:rata euro	F=KLK_
s:rata il	VEFJ@W
s:rata importo	b/CF:C
s:rata scadenza	e>IMN@
s:rata ¤	U?MOON
s:rate %	R>TIEN
s:rate from	9D@NMm
s:rate the	_JZNM;
s:rate your	1WiLH:
s:rate ¤	qC?LI4
s:rate ⏎	?AJJ?f
s:raten je	hGKNI;
s:re #	0LBMHu
s:reach .	fE:GAD
s:reach by	PB@DRX
s:reach end	ENaMND
s:reach no	TMA;TS
s:reach on	1HSGBh
s:reach secretary	?G@UbA
s:read #	a^HMG;
s:read :	@K?NaQ
s:read {x}	PH8KeB
s:read ⏎	AD=G?i
s:receipt #	CLCNBm
s:receipt .	EMDNKd
s:receipt :	EKGNBi
s:receiv by	DNMLIa
s:receiv thank	aJQHAE
s:receiv you	aLKMMA
s:recepción por	OGBZ;V
s:recevrez ¤	:CIHGh
s:rechnung #	>=<GEo
s:rechnung .	UE1]BO
s:rechnung fällig	u37KE/
s:rechnung vom	:IINKi
s:rechnung {x}	P><I@_
s:rechnung ⏎	>IFMJi
s:rechnungsbetrag #	dBINM@
s:rechnungsdatum ⏎	Ra:E<J
s:rechnungszeitraum {x}	Q>=G?Y
s:recibo #	R6JKJa
s:recibo salario	IMGOMa
s:ref #	9F?I9r
s:ref debit	DIJOKd
s:reference #	jG9J@<
s:refund #	F@BG<e
s:refund ¤	;IJMHf
s:reg #	@L^MFH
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
s:remain #	UGaL>0
s:remain .	^J=EX@
s:remain until	;NSLCX
s:remain ¤	NaBNM5
s:remedio ⏎	GD?J:l
s:remind that	VLdJD7
s:reminder {x}	6KKNIk
s:rendre le	@LGGf=
s:rendu le	;IGLJh
s:renew a	FODaEH
s:renew it	<I[EJO
s:renew on	E;QXIP
s:renew your	B?]?IH
s:renew {x}	IE>fS8
s:renew ⏎	aRIOF<
s:renewal :	;[ZTC>
s:renewal on	Fb:CLR
s:renewal policy	MN>KOd
s:renewal ¤	eEH[C2
s:renewal ⏎	j6^?C6
s:rent #	k00F:F
s:rent due	dJKOE=
s:rent for	fL?M>B
s:rent plot	FNCNLc
s:rent the	_E:I:N
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^WMJF
s:rente #	7:@LGn
s:renueva el	J97FLk
s:replacement ¤	aNKNKB
s:resident #	FIdNB?
s:resident the	DK<LIh
s:rest #	X>KFEN
s:rest {x}	/I3I0~
s:resta fino	9J4^8a
s:reste jusqu'au	>I@]?U
s:reste payer	JF=JJ]
s:restmüll {x}	>>=MAp
s:result be	BHBNBk
s:return #	eGIM>@
s:return :	K=CMA[
s:return by	;IGM^L
s:return slip	UJXXL-
s:return the	ZK8INN
s:return to	BI@M>h
s:return you	9HDM:k
s:return ⏎	GM_L?C
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJaIAB
s:rinnovo :	D@[TCP
s:risulta .	bF9I@L
s:rm ⏎	a?2J=N
s:road ⏎	6]JHaD
s:rogamo abone	iJMLG9
s:roll for	AK@KMe
s:room ⏎	HC9KdC
s:rosa ⏎	LL>NBf
s:rs #	gG%DU?
s:rs .	^GDL@G
s:rs is	eMIMJ:
s:rs ⏎	a>/]-L
s:rufen uns	?M>Dg<
s:runs on	aBmAJ1
s:runs to	UG7KIg
s:runs {x}	d@*RJ]
s:règlement le	dHFF^5
s:régler le	[B;CNN
s:régler troi	bFGNGB
s:résiliation le	>L?eH>
s:rôle exécutoire	HKGMBd
s:röteln :	EJAMEi
s:s #	gP@@[5
s:s .	M<DF4k
s:s date	BLCG>m
s:s {x}	BKnMG1
s:s ⏎	cQ.7EM
s:sa #	>KDKCe
s:sa ⏎	KJ<MHf
s:safety ⏎	IJWL<]
s:said .	eFPLE:
s:saldo #	Q*,A?]
s:saldo .	?DKNKe
s:saldo il	aDHJX;
s:saldo {x}	2=uHE/
s:saldo ¤	K67HJ^
s:sale :	@K=MCj
s:sale the	DLANHc
s:sale {x}	;C3L<t
s:salt ⏎	>KBMc>
s:samen #	i9;DAC
s:sans de	YHO[[.
s:sarà il	S;7C<b
s:sarà in	/]KNIX
s:sat #	>JGK7p
s:sauf vous	HM>aHH
s:saving ⏎	?L:JFk
s:say by	0D24lR
s:sc ⏎	<KQMIW
s:scade {x}	5S9GdL
s:scadenza #	dC[NN8
s:scadenza :	ASYW?I
s:scadenza ⏎	R"-?K[
s:scaduta importo	7EKOLn
s:scala ⏎	KL<J<j
s:scan on	3FFLR]
s:schedul date	L<@FYX
s:schedule payment	fBMMJ<
s:schedule period	LM5ONn
s:school by	aNII:Z
s:school ⏎	[=KINO
s:schrijven af	DcKMK=
s:schrijven bedrag	^NMNN7
s:schuldenaar kristof	FLJMKa
s:se .	XCA>NS
s:se a	Bi>CY5
s:se ante	>><B=j
s:se cada	@;SQ=]
s:se de	8jR[?4
s:se el	OMN5;V
s:se en	PH2OQZ
s:se hasta	6IU9Wa
s:se la	5aP_99
s:se le	/Lb89R
s:se par	@a>?DH
s:se por	U8GYLK
s:se renovado	cIA:a7
s:se sola	=[6CGX
s:season #	AZc_>5
s:season on	6NBNAo
s:second #	oGGLF2
s:second due	GIJK>^
s:second on	gBCIA=
s:second ¤	P?GM]H
s:second ⏎	bGWJ:?
s:seconda #	G@JML_
s:seconda ¤	eBKIFB
s:see by	^IBJ9M
s:see in	_NBM<L
s:see on	XH9L3V
s:see one	JMGNMb
s:sehr frau	<YQCNN
s:sehr herr	;GQAQX
s:sein ⏎	?HSA@d
s:seit .	SKMB6a
s:seit ⏎	<E^A<O
s:send #	mFII0N
s:send a	7L<Zj3
s:send back	1JaCBS
s:send by	]F8FJI
s:send the	QL;Fi;
s:send to	ZC=I5^
s:send your	SKRIZ?
s:send ¤	QEHL?U
s:sent your	<HCM=k
s:sepa erteilen	EGLKKa
s:sera .	_<NCIL
s:sera au	;VCG>d
s:sera de	=XeFG;
s:sera le	=hIF0M
s:sera pour	;N9B=n
s:sera sur	3d;@QH
s:sera à	?AAKCj
s:serenazgo s	QaIHF=
s:serial #	<ASJCY
s:seront le	2;WE>a
s:server #	BGHNNc
s:service .	>J=LbM
s:service :	/=U?.f
s:service for	gHBMJ=
s:service on	6IpL=2
s:service s	7H^JCK
s:service {x}	8F^L8T
s:service ⏎	,?aE+S
s:session #	KHfD<F
s:session {x}	?KAM@l
s:set on	N;CJ=c
s:settle before	LNCK@[
s:settle by	aJ=CSE
s:sex ⏎	LNAOJa
s:shall credit	=FGMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	cJHNI?
s:share the	Fa?J?]
s:share ¤	N@HL;Z
s:should by	QG8H4]
s:should here	WL@AHX
s:should in	XHFG+X
s:should it	1LFLDn
s:should to	NM=?bW
s:should with	QK=HNV
s:show #	=K<L_O
s:show the	[ZKJ:H
s:show your	4D[L>Y
s:shut #	aLFLAE
s:shut the	FN?N?e
s:shut {x}	HOAOEg
s:si abona	fLKEG<
s:si che	HJSD:a
s:si da	HHRO8Y
s:si desea	EN?W?U
s:si di	RHGQ:Z
s:si el	.H>A5r
s:si entro	-H66@n
s:si está	WLA<b8
s:si il	'N^(?Z
s:si le	=K;IXW
s:si lo	RM[Q?=
s:si ne	aK<QS7
s:si réglez	jJJKM9
s:si {x}	aKCIe5
s:sich .	CK:TNY
s:sich bis	:M<<jG
s:sich ein	INEaMI
s:sie #	@E8?.o
s:sie .	;E6F8q
s:sie am	:ZV;JS
s:sie aus	@FLMMc
s:sie betrag	cIHECN
s:sie bis	N@,T[S
s:sie bitte	VI6Fc6
s:sie das	MGLMAa
s:sie den	a7@a[1
s:sie die	VT=[U=
s:sie drei	UE_@EI
s:sie ihn	aAUGJ@
s:sie im	BHcN2>
s:sie kündigen	LNd>JC
s:sie nicht	3^-iES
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
s:signor ⏎	.H@FQr
s:signora ⏎	ZG?IBU
s:sin #	=KAJGi
s:sin .	Q8NY3W
s:since .	VFcGW4
s:since ⏎	=JQIBZ
s:sind zahlen	aNOPP@
s:sind ⏎	UXMB:R
s:sint ⏎	9>9G;r
s:slip ¤	lMHM:A
s:so #	b>;G3V
s:so :	DEDI:l
s:so have	^MX>KB
s:so is	RK@L;^
s:so it	_JYEO3
s:so sie	QKQX7Q
s:so the	>W_Y8G
s:so will	4acMCA
s:so you	VIPEY@
s:socio ⏎	4@:AFv
s:soit ¤	b]AD@9
s:solde le	o>FHG1
s:solde ¤	T/XBBK
s:solo {x}	?L3K@o
s:somme .	a8>K=K
s:somme le	^C=C<U
s:son le	2BUB0f
s:sono dal	MNBNHc
s:sort by	gNJKD:
s:sous jour	KLDLDc
s:spend #	7H;K]V
s:spring :	eMOON<
s:spring {x}	jLAMM=
s:spring ¤	k>BK;;
s:spätesten {x}	@H@MTZ
s:sr almansa	bGLLL?
s:st #	eXEKI8
s:st due	pJOON0
s:st hospital	@ECMeA
s:st notic	EJFK?e
s:st on	^?ONCP
s:st paid	<DHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e;8@3R
s:staat op	@[^FOB
s:stand on	QMdMK>
s:stand ¤	^=DNMG
s:stand ⏎	9L7GTn
s:start #	GMJL=[
s:start and	BNgMF=
s:start on	V<;HaE
s:start the	UAaNT?
s:start {x}	,[K=8a
s:start ⏎	;@VB@X
s:stata .	^CYE<C
s:stata il	CMDMCa
s:statement .	JMFMLa
s:statement :	ED8LEr
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement due	ZF@K;K
s:statement for	=LCMId
s:statement the	>O>N_R
s:statement this	GM?NL^
s:statement to	LM@MFf
s:statement {x}	?E2IDq
s:stato il	DJIODe
s:statu #	e84GFF
s:statu ⏎	GN?NCd
s:stay until	8K8E<o
s:stellplatz geschlossen	KNgJF:
s:steuernummer #	DLHNLc
s:still .	aNBJFI
s:still after	aK9LFF
s:still on	cIEMIA
s:still the	Ma?]V3
s:stop midnight	<MSJMR
s:stop tell	BNCg1[
s:stop the	8WZGDM
s:str #	BK@J[^
s:street #	EJ>KHe
s:street {x}	IOAN>g
s:street ⏎	fI?J3E
s:student is	IMNG9Z
s:studio ⏎	aKFHFL
s:su #	3WOKGY
s:su .	7M=]TO
s:su :	BL>G@f
s:su ante	:64GgP
s:su con	BK<BKc
s:su de	9Xc?0V
s:su del	<^GGBS
s:su el	dHA:JO
s:su en	6gBIL@
s:su es	NYiDC7
s:su está	EN[H8^
s:su se	?=XICS
s:su vence	BJaNNF
s:su ⏎	Z^=P3?
s:sua è	9EJC8e
s:subscription on	6cXaF3
s:such .	;H8J@m
s:suffit nous	FJ<aU@
s:suit ⏎	BBHNId
s:suite notre	JLHNIa
s:suite votre	IJILGb
s:sul conto	6WCH@]
s:sum #	T>>JEW
s:summe ¤	qNKLL-
s:summer {x}	mLKOK5
s:summer ⏎	jMKMB<
s:summon appear	COCN=i
s:suo :	69CMFm
s:suo di	>DVMFb
s:suo il	CeSMC<
s:suo ¤	8<XE@a
s:supply fit	gKOON;
s:sur #	a8AIGR
s:sur carte	3SQB;_
s:sur compte	eI10IN
s:sur ⏎	EL@DIf
s:számla :	o9-A-6
s:séanc #	aHBNLB
s:séjour le	FGUBa?
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERK8X
s:t {x}	:<JX2b
s:t ⏎	<5UG^K
s:take #	Dl9CG<
s:take from	]*HLKa
s:take on	U:<H:d
s:take to	cIL@N=
s:taken of	]^@LD>
s:taken the	VA9L@U
s:taken your	Tf<ES=
s:taken {x}	EK@M^I
s:tard {x}	aH<=;c
s:tard ⏎	EECL@i
s:tardar {x}	PE9S-e
s:targa #	9@_F8T
s:tarif #	7PZ9<O
s:tax #	O??I?^
s:tax ended	>NFKIe
s:tax first	gLOPO9
s:tax for	>K2L@p
s:tax if	lNJMI3
s:tax payment	mEOOM6
s:tax to	6IYLFM
s:tax ¤	LB?MLX
s:tax ⏎	aCKI:P
s:tb #	?^XGJE
s:te #	G1:H6e
s:te .	A]<EWL
s:te :	KI,aMQ
s:te betaald	6JJKGj
s:te door	^>EKGG
s:te el	OPa<1P
s:te la	AF:@Ec
s:te op	tY==F-
s:te que	gEXF=<
s:te tegen	[>AI:P
s:te ten	aG@?<S
s:te voor	M?;G8d
s:te ¤	eB99@H
s:te ⏎	a?TE9E
s:teilen uns	<NVEZ?
s:tejado .	bGLLL?
s:tel #	FJ@MEk
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9KFT=e
s:tempo a	ZI7D>Z
s:tempo al	TA9?TR
s:ten days	3M7CGp
s:ten op	D9OaYD
s:tenancy on	IM8NJi
s:tenancy the	7K]MIH
s:tenancy {x}	KNAMJc
s:term #	z5ODG/
s:term :	0FOD9_
s:term due	vC<L84
s:term fees	GA?ID^
s:term for	VK_J?@
s:term from	@N^MMF
s:term month	=HREIS
s:term on	6JmK<A
s:term rs	aODNLC
s:term the	FIKEBa
s:term this	FLAONc
s:term to	ELRI<W
s:term {x}	2EME:n
s:term ¤	sHNON,
s:term ⏎	_GZH8C
s:termijn betalen	hAMNM:
s:termijnen ¤	@iFLF:
s:termina {x}	B^4:=Z
s:terminant #	B_?ADJ
s:termine elterncafé	ELHLbB
s:termine pagamento	aC;H@M
s:terug ⏎	:GAEVf
s:teruggaaf m	0GMNNo
s:test on	DD4J]X
s:test {x}	CMcNDB
s:test ⏎	AE>ITb
s:than .	MJ@IGc
s:than month	SLXE>S
s:thank !	CIGMAg
s:thank choos	jGBON;
s:thank your	=KFN^U
s:thank ¤	pMMOO0
s:thank ⏎	KEGD8^
s:that #	lBHF;A
s:that by	aI0>_<
s:that can	:NLC-h
s:that due	JL<LBa
s:that have	WK5Y[A
s:that hold	RJWH7S
s:that is	UGda=0
s:that passport	LOqMD.
s:that the	:FXHb?
s:that to	AHLX0b
s:that were	KOHOJa
s:that will	BLLNLb
s:that {x}	cH:I;R
s:the !	CI7EWV
s:the #	[3X>BO
s:the .	[+GOET
s:the :	Y6L@HP
s:the ;	UKO^5C
s:the ?	[K>G?Y
s:the about	5K8K^V
s:the above	YJTQ4O
s:the account	kE6CR8
s:the after	bZZ>O.
s:the amount	YE;C?Y
s:the and	G;T8aH
s:the are	GDC9>g
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nE?>%I
s:the back	GBl>7E
s:the balance	ON>JHU
s:the before	fP3GQA
s:the begin	[L_M@>
s:the being	O>aH<M
s:the below	JE7[E^
s:the book	gJ7L>A
s:the branch	ENCN=j
s:the by	P>IJf<
s:the call	aKDB]<
s:the came	@LHNKf
s:the card	.VnC5B
s:the centre	8IKB4j
s:the certificate	GMbNGA
s:the clos	oGNIW0
s:the club	PL^M<M
s:the come	aD_J=@
s:the company	]L7LFS
s:the contract	UIP:7W
s:the cost	uMDMB*
s:the course	?J9L]T
s:the date	IF9>Lh
s:the dated	MI7IF_
s:the days	hK2J>G
s:the debit	9WDGGV
s:the deposit	JHGNBa
s:the desk	TK4SaB
s:the due	?B7J4o
s:the ended	BL=MKc
s:the ending	TfXB>:
s:the family	JLcNKB
s:the fee	_V7A:H
s:the finish	2JmNI<
s:the flat	9L8N@m
s:the for	O@9J[W
s:the form	EG<Y_C
s:the fund	aL@J9M
s:the gate	<LFMDd
s:the gets	aH=H[;
s:the give	aI9I;K
s:the go	DGYJ7_
s:the goes	V@JI:T
s:the half	lKJM>8
s:the has	SB</"o
s:the held	COMODb
s:the holiday	JH>LEa
s:the home	JM=W:g
s:the house	UJ@KKW
s:the if	?I?PRa
s:the in	H<OUPR
s:the insurance	IJmNK3
s:the isn't	pMDG?4
s:the itself	YBMI>R
s:the know	?M?:eU
s:the last	=LDK@e
s:the latest	TK7JRS
s:the lease	<aPL@I
s:the leav	X;=KG[
s:the lesson	RIaH5L
s:the letter	gILMJ<
s:the licence	CMTM?T
s:the line	DKILAc
s:the list	1HEBcQ
s:the man	[JCL5U
s:the meet	^HDL1L
s:the money	bHBL?F
s:the month	<IZKDS
s:the must	>EBP(r
s:the no	>JFH]Y
s:the not	YL<H2S
s:the number	:I_GSF
s:the of	^IQM;K
s:the off	HLGLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	VLBM>R
s:the open	:JAI:p
s:the or	jKLb/.
s:the orchard	:KFKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B:m
s:the payment	FYaK6I
s:the period	VD@CC^
s:the plan	;HfF<@
s:the please	VJJM:^
s:the pool	CMSK@W
s:the portal	SETUU>
s:the premium	FcHNN@
s:the price	ZYaF67
s:the r	^JAM;P
s:the rate	@caMGC
s:the rent	WG5LGQ
s:the report	2K[J]F
s:the road	H>>J]I
s:the runs	/GGG@d
s:the service	ZKSKY?
s:the shall	ADIIDd
s:the should	/JFFVb
s:the shown	BDNOLb
s:the shut	ZEVI<F
s:the side	7NAMBk
s:the slip	V>WBa@
s:the so	LCO>VR
s:the st	mD@MJ7
s:the stand	hDAKB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	:E]ABP
s:the sum	YB=C@V
s:the tax	fH6MI?
s:the term	GCOQ6W
s:the th	Ua3H7O
s:the that	IB->Rh
s:the the	b:9G6L
s:the three	[L;L;Z
s:the to	W9UK@M
s:the two	bJaLG5
s:the under	OIXa@:
s:the until	9>R;VU
s:the was	(IUIN^
s:the we	b[<Z9=
s:the which	_KBL=J
s:the will	=B1@8}
s:the with	T?T9a<
s:the year	S;ZUS>
s:the you	P?NC2[
s:the {x}	OKBJ>a
s:the ¤	ah5F97
s:the ⏎	Z3E7ZL
s:their to	GJ<JUb
s:then #	[9HMJU
s:then on	c;EOJH
s:then until	aILNMO
s:then ⏎	BHHGBg
s:there be	?JCM=m
s:there no	MIII;a
s:there noth	>H=OEl
s:therefore on	aNWJL>
s:these :	s<?NK3
s:this .	jL'6UG
s:this :	PAK>6^
s:this agreement	KN?NKe
s:this be	UTWJ?G
s:this by	H>M]RH
s:this cover	VE:AFg
s:this direct	BiNMI:
s:this ends	LLaIMA
s:this from	]]IOE@
s:this is	:?ZDIW
s:this on	J@CGN_
s:this shall	:HWF?T
s:this since	EN@MKg
s:this the	_AVH6D
s:this to	CIFEHd
s:this until	PGO@UJ
s:this what	0iGNLE
s:this will	;[YNJO
s:this with	PJWI;S
s:this you	ZKBDa@
s:this your	EY>LCT
s:this ¤	R;=KEb
s:this ⏎	UK:LEe
s:three .	Z>O?0T
s:three :	I1=IFb
s:three and	MH[F@M
s:three ⏎	iELO?@
s:through .	YKUJ?G
s:through door	a<<D:Z
s:through {x}	fW9MC9
s:ticket #	;ING7g
s:ticket :	aD8L7P
s:ticket to	@LHCb>
s:tien el	>K]^?.
s:tiene el	aG8Z8Z
s:till .	aMENCL
s:time #	CJ5IRg
s:time to	aMATT>
s:time ⏎	SCRE1c
s:tip de	JJBLGb
s:tn valido	LMaMJC
s:to #	aZM=ME
s:to %	@G4NBq
s:to .	MaFIRK
s:to :	IEIX>[
s:to a	G>9-nH
s:to about	KNFMIb
s:to account	/L<KAr
s:to again	7J9GcW
s:to am	@L?NCn
s:to are	aN>b5>
s:to as	@LGKcH
s:to back	]K;K[@
s:to bank	E6KGQ^
s:to before	NG1NH]
s:to by	HT&MYS
s:to card	DS=]4_
s:to check	9<TOLg
s:to clear	iNJMF8
s:to clos	;LFM_O
s:to close	=IQHBV
s:to court	=L?Lk>
s:to effect	EMcLD?
s:to end	0F^F?N
s:to for	7[SDaD
s:to form	WLBK8Q
s:to free	@MVLHR
s:to from	aF<GHX
s:to given	aJ>H]0
s:to hand	KHCGbF
s:to here	dOFND=
s:to in	aL=^CI
s:to includ	XCP[N@
s:to it	d2"_2[
s:to lodg	VH?JWE
s:to no	HcD];@
s:to of	@M[L_>
s:to office	SNFH_8
s:to on	IFHDBa
s:to our	4J]ATJ
s:to out	4B^a5H
s:to paid	e@<D:H
s:to please	=M>Za>
s:to pm	?N]IXD
s:to public	BN>NDg
s:to r	6JXNE]
s:to return	:IILaW
s:to saving	6fBNJC
s:to settl	zJ:J7'
s:to so	8LbNVC
s:to tell	@OLb;_
s:to that	LH@a1[
s:to the	A;LZJ[
s:to this	hC;I5K
s:to to	]^TK_2
s:to until	%Ba:j?
s:to up	.<aD^F
s:to us	aCCNIH
s:to visa	SY7JDO
s:to we	9K6Nba
s:to who	@NENWV
s:to with	eGLRD6
s:to without	[MDKY?
s:to you	"E8?N~
s:to your	c-YB8N
s:to {x}	.ER?:j
s:to ¤	[O=B2P
s:to ⏎	3U,adN
s:toll :	Ea6H[A
s:toll ⏎	S@@NJa
s:too ⏎	=]BEGR
s:took on	IK=NDi
s:top up	gBANG=
s:tot .	9SZ_BB
s:tot met	L9]WFE
s:tot ⏎	]=7I;X
s:totaal #	YO3DCO
s:total #	Tf1ARC
s:total .	XZ@K>H
s:total :	E9CM=j
s:total monday	d7JNIB
s:total pagar	aO=LI.
s:total pay	|>NON)
s:total ¤	VQ">RP
s:total ⏎	VYAF?@
s:totale #	IY0?8Y
s:totale ¤	SX(DaG
s:totale ⏎	Pd<G@C
s:tour #	QKCL?c
s:tout ⏎	HLEN:j
s:tran post	JMKOIa
s:transferencia del	BIKFEc
s:tratta lugo	MLcMK>
s:travel ⏎	5GMCaP
s:tre .	TB;I9]
s:tre prima	HHj>=9
s:tres :	PH@E^I
s:tres de	^R?IT<
s:tres igual	YZCNL7
s:tres ⏎	CM_F:M
s:trial on	a@LDDP
s:tried collect	DCOOOd
s:trim #	DKIMLa
s:trimestre le	LFJI@_
s:trimestre ⏎	d>LNN>
s:trip #	I@=B^W
s:trip :	BKdMH?
s:trip the	]EAH:a
s:troi .	T6?HYR
s:troi :	Y97KFQ
s:troi ⏎	NWXK<L
s:ttc #	GGRHaA
s:ttc ¤	VP5EAN
s:ttc ⏎	NS=KDT
s:tu .	:I1[WY
s:tu de	h@a;;'
s:tu el	;g;J];
s:tu grati	CAK_@O
s:tu termina	ZIWNL4
s:turn on	=K7MHp
s:tussen en	:?6CdO
s:twee :	q=FI=2
s:twee termijnen	KcGJ@C
s:twelve month	=JaLLK
s:two #	LE7NEd
s:two .	Q7pH=7
s:two :	m<?KB:
s:two and	:FKHV[
s:two before	L_a<?8
s:two for	4KBIaN
s:two from	EJ?Md@
s:two of	Q_<LGI
s:two swept	DLGOJe
s:two ¤	V?^HKD
s:two ⏎	Q?]KBH
s:type .	6J>K<r
s:u #	r5UFY1
s:u .	WF;B6a
s:u :	<A9K5t
s:u ?	?K>0Vo
s:u bedrag	_HLKY9
s:u dan	VT<GEP
s:u de	RUWX.H
s:u een	AH6aaB
s:u het	OV;F@a
s:u in	hFHI><
s:u niet	5YFMXN
s:u nog	VC-U/g
s:u ons	aCV=6N
s:u op	Z25TAU
s:u tot	[[:HPG
s:u van	?F<HVa
s:u vóór	?D5dEa
s:u ¤	;GJGFg
s:u ⏎	U>RIa>
s:uhr ⏎	;DMEU[
s:uitbetaald ⏎	20KNNs
s:uiterlijk bedrag	d?HNLA
s:uiterlijk ⏎	YH@J[C
s:uiterste :	VB;Xb2
s:um bis	kEFCI=
s:um jahr	CL:fI?
s:um monate	CZ3iA;
s:um uhr	<E8L:n
s:un .	(8VL^K
s:un a	ZLI[_4
s:un ante	[JdK49
s:un de	7A*b^M
s:una .	RHXZ1E
s:una de	?HR@YL
s:und #	[]QGF>
s:und .	=I<I6p
s:und am	?]WLMD
s:und bis	a<RR.O
s:und sie	>Gf?H<
s:und ⏎	O<+9Hj
s:under plan	IBAd?P
s:under s	YF>I@W
s:une de	IKcKG@
s:unit #	S19ID[
s:unit on	<J<N?m
s:unit ⏎	CYWK?O
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@6
s:unles receive	NH@P[K
s:unles tell	BLBg8G
s:uns .	OL5JBn
s:uns bis	;LQaIQ
s:uns bitte	BNYZ5K
s:uns zum	=G9ZD_
s:unsere vom	HL<JKi
s:until .	5XFBKa
s:until :	=McLGA
s:until and	GN=^ZF
s:up #	JWR=,U
s:up .	HZ>I:X
s:up date	_MUJC>
s:up due	6C9Jo4
s:up the	bD[E*G
s:up {x}	;=2E,{
s:up ¤	30?L]i
s:up ⏎	_8dH3<
s:ursina geb	LMCMMa
s:us #	d4FD[C
s:us by	QHVYK6
s:us close	BJUe8C
s:us later	YM:VR>
s:us look	=NGKdD
s:us or	IM^[:6
s:us that	CF:LDk
s:us the	cUVY7:
s:us this	fLYI9<
s:us you	IM:CeF
s:us your	^H=AMa
s:us {x}	0F[;'p
s:us ¤	gBKLL;
s:us ⏎	WF=G?X
s:usd #	DHKMNa
s:use by	4FkE6C
s:use {x}	=H6JFm
s:used to	AOJJ@a
s:utiliser le	9L[?UB
s:uur het	IFXK>U
s:uw #	TAJ;3_
s:uw .	16UATa
s:uw :	;a^JTH
s:uw is	E1W?Ma
s:uw loopt	EFg?>B
s:uw moet	G?@Sg-
s:uw op	GS6JZP
s:uw te	:H[A]C
s:uw uiterlijk	NHZK,Z
s:uw van	/YAC[R
s:uw verloopt	MKaEW=
s:uw verzeker	==T:AZ
s:uw voor	>JK]>V
s:uw vóór	0G1>ZZ
s:uw wordt	R;8Q<f
s:uw ⏎	dC8H4J
s:v #	=K8J<n
s:v ⏎	EH:L<n
s:va entro	UDKKg3
s:va in	_MG@]7
s:va {x}	;d9KBJ
s:vak nr	MOCOKa
s:valable {x}	UH^G_8
s:vale al	?Ge;2H
s:valeur débit	EEIKHe
s:valid :	?HaF?H
s:valid {x}	HHdI;D
s:valida al	VGdG=9
s:validity {x}	LNlNJ3
s:valido al	:G^C;K
s:valido {x}	LNkMH6
s:value #	3BeJaD
s:valuta dare	GDHKHd
s:van .	TCLDaA
s:van en	HJ?KBi
s:van euro	Y@AC<c
s:van jaar	A@TN:a
s:van op	aGbM88
s:van reken	UaPI>B
s:van the	aHEK[@
s:van ¤	gL7B<>
s:van ⏎	GBB=Ra
s:vat #	XP8LI]
s:vehicle #	=IKL9f
s:vehicle for	=KYKLM
s:vence {x}	VJINb<
s:vence ⏎	N?@DD]
s:vencimiento {x}	AU[F<F
s:vencimiento ⏎	i%.<HN
s:venete c	DKIMLa
s:verlängert um	BK;gG?
s:versare il	KDGG?]
s:versement #	_"@HJG
s:versement le	Wa=GC=
s:versement ¤	E8JKL_
s:verser le	lBIH>7
s:vertrag bis	IMZ>CL
s:vertragsbeginn ⏎	FGaE>D
s:vervaldatum ⏎	N54EaE
s:verwachten op	d>IKd1
s:via #	/3A@_T
s:via ⏎	=JEUFf
s:vigencia del	EDaKJF
s:vigencia desde	aG7CGa
s:vigor el	:GdF:I
s:virement le	]?JHGI
s:viré votre	E4LNMl
s:visa #	1aHIDU
s:visa a	IGDLHb
s:visa this	MLbON<
s:visa ⏎	QF?MDd
s:visit #	EGRL@[
s:voldoen #	f>EBEE
s:volgende :	aP>DRA
s:voluntario {x}	jJCLL7
s:vom #	:@FSKh
s:vom .	IFNK?Y
s:vom bis	P@V>+X
s:vom ist	VO<HC]
s:vom und	IMDLJd
s:vom ⏎	b/4>DL
s:von #	WOgJA4
s:von .	FH8IVb
s:von bis	UENC.X
s:von eur	V2FJGg
s:von euro	N[>ADQ
s:von konto	S^FIE8
s:von monaten	DJn<I4
s:von tagen	PF=IZO
s:von wochen	7EKX@Y
s:von ¤	N41M9n
s:von ⏎	AIK@;c
s:voor #	)<KYT]
s:voor .	9BHZQW
s:voor eerst	:dCFBK
s:voor jaar	DWZD3Q
s:voor ¤	@K@MBh
s:voor ⏎	a58K2]
s:vos seront	;HUHIV
s:vote the	;LBK[V
s:votre #	aC^CV=
s:votre .	]87PUJ
s:votre :	P]J6d@
s:votre a	8<AAAk
s:votre au	A>-KRf
s:votre avant	ND9Ra8
s:votre d'identité	JJRJ]<
s:votre de	?MZ;Ba
s:votre du	Bi:Ca=
s:votre en	IFW^;F
s:votre est	M.H1Qb
s:votre habitation	CMnFF/
s:votre le	ON=?:^
s:votre prendra	XI>FF]
s:votre se	<WVOEJ
s:votre sera	OP^=9F
s:votre à	aC_C@B
s:votre ⏎	=NED?e
s:voucher amount	w:KNL(
s:voucher ¤	mMOPN5
s:vous #	*X696u
s:vous avant	aI<X4W
s:vous de	a7.RIS
s:vous jusqu'au	mC/Cd"
s:vous la	mCFU8O
s:vous le	IE:YD]
s:vous nous	XMDBc4
s:vous versé	A?HMIg
s:vous à	Y?4IeD
s:válido el	CMID@a
s:vóór .	9A[BMU
s:vóór op	_CYH6D
s:vóór ⏎	b:3L8D
s:w f	LHaJ>E
s:want #	fK?E<A
s:want money	QKEK>X
s:want renew	RMfRC;
s:want stop	BM]X:Z
s:was #	4]OI>]
s:was .	VCB<VM
s:was and	CNdMIC
s:was at	GOLOJa
s:was before	MO>NMa
s:was by	>A7GIo
s:was for	7KgJGI
s:was from	?HSNL[
s:was in	6J@Fae
s:was on	N@[J;T
s:was out	HOAOMa
s:was to	S@.I<k
s:was {x}	RF@N<b
s:water #	O=KMJ_
s:water be	FI<NIg
s:we #	_8VC5J
s:we ask	aK^K:1
s:we at	SHBL>a
s:we by	MS@HFT
s:we charge	mPFGI3
s:we clos	;L_KDK
s:we collect	MbDKI?
s:we de	>_GHAM
s:we for	c>KE)O
s:we from	8B+fLN
s:we have	ICDiBH
s:we het	[HS=>O
s:we hold	^[4CUB
s:we in	TI:BTU
s:we it	Z83HLa
s:we off	OAGE:b
s:we on	PX5YEQ
s:we op	*P_BWB
s:we pay	0HLLal
s:we put	.D=ICt
s:we receive	_NFKZ:
s:we send	:JFNIk
s:we take	RN=]AM
s:we the	a2;WDN
s:we this	gHVKE<
s:we to	M94MAk
s:we uw	EHME?a
s:we written	DMHMKd
s:we you	+7dA>g
s:we your	T4.HXd
s:we'd grateful	fMLLE:
s:we'd to	<K9ZE_
s:we'll again	RCGJ;Y
s:we'll it	F2T;aM
s:we'll on	^;TId5
s:we'll the	OT5T*Z
s:we'll this	4]IMGS
s:we'll to	XES>5]
s:we'll you	4I7LIt
s:we'll your	Qa5C0O
s:we'll ¤	?n9DF?
s:we're for	:OMOKh
s:we're on	SNCJ:Z
s:we're our	9LULIX
s:we're the	aK;IET
s:we're to	^G?M^>
s:we've you	;K[F;]
s:we've your	D=(DBr
s:week #	d4AMIN
s:week .	X;^AZ3
s:week :	QL[KX?
s:week hour	<KOOOe
s:week it	GOaCHF
s:week on	aaNCh%
s:week the	HFbN@K
s:week you	QE3I8i
s:week {x}	9HbL*S
s:week ⏎	RFBK=X
s:welcome ⏎	LN=OKe
s:wenn bis	PGOY<I
s:wenn nicht	?Hn@=3
s:went on	=@7KGm
s:were for	aN<LFW
s:were on	GF=KCc
s:were the	>K]LKI
s:were until	aN?NFN
s:what left	d[@MG4
s:when spend	JMANNb
s:which #	8DdMGC
s:which be	_V7JPF
s:which due	<LIMCc
s:which had	DNJOMb
s:which have	?NONLa
s:which to	aK=MBO
s:wie am	6NOAgE
s:wieder .	=FY^8K
s:wij de	a;TA7B
s:wij dit	Fg@G8G
s:wij het	;J9ZU^
s:wij u	g9L>PC
s:wij uw	X2LU3V
s:wij ¤	=AMGIg
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	2DUG[T
s:will automatically	+fXAKG
s:will back	:JJODg
s:will be	R5SC<W
s:will between	IJCNEd
s:will by	4ZAK@b
s:will charg	#uFP>6
s:will clos	9FQLA^
s:will collect	<ZAL@P
s:will credit	>BAOLh
s:will debit	eO0I@F
s:will draft	9ZMOOX
s:will for	U@bG:@
s:will from	Zd9D?;
s:will hand	7J?NIm
s:will held	<KHN^J
s:will in	B6QB3c
s:will it	MN+@Bh
s:will longer	;IcJED
s:will made	8HKONj
s:will mail	AJ9C]P
s:will off	a:EH=O
s:will on	]3??]M
s:will open	aKaLD;
s:will out	BMJJ9a
s:will paid	B?:MIh
s:will place	LNLODb
s:will post	AL=MBg
s:will put	i=@ME=
s:will ready	@F=NaP
s:will releas	@F?NCh
s:will renew	GEDFHf
s:will sent	UAGM@X
s:will shut	<K8MFp
s:will taken	af4J?6
s:will the	QKW?3R
s:will this	@ZGJ?W
s:will to	A7oEW5
s:will with	>HaMGO
s:will you	5<dF/c
s:will your	B[A>/a
s:will ¤	Da:XGL
s:wilt dat	MOEe<K
s:wilt dit	VJNL[?
s:wind on	>KaKCK
s:winter ashore	GKHOIc
s:winter is	ZKVM>G
s:winter payment	0LGMFo
s:winter {x}	CM4KDq
s:wir :	U77A8]
s:wir ab	;eBG@D
s:wir am	/^8[2S
s:wir bis	H@2:Jd
s:wir dann	EGLKKa
s:wir den	XVUES?
s:wir die	;aaI=E
s:wir geld	]C;>GV
s:wir ihn	M_DHF>
s:wir ihnen	O?<EaT
s:wir ihre	cE5FYS
s:wir sie	l?;D2@
s:wir um	PDA>]K
s:wir {x}	3KVF>a
s:wird .	DI=JDi
s:wird am	9d5BGR
s:wird beitrag	aKGMLD
s:wird bis	:C?E[Y
s:wird dem	f[UB46
s:wird mit	Pg@JJ@
s:wird {x}	@ZBL:^
s:wit uw	MIBJJb
s:with #	Y:cIOA
s:with .	^F9EWE
s:with :	]L8NDS
s:with before	aK4CSJ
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
s:with ⏎	GL>K_J
s:within days	V@JEXF
s:within hour	?NIKYZ
s:within week	BNFN:d
s:within work	8NHM<j
s:without up	JKP>c6
s:wo #	DLIM3n
s:wochen .	DLEL:j
s:word due	,HAKt3
s:wordt op	;h:G;H
s:wordt voor	GJkWK2
s:wordt {x}	U=@X8a
s:work #	U>=F>Y
s:work .	^A3JUN
s:work :	@LeM<B
s:work the	;LDI?e
s:work to	NMJJ@X
s:work your	CK;OGi
s:world day	DK<LZT
s:worth #	<C]NJO
s:would been	9MMNKh
s:write us	=L@aPC
s:wrong us	@NGKf?
s:würden zu	EGLKKa
s:x #	]ZXFK>
s:x ¤	_[AKK>
s:x ⏎	_9QDR@
s:xxx ⏎	KJENEg
s:y #	[F^>9B
s:y .	6Y.aNO
s:y :	0YLQNZ
s:y de	X=a9+M
s:y del	=KWI?^
s:y el	NYhF?1
s:y hasta	8LH<aJ
s:y {x}	4BUKWU
s:y ⏎	8B_DGI
s:year .	<FkEX.
s:year and	E]aHI5
s:year it	=JcYF;
s:year n	XD>ILL
s:year on	RC^G4G
s:year the	1aZU6J
s:year to	8GRWQS
s:year up	?LTLJO
s:year we	7G[U@P
s:year you	?C]c@7
s:year your	3XaU7I
s:year {x}	d8/><Z
s:year ⏎	H>UQZJ
s:yearly advance	DKNNNa
s:yearly of	VV;NMP
s:york #	fCNOM<
s:you #	&7_B+v
s:you .	Q5_2SG
s:you :	bAREO>
s:you ;	1JTK;f
s:you a	5?GUOb
s:you after	7CKE>f
s:you ask	:OFJdI
s:you at	7J_K:_
s:you be	7;iBU>
s:you before	CF-MO_
s:you book	@NWN>U
s:you by	PW1OC[
s:you cancel	4ILITX
s:you come	8KED_]
s:you do	>W0CfQ
s:you for	O=N>PU
s:you get	NK3J5j
s:you have	=>a4"i
s:you in	b@mC.6
s:you is	JNgLX1
s:you it	z>P5K"
s:you later	=KTWLW
s:you leave	BMLa6T
s:you make	_N8D[@
s:you me	fF5E4S
s:you more	JNOcG9
s:you no	<JaJ>[
s:you not	#EUb:k
s:you noth	/?LJBp
s:you on	^:<=HW
s:you our	aM@NDE
s:you out	8AOYaF
s:you owe	cMFMJ>
s:you paid	VE>M>U
s:you pay	iQ6>3B
s:you requir	aHaCA7
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNEI<U
s:you stay	=NhKBD
s:you still	<KMK7b
s:you tell	EM5Rb9
s:you that	aM[JG9
s:you the	m5MEX5
s:you through	cL=IBE
s:you to	VNgXA2
s:you two	8JYJ<Y
s:you until	VaDaP8
s:you up	aD>@?T
s:you us	NOG_>P
s:you use	AHfK8J
s:you we	?KeVR:
s:you will	=Y^LEC
s:you with	:D[?EY
s:you you	3JPIbJ
s:you your	aBK7NN
s:you {x}	?BOIPY
s:you ¤	:15DLp
s:you ⏎	_3Da=A
s:you'd to	]GXY@D
s:you'll it	5LXMEg
s:you'll paid	0DENLr
s:you'll the	0EQKAm
s:you'll ¤	<DEMMg
s:you're .	VF;@E[
s:you're for	aLDKJH
s:you're the	YM@Le9
s:you're to	%?K<]c
s:your !	8H<KfF
s:your #	X-dB/H
s:your .	T1]<GN
s:your ?	?I>UZL
s:your account	KfIGMB
s:your again	h5<JBM
s:your agreement	h=_MN2
s:your aid	FM>NZa
s:your and	K_H<TN
s:your appointment	GL@MOY
s:your are	]EkI35
s:your as	HaWD=G
s:your at	d@W@c.
s:your back	aE,XOD
s:your balance	?I]ONH
s:your before	B>MSJV
s:your begin	HJ:MZS
s:your bill	YW4J4O
s:your box	:DWX7S
s:your by	E?%EOo
s:your can	EK@K>f
s:your car	>HWLC[
s:your card	X=J<YN
s:your certificate	FF5D_b
s:your charge	D=AMIg
s:your check	S9QJ[A
s:your come	>E_KEK
s:your cover	S;NEOS
s:your credit	DIhMD8
s:your dated	,FJNKt
s:your day	1CCFKi
s:your debit	Ba=MHK
s:your detail	3I7DdT
s:your direct	7hDNGB
s:your ends	R<u@:.
s:your finish	CEgMH;
s:your for	M/KM[Q
s:your free	GLdJ=?
s:your from	QT@G[M
s:your goes	9=VDFT
s:your has	;9MO@i
s:your in	G1RCTW
s:your instalment	De?LE>
s:your is	K-V=LX
s:your laps	aKLCVG
s:your last	CN^J?J
s:your lease	=DV@cC
s:your licence	NKQU>R
s:your loan	IJWL?S
s:your matur	FIgME:
s:your membership	@DbFFH
s:your meter	?GKJQZ
s:your month	O6OM^F
s:your mrs	CDDMGc
s:your must	[H+[VM
s:your no	>GaDSQ
s:your of	9Nd:1c
s:your order	X?6KbH
s:your park	CNoKD2
s:your pass	3E^FTK
s:your passport	HJGL=b
s:your pay	C8:MKg
s:your payment	ER<@5f
s:your pension	<F5MCr
s:your phone	@HBARb
s:your plan	Wg?UQ?
s:your policy	CK7Kai
s:your portal	bAKMKC
s:your premium	4R[MNR
s:your price	<MPMGV
s:your rate	8BXLKS
s:your read	CM?CbF
s:your renew	JaR]98
s:your rent	a;DJDN
s:your return	HF@GeD
s:your says	9=_J@I
s:your service	=K6NLq
s:your so	^KAG>R
s:your start	AJ0LFr
s:your statement	XB;LA]
s:your stop	CKcHJC
s:your subscription	SaP>8M
s:your tax	HOaOMG
s:your term	=LkNK9
s:your test	GLAI;k
s:your the	^WCC9O
s:your ticket	JJ^C9V
s:your to	B6g_/J
s:your trial	BYfLK7
s:your until	YEX_%>
s:your up	^GAa3T
s:your vaccination	GN=Ef@
s:your visa	aI^L=:
s:your wage	>Y=LEa
s:your was	EECHOa
s:your will	[O_5+A
s:your with	+[fGCK
s:your within	6I?N=m
s:your year	YYaD>6
s:your {x}	6G9EQe
s:your ¤	XR7F4T
s:your ⏎	R2E?US
s:zahlbar {x}	V?AH;_
s:zahlen #	a2EK<Q
s:zahlen bis	^JYH<A
s:zahlen bitte	gNNKF>
s:zahlen so	@FLMMc
s:zahlen ¤	eLMLL=
s:zahlung am	FFHLAc
s:zeit {x}	ESdLK;
s:zeitraum {x}	^H7JEO
s:zeitraum ⏎	:E_E=N
s:zijn op	<EBa1f
s:zijn weer	HHGLaD
s:zo #	ILCN?j
s:zone ⏎	DESH8U
s:zorg het	kEICD5
s:zu #	a>AC@V
s:zu %	9K6AHm
s:zu .	O>O5@^
s:zu :	dKLMJ;
s:zu bis	Z>VFZ=
s:zu gunsten	a4BFBM
s:zum .	5V[>-^
s:zum :	HM@bJK
s:zur {x}	fDFKG>
s:zurück ⏎	5LJJb_
s:zusätzliche #	BGHNNc
s:zweite .	GLFKaB
s:zwischen und	HK:KCl
s:{x} #	VPJ>LQ
s:{x} .	MKA8Ed
s:{x} :	@IO=UU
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
s:{x} anyth	[OXNL@
s:{x} are	NIS99Z
s:{x} at	]MAN>P
s:{x} au	]BlD13
s:{x} aufnahme	MMBOLc
s:{x} b	@HhM@>
s:{x} balance	dGBM?E
s:{x} be	a<.J/S
s:{x} behandlung	JMDNKa
s:{x} bezwaar	8MA>XU
s:{x} bill	DK=LGj
s:{x} bis	=L7IgC
s:{x} by	2LBE;o
s:{x} c	;HiL?:
s:{x} caduca	FKjMI9
s:{x} can	hN>LH<
s:{x} canone	>?IMLi
s:{x} charge	BIGOIf
s:{x} class	JMHNFb
s:{x} clos	AM<N>l
s:{x} collect	N;6IdL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGi
s:{x} cover	>KHIJ^
s:{x} cuota	i4CNN=
s:{x} da	EV4E^O
s:{x} dal	GI9J;q
s:{x} das	6YUDXI
s:{x} data	?6[K>Z
s:{x} date	e;OT/B
s:{x} day	0I4IIs
s:{x} de	QMZQ,P
s:{x} del	>KJLEf
s:{x} deliver	FMCK?b
s:{x} den	<WOK;]
s:{x} deposit	PA>LHZ
s:{x} der	3OZE8X
s:{x} dernier	8J_TN<
s:{x} die	2WDKM[
s:{x} disdetta	FJ:SNa
s:{x} du	HH?OGk
s:{x} due	d5_C>7
s:{x} e	LB8G6h
s:{x} einddatum	BAlG=8
s:{x} einde	GIdIG@
s:{x} el	AaD,"f
s:{x} en	F:K6De
s:{x} end	8IjIJ<
s:{x} ende	5@BF;c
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
s:{x} fr	aAAJ;K
s:{x} free	FL@CdC
s:{x} friday	:J;K=t
s:{x} from	-e&J9a
s:{x} fällig	U1UE/N
s:{x} fälligkeitstag	R>?HAV
s:{x} für	<KWAAa
s:{x} garantía	BJeMD@
s:{x} geldig	KMiLI8
s:{x} gültig	ILlHF4
s:{x} h	7DQB'r
s:{x} half	YJALa?
s:{x} hasta	3L_T7K
s:{x} have	eJ<H4I
s:{x} het	PANB3c
s:{x} home	CMFM>h
s:{x} i	.GaH<e
s:{x} if	1>M8d^
s:{x} ihre	9G;E[a
s:{x} il	%8d;Pa
s:{x} in	GTI<VT
s:{x} instalment	oENOO4
s:{x} invoice	;MLONi
s:{x} is	LJ[M9O
s:{x} it	5DLZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HL:f@A
s:{x} l	KLBOMb
s:{x} la	>HJ1Bg
s:{x} las	AGfA(M
s:{x} le	AbU9UF
s:{x} les	9HGKaO
s:{x} letzter	1ULY;Q
s:{x} loopt	GIgJI9
s:{x} m	OC@;,f
s:{x} member	VF8E9e
s:{x} mit	AHDK=f
s:{x} new	Va-K@V
s:{x} next	@MOBUP
s:{x} no	2YO9XT
s:{x} not	7K8M_W
s:{x} notice	FLBDJg
s:{x} nächste	8NFCd>
s:{x} of	?J]MFM
s:{x} on	UWAE4V
s:{x} op	^:-;ZO
s:{x} open	;L>AAr
s:{x} our	:LHN?g
s:{x} out	9HaNIK
s:{x} ouvert	MNFNIa
s:{x} paid	^H2H<U
s:{x} part	7JlG?5
s:{x} pay	uEOHB,
s:{x} payment	XaALA@
s:{x} period	@G5LMp
s:{x} periode	LN=MMf
s:{x} please	TJS<MO
s:{x} pm	FI<M2o
s:{x} price	@LCOCh
s:{x} print	;J<JFn
s:{x} prochain	<=]CVC
s:{x} prossima	8=BL_N
s:{x} próxima	29SHcC
s:{x} próximo	,O1C5l
s:{x} période	JLCKKf
s:{x} rata	^:CONM
s:{x} receiv	7MHLCk
s:{x} reminder	@ILOOd
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	a@4H@U
s:{x} rinnovo	G?8XC^
s:{x} saldata	BF@LJf
s:{x} saldo	aJJMLG
s:{x} scade	.<tK17
s:{x} scadenza	]JO==<
s:{x} se	1[dF^0
s:{x} second	e=DI6L
s:{x} service	<IWH6X
s:{x} should	:I[I5^
s:{x} si	YEFdW+
s:{x} sign	?M_J8Z
s:{x} so	UW?I:T
s:{x} start	:J>a:L
s:{x} summer	_J=M@X
s:{x} t	@LCKKg
s:{x} te	g?8FEC
s:{x} term	CJ8L@j
s:{x} terme	IJhME9
s:{x} termine	P>eQ39
s:{x} thank	TG@KMS
s:{x} that	7LaK>]
s:{x} the	aL;C8W
s:{x} then	e?FMa=
s:{x} there	<HIMFc
s:{x} through	AM>NEi
s:{x} ticket	@H;GBi
s:{x} to	;5qPa/
s:{x} tuesday	,FJL5x
s:{x} u	3;2=Ro
s:{x} uhr	M6g:T9
s:{x} ultimo	ISSO9Q
s:{x} und	NA?FJd
s:{x} unles	L^DXD@
s:{x} uns	CMJOIb
s:{x} until	:HcH@F
s:{x} uur	HKaK:P
s:{x} vacacion	AIfKG>
s:{x} valid	?GpGA5
s:{x} valido	GNlIF5
s:{x} vencimiento	DJ^D.O
s:{x} vertragsende	IEq>F2
s:{x} vervaldatum	27<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	U;FLa>
s:{x} votre	:CXCVO
s:{x} we	a6YJ=F
s:{x} we'll	[1-DcF
s:{x} we're	QIBM?^
s:{x} wij	V@?G7^
s:{x} will	<IYNHV
s:{x} wir	g?QC9E
s:{x} wird	8GCJVf
s:{x} with	QJ:K?]
s:{x} wordt	DM=_AQ
s:{x} y	D=1@_V
s:{x} you	dANRAE
s:{x} your	G:BFaW
s:{x} zahlbar	VaDFH<
s:{x} {x}	Pj">?d
s:{x} ¤	VGGU@Q
s:{x} à	VBf8.H
s:{x} échéance	I0YG?N
s:{x} último	KD:<:e
s:¤ !	;J@K9k
s:¤ .	gO;D-Q
s:¤ :	dh7WA(
s:¤ acompte	>EOOOc
s:¤ af	:dTJI;
s:¤ an	<]C>SR
s:¤ and	_J0HTG
s:¤ are	[IVJ<H
s:¤ at	_G>LAK
s:¤ au	<BEJKg
s:¤ auszahlung	<ABKDf
s:¤ back	3EFJ:r
s:¤ before	eIAJIA
s:¤ beginn	a;KKa;
s:¤ bezahlt	AEFNMf
s:¤ bis	d>?/AJ
s:¤ bitte	{JHB86
s:¤ cad	CGIMMc
s:¤ card	:=]GLV
s:¤ cash	2A[KA^
s:¤ charg	:FFKMc
s:¤ clear	AJGNIc
s:¤ come	Ja1IHR
s:¤ con	c@<LGK
s:¤ das	;VC9Dd
s:¤ date	Wb,?DC
s:¤ de	7XFLKZ
s:¤ deadline	>LHMJe
s:¤ del	K9Y;:Z
s:¤ deposit	SJIJ=U
s:¤ die	HJ<BCc
s:¤ due	NB7K;^
s:¤ each	^V=E8F
s:¤ el	OVO?UI
s:¤ en	J_VBa3
s:¤ entro	AV:0#e
s:¤ er	e8HMIC
s:¤ est	9E<KLn
s:¤ excl	5ZDJNS
s:¤ exigible	gWHLF2
s:¤ fecha	Z38HDd
s:¤ for	W>(PGY
s:¤ from	WY5><J
s:¤ fällig	YU"D5H
s:¤ fälligkeit	X,BKDQ
s:¤ fälligkeiten	eGMOI>
s:¤ goes	NN9MJW
s:¤ has	]DBG4N
s:¤ hasta	?>a@JV
s:¤ hebben	GFHOMa
s:¤ if	eE?R/G
s:¤ il	S;<Q5W
s:¤ in	WO.AaH
s:¤ incl	Ya@GFB
s:¤ is	_T7H8M
s:¤ iva	2Ye@EB
s:¤ la	LV:O0S
s:¤ last	DLGKKa
s:¤ le	JS]89Q
s:¤ leav	PcGKL9
s:¤ m	MV2JE[
s:¤ merci	mJNLJ4
s:¤ mes	4VY@BS
s:¤ met	O@8KG]
s:¤ mois	6TBS:]
s:¤ must	eKI[=+
s:¤ más	2MQ@Fj
s:¤ niet	]GA=II
s:¤ no	M[:ZAD
s:¤ noch	xG:A50
s:¤ nous	gQ^954
s:¤ now	hAEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLT
s:¤ ontvangen	?GNNMc
s:¤ op	BO3a6^
s:¤ open	kMGJC6
s:¤ or	^KHH>P
s:¤ over	MBBH8^
s:¤ p	8ZOUDR
s:¤ paga	FaBIc6
s:¤ pagato	@FJMNc
s:¤ paid	>8bIXQ
s:¤ par	4JaCFU
s:¤ payable	Q7aFCR
s:¤ per	I[VG<L
s:¤ periodo	RB=IIV
s:¤ plazo	X><>>O
s:¤ please	mMMME6
s:¤ plus	cT3:<J
s:¤ pp	EGGMCg
s:¤ prochain	;bDTCD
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
s:¤ sie	d?=I6I
s:¤ so	YMGM?R
s:¤ taken	A2ENLl
s:¤ taux	9GfHG@
s:¤ te	KUDC?T
s:¤ that	-CHMGw
s:¤ this	[L>H=Z
s:¤ through	aI=JAF
s:¤ to	lIKZ+:
s:¤ total	T@LKLQ
s:¤ troi	J7KLLa
s:¤ uiterlijk	hGKLL;
s:¤ until	<D4MFm
s:¤ usd	cFJMLG
s:¤ vence	>aHMLQ
s:¤ vencimento	ZX=IK2
s:¤ vencimiento	PX9@2U
s:¤ versement	i:CJG>
s:¤ voldaan	:>dMHI
s:¤ voor	VS>JCO
s:¤ votre	b.CKFa
s:¤ vous	]>DN7R
s:¤ vóór	;FILFg
s:¤ want	TEHKb5
s:¤ was	QP7G=U
s:¤ when	aDEG^8
s:¤ which	?T@D:j
s:¤ will	?XGL@Z
s:¤ wir	JW@?;Y
s:¤ wird	0jUG@B
s:¤ with	Li8J=D
s:¤ within	QK8MCY
s:¤ wordt	i0HLIA
s:¤ you	7DOL9k
s:¤ zahlbar	R3GGIU
s:¤ zahlung	kLMHG4
s:¤ zum	hOU>;4
s:¤ {x}	E<kZOI
s:¤ ¤	BR.DCf
s:¤ à	TTV8,L
s:¤ échéanc	bFGNGB
s:¤ échéance	TII?=O
s:¤ ⏎	U_@E2Y
s:ª :	aE?EY6
s:ª entro	cKKKBA
s:º #	ERDICe
s:º .	X=;LCW
s:º :	PD:JaG
s:º ⏎	RWRG_8
s:à #	W?'9MY
s:à .	F;h:>M
s:à :	SaKB;I
s:à au	Z<'Ya8
s:à avant	90uOF@
s:à charge	hY<FC3
s:à d'ici	bIACT;
s:à date	BAQZ@N
s:à de	D=;IAe
s:à du	,LL3X^
s:à en	c?@DZ>
s:à h	U:G=TS
s:à jour	dGKNH@
s:à jusqu'au	LGW>>W
s:à le	FRRXa?
s:à pour	X66OPO
s:à terme	HJjJI6
s:à ¤	@Lg[5D
s:à à	gA;Cc-
s:à ⏎	XHRH?O
s:ça le	]HWHG?
s:è .	bF?>WA
s:è fino	2Hj9(L
s:è il	Q9BB*g
s:è in	ZC_CL?
s:è per	<XOAh8
s:échéance :	89VGJS
s:échéance {x}	aN8DGQ
s:échéance ⏎	U6Y@BJ
s:établi {x}	EK0K_c
s:été .	iE;;^0
s:été le	=7-S@w
s:último de	c?UQC>
s:último para	KD=iC=
s:über #	=@ZLaE
s:über ¤	M7Y>ZD
s:überweisen bis	AMHDBe
s:überweisen ihnen	6LMMLk
s:übrigen :	GLFKaB
s:částka #	_FDH?D
s:द क	[C>G?L
s:न :	[C>G?L
s:ल न	[C>G?L
s:⏎ #	TVKE?P
s:⏎ %	_;,C;S
s:⏎ .	ONP@1X
s:⏎ :	DCV?WW
s:⏎ ab	D8XF:U
s:⏎ abbuchung	>f?HF<
s:⏎ abonnement	WBU>CN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBXB
s:⏎ actual	XBFC<U
s:⏎ addebito	DfDJL:
s:⏎ after	a>UF??
s:⏎ agreement	.IBHCn
s:⏎ al	:0(W%z
s:⏎ alle	HI@K:g
s:⏎ am	H@H@"r
s:⏎ amount	f;GMHC
s:⏎ an	LC8@7i
s:⏎ and	I.^=&^
s:⏎ annual	:FTJCc
s:⏎ annuelle	8WJHIY
s:⏎ ante	eWf3M"
s:⏎ anterior	BKKNKa
s:⏎ anual	CG9KFl
s:⏎ application	<L?L9l
s:⏎ as	?BEKFi
s:⏎ at	RDPH8Z
s:⏎ au	ES'<*l
s:⏎ auf	3AaECQ
s:⏎ aus	KKDKJa
s:⏎ avant	NL7X9X
s:⏎ avez	ZIU9T<
s:⏎ avvisa	MKBLCc
s:⏎ away	9J;MEo
s:⏎ b	==uI31
s:⏎ back	AK?J]O
s:⏎ balance	R9ULIQ
s:⏎ bank	d]EMG2
s:⏎ be	JHE?5f
s:⏎ bedrag	CaKKKM
s:⏎ before	N=c^=>
s:⏎ begin	@HBK<n
s:⏎ begleichen	aLLMJD
s:⏎ bei	TE1>LY
s:⏎ betaald	9HGNMk
s:⏎ betaaldatum	p=KGL1
s:⏎ betal	PSaGCA
s:⏎ between	LMGOBa
s:⏎ bij	V=QFUF
s:⏎ bill	<^=KCR
s:⏎ bitte	aM?=R9
s:⏎ bitten	^HKH@O
s:⏎ bond	GLhOG9
s:⏎ book	YE2Kc@
s:⏎ bought	>JHLJg
s:⏎ box	W@?@5]
s:⏎ branch	GLIMBb
s:⏎ break	HM@MFd
s:⏎ by	F*]72c
s:⏎ c	L=DIW[
s:⏎ camp	LNFMBf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	8_OE?M
s:⏎ carte	G;iJE<
s:⏎ change	=C;>dI
s:⏎ charg	i6JLL>
s:⏎ charge	;a,DEa
s:⏎ check	D?e@.U
s:⏎ chf	LG8JGa
s:⏎ chiediamo	mIJJ=4
s:⏎ chiusa	LMJMEa
s:⏎ clas	DG:I_M
s:⏎ clear	HH@L@b
s:⏎ clos	)G-H[U
s:⏎ code	4H2L3z
s:⏎ collect	JbFK:D
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@]
s:⏎ committee	VK@N<T
s:⏎ compter	GMHMHa
s:⏎ con	M6M>YS
s:⏎ concert	<KJMSU
s:⏎ confirm	:KIN=j
s:⏎ conto	FEDKIf
s:⏎ contract	@KOIEZ
s:⏎ contrat	^:O<?Q
s:⏎ contratto	G@@GHf
s:⏎ contrôle	>IhBQ/
s:⏎ corso	ILHH?a
s:⏎ course	@I?NBj
s:⏎ court	0H3IWf
s:⏎ cover	>GIKI^
s:⏎ cuota	Xa8KBB
s:⏎ d	;LTNK[
s:⏎ d'effet	GI>MHi
s:⏎ d'échéance	a7FJGI
s:⏎ da	O<2ZZJ
s:⏎ dag	F8MX,X
s:⏎ dal	?>a=(T
s:⏎ dankend	FAMNMa
s:⏎ das	1=Z@Pa
s:⏎ data	EEBKCi
s:⏎ datum	_@A[2B
s:⏎ day	J5MQdF
s:⏎ de	P;FIUY
s:⏎ deadline	FD?MQX
s:⏎ debit	2^XI@J
s:⏎ del	K4RG#d
s:⏎ deliveri	CM>MCg
s:⏎ delivery	GNFNBc
s:⏎ dem	?D9GAn
s:⏎ den	0;"DDw
s:⏎ deposit	I8DKD^
s:⏎ der	V9M9bA
s:⏎ des	D9&EaY
s:⏎ di	VBD6aG
s:⏎ dicht	HN9I=j
s:⏎ die	;Df;VA
s:⏎ diesen	=IC@Pb
s:⏎ disc	GJbMH@
s:⏎ dit	a<=H@J
s:⏎ do	aB6GZC
s:⏎ domain	IHi@D:
s:⏎ dose	8D9HHl
s:⏎ draw	FJEOCc
s:⏎ dt	MCIJ@X
s:⏎ du	FE?ERb
s:⏎ due	HBi@UG
s:⏎ día	e>9W:E
s:⏎ e	h0'@4I
s:⏎ earn	?KcMLA
s:⏎ eerste	?SULXJ
s:⏎ effective	EL4LMn
s:⏎ el	I"I2]Z
s:⏎ en	HFEGBd
s:⏎ end	0DF>Ef
s:⏎ ended	DK:NLf
s:⏎ ending	8;RKI^
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXD,
s:⏎ er	cF?GFC
s:⏎ erhalten	7DKLKj
s:⏎ erste	NKIM;d
s:⏎ eseguito	EHBL?i
s:⏎ even	AICKNa
s:⏎ expect	gF??V=
s:⏎ expir	?DNEAX
s:⏎ f	8LIONi
s:⏎ factura	:[ALEV
s:⏎ facturado	GKHNNc
s:⏎ fee	QG=L=]
s:⏎ finale	BG=JSU
s:⏎ fino	fEt4%"
s:⏎ first	>>7LBr
s:⏎ for	(6I@Zm
s:⏎ force	GHaI?D
s:⏎ form	VLAHaC
s:⏎ fr	<AGLh<
s:⏎ frist	cA:>RB
s:⏎ fällig	=)SGYb
s:⏎ für	I=2[^C
s:⏎ garantie	KG7KKl
s:⏎ garanzia	?IeHF;
s:⏎ giorno	W@WS2I
s:⏎ go	NK@NIZ
s:⏎ générale	=H?FWQ
s:⏎ h	;M<KHo
s:⏎ haben	K>?E>h
s:⏎ had	9JKLHi
s:⏎ half	^8EJAI
s:⏎ hall	GMKM5n
s:⏎ has	]L4H?P
s:⏎ hasta	O7RT];
s:⏎ have	^D@BGR
s:⏎ hear	INDKAf
s:⏎ hebben	:GXDCa
s:⏎ held	=MBLFh
s:⏎ het	oFBF<2
s:⏎ ho	[GFKY>
s:⏎ hold	[JMKX9
s:⏎ holiday	;JEOLh
s:⏎ home	9ICLDp
s:⏎ hope	@LMMBd
s:⏎ hour	ALGNGi
s:⏎ huur	C@LJB^
s:⏎ hygienist	SNHOb@
s:⏎ i	PBaJD=
s:⏎ if	VD_<W5
s:⏎ ihre	?d@MD@
s:⏎ il	aW(FFQ
s:⏎ importe	1[LLA_
s:⏎ in	T-I6S[
s:⏎ inspection	?@AFWX
s:⏎ invitiamo	dNIJK=
s:⏎ invoice	-<DKD{
s:⏎ is	T[+BSR
s:⏎ issu	?K@BCm
s:⏎ ist	CFQHg=
s:⏎ it's	6aaT=I
s:⏎ junta	BJGMdB
s:⏎ jusqu'au	ZAaM;?
s:⏎ k	<K^LGJ
s:⏎ kan	/D0iLL
s:⏎ kr	fMDLE;
s:⏎ la	Wd,8SG
s:⏎ last	WcAE8G
s:⏎ later	tJ6@12
s:⏎ lavori	JLJM9h
s:⏎ le	M@DBUX
s:⏎ lease	;AUB?W
s:⏎ leav	>HEHUU
s:⏎ leave	Q<Z;U?
s:⏎ lecture	JKINe=
s:⏎ left	JN?NIf
s:⏎ les	DFIOCh
s:⏎ lesson	)@@Im>
s:⏎ let	aMEHV7
s:⏎ letzte	<^DJFW
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I9L
s:⏎ ligne	JJGOIb
s:⏎ limite	H<[YCP
s:⏎ lo	aPBA:L
s:⏎ look	aE<Ka:
s:⏎ límite	s?Z@G"
s:⏎ m	;Ba?2_
s:⏎ made	DJCM?l
s:⏎ mail	MG8:2l
s:⏎ make	hNDLE<
s:⏎ maken	4BFCHm
s:⏎ may	JIG@i;
s:⏎ me	]MBGa>
s:⏎ meet	/E>I@n
s:⏎ membership	@IHGK^
s:⏎ mensualité	aYCKI4
s:⏎ mit	>RYGLO
s:⏎ mo	FKGMGf
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILb@
s:⏎ month	EK:JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHCM@J
s:⏎ mot	>CiI>D
s:⏎ move	=J9K]Z
s:⏎ must	pC82n"
s:⏎ möglich	CF6]WJ
s:⏎ n	R2PG?Y
s:⏎ nach	:FVIbA
s:⏎ nd	WZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	FBDH7n
s:⏎ neuen	CWaE>C
s:⏎ new	Q9MK4b
s:⏎ next	Lf5Ha4
s:⏎ night	=H_Kl/
s:⏎ no	I<H?Me
s:⏎ non	GG/XPT
s:⏎ nos	FJINIe
s:⏎ not	DI?F[a
s:⏎ notice	D@=7Ao
s:⏎ nous	P?ECSQ
s:⏎ nouvell	<B>d9N
s:⏎ nr	CG1NHv
s:⏎ number	2M:NEz
s:⏎ nächste	EaEL7a
s:⏎ o	aG9=8a
s:⏎ obermoser	Cc>MH?
s:⏎ obra	CE<K6n
s:⏎ off	7@3_^a
s:⏎ office	?LGLBg
s:⏎ ohne	RM;CA_
s:⏎ old	DJ;NFj
s:⏎ on	W-@HQY
s:⏎ one	YG4HUY
s:⏎ online	8CaIVU
s:⏎ ontvangen	aBFI?H
s:⏎ op	-"S4Ep
s:⏎ open	5H9J+~
s:⏎ or	VE:TUF
s:⏎ order	RO?LXK
s:⏎ ore	DHaIFF
s:⏎ our	cJ?JBE
s:⏎ out	FRM@TS
s:⏎ over	EJRHh7
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	TaEC@H
s:⏎ pagare	jKKGH=
s:⏎ pago	./JILw
s:⏎ paid	FE8JGf
s:⏎ par	CW4B<_
s:⏎ para	>J7[;a
s:⏎ part	kG?KH6
s:⏎ partir	JDCLJj
s:⏎ pay	aADJ?Q
s:⏎ payer	N]7==N
s:⏎ payment	H3AHEf
s:⏎ pension	EG>OJk
s:⏎ per	V04UVN
s:⏎ period	>JaFDS
s:⏎ periode	EKdDH?
s:⏎ plan	=BeH_8
s:⏎ policy	N?aFJC
s:⏎ por	S<R=RM
s:⏎ post	GNJN>f
s:⏎ pour	CH=Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	;H>JHp
s:⏎ present	ILnNL2
s:⏎ prevista	<IGL@d
s:⏎ previsto	;B2H<r
s:⏎ primo	CMANGg
s:⏎ process	EFKOKd
s:⏎ prueba	GHaHFD
s:⏎ prévu	3e<KFE
s:⏎ próximo	]MdCX-
s:⏎ que	/G5ea?
s:⏎ rappel	HKGLEa
s:⏎ rate	N3NJIa
s:⏎ reach	rIa;-4
s:⏎ read	aG<L2V
s:⏎ ready	@KHMZM
s:⏎ receiv	>GKLCj
s:⏎ rechnung	=JMOMh
s:⏎ recibido	>ILOOc
s:⏎ record	>K[MXE
s:⏎ registration	[E6K>a
s:⏎ reminder	9IENDj
s:⏎ remit	cNKNLD
s:⏎ renew	=Bh<L<
s:⏎ renewal	]C>IMV
s:⏎ rent	]I?NIL
s:⏎ rental	>EKMJc
s:⏎ report	YK@NTH
s:⏎ request	HKB=Kd
s:⏎ rest	DFGNDb
s:⏎ return	1I?^Fc
s:⏎ review	DF;N:k
s:⏎ reçu	@IJMMf
s:⏎ ricevuto	IJDGIc
s:⏎ ricordiamo	BJJL@d
s:⏎ room	=M7Mh?
s:⏎ run	9J7MCn
s:⏎ runs	DEgHI>
s:⏎ régler	a?DGBL
s:⏎ saldo	O>FKHa
s:⏎ sale	HMEMJb
s:⏎ salt	@IJM]K
s:⏎ schedul	9i@HD<
s:⏎ school	BI_EZ?
s:⏎ schrijven	:eMMN@
s:⏎ se	5@:A6s
s:⏎ second	aK?LEH
s:⏎ seguro	CH5JKm
s:⏎ seit	FEFHBd
s:⏎ sent	BKLMHc
s:⏎ sera	I[JM=a
s:⏎ service	3=]DFN
s:⏎ set	@JGMAi
s:⏎ shut	UJ<K7Z
s:⏎ si	4?:;Ma
s:⏎ sign	BJRIaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?WA
s:⏎ somme	>AGDGg
s:⏎ splatnosti	dE@E;@
s:⏎ spätesten	gGDRD3
s:⏎ st	Sa?I?F
s:⏎ start	(G?INn
s:⏎ statement	?@;LAo
s:⏎ stay	]M=OGa
s:⏎ still	UM;LIV
s:⏎ stop	>JM_;Q
s:⏎ su	dUHG>B
s:⏎ sul	<HAH]M
s:⏎ sunday	0F9H_R
s:⏎ suo	<;KDaS
s:⏎ sur	5VUA5U
s:⏎ t	aBl-&1
s:⏎ tag	<DB[6_
s:⏎ take	8T;KBd
s:⏎ taken	JA:MAf
s:⏎ tarif	KFANKe
s:⏎ tarjeta	FAiMJE
s:⏎ tax	8K@L6p
s:⏎ te	e7/7'^
s:⏎ technicien	@F>GWT
s:⏎ tempo	bKFHa+
s:⏎ term	[>FB<Y
s:⏎ termijn	a48BDX
s:⏎ termin	NI>KUN
s:⏎ test	BF^@KF
s:⏎ th	iDMON9
s:⏎ the	MAX8^D
s:⏎ this	^?Z8T;
s:⏎ through	/@mB>:
s:⏎ thru	=HeIA@
s:⏎ thursday	6I9Dh?
s:⏎ till	:ISJ_G
s:⏎ time	RA7I/h
s:⏎ told	HNBKFf
s:⏎ tot	H>iEZ9
s:⏎ total	W9aIJ>
s:⏎ tried	GBOOOb
s:⏎ tuesday	FJEMBg
s:⏎ tuo	;:_A9M
s:⏎ two	eJaMF4
s:⏎ u	Z<E<B[
s:⏎ uiterlijk	RC>G7V
s:⏎ un	QBGA<a
s:⏎ und	8?2CUi
s:⏎ until	B@p;18
s:⏎ up	ZYH=Z@
s:⏎ us	A??^PK
s:⏎ used	GLBIFe
s:⏎ uw	H<ALIf
s:⏎ v	CE8K9r
s:⏎ valable	AF6G<n
s:⏎ valid	AIdH?B
s:⏎ van	<XRE9P
s:⏎ vencimiento	aOAH>O
s:⏎ versamento	QD@CAW
s:⏎ versare	lJ>FD9
s:⏎ versato	<FMNMf
s:⏎ versement	TW[J;A
s:⏎ verser	eIGH?>
s:⏎ vertrag	II9[Ja
s:⏎ via	4aDGaC
s:⏎ visa	IGaNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	YB:HHO
s:⏎ vom	B@UHaH
s:⏎ von	a;?LK_
s:⏎ voor	J;:@ZU
s:⏎ votre	YH]F[6
s:⏎ vous	c<;NAQ
s:⏎ vóór	DBYWU@
s:⏎ was	;J<M?t
s:⏎ wasser	FH@KIf
s:⏎ we	g@WCGE
s:⏎ week	TD'H_N
s:⏎ were	WM;MEX
s:⏎ will	0q=D*a
s:⏎ wir	cINHFA
s:⏎ wird	6W2C0i
s:⏎ with	_7KEVB
s:⏎ work	aFZL=E
s:⏎ wrote	DLIOMb
s:⏎ x	BLDOIg
s:⏎ y	03E>bQ
s:⏎ year	f@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	@I6C2q
s:⏎ you	9B#O__
s:⏎ you're	DN=Jp1
s:⏎ your	JOO;d@
s:⏎ zu	VH?F<a
s:⏎ zum	L[;^8F
s:⏎ zur	<DcEY7
s:⏎ {x}	ZIc=>C
s:⏎ ¤	_F8FAR
s:⏎ ª	[7?J=Y
s:⏎ º	]^:H=5
s:⏎ à	aT"[5Q
s:⏎ über	IG;KHj
s:⏎ म	CLKMKa
t:! ! ⏎	aA7@bB
t:! ¤ #	Oa?I8O
t:! ⏎ #	FA=KdC
t:! ⏎ il	FL<B=j
t:! ⏎ je	FIaIY9
t:! ⏎ your	9H[LPP
t:# ! ⏎	CL>N;m
t:# # #	R9AP?f
t:# # %	@WaMLB
t:# # .	JWV@VF
t:# # :	=DBL9o
t:# # actual	GMLOLa
t:# # al	ELBLEf
t:# # band	JNBNOc
t:# # bill	>KJMM_
t:# # c	<DVJ9Y
t:# # datum	<MINJe
t:# # del	8G6MGv
t:# # du	>H?YHf
t:# # euro	=:]F@R
t:# # f	aIPG:G
t:# # kč	_EBI@E
t:# # m	X<MG?S
t:# # on	Wc/F:K
t:# # pax	FNMOGb
t:# # r	5FWKI[
t:# # t	2@5IaR
t:# # tb	=HDMNh
t:# # uhr	4H<G5w
t:# # uur	;aBF:T
t:# # van	;@GNDm
t:# # vom	EMLOMa
t:# # will	@I_OND
t:# # {x}	ZZND4D
t:# # ¤	T8HGIT
t:# # º	6B>K?r
t:# # ⏎	D:LDNd
t:# % #	aa]FV.
t:# % .	+LbI;K
t:# % :	dJKNHA
t:# % auf	BM7HAh
t:# % de	aI>E4Q
t:# % jusqu'au	;LjJK@
t:# % off	7B,C3~
t:# % on	KGPF:X
t:# % p	J>bB;G
t:# % penalty	@LBMIg
t:# % receiv	aOPOP?
t:# % skonto	bB>FDF
t:# % to	aM@LAU
t:# % until	GGmML4
t:# % à	qILOO.
t:# % ⏎	F>_;.Q
t:# . bis	)?LFWa
t:# . could	=MGLVa
t:# . date	;FOG<i
t:# . de	Ka^@:=
t:# . deposit	_OOPP@
t:# . due	h<?K5B
t:# . if	cLEGa-
t:# . it	a>NKEQ
t:# . kindly	iNML@<
t:# . kun	FKEIa>
t:# . last	TKBI>R
t:# . mahnung	>BCLDf
t:# . next	T@AH0^
t:# . og	AE:HLe
t:# . please	TI<Nd.
t:# . rate	wS0DC"
t:# . termine	BNEDo1
t:# . the	OX,BNT
t:# . we	aB@I6Q
t:# . we'll	G?KNLa
t:# . you	HA4a;Z
t:# . your	2CRJ9e
t:# . {x}	X]LL@?
t:# . ⏎	VBG=OU
t:# : #	I>XUOK
t:# : {x}	Y]/gf%
t:# : ¤	eb3C@5
t:# : ⏎	]Q8IEI
t:# a #	FIc=_8
t:# a .	2FbK8K
t:# a head	jG6FZ<
t:# a iss	?KTMCT
t:# a m	;CjA]3
t:# a month	8Ka^2S
t:# a rata	_YBH<?
t:# a week	[T6D7M
t:# a year	<^QZB>
t:# a ⏎	>FRHYJ
t:# abc #	7B^HCI
t:# al mese	6;DaAg
t:# am .	<Z?MXV
t:# am on	GCTCaA
t:# am to	AMZN^@
t:# am {x}	[H8E>Y
t:# and #	HG8DV^
t:# and we'll	M87L^W
t:# ante del	nF7K1:
t:# approvato in	gCJNE;
t:# arriv on	<KINKg
t:# at the	ZF>IaA
t:# b #	@K>IaS
t:# b .	TImMF1
t:# b :	DCFEh:
t:# b exp	EJfMH<
t:# b ⏎	5;RH-p
t:# bill date	aKJNKD
t:# bill period	@MeLM=
t:# bis #	+D+=Tg
t:# by direct	BnKNK-
t:# by friday	oLKNN8
t:# by {x}	5VFGOh
t:# c #	/BZK6[
t:# c ⏎	:>1FlC
t:# cad account	DHKMNa
t:# can be	ONeKH7
t:# cm ⏎	EFHM;j
t:# come off	S[:HEL
t:# come out	^Q=NMB
t:# date :	2I=MDw
t:# date of	DNEOMe
t:# datum {x}	BB-KAj
t:# days .	QGZEM@
t:# days so	bL=L@H
t:# days to	RE8K]P
t:# days ⏎	ZJLL<S
t:# de #	a/@I?U
t:# de la	DE8D=p
t:# del {x}	I?aF4Q
t:# delinquent after	aFLOMA
t:# desde el	BJ?JDh
t:# di ¤	AHKONa
t:# du {x}	ID3JEb
t:# due date	~H>M8#
t:# due {x}	PF6MH]
t:# e #	YC8LDS
t:# e semestre	[H?DZH
t:# e termijn	S@HMKQ
t:# e trimestre	JU;KFX
t:# each .	mIDH>9
t:# each on	k2JNK:
t:# each payable	bLOOO=
t:# emessa il	KLIOMa
t:# entro il	T?:@TR
t:# er pago	H]OOP6
t:# er plazo	V@LMMP
t:# er semestre	AKFMLb
t:# er versement	J?LMNY
t:# eur .	OF>V?]
t:# eur bis	9VIKIe
t:# eur fällig	T8DNIZ
t:# eur ⏎	o["F%;
t:# euro .	aJM.1Q
t:# euro è	c>TLEB
t:# euro ⏎	hkEH<%
t:# excl .	5ZDJNS
t:# f #	?L?N<p
t:# fino al	aI:GBJ
t:# for #	I:0G6t
t:# for the	]J+S)W
t:# for your	Q7:JG]
t:# for ¤	2KJLLn
t:# from you	mI==E9
t:# from your	lBU@>9
t:# from {x}	KHWJ<R
t:# gb ⏎	HE:KHh
t:# giorni dalla	:FELIh
t:# giorni di	WGNG<Z
t:# giorni prima	IKK@C]
t:# goes back	DJJOKa
t:# goes out	_J=NMI
t:# h #	JA@BBh
t:# h .	@B8GaY
t:# h à	=J>K[^
t:# h ⏎	I>RJ&g
t:# has not	fOOOM;
t:# has to	^MIK>G
t:# hasta el	VJ9Z@P
t:# hebben wij	FEGOMa
t:# if it	dOJMM?
t:# if we	iMLJG8
t:# if you	1I;@1w
t:# in #	n7EMD=
t:# in credit	<EJNEg
t:# in drie	_4MNJI
t:# in the	LFGL8_
t:# in two	F@NNN^
t:# is due	{31K3:
t:# is on	^G@M>N
t:# is op	1>BNKq
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	IN>NMe
t:# iv trim	DKIMLa
t:# k #	;G8M<s
t:# k ⏎	_?CGd<
t:# kg ⏎	8@aJ?H
t:# klp ⏎	GMaMMB
t:# km h	9GULNZ
t:# kr .	JD?LCZ
t:# kr by	fMDLE;
t:# kr ⏎	}5#C/%
t:# ksh #	kB<LL7
t:# l #	P7CIB]
t:# l ⏎	BKDMKc
t:# last date	]J9Me/
t:# leav your	_XAJL4
t:# m #	aE[K@<
t:# m .	FJANCl
t:# m ⏎	4@TE4a
t:# mesi ⏎	47TH:Y
t:# mile ⏎	@H^M>J
t:# mo {x}	GKHNJb
t:# mois ⏎	8ZcV;<
t:# monate bis	DYS>DN
t:# monate ⏎	5XaTB4
t:# month .	7HO[[B
t:# month :	@MIIIa
t:# month commenc	6F[IIN
t:# month ending	@GXJJL
t:# month ⏎	-CXXAV
t:# more due	jILON9
t:# must be	aH:A4M
t:# must reach	WMI]91
t:# n .	a?5GFF
t:# nd half	[UFK@E
t:# nd instalment	<BONNf
t:# nd part	Y>;GEM
t:# nd payment	BgNON5
t:# no later	cIB>BH
t:# of #	fKEC3A
t:# of your	a=IJ;L
t:# of {x}	QI?NHV
t:# off a	BK:JFf
t:# off when	JMANNb
t:# on or	Si:D^*
t:# on the	]1BK@X
t:# on your	0SaLC_
t:# on {x}	TbLDQ@
t:# op {x}	Q>;GEY
t:# p m	MW8bTD
t:# p per	:DbJIS
t:# paid in	2H_NIc
t:# paid {x}	lKXNL1
t:# pax s	CLJN=m
t:# payment of	u7KNM.
t:# per child	cKEBT7
t:# per maand	EV?P;Z
t:# per person	=HFL;o
t:# periodo ¤	aDCNNC
t:# pl ⏎	DNKOMa
t:# pm .	N>9K@b
t:# pm ⏎	5CZFNN
t:# pound .	cHDMA<
t:# r #	/GKFZe
t:# rd part	UH<JEU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JeNN<
t:# rue des	aMYMF?
t:# s .	7EFKGk
t:# s ⏎	HMJOFa
t:# scad .	d<aNN5
t:# scadenza {x}	T=HMKS
t:# scaduta il	@FJONe
t:# server #	BGHNNc
t:# shall be	9VELGf
t:# should be	fK=LR9
t:# st .	eFHK?@
t:# st of	jILON9
t:# st part	PA@KHT
t:# st payment	;iOOO8
t:# st quarter	b]HLL4
t:# t #	2@aJaG
t:# t m	FE?MbE
t:# t ⏎	8EML]R
t:# tb #	AHENOc
t:# tb ⏎	EM9IDj
t:# te betalen	jD_LL,
t:# teruggaaf aan	0GMNNo
t:# th and	]B:NTF
t:# th ave	dK]LI9
t:# th instalment	eCIML?
t:# th of	2eGNIL
t:# tn ⏎	LMaMJC
t:# to #	29"Ce_
t:# to be	h33G3E
t:# to pay	nWKNI.
t:# to the	oIDL<:
t:# to your	1R@cBZ
t:# to ¤	0XaIGH
t:# tot #	?DNGTU
t:# total ¤	9JMNMj
t:# u .	<EWIYH
t:# uhr ⏎	O:b@QA
t:# uiterlijk {x}	hJILF:
t:# up to	hL@KE:
t:# usd ¤	DHKMNa
t:# uur ⏎	:^2A)i
t:# van {x}	>AFODh
t:# vence el	d<NNK5
t:# vervallen op	@GaLJG
t:# vom {x}	EE?JAi
t:# von #	e=<NKG
t:# will be	M^TJ3I
t:# will go	KaFMLH
t:# will leave	1KFJNa
t:# with the	fWJN@:
t:# within #	dL:MFB
t:# word ⏎	,HAKt3
t:# x #	a+C</Z
t:# y el	X;>K>X
t:# year .	>IZHGV
t:# zahlbar bis	tFLNN-
t:# zusätzliche ip	BHINOb
t:# {x} #	Z2(G8V
t:# {x} .	J^8LTE
t:# {x} pagato	;MIOOh
t:# {x} t	JO=NMg
t:# {x} {x}	1%?E9{
t:# {x} ¤	Ae[HHA
t:# {x} ⏎	FmcAG5
t:# ¤ #	NLON;U
t:# ¤ .	cFHS%N
t:# ¤ :	^U=I8@
t:# ¤ a	DQR@3_
t:# ¤ abonada	:B[MLX
t:# ¤ al	6TVO?Q
t:# ¤ am	oP=JJ'
t:# ¤ ante	SCE;;Z
t:# ¤ au	VX'9:Q
t:# ¤ avant	WIA?GQ
t:# ¤ bei	gHHOL9
t:# ¤ bis	bB[C?:
t:# ¤ chacun	@mCHD5
t:# ¤ con	2BbILU
t:# ¤ est	ReKLI?
t:# ¤ fällig	S/<LIV
t:# ¤ für	=G<IIh
t:# ¤ hasta	ZGDHa<
t:# ¤ in	i<IJE:
t:# ¤ ist	k@<H<C
t:# ¤ iva	JL@JKa
t:# ¤ jeweil	aZCJE9
t:# ¤ jusqu'au	nKCMN4
t:# ¤ la	BaHLO@
t:# ¤ le	eR1a7;
t:# ¤ par	WVBS9N
t:# ¤ pour	Q<DDAV
t:# ¤ que	@=AGAl
t:# ¤ réglé	?YWLKH
t:# ¤ se	QW@[;E
t:# ¤ sera	<cBJFK
t:# ¤ si	Ja9_a/
t:# ¤ tarjeta	33fMKY
t:# ¤ ttc	7I]A8a
t:# ¤ von	V[LNN>
t:# ¤ vous	U>KLES
t:# ¤ zu	Y?9<<N
t:# ¤ à	Z7>CNM
t:# ¤ échéance	M=?NM[
t:# ¤ ⏎	WQ'G7a
t:# ª rata	hIKKC9
t:# º b	M?2H3a
t:# à #	XB>K7W
t:# ⏎ abonnement	CKMKLa
t:# ⏎ acconto	B=MMLc
t:# ⏎ account	U^ENM>
t:# ⏎ addebito	@LILIZ
t:# ⏎ auszahlung	7><HEl
t:# ⏎ balance	dAGMJD
t:# ⏎ besteld	DFGNHh
t:# ⏎ bestellt	BJFL@l
t:# ⏎ betaal	cHLIM=
t:# ⏎ betaaldatum	2]FIK_
t:# ⏎ betaaltermijn	R<?GJS
t:# ⏎ betalen	;CJHJg
t:# ⏎ bill	BH8KKm
t:# ⏎ bitte	hMFC><
t:# ⏎ bonifico	b9FE?G
t:# ⏎ book	@M^LBG
t:# ⏎ bought	ILGONb
t:# ⏎ by	g>8B3A
t:# ⏎ canone	9WAMI]
t:# ⏎ card	53SMNl
t:# ⏎ charg	6=CMMl
t:# ⏎ check	;K<MgA
t:# ⏎ clear	fJDNJ;
t:# ⏎ clos	,C9L]b
t:# ⏎ cuota	Y@JNMS
t:# ⏎ da	cBa?5/
t:# ⏎ dagteken	DICMFk
t:# ⏎ dal	IL;NJk
t:# ⏎ data	a13I<U
t:# ⏎ date	QO5FD[
t:# ⏎ datum	[E;B7Y
t:# ⏎ de	FW/F0k
t:# ⏎ deadline	U?A@VJ
t:# ⏎ debit	SZDKF9
t:# ⏎ delinquent	fJCLL8
t:# ⏎ delivery	aIKLMA
t:# ⏎ deposit	?BILIh
t:# ⏎ der	^]HFK<
t:# ⏎ die	<IKOLg
t:# ⏎ direct	2OLMJa
t:# ⏎ due	S[.AHO
t:# ⏎ día	<E;GLa
t:# ⏎ eerste	T3GNA^
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE>A=/
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	LW)=5Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hE^MK-
t:# ⏎ first	I^0H9O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	TTPF1G
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aGMLHB
t:# ⏎ good	:DVJHS
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@COOMd
t:# ⏎ if	EIHKAa
t:# ⏎ il	UAID2^
t:# ⏎ in	MAUG.X
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[L?KDO
t:# ⏎ instalment	a=NOMG
t:# ⏎ issu	HJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	_HLL@F
t:# ⏎ kontostand	IJINHa
t:# ⏎ la	QW7>6X
t:# ⏎ last	R=OAYJ
t:# ⏎ laufzeit	IK.HGq
t:# ⏎ le	?5P@>k
t:# ⏎ must	lMKG?:
t:# ⏎ net	6=EGCr
t:# ⏎ new	hCKMG:
t:# ⏎ next	?MTE2c
t:# ⏎ on	WD<I>Y
t:# ⏎ ontvangen	@DOOOc
t:# ⏎ op	V:@LJa
t:# ⏎ order	P@DMGa
t:# ⏎ pagabile	iBDBE9
t:# ⏎ pagamento	[_?IE5
t:# ⏎ pagar	LaMMM@
t:# ⏎ pago	bJALIB
t:# ⏎ paid	#=4KJ~
t:# ⏎ pay	v@>GH4
t:# ⏎ payment	IUCF?Z
t:# ⏎ per	:@@HCi
t:# ⏎ period	6DVGIT
t:# ⏎ periode	DL>JJj
t:# ⏎ periodo	UI.LIa
t:# ⏎ plan	=BOJJa
t:# ⏎ please	VFYT,Q
t:# ⏎ price	AK=NKd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOFc
t:# ⏎ prossimo	=aGFV:
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	ELHOKc
t:# ⏎ rechnung	CIKNNe
t:# ⏎ rechnungsdatum	GMLNLb
t:# ⏎ return	EGZ>TJ
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJGL.r
t:# ⏎ scade	Rd7EAP
t:# ⏎ scadenza	G3N9Ac
t:# ⏎ se	l:AEB9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KIE
t:# ⏎ solde	9HBKIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=DSNN]
t:# ⏎ te	HDIH>^
t:# ⏎ term	UAZI;J
t:# ⏎ terme	FKELHb
t:# ⏎ termine	iF6A9M
t:# ⏎ this	SaHGAF
t:# ⏎ to	S:NT3T
t:# ⏎ total	WmBHE'
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDDA=Q
t:# ⏎ uiterste	T9DEJS
t:# ⏎ use	;GWF7Y
t:# ⏎ valid	7CNGDX
t:# ⏎ van	EI=NMj
t:# ⏎ vence	Z76BEY
t:# ⏎ vencimiento	P_BI?9
t:# ⏎ vervaldata	aDFNLD
t:# ⏎ vervaldatum	_XCAB7
t:# ⏎ vigencia	bAALKM
t:# ⏎ virement	<JNPNe
t:# ⏎ we	_L5>,T
t:# ⏎ we'd	ULG?:X
t:# ⏎ we'll	)gHI@a
t:# ⏎ withdrawal	f]?IG0
t:# ⏎ wordt	7dCJJE
t:# ⏎ your	ZH8HU]
t:# ⏎ zahlbar	['<C@M
t:# ⏎ zeitraum	HNHNMa
t:# ⏎ {x}	W%C?'^
t:# ⏎ ¤	c8EJJI
t:# ⏎ échéance	P1NGDU
t:# ⏎ último	VHC@KX
t:# ⏎ überweisung	GGDD=e
t:% # #	GNDOFg
t:% # ¤	?[IONW
t:% # ⏎	J_WHZ6
t:% . ⏎	AI>YCe
t:% off ⏎	HLBNDe
t:% p .	<CaD@I
t:% receiv with	aOPOP?
t:% skonto bis	LD@HF[
t:. # #	"=aH@e
t:. # %	OX^J:C
t:. # .	GaH?XD
t:. # :	VC:J9[
t:. # del	5a3JAZ
t:. # for	LD@I?^
t:. # h	DMDKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]E@N@L
t:. # shall	1XJMJk
t:. # toward	/F>NXa
t:. # up	fMFOH;
t:. # {x}	-^8KAm
t:. # ¤	cYO71?
t:. # ⏎	X;SL'Y
t:. . .	aCVMJ@
t:. : #	<JJMLg
t:. a .	:?_C?O
t:. ab dem	J@:IHj
t:. bitte überweisen	jBHH<<
t:. box #	GJ>JHe
t:. can you	_N_H96
t:. cerrado el	JIDLBb
t:. chf #	F<;GAg
t:. could you	eK:AMA
t:. das geld	R?C=GZ
t:. date amount	b8JNKC
t:. de eerste	XWSA3J
t:. de huur	[ZUJH8
t:. de wit	UDaLLG
t:. deposit of	_OOPP@
t:. die übrigen	GLFKaB
t:. el próximo	@gHHH6
t:. el último	:]<X@K
t:. er ist	a7>E=X
t:. et mme	9@aL@T
t:. i'm away	EMCMGd
t:. if it	TM:EOR
t:. if this	SJV?KO
t:. if we	FGaZW=
t:. if you'd	BNFaO<
t:. il se	Ha^JH6
t:. il suo	CLfCa1
t:. it is	JJXI7O
t:. it runs	CLiLL;
t:. it should	>MIMAd
t:. it was	BMbMEF
t:. it will	8BTICT
t:. it'll be	-c?KWG
t:. kun je	FKEIa>
t:. la próxima	<cHJ^1
t:. last day	fLXID6
t:. m .	LL:M?i
t:. maak het	fIEHC>
t:. me li	aKDGa8
t:. merci de	iJACH8
t:. möchten sie	INAa>J
t:. next meet	>JLL3n
t:. no .	9JaMHE
t:. og link	BI=K^T
t:. og recht	HIGK:j
t:. opzeggen kan	ILVS=@
t:. p .	FG4JDt
t:. pay at	eNMMH8
t:. pay by	bIGGS-
t:. please pay	kJfKG'
t:. post detail	JMKOIa
t:. pringle born	LMBNNc
t:. r .	AJDNAf
t:. rata importo	iCMOO9
t:. rate #	y(7JI-
t:. s .	KO;NIh
t:. se non	eD6RR8
t:. se preferisce	I?WYCF
t:. si no	cHMUS%
t:. sie haben	.J6]7e
t:. sie können	TL=9WW
t:. sie müssen	?a?EFU
t:. t .	<C>LaJ
t:. tell us	ELG2p9
t:. termine ⏎	ELHLbB
t:. the charge	[I@HDN
t:. the current	JNmMI2
t:. the first	*^CKD^
t:. the insurer	7HdMKD
t:. the last	GDbEZ?
t:. the new	6]dL=A
t:. the next	GZ4I,c
t:. the other	iMEMB9
t:. the ¤	JVBJ9Y
t:. there is	^M;MJS
t:. to avoid	5L>^>l
t:. tu peux	fLDE@?
t:. u kunt	QJc0CK
t:. unles you	?MGXZG
t:. use it	AHaK;K
t:. vencimiento :	Q<bI9F
t:. vous pouvez	:IVYS0
t:. we don't	bAKMKC
t:. we have	W;YCa6
t:. we hebben	BBILEf
t:. we must	]M>a:;
t:. we need	GHDbR7
t:. we will	M6GE@i
t:. wir bitten	^JFGX9
t:. wir buchen	3aGJIH
t:. wir würden	EGLKKa
t:. wir zahlen	@FLMMc
t:. wir ziehen	WVJKH9
t:. wir überweisen	,ALLHt
t:. would you	fOEM?:
t:. y el	?HAIfB
t:. you are	RLQB?U
t:. you have	PIUf<9
t:. you may	4L[B:f
t:. you must	2Kp1I7
t:. you need	WK9HKP
t:. you owe	aNFMB@
t:. you will	4ETKAe
t:. you'll have	4LVJ?i
t:. your is	:HeNCH
t:. your next	@?>INe
t:. your policy	LOcNM:
t:. {x} #	;FdLNA
t:. {x} ⏎	Lai<58
t:. ¤ #	uX9>:3
t:. überweisen sie	aNMJAK
t:. ⏎ #	XMVCW?
t:. ⏎ a	=HCK=m
t:. ⏎ am	+V'=T]
t:. ⏎ art	EH0HaM
t:. ⏎ bitte	BJ49r)
t:. ⏎ c	RHBK=^
t:. ⏎ call	EM>J?i
t:. ⏎ can	ROBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B8?[]
t:. ⏎ dal	HGCJAf
t:. ⏎ das	T<4>9h
t:. ⏎ date	Q<LU&^
t:. ⏎ dated	@JJNCi
t:. ⏎ de	KEa<QH
t:. ⏎ deposit	aLON>G
t:. ⏎ die	AO[96^
t:. ⏎ due	M<CM&i
t:. ⏎ el	G*TRVQ
t:. ⏎ en	aGCE;W
t:. ⏎ exam	]KEN=K
t:. ⏎ fait	<D5FRb
t:. ⏎ fecha	]GHL>P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGNKe
t:. ⏎ first	O,:GXW
t:. ⏎ free	KLRK<U
t:. ⏎ from	8D?NJt
t:. ⏎ half	8JGNAm
t:. ⏎ he	LM?>YU
t:. ⏎ het	<8LC4l
t:. ⏎ i	Z?6H<S
t:. ⏎ if	eC@UR9
t:. ⏎ ihr	9EnF89
t:. ⏎ ihre	8OZDHT
t:. ⏎ il	V8VOJL
t:. ⏎ in	VF=I5_
t:. ⏎ je	IDeE:M
t:. ⏎ kindly	aOGI[6
t:. ⏎ l'assemblea	HIGJg9
t:. ⏎ la	1HM3Cm
t:. ⏎ las	EG@JL^
t:. ⏎ last	8G3YU_
t:. ⏎ le	T4F;SX
t:. ⏎ les	D@?D9n
t:. ⏎ letzter	VHRX?E
t:. ⏎ mail	GJ<GCh
t:. ⏎ new	=GHOCk
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	=L?H;p
t:. ⏎ nos	>F:B6p
t:. ⏎ nous	P]:A6Y
t:. ⏎ office	<L@J7r
t:. ⏎ on	Cc[<5A
t:. ⏎ op	:<3FiE
t:. ⏎ order	?IEMDi
t:. ⏎ pay	iD=JDC
t:. ⏎ payment	?KJNKc
t:. ⏎ prochain	KLLOaA
t:. ⏎ se	N=2XYC
t:. ⏎ send	dMDIV/
t:. ⏎ si	/>@[eD
t:. ⏎ sie	PBBF@^
t:. ⏎ sign	@L=I8n
t:. ⏎ su	Y9tH=(
t:. ⏎ tell	KNK=fB
t:. ⏎ the	iR6B;O
t:. ⏎ this	aFUK<D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=af0
t:. ⏎ tu	WObF@,
t:. ⏎ unles	kLCEH;
t:. ⏎ uw	_AX=>C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NGe
t:. ⏎ votre	1Z[DTD
t:. ⏎ we	__*=S?
t:. ⏎ we'll	Hd;KUE
t:. ⏎ we're	;ICM?k
t:. ⏎ wij	W_Q@.F
t:. ⏎ wir	ZJ5CMO
t:. ⏎ you	WF"7X_
t:. ⏎ your	<GJHHe
t:. ⏎ {x}	4>SK@_
t:. ⏎ ¤	A.CG5o
t:. ⏎ à	]GTH:R
t:. ⏎ übrigen	CHDM=h
t:: # #	I/;F+s
t:: # %	N@KF;Z
t:: # .	R>f>DE
t:: # :	8H@IHm
t:: # a	9FXC1^
t:: # am	HGfIQ=
t:: # days	U?UFV@
t:: # días	AIjLI6
t:: # eur	^V8A1H
t:: # euro	[aXM*3
t:: # h	FKjN<8
t:: # hrs	?FTIaM
t:: # monate	??>]A_
t:: # month	YDFF9Z
t:: # on	M;YG<L
t:: # p	BANa7G
t:: # pm	5@XWNO
t:: # to	RO?OL_
t:: # uhr	EK8L3s
t:: # year	6EkHB<
t:: # ¤	Y^M>0H
t:: # ⏎	M+P7H]
t:: a #	aI9NGR
t:: adèle rochat	BJJMGd
t:: avant le	TI6EcB
t:: c #	?L<NHp
t:: chf #	R]TF@=
t:: dal {x}	aBUFd3
t:: de #	?E=N>h
t:: del {x}	eDdH92
t:: du {x}	8QpI96
t:: f #	GLIOaB
t:: fam .	<KkLE8
t:: from #	CAcNLB
t:: from {x}	NOgON9
t:: h .	@G9O?m
t:: hasta el	QE<ba5
t:: invoice #	>NOOLc
t:: j .	ILCNMb
t:: m .	5?CGS_
t:: t .	FI;NCk
t:: we will	9jCMH;
t:: {x} #	M<]AEL
t:: {x} .	2@NRIb
t:: {x} a	^FAH?R
t:: {x} bis	6@cM9H
t:: {x} date	kIOL?:
t:: {x} t	JM3KCp
t:: {x} to	0HVH9U
t:: {x} {x}	AJ"[Ds
t:: {x} ¤	T7=TaI
t:: {x} ⏎	aCDXEK
t:: ¤ #	U^KD6H
t:: ⏎ #	e^6G68
t:: ⏎ el	Y6WBSG
t:: ⏎ en	WD?I2b
t:: ⏎ la	@?HIM]
t:: ⏎ le	2F:DCs
t:: ⏎ su	@@eG8L
t:: ⏎ vóór	hFHI><
t:: ⏎ {x}	o_@D?-
t:: ⏎ ¤	ka9IF'
t:? dan moet	@NES0a
t:? laat het	DKUUO<
t:a # :	HL@MGd
t:a # euro	4_>Ca?
t:a # zone	FNHOFe
t:a # {x}	V<jJA0
t:a # ¤	1VPHBZ
t:a # ⏎	:@5E:t
t:a . {x}	BLhNI9
t:a . ⏎	19^A5S
t:a c #	HE_K:L
t:a check by	gLAB@8
t:a cheque for	7JMMBk
t:a copy of	>N>Mj:
t:a fine of	gODID>
t:a las #	=IKEO]
t:a m .	9CcA];
t:a month .	BEXM;Z
t:a month ⏎	-=a]EV
t:a más tardar	[;1ZIH
t:a new one	XD4aSG
t:a pagar #	YW?NJ>
t:a pagar en	iGNLN8
t:a pagar ¤	R]@LK2
t:a partir del	>ERD<a
t:a partire dal	HHH[?W
t:a percibir #	DGHNKa
t:a rata #	LaFL?B
t:a second payment	eKOOO:
t:a week ⏎	8H=I?m
t:a year .	;DGSK^
t:a {x} #	Y<gJK*
t:a ¤ #	XH9C7Y
t:aan m .	0GMNNo
t:ab # ¤	H@>FFb
t:ab . ⏎	aO3F8[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	?D[=8T
t:abc # {x}	=EfKH>
t:abgabeart zeitraum betrag	@H=MFn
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
t:account balance :	~B@LA"
t:account ending #	@^:MCW
t:account for #	eLNOKA
t:account for the	Y=?MKV
t:account number :	?OLOLf
t:account on {x}	J2GLKj
t:account statement ⏎	CI7LBs
t:account up to	cM@KCL
t:account ¤ #	aBLLCI
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	PU>KDQ
t:addebito in conto	=PTIGV
t:addebito {x} ⏎	@VU?@S
t:added to your	ZG=K?P
t:addres : #	aI6M>W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	ANINAh
t:agenda : ⏎	KKFKbB
t:agm on {x}	<LAJZT
t:agreement come to	MOgNM9
t:agreement is made	HL<LIf
t:agreement sign :	LNCNGa
t:agreement you sign	NH@NL[
t:agreement ⏎ this	LM@MLa
t:al più tardi	I<;ZYI
t:al vier jaar	KKGJEc
t:al {x} .	^:6MVL
t:al {x} :	CJDNLc
t:al {x} ¤	AFfMM=
t:al {x} ⏎	OGGH2_
t:alle ore #	JLmKI8
t:alle sech monate	DM:H>i
t:also bis zum	[MaSD7
t:altri # mesi	FRXF=R
t:alumno : hugo	<DINKg
t:am . ⏎	?L9NYb
t:am : {x}	3<II3e
t:am to #	AM@N^J
t:am {x} #	V8]E<E
t:am {x} .	*=H;Xa
t:am {x} und	d?OB7I
t:am {x} ⏎	U1j:C<
t:amende minorée #	gMHMO;
t:amount : ¤	H6[W?Q
t:amount due #	9GJN=i
t:amount due :	@ODK,f
t:amount due ¤	s3GKW-
t:amount rs #	BLEMIb
t:amount to pay	rBJOM.
t:amount will be	5aKNKX
t:amount ¤ #	VATB;R
t:amount ⏎ #	][AJF<
t:an end on	7J]IEL
t:ancora fino al	;J^?UC
t:and come to	NOjNN7
t:and cost ¤	:MJWIe
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	aIaLI<
t:and no later	hLX?>1
t:and reopen on	CMDMbE
t:and send it	<NGLh?
t:and should be	TK7J8g
t:and the other	aJCL?O
t:and will be	5U2MDr
t:and {x} .	<B>CHf
t:and {x} ⏎	?K?L@i
t:and ¤ #	^aLI>9
t:anno in corso	HNfMK;
t:annual general meet	;H@KYP
t:annual meet :	HMKM;e
t:annual statement ⏎	GIBMJe
t:annuelle : #	=Z[KLI
t:annuo ¤ #	?d9JMT
t:ante de que	dI=^E7
t:ante del {x}	FQb9a:
t:anterior ¤ #	R?FONV
t:anual # ¤	6SgSD7
t:appel de fond	IMEOMb
t:appointment is on	KMFFj7
t:approv ¤ #	5HDMHk
t:approvato in assemblea	gCJNE;
t:apt # ⏎	EK=NEe
t:are # days	cLGNAB
t:are due on	UFGN^4
t:are enclos .	dEFMM>
t:are requir to	aHaCA7
t:are to be	:M@GZb
t:are up on	QMoNG/
t:are ¤ #	ZFBF:R
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;A]=:Q
t:art . #	2SJXXK
t:as follow :	jWIMJ1
t:as you asked	_>9HBZ
t:ask for a	GJ<EaL
t:ask for the	cJHL;D
t:ask us to	=NGKdD
t:ask you to	WNaKI2
t:asked for by	BNILAc
t:at # #	1IY_BL
t:at # %	cHPKEC
t:at # .	6G2=?w
t:at # :	WG]?Q6
t:at # am	aJNK1M
t:at # on	7H<N:n
t:at any branch	eLDNJ<
t:at midnight on	1J]HIK
t:at no charge	?KFIYW
t:at noon on	^IXH9C
t:at the agm	=NJNKh
t:at the corn	CNJOGb
t:at the desk	EENP2d
t:at the first	ZJDN;N
t:at the latest	dIBJ5H
t:at the office	MK>DYP
t:at your request	>F@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	>AU?=X
t:au lieu de	>dDIHD
t:au plus tard	R>BSOP
t:au {x} .	<UUIc>
t:au {x} ⏎	-[5I,n
t:auf # ¤	iBDUL3
t:auf ihr konto	7BCKHi
t:auf unserem konto	s7AIF1
t:aura lieu le	CaEJW?
t:aus . ⏎	?FBAaa
t:ausgestellt am :	GN9N>m
t:autolettura : dal	HH7Ig@
t:avant le {x}	CXID2c
t:avere ⏎ {x}	IJHMJa
t:avis de contravention	=NKMFh
t:avise ante del	=L@Jc>
t:años . ⏎	@?MG[K
t:b # #	[EBJ@S
t:b # .	Db>Ia1
t:b # ⏎	?A4I>k
t:b : #	PGHL>U
t:b a #	IGDLHb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	7HBMMc
t:back . ⏎	FL>KTZ
t:back on your	MB?K<^
t:back on {x}	AKFNDf
t:back to the	>IVJTN
t:back to us	8N@@[R
t:back to you	4KBKAo
t:back to your	6FULD^
t:bakker omschrijv vervaldatum	<LLOMe
t:balance # ⏎	ED,JDt
t:balance : ¤	[:TH:M
t:balance due ¤	P9JL=T
t:balance ¤ #	A-aFNa
t:bank account by	<KDK>j
t:bank on or	aEDLJM
t:bank said no	eGIMF;
t:bank will be	b<9Ib4
t:bar bezahlt am	FMHNKa
t:based on your	cK6NI]
t:basta una telefonata	D?ZWCC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9F
t:be added to	FY@NIV
t:be at the	:JANV]
t:be back on	FLEOAf
t:be charg on	@a?LKH
t:be charg to	IbTG@>
t:be clos for	>L3MDp
t:be collect from	HGIOEe
t:be collect on	:eAMIA
t:be credit to	aE@L=P
t:be debit on	QN6KEZ
t:be done by	LM4G[S
t:be finish by	9M.M;r
t:be grateful to	cOKMF<
t:be hand in	QMBFf2
t:be here by	ZNGN>T
t:be in by	OK9F9_
t:be in our	iG>W6=
t:be in the	[H=GNM
t:be in your	7;OF1m
t:be lodg by	CJELh7
t:be out of	9FPJOa
t:be paid by	HGHIAa
t:be paid in	nKFNK2
t:be paid no	aNKJI@
t:be paid on	hF-JHE
t:be post to	<LZJ5Y
t:be receiv by	fMDCO6
t:be return to	;IGMId
t:be shut on	CMEONd
t:be shut to	FNBOIb
t:be taken on	[aCNC?
t:be used until	GNmLC3
t:be with the	?K?CZS
t:be with us	WH0bIB
t:be with you	.H8HFt
t:bedrag van ¤	^0KNMO
t:bedrag ¤ #	5g<GIP
t:bedrag ⏎ #	d;FNHA
t:before it ends	DObAFG
t:before we close	PM?^S=
t:before {x} .	.FMJBn
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI>U
t:begin : {x}	@KJI@a
t:begin on :	AK5KiC
t:begin on {x}	IM_GZ<
t:begin {x} ⏎	LMkL>9
t:beginn : {x}	7F=F>h
t:beginn {x} #	DLjL:7
t:beginn {x} ⏎	:?OI=W
t:behandlungen vom {x}	HJEONd
t:bei lieferung am	eHHOL<
t:bei zahlung bis	iNMNM2
t:beitrag für den	aKGMLD
t:beitrag von #	X<@ZLR
t:beitragsnummer # #	=IJNIg
t:beitragsrechnung zur kraftfahrtversicherung	eCDJDC
t:beste klant ⏎	D?ILDh
t:beste ouder ⏎	@HBJq0
t:bestellen sie bis	<G=;^R
t:betaalt in twee	hFHI><
t:betalen # eur	F8GMJa
t:betalen : ¤	c=GLJE
t:betalen bedrag ⏎	hAMNM:
t:betalen in drie	aDFNLD
t:betalen voor {x}	9E=M>k
t:betrag # eur	^WLML4
t:betrag # ¤	2gHE?_
t:betrag : #	^>CMKL
t:betrag dankend erhalten	D@OKYR
t:betrag nicht bis	XAE@FQ
t:betrag statu ⏎	hCLMM:
t:betrag wird am	3TLMMR
t:beträge von ihrem	;jHJJ6
t:between # and	DKDOBg
t:between {x} and	<FJJT[
t:bill date :	VH3JC_
t:bill date {x}	cI>MBD
t:bill is ready	=aHNAU
t:bill no .	/KBNLz
t:bill period :	CL8MLm
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G1FaN
t:bis zum {x}	R9M;WL
t:bis {x} ⏎	9WLR?W
t:bitte begleichen sie	hNKLF:
t:bitte bis zum	RE7Yb6
t:bitte bis {x}	WH>Z9W
t:bitte überweisen sie	t?FG79
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTE
t:book . ⏎	aKLM:H
t:book by midnight	GMANBe
t:book for {x}	]LFO[;
t:born : {x}	KNFNCc
t:born {x} ⏎	>F5JYX
t:bought {x} ⏎	=HcG>E
t:bring it on	:KFMaQ
t:brought forward #	BFKLGd
t:buchen ihn ab	:bIMLD
t:buchen wir am	ZSCHJ4
t:bulletin de paie	HMGOKb
t:by # am	4HSGe?
t:by # pm	XF0YZ=
t:by bank transfer	=JDMEf
t:by card on	HM=NOe
t:by card ¤	gFINJ@
t:by card ⏎	<JeNN<
t:by close of	]I5HFO
t:by direct debit	%aNH:X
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
t:call us by	:MHR^;
t:came in on	4J[LFZ
t:camp cost ¤	_OOPP@
t:can be collect	@GJN>f
t:can be seen	DMGMAb
t:can be used	.F]E5Y
t:can you get	bNHKCD
t:can't make it	ZOC?X;
t:cancele ante del	FM@_IF
t:capital work ¤	X?HKBO
t:card automatically .	bAKMKC
t:card on file	Wf9UB,
t:card on {x}	>UNa6U
t:card will be	bV=LK:
t:card you paid	@M=LFf
t:card ¤ #	Q:UG>U
t:card ⏎ your	<JeNN<
t:cargo a tarjeta	7S[a=E
t:cargo abono saldo	CC?LLh
t:cargo en cuenta	U^JLK5
t:carol by candlelight	CMBF=g
t:carte de stationnement	MMkLK3
t:cash or card	IJ>I<b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZH
t:certificate for your	IMaMJ?
t:certificate number #	MN?NMc
t:certify that the	?IWMHZ
t:cette somme avant	fLFHF>
t:cette somme pour	bMMLLA
t:chang our term	DMANKe
t:charg to your	8VUGAR
t:charg ¤ #	Gk?_;&
t:charge # ¤	eKMLN?
t:charge . ⏎	=K9KEl
t:charge card automatically	bAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>FHW
t:charge of ¤	N=IMKZ
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP7
t:check out room	AFAM9i
t:check will be	9HCE@k
t:check ¤ #	@JJNNa
t:cheque no .	ANHNKe
t:chez vous le	>@Z@RO
t:chf # #	[RZF;D
t:chf # each	bLOOO=
t:chf # ⏎	if=<%7
t:chèque n #	;KOPPg
t:cimitero chiude alle	BL?KBf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LWW
t:cliente # #	JNIONa
t:cliente ⏎ la	LMaOKE
t:clos : #	DMJOBi
t:clos from {x}	GN>MDm
t:clos on {x}	?NDMa[
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MO=OIe
t:co # #	O@aI?A
t:code # l	ENIONa
t:collect it by	9GEM_Z
t:collect ¤ #	VXALK@
t:collecte des sapin	INLN>e
t:come in on	;K?NBk
t:come off the	8FiF@C
t:come off your	ab7E<?
t:come out of	S[;NJC
t:come out on	[?HL?L
t:come to a	<J[K>O
t:come to an	=ISJDU
t:come to its	6HbG:J
t:come to ¤	]HIM?J
t:comme suit :	BBHNId
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DKaCFB
t:como muy tarde	N:PY7M
t:compte de l'élève	BJJMGd
t:compte de la	_?CIDH
t:compte n #	ILHMMa
t:compter du {x}	HJaKGE
t:con # días	GIBaAQ
t:concepto cargo abono	CC?LLh
t:confirm that the	=NKNEb
t:consegna cialde :	KKFMCd
t:conto entro il	5<DB6o
t:contract eindigt op	MLfUI5
t:contract end date	@JaHLA
t:contract price ¤	eB>GM@
t:contrat # #	IF;LAo
t:contrato de arrendamiento	JMaLJG
t:contratto scade il	NMcML@
t:copia di cortesia	CKFOLe
t:corso dal {x}	HJfII>
t:cost ¤ #	TSEW8N
t:could i have	fONNE:
t:council tax #	nHCMN7
t:council tax ⏎	eJLOO=
t:cover : from	LM5ONn
t:cover : {x}	KM?MLb
t:cover start :	KL6NJl
t:cover start {x}	NOdOO<
t:cover will stop	?NCNOa
t:credit to your	>EHNIe
t:crouch {x} mrs	KLBOMb
t:crown court on	INCNaC
t:cs # date	ALGNKd
t:cs # ⏎	CKFMAh
t:cualquier entidad colaboradora	IDIIGa
t:cuenta # #	9@DLJp
t:cuenta ante del	O?KJ?a
t:cuenta de la	^ZHKC<
t:cuenta ⏎ desde	FLAIKd
t:cuota # de	a5ELKJ
t:cuota # ¤	/>WTJh
t:current account statement	EKFNFf
t:current month :	AHFMMe
t:customer # #	BKLOOf
t:customer name :	NOAONa
t:customer no .	_L?OKJ
t:d # ⏎	<EHK@c
t:d . pringle	LMBNNc
t:d d .	<MINLg
t:d o b	FM5LJm
t:d'ici le {x}	BJWL:^
t:da pagare #	S77ICZ
t:da pagare entro	t=HIW,
t:da versare entro	EEIJBb
t:dal {x} .	GNRf4G
t:dal {x} al	F<TGLS
t:dal {x} ⏎	*6a4RM
t:dan moet uw	@NET/[
t:dank für ihre	SJBCe<
t:dans la boîte	dMKIT;
t:dare avere ⏎	IJHMJa
t:das geld bis	HLIEaK
t:das geld ist	7GFJFj
t:das geld nicht	TDU<DT
t:das wasser wird	EHAKAh
t:dat kan tot	]J;RO8
t:dat niet ?	MOEe<K
t:data di emissione	DB@MGf
t:data di scadenza	3RiHH=
t:data valuta descrizione	GDHKHd
t:date : {x}	C>WD:Y
t:date amount ⏎	rcGMB%
t:date d'envoi :	JNHOHa
t:date de la	HMGOLa
t:date de prélèvement	*vJLM.
t:date description charg	ACMLLe
t:date detail out	DJINKc
t:date due :	pMIMD0
t:date due date	UFAJ>P
t:date expiry date	VA?JDP
t:date flat garage	c?MOGA
t:date for payment	nDFMH5
t:date for the	RLFLa@
t:date item amount	BAIL@c
t:date libellé débit	EHKNJc
t:date limite de	V@7^IK
t:date next payment	VA?JDP
t:date of birth	HL@MHq
t:date of commencement	EM1NJq
t:date of expiry	9FnIH7
t:date of inspection	MOEOMa
t:date of issue	aD5FBX
t:date of maturity	9LXLHQ
t:date of registration	?M4MLr
t:date of service	AK@NKr
t:date of this	2HaAAN
t:date on the	SIBa?G
t:date ref detail	DIJOKd
t:date s :	:HZKDM
t:date valeur opération	EEIKHe
t:date without fine	aNHNHD
t:date {x} due	nLJNJ3
t:date {x} {x}	YD>MIU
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
t:day {x} ⏎	7HEH1g
t:days . ⏎	SHaIFB
t:days of grace	cLGIH7
t:de # %	LJ4KIa
t:de # a	VE5J:h
t:de # euro	<?DMGh
t:de # h	FKBL@h
t:de # mois	DDfBDC
t:de # personn	X@CMGR
t:de # ¤	[N@J?N
t:de # ⏎	YADL<W
t:de chf #	d?;FEB
t:de compte n	ILHMMa
t:de emisión :	FKJNHc
t:de facturación :	EN?NLe
t:de février :	R^6L7K
t:de l'élève :	BJJMGd
t:de la comunidad	_TFH<F
t:de la cuenta	FLAIKd
t:de la facture	BIENLf
t:de la ley	FG:DAm
t:de nacht van	LJGMCf
t:de no hacerlo	BG]J@J
t:de nota van	EMLNIb
t:de pago :	_b;GB>
t:de pago {x}	.KJKNs
t:de paie ⏎	KAGOGg
t:de paiement :	QT7EaH
t:de plein droit	=FfB@B
t:de un año	JLeGIA
t:de validité :	EKbJHB
t:de votre compte	4rDJH/
t:de votre contrat	[DVV@C
t:de votre part	NHOaa/
t:de week van	GJEL<d
t:de ¤ #	ZMZ9.J
t:dear customer your	;GZOKM
t:dear member ⏎	@JZMLS
t:dear tenant ⏎	sIJMB-
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=B^IBW
t:deduct from your	XjFNH2
t:del # %	jKFMH9
t:del # al	SD(?YT
t:del puerto ⏎	aIXV?4
t:del {x} .	HSO=RQ
t:del {x} al	_?PC*R
t:del {x} e	CMCNJg
t:del {x} hasta	GNjKI7
t:del {x} ⏎	K9J@G^
t:delen : ⏎	n=HI>6
t:den betrag am	:YHLIU
t:den betrag von	LbLMN;
t:den eingang ihrer	IM?IKd
t:den ferien geht	HK@JHc
t:den zeitraum vom	aKGMLD
t:deposit ¤ #	m>DL?;
t:der betrag wird	/ZJMKN
t:der vertrag läuft	JHdEGB
t:dernier jour pour	D[:^R<
t:derrama # #	^a8MH1
t:derrama para el	jCJGG7
t:des tilleul ⏎	DJKLaE
t:des troi vallé	HKEMJb
t:des {x} et	EMJNIc
t:description charge ins	ANNONa
t:descrizione dare avere	GDHKHd
t:desde el {x}	Q6e>JE
t:desde {x} ⏎	?CX<CR
t:detail debit credit	DIJOKd
t:detail out in	DIIMJe
t:di # euro	^/MB/P
t:di # mesi	EER<Aa
t:di # ¤	YV<D_/
t:di {x} #	<JCMi;
t:di ¤ #	[M4>0Z
t:die # ¤	NeBEBE
t:die beträge von	;jHJJ6
t:die zweite halbzeit	GLFKaB
t:die übrigen termine	GLFKaB
t:direct debit .	?T>K?_
t:direct debit :	?VKKGT
t:direct debit of	;NHNLc
t:direct debit on	5WJK?X
t:dit bedrag vóór	EBCFaW
t:dividend of #	=MLNH_
t:divieto di sosta	LMIN=f
t:do not have	6M>GDj
t:do not want	HOKf<F
t:do {x} ⏎	HLINKa
t:dob {x} ⏎	>BNI6h
t:doc no .	CMGOLb
t:doit nous parvenir	RH:ZWD
t:domain renewal invoice	hCNLO:
t:don't charge card	bAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DKJOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI>
t:drie keer ¤	h>DMJ;
t:du # au	;E8HaK
t:du {x} #	SF4GGY
t:du {x} .	EOA=Hd
t:du {x} :	IACK:a
t:du {x} au	?GUG1a
t:du {x} ⏎	;1r:C<
t:dublin # :	INEM3m
t:due # ⏎	=GFK7g
t:due : #	TEBLa5
t:due : ¤	8P?L2l
t:due amount ⏎	R1CIFT
t:due by {x}	ELCNLa
t:due date :	_2)Eb9
t:due date amount	x4KLI.
t:due date flat	c?MOGA
t:due date of	6LCK@m
t:due date {x}	"<7GV~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZACO
t:due in your	5DHN<n
t:due on :	iJAN@:
t:due on the	kHKON7
t:due on {x}	^JIN^=
t:due to be	=M6M9p
t:due to you	1B>J<s
t:due {x} .	5D?NDo
t:due {x} :	kOOPO6
t:due {x} paid	=MOOOd
t:due {x} {x}	>HIMLc
t:due {x} ⏎	P?-H_R
t:due ⏎ {x}	vACKF*
t:dura hasta el	AMa@<M
t:duración . el	A=VIDT
t:débit crédit ⏎	CHHMHg
t:délai de paiement	T@BGaF
t:délivré le {x}	FKeLG>
t:día de pago	dJKKN<
t:dû # ¤	r=>JK/
t:e # #	aG?NGE
t:e f .	MIWL@O
t:e termina il	KNaMID
t:e trimestre #	YW=MHE
t:each . ⏎	fNHLI:
t:each on these	fEKOL=
t:each payable by	bLOOO=
t:een jaar verlengd	KNAb@D
t:effective date :	:HOIE]
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	AIWL:[
t:ein sepa lastschriftmandat	EHMKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF8
t:eingang ihrer kündigung	NN?ILc
t:el # y	X;>K>X
t:el banco el	BeAJEA
t:el importe ante	XLHD>O
t:el recibo de	IIDGBa
t:el tejado sr	bGLLL?
t:el {x} .	SR=H]G
t:el {x} ;	S]99XI
t:el {x} el	:BGMGh
t:el {x} hasta	:LT;DZ
t:el {x} y	CaT=;O
t:el {x} ⏎	M8G2UY
t:emessa il scaduta	>HKONf
t:emisión {x} ⏎	gG5LIB
t:en cour jusqu'au	MMrFH.
t:en cualquier entidad	IDIIGa
t:en la app	ZG9d3F
t:en la calle	FM?K?g
t:en la cuenta	b^2:,F
t:en la junta	:GCJ^O
t:en met {x}	<;7a:n
t:en recepción o	OGBZ;V
t:en su cuenta	LWN>3U
t:en tres pago	aSMOK9
t:en troi fois	b2EJEI
t:en une fois	X_FK?C
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCJAn
t:end date :	>JWHIO
t:end of its	GNaNOE
t:end of the	WHB_<M
t:end on {x}	8LeRC>
t:ending # on	aR5KGF
t:ending # will	DaRNND
t:ending # ⏎	=cYMD=
t:ending in #	EbAHLG
t:ends on {x}	^A<QDN
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;JLLGc
t:entre el #	X;>K>X
t:entre el {x}	CFCODh
t:entre le {x}	?<=J]R
t:entro il {x}	P5+<Kc
t:er bijna op	@;aF=P
t:er ist fällig	e8HMIC
t:er pago #	H]OOP6
t:er versement #	K@LNOX
t:ersten neuen abschlag	KbMKH?
t:erteilen . wir	EGLKKa
t:erteilt . bitte	g=JKC=
t:es de #	YJ@]FB
t:es el {x}	XF@Ha?
t:es sind zu	aNOPP@
t:escrito hasta el	GJ;RaI
t:est garanti jusqu'au	GG=L@i
t:est valable jusqu'au	DLoIW.
t:estimat tax ⏎	mEOOM6
t:estratto conto al	IFGLJb
t:et main d'œuvre	ADnE83
t:eur # by	iKCMEC
t:eur # ⏎	hS=C96
t:eur . ⏎	SR@XCH
t:eur ⏎ due	bIMNC;
t:eur ⏎ zahlbar	H@JKJZ
t:eur ⏎ échéance	[X6KK6
t:euro # .	oD5D>:
t:euro # ⏎	y8-D=.
t:euro . ⏎	SBO=DV
t:exces ¤ #	=IaNOU
t:exigible le montant	fJKLM:
t:expedición {x} ⏎	;CjI=8
t:expiration date :	@FMIEW
t:expiry date next	VA?JDP
t:f # #	C=RI;a
t:f # ⏎	AL?OMj
t:f . rozeboom	EKCMAj
t:f . ⏎	_I>LJF
t:factura # #	CJLNKb
t:factura n #	AIGOMf
t:facture # #	<IIMLk
t:facture de #	aZMNM:
t:facture de régularisation	HIFNKc
t:facture du {x}	WD<JF]
t:facture vers le	IGLMHc
t:facture ⏎ échéance	kB:NM4
t:factuur # #	K7:KGg
t:factuur # datum	@LEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	T>SGCO
t:factuurnr . #	<M@OLh
t:faktura # ⏎	i?ELG9
t:faktura ⏎ datum	'JGIDy
t:fall due on	eE2I;E
t:fall to be	hNWMJ4
t:fase # {x}	FLFNIc
t:fattura # #	@EGNLk
t:fattura # del	TF8LHZ
t:fattura n .	X?CNMT
t:fatura tarihi :	eA5E;A
t:fecha concepto cargo	CC?LLh
t:fecha de compra	<G_LDM
t:fecha de emisión	bB3JBQ
t:fecha de nacimiento	HLBMHg
t:fecha de vencimiento	]3N=9L
t:fee for the	GbCNLE
t:fee letter of	aJLNMB
t:fee of ¤	P=FLEX
t:fee ¤ #	;XUG=Y
t:fees ¤ #	SaGJH3
t:ferien geht es	HK@JHc
t:fermé du {x}	LL8NKj
t:festgesetzt # ¤	s@KMK-
t:fill in the	ENJMb>
t:fin de la	;B[B:P
t:fin de validité	HLgLL9
t:final balance ¤	T<EMJY
t:final date for	cIAJ[8
t:fine if paid	hMJON9
t:fine of rs	hLDNE:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	RJJX?N
t:fino al {x}	VW6A@Y
t:first aid certificate	ELaL=G
t:first half ¤	X=NNKL
t:first installment ¤	fOPPO;
t:first of each	a:ENOR
t:first payment :	fFNOM<
t:first payment due	K<NOM[
t:first payment on	eDOPN=
t:first time on	P]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	FMBMIa
t:flat # #	AM9NIl
t:flat garage total	c?MOGA
t:follow : ⏎	s@KNK1
t:for # #	eIbMI4
t:for # days	.HMJ?g
t:for # month	-:hL8Y
t:for # on	CMENaF
t:for # year	5H@G@l
t:for # ⏎	:K3J?p
t:for : callum	<HAMDk
t:for a fixed	JMkBG6
t:for a new	9L_D8U
t:for a year	4^ZZU.
t:for another year	9C0k3[
t:for good on	bELI<G
t:for it on	SaCMED
t:for jury service	KN>MWN
t:for one year	:KgJI=
t:for payment :	dDBLAB
t:for payment by	?MNOKb
t:for the first	PD8I[S
t:for the fridge	EMFLaB
t:for the new	=H?KaW
t:for the next	9_?aER
t:for the period	9JIIBb
t:for the price	AL3K@q
t:for the quarter	_J@HFH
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
t:for you until	bL^IV*
t:for your book	WJLMj9
t:for {x} and	bI@MM@
t:for {x} to	/H4MYa
t:for ¤ #	70"^Gq
t:forfaitaire # ¤	iLHJN:
t:forma de pago	Kh<G?G
t:fr # #	5:BJAr
t:fr # tn	LMaMJC
t:fr . #	b_'>,B
t:frai de #	1I<IAt
t:frai médicaux #	<@bKHF
t:frau mag .	DH9LGj
t:frau ursina caduff	LMCMMa
t:free . ⏎	HM<MaS
t:free cancellation until	DG;4ZQ
t:free of charge	@FYDSL
t:fri {x} mon	GIIM6k
t:friday {x} .	9JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gLFNMG
t:friend of the	:AaLEL
t:from # :	9>bFNH
t:from # am	8J=MDj
t:from # pm	CK=MKb
t:from # to	;G:KgB
t:from to ⏎	EIbMC@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@JFK
t:from your account	W]>JHB
t:from your bank	I^@QFE
t:from your card	cA4EEL
t:from {x} #	IMlK:7
t:from {x} .	fEBD?N
t:from {x} and	EKZJ?Q
t:from {x} so	bMXMD;
t:from {x} to	JBfEBD
t:from {x} until	:IKFTV
t:from {x} up	BMhLI;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OJC4s
t:fund ¤ #	cAELCA
t:fällig am :	B7^I1S
t:fällig am {x}	^5EMIO
t:fällig gewesen am	0@GNHq
t:fällig werden :	Q]6F73
t:fälligkeiten : ⏎	ehBLA'
t:für # ¤	9YBV9]
t:für das jahr	a<ABIJ
t:g # #	>FaKFM
t:galette des rois	;IDIWY
t:garage total ⏎	c?MOGA
t:gas safety check	IL9N_J
t:geb . {x}	<AUI8a
t:geboren am {x}	KNCNEc
t:geboren {x} ⏎	IK<NMh
t:gebühr # ¤	a<IZDN
t:geht es am	HK@JHc
t:gekündigt wird .	;GZN7O
t:geld nicht bis	aM=AKN
t:geldig t m	BGP=9T
t:geldig tot en	JNCKIa
t:geldig van {x}	MNoKK3
t:gesloten op {x}	LNENFb
t:get it to	[MDCS@
t:get one free	JN:NCg
t:gewesene folgebeitrag ist	?MKNI]
t:gezin bakker omschrijv	<LLOMe
t:gilt noch bis	HGeFDD
t:go out on	HD4M@f
t:goed om te	HIBBCf
t:goes back to	9HGMEh
t:goes off on	3i9KED
t:goes out of	FgHMN5
t:goes out on	d8-LIH
t:good up to	>C[JCO
t:gst ¤ #	3WGNMb
t:guarantee on your	ELjNK6
t:guten tag frau	GKCKFb
t:guthaben # ¤	7?GIHj
t:guthaben von #	5KIKLk
t:gültig bis :	FJjKK=
t:gültig vom {x}	HLjIC8
t:h # #	^LeLJ6
t:h # h	AL=NDn
t:h # ⏎	ME5ALa
t:h . ⏎	CJXFc8
t:ha tempo fino	eDILDE
t:haben wir am	?E^GGP
t:haftpflichtversicherung wird der	/LLNMp
t:halbzeit . die	GLFKaB
t:half of the	aI@I4T
t:half price until	HMFM?^
t:half price ⏎	@MBIJb
t:half year from	MJ<ML_
t:half year to	_GYIC@
t:half yearly charge	@CHNMg
t:half yearly in	DKNNNa
t:halten wir uns	@FF?TX
t:hanno tempo fino	3L:G:m
t:has been cancell	CM?KMh
t:has been extend	GMeHG=
t:has been receiv	bMD[5@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI:[
t:has to be	lDAaa"
t:hasta el {x}	D6=8Za
t:hasta las #	:HpI=8
t:hasta {x} ⏎	M<UARK
t:hausratversicherung ⏎ beginn	JNaL<Q
t:have it by	OF-TJ_
t:have not receiv	>NMNJd
t:have the money	ONAC;]
t:have the ¤	pMJJD4
t:have this by	hMIKV>
t:have to be	RMaXO2
t:have to pay	UM:GCU
t:have your check	pNGK71
t:hear from you	*AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	EJGMKb
t:het bedrag van	a1KNMK
t:het ons weten	HK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	]H>MCQ
t:ho # #	GNeMJ>
t:hogar # #	GDDNNf
t:hoja de la	JJJL;i
t:hold it until	UG4JOY
t:hold the date	jMLON7
t:hrs . cerrado	KKDMHa
t:höhe von #	Q?FLHX
t:i # ¤	;<kFCC
t:i e .	W][IB4
t:ich bitte um	^MJIR>
t:id : #	GMEOKd
t:id : de	@E>N?d
t:if it is	aJNKBC
t:if it isn't	GKbA]>
t:if the money	iOEHC;
t:if this is	lLBDR2
t:if we don't	>HWQa:
t:if we have	eJHH;D
t:if we haven't	XKaA?;
t:if you book	8LBG8p
t:if you can't	AND:j=
t:if you do	IJ>gDR
t:if you don't	ALMg6C
t:if you have	9L[=RX
t:if you haven't	;I=aMM
t:if you order	?M7E9o
t:if you sign	FNIJ>b
t:if you want	EL_^<>
t:if you'd like	YDQL];
t:if you'd rather	YNG_=@
t:if ¤ #	W@:A=X
t:ihn ab am	:bIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	]R>LI<
t:ihre anfrage vom	LNFNHb
t:ihrem konto ab	>bNNOC
t:ihrem konto ein	DeHKK9
t:ihrer haftpflichtversicherung wird	/LLNMp
t:il certificato medico	HJOI@Z
t:il cimitero chiude	BL?KBf
t:il contratto dura	MNeLN:
t:il contratto scade	NMcML@
t:il contratto è	KLg@F=
t:il importo ⏎	:GMOMi
t:il scaduta il	>HKONf
t:il suo abbonamento	FEbC=H
t:il tuo abbonamento	L@KCCa
t:il {x} .	MMI:aK
t:il {x} ⏎	LFC7hD
t:im monat .	F;YIVQ
t:im monat ⏎	UMaY8@
t:imola lugo ⏎	MLcMK>
t:importe # ¤	B^*GDa
t:importe : #	ORYF=H
t:importe fecha límite	G?aLJI
t:importo da pagare	l@MON6
t:importo ¤ #	Xa;HD?
t:importo ⏎ #	]-BF;I
t:in # payment	fBNOO<
t:in . ⏎	W]?K:F
t:in a #	ENGOCh
t:in advance charge	DKNNNa
t:in assemblea il	gCJNE;
t:in by {x}	MH4ISU
t:in conto il	IaKNI@
t:in corso dal	GHdIH@
t:in de app	DMCc9O
t:in de week	GJEL<d
t:in die zweite	GLFKaB
t:in drei teilen	MA@EE[
t:in drie keer	XdDKF-
t:in een envelopje	aLAI:O
t:in force since	LN?OMb
t:in force until	FKPI@W
t:in full by	cJ>IAI
t:in höhe von	Y>@KES
t:in one go	nF?LA6
t:in our hand	WLJ[<G
t:in respect of	=N[ONR
t:in the book	SLBMc>
t:in the draw	CNIOMa
t:in the hall	INEM7m
t:in the office	QK@TVI
t:in the post	8JDKTd
t:in the shop	WK5HVL
t:in the week	2G]K:T
t:in three instalment	@JOOPa
t:in tre parti	S?EMFU
t:in twee delen	TRFH;K
t:in two part	T@?MIV
t:in writ by	=J2]QW
t:in your account	#==HTs
t:in your area	KLGLAc
t:in your bank	)49I2~
t:in your name	@LgL[7
t:in your road	DM=NaU
t:in your street	IOEOIa
t:in ¤ #	OBcME@
t:inc . ⏎	BMGMJd
t:ingangsdatum {x} ⏎	B>pE>2
t:inicio : {x}	9GKH>[
t:inicio {x} ⏎	AGlHB5
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	<KOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	g<INMI
t:instalment # of	P7?KIW
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNE:
t:instalment due date	b7MONE
t:instalment of chf	bLOOO=
t:instalment of ¤	F5HMMc
t:instalment will be	,_CLH_
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n=BIJ5
t:instead of {x}	YJ:KF]
t:int . #	V8=IDU
t:into your account	-?ELac
t:inv # ⏎	[<CK@L
t:inv no :	BKFLDk
t:invoice # #	7MFNFp
t:invoice # due	1KMNEp
t:invoice # ⏎	P@AI<U
t:invoice date :	aJGLJJ
t:invoice date {x}	cMHOG?
t:invoice no .	3LFMMz
t:invoice no :	2KKMCr
t:invoice number #	pLIML1
t:invoice ⏎ date	;LJNHj
t:invoice ⏎ due	~FFL?"
t:ip # server	BGHNNc
t:is book for	OB1JQY
t:is clos on	:L:N;p
t:is due by	GaPIa&
t:is due for	7DaI>L
t:is due on	W90KaJ
t:is due to	0HhH>N
t:is enclos .	dK=NIX
t:is fixed for	GN=NaI
t:is for one	=KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINGb
t:is good for	?NoLD2
t:is good through	9LaOLO
t:is good until	<K]L^:
t:is held until	UJ5MFX
t:is made on	YL=MJU
t:is not a	:I=I8m
t:is now due	dLJOL@
t:is on its	>ICL<j
t:is on the	WK:NaF
t:is on thursday	CKYDc;
t:is on {x}	AI>I@g
t:is over on	D8_HAL
t:is paid by	jL=LL<
t:is paid in	hMHNL8
t:is payable on	BLDNKb
t:is ready .	4bGMc=
t:is to be	~D,H0,
t:is up on	%?fD7J
t:is your until	=OnLE5
t:is ¤ #	gD)A(M
t:issu : {x}	]I=LTC
t:issu {x} ⏎	cBKEQC
t:issue date :	CLFNIe
t:issue date expiry	VA?JDP
t:issue date {x}	aITMFD
t:ist am {x}	1JX@Ic
t:ist bei uns	CMDHEa
t:ist bis zum	QNADbD
t:ist fällig am	k6CLD=
t:ist vom {x}	GMAMFa
t:it . ⏎	CG6J2o
t:it back by	FK>BWY
t:it by {x}	=G>IOh
t:it can be	8MiI6F
t:it ends on	FIoPC1
t:it has to	ZMID4S
t:it in the	ZK@EOH
t:it in your	/JEK<q
t:it must be	BL7DfP
t:it no later	cK:7a5
t:it off by	N;GGXY
t:it on {x}	;L]K:^
t:it out by	LK?F9a
t:it reach us	oNHE:8
t:it runs out	EMeMM?
t:it should be	>NINDe
t:it stop on	8M]HMM
t:it to me	hNFJ9>
t:it to the	TK9K;g
t:it to us	SL??b1
t:it to your	W?ANHR
t:it up by	jM9J;@
t:it was due	6MHNFj
t:it will be	0?RI8]
t:its end on	EMlLL7
t:iv trim .	DKIMLa
t:jaar tot en	KMXG=R
t:jaar verlengd .	MNBa@E
t:jeweil # ¤	QcFLI8
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOJg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAV@8Q
t:k # ⏎	;E>N=o
t:k . ⏎	ELINEa
t:kan t m	>G:cNJ
t:kan tot en	MK)[g%
t:keer ¤ #	hTAIH4
t:kindly let us	aLCHQ:
t:kl # ⏎	@KaKFK
t:konto ab :	>bNNOC
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fDFKG>
t:krijgt van ons	@EBH[Z
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	>AIONf
t:kundennummer # #	BHCJFf
t:kyle renshaw born	LJ@MIc
t:können sie bis	1NV3e5
t:kündigen sie bis	AN:g@@
t:l # #	INFNKa
t:l'eau sera coupée	LMKNCa
t:l'élève : adèle	BJJMGd
t:la cuenta de	g^:H?/
t:la cuenta del	i@AG;L
t:la cuenta ⏎	FLAIKd
t:la date du	Z?YFBE
t:la invitiamo a	bMGJID
t:la junta del	8EAIQ]
t:la junta extraordinaria	ELGNCc
t:la ley #	GF9DGk
t:la preghiamo di	dIDD<I
t:la prova di	@WfJC7
t:la période du	FLKOLa
t:la période en	NMdLJ:
t:la somme de	JEKJMa
t:la sua patente	LM@NJc
t:la sua polizza	MLfNM:
t:laat het ons	CIW[I7
t:landlord gas safety	MMENLa
t:las # :	9H_@IQ
t:las # h	@L^LBI
t:last date for	aGXKc*
t:last date without	aNGMGB
t:last day :	4JQB=Z
t:last day for	W;I>KP
t:last day of	)Fa=2Q
t:last day to	C@.[o3
t:last day with	=MPI;a
t:last day work	GM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKE=
t:lastschrift {x} {x}	BbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OD<h?=
t:later than {x}	EJCKLe
t:laufzeit # monate	=Y]XC3
t:le : {x}	3Zc::F
t:le avant le	UL9[R7
t:le compte de	_?DH9V
t:le feste .	IMFNCb
t:le goff ⏎	EMJO;k
t:le montant ⏎	fJKLM:
t:le rogamo que	dJGKG?
t:le {x} #	H]aLA7
t:le {x} .	SDE@XR
t:le {x} le	QaLMF@
t:le {x} ⏎	N/N[:X
t:lease : {x}	IE9LEk
t:lease begin on	KNaMGC
t:lease expir on	NOaH]4
t:lease is up	?LRMJT
t:leav us on	8F?FDl
t:leav your account	ga>HI&
t:leav your bank	eHCFa1
t:leave your bank	9jELM7
t:left . ⏎	BFHM<a
t:left : #	<KZJZ1
t:left on your	T[SNI<
t:left us on	JMFNIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	[[A?@E
t:let me have	LNIIa9
t:let me know	<N<HdG
t:let us have	lI8?R)
t:let us know	9JQZLL
t:letter of {x}	^I>LJJ
t:libellé débit crédit	EHKNJc
t:lieu de #	>dDIHD
t:liever niet ?	9HTl+4
t:limite de paiement	bB<GKD
t:limpieza parqu serenazgo	QaIHF=
t:line . ⏎	JMGNMb
t:llega hasta el	LMdIH=
t:lodg with the	ME?LRY
t:look after your	BFQL?W
t:look at your	?J?N8n
t:look for it	PGCL<a
t:look forward to	QMFIaB
t:look out for	J?9H1g
t:loonstrook periode #	HO@MJe
t:loopt af op	F2fGCH
t:loopt t m	;GT86U
t:loopt tot en	XJaQ>?
t:lr # kxd	?LYM<T
t:lugo ⏎ validità	MLcMK>
t:läuft bis zum	KNrDK0
t:läuft noch bis	IM@LKe
t:límite de pago	XA=FHP
t:líquido # ¤	>CKMMe
t:líquido a percibir	DGHNKa
t:m # ⏎	LC>MCd
t:m . et	:@<LDp
t:m . on	TGeI8?
t:m . ⏎	>HOS^F
t:m n .	M@LKEY
t:m n ⏎	fIKMM;
t:m {x} ⏎	D?Y@8V
t:maak het bedrag	hHILH<
t:may use the	JOaM@I
t:me have it	FOJKd9
t:me know by	<N<HdG
t:melden sie sich	?NG<k8
t:member # #	FJ6JGn
t:member since {x}	INaKIA
t:membership has been	>KPHLX
t:mensa # periodo	aDCNNC
t:merci de nous	]KAYL?
t:mese . ⏎	8E9d2Z
t:mesi . ⏎	IB?FNa
t:met een jaar	HM:f>?
t:met {x} .	B>?XZV
t:meter # #	HNGOKa
t:mietprei # ¤	bENNN?
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	H2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mit ablauf des	?JCICc
t:mit einer frist	:I[UF8
t:mo {x} do	GKHNJb
t:mois . ⏎	=8(d;]
t:mois de décembre	DGCMBj
t:monat . wir	:EFHa_
t:money in by	aOKMDE
t:monsieur ⏎ votre	HCjI=A
t:montant # ¤	K[6HGI
t:montant : #	DN8HH^
t:month . the	9JSa]6
t:month . ⏎	IA1ACn
t:month commenc {x}	BMjNN6
t:month ¤ #	j=@HHE
t:monthly service fee	>IELMf
t:more due on	jILON9
t:mot avant le	ALGWY4
t:mot runs out	LMfNL:
t:moved out on	IO;OMg
t:movimiento de la	FLAIKd
t:mr b .	=G>LDh
t:mr t .	KILNAg
t:mrs a .	ML=NKf
t:mrs p .	MKHNKa
t:ms r .	ML?OLd
t:mump röteln #	EJAMEi
t:muss bis zum	UNAaE>
t:must be in	qK9>a)
t:must be lodg	AN[J^4
t:must be paid	aK=LAH
t:must be receiv	^J=BUB
t:must be with	AF1YQ]
t:must have it	SJ=a9J
t:must have left	9MkA3G
t:must have your	LI8[XG
t:must pay the	BNGMGb
t:must reach the	6DGaWI
t:must reach us	KG<@XX
t:must tell us	GN:U[?
t:mutuelle des troi	HKEMJb
t:muy tarde el	D>QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@bKHF
t:ménage de #	X@CMGR
t:müssen nicht tun	?a?EFU
t:n # #	BBAE?m
t:n # ⏎	[8[F5L
t:n . #	AMPHAa
t:n . osei	XD>ILL
t:n º #	/5PHCd
t:nach den ferien	<G9G7p
t:nachzahlung # ¤	l4?D?P
t:nata il {x}	JK>N7j
t:nato il {x}	IJ<M;k
t:nd payment on	hENOL@
t:need it by	kNBG;@
t:need to be	PIf?R*
t:need to know	CJ[b9?
t:need to pay	GI?IEa
t:net # days	eJHMH<
t:net # ⏎	k@SK:8
t:net pay #	.:_MGg
t:net à payer	SO>KCQ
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
t:next payment due	TZ<IBK
t:next scan is	3FFLR]
t:next schedul read	7>@GBm
t:nicht . ⏎	>L8HUa
t:nicht bis zum	RNA]J@
t:nicht tun .	DaBWD@
t:niet betaald .	hLMLJ9
t:night from ¤	DLKNJd
t:no # #	;FaL<O
t:no # ⏎	BDWI@P
t:no . #	FCeCKM
t:no . :	=KGMJi
t:no : #	4H:J9}
t:no cs #	BMJNMc
t:no earlier than	:NbB5]
t:no hard feeling	8J>jV7
t:no later than	Z?EaT>
t:no longer be	@LVMIO
t:no más tarde	[HDKa?
t:noch # ¤	TD>E@U
t:noch bis zum	=Ga@2V
t:noch bis {x}	EG=K@m
t:nog niet betaald	cLBKHD
t:nog te betalen	L:BLLY
t:nog tot en	FLhZ<-
t:non oltre il	TEFW<R
t:noon on {x}	UNBY<X
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	FL<p2>
t:not have to	6M>GDj
t:not later than	OEP8VN
t:not paid by	SM?LIS
t:not receiv it	>NMNJd
t:nota # #	O@NOOT
t:nota di credito	FILOMb
t:noth to pay	4GDM>r
t:notice . ⏎	Ra9J5Q
t:notice date :	IMHHJa
t:nous au plus	7L4gIF
t:nous avant le	6L8[V>
t:nous avon bien	FHIJ@e
t:nous faire parvenir	cHLGGC
t:nous vous remercion	aKECZ9
t:now ¤ #	LA[Eb8
t:nr . #	'>]DKa
t:number # #	fGOID@
t:number # ⏎	^DVK<F
t:number . ⏎	:MBNKk
t:number : #	PHHJ?X
t:number ending #	AKLNJb
t:nur # ¤	BI7G;k
t:nur noch bis	9Ga>9S
t:nur vom {x}	KO@NKe
t:nº # #	>DHNMe
t:né le {x}	?KTLFT
t:o # #	ZI;KAT
t:o . box	GJ>JHe
t:o b .	FM5LJm
t:o por transferencia	XG@EEU
t:of # %	QJOJ:S
t:of # :	]H9LBN
t:of # is	VL8MIS
t:of # minut	:G>MEm
t:of # month	HMiMM<
t:of # on	8b;NMP
t:of # was	GBJONe
t:of # will	UA9ME[
t:of # ¤	_6BMNI
t:of # ⏎	p<GC.?
t:of birth :	JNDNIf
t:of birth {x}	JODOKb
t:of chf #	bLOOO=
t:of each month	;_=LHU
t:of eur #	eNMNG@
t:of expiry :	LNeON=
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
t:off if paid	=JILLd
t:off on {x}	>E@J<q
t:off when you	JMANNb
t:off your card	LV6C=Z
t:offen # ⏎	;??LEf
t:offen . ⏎	hEYI=:
t:offic are clos	CNGNJb
t:office by friday	eOI?3Z
t:office no later	RN@W:S
t:office of the	=L>L>o
t:og link ⏎	BK@K_O
t:ohne abzug bis	aNLJKB
t:om # uur	AC<KHd
t:om te weten	HIHACc
t:omschrijv vervaldatum voldaan	<LLOMe
t:on . ⏎	W@@JB^
t:on : {x}	FIAG(k
t:on account #	a=OPPI
t:on account for	eLNOKA
t:on account ¤	aENNHF
t:on file :	=AIMLa
t:on its way	4ZCL<d
t:on or about	@YAL<b
t:on or after	*SCE@u
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	bMMNM?
t:on sale until	LNDLEb
t:on the back	_B?K>L
t:on the day	SFBL@W
t:on the first	q5;IB9
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM@L[M
t:on these date	fEKOL=
t:on your account	?9gJAI
t:on your bill	V[EON>
t:on your card	21aE6b
t:on {x} .	I6POVS
t:on {x} :	HFSL@Y
t:on {x} ;	L=1?U_
t:on {x} and	PPTI-W
t:on {x} at	@ESGOY
t:on {x} for	PK5_;Y
t:on {x} or	BKGILd
t:on {x} so	[I]J3A
t:on {x} to	D@nNF6
t:on {x} will	RC]M>K
t:on {x} with	7IaLBF
t:on {x} {x}	RV9K>W
t:on {x} ¤	]G^MM5
t:on {x} ⏎	FU_8QB
t:on ⏎ #	.;NLCn
t:one line .	JMGNMb
t:ontvangen ¤ #	:CEHLg
t:ontvangt ¤ #	;ILLKe
t:op # en	EFEM>d
t:op je salari	GmGF=4
t:op onze reken	bD<E<O
t:op uw reken	75UEIa
t:op {x} .	f6'3aH
t:op {x} {x}	XCBL<_
t:op {x} ⏎	W?V4X@
t:open balance #	;JIMGj
t:open balance ¤	:GJOOg
t:open ¤ #	_GFK@G
t:opzeggen kan tot	FK;g7O
t:opération débit crédit	EEIKHe
t:or after {x}	HNYL:Z
t:or before {x}	OC1<4d
t:or just after	LS<GDU
t:order # #	HJHOGe
t:ore # :	HJOX9R
t:ore # del	=AgABF
t:ore # ⏎	<FIE1k
t:other ¤ #	g?INH@
t:our account by	gJFFC=
t:our hand by	QMK[=K
t:our record show	NMbL[7
t:our ref :	BKINLc
t:our ¤ #	R<>MNV
t:out . ⏎	CL?LSb
t:out for the	WB<K;a
t:out in balance	DIIMJe
t:out of date	DKoNH1
t:out of service	MO?OMc
t:out of the	3HJDo5
t:out of use	;G1IEm
t:out of your	Mh5GHB
t:out on {x}	aGDDY?
t:out paid in	BEOPOa
t:overzicht gezin bakker	<LLOMe
t:overzicht van uw	W5DLKX
t:owe you ¤	2JHLHo
t:owe ¤ #	fAFHEB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	^:FD[(
t:p # #	AJCNMd
t:p . a	<CaD@I
t:p a .	M@RICS
t:p m .	T>7cYB
t:p o .	GJ>JHe
t:p s .	?DIN@i
t:paga entro il	eIKMI>
t:pagabile fino al	kK;C?5
t:pagar # ¤	aX;C?7
t:pagar ante del	RABK9]
t:pagar ¤ #	X[=IF6
t:pagare entro il	aIFI?K
t:pagare entro ⏎	l@MON6
t:pagare ¤ #	RQ?>HR
t:pagata . ⏎	aLGGDJ
t:page # of	RA"H=g
t:pago # ¤	H]OOP6
t:pago de ¤	d=KOJC
t:paid . ⏎	cL:KX<
t:paid by :	bOKON<
t:paid by card	;<FICl
t:paid by the	1NENJp
t:paid by {x}	_GXG@B
t:paid for by	JNDM>]
t:paid in advance	dO@H5P
t:paid in balance	BEOPOa
t:paid in full	@GhJAC
t:paid into your	>IJNNe
t:paid no later	aNKJI@
t:paid on or	fNIIL@
t:paid out paid	BEOPOa
t:paid to you	0J8JDx
t:paid up to	=NmIH6
t:paid with thank	?NKOLb
t:paid you owe	ANNONa
t:paid ¤ #	&=QI:v
t:paid ⏎ #	Q>ELHT
t:paid ⏎ balance	wNOPN*
t:par carte le	>H8I=k
t:par mois .	<<*a3k
t:para el ascensor	bIMJJ>
t:para el tejado	bGLLL?
t:para el {x}	DE8FYR
t:para evitar la	[L>aC9
t:parent portal .	bAKMKC
t:parqu serenazgo total	QaIHF=
t:part and labour	=LWHDO
t:part due date	c?MOGA
t:part eur #	bLDNHI
t:part {x} ⏎	XA8GCP
t:parvenir avant le	SN=PPN
t:parvenir pour le	THJN3a
t:pass on to	?KGOCh
t:pax s ⏎	INLOHa
t:pay # ⏎	/:aNGe
t:pay : ¤	s>OOG0
t:pay as follow	rAKNL2
t:pay at the	iMKL<>
t:pay by :	fEGM_3
t:pay by {x}	DGIKbJ
t:pay no later	lLJFI:
t:pay on or	jHILM<
t:pay period :	FMGOOa
t:pay period {x}	<F>MJp
t:pay the first	QaOOM8
t:pay this amount	iGBKE;
t:pay this by	dNLNM<
t:pay within #	>HdMGY
t:pay your premium	ZMfOK5
t:pay ¤ #	fA?H=I
t:payable au plus	wLHEG,
t:payable by you	wHKNB*
t:payable by {x}	=I^NA^
t:payable in two	aKLNJ8
t:payable to you	*FCLEs
t:payable ¤ #	a8DL=U
t:payer # eur	j?FAC9
t:payer # ¤	OP=D<V
t:payer # ⏎	P8:LEY
t:payer au plus	XGGB<U
t:payer avant le	];=EBP
t:payer pour le	S=GH]M
t:payment . ⏎	aGGNME
t:payment : {x}	AGGNEc
t:payment : ¤	n<OON5
t:payment date :	4FMONm
t:payment due :	F2AL@a
t:payment due date	Q/DKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	KbFNF7
t:payment must reach	BIF5/g
t:payment on account	o5LMF8
t:payment on {x}	JDCMCa
t:payment to you	,?GKDw
t:payment will be	7[DMC^
t:payment ¤ #	Cd?F<M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLFLKA
t:penalty ¤ #	qEKNG4
t:pendiente # ¤	jBFJD:
t:pendiente desde el	[GFK@R
t:pension ¤ #	5<JKNm
t:per altri #	G[YF?D
t:per child .	JMKHaB
t:per la disdetta	EJ=eI=
t:per lastschrift {x}	AbILL?
t:period : {x}	<HaG@N
t:period from {x}	MOjNM7
t:period {x} to	T=aFGC
t:period {x} {x}	X?6KKZ
t:periode {x} t	FN9KKl
t:periodo de facturación	EN?NLe
t:periodo in corso	C?UNER
t:periodo voluntario :	[F9IHL
t:periodo {x} al	GLENMb
t:pièc et main	ADnE83
t:più tardi il	QCBPb>
t:plan ¤ #	Ka>ZBD
t:plazo de ingreso	kJILM8
t:plazo de pago	[IDL_>
t:plazo hasta el	mKAG?3
t:please bring the	YMJMc3
t:please ignore the	3MEMAo
t:please let us	nNDM;>
t:please pay :	eIONO@
t:please pay as	rAKNL2
t:please pay by	fDKKV8
t:please pay it	]K]NJ?
t:please pay the	p^MNH)
t:please pay within	6JfOM_
t:please pay your	fIeOH0
t:please return the	XOKIY=
t:please send us	cKJILI
t:plot # b	@K6LGp
t:plus tard .	JFDMEd
t:plus tard le	O?GTNP
t:pm on {x}	;J<Z=d
t:policy effective date	DM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	9KGMLg
t:policy period :	LLaHFB
t:policy period {x}	XMsLM,
t:policy start date	HOaNGA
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
t:post to you	?LZJ8V
t:pour # mois	?A4_C]
t:pour la période	GMLONa
t:pour le {x}	[=>E^@
t:pour un an	8QSR>T
t:precio garantizado hasta	=LQA9Y
t:premie ¤ #	8HZ_EH
t:premio ¤ #	=7EKMn
t:premium ¤ #	RY[DB;
t:prend fin le	<EgGCA
t:present cover runs	LOdOO<
t:prestation période montant	CHLONa
t:preventivo # approvato	gCJNE;
t:previou balance ¤	6BMMKl
t:price of #	CMDLAb
t:price of one	EM?MAf
t:price ¤ #	cQ[UI5
t:prima # ¤	C@=bCJ
t:prima . ⏎	KK>JBf
t:prima rata #	H:ILLa
t:prise d'effet :	AHbMDD
t:prochain prélèvement :	aIEJ@K
t:prochain versement :	9:DM<l
t:prochaine facture vers	IGLMHc
t:promoción válida del	KM@NMc
t:property tax ⏎	nMJMI0
t:prossima consegna cialde	KKFMCd
t:prot . #	GHFOLc
t:prélevé sur votre	JcOOO>
t:put it right	aNIL>H
t:période : du	JW9NL]
t:période du {x}	JK8NLn
t:période en cour	KKaGHE
t:période montant ⏎	CHLONa
t:póliza hogar #	EB9MNm
t:quarterly tax ⏎	iINNJ7
t:que vous avez	CF@I=g
t:quota ¤ #	9AZIIa
t:r # #	kC>C.D
t:r # ⏎	SL?F5[
t:r . adeyemi	4lHIC6
t:r . ⏎	.B7JU[
t:r l .	AJENKi
t:rata # euro	F=KLK_
t:rata entro il	cKKKBA
t:rata fr .	KbHNL;
t:rata scadenza importo	b/CF:C
t:rata scaduta il	?HJOKc
t:rata ¤ #	aHLIEF
t:rate # %	R>TIEN
t:rate # ¤	eFKLN>
t:rate of #	<JJMI_
t:rate on your	8I_MJH
t:rate ¤ #	=:LKIg
t:raten zu je	hGKNI;
t:reach the secretary	?G@UbA
t:reach us .	gKAID>
t:reach us no	cNG>X8
t:reach us on	6IAHEq
t:reach you by	/I6B7v
t:read date ⏎	BFDHIb
t:receipt no .	HNJOMa
t:receipt no :	GLGOEf
t:receiv it by	>NMNJd
t:recepción o por	OGBZ;V
t:recevrez # ¤	:CIHGh
t:rechnung # #	3?@KHs
t:rechnung # vom	:IINKi
t:rechnung nr .	QH5LHY
t:rechnung vom {x}	P><IA^
t:rechnung ⏎ fällig	r29LF2
t:rechnungsdatum {x} ⏎	Ra:E<J
t:rechnungszeitraum : {x}	Q>=G?Y
t:recibo de #	Q;JKLa
t:recibo de salario	IMGOMa
t:ref detail debit	DIJOKd
t:refund ¤ #	G@GG=b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	GMFNLa
t:relevé de compte	EEDKCf
t:remain balance ¤	fOOPO<
t:remain ¤ #	UH]MA6
t:remind you that	RMeKH8
t:renew automatically on	G>W@LW
t:renew for a	FODaEH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>G>
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:D
t:rent this plot	FNCNLc
t:rent ¤ #	d@DHDA
t:reste à payer	JF=JJ]
t:result will be	HICOHf
t:return the slip	YN_AF:
t:return this slip	NK:]R7
t:return to you	>IDN:g
t:rilasciato il {x}	FJaIAB
t:rm # ⏎	a?2J=N
t:roll over for	AKBKMc
t:room # ⏎	>B8KdC
t:rs # .	^GDL@G
t:rs # is	eMIMJ:
t:rs # ⏎	a>/]-L
t:rs . #	gG%DU?
t:rufen sie uns	?M>Dg<
t:runs from {x}	bF8GQR
t:runs out on	LFiAK>
t:runs {x} to	]I9NL_
t:régler avant le	bG<E:M
t:régler en troi	bFGNGB
t:résiliation avant le	CL@bH?
t:rôle rendu exécutoire	HKGMBd
t:röteln # :	EJAMEi
t:s # #	;L;KFk
t:s # ⏎	aU26GI
t:s : {x}	BKmMI2
t:s a .	?COLDa
t:s r l	ELINNc
t:s ¤ #	X4KGUK
t:s ⏎ #	jXBE?(
t:s ⏎ date	HMJIBf
t:said no .	eFPLE:
t:saldo ¤ #	O./BCa
t:samen ¤ #	g9<EFF
t:sauf si vous	HM>aHH
t:say yes by	>I;BWY
t:sc # ⏎	<KQMIW
t:scadenza importo ⏎	]-CE:J
t:scadenza {x} ⏎	P62FWZ
t:scaduta il importo	7EKOLn
t:scan is on	3FFLR]
t:schedul read date	=EBHIf
t:schedule of payment	fBMMJ<
t:schedule ⏎ period	LM5ONn
t:school fees ⏎	hBOOO;
t:school office by	aOJJGC
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	]E_IG3
t:se ha renovado	cIA:a7
t:se reanudan el	FH>LWW
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ADJ
t:se termine le	5>f<>H
t:se tiendra le	GH@LFa
t:second payment of	fNOPO:
t:second payment on	aDMNKB
t:seconda rata #	G@JML_
t:see it by	NIBJ;a
t:see the one	JMGNMb
t:see you on	3K?M6p
t:sehr geehrte frau	<YQCNN
t:sehr geehrter herr	:FQAQX
t:seit # .	>KQD8d
t:seit {x} ⏎	BHcAAD
t:send it back	1JaCBS
t:send it to	TKEK;a
t:send us a	:M=[c:
t:send us the	RM>Hd<
t:sent to your	>JDN@i
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	JJJOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	QaIHF=
t:server # #	BGHNNc
t:service charge for	gHBMJ=
t:service charge ⏎	DKNNNa
t:service date :	9I]D=L
t:service date s	7H^JCK
t:service from {x}	JN6OIo
t:service period :	LO:MKh
t:shall be credit	=FGMIf
t:shall commence on	DM;ILi
t:share ¤ #	cJHNI?
t:should arrive by	NHDJ=[
t:should be in	RIGI0]
t:should be with	QK=HNV
t:shut at #	aLFLAD
t:si avvisa che	MKBLCc
t:si conclude il	GGiJD7
t:si no desea	EN?W?U
t:si no está	WLA<b8
t:si no lo	RM[Q?=
t:si vous le	BK@M=a
t:si vous réglez	jJJKM9
t:sich um ein	INEaMI
t:sie # ¤	oS@AG4
t:sie bitte bis	:MW[LD
t:sie den betrag	cIHECN
t:sie haben bis	[L=>=Z
t:sie haben zu	i6IMH<
t:sie ihn bis	aLFDY<
t:sie müssen nicht	?a?EFU
t:sie so aus	@FLMMc
t:sie spätesten am	NF>BSY
t:sie uns bis	CM9If:
t:sie uns den	FNHCc@
t:sign and return	DN^@CX
t:sign on {x}	WJ@HGV
t:sign up by	>K>D5m
t:since {x} .	[JZHX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP@
t:slip with ¤	lMHM:A
t:so aus :	@FLMMc
t:so that it	aKFIR=
t:so ¤ #	f@EKDB
t:socio # ⏎	5@@AKq
t:soit # ¤	b]AD@9
t:solde # ¤	T/XBBK
t:somme avant le	fLFHF>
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
t:start on {x}	?KZMLM
t:start {x} and	GObOGB
t:start {x} ⏎	;AaBBQ
t:statement date :	FJ@NHg
t:statement date due	ZHAK>I
t:statement date {x}	EFEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	@I=MIl
t:statement period {x}	IO?MNi
t:statement will be	DEANHf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	e8DHFA
t:stellplatz vertrag geschlossen	KNgJF:
t:steuernummer # #	DLHNLc
t:stop at midnight	<MSJMR
t:str . #	BK@J[^
t:su cuenta ante	8@LK@i
t:su cuenta de	6hEFBI
t:subscription renew on	9e<^H9
t:suffit de nous	FJ<aU@
t:suit : ⏎	BBHNId
t:suite à notre	JLHNIa
t:suite à votre	IJILGb
t:sul suo conto	6QCH@c
t:sum ¤ #	GBENIa
t:summe # ¤	qNKLL-
t:summon to appear	COCN=i
t:suo conto entro	=CIHCe
t:suo conto il	EeFNE?
t:supply and fit	gKOON;
t:sur ton compte	N]FF:K
t:sur votre compte	HD?;Md
t:számla kelte :	o9-A-6
t:séanc : #	aHBNLB
t:séjour du {x}	ML:NKi
t:t # ⏎	1>HJaS
t:t m {x}	:<JX2b
t:take place on	4I@MAu
t:take ¤ #	El9CG;
t:taken from your	KcAMKI
t:taken off your	]XFFW;
t:tard . ⏎	JFDMEd
t:tard le {x}	aH<=;c
t:tardar el {x}	SE=V5^
t:tax code #	ENIONa
t:tax invoice #	4LMONm
t:tax invoice ⏎	,LGM@z
t:tax year ended	>NFKIe
t:tax year to	FL1NKp
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ2
t:tax ⏎ first	gLOPO9
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	mEOOM6
t:tb # #	AGENNd
t:te betalen #	M5>JGa
t:te betalen :	b=GLJF
t:te betalen op	oDLKN1
t:te betalen voor	<I?LIj
t:te betalen ¤	bJBEGA
t:te ontvangen ¤	:CEHLg
t:te storten voor	hEAJ:H
t:te voldoen ¤	l?JLF7
t:teilen sie uns	<NVEZ?
t:tejado sr .	bGLLL?
t:tell the office	9KFT=e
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
t:term : due	tC=M86
t:term : ¤	qMNON/
t:term are #	gMIOK6
t:term begin :	FL6KFl
t:term begin on	ALANAi
t:term date {x}	EN?MKf
t:term of this	FLAONc
t:term {x} to	?MVMDP
t:term ¤ #	c@EK9I
t:termijn uiterlijk betalen	hAMNM:
t:termijnen van ¤	@iFLF:
t:terminant par #	B_?ADJ
t:termine di pagamento	aC;H@M
t:termine ⏎ elterncafé	ELHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LCMNf
t:thank for choos	jGBON;
t:thank for the	>OMOMd
t:thank for your	=KFN^U
t:thank you !	CIHMAf
t:thank you ⏎	NGCH<Z
t:that fell due	=NGMDc
t:that is by	TJ3CaA
t:that was due	[N@OKN
t:that we have	WNGJY2
t:that you were	KOHOJa
t:that ¤ #	gDFJF@
t:the # st	mD@MJ7
t:the # th	Ua3H7O
t:the agreement is	@M>LKl
t:the agreement you	NH@NL[
t:the amount due	gOGON;
t:the annual meet	BNNO9l
t:the balance of	aGGNLE
t:the bank holiday	JH>LEa
t:the book for	?NIOh;
t:the camp cost	_OOPP@
t:the card ending	3p>GK4
t:the card on	5X<ILT
t:the card you	9J1KBq
t:the close of	hKQI>9
t:the co op	VLBM>R
t:the date of	[KaKE?
t:the day .	GMFNDa
t:the day before	ha>K:6
t:the desk by	DIaWAJ
t:the direct debit	9WDGGV
t:the due date	CLCK@d
t:the end of	aCT[8?
t:the first of	nL<KF9
t:the first on	GaMLCO
t:the first time	P]=KIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	@LRMCa
t:the hall on	HMNO>a
t:the instalment of	Y?FJJO
t:the keys on	?IeL8E
t:the last day	2JaUT@
t:the last on	^N?NFE
t:the last time	YKaKE=
t:the lease begin	KNaMGC
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	TMBD<X
t:the money in	fOLMD;
t:the new amount	;FJNMg
t:the new rate	<_FOKL
t:the next one	MZ@MBQ
t:the next ¤	ZaCLJ5
t:the night of	]I=G:N
t:the office clos	hM?LA=
t:the one line	JMGNMb
t:the other half	jLLMB7
t:the other ¤	g?INI?
t:the payment of	)cFNB]
t:the period :	CM<NKj
t:the price of	<G-J@y
t:the remain ¤	gLNOB>
t:the reminder dated	@NOOJa
t:the road is	RK:MIc
t:the salt road	H>>J]I
t:the school office	fNFIF>
t:the season on	;LRBEX
t:the secretary by	=G>Re@
t:the term of	?LaMKD
t:the treasurer by	oNBK:5
t:the week of	0G]K=X
t:the year #	jHFNK9
t:the year ended	GNDNMa
t:the year ending	5GXKDT
t:the year to	SJ9J?c
t:the ¤ #	O>/A>e
t:then ¤ #	[9HMJU
t:there is no	NJJJ<^
t:there is noth	>H=OEl
t:there will be	?JCM=m
t:these date :	fEKOL=
t:this by direct	BiNMI:
t:this contract ends	ONdJO>
t:this lease agreement	MOCNLa
t:this letter .	RM@Ha>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	:WXMHK
t:this year .	iA7GCH
t:three installment of	hMMOO7
t:three part :	>BFNLe
t:three year .	9GZEFW
t:three year and	EIaLHC
t:thu # #	IOIOBe
t:ticket for the	QLaI6O
t:tien hasta el	>K]^?.
t:tiene hasta el	_I<[9I
t:time . ⏎	XKTF2a
t:time up to	]MBTU;
t:tip : de	JJBLGb
t:tn ⏎ valido	LMaMJC
t:to # %	@G4NBq
t:to # :	:@mL7B
t:to # am	@L?NCn
t:to # clos	;LFM_O
t:to # pm	?N]IXD
t:to # ⏎	6:7GjA
t:to an end	6GaHBN
t:to and includ	XCP[N@
t:to be clear	iNJMF8
t:to be given	aJ>H]0
t:to be hand	KHCGbF
t:to be here	dOFND=
t:to be in	bL=ZA=
t:to be lodg	VH?JWE
t:to be on	cNBMR>
t:to be paid	kG<D<@
t:to be settl	xJ:K:)
t:to be with	^J3XQ;
t:to do :	Ha?NKN
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKI7-
t:to hold the	hMJOM:
t:to invoice #	fGIMH;
t:to its end	GMlNM3
t:to keep the	YJUJ?P
t:to keep your	e>PY7?
t:to make your	BJBMFf
t:to me by	VI@SBS
t:to pay .	hFHM?@
t:to pay :	{:@MB+
t:to pay by	<cHGBU
t:to pay in	ZaIMK8
t:to pay it	U<FMA[
t:to pay the	EH=I<b
t:to pay you	&MGNIy
t:to pay ¤	sL<F;4
t:to reach the	aNBIR=
t:to reach us	gE?:a.
t:to reach you	<JCM>j
t:to renew .	GMbKJD
t:to stop it	;OHgCD
t:to tell you	MOWN?]
t:to the card	1a0J@h
t:to the end	ALBJGb
t:to the office	WNHIZ<
t:to the public	BN>NDg
t:to us by	dH/Wa+
t:to you .	:KJMFe
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCPC/e
t:to you up	>O_LIJ
t:to you ¤	2DJMKn
t:to your account	,M=LFo
t:to your bank	L:QL>a
t:to your card	CKO_;Y
t:to your saving	<_DNKL
t:to your visa	SY7JDO
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK<=
t:to {x} ⏎	RQ1B%e
t:to ¤ #	@YUCaM
t:top it up	gBANG=
t:tot en met	L9]WFE
t:tot {x} .	>VSHLM
t:tot {x} ⏎	a?=K@U
t:totaal ¤ #	WO3DCQ
t:total # #	M69FZU
t:total # ¤	aR*>KE
t:total # ⏎	c@DLDH
t:total : #	k_FH=+
t:total : ¤	HbJK8?
t:total a pagar	aO=LI.
t:total amount due	?0HLHf
t:total chf #	WhFHH.
t:total due monday	d7JNIB
t:total s ⏎	QaIHF=
t:total to pay	z@OON*
t:total ¤ #	OZ/D2W
t:total ⏎ #	NjHK?2
t:totale # ¤	VX1E]>
t:totale # ⏎	Pd<G@C
t:totale ¤ #	HM4C>]
t:tran . post	JMKOIa
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_:
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HHj>=9
t:tried to collect	DCOOOd
t:trim . #	DKIMLa
t:trip date :	BKdMH?
t:troi fois #	[ZFME<
t:troi fois .	O8LMMX
t:ttc # #	4BVJbH
t:ttc # ¤	VP5EAN
t:ttc # ⏎	NS=KDT
t:tussen {x} en	DF?IdB
t:twee delen :	n=HI>6
t:twee gelijke termijnen	KcGJ@C
t:twelve # month	=JaLLK
t:two flue swept	DLGOJe
t:two halv :	rEJMI/
t:two month before	HMd<CE
t:two year .	>HnLH3
t:u betaalt in	hFHI><
t:u dat niet	DHQc8P
t:u dit bedrag	]IML[;
t:u ¤ #	t5=GZ3
t:uhr . ⏎	>KUFaI
t:uiterlijk betalen bedrag	hAMNM:
t:uiterlijk {x} ⏎	YH@J[C
t:uiterste betaaldatum :	UGF<c9
t:um # monate	E[8dD>
t:um # uhr	<E8L:n
t:um ein jahr	FM@cKC
t:um überweisung bis	aKIJX=
t:und zwar bis	^>OU1N
t:under # s	YF>I@W
t:unit # ⏎	FZ8LGZ
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	NH@P[K
t:unles you tell	BLBg8G
t:unles ¤ #	iM@KH<
t:uns bis zum	=G9ZD_
t:uns bitte bis	BN=U[J
t:uns eingegangen .	PL>LDe
t:unsere mahnung vom	IL<KKf
t:until {x} .	7XGAL_
t:until {x} and	GN=^ZF
t:up by {x}	=LDL=k
t:up on {x}	;IOMHa
t:up to #	;Lf?=G
t:up to date	_MUJC>
t:up to {x}	^B.K:_
t:up to ¤	3CKN^X
t:ursina caduff geb	LMCMMa
t:us by {x}	2FW9*r
t:us have this	kMIJ:<
t:us no later	YM:VR>
t:us on or	IM^[:6
t:us to look	=NGKdD
t:us ¤ #	f5EJEG
t:usd ¤ #	DHKMNa
t:utiliser avant le	9L[?UB
t:uw aanvullende verzeker	==T:AZ
t:uw reken .	TNVHW=
t:uw rijbewij is	OOcNL=
t:v # #	CL?K>g
t:v . ⏎	HJCNDf
t:vak # nr	MOCOKa
t:valable du {x}	JLfMK;
t:vale fino al	AGkB3>
t:valeur opération débit	EEIKHe
t:valid from {x}	KIdK@B
t:valid up to	HNiJK7
t:valida fino al	VGdG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMH6
t:valido fino al	;J_F@K
t:value ¤ #	3BeJaD
t:valuta descrizione dare	GDHKHd
t:van uw reken	VaUJH@
t:van {x} ⏎	BLW?TI
t:van ¤ #	NDBI2a
t:vehicle tax for	=KYKLM
t:vence el {x}	VJINb<
t:vence {x} ⏎	CKADEd
t:vencimiento {x} ⏎	.87BLm
t:venete c c	DKIMLa
t:verlängert sich um	BK;gG?
t:versare entro il	KDGG?]
t:versement # ¤	E8JKL_
t:versement ⏎ #	W"BKKN
t:vertrag geschlossen bis	KNgJF:
t:vertragsbeginn {x} ⏎	FGaE>D
t:vervaldatum voldaan ⏎	<LLOMe
t:vervaldatum {x} ⏎	==7GcF
t:verwachten wij op	f?LOG<
t:via roma #	=GUBf<
t:vigencia : del	EDaKJF
t:vigor hasta el	:GdF:I
t:viré sur votre	E4LNMl
t:visa b a	IGDLHb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBEE
t:vom {x} bis	P@V>+X
t:vom {x} ist	VO<HC]
t:vom {x} ⏎	]/5>ET
t:von # eur	V2FJGg
t:von # euro	N[>ADQ
t:von # tagen	PF=IZO
t:von # ¤	N41M9n
t:von ihrem konto	S^FIE8
t:von sech wochen	@FY@GW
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
t:votre compte :	1gC=_9
t:voucher due amount	w:KNL(
t:vous avez jusqu'au	^I5Ia,
t:vous recevrez #	:IJHHf
t:vous remercion de	]KECZ8
t:válido hasta el	CMID@a
t:vóór of op	_CYH6D
t:vóór {x} .	9A[BMU
t:w e f	MIWL@O
t:want to renew	RMfRC;
t:want to stop	BM]X:Z
t:was approv on	OOANMb
t:was cancell on	NO:LNh
t:was paid in	DNLONa
t:was servic on	;LjN>7
t:was taken on	IDHOKe
t:was ¤ #	?^8J@Z
t:water will be	FI<NIg
t:water ¤ #	E>LMKg
t:we are clos	;L_KDK
t:we ask for	kGCK6A
t:we can hold	gH7C5Q
t:we close on	PM?^S=
t:we confirm that	DNEOMa
t:we don't charge	bAKMKC
t:we got your	;KIOIf
t:we have it	KJ6?Z[
t:we have not	>NMNJd
t:we have written	DMHMKd
t:we have your	mJKI;D
t:we hear from	)D+gMO
t:we hebben uw	EHME?a
t:we hope to	ZKHK<O
t:we look at	INDOFb
t:we must have	ND)hJE
t:we must receive	aNJRI?
t:we need it	^KI[:9
t:we need the	_ME[O5
t:we need to	PGPXO;
t:we need your	IF:Jn4
t:we owe you	1GEMKp
t:we receiv your	<KNOMg
t:we set off	TBHG>a
t:we tried to	BBNOOf
t:we will collect	OgFLJ5
t:we will pay	3HMMNm
t:we will send	9JLNIi
t:we wrote on	DKKONa
t:we'd be grateful	fMLLE:
t:we'd like to	@MELOX
t:we'll keep it	CCUId:
t:we'll take ¤	Kf?KM4
t:we'll try again	SFHK?U
t:we're chang our	?M?MJi
t:week . the	?HKOKd
t:week . ⏎	XICK=R
t:week of {x}	GNbOBC
t:wenn sie nicht	BIo:?8
t:went out on	JB<LIi
t:what is left	d[@MG4
t:when you spend	JMANNb
t:which must be	aMCLY8
t:which was due	GOCNMb
t:which would have	?NONLa
t:wij hebben uw	AE:ADh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	;bNOND
t:wij verzoeken u	jLKFB7
t:will be added	TW;MDU
t:will be at	4FYLaM
t:will be charg	#uFP>6
t:will be clos	<FRLBa
t:will be collect	<ZAL@P
t:will be credit	>BAOLh
t:will be debit	]S2JBL
t:will be draft	9ZMOOX
t:will be hand	7J?NIm
t:will be held	<KHN^J
t:will be in	+;WG-j
t:will be made	8HKONj
t:will be mail	AJ9C]P
t:will be off	>FKJ>d
t:will be on	&4CH[[
t:will be out	FIDOHa
t:will be paid	B?:MIh
t:will be post	AL=MBg
t:will be put	i=@ME=
t:will be ready	@F=NaP
t:will be releas	@F?NCh
t:will be renew	HG1IKq
t:will be sent	UAGM@X
t:will be shut	<K8MFp
t:will be taken	af4J?6
t:will be with	DKJNId
t:will bring it	=LJN=j
t:will collect ¤	]UGNM;
t:will expire on	6D<KfQ
t:will go to	O>?NA^
t:will leave your	=f>GJE
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KIg
t:will renew automatically	H?Y@LT
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODb
t:will take ¤	+YILOa
t:wilt u dat	MOEe<K
t:wilt u dit	VJNL[?
t:wind up on	>KaKCK
t:winter storage ashore	GKHOIc
t:wir am {x}	3KVF>a
t:wir bitten um	JFB>^P
t:wir buchen den	aLMNN=
t:wir buchen ihn	2gHLKB
t:wir das geld	]C;>GV
t:wir ihnen :	DI=E=j
t:wir uns bis	@FF?TX
t:wir würden dann	EGLKKa
t:wir zahlen sie	@FLMMc
t:wir überweisen ihnen	4IMOJl
t:wird der beitrag	aKGMLD
t:wit ⏎ uw	MIBJJb
t:with a card	pG8>?3
t:with effect from	7AZDCS
t:with me by	fOEL@=
t:with the employer	MN@OLd
t:with us by	ZF]V@"
t:with us on	SMeL@;
t:with you by	*H.E:}
t:with you on	?K:M_L
t:with ¤ #	Z=KK1a
t:within # days	aAJFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,HAKt3
t:work ¤ #	X?HKBO
t:world book day	DK<LZT
t:worth ¤ #	<C]NJO
t:would have been	9MMNKh
t:write to us	=L@aPC
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	2@@LGs
t:x # ¤	_[AKK>
t:x # ⏎	^:FF:M
t:x ¤ #	;a]IDF
t:xxx xx ⏎	LKEOEe
t:y el {x}	4BUKWU
t:year # n	XD>ILL
t:year # ⏎	aDB=f9
t:year . it	>JgNH;
t:year . the	<?aI>W
t:year . your	>DWX?N
t:year . ⏎	*G7WHp
t:year unles you	DDAeBE
t:year {x} to	5L1LJy
t:yearly in advance	DKNNNa
t:york ny #	fBNOL;
t:you . ⏎	T9NRBS
t:you : ¤	A=HMEb
t:you any more	LOSd<C
t:you are requir	aHaCA7
t:you asked for	FMJOJa
t:you asked on	AK7KCn
t:you at the	(IRKaV
t:you book by	4NBHPd
t:you by {x}	8E1OeN
t:you can still	ALPK9[
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	?NOKVL
t:you for the	FGTL<a
t:you for your	TG?LYM
t:you have #	QLeJA4
t:you have a	6H2]X[
t:you have not	JN]H@M
t:you have the	SDM>2Y
t:you have to	UIO9_1
t:you have until	]G>bS4
t:you let me	aOHGR?
t:you may use	JOaM@I
t:you moved out	FN;NJf
t:you must have	7Lq=.<
t:you must tell	FN9R^>
t:you need to	gaI@J5
t:you on {x}	DLaF3[
t:you order by	CNFK?e
t:you owe by	bOOOIB
t:you owe us	hMIKB;
t:you owe ¤	eAFIHC
t:you paid on	4NJNEj
t:you paid with	@M=LFf
t:you pay by	T]NNO7
t:you pay the	]KIG_6
t:you should see	7LINHg
t:you sign on	NH@NL[
t:you sign up	EMHI=c
t:you sort it	iLJL=7
t:you spend ¤	CLFMaE
t:you tell us	AYAcCE
t:you that the	UN>J=b
t:you through to	=MTICT
t:you to pay	PT@HBU
t:you told us	HNBKFf
t:you up to	_IVE>=
t:you want to	OLcb=;
t:you will be	T=aJED
t:you will have	3JWK?j
t:you wish to	UKhP:9
t:you ¤ #	070D9|
t:you'd like to	]GXY@D
t:you'll be paid	0DENLr
t:you'll have the	8OVLCb
t:your # month	>DkHH;
t:your account :	=^GLIP
t:your account by	=T<?S_
t:your account on	[S4@CL
t:your bank account	/aVLRJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	aY8ID9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	N:6C9a
t:your card on	YQDO;K
t:your card will	aVKLJ7
t:your check account	7WHOLY
t:your contract ends	OOeFN=
t:your driv licence	OOfON;
t:your first aid	LMFOGa
t:your form of	GMFOJb
t:your free month	^?2RC_
t:your free trial	BYfLK7
t:your hygienist visit	SNHOb@
t:your instalment are	kGJNE:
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
t:your premium of	BJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>MK=
t:your state pension	GJFNFd
t:your student loan	IKTL?U
t:your subscription renew	8h9]H8
t:your tax return	3LDIcO
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BL
t:your ¤ #	W1XF5N
t:zahlbar bis {x}	V?AH;_
t:zahlen # ¤	eLMLL=
t:zahlen : #	aNOPP@
t:zahlen sie bis	^JYH<A
t:zahlen sie bitte	gNNKF>
t:zahlen sie so	@FLMMc
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@H=MFn
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	aLGNLA
t:zo {x} #	ILCN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN@Y
t:zorg dat het	kEICD5
t:zu # %	9K6AHm
t:zu je #	Z@FLGO
t:zu rechnung #	;IIMKh
t:zu zahlen #	nIFAE5
t:zu zahlen :	aNOPP@
t:zum {x} .	5;a>-g
t:zur kraftfahrtversicherung {x}	fDFKG>
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	GLFKaB
t:{x} ! ⏎	VC=HUO
t:{x} # #	ATF?aO
t:{x} # :	?4W<[K
t:{x} # am	6G9JW[
t:{x} # b	CKfNH<
t:{x} # h	7DQB'r
t:{x} # m	eH:M?B
t:{x} # pm	FI<M2o
t:{x} # to	HK:IOZ
t:{x} # u	>KEL0r
t:{x} # uhr	M6g:T9
t:{x} # uur	HKaK:P
t:{x} # {x}	aF>MKD
t:{x} # ⏎	JME@;d
t:{x} . #	Vc0J4@
t:{x} . de	@VcJD?
t:{x} . el	:aO<>S
t:{x} . first	c;9G/L
t:{x} . from	7g5L@H
t:{x} . if	"AQ@cl
t:{x} . il	EBlH:;
t:{x} . it	@HVO5U
t:{x} . la	3LTB1e
t:{x} . no	@]>AAZ
t:{x} . on	JXXH>L
t:{x} . pay	pMILH-
t:{x} . please	QLW>DZ
t:{x} . se	>bCOV=
t:{x} . si	WIQ^H4
t:{x} . to	a?;aHG
t:{x} . votre	=JIFYX
t:{x} . we	VDVC<M
t:{x} . we'll	3F:G[[
t:{x} . you	_G9ZLT
t:{x} . your	S;<H3c
t:{x} . ⏎	849>al
t:{x} : #	C*6@Za
t:{x} : paid	kOOPO6
t:{x} : ¤	T;*E@[
t:{x} ; the	fDTJ:=
t:{x} ; ⏎	5T::2n
t:{x} a {x}	h?7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	P;@M"h
t:{x} and ending	XHjNM3
t:{x} and ends	KNpNI0
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=J:K:q
t:{x} and the	WC+J/b
t:{x} and then	dKIN]>
t:{x} and we	bGBI<E
t:{x} and your	@K1L]h
t:{x} and {x}	.?/>?|
t:{x} and ¤	_E@NMH
t:{x} at #	5BT:S_
t:{x} at the	RHFL6]
t:{x} au {x}	LX1?VX
t:{x} bei uns	CMJOIb
t:{x} bis {x}	CS.J8e
t:{x} chf #	3>_EGL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} do {x}	HLINKa
t:{x} due date	nLJNJ3
t:{x} e il	@F<LAk
t:{x} et le	Rb5GS@
t:{x} for ¤	;NFaJL
t:{x} from #	@J;LUT
t:{x} hasta el	DN^??S
t:{x} hasta las	GNjKI7
t:{x} mrs l	KLBOMb
t:{x} ore #	2C?>#|
t:{x} pagato il	;MIOOh
t:{x} r #	6DCNIo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCm
t:{x} t m	"EG<+n
t:{x} to #	EBsNN/
t:{x} to friday	EN>MJh
t:{x} to {x}	]3<DOU
t:{x} tot en	5ED>Lf
t:{x} tot {x}	aHDL>O
t:{x} und am	XF?K9Z
t:{x} up to	?MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UCEN@[
t:{x} y el	HX<J5a
t:{x} y la	YT?F>N
t:{x} {x} #	3W.I%s
t:{x} {x} .	5_MDCV
t:{x} {x} :	IM?N?k
t:{x} {x} and	UO:KAW
t:{x} {x} to	DN<MIj
t:{x} {x} y	K@7E]Q
t:{x} {x} {x}	K|"=.3
t:{x} {x} ¤	F6>MIb
t:{x} {x} ⏎	/dpX"9
t:{x} ¤ #	KMTDbF
t:{x} à #	ZDTG5Q
t:{x} ⏎ #	rYQC"1
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	GKAMFe
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=CmI55
t:{x} ⏎ aufnahme	MMBOLc
t:{x} ⏎ balance	eIJNG>
t:{x} ⏎ behandlung	JMDNKa
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	>?IMLi
t:{x} ⏎ collect	Q;:J]O
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	ELENKd
t:{x} ⏎ cuota	l5DNN8
t:{x} ⏎ data	?6[K>Z
t:{x} ⏎ date	Y=UV9E
t:{x} ⏎ del	KO@OLd
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	9JaPP>
t:{x} ⏎ die	>C9E2s
t:{x} ⏎ disdetta	GK;W>_
t:{x} ⏎ due	V4aD@E
t:{x} ⏎ einddatum	BAlG=8
t:{x} ⏎ einde	GIdIG@
t:{x} ⏎ el	:F6>:p
t:{x} ⏎ ende	5@BF;c
t:{x} ⏎ ends	BHIG/^
t:{x} ⏎ expir	DI|KD%
t:{x} ⏎ expiry	JLdNL;
t:{x} ⏎ fecha	Z;hI+8
t:{x} ⏎ fin	U@S?8M
t:{x} ⏎ final	aBFNKB
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	6BPJZM
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	BJIMAh
t:{x} ⏎ fällig	U1UE/N
t:{x} ⏎ fälligkeitstag	R>?HAV
t:{x} ⏎ für	BLNMLa
t:{x} ⏎ garantía	BJeMD@
t:{x} ⏎ geldig	KMiLI8
t:{x} ⏎ gültig	ILlHF4
t:{x} ⏎ hasta	6LeA>F
t:{x} ⏎ if	HMS;VL
t:{x} ⏎ ihre	@KCLFe
t:{x} ⏎ instalment	oENOO4
t:{x} ⏎ invoice	;MLONi
t:{x} ⏎ kündigung	HL:f@A
t:{x} ⏎ la	U>QB4Y
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	1ULY;Q
t:{x} ⏎ loopt	GIeJI<
t:{x} ⏎ member	>G:IEh
t:{x} ⏎ new	Wa0KBN
t:{x} ⏎ next	>OPBWK
t:{x} ⏎ notice	FLBDJg
t:{x} ⏎ nächste	8NFCd>
t:{x} ⏎ ouvert	MNFNIa
t:{x} ⏎ paid	3K>ICq
t:{x} ⏎ pay	eJDLKB
t:{x} ⏎ payment	k6ILC<
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	LN=MMf
t:{x} ⏎ please	YNJIZ=
t:{x} ⏎ prochain	<=]CVC
t:{x} ⏎ prossima	8=BL_N
t:{x} ⏎ próxima	7=TIi6
t:{x} ⏎ próximo	-P3D7i
t:{x} ⏎ période	JLCKKf
t:{x} ⏎ rata	^:CONM
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	@ILOOd
t:{x} ⏎ scade	.<tK17
t:{x} ⏎ scadenza	]JO==<
t:{x} ⏎ second	[>EJ6U
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINEc
t:{x} ⏎ summer	_J=M@X
t:{x} ⏎ term	DJ:MAh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	PFgR52
t:{x} ⏎ the	F@XHUR
t:{x} ⏎ to	.EsK;4
t:{x} ⏎ tuesday	,FJL5x
t:{x} ⏎ u	DG;L:q
t:{x} ⏎ ultimo	ISSO9Q
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	DJ^D.O
t:{x} ⏎ vertragsende	IEq>F2
t:{x} ⏎ vervaldatum	27<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?CaH@R
t:{x} ⏎ you	VF6TPV
t:{x} ⏎ your	3F_K;P
t:{x} ⏎ zahlbar	VaDFH<
t:{x} ⏎ {x}	Fu)A*2
t:{x} ⏎ ¤	UW7EFI
t:{x} ⏎ à	^Ih952
t:{x} ⏎ échéance	I0YG?N
t:{x} ⏎ último	NEA?Ea
t:¤ # !	;J@K9k
t:¤ # #	D+]IIY
t:¤ # .	dI;I%V
t:¤ # :	lZ<XB-
t:¤ # af	:dTJI;
t:¤ # and	_J0HTG
t:¤ # are	[IVJ<H
t:¤ # at	_G>LAK
t:¤ # back	3EFJ:r
t:¤ # before	eIAJIA
t:¤ # cad	CGIMMc
t:¤ # card	:=]GLV
t:¤ # cash	2A[KA^
t:¤ # charg	;FGKNb
t:¤ # clear	AJGNIc
t:¤ # come	Ja1IHR
t:¤ # deadline	>LHMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	NB7K;^
t:¤ # each	^V=E8F
t:¤ # entro	FDHI=a
t:¤ # excl	5ZDJNS
t:¤ # for	W>(PGY
t:¤ # from	ZS5><O
t:¤ # goes	NN9MJW
t:¤ # has	]DBG4N
t:¤ # hebben	GFHOMa
t:¤ # if	eE?R/G
t:¤ # in	XO/C^D
t:¤ # incl	Z_GJI9
t:¤ # is	_T7H8M
t:¤ # iva	7aWCGH
t:¤ # leav	PcGKL9
t:¤ # m	MV2JE[
t:¤ # met	O@8KG]
t:¤ # must	eKI[=+
t:¤ # niet	]GA=II
t:¤ # now	hAEOL;
t:¤ # off	B@+GDt
t:¤ # on	IaDDOO
t:¤ # one	UE8MLT
t:¤ # ontvangen	?GNNMc
t:¤ # op	BO3a6^
t:¤ # open	kMGJC6
t:¤ # or	^KHH>P
t:¤ # over	MBBH8^
t:¤ # p	8ZOUDR
t:¤ # paid	>8bIXQ
t:¤ # payable	H@_LHV
t:¤ # per	NMWA=Q
t:¤ # please	mMMME6
t:¤ # plus	SX:MGP
t:¤ # pp	EGGMCg
t:¤ # reach	EDTICa
t:¤ # receiv	L>^JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JeNN<
t:¤ # se	:YECVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM?R
t:¤ # that	-CHMGw
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAF
t:¤ # to	lIKZ+:
t:¤ # uiterlijk	hGKLL;
t:¤ # until	<D4MFm
t:¤ # usd	cFJMLG
t:¤ # vence	_BTOM8
t:¤ # voldaan	:>dMHI
t:¤ # voor	VS>JCO
t:¤ # vóór	;FILFg
t:¤ # want	TEHKb5
t:¤ # was	QP7G=U
t:¤ # when	aDEG^8
t:¤ # which	?T@D:j
t:¤ # will	?XGL@Z
t:¤ # with	Li8J=D
t:¤ # within	QK8MCY
t:¤ # wordt	i0HLIA
t:¤ # you	7D=L:o
t:¤ # {x}	>DeDZS
t:¤ # ¤	BR.DCf
t:¤ # è	FCJNLa
t:¤ # ⏎	U[DA0a
t:¤ . das	BDE<Ff
t:¤ . er	e8HMIC
t:¤ . se	^PIPI:
t:¤ . si	XKF^F;
t:¤ . ⏎	_Z@JH@
t:¤ abonada el	:B[MLX
t:¤ al mes	4VY@BS
t:¤ am {x}	r>DMM0
t:¤ ante del	SCE;;Z
t:¤ au plus	cHA;AJ
t:¤ avant le	WIA?GQ
t:¤ bei lieferung	eHHOL<
t:¤ en troi	J7KLLa
t:¤ fällig am	W>GOLM
t:¤ hasta el	ZGDHa<
t:¤ jeweil per	AcILL>
t:¤ le {x}	T;>^;L
t:¤ par mois	6TBS:]
t:¤ si vous	]NLWK@
t:¤ wird am	@eKNO@
t:¤ wird ihnen	@FHMJb
t:¤ {x} ⏎	KO>LLX
t:¤ ⏎ #	h9NLNA
t:¤ ⏎ acompte	>EOOOc
t:¤ ⏎ an	@FF?TX
t:¤ ⏎ auszahlung	<ABKDf
t:¤ ⏎ bezahlt	CGHNNb
t:¤ ⏎ bitte	pLLFA;
t:¤ ⏎ da	aMMHMD
t:¤ ⏎ date	Yc-?DA
t:¤ ⏎ entro	E[=1)]
t:¤ ⏎ exigible	fWHLF3
t:¤ ⏎ fecha	Z38HDd
t:¤ ⏎ fällig	WV"D5J
t:¤ ⏎ fälligkeit	T.CKCT
t:¤ ⏎ fälligkeiten	eGMOI>
t:¤ ⏎ il	fJCB=M
t:¤ ⏎ la	@TAICY
t:¤ ⏎ le	L=NLKb
t:¤ ⏎ payable	cGHEFF
t:¤ ⏎ periodo	RB=IIV
t:¤ ⏎ plazo	V?=??R
t:¤ ⏎ rechnungsdatum	U@HJIP
t:¤ ⏎ scadenza	KZ"?FU
t:¤ ⏎ se	>aHD>Z
t:¤ ⏎ taux	9GfHG@
t:¤ ⏎ vencimiento	PZ=B2O
t:¤ ⏎ versement	i:CJG>
t:¤ ⏎ votre	Z8ENKS
t:¤ ⏎ vous	eLII@@
t:¤ ⏎ zahlbar	U4HHIQ
t:¤ ⏎ à	MX9;5W
t:¤ ⏎ échéanc	bFGNGB
t:¤ ⏎ échéance	TII?=O
t:ª rata entro	cKKKBA
t:º # #	?AIMKa
t:º b :	RE>KFS
t:º b ⏎	HMHNEe
t:à # h	U:G=TS
t:à # ¤	@Lg[5D
t:à compter du	87UE:h
t:à envoyer avant	FJ;]NN
t:à expiration le	LKaNJ@
t:à partir du	4HS;LY
t:à payer #	VF2C7V
t:à payer au	_=EC>L
t:à payer avant	L98@?a
t:à payer le	6cFIJS
t:à payer pour	S=HHDU
t:à remettre au	hLDC<>
t:à rendre le	<F;Hk7
t:à régler avant	_G;D:O
t:à son terme	HJjJI6
t:à votre charge	k?FGC:
t:à échéance le	<@[GFN
t:è fissata per	KFIFj7
t:échéance {x} ⏎	?F>FIl
t:établi le {x}	EK0K_c
t:último día de	bC]FI6
t:último día para	KD=iC=
t:über # ¤	M7Y>ZD
t:überweisen sie #	eMJIN?
t:übrigen termine :	GLFKaB
t:द न क	[C>G?L
t:न क :	[C>G?L
t:ल द न	[C>G?L
t:⏎ # #	Jh)E>L
t:⏎ # %	_;,C;S
t:⏎ # .	I[0G/U
t:⏎ # a	aTRFe0
t:⏎ # b	DIkND7
t:⏎ # das	FLaMIC
t:⏎ # e	h00G;D
t:⏎ # er	_F@HGG
t:⏎ # kr	fMDLE;
t:⏎ # mo	GKHMHd
t:⏎ # more	jILON9
t:⏎ # nd	WZAG=G
t:⏎ # of	cCANN@
t:⏎ # st	Sa?I?F
t:⏎ # th	iDMON9
t:⏎ # week	7I3L^T
t:⏎ # x	CMFOKe
t:⏎ # {x}	kT"C1A
t:⏎ # ¤	}52DE3
t:⏎ # ª	a7?K=W
t:⏎ # º	]_;H=4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DM?MFi
t:⏎ acconto versato	AHMNMb
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLDEJd
t:⏎ art .	AFADaM
t:⏎ at the	9MHNFl
t:⏎ attendiamo il	g@IJK9
t:⏎ autopay schedul	>jAIG8
t:⏎ balance due	X>FL?M
t:⏎ balance of	CMGNKb
t:⏎ balance on	;CNOOi
t:⏎ balance ¤	nIMOM5
t:⏎ bei zahlung	fONON8
t:⏎ bescheid vom	KLIMHd
t:⏎ betalen vóór	TJGJ@P
t:⏎ betrag dankend	FAMNMa
t:⏎ betreft :	GK=OIg
t:⏎ bill date	OC5IFc
t:⏎ bill period	DM+KJv
t:⏎ bitte zahlen	iNLJB;
t:⏎ bitte überweisen	kNLMK9
t:⏎ book #	IMCOCj
t:⏎ book by	<LaI@N
t:⏎ book for	IOGOBg
t:⏎ c #	:G_K=F
t:⏎ caduca :	AGfLG<
t:⏎ caduca el	FFCMHa
t:⏎ can you	NOBDe7
t:⏎ cette somme	>AGDGg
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
t:⏎ dagteken :	ILFOJd
t:⏎ dal {x}	FK1J:v
t:⏎ data :	89>KU[
t:⏎ data di	1OaICT
t:⏎ date :	#M"EN~
t:⏎ date de	0AXLDn
t:⏎ date du	>_3KGM
t:⏎ date due	b@;HZ,
t:⏎ date limite	H<[YCP
t:⏎ date of	NH=JRZ
t:⏎ dated :	<JCLBo
t:⏎ datum :	5F>K-~
t:⏎ datum der	=K>JAm
t:⏎ datum splatnosti	dE@E;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	LKANEh
t:⏎ del {x}	8M%L<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	fMKNL8
t:⏎ den betrag	SWMML<
t:⏎ deposit of	fMMON;
t:⏎ deposit paid	>NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	eDMM?>
t:⏎ der am	DNFNJc
t:⏎ derrama #	^a8MH1
t:⏎ die erste	PMLM=a
t:⏎ die rechnung	?KMPMd
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGb
t:⏎ doc no	?MKNNc
t:⏎ due :	aK"<q%
t:⏎ due by	S<BJ0Z
t:⏎ due date	XC@FXI
t:⏎ due for	DI^I?N
t:⏎ due on	jIDLF8
t:⏎ durata :	JLNH>X
t:⏎ délivré le	ILDNJd
t:⏎ día :	7=4?[Q
t:⏎ effective :	DM=NGk
t:⏎ effective date	BK9MJo
t:⏎ el recibo	aKJLEG
t:⏎ elterncafé :	ELHLbB
t:⏎ en la	CFFL7n
t:⏎ ende :	;F.J<s
t:⏎ ends :	H@_H?D
t:⏎ ends on	CKZJ4O
t:⏎ entro il	^?C;1Q
t:⏎ estratto conto	FEDKIf
t:⏎ exigible le	mWCIC.
t:⏎ expiration :	CHiMC8
t:⏎ expire le	?EJG<[
t:⏎ factura #	?GLNKj
t:⏎ facture #	8FJLIn
t:⏎ facture du	GGLNLf
t:⏎ facture n	EHKOOe
t:⏎ fait le	AHaK>N
t:⏎ fait à	EB7H4p
t:⏎ fase #	DKANEk
t:⏎ fattura #	?AHMIs
t:⏎ fecha :	0;>H<~
t:⏎ fecha de	@NS<UR
t:⏎ fecha límite	s?Z@G"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO9
t:⏎ fibre #	CJFMIf
t:⏎ fin de	/?q@>:
t:⏎ final balance	eHINK;
t:⏎ final payment	G<KON]
t:⏎ fino al	=N;^7W
t:⏎ first day	7C3J6q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKj=
t:⏎ first payment	X0IMJQ
t:⏎ flat #	]F0J7Q
t:⏎ for the	@N9MKm
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5>
t:⏎ fällig :	aR;M?9
t:⏎ fällig am	dLRC37
t:⏎ fälligkeit {x}	eGKOM<
t:⏎ fälligkeiten :	aJMOID
t:⏎ fälligkeitstag :	R>?HAV
t:⏎ für die	@IaGa=
t:⏎ geldig t	HLoGF/
t:⏎ geldig tot	KMuLH*
t:⏎ good through	@G]JIG
t:⏎ gültig ab	LJ9MIj
t:⏎ half term	BNAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNGe
t:⏎ het bedrag	8_MMMQ
t:⏎ if paid	qLILH/
t:⏎ if the	fK?J?D
t:⏎ if we	dLa>M*
t:⏎ if you	/J7UXW
t:⏎ ihnen wird	MNGN?e
t:⏎ ihr vertrag	MK8MLh
t:⏎ ihre zahlung	<KOONe
t:⏎ il corso	ILHH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;KDaS
t:⏎ il tuo	;:_A9M
t:⏎ in data	JGFLDf
t:⏎ in de	LMEN;l
t:⏎ in force	GHaI?D
t:⏎ inicio :	IIFL8l
t:⏎ instalment #	S8KMLR
t:⏎ instalment :	f?OOO?
t:⏎ instead of	=M>LIi
t:⏎ inv #	>LLNNd
t:⏎ invoice #	EGILIb
t:⏎ issue date	RKANGa
t:⏎ it was	JNBOIf
t:⏎ it'll be	?AELGg
t:⏎ kündbar bis	;D-r:4
t:⏎ la invitiamo	cNIJK>
t:⏎ laatste dag	9FU[5J
t:⏎ las clas	DG:I_M
t:⏎ las obra	JJHLBb
t:⏎ last date	^F2Ha9
t:⏎ last day	F;ZU^?
t:⏎ le ricordiamo	BLLLAa
t:⏎ letzte frist	oCBFV*
t:⏎ letzter tag	=FH[<V
t:⏎ line rental	@F:NKm
t:⏎ maturity date	:IdICB
t:⏎ member #	HH=MLd
t:⏎ merci de	[JA?V?
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO<NJh
t:⏎ minimum term	IMnLL1
t:⏎ mit der	IMULf8
t:⏎ n #	AmaF>1
t:⏎ next service	=<_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	FHMONc
t:⏎ notice date	EKEFIf
t:⏎ notice of	HKCELe
t:⏎ nous vous	a@D>GR
t:⏎ nur vom	LODNLa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ office clos	6KDI8s
t:⏎ office hour	AMKOJd
t:⏎ oggetto :	GK>L>g
t:⏎ onze monteur	KKILaB
t:⏎ op uw	H=INMa
t:⏎ op {x}	9C5KT]
t:⏎ ophalen kan	@LA=aR
t:⏎ opzeggen kan	HL>h=@
t:⏎ our record	AKaN[?
t:⏎ ouvert le	MNFNIa
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNj
t:⏎ pas de	TKDJ@Z
t:⏎ patient :	HLGNEg
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	rAJKK3
t:⏎ pay date	.EFMKr
t:⏎ pay period	BMAMMk
t:⏎ pay this	hNMOM;
t:⏎ pay ¤	mCJNM6
t:⏎ payable by	R;JKJQ
t:⏎ payable in	iNMMN8
t:⏎ payable on	tKLLN+
t:⏎ payable to	0FMMLq
t:⏎ payment date	:FNOOh
t:⏎ payment due	WJCI=O
t:⏎ payment must	|JLD?#
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKAKHc
t:⏎ period of	<ENHHZ
t:⏎ period {x}	;H"IK~
t:⏎ periode :	DM<LFj
t:⏎ periode {x}	?J'GH|
t:⏎ periodo :	;M/MF{
t:⏎ periodo facturado	GKHNNc
t:⏎ periodo in	FGdIJ?
t:⏎ periodo voluntario	YB:HIO
t:⏎ periodo {x}	>J-LHx
t:⏎ pick up	BF9KaL
t:⏎ plazo de	YK>KES
t:⏎ please let	WMFH[;
t:⏎ please remit	bNKNLE
t:⏎ please return	;ND_O<
t:⏎ policy effective	HN9MNg
t:⏎ pour le	^HUHY8
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aEBMLG
t:⏎ prima rata	O@JMKU
t:⏎ promoción válida	JM>MLc
t:⏎ ps :	DL<HBg
t:⏎ période :	JJ8NLl
t:⏎ période {x}	HMANMe
t:⏎ quarter #	^G@MHK
t:⏎ r #	a0OHAF
t:⏎ rata #	_0DLLH
t:⏎ re :	>NJOJf
t:⏎ receiv by	=LOMJb
t:⏎ rechnung #	9IINMm
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	@MGNKe
t:⏎ ref :	IM@NHf
t:⏎ relevé de	@K>KDl
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>ILOOg
t:⏎ ren #	;AXGDP
t:⏎ renew by	U8f.<>
t:⏎ renewal date	6]e4D5
t:⏎ reprise des	@LGMaD
t:⏎ return this	^I=<SL
t:⏎ scade il	Uf@A'D
t:⏎ scadenza :	R7cB@?
t:⏎ se lo	8SKIG_
t:⏎ second half	aGGKGC
t:⏎ service charge	:HGMNi
t:⏎ service date	.DgB8E
t:⏎ service from	KM9OHk
t:⏎ service period	LNAONb
t:⏎ settlement date	a?BKIC
t:⏎ si avvisa	MKBLCc
t:⏎ si no	RG2EVU
t:⏎ sie haben	aMHGEI
t:⏎ solde au	;DDLKk
t:⏎ start :	IJEM@m
t:⏎ start {x}	CLtKJ,
t:⏎ su tarjeta	HAdNLJ
t:⏎ suite à	?BHJFk
t:⏎ summer term	YG>KIO
t:⏎ séjour du	KI8MbF
t:⏎ tax year	EK,LJt
t:⏎ tell us	IMIfB<
t:⏎ term #	FI@LHe
t:⏎ term :	U@PI9O
t:⏎ term date	IOENMa
t:⏎ termijn #	]a=KC2
t:⏎ termine di	cGVLJ7
t:⏎ termine per	^G9^C;
t:⏎ thank for	;HMNKf
t:⏎ thank you	9JGOJm
t:⏎ the balance	dNJOOD
t:⏎ the committee	VK@N<S
t:⏎ the court	;LENEl
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL7K
t:⏎ the office	IOLOFb
t:⏎ the payment	<KNONf
t:⏎ this certificate	MOaNK?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTMaB
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9f
t:⏎ tip :	HKCLAd
t:⏎ to be	I@PDDa
t:⏎ to reach	fLHE7F
t:⏎ to stop	@NEcAC
t:⏎ total amount	sKNNM-
t:⏎ total due	NcAIE;
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@JcMFB
t:⏎ uiterste betaaldatum	p=KGL1
t:⏎ ultimo giorno	XC]UB0
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5g
t:⏎ uw contract	MObNM;
t:⏎ valable du	JIaLGC
t:⏎ valable jusqu'au	>FVABQ
t:⏎ valid thru	MMbMJ@
t:⏎ valid till	EMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIA
t:⏎ valido fino	EMgHF9
t:⏎ van {x}	ALTJ7R
t:⏎ vence :	@@gLDU
t:⏎ vencimiento :	QL3CgM
t:⏎ vertragsende :	CDX?BN
t:⏎ vervaldag :	a17I>T
t:⏎ vervaldata :	aDFNLD
t:⏎ vigencia :	?DcJBC
t:⏎ vom {x}	GN4LFo
t:⏎ votre carte	G;hJF>
t:⏎ votre contrat	a;F=@X
t:⏎ votre ligne	JJGOIb
t:⏎ vous avez	ZIU9T<
t:⏎ we are	HGCJ=i
t:⏎ we can	]H:G[D
t:⏎ we expect	aJNNAM
t:⏎ we have	;KCLAo
t:⏎ we hope	@LMMBd
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	7MMN_I
t:⏎ we tried	GBOOOb
t:⏎ we will	:oaE@?
t:⏎ we'll be	IMKO7j
t:⏎ we'll collect	S^MNI9
t:⏎ week of	HNKOMa
t:⏎ when :	RH;IUP
t:⏎ wij hebben	:GYEC_
t:⏎ wij schrijven	>_OOOF
t:⏎ wir bitten	^HKH@O
t:⏎ wir überweisen	8LNNNi
t:⏎ withdrawal date	f]?IG0
t:⏎ year #	CLANHh
t:⏎ you are	TK_I%U
t:⏎ you can	QG:OUV
t:⏎ you have	bIIEQB
t:⏎ you may	JLMAg8
t:⏎ you must	OL6Fi@
t:⏎ you paid	7MBONj
t:⏎ you told	HNBKFf
t:⏎ you were	]N=MNN
t:⏎ you will	<C=NIm
t:⏎ your bill	BMFOKf
t:⏎ your bond	GLhOG9
t:⏎ your card	SN^LJ@
t:⏎ your first	IA;NFg
t:⏎ your hygienist	SNHOb@
t:⏎ your last	<e?JDM
t:⏎ your membership	@JEGLa
t:⏎ your new	Z@ZOJE
t:⏎ your next	/Z:Kj9
t:⏎ your present	MNhON9
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^7<?S
t:⏎ zeitraum :	BN;MFl
t:⏎ zeitraum {x}	>J8IHo
t:⏎ {x} #	X0dG8B
t:⏎ {x} to	2AEI7i
t:⏎ {x} {x}	vh0=)&
t:⏎ {x} ¤	Y7BNLN
t:⏎ ¤ #	mb@@6+
t:⏎ à compter	GMHMHa
t:⏎ à partir	KEGNMe
t:⏎ à payer	M]7==O
t:⏎ à régler	a?DGBL
t:⏎ à verser	eIGH?>
t:⏎ échéanc :	bFGNGB
t:⏎ échéance :	qCZE?"
t:⏎ échéance annuelle	?:KHJ[
t:⏎ échéance du	^8MMLI
t:⏎ échéance {x}	y:;NN'
t:⏎ édité le	JMINGa
t:⏎ émise le	DLJOLb
t:⏎ établi le	CG>L]O
t:⏎ último día	hC>XE9
t:⏎ último pago	<FMMMd
t:⏎ जन म	CLKMKa
w:!	O>/3No
w:%	W>S>-^
w:;	INJHaK
w:?	~C-BH1
w:aa	6CFK>k
w:aan	U:IBMY
w:aangetekend	EH3aDa
w:aangifte	7B9EVa
w:aankomst	@A8Ie@
w:aanslag	KB=C8b
w:aanvraag	[FS>V=
w:aanvullende	==T:AZ
w:ab	E]=NHX
w:abara	?MTNEY
w:abbiamo	7@5?:u
w:abbonamento	67RV3W
w:abbuchen	6BHIJl
w:abbuchung	adB68'
w:abc	9EYJBQ
w:abende	7IAG6l
w:aber	U;cC0O
w:abgebucht	-u8BB6
w:abgegeben	FN3N:q
w:abgeholt	;A;M?u
w:abgelesen	9D?J]U
w:abgeschlossen	?JXJ?S
w:ablauf	I=ZE+P
w:able	JIW>5O
w:ablesung	@;9J8p
w:abo	QCmBU5
w:abona	pF8;7E
w:abonada	SD@IIZ
w:abonado	,=SJ@q
w:abonar	aAP=;C
w:abonará	J4>A3g
w:abone	aGHA;K
w:abonnement	DBM],]
w:abono	;1kI3S
w:about	3CT<Za
w:above	YAY?*O
w:abre	2CP@2h
w:abrechnung	<KALIm
w:abrechnungszeitraum	>I8HCq
w:abreise	9H<KUX
w:abri	;JA<i>
w:abril	FDcNHB
w:abroad	VI>CaW
w:abschlag	Ec@HEN
w:abschläge	GcLNN:
w:abschnitt	EK:D[X
w:abzug	nEBGE:
w:acaba	J8{6N"
w:accept	Q:IYi,
w:accepté	DIHFBa
w:acces	JDm9/8
w:accesso	MOAM6p
w:accident	IELF@^
w:accommodation	<@]EUQ
w:acconto	:;KIKk
w:accord	=FHCdL
w:account	bP;LFL
w:accreditata	5?BG?l
w:accreditato	5<=>=t
w:accredito	=6@I9s
w:acct	D]@NFR
w:accè	B^9K_>
w:ach	0=ELHs
w:achat	MJBOIe
w:acheté	GJENJc
w:achetée	AC:NDq
w:achterberg	aM>KIZ
w:acompt	sKBJC+
w:acompte	P:DHF[
w:acqua	DM_?BX
w:acquitter	sF>@@1
w:acquittée	/5HKJt
w:acros	[F5HBW
w:acta	TA?I6a
w:action	E^6@KX
w:active	>?^E?M
w:activity	@L;LGm
w:actual	N;O<5]
w:acuerdo	?I@BaO
w:ad	a=S^:?
w:addebitata	>[<J?R
w:addebiteremo	;bQUB9
w:addebito	2o:>8B
w:added	2M@C4p
w:additional	UDVF9Q
w:addres	*CZ:Ea
w:adeyemi	=h8EWB
w:adhérent	IKDLHb
w:adhésion	C@FQTW
w:adjust	BMANBh
w:adjustment	;<EGJk
w:admin	P?KLM]
w:administration	QC:GDc
w:admission	SG<@8j
w:admit	6CcH6M
w:admitt	II@K<k
w:adult	>E[H9R
w:advance	k9J@2A
w:af	OtZOP"
w:affect	<H7LFp
w:afgegeven	CC8H@k
w:afgeschreven	UT8?IN
w:afgesloten	]B/@OR
w:afgesproken	<@pGA/
w:afreken	EM>MGf
w:afschrijv	*x=@=6
w:afspraak	CF;Ap1
w:after	UD_?<L
w:afternoon	>LDNaF
w:afterward	?DaA6V
w:ag	PI;KC]
w:again	EAJ?Ge
w:against	aCPDMC
w:age	>I7I>m
w:agenc	CFAK:j
w:agence	aFZ;5H
w:agency	]Bc@R1
w:agent	?BR@Ia
w:aggiornamento	0Dg<CK
w:agm	MB4@RZ
w:agre	_B]@,G
w:agree	SL>HZL
w:agreement	9DbQDP
w:agua	U6K@-l
w:ah	<FN@VU
w:ahorro	CT=D8a
w:ahí	?WZICF
w:ai	KWRD5W
w:aid	E8b?aC
w:aids	CKaKJH
w:airline	@M?JDd
w:airport	?J:MAi
w:alarm	OED<^V
w:alegacion	AH?BhF
w:algemene	KBAKHe
w:alicante	FG=MIi
w:all	LAE?De
w:alla	DUZ<JN
w:alle	C=5:kQ
w:alleen	.@TIQW
w:allegato	hF6>NA
w:allen	@MDJ@_
w:allergi	8MEHj8
w:allgemeinen	HK@FCd
w:allo	H=]IW;
w:allotment	SI[I?K
w:allow	F=YB)Z
w:allowance	8J@JAm
w:almacén	BGDNBf
w:almansa	bGLLL?
w:aloi	@AEG@j
w:along	P@8GM[
w:already	1A":D~
w:als	YOR[?C
w:alta	9==I>o
w:alten	>BZ7@]
w:alter	@IJMGe
w:altijd	8b;HBW
w:altri	SRS?0W
w:altro	OaiO<%
w:alway	]H=Y:N
w:ambulance	ZH@MFX
w:amend	FL=MJh
w:amount	_F=E:U
w:an	Q=KG[Q
w:anche	J3EaEW
w:ancora	FG]*GY
w:ander	GXEhAF
w:andere	[BU=UE
w:anderen	6dB8KU
w:andernfall	hHK[H3
w:andrea	hE8GA?
w:angabe	QNDD]?
w:angebot	@G<AYY
w:angekommen	;I;B7s
w:animal	FECL;h
w:animali	FLAL8n
w:anmeldung	3F,9oG
w:anneli	0aLI;Y
w:anni	85[=KY
w:annika	GMFN;k
w:anno	,HUb@M
w:announc	?L:NJj
w:annual	CV@JgG
w:annuale	NPG^5S
w:annuel	>SeJB<
w:annuelle	QJO9HU
w:annullato	BG5?<o
w:annulé	:<6S;m
w:annulée	9H<BEl
w:annuo	BN<MEc
w:année	*]e/PB
w:another	ATjZC7
w:anreise	7A8HeB
w:anruf	ELP^B;
w:ans	*:^:ZJ
w:answer	6F,:@v
w:ante	b0JVd,
w:antelación	<CYK<V
w:anterior	1<@FAu
w:anticipo	@]ODFK
w:antigüedad	VG=>XM
w:antiviru	FMaKCI
w:antonio	FNOL=]
w:antrag	JDX0bD
w:anträge	@K=DdB
w:antwort	1I5PYZ
w:anual	QL]H?H
w:anualidad	@UUL?L
w:anulada	8?20>w
w:any	H8NEgK
w:anybody	RLaK=D
w:anyone	]J:;aB
w:anyth	WBG7dC
w:anzahlung	O=AE6]
w:aperta	n<8B;;
w:aperti	CGAF<j
w:apertura	@J=HYY
w:apk	28]B9R
w:app	S3^aN5
w:appareil	<KQGaE
w:appeal	>927pJ
w:appear	PG4DPY
w:appel	c?=W;A
w:appli	IAZC9U
w:applica	?MRCZK
w:applicable	A@?LLk
w:applicant	8MALBi
w:application	J@;7X[
w:apply	%C_:UZ
w:appointment	:@WAYM
w:approv	>95AJs
w:approval	?JbL?E
w:approvato	AJDM=m
w:apr	a?GE8G
w:apre	C>5Y/h
w:aprobó	?FBK:n
w:aprè	H,k["B
w:apt	:KQJ?a
w:aquí	RE;aSA
w:arbeiten	@KFL@i
w:arbeitsprei	JH?MHg
w:arbeitsverhältni	GNcMG?
w:area	?JNM6i
w:aren't	>JJA=f
w:arequipa	?E>KDm
w:around	;IEC*p
w:arrangement	]@TH=I
w:arrear	=U5@:f
w:arrendamiento	EKmHE5
w:arriendo	@JfW?9
w:arriv	S>"A%{
w:arriva	B?d=1Z
w:arrival	R6+Cj:
w:arrivata	RB<UBY
w:arrivato	<FENAi
w:arrive	Q6Z;2[
w:arrivera	>?XHD_
w:arrivo	?@=Hh<
w:arrivé	7F;H<p
w:arrivée	@@5GaG
w:arrêter	>J3m5C
w:arrêté	DJ;GEh
w:art	G:WKaE
w:as	UTW@JJ
w:asamblea	AD7IbG
w:ascensor	VAEE7[
w:asciende	FKKOIa
w:ash	<L@K@m
w:aside	ULQK3O
w:ask	K>PE^J
w:asked	O@BH(c
w:asking	=J:;6n
w:asks	dF:Y?B
w:assegno	D8HKCd
w:assemblea	=JBLQZ
w:assembly	BI=KLa
w:assemblée	@H@FXN
w:assess	TC=H?Z
w:assessment	CC:9aX
w:assicurazioni	BD9JIh
w:assistant	LN9OLi
w:assistenza	JKFL?b
w:association	LF@I[R
w:assurance	A?YT=T
w:así	FaRJ6K
w:atelier	FKSKb?
w:atención	<ABKFl
w:atm	;DHLBn
w:attach	bIBGQP
w:attend	O=&<aX
w:attendiamo	g@IJK9
w:attendu	oBCDZ-
w:attention	;FWGVR
w:attestation	8<THB]
w:attiva	<E[9>_
w:attorney	XLdJE:
w:auch	6>T5/k
w:auction	AD.ILn
w:auf	Y1[N,T
w:auffrischung	9?[KXD
w:aufhören	DLUa:?
w:aufnahme	MMBOLc
w:auftrag	=KQS7a
w:aug	GLINNb
w:aumento	=A5IUf
w:aunt	ZM=MLW
w:auntie	6G=JbD
w:aura	4^:FNV
w:aus	&HpW-R
w:ausgabe	9:OJ@a
w:ausgeführt	=E?MHl
w:ausgestellt	@EGI=q
w:ausgleich	]aC@:=
w:aushang	LFWE;S
w:aussi	A?JA_L
w:australia	@LNK>d
w:austritt	5B=k8O
w:auswei	@HdCX7
w:auszahlung	"02C7~
w:auszug	IJaEHH
w:author	=IAM2q
w:authority	TJgJL8
w:auto	DPHgCN
w:autolettura	<H7JhA
w:automatic	,f.A>Y
w:automatically	FKDd?S
w:automatico	>aSJ<L
w:automatische	EfBEU9
w:automática	>:6aBc
w:automático	4oDLG5
w:autopay	%r[B<4
w:autr	GAE>;e
w:autre	=JbDAF
w:autumn	I<Qa5T
w:aux	;SP7A_
w:available	O<U@=T
w:avant	T0RaX;
w:avanti	BJd>@D
w:ave	bKeLE4
w:avec	_7:>i@
w:avenue	GMHN=j
w:avere	[@EFQJ
w:avis	;6G^:a
w:avise	8IPPb5
w:aviso	;9Ad/a
w:avoid	QHNbS<
w:avon	:>6EWb
w:avvisa	MKBLCc
w:avviso	FZ=;9Z
w:avíseno	7L:iP8
w:award	@>PDNY
w:away	E4NFGa
w:año	MSJi/H
w:años	NLaE3M
w:b	G8d;TG
w:baby	C>*DBq
w:bachelor	@K?M?h
w:back	1@N<lT
w:badge	J9m;6B
w:bag	?EeAFF
w:bags	=M8L;o
w:bail	A=WM4U
w:baja	87Wo,C
w:balance	U@XF9U
w:balie	hDV2?A
w:ballot	,H-EkL
w:banca	HBNF@e
w:bancaire	I=XD>^
w:banco	=aI6LQ
w:bancomat	99FJGm
w:bancontact	7TUG@a
w:band	kC9G+J
w:bank	aX5>?T
w:banque	KJ;GCb
w:bar	J>5>Oc
w:barca	;DdU7>
w:barcode	0L=N@r
w:bari	BE8I5s
w:barn	EJEI;a
w:base	3<RA3l
w:based	fF3MFZ
w:basic	?HXG]?
w:basta	cQOh)*
w:batch	:H=J<p
w:bath	8GZK;[
w:battery	;FdJY>
w:bautizo	GH=M=o
w:bay	2]NUMO
w:bb	BLDNKd
w:be	aKVDKE
w:beach	BJUM@a
w:beantragen	OCS7GY
w:bear	WG.GO^
w:beat	>E;LAo
w:becom	^EUG@I
w:become	6FaETN
w:bedarf	DMbEIF
w:bedingungen	HH>ZBa
w:bedrag	]S0=/W
w:bedroom	<N;OaK
w:bee	ML>Jd>
w:been	G@AHHk
w:before	T@UIOK
w:beforehand	bLYLG6
w:befristet	5B^;,R
w:began	O?/F?p
w:begin	9:RMUU
w:beginn	=VSBWL
w:beginnen	]U@HW@
w:beginnt	AGND9_
w:begint	>>CQcE
w:begleichen	yEXAA*
w:beglichen	^F6B@T
w:begonnen	A>Qa>U
w:begun	WAOG>O
w:behandel	@DGMHh
w:behandlung	;J=LFp
w:behind	NAg@KD
w:bei	_JB@a=
w:beide	CK8DUa
w:being	a?ZQ%G
w:beitrag	GR:D=a
w:beitragsrechnung	7>?F?n
w:bekannten	EGLKKa
w:bekommen	C?>?Ta
w:bel	7E6]Bc
w:belastung	7f:E=J
w:bell	]H:H8Q
w:bellinzona	SG<LD_
w:below	RW3YRG
w:belt	KA7AcK
w:ben	KD>G<i
w:benedizione	EL@L5q
w:benefit	H:fE6M
w:bent	%WOZa?
w:bereit	;AJE>h
w:bericht	=B3;2u
w:berth	jCQa66
w:berücksichtigt	6J8>3r
w:bescheid	PA?YSI
w:besprochen	B<aEZJ
w:best	0JAD<j
w:beste	<IOLaA
w:besteht	EISa@G
w:besteld	CC<L:p
w:bestell	FBEJCe
w:bestellen	8F7SVU
w:bestellt	I?G_3Z
w:bestellung	JMJOIa
w:besten	fJDCQ>
w:bestätigen	?EZBNQ
w:betaal	s=6M/;
w:betaald	g6O>%H
w:betaaldatum	QL8=;T
w:betaalt	iaB8I4
w:betaaltermijn	_97EFL
w:betal	Pa]:I<
w:betalen	[4ED8U
w:beto	TLCD:^
w:betrag	Qf5DBI
w:betreff	>E?HAi
w:betrieb	EIUE;[
w:betriebsferien	FM=JDf
w:betriebskostenabrechnung	GKDNHf
w:betrifft	FIDECe
w:beträge	<bLNMJ
w:between	BF.IYg
w:beurt	4;<H^L
w:beyond	2GgE3E
w:bezahlen	iL<P4B
w:bezahlt	-3WN8q
w:bezwaar	=E77Y^
w:biblioteca	CK>F@h
w:bici	F?GMUY
w:bicycl	5L:Mk>
w:bicycle	:JGJ[W
w:bien	m2*89Q
w:big	9L:INe
w:bij	EFK_a?
w:bijdrage	a6<Y?E
w:bijna	CAgLB>
w:bike	;SXDaD
w:bilbao	:DAIAj
w:bill	aI?F>U
w:billet	:A<@YZ
w:binnen	a*CRPC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC6KWa
w:birth	@MCMUf
w:birthday	?FTG,]
w:bis	L8KPZS
w:biscuit	B@VI<b
w:biscuit's	BH8JAl
w:bisher	JJ9JJi
w:bisogno	ZY_I7:
w:bit	ZH]AW<
w:bite	Z?NNDL
w:bitte	a==Pb9
w:bitten	aDA=a=
w:bizum	qA342B
w:black	=H:HZR
w:bleiben	-@h4+_
w:bleibt	I<DPIa
w:bles	bY=KE>
w:blijft	YFVO%K
w:blijven	7EbN.O
w:bloccato	:QKDWS
w:block	;C_E[G
w:blood	6B@AaS
w:board	C>,C^_
w:body	JJ;GaN
w:boete	ADEJAf
w:boiler	R7FAMY
w:bollettino	k=4E@@
w:bollino	:BaE:Q
w:bollo	3:f@:^
w:bolzano	<D@MFg
w:bon	@:O/eL
w:bond	Q4XB3T
w:bonifico	b%47-V
w:bonu	.AD@Yh
w:book	V=F>ZO
w:booking	>L9K]M
w:booster	/<ICp@
w:boot	9HWH_A
w:borgo	EHCK?e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CQAd4
w:bottl	<J=FPa
w:bottle	>MIMaX
w:bought	S4HDGa
w:bound	5N6aUP
w:bowl	NKVF:X
w:box	,OnYKC
w:boxe	.AWFYO
w:boîte	VR96I^
w:bpay	_?MH@L
w:branch	?@>DPm
w:bras	@GBJ8k
w:brauchen	JRL^_1
w:break	?AGag@
w:breakdown	2@iEG?
w:breakfast	PH3JMa
w:brest	IG8K=m
w:bridge	4CDG:i
w:brief	0<SUH_
w:briefje	7GSaT<
w:bring	g605^D
w:british	9ELGVb
w:broadband	:_ZF6P
w:broker	X;9DaR
w:brother	6LCJ9m
w:brought	P@;GRZ
w:btw	:QJI@a
w:buchen	ap<SB"
w:buchung	<A=K^P
w:budget	?JBNFp
w:build	X@MF8P
w:builder	JK.B8o
w:built	;J7I<p
w:bulb	PKBM@]
w:bulk	>aKNID
w:bulletin	P>9HI]
w:bureau	lE<B1Z
w:bureaux	FJ>UBa
w:burgo	DM;OAa
w:burn	=ICM6q
w:burst	6F7HY[
w:bus	L1RG:[
w:buse	<H?E;k
w:busines	b?LB=H
w:busta	RaH>^;
w:but	RB5=9n
w:buy	2?I>7l
w:buyer	LA3E]T
w:büro	UGU;4[
w:c	PDS81_
w:c'est	WHEf)H
w:c'è	1EIa-b
w:ca	VDHI8Y
w:cabin	IJYJ@V
w:cabinet	M]SEV<
w:cachet	AJO^;H
w:cada	/L<[3e
w:cadeau	U?;A3j
w:caduca	-5n=O=
w:caducidad	;;c@AI
w:café	UE:AdE
w:caisse	Pc3ES?
w:caja	AaA7WJ
w:cake	LF5G+m
w:calai	7JKOHk
w:caldaia	=IW;E^
w:caldera	DC=H9j
w:calendar	b@,?PK
w:calendario	>E<K@l
w:calendrier	<GEK?k
w:california	GNFN>h
w:call	]?GX<P
w:calle	@FMF2m
w:calçotada	AFAJo0
w:cambia	,P[NOO
w:cambiar	IMGNFd
w:cambio	4A<DhG
w:came	4?-H3~
w:camera	DK@M:k
w:camp	;>*AhI
w:campaña	HLdMI?
w:can	Q?HK]L
w:can't	C=b5j;
w:canada	H>];5R
w:canal	=FCI[X
w:cancel	9M3p]9
w:cancela	IIU[B<
w:cancelación	C?a:f0
w:cancelado	I@26@m
w:cancelar	cHCGT7
w:cancelaremo	sIE9?.
w:cancell	M5EM6h
w:cancellation	N>(dOK
w:candidat	WN?J?T
w:candlelight	=H?D:k
w:cannot	XFrA01
w:canon	QI=IWY
w:canone	Cb9@-W
w:cantidad	eA?JAJ
w:cantine	WE8>2^
w:caparra	SUEG<O
w:capital	-T?CAb
w:caption	JbK^I2
w:car	+PaQbC
w:card	IRYM;Q
w:cardinal	DJaMHP
w:care	C?h9CK
w:caretaker	CJ:BaT
w:carga	3g3>4T
w:cargaremo	^eILB1
w:cargará	UU@E?H
w:cargo	3fVOCF
w:carico	Ha=I;K
w:carnaval	HDHMBd
w:carnevale	DI9JOa
w:carnot	CL;I<l
w:carol	5FX@?i
w:carpet	?N9KTa
w:carri	<UBO[U
w:carry	AIjcN2
w:cars	BK5JaL
w:cart	WW8B=V
w:carta	&r[<"E
w:carte	OFT=OU
w:cas	7IE4Rj
w:casa	,<M7pH
w:case	J73d6^
w:casella	FGf?CB
w:cash	m7.<1O
w:cashback	8H@OKl
w:cashier	aJ<I7]
w:caso	2XJNaN
w:cassa	aAK=[9
w:castle	AK[J>N
w:cat	AKIMDa
w:causa	@@<?W]
w:ce	aTIFMD
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@HaAa<
w:cellar	9F9_=V
w:celle	@HaIFH
w:celui	]LNDa7
w:cemetery	GGFIAa
w:cena	>BH?YU
w:cent	8DQZ-h
w:centrale	<:e=1O
w:centre	5FA=Qg
w:centro	8ANBM]
w:ceremony	>J@MVW
w:cerrada	7D;H<t
w:cerrado	9D7D7s
w:cerramo	[@8X7N
w:certifi	_N_MD:
w:certificado	9ERa7L
w:certificate	3Ab=KP
w:certificato	KEaE3O
w:certify	7H@K@p
w:ces	SD>IYJ
w:cessa	EGo=C3
w:cessera	FAfCA?
w:cesserà	=AZC:P
w:chacun	Be9B?N
w:chair	LC7GUT
w:chambre	CH;JaI
w:chang	=NI0fU
w:change	0069zL
w:channel	Y@XEDF
w:chantier	dG8GEV
w:chaque	0b:9Xa
w:charg	Bm:Z2M
w:charge	fQAV:E
w:charity	DI7Ie]
w:chat	5C=EUj
w:che	NdKFGI
w:check	LHK9PV
w:cheer	:GHKBk
w:cheese	K=7JPa
w:chequ	ca7?S1
w:cheque	eG::LJ
w:chez	=7=NW^
w:chf	WSL85S
w:chi	/5N[F_
w:chiavi	>JRaPH
w:chicken	8JG>Ra
w:chiediamo	kHBEN1
w:child	W?HLOP
w:child's	SCTG?T
w:childcare	WMbMA=
w:children	AHRJ?]
w:chimney	:LE?@j
w:chinese	JN>MaG
w:chiude	=RgA0C
w:chiudiamo	FI<>2k
w:chiusa	4G5C4{
w:chiusi	ILCLAe
w:chiuso	EE6B6u
w:chiusura	WE6D5a
w:choir	VF[G7K
w:choose	&=a7i7
w:chp	DKIL@h
w:chrg	FKJNKa
w:christma	GT,?#n
w:church	PA8H5a
w:chèque	oF/6+H
w:ci	WF5M[M
w:cialde	FKeJ:A
w:ciclo	HLaJGE
w:cierra	J3_;-V
w:cierre	_D8LAN
w:cimitero	CN;G4p
w:cinco	5=UA8Z
w:cinq	CLEBBd
w:circular	=J;JIk
w:circulation	LNKNDa
w:cirugía	AH;L[P
w:cita	6<<CT[
w:citation	]MaF@>
w:citizen	VL@C^G
w:city	@C4J2v
w:civil	<DaHYF
w:claim	1NO8jU
w:claimant	DD@CT[
w:clas	>8V9OW
w:class	^H5H9_
w:classe	1B2DIo
w:clause	QGLL@U
w:clean	NA?I6g
w:clear	l:;;9N
w:clearance	3GHH>e
w:clerk	_G6B,a
w:client	a=OV@E
w:client's	DO=NGe
w:clinic	(?:AcV
w:cliënte	:>[E:U
w:clock	JK9I^M
w:clos	Q=LBOZ
w:close	P4QgV<
w:cloud	;AiC5B
w:club	E7MTVR
w:club's	AKaMDI
w:clubhouse	MH<IfE
w:cm	=KBK:o
w:co	V6TCUE
w:coach	U=15PY
w:cobertura	77h:(S
w:cobra	[aSDA1
w:cobrado	6=:ICy
w:cobran	ZE=L=X
w:cobrar	NX:@aL
w:cobraremo	Wa9W=?
w:cobrará	4]MJ?R
w:cobro	Rg9@9<
w:coche	9??EEq
w:code	<:KBdT
w:codice	?AUF@]
w:coffee	;G7J2u
w:cold	8LDJ<n
w:colette	9kFKW4
w:coli	:I:ITd
w:colin	DG:J2l
w:collect	Ku(AT:
w:collecte	>GBK1u
w:collection	RVA8AV
w:college	cE]<G:
w:collège	EMGHcA
w:colonia	8@SH9]
w:colour	9IXD5g
w:com	K=S:OS
w:come	UXZ;IE
w:comedor	4X[JFS
w:comité	DILYi4
w:commande	YC@W?S
w:comme	PbYSY0
w:commenc	1AXF=X
w:commence	9H6GW_
w:commencement	BF:K9v
w:comment	0H1:vD
w:commission	3@@D@n
w:committee	KE-9Uc
w:communication	_D=C;V
w:communion	EKGN>j
w:community	7DAHW_
w:como	Z]Q]";
w:company	>a3>6k
w:compañía	CCDR7d
w:competition	?JAHYS
w:complaint	MG;I9g
w:complet	,?_G4]
w:complete	PGC<aH
w:completion	U@NG?R
w:compra	6>V@9a
w:compreso	XRVdD.
w:compri	7>W@ZL
w:comprobante	<ECD]V
w:compt	kB;C9>
w:compte	Gb6PAL
w:compter	K89AXd
w:compteur	FF?A^O
w:comune	1<F7Lm
w:comunica	PIZV;K
w:comunidad	SUSG9R
w:con	UEQ6QP
w:concedida	5<cFCS
w:concepto	3DCKIr
w:concern	7M>IAp
w:concert	@@0CMe
w:concession	:K_JXB
w:concessione	9EnC29
w:concierto	IIHKc@
w:conclud	9EvE>.
w:conclude	BEfFB@
w:concluye	>7dB=G
w:condicion	;FOTTP
w:condition	??W>HZ
w:condizioni	]U8TBU
w:condotta	FOJOBc
w:conexión	4C^JOW
w:confermiamo	ADQHf=
w:conferr	@I<M?k
w:confidential	CH:JBl
w:confidentiality	IMBKLb
w:confirm	HB5D]]
w:confirmamo	ECPIaG
w:confirmation	;D?D<j
w:conforme	:>3EWf
w:conformément	CL@gAD
w:congé	(>qK.H
w:consegna	QB;FMW
w:consegnato	9FXK<a
w:consent	2Ja;f?
w:consignar	dMH@DL
w:consommation	GJGNMd
w:constaté	fBGKAD
w:consular	dLBJY4
w:consult	1DaJ>h
w:consultation	EB5H9p
w:consumer	<MJJ^R
w:consumi	=XAME]
w:consumo	C=RMIc
w:contact	.GICUa
w:contant	:D?MBm
w:contanti	OA@KDY
w:contatore	WID7bA
w:conteggio	a@0JAT
w:content	?>NFNa
w:contest	SN;<_^
w:conti	lE?D0D
w:continu	<IMW>[
w:continue	WAeVO)
w:continuou	>J6HGn
w:conto	>h"K7V
w:contract	<AkO7J
w:contractor	8M:A5k
w:contrario	-QTORO
w:contrassegno	DJ^J7N
w:contrat	W>[G0O
w:contrato	H:]JIL
w:contratto	<NZP;P
w:contre	4ZfBH9
w:contribute	>F>I^Q
w:contributie	WL?UAO
w:contribution	b?.C5Q
w:contributo	?ZGMBX
w:control	9X<Ia^
w:controle	8C?EcP
w:controllo	40*8eV
w:contrôle	A=g5MA
w:convenu	[E]E;F
w:convocatoria	DJCKe?
w:convocazione	:H<KUV
w:cook	AH=J_H
w:copertura	OP^IK?
w:copi	?G.@lR
w:copia	8EV8eH
w:copie	4ELMVY
w:copre	;Zq?>,
w:copy	0CGAX^
w:corn	IG?J1m
w:corner	XEDI=Z
w:cornwall	HOJOJa
w:corporation	]B6G<Q
w:correction	IJ=Ej:
w:corrente	>a_D9I
w:correo	AFUd;A
w:corriente	8Da;RN
w:corrispondere	aIBF?U
w:corso	RFa7"H
w:cortaremo	]K[II@
w:corte	HA=H:n
w:cortesia	UH>Ka?
w:cortile	:E<BaM
w:cosa	eaSCL-
w:cost	gD.@EQ
w:costa	>XO>aE
w:costi	@F6[Ba
w:costo	5aRWII
w:così	6C9TP^
w:cotisation	JZQA:U
w:cottage	hHJK?D
w:cough	cLULX9
w:could	gB#>@Y
w:council	3?N?@n
w:count	b;)=WH
w:counter	i;L@S6
w:country	?LaHBM
w:county	MBKG3^
w:coupon	L@'EDu
w:coupure	WFBD:a
w:coupée	;G=L7u
w:cour	2<c=OO
w:courant	Y_DJ@@
w:courier	2D9N5s
w:courrier	,8Ie9b
w:cours	@HKEXW
w:course	)?MD^X
w:court	S;SAUM
w:couvert	KEc43J
w:couverture	?BjG8;
w:cover	IEiI>C
w:coverage	D>k6N<
w:cr	<=LMIp
w:crack	QJaKEB
w:crane	CNDMCa
w:crat	<J3aYD
w:credit	=2cB>a
w:credito	:aZC8S
w:crew	QIMK@X
w:cros	[JGJ=O
w:cross	2H<H?v
w:crouch	JKDNIc
w:crown	)>QGfH
w:crédit	BDIKIg
w:crédito	=^8JaD
w:cs	:K5I>q
w:cualquier	TDWA[@
w:cubierta	;FeB9D
w:cubre	2Ki<7D
w:cuenta	Zn'3<D
w:cui	FFLJ?b
w:cuisine	CM<C=f
w:cumple	DCg@DC
w:cuota	Sl45/O
w:current	F;ZBEU
w:currently	JK?MKd
w:curso	T;T>UE
w:customer	JJV@1Y
w:cut	l="<SM
w:cutt	@IAN;g
w:cycle	=<;HGm
w:cylinder	YK@L;T
w:d	59Z@-b
w:d'accordo	CD>^1i
w:d'assurance	E>dHBF
w:d'auto	;JA<i>
w:d'avance	6IIZBg
w:d'eau	9EVFWP
w:d'effet	GH<LEl
w:d'envoi	=IDI@i
w:d'expiration	=DWIDO
w:d'hiver	=EUI:Z
w:d'ici	e)=WS>
w:d'identité	7GP<q(
w:d'inverno	=EKKdA
w:d'office	:LWaBA
w:d'une	=J7IUd
w:d'être	<X>D]R
w:d'œuvre	IHdH@=
w:daar	7B@>]a
w:daarna	OPa0R@
w:daarom	XEaH?J
w:dafür	RF3VRN
w:dag	6QYNON
w:dagen	R>cA<C
w:dagteken	AF@LCr
w:dai	0bN;W@
w:daily	2H2CSt
w:dak	CG?K[S
w:dal	HWCY@W
w:dall	BI@G;j
w:dalla	3a3THY
w:dalle	C?MJK[
w:damit	3aJDaR
w:damo	AFR8YW
w:dan	c;aKW.
w:dana	BKCLBk
w:danach	@Z^aC,
w:dance	AF<G>k
w:dank	CDBIBj
w:danke	X;GHAY
w:dankend	8<GLKg
w:dann	ZRMYU9
w:dans	]CI_8M
w:darauf	DJEf?E
w:dare	>?IFaN
w:darin	7J;=?m
w:dark	:?iAA;
w:das	NQUY>H
w:dass	H>:WXT
w:dat	BYWa/N
w:data	AdG?6V
w:dated	JD?G?p
w:datum	D?NJXT
w:daté	>JOOMd
w:dauer	5B[@<V
w:dauerauftrag	gZ?J>6
w:dauert	CJfD=H
w:daughter	HF:I@g
w:daughter's	SK=MF_
w:davon	^B8]=E
w:days	[CQ<PI
w:dazu	9M6AdK
w:dd	X@<J=a
w:dead	I>nH7<
w:deadline	P1%IjC
w:deal	69T?3a
w:dear	TOM;>V
w:death	;K]JFK
w:debe	d9QX+A
w:deberá	bBWJV/
w:debit	L~8?7-
w:debito	k:9K>=
w:debt	dE5@[8
w:dec	>IEN@l
w:december	8^?a>Y
w:decide	AL7?8l
w:decir	>ANW6[
w:decision	,F;=Hp
w:declan	eFE?IP
w:declaración	LI;?:c
w:declaration	;DQDcK
w:declin	>?RONb
w:decorre	MMU@GQ
w:decorrenza	7=bA1L
w:decreto	EKBMBd
w:deduct	Lk;JCC
w:deductible	4HOECe
w:deduction	_53B1M
w:deed	HD;?Cc
w:deel	Yc:H;2
w:defendant	;G9E8l
w:degli	CD;KUU
w:degree	>J6F^]
w:dei	B_.5aK
w:dein	:AE=Q_
w:deine	6C@46r
w:deinen	9OO>=a
w:deje	IHV[R>
w:delay	9K7LVi
w:delet	9HZIH^
w:delhi	DIHMHe
w:delinquent	g90F?F
w:deliver	BB;PU[
w:deliveri	?K:K@k
w:delivery	I;JA1i
w:della	<KEOEd
w:delle	A5KNcI
w:dello	IK[F;Y
w:delà	QCl>;4
w:dem	VSPA8P
w:demand	dF;G<I
w:demande	CPM9bF
w:demander	9J3]5b
w:demandé	2SWD?X
w:demeure	cDDGDM
w:denise	dH>@Z@
w:denn	6BRi5E
w:dental	8B]?(^
w:dentro	>HK9ZZ
w:dep	?@CN7m
w:depart	3IJJaH
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7V
w:depot	FK9JJh
w:depto	@HUICT
w:depui	N>)Y+p
w:depósito	47gG@L
w:derecho	=BaE<M
w:dernier	S3LWAR
w:dernière	J_VD3@
w:derrama	jc3F<)
w:derzeit	KDaEGK
w:des	O97HZ^
w:descontará	7e<G?J
w:description	DBFJHi
w:descuento	PMJ?5Z
w:desde	6FKQ:i
w:desea	9H]V4L
w:deshalb	SJh?89
w:desidera	8DcCHR
w:design	CMENEa
w:desk	]?aWD<
w:despué	;8Z]]<
w:dessou	5XKQ<]
w:detail	?@XCYU
w:detalle	3[A@aG
w:deurwaarder	[E>E;T
w:deux	]8bD:E
w:deuxième	Ja7G=V
w:devant	BF8J=m
w:deve	ZO][9>
w:development	?LaKCQ
w:devez	XE;a=F
w:devi	<A/H^c
w:devic	<BQZ?O
w:device	D>cMOI
w:devolución	O?7C]K
w:devolver	4=9>o:
w:devolveremo	2CHH<p
w:devuelto	./@KA~
w:dex	ILCGIa
w:deze	Y9GNZI
w:dezember	@DD@_Y
w:di	WRF?UI
w:diary	VM=HZP
w:dica	4EJ]O@
w:dice	9BTY6T
w:dicembre	Kb9A8I
w:dich	GCXEa<
w:dicht	>I,E/{
w:diciembre	GI2<T^
w:did	%F(?4~
w:didn't	8J9K@o
w:died	EKDLBe
w:dienst	@E>K;r
w:dienstag	8>0?h@
w:dient	kJ]C<4
w:dies	@8qXO/
w:diese	GaWMY;
w:diesem	9XAAU^
w:diesen	BZG9XS
w:dieser	[KVF[<
w:difference	]a<H2A
w:dimanche	@F@LYU
w:dimissioni	>ABXYO
w:dinero	f=T*G@
w:dinner	:;3ETf
w:dinsdag	AC3?kH
w:dipendente	BI8MBm
w:dir	1<[>;e
w:dire	RHWa<8
w:direct	"u<?QW
w:direction	8D/L5t
w:directly	FNJOJa
w:director	[L@IaB
w:dis	7I_b48
w:disappear	/8WCYM
w:disattiva	<K:m;8
w:disc	DIgLF;
w:discharg	TF4F7k
w:discharge	WD.?ZM
w:disclosure	BJ>FEi
w:disconnect	0>YIFW
w:disconnection	kLAGFE
w:discount	Z=N>7P
w:disdetta	AJMf0J
w:disdetto	RLa@FO
w:dishwasher	?K?L?i
w:dispatch	;GAH=j
w:display	?LOL=b
w:disponibile	i?HEAC
w:disregard	#JBD?~
w:district	7E3A)x
w:dit	cUWNK2
w:dite	4J3[Oa
w:ditta	?G7F6n
w:dividend	+JFLCq
w:divieto	LMIN=f
w:dni	8CU<ZP
w:do	YXRMS:
w:dob	:D3I;~
w:doc	9IINKk
w:doce	FBBd>L
w:doctor	1aEKQL
w:document	0A<CcX
w:documento	IBP=H[
w:doe	Q@1fO>
w:doen	JO=8_L
w:does	dE]@+A
w:doesn't	YHT?[C
w:doet	8AM^ON
w:dog	HIQH;^
w:doing	=N>NKl
w:doit	W?FWBR
w:doivent	]AEC[@
w:dollar	aAFC)T
w:dolor	IMaNLD
w:dom	FGBKDc
w:domain	JRaL8G
w:domanda	8K^:e7
w:domenica	QH4:gA
w:domicile	86UB6m
w:domiciliado	5QDLI^
w:domiciliation	Qa;G@D
w:domicilio	8@<=iI
w:domiciliër	)s0?6B
w:donation	/U=G8m
w:donc	WMKQ:R
w:donderdag	W<8B_D
w:done	;:L=Ki
w:donnerstag	EM:K:o
w:donné	<Dh5@L
w:dont	RCCI@^
w:door	HL:EO_
w:dort	>J@EYV
w:dos	bM6B?X
w:dose	)3K?hN
w:dossier	@<O?Y[
w:double	+C0?a_
w:dove	:L9X;e
w:dover	7JKOHk
w:dovrà	gJEa=3
w:dovuto	LEF>]^
w:down	U6a;MF
w:download	>KbEZ5
w:dr	M8>@O[
w:draft	e]2<T8
w:dran	_B5BTT
w:drauf	TK]?=N
w:draw	Z9JDDV
w:drawn	d;7K@L
w:drei	J:i8a9
w:drie	R<_B:P
w:drink	.GLC5m
w:driv	AFa@ZH
w:drive	B@]?AV
w:driver	XE<DSP
w:driver's	GM?BR[
w:droit	L3RN,a
w:drop	a@CEUE
w:dropp	S?PI=S
w:dry	-CWBPW
w:dt	Y:5E4W
w:du	FMCGKf
w:dublin	DLHL,t
w:due	W=JC^F
w:dues	YV/@%S
w:dura	;GbJ4M
w:duración	7If?CG
w:durante	FI<K>j
w:durarán	FJ>JCf
w:durata	7?z:.3
w:durch	K>W[4M
w:durée	5:a73N
w:duty	SEA@:Z
w:dwarka	CHHMGf
w:dès	>JK>[P
w:débit	?k3BOF
w:débito	6u7B>5
w:débité	An>Z?.
w:début	>M?F<g
w:débute	?LC[B[
w:décembre	M96ChC
w:défaut	L>a]7<
w:délai	XEPQ[>
w:délivrée	DE>K@i
w:départ	<CHHWT
w:dépense	JJGNLa
w:déplacé	DL;JAj
w:déposer	aDL5_4
w:déposé	8[6DRS
w:dépôt	>V4JVS
w:días	AEiF*J
w:dû	QU;DRJ
w:dürfen	gEXCa)
w:each	ga4BK=
w:earlier	@DY>Ja
w:earliest	DE3BW^
w:early	(BDBPl
w:earn	(@eD8K
w:east	@:II8l
w:easter	<GP@Na
w:eat	BK<FLe
w:eaux	JJ?MDi
w:ebenso	GOGDLa
w:ecco	eB@MGI
w:edition	:CDLDi
w:ee	4E;B6q
w:eee	@H@H@g
w:een	/5HNfU
w:eens	<GBCaQ
w:eerst	9d@C9V
w:eerste	Z[E:Y<
w:efectivo	WFOH@P
w:efecto	Y4R:.T
w:effect	9@[@/X
w:effective	H=HC;c
w:effectuer	Z=g;@,
w:eft	bB>J5I
w:eftpo	5@MNNn
w:egger	FI=MJf
w:eigenanteil	f=AE<D
w:eight	4F_BD[
w:ein	H_?aCL
w:eind	XD9A]H
w:eindafreken	CE>MFh
w:einddatum	78s?33
w:einde	9@pVU%
w:eindigt	=NZ95R
w:eine	R9<BN_
w:einen	[CNP9T
w:einer	_=^O?1
w:einfach	a[[I5=
w:eingang	^;1XNC
w:eingegangen	<E4K4u
w:eingeht	bIFY?4
w:eingetroffen	AL8a2i
w:eingezogen	Pa:DF:
w:einkommensteuer	JLIMMa
w:einlösbar	7Ba=PK
w:einmal	QF:GBc
w:einschließlich	XAE_N7
w:einspruch	:N:>r,
w:eintritt	<@9D6u
w:einverstanden	SJ@f?9
w:einzahlung	^6=EAL
w:einzuzahlen	qF2B44
w:either	SCc>BJ
w:election	6HPJ6a
w:electric	SH:K8l
w:electrical	EJQL>a
w:electricity	E9]AIQ
w:electronic	9JSO_O
w:elk	GKV>CY
w:elke	NYb87C
w:ella	?Q_K?H
w:elle	PTeD%H
w:else	QG[,HT
w:eltern	6HBE3m
w:elterncafé	ELHLbB
w:em	G8R@5]
w:email	/DV^XL
w:embassy	aKAH:K
w:emergency	7CGJCp
w:emessa	DEFK>l
w:emesso	@CCKAe
w:emi	Z]7I>E
w:emisión	4@SH=]
w:emissione	9<AH7k
w:emitida	?DDLEi
w:emitido	:B;K>q
w:empieza	^;QR[>
w:employee	?K=FFl
w:employer	%H=A?~
w:employment	>Ga?;T
w:empti	_E9D[B
w:empty	BD]:BW
w:encaissé	5FLOMk
w:encargo	B=[JCM
w:enclos	<EKBcR
w:encore	O@>[QP
w:end	P<W].P
w:ende	@BZ;2R
w:ended	9A2>8|
w:endet	E3[XEE
w:ending	<beE<C
w:endorsement	BJ<MAi
w:ends	.5vB4E
w:ene	dEABD@
w:energie	HICK@f
w:energy	]K=?5X
w:enero	Gf6<.R
w:enfant	<J[Ie=
w:engineer	%=M;iN
w:enjoy	-AYA.m
w:enough	E[:d8S
w:enrol	JM:AYV
w:enrollment	AG@E?j
w:ensuite	@[UA?V
w:entenderá	FJ6_Ga
w:entfällt	798ATk
w:entgelt	7D?GHn
w:entitl	)BkH;G
w:entlassung	LMBOKd
w:entra	=BQF=Z
w:entrada	2;*[l9
w:entre	E+'@aa
w:entrega	Z2*Uc@
w:entregado	CGENAj
w:entretien	8@H@dG
w:entri	_EKA_5
w:entrichten	mB6B;=
w:entro	b2A^Z5
w:entry	a@T@CI
w:entré	KLIOIc
w:entrée	A@9I:m
w:envelop	IJ9K4g
w:envelope	lCV@L/
w:envelopje	aLAI:O
w:envoyé	=GBI;m
w:equal	dFDH^6
w:er	[M@QHN
w:era	(4/=0~
w:erfolgt	9O<C_Y
w:erhalten	25W97p
w:erinnerung	AEJDCb
w:erlischt	:@m[<,
w:erneuern	GV;DF_
w:erneuert	GLDJMb
w:erop	aG[D;?
w:erreichbar	EMDGBg
w:erreur	GCGJIb
w:error	8E6Ddc
w:erst	2W;]<g
w:erste	Hf)?1X
w:erstellt	<G<L>n
w:ersten	^b;D<;
w:erstlaufzeit	FJS5EV
w:erstmal	9fd3D6
w:erteilt	TQBC@Z
w:erwarten	f?@EX8
w:esa	3;^R<W
w:esce	CE=J<m
w:escrito	@?EUNW
w:ese	V;@HYU
w:eseguito	6;1CQ]
w:espace	U:Kd.D
w:espera	QFc=a/
w:espèc	gDC?:G
w:essensgeld	;bFGIG
w:est	GAK:Qa
w:esta	ZNSJV@
w:establish	AI;NFi
w:estacionar	AKEKEi
w:estado	9<8[;e
w:estar	]@F?WK
w:estará	=;BI@p
w:estate	UH?J:R
w:este	?<6di<
w:estimat	2@<FTd
w:estimate	-F+BTw
w:estratto	@BPA<g
w:estudio	5?>H=q
w:está	=A^-G_
w:et	J^O@a@
w:etwa	4B;a6o
w:eur	pC">5K
w:euro	khFJ&<
w:evaluation	DLDLFc
w:ever	GDJG2b
w:every	HWA:I]
w:everybody	:C_9/i
w:everyone	HF4D2n
w:everyone's	aIELAH
w:everyth	OF9?5h
w:evitar	ZJ<^[4
w:ex	0G3D=t
w:exam	O?I@aJ
w:examen	8AY?TM
w:examin	@MGJHb
w:examination	^B4D^F
w:example	"7_d#h
w:except	JM9LSc
w:exception	SKA@XL
w:exces	e<CE=H
w:exchang	?F5JAo
w:exchange	4=5I9v
w:excl	9LLLLa
w:execut	>KIKCb
w:execution	AMANLi
w:exemption	;ClIF;
w:exercis	2K.H@y
w:exhibit	IJ:KAg
w:exhibition	VK1I;j
w:exigible	nK6D=7
w:exist	DIaMFN
w:exit	0AXQWJ
w:exp	(1t:.9
w:expect	U9965c
w:expedición	GK=KFi
w:expens	AHLONb
w:expir	58e@4P
w:expiration	)5a<5N
w:expire	;2e?Y?
w:expiry	"=pB<D
w:export	DMFNMa
w:exposition	@M9E>j
w:expres	;HAHAi
w:expédié	HK=LHg
w:extend	QEhG9>
w:extension	JG[@c;
w:extra	J2F?Pa
w:extrait	?EYM?V
w:eye	HI2Ka_
w:eén	YBSW9H
w:f	P9K@PT
w:faccia	_BZ>[2
w:facciamo	AD8GTa
w:factura	TL&T^I
w:facturación	>J;G]V
w:facturado	EHGNKh
w:facturation	LKCMLa
w:facture	MH;DMa
w:facturé	5DMS]T
w:facturée	MMDOLb
w:factuur	PMDE=[
w:factuurdatum	P=AF@a
w:fahrzeug	=DMK=b
w:fail	J>STTJ
w:fair	7:@FSl
w:faire	[Y&YV8
w:fais	AIFLEd
w:faisant	ANR_A7
w:fait	"FL7Ll
w:fakturadatum	;G@JBm
w:fall	e7]Q+<
w:falta	=@5=8r
w:famiglia	2DQ@aW
w:famili	NL>HLY
w:famill	fFDBA?
w:famille	]AQ>:W
w:family	E<XAI]
w:far	4Hha9F
w:fare	[ZGOY9
w:farm	@GFENd
w:farmacia	>FIMKh
w:fase	DJAMEl
w:fast	8=EHVa
w:fatta	a@6;OL
w:fatto	aMZR=A
w:fattura	Q_LN=F
w:fatture	OJ>J[L
w:fatura	,BEICt
w:fault	8LaJ?K
w:faut	[H^:V0
w:faute	CDI@]Z
w:favor	lCO3S)
w:favore	8977pK
w:favour	aETL:L
w:feb	eJCKHB
w:febbraio	aY]WA6
w:febrero	Oa]E=;
w:februar	PhND?5
w:februari	Va8IDD
w:february	bE^F;<
w:fed	>LHNJg
w:fee	lW<K0E
w:feeling	;N6r65
w:fees	u:J@#?
w:fell	8E@JRg
w:femi	QJCK@a
w:fence	7C:E9m
w:fenna	DCaD>D
w:ferie	;LhE4B
w:ferien	:IVG:Y
w:ferme	aC6D;V
w:fermeture	@G<W?f
w:fermo	=CYB6]
w:fermé	FHKJ?d
w:fermée	ED7GQa
w:ferry	KH3B8n
w:fertig	8E:X@j
w:fest	a=H@SG
w:festa	EH;LOZ
w:festivo	EB7C<m
w:fetch	=@XDaK
w:feuille	Y?:HYI
w:few	;JMI?e
w:fibra	6=dIDL
w:fibre	Q?7IAg
w:field	6DQFSU
w:fiesta	CHJB>g
w:fifty	6HZKFa
w:figur	=GFIVc
w:figura	lJBH@7
w:figure	[X;FBJ
w:fijo	:AiA>B
w:fila	9]GU6W
w:file	TYM9RF
w:filed	0GRF]O
w:filiale	7G7X_I
w:filing	FF2Hi;
w:fill	D>RFo8
w:fin	L3VOQM
w:final	[<T;IK
w:finale	=D7GN^
w:finaliza	BGeFFA
w:finally	CK=]AX
w:financial	=LTLKY
w:find	TAT6AV
w:findet	=G>FXR
w:fine	k9J7=E
w:finisce	DUt?3,
w:finish	77l<"T
w:finit	@<s:7<
w:fire	6EdF.P
w:firm	RFRI7S
w:firma	h5HQ;@
w:firmado	OCA;eC
w:firmato	8DIA]Q
w:first	XV=>@W
w:fiscal	AI?MJj
w:fish	NF]=PL
w:fissata	@BFDdI
w:fit	[GcD@=
w:fitnes	EMCMHa
w:fitt	@@.D){
w:fitter	FI8KY^
w:five	NF6SXS
w:fix	XBgA3:
w:fixed	:Oq>L;
w:flat	;@^9]I
w:flight	7FTISU
w:flood	<JJLAc
w:floor	<@.E?r
w:flower	=L<K[^
w:flu	;L9JaU
w:flue	?KBN^L
w:fly	6?a=aE
w:flying	ZE;J<T
w:fob	:DdJBH
w:foi	ANR_A7
w:folgebeitrag	?L;MFk
w:folgenden	9[NNO[
w:follow	Q[6=?a
w:foncière	@DLMKe
w:fond	]65B8^
w:food	9:PEZ[
w:force	0BbB-P
w:forecast	TH;F:W
w:forfait	3;CICq
w:forfeit	LFbH:B
w:forget	JBSF*a
w:form	5FQHcK
w:forma	5aEW8X
w:formation	=C>JBl
w:formule	<U[V2M
w:fornitura	aA:E@V
w:fort	?FaE;Q
w:fortbildung	8CfG4D
w:fortnight	N]YJ@C
w:forward	=@6B_[
w:foto	AB5FSf
w:found	c4AV*L
w:four	L:_HMK
w:foyer	LH=>3l
w:fr	SX%JYK
w:fra	@GBK:i
w:fraccionado	c^MNN2
w:frai	IOYDaB
w:fram	9E^H<J
w:frame	]ItF:*
w:frau	=::OSe
w:free	4KT2Df
w:frei	57VANW
w:freiburg	EIAMEd
w:freitag	SC7^SG
w:fresh	5ChK5G
w:fri	Y9KFa=
w:friday	X8SMMI
w:friend	*AlQ/M
w:frist	T<WC@Q
w:frost	Z?OE9R
w:frostline	KNENHa
w:frozen	SIMG8W
w:frühesten	;cR=8S
w:ft	7CZJ:S
w:fue	2L3B<o
w:fuel	PEGG4a
w:full	N>YLRL
w:fully	,KLJ@^
w:fund	a0T:,P
w:funeral	LC7D1e
w:furgone	:_9>TM
w:further	RJn??>
w:fv	;FaKFJ
w:fx	AFGMIg
w:fällig	aX]:E+
w:fälligkeit	YMO;)J
w:fälligkeiten	w1@C11
w:fälligkeitstag	R>?HAV
w:fällt	@FeH<C
w:fünf	<H^HBS
w:fürs	SIVHa?
w:g	G9L=2e
w:g'day	:K;KBj
w:ga	]L?BOF
w:gaan	1@9QOj
w:gaat	_aCC;I
w:gal	>JGNFk
w:galette	FE@JGb
w:game	GD8H3k
w:gap	]Y1GYU
w:garag	5K]Gf9
w:garage	Y7PNGK
w:garantie	2Kp;3=
w:garantiert	<D4B>m
w:garantito	=J^G8L
w:garantía	7<cD1N
w:garanzia	49i?7G
w:garden	<9>=/q
w:garder	ZGb7P6
w:gas	M,ABW^
w:gasto	Q92<^T
w:gate	P<_="Y
w:gave	@CXD3Z
w:gb	<9j@,F
w:ge	TGOJ5Z
w:geb	BDDJCq
w:geben	GF[^@2
w:geboren	FGCHEg
w:gebucht	8JDL?n
w:gebunden	@FF?TX
w:geburtstag	KG@K?g
w:gebühr	OO0M8^
w:gebühren	V8HGIP
w:gedaan	BAXJ6Y
w:gedekt	BHP@9Y
w:geef	V838m4
w:gegenstandslo	BMA@Ah
w:gehalt	?^BKFK
w:geht	HFmPB7
w:gekauft	AE:J?l
w:gekündigt	DBRI@a
w:geld	lN<"8M
w:geldig	5BY<4V
w:geldt	+>P9R]
w:geleverd	[DAK@O
w:geliefert	;E;JAs
w:gelieve	QXaBV*
w:gelöscht	5I]G>T
w:gemaild	9B@NFm
w:gemeente	@?9ARg
w:gemäß	IGaMHH
w:genannten	?ZPHDV
w:genehmigt	:E=JFk
w:general	8GJJcI
w:generat	JJAF<h
w:gennaio	]S<H>I
w:gentile	AENKBc
w:genügt	7I2cY@
w:geplaatst	>=YC9Z
w:gepland	FYEJ_@
w:geschlossen	0DZ@MT
w:geschorst	[@W;;K
w:geschrieben	>J?KFi
w:gesendet	GG?G=j
w:gesloten	9?<D&~
w:gesperrt	FE:F8m
w:gestione	GI9a@Y
w:get	J8;3Vb
w:getekend	>?ZI;Q
w:gets	sF[;F0
w:gett	H>PF_E
w:geven	aBCCNJ
w:gewerkt	:F>H>o
w:gewesen	1;7E<v
w:gewohnt	:jJJD<
w:gewoon	I_eBF9
w:gewähren	cNNNM9
w:gezin	KMaK4M
w:geöffnet	CLCJ?c
w:gibt	PF1@La
w:gift	;S&75w
w:gigoptix	ENCNLf
w:gilt	H8bU"M
w:ging	;?BK@m
w:giorni	IPZO-R
w:giorno	[<SIIH
w:giovedì	N>5OWP
w:girl	KKGN>b
w:giro	N8EMFZ
w:gita	NC0>UX
w:giulia	?H=GU_
w:give	]5[[F;
w:given	Q@RM7T
w:giving	.VRWRM
w:già	V1OA#b
w:glas	;GZE4Q
w:gli	S>R9-V
w:gmbh	?I>MHk
w:goed	E@O:7h
w:goede	UHAZ<P
w:goes	Pa>?UI
w:going	X6NC4T
w:gold	5:S@4^
w:golf	aITWM=
w:gone	#=c8ZK
w:good	RBiB=>
w:goodbye	2GgJ=G
w:got	ER]9aI
w:graag	m>GDX"
w:grab	SI4B2c
w:grace	tA.a3/
w:gracia	S6:_:R
w:grade	=F3Da^
w:grain	=H7F2t
w:grande	?C8JcI
w:grant	<6c?)V
w:grateful	iKFI5?
w:grati	"72*R|
w:gratuit	AG5aWC
w:gratuita	1A13Vj
w:gratuite	4FM3VS
w:gratuitement	AE^U4J
w:gratuito	7E3;bN
w:grazie	VW<W1P
w:great	cL>L:G
w:green	*Dd8QK
w:gribouille	@FHK^X
w:gros	/E7I@u
w:grote	BD[?HZ
w:ground	_[3?EH
w:group	.HDG;u
w:gru	C?<A9m
w:grund	@C@NAh
w:grundsteuer	e;=HBF
w:grupo	;B6WK[
w:gst	:TBX;a
w:guarante	4FkE8<
w:guarantee	3DbG?M
w:guest	@BX>TN
w:guichet	eGCRCC
w:guthaben	3@XDAb
w:gutschrift	O@8GAc
w:gwen	@I;>Yj
w:gym	>ZeIA?
w:général	IFALCh
w:générale	V@;CUN
w:gültig	9E[?5W
w:gültigkeit	FFiGB9
w:h	>7MBjF
w:ha	C1;K'~
w:haar	?>aFd;
w:habe	VB9D=Z
w:haben	@;F=6s
w:habitation	BJbECH
w:habrá	H?8E5r
w:había	>JYEIT
w:hace	LaH:6Y
w:hacerlo	ECQ_4Q
w:had	,O?RIo
w:haftpflichtversicherung	aJFMKE
w:haggi	FLHHLc
w:hai	dHWD?@
w:halen	;h;F^7
w:half	lF)BZF
w:hall	@?H=fO
w:halt	5AEEX[
w:halten	?EB>^M
w:halv	Z]QIC@
w:halve	;C_I;Q
w:hamburg	GJ<L:n
w:hammer	=H>NFm
w:hamper	7^@NDb
w:hand	Y:@WMO
w:handl	@IbNCE
w:hang	KI?FYR
w:hanno	-GaA.]
w:happen	mU(:1K
w:happy	Yb1H2R
w:harbour	Q6TS-Z
w:hard	3I/q2R
w:harold	CJBJAg
w:has	IAL@Bg
w:hasn't	bE0U-Q
w:hast	GaaGD@
w:hasta	S0TYKE
w:hat	>@L4>q
w:hate	[G_ML9
w:have	X>GPVL
w:haven't	P@YYHC
w:having	YI4CaG
w:hay	?=VLbB
w:haya	^EGZ<C
w:hdfc	DLKNIb
w:he	O>=5dN
w:he's	a>/CVG
w:head	SA@C4b
w:health	)VC;hQ
w:hear	?>NOaP
w:heard	EDKB9b
w:heat	TCYB2I
w:heb	9@;FTb
w:hebt	/PL<XU
w:hecho	P@<F9d
w:hedge	7I9?Yd
w:heeft	U,QL&Y
w:heer	BESI@V
w:held	V<5CNZ
w:hele	<D;BJi
w:helften	iEJNG:
w:hello	LB^A7M
w:help	^<XD7C
w:hem	.8J5aa
w:hemo	UB>GbE
w:henrike	LLANMc
w:her	a:@HBV
w:here	V>X:AS
w:here's	SY@KBN
w:hereby	WG^CN@
w:herinner	<?OH:m
w:herr	7C@@^b
w:herrn	;BIGIg
w:heuer	W?a[:@
w:heur	?H=_TF
w:heure	CKbFg/
w:hi	YIO:LM
w:hier	^BJW-L
w:hierbij	f=LF<N
w:hiermit	ZHQ<bB
w:hierover	BBCKBg
w:high	EKTJ;a
w:hij	3O5>Qd
w:hill	8I=LDn
w:him	>@6=Ug
w:hip	=M?MCj
w:hire	MOa=:I
w:history	1=7JZa
w:ho	F=[OTH
w:hoeft	;SN-Hd
w:hoekstra	;IJNKj
w:hof	=HV>;]
w:hogar	7DEIBj
w:hoja	;>8A_T
w:hola	BFSF@X
w:hold	UFd0PC
w:holder	L@UBNS
w:holen	BZY=a7
w:holiday	W>IA.Y
w:home	A><?Yb
w:honing	HHEMAd
w:honour	LFaE:G
w:hope	IA0A3m
w:hora	.=c:b=
w:horario	8M7[9d
w:hospice	Y=<G]C
w:hospital	X>aCMD
w:hospitalisation	LMCOMc
w:host	=>dG7H
w:hot	8FRE<]
w:hotel	e6*CMK
w:houden	Pba:+<
w:houdt	V<g99L
w:hour	,EFNTi
w:house	P>U<cA
w:household	<MQL:[
w:how	UhGQa4
w:hoy	CI?NHb
w:hp	JK=LMc
w:hr	:GIFaQ
w:hrs	B=XB[J
w:hs	8DX]a9
w:htm	ILCGIa
w:hugo	IJ@Q?_
w:huidige	CFg?:E
w:hull	CKBJDc
w:hulp	BM_I;K
w:hundr	(EKK;p
w:hurry	[EDF=W
w:hut	THNGc=
w:huur	HHQ@2]
w:höhe	LX<V>T
w:i	MNa?7W
w:i'd	nG?VJ2
w:i'll	Z>%R"a
w:i'm	V>"E"p
w:i've	OCAW+_
w:iban	3N;B^[
w:ice	<HIHDg
w:ich	iJ5K<N
w:id	):[A^N
w:ideal	ACKLDg
w:iets	?a8KAW
w:if	TGFMeB
w:ignore	2D/D2z
w:igual	ZYNf7,
w:ihn	XWW6IE
w:ihnen	B?CCOg
w:ihr	;Ce8NQ
w:ihrem	Jb<AJI
w:ihren	N:VWOH
w:ihrer	GeWIR<
w:ii	_U.F5L
w:iii	pM@J<1
w:ik	b4F2a?
w:ill	=MHGXa
w:ilse	NJQJ;[
w:im	K@[=SN
w:immer	_I^>9?
w:importe	X,0;SZ
w:importo	Ki7B>C
w:impos	6H>K@l
w:inc	BHFKFi
w:incasso	FX4?MV
w:inception	XK7HE_
w:inclu	_ED]?G
w:include	<J<L?n
w:incluido	AYCC<Z
w:inclusive	SGY_39
w:income	<CPCeV
w:increase	AD?LIg
w:index	=>MKZS
w:info	<B^G[@
w:informamo	EA^<UP
w:information	5ZP@*V
w:infraction	LJAJ?g
w:ingang	TE=B:c
w:ingangsdatum	EBCJCj
w:ingresar	uDA>9/
w:ingresaremo	,>MFFv
w:ingrese	VGDJ@S
w:ingreso	M18B:e
w:inicia	B=[JBO
w:inicio	Q@9CS[
w:initial	WMaLL=
w:iniziale	DIKLLa
w:inizio	DF>G:o
w:inkl	@_UH>I
w:inleveren	6Cb3e,
w:innerhalb	Y=QUAK
w:inscription	4>NAdB
w:insieme	aZ?DDN
w:inspección	=HVHUQ
w:inspect	/CYC1a
w:inspection	*5^:LQ
w:install	78:GAq
w:installation	8H7D3t
w:installment	J2YKE[
w:instalment	gT4G?D
w:instead	PL"IX_
w:instruct	kL?I@7
w:instruction	3HXj9=
w:insur	=Ba<9J
w:insurance	?8i9=P
w:insurer	3dP:3[
w:interac	67GNMn
w:interdit	LNIOHa
w:interest	_BVB-L
w:international	JLXK4Z
w:internet	A8O8[W
w:intero	aIDaJ;
w:interruption	FGaCGK
w:interview	=G.DU_
w:into	C5LT=h
w:introductory	0DiJBD
w:inv	9FEJFq
w:invece	OANa1X
w:inventaire	KHBK?f
w:inventario	/A/BZc
w:inviare	>WGAj6
w:inviato	DDRI8a
w:invierno	AN9I<k
w:invit	=LILBc
w:invitation	4E5>Gu
w:invitiamo	iLHFF9
w:invoic	ZL=K?P
w:invoice	^A5H?[
w:inès	GLHNLb
w:io	S>::LZ
w:ip	AHINLc
w:ipc	FF@EHe
w:iscritto	X:aLP6
w:iscrizioni	;I8BU[
w:isn't	U=aK.J
w:iss	>ITL@T
w:issu	2EOE4u
w:issue	LFDC>c
w:ist	G3^<[N
w:it	bG_FL;
w:it'll	/hLAQR
w:it's	IMaBUC
w:item	2=HFeS
w:itemiz	GOJN@a
w:iterra	GNEMMd
w:its	KHa=)S
w:itself	X[9J1U
w:iv	b?CJ?D
w:iva	/pI63E
w:j	,ASG;q
w:j'ai	:>MH^N
w:ja	LdV7(N
w:jaar	)E^X;R
w:jaarlijkse	;6XB=a
w:jaarnota	FH=KCg
w:jab	;EFEYZ
w:jahr	RKP_1G
w:jahre	0=dQ.P
w:jahren	FIBJBf
w:jahresabo	D^fCF6
w:jahresbeitrag	Qa<SB;
w:jahreshauptversammlung	?B5BaO
w:jan	OAFI>a
w:januar	Da[C=M
w:januari	R^>BAE
w:january	GS=GH]
w:janvier	[^6E=J
w:je	VTPK:O
w:jetzt	=WY64V
w:jeudi	S?7DZO
w:jeweil	D[MY3M
w:jij	HD3UT^
w:jo	7BOJ3g
w:joan	OI@KYO
w:job	-ERA:q
w:john	9MAMJm
w:join	BTE>(j
w:joint	d=N7R?
w:jonna	^JYMK@
w:joseph	@MCKWY
w:jour	M;JNWN
w:journey	;IaHGT
w:jouw	XN>W@M
w:jr	@GBKCi
w:judg	BLDNDf
w:judge	VK<H@R
w:judgment	;KGKWd
w:juev	=A=D^S
w:jullie	9>d1SQ
w:jun	iA7F;?
w:junior	^C8H<O
w:junta	D4GAaV
w:jury	<GTHaH
w:jusqu'au	D>QXDQ
w:just	@RcSU@
w:justice	?FCE@f
w:juzgado	hC=CU7
w:jährlich	CSa=GF
w:k	=/Z@,h
w:kaart	EAbVY.
w:kalender	=H>J<k
w:kamer	=IbH:J
w:kamp	XMAI>V
w:kan	H8>b_<
w:kann	4AQ.]X
w:kantoor	O?JGPV
w:kanzlei	:H7a=[
w:karim	[N=NFX
w:karte	9ONNDa
w:kassa	[FODQ?
w:kasse	9C?IDk
w:kassel	AGAI;l
w:kassenzeichen	MAHJ?Y
w:kater	Q;?I?Y
w:katja	DIGNl4
w:kaufdatum	AI:MDn
w:kaution	PT<DBV
w:keep	iSY,I8
w:keer	aa4;CF
w:kehrung	>DAM:i
w:kein	[:1a4V
w:keine	/=IQIb
w:kennzeichen	HM?NFe
w:kenteken	@BQKG[
w:kept	PF9@]V
w:kes	lC@NB6
w:kestrel	KJ:JPa
w:kettle	OI2LaT
w:key	X3U9a;
w:keys	4>m6VF
w:kg	Q>5D9c
w:kick	[=?J?W
w:kids	B=@H2n
w:kilo	CKBMDf
w:kinderen	8EBHGl
w:kinderopvang	JW?JFT
w:kindly	SOO7]F
w:kit	^D6@QR
w:kita	;SGJG[
w:kitchen	Q?T9VI
w:kl	ZF<I6X
w:klaar	7Z0UK[
w:klasse	/D7J^a
w:klassen	=I;?[V
w:klassenkonto	fNHLG:
w:klein	:?aJUI
w:kleine	EKeBl+
w:klick	1HVZNK
w:km	=<;@Ne
w:knee	1FL^3^
w:knock	[BTF8K
w:know	:DQUd9
w:known	5EXJGU
w:kom	ZB=?RJ
w:komen	B:U+U^
w:kommt	<?>NaR
w:komt	U1C5hB
w:konto	]Z6C7J
w:kontoauszug	@FDLGk
w:kontonummer	DMINIa
w:kontostand	4B<J:v
w:kontrolle	8A5CdH
w:kopie	>K?HW[
w:kort	TM5:WT
w:kosteloo	BD7LdB
w:kosten	QCZG:S
w:kostenlo	WH;YOI
w:kostet	ZG5?Hc
w:kowalchuk	>GaKGE
w:kr	q/.9'8
w:kraftfahrtversicherung	CJILGf
w:krankenkasse	6fCL[:
w:kreeg	7K8CAo
w:krijg	NIJ?:a
w:krijgt	1S,6"|
w:krokusvakantie	OODNEd
w:ksh	hA7J1G
w:kuchenspenden	ELHLbB
w:kun	REICh0
w:kundennummer	>IGMCo
w:kunnen	-DaSZ<
w:kunt	E?RLEZ
w:kurz	AFaJ;N
w:kw	:@LLMj
w:kwartaal	?DQb5R
w:kwh	?6aF8Z
w:kx	?HFMEf
w:können	K<UWOC
w:kündbar	39Mn/%
w:kündigen	P?Zd+3
w:kündigung	2BKs@8
w:kündigungsfrist	EH;gEA
w:kündigungstermin	AFR_?:
w:kč	a65>/I
w:l'abbonamento	I_QU5D
w:l'accueil	QJS[7M
w:l'addebito	<VNG;X
w:l'agence	CC9U_G
w:l'amende	QK@65a
w:l'anno	,W8cVK
w:l'année	a=RG0J
w:l'article	<JOcG>
w:l'assemblea	EIDIaE
w:l'avis	>H?^M[
w:l'eau	EJ@D3p
w:l'envoi	;IAZFY
w:l'importo	RSB=<X
w:l'indice	CD;KCk
w:l'iscrizione	SI^MT;
w:l'ordre	OF_8_4
w:l'ufficio	UB[U6Q
w:l'ultima	4[aC:A
w:l'échéance	VWf<D3
w:l'état	FG6EVa
w:l'étude	e[:F3?
w:laat	-8WYV@
w:laatst	4@6]3d
w:laatste	FFa_8I
w:lab	NMBNFa
w:label	B@ILf@
w:labour	2D^C4T
w:ladi	aKeNC:
w:lads	[JWK;G
w:lady	UKTE>N
w:lake	?LBL@f
w:lamb	]G9K;S
w:lamp	7J:LWb
w:lampada	=C^X:P
w:land	<==@cR
w:landlord	a=C=-S
w:lane	NENG1^
w:lang	A>3a9h
w:lange	7LpJ=:
w:lantern	9I:A8m
w:laps	1<a=4U
w:lapse	0A]F?O
w:larkmobile	EA?JCq
w:las	9:HQaQ
w:lastschrift	(j9@?M
w:late	dJ8@-T
w:later	c@PQX4
w:latest	h?EMAC
w:laufend	:DaHDI
w:laufende	?Ee62G
w:laufzeit	;?[I5S
w:launch	=C6Ic[
w:lausanne	IJELFc
w:laut	:ERY7a
w:lave	<IFB:f
w:lavori	3BUA*h
w:lavoro	7ARC0g
w:lawyer	SK8CWW
w:lbs	HLELCa
w:le	DLMFMa
w:leaflet	JM;LHg
w:league	3HZI?_
w:leak	KHO@?[
w:learn	CL4I^O
w:lease	;EbSDF
w:leaseholder	_HEL^=
w:least	JEU>GV
w:leav	RL:TFY
w:leave	O]>fT4
w:lector	CK=LFi
w:lectura	47<BFm
w:lecture	BKCHcD
w:leden	FJ6T:c
w:ledger	aI?LEK
w:leed	=I2GQ]
w:leest	F[[C@E
w:left	=Fn>DF
w:legal	ZJ]K?A
w:lei	,JWLYM
w:leider	AEOKAa
w:leistung	5BVI?b
w:lena	@?XG:c
w:lens	=GhE7K
w:lent	=M;L>n
w:les	XV"4UX
w:lessen	:HEL;m
w:lesson	97AX_V
w:let	OA^Hd,
w:let's	hHBCR/
w:lets	OIlK@7
w:lett	8LJI]P
w:letter	B?;QJh
w:lettre	2AMv</
w:lettura	4B5=aS
w:letzte	Mc'PQL
w:letzter	JBMa#L
w:leur	VC5@0i
w:level	<EYLTN
w:lever	;G8FSY
w:levi	WKZLG@
w:levy	t=-F;9
w:ley	AC3BQi
w:li	P>;:RZ
w:liability	?IcFUA
w:liable	MM8KDa
w:library	C@LBM^
w:libre	C?^H:Z
w:libro	:B8E[]
w:licence	H=nC0C
w:licens	8:L9Fc
w:license	=MaMMY
w:lid	?HQa=N
w:lidmaatschap	E@EW<_
w:lieber	DJLa=O
w:liefst	ZJ>;e3
w:lien	aBKF<L
w:lieu	DQ9<Qa
w:life	K@OAbE
w:lift	RSBA3]
w:light	LT1G:f
w:ligne	]P1WNM
w:ligplaat	PKmLH0
w:ligt	4<0Z[R
w:like	a<NK]:
w:limit	W?MC4R
w:limite	T8XY<F
w:limpieza	QE=?VT
w:lindqvist	IHiLB;
w:line	A;d5%V
w:linea	8B[G5T
w:linie	?ICJ<l
w:link	;<E6da
w:liquidación	FK@NFh
w:lisbon	A?BDi9
w:list	<=VQKV
w:lista	W;bQ2@
w:liste	>K_SN;
w:listen	>K:]a@
w:listino	:A>IBi
w:litr	JD@I1g
w:live	R>JA']
w:livraison	AKBJ7n
w:livré	AH?K?m
w:llamar	DJ9LDb
w:llc	?IUKIS
w:llega	<CZD7^
w:llegada	HIFNaC
w:lo	=HfRFH
w:load	GP?BK_
w:loan	i<HANB
w:locataire	QE<F:g
w:location	b7eT@4
w:locazione	>E^JAK
w:lock	;GkL^3
w:locker	?E^7OP
w:loculo	@HdC;H
w:lodg	?3EBcZ
w:log	HM>LZU
w:logement	9IAaBb
w:loi	EF@W@g
w:london	9@9Jp0
w:long	MSWSX<
w:longer	F?w,C;
w:look	ACL9V[
w:loonstrook	JOGMMa
w:loopt	EFhC)F
w:looptijd	5=h>/F
w:lopende	=CaE>G
w:lorry	JEPL9]
w:los	UQ;BNY
w:lose	IJ^H9J
w:loss	WHHJ>S
w:lost	A9v7"=
w:lot	_=)F?]
w:love	]G;CRN
w:lovely	<K<Lm@
w:low	6IIJT]
w:lower	HAUB6Y
w:loyer	SZ%?=a
w:lsv	8iDKH8
w:ltd	CI4LBr
w:luca	MFCE@c
w:ludlow	JL:LFg
w:lugano	:I5HM_
w:lui	^?a=R6
w:lump	L6;K>d
w:luna	GGbJGA
w:lunch	1?>HGu
w:lundi	>F9[1k
w:lune	;BEA_N
w:lunedì	NB8?^I
w:luz	=FZJBZ
w:lyon	FIDMFg
w:là	jA@Ya.
w:längsten	ZCW=6T
w:läuft	3IpK0>
w:lì	>@F?YZ
w:límite	];RX<A
w:línea	b9FL-S
w:m	=;YJXM
w:ma	G9EOSU
w:maak	y;5>G*
w:maakt	iA:F8I
w:maand	(Rs1.H
w:maandag	=B5YL[
w:maanden	*@r4<G
w:maar	GUO=HZ
w:maart	:BSD7b
w:machine	4DM=Ie
w:macht	b@:VX8
w:machtig	;<;8lD
w:madame	TB0YaQ
w:made	E?;<Qm
w:madrid	UA0C6k
w:maestra	QI9Bh3
w:mag	J=PA)e
w:mahnung	?CAKAi
w:mailbox	[?bD>?
w:mailtje	AJRYS=
w:main	9APa/U
w:maintain	bCGOL@
w:maintenance	O?ODAW
w:mairie	]E;D7b
w:maison	9E:D6v
w:make	nLE2P<
w:maken	E;>;Md
w:making	OHFOLa
w:mal	.cGX9L
w:male	BC;GDf
w:malgré	8GELDn
w:man	UBO<JS
w:manage	]H>V[=
w:management	U<2@IW
w:manager	5:@<Cj
w:manca	@GCXXN
w:mancanza	5GdA:I
w:mandamo	5C;Z8j
w:mandat	/nK7G?
w:mandate	Pa>GOM
w:mano	8IaBc8
w:manque	YD>Ha=
w:mantenimiento	KHBJCd
w:manufacture	aOPOP?
w:manufacturer's	EM<MJg
w:manutenzione	BG<H&z
w:many	>LDCcK
w:mar	RA8G9a
w:march	RDXJa>
w:marché	DK<J?k
w:mardi	Q5.?eD
w:margaret	I=bEOG
w:marina	8FSM@Z
w:mark	IEIX5[
w:market	PDUH<S
w:marri	8>2D5p
w:marriage	EMHOLb
w:mars	PAU@SN
w:mart	Q9;8YQ
w:martedì	W>S@YA
w:marzo	[Of=:?
w:mastercard	aJ5CHC
w:mat	8CdC3R
w:mate	]?V<CB
w:material	XF:B=X
w:maternity	;GPMKd
w:math	8CGG]N
w:matrícula	i@S36J
w:matter	jK8H<A
w:mattina	=A7EfA
w:mattres	6KLI9e
w:matur	K>eA4G
w:maturity	?:r<K1
w:maureen	WLYGP?
w:max	7>=FXl
w:may	SB<LN^
w:mayor	5DQB_L
w:me	o:HP7E
w:meal	]MQ=YA
w:mean	iJe<O'
w:meant	RNZ?>S
w:medical	.CC@j_
w:medien	:==K^X
w:mediodía	BFL]f1
w:mee	U3OGUH
w:meer	<1EaC[
w:meet	N@2EVX
w:mehr	B>QX+c
w:mei	>aaLJ=
w:meine	aHRE@>
w:melden	3D9+lT
w:member	[P>NET
w:membership	F?b_.G
w:membresía	?WPG?P
w:men	BIBL>i
w:mend	8H_E:Q
w:meno	DPB^5X
w:mensa	Ma:DKJ
w:mensual	6][B@F
w:mensualité	JW=C>S
w:menu	0:2aIo
w:merci	m==FZ3
w:mercoledì	J?6QYP
w:mercredi	:CKHdL
w:meridian	^BaJI<
w:mese	"T[MGP
w:mesi	+FbLBO
w:message	5J9e8X
w:messe	>J:I2x
w:messr	9NXMKV
w:meter	F@>ETd
w:meterstand	6A;CbH
w:mettre	[I9h4=
w:mevrouw	AEZa8B
w:mi	cE+TIK
w:mid	IO8NHl
w:midi	a<+^LD
w:midnight	U@[C4M
w:mietbeginn	T?4BAf
w:miete	aXK:/B
w:mietvertrag	?GgV>2
w:mietzeit	;KWI?Q
w:mijn	B=M]?]
w:mile	4>MI<c
w:milk	E;@CGi
w:mill	QCLF;[
w:min	J8SG<a
w:mindestlaufzeit	8Ka:;K
w:mine	:LDJcG
w:mini	CDDMKe
w:minimum	J@i@>F
w:minorée	aMGIIE
w:minuit	GUjX:*
w:minut	0D=FCr
w:minute	<LBGRZ
w:mir	q=4UB-
w:mis	;HMDXV
w:mise	7C;FYf
w:misma	6^T@SJ
w:mismo	MCeM89
w:miss	p:,BMC
w:misschien	;KEHDh
w:mit	BTP?[M
w:mitad	Z]<F;H
w:mitgli	@GeI<D
w:mitgliedschaft	MEPM=V
w:mittag	CLDe;B
w:mittwoch	Y@4R^A
w:miércol	<B5Sh?
w:mlk	:MEM>l
w:mm	AL<HAj
w:mme	JhOP(A
w:mo	B:6YK]
w:mobile	P7N>3]
w:mobilfunkvertrag	JNfPH<
w:mode	6_BIE]
w:modulo	7H:N_I
w:moet	W1=QVI
w:mogen	RH4GXW
w:moi	bE5V5T
w:moin	<Ec9:T
w:mois	'aqD>=
w:moitié	^EB?;S
w:mon	S9GSaB
w:monat	]LDT;N
w:monate	,Pga6>
w:monaten	8FV8Da
w:monatlich	=L]?FO
w:monday	TD,BKc
w:money	w8BD0C
w:moneylink	?JNNOa
w:monitor	_H^G<?
w:montag	AH<ZPS
w:montanari	<GIMGi
w:montant	[j574;
w:monteur	;B;CgB
w:month	XUUYA>
w:month's	_9@83a
w:monthly	bEO;/K
w:montréal	FL>N>m
w:moor	JHIG=a
w:more	EHPC?a
w:morn	W;5APT
w:morning	[L@N@O
w:mortgage	T6a=,M
w:most	7GLEUa
w:mot	/>lYC@
w:motivo	MGCa;a
w:motor	,BVA8X
w:moulin	JLALDf
w:move	.;WHQZ
w:moved	>6=?Sj
w:movimiento	;CILKi
w:mr	]:4<D^
w:mri	FJBN:n
w:mrs	G;>?Hj
w:ms	8;A?Dq
w:much	1FWCbT
w:mulhearne	@D<LEo
w:multa	CAV@VU
w:mum	YJ<>;Y
w:museum	3FIDJe
w:music	KMO]T=
w:muss	V;R]Q8
w:mustermann	;>DIKj
w:mutuelle	Y9PIGQ
w:muy	c3TY5:
w:my	c=:R6V
w:más	_I9TL@
w:máximo	[;XaB4
w:même	aP[Ca2
w:möchte	;IVTKO
w:möchten	CDMbL2
w:möglich	8>IR]P
w:müssen	8YNUDT
w:n	S]NB>J
w:n'a	;J^GGS
w:n'avez	Fi5X<@
w:n'est	_;];EE
w:na	@4[aRF
w:naam	cJWEZ4
w:naar	a-<=SX
w:nach	LEM3E]
w:nacht	A?5CaW
w:nachzahlung	c9FLKJ
w:nacimiento	KLIMKa
w:nada	EfU[)6
w:nadie	eEDK?G
w:name	@>b8g@
w:named	aFVG/O
w:namely	dMLNG?
w:namen	kF:?<:
w:namur	DF;LDl
w:napoli	9A=J<l
w:nascita	JDCMEh
w:nata	EE@I;m
w:national	VK;LEa
w:nationality	KNDNLa
w:nato	FGFLAg
w:natural	AKgH:B
w:nature	CJFLHf
w:nd	SW4CWI
w:near	?K16ab
w:nearly	?I^MKN
w:nee	[7ELIY
w:needful	FNdND8
w:needn't	6J:G>n
w:neem	7C;GeH
w:neemt	=IJBNa
w:neft	<KHMFj
w:nehmen	@AA@aU
w:neige	;FgE>C
w:neighbour	:I;E7q
w:nel	]>ODPG
w:nella	<C:B_U
w:net	^L/@7K
w:nets	UH4J9X
w:netto	_L8>9K
w:neu	?QN>:_
w:neue	FNY>9[
w:neuen	=c^N=9
w:neuer	K^DJ<V
w:never	ZA;G;X
w:new	:VSE9a
w:news	XJPE9N
w:ni	6@ZV2U
w:nibbl	AG@LZQ
w:nicht	;EQ]EU
w:niemand	@JDNAg
w:niente	LCLb9O
w:niet	V=Aa:V
w:nieuw	5N?A2o
w:nieuwe	@hB^R:
w:nieuwjaarsborrel	CB9VZL
w:night	;<C>cT
w:niks	P7U61f
w:nil	(FTG;v
w:nine	<B@DOf
w:nitrom	KOGOFa
w:niño	8JLFZV
w:no	B?D^G_
w:noch	]:V0KP
w:noche	9L>W<f
w:noi	7^BZ<Y
w:noleggio	CVfFG:
w:nom	V?=BXR
w:nombre	mCFC96
w:nome	YG9@VQ
w:nominat	9EGMDk
w:nomination	1I59iE
w:non	L8Vp0E
w:none	=>_@5M
w:nonostante	?HEKEh
w:noon	>@KJaO
w:normal	B]^??N
w:normally	:L7H;l
w:northbound	;H@MCn
w:nos	%IaK7a
w:nosotro	&BVSL_
w:nostra	=?>BXW
w:not	P;UU>T
w:nota	AT:B6e
w:notadatum	DKAOIi
w:notdienst	<GMHBa
w:note	GHCS9c
w:noth	.QL>Bp
w:notic	=G_K>U
w:notice	<AEpMO
w:notificato	LD=FRa
w:notre	Q6W==[
w:notwithstand	GOEONa
w:nous	XHJZa8
w:nouveau	LXLB0Z
w:nouvell	9::b6Y
w:nouvelle	>CM9Qa
w:nov	>I@NLn
w:november	7?<KFs
w:novembre	D;:BYg
w:noviembre	=CBJJh
w:now	]=HA3W
w:nr	0=]G8_
w:nu	P>RC;X
w:nuestra	T@29RZ
w:nuestro	8BiYB;
w:nueve	LNUW>V
w:nuevo	-8^0^K
w:nulla	7XTIWT
w:number	S8M;[M
w:numero	R7Z6LN
w:nummer	<GP9N]
w:numéro	1RgX4=
w:nun	BJ@><l
w:nuova	59g7/X
w:nuovo	KG7U1k
w:nur	>=M]:_
w:nurse	:KEA<l
w:nursery	^CcIA9
w:nutzungsrecht	FHcGHB
w:ny	dBMNLA
w:nº	FLHNLa
w:nächsten	UaK]@2
w:nächster	8X@YTJ
w:nämlich	_IeDB/
w:née	IHDLGh
w:o	iFCmA2
w:o'clock	WE=G:V
w:obermoser	La7B6M
w:object	EN;?fD
w:objection	'G07~2
w:objet	UC<<<a
w:oblig	WMIH9U
w:obra	1CI?Bl
w:observ	EOIOHc
w:oct	AJHNKh
w:oder	hA*aL8
w:oduya	EN>Ja]
w:off	HPU^8M
w:offen	h8;D6N
w:offence	>C0E;q
w:offer	:CB8Uk
w:offert	D>?8Jd
w:offerta	<^THBL
w:offerte	8>3EXf
w:offic	CNFNJa
w:office	U><PaN
w:officer	/HHCcd
w:offre	C@<D:j
w:oficina	EC0MVb
w:og	IHELHa
w:oggetto	47NHWX
w:ogni	49<GFm
w:ohne	a=T;HL
w:oil	QC8JQZ
w:ok	A@CIBh
w:old	7<M;Ag
w:oltre	d@GS?D
w:om	;/;ao:
w:once	[NaR?<
w:ondank	<KJNMg
w:one	aDSKKD
w:one's	0?U?M]
w:ones	AX7?Sb
w:online	[D1MZO
w:onlinebank	=KUNW?
w:only	>GZF_I
w:ons	H5HRLZ
w:ont	AIME9g
w:ontslag	HM?]?P
w:ontvangen	MED<Ga
w:ontvangt	>PBC:e
w:ontvingen	35CJ@t
w:onze	_6:(E]
w:ook	1+aD?g
w:open	^>CCOR
w:operation	ZA8GJX
w:opgehaald	99:D7r
w:opgemaakt	7<9H:t
w:ophalen	IK@:ZU
w:opname	ILDNCc
w:opposer	DI8b>T
w:opt	4<2Ze<
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QGD^
w:opzegg	=DKe5J
w:opzeggen	9BPq%)
w:opzegt	AJY^F?
w:opzegtermijn	JLbBE@
w:or	bAGaJ<
w:ora	CEUL=]
w:orario	CH<I5q
w:orchard	MH<J;e
w:order	PYB7FW
w:ordinaria	TU1Dj:
w:ordinarie	j>GLL9
w:ordinary	3CLL?e
w:ordine	AFDJEh
w:ore	%2ISy7
w:original	,AAFLp
w:originally	2>HLFn
w:ort	<<:??p
w:other	h:ZIB<
w:otherwise	Z[V]D,
w:otra	U^MBW>
w:otro	LLZaO9
w:ottobre	<<BLGj
w:ou	kHZ]H"
w:oud	II>IQ_
w:oude	=FT<8e
w:ouder	:G=Eh?
w:our	O><A@t
w:ours	OHLB8[
w:outage	GK;M<g
w:outside	XBG>LU
w:outstand	UA/GbM
w:ouvert	DGPF<^
w:ouverte	bC=LFG
w:ouverture	EA;J9l
w:over	MNW<ER
w:overdraft	5>bHCW
w:overdue	Q9:H6b
w:overeenkomst	?@hF>A
w:overgemaakt	X8=GAW
w:overleaf	VL<FQU
w:overmaken	t@DE33
w:overpaid	TL=NFU
w:overpayment	A]?M;Z
w:overtime	1D9Cae
w:overzicht	H5GLKl
w:owe	a@5D1T
w:owed	Z:6D3V
w:owing	[<9GaE
w:own	BEDBLc
w:owner	^7N@QJ
w:p	:S6<aZ
w:pa	DKBLJd
w:pack	FBC@Sa
w:package	R@lN;7
w:paga	Pf;)YA
w:pagabile	e?2N7F
w:pagada	+9UEAn
w:pagado	I3Q@<a
w:pagamenti	PXcG5C
w:pagamento	Oa193Q
w:pagar	cSP-/@
w:pagare	t>>S13
w:pagará	YH:a=D
w:pagata	8:GA?s
w:pagato	G6M:2f
w:page	L:LDVU
w:paghi	ZF9P5V
w:pago	QU6?:Y
w:pagopa	k>@@9?
w:pague	o>5=??
w:paid	UAIF<e
w:paiement	PX8>>V
w:paint	DE2<a^
w:painter	7I5LSe
w:pair	7H9J?q
w:paket	?H[J<W
w:palestra	>U8@4m
w:pan	aM=J@a
w:pancak	JLCL9l
w:panel	KQKb(N
w:panne	EK>HAg
w:panto	FE?K5h
w:paolo	OIFI@X
w:papel	aKFDY?
w:paper	E=[4TL
w:papier	3RRC7c
w:par	B[J_=N
w:para	Y)AeV@
w:parade	=H8J=m
w:paragraph	?JUQ]L
w:paramaribo	ZE:KXJ
w:parcel	CC-DIk
w:parcela	OFGV;V
w:parent	X?8DaH
w:pari	MYLJ8O
w:park	E@BDhQ
w:parkeervergunn	J[kHG3
w:parkeren	=JYP;X
w:part	V>KM=T
w:parte	Gg[>&A
w:partenza	5=9Hm?
w:parti	GBNJ3c
w:participation	uBGI<,
w:partie	WA4A7g
w:partir	AFNR6a
w:partire	BHY@GW
w:partito	:JaHAW
w:partner	JK;JAc
w:party	MEO=JW
w:parvenir	a@@NVC
w:parvenu	,GELFt
w:parvenue	:FE[Ea
w:pasa	P[09KT
w:pasado	[?KAZH
w:pasaremo	'mLP;A
w:paso	DEWS8a
w:pass	5JvM%B
w:passa	UU/?_E
w:passage	@GCLAm
w:passano	HIUF6d
w:passe	O[O?VA
w:passer	nE6?5E
w:passera	3=/BjJ
w:passerà	A8KIbD
w:passez	cM<>_*
w:passport	H=@=bY
w:passé	AIW8E[
w:past	^<kB05
w:patente	EB_G7F
w:path	BI=McL
w:patient	J@D@Ma
w:patio	;E:GUf
w:patiënt	IMGOJd
w:paul	<K?KEk
w:pay	qI5E?M
w:payable	aI;CAQ
w:payer	^[FB&H
w:payez	gT69DB
w:paying	[>H6PN
w:payment	^W8A=T
w:paynow	UHFK>R
w:paypoint	qGDLH2
w:payroll	5<>Bcc
w:pays	9[0B6g
w:payé	;JKG>i
w:payée	TB7LHW
w:paz	VD8a7Q
w:peal	ANJM>h
w:pec	=ENb;P
w:pedido	FKCM;h
w:pedimo	eHD<^6
w:pedir	<E]K4V
w:penalty	aE7AWF
w:pencill	9I<JBk
w:pendient	C^aIF6
w:pendiente	aTGLJ@
w:penny	_LX]E7
w:pensez	Z@bCc)
w:pension	>[:<Ua
w:pensión	9CFMLk
w:people	.CTTWS
w:perché	PVFV*X
w:perdu	8C_Gb:
w:periode	TBSM<N
w:periodo	Q6_E@T
w:permanecerá	CMBJBe
w:permanencia	6@mE@>
w:permanent	KL?K<i
w:permiso	8EgIZ;
w:permission	0FhAU=
w:permit	IDbAHE
w:permitimo	MMENJa
w:permitt	9FGH2p
w:pero	IDXa8G
w:perro	=LIL9e
w:person	K@6@^X
w:persona	<DNUOT
w:personal	5c<G<U
w:pervenire	ZMC[?>
w:período	_?=BCR
w:peso	:>BJHk
w:pet	a8S;CP
w:petit	7AV<TW
w:petra	kIDH?6
w:petrol	OI]L<L
w:peut	>FI^QE
w:peux	kH=C;A
w:phil	6LML]T
w:phone	Y4VUP@
w:photo	==WAaD
w:photograph	2L7Dr>
w:piano	GZK<MR
w:pick	)aNQXS
w:pide	;MZ@RR
w:pidió	;fBIGB
w:pie	dJ@FW>
w:pieza	1I]ABV
w:pilat	KHHKAd
w:pileta	TE?C?a
w:pin	C<CFUb
w:pipe	8F9IZY
w:piscina	BH9D6q
w:pitch	HCaF;N
w:pizza	<@5@Qa
w:pièc	.B_=d;
w:pièce	;L6<jD
w:più	J2Tj<I
w:plaat	<Ya=2L
w:plac	8>D9V^
w:place	VIa=PD
w:plan	TJ[aI7
w:plann	:ZJ7ZR
w:plant	2F;R4o
w:plate	>@TD8_
w:platz	4YdOCA
w:play	7DaBNL
w:plaza	B4[:&e
w:plazo	Y;WPJE
w:pleas	HMFNIf
w:pledg	SIAL=[
w:pledge	i?5I;?
w:plein	E@[?=O
w:plek	ZMjH?-
w:plot	L>OZ?S
w:pls	z<8:T"
w:plumber	JKDI<a
w:plus	WAZZD?
w:pm	;>@RdP
w:po	Z?YE7I
w:poder	8I7XdE
w:podremo	<GN:cG
w:podrá	C@Z6]E
w:point	"<?=Hs
w:poli	Q6]65N
w:police	1BXCUT
w:policy	7CdREM
w:polizza	W5QHCS
w:poll	9H:J5q
w:pool	-FX@IZ
w:pop	_[EBR=
w:por	D>Va8Y
w:porcelain	EJJOGe
w:porque	>CHM^Q
w:port	?FCI4l
w:porta	QGPCa?
w:portal	/><OnJ
w:porti	<K?Ch=
w:portion	_I;I<U
w:porto	b=6>8M
w:portugal	RM>MD[
w:porté	;bBa@8
w:pos	I=AI=d
w:pose	X;>IZL
w:possession	6HjC=@
w:possibile	@J5VWZ
w:possible	TV:[:M
w:post	;<;JYg
w:postal	7X]AWF
w:postale	:D?DbO
w:poste	5?T]6M
w:poster	:D_B]E
w:postma	?G@MHg
w:postmark	iB5D4F
w:posto	Y7i;HC
w:posé	=ATKHa
w:pot	[C8H4X
w:potato	VIGK;Y
w:pottery	EJJI=a
w:pound	XI:?/Z
w:pour	TFIaNB
w:pourriez	VKFJd5
w:pouvez	ECBZ[?
w:power	?XgG.C
w:practice	ZBOJ4N
w:praktijk	HF^L[=
w:pranzo	DG@F>h
w:praxi	@N=H?k
w:pre	,aUE^F
w:precio	%-NI%r
w:preferisce	FXRV@@
w:prefiere	DJZZ^2
w:preghiamo	hHBU6B
w:prei	/F:4"{
w:preisgarantie	8Ca:1R
w:preleveremo	FgBHE=
w:premie	WV=:<V
w:premier	VWJ;7N
w:premio	>T4=:j
w:premis	/Dp<6?
w:premium	bKN;BH
w:première	5fJ?3S
w:prend	9OiB8A
w:prepaid	T:XIUH
w:prepar	:D5E>z
w:prepayment	]F7LE_
w:prescription	?Bc?;R
w:present	YMg@<;
w:presenta	>G@GEj
w:presentar	4FT5aN
w:presente	7;FPaQ
w:president	9I:I>r
w:presidente	YJ9I:^
w:presso	aD3SGR
w:pressure	8DAJ;m
w:prestado	CD>E_I
w:presupuesto	=I7K@m
w:prevent	aJ5]6H
w:preventivo	=H>IBl
w:previa	FIBK>e
w:previou	=C,IDy
w:prevista	;ECJOd
w:previsto	0a6BX_
w:prezzo	)XQ/Q^
w:pric	+B.>)~
w:price	AQJ=@b
w:prij	<RK@)n
w:primary	@LAM>l
w:primavera	HSaJ=?
w:prime	Db5GGQ
w:primer	3cO=4U
w:primera	aQ0<]<
w:primero	9[[D4P
w:primo	6QV=WL
w:principal	ZH-A]K
w:print	N<RH%_
w:printemp	7GHYUR
w:prion	iHCDE9
w:prior	WJV>?M
w:pris	;GTC>a
w:prise	?=YG=X
w:private	9J[F8L
w:prix	I<CKKa
w:prize	OB5F1l
w:pro	h4LR4C
w:proceeding	^NaJC?
w:process	1@;K?q
w:prochain	E_W<QB
w:prochaine	bO0FAY
w:procè	G@XMAT
w:produc	EEDNJd
w:product	.BhX4B
w:prof	=FCJaC
w:professional	]LaMG;
w:profilo	?L9i2C
w:program	XKVE>N
w:programada	E[9H1f
w:programmata	JLDM?d
w:promis	IEMA1a
w:promise	6HcD9P
w:promo	?FHH9a
w:promoción	BH1JCp
w:promotion	FI9LIj
w:promptly	7KXLRV
w:pronto	<Y=H^W
w:proof	2IT?n7
w:property	Y;T@TF
w:prorroga	II^?LR
w:prorrogable	?QcHM>
w:prorrogado	EN<_H[
w:prosegue	>TR[=L
w:prossima	EN1@YV
w:prossimo	Pa&7_<
w:prot	GHFOLd
w:protect	3Hs95:
w:protection	64uW62
w:prova	5Aa]9A
w:prove	<I>K_L
w:provision	fCI=5E
w:provvedere	aKA?<O
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	>EgU::
w:précédent	aG@KBR
w:prélevé	4tBSH+
w:prélevée	AlAG@<
w:prélèvement	[b%DC<
w:présence	?@CH^P
w:présent	YG@YWA
w:présente	:EaHAa
w:prévenez	9KVRX;
w:prévu	LZ2FVJ
w:prévue	:<>AMi
w:prêt	;BZFSI
w:prórroga	a@J5?O
w:próxima	NaC<c;
w:próximo	Bd6NRL
w:ps	@DZC:Y
w:pt	GH@a>L
w:pub	>M[K>Y
w:public	[SPG8I
w:publicada	ELDL@f
w:publish	=B<C<k
w:publié	MMFNGa
w:pued	JBD[>U
w:puede	Z4;SZ?
w:puis	A;ZS<Q
w:pulizia	:?3CUd
w:pullman	^K<IGP
w:pump	K@GBRY
w:pune	ELAMDh
w:puoi	;H4n8?
w:pupil	MM<J<b
w:purch	9JLNNd
w:purchas	SCGI=]
w:purchase	NLIB.a
w:pursuant	YG_NK>
w:put	XL0GTV
w:può	LA8JhC
w:páguese	r@59:3
w:póliza	S6Y9,X
w:q	GDJH2e
w:qf	XJ<LAR
w:qr	WF9HC_
w:qty	=GJOIe
w:qu'il	YIKSa;
w:qu'on	?HXS8V
w:quai	JMEL?e
w:quale	SI?EZK
w:qualify	aJ7A>e
w:quando	f[7=Z/
w:quanto	TF;H=e
w:quarter	b8<A2Q
w:quarterly	?>[CaI
w:quatre	XGL>;U
w:quay	6M@IBg
w:queda	8/S3/t
w:quedará	9@hE]:
w:quel	NHh5C>
w:quello	26e2OM
w:queré	?L_];5
w:quest'anno	8IRg68
w:questa	DKAV9[
w:question	/HP=Ua
w:questionnaire	3J4>y,
w:questo	FVUA=Q
w:questrade	DIKMMa
w:qui	FAMf%P
w:quid	kL=F2A
w:quien	+=4OLk
w:quiere	2DgVF1
w:quimper	JIBDAj
w:quince	EKAMHe
w:quindi	ZKW0/O
w:quoi	NFECcG
w:quot	LD@KBc
w:quota	j83U4H
w:quotation	5I3M?s
w:quote	_<1@3a
w:r	WaHA5L
w:ra	HJ=K@j
w:rabi	-3O7iE
w:raccomandata	5HA^VP
w:race	XE4J4X
w:raffle	2G6FZi
w:rahul	KONM?d
w:railcard	EEkI>7
w:rain	1B4G3w
w:rais	-C<FSr
w:ran	=J/JCq
w:rang	EOKNIc
w:rappel	C;PEQa
w:rata	aa+G2E
w:rate	SNSA=R
w:raten	aHGMV@
w:rather	Y8Yf9A
w:rating	VL>KXI
w:raus	5T;?Xa
w:ravalement	aBFN>R
w:ravi	OLAH5a
w:rawcliffe	VL;LGa
w:ray	@IXJCY
w:raymond	[>[FHL
w:rc	<C_FYJ
w:rd	^Q2B8N
w:re	S79BJ[
w:reach	K4aLHS
w:read	);;?cl
w:reader	8U[JTF
w:ready	DL'BYa
w:real	Y>:FSN
w:reason	6IVCh@
w:rebate	KD6G9a
w:rec'd	F<>@?e
w:recargo	W9V;:N
w:receipt	H?;AT]
w:receiv	A>9OKl
w:receive	H@YNNN
w:recepción	[;GP^:
w:reception	YHGU:Z
w:receso	9J;MHn
w:recevoir	3@a=Y[
w:recevon	eH;NC6
w:recevrez	.ACE:s
w:rechnung	PGMG<^
w:rechnungsabschlus	EECFDe
w:rechnungsdatum	D<@FCg
w:rechnungszeitraum	CJILGf
w:recht	BIS@B^
w:rechtzeitig	AMa?Z?
w:recibido	5>OLHk
w:recibimo	PD;IYS
w:recibirá	1CXG:e
w:recibo	Uk#N<@
w:reckon	SEKG:U
w:recommandée	HGaYE:
w:recommend	;FaF5I
w:reconduction	2:Tf0H
w:reconduit	1VFa5W
w:reconfirm	<N_ISJ
w:record	E:PCI_
w:recordamo	RBSY7K
w:recover	Ua^HA:
w:recovery	aI?KCH
w:recuerdo	GIaE_<
w:red	)A[=O^
w:redeem	DER=1a
w:redevance	UAMH?Z
w:redirection	LNcNN?
w:reduc	fHWIBA
w:reducción	rD;A95
w:ref	B@MG@c
w:referencia	aMaLK9
w:referr	=L]EWB
w:refresher	7D]C3X
w:refund	'=28R~
w:refus	a5fK@8
w:refusé	C?IMJf
w:refusée	V3Y>:Z
w:reg	TI;E2g
w:regalo	=Kk?4M
w:regel	ZEZ;X;
w:register	>2G;jT
w:registrar	SF8FGb
w:registration	j6a@):
w:registro	5BVMTO
w:registry	VG7D]F
w:rego	M=hC6F
w:regolamento	HJPE;b
w:regular	Xg9H0=
w:rehearsal	C@5DX[
w:rein	j@LJK6
w:reiseversicherung	EEV?CQ
w:rejeté	84BLIs
w:reken	VX?8(V
w:relative	II9GJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7F9e
w:relevé	643=Um
w:relief	BLdL?C
w:remain	mGXK35
w:remainder	kC;N=?
w:remboursement	[<AHAQ
w:remboursé	8?8>:u
w:remercion	]KECZ8
w:remettre	nD.;FG
w:remi	A@0Z;k
w:remind	TJmTC4
w:reminder	,CF?Fu
w:remise	/=;?Xg
w:remit	^G8F9M
w:remov	5ARCXV
w:remove	7JCAaX
w:ren	;AXGDP
w:rendez	IH:BKa
w:rendre	S83:w%
w:rendu	4W<G;c
w:renew	:P]l;=
w:renewal	@Jcg->
w:renouvellement	2[:hC@
w:renovación	&TSb@B
w:renovar	=IO>bD
w:rent	hA7@HL
w:renta	?H@A;k
w:rental	1oZDK<
w:rente	7[VG?O
w:renueva	.aL^9M
w:renvoyer	>J>?fB
w:renvoyez	,GWKaE
w:reopen	+G7G6|
w:repa	K@=KEf
w:repaid	WJ?JAV
w:repair	,BJ=+j
w:repart	AEB]=Y
w:repay	dG=C9G
w:repayment	~/*=,3
w:repeat	CJaK>V
w:replac	-CSC0p
w:replace	XEOE7Y
w:replacement	aAER0L
w:reply	@@=FYZ
w:report	<?KBY]
w:reprend	6=YA7^
w:reprennent	GXDK=[
w:reprise	DF<CZR
w:request	J80N[]
w:requir	S8f.O;
w:requirement	6N<MEp
w:reserve	>I7F5n
w:residence	@IaHBN
w:resident	1@WR5W
w:residential	GNBNJg
w:respect	?MZOMT
w:respinto	U5FLJe
w:respond	2I1D8q
w:rest	wQK:O*
w:resta	AR3r%R
w:restano	Wa=ZB1
w:restaurant	?LYF8U
w:restbetrag	h^C=B0
w:reste	^WAY:M
w:restent	aG;G6S
w:resterà	BL<DaG
w:restez	>KZABV
w:restitution	HI<F9f
w:restmüll	>CFNHn
w:resto	x35D;<
w:restzahlung	S39K=Z
w:result	N<J@9d
w:resume	UH>H=a
w:resumen	CCDLHd
w:retail	AIBLDk
w:retest	FIMKd:
w:retir	BJ7J=o
w:retirement	=FENJh
w:retirer	?L:@k7
w:retiro	>HCZ@_
w:retour	==JVK^
w:retrait	4l5G>O
w:return	89>Jaa
w:rev	6C9JZY
w:revenue	]?8F9N
w:review	+3*;Wy
w:revis	:I=LIj
w:revisión	9?CAVY
w:reward	4CaKHQ
w:reye	TA=>UM
w:reçu	66NZCf
w:reçue	:@1]UZ
w:rhône	GIFKGg
w:riceve	;JAH^S
w:riceviamo	OLBB@^
w:ricevuta	HX=H=_
w:ricevuto	CE9EAn
w:richiamo	aB;FUB
w:richiesta	GKCL=h
w:riconsegna	BK;GaO
w:ricordiamo	:CVF[J
w:ridgefield	JJkMJ5
w:ridotto	aH=I<X
w:riego	DIGL@b
w:rien	0ddT(H
w:riesci	_K@Ga=
w:riesgo	^HCJ>Q
w:rifatto	PL5HXY
w:right	XPU3QC
w:rijbewij	NOiLH7
w:rilasciata	C?UH5^
w:rilasciato	DCHJ5p
w:rilevata	?H@K8s
w:rimborso	9F@Y;b
w:ring	f>)HEW
w:rinnova	;X^A3L
w:rinnovata	OLDa@U
w:rinnovo	7M#iTS
w:riparte	@YL[>K
w:riscontro	?JaFYA
w:rise	Y<9C>b
w:risposta	8N6Va9
w:risulta	JQLD>^
w:risultano	CIFMFc
w:ritirato	=E<J]Y
w:ritiro	=HFHZQ
w:river	<LTLVO
w:rivièr	GJ?KCd
w:road	G;V@FW
w:roam	;D=KHm
w:rogamo	~C3GF"
w:rois	?FEL;n
w:roll	1a8VSa
w:roma	:BTD5h
w:roman	:GCK;m
w:rond	Nc>8II
w:roof	BALBCc
w:room	=<Q:m@
w:rosario	;DCMGl
w:rosenmontag	>F7H]O
w:rota	3IOGNa
w:round	R?2BT]
w:route	>E.[hR
w:rover	CMSM>a
w:row	Q7PD3[
w:roy	CMBFKe
w:royalty	YH@K@R
w:rozeboom	:BUI=^
w:rs	fP"O9P
w:rt	:FGLFi
w:rue	[F>G<W
w:rufen	;KULXK
w:rugby	?K@JaG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	L2LBbL
w:règle	XK>D<V
w:règlement	aKa64?
w:réception	9@8]@a
w:régler	n?<7BA
w:réglez	l<@5;@
w:réglé	?XZCCP
w:réglée	)S?GDe
w:réouverture	EHCL9j
w:réparation	jDLIB>
w:réponse	4H.Mp8
w:réservée	AFaCSI
w:résiliation	>PTd4<
w:résilier	;JMX4U
w:résiliez	8IXd=8
w:résilié	b7H-:[
w:résultat	=FcC9J
w:réunion	:G>IR[
w:révision	;>9DgP
w:rôle	ILKNJa
w:rückgabe	6?2=nA
w:rücksendung	:I;A]W
w:rückzahlung	)A8FAx
w:s	LN_>LG
w:s'achève	FErCA.
w:s'arrête	>Eg[;6
w:s'il	iEAFL7
w:sa	>;M>YW
w:sabato	27S2h>
w:sabrina	=D9FaT
w:safe	Q?PJ7W
w:safety	@JgI@?
w:sagen	OF:cQ9
w:said	V<7A3g
w:sailing	ENJMJa
w:saint	>F=K:p
w:saison	5A=U3g
w:sala	@GWFUL
w:salari	<_?MHP
w:salary	6V*H>p
w:salda	Za:KE?
w:saldare	qC?C97
w:saldata	EB=IEi
w:saldato	aDCFHG
w:saldo	Q:HE7d
w:sale	5I)B2~
w:salida	.?+BcL
w:salle	1?1@aY
w:salt	:H=JbR
w:salvo	;PPn2?
w:salón	UA=HTP
w:same	R[LI?P
w:samedi	GA:<eI
w:sampl	FL@MBe
w:sample	CI:KWa
w:samstag	R?00O[
w:samt	=LAXaF
w:san	F@B<UV
w:sans	S7YCa?
w:santa	EK?K@k
w:santé	JI4K[f
w:sapere	4Jb9PP
w:sapin	?JBHR[
w:saranno	6aA==R
w:sarà	PSR1OO
w:sat	H:A:fE
w:saturday	YC4?^H
w:sauf	DA_d<8
w:sauna	JKAJ<f
w:save	/B.E7v
w:saved	0d=KBX
w:saver	4FhI@@
w:saving	@aFD8Y
w:savoir	:M<i@E
w:saw	5GVJ?[
w:say	HaPeZ/
w:saying	5KGOHm
w:says	a3M9WG
w:scade	]MU:Y-
w:scadenza	_SUH18
w:scadeva	6B:KBn
w:scaduta	D=AJHk
w:scadute	9EDNLi
w:scaduto	;H8HWb
w:scaffold	1E9G6s
w:scala	8B/G[T
w:scale	=F7J=s
w:scan	-A-?aX
w:schautag	CKENIa
w:schedul	_e1@/8
w:schedule	S2/@aM
w:scheme	1@Sa0a
w:schicken	?FdB[:
w:schilder	DJ;Z5b
w:schließt	DEm;;5
w:schon	KU4=5k
w:school	=<WAgC
w:schreiben	^CIa7@
w:schriftelijk	FHbV:4
w:schriftlich	7CC^b,
w:schrijven	@~&K+/
w:schutz	BEgJH:
w:sconto	_BXI9C
w:scorso	>a0Xa5
w:scout	IFHI2g
w:scrap	UL<LFU
w:screen	2BVBaL
w:scritta	JL_S<3
w:scritto	5E4E=o
w:scrutineer	8M7Km6
w:scuola	:GST=^
w:sdd	=eFI:B
w:se	HaWJAF
w:seal	5D[IEO
w:search	>I9J<l
w:season	D1TY@Y
w:seat	o63/[>
w:sec	AIKKBg
w:sech	7D[4=a
w:second	y6*B"H
w:seconda	YG3ANU
w:secondo	cH^GW0
w:secretary	PEHZW=
w:secretaría	YI;?6_
w:secrétariat	dLEF>A
w:section	=CRCSS
w:security	>BeEKG
w:sede	7G2B]W
w:sedute	CMDOMe
w:see	c;RC4P
w:seed	HAO@<g
w:seen	RF0>Ff
w:seguir	+Ef[3E
w:seguito	EKSV:V
w:segunda	eCAC[7
w:segundo	]B;I=S
w:seguro	N0=F4h
w:según	7;VD;[
w:sehr	KG;IUT
w:sei	:;J[1b
w:sein	f66bV3
w:seis	49a[3R
w:seit	>@0@9~
w:seizoen	K<WaO:
w:selbst	a_=-^F
w:self	aI;FA^
w:sell	?CVS2Z
w:seller	DH<G:e
w:selon	HYAK@T
w:semain	^EGB7R
w:semaine	@CXIEX
w:semana	4J:UQb
w:semester	KC6XWX
w:semesterferien	ENINEa
w:semestrale	WE=FXI
w:semestre	<Z_RPK
w:sempre	N_ZH=;
w:sender	EH<GYX
w:sendung	=MHJaW
w:senior	ZGYG4K
w:sent	<;)BF{
w:senza	a@XOK:
w:sepa	5[<C;O
w:separate	>LXMEW
w:separately	AKELAg
w:september	=H[EUH
w:septembre	;^_KI@
w:ser	SBg;U5
w:sera	>cQ>7Z
w:serv	-BOaNS
w:servic	,?X@E^
w:service	@3^AJW
w:servicio	?7Y63^
w:servizio	ZC3J5a
w:será	/YX7CX
w:ses	VF9HZK
w:session	L;OBTO
w:set	Z];60V
w:settembre	9U]CDW
w:settimane	6;aEOO
w:settl	H;3?#s
w:settle	~=':"8
w:settlement	n:/A4=
w:setzen	x>;B@)
w:seul	>Rj?R4
w:seven	aBCJ9T
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF<O>^
w:sg	LO@OHd
w:sgd	^H:M:J
w:shar	M8-DdR
w:share	YNMC2R
w:sharma	HNLM>f
w:sharp	HL=K8m
w:she	SDaK?N
w:she'll	bLU>ED
w:shed	-A[G?c
w:sheet	GE6A_T
w:sheila	V=AKCR
w:shelf	4DFEgH
w:shift	NGRI7V
w:ship	Q93H>[
w:sho	FLJLCa
w:shoe	9FBJaS
w:shop	V8c74L
w:shopp	QIVG9R
w:short	'GDEZa
w:shot	=F3JWX
w:should	R?F4K]
w:shout	.HFV^M
w:show	FF7=Vg
w:shown	@:-:Vp
w:showroom	IN:OKi
w:shut	U<PB:V
w:si	M>RaTA
w:sia	e=?^=7
w:siamo	2?;?+{
w:sich	7MSHZT
w:sick	;L^NNY
w:side	IF/C1m
w:sie	]G@QSD
w:siempre	HeOKP?
w:siete	9LABZ[
w:sig	7G;K@r
w:signature	09E;Vb
w:signé	8=W:PY
w:signée	4I@?n6
w:sigue	.>F]ZJ
w:siguiente	'[R>3X
w:silver	2FXF3W
w:sim	A<I@9m
w:simple	<JaTAE
w:simply	4fO[BJ
w:since	-?QFJl
w:sind	M;HKHa
w:sing	>KBK>i
w:singapore	1?0I[R
w:sink	0CWKFV
w:sino	S?e@5=
w:sinon	>Z.YQP
w:sistema	4V_G<Z
w:sister	GI<HBh
w:sit	nV2A.P
w:sits	UJ<JLV
w:situation	dL@FCF
w:sitzung	HEXF:a
w:six	>>J>hM
w:sixty	5D@NHo
w:size	TLDN@a
w:ski	[J@JKY
w:skip	K@Fc9Q
w:skonto	fD@GCB
w:sleutel	096<fO
w:slip	R@aUX-
w:slot	6ER3W_
w:sluiten	X3]DU8
w:small	OG/J:f
w:smart	;GBI[X
w:sms	MZ8ZPF
w:smt	LO<NMf
w:sneek	>A8L=s
w:snow	OH6I5g
w:snowdrop	9LANAj
w:so	XFO?NN
w:social	M;-E[W
w:sociale	P8;V]O
w:society	ZJCJ@O
w:socio	@H>VQ]
w:sofa	KE5IXX
w:sofern	OGCaAO
w:soin	UD=J;c
w:soir	8CaPW8
w:soit	t9UEK'
w:sola	.bR@<O
w:sold	8D6ASp
w:solde	a@U>6E
w:soldé	b?AJ?E
w:solicitor	a?0D6V
w:solicitud	4EXLRP
w:solito	?V]LII
w:sollecito	0<5F5y
w:sollte	eCTX:1
w:solo	"AS(Ti
w:solution	DL:[DZ
w:soluzione	fSLHE<
w:solène	AD9L?q
w:some	GG7AMm
w:somebody	BJM?_R
w:someone	;IX>WU
w:someth	2GYCJa
w:somit	>GcC?O
w:somm	@K==<j
w:somma	]736=^
w:somme	aGD-FM
w:sommer	IN:NEi
w:son	a<Z/4I
w:sonntag	BF5UXQ
w:sono	S]WO+C
w:sonst	ET2[MU
w:sont	[33IgC
w:soon	9I>I=j
w:sooner	2KaARU
w:sorry	]>J@)V
w:sort	aDG@*W
w:sorteo	?HDJ9h
w:sortie	LG:D_L
w:sospesa	V9G@8^
w:sosta	LMIN=f
w:sostituzione	FKEHbB
w:sotto	TB<A7Y
w:souhaitez	IMDbDF
w:soup	=G?LQZ
w:sous	_FKC:P
w:souscrit	HX@IH^
w:space	=LSLYN
w:spare	4CSEE]
w:special	=I0I]b
w:spedito	AGCG>j
w:speed	IJ=H>h
w:spend	'Ck?GK
w:spent	TAeE.>
w:sperren	YC=BEV
w:spese	]B?O[>
w:splatnosti	dE@E;@
w:split	mFAKV0
w:spogliatoio	IN@IFc
w:sponsor	6D;L[g
w:sport	FEV?aF
w:spot	RKYJ>N
w:spouse	GMGLHa
w:spread	a=>>QL
w:spring	TG<>8_
w:spätesten	Y9Jb>F
w:square	PC5G9^
w:sr	QL7JAa
w:staan	ZV/<:S
w:staat	LI;<S^
w:staff	G>5>Bl
w:stage	mH6H7=
w:stair	@J;LYY
w:stall	@INH=^
w:stamp	U;S;BP
w:stand	aDMJ>P
w:standard	<CZC7V
w:start	X88>Kd
w:stat	;N_KZA
w:stata	;>8LBt
w:state	9?PB7i
w:statement	2C1IO~
w:station	LD==Lg
w:stationnement	KFWI=T
w:stato	9<5@Pk
w:statt	3T,?Q_
w:statu	.?dB3R
w:stay	KTd6<J
w:steed	>M@MKi
w:stefan	FLaM>K
w:stehen	8G:?>l
w:steht	;D<G8q
w:steigt	@E<LFi
w:stellen	2?8@eT
w:stellplatz	7Kl>J8
w:step	TE7E[M
w:sternsinger	@LJNGh
w:steuer	IMDOHc
w:sticker	4Ml@3D
w:stijgt	>A5I<p
w:stilzwijgend	C=i:AF
w:stitch	+>8F[R
w:stock	2G/A:{
w:stocktak	XN;N=]
w:stood	9F;Ka_
w:stop	JCZkC9
w:stopp	.2M7ag
w:stoppen	9A;eMM
w:stopt	M4a_,@
w:stor	;ISK=c
w:storage	G<nAQ9
w:store	G6[;cE
w:storey	JM=NFe
w:storniert	4D;<Cq
w:stort	fV;J;:
w:storten	sB?=69
w:straat	AH<G9h
w:straight	ND;GWa
w:straße	]8:D:Z
w:street	(D9CIs
w:streichen	BI;F@h
w:strike	8D6KEu
w:string	6HYGXI
w:strom	L?7@8g
w:stroom	f<JB@H
w:student	<8M@Fg
w:studiedag	<FAI3r
w:study	HNgME;
w:stuurden	HGBL?g
w:stuurt	8IaNVJ
w:su	;WX?WM
w:sua	?3WGG]
w:sube	ACCDFi
w:subject	JILG<^
w:submit	=KACaM
w:submitt	FF7CZW
w:subs	fDUC3A
w:subscription	E_gJ-@
w:successivo	<_EZW=
w:such	DI+E=v
w:suffit	4FLaPA
w:suit	iDA=L>
w:suite	DL6a/h
w:suivant	5a7G<^
w:sul	EU->Ma
w:sulla	.jC16V
w:sum	vE"?(F
w:suministro	hD:A7G
w:summary	6C3JKt
w:summe	SN;CBR
w:summer	K@;AcT
w:summon	NL2GcJ
w:sun	3?.DZY
w:sunday	YJ'O_K
w:suo	0MiFRD
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G:a
w:supply	B@5A3y
w:support	C<b@2O
w:sur	Ea<1JX
w:surcharge	dF5H9H
w:sure	pN=H19
w:surgery	WG?C(c
w:surplu	SI<K@X
w:survey	?F2Haa
w:surveyor	LM=NJe
w:sus	.?2U[Z
w:suscripción	K9Sa8H
w:suspend	aIAL@N
w:suspendu	JFP@<Z
w:suspensión	aC>D;O
w:svp	aK4LU8
w:swap	D>PQaC
w:sweep	7Fd?<L
w:swept	9H<LBt
w:swim	CLWI>S
w:swimm	AJFI6d
w:switch	"/MiIS
w:system	RG8DWS
w:sábado	9@5D^U
w:séanc	MKBOMd
w:séjour	CAQJdB
w:t	P>JQLT
w:ta	M^^>Y4
w:tab	]H=L:M
w:table	KF4AaS
w:tablet	6E[EaC
w:tacitamente	IJbL=E
w:tacite	HA[3EX
w:tacitement	J=?DGf
w:tacito	JDDGIe
w:tag	BZF_a;
w:tage	1A]B2^
w:tagen	C@NB>b
w:tagliando	OF;?d6
w:take	ZI?UGP
w:taken	FXH@MW
w:taking	o36AY;
w:tale	VFOF=T
w:talk	QD^E5S
w:taller	Z>EBGR
w:tan	>JFY6f
w:tank	SCaEd2
w:tante	FF?ESZ
w:tanto	@[PJ=U
w:tap	_G9HKR
w:taquilla	9JcM@:
w:tard	Y<GYOD
w:tardar	e6+UP>
w:tarde	d/G]J;
w:tardi	S7/YaA
w:tarif	IJL85a
w:tarifa	>@RB>a
w:tariff	D?gG<A
w:tariffa	DKc8SG
w:tarihi	eA5E<A
w:tarjeta	NbI=9I
w:tarn	5H>MaL
w:tas	KNIOEb
w:tasa	]P?KIM
w:tasker	<GEGTg
w:tasso	:EiHG<
w:taufe	@IEN9m
w:taux	H@dHE?
w:tax	aFQ95P
w:taxe	E^?G=U
w:taxi	QF[I6N
w:tb	=GaIIa
w:te	QQ/RGZ
w:tea	P@2CR[
w:teacher	3GND[Q
w:team	T6N>ZI
w:technician	7H:HXZ
w:technicien	<AGC]M
w:tecnico	AA<FfC
w:tegen	l9J6JB
w:teil	j<:a76
w:teilen	U>SNa?
w:tel	DNBMId
w:telefonata	?XVQAI
w:telefono	IJBSEa
w:telefoontje	@I__77
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	FY[[D6
w:tell	"JBah<
w:telt	EC@B7m
w:teléfono	(@VYPF
w:temp	aAaF=>
w:tempo	ZCI9OL
w:temporada	0]WB1N
w:temporair	>KEAe@
w:temporary	2IcE5I
w:ten	W6MRLN
w:tenancy	<AaC=Q
w:tenant	E<IK]R
w:tenant's	<F[G>S
w:tendrá	OFH=WV
w:tenga	:A@;cR
w:tengo	VBf@3?
w:tenth	hB6E2G
w:tenzij	[DHh86
w:ter	9DTGXQ
w:term	Q>hICD
w:terme	8;sA86
w:termijn	b[V>2<
w:termijnen	P^HIZ<
w:termin	l060GD
w:termina	BJgDF@
w:terminado	BHGLGb
w:terminal	UD@Ec?
w:terminan	@UbF@>
w:terminat	<@p=5@
w:terminate	@DeV;E
w:termination	YLY=BG
w:termine	a;hE?;
w:terrace	@G9KXT
w:terrier	=JIMJf
w:terug	8RCIkF
w:teruggaaf	0GMNNo
w:terza	nAFNI6
w:tessera	U?eA@=
w:test	(=CDXe
w:tetanu	AKZJ>a
w:text	"WPW[L
w:th	Q=LDZP
w:than	[BONZ<
w:thandi	aJMLDC
w:thank	P?9D7h
w:that	SIbTK<
w:that's	jNTR?2
w:theatre	7BY@>V
w:their	O@.QU[
w:theke	kI?DG5
w:then	[AgBH9
w:there'll	7MZH?a
w:there's	;K:SKi
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	R6aH@D
w:they	8Wc?TB
w:they'll	2D_Ee6
w:they're	_BXC[8
w:thing	3aOB_C
w:think	/AMGw9
w:third	rB+DP4
w:this	TSR>GS
w:those	q;HGI:
w:thousand	1KPMFe
w:three	Y.B6OY
w:through	@@bE2V
w:throw	7I=K<r
w:thru	:6c>3M
w:thu	7B8CkG
w:thui	;H;DWT
w:thur	E<N@TS
w:thursday	Y99Qc@
w:ti	M]I7WF
w:tick	VF3BgB
w:ticket	59R1cT
w:tie	4DWCYN
w:tiempo	eH2c*>
w:tien	DZ]LJ;
w:tienda	RA?AZP
w:tiendra	EG>J=h
w:tienen	GK;HGg
w:tient	>L=CAi
w:tier	GaU?8J
w:tijd	NA[:b8
w:tijden	OODNEd
w:tijdvak	HN:NHl
w:til	6J_CPW
w:tile	7L[?YP
w:tiling	M>8MFa
w:till	F=[BNR
w:timetable	6G3A:u
w:tin	eF:IU=
w:tip	FDMG=]
w:tipo	HJGI@d
w:tisch	DJ=XCc
w:title	IG4GZU
w:titre	BENE@a
w:tochter	KKbMJH
w:today	B=OA1g
w:todo	N^@Q&W
w:toe	?KWC=Y
w:toestel	GMENKa
w:together	M__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	9YMBTX
w:tomorrow	TDAM@a
w:ton	;QBOaX
w:too	F^;AbJ
w:took	K=SG8X
w:top	X[G>%R
w:tope	g74W5A
w:torna	6JP4cA
w:torneo	UH=H_C
w:tot	><XLIZ
w:total	LRI?;a
w:totale	IbDHGF
w:touch	.KJY2e
w:toujour	0EMIFl
w:tour	BC:E+u
w:tournoi	M?5E8j
w:tous	:CZGLP
w:tout	E7d6QI
w:toute	E:N<?e
w:toward	RQP>[C
w:town	HB5G9o
w:tra	DCRIcB
w:trabajo	<@XF=]
w:tractor	a?6H_C
w:trade	?G]A;T
w:trae	7@5<iL
w:traer	bGACY:
w:traffico	OOFNKa
w:train	5?LO?i
w:traitement	FaJNJK
w:tram	;KNI:c
w:tran	YGUI?G
w:tranche	h?4C6D
w:transaction	@C9H7n
w:transfer	G>VE?a
w:transferencia	V+3;9[
w:transferr	9?CNKj
w:transport	QV=H<W
w:trascorso	SIM:9_
w:travaux	a@<I8U
w:travel	8@d<WH
w:tre	R;W6aC
w:treasurer	k=EB)G
w:treat	@DA>Pc
w:treatment	-@MAaX
w:tree	3?:FTe
w:tregear	BDKNHa
w:tres	V0G?TT
w:treviso	EK<K8o
w:trial	NRPU6O
w:tribunal	<I>F9m
w:tried	9<JNIr
w:trim	BJILBf
w:trimestre	OJP8KU
w:trip	E>_=:T
w:troi	:RXQ1a
w:trop	e:BMDE
w:trotz	KMGMLa
w:truck	AHKD8d
w:trust	EBbE2M
w:truste	XL?LWD
w:try	i72E4J
w:tt	ZAbI9<
w:ttc	Fa<EIT
w:tu	Gfh*:>
w:tua	QYHB;Q
w:tue	6D7G^P
w:tues	bD6EXD
w:tuesday	ECCMaP
w:tuition	nDAJ<<
w:tun	7^OPMP
w:tuned	4E?LDr
w:tuo	3WZZGC
w:turkey	WFEK;a
w:turn	S?Ii&N
w:turnhalle	BM>HCj
w:turno	6:MC1l
w:tus	>8cFBN
w:tussen	/7(:bZ
w:tutti	AAcA>H
w:tutto	_UQ<OB
w:tv	TE?B6b
w:twee	jMJ9G>
w:tweede	bV1?%V
w:twelve	+B[Z8S
w:twenty	MLWG9Z
w:twice	HBaL<S
w:two	;HYFaL
w:tx	TJ<MFX
w:txt	^FIM@M
w:type	5>:JCr
w:tyre	<JHJAa
w:técnico	<B=Fi=
w:téléphone	JWYAT@
w:término	9?sSL-
w:u	S?UMOL
w:ue	?F_J@H
w:ufficio	5ET_RF
w:uhr	03>LqF
w:uit	8+Y^DR
w:uitbetaald	?F>IDj
w:uitbetal	237<8w
w:uiterlijk	_:=WV?
w:uiterste	c*6a6?
w:ultimo	]CIJ+P
w:um	O?=[RP
w:un	:CSW=a
w:una	MH;TE_
w:und	WBaK?N
w:under	TFWU>H
w:une	4aa7KQ
w:unica	i>=G=M
w:unico	1<JLMq
w:uniform	NF?DHZ
w:union	P;IICZ
w:unit	F8f>>O
w:university	OBcK;C
w:unles	aJljJ"
w:uno	;H[8KX
w:unpaid	aE.B7U
w:uns	J?Gaa<
w:unser	R<V5G[
w:unsere	2Q1FMo
w:unserem	kBS;@5
w:unserer	BIW8G^
w:unten	aYZA<:
w:unter	=FQa?B
w:unterricht	YA5?YK
w:unterrichtsvertrag	<Cb=?N
w:unterschrieben	Ca<HZI
w:untersuchung	7FFJBo
w:until	A<aDD[
w:unus	;L]KRO
w:updat	5?^?<Y
w:update	F89AQc
w:upi	0PYE8a
w:upkeep	SE5G?W
w:upload	1I3Bw@
w:upon	ZFcE==
w:upper	=D=K?o
w:upstair	>K9J4q
w:upto	d;YE7A
w:ur	GBm>CD
w:uren	CDhG?>
w:usage	AM:MEn
w:usd	TUNC9O
w:use	HBg,ME
w:used	/;l="a
w:user	EK=L:f
w:using	J9V=]N
w:uso	6Gf?CK
w:usted	W'FDJ]
w:utc	BJFY;a
w:utiliser	9L[?UB
w:utrecht	GG<KCh
w:uur	(5FQu=
w:uw	3SYA_R
w:v	E9Q@Dc
w:va	V3MNZD
w:vacacion	0]SE/X
w:vacanc	[J9Y7X
w:vacat	4KmG9A
w:vacate	DMXaE5
w:vaccin	7FUK_N
w:vaccination	2ALAcK
w:vaccine	5=*?4y
w:vacuna	@H:LZV
w:val	EIDNBh
w:valable	6<Z<IU
w:vale	%9bGPM
w:valentine's	>HBHAc
w:valeur	7]@FHO
w:valid	6@VGB[
w:valida	RXa@5>
w:valide	BILD?[
w:validez	<DjD<?
w:validity	=?b?LD
w:validità	=Bh<>@
w:validité	?DeE@@
w:valido	LAaB;F
w:valley	8E4L?s
w:valor	7B@9fU
w:valt	D:j?5G
w:valuation	8F7H^R
w:value	-98?]m
w:valuta	=a4>8Y
w:van	J]R=IO
w:vanaf	4MD9Ne
w:vanwege	HA:aA_
w:vanzelf	7]_8@G
w:variable	6HfJJA
w:vast	K<XYBN
w:vaste	EGN@?^
w:vat	:Ul;85
w:ve	9ITa7I
w:vece	d:?I@H
w:vecino	XH^:AG
w:vehicle	J=aCGF
w:vehículo	>D_L@H
w:vence	bJa;+5
w:vencida	6@ALZa
w:vencimento	TW6EHK
w:vencimiento	ZPX9N:
w:venció	FC9KEi
w:vencía	>BENKj
w:vendredi	N<QXOL
w:ventanilla	gEa9=4
w:vente	FK=J4r
w:verandert	EI:>=m
w:verano	=IPH3]
w:verbale	CIBFNb
w:verder	:dRE:A
w:vereinsheim	WA;WKL
w:vereinskonto	dIX=@6
w:verfällt	*<z<11
w:vergader	<ACJ9m
w:verifi	IN?NIe
w:verification	FNBN9o
w:verkauf	@HFMCe
w:verlengd	97RQ5]
w:verlengen	9?QaZ8
w:verliert	HFdHC=
w:verloopt	76gB6H
w:verlängern	=KJaT5
w:verlängert	6MPO0a
w:verlängerung	:ATXCT
w:vermeld	jHEIB8
w:verrà	[iB9U0
w:vers	159ERl
w:versamento	X6<@?R
w:versammlung	@H<JFi
w:versare	i@:@;B
w:versata	*:BDFy
w:versato	T:;?6^
w:versement	V>R>0V
w:verser	~H5:/%
w:versicherung	W@HLKU
w:versicherungsbeginn	DGFI;d
w:versicherungsteuer	>KLOOc
w:version	:<@E;o
w:verslag	GI=M<n
w:verso	SF=Hg8
w:verstuurd	BE2B9r
w:versé	MR2=5]
w:versée	36:?>t
w:vertrag	G<TOBU
w:vertragsbeginn	FB5=Gq
w:vertragsende	>:b]95
w:vervaldag	_a.9-M
w:vervaldata	aDFNLD
w:vervaldatum	RWM:6I
w:vervallen	-8WCYN
w:vervalt	X*jB4=
w:vervangen	<=UFRX
w:verwacht	XA@LAa
w:verwachten	n:EGh%
w:verwendungszweck	lE@IK6
w:very	cA0B]:
w:verzeker	R7OS:R
w:verzichten	TI1f8Q
w:verzoeken	jLKFB7
w:verzonden	5C8A:y
w:vet	BKV=XP
w:veuillez	YD@=]3
w:vez	3aHA;Y
w:vi	ZT?PQF
w:viene	IOP-k@
w:vient	;DWBAU
w:vieren	<=4AdJ
w:viern	_C3[X8
w:view	BF=GHg
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	6@VE2_
w:vigore	@B4D6p
w:vigueur	SAIE9a
w:villa	AMCNGe
w:village	6I[J]B
w:vindt	<[:H;^
w:violation	DJDMHf
w:virement	I,687l
w:virer	lCEID6
w:viré	:3JLIs
w:visa	@aF<-b
w:visit	9=OCXa
w:visita	2?NTXR
w:visite	H;S:OS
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
w:volstaat	=JZ^:7
w:volte	RCBK:X
w:voluntario	a<2DDO
w:volunteer	>NIM[V
w:vom	=EDFKn
w:von	HYL==Y
w:voor	FF>LO_
w:voorjaarsvakantie	GK<K;i
w:voortgezet	IKa[G4
w:voorwaarden	GI>K?i
w:vor	JJPQ4^
w:vorau	RDX>=P
w:voraussichtlich	8>YH:Z
w:vorauszahlungen	z8EEE(
w:vorbei	4DfDPE
w:vorher	MCo9U)
w:vorige	7SBFE^
w:vorliegen	EF3^LS
w:vormittag	CNKNMb
w:vorstand	;AUTSK
w:vos	WQU8MG
w:vostra	BJcE/M
w:vostro	8HbK@X
w:vote	?G6:oP
w:voted	KG<LBe
w:voting	aJ@J;Z
w:voté	_FJM>G
w:voucher	7E<Eaf
w:vouloir	iLADB;
w:vous	MP>VRO
w:voyage	:AaGWC
w:vraag	IGJ9h<
w:vragen	a?^JBB
w:vrij	AI8CHl
w:vrijdag	W2T8d8
w:vroeg	:B]EAS
w:vto	l2XIB4
w:vuelta	7I6C[a
w:vuelve	C^=IDQ
w:vuol	XEJ<aF
w:vuole	NFMn@-
w:válida	8De@>E
w:válido	9FXO9U
w:véhicule	PK?>VV
w:vóór	T2ERd>
w:vôtre	=FbFVB
w:w	A;T>YT
w:wage	ZR,DKM
w:wait	YBL8BR
w:walk	*AXE_V
w:wall	>FSJUZ
w:wallet	^:GA=X
w:want	fB3QQD
w:war	@M3?Hm
w:ward	8B8K:v
w:warden	AKbGAH
w:warehouse	@KFNEg
w:waren	?IBFDh
w:warm	QKAAg=
w:warn	DKVI@]
w:warranty	<=a?KF
w:wartung	8?[DPS
w:was	&A5E?~
w:wash	:HMK@e
w:washington	4JjMJ8
w:wasn't	8MENEo
w:wasser	Y55F9d
w:waste	O>VH;X
w:wat	EDM_8L
w:watch	-WR=4a
w:water	PIK@/b
w:wattle	DL:LBh
w:way	?^6AJe
w:wdl	EJJNKa
w:we	KWBN@_
w:we'd	dACQDH
w:we'll	Sk8HOG
w:we're	d7<?PO
w:we've	D0QCQa
w:weather	5GYI7a
w:web	4G5NWh
w:website	>@fCZ<
w:wed	S:6>aG
w:wedd	;;7GOj
w:wednesday	K?)EY[
w:weds	[BCL_@
w:weekend	/C.=0~
w:weekly	0B]F=U
w:weer	85WUXL
w:weg	F=_JOJ
w:wegen	FDLA+n
w:weggooien	FIDKGb
w:weight	<IBH?i
w:weil	4Yda9;
w:weiter	5[X[2F
w:weitere	XR4Z7N
w:weiterhin	aMDFLA
w:weken	8=B@Cr
w:wel	A<_N)[
w:welcome	3B"Add
w:wenn	aGUa*8
w:went	0;.E0~
w:wer	:FTSVN
w:werd	B9TC5a
w:werden	@XLBTV
w:were	4I2N0~
w:werken	<G9F3r
w:werkstatt	:J=FRg
w:werkt	YAJ:7[
w:wertstellung	G>?EBa
w:wet	=E=I9n
w:weten	+?_SV<
w:wettelijke	<CfLEC
w:what	FiJAQG
w:what's	^<QGIE
w:whatever	9F]Fe6
w:whatsapp	V@Ed]-
w:when	sNV91<
w:whenever	UM:I:a
w:where	1Gb=PR
w:whereof	=MCNBj
w:whether	LK,,tL
w:which	SQO@_C
w:whichever	5FWD4c
w:while	KGEE4i
w:white	:J@@]a
w:whitlock	@FCNLi
w:whole	YA=N1a
w:whom	]LHX?F
w:whose	tJ:I?.
w:why	;LABTc
w:wi	FH?LFf
w:wie	[TMYG<
w:wieder	Ga?NJW
w:wien	AG5HZY
w:wife	VM>L=S
w:wij	UWP=NK
w:wil	Y?_Z+3
w:will	HZ[D@Q
w:willen	YIZ:U=
w:willkommen	ELHLbB
w:wim	IK;]7_
w:wind	4I]E;R
w:window	cBG@'R
w:windscreen	MDeK9A
w:wine	GNGN=d
w:winter	T?D@LW
w:wiped	.@fH5K
w:wir	Jf<JRK
w:wird	FlFB1M
w:wish	@HN_V=
w:with	UPQ<RL
w:withdraw	=7NCq7
w:withdrawal	U_3?X=
w:withdrawn	C=^C4V
w:withhold	AaUJ<Q
w:within	DA(@Yb
w:without	YLD4h@
w:witnes	2K=LaY
w:wk	JMIMCb
w:wo	8D7<WZ
w:woche	^I<G@T
w:wochen	YBjO2-
w:woensdag	=GNWZD
w:wohnung	:ZUJ9_
w:wollen	=LaXH@
w:won	>JGNFi
w:won't	?-Yb/X
w:woning	>=1K<t
w:wood	@NBF]P
w:word	?I>aXK
w:worden	UV@;MO
w:work	&?X9Ci
w:workshop	WI?K=a
w:world	@LCGVX
w:worth	H:XC5Y
w:would	r=CHA?
w:wrist	@MUKXM
w:writ	3ICaaD
w:write	(CR_UJ
w:written	@<Q]WM
w:wrong	.J8EoQ
w:wrote	3FKJ;n
w:wurde	I8E@4l
w:wurden	=E<KEl
w:www	6M@NIo
w:wyke	HICL;m
w:während	:I>G=l
w:wäre	Q=2C?h
w:würden	CFJKGd
w:x	CCJ8Bk
w:xx	PRBI>W
w:y	DOaLLG
w:ya	%UET(f
w:yann	KMGNIa
w:yard	GH?JGb
w:year	HNaV@M
w:yellow	GITCg4
w:yes	DAU0QX
w:yet	k@KT6:
w:yo	P@WJ5S
w:yoga	BKXK;W
w:york	cADL5U
w:you'd	Y<VSKB
w:you'll	29k7Ma
w:you're	TdNOT9
w:your	MInDHD
w:yourself	]E9B]:
w:youssef	<CQ=YO
w:yr	aCj:L.
w:z	PELI<Y
w:za	B=6=^U
w:zaal	@B3Bw-
w:zahlbar	aS2<6M
w:zahlen	ZL3A3X
w:zahlschein	P94B>h
w:zahlung	[:9;5X
w:zahlungseingang	L<CF@Z
w:zahlungsfrist	[<EJIK
w:zahlungsziel	a+6?8H
w:zahn	<HaKAH
w:zaragoza	;C:K<p
w:zaterdag	V;56g>
w:zazzl	EJ>KEc
w:ze	4YVHa8
w:zeg	?H8k4L
w:zeggen	]?9e0A
w:zeit	UBKP.Z
w:zeitraum	W?0GBd
w:zelf	YO<8d;
w:zero	a=P<6I
w:zes	>?@B4n
w:zet	MI3g9M
w:zettel	5GV]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tb
w:ziehen	Mo7A8-
w:zij	;FfZ:6
w:zijn	Z.,VYK
w:zimmer	?IEK[T
w:zinsen	7J<=9q
w:zit	9:gVK?
w:zo	J:Q7NX
w:zoal	4flA9+
w:zona	AKDL<q
w:zondag	N=E_e5
w:zonder	A>i@GE
w:zone	BDcC0Q
w:zorg	hAGA9D
w:zou	[I7GE[
w:zu	pO=K@A
w:zum	M>GSH]
w:zur	41OPdF
w:zurück	8=1HmO
w:zurückgegeben	=>EM?n
w:zusammen	1VKLNV
w:zusätzliche	BGIMMb
w:zwar	ZSIXY;
w:zwei	g3KA'R
w:zweite	UY4XX?
w:zwischen	6A*<aU
w:zwolle	SB>J?]
w:zähler	;GAK?o
w:zählerstand	BJ7=iF
w:zürich	BH>H@n
w:zł	i13:,?
w:{x}	ED@GTt
w:¤	f[BG:R
w:ª	cK0@MG
w:º	SZH<W@
w:à	XFLUY>
w:änderung	;IHLJf
w:ça	pNW?9*
w:è	MAK,T]
w:échue	J7>HEb
w:échéance	RVT<7H
w:écrit	?IWbP5
w:écrivez	7IXUY0
w:édité	>>:HAm
w:élève	9FaF=d
w:émis	CJFNIj
w:émise	<GCMGp
w:énergie	<BBKGr
w:établi	BF>K[Q
w:établie	<C@GEi
w:était	0F:FBt
w:été	)*/N9~
w:éviter	WHCW@L
w:één	g?hI@.
w:êtes	4^f<h"
w:être	G<<a[O
w:última	*XELN]
w:último	JK6]*_
w:über	-He>@Y
w:übergabe	7D:J8r
w:überweisen	iD>8/Q
w:überweist	bMKEGF
w:überweisung	H85:/i
w:überwiesen	23:HHx
w:übrigen	+6>8aa
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	[C>G?L
w:म	CLKMKa
w:⏎	h3R39J`,
};
