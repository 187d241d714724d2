// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.335, 0.522, 0.118, 0.029, 0.06, -0.035, 0.06, 1.054, 0.06, -0.202, 0.232, 0.096, 0.139, -0.061, 0.483,
    -0.019, -0.059, -0.034, -0.107, -0.179, -0.025, 0.042, -0.189, 0.186, -0.047, -0.02, 0.674, -0.193,
    -0.413, -0.128, -0.222, -0.052, -0.43, 0.276, -0.141, 0.053, -0.005, -0.139, 0.133, 0.066, 0.069, -0.282,
    -0.229, 0.16, -0.51, 0.253, -0.223, 0.006, 0.106, 0.147, 0.201, -0.263, -0.305, 0.009, -0.159, 0.144,
    0.435, 0.091,
  ],
  [
    0.486, 0.165, 0.844, -0.118, -0.197, -0.101, 0.053, 0.244, -0.034, 0.239, 0.135, 0.506, -0.295, 0.173,
    0.178, 0.431, -0.088, -0.115, 0.039, 0.068, -0.053, 0.554, 0.202, -0.325, -0.027, 0.304, -0.094, 1.07,
    -0.215, -0.472, -0.327, -0.417, -0.26, 0.444, 0.176, -0.239, -0.104, 0.906, 0.021, 0.079, -0.248, 0.069,
    -0.006, -0.261, -0.061, 0.12, -0.24, -0.179, 0.06, 1.131, 0.676, 1.009, -0.228, -0.316, -0.684, 0.841,
    -0.848, -0.307,
  ],
  [
    0.415, -0.035, -0.096, 0.526, 0.022, -0.076, -0.017, -0.073, 0.224, 0.126, 0.02, -0.129, 0.255, 0.069,
    -0.034, -0.043, 0.597, 0.076, -0.216, 0.084, 0.142, -0.017, 0.397, -0.076, 0.094, -0.063, -0.156, -0.07,
    0.515, 0.114, -0.074, -0.102, 0.283, -0.422, 0.556, -0.143, 0.127, -0.085, 0.017, -0.065, 0.323, -0.039,
    -0.182, 0.48, 0.083, 0.574, -0.183, -0.086, 0.005, 0.976, -0.144, -0.072, 0.386, 0.086, -0.046, 0.03,
    0.113, -0.206,
  ],
  [
    0.679, 0.058, -0.339, -0.011, 0.654, 0.062, -0.027, 0.23, 0.154, 0.932, -0.447, 0.149, 0.044, 0.164,
    -0.219, -0.255, -0.182, 1.192, 0.219, -0.031, 0.081, -0.162, 0.497, 0.192, 0.055, 0.247, 0.128, -0.223,
    -0.04, 0.867, -0.069, -0.201, -1.186, 0.194, 0.265, 0.135, 0.083, 0.423, 0.004, -0.071, -0.277, 0.707,
    0.135, 0.176, -0.356, -0.073, -0.06, 0.874, -0.411, -0.157, 0.462, -0.09, 0.192, -0.548, 0.379, -0.114,
    -3.277, -0.484,
  ],
  [
    -0.109, 0.004, -0.081, -0.003, 0.11, 0.61, 0.029, -0.138, 0.072, 0.249, 0.064, -0.076, 0.092, 0.239,
    -0.26, -0.246, -0.067, -0.114, 0.383, 0.018, 0.051, 0.007, 0.137, -0.057, 0.172, -0.145, 0.089, -0.309,
    -0.338, -0.052, 0.549, 0.37, -0.176, -0.3, 0.149, -0.043, 0.216, -0.38, -0.25, -0.129, -0.156, -0.131,
    0.288, 0.228, 0.07, -0.132, 0.28, 0.232, -0.574, -0.384, -0.224, -0.081, -0.276, -0.053, 0.036, -0.178,
    0.245, -0.212,
  ],
  [
    -1.679, -0.083, 0.066, -0.017, 0.025, -0.035, 0.196, -0.149, -0.039, -0.033, 0.05, 0.026, 0.017, -0.033,
    -0.08, 0.075, -0.012, -0.105, -0.119, 0.274, -0.085, 0.111, -0.18, 0.216, -0.068, 0.473, -0.123, 0.031,
    0.077, -0.169, 0.01, 0.225, 0.185, 0.066, -0.421, 0.025, -0.219, 0.338, 0.088, -0.17, -0.137, 0.071,
    -0.116, 0.013, 0.051, -0.459, 0.069, -0.181, 0.239, -0.342, -0.17, -0.125, -0.046, -0.142, -0.119, 0.29,
    -0.694, -0.057,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05723,
  lines: `a:!	G/+2E~
a:#	MG7Fdc
a:%	I8[?3^
a:.	QFJGWa
a::	67KFVn
a:;	C>OSSU
a:?	~?,>H(
a:aan	R7S;SU
a:abbiamo	CJ>FFi
a:abbuchen	7HHIJi
a:aber	F>VG9h
a:abgeben	WHS:QL
a:abgebucht	3o>FE8
a:ablauf	HK4S:r
a:abo	^L=Gd7
a:abonado	8C[M@]
a:abonnement	M@0d9U
a:about	J>aA@Z
a:abzug	yJIKK&
a:accept	bKNKGA
a:acces	eL6I@T
a:accè	CaFLV@
a:ach	5?MMNk
a:action	WB?DUQ
a:actual	HLJNDd
a:addebiteremo	G_TNG>
a:addebito	@ZKHAV
a:addres	<Gc@TJ
a:adjustment	?GKLLb
a:advance	ZDVB7I
a:af	Uk@QU,
a:affect	?LGNNc
a:afgeschreven	WF:@IT
a:afterward	BE]A6U
a:again	C?G?.l
a:agency	aEcA<3
a:agent	CJcLGJ
a:agre	W>KMIR
a:agree	cNGLFI
a:agreement	NFVC<Y
a:agua	AITE5[
a:ahead	0]II>a
a:al	R?BIL_
a:all	@<H98p
a:alla	UC;BEa
a:alle	C5)?oK
a:alleen	9GEF@j
a:allow	IC*H:t
a:along	JH=J[R
a:already	-D,:H~
a:als	%MNaB^
a:also	I@]@NQ
a:altri	R<RK>U
a:altrimenti	QESVP@
a:altro	SEq;=+
a:alway	_H?L>O
a:am	>CQ>UZ
a:amende	AMKJGc
a:amount	]=>G;P
a:an	Z0TDVG
a:anche	[>VUKB
a:ancora	TGA=<f
a:and	NMUH:a
a:ander	V;Nk::
a:andere	@IWA^E
a:angabe	QODE]?
a:anmeldung	@N@JaK
a:anni	::@=4r
a:anno	8@[S1S
a:annual	4F7[ZO
a:annuale	RY8[?I
a:annullato	LK<FEe
a:annulé	>JD^DW
a:annulée	<JBIHe
a:année	=_X<:J
a:another	47mZD?
a:answer	@M>I<k
a:ante	aGa;><
a:anterior	?E:IEl
a:any	J;S8YP
a:anyth	D=PEQb
a:app	W>^YD?
a:appear	ML@JI[
a:appli	@K9J=l
a:applica	@NUD[E
a:application	OLQHc:
a:apply	(Ch@CQ
a:appointment	9MAFQj
a:approv	6?3H:u
a:aprobó	AHCL:l
a:aprè	W:]Q'I
a:aquí	UF<]TA
a:are	D7]GWL
a:arrive	XJ>L9Z
a:art	KKdLE?
a:as	VFO<PP
a:ascensor	BJENGd
a:ask	HCYC@Y
a:asked	@?]E<W
a:assessment	:KWMHa
a:así	:[@?>^
a:at	9>IT[T
a:atm	;EHMCm
a:auch	IGM?7b
a:auction	_H9KXC
a:auf	b2NG"X
a:aus	;8[W>V
a:authority	FLbMKB
a:auto	:HEFXb
a:automatisch	WC9>Pb
a:avant	C@d>MI
a:avanti	CKpEA0
a:avec	B>=FeN
a:avez	LKGNMa
a:avoid	GOaX]7
a:away	:DMQRZ
a:años	RQP;7Y
a:b	L6?ATY
a:back	G3M/cN
a:bag	RKTI=T
a:baja	ZBL/2]
a:balanc	dLONL=
a:balance	D5Y?;b
a:balie	gI@?7O
a:banca	=<XICb
a:band	bJAK/P
a:bank	[@9I+a
a:bar	LB>GUU
a:base	@L[IJN
a:batch	?I?L=n
a:be	S<TFTL
a:beantragen	ZFU9EN
a:because	@SaWJF
a:become	8LZIFQ
a:bedrag	VgEG:?
a:been	@>6C5{
a:beforehand	aM[LJ<
a:befristet	CLaI>Q
a:begin	B@ZYJG
a:beginn	<DEKeJ
a:beglichen	cH9B@L
a:bei	P:%IYZ
a:beide	PL@IEa
a:beim	/EKZaC
a:being	dQ^@@3
a:beitrag	9UIIKa
a:bekannten	DGLKKa
a:bel	BFAJ?l
a:below	bKCF?D
a:ben	MECKCd
a:benedizione	FMGM<h
a:bent	>E[XHA
a:berücksichtigt	4J8?2s
a:bescheid	<IPaL5
a:betaald	cENI5C
a:betaalt	SFOA5_
a:betal	FBKKaL
a:betalen	VG8S7W
a:betrag	V<<ZWA
a:between	GG0HWa
a:bezahlt	7BZR9f
a:bien	OE:A6h
a:bij	?8"_^L
a:bill	6KVFVa
a:binnen	Q8?VOO
a:birthday	BI_M>S
a:bis	QD.BPd
a:bisogno	GKcG>G
a:bitte	L83<Dc
a:bleibt	S?BVON
a:bles	cY=KE>
a:blijven	>FaS9J
a:board	;LDM>l
a:bon	WFBA1f
a:bonu	9I8GGm
a:book	RAS@_C
a:borrow	OL8HF^
a:both	>IaGa=
a:bought	[K?JYM
a:box	=Wg9EN
a:boîte	YK;B;a
a:branch	CLWL<Z
a:brauchen	>Z?G^F
a:brief	KJXa@D
a:bring	U6F7dA
a:british	:DLGFj
a:broadband	FEaMKB
a:burst	=J?K_K
a:bus	K@_W0I
a:busines	aIELEB
a:but	>F%B5~
a:buy	DCYF<O
a:by	LUZC>T
a:büro	XGV<7V
a:c	)@MF"w
a:c'est	1B3_5h
a:c'è	9GPcPL
a:ca	>HBKEk
a:cachet	@JO^;J
a:cada	7Z4S>f
a:café	JKCHi8
a:cake	[KHJ7Q
a:calai	7JKOHk
a:call	J@48Ki
a:cambia	7Ha<WC
a:came	1H<M@v
a:can	F@ERjA
a:can't	YCTHc7
a:cancel	PX8^[@
a:cancelaremo	jKH;A9
a:cancell	D=E62r
a:cannot	@JkFB=
a:car	3GOWn7
a:card	[aOI:C
a:cargo	1aFC:a
a:carri	<EaYW:
a:carry	8FkQN=
a:carta	;bXL;A
a:casa	FJ@HcB
a:cash	P<1@/c
a:caso	<>OWe=
a:ce	Z:E1TR
a:cent	FF>a4d
a:centre	4IDLO_
a:cette	OMF?^?
a:chang	<C_;RX
a:change	Q:'GaW
a:channel	@IaGID
a:chaque	GZFG@a
a:charg	C__Z3=
a:charge	XKVa)H
a:chat	@MJN=g
a:che	OdXI>C
a:check	QT<FRS
a:cheer	9HHKBk
a:chequ	fCBFX8
a:chez	WH8Z5Y
a:chf	1^U<BV
a:chi	@C3;Ta
a:child	3J;Dag
a:chinese	KNAMLd
a:chiusa	AKKJGc
a:chiusi	JMFMDa
a:chp	DJHL?i
a:christma	@D?H9n
a:chèque	d78B?H
a:ci	TLBU5[
a:cinco	FI4JAm
a:city	<KBMBk
a:claim	0BmBTA
a:clas	8IBJQZ
a:classe	:GCF2p
a:clean	]M?NJP
a:clear	OF3IQa
a:client	bJXC6F
a:cliente	@a_@A=
a:clinic	9F5HWY
a:close	^E2D/c
a:club	ND=KmF
a:clubhouse	9LKM_G
a:coach	GF5<TW
a:cobrado	9@=JKr
a:cobraremo	XZ9X>B
a:code	?CQ@Q]
a:coffee	DKKM8i
a:collect	EfTF;J
a:collection	EVW<TT
a:com	IMANKb
a:come	JR[Dd:
a:coming	YDW>j.
a:comme	>YcJJ<
a:community	9JIMFg
a:como	[Ta3.=
a:company	=KBAPf
a:complete	<NBLKa
a:completion	8JYONR
a:compreso	Y:MeH3
a:compri	:@dI?L
a:compte	DaB;0Z
a:con	PAM:aN
a:concern	:NEKGi
a:concert	NMBIBa
a:conexión	3C^JOX
a:consegna	ZHEK>O
a:consultation	DIJNKa
a:contact	4IF?Gj
a:continue	OKaEDB
a:conto	OS5B:^
a:contract	OCka67
a:contrario	<>_Xa.
a:contrat	YCTN>E
a:contrato	>[;YZF
a:contratto	]EMJ=O
a:controle	=FEI:k
a:convocatoria	CJCKe@
a:correo	6KcW81
a:corriente	>I=JAm
a:cost	P=6B6e
a:costa	??O>]N
a:could	2J?J>u
a:council	AM?J^K
a:count	aH9E[>
a:counter	bLaMD:
a:county	<HNK?d
a:course	@JXNc<
a:court	VH2UOQ
a:cover	VRKW1N
a:coverage	KMdA??
a:cr	<>LMIo
a:credit	)<X@?i
a:cros	aMCMGB
a:cross	7MAJEn
a:crown	>HFNDk
a:cuenta	[R2=*M
a:cuota	,T697s
a:current	/IOEAe
a:customer	@LKB:e
a:cut	XG0DVW
a:d	4E1D3x
a:da	AHp32[
a:daar	>BBGBi
a:daarna	T7Z1a;
a:dag	6CU>Va
a:dagen	8J:LFr
a:daily	7K=Jad
a:dal	e83YKH
a:dalla	>6AYVX
a:dalle	KB9EJ^
a:damit	?C9>]e
a:dan	o4R5Q:
a:dana	EMJNCe
a:danach	??hYD)
a:dank	9EDJGl
a:danke	J;HIBg
a:dann	]TY<>F
a:dans	X<CU?Y
a:das	ZM1^OH
a:dass	QFM]8L
a:dat	97SU'h
a:date	R?NM<W
a:days	J8FBUa
a:de	_F;8YV
a:dead	WDhKJ7
a:deadline	BG;H=h
a:debit	+qYC8A
a:deductible	7ISEC_
a:dei	>Y:EQY
a:del	bSF9*V
a:delet	;K^JKZ
a:deliver	ZJVE^8
a:delivery	SF>H8a
a:della	BB9CRe
a:dem	^D)P-X
a:denn	?L]T;Q
a:deposit	=@WH7d
a:depot	DNJOFc
a:der	V7>[GX
a:dernier	fHIHG>
a:des	I??MVX
a:descuento	<I^ICQ
a:desde	B7UEYO
a:desk	QFaE8I
a:despué	3<_Z_:
a:detail	BINJ=b
a:deuda	LJINHb
a:deurwaarder	[F?E<S
a:deux	4HY6;^
a:deuxième	AIDJDe
a:di	GBK7Ak
a:dicht	HM:MCj
a:did	>J3B?t
a:die	6SJcDV
a:dinner	@DANLf
a:dire	XIV]@:
a:direct	%vXDM6
a:discharg	BNNOHc
a:disdetta	XEa9@H
a:ditta	@M<F<h
a:do	KOHCbJ
a:dochter	RK?K[M
a:doctor	>NTMZK
a:does	UK_D=L
a:don't	V9FYJN
a:donc	0?I92s
a:done	>AKCMa
a:dont	SDAK@[
a:door	=BF=Xc
a:dopo	<2lZ7?
a:dos	B=H74n
a:dose	NHaEW@
a:dossier	^@YAQ?
a:double	GMGKAb
a:dover	7JKOHk
a:down	=C^H:L
a:dr	_A7G?P
a:drei	>G]4b9
a:drie	?H]=@[
a:drink	?KEIAd
a:driv	HLaH;M
a:drive	OGZH8R
a:driver	fI=H:E
a:droit	J@/F:q
a:drop	NX9E;a
a:dry	.DHBAh
a:du	XJJHa@
a:dublin	HMFL,t
a:due	O@EPGZ
a:dues	RFCI?X
a:durch	=EX^9H
a:dus	?6<;5u
a:dwarka	DJIMHd
a:dès	CI>I]J
a:délai	QDTA_>
a:día	JQa;UE
a:días	?UaIIN
a:e	6AaM?a
a:each	nQ=FAA
a:early	0IYJUO
a:easter	TM;M9Y
a:een	<<IGaT
a:eerste	bECG]5
a:ein	XbARQ<
a:eine	-A>3]c
a:einer	ELaAHI
a:einfach	gAaS@0
a:eingegangen	DH6L5m
a:eingeht	cIFX>4
a:eingetroffen	AL8a3h
a:eingezogen	UZ;EF?
a:einzureichen	;N;Gj7
a:einzuzahlen	bK@I>D
a:either	SDLC>]
a:el	X?]:?S
a:electricity	CMDMJc
a:elke	PZe8U.
a:elle	1=_PPL
a:else	]IQ-OM
a:emergency	:D>MHr
a:emi	BMKNIb
a:employee	GLCGGc
a:empty	?MeJDM
a:en	R:YFOQ
a:enclos	<GUJJS
a:encore	XH9BEW
a:end	DEac4E
a:ende	DWdAE>
a:endet	XIQC8W
a:ending	4i?CDO
a:ends	+DUPEY
a:energy	V?GKKY
a:engineer	;IS>YV
a:enjoy	DJ<IAf
a:ensuite	AHaB@K
a:enter	bLAJCF
a:entfällt	5:>EWi
a:entra	>HNJA[
a:entrada	FIAGcC
a:entre	3:.AdK
a:entrichten	XG<F?R
a:entro	aIBE4_
a:entry	eH:F:H
a:envelope	PH[DY>
a:er	>SLVFV
a:era	;D<E;n
a:erhalten	O@W<8V
a:erreichbar	GMEHBf
a:error	9I:LEp
a:es	;KcGGN
a:ese	LAG7]S
a:est	27",^x
a:estimat	MOBOHb
a:está	3?9G>p
a:eur	^,2;JT
a:euro	[XYS2B
a:even	CD:QfK
a:ever	KE;H6e
a:every	Da?EYO
a:everybody	1F[=7j
a:everyone	6JEK@p
a:exam	PK_J>F
a:example	"D9]5x
a:except	JN:MUc
a:exception	oLAH]+
a:expir	=JgH<C
a:expiry	?LJKK_
a:extend	>LiSC;
a:extra	UG@F9c
a:f	FBEBAg
a:fa	TDKGc<
a:factura	d71a-D
a:facturé	<ITU^8
a:factuur	?FDL>m
a:fail	ZCIUV;
a:faire	>I97aX
a:fait	:WALFa
a:fall	QDa@;G
a:fancy	4K]J@R
a:fare	aZ0Ea9
a:faute	PK=HaD
a:fecha	<GaS@J
a:fee	TTSY1L
a:fees	0HVJ<a
a:festivo	EC8C<l
a:file	o9RA0>
a:fin	5VG?XP
a:final	2BcE;Q
a:finale	ILKMHa
a:find	cFEDDG
a:fine	aB@A8O
a:finish	4F5J;x
a:fino	FI>CGl
a:fire	DJ@J?h
a:first	BOP:IZ
a:fish	=J;Fa_
a:five	2Y;[Fa
a:fixed	TJ@KEX
a:flat	JJ?Kg>
a:fly	KJ]Ja@
a:fois	BHQJDc
a:folgebeitrag	EN@NIf
a:follow	R@PB2Z
a:food	W@NH^C
a:for	HBCKMa
a:force	EN<N@g
a:forget	aKGM@M
a:form	.CP;eM
a:fort	HHbGAG
a:forward	8G?JBo
a:found	XHOA2T
a:four	(ESR]P
a:foyer	BIAL7j
a:fr	FB3U5n
a:frai	Z@aE^7
a:frau	JG5ANc
a:free	"<K=Op
a:frei	::UBRT
a:fresh	CMaMCC
a:friend	7IZW?T
a:frist	HLaDCF
a:from	Q9_<8X
a:full	LPZHc<
a:fully	;MCNKb
a:further	Y@n=:=
a:fysiotherapie	EIILMb
a:fällig	q/T<W+
a:für	:+[QMU
a:g	R?/@8f
a:gaat	m*J>IH
a:gal	INJOEb
a:galette	MHAI;c
a:garanti	]HCR<M
a:gas	M:=E5b
a:gate	KFWB2X
a:gave	EJ:ONi
a:gb	<FUC:W
a:gebucht	8KGLCk
a:gebunden	;EC>O_
a:geen	[TI-0U
a:gegenstandslo	DMFHCd
a:geht	I?kN]%
a:gekündigt	GCVS>N
a:geld	oD?=E5
a:genehmigt	:E>JGj
a:general	FLANEg
a:genügt	FJ6hL6
a:gepland	LKKMb@
a:geschlossen	6G0DSb
a:gesloten	<B;G0t
a:gesperrt	NHCI@a
a:get	<?5;Tf
a:geven	ID?GWW
a:gewoon	7<fEJH
a:gezahlt	_M9JIP
a:geöffnet	CMCJ?d
a:gift	4H?A:q
a:gilt	AE6d;_
a:giorno	I7OG;d
a:giro	aKMNJC
a:give	;=gK:W
a:given	3HeFPL
a:già	VG^G:E
a:gli	WG<?C]
a:goes	SLHEk7
a:gold	=C[G=P
a:gone	8GU@dH
a:good	DEe?FF
a:got	IB9IUY
a:gracia	W9>FBV
a:grade	<L<GaW
a:grati	5E7Aaa
a:grazie	YXBA8P
a:group	HM8MFl
a:grupo	>C?X2_
a:gültig	>MaDAJ
a:gültigkeit	HGeHD=
a:h	,6FJkI
a:ha	2<+C-~
a:haben	/LP7&s
a:habrá	IK>H:m
a:half	RC5=Qa
a:hall	?@1BlE
a:hand	]DJ?3N
a:happen	_=3B6W
a:hard	DL@f;O
a:has	J=::Oi
a:hasta	BDF:6l
a:hat	VD.AO^
a:hate	[F_ML9
a:have	kAAGQ@
a:having	TM=ME^
a:hay	.@RO]J
a:hc	>OHOKg
a:he	6JPIDa
a:he'll	JJ@LTW
a:he's	ON@G^L
a:hear	9Ig?<Q
a:heard	@ITNJZ
a:heat	INHMJa
a:hebben	R6CaAV
a:hebt	:A]ETO
a:heeft	]<IT1N
a:hele	CKEM7i
a:hem	@J;BeC
a:hemo	]IDJh/
a:her	dILFS=
a:here	FFIB5e
a:herr	5IAGBl
a:herrn	@LDKJd
a:het	9GIXUP
a:heur	@I>_VC
a:him	8K?LaY
a:hire	7KJI<h
a:his	bJ4W:O
a:ho	:D_TU<
a:hoeft	V@V8>W
a:hold	HE*9Md
a:holiday	VFJD=S
a:home	U@E?VR
a:hope	ED7D>i
a:hora	3BU@dC
a:hospital	?MDNaG
a:hour	1GTVaH
a:house	DIFGeI
a:how	aD7BY@
a:hrs	SA,EQZ
a:hs	8DS]]<
a:höhe	5SGZC[
a:i	a:]G?C
a:i'll	dD-W/R
a:i'm	dB9S7I
a:i've	RM9[AW
a:ich	VB0QB^
a:id	9KYL8a
a:if	cDJ>QH
a:ignore	_K9H@J
a:igual	=b9iE/
a:ihn	8IQ1R]
a:ihnen	LUUP#T
a:ihr	;<D8Ud
a:ihre	e<R@8G
a:ihrem	HY7AHV
a:ihren	Q@ELDX
a:ihrer	LZ[Q8C
a:ik	eEa?I6
a:il	a/NQQL
a:immer	YJcF@=
a:importe	c9CI@I
a:inc	EJGMMd
a:incasso	EW=CVX
a:inclu	_EF]=F
a:includ	LBaG=O
a:inclusive	QGY_2:
a:inkl	@_UH>I
a:instead	W91>QY
a:insur	CJiKJ:
a:insurance	N8RA>W
a:intende	LMbYG6
a:interest	ODdD8I
a:internet	7=FMAp
a:into	JG^UQ@
a:is	H?JNBe
a:isn't	7J_I;a
a:issu	DGhTH>
a:issue	bZCDHA
a:ist	A6EPRa
a:it	;HYFaO
a:it'll	>I@IQe
a:it's	Y?H@YL
a:its	aEXL1I
a:iva	U]>FGD
a:j	2HDLDq
a:ja	La9C7O
a:jaar	4NK^9W
a:jahr	1>Rb<L
a:jahre	CFCG=h
a:jan	@NKNKe
a:je	XD3aBV
a:jeudi	MOMN<f
a:jeweil	ALZB3c
a:job	6LWCAk
a:join	<J1IAt
a:jusqu'au	HW@A<_
a:just	OBRB5U
a:k	8E7D:q
a:kan	<DS@4k
a:kann	DDV@QV
a:kanzlei	AMEcEF
a:karte	FW;XQL
a:katja	DIFNm4
a:keep	Y=R96U
a:kein	T>5^:S
a:keine	0>MTCa
a:key	8?RJ_J
a:keys	4KaJ<a
a:kg	CJEJBf
a:kinderen	BKCIIc
a:kindly	IICC7c
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	1=CAQ]
a:knee	EMENGa
a:komen	1BZ._V
a:kommt	:ERXAW
a:konto	WX>?@P
a:kort	ZH<BCW
a:kostenlo	:J?[1_
a:kostet	HI9LIh
a:kr	e.39,C
a:krijgt	4C6B2v
a:kunnen	=IXWY3
a:kunt	7EW<3e
a:kwh	0<MJ@o
a:kündigen	[DCf86
a:kündigung	>EaUX/
a:kündigungsfrist	LL^>IV
a:kč	a55>/J
a:l	9GXI;X
a:l'anno	5YQ_Q9
a:laatste	5WeW9:
a:label	<MXRa2
a:land	9ICMHk
a:landlord	eGVKC;
a:lane	ENIOHc
a:lang	=I;a8Z
a:las	F2OW_B
a:last	PK.RKd
a:lastschrift	1l@CE?
a:late	^A:FLL
a:later	TaXWS9
a:lease	K@P]BJ
a:leav	QA?d5P
a:leave	ZA3gKA
a:left	%CgCNQ
a:lei	?WZVS@
a:les	TN4=hD
a:lesson	5L<V?n
a:let	TJQCaA
a:letter	SDB?4_
a:lettre	DKPa?F
a:letzte	A[C_F<
a:level	BJ@N[P
a:library	cIBG9Q
a:libro	=B<H<n
a:licence	aH[@=>
a:lieu	GKAAHf
a:life	7DGJBj
a:lift	?JGEJg
a:light	;[<I@^
a:ligne	_JB]=<
a:like	C@EKV]
a:limit	aLVMF@
a:lindqvist	CIjLD8
a:line	aHaC5?
a:link	+FH9al
a:lisbon	4>6Dk:
a:list	UBbT"H
a:lista	8BdSV=
a:litr	EJKMCg
a:little	]L?M<Q
a:live	XE6I6X
a:lo	?.gEaC
a:loan	<LEMIj
a:local	^GRK@I
a:location	VJ?KFR
a:lock	XXcU:/
a:london	9@9Jp0
a:longer	9Cp1DG
a:look	QGWF2O
a:loopt	IEaW>A
a:los	>WMM>Z
a:lose	JJiH:5
a:lost	HEt?/2
a:lot	2I:MHt
a:love	ZJ@KEU
a:lovely	>L>M]W
a:ltd	EKMMGa
a:lunch	5?GM<p
a:là	UCMSd9
a:läuft	?IOYBQ
a:m	6BGDXa
a:ma	7D_D:W
a:maand	8Ll68D
a:maanden	:?[8Ha
a:maar	BF@I5p
a:made	^E><6V
a:mag	9G7:Cl
a:mail	1^@i>K
a:mailbox	^L>JBQ
a:main	KMDMCe
a:maintenance	@K[JJJ
a:make	eMTDU7
a:maken	kHJKB8
a:mal	:aFHEO
a:man	aK5E4a
a:many	ALDCdE
a:mar	AMKNKc
a:march	_GXMA?
a:mat	BDWE>Y
a:mate	XCQ?NE
a:matter	lK:J@<
a:mattina	@G<Gg>
a:may	VC>3;f
a:me	c<F@5M
a:mean	bJ@JAH
a:mediodía	DHTCi5
a:mee	T5Q;XF
a:meer	33QU1d
a:meet	FOKMbA
a:mehr	GAPR2a
a:melden	>JE=Wa
a:member	MHSB;U
a:membership	_?6d=G
a:menu	@K:_<W
a:merci	I?XHWR
a:mes	7TMRBU
a:mese	+XQOIT
a:mesi	9<HT/h
a:messe	JMDN8l
a:met	FDR+R[
a:meter	MH@LBi
a:mi	d>H5OD
a:midi	f=26TH
a:midnight	QFNI<X
a:miete	9<WIHe
a:mijn	G?TXHQ
a:mile	>HNK@c
a:min	G9?H;k
a:minuit	M?kX;)
a:minut	AKNI.n
a:mir	YGQ?VA
a:miss	aD@KPK
a:mit	P:>@Rb
a:mittag	CLDe<B
a:mme	YF@XOC
a:mobile	TFPC@S
a:moet	4HZ>Ca
a:moeten	LMIMGc
a:mois	;PgCHC
a:mon	SJ_]&F
a:monat	U<FY?P
a:monate	9KWBC]
a:monatlich	EYfMM7
a:monday	5K@HDl
a:money	H@OOTR
a:montant	gY@C>;
a:month	[LEbHD
a:month's	aJ;HHW
a:more	X:P;ES
a:morn	E>6DS[
a:mortgage	SCaK?F
a:move	/EWS,Z
a:moved	YNMK5[
a:mr	1AJH.u
a:mrs	ML^K@H
a:ms	8C=B9n
a:muss	PAa7a8
a:must	[EY@T@
a:muy	hA?DF=
a:my	aF9D/Z
a:más	a<B8:[
a:même	ZEYMc3
a:möglich	6GYIYJ
a:müssen	CGFg8I
a:n	Z5=@;U
a:n'a	<J^FFR
a:n'avez	YQ=KGM
a:n'est	8FQCQ]
a:na	5@77bU
a:naam	VKJLaA
a:naar	]9@4OX
a:nach	A9G=+r
a:nacht	CC:E_P
a:nada	XHDc:>
a:name	4IoD,P
a:named	RIUL<P
a:ne	U4UGNM
a:need	G6O8[W
a:neft	DMKNJa
a:nella	GJAIf>
a:netto	fXEJJ3
a:neue	2<PP1b
a:new	NKMV.Z
a:next	B:bEZE
a:ni	=DPX:X
a:nicht	9DZ[HN
a:niente	SGRZ;O
a:niet	S?HR;Z
a:nieuw	??CH;h
a:nieuwe	Y^Z6V5
a:night	*CLCXZ
a:niks	YA_C;Q
a:nil	)G=H=y
a:nine	:UNHSR
a:no	J2TUAX
a:noch	]>(?aI
a:nog	[=OZ/H
a:noi	8YS?VQ
a:non	@2T_DT
a:none	DBc@8E
a:noon	"AG=b_
a:normal	KO^GY>
a:nos	9@]=3Y
a:nostro	KE<B:e
a:not	V>KO=U
a:noth	-1YBHh
a:notice	gCQ=[;
a:nous	a/LRZ>
a:nouveau	?EX>BZ
a:november	LK@LMb
a:now	W<?E2a
a:nr	GMHNCd
a:nulla	6[WMaI
a:number	W>b@(J
a:nummer	HM_=DJ
a:nuovo	BHQJ;^
a:nur	,I,:Bs
a:nächste	4BSU;U
a:o	jTFUA2
a:o'clock	WE=G9V
a:oct	ELLOKa
a:oder	eC/UGA
a:off	FLZO5R
a:offen	f8>E6O
a:offer	NHN:US
a:office	[;QE>R
a:ogni	EJ:M6j
a:ohne	a@T-FQ
a:old	*?]AOO
a:om	I7:Xw.
a:on	fSQP9A
a:once	NGR[:O
a:onder	aLJLK@
a:one	?;S;VZ
a:ones	=Z;?Va
a:online	SR?UUL
a:ons	9?8VRX
a:ont	HMBMBd
a:ontvangen	-2R>;l
a:onze	c>7;MK
a:ook	;<M<Ma
a:op	P;/P?l
a:open	d7:LCK
a:option	7L>WBj
a:or	eBXTa"
a:order	LDK5gE
a:ore	+2%Iz;
a:original	<MMKHa
a:ort	@=EMEi
a:other	cGaTE5
a:otherwise	X@V[H7
a:otro	>RScW4
a:ou	bF[a+3
a:our	CAZ@4]
a:out	]?9FbK
a:outside	^J9CVA
a:outstand	3H>JIl
a:ouverte	cD>MGD
a:over	6JN6Ji
a:overdraft	HLDNKa
a:overleaf	QNAK?_
a:overmaken	nIEC4:
a:owe	FGKFEa
a:owner	?H[H;T
a:p	7@'A[a
a:pack	;K=JBl
a:paga	4F0>Sn
a:pagado	P?aFCO
a:pagamenti	CZbK?A
a:pagar	jKB??:
a:pagare	jCBC<;
a:pagata	(CJKJx
a:pagato	M@ZEAM
a:page	T?7F5a
a:pago	A8KECf
a:pagopa	oHCFG0
a:paid	HB.KOf
a:pancak	LNIN;h
a:paper	iCID/K
a:par	2PKU?f
a:para	W9I=LX
a:parent	EI;Fl<
a:pari	CIQL@]
a:parish	;KGMYR
a:park	FH6Em;
a:part	&CaPYJ
a:parte	aE[JH5
a:pas	W3[ESE
a:pasa	aJFC0a
a:pasaremo	7OER@a
a:pass	O]HV8O
a:passano	HHUF4e
a:passe	V8[HAJ
a:passport	GGAG:g
a:passé	WFSCW@
a:past	EIOJ=^
a:patio	EF>I9k
a:pay	k;,SIE
a:payer	WUA=:a
a:paying	9NGIRg
a:payment	a/UCW@
a:payroll	ILINaF
a:payé	9IIMIk
a:paz	XE;]:L
a:pee	?KCLe<
a:penalty	_K>JAK
a:pendiente	aBKNNA
a:penny	bNC]F>
a:pension	;J>@_[
a:people	JLBYa?
a:per	7NEFIh
a:perché	aDKZ1L
a:period	RHED>a
a:periodo	a;TSGF
a:permitt	IKNK>a
a:pet	aBXJJ>
a:petrol	]J^MC?
a:phone	K:aXI9
a:photo	MF^J<K
a:piano	CM@G_O
a:pick	9L_Y9A
a:pin	VJ@LJa
a:pipe	>I>K^N
a:pièce	>M:>eL
a:più	RB1]3W
a:plac	ILaH[@
a:place	eF9BTJ
a:plann	<G@LdI
a:play	=IeGa:
a:plaza	R>4A0m
a:plazo	P5aC6O
a:please	c>G9_:
a:plot	EHCL?g
a:pls	s??<U+
a:plus	f<HW=D
a:pm	1>>Naa
a:podremo	=GN:cG
a:poi	T9XUMB
a:point	=LQHDa
a:policy	AGa[]9
a:polizza	VI=P@^
a:pop	[^GK@D
a:por	H0RO1g
a:porque	BKPOa;
a:port	DL@L=i
a:porta	=IVEo.
a:portal	AI8J^R
a:post	C?JMT[
a:poste	BNUZA=
a:posto	CJ>JWT
a:pour	JQ0XPZ
a:pranzo	DG@F?h
a:prei	AIOB?^
a:premium	J9FBTb
a:present	[?EG>S
a:presso	]E9ATH
a:prezzo	=YF>VV
a:pric	DJ5FAj
a:price	1U[AKR
a:prij	RJV77]
a:prima	^BP6CM
a:print	:FaR/U
a:prix	:IJRQV
a:prize	aI?K?O
a:pro	EKB[;a
a:prochain	_?2L;f
a:property	XDbJA@
a:prorroga	MMeIN>
a:prosegue	AHda?:
a:protection	@>8CBo
a:provid	6FUITS
a:préavi	IIcBDD
a:prélèvement	>^9EHS
a:présente	EKFLLd
a:prórroga	AYbFEA
a:pt	IIAb?H
a:public	hGWJA6
a:puis	IEWB?V
a:pump	6L9ICl
a:purch	@KMOOb
a:purchase	/ZFKBc
a:put	UTS7KJ
a:può	XKL<4a
a:póliza	aDRHBI
a:quai	JMEL?d
a:quarter	=NPMAc
a:que	XCJ/ZR
a:queda	S@M:E_
a:quel	OKj6F8
a:quello	HIg??A
a:questrade	DIKMMa
a:qui	T@5S6Z
a:quien	@J>F9l
a:quindi	7DLAAe
a:quoi	UGJDd9
a:quot	dNMMFG
a:quote	DK@MEf
a:r	J^XA8G
a:rain	BJ?K;h
a:rata	SR:UAN
a:rate	Z>aE<K
a:rather	]GYQ6H
a:re	S?NJCU
a:reach	.IlG6N
a:read	JI=EKf
a:ready	bIAODG
a:reason	FLMHaE
a:recargo	W;:A>T
a:receipt	GE3FaN
a:receiv	'A?IA~
a:receive	9G^DAL
a:reception	GKLJ<a
a:rechnen	ZEACR;
a:rechnung	aL^D<B
a:recibo	?T8TCX
a:reconduit	>GU_?F
a:record	GI?JBi
a:refund	>GK:^X
a:reg	ZLCG>U
a:register	:B[@[K
a:rehearsal	=DFL>j
a:rejeté	B9HMKi
a:reken	JaA=<U
a:releas	[J9JBX
a:release	aH?FBP
a:remain	g>:[9?
a:remov	EN_I?F
a:renew	+N_aMC
a:renewal	QUPg48
a:rental	KHCMMa
a:renueva	:FXT>Q
a:reopen	6NLMEn
a:repair	>LKHCa
a:replace	;LROLb
a:report	PH^F3P
a:request	AG8KFm
a:requir	;F<IcJ
a:requirement	:OANIi
a:rest	oX7?c"
a:resta	>[:g6<
a:reste	EX<D=a
a:result	^DQD3K
a:retail	HMJNIa
a:return	F;N=Cc
a:review	XKGM@Q
a:reçu	9FSIR]
a:rien	:WgX4A
a:right	QC_:NC
a:ring	KE<;+t
a:rinnovata	CM;cBX
a:rinnovo	LKADHc
a:risulta	JFAKIe
a:road	IIKK:c
a:room	5B8DjE
a:rosenmontag	FJ>Kg@
a:route	CG7aj4
a:rs	gB1C5I
a:rt	FKJNKa
a:run	GKBLi;
a:runs	@Ka:c=
a:régler	jMIJ<:
a:réglée	/DBLHt
a:résiliation	IZU@HK
a:résilié	_FO;FM
a:s	KZWD-Q
a:s'il	aJCHM@
a:sa	RG8C7h
a:said	0@7F4~
a:saint	AJCM<h
a:salary	5C?IYe
a:saldo	EN:SAa
a:sale	PFLI,a
a:salida	BIJHaC
a:salle	6?5DgH
a:salvo	@FaP<J
a:same	BXUC>W
a:san	9E:GEe
a:sans	E<?<Td
a:saranno	>HB>@h
a:sarà	b7W;T=
a:sat	=LAF5k
a:saturday	;L:JYZ
a:sauf	EHc:GE
a:save	:G8G;j
a:says	WJ<HB_
a:scadenza	LMDIHa
a:schautag	CLEMHa
a:scheme	HNFaB?
a:schon	9E@D;n
a:school	HBG?t4
a:schreiben	^G[OH9
a:schriftlich	<G1[f,
a:schrijven	-r5Y4;
a:sdd	AcIJ;B
a:se	EHZ@NU
a:season	;L9YDh
a:seat	XE46aG
a:sec	FKIMIa
a:sech	BHL;Ba
a:second	A?=E<i
a:seconda	OX?JFV
a:security	KOfJY8
a:segunda	[IFI^=
a:sei	JLYG^@
a:sein	Z;:a^3
a:seis	9=OZ>X
a:selbst	AZ?>cK
a:sell	aN]IH6
a:semana	C?=AUc
a:sempre	DWaI@B
a:sender	JI=HYS
a:sent	GF5AUb
a:senza	VDWR.M
a:sera	dP_KD0
a:seront	J;L_AR
a:serv	AJ[La:
a:servic	>HaJHO
a:service	9AeAOK
a:set	XIMA?[
a:settimane	=AUGUQ
a:settl	1C@J<p
a:seul	@IaBJN
a:sgd	]I:M=J
a:shall	ZE]5X4
a:sharp	IL=L9l
a:she	cHVB5B
a:sho	FLJLDa
a:shop	]EcHV.
a:short	8K:I[_
a:should	GDPF@_
a:shout	;LTK<a
a:show	3A1=Qt
a:shown	QI;KC]
a:shut	IG[K8K
a:si	F8MVJW
a:siamo	AD?F7n
a:sich	BCWL;X
a:side	ZK;I<V
a:sie	6OW[CN
a:sig	?KIOMe
a:sign	NFV=QM
a:signature	BC5D__
a:siguiente	42];=]
a:silver	:KXH<Q
a:sin	<4H)Yc
a:since	O=ZFNL
a:sind	6CVWJW
a:sinon	NC6ZQL
a:sister	CI:ICj
a:sit	fGAJBH
a:site	6YTEUN
a:six	:H^JPU
a:skonto	fIBJEB
a:slip	^HOD>N
a:slot	JLa6AX
a:sluiten	[B=Fa>
a:small	NJ?KDa
a:sms	ZI>A[F
a:sneek	AEANEl
a:so	HI<:^^
a:sofa	ML?JaL
a:soir	9DaPW6
a:sola	EJkKI9
a:sold	TLIFc7
a:solicitor	lKFMJ4
a:solo	);Z5Md
a:some	?K>IEg
a:somebody	SLT?d0
a:someone	NKA?_L
a:somme	_VC<[;
a:son	+G4=fi
a:sono	XCXV7@
a:sonst	9D7aZQ
a:sont	PF6V_G
a:soon	;J?I?h
a:sorry	JH;H?e
a:sort	UGPG5T
a:sospesa	]ADE>R
a:space	>MHMaV
a:spese	fG@E@D
a:sport	?J]Ef8
a:spring	2VED:e
a:spätesten	NOaGN@
a:st	^HBJ9N
a:staan	O@EEH[
a:staat	fA09a;
a:staff	=L=L>p
a:stamp	SI;HSW
a:stand	i;SU,=
a:standard	@FaF:L
a:start	XDJC"]
a:stat	?NaKZ@
a:state	8M=KEj
a:statement	EH9IDj
a:station	_KPE8O
a:statt	<<6AEo
a:statu	<EUH9Z
a:stay	LPg5R=
a:stehen	BLDLEa
a:steht	=GDJBi
a:stilzwijgend	DHnFE1
a:stock	;K?E?m
a:stopp	9?EBa_
a:stopt	YE:c>@
a:storage	YEUL?I
a:store	V>ZC^?
a:storniert	<KJLFf
a:straight	KK7IJk
a:straße	:C;F<n
a:street	<J5I=o
a:strom	WC@CAV
a:stroom	f=LCAE
a:student	PG=K?g
a:studiedag	EKFJ8j
a:studio	>H9J=m
a:su	+Q?DhU
a:sua	;?0CZ_
a:subject	>K5KBn
a:subscription	GaaCG?
a:suit	lDAA8=
a:suite	BYD[=T
a:suivant	@VBLCa
a:sul	P@4CKa
a:sulla	DaHB2S
a:sum	l82G=>
a:suministro	eIBEAB
a:sun	AM@L=l
a:sunday	LIAK:a
a:supply	UGFE@[
a:sur	A_83SW
a:sure	aPJNDB
a:t	Q>-D3g
a:tag	aC>Y6F
a:tage	;G<H<s
a:tagen	;DCKHh
a:taken	H/6KVc
a:tap	]LFM=U
a:tard	_<L^@;
a:tarde	e=;?6N
a:tarjeta	Oh1<QA
a:tax	FOH@@a
a:te	JR8[VJ
a:tea	XG:H:[
a:team	8HFK@g
a:tell	9EGaOX
a:teléfono	;HaQ4L
a:ten	UA=DVQ
a:tenancy	1L=JGo
a:tendrá	:HAGX[
a:tenzij	aHT?AG
a:termina	@d.HKJ
a:terminant	GS?LJV
a:termine	QBZ88P
a:terug	2EYVWV
a:text	;GWGFZ
a:th	b8JK>K
a:thank	OAFF<_
a:that	TEbRS8
a:that's	b>HWGD
a:the	bBMLKM
a:their	aFOV+J
a:theke	kH?DG4
a:them	MCQ4F]
a:then	]Ek?H1
a:there's	?>4XWa
a:thereafter	M]^KE>
a:they're	5JVHC]
a:third	?LBNJh
a:this	J2OH0b
a:three	0=J8Ua
a:through	3a"E8z
a:thru	HJ:LFk
a:thursday	SLEJ1g
a:ti	CX<B=^
a:ticket	FBH<Pg
a:tiene	A?K@VY
a:tijd	XFaDM;
a:till	%FJXkC
a:time	OD^?KL
a:to	MC@MRa
a:today	:E<MAm
a:todo	-cHZ;G
a:together	?dFLDN
a:told	SG9B;^
a:ton	UFUY>C
a:too	?MEGVa
a:top	[7YF9N
a:tot	<B%XCn
a:total	J<FD:]
a:toujour	<JDLKi
a:tout	B?O>Dc
a:trae	<D?Gh?
a:train	=F;@Th
a:transfer	@IHKCg
a:travel	>M5KaL
a:tre	7AI=X[
a:troi	8NTA?h
a:tu	AgS76G
a:tua	8APHDf
a:turn	4O:a8e
a:tussen	<A5CXV
a:tutto	SXX?TA
a:twee	S@M=QT
a:tweede	aYAH8M
a:twelve	<IM^@U
a:two	(<H;Y]
a:type	KNGOKa
a:u	;-[BIf
a:uhr	22EMqB
a:uiterlijk	YG[E5R
a:um	5?AHQa
a:un	"EX@>i
a:una	D4>=Pg
a:und	YCaI>L
a:under	TE]@2M
a:une	HWN4Fa
a:unles	aF{4F#
a:unpaid	LT@KGV
a:uns	G<.SaY
a:unser	aJAFAR
a:unserem	hCT>A8
a:unserer	>N?C[]
a:unten	_[HF?<
a:unterricht	DLAF:j
a:untersuchung	AGMMKc
a:until	[E-SR[
a:up	]9A:JY
a:upi	+R]H>Y
a:upstair	FLHL7g
a:us	IVZN<N
a:use	OU.GTb
a:used	BI^F4U
a:using	S>2FfI
a:usted	4?XB9_
a:utc	DKIL<_
a:uur	%51DwF
a:uw	KSA9ZR
a:v	;BAI4v
a:va	[=N7EQ
a:valable	II;LGi
a:vale	=@P[.b
a:valid	=JGIFa
a:valt	UCdG<7
a:van	fZID=F
a:vanaf	TC?COV
a:vanzelf	CcmII-
a:variable	8HdJJC
a:vast	WGCY,a
a:vat	+6q@A3
a:vehicle	aHNG=Q
a:vereinsheim	XB?DML
a:vereinskonto	lK??C;
a:vergo	EIILMb
a:verkauf	@HFMCd
a:verlengd	=?WR9T
a:verlengen	@J_D]:
a:verlängern	BLK^S7
a:verlängert	ACQP>Z
a:verlängerung	@IaY7?
a:vermeld	dKHKI>
a:verrà	iALAW2
a:versement	MA;>q=
a:verser	fZGF0G
a:verso	SF=Hg8
a:vertrag	VH6aBY
a:very	aI?I<S
a:vez	=a;H?Z
a:vier	;DKEaP
a:vieren	>?5ChB
a:view	LG@L?]
a:virement	P9;B=[
a:visa	*_.F7c
a:visit	5KZJWL
a:voi	5L:aPP
a:void	KG,=>p
a:voldaan	G=EC9e
a:vollständig	7JCH@o
a:vom	M^@FMF
a:von	Na?>GQ
a:voor	AML&Ic
a:vor	#OM[C^
a:vorbei	4DfCPE
a:vorher	6Fk3[3
a:vorliegen	FF3]NT
a:vormittag	CNKOMa
a:vos	a:FHEN
a:votre	^V"PYF
a:vous	cWa7I:
a:w	AHTF;^
a:wait	bJUC4A
a:walk	4FUJcN
a:wall	CFDL?f
a:want	RE/ZG^
a:war	5T9G7n
a:warden	AKcGAE
a:warm	CLCCh=
a:was	<>FB3v
a:wasn't	@NGOJf
a:water	:CNE.o
a:way	VL9L<a
a:wdl	EKKNLa
a:we'd	VESI;P
a:we'll	Q^R=LH
a:we're	Y@6I<W
a:we've	4DKDWb
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TNI*a
a:weekly	9IVIKU
a:weer	<7aT5a
a:weg	S?b@)R
a:wegen	SK<E3h
a:weggooien	FIDKFb
a:weil	AaT_@8
a:weiter	7BaV5L
a:weitere	WS?O9S
a:weken	AB@ELk
a:wel	BBBKAi
a:welcome	AE/Fb]
a:well	QH9I8e
a:wenn	?HXKAY
a:went	@HBNEj
a:werden	/4NDaV
a:were	9G4H=x
a:werken	EGBM7m
a:werkstatt	@M?HZa
a:weten	:HUC_H
a:what	0Bf>FW
a:whatever	<GaK_7
a:when	a:h?,?
a:where	>M]@]B
a:whether	LI-+sF
a:whichever	6GUD4d
a:while	=J<J@r
a:white	<KC@^]
a:who	nH/EK>
a:whole	eE>HBE
a:wie	?D^AVH
a:wieder	Q]KQ%Q
a:wij	MSH5WS
a:wil	YHb?>>
a:will	WIaFGB
a:wilt	EK>aKR
a:wim	JNB]=U
a:window	mN:F4F
a:wir	EG5aTV
a:wird	J6THBX
a:wish	2JKTRV
a:with	2PO;[a
a:withdrawal	1AILAs
a:withdrawn	aJLKEF
a:within	6K1JQt
a:without	RYV5Z>
a:wochen	>HiA;I
a:won't	C:Qj?G
a:worden	9ALGCe
a:wordt	S+^YU<
a:work	*HV?S^
a:worth	9ELL=k
a:would	pENG@7
a:wrist	EN>M^P
a:write	/Ea64b
a:x	CA::Ir
a:y	FKeNBH
a:ya	1XFa.Z
a:year	E9aY8N
a:year's	UKUZ@A
a:yearly	;aBAe<
a:yet	iIKK?=
a:you'd	PET<VK
a:you'll	>>kA]<
a:you're	C[<_GU
a:you've	Z@G:BS
a:zaal	CI?Ep2
a:zahnreinigung	ELKNMa
a:ze	:GU9WK
a:zeggen	eI>XD@
a:zeit	SF/T3d
a:zelf	6Z<FJf
a:zijn	W7<RNP
a:zit	EDWa:D
a:zonder	;EhEEA
a:zu	[R7HSJ
a:zum	OC-Z,l
a:zur	ED6ZXJ
a:zurück	*F4KlR
a:zurückgegeben	BAJNGg
a:zusammen	:EMNOa
a:zwei	M?M59a
a:zweite	CM?[f9
a:zwischen	7B3@^M
a:zł	d25;-D
a:{x}	FG"KV~
a:¤	[PGH9a
a:º	5=dDLH
a:ça	aFYH@9
a:è	>G@1<}
a:échéance	>AGNJg
a:été	8:LFEl
a:être	NDMa0E
a:über	9KSEK_
a:überweisen	m[B@<0
a:überwiesen	@<CKKi
a:übrigen	;A7DRa
a:⏎	f3S39J
aa:! !	4B9IOm
aa:# #	OF9FF_
aa:# %	L6]@-W
aa:# .	4I2VmN
aa:# :	"<OIoT
aa:# ;	XF>LYF
aa:# a	<;S=fH
aa:# ab	9fDJa;
aa:# af	@fBBF>
aa:# al	IZ9Jg8
aa:# alle	ME;HOW
aa:# am	*=S@aS
aa:# and	M@-Y[K
aa:# anni	>>ID<j
aa:# at	8K>I]O
aa:# b	NI5J6g
aa:# betaald	4MKONm
aa:# bezahlt	6JKMMj
aa:# bis	bB7>WF
aa:# by	[c:FY2
aa:# c	8EPK@]
aa:# cr	<>MNIn
aa:# days	O9BC2k
aa:# de	T^4U8R
aa:# dr	VJIL=X
aa:# due	OLFL;a
aa:# dwarka	EKJMKa
aa:# e	FE4Y^I
aa:# each	l@aKA+
aa:# en	8A9BZT
aa:# eur	a23<?V
aa:# euro	aZI0DF
aa:# f	:FVHRQ
aa:# for	f<.Af5
aa:# from	aH4@8[
aa:# gal	INJOEb
aa:# gb	<FUC:W
aa:# goes	=cEFU@
aa:# h	&6DKqD
aa:# heur	@I>_VC
aa:# hora	;J^EVB
aa:# hour	=LT]BJ
aa:# hrs	DA,FSa
aa:# hs	9EV]^7
aa:# in	a9,Bh5
aa:# is	EC6EOh
aa:# katja	DIFNm4
aa:# kg	EKEJFb
aa:# km	8BKESV
aa:# kr	X88A8P
aa:# kwh	9I-LA~
aa:# kč	a55>/J
aa:# l	?I@LFk
aa:# litr	EJKMCg
aa:# m	@GEL6m
aa:# maanden	GGDJAd
aa:# min	9JBL?o
aa:# monate	ECQ>SZ
aa:# month	QBAQ:a
aa:# more	fFDNJ@
aa:# no	EOLMf>
aa:# noon	JNTN;X
aa:# of	U@8H:a
aa:# off	MH=JCc
aa:# on	]P0LDK
aa:# open	pDGI?3
aa:# or	<KZYCZ
aa:# p	8E0DaP
aa:# pagata	.GLLKr
aa:# paid	.GKLJu
aa:# payable	aIJMDD
aa:# per	M5[>[G
aa:# plus	]W=GL@
aa:# pm	3=?N]Y
aa:# receiv	2FLMIo
aa:# service	>LZNKL
aa:# sho	FLJLDa
aa:# tage	<J=I>p
aa:# te	=HGIEl
aa:# till	0I6JgL
aa:# to	5U%LEm
aa:# tot	>E?SDb
aa:# total	AKNNNc
aa:# u	H:"ShA
aa:# uhr	53FNkE
aa:# und	7B3@^M
aa:# utc	DKIL<_
aa:# uur	"53ErI
aa:# van	92ELAv
aa:# vat	06wAC)
aa:# view	>JNNNa
aa:# will	^>0W[E
aa:# with	5I6LYY
aa:# x	BHGNAh
aa:# y	GH:H^G
aa:# year	:CZ;2T
aa:# you	9JVLIZ
aa:# zł	d25;-D
aa:# {x}	NV8F:T
aa:# ¤	[K?E6Z
aa:# ⏎	aR6C5R
aa:% #	/D?NJr
aa:% .	KAZE?N
aa:% de	aE?IAN
aa:% skonto	gIBJE@
aa:. #	YN>@ET
aa:. after	]MaLE8
aa:. ask	7JLJ<e
aa:. if	DMUL;[
aa:. m	FI6IbI
aa:. no	O>OA4_
aa:. please	>JaJZH
aa:. thank	dFDNLD
aa:. this	fGCLJ=
aa:. you	L@E<,f
aa:. your	G>NC8a
aa:. {x}	BLAOBk
aa:. ¤	^;AO1Q
aa:: #	>8LGaZ
aa:: de	KOCN=j
aa:: no	VL?F:U
aa:: une	?I5B9n
aa:: {x}	XZ9CZD
aa:: ¤	aaOO-7
aa:; #	QKTL8R
aa:; after	HKOVZ7
aa:; de	AB6d=W
aa:; from	LLFG<^
aa:; if	KZ[A7R
aa:; in	8?SUXK
aa:; no	<E7C>p
aa:; otherwise	XLS]77
aa:; si	RIXb;4
aa:; we	XJ2@Jc
aa:; we'll	4KUK;d
aa:; your	MG?HDY
aa:a #	;6+CcT
aa:a day	bMRI_1
aa:a free	>K?@?j
aa:a further	RHjLO4
aa:a la	XHSZV4
aa:a las	O4W_V;
aa:a m	;HbHMG
aa:a month	bCJURB
aa:a new	CDlC4@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	YJ]UC6
aa:a {x}	"=(G<~
aa:a ¤	DY=UB[
aa:a été	A<>HHo
aa:aan de	iH?A.T
aa:ab #	A;2;?l
aa:ab .	ZI_SW/
aa:ab und	@a?IJX
aa:abgebucht .	8mFMG5
aa:ablauf {x}	LMDJ=h
aa:about #	FL<M[O
aa:account #	aINNJC
aa:account .	?H[IaH
aa:account is	<aFLIP
aa:ach deposit	:HMNOe
aa:af .	]SN9GI
aa:af van	9bIIKD
aa:afgeschreven .	_2HMJK
aa:after #	KG8FGa
aa:after that	LFYWQ@
aa:after which	LIYA3U
aa:again .	2G2I;w
aa:again on	GLNOKa
aa:agre .	Y?BNMP
aa:ahead .	9=VKGh
aa:ahead of	DOKOJc
aa:al {x}	+D"I2~
aa:all day	@N;MDj
aa:alle #	+::>~*
aa:alle ore	BJ1CDj
aa:allow .	GM@ODc
aa:altri #	ZI]UE<
aa:altrimenti il	KLAGd8
aa:alway .	eHDM@@
aa:am #	YH<JTM
aa:am .	,E+HcN
aa:am at	KODOKc
aa:am to	HL>M/w
aa:am {x}	_ZN<)M
aa:amount ¤	<GNNOe
aa:an .	3B/XaZ
aa:an dem	UKB^E?
aa:an den	<K=DaM
aa:an der	jG8?I6
aa:and #	MC2GXS
aa:and a	2GPHQY
aa:and again	DJENGc
aa:and are	>KWMDb
aa:and between	KMCMMa
aa:and bring	_IaLS1
aa:and come	DK@NJe
aa:and ending	IM9ONh
aa:and ends	LN7NIl
aa:and get	1G8E:t
aa:and i'll	bG-X6I
aa:and no	SIk]>1
aa:and not	^NaIC2
aa:and noth	UH]D;C
aa:and open	DOJOOa
aa:and our	6K:MEq
aa:and pay	FJCT6d
aa:and renew	@aWCMJ
aa:and reopen	?NLNFf
aa:and so	dcWMD.
aa:and that	DLKLHa
aa:and the	Z8aA"M
aa:and then	FWdF[4
aa:and there's	NL9[aC
aa:and we	L@NW,]
aa:and we'll	M-+MOi
aa:and we've	>L<NHk
aa:and will	.GWE8b
aa:and you'll	9HZ?aG
aa:and your	aHT0=M
aa:and {x}	TP5J0i
aa:and ¤	bV8KLC
aa:anno .	FBIG?a
aa:another year	AMcTT6
aa:any time	9L>MZT
aa:app .	aLCIU8
aa:apply for	;NbMIL
aa:approv .	AOEOJc
aa:are coming	CNBDbG
aa:are not	9N3HKo
aa:art .	LLeMG=
aa:as alway	XH@N>Z
aa:as it	@NfKF>
aa:as its	aJgGH7
aa:as usual	T^7J?J
aa:as you	?=/<Jx
aa:así que	=B>KCo
aa:at #	-=WGgB
aa:at noon	8J7F_[
aa:at the	Q@RERM
aa:at ¤	.;MWE_
aa:atm wdl	EKKNLa
aa:au plus	a<M]C8
aa:au soir	9CaPW5
aa:au {x}	FG"K=~
aa:auf #	HKCNKe
aa:auf das	dH7>8S
aa:auf dem	j>25=E
aa:auf ihr	4@BJIn
aa:auf ihrem	.FFGEq
aa:auf unserem	mEC@D5
aa:aus .	F:X8GW
aa:aus dem	HKFNIe
aa:aus und	LKfJK<
aa:avant le	aHbK;>
aa:avoid a	UI?DFU
aa:away .	>GXCMZ
aa:año .	FFgZM3
aa:b .	a<:EQE
aa:back .	/A9<ed
aa:back on	dF=C9J
aa:back to	YBHBf9
aa:balanc payment	dLONL=
aa:balance #	6IELJk
aa:balance ¤	2BELNo
aa:bank transfer	ELNMGa
aa:be cancell	qLE@I2
aa:be charg	/fPV=:
aa:be cut	aNKNL=
aa:be offer	LM_=S=
aa:be paid	@KCJaR
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:PXX
aa:be the	RLWaF5
aa:be ¤	6?BMMp
aa:beantragen .	:IR?Ha
aa:because of	5H5I@u
aa:because the	XDiCP2
aa:because you	<FKHKg
aa:bedarf .	INhJL;
aa:before then	YIaK?A
aa:before you	PJ]Ia5
aa:before {x}	UN>NEa
aa:beglichen .	:KDHGk
aa:bei der	aI=T^,
aa:bei uns	UC4ZQJ
aa:beitrag von	DGLKKa
aa:bent u	CJhAA;
aa:berücksichtigt .	5J:B5q
aa:betaald .	fNBCL=
aa:between #	MB-F]N
aa:bezahlt .	:IeJBR
aa:bij ons	AE7NOa
aa:bij u	CI@IDf
aa:bill ¤	:DLGFj
aa:binnen is	]GHaV1
aa:binnen zijn	ND=RMS
aa:bis #	bC6=]?
aa:bis zum	HMBMJf
aa:bis {x}	IE7DJo
aa:bisogno di	GK_H>K
aa:bleibt die	GFEKGa
aa:book .	SE;KAW
aa:both days	FNeL^5
aa:bring a	=IJ@i7
aa:bring it	VK?MXH
aa:bring the	^I=KQA
aa:bring your	QC>H>[
aa:british gas	:DLGFj
aa:brought forward	AKLMKa
aa:busines check	?MNOO]
aa:but your	>L@NJh
aa:by a	?MDKWW
aa:by and	KM@MLc
aa:by bank	?MOOJd
aa:by direct	4eaJI8
aa:by phone	QJYQ;M
aa:by the	)IEG6w
aa:by then	uJMLC(
aa:by your	<FEMLk
aa:by {x}	TAMG%a
aa:c #	@KHNJf
aa:c .	:HINAe
aa:can be	7KOE[V
aa:can have	GOF@bP
aa:can you	3JGLaT
aa:can't come	DM6Cag
aa:cancel .	BH>bPG
aa:cancell .	aH>;9Y
aa:card .	7GUPa@
aa:card on	XMaMN;
aa:card payment	<<FGGg
aa:card will	EaTHF@
aa:carri forward	EJKLKa
aa:carry on	BJYTV>
aa:cash or	hMKLB=
aa:cash to	WI=HBN
aa:caso contrario	H@VUY>
aa:chang .	NI==_T
aa:charge .	a@?c;5
aa:charge your	V;AVHQ
aa:check #	6GIMFo
aa:check ¤	>MNNN_
aa:cheque #	=LIMJf
aa:chf #	2_O?DW
aa:child .	6NHMac
aa:chinese new	KNAMLd
aa:clinic #	?G@JXO
aa:clos .	TH]F_3
aa:collect ¤	acJNI4
aa:come .	RN>CWT
aa:come and	>KdK6M
aa:come first	<KRLPV
aa:come off	]SUIH8
aa:come to	'E_J<V
aa:comme vous	@XaLKD
aa:como muy	hA?DF=
aa:con #	LW^I7F
aa:con el	KH]IP@
aa:con la	;FaJT?
aa:con un	FEGT<]
aa:cost ¤	9C<LGt
aa:costa #	DAYG?Y
aa:credit #	<DELJi
aa:cuenta de	aEIJBG
aa:cut off	YM>NL[
aa:d #	AKDLFc
aa:dag .	9H@Ba[
aa:dal {x}	YJ7HWR
aa:dalle #	KC:ELa
aa:das konto	YNIH@R
aa:date .	UK:JFT
aa:date :	EMBNIf
aa:date due	BOOONa
aa:day .	UCJ</]
aa:day of	5^TKCR
aa:days .	ZK@KBP
aa:de #	,a7L_V
aa:de baja	aFG:8T
aa:de balie	fJA@7P
aa:de bus	SEZY3I
aa:de la	Z2KRFP
aa:de laatste	=[aHA9
aa:de quoi	RNCHa9
aa:de siempre	[ECXa4
aa:de stroom	aEMEGJ
aa:de su	BK>CYZ
aa:de visa	EEBMBh
aa:debit .	JHbMJB
aa:del {x}	RK3HAl
aa:dem konto	f?::BE
aa:dem sie	?KC_FN
aa:dem uns	DGLKKa
aa:den betrag	aALFDK
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_F<
aa:der theke	lI@D3:
aa:di #	IA=MHh
aa:did not	FN<GFi
aa:direct debit	.k[F>9
aa:do not	Q]=GXJ
aa:do noth	;K7K:m
aa:do {x}	JKNNEc
aa:does not	;OeNNP
aa:door .	:EG9fQ
aa:door open	?NENGd
aa:dr .	>KFM=i
aa:drei monate	KMe>KB
aa:dublin #	HMGL,t
aa:due :	BOOONa
aa:due date	TH@HCU
aa:due {x}	QK?K9^
aa:dès #	DI?JaF
aa:e il	<AUG9b
aa:e non	:CTW8Q
aa:e poi	GJaKAK
aa:e si	FEH@5g
aa:each month	hSINN0
aa:een jaar	<7D^1a
aa:een nieuw	JIGLAa
aa:effective date	KL8MNj
aa:ein .	Ne/:a3
aa:einer kündigung	INhJL;
aa:eingegangen .	/I>I>t
aa:eingeht .	cIFX>4
aa:eingezogen .	WV;EFC
aa:einzureichen .	<O?Hh9
aa:el suministro	cKDHDA
aa:el {x}	aL@QJJ
aa:else can	JOG@cJ
aa:en #	XR8@NN
aa:en daarna	EFhIKA
aa:en dan	YLcA3B
aa:en de	XIAC?W
aa:en een	JNENCg
aa:en el	-=[EVT
aa:en la	PU*9dG
aa:en ligne	^KC]@9
aa:en met	HJ3K>r
aa:en su	6V?B_X
aa:en wordt	BCj<:B
aa:en {x}	[O<B#c
aa:en ¤	iGKDM?
aa:end of	HKfZ?4
aa:ends .	4HPU>W
aa:ends on	LM7MJk
aa:entre las	GH:H^G
aa:erhalten .	KK>@Kf
aa:erhalten sie	KNbNJ?
aa:es einer	INhJL;
aa:et #	?CCIQX
aa:et la	ADaHAT
aa:et le	SaFFU=
aa:et on	SMJa9A
aa:eur #	S7?A[O
aa:eur fällig	hGMMD5
aa:euro #	FJINId
aa:euro .	[YS>8D
aa:even if	UN?La=
aa:f #	MK<K8j
aa:fail which	SIWWY"
aa:fall away	3IaKER
aa:faute de	RNCHa9
aa:fee #	dE;HH@
aa:fee .	AMIJ?c
aa:fee is	GM@UJ^
aa:festivo .	HE>GAe
aa:fin de	8YPBXI
aa:follow .	aK?KEP
aa:for #	aHVSa5
aa:for a	?EcIIS
aa:for another	;BST8Y
aa:for chinese	KNAMLd
aa:for christma	NL;MFd
aa:for good	>IPKFX
aa:for the	P2NaPM
aa:for you	MG[aX2
aa:for your	OY8D5a
aa:for {x}	DNJOaH
aa:for ¤	]U#Qa4
aa:forward #	;FIJGi
aa:fr .	OC<K?h
aa:free .	7H6@_Y
aa:friday {x}	JLIMFd
aa:from #	&D-H[^
aa:from the	G1fF=P
aa:from then	IKPG<V
aa:from your	7?MEDa
aa:from ¤	;D5IEp
aa:fällig .	v8]G2%
aa:für #	JA7QKe
aa:garanti seront	eMFSE9
aa:gas bill	:DLGFj
aa:gebunden .	;EC>O_
aa:geht es	BKe=P8
aa:genehmigt .	<G@JHh
aa:geschlossen .	<J7H6q
aa:get a	7KAHWa
aa:get the	4J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8FR>4j
aa:go ahead	9^?JBS
aa:go on	:JS[PK
aa:go to	[LPJ[=
aa:goes back	RBHDc>
aa:goes to	kFJC[(
aa:goes up	9FINKm
aa:gone .	<K>BiQ
aa:gültigkeit .	HGeHD=
aa:h #	"5:RMi
aa:h .	QBSQa6
aa:h salle	GLFLh9
aa:h à	DIAI>h
aa:haben wir	56.<5}
aa:half term	@GBL?k
aa:hall .	/E:K[W
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AIn
aa:hasta las	MO;NLi
aa:hasta {x}	9HDMJm
aa:have a	ZNJI?P
aa:have been	ZJ*DI]
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dH=?QA
aa:hc #	>OHOKg
aa:hebben wij	8KGNJk
aa:heur .	AJAaY=
aa:holiday .	TK=ILS
aa:home .	eH8GQA
aa:home loan	BMKNIb
aa:hour of	EOX^C=
aa:how many	ALDCdE
aa:höhe von	9?JMFj
aa:if that	[L?G?P
aa:if the	KH1I7m
aa:if you	_OIMd0
aa:if you're	WH:GMQ
aa:ihr konto	4@AJIo
aa:ihrem konto	SW@D<J
aa:il contratto	[GSL>K
aa:il nostro	CICF=j
aa:il {x}	a8T]%M
aa:im büro	XGV<7V
aa:im monat	DE8LLl
aa:importe :	]<GLHM
aa:in .	BCP@cL
aa:in a	ZF5ILS
aa:in by	TL=MUL
aa:in caso	H@VUY>
aa:in de	Q<R3aH
aa:in den	^E>U9P
aa:in der	-C3aTV
aa:in höhe	9?JMFj
aa:in our	aENKBE
aa:in the	,AKNZ]
aa:in uw	<GTG:a
aa:in via	CMBG6j
aa:in your	[F)N1a
aa:inc .	EJIMMb
aa:inclu .	YEI]=H
aa:inclusive .	ZHLa;@
aa:instead of	dC>NKC
aa:insurance #	^>YGF>
aa:insurance payment	9DIMMj
aa:internet transfer	?MNOO]
aa:is added	>LHLKd
aa:is cancell	GLNE;g
aa:is enclos	FL?NKf
aa:is er	=a:=Ab
aa:is for	YI=L@Z
aa:is good	HN:JEi
aa:is het	]B>E2S
aa:is in	8IUJCa
aa:is no	=M;DDi
aa:is not	WL>HBT
aa:is now	BLANHe
aa:is on	3G6G:w
aa:is paid	?I>K^S
aa:is payable	9JIK^Z
aa:is renew	=Mf_I4
aa:is the	cEEaB4
aa:is unpaid	>HKONh
aa:is your	_HKX=D
aa:is ¤	cF;KAC
aa:ist .	fG=E8J
aa:ist damit	;HENJj
aa:ist der	=J;]AX
aa:ist die	]CbE<9
aa:ist nicht	7=HB]a
aa:it .	M88S?g
aa:it back	1BQIZa
aa:it for	8INKHf
aa:it goes	6B6As;
aa:it in	GL;JVZ
aa:it is	9HmHX6
aa:it on	Qb@MEB
aa:it to	U]:BY>
aa:it up	=KYMEP
aa:it was	?LRKDU
aa:j .	7LKNMg
aa:jaar verlengd	KGOE@Z
aa:je #	;KDJ6n
aa:je reken	1aBHH[
aa:k .	5LAIFm
aa:keep the	XLYJa9
aa:keep your	ZKLG>T
aa:konto .	PN6K9a
aa:konto ab	gAKMM=
aa:konto de	4jNNI?
aa:kr #	c<CB7@
aa:kr .	SF@JAQ
aa:kunt u	:G]??Y
aa:kwh #	<HJNKk
aa:können sie	EJY@?U
aa:kündigen .	CKP_E@
aa:kündigen wir	jLD;L7
aa:kündigung bedarf	INhJL;
aa:l #	LOJNCb
aa:la cuenta	Pa8D6R
aa:la polizza	XK@QCW
aa:la póliza	bLDJFJ
aa:la salle	@BCJHa
aa:las #	B7Q^_;
aa:last .	WJ?IGY
aa:last day	SEW]S;
aa:last one	GLUH?[
aa:late fee	@CCHFf
aa:latest .	WF-X?W
aa:le #	>95Gq7
aa:le compte	L_?>6Q
aa:le {x}	Y^3B'V
aa:les parent	FNGM;k
aa:lo que	;FVDb@
aa:loan emi	BMKNIb
aa:look at	FIDI6h
aa:m #	7D@H1y
aa:m .	%CaDQV
aa:m {x}	YE8G>V
aa:maken .	jHJKB9
aa:may be	eLaI>+
aa:mediodía .	DHTCi5
aa:mee .	GLCMAe
aa:mese .	BYa@5E
aa:met #	G?OMC_
aa:met een	>C]5G[
aa:met {x}	HJ3K>r
aa:midi .	bC77YE
aa:midnight on	NN<LFd
aa:min #	=JKLCj
aa:minuit .	AKeX>.
aa:mit der	7<AXTb
aa:monday {x}	5MLLJm
aa:money in	1MAIYa
aa:month #	cGJNMC
aa:month .	L;.HIv
aa:month to	HNFb>D
aa:month unles	NOfJN=
aa:morn .	6K<KbH
aa:must be	AI]K8P
aa:muy tarde	hA?DF=
aa:möglich .	7JKMaO
aa:n #	hD+IBA
aa:n .	YH:K=Q
aa:n page	.JGMIt
aa:naar de	PE<CYN
aa:need .	6C9FUl
aa:need do	;K7K:m
aa:need to	N<eC^<
aa:net pay	1KJNMo
aa:new one	<GYP>P
aa:new year	KN<MLg
aa:next one	?M]MJJ
aa:nicht .	CGF=Ia
aa:nicht mehr	7DY>Be
aa:niet .	>BPACb
aa:niet betaald	YN@KMN
aa:niet meer	:=SZ9W
aa:no .	ICMF@a
aa:no hay	BI<Y9h
aa:no longer	"Dm7ER
aa:no need	^?BHXF
aa:no se	K?d5SB
aa:no te	>:IQ?a
aa:noch offen	AMKOMd
aa:non ci	6I6aEe
aa:non risulta	ELENNa
aa:non si	JLbVD@
aa:noon .	0IaIXK
aa:normal .	@V:MAa
aa:not a	iMVG@4
aa:not be	,E:Ebd
aa:not take	XN<L>b
aa:noth .	4J<X<o
aa:noth to	5CCNjA
aa:now .	6C>MKn
aa:nr .	GMHNCd
aa:number .	^LKK@R
aa:number of	<O:LIk
aa:o por	PL[Y;/
aa:of #	d=FE6L
aa:of it	NM8YHZ
aa:of rs	aOMOG@
aa:of the	PO?R_D
aa:of this	>MDNJh
aa:of your	<ARa3X
aa:of {x}	gF2NJH
aa:of ¤	Z]SE2E
aa:off .	?;^E>b
aa:off the	ODKZ;P
aa:off your	9aYCT<
aa:offen .	?LIOJh
aa:offer to	^MV@U8
aa:ohne abzug	pJJLK/
aa:om #	+<-Pw3
aa:on #	>Gh[/F
aa:on .	JE<fGK
aa:on account	hGDMG<
aa:on file	;LaMIN
aa:on for	=A_]LH
aa:on it	;KJMCk
aa:on our	MH=LFd
aa:on the	WX1<EX
aa:on us	8H8A?o
aa:on we	@jKNK6
aa:on your	4T=;Li
aa:on {x}	UA"aBb
aa:onder vermeld	bMJLK?
aa:one .	BL1ETl
aa:online .	XD>ECR
aa:ontvangen .	/:UD<i
aa:onze reken	jAECE<
aa:op .	UBVG=U
aa:op de	I:W?QR
aa:op het	ELEL<g
aa:op onze	nADBD7
aa:op uw	%->DB~
aa:op {x}	TQ@I6a
aa:open .	CA=J8i
aa:open again	6N>NIk
aa:or by	@LLCZV
aa:or in	aN][97
aa:or it	=GICaT
aa:or ring	bMGJHI
aa:or the	MSLUa<
aa:or we	OJ9Ek,
aa:or we'll	cNLM>B
aa:or your	UBPaQ7
aa:or {x}	7JGE9s
aa:ore #	,1*J}5
aa:otherwise we'll	NI]UE?
aa:our client	cN[H=;
aa:our last	OHDH?X
aa:our standard	@K5LNp
aa:out of	@LNNEa
aa:over .	9Ja=aN
aa:over te	b[IIA5
aa:over to	;MMNJ^
aa:overmaken ?	gKHD:A
aa:p .	5D0AUd
aa:p m	;I?IbG
aa:pagato il	4LgMKB
aa:page #	Y?9F:Y
aa:paid .	aLBK>L
aa:paid by	DIdNIG
aa:paid for	QM9HC[
aa:paid in	BLENHd
aa:paid {x}	9NOONg
aa:paid ¤	dIKL@C
aa:par #	9^CIDM
aa:par carte	X5GFE]
aa:par la	FQ>GH^
aa:par le	@B<H<k
aa:par virement	:CGIFi
aa:part of	:L=FbL
aa:pas de	PI_I7H
aa:pay #	6IBKDo
aa:pay the	wJ:<5.
aa:pay ¤	UK>Y@N
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	5EJKEq
aa:payment .	aC?M]?
aa:payment by	GGdPO>
aa:payment on	iHMNI:
aa:per l'anno	BMQY<R
aa:per lastschrift	9hDHH<
aa:per maand	<7[GEU
aa:per un	>ISCI[
aa:perché il	eM9A@G
aa:permitt .	@LCLBd
aa:plac go	YNJL<Z
aa:please .	aD.ARG
aa:please don't	ULUL>N
aa:plus tard	a=9aE;
aa:pm #	<@FKYW
aa:pm .	LF+[PU
aa:pm and	BO[K^>
aa:poi si	DKaD@M
aa:poi va	DLmIC3
aa:policy will	^LB^>=
aa:por #	;7]DHU
aa:por la	?HKF<g
aa:pour douze	KV=HC_
aa:pour la	]GB@CU
aa:pour le	TK@EXL
aa:pour nous	JL=Z]:
aa:pour un	CTM_:E
aa:purch #	@KMOOb
aa:póliza .	dEZJD5
aa:que se	XJG?]B
aa:r #	Na4EMF
aa:rata #	S?DFER
aa:rate .	VLaNL9
aa:reach us	@NLNGe
aa:receiv thank	=OOOOd
aa:rechnen ?	ZEACR;
aa:reken .	,cCGF^
aa:renew automatically	DNa_C=
aa:renew for	<MbaE=
aa:renew it	BKB<ab
aa:renew your	8^>:hB
aa:renouvelle sauf	JNgIJ4
aa:rent #	EMLMJa
aa:rent :	?NjNM8
aa:rent ¤	/=E>af
aa:reopen on	?NMNFf
aa:report {x}	KKLNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	NMaMM@
aa:roll on	>KI_@W
aa:roll over	DN_A]:
aa:room #	?F:Fm6
aa:rs #	5I:KJp
aa:rs .	pH>G96
aa:rt #	FKJNKa
aa:s .	aE9I4Y
aa:same as	IBcNID
aa:sauf si	JKb?L>
aa:schrijven we	3g6Z6G
aa:se aprobó	@HCL;j
aa:se le	^;YBQ?
aa:se prorroga	MMeIN>
aa:se renueva	:GQWBV
aa:se terminant	GS?LJV
aa:sein .	XC,bX<
aa:send it	1IALTk
aa:send you	B_?S:T
aa:senza bisogno	ILaIIC
aa:sera résilié	cI@AJI
aa:service code	>LZNKL
aa:shall be	JMZEY;
aa:should be	6L>M=l
aa:si intende	LMbYG6
aa:si no	/FZd6B
aa:si vous	:J^Ba<
aa:sich nicht	MLdEHC
aa:sich um	LNY?LN
aa:sie die	NN>LJd
aa:siempre .	=T7U]K
aa:sig purch	@KMOOb
aa:sign .	FMKM=a
aa:sind wir	GKENIf
aa:six month	?NaK]J
aa:sluiten we	;FCL]K
aa:small busines	?MNOO]
aa:so don't	ZG>L;M
aa:so on	P_MOL?
aa:so please	aB_I/=
aa:so that	aZ4@a.
aa:so the	/H<F^m
aa:so there's	:B<NHp
aa:so we	JL>MVY
aa:so you	UL=K@a
aa:so you're	:H<MIk
aa:soir .	9CaPW5
aa:someone else	WOE@^H
aa:staff train	GNHOGc
aa:start of	2M<OOo
aa:statt .	@IAH%{
aa:stilzwijgend verlengd	ILcJJ>
aa:stop .	>Mi=X0
aa:struck off	@JTJJ^
aa:su cuenta	7VHHAd
aa:subject to	>K5KBn
aa:sun #	FNBMDd
aa:supply will	bMFLFB
aa:sur le	H_=?5W
aa:sur votre	C[?GCT
aa:t #	YF@KDQ
aa:t m	YE8G>V
aa:take it	MM<:aS
aa:take place	XN<L>b
aa:taken .	=EJNMg
aa:tard .	aD;_O.
aa:tarde .	eCED8I
aa:tax #	7E>MEn
aa:te maken	kHJKB8
aa:tell us	4HL^UI
aa:terug .	@I^LFT
aa:thank .	5KJMLk
aa:thank you	I@NGA[
aa:that .	YFS[;G
aa:that day	OB@IE[
aa:that is	9IXIBb
aa:that we	ULBCa8
aa:that you	>GVZ>T
aa:the #	oD9J;8
aa:the account	L:WIVR
aa:the addres	@MDOLe
aa:the app	CJaJEB
aa:the balance	YFb>95
aa:the bank	DJ?KV^
aa:the book	bL<G<L
aa:the card	U^aGG2
aa:the clubhouse	<NMNe?
aa:the day	dF2A8Z
aa:the desk	2KcJEH
aa:the door	]J1E5]
aa:the end	HKdZ?6
aa:the first	fM<IZ;
aa:the full	HHaLGH
aa:the hall	>LHN.v
aa:the house	>KFJ6e
aa:the last	PUH]4I
aa:the library	^IBG<U
aa:the list	PKJE8a
aa:the matter	mLCKA6
aa:the money	>IN:gN
aa:the monthly	?G?NLj
aa:the morn	?LIMUQ
aa:the new	AEFLCh
aa:the next	;=aQJL
aa:the old	9G[K>M
aa:the other	bL?K=D
aa:the phone	:DiCJ5
aa:the premium	]K6DaY
aa:the price	;HJFaW
aa:the rest	b^;LX4
aa:the same	SaQGR<
aa:the wait	XMaJB:
aa:the whole	dF>HBF
aa:the {x}	FM<NGj
aa:the ¤	_A:T;J
aa:then .	nD?G6@
aa:then it	ALZKc,
aa:then on	TOJG=T
aa:then the	0ChH;F
aa:then you	_JaLE6
aa:there is	PR8SO^
aa:there's no	OKSZ8S
aa:there's noth	=DFOcF
aa:this time	GJ9DBg
aa:three month	<KFH;h
aa:through {x}	;V-HAn
aa:thru {x}	HJ:LFk
aa:till #	6J7Jh@
aa:till {x}	:NaMIS
aa:time .	aH5K_F
aa:time :	;L=K1w
aa:time for	ML?LA]
aa:to #	8F"F5~
aa:to a	aDaD<B
aa:to another	:O<RaF
aa:to avoid	FOaX^8
aa:to be	aFBCXD
aa:to cancel	6I9cPW
aa:to do	Y>4IYL
aa:to go	PMeJE8
aa:to have	LI_G?P
aa:to keep	hIkF<'
aa:to other	gL?LX6
aa:to our	FKMJ>_
aa:to pay	mA9:W9
aa:to renew	KN?2oA
aa:to show	;LJK>f
aa:to stay	[LWFU>
aa:to take	SN@[?Z
aa:to the	[Za9P2
aa:to you	YE7=+f
aa:to your	-NAG=p
aa:to {x}	.H*IA~
aa:to ¤	8>LI9n
aa:tot #	@G=RUO
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F4JAa
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	:LNNJf
aa:tussen #	<B<CQ[
aa:two year	?NSJHX
aa:u #	/D7[<m
aa:u .	P>3;[M
aa:u de	8HRFRY
aa:u een	MMaKAD
aa:uhr .	*<FSh@
aa:uhr im	_F=GNJ
aa:um #	4>>CYW
aa:un #	<IFKFe
aa:un an	E<AY8^
aa:un anno	FDNE@[
aa:und #	OB5A^I
aa:und am	XZRG9J
aa:und geht	EIhJI7
aa:und verlängert	IJc:FH
aa:und {x}	UE>IQW
aa:under the	BKME;c
aa:unit #	aF8J4L
aa:unles terminat	NOjLO9
aa:unles you	'Uy?;1
aa:unpaid .	/EGNKt
aa:unserem konto	fFKDJ=
aa:untersuchung #	AGMMKc
aa:until {x}	UG%XTZ
aa:up .	HHNJ@[
aa:up by	EN@NKe
aa:up to	;FOKE_
aa:upi #	1HBLBu
aa:us .	?^9WOV
aa:use the	PG;L]U
aa:usual .	WY>LIF
aa:uur .	0;2RTY
aa:uw reken	GU?HDX
aa:va avanti	DLmIC3
aa:valt de	ZFaI?8
aa:van #	QD8;[N
aa:van de	ZZ4U2Q
aa:van je	4W>YGT
aa:van uw	]aMFA4
aa:van ¤	KaDL>M
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:versement #	aFGIFF
aa:via de	aL=7d8
aa:via mijn	LM]R:?
aa:visa b	GEAMAh
aa:visit ¤	>NLNIg
aa:von #	R;39Ad
aa:von dem	=GKJKe
aa:von ihnen	YaLZ<,
aa:von ihrem	_YFJD.
aa:von selbst	CZ@>^Q
aa:voor de	YD7I7]
aa:voor {x}	JNMNBa
aa:vorliegen .	HG9LPa
aa:votre compte	:UBIFa
aa:votre contrat	^H8SHJ
aa:vous avez	LKGNMa
aa:vous le	bEa>>8
aa:vous n'avez	YQ=KGM
aa:want to	YM<MST
aa:was ¤	>HIOLi
aa:we are	HHZCa=
aa:we can't	QHQ9i/
aa:we have	A>9Iag
aa:we het	:=W][=
aa:we know	EK?Kd@
aa:we may	PM;KAf
aa:we need	jKGCF9
aa:we niet	;B<X<d
aa:we shall	VGW=LL
aa:we will	^7Q8JN
aa:we won't	@K@aE[
aa:we ¤	=H@DGb
aa:we'll charge	1a6FIT
aa:we'll give	9A6C5r
aa:we'll have	gK@EO9
aa:we'll send	MJ?NF[
aa:we'll take	5BaNa4
aa:weather permitt	?KBLAf
aa:week .	;JKMEe
aa:weg .	EBZL5S
aa:werden .	-:>DUi
aa:werken wij	HKDN9i
aa:when the	eGSO0B
aa:when you	YJJM=Q
aa:when your	HHeMM<
aa:whether you	KN@8jB
aa:which is	YN]U;:
aa:which mean	6MBKCk
aa:which the	ULbT51
aa:which we	FJ:GP^
aa:wij de	sD8E7:
aa:wij uw	FM@KaB
aa:will accept	gLOON<
aa:will come	NU3LDc
aa:will go	WaENJ@
aa:will no	JLhJG:
aa:will not	J8O>XQ
aa:will renew	ENOaCB
aa:will stop	EL_<RG
aa:will then	=KeNEC
aa:wir #	M?=]BW
aa:wir den	UF@?]I
aa:wir die	;[=QBX
aa:wir ihren	gLINJ8
aa:wird .	@H:a[D
aa:wird der	NE^G8H
aa:wish to	;LNVVC
aa:with a	8aHHRR
aa:with dr	IL@NSW
aa:with it	YIcLC8
aa:with no	HO>MKe
aa:with thank	7JHLJh
aa:with us	NIA[5^
aa:with you	AN]I?M
aa:with your	AFaHaN
aa:without a	8F@CQc
aa:won't be	@=ITBa
aa:wordt de	_C7Ba<
aa:wordt het	68U_QD
aa:wordt stilzwijgend	NLdMM=
aa:work .	OKGH<a
aa:worth ¤	>JONCb
aa:would be	hJ;J;?
aa:write to	:JS;9e
aa:x #	AIGMCi
aa:x ¤	GNGOKb
aa:y despué	VET]<>
aa:y el	:[[G7Q
aa:y la	OUTH:O
aa:y las	HJ<IVO
aa:y le	;?P@VX
aa:y no	+@]d&B
aa:y que	9I/?We
aa:y se	R=O89[
aa:y {x}	bC:IFM
aa:year #	;KYGaD
aa:year .	PBA;J_
aa:you !	=NHOIg
aa:you .	p8?7A>
aa:you a	PLDD9a
aa:you are	OHT^a8
aa:you asked	8@8HKr
aa:you can	OF;_a@
aa:you can't	CM_XP:
aa:you do	WJ>LGR
aa:you don't	=AU^EP
aa:you for	ZVa:/A
aa:you get	4M5JgL
aa:you may	6M^D9S
aa:you must	UMiKC6
aa:you need	LIHG8c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	IK:JDa
aa:you pay	^=2?AW
aa:you the	,_7S8e
aa:you to	aGhB=0
aa:you want	TLCBb;
aa:you were	;G6IAt
aa:you will	8IkEB<
aa:you wish	<KCVVU
aa:you won't	UL5b?J
aa:you would	3KVQDR
aa:you ¤	.HHLHt
aa:you'd like	6KPBd@
aa:you'll be	0I^>d=
aa:your #	:MWN?a
aa:your .	XK1H@R
aa:your account	)[FN<c
aa:your bank	'3;IC}
aa:your bill	<K[OLM
aa:your card	Rg"TOH
aa:your contract	RLaa<4
aa:your first	8a2A8l
aa:your licence	_M^KI8
aa:your money	@MURWC
aa:your new	Ca2IJe
aa:your next	?K5KXa
aa:your old	7F^G=N
aa:your payment	AFcONJ
aa:your plan	aB;>AW
aa:your policy	]L?XU=
aa:your supply	dLDKEB
aa:zijn .	R?3S^@
aa:zijn wij	DI>K0n
aa:zu .	?I:G9n
aa:zu entrichten	ZJ?ICM
aa:zu zahlen	=^KLLV
aa:zu überweisen	]]JLK9
aa:zurück .	0H85oM
aa:zwischen #	7B3@^M
aa:{x} #	7>&SwI
aa:{x} .	oU,Q@O
aa:{x} ;	RDOV8V
aa:{x} ?	uH<?L(
aa:{x} a	R?<Xn+
aa:{x} alle	AIDJcA
aa:{x} and	aP=N7M
aa:{x} as	AOcKP@
aa:{x} at	GK<M]L
aa:{x} chf	IFKNJb
aa:{x} con	ILKM5n
aa:{x} de	DHFLh;
aa:{x} e	=LILEf
aa:{x} en	f<Y:C?
aa:{x} for	4KIL]Z
aa:{x} is	>LINGh
aa:{x} la	XH=IAa
aa:{x} le	J9]]IB
aa:{x} nur	HOMOAd
aa:{x} om	FLGHh;
aa:{x} ore	GFHGe=
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<MKOIh
aa:{x} to	COKN=l
aa:{x} total	BL"NK}
aa:{x} und	dE@JSC
aa:{x} we	LM?ONf
aa:{x} y	^C4U=O
aa:{x} {x}	ad0@%G
aa:{x} ¤	";IJG~
aa:{x} à	aI6Fs+
aa:{x} è	_L>A>R
aa:{x} ⏎	1LEMBs
aa:¤ #	PRAA=f
aa:¤ .	YWI7PK
aa:¤ am	aMNOMC
aa:¤ bezahlt	=KNOOc
aa:¤ im	BD9KIl
aa:¤ offen	h<LMM;
aa:¤ payé	9MNOOg
aa:¤ {x}	JAaJEG
aa:à #	3;KS_N
aa:à la	:@6HFn
aa:à minuit	<BoQ@-
aa:à votre	a8@a8?
aa:über #	JNaL>A
aa:überweisen .	haCF?2
aa:überwiesen .	B=DLLg
aa:⏎ #	lDUB)>
aa:⏎ ¤	qT;I@+
b0:!	6GSH4i
b0:#	^S<B6a
b0:.	UXR@)S
b0:a	S7LK"a
b0:ab	/)C>;~
b0:abbuchung	ZU=GG8
b0:abgeholt	EH@MEk
b0:ablauf	6AaC:J
b0:abono	6BFJLm
b0:about	?NVH"a
b0:account	I31FAo
b0:actual	GI:LIl
b0:addebito	FfHKJ9
b0:added	9G@LEl
b0:admitt	HLBNId
b0:after	P?_9=O
b0:again	XGEL8Y
b0:agm	<H@FAe
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	NQQD;Y
b0:amount	Y2FGER
b0:and	=K#GC}
b0:anterior	BKMNJa
b0:approv	7CAMEm
b0:arequipa	AF@LEj
b0:around	07KD.q
b0:arriv	8HEL;p
b0:arrival	;?8GcC
b0:arrive	DG=L?i
b0:as	>LlLE5
b0:at	:=6D<u
b0:au	C<XB@_
b0:ausgestellt	IJCMKf
b0:autumn	>JNMMd
b0:avant	JE?Y=Y
b0:award	DI4H@j
b0:b	6BDJ4i
b0:back	.:0CAz
b0:balance	*=CIG~
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	M:OMMZ
b0:before	;9c?[Q
b0:began	9GBIIh
b0:begin	1B0E"~
b0:beginn	R:1D"p
b0:behandel	AFJNKe
b0:being	FC[J?O
b0:bellinzona	AH>MEl
b0:bestellt	CIFLHh
b0:betaaldatum	OP9@BR
b0:betrag	I^EHF5
b0:between	:H9K?x
b0:beyond	?MeID>
b0:bezahlt	DJ1KHl
b0:bill	XC?JIP
b0:bis	N8TG[J
b0:biscuit	FHKMGc
b0:bonifico	hBKMK:
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	7C5IA{
b0:busines	iMDKH<
b0:by	_>CJhB
b0:c	IL@NJb
b0:caducidad	BElKJ0
b0:call	YF:E@Y
b0:camp	GKDI=j
b0:card	,FBKKs
b0:cash	5JLNLl
b0:charg	MR7GGT
b0:charge	GH=HGd
b0:check	+A4I[N
b0:chf	e5CJ5R
b0:clos	R6R;ON
b0:close	SE=Cd>
b0:collect	8XDL:e
b0:collection	aT=JGA
b0:commenc	CG*HBt
b0:commencement	MLGM;i
b0:complet	HH6NFm
b0:confirmation	;D?E<k
b0:corso	=HLKLa
b0:credit	[C?F:O
b0:crédit	FDKKHd
b0:cuenta	<WBMJ^
b0:d'essai	DHIMLa
b0:da	DXFG6a
b0:dag	L?Q75^
b0:dagteken	DHEMHh
b0:dal	:53?*~
b0:dall	EJEH=f
b0:data	-V8H6f
b0:date	aLKA9Q
b0:dated	KB9D=m
b0:datum	O?8=gC
b0:day	S=O0,]
b0:days	hF:LB>
b0:de	HV28-p
b0:deadline	]85,QO
b0:debit	Sc<F/'
b0:decorrenza	BB0D7t
b0:del	8I:KQk
b0:deliver	BIBI1v
b0:delivery	9L:K4n
b0:dem	J,N6Ta
b0:den	S+HLQQ
b0:deposit	L=CKBX
b0:depósito	;AhJE=
b0:der	T:Ab>M
b0:des	WF@G>]
b0:desde	:E>JGt
b0:di	N5,Aj=
b0:died	FKHLEa
b0:dienstag	;@9Bk:
b0:dinsdag	JH;Bn8
b0:discharg	BLBNGi
b0:do	^,J.@O
b0:dob	DF;K?s
b0:donderdag	W<8BaC
b0:done	7B-F9w
b0:du	,U.E8~
b0:due	SN4=fD
b0:dû	4_DIFL
b0:e	>B_I[D
b0:efecto	;D?K>l
b0:effective	,="B7~
b0:einddatum	CCqF=0
b0:einschließlich	SIF_O9
b0:eintritt	AG?MFl
b0:el	JONACa
b0:emessa	KMLMCc
b0:emisión	<D:JDv
b0:emissione	EC<L?k
b0:emitida	ADDLEf
b0:en	KX.=TX
b0:end	2?F7?j
b0:ende	BHvLG)
b0:ended	.E(HH~
b0:ending	V,a:7G
b0:ends	2<i7AG
b0:entregado	IIINFb
b0:entro	T-NaX0
b0:er	U@3W.Y
b0:erhalten	9FKLJh
b0:et	JA<KSZ
b0:eur	q8II@3
b0:euro	W"7F9d
b0:even	EKJL<g
b0:exp	39p?5;
b0:expect	c@?L@E
b0:expedición	JLFNHd
b0:expir	*1T<4]
b0:expire	H;iE67
b0:expiry	3AaECJ
b0:facture	EANNNe
b0:factuurdatum	1@DHAu
b0:fakturadatum	<G@JBm
b0:fattura	8a?JIP
b0:fecha	MW%<dA
b0:fin	/FWEGO
b0:fine	oJ8IC7
b0:finish	2:^C4Q
b0:fitt	BJ?MFl
b0:follow	VeINM7
b0:for	LY"=Ka
b0:fr	<36>dG
b0:freitag	PD6^VC
b0:fri	Y8+Ha>
b0:friday	T=[QU?
b0:frist	OB8<9a
b0:from	6F1E9~
b0:full	2KKNLo
b0:fund	ILCMKc
b0:fällig	@aB?HZ
b0:fälligkeit	BaS>"T
b0:fälligkeiten	t2BC32
b0:garantie	IFgJL9
b0:gebühren	W7JGJO
b0:geplaatst	EKDNFe
b0:giorno	7>O;RT
b0:giovedì	P?9P_D
b0:given	9H8G7t
b0:grant	>G+H?x
b0:gültig	KI.LIr
b0:hall	<KKNTY
b0:hasta	N2aY"H
b0:held	GNMNFa
b0:home	JF=L4d
b0:importe	W=DHGS
b0:importo	acHFG-
b0:in	^A0H%^
b0:ingang	KJJNEb
b0:ingangsdatum	EB9JCo
b0:inicio	AG@J:p
b0:inspect	BI5HBl
b0:install	=<BICh
b0:instalment	cDBECB
b0:insurance	DE*LBr
b0:invoice	G@KLEh
b0:is	WD=O8]
b0:issu	3D3GC~
b0:issue	aFQHFC
b0:it	a<H50U
b0:itself	VY>BHM
b0:jeudi	?GAH]M
b0:join	KMHNGc
b0:juev	AECKfF
b0:jusqu'au	H/SWDT
b0:k	=KXLGO
b0:kaufdatum	JLDNIe
b0:kontostand	CCDK>j
b0:kč	cDAI?A
b0:l	J=MFVS
b0:laatste	iIJED6
b0:laps	EIqJD1
b0:larkmobile	EA?IAr
b0:latest	cG<D?E
b0:le	NGIECd
b0:leav	:CFJ;l
b0:left	LN6O>m
b0:lesson	=A@GV[
b0:limite	WI@?LM
b0:lundi	BKA]8_
b0:lune	CBICcE
b0:lunedì	EE;AYO
b0:längsten	aEAECM
b0:lì	GICNIf
b0:m	N6YNYB
b0:ma	DD<=aQ
b0:maandag	AE9ZQU
b0:made	;IDK8r
b0:mahnung	aCFL>L
b0:mail	5A.7<{
b0:mardi	2<0AiD
b0:mart	F=3?aM
b0:martedì	V>T@Z@
b0:meet	QDAI"p
b0:mercoledì	P?9TZI
b0:mercredi	@FOIhB
b0:mi	E@;4YT
b0:midnight	YG=G<W
b0:mit	3<a@3S
b0:mittwoch	Y@6R_@
b0:miércol	=D:Ti;
b0:mon	L=.;j>
b0:monday	WI=FRP
b0:montanari	<GIMHh
b0:montant	a3IK>S
b0:month	>KLIC]
b0:mulhearne	BHLMKb
b0:mutuelle	IJGNLa
b0:notice	Q=2-Al
b0:of	1YFG2y
b0:off	[9W;-M
b0:office	=GAG?n
b0:on	PNRB?c
b0:one	IC=L@b
b0:ontvangen	7<DJDp
b0:op	FYT?4a
b0:open	0DED(z
b0:or	(B*AU}
b0:order	:AFMGi
b0:out	GEQ;"Z
b0:over	6HJI=b
b0:owe	8LKNNk
b0:pagamento	aYHKK;
b0:pago	g.EGHB
b0:paid	;A1HFo
b0:paiement	P@HHIU
b0:park	@E/H^O
b0:part	U8aA:H
b0:pasado	AB=MHj
b0:pass	9E+I=w
b0:past	YFcJF6
b0:pay	R;@FIT
b0:payable	]&:C?K
b0:payment	JJ8A>a
b0:per	%P[-;o
b0:period	JH&GI~
b0:periode	aF?FFH
b0:periodo	DFCIHh
b0:plac	CFILHd
b0:place	BK>K>h
b0:plan	>F_HLG
b0:plazo	ME=AD]
b0:pm	IF^?@S
b0:post	=JGICe
b0:prepar	=G@JEo
b0:print	3C2A=z
b0:process	IJKNLa
b0:próximo	QSa[=1
b0:purchas	DH<LEj
b0:quartal	[a?>;/
b0:rate	aT>EE;
b0:read	5>[I&[
b0:receipt	FMJM6m
b0:receiv	0<EIB~
b0:rechnungsdatum	,=EIEw
b0:recibo	Xf<JL7
b0:reg	GNLODd
b0:register	7D=J&y
b0:registration	?K=NKk
b0:repayment	r>>G9/
b0:report	HKANCj
b0:request	JJID=d
b0:return	GJ9KN[
b0:review	CFFN7m
b0:rond	H_2<:X
b0:rosenmontag	DKDL2o
b0:runs	4b9MJS
b0:sa	GH?KZM
b0:sabato	:9K:i>
b0:saldo	-=EHGy
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCH@i;
b0:samstag	V@23SV
b0:sat	P9"<fD
b0:saturday	]D=?a>
b0:say	jHFB79
b0:says	0=jG>E
b0:scade	><MJ:[
b0:scadenza	fPH-8:
b0:schedul	7j?HF<
b0:schedule	g=NL>?
b0:school	;F)C.~
b0:seit	A>8ACq
b0:sent	CDIKAf
b0:servic	EH:HAj
b0:service	?FXHXC
b0:session	aLJN6W
b0:shop	<GaLKH
b0:sign	8F9E6n
b0:since	7E"I?~
b0:sind	0?+A,~
b0:so	nB+S+Q
b0:spätesten	Z>VIFC
b0:stand	??(B8z
b0:start	@>"@C~
b0:statement	A@DK@o
b0:summe	R.IFDX
b0:sun	9>3E]R
b0:sunday	a97Tc<
b0:sur	>^TJ:M
b0:swept	FLGMHe
b0:sábado	AF=HbH
b0:taken	989J<w
b0:tard	hMLIF;
b0:tarjeta	5HFMJe
b0:tegen	m,J9Q<
b0:term	X@VB@K
b0:termijn	g:PEFD
b0:termijnen	cCJKI@
b0:terminat	GHi9B<
b0:termine	KEa83O
b0:test	HJ-E2w
b0:that's	q@IC2/
b0:this	.E1E6z
b0:through	"0jH/O
b0:thru	18g>8I
b0:thu	;DEE_J
b0:thur	A<N@WS
b0:thursday	a;7Vk1
b0:ticket	4>)Cl@
b0:til	9K[KFZ
b0:till	U=V8-V
b0:time	TH7J6a
b0:to	"?}?9M
b0:today	CK@NLf
b0:toll	@KHNJf
b0:tot	?3J=Ig
b0:transferencia	=9AHGh
b0:trip	<D5ICp
b0:tue	9D7GeG
b0:tues	_C7EXF
b0:tuesday	C9;RfL
b0:tussen	GHGH0p
b0:uiterlijk	d4=VP<
b0:und	CD6JQk
b0:until	<=g@DR
b0:up	U6]ALB
b0:upto	a=TF8H
b0:us	MB>>;a
b0:utrecht	FF<KCh
b0:valid	DI/JDq
b0:valuta	J]:HAN
b0:van	+H"BG~
b0:vanaf	,QL=+l
b0:vence	X[6@AK
b0:vencimento	ZY<JJ2
b0:vencimiento	aWR:';
b0:vendredi	N<QXML
b0:versement	b:BG?G
b0:vertragsbeginn	HE1EJm
b0:vertragsende	G@_^C+
b0:vervaldag	cT.?=J
b0:vervaldatum	C[O=<P
b0:vervalt	S;YHEI
b0:verzonden	>GCMDl
b0:viern	aD6]Z-
b0:visit	4E9GNa
b0:visita	FI<K1o
b0:voldaan	=DLNMe
b0:vom	;B*HL~
b0:von	GL=NIf
b0:voor	hB5L]8
b0:voraussichtlich	EE@MDg
b0:vorauszahlungen	r8GGJ/
b0:vr	AAG>N^
b0:vrijdag	R3WAa<
b0:vóór	K2?OhE
b0:was	:MEL?r
b0:wed	T:.>aL
b0:wednesday	V?2JcI
b0:when	.@^I@^
b0:wo	@E9@XS
b0:woensdag	>HPPaE
b0:y	SA:IGa
b0:year	LB]E9N
b0:you	M2.?,f
b0:your	RB;K<a
b0:za	UC:>aD
b0:zahlungsziel	k5;BA8
b0:zaragoza	CF@MFf
b0:zaterdag	S<87g>
b0:zeitraum	DHLKIi
b0:zo	L@7ESU
b0:zondag	7AGbh2
b0:zum	MB]<FW
b0:{x}	WHrLQ*
b0:¤	VS)FDL
b0:º	__=J>.
b0:échéance	=^Q;6V
b0:énergie	GIFKFh
b1:#	ZO?ENV
b1:%	=?nFCB
b1::	:PE<dR
b1:;	5@V8Pa
b1:a	B(HFCh
b1:abbuchung	Nh8E?1
b1:ablauf	XATE9K
b1:abonnement	8I9h=T
b1:abono	DDILLd
b1:abrechnung	GLGNMa
b1:abzug	dHHJJ=
b1:acaba	Q9s;1.
b1:accept	NB?>h7
b1:acces	FH[@EI
b1:account	T]IN0O
b1:acheté	JLGOLa
b1:active	?@^G?L
b1:actual	EH8DEn
b1:addebitata	BQ@MC[
b1:addebito	>N?HFX
b1:added	<CBNGe
b1:af	.bZ<S>
b1:agm	SG<F2^
b1:agreement	:GB<Y^
b1:ahead	dKGMCE
b1:al	3?5E9z
b1:all	8[8G3e
b1:allow	9K9KFl
b1:also	^QO]80
b1:alta	>EGLHc
b1:am	X#NUaF
b1:amount	a:FIGL
b1:an	;>BB6l
b1:and	N7UOKN
b1:annual	DKFM=h
b1:annuelle	F;XE<T
b1:annulée	ELCEId
b1:ante	c4FSa1
b1:app	GJ@HT]
b1:appeal	7LAFNa
b1:appear	;MEL8m
b1:appli	BFbHNI
b1:application	6K?I[Q
b1:apply	8I9I9s
b1:appointment	9=5H]U
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	9:lP39
b1:are	]IOKW4
b1:arrear	GCFH<_
b1:arriv	OD4A:g
b1:arrive	J=B=Jd
b1:arrêté	FJ:JDk
b1:as	"NCHC{
b1:asked	hI9KGH
b1:assessment	GF9JHa
b1:at	DC+E,v
b1:auction	;LAMAm
b1:auf	8AaD4S
b1:aus	-<gGIV
b1:ausgeführt	>GINLe
b1:ausgleich	a^EC;9
b1:australia	BMOK?b
b1:auszahlung	7GIMKj
b1:automatically	X9N:GR
b1:autopay	;kAHG8
b1:autumn	@IFKLb
b1:available	7ASA@a
b1:avant	]-FUa<
b1:avez	^G3G])
b1:avviso	=@:EGm
b1:away	I2UD:Z
b1:b	/BaG,N
b1:back	P>QIVH
b1:bail	IJaLLB
b1:balance	PJ9H9]
b1:banco	O^<E;H
b1:bank	Ya0DFF
b1:bar	:KELaU
b1:be	ZXL@ME
b1:bedingungen	KK:HHh
b1:bedrag	SG@E=[
b1:before	LD3YQX
b1:befristet	;ET>4W
b1:began	BH/JCv
b1:begin	3C(HL{
b1:beginn	=DAIWR
b1:beginnt	IK6MHm
b1:begleichen	jJNNM7
b1:beitrag	4^EMBY
b1:below	X^MLU5
b1:bescheid	DH?H>n
b1:betaald	OA4E<c
b1:betaaldatum	L=HGE^
b1:betal	QT=EAP
b1:betalen	T=?A=S
b1:betrag	?[FGFY
b1:bezahlt	9IaLKV
b1:bill	MIRD9Y
b1:bis	O8McJH
b1:biscuit	@GJMMd
b1:bitte	VBVJX(
b1:bleibt	>J9H;k
b1:blood	EJGL@c
b1:board	=K@LaT
b1:boiler	>K6KPa
b1:bon	<D_J;P
b1:bonifico	JCBLJa
b1:book	<>MA<i
b1:booster	8>;H^]
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF:NLl
b1:brest	KKCMFb
b1:brief	KGCHEf
b1:by	XS5RAR
b1:c	-TNK9a
b1:caduca	16mC5A
b1:call	8DQZ3f
b1:came	?MGOJd
b1:canada	LGi;=3
b1:cancel	8F1e_.
b1:cancell	5B>d<Z
b1:cancellation	;D8UWP
b1:canone	@BIMKi
b1:card	Y=HK1Z
b1:cargo	RV@JDH
b1:carta	Ci[BE4
b1:carte	8g<FIE
b1:cease	ACaLEC
b1:centre	9KYFPO
b1:cerrado	JJHLBa
b1:cesserà	AE]G>J
b1:chang	WHOJ:N
b1:change	9CWGVK
b1:charg	Oa3;=N
b1:charge	H)PC5i
b1:check	f6RA'M
b1:chiuso	DJCJDe
b1:choose	CJ@GaE
b1:christma	OG;C>]
b1:chèque	@=LMKg
b1:cierra	Q8d@8E
b1:cita	;AEI^N
b1:claim	8^9HbH
b1:clas	5CaGUF
b1:class	>K?K?p
b1:clear	hH=H5K
b1:client	^D=R<G
b1:clinic	9HXIYI
b1:clos	G8hB@K
b1:close	HEWaa6
b1:club	V@^52Q
b1:clubhouse	UKEMaC
b1:coach	NGIG<_
b1:code	AJ9L@l
b1:collect	@_/COT
b1:come	^K"8PQ
b1:coming	d<9I8H
b1:commande	JFHMHg
b1:commenc	BJ-MIu
b1:commence	FI2I[Z
b1:complet	4GmI;A
b1:complete	;LZL>U
b1:compra	FG=NDm
b1:compte	SR?A;O
b1:compter	887H={
b1:con	"G,EKy
b1:concert	[L?M7V
b1:conclud	>JmKC7
b1:conclude	BElGB7
b1:concluye	E>fHA>
b1:constaté	@NKNBf
b1:consumi	GKEOLc
b1:conto	:hCGAD
b1:contract	9CUW8Q
b1:contrat	@Aa:DI
b1:contrato	DCBIHd
b1:controllo	:?ABeI
b1:correct	<IHMHd
b1:corso	EGXH>T
b1:cosa	^cEEE-
b1:council	BK1LDk
b1:coupon	^E3GD_
b1:cour	7GNBNb
b1:courrier	HGHLKc
b1:court	W@S;RI
b1:coverage	<G<EQj
b1:credit	HC8J8o
b1:cross	EKKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJER
b1:current	CLmL@5
b1:curso	FJII?a
b1:cut	dLFLEA
b1:d	>E[KGK
b1:d'effet	JKANIf
b1:d'ici	f)>WU8
b1:da	7D5DGn
b1:dagteken	BJDMFj
b1:dal	KF:HCk
b1:dan	5FUQd+
b1:dance	EJCKFh
b1:das	BI;CAi
b1:dat	W=Ka5D
b1:data	^T.BMJ
b1:dated	MHTJ?W
b1:datum	G58@Qc
b1:day	SYGQ5V
b1:days	2:N>0u
b1:dd	?K?M?m
b1:de	aANB<O
b1:deadline	IA7Kg:
b1:deal	;D^IDJ
b1:debit	HZ3@PN
b1:decision	;KCIV]
b1:declaration	AF3HVk
b1:decorrenza	LKANEg
b1:del	Q.KNJT
b1:delinquent	k>2HE?
b1:deliver	LG;I^I
b1:delivery	1C?IGl
b1:demand	aJEIEF
b1:deposit	;W8GY^
b1:depui	/A2E7~
b1:der	J/W?YI
b1:dernier	:F5;Cq
b1:des	jBBF0@
b1:desde	8G"C?~
b1:detail	1GiId4
b1:di	XFJZ"]
b1:dicht	HLCLCc
b1:die	3[QY[@
b1:dies	UCiI:8
b1:direct	P[IM@F
b1:disappear	:@]I]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV=N
b1:do	a=cH32
b1:dob	>HDKDn
b1:done	5CXFaP
b1:door	O]D;.P
b1:dose	;ICKXS
b1:down	%ADG6u
b1:draw	:G@NBn
b1:drie	cCJKI@
b1:dt	_>8J<Q
b1:du	MMl>L6
b1:due	^8PCNF
b1:dus	SGZVZ5
b1:dès	:>VC<_
b1:débit	DY;FDX
b1:décompte	HJGNKc
b1:délai	SK8;CY
b1:délivré	GJ8MHm
b1:día	8A3WaK
b1:dû	U6GL@T
b1:e	tK)F6<
b1:early	@LBNLc
b1:eerste	AaKK:L
b1:efecto	<CG?>d
b1:effect	/CdD>L
b1:effective	aI3KCN
b1:ein	S^DEZ4
b1:einddatum	@?]GAH
b1:einde	GIeGD>
b1:eindigt	Q<TC@P
b1:einlösbar	9Da>SB
b1:el	UJDae7
b1:emessa	GFHMGc
b1:emesso	@CCLAe
b1:emisión	@H:LDr
b1:empieza	@D>I^N
b1:employment	FJCKHd
b1:en	IBW?EW
b1:encaissé	7HLONj
b1:end	JEY?CP
b1:ende	KF(IBv
b1:ended	4E:C=n
b1:endet	1<_N9J
b1:ends	)<eN3J
b1:entre	@FEJ1t
b1:entrega	@E<IDi
b1:entrichten	jHGLH4
b1:entro	a0@T^=
b1:entry	6JZK=P
b1:envelope	eLHLS5
b1:er	a.7K1V
b1:erfolgt	;XJKJa
b1:erlischt	?BeaA1
b1:erstellt	BJAMDg
b1:erstmal	Eh@LL9
b1:est	aFULa5
b1:estimat	JMDK>_
b1:et	PW4Ea>
b1:eur	aV8E>H
b1:euro	NX9EAV
b1:even	^J:<]B
b1:exam	4E@HbJ
b1:examination	8I9JaU
b1:exchange	DNLNFb
b1:exigible	mL8E=6
b1:exp	7>eD=C
b1:expect	eGBK8B
b1:expir	A@_D:M
b1:expiration	5?pI=8
b1:expire	+9UC_J
b1:expiry	8@aC>I
b1:factura	W:CI=S
b1:facture	B>KMJo
b1:factuur	7>HMGr
b1:fait	DI>LAj
b1:faktor	CIMMLa
b1:fall	a9.C7K
b1:fattura	AAFLGm
b1:fecha	MG2],^
b1:fee	O><@5^
b1:fees	nA9GB6
b1:ferme	MJHKCc
b1:fermé	KKCMFf
b1:fermée	CH@K>l
b1:fest	a>UG=A
b1:file	3SFKEa
b1:filed	<J7IcM
b1:fill	/A?L>s
b1:fin	H@QL:T
b1:final	a;bF=8
b1:finaliza	JJhLL6
b1:fine	WBaB9>
b1:finisce	>4qA56
b1:finish	">q@0H
b1:finit	F@kEB5
b1:fino	Q6VULG
b1:first	Pc"=GM
b1:fitt	QC9I9a
b1:fixed	6EGH7h
b1:flat	:LTJaC
b1:fly	CHTE8[
b1:follow	HR5G2a
b1:for	Q7P<ZK
b1:force	9D[F>S
b1:form	T?/PPS
b1:forward	AFKLEe
b1:frai	;J0SaB
b1:free	Y?8DH_
b1:from	J9(C1u
b1:frühesten	Cf>EEO
b1:full	X>5HUO
b1:fund	AHZC4a
b1:fällig	XXJ@P8
b1:fälligkeit	b+QC0M
b1:fälligkeiten	bHKLLC
b1:fälligkeitstag	S??HAU
b1:für	<E?GbD
b1:gaat	Kh2D@H
b1:gate	8COMEf
b1:gave	?MJKIg
b1:geb	BE2KC|
b1:geboren	HIGLHd
b1:geht	8:nO9?
b1:gekauft	BFFNHb
b1:geld	aT;A9P
b1:geldig	ACXE?T
b1:geldt	=IVHZ@
b1:geliefert	AHCMGi
b1:geschlossen	AIkE78
b1:gesloten	JIDMDg
b1:gilt	7ET85^
b1:ging	<?AKBk
b1:given	_I9B8Q
b1:go	e:EC3T
b1:going	XK_MB?
b1:gone	8FPJ>^
b1:good	>9^>BP
b1:graag	aB>@Y3
b1:grace	dIFDL9
b1:gültig	AFNB9_
b1:h	FG]I1R
b1:haben	YK=>=[
b1:had	>L>ESi
b1:half	[U:D2M
b1:hall	CG>IFe
b1:hand	NA@]FX
b1:harbour	@G;E=p
b1:has	)L->]]
b1:hasta	W.OUZA
b1:hat	@H=H<l
b1:have	kC6_K7
b1:hear	HK?GT[
b1:held	a@+H0S
b1:here	lH>BEF
b1:herinner	BGGMGe
b1:het	a3BTP?
b1:him	JLFJ?[
b1:hire	:LVLD^
b1:hold	=FbC2K
b1:home	RG3I[L
b1:honour	[KVJ=>
b1:hour	LJIK?b
b1:hut	BMLNaB
b1:ich	I=TD=_
b1:ideal	DDMONa
b1:ihnen	HAM?[Q
b1:il	_@8E+m
b1:in	BH"EWl
b1:incasso	?QBKFY
b1:includ	aHU^C9
b1:inicio	JJGL8l
b1:inizio	GI;K@l
b1:inspection	CJ5MeR
b1:instalment	SR8FGR
b1:insurance	;FKFH_
b1:invoice	FA>GEg
b1:is	N7>K^P
b1:issu	AI2JAz
b1:issue	,FUJFa
b1:ist	P2?D[U
b1:it	UBN@OQ
b1:item	YILL=Y
b1:itself	NV>IBT
b1:jaar	BF@JHf
b1:january	BCPMEa
b1:je	A>:BVd
b1:join	>KAICk
b1:journey	?JaK<X
b1:judgment	CLLOMa
b1:junta	.>?HFo
b1:jusqu'au	>H]cI,
b1:just	PR3FEX
b1:kan	U@;PNT
b1:keer	MSIL9a
b1:keys	?GdLP@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	0HRQa1
b1:kommt	8M7ESX
b1:komt	[84CKU
b1:konto	jC8>:D
b1:kontostand	FLLOJa
b1:kr	[H:JAJ
b1:ksh	mB>ML3
b1:kündbar	=>Le<1
b1:kündigung	?H6b<T
b1:kündigungstermin	GK>aJD
b1:l	AH7KGm
b1:la	-(FNNe
b1:laatst	6E?]6]
b1:laatste	R3EUQM
b1:lady	SL;KFX
b1:laps	1BND?^
b1:lapse	6HOIFZ
b1:last	QH@1Ab
b1:late	B>AKAj
b1:later	VATLV@
b1:latest	RJT<VA
b1:laufzeit	DH_5<Q
b1:lausanne	IKFLHb
b1:le	G4AWs8
b1:lease	0@O<ZQ
b1:leav	.>2EOh
b1:leave	4=BZ5f
b1:lectura	GIJNIb
b1:left	GGaI=L
b1:les	=@^HKL
b1:lesson	R?WGb<
b1:letter	;E<AQh
b1:letzter	Q6P>6W
b1:lieu	?b:F?U
b1:line	@KdHAB
b1:list	:FW;E]
b1:live	BK=KEe
b1:livré	IJEMDd
b1:loan	QH;G7a
b1:lock	4:WAd>
b1:lodg	LC;M^O
b1:loi	HHCLEe
b1:loopt	9=UB=V
b1:lost	>HcJIF
b1:lot	XLLM@S
b1:lyon	GJDNHf
b1:läuft	?8Y9;S
b1:m	V=V]/C
b1:maanden	HLfNL9
b1:made	;D1EWh
b1:mahnung	BJEMEd
b1:mail	1?)K;w
b1:make	EJAMDd
b1:matur	;GlKD8
b1:maturity	/CkF>=
b1:me	NH3FBc
b1:meet	VB>G,b
b1:member	E>a@7Q
b1:met	>;Sh9S
b1:meter	?EWJJT
b1:mich	YKCE8Q
b1:midnight	MFbF<D
b1:minut	CLDNGg
b1:mit	B8XLG]
b1:moet	gEGY45
b1:monate	FIY@GN
b1:monaten	IMfFM>
b1:money	fDH8-K
b1:montant	BlEEF1
b1:month	G=D74n
b1:monthly	aFLOOD
b1:more	8H]ETX
b1:motor	GGMK?W
b1:move	WG[I6J
b1:moved	9I?J]X
b1:mr	nBEIB6
b1:mrs	BBHMEd
b1:muss	PE82aM
b1:must	[L8>AU
b1:möglich	7B4aaU
b1:n	fk'D<.
b1:nac	DJANFg
b1:name	6HVFG]
b1:namur	FIBNHf
b1:nata	GGBJCg
b1:nato	HIGLCd
b1:nd	IU=JHW
b1:need	L:^/MJ
b1:netto	hGILL?
b1:new	;U_LEP
b1:next	h;>9UD
b1:nicht	oD7H;>
b1:niet	[C0YIO
b1:night	6E:IaN
b1:no	0HMa-]
b1:noch	-ET6L[
b1:nog	RH:9(q
b1:non	cMEUF>
b1:noon	PEaOW=
b1:not	dI/A8^
b1:nota	HIMOMa
b1:noth	=LELCh
b1:notice	.CQWPQ
b1:notificato	HGEIDe
b1:now	OD=K;]
b1:numero	AEfG8C
b1:nuovo	]F;D<Q
b1:nur	8DT7PW
b1:nächste	8U)?hH
b1:né	JJFJHc
b1:née	JIGLHe
b1:obermoser	;a=F=I
b1:obra	ILCMFb
b1:of	]FA@:Y
b1:off	RXa49>
b1:offer	KK>EFc
b1:office	IC6]XR
b1:on	RG7Gq@
b1:one	DJQA4e
b1:online	UB7Tb=
b1:only	8GYG8Z
b1:ontvangen	XW?@@H
b1:op	B7;Xy6
b1:open	aB>BDP
b1:opgemaakt	DEFNIf
b1:order	ALR@8a
b1:original	?F<LIi
b1:our	FMKNLa
b1:out	E3c@LP
b1:ouvert	LLCIDb
b1:over	S.b?)M
b1:owe	bOOOIB
b1:pagabile	QBA?CY
b1:pagamento	?0HGFl
b1:pagar	CEEIIa
b1:pagata	5G=IJn
b1:pagato	RB;DC^
b1:pago	8#<BEt
b1:paid	aBQG=L
b1:paiement	c8CDDG
b1:panne	GMBHCb
b1:paper	?J?I:k
b1:para	[81L=a
b1:parent	]LGL8P
b1:park	CK<M>l
b1:part	^7F<5Q
b1:parte	8L6H@l
b1:partir	7DK@:k
b1:partire	KH3GIq
b1:party	XJ=J7[
b1:pas	EGDIAg
b1:passage	BJGNJi
b1:passport	FK3LXg
b1:passé	<BWIAY
b1:patient	IJZL<P
b1:pay	PbEF<R
b1:payable	]H:DBK
b1:payer	8aa?GU
b1:payment	gT<C6@
b1:payé	DB@NIm
b1:pension	5dAL=H
b1:per	uE)VR0
b1:period	1;DBBq
b1:periode	4C]SCK
b1:periodo	AGEIEh
b1:phone	7H@V5n
b1:più	BFEP:^
b1:plaat	E]=KEO
b1:place	5GKK5k
b1:plan	SbRD[7
b1:plann	Gb;=QH
b1:play	8IUH;[
b1:please	XHFaH3
b1:plus	hMLIF;
b1:point	?LULYI
b1:policy	8C/DFv
b1:portal	5EUULR
b1:possible	PDA^Q@
b1:post	Q@4E,d
b1:pour	u+'M[/
b1:preisgarantie	EJU>:V
b1:premium	4YQFB]
b1:prepar	BLBMGg
b1:present	R>8KDa
b1:previou	LMFMGa
b1:pric	?MEL>g
b1:price	(ZKG2a
b1:print	aI3H1[
b1:prossima	5D@FUa
b1:prossimo	Aa>CHF
b1:prélevé	:jILL7
b1:prélevée	?cHLLD
b1:prélèvement	ZL8=4U
b1:prévue	@H5C;p
b1:próximo	9:9FUc
b1:public	ENFOHc
b1:purchase	:C:KJl
b1:période	IJAMKi
b1:quarter	V;:E?[
b1:que	?=OH:h
b1:quote	e=BE=C
b1:r	#@UH=g
b1:rata	TG@JJT
b1:rate	a:aG;<
b1:read	3E/<St
b1:ready	PD9F9b
b1:receipt	<J>HKa
b1:receiv	ZA:TSG
b1:rechnungsdatum	AJGLGh
b1:recibo	?lEIC5
b1:reconduction	?G7iDB
b1:record	5C8G;n
b1:redeem	EEM>6a
b1:refund	AKIMFc
b1:register	9G2Gda
b1:registration	=DLF7^
b1:registrato	HG;LEk
b1:reken	^L7C4R
b1:relevé	H>HNGd
b1:reminder	BJHKCg
b1:remit	cMLMKA
b1:rendre	<E;Hk7
b1:renew	LaS",V
b1:renewal	.JaP7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU9H
b1:rent	a0OG0O
b1:reopen	>K?L?o
b1:repair	9HbK;J
b1:replac	DNcL@B
b1:reply	;ENLEa
b1:report	@K7M?p
b1:reprend	=A@KAk
b1:request	TJ>JYM
b1:requir	O@h?7=
b1:rest	YAHE1W
b1:retir	EL9NDj
b1:return	7C5;YZ
b1:review	6B>G[b
b1:reward	;IdMJA
b1:reçu	NC?IGa
b1:rhône	GIFKFh
b1:rilasciata	KK9NFj
b1:rilasciato	II=LAk
b1:ring	;KBV7g
b1:road	:HQF6f
b1:roof	>IENCg
b1:room	8D6LKl
b1:run	QI:MH[
b1:runs	+>T=4^
b1:réglée	?6KKHi
b1:résilié	CIEEKa
b1:s	8G;FWo
b1:s'achève	EErCA-
b1:s'arrête	HHbIE@
b1:salary	RO=NIS
b1:saldo	C;;EBk
b1:sale	6>7H8z
b1:saving	?<;MIk
b1:scade	ZQY:["
b1:scadenza	SET9:L
b1:scadenze	o5:FE3
b1:scaduta	4?CMKq
b1:scaduto	>H>LAk
b1:scan	>I<GIa
b1:schedul	ZK<E7N
b1:school	2K][MF
b1:season	8EO<ZP
b1:second	^GEG<K
b1:secretary	JLBRc6
b1:see	3IBK?o
b1:seen	?J=K;j
b1:seit	JL>NHh
b1:semestre	@DaGGL
b1:send	RI@I1_
b1:sent	;DAJ1w
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	8VMBCa
b1:session	J=;B^I
b1:set	[B;DMO
b1:settl	pD<E67
b1:settle	YKGG?R
b1:settlement	aCHLHB
b1:ship	H9<KDc
b1:shop	CGW=FX
b1:show	HMGOHa
b1:shut	J@IEQX
b1:si	MIFEeA
b1:sign	UE3F[M
b1:signé	EC7J=r
b1:sind	=HXBaG
b1:sino	UBeC7;
b1:site	dIALCB
b1:slip	8Lga?4
b1:slot	:J?HLc
b1:so	W6EDaA
b1:soit	gCZ>2.
b1:sola	<]9GIV
b1:sold	>K?G>i
b1:solde	8?AKHo
b1:somit	NCeFDC
b1:sonntag	LI=YRN
b1:souscrit	LJ>JJf
b1:spent	ZBiI:.
b1:splatnosti	YHCG@L
b1:spring	=JJMMd
b1:spätesten	W9%eAK
b1:st	M9DLG[
b1:staat	70CDAt
b1:start	DR%FGv
b1:stay	:IjE7?
b1:stop	;;m@/E
b1:stopt	KGhAF9
b1:store	=L:KdI
b1:storten	nFLKB3
b1:street	DK<K9n
b1:subscription	:Q6UHa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AHdLC?
b1:séanc	EHIMLa
b1:t	O7MO[J
b1:take	b@7D4P
b1:taken	OXP;VD
b1:tard	P>IVSI
b1:tardar	V;7YRD
b1:tarde	O;NaM?
b1:tardi	OB<a]8
b1:tarihi	eA5E;A
b1:tarjeta	UD7@Ea
b1:tax	LQYG=M
b1:teacher	CN8IXV
b1:ten	fIJEC;
b1:tenant	>KZK9W
b1:term	:?[A6Z
b1:terme	=>jE<=
b1:termijn	j6SMJ5
b1:termin	U;8BKS
b1:termina	K4l;7@
b1:terminat	;FaO7J
b1:terminate	DHiAH;
b1:termine	H=g55E
b1:terug	7?>BlB
b1:test	2BKPQ]
b1:than	SM=aIJ
b1:thank	?NNOOb
b1:that	C;Q@WU
b1:the	KW??"i
b1:them	0AY<aI
b1:there	>BKF3i
b1:this	dS0A>H
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	>HcGBH
b1:till	NK8GXT
b1:time	aWAW%E
b1:to	K6>NBh
b1:tot	6BjBL<
b1:total	0fHMM]
b1:train	:H[J<O
b1:transfer	QA@KCY
b1:transferencia	kCCKM6
b1:travel	YIQI9O
b1:treasurer	nNCL:6
b1:treatment	=EOK[J
b1:trip	=J.J:w
b1:tuesday	ILJMEb
b1:tweede	UV@G;T
b1:término	HIkLD6
b1:u	8=aQDV
b1:uhr	EKPK@X
b1:uiterlijk	Q0COaC
b1:uiterste	e6?7;C
b1:und	H9@AFl
b1:unit	5HcF;Q
b1:unpaid	^C;HDJ
b1:uns	V9@Q_;
b1:until	C=URHQ
b1:up	K2YALQ
b1:us	a>9VVE
b1:use	'DY@:_
b1:used	9GkE8A
b1:uw	@1BKIs
b1:v	9E4J0|
b1:va	ZBV?0T
b1:valable	6@K;,d
b1:valid	G?SB;Z
b1:validity	CFFG?a
b1:validité	BHfHE=
b1:valt	;@_BAR
b1:value	1@=FdQ
b1:van	aBQE[:
b1:vanaf	JIBH7p
b1:vence	^#c?4:
b1:vencimiento	V<G>aI
b1:venció	FC8KEj
b1:verfällt	:?oIA3
b1:verliert	IHhKE6
b1:verloopt	<;fE<F
b1:vers	959GTd
b1:versammlung	HJAN9h
b1:versato	BHMOJb
b1:versement	LS9I6W
b1:versé	7>GLFq
b1:vertrag	4Ck95K
b1:vertragsende	CEY?AN
b1:vervaldag	_0?G=Q
b1:vervaldatum	mJWGG%
b1:vervallen	2?XE=R
b1:vervalt	R@_HDG
b1:vigencia	@GQIDX
b1:vigore	KKFNHc
b1:visa	TZ?FCR
b1:visit	[D?HJS
b1:visite	CG9M=l
b1:void	1BnH:>
b1:voldoen	M>MLKW
b1:volgende	AR?I1g
b1:voluntario	'IGLKx
b1:voor	XHAH^?
b1:vor	EIW<;_
b1:voraussichtlich	=GBLFh
b1:vos	X-8G7Q
b1:vous	K3YVSJ
b1:vto	f5?KI?
b1:válida	BHhJJ9
b1:vóór	ZI?Q8J
b1:wage	V[6J9J
b1:want	aI5AKP
b1:war	[FBI:U
b1:ward	@GBNCh
b1:warranty	EHiJH9
b1:was	-A=J<~
b1:way	KH@L;e
b1:we	2k9;:T
b1:week	HB7?=r
b1:werden	Oa3F2E
b1:wet	DI@J@f
b1:weten	CHMVR<
b1:when	]g?K;7
b1:which	WJ<<dM
b1:wie	a?UU<A
b1:wieder	?JGIZM
b1:wij	SK@GHW
b1:will	TDXG7L
b1:window	XI8J<U
b1:winter	BMEMHa
b1:wird	J]O;-J
b1:with	H;)>W_
b1:withdrawal	Se>H=9
b1:withdrawn	YI^NI?
b1:without	bLDK?G
b1:wordt	[G.>3d
b1:work	4CM>Oa
b1:writ	CK9[a3
b1:written	]A=FHN
b1:wurde	:?1E>w
b1:y	JE%DOh
b1:year	N:2:?q
b1:yes	9H39Ua
b1:you	b<1K<a
b1:your	Z4U?a?
b1:yourself	gJHJ@C
b1:zahlbar	KX8><X
b1:zahlungsziel	K?FKIY
b1:zeggen	FF?g>8
b1:zeitraum	=G=JHo
b1:zijn	X?5K[B
b1:zimmer	BIINFe
b1:zone	ENKOKb
b1:zu	VB;C6[
b1:zur	BD]J7a
b1:zwar	XZXX?0
b1:{x}	SJRD8_
b1:¤	bFSECD
b1:º	@=CLFk
b1:à	4<2>Zd
b1:è	O;aDp"
b1:échue	E;CIIg
b1:échéance	k4G?:H
b1:édité	>>:HBm
b1:émis	DJFNIi
b1:émise	=HHMJj
b1:établi	HIKMBd
b1:último	EV:?Cc
b1:überwiesen	<GFNNf
b2:#	Q>UDHa
b2:%	,>h<:R
b2:.	HV>BFa
b2::	/5[KV[
b2:;	P=/]aO
b2:a	G:fIa@
b2:ab	;FUIFW
b2:abo	IIe8DO
b2:abono	9=ZE?Y
b2:abrechnungszeitraum	DMAKHe
b2:abrichthobelmaschine	bGLLK?
b2:abschlag	7dJNLO
b2:accept	QK>IaI
b2:acconto	CDNONa
b2:account	FaNE:P
b2:actual	AJgFB?
b2:addebito	DiFML7
b2:after	iD,F7G
b2:again	7BGJ_T
b2:against	WF]J@B
b2:agre	8FRC?d
b2:agreement	?JbEFC
b2:al	BR=FOa
b2:all	TGGD.a
b2:alla	H:aCEG
b2:allgemeinen	JLAJJa
b2:also	iIQR=8
b2:am	:<LFjF
b2:amount	a:EI@M
b2:an	M:V?PQ
b2:and	USvN<-
b2:annual	5C/ATe
b2:ante	a<EHHM
b2:any	@BRQZL
b2:app	LH:X]5
b2:are	^;B8AY
b2:as	<aTF:O
b2:asked	KK?G;_
b2:at	O>RDFT
b2:au	YDQ=/X
b2:aura	EaHL1Q
b2:auto	R_IcB3
b2:avant	JHZ^P4
b2:avis	><DEEn
b2:avise	=L?Id>
b2:b	a=;AMX
b2:back	3F2ENm
b2:baja	@K8Y<a
b2:balance	IT<KCW
b2:bank	Va6Aa?
b2:bar	;IIMCh
b2:be	CKX=Ja
b2:bedrag	ZL?ECO
b2:been	ZD<W+W
b2:before	IB:JAa
b2:begin	]LEMk2
b2:bei	^6KGSE
b2:betal	Ud5FB9
b2:betalen	aA:A:G
b2:betrag	eM@A9G
b2:between	9FJJUZ
b2:bij	]GT?,W
b2:bill	C<9ICt
b2:bis	=F@S0m
b2:bitte	_D0aG3
b2:bizum	kKC?88
b2:blijft	^I3I>Q
b2:bloccato	?F7F=p
b2:blood	GK?FcA
b2:boiler	X>OGKO
b2:bond	YJeLB7
b2:bonifico	L:FD?]
b2:box	^:XI@E
b2:brought	=DIK[U
b2:buchen	TfBDD*
b2:by	GaV9.[
b2:c	3aaJFI
b2:calendar	bI<K>F
b2:calendario	XdMKN.
b2:call	MB6BXU
b2:came	SH@J?Z
b2:camp	CLCL@j
b2:can	9E0=gR
b2:car	AIcM=C
b2:card	KHU:VQ
b2:cargo	?^KLML
b2:carri	?KQK>V
b2:case	4G7A[f
b2:cash	RIII=[
b2:ce	Fc<D;M
b2:certificate	HGOJ?V
b2:change	=I<JW[
b2:charg	WN<LHO
b2:charge	]NL=]=
b2:che	6_QGXB
b2:check	3SdEY=
b2:chez	>?XTHQ
b2:chf	dG9MMB
b2:chiuso	GNFHEc
b2:claim	;GFC<h
b2:clas	5D^CQE
b2:clear	tIAF:0
b2:clinic	JL>K:h
b2:clos	FB?H*n
b2:close	eL@Z@<
b2:club	LKJG@a
b2:code	XJXJ6K
b2:collect	fN9GEA
b2:collection	;=ZKFa
b2:come	CMQB%a
b2:commenc	@L]NNI
b2:committee	^JEK=K
b2:como	aJ8d@.
b2:compte	Hh>VJ<
b2:con	IT^P=G
b2:conto	IX?@4T
b2:contract	AH^7DN
b2:contrat	CKDEFf
b2:contrato	XF?<XZ
b2:contratto	DEHU>a
b2:corso	ZARA;K
b2:counter	mDDHC9
b2:cour	8CQCE^
b2:course	<G8K=s
b2:court	GG=J[U
b2:cover	8DSC:V
b2:crown	EK?Kd?
b2:cuenta	GO<C7d
b2:current	@:DDYc
b2:cut	eL>KDK
b2:d	CHHMKd
b2:d'hiver	?GUH;W
b2:da	CUSPh0
b2:dal	L;XN_A
b2:dan	DI8PaG
b2:das	jS7]09
b2:dat	VO=PJQ
b2:data	*dSF>L
b2:date	I?WEQS
b2:datum	V80?(a
b2:day	M=ARRU
b2:days	lBZ>6/
b2:dear	b?EECE
b2:debit	^O8HBT
b2:deduction	mAFKC6
b2:deel	ae:J<,
b2:del	aBaI?=
b2:delivery	<AXFa?
b2:dem	Ve)DW>
b2:den	.UUX9X
b2:deposit	]?JFRF
b2:dernière	>YXI@G
b2:derzeit	KEdGHF
b2:des	OE@BTS
b2:description	T=JFDR
b2:devi	HJ>MGe
b2:di	<BlM#W
b2:dica	9IPGYR
b2:die	K:1ONc
b2:direct	%R8AVc
b2:discount	9HfIFD
b2:dit	]BS?1T
b2:do	TA4HTU
b2:doen	;XCC0c
b2:door	8C3[4h
b2:dos	dEHL[8
b2:dossier	FL?NGe
b2:down	;K>JWT
b2:dr	ME@JOW
b2:draw	=JBL;h
b2:du	D>ZFQQ
b2:due	P/DCdF
b2:dura	CMa@@J
b2:délai	TBS^8D
b2:día	_D?CIO
b2:días	:DSC?a
b2:dürfen	TE=@^8
b2:e	L;];=S
b2:each	KF;HGZ
b2:een	@EME=g
b2:eerste	=USHXR
b2:effective	?GcGGD
b2:el	Zo;69I
b2:electricity	=G<FZc
b2:en	D9FTFa
b2:enclos	LOLN@b
b2:end	R?Z7@H
b2:ende	UDeF>;
b2:endet	[DG_?A
b2:ending	aFKKJJ
b2:ends	BL@J4g
b2:enter	BMCIEc
b2:er	aQ09LQ
b2:era	7DGKIj
b2:es	NHEPi>
b2:escrito	IK<RUP
b2:est	Y2[19T
b2:estratto	JHHLKa
b2:et	B@OH5]
b2:euro	P0AE4a
b2:even	BNBK7i
b2:every	?I;KeK
b2:exchange	DMJOFc
b2:expect	8LSJ>]
b2:expir	<GyJG&
b2:expiration	@FVIDO
b2:extra	^@@JYB
b2:f	A?LHW]
b2:facture	K;III]
b2:factuur	YF?KJL
b2:fall	XCLB8O
b2:fase	HLFNKa
b2:fattura	@CHLHt
b2:fecha	F7]N-Y
b2:fee	P=?HTQ
b2:fell	8MDLCg
b2:fin	_???:Y
b2:final	g41H:J
b2:finish	[HVD;L
b2:fino	MIAW6[
b2:fissata	@DGF]Q
b2:fixed	ZHaJ_/
b2:force	@LZI>L
b2:form	mLF[O)
b2:four	>LXBAa
b2:fr	5gLOJC
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9A9[
b2:from	OBYQY@
b2:fue	?=?KCl
b2:fund	cIJL<?
b2:fällig	YJhB&0
b2:für	<H=B:p
b2:gaat	F34DBs
b2:geb	HLEOLd
b2:geht	GJK_;K
b2:geld	aA=7a8
b2:geldig	DJI?<[
b2:general	@MHNUY
b2:gesendet	GG>G=j
b2:get	[ASF/R
b2:gets	aO8AV@
b2:gibt	BJCGPc
b2:gilt	AF]@AO
b2:give	kI7H8@
b2:given	FM=[>_
b2:go	Y7TE/O
b2:goes	H^W>2K
b2:good	UDgH7<
b2:got	PI>I<a
b2:graag	^JGHR>
b2:grati	5<N9Xa
b2:gratuita	=I2;bZ
b2:grundsteuer	f;=IBE
b2:h	aGNJ>H
b2:haben	7?59Ze
b2:had	BaGA:T
b2:half	PU;FaF
b2:hall	>G;G]Q
b2:hand	JK=K]P
b2:has	eM[D=<
b2:hasta	XHLg@?
b2:hat	CESM=c
b2:haven't	RJRQ]1
b2:hear	AK@H:m
b2:hebben	DEGNKc
b2:held	]JIN?F
b2:her	SEGI0a
b2:het	aA<JRK
b2:hire	4CWIGN
b2:his	V].BLT
b2:hold	]A0@YT
b2:home	AI9BVb
b2:hour	@NBNBf
b2:huur	F?>JGh
b2:hygienist	?IBMK]
b2:i	P]/G@P
b2:ich	UFCD9X
b2:if	Z?8B_D
b2:ihn	^OaD=7
b2:ihnen	>BHBCh
b2:ihr	RG*G;c
b2:ihre	M4@2[a
b2:ihrem	bP;FPA
b2:ihren	=IUBXQ
b2:ihrer	GC:BWU
b2:il	LI8RYM
b2:im	aD9@TM
b2:importe	ZLHD>M
b2:inspection	@B_I%X
b2:instalment	BIILJd
b2:insurance	=HE=Ii
b2:int	S?EGER
b2:interest	4D:MIp
b2:into	6I:MBq
b2:invoice	QG<KF]
b2:isn't	cLKB7K
b2:issu	MN3OKo
b2:issue	5G3JBx
b2:ist	I>^9f9
b2:it	_HWO>B
b2:it's	MAjB1=
b2:its	PAP?DR
b2:jaar	JGe?A?
b2:je	9f/>YF
b2:joint	<JTAaM
b2:junta	;EBKW[
b2:kan	8ETLVK
b2:keep	SB9BL^
b2:kindly	SMHEa:
b2:kitchen	OI6FVa
b2:km	@KFLBh
b2:know	RKFNa@
b2:komt	@JJLbB
b2:konto	3[IMMY
b2:kundennummer	GMKNKa
b2:kündigen	BM:fAC
b2:kündigung	BIOa<E
b2:la	Yb>>CM
b2:laat	BIWL[7
b2:laatste	1?bW(K
b2:landlord	_L;H;O
b2:last	A6a7"_
b2:late	=CCKCk
b2:later	SM=aIJ
b2:le	ROWSP?
b2:lease	TCEG>^
b2:leav	L8^?]E
b2:leave	O>TH.Y
b2:left	8C0KGn
b2:leistung	?GKLHe
b2:les	;9/:Vb
b2:lesson	NJ>J5Y
b2:letzte	G[;A7]
b2:letzter	P@dT;9
b2:lieu	I=ILgN
b2:lift	aJTN@@
b2:limite	mLONO5
b2:line	@H5JCl
b2:list	?KCHVX
b2:lo	NS4?;_
b2:loan	6GUL@Y
b2:loopt	7.T75]
b2:los	PFENFa
b2:läuft	?YV?AK
b2:límite	pGHLM0
b2:m	:RA<Pd
b2:made	MNDNDb
b2:mail	5FmG^*
b2:make	cICM5S
b2:mandat	9hYA>9
b2:me	kG4RQ'
b2:meet	1JELiA
b2:member	@C?IDi
b2:membership	<EY@ET
b2:mensualité	6RJIFZ
b2:met	WF<GCZ
b2:meter	CH=H:r
b2:minimum	^J^LL:
b2:mir	aE;XAB
b2:mit	[6NE4V
b2:mme	4<;IDp
b2:mois	RSQ5?X
b2:money	rJ<FC4
b2:montant	T]KJI=
b2:month	TVA:ZJ
b2:monthly	aI<F=G
b2:mot	<IKWRN
b2:move	AGNI2d
b2:moved	7FTEZT
b2:mr	OE/FXV
b2:mrs	AH6GQa
b2:muss	VK;^>I
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5XWB
b2:müssen	?HWN:X
b2:n	658KF~
b2:nach	[G<JZC
b2:nada	9cRS@?
b2:name	]KQMa8
b2:nd	m2DKC<
b2:need	UJ5@UR
b2:net	mDDIA7
b2:netto	aGDGCC
b2:neuer	EPIM>d
b2:new	>cTB+M
b2:next	ODa=S=
b2:nicht	JV*_8S
b2:niet	X83S>Z
b2:no	J@NUIT
b2:noch	6Kf?.N
b2:nog	@F4Q_O
b2:noi	QW?[6S
b2:non	WA@X=P
b2:nos	=@4E=t
b2:not	>?Y-SY
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	RD@I?c
b2:nous	GFN[P8
b2:now	_FUAN@
b2:nr	U@8KGU
b2:number	]LGN2Q
b2:nur	YJI]/K
b2:nächste	IFY>%_
b2:nächster	1BJJbL
b2:o	WFKP=M
b2:obra	BH_G7O
b2:off	Q9E[UM
b2:offer	EG=K?j
b2:office	MF5<Q_
b2:ohne	SF8N@]
b2:old	PFKG<a
b2:on	SJ8RL[
b2:one	aOTAJC
b2:only	7JREVR
b2:ons	9I3[XC
b2:onze	^A9E:X
b2:op	7NL@Ke
b2:opzeggen	DK=h=?
b2:or	UMY9XB
b2:order	/^GIKT
b2:ordinaria	[FEJk0
b2:ore	;@gAAF
b2:original	?KEMEe
b2:other	LF>E3f
b2:out	X67?+a
b2:ouvert	MMDMFa
b2:owe	OF>LC[
b2:own	>LHHPZ
b2:p	9FJIf?
b2:paga	wCDGD.
b2:pagabile	kK;C?5
b2:pagamento	:]?DA^
b2:pagar	Y^EDC2
b2:pagare	gJHHC?
b2:pagata	_L>GCI
b2:page	>KENNe
b2:pago	<]LKL]
b2:paid	_DWB?F
b2:paie	@aONMD
b2:par	G^5R?O
b2:para	FF7YbF
b2:parent	ADQEJa
b2:parish	UKGI@W
b2:park	8J?FFm
b2:pas	[@/T8Z
b2:pass	BKdGCD
b2:past	_I;KFS
b2:pay	N;AF=a
b2:payable	BbIKKK
b2:payer	U8>A?V
b2:payment	LS7F?Y
b2:pension	QA=L?_
b2:per	R[OK9J
b2:period	FDK^=T
b2:periodo	7@CHDu
b2:permanencia	AJgJJ=
b2:pick	:I8G_W
b2:più	NA9aa:
b2:place	6JSGXN
b2:plan	68H8Va
b2:plazo	l92@8O
b2:please	^FTR7U
b2:plus	NBaUP?
b2:pm	FJ;]XD
b2:poli	O=@IFe
b2:policy	6?PDAa
b2:polizza	?GRK?Y
b2:poll	@LFL;g
b2:por	HW4A?_
b2:post	IH;JOa
b2:pour	UGMQd/
b2:prei	DI9G>i
b2:premium	VCgLK:
b2:prend	>EfGBA
b2:present	EHdJIA
b2:previou	FLELMa
b2:previsto	@aIKKP
b2:pric	FL6IFk
b2:price	B4QF6a
b2:prima	>GPGN^
b2:print	@KAM[P
b2:prochain	Sa5;_8
b2:prochaine	bLA@BM
b2:prossima	e9EL<S
b2:prossimo	:7GJ@l
b2:prélèvement	4oDIH3
b2:próxima	M(QB_G
b2:próximo	HU.A9b
b2:période	HI@KKg
b2:r	T.1H9Y
b2:rabi	9=ACaK
b2:ran	DM;NKg
b2:rata	W9BDAU
b2:rate	??CIGe
b2:rd	NB<LH]
b2:reach	eB?HLE
b2:read	FLBL?h
b2:receipt	>KGLM^
b2:receiv	'GHIB~
b2:recibo	3<GHFl
b2:record	@KBMGc
b2:register	]>]M9E
b2:registration	_LhJI0
b2:reiseversicherung	FEV@CQ
b2:reken	^W@C=B
b2:relevé	FELMBb
b2:remain	KBh<N6
b2:rendez	8BIJV[
b2:rendre	@KGGg<
b2:rendu	=FHLKi
b2:renew	53XR@Z
b2:renewal	IVSL9L
b2:rent	eB8KT?
b2:renueva	J97FLk
b2:report	GM@LJ^
b2:resident	EK_V??
b2:resta	;KEEEh
b2:reste	7H@aWH
b2:return	4GVF[L
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J5l
b2:round	FI@KK_
b2:rs	d@DI=C
b2:run	)BbGXM
b2:runs	X@UD@N
b2:règlement	eIIGI>
b2:régler	dEBD6H
b2:résiliation	8B9j?B
b2:s	2CoF65
b2:saldare	eMJJC?
b2:saldo	d?EIJ@
b2:sale	BC1EXe
b2:sans	aE1Q[4
b2:sarà	S96CSZ
b2:saving	O_=MGK
b2:say	-C/Zl@
b2:says	YFDJ<U
b2:scadenza	>Tm<B7
b2:school	[E6E7]
b2:schrijven	JaDF<J
b2:se	AJ]<1Y
b2:season	4JSI<h
b2:second	OC?H4a
b2:see	SH9K8X
b2:seguro	BHFMLa
b2:semestre	5BTLFf
b2:send	]D0C?a
b2:sera	<iGA/M
b2:seront	4B[HXN
b2:service	<;cB)V
b2:session	AK?NAm
b2:set	E:CJDf
b2:settle	oK:C;5
b2:settlement	iJDJA8
b2:shop	YI=L<b
b2:should	NC6G0a
b2:show	CKBOEg
b2:shut	4JaK>H
b2:si	LHX"HV
b2:sich	CL<AgC
b2:sie	U?G?cF
b2:sign	1F-RLk
b2:signé	@Lb<^1
b2:sin	cDRCAD
b2:sind	^J?C;R
b2:slip	ENUEa;
b2:so	LA<G7f
b2:solde	d:CHFI
b2:somme	aFGDCH
b2:son	6ChDEL
b2:sono	IIBHHb
b2:sort	gNEKD<
b2:spend	8K[CKP
b2:spring	eI?JCM
b2:st	f6XI^3
b2:staat	_eBJ35
b2:stand	FI]J=T
b2:start	RBcFa6
b2:stata	E@FMGg
b2:statement	6KELGw
b2:station	?L?FZW
b2:stato	C@EJAg
b2:stay	8HEF<e
b2:still	nB@HB;
b2:stop	<EUc<C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	?KANFe
b2:studio	DDKSGb
b2:su	]R=@.P
b2:subscription	>d]AI4
b2:such	TJ8HA_
b2:summer	eI5Fb:
b2:sunday	TKEL;a
b2:suo	CdYJ?=
b2:t	2@R^-T
b2:tagen	FI<IFb
b2:take	i96B9N
b2:taken	Jg4LAM
b2:taller	/G@JR^
b2:tard	_MCEa4
b2:tardar	bKHX=;
b2:tarif	CE=LBf
b2:tarjeta	;cGEAK
b2:tax	RBRF>R
b2:te	YNSa>C
b2:teil	j=<C>9
b2:teilen	O=BGJZ
b2:tell	7H5_a(
b2:tempo	ZG5>UL
b2:ten	W:HSa>
b2:tenancy	HL8NLj
b2:term	F>[>JP
b2:termijn	aa5E<G
b2:termin	jA2EK>
b2:termine	cI8Qa0
b2:terminplan	:HIKHh
b2:test	7ATF[D
b2:text	=J7UQW
b2:than	QK<>a@
b2:that	KDJaf5
b2:their	KI<AV[
b2:them	SJTH;Q
b2:then	aF?KYS
b2:these	^@aNM4
b2:they	@JcK;G
b2:this	V4IVRL
b2:thursday	6I6J1t
b2:ticket	EMRN:X
b2:tiene	cI:Z=O
b2:till	QFZF3F
b2:time	^H?AGN
b2:top	@[aG>I
b2:total	A%;CAl
b2:transfer	IJaNLI
b2:trial	AHFGJa
b2:trim	EKKNGa
b2:trimestre	IF>GaI
b2:trip	FL3MEn
b2:troi	D6DJHe
b2:tu	7g;JYC
b2:turn	6M;G;p
b2:tussen	=@>IcK
b2:two	:=c:[G
b2:u	a4&b6S
b2:uiterste	F>=_FW
b2:ultimo	b<.;3Z
b2:um	qIJF=2
b2:un	^G;8:a
b2:und	NSRT1S
b2:une	@aPKCL
b2:unit	M?0HXY
b2:uns	2AS[HW
b2:unser	IHIJGa
b2:until	1GNI4]
b2:up	VAS?.Q
b2:us	.CSXAm
b2:use	0EsC/;
b2:used	>FXMLX
b2:uw	"VJGQa
b2:va	MEa:LG
b2:valable	JKmIE3
b2:vale	=JbC/I
b2:valid	=FTCWM
b2:valida	XJYH?D
b2:validity	AHqH@1
b2:valido	;HUC=U
b2:van	"0aB#_
b2:vencimiento	6.iHBJ
b2:verrà	@c=FV=
b2:versement	=9CIBj
b2:verser	bILKF@
b2:vervaldag	0bQMFM
b2:verwachten	aDKL[6
b2:via	:RCI>b
b2:vigencia	?DNFAa
b2:vigor	>JgIA>
b2:virement	]=HDFJ
b2:visit	>GMJaI
b2:visita	@ERG7d
b2:volgende	aO=DPC
b2:vom	:JZD7W
b2:von	WKUJ@I
b2:votre	4eIO.P
b2:vous	c;'?i.
b2:válida	@KXC@R
b2:válido	CMHD@_
b2:vóór	[DYH8G
b2:want	SG@?[J
b2:was	EA9JHo
b2:wasser	II@LGd
b2:water	SIQJ@Y
b2:we'll	d6UI8H
b2:week	_<OEa;
b2:wenn	FENY9U
b2:went	?A9LIk
b2:were	LF7I>c
b2:when	WKEN@X
b2:which	[W.HYO
b2:who	7L>KSd
b2:wie	LGF8VW
b2:wij	>?>>aT
b2:will	JKH?aR
b2:wind	>J[KCL
b2:winter	FMINGa
b2:wird	8[,?Q^
b2:with	><T=Ge
b2:withdrawal	W>>EaC
b2:without	aIC=RJ
b2:wordt	9a?HSH
b2:work	=HFHaO
b2:written	;M<^WH
b2:x	BMIOLc
b2:y	FXcZO3
b2:year	>AaC<M
b2:yearly	@EANIi
b2:you	X?EWNN
b2:you're	:F<EUf
b2:your	UU:B9b
b2:zahlen	]F?G@N
b2:zahlung	HECDAa
b2:zahlungsplan	hFMML9
b2:zeitraum	@MBMJe
b2:zijn	LF=^:W
b2:zone	?J@LEe
b2:zu	_DWFB@
b2:zum	]D2gV<
b2:zwar	[H6L@R
b2:{x}	VX@<PM
b2:¤	TD9C@g
b2:à	8OONNZ
b2:ça	_HUFF?
b2:è	09%@Up
b2:échéance	h/_FE8
b2:était	5H=KGn
b2:été	@96TDo
b2:última	?CS;5a
b2:über	AHaJBD
b2:überweisung	VLHH>U
b:!	MYA=_G
b:%	TDd>-J
b:;	XZ>7cA
b:?	/X1XUa
b:aa	9EIMDd
b:aan	TD<RNU
b:aangifte	KB6CT[
b:aankomst	>A8HeA
b:aanslag	KB=C8b
b:aanvraag	]FU?O@
b:aanvullende	==T:BY
b:ab	BTAB@e
b:abbiamo	>D>F?k
b:abbonamento	?7T86Z
b:abbuchung	a_B;:&
b:abc	<EZJFM
b:abende	6IAG6l
b:abgebucht	?dCHJF
b:abgeholt	AG=MDn
b:abgelesen	;EDKHo
b:abgeschlossen	@JWJ?T
b:ablauf	K;^>2H
b:able	UL]D9E
b:ablesung	@<9J8o
b:abo	<DtB4C
b:abona	pG::8D
b:abonado	:E=LKl
b:abonar	dC:@BF
b:abonará	K4>@4f
b:abone	aGH@:K
b:abonnement	G>RP1]
b:abono	22r<6S
b:about	2HI=da
b:above	_C[?.H
b:abre	3DRD8b
b:abrechnung	8HALGo
b:abrechnungszeitraum	?I8ICq
b:abri	;LA=k8
b:abrichthobelmaschine	bGLLK?
b:abroad	VI=CaW
b:abschnitt	BK<E^T
b:acaba	O8x:/'
b:accept	P8Oac/
b:acces	5Eq;55
b:accesso	MOEM6m
b:accident	4F?FCn
b:acconto	:;LIKk
b:accord	>FAEdO
b:account	]T:J=S
b:accreditata	6?CG@k
b:accreditato	8>?B>q
b:accredito	>6@I8s
b:acct	E^@NIN
b:ach	5GFNHp
b:acheté	GJENJc
b:acompt	vJCJD(
b:acompte	L=GJI]
b:acquitter	nHFED5
b:acros	gI;JD@
b:action	9_=J8Z
b:active	??_F?K
b:activity	@L;LGl
b:actual	6;V=9b
b:acuerdo	=JDCaW
b:ad	FD9b>W
b:add	]F=LTF
b:addebitata	?Z<J@S
b:addebito	*n1?8C
b:added	3P3H7p
b:addres	2CLAEi
b:adeyemi	>h:E]<
b:adhérent	IKDMHb
b:adhésion	D@FMUZ
b:adjust	HNFNBb
b:admission	SG:A8f
b:admit	6CcH6M
b:admitt	II?K>j
b:adult	DF_I<J
b:advance	]?7I?P
b:af	AheFL(
b:afgegeven	CC8H@k
b:afgesloten	aE1BZE
b:afreken	CM>MFg
b:afschrijv	0x>DA.
b:afspraak	CF?Bq/
b:after	W@]8:N
b:again	N=GAOa
b:against	UEXI?K
b:age	?I9H?j
b:agenc	CFAK<i
b:agent	FEABMc
b:agm	KC4A-i
b:agre	VKa@3H
b:agreement	7F^UCP
b:agua	Y84H>n
b:ah	<FI@VZ
b:ahead	fB1DIL
b:ahorro	/W@E?f
b:aid	/>_@^J
b:airline	@M?JDd
b:airport	?J:MAi
b:alarm	?JI=T]
b:algemene	JB@JGg
b:alla	;Wa>MJ
b:alle	>>L9Bd
b:alleen	=G]QIC
b:allegato	dG7@OF
b:allen	?NDJ@^
b:allgemeinen	IL?GDe
b:allo	7?_K^@
b:allotment	RI[I?K
b:allow	NAXE1O
b:allowance	;KELNh
b:almacén	BFDNAf
b:almansa	bGLLL?
b:aloi	?AEG@j
b:along	TEEK8[
b:already	@I=OKi
b:als	nRUME/
b:also	QJSPZ<
b:alta	9==I>o
b:alter	CIKNJa
b:altri	QZZC7H
b:amend	IL?NIe
b:amende	nLGJM5
b:amount	cI8E;N
b:an	CF<EZb
b:anche	4@BZKa
b:ancora	D<a0OM
b:and	QK[C^@
b:ander	/TESOZ
b:anderen	<g6C>P
b:anfrage	MNENHb
b:angebot	;F<AU^
b:animal	GGJLDa
b:anmeldung	7G1<lJ
b:anneli	9B>J<s
b:anni	EGiJ[5
b:anno	6PSaPC
b:annual	H9D;dO
b:annuale	C:MW>W
b:annuel	>SeJA<
b:annuelle	LMP:JU
b:annulée	ELCEId
b:année	7<X>YO
b:another	T9^PN@
b:anreise	7?8HfB
b:ans	,=a<VE
b:answer	;F3:Fk
b:ante	b1IWb-
b:anterior	8ALJFi
b:antigüedad	=H>DaX
b:antiviru	FMaKCI
b:antrag	LE[6ZH
b:anträge	AK?FcE
b:anual	FJh9N>
b:anualidad	BVYP@E
b:anulada	>B56@q
b:any	P:CLbK
b:anyone	NL@?dI
b:anyth	eQL;^1
b:anzahlung	K<@E7a
b:apertura	@J=HYY
b:apk	88aE<K
b:app	M?I_Y8
b:appeal	A<37qC
b:appear	EJ9KRZ
b:appel	aB>W>C
b:appli	NCYF?P
b:applicable	IG?NLf
b:applicant	8MALBi
b:application	OD)<Pe
b:apply	>G,A_a
b:appointment	0;TFYQ
b:approv	H<ICSa
b:approval	?JbL>E
b:approvato	DJFMAg
b:apr	d@JE8C
b:apre	GA;<8n
b:aprè	>4h[0=
b:apt	=O>NJl
b:arbeiten	BKGLAh
b:arbeitsverhältni	HNcMG?
b:are	^<MHPI
b:area	LLHOGa
b:arequipa	?E>KDm
b:around	?7GC+r
b:arrangement	ZEWI=K
b:arrear	885@<r
b:arrendamiento	LMgNM9
b:arriendo	DKiJH@
b:arriv	PA,A+v
b:arriva	AAa=3Z
b:arrival	1:,Dk>
b:arrive	O6a;6Y
b:arrivera	?@XHC^
b:arrivo	@@=Hh;
b:arrivée	@@6GaH
b:arrêter	AL;j8=
b:arrêté	FJ:JDk
b:art	==F<]Z
b:as	LPbC=M
b:ascensor	XBIE:U
b:ask	O@J7dB
b:asked	R=;L+a
b:asking	>K>@9j
b:asks	^G;YBF
b:assemblée	BI@GZL
b:assess	6D>KDo
b:assessment	MD+9cS
b:assistenza	JKFL?a
b:association	:JDKaS
b:assurance	B?FU<a
b:at	^BF@TQ
b:atelier	FKSJb?
b:atención	<ACKFl
b:attend	C=)>aZ
b:attendiamo	h@IJK8
b:attendu	pBCDZ-
b:attestation	:=NHC_
b:attiva	<EZ9=_
b:attorney	MMcLJ@
b:auch	<Fa><]
b:auction	3I;L:w
b:auf	J9aPAK
b:aufhören	FMMa<C
b:aufnahme	LMAOLc
b:auftrag	ZAN99[
b:aunt	ZN;NLX
b:aura	4^=GMU
b:aus	#RdM4[
b:ausgabe	::OJ@_
b:ausgeführt	=E?MHl
b:ausgestellt	>EGI<r
b:ausgleich	^]C@7<
b:aussi	KB[G=a
b:australia	BMOK?b
b:austritt	9CDe8S
b:auswei	>HiGN9
b:auszahlung	"01C8~
b:auszug	JJAIHe
b:author	HKBM7m
b:authority	YM^LO=
b:auto	RUOi76
b:autolettura	=H7Kh@
b:automatic	2g5DAN
b:automatically	BP@SDa
b:automatico	A]9RAO
b:automática	A92VGi
b:automático	6mHMG6
b:autopay	*rHE>8
b:autumn	I=T]5R
b:aux	6VT8=]
b:available	Q<Q@=V
b:avant	X1M]W:
b:avec	j<G5]9
b:avenue	IMJOBf
b:avez	U:HLSK
b:avis	389^<d
b:avise	9K>Pc:
b:aviso	B:&g1a
b:avoid	PC8c6R
b:avoir	RA>]BN
b:avon	@A;F:q
b:avvisa	MKCLBd
b:avviso	3[3AA]
b:avíseno	8L;fR9
b:award	G@ME-^
b:away	E3S<<b
b:año	QFMc3C
b:años	EEgECA
b:b	D1b<NJ
b:baby	?@/FEq
b:back	4HL=hT
b:badge	7;n>=D
b:bag	6HeES?
b:bail	/?XN9U
b:baja	#:Wu";
b:balance	RDWH9W
b:ballot	*I0FiK
b:bancaire	ULZG@O
b:banco	JaB?RD
b:bancomat	CJJNMb
b:bancontact	;W?IBa
b:bank	P^-<IV
b:banque	KM;FCa
b:bar	SE/BKa
b:barca	:EcV8=
b:barcode	1L=NAr
b:bari	DF?K=k
b:barn	?LHMCa
b:based	cK6NH]
b:basta	e4Pl*+
b:bath	>K]L?T
b:bay	=H?VZV
b:beach	CJUM@a
b:bear	^J:L[C
b:beat	>F=LCn
b:because	W>XF:J
b:becom	aHNMJK
b:bedingungen	HH?ZBa
b:bedrag	]J6?:X
b:bee	NL>Jd>
b:before	T<OJQM
b:befristet	7CY=2S
b:began	3C0F?z
b:begin	??KDTY
b:beginnen	^UFIW>
b:beginnt	AGJF9b
b:begint	C@>FeC
b:begleichen	k@CA9E
b:begun	XHZI?E
b:behandel	@EHMHh
b:behandlung	9J=LEq
b:behind	KBa@TJ
b:bei	ZUW?W8
b:beim	OZ9AEW
b:being	O4MV)Z
b:beitrag	MO9E;]
b:beitragsrechnung	7>?F?m
b:bekommen	IC?@WX
b:bel	=L9bEO
b:belastung	8m>G@5
b:bell	]H:H8Q
b:bellinzona	SH=LC^
b:below	?Y7aXL
b:benefit	N:cF9K
b:bent	3^A:YP
b:bereit	:AKE=h
b:berth	mDFW@<
b:bescheid	WB.:aW
b:besprochen	D<aDYI
b:besteld	CC<L:p
b:bestell	FBEJCd
b:bestellen	<F:7ZY
b:bestellt	JB;H;e
b:bestellung	JMJOJa
b:bestätigen	@E[COO
b:betaal	~E?=3&
b:betaald	R7Q6.[
b:betaaldatum	QL9=>T
b:betaalt	hd6@50
b:betaaltermijn	_97EFK
b:betal	S_Z:%@
b:betalen	Y5M:AO
b:betrag	Ng::3O
b:betreff	>EAIAg
b:betriebsferien	GL=JDf
b:betriebskostenabrechnung	HJEMHf
b:between	>F9IOn
b:beurt	4;=H^M
b:beyond	7G_F4M
b:bezahlt	06RFAj
b:bezwaar	/I98aT
b:biblioteca	BK>F@i
b:bicycle	:JGJ[W
b:bien	i84@3I
b:bijdrage	_:AFEI
b:bike	C@ZFb@
b:bill	dG>H6U
b:bin	7CTHPS
b:binnen	g1O5S;
b:bins	<@3J?r
b:birch	BMHONc
b:bird	3D6KZj
b:birth	JMFNKi
b:birthday	NKOK>W
b:bis	N7RRVK
b:biscuit	EAWJ@]
b:biscuit's	:I9KBm
b:bisher	KL:KJg
b:bit	c;aMG7
b:bitte	^A@Qe*
b:bitten	ZDB>a=
b:bizum	rI@862
b:bleiben	7D_>/]
b:bleibt	8HI@De
b:blijft	VMZR,F
b:bloccato	>RLEKW
b:block	*DaGUL
b:blood	9C4B_R
b:board	F<.BdV
b:body	DJ:G]S
b:boete	AEFKDe
b:boiler	E8KBFa
b:bollettino	j=7FC?
b:bollo	4:e?:^
b:bolzano	=D@MFf
b:bon	1?T6m<
b:bond	I5[H9T
b:bonifico	a%36,U
b:bonu	8DQBZT
b:book	U=A>Ka
b:booking	@L?LVT
b:booster	.;2CoJ
b:borgo	FIEKCc
b:born	CI?JEp
b:borrow	[Ga@??
b:both	tE?EO4
b:bottl	=K=HUa
b:bought	K=:F9h
b:bourse	7GJKIj
b:bowl	NKVE:X
b:box	?>]YGP
b:boxe	2B>H]W
b:boîte	UV1@TV
b:branch	EA+DWh
b:brauchen	R=Q_V0
b:break	FBPSk7
b:breakdown	6F[JKO
b:breakfast	UJ8LNT
b:bremen	DMGNEd
b:brest	IJAMDe
b:bridge	8DHI<d
b:brief	1?NMOd
b:bring	p;"9CN
b:broadband	AaLH7Y
b:broker	[;=EbA
b:brought	QB=IXS
b:buchen	_lBCC"
b:budget	>JBNFq
b:build	TAPF:Q
b:builder	ML/C<k
b:bulletin	O>9HJ]
b:bureau	eGAE9N
b:bureaux	FJ>U@b
b:burgo	FM>=Di
b:burn	ILIN>f
b:bursary	ELFLAb
b:burst	BKCM>j
b:bus	I6E:Jc
b:buse	CJIJ?a
b:busines	VAQB:P
b:but	dDK1IL
b:buy	3G/B>v
b:buyer	YD7JaF
b:by	[D?JaL
b:c	MIR7BW
b:c'est	iSa^3(
b:c'è	:I=C:j
b:cabin	@L^MJV
b:cabinet	M]SEU<
b:caduca	16qA5>
b:caducidad	;;c@BH
b:café	VI@G?W
b:caisse	Qc4ET>
b:caja	Ib3=4R
b:cake	QI8L;d
b:caldaia	AKZ@HX
b:caldera	KKDKGa
b:calendar	dA/ASE
b:calendario	SaAG@=
b:calendrier	;GDK>l
b:call	dDOW>D
b:calle	AGQH=a
b:cambia	;TFX@X
b:came	>@2H8w
b:camera	DK@M9k
b:camp	1@-BhH
b:can	Q=GJRV
b:can't	7<d-[L
b:canada	H>^;6Q
b:cancel	/?AhY=
b:cancela	JIU[B;
b:cancelación	B>a8g1
b:cancelado	UB27@e
b:cancelar	^HASL5
b:cancell	H;PR>Z
b:cancellation	H@/dPJ
b:cannot	aK]I6@
b:canone	Hd.A1R
b:cantidad	aBFKCM
b:cantine	ZE:>:X
b:caparra	STEG;O
b:capital	1P9HFf
b:car	89aKHS
b:care	ECd<MK
b:carga	6j:G=C
b:cargará	WR@E?H
b:cargo	Ca;SOE
b:carnaval	JJINDd
b:carnevale	EI:JQY
b:carol	AKEE=f
b:carpet	>N9KTa
b:carri	EO;7Wc
b:carry	PDJg2H
b:cars	CK5JaJ
b:carta	"ma:"H
b:carte	QIU/CW
b:cas	ELV;_O
b:casa	1DE;iS
b:case	H7=eBT
b:cash	m:<@<A
b:cashier	]K>L8Z
b:caso	@ZM98[
b:cassa	aBN>^9
b:castle	CLaJ?L
b:causa	BAEF;l
b:ceas	<CuF?-
b:cease	4@yI9)
b:celle	=EaIAK
b:cemetery	FGFIBa
b:cent	@N[NET
b:central	<JYV[=
b:centrale	ACaB5P
b:centre	FID=Qa
b:centro	8AOBN[
b:ceremony	>K@MUW
b:cerrada	>I?J?n
b:cerrado	9D8D7r
b:cerramo	_G=LAL
b:certificado	?GXZ:M
b:certificate	+A_=JU
b:certificato	:FaH1Y
b:certify	<ITLG^
b:cesserà	>AYD;P
b:cette	PDQ_.Q
b:chacun	CfDIC>
b:chair	OC8HRT
b:chang	@;<7e^
b:change	"7G/xB
b:chaque	6a4?]U
b:charg	Lc"T7V
b:charge	dS8DIH
b:chat	=DAE[]
b:che	F^@LJT
b:check	MEO:OT
b:chequ	Pc?FDB
b:cheque	hJ.9EJ
b:chez	-9IF]U
b:chf	f*<;4Q
b:chi	6;ITEc
b:chiediamo	lGBEM0
b:child	aA9RGJ
b:childcare	ENdMBA
b:children	EKML@]
b:chimney	:LE?@j
b:chiude	=?jD<=
b:chiusa	8J6G8v
b:chiuso	<H9D9u
b:chiusura	@F8J;q
b:choir	KG]H:R
b:choose	*BQ9n:
b:christma	NX.A)_
b:church	PC;I>Z
b:chèque	iP=:/H
b:ci	BJ6JeL
b:ciclo	HLaJGE
b:cierra	L3a<.S
b:cinco	9?cE=F
b:cita	6>=DUY
b:city	OE7L8h
b:civil	BK_L>G
b:claim	9J":_h
b:clas	88Y9MU
b:class	_I6I9X
b:classe	?I?L[T
b:clean	EBEJ5h
b:clear	q;=:=B
b:clearance	9HJH@a
b:clerk	ZI>C/^
b:client	]@(^0N
b:cliente	^=>UKI
b:clinic	0EDEaR
b:clock	JL9I^M
b:clos	X;NACY
b:close	H6Wi[6
b:cloud	;AiC4B
b:club	?9aU6Y
b:clubhouse	TJ=L_I
b:co	R<VDVD
b:coach	R@4AN[
b:cobertura	I:oA;=
b:cobro	S^>B:C
b:coche	;BCMJi
b:code	8;IGaS
b:codice	@DOHC_
b:colette	:kFKW4
b:colin	CG:I2l
b:collect	Mp"@Y9
b:collecte	>GCL5q
b:collection	aT7C1O
b:college	^F^K;>
b:colonia	9@4I:t
b:com	N<X9PM
b:come	WXQ;AL
b:coming	KTBB=[
b:comme	>aCCYV
b:commenc	0BWF=Y
b:commence	9H6GW_
b:commencement	EF?L9r
b:comment	0H0:vC
b:commission	:C@HBj
b:committee	QF6:WS
b:communication	[ICH@S
b:community	8IFI[U
b:como	UV<d*F
b:company	@_7E3b
b:complaint	NG;I9f
b:complet	.?aH5Z
b:complete	QIH=aC
b:completion	XC6H?U
b:compra	5>V@9b
b:compt	lC<F>:
b:compte	Va(UAD
b:compter	K7ED:n
b:compteur	FF?A^O
b:comune	4<1:Qm
b:comunica	FMM]>S
b:comunidad	QYXJ@J
b:con	^<QJJJ
b:concedida	6@MKFh
b:concepto	:DHKJl
b:concert	@@4EBk
b:concessione	9EnC38
b:concierto	IIHKc@
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D=lFA6
b:condicion	>Ja?YB
b:condition	C@X>KU
b:condizioni	YY8FIX
b:condomino	T@FGFQ
b:confermiamo	JD[J_:
b:conferr	@I<M>k
b:confidential	DG:JAk
b:confirm	AD&Daa
b:confirmamo	FEVIaB
b:confirmation	;D?E<k
b:conforme	?K=AaO
b:conguaglio	GJINKc
b:congé	)AlL/L
b:consegna	BG@HM]
b:consegnato	9FXK9a
b:conseil	IIKM5l
b:consent	7K[@cE
b:consommation	HKGOMd
b:constaté	aCHKAK
b:consultation	IE6I:j
b:consumi	?HBNIm
b:consumo	C<PMHe
b:contant	:ECNEm
b:contatore	9ID>_S
b:conteggio	VE6LDe
b:content	2EMISa
b:contest	]O>JDa
b:continue	YCYNV3
b:conto	.j,3HR
b:contract	9BaF>T
b:contractor	8M;B6j
b:contrario	DZMD8V
b:contrat	K4X@4Y
b:contrato	N7aG@L
b:contratto	0RaKDO
b:contre	;[hC96
b:contribution	]@/D7U
b:contributo	@FIMFf
b:controllo	A56<]R
b:contrôle	2=i7Q@
b:copertura	R;^N(H
b:copi	HH/BfP
b:copia	@G@JaX
b:copie	:GKD[U
b:copper	^KVKa3
b:copy	3CLAW[
b:corn	>MINDg
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J=FlB
b:corrente	C]bE:C
b:correo	PI5fCO
b:corso	S4c7"G
b:corte	HA=G:n
b:cosa	[cXAV(
b:cost	cJ,DNJ
b:costo	@YYD:N
b:cotisation	E]4C=a
b:could	nA%=CL
b:council	2?L@,w
b:count	]=2BMQ
b:counter	a;CAU@
b:country	DMcJC?
b:county	WEIJ;Y
b:coupon	W@'FDo
b:coupure	XFBE:_
b:coupée	=H>L?o
b:cour	Y<a>MD
b:courier	5E=I:o
b:courrier	3>Bg;]
b:cours	7HQHYS
b:course	/@BEPk
b:court	K:X;WP
b:couverture	@AjF5;
b:cover	H>dB@L
b:coverage	:>f=S@
b:crat	<J3aYD
b:credit	K3UEAa
b:credito	H_EF=T
b:cros	;LTLEY
b:cross	AIELCg
b:crouch	JKDNIc
b:crown	.BVHaD
b:crédit	EDKKHe
b:crédito	<^8JaD
b:cs	BLDLIg
b:cubierta	:FfB9B
b:cubre	9>uA9/
b:cuenta	Oo%7HE
b:cumple	IGhDH>
b:cuota	_cGA:<
b:current	D;bCLJ
b:curso	-@aCWH
b:customer	JRaJ@G
b:cut	j>*@NJ
b:cycle	=E;IGj
b:d	8:[B1[
b:d'assurance	G>dHBE
b:d'auto	;LA=k8
b:d'effet	GH;LFl
b:d'envoi	<IEJ?j
b:d'essai	DHIMLa
b:d'expiration	=DWIEO
b:d'hiver	=FVG9Z
b:d'ici	g)>WS;
b:d'identité	BI]Fa0
b:d'inverno	<EKKeA
b:d'un	U>>TWQ
b:d'échéance	WaPIE=
b:da	LJLEaD
b:daarom	XFaH?J
b:dafür	SF3VQM
b:dag	?TYTIH
b:dagen	aAaD?;
b:dagteken	AF@LCr
b:dai	6c4Ba?
b:dal	<[CRB[
b:dall	CJ@G:j
b:dalla	9f-C4V
b:dalle	@EUOET
b:dan	/6V_RG
b:danach	?_QX9G
b:dance	BGBICf
b:dankend	F@ILL^
b:dann	FN<ba9
b:dans	X5T[;I
b:darauf	EKDcBJ
b:darin	8K>DAk
b:das	JO^R7N
b:dass	CE4AaS
b:dat	F^Sa8H
b:data	EcA@8Y
b:dated	IEAG?o
b:datum	F?6JZZ
b:daté	=JONMe
b:dauert	AJfD=I
b:daughter	NF:KAc
b:day	P@DCWW
b:days	bEQ<?F
b:dazu	DFAHfC
b:dd	Y@<J<a
b:dead	1GcL:I
b:deadline	U3)Jj;
b:deal	9:V@5^
b:dear	QLT=DQ
b:debe	b9QX+B
b:deberá	gECT<7
b:debit	X{+>:,
b:debito	]><LCN
b:debt	cH:IDG
b:dec	@JGNBh
b:december	;?CLGm
b:decide	@L7?7l
b:decir	?IQW7U
b:decision	.I<?Nk
b:declan	UGE?JZ
b:declaration	;DRDdK
b:decorrenza	7=bA2L
b:deduct	Oe=KDF
b:deductible	BLDNMd
b:deduction	d72B0H
b:deed	3F@@Fk
b:deel	Yd:H;1
b:degree	>I7F^a
b:dei	Ka*:XL
b:dein	<HRA8b
b:deine	=CD7@j
b:deinen	<Q<CEd
b:del	A?QHT]
b:delinquent	k<1FAA
b:deliver	8A0CU_
b:deliveri	?K;K?j
b:delivery	C8M@SW
b:della	ARPV;Z
b:delle	B89AfM
b:dello	[KaH<J
b:dem	JZN4BW
b:demand	]E;G;Q
b:demande	CD7@Ta
b:demandé	CJIIIa
b:den	KPa<WE
b:dental	9GZC/_
b:depart	;J;LbF
b:department	7a3EQP
b:departure	;C:KO_
b:deposit	a@7B>W
b:deposito	GIILDa
b:depot	NM=KO_
b:depui	I@,S.u
b:depósito	18eF;S
b:derecho	BD[J?N
b:dernier	=5OY@Z
b:dernière	ORVD4L
b:derrama	la4G?)
b:derzeit	KEgEGD
b:des	P4;I]W
b:description	N>HHFa
b:descuento	WPBC;X
b:desde	AHBR7l
b:desea	FN?W?U
b:deshalb	ZKaA8>
b:desidera	;JaJNM
b:desk	aBPYL?
b:detail	B>[D^J
b:detalle	3[A@aF
b:deux	Q6fRBA
b:deuxième	P^=JAH
b:deve	]QT^;?
b:development	>LaKBR
b:devez	^G?a<7
b:devi	<B0H^a
b:devic	=BP[AO
b:devolución	MA:E]L
b:devolver	8E;Aq6
b:devolveremo	.BHD>s
b:devuelto	/0BLF~
b:deze	[=DQVJ
b:dica	4FJ^N@
b:dicembre	I]=D=M
b:dicht	BI4F3t
b:diciembre	IK9A9a
b:did	)I3I?|
b:died	EKFLDb
b:dienst	EIEMCi
b:dienstag	8?7@i=
b:dient	jLIDC9
b:dies	?9lWM:
b:diese	XAPLY?
b:diesen	>Z;9YX
b:diesmal	;YD[HG
b:difference	X]@I6D
b:dimanche	@HBLYS
b:dinero	^AB=4R
b:dinner	BB;FVY
b:dinsdag	HD8AjA
b:dir	4I@K>n
b:direct	"d)?Lc
b:director	aLGI_=
b:dis	:J[d68
b:disappear	7;aI[=
b:disc	FJbMG?
b:discharg	ZG4F9c
b:discharge	WE1HEV
b:disclosure	CK@JHg
b:disconnect	.?cKHM
b:discount	]=I>6Q
b:disdetta	5@Es3A
b:dishwasher	?K?L?i
b:disponibile	MGKFLe
b:disregard	0LIKEq
b:district	=H9B-q
b:dit	gUUPA3
b:dite	3J2[Oa
b:dividend	+JFLBq
b:divieto	LMIN>e
b:do	cSSSN5
b:dob	:D3I;~
b:doc	>MINLg
b:document	4D?F^V
b:documento	1DP>Ja
b:doe	@A2gZ;
b:doen	VQ5>aH
b:does	bGHMCH
b:doet	/EEbHQ
b:doit	UAB[@P
b:doivent	aCEDa=
b:dollar	^A?C*W
b:dolor	IMaNKD
b:dom	EHBKDc
b:domain	2Bi7;K
b:domiciliation	R];I@G
b:domicilio	8@<=iK
b:domiciliër	-k6A9F
b:don	YE>JCX
b:don't	1=JaN_
b:donation	2C?I9q
b:donderdag	W<8BaC
b:done	4;M?Nh
b:door	MP:PFZ
b:dopo	^;0BaH
b:dort	?KCG[R
b:dos	kS.;ID
b:dose	'60DfX
b:dossier	.H=J;x
b:double	-E2AbY
b:down	V9X=NI
b:dr	>=:DOd
b:draft	]]5CTB
b:draw	P9EGI^
b:drawn	g<9LBE
b:drei	N?aLYD
b:drie	f9URA=
b:driv	0HRCaP
b:drive	7DXBIV
b:driver	@JBIZ[
b:driver's	IM@BSZ
b:droit	7=bS7H
b:drop	c.I3Z?
b:dt	a:6E4S
b:du	@OCICm
b:due	X>IBaC
b:dues	RY8D-R
b:dura	@Kl=;B
b:duración	BCaEEJ
b:durante	KJGMEb
b:durata	9Az9-1
b:durée	A@]D;M
b:dus	]aSN[/
b:duty	ZF=B?S
b:duurt	KKQH@V
b:dès	G<SC1c
b:débit	?h4BQI
b:débito	8v8B@1
b:débité	Dn@FG0
b:début	=M>F<h
b:décembre	9A9HjA
b:décompte	HJFMKd
b:défaut	[EGX@M
b:délai	Z0TVLC
b:délivrée	DE>K@i
b:départ	@F.I]V
b:dépense	IJGNLa
b:déposer	VD37b?
b:déposé	8[6DQT
b:dépôt	>W5I?^
b:día	aDE_R;
b:días	I<aP4J
b:dû	QV;ESH
b:dürfen	]A>@^.
b:e	]AX:LD
b:each	Ve*BVC
b:earlier	8L_@OT
b:earliest	EE4CW]
b:early	2C9CEx
b:earn	/CaE9T
b:east	ZNHN=T
b:easter	)IVAX^
b:eat	CK=J:g
b:ecco	HEBNHi
b:edition	=EGMDl
b:ee	8IBB7m
b:een	8@NXYP
b:eerst	8c?D:V
b:eerste	N]I=PH
b:efecto	Z2V;.P
b:effect	<Aa@2R
b:effective	L=GB8b
b:effectuer	JJh<A1
b:eft	XE>J6V
b:egger	DI>MJf
b:eigenanteil	f=AF=C
b:eight	BHJF;k
b:ein	;UHc;P
b:eindafreken	BE>MFh
b:einddatum	99v@7/
b:einde	;AwP;*
b:eindigt	G1[=8O
b:eine	c=JD-R
b:einen	aIPQ7H
b:einer	]?XTB/
b:eingang	W=7ROO
b:einkommensteuer	m9>G?7
b:einlösbar	7B[=OL
b:einschließlich	XAE_N7
b:eintritt	AG?MFl
b:einverstanden	VKJ^F?
b:einzahlung	a8@GCL
b:election	6HQJ7_
b:electric	YIJL;[
b:electrical	EJPL>]
b:electricity	/?aALO
b:eleven	EJCLIa
b:elle	ZROA,S
b:elterncafé	DLHLbB
b:em	/=WC>a
b:email	5DPaRI
b:embassy	VKBI;[
b:emessa	DEFK?k
b:emesso	@CCLAe
b:emisión	3@VG<[
b:emissione	9=AI8k
b:emitida	?DDLEi
b:emitido	:B;K=q
b:empieza	@D:I^P
b:employee	FNKNLa
b:employer	'H9@?|
b:empti	]E;E[D
b:empty	JFO=DZ
b:encaissé	7HLONj
b:encargo	B=[JCM
b:enclos	=I.ChO
b:end	Q?SW4S
b:ende	N6Q?3V
b:ended	4A8>8x
b:endet	A3[YLC
b:ending	GMjH;E
b:ends	24uA2C
b:energy	b<B?7O
b:enero	GhBE<F
b:engineer	*>8EgR
b:enjoy	1EaD3b
b:enrol	IM9AYV
b:enter	9HNFTZ
b:entgelt	AFBHIf
b:entitl	.D^JBT
b:entrada	5?0]e=
b:entre	N-/CMg
b:entrega	[2+V[F
b:entregado	CGDN>k
b:entreguen	lLLIF6
b:entretien	9@I@eF
b:entri	bIFCa,
b:entrichten	pG@HB0
b:entro	d2A_a1
b:entry	T@^BIE
b:entré	KLIOIc
b:entrée	CD<LFd
b:envelop	RJ:K9_
b:envelope	pE=E<<
b:envelopje	aLAH:O
b:envoyé	>GBI;m
b:er	YL?DKR
b:era	.97D9{
b:erfolgt	6O>GEi
b:erhalten	&9SEAr
b:erklärung	0A;Ho:
b:erledigt	FKKMFb
b:erlischt	:Ala<,
b:erst	;XIMLY
b:erste	J_*A2b
b:erstellt	?I?MBj
b:ersten	aaDE<9
b:erstlaufzeit	FLT:FS
b:erstmal	;fd3D6
b:erwarten	s@@GY)
b:esce	CE=J;n
b:escrito	DF5aSO
b:ese	ZDBW>Q
b:eseguito	6;1CQ]
b:espace	<>Oa;J
b:espèc	aEEF?I
b:essensgeld	>_HIIJ
b:est	W@O<IT
b:esta	UQS:TE
b:estar	]B3@XJ
b:estará	=;CIAo
b:estate	LJAJ;Z
b:este	CA:Y]Q
b:estimat	5@CFPa
b:estimate	/G.G<{
b:estratto	?AMC>g
b:está	HJd/NN
b:et	DaN.k=
b:eu	EJMLDa
b:eur	pR%A.C
b:euro	ic-A.F
b:even	WRSW<J
b:every	R7;;N]
b:everybody	KJXF<Y
b:everyone	QI7F8e
b:everyth	SJ:D8e
b:evitar	ZL>aC:
b:ex	1G7D=r
b:exam	I?/B_N
b:examen	8C;CXV
b:examination	OB.GbQ
b:example	.;ea1C
b:exces	gC;HBD
b:exchang	?G6JAo
b:exchange	5A7I9t
b:execut	FL@KGd
b:exemption	<DhLF>
b:exercis	5K3IAt
b:exhibit	@L>LFf
b:exhibition	<L1I>s
b:exigible	nK6D<6
b:exp	)1u:/8
b:expect	R9:6/e
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+5_A6N
b:expire	;2e?Y>
b:expiry	"<oB;D
b:export	DMENMa
b:exposition	HN;JEe
b:extend	YDX5@J
b:extra	I3NDYY
b:extracto	@JBLBi
b:extrait	CHAMAn
b:eye	BI2MVd
b:eén	YBTW9H
b:f	Q9QB[I
b:fa	]U=D4N
b:facciamo	GH>I@g
b:factura	FN2:eP
b:facturación	CL<G]S
b:facturado	EHGNKh
b:facturation	LKBMLa
b:facture	DK@EKg
b:facturée	MMEOKc
b:factuurdatum	Q;AF>a
b:fahren	GO<MQf
b:fahrzeug	=DML=b
b:fail	1EUHDo
b:fair	IF4KV^
b:faire	Wa1bC2
b:fait	/:N:Kf
b:faktor	CIMMLa
b:fakturadatum	<G@JBm
b:fall	d7OW9>
b:famiglia	6D:Fa^
b:famille	^ES@=R
b:family	F@UH:_
b:far	9IiG?G
b:farm	@GFEMd
b:faro	GI=K@h
b:fase	DJ@MFl
b:fast	9>9KY^
b:fatto	]NZR<A
b:fattura	DaKF@N
b:fatture	MK=HcA
b:fatura	,AEICt
b:faut	gLAHC:
b:favor	gJ<>Q4
b:favore	<=A<]_
b:februar	PhBEA5
b:februari	Xb>KG<
b:february	dE]H<;
b:fed	>LHNKg
b:fee	hR4?;J
b:fees	|9@@)5
b:fell	;EFJ>i
b:fence	7B:E8n
b:fenna	DDaD@C
b:ferien	:IXH<U
b:ferme	[F;H@Y
b:fermeture	DH=WDa
b:fermé	EGKJ>d
b:fermée	AF=K;q
b:ferrero	T@FGFQ
b:ferry	VJ8B9f
b:fertig	AH?NEi
b:fest	a>^F7=
b:fetch	ECXEf>
b:feuille	Z@:IXI
b:fibra	6=dICM
b:fibre	R?9JAd
b:field	5CPFSU
b:fiesta	GMANEh
b:fifty	CMfOMC
b:file	2aE:_R
b:filed	7IIH^Q
b:filiale	?J=GcE
b:filing	FF2Hi;
b:fill	J?8IaL
b:fin	P/XSHF
b:final	hAO=BC
b:finale	?E9HQY
b:finaliza	CHlGH4
b:finance	PEAMCa
b:financial	=LSLKY
b:find	@Ga:Ea
b:fine	k;I:D@
b:finisce	;Qu?3-
b:finish	;8p<"M
b:finit	?>t?<-
b:fino	P8RUJK
b:fire	;IhJ5C
b:firm	RFJI6V
b:firma	b:LSAC
b:firmado	OC@:eC
b:firmato	8DHA]Q
b:first	YW5?>W
b:fiscal	AI?MIk
b:fish	UJe@KA
b:fissata	?BGCeH
b:fit	WKaG:C
b:fitnes	FNCMHa
b:fitt	M?1E2o
b:fitter	PI;K@b
b:five	]G@AaA
b:fix	]EiB61
b:fixed	7Po=I=
b:flat	<@P;aV
b:flight	;G3J0~
b:floor	:I2K<r
b:flower	@L>LdU
b:flu	<M9IaT
b:flue	AKHOIg
b:fly	3AV?ZS
b:flying	ZD;J<S
b:fois	FcMDTG
b:follow	Oa%>IS
b:fond	X;@E<Z
b:food	4CHINl
b:force	3CeB2L
b:forderung	?IKOMc
b:forfait	4BSKEf
b:forfaitaire	cNIMO@
b:forget	3G[J6e
b:form	?IGN]K
b:forma	;aDG>X
b:formule	B>PX5Y
b:fortnight	Y^9KGD
b:forward	KC<CcH
b:foto	@B5FRf
b:found	]A3[;J
b:four	T>V>;T
b:fr	S]'=aA
b:fra	@F?J:k
b:fraccionado	c^MNN1
b:fram	9E^H<J
b:frame	AJtF>.
b:frau	9>?CUb
b:free	5>Y4Ca
b:freiburg	EIBMEd
b:freitag	UC<^V@
b:fri	W9*H^D
b:friday	V9XNNF
b:friend	7EfE6N
b:frist	W;DHBU
b:frost	a@8J;V
b:frühesten	;dN?;T
b:fue	89:E@r
b:fuel	KIOL?X
b:full	c<KQ@L
b:fund	Y9V81S
b:funeral	BE?G5j
b:further	Q;QALR
b:fv	<FaKGJ
b:fällig	Z[a=A3
b:fälligkeit	YJM:BJ
b:fälligkeiten	z1AD2.
b:fälligkeitstag	S??HAU
b:février	a]VKS2
b:fête	YKMM@a
b:fünf	EKaIEE
b:für	QD@ROU
b:g	8B[F=X
b:gaat	8kA9(N
b:garag	<KLJg<
b:garage	W8TO?J
b:garanti	3Qa3QO
b:garantie	3Kn<3?
b:garantito	@KXG8R
b:garantía	9CgE2F
b:garanzia	5<h?9G
b:garden	7=@=.p
b:gas	7AICbQ
b:gasto	T?8@[P
b:gate	E>]C%Z
b:gave	CE^D2T
b:gb	F<kI8<
b:geb	@CCJCr
b:geben	NFaYC2
b:geboren	EFCHEg
b:gebrauchte	bGLLK?
b:geburtstag	JI@K@h
b:gebühr	SQ3D?V
b:gebühren	W7IGJO
b:gedaan	CAXK8X
b:geef	=86:o:
b:geen	X6YEXC
b:geht	RJhO%@
b:gekauft	@E9J>l
b:geld	eQ4%<S
b:geldig	<CT>7Y
b:geldt	1BM:UW
b:geleverd	YD@K?S
b:geliefert	<F;KBp
b:gelieve	aCHBX2
b:gemeente	K@;G0k
b:general	:JJLg?
b:generat	AJDF>i
b:gennaio	aS<G?I
b:gentile	EGOKBa
b:geplaatst	DE=D@m
b:geschlossen	;GgB2@
b:geschrieben	?JBMHf
b:gesendet	GG>G=j
b:gesloten	EGFH6o
b:gesperrt	BLBKAh
b:gestione	LI9a@V
b:get	U8I2NV
b:gets	sGP;I4
b:gett	<A=M^Q
b:gewesen	7;@LFl
b:gewohnt	;lKLJ7
b:gezahlt	8GVGFa
b:gibt	SG3AUX
b:gift	B[.?-e
b:gilt	L;jE'F
b:ging	;>@J@m
b:giorni	U4O61V
b:giovedì	P?9P_D
b:giro	I?HNJ]
b:gita	4E3A^]
b:giulia	AJ>HZX
b:give	a?KaP9
b:given	]@>S"Y
b:giving	8GWY5V
b:già	N44C.k
b:gmbh	9F=IEm
b:go	P^N<6R
b:goed	DCR;9c
b:goes	He><"[
b:going	R:MG:X
b:gold	@AGF>d
b:gone	(@e>0Q
b:good	H;cGAH
b:goodbye	3HbL@M
b:got	L9];YH
b:graag	k>J4V'
b:grace	sD/a6.
b:grand	CKIO>f
b:grande	@F?MXT
b:grant	:6a>*X
b:grateful	mMIK?2
b:grati	(99,Px
b:gratuit	BI8aY;
b:gratuita	3A35Xf
b:gratuite	5IN5QX
b:grave	fN[ON8
b:green	3HSE_J
b:gribouille	@EHK^X
b:gros	/E5J@u
b:ground	a]6H8H
b:group	8IJH>d
b:grundsteuer	e;=HAG
b:gst	5S8Y;g
b:guarante	4EiE8<
b:guarantee	;EcHAF
b:guest	5IRD7a
b:guthaben	5CZFC^
b:gutschrift	7@>JCp
b:gym	6ZhJE?
b:général	IFCLCg
b:générale	OC<DUQ
b:gültig	@EVA8Y
b:h	[>a2>K
b:ha	S5NL6a
b:habe	WF;E@U
b:haben	J3IFCb
b:habitation	BJiEB?
b:hacerlo	KFaY<D
b:had	*T/MHx
b:haftpflichtversicherung	/LKNLq
b:hai	eI9IDM
b:half	rL0EQ>
b:halte	AMHI8h
b:hamburg	GJ?L=l
b:hammer	=H>NEm
b:hamper	6^?NDb
b:hand	P;COVT
b:hanno	.K[B1^
b:happen	i[6C@:
b:harbour	P5VT0W
b:hard	;L9d>V
b:harold	CJCKBe
b:hasn't	jG4V0D
b:hasta	U.XYM@
b:hat	&CV44s
b:have	P@MQ[G
b:haven't	E@c[J<
b:having	TK=CaE
b:he	X?#6dE
b:he'll	KIaI4S
b:he's	eB?IQC
b:head	UEBD7_
b:health	+XC<iN
b:hear	H>:SZS
b:heard	SIUD<P
b:heat	UB[C3F
b:hebben	@NY3OZ
b:hebt	?>5AXa
b:hecho	8ECJBl
b:hedge	8J9?Yd
b:heeft	15Q=8j
b:heer	BDSI?V
b:held	[<%DB_
b:hello	-DaD>P
b:help	f>FE;D
b:hem	19P9U_
b:hemo	BHDK>i
b:her	Q:28Fl
b:here	YAZ>II
b:hereby	GIbD:J
b:herinner	A?DK>k
b:herr	OG>EcC
b:heuer	[A]E<B
b:hey	?LOI^H
b:hi	U4SBRM
b:hier	WG7^7S
b:hierbij	eC@IDP
b:hiermit	[HR=PM
b:hierover	BBCKBf
b:high	MMGL?a
b:hij	;P<EFd
b:hill	7I=LCn
b:him	EA=>T]
b:hire	U8e@3A
b:his	FXI6SR
b:history	3=>J[]
b:hoeft	6XA;Pa
b:hoekstra	<HJNKj
b:hof	CIY?=W
b:hogar	8DILLd
b:hoja	>?9DbO
b:hold	OIh7S<
b:holiday	S@QD0T
b:home	<?>CYe
b:honour	LFaD:F
b:hope	QJ:I6_
b:hospice	HF?IaH
b:hospital	^@bD/A
b:hospitalisation	MMDOMc
b:host	=?_H8M
b:hot	@GUE?V
b:hotel	^7-ETM
b:hour	1G4ENw
b:house	QAa@4I
b:how	:aRLYF
b:hp	JK=LMc
b:hrs	8D_IaE
b:huidige	CFf?:G
b:hurry	TDEF>]
b:huur	KMLB8a
b:hygienist	KH=LTP
b:höhe	VX@IEN
b:i	HEN@@d
b:i'd	xJ7GL(
b:i'll	QB1A.a
b:i'm	+E.C4~
b:i've	UG@I7]
b:ice	=JNIEc
b:ich	h56J;P
b:id	4;XBcI
b:ideal	ACKLEf
b:iets	@a:KES
b:if	X>CGdF
b:ignore	"F:G5~
b:igual	a7]Y=0
b:ihn	]aVFA0
b:ihnen	;/><_e
b:ihr	8>j:FQ
b:ihrem	TaHEI>
b:ihrer	&aC@VR
b:ii	^U0F5K
b:iii	jQDKB5
b:ik	@6,8gM
b:im	CCX?WU
b:importe	^;8>1W
b:importo	Bj7C>H
b:incasso	ET<E?V
b:inception	VL7HEa
b:includ	L6QZLM
b:income	@EKFfQ
b:increase	5E@LLq
b:info	<B_G[?
b:inform	?NIET^
b:information	=[XC5H
b:infraction	<KCMAn
b:ingang	>FBG?m
b:ingangsdatum	EBEJCj
b:ingresar	mEFD?9
b:ingresaremo	)>MDFy
b:ingreso	V:<D=W
b:inicia	B=[IBO
b:inicio	Q?9CT[
b:initial	ZMiNN2
b:inizio	DF=G;p
b:inleveren	6Cc3e+
b:innerhalb	Z>=WCO
b:inscription	3@TCd@
b:inspección	=IWI?[
b:inspect	0CYC1a
b:inspection	+6^<DU
b:install	785G@s
b:installment	J2ILHa
b:instalment	cU5F@F
b:instead	DD/Tad
b:instruction	6H7k:D
b:insur	CDP=;[
b:insurance	#?j:DS
b:insurer	6aG<8^
b:int	S?DGER
b:interac	78JNNm
b:interest	Z4FC3X
b:internet	ICO6QU
b:interview	=G.DU_
b:into	G7;SGh
b:introductory	5EiJDA
b:inv	8GEJGq
b:invece	SCR_7P
b:inventario	6F5G^Z
b:invierno	@N9I;k
b:invit	DM>MHa
b:invitation	;I8BSm
b:invitiamo	iLHGE9
b:invoic	WL<ISL
b:invoice	WA8IC]
b:io	LD8>1i
b:ip	BGINOb
b:iscritto	?FcO3G
b:iscrizioni	?J<CVW
b:isn't	]@aN6C
b:iss	?JTLAT
b:issu	'FGB4~
b:issue	C@FF5k
b:ist	O7b2_C
b:it	c@]EK?
b:it'll	7cRDNK
b:it's	TNeCS4
b:item	7;JEhI
b:its	>J[=4Y
b:itself	W^8D3R
b:iva	*ja@=7
b:j	?G]KBR
b:j'ai	=?LIQa
b:ja	NZX<5S
b:jaar	4DeLFH
b:jaarlijkse	<5XB=_
b:jaarnota	GI=KCg
b:jab	<GBEYa
b:jahr	^EFT:J
b:jahre	:DkA:@
b:jahresbeitrag	Mb?SB;
b:jahreshauptversammlung	?B6BaO
b:jan	SCHJ?U
b:januar	JaZC=I
b:januari	R^>BAE
b:january	JT?HMX
b:janvier	Na9G?L
b:je	GTW=?X
b:jetzt	HYN87W
b:jeudi	W?8FXM
b:jo	?FPK=^
b:job	=GXKBa
b:john	:MBNIl
b:join	HCB?,o
b:joint	SBQ>[G
b:jour	B8SOXJ
b:journey	;I]HGT
b:judg	BLCNDf
b:judge	WK=H@R
b:judgment	<KKOKh
b:juev	AEAJeG
b:jullie	=AW8YS
b:jun	kC:G@;
b:junior	_D9I:L
b:junta	:70BcZ
b:jury	?GVIYN
b:jusqu'au	E;S[HO
b:k	U9YE0Q
b:kaart	CBdYO1
b:kan	D;=da9
b:kann	8IN3aV
b:kantoor	[BMK0X
b:karte	4FR:9e
b:kassa	[FPDT;
b:kassel	IIBKGa
b:kater	D@AJBc
b:kaufdatum	@I9MCo
b:kaution	OS<DBW
b:keep	aXY2O;
b:keer	]Z7A4Q
b:kennzeichen	HM?NFf
b:kept	NF;GUV
b:kerbrat	FEHMAh
b:kerstbomen	GK=I8l
b:kes	aDBODC
b:kestrel	BK:KRd
b:key	S=[;a9
b:keys	D@i9O<
b:kg	S@9H>Z
b:kick	[=?J?W
b:kids	G@BK;f
b:kind	aHSV4E
b:kinderopvang	JV?JFU
b:kindly	^CN:X@
b:kit	QE8DS[
b:kitchen	U@W<a?
b:kl	[G<J<R
b:klaar	9a3=L]
b:klasse	/E8J^^
b:klein	9?aIUJ
b:km	7G5I=z
b:knock	cBBK@I
b:know	8EVXb/
b:kom	YB>?QL
b:kommt	GB&=dP
b:komt	S5E:_K
b:konto	aV4Q7B
b:kontoauszug	AFDLGi
b:kontostand	>ABK;p
b:kontrolle	=F:G]M
b:kopie	?LGIFc
b:kort	JR?A]N
b:kr	aG8I=E
b:kraftfahrtversicherung	CJJLGf
b:krijgt	A:9=1t
b:ksh	fA8J1G
b:kun	KH;Fi3
b:kundennummer	AIHMIi
b:kunnen	?J=COb
b:kw	:@LLMi
b:kwartaal	>CPb5R
b:kwh	.6oEEH
b:kx	?JGNIc
b:kündbar	7:Bp3*
b:kündigen	EBbW0>
b:kündigung	7DFm)E
b:kündigungstermin	@FQ_>;
b:kč	cDAI?A
b:l	G8BEOd
b:l'abbonamento	4[WM:M
b:l'addebito	@X@H@V
b:l'agence	BC9U_G
b:l'anno	<SL7XQ
b:l'année	Y?TI4L
b:l'assemblea	GIFJg;
b:l'assemblée	>FBIRY
b:l'eau	EKAE:j
b:l'importo	VTD@<S
b:l'ordre	7L^8_<
b:l'ultima	6ZaC;B
b:l'échéance	QXe=B6
b:l'étude	jA>G4B
b:laat	1;OXZA
b:laatst	6E?]6]
b:laatste	M>U^>I
b:label	ME1BdC
b:labour	:FaD7M
b:lads	PMZM@L
b:lady	XL;KDT
b:lamb	]G8K;S
b:lamp	=K<LZZ
b:land	K@,AdG
b:landlord	Y@7=1b
b:lane	OEIG3a
b:lang	I@<@?l
b:laps	3=c=7M
b:lapse	2F^G?L
b:laptop	gHQLH9
b:larkmobile	EA?IAr
b:las	27EORa
b:lastschrift	8WBHCX
b:late	[D@>"Z
b:later	c7MPW9
b:latest	iBENF=
b:laufend	;D_GDI
b:laufende	?Eg62F
b:laufzeit	:@ZI6T
b:launch	<C6Iba
b:lausanne	IJELGc
b:laut	;D[E=a
b:lavori	6E6C0z
b:lavoro	<F<E6n
b:law	YGJI@Q
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	AJDKAd
b:leak	;HUGE^
b:lease	<HaJFH
b:least	CFW>KV
b:leav	LN6/Lc
b:leave	AWGWa@
b:lector	CK=LFi
b:lectura	68;DGm
b:lecture	AKCHcD
b:ledger	[I?KFK
b:leed	BJ:L]P
b:left	FKd?CH
b:lei	67EB]X
b:leistung	=DJKDj
b:leistungsdatum	?ECK@h
b:lena	G@[H;^
b:lens	HGZI?X
b:lent	@M=MBk
b:les	Na(8Ca
b:lesgeld	_YGAH;
b:less	OI<HWT
b:lessen	9KHNBi
b:lesson	=4HVeN
b:let	LAYKh)
b:let's	nHBC56
b:lets	:KnLB6
b:letter	A@GTRY
b:lettre	6CLqM.
b:lettura	5D6@fJ
b:letzte	O_)3SR
b:letzter	KBNa#L
b:level	AHaN>Q
b:lever	;G8FPa
b:levy	iA5H@C
b:ley	BD4C;t
b:li	R?>;SU
b:library	5DOFS_
b:libro	eLDJa0
b:licence	?DiH1H
b:licens	;GQ?KX
b:license	MNaNMC
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:lieferung	L?RFJV
b:liefst	ZJ><h0
b:liegt	KFQW-W
b:lieu	<R5DQY
b:life	RIaEZ2
b:lift	TUAD.Y
b:ligne	V71:SX
b:ligt	5?4>Si
b:like	rAGA^,
b:limit	R?BE6Z
b:limite	U8YZ>D
b:line	'<a:2Y
b:linea	9C[H:P
b:liquidación	JO@NLe
b:list	">APa_
b:listino	@B@KDf
b:litr	MGAJ5b
b:little	5DVGP[
b:live	LEWE5U
b:livraison	FLDL8k
b:livré	GIAK>j
b:llega	>B[E8[
b:llegada	GIFNaC
b:load	HP?C1e
b:loan	h>BBOD
b:local	>=?JXa
b:locataire	SH1H:k
b:location	a8kWE.
b:locazione	BGbKCC
b:lock	"3d:dB
b:locker	.Fj9PL
b:loculo	GI^J=L
b:lodg	@3EBcY
b:lodge	SE3DaM
b:log	CNA>aV
b:loi	FFBLEh
b:longer	JEf=K@
b:look	;8;9^b
b:loonstrook	JNGMNa
b:loopt	GGe0.J
b:looptijd	8@m@5=
b:lopende	<CaE?F
b:lorry	UFPM9R
b:los	VL5G]N
b:loss	;JJMEi
b:lost	LBa?3J
b:lot	i@4HF@
b:low	:KGLYW
b:lower	9GYI=S
b:loyer	W[)?;Q
b:lsv	9iDKH8
b:ltd	MM9OFi
b:lump	V6<KGa
b:luna	FHbIGA
b:lunch	ALGMCd
b:lundi	>F9[1k
b:lune	CBICcE
b:lunedì	EE;AYO
b:lyon	GJDNHf
b:längsten	[CV=7T
b:läuft	5Jr00>
b:lì	GICNIf
b:límite	a;RX<C
b:línea	[<LP8Q
b:m	H8^PNE
b:ma	O=)TXN
b:maak	v<:>M*
b:maakt	cH=G:M
b:maand	9aUKBN
b:maandag	AE9ZQU
b:maanden	1FmC8C
b:maar	OGY@SM
b:machine	@FEGFd
b:madame	9G2ZbU
b:made	=?;ASm
b:maestra	RI9Bg4
b:mag	VA^V5F
b:mahnung	TA>J:a
b:mail	J8QSGU
b:main	=@Rb0L
b:maintenance	WB<JET
b:mairie	]E:D7b
b:maison	8GDH;n
b:make	i9C3OD
b:maken	6??<Pl
b:mal	8X:[AQ
b:malgré	?GFMDj
b:man	NCN>OS
b:management	PB5CKY
b:manager	?;A=Ee
b:manca	@GDXXN
b:mandat	3jO:K@
b:mandate	-UBJP^
b:mano	=MeGY;
b:manufacturer's	GM>MLe
b:manutenzione	EI?I+t
b:mar	U>7G:Z
b:march	8JRMaO
b:marché	EL;J?j
b:marco	T@EGEQ
b:mardi	S8.@h@
b:margaret	Y>eF:E
b:mark	>FKY<Y
b:market	XGWJ=I
b:mart	C<1?[T
b:martedì	V>T@Z@
b:marzo	a;WIF?
b:match	7D8HTa
b:maternity	<GPMKc
b:math	9CHJ_I
b:matrícula	hDF<AJ
b:matur	N=f@3C
b:maturity	A:s=34
b:me	m;AW?@
b:mean	eL_BV%
b:medical	5DC@jT
b:medien	:=>K^Z
b:mee	XGM:QN
b:meer	9G-aSN
b:meet	L?3FO^
b:mehr	@IVWAY
b:melden	;I73kJ
b:member	_SA;OO
b:membership	4;eO4N
b:mend	=KUI<]
b:meno	,R2a7g
b:mensa	Oa<H;H
b:mensual	9XSECT
b:mensualité	RW;B:O
b:menu	4;:GMp
b:merci	oD/KZ&
b:mercoledì	I?6QYQ
b:mercredi	:CKHdK
b:mes	SWGbV2
b:mese	/H^?OP
b:mesi	4PjL(D
b:messe	AMBJ@j
b:meter	3AGEVa
b:meterstand	5@:CbH
b:mettre	[L:h76
b:mi	W.%^GS
b:mich	YKCE8Q
b:mid	IO8NHl
b:midnight	TA]C6K
b:mietbeginn	WD3JFe
b:miete	_a9<1:
b:mietvertrag	BJlG@3
b:mietzeit	;KWI>Q
b:mijn	>I9Z4f
b:mile	;DMMFa
b:mindestlaufzeit	8<a<;O
b:mine	?MGLf@
b:mini	ADCMKf
b:minimum	K@i@?D
b:minorée	fNLLN;
b:minut	6H7KWb
b:minute	<LBGR[
b:mir	q?/Q9:
b:mis	@JQGYN
b:mise	:D>H?r
b:miss	p<2<IC
b:mit	=aVEWB
b:mitad	a^CIB8
b:mitgliedschaft	:ISM?W
b:mittwoch	Y@5R^B
b:miércol	=D:Ti;
b:mme	?iT:/B
b:mo	3;8[Na
b:mobile	H=QF:^
b:mobilfunkvertrag	JNfPH;
b:mode	7_BIF[
b:modulo	8J<O^H
b:moet	_3(T[<
b:moeten	M8MSIU
b:moi	aG;Y9N
b:moin	<Ga:8X
b:mois	*ffLE;
b:mon	S94LhF
b:monat	[SJ;EN
b:monate	9=_c9=
b:monaten	HLdEL>
b:monday	[G.EMX
b:money	~701">
b:monitor	<H_JCH
b:montag	GI@IQS
b:montanari	<FIMGi
b:montant	Te99I?
b:monteur	=D>Dh?
b:month's	Y;L;6_
b:monthly	eL>:4I
b:moor	JICG?c
b:more	8SPOEa
b:mortgage	S:S?2S
b:mot	/>lXC@
b:motor	-BZA9Z
b:move	8;M>YW
b:moved	);;@Zm
b:movimiento	:CJLKj
b:mr	^=0=RT
b:mrs	K;<@:l
b:ms	M@OGQT
b:mulhearne	@D<LEo
b:mum	@KCEKa
b:museum	8GGDTa
b:music	NOR^:E
b:muss	X@0e@M
b:mutuelle	X;VJGL
b:muy	N;R[9H
b:my	]<:XFT
b:más	YN3^M:
b:même	aWEBS6
b:möchten	FEXaD2
b:möglich	4B1aS[
b:müssen	<[N@MY
b:n	J^SC6M
b:n'est	b>_C5>
b:na	L:[[-I
b:naar	Q8?X4_
b:nac	DJANFg
b:nach	V/H8RR
b:nacht	LJGMCf
b:nachzahlung	t7;G-A
b:nacimiento	KLIMKa
b:nada	/fYN5>
b:name	:=L<mF
b:named	iMJL<;
b:namely	fMLNH=
b:namur	DH<MDk
b:nant	KNGO>i
b:nata	FGAI?i
b:national	BL?NGf
b:nato	GHFLBf
b:nature	CJFLHe
b:nd	RY8FEM
b:ne	GERL@^
b:near	BM59a_
b:nearly	<I_MKN
b:need	TGKVV?
b:neemt	=IJBO[
b:neft	BMLNJa
b:neighbour	<K<G=m
b:nel	TCXG<O
b:nella	@HEG=k
b:net	e73@8F
b:nets	UH4J9W
b:netto	Q2<@:]
b:neu	DUWF?P
b:neue	VTO7CS
b:neuen	B_aN>7
b:neuer	MXEJ;a
b:new	5ZI>Dc
b:ni	AJ]C;T
b:niet	NC:a:[
b:nieuwe	']@[SL
b:nieuwjaarsborrel	FE>?]M
b:night	J=AAfI
b:niks	<7=:5p
b:nine	BD9I@h
b:no	<A?aOb
b:noch	Q@c2?N
b:noi	H[2^.X
b:noleggio	CXbGG=
b:nominat	=FINJf
b:nomination	5J9<cJ
b:non	W9Qk5:
b:none	=H<MGh
b:nonostante	?IFKEf
b:nord	MMGNKa
b:normal	FaPE0Z
b:normally	:L7H;l
b:nos	.GUM?b
b:nosotro	2EMK0i
b:nostro	ZM=[U>
b:not	L;UIIT
b:nota	DT=D:b
b:note	O5:U9c
b:noth	AJ=@%o
b:notic	=G_K>U
b:notice	:<6tFY
b:notificato	CE>GTa
b:notre	a9T>AP
b:nous	VM<^TB
b:nouveau	QT4N4Y
b:nouvell	;;=d8R
b:nov	DKCNNg
b:november	8ADNHl
b:novembre	5<?EZk
b:now	[7R>?N
b:nr	A;aH@Y
b:nuestra	KB;@5g
b:nuestro	8BiYA;
b:nueva	NSK>VS
b:nuevo	8=,<fQ
b:nulla	INB;9a
b:number	W7B9fE
b:numero	29^?+Y
b:nummer	?G3GSc
b:numéro	5;jJ5A
b:nuova	9;U@0g
b:nuovo	OL3Z6c
b:nur	E?Kc:V
b:nurse	;LHACe
b:ny	gBNOL;
b:nächste	G@Y3SO
b:nächster	BR=WUP
b:né	HH>ZF[
b:née	IHFLGg
b:número	R]OGY9
b:o	[:;o>E
b:obermoser	Ja7A6M
b:objection	-H6:{0
b:obra	4CLAId
b:oder	aL?aU7
b:off	LROb8L
b:offence	(C2E;|
b:offer	1C2@Sq
b:offert	GDA<6f
b:offerta	=_VIDG
b:offerte	:>5E>r
b:offic	?MENHf
b:office	QA8S[Q
b:officer	8IKFbR
b:offre	DB=E=g
b:oficina	JE9:-o
b:og	IIDLHa
b:oggetto	?ELJZM
b:ogni	8=QB:h
b:ohne	aBOMNA
b:oil	QC?KVT
b:ok	CC<LFj
b:old	1KA>5r
b:oltre	aDGS@F
b:om	%2IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1?aB5_
b:online	Z84H^L
b:only	>?]LQM
b:ons	I7GOK]
b:ont	GJRF>^
b:ontvangen	WM5AOQ
b:onze	S:72Dd
b:ook	94UM1m
b:operation	KK>JN_
b:opgehaald	9:;D8r
b:opgemaakt	7;9H:t
b:opgezegd	4GMWaG
b:ophalen	HK?:ZT
b:opname	ILDNCd
b:opposer	DI8c>T
b:opt	4;2Ye<
b:optician	JNaM@K
b:option	JN<KWY
b:opvang	:@QGC]
b:opzegg	AG6a8T
b:opzeggen	:EKp&.
b:or	YF?_8R
b:orario	CJ=I7p
b:orchard	LI=K@c
b:order	I[B@/b
b:ordinaria	L@<Ep:
b:ordinarie	j>GLL9
b:ordinary	7E7M@t
b:ordine	AFDJEh
b:ore	4>aa1J
b:original	5C5HSn
b:other	a9S=GL
b:otherwise	YaSW8:
b:ottobre	<<EMGi
b:ou	^@SWV"
b:oud	IJ?KCg
b:our	N@*CA{
b:out	<QLDJa
b:outage	GK;M<g
b:outside	4FOF0d
b:outstand	iB0GJB
b:ouvert	DGPF<^
b:ouverture	FB@LEc
b:overdraft	7?fHEQ
b:overdue	W><I9]
b:overeenkomst	CChHE>
b:overmaken	eBKLI<
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	gA2F4L
b:owed	[:8D4Q
b:owing	[@FKFL
b:own	:I<FLh
b:owner	b=/BUJ
b:p	>;NAWX
b:package	T@mE?2
b:paga	ZiC2Z,
b:pagabile	e?678F
b:pagada	8@UF@_
b:pagado	F;?FAg
b:pagamenti	TJXJ>J
b:pagamento	Na294P
b:pagar	_U:98C
b:pagare	jEEX9:
b:pagata	S>JA>Y
b:pagato	E;0=4r
b:page	E??GaS
b:paghi	^H?;>S
b:pago	XS6A=Q
b:pague	o>3;@A
b:paid	XBRE>[
b:paiement	YZ1??N
b:paint	RG:L>^
b:painter	;J7M9n
b:pair	?KHMJd
b:paket	CH]L>L
b:palestra	BA>C>i
b:panel	3@Hd3V
b:panne	DL>GAg
b:panto	FE?K5g
b:papel	[KFCZ?
b:paper	1A[8VR
b:papier	3SNE8e
b:par	P];aFA
b:para	X(,lX>
b:parcel	FE.EJl
b:parcela	SFI^?G
b:parent	S??K?a
b:parish	WHIG3a
b:park	H@EHUZ
b:parkeren	=JZQ<U
b:part	c<NP3K
b:parte	5eTA*M
b:partenza	6?:KdJ
b:parti	NBOH:Z
b:partie	YD6C:c
b:partir	CCRV(_
b:partire	JHKFIa
b:party	9G7@Qf
b:parvenir	aBESHA
b:pas	TL;LJZ
b:pasa	6M8DZQ
b:pasado	[@6HZK
b:pasaremo	4rFLF0
b:pass	75wG,B
b:passa	WW3@c>
b:passage	AGCLBm
b:passe	Ic5C[@
b:passer	dLBC:M
b:passera	5@5DjD
b:passport	*?C?hW
b:passé	/<Q@,i
b:past	_@hD<1
b:patente	DB_G9E
b:patiënt	IMGOJd
b:pay	fL=D6V
b:payable	^K2C<R
b:payer	aZJH,D
b:payez	i>79EC
b:paying	_>:9TJ
b:payment	[a2@5X
b:paynow	XIJL>M
b:paypoint	fIINJ>
b:payroll	7=ACXm
b:pays	>[1D3b
b:payé	BLOH@^
b:payée	TB:MLU
b:pec	DGIaAR
b:pedido	FKCM;h
b:pedimo	jIDA_-
b:pedir	>F_L6P
b:penalty	eG=D@F
b:pencill	:I?JCh
b:pension	Fa@FLV
b:pensión	;EHNNg
b:people	0FVFDb
b:perdu	9E^Gb:
b:periode	R@OM=R
b:periodo	H=aEAY
b:permanecerá	BMBJCd
b:permanencia	9FsGG-
b:permiso	>HiKC?
b:permission	8HOEQY
b:permit	?FoBN6
b:permitt	7HHK8m
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	YMB[@>
b:período	_@<GEO
b:peso	:>BJHk
b:pet	@?R=F[
b:petit	?BW;SR
b:petra	jJEI>7
b:peux	jJBD@<
b:phone	P?DOSS
b:photo	AE6CeK
b:photograph	4L:DnC
b:piano	SVPB/M
b:pick	3W?>^Z
b:pidió	;fBHGB
b:pie	bK@GY=
b:pieza	7;iGEI
b:pileta	=EAHCj
b:pin	F>PIVU
b:piscina	EI?I?i
b:pitch	ZEbG<?
b:pizza	AI@LbK
b:pièc	3CaA^<
b:più	C7RaQK
b:plaat	<[a=4G
b:plac	;?9<Qd
b:place	JLd=ND
b:plan	IDaaQ5
b:plann	Aa8=KY
b:plant	6J=A8n
b:plate	6BUF>]
b:platz	;aUVN9
b:play	LIUH:U
b:plaza	1>[A8a
b:plazo	]&SUKB
b:pledge	l?9KB8
b:plein	JCfA@B
b:plek	BNnIB2
b:pls	gHAHM4
b:plumber	JKDI<a
b:plus	MFbYL<
b:pm	M@JXYH
b:podrá	JD:<_R
b:poi	A^:ZBK
b:point	&=;@Lp
b:poli	I7a;9O
b:police	:DaEZG
b:policy	;DcD?Q
b:polizza	W:OBKQ
b:poll	9H:J6q
b:pool	1EU?.b
b:port	FHFK>c
b:portal	9@EReI
b:portfolio	@AGCT_
b:portion	cL=KAO
b:porto	e>9C=F
b:pos	9ECKAl
b:pose	Y;?H>X
b:possession	9HfH>C
b:possible	YB:bM:
b:post	A=F8Re
b:postal	BZaKRA
b:postma	>G@LHh
b:postmark	jB5C3G
b:posto	_;jF48
b:posé	>BCLIg
b:pot	OFBJ;c
b:potato	WJGK=V
b:pottery	EJKI=a
b:pound	bJ=@6L
b:pour	^?NaT4
b:power	GBaH.M
b:practice	[CWL9G
b:praxi	@O?I?h
b:pre	,aUE^F
b:precio	%2MF*p
b:preferisce	H?T]AC
b:preghiamo	hHAC7J
b:prei	4R/:%{
b:preisgarantie	7B_80Q
b:premie	PW4CBU
b:premier	SW6<8R
b:premio	HF6?Bg
b:premis	1Dl?8B
b:premium	kJT=:<
b:première	8fLE9J
b:prend	;BhD9D
b:prepaid	P<QJUO
b:prepar	1D7H@~
b:prescription	AGd@@M
b:present	MMnC89
b:presentar	8I7>cM
b:presente	7;7TaX
b:president	?K@LBi
b:pressure	?G:LBk
b:prestado	CD>E_I
b:presupuesto	<H7K@m
b:preventivo	=H>JBk
b:previa	HJDKAc
b:previou	4E-HB}
b:prevista	;FCJRa
b:previsto	1]5CY^
b:prezzo	3RS8*h
b:pric	0F9C-u
b:price	JT:??f
b:prij	0U@P5h
b:prima	?RDQ9h
b:primary	ALAMGg
b:prime	I^:GIR
b:primer	EYP>5Z
b:primera	aT9@a5
b:primero	:[[D4Q
b:primo	:R[D5R
b:principal	WI3G_J
b:print	T>B=2a
b:printemp	>H;@X_
b:prior	aKT>AG
b:pris	>HVEEZ
b:private	FJAGBe
b:prix	2=A?]Y
b:prize	5I:I8q
b:pro	k7D=>B
b:process	5A;K@n
b:prochain	?aX;RD
b:prochaine	[Q7IDY
b:procè	G@XMCS
b:produc	EEDNJd
b:product	3EjY7;
b:program	EOXG@U
b:programmata	KLEN@c
b:promis	MF5A1a
b:promise	:HeD;G
b:promo	@FHH:a
b:promoción	CI2JBo
b:promotion	EI9LIj
b:pronto	;Y=H_X
b:proof	5I1?q=
b:property	a@3HWY
b:prossima	FM2@ZU
b:prossimo	Sa(9a7
b:prot	HIFOLc
b:protect	6IoD6;
b:protection	=<vZ;(
b:protokoll	FICK>g
b:prova	?AbF<E
b:provid	cMJMFA
b:provvedere	aKA?<O
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4uBSG+
b:prélevée	0jCKDB
b:prélèvement	aa*FD<
b:présent	bI=TY;
b:prévenez	;LAUY>
b:prévu	MZ2EWG
b:prévue	>B?BQd
b:prêt	;CZFSI
b:próxima	PWC<c=
b:próximo	F^6NSN
b:ps	@E[D:X
b:public	5X:M?l
b:publish	=B;C<j
b:pued	UES7EV
b:puede	X:%]X;
b:pulizia	<A8DQd
b:pune	ELAMDh
b:purch	<LNOOe
b:purchase	B;QD:g
b:put	]I&MMS
b:può	IB0Lo9
b:páguese	r@6::3
b:póliza	B:Z:8W
b:q	KF:L6f
b:quando	da:?Z/
b:quartal	X[=>;9
b:quarter	_6@A9Q
b:quarterly	B@^HHS
b:quay	:NBJEc
b:queda	"8V>3v
b:quedará	<CgG?@
b:quello	69Z;SR
b:questa	DKAV9[
b:question	5KVAUU
b:questionnaire	3J4>v0
b:qui	EIUb0K
b:quien	2?>TJg
b:quiere	8FYYM3
b:quimper	LJCDCg
b:quindi	aPa>9:
b:quittung	CKMMFa
b:quot	7EAMGl
b:quota	d:;Z9D
b:quotation	5I4M?r
b:quote	a=0B:^
b:r	[M:B@T
b:ra	IKEKEc
b:rabi	06T<eD
b:raccomandata	8J7cYH
b:race	WE4J3Y
b:railcard	EEkJ>7
b:rain	6D9G:p
b:rais	0D@GXl
b:ran	AK2KDo
b:rappel	/>2HVj
b:rata	__/>3G
b:rate	YQM@=O
b:raten	aKLNX>
b:rather	S@;aMA
b:rating	YL>MGO
b:rawcliffe	WL<LG]
b:rc	<CZGZN
b:rd	aR3C<J
b:re	N>5BM]
b:reach	P8UNMP
b:read	4;>@e_
b:reader	FWaL@A
b:ready	9O-BQc
b:real	Z?=G[E
b:rebate	KC4D6e
b:rec'd	L>CAA^
b:receipt	LB4DIc
b:receiv	Q>9QNZ
b:recepción	Z>FPa4
b:reception	eLEYB?
b:recevon	dI=OE8
b:recevrez	0ADE;r
b:rechnung	IFAHBi
b:rechnungsabschlus	FEDFDd
b:rechnungsdatum	F;@FBe
b:rechnungszeitraum	FLJMIb
b:recibido	7EELHm
b:recibimo	PE;IYS
b:recibirá	5FHH=n
b:recibo	Tr-91:
b:reckon	LEMG;Z
b:recommandée	GH[US>
b:recommend	;FaF5J
b:reconduction	9<1g8U
b:reconduit	<L?O;e
b:reconfirm	8N_H[?
b:record	F@QEE[
b:red	:H_Jc;
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nEADA7
b:ref	2CQHBd
b:reference	WD6JMS
b:referencia	]MaLJ9
b:refresher	9DaD7W
b:refund	*?0DJ~
b:refusée	X3=JG]
b:reg	>KCL9s
b:regalo	HLhHC:
b:regel	dFM=Y;
b:register	B4B?jU
b:registrar	VH=GHY
b:registration	^<]@0C
b:registry	MJ=HWT
b:rego	M=hC6E
b:regolamento	IKRF@]
b:rehearsal	OF7EaO
b:reicht	VJVTB;
b:reiseversicherung	FEV@CQ
b:rejeté	?DGNMh
b:reken	_M;:,T
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	754>Um
b:relief	JLeNC?
b:remain	^WW;<=
b:remboursé	>E@A@k
b:remercion	]KECZ8
b:remettre	sE:;F1
b:remi	CB:B<t
b:remind	ULcVK3
b:reminder	+B6JMv
b:remise	9FFBcK
b:remit	^G8F9M
b:remov	8A?G^W
b:ren	:BYGEP
b:rendez	FA=BFb
b:rendre	T82:x%
b:rendu	6>CH=t
b:renew	MTUa2A
b:renewal	>Jc_"D
b:renouvellement	7Q8cFK
b:renovación	&TSb@B
b:rent	g=-;;U
b:renta	@HAB:k
b:rental	;i]EL:
b:rente	6[aG@I
b:renueva	=TCRIX
b:renvoyer	?J>@eD
b:renvoyez	.HXDaI
b:reopen	8H7G:r
b:repa	BIENMh
b:repair	&CH@.k
b:repay	dG=C9G
b:repayment	|2.>/3
b:repeat	CJaJ>V
b:replac	2DMD4r
b:replace	aHPF8M
b:replacement	]F?R0Q
b:reply	*B=FYa
b:report	C?DDUa
b:reprend	5?ZA6]
b:reprennent	BXEK<a
b:reprise	@G?CaR
b:request	V:2R[O
b:requir	T;p1,:
b:reserv	<MMKQX
b:residence	@HaHBN
b:resident	3@XR5U
b:respect	>NaONR
b:rest	j4QB"B
b:resta	L=-a0b
b:restaurant	@MCGDb
b:reste	ePH]9E
b:resterà	EM=DaD
b:restmüll	;<ENHq
b:resto	x7AFA0
b:restzahlung	T48J<Z
b:result	2BLF0o
b:resumen	DCDLId
b:retail	CKENIe
b:retir	BJ6J=o
b:retirement	=FENIh
b:retiro	>H8[Ac
b:retour	>>8XMa
b:retrait	6m5H>M
b:return	<;>Naa
b:rev	:EAK>m
b:revenu	@BCH[W
b:revenue	TA<H=X
b:review	"4#;Y|
b:revisión	;A4@S^
b:reward	3CaKHS
b:reye	TA=>UO
b:reçu	;5M]5b
b:reçue	CA3^8c
b:rhône	GIFKFh
b:ricevuta	>X>I>a
b:ricevuto	CE8EAn
b:richiamo	aC>KYD
b:ricordiamo	AIGK;i
b:rien	<aXO5N
b:right	TUG;UO
b:rijbewij	NOkLH4
b:rilasciata	CAVH5]
b:rilasciato	DDIJ9m
b:rimborso	<GHG=g
b:ring	bA)NVC
b:rinnova	@^NF?O
b:rinnovo	7O"gWP
b:rise	D<;EDm
b:risposta	8N6Wa9
b:risulta	LUJE?[
b:river	<LTLVO
b:rivièr	FKBLHa
b:rk	s6?H>.
b:road	B@V@JT
b:roam	;C=KHm
b:rogamo	|D?7K*
b:roll	5?/BXf
b:roma	DJWI>]
b:rond	Pc0:3N
b:roof	5AOAGe
b:room	G;S<aK
b:rosario	;DDMGl
b:rosenmontag	DKDL2o
b:rota	5IFGTa
b:round	Q@.DPa
b:row	XHTG7J
b:royalty	ZH@K@Q
b:rozeboom	;CUI=]
b:rs	XP/CET
b:rt	:FGLGh
b:rue	aI?HBR
b:rufen	>KVMY?
b:run	N2MBPW
b:rundfunkbeitrag	8YINBc
b:runn	:LSLGa
b:runs	HKVF6W
b:règlement	jM876@
b:régler	f?=;FG
b:réglez	h<C6=D
b:réglé	?XZCAP
b:réglée	=WJIGR
b:réouverture	CGBL9k
b:réservée	EGbE<Q
b:résiliation	<>Qj3:
b:résilier	>JKS8Y
b:résiliez	:K@i=>
b:résilié	R;I7>c
b:résultat	=GcD:J
b:révision	;?;GaU
b:rôle	ILKNJa
b:rückgabe	5?2<o?
b:rücksendung	:H:A_V
b:rückzahlung	'B=GEx
b:s	T.b>a:
b:s'achève	EErCA-
b:s'arrête	DFgFD;
b:sa	4>WEaJ
b:sabato	57B7k@
b:safe	U@[K<I
b:safety	@JgJ@=
b:sagen	1H=cT?
b:said	cE:FLD
b:sail	CBXH8R
b:sailing	ENJMJa
b:saint	IJFMGc
b:saison	;CMC7_
b:sala	AHYH;T
b:salari	=_AMJN
b:salary	@Y+JAc
b:saldare	rDAC<2
b:saldata	HC=IEg
b:saldo	Q/M>8d
b:sale	4L"C@~
b:salida	3C,HYY
b:salle	>K=F<n
b:salt	:H=JcR
b:salvo	BG5n;8
b:same	VY.>OY
b:samedi	IA<=fE
b:sampl	FMAMCe
b:sample	DI;LY^
b:samstag	U@13YQ
b:san	OI=EXP
b:sans	[5[J_1
b:santa	HMCNKd
b:santé	EI4Kag
b:sapin	@KCHUW
b:sarà	=[I<JW
b:sat	J9><hC
b:saturday	aC;?a@
b:sauf	JBTj<0
b:save	:H?LEk
b:saver	8GiIA;
b:saving	AbBD9Y
b:saw	7G2KBv
b:say	NaJaa/
b:says	[3V=UA
b:scade	aMX:Y(
b:scadenza	bQWG14
b:scadenze	o5:FE3
b:scadeva	6B:KCn
b:scaduta	=>BLIp
b:scadute	9EDNLi
b:scaduto	<H;IZ]
b:scaffold	6E9G7q
b:scala	9C2HcJ
b:scale	EJ=LBi
b:scan	/A/?_W
b:schedul	Te3A/A
b:schedule	[3:Ff=
b:scheme	4CQC4l
b:schicken	CKYFa?
b:schilder	HJBE:f
b:schließt	DDm<;5
b:schon	TX9C?V
b:school	@<aFIR
b:schreiben	FL5c:Z
b:schrijven	Lo/559
b:schutz	CGgJH9
b:sconto	aCXI9C
b:scout	QKLL=Z
b:screen	3EQDaO
b:scritto	6F8FDi
b:scuola	@IVT=W
b:se	L^NI?L
b:sea	DM?aYB
b:seal	5DZHFO
b:search	@J:K<k
b:season	D6XXDS
b:seat	nG8?Q=
b:sech	AJeAFE
b:second	~:.D%;
b:seconda	[43EVP
b:secondo	dI^G>5
b:secretary	QFJ[[9
b:secretaría	EM>G?d
b:security	CBTH=Y
b:sede	CH<Ig@
b:sedute	@MBOLh
b:see	g:RD4G
b:seed	PD@G=a
b:seen	LF7B3m
b:segreteria	PD9RQV
b:seguir	9Ib]:9
b:seguro	F04K9o
b:sei	?==^8b
b:seis	CGbS;B
b:seit	?@0?8|
b:seizoen	SB_Y87
b:selbst	cXU:H;
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	DH<G9e
b:semana	;>1Y4m
b:semester	OC6XXT
b:semestrale	WE<FXI
b:semestre	=Rb8RQ
b:senior	[GZH8G
b:sent	?<5FBu
b:senza	_GYMY.
b:sepa	4[=C;P
b:sera	"aI39n
b:seront	MOI;TR
b:serv	1F.b/n
b:servic	4BSAH]
b:service	G2]CKQ
b:servicio	39X97^
b:servizio	DE8M;f
b:será	/ZX9EU
b:session	O;FBVP
b:set	b-1;7a
b:settl	T?5@'e
b:settle	~B+:"0
b:settlement	q=7B95
b:setzen	s=>EA/
b:seul	FUbHC<
b:seven	_CFK<N
b:shall	DQZ5=Y
b:shar	9@/EXk
b:share	OQSD8V
b:she	*JSOGb
b:shed	0AeHEW
b:sheet	@F9BcR
b:shift	QHXJ9O
b:ship	Y82G:U
b:shipp	FKCMAh
b:shop	Q9[73U
b:short	;MNKEa
b:shot	>F5KWV
b:should	M>?3Pa
b:shout	8J8WaA
b:shown	;=7<Zh
b:shut	S>KC@Y
b:si	Z6IW[?
b:siamo	=IFE9h
b:sich	/MRI[T
b:side	1J6G8w
b:sie	^D;QYB
b:siempre	9laF?1
b:sig	:HDKEn
b:sign	C<FJT]
b:signature	/?TAD[
b:signé	9>U:RZ
b:sigue	4DEU_H
b:siguiente	5i0J>V
b:sim	D=IA>h
b:since	)E<GLz
b:sind	M<<AIg
b:sing	?KBKAg
b:singapore	3@9K_M
b:sino	UBeC7;
b:sit	a]:F7a
b:site	aDVFMB
b:situation	bK@FCK
b:sitzung	<DYI;^
b:six	I=>5kJ
b:skip	H?Gb=R
b:sleutel	6D<Cn:
b:slip	IAcX]"
b:slot	/G5E^_
b:small	9J4M?r
b:sms	<GC]<U
b:snow	OI:J9c
b:so	eDaG@=
b:social	4@3HYa
b:sociale	<=BXdE
b:socio	E;16^e
b:sofa	MG>NDg
b:sofern	RI?cBF
b:soin	WFBL?[
b:soit	w=WGM"
b:sola	4e4BCP
b:sold	0E1D-~
b:solde	TDZ?8L
b:soldé	hEIMI;
b:solicitor	.A8G:u
b:solicitud	3EXLQQ
b:sollecito	2A6F5w
b:solo	4JS6aO
b:soluzione	fT?IEA
b:solène	IHKMEc
b:some	QJ=KKa
b:someth	7K]FHW
b:somit	NCeFDC
b:somm	@K>?<i
b:somma	V<=9@]
b:somme	]G45-W
b:sommer	IN:NDi
b:son	g?a4"?
b:sonntag	GG:XXM
b:sono	BYS?5V
b:sonst	aZ8?AN
b:sont	R5;8]P
b:sorry	WB8F7U
b:sort	aI8C6V
b:sortie	6I<G^Y
b:sosta	LMIN>e
b:sous	YGLE<X
b:souscrit	LJ>JJf
b:special	9J1JZf
b:specificatie	9BIF@k
b:spedito	AGCG>j
b:speed	LL:KEd
b:spend	*Ch?GN
b:spent	VBiF05
b:spese	9K<SaG
b:splatnosti	eEAE;@
b:split	fGBL[3
b:sport	IHHF<a
b:spot	NM[K@O
b:spread	i>A?TB
b:spring	S<8B?_
b:spätesten	Z8?c>I
b:square	LK<H;_
b:staan	aa8FAH
b:staat	AMNE#j
b:staff	1A<?In
b:stage	iJAKD=
b:stairwell	=KONE^
b:stall	4KNID_
b:stamp	a>aB7;
b:stand	SIN9CW
b:start	R:<@Oc
b:stata	C?:MDn
b:state	NAYG?Q
b:statement	*D5JK~
b:station	3G:CUj
b:stationnement	BFWI<W
b:stato	:=7DUf
b:statt	<aAIZH
b:statu	5EcFBP
b:stay	IOX91Y
b:stefan	FKaM>K
b:steigt	BEBMHd
b:stellen	>G@AgC
b:stellplatz	7Km>I8
b:step	UF:G^C
b:sternsinger	GNMOKa
b:sticker	97eF:I
b:stijgt	AD6I>n
b:stitch	+>8F[R
b:stop	I<Zl=?
b:stopp	-:S?=b
b:stoppen	ADGh=@
b:stopt	78gS6B
b:storage	<AjBW<
b:storey	JM=NFe
b:storniert	<G==Ji
b:stort	eW;J<:
b:storten	oCA=6>
b:street	,DDFNh
b:strike	8D6KDu
b:string	9IVIaF
b:strom	;J>KBj
b:student	<9]A,a
b:study	INeME=
b:stuur	QH5Zh+
b:su	DV[<MP
b:sua	K:a65]
b:sube	ABCCEj
b:submit	>KACaL
b:submitt	IH9DaO
b:subs	eEUC5B
b:subscription	IahL.=
b:such	TJ8HA_
b:suffit	@J8eR=
b:suite	5=5W;p
b:suivant	6^>IBW
b:suivante	DW5JZU
b:sul	D[8AUL
b:sulla	1_=5Ab
b:sum	mO?A2@
b:summary	8C4JKr
b:summe	TO>DCO
b:summer	O?1E_V
b:summon	=M7JeL
b:sun	9>3E]R
b:sunday	a7+PcH
b:suo	3Sn>U;
b:supper	9G9INl
b:supplier	KJ<G9a
b:supply	1D1H9z
b:support	?AfI:B
b:sur	G[D5OU
b:surcharge	dG8I:G
b:sure	lJ@I5>
b:surgery	XI9G/a
b:survey	CH<IaQ
b:sus	:B6YdF
b:suscripción	89Ta<L
b:suspendu	<JRHHY
b:swap	TH8Jb@
b:sweep	7Fd?<L
b:swept	9H<LAt
b:swim	DMRI?X
b:swimm	BKGI6d
b:switch	"0MhKU
b:system	@HBKZa
b:sábado	@@:FaL
b:séanc	DHBMKd
b:séjour	CAQJdB
b:ta	Ia_CV5
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B]P
b:tablet	?GbK^7
b:tag	"^MZa:
b:tage	<GeK;A
b:tagen	LH9FCa
b:tagliando	OF;?d7
b:take	dL@GHI
b:taken	JcK=AP
b:taking	[;5GaH
b:talk	1DME9n
b:taller	[@5BJS
b:tank	WBbFM;
b:tap	YI=JTL
b:tard	U=DTVG
b:tardar	[<6ZM@
b:tarde	V5K_W8
b:tardi	I<8_XE
b:tarif	MN@=5e
b:tarifa	AABEAf
b:tariff	;?gH=C
b:tarihi	eA5E;A
b:tarjeta	OVTE%N
b:tarn	=IBMaF
b:tas	KNIOEb
b:tasa	_C?LJO
b:tasker	<GFGWd
b:tasso	7FjFE<
b:taux	;FdGDF
b:tax	XBX::O
b:taxi	RF[I6N
b:tb	=G]II[
b:te	YH(GI]
b:tea	HF<H[T
b:teacher	7ISDRV
b:team	LBT>^F
b:technician	<I:IQ^
b:technicien	=B5E^O
b:tecnico	BC=Gh>
b:tegen	l;K7M?
b:teil	k<9a76
b:teilen	U>QN]C
b:telefonata	?XWP@H
b:telefoontje	AJa_95
b:telephone	JC9C>a
b:tell	"L8^i:
b:teléfono	0EJZXF
b:tempo	[C@9PN
b:temporada	7ELE4b
b:temporary	3IbE6J
b:ten	Q9OTHR
b:tenancy	6AaDAQ
b:tenant	3<>7e_
b:tenant's	=F]I?O
b:tenga	<C3?eS
b:tengo	AHhB>>
b:tenth	jB8F9B
b:tenzij	RJ2l?3
b:term	T>c?3K
b:terme	8<mB9<
b:termijn	fTF>8>
b:termijnen	aWEFW5
b:termin	m2;8EA
b:termina	G(i7ID
b:terminan	@UbF?>
b:terminat	3Bs@2;
b:terminate	<EjW<<
b:termine	^.eME8
b:terminplan	:HIKHh
b:terrace	AG>LYR
b:terrier	?JLNMb
b:terug	BT05iB
b:teruggaaf	0GMNNp
b:terza	gDGNK>
b:tessera	;CgCB@
b:test	&<BEUg
b:tetanu	@K[J>a
b:text	,DMZ]G
b:thank	R>:C9a
b:that's	fO^J>0
b:their	HC*FaZ
b:them	J6VQUG
b:then	N+ITRX
b:there	A=K>Aj
b:there's	G@;J=e
b:therefore	a;SGCF
b:these	a9aI@9
b:they	A:i>JB
b:they'll	8FLKo/
b:they're	eGUI^2
b:thing	8[OEe>
b:think	<L;>q>
b:third	mD0ER6
b:thirty	]EaI:=
b:those	c:P7?G
b:three	d1K=-O
b:through	K,nF6E
b:throw	@NGOKd
b:thru	27g>5I
b:thu	9C8C]V
b:thur	E<M@US
b:thursday	X9;Sf>
b:ti	QTB?aF
b:tick	[H8DaI
b:ticket	.:V3eL
b:tiempo	fJ9d-+
b:tien	2^aR.B
b:tiendra	EG=J<h
b:tient	>L=B@i
b:tier	Fb<F=O
b:tijdvak	GN9NHl
b:til	8JaKCT
b:tiling	O>9NLY
b:till	K;Z64Y
b:time	iP8JBI
b:timetable	9H3A=r
b:tip	BHPI=Z
b:tipo	9HkGC8
b:title	;I9I1y
b:titre	CENF@_
b:today	MDSB7Z
b:todo	Z>47.a
b:together	YQaL<8
b:told	9G3VMp
b:toll	;ZPDVO
b:tom	?INK;^
b:ton	&T77Wl
b:too	M@<GaL
b:took	2D[J:b
b:top	PaC@0P
b:tope	f75X6A
b:tot	@9]HLS
b:total	OTT?=N
b:totale	HbDHFF
b:tour	,E-F7{
b:tous	?DaHSH
b:tout	D@i<U=
b:toute	H?G>Ad
b:toward	-YW?dG
b:town	NC8IEa
b:tra	HICLEd
b:trabajo	;@YHAZ
b:trade	@H]A<R
b:traer	aHABY:
b:train	:BYA,a
b:tram	=KNK@^
b:tran	<IBMGi
b:tranche	h?4C7D
b:transaction	EC:H8j
b:transfer	J<YECY
b:transferencia	P,6;9a
b:transferr	9?DNKj
b:travaux	QD<J<_
b:travel	;@f=JK
b:tre	U=g?P=
b:treasurer	a>HC/Q
b:treat	/ILD?i
b:treatment	/@LAaW
b:tree	6?;HV_
b:tregear	BCKMIa
b:tres	P7D;]O
b:trial	U>R@7Q
b:tried	;>LNJo
b:trim	EKKNGa
b:trimestre	KKG:RX
b:trip	2<aA@Y
b:troi	QORB>U
b:trotz	KNGMLa
b:truck	8J9I@k
b:trust	GIbL>H
b:truste	aMFM=O
b:try	b86G:P
b:ttc	9];EHZ
b:tu	L[d0BC
b:tue	8D7G_N
b:tues	bD6EWD
b:tuesday	F2DNaQ
b:tuition	qEFJ?6
b:tun	7_OPNN
b:tuned	4E?LCr
b:tuo	5X[UKB
b:turn	V6Rc.G
b:turno	6<MA2k
b:tussen	7;2>Z^
b:tv	[I<H<^
b:twee	iRJE:9
b:tweede	WO;C0]
b:twelve	=E_QCM
b:twice	8FGNIk
b:two	BPV@aK
b:tx	XL=NJS
b:type	7><JGo
b:tyre	=KJKB_
b:técnico	<B=Gi<
b:término	;A{;5)
b:u	X?LPTH
b:ue	>F_J@H
b:ufficio	6GUaU@
b:uhr	4AG>T_
b:uit	(0ZaLJ
b:uitbetaald	@G@JFh
b:uitbetal	237<7w
b:uiterlijk	b0:XX<
b:uiterste	d+6a5>
b:ultimo	aIJK+K
b:um	XC8fS7
b:un	Y<>bFI
b:una	RNIf@E
b:under	XKRY+I
b:une	6UOJQW
b:unica	h?<G>N
b:uniform	NF?DGZ
b:union	G<QJG^
b:unit	<8b?IR
b:university	;FaK=K
b:unles	iI6zH"
b:unpaid	b21A5S
b:uns	JHSa[/
b:unser	7>R8M_
b:unsere	7C4FOn
b:unserer	IGZ<8a
b:unterricht	aC<F]?
b:unterrichtsvertrag	=Ce<>L
b:untersuchung	BMHLEf
b:until	>=cBBV
b:updat	7EXC@]
b:update	I8*BRb
b:upi	GJBKDa
b:upload	1I3BwB
b:upon	aLZMI?
b:upper	DH@LAi
b:upto	d;YE7A
b:ur	GBmB;D
b:uren	DGgKD<
b:us	L;J]]C
b:usage	FNAMGf
b:usd	V?SE;P
b:use	=8o*KE
b:used	">j>)]
b:using	9AbA=S
b:uso	8I]DFX
b:usted	i*:BJW
b:usual	d:?MGN
b:utiliser	:L[>UB
b:utrecht	FF<KCh
b:uur	MEi][%
b:uw	#M_H]P
b:v	B=RAUT
b:va	O8YQ[:
b:vacacion	5BSE2c
b:vacanc	[K<Y6V
b:vaccin	8FVK_M
b:vaccination	2ATBi>
b:val	EIDNCh
b:valable	6=Y:HU
b:vale	'?_/XI
b:valeur	7]?GHO
b:valid	:@TAD]
b:valida	RXa@5>
b:valide	CILD@[
b:validez	<EkE>=
b:validity	<?b?KD
b:validità	>Cj<?>
b:validité	?DdEAA
b:valido	MDaB;F
b:valt	:@^C?S
b:valuation	8F7H_R
b:value	1;IB^a
b:valuta	>a5>8X
b:van	>PV>OX
b:vanaf	+OG;Bm
b:vast	:A^SXE
b:vat	Oa8IEP
b:vece	T>GMFV
b:vehicle	9>fGME
b:vence	aLT:29
b:vencida	6ABNJj
b:vencimento	TX5DFL
b:vencimiento	XQY9N8
b:venció	FC8KEj
b:vencía	=BENKj
b:vendredi	N<QXML
b:ventanilla	gE]8>3
b:vente	JLGLAe
b:verbale	>KCFMc
b:verfällt	3=uH>-
b:vergader	?CCK;o
b:verlengd	C?EQEd
b:verlengen	?A:fQ@
b:verliert	IHhKE6
b:verloopt	66gA7H
b:verlängert	6SLL1^
b:verlängerung	BE6QQ^
b:verrà	1kA?NC
b:vers	968GTe
b:versamento	X6=A>S
b:versammlung	CJ?LGg
b:versare	g@;A=C
b:versato	T;>?7a
b:versement	a=C@-T
b:verser	}29>5+
b:versicherungsbeginn	DFFI;d
b:versicherungsteuer	>KKOOd
b:version	D>KE=c
b:versé	8U4?8e
b:versée	36:?>t
b:vertrag	C;XIDS
b:vertragsbeginn	FB3>Gr
b:vertragsende	=:c^95
b:vervaldag	a].9/K
b:vervaldata	aDFNKD
b:vervaldatum	UYM:6E
b:vervallen	-<WD8U
b:vervalt	W.lA79
b:vervangen	>?ZGAY
b:verwacht	XA@LB[
b:verwachten	o9FG_(
b:very	[F9Ic4
b:verzeker	R7LN>V
b:verzoeken	jKKFB7
b:verzonden	;C;J;v
b:veuillez	QHB@]5
b:vi	c>1B-a
b:via	?S=TMZ
b:viene	PSP3_H
b:vient	?F[GEO
b:vier	MIRaE:
b:viern	aC5aZ1
b:view	=LEITa
b:vigencia	^9[@:E
b:vigente	;GdA:E
b:vigor	5@WE2^
b:vigore	CH<F<i
b:vigueur	PFQH=X
b:village	5I[J_A
b:vindt	?a<JDU
b:virement	E3@:>k
b:virer	mDEJE4
b:viré	93JLIt
b:visa	LRA<1b
b:visit	=;KBT_
b:visita	R>G@YO
b:visite	5BT<NW
b:visitor	HLdMH?
b:vivienda	<FUHDU
b:void	+?g=eA
b:voldaan	37BHCs
b:voldoen	d7;C;F
b:volgende	YT2>FP
b:voluntario	a;2DDP
b:volunteer	>NIMZW
b:vom	:BDFJs
b:von	HLVE9X
b:voor	ND9WOW
b:voorwaarden	FI=I>j
b:vor	[=K@.a
b:vorau	SFBG@S
b:voraussichtlich	8>YH:Y
b:vorauszahlungen	y8FFD(
b:vorige	=;BFEf
b:vorstand	DG?G]Q
b:vos	LUY4WH
b:vostro	8HbJ?X
b:vote	&H7=qW
b:votre	9V[FON
b:voucher	?F6F_d
b:vous	<@5STh
b:voyage	<@aH6J
b:vr	AAG>N^
b:vraag	JGB9h>
b:vrij	AL9C5l
b:vrijdag	Q4U>c;
b:vto	j3YIC5
b:vuelta	:I7DaY
b:vuelve	G@?LEe
b:vuole	WHSj0/
b:válida	8De@=E
b:válido	@La=<K
b:véhicule	QKA>WS
b:vóór	U2FSd<
b:vôtre	BKhH>@
b:w	C=RDaH
b:wage	RS1DUO
b:wait	RF:AF]
b:walk	6GWH8_
b:wallet	^:GA=X
b:want	c9?E[<
b:war	O@7BOb
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@dB/G
b:wartung	9C]JRI
b:was	"B,FG~
b:wash	>GTK:c
b:wasser	Z57G<c
b:waste	L?FIAb
b:watch	.WQ=4]
b:water	PNOB>Y
b:wattle	GL:LBg
b:way	9_3:S^
b:we	TX8R4a
b:we'd	[F3RLM
b:we'll	Sb2;NO
b:we're	S;E@ST
b:we've	B6ZIPS
b:web	7H?O[a
b:website	B@eGO@
b:wed	S:->_I
b:wedd	LB6GPa
b:wednesday	O>.H]S
b:weekend	1C1=4z
b:weer	BAMOf:
b:weg	=JPS]F
b:wegen	=GAJ>q
b:weight	>KELBg
b:weiter	FaFV>H
b:weken	@FBI8k
b:wel	FFbP/K
b:welcome	8I.G[^
b:well	;ZWGKP
b:wenn	gLJa1+
b:went	5>0J>x
b:werden	M]+:(X
b:were	;E:H5x
b:wertstellung	G>?E@a
b:wet	?F?I9l
b:weten	9EUYP?
b:wettelijke	<CeLEE
b:what	Ul&FY9
b:what's	eA?IN@
b:when	|M-<@;
b:where	8H]H8Y
b:while	8LRIAZ
b:whitlock	?EDNLi
b:whole	IFLT6_
b:whom	XMHX@K
b:whose	qKDJB/
b:wi	GI?LGe
b:wie	]RMZH;
b:wieder	5D3D]T
b:wien	@H6I[W
b:wil	VG5c6G
b:will	>[V>:_
b:wilt	TF:<d:
b:wind	8IaF?K
b:window	NBSF6X
b:windscreen	SHgMA9
b:winter	T?<CPW
b:wiped	6BbL@G
b:wir	LiGCPC
b:wird	Ir<?1G
b:wish	VKZaM0
b:with	^KT>OB
b:withdraw	A70Er?
b:withdrawal	^a3@Z0
b:withdrawn	:?ZH;[
b:withhold	FbUJ;K
b:within	H@3?Na
b:without	X:3;gL
b:witnes	>LANFi
b:wo	7D7;WZ
b:woche	cH=DAH
b:wochen	aF_W<(
b:woensdag	>HPPaE
b:wohnung	@JVLFU
b:won	>JGNFi
b:won't	H5Q7)c
b:woning	A?:M9r
b:worden	aW<@U>
b:wordt	Pc+NAT
b:work	1>a;@a
b:workshop	;J?K>j
b:world	DL?H<f
b:worth	Z@JJBO
b:would	g>>DFI
b:writ	4JBae4
b:write	(H6g]7
b:written	G<B_JU
b:wrong	0L:EoM
b:wrote	6H:LCu
b:wurde	0=H@5s
b:wyke	JIFLHe
b:wäre	Q>2C>g
b:würden	EHLKLa
b:x	J?TH9Z
b:xx	TSBI@R
b:ya	598R>q
b:yann	HLFMHa
b:yard	JJ5LOa
b:year	MLYN<M
b:yearly	INLQ9X
b:yellow	NI]CT@
b:yes	7FL1U[
b:yet	^DMU<C
b:yoga	BKXK;V
b:york	gBNOL;
b:you	N@aFIT
b:you'd	^A3UKG
b:you'll	0:[7.q
b:you're	]QY,[7
b:you've	VQ@GbB
b:your	DHkDKK
b:yourself	aE:C^:
b:yr	MJjBM4
b:za	B=6=^T
b:zaal	IG>Kg<
b:zahlbar	aT2;6L
b:zahlen	a<7>3Z
b:zahlung	S:9:4]
b:zahlungseingang	F=DGBa
b:zahlungsfrist	_=FKIF
b:zahlungsplan	hFMML9
b:zahlungsziel	c,6?8E
b:zaragoza	?E<K<n
b:zaterdag	S<87g>
b:ze	?[]Pa,
b:zeg	?H?f6P
b:zeggen	SC9d7C
b:zeit	QGXF=O
b:zeitraum	V=0GAe
b:zelf	f6F=j(
b:zero	[IaLA>
b:zes	@AEG9h
b:zet	AL>iJ7
b:zettel	6HP^OG
b:zgraggen	GNaMDD
b:ziehen	Lm?C9-
b:zijn	N5'SaO
b:zimmer	BIINFe
b:zinsen	7J=?<o
b:zit	?Ae5SE
b:zo	<=B<TZ
b:zoal	8adIB/
b:zona	AKHLCk
b:zondag	7AGbh2
b:zone	BEeC1O
b:zorg	gBGB:D
b:zou	[J9GEZ
b:zu	o::C/P
b:zum	O?NPLT
b:zur	43P<dH
b:zusätzliche	BGINOb
b:zwar	YTKY3G
b:zwei	j:J?2F
b:zwischen	DK8F;p
b:zwolle	<D>LAl
b:zähler	DIDMBh
b:zählerstand	DK9?fK
b:{x}	MDgDPM
b:¤	f^=F<R
b:ª	^44CPQ
b:º	Va.BZB
b:à	UEYT[7
b:ça	cSZCB5
b:è	NEU:bB
b:échue	J7?GEa
b:échéance	SVS;7H
b:écrit	AL<dS;
b:écrivez	7IXVX1
b:édité	>>:HBm
b:élève	:FaF<c
b:émis	DJFNIj
b:émise	;FCMGp
b:énergie	GFCKEl
b:établi	BF>KZR
b:était	0G;FCs
b:été	30-R<~
b:één	aE_MF:
b:êtes	?Wh>_(
b:être	EA;LcR
b:última	.YG2N^
b:último	LF:_.[
b:über	5I]>3Z
b:übergabe	7C:J8r
b:überweisen	[9?;3a
b:überweist	bMKEGF
b:überweisung	C<:<1k
b:überwiesen	7<AKKn
b:übrigen	6>F>]U
b:जन	BLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>G?L
b:म	BLKMKa
bb:# %	==l=.S
bb:# .	NeD?FG
bb:# :	[XoV?)
bb:# a	XP_<S8
bb:# abc	<EZJFM
bb:# actual	HMKOKa
bb:# al	J9"<iK
bb:# am	N6bAY=
bb:# and	XK>EFW
bb:# ante	qF9H47
bb:# are	OJhKA:
bb:# arrêté	JMCLLa
bb:# au	<B6IaM
bb:# avant	WG8hE4
bb:# b	%?gBY?
bb:# back	;D=A1p
bb:# becom	fMNOM<
bb:# before	_E)=XK
bb:# bill	7JaKLN
bb:# bis	-H1>Sv
bb:# by	{K2K7:
bb:# c	/ETJ<Y
bb:# cad	DIKMNa
bb:# can	NNfKH6
bb:# card	:=TGK^
bb:# cash	>FLNNd
bb:# charg	.FDKMi
bb:# come	X]7KKC
bb:# con	Y:5LEa
bb:# credit	:IGNKj
bb:# d	CHIKMb
bb:# dal	BKIONc
bb:# das	HKgHJ=
bb:# date	AE6I?s
bb:# dated	8MMNMj
bb:# datum	BV=J;d
bb:# days	a;YHQ;
bb:# de	EaAB;X
bb:# del	.RYUDW
bb:# delinquent	aFLOMA
bb:# devic	=H_]J8
bb:# di	8E?acC
bb:# die	>JCL]T
bb:# dollar	hJ1F0O
bb:# du	JECMLk
bb:# due	a;>HWG
bb:# días	8CnXB2
bb:# e	d+/FPJ
bb:# each	QYEH@M
bb:# ein	:cMNNG
bb:# el	>lQI6J
bb:# en	<:D5(w
bb:# endet	HL>LJd
bb:# ends	BMiKL9
bb:# entro	YA<@]D
bb:# er	aJ=FAE
bb:# et	@ELKQZ
bb:# eur	pU%A1=
bb:# euro	[a.3.X
bb:# expir	:FbKGG
bb:# f	[HQI<J
bb:# fall	U@XIJH
bb:# fecha	5W@K<h
bb:# fino	[L=IDP
bb:# first	9HHLKb
bb:# for	X7NB1Y
bb:# from	Z[I=;C
bb:# fällig	aD^NC@
bb:# giorni	S7ZA4M
bb:# goes	IY1JE[
bb:# h	V?^F"P
bb:# has	aI6H8Q
bb:# hasta	UJ9Z@Q
bb:# hebben	FEGOMa
bb:# hrs	8D_IaE
bb:# if	^G@R/P
bb:# il	3aMHYG
bb:# in	D[3HTU
bb:# is	zHGE33
bb:# issu	7LQMFg
bb:# ist	:LTLc?
bb:# jahre	>IaHCH
bb:# kg	T@9H?Y
bb:# km	;JBKBn
bb:# kr	[H:JAJ
bb:# ksh	kB=LL7
bb:# kwh	=I=MIj
bb:# kč	cDAI?A
bb:# l	NF;J:d
bb:# last	RG0GcE
bb:# le	P;OJAY
bb:# leav	W][DH1
bb:# left	KEaL>B
bb:# lessen	9KHNBi
bb:# litr	<LINDh
bb:# maanden	>LkHB<
bb:# mese	;3rDF5
bb:# mesi	A>PK?a
bb:# minut	DMENHc
bb:# mo	AGBLHg
bb:# mois	:9a<YL
bb:# monate	>E^[C>
bb:# month	?+c>9U
bb:# must	ZH:W,Q
bb:# nd	Q[?G:N
bb:# ne	aIVTG7
bb:# need	eKMNI@
bb:# niet	]KE?KG
bb:# no	^D=;@X
bb:# of	LRSE8S
bb:# off	XB5G@[
bb:# on	]kCDF;
bb:# ontvangen	7GMNMj
bb:# op	FY7?FX
bb:# order	<ICOHk
bb:# p	GB^F>O
bb:# paid	AB3KFj
bb:# parte	;_AMFN
bb:# payable	H<=GD]
bb:# payment	o9MNK9
bb:# per	M1SIAY
bb:# periodo	WF=NKR
bb:# pm	P@NYZC
bb:# q	BMGOKd
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	-FIMJu
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	S@1DWS
bb:# sat	TH@N=X
bb:# scad	d<aNN5
bb:# scade	N;FNa8
bb:# scadenza	h+KLMC
bb:# scaduta	BGKONc
bb:# se	CaCH:U
bb:# shall	CCDIId
bb:# should	>G<LV_
bb:# so	N_SF7D
bb:# st	WS9HaA
bb:# staat	>GZKF^
bb:# stand	QM9OE_
bb:# start	aJaNH;
bb:# tage	<GeK;A
bb:# tagen	NI9FE]
bb:# taken	29]NK^
bb:# th	KT)HH_
bb:# that	-CHMFv
bb:# the	W;NKaF
bb:# this	;JAMHh
bb:# through	aH6J@J
bb:# till	:G;MGk
bb:# to	sD"BCG
bb:# tot	CM:Z^H
bb:# uhr	9EKD)m
bb:# uiterlijk	_;GF?J
bb:# until	@F2MAn
bb:# up	hL@KE:
bb:# uur	9Hd^X/
bb:# van	EKJOLe
bb:# vence	b<MMJ?
bb:# vervallen	=FfKG@
bb:# vom	ALFNIl
bb:# voor	bQ?ICB
bb:# vóór	7FJLGk
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	IV;KBa
bb:# will	PSFF=U
bb:# wird	2ZREEL
bb:# with	RfMI:?
bb:# within	@LBMDd
bb:# wordt	r4HMI.
bb:# x	<DUKEW
bb:# y	UWKE>N
bb:# year	"=a>0U
bb:# your	ALhNM?
bb:# yr	65nI57
bb:# zahlbar	sFLNO-
bb:# {x}	cAXC0@
bb:# ¤	_T?>6T
bb:# ª	Y6>HSP
bb:# º	Z]/Da6
bb:# à	LAdC6E
bb:# è	ECJNKb
bb:# über	BFJMMd
bb:% #	A[1NKa
bb:% hasta	<LQ>?[
bb:% jusqu'au	=KdJKG
bb:% off	>E6H@p
bb:% si	aOKMJE
bb:% until	8KrNL2
bb:. :	DNJMKa
bb:. bis	+E*I[m
bb:. by	]M>N_8
bb:. date	@JANGh
bb:. on	THdI:?
bb:. {x}	:DWI:[
bb:. ¤	^a9IE>
bb:: #	VMQH9O
bb:: a	[G;MGL
bb:: am	FKFJ<h
bb:: avant	TJ6FcB
bb:: between	HKGObD
bb:: bis	RJGA3b
bb:: biscuit	BGIMGf
bb:: bonifico	a9ALDH
bb:: dal	Z;LDe;
bb:: das	9Fj7Y<
bb:: de	LY9@FZ
bb:: del	V>WG8K
bb:: der	=@G@7h
bb:: desde	_H2JCU
bb:: die	XE^<U=
bb:: du	ACdJ9F
bb:: due	tC>NW'
bb:: el	1lCC9E
bb:: ferrero	T@FGFQ
bb:: from	?HaKDG
bb:: hasta	O@UaS>
bb:: il	<GaFm1
bb:: in	S?[H5M
bb:: invoice	4MMOJm
bb:: it	COgNH9
bb:: la	UaZG5;
bb:: last	7HPIEf
bb:: le	FiSIX2
bb:: mr	HMGN?c
bb:: no	FJ6?2l
bb:: on	9E<NHq
bb:: r	kGJOJ6
bb:: samstag	;E;@Ch
bb:: saturday	R?8IOY
bb:: su	GKdNJ@
bb:: the	K]@B.W
bb:: thursday	>LAKVS
bb:: tuesday	aIEMMA
bb:: vendredi	ALAaJL
bb:: votre	4?W]?Z
bb:: we	EUJG:_
bb:: you	kBZ<+6
bb:: your	bRdDI+
bb:: {x}	G@fFII
bb:: ¤	mE/F<D
bb:: à	KG4QeB
bb:; #	aGZM=8
bb:; el	7a6:4Z
bb:; the	[:_D4G
bb:; we	R?8a<T
bb:; your	BK=MaT
bb:a #	Q@g?L>
bb:a .	JCOK?Y
bb:a c	b?@MFE
bb:a card	tC?;5>
bb:a check	lG77+M
bb:a cheque	jGBF2E
bb:a copy	;MUJi5
bb:a cuenta	9EOOOh
bb:a fine	UNCJ[?
bb:a head	fJ=JGF
bb:a m	9HaF9K
bb:a member	SL^H>E
bb:a más	[<6ZM@
bb:a new	G8]>4U
bb:a pagar	n:CCB9
bb:a partir	?ERGAa
bb:a partire	JHKFIa
bb:a payment	q<GKD4
bb:a rata	_YCH;?
bb:a su	7dWF@A
bb:a tu	C_7J_M
bb:a week	bDILHB
bb:a year	:_SYG;
bb:a {x}	_ECX:I
bb:a ¤	[9EIKR
bb:a été	A74CBx
bb:aan :	WKBJ6a
bb:aan de	V><GI]
bb:aan m	0GMNNp
bb:aanvullende verzeker	==T:BY
bb:ab :	3m^H=3
bb:ab am	aHNMN8
bb:ab dem	80-B;~
bb:ab {x}	Z?9HYX
bb:abbuchung :	Ra?GA7
bb:abc #	<EZJFM
bb:ablauf :	AHqME0
bb:ablauf des	[FIF@Q
bb:able to	UL]D9E
bb:abo bis	LOi7JF
bb:abo läuft	MNgGM;
bb:abonnement est	>@]:HZ
bb:abonnement se	FIQ@KX
bb:abono en	BADNJg
bb:about our	BL@GbD
bb:about the	5KDK]X
bb:abre el	7DWIAV
bb:abrechnungszeitraum :	DL?MEi
bb:abrechnungszeitraum {x}	FMAKLc
bb:abrichthobelmaschine eur	bGLLK?
bb:abzug bis	aNLKKB
bb:acaba el	Q9s;1-
bb:accept it	SN;Ih8
bb:accept until	WI;Ed0
bb:acconto versato	@IMNMb
bb:account #	99KMMn
bb:account :	-98IXn
bb:account and	<hCMK?
bb:account are	6<JKaX
bb:account before	QIA]8W
bb:account by	TQRN"X
bb:account ending	GR?MLa
bb:account for	O=:I?e
bb:account no	?NJUK_
bb:account number	cKJOH?
bb:account on	YX.N@K
bb:account to	bA>IDH
bb:account up	cM@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:addebitata il	BQ@MC[
bb:addebito il	BkFNN5
bb:addebito in	@QFLJV
bb:added to	EX?NIX
bb:advance charge	DKNNNa
bb:af op	1Yk;.>
bb:after the	KD?HYV
bb:again by	=HBLUb
bb:again from	IMHM?g
bb:again on	YEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM@KLh
bb:agreement is	ELHJHa
bb:agreement sign	@K>KGd
bb:agreement you	5LYLFW
bb:ahead of	^IAM@K
bb:aid certificate	KN@OaU
bb:al cobro	8hKLI;
bb:al più	I<9ZYI
bb:al {x}	;D4=9w
bb:alla maestra	RK>B]9
bb:alle #	=M8K9o
bb:alle ore	LMnLJ3
bb:allow until	9K:LFk
bb:als u	ML[a92
bb:also bis	WJbQ91
bb:am :	B;kI(F
bb:am mittwoch	=G?DJc
bb:am samstag	aKGKb2
bb:am {x}	cI0?aI
bb:amount due	V:EIBS
bb:amount on	dGHMM>
bb:amount will	9aMOKa
bb:an der	EJIKCc
bb:an dies	>JFEZQ
bb:an end	;JZICN
bb:ancora fino	<J]?TD
bb:and #	9E7MAr
bb:and a	8H6HOk
bb:and come	[GbL?D
bb:and content	EJ7LIm
bb:and ending	CNjNM7
bb:and ends	HMaNKB
bb:and is	q<OJ[)
bb:and it	[JDH5X
bb:and let	6OKLkA
bb:and no	hLX?>0
bb:and on	eCQKF;
bb:and pay	eC<J=E
bb:and reopen	DMENDj
bb:and return	AMY?NS
bb:and runs	KMnMJ3
bb:and send	3L>Jv/
bb:and should	MJ:K7h
bb:and the	Y4aA^8
bb:and then	cKJOMF
bb:and two	8H7JTf
bb:and we'll	S9:MaK
bb:and will	);Y>9f
bb:and you	ULPH8O
bb:and ¤	aWTKJ6
bb:annual meet	:JFK&y
bb:annuelle :	=XQHaJ
bb:annulée le	ELCEId
bb:another #	>ITG:a
bb:another year	AL8^C[
bb:ante de	WZMe:.
bb:ante del	_"HRe3
bb:any branch	]I:JX@
bb:any day	RI7I3g
bb:any time	YG7^GM
bb:anyone who	MMGL?^
bb:anzahlung #	OMKH?X
bb:appear on	;LGL;k
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL?NHh
bb:apply to	;M@MCl
bb:appointment :	??BMUW
bb:appointment is	MNGOg7
bb:appointment on	JN@NRW
bb:apr jun	lGFID4
bb:aprè le	9:lP39
bb:are #	gMFNH@
bb:are back	BNLOGc
bb:are clos	;M=LHn
bb:are due	ZB3JaB
bb:are in	=LJL2k
bb:are on	1LRI]J
bb:are open	?M?KaG
bb:are those	IJ@MH^
bb:are to	@M?JU]
bb:are up	PLmNF.
bb:arriv by	TJ@CHV
bb:arriv on	3G<MJu
bb:arrive by	ND(<N_
bb:arrive à	=AbFDG
bb:arrêté au	FJ:JDk
bb:art .	=DTC_H
bb:as a	FHsHX+
bb:as at	8C4KEx
bb:as follow	-fFNKM
bb:as from	<<]JJK
bb:as of	+>>JH~
bb:as on	AI8NGm
bb:as you	SH[C:J
bb:ask for	MG9DaM
bb:ask us	BOKLaA
bb:asked for	R@3E5]
bb:asked you	:MKNKh
bb:asking for	DMJHBa
bb:at #	TAjCU4
bb:at :	HMHOCc
bb:at any	bE0Ca8
bb:at least	>GVELX
bb:at mine	?MGLf@
bb:at noon	^IUH5D
bb:at our	4KZFQ[
bb:at the	jQD<V8
bb:at your	N>FFF_
bb:attendiamo il	h@IJK8
bb:au plus	T?ETVG
bb:auction on	>MGOCg
bb:auf dem	U;3F;_
bb:auf den	=BgS7?
bb:auf ihr	2C<CIn
bb:aura lieu	BaAIQG
bb:aus :	9CBJLl
bb:aus den	MJ6JJk
bb:ausgeführt am	>GFNKg
bb:australia day	CMEK?h
bb:auszug aus	ML=KKd
bb:autolettura :	=H7Kh@
bb:automatically on	Z9O:IQ
bb:autopay schedul	7m@GF7
bb:autumn term	VK_LI@
bb:avant le	X,HV];
bb:avec le	eHaH8E
bb:avez jusqu'au	]G2F_(
bb:avis de	C>KLKf
bb:avise ante	=L?Id>
bb:aviso de	A?7X?a
bb:avviso del	EKFKKe
bb:away from	A@AMHl
bb:away on	R?bIE@
bb:b #	J@ZFe2
bb:b .	MGdJ@?
bb:b f	9DDMIj
bb:baby is	7HCM3o
bb:back at	5IcEUA
bb:back by	<D(L_Z
bb:back for	OKaJ8H
bb:back from	Mf<KT:
bb:back in	ZHPGa:
bb:back on	a8QCKC
bb:back the	DL6CeH
bb:back to	;B@=aW
bb:back with	LM:L_H
bb:baja hasta	HM=X>W
bb:balance #	H8XJEU
bb:balance as	AEGOOd
bb:balance at	>KHMKe
bb:balance by	b<KMJM
bb:balance due	b5AJ;D
bb:balance is	EaLONA
bb:balance on	(VAMJe
bb:balance ¤	e=JNLB
bb:banco el	Sa;D:C
bb:bank account	6aOKPQ
bb:bank as	;fNON<
bb:bank holiday	]B=LEL
bb:bank on	bX7JB;
bb:bank transfer	GEBK@_
bb:bank will	t7;MJ/
bb:bar erhalten	=LLNKe
bb:basta una	C?ZY@B
bb:be able	UL]D9E
bb:be added	DV<MD^
bb:be at	@EPK[R
bb:be back	JF,GSc
bb:be bill	nK>NN/
bb:be cancell	;IeIM@
bb:be charg	Xs"FE1
bb:be clear	mLCJB3
bb:be clos	5ECKDi
bb:be collect	-R;J6e
bb:be credit	Q=;LC^
bb:be debit	[Y;LG?
bb:be draft	9ZMOOW
bb:be finish	9KDM=f
bb:be given	fNHMD;
bb:be grateful	gMKLD8
bb:be hand	:F;EgU
bb:be held	:KHN^K
bb:be here	]LAN=R
bb:be in	R5LO9]
bb:be left	aG5MCX
bb:be lodg	]B4Gc1
bb:be made	SD?CNT
bb:be mail	9J:B=r
bb:be off	5DTD8f
bb:be on	909ElK
bb:be out	5GaHHS
bb:be paid	mE"I>K
bb:be post	DL>NEg
bb:be put	O?aG[@
bb:be ready	@F=N]O
bb:be receiv	dJ;AN?
bb:be releas	AGFOId
bb:be renew	8Aa@AP
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	XMGL>[
bb:be settl	fK4H7G
bb:be shut	@L;NJl
bb:be spent	4JkJ8?
bb:be taken	Jm+DZA
bb:be test	LN@NHc
bb:be there	WIEJ=X
bb:be used	1EgC2J
bb:be with	KB"ZKa
bb:because you	?F8MBn
bb:bedingungen stand	LK;HKf
bb:bedrag staat	C:LKLc
bb:bedrag van	a1KNMK
bb:bedrag voor	YWHLK>
bb:been on	KN<NHg
bb:been paid	JNYJ_:
bb:been receiv	jOKaC/
bb:before i	eLLLJ;
bb:before it	8LEa>e
bb:before midnight	?JNKDa
bb:before the	oDBW"B
bb:before we	]E=aM?
bb:before you	qI/I6:
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	:EX>3S
bb:began on	@H5JCq
bb:begin :	FJEK=d
bb:begin on	4DIIhC
bb:beginn {x}	GNbNI>
bb:begint op	EAAH2p
bb:begleichen sie	mJGB<9
bb:bei uns	ZBaOM.
bb:bei zahlung	iNGFC6
bb:beitrag #	;PGLJd
bb:beitrag für	K@FMI_
bb:beitrag von	V>MNNS
bb:beitragsrechnung zur	DJLLGd
bb:bescheid für	JMLMLa
bb:bescheid vom	IJGKHa
bb:bestellen sie	<G=:^R
bb:betaal uiterlijk	hLLFA:
bb:betaald op	OD;KJZ
bb:betaalt u	ZWIJ;J
bb:betalen op	hAIIL;
bb:betalen voor	>CHHGf
bb:betalen vóór	aFAC7J
bb:betrag am	;]GLJO
bb:betrag nicht	dFHBDB
bb:betrag von	6gMMNN
bb:betrag wird	0YJMLO
bb:betriebskostenabrechnung {x}	ILENJc
bb:between {x}	<FKJXV
bb:bezahlt am	:IINNi
bb:bij de	ROZ7[8
bb:bij ons	SLNQ5a
bb:bill :	SW?MFL
bb:bill by	_LDI8I
bb:bill date	>@XGBa
bb:bill for	LNBMKb
bb:bill no	@NMNNe
bb:bill period	1DFHHj
bb:bill to	mK<KG5
bb:bis #	2F.?1|
bb:bis :	Y/_["A
bb:bis einschließlich	SIF_O9
bb:bis freitag	aKC_6@
bb:bis längsten	aEAECM
bb:bis zum	R?ISVJ
bb:bis {x}	D?(a5l
bb:bitte begleichen	aNMMGH
bb:bitte bis	X@OWS'
bb:bitte zahlen	pMLG=5
bb:bitte zum	fLKKC;
bb:bitte überweisen	pLHF=6
bb:bitten um	QIC?_8
bb:bloccato fino	?F7F=p
bb:blood test	GM?Lc=
bb:board meet	IMKN6j
bb:boiler man	>N?NSU
bb:bon #	?G8NCp
bb:bond matur	?H_I>G
bb:bonifico entro	OKID?W
bb:book #	FMBO?n
bb:book :	DL<N9l
bb:book before	1L@J4r
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI5L55
bb:bought on	DFDOOc
bb:bourse en	7GJKIj
bb:box #	1=a?9U
bb:breakdown cover	9GLLMa
bb:brest le	KKCMFb
bb:bring a	IJBG;e
bb:bring this	GL:JDi
bb:brought forward	AFKLEe
bb:buchen den	aLMNN=
bb:buchen ihn	:cNMNC
bb:buchen wir	XaAFF(
bb:bus pass	CLhMJ9
bb:busines on	^FRH@D
bb:but only	BMcHV?
bb:by #	GA[]]5
bb:by :	^<HR7R
bb:by bank	@JDLDe
bb:by card	;=CKIk
bb:by close	^I5GEO
bb:by direct	.aEI;Q
bb:by fri	ZK@WO>
bb:by itself	5b6KFT
bb:by our	cM>IAF
bb:by paying	rKEF>/
bb:by sat	qMIH:1
bb:by the	W8VO=N
bb:by us	7@XD:b
bb:by you	zC3E.1
bb:by your	0DHNFr
bb:by {x}	QD"OAe
bb:c #	TFbD0B
bb:c c	@^JNLI
bb:cad account	DIKMNa
bb:caduca :	@GgLF<
bb:caduca el	58fD8G
bb:calendar year	_KCL?G
bb:calendario de	UbGJJ6
bb:calendrier des	=HFKBi
bb:call for	cZaC=7
bb:call on	RB4DT]
bb:call us	JFTUa.
bb:came on	BMHOKb
bb:can ask	;N@GaO
bb:can be	?=Y:<a
bb:can do	1I8@Nc
bb:can hold	fG6C4R
bb:can still	>IWIMN
bb:can you	WLZ;R,
bb:can't be	8HuL:-
bb:cancel by	:G7da0
bb:cancel your	?HFGK_
bb:cancell on	9GFALh
bb:cancellation until	DG;4[Q
bb:car park	CG@K5m
bb:card #	YE.KJ_
bb:card again	e59KIQ
bb:card and	;KBLaQ
bb:card by	X+"U;a
bb:card in	07HHa_
bb:card on	fJ+@EK
bb:card payment	Ga@KHE
bb:card valid	KJjMK8
bb:card you	9DQK]M
bb:cargo a	<V=BHV
bb:cargo en	QaHKK4
bb:carri on	YAE@5Z
bb:carta il	Eg9GHA
bb:carte de	CCdI<T
bb:carte le	9h=FID
bb:cash or	nJJLG4
bb:cash to	VMDM@N
bb:ce lo	ZALJU<
bb:ce montant	YVF@?G
bb:cease on	ACaLEC
bb:cease to	<ItL>+
bb:cerrada el	KKKNGa
bb:cerrado el	JICLBb
bb:certificate is	GM]K;H
bb:cesserà il	@BUE<T
bb:cette somme	_Q??;M
bb:chang on	XIYLD@
bb:change on	>JFL;l
bb:change your	6EaBc/
bb:charg credit	bHJIED
bb:charg for	;JGLLg
bb:charg from	?AFKMk
bb:charg on	Rf8BF6
bb:charg to	Fa2HJM
bb:charg {x}	=FTIKV
bb:charge :	]I7E?S
bb:charge for	aC9JBN
bb:charge of	8::CAq
bb:charge {x}	7@>LKp
bb:charge ¤	KaGGKF
bb:che il	EF=L>j
bb:che la	A?4Jm8
bb:check account	7WHOMX
bb:check by	rK=@8-
bb:check date	4H>N:v
bb:check in	TG2LaB
bb:check on	cF9MFE
bb:check out	-?LKWZ
bb:check up	8I9LPg
bb:check will	8HBE@k
bb:chez vous	<?F<WY
bb:chf #	]4?<?S
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKEc
bb:choose by	BJ@GaI
bb:chèque n	:JOPOh
bb:chèque à	iMHD<>
bb:cierra el	Q8d@8E
bb:cierra por	AF9H;q
bb:claim of	EFIOKa
bb:clas :	7F2IYT
bb:class begin	LNLNEa
bb:class start	CMFNIe
bb:classe de	AJBONe
bb:clear by	zJ<E5,
bb:clear it	UOCMX=
bb:clear on	:JFNFl
bb:clos :	6E=N:p
bb:clos balance	@DFLJg
bb:clos date	gDWE<9
bb:clos for	JI-G.v
bb:clos from	=N=MGt
bb:clos on	/8rDGC
bb:clos to	XM+K;g
bb:clos {x}	AM/L=y
bb:close of	]EXB7D
bb:close on	;EYXa<
bb:coach leav	=JFK[R
bb:cobro en	9jJMJ8
bb:collect :	==CL4s
bb:collect by	@MDK_K
bb:collect from	C6>LBk
bb:collect it	GBGMaV
bb:collect on	Bk>K9B
bb:collect the	aa?JU9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	KeBLLB
bb:come and	3ITKBf
bb:come back	WINL7R
bb:come by	aH>=.[
bb:come down	ZJ6LER
bb:come in	aG9[5G
bb:come off	Hao?75
bb:come on	"8,E]^
bb:come out	VP5J<S
bb:come to	BDaFRF
bb:coming up	i@YK=9
bb:commande du	IFFMHi
bb:commenc on	:IPLEW
bb:commenc {x}	DMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[9H
bb:complete the	VN@H[A
bb:compra :	HJAOFh
bb:compte :	7eGLAD
bb:compte de	a;@G<M
bb:compte le	YM@CBP
bb:compter du	58EF:w
bb:con #	EY5YHX
bb:con efecto	CC6HFl
bb:con fecha	8D4^6j
bb:con la	J@TR,i
bb:con scadenza	@JRMJY
bb:con tarjeta	W><F@a
bb:con valuta	;RGML]
bb:concepto importe	CKLMLa
bb:concert is	=LIMVS
bb:conclud on	>JmKC7
bb:conclude il	GGhJD8
bb:concluye el	E>fHA>
bb:condition général	IFCLCg
bb:condomino :	T@FGFQ
bb:confirm that	=MBLDf
bb:confirm your	:L<NKd
bb:conseil de	LOLN7h
bb:constaté le	@NKNBf
bb:conto al	JHHLKa
bb:conto entro	6;DB6o
bb:conto il	ApGKE/
bb:contract eindigt	FJjJL4
bb:contract period	NNbMN?
bb:contract runs	LNAKJa
bb:contract with	;LQ?IV
bb:contrato se	@Ei9EG
bb:contratto del	;E[JKZ
bb:contratto scade	NMcML@
bb:corso :	BJBM<i
bb:corso dal	JMgMK:
bb:corso finisce	GFfMH9
bb:cosa importo	YdIFG/
bb:could start	?JMOFd
bb:could you	lL=B<?
bb:council on	EL@OLa
bb:coupure d'eau	HMJL<d
bb:coupée le	IJHNFc
bb:cour :	>HaK[E
bb:cour de	W@9IE_
bb:cour en	tKKLL*
bb:cour jusqu'au	ILaCFF
bb:courrier du	FGGLKd
bb:court jusqu'au	9Hb<SA
bb:court on	1I6KaV
bb:cover :	@GLIEX
bb:cover ends	CIiLK:
bb:cover from	FJAKHc
bb:cover stop	KNhIL7
bb:cover will	>LUIJQ
bb:cover you	BMAIEb
bb:cover {x}	?HELJ_
bb:credit card	VG:IIW
bb:credit on	8FANJn
bb:credit to	WC9K9[
bb:crown court	DN:NaL
bb:cs #	CMHMJc
bb:cuenta :	OaHKJ4
bb:cuenta ante	O?KJ?a
bb:cuenta de	>qDE@<
bb:cuenta del	k@EKB6
bb:cumple el	KHjGL7
bb:cuota #	iE?KJ<
bb:current account	I=JMKa
bb:current month	AHFMMe
bb:curso :	EHPI>Z
bb:cut off	oG=H?6
bb:d #	;A_HHJ
bb:d .	;KNNJa
bb:d d	<MJOMg
bb:d o	EM5LJl
bb:d'effet :	JKANIf
bb:d'ici au	f2MOP:
bb:d'ici le	X50ZUE
bb:da lei	B88D_W
bb:da pagare	jHIGE;
bb:da versare	TE=EAU
bb:da {x}	?F:F5q
bb:dagteken :	BJDMFj
bb:dal {x}	O=]9VD
bb:dalle ore	CFFGIb
bb:dan moet	=L>Z-Y
bb:dan op	JIaYD;
bb:dan uiterlijk	:L8W[6
bb:dan vóór	CL:[W>
bb:dance school	HKCLGe
bb:dankend erhalten	F@IML]
bb:dann zu	EHLKLa
bb:dans votre	8:A]:g
bb:das geld	dV.*UB
bb:das jahr	b=BCIH
bb:das nicht	AHR^N=
bb:dat het	aDD=BK
bb:dat kan	S@RVLC
bb:dat op	aA9Z@B
bb:dat uiterlijk	5KAaBQ
bb:data :	W48HSQ
bb:data de	GCGNKg
bb:data di	)OaE>[
bb:date amount	W4IIHN
bb:date and	JNKOBd
bb:date by	lN<LE6
bb:date d'envoi	HMHNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	WaPIE<
bb:date de	*X[JBa
bb:date des	FGDLHg
bb:date description	R=HHFU
bb:date detail	?HIMKh
bb:date du	R[LA9K
bb:date due	^;6DRB
bb:date for	q@SHa"
bb:date gros	6JMNMk
bb:date is	0BLa5Z
bb:date issu	KMGNMa
bb:date item	>JLMId
bb:date limite	Y8XU@B
bb:date of	:ETHHb
bb:date on	RDZG>J
bb:date s	7H^JBK
bb:date transaction	?HMMHe
bb:date tuition	aKONLB
bb:date valeur	BDKLJd
bb:date with	lJDMD6
bb:date without	aNHMFB
bb:date {x}	g;ZH>9
bb:dated :	<JCLBo
bb:dated as	KMCMMd
bb:datum :	;Q4I%~
bb:datum bedrag	0?ONNp
bb:datum der	>L@J@m
bb:datum splatnosti	eEAE;@
bb:daté du	=JONMe
bb:day :	"CK?%r
bb:day before	_a9E:J
bb:day for	a>M>^9
bb:day is	NFaCNE
bb:day of	0<Y:/[
bb:day on	/MR_VE
bb:day to	TA/]l"
bb:day with	9JXG5[
bb:days :	e@1L>J
bb:days after	BJAB;f
bb:days ahead	cJELBF
bb:days and	9H^NWH
bb:days before	BaRV:M
bb:days of	AFJG3g
bb:days so	bM8L>O
bb:days that	GKaCRG
bb:dd :	TEEM?a
bb:de #	T9_;0V
bb:de :	b;IKKD
bb:de app	DMAa8_
bb:de baja	5Ca]0A
bb:de cargo	XNQF@H
bb:de compra	IJENJe
bb:de compte	HFHLCb
bb:de eerste	RcD@FC
bb:de emisión	>HELFn
bb:de facturación	CL<G]S
bb:de février	R]VL:=
bb:de garantie	D^gKJ0
bb:de ingreso	aHILMC
bb:de invierno	@N9I;k
bb:de la	M:B>Ci
bb:de laatste	FSdC>C
bb:de location	ELkML7
bb:de nacht	LJGMCf
bb:de nota	>]HL@N
bb:de nous	VITZB7
bb:de pago	a=:DEP
bb:de paiement	eX@CB;
bb:de periode	COBNLe
bb:de premie	ZW=CBJ
bb:de printemp	EHADAk
bb:de que	ZE7a6R
bb:de règlement	DGHFKa
bb:de su	8lBR5D
bb:de tu	:_aKB@
bb:de validité	DJfIH=
bb:de vencimiento	R4ZJ@M
bb:de verser	dHBIH>
bb:de votre	NoGaW"
bb:de week	FJEL<d
bb:de ¤	fEUC5B
bb:deadline :	UA;La4
bb:deal on	=K?NLe
bb:dear mr	rAIHB/
bb:debit :	5[IK@S
bb:debit credit	DGLMIa
bb:debit on	XX9H:E
bb:debit order	Lj<LD3
bb:debit your	^]MMN4
bb:decorrenza :	LK?NEi
bb:deduct from	XjFNH2
bb:deduction date	oDGLE1
bb:deel #	Oi;I;4
bb:del #	PBH<g?
bb:del periodo	>KdIGB
bb:del {x}	K:eGFF
bb:delinquent after	k>2HE?
bb:delinquent if	hMJLK6
bb:deliver by	<LEKaF
bb:deliver on	GNIOf=
bb:delivery on	EM@L@e
bb:den betrag	]^EA;=
bb:den ferien	@I?K@h
bb:den vertrag	:G;SZa
bb:deposit by	HF?G]N
bb:deposit date	6FENIn
bb:deposit of	]G@L8M
bb:deposit on	5^BOIS
bb:deposit paid	>NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	b@LL?C
bb:depui le	,A1E7~
bb:der am	;IEMIh
bb:der beitrag	iDHLJ;
bb:der betrag	aZ?AAC
bb:der vertrag	GE_:AN
bb:dernier délai	DK>a=R
bb:dernier jour	LBKV0W
bb:derrama #	ba6LF/
bb:derrama para	bIMJJ>
bb:derzeit bis	MOjHK5
bb:des prochain	BA?L?n
bb:des {x}	CLINFf
bb:description charg	T>IHET
bb:description charge	BILONe
bb:desde el	JNJM9_
bb:desde las	KM(MH|
bb:detail amount	CKNNMa
bb:detail out	CJIMKe
bb:di #	AV@84k
bb:di emissione	EBAMGf
bb:di gennaio	7XCJB[
bb:di pagamento	dBFKHB
bb:di scadenza	/biKL2
bb:di sosta	MNLN>c
bb:di via	JGXL>Z
bb:di ¤	ND>K;f
bb:die #	SaZ@=@
bb:die erste	NY:G8[
bb:die karte	DKcH?F
bb:die miete	aHQG?F
bb:die neue	?[@H>[
bb:die nächste	;V]LW>
bb:die rechnung	eIFFC?
bb:die zeit	FLdLJ@
bb:die übrigen	FLFKaC
bb:dies angebot	>JFEZQ
bb:dies on	UCiI:8
bb:direct debit	"c4@K^
bb:dis le	;LTf7:
bb:disappear on	:@]I]>
bb:disdetta del	MMZ9IW
bb:disdetta entro	ELAd?C
bb:disregard the	?NKOJb
bb:divieto di	MNLN>c
bb:do it	:K9S_P
bb:do not	6K;dHY
bb:do so	bK[IT)
bb:dob :	<I:L@q
bb:dob {x}	ILKNLa
bb:doc no	?MKNMd
bb:documento di	IHFNBb
bb:doen we	2XDE[I
bb:doit nous	aG:Z;K
bb:done by	BM5EbS
bb:done on	2EfJ<F
bb:door by	^L<K:Q
bb:door on	EG@MJg
bb:door open	DOKOJc
bb:down for	aGFGV=
bb:down on	3DZKG]
bb:draft on	:[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drei monaten	KMaGMF
bb:drie termijnen	cCJKI@
bb:drop in	PLHL.m
bb:drop it	bI6EV=
bb:drop off	Q>bB8K
bb:dt .	a>8J=P
bb:du #	O;6I_K
bb:du lundi	GIAH<l
bb:du {x}	DC^G;V
bb:due :	S>e:_)
bb:due after	gH<MLG
bb:due amount	r@MML1
bb:due around	=J:L8k
bb:due back	8C8Ik<
bb:due before	GIbG-P
bb:due by	JVaCDN
bb:due date	l;8FGA
bb:due dt	b?CH8F
bb:due for	?8c>=O
bb:due in	999EMk
bb:due on	a3%GTV
bb:due to	";YCBr
bb:due {x}	179HZl
bb:due ¤	gLMON;
bb:dura hasta	AMa@=M
bb:durata :	GKTG;R
bb:dès le	:>VC<_
bb:débit crédit	FDKKHd
bb:débité le	>eHML?
bb:début de	GW:MAb
bb:délivrée le	IGCMGb
bb:déposé le	<]@F]A
bb:dépôt :	D<=LGm
bb:día :	1<O=YN
bb:día de	^9V@0O
bb:día para	VG@eJ2
bb:dû le	U6GL@T
bb:e #	jC>G/I
bb:e .	T^XHB;
bb:e f	MIVL@P
bb:e il	HF<L?g
bb:e la	>79IXb
bb:e mail	8CSRTY
bb:e termina	KNcLIB
bb:e va	NLBHc;
bb:each month	4g=IIR
bb:each on	c6MOMB
bb:each payable	cMOOO>
bb:each to	[JFK>O
bb:early bird	>KAMCk
bb:early on	@LBNMc
bb:ee ee	AKFI>d
bb:een envelopje	aLAH:O
bb:een jaar	BWNXY3
bb:effect from	9B[EGQ
bb:effect on	9L[LEP
bb:effective :	CM=NEm
bb:effective date	]H'HGS
bb:effective {x}	KKrLL/
bb:ein :	9bLMYA
bb:einde van	BGn>I6
bb:eindigt op	Q=^CAD
bb:eine monat	dJFKLA
bb:einer frist	AJl5H;
bb:eingang ihrer	ILLIJc
bb:einlösbar bis	8B_=PH
bb:einzahlung bis	cMMLJ>
bb:el #	i<@KE@
bb:el ascensor	aHIJHB
bb:el banco	?h@IE?
bb:el contrato	8Ba;7K
bb:el día	QSYW6C
bb:el importe	TaHD=J
bb:el mart	TF7BRY
bb:el pasado	AB=MHj
bb:el primer	=a=GFS
bb:el próximo	?cWVM2
bb:el recibo	IaAD:P
bb:el seguro	7ESJHa
bb:el taller	OJAI;a
bb:el viern	aF7^W/
bb:el {x}	OZI7aD
bb:elle sera	IbELIA
bb:email of	HNCNNb
bb:emessa il	GFHMGc
bb:emesso il	@CCLAe
bb:emisión :	@H:LDr
bb:empieza el	@D>I^N
bb:en #	-DK>Rn
bb:en congé	AK2?;l
bb:en cour	=Ah;7G
bb:en cuenta	K]:G^=
bb:en curso	EGcICB
bb:en dat	8ARCFa
bb:en de	MDAF?c
bb:en dos	aYCH6F
bb:en eindigt	MKpNK0
bb:en el	P;GOYL
bb:en is	JIFNAc
bb:en la	OQ"]f>
bb:en ligne	[@=D_=
bb:en met	PE_VG@
bb:en op	>AZI[C
bb:en recepción	DC5Xc=
bb:en service	MNDMEd
bb:en su	VJ<AMU
bb:en troi	[6FHGO
bb:en tu	Wf:D=6
bb:en vigor	5@WE2^
bb:en vigueur	?HRJ>_
bb:encaissé le	7HLONj
bb:end :	5K?GJf
bb:end date	:FfCF?
bb:end of	h=]V;0
bb:end {x}	?M=JMe
bb:ende :	8F.J<s
bb:ended on	:F.FBt
bb:endet am	0;U^7H
bb:endet mit	CCZF].
bb:ends :	A<VC<O
bb:ends at	>MaK@I
bb:ends on	(ChQ2F
bb:entgelt für	GIEHJd
bb:entitl to	8K8LHn
bb:entre el	Z7:K=^
bb:entre le	879FU^
bb:entreguen #	lLLIF6
bb:entro :	?IeLL3
bb:entro il	]&;SbA
bb:entro {x}	[V*UEQ
bb:envelope by	eLIKN8
bb:er ist	VD@F@]
bb:er op	eB?A>G
bb:erlischt am	:Ala<,
bb:erstmal am	Eh@LL9
bb:es am	RC<I8h
bb:es el	^EFOa=
bb:escrito hasta	IK<RUP
bb:est en	<JGD;g
bb:est fermé	KNDNJa
bb:est garanti	GI@K>f
bb:est valable	DMyIA)
bb:est à	b>H?b4
bb:estará en	><8KBr
bb:estimat delivery	BGBJ:i
bb:estratto conto	EDDKHi
bb:et le	Y[LEV;
bb:eur #	aCHJCG
bb:eur bis	OGAG@X
bb:eur fällig	a@HOJL
bb:euro è	d>CLFF
bb:exam :	GMFNaA
bb:exigible le	oO:F>2
bb:exp .	=AHGC^
bb:expect it	BMEH=c
bb:expect the	OLCH?Y
bb:expect to	-I7F0y
bb:expir :	UBaD;>
bb:expir at	:NcNNE
bb:expir on	,AcF>L
bb:expiration :	;CpJ@1
bb:expiration date	6AMFBZ
bb:expiration le	MKaNJB
bb:expire le	;=^E.K
bb:expire on	1DBJfP
bb:expiry :	@HOHBW
bb:expiry date	,@lE@B
bb:expiry of	FLnMM1
bb:f #	OB@LDY
bb:f .	KG_JZ=
bb:factura #	1?GLHs
bb:factura del	>GCEaG
bb:facturación :	EN>NKe
bb:facture #	6EHLJq
bb:facture du	D?KMJl
bb:facture n	CFHOMh
bb:factuur #	K=BKId
bb:factuur van	Y9EIGQ
bb:faire parvenir	jFKC?;
bb:fait le	BG[K=Q
bb:fait à	DA0G4t
bb:fall due	k?IC2=
bb:fall on	^?+F=L
bb:fase #	DK@NFk
bb:fattura #	?@FLHv
bb:fattura del	>DaKDM
bb:fattura n	IHKONd
bb:fecha :	%Q8E6x
bb:fecha concepto	EELLLd
bb:fecha de	AKQ<OZ
bb:fecha del	EMAHCk
bb:fecha límite	^=TY?=
bb:fecha tope	f75X6A
bb:fee for	?MBMGe
bb:fee letter	AMNONb
bb:fee of	DCIMIa
bb:fee period	=HELMg
bb:fees for	cKEML@
bb:fell due	@F<K@g
bb:ferme du	MNAOMb
bb:fermé du	LL:MJj
bb:fermé le	JKDKEf
bb:fermée le	FHHMDc
bb:ferrero marco	T@FGFQ
bb:fibre #	BJPMIa
bb:file :	<AIMLa
bb:fill in	BNHLe=
bb:fin de	M5v:91
bb:fin du	]@VFDG
bb:fin le	I@Q4<W
bb:final balance	Y^GNJ4
bb:final bill	4KKLHl
bb:final date	uGAMF-
bb:final day	HFWI:Q
bb:final instalment	KC@MK_
bb:finaliza el	CHlGH4
bb:fine if	mMILG5
bb:fine of	iJCL?>
bb:finisce il	@8iE=>
bb:finish by	5G'G2z
bb:finish on	?=uB>7
bb:finit le	EDlAA5
bb:fino a	QFNa.M
bb:fino al	P5SRLL
bb:first aid	:DZK;P
bb:first day	E>&FJl
bb:first half	O<LMEV
bb:first instalment	R]NNN8
bb:first lesson	><=FkB
bb:first of	hM@LGD
bb:first on	Ja7J?N
bb:first one	e[@M==
bb:first payment	Q*?JCa
bb:first quarter	T=HLLR
bb:first time	NZ<KIO
bb:fissata per	?BGCeH
bb:fixed for	AL2MaV
bb:fixed rate	8DeMKG
bb:fixed until	@LRKGU
bb:flat #	NHQK:W
bb:flat on	5K?KeE
bb:flight from	KNFOMa
bb:fois .	L9MMNZ
bb:fois le	?gUJB9
bb:follow :	T]CK@I
bb:follow by	8F?I9k
bb:for #	?6WYHW
bb:for :	*@THgI
bb:for a	8aKPYO
bb:for all	<^[Ka5
bb:for another	:LZI:S
bb:for anyone	>NEM=f
bb:for by	CNCK;d
bb:for free	<FhLW3
bb:for good	bEMJBA
bb:for it	eY&>%M
bb:for jury	MOEOaA
bb:for new	?B4LGn
bb:for one	;KOLHW
bb:for our	;L]L>V
bb:for payment	b>@J?D
bb:for renewal	??a>CO
bb:for service	6LiM:;
bb:for the	^K6DE[
bb:for three	EObLGB
bb:for two	8ETYBP
bb:for which	]LZ]H4
bb:for year	3L:KLr
bb:for you	M=]Fn0
bb:for your	b7VEDE
bb:for {x}	XC-JQT
bb:for ¤	M>7P7a
bb:force since	LN?OMb
bb:form #	VK@I4T
bb:form back	BNKZ_1
bb:form by	YF<SJM
bb:form of	CGFNDh
bb:form to	?NKGRU
bb:forward to	RMFJaA
bb:four week	UGK@TM
bb:fr #	FGJNIb
bb:fr .	Xa8K8@
bb:frai de	7JLNGk
bb:free cancellation	DG:2ZV
bb:free entry	6ERJ?Z
bb:free for	@K3N5v
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	RJ7A@a
bb:frist von	AJl5H;
bb:from #	'@7HbZ
bb:from :	FM9NJl
bb:from monday	<JAKIg
bb:from sunday	>JLLHh
bb:from the	>NK@jD
bb:from us	NFM90a
bb:from you	s2MZT"
bb:from your	hb@@51
bb:from {x}	DDoEA?
bb:from ¤	CKMOMc
bb:full amount	oLFKH2
bb:full by	_J?IAM
bb:fund by	TMAF7Z
bb:further to	<D;KGn
bb:fv #	<FaKGJ
bb:fällig :	QCaHU,
bb:fällig am	s5OCN1
bb:fällig betrag	&zMNN8
bb:fällig gewesen	7;@LFl
bb:fällig werden	Q]7G83
bb:fällig zum	I<CKI^
bb:fälligkeit :	cJaJ=/
bb:fälligkeit betrag	x"JKG6
bb:fälligkeit der	S;8Fa5
bb:fälligkeit grundsteuer	f>KJI<
bb:fälligkeit {x}	eHKOK<
bb:fälligkeiten :	hGKMI;
bb:fälligkeitstag :	S??HAU
bb:février :	R]9N;D
bb:für #	T>R][<
bb:für das	RKPa;?
bb:für den	#WNGPa
bb:für die	6@RH1m
bb:für ihre	]M]HF>
bb:g #	;E]KIN
bb:gaat in	H96EEo
bb:gaat op	:e4GCP
bb:galette des	HILN5l
bb:gas used	KO<OMf
bb:gate on	BLANFg
bb:gave on	INEKDg
bb:geb .	@DDJCq
bb:geben sie	NITZG:
bb:geboren am	KNJMJa
bb:gebrauchte abrichthobelmaschine	bGLLK?
bb:geht am	;=dEIL
bb:geht bis	HHWa0B
bb:gekauft am	AF<L?j
bb:geld bis	ILIEaI
bb:geld ist	6GEJFk
bb:geld nicht	VF:?Fa
bb:geldig t	DKJ?=Z
bb:geldig tot	@FZD=P
bb:geldt tot	5GK?XR
bb:geliefert am	CIHNMd
bb:general meet	>LEMTW
bb:gesendet :	GG>G=j
bb:gesloten op	GHAK<m
bb:get it	QK6?WU
bb:get the	aJ^L7A
bb:get your	GJ9DfE
bb:get ¤	jNNME8
bb:gibt es	9G9ENf
bb:gift card	3@;JAq
bb:gift of	@ZTONI
bb:gilt bis	9Ia65U
bb:gilt noch	JNkKH5
bb:give you	gJMA7F
bb:go back	0J;M<v
bb:go on	O^JE7K
bb:go out	EWNL>W
bb:go to	N=4@Kd
bb:go up	673H;y
bb:goes back	8D@LEl
bb:goes off	3i6GEK
bb:goes on	3DMJ=a
bb:goes out	Vc'JAA
bb:goes up	3C<LCp
bb:going to	V<OJBV
bb:good after	8La[<J
bb:good for	:LgMBE
bb:good on	aDMI=C
bb:good through	,>_E?M
bb:good till	?MBMGd
bb:good to	9GPK>Z
bb:good until	)FTEQQ
bb:good up	AHaMGF
bb:got it	TK<D:[
bb:got your	1HGNHp
bb:graag uiterlijk	dMJGBB
bb:graag voor	jIHJ2@
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHDNH@
bb:guarantee on	DKkMK7
bb:gültig ab	KI2KHp
bb:gültig bis	@Ia?7I
bb:h #	YGVJ4L
bb:h del	BNaMHC
bb:haben bis	[L=>=Z
bb:haben sie	8E?J@m
bb:haben wir	Z<V<PL
bb:haben zu	_JMNI@
bb:had your	[I<IAQ
bb:half on	aaFNE=
bb:half price	7K<K;l
bb:half term	SJ4F3b
bb:half year	]DOG?G
bb:half yearly	:AILGo
bb:half ¤	ZYJLF=
bb:hall on	7LDNXY
bb:hand by	MKXaR4
bb:hand in	DK[Bi3
bb:hand it	@J=I9l
bb:hand on	^MAL>M
bb:hand out	RG6DDa
bb:hand over	TG=J?a
bb:hanno tempo	3L:G:m
bb:has been	[F=TSL
bb:has not	PLAD4[
bb:has to	^BQR?H
bb:has until	)L->]]
bb:hasta :	VHa5-J
bb:hasta el	O-KZ[E
bb:hasta las	;Jo>7B
bb:hat am	CI?LDi
bb:have a	@M=YZJ
bb:have been	>JUB>a
bb:have it	JF3SL_
bb:have not	BK[F<a
bb:have paid	?MDMLf
bb:have the	KBK/Ca
bb:have this	qMKJ4:
bb:have to	VCS3d7
bb:have until	jD2aL:
bb:have written	GNJMLa
bb:have your	aBR[J<
bb:he has	<NIN>i
bb:health form	DMIIf6
bb:hear from	F@I^QD
bb:hear on	LLCM@_
bb:hebben uw	HDBFBh
bb:held on	9LGN5u
bb:held until	f?*F5K
bb:hemo recibido	HIGMJa
bb:here by	uK9D07
bb:here on	DK=NcI
bb:het bedrag	aN:>;K
bb:het contract	?HULAS
bb:het eerst	9dBFBN
bb:het nieuwe	=e@]=9
bb:het ons	@I_TF8
bb:het uiterlijk	B@@_Y:
bb:hij is	BJFH>g
bb:him by	;HEDRb
bb:history :	@I>MaI
bb:hogar #	=ICMNi
bb:hold for	8KhJ>E
bb:hold it	]F8IKS
bb:hold on	@JXG?Y
bb:hold the	fNKOM<
bb:hold until	7I_E6N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKAI9U
bb:hp #	JK=LMc
bb:hygienist visit	BJBMi5
bb:höhe von	a?DNJE
bb:i #	I=gE;;
bb:i e	U^aID3
bb:i have	jLJI<B
bb:i lavori	CKBFId
bb:i will	[F6LFO
bb:i'm away	CMALFd
bb:if it	OJBQ8a
bb:if it's	eLHSF;
bb:if not	>GX6^L
bb:if paid	_E<GCI
bb:if this	]HS>IG
bb:if we	bDZ,a<
bb:if you	1?=GCw
bb:if you'd	[JAJd1
bb:if your	6MB[B_
bb:if ¤	V@:A>X
bb:ignore the	7KDKCk
bb:ihn bis	aKCCW9
bb:ihnen bis	TH?>0^
bb:ihnen das	=K>QaL
bb:ihnen wird	MNFN?d
bb:ihr abo	KMo:G8
bb:ihr konto	8EELLf
bb:ihr schutz	CGgJH9
bb:ihr vertrag	=H8>En
bb:ihre kündigung	AJ7b<[
bb:ihre letzte	<HFI@h
bb:ihrem konto	Q[FJI@
bb:il bonifico	LI==<a
bb:il contratto	>]^8AD
bb:il corso	CIFF:f
bb:il est	KIQD;X
bb:il giorno	WZAI.c
bb:il pagamento	cCFB?F
bb:il primo	EFaI?M
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l77
bb:il saldo	iA9DC:
bb:il se	G]aHG4
bb:il suo	O:d;R?
bb:il tecnico	FDBJd@
bb:il tuo	CGeMDA
bb:il vous	>BA[<a
bb:il {x}	a:M@>P
bb:im vorau	SFBG@S
bb:immer zum	e?>IJD
bb:importe ante	ZLHD>M
bb:in #	caH>R=
bb:in :	CKIN8j
bb:in a	dKCI3U
bb:in advance	_E@KFI
bb:in and	VNDLZ@
bb:in any	DK:FFe
bb:in at	XH>H^A
bb:in balance	@IJMKg
bb:in before	aMJLY;
bb:in by	pD#OV2
bb:in conto	<WIKAQ
bb:in corso	T:r<:-
bb:in data	5[=J>W
bb:in de	-H(JY^
bb:in der	.C[LJY
bb:in dienst	GJFNDg
bb:in drie	cCJKI@
bb:in een	aLAH:O
bb:in effect	GNIL@a
bb:in for	YH9K@[
bb:in force	3CcA2O
bb:in full	T@5F<a
bb:in my	VNZ[M2
bb:in on	W;1G)a
bb:in one	mF?LC6
bb:in our	_F;]-K
bb:in segreteria	aMHBa<
bb:in studio	A>KSa<
bb:in the	R?1BiJ
bb:in three	88BKJq
bb:in twee	cGMOL?
bb:in vigore	DKAH>d
bb:in writ	9K3]i'
bb:in your	"?RNUj
bb:incasso van	D4KNMn
bb:includ in	H9=MKa
bb:inicia el	B=[IBO
bb:inicio :	JJGL8l
bb:inspection :	LNDOJc
bb:inspection due	;BjDA0
bb:installment due	6DNNHk
bb:installment of	eHEOOA
bb:installment ¤	jKLOM8
bb:instalment :	n7MNN7
bb:instalment are	kGJNF:
bb:instalment of	Y;DJJP
bb:instalment will	1aDLIX
bb:instead of	JE4I=l
bb:insurance is	?JWK[F
bb:insurance you	HMfON<
bb:int .	S?EGER
bb:interest paid	=NAOMi
bb:interest rate	4DNNMc
bb:into a	aFPHH@
bb:into the	ZG8JBS
bb:into your	(7@JC}
bb:inv #	;JJNLi
bb:invitiamo a	dNIJK>
bb:invoice #	8EIKFr
bb:invoice date	HHAJId
bb:invoice of	AMNNNa
bb:is asked	uKCKG*
bb:is being	3IEH?e
bb:is book	(DAJV_
bb:is by	TJ3Cc>
bb:is charg	5h<MF@
bb:is clos	)J&J3~
bb:is coming	@HXMST
bb:is dated	8JaIGR
bb:is due	aLOCR@
bb:is effective	<KCOHh
bb:is er	CJBI?c
bb:is fixed	FN<NaH
bb:is free	=H;L8m
bb:is gesloten	KL?MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K8J
bb:is in	:BPU6a
bb:is left	aZUMF0
bb:is made	WL9LHa
bb:is need	VH-HZZ
bb:is no	8KKIA^
bb:is not	=EWB?[
bb:is now	_I@JYG
bb:is on	#O,?kU
bb:is only	<KaG7K
bb:is op	5%7;iZ
bb:is open	NJ3J[W
bb:is over	"[eE8I
bb:is paid	kIUIE7
bb:is payable	e>9LCF
bb:is plann	W?CL@W
bb:is receiv	JJ=HI^
bb:is register	LOjMF8
bb:is requir	9JUJC^
bb:is shut	;N3M@q
bb:is still	ML=NKZ
bb:is taken	_W@NE=
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNQa:4
bb:is up	">oC1D
bb:is valid	4IVH@T
bb:is want	cLINJ?
bb:is your	GCqF1?
bb:is ¤	LS=LEW
bb:issu :	FLBMHg
bb:issu by	?J[G:P
bb:issu on	JL3NKr
bb:issu {x}	ELDKHa
bb:issue :	8KJMIl
bb:issue date	)DGKBx
bb:issue of	@GQJHT
bb:ist ab	GH;K6p
bb:ist am	Z6"8aT
bb:ist bis	JGM8l8
bb:ist der	W?:[CT
bb:ist die	dH?M?B
bb:ist fällig	Z=]M<8
bb:ist mit	KCb@<H
bb:ist vom	LOBN>j
bb:it :	XNbLE1
bb:it again	5_ANOS
bb:it arriv	dNFIK6
bb:it at	bJ]J8=
bb:it back	DG[<MQ
bb:it before	SAL6CZ
bb:it by	T><HVS
bb:it can	8NkH8?
bb:it come	AJeNJ@
bb:it ends	>Hw9B+
bb:it from	X75E:a
bb:it has	OJaD0M
bb:it in	b@LY>B
bb:it is	[>d]E/
bb:it must	DL6CeO
bb:it no	aL:8[8
bb:it off	eBZCU-
bb:it open	>NVNEW
bb:it out	UB.CMY
bb:it reach	nNHE;8
bb:it runs	?JnFJ4
bb:it should	OLDK9a
bb:it stop	8MaCLJ
bb:it to	a=L9MH
bb:it until	QC@Ai@
bb:it up	lIGS?9
bb:it was	7]FL>^
bb:it will	+=NF5d
bb:it'll be	%Y8HT[
bb:item amount	@MNNMb
bb:its door	;J=K?o
bb:its end	EMlLL8
bb:jaar en	JLmKH3
bb:jaar tot	JMaH?K
bb:je #	]RLNN@
bb:je dat	]K>H>[
bb:je op	A@EKCh
bb:jour pour	MJ;_S<
bb:junta del	5DAIPa
bb:junta extraordinaria	CLGNLb
bb:junta ordinaria	JGHKn1
bb:jury service	?KaM]>
bb:jusqu'au :	AHb_<-
bb:jusqu'au {x}	IM5X_K
bb:just after	MS?IJR
bb:k #	]CIJ>M
bb:kan t	>G:cNI
bb:kan tot	VC"[b<
bb:kan weer	LMBX@a
bb:keep it	H@ZHb2
bb:keep the	aIRJ:O
bb:keep your	tG6K9/
bb:keer ¤	aZGIK7
bb:keys on	@IeL9E
bb:kindly pay	dNNOM>
bb:klasse #	;H<L_Q
bb:km h	HMFNId
bb:know by	.GRT^1
bb:kommt am	5L5BWV
bb:komt op	]@:Ja=
bb:konto ab	>bONOC
bb:konto de	:cMNNG
bb:kr by	gMDLE:
bb:ksh #	hA<K8@
bb:kun je	KH;Fi3
bb:kundennummer #	AIHMIi
bb:kunt u	;L,7Z]
bb:können sie	WJWLQ(
bb:kündbar bis	:C)u:3
bb:kündigen sie	9M5o8=
bb:kündigung bis	BLBe=>
bb:kündigung muss	DN9i;=
bb:kündigung vom	NND>Ji
bb:kündigungstermin :	CJ;eA@
bb:l #	HG:MKn
bb:l'assemblée générale	?FCJTU
bb:la app	XG8cL1
bb:la baja	AI:aBT
bb:la casa	KJGMh7
bb:la cotisation	8bFMLL
bb:la cuenta	_c@E3=
bb:la cuota	aa=H@?
bb:la date	S<UA=O
bb:la disdetta	AI;jE;
bb:la facciamo	HICKBc
bb:la factura	=DHLKk
bb:la facture	AHELKh
bb:la garanzia	@AVGCW
bb:la junta	/=5G_W
bb:la ley	FE9D?n
bb:la loi	JLINLa
bb:la mairie	]JHH9a
bb:la mitad	]^DIB7
bb:la piscina	GJEKBc
bb:la polizza	L>LF;a
bb:la preghiamo	hJHE=:
bb:la primera	cU?KA:
bb:la prossima	8]AFYK
bb:la prova	ADWI@Q
bb:la próxima	8]?FOL
bb:la période	DIdIHC
bb:la renovación	6=Tc7;
bb:la revisión	BH>FIa
bb:la scala	@EALVU
bb:la semana	IH@K@h
bb:la solicitud	@KWF8X
bb:la somma	[CC@4X
bb:la sua	1EZ<LW
bb:la visita	fKZH?;
bb:la última	>HY@[C
bb:laat het	AKXWK9
bb:laatste dag	3DdX2@
bb:laatste op	D:M][B
bb:lady day	SL;KFX
bb:lang op	>HECLa
bb:laps on	1CKEAa
bb:lapse on	6HOIFZ
bb:las #	6Hi>3I
bb:las clas	CF8HYS
bb:las obra	FF@I<i
bb:last date	lBDFi"
bb:last day	H;WM[F
bb:last done	FK>KAe
bb:last instalment	3AFKIm
bb:last on	]N?NEF
bb:last one	M9aGBP
bb:last payment	=@DKFg
bb:last service	@NCJEc
bb:last until	4HmF9A
bb:late fee	:GJNKh
bb:later than	]BIPX=
bb:latest by	ZLT=U-
bb:laufzeit bis	EIg5=F
bb:le #	S]UZO7
bb:le :	N?^Q2M
bb:le avant	UL9aR6
bb:le bail	GJcHFA
bb:le contrat	AJi<CB
bb:le informamo	KL;LEi
bb:le mardi	?E=HgD
bb:le montant	YVF?Y:
bb:le premier	:JEFDe
bb:le prochain	@cFMGG
bb:le vendredi	QC2GUZ
bb:le verrà	:[EG@X
bb:le virement	9@HHFl
bb:le {x}	aKIPi-
bb:lease expir	OOjON6
bb:lease is	1aIKGP
bb:lease on	;LFG^T
bb:lease term	>KSJLT
bb:leav the	)TX9<_
bb:leav us	8F?EEl
bb:leav your	tU4CF(
bb:leave begin	IJELEd
bb:leave it	pD=C33
bb:leave your	Gc<AHD
bb:left #	CMgNI9
bb:left the	9KhC6J
bb:left us	JNGNJa
bb:leistung faktor	CIMMLa
bb:lesgeld in	cCJKI@
bb:lesson on	aLDKBF
bb:let me	DM;Fl6
bb:let the	NJZ:b9
bb:let us	_IRVL+
bb:let you	5JaA1Y
bb:letter of	;HCJDo
bb:letzte frist	sB>DT&
bb:letzter tag	2CB^5[
bb:ley #	CD5CBq
bb:licence is	KOfNM;
bb:licence was	NM@NN_
bb:lieu le	>b8EXD
bb:lift out	HJ9NHk
bb:like to	cI=WX:
bb:limite de	[?I^GB
bb:line rental	>DLLH^
bb:list for	9K;EO_
bb:livré le	IJDMBe
bb:llega hasta	MMdIH=
bb:lo dica	5FLZPB
bb:lock in	9H_NAR
bb:lodg by	GJBKg4
bb:lodg with	FE=JNb
bb:loi du	HHCLEe
bb:longer be	@LVMIO
bb:look after	_L_LC<
bb:look again	=LKL[R
bb:look at	*H8EYn
bb:look for	MFCK9a
bb:look forward	RMFJb@
bb:look out	IF:I5e
bb:loonstrook periode	JNGMNa
bb:loopt af	F/gGCE
bb:loopt t	<FU99S
bb:loopt tot	SGZ=;K
bb:los #	[;]:;Q
bb:los días	aF8IIR
bb:lot #	4I?MIq
bb:lyon le	GJDNHf
bb:läuft am	C9a@?N
bb:läuft bis	BGC;Ag
bb:läuft noch	JN@MMc
bb:m #	W@YHBE
bb:m .	L6X@7W
bb:maak het	nECF=5
bb:made by	EJJNcG
bb:made on	NEPL@V
bb:mail by	8J<=Ck
bb:mail date	GJ:HFi
bb:mail it	aMCAKH
bb:mail to	IOBMEf
bb:mail you	6KFLCm
bb:make payment	eMLOL=
bb:make your	7J9EfW
bb:malgré nos	HLLOKa
bb:marco int	T@FGFQ
bb:matur on	5DfG<B
bb:maturity date	.BkD><
bb:may use	JOaMAH
bb:me before	[NC^=?
bb:me by	kJ8HGA
bb:me have	JOJJa9
bb:me know	<N<GeG
bb:me la	ZH_H@4
bb:me li	bJDEZ4
bb:me lo	lDSR6/
bb:meet :	;IDJHa
bb:meet is	<KILbD
bb:meet on	VF<JVM
bb:melden sie	>LE;l5
bb:member #	DG<LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@MI
bb:membership year	GMlIK4
bb:mensualité :	kY?G@.
bb:merci de	cG2SZ'
bb:mese y	GDfHI>
bb:mesi prima	@JYY88
bb:met de	;A8H_X
bb:meter read	9C?HKf
bb:mi #	PLGL9^
bb:mid term	IO8NHl
bb:midnight on	NF_F=F
bb:minimum term	2GhHG?
bb:minut of	ELJNAi
bb:mir bis	kG6M5?
bb:mise en	;HAJBm
bb:mit #	S]?JAN
bb:mit ablauf	AJCICc
bb:mit dem	'lNH;G
bb:mit der	jNKEg,
bb:mit einer	AJl5H;
bb:mo {x}	BKDK@d
bb:moet uiterlijk	ZLJ:_9
bb:moet uw	ANCT/[
bb:mois avant	FHk5F;
bb:monate bis	GLT@GR
bb:monaten zum	JMaFMH
bb:money by	eJ6:3O
bb:money in	nMIJ=/
bb:money is	_JCM@J
bb:money on	eD>M;B
bb:month :	3FDHHk
bb:month and	GLlLL4
bb:month before	PLRX?=
bb:month commenc	8GNIJZ
bb:month ending	>EXIGM
bb:month of	?KWGGU
bb:month start	^]FNH9
bb:month to	<JPJJW
bb:month until	;>LKBd
bb:mot due	<GmH49
bb:mot runs	LMgNL9
bb:motor insurance	JJ9DCg
bb:move in	ZG@M=S
bb:move to	SK8I-h
bb:moved out	CMRG?Y
bb:moved to	?A:FaX
bb:muss bis	WI9V_-
bb:muss uns	DNBW:a
bb:must be	[BXB^1
bb:must end	>L8FJi
bb:must have	IFf^@.
bb:must reach	CF*[RY
bb:must receive	eNJRI8
bb:must tell	AM8RSW
bb:muy tarde	N;R[9H
bb:más tardar	[<6ZM@
bb:más tarde	[HDKa?
bb:möglich bis	8D4]aT
bb:müssen sie	THdB<:
bb:n #	Ka>B9Q
bb:n .	7WULIU
bb:n a	eE;JFB
bb:n º	ABAKJg
bb:n'est pas	jBCID7
bb:nach dem	Y<NIBN
bb:nach den	@I?K@h
bb:nacht van	LJGMCf
bb:name :	@K?N>m
bb:namur le	IJBNHc
bb:nata il	GGBJCg
bb:nato il	GHFLBf
bb:nd half	aXKNG3
bb:nd payment	IaOOO8
bb:need before	BJSC:[
bb:need by	M=[0a'
bb:need it	dK:W/K
bb:need not	,M=MHt
bb:need the	dIZc.-
bb:need your	HF:Jn4
bb:net #	aCAIDC
bb:new amount	>:KNNi
bb:new one	[C6HVS
bb:new plan	<jDML5
bb:new price	RaaL;/
bb:new rate	3R8NLj
bb:new tariff	IF>NKa
bb:new year	DH-K]R
bb:next bill	O-^H>J
bb:next check	*>nE%W
bb:next inspection	59c>KF
bb:next instalment	_[@LD8
bb:next meet	2GDJFc
bb:next meter	DGJN:i
bb:next on	aYDND9
bb:next payment	AH:FBg
bb:next read	JI=NZO
bb:next schedul	=?FL>n
bb:next service	79VGWH
bb:next statement	?:GM>k
bb:nicht bis	mA.V@9
bb:nicht kündigen	CJfE?<
bb:nicht tun	>aU<BS
bb:niet betaald	fIYCF7
bb:niet dan	;AJG@e
bb:niet op	DH@G?g
bb:niet vóór	]I6[L@
bb:night of	>M;K:l
bb:no #	ENLNLa
bb:no .	3CJ@Zc
bb:no :	CMF^:U
bb:no desea	FN?W?U
bb:no good	9MQYSL
bb:no later	[BGTV?
bb:no lesson	9MFKBi
bb:no lo	LKU_>?
bb:no longer	:IeIEE
bb:no más	[HDKa?
bb:no paga	jNKBK8
bb:no school	BM?G6n
bb:no se	J>>?cS
bb:noch bis	&Eb2@W
bb:nog tot	MERO:[
bb:non oltre	cGHS@B
bb:noon on	_D[TS1
bb:nos bureaux	ILCJBe
bb:not after	hKEHL2
bb:not be	2EaA3[
bb:not later	RFQ8SM
bb:not paid	uM5HF1
bb:not reach	YMED7O
bb:not want	IOLc@G
bb:nota #	N=MNNW
bb:noth is	CE5L>k
bb:noth to	6IHMKm
bb:notice :	=DY<c?
bb:notice by	CNEf<@
bb:notice date	CKDCGj
bb:notice issu	ELJDGe
bb:notice of	FJACKi
bb:notice to	9KRf:H
bb:notificato il	HGEIDe
bb:notre technicien	DL?KVU
bb:nous au	7M6jI;
bb:nous avant	7L8[V<
bb:nous faire	bILGGD
bb:nous le	AHaXM7
bb:nous ne	aK=OAC
bb:nous parvenir	RH;ZPF
bb:nous vous	P[8>2_
bb:now due	aIHNED
bb:nr .	E=bIAO
bb:number #	aKOL:I
bb:number :	,J8M?y
bb:number by	TJ=Da?
bb:number on	KI?LRY
bb:numero del	DGSH>Y
bb:nur bis	8GF8Pa
bb:nur noch	9Lc?<N
bb:nur vom	LOBNLb
bb:ny #	gBNOL;
bb:nächste abbuchung	@aRIG9
bb:nächster termin	1CIJbM
bb:né le	IIEJGe
bb:née le	IHFLGg
bb:o b	EM6LJl
bb:o por	JGSYX+
bb:of #	SWDB?S
bb:of account	DHCIJh
bb:of assessment	HMGMLa
bb:of birth	KMINLc
bb:of busines	VEQE?N
bb:of charge	=BXEUM
bb:of chf	cMOOO>
bb:of cover	<GTIHS
bb:of each	:d>LIO
bb:of expiry	<GdJI@
bb:of grace	kI@CH3
bb:of hire	DLaNFE
bb:of issue	_G:IFN
bb:of it	PKVI];
bb:of its	GOeOP<
bb:of op	_CYG5D
bb:of our	6L9IeN
bb:of payment	Z8HKHL
bb:of r	N[@LFN
bb:of registration	BM;NMm
bb:of rs	O]?LBM
bb:of service	>JPLGY
bb:of term	[JaIM:
bb:of the	9<^OZO
bb:of these	O9cMK:
bb:of this	C>PD<_
bb:of which	EImOJ2
bb:of work	HM6OJl
bb:of your	[YHHX8
bb:of {x}	YE@J<Z
bb:off for	aJ=KEO
bb:off from	CL8LGl
bb:off if	@JFJCd
bb:off on	LZc7+@
bb:off the	*CdWaD
bb:off to	IJ>E:c
bb:off your	jfDC?,
bb:offer ends	MM@NL_
bb:offic are	BNGNJb
bb:office :	TJEM<^
bb:office by	BIU^a/
bb:office clos	[H4D+Z
bb:office hour	AMLOJd
bb:office is	YN1G:^
bb:office no	SN?W:S
bb:office on	6HDNBp
bb:office until	]M[H1J
bb:oggetto :	FJJL>a
bb:ohne abzug	jHGIH8
bb:om op	:BWf:5
bb:on #	;KFNBj
bb:on :	'5ECRa
bb:on account	i6HMM>
bb:on all	EK7L?l
bb:on file	HZMG?P
bb:on friday	UHlH;9
bb:on from	CLDNLg
bb:on it	ZKaJ2K
bb:on monday	JY2EOX
bb:on our	TF[H;H
bb:on sale	AJ9J>o
bb:on sat	IJ<LdB
bb:on saturday	JSUHn2
bb:on sunday	aD=J[D
bb:on the	QBa<TG
bb:on this	5JdIV@
bb:on thur	:JCK8q
bb:on thursday	VERDj2
bb:on to	;ENCVX
bb:on tuesday	X=4DaA
bb:on until	8JMJ@^
bb:on wednesday	JA7Fs?
bb:on your	<[f@OA
bb:on {x}	PD7OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Q]9MHL
bb:one with	bE?L_7
bb:one year	=KMIDZ
bb:online before	aMHKX:
bb:online by	[H>@XA
bb:online from	@KIM>i
bb:only until	ALbG?K
bb:ons kantoor	IH?H@g
bb:ons uiterlijk	;LZ=_=
bb:ontvangen op	^W>?<B
bb:onze monteur	JKILc@
bb:onze reken	iJJH?8
bb:op :	:PI@cC
bb:op de	Y[XEK>
bb:op donderdag	CFEIfB
bb:op het	4C2<3u
bb:op maandag	AE9ZQU
bb:op onze	oBBC99
bb:op uw	7ZME5Y
bb:op vrijdag	V7^EOA
bb:op vóór	AMCaW<
bb:op zaterdag	9CDCQX
bb:open again	EOKOFf
bb:open balance	4IJMLs
bb:open for	0MPL8k
bb:open from	YL9HbB
bb:open on	.J1J%~
bb:open to	eK5MEI
bb:open until	XLOGa@
bb:open {x}	<N=N^N
bb:opgemaakt op	DEFNIf
bb:opzeggen kan	DIPb07
bb:or about	AYAL<c
bb:or after	*U*FCy
bb:or before	c=NaL4
bb:or by	ZMHI:R
bb:or in	nNNMJ2
bb:or just	QR?HHN
bb:or transfer	pIKKG5
bb:order :	P<YMJM
bb:order before	4G9E<o
bb:order by	2CLEJh
bb:order date	:aFMHF
bb:order of	ALKNIg
bb:order plac	>GBLVU
bb:order until	CJbK:C
bb:ore #	4>ba3H
bb:other amount	aKONLB
bb:other half	kLMMB7
bb:other ¤	a@LOKG
bb:ou virement	dKMLM=
bb:our account	kHCEB:
bb:our client	eJ@GCA
bb:our hand	VLJ[<F
bb:our invoice	aNNMM@
bb:our office	<J[<N[
bb:our reminder	<MKOJf
bb:our term	XL<LIY
bb:our van	?NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IiL4=
bb:out at	/EJNGo
bb:out by	7M]DZM
bb:out for	O<3F*h
bb:out in	5E7J]f
bb:out of	SX8Aj>
bb:out on	S5QE6Z
bb:out to	9AOF<j
bb:out {x}	QI3NDd
bb:outstand :	iJ@K=<
bb:ouvert le	LMDLDc
bb:over #	-DRFeN
bb:over de	HEBNLe
bb:over on	+4_E8Y
bb:over the	OKEJ<_
bb:over to	XMCM@Q
bb:over vóór	WG?G=V
bb:overzicht van	I5GMLk
bb:owe by	bOOOIB
bb:owe ¤	<GNNNf
bb:p #	:D9LaS
bb:paga entro	eIJMH>
bb:paga hasta	aLIKLE
bb:pagabile entro	QBA?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	Ta@HE;
bb:pagar en	lFLEB6
bb:pagare entro	fGFGBE
bb:pagata il	@HINLe
bb:pagato il	8C?MKo
bb:pagato in	GIFMIa
bb:page #	+F9LKz
bb:pago :	UI;C@S
bb:pago de	h>LNK=
bb:paid at	iNENF;
bb:paid by	MD.IAe
bb:paid for	PLcH?B
bb:paid in	ZK>LIO
bb:paid no	bNKJH@
bb:paid not	aODONA
bb:paid on	aD)GBT
bb:paid out	8L8NJp
bb:paid plan	ZH8GKU
bb:paid to	<G[IDP
bb:paid until	gMYJJ,
bb:paid up	WMxCA%
bb:paid with	1E>MIt
bb:paid within	oMFNC3
bb:paid you	LJ8@Aj
bb:paid ¤	9KCOLl
bb:paiement :	WU9GDK
bb:papier :	FE>M@j
bb:par carte	a9FEAY
bb:par chèque	C>KKKf
bb:par la	?hEKG<
bb:par mois	@b8HDP
bb:para el	i1%HPF
bb:parent even	/J?G*}
bb:parish hall	RNKN;a
bb:part and	?KUMEQ
bb:part eur	hNNOJ8
bb:part of	S>UI>O
bb:part until	kFbHE-
bb:parte il	7OTG>a
bb:partir de	EI>MId
bb:partir du	6KGA=f
bb:partire dal	JHKFIa
bb:party on	aLEMCG
bb:parvenir pour	QJKO8Y
bb:pas de	MI:Q<b
bb:pass is	FMeLJ=
bb:pass on	BKBONh
bb:passport expir	JM4LAm
bb:passé le	9AVH8a
bb:past due	iJ@MK>
bb:patient :	<GAK[V
bb:patiënt :	IMGOJd
bb:pay :	rGCMM1
bb:pay at	oKLL>7
bb:pay before	UC=BAR
bb:pay by	nXDD77
bb:pay date	(9AJJ|
bb:pay in	lEFLF7
bb:pay it	C@EI=g
bb:pay me	eNOOO;
bb:pay no	nNKFJ6
bb:pay noth	1MENLp
bb:pay of	>lIOM?
bb:pay online	wJJJ@*
bb:pay period	@K?LMm
bb:pay the	]A>G<M
bb:pay until	4JaMGc
bb:pay within	BIJNHa
bb:pay without	gMDIF;
bb:pay you	"IJMH~
bb:pay your	l@>K?;
bb:pay ¤	~@HLL(
bb:payable by	D^>E@Z
bb:payable en	fMOOO:
bb:payable jusqu'au	gBEHL<
bb:payable on	g9?HHC
bb:payable to	&B@H=z
bb:payer au	cAFBCE
bb:payer avant	EA=CBa
bb:payer pour	T=IIES
bb:paying the	YH>J=L
bb:payment #	o/HMG8
bb:payment :	X^:F?C
bb:payment by	hQGF?>
bb:payment date	L0BHGZ
bb:payment due	VF>F8T
bb:payment is	5a6JBi
bb:payment must	LHB2*a
bb:payment of	1_?FBi
bb:payment on	M^7AHL
bb:payment plan	[D7AEO
bb:payment receiv	0GNMNs
bb:payment to	?BFICh
bb:payment will	@TWMIW
bb:payment ¤	HiINN:
bb:paypal on	P6IOM]
bb:pension on	6eFNGB
bb:per il	~W=R',
bb:per la	9=4aaD
bb:per non	:L@i9A
bb:per person	EMNODe
bb:period :	5GLF>d
bb:period cover	CMFMIa
bb:period end	:M;LNg
bb:period ending	L9KEHa
bb:period of	ZEaEH>
bb:period {x}	2GbEHL
bb:periode #	HNBNNe
bb:periode :	?J9YDa
bb:periode {x}	9F"EE~
bb:periodo :	8IHKBg
bb:periodo de	?LVMGR
bb:periodo facturado	GKHONc
bb:periodo voluntario	WB7HHR
bb:periodo {x}	<F&IG~
bb:permit for	JNaMID
bb:período voluntario	dD>IIC
bb:phone by	LMDW6b
bb:photo of	;N?Km4
bb:piano lesson	WD>J=R
bb:piano payable	fMOOO:
bb:piano troi	DHIMLa
bb:pick up	6[(DcU
bb:più tardi	I<8_XE
bb:plac on	>LDM;m
bb:place at	DNFNAc
bb:place de	?DgG<J
bb:place on	5I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE3ZZ1
bb:plan renew	::@bA_
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Eb9B'T
bb:plazo #	J;DJ@]
bb:plazo de	nA:GB@
bb:please bring	dNCHE9
bb:please by	HMHbJ5
bb:please do	bN?IG>
bb:please let	VM?VO?
bb:please pay	bGLKFH
bb:please remit	bNKNLE
bb:please return	ONB_L5
bb:please send	]HCH>[
bb:please settle	fNIL@F
bb:please tell	EMM=g;
bb:pls pay	aMKNM<
bb:plus tard	U?GTVE
bb:po box	=BUHEV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	DFlDE:
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VF:ELh
bb:polizza scade	AJgNE?
bb:poll day	ALFK>e
bb:pool is	NOCOJa
bb:por el	:eBIZ=
bb:por escrito	EI:ZTL
bb:por la	=F@YBc
bb:por obra	IM@LGg
bb:por ¤	?ZJMLQ
bb:portal by	7HVUWE
bb:possible jusqu'au	:DEaX=
bb:post by	LK=G;a
bb:post on	FKDMIe
bb:post to	CLFNCb
bb:pour la	Z?YC8U
bb:pour le	s+%:e-
bb:pour les	7K@EPa
bb:pour toute	2H59Gj
bb:pouvez résilier	KLQa>:
bb:preghiamo di	hHAC7J
bb:preisgarantie bis	CIa>6J
bb:premie ¤	@PKNOa
bb:premis on	8Jj?=@
bb:premium of	[^@LF:
bb:premium ¤	aB?LJM
bb:prend fin	=EjFB>
bb:prepar :	HNGNIa
bb:present cover	LNeOO;
bb:presente contrato	LM9JNh
bb:previou balance	:GNNOg
bb:price held	;KCNEi
bb:price is	aZ,K[E
bb:price until	4GQJ:a
bb:price ¤	7XENNV
bb:prima del	MFNK.c
bb:prima rata	N@KMLU
bb:print on	cLJNC@
bb:prise d'effet	KJ@NId
bb:prochain contrôle	:KjCF8
bb:prochain prélèvement	_UFLB4
bb:prochain relevé	E>FJ6h
bb:prochain versement	2Y>K7[
bb:promoción válida	JM>MLc
bb:proof of	:L7@p2
bb:prot .	HIFOLc
bb:prova di	AFgKF;
bb:provvedere entro	]LAA=Q
bb:prélevé le	:jILL7
bb:prélevé sur	IaNON@
bb:prélevée le	?cHLLD
bb:prélèvement :	^EHJ<V
bb:prélèvement de	hFFKL3
bb:prélèvement du	@3KLCm
bb:prélèvement le	TW=BFH
bb:prévenez nous	>NCOZA
bb:próximo cobro	^NCG=E
bb:próximo recibo	CkDHG3
bb:période :	II8NKm
bb:période du	GL8NMq
bb:période facturée	MMEOKc
bb:période {x}	GKANMf
bb:q #	;JENBi
bb:quarter due	jINNJ7
bb:que el	;A[?LS
bb:que la	a?UDSB
bb:que le	:==Y<g
bb:que lo	SFHfD>
bb:que nos	;I@ab:
bb:que se	4:a>;c
bb:que vous	@D;I<k
bb:r #	[XBB0L
bb:rabi #	:>UF_B
bb:rata #	NO:F<X
bb:rata entro	cKKKB@
bb:rata fr	JcINL:
bb:rata ¤	jMOOM7
bb:rate #	i3JKJ?
bb:rate of	:IPNL^
bb:rate on	2OgLJA
bb:re :	7LCLDo
bb:reach the	LHN_T;
bb:reach us	]C2BZH
bb:reach you	%J/>/~
bb:reach your	59ELAr
bb:read :	aFJNAJ
bb:read by	EOC>h;
bb:read date	DMHOKc
bb:read on	<KANXY
bb:receipt #	HMLOFd
bb:receipt for	:JIMNj
bb:receiv :	>IMMHj
bb:receiv by	aH<Ub,
bb:receiv it	BNKI@b
bb:receiv on	6KD]G]
bb:receiv with	5MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	^J?>Z:
bb:recepción o	[LD[G?
bb:rechnung #	;NJMLi
bb:rechnung begleichen	JGGI>b
bb:rechnung nr	HNGOOb
bb:rechnung vom	JKLNLa
bb:rechnungsdatum :	AJGLGh
bb:rechnungszeitraum :	FLJMIb
bb:recibido su	EJGMKc
bb:recibimo su	AF@WIc
bb:recibo de	C4EJEn
bb:record date	;LENHk
bb:ref :	>G=JDl
bb:refund to	<MCMKh
bb:refusée le	ECFKJb
bb:register on	IM>N=k
bb:registration :	NNEMAa
bb:registration expir	@IRKNQ
bb:registrato il	GFCLCh
bb:reken op	aS<LEI
bb:releas on	GJ>MI^
bb:relevé de	9A8?Om
bb:relevé du	M>HNIa
bb:remain balance	gNJON9
bb:remettre au	gMDC>>
bb:reminder :	@IKOJd
bb:remit by	cMLMKA
bb:ren #	:BYGEP
bb:rendez vous	5AEGGd
bb:rendre le	5E:Fn5
bb:renew automatically	@<IVGa
bb:renew by	QLi'1B
bb:renew for	LN>XIa
bb:renew on	OV1/<c
bb:renew your	=GTL=]
bb:renewal date	6]c3A9
bb:renewal on	;CPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	D>1ZIf
bb:rent account	HBALHc
bb:rent due	FCIN@_
bb:rent is	d^8G9>
bb:reopen on	?K@L@m
bb:replac the	DJ>LHg
bb:reply by	;ENLEa
bb:reply to	=M9>Ef
bb:report on	BMEO:n
bb:reprend le	;@MK@h
bb:reprise des	7KFL_N
bb:request to	aM>WGC
bb:requir by	UFdD;0
bb:requir to	FJ]86T
bb:rest by	PNEM@[
bb:reste #	ZGaFH7
bb:restmüll #	BGMOLe
bb:retir on	EL9NDi
bb:return by	CNHMcA
bb:return for	<K;JWa
bb:return submitt	LMLM<f
bb:return the	9Ma=OU
bb:return this	[F3e@J
bb:return to	7M@BhO
bb:reward expir	<JfNN<
bb:reçu le	.BaEDa
bb:rhône énergie	GIFKFh
bb:riceverà sul	CBKJEa
bb:ricordiamo che	GKDNFd
bb:right to	7KBG]Q
bb:rijbewij is	OOeNL:
bb:rilasciata il	JK=NIi
bb:rilasciato il	II=LAk
bb:ring us	6NF8n6
bb:road is	=KGK?c
bb:road tax	IJhK?;
bb:roll over	=H1JHr
bb:room #	+E:CbZ
bb:round on	DH>HVW
bb:rs #	LO=D0_
bb:rs .	v>7IU-
bb:rt #	:FGLGh
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	]JiL;-
bb:runs from	BF7LGp
bb:runs out	N@~DB*
bb:runs to	/>CB7f
bb:runs until	@IQ>6Y
bb:runs {x}	DL:MIh
bb:règlement au	rIDCC-
bb:régler avant	kJCEAA
bb:réglé le	CHENKh
bb:réglé par	@UIMMR
bb:réglée le	?6KKHi
bb:résiliation avant	DL@bI?
bb:s :	:HZKCM
bb:s ¤	p>3GC7
bb:s'achève le	EErCA-
bb:s'arrête le	HHbIE@
bb:sa #	EOINIa
bb:sagen sie	3K<_TA
bb:salary on	RO=NJR
bb:saldare entro	eMJHF@
bb:sale el	E9:HXZ
bb:sale of	GNBOMa
bb:sale until	LNCLEb
bb:salt road	GNJNGe
bb:salvo que	DK<h?=
bb:sans frai	8J5Oe?
bb:sans règlement	fIFGA>
bb:sarà accreditato	/FKMGq
bb:sat {x}	?K=MaM
bb:saving account	Z[>MJ@
bb:saving on	CCGMEf
bb:say yes	;H79_U
bb:scade il	LY];^"
bb:scadenza :	^/^B>8
bb:scadenza il	UYVJE=
bb:scaduta il	3>BMIs
bb:scadute il	9EDNLi
bb:scaduto il	>H>LAk
bb:schedul for	OPAI=V
bb:schedul read	>DINFg
bb:schedule of	eBKMJ>
bb:school office	hOHJG7
bb:schriftlich bis	FN>aR;
bb:schrijven we	;d49:Q
bb:se abonará	K6@@8d
bb:se acaba	]E_FG3
bb:se ha	=I=IFf
bb:se il	l?7>A>
bb:se la	97>_XL
bb:se le	Qk6>6>
bb:se lo	4;?ECq
bb:se non	f?NUM%
bb:se paga	jGKIH8
bb:se renouvelle	JKb?L>
bb:se renueva	BN4DJd
bb:se termine	2?d<?I
bb:se tiendra	EG=J<h
bb:season #	DMAMDf
bb:season on	8LHABb
bb:season ticket	GLcF8I
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	G>JLK_
bb:secretary by	KNDS_9
bb:see it	NK?LC]
bb:see you	DJML.h
bb:seit dem	IL>MEi
bb:send a	NL]E[0
bb:send back	?NGLl7
bb:send by	NJ@I3b
bb:send it	XCS:6_
bb:send the	bLILX3
bb:send us	MH6Vd5
bb:send your	9EFI?m
bb:sent :	LKHI4i
bb:sera coupée	AKDNDh
bb:sera fermée	LIHNJa
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeEFA
bb:server #	BGINOb
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	,DfB6G
bb:service due	<C^JOE
bb:service from	JM7NHm
bb:service on	KKKK8a
bb:service period	IM9MKj
bb:será el	6ULAB_
bb:session #	8@<Gf?
bb:session :	EJEL0j
bb:session {x}	ZJ<N@X
bb:set for	_G@ITD
bb:set up	a=9D7X
bb:settl at	[L?M?M
bb:settl by	aFAE9J
bb:settle by	bJAF=H
bb:settle it	fNGE?@
bb:settle up	gNAKA@
bb:settlement date	f@BJG=
bb:shall be	9YSC8]
bb:shall commence	DM<ILi
bb:shop by	VHcCK(
bb:should arrive	KG>J<a
bb:should be	VDD>GU
bb:should have	4KBK9q
bb:should reach	+L:;aa
bb:show on	K[@L@T
bb:shown are	:H;LGh
bb:shut to	GNBOJb
bb:si conclude	FFmGB3
bb:si no	h?=TU9
bb:si vous	TF5a7Q
bb:si è	@J:GZ]
bb:sie #	jLJHN:
bb:sie am	SR.=Ia
bb:sie bis	=>KbMI
bb:sie bitte	LIQ^K2
bb:sie den	YB0Ve1
bb:sie die	QH6]PI
bb:sie haben	SD2R1]
bb:sie ihn	aIY;K2
bb:sie in	dH??;J
bb:sie können	TN4MWW
bb:sie mir	dNDSE;
bb:sie sich	0Z85aT
bb:sie sie	TM=V_7
bb:sie so	AFLMNb
bb:sie uns	GATLa5
bb:sig ra	IKEKEc
bb:sign before	DN?JQY
bb:sign by	;KBGR]
bb:sign for	BHML:e
bb:sign on	UI9JA[
bb:sign up	8HMA0l
bb:signé le	ECHJ<f
bb:since {x}	KOaNN@
bb:sind bis	SI;?_F
bb:sino al	UBeC7;
bb:six month	8F;CfH
bb:slip by	9M<aa4
bb:so aus	AFLMNb
bb:so by	CI3OcL
bb:so on	JXaLB<
bb:so the	LGJC<Z
bb:so we	]I]II9
bb:so you	VKUJ>K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWC54
bb:soit le	aFYIH=
bb:solde au	6?AKHp
bb:somme avant	gMHHG8
bb:somme pour	bMMLLA
bb:son terme	GJjJI6
bb:son échéance	UEaFLC
bb:sont à	WHB@[E
bb:sort it	gMDH=D
bb:souscrit le	LJ>JJf
bb:spedito il	AGGJ?h
bb:spend it	4JbAHL
bb:spend ¤	=KDNBg
bb:splatnosti :	YHCG@L
bb:spring term	aI<KKM
bb:spätesten am	Y9-gQ<
bb:st of	jILON9
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZJEd
bb:staat uiterlijk	<@JDFh
bb:staff train	@OKOIc
bb:stand order	O^=HWB
bb:start :	CH?K<l
bb:start again	V9>K2Z
bb:start date	8JLKAc
bb:start of	dI-KHM
bb:start on	KX<J3c
bb:start {x}	LKtK?.
bb:statement clos	EKCMLd
bb:statement date	*HHKB~
bb:statement for	@M;NLi
bb:statement period	JN?MNi
bb:statement will	CEANHg
bb:statement {x}	HMEMHg
bb:stay up	CN4NDn
bb:still be	9KV;OO
bb:still unpaid	oJELH1
bb:stop it	[NA_<>
bb:stop on	L<h"2C
bb:stop work	>Dc<BF
bb:stopt op	KGhAF9
bb:stopt uw	;BKXCX
bb:street on	IKINEa
bb:su abono	GLoGC2
bb:su contrato	Q?RF:X
bb:su cuenta	Kc@?5I
bb:su pago	;?KMLk
bb:su póliza	8DGCDd
bb:su seguro	FD@HMc
bb:su tarjeta	THcD>L
bb:subscription renew	Ch<EL:
bb:suite à	<?BJAq
bb:sul conto	PVFE:T
bb:sul suo	<DGHAg
bb:sulla carta	8f883[
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN>i
bb:suo abbonamento	IGfB?A
bb:suo conto	8_CF<O
bb:sur le	L=VAXJ
bb:sur les	@@LOLe
bb:sur votre	BY,RFT
bb:swept on	>LDOKf
bb:switch off	??MaEI
bb:séanc d'essai	DHIMLa
bb:séjour du	JH7MbH
bb:t m	K6NXWI
bb:table for	AMBMdD
bb:take it	VC?Di6
bb:take place	/G<L4|
bb:take the	O:<J6k
bb:take this	R-]LES
bb:take ¤	<oDJN5
bb:taken by	,5d=PV
bb:taken from	:f@NKR
bb:taken on	a[-E1B
bb:taken out	@^:OMU
bb:tard le	S?IVUF
bb:tardar el	Z<7TOF
bb:tarde el	L<Pb6B
bb:tardi il	PCBPb>
bb:tarihi :	eA5E;A
bb:tarjeta el	VI<HFZ
bb:taux #	?LhKM5
bb:tax #	3J6MEu
bb:tax for	<KXMLO
bb:tax invoice	BLKLHi
bb:tax on	GXaLBA
bb:tax return	;NBM[Q
bb:tax year	5H"JI~
bb:tb #	CHGKMc
bb:te betalen	Q=DCFV
bb:te lo	4?4=@r
bb:te storten	oEKI@0
bb:te voldoen	V8?GES
bb:te zeggen	;F?g?=
bb:teilen aus	1DCKMq
bb:teilen sie	;NVJX@
bb:tell the	6I<VKa
bb:tell us	6H-iZ"
bb:tell you	<NGJGh
bb:tempo fino	aD-;RP
bb:ten laatste	f8IXT2
bb:tenancy is	FMmNL3
bb:tenancy start	FNEOLc
bb:term #	R>=GEg
bb:term :	N?SBPP
bb:term begin	BL>N@r
bb:term ends	>HPD?U
bb:term is	;KbIDG
bb:term of	9K@JHe
bb:term on	4JkMK?
bb:term start	EOEN>k
bb:term {x}	9JZKDL
bb:terme :	AA[J@J
bb:terme le	HJgJI9
bb:termijn #	b^:HA0
bb:termijn ¤	AHLNLa
bb:termin :	N=9G9a
bb:termin ist	XJ=JWF
bb:termina el	Q4g?<>
bb:termina il	=BW?>U
bb:terminat on	=G_=9N
bb:terminate on	DHiAH;
bb:termine :	[HW@V0
bb:termine le	2?d<?I
bb:termine per	^G9_D;
bb:terminplan auftrag	:HIKHh
bb:test :	DN;GV^
bb:test from	KM<MEd
bb:test is	DG:LfE
bb:test on	=L6K7u
bb:th and	]B;NTF
bb:th instalment	fDLNN:
bb:than #	DJ8aVS
bb:thank for	4GJKAo
bb:that fell	=NGMDc
bb:that is	]B>Y[=
bb:that it	eK]DI-
bb:that make	IEWG8T
bb:that the	2I:FYf
bb:that was	QBDI?X
bb:that you	bGUU;=
bb:that your	9GjE9B
bb:the #	]O=B.Q
bb:the account	h;?a97
bb:the agm	PJ<G7^
bb:the agreement	3I^a7K
bb:the amount	dNNON=
bb:the annual	7LULaE
bb:the assessment	aNJNJF
bb:the bank	X70<NW
bb:the board	3I>HZc
bb:the boiler	;G4J@m
bb:the book	aDYIg-
bb:the budget	CLKOKe
bb:the car	QFdI;=
bb:the card	"eI?FZ
bb:the cash	CK9K6m
bb:the charge	HNFNJa
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NG9HUS
bb:the concert	VI?IIU
bb:the contract	UNT@KM
bb:the corn	ANLNFd
bb:the council	AERD4b
bb:the county	]G>MCY
bb:the course	>KULI_
bb:the court	dA-GEI
bb:the current	?LWH]C
bb:the date	cD3D6J
bb:the day	ec=aE2
bb:the desk	FESZ>U
bb:the difference	M^@J;N
bb:the door	;@ELIk
bb:the draw	<LENEl
bb:the enclos	@MCJSU
bb:the end	aE[X@8
bb:the fee	RD@KTS
bb:the final	2aRMBV
bb:the first	Q_@ELK
bb:the flat	,ISHOV
bb:the follow	RFHN_;
bb:the form	bKBD@Q
bb:the free	@CcM=G
bb:the full	^HDJ:N
bb:the gate	5KWI8_
bb:the green	6K<GVb
bb:the half	/LaKJa
bb:the hall	3K=L1t
bb:the hear	]J5@FR
bb:the holiday	^IZH9B
bb:the house	[HMF?K
bb:the hut	YK=L]C
bb:the instalment	_>DIFH
bb:the insurer	6GWHF^
bb:the issue	?GQIHT
bb:the key	_LML>E
bb:the landlord	YM>ICX
bb:the last	SVd<"E
bb:the late	<MLNIe
bb:the latest	iIAa78
bb:the lease	;KVF[I
bb:the library	[LSL.W
bb:the licence	CNiMI:
bb:the lift	?KKNGc
bb:the lock	>KPK^H
bb:the lot	^MGL=L
bb:the mail	3J^<1_
bb:the money	~=A6"3
bb:the month	nADE>B
bb:the museum	?KGG^X
bb:the new	2Ua>GR
bb:the next	Ia"W-i
bb:the night	;KVJ6Y
bb:the notice	_J>;TF
bb:the office	TF-YXB
bb:the old	GVLH6Y
bb:the one	"U_G6c
bb:the open	bM5MQJ
bb:the other	eCBCUA
bb:the parish	eMXLC9
bb:the parti	IKUJ?U
bb:the payment	<aDMAW
bb:the plan	<?aQ@K
bb:the policy	<LZWEL
bb:the pool	;JcD:J
bb:the portal	DL6IfF
bb:the post	6IEKNh
bb:the premis	9Kj@;?
bb:the present	?ClGM7
bb:the price	AMHOMa
bb:the public	<J>NBk
bb:the register	_NaL=:
bb:the remain	eLJNE?
bb:the rest	bG:K4L
bb:the room	aE_D89
bb:the same	d[>G5B
bb:the school	aKLALG
bb:the season	,KER<g
bb:the second	lKGLA6
bb:the secretary	RMBX]6
bb:the shar	RM>HaA
bb:the shed	8B[KUX
bb:the shop	OI,HU]
bb:the sign	:KAaIL
bb:the slip	6MZ@YK
bb:the statement	ANaONH
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LhNL?
bb:the term	VIhJE:
bb:the third	WKAM]@
bb:the time	XKdCY6
bb:the treasurer	ZL@K8V
bb:the two	:H:N>n
bb:the unit	BLeI>;
bb:the water	;MHM@f
bb:the wedd	XK=K:T
bb:the week	XE6X3R
bb:the whole	_NYLE<
bb:the work	AMBM=h
bb:the year	[?HE4S
bb:the ¤	JH?F0c
bb:them by	BI[C_?
bb:there by	NN4I7d
bb:there is	9JNLEe
bb:this bill	SI<K?_
bb:this by	zb?FD"
bb:this card	4G;_^I
bb:this certificate	MOdNJ;
bb:this estimate	4I8G@p
bb:this form	:KDF:l
bb:this is	gK@LF?
bb:this letter	=D[F?Y
bb:this month	KC:HF_
bb:this must	lKAID7
bb:this notice	AK:IEl
bb:this one	aLfV@3
bb:this price	&BJC[X
bb:this slip	ZIVaK5
bb:this sum	dKCNAE
bb:this time	]HDI@I
bb:this to	JIEMEa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SVMER
bb:this year	fK9LGM
bb:three days	UM>MBR
bb:three installment	iMMOO7
bb:three year	EOgLG;
bb:through :	7GgE>@
bb:through on	LB1LEa
bb:through the	VKXY7N
bb:through to	=MYGAP
bb:through your	R><F[T
bb:ticket #	:IRJ/f
bb:ticket is	?MFN=b
bb:tiendra le	FH?LEa
bb:tiene hasta	fL@[@2
bb:tiene que	ZE<ARN
bb:till #	;JaHCJ
bb:time :	SK?G4d
bb:time on	][aC85
bb:time up	aMBTV;
bb:tip :	HKDLAd
bb:tipo #	:LkJI3
bb:title title	ENGNIa
bb:to #	<>[>"a
bb:to :	WFeE:=
bb:to a	7HZK;S
bb:to an	=JRJGU
bb:to any	QM8Fb;
bb:to appear	CO@N:l
bb:to be	{7BPb"
bb:to change	3E;>q2
bb:to clear	[NEJ9V
bb:to collect	DBNNMf
bb:to come	[?U>JH
bb:to date	kLSI>4
bb:to finish	3M(E9w
bb:to follow	FJ=H8b
bb:to get	CL<EWZ
bb:to give	RKRW2[
bb:to have	kJ^DF,
bb:to hold	aMIOCE
bb:to its	0FaF:M
bb:to keep	OaQIY=
bb:to know	?KC_U?
bb:to leave	5<R_5P
bb:to look	<L>K_R
bb:to make	MI=ID[
bb:to me	eL>SFA
bb:to midnight	WMkMJ2
bb:to mr	VM<Ai6
bb:to our	AH=JFm
bb:to pay	QW,A4V
bb:to reach	pE27V+
bb:to remain	KLiD?8
bb:to renew	DH8XLa
bb:to say	YLKaQ5
bb:to see	kK8IY4
bb:to send	QG@I7g
bb:to stay	OLmJ?.
bb:to stop	JCGa,a
bb:to the	aI9KaC
bb:to this	<L:Jk?
bb:to us	iF=NW7
bb:to you	">Q@@~
bb:to your	5M-@=z
bb:to ¤	AW>L@^
bb:told us	BL@ZWQ
bb:top #	DK=NKg
bb:top up	M_V?5E
bb:tot #	JNB[a;
bb:tot en	PE_VG@
bb:total #	J<@GHa
bb:total amount	gEHLI=
bb:total due	NcAID<
bb:total to	kKPPP6
bb:total ¤	39LNMo
bb:town hall	aKIN>O
bb:tra il	HICLEd
bb:train #	YN=FA]
bb:train on	FL:KGi
bb:transfer by	mFLLH7
bb:transfer on	DIIMMa
bb:transferencia ante	CIKFEc
bb:treasurer by	nNCL:6
bb:trial of	DIsNL-
bb:trip date	?JcMEB
bb:troi rivièr	FKBLHa
bb:troi séanc	DHIMLa
bb:troi versement	gFGIG@
bb:try again	SFHK@U
bb:tu peux	aMGHCB
bb:tu tarjeta	6l?HJ:
bb:tuesday from	ILJMEb
bb:tuition other	aKONLB
bb:turn #	:DcGDF
bb:turn off	<C7jIC
bb:tussen {x}	DF?IdB
bb:twelve month	GKgJI>
bb:two days	Ba2L=a
bb:two month	RL_O@>
bb:two year	@JrLC2
bb:u dat	LH<WQT
bb:u dit	hEIKC;
bb:u het	]DCV8N
bb:u hierover	CCEKDf
bb:u kunt	UGaJD<
bb:u nog	aNQFa7
bb:u tot	WNK<a:
bb:u vóór	0IaXEP
bb:uit de	CE6F^P
bb:uiterlijk op	e8WIT6
bb:uiterlijk {x}	UD4MVO
bb:uiterste betaaldatum	e6ICIA
bb:uiterste datum	b@Ca9<
bb:ultimo giorno	b<[L?1
bb:um #	GMIaL=
bb:um ausgleich	aHIE<R
bb:um ein	INDbLH
bb:um überweisung	jNMLK5
bb:un an	=H^@?N
bb:un anno	HKCO=_
bb:una telefonata	D?ZWBC
bb:und #	iLJNH;
bb:und am	S:9I7h
bb:und die	6]>]_;
bb:und zwar	YTMY3E
bb:under the	_=8?;P
bb:unica soluzione	dDCLIG
bb:unit #	)DOCVd
bb:unles we	RC+gV/
bb:unles you	<>0pQ0
bb:unles ¤	iM@KI:
bb:unpaid after	RG?JIU
bb:unpaid on	kIFMI5
bb:uns bis	NB'^TE
bb:uns bitte	EM<U[G
bb:uns das	P[@aB?
bb:uns den	GNICaA
bb:until #	.MII:k
bb:until :	<GR>1V
bb:until the	]JAZ-U
bb:until {x}	?J4KWb
bb:up :	aH>L6R
bb:up at	6LNG9e
bb:up before	UH5H?e
bb:up by	mBA93S
bb:up for	BKaHGG
bb:up front	aMILLA
bb:up in	HNIOKa
bb:up on	11o>%P
bb:up the	iH>ME9
bb:up to	M?aNZ?
bb:up until	CK)Fah
bb:up with	a@7G,V
bb:us a	9M<[e7
bb:us before	VJ(3fM
bb:us by	SDCbV5
bb:us have	fJ=AS-
bb:us in	ALELIf
bb:us is	:KdH>G
bb:us know	<KVZL:
bb:us no	UM6^O<
bb:us on	G5IM"k
bb:us the	QI5@aH
bb:us to	]J;T^0
bb:us until	3J?PKc
bb:us your	<K;@cK
bb:use by	,EVBA_
bb:use code	8K6A[X
bb:use it	0FfE2R
bb:use them	>KlJ85
bb:used by	<LbG>K
bb:used until	GNmLC2
bb:used up	;N_H@Q
bb:uur en	IMHMg:
bb:uw aanvullende	==T:BY
bb:uw betal	P+8H:f
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOfNL9
bb:v #	DJaGHH
bb:v .	AK@NEi
bb:vacacion del	KOBOJc
bb:valable du	FGcKEA
bb:valable jusqu'au	4AL9F_
bb:vale fino	DLsG9.
bb:valid for	;LaLEM
bb:valid till	^IFLaH
bb:valid to	EEbF?C
bb:valid until	=FLE=a
bb:valid up	HNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	FKCLIa
bb:valida fino	WH]G=@
bb:validity :	CGUG<S
bb:validité :	CJgIG;
bb:valido fino	;J^F@K
bb:valt op	?DiFFE
bb:value date	ME@LCb
bb:van #	=F^G]@
bb:van de	I9RR]D
bb:van februari	Yb>KG:
bb:van het	;AS;SZ
bb:van je	[aMK?8
bb:van uw	JaVE,H
bb:van {x}	IHQ<=]
bb:van ¤	C94CAn
bb:vanaf {x}	KKDKBj
bb:vast tot	=BaY@K
bb:vehicle is	AOfN^4
bb:vence :	@@fLDU
bb:vence el	f&a?53
bb:vencimiento :	VMB@]D
bb:vencimiento del	8>iJJ;
bb:venció el	FC8KEj
bb:verfällt am	:?oIA3
bb:verliert am	IHhKE6
bb:verloopt op	E<YFDO
bb:verlängert sich	EA^B@W
bb:vers le	959GTd
bb:versato il	BHMOJb
bb:versement #	Q8LNNR
bb:versement :	58BM8q
bb:versé le	7>GLFq
bb:vertrag :	LNBMMa
bb:vertrag bis	CLVQY/
bb:vertrag läuft	JDCCFc
bb:vertragsende :	CEY?AN
bb:vervaldag :	_0?G=Q
bb:vervaldata :	aDFNKD
bb:vervaldatum :	oN2KJ)
bb:vervallen op	;CfKEA
bb:vervalt op	R@[HDJ
bb:verwachten wij	j>ILA8
bb:vigencia :	W@aG>A
bb:vigente hasta	ILcHD@
bb:vigor hasta	>JgIA=
bb:village hall	EM_Ng1
bb:virement d'ici	aLMMMC
bb:viré sur	F4LNLm
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MP]
bb:visit of	eJEM;@
bb:visit {x}	WNAN;^
bb:visita :	fKCLW=
bb:void after	1BlH:@
bb:volgende termijn	gMJMH5
bb:voluntario :	[E9IHL
bb:vom {x}	JIUD4Z
bb:von #	K4F4;o
bb:von drei	KMaGMF
bb:von ihnen	aH>JCG
bb:von ihrem	TVKLL>
bb:von {x}	<MVKEQ
bb:voor :	6J6?5v
bb:voor de	49F9Wa
bb:voor het	0dFVKQ
bb:voor uw	8=@K?o
bb:vor dem	[EX<5S
bb:voraussichtlich am	@IHNGd
bb:votre abonnement	OJQH<V
bb:votre banque	OQ>HFV
bb:votre bourse	7GJKIj
bb:votre carte	/]Z?UI
bb:votre chèque	cHGI:D
bb:votre compte	@a6MCK
bb:votre contrat	J<RK<X
bb:votre espace	<>Oa;J
bb:votre facture	IDLNLc
bb:votre part	MHOa[/
bb:vous est	:ICL[N
bb:vous le	M8]A:W
bb:vous nous	eEABW=
bb:vous pouvez	CEJhM%
bb:vous recevrez	5DIH?l
bb:vous sera	9;HJ;o
bb:vous seront	AGKNLb
bb:vous êtes	EK_Ba1
bb:voyage à	JNFO>i
bb:vto .	j3YIC5
bb:válida del	KN@NMb
bb:válida hasta	>Ja@>K
bb:válido hasta	@L]=<P
bb:vóór :	YJCT;J
bb:vóór of	_CYG5D
bb:w e	MIVL@P
bb:wage on	_U8K9E
bb:want by	[J6@KS
bb:want it	fKF>_0
bb:want to	@ISNOY
bb:ward #	DGDMFh
bb:was cancell	NN3JNp
bb:was due	?E=L:n
bb:was last	HL7LDm
bb:was on	9L?LGm
bb:was op	MGGKGa
bb:was paid	2NHOMn
bb:was payable	<MOOOd
bb:was taken	C8BOIp
bb:was to	>NANEl
bb:wash machine	CL^M>X
bb:wasser wird	DB<KCk
bb:water on	:J5K;r
bb:water will	KMCOKa
bb:we af	AXdK86
bb:we are	SD7CAa
bb:we can	XD,VFU
bb:we close	QM?^S=
bb:we collect	NgLNK:
bb:we don't	QJ7Kc>
bb:we expect	jEGK?B
bb:we got	8KIOIh
bb:we had	2^AJB]
bb:we have	VVK:MN
bb:we haven't	XKaA><
bb:we hear	*GIiN@
bb:we hebben	EEJJFc
bb:we hold	TH>IN[
bb:we hope	[LKK>L
bb:we inspect	CMDNFg
bb:we keep	aJPKY2
bb:we last	DG<LAi
bb:we look	VLJN@U
bb:we must	SI.c7L
bb:we need	W?=a]"
bb:we op	-n@@.R
bb:we pay	-EKMJs
bb:we receiv	4EJLFt
bb:we receive	^H@P[5
bb:we schrijven	]REJJ@
bb:we shall	^]VF5<
bb:we want	LJ?FA]
bb:we will	T9LB4Z
bb:we wrote	@J?MJl
bb:we'll be	[?GN9X
bb:we'll collect	WcLM@4
bb:we'll debit	:iNON<
bb:we'll have	b>K>5L
bb:we'll keep	W@TIX7
bb:we'll send	ACAJ;m
bb:we'll take	a@AJLM
bb:we'll try	c;<I?K
bb:we're clos	9MaIBQ
bb:we're shut	2LIMJn
bb:we've had	dNFWD6
bb:week #	EK4H[W
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	8C;KHo
bb:week from	CMIOKg
bb:week of	(F5J=~
bb:week to	ANFMFd
bb:week van	FJEL<d
bb:weekend :	DM>OJe
bb:wenn sie	MH:VSS
bb:wenn wir	SZVTF4
bb:went out	IB<LHi
bb:went through	<LEOOf
bb:werden :	R]4E71
bb:were due	5KMOJk
bb:wet van	LJBKId
bb:weten vóór	IM6L[?
bb:what is	eZ9NH4
bb:what you	cG9SR<
bb:when :	Xe5FP@
bb:when the	_HUJ=C
bb:when we	f?BKIC
bb:when you	n@*E4H
bb:which is	bAHK7K
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	MRSE@Q
bb:which will	6X6OaI
bb:which would	?NONMa
bb:which you	PKaF]<
bb:wie gewohnt	;lKLJ7
bb:wie immer	ZL=EGQ
bb:wieder am	>IEH4m
bb:wij hebben	V>AHCV
bb:wij maken	.@KKHr
bb:wij moeten	E<a[Z3
bb:wij op	Z8BK=Z
bb:wij schrijven	T[LNJ8
bb:wij zijn	IFGL@i
bb:will be	"_UA@j
bb:will bring	>KCL6i
bb:will call	7GUJSQ
bb:will cease	@FfKA>
bb:will come	I4NK6e
bb:will end	QGAKKa
bb:will expire	5D=KgO
bb:will go	bX2LE@
bb:will have	+EWB+m
bb:will leave	#cBHKQ
bb:will no	<JaKGK
bb:will not	7G8FFp
bb:will pay	3?aMK]
bb:will reach	9B<KIm
bb:will renew	aDN<IM
bb:will send	5JKNFn
bb:will stop	9I_IJH
bb:will take	aUFLD=
bb:will therefore	:@YLLR
bb:wilt u	SG<<b;
bb:wind up	8JaF@J
bb:wir ab	;VAJD[
bb:wir am	QS/>3X
bb:wir bis	M3]Qa*
bb:wir bitten	aIEDT>
bb:wir buchen	eaIFE%
bb:wir den	5Ma7:W
bb:wir ihnen	3GODVb
bb:wir ihre	BJBb<H
bb:wir uns	:XD=RW
bb:wir wie	<e>JEG
bb:wir würden	EHLKLa
bb:wir zahlen	AFLMNb
bb:wir zum	&QCJ9s
bb:wir überweisen	+BKKJu
bb:wird am	M^V?3@
bb:wird bis	6?AC@l
bb:wird ihnen	@CFLKd
bb:with a	mD2>K<
bb:with effect	9B[EGQ
bb:with fine	pI;LA2
bb:with it	CI_@_H
bb:with me	eOELA=
bb:with our	8K>KHm
bb:with thank	"FFIEz
bb:with the	T^K;NH
bb:with us	A>hO2R
bb:with you	"AMCGm
bb:with your	3aNF_S
bb:with ¤	^DRL:O
bb:withdrawal date	e]@IF0
bb:withdrawal deposit	7IMMHn
bb:within #	VC3GaG
bb:within the	_IPJ:H
bb:without a	6D7VXX
bb:without fine	dMDMF@
bb:without surcharge	fMCJH;
bb:won't be	0E4GDu
bb:wordt op	d+1;La
bb:work :	<LNH?_
bb:work days	<L8K5m
bb:work in	:KCG5k
bb:work on	@HYD<R
bb:work out	EK?NMd
bb:work start	aOGN>F
bb:would have	0E;D?t
bb:would you	dNFIV5
bb:wrap up	>KVLEW
bb:writ by	BL?_U9
bb:write to	7K5a]6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	CKKNNc
bb:wurde am	@C9HDo
bb:würden dann	EHLKLa
bb:x #	=L;L@i
bb:y #	d_FH:6
bb:y el	QR,BWW
bb:y la	TNQC9U
bb:y se	c[]GA-
bb:year #	Y<)E.e
bb:year and	?KtI@/
bb:year clos	EKmHJ3
bb:year ended	5I6KKs
bb:year ending	"@QD@a
bb:year ends	HJ;AJh
bb:year from	UH&JEc
bb:year on	9HaKEa
bb:year to	FXDE6a
bb:year unles	BC<h=D
bb:year {x}	/H"I@~
bb:yearly charge	@COOMd
bb:yearly in	DKNNNa
bb:yes by	<G6?YY
bb:york ny	fCNOL<
bb:you #	?F8H:k
bb:you :	T=7G8X
bb:you after	;NHMIf
bb:you and	PM>O^G
bb:you are	DCZK=U
bb:you as	TKiKH4
bb:you at	)JfKVK
bb:you book	2NLFJg
bb:you bought	9KWLEX
bb:you by	<AAV:l
bb:you can	A?BObT
bb:you can't	?M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaX
bb:you for	9CGJ9l
bb:you gave	>LWIFZ
bb:you get	[LZIA>
bb:you had	AJ=BAm
bb:you have	W@f]N(
bb:you haven't	5GQ]TE
bb:you hold	.KxJ@/
bb:you in	.B5Pag
bb:you join	GN?KCe
bb:you last	@H4K?m
bb:you left	JNFNIb
bb:you let	WM>Q[;
bb:you may	5HLVYM
bb:you moved	BM8MEl
bb:you must	FFg3c(
bb:you need	UKRJ?S
bb:you on	W<"BHc
bb:you order	UJ1E7_
bb:you owe	^E>H:Q
bb:you paid	&JKL?v
bb:you pay	jAPJS5
bb:you ring	aKCA<W
bb:you settl	.K@NEr
bb:you should	,K]G5b
bb:you sign	0IaFMT
bb:you sort	eNGJE8
bb:you tell	<K?hM=
bb:you the	&H:I9~
bb:you through	7M[HAN
bb:you to	aER=FI
bb:you until	hHJ;Z;
bb:you up	aLWF>6
bb:you were	NK0I<h
bb:you will	JAOH8[
bb:you ¤	;HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KT@7s
bb:you're in	AM]Ng3
bb:you've been	LLDKHd
bb:your #	cB^=K;
bb:your account	VQ:J+Z
bb:your addres	<JaKKS
bb:your appointment	AJ:KAj
bb:your area	MMIOHa
bb:your balance	.ZcNNE
bb:your bank	;a?HKX
bb:your benefit	^@@M?M
bb:your bill	YV;MHH
bb:your boiler	W<FFFW
bb:your bond	<K^MGF
bb:your breakdown	9GNMMZ
bb:your car	EGFK@b
bb:your card	aEBJ'Z
bb:your case	WE6G4]
bb:your check	bT8G-O
bb:your cheque	lYDG<6
bb:your child's	4CWJNY
bb:your claim	>EAN=k
bb:your complaint	@I@I;k
bb:your contract	8GS[@M
bb:your cover	?IbIHC
bb:your deposit	Ca<K?V
bb:your door	3BAA.n
bb:your driv	OOdOO=
bb:your final	Q@^LFF
bb:your first	0C@JTg
bb:your flat	6HGLS[
bb:your flight	LNBOHb
bb:your form	?KAH_O
bb:your free	[>]CT:
bb:your instalment	eT?JB4
bb:your is	?HhMa8
bb:your last	1>8D9t
bb:your late	^MBC<N
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	CAH9Ed
bb:your mortgage	aIGDBB
bb:your name	:KcKc6
bb:your new	3^">aa
bb:your next	]Q'Fi8
bb:your nominat	=FJNJe
bb:your notice	?M;n;>
bb:your number	ZI8FTU
bb:your old	OFLH;a
bb:your on	NE;J>a
bb:your parcel	:H8G5n
bb:your passport	=HMKe=
bb:your pay	3oFNJF
bb:your payment	a.1=DX
bb:your pension	QWJM@Q
bb:your pet	JB=JKg
bb:your phone	:LWKC_
bb:your plan	TBGH4[
bb:your policy	QBa;GJ
bb:your premium	nD?NI5
bb:your present	FKtMH,
bb:your rent	h:IMD@
bb:your request	@L<XR[
bb:your return	7LCK.t
bb:your road	:H:LNa
bb:your salary	1T>NIc
bb:your saving	1[=KEb
bb:your season	FMnIF3
bb:your service	9M_MDM
bb:your share	aX<L>H
bb:your storage	KOcNM<
bb:your street	BK7LCm
bb:your student	IIWL?Q
bb:your subscription	:dcZG)
bb:your tax	RL1JbD
bb:your tenancy	DI=KFf
bb:your ticket	A@a@m*
bb:your to	hI@J@J
bb:your two	<JfMCI
bb:your until	;NsJ?1
bb:your van	JNeMK=
bb:your vehicle	TFaNA8
bb:your visa	T_8ICI
bb:your wage	cP8H[;
bb:your wallet	dIOB?H
bb:your was	LMBNDd
bb:your water	aK9MFV
bb:your will	:ETMXP
bb:your work	=Lm@?C
bb:your ¤	A<ZLGY
bb:yourself by	lJJLC1
bb:zahlbar bis	OZ7=<S
bb:zahlen bis	_I>HIG
bb:zahlen sie	uFD@3<
bb:zahlen wir	4FCLMm
bb:zahlungsplan auftrag	hFMML9
bb:zeitraum :	@M;MFl
bb:zeitraum vom	aKGMKD
bb:zeitraum {x}	8F7IFs
bb:zelf over	hJHID;
bb:zes maanden	CDHJCa
bb:ziehen wir	JeBG=?
bb:zijn op	X>6K[B
bb:zimmer #	BIINFe
bb:zorg dat	kEICD5
bb:zu entrichten	pG@HB0
bb:zu rechnung	BMMNNa
bb:zum {x}	jI9F?F
bb:zur kraftfahrtversicherung	CJLLGe
bb:zwar bis	^AOU9B
bb:{x} #	b.aA_4
bb:{x} .	aT8F;I
bb:{x} :	bDMH9H
bb:{x} ;	RZ@-YO
bb:{x} a	a?XFAE
bb:{x} al	Q>R>HV
bb:{x} am	fLALD?
bb:{x} at	aLXMc3
bb:{x} au	;DWH;_
bb:{x} bis	+E[:"e
bb:{x} date	aa=K>=
bb:{x} de	cUDMB?
bb:{x} do	?KANFh
bb:{x} due	_G_L=;
bb:{x} e	@>[=FU
bb:{x} el	;CGMHh
bb:{x} en	SOR>YE
bb:{x} fin	ZChII+
bb:{x} for	9L6MAp
bb:{x} hasta	OIq@@2
bb:{x} in	aC?NJS
bb:{x} or	DI@DU^
bb:{x} rechnungszeitraum	FLJMIb
bb:{x} report	ILAOFf
bb:{x} rt	EIINKa
bb:{x} so	RJ?J7_
bb:{x} t	"FK<,i
bb:{x} the	ZA<K;Q
bb:{x} through	0GHFCb
bb:{x} to	&BaF=]
bb:{x} tot	.IB@Dk
bb:{x} und	Z>FBCZ
bb:{x} until	,ELBRY
bb:{x} up	BNeKH>
bb:{x} will	@K]NAN
bb:{x} with	GL>NDe
bb:{x} y	SaS>)L
bb:{x} you	YN@?GX
bb:{x} your	EJ4AIq
bb:{x} {x}	~j";*(
bb:{x} ¤	d#7IAI
bb:¤ #	bTGF9T
bb:¤ :	g<@L=A
bb:¤ am	iVBKL)
bb:¤ ante	a@A45L
bb:¤ au	WY,;<N
bb:¤ avant	ZGB<EO
bb:¤ bis	eD<DDC
bb:¤ chacun	=gEIG?
bb:¤ con	49cJLW
bb:¤ fällig	Q0<LIW
bb:¤ für	=G=JJh
bb:¤ hasta	aHCK>K
bb:¤ in	a?JMHC
bb:¤ ist	cMMNN?
bb:¤ jusqu'au	oKCLN3
bb:¤ le	fH7GB@
bb:¤ par	]aEHJ;
bb:¤ que	ADDIFf
bb:¤ sera	>dGKKF
bb:¤ si	T^<^D1
bb:¤ ttc	>O:EHd
bb:¤ von	V[LNN>
bb:¤ vous	U?KLFS
bb:¤ {x}	4=aLK[
bb:¤ à	_9?DQG
bb:¤ échéance	M>@ONY
bb:ª rata	iIKKB9
bb:º #	BDALKf
bb:à #	M4NE.b
bb:à compter	58EF:w
bb:à expiration	MKaNJB
bb:à la	n/B27V
bb:à nous	_EEA^9
bb:à partir	3JA@;k
bb:à payer	QY374S
bb:à remettre	fJ<>S6
bb:à rendre	J<7As,
bb:à régler	V:>AMS
bb:à son	@GmGA9
bb:à verser	t9AE;/
bb:à votre	5U2W8m
bb:à échéance	5UaFCI
bb:è bloccato	DL>LDg
bb:è fissata	KEIEk6
bb:è il	R>bE]2
bb:è stata	D?>MFk
bb:è stato	?==I9p
bb:échue le	Q9@HGZ
bb:échéanc :	bFFNFB
bb:échéance :	c9CB9L
bb:échéance annuelle	=6WDDP
bb:échéance au	M]:JGQ
bb:échéance du	NPaDGG
bb:échéance le	<@^GFL
bb:échéance {x}	z:;ON&
bb:écrivez nous	:IZSU5
bb:édité le	>>:HBm
bb:émis le	DJFNIi
bb:émise le	BKJNKe
bb:établi le	BF>KZR
bb:último día	j:Ma@,
bb:último pago	3AKKLm
bb:über einkommensteuer	CKGLLg
bb:überweisen ihnen	4JMOJk
bb:überweisen sie	vFD?5:
bb:überweisen wir	3KILIn
bb:überweisung bis	|IIHC%
bb:übrigen termine	FLFKaC
bb:त थ	eGBID>
f:!	O4BSiH
f:#	JSIFLd
f:%	_FZ>7K
f::	@OKGLb
f:;	F2gJaC
f:?	9xU.S@
f:aangetekend	<BcI>E
f:aangifte	CMAG>h
f:aanslag	S>?JWP
f:aanslagnummer	FKHNIe
f:aanvraag	a;WF[1
f:aanvragen	MI>ZJR
f:aanwezig	BD3IaV
f:abbiamo	EaTE4T
f:abbonamento	EF6:?q
f:abbraccio	UM.YPK
f:abbuchung	Q6j<CC
f:aber	^HW[;9
f:abfahrt	dH8KGZ
f:abgebucht	Cf^B>5
f:ablauf	:;VC%j
f:able	bIVA8H
f:ablesung	FJBLFf
f:abo	ZDP=ZG
f:abona	.h1LDX
f:abonada	6>fNEH
f:abonado	FFEMJc
f:abonar	La4DAU
f:abone	EIGMLb
f:abonnement	4OMWYQ
f:abonné	9[:H;Z
f:abono	]5V8XD
f:about	#G^<:k
f:above	N]OJ0Q
f:abrazo	2QFZ^I
f:abre	aG6I6V
f:abschlag	>A;LFi
f:acaba	9]EaT8
f:accept	;?AVSd
f:acces	2HRWOS
f:accident	<CaDFH
f:accord	CIYL]@
f:account	PgBCEO
f:accredito	>9ELCj
f:accru	dC;IHC
f:acct	^KUM[>
f:achter	A>GB7i
f:acqua	RITM=X
f:acquittée	:;YLI[
f:act	;LTMGa
f:action	RP;ECa
f:active	W[>HG>
f:actual	CF8Ha^
f:ad	UELF:Z
f:add	dW_G66
f:addebito	7i7[0P
f:added	aDNHEG
f:addres	4EhKBK
f:adeyemi	@J<IGi
f:adjust	<F>LEn
f:adjustment	;HWMKa
f:admin	7EDMHr
f:administratie	J<UFBV
f:administration	CJEOIg
f:admission	bDAL?L
f:adult	AK>LL^
f:adulto	BI>Mk;
f:advance	-HPYOS
f:advice	RN=O?c
f:af	0^I4D[
f:affect	9LJHaT
f:afraid	:I[_4P
f:afschrijv	<aRW3K
f:afspraak	=GTBUV
f:after	eJZ^?2
f:afterward	JFZ?8Q
f:again	HEf@.O
f:against	EEgHL>
f:age	9LMY?_
f:agent	[B.J=a
f:agre	^E:GAR
f:agree	GF=B]T
f:agreement	aULE>G
f:agua	<B8E9q
f:ah	>FNX[D
f:ahead	<@XDC_
f:ahí	:Fd^=2
f:ai	<75=hS
f:aid	.5cG=K
f:akela	aI?K:W
f:akkoord	Y?EE_@
f:alarm	QIeFa5
f:alcun	=aPYKB
f:alcuna	JBZN>U
f:alguien	EFDEn5
f:alguna	CJ@@;i
f:all	H=9MIl
f:alla	1aq7%H
f:alle	NRZW:J
f:alleen	aYRV1I
f:allegato	n<;I>B
f:allen	ZE3<e@
f:allo	PX]I@>
f:allowance	>IZNMT
f:allzeit	FKI@>f
f:almeno	DFgE;E
f:alone	;KAMJj
f:already	U7"A0y
f:als	q4JU0F
f:also	dYEZ@A
f:altijd	D=KaEW
f:altri	RBFg>C
f:altro	B:XG0^
f:alumno	N;]LGM
f:alway	aEAF>T
f:am	T9LLWK
f:amende	bI@MXC
f:ammesso	aF?JEI
f:anche	NKI8Fa
f:ancora	H=X:<d
f:ander	YPaHR8
f:andere	BFQD@^
f:anderen	^E8R/a
f:andernfall	]GRUL8
f:angeben	WFAM@T
f:anmeldung	GYAJc@
f:anneke	aLCCPD
f:anni	B8N<bT
f:anno	JIT]U?
f:annual	l)H@ID
f:annuale	aB?D@V
f:annuelle	AEEV;d
f:annuler	BFV@aL
f:annullato	4DGH<n
f:annulée	/02IFy
f:annuo	;IdMMJ
f:année	1VI8I^
f:another	FYaY;=
f:ans	IGI5[V
f:answer	.AQBZb
f:ante	j3FCf9
f:antelación	ASUE?S
f:anterior	M5>BMg
f:anticipación	DFeKHA
f:anticipato	HLML@b
f:anticipo	IdPFE@
f:antrag	=@_:?R
f:anual	[6S>.N
f:anualidad	BEPA8_
f:anula	dQ>KG?
f:anulada	5<3K:s
f:anybody	7GdD4U
f:anyone	T<B8TZ
f:apartment	PI;D^V
f:aperta	F;GE?a
f:apk	@D;J6q
f:apologi	6DIMGn
f:appartient	]@NKBF
f:appeal	I?SD.c
f:appear	SKHL>X
f:appel	UE@L@a
f:appli	ECeF2M
f:applicant	KNILLa
f:appointment	3E=CiJ
f:approv	0F8K?x
f:apr	KF@KD^
f:april	>GHNCc
f:aprè	iJ)a"V
f:aquí	[N?G9W
f:arbeid	>IVK>Z
f:arbeit	NOAMJb
f:arbeitsprei	<FjH6:
f:are	]KZVL;
f:area	WJYM];
f:aren't	7HfKJL
f:around	5GtG3=
f:arrangement	A[aH@H
f:arrear	iT;HA<
f:arriv	6I;UWX
f:arriva	NL>UAa
f:arrival	KLBNBg
f:arrive	0M<^Ha
f:art	*4RUUT
f:articl	DJEM3m
f:artikel	7=ATR_
f:as	K+3HYn
f:ascensor	<k2?JK
f:asegurado	EH_L?H
f:ashworth	IK@UHa
f:ask	KGQ>SS
f:asked	=?BGaU
f:asking	>H7Jaa
f:assemblée	d>GM_3
f:assessment	;G5E7|
f:assicurata	XH<LG]
f:assicurazione	AaDI8G
f:assur	YIaL?>
f:assurance	3^RC8[
f:assureur	^?MJII
f:asunto	BB:K:t
f:así	Z>XIDJ
f:atención	>E7B<m
f:atentamente	DH(0Rj
f:atiende	=KBXCa
f:att	s<4H7/
f:attach	]<5HDR
f:attend	,@DAU_
f:attestation	;ZRLFT
f:attivo	[B0OGY
f:attract	lE0DQ.
f:auch	Z.b0X7
f:aucun	FL_41R
f:aucune	P^=FEO
f:auf	XNaQ*D
f:auftrag	DB@D6k
f:aus	=H-/Hx
f:ausgeglichen	@MOOOa
f:ausgenommen	:GX>:]
f:ausgleich	P^DG@C
f:aussi	TICKn2
f:australia	KNBOFc
f:author	CM>MNZ
f:authority	FAfIEJ
f:auto	DNB4hO
f:automatically	b:BR?S
f:automatico	*cZ8TH
f:automatique	?i>?[H
f:automatiquement	D^DJ=Y
f:automatisch	HWM1+[
f:automatische	7hHY7F
f:automática	7TGC<c
f:automático	:q2KH8
f:autopay	CaCL:Q
f:autre	dOc=B6
f:aux	DOR=WQ
f:außer	AESDh:
f:available	bX@^P5
f:avant	<ZR=_F
f:avec	a'PYJJ
f:avere	=XPY8O
f:avez	?U^:1Q
f:avis	fU;a2D
f:avise	CR>L?d
f:aviso	ZK;a2M
f:avoid	ad>E=;
f:avviso	p=P?6<
f:avíseno	<Q;CaN
f:award	6KCOGo
f:away	QJjL@D
f:años	=NS3VR
f:b	DMIG"l
f:bacheca	_BaCR4
f:back	UFMJ<X
f:bad	BLZL8d
f:badge	;CaJDJ
f:bag	9GcK2D
f:bail	__Y?.6
f:bailiff	LNOM?W
f:bailleur	KLdKL=
f:baja	4[:TSY
f:bal	;FfNM=
f:balance	BBNOHb
f:balie	=?JG7l
f:ball	WJ9BaD
f:banca	IW5B7f
f:bancaria	-sFD:B
f:banco	WZY^G2
f:bancontact	65<L@s
f:band	DKLM?g
f:bank	WV3HBZ
f:banque	M]XLK?
f:bar	N5^0XC
f:barca	?CRL;^
f:barn	8G6IaP
f:base	;F@LBn
f:basic	6GULI[
f:basta	=_TZ:?
f:bastano	EEEF4i
f:battery	MLeNJ=
f:bay	LESH5T
f:beantragen	YLdIU6
f:beantragt	>__LK:
f:because	C3a[9L
f:bed	I@VH3[
f:bedankt	^D?INL
f:bedrag	SL&@GX
f:been	KN@>Qa
f:beforehand	8Oc?;M
f:begin	q>6F7P
f:beginnt	7GU@8n
f:begint	9F7E^c
f:begleichen	H;<Ei9
f:beglichen	3?dI=T
f:behalten	=C]a:P
f:behandlung	HKGMDh
f:bei	V>KK_C
f:beide	8FBLHm
f:beim	V@_[S+
f:being	fL:B1T
f:beitrag	ZSJU+K
f:beiträge	>C2b5e
f:bel	HE6]D]
f:beleg	aCRKHD
f:bell	5UYI3W
f:bellen	m>GZ=5
f:below	6BNGX[
f:belt	XB9IFS
f:ben	O>NGQL
f:bene	=ABZ6c
f:benefit	"[2@8s
f:bent	a1H@_G
f:bereit	d;I?2Y
f:bericht	-REUWV
f:beroep	_GBL@Q
f:berth	bASFM@
f:bescheid	KB5D;p
f:besoin	;CUU4d
f:best	OF/?W^
f:beste	2R1C6r
f:besteht	aZXCI.
f:bestellt	OO;c=D
f:besten	HKGMGc
f:betaal	V<J_:G
f:betaald	F41>Ya
f:betaalt	G2DaZJ
f:betaalwijze	3m<KM6
f:betal	_16HAZ
f:betalen	HC+B3u
f:betalingskenmerk	l^G@7/
f:betrag	DE?P2j
f:betreft	R@3I>p
f:betrifft	DJ8KJk
f:beträge	aV?HC:
f:beträgt	FLZ@RM
f:better	RIfG>=
f:between	,V)AX[
f:beurt	_ECI8N
f:bewij	==WIYM
f:beyond	>JbK>H
f:bezahlt	I7P<QX
f:bezwaar	WS?C5Z
f:bici	RID?=]
f:bien	_E>9HW
f:bientôt	3R7b3b
f:big	6DI>dH
f:bij	e"NABS
f:bijdrage	XR5X=L
f:bike	AKDN;h
f:bill	QA>IAa
f:billet	?HOM;k
f:bin	GD8JWa
f:binnen	H.=QPc
f:bins	bHGJ[;
f:bird	JG@LaJ
f:biscuit	?JTG[I
f:bise	?H@>[X
f:bisher	7>EPZa
f:bist	<Za=?G
f:bit	<JTMZJ
f:bite	fDAL>G
f:bitte	WMT-PL
f:bitten	a3>DWM
f:bizum	]?:FFP
f:black	3I1BhE
f:bleiben	5=>[6j
f:bleibt	dSENI@
f:blijft	W3dU=>
f:blijven	?>oE:A
f:bloccato	DEiI[?
f:blood	=ETK8[
f:blue	@M>NaP
f:boat	jZNLD/
f:boete	99FAPl
f:boiler	5DQ9La
f:boise	GLFMGa
f:bollettino	m6LG<<
f:bollo	;HPJaG
f:bon	>_M7o,
f:bond	_?@BUN
f:bonifico	]'QB:P
f:bonjour	9CB@=m
f:bonne	4@M>[]
f:bono	N?KH<d
f:book	;9:=xG
f:booking	GMaN>D
f:boot	WI[HW=
f:borrow	:IHI[W
f:both	/C8K]]
f:bottle	@OGLXV
f:bought	?DEHY]
f:bowl	GL=K>i
f:box	7V4cD_
f:boxe	?XGH6a
f:boy	ILIOCg
f:bpay	m<HK::
f:brand	]JFE>Y
f:brandt	>M=LYa
f:brauchen	+b[@SH
f:break	NFbU1E
f:brengen	MMILFa
f:bring	C=@G[X
f:bringen	HNZN=R
f:british	eaNJG2
f:broadband	]J@K@O
f:brother	>LEMWS
f:brought	@FZL>R
f:brut	JE>NLk
f:brutto	JJAMJd
f:btw	=U@D9f
f:buchen	>8[@<a
f:building	NObOO>
f:buiten	@D9IXV
f:bulletin	a7BV7H
f:buon	>I>LfF
f:buone	?a4XOT
f:bureau	4F34ia
f:burn	VF4E;e
f:bus	CG6BX]
f:buse	JNCM<h
f:busines	bA2[DD
f:busta	lMCBC5
f:but	]>QDLH
f:buy	F?ZDaK
f:büro	U<a>2P
f:c	@^V<*Y
f:c'est	AM=f>Q
f:c'è	;S9F_X
f:ca	7D5?&~
f:cabin	aKAL^6
f:cada	@:-aTb
f:cadeau	YaUa56
f:caduca	ADMLAk
f:café	;K7BKa
f:caisse	U<NGQO
f:caja	)O_MSU
f:cajero	Y]IMM:
f:cake	;B;IgG
f:calendar	5E[HGV
f:calendario	SJd@;<
f:call	8PMBgJ
f:cambia	Q7?7YX
f:cambio	:Z8FXU
f:came	NC?IXR
f:can	8[U:KZ
f:can't	;4daa0
f:cancel	NmLUm"
f:cancelación	SWP[i*
f:cancelada	8==NKk
f:cancelar	c[RG[2
f:cancell	S5*=1q
f:cancellation	VA.Xk4
f:cannot	Q<cA[7
f:canone	K2^VU?
f:capital	7<[LHb
f:car	9AnA9K
f:caravan	AHaZ8E
f:card	ZC[KV;
f:care	1?aJ=a
f:carer	FJaM<I
f:cargará	FB:GHi
f:cargo	MjG31J
f:carico	OZ4G]?
f:carnaval	6W<K8e
f:carnevale	K@C^^?
f:caro	=B8UMc
f:carpet	BMBLBe
f:carri	F4C4dW
f:carry	6K[SVA
f:cars	?G8I6n
f:carta	L%lS=>
f:carte	:=cb-D
f:carton	BJ;H=i
f:cas	S[EYU<
f:casa	'4REw0
f:case	?II?>i
f:cash	ePM;Q<
f:caso	bVC<PB
f:cassa	IKELBe
f:cassetta	_CZB<;
f:cat	>KCLAe
f:caus	?YCKGa
f:cela	AGFD@e
f:cent	??eF8D
f:centre	X=QV[:
f:centro	3Fi=H>
f:certificado	YA@aPJ
f:certificat	GBa?1R
f:certificate	CLa=?O
f:certificato	WJDH;a
f:certify	DJ;KAo
f:cette	R;VZ>I
f:chair	aGIKDJ
f:chambre	FGX?2l
f:chance	FHZKa?
f:chang	CVJD9]
f:change	9P^3:]
f:changement	:^>G:j
f:chantier	ND<LEa
f:chaque	OTbY<8
f:charg	LVWE<Q
f:chat	EC<HRa
f:che	E^[RH>
f:check	[/J<j<
f:cheer	=B/RIj
f:chequ	tFCG=1
f:cheque	^ND@3P
f:cher	<C/J;z
f:chez	L@bBT@
f:chf	<K]L8T
f:chi	hOXLP2
f:chiamate	;E^KEI
f:chiavi	MCb?:L
f:child	ME3CCn
f:child's	eIHOB@
f:chiusa	LG:;3j
f:chiuso	<[=<]J
f:choisi	dK6JIE
f:choose	4:nFK=
f:christma	)F<HFv
f:church	MNENHa
f:chèque	l%V<^4
f:chère	<@7H<r
f:ci	5dN&VO
f:ciao	M>5;3p
f:cierra	]I?H?W
f:cinco	9[WHWE
f:cinq	4HJCdV
f:cita	5CWF.d
f:city	]L[MI@
f:claim	IUVC'^
f:claimant	=LENHl
f:clas	T5a=X>
f:class	aF^I;B
f:clean	RDGH9U
f:clear	:?ZEH_
f:clerk	UD;K;a
f:client	K?NBCe
f:cliente	C^A=0Y
f:clinic	L=2BKd
f:clos	M1WNFY
f:close	R[QD4M
f:cloth	RJ@DRS
f:club	^8;U>V
f:cláusula	<WcDB=
f:cm	AFDH8n
f:co	[>_E@=
f:coach	/E6HOc
f:cobertura	V[SE<E
f:cobra	BE:JDm
f:cobrado	%34JI{
f:cobranza	ZF8D9^
f:cobro	8<?]Ga
f:coche	DDSG?W
f:cod	DI;YCh
f:code	cBNSU@
f:codice	O>QGYJ
f:coffee	=FOIaG
f:coin	OYIL@U
f:cold	aK9Gf?
f:coli	MJCY5_
f:collect	*USAIe
f:collecte	>KAG[W
f:collection	YG]G=G
f:college	TGdH=>
f:comandante	FNDFDb
f:comedor	;C6L6t
f:coming	F=CaaJ
f:comité	LC^H[?
f:comme	S6cE>G
f:comment	GJ:JeC
f:committee	GBB>aW
f:communication	r>6D<2
f:como	EMYU)R
f:company	?SaIUI
f:complaint	KN<LJf
f:complete	FLjL?<
f:compost	IL=BDa
f:compresa	BCNIh:
f:compreso	EKM_>M
f:compri	9DZFXQ
f:compte	L_>4DV
f:compter	HLINLa
f:computer	ANbHCA
f:comunale	F;IITX
f:comune	PXA:8]
f:comunidad	n24G[?
f:concepto	a>6A<P
f:concern	MF7LBe
f:concerne	DIBNHj
f:concert	aDQI9Q
f:concession	88VI8h
f:concessione	DK8N>d
f:condition	3;^BJW
f:condizioni	W@5Z@[
f:condominio	h=EIA;
f:confidential	8LHJ[a
f:confirm	4H=K>s
f:confirmation	BG?LBl
f:conforme	5URE8_
f:congé	?DiHAD
f:consegna	?_b?><
f:conseil	AL?N6o
f:consommation	8aJTEV
f:consulta	=aWECR
f:consumi	HL?M@h
f:consumo	=PDKSa
f:consumption	INHOJc
f:contact	<@=FUa
f:container	dICHAP
f:contant	2F?HGt
f:contanti	QBM<5X
f:contatore	CJ7K8r
f:content	_a]L;:
f:continu	BKEGFb
f:continue	)Wdl43
f:continuer	IGcMMD
f:conto	Fw5S-6
f:contract	GU>VPR
f:contrario	pDF?T)
f:contrato	]HS:HP
f:contratto	?R<THc
f:contributie	BMDRKb
f:contribution	0HDKW_
f:contro	bGCMGD
f:contrôle	;F>G>n
f:convient	?D]J?Q
f:copi	WBSI5U
f:copia	7TiHK>
f:copie	XE:L^G
f:copy	FRLC.b
f:cordial	6Y:DXZ
f:cordiale	@BD[SM
f:cordiali	8@TaZD
f:cordialmente	=<9B=s
f:corner	@MXL9V
f:correo	9WV^6K
f:corso	3QB?5m
f:corte	q<YII/
f:cosa	5UWRWA
f:cost	J>QaNM
f:costo	7Aa:6X
f:costume	eJ;I@V
f:cotisation	12[_9L
f:couch	JKAKDa
f:could	O?QFWL
f:council	0AZG6a
f:count	XYSS7C
f:counter	^X5EaC
f:county	JGMI>]
f:coupon	iA>J6T
f:courrier	>HMO^F
f:course	ZD[E'J
f:cover	jPU9)?
f:coverage	FCbB:P
f:cr	BJLOJf
f:credit	8==PLo
f:credito	d^=J@?
f:cross	PDFD9a
f:crown	]C]GS<
f:crédit	HKALJe
f:cualquier	RTK?8S
f:cuatro	9IKFXV
f:cubre	7AYC5a
f:cucina	EM>MGd
f:cuenta	Qk86-G
f:cuota	R[E?aB
f:cupo	MUTWG@
f:current	+^LPEW
f:curso	8ZYK@J
f:customer	I;OBPX
f:cut	2DUG:_
f:côté	JCPO8R
f:d	C3G:%t
f:d'année	<?a;aE
f:d'avance	GKbG?N
f:d'hiver	<F9UUX
f:d'ici	<9K8YW
f:d'identité	>JHDZO
f:d'un	Q9W@a@
f:d'une	RFS@8V
f:d'été	LLXMd:
f:d'être	>F@I:l
f:da	>GeKXF
f:daar	?>Q@.j
f:daarvoor	FXdLB9
f:dabei	ZEA]8K
f:dafür	ORM;;X
f:dag	J=E=Gg
f:dagen	(WT8GX
f:dagvaarden	WF@IHU
f:dahin	h=PK@>
f:daily	]HdIG7
f:dal	DWSS?N
f:dalla	T7D_6V
f:dalle	RDFI4d
f:dan	T8pZ]"
f:danach	RC^_'>
f:dank	a-5D9Y
f:danke	JTNA/a
f:danken	Tb9K@I
f:dankend	9=BI>o
f:dann	J9rW65
f:daran	[F;_AE
f:dare	aB^JD:
f:dass	]@GD?W
f:dat	V@LJ:[
f:date	U;HKUT
f:dated	JJ2G=r
f:dati	:KEHaV
f:dato	LCXH<Q
f:datum	M?]F<P
f:days	JSX[4N
f:deadline	6@FNGn
f:deal	AL8MAm
f:dealer	LOaMKA
f:dear	&70@_d
f:death	?I6MHq
f:debe	:::UaN
f:debit	5{5O/M
f:debt	nKTJ95
f:december	[0OEBN
f:decision	OF?JYN
f:declan	_D>=:a
f:declaración	6A<]>f
f:decorso	MH_@;A
f:deduct	Qa3HFK
f:deductible	;IhLIC
f:deduction	FA;KJf
f:deel	Vf:I:3
f:default	cA@MKA
f:dei	S=1^DS
f:dein	:YNB2]
f:deine	<E>JJi
f:deinen	dD6Bb3
f:dejar	EJYaX7
f:deje	V]8EY?
f:del	^V@G;W
f:delay	UJ<K4g
f:delen	[E?GTK
f:delinquent	jIMNN6
f:deliver	GT-L=r
f:delivery	TF6JFZ
f:delle	)6G8]a
f:delà	gFaQ66
f:demande	[5QSNG
f:demander	BGLG:c
f:demandé	D?D6Rb
f:demeure	KB@KHa
f:denken	7YAM?a
f:dentro	@ICYUQ
f:departamento	BLBEhC
f:department	8IWJ]Q
f:departure	9E:LaI
f:deposit	+9=>Vk
f:deposito	WBTJ<K
f:depot	VI<Hb=
f:depui	GRaBc7
f:depósito	:@VI@V
f:dernier	a@Z?6H
f:dernière	<e:LYF
f:derrama	Rk6D:5
f:des	F:@NY[
f:description	RI<LBa
f:descrizione	G@ELIe
f:descuento	Ma8G>H
f:desde	Q9bO'O
f:desea	:LNZUI
f:desk	JQkT.=
f:despué	RPcTa&
f:detail	W?bFPB
f:deuda	Z@.C>W
f:deurwaarder	WG=KEW
f:deux	TMb8;G
f:deuxième	2F^Y5M
f:deve	#K7VSd
f:devengado	;GRLBZ
f:devez	K@=JaK
f:devi	8VXT4T
f:devolución	R7bFDF
f:devuelto	46<C_O
f:dezember	MDDJEa
f:dhr	IKDOJb
f:di	@N[8ZM
f:dice	M=eO9E
f:dicembre	4AaMG_
f:dicha	GIIMKa
f:dicht	>F2?Rb
f:diciembre	g61I<M
f:did	WBOKf<
f:didn't	AFCMAj
f:die	HQhH3N
f:dieci	NH=FWS
f:dienst	ELGMLc
f:dienstag	ULZIW>
f:diese	OGFA&f
f:diesem	]>Y@a9
f:dieser	PK0Z;a
f:diez	GJ[F@P
f:difetto	nL8DC:
f:difference	JNEOMa
f:diffida	BF>K@m
f:diga	4aVE];
f:digital	:GM]:U
f:dikke	A@<AUX
f:dinner	2FVHc>
f:dios	WA;C<a
f:dir	DJVJ:_
f:dire	@UMZ0X
f:dirección	@BXGAW
f:direct	>}"N1G
f:diretto	La/=@R
f:diritti	'4|I9.
f:diritto	SBUE=U
f:discharg	[J;FDU
f:discharge	HL<NEm
f:discount	<WCH]S
f:disdetta	9J_CGO
f:display	7;lIB=
f:disregard	AN:NMm
f:distinti	RLa;G?
f:district	EGCJ=g
f:dit	QY*8FV
f:ditta	<I=IZS
f:diversion	FK:IPa
f:dix	WEPH=T
f:dl	DG@MDi
f:dni	DEiBY7
f:do	/PHVMb
f:doce	AJe^<3
f:doch	9[a>V9
f:dock	INGNAd
f:doctor	PCnI7<
f:document	U:EGA[
f:documento	^@>H9S
f:dodici	?HG^RH
f:doe	DJNa:K
f:doen	/KNPVX
f:does	?Pfb1G
f:doesn't	N<PQFX
f:doet	]=a>X4
f:dog	>BcKZ@
f:dogs	7NHMaL
f:doing	@LXM[D
f:doit	[@YEGG
f:dollar	CR8NGa
f:domiciliación	PfC=I8
f:domiciliado	Aj?GCD
f:domiciliation	GdH@<A
f:domiciliazione	8m:MH6
f:domicilio	CARa?J
f:domiciliër	8c3V;U
f:don	e@RE^2
f:don't	?LeVM@
f:donc	A<@B;s
f:donderdag	=GBK8n
f:done	K>?RaO
f:donne	QJaJ;Q
f:donné	CGhAHA
f:door	1aNX:S
f:dopo	KHRk7B
f:dos	E?[JVN
f:dose	8ECJWW
f:dossier	Q8I@3b
f:dott	SEFK7b
f:double	=L@NZN
f:douze	EDKU?a
f:dovrà	OKFNa@
f:dovuto	0_/X2]
f:down	3]]CMQ
f:dr	KA-B+{
f:draft	_[ENF?
f:drei	R<aaK7
f:drie	.OX4'a
f:drink	BJBGQa
f:drip	>MFMHg
f:driv	T=bG2D
f:drive	LAjFZ7
f:driver	aC8GSP
f:droit	<LZJFQ
f:drop	N@7EaP
f:due	];ERJT
f:dues	UK<LBa
f:dura	5Z5AX[
f:duración	=E[H:^
f:durante	>DN]CL
f:durata	U@";;w
f:durch	ZW3D5F
f:during	7MIa<[
f:durée	>DUDRO
f:dus	0O::Y]
f:duty	VHW@8M
f:duurt	XSH>HM
f:dwell	JMaLKB
f:dès	Z;IMWA
f:débit	PeQD<4
f:débito	@fY?U2
f:débité	=]:^>D
f:décembre	a7CMBQ
f:défaut	j@[^8.
f:déjà	dDZB=;
f:délai	Z;PTT8
f:démarche	6UBJId
f:départ	OUWD6U
f:déposer	=KVLYJ
f:dépôt	AFaKGH
f:días	(EYSTP
f:dû	K<VE@]
f:dürfen	>KFLHg
f:e	S:VJZF
f:each	iBR:]8
f:earlier	6HtF:<
f:early	0:7c[X
f:earn	LCaMEK
f:easter	;SiE/P
f:easy	FLSCf9
f:eat	>@aJ0N
f:een	BXPX0W
f:eens	?V><T]
f:eerder	>@a=BR
f:eerste	]:P[,E
f:eet	HLAaVC
f:efectivo	D83J@h
f:efecto	VF9_>K
f:eft	]D>JDK
f:eigen	=VTHaP
f:eight	9]XJ[>
f:ein	SN[W=A
f:eind	KLFNAf
f:einddatum	ECGE8j
f:einde	XD2G0e
f:eindigt	a]4DW4
f:eine	W7g2?E
f:einem	BF[@>S
f:einen	_:GIDO
f:einer	T<V=VK
f:einfach	-?cbXA
f:eingang	gY6AW?
f:eingegangen	e=:I8G
f:eingezogen	6eBCGT
f:einheit	CH?LCk
f:einkommensteuer	DHDMIe
f:einmal	H>eW@E
f:einmalig	B@aMDF
f:eintritt	GJ:MDl
f:einwendungen	JIKJDa
f:electricity	]>YK@G
f:eleven	=JV?7b
f:ella	1@YHN]
f:else	>KMUVS
f:eltern	BC6F_R
f:email	&O=NTi
f:emergency	<MSMYL
f:emissione	aFIHGE
f:empieza	TGaB;G
f:employee	FL7MKj
f:employment	?LaH@P
f:empty	3KjLS<
f:en	M[a@MA
f:enclos	X:aM<J
f:encore	@DDI<i
f:end	GNUG/a
f:ende	:AM_MO
f:ended	<SZZV=
f:endet	/nS4PK
f:ending	?]PVOL
f:ends	_:?:h?
f:energy	>aACN_
f:energía	JMFNNa
f:enero	*C/;1}
f:enfant	JE2XXP
f:engineer	.=OCST
f:enjoy	@EB[bC
f:enkel	XCRJ?L
f:enough	QhWH:2
f:enroll	[A6JBg
f:enrolment	eG>KCB
f:ensuite	U8r0U,
f:enter	8IDK=n
f:entfällt	S8PG7f
f:entidad	cE;EDG
f:entiende	=ENa?Q
f:entonc	29i=1S
f:entra	8DBKHl
f:entre	2>aRJO
f:entrega	:H]BRM
f:entri	KJcHb1
f:entrichtet	>M]E<R
f:entro	KM<I[U
f:entry	/FUHUU
f:entrée	?L:J<m
f:entstehen	XCUI;L
f:entsteht	fINLE<
f:envelope	NE8GRZ
f:environ	dE@K>B
f:equipment	=IKJLf
f:equipo	TXF6IU
f:era	PBPI;W
f:eras	EKpI94
f:erfolgt	SBdU;<
f:erhalten	.DTDIj
f:erheben	JKJJGa
f:erhoben	^H?LJI
f:erhöht	JF?[AW
f:erledigt	>KAGaH
f:erneuerung	HW?RFY
f:erop	L;Ia7J
f:erreur	@F;I7o
f:erstattet	KN@[IU
f:erstattung	X:<L@Z
f:erste	hCKE<G
f:ervoor	DDEHAc
f:erwachsene	=RSJTJ
f:es	JSP2JW
f:esa	QabWG2
f:escrito	:aJO>X
f:ese	J+oGJ>
f:esos	6Z2>^Z
f:espace	FbG[B;
f:esporre	0AhMJG
f:essere	1TKDmB
f:esta	IZT?XC
f:este	VYBc-G
f:estimado	X8DE>a
f:está	dX=?3H
f:et	UDWR9R
f:euer	GKBN9j
f:eur	d5D>CU
f:euro	T3OXDQ
f:even	N)VVEQ
f:event	EK?LBk
f:ever	BK@GRa
f:every	W:P8ZH
f:everybody	YV5GHK
f:everyone	2aQFOW
f:everyth	^H=AQV
f:exam	fG/JT>
f:examen	OIaF<G
f:examination	^H?H2M
f:example	?7P?B_
f:exces	@ISLGS
f:exchange	5H^K@Y
f:excl	KMiMB<
f:excus	DOCN?g
f:exigible	ELINMa
f:exit	6CVY>T
f:expect	2CDKGn
f:expir	KO6DdS
f:expiration	?ESK>]
f:expire	LXYI7K
f:expiry	8FPICi
f:explain	ANGKCh
f:extend	7EK:7b
f:extension	Z^>ADZ
f:extra	RPSC:S
f:extract	C[=KRU
f:f	Q4?AgG
f:fa	W=_<a6
f:face	bL9H>R
f:factura	Z6B?OX
f:facturé	9D:E^R
f:factuur	N7KG8_
f:fahren	CW<IZK
f:fahrt	WHCE<a
f:fail	eHSI<B
f:fair	DMSZ:b
f:faire	1WIKA]
f:fait	^3a;a9
f:fall	dJC1YD
f:fallen	ZJ:CFc
f:falta	K_aFA@
f:fam	DGIMFd
f:famili	gG^EI2
f:familie	AH<MCi
f:famille	l:MIH6
f:family	2?=IjA
f:fancy	SDcM@A
f:far	SI;MDg
f:fare	4[@UC]
f:faschingsdienstag	IMBLKa
f:fascia	KMANMc
f:fase	ILIOKb
f:fast	;KaGSO
f:fattura	O(M<2b
f:fatture	WF@G[J
f:fault	CKPM>_
f:faut	BL[Lb=
f:faute	GK@LJe
f:favor	c52CbG
f:favorable	BD9L@k
f:favore	NF>X[D
f:febbraio	aCLD?I
f:febrero	O;UDFV
f:februar	BIUd:G
f:fecha	HIK^1S
f:fee	R@5LQ]
f:fees	O>?UH_
f:feet	9IZH[E
f:feliz	HB@FbH
f:female	BMENId
f:ferie	:ICMKl
f:ferien	]A?CIP
f:ferme	ZL@I@V
f:fermé	<HW@_F
f:fermée	GJEM@f
f:fest	ID4JCn
f:feste	<[IHNT
f:festgesetzt	@LBMaP
f:fibra	V[WF:B
f:fibre	8IDBXi
f:field	FENJ>^
f:figura	FJE?Gf
f:figure	NM=_CK
f:file	VSUAb7
f:fill	.D_B=f
f:fin	IW?;)c
f:finale	C5:H_R
f:finance	b=XJ<A
f:financial	bIBI>B
f:finanzamt	NT3D[8
f:finca	W^@K]8
f:find	>BDIQg
f:fine	Y;@U4_
f:finger	Ca<MCV
f:finisce	9D5XYV
f:finish	_@cF2=
f:fino	E?XOSM
f:firma	8[SHZC
f:firmato	CHTL9]
f:first	^5aAN?
f:fissata	GX[NH>
f:fit	cJ=J?P
f:five	KZ[?a9
f:fix	_D6J7S
f:fixe	@aQKBK
f:fixed	/Y3F8o
f:flat	UE2HgC
f:flight	aGLHXA
f:floor	;QLLYP
f:flower	>LAJ8k
f:fois	dJM=TA
f:folk	SNB^>N
f:follow	m=OAP=
f:fond	P9IG4b
f:food	h>?AU6
f:force	SX5K8R
f:forfait	]CeI?9
f:forget	:L]EBM
f:form	6@Z=VY
f:forma	<gJQEA
f:formule	@B@GTa
f:fort	=M_A9R
f:fortnight	?MWNAZ
f:forty	<MYK7_
f:forward	5D>LFr
f:foto	LUL<WL
f:found	9<dF8W
f:four	Z=OBSG
f:fragen	6a<D=^
f:frai	@+YNaN
f:frame	aIlDS,
f:frau	?D1H<x
f:free	>2IKJe
f:frei	@CZDA^
f:freitag	:FUEe=
f:fresh	8H^KEY
f:freundliche	XG[MT>
f:freundlichen	R^7J4U
f:fri	7E2E]Z
f:friday	n@BC6G
f:fridge	=KBN>h
f:friend	;IaM?U
f:frist	2;bIUK
f:fristlo	cG@EBE
f:front	IQcU2?
f:frontscheibe	CHbBKJ
f:ft	SGAM>a
f:fuel	?I]K?O
f:full	.-RLSf
f:función	CF@IUU
f:further	Z8AP4Y
f:fällig	U>/H@^
f:fälligkeitstag	>]IKFP
f:fällt	CFKJIb
f:fête	=]WJ6I
f:für	8]^QLH
f:fürs	7_;HK[
f:g	ATSA+^
f:gaan	V>eS-D
f:gaat	XQJ@MM
f:galette	[H4a6Q
f:game	SLZL4N
f:gap	JNkON5
f:garage	aDCW<M
f:garantie	E9HA3n
f:garantía	QSW9a=
f:garanzia	BE1EWa
f:garden	^Q6F@L
f:garder	A8cC9L
f:gas	O^=RPJ
f:gasto	E/aG]E
f:gate	ZMYBP?
f:gave	P]@EFV
f:gb	8Qm>;G
f:ge	AFXU6T
f:geachte	@F=LDo
f:geben	g9-CUM
f:gebruik	aG@E>]
f:gebühr	M?f<N=
f:geehrte	CH?KDi
f:geehrter	@H?KEi
f:gefragt	CH?L@k
f:gegen	cC:E>T
f:gehen	KL8VCf
f:geht	a=I-MV
f:gekündigt	B@a:@S
f:geld	D9)=^[
f:geldig	IA:HU]
f:geldt	]MaT3:
f:gelieve	a:AKWA
f:gemeinde	EMAMHc
f:general	4GW;B_
f:gennaio	IDAH?g
f:gent	ZC4=RR
f:gentile	&M?<Mr
f:genügt	>CaXa7
f:geplaatst	CC:aEV
f:gern	ACcP@I
f:gesamt	e=8JBI
f:gesamtbetrag	p4:LG5
f:geschlossen	PM4X/_
f:gesloten	RUU]7A
f:gesperrt	?GJA,e
f:gestructureerde	dFHJC>
f:get	@C_C3^
f:gets	HBUCeA
f:gett	HIUI8[
f:geven	;B9K[a
f:gewohnt	BG;MBk
f:gewone	_CN^=3
f:gewoon	7AfaCB
f:giada	LLDNAc
f:gift	0BUI<a
f:gilt	]A=d0I
f:gino	dKC>1V
f:giorni	JXKP0Z
f:giorno	,4^;1]
f:giovedì	6YUD7Z
f:girokonto	1]aB:N
f:give	,Xd@6W
f:given	OCcX/?
f:giving	:ZPIYD
f:già	F=fCb5
f:glas	]HdL]/
f:glass	AL9Lk=
f:gli	O>FZ3[
f:glov	?LBKdC
f:gmbh	O[1H4L
f:go	_H[2CD
f:god	9JIKFj
f:goed	C].APU
f:goes	X0TPQF
f:going	M=a@LH
f:gold	?X@^AL
f:gone	8^RaBE
f:got	UBaHY;
f:graag	9ZcG1F
f:grab	9?a<9U
f:grace	f:JGC=
f:gracia	i=CD'W
f:grande	5FQ>cC
f:grant	EEGDBj
f:grati	"2SWWS
f:gratuita	^I;Fi6
f:gratuite	AGCDaH
f:gratuitement	EU]G]:
f:gratuito	4;RGi;
f:grazie	i2A>OH
f:green	_BBb-S
f:groet	OMU]3N
f:groeten	3;JU*j
f:groetj	UTUS@H
f:gros	@B(]1o
f:ground	FKaL:U
f:group	>L@KPb
f:grund	LAIH5o
f:grundgebühr	U4EIGR
f:grupo	C@SEaH
f:gruppo	CHMF@_
f:gruß	_@O<R@
f:grüsse	RH[L6M
f:grüße	-RUE_D
f:grüßen	T]9I:P
f:gst	EL>M7l
f:gto	?F<MCk
f:guarante	I[_IL5
f:guarantee	7CBF=n
f:guardamo	AJBEaE
f:guest	6a3F[H
f:guichet	TA^HW=
f:gut	9GS@N[
f:gute	aDCS3S
f:guten	=BLG<g
f:guthaben	Q@=JIY
f:gym	>aIK@L
f:générale	gAAJ^3
f:gültig	3]_C3J
f:h	[JA?QO
f:ha	SZ5@(j
f:haar	GKCKf=
f:habe	];>BAX
f:haben	JBJGBb
f:haber	IGa=k,
f:habitual	>B[MGU
f:habrá	G?aBGG
f:hace	RYMa8=
f:hacer	GZ?;3_
f:hacerlo	_HINY2
f:had	/T/>f[
f:haftpflicht	_EVKD@
f:haga	XS[W<9
f:hai	;fWH=A
f:hal	BI>ESU
f:halbjahr	CKDKGd
f:halen	Ha?K?G
f:half	JEIMaK
f:hall	CY*>aR
f:halle	Ra<IBQ
f:hallo	8C-H8y
f:halten	RJ@J?b
f:hand	d8b;D<
f:hanno	>M7IXa
f:happen	CPaD=H
f:happy	+JRWBd
f:hard	jH5Y;=
f:hart	IJEJFe
f:hartelijk	f:<IBB
f:hartelijke	2Cf^.8
f:has	LYKM9W
f:hast	=U>G;h
f:hasta	5RNDTY
f:hat	a="VaU
f:haus	=GRF6e
f:hausrat	6i;GDF
f:haven't	[D/FUa
f:having	BKFNKb
f:hay	H:=aQT
f:he	a@RCa;
f:he's	7JaI=a
f:head	VJOI2_
f:health	F5PDI_
f:hear	@N<agG
f:heat	GA1H]Y
f:hebben	;=HE_Q
f:hebt	/fTS]9
f:heeft	K/<<,v
f:heer	=?4G<u
f:heft	HMaX9V
f:heizung	EN:LUa
f:held	NPj<R8
f:hele	aC8Z5W
f:helft	@YEMHX
f:hello	FC_D4J
f:hem	:Af9QH
f:hemo	2XL:XS
f:her	OAS?^G
f:here	]:K9LM
f:herinner	FDCa@W
f:herr	c=S@-K
f:herzlich	8E;B^Z
f:herzliche	5;S>aF
f:het	MK^:CT
f:heur	^?7DQQ
f:heure	RF6@h:
f:heute	DK[=>_
f:hi	55.=iB
f:hier	JJ[E9Y
f:hieronder	@J]G,^
f:hiervoor	V^WHC9
f:high	[LZMZ>
f:hij	1VZ^Y;
f:hill	WLCH;]
f:him	[G7Fi>
f:hinter	?GdARH
f:hire	3GWIWR
f:ho	R:SEXJ
f:hochachtungsvoll	UK;FTQ
f:hoeft	=P7C3p
f:hola	AB4G:s
f:hold	XTM>FL
f:holder	EDaIVE
f:holiday	Bc=AQT
f:home	>:I;]T
f:hon	gEUFG7
f:honorair	>YHI>^
f:hoogachtend	?@ZBSL
f:hope	;L[a=a
f:hora	"U@4n;
f:horen	9HSa7=
f:hors	DIDNNe
f:hotel	HKRJ>]
f:houden	-WYa/G
f:houdt	@CaA=K
f:hour	GCABKe
f:hous	9IYMCT
f:house	POGC+_
f:how	Cc3ELP
f:hoy	BH;JFj
f:hr	/W]F6V
f:hrs	7F9KBv
f:ht	@E_MGJ
f:hu	_H=K@N
f:hurry	cLAMJA
f:hut	FKFKcC
f:huur	P?FUNU
f:huurder	IHQL_=
f:hängt	<KVI@]
f:höhe	CIGJ=j
f:hören	FWOb>8
f:i'd	ZEWE=H
f:i'll	LF4CPi
f:i'm	.CaY;g
f:i've	KDXFc<
f:iban	af=C85
f:ich	JKPH8^
f:id	2i]<T9
f:identification	=MgKM>
f:iemand	AKa?QS
f:if	oRRKO0
f:igiene	GY?YEO
f:igual	.UR>6Y
f:ihn	8?c:TK
f:ihre	JTC@XP
f:ihrem	)k*E;a
f:ihren	TVS95V
f:ihrer	=W^D6O
f:ii	FU@NIY
f:iii	a[LNL7
f:ik	O=GXTI
f:ils	ULWLa=
f:im	6cOQFK
f:immer	5YVD;^
f:importe	J7:S;l
f:importo	_J>?*W
f:in	RMXIY>
f:incasso	Ff'N9P
f:inchangé	aARS:L
f:incl	YF9IER
f:includ	R]jCG5
f:incluido	>IaaD;
f:income	SH2E7j
f:increase	8CAMLm
f:indeterminato	FLAKHb
f:indicando	i<LML:
f:indienen	ZA?H;Z
f:info	QcS>9.
f:information	"7;A*~
f:ingrese	8HINIk
f:ingreso	a*bE6F
f:inicial	9J]NHJ
f:inkl	@FWIDT
f:innerhalb	S?1@Lc
f:innert	Ja:H[G
f:inscription	BB<KaK
f:inside	FKYJ@M
f:inspect	CJSA=c
f:inspection	cHUKGC
f:inspector	=IcH=G
f:installation	>EBE<j
f:installment	iILML=
f:instalment	W0:EB]
f:instead	8Fb=3]
f:instruction	4AMK@j
f:insur	;EPW?W
f:insurance	/VdDXH
f:insurer	:@^I>U
f:intende	ZAP>:N
f:interac	I8SMDZ
f:interdit	ENLOKa
f:interes	U9hC7:
f:interessi	9I]HBM
f:interest	r6WS)2
f:internet	P=XJYF
f:into	'<Z[JU
f:intérêt	]BcW+6
f:invece	8SCYWN
f:invito	KLGOLa
f:invoice	8S>GiN
f:iron	;HBNGl
f:iscritto	?B]_/I
f:isn't	b<0=FU
f:issu	IXXE.Q
f:issue	aEa[5;
f:ist	IKUbMC
f:it	@OaJCT
f:it'll	f?PJC=
f:it's	UMa[H6
f:item	<SLFSV
f:its	2YIT/j
f:itself	Z2UA,P
f:iva	=Nn7Q;
f:j	f9XE3C
f:j'ai	;CJLHk
f:ja	3WI9-b
f:jaar	CEAZ3g
f:jahr	G?Ta4O
f:jahre	EDLB1h
f:jahren	8E?[MZ
f:jan	H[>I;Z
f:january	FAUH=^
f:je	PTNH?R
f:jean	aZCG7O
f:jeden	JGaCe:
f:jeder	jGB@J;
f:jederzeit	9b9@7M
f:jetzt	Q9W7CV
f:jeun	GIVHh6
f:jeweil	8Wa<;P
f:jij	ACBK=n
f:jo	8LDL8n
f:joan	FLINGa
f:job	AJCNEg
f:join	5ICE8p
f:joint	bLWC@=
f:jona	AD=Hk:
f:jour	@C9RLh
f:journalier	NM@OMe
f:jullie	T>F<aK
f:junta	];?B1[
f:jusqu'à	4IYf>;
f:just	EXfJK=
f:kaart	A7eH>L
f:kaffee	IOFOaC
f:kalender	AKINHe
f:kan	gMOQL?
f:kann	M<S;JW
f:kannst	>GBMMh
f:kantoor	BZSZU:
f:karte	;RhOFK
f:kasse	CJ4AaL
f:kassenzeichen	[C>L>Q
f:katja	AIHNk6
f:kaution	VDaN:C
f:keep	=OrKH;
f:keer	N=QGGa
f:kein	^'[=SD
f:keine	DPeY2E
f:keller	dDOD:B
f:kenmerk	AFAM=s
f:kennen	CFZJ;R
f:kept	:BaCc7
f:ketel	MKIMFa
f:kettle	<JUK7]
f:kev	8[^RGV
f:key	jF@F1E
f:keys	@CaFPO
f:kg	,8iAKG
f:kids	?LMM@d
f:kiel	S;8Fa5
f:kies	ZDXJ>M
f:kindly	=[P[cA
f:kit	^X6I2K
f:kitchen	[BaFH=
f:kl	FG@M9l
f:klaar	3a0TRO
f:klant	:Y7BaJ
f:klantnummer	<D:I8q
f:klein	QA<F]H
f:km	.8R>gA
f:know	U5UOMM
f:koffie	<@^CCR
f:kom	aHY>Z:
f:komen	SSa7Q>
f:kommen	9E6hY?
f:kommt	TMj:A?
f:komt	S:WCc>
f:konto	Ra#>,T
f:kopie	XaDJH1
f:kost	WC/JdF
f:kosten	Z4S9VF
f:kostet	+K=a6h
f:kr	v%&7#2
f:kraan	VI7a3V
f:kreditkarte	aDbJC9
f:krippe	JMLOHa
f:ksh	dAHG5G
f:kunnen	ZDY?DK
f:kunt	75aOWO
f:kurz	RKa@=C
f:kus	@J=A_K
f:kwh	UOYE+L
f:kwijt	UL_JJ>
f:können	LZS5_>
f:küche	]::F2P
f:kündbar	>@C?a^
f:kündigen	lGZ:38
f:kündigt	OJYEU@
f:kündigung	<ZIZ&Y
f:kündigungsfrist	CGq8B4
f:kč	_7;?1J
f:l	KL+K0k
f:l'abbonamento	;>^SSB
f:l'abonnement	?DO8]P
f:l'agence	?DaKHF
f:l'année	LADd3^
f:l'app	ZJLM];
f:l'article	EX>HJ^
f:l'attestation	P]ZML@
f:l'avance	a@PBYE
f:l'eau	UG@LE]
f:l'importo	:aCMKS
f:l'occasione	=a8<VR
f:l'ordre	aJGKY=
f:l'échéance	]KaKI:
f:l'équipe	HSAB9a
f:laat	?8Y_MF
f:laatste	GV=A.b
f:labor	YJ=LCZ
f:laboratorio	;C6H_Z
f:labour	=D[H:R
f:lads	VIDL<Q
f:lag	CJGNGd
f:lamb	aJROAD
f:lamp	I^CK?P
f:landlord	>EYB1[
f:lane	S?6HRa
f:lang	bVA@4M
f:laps	bEIDP>
f:large	@H=GX]
f:las	)bZIf6
f:last	c;VLe3
f:laste	BKAMGf
f:lastschrift	5l?JFD
f:lastschriftmandat	rL2EF-
f:lastschriftverfahren	4ZEKG_
f:late	Z/"SaI
f:laten	:VYH]C
f:later	GFggF5
f:latest	(C3Jba
f:laufende	AW9IE^
f:laufzeit	DEL?9d
f:laut	<HTKH]
f:lavori	ID<JEf
f:lavoro	f=MHB?
f:le	T=TKHU
f:lead	hLKMM9
f:leaflet	DL@IXP
f:leak	9KaMHR
f:lease	P?RE8V
f:leav	>?I?Pa
f:lectura	X=CLBd
f:left	DIGF>c
f:legen	5C^a7S
f:lei	Q8aHAV
f:leider	_Am561
f:leistung	JJCKGc
f:lena	EFAL>j
f:lens	CGFIBf
f:les	a9;QDV
f:less	:;dH@X
f:lesson	EECQFb
f:let	2EhHPM
f:letter	O8:8We
f:lettera	ZJFK@T
f:letting	Y^JJ>A
f:lettre	NDa@6O
f:lettura	NKFK>c
f:letzte	S;JI9a
f:letzter	3X=E.o
f:level	<K>N@m
f:lever	:CeF?C
f:levée	;GEN?k
f:lg	YI?Ca@
f:li	?G;JPd
f:library	=J;DUk
f:libre	;Ja:NP
f:libro	/BaVQQ
f:licence	e@?<OP
f:lid	6NEX4a
f:lidmaatschap	Q>;W?a
f:liebe	1<JRLa
f:lieber	@S?Y6a
f:lief	=G>EOg
f:lieferung	T74C,c
f:liegt	YQBB@Q
f:lieu	T?FD4_
f:liever	Z^F;U?
f:life	FK3JBn
f:lift	XT/F,b
f:light	4F5a9l
f:ligne	R6a:BV
f:lim	DGDKAc
f:limit	XH6Y?Z
f:line	?31XAq
f:link	EA@FUa
f:lisbon	:C6KfD
f:list	VYZ;JB
f:lista	YI^?HJ
f:liste	@DQSSN
f:listino	gLZKC3
f:little	EK7L_O
f:live	9BTJ9e
f:llega	UA=K9c
f:lleve	SJQ?g1
f:lo	BPV7aK
f:loan	2=TFeC
f:local	V>9HWM
f:location	9D;9[j
f:lock	?GaCYA
f:locker	;@]W;S
f:lodg	dEQJ7I
f:loft	GOHN?e
f:london	;C<Lj:
f:long	@IUBD[
f:longer	^-aRJ?
f:look	/Q_M@W
f:looptijd	JaGL@J
f:lordo	;B]IHO
f:los	Q?U_M@
f:lose	DJQLl1
f:lot	M@WPb;
f:lower	aAOIb5
f:loyer	U5uA64
f:ltd	AG_[8J
f:luca	FGMK<c
f:luego	NEUg.8
f:lugar	nCZF>,
f:lui	P=J<TW
f:lun	EM@IDf
f:lunch	1BH@f[
f:lundi	=K@BaH
f:lune	O<4P8f
f:luz	VFaRZ7
f:là	>NFRaH
f:läuft	2UKaIJ
f:légal	d?GLL?
f:lì	ZNFL7a
f:límite	>AFMKm
f:línea	SHWV7H
f:m	@DZC:a
f:ma	T:S9ZF
f:maak	;:]LcI
f:maand	0MKd3T
f:maanden	9QgM.F
f:maar	fAU@K@
f:maart	TFSH:_
f:maat	EGFM@d
f:machen	J]YFU=
f:machine	9FNJBe
f:madame	%9&@C~
f:made	@3S@9i
f:mahngebühr	6DGOJl
f:mahnkosten	3BBBAq
f:mahnung	5>8K=x
f:mail	MSgB;F
f:main	JF@>=o
f:maintain	_e?LG4
f:maintenant	PCDFcA
f:mairie	aHcIA9
f:majoration	aHGNME
f:make	BOYT@U
f:maken	T^?CLG
f:making	>JdMAA
f:mal	m;N<;7
f:male	>FEJCh
f:man	?J6XU_
f:manage	]D@NGO
f:management	J^@NJP
f:manager	:NcK7T
f:mancanza	ZLSa:;
f:mandat	TY-@4O
f:mando	?B<aBR
f:mano	>FYFIR
f:mantenimiento	=BgIDM
f:many	4IiJYI
f:march	?GbHUC
f:marcu	LG3I>h
f:mark	P[3KUN
f:marli	LNJN=g
f:mart	SC:K<a
f:martedì	M<XDUJ
f:marzo	W8g8Q>
f:mat	P<CGGa
f:match	<FXI<a
f:materia	KKCNIg
f:maternity	?L^MGI
f:matrícula	YJC?;_
f:matter	TM;JVP
f:may	W:UDGP
f:mdm	FJFMAa
f:me	]5F0NW
f:mean	_GcSS/
f:mededel	q?@>=4
f:mediante	BG@JaM
f:medical	=6l<*a
f:medico	DGRH:a
f:medio	F?VLIT
f:mee	J3WHu(
f:meer	JVX@5V
f:meet	S=AGM[
f:mehr	2<aH<a
f:meilleur	DA=HCi
f:member	^@U]GB
f:membership	-=FfVN
f:memorial	d?HKAF
f:meneer	;D5KBq
f:mensa	aCENLE
f:mensile	17j]ES
f:mensual	JBdaX1
f:mensualité	UaBU>?
f:mention	AFba?>
f:menu	aIALW=
f:mer	AI7I7p
f:merci	aUA:DP
f:mercoledì	;CCW6f
f:mercredi	FI_K=H
f:mese	F7V[JI
f:mesi	M,Ca>a
f:message	L]=GCL
f:met	%bY>A^
f:method	%zKJ:@
f:metton	JIKOLa
f:mettre	e;EJPI
f:metà	<D8b:U
f:mevrouw	;@2H9v
f:mg	DI?KAk
f:mi	aR?&>Z
f:mid	8LHNIi
f:midnight	TC,I.s
f:miete	Q:3<[S
f:mietzin	ILbIBC
f:migliori	>J<GfC
f:mijn	b:I:VF
f:mile	/>]HIL
f:mileage	CJIOKc
f:milk	[JAE4X
f:min	M<VH:X
f:mind	aPGD=L
f:mindesten	BHKKdD
f:mine	@L>K7l
f:minut	AADDaR
f:mir	9Ed?Da
f:mise	cN:B>G
f:misma	FZ?K^B
f:miss	cR^LT2
f:misschien	HNCK<h
f:mit	PRa:0Q
f:mitbringen	aD2J]A
f:mitnehmen	HLhH]1
f:mitteilung	A?INKh
f:ml	BJDMHh
f:mm	PCAG:Z
f:mme	T>.CFe
f:mo	FBGX^?
f:modalità	aa2HF-
f:mode	9o?V;<
f:modello	gA9HIE
f:modem	7C6MJs
f:moet	U6a6FO
f:moeten	aHVKH<
f:mogen	0AR@aM
f:moi	JF>MGf
f:moin	a9PC[>
f:moira	RK2KdF
f:mois	>IaR9K
f:moitié	^D8Y;J
f:molestia	@LZH;V
f:moment	<WSS4R
f:momento	@CgFBC
f:mon	CP+>dL
f:monat	Y>aNF<
f:monate	/IKU@a
f:monatlich	ECP8Ba
f:monday	IB?G6g
f:monde	CFWHa;
f:monitor	KOIOJa
f:monsieur	8R<>Aj
f:montage	QFAH;Z
f:montant	SU2A8_
f:month	ZNRM3M
f:monthly	JIaB:M
f:moor	f?8IEJ
f:mora	[F>BAV
f:more	LPT;;R
f:morn	QH<DJ^
f:morning	cMBLGB
f:most	2IdJ4P
f:mot	]EaH7B
f:motivo	/LEE=r
f:motor	CEWK=X
f:move	/?bEJU
f:moved	SY7ENY
f:moving	AZCA=a
f:mq	IHKNNa
f:mr	G;9ABq
f:mrs	b?+B&c
f:ms	068HMw
f:much	.[9JEe
f:multa	ZG6ICa
f:muss	DVF7ZQ
f:must	BLcLYC
f:mutuelle	:86ICv
f:muy	A5X=LZ
f:mw	CE<K@h
f:mwst	5]ND7T
f:my	B?d;=V
f:más	/_OPJQ
f:médical	UGSDX@
f:même	Q<][V<
f:mí	f9PEDB
f:móvil	BHPMaC
f:möchten	?Ep>4>
f:möglich	aV[QJ/
f:müssen	C^LV:R
f:n	2Nf5=S
f:n'a	4MXQ3a
f:n'avez	UOTH0M
f:n'est	DKG@T]
f:na	<_@cFL
f:naam	eA5QT?
f:naar	VZU-MH
f:nach	@E<HVa
f:nachtvissen	IAcMKD
f:nada	"gWY6H
f:nadat	FJKNLb
f:nadie	4=ZFMZ
f:nadien	[I_;DA
f:name	EF9Ha[
f:named	RE6I>j
f:namen	WD@I@a
f:navidad	[>?I9^
f:nd	YU@J<J
f:near	8NQNDe
f:necesita	3@d9SD
f:need	6CRNKa
f:needn't	0H4KBu
f:neem	DKEJo6
f:nehmen	@GVJ@_
f:neige	RI5FCh
f:neighbour	<AMI8g
f:neither	lI;L9C
f:nel	FSET5_
f:nella	f<>]T6
f:nemen	=GOF=a
f:nessun	9YTIXG
f:nessuno	9HF@[S
f:net	NH1JGa
f:netto	]AJF;L
f:neu	VVY=2L
f:neuen	4REj-N
f:neuer	?:g:;J
f:never	>AMH:h
f:new	8FUXA]
f:ni	8QwFU&
f:niemand	YBL=XE
f:niente	8/PE<l
f:nieuw	98T<W_
f:nieuwe	@AXaXE
f:night	V<NLWF
f:niks	J@aDZE
f:nil	:0OJAk
f:nine	AO@E]W
f:ninguna	7RGD=a
f:ningún	DBLJDc
f:niño	>IYUEN
f:nl	Dt=H@-
f:no	AS[N;W
f:nobody	LDRF3_
f:noch	EFWP8_
f:nodig	1]GALV
f:nog	H1]YAP
f:noi	BTS:OT
f:noleggio	>G;HSc
f:nom	WXGS;K
f:non	F=aCHR
f:none	29CEiO
f:noon	K=bD<N
f:nor	fJ<L8K
f:normal	MOJF<]
f:normalidad	KMCLGd
f:normally	@JEF^P
f:nos	R+WXBQ
f:nostro	[IYE8O
f:nota	54.D,~
f:note	UWCX0N
f:notfälle	MOJOHa
f:noth	"BRVEm
f:notifica	Q:>[?^
f:notre	4_MFWH
f:nous	KGS>RT
f:nouveau	I?kM3;
f:nouvell	8[?gKG
f:nouvelle	=<fQAD
f:november	aCVD;I
f:novembre	/:YH]a
f:now	=K_A@W
f:nr	X:#CKa
f:nu	T8?C=a
f:nuestra	CCLV>X
f:nuestro	aZ3D2W
f:nueva	E6FPWX
f:nuevo	FN>0V^
f:nuit	>G>J]J
f:nulla	&TSN.p
f:number	aBZ@Y9
f:numero	8<H>bQ
f:numéro	IAa[P>
f:nuova	@L]J_?
f:nuovo	<CL@.j
f:nur	UHFR7Z
f:nächste	E5AX,g
f:nächsten	;DaD?K
f:nötig	<@]<DT
f:o	dGGBFM
f:ob	>KaISK
f:obermoser	=b4LFF
f:objection	cO]MN8
f:objet	6?7J8~
f:obligatoire	;Ch<e.
f:obra	L?YCTJ
f:occorre	:aRV6H
f:oder	baSZQ(
f:off	KFdi'>
f:offen	Z;P>4T
f:offence	3HUJ[O
f:offener	>GJLLf
f:offer	SCB@aL
f:offerte	DM?L8m
f:office	GNS>MV
f:officer	@K;YSV
f:oficina	GHLQ-b
f:og	IHGNFb
f:oggetto	<@2I6~
f:ogni	IOaIR>
f:ohne	a.TS3P
f:ok	aW5I9I
f:oktober	EMbUI@
f:old	Y=d=BD
f:om	H8K6_L
f:omschrijv	aE<I;D
f:on	@MRMaN
f:once	b+Mba,
f:onderhoud	QT<K@T
f:onderwerp	HGALBg
f:one's	]FZJE@
f:ones	7HlJ>F
f:online	S1r=X5
f:only	j.1IaF
f:ontvangen	7/PAgS
f:ontvangt	YC9KE_
f:onze	/>P_RN
f:ook	a/kD%H
f:op	BJW5WU
f:open	N4@DXa
f:openstaand	28>K^V
f:opgehaald	>F<J;o
f:opnieuw	?[C=?[
f:opvang	hLFH@9
f:opzegg	D@OIFa
f:opzeggen	JbUN1?
f:opzegt	>@FX?_
f:opzegtermijn	7Tq846
f:or	k?S<T;
f:orario	J8Y9a=
f:order	Fk;J[A
f:ordinaria	4[:F>j
f:ordinary	TG=LBW
f:ordine	]9>PCX
f:ordre	Sa8JNH
f:ore	KREL+e
f:original	eA:J>G
f:other	W:JYGQ
f:otherwise	mEfZK"
f:otra	NTiN1;
f:otro	AFOf@J
f:ou	uAHUH-
f:oude	U?7?h@
f:oui	7^>J]G
f:our	>AYMFa
f:outside	UE1H<f
f:outstand	5Q;J@q
f:ouvert	8J6=@l
f:ouverte	>LYNFX
f:ouverture	?D8LcV
f:over	GTZTQ>
f:overleaf	N9QG9a
f:overmaken	?OKOJa
f:owe	L95Y;m
f:owed	C5FBQe
f:owing	*4IHA|
f:own	4T_XNF
f:owner	I@SD@X
f:p	O-]<BN
f:paar	QE>HFd
f:pack	JF@DUa
f:padre	4@7M<u
f:paga	U[?=NE
f:pagada	?8UHA]
f:pagado	,?hD?[
f:pagamenti	WCaF[2
f:pagamento	?iN;HF
f:pagar	SB%E?k
f:pagare	N82FSi
f:pagarle	<W3I>d
f:pagará	ABaNGI
f:pagata	,FALBx
f:pagate	bIELWG
f:page	Y=QFKL
f:paghi	^9?H>^
f:pago	Sn;4.?
f:pagopa	o>9MH;
f:pague	aYAHDB
f:paid	MBCEBe
f:paiement	sO3<N%
f:pancak	<G?J.s
f:panel	9XMIGV
f:papel	LA]E^=
f:paper	I6Y?QR
f:papier	4?BF<n
f:par	V/OQPQ
f:para	GUaMHE
f:paragraph	8N>PNp
f:parc	J]:J9V
f:parcela	G_a7CI
f:parent	1>CDZ^
f:park	)GOMKe
f:part	Y4RHMM
f:parte	&e]XPD
f:particular	EC?@XY
f:partir	]>bIN9
f:partner	DGTFaE
f:party	gKPIa.
f:parvenir	^CUET@
f:pas	R7L;XU
f:pasa	^<M:d<
f:pasada	ZEWWG=
f:pasar	a<4?QR
f:pasaremo	7XYIGL
f:paso	6E;KbO
f:pass	:CGBNh
f:passa	[@aJ>=
f:passer	>QADCb
f:passport	a8[CW>
f:passt	=S>Fg@
f:passé	Q;YXO;
f:past	9aaAZ7
f:patience	:LXG;_
f:patient	,q/>NE
f:patiënt	8b>K=J
f:payable	VUVG*K
f:payer	=SS=LY
f:payez	RA<I<e
f:paying	PXCC8W
f:payment	JU>IQY
f:paypoint	j>INJ7
f:payroll	.W5IUp
f:pays	(_N_8I
f:payé	F8UG:a
f:pedir	6FLH8g
f:penalty	CA=TCg
f:pendant	QB4@0s
f:pendiente	K07<Cl
f:penney	3LINNx
f:penningmeester	lI@AT0
f:pensez	:FRY:Y
f:pension	Ha/IUQ
f:pensioner	XK=M:b
f:people	A?RMP]
f:per	Q;V_FJ
f:period	]P^]+=
f:periode	C?LFEa
f:periodo	J_8<@]
f:permanent	P]?N<I
f:permission	cMAN9P
f:permit	HDH>X]
f:person	M8EEK[
f:personal	KGb>+I
f:personen	DJ8M_P
f:pervenire	?IBLJi
f:período	2FTZ;a
f:pete	1_AJ<h
f:petersen	FM=LIg
f:petit	<F9F8q
f:photo	a/h@Z/
f:piano	R=M5TN
f:piazza	>L=F:j
f:pick	2BJa9a
f:pickup	:IKIYS
f:pide	AB?JXS
f:pierde	5SYW=N
f:pin	5BRH<f
f:piscina	a@MD;R
f:piso	h:;Ga>
f:pièc	XCJ;YO
f:più	PaK/6]
f:plaat	WERJb;
f:plac	Q<^Bp)
f:placa	;SM@ZM
f:place	@Om0JK
f:plakken	EKeW?;
f:plan	VRXBT?
f:plann	FGCHFm
f:planung	FLFKaC
f:platz	PTY<RE
f:play	OFQK@X
f:plaza	c;E;WI
f:plazo	M7QBMX
f:plein	WI_NL@
f:plenty	@MBN>k
f:plot	]F:TZ>
f:pls	o;7K;C
f:plus	6MdP8P
f:pm	,DBGY^
f:po	<LFN]P
f:podrá	iGV=65
f:poi	OOgDI=
f:point	RCjHG<
f:poli	D6VZ8Q
f:policy	c0F;GR
f:polizza	RI;=P^
f:pool	l>;I6H
f:pop	9IpJA9
f:popcorn	?IYI>V
f:porque	:ULEBX
f:port	@JWE=]
f:portal	WDQD^?
f:portare	FHAJeB
f:porte	8AAJYb
f:porti	BHKKaF
f:porto	<K7DYY
f:pos	X21@5W
f:posizione	FC?MCj
f:possibilité	?aaJJD
f:possible	XFXHa.
f:posso	cKBJDF
f:post	I5SCD]
f:poste	^STJF?
f:posto	O=@P[Q
f:posé	aS;H_:
f:pot	7JGNLj
f:pound	GKJL=e
f:pourrez	IMaGFB
f:poursuit	JM@LNc
f:pouvez	5MN=i@
f:pp	=JHFXW
f:preavviso	8Ba?3X
f:precedenti	PJ>Jh8
f:precio	3a[93R
f:prefer	dGAMKI
f:prega	[B;T7V
f:preghiamo	=J[KKU
f:prei	:@nET5
f:premie	PAkS%;
f:premier	UI>VCX
f:premio	S9pK*4
f:premium	K<a@<G
f:première	ZW:Y?H
f:prend	^CAH>T
f:prepar	]MGH?W
f:prepayment	ZL<K:^
f:present	V?@EF[
f:presente	CK4:Lo
f:presidente	;@_=V?
f:pressure	ACTL<Y
f:presto	VLZA7N
f:presupuesto	@<?KYb
f:prevail	:JaMMR
f:preventivo	?K@I8n
f:previa	ACTI6a
f:previou	aDDJCL
f:previsto	<@_GWI
f:prezzo	4Ah])>
f:pric	4=U<Ka
f:price	PaD?[J
f:prij	.5YZKJ
f:prima	@+a;=Y
f:prime	G5[@aE
f:primer	Q9^E@M
f:primero	=WX?VG
f:principal	V?PT7Q
f:print	,=;aZ^
f:printemp	=EgADG
f:pris	IJEKJd
f:prise	X97JBV
f:private	?G<DZd
f:prix	J?da&F
f:prize	VL<Mh9
f:pro	:EHETX
f:procederá	a@BDER
f:procedimiento	_A]JC<
f:prochain	AMMf+M
f:prochaine	d@I=CR
f:product	;F@KAm
f:profilo	EIR[9L
f:program	=BfEHC
f:promi	UK>a;V
f:promise	0B8A@t
f:proof	PHQE1]
f:proper	J=<L8k
f:propriétaire	?ICFcH
f:prorroga	B?a@?J
f:prosegue	BF<a;a
f:prossima	<OJMMZ
f:prossimo	UAU87T
f:protea	@]ENGJ
f:protection	6CPLBd
f:provider	AJ0FEq
f:provision	^C3@2Z
f:prämie	<EjE;<
f:préavi	?BoVC0
f:préférez	^M@DFJ
f:prélevée	C?VWHW
f:prélèvement	@j7LHJ
f:présence	AHDMaH
f:présent	BB@L[N
f:présente	2GDEfN
f:présenter	HLbJD@
f:prévenez	AS4Jo5
f:prêt	>gCMA@
f:prórroga	<B]@?T
f:próxima	s:;G=5
f:próximo	L)NW6^
f:public	V@^9?J
f:pued	YOVGH>
f:puede	TDTGj7
f:puesto	2I^;WH
f:pulizia	VKXY[:
f:pump	8G2H?t
f:puoi	ZY;EBK
f:pupil	HHDLEa
f:purchas	=I:MIl
f:purchase	<a4H>f
f:purtroppo	YKPI[:
f:put	@>ZRXF
f:può	jNN;T5
f:périod	?>LGId
f:période	3]T]7C
f:póliza	G4PC8a
f:pünktlich	d6?IAC
f:qr	p24D7?
f:qty	YF9K=a
f:qté	SC?LFT
f:qualora	FGcK>F
f:quand	=JFEVa
f:quando	<H>@Ii
f:quarter	_9;X0S
f:quatre	a?a?5E
f:quay	GOGN=e
f:que	JXV4WI
f:queda	<MFj*U
f:quedará	W<RAYE
f:quel	CGKF?a
f:quella	fLLWP.
f:quello	DH3DY[
f:queri	k_9N=5
f:questa	Z97Z4d
f:question	9aROh?
f:questionnaire	GNAN,w
f:quien	eFJWg'
f:quier	Cc=KMI
f:quiere	A?ZI8Z
f:quiet	fGGD9N
f:quince	IIFJGa
f:quindi	>ASa7T
f:quinze	DGAA@g
f:quota	)9?KPf
f:quote	6>2FjA
f:qué	<C4<Ze
f:ra	VC@J>X
f:rabi	JCKGaC
f:raccomandata	CA_W9H
f:rag	MH?ICZ
f:rail	JM?ONe
f:rain	CMA^:X
f:rappel	J>PCTV
f:rappelon	aHbK[1
f:raten	aT=FG>
f:rather	CaC@RV
f:ray	FJKOIc
f:re	A?3D;v
f:reach	.=UZA]
f:read	VNDQc@
f:ready	N?IRZM
f:real	=I>I/u
f:rear	GDcKGJ
f:reason	NDFG1k
f:recargo	eG8:BI
f:recedere	B@aF>W
f:receipt	F;PDLa
f:receiv	=<;ESl
f:receive	@DMK<f
f:recepción	P=?a^F
f:recesso	BZEG?W
f:recevoir	EA>JEk
f:rechnung	ANB6eN
f:rechnungsbetrag	DF8NHc
f:rechtzeitig	Z:_J>=
f:recibido	47W@9i
f:recibo	mSV7B3
f:recital	@MEMDh
f:recommandée	FEZD:Q
f:recommend	=KCMJj
f:reconduction	,fP9;P
f:reconduit	?=LX=Z
f:reconduite	BJ[[8P
f:reconexión	aLGFCI
f:record	L<LTaL
f:recordamo	?b_NG5
f:recouvrement	f[JB@8
f:recuerde	^WEJ>E
f:red	<LZ^@I
f:redevance	5>GQ<e
f:reducción	=JHNKg
f:reed	7LELKj
f:ref	R:3D3c
f:reference	m;NG3?
f:referencia	SA9I8c
f:referr	gGDLI@
f:refresher	FKkLA7
f:refund	@AUaLN
f:register	2E?F2~
f:registration	VFaFM7
f:regular	6^[KKJ
f:rehearsal	ZFAJ,c
f:rejeté	EBJNMb
f:reken	Oe?:4P
f:rekenen	KB;RbD
f:rekent	B;gB1A
f:releas	:GTE<Y
f:release	ZL:MDN
f:relevé	=]=JJW
f:remain	R>1baB
f:remboursement	MVSL?P
f:remboursé	8DNS?c
f:remettre	cJDLh1
f:reminder	:HVI?f
f:remit	T[<MHK
f:remplacement	GJBL<k
f:rendez	VD^Bg%
f:renew	?AYJ[H
f:renewal	:aTPJE
f:renouveler	EDfLD@
f:renouvelle	=YFFUU
f:renouvellement	8<:Z;h
f:renouvelé	?KLXZJ
f:renovación	4QKI?a
f:rent	F@aOGK
f:renta	5?NZ<c
f:rental	@L8L]Z
f:rente	8<jI<A
f:renueva	:aa>?9
f:renvoyez	GIhMF=
f:reopen	<NJLOe
f:repa	GMFOLe
f:repair	GC=J7k
f:repart	;ZaXV3
f:reparti	6ZKf=7
f:repartira	ENTI_<
f:repay	:LCLGg
f:repayment	THUL^;
f:replac	Ba_DK=
f:replacement	4FQI2l
f:reply	B_I[8a
f:reprend	YJ?HAb
f:request	:SBAWf
f:requir	6NYD^V
f:reserve	@LKOJg
f:resident	?GEER_
f:residuo	<UYLIN
f:responsabile	LKEM:k
f:rest	e%G@ZB
f:resta	QQ>W8X
f:restano	ADHNHe
f:restant	>EDR]U
f:reste	2NTNCa
f:rester	=WK^<I
f:restmüll	EJ?NHi
f:resto	m>]JB0
f:restzahlung	6GMNOj
f:result	<F7DbU
f:retail	:M:H@m
f:retard	b<ELFH
f:retira	BJ]V]1
f:retirement	FJFNLb
f:retour	(3,I8~
f:retro	_??GAM
f:return	AN4BQi
f:revenu	<EEJBj
f:reverse	aHaK==
f:review	r0^C/2
f:reçu	HE5H;d
f:rice	=IFK5n
f:ricevuta	_=]D*C
f:ricevuto	E??K@a
f:richiesta	AA?IPd
f:ridotto	EH>K9m
f:riduzione	CM;KeA
f:rien	:SfI;O
f:right	a;CDLU
f:rijdt	IHcLI?
f:rimborso	>G9LBn
f:ring	NXP>NM
f:rinnova	2>gD>S
f:rinnovo	IHd3,I
f:riparte	EFU??X
f:risico	>UKHC^
f:risposta	@DBB[X
f:risulta	>JFNFi
f:rita	NDBF9]
f:road	KBPF=[
f:rogamo	_4ENd<
f:roll	<Xg[.:
f:roma	186E^M
f:ron	=ICL=h
f:rond	1WZHbI
f:roof	QC4HN_
f:room	O:QDWJ
f:rope	FN=MHj
f:rosa	AI;]@c
f:rosenmontag	RLGZ:S
f:rota	AK4DPk
f:round	TBaQ&D
f:route	4A_Q<V
f:router	1;cKGY
f:row	:H@FTS
f:rt	@FGONg
f:rue	@L7a=[
f:rule	9:ZZ@]
f:run	N?RGJU
f:rund	3CXN2a
f:règlement	IkIC7@
f:réception	a>8AC_
f:réf	JCXF>S
f:régler	R;7GAa
f:réglé	Y)jFC;
f:réglée	1B[KFZ
f:réponse	M@BSWN
f:résiliation	Q9S6@Y
f:résilier	J>XEGM
f:résilié	cFNB;?
f:résultat	??6DTe
f:rückseite	aPTIG<
f:s	O4QJKV
f:s'arrête	ADYN[;
f:sa	VZ8AXB
f:sabato	4A1aaI
f:safe	;QPI:d
f:safety	WKbM:B
f:sagen	<GSV_;
f:said	a>Q=AJ
f:saison	3Da^2N
f:sala	@JWQ]B
f:salaire	]L@MHU
f:salario	CNHMIa
f:salary	;GSK[R
f:saldata	794MKm
f:saldo	NJ?@Ga
f:sale	=EZ4Cg
f:salle	Z=3C_F
f:saludo	XQ&,Q^
f:saluto	:=:]MX
f:salvo	4:W<LW
f:samedi	AGDLaH
f:samen	9?<GZ[
f:samstag	YY0ZOF
f:samuel	JK?MaR
f:san	:G4J6t
f:sanitaria	EB]Ej1
f:sans	XAXSh.
f:sanzione	]H?KGL
f:sarà	<aZQMC
f:sat	"<D^Me
f:saturday	4UU[1P
f:sauf	79aA6R
f:save	J<QJ<a
f:saving	5EFJa[
f:say	%Sb_<I
f:says	X<VF9N
f:scade	C82JgN
f:scadenza	PJ>@3c
f:scaduta	DIHNGd
f:scan	LMCLaN
f:schade	SFZ?=K
f:schalter	<DSF9a
f:schedul	?@DLEj
f:schedule	HMYT?Q
f:schlüssel	BHlG^.
f:schon	aZ/]V6
f:school	_9]<S=
f:schreiben	eFDO<H
f:schriftelijk	HC1D=r
f:schrijven	Gae:6<
f:schätzen	9N:@l>
f:sconto	^9?J2T
f:scritto	kDEJ>=
f:scuola	_EQH4I
f:scusiamo	9HQK;j
f:sdd	7bQIHL
f:se	YXaA=D
f:sea	C@IJZP
f:season	-HZRSO
f:seat	Y?aZT:
f:sech	8AYUMN
f:second	g0=DUK
f:seconda	P@?HA[
f:secret	=>[LD^
f:section	bG>FJL
f:security	'YjC2<
f:sede	>DNH5h
f:sedute	AIDNHh
f:see	3MUIK[
f:seed	;[ULCQ
f:seen	7H@HnD
f:segreteria	A@hBKT
f:seguir	_]Q76=
f:segundo	P=ZA5V
f:seguro	?_I@=V
f:según	8B8EZe
f:sehr	>F:J@s
f:sei	CQV<_D
f:sein	aWb8Z1
f:seis	.RUV]C
f:seit	9?=>;u
f:seizoen	ZCMA?[
f:selbst	HO>YaK
f:semaine	=L4eQ?
f:semana	7<K@Ma
f:semestre	7DKGiF
f:sempre	<<PC[N
f:send	T[A<HV
f:senden	]M]LA?
f:senior	VFZG6T
f:sent	^WEZ+R
f:senza	OReBZ3
f:sepa	>z.A67
f:separate	BHUL?[
f:separately	;Z^MGE
f:sept	;L>BaU
f:ser	8:dYZD
f:sera	dIDHQJ
f:seront	aLI77T
f:serv	LJdHCD
f:serve	/YD<aM
f:service	^XJH9L
f:servicio	QF?a9T
f:servizio	9QcI_6
f:será	X>QCW?
f:session	3DDKOa
f:set	T.NGGa
f:settimane	;ALHWW
f:settl	YB-H;]
f:settle	RGQJ8W
f:settlement	YB=JCQ
f:seul	]:^B:C
f:seule	UG<]AN
f:señor	3A(I;~
f:señora	VDGX2b
f:sgd	DI?NDd
f:shall	S@[_U5
f:shar	6=@H9v
f:share	VC3H@Z
f:she	:GUHdK
f:shed	AHeH;O
f:sheet	ZGBJ@Z
f:shop	a3aB7E
f:shopp	:AaIDa
f:short	DE;COa
f:shot	NEaKAC
f:should	0<UC>h
f:shout	FFCKaR
f:show	H6]@-[
f:shut	KZSF1R
f:si	<T^[AF
f:sich	IH[D?Q
f:sichtbar	FLdBJB
f:side	=RRI_E
f:sie	TQN?CR
f:siempre	"7_8OW
f:sig	N>3F3i
f:sight	JN@NXM
f:sign	5@U@gM
f:signature	?@G<hI
f:signor	>A/H3w
f:signora	;B9J@n
f:signé	RE_I?E
f:sigue	+:F30v
f:siguiente	PKaY,A
f:sim	Z?OJDQ
f:simon	V@XN@T
f:sin	U<[NHJ
f:since	LRR?MP
f:sincerely	4aBQXL
f:sind	H;ISMY
f:singapore	5AHJbC
f:single	6Df=BR
f:siniestro	DFaGDF
f:sinon	a?GX3R
f:sir	BHQJ@Z
f:sister	9I[IUP
f:sitt	XcFNC:
f:six	3NZVOK
f:size	=G[YAM
f:skip	k;<I;@
f:sleev	AO=LVQ
f:sleutel	ZFPJg5
f:slip	iFMZ+A
f:slot	=F>I[X
f:small	CK>N8m
f:smc	KLBMIa
f:sms	UA7Z1f
f:smt	EN>ONg
f:snow	;>:LVd
f:so	GMS@B[
f:social	RC8E]Q
f:sociale	>BSE1g
f:society	8E]GVM
f:socio	<;OP7d
f:sofern	BGdB[,
f:soin	VEO:aG
f:soir	DIGNLb
f:soit	YGAF;a
f:sola	>T-:6p
f:sold	?JaK[B
f:solde	363GVx
f:solicitor	dMRJK:
f:solidarity	;G<FV_
f:solito	<GRJC]
f:sollecito	>HCNHn
f:sollten	>ICHdH
f:solo	;VXMQJ
f:some	QAaJIG
f:somebody	P@UP[>
f:someone	=WT=WL
f:someth	1Ca?AY
f:somewhere	9X@ME]
f:somm	TVVM=F
f:somma	?E?LAl
f:sommer	BH_H>J
f:son	66aAYM
f:sonntag	@J<K?k
f:sono	g3M^%>
f:sonst	?=S^[?
f:sont	[XP[9@
f:soon	?AbO6X
f:sooner	UZQJ:I
f:sorgen	VW_I@C
f:sorry	5KOS?j
f:sort	i=PB)D
f:sostituzione	7FJH]Q
f:souhaitez	ADDDQa
f:soup	>GAL7o
f:sous	ZWd?6:
f:spare	DJ6MbY
f:special	DM=M=i
f:spend	7IKKRd
f:spesa	GL:NJi
f:spese	5<+FWg
f:spielzeit	EG@IdG
f:sport	@JNFQ]
f:spring	WC-GZL
f:später	?IMa8V
f:spätesten	.>GBVa
f:sq	[J?MEZ
f:sr	O=HB7b
f:sra	-MMF5i
f:st	q5?D1K
f:staat	UY+4WL
f:staff	8JLJ=i
f:stage	@KBNdD
f:stair	CK<M3q
f:stall	LW8Dp-
f:stamp	bFa@0=
f:stand	CbA?PQ
f:standard	EIlI>>
f:start	C9JWO[
f:stata	5HCI[_
f:state	7FYD]O
f:statement	?^CLGX
f:station	KIYK8U
f:stato	]H:FYH
f:statt	AJ?@5i
f:statu	'67F6~
f:stay	"B_G3f
f:std	<K>NIl
f:steed	INeGI@
f:steht	VDR?g1
f:steigt	CDQ;[P
f:stellen	J?WA^G
f:stempel	RFfH=<
f:steuer	AM9LGg
f:sticker	QXIE@W
f:still	X8l<C<
f:stilzwijgend	9UXABK
f:stitch	jIFK:<
f:stop	TbTQ(C
f:stopp	BH6GCp
f:stopt	QC]D>N
f:stor	8DHHCl
f:storage	JMCNFa
f:store	1[4H[c
f:storniert	=BaI2X
f:strand	:I@L_O
f:street	7D0D=w
f:strip	SLGN?X
f:strom	aDcH1=
f:strookje	:KDMNW
f:stroom	^?2>5k
f:struggl	dMFMJE
f:studio	E^4F:a
f:sturen	;@aGEX
f:su	7eM>TM
f:sua	De17KX
f:subs	LNJM>b
f:subscription	n=*dF8
f:succede	@DeE@B
f:sufficient	Zi8LG1
f:suit	K>SGUQ
f:suite	OHQA>V
f:suivant	M?ZV;M
f:suivante	>W_W>=
f:sul	CpG4-B
f:sulla	>GKR6a
f:sum	n>aF<0
f:summe	C<:GFn
f:summer	aAYQ4G
f:summon	TO:N>^
f:sun	6A6CT]
f:sunday	[^HB[8
f:suo	4Y'Q*x
f:supplier	JBNIBa
f:supply	[K;G=]
f:support	HI@aCG
f:sur	(hOKUQ
f:sure	WSAN];
f:surgery	9FYKQP
f:survey	JLCO@d
f:sus	QA[O8M
f:suspend	]]BNE=
f:suspendue	eIFFIB
f:suya	BL:a=V
f:swap	1<FH6w
f:swimm	LMAH>g
f:switch	9]S]6C
f:sábado	=H6W;i
f:sé	aK@L@V
f:séance	aD?K?R
f:sì	;OhF6J
f:sí	3BYA:X
f:t	JOHI1b
f:t'embrasse	LMENGb
f:table	2G9B_V
f:tablet	AJBNaC
f:tacite	5^:?@c
f:tacitement	F?LCCa
f:tacito	7FTBBW
f:tag	49U6kB
f:tage	1RRGJa
f:tagen	G[5>Oa
f:tags	8_GLd7
f:taille	ZG:MBV
f:take	QH]bH<
f:taken	R>CVH[
f:taking	7L[Za;
f:talk	9FW?/[
f:taller	[D[V1G
f:también	>V?@^M
f:tan	Da;MGT
f:tank	NITJ6X
f:tanker	>J:K<k
f:tap	TG5GC_
f:taquilla	CL]>GP
f:tard	L;CNR]
f:tardar	/f2C>R
f:tarde	P;UTXC
f:tardi	EZ9GaH
f:tarief	:JbE<N
f:tarif	5<aOFO
f:tarifa	?@3L@g
f:tariff	KKnMa,
f:tasa	8Cd^C4
f:tassa	FG?M=j
f:tasso	:H:[2i
f:taux	YZ<KEF
f:tax	H6K<Ua
f:taxe	MAJUd6
f:taxpayer	FMJKJa
f:te	<XGa.[
f:tea	cD>AQJ
f:teacher	HH4JaM
f:team	T:36Fk
f:tear	+HAI>z
f:tegen	P>@9aV
f:teil	d;6F8G
f:teilbetrag	X5<H@O
f:telefon	II>AcG
f:telefoon	ENFM1a
f:telephone	OGME5a
f:telken	9YHA7^
f:tell	']UFDY
f:teléfono	PCfXC4
f:temp	:WUKAR
f:tempo	M>;FXW
f:temporada	<G6dWD
f:ten	aQN7IJ
f:tenancy	:K;VUa
f:tenant	BCNH8_
f:tenemo	AH]]Q4
f:tener	Va>Kj-
f:tenga	MNaB?M
f:ter	+eDCUP
f:term	DX4JVb
f:terme	<>UD5X
f:termijn	XP2X7X
f:termijnbedrag	>KBMHi
f:termin	Y;DASQ
f:termina	JQT=f<
f:terminal	LJ=MBi
f:termine	Na]9M:
f:terug	@XM0l9
f:tessera	AAZAj4
f:test	TGeEZ5
f:tevoren	FVQD<T
f:tevreden	>H<DbM
f:text	485FYo
f:th	KCIT=a
f:thank	V9;IUS
f:that	JCk_N2
f:that's	ZDF:HU
f:their	VSVCY@
f:them	RPrT@-
f:then	lEra6"
f:there	;L?IVb
f:there'll	@J>MEj
f:there's	CGbPNE
f:thereafter	mFT@<+
f:therefore	@J7I@t
f:these	6YU>Pa
f:they	VKKe"M
f:they'll	RN]H<F
f:they're	IIS?WG
f:thing	;[4XXU
f:think	F4JBfK
f:this	9@LPFh
f:those	a[LF-D
f:three	a:?@:a
f:thru	aLCNGI
f:thu	AF8Ij>
f:thui	8@LHdB
f:thursday	WBYC>P
f:ti	/KMU"g
f:ticket	-<R9]U
f:tien	aXY;:@
f:tiendra	aF@K7O
f:tiene	@fG:XF
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5O>EZ
f:till	FRHM"e
f:time	BO@Rp@
f:timetable	JNCNHb
f:tin	dLaH99
f:tip	P93c5Z
f:title	[H;MCQ
f:titre	P<2;9h
f:titulaire	>GeJ=Q
f:titular	;=:C=q
f:toch	4XJ94a
f:today	1YMBOW
f:todo	R?)QSZ
f:together	X[2H:a
f:toi	=HHKFd
f:told	AGIIEa
f:toll	BN<MAp
f:tom	6?_I5U
f:ton	G?WD<Z
f:too	fW[])5
f:tool	=KaIGM
f:top	UQ?F?c
f:tope	FAaICH
f:torna	:GbY5B
f:torneo	>KDK9l
f:tot	<Z>aBX
f:totaal	"52Gbb
f:totale	X"A<;Z
f:touch	BJ;MCi
f:toujour	DJUL@a
f:tour	>HQIh9
f:tous	BI:C7q
f:tout	/BgOCN
f:toute	a?U@6T
f:towel	XL9KBa
f:town	XERJ7V
f:traer	a=9Io0
f:traiga	UBEIbE
f:train	J=d@<K
f:transfer	W)/@%h
f:transferable	KLfNJ<
f:transferencia	v81BA=
f:transport	;EaJ8H
f:travaux	[C7F:X
f:travel	2DeGGI
f:tre	IA=AWa
f:treasurer	JF3EdG
f:treat	eH5D+a
f:treatment	INaNNB
f:tree	<F@J1y
f:treppenhau	?J=KFh
f:tres	YQ&6Q]
f:trial	IM;LXS
f:trimestre	J7R7NY
f:trip	YHbI9A
f:troi	[7S;YD
f:trop	EL<ZB]
f:truck	PKCK;a
f:try	RM+@@h
f:très	7TTW5Z
f:trésor	eE@IGA
f:trésorier	6A>JCo
f:trésorière	XJ@IB^
f:ttc	f6J=BJ
f:tu	?=YA5b
f:tua	BBEDMb
f:tues	KOGOHa
f:tuesday	S;.E7i
f:tuition	8KJNKj
f:tun	G^??Aa
f:tunde	gJFJZ3
f:tuo	<FKXGU
f:turno	7E1a1c
f:tussen	TATA1_
f:tutte	BJ@MUX
f:tutti	,E:aT[
f:tutto	5SVAQS
f:tv	OJ>J3l
f:twee	HPV?_E
f:tweede	c4@M>J
f:twelve	7HaFa9
f:twice	.HAK_h
f:two	,Ac@XQ
f:type	DGgLI>
f:tyre	7IHK?e
f:técnico	:J^[V?
f:título	8CCJbC
f:uhr	IKS;bC
f:uit	9RaP"W
f:uiterlijk	3O[C0c
f:ultimo	HB2A>r
f:um	O@]AMK
f:un	DS[RX=
f:unas	HFBLaO
f:unbefristet	FD^;AO
f:unbestimmte	>NKb>H
f:und	L=JJ:e
f:under	TPEB,b
f:une	Q@d=VA
f:unhappy	Z>CFCY
f:unica	LG]@_=
f:unique	;MYAZG
f:unit	B=]TBO
f:unles	=>mJN;
f:uno	OWSEX?
f:unpaid	pR@G;6
f:uns	["I,?b
f:unser	i7)3VN
f:unsere	ZG3XSF
f:unter	TD=I;d
f:unterricht	UGG[/V
f:unterschrieben	aG:KF]
f:unverändert	WD7E<V
f:updat	3_ZMJR
f:update	eDPIA;
f:upload	LKSNa7
f:ups	;J?LbH
f:upto	QM@ONa
f:uren	<FKIW[
f:us	5a_ILI
f:usa	BHiJU6
f:use	c[1@QK
f:used	19<R8x
f:ust	:AUH>a
f:usted	JZG5WL
f:usual	UETJ=S
f:uur	E+>5hK
f:uw	eLCE=N
f:v	Q5VBZE
f:va	?dXIT=
f:vacacion	>_6D7Y
f:vacanc	@V@M@_
f:vaccination	AHZLn1
f:vacuna	ZJDM:_
f:valable	CFNJAg
f:vale	;:VNcF
f:valid	S>@?Eb
f:valida	@DUGSQ
f:validità	>ICIaS
f:valido	4B2BTl
f:valley	BI>LGe
f:valor	?9ZH:X
f:valt	G<ECXa
f:valu	_NEL;V
f:value	Z@ZE7C
f:valuta	HJINKa
f:valve	OE4F=a
f:vamo	C@VJDT
f:van	8KPHDa
f:vanaf	8JKc7]
f:vanno	PAaHDG
f:vans	CN<[<a
f:vanwege	J[=T>R
f:vanzelf	N6b;=O
f:variable	AJmKB6
f:vas	>[aF?G
f:vast	4V_XW2
f:vaste	VAUY8H
f:vat	,6aB?O
f:vecchio	BK:CXZ
f:vece	C=GG@e
f:veel	6@3XZ[
f:vehicl	>NaNHH
f:vehicle	4[kA;<
f:vehículo	TOaB;H
f:ven	CH=L>k
f:vence	C@XK:W
f:vencimiento	h<MC/G
f:vendredi	<J@HdB
f:venerdì	:CTVTN
f:venez	HJHLaD
f:venir	OF;G^L
f:verbale	SYBI?O
f:verband	BCaE?C
f:verbrauch	:H7Q?t
f:verbruik	9A9J>t
f:verbruikt	JL<JGg
f:verde	T@9@aI
f:verder	NZRD:L
f:verfällt	==INOg
f:vergo	<@SLJd
f:vergunn	BGhJI<
f:verleng	><J?;a
f:verlengd	KM];RH
f:verlengen	9Am?S8
f:verlof	<GaNHE
f:verloopt	AGCN?j
f:verlängern	ADfD]+
f:verlängert	@JUQ4V
f:verlängerung	4>Q_4V
f:vermeld	h?ILK9
f:vero	NY]@:E
f:vers	[MXD=C
f:versamento	vd?C9%
f:versare	5BAL@q
f:versata	DH^L>Q
f:versato	UJ4?^L
f:verschuldigd	@C@LIj
f:versement	i/2R>A
f:verser	JB7E8i
f:version	TB@F?c
f:verstreicht	iJCGG7
f:versé	09aR?N
f:vertrag	R?QU1S
f:vertragsende	?T9E9j
f:vervaldag	8=WLBj
f:vervaldatum	HJGLEc
f:vervallen	4BYF?c
f:vervalt	/=VE;i
f:verwacht	AF@I^K
f:verwachten	AMMOLb
f:verwarnungsgeld	HMJOEc
f:very	<EdUEO
f:verzeker	P@7a^G
f:verzekeraar	>BYIFY
f:verzekerd	^L?T<S
f:vet	DDaKIG
f:veuillez	M<TIOS
f:veux	?C7E>o
f:vez	WDmKF(
f:vi	9H5A<r
f:via	_I??WC
f:vidange	JNKOKa
f:viel	8E9F;p
f:vielen	F;DGFh
f:viene	;J5Y<j
f:vier	8Fb;:O
f:vieren	GI3a6Z
f:vigencia	DIHMCd
f:vigente	]U2YKF
f:vindt	CKAKAe
f:virement	g?<@NG
f:visa	LL^O0I
f:visible	@JZNES
f:visit	87XDR[
f:visita	NLN;7a
f:visitor	8DYLBO
f:vite	=UW>8[
f:voce	QFWK?T
f:void	8UaH<a
f:voir	AKTZ>R
f:voldaan	"UhEbQ
f:voldoen	59IMLs
f:volgt	[IYLX>
f:volta	aR7G6Y
f:vom	7W+YPa
f:vooraf	^@ZKAD
f:voortgezet	KLgKJ<
f:voorwaarden	BE?Y<c
f:vor	QRa:JE
f:voraussichtlich	=NEM:l
f:vorauszahlungen	CY>KEa
f:vorher	P=hN[5
f:vorliegen	MJDJIa
f:vormerken	TH^D9D
f:vorstand	XJL>NP
f:vos	@_QH;U
f:vote	[KGM_:
f:votre	6iK0[P
f:voucher	lEVLG4
f:voulez	F7aEAO
f:vous	FOgJV:
f:vragen	[J=J;Q
f:vriendelijke	AaBU:Y
f:vto	V@7IFX
f:vuelta	<E>^>a
f:vuole	:f^Ba&
f:véhicule	9Z7CbF
f:vóór	>J;4Ub
f:w	PFS@2a
f:waarde	HA9B][
f:wage	]G;C<T
f:wait	U;aD+O
f:waiv	JG=G?f
f:walk	6AUD^K
f:wall	^B7HCO
f:want	?Ua;6W
f:warden	HLiMK7
f:warm	WI/aj1
f:warrant	fK;KEB
f:was	"NKA8~
f:wash	=JCK9o
f:wasser	@HbId3
f:water	FC9IFo
f:way	NSXG6R
f:we'd	:@U>P_
f:we'll	DHCZ<e
f:we're	QS??BY
f:we've	H=4AdX
f:web	YWTXC>
f:website	o8U9C<
f:wed	AC:K7t
f:wednesday	?MENOa
f:week	9?VLNZ
f:weekday	Ta?M?L
f:weekend	S>X>4X
f:weekly	DL<McD
f:weg	BLl32G
f:wegen	?GO]=V
f:weil	>EUDaH
f:weiter	.2cd>:
f:weitere	lG+T9_
f:weiteren	gQ@?G9
f:weken	_AdA6D
f:wel	T==QFZ
f:welcome	<VSE3c
f:weld	RMFO=W
f:well	C2CCRi
f:wenn	N?TFPQ
f:went	3J<[Aq
f:wer	e7DJj1
f:werden	QT@5G[
f:were	CB?EU_
f:werkdagen	aF_E:=
f:werkstatt	gD[D?0
f:wet	VISF=S
f:weten	7PY9PN
f:wettelijke	HMENMa
f:what's	[a=D>J
f:whatever	MEl>7A
f:whatsapp	a>SG?C
f:when	T7CEWT
f:whenever	<M=ACl
f:where	/?HX6d
f:whether	MHUKb=
f:which	:OhTHC
f:while	G@e@CI
f:whitby	EMFOHd
f:white	6KBBfH
f:who	_?LW(T
f:whole	UE?dJG
f:whom	AG;MDi
f:whose	JG@J_K
f:why	6[SG:O
f:widerspruch	e@;>@E
f:wie	-UBW]R
f:wieder	C9cOPC
f:wij	EaCH=X
f:wil	a8]@5@
f:will	cCP?HN
f:willen	>?:HDm
f:wilt	=3TRQS
f:window	2><F4x
f:windscreen	EJcLG@
f:winter	UGHS7W
f:wir	SIcO[4
f:wird	,^G?[X
f:wish	P<MXWI
f:withdraw	Z?RHFM
f:withdrawal	<IM[]I
f:withdrawn	<MJMMh
f:within	B>XND[
f:without	ZKf6[0
f:wo	EJ=H_I
f:wochen	;5WOCY
f:wollen	QCVJ=S
f:won't	DHX3CW
f:worden	:;]?[I
f:wordt	HFRK@Y
f:work	*MQJXb
f:world	JL7MBl
f:worldwide	<LXMEO
f:worth	?IXI8Y
f:would	UKb>U<
f:writ	0[TDLS
f:write	aF=CQO
f:written	6GNHZ[
f:wrong	D>DF6i
f:wunsch	9IIF9c
f:wurde	R@T;2U
f:während	EJ@LYQ
f:x	P<6DPa
f:xxx	]F@JZB
f:xxxx	Y=DKFQ
f:y	RE@QSQ
f:ya	dQ6]8G
f:yard	aD8WTC
f:year	3LH_C_
f:year's	Y3e@<E
f:yearly	HLAMGf
f:yes	L9T?aF
f:yet	CHKJAa
f:yo	=ADFaL
f:you	<IRFLf
f:you'd	)UfL[?
f:you'll	)6hSZF
f:you're	]AHb5J
f:you've	4;RT0c
f:yourself	Q:>KWV
f:zaal	@E5[ZH
f:zahlbar	U<WG9S
f:zahlen	OMB=NX
f:zahlschein	b7>G?S
f:zahlt	ZL@>e:
f:zahlung	T6Q@/X
f:zahlungsart	GaGLC8
f:ze	DAZ>MM
f:zeg	?COCC_
f:zeggen	FEdKKC
f:zegt	Ca?KBX
f:zeit	-FIaaP
f:zelf	PUH;LP
f:zes	W?AZ,[
f:zet	^B7?YH
f:zetten	ZGH]9C
f:zich	GEbLGK
f:ziehen	NhRBD2
f:ziekenfond	8B8J9t
f:zijn	4KNUeB
f:zin	DeVLC:
f:zinsen	3?ha;D
f:zit	P?Db[4
f:zo	EE[<9^
f:zoal	L;9OCf
f:zoekt	OJLM8g
f:zolang	EEHNFd
f:zondag	SGbH]7
f:zonder	W@]MX7
f:zone	7AiIQ=
f:zorgt	cQVKN-
f:zu	W^GDO@
f:zugang	CG>KWQ
f:zum	KNNZ[@
f:zur	8PCGW]
f:zurück	aA.H8_
f:zusätzlich	>MA^BX
f:zutritt	9aDIH]
f:zwei	/>RBVZ
f:zweite	IHNI?_
f:zwischen	AaFI>Y
f:zwolle	7DJG@c
f:zł	^8@B6H
f:{x}	IMCFIp
f:¤	SMNECa
f:ª	MUUD:K
f:º	TY5?%W
f:ändert	WC6YZ=
f:ça	9RJ_*U
f:électricité	MLDONb
f:étant	mFRH>6
f:été	H=PBMW
f:één	YMVA9M
f:êtes	8NWa>F
f:última	PA;DZQ
f:último	^2aE>D
f:über	BU3SFh
f:übertragbar	=@h<@=
f:überweisen	]U8?SC
f:überweisung	t"<C7@
f:überwiesen	[K9HDY
f:übrigen	KYQ^b/
ff:! !	OB_;a;
ff:# !	4ATE;j
ff:# #	g[3ADM
ff:# %	_FZ>7K
ff:# .	NRO@LS
ff:# :	JG2@t=
ff:# ;	aLLOIB
ff:# a	?8FWKe
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O<_JOD
ff:# am	[?"Zi?
ff:# an	gB;EHM
ff:# and	GP=BgJ
ff:# anni	V>5NaW
ff:# ans	bVEFV<
ff:# ante	mKCM>7
ff:# appli	jMCNF>
ff:# auto	FD6LbE
ff:# años	2=N=Qa
ff:# b	U=XI@S
ff:# bar	:DUMj4
ff:# betaald	<KRNZM
ff:# bezahlt	=KSMLY
ff:# bis	AOcYK;
ff:# by	O@FLNZ
ff:# c	Q7]C2L
ff:# cash	EK:NcD
ff:# cent	EAgH>>
ff:# charg	GGbMHA
ff:# clos	dI<LCM
ff:# cm	BFDH8m
ff:# come	CH4g:N
ff:# con	WI:KDV
ff:# cr	DKMOKc
ff:# d	aM@JAN
ff:# da	:MNONg
ff:# dagen	2UY>AR
ff:# day	?JAM;l
ff:# days	(Sg^3Q
ff:# de	TY[a79
ff:# del	VOAF<a
ff:# deposit	0G3LT^
ff:# di	<F?L]M
ff:# do	q;6KI/
ff:# du	A[7_>T
ff:# due	eHaL>:
ff:# días	1*^PaI
ff:# e	]*G;IQ
ff:# each	aAEN9K
ff:# en	[@G?4U
ff:# entro	dDIMBJ
ff:# er	KTaI<H
ff:# eur	[4I=<Z
ff:# euro	X=NSHN
ff:# f	XF<IaF
ff:# fee	aHSLC?
ff:# first	DH?MS^
ff:# for	B7OZ_B
ff:# from	FC=I?l
ff:# ft	BLKODg
ff:# g	@BMKE[
ff:# gb	:So><B
ff:# giorni	M[]U;@
ff:# goes	GNDMJb
ff:# gst	JNBN@e
ff:# has	?J2IYd
ff:# heur	aA<IXF
ff:# hora	5[<E*c
ff:# hour	a@VIS=
ff:# hrs	7F9KBv
ff:# if	RI1J;k
ff:# il	;K@[;_
ff:# im	IKAaIH
ff:# in	&=Ta&]
ff:# instead	ENj?D:
ff:# is	f6OEa=
ff:# iva	>@XF[G
ff:# jaar	A=.9Mv
ff:# jahr	HKBaFI
ff:# jahre	LIFG8g
ff:# jour	.UMRTT
ff:# k	>E7K>s
ff:# katja	AIHNk6
ff:# kg	-9dBLM
ff:# kl	KIDMGa
ff:# km	08MAhA
ff:# kr	n/(;);
ff:# ksh	eF?MI?
ff:# kwh	FU"I:}
ff:# kč	_7;?1J
ff:# l	R@FI7a
ff:# le	:BOI@f
ff:# left	7I9CBr
ff:# m	O;_C"Z
ff:# maanden	:>WB7T
ff:# mese	U2YQ'F
ff:# mesi	<4Bb)g
ff:# meter	JKENGc
ff:# mg	HJBLCh
ff:# mile	8EQKKV
ff:# min	<KDK=o
ff:# minut	<G:LYS
ff:# ml	BJDMHh
ff:# mm	PEBH@W
ff:# mois	68DY:_
ff:# monate	3LJW6a
ff:# month	-[L6O]
ff:# more	e>fLD3
ff:# must	eI?Z:D
ff:# nd	YU@J<J
ff:# night	@D5AXa
ff:# no	=;UF>W
ff:# noch	FJ@L=o
ff:# nr	CK<LWT
ff:# of	f?HG9K
ff:# oltre	YK?JSN
ff:# on	cQKTT:
ff:# open	SH<LaK
ff:# or	6>IH1l
ff:# ore	FD[@GP
ff:# over	;KAIHk
ff:# p	?8ZCLN
ff:# paar	GIGNHa
ff:# paid	-GfKTL
ff:# parte	?Z?MCW
ff:# payment	bDAJLJ
ff:# people	LOMOBa
ff:# per	D>gT0D
ff:# plus	9IfABI
ff:# pm	,DBGZ]
ff:# r	5BUJ@[
ff:# rate	?JFNKg
ff:# receiv	<FEK][
ff:# ref	eI?IH@
ff:# se	^E;MIJ
ff:# si	@UA[XE
ff:# so	UJZK;G
ff:# st	k7JIFA
ff:# std	<K>NIl
ff:# steht	FLFKaC
ff:# t	?E9KAq
ff:# tage	2RLG4k
ff:# tagen	G[6>O[
ff:# tax	ENBOBi
ff:# te	7a:KFa
ff:# th	KCIT=a
ff:# the	UJeKZ.
ff:# this	<KMKUc
ff:# to	XTM=CO
ff:# tot	aU=E1O
ff:# total	;H@L=u
ff:# u	/?Q@VU
ff:# uhr	LKU<d>
ff:# uur	E*@5iI
ff:# van	?B7Z:h
ff:# vat	7AjHH7
ff:# visit	<F_MJK
ff:# vom	FIGAIh
ff:# voor	hIaML1
ff:# week	8IXKUQ
ff:# weken	]N]NN;
ff:# which	6aFa7S
ff:# will	.YLIMT
ff:# with	6]QK7a
ff:# wochen	ELpC@2
ff:# work	;COGW]
ff:# x	N>GGF^
ff:# xx	_HLNI?
ff:# xxx	;KGOIl
ff:# y	3<^ZAN
ff:# year	@LS=QV
ff:# zahlbar	TH=MBe
ff:# zł	^8@B6H
ff:# {x}	_m[DO(
ff:# ¤	WUJC<Y
ff:# ª	NVSE<I
ff:# º	SZ<A-O
ff:# à	;I>HSa
ff:% #	%MEB5r
ff:% .	DMf>;L
ff:% :	;C>NKk
ff:% and	XKbMI9
ff:% by	dMLON=
ff:% fino	EJEK=i
ff:% of	eFWL@;
ff:% off	q?CJ6:
ff:% p	bB8KDK
ff:% per	bKDHJE
ff:% ¤	:J4MKt
ff:% à	aG1MJY
ff:. #	P:UH9Z
ff:. bis	TMFM?Y
ff:. de	BD6HBq
ff:. gracia	b@>FAN
ff:. if	<CNJFY
ff:. m	CL=N=k
ff:. no	7E8I<q
ff:. og	IHGNFb
ff:. please	EOFPNb
ff:. rate	iP@JG0
ff:. the	9JWKC]
ff:. van	AL?MGj
ff:. you	JN@NLf
ff:. ¤	G@a[,K
ff:: #	DMUFbD
ff:: .	KMaM;H
ff:: a	PF<G]W
ff:: dal	AA@L=k
ff:: de	X=%a(_
ff:: die	>X8FaS
ff:: dr	CI;M=o
ff:: du	?E_LDH
ff:: el	Gb@U2P
ff:: hasta	9:@_:a
ff:: il	_Y:A<>
ff:: ja	BFSK>P
ff:: la	N6aB7S
ff:: le	;aU]@8
ff:: m	GHAK@g
ff:: mise	HLIOMa
ff:: mme	EMINJc
ff:: mrs	BKHNIg
ff:: n	GHeGH>
ff:: nil	2BKNMq
ff:: no	Y8jH>>
ff:: non	==aDb:
ff:: none	=E>MFl
ff:: nous	IGbA:H
ff:: on	ID<CBm
ff:: oui	8_AK^B
ff:: paid	cHBL;J
ff:: please	6LC?Ua
ff:: r	=TFE>_
ff:: remplacement	MNINAb
ff:: rosa	HI=NJf
ff:: rose	3LINNx
ff:: rs	>J]KGQ
ff:: s	VI=C?^
ff:: se	>U^KAH
ff:: t	RbFN?@
ff:: the	^BSF5D
ff:: uw	6?WUBZ
ff:: votre	CH<LWa
ff:: wenn	BKaWCB
ff:: yes	bGRJHK
ff:: you	SB9K_F
ff:: your	HK=MUY
ff:: {x}	UQ,GK^
ff:: ¤	VUgCM3
ff:: à	a8RGFE
ff:; de	8=LF3n
ff:; it	?KRLIa
ff:; la	ICQ=QV
ff:; the	bM:M^N
ff:a #	KR]Q%Q
ff:a .	Z3[B7H
ff:a :	DI>K7o
ff:a bill	<=_I9Z
ff:a c	7D?LHk
ff:a carico	B>ALAm
ff:a check	7AUGk3
ff:a copy	QWNG8R
ff:a day	,?OCZR
ff:a fee	QM_O]9
ff:a free	NL6I7i
ff:a further	@MeZD;
ff:a head	;LEL=l
ff:a kettle	ALWL9W
ff:a la	V3eGL>
ff:a las	5c[A^6
ff:a late	cJHNHA
ff:a look	@KiH;?
ff:a los	SF8a?S
ff:a m	CHbKZ>
ff:a member	aILZ1Q
ff:a metà	=D8b>S
ff:a month	NDYV1M
ff:a más	.j0A=O
ff:a mí	g;9HEJ
ff:a new	,7sHD@
ff:a nuestro	cSGKB=
ff:a pagar	:AJNLk
ff:a partir	_2eSW/
ff:a payment	GX6MZQ
ff:a penalty	dKL[:3
ff:a prepayment	ZL<K:^
ff:a quarter	F@QAF]
ff:a questa	EH>L8l
ff:a quiet	kJCKB7
ff:a second	eJ?NHX
ff:a ser	GLkFB7
ff:a short	?MNJSW
ff:a su	4BU9La
ff:a sunday	Xb?KD6
ff:a suo	ZX8F?B
ff:a table	>JDKaB
ff:a tempo	FLAKHb
ff:a thing	==PJFd
ff:a tu	[LXB?C
ff:a un	:EGDMe
ff:a versare	DJDMFb
ff:a very	@K=Z?a
ff:a wait	4JdHAN
ff:a warrant	fK;KEB
ff:a week	2C;H;v
ff:a year	4BDb1_
ff:a {x}	6=9G>t
ff:a ¤	[ROZU;
ff:a été	PD0HWZ
ff:aan de	SH.>gG
ff:aan vast	8HHY]?
ff:aanslagnummer #	FKHNIe
ff:ab .	H9Ia]P
ff:ab dem	NIaMG@
ff:ab {x}	X=S;CT
ff:abgebucht .	1i8FEF
ff:ablauf :	DGFM;l
ff:ablauf {x}	FIDL0u
ff:able to	bIVA8H
ff:ablesung der	FJBLFf
ff:abone dicha	GIIMLa
ff:abonnement #	IEELKh
ff:abono saldo	FLAILd
ff:about it	OY@LDS
ff:about the	0M=EGx
ff:about your	?VEGPZ
ff:about {x}	;J7L<s
ff:about ¤	CHmLL5
ff:abre el	eJALF@
ff:account #	aWEHD>
ff:account .	6aRF?[
ff:account by	;^FOBS
ff:account ending	JZDJ@O
ff:account for	hCMNM:
ff:account is	/B5L?|
ff:account no	@LJONe
ff:account on	4]LI;a
ff:achter de	DBKB=b
ff:addebito diretto	La/=@R
ff:addebito in	?[aDCP
ff:addebito sdd	?ZTJIM
ff:added .	aOKNMB
ff:af .	Cal:9<
ff:af op	<;5CKi
ff:after #	D]4<E^
ff:after .	fBLHT;
ff:after due	gNNNL:
ff:after easter	PZdJC2
ff:after that	W>acQ(
ff:after the	TG@]7U
ff:after {x}	Y>EA2]
ff:afterward .	QM=L@b
ff:again .	W@aE-M
ff:again before	=_eNF4
ff:again by	5?DMIn
ff:agréer monsieur	ULZCY@
ff:ahead .	;FUI;f
ff:al banco	5aY[86
ff:al día	2BI?_L
ff:al mes	FLdYD5
ff:al mese	0QGSST
ff:al {x}	:RKQQW
ff:all .	aLWAZ;
ff:all at	aH<D8O
ff:all day	DLGK:j
ff:all of	^I<J6Y
ff:all paid	=MAMAi
ff:all the	WH2X4Y
ff:alla scadenza	?]aMF?
ff:alle #	B7NCIa
ff:allo sportello	RZaKG8
ff:allzeit gute	FKI@>f
ff:already paid	jIGNI?
ff:als u	W@RB4^
ff:also bis	DIGL>m
ff:altri #	AI@bKL
ff:altro .	CC@HCe
ff:altro anno	HIXW@I
ff:alway .	MMWI@Q
ff:am #	EY<L@b
ff:am .	NI<]ZB
ff:am :	FMGM?l
ff:am on	CEGNFf
ff:am {x}	]8aHPA
ff:amende forfaitaire	aNINHG
ff:amount :	@DMKE^
ff:amount due	a>LESI
ff:amount paid	eKYOM=
ff:amount ¤	8X*H1m
ff:an #	DHEF:j
ff:an .	YIV[Q>
ff:an account	ZBaKG=
ff:an den	CK;KVR
ff:an der	;?_Fa<
ff:an die	b@UP3A
ff:an extra	<HZMER
ff:an hour	;K8J8s
ff:an offence	?MYLa=
ff:and #	Y?3Cj9
ff:and a	^EOTR=
ff:and all	aK8MHa
ff:and bring	9K_L9V
ff:and cost	aN<FQI
ff:and get	?JCL@g
ff:and go	FM@FY_
ff:and have	_MXI9G
ff:and i	KOF_Y;
ff:and i'll	QK=LH]
ff:and includ	NV7J9a
ff:and is	VH5IWW
ff:and it	?HZE2a
ff:and it's	PGba>3
ff:and let	CMeODB
ff:and may	aFL_C9
ff:and noth	:J8JFr
ff:and pay	<FWJ=^
ff:and return	TB5I7^
ff:and send	OGbNEF
ff:and the	[<IHDV
ff:and then	F]?E]G
ff:and there's	AH>a<^
ff:and we	^MDAf@
ff:and we'll	YMLX0P
ff:and will	0WRF3f
ff:and you	UP^5+S
ff:and you'd	>MTVAN
ff:and you'll	?HRDXJ
ff:and your	B?]F[C
ff:and {x}	MT1H:h
ff:and ¤	bL9d?;
ff:anni .	9HaATJ
ff:anno .	8EWQXE
ff:annual #	uCNON,
ff:année .	GCaGBH
ff:another year	:NSR;T
ff:another ¤	iNOOO7
ff:ans .	=E:IOd
ff:ante .	=Ad>XD
ff:ante de	b2DCZH
ff:ante del	b=8OXM
ff:anterior ¤	@JHONf
ff:antrag auf	KKbMFB
ff:any more	GL8LIl
ff:any time	G^@ULP
ff:anyth .	4A1I?{
ff:app .	=SJFYQ
ff:app or	5ATLJk
ff:appli .	GNDMEa
ff:appli for	BN>OGg
ff:apply .	9L8_U[
ff:apply for	LH>F6g
ff:aprè .	KCGMKf
ff:aprè on	aI=D?P
ff:are .	]D8E;g
ff:are clos	QMbBW6
ff:are free	4HQG4e
ff:are no	9GJIFk
ff:are not	_aL@M>
ff:are request	SYSMZ>
ff:are requir	BKDMJg
ff:are still	7HUKDc
ff:are to	?MBNaG
ff:around {x}	4JYLA_
ff:arriv {x}	BLCMAj
ff:art .	*3KVUY
ff:article #	GKHMIb
ff:artikel #	?>DUWW
ff:as a	0F4ZUa
ff:as agre	BN>ONg
ff:as before	IN0MKp
ff:as it	>M@L^U
ff:as reference	hIHNH;
ff:as the	_AMV;G
ff:as usual	SH<LAa
ff:as we	BOdMBC
ff:as well	O?>J8j
ff:as you	TB9CMh
ff:ask for	R<<BZP
ff:ask us	?[;LEZ
ff:asked for	FG:KaW
ff:asunto :	BB:K:t
ff:así que	[@]JFE
ff:at #	PL;MgB
ff:at a	NAQG@Z
ff:at home	CI8KWW
ff:at no	YMXK@G
ff:at noon	=LbN?I
ff:at once	QA2DYY
ff:at your	^=RC1M
ff:at {x}	[K=LEO
ff:at ¤	W@4BRb
ff:attach .	_>>MII
ff:au delà	gFaQ66
ff:au guichet	XBaLG>
ff:au lieu	CMPJ?]
ff:au moin	KKaKb6
ff:au même	FLRZ<T
ff:au plus	N;F<Jd
ff:au {x}	E]E>3a
ff:aucune démarche	6UBJId
ff:auf #	<gWBU<
ff:auf das	]>GMJL
ff:auf den	BCKC4f
ff:auf der	WR]IC?
ff:auf ihr	:E^NIT
ff:auf unbestimmte	>NKb>H
ff:auf unser	h?BKA@
ff:auf verlängerung	MOaNIB
ff:aura lieu	[DXJ=H
ff:aus .	?5G<4k
ff:aus dem	CKLOKc
ff:aus der	L>:F@a
ff:australia day	KNBOFc
ff:auto renew	=C[F<M
ff:automatically .	]=cII9
ff:automatico .	=_]I]6
ff:automatique #	JJ1KKp
ff:automatische incasso	>l8HDA
ff:autre avis	jHDCH8
ff:aux même	HMGFCa
ff:avant le	EZ1AbP
ff:avec le	d8_HV6
ff:avec nos	;G<FZ]
ff:avec un	?MVZEI
ff:avez choisi	SO:LLP
ff:año .	?A;g3R
ff:años .	4@V8[N
ff:b #	HaHE9W
ff:b .	A2YQ-[
ff:back .	X?bZ0=
ff:back by	aYa>3E
ff:back for	DMZD4c
ff:back from	;LTK9_
ff:back in	FKYM:V
ff:back on	XIKG7T
ff:back the	CNaO>L
ff:back to	F>7CPh
ff:back with	WJ[J=I
ff:back ¤	JN>NMe
ff:balance #	I?HKF_
ff:balance :	9E5NNq
ff:balance is	VG@JFa
ff:balance nil	8DHNFh
ff:balance of	iG>MEA
ff:balance on	5FGJaM
ff:balance to	7^LOKN
ff:balance ¤	J=4KBh
ff:banco .	_JVDX:
ff:banco el	=;EKKn
ff:bank .	dHVH;=
ff:bank account	MV:LB^
ff:bank by	EMLOMa
ff:bank holiday	BaELa<
ff:bank transfer	Z:KKFO
ff:bar erhalten	2G>MDr
ff:base #	@J:MEp
ff:basic #	:JHNNf
ff:be #	i9;J@G
ff:be able	aIOA9Q
ff:be at	ZL?LBZ
ff:be back	LKVH0_
ff:be carri	ELXKY;
ff:be collect	DXSM8X
ff:be credit	7L>OCr
ff:be given	7McJBL
ff:be held	^M=M;N
ff:be in	IE3USY
ff:be issu	Oa<NEG
ff:be lodg	^JUL@J
ff:be made	1<aLFe
ff:be off	@NAZ9d
ff:be offer	WNbMA=
ff:be on	6INHaJ
ff:be paid	b>OIc6
ff:be put	aLSMX@
ff:be refund	BL<a;a
ff:be renew	AT^A^;
ff:be seen	;KMJaI
ff:be sent	[aCM:J
ff:be taken	aGMIIF
ff:be there	CG;K[N
ff:be used	BJ>NFk
ff:be with	)C=M5~
ff:beantragen sie	JMaLY?
ff:beantragt werden	>__LK:
ff:because of	AEDMEg
ff:because the	<Lb^H>
ff:because you	=;[FHP
ff:bedrag :	2L7IZT
ff:bedrag ¤	S;@D6Y
ff:been paid	YM6MG]
ff:before .	U>BH9a
ff:before departure	:E>M^L
ff:before that	PHzJ>%
ff:before then	UBZ@2M
ff:before we	@BQK8d
ff:before you	PG:EOZ
ff:before {x}	DW3D=j
ff:begin on	KMQK>U
ff:begin {x}	q@4IFI
ff:begleichen sie	:HIN1q
ff:beglichen .	8HDMLl
ff:behind .	]aFMJ?
ff:behind the	NH<HYQ
ff:bei der	T?7=[Y
ff:bei uns	F<M<;e
ff:beitrag #	_AQB6K
ff:bellen .	i?QJK;
ff:benefit ¤	AK=NKk
ff:bent u	b:KE^<
ff:besoin de	BFVW;]
ff:beste meneer	<F?LEl
ff:besten dank	=KHNJf
ff:betaal je	6FN_;J
ff:betaald .	VJ7CYN
ff:betaalt u	F7:?_[
ff:betaalwijze automatische	7iBMN<
ff:betalen .	R@<FBi
ff:betalen :	a?>MKP
ff:betalen ¤	?DJNGl
ff:betrag #	E;BIFc
ff:betrag :	@HAM@h
ff:betrag eur	rAJMI/
ff:betrag von	@]CNLP
ff:betreft :	AA5J?y
ff:beträgt #	BMa@UI
ff:between #	5F7HfD
ff:between {x}	<^ELEY
ff:bezahlt {x}	=G[LE]
ff:bezwaar maken	f>GJAL
ff:bien à	N?-=V_
ff:bij .	gL;A;E
ff:bij de	[7T6e9
ff:bij ons	a:6H;Z
ff:bij u	AD8J=m
ff:bill .	X28FHX
ff:bill for	HNFNKc
ff:bill to	8a>I@Y
ff:bill will	8M]ONT
ff:bill ¤	fZ8HF<
ff:binnen #	D@XFNR
ff:binnen de	FJ>MaG
ff:bins will	eL=NDE
ff:bis #	?NUX[@
ff:bis :	AD3HDn
ff:bis dahin	h=PK@>
ff:bis spätesten	NNEOJa
ff:bis zum	HJ5]"h
ff:bis {x}	JIF9XW
ff:bitte bis	J49DYa
ff:bitte denken	;MGO@i
ff:bitte die	EY:I[K
ff:bitte nicht	7i4H=O
ff:bitte zahlen	b68K6K
ff:bitte überweisen	i=7GY<
ff:bitten um	b3DDDU
ff:bleibt bis	DFYI@O
ff:bleibt die	V_JJK<
ff:blijft het	PI;UOW
ff:bloccato fino	FGkJa:
ff:bollettino allegato	e@EJBH
ff:bon pour	XI[Ja8
ff:bonne année	;APBXY
ff:book .	?G>JaP
ff:book before	@M9L^a
ff:book by	DJFN:r
ff:both time	=GFNIk
ff:bought {x}	EKCNIh
ff:box #	1B3HB~
ff:brauchen nicht	4hVKF=
ff:bring a	gZ.Y;K
ff:bring glov	HMJLd?
ff:bring it	7JVLAa
ff:bring the	<CB>Nh
ff:bring this	E>JCZN
ff:bring your	G8_FSL
ff:bringen sie	HNZN=R
ff:british gas	eaOJH1
ff:brut #	LLBOMc
ff:brutto #	KKDMLa
ff:buchen wir	5=SAGf
ff:buiten .	@D:IVW
ff:bulletin qr	h@?JH<
ff:buon anno	FJBDbG
ff:bus .	?MEEbF
ff:but the	>JWNa<
ff:by #	:A6IiT
ff:by a	MLe?Y9
ff:by card	d6AHEQ
ff:by cheque	bFWLD@
ff:by direct	O,7JHp
ff:by email	=LLOKd
ff:by friday	fM_NF5
ff:by giving	JNdML>
ff:by itself	:9SE=X
ff:by our	=JZNI_
ff:by phone	W;TG8T
ff:by post	fLEMCA
ff:by the	8PXEL]
ff:by then	uBb?>"
ff:by you	ZABN;a
ff:by your	6iAMCB
ff:by {x}	KO9FNd
ff:c #	:aVC1K
ff:c .	7aQA4S
ff:c c	Ld;DGI
ff:c ¤	GN@OIe
ff:caduca :	EKCNBk
ff:call .	HEYL;T
ff:call to	TB-K]O
ff:call us	^WTER<
ff:can be	/ad9SK
ff:can do	DFaIAO
ff:can keep	9IAOLh
ff:can pay	lCDN<?
ff:can renew	=KJNh3
ff:can take	YWCC:a
ff:can you	S>=M7]
ff:can't be	2EXYa4
ff:can't come	:G9Kj=
ff:can't do	VE[J;Q
ff:can't keep	[D7JG[
ff:can't make	?J8MKd
ff:can't manage	^E@NHN
ff:can't renew	NKeIL>
ff:cancel .	?gQTS0
ff:cancel by	@_DFe8
ff:cancel with	NKAJMa
ff:cancel your	JNVN^?
ff:cancell .	iG2AJB
ff:cancell on	9?FNLi
ff:cannot be	BJ_KX?
ff:canone #	@CWUCP
ff:card .	b6M?;O
ff:card :	dWDHC6
ff:card and	K@^E7M
ff:card ending	D:N[ZH
ff:card on	46XF7k
ff:card or	d>aJ:8
ff:card you	=]9E<k
ff:cargará en	=E>HKj
ff:cargo a	9ZTBEX
ff:cargo abono	FLAILd
ff:carnevale :	UJJKa;
ff:carri forward	9EMMJi
ff:carri on	_;D5H]
ff:carri over	;GOJXU
ff:carry on	E@UZ<N
ff:carta .	BCDX?a
ff:carte .	>SaIGD
ff:carte le	FGM^;P
ff:cas de	YNL?1X
ff:case .	MM?NLc
ff:cash .	bGC;QI
ff:cash in	TXYKG?
ff:cash or	^>:JON
ff:caso di	XZCDY=
ff:ce délai	QAQVY5
ff:ce jour	BHB[>[
ff:ce montant	<VCMIW
ff:cent .	?JQLC_
ff:certificate is	<JQJXQ
ff:certify that	DJ;KAo
ff:cette date	LBV]4E
ff:chang .	DJaKIG
ff:change the	7LMOGi
ff:chaque mois	BYT_G:
ff:charg #	[K?MCO
ff:charg .	F@KI@a
ff:charg on	FGANLd
ff:charg {x}	IKdNN<
ff:charg ¤	OHFKAa
ff:charge #	0_J=1W
ff:charge .	E5O@aS
ff:charge and	bDSa>>
ff:charge for	NG?LHf
ff:charge of	^JCK=R
ff:charge rise	fMOOO=
ff:charge {x}	_JZNM<
ff:charge ¤	38KR9c
ff:che il	:GDAeL
ff:che si	EKQL3f
ff:check #	5EIKHl
ff:check .	fECH<J
ff:check in	BI?Lf;
ff:check up	IG=K_E
ff:chequ to	pGKMC1
ff:chez vous	MI=W@_
ff:chf #	4K]M9X
ff:chi non	a]aD<*
ff:choisi le	gL7JJA
ff:choose a	LMgMM8
ff:chèque à	iGDHa0
ff:chère cliente	GGDLHb
ff:chère madame	FKINLb
ff:ci joint	AEcKJR
ff:ci scusiamo	9HQK;j
ff:clas :	cG<L@E
ff:clear .	gK?L>J
ff:clear fund	;J9MUg
ff:client #	GKCIIe
ff:client :	?LKNKf
ff:cliente #	=b8KDK
ff:cliente :	9;ZGBW
ff:clos #	;HBM8n
ff:clos .	BKBMJg
ff:clos balance	GMBMHf
ff:clos for	PH9J7]
ff:clos on	QGAJh7
ff:clos {x}	o2ZFM2
ff:co #	9CcMJB
ff:code #	eH@KA@
ff:code de	@aKTFK
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>IAFJg
ff:come back	:HWFYF
ff:come da	cDUJ==
ff:come in	aNOMi0
ff:come off	NHOg;?
ff:come on	<LTK9e
ff:come out	II3J<o
ff:come prima	?E8:6n
ff:come sempre	D?8F<n
ff:come to	UY@I5U
ff:como muy	@AdEGJ
ff:compri .	<KaIc;
ff:compte .	;QCI;c
ff:compter du	BMJNLb
ff:con #	SIZS6G
ff:con bonifico	cCINL?
ff:con cargo	4fRHIP
ff:con el	I5iODF
ff:con este	gBGKJ;
ff:con i	RF9Fe@
ff:con il	W6CEYU
ff:con la	Q[XJR<
ff:con las	KJDMcC
ff:con los	]IPF?I
ff:con normalidad	KMCLGd
ff:con nosotro	WJ2aJW
ff:con tarjeta	EK&D8m
ff:con un	6Ba?TG
ff:concepto cargo	FLAILd
ff:concerne :	IJFNKd
ff:confirm that	FL@LKb
ff:conformément à	[[>EJN
ff:consommation #	?IHNKh
ff:consumo #	IL?NJc
ff:consumption #	INHOJc
ff:copy of	;aPLCQ
ff:cordiale saluto	@BD[SM
ff:cordiali saluti	8@TaZD
ff:corte a	pFKMN1
ff:cosa succede	@DeE@B
ff:cost .	D<ZLFd
ff:cost noth	5I6_RV
ff:cost you	YUNZE:
ff:cost ¤	KL.QY_
ff:could you	aE?M>M
ff:count .	KLZV<C
ff:coupon à	LNDO=i
ff:cover ends	aLEOJK
ff:cover the	_@<KGQ
ff:credit on	8N=LCj
ff:credit to	9L?ODp
ff:credito ¤	KLINLa
ff:cuenta de	aE3I<T
ff:cuota #	t*:@>@
ff:cuota de	SBZC<O
ff:d #	HL?M@k
ff:d .	NE3I6d
ff:d'ici au	<HaMYA
ff:d'ici le	7C3HT]
ff:d'ici là	:IM=YP
ff:d'un an	@AZICV
ff:da .	^LBIW@
ff:da noi	@TYD;T
ff:da pagare	J>8IY[
ff:da sola	6ZAGH]
ff:da solo	@Bc]3@
ff:da un	_GYNM>
ff:daarna gaat	XDa6U/
ff:damit ist	@HKOMa
ff:dan ?	@;lG<5
ff:dan de	CD6J?n
ff:dan niet	=B^Ed2
ff:dan zetten	[KK^=7
ff:danach ist	9CU]?G
ff:danach wird	[KaHF7
ff:dank !	m3:HB;
ff:dank .	>MMONb
ff:dank für	@ILKEe
ff:danke für	FWXK@N
ff:dankend erhalten	<=FJAj
ff:dann #	VEZ<DL
ff:dans la	XBaHZ2
ff:dans le	TM>IAd
ff:dans les	5JDLFo
ff:dans votre	8WTCVQ
ff:das geld	KC8CXX
ff:das nicht	T@6D^R
ff:dat is	D?GNKh
ff:dat je	E@ZF[M
ff:dat kan	MI;L.d
ff:dat niet	^CB>ZR
ff:dat u	a<OQPE
ff:data di	Q@@IIa
ff:date .	QDaB]8
ff:date :	NA?E_M
ff:date de	^?9@>a
ff:date for	6KCKWW
ff:date of	MI@I8g
ff:date payable	DKNNNa
ff:date with	aOLOKA
ff:date {x}	49:HSu
ff:dated {x}	LJ4IAn
ff:day .	GZGa^:
ff:day :	VJFG@Z
ff:day after	GJjI?C
ff:day and	GAWH4X
ff:day before	IMFODd
ff:day for	RHPI;[
ff:day is	DLANEg
ff:day of	BEHK<c
ff:day weekend	d?HKAF
ff:day {x}	=EQH5a
ff:days .	:]U_RD
ff:days after	WJFY@S
ff:days and	8BTIUU
ff:days before	@?HK:e
ff:days beforehand	JSdCL>
ff:days notice	<Vf[?:
ff:days of	PBSaKE
ff:days so	^K9HS[
ff:days ¤	ZD2M;d
ff:de #	Ea?XJQ
ff:de ahí	>K_ZB8
ff:de anticipación	DFeKHA
ff:de app	c=_H(I
ff:de baja	FU7H4e
ff:de balie	??CJCj
ff:de clas	^B;HEM
ff:de cobranza	ZF8D9^
ff:de cuenta	jGEFA9
ff:de dag	JLBNFc
ff:de deurwaarder	WG=KEW
ff:de deux	>GOL?g
ff:de devolución	H9_LGM
ff:de diciembre	aB9MGN
ff:de eerste	d=TW7:
ff:de enero	3E4@Cs
ff:de ese	LBVU;N
ff:de factuur	S?HJ?V
ff:de garantía	]]9EVC
ff:de huur	FGOHBa
ff:de la	K:OSQS
ff:de lo	bE7=a8
ff:de los	?D]@]=
ff:de navidad	^@FLEP
ff:de ne	9c<JFQ
ff:de nieuwe	AESd]4
ff:de no	bEJ?b/
ff:de nota	IECLEg
ff:de nous	NaFD7Y
ff:de nuevo	bCSB7I
ff:de pago	]a@>8>
ff:de plus	BG?PEc
ff:de premie	CX3P;f
ff:de printemp	?FbIV?
ff:de prélèvement	QO<II_
ff:de retard	b<GMIF
ff:de règlement	FbAMJ:
ff:de résiliation	DGhIL>
ff:de siempre	3BXFAZ
ff:de su	OWaD;D
ff:de séjour	aMINME
ff:de un	HV@KJa
ff:de usted	HHLEi9
ff:de vencimiento	DLEMLf
ff:de verser	?IGMBj
ff:de votre	>XYGFO
ff:de vous	4aVUa0
ff:de {x}	<8AWCh
ff:de ¤	R<lA@7
ff:dear mr	/<GD7l
ff:dear mrs	@H9JAo
ff:dear parent	CKALCk
ff:dear sir	BHQJ@Z
ff:debe haber	LMHNm1
ff:debit .	N?GMFc
ff:debit on	UWcLE<
ff:debit so	Q9BLJa
ff:declaración de	6A<]>f
ff:del #	cPUM6;
ff:del ascensor	4gCF>D
ff:del condominio	h=EIA;
ff:del {x}	RHC=Db
ff:delinquent after	oKMNO4
ff:delivery to	aOPOP?
ff:della presente	?KCMFh
ff:dem {x}	FCZK@P
ff:demeure de	AHJNLd
ff:den antrag	LMdMH?
ff:den betrag	AGMZ=b
ff:den vertrag	fL@GG?
ff:den {x}	8EaGCO
ff:denken sie	8_FO?P
ff:department of	<KWJ]L
ff:departure .	:E>M^L
ff:deposit of	9H;M_L
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	SZ=I@T
ff:der beitrag	Ua/?BP
ff:der rückseite	ZSSKH@
ff:der unterricht	DIMa5X
ff:der vertrag	3CWZ9N
ff:der vorstand	TM@KXF
ff:dernier jour	FC>E>i
ff:dernier paiement	iMKLK9
ff:derrama del	4gCF>D
ff:desde el	^EBS1P
ff:despué de	D[T[D@
ff:deux ans	GHCKEe
ff:deux mois	FZj=6<
ff:deve fare	;SDSJa
ff:devengado #	;GRLBZ
ff:devolución #	I:_LGL
ff:deze brief	NXN=PN
ff:deze factuur	HGLOMa
ff:dhr .	IKDOJb
ff:di #	Q8]<IJ
ff:di non	<H;aXS
ff:di pagamento	OW=MIM
ff:di preavviso	AGoB:>
ff:di un	GLZ>@U
ff:di una	aGaLI8
ff:di via	MCMF-d
ff:di {x}	7?=DUT
ff:di ¤	7DEB^O
ff:dice nada	@BgU=B
ff:dicha cantidad	GIIMKa
ff:did you	EIZN_@
ff:die #	DZ@UJP
ff:die beträge	aV?HC:
ff:die dag	WGaAV=
ff:die erste	DJME<a
ff:die gebühr	TEe>==
ff:die krippe	JMLOHa
ff:die lieferung	N;>F6a
ff:die miete	@A@EGi
ff:die neue	UL^SB4
ff:die planung	FLFKaC
ff:die rechnung	HQLD9a
ff:diese rechnung	5XDI/j
ff:diesem tag	CFQAcC
ff:diez días	IKaMHF
ff:dikke kus	BK@EZN
ff:direct debit	=z(Q5I
ff:direct deposit	AGEMKf
ff:discount ¤	@G>MNh
ff:disdetta :	JHpFL2
ff:disdetta entro	BOC=:d
ff:distinti saluti	RLa;G?
ff:dit bedrag	=_GMLH
ff:dit jaar	DU?DBb
ff:dix ans	QF=J>^
ff:dl #	DG@MDi
ff:do #	OIRZ:R
ff:do .	_2FEBX
ff:do a	=>QKJa
ff:do anyth	4OCF>g
ff:do it	RBcH5F
ff:do not	*WA<Tk
ff:do noth	:FaY=K
ff:do the	YHR]:<
ff:do {x}	5:5]H[
ff:dodici mesi	?HG^RH
ff:doen .	;38GHu
ff:doen ?	FGGMFc
ff:does not	+Ta]4W
ff:doet u	UEVAZ>
ff:domiciliación bancaria	1hMHLB
ff:domiciliado en	9hOMK2
ff:don't have	-aKAOZ
ff:don't hear	NKCaGT
ff:don't need	8?AI:m
ff:don't want	^F3I]F
ff:donc pas	@GHNNd
ff:donderdag {x}	=GBK8n
ff:done !	<MCIRa
ff:done .	[K5D]N
ff:door .	P6.YIe
ff:dopo la	gI@Ga5
ff:dos mese	<DLVYM
ff:dossier #	<C>MIk
ff:douze mois	EDKU?[
ff:down .	;MdNDH
ff:dr .	3EAG3y
ff:drei monate	HGb>CI
ff:drie maanden	3Vb81L
ff:driver will	ANBOHf
ff:du code	Da;UGX
ff:du jour	KM?LbG
ff:du parc	L^:J@Q
ff:du {x}	T@NN5Z
ff:due .	VG7j?;
ff:due :	BELIAi
ff:due by	5JINKp
ff:due date	>@SI]O
ff:due for	=K=MAo
ff:due giorni	CM6F5r
ff:due mesi	_B^?7=
ff:due {x}	a:9FUI
ff:due ¤	a<QGRD
ff:duración #	KLFNJd
ff:during the	<NN[BV
ff:dus niet	8WDJEa
ff:dès le	VEGPZ?
ff:débit crédit	HKALJe
ff:défaut de	_I_JK<
ff:délai de	=GUK=a
ff:délai il	@N=Ee?
ff:démarche à	6UBJId
ff:día .	VRVZ2K
ff:día de	<B6H@r
ff:días .	==^X=L
ff:días ante	?>Y>a?
ff:días de	VFV?[D
ff:e #	_AQG?G
ff:e .	<BYL@^
ff:e ci	GMYM8Q
ff:e il	SOZ:4N
ff:e la	ZI>F]B
ff:e mail	>XTG3a
ff:e non	A?SZPL
ff:e poi	QVAI^@
ff:e se	VK7E]G
ff:e si	^I8DDS
ff:e transfer	BICM;f
ff:e {x}	@GINIc
ff:each .	<MKOWQ
ff:each month	o>I<AN
ff:each time	R@_J4T
ff:een jaar	Q@R],M
ff:een paar	HLCIIb
ff:eens met	A[F@YP
ff:eigen risico	>VNIHZ
ff:ein .	PeJ=1I
ff:ein jahr	<CKP4_
ff:ein neuer	@Aa;FO
ff:ein sepa	IV=KET
ff:ein weiter	?BZZAB
ff:eind maart	LNGOCd
ff:einddatum {x}	IJCK@i
ff:eindigt op	aX=Ja0
ff:eine monat	fC<H>J
ff:eine verlängerung	@KaDJR
ff:einem monat	DHaAGJ
ff:einen neuen	GGjG>E
ff:eingezogen .	6eBCGT
ff:el #	TOdPY0
ff:el ascensor	R^;J:V
ff:el banco	bOTB<=
ff:el contrato	ZLO<NP
ff:el día	[O7H:Z
ff:el equipo	AHU=8a
ff:el nuevo	:FGKYS
ff:el pago	S<NBAX
ff:el primer	^@PKEH
ff:el próximo	9D^IBU
ff:el recibo	_1I<PI
ff:elle est	1EKYYX
ff:emissione {x}	aFIHGE
ff:en #	2hE9WH
ff:en cas	W[G=[?
ff:en casa	>D<Ho1
ff:en charge	Y97LHS
ff:en cour	8WJaV=
ff:en cualquier	Y=dKGD
ff:en cuenta	4aNHJV
ff:en dan	K4cD2M
ff:en de	S:gF1?
ff:en demeure	KB@KHa
ff:en dos	Y8CKGZ
ff:en el	U"DNYM
ff:en la	IDP99f
ff:en las	:TDKC_
ff:en ligne	I=eF:L
ff:en met	Qa2B6Y
ff:en ordre	QI?K<[
ff:en place	N]8GSD
ff:en recepción	VEB]a:
ff:en su	)aPY6Q
ff:en tres	WB<?QW
ff:en un	V?N@c@
ff:en une	UFaMKB
ff:en {x}	JHQMaC
ff:enclos .	PI]Q>F
ff:end of	L;ON5a
ff:ended {x}	IMINLa
ff:endet auf	:jDHE>
ff:endet mit	?c;HGP
ff:ends :	KNJOAf
ff:ends on	_D0De?
ff:ends {x}	:BND@a
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMIQ
ff:entonc no	6>X?5g
ff:entro #	RRNa;J
ff:entro e	:GUJ]F
ff:entro il	TL8;bP
ff:entro {x}	5OL>Q_
ff:entrée libre	HN;J=i
ff:er een	MH>_;U
ff:er nicht	DDZ=QN
ff:er verlängert	JHaFIH
ff:erhalten .	9E>G>o
ff:erhalten am	WIfNH9
ff:erhalten sie	?S?KaN
ff:erheben .	JKJJGa
ff:es #	RaTJC9
ff:es de	9XiH;8
ff:es el	4ZQ>6a
ff:es ist	E@AJJe
ff:es liegt	[ZDMH6
ff:es nicht	:C:@7n
ff:es wird	KKCLj:
ff:esa fecha	QWbWG:
ff:escrito hasta	BU9JGe
ff:ese día	E5iODD
ff:est due	aH:fC3
ff:est en	-a6a2]
ff:est reconduit	DAc^@4
ff:est à	]2;>OY
ff:este documento	jMQMM4
ff:estimado sr	ILANNb
ff:et de	?JTKE_
ff:et la	[CQ;@U
ff:et le	aAgE=:
ff:et les	jJLB:J
ff:et on	<U9^DT
ff:et rien	>CN;:f
ff:et signature	KMaM^8
ff:et votre	7<KIEm
ff:et vous	DX?[a9
ff:et à	a;6_EK
ff:eur #	l?9HUB
ff:eur bis	aKFKBE
ff:euro #	V3^D2M
ff:euro .	H;5aYO
ff:euro al	?EGNUZ
ff:even if	<MGV5k
ff:excl .	KMiMB<
ff:exigible le	ELINMa
ff:exit fee	>GaJJI
ff:expir :	GJ@JGj
ff:expir on	[J8KUa
ff:expir {x}	:T,IfJ
ff:expiration date	ENENHi
ff:expiry date	?GCLFk
ff:expiry {x}	?JMKIa
ff:extend by	CML?Da
ff:extend it	HNaMGB
ff:extension #	WaSMI;
ff:f #	X<JJ@T
ff:f .	SI8IK[
ff:facture du	?EGMHj
ff:factuur #	JGDKDc
ff:faire .	:R:U@a
ff:fait à	DKdLFA
ff:fall away	4JcLIe
ff:fall due	cJ?GFF
ff:fam .	DGIMFd
ff:famili who	eJZL=8
ff:fare nulla	@Z@X9X
ff:fase #	ILIOKb
ff:faute de	GK@LJe
ff:favor :	[>DMCS
ff:fecha concepto	EL@IJf
ff:fecha de	K<HC?a
ff:fecha límite	ACFMLi
ff:fee #	>HLLDd
ff:fee .	I]-aKa
ff:fee :	GL:Lh?
ff:fee is	bK,T7X
ff:fee of	h@IIa:
ff:fee rs	_MOM^<
ff:fee ¤	)@aD-a
ff:fees .	XH=M_:
ff:fermé le	ENDFdA
ff:festgesetzt werden	@LBMaP
ff:fibre #	?JHNLj
ff:file .	aJOMa>
ff:fill a	AK:MCl
ff:fill in	?HLK1i
ff:fin de	@EIDCl
ff:fin le	]I@JES
ff:fin {x}	KMGNKa
ff:final #	@F>L_N
ff:final notice	BE7L@o
ff:finanzamt kiel	S;8Fa5
ff:fine .	=IK[:e
ff:fine of	^GPL@J
ff:fine ¤	:K?MCp
ff:finish {x}	?I_JAI
ff:fino a	N?RF9_
ff:first .	ZG=LYG
ff:first day	8JPJaJ
ff:first of	bD]LD6
ff:first on	aDQMGH
ff:first one	dL^NH6
ff:first payment	>KdOIC
ff:first ¤	GMYA@W
ff:fissata per	GX[NH>
ff:five minut	GNOLd;
ff:five year	=JXJ@U
ff:fixed rate	9D?JFr
ff:flat #	VG=IaD
ff:fois le	fSCKH9
ff:for .	dK3LCU
ff:for :	9MYNEP
ff:for a	D7VgS>
ff:for another	5IO^FM
ff:for being	aHLNBG
ff:for free	BL@MCf
ff:for information	7I[KCU
ff:for it	.HHIPb
ff:for more	@K;HXZ
ff:for one	>IIIS[
ff:for payment	3LLNJn
ff:for renewal	AK?LAh
ff:for that	MIYH:N
ff:for the	@XS]e5
ff:for this	cDCKET
ff:for those	ALGNCg
ff:for three	GM9LEm
ff:for two	DFhJQ;
ff:for up	EZCL?a
ff:for which	aL_LA;
ff:for you	ZZA=UM
ff:for your	VAE??a
ff:for {x}	=D9JYa
ff:for ¤	O?oC8=
ff:forfait journalier	NM@OMe
ff:form back	hNJN?@
ff:form by	9MQJKa
ff:form to	SLAOEa
ff:form you	2MCNFq
ff:forma de	=hMFJ9
ff:fr #	^W<MIM
ff:fr .	SYRV"M
ff:fr {x}	,5U5f@
ff:frai de	;@SHXW
ff:free entry	@KYMAV
ff:free for	<J8^Ic
ff:free of	J?R[PN
ff:fresh water	GNBNJi
ff:freundliche grüsse	XH]N9E
ff:freundlichen grüßen	T^>L>N
ff:fri {x}	?F:GVX
ff:friday {x}	hG[H<:
ff:frist von	?EOBSW
ff:from #	8I[H4T
ff:from :	GM>NIg
ff:from mr	FMENJa
ff:from the	a8QCa>
ff:from then	AFMj4E
ff:from you	P@E[ZK
ff:from your	9>QB7d
ff:from {x}	OSN:OR
ff:from ¤	)BTGYT
ff:front desk	IXcX83
ff:full amount	bICMY>
ff:full year	RJ?R>[
ff:fund .	UBLH_8
ff:fund hour	8KCNKh
ff:fund ¤	4L>NLp
ff:further #	MNfLN=
ff:fällig .	aIALFF
ff:fällig am	aG7LHP
ff:fällig {x}	7BGLIm
ff:fälligkeitstag :	DJMLHc
ff:für #	4>_JZN
ff:für das	;GQG<f
ff:für die	3Ra5/W
ff:für ein	CILB?_
ff:für ihre	D7CHJe
ff:g .	TaUE<I
ff:gaat het	ZHIQ[1
ff:gaat niet	G23?At
ff:garantía .	U];JZ>
ff:gas #	IHHLGb
ff:gas bill	eaOJH1
ff:gasto de	H9_LGM
ff:gate code	aIGNLB
ff:gate on	NO@NI]
ff:gb #	FCDMKj
ff:geachte heer	EJBNIe
ff:geachte mevrouw	HLHNJc
ff:geben sie	X?8KTY
ff:geben wir	gD:G<K
ff:gebühr #	:EaFUD
ff:geehrte frau	DH@LDh
ff:geehrter herr	AH@KEi
ff:geen zin	DeVLC:
ff:geht es	BEL?Ca
ff:gekündigt wird	HBP?DZ
ff:geld nicht	SH?HGU
ff:geldig tot	BEKLGc
ff:gentile cliente	>Z>MKS
ff:gentile signora	BD<KDi
ff:gesamt #	n>9KE=
ff:gesamtbetrag #	p4:LG5
ff:geschlossen .	^RCa@:
ff:gestructureerde mededel	dFHJC>
ff:get a	^EZK=F
ff:get in	JN?OLf
ff:get it	LJW<MP
ff:get on	=FLNJg
ff:gibt es	;IODK[
ff:gilt als	fJbLL4
ff:giorni .	NRMV;T
ff:giorni dalla	S:8Y@_
ff:giorni di	RcaF@1
ff:giorni prima	EGfFAE
ff:giorno .	2@eLKK
ff:give it	8]_H=F
ff:give us	EKkKB<
ff:give you	HM;NEh
ff:given .	:KTLEZ
ff:given {x}	INANIf
ff:go .	;DYHA]
ff:go ahead	;LCNJf
ff:go back	UGGI=X
ff:go on	W>ZA6K
ff:go out	U>3IdE
ff:go to	aIEI6V
ff:go up	/^ELaP
ff:goes back	VLQM^@
ff:goes on	O?Y_'C
ff:goes to	[>Z.PE
ff:goes up	CAIIEj
ff:good until	QY^J@:
ff:grace .	_KHLN:
ff:gracia !	f3.B;T
ff:gracia por	Q?VMDU
ff:grazie !	h66EBI
ff:gute fahrt	aIEF<X
ff:guten tag	=DOK>c
ff:gültig bis	==bD3K
ff:h #	N2+?S_
ff:h .	daUIa'
ff:h et	DL5XWP
ff:h à	XC;JZI
ff:habe ich	c=?EDR
ff:haben sie	;LW<]F
ff:haben wir	NC*Y2l
ff:hace falta	8[^HBE
ff:hacer nada	6eGC;T
ff:had enough	?XQMIQ
ff:had from	>M9N_L
ff:half of	KI@N_J
ff:hand in	TMFN=Z
ff:hand over	kLBH;8
ff:hartelijk dank	f:=IEA
ff:hartelijke groet	;GbX5E
ff:has a	2G7HAt
ff:has been	DTDDIb
ff:has not	QLC[@T
ff:hast du	=U>G;h
ff:hasta :	?O8MCj
ff:hasta el	=_@3[Q
ff:hasta entonc	CDeG<D
ff:hasta las	KG0M[Y
ff:hasta {x}	M77a8^
ff:have a	J>VD1_
ff:have been	YH3DaH
ff:have it	:AcIXB
ff:have no	LKdMM>
ff:have not	jNOPO7
ff:have noth	6I[MHd
ff:have the	V=cEPA
ff:have to	=_OHTM
ff:have until	9g5FIF
ff:have your	W=[I_;
ff:have ¤	@EAOKg
ff:he's coming	FMDMDb
ff:health form	QM?N8X
ff:hear from	ECF]d=
ff:hear noth	YBBVa4
ff:hebben wij	FE;K]N
ff:hebt u	9_kGD2
ff:held #	>HbNKF
ff:help .	RLdL@B
ff:here by	CMGGaD
ff:herzliche grüße	5;S>aF
ff:het bedrag	85FL?u
ff:het betalingskenmerk	__HA;:
ff:het contract	[H]D^0
ff:het niet	YXaB.?
ff:het nieuwe	DE:IT_
ff:heur #	]J>NLK
ff:heure .	<K9DeD
ff:him a	aL5H>S
ff:hoeft niet	%KCK.r
ff:hoeft ons	aCFKKI
ff:hoeft zelf	;cJNJ@
ff:hold the	aG@NIE
ff:holiday the	8bLMII
ff:home .	KE>NFd
ff:home and	INSMg3
ff:home {x}	[LGM>T
ff:hon .	gEUFG7
ff:hora :	;?6BaI
ff:hora del	MK9OJl
ff:houden .	8ZTe71
ff:hour #	UD5LGc
ff:hour .	>MYN>_
ff:house .	RIaK>J
ff:how you	;_LNIL
ff:how your	6_AHRJ
ff:hrs #	CLIOOb
ff:hrs ¤	AJ<LIi
ff:i #	<CUEEV
ff:i .	[@QI9U
ff:i migliori	>J<GfC
ff:i shall	[NL>a:
ff:i'm afraid	:I[_4P
ff:i'm sorry	BNRKFa
ff:id .	ZGXFW?
ff:if it	J8K<WY
ff:if it's	[UU?6K
ff:if not	^HGK@Q
ff:if paid	pDZMH%
ff:if that	Na4HLQ
ff:if the	jBMDK<
ff:if this	lH6H6C
ff:if we	j?:]Y8
ff:if you	VGeMK;
ff:if you'd	;aPCRO
ff:if you're	ROE@NU
ff:if your	JbJA5T
ff:ihr vertrag	EG<D>g
ff:ihre rechnung	<CILm3
ff:ihrem konto	,o>HE?
ff:il bollettino	a:NMEJ
ff:il canone	YBE[V=
ff:il comandante	FNDFDb
ff:il est	?CRS9X
ff:il medico	IGRJ?[
ff:il ne	AHlH^2
ff:il numero	BHWHa<
ff:il premio	;KSA7_
ff:il presidente	=Ba>WA
ff:il prezzo	AHdG@F
ff:il repart	@UTEZC
ff:il repartira	EOGIa@
ff:il rinnovo	^FaE<5
ff:il se	FFGGFa
ff:il sera	>H@VEe
ff:il sollecito	ELKOKa
ff:il suo	L;?;3i
ff:il tuo	FL;[MO
ff:il vous	@RVJ7a
ff:il y	?U;LbO
ff:il {x}	HN/FjP
ff:im monat	:LMaBK
ff:importe #	?H@NIf
ff:importe :	DLEMFg
ff:importo #	g=8LK>
ff:importo :	_M;C9N
ff:importo ¤	4VPH;U
ff:in #	4<9E3{
ff:in .	A9FRfH
ff:in a	NHa=2S
ff:in advance	6JS[DQ
ff:in an	BMaKLO
ff:in any	VBSM@T
ff:in arrear	c]>MH9
ff:in by	aDOKW:
ff:in casa	BD>Hl9
ff:in cash	aMXB5:
ff:in caso	[ZBCW=
ff:in clear	HN=MX[
ff:in conto	Pc<JI4
ff:in corso	CYKD?S
ff:in de	N56aZG
ff:in den	UAMBc@
ff:in der	_C;KaF
ff:in die	ND[D:R
ff:in difetto	nL8DC:
ff:in een	OL>MTa
ff:in for	@IBa7[
ff:in force	SX5K8R
ff:in full	*;7PSs
ff:in het	IEJK=_
ff:in it	cJRIA:
ff:in mancanza	ZLSa:;
ff:in march	FKfJ^5
ff:in mora	EJEMJa
ff:in my	:K>K;n
ff:in one	gEQFC:
ff:in open	BI?Lf;
ff:in our	1DUJ=_
ff:in segreteria	:B_JCa
ff:in solidarity	IK<FWS
ff:in the	HbT=CM
ff:in three	FIKOJa
ff:in time	:JQNAb
ff:in two	3VTM@[
ff:in writ	6]FFXS
ff:in your	RK=^WG
ff:incl .	YF9IER
ff:includ .	;abHRA
ff:includ {x}	NW8J:_
ff:information .	7I8LDr
ff:ingreso en	g/BLJI
ff:inkl .	@FWIDT
ff:innerhalb eine	cJFHD=
ff:innerhalb von	6C5DPl
ff:innert #	S]FLX>
ff:inspection due	LMDMKa
ff:installment ¤	eOOPO;
ff:instalment #	V=DLMO
ff:instalment due	EMIMNc
ff:instalment {x}	I>JNM]
ff:instead .	=JXK<b
ff:instead of	LNjMN8
ff:insurance payment	DHMNLa
ff:insurance ¤	INaOMC
ff:insurer has	AJCNIi
ff:interes .	YN7I@a
ff:interest #	PK9KKb
ff:interest .	.IXaC[
ff:interest at	MBaJJ@
ff:interest is	aI?JAR
ff:into a	;EbLLO
ff:into issue	CMXa@?
ff:into your	8G?KYb
ff:invoice #	BHJMHd
ff:invoice .	-APIm7
ff:is #	]^;@KE
ff:is .	ZT9NSK
ff:is a	1W8Y2h
ff:is added	dHQIH?
ff:is an	HKXK_=
ff:is attach	1J?KKr
ff:is charg	PabNM:
ff:is clos	;JBLX^
ff:is coming	@KGY_F
ff:is de	=D?LBn
ff:is due	ZK[ZW8
ff:is een	:C^E;T
ff:is fine	gOI[78
ff:is for	TH5G9c
ff:is free	9KIJQ^
ff:is gesloten	ZJPcA8
ff:is good	<b7M?Q
ff:is in	Y<7LWL
ff:is left	DKa@[C
ff:is made	NG@JF]
ff:is need	JM6KCe
ff:is niet	>9ZKCa
ff:is no	==V;SW
ff:is not	<>_T-]
ff:is noth	8VGJWZ
ff:is now	X7KIAR
ff:is off	c:aJY0
ff:is on	,Wb7PT
ff:is op	XW3C8]
ff:is over	]JR]B<
ff:is owed	98YJZM
ff:is paid	cG.I@[
ff:is payable	[;8N0i
ff:is requir	AALMLb
ff:is still	d;_I^/
ff:is taken	XN6WG]
ff:is the	+J_I7S
ff:is then	0LhHEG
ff:is unpaid	KLINGb
ff:is up	aJ_KI;
ff:is valid	IJSI9U
ff:is your	<HN^XK
ff:is {x}	V:FFG[
ff:is ¤	WDU;5V
ff:issu on	HL>N@i
ff:issue #	@GSa=I
ff:ist .	M>LB]I
ff:ist ab	ALHVa9
ff:ist am	QZ4[[<
ff:ist bezahlt	?KEMGe
ff:ist bis	WD8>;Z
ff:ist der	LAEea3
ff:ist die	QK>d@E
ff:ist nicht	<>VI@a
ff:it #	aeEFH'
ff:it .	IEXH.[
ff:it ?	c<MI;J
ff:it a	5]<MF]
ff:it again	>GfN=D
ff:it and	^]EYD9
ff:it at	GKELHa
ff:it back	DZbC7H
ff:it before	Z?UM?L
ff:it by	J=FJT_
ff:it cost	AGbZAH
ff:it does	:JaI9_
ff:it ends	OOeIW9
ff:it for	<>RH;]
ff:it goes	T>T3YE
ff:it has	[I:J;e
ff:it in	DTJ@SW
ff:it is	_L]2:K
ff:it isn't	MDKK>[
ff:it last	BL=M=k
ff:it may	8EPLCb
ff:it out	NH:a<Z
ff:it renew	FH86;o
ff:it ring	_C;MaA
ff:it runs	KN_SM:
ff:it the	CL6@kH
ff:it then	6EA]Fa
ff:it to	VCeF8B
ff:it up	aIEMLJ
ff:it will	)CDF9q
ff:it with	_CMH[9
ff:it without	FKaNBG
ff:it won't	Y?lKI9
ff:it yourself	^=LNCN
ff:it {x}	;I_OLZ
ff:it's your	:[aJBE
ff:it's ¤	8JRT<T
ff:item #	>XYKCL
ff:its mot	KNFNEb
ff:itself .	X5IH>X
ff:iva #	RW<JDO
ff:iva .	CY^@LF
ff:j .	d>]G5=
ff:jaar .	YN]F?D
ff:jaar verlengd	G@YODO
ff:jaar ¤	GL1GKo
ff:jahr .	7D]T;K
ff:jahr weiter	JN0]Fd
ff:jahren .	9F@[NX
ff:je #	HX7K;f
ff:je de	;XLd=3
ff:je hoeft	<GBVDe
ff:je monat	ZOAL];
ff:je ne	XD@H>[
ff:je nieuwe	9W<XCQ
ff:je pas	MLDNGc
ff:je reken	ILPK9a
ff:je t'embrasse	LMENGb
ff:je vous	=HEGDf
ff:joint .	m@VEF0
ff:jour .	U89RFb
ff:jour avant	MMYKa;
ff:jour de	SK=JCc
ff:jour là	VNG_F?
ff:journalier #	NM@OMe
ff:k #	:BTLB[
ff:k .	bUQH[-
ff:kaart wordt	ONcNMA
ff:kaffee und	IOFOaC
ff:kan in	PIZL0T
ff:kan tot	aXG@[6
ff:kassenzeichen #	=HAMEl
ff:keep a	HJeLL;
ff:keep it	3H^G?R
ff:keep the	K=aYLB
ff:keep this	@JW?5Z
ff:keep you	5FBIEk
ff:keep your	BHYJ5b
ff:kein sepa	r/FHE6
ff:kenmerk :	GHDNHg
ff:kettle the	FMFOJa
ff:kies je	]E[KL=
ff:kind regard	;[DX@a
ff:klaar .	JHEM<f
ff:klantnummer #	<D:I8q
ff:know by	=>ZIPS
ff:kommen sie	?G@]XG
ff:komt er	ZHDJ;X
ff:konto .	K>;H@b
ff:konto de	Na<KF:
ff:kosten #	8IFNFq
ff:kr #	h8FG>;
ff:krijgt u	>X?BXR
ff:ksh #	dAHG5G
ff:kunt de	7FZNM]
ff:kwh #	IH:MFd
ff:kwh ¤	EN6NJm
ff:können sie	EaCGd=
ff:können wir	SHm9>1
ff:kündigen .	]FbE=>
ff:kündigen wir	jJ@BA6
ff:l #	?@EJCg
ff:l .	>[8T@[
ff:l ¤	GLFM?k
ff:l'article l	FZ<IJ^
ff:l'avance .	CGZCa>
ff:l'ordre du	^JILY>
ff:la app	GaFNIB
ff:la baja	?bb>G8
ff:la bici	RID?=]
ff:la caisse	QI8JWR
ff:la casa	?De7RG
ff:la cláusula	HIdIJ?
ff:la comunidad	n24G[?
ff:la consommation	BaNUHC
ff:la cotisation	;K>a=S
ff:la cuenta	aDBB8T
ff:la cuota	I^X;Z8
ff:la derrama	4gCF>D
ff:la disdetta	EUP@AT
ff:la factura	/;;EAr
ff:la facture	_TWV8:
ff:la fattura	:FVG;g
ff:la fecha	>FWMIX
ff:la liste	AK:VYL
ff:la oficina	7PT>4d
ff:la piscina	cBQHAC
ff:la place	7Ff>>O
ff:la plaza	_H@G[A
ff:la polizza	[:RB:R
ff:la preghiamo	=J[KKU
ff:la première	XY>JFL
ff:la prochaine	WD]@GJ
ff:la prossima	DR1XC[
ff:la présente	3GFEXd
ff:la période	FG=_;X
ff:la póliza	;?TKDV
ff:la quota	BGM><d
ff:la renouveler	LHdNJ;
ff:la renta	5ATa>^
ff:la salle	ZDAL>V
ff:la somma	GJBNFe
ff:la sua	TV5?RS
ff:la tarjeta	E?SKaK
ff:la temporada	>H;^XH
ff:la trésorière	YJ@ID[
ff:la tua	DCTK=]
ff:la visita	eIXMG8
ff:laatste op	S?KKFZ
ff:labour #	:H7KIp
ff:large print	FIDLCb
ff:las #	0dN>_<
ff:las misma	LHKLbC
ff:las molestia	@LZH;V
ff:last .	COWM?_
ff:last date	bI6G^7
ff:last day	CPI@1d
ff:last one	Z7;MbD
ff:last time	BMFLh;
ff:late .	hHIMK=
ff:late fee	ZA<G:P
ff:late payment	I=9FYZ
ff:later .	UNa;T0
ff:later than	@JHTJ^
ff:latest .	5J?MZa
ff:le #	@GaY@K
ff:le bail	d^PB92
ff:le bailleur	KLdKL=
ff:le bureau	CL?AAf
ff:le compte	VZJN?I
ff:le contrat	6=VWVN
ff:le dossier	iHRB<=
ff:le délai	RLHLAa
ff:le guardamo	AJBEaE
ff:le loyer	a=eJH4
ff:le montant	O]UKH?
ff:le numéro	JGaFX;
ff:le prélèvement	dJPHHA
ff:le recordamo	?b_NG5
ff:le tarif	GNe?EG
ff:le taux	eR?NK@
ff:le trésorier	6A>JCo
ff:le {x}	Q@GQKV
ff:lead to	hLKMM9
ff:leave .	KL_Oa>
ff:leave at	AR@L9h
ff:leave it	a=UO2K
ff:left #	BI9BKk
ff:left to	5?<HDr
ff:left {x}	LMLODb
ff:leider nicht	QHp:=.
ff:les #	:HMLGh
ff:less than	OKmJG6
ff:let it	YYZMH=
ff:let the	MKZM<K
ff:let us	2:h@KO
ff:let you	CM]OZ>
ff:letter .	QJ=LFc
ff:lettre recommandée	FEZD:Q
ff:letzte mahnung	@H?MDn
ff:letzter tag	IK5M?p
ff:licence is	bLOCA;
ff:liebe eltern	BE7GXX
ff:liegt kein	i3JNM?
ff:liegt nicht	g68GBZ
ff:lieu de	ALNJ>_
ff:lieu le	aC]J?=
ff:lift out	HMLOEc
ff:like .	RA4A_U
ff:like to	3XHK?d
ff:list .	U=O2RR
ff:list of	;N]MBP
ff:lo contrario	eHKAS3
ff:lo que	-T_8j9
ff:look again	9]EM_N
ff:look at	4?gAIF
ff:loopt af	>:5K^^
ff:loopt tot	;c4F@O
ff:los recibo	]WOC9D
ff:lost .	SG;NGa
ff:lot #	>IRIJa
ff:lui ne	_L=LBK
ff:là .	2D>XUU
ff:läuft der	JI<bIH
ff:läuft er	LN^YH6
ff:límite de	>AHNKk
ff:m #	H2ZG5U
ff:m .	B75AHw
ff:maand .	9;QY;V
ff:maanden .	I?qV70
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP=S
ff:mag u	AG_Ya.
ff:mahngebühr #	9LKOOg
ff:mahnkosten #	=ELNJc
ff:mail .	AL]@8Z
ff:mail it	>E<N_R
ff:main .	UN@JH]
ff:maintain sufficient	beALK-
ff:majoration de	aHGNME
ff:make it	6G6KIn
ff:make sure	WSAN];
ff:maken .	7cDHX@
ff:maken kan	f>GJAL
ff:mandat vor	[ZDMH6
ff:maternity pay	?L^MGI
ff:maturity .	aG/JVD
ff:maturity value	;LUNMR
ff:may ask	IFPL:Z
ff:may be	S:DX2[
ff:may concern	@G<MEj
ff:may have	eBeK>1
ff:may lead	hLKMM9
ff:me .	gG]EL1
ff:me lo	EEXK@U
ff:mededel #	dGKKM>
ff:mee .	YF4AaA
ff:meer .	VFW4NR
ff:meer te	:86HFt
ff:meet is	CMD=Ya
ff:meet {x}	VH=DXG
ff:mehr .	KFT<AT
ff:memorial day	d?HKAF
ff:merci !	o70LF6
ff:merci de	1ZG?PZ
ff:mercoledì {x}	=HKX:a
ff:mese .	-94URp
ff:mese más	=GI]BR
ff:mesi #	<LMB?[
ff:mesi .	.6GbUQ
ff:mesi di	OFOE<^
ff:mesi prima	AGiE@A
ff:met de	PU]7a6
ff:met deze	?E=L=m
ff:met een	=^_@C?
ff:met het	@L[M/[
ff:met vriendelijke	AaBU:Y
ff:met {x}	VH1F6g
ff:meter .	VJWI;I
ff:meter read	<]EMIY
ff:method direct	'{NLA%
ff:midnight on	aG>NJM
ff:migliori saluti	>J<GfC
ff:mind ?	H>MKFa
ff:minut .	QF>IQ^
ff:mise en	dO;B?E
ff:mit .	_E9KCN
ff:mit der	oaX?L%
ff:mit freundlichen	R^7J4U
ff:modalità :	b]4II3
ff:mode de	KbPJI'
ff:moet u	@BaI>X
ff:moin de	c:9JHG
ff:mois .	4=PTVM
ff:mois avant	HHaEEJ
ff:mois à	MGfCB?
ff:molestia .	@LZH;V
ff:mon {x}	AI=HVQ
ff:monat vorher	DL_>BJ
ff:monat zum	FKgDHB
ff:monate vorher	JKtHF1
ff:monday {x}	OC=I9a
ff:money .	5_]ERO
ff:money is	7^7a^M
ff:money on	=ICIaL
ff:montage .	ELILCa
ff:montant #	_=6D>O
ff:montant :	HL=ONi
ff:montant ttc	A@<IIf
ff:month .	_OP^N:
ff:month and	]KK<AT
ff:month at	CLmSG6
ff:month from	IJ7KJj
ff:month payable	9MXMMN
ff:month to	PVDP<[
ff:month until	iMOLC7
ff:month ¤	GKaMLH
ff:monthly charge	^?dKK;
ff:monthly payment	XD<LL_
ff:more than	_C3EQT
ff:more to	JNCNMa
ff:morn .	8MNGUa
ff:mot runs	IM>M?k
ff:motivo :	CGML>]
ff:move to	>L]Ma@
ff:mq #	IHKNNa
ff:mr .	;=YI>V
ff:mr ashworth	JLBMNa
ff:mrs .	DNKNJa
ff:ms .	ELENJe
ff:must be	cX^UO+
ff:must have	-FOK[X
ff:must reach	8GMNJj
ff:must tell	9CYDDW
ff:mutuelle à	LI>NIg
ff:muy tarde	@AaIHM
ff:mw .	CE<K@h
ff:mwst #	;B5G?n
ff:mwst .	B_YKA@
ff:más tardar	/f2C>R
ff:más tarde	9IVX^>
ff:même .	_7TGGG
ff:möchten sie	HCeG<D
ff:möglich .	dD]><:
ff:möglich bis	>^ZADE
ff:müssen nicht	AX7EEg
ff:n #	1]l<1<
ff:n .	A0F<Dq
ff:n de	BLKMLa
ff:n v	aJXLH=
ff:n º	U<9J=c
ff:n'a pas	6NPT7_
ff:n'avez aucune	9WBJKb
ff:n'avez rien	*UgM0F
ff:n'est pas	F>EBZZ
ff:na de	NC9X[I
ff:naar de	PYb0HE
ff:nach #	9I<F;q
ff:nach der	<@IGRd
ff:nada .	/lU;J=
ff:nada :	?^CZEH
ff:name :	8GWK<W
ff:name of	gI=L:B
ff:navidad .	^@FLEP
ff:nd payment	TYOON:
ff:ne le	FCAJEd
ff:ne pas	M<8F9i
ff:ne sera	L>X]Z4
ff:ne vaut	cC^MM?
ff:ne vous	-H11Yl
ff:need .	/;:BOm
ff:need a	K=EBHd
ff:need do	FJ<]Db
ff:need not	?LXIOQ
ff:need the	KK?IdJ
ff:need to	)CUW:e
ff:needn't do	=HCLEg
ff:neue jahr	_XQJ=B
ff:new balance	GK@MNd
ff:new card	2=jD?G
ff:new customer	CLSH?Y
ff:new one	7VgA=@
ff:new ones	;MgLJI
ff:new price	JJ9[Bh
ff:new rate	<K=N^U
ff:new year	=K^Y9J
ff:next bill	X8[NJJ
ff:next day	GGRa>:
ff:next inspection	KL@LKd
ff:next one	CKWa>V
ff:next work	LcGMG;
ff:nicht .	4VAHY^
ff:nicht ?	8Q3D7i
ff:nicht bis	CHpEH:
ff:nicht mehr	4:UK2d
ff:nicht mit	bAEBBO
ff:nicht spätesten	MMANNa
ff:nicht von	DB_]7@
ff:nicht vor	r+0BPS
ff:nicht zu	4aUHVK
ff:nicht übertragbar	=@h<@=
ff:niente .	2B3QKe
ff:niet .	SMaQP<
ff:niet ?	QOP>DQ
ff:niet betaald	]H<KJN
ff:niet dan	XBD_T9
ff:niet door	R?<FJc
ff:niet eens	A[F@YP
ff:niet nodig	7cLK>I
ff:niet over	:cFLEE
ff:niet te	VLHO=U
ff:night before	]F=MAN
ff:niks dan	VJ_M5@
ff:nil .	;LFNLi
ff:nl #	Fn?H@3
ff:no .	O<%V+t
ff:no :	]G9L=W
ff:no action	5;FNLq
ff:no cash	@D_J:M
ff:no change	;DdF?D
ff:no es	:AVJ>a
ff:no extension	LN:JIg
ff:no fee	cI.DTa
ff:no further	ZANC<O
ff:no hace	8[[[A@
ff:no hacerlo	]IMAa2
ff:no la	;9gB8L
ff:no le	:FaFUJ
ff:no lesson	UGAU7Y
ff:no lo	PCFZ3Y
ff:no longer	_1VTOA
ff:no me	d5W?6I
ff:no money	cLAI[@
ff:no more	XFXE>F
ff:no need	6]GJ8_
ff:no nos	CAaWCD
ff:no obligation	CJFNJa
ff:no quier	Cc=KMI
ff:no school	9E4FFp
ff:no se	"+aMVZ
ff:no te	PZHa.J
ff:no tiene	IPD?2c
ff:no use	CW<I8i
ff:nobody will	QMaLDB
ff:noch #	HLaMCF
ff:noch bis	ZA6V<U
ff:noch nicht	RI;H]L
ff:nodig .	5aACPR
ff:nog een	=<SWYC
ff:nog niet	gCHE>D
ff:nog te	>GMOOe
ff:non c'è	?U:GaT
ff:non ci	;CU=2i
ff:non deve	.S;M@m
ff:non le	?[?AaJ
ff:non lo	W^SGA>
ff:non risulta	@KIOIe
ff:non serve	5=WHPZ
ff:non si	N<YY4K
ff:non è	a:Y=W?
ff:nos salutation	8BYJPV
ff:not a	(?aG4o
ff:not an	BF=JHi
ff:not be	PH]F>N
ff:not for	Ib_@99
ff:not have	?K:MAq
ff:not in	iJ?H3>
ff:not later	KJWM<Z
ff:not need	F8hLFO
ff:not paid	aG4J6^
ff:not pay	4<;I;y
ff:not receiv	WIdLL-
ff:not renew	_=rJL)
ff:not send	9]DH^Q
ff:not the	_J>LHN
ff:not to	;FCJ:j
ff:not transferable	KLfNJ<
ff:not valid	>HBH<e
ff:not what	@]9NGf
ff:noth .	.;YBJ_
ff:noth and	<Ja_<>
ff:noth else	;@XaJR
ff:noth for	:ZAL>Y
ff:noth further	=?8MJs
ff:noth has	@NGbBE
ff:noth is	%7QJ>j
ff:noth more	D>UKFW
ff:noth to	)SGCHj
ff:noth will	<JeJAD
ff:noth you	?CYHXa
ff:noth your	bJ4;XJ
ff:notice .	OJ?XQZ
ff:notice of	KNPNaA
ff:nous avant	FR?Kl6
ff:nous devez	?ECMFg
ff:nous ne	8BaDLK
ff:nous vous	DUaB3O
ff:november #	JMCLDf
ff:now #	@XbLJ@
ff:now .	2EUFVX
ff:now :	[ZaOI8
ff:now due	;AONMi
ff:now ¤	6:]JHR
ff:nr .	P;'DLe
ff:nulla .	@IY?8d
ff:nulla è	8=8B<p
ff:number #	QF;GAa
ff:number :	:F<MAu
ff:number as	fECNI?
ff:number of	iBdKE6
ff:number on	A?YIm-
ff:numero verde	CK;AaK
ff:numéro de	MGaEBD
ff:nur für	7[3?@o
ff:nur mit	BJeK<B
ff:nächste abbuchung	;DVIJc
ff:nötig .	<@]<DT
ff:o en	U7VQPI
ff:o por	e9QECD
ff:objet :	EE:L9w
ff:obligation .	CJFNJa
ff:of #	Y7NR9S
ff:of a	JJKF<c
ff:of charge	J?RZPO
ff:of each	iEQIJD
ff:of expiry	CNDNLl
ff:of grace	a;RHCE
ff:of it	ZHTH:N
ff:of our	@LSMDa
ff:of payment	O@GNMZ
ff:of r	bGEJEI
ff:of rs	QWUH5I
ff:of that	CH8LHi
ff:of this	DRP[7U
ff:of us	CXAJg8
ff:of you	KKXL@N
ff:of your	AWLG7_
ff:of {x}	HS1EUf
ff:of ¤	a5LGKM
ff:off .	S7aGHI
ff:off for	fDDJ<E
ff:off if	uCNON,
ff:off the	aV8aP7
ff:off your	:ELaBa
ff:offen .	9I_JJT
ff:offence .	?MXMa<
ff:offener betrag	BIMMOa
ff:offer to	[LON7I
ff:office .	aAULAJ
ff:office by	6]aMAM
ff:office clos	;J;Haa
ff:og link	IHGNFb
ff:oggetto :	<@2I6~
ff:ohne kündigung	EE:cCY
ff:ohne weitere	m<CIG9
ff:old one	QHUK=Q
ff:oltre il	RGVJ^=
ff:om #	UD?GbB
ff:on #	HZW^X8
ff:on .	*YV7=f
ff:on :	=GdJj4
ff:on a	+<LF4o
ff:on account	i;CLR>
ff:on after	XKgFE+
ff:on anyth	YI<FXK
ff:on as	fM<FFK
ff:on by	;F8JFo
ff:on file	;BZHYG
ff:on for	>CAk*T
ff:on from	DLEJcM
ff:on it	OBQJ7]
ff:on ne	8OJCUV
ff:on or	?EODRZ
ff:on saturday	FKE^?N
ff:on that	kGMJA.
ff:on the	X[Q@EK
ff:on this	9GNHD_
ff:on thursday	CLPJ:[
ff:on time	bOIKEA
ff:on us	>GCLZ^
ff:on vous	@GVF<^
ff:on with	hKVMI9
ff:on work	UBbGF=
ff:on your	JRKOh7
ff:on {x}	7MMEZ]
ff:onderwerp :	HGALBg
ff:one .	CDU>E]
ff:one ?	M49I5g
ff:one day	ZBTHf3
ff:one go	_K:HDI
ff:one in	fGcMG2
ff:one year	AHWH?R
ff:online .	@HUMYJ
ff:online by	j>IM@;
ff:only .	[94?VM
ff:only ¤	bLENDG
ff:ons kantoor	BZSZU:
ff:ons niet	h>GJJ@
ff:ontvangen op	N>HNKa
ff:ontvangen {x}	ZI_J:?
ff:onze reken	FMMOFc
ff:ook niet	OC:CEa
ff:op .	Y>XAa4
ff:op de	7MZ3j@
ff:op onze	<IKJ]I
ff:op te	HKeII?
ff:op tijd	[:TBPH
ff:op uw	SOfH8:
ff:op {x}	MD>FP_
ff:open #	RG3IaR
ff:open .	_LRGV?
ff:open balance	@MDNHe
ff:open memorial	d?HKAF
ff:open on	PM?MBb
ff:open the	IMdHDL
ff:openstaand :	>AJOJh
ff:opzeggen kan	SS?B>V
ff:opzegtermijn .	LMbIJ>
ff:or #	<B7Jj;
ff:or a	Aa6B;]
ff:or at	g6aLA:
ff:or card	RK@N^G
ff:or ring	<]WNEI
ff:or the	aAJG8U
ff:or transfer	:GGNGi
ff:or your	W=FBOS
ff:order by	@H<L<q
ff:ore #	QW6Q,b
ff:other half	cOLOEB
ff:other ¤	aN@N>T
ff:otherwise .	aNf:G3
ff:otherwise the	YN=A]@
ff:otro #	?KYaC8
ff:otro año	@CFa7Q
ff:otro particular	EC?@XY
ff:our account	QNCNGa
ff:our bank	aMKN]=
ff:our client	FKCJFf
ff:our company	HKCOKe
ff:our record	dDHZFB
ff:our standard	KLeNN<
ff:our website	cJCNGC
ff:out .	P<]ECP
ff:out at	CJ?MPX
ff:out by	6BZJVQ
ff:out in	B?<L]Z
ff:out of	>@eCQJ
ff:out on	ZG'OZV
ff:outstand :	6HOOOj
ff:outstand ¤	6AAMIm
ff:ouvert le	EMAG?d
ff:over #	)XZUaA
ff:over .	PAa>FN
ff:over te	Pa@GW8
ff:over the	HE?^A_
ff:over ¤	[J7J<Z
ff:owe noth	JM>NKe
ff:owe us	D<GMGm
ff:owed at	BB2LAp
ff:owing .	7MOMLb
ff:owing ¤	6>MNOm
ff:p #	GKANCj
ff:p .	B;hAEF
ff:p a	jD_KB0
ff:p m	S>;Ea_
ff:p u	UD@MGR
ff:pack lunch	HLHFaA
ff:pagar #	<EMOOd
ff:pagata .	@KBNHh
ff:pagato il	dUIHD9
ff:page #	aI8K9X
ff:pago #	O[MNM2
ff:pago :	LGQG?X
ff:pago de	aEDCDI
ff:pago domiciliación	9ePHM8
ff:pago {x}	]=CNNK
ff:pague en	?aGNMU
ff:paid .	ZHJJ@N
ff:paid :	iJcNL/
ff:paid after	aOOOO?
ff:paid by	fYAG]3
ff:paid for	dE?I>P
ff:paid in	,EVHY_
ff:paid on	0J<L?u
ff:paid online	qACL9?
ff:paid to	;KNN_H
ff:paid up	9GaL;M
ff:paid with	6L=MX]
ff:paid {x}	9C[J5a
ff:paid ¤	CIaLJG
ff:paiement {x}	AKINKb
ff:paper .	>KjJA;
ff:par carte	I?ZJGQ
ff:par chèque	T1<HAY
ff:par le	3GO[]A
ff:par lettre	KJYI>R
ff:par mois	9F_=PI
ff:par virement	f04DVG
ff:par votre	a:<MMH
ff:para la	[FKZV5
ff:para no	XH=MKT
ff:para que	D]?LHU
ff:parish hall	CMLOIa
ff:park .	5MYLGa
ff:part .	VS:JTU
ff:part and	aIQKBK
ff:part eur	fOOOM;
ff:part of	2KHMLh
ff:part until	eJGNK?
ff:part {x}	L;aIDE
ff:partir de	Q5[QPD
ff:partir del	PCaTY9
ff:partir du	]TJE9G
ff:pas .	?B6G;n
ff:pas besoin	@FOV6d
ff:pas de	l._N+:
ff:pas une	OF=KDb
ff:pasaremo por	>GYKHS
ff:passé ce	L@RTX@
ff:passé cette	ZFaY72
ff:patient :	>CAK@i
ff:pay .	2HIBOl
ff:pay :	QW:KMY
ff:pay a	Ob?a@<
ff:pay at	Q[BM8Q
ff:pay by	a*>F9W
ff:pay date	ELDMMf
ff:pay for	?LaI:O
ff:pay in	g9BHBH
ff:pay it	_4;JaK
ff:pay the	]7XHg5
ff:pay until	EKIM@i
ff:pay within	;G]MXK
ff:pay you	4EBK[i
ff:pay ¤	MbIY2F
ff:payable :	DKNNNa
ff:payable by	?c=G9N
ff:payable to	WB=H@Z
ff:payable ¤	CEaOOF
ff:payer #	BJENEf
ff:payer :	BF;ILm
ff:payment #	b2IJAJ
ff:payment .	6H0COz
ff:payment :	S;?MJZ
ff:payment by	gF>N;=
ff:payment due	f5KKDD
ff:payment for	BLAa@Z
ff:payment must	7HNOZc
ff:payment of	L?UIVM
ff:payment on	p;KMH6
ff:payment plan	eL?KZ5
ff:payment ¤	>jSNK@
ff:penalty is	FL@NJ_
ff:penalty of	bM:I>E
ff:penalty ¤	;KCM<l
ff:pendiente #	AFHCGe
ff:people on	aM:LEJ
ff:per #	@U[VDE
ff:per altri	9FOj4B
ff:per day	aLUJS9
ff:per favore	SIBYa<
ff:per il	hT#5:U
ff:per iscritto	?GfX3D
ff:per la	5?UTUO
ff:per maand	;AJZ6X
ff:per month	aHEUGL
ff:per un	Q;aa0D
ff:per {x}	;[QQ5U
ff:period .	?MX^CG
ff:period :	aLgKB4
ff:period {x}	e=8JED
ff:periodo {x}	IE4FKo
ff:person .	UK>MVL
ff:person discount	AG=MMi
ff:photo id	R@ID]G
ff:pick up	8HBM>n
ff:più tardi	EZ9GaH
ff:place .	8CfE?N
ff:plan .	<E?W:e
ff:plan ¤	3JNLGd
ff:planung für	FLFKaC
ff:plazo #	F<GLDa
ff:please !	aF>C3O
ff:please .	XGVH*X
ff:please bring	]J3?SU
ff:please disregard	AO?NNi
ff:please do	;K=LeN
ff:please don't	4AAK@o
ff:please ignore	AMHMJe
ff:please keep	FT5NDg
ff:please let	>GZLZH
ff:please pay	Z0[JOH
ff:please send	M]JM8U
ff:please sign	9JPL;i
ff:plus .	GJ=SH_
ff:plus rien	9;KE@g
ff:plus tard	M;F<U]
ff:pm .	IW:H+n
ff:poi ?	EVfK@9
ff:poi la	ZHV=8S
ff:point .	@L^LFI
ff:poli #	>=XH?T
ff:policy will	ZB@JI]
ff:pool open	i?HKA?
ff:por #	=@P78a
ff:por carta	>C[E=R
ff:por el	NDY<VD
ff:por escrito	:aHO?Y
ff:por favor	i8;EWB
ff:por otro	AFXf?2
ff:por su	*GZA=h
ff:por transferencia	h:=JGC
ff:por un	=RaS8N
ff:possible jusqu'au	cMNNM@
ff:post it	LMFNKa
ff:post office	L77J?b
ff:pour la	9@aMaA
ff:pour le	G<ADHh
ff:pour les	MN@F;f
ff:pour un	GQQQ4V
ff:preavviso .	CGhC=G
ff:preavviso di	@HMIBa
ff:prega di	[B;T7V
ff:preghiamo di	=J[KKU
ff:premie ¤	A:gD9@
ff:premium :	@L]LKG
ff:premium is	[GQKL9
ff:premium ¤	?KhJH:
ff:prend fin	XI?KFX
ff:present :	GLKMBf
ff:presente .	?KCMFh
ff:previou read	JMHOLa
ff:price .	CHUZ>S
ff:price :	Ca9DaN
ff:price is	<B8IaZ
ff:price ¤	:;PA6^
ff:prima .	@FaFQI
ff:print {x}	EK>^LV
ff:proof of	=IaK9S
ff:prorroga por	JKaFIF
ff:provid .	]MUMQ@
ff:prämie chf	FMaLIB
ff:préavi de	EHaZH9
ff:prélèvement automatique	BhFDX'
ff:puede pagar	V;4FCa
ff:put in	EMg>X<
ff:put the	9FRaXA
ff:può recedere	CFgJBG
ff:qté p	UD@MGR
ff:que abone	GIIMLa
ff:que el	XUDKb9
ff:que hacer	1VG?7e
ff:que la	X[YA8;
ff:que le	BW@I>]
ff:que lo	6a;Ce8
ff:que no	KP_5]<
ff:que nos	8PCMFd
ff:que se	=E]KGP
ff:que usted	CY]IH>
ff:que vous	XTaFDC
ff:queda por	;DLNNf
ff:queda sin	a@RIAD
ff:quel giorno	CGKF?a
ff:question :	aFNIW?
ff:question ?	;aO@6T
ff:quiet word	kJCKB7
ff:quince días	IIFJGa
ff:quinze jour	DGAA@g
ff:quota di	LN^M>F
ff:r #	@_7F2a
ff:r .	T<K=4a
ff:r ¤	W@HNLZ
ff:rag .	MH?ICZ
ff:rata #	PI<E?W
ff:rata {x}	U<LMLQ
ff:rate #	U5NHAS
ff:rate .	ZBFJa=
ff:rate {x}	PZKNN>
ff:rate ¤	QK?NK^
ff:raten sind	Z7IKJS
ff:rather not	6bPGKK
ff:re :	AB0H@u
ff:reach us	7Bc]6I
ff:reach you	BHPNBb
ff:read {x}	GGBNEd
ff:real tree	FJHN:m
ff:recargo del	eLDFF>
ff:receipt .	DJXL?O
ff:receiv .	DJ=M[X
ff:receiv after	pL>JA4
ff:receiv from	INEOKd
ff:receiv it	hOOPO9
ff:receiv your	AOMOKc
ff:receiv {x}	7EJG^Y
ff:receiv ¤	eJLOMA
ff:rechnung #	BFBADn
ff:rechnung begleichen	/=DKi<
ff:rechnung ist	2[AEDc
ff:rechnungsbetrag #	EF7NHb
ff:recibo .	ZXcKF5
ff:recibo de	8F=EHq
ff:recibo domiciliado	>SKMOc
ff:recibo se	8YSD;R
ff:reconduction tacite	@[&BEr
ff:record show	gGEKI?
ff:recordamo que	@a_NH8
ff:ref :	AE<LEo
ff:refund ¤	JO@N@i
ff:regular #	BKEOMe
ff:remain our	aNKNNK
ff:remain ¤	XG@FaH
ff:remplacement de	MMEN@f
ff:rendez vous	WEdC^*
ff:renew .	;Zg6P?
ff:renew at	@[gMF5
ff:renew automatically	a?BT@V
ff:renew before	NOeOO>
ff:renew by	@<QGBX
ff:renew for	HF[aC<
ff:renew in	]KF<b5
ff:renew is	LNoMF2
ff:renew on	]FG_?H
ff:renovación automática	;Y@FGa
ff:rent .	DKgJK<
ff:rent is	7MBMNf
ff:rent ¤	7BcI<O
ff:renueva solo	;fY@C8
ff:repa à	HMHOMa
ff:repart pour	@^_[C2
ff:reply to	DN:a;h
ff:request for	;KGMHi
ff:requir .	5=?KFq
ff:rest #	LF@J@_
ff:rest by	hJOOL7
ff:reste dû	J?FHHa
ff:reste en	?H?N@m
ff:reste à	3]9LVX
ff:restmüll #	EJ?NHi
ff:return it	AH;NLm
ff:return the	GG5L:n
ff:return to	CJ_L_8
ff:reçu le	fM?LIB
ff:rien .	V?5C@_
ff:rien ne	M6ITRN
ff:rien à	2ZaF)P
ff:right to	fCGI@E
ff:rinnova da	:EVFHa
ff:rinnovo :	HGiLK8
ff:rinnovo automatico	:QQ>AU
ff:rinnovo tacito	B:8FKm
ff:rise to	aMEOd7
ff:roll on	@_HJLR
ff:roll over	<Eaa?-
ff:roof ¤	BMMNKb
ff:room #	<H7NaU
ff:room .	NL]M?F
ff:rose penney	3LINNx
ff:rs #	3VIG5j
ff:rs .	i:]DJ7
ff:run out	>JdJW@
ff:runs from	]E;LHV
ff:runs until	OH:LFg
ff:réf .	JCXF>S
ff:réglé #	a-9NNL
ff:résiliation possible	cMNNM@
ff:s #	iD@W5A
ff:s .	*:AB6}
ff:s ¤	1EaHVM
ff:sa #	BJ9GaG
ff:sabato {x}	CKA^;T
ff:sagen sie	<GSV_;
ff:salario base	FO?NJf
ff:salary #	ELENJf
ff:saldo #	T?YJGJ
ff:saldo .	/W?LEa
ff:saldo :	7@CLEs
ff:saldo a	ZB6J9R
ff:saldo anterior	AJIONe
ff:saldo final	DH>MLd
ff:saldo ¤	J@EIJa
ff:salle des	[JAL;S
ff:salvo que	;?TB?W
ff:same .	J@ANId
ff:same as	GMGOJa
ff:same day	bGTIV<
ff:same term	LN:MMg
ff:samedi {x}	CHGMaE
ff:samen ¤	;AGJ9m
ff:samstag {x}	_[<aU4
ff:sans autre	jHDCH8
ff:sans frai	?;DH^M
ff:sans nouvell	A]?gOD
ff:sans objet	:EFLKj
ff:sans réponse	NF7TXI
ff:sat {x}	/?:_Dd
ff:saturday {x}	;XNa8N
ff:save ¤	M?DMKc
ff:say so	>[NL<W
ff:scade il	L=5KbN
ff:scade {x}	?GFNCk
ff:scadenza .	QaYLK;
ff:scadenza :	;F=MDq
ff:scadenza {x}	Z-3E?[
ff:scaduta il	DIHNGd
ff:schedul for	>IHNKf
ff:school {x}	AL?MDi
ff:schrijven we	EIb<<L
ff:schätzen wir	9N:@l>
ff:scusiamo per	?MZM=b
ff:se cargará	=D;GHm
ff:se entiende	=ENa?Q
ff:se ha	;IbGCJ
ff:se invece	<UDZ=X
ff:se le	c<HD<S
ff:se lo	3DIB4h
ff:se non	*YL3XT
ff:se paga	[a9L^5
ff:se poursuit	JM@LNc
ff:se procederá	a@BDER
ff:se prorroga	B?a@?J
ff:se puede	aDP[N=
ff:se queda	Z=_F7C
ff:se renouvelle	=YBGVX
ff:se renueva	:aa>?9
ff:se termine	AQ0H=j
ff:seat #	3E9CWQ
ff:sech wochen	;B^GQM
ff:second half	T=FGAS
ff:second payment	rDNNJ2
ff:see it	>E^LHJ
ff:see the	[JSK1Q
ff:see you	?EGCKc
ff:sehr geehrte	CH?KDi
ff:sehr geehrter	@H?KEi
ff:sein .	^C[KU;
ff:seis mese	6CVWPK
ff:seit {x}	AFBH?j
ff:selbst .	QD?CaM
ff:sell you	HKBMKd
ff:send a	6EXHaJ
ff:send back	DN=O>l
ff:send it	WVFH:Q
ff:send the	T=O>4_
ff:send us	Za9HQI
ff:send you	[KdNG;
ff:senza tacito	IJiLE4
ff:sepa lastschrift	;hBKG<
ff:sepa mandat	TW:F>J
ff:sera prélevé	KKaLKB
ff:sera reconduit	II?HIe
ff:service charge	EI>NJg
ff:service due	IM>MIi
ff:set up	h9TMEG
ff:settl .	VO@MHV
ff:sgd #	DI?NDd
ff:shall be	RCIY>T
ff:shop .	UJcHH?
ff:short sleev	AO=LVQ
ff:should be	/CAK;x
ff:show this	9FBKHh
ff:si intende	aFPA>K
ff:si no	WYQgJ,
ff:si può	WJ_FC?
ff:si rinnova	6BaDCU
ff:si se	UBA@TR
ff:si su	KKALDb
ff:si te	:HMd=A
ff:si vous	GJW=ZJ
ff:si ya	TXNA<N
ff:sich der	LEV_?0
ff:sich nicht	EKV<aJ
ff:sich um	ARP;@W
ff:sichtbar hinter	FLdBJB
ff:sie #	8Ai;7S
ff:sie bis	5CNbTE
ff:sie bitte	*^Q>ZH
ff:sie brauchen	0eaC5M
ff:sie das	=BLY@[
ff:sie den	n8QH3B
ff:sie die	a5N?VG
ff:sie es	ZEaJ<@
ff:sie haben	8Q]@>L
ff:sie im	GGTK<_
ff:sie ist	ILALGe
ff:sie können	6@0H5t
ff:sie müssen	QXD>FZ
ff:sie nicht	%^VIeB
ff:sie sind	=F:WFd
ff:sie uns	S?SC]C
ff:siempre .	<BZCCZ
ff:sig .	>F9J<n
ff:sig ra	VC@J>X
ff:sign .	>B[I]N
ff:sign :	[E;HOL
ff:sign and	=LANHf
ff:sign before	KNBNcA
ff:sign by	:E8KaY
ff:sign up	9HHJAd
ff:signature .	EL8FaW
ff:sin costo	BG:F>j
ff:sin interes	DN9KDi
ff:sin otro	EC?@XY
ff:since {x}	SWOH5N
ff:sind .	eF:H;H
ff:sind nicht	>C<aE]
ff:sind noch	MOaNMB
ff:sind {x}	:>CG:p
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	7UNTVJ
ff:six month	?KTZSG
ff:slip below	ONaOMA
ff:slot .	TM>O<b
ff:smt .	EN>ONg
ff:so .	KGJ[?Q
ff:so don't	a^@LCC
ff:so far	JK<NGg
ff:so it	_:PMKF
ff:so no	DH:L;h
ff:so on	iHKNH<
ff:so please	n7UL[.
ff:so that	3@[GaO
ff:so there's	99dK=V
ff:so we	;G_BAM
ff:so you	7]cJ?A
ff:so you're	@]DNHY
ff:so your	]F9J]O
ff:sofern er	LKiIH4
ff:soit #	^JGM@M
ff:soit jusqu'au	KMIOIa
ff:sola .	:G;HJj
ff:solde #	6ADHJs
ff:solo .	PAo>:1
ff:sonst läuft	EJRXZ2
ff:soon .	6BfG=Z
ff:sorry !	?;T[3]
ff:sorry for	UY<HXE
ff:sorry to	:HgLHH
ff:sort code	iH@J?=
ff:sort it	ZDBM>N
ff:spese di	BI@LAo
ff:spring term	TI@MMQ
ff:spätesten am	=G@KBh
ff:spätesten {x}	@IHFaL
ff:sr .	R>JB7_
ff:sra .	-MMF5i
ff:st .	4D@H?r
ff:st of	d@aNN;
ff:st payment	gGNNM;
ff:staat in	fGB=5E
ff:staat klaar	IHEL;g
ff:stand order	[jDI9*
ff:standard variable	MMbON?
ff:start for	JONOHa
ff:start on	bL/KAb
ff:statt #	<JHF>f
ff:statu :	8E@K:m
ff:stay at	CI?LCi
ff:stay on	7TeJMI
ff:stay open	FOFOFc
ff:stay up	JNBO>i
ff:stay with	QNbWB?
ff:std .	<K>NIl
ff:stellen sie	LM^Na;
ff:steuer #	AM9LGg
ff:still open	bN[KD<
ff:still to	>LGOMg
ff:stop it	>X;^FN
ff:stop on	CD4G?n
ff:stop using	KNIOIa
ff:stop work	ZBa=>B
ff:straight away	8CZMXT
ff:su abono	GHEKb@
ff:su contrato	XDMI?R
ff:su cuenta	Ka@A=P
ff:su favor	HJAMEg
ff:su tarjeta	A:DZPX
ff:su vencimiento	<a<KFT
ff:sua posizione	IE@NDf
ff:subject :	<H?I+w
ff:subject to	aJYMO:
ff:subscription ¤	tGAKJ-
ff:sufficient balance	Yf:MH8
ff:suivant :	>HV[CL
ff:sul conto	Sl1<97
ff:sul suo	(]DKLn
ff:sulla carta	@IaV>F
ff:sum insur	:KUKLU
ff:sum of	AN>OLk
ff:summe #	;GMNNf
ff:suo credito	KLINLa
ff:sur la	O]9GYE
ff:sur le	FU4@Na
ff:sur les	6WW[?R
ff:sur votre	+a5>ca
ff:surcharge ¤	AMHNMe
ff:switch off	KGbLDJ
ff:t #	VJ?MGU
ff:t .	MDSI3Y
ff:t l	O=IMEW
ff:ta !	RLaM@@
ff:tacite #	IG2ELn
ff:tacito rinnovo	=OqHC1
ff:tag frau	FI@MFf
ff:take it	0^NaQ=
ff:take the	WHbX8G
ff:take you	[V?MKP
ff:take your	WAXM^=
ff:taken from	UI;NJb
ff:talk to	FMdME>
ff:tard .	BKAKcG
ff:tard le	Y?G<4a
ff:tardar el	/a3D>Y
ff:tarjeta .	YBV]E7
ff:tarjeta :	>^^NKB
ff:tax #	CM<OMj
ff:tax deduct	?M?ONl
ff:tax ¤	6KLNMj
ff:te bellen	i?IJL<
ff:te betalen	HW4GDZ
ff:te doen	5PLRBa
ff:te lo	V]5E;R
ff:te maken	7cDHX@
ff:te veel	IG;H=i
ff:te voldoen	69IMMr
ff:te zijn	;UCAZP
ff:tea .	hH=K2T
ff:tear up	0NJOMp
ff:tegen {x}	;F3APd
ff:tell the	4WgR9B
ff:tell us	"^O=H^
ff:tell you	JIZNb<
ff:tempo indeterminato	FLAKHb
ff:ten instalment	^FYHJ@
ff:ten laatste	a?KKFS
ff:ten laste	BKAMGf
ff:ten minut	SOXL?M
ff:ten work	>JWNOQ
ff:term #	6C/JFz
ff:term .	7^>JcQ
ff:term :	dXDLBB
ff:term begin	XN<LGb
ff:term {x}	QB7I<^
ff:termijn #	^WEKF>
ff:termijn van	KI>KGe
ff:termijn {x}	jLLNL8
ff:termine :	HL>Mf=
ff:termine le	AQ0H=j
ff:termine per	EGaKKJ
ff:terug .	=WR9@[
ff:tevreden ?	JM?Le<
ff:textform gekündigt	KLCKLa
ff:th instalment	nGKON7
ff:than {x}	ELMD0^
ff:thank for	?CVGaR
ff:thank you	OA=@aS
ff:that .	F@l?9?
ff:that date	cI_F[)
ff:that day	d<aPL(
ff:that is	/b8LVT
ff:that it	aGF7A[
ff:that it's	AMCb9T
ff:that the	5a=bM^
ff:that time	JM:MCl
ff:that was	BL?NLk
ff:that we	[^5C4X
ff:that you	5GEVbO
ff:that you're	<MMl;/
ff:that your	6Cj<a4
ff:that ¤	bI5LJa
ff:that's ¤	?NHO@j
ff:the #	P;aR8J
ff:the above	:HKNJh
ff:the account	WkDH=3
ff:the agreement	J^YKI@
ff:the amount	=MWNJV
ff:the back	jEWG8A
ff:the balance	nI[K@5
ff:the bank	La8FXL
ff:the bar	aG[FV4
ff:the best	7I6KBq
ff:the big	IK>M[L
ff:the bill	Q8QGBY
ff:the bin	:M=NaV
ff:the board	TH=LSO
ff:the boiler	>M[?RL
ff:the book	eI4Ja6
ff:the bowl	=MBLHh
ff:the box	NZAa9P
ff:the branch	?FWLFU
ff:the card	=]:YRX
ff:the charge	jIALE<
ff:the claim	6^DL8h
ff:the committee	LFL@gE
ff:the company	?KGL[Z
ff:the cost	;:IMHm
ff:the council	3FYJ=a
ff:the counter	V[7KVL
ff:the course	bL5L3a
ff:the date	QDaM?N
ff:the day	KB_D/W
ff:the debt	fLXL<8
ff:the deposit	eLCJ=K
ff:the desk	DAbF=S
ff:the door	=FJAXU
ff:the driver	<K>NaP
ff:the enclos	J@YK.a
ff:the end	9FUP8^
ff:the file	L]ZMH=
ff:the first	a;[E-H
ff:the flower	HMGK=b
ff:the form	.H_BTa
ff:the fridge	=KBN>h
ff:the front	LXaT;5
ff:the full	Y@?ANW
ff:the hall	5^7AbE
ff:the hear	CNHOJb
ff:the holder	JMfMI;
ff:the house	TGRH:Y
ff:the keys	?LYL8T
ff:the landlord	;LFJ=c
ff:the last	rBEV/5
ff:the latest	;M;LX[
ff:the lease	@DhH>>
ff:the licence	aKQJ7M
ff:the list	<X;>^X
ff:the lot	7L@N]O
ff:the matter	[N<JWJ
ff:the monthly	@?cMMH
ff:the name	]BQ6:P
ff:the new	"QGaBb
ff:the next	SaZ]B5
ff:the night	_F=M@L
ff:the notice	ZJcOK<
ff:the number	;aYJ:P
ff:the office	2@a?U[
ff:the old	[EKG#_
ff:the one	fD<H7D
ff:the original	FNDODh
ff:the other	VH_M:A
ff:the pack	=LPOJb
ff:the parish	CMLOIa
ff:the payment	CIGNFe
ff:the plan	ADLFDa
ff:the policy	jJ?HF;
ff:the post	9FDLPg
ff:the price	:E5?Xa
ff:the public	8JfB6C
ff:the register	@NUOKa
ff:the remain	UNE[]<
ff:the reminder	>M_MEP
ff:the rent	>N9_Ib
ff:the rest	a@NI?H
ff:the right	dC3JAT
ff:the road	LKdML<
ff:the roof	FM?MS]
ff:the school	aOGOW=
ff:the second	W:@K<W
ff:the secretary	<IUKPS
ff:the slip	PKcL@D
ff:the spring	RJ<LZJ
ff:the sum	aM@NKL
ff:the summer	SMdU:>
ff:the tax	cC?MCF
ff:the term	EKEKBc
ff:the test	cB]N>:
ff:the two	>NaNJN
ff:the unit	ALX^Z:
ff:the vehicle	EJaMEL
ff:the wait	aEfL*=
ff:the way	EK@MAf
ff:the whole	UE?dJG
ff:the year	FB5d6a
ff:the {x}	f_DG5:
ff:the ¤	-C;LkB
ff:them .	(Eia1J
ff:then .	X>k;;9
ff:then and	aFJG;Q
ff:then on	ME<j4J
ff:then the	YJXa>;
ff:then you	AXaLMB
ff:there .	?[OMGR
ff:there are	MERH@X
ff:there is	1KIQV^
ff:there'll be	@J>MEj
ff:there's a	=UjD5D
ff:there's no	<NWA]G
ff:there's noth	2-aHRe
ff:they are	eEE[:J
ff:thing .	1^1HAm
ff:thing we	;I?NaM
ff:this card	O=dG9?
ff:this certificate	;GLH<m
ff:this is	<2PBQe
ff:this letter	UA8BOa
ff:this one	MYPG=N
ff:this plan	XA]WD>
ff:this policy	JAaMMF
ff:this the	aMR_G5
ff:this time	9H=HR[
ff:this up	7@@NOp
ff:this week	HN>LBf
ff:those who	^HBH;N
ff:three month	EL^J:X
ff:three year	DM8JAp
ff:through the	@H?L_M
ff:through {x}	HX&ZNT
ff:thu {x}	BG:Jk=
ff:thursday {x}	SG7JK^
ff:ticket .	;MOBXN
ff:tien que	CQOJ@^
ff:tiene que	"XI>Mc
ff:till #	DN=OHh
ff:till {x}	HFOI.e
ff:time .	MIG:2o
ff:time :	=D@Ik8
ff:time and	HN<ONg
ff:time on	=^;a?C
ff:titular :	?G>KBj
ff:to #	P9WRNL
ff:to :	>JCMKr
ff:to a	n@P::A
ff:to account	6^IOHW
ff:to all	6H;[5d
ff:to an	aHPLJD
ff:to and	NV7J9a
ff:to any	dAeLD/
ff:to avoid	^eDHH1
ff:to be	=6PL[S
ff:to book	;G9LeE
ff:to cancel	4na>])
ff:to claim	BLHNCi
ff:to come	<KfM?N
ff:to continue	?YuHJ#
ff:to do	(VDB2l
ff:to drive	HInMF4
ff:to extend	LMeNL=
ff:to get	MYXE?J
ff:to go	#Ua:0d
ff:to have	S?[YNA
ff:to keep	7@~E?1
ff:to leave	FKlNK:
ff:to look	9]aM?L
ff:to make	4KXNI[
ff:to mobil	IKBOKd
ff:to month	7aHS>[
ff:to mr	LG8L7m
ff:to our	4JaAYX
ff:to pay	N_+V0R
ff:to put	HMgNL;
ff:to renew	EKtMH+
ff:to say	CITa<G
ff:to see	<@bJ>L
ff:to send	AaKLIQ
ff:to sign	9F[Ca@
ff:to site	aOPOP?
ff:to stay	?WpLD/
ff:to stop	:aXHAD
ff:to tell	EBbKa8
ff:to the	]0<2[W
ff:to this	DL9a:j
ff:to us	D@cH>N
ff:to use	@LVNEQ
ff:to you	==PFNc
ff:to your	Q:2W/h
ff:to {x}	P>4A=q
ff:to ¤	W?MFZH
ff:toch liever	?ZR@CN
ff:together with	A^8MFc
ff:top #	9H<K9u
ff:top up	cBMLFC
ff:tot #	R90A)q
ff:tot de	9KZXBS
ff:tot eind	LMINCc
ff:tot en	R]3C6W
ff:tot {x}	CM<^VO
ff:totaal ¤	*94HcX
ff:total #	F21H8y
ff:total :	BJFOMg
ff:total a	>KKOMe
ff:total amount	eD]NJ9
ff:total charg	BKAMFl
ff:total chf	KH@NMg
ff:total due	cMEN?C
ff:total now	;AOOMi
ff:total ttc	qD:IJ-
ff:total ¤	h[1F+>
ff:totale #	h4"ECN
ff:totale ¤	9KBNKm
ff:tous les	LLJOHa
ff:tout est	:JCM>m
ff:tout le	>B8H_S
ff:tout moment	@X?Y;Y
ff:tout seul	T?bD>C
ff:train on	NIEK>Y
ff:transfer the	9B?OHk
ff:transfer to	fCMLG=
ff:transferable .	KLfNJ<
ff:transferencia .	dV>LJ;
ff:tre mesi	BE?C<j
ff:tres años	Ua6@UO
ff:tres mese	aE>LZG
ff:troi ans	=F^BaA
ff:try again	WR@MLH
ff:très vite	=UU>8a
ff:trésor public	eE@IGA
ff:ttc #	oA0HIB
ff:tu tarjeta	:CiE?A
ff:tu veux	?C7E>o
ff:tues {x}	KOGOHa
ff:tun .	>a7DJa
ff:turn off	ZZ^GJ2
ff:turn up	@I:KZ[
ff:twelve month	?JYH@N
ff:two days	^B?K=X
ff:two month	>JcKID
ff:two week	BH3KBs
ff:u #	DJZK7V
ff:u .	P?L?8a
ff:u aan	LLTE>]
ff:u dan	@E[Fd5
ff:u dat	G=T?YQ
ff:u de	V;aUQ@
ff:u doen	FGGMFc
ff:u een	AY>A9b
ff:u er	BHM_a1
ff:u hebt	>a6EeG
ff:u heeft	GJ@LIe
ff:u het	X:jG7?
ff:u hoeft	IVC7)b
ff:u krijgt	8KaXIC
ff:u kunt	BEVDaC
ff:u niet	ZU8]QF
ff:u nog	BHUa@;
ff:u ontvangt	IK<NIh
ff:u voor	U_JG<>
ff:u wel	YA9JJT
ff:u zelf	[:NFVE
ff:uhr .	OZ5CRO
ff:uhr im	QYDLe6
ff:uit de	CC7F;m
ff:uiterlijk {x}	?RVC7]
ff:ultimo giorno	H<5C?q
ff:um #	VUWXY5
ff:um ein	@GY5BU
ff:un abbraccio	UM.YPK
ff:un abrazo	6THa=_
ff:un altro	DGbM:G
ff:un an	:JAR0f
ff:un anno	TTUXO5
ff:un año	;P]JJL
ff:un cordiale	@BD[SM
ff:un mes	^M_99A
ff:un mois	Z6K:6_
ff:un nouveau	?Ip<:7
ff:un saludo	WZ/6?b
ff:una mail	IXgEE1
ff:unbestimmte zeit	>NKb>H
ff:und am	@F=^=[
ff:und danach	7W0E@i
ff:und die	YI<W6^
ff:und ist	UHX@YB
ff:und wird	AHDKKf
ff:und {x}	IM@Mf<
ff:under the	bFLMGB
ff:unit #	WK=I8]
ff:unles the	DLcLEP
ff:unles we	?GFFaG
ff:unles you	;AdBAE
ff:unpaid .	DIJNJe
ff:uns bis	;GGADe
ff:uns nicht	i8QLH;
ff:unser konto	h>DLB>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	TBfHD?
ff:until {x}	Qa8DKX
ff:up .	7?KBCj
ff:up and	_K^L@=
ff:up by	_>HKAQ
ff:up for	8J>UZU
ff:up from	ELDNFb
ff:up front	>FaKFG
ff:up on	(]8KVf
ff:up the	FKAIBh
ff:up until	<HAM;o
ff:uren #	EN=OJj
ff:us .	NK[>@O
ff:us a	iW<IX=
ff:us and	U^@LBP
ff:us at	@PDZ?a
ff:us by	6bNCFV
ff:us for	ILaC[=
ff:us have	<FhMA@
ff:us in	<]9YGa
ff:us know	8?dDUO
ff:us on	TC]M@E
ff:us that	GKCOLd
ff:us the	^HCL9Q
ff:us to	K]WG8F
ff:us ¤	F?bMBD
ff:usd #	LLZLZ@
ff:use the	oD5FYE
ff:use your	gIIOJ<
ff:used #	?@HNKh
ff:using your	LNEMJa
ff:usted .	F?MC[R
ff:usual .	5KHNIo
ff:uw contract	BVFLDa
ff:uw nieuwe	W=NH[S
ff:uw reken	AhUKB?
ff:uw verzekeraar	IHENLb
ff:v #	ZGPMa;
ff:v .	aDAH9K
ff:valable jusqu'au	JKDMGf
ff:valid to	IJ:KKg
ff:valid until	XDMH9S
ff:valido fino	JJ=JBl
ff:value ¤	cJ?ILC
ff:van #	R+U@YO
ff:van de	8QSNZK
ff:van het	7ADU/i
ff:van je	EF=F4o
ff:van ons	9A[98U
ff:van tevoren	HVJF=Y
ff:van uw	Oc1E]>
ff:van {x}	38FdHV
ff:van ¤	><GB;m
ff:vanaf #	;@JH.m
ff:variable rate	BMfLF=
ff:vast .	:ILV_:
ff:vencimiento :	_<:MEO
ff:vencimiento del	fCILM<
ff:vencimiento {x}	X70H<c
ff:venerdì {x}	6DIWUS
ff:verbrauch #	;JCLHj
ff:verlengd .	V:cG<D
ff:verlengen .	JKfLJ;
ff:verlängert sich	>LaT9G
ff:verlängerung #	JL6]Ga
ff:verlängerung kann	OOcNO;
ff:vers le	[OGE?H
ff:versement #	Y?HJJK
ff:versement {x}	gLLMI:
ff:vertrag endet	KKcHGE
ff:vertrag verlängert	@EPPBW
ff:vertragsende {x}	DW@GD_
ff:vervalt {x}	<F=MIp
ff:via dei	GLJM?d
ff:via mijn	g?7Da;
ff:via roma	9==F_G
ff:vielen dank	H;FHAe
ff:vier wochen	:H^==P
ff:visit {x}	UH:JTO
ff:visita :	kKFHZ/
ff:voldoen ¤	:@MNOi
ff:vom {x}	3X,Z1o
ff:von #	>=PNJ_
ff:von ihnen	5eI_6C
ff:von ihrem	-p=IF;
ff:von selbst	?EM=QV
ff:voor #	HI?J9l
ff:voor de	9PUEQS
ff:voor een	<_[=[5
ff:voor het	>KADOb
ff:voor u	;OXT9Q
ff:voor uw	PaTK@>
ff:voor {x}	T-2ELd
ff:vor .	hK@>RA
ff:vor ablauf	EFcEDF
ff:vorauszahlungen #	AI@LHk
ff:vorher .	HMWLa<
ff:votre abonnement	JHaJb;
ff:votre assurance	9_8MEW
ff:votre carte	L4PE?[
ff:votre charge	2^WI@B
ff:votre compte	3g7CG]
ff:votre contrat	SY0B;c
ff:votre demande	b:8CB]
ff:votre facture	KIFN@c
ff:votre ligne	SG>HD]
ff:vous .	ZE:GFU
ff:vous avez	DQb;5L
ff:vous convient	?D]J?Q
ff:vous devez	]HFLd:
ff:vous metton	JIKOLa
ff:vous n'avez	UOTH0M
ff:vous ne	7PX?XJ
ff:vous pouvez	5NP>dE
ff:vous préférez	^M@DFJ
ff:vous sera	TXE44a
ff:vous souhaitez	J>BKTc
ff:vous êtes	8NWa>F
ff:vriendelijke groet	D]RW@F
ff:vto .	V@7IFX
ff:vóór {x}	@M84=n
ff:wait .	:H3DDp
ff:wait list	XBnI&>
ff:want it	c6FHAJ
ff:want to	1[jG8@
ff:was a	;@GMFg
ff:was due	CKFNLe
ff:was ¤	VCJX_@
ff:wat moet	DEFMEd
ff:water ¤	>K9MBx
ff:way .	GLGM?c
ff:we also	UaUMK:
ff:we are	IVR?6W
ff:we can	VR'W/c
ff:we can't	HDbaB:
ff:we do	PaaKC5
ff:we don't	NCTYY<
ff:we had	FKCIFg
ff:we have	K:AEU]
ff:we haven't	ZM;K?_
ff:we hear	X??Ti-
ff:we hold	6EXLFc
ff:we hope	;MTa=_
ff:we may	_Hi?78
ff:we must	8IYMF]
ff:we need	4VTFXK
ff:we niet	N@KWC]
ff:we pay	<E>JdH
ff:we shall	RKSa?@
ff:we still	aN?NM^
ff:we will	^U3D3k
ff:we won't	H=Q@?Z
ff:we would	aKHLFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kd=:J
ff:we'll send	5CEFCi
ff:we'll take	TDSj4:
ff:website .	fBBIW>
ff:wed {x}	BD<L9q
ff:week .	EGRG5a
ff:week before	TI]H9J
ff:week notice	GJ:J_U
ff:weekend .	c?DK?L
ff:weer een	aJW^;:
ff:weiter .	FB;f<S
ff:weiter jahr	?BZZAB
ff:weiter und	@LaD@L
ff:well .	O@TK?^
ff:well done	8KAGaO
ff:werden #	FLLOIa
ff:werden .	MS8BR[
ff:werden sie	[60?=Y
ff:what you	:S<X[V
ff:whatever is	EOhBB;
ff:when it	RIAM;c
ff:when you	?=9GcS
ff:which is	@MWGBa
ff:who has	OL>aD^
ff:whole of	?ND^CV
ff:wie gewohnt	BG;MBk
ff:wij de	XFI[P9
ff:wij een	FKAMFi
ff:wij niet	OHP]9C
ff:wil je	;=ZEEU
ff:will be	UGL=VL
ff:will call	PK@NGc
ff:will collect	Ja@MKW
ff:will come	:KZJ4T
ff:will have	PJaLBE
ff:will leave	A?ZLG[
ff:will not	^@iD<6
ff:will reach	IIGNKb
ff:will renew	MH*KMv
ff:will ring	^LQK7N
ff:will show	@JKMIe
ff:will still	^M[H<@
ff:wilt u	@5IFU_
ff:wir .	?H=@Ta
ff:wir am	;JZ@YK
ff:wir auf	PFaHX<
ff:wir bitten	a3ADCX
ff:wir das	VJfE;7
ff:wir den	W;NQ5O
ff:wir die	dITHY-
ff:wir ihnen	@XaUC>
ff:wir nicht	@VLa6N
ff:wird .	T@P=>Y
ff:wird am	CGDKCh
ff:wird der	<DMHaR
ff:wird nicht	?C];AS
ff:wish to	EEgI:J
ff:with any	DK5IAm
ff:with fine	bNDNHB
ff:with it	DN^]L<
ff:with kind	LJIL@]
ff:with me	ZLWK>I
ff:with our	;LFMHj
ff:with thank	R:DJ4Z
ff:with the	D;GAVa
ff:with this	aEDCa?
ff:with two	FM_I@M
ff:with us	?S?U5i
ff:with you	7EVMFe
ff:with your	DKV@@X
ff:within #	7>>TBr
ff:without any	JN<NLf
ff:without further	bKWLF:
ff:without it	EJVJd0
ff:wo {x}	HK>I4p
ff:wochen .	=JNAXS
ff:wochen frist	LOaHEE
ff:won't be	]CO9>U
ff:won't open	DNjGI6
ff:work .	-DFF9n
ff:work day	9cRMJC
ff:work days	?KRCVS
ff:would be	@MWIIU
ff:would have	hJXMF:
ff:write to	_F_JD>
ff:written notice	?IJHZY
ff:während der	FJDM?g
ff:x #	T@1G>f
ff:x ray	FJKOIc
ff:x ¤	*C4LaU
ff:xxxx #	Y=DKFQ
ff:y #	OH>JRY
ff:y a	BMK>T[
ff:y el	D9Z=%d
ff:y le	CF<CKb
ff:y los	X@XG=J
ff:y no	V71bFV
ff:y se	U:CD;b
ff:y si	>S)eZ;
ff:y {x}	_J@Z=A
ff:ya no	U[JK;K
ff:year #	CK?GAj
ff:year .	A[Wa(E
ff:year :	E>GFaN
ff:year and	RA;Z:c
ff:year fixed	JHCKJe
ff:year old	JKcH]6
ff:year on	AKCFGe
ff:year to	<GiSZ3
ff:year ¤	RHBK@c
ff:you !	dDDKMA
ff:you .	>F[@DY
ff:you ?	^^aA81
ff:you about	IMbOKE
ff:you agree	GG=B^S
ff:you and	<J0J@w
ff:you are	>aPW0U
ff:you asked	BI8MBo
ff:you at	BL3NMq
ff:you book	?CJNIh
ff:you by	R@KC[M
ff:you can	?aK;^J
ff:you can't	V8OCQM
ff:you come	CL6LRa
ff:you don't	4M^YAS
ff:you fancy	@M^NBH
ff:you for	BL@>W]
ff:you get	8G>HTn
ff:you go	5>EKAi
ff:you had	5X8L]N
ff:you have	Ea7=Ib
ff:you haven't	[FBM]?
ff:you in	F@ECVZ
ff:you like	HU7<;e
ff:you must	M>HE9e
ff:you need	3;TQS_
ff:you needn't	0H4KBu
ff:you now	CMEOHh
ff:you on	1KGFUb
ff:you owe	D9:[>n
ff:you paid	^D^FW3
ff:you pay	8SYZZA
ff:you say	INeDZ;
ff:you should	?IaH<Q
ff:you sign	0H]K;X
ff:you so	^D[OM?
ff:you tell	D@HKCa
ff:you think	H>JHYU
ff:you used	:J8JCp
ff:you wait	<GWLDV
ff:you want	R:8E4q
ff:you will	PF]H9I
ff:you wish	JMTM>Z
ff:you won't	VUS==Q
ff:you would	=WWLLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH<[
ff:you'd have	5HiUV-
ff:you'd like	<UaKBE
ff:you'd rather	3PHF]X
ff:you'll be	?ECPcC
ff:you'll get	<LXMHU
ff:you'll need	JOgNW3
ff:you're a	ENUM>Y
ff:you're in	HOEaBE
ff:you're on	T=]I:O
ff:you've done	JN>MIf
ff:you've had	>KaCIQ
ff:you've paid	aL8MBa
ff:your #	]KMJ:T
ff:your .	LW<J:X
ff:your account	JHZD6V
ff:your badge	IMkNJ6
ff:your balance	=D^MJK
ff:your bank	&aIJ?h
ff:your car	<LZHUS
ff:your card	ZAK8PN
ff:your check	eFTJ=<
ff:your child's	eIHOB@
ff:your contract	CI>KT]
ff:your cover	iGjA=+
ff:your deposit	ENVM7a
ff:your doctor	GJcMAJ
ff:your employer	a]TJJ9
ff:your file	FJ6JIn
ff:your first	JI9K]N
ff:your health	XB?K=Z
ff:your id	JLeL?A
ff:your last	CLM[<U
ff:your licence	fH8AZ7
ff:your membership	5CK_6[
ff:your mind	Z;KIDR
ff:your money	6FYI=c
ff:your name	=H>GgE
ff:your new	ST9NA_
ff:your number	YEPJ>U
ff:your old	EMrI>.
ff:your passport	>GVJaF
ff:your payment	G;MK=d
ff:your pension	MKHOIa
ff:your plan	8YPWRK
ff:your policy	d<=BQ[
ff:your receipt	DKLJ;^
ff:your record	>IFM[S
ff:your salary	FLOMa=
ff:your saving	;LJNS^
ff:your share	?G@NMk
ff:your sincerely	DaHTY?
ff:your stand	YkEK:+
ff:your subscription	SJ@NLW
ff:your tenancy	@M<WVZ
ff:your ticket	BH3E_O
ff:your to	WK?LJX
ff:your visa	<DbUEA
ff:your ¤	XI9M[G
ff:zahlbar bis	W@YH@J
ff:zahlen #	O<EI=_
ff:zahlen sie	X.ODNQ
ff:zelf een	DKUJ;X
ff:zelf niet	;cJNJ@
ff:zelf over	T5IJ[S
ff:zes maanden	PDJ^6P
ff:zes weken	]GAI@X
ff:ziekenfond #	BKAMGf
ff:zijn .	K?6B]P
ff:zorgt u	cQVKN-
ff:zu #	IHRB@[
ff:zu .	dGPF7B
ff:zu den	RY=e>9
ff:zu erheben	JKJJGa
ff:zu zahlen	?X6BPZ
ff:zu überweisen	NcFLH9
ff:zum ende	>KX[>G
ff:zum {x}	HC1PYa
ff:zurück .	ZE6K>Z
ff:zwei monate	BKaIVB
ff:zwei wochen	9C3H>r
ff:{x} !	2FfNSF
ff:{x} #	t]/F;:
ff:{x} .	VL0FeT
ff:{x} :	aU2YFI
ff:{x} ;	IT=6mD
ff:{x} ?	B35H[a
ff:{x} a	&eY<NL
ff:{x} al	7V"P3t
ff:{x} all	DL_F7O
ff:{x} an	8BJSZK
ff:{x} and	<UQBK]
ff:{x} aprè	_E;I?R
ff:{x} are	6L:NEt
ff:{x} as	4MbI<N
ff:{x} at	T?)ECr
ff:{x} au	KVO>ES
ff:{x} auf	09<JCx
ff:{x} balance	HN?NMf
ff:{x} bei	=GIHQ^
ff:{x} bij	XFQH;Y
ff:{x} bis	.PQaSD
ff:{x} bleibt	V_JJK<
ff:{x} bring	gICI=H
ff:{x} british	eaOJH1
ff:{x} but	DMKOFb
ff:{x} card	GIKNIc
ff:{x} cash	@GKNEh
ff:{x} chf	<9U[CM
ff:{x} con	L;EEP]
ff:{x} de	IE5]aP
ff:{x} e	_B(4O]
ff:{x} en	a*N?YN
ff:{x} et	Dc4ZEL
ff:{x} for	5ZaA_=
ff:{x} free	8DcHV>
ff:{x} from	?JWN<h
ff:{x} gekündigt	MIbIKC
ff:{x} geschlossen	aLFZ?B
ff:{x} has	ENKMMb
ff:{x} home	<FF@cB
ff:{x} if	<XKDaO
ff:{x} il	@?Z^BC
ff:{x} im	3R3KPf
ff:{x} in	KOD?N[
ff:{x} insurance	;GKMIh
ff:{x} is	-FGDWd
ff:{x} ist	;ZEJ>a
ff:{x} it	ALbLHM
ff:{x} je	aK>H=X
ff:{x} la	HSbX@>
ff:{x} late	6EHKEl
ff:{x} mit	GLWN>X
ff:{x} mon	IYIL<Y
ff:{x} möglich	YLBA?P
ff:{x} no	.>6H0~
ff:{x} nur	>F5a5S
ff:{x} o	AI6MEl
ff:{x} ohne	fE;MKU
ff:{x} om	ZD>I<^
ff:{x} on	BBhLW;
ff:{x} op	@J>L=j
ff:{x} or	@?%FLo
ff:{x} ore	ZSOS0G
ff:{x} paid	>NKOMf
ff:{x} para	bDHNJD
ff:{x} payment	.HJMIv
ff:{x} please	NF>K0f
ff:{x} por	F69G?g
ff:{x} pour	aF9J<R
ff:{x} r	/bAL9N
ff:{x} rent	;EKLJj
ff:{x} report	MNKOAc
ff:{x} rest	[JDJa<
ff:{x} salary	ELNNKa
ff:{x} saldo	OT=JHS
ff:{x} sans	^IY?>I
ff:{x} se	Y=PG@Q
ff:{x} si	=BhJ>B
ff:{x} sin	EE@IAe
ff:{x} so	"QVFS^
ff:{x} sonst	DM>IFg
ff:{x} t	M>DY;[
ff:{x} thank	MMFN<f
ff:{x} the	]D7GVL
ff:{x} through	IU=I<a
ff:{x} to	]]3?/W
ff:{x} tot	EH4a<a
ff:{x} u	V>VKAU
ff:{x} um	aXAJd0
ff:{x} und	H@(TS_
ff:{x} unterschrieben	^J?NMT
ff:{x} until	?KAMXV
ff:{x} van	CLGJ6m
ff:{x} von	:EM[_7
ff:{x} was	RF?KaB
ff:{x} we	[G9LI[
ff:{x} we'll	=I]KGK
ff:{x} weer	UI:WSL
ff:{x} whether	SITM:S
ff:{x} wieder	?JH<aN
ff:{x} will	_FAI?N
ff:{x} with	mE6J>E
ff:{x} without	JNCNIa
ff:{x} y	LMCO:a
ff:{x} you	NTjMI5
ff:{x} your	MKBLDe
ff:{x} {x}	#LnK"a
ff:{x} ¤	~V5GJ)
ff:{x} à	hU<CX9
ff:{x} è	5eCKDH
ff:¤ .	<^e'TE
ff:¤ a	e96JCW
ff:¤ al	?FH_<Q
ff:¤ am	gGFN[5
ff:¤ ante	fCEMIB
ff:¤ au	dLNI>O
ff:¤ en	<aRMGK
ff:¤ fällig	gIMOO:
ff:¤ im	?L]MEG
ff:¤ ist	aLOOOD
ff:¤ iva	>BcH@H
ff:¤ jusqu'au	aNLOLC
ff:¤ le	S>YKHO
ff:¤ offen	[DbNN>
ff:¤ par	5D_YM@
ff:¤ per	j<J[7/
ff:¤ pour	fLIOKC
ff:¤ que	8A>MFn
ff:¤ réglé	=LfMI>
ff:¤ se	bA7LJN
ff:¤ sera	MEaG?C
ff:¤ ttc	<GhCI?
ff:¤ wird	JJHNHd
ff:¤ {x}	Va[HF6
ff:ª .	?WZIDD
ff:ª rata	UV@IDJ
ff:º {x}	Z^DLB3
ff:à #	O@@>[T
ff:à ce	D@;CFh
ff:à charge	MJCNJe
ff:à compter	HLINLa
ff:à défaut	jA^Y80
ff:à faire	5ULO6a
ff:à l'agence	?DaKHF
ff:à l'article	Ga?ILY
ff:à l'avance	a@PBYE
ff:à l'ordre	aJGKY=
ff:à la	V;V01a
ff:à partir	aSFC8J
ff:à payer	4WW>QX
ff:à présenter	IMaLEA
ff:à rendre	=JRIQT
ff:à régler	V>;HDY
ff:à sa	[F=KFP
ff:à tout	@X?Y;Y
ff:à très	7TTW5Z
ff:à vous	F>(8On
ff:à ¤	HN@MLe
ff:è a	a8Ka<A
ff:è ammesso	aF?JEI
ff:è automatico	?JeNGQ
ff:è di	>Ig75T
ff:è dovuto	5=4Z5o
ff:è fissata	GX[NH>
ff:è in	K];K[@
ff:è stata	5HCI[_
ff:è stato	_H;FZE
ff:échéance :	=[EMBV
ff:échéance {x}	ZBAM?S
ff:último día	?EBLCg
ff:übertragbar .	BBb?CD
ff:überweisen sie	r7IEW3
first	NZ"U1_
ka:after	F;qPM:
ka:already	FKFC=j
ka:amount	gC6A@W
ka:apply	@8a<TK
ka:before	JCl3JM
ka:bill	O:GXOS
ka:born	=EPJ@f
ka:by	EI@FGn
ka:cancel	T>RZ?M
ka:closed	f32ECY
ka:confirm	VELF:Y
ka:contract	UE[[/H
ka:cut	p8--[G
ka:dated	P=bK,R
ka:day	M>VMHT
ka:debit	HsNF9C
ka:deliver	b:R3:Q
ka:discount	Z=W=*U
ka:dunning	u>E1?A
ka:ends	<LRESX
ka:form	G7D:fN
ka:free	"8ECLu
ka:goeson	%Jg]AK
ka:guarantee	P8V>(W
ka:if	O@X@JW
ka:instalment	SN^H8K
ka:insurance	KI[P1T
ka:itself	?aTFNI
ka:leave	P/Ds>J
ka:money	ZOJH;Z
ka:month	ASoM1F
ka:must	I4g?SJ
ka:new	CEhKBK
ka:not	H8]XBY
ka:notice	^Nd4T7
ka:offer	KET:RR
ka:paid	B<AG<v
ka:pay	f;=>>]
ka:period	S5RWIM
ka:permit	;UQH8^
ka:please	]@A>YJ
ka:premium	AOBQ,k
ka:price	?JT>D_
ka:received	,0ZA@u
ka:refund	3HRSEc
ka:renew	%DigJ<
ka:rent	E<NLGa
ka:send	<G@NTc
ka:starts	W5LXCP
ka:subscri	aGSf:>
ka:tell	7EZ[DU
ka:thanks	LA@?6k
ka:trial	4?a_T7
ka:unless	O>]XS8
ka:valid	87]5)a
ka:visit	8=TBId
ka:want	O>L_FJ
ka:week	2ET7Cl
ka:within	L7<[HZ
ka:year	KJU^?N
kaa:after goeson	INV]A>
kaa:after if	[CU=LE
kaa:after lateby	MI^7SH
kaa:after money	PCZHa@
kaa:after month	=EaI[E
kaa:after not	UMhc:+
kaa:after renew	GKaO<E
kaa:after we	SS*AgL
kaa:after year	BL@W>d
kaa:after you	BOSP:U
kaa:already day	?Y]KEC
kaa:already if	Ka;I?a
kaa:already month	7B^a1B
kaa:already year	IWbCL=
kaa:already you	D[ED4^
kaa:amount money	GIRF?]
kaa:amount owed	dKSNL;
kaa:amount you	R5AGRY
kaa:apply you	XEV>JL
kaa:before if	WJXF@J
kaa:before money	7BW9YU
kaa:before month	9Hd9;K
kaa:before new	[KHWT>
kaa:before not	@H]GGM
kaa:before tell	7LX<>a
kaa:before we	aGF]8@
kaa:before year	?XG@4^
kaa:bill amount	IMENKa
kaa:bill money	1Ub<]R
kaa:bill not	<NDJJg
kaa:bill you	@>"ZiS
kaa:by closed	ILLMBa
kaa:by day	@LOJFa
kaa:by from	?LZQ5]
kaa:by lateby	BMBABk
kaa:by money	lH@L:@
kaa:by new	_M4K@U
kaa:by not	LKZT?L
kaa:by owed	JnZF64
kaa:by pay	5JILCn
kaa:by please	5NFN?n
kaa:by tell	HN_BW@
kaa:by we	QH=J:b
kaa:by year	ENZM@T
kaa:by you	P@VQTF
kaa:can by	0Z18Wj
kaa:can cancel	6K=[YU
kaa:can debit	^MZK@@
kaa:can leave	]M>e=9
kaa:can not	RGaU@B
kaa:can pay	:N^MCN
kaa:can send	fMMJ:O
kaa:can we	4I1SfD
kaa:can you	7A[3@f
kaa:cancel before	>^THKL
kaa:cancel by	FJT?JZ
kaa:cancel contract	BJ<GKk
kaa:cancel day	?GoG_1
kaa:cancel lateby	FJi:I7
kaa:cancel month	FEN:HZ
kaa:cancel not	<@RZa=
kaa:cancel notice	ZZSEF@
kaa:cancel we	gFW;L5
kaa:cancel you	_?(AEd
kaa:closed we	_A6BUG
kaa:contract cancel	ZH9EIT
kaa:contract goeson	BJUa?H
kaa:contract if	KM>aIM
kaa:contract month	?CTK;e
kaa:contract renew	N[:b@=
kaa:cut we	eKJJI>
kaa:cut you	OHVF;S
kaa:day before	+9V:Kb
kaa:day from	?MCMDk
kaa:day money	>JFLKg
kaa:day not	<NN_]>
kaa:day pay	aA_GG@
kaa:day year	EKX_F:
kaa:day you	.9o9S@
kaa:debit money	[h8R6;
kaa:debit not	2Ug2]6
kaa:debit pay	Q:BFE[
kaa:debit you	YkOD43
kaa:discount you	WI6IAb
kaa:dunning you	^I@GQI
kaa:ends dated	8JFJFi
kaa:ends if	UM=E?_
kaa:ends not	AJ@W[O
kaa:ends you	DQiT=?
kaa:from already	S[ML@L
kaa:from by	HL=NDj
kaa:from money	PA+G;l
kaa:from we	AHbLY;
kaa:from you	kUWP=6
kaa:goeson after	FOcFU=
kaa:goeson before	SZe>>2
kaa:goeson closed	>NEMBh
kaa:goeson money	@M][G@
kaa:goeson month	?RJLBa
kaa:goeson new	>NjLB>
kaa:goeson not	HElAB@
kaa:goeson year	BFRf==
kaa:goeson you	J;[aY;
kaa:if already	nC8FY3
kaa:if apply	>MKBXU
kaa:if cancel	[K[LF<
kaa:if money	Ga;LFT
kaa:if not	NBXW7O
kaa:if paid	gMBKE:
kaa:if pay	=EH=ZT
kaa:if renew	4@aR8O
kaa:if tell	9ABAX]
kaa:if visit	JMSM:a
kaa:if want	SJfI<@
kaa:if we	,EhP2J
kaa:if you	S?aDTB
kaa:insurance by	8MA]J]
kaa:insurance cancel	qKC9H6
kaa:insurance ends	LMT@]L
kaa:insurance leave	]I[;D>
kaa:insurance money	@N@N][
kaa:insurance pay	9DIMMj
kaa:insurance premium	=M[NJX
kaa:insurance renew	4M;q7>
kaa:insurance you	HYYA:J
kaa:itself money	BEN_@N
kaa:itself not	_LTMK>
kaa:itself renew	CG]V?H
kaa:itself year	C@gBCL
kaa:itself you	=f9HGP
kaa:lateby day	Q7PcL@
kaa:lateby money	8^YIBG
kaa:lateby month	9Aa>GS
kaa:lateby tell	NIYE?S
kaa:lateby trial	DBeH@=
kaa:lateby year	QH>BPa
kaa:lateby you	[EFaQ5
kaa:leave you	W<QODO
kaa:money already	8Vba>3
kaa:money before	^aKH>:
kaa:money by	jbWEZ%
kaa:money closed	nFEIE4
kaa:money day	^J>NEH
kaa:money debit	aJF?DC
kaa:money from	YeW>;7
kaa:money if	lL>IW4
kaa:money month	?5gUAL
kaa:money new	i<a]@*
kaa:money not	F<UPKX
kaa:money owed	WO>CXI
kaa:money paid	"AFKI~
kaa:money pay	[BOK>L
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>LZNKL
kaa:money tell	_]GA8?
kaa:money thanks	<MMONd
kaa:money we	S<aJ>L
kaa:money week	0W2FT]
kaa:money year	TQ_V/:
kaa:money you	[cHR+>
kaa:month after	]Vc>=7
kaa:month before	.:l0CM
kaa:month by	XHZ;CM
kaa:month ends	dI5NGC
kaa:month if	BLjBD9
kaa:month money	0ESa3T
kaa:month premium	?EGMNh
kaa:month price	@L^T=G
kaa:month rent	ZKaJK?
kaa:month we	AKFC?f
kaa:month you	<OjCF8
kaa:must by	FJ_K8L
kaa:must new	HNpLJ0
kaa:must not	DKBE7k
kaa:must paid	cN7^A8
kaa:must tell	aF_>@;
kaa:must we	ZEE:FU
kaa:must you	-DSCZU
kaa:new bill	GMMFaF
kaa:new day	6KCLAg
kaa:new debit	=X[HGG
kaa:new lateby	[K=M^?
kaa:new not	?K_FIH
kaa:new premium	7GIMLa
kaa:new starts	>L9IHk
kaa:new subscri	@KK[FU
kaa:new year	XCPg99
kaa:new you	7H[3[J
kaa:not after	JJ<CXa
kaa:not already	JNbLDF
kaa:not apply	PA8@9f
kaa:not before	EEiX3>
kaa:not bill	;GPQ[N
kaa:not contract	ML;aEI
kaa:not day	dIXC7:
kaa:not debit	0AeZ4I
kaa:not dunning	KH6?Aa
kaa:not ends	YMUH]8
kaa:not from	@LJe9A
kaa:not goeson	N?uD.=
kaa:not if	L<bSHA
kaa:not insurance	@IwAD+
kaa:not itself	8IaESQ
kaa:not lateby	HLa@FE
kaa:not money	SC@a<P
kaa:not month	DIRL?Y
kaa:not must	E899b^
kaa:not new	HGdVN7
kaa:not notice	PM?IDa
kaa:not owed	JG;GR]
kaa:not paid	y>/B44
kaa:not pay	;L:SKf
kaa:not premium	rLEEJ1
kaa:not price	VKaBCD
kaa:not received	0GbCJM
kaa:not refund	@YU_<A
kaa:not renew	)OkGi)
kaa:not send	?>4aRa
kaa:not tell	UWaa1:
kaa:not valid	NMdHF=
kaa:not visit	JKaC3N
kaa:not want	LDOa>I
kaa:not we	hS?S@F
kaa:not you	=<E]]S
kaa:notice month	IKe=EB
kaa:owed by	QMHG<a
kaa:owed dated	YF9E4S
kaa:owed day	3L[K_G
kaa:owed money	O?DJBZ
kaa:owed not	[LUJ7I
kaa:owed we	CIKLGb
kaa:owed year	CF@Y<a
kaa:owed you	KCAK<g
kaa:paid before	UL9JDZ
kaa:paid by	YDVG4L
kaa:paid money	hHFK@B
kaa:paid thanks	ANLNNa
kaa:paid you	@H>I^T
kaa:pay amount	dLGH;D
kaa:pay before	RGZI@J
kaa:pay by	O=QG;Z
kaa:pay can	=JFDW^
kaa:pay debit	YN=IJQ
kaa:pay from	LL>NG]
kaa:pay money	[APN4O
kaa:pay not	HHS=I[
kaa:pay received	EELNMc
kaa:pay we	XGHT:P
kaa:pay within	8L@KEp
kaa:pay you	P@?HVU
kaa:period month	?LRKGV
kaa:permit debit	C>DMIf
kaa:please by	^NVN9Q
kaa:please leave	GKFBhD
kaa:please pay	jNCK?9
kaa:please tell	0JNDVg
kaa:please we	MJ?GAd
kaa:please you	JEbXP;
kaa:premium money	"8WGDv
kaa:premium not	ZG=EBV
kaa:premium pay	9HELNd
kaa:premium period	EMGOOa
kaa:premium we	<GIJJh
kaa:price money	#9dWNK
kaa:received thanks	<MNOOe
kaa:refund money	GICKKd
kaa:renew by	BLdKJ@
kaa:renew if	MOhFN:
kaa:renew itself	A@MV@X
kaa:renew money	=L[eC8
kaa:renew month	@JgY@9
kaa:renew we	>H]aC8
kaa:renew year	@PJG@b
kaa:renew you	-RLXd>
kaa:rent by	aMDJKD
kaa:rent money	@S]:[N
kaa:rent month	GL@b;L
kaa:send by	PETKg9
kaa:send owed	FJY^@F
kaa:send we	RC[@>S
kaa:send you	FZ%]KX
kaa:subscri cancel	kHG<G9
kaa:subscri goeson	;EA_@S
kaa:subscri money	O:ZP:N
kaa:subscri year	aLDb,C
kaa:subscri you	3]:aJV
kaa:tell by	EFSK:g
kaa:tell cancel	@KGl;9
kaa:tell day	DLbACN
kaa:tell month	9Dh0=F
kaa:tell not	TK<c:I
kaa:tell we	?>Y_JB
kaa:tell you	N;GL<a
kaa:unless can	BOY8c=
kaa:unless cancel	WFa7DL
kaa:unless goeson	UHPf41
kaa:unless if	GKj>C4
kaa:unless money	BIDaY6
kaa:unless renew	GKLa;G
kaa:unless we	SEWQP>
kaa:unless you	J@UNA[
kaa:valid by	?FDKIe
kaa:visit money	RL?MHa
kaa:visit new	CLaL;L
kaa:visit premium	:MHCWb
kaa:visit you	6HBL:q
kaa:want leave	ILX^B?
kaa:want renew	BM8HgA
kaa:want we	XLV>8R
kaa:want you	MHRHa@
kaa:we after	9XXJ?O
kaa:we amount	>];]<R
kaa:we before	SAW7+W
kaa:we by	)I_a8X
kaa:we can	TD=5aV
kaa:we cancel	]J>I_2
kaa:we closed	XI<H2_
kaa:we day	aL?KEN
kaa:we debit	UX+M=X
kaa:we discount	aNBGCI
kaa:we dunning	p=8BS7
kaa:we ends	YJ>I?T
kaa:we form	<J]CMW
kaa:we from	OHaAY@
kaa:we goeson	FJiA]0
kaa:we lateby	V[8E9M
kaa:we leave	aIOaI6
kaa:we money	SiHZ":
kaa:we month	EZeL>6
kaa:we must	^E>W1U
kaa:we new	KXK<JU
kaa:we not	O1XYTA
kaa:we offer	TNZKZ:
kaa:we owed	K?JF?a
kaa:we pay	WCQ8]C
kaa:we premium	_J5I;a
kaa:we renew	G?:MEk
kaa:we starts	N?nI@4
kaa:we subscri	dHXFB9
kaa:we thanks	ALJMKb
kaa:we want	WLUU8E
kaa:we week	INi@G9
kaa:we within	SF<NNO
kaa:we year	ACcCNI
kaa:week before	BKlK9;
kaa:within day	2GYIDa
kaa:within week	;LRII^
kaa:within you	IH9cLG
kaa:year after	7EMPOX
kaa:year ends	^J[KH>
kaa:year guarantee	HL<MJb
kaa:year if	@JXTCK
kaa:year money	+7Ul4E
kaa:year not	Qa_9?A
kaa:year premium	5H9g7U
kaa:year price	ZJI?FW
kaa:year renew	EMB;;f
kaa:year subscri	XaD=9I
kaa:year unless	AHTQ?Q
kaa:year we	>KP<_U
kaa:year you	/<bUBL
kaa:you after	ZF<D@a
kaa:you already	>TL61c
kaa:you amount	QM.E]U
kaa:you bill	RFRfAD
kaa:you by	3BEWVY
kaa:you cancel	YPYC5I
kaa:you closed	VEdB[6
kaa:you contract	a=QZG>
kaa:you cut	lB7?V7
kaa:you day	a?KC7Z
kaa:you debit	JkDOV9
kaa:you deliver	BIXJ?Z
kaa:you ends	:ZPWVD
kaa:you form	PCa>[7
kaa:you free	8DZLKP
kaa:you from	aGL?3Q
kaa:you goeson	+[X6aO
kaa:you guarantee	eBSK8C
kaa:you if	%=dDZM
kaa:you instalment	4EYDRX
kaa:you insurance	d;<Z;V
kaa:you itself	MM<LKg
kaa:you lateby	O;Q;UP
kaa:you leave	@CVhC=
kaa:you money	;GWD6h
kaa:you month	%aMP>T
kaa:you must	IGrB9A
kaa:you new	ASECHh
kaa:you not	AJhZ/E
kaa:you notice	aLaJ[0
kaa:you owed	?ZES7a
kaa:you pay	aQX>:I
kaa:you permit	SXZC@C
kaa:you premium	3RYR:S
kaa:you price	@<Y6RU
kaa:you received	f:G8SD
kaa:you refund	BD@D>l
kaa:you renew	S@]LY8
kaa:you subscri	aGGVVA
kaa:you tell	3RiQ6M
kaa:you unless	=FiD8I
kaa:you visit	J?WEVK
kaa:you we	7F[WEU
kaa:you week	OH]C<L
kaa:you within	HC=Z>_
kaa:you year	:aQ_%N
kb:after	PL^D6N
kb:amount	g^C@3Q
kb:apply	B2B;]e
kb:before	Y<HQYG
kb:bill	SY-JBh
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	S<Aai=
kb:cancel	"+A~J+
kb:closed	<?D@>}
kb:confirm	;67,k[
kb:contract	1;tL4T
kb:cut	G1<B+{
kb:dated	MIIELb
kb:debit	M~@?71
kb:deliver	?,<;]f
kb:discount	KR23Ki
kb:dunning	SFH7Fa
kb:ends	RDvD<=
kb:form	7AJFpJ
kb:free	8JG3cW
kb:from	DQDHGg
kb:goeson	9TcVAA
kb:guarantee	.7~0'7
kb:if	XSK_S6
kb:instalment	g]8C6P
kb:insurance	7Dt@2V
kb:itself	Am5V?R
kb:lateby	[=S]M>
kb:leave	=If}91
kb:money	jb;F;L
kb:month	JWhO9;
kb:must	gDR[F3
kb:new	=eI@UN
kb:not	R=KjDK
kb:notice	3<4}FX
kb:offer	"E"2?~
kb:owed	cS>?NF
kb:paid	T:KB5n
kb:pay	~S4>2T
kb:period	LCXJ>]
kb:permit	+9|CED
kb:please	tBECj"
kb:premium	pa(6,S
kb:price	HDG(Kj
kb:received	>?;KJv
kb:refund	(-N8M~
kb:renew	.UW|&B
kb:rent	UGp=;;
kb:send	#F1Aya
kb:starts	>=E>Th
kb:subscri	>Ge_<D
kb:tell	0AFrVN
kb:thanks	]=/L?X
kb:trial	)8U;If
kb:unless	@a>~#.
kb:valid	1?y=7K
kb:visit	C7D9]d
kb:want	J>^rF+
kb:we	TP?MJZ
kb:within	Z6DMIO
kb:year	AJfRU=
kb:you	HJdFOP
kbb:after dated	9Z8MBd
kbb:after lateby	QCa=4Q
kbb:after owed	Z@aJFD
kbb:after renew	RaAXI>
kbb:after tell	QHT[7P
kbb:after we	GaXXS3
kbb:after year	:]=KHc
kbb:after you	N^S:7M
kbb:already by	6?KVYS
kbb:already from	F[9LHT
kbb:already if	?]AKf5
kbb:already month	<bXAHA
kbb:already not	:>5F[_
kbb:already paid	0E:IFr
kbb:already you	Q['SFZ
kbb:amount already	=LEMDk
kbb:amount before	ZKZ<3F
kbb:amount by	m923&P
kbb:amount debit	KeHFAA
kbb:amount ends	3Z[LKM
kbb:amount from	ZaYLB6
kbb:amount instalment	;AELKi
kbb:amount lateby	T=L99X
kbb:amount must	pAA>>7
kbb:amount not	j5/94K
kbb:amount owed	a[-A-I
kbb:amount paid	iG>KC<
kbb:amount pay	X:oF:6
kbb:amount please	fJNNL:
kbb:amount received	=@KLKb
kbb:amount we	[LPD8L
kbb:amount within	aMMMMD
kbb:amount you	8_J90e
kbb:apply before	SG:BVO
kbb:apply form	aNPL<L
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;YE
kbb:apply tell	UMY7]A
kbb:apply we	6K[?NX
kbb:apply you	Y=/XR]
kbb:before amount	aaKNM8
kbb:before by	aIQ>8L
kbb:before can	ML8>Q[
kbb:before debit	>^ELHM
kbb:before ends	VAGU8V
kbb:before if	[GT7GR
kbb:before instalment	N5GLK[
kbb:before money	B^1_:O
kbb:before month	^A^HE@
kbb:before new	XUFd5H
kbb:before not	:WY::W
kbb:before owed	cLHNI@
kbb:before we	VY1WMD
kbb:before year	VCU;[>
kbb:before you	tBKVE.
kbb:bill amount	_[HNM=
kbb:bill by	QB2TZN
kbb:bill cancel	AJBGJj
kbb:bill dated	>PLIEf
kbb:bill debit	JfCFB>
kbb:bill discount	]M;HDS
kbb:bill ends	T0)D;b
kbb:bill from	LH?MJa
kbb:bill if	d[AC?2
kbb:bill lateby	MGE?UU
kbb:bill money	cJ5B@M
kbb:bill not	b:3EBQ
kbb:bill owed	K<?H4c
kbb:bill pay	Ga>?7V
kbb:bill received	CMKMHg
kbb:bill we	Xa;@PA
kbb:bill year	P7:e[J
kbb:bill you	XW3]CJ
kbb:born by	EN>aGU
kbb:born dated	HKCMJe
kbb:by after	HK1FaT
kbb:by already	O@QQML
kbb:by amount	e/KHGD
kbb:by before	SK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJgKB2
kbb:by day	IF5=Rd
kbb:by debit	:<@HGn
kbb:by ends	HCNa0O
kbb:by from	6HZJ7Y
kbb:by if	BK9TDc
kbb:by itself	Gb6KDN
kbb:by owed	*dPG;N
kbb:by pay	Z@1@2[
kbb:by permit	=MdK;H
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	cL9IUG
kbb:by tell	UK9NTI
kbb:by we	=<E;Qh
kbb:by year	[L]B@>
kbb:by you	gNG5V=
kbb:can after	9GYJ=V
kbb:can before	UFXVG>
kbb:can bill	AGAKCe
kbb:can by	K>NTj5
kbb:can cancel	%E>[l"
kbb:can ends	5J8lPP
kbb:can from	O:RVLO
kbb:can lateby	9IhAED
kbb:can leave	bI:d(K
kbb:can money	7CWHUb
kbb:can not	FC<ALf
kbb:can paid	xK1LA,
kbb:can pay	~E/<8*
kbb:can please	5M?FbO
kbb:can price	7G89r4
kbb:can send	,HX?c=
kbb:can tell	SIPI]8
kbb:can trial	EM7K@j
kbb:can visit	9NTJ=e
kbb:can we	hBWI5M
kbb:can you	o;VSD*
kbb:cancel before	+B<k+P
kbb:cancel by	"@"}c,
kbb:cancel can	5BLjQ%
kbb:cancel contract	LGj7?@
kbb:cancel day	=LIUH[
kbb:cancel ends	6?.[g7
kbb:cancel free	>I7Er*
kbb:cancel from	HIRg@8
kbb:cancel if	fJ5O?D
kbb:cancel lateby	OF4n62
kbb:cancel money	:NNKHf
kbb:cancel month	FV_8BL
kbb:cancel must	8L3p3H
kbb:cancel not	-<3UqB
kbb:cancel received	CF;_9X
kbb:cancel renew	KOfAC=
kbb:cancel tell	@IMv*7
kbb:cancel we	YNV]0;
kbb:cancel you	d8Ga3E
kbb:closed after	YKgLI4
kbb:closed already	aJ6HDT
kbb:closed amount	1HIMLu
kbb:closed by	RBA1O_
kbb:closed day	OC7EPW
kbb:closed from	QG*FVa
kbb:closed we	:9aJ5N
kbb:closed you	YFMJ=S
kbb:confirm by	7M5CcX
kbb:confirm you	K:I@[P
kbb:contract before	GMg[I5
kbb:contract by	%EGaTU
kbb:contract can	;JHX=a
kbb:contract cancel	QDT8?T
kbb:contract closed	BLjFB9
kbb:contract ends	:?[>>V
kbb:contract form	UCBD8^
kbb:contract from	HLbMN@
kbb:contract goeson	FDP9DY
kbb:contract if	b@k8?8
kbb:contract lateby	=NaJEK
kbb:contract leave	IFT@FR
kbb:contract money	KX=cO7
kbb:contract month	8BcNCH
kbb:contract not	=JRVBR
kbb:contract pay	dLA:HJ
kbb:contract period	LMiLM9
kbb:contract price	DHEMMb
kbb:contract renew	=GHOCa
kbb:contract rent	9EhS<G
kbb:contract starts	GA/B@x
kbb:contract we	5MP[YQ
kbb:contract year	EFuBA2
kbb:contract you	J?mE8=
kbb:cut by	SFQ=6W
kbb:cut money	[H?M?L
kbb:cut we	5D>EFq
kbb:cut you	^7)@:a
kbb:dated amount	;WFF>g
kbb:dated apply	ANHNLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE9@
kbb:dated cancel	?I:;<p
kbb:dated cut	9DaMLS
kbb:dated ends	<QoC==
kbb:dated insurance	FKDLKc
kbb:dated lateby	a5Q[8>
kbb:dated new	-8hF=M
kbb:dated notice	XI>ECR
kbb:dated owed	a95CNE
kbb:dated paid	HIKMBc
kbb:dated pay	LO>G@W
kbb:dated premium	VEDJ:S
kbb:dated received	@HLMHg
kbb:dated refund	XD>Gf=
kbb:dated send	EIFNEf
kbb:dated starts	JLBNKe
kbb:dated tell	8GWKEW
kbb:dated trial	KNGNIa
kbb:dated we	]G5_CB
kbb:day before	V_RH/N
kbb:day by	WBZOL@
kbb:day cancel	?G8l8:
kbb:day ends	'@_B@P
kbb:day from	5E2FWa
kbb:day if	<BOA<]
kbb:day lateby	bKXDB?
kbb:day not	3G7ga=
kbb:day pay	d=>7;E
kbb:day we	+DN8_T
kbb:day you	7;L^aE
kbb:debit amount	T[HJL@
kbb:debit before	Z^2>.P
kbb:debit by	I%KOWU
kbb:debit dated	Ya]E?4
kbb:debit ends	QIk?;9
kbb:debit from	4UQHB[
kbb:debit if	5V?X5a
kbb:debit insurance	C?FLIf
kbb:debit lateby	^W<E>J
kbb:debit leave	78mGA=
kbb:debit money	Vi'b=,
kbb:debit must	BEaF>N
kbb:debit new	;p5IB6
kbb:debit not	90MN^Z
kbb:debit paid	^M^ML;
kbb:debit pay	[a7<4G
kbb:debit period	EI;KLg
kbb:debit please	gMMLJ>
kbb:debit send	B>CIaa
kbb:debit valid	BCiEA>
kbb:debit we	EeWX5I
kbb:debit year	cT>[A:
kbb:debit you	MgK4R;
kbb:deliver by	:BH=Jd
kbb:deliver dated	WCaIi)
kbb:deliver money	rKIZ<,
kbb:deliver owed	;FKN>j
kbb:deliver you	YF2XUK
kbb:discount by	I=;CA_
kbb:discount money	BERJ<d
kbb:discount you	&h@GUT
kbb:dunning by	VC[6JG
kbb:dunning money	bEBNHC
kbb:dunning tell	3JXHXU
kbb:dunning you	UU@LFT
kbb:ends amount	s1?IG7
kbb:ends bill	2a3LKR
kbb:ends by	.FTQUW
kbb:ends contract	27]c>:
kbb:ends dated	"=mA:E
kbb:ends day	ND_a>>
kbb:ends from	4DVKCV
kbb:ends if	PDUW6L
kbb:ends instalment	S_3CBD
kbb:ends insurance	LMnNM1
kbb:ends lateby	gJXJJ0
kbb:ends money	N8GNH^
kbb:ends month	ZH=?d?
kbb:ends new	M^7Za1
kbb:ends not	W97?=h
kbb:ends paid	BMKONa
kbb:ends pay	Wk9LI<
kbb:ends period	bCHAF@
kbb:ends tell	<A>aUM
kbb:ends we	9:P]5b
kbb:ends year	5RWZ;H
kbb:form before	,EU3]O
kbb:form by	4?(VnF
kbb:form dated	EJ?LEe
kbb:form ends	aHFJFQ
kbb:form from	5FVDOa
kbb:form if	CZgGJ6
kbb:form money	wVNE%*
kbb:form month	HGhHE<
kbb:form must	8M9eU4
kbb:form not	OKF<XW
kbb:form owed	[KEKb3
kbb:form pay	=A<LZb
kbb:form permit	<LNH2^
kbb:form send	3_b>RC
kbb:form we	MH_Y9K
kbb:form year	CE]H>N
kbb:form you	"9t.l)
kbb:free by	A;ARgE
kbb:free cancel	<C/*eT
kbb:free deliver	JN:NEg
kbb:free ends	EKCKFa
kbb:free if	9L;CO]
kbb:free month	hO?D@A
kbb:free you	SOh?)=
kbb:from already	'<SO^L
kbb:from by	D@QXKO
kbb:from ends	:J_IIK
kbb:from if	OY^KX5
kbb:from lateby	:L_KY=
kbb:from money	+bLH;a
kbb:from month	eLZNG6
kbb:from not	8cLaY3
kbb:from we	];Y5NF
kbb:from you	l^=SQ-
kbb:goeson by	Q4X3;X
kbb:goeson closed	CNGNIf
kbb:goeson ends	@ANE?Z
kbb:goeson from	7;nEQ6
kbb:goeson money	Wj;HI2
kbb:goeson month	0]PV4O
kbb:goeson new	<b:LLM
kbb:goeson not	HYb<:H
kbb:goeson tell	>M@d<K
kbb:goeson we	VJQcA:
kbb:goeson year	PFV;[H
kbb:goeson you	>CXeb%
kbb:guarantee by	(;j-8L
kbb:guarantee goeson	LDfLK:
kbb:guarantee year	=HOJAX
kbb:guarantee you	=JlOM8
kbb:if already	VZ0L3Z
kbb:if amount	qJ=GA1
kbb:if apply	>F8H<l
kbb:if before	W=2=H]
kbb:if by	]8"XPN
kbb:if can	Z@Q]T4
kbb:if cancel	SHWc7A
kbb:if cut	EMELHe
kbb:if day	@IQHFa
kbb:if debit	Kf9?9@
kbb:if deliver	f<<J^7
kbb:if discount	<k<MI<
kbb:if ends	5IaH_>
kbb:if form	2?dPJD
kbb:if from	5gIE>H
kbb:if lateby	;Oc;?F
kbb:if leave	FJLX@Z
kbb:if money	s_36-1
kbb:if not	J:ThX3
kbb:if owed	^@,X5S
kbb:if paid	hE9E<C
kbb:if pay	N.B;aT
kbb:if received	hI@WV2
kbb:if renew	,YJO+^
kbb:if send	7HE[=e
kbb:if starts	9=ZH=S
kbb:if tell	6A<SaV
kbb:if visit	8J;KeK
kbb:if want	BNtJG(
kbb:if we	kGVRG1
kbb:if year	2DVc6I
kbb:if you	1]Da[F
kbb:instalment before	_J8H:P
kbb:instalment bill	@eDNM=
kbb:instalment by	T]W?L>
kbb:instalment ends	aS@JAF
kbb:instalment if	aR8C=N
kbb:instalment lateby	4ZMGFa
kbb:instalment money	w18KGB
kbb:instalment new	aIDOJF
kbb:instalment not	P=QA;Z
kbb:instalment owed	>N?H8e
kbb:instalment premium	AMNONb
kbb:instalment received	;KJNLh
kbb:instalment year	:NEOOc
kbb:instalment you	OIcD?D
kbb:insurance by	IVj7T6
kbb:insurance cancel	aEeS;2
kbb:insurance dated	6E@HCm
kbb:insurance debit	@H[LFT
kbb:insurance ends	<@vB<8
kbb:insurance from	K>aD;J
kbb:insurance goeson	8eZML<
kbb:insurance if	j<7K=a
kbb:insurance leave	2AU9;Y
kbb:insurance money	M=]aHD
kbb:insurance must	3L=>9o
kbb:insurance not	]DS<Z>
kbb:insurance paid	XK9HBT
kbb:insurance pay	DGELHa
kbb:insurance period	CFiDE?
kbb:insurance permit	JN9OMh
kbb:insurance renew	:6<T9n
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IcK<G
kbb:insurance we	CHQ@I[
kbb:insurance year	mQP@=9
kbb:insurance you	@CfR.B
kbb:itself by	eJXD<9
kbb:itself debit	DfIKF:
kbb:itself from	1^BGWV
kbb:itself lateby	>LA=k7
kbb:itself renew	&NBg8U
kbb:itself we	?X@BAT
kbb:itself you	788S>o
kbb:lateby bill	9PWADY
kbb:lateby by	^PZA<C
kbb:lateby cancel	4@,s;7
kbb:lateby dated	i>TDf"
kbb:lateby day	L/^cT9
kbb:lateby debit	8J==V]
kbb:lateby deliver	>KUDAY
kbb:lateby from	?LBF@l
kbb:lateby instalment	AY?JCa
kbb:lateby money	acTGI%
kbb:lateby month	*aaP2P
kbb:lateby owed	,m298V
kbb:lateby pay	Z0,<>Y
kbb:lateby premium	Wf6ID:
kbb:lateby received	CKCJBe
kbb:lateby send	iF=Z=D
kbb:lateby tell	]K=XJ@
kbb:lateby valid	LJmIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	1UCSaP
kbb:lateby week	OEMYV?
kbb:lateby you	@BaWBM
kbb:leave after	;FRBEX
kbb:leave before	5J@dX7
kbb:leave by	@RT[CJ
kbb:leave can	TJ7bW4
kbb:leave closed	>LnHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9g;A
kbb:leave not	<GVIYL
kbb:leave starts	=H[KBQ
kbb:leave tell	8JCv(<
kbb:leave we	E8*dMX
kbb:leave you	ef8a)5
kbb:money after	[gBMF3
kbb:money already	OjQG?6
kbb:money apply	f<HNMB
kbb:money before	]Q@:1M
kbb:money bill	fN?JI<
kbb:money by	iCJB7L
kbb:money can	qBO>U*
kbb:money closed	ZOMO_:
kbb:money dated	XU9KIR
kbb:money debit	2a;O3[
kbb:money deliver	eGFKF@
kbb:money dunning	RKGN>[
kbb:money ends	haMHC.
kbb:money form	_??K6X
kbb:money from	]Y%N?F
kbb:money if	Mf)]T:
kbb:money instalment	McOEC@
kbb:money itself	5gHMJI
kbb:money lateby	[>831U
kbb:money month	GfLD:I
kbb:money must	~B;K'.
kbb:money new	M5:aCR
kbb:money not	s8)'0F
kbb:money owed	a3=JQP
kbb:money paid	5GWHBg
kbb:money pay	FN=FHc
kbb:money please	lH?C0F
kbb:money price	GBBM@b
kbb:money received	Q7:D:_
kbb:money refund	J>^Ed;
kbb:money send	NBUG/[
kbb:money starts	j6LNL:
kbb:money subscri	d[?LJ5
kbb:money tell	R^7D=S
kbb:money unless	UKFfD3
kbb:money want	fAEK?C
kbb:money we	XXK?<J
kbb:money week	_W7XG?
kbb:money within	QE=K?U
kbb:money year	=fR@;M
kbb:money you	P_.J)[
kbb:month amount	V?AJJR
kbb:month before	-KhUH-
kbb:month by	J>dN2I
kbb:month debit	Na:CIJ
kbb:month ends	P1]>;K
kbb:month free	@KGMBb
kbb:month from	;[<>3e
kbb:month if	S9MWWD
kbb:month instalment	DIKMNa
kbb:month lateby	R3f>Z:
kbb:month leave	[8oII/
kbb:month money	UX.K@L
kbb:month new	NREF9V
kbb:month not	3W]D]<
kbb:month notice	7HRW[F
kbb:month owed	4;?L]d
kbb:month pay	>F=I=h
kbb:month premium	L[<IHR
kbb:month rent	a]BMA0
kbb:month starts	YWJB:L
kbb:month tell	]]1V>J
kbb:month unless	BH6m<;
kbb:month we	aba;.0
kbb:month you	HN]aQ6
kbb:must apply	7MXDZN
kbb:must before	b=[(G@
kbb:must by	H:QcW9
kbb:must cancel	UHNVP;
kbb:must deliver	DK@F;h
kbb:must dunning	NL<GbG
kbb:must ends	/FDV8j
kbb:must form	+KYaV0
kbb:must from	JLPV5T
kbb:must lateby	UU2Ra7
kbb:must money	~B;;7%
kbb:must month	?N6d;V
kbb:must not	%eH+Om
kbb:must paid	oI9KC8
kbb:must pay	c=8:.N
kbb:must please	JMeE3J
kbb:must received	_E7EXA
kbb:must refund	rJ4C29
kbb:must send	VK7AKV
kbb:must tell	/FF_MP
kbb:must you	Q7VGRM
kbb:new amount	0[BIEa
kbb:new apply	<G?JDj
kbb:new before	A<XOJQ
kbb:new bill	WaYA3@
kbb:new by	@5_/OQ
kbb:new can	.Bc8AZ
kbb:new closed	GJ?N>i
kbb:new day	[W2D4P
kbb:new debit	>v1IT/
kbb:new deliver	:JQI5i
kbb:new ends	JGS90T
kbb:new from	E=7HLl
kbb:new if	HSY;+a
kbb:new instalment	hZ%D:=
kbb:new lateby	S4b0R>
kbb:new money	Od1]6>
kbb:new month	b=UJCB
kbb:new must	>Fd=L?
kbb:new owed	/QY;aE
kbb:new pay	^>*@IU
kbb:new period	d?4a7E
kbb:new permit	:;bEU:
kbb:new premium	RmAKG/
kbb:new price	@[IB1Y
kbb:new rent	Ha=B3W
kbb:new starts	=EcI9L
kbb:new subscri	7iEY??
kbb:new trial	9@jCM3
kbb:new visit	)+UAWZ
kbb:new we	?P7F8o
kbb:new year	2N8fRN
kbb:not after	O@aO.I
kbb:not already	YJ4aUF
kbb:not amount	W]>EBH
kbb:not apply	8W=NPc
kbb:not before	O=LRJO
kbb:not bill	VW9XBK
kbb:not by	c:G^I9
kbb:not can	BF8?ba
kbb:not cancel	:9oJ+K
kbb:not closed	6GfF7G
kbb:not cut	c?L:?M
kbb:not day	4GG?Ii
kbb:not debit	G<FUUZ
kbb:not deliver	SNF]=O
kbb:not dunning	aM<LFW
kbb:not ends	Y:Z=PF
kbb:not form	7]V[]1
kbb:not from	EUH5Ba
kbb:not goeson	KORpB)
kbb:not if	=8JU]Y
kbb:not insurance	jHTHC5
kbb:not itself	R;FEJa
kbb:not lateby	P=Ed7K
kbb:not money	9h9L8[
kbb:not must	"U<IUs
kbb:not new	.Cca@=
kbb:not paid	~=V--,
kbb:not pay	Y@JC>R
kbb:not please	SK=Y>R
kbb:not premium	PI;CA^
kbb:not price	[J6D]F
kbb:not received	aCC@HR
kbb:not renew	&Fad)A
kbb:not send	=I8@Z^
kbb:not subscri	eS;^E9
kbb:not tell	"APcf0
kbb:not valid	8IaG@M
kbb:not visit	0J:GKm
kbb:not want	"T"~"X
kbb:not we	_VOOY/
kbb:not week	;[UFWE
kbb:not year	4:5=bc
kbb:not you	+SOj^B
kbb:notice by	;J7u13
kbb:notice dated	BKBAFn
kbb:notice must	+MLae0
kbb:notice rent	1MXHKc
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	0C27Ui
kbb:offer ends	:>8E>m
kbb:offer valid	8E"@<}
kbb:offer we	>JFEZQ
kbb:offer you	EMHL;^
kbb:owed after	NHCF@[
kbb:owed amount	^Y5@:0
kbb:owed before	EBaB+W
kbb:owed by	dMTAD?
kbb:owed dated	iL6FEB
kbb:owed day	a<cLC1
kbb:owed debit	YI_NI;
kbb:owed ends	FbTE:G
kbb:owed from	Y6@H6Z
kbb:owed if	UDMC4Z
kbb:owed instalment	Y^?KC?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NGEBa
kbb:owed money	ZF=@KT
kbb:owed new	]gFOK0
kbb:owed not	@FW?Ca
kbb:owed paid	<NIONg
kbb:owed pay	cN@G?E
kbb:owed received	A>DNLj
kbb:owed refund	6EGK>n
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRV3
kbb:paid after	ZJ:HFR
kbb:paid before	nG:?7;
kbb:paid by	dKQ@0J
kbb:paid debit	1M?JCa
kbb:paid ends	4K8MJs
kbb:paid lateby	MK=AZN
kbb:paid money	A@;MEh
kbb:paid not	cIOGV6
kbb:paid owed	4BHLCn
kbb:paid pay	D>KMLa
kbb:paid thanks	=NLONc
kbb:paid we	DEAJ;g
kbb:paid within	yMBMA(
kbb:paid you	HUI=4a
kbb:pay after	?DZNJZ
kbb:pay already	faBF?1
kbb:pay amount	bEAA9L
kbb:pay before	h>08'U
kbb:pay bill	WGB>3Y
kbb:pay by	tQ:?2G
kbb:pay can	^LX=E=
kbb:pay dated	DK:DBa
kbb:pay day	o8>F;:
kbb:pay debit	6t>D>9
kbb:pay ends	G,MG>b
kbb:pay form	uFTHT%
kbb:pay from	WR5JAP
kbb:pay goeson	gaQHF'
kbb:pay if	mHW877
kbb:pay instalment	~IJML"
kbb:pay insurance	(:dKRT
kbb:pay lateby	a=->HM
kbb:pay leave	LUdKH;
kbb:pay money	PO@A@a
kbb:pay month	B?GLKb
kbb:pay must	n:5,%G
kbb:pay new	=NHF]V
kbb:pay not	_<I)=P
kbb:pay owed	TT7F3R
kbb:pay period	BJ=KLm
kbb:pay please	uK@:1<
kbb:pay premium	J:BCG]
kbb:pay received	G?IHHb
kbb:pay refund	@NNONa
kbb:pay rent	jI8FA@
kbb:pay starts	Hf8MQB
kbb:pay subscri	aI0_9>
kbb:pay tell	cKC5[E
kbb:pay we	m@/3>H
kbb:pay year	V>;<6a
kbb:pay you	Va":.d
kbb:period already	bG/KFH
kbb:period bill	>H7LFu
kbb:period by	V>XH4L
kbb:period if	UZ[T68
kbb:period insurance	;CgGDA
kbb:period money	N7>DGZ
kbb:period month	=E^G_B
kbb:period owed	U=GLGS
kbb:period pay	M=BJL[
kbb:period starts	;C9A?w
kbb:period we	DJKLBb
kbb:permit before	>M1Xa=
kbb:permit by	ACa>_<
kbb:permit cancel	INbJHC
kbb:permit dated	CK:K@l
kbb:permit ends	3BVP.W
kbb:permit insurance	EKaLGC
kbb:permit must	7JlA3F
kbb:permit not	HJb<Y:
kbb:permit owed	5EmF+N
kbb:permit premium	_G5GFK
kbb:permit valid	GIiI?=
kbb:permit year	:IXZ=K
kbb:permit you	9Aq>A:
kbb:please amount	kKIKA6
kbb:please before	PBSJW?
kbb:please bill	AV<D<g
kbb:please by	U@DTb)
kbb:please form	>I=@k?
kbb:please lateby	dJT=6C
kbb:please money	qD>H97
kbb:please not	4B_XGW
kbb:please pay	~GGH6,
kbb:please send	eF/Pc*
kbb:please tell	8RG5^W
kbb:please visit	ELYG9[
kbb:please we	aDKTE?
kbb:please within	_IC?7R
kbb:please you	S6C+s8
kbb:premium before	UG=><Y
kbb:premium by	X;80>_
kbb:premium debit	@_AGFG
kbb:premium ends	=[<NKY
kbb:premium from	K9?CAm
kbb:premium if	Ag;H@R
kbb:premium insurance	AY?LI[
kbb:premium lateby	aC=?@P
kbb:premium money	S_-DCR
kbb:premium month	fB@HI>
kbb:premium must	jJ=F6?
kbb:premium new	[b7[8@
kbb:premium not	fG98:I
kbb:premium owed	P0BD/a
kbb:premium paid	hA6IBH
kbb:premium pay	N_?HDM
kbb:premium period	WTOD?K
kbb:premium received	_H:IGJ
kbb:premium tell	AMNONb
kbb:premium we	Ea@G>U
kbb:premium year	cWJ>=<
kbb:premium you	WTMH?I
kbb:price apply	JDCNIc
kbb:price by	<4J0W_
kbb:price from	E@:aA^
kbb:price guarantee	=FU<SP
kbb:price if	X=)5YS
kbb:price money	<VZ;,Z
kbb:price new	=HHL@g
kbb:price owed	h;;M8C
kbb:price paid	eOKND<
kbb:price valid	HL6MDl
kbb:price you	L;R?5a
kbb:received after	RB<IFS
kbb:received amount	P?D?@[
kbb:received before	TB+a/N
kbb:received by	e@>UU:
kbb:received ends	7aKKHU
kbb:received from	,a^HaB
kbb:received lateby	NL;aEJ
kbb:received money	;>@DDn
kbb:received not	VE<J,a
kbb:received owed	@L<LFk
kbb:received paid	8NBNLm
kbb:received please	lGGIW.
kbb:received premium	*?KKJv
kbb:received send	<GEHPa
kbb:received thanks	fKJMK=
kbb:received visit	@MIMKe
kbb:received we	SD-]b/
kbb:received you	I49J?m
kbb:refund amount	RADG?W
kbb:refund bill	7NRMB_
kbb:refund by	QH3;ZP
kbb:refund debit	UF6IIY
kbb:refund money	:5TDCe
kbb:refund received	5?aFHO
kbb:refund we	aGCG:I
kbb:refund you	93@U9p
kbb:renew before	*Z_XC?
kbb:renew by	B@Oc=O
kbb:renew contract	BHOJDa
kbb:renew dated	4aa1?>
kbb:renew ends	a<LDIK
kbb:renew from	UCR]7F
kbb:renew if	ZaM<GJ
kbb:renew itself	2JES3i
kbb:renew money	KXCdF6
kbb:renew month	P>Kj;@
kbb:renew not	N?9l3I
kbb:renew tell	GJ<j4W
kbb:renew unless	AIUaE5
kbb:renew we	X@@^Z9
kbb:renew year	4e3r6=
kbb:renew you	<JZcS:
kbb:rent before	TA_92L
kbb:rent by	B<^-UH
kbb:rent cancel	IKiHH:
kbb:rent ends	I4YD;R
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJGa7L
kbb:rent lateby	iLXAE3
kbb:rent leave	UIaBBB
kbb:rent money	W_<H?E
kbb:rent month	6B]@ZF
kbb:rent must	JM>AAb
kbb:rent not	ZE<a6H
kbb:rent owed	_S1HNF
kbb:rent pay	f=9J<E
kbb:rent period	^LYML>
kbb:rent starts	IHDF@e
kbb:rent we	<Z1KAl
kbb:rent year	)VcWCF
kbb:rent you	Z1lU05
kbb:send before	B>JIaM
kbb:send bill	?XCJa>
kbb:send by	H>1Cr@
kbb:send debit	5_9_@L
kbb:send ends	AH@J@g
kbb:send form	5DaH^>
kbb:send lateby	CF>TTT
kbb:send money	HM;?"h
kbb:send owed	/9>Kaf
kbb:send pay	QBJF5[
kbb:send we	R=XMd.
kbb:send year	PM;GJ]
kbb:send you	AF)7c^
kbb:starts amount	?JNOOb
kbb:starts by	LBgE1G
kbb:starts dated	@GHK@e
kbb:starts ends	RElD@3
kbb:starts from	7Gg=:A
kbb:starts month	XWSL?I
kbb:starts you	1CQT8^
kbb:subscri before	3GB9Ta
kbb:subscri cancel	5=X_8O
kbb:subscri dated	?J7FIm
kbb:subscri ends	[>_DAA
kbb:subscri goeson	Y<QX<K
kbb:subscri if	I:FVAa
kbb:subscri lateby	/FEm8Q
kbb:subscri leave	0<NRPW
kbb:subscri money	ejRWB%
kbb:subscri month	K9aYA?
kbb:subscri not	^=Dg,?
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDgGJ2
kbb:subscri renew	'VDaPV
kbb:subscri valid	DJgBH>
kbb:subscri want	SL7aBP
kbb:subscri we	SH6>Ka
kbb:subscri year	8J[FXG
kbb:subscri you	P:SMXF
kbb:tell already	>@HI3h
kbb:tell amount	JFL?Ia
kbb:tell before	>=BWYL
kbb:tell by	"?Jf[F
kbb:tell can	XN<?c:
kbb:tell cancel	CKOYR:
kbb:tell contract	;K<H?o
kbb:tell dated	<=7E=w
kbb:tell ends	ga=A9?
kbb:tell form	LLV?a?
kbb:tell from	L<HXe9
kbb:tell if	<?5W0p
kbb:tell insurance	JOdFN?
kbb:tell lateby	'CUiG>
kbb:tell must	'H,zL<
kbb:tell not	&BFoBS
kbb:tell notice	<N:h8F
kbb:tell pay	iAF[B8
kbb:tell permit	@I1XFk
kbb:tell send	RCZ>4Y
kbb:tell we	+HHke,
kbb:tell you	D:QLNZ
kbb:thanks money	bMOOO?
kbb:thanks you	aB4ENR
kbb:trial by	:FaRFK
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ3
kbb:trial premium	CElKI3
kbb:unless cancel	IUGaE<
kbb:unless if	HL>aHG
kbb:unless tell	BHFh;<
kbb:unless we	Ha7^LE
kbb:unless you	SB1n8:
kbb:valid by	6Cf<;P
kbb:valid day	AGcAEB
kbb:valid from	QA^E<L
kbb:valid month	CHaLAK
kbb:valid year	FNiLH7
kbb:valid you	a;eD99
kbb:visit before	NJY;?R
kbb:visit by	UBQ9TJ
kbb:visit from	GLLL>e
kbb:visit if	NH>BYN
kbb:visit lateby	?MMB]I
kbb:visit money	bD?J8H
kbb:visit pay	hJFFA?
kbb:visit premium	cIAGAJ
kbb:visit we	6JZGCg
kbb:visit you	TK,?K_
kbb:want by	R?CDk5
kbb:want goeson	4TbO4I
kbb:want if	OJ;Uk.
kbb:want leave	+RBv<;
kbb:want money	dEFF<G
kbb:want must	2MjEK:
kbb:want not	+WAp.S
kbb:want pay	rK@B>2
kbb:want renew	NMMg8E
kbb:want tell	.HX]ME
kbb:want we	XAKc(G
kbb:want you	J=daN"
kbb:we after	b=BA+V
kbb:we already	SW9G:W
kbb:we amount	aY081S
kbb:we apply	NK=GFa
kbb:we before	[?,R_D
kbb:we bill	TY=IAO
kbb:we by	ND;ZSP
kbb:we can	NASaP>
kbb:we cancel	n3Z,6E
kbb:we closed	VJ7HNY
kbb:we confirm	SC[G8M
kbb:we contract	5@eB:K
kbb:we cut	J@5JDe
kbb:we dated	TI?L?[
kbb:we day	UXWU6A
kbb:we debit	_dEHC+
kbb:we deliver	DHCaaG
kbb:we ends	g3G8/R
kbb:we form	%DTDiE
kbb:we free	CKaM=J
kbb:we from	Pa)?0Z
kbb:we goeson	DaaPY0
kbb:we guarantee	EMVI=S
kbb:we if	YfC63O
kbb:we instalment	VRaKF<
kbb:we insurance	8I4J[b
kbb:we leave	a2=+2c
kbb:we money	MaED8K
kbb:we month	C;a7-b
kbb:we must	cG>nO'
kbb:we new	dQ;O>H
kbb:we not	;+_MTV
kbb:we notice	8Mab=M
kbb:we offer	MNCOJb
kbb:we paid	RIBIaA
kbb:we pay	"*@>A~
kbb:we permit	?KHJR[
kbb:we please	n>DPU%
kbb:we price	ED:J[U
kbb:we refund	)7Y[=[
kbb:we renew	PWEk5A
kbb:we rent	.FPBYT
kbb:we send	(<D3Px
kbb:we starts	K:3H[X
kbb:we subscri	,CWT[H
kbb:we tell	*DRa@_
kbb:we valid	=[K@]M
kbb:we visit	k>MDFA
kbb:we want	VILC9T
kbb:we week	YI=J>X
kbb:we within	kLFH;C
kbb:we year	Y7[A1M
kbb:week already	DJ?NEj
kbb:week before	^Ih727
kbb:week by	QG<APa
kbb:week from	JJDLEh
kbb:week money	?LG]XE
kbb:week paid	6@ELJn
kbb:week starts	9EQGUS
kbb:week you	daPC5=
kbb:within before	RLC=SR
kbb:within by	MH?FZO
kbb:within day	>?ZC=Y
kbb:within we	bK=MJK
kbb:within week	YL?G6T
kbb:year already	ANgICB
kbb:year before	9:+NeS
kbb:year by	R5]>QE
kbb:year debit	PbDMFA
kbb:year ends	F<lD?B
kbb:year from	W9TBTN
kbb:year guarantee	;DrFU/
kbb:year if	+GUi-X
kbb:year instalment	SI=KFa
kbb:year lateby	;MdH]9
kbb:year leave	7AITWS
kbb:year money	jjEN1&
kbb:year new	SDVHc1
kbb:year not	9J[d?=
kbb:year offer	>JFEZQ
kbb:year owed	^AUFT;
kbb:year paid	IMcMKC
kbb:year premium	XO;GCS
kbb:year price	[^[IF7
kbb:year renew	BCcMDG
kbb:year rent	6]?F?Y
kbb:year subscri	ZWOSc0
kbb:year tell	DH-SV[
kbb:year unless	IL8dGB
kbb:year we	[Y3@SL
kbb:year you	4[_c=B
kbb:you after	JAcM2P
kbb:you already	@[5MXW
kbb:you amount	eNe=87
kbb:you apply	<?M<aU
kbb:you bill	fE;MLH
kbb:you born	LMZK=O
kbb:you by	J<SP^I
kbb:you can	?>@eWQ
kbb:you cancel	8?>q=L
kbb:you closed	V?HO/V
kbb:you confirm	<BLHFa
kbb:you contract	T;aQ-I
kbb:you cut	K7P?NW
kbb:you day	AZG6XT
kbb:you debit	EbYM:H
kbb:you deliver	4:]7OT
kbb:you discount	N;cF5O
kbb:you ends	S=n?F6
kbb:you form	;]a@OH
kbb:you free	UMj/E:
kbb:you from	ZZ:JAU
kbb:you goeson	;Dn89E
kbb:you guarantee	-M^:1U
kbb:you if	@LR:8b
kbb:you instalment	U[Z?8C
kbb:you insurance	P;dH,M
kbb:you itself	=VEP]N
kbb:you lateby	YR[ML>
kbb:you leave	EGhV:A
kbb:you money	=Q:=?s
kbb:you month	=M]JOM
kbb:you must	N]QMd/
kbb:you new	Kd(>j=
kbb:you not	*VT_LP
kbb:you notice	0H>m]7
kbb:you offer	6YIB<Y
kbb:you owed	PFK@Ca
kbb:you paid	1OEG0v
kbb:you pay	iTL?/E
kbb:you period	=9nYH@
kbb:you permit	1LlIV?
kbb:you please	N?LUY?
kbb:you premium	meBF*;
kbb:you price	a9g7+>
kbb:you refund	9:H5'x
kbb:you renew	>CHf?T
kbb:you rent	f*Z>5J
kbb:you send	B9%IZe
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	FJJ_]>
kbb:you trial	S8dN*B
kbb:you valid	9FcLS>
kbb:you visit	]G78[K
kbb:you want	IDagV"
kbb:you we	FFfISA
kbb:you week	b7a=G?
kbb:you within	;CSA2j
kbb:you year	OEgIQ:
kf:after	^Ici:+
kf:amount	PE<GEi
kf:apply	@;bGQM
kf:before	EKh?LM
kf:bill	SF3EVY
kf:born	@6ZA:[
kf:can	VNX<b:
kf:cancel	,YTElF
kf:closed	GB0KAs
kf:confirm	8CMW"k
kf:contract	IU?M6b
kf:cut	t7>9+W
kf:dated	P;JTLX
kf:day	<DaHPV
kf:debit	3~PR?3
kf:deliver	OL@9YV
kf:discount	Ta@>TJ
kf:dunning	~B<05C
kf:ends	KIDHPa
kf:free	I,KDqE
kf:goeson	3f[a@?
kf:guarantee	KJa?SI
kf:if	^UaKQ4
kf:insurance	Qe^@.C
kf:itself	6jJAQQ
kf:lateby	OET@VO
kf:leave	LaJGML
kf:money	SMNECa
kf:month	M@b[6I
kf:must	;FTI_S
kf:new	H=Ta<X
kf:not	IOgOCG
kf:notice	8LrIC@
kf:offer	A:BMSa
kf:owed	NM*KJm
kf:paid	4/aAAo
kf:pay	[l6CHJ
kf:permit	S8l=M?
kf:please	ZEJ;^J
kf:premium	NFcQS;
kf:received	92I>Xm
kf:refund	83QRSa
kf:renew	+PoJ>I
kf:send	PV>AHa
kf:starts	a@DDFS
kf:subscri	UACfNI
kf:tell	8ISKT[
kf:thanks	g@0AIS
kf:trial	MDY>]E
kf:unless	M4]_K?
kf:valid	;FDK8m
kf:visit	DIR>QZ
kf:want	HZdC>D
kf:week	4BaOFW
kf:year	>FKaKZ
kf:you	=YTHPX
kk: {D} 	CCM;Pn
kk: {D} after	59M73o
kk: {D} already	X>:DD[
kk: {D} amount	-EEIEs
kk: {D} before	O:(>XX
kk: {D} by	X??@]J
kk: {D} by you	9MIMDl
kk: {D} can	JN>MHb
kk: {D} closed	O7+>Oa
kk: {D} day	>=D?(p
kk: {D} debit	Y5@GAT
kk: {D} debit money	Cc?HIC
kk: {D} deliver	AJLMJc
kk: {D} ends	ADTE7a
kk: {D} form	EIHK9g
kk: {D} from	O3%5Bh
kk: {D} from you	<D]E?L
kk: {D} goeson	Q@5A6f
kk: {D} if	Q?,6Ne
kk: {D} if not	<J9Y8f
kk: {D} if you	aCK;RF
kk: {D} instalment	Y<CEBP
kk: {D} insurance	6=IC=c
kk: {D} lateby	X;,O*a
kk: {D} lateby day	<JLfD9
kk: {D} lateby trial	DBeH@=
kk: {D} money	j>O@4F
kk: {D} money closed	hFKKF:
kk: {D} money from	:IJNBj
kk: {D} money not	9KJLJj
kk: {D} money owed	j=GLK9
kk: {D} money paid	"CJLL~
kk: {D} money pay	aGJNHD
kk: {D} money we	=LFOJi
kk: {D} money you	=cAFFF
kk: {D} month	Y?0GB[
kk: {D} new	@F4I3x
kk: {D} not	P;"/7y
kk: {D} not if	;K6AY[
kk: {D} not you	9:7^4a
kk: {D} paid	"<?HB~
kk: {D} pay	a;6D9I
kk: {D} pay within	DOINJa
kk: {D} period	WJCF>]
kk: {D} permit	744>7q
kk: {D} please	T<>DBW
kk: {D} premium	(@aD9a
kk: {D} received	4<=CAm
kk: {D} send	@=7@*{
kk: {D} starts	<KOI=^
kk: {D} tell	DHAF?n
kk: {D} thanks you	2H=KHt
kk: {D} valid	CD9C=g
kk: {D} visit	<G:HOa
kk: {D} we	"-@<;{
kk: {D} we before	MD7K7b
kk: {D} we money	da5:78
kk: {D} we not	>H]F<L
kk: {D} we you	/=*HQm
kk: {D} year	V>R;KN
kk: {D} you	U%"*bX
kk: {D} you before	QJZL9M
kk: {D} you can	=O8]^I
kk: {D} you from	EK?KCk
kk: {D} you money	YZ>KCF
kk: {D} you not	FIRG@a
kk: {D} you pay	SLGL:a
kk: {D} you received	HMCI=i
kk: {D} you subscri	ED6GeG
kk: {D} you we	=B4BTa
kk:after you {D} 	@JHMJa
kk:after {D} 	^-H9LO
kk:already by {D} 	9@?Ba]
kk:already {D} 	6*G<7q
kk:already {D} money	5DAMFp
kk:amount before {D} 	OP]=8J
kk:amount by {D} 	h<9=.K
kk:amount lateby {D} you	=GMJKe
kk:amount money {D} 	d=4JGF
kk:amount money {D} money	<2KLMk
kk:amount owed {D} 	TY9I2K
kk:amount we {D} 	FEJNIa
kk:amount {D} 	J=1A9i
kk:amount {D} money	'8@JK~
kk:amount {D} you	7SINNa
kk:apply from {D} 	IGBMGe
kk:apply {D} 	9H9H6w
kk:before by {D} 	YJT@<P
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	MGA<Ec
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]4:]:
kk:before you {D} 	aTGF2G
kk:before {D} 	;%]]a8
kk:before {D} money	B:B@Kc
kk:before {D} we	[K?H>Z
kk:bill by {D} 	aD6VTF
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOp
kk:bill ends {D} 	^50H=R
kk:bill from {D} 	IICOMg
kk:bill money {D} 	W?HNMN
kk:bill owed {D} 	S?BI6V
kk:bill period {D} 	8IIF]S
kk:bill you {D} 	>R?JNb
kk:bill you {D} money	GHNONb
kk:bill {D} 	?;AFKu
kk:bill {D} money	(cKJIM
kk:born dated {D} 	JMENLa
kk:born {D} 	CD<HA~
kk:by already {D} 	H3LLUU
kk:by already {D} if renew	LLqFK/
kk:by before {D} 	XMDJb3
kk:by dated {D} 	fL_MI3
kk:by day {D} 	@MEK^R
kk:by debit {D} 	BGFNNb
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	UJAI>^
kk:by from {D} 	9H_LEJ
kk:by itself {D} 	Ja>CIL
kk:by lateby {D} 	SE^=-W
kk:by owed {D} 	9_KL>K
kk:by owed {D} money	EjMMJ/
kk:by we {D} 	R?YG?P
kk:by you {D} 	eK2E.K
kk:by {D} 	>0X,Gk
kk:by {D} after	DMgIA=
kk:by {D} by	aM@LFP
kk:by {D} closed	BM7HAj
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AP7
kk:by {D} money	V7-=7X
kk:by {D} not	WH[RH:
kk:by {D} pay	XL=@?T
kk:by {D} please	>H;EmC
kk:by {D} we	IB';Ej
kk:by {D} you	L=3a:_
kk:by {D} you can	MKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	SK?WSH
kk:can by {D} 	B=La^C
kk:can from {D} 	KEMA)g
kk:can pay {D} 	hM?GH9
kk:can you {D} 	TEG]7I
kk:can {D} 	5=18;u
kk:cancel before {D} 	:FNX6T
kk:cancel by {D} 	%@*ua1
kk:cancel by {D} you insurance	CODdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLbJM?
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	F?6:Bm
kk:cancel {D} 	"%SK"j
kk:closed already {D} 	aJ9JFP
kk:closed amount {D} 	@LLNMf
kk:closed amount {D} money	@MMOOd
kk:closed by {D} 	UBM5NS
kk:closed day {D} 	TD9GTP
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	[FKK?P
kk:closed {D} 	%;9ALw
kk:closed {D} by	KMJN;j
kk:contract by {D} 	1HLP*d
kk:contract dated {D} 	LMAMKc
kk:contract ends {D} 	#AS?Ca
kk:contract form {D} 	VF.G:d
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	43V.8_
kk:contract {D} renew year	ONcJO?
kk:cut by {D} 	;FT?=Y
kk:cut from {D} 	BJ@LJk
kk:cut you {D} 	]>;FCN
kk:cut {D} 	.=/C+~
kk:dated amount {D} 	*6HG:|
kk:dated bill {D} 	6AIMKu
kk:dated born {D} 	IJEMKl
kk:dated by {D} 	RLqIA+
kk:dated cut {D} 	>EHNNh
kk:dated debit {D} 	MQ?IES
kk:dated ends {D} 	REkB<4
kk:dated lateby {D} 	a8XM9A
kk:dated new {D} 	?=bK@E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s<5ES%
kk:dated pay {D} 	TS@HAL
kk:dated premium {D} 	VFDJ;R
kk:dated received {D} 	@HLMHg
kk:dated refund {D} 	1G?JgB
kk:dated send {D} 	EIFNEf
kk:dated starts {D} 	JLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	0X/a>V
kk:dated {D} 	3E.BS|
kk:dated {D} amount	CIKLJa
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@MHMGh
kk:dated {D} pay	3MINJp
kk:day after {D} 	8CZICT
kk:day before {D} 	HbUT8G
kk:day cancel {D} 	?G8l8:
kk:day ends {D} 	8BTBBT
kk:day from {D} 	?H<G8q
kk:day lateby {D} 	eMLGH=
kk:day pay {D} 	o>C@C7
kk:day you {D} 	@>8_SN
kk:day {D} 	"6()cd
kk:debit before {D} 	]X4@0Q
kk:debit by {D} 	P)HYOR
kk:debit ends {D} 	3MkF>?
kk:debit from {D} 	A=;LHm
kk:debit insurance {D} 	F@AMJf
kk:debit money {D} 	Ii7EE5
kk:debit new {D} 	@kGJF5
kk:debit not {D} 	L6AD9i
kk:debit pay {D} 	Ge@LK9
kk:debit year {D} money	gHBMI=
kk:debit you {D} 	X_,ANC
kk:debit {D} 	Xb>5(B
kk:deliver by {D} 	:C9BRa
kk:deliver you {D} 	GMF]>W
kk:deliver {D} 	"5E=Mn
kk:deliver {D} money	W@FI@R
kk:discount by {D} 	J?>EB]
kk:discount from {D} 	ILLNMa
kk:discount {D} 	AC>EX^
kk:dunning by {D} 	[DL>PM
kk:dunning by {D} if renew	JNkHG/
kk:dunning {D} 	OO)A#k
kk:ends amount {D} 	aDCKJD
kk:ends amount {D} money	q3IMO2
kk:ends by {D} 	67TMTV
kk:ends by {D} renew month	NOfJN=
kk:ends by {D} renew year	NOgIN<
kk:ends contract {D} 	=<X^E>
kk:ends dated {D} 	0>k@<?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D^KFL
kk:ends instalment {D} 	^_5GG8
kk:ends insurance {D} 	LMlNN4
kk:ends period {D} 	bBLAF8
kk:ends year {D} 	6TM>CV
kk:ends you {D} 	fNT20>
kk:ends {D} 	OGd5:G
kk:ends {D} money	l+*IBB
kk:form before {D} 	1GL6bQ
kk:form by {D} 	;@*AeS
kk:form by {D} if you	VL<^<L
kk:form by {D} please	DOLKj1
kk:form you {D} 	6GaFWA
kk:form {D} 	?0)7Lp
kk:free by {D} 	)@GS[P
kk:free ends {D} 	HMBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOW[P
kk:from money {D} 	=EKN?k
kk:from you {D} 	aj7@1>
kk:from you {D} money	^aINK:
kk:from you {D} you	a@CLDI
kk:from {D} 	H9)ESw
kk:from {D} already	LJFMAl
kk:from {D} if	IGFKBc
kk:from {D} money	Z5CFHN
kk:from {D} new	MH;LJf
kk:from {D} we	BHFLDe
kk:from {D} we money	]e@II2
kk:from {D} you	D8>A2z
kk:from {D} you pay	7H;KLp
kk:from {D} you we	HG/H5|
kk:goeson by {D} 	U8M5C[
kk:goeson closed {D} 	ENHNKc
kk:goeson from {D} 	K@kKG7
kk:goeson {D} 	)%=NPl
kk:guarantee by {D} 	-:d1?P
kk:guarantee you {D} 	C?ZIDO
kk:guarantee {D} 	5=Y?3O
kk:if already {D} 	bZ;I<=
kk:if before {D} 	N@7?N^
kk:if by {D} 	K:">[X
kk:if debit {D} 	?jEJH6
kk:if lateby {D} 	7EdFAE
kk:if not {D} 	LFP68a
kk:if renew {D} 	;WA>?]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	CBGI8k
kk:if you {D} 	8[D36g
kk:if {D} 	J"+SY_
kk:instalment before {D} 	aJ9H:N
kk:instalment by {D} 	X@]AP9
kk:instalment ends {D} 	nVCJC1
kk:instalment from {D} 	AFHMLa
kk:instalment money {D} 	i+BLLC
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	FVAH=W
kk:instalment owed {D} money	kGJNF:
kk:instalment paid {D} 	7HJNNj
kk:instalment pay {D} 	:[KOMV
kk:instalment received {D} 	?MMNMb
kk:instalment you {D} 	9:TKE[
kk:instalment {D} 	Eg"?6[
kk:instalment {D} money	dEFGH?
kk:insurance by {D} 	UEcCG@
kk:insurance cancel {D} 	KLfFK:
kk:insurance dated {D} 	8EGKFe
kk:insurance ends {D} 	7BrAA:
kk:insurance from {D} paid by	KJbON@
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW=<T
kk:insurance period {D} 	GIaDEC
kk:insurance renew {D} 	?;THJU
kk:insurance starts {D} 	EI2J>p
kk:insurance year {D} 	fF@EHD
kk:insurance you {D} 	DKdJ@@
kk:insurance {D} 	J+a9"U
kk:itself by {D} 	aLFICG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	D?7aEd
kk:itself {D} 	X8DG@V
kk:lateby by {D} 	UAQ8>T
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	SBQEi1
kk:lateby day {D} 	O3dI:C
kk:lateby from {D} 	?LBF@l
kk:lateby money {D} 	JcHJL2
kk:lateby month {D} cancel	IMbFLF
kk:lateby pay {D} 	g14;=F
kk:lateby pay {D} money	-AKJMt
kk:lateby visit {D} 	2CZ>JT
kk:lateby we {D} 	CL@HAf
kk:lateby you {D} 	;A^@XA
kk:lateby {D} 	N"%<Sk
kk:lateby {D} you	JHEP=a
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<:A?g
kk:leave you {D} 	bWS:;2
kk:leave {D} 	"8,ZXd
kk:leave {D} money	?FKLCh
kk:money after {D} 	:eGNMS
kk:money before {D} 	Y3N;6Q
kk:money by {D} 	_HMC.Q
kk:money by {D} money by	gKNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	m=[JI,
kk:money by {D} you insurance	jLI@L9
kk:money can {D} 	[CS@Z<
kk:money dated {D} 	aKLONA
kk:money debit {D} 	<aQDFO
kk:money ends {D} 	lHUHD-
kk:money ends {D} not paid	BMDNNa
kk:money from {D} 	YD8LKT
kk:money if {D} 	2IAGGl
kk:money lateby {D} 	aB<63R
kk:money month {D} 	1aDJMU
kk:money not {D} 	UE<>@W
kk:money owed {D} 	r1@K>?
kk:money paid {D} 	";VKLx
kk:money received {D} 	1@?KIv
kk:money starts {D} 	b:JONB
kk:money we {D} 	bM@LD?
kk:money you {D} 	bD4C/S
kk:money {D} 	SKUB9N
kk:money {D} money	6%CIJs
kk:month before {D} 	<InG93
kk:month by {D} 	/7aR:S
kk:month debit {D} 	a_>EJ5
kk:month ends {D} 	U9Q@BQ
kk:month lateby {D} 	^8W?[2
kk:month leave {D} 	GFaLKD
kk:month money {D} 	06IMNr
kk:month new {D} 	RI5H;^
kk:month starts {D} 	[YFH?I
kk:month {D} 	Y*=8Ea
kk:month {D} money	>C7BLk
kk:must before {D} 	CE^7QL
kk:must by {D} 	E9_aR9
kk:must ends {D} 	;K6DIk
kk:must lateby {D} 	UE?P_/
kk:must not {D} 	DKZ7ZM
kk:must we {D} 	a;6[-L
kk:must {D} 	m9;=85
kk:new amount {D} 	2XCKHb
kk:new before {D} 	G@U=NR
kk:new bill {D} 	1Q9G=b
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:7E4S
kk:new debit {D} 	.w3D57
kk:new deliver {D} 	<J9K9r
kk:new ends {D} 	>IL:1_
kk:new from {D} 	H?:I=u
kk:new instalment {D} 	m96HAI
kk:new lateby {D} 	Q7^1SC
kk:new money {D} 	AiFLK6
kk:new owed {D} 	8FR?g?
kk:new pay {D} 	A?>BFi
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9V8:a
kk:new rent {D} 	<[7K>]
kk:new starts {D} 	FGCKCm
kk:new visit {D} 	.44DSa
kk:new you {D} 	D==BQa
kk:new {D} 	25#9al
kk:new {D} money	r69I93
kk:not after {D} 	RAW=7K
kk:not before {D} 	9?X/Ib
kk:not by {D} 	C;7aUS
kk:not cancel {D} 	@EQa@G
kk:not closed {D} 	?IdM>E
kk:not ends {D} 	V>SDBM
kk:not owed {D} 	aE;K@M
kk:not paid {D} 	LG,ECa
kk:not pay {D} 	a:AG@G
kk:not renew {D} 	8EW]DB
kk:not visit {D} 	<K?KUa
kk:not you {D} 	%:O9U_
kk:not {D} 	J4+@&~
kk:notice dated {D} 	CKCBGl
kk:notice {D} 	T?<3:a
kk:offer by {D} 	;G6@3n
kk:offer ends {D} 	<?-GAv
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	x7?EA2
kk:owed amount {D} money	=lHKK%
kk:owed before {D} 	<CbF2Y
kk:owed by {D} 	STI<OM
kk:owed by {D} money	S<CJAT
kk:owed dated {D} 	dO6EEE
kk:owed dated {D} paid money	xNPOL(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V6INJc
kk:owed money {D} amount money	2GNOOm
kk:owed not {D} 	HH]@7X
kk:owed paid {D} 	:NKONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	7]GIUV
kk:owed {D} 	SOC4f:
kk:owed {D} money	;"3C)q
kk:owed {D} money month	V:KONW
kk:paid before {D} 	eJ?CA@
kk:paid by {D} 	aE]C4E
kk:paid debit {D} 	;NCJHZ
kk:paid money {D} 	2BANMs
kk:paid not {D} 	aMHIW8
kk:paid owed {D} 	4BHLCn
kk:paid pay {D} 	9?MONk
kk:paid subscri {D} money	-I=JLw
kk:paid you {D} 	;Z6KF[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'@JMM{
kk:pay already {D} 	oLGOO1
kk:pay amount {D} 	K@FJFZ
kk:pay before {D} 	p>/9-E
kk:pay before {D} money	vMNLK*
kk:pay by {D} 	jJ9>3N
kk:pay by {D} discount	rKMNM,
kk:pay by {D} you	EI=G@a
kk:pay dated {D} 	KN=GEX
kk:pay dated {D} pay	,KNNMs
kk:pay day {D} 	e;AHEB
kk:pay debit {D} 	AkHMN2
kk:pay ends {D} 	e8TIE<
kk:pay from {D} 	S<=MGU
kk:pay lateby {D} 	g?8/QA
kk:pay money {D} 	V]>CEC
kk:pay money {D} money	d@NOO?
kk:pay not {D} 	cCZ61;
kk:pay owed {D} 	aH3E/M
kk:pay owed {D} money	x=NLL+
kk:pay period {D} 	AL?LMl
kk:pay received {D} money	3EONOp
kk:pay we {D} 	Y9FHCO
kk:pay within {D} 	;IJNJf
kk:pay you {D} 	GU<D7^
kk:pay you {D} money	@<KLKh
kk:pay {D} 	YN/8*Y
kk:pay {D} money	O"EFFa
kk:period already {D} 	gI1LGA
kk:period bill {D} 	FJGNKd
kk:period by {D} 	VGOL6Q
kk:period ends {D} 	YD_HD;
kk:period from {D} 	BJaLKF
kk:period money {D} 	U>GNNP
kk:period owed {D} money	jINNJ7
kk:period pay {D} already	,KOONs
kk:period starts {D} 	@C>B@q
kk:period you {D} 	GI@MLi
kk:period {D} 	EN'C<~
kk:period {D} already	:KMNLj
kk:period {D} by	KMJNHc
kk:period {D} money	J;FIK[
kk:permit by {D} 	*DgC^5
kk:permit ends {D} 	@EbG9F
kk:permit valid {D} 	EJdKF@
kk:permit you {D} 	3EbC9J
kk:permit {D} 	3.f5"K
kk:please before {D} 	YDW:["
kk:please by {D} 	Q>BQb2
kk:please lateby {D} 	hLKDD=
kk:please pay {D} 	eMLML<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DHY
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	N<@3Cd
kk:premium from {D} 	LHGIDd
kk:premium money {D} 	F.BJLc
kk:premium owed {D} 	N9CL8a
kk:premium paid {D} 	<H;LKm
kk:premium period {D} 	7]ZKIE
kk:premium received {D} 	CJENLc
kk:premium tell {D} 	AMNONb
kk:premium {D} 	;;D<Jn
kk:premium {D} money	t0GGH/
kk:price by {D} 	63P1[Z
kk:price from {D} 	GBALCm
kk:price money {D} 	04AMIt
kk:price {D} 	J3LC,b
kk:received after {D} 	CG?KJa
kk:received before {D} 	KD7a4X
kk:received by {D} 	jCKYR+
kk:received by {D} money	CLIGBc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?9V
kk:received {D} 	H:6A2r
kk:received {D} money	.:MKLv
kk:refund amount {D} 	:KKLCh
kk:refund by {D} 	SH7@NU
kk:refund money {D} 	N=:MMZ
kk:refund you {D} 	T99JF^
kk:refund {D} 	1C:G>z
kk:refund {D} money	4GJMHp
kk:renew by {D} 	F7OXBQ
kk:renew dated {D} 	4aa1?>
kk:renew itself {D} 	E226@v
kk:renew itself {D} money	G8Z=JZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	;ZS/5W
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	6BJF?_
kk:rent money {D} 	HZ>NKQ
kk:rent owed {D} 	]X=LY,
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N@2LG]
kk:send by {D} 	]="7aF
kk:send pay {D} 	KEKI9^
kk:send you {D} 	AB@K7n
kk:send {D} 	)+'>Ya
kk:send {D} money	9jIKF:
kk:starts by {D} 	MGhE2D
kk:starts dated {D} 	;G6LFs
kk:starts ends {D} 	7ElGB9
kk:starts from {D} 	9JaMDO
kk:starts {D} 	(;.A[l
kk:starts {D} ends	HHCH8g
kk:starts {D} week	JJHLFa
kk:subscri before {D} 	7I0@Xd
kk:subscri by {D} 	R9XJPH
kk:subscri ends {D} 	1Be?BH
kk:subscri from {D} 	JKANLd
kk:subscri renew {D} 	I8@@?h
kk:subscri you {D} 	ZF@DCV
kk:subscri {D} 	"&?B"}
kk:subscri {D} money	8H4JLt
kk:tell already {D} 	?A@68o
kk:tell before {D} 	I=GCS]
kk:tell by {D} 	%8E^aG
kk:tell by {D} if you	=N17s;
kk:tell by {D} money	bLKJCM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	>??IAp
kk:tell lateby {D} 	2GVZOA
kk:tell not {D} 	5G-dQT
kk:tell pay {D} money	rHOMO.
kk:tell we {D} 	V>8@YQ
kk:tell you {D} 	TKAF9b
kk:tell {D} 	T7J&"l
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKEK@^
kk:trial by {D} 	?GXT2S
kk:trial ends {D} 	DFaKBF
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFgLJ:
kk:trial {D} 	<BBEO^
kk:trial {D} money	DHIMLa
kk:valid by {D} 	=Ce=9M
kk:valid by {D} if renew	NOjHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NL8MNl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	^<^G==
kk:valid {D} 	07g:)K
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ(KGy
kk:visit before {D} 	7L_?5Y
kk:visit by {D} 	RCSA_@
kk:visit from {D} 	KNBNCh
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	@>5FS[
kk:visit {D} 	2:7?Ml
kk:visit {D} money	9HMMGi
kk:visit {D} you	>E>EEc
kk:want by {D} 	bC39^5
kk:want {D} 	V?2:-a
kk:we after {D} 	eG9J:F
kk:we amount {D} you	[SMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=DJMJk
kk:we by {D} 	a<>XOF
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMFA
kk:we by {D} we can	_NLLQ>
kk:we by {D} we not	YOB^2Z
kk:we by {D} you	;K6Bda
kk:we closed {D} 	?LFMBm
kk:we contract {D} 	@KNGHZ
kk:we ends {D} 	+EHE@g
kk:we from {D} 	1h5F=R
kk:we lateby {D} 	]TSM"H
kk:we leave {D} 	;G8GFl
kk:we money {D} 	6UaKET
kk:we must {D} 	GK^K<L
kk:we new {D} 	i9<J=I
kk:we not {D} 	J<SK7a
kk:we owed {D} premium we	EHLKLa
kk:we pay {D} 	CBCL@d
kk:we received {D} 	<GHMHm
kk:we tell {D} 	HC6e;O
kk:we visit {D} 	CLIK4j
kk:we year {D} 	?JAN=m
kk:we you {D} 	LaL:VC
kk:we you {D} money	2^HKE_
kk:we you {D} you	7VBGRR
kk:we {D} 	aC"B,j
kk:we {D} before	BFAIcD
kk:we {D} by	[HEE6_
kk:we {D} closed	BFJL>c
kk:we {D} from	BE@J7n
kk:we {D} lateby	K_NML?
kk:we {D} not	KF0G>f
kk:we {D} you	aH2?]>
kk:we {D} you not	>KFJBj
kk:week by {D} 	PH=ATZ
kk:week from {D} 	HKEMGg
kk:week starts {D} 	=GRIVN
kk:week {D} money	CMFOKd
kk:within you {D} 	cB;G=Q
kk:year before {D} 	C=0SaM
kk:year by {D} 	W6X,SD
kk:year debit {D} money	@COOMd
kk:year ends {D} 	/CbF>Q
kk:year from {D} 	4IGKFh
kk:year owed {D} 	bE@KX5
kk:year you {D} 	K:YKIR
kk:year {D} 	M*73Ri
kk:year {D} money	0BaKGP
kk:year {D} year	EJ8G?i
kk:you after {D} 	WC^E:O
kk:you already {D} 	8EIEdH
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9CLK0g
kk:you before {D} 	G*PIPV
kk:you before {D} pay	WKEE;V
kk:you bill {D} 	<DELHt
kk:you by {D} 	@9_HMV
kk:you by {D} after	9NeC8S
kk:you by {D} apply	?Ih@H8
kk:you by {D} lateby	BO?@4i
kk:you by {D} money	WJR;Y>
kk:you by {D} not	(I1JMo
kk:you by {D} pay	kK774M
kk:you by {D} pay amount	cNKJ=B
kk:you by {D} please	SM>Ha6
kk:you by {D} send	8K:=aZ
kk:you by {D} we	^JaAU1
kk:you by {D} we not	=NRaa5
kk:you by {D} we you	,F8O[_
kk:you can {D} 	7@>IJm
kk:you contract {D} 	/@hT;B
kk:you cut {D} 	8FEMDb
kk:you dated {D} 	IN4Z;Z
kk:you debit {D} 	^UK:7E
kk:you deliver {D} 	FCcI6T
kk:you ends {D} 	HHj?D=
kk:you form {D} 	WVLI)R
kk:you from {D} 	[R:F6[
kk:you from {D} money	<aMMNH
kk:you from {D} you	KK=NGh
kk:you goeson {D} 	A5aA5V
kk:you if {D} 	1:^ENT
kk:you instalment {D} 	DTlEE8
kk:you instalment {D} money	aVFLK1
kk:you insurance {D} 	@SUB@T
kk:you lateby {D} 	K58PFf
kk:you leave {D} 	aAUF>E
kk:you money {D} 	gPIF7=
kk:you money {D} money	X/ILMN
kk:you new {D} 	VQ0AWJ
kk:you not {D} 	I;U8TS
kk:you owed {D} 	N<JJ+b
kk:you paid {D} 	CI@MIg
kk:you pay {D} 	QS;B7U
kk:you pay {D} money	]9KMKK
kk:you period {D} 	TGiDD9
kk:you permit {D} 	Y_jG9*
kk:you please {D} 	NJFJ>Y
kk:you received {D} 	WZWG^1
kk:you refund {D} 	=JDF:l
kk:you renew {D} 	=A2[P]
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	89DGSd
kk:you starts {D} 	>R0F[P
kk:you subscri {D} 	S8g;6@
kk:you tell {D} 	2a%R<]
kk:you visit {D} 	LD-GVU
kk:you we {D} 	U1O84[
kk:you week {D} 	YDXJ>G
kk:you year {D} 	+:MA?f
kk:you {D} 	4LC;Qk
kk:you {D} already	EI>H:k
kk:you {D} by	LK=OUY
kk:you {D} from	EF8Gt0
kk:you {D} if you	<GPI9b
kk:you {D} money	7"2Abi
kk:you {D} not	EJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} please	;G@J_N
kk:you {D} we	6=;Ca[
kk:you {D} you	G8:@@q
km:	IEN@Mv
km:after	;4aWUD
km:after money	PG>JbF
km:after not	VMdc:.
km:after we	=W=9^U
km:after year	EM<W?f
km:after you	LBYR=L
km:already	8BAGGu
km:already not	>DPSTT
km:already paid	.LaIEh
km:already you	S_WH:A
km:amount	e::?FU
km:amount money	QMUF?N
km:amount pay	hNLGI8
km:amount you	@?HL[X
km:apply	+?aFNX
km:before	L"'Cad
km:before money	8E=B]]
km:before you	^9YZQ4
km:bill	PE;5Jb
km:bill money	9DLHFj
km:bill you	WM@Ig5
km:born	FIFLEd
km:by	AD5BQr
km:by closed	ILLMBa
km:by pay	7JJMCl
km:by we	LI=J<d
km:by you	2FUX=Y
km:can	=9NGPa
km:can not	RKbC>B
km:can we	6J7TbE
km:can you	8CG;Sc
km:cancel	52P_0f
km:cancel not	BD][;C
km:cancel you	QE4J9c
km:cancel you insurance	bKF@IJ
km:closed	Q0"9Fn
km:closed we	PD8CVP
km:confirm	YFBM>S
km:contract	E?OQ4_
km:cut	Q9P:;_
km:dated	V<^K-N
km:day	GMI;N]
km:day you	IDdIX:
km:debit	5y6D2Q
km:debit money	2e,WBH
km:debit pay	G;IFGa
km:debit you	WaW<<;
km:deliver	Q@)=,o
km:discount	N=W@-Y
km:dunning	J:N9VU
km:ends	';M?Ft
km:ends dated	FM2MIo
km:ends not	DK5ZZM
km:ends you	;;p7.E
km:form	D;=7_W
km:free	&=7K+~
km:from	I9RGRU
km:from already	S[ML@L
km:from by	KNDOEe
km:from money	YF<KGZ
km:from we	CHdLZ8
km:goeson	75NPUa
km:goeson month	BJ@DIf
km:goeson year	JLiYE.
km:goeson you	;<XM[G
km:guarantee	AG5C:l
km:if not	S@Pb@C
km:if not you	<KXYPE
km:if renew	6AZF=T
km:if renew itself	LJjIK7
km:if renew year	GFA;Hf
km:if tell	>KIGZO
km:if we	/EeS6I
km:if you not	dTQ^K'
km:if you owed	ZLBJ5O
km:if you want	VJYDX0
km:instalment	YNAB7Q
km:insurance	EK[K,U
km:insurance pay	9DIMMj
km:insurance premium	=M[NJX
km:insurance you	?IVLCT
km:itself	O_G1SM
km:itself renew	FIcFIC
km:lateby	^>Ca?F
km:lateby day	T8PeN;
km:lateby trial	DBeH@=
km:lateby you	MISe=5
km:leave	>1Bb4f
km:money	aKAB;]
km:money amount pay	DKNNNa
km:money before	MI@NGY
km:money by	dFLLJB
km:money closed	oFEIE3
km:money debit	^92@GR
km:money from	3aGLAV
km:money month	K(YCCZ
km:money not	FE?B[Y
km:money paid	"BHKK~
km:money pay	dAFL>C
km:money pay by	@OOPKe
km:money received	1FKNMo
km:money we	HDAMDb
km:money week	7>5JWb
km:money year	T<dV48
km:money you	a]CC:G
km:money you debit	Ya6D?G
km:money you pay	?MMNJc
km:month	fVI.IL
km:month after	bP^K@5
km:month premium	DJHNNd
km:must	%:c0[R
km:new	BKI5@j
km:not	N/HUBe
km:not apply	TC@E=Z
km:not before	1KfZ8C
km:not bill	:KJTYN
km:not by	aN?MKI
km:not cancel	PCaQV5
km:not cut	UMJEa>
km:not day	bNUI@:
km:not debit	4ASW4^
km:not dunning	RH6@Ba
km:not ends	ZMXJY:
km:not goeson	:Bi@=Q
km:not itself	>LaLJT
km:not money	SG4]=Q
km:not must	a94AeJ
km:not new	RH]F=E
km:not paid	~=3DB(
km:not pay	B=,4Co
km:not premium	lMLGM=
km:not received	5I4FLm
km:not renew	9Fc:d6
km:not tell	>aGd7K
km:not valid	FMeJH>
km:not visit	ALaH6K
km:not want	EHN@@]
km:not we	_W1WGQ
km:not year	^N@GSO
km:not you	I*5a]P
km:notice	OFh;B?
km:notice month	JKc=GD
km:owed	g1<:@X
km:owed we	DLBMGi
km:paid	06T@9z
km:paid before	UL9JDZ
km:paid by	JIaNLF
km:paid by owed	KJbON@
km:paid money	fJKMBA
km:paid you	BK?J_N
km:pay	i9,91a
km:pay amount	aNKI=G
km:pay debit	aAAIKJ
km:pay from	7M?OLn
km:pay from money	ENEPPb
km:pay money	[D;@5Q
km:pay not	;LDCZ^
km:pay received	FELNMb
km:pay within	ANINJb
km:pay you	UD%RQY
km:period	c;EB2Q
km:permit	)MIRDe
km:please	gBB:^=
km:please leave	GKFBhD
km:please we	PJ?GAb
km:please you	IFaIV?
km:premium	FAR>/b
km:premium money	(<WKKo
km:premium we	DGLKKa
km:premium we debit	DGLKKa
km:price	;9"8D{
km:price money	5GALAr
km:price you	RK;GGc
km:received	"/ZJ,~
km:received thanks	=MNOOc
km:received you	=LaLEM
km:refund	KCL9I[
km:renew	6ImZ2@
km:renew by	KNcNO>
km:renew itself year	LOfGO<
km:renew year	CGePCC
km:renew you	9]aTF?
km:rent	0-PM0w
km:rent money	D:c?=Z
km:send	4O>B^a
km:send you	=^4;Q^
km:starts	C?Y>0a
km:subscri	P3]Q*O
km:tell	0>2_Qk
km:tell we	KEEbJH
km:tell you	U>UISF
km:thanks	KFB>.j
km:thanks you	6RMEBd
km:thanks you money	BMOPPa
km:unless	R=P^S7
km:unless can	JOG@cJ
km:unless goeson	XJ;b9<
km:unless if	GKi?C6
km:unless if you	JKb?L>
km:unless renew	ONK_H<
km:unless you	9HTWG^
km:valid	-:V8/g
km:valid by	HGALIf
km:visit	2=<<Et
km:visit money	GMKNIb
km:want	S@CLBa
km:we	OS;;Oc
km:we before	NAV90a
km:we by	1LYL?d
km:we can	IHA:aX
km:we can you	>N]MEX
km:we cancel	UKB>b8
km:we cancel you	WLDC[<
km:we closed	YL?I:W
km:we debit	Y].ABG
km:we debit money	WX;HHL
km:we discount	aOGHE@
km:we dunning	c??DWB
km:we form	1LYEPa
km:we if	FLQKAa
km:we lateby	Ma=G<S
km:we leave	aIAaI9
km:we money	Vl&U";
km:we money you	^D7@FQ
km:we must	YGM<:V
km:we must you	7LHFDj
km:we new	UaI>=T
km:we not	E;VaOJ
km:we not you	IH_[V5
km:we offer	TNZKZ:
km:we owed	W@?I@Y
km:we pay	ZE8?XL
km:we received	JFMH<_
km:we renew	G?7MFm
km:we send	UEQ:RM
km:we tell	:DH<Fi
km:we tell you	HHC@4k
km:we year	FDa=6O
km:we you	>OQJVR
km:we you pay	FEaOOD
km:week	=;?M#w
km:within	N7<OQa
km:year	A09>ag
km:year money	8AZb:I
km:year premium	:I?^@]
km:year renew	HEA@;g
km:you	BHKGJg
km:you after	KGAIDe
km:you already	3EDCCk
km:you apply	3FG?dR
km:you bill	aWdBN2
km:you by	9FP[d@
km:you can	ODSaS:
km:you can not	GMUJ>X
km:you cancel	[D]=6O
km:you contract	K>T^L@
km:you cut	eH>J^5
km:you debit	WgX.Q2
km:you deliver	CLYJ@X
km:you discount	^MaLH@
km:you ends	@[EY[A
km:you form	YIbCV5
km:you free	<FQ[;R
km:you from	_IRB7I
km:you goeson	9YTKAY
km:you if	8DV?_O
km:you insurance	ZDB[1T
km:you insurance cancel	mKF=I7
km:you insurance renew	<MAj:@
km:you lateby	SG?G8a
km:you leave	JGjOP4
km:you money	DPYP?S
km:you month	,D>UDk
km:you must	RFaD?I
km:you new	<WH:Qb
km:you not	0IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IBw
km:you not pay	XJJdC=
km:you not you	7@O8?j
km:you owed	6^;LE]
km:you owed money	9KLOMh
km:you paid	QGM@SO
km:you pay	YODC%X
km:you pay money	SJ=ZDN
km:you permit	bIFKHD
km:you price	B=[;;Y
km:you received	EATB=d
km:you refund	FGGGGa
km:you renew	KMM?aO
km:you rent	M?0aVP
km:you send	OWGJ7V
km:you subscri	V5APcL
km:you tell	>HaO<_
km:you want	ME5JWb
km:you want renew	NOF<cJ
km:you we	C4>WNd
km:you within	VE@KI]
km:you year	'ZSV.Z
kn:	HAC;G~
kn:after	V8^<DK
kn:after you	Z=?D;Z
kn:already	I;OFI_
kn:already by	7@;Z[T
kn:already from	ML>MLf
kn:already paid	>KBNMj
kn:amount	MY<C<c
kn:amount already	=LEMDk
kn:amount before	YKZ;2F
kn:amount by	l;58*J
kn:amount debit	9cMNNN
kn:amount debit you	5aMNKI
kn:amount from	<b]MK;
kn:amount lateby	T>A=;[
kn:amount money	U.:IH[
kn:amount money by	mKKOM3
kn:amount money owed	aIMNMG
kn:amount not by	jIGDG7
kn:amount owed	[a6E0?
kn:amount owed by	R8CJ?V
kn:amount paid by	lMALE4
kn:amount pay	>AcJLT
kn:amount pay before	dONNL=
kn:amount pay by	rHGNM1
kn:amount pay money	lKPPP5
kn:amount we by	pEMKC1
kn:amount you	GaEHFE
kn:apply	@9=B"~
kn:apply before	SI<BWL
kn:apply from	HF;LFl
kn:before	N3OObG
kn:before by	aIQ>8L
kn:before debit	>^ELHM
kn:before ends	aGA<DZ
kn:before lateby	JH;MWQ
kn:before money before	eGLNJ>
kn:before not	@O^GFU
kn:before we	[[1YU1
kn:before year	CHbB;L
kn:before you	cK=BJG
kn:bill	3Q9GC|
kn:bill by	WB4T[G
kn:bill dated	@EOIFf
kn:bill ends	Z3-G=X
kn:bill from	IIDOMg
kn:bill money	Z1ELLQ
kn:bill money ends	TO:LLO
kn:bill money owed	7GLNKk
kn:bill owed	I<@G4a
kn:bill pay	SeDEEA
kn:bill period	5DKFaV
kn:bill we	N]HM>I
kn:bill you	MT>JKX
kn:born	EF>JB~
kn:born dated	JMENLa
kn:by	V<VPZG
kn:by after	HK1FaT
kn:by already	P5SRLL
kn:by amount	c/LGGE
kn:by before	SK?Eg.
kn:by dated	oL_MH,
kn:by day	>L=J]]
kn:by debit	2AEMLp
kn:by ends	TJJE=X
kn:by from	8HaK:P
kn:by itself	Ic;BHJ
kn:by money by	fKHNJ?
kn:by owed	7hJK<B
kn:by we	M>]G>S
kn:by we by	>LTC7]
kn:by you	aI2E.Q
kn:can	42;JLp
kn:can after	9GYJ=V
kn:can before	SK?WSH
kn:can by	H=MRf=
kn:can cancel by	8LDXT@
kn:can from	HBH@"s
kn:can lateby month	JMdCLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH@D4h
kn:can we by	xKGD7(
kn:can you	WCEa3M
kn:can you by	cG[HI1
kn:cancel	""[q"U
kn:cancel before	0BBh,M
kn:cancel by	"@"}a-
kn:cancel can	JLCaCB
kn:cancel can by	:DJlB4
kn:cancel contract	@I^@DN
kn:cancel free by	@I6Hn0
kn:cancel from	MKaJMB
kn:cancel lateby	RF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	<M7QUU
kn:cancel not by	FK2Qb5
kn:cancel tell by	KLAk9;
kn:cancel we	8CiKB;
kn:cancel you	A=J7>h
kn:cancel you by	PL0dQ:
kn:closed	">HAB}
kn:closed after	ZKbMI8
kn:closed already	aJ9JFQ
kn:closed amount	4HJMLt
kn:closed by	ZBI5TQ
kn:closed by already	,K3=3{
kn:closed day	OC7EPW
kn:closed from	BI;J?p
kn:closed from already	IK3J5u
kn:closed you	ZFIK>T
kn:confirm	RB4CQX
kn:confirm you	IA=Ke@
kn:contract	,A_B8a
kn:contract by	)EHVZT
kn:contract cancel	?I[?IM
kn:contract dated	DKIGIc
kn:contract ends	AAZ<AR
kn:contract form	UE2E9f
kn:contract goeson by	FHR9DW
kn:contract rent ends	JLgNL9
kn:contract starts	KH&EG{
kn:contract year ends	KMtLL+
kn:cut	A2J>3o
kn:cut by	DFQ=7]
kn:cut you	Z;9EAU
kn:dated	OEBELf
kn:dated amount	>XEE>b
kn:dated amount owed	?JONKd
kn:dated bill	08ILI}
kn:dated born	IJEMKl
kn:dated by	]LYE:C
kn:dated cut	9DaMLS
kn:dated debit	WQ<GAJ
kn:dated ends	TOkB;/
kn:dated ends amount	DJJNKc
kn:dated insurance	JLBLKb
kn:dated lateby	c8XL6:
kn:dated lateby pay	^=>DHI
kn:dated new	?=bK@E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	l;4DR1
kn:dated owed dated	XIGK?M
kn:dated pay	KQ?GAV
kn:dated premium	VEDJ:S
kn:dated received	@HLMHg
kn:dated refund	aE?Gf9
kn:dated send	EIFNEf
kn:dated starts	JLCNKd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNIa
kn:dated you	ETRZ1O
kn:day	P2Q?RV
kn:day before	VaRT2D
kn:day by	ZCWPN=
kn:day cancel	?G8l8:
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	cMZEF8
kn:day pay	e=A=BC
kn:day we	6HU@2b
kn:day you	:=<^YR
kn:debit	E~/7:B
kn:debit before	UW4?/Y
kn:debit bill	6XHHBX
kn:debit by	K&KOWT
kn:debit dated	T_YJE:
kn:debit ends	JHoF>7
kn:debit from	229IFv
kn:debit insurance	F@AMJf
kn:debit leave	8;hHBB
kn:debit money	@h2@DB
kn:debit new	@nFJC1
kn:debit not	L6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	>cAKKF
kn:debit pay by	oGILI6
kn:debit period	EI<KMe
kn:debit valid by	DFbFCD
kn:debit year	_W>KGC
kn:debit you	Ua&>VA
kn:deliver	/.><C{
kn:deliver by	:BH=Jd
kn:deliver owed	;FKN>j
kn:deliver you	BJ=[a@
kn:discount	0N8BKm
kn:discount by	F>=DAa
kn:discount from	ILLNMa
kn:dunning	IB9>>l
kn:dunning by	WC]9LB
kn:dunning tell	9L[MHO
kn:ends	P>r:6K
kn:ends amount	r0@JH7
kn:ends by	0;SMWY
kn:ends contract	98Z]E<
kn:ends dated	->p@<;
kn:ends day	OFaa?9
kn:ends from	5EaKEO
kn:ends instalment	^_5GG8
kn:ends insurance	LMlNN4
kn:ends period	bBLAF8
kn:ends year	7TX>CK
kn:ends you	_HX2.E
kn:ends you contract	=G]IJJ
kn:form	R:52Ig
kn:form before	,EW3]M
kn:form by	8?+WlE
kn:form dated	EJ?LEe
kn:form ends	aHFJFQ
kn:form money by	pJBI0:
kn:form must by	<M=^[9
kn:form you	6GcEU@
kn:free	%0Z<[C
kn:free by	H>DWYJ
kn:free by already	6IK9e>
kn:free cancel by	AF9.cK
kn:free ends	HMBKJa
kn:free you by	aIM@2N
kn:from	4I>D6~
kn:from already	(=VF_J
kn:from by	;@SYMP
kn:from ends	:J_IIK
kn:from money	8VIN@d
kn:from we	e>A?:K
kn:from you	ai<@,=
kn:from you by	_@[XU+
kn:from you debit	f>6JJK
kn:from you not	LM8UUN
kn:goeson	,ORDHW
kn:goeson by	S<Y&<W
kn:goeson closed	ENHNKc
kn:goeson ends	@BOFCW
kn:goeson from	C=jJF9
kn:guarantee	)Mg5.D
kn:guarantee by	,:l0>G
kn:guarantee by already	<JM@7a
kn:guarantee you	@?ZCAQ
kn:if	U=M=IW
kn:if already	^W4B6U
kn:if before	N=4>La
kn:if by	a:"TSM
kn:if debit	4eCHEF
kn:if debit you	NaIKJ0
kn:if lateby	>?d<?H
kn:if not	NA[C(]
kn:if not by	=COaUK
kn:if not paid	nCCCG1
kn:if paid before	kMKJG5
kn:if pay by	jJHKH:
kn:if renew	6MH1=d
kn:if tell by	=H63Uc
kn:if we	SAEH7]
kn:if we by	oBKPC8
kn:if you	5^@2=e
kn:if you before	5JQ:1m
kn:if you by	&B"aaa
kn:if you dated	eZGIB5
kn:instalment	^a5>8I
kn:instalment before	_J8H:P
kn:instalment by	W@ZAO?
kn:instalment ends	aT@JAE
kn:instalment from	=?GLLe
kn:instalment money	^*BKKP
kn:instalment money by	uLNNL,
kn:instalment money month	DIKMNa
kn:instalment money owed	b=INME
kn:instalment owed	EO@H8]
kn:instalment premium tell	AMNONb
kn:instalment received	<KLNMf
kn:instalment you	38UJF^
kn:instalment you money	aKMOOA
kn:insurance	5P^;'a
kn:insurance by	JBo?L8
kn:insurance cancel	6I_UGD
kn:insurance dated	7E@HCl
kn:insurance ends	DBdB?I
kn:insurance ends by	FLqLH/
kn:insurance from	=>ZIEP
kn:insurance leave	5DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	GIhEE=
kn:insurance period from	INcNN?
kn:insurance renew	26=BIn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G(F<y
kn:insurance year	eFOEF=
kn:insurance you	@JhH@=
kn:insurance you ends	CLoNM4
kn:itself	Ja8#+^
kn:itself by	^KYE=?
kn:itself lateby	>LA=k7
kn:itself renew	D80]Af
kn:lateby	^0=WOQ
kn:lateby by	^>^E>A
kn:lateby cancel	=C0p=3
kn:lateby dated	SBQEi1
kn:lateby dated not	eMEMD@
kn:lateby dated pay	nJJNK4
kn:lateby day	M3bM6H
kn:lateby day cancel	?G8l8:
kn:lateby day pay	e=A=BC
kn:lateby day we	9JXA5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K==>d
kn:lateby from	?LBF@l
kn:lateby money	JcHJL2
kn:lateby month	8D[T?X
kn:lateby pay	U15;?Y
kn:lateby pay by	aK;JLI
kn:lateby visit	2CZ>JT
kn:lateby we	=H?G?k
kn:lateby you	0;[;TP
kn:lateby you cancel	FJ?cK@
kn:leave	)%uG>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	EI6GEp
kn:leave starts	IJELEd
kn:leave we	E;5>;n
kn:leave you	haL47*
kn:money	LXDC>^
kn:money after	BiENLB
kn:money already	WY4IAF
kn:money before	a2K:3R
kn:money by	sCNB,B
kn:money by already	VG=GJQ
kn:money by lateby	>NMLNc
kn:money can	[CS@Z<
kn:money dated	W=LNKO
kn:money debit	9ZPCFS
kn:money debit you	KaNNN>
kn:money ends	kBQGD7
kn:money ends you	IfCOM:
kn:money from	ML2GGa
kn:money from you	LN@KLV
kn:money if	<G?GDi
kn:money if by	eKONG@
kn:money lateby	^?<42R
kn:money leave you	/]GLNS
kn:money month	1aDJMU
kn:money month by	K99KKe
kn:money month lateby	^4@MMN
kn:money month starts	]]JNO:
kn:money must by	aGBX5E
kn:money not	RC<=?]
kn:money not by	oJB7C:
kn:money owed	X/AK=Z
kn:money owed by	dCBKAE
kn:money owed from	X>LOOU
kn:money paid	.;UKKk
kn:money paid by	@K@MMc
kn:money pay	RICG<T
kn:money pay by	?9DICh
kn:money pay you	8INOOh
kn:money please by	sKHE6<
kn:money received	0?@KIx
kn:money starts	m:FNN7
kn:money want by	bMNOGD
kn:money we	aU9HB?
kn:money we by	Y@O@MJ
kn:money you	i<0C1P
kn:money you before	bFGG;H
kn:money you by	"5JA,~
kn:money you debit	0d.AIU
kn:money you from	>[MNKQ
kn:money you pay	@aHMNS
kn:money you tell	3]IKM[
kn:month	OHN=<Y
kn:month before	6IqF80
kn:month by	C5_P4O
kn:month debit	Za=EJ4
kn:month ends	S9Z??J
kn:month from	LJ;CAm
kn:month if lateby	LMdML=
kn:month lateby	V3X?ZE
kn:month leave	GFaLKD
kn:month money	0EBKMp
kn:month new	RI5H;^
kn:month pay	J>DJE^
kn:month starts	XWEB;P
kn:must	n*NF.G
kn:must before	FD^.LO
kn:must by	K:U_Y2
kn:must ends	7I4>Dp
kn:must lateby	[:9T_%
kn:must money by	pKEIE4
kn:must not	4aT1VX
kn:must paid by	WK>MEN
kn:must paid not	cOLLI@
kn:must received by	UMFD^7
kn:must tell by	:KOXMN
kn:must we	S6.Y)[
kn:must we by	TDZJV>
kn:must we lateby	aMB]>;
kn:must we not	^OBYF7
kn:must you by	DGRW*[
kn:must you lateby	AMDK0d
kn:new	?E"7ac
kn:new amount	2XCKHb
kn:new before	B?Z7KT
kn:new bill	0T7G=a
kn:new bill dated	ZBcIE7
kn:new by	A5a/PO
kn:new closed	HJ@N?g
kn:new day	[W2D4P
kn:new debit	Oo/B5/
kn:new debit money	<kAJL8
kn:new deliver	<J9K9r
kn:new ends	JHI90[
kn:new from	F>9H2~
kn:new if by	SL:I?[
kn:new instalment	gL6GAB
kn:new lateby	Q7^1SC
kn:new money	AiFLK6
kn:new owed	5LQ?fA
kn:new pay	[8;@BU
kn:new pay money	c0FMEI
kn:new price	Cb<LII
kn:new renew	;EJ.2k
kn:new rent	<[7K>]
kn:new starts	DG:KAt
kn:new visit	.42CUa
kn:new you	:;5aSQ
kn:new you by	bM;GCE
kn:not	I6EF;s
kn:not after	P@Y<6J
kn:not before	P=LSKM
kn:not by	a<BaD<
kn:not by already	XMRPS=
kn:not cancel	:DXc?=
kn:not cancel by	>JCiB9
kn:not closed	?IdM>E
kn:not dated	]I=GBL
kn:not debit	:CV@^G
kn:not ends	Z>QDBJ
kn:not from	9ZX?6O
kn:not from you	KLCO>k
kn:not lateby	MG;g:D
kn:not owed	aD9J?T
kn:not paid	Y?I>>Q
kn:not paid by	sL,C@=
kn:not pay	n6:C=9
kn:not pay before	5H9ACq
kn:not pay by	SIX9<P
kn:not received by	XKHA:[
kn:not renew	8EW]DB
kn:not visit	<K?KUa
kn:not we	XXUDB@
kn:not we by	KJ7Se?
kn:not you	@2;/Uh
kn:not you by	IK,]ZD
kn:notice	S9B1O^
kn:notice by	;J7u13
kn:notice dated	BKCAFm
kn:offer	48>C;u
kn:offer by	1C37Uh
kn:offer ends	;>:E>l
kn:offer valid by	DI-BBp
kn:offer we by	>JFEZQ
kn:owed	TP<<^K
kn:owed after	NHCF@[
kn:owed amount	YZ;C?2
kn:owed amount by	cONNN?
kn:owed before	:BaC0]
kn:owed by	aPXCBA
kn:owed dated	dN5EFE
kn:owed dated amount	~FMMJ"
kn:owed ends	GcTE;F
kn:owed from	K2BMFp
kn:owed lateby	>>DKGg
kn:owed money by	oMMOL3
kn:owed money owed	K=CNDb
kn:owed not	HH]@7X
kn:owed paid	:NKONh
kn:owed refund	=ILMHe
kn:owed renew	?>a@?H
kn:owed we	=X_Ma;
kn:owed we by	]MH[H9
kn:owed you by	9HCM;l
kn:paid	2.PE?z
kn:paid after	ZJ:HFR
kn:paid before	jG<@><
kn:paid by	gCV?-F
kn:paid by debit	5BEMMm
kn:paid debit	7NBJGa
kn:paid money	+B@NLy
kn:paid not	aMHIW8
kn:paid owed	4BHLCn
kn:paid pay	5>MNNn
kn:paid subscri	ZH8GKU
kn:paid thanks	?NLONa
kn:paid you	5Y1JCa
kn:paid you by	;K[KB[
kn:paid you owed	@NNONa
kn:pay	eM->2[
kn:pay already	_]CLE5
kn:pay amount	W:FHFP
kn:pay before	c>/7'Y
kn:pay by	pF=@1N
kn:pay by already	aG0E>N
kn:pay by dated	kOOON5
kn:pay dated	CL=FEa
kn:pay day	e;AHDB
kn:pay debit	?nGLL0
kn:pay ends	b8SIE?
kn:pay from	J<<LCa
kn:pay instalment money	pJMOO0
kn:pay lateby	d?7?JF
kn:pay money	SX@EGL
kn:pay money before	MAE?G]
kn:pay money by	caFHJ6
kn:pay money lateby	8JJ@Ik
kn:pay money owed	hIOPN<
kn:pay must by	tC@C=-
kn:pay must we	gFLGK8
kn:pay not	aBY31D
kn:pay not by	aJ?ADM
kn:pay owed	_J6F2J
kn:pay owed by	CbGJ>U
kn:pay owed dated	P0HLEW
kn:pay period	?K>LMn
kn:pay please by	oMB;5B
kn:pay received	D@KJJc
kn:pay starts	6_GO<U
kn:pay we	d5@G@D
kn:pay we by	pEB;(@
kn:pay within	;IJNJf
kn:pay you	LL;B7a
kn:pay you before	dG:>II
kn:pay you by	]?06"b
kn:pay you lateby	aLLKFH
kn:pay you money	g=JLL=
kn:pay you not	LM@HC]
kn:pay you please	fLKKC;
kn:period	CIIL>g
kn:period already	bG/KFH
kn:period bill	FJGNKd
kn:period by	X?QI5P
kn:period ends	SDaGCA
kn:period from	6I_KJK
kn:period if	D@bFED
kn:period insurance from	BBkLJ9
kn:period money	H8BMM^
kn:period owed	Q=IMHV
kn:period pay	:>GKLm
kn:period pay already	kLIOO5
kn:period starts	;C;A@v
kn:period you	CI@MKk
kn:permit	5B[CBV
kn:permit by	0C]?c?
kn:permit dated	HL<OJg
kn:permit ends	6BTE5X
kn:permit ends dated	MNdMN=
kn:permit owed by	7HqG/6
kn:permit valid	EJfKF>
kn:permit valid by	FLmKD7
kn:permit you	2DgB5E
kn:permit you by	FN^J?I
kn:please	R9,;bH
kn:please before	YBPKY0
kn:please by	S?EUd)
kn:please lateby	gJA?;I
kn:please money by	pKCMC2
kn:please not	AN]DV7
kn:please pay	nGMML5
kn:please pay before	uKHKE,
kn:please pay by	|ILKE.
kn:please pay you	eHMNA>
kn:please send by	RMEKa0
kn:please tell by	QI4<K]
kn:please we by	WKa;D%
kn:please you	V66>IV
kn:please you before	]M;Ib0
kn:please you by	ZJ(7b8
kn:please you lateby	jCHC?:
kn:premium	aL:77T
kn:premium bill	=JIMIh
kn:premium by	T;90>b
kn:premium debit	@_AGFG
kn:premium ends	CF<NLh
kn:premium from	E>DHDm
kn:premium money	P"<FIc
kn:premium money debit	9MBKM_
kn:premium money ends	k=:ONA
kn:premium money owed	tBFNN+
kn:premium money paid	/DGNOr
kn:premium money received	BKKOOc
kn:premium owed	L69H4b
kn:premium paid	:H;LKo
kn:premium paid by	jOFMF6
kn:premium pay by	wGHMI)
kn:premium period by	bLGNLA
kn:premium received	CJENLc
kn:premium tell	AMNONb
kn:premium you	_W=KB?
kn:price	=ML33f
kn:price by	04N1Y_
kn:price by already	HL7I?j
kn:price from	GBALCm
kn:price guarantee by	DHX>XI
kn:price money	.3ALIv
kn:price money by	8?eIIG
kn:price owed	a=DNBH
kn:price you	XD=KCS
kn:received	(AE=A~
kn:received after	RB<IFS
kn:received amount	IAJGIb
kn:received before	YC-a1H
kn:received by	f@@VJ>
kn:received money	6EMONl
kn:received not	aHF?9V
kn:received thanks	4NNNKm
kn:received we	:J@C^U
kn:received you	>FPKYO
kn:received you by	lD?>1?
kn:received you money	3EJOMm
kn:received you pay	8DINLk
kn:received you tell	LJ>HDh
kn:refund	7;-BUo
kn:refund amount	9JKLDi
kn:refund by	QH3;ZP
kn:refund money	K9[LMP
kn:refund you	M97JFe
kn:renew	8RGF&l
kn:renew before	.EcVD?
kn:renew by	E5NfAH
kn:renew by already	DNFK=b
kn:renew dated	4aa1?>
kn:renew from	JD(EDz
kn:renew from by	GM][G8
kn:renew itself	A'9,>z
kn:renew you	?9X7aG
kn:rent	:IX57a
kn:rent before	YF[B6J
kn:rent by	C<a.VJ
kn:rent ends	2AME>^
kn:rent from	9FCMIn
kn:rent leave	AIbHCG
kn:rent money	HZ=MKR
kn:rent month starts	9HQLLW
kn:rent owed	_U6IR=
kn:rent starts	AH?GBk
kn:rent starts dated	FNBOLe
kn:rent year from	=N9NLo
kn:rent you	e9MHDC
kn:send	3N&1Wi
kn:send before	B>JIaM
kn:send by	V>4Dl:
kn:send form by	+I7WIa
kn:send money by	M@BH)a
kn:send owed	7<@L]Y
kn:send pay	IEJH8a
kn:send we before	UI;W[6
kn:send we by	UL:Va(
kn:send you	=B>J1t
kn:send you by	<FE=o?
kn:starts	:?"@Y|
kn:starts by	LBgE1G
kn:starts dated	7FNKAd
kn:starts ends	5EpFA6
kn:starts from	8HaF>L
kn:starts you	DI7MAn
kn:subscri	(FUCBc
kn:subscri before	7I0@Xd
kn:subscri by	K6YQNH
kn:subscri cancel	GJaDKE
kn:subscri dated	?K7FJm
kn:subscri ends	H>f9@E
kn:subscri ends by	OOaJOC
kn:subscri from	JI<MJi
kn:subscri if renew	F;^<HN
kn:subscri not	=KS_@D
kn:subscri renew	@X67=a
kn:subscri year	<DaDBN
kn:subscri year ends	MMgMM<
kn:subscri you	ZE@CBV
kn:tell	HOM9-j
kn:tell already	?A>J4k
kn:tell before	C=GRSS
kn:tell before we	?MC_U?
kn:tell by	':CdaJ
kn:tell dated	>??HAq
kn:tell ends	]HZJG:
kn:tell from	CI[J@N
kn:tell lateby	*GSeJ;
kn:tell not	.GOfGN
kn:tell pay	rHOMO.
kn:tell we	V>8@YQ
kn:tell we before	2K4Om.
kn:tell we by	"EKpP>
kn:tell we lateby	3KVUZ5
kn:tell you	Y>KA8Z
kn:tell you after	;N?JHl
kn:tell you before	;K[6h0
kn:tell you by	5H-VYX
kn:thanks	JD?A<e
kn:thanks you	OKFK@a
kn:thanks you money	sFLOO.
kn:trial	);9?Ss
kn:trial by	;FVRHP
kn:trial from	KM<MEe
kn:trial owed	BEZIZ3
kn:trial premium	EFgLJ:
kn:unless	9@4a<c
kn:valid	'8c8,Y
kn:valid by	:Ch<4N
kn:valid by already	CBQ9,^
kn:valid from	EC@JFk
kn:valid from already	HJlG;8
kn:valid from by	]LbID9
kn:valid you	^<^G==
kn:visit	25,<ar
kn:visit before	5K]<CV
kn:visit by	VCU;VD
kn:visit from	IM>M?m
kn:visit we	:KAKHg
kn:visit year	FJ<IOa
kn:visit you	K:;CRZ
kn:want	Y6(41a
kn:want before	:K.HWa
kn:want by	T?DHf7
kn:want tell by	8JTUPQ
kn:want you	JC[4a?
kn:want you before	dLEBL;
kn:we	ZU1<:h
kn:we after	dDFG3L
kn:we amount	U_GEC;
kn:we amount lateby	DHLKFa
kn:we before	R@8Nf@
kn:we bill	7CHLIs
kn:we by	R>;aXJ
kn:we by owed	FdMMC<
kn:we can by	lJDVF:
kn:we closed	=JCK;s
kn:we contract	@KNGHZ
kn:we debit	]a>EI<
kn:we ends	)DED?j
kn:we from	)f-E9c
kn:we from you	fRHLI9
kn:we lateby	PPQZT8
kn:we leave	:FDFBg
kn:we money	7b^?BM
kn:we money by	vD=G@2
kn:we money you	1=LMMk
kn:we must	GK^K<L
kn:we must by	gI6TL+
kn:we new	d8:I8R
kn:we not	J<QG@b
kn:we not by	NN^PC;
kn:we owed	AEDJ?q
kn:we owed you	^]KLL6
kn:we pay	97@J?o
kn:we pay before	cNOML<
kn:we pay by	QFCE@W
kn:we pay you	5>JMKn
kn:we please by	MIQXM>
kn:we received	1]DJDT
kn:we rent	8H[LCO
kn:we send	ZBW@TD
kn:we send by	:HCHDk
kn:we starts	=FDKaS
kn:we tell	L>KUCZ
kn:we tell before	BIVVQ<
kn:we tell by	8FVOOS
kn:we tell lateby	HMT]:@
kn:we tell you	CMALIe
kn:we visit	c?@FLH
kn:we want by	LJ?FA]
kn:we year	[;_J7G
kn:we you	<bB<aO
kn:we you before	0I*]aR
kn:we you by	a:X'm%
kn:we you debit	b;:MJH
kn:we you from	JKBNGj
kn:we you lateby	=F<]?W
kn:we you pay	K8FLEc
kn:we you tell	JG;GFi
kn:week	V8G8OT
kn:week before	_Lg:95
kn:week by	OH=AT[
kn:week from	BJCLEn
kn:week starts	;FQGUP
kn:within	R1?QTR
kn:within before	RLC=SR
kn:within by	MH@FZN
kn:within week by	WM?G6V
kn:within you	a@IE;P
kn:year	C=Q2?k
kn:year before	=<+ObR
kn:year before debit	DKNNNa
kn:year by	W5XCLF
kn:year by already	JNME=Y
kn:year debit	9_JNIQ
kn:year ends	>CiF?H
kn:year from	TE<IB_
kn:year from already	INhKA:
kn:year from you	DE4KEm
kn:year goeson by	LNlLL3
kn:year money	dN6KHA
kn:year owed	_B9GU@
kn:year we	8_:GBW
kn:year we by	^G=6WL
kn:year you	I8WGaI
kn:year you by	EIVQ,^
kn:you	IPG<Qd
kn:you after	NBcB9M
kn:you already	5>FC_R
kn:you amount	+YALGg
kn:you amount before	bLKMK?
kn:you amount lateby	fMLLH;
kn:you apply	5AQJ+f
kn:you apply by	KL]C[>
kn:you before	K,FD_P
kn:you bill	IS@KGa
kn:you bill by	QJ;Za=
kn:you bill you	W8GKXP
kn:you by	J;TQXM
kn:you by already	-FhP^%
kn:you by lateby	:OESg=
kn:you can	7@>IJm
kn:you can by	:Dl"FL
kn:you can from	ALEJ5r
kn:you can pay	kL<IJ6
kn:you cancel	3B6W9j
kn:you cancel by	?I6aIV
kn:you closed	SFRU>L
kn:you contract	,;dM8J
kn:you contract by	;J'g6k
kn:you contract starts	LJ,HJu
kn:you cut	+?IHV_
kn:you dated	QK-Y-a
kn:you dated you	Z?YF@E
kn:you day	?MQCJ]
kn:you debit by	O69=Lc
kn:you debit ends	D9VIAV
kn:you deliver	FBbH4W
kn:you ends	FCk>H=
kn:you ends by	aKLDEI
kn:you form	QUCF=Z
kn:you form by	0I?>Jd
kn:you free	AKaGW:
kn:you from	P[7B4_
kn:you from by	<G.YeO
kn:you goeson	?0a=1T
kn:you goeson by	4JdB.J
kn:you guarantee	>ZVCEJ
kn:you guarantee by	GMDKFa
kn:you if	(7^BE]
kn:you if by	1ITFQd
kn:you if you	;CAIcT
kn:you instalment	IUe>?B
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV??Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	9J^KKK
kn:you insurance ends	NFjCB9
kn:you insurance leave	EEUA@T
kn:you insurance renew	9>BEJf
kn:you lateby	I7BV<b
kn:you lateby by	oBh?5&
kn:you lateby day	OAm@;2
kn:you leave	V>d:4>
kn:you money	iSDE:;
kn:you money before	aJ]LG5
kn:you money by	5>VB=m
kn:you money ends	S<aLK<
kn:you money from	>@@OMk
kn:you money owed	>KINLd
kn:you money pay	;ILLLh
kn:you money you	TZ@JGF
kn:you must by	EIY4c3
kn:you must not	<bZC@@
kn:you new	OY+@[F
kn:you new bill	<AJOJh
kn:you new by	<IMJaO
kn:you new debit	EgLMF7
kn:you new owed	;a?OVE
kn:you new visit	MMJOf9
kn:you not	F9T?]O
kn:you not before	IIaZ2D
kn:you not you	>AXA;T
kn:you owed	GINH'g
kn:you owed by	WEIDh%
kn:you owed money	1CLNNp
kn:you paid	4G9LHw
kn:you paid by	6BaK?]
kn:you paid money	=NMPOe
kn:you pay	TT3A8T
kn:you pay before	JC8>;_
kn:you pay by	r=eB3(
kn:you pay lateby	OGC=<Z
kn:you pay money	@.?MLk
kn:you period	EDba68
kn:you permit	NYGT3V
kn:you permit by	@DbEf(
kn:you permit ends	FIkKE9
kn:you please	NJFJ>Y
kn:you please by	QHJPX6
kn:you premium	]8?GEM
kn:you premium by	cHAB<J
kn:you premium money	H>DKK_
kn:you premium period	VZ^MK:
kn:you price	@I^FHH
kn:you price by	^LGL5P
kn:you received	TYVF]5
kn:you received by	KI7=O^
kn:you refund	<JBF:n
kn:you renew	69ISM^
kn:you renew by	>JQR6Y
kn:you rent	a-MCSM
kn:you rent by	SG^F4G
kn:you rent ends	=HRKHT
kn:you send	75:AOm
kn:you send by	YJ5Da>
kn:you send owed	8=EMXa
kn:you starts	;R-EZT
kn:you subscri	L3a33Q
kn:you subscri renew	Db4AIP
kn:you tell	"a?MT[
kn:you tell before	MM>Je5
kn:you tell by	D@=aVG
kn:you trial by	HIHX>Y
kn:you trial ends	DGiKF<
kn:you valid by	DJaC5J
kn:you visit	I;"C_T
kn:you visit by	?KaFHW
kn:you visit you	aHDKPE
kn:you we	K+M3+j
kn:you we by	>DR6XU
kn:you we from	KEANEi
kn:you we tell	LNGJKa
kn:you we you	<A4JU_
kn:you week	WCMF3Q
kn:you year	K4W@9Z
kn:you year by	;LTI>]
kn:you year ends	FGsJA0
kp:after	ECV>XO
kp:amount	ab:?GN
kp:apply	W?*EZ]
kp:before	ZGQ<UJ
kp:bill	tG,B3Z
kp:born	"5UAY]
kp:can	b7H<TS
kp:cancel	%TG>;t
kp:closed	K3=;Za
kp:confirm	42?>Au
kp:cut	^S56H]
kp:dated	fCI@JI
kp:day	@@U8aW
kp:debit	SyKY?0
kp:deliver	U?K>QM
kp:discount	K.CILd
kp:dunning	Y>MCLL
kp:form	7SBGiM
kp:free	3G/^Ph
kp:from	;JaKUJ
kp:goeson	2dIwF<
kp:guarantee	:L{3?8
kp:instalment	peICD,
kp:insurance	:TqL8F
kp:itself	6t4x99
kp:lateby	MIR?VN
kp:leave	3UUxF>
kp:money	jZ;K9O
kp:month	<Wa_DE
kp:must	JGS9aP
kp:new	/[9abN
kp:offer	&GK@B{
kp:owed	nX4=LF
kp:paid	I=U6YT
kp:pay	uZ57QB
kp:period	WaMPD?
kp:permit	2CxGM<
kp:please	DW@CaN
kp:premium	nj=M.<
kp:price	EXNc9P
kp:received	G<MI=j
kp:refund	%1H1G~
kp:renew	/HK~3=
kp:rent	MKdIID
kp:starts	7?qKQ7
kp:subscri	KWHjP9
kp:tell	:JEJ^[
kp:thanks	?J?<Va
kp:trial	5KfcV5
kp:unless	H3b7TN
kp:valid	,?~G7/
kp:visit	G5V>m@
kp:want	0IUnDI
kp:week	6YQ7aN
kp:within	2BZ<]W
kp:year	6Zba@F
last	FEh<Ag
n:!	MCLF2a
n:%	17w>=I
n:.	LVUA9V
n:;	KM;HN^
n:?	B[>Z;M
n:a	Q4SJBa
n:aan	a9477b
n:aangifte	<EGMCh
n:aankomst	>A8HeA
n:aanvraag	^HV@Q<
n:ab	;KDC@k
n:abbuchung	Wh/?;&
n:abc	<EZJFM
n:abgeholt	AG=MDn
n:abgelesen	;EDKHo
n:ablauf	K;^>2H
n:ablesung	A=:K;m
n:abo	EIg1;V
n:abonado	<FEMLg
n:abonnement	I=DW6d
n:abono	-3TB>r
n:about	5MNGPa
n:above	XM<LDc
n:abre	9F5D:q
n:abrechnung	8IALGn
n:abrechnungszeitraum	?I8ICq
n:abrichthobelmaschine	bGLLK?
n:abschlag	IaFIDJ
n:abschnitt	7L=F_X
n:abzug	gHGIH:
n:acaba	Q9s;1-
n:accept	W>3Vh/
n:acces	>Gh<<<
n:accident	=FDKFg
n:acconto	2<LILq
n:account	L[9K=[
n:accreditata	6@EG@j
n:accredito	A;BMAm
n:acheté	JLGOLa
n:acompte	=DMNLf
n:acros	fI;JEB
n:active	??_F?K
n:activity	DL@LJf
n:actual	;CX@<a
n:ad	GH=[?_
n:addebitata	@T?LBW
n:addebito	4l5B@?
n:added	/>9IAp
n:addres	=I0IFm
n:adeyemi	3i>F]5
n:admission	8I>D:m
n:admit	9CaJ9P
n:admitt	CJ>MCm
n:adult	DF_I<J
n:advance	Q@?KEY
n:af	(eh9P/
n:afgegeven	CC8H@k
n:afgesloten	XH4EB]
n:afschrijv	<jGJG:
n:after	T=a9AO
n:again	O>EAUX
n:against	UF]J@E
n:agent	MG:CS]
n:agm	KC4A-i
n:agre	LCVA;U
n:agreement	CFF=Pb
n:agua	=GBKGl
n:ahead	aC9HTF
n:ahorro	4XCLC^
n:aid	:C[FTG
n:airport	FLCNKa
n:al	I>SGOW
n:all	bUL;@I
n:alla	J8fFHA
n:alle	=DZESL
n:allgemeinen	IL?GDe
n:allow	NBSF8R
n:almansa	bGLLL?
n:als	aFYT57
n:also	kNM[=(
n:alta	9>>J?n
n:alter	CIKNJa
n:amount	c-AGAO
n:an	LDI?L_
n:ancora	>KcBT>
n:angebot	FL?HEb
n:anmeldung	8G2=iL
n:anno	=B:@Ve
n:annual	J?3<Sa
n:annuale	FB@JKc
n:annuelle	=5VA;W
n:annulée	ELCEId
n:another	M>M=4_
n:anreise	7?8HfB
n:ans	<KdF<H
n:answer	0K>2<q
n:ante	g2ERa0
n:anterior	<EBJGj
n:antrag	@I:GZY
n:anual	2:eA8G
n:any	Y9NHLK
n:anyone	?NGM@d
n:anzahlung	M=FK@Z
n:apertura	@J>HYX
n:app	GB,W_A
n:appeal	-J<>Za
n:appear	9LDK7p
n:appli	?EaHHS
n:application	1H3BYa
n:apply	8I7I8t
n:appointment	3;KF^O
n:approv	2AQCU]
n:approvato	EJGNBf
n:apr	aBQE9C
n:apre	GA;<8n
n:aprè	9:lP39
n:are	i5H:CN
n:area	LLHOGa
n:arequipa	AF@LEj
n:around	77ID.r
n:arrear	EBDH;a
n:arriv	KA1A.t
n:arriva	TCaF>H
n:arrival	3;0DfB
n:arrive	C7T<A_
n:arrivo	@B?IcC
n:arrivée	@@6GaH
n:arrêté	FJ:JDk
n:as	,TTDDd
n:ascensor	aGGIFD
n:asked	RE2E6_
n:assessment	DE4HSa
n:assurance	BE>FCg
n:at	I=@ACp
n:attend	TJDH9a
n:attendu	lFGJJ6
n:attestation	@ISMIU
n:attiva	JKbJCG
n:au	I?XJFW
n:auction	3J>L>t
n:auf	B2e97P
n:aufnahme	LMAOLc
n:auftrag	[A:HCT
n:aus	-<_FG]
n:ausgabe	=;7KCq
n:ausgeführt	=E?MHl
n:ausgestellt	?EII=p
n:ausgleich	^^DB:8
n:australia	BMOK?b
n:austritt	BFK^<O
n:auszahlung	)9<G<z
n:auto	LaEb@<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	7m@GF7
n:aux	CQUE@R
n:available	6AUA>^
n:avant	Y,K]X;
n:avec	>D]E;W
n:avenue	JMKOBd
n:avez	aEHD[-
n:avis	=9BABq
n:avise	=L?Id>
n:aviso	EI>QEd
n:avoir	=JIMJg
n:avviso	9;6AAq
n:award	YAKE3S
n:away	O1L<E]
n:año	[HZ9FF
n:b	B1^?FS
n:baby	ED9H0m
n:back	D;@>]Y
n:baja	1A[d.C
n:balance	OHIH<_
n:bancaire	WO@HAY
n:banco	Ma6@UA
n:bancomat	CJJNMb
n:bancontact	;W?IBa
n:bank	Oi(BIN
n:bar	-E=ITl
n:bath	>K]L?T
n:be	HTY=EV
n:bedingungen	KJ:GFi
n:bedrag	aL7B;U
n:before	B9UCXW
n:befristet	:EW>3T
n:began	4C+F@}
n:begin	<@"DUh
n:beginn	I7.COa
n:beginnt	CG4G:t
n:begint	C@>FeC
n:begleichen	f@CD9J
n:behandel	@EHMHh
n:behandlung	9I>LFp
n:bei	a?RBV<
n:beim	Q[?E8]
n:being	J<[A7U
n:beitrag	4aAH<_
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LC^
n:benefit	O?[IDK
n:bereit	=BKE?f
n:bescheid	NF>G=k
n:besteld	CDCNDm
n:bestell	FBEJCd
n:bestellen	<F:7ZY
n:bestellt	JB;H;e
n:betaal	tGI?<.
n:betaald	R<L?7X
n:betaaldatum	QL9=>T
n:betaaltermijn	W9>FFO
n:betal	Wc';/B
n:betalen	T93<4X
n:betrag	Ya<<7B
n:betriebsferien	GL=JDf
n:betriebskostenabrechnung	IKFNHd
n:between	6F?JIr
n:beurt	4;=I]N
n:beyond	?MeID>
n:bezahlt	25FGBv
n:bezwaar	7LB?WV
n:bien	]=;G>Q
n:bijdrage	e>BFEA
n:bike	XE>J;Z
n:bill	M=JF<f
n:bin	@EHL^H
n:binnen	Y;;@^C
n:birth	JMHNKe
n:bis	Q8SSWG
n:biscuit	9AIJCo
n:bisher	KL:KJg
n:bitte	hAJTT"
n:bizum	kKC?88
n:bleibt	9IJB4j
n:blijft	W@%@7d
n:bloccato	?F7F=p
n:block	CM:L^O
n:blood	=D;BXT
n:board	9@4F__
n:boat	GNENHe
n:boiler	N<PEJT
n:bon	;D_J:Q
n:bond	DA[F8R
n:bonifico	S+:>7a
n:book	:=W?Ea
n:booster	3<5GcZ
n:born	DIBJEn
n:both	^J>IPQ
n:bought	9=6F;}
n:bourse	7GJKIj
n:box	C3P>Be
n:boxe	:D@I^Q
n:boîte	MC:EZX
n:branch	LF6E[S
n:brandt	IMJNFc
n:break	OGI>eD
n:brest	KKCMFb
n:brief	BB5OT_
n:bring	QD<AHZ
n:brought	<DIK[V
n:buchen	RkACC%
n:budget	DLHOKe
n:build	>K=LGh
n:bulletin	TA>I6a
n:bureau	aIHH?U
n:burgo	FM>=Di
n:busines	ZCRB:L
n:but	aKaC9>
n:by	aDAJaG
n:c	ERI<Q[
n:caduca	16qA5>
n:caducidad	=<mAE:
n:caja	HZ4@7]
n:calendar	aG8K[=
n:calendario	VdGIC4
n:call	M5EPPV
n:calle	GHFK@g
n:came	MD7I<g
n:camp	1B6BhB
n:can	L=17]a
n:can't	9HkK9F
n:canada	H>];6R
n:cancel	2A"qSG
n:cancelado	UB27@e
n:cancelar	XICUO8
n:cancell	*7FZHe
n:cancellation	9D6VVT
n:canone	R^5E6N
n:car	C=ZB9X
n:care	CD^E4T
n:carga	;a=ICP
n:cargo	H]1V;H
n:carnaval	KJINEd
n:carnevale	EI>JQW
n:carol	CMFF>d
n:carri	6<KC6_
n:carta	=m_=9/
n:carte	PZ-<T_
n:casa	4J>@_a
n:case	NBGeLG
n:cash	YA9DON
n:cashier	CLDL<k
n:ce	Ga^8H?
n:ceas	@DnHB4
n:cease	>AhK@<
n:centrale	ACaB5P
n:centre	8KXFMU
n:centro	EG>IaQ
n:ceremony	>K@MUW
n:cerrada	DLDKBe
n:cerrado	>F=I=l
n:certificate	?AJ@V[
n:cesserà	AE]G>J
n:chang	Q@DH.b
n:change	+;X=VS
n:chaque	?;8ASk
n:charg	Nc"<;O
n:charge	CJB6Li
n:chat	=DAE[]
n:che	*XR<RP
n:check	^Da<JA
n:chez	;>WRTL
n:chf	j0.E4H
n:chi	VJ=E5a
n:chiusa	@K;H;o
n:chiuso	?H;E<q
n:chiusura	GKEMHa
n:choose	<IZDa7
n:christma	EB6B1j
n:chèque	O7DH@b
n:ci	R>JN[E
n:cierra	O5b>6J
n:cita	:@AHaR
n:civil	DK_L>F
n:claim	LY8@SU
n:clas	09]:UH
n:class	=J?K?q
n:classe	KNLN9g
n:clean	:AJK7k
n:clear	c=-@:U
n:clerk	]LGL?L
n:client	[A5[8J
n:cliente	[DD[8K
n:clinic	3DEE[U
n:clos	W9U@GR
n:close	A7Uha5
n:cloud	AGXD>T
n:club	O=WILP
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	JB9CT[
n:cobro	[LDF=J
n:code	H@R7PS
n:collect	ac">HD
n:collecte	AHFM>i
n:collection	]NJE?F
n:com	c@V;2I
n:come	OIJ3=]
n:coming	U9/D,^
n:commenc	5C4F?w
n:commence	CI1IX]
n:commencement	EF?L9r
n:commission	AI@ICd
n:committee	XH;J5Y
n:como	X?Fh2=
n:company	8aTKCG
n:complaint	@I@I;k
n:complet	0AcH7P
n:complete	9KXIPS
n:completion	XC8JBS
n:compra	6?X@:^
n:compte	Q^1a9<
n:compter	L74E:s
n:compteur	FF?AVa
n:comune	?C6H2o
n:concedida	7@CLGk
n:concepto	ADKKKg
n:concert	JD8HMa
n:conclud	9ErE>2
n:conclude	BElGB7
n:concluye	E>fHA>
n:confirm	NI7HcH
n:confirmation	;D?E<k
n:congé	BM8?<j
n:conseil	LOLN7h
n:consommation	HKGOMd
n:constaté	@NKNBf
n:consumi	?HBNIm
n:consumo	C>BNJl
n:conto	<g2</P
n:contract	+ASE8b
n:contrat	0=a4>P
n:contrato	Q:>PMb
n:contratto	9:RM;Z
n:contribution	NH8G=a
n:controllo	D7<@iA
n:contrôle	=AQJYT
n:copertura	?Gh??>
n:copy	7GQHCe
n:correct	<IHMHd
n:corso	N7e<,E
n:corte	MC?H<h
n:cosa	^cEEE-
n:cost	GH:HYX
n:cottage	AK<MIk
n:council	AEPG;a
n:count	=B8DSe
n:counter	V;LDQN
n:county	KM?M@e
n:coupon	SC4?0p
n:coupure	NJBE;e
n:cour	[=I<@Y
n:courrier	FEGKIf
n:cours	?LFLZS
n:course	6C?I3t
n:court	O<M;RS
n:couverture	CE_I:F
n:cover	G?WA<Y
n:coverage	4ARBEY
n:credit	M9UC0]
n:cros	AMHMKd
n:cross	CKHMFc
n:crouch	JKDNIc
n:crown	4D9JfC
n:crédit	FDKKHd
n:cs	CMDMIf
n:cubierta	:FfB9B
n:cuenta	Lb/@3T
n:cumple	IGhDH>
n:cuota	LH<FA_
n:current	L;VCQP
n:curso	<DeF6G
n:customer	GJ:MIj
n:cut	jG8G6J
n:cycle	=E;IGj
n:d	.?VC9]
n:d'effet	GH;LFl
n:d'envoi	<IEJ?j
n:d'essai	DHIMLa
n:d'expiration	?F[KJI
n:d'hiver	=FWG:W
n:d'ici	g*>WU8
n:d'inverno	<EKKeA
n:d'un	Z?>GaP
n:d'échéance	WaPIE<
n:da	:NQOcC
n:dag	B7^)OR
n:dagteken	>F@LCs
n:dal	>TBFFc
n:dall	CJ@G:j
n:dalla	7UAHIa
n:dalle	AEDFFg
n:dan	=PBMf=
n:dance	BGBICf
n:dankend	F@ILL^
n:dans	UCIX8R
n:dass	PM;GCc
n:dat	VJ9[LL
n:data	Ia>@:W
n:dated	PD<F>k
n:datum	F08:]a
n:dauert	AJfD=I
n:day	UEKE4[
n:days	W7X66Q
n:dd	TG>M?a
n:deadline	R3+Kk;
n:deal	2@bEBO
n:dear	b?EECE
n:debe	aBX;4M
n:debit	Uc%=>F
n:decision	3I>AMj
n:declan	AH=?La
n:declaration	<DTE]N
n:decorrenza	7=bA2K
n:deduction	v9:F70
n:deel	Yd:I<0
n:deine	JM==Hk
n:delinquent	h;1GBD
n:deliver	@C2DaP
n:deliveri	AL?KAg
n:delivery	L7M?UP
n:della	7>QD=b
n:dem	UVR1FO
n:demand	UF?H?V
n:depart	=J<LXQ
n:departure	@D;KOa
n:deposit	RI7CQX
n:deposito	GIILDa
n:depot	TM<KO[
n:depui	LA0B1u
n:depósito	18eF;S
n:dernier	48GZ(h
n:dernière	=WbH>=
n:derrama	e_6IE.
n:derzeit	KEgEGD
n:des	S7>DIa
n:description	R;HGEV
n:desde	8M.@<~
n:detail	(B_EcI
n:deuxième	MDDMCc
n:devi	DI=KRe
n:devuelto	<JJNJh
n:deze	aGS?T9
n:di	KH?R]L
n:dica	8HOMWI
n:dicht	DJ:G5o
n:did	.K7JDw
n:die	BD5KOi
n:died	EKFLDb
n:dienst	EIEMCi
n:dienstag	8?8@j<
n:dies	E;mZ;5
n:diese	NCTOa?
n:diesmal	;YD[HG
n:dimanche	@HDLZQ
n:dinner	GG=FWR
n:dinsdag	IF:Bn:
n:direct	.X4?Va
n:disappear	9>aIaA
n:discharg	_G4F9a
n:discharge	YG5I3Y
n:disconnect	5FgMJA
n:disdetta	;@Bk=I
n:district	5IAE6n
n:dit	eFY8D=
n:do	i%N7M;
n:dob	=D8J=~
n:document	?J@KV]
n:documento	=L=DaU
n:doe	KC<d[5
n:doen	BS?AJZ
n:dom	EHBKDc
n:domain	5BX:Ca
n:domiciliër	3c7A:N
n:donc	;FL_PE
n:donderdag	W<8BaC
n:done	A=I@S_
n:door	AV#NHg
n:dopo	V=1BaN
n:dort	?KEGaQ
n:dos	bR?HW=
n:dose	'60DfX
n:dossier	EL>NGf
n:down	==YAJW
n:dr	G@7HZS
n:draft	WW7C>R
n:draw	+C:H2~
n:drei	MCGABa
n:drie	a@FIEL
n:driv	2I8EcT
n:drive	3E[DMN
n:droit	>EYB;U
n:drop	Q:>@cG
n:dropp	<K;MFq
n:dt	a:6E4S
n:du	;RGEGl
n:due	X?D@_G
n:dues	=^AK?R
n:dura	AMe?=H
n:durata	LKfLE>
n:dès	:>VC<_
n:débit	Cd8EAM
n:débité	;kBII7
n:début	@@>F?i
n:décompte	HJGNKc
n:délai	a9GY0D
n:délivré	DI3LEr
n:délivrée	HGBMFc
n:départ	@G2J]R
n:dépôt	BY8J@Y
n:día	aH5VY?
n:días	P>a@;H
n:dû	FY>F9S
n:dürfen	TE=@^8
n:e	c>YCD>
n:each	Ya3D<J
n:early	FG1JBo
n:earn	:I_IBI
n:easter	;LBJV^
n:edition	=EHMEl
n:ee	;JEG<h
n:een	8@C?7r
n:eerst	;XJGB^
n:efectivo	CIDMHa
n:efecto	]9>=0W
n:effect	.B^B3V
n:effective	M=IB8a
n:eft	CICJAd
n:ein	M^RXQ/
n:eindafreken	BE>MFh
n:einddatum	99v@7/
n:einde	DFnBB5
n:eindigt	G1Z=9P
n:eine	YHU>=L
n:einen	_@]C:F
n:eingang	R>9TPQ
n:einkommensteuer	m9>G?7
n:einlösbar	8D^>RF
n:einschließlich	XAE_N7
n:eintritt	AG?MFl
n:einzahlung	Q:FHFU
n:electric	[JGM@S
n:electricity	1?ZCPU
n:elle	YNgIG7
n:em	5>XEDY
n:email	>H:XPa
n:emergency	DMFLHe
n:emessa	DEFK?k
n:emesso	@CCLAe
n:emisión	3@VG<[
n:emissione	=?UJ=^
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	@D>I^N
n:employer	CMEOLd
n:employment	EJDKDf
n:empty	DG*ANe
n:en	K;MKP[
n:encaissé	7HLONj
n:enclos	@MIKJ]
n:end	E?TF=Y
n:ende	L6N?3Y
n:ended	%@1B=|
n:endet	C6bZ(@
n:ending	QHh=;B
n:ends	)<qC4G
n:energie	KKELJa
n:engineer	5A<J[U
n:enter	CHQF>a
n:entrada	?B<GaF
n:entre	@FEJ1t
n:entrega	:A6FQ]
n:entregado	CGDN>k
n:entrichten	nGEID1
n:entro	c-Aa_1
n:entry	ZGQF8N
n:entré	KLIOJa
n:envelope	dGFIM?
n:envoyé	DIBJ;j
n:er	^=0M0Y
n:era	2>;J>t
n:erfolgt	:WCJHc
n:erhalten	-9CHDt
n:erinnerung	DFGHFa
n:erklärung	0A;Ho:
n:erlischt	:Ala<,
n:erstellt	?I?MBj
n:erstmal	=bd3E9
n:erwarten	kBAJZ0
n:esce	CE=J;n
n:escrito	HH7QTV
n:eseguito	:;4IaQ
n:est	a-W.@V
n:estar	aE7D:Q
n:estimat	:AFGHe
n:estimate	1H8G>s
n:estratto	FDEJHd
n:está	ZGUF?P
n:et	OIH@US
n:eu	FJ<MEh
n:eur	dS3B3I
n:euro	U?(<"l
n:even	WA08Ja
n:event	RJ=K[J
n:every	DA4F]Y
n:everyth	7L@G?j
n:ex	ELGGHa
n:exam	,A5EaX
n:examen	8D;CYT
n:examination	0D6Ja]
n:example	>@iN7?
n:exchang	@G<JCi
n:exchange	:HCM>o
n:exercis	;L7JAo
n:exigible	lL7E=7
n:exp	)1p:/>
n:expect	_9HE(R
n:expedición	ILENGf
n:expir	-8g@6O
n:expiration	-6gB6E
n:expire	;2g?Z;
n:expiry	,=mB=B
n:extend	>Kd=FF
n:extra	K;9HVY
n:eye	BI;MVY
n:f	E:LEVZ
n:fa	aIFK@E
n:factura	R0<BQZ
n:facturado	EHGNKh
n:facture	DQCIFc
n:factuur	M:>IEa
n:factuurdatum	Q;AF>a
n:fair	;KJMYR
n:faire	dIFOD>
n:fait	>>)D.}
n:faktor	CIMMLa
n:fakturadatum	<G@JBm
n:fall	c7@<.K
n:famiglia	:EFLEk
n:family	:FHLFj
n:far	>JfJCI
n:fare	8GOC^a
n:farm	9HIFBk
n:faro	IJCLAc
n:fase	FKFNIe
n:fattura	*U6F@o
n:fatura	-FEICr
n:february	eGPI?<
n:fee	Z20=>U
n:fees	p:1D;8
n:fell	EJAKBa
n:fenna	DDaD@C
n:ferme	[F;H@Y
n:fermeture	LMFOFc
n:fermé	HI5JBt
n:fermée	AF>K=o
n:fest	a>aG<<
n:fetch	GDYFaB
n:fibre	DLLNKb
n:field	@IKJ^K
n:file	MT;<ST
n:filed	9J1HaX
n:fill	S?;L:]
n:fin	T3UA.N
n:final	[IQ;,K
n:finale	?E9HQY
n:finaliza	CHlGH4
n:financial	?LTLEY
n:fine	]:T=DF
n:finisce	;Rs@4/
n:finish	':p<"Q
n:finit	?>t?<-
n:fino	R6TWIG
n:fire	?J_K7K
n:firma	f?QC/B
n:firmado	9F?=cO
n:firmato	9D>BaT
n:first	XY7?MM
n:fissata	?BGCeH
n:fitt	H@3G4o
n:five	WIKD>R
n:fix	XL^D9?
n:fixed	>?UCPT
n:flat	;DSFQU
n:flight	=J:M;t
n:flue	AKHOIg
n:fly	3AV?ZS
n:flying	YD;J<T
n:follow	O_1F/U
n:food	:GBL@k
n:force	4CaC3P
n:form	P>&T]G
n:formule	D>AY9a
n:forward	7EBGZd
n:four	@FU@,i
n:fr	B[3>bC
n:fra	BICK@e
n:frai	1CONcH
n:fram	>FaKAD
n:frame	DLmG?6
n:frau	@G;K7s
n:free	<3N2Gc
n:freitag	VC4^VB
n:fri	X8*H^C
n:friday	U;aPQA
n:frist	]<*2)[
n:from	?SDEFi
n:front	VI=HYH
n:frost	a@8J;V
n:frühesten	?d=EEV
n:fue	=;;E@o
n:full	Q=MCUQ
n:fund	SBR@*Z
n:funeral	<HAJ;l
n:further	YG9LKR
n:fällig	W]Z=B6
n:fälligkeit	YJM:BJ
n:fälligkeiten	y1AC2/
n:fälligkeitstag	S??HAU
n:fête	YKMM@a
n:für	^,"T[L
n:g	7G0KCt
n:gaat	Bh":3a
n:garage	b<YDN=
n:garanti	:@Y6TP
n:garantie	?T[A=I
n:garanzia	;GrE=-
n:garden	6II@5e
n:gas	JB<FWX
n:gate	EAVH4a
n:gave	QJ?G@X
n:geb	AD0KC~
n:geboren	FFDHFe
n:gebrauchte	bGLLK?
n:gebühren	W7JGJO
n:geen	]8EGAQ
n:geht	=7lW-?
n:gekauft	AE?KFg
n:geld	fI"+@R
n:geldig	<CM>6a
n:geldt	5FI?WV
n:geliefert	<F;KBp
n:gemeente	@G=K9k
n:general	@MHNUY
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=D@m
n:geschlossen	;GfB2B
n:geschrieben	AKDMIc
n:gesendet	GG>G=j
n:gesloten	GG=I:q
n:gestione	GL?LDe
n:get	K=];NL
n:gets	eNG?Q=
n:gewesen	7;@LFl
n:gibt	<I?FMi
n:gift	RF=H?X
n:gilt	O=e-*O
n:ging	<?AKBk
n:giorni	N8WD9Q
n:giovedì	P?9P_D
n:give	aE@Q1N
n:given	WC)U%g
n:già	2=?F3u
n:gmbh	DHFJHa
n:go	i.K=#S
n:goes	Y[Y<-B
n:gold	IG@IAd
n:gone	+AaB5Z
n:good	A8b>=M
n:got	SE3EOY
n:graag	fA:=Y,
n:grace	lE=a>-
n:grant	OBBC9c
n:grati	2;>1aj
n:gratuita	=I1;fT
n:green	8JKFXS
n:gros	6IAMJi
n:grundsteuer	e;=HAG
n:gst	:CDDDj
n:guarante	:FjG=:
n:guest	DMCH>g
n:guthaben	@GGIKd
n:gutschrift	@JHMGc
n:gym	>[hKF:
n:générale	:E>FYO
n:gültig	@DVB:Y
n:h	QB^F'R
n:ha	aD_H=9
n:haben	S6-2Ta
n:had	D[4KB^
n:half	aR)BVI
n:hall	3AOCR_
n:halte	AMHI8h
n:halv	Y=LMKN
n:hamburg	GJ?L=l
n:hammer	DI?NFh
n:hand	M@:ZSX
n:happen	g[:D@:
n:harbour	:@KY8b
n:hasn't	UH?[5T
n:hasta	W.S[NA
n:hat	9?QF0m
n:have	eBTNC=
n:haven't	UHQNT?
n:head	KJ@KI_
n:health	5a<ChI
n:hear	O?.S[N
n:heard	bI>KAW
n:hebben	7=;@Yf
n:hebt	?>5ARa
n:hecho	=EDKEg
n:heeft	ADIHCc
n:held	c=(F#U
n:hem	4B9B^W
n:her	S>4<WY
n:here	WEZ@FL
n:herinner	8?DL>o
n:herr	?LDLWV
n:het	dGIBPD
n:heuer	aA]E?@
n:hij	DHFG6j
n:him	>E;CW^
n:hire	K>aA5K
n:his	W[+>UP
n:history	6>FK;m
n:hoekstra	GJKNNa
n:hof	CI[?=U
n:hold	X:S9JN
n:holiday	N>RE5Y
n:home	C@:>Y_
n:honour	XIVJ=E
n:hot	@GWE@S
n:hotel	B@:GWW
n:hour	DI:HKl
n:house	XERE:N
n:hp	JL?MNb
n:hrs	=FRIaN
n:hut	@LXMa@
n:huur	;9=G?o
n:hygienist	>H>LUR
n:i	AQYB4X
n:i'm	4JAJ@q
n:ice	?LSI8a
n:ich	X8K:;a
n:id	8=_Ce>
n:ideal	ACKLEf
n:if	M=B6aV
n:ignore	4JCKGk
n:ihn	aUS8F9
n:ihnen	@;D8Rd
n:ihr	B7RFGa
n:ihre	7MRLQY
n:ihrem	a[>GO<
n:ihren	5FaXV@
n:ihrer	FB9BZR
n:ii	_;6J;N
n:ik	LFCFf8
n:im	GRF:_R
n:importe	[=?A:S
n:importo	Ib;DCI
n:in	E@<EWf
n:incasso	5S>GDZ
n:includ	WBS[M@
n:income	6GEGaa
n:increase	8FKMMk
n:ingang	>FBG?m
n:ingangsdatum	EB:JBp
n:ingreso	Y??GFP
n:inicio	2?@ETa
n:inizio	DF4G;u
n:inleveren	:F^5b0
n:inspect	7D[D5W
n:inspection	5;JBSZ
n:install	79;H@o
n:instalment	eC5D@J
n:instead	CNHNId
n:insur	=GLE<a
n:insurance	0>K8=i
n:int	S?EGER
n:interest	M9TFAV
n:internet	CIXI>Z
n:interview	AJ6HaK
n:into	2:OI<k
n:intérêt	6TKKIZ
n:inv	:GFLIm
n:inventario	EK=IXS
n:invierno	@N9I;k
n:invoice	MA;IDf
n:isn't	RJR8?T
n:issu	0G9IA~
n:issue	NCQF8Z
n:ist	K2X7eD
n:it	a@JEFP
n:it's	^9i=<8
n:its	O<W?EL
n:itself	RZ3?:U
n:iva	<c]KI7
n:jaar	<9a1.U
n:jaarnota	GI=KCg
n:jab	>G;GZ_
n:jahr	QSN:AP
n:jahre	>I]H@M
n:jahreshauptversammlung	@D7C^S
n:jan	RG<LFV
n:januar	bDALLG
n:january	LWDJ<V
n:je	JY2E[S
n:jetzt	:YO:7X
n:jeudi	?GAH]M
n:join	2H4D8|
n:joint	OGR?aH
n:jour	M<TQRG
n:journey	>I]I7X
n:judg	BLCNDf
n:judgment	DLLOMa
n:juev	AEAJeG
n:jullie	IG:HQ^
n:jun	gE<FA>
n:junta	?:8DbU
n:jusqu'au	G/UaCQ
n:just	OR0LUU
n:k	V=XG>J
n:kan	P=7RaD
n:kann	AK?7_[
n:karte	:37GDw
n:kassa	[FPDT;
n:kassel	JJDKHb
n:kaufdatum	@I9MCo
n:keep	Q3@<K]
n:keer	XO@E7a
n:key	aC^AJ7
n:keys	?GdLP@
n:kg	3@;I@r
n:kids	JLCL>a
n:kind	_L=I;^
n:kindly	_KF@a2
n:kitchen	XAW?UC
n:klaar	;]:>8a
n:klasse	=I?LAm
n:km	:JAJ?p
n:know	0FWXa%
n:kom	^FCDV<
n:kommt	.J,@Y[
n:komt	W62AXP
n:konto	^O6S8F
n:kontoauszug	DJHMJc
n:kontostand	>ABK;p
n:kr	[H:JAJ
n:krijgt	;A>?6q
n:ksh	iA<K:?
n:kundennummer	ELINJd
n:kunt	:H_3GW
n:kwh	5=lGGB
n:können	?KHD[S
n:kündbar	7:Bp3*
n:kündigen	<K3g?S
n:kündigung	8DGl3A
n:kündigungstermin	DFTZF=
n:kč	cDAI?A
n:l	C:@ERb
n:l'abbonamento	@BVSGP
n:l'agence	AC?X[F
n:l'année	[B@?6V
n:l'assemblea	JMKMaA
n:l'échéance	SY_AH9
n:l'étude	fCJK;?
n:la	XS9JIV
n:laat	:EYP])
n:laatst	6E?]6]
n:laatste	O*XW@K
n:labour	?GmG9>
n:lady	SL;KFX
n:land	RE6E^H
n:landlord	_D<C:S
n:laps	/@bB:L
n:lapse	2F^G?L
n:larkmobile	EA?IAr
n:las	E>L:H_
n:last	H<P;5g
n:lastschrift	9XDHDU
n:late	N6JC-^
n:latest	iBG2K?
n:laufende	@Ha6:J
n:laufzeit	;Aa/6U
n:lausanne	IJELGc
n:laut	>IFLGe
n:lavori	DLBFIc
n:lavoro	BHDL?i
n:league	<JDKAf
n:lease	=6L8Pa
n:least	aGKF<Q
n:leav	LLD2QY
n:leave	@<GS"q
n:lectura	=CBL6r
n:left	+;aF'_
n:leistung	=DJKDj
n:leistungsdatum	4ECK@m
n:lena	G@aH@X
n:les	ER@-QZ
n:lesgeld	_YGAH;
n:lessen	9KHNBi
n:lesson	D6T=aO
n:let	HISOZ1
n:letter	S>3<G[
n:lettura	AG?IRX
n:letzte	GX15%g
n:letzter	O-[E)O
n:lever	;G8FPa
n:ley	CD5CBq
n:li	NFA?ZR
n:library	OFUI]?
n:licence	EGbECI
n:licens	<HS@LU
n:lieferung	N?RFJU
n:liefst	PKE@j2
n:liegt	9HTY1T
n:lieu	<Q8EXS
n:lift	IATE2_
n:ligne	@F<@RZ
n:ligt	=D>E;l
n:like	eJ^GU+
n:limit	aC4H:S
n:limite	a9UPAC
n:line	,?S=?a
n:liquidación	JO@NLe
n:list	3AJ8Lb
n:little	<HIL?h
n:live	AK7JBl
n:livré	GIAK>j
n:llega	?FUE;a
n:llegada	GIFNaC
n:loan	V9CCVS
n:local	@?=MaS
n:location	CKeJI>
n:lock	,5d=i4
n:lodg	=>4JXf
n:lodge	WG9HUV
n:loi	HHCLEe
n:look	PC3AVW
n:loopt	J-X42Y
n:looptijd	=DfB:D
n:los	V9>=K_
n:loss	@NHMFe
n:lost	;FaHEL
n:lot	ZH;J;Z
n:low	BK=NCf
n:lundi	@I;a5f
n:lune	CBICcE
n:lunedì	EE;AYO
n:lyon	GJDNHf
n:längsten	[CV=7T
n:läuft	8Kb56K
n:lì	GICNIf
n:límite	V<UW@H
n:m	I:^RQ@
n:ma	S?-L]D
n:maak	i@?>T5
n:maandag	AE9ZQU
n:maanden	:2WE@[
n:made	5A-?Rz
n:maestra	RK>B]9
n:mahnung	T@>I:[
n:mail	"9Z=Kf
n:main	@A_[;>
n:mairie	]JHH9a
n:make	a>OABJ
n:maken	?BFE9m
n:mal	9X;[BO
n:man	PI4EHZ
n:management	RC9DMU
n:manager	B<5=El
n:mandat	9fX@;<
n:manutenzione	GKBL/n
n:mar	N?<I?^
n:marco	T@FGFQ
n:mardi	2=0AiD
n:mart	E<2?aR
n:martedì	V>T@Z@
n:match	2E:JV_
n:matur	S=gB7=
n:maturity	B<s=23
n:may	FI]E9V
n:me	a?2RLO
n:mean	[@=Ga9
n:medical	?GEHMa
n:medien	:=>K^Z
n:meet	O@7FBe
n:member	FXI8IW
n:membership	2=a7?V
n:meno	9:=A@p
n:mensualité	EV>D?U
n:menu	<I6K7u
n:mercoledì	P?9TZI
n:mercredi	:CKHdK
n:mese	<GNC8a
n:mesi	A:]6:[
n:met	M<XS@Q
n:meter	9BOF;h
n:meterstand	5@:CbH
n:mi	==44Xa
n:mich	YKCE8Q
n:mid	JO=OIg
n:midnight	TD]D6J
n:mietbeginn	WD3JFe
n:miete	Xh;B59
n:mietzeit	;KWI>Q
n:mindestlaufzeit	8<a<;O
n:mine	?MGLf@
n:minimum	KDeIFF
n:minut	=I?LBp
n:mir	lA1T6?
n:mise	;HBJCm
n:miss	UB1DPV
n:mit	:eU8UB
n:mitgliedschaft	KKa>GP
n:mittwoch	Y@5R^B
n:miércol	=D:Ti;
n:mme	F0YF<Q
n:mo	:A;aQS
n:mobile	?MZMKU
n:moet	^66Od,
n:moeten	D<8ZST
n:mois	@VU/UP
n:mon	U:,7mD
n:monat	aZQDJ7
n:monate	?AbZ@>
n:monaten	HLdEL>
n:monday	ZH6FOS
n:money	r@=5-D
n:monitor	BImKD8
n:montag	GI@IQS
n:montanari	<FIMGi
n:montant	Sh@A97
n:month	LWD>FZ
n:monthly	bD4D9O
n:moor	TK=KB^
n:more	6G]CJ_
n:morn	YH?LBN
n:mortgage	.J[HBY
n:mot	2BjYE=
n:motor	GFOC?Y
n:move	G>QCMU
n:moved	,BFC_^
n:movimiento	:CJLKj
n:mr	b<)BMH
n:mrs	:?2ELo
n:mulhearne	@D<LEo
n:mum	@KCEKa
n:muss	TA,aPH
n:must	WAW?OJ
n:mutuelle	F>DMLi
n:muy	N;R[9H
n:my	e?0=@a
n:más	]:9YS;
n:möglich	4B1aS[
n:müssen	E_[9S>
n:n	Sf<E=E
n:na	==Za/O
n:naar	W@3Z6V
n:nac	DJANFg
n:nach	Y8;?WP
n:nachzahlung	lB@J/E
n:nacimiento	KLIMKa
n:nada	7bKR=L
n:name	@?L@fF
n:namely	fMLNH=
n:namur	DH<MDk
n:nant	KNGO>i
n:nata	FGAI?i
n:nato	HHGLBe
n:nd	Q]6F<K
n:need	W3R@DT
n:neemt	?L<E3p
n:nella	EKHM>g
n:net	k73A8>
n:netto	Q3>A;[
n:neue	UA?JMW
n:neuen	:a[DR;
n:neuer	CZEJ;^
n:new	:aM@5Z
n:next	a3c9NB
n:nicht	gS"].E
n:niet	S3#ZDa
n:nieuwe	7EK[4]
n:nieuwjaarsborrel	HG>@]K
n:night	I?PAcD
n:nine	=K?JBh
n:niño	BL;IaS
n:no	I@FV=d
n:noch	6Cf2=T
n:nog	E:BXD^
n:noi	NU:Q2a
n:non	_<QY4=
n:normal	T[5J:R
n:nos	4>.R3w
n:not	K:P/I^
n:nota	TY?G@M
n:note	>ECIaW
n:noth	P=.E/e
n:notic	>HBLAg
n:notice	0<-p9d
n:notificato	CE@HCj
n:notre	a>WD9I
n:nous	V:7b=T
n:nouveau	P[@IBN
n:november	9BLOMh
n:now	_:N?EM
n:nr	M?*JDc
n:nuestra	aFIMGJ
n:nuevo	@D<Ag?
n:number	NA.;fM
n:numero	5;a?,Y
n:nummer	EK:KHe
n:numéro	><VB9V
n:nuova	?@YH:Y
n:nuovo	T>+5Gd
n:nur	CARR@Y
n:nächste	:MJ6YS
n:né	IIEJGe
n:née	JIGLHe
n:o	Z@<UNW
n:obermoser	9a9E;L
n:obra	9FTE2a
n:of	CKLDCi
n:off	ON_T8E
n:offence	.G9F@t
n:offer	5D0@Xk
n:offic	?MENHf
n:office	E@?OX[
n:officer	:IRHcH
n:offre	JJAIDa
n:ohne	]E2CUR
n:old	HB@D9j
n:oltre	cGHS@B
n:om	BFYF;W
n:once	5HhJRC
n:one	UHQ81a
n:one's	3?LF6l
n:online	X?/LbD
n:only	"AZUJY
n:ons	<@NSOT
n:ontvangen	SO8;?V
n:onze	a;KB9Q
n:ook	;;P;@j
n:opgehaald	A<<D<l
n:opgemaakt	7;9H:t
n:opname	ILDNCd
n:opt	;>8IcN
n:opzegg	ELAf@>
n:opzeggen	<ERg.3
n:orchard	LI=K@c
n:order	>XI@5b
n:ordinaria	WA<Fp2
n:ordinarie	l@KLM5
n:ordine	KKILHb
n:ore	5?aX:J
n:original	9C7J@q
n:other	VD0DGZ
n:our	V?NOLO
n:out	CDU;7b
n:outstand	qE8I:4
n:ouvert	HI<F>k
n:over	Q.a="U
n:overzicht	J6IMLk
n:owe	VF=J?Y
n:owing	N@KLLY
n:own	=K@HO^
n:owner	MA=J7g
n:p	?=QCdH
n:pack	6HCHT]
n:package	XEgHC6
n:paga	v_@F@'
n:pagabile	e?678F
n:pagada	8@UF@_
n:pagado	I=?FAd
n:pagamento	Ea7><U
n:pagar	QY:=@N
n:pagare	dHFZ>:
n:pagata	VD3C@[
n:pagato	O>7C<d
n:page	?@EJaT
n:pago	RJ7A>Z
n:pague	cABIIG
n:paid	[CQE?W
n:paie	?_LNMF
n:paiement	]W>@AG
n:panel	8@Af8U
n:panne	ELAHCd
n:paper	:G7H2w
n:papier	>A9K<s
n:par	PZ"a,N
n:para	a5MSQC
n:parish	PJFI5d
n:park	/B<BWb
n:part	d.UQG@
n:parte	9_QC3T
n:partenza	6?:KdJ
n:parti	OBRI;W
n:partir	/FFV-l
n:partire	KH3GIq
n:party	?H:A/l
n:parvenir	]E@T@M
n:pas	X;'@)o
n:pasa	=P@EVO
n:pasado	]@:KBT
n:pass	2@U>3^
n:passage	AGCLBm
n:passport	8BEDO_
n:passé	6?KD4i
n:past	aAaE@;
n:patient	;AREVQ
n:pay	dT>F=M
n:payable	[O7C@N
n:payer	KZR28S
n:paying	ZEJ>SK
n:payment	^Q,C:U
n:paypoint	fIINJ>
n:payroll	8>BCYl
n:pays	Ha9I8Q
n:payé	O=;IBa
n:pedido	FKCM;h
n:penalty	dF:E>E
n:pension	J^FG1T
n:people	5MII;k
n:per	XN=K9[
n:period	IBIQCd
n:periode	T?SN=N
n:periodo	,@TFBq
n:permanencia	=IlII8
n:person	CD<KJn
n:personal	EICLFb
n:período	WB=HGa
n:peso	>AHLJe
n:pet	D@9@Jn
n:petra	jJEI>7
n:phone	EF5GAo
n:photo	MI9IQW
n:piano	N;8H9_
n:pick	:9-CdX
n:pin	FA<K@g
n:pitch	=ITJ@X
n:pièc	8G]Fd2
n:più	H<5_WH
n:plac	)A8E_[
n:place	LAGC:d
n:plann	Aa9<OV
n:play	8IUH;[
n:plaza	?EBICi
n:plazo	W*O.PN
n:please	[BKZ@N
n:plot	FJdI?C
n:pls	kKFJ>4
n:plus	R@bRQ:
n:pm	Q@PY[@
n:point	5CLGaT
n:poli	L9[C?P
n:policy	=>SAA_
n:polizza	K>OF;Y
n:poll	=JAJ9i
n:pool	?IVF;Y
n:por	IPM?ZP
n:port	FHFK>c
n:portal	;AHSgB
n:porto	YB?D@T
n:pose	VCBI@Y
n:possible	MB=cM@
n:post	L<,ABj
n:postma	>G@LHh
n:postmark	hB7D7H
n:posé	>BCLIg
n:pour	s+"Ra7
n:practical	HK[L<M
n:praxi	@O?I?h
n:pre	7c@J]=
n:precio	<D9<5q
n:prei	;F4@6q
n:preisgarantie	7B_81P
n:premie	:O=MKc
n:premier	<_GJBM
n:premis	4Hl?<?
n:premium	LP[B@O
n:prend	=DiD=@
n:prepar	7E9H@x
n:present	FSXB<M
n:preventivo	BJ@JDg
n:previou	8E8IDu
n:prevista	>FDJRa
n:previsto	3_3FGg
n:pric	9I7E2s
n:price	NP@@Ba
n:prij	>J;>=l
n:prima	JKEFDb
n:primo	=XVF8S
n:print	N?E>8a
n:printemp	>H;@X_
n:prior	>MU?Ba
n:pris	IK@GKd
n:prise	IH@NIg
n:private	GK;HBi
n:prix	;F=CaQ
n:pro	ZAYA?C
n:process	@B<LDf
n:prochain	HY(9gA
n:prochaine	aF=>C^
n:produc	EEDNJd
n:programmata	KLEN@c
n:promotion	GI?LLd
n:property	ZA7IZW
n:prossima	QJ;CJZ
n:prossimo	-Y1;fA
n:prot	HJGOLa
n:protect	9JlD8>
n:protection	C>m[?-
n:prueba	C:H@>d
n:prämie	BGDMLd
n:prélevé	:jILL7
n:prélevée	?cHLLD
n:prélèvement	T^4I2E
n:prévenez	@MDYQC
n:prévu	OZ:G>J
n:prévue	?D3CRj
n:próxima	UQJ>UE
n:próximo	BQ:R=b
n:public	<MBNFj
n:publish	DB>MHd
n:puede	ID5l>D
n:pulizia	=A=ES_
n:pump	XC9IYK
n:pune	ELDMDf
n:purchas	5DLJAh
n:purchase	3CPHBi
n:put	fGNC3M
n:può	BKUO]7
n:páguese	r@6::3
n:période	CG8IHy
n:q	DKFN?h
n:quartal	[a?>;/
n:quarter	V40D>a
n:que	S<OLHV
n:quello	@B9?Za
n:questionnaire	=J;Bm7
n:qui	YTa5@C
n:quittung	CKNMFa
n:quote	b=1B:a
n:r	M<?D0e
n:rabi	06N@eB
n:raccomandata	EKBa@W
n:railcard	IGiK?8
n:rais	5HGKGo
n:ran	AK2KDo
n:rappel	8A7H5v
n:rata	]T6@6L
n:rate	_BQB9J
n:rating	YL>MGO
n:rd	YS6D?P
n:re	OA@H[N
n:reach	T;SPBQ
n:read	*>F?Rh
n:ready	H95D/n
n:rec'd	L>CAA^
n:receipt	1F:EDo
n:receiv	?=>SGm
n:receive	PDW:ON
n:reception	^MFYH?
n:rechnung	IEEKDf
n:rechnungsabschlus	FEDFDd
n:rechnungsdatum	G;AFBc
n:rechnungszeitraum	FLJMIb
n:recibido	=IHMJf
n:recibo	Jr0><<
n:reconduction	>@2dAP
n:record	M?ED/b
n:redeem	EEL>4b
n:reference	LE:LQ]
n:refresher	9DaD7W
n:refund	*A>GTl
n:reg	EMIM;l
n:register	C64@ga
n:registration	O@^A3J
n:registrato	HG;LEk
n:rehearsal	8G?FaK
n:reiseversicherung	FEV@CQ
n:reken	dS0<.L
n:releas	NG:MFZ
n:relevé	<5;@Mp
n:remain	SAd;G<
n:remi	CF?H=o
n:reminder	.F?J=x
n:remit	fH>I>E
n:ren	:BYGEP
n:rendez	7AGJdL
n:rendre	O;7@r,
n:rendu	7?DIBr
n:renew	QTKE&Z
n:renewal	/O]U,M
n:renouvelle	JKb?L>
n:renovación	0WZU.C
n:rent	aK4=PM
n:rente	9aPHBO
n:renueva	BN4DJd
n:reopen	=H8H<o
n:repa	FKJOMc
n:repair	/EVD4]
n:repayment	m:6B5<
n:replac	7GVH8g
n:reply	0CFELe
n:report	L@>H9o
n:reprend	=A@KAk
n:reprise	8IDK_N
n:request	EE5H_O
n:requir	U>i?67
n:resident	@EGT<a
n:rest	]7SC.K
n:resta	PC.Z4]
n:reste	DF8cPN
n:restmüll	CGHNHh
n:result	AI;I<l
n:resumen	DCDLId
n:retir	DK8NAm
n:retirement	AHHNLc
n:retour	@>9GQ_
n:return	"@7Ya[
n:rev	:EAK>m
n:revenue	IK@I=a
n:review	*:.@as
n:revisión	@C?HFd
n:reward	:FaLII
n:reçu	G>VT?U
n:reçue	:D:[;f
n:rhône	GIFKFh
n:ricevuta	HECKHc
n:ricevuto	EH?LEf
n:richiamo	BHEMDf
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	GH:K?p
n:rimborso	<GHG=g
n:ring	KD4BXV
n:rinnovo	=31b5d
n:road	>C_B?M
n:roll	@H8HaT
n:rond	Q^0;5T
n:roof	3FEIT[
n:room	L:-<bS
n:rosenmontag	DKDL2o
n:rota	8K9INf
n:round	ZC:FMP
n:row	;JXKFR
n:rozeboom	CGBMFk
n:rs	P87F4^
n:run	N8LDQU
n:rundfunkbeitrag	=ZLND[
n:runs	AKUA8a
n:règlement	U=A@DT
n:régler	a<AD5N
n:réglez	TKJA>W
n:réglé	B.@FEu
n:réglée	=WJIGR
n:réouverture	EHFL:h
n:résiliation	4?1s:9
n:résilier	>JKS8Y
n:résilié	BICDHd
n:rückgabe	6?3<o<
n:s	/@fAPG
n:s'achève	EErCA-
n:s'arrête	HHbIE@
n:sa	9BRGTV
n:sabato	98H:l:
n:sail	KCaH:J
n:saison	@HAICe
n:salary	KN9MDa
n:saldare	kECHA9
n:saldata	>C?KIj
n:saldo	S0L@:_
n:sale	2O&DFy
n:salida	7E/I[T
n:same	U[4EWH
n:samedi	MCF@h<
n:sampl	FMAMCe
n:sample	LJIMCc
n:samstag	U@13YQ
n:sans	[?IM_8
n:sarà	L65BX]
n:sat	O9"=eF
n:saturday	aC9?c=
n:saving	Db4J@Z
n:saw	>G3KBq
n:say	Y=-a]3
n:says	B8aA,Y
n:scade	aMV:Y*
n:scadenza	cMTH27
n:scadenze	o5:FE3
n:scadeva	6B:KCn
n:scaduta	4?CMKq
n:scaduto	>H>LAk
n:scala	:C5IdG
n:scale	FKEMEd
n:scan	;E;F[O
n:schedul	Ue3@/?
n:schedule	f6CHb/
n:scheme	>E[IDW
n:schließt	DDm<;5
n:school	L>IP9a
n:schreiben	IL8]>^
n:schrijven	Rd>D:=
n:screen	:JYLe=
n:scritto	9G;;Hf
n:se	;BX+Cc
n:seal	?G^JMD
n:season	%AN9R_
n:second	m:9A)G
n:seconda	O>IM^K
n:secretary	DI6Vc<
n:security	EGSJ=Z
n:see	KB?EL^
n:seen	IG8C3m
n:segreteria	RD<TTP
n:seguro	>?8A@n
n:seit	A?2BAx
n:semana	GJ;I>l
n:semester	JE=MFd
n:semestre	1:dD?X
n:send	a<S72Y
n:sent	5><G4~
n:senza	cL<QV4
n:sera	/fI=LN
n:seront	:=YCTT
n:serv	:H9D9r
n:servic	5FDBIi
n:service	.=WAHd
n:servicio	AA8H?n
n:será	6TM=Aa
n:session	P;1BWQ
n:set	_32=CW
n:settl	YB-D1a
n:settle	wE4>.9
n:settlement	o??G=4
n:shall	M:aB=O
n:shar	8K@KaR
n:shed	8AZKUY
n:sheet	1HDKRn
n:shift	QHXJ9O
n:ship	Y82G:U
n:shop	I:Y;;U
n:shot	>F5KWV
n:should	;?J>.u
n:shout	;K=Yd5
n:show	QC<I1f
n:shut	B>TBHZ
n:si	W?EOLQ
n:sich	7EG5oO
n:side	6L8K>p
n:sie	Z=ATSH
n:sign	;=7JEp
n:signature	7@aDCR
n:signé	9?R:Sa
n:sim	TG:DDh
n:sin	W0ROLM
n:since	8F"H?~
n:sind	?;<7Fq
n:singapore	7E>LaH
n:sino	UBeC7;
n:site	bFWI8D
n:six	aB2?eC
n:slip	;CjWG6
n:slot	8I=GUa
n:sms	?GC^=R
n:so	k48PDG
n:socio	QI@IAc
n:sofa	CIHOJf
n:soit	fAW>R*
n:sola	8a5CFY
n:sold	7H6F0z
n:solde	X3;EBY
n:solicitor	9B>IBj
n:sollecito	?C?L<l
n:solo	>CI;>g
n:some	SL=KK^
n:somit	NCeFDC
n:somme	]3BAAM
n:son	e5U;&F
n:sonntag	GG:XXM
n:sono	CHaC=O
n:sort	_K>D:Q
n:souscrit	LJ>JJf
n:specificatie	9BIF@k
n:spedito	BHJJ@f
n:spend	2GgACH
n:spent	XBmG5+
n:spese	<L>UXQ
n:splatnosti	eEAE;@
n:sportello	GG[<WC
n:spring	W>;F>V
n:spätesten	[8@c>G
n:staat	FR082g
n:staff	4I;ENi
n:stamp	fH7G?@
n:stand	E6F;5k
n:standard	EHGIIa
n:start	UD;BNa
n:stata	D@DMFi
n:statement	9DBJEv
n:station	5GHDV_
n:stationnement	BFXI>U
n:stato	?>BI;l
n:statu	9GPHCg
n:stay	(CV>'d
n:stefan	FKaM>K
n:steigt	BEBMHd
n:stellplatz	<KfIE>
n:step	NG?H_K
n:still	c9;TQE
n:stop	F8ma%:
n:stopt	F>p3@6
n:stor	BJBMDi
n:storage	@FADPi
n:storten	qDC?<1
n:street	/E,FRi
n:strom	<L@LCh
n:student	4D4J<u
n:studio	>:LS<_
n:su	TO@8QU
n:sua	@GHCW[
n:submitt	RH=HUQ
n:subs	]HXH>C
n:subscription	PaML7J
n:such	TJ8HA_
n:suivant	6^>IBW
n:sul	SYFE;P
n:sulla	EdVGG8
n:sum	jG@JD?
n:summary	;GALMg
n:summe	QO?ECR
n:summer	P>/=]U
n:summon	DNCLcJ
n:sun	9>3E]R
n:sunday	a7.QeD
n:suo	FaYA1I
n:supper	9HAIOh
n:supply	@EAJJj
n:sur	XaI?D<
n:surcharge	gMCJG;
n:surgery	]K?H<S
n:suspendu	@L[LIM
n:sweep	AHdLC?
n:swept	AKGMHi
n:switch	39ZX=Q
n:sábado	@@:FaL
n:séanc	EHEMKb
n:séjour	FCJJf@
n:t	L5NVTK
n:table	II<L4m
n:tag	-6La]D
n:tagen	FI<IFb
n:take	cIC6"W
n:taken	FaA;MZ
n:talk	:GPF:g
n:taller	-D<FOe
n:tank	8H=JWc
n:tard	U?HTVD
n:tardar	[<6ZM@
n:tarde	X5MaL<
n:tardi	I<8_XE
n:tarif	<?VD=^
n:tariff	?DaJ@G
n:tarihi	eA5E;A
n:tarjeta	AN4;;h
n:tasker	FIIMHb
n:taux	>IfJH=
n:tax	TISD7O
n:tb	CLaJIQ
n:teacher	AL2HV^
n:team	9HPHbD
n:technician	@J<J3p
n:tegen	n,J8Q;
n:teil	j=<C>9
n:teilbetrag	Q5HKDS
n:teilen	M=@TGX
n:telefoontje	AJa_95
n:telephone	9E=D?k
n:tell	4GFaa"
n:tempo	aD+:QQ
n:ten	X7OWQA
n:tenancy	;C;FAm
n:tenant	4ASEM^
n:tenzij	SK=eC6
n:term	:=Y=8b
n:terme	9<mB9;
n:termijn	fP=?:B
n:termijnen	h<HIF=
n:termin	i3";LB
n:termina	J4s:19
n:terminat	6At@37
n:terminate	AGnX=5
n:termine	Z8hBD:
n:terminplan	:HIKHh
n:terrace	AG>LYR
n:terug	<769lE
n:test	*=EIUe
n:text	9I6RWR
n:th	T<9K3a
n:thank	IDCB<g
n:that	SJQT_:
n:that's	r;U>-*
n:their	FF37;p
n:them	7=Z9aF
n:there	<BWF2c
n:these	V=dML0
n:they	*<fF1K
n:they're	aJ[K;?
n:third	PKHL?W
n:this	W?FJCY
n:those	M?CCM[
n:three	d5QF6E
n:through	>/oB"M
n:thru	27i>7G
n:thu	9C6D]W
n:thur	G<N@VP
n:thursday	X9)SfB
n:ti	SYR;X9
n:ticket	+<U<fE
n:tiendra	FH?LEa
n:tiene	^D>YLO
n:til	8JaKCT
n:tiling	O>9NLY
n:till	N:Y55W
n:time	bS8N7N
n:timetable	:I4A>q
n:title	GL@J7o
n:to	H@dCSN
n:today	9IPLJe
n:told	CL@ZWO
n:toll	MICNIb
n:ton	4aEIPU
n:took	?J9K=m
n:top	IWOC4W
n:tope	g8?]82
n:tot	A9ZIHW
n:total	HXX@?N
n:tout	<EdF=G
n:toute	8GQ:N]
n:town	VGDK7X
n:trade	HK@MKd
n:train	;FXH9V
n:transaction	QE=I9a
n:transfer	K:TE8[
n:transferencia	K/7=<b
n:transport	<WBJFZ
n:travaux	CF?LAi
n:travel	PE^@-P
n:treasurer	b@1E2W
n:treatment	8CNK[P
n:trial	9CIC=c
n:trim	EKKNGa
n:trimestre	R5<AUU
n:trip	,;OC-f
n:troi	V5DGDY
n:truste	:NIN?m
n:try	b;:H>M
n:tu	Kh>DXB
n:tue	9D7GeG
n:tues	bC7EXC
n:tuesday	M51OaN
n:tuition	aKONLB
n:turn	:FJ@7m
n:tussen	9<:CX[
n:tweede	ZP>E6W
n:two	W;Y:TG
n:tx	XL=NJS
n:término	<By;;*
n:u	^.JXEJ
n:uhr	;ELE*k
n:uit	<DXSRF
n:uitbetal	9;:?9o
n:uiterlijk	c0:YY;
n:uiterste	e,8Z7A
n:ultimo	[LAG,V
n:um	lFFD:B
n:un	U8BC;d
n:una	^FKY6E
n:under	3AJX9f
n:unica	j@@KH=
n:unit	C:bAGI
n:unles	aI@a;>
n:unpaid	^80E;P
n:uns	BIIcQC
n:unser	=BU<6g
n:unsere	DJKMBb
n:unserer	GJCLCd
n:unterricht	^FAHV@
n:untersuchung	BMHLEf
n:until	8=gABU
n:updat	7EYDAa
n:update	d@3D8^
n:upper	DH@LAi
n:upto	_<ZE7B
n:us	F;C^RV
n:usage	FNBNHe
n:use	<<k0GJ
n:used	.?hA4U
n:using	9BcA<Q
n:usted	e8;B4X
n:usual	^;@MHW
n:utrecht	FF<KCh
n:uur	@KgaS,
n:uw	(HMJJc
n:v	1A'E^a
n:va	X:XEY9
n:vacacion	AK>I<i
n:vaccination	3BFDeO
n:valable	4>Y;*Y
n:vale	/Ej?Q=
n:valeur	9^JKHJ
n:valid	A@TBC[
n:valida	UFjE95
n:valide	CILD@[
n:validez	EIoID3
n:validity	6>a@3M
n:validità	@Di>E>
n:validité	?EbEAC
n:valido	:FaB;J
n:valt	;@_BAR
n:valuation	;F:JYT
n:value	0@7FcT
n:valuta	?_5>8Y
n:van	6NOBGd
n:vanaf	,PJ<"s
n:vast	<AZTZE
n:vat	:]@KKP
n:vehicle	@C^K=W
n:vence	aLT:29
n:vencimento	TX5DFL
n:vencimiento	ZMS9P>
n:venció	FC8KEj
n:vencía	=BENKj
n:vendredi	N<QXML
n:verfällt	3=uH>-
n:verlengd	LA8>Hl
n:verliert	IHhKE6
n:verloopt	66gA7H
n:verlängert	@C;6:l
n:verrà	5aGAPL
n:vers	968GTe
n:versamento	<=CJLg
n:versammlung	GJAN9i
n:versato	K<DF<a
n:versement	T>2C.a
n:verser	m:AEB8
n:versicherungsbeginn	DFBI;g
n:versé	G==JAl
n:vertrag	/@VALW
n:vertragsbeginn	FB/CGt
n:vertragsende	=:c^95
n:vervaldag	a].9/K
n:vervaldatum	UYM:6E
n:vervallen	-<WD8U
n:vervalt	[0^A8B
n:verwachten	h?GGa-
n:verzeker	=:J<Da
n:verzonden	<D>L;t
n:via	CV3@K^
n:viern	aD6]Z-
n:vigencia	5?KB;c
n:vigente	@HfC@?
n:vigor	5@WE2^
n:vigore	DKAH>d
n:village	;K;KcF
n:virement	V;GDES
n:visa	AWDB?_
n:visit	J9CCSZ
n:visita	7@BAEl
n:visite	=E1ELf
n:void	0AnH:?
n:voldaan	/7AIDu
n:voldoen	a7<E?H
n:volgende	XO3>FU
n:voluntario	V=8EDa
n:vom	4B?GF|
n:von	a-Z32W
n:voor	[=5F]I
n:vor	KAQB6b
n:voraussichtlich	9?9I>s
n:vorauszahlungen	y7FFD(
n:vos	W,BE3V
n:votre	4g6SLR
n:voucher	:JNK^N
n:vous	T%HFZO
n:voyage	?B_H=H
n:vr	AAG>N^
n:vrij	AL9C5l
n:vrijdag	R3WAa<
n:vto	f5?KI?
n:vuelve	G@?LEe
n:válida	8Df@=D
n:válido	@La=<K
n:vóór	R1HPc@
n:wage	JY5H7W
n:wait	aL1HOG
n:walk	;H6I:r
n:want	b94+QI
n:war	VC7F1b
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@DZF;K
n:wartung	9C]JRI
n:was	1B/JA~
n:wash	>GXL;a
n:wasser	Z58H=a
n:watch	>FU=8X
n:water	DE6F8s
n:way	GB=K9l
n:we	Mf@BPF
n:we're	EDYE8Z
n:website	?B_LUD
n:wed	S:->_I
n:wedd	TD6JWO
n:wednesday	U?0IaL
n:week	I=@=Qb
n:weekend	>K8KCl
n:wel	TLZX97
n:well	7]^J<M
n:wenn	SWEa5C
n:went	7?1JEu
n:werden	L]0?/Q
n:were	ED5I=j
n:wertstellung	G>?E@a
n:wet	DI@J@f
n:weten	@HTXO9
n:what	Z?AD_C
n:when	bZBADB
n:which	^K:6bH
n:who	DH4QUa
n:wie	V>IMVK
n:wieder	5D8FaO
n:wien	EICM=i
n:wij	EN0JcO
n:wil	CI;_?T
n:will	HHT@?a
n:wind	8IaF?K
n:window	RE<H;[
n:winter	5F4G1y
n:wird	8^A6;_
n:with	EVQ<HX
n:withdrawal	Vb4?Z5
n:within	CA;I3g
n:without	_D;0]L
n:wo	9D7;XY
n:woche	eH>DAE
n:wochen	RLf8@6
n:woensdag	>HPPaE
n:won't	7BNFBh
n:worden	VW<AVI
n:wordt	OV'6>g
n:work	1BT>[S
n:workshop	KL?LIc
n:world	DL?H<f
n:would	;?4@.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	2J:gU3
n:written	Q<'WQ[
n:wrote	BKKNLc
n:wurde	9>+E:|
n:wäre	B?4IBn
n:x	>D>MGq
n:year	F;N=7j
n:year's	BSaL;E
n:yearly	;:IGEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FbH3q
n:you're	a=@:GW
n:you've	ZKWIY;
n:your	QVB@LX
n:yourself	gJHJ@C
n:yr	/TeE0C
n:z	PF:JBZ
n:za	F@:=aN
n:zaal	JGBKg;
n:zahlbar	TW8=;P
n:zahlen	hD;C=D
n:zahlung	M:<>9a
n:zahlungsfrist	_=FKIF
n:zahlungsplan	hFMML9
n:zahlungsziel	c,6?8E
n:zaragoza	?E<K<n
n:zaterdag	S<87g>
n:ze	CDa=Y:
n:zeggen	CE?g<<
n:zeit	9K[I@O
n:zeitraum	4D4GB~
n:zelf	R?TBe4
n:ziehen	U]DG<:
n:zijn	Q9*VLZ
n:zimmer	BIINFe
n:zinsen	>L@H>g
n:zo	D?FARW
n:zondag	7AGbh2
n:zone	5HHJ=i
n:zu	c8K@3K
n:zur	=8Y>VJ
n:zurück	aCIM<L
n:zwar	]TBZ4H
n:zwei	aGTJK=
n:zwischen	INEIHd
n:zähler	HIFMCd
n:zählerstand	DK9?fK
n:{x}	ODiEDN
n:¤	fHAC>U
n:ª	Z8=J:Z
n:º	]]2E5<
n:à	DKfNT=
n:ça	aHTED>
n:è	AGT0eF
n:échue	<9BIHo
n:échéance	VQT<7G
n:édité	>>:HBm
n:émis	DJFNIi
n:émise	;FCMGp
n:énergie	GHDKEk
n:établi	HIKMBd
n:était	5H=KGn
n:été	@96TDo
n:être	;FDZ:]
n:última	:@K90j
n:último	BQ29<j
n:über	>BdG>A
n:übergabe	8D=J<o
n:überweisen	S9BC?Z
n:überweisung	G>>=3e
n:überwiesen	7<AKKn
n:übrigen	:?SDZM
n:त	eGBID>
n:थ	eGBID>
p:!	68H5Zn
p:%	KLZ:@V
p:;	NU<8ZR
p:?	"8B~a9
p:a	?PNQRT
p:aalst	?HZI9L
p:aan	DJXa@S
p:aangetekend	FFc>9N
p:aangifte	T;GBaG
p:aankoop	?HeC^2
p:aanman	;B@M[X
p:aanslag	HCCBaP
p:aanslagbiljet	BLHMIi
p:ab	9UJRaD
p:abbiamo	Z@6>Ia
p:abbonamento	"LoYI6
p:abbuchen	cBJLAM
p:abbuchung	47<TbD
p:aber	a?O9XG
p:abgabeart	@G=MEm
p:abgebucht	4aK@a>
p:abgeholt	HDZI@T
p:abgelesen	>J>HUa
p:abgerechnet	_K8C-V
p:abgeschlossen	*;9a>u
p:ablauf	<@JQKY
p:able	K[@M^>
p:abo	9:;VaM
p:abonado	TCjC5:
p:abonar	m:CI@7
p:abone	Z=4EQV
p:abonnement	L]8r'H
p:abono	1ZPB^J
p:about	(FV@nF
p:abrechnung	[ADMEa
p:abroad	2M[K^T
p:abschlag	S[8E=I
p:abschläge	V[@IDD
p:academic	[D;G@K
p:acc	EhHM><
p:accept	T:9="n
p:accepté	aGJGa9
p:acces	>K@MaR
p:acceso	>DcE@M
p:accident	;C?F9r
p:accolta	SA@KAX
p:acconto	ZEDD[:
p:accord	aNZLK=
p:account	WJ>HMT
p:achebe	GK;LWW
p:acht	1AQAHe
p:achter	SY?J2U
p:achterstand	e;MJ>J
p:acorn	bH>L?K
p:acqua	i;2FO?
p:act	RLDK@a
p:acta	@DCL;k
p:acte	?BaG>S
p:action	?T:W9e
p:activa	H^=NNY
p:actual	Zf5<BN
p:ad	IBbB?F
p:ada	;InKJ8
p:add	aI=KSN
p:addebiteremo	DGGZb8
p:addebito	CQEO*e
p:added	W:9aRK
p:additional	aTGMJ?
p:addres	<?U>Ic
p:adjust	<E9JVe
p:admin	c=HLCG
p:administration	CELMJa
p:admission	PH3I'k
p:adre	6F?K^I
p:adult	Q>e>0C
p:advance	e@A>;P
p:advice	0FAMHv
p:aert	<F<LCm
p:af	Kg]V16
p:affect	:Z@KPc
p:afgegeven	>VeH5A
p:afschrijv	/:Jp09
p:afvalkalender	6E6J8s
p:afvalstoffenheff	AKGNMc
p:ag	JD9H9a
p:again	a2CLaD
p:against	FEZH5Q
p:age	?F4JLl
p:agence	=E>G;l
p:agency	YB^DO;
p:agenda	<D6G[T
p:agent	5FiASI
p:agm	]I2DMM
p:agre	V6VEFO
p:agreement	E0PJaL
p:agriturismo	FG=Kg;
p:ahead	(;@TpL
p:ahorro	6^XH?U
p:ahoy	CNQK:b
p:ahí	[?<T6]
p:ai	<;c6EV
p:aid	BDbHi.
p:air	VNYM=H
p:aire	KKFMa@
p:aktenzeichen	7JLN@n
p:al	BNPQ2a
p:alarm	,>a=ZD
p:alder	JNWM@V
p:all	CN7@]a
p:alla	PYG@%_
p:alle	GE:Y@e
p:alleen	:?_?g1
p:allegato	gCXG7<
p:allemaal	^J>L<N
p:allen	Z>OH1Z
p:aller	;<5e7N
p:allow	Z=VXX;
p:allowance	:aaKN>
p:almeno	C@Z;6^
p:almost	23ZK<k
p:along	6IXIOU
p:alquiler	;[OIHQ
p:already	:CXO&n
p:als	MSL1[K
p:also	=TP1aL
p:alta	5Bf>7Q
p:alte	WW5>_A
p:alto	;L:D5q
p:altogether	EcGLEI
p:altri	<Y/Y5R
p:altro	-MEn7M
p:alumna	dB7FYF
p:alumno	1;LJ=o
p:am	?JX6_M
p:amende	<EDJLf
p:amount	DLKFGa
p:amparo	CDPMEa
p:amrani	BI>[Dd
p:amt	Y<]B:G
p:an	-[PT1i
p:anbei	8XRH8]
p:anche	)INVPS
p:ancora	mQXH>4
p:andere	QW.h0F
p:anderen	;I>HTY
p:angepasst	ALNNMa
p:angestellt	BN?LWR
p:anil	LNJOCc
p:animal	DLSG:_
p:anke	5AYANa
p:anne	=H@H^O
p:anneli	c9cAR9
p:anni	.3QGLa
p:annika	:ZOGb?
p:anniversary	CIqG86
p:anno	4R]eG?
p:annual	RaSM@I
p:annuale	:CWJ3a
p:annuel	P0c[E<
p:annuelle	MeI88G
p:annulée	<HFMKh
p:annuo	@]<HHa
p:année	-a8SNY
p:another	EXBg3Q
p:anreise	CJ=>iH
p:ans	2Oa5d=
p:answer	VI5EOZ
p:anterior	HQFJ:^
p:antigüedad	JM=NJh
p:antrag	6Ba@SR
p:antwort	9H[DdB
p:anual	T;Hb/L
p:anulada	+G<H=t
p:any	"VESUf
p:anyone	9JTE5b
p:anyth	(jOUe9
p:anzahlung	aC>J?O
p:apartment	NM_MZ=
p:apk	@AQE<c
p:app	XLHc+F
p:appareil	=AJHF]
p:appartement	7G9KMi
p:appeal	ME=F0b
p:appear	TJ9IWZ
p:appli	SC7^'c
p:applianc	SLAN<e
p:applicable	T^>MGH
p:applicant	6GJEV]
p:application	^M@DTI
p:apply	3FSHEh
p:appointment	OF9=3m
p:approach	IM@MGi
p:approv	:A6CTl
p:approvato	a?=J2S
p:apr	XH6HA[
p:apre	<G@Lf?
p:april	D^[=6P
p:aprobó	e?IL?B
p:aprè	B:SKNY
p:apt	@JLLC_
p:aquí	M=6Ai<
p:arbeitsprei	I?P<=Y
p:are	O:QI^H
p:area	CFLJBb
p:aren't	ILaCHQ
p:arequipa	BG?MCj
p:armando	JK7LBm
p:around	:G?HeI
p:arrear	h;/D5I
p:arriv	0aC?Ed
p:arrival	@@76hI
p:arrivato	]DVE?J
p:arrive	W7RV"W
p:arrivé	@Y@G^H
p:arrivée	@DY=aE
p:art	ORBaY>
p:article	JHRF;a
p:artikel	>FdIZA
p:as	LR7BOa
p:ascensor	QY:F?T
p:ash	DNLNFb
p:ask	]DWCY8
p:asked	X=FLUL
p:asks	?NSa7M
p:assess	_BYK9?
p:assessment	j>-DXG
p:assicurazione	XCXD^7
p:assicurazioni	?b:Gd;
p:assistance	8MXBNa
p:assur	8E[IKO
p:assuré	>RbIQ?
p:así	"aTU7c
p:at	MCJGdJ
p:atelier	7F=CMc
p:atención	CFGJ@h
p:atla	=B<Kaa
p:attach	9LCJd[
p:attend	/G'9nO
p:attestation	<GPA=a
p:attiva	_6B[3O
p:attivo	MVbCG@
p:au	:MFFaX
p:auch	J[NZ%R
p:auction	H]:C/a
p:aucun	YPh:W,
p:aucune	7[9RL[
p:auf	[IS?<T
p:aufenthaltserlaubni	<JbHV<
p:auftrag	bCCL=P
p:aufzug	oH<IW2
p:aunt	[@aX6=
p:auparavant	MMgGD9
p:auprè	@JHN^L
p:aura	]MSD^;
p:aus	OPQG1_
p:ausgeglichen	aJ?A9Z
p:ausgestellt	<BnE7=
p:aussi	P>N@VP
p:auswei	@GS>UT
p:auszahlung	'8bG=W
p:authoriz	CI7LFl
p:auto	U[9e;@
p:autodraft	d?HKAF
p:automatic	0qESA8
p:automatically	VTAd0J
p:automatico	IT_W4<
p:automatique	NS<W[L
p:automatisch	6],eLQ
p:automatische	7e:OIJ
p:automática	2Z3k1K
p:autopay	5i6JBO
p:autr	QI>JaN
p:autumn	G@PJ?_
p:aux	0<PB9j
p:außer	HL=MCk
p:av	3@cI7S
p:available	ZEVK<J
p:ave	]G8K9V
p:avec	"=^W7]
p:avere	FGDJEe
p:avez	ZV&_YB
p:avis	NF9W:h
p:aviso	OQE=NY
p:avoid	4IGMb]
p:avoir	DEFLHi
p:avon	2;L8]e
p:avviso	h.F=)R
p:award	"6aAJg
p:away	P:=3Ig
p:aydın	Z@INKM
p:ayuda	16<EVe
p:az	aFVH7F
p:año	"[JiBM
p:años	&-W6XY
p:aún	HGBNh8
p:b	<ITDdJ
p:baby	:KfIV;
p:back	CY>PQW
p:bad	FC_G4[
p:badge	DWq>18
p:bags	:YM?>_
p:bail	89qL85
p:baja	SHTFd>
p:bajo	1>4^7a
p:bakker	XF@N@N
p:bal	g>>K>B
p:balanc	RACNCd
p:balance	K0QH.h
p:balcony	;ICM]Q
p:bald	ASeQ;<
p:balie	IE_GaC
p:ballot	<J@K[N
p:banca	b=<_6F
p:bancaria	_W;A7O
p:banco	jaQ<"6
p:band	TI:K:_
p:bank	IW;HSV
p:banque	]4;DQY
p:bar	LCI6UV
p:barca	[FaG8F
p:barn	LEeHI?
p:base	O>XAa?
p:basi	;GaDBU
p:basic	9[6JGf
p:basso	?J;FHk
p:basta	FK?H?h
p:batch	GK5I=g
p:bath	HMGO>e
p:bathroom	aKMMV9
p:baumbach	aKGMKD
p:baustelle	=KZFZF
p:bay	PI6L8m
p:baño	<DFNGj
p:be	>KE:aV
p:beach	INFMFc
p:beagle	HBYK?N
p:bean	AI3JUe
p:beat	CJ;LHk
p:beatrix	JM?Ig>
p:because	?UXDVR
p:becom	aJ>H?S
p:bedankt	^>TEOF
p:bedrag	3hN6TS
p:been	HBg7LJ
p:before	cAD7LJ
p:beforehand	;KGaUF
p:begin	^2SMME
p:beginn	?7T2KT
p:begint	CI9bPG
p:begleichen	VC[J_9
p:beglichen	?HVKC]
p:begun	<KNJA[
p:behalten	>Jp2N0
p:behind	eBH>MC
p:bei	T=Z6LQ
p:beim	:>Z=RN
p:being	@BS9YV
p:beitrag	Xa7]I;
p:beitragsnummer	<JKOHh
p:beitragsrechnung	]>7B@T
p:beiträge	NaLNN>
p:bel	<@MBWR
p:belastingen	HICLFa
p:beleg	67EJ>p
p:bell	HLHJ3d
p:bellen	FGOK?a
p:below	W>CBEY
p:ben	^S:FAK
p:bene	@HWA7X
p:beneficiary	@M8NKm
p:benefit	C94CGw
p:bent	_O".lD
p:berechnen	l;:E^4
p:bereit	6H5@8t
p:berth	SC0W5o
p:bescheid	a_4C78
p:besoin	dD<B6V
p:best	aICK>O
p:beste	<PG@WX
p:besteht	<?aU5Z
p:besteld	OI=I8k
p:bestellt	a@3ITH
p:bestätigen	@ICE@h
p:betaald	a=]IX:
p:betaaldatum	3EV<^M
p:betaalt	ea:=&?
p:betal	C[XDcF
p:betalen	h5+1*^
p:betrag	IL<<XX
p:betreft	MD4B;m
p:betreibung	@FjJT5
p:betrieb	iA<HM=
p:betriebskosten	ENALFf
p:betriebskostenabrechnung	=IFKIh
p:beträge	?_EKGN
p:beträgt	f[A=5>
p:better	@JSF=d
p:between	:UA7Me
p:beur	>7ILIj
p:beurt	:R@He@
p:bewoner	=C;JS[
p:bezahlen	e@BJV>
p:bezahlt	AK.=]]
p:bezoek	^KYB8J
p:biblioteca	?D=KFk
p:bibliotheek	ED;I:i
p:bic	CEINKc
p:bicycle	<_ZL@E
p:bien	H4P=Pa
p:bij	GVC1iC
p:bijdrage	Kl5A<H
p:bijna	G<U9gA
p:bike	LFcBa8
p:bill	jV-I<I
p:bin	5VAK;h
p:binnen	6LW5Bc
p:bins	LJ;K:f
p:birch	EAENHf
p:bird	9HAGcF
p:birth	7HPJaQ
p:birthday	;IPIZH
p:bis	GR?OK[
p:biscuit	H:B?][
p:bisher	]]59QJ
p:bist	EH^H_5
p:bit	MaSH4O
p:bite	p4JNK6
p:bitte	NH8CLa
p:bitten	3U?];e
p:bl	CJMOKb
p:bleibt	IE=X+f
p:blijft	EKWY0K
p:blijven	4K[T0Z
p:block	PD@JTY
p:blood	*?=F[^
p:blue	NDmJ6:
p:board	hN"FFK
p:boat	CIULbB
p:bodega	@H>a<_
p:body	@LKRJe
p:boek	_A:KYG
p:boete	RH6>bM
p:boiler	E=aDg5
p:bois	?[LMIR
p:boleta	Z41=O]
p:bolletta	5d+@<j
p:bollettino	i=M^0<
p:bollino	@=RJ]G
p:bon	[DHB5S
p:bond	O8BMT]
p:bonifico	^5V>DA
p:bonjour	T,PMVM
p:bonne	BG7D5s
p:bono	0Ac>EG
p:bonu	2A?EXm
p:book	NH2;_V
p:boot	<MCNBm
p:booth	ZNDM>V
p:borgo	CIOJ9e
p:born	<E9ITa
p:borrow	fL@L:B
p:borrower	SJ>M]B
p:bosco	4<nL;>
p:bote	?@h?:B
p:both	]b=IK=
p:bought	O:v;+0
p:bovengenoemde	HEEIIa
p:bowl	RGVGb9
p:box	CPJdGP
p:boxe	;HUE<_
p:boy	aHDL]:
p:boîte	8W_>SJ
p:bramble	LF^@Y8
p:branch	)BPcTU
p:brandstetter	kJ>D:8
p:brandt	DBRF3e
p:brauchen	.ELeRK
p:bravo	=?^KAY
p:break	h?DX.>
p:breakdown	6aCMK_
p:breakfast	>I>WUZ
p:brest	LLCLGb
p:bridge	g?7KC?
p:brief	29O9ZW
p:bring	9UF@lD
p:broadband	?>BR_S
p:broken	S?@L9a
p:brother	gC>H6G
p:brought	RCRE5U
p:bruno	bMFLGE
p:brut	(>eJdF
p:bruto	66dLBJ
p:brutto	b?DICG
p:buchen	DaaM>A
p:buchung	BD?J_G
p:budget	W]7Ja<
p:bueno	:C[J^E
p:build	@DbKDH
p:buiten	EA_K<Q
p:bulletin	UA^9MF
p:bundle	BN^Ma3
p:burial	iEOK>4
p:burn	9GaL4Z
p:bursary	%CUG<x
p:bus	STWa*I
p:but	w9=JK6
p:buy	;B%ARx
p:buyer	/a>J<k
p:bv	=I9MGo
p:c	2HVHRU
p:c'est	XKT?0_
p:ca	=AU@E_
p:cabin	^MAK>P
p:cabinet	F@>H@g
p:cable	GK:J@h
p:cada	L;OB=a
p:cadeau	P8YAKQ
p:caduca	>K_6>X
p:caduff	JM@LLb
p:caffè	[KWBV=
p:caisse	7]8H;Y
p:caja	&aIOTW
p:cake	HIAHBe
p:caldaia	/Xa54Y
p:caldera	8KSCGZ
p:calendar	6^CZ<X
p:calendario	:Z<AbA
p:call	VZbSE7
p:calle	.7W;(l
p:callum	4ISH^M
p:cambio	a?9EZ<
p:came	F5f?=P
p:camera	;G<C6q
p:camp	j>LB_4
p:campo	^E>F[B
p:can	RQZN6Q
p:can't	I>P9ZR
p:canada	>KaL@M
p:cancel	:aTf=B
p:cancell	AD3P)v
p:cancellation	:]a]<B
p:canone	Uma<%3
p:cantidad	O9Z86Y
p:cantine	gLIMGA
p:cap	?J@M_N
p:capital	BnTR+9
p:cara	DL=LUY
p:caravan	XMLM@Y
p:card	L;lY8C
p:care	KC@AXZ
p:carer	?LbLa9
p:carga	6BHe7S
p:cargo	6gNt":
p:cari	@B:H_O
p:carico	fM@C6U
p:carnaval	:J_M@P
p:caro	GL?USX
p:carol	AG3Eaf
p:carpet	>L<ITd
p:carri	+aMTb6
p:carrowbeg	@HPKUR
p:carry	]8YTS:
p:carta	4P[ETQ
p:carte	NOt7E3
p:cas	?DZI@U
p:casa	=9JW^H
p:case	34AM*}
p:casella	?ESMDd
p:cash	X;B=<a
p:cashier	=K@I1r
p:caso	UZ,9QS
p:cassa	0>7F>x
p:castle	HLBNGe
p:caught	TM^L@D
p:cave	=K<E@l
p:cd	@><GZU
p:ce	?GXODU
p:cedolino	;EDNFm
p:cello	7JYMaB
p:cent	PUbS/D
p:center	JN>LIh
p:central	Q_VG7E
p:centro	7>L?RX
p:certifi	^K;M@a
p:certificado	?C]GZH
p:certificat	a?O?([
p:certificate	"C[>Mb
p:certificato	=FOGVS
p:certify	GKBNEf
p:cette	#d.UXK
p:cfa	aKBI@M
p:chair	I;@L7e
p:chambre	Z<X>FL
p:chang	GQ.qKN
p:change	F6^5<Y
p:chapel	ANGOEc
p:chaque	>DMVMX
p:charg	KaOK8J
p:charge	sG1IDG
p:chat	HLV[@J
p:check	LQR8UL
p:chemin	KLGLAg
p:chequ	>KJLJ_
p:cheque	ed68T-
p:cher	a<]JGE
p:chez	1QOOQR
p:chf	dgGQ36
p:chi	HMa4_:
p:chiara	BMWK^>
p:chiedere	TEXCc5
p:chien	9=aAZD
p:chiesto	>KG@<e
p:child	eB?:d4
p:children	8IDHZ[
p:chimney	KHhLB8
p:chip	=AbJ;G
p:chiusa	:MGI9e
p:chiuso	6KCAZQ
p:chiusura	EI<K3r
p:choir	hGHNH;
p:choos	PfQKH@
p:choose	7H?4e]
p:chose	YUGL<J
p:chosen	5hBJ:V
p:christma	aAEEGP
p:church	fFLA,J
p:chèqu	tHLON,
p:chèque	N7D4Ka
p:chère	PBaUQ?
p:ci	7CRbKP
p:ciao	,.d0TL
p:ciclo	GWSM]>
p:cierre	@:cH:C
p:cimitero	@LAH:k
p:cine	<I7[:a
p:cinq	JBUB;]
p:circolazione	E?JLAe
p:circular	NL;L]K
p:circulation	CK2M@u
p:cita	3;K=eF
p:citation	aHDH@M
p:city	HI8JAg
p:ck	ALMONc
p:claim	"OJ=_x
p:claimant	OH9IQY
p:clarinette	ZECL=O
p:clas	A7a;c<
p:clase	RB:JCe
p:classe	5?1GQ]
p:classic	:ZST;S
p:clause	IOW[@N
p:clean	:X/BPf
p:cleaner	@aJLVE
p:clear	fKH:FA
p:clearance	aKOL?G
p:clerk	<NCLbM
p:client	WCH7B[
p:cliente	BXK;E[
p:clienti	A?THOR
p:clinic	1A7BgG
p:clinique	UKBK>[
p:clos	:;IOX[
p:close	bNOB'M
p:club	a;7LLR
p:clínica	BGBNJj
p:cm	8D6HPl
p:cn	ENMONa
p:co	FKaF)Z
p:coach	K9RCg>
p:coast	DLENIg
p:coat	GI9K6q
p:cobertura	_T[81A
p:cobra	QG=Z=Z
p:cobranza	]8@K<P
p:cobro	a8@OR@
p:coche	ZD2M;Y
p:code	8I5U8w
p:codice	]K<H>U
p:coffee	<G8J,w
p:col	@LNE@_
p:colaboradora	;IKKGc
p:cold	]J<Oa=
p:cole	=T>LAf
p:coli	<J5=Y^
p:collect	AbEXAR
p:collection	_M3@FC
p:college	>H[D4Z
p:collège	LL@JbA
p:com	]B1GZF
p:come	dU"UOM
p:comedor	X+4A:a
p:comincia	=LU@a>
p:coming	=Y^R@P
p:commande	KG6H<d
p:comme	96?XIl
p:commenc	:M]ISM
p:commencement	8HaCBF
p:comment	6ET=bM
p:commission	8CQIVa
p:committee	XH<JaL
p:common	3fbKF9
p:communication	IM<NIh
p:community	GNAN@e
p:como	PZFT]=
p:company	2AU?Nd
p:compensation	1@:LBv
p:complaint	7MANCl
p:complet	,AfC:Z
p:complete	GDaG<I
p:completion	aaaJ>7
p:completo	;IANGl
p:complémentaire	,aVLJf
p:compra	+@X@OS
p:compresa	SWYFS<
p:compreso	Wa:<GL
p:compri	[G+OSV
p:compte	ACVQ<a
p:compter	<ATW[F
p:comptoir	DFDCm8
p:comune	a3EBNR
p:comunicamo	3HKLFk
p:comunidad	f8H?ZC
p:con	BK<UaN
p:concepto	U35HB^
p:concern	7N9M9q
p:concerne	AGcNG@
p:concert	GIY9EV
p:concession	bHTCF>
p:condicion	^RAC;S
p:condition	@DZG6X
p:condizioni	AA;aLX
p:condominio	]I=H3a
p:conduttore	EHYJ=S
p:conero	j?0J<@
p:confidentiality	JN?NHd
p:confirm	%8ZCId
p:confirmation	?I5JZX
p:congratulation	6I@JMo
p:congé	GSaG@E
p:conseil	KMINAa
p:consent	GJ_F>R
p:consideración	BDaF7P
p:consommation	DLFhF3
p:consulta	;DNDk3
p:consumo	_G4FEO
p:contact	M@QCi6
p:contant	cJ?H3J
p:continu	JW>HDZ
p:continue	:N=XR[
p:continuent	=gGK4E
p:conto	,X0;Zi
p:contract	a2PX;I
p:contraente	aHOWAB
p:contrario	LGKHk5
p:contrassegno	:WOXA]
p:contrat	=HHbDY
p:contrato	D3MWMY
p:contratto	L[GR?R
p:contre	a_RB@;
p:contributie	dIK=9L
p:contribution	ReFM+K
p:controllo	?:_=c;
p:contrôle	>B^C._
p:cook	KO>NFf
p:coopérative	aJ=@<T
p:copertura	@GUL?Y
p:copi	fIa=N6
p:copia	iB3E9G
p:copie	-^?JFe
p:copier	KMjML6
p:copper	CL_D?W
p:copre	>WC@=a
p:copropriété	]A5JaR
p:copy	BEMF-j
p:cordial	JMDMId
p:corn	aI7E2Y
p:corner	MY3I9a
p:corona	[<IKg5
p:corporation	ELANMe
p:corre	@B9G:j
p:correo	2UQSRK
p:corresponde	JUHDe4
p:corriente	[_>B_4
p:corso	(TKKMc
p:corte	aD:G@O
p:cosa	1]V<]C
p:cost	tY,V=6
p:costo	Z>PYV>
p:costume	rFFI@0
p:cotisation	vX1@H8
p:could	a;LL4M
p:couldn't	gBNHH<
p:council	aNFS;K
p:count	IG0EaO
p:counter	f?9Z?>
p:country	;MCASe
p:county	IC4FaQ
p:coupon	a@&W6k
p:coupée	WA?ETJ
p:cour	VObUM8
p:courrier	GDk;R8
p:course	[7=>ZE
p:court	ZE>N?X
p:cover	MXaP/H
p:coverage	KAmE<6
p:coûte	_]?J?:
p:cpr	8=mA7<
p:cr	%6:I2~
p:crat	6cELa?
p:credit	TDLE"^
p:creditnota	HMJOHd
p:credito	*8Q@5u
p:creek	>JAM]N
p:cres	<GFOKk
p:crew	9^@NET
p:cros	:DNJP]
p:cross	S@4JO]
p:crown	^?QFNA
p:cs	>JDM?m
p:ct	:BDOHi
p:cualquier	VCBJ?S
p:cuatro	JD>BSZ
p:cucina	:EF=Wa
p:cumple	IYYKD?
p:cuota	m]9]"0
p:current	ANKAIa
p:currently	@FaHXD
p:curso	LEZI=V
p:curti	EMANLb
p:custom	II@H=b
p:customer	a=3DF_
p:cut	_?;E.d
p:cycle	<RXMFX
p:código	]B88_C
p:cómo	W?Z>=P
p:cœur	HH>M>k
p:d	C1]?@Z
p:d'acier	?WGJFZ
p:d'eau	DG9K9o
p:d'effet	AGd?EI
p:d'habitation	a??LFL
p:d'hiver	XJ9aTG
p:d'ici	;BG>Ef
p:d'identità	:>hFV?
p:d'octobre	CELLJb
p:d'un	G2G:W^
p:d'une	DFC?Ki
p:d'échéance	>F<LLh
p:d'être	<gES0B
p:da	HY9WaC
p:daan	a>GJ:N
p:daar	9[A_4V
p:daarna	4LLPaO
p:dafür	CI3c;c
p:dag	B>BLgD
p:dagen	%+V6aY
p:dagteken	@LYKAR
p:dal	Q:aJIF
p:dalla	W:I;C]
p:damit	ZbJZ;?
p:dan	E=6JMh
p:danach	IMY:CY
p:dance	cL?KW?
p:daniel	DaTL4O
p:dank	4LJ?]O
p:danke	P<MB0g
p:dann	Va=Y+N
p:dans	G>NMYO
p:dass	53KJU^
p:dat	FaYQ[5
p:data	',QARx
p:date	fNECMC
p:dated	6CBF:y
p:dati	9a;LGZ
p:datum	g+<=MD
p:daughter	XIRL8Y
p:davide	8E]GCN
p:day	[@2CO_
p:days	N0YMOM
p:de	IPN@SV
p:deadline	7G=MHo
p:dear	6HFFXh
p:death	EGEMKb
p:debe	p686&P
p:deberá	CE]aa0
p:debit	"~GIH3
p:debt	hA<AS9
p:dec	K;=E;a
p:december	_i79(H
p:decid	FLJL>a
p:declin	eHBC:P
p:decorrenza	0:sAQ9
p:deduct	HV7J?^
p:defunto	^DIH@I
p:dei	?759qB
p:dein	1X1Y;d
p:deine	=_KA5b
p:deinen	bADLGK
p:dejarlo	9C.m>9
p:dekk	?GaB<P
p:del	^<I7VR
p:delay	<JAL=m
p:delen	PH=CTP
p:delight	:KFJHf
p:delinquent	EHHM@e
p:deliver	B<H:Bf
p:delivery	M=3?O_
p:della	V9NB;^
p:delle	Q,/;a_
p:dello	M=<C>c
p:delphine	DJ[K>L
p:dem	QYN9GS
p:demand	pE>LC5
p:demande	<?FC4i
p:demandé	?CYAQQ
p:demeure	fHZ?A<
p:denise	BI9MX_
p:dent	:aIOMT
p:dental	XDQF5V
p:dentro	T@9A3g
p:deposit	i5F@FH
p:depot	MK9JVX
p:depui	X;K5KZ
p:depósito	5>9I?p
p:der	==BLaY
p:derecho	8<=LAl
p:dermot	@KFNh=
p:dernier	aPZS(>
p:dernière	9_nF<5
p:derrama	[W0B'L
p:derung	HLGOHd
p:des	J4F<aX
p:description	&=DLE{
p:descuento	iDFI?;
p:desde	UDPD,]
p:deshalb	V7<HaK
p:deshkar	YM@MCR
p:desk	L:MY^G
p:despué	:WQCXJ
p:dessu	XIC<YN
p:destino	:EbJ5R
p:detail	+BIFNl
p:dettaglio	DHBOKg
p:deuda	WA=C>U
p:deux	I2R?ZS
p:deuxième	hI3;8V
p:devant	@_NNAJ
p:deve	3E_=2a
p:development	ZMCH>R
p:devez	^I8D?[
p:devi	OB:CYS
p:devolución	-37F/{
p:devolver	@C?^7]
p:devuelto	S>A@@_
p:deze	d62;aF
p:dezember	Z^3B1K
p:dhr	V>UF=L
p:diallo	CG6MCr
p:dice	^O3>>R
p:dicembre	j26>1L
p:dich	LSP[>G
p:dicht	CL8MDl
p:diciembre	jMI01G
p:did	ZDSE=L
p:die	GSJ9^P
p:dieci	9[>QXL
p:dienst	?BTG?Y
p:dienstag	9G2Ci@
p:dies	8I;G<m
p:diese	2E4Dba
p:dieser	IKOP?Y
p:diez	Y?1B4d
p:difference	Le=IAC
p:different	6G=Ue:
p:diffida	]J=IDR
p:digital	YHJL>]
p:dinero	XC:a-_
p:dinner	7?^:4g
p:dir	T4[@PI
p:dire	8X]V;F
p:direct	3oDKDM
p:directly	6LHNCl
p:director	,C;IZp
p:diritto	QCH<g8
p:discharg	e@EOLH
p:disclosure	DLBLHf
p:discount	<CaMHS
p:discretionary	WD@OMQ
p:disfrutar	HGBNh8
p:disponible	QGHE:]
p:distribution	:KNNLb
p:district	FH?GZU
p:dit	QO)NOZ
p:dite	;J8mU0
p:dividend	"<=J]y
p:division	CMJONb
p:dix	=WSFVL
p:dlamini	HKBNCh
p:do	GN<OXX
p:dob	<B_G2R
p:doc	OF@KCX
p:doce	BGX?Aa
p:dock	>K:D]S
p:doctor	RG4CVV
p:document	H=_CRH
p:documento	N>Y=ZA
p:doe	>PIHPX
p:doen	(a%[Ga
p:does	T[P3IR
p:doesn't	iC=Da.
p:doet	]EaAW;
p:dog	[SX:1J
p:doing	1K6Xaa
p:doit	AF3EU[
p:dollar	C>aD2R
p:dom	DJ=K<n
p:domain	V3[41L
p:domicile	>F3CfT
p:domiciliación	TbM=7E
p:domiciliër	_U9[?=
p:dominio	7>P^@F
p:don	Z4?8T^
p:don't	][M[2J
p:donc	CPW5NX
p:donderdag	>D@C;m
p:done	SLS3QI
p:door	LR5TVP
p:dopo	<<DA]_
p:dos	>CQ3R[
p:dose	,9/FOt
p:dossier	I-7=Yd
p:dott	.:cB;a
p:double	MEV=]D
p:douze	6=aP5U
p:dove	<^QKBJ
p:dovuto	e>BH;T
p:down	W7BQ&^
p:dozen	AL9LIk
p:dr	43M<Za
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	C@7G0n
p:drei	W/UCa?
p:drie	YN]B6H
p:drive	7GCEgI
p:driver	I@aGLP
p:droit	BAe]2@
p:drop	ZA3F:[
p:dropp	BE9LZd
p:drying	FJFNIc
p:ds	JLFNAe
p:du	<S[@]F
p:dublin	ENGM7k
p:dues	V?;EVM
p:duración	-IqL49
p:durata	/;XH5X
p:durch	5C=YdR
p:during	XYRJ9L
p:durée	7;lMR9
p:dus	QWT16a
p:duty	eA?G3E
p:dwayne	CJhMF:
p:dès	6@DCkD
p:débit	MF=JUU
p:débiteur	0CENJq
p:début	2DaIMG
p:décembre	a.5@QP
p:décompte	=?8FY_
p:déjà	J=K?Ca
p:délai	@H0ATd
p:délivrée	;LvJH,
p:démarche	@VBF8b
p:déménagez	>K9^;X
p:départ	;KZ>a?
p:dépôt	NA@D4g
p:día	:Y7D)s
p:días	b4Z9HD
p:dû	l=0>5M
p:e	MUW=SG
p:each	]?VY<G
p:early	VBUF/S
p:earn	6>_DYF
p:earning	<IDNGj
p:east	7I:LNr
p:easter	5G;GOo
p:easy	LH0IZQ
p:eat	9M[L;Z
p:eb	EMPM>Y
p:edie	HOHOHc
p:edificio	D@GF]O
p:een	0GMTWW
p:eens	4I95hN
p:eerder	EISJ6d
p:eerste	R(K/"h
p:efecto	IY~F0#
p:effect	8CJH=n
p:effective	@5n9.F
p:effetto	GGgLM:
p:eggs	EJCK;d
p:egregio	;JNHaQ
p:eigen	Gh.GCM
p:eigenaar	1IoKH5
p:eigenanteil	n?[GD/
p:eight	[GXJ:H
p:einddatum	;:6a>b
p:einde	=]5DaD
p:eindigt	?>]P7Q
p:eine	?@W/Dd
p:einem	B?PL?c
p:einen	(Xh0Y<
p:einer	8F';eQ
p:einfach	aO=S:L
p:eingang	P;TB<T
p:eingegangen	]C?A6Z
p:einladung	HLYHa>
p:einmal	XSWX6B
p:einschließlich	;Z<=]M
p:einstellgebühr	[a?>;/
p:eintritt	CN?MFd
p:einwendungen	FFDJDc
p:einzuzahlen	?JZGZC
p:ejercicio	K=hI;>
p:election	ID?Ig<
p:electric	,FVIFm
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FMb
p:elektro	iAZJ@6
p:eleven	9FdETI
p:eligible	6LLMGk
p:elke	CHh;>H
p:ella	AJXM^@
p:elle	8<dJOB
p:elm	WK;N=^
p:else	LCR>ZP
p:eltern	ZBM5FT
p:elternabend	<E=GdA
p:email	.CDG]a
p:emergency	UJ:M>e
p:emessa	2CUK@a
p:emil	^<^@7C
p:emisión	eECJ<C
p:emitida	U=9FAd
p:employ	WK7MPX
p:employee	4F#J@~
p:employer	.;R?cY
p:employment	,D:CZr
p:empresa	?DAKXU
p:empty	YJ8C?c
p:en	=MDKaW
p:encargo	^C@J>Q
p:enclos	]7&BQa
p:encore	i7S>Y6
p:end	OMaJ?E
p:ende	1H7Z_S
p:ended	:JPFS_
p:endet	8DTRPL
p:ending	,uS>U@
p:ends	R.RTPK
p:energia	iB3G]4
p:energie	GHDMHa
p:energy	6RbC4W
p:enero	[gW,(;
p:enfant	F@NI:g
p:engineer	La4IVE
p:enjoy	=^=HJ^
p:enough	:I0lV;
p:enroll	c?FK@J
p:ensuite	AH5a?Q
p:enter	VDZ?EI
p:entonc	HC>DT]
p:entrada	[GbKW0
p:entre	>9@9Ho
p:entretien	Ra7Fa:
p:entri	XK;aQ5
p:entrichten	aG;?[D
p:entré	JDbEW;
p:entrée	7JcE7L
p:equipment	4aa8bB
p:equipo	@DCL?j
p:er	Z6ALZP
p:era	R<@<*p
p:ergibt	U:AFD_
p:erhalten	B5JL?d
p:erheben	8D8DRi
p:erinnerung	G4(X.t
p:erneuert	?LWY5N
p:erreur	SLR>.U
p:erst	aD>I8P
p:erstattung	8IDJGi
p:erste	^ORB/S
p:ersten	aU[B/K
p:erteilen	DGLKKa
p:erteilt	iNaF:3
p:es	7DMA@k
p:esa	?iCKG<
p:escrito	ACU@g8
p:esito	W=e@8@
p:eso	<@UICb
p:espera	aC4?l/
p:esposito	UJCM<a
p:essensgeld	bPDLL@
p:essere	EL8I3n
p:esta	-a]>IJ
p:estado	COeBEP
p:estimada	;AZAaN
p:estimado	5:aB1e
p:estimat	n@4Ia4
p:estimate	TD3K:d
p:estratto	@GKKCe
p:está	QWVQ%O
p:están	5B;?Xh
p:et	G;dS:K
p:etwa	VE91XL
p:eu	[A9B:Z
p:euch	IHTW@T
p:euer	dI_H?6
p:eur	pa"CC=
p:euro	{[/MA7
p:europa	CIfEED
p:even	S=U3OQ
p:event	6LELCd
p:ever	FKDW>a
p:every	0;6Ya_
p:everybody	6I@M_T
p:everyone	0GW_<W
p:everyth	LD@HN^
p:examen	dDWK^/
p:examination	nF4J1?
p:example	+EYR%W
p:exces	J=ZJ;V
p:exchange	YL;KRI
p:exemption	>LaMWC
p:exigible	i97DSC
p:exp	>HZL=M
p:expect	5H>Aw+
p:expedición	3>lG87
p:expediente	>a@LDD
p:expens	,f<JDU
p:expensa	g<>KFB
p:expir	[4i=<=
p:expire	-Y^XY7
p:expiry	P4kC-8
p:extend	"=kU&O
p:extension	eB9DU@
p:extra	]N:<1X
p:extract	GMeMJD
p:eyes	7[;HRX
p:f	SI[;:P
p:fa	5SORSM
p:face	<ImMK4
p:factur	VJ8NFR
p:factura	WP2=)c
p:facture	mO8D7E
p:facturé	VF=HGX
p:factuur	U@Z@?O
p:factuurdatum	c<QC:A
p:fahrzeug	>CYI<Q
p:fail	OKVId8
p:fair	>M<_IW
p:fais	PBK@aE
p:fait	7;PLTT
p:faktura	Q75B3[
p:falegnameria	cGU?DC
p:fall	_5@?IR
p:fallen	EPUL=Z
p:falta	dH5;RG
p:faltan	aGBAUB
p:fam	0BgA6E
p:famiglia	9WE?1j
p:famili	aG-HTO
p:familia	LWTK?Q
p:familiar	[FaKH>
p:familie	^8QR"O
p:famille	5GMPB]
p:family	V0Y9^?
p:far	aJHD8R
p:fare	D9RKSW
p:farm	MCaJ3H
p:farmacia	DJAL?g
p:faro	CGBNEj
p:fase	>J8L@m
p:fast	NTU@EQ
p:fattura	a&57Aa
p:fatture	7G8KCr
p:faveur	BK;>:e
p:favor	N46A1m
p:favore	_98?2O
p:fd	?NZNLL
p:feb	XZ;H=I
p:febbraio	Q:2[GV
p:febrero	[ZPO=<
p:februar	ZWFP:K
p:februari	US1c/I
p:february	68?_>o
p:fecha	aESB=G
p:federal	aFCMJD
p:fee	dZOFE=
p:feeling	:IC]b<
p:fees	d^6>)F
p:feet	@K@Lf>
p:fehlen	L?<A]T
p:fehlt	lF<D;=
p:fell	XH:KLS
p:fellside	BDNN?f
p:femi	@JGN6m
p:fence	T@XG9K
p:fenland	C>FM>l
p:fenna	J:cAQG
p:ferien	EMDI<h
p:ferme	IS>NXL
p:fermeture	BF9E9l
p:fermo	>W>CNU
p:fermé	MN@OcB
p:ferrand	@HAC=g
p:ferrante	JMAN?m
p:ferrari	>JFMEi
p:ferreira	GJLI=^
p:ferri	l:AI?7
p:ferry	TJ_JB>
p:fest	L<YG>V
p:feste	>KJG:h
p:festgesetzt	s<;K;<
p:fetch	Xa>LY;
p:few	19BERi
p:fiat	FFBN?m
p:fibra	IY?Z9T
p:fibre	NFJGAa
p:fiche	BIEMDd
p:field	RE6?[L
p:fiesta	AK@FDg
p:fila	23X7&l
p:file	QVCT:T
p:filed	;KDD^a
p:filing	XL9MKb
p:fill	Le0V,W
p:film	Kc[F;>
p:fin	K4XNVF
p:final	7YC@Nc
p:finale	BKSL:Y
p:finance	e>BL=?
p:finanzamt	/C5<iV
p:finca	4R8J^a
p:finch	4^HK<]
p:find	[II@>V
p:findet	4D,?Mk
p:fine	]>3M]E
p:finger	QaYZF9
p:finish	H]R?IN
p:fino	4WQM>]
p:finocchi	DY7L>W
p:fire	'9^BWK
p:firma	5W]ZAP
p:first	]O8>EY
p:fiscale	TA=KDa
p:fish	?GaH9Y
p:fisioterapia	4@7@Rd
p:fitnes	=KfD>I
p:fitt	1BO<=l
p:five	_=aA%B
p:fix	1Df9BG
p:fixe	CHOY<a
p:fixed	U9rLI)
p:flat	_HY3S>
p:fleur	ELAELc
p:flexible	7J3GfH
p:flight	MD5EHf
p:flood	@@LG6l
p:floor	;AGJIi
p:flower	NMFGaB
p:flown	aGcK=9
p:flue	YK;NGW
p:foglio	CHJFCc
p:fois	n./@[B
p:follow	]1FNEY
p:foncière	pCKNJ1
p:fond	cJ6@]B
p:fondo	I_:F[D
p:food	8BZF_D
p:for	WP<PNQ
p:forfait	GT]c0<
p:form	DT:Oq8
p:forma	CkID=A
p:formula	>A5TGh
p:formulario	<IU>VT
p:formule	.cX3/X
p:fort	aE7]>M
p:fortnight	aHaIW1
p:forward	K^EJ^<
p:found	BEaJ7P
p:four	V<ZBFL
p:fr	RN7RdE
p:frai	f0RP2I
p:frau	;MT=Ma
p:free	?K0ACu
p:freeze	P:?F;d
p:freezer	BJDM=f
p:frei	IY@MHa
p:freitag	7J?IW[
p:fri	?@/@aK
p:friday	FP?BP_
p:fridge	0EPG_I
p:friend	S;SC'X
p:from	?MUHNX
p:frozen	]NJJ=J
p:ft	a@THO:
p:fue	VJaVD?
p:fuel	NZ<LDY
p:full	N6eOO?
p:fully	2JD?Zo
p:fumi	;=aDg7
p:fund	aSNE<E
p:funeral	dLLI@?
p:fuori	<HMI9c
p:furniture	AFDMHg
p:further	2DLSYZ
p:fx	DI9NAn
p:fz	@HYKHQ
p:fähre	?L?I=i
p:fällig	K87>UW
p:fälligkeit	N;8b9N
p:fälligkeiten	dhBL@'
p:fällt	ILAMGd
p:février	Va@Ia4
p:fête	C@U?WK
p:fünf	=D]D8X
p:fürs	2EXATa
p:g	JUQ@(V
p:g'day	>JBKYZ
p:gaan	[26aNL
p:gaat	TZOZG?
p:galette	7;<ELg
p:ganz	=FUE[E
p:ganze	>CSW:X
p:gar	?I6]<a
p:garage	aMEK4Q
p:garanti	?X]HX>
p:garantie	=;q40J
p:garantía	?>XCCS
p:garanzia	7D*BSe
p:garde	EGSF>^
p:garden	BSD>aW
p:gare	Q]9M5L
p:gasto	a?GD?O
p:gate	DP^=ZB
p:gb	@QU3?[
p:ge	?FbE*_
p:geachte	T3N?GY
p:geb	<BPI9a
p:geben	=WQ[3P
p:gebi	KN_N=F
p:geboren	9FSJ7c
p:gebühr	W3[Q6T
p:gedaan	EM6J9o
p:gedacht	AI?H>j
p:geehrte	CROD7a
p:geel	EJAI5m
p:geen	D6D_NU
p:gegen	:H;AZa
p:geht	6a'[j6
p:gekauft	?DhIA:
p:gekocht	JGbKCA
p:gekregen	OfM>a6
p:gekündigt	4@cM/H
p:geld	1:BXR[
p:geldt	]?QJ>S
p:geleverd	7>XIZY
p:gelijke	LaAE;I
p:gemachtigd	9iGNI8
p:gemeente	?BUC-j
p:gemeentelijke	FJGNId
p:gemeinde	6D8JcI
p:gender	GJJN?g
p:general	:BCFaJ
p:genitori	B;/GdE
p:gennaio	W_SFK;
p:gentile	:GY8Hb
p:genügt	HFZE7X
p:geprüft	E8UE]=
p:geraghty	ILFNLd
p:gerlinde	7cJK:D
p:gerät	DLFJ?d
p:gesamt	PO9>*[
p:geschlossen	?B>X_H
p:geschrieben	JHaD@E
p:gesine	[VKW-J
p:gesloten	CIaF;Y
p:gesperrt	=<?J3n
p:gestorneerd	<;=KDn
p:get	/3KO"v
p:gets	bD1DSH
p:gett	5C^GJQ
p:geven	;EUXd4
p:geweest	CKYa>E
p:gewesen	7BaICa
p:gewohnt	:GF<Eb
p:gewoon	@Z2_UE
p:gezahlt	J9BEMa
p:gezin	3?I?Xb
p:gh	?HYMBZ
p:gialla	?J=a7W
p:gibt	,AZ19m
p:gift	+9gU2L
p:gilt	.WNO^K
p:gimnasio	?UNICS
p:ging	>J??;l
p:giorni	31W1RX
p:giorno	]:XX1E
p:giovedì	A@a@OS
p:giro	^EDLa=
p:giulia	?>EJ]I
p:give	X>KOAR
p:given	X7V:W=
p:giving	"b:ARd
p:già	_M49d;
p:glas	?HaM;H
p:glass	GM:GHb
p:gli	;;K5Eh
p:gm	KLIOIb
p:gmbh	8C2H:{
p:go	^L4TLO
p:godelieve	aF4D_?
p:goed	5La?9]
p:goedgekeurd	EKhJ>=
p:goes	K^;MXF
p:goff	NIFM;a
p:going	*;bZ)V
p:gold	=a+Z;b
p:gone	MV.W(d
p:good	DEd;HM
p:goodbye	;L9MBm
p:got	8ADOY]
p:gouden	GLFNAc
p:gov	=JCI:h
p:govern	>LGNIi
p:grab	=Ji?:@
p:grace	RKY[;:
p:gracia	U0a2NJ
p:grado	FL?NFg
p:grand	BG7Y9e
p:grant	9?NE1k
p:grati	?W0CSb
p:gratuit	6>RjV7
p:gratuita	-C2bXN
p:grazie	d7<@aA
p:green	<<jB;D
p:groene	>F<J7m
p:groep	MI>LRX
p:gros	9AbK:W
p:ground	XF9HQN
p:group	Z@9LWK
p:grove	SH<N7d
p:grundschule	EK9JaR
p:grundsteuer	S^GKK2
p:grupo	6B9H2v
p:grüezi	IMdMJ?
p:gsm	AKHMLe
p:gst	]T?G4W
p:guarante	<GcLW<
p:guarantee	@J^IYB
p:guest	4F6JiA
p:gunsten	V0/B<X
p:guten	5QJG:c
p:guthaben	"O^;[g
p:gutschein	+CZ4^A
p:gutter	@=:IXa
p:gv	LMmML/
p:gwen	+@PIT]
p:générale	>K<CaQ
p:gérard	LMbNL@
p:gîte	bHIMm/
p:gültig	H;iZ37
p:h	BBL4Nc
p:ha	DN72Mi
p:haar	3@SZNP
p:hab	YI^A:A
p:haben	XKDD"a
p:habitant	LNSN>[
p:habitation	<EQUBT
p:hace	:O7K6h
p:hacer	3C2XYW
p:had	kIaT<.
p:haga	6BQLHa
p:haggi	<KDGKg
p:hai	<YGc/F
p:hal	GK=M<l
p:halbjahr	9HaOc8
p:halbzeit	FLFKaC
p:hale	_J>M<P
p:half	v93B9M
p:hall	J?QMeB
p:hallo	h2Z25C
p:halv	oVAK>*
p:hand	U@;QB^
p:handl	R;CMEa
p:hang	aGb>:@
p:hannah	KK:NGh
p:happen	dW25VK
p:happy	ZHad3;
p:harbour	c=RVEH
p:hard	L>7[NU
p:harold	5E[NKg
p:hart	?NVMJV
p:has	QDR7E[
p:hasn't	]HbB26
p:hast	>^VDa6
p:hasta	R5X-OQ
p:hat	1ZP-Qb
p:hatchback	@J]L=P
p:haus	S=8Cj:
p:hausrat	ZZ7EHE
p:hausratversicherung	JNaK<Q
p:hausverwaltung	9X<I:g
p:have	7SSAdM
p:haven	^ISIa2
p:haven't	=<k8_5
p:having	8ISK8c
p:hay	bET9X7
p:hb	8ANFBa
p:he	NH3<bK
p:he's	PMYF[?
p:head	iPPFP.
p:health	2@^E_H
p:hear	4?;dRZ
p:heard	aGbDO2
p:heat	B?dWBG
p:heb	d@[Gb&
p:hebt	P5OBVR
p:hecke	aIEHKD
p:hedge	NHWM?S
p:heeft	;j76WO
p:heer	):MB.s
p:heizung	SF=KCa
p:heizöl	S<DMIT
p:hello	8Nn?e4
p:help	-=Y?Jg
p:hem	NFV?OS
p:hemo	3OFM0f
p:her	bEML<K
p:here	B<FJQ^
p:here's	;VR@bE
p:hereby	QMEMcD
p:herinner	UD;L?b
p:heron	CLTNDa
p:herr	ECc=QJ
p:herrn	6GUH-g
p:het	OY;[GQ
p:heuer	=GaBFM
p:heur	H9DD8h
p:heute	Za8A<H
p:hey	X@S<MH
p:hh	MNcOO?
p:hi	A;VBeM
p:hier	6@Xa0F
p:hierbij	[AaB<?
p:hiermit	MDZA=M
p:high	P];IZC
p:hij	3YaYU4
p:hill	BKFJDf
p:him	YI6D0a
p:hire	r7NHN8
p:his	_D0<1^
p:hiver	EJJJ8c
p:hiya	EFbI8P
p:hm	<IWMAU
p:ho	^MR=/T
p:hoa	iJGLU4
p:hobb	KNFOMa
p:hoeft	-][Q%U
p:hoekstra	;AaE<S
p:hof	>G:KBl
p:hogar	T/:B@s
p:hoi	V4a:%S
p:hoja	BG;K<q
p:hola	?4[7NX
p:hold	b4B7IS
p:holder	7C]B3P
p:holiday	M;E@[T
p:home	N=</cX
p:honda	HM7NMk
p:hope	8;fE9P
p:hora	6G_CUI
p:horario	HJQM?]
p:host	8a^IE>
p:hot	OF6F2a
p:hotel	(8,Cv7
p:houden	,i^9FG
p:hour	3UPAQd
p:hous	O[,HEW
p:house	[KF?TG
p:household	M;3HWb
p:how	=Z^DRF
p:hr	/F5I:{
p:hrs	EXRJ>T
p:hst	7[NNJV
p:ht	7XCL]I
p:hugo	5<:ZVa
p:huis	@LQH[M
p:huisartsenpraktijk	HJFNFe
p:husband's	=KIOJg
p:hut	[=5<aA
p:huur	@H;:Fo
p:huurcontract	>EDJ;k
p:huurder	>EEBdQ
p:huurt	:@mDS6
p:huésp	AJGNEi
p:hx	ALaLi4
p:hábil	E>=DVa
p:höhe	PU2>_K
p:i'd	eF7XF>
p:i'll	_EL[/C
p:i've	^FaHa)
p:iban	c66HZD
p:ibarlucea	U:IEAX
p:ice	SK?I6a
p:ich	ZM_MU5
p:ici	BE:G>k
p:id	-8a<YL
p:idea	<L<lQ1
p:ideal	<FEEGj
p:identity	_LZLF;
p:if	a6*jFK
p:ignore	;TFN?_
p:igual	OV4T2Z
p:ihn	[a5?(a
p:ihnen	X3hP.@
p:ihr	5ZJW]G
p:ihrem	2Yc?ON
p:ihren	>Fc5WM
p:ihrer	AJCX?a
p:iii	<HYKA]
p:ik	a;49h1
p:immer	QT6>[J
p:imola	LLcMK>
p:impaga	gI[:97
p:impayé	kAaJG4
p:impayée	YI9<BW
p:important	7E?NHo
p:importe	:]M@ZY
p:importo	_9B9CO
p:impuesto	EVBE9_
p:impôt	H8VKB_
p:in	RL@ITU
p:inc	>K4J@u
p:incasso	^^CNE:
p:incl	Xa5A=N
p:inclu	VF=DAb
p:includ	Y[[BR8
p:incluido	:XUXBJ
p:income	5A4CDn
p:index	2<aFPJ
p:indicando	5A^DUJ
p:inform	fLXOA8
p:información	CJA[=^
p:information	5?^A.T
p:ingang	IHcIGA
p:ingangsdatum	B?qE?1
p:ingreso	@ADJDf
p:ingrid	FK[K]?
p:inh	=A>J^T
p:inicio	T4d:6=
p:initial	XGfKG<
p:inizio	0GUHWL
p:inkl	ae+N'E
p:ins	7U][LA
p:inscripción	QAaB[3
p:inscription	;JKMZV
p:insieme	8JZ<cA
p:inspect	=>WFKP
p:inspection	<YPHLQ
p:install	1<eG;M
p:installment	f<WH;B
p:instalment	ifIK2)
p:instead	1B_JSM
p:institution	,BkA?a
p:instruct	EJ;IIi
p:instruction	CQBH2f
p:instrument	<KBMaJ
p:insur	3A]GAT
p:insurance	H8f?>J
p:insurer	_D?D[O
p:int	O66H@_
p:interac	_FIMa8
p:interes	UKaH@>
p:interessi	<CIK8r
p:interest	L7FB?c
p:internet	89SJ=l
p:interruption	^NJL@J
p:into	W;DfR9
p:intérêt	0k9Ja;
p:inv	P;=J3^
p:investment	;E7LHm
p:invierno	;H8E5m
p:invit	=M_LWE
p:invitiamo	aCoD50
p:invoice	i;;F4P
p:inès	V^OHB<
p:io	aJHA5a
p:ip	BHHNLc
p:iqbal	IL;OJl
p:iron	a@CM>P
p:is	[IO>HS
p:iscritto	9Aa:JJ
p:island	8G@LGm
p:isn't	NBHBg@
p:issu	_7QENE
p:issue	aHac)6
p:ist	_KSHP>
p:it	aDJRR?
p:it'll	8KZDMN
p:it's	UUd4o"
p:item	S-O@UL
p:itemiz	5KINAn
p:its	KMA=PZ
p:itself	T<1_CO
p:iva	=X0OS]
p:j	(7[D.d
p:j'ai	LHD;7f
p:ja	-aCO^<
p:jaar	-GITGa
p:jaarafreken	HL=KFl
p:jacaranda	AE>CP]
p:jahr	JSW_3J
p:jahre	E4PFRX
p:jahren	<RfC;F
p:jahresabrechnung	FK>JaS
p:jahresbeitrag	[K?R8I
p:jan	f?4GAH
p:januar	VX5A7W
p:januari	QXTC-W
p:january	Jk'A"O
p:janvier	Zd=8*G
p:je	N_I?GR
p:jeden	>LAaXM
p:jens	O3ZCTO
p:jess	DCMPOd
p:jetzt	KG8Ej;
p:jeweil	UaLJK>
p:jo	U]YGY5
p:job	2;7H5|
p:john	:L?MEq
p:join	)C==Uh
p:joint	W>i3U0
p:jona	XB<ECa
p:jone	:H^NLU
p:jonte	_KDL^;
p:joseph	ALCOHd
p:jour	0GYHRa
p:journey	RF:ME]
p:jouw	@99;>q
p:joven	IKTW[?
p:julie	LF7MMk
p:julián	?I=MFk
p:jullie	,GV9aK
p:june	FB=G9o
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	a5P9VA
p:juror	AM?NVW
p:jury	<J2E]a
p:jusqu'au	GWPW5S
p:jusqu'à	7D7@Xf
p:just	7^ZUKJ
p:jährlich	=_]PD;
p:k	VOT;GO
p:ka	AJ5MDq
p:kaart	4MH5]Q
p:kaartje	?F1[1_
p:kan	c+E&TR
p:kann	bHOD<E
p:kantoor	AF6GSd
p:karim	EJ>I>j
p:karte	3Fj9S=
p:kassel	:?<Fa[
p:kassenwart	PD>GN]
p:kaufdatum	<DnC<5
p:kaution	_<=Kc<
p:kd	9=PF>^
p:keep	G[]TO<
p:keer	l]aA>&
p:kein	nLU8O,
p:keine	>9M_%[
p:keinen	fX[A3:
p:kennel	8KMGCb
p:kenneth	JNHODa
p:kennzeichen	ZYCD6M
p:kenteken	W8^=+G
p:kept	WN^WE>
p:kerbrat	FTaH>P
p:kettle	;^FNAV
p:kevin	DHdICF
p:keys	K]ZF4R
p:kg	?7Z?QV
p:kia	F?@FW[
p:kids	FG1GWc
p:kiezen	i0Be:6
p:kilo	NMcOLB
p:kind	5?NZJ_
p:kinderen	KFAK@h
p:kindervreugd	<LLONe
p:kindly	AaLECQ
p:kit	8FRHeE
p:kitchen	=A^=*U
p:kl	3EZG;U
p:klaar	[42XEU
p:klant	XU3A]G
p:klantnummer	aH=K@V
p:klasse	KLDL5h
p:kleine	?GaIXG
p:klp	HMaMMB
p:km	KNR;h8
p:knee	@NAOJe
p:knock	AMJAZc
p:know	8IOQL[
p:kom	VDFF4g
p:komen	49[7@]
p:kommt	'QYDJ]
p:komt	DYV9CS
p:konto	II[/MR
p:kontoauszug	AMCNIh
p:kopie	V9EKJS
p:kort	;?iCZ/
p:kost	JW<a6O
p:kosten	>7Y>RY
p:kostet	Ya(iV)
p:koud	DJ>I7k
p:kowalchuk	PAaJCE
p:kowalczyk	CK^L=K
p:kr	|0T>'#
p:kraftfahrtversicherung	aCCKFF
p:krankenkasse	El4>6@
p:krankheit	FIVI>W
p:krant	HZc@?8
p:krijg	PB0GX[
p:krijgt	")=5Q~
p:kristof	FLJMKa
p:kropp	OJ^L>F
p:ks	?^XMEC
p:ksh	t:0@"H
p:kt	HMGOCe
p:kundennr	?AJONd
p:kundennummer	EA>IAh
p:kunstpa	DS=DEa
p:kunt	o<20GL
p:kurs	FHELkC
p:kurz	5DfP7H
p:kw	6FWK;a
p:kwam	bEFF=Q
p:kwartaal	3rGBX,
p:kwijtscheld	8GFNCn
p:kx	VHeBY7
p:können	LBaH@T
p:kündigen	bEVF6K
p:kündigung	*NE?Rb
p:l	;,VJ:k
p:l'abbonamento	GAE?3h
p:l'abonnement	LTO]I=
p:l'addebito	VT@CSI
p:l'année	a8=MPM
p:l'avance	@HWDTP
p:l'hiver	LN@MHc
p:l'importo	8HYF>_
p:l'ordre	]HA=OJ
p:l'échéance	;If>KB
p:laat	<<-aQZ
p:laatste	.7SS^K
p:labor	8FCKEl
p:laboratoire	=<GMDi
p:laboratorio	PI^K?E
p:labour	4IbLFT
p:lac	KI_La<
p:ladi	aJDFO>
p:laid	fIZL;7
p:lamb	BNEKJa
p:lambrecht	=A?M?q
p:lamp	=A4KXa
p:landkrei	WI8LFS
p:landlord	GDaTHH
p:lane	_A0ARQ
p:lang	*U^?%X
p:lantern	8H=I5s
p:laptop	ICHJ?_
p:larch	=FPLDZ
p:las	BSD'^S
p:lassen	;I9Y8j
p:last	LHU=OQ
p:lastschrift	5gER1K
p:late	WF/;SU
p:later	AO4XGd
p:latest	3@4EIw
p:laufzeit	,UfW23
p:laut	a<:Kh5
p:lave	HK?MId
p:lavori	7F>EHk
p:lavoro	2E>EaS
p:law	?EDYaN
p:lawn	KE:F6f
p:ld	<J>OGj
p:learn	GK>J>j
p:lease	%4aTMV
p:least	>G:a[P
p:leave	4MGUaO
p:leclerc	RHeJH?
p:lectura	^D7L=O
p:lee	DNLNKa
p:leed	9I5KcQ
p:leest	DAnF?1
p:left	8S~5?2
p:legal	9E]EXQ
p:legale	JJ<WH_
p:lei	[<?L6_
p:leider	Z=7CdA
p:leistung	DJcFCB
p:lemoine	NNCOLa
p:lemon	:MBa=U
p:lena	<EdJ>@
p:lens	;@[Jl3
p:leo	PL?Df=
p:les	UK0?YV
p:lesen	BIdP4Q
p:less	KK/A-o
p:lessee	:NSONa
p:lesson	cY'JCE
p:let	fJWdJ*
p:lets	?Ma[C?
p:lett	8JTL;[
p:letter	aW0QTI
p:lettera	JIZ?WF
p:letting	<J6LCq
p:lettre	:BL:/l
p:lettura	DI7BeC
p:letture	AK7L8r
p:letzte	A:b7+U
p:letzten	5EP;Oa
p:leur	:FUI[M
p:level	^AYF<D
p:levy	h51@0E
p:lezioni	h=BHQA
p:lf	CLDNMe
p:li	3G7@U[
p:liability	YNbKI:
p:liable	mL@KB5
p:libero	<>_AZI
p:library	L?J;_K
p:libre	BK7S_O
p:libro	Ha-AWJ
p:licence	H3KSB^
p:licens	@K]JWC
p:license	M?cJDB
p:lid	8MMa<R
p:lidmaatschap	LJ@aBa
p:liebe	SMB2NU
p:lieber	c6c<N;
p:lieferschein	HMKOJa
p:lieferung	aJAH8X
p:liegt	32i72P
p:lien	GHZL^?
p:lieu	:bV>XD
p:liever	'PJwB,
p:life	?7a?IP
p:light	0FWG:a
p:ligne	^?<;AX
p:ligt	8ISB^L
p:like	CaYNR@
p:limit	_?bD3J
p:lindenhof	*GHNKv
p:lindenstraße	INHM;g
p:lindqvist	6>JJ4o
p:line	B4*7Yh
p:linea	GQEF8^
p:linge	FH=LGh
p:linie	Y>6A:_
p:link	J?J[YE
p:lis	BK=Nj8
p:lisa	aGIMSB
p:lisbon	IN>N@e
p:list	/<RRaO
p:lista	>GQAaL
p:listo	RZ9^5E
p:litr	bEBJ9P
p:little	T8S>=[
p:littoral	GJCGAd
p:live	LHQ>^L
p:living	FKUM=a
p:livré	>G[L8h
p:llega	SVSZX3
p:lleno	HGBNh8
p:lleva	>[aNF@
p:lm	:IANIq
p:ln	=J>M>h
p:loan	P/W?eA
p:local	0>/>.}
p:locale	IFDGEe
p:locataire	<;e[:;
p:location	U2QRDQ
p:lock	KVZ@UC
p:loculo	EDQF>^
p:lodge	8aWM>G
p:loft	JL=KKc
p:logement	OD<[<a
p:lohn	@=dGGD
p:loket	^HKJ=F
p:london	aM^M<=
p:long	:U]A_?
p:look	L8g;BI
p:loonstrook	XE=JBX
p:loopt	/Gaf-?
p:looptijd	<;de0:
p:los	FK,?oP
p:lost	PAWF7P
p:lot	g46F.Q
p:lots	dH?M^8
p:love	H=bORA
p:lovelace	;InKJ8
p:lovely	2H_AWL
p:low	L<WG<S
p:lowe	@JHMKa
p:lower	XG3GJT
p:lowie	>C>L@m
p:loyer	E[,T-a
p:lr	INBNDf
p:ltd	)e6D9g
p:luc	7ETH]K
p:luca	B@cJ@K
p:luce	LLcMK@
p:lucia	:L=F=i
p:lucie	aLCLAH
p:lucky	>LAM@i
p:luego	=?>JNf
p:lugo	LLcMK>
p:lui	?ATS=[
p:luis	CLOE=e
p:lun	GJ8L=e
p:lunch	BC4CaL
p:lund	A<KF7e
p:lundi	7GWAg;
p:lune	6@OBVa
p:luz	@D^JAO
p:là	dOMOR7
p:länger	HD;KAk
p:límite	C?[K;T
p:línea	)aP9aH
p:líquido	76CKHp
p:m	/aHOSU
p:ma	G=J;#u
p:maand	PQUA+R
p:maandag	LG>MYR
p:maar	d>U9TF
p:maat	:J@BQh
p:machen	>FNDN_
p:machine	FEb?UH
p:macht	_A4:FR
p:machtig	Zg?F4;
p:madame	??N<Nc
p:made	W^B@WB
p:maes	]DaJ=@
p:maestro	=G@L=m
p:mag	K=TY/W
p:mahnung	QPGB6X
p:mail	.8XQVT
p:mailtje	A9:DU_
p:main	U@W=RH
p:maintenance	rB:T6:
p:maintenant	?FCKaK
p:mairie	CNJNJa
p:mais	ZHNA<V
p:make	F=W4>b
p:maken	C3X=Pa
p:making	TL;KVR
p:mal	VDSI6V
p:male	@H8Y;o
p:malgré	IGILFa
p:man	WHTE,c
p:management	;J8L;s
p:manager	;N5L@o
p:manca	GC19k@
p:mancano	oJ:<;5
p:mandat	i4SWa-
p:mando	g9YE2?
p:mano	S:><_P
p:manque	a4+7aE
p:mantenimiento	1QKABb
p:manutenzione	;UaF9J
p:many	0A5@iT
p:maple	AMaGEF
p:mar	UK<LBZ
p:march	j]?Z07
p:marché	CD8HSe
p:marcon	K4_D>S
p:mardi	J@N?>c
p:margaret	P@bG4K
p:marine	@NZINS
p:marisol	BFnD:A
p:mark	:DXI<c
p:marriage	XLFK>U
p:marsh	HL[K[@
p:marta	[>CAHX
p:martedì	FIFLBf
p:martin	5@REM_
p:mary	8IGO?j
p:masern	AJDMEi
p:match	UH<L7b
p:mate	?K;IS[
p:mateo	UHJG<Y
p:material	.=AJBv
p:maternity	4HVGR]
p:math	5CBJgI
p:matin	HIAI>f
p:matricola	6D_B4Q
p:matrícula	E1S="f
p:matter	PL8JaI
p:matur	/KRPaK
p:maturity	1JXaDU
p:may	J<QEWQ
p:mayor	?H8GYW
p:mdm	HISM?[
p:me	a+BNNQ
p:meal	L_@]==
p:mean	TL=KaA
p:med	[J>LBW
p:medical	2>@8Vp
p:mee	*:H<a[
p:meer	P:mO6B
p:meet	F<)>w5
p:mehr	=5ZeAE
p:mei	KLYFc8
p:meisterbetrieb	GLCNHb
p:meld	JK^I?K
p:melden	DIU?5i
p:member	XO9:eJ
p:membership	WSEb8M
p:membr	cMNNM@
p:membresía	F6LZ>]
p:memorial	JNCOEg
p:mend	;IBIl;
p:meno	;FABaQ
p:mensen	aLEJ@R
p:mensual	/]A9J[
p:mensualidad	SXTL[<
p:mensualité	Yf;NC+
p:mention	TJ9G>a
p:menu	:a:GZN
p:menuiserie	IB@MIa
p:mer	=I?KCk
p:merci	FQ<NaK
p:mes	QY2aCJ
p:mese	2RaYEM
p:mesi	9I_R@M
p:messa	a?<MDU
p:message	;F+I[e
p:messe	=I>L=n
p:met	QPGXX=
p:meter	SWA>PP
p:method	K_W@V:
p:mettre	9F6CeQ
p:meubl	PK_@O@
p:mevr	:EYKUP
p:mevrouw	HGE?Ma
p:mi	GE@RPV
p:mia	XK:LCY
p:mick	ENCMFa
p:midi	EGPI<_
p:midnight	KD.DcM
p:miete	*_CAZK
p:mieter	9ATBVP
p:mietprei	bEMNN@
p:mietvertrag	O:FD=a
p:mietzeit	FI=N?j
p:mijn	6AY;WO
p:mijnheer	DJGMKe
p:mil	[T7E?M
p:mile	<@QGYO
p:mileage	9a>ECa
p:milk	ZC@G;Q
p:mill	L?,H]W
p:millbrook	<EFJ>n
p:million	3GBIDq
p:min	k6W9D?
p:mind	?NN_DQ
p:mindestlaufzeit	?HGh<5
p:mini	EC7L;m
p:minimum	]Mj=0>
p:minut	.B5Y*~
p:minute	>JFL5q
p:mir	bEQAJD
p:mis	=KAaYF
p:misma	<Pe<@E
p:mismo	0A?4,v
p:miss	>>)]9u
p:mit	8LSHBd
p:mitgli	DCDBHd
p:mitgliedschaft	AFO^9M
p:mittwoch	>Y<I:a
p:mix	LMUL@R
p:mm	<FOMHd
p:mme	%PVD_O
p:mn	HN;OMg
p:mo	/<DCSc
p:mobile	]bRU8<
p:mode	al*N-5
p:modelo	_EAG8Y
p:modem	=L>JQd
p:moet	WVX?Y<
p:moeten	TA6<J_
p:mogen	9G=G:p
p:moin	/AD<.{
p:mois	"V]_TB
p:moitié	]I7F[F
p:mollet	?WGJFZ
p:moment	^K^F<?
p:mon	G;(aLW
p:monate	@Wg]E-
p:monaten	AGT<YO
p:monatlich	M0RL8[
p:monatslinsen	@^QLAL
p:monday	3AMSR_
p:money	m9>Q5G
p:monitor	=VWVBM
p:monsieur	B4a<=^
p:montant	PY<=QK
p:monte	?WHNMY
p:month	P7Qa0V
p:month's	aG9J:^
p:monto	fY5?R=
p:mooi	?EB[XK
p:moor	N^TE;F
p:mora	=F<@bP
p:more	a4Yh.F
p:morin	aMLNJ@
p:moroso	JK;H_L
p:mortgage	@JPJXW
p:morvan	EE@L@f
p:moss	2EaI?I
p:most	TJ?VLR
p:mostra	AN@JDg
p:mot	C<jAG<
p:mother	GMAO@k
p:motivo	aB78AY
p:motor	5>c::a
p:moulin	hF3H3O
p:move	M@VR-U
p:movimiento	FLAILd
p:moving	'8J]>q
p:mq	dCKMLA
p:mr	)SOGeR
p:mrs	:ZU@KU
p:ms	,JJBTg
p:much	[aX=C;
p:muebl	SBC@6a
p:mulhearne	OBgD9E
p:mum	:KXMeA
p:mump	AJDMEi
p:municipal	[SGB:T
p:museo	QI:G<d
p:museum	]Gd<W0
p:music	?LbVL=
p:muss	OVK7RM
p:must	c:T5HH
p:mutual	4g>K=C
p:mutuelle	YW<HUM
p:muy	=@*>Hu
p:mw	[D(C;W
p:mwst	ITSD,Z
p:my	T;:ZPM
p:más	MMQ?d@
p:märz	<VPX9V
p:ménage	W?CLDV
p:même	<OPP^D
p:möbelhau	BMAJBa
p:möchten	3EqSD3
p:möglich	7@b9ES
p:müssen	,O_aKC
p:n	KaaA5H
p:n'a	[;B9FT
p:n'avez	BWZ?AR
p:n'est	VL[DY<
p:n'ont	=XJNFa
p:n'y	CM=ERY
p:na	.;Q6aJ
p:naam	?;CI>l
p:naar	OMJ8g@
p:nac	@ERK?V
p:nach	^:AP<V
p:nachzahlung	p/<D<P
p:nacimiento	5<WKB^
p:nada	%b%VJY
p:nadia	?[?F<a
p:nadie	DHAJBb
p:name	8>^@Ba
p:namur	N<aGBG
p:nandakumar	bCFKHA
p:nata	HH;M3n
p:national	7HVH;]
p:nato	IK9M:m
p:natural	iE7Z:8
p:nd	TQ6CaH
p:ne	CMO_9V
p:nearly	R4uN/1
p:nee	_0WB[:
p:need	)OV>aY
p:needn't	4N?_3i
p:neem	>ICOEa
p:nehmen	;aD]>@
p:neighbour	GE1@Xa
p:nel	/SDi7P
p:nella	5Z5=aQ
p:net	;MT7Af
p:nether	DLNM;i
p:neto	8AKNKl
p:netto	3"i>+b
p:network	@GVI?S
p:neu	N8SH,m
p:neue	^5-4UY
p:neuen	J^[T5C
p:neuer	Ya+OS;
p:neuter	IMMN8f
p:never	k=^<-1
p:new	PG5T=f
p:news	"NPD]X
p:newsletter	2I=LGr
p:next	BY4ej:
p:ngozi	;NaMJI
p:ni	BM.I4s
p:nicht	U6JoJ;
p:niente	IF>^LS
p:nieuw	FFV9Ja
p:nieuwe	%GJ;Xc
p:nieuwsbrief	KNJOaF
p:night	J<J8UW
p:niks	>Z<a.W
p:nil	I;CB+m
p:nine	NKaIQA
p:ninety	TM?]>O
p:ningún	A_SI>J
p:nino	FK[WT?
p:nivel	FN@OHg
p:no	4U[GST
p:nobody	Y[S[89
p:noch	S>R<WM
p:nodig	8@B>bT
p:nog	kJE'O@
p:noi	BT<a5]
p:nombre	2CZ=8g
p:none	M?TGKP
p:nooit	AK>IWY
p:noon	?H5BSd
p:noor	MHYK>R
p:noord	hA9JEB
p:noreen	VKiK><
p:norma	FWZM9U
p:normal	:TZ@8a
p:normally	HNINEa
p:norte	FLFMLa
p:northern	>L;M]Z
p:nos	d?8E,[
p:nosotro	7>a3IV
p:nostro	aJ;;4X
p:nota	I4U7F[
p:notary	7K;HSm
p:note	LWN?bC
p:noth	"kAa?[
p:notic	>WGG5d
p:notice	LK8>Pe
p:notifica	@MaL8S
p:nous	7D_RMP
p:nouveau	48&9_d
p:nouvell	CF8SU_
p:nouvelle	>E9ARc
p:nov	7B5E9u
p:november	m9b5+7
p:novembre	aEB70V
p:noviembre	m9EC9<
p:nowak	GI>I_T
p:nr	F=RFSW
p:nu	AWIV"[
p:nuestra	P:J<I^
p:nuestro	dE8Y4E
p:nueva	4B5hX;
p:nuevo	G^7JIR
p:nuit	DVCJ@a
p:nulla	4]JTIR
p:number	V:bE%M
p:numeri	OB:^6W
p:numero	+<@a8h
p:nummer	-a.^)p
p:numéro	VaeZ-/
p:nun	U=K=WO
p:nuoto	?J<F>l
p:nuova	EDCDBf
p:nuovo	/SXIUI
p:nur	1HQDO_
p:nursery	cMDI?J
p:nutzungsrecht	EMQ<aT
p:nº	LAADEf
p:nächste	KRXaA9
p:né	QAXC;S
p:número	'YTBWV
p:o	Q)Jo-O
p:obermoser	Q^PB[:
p:objet	H>PG;a
p:obra	:GX=g6
p:ochoa	DKbI@E
p:october	^YEG9H
p:oder	.@LeU>
p:odile	aH@LBS
p:off	K9/R=r
p:offen	Y*H3HT
p:offence	EG9IWY
p:offener	F;:>2l
p:offer	0GQ@Kl
p:offert	?S0BZZ
p:offerta	JK=[HZ
p:offerte	;ENASY
p:officer	FJ<LVa
p:official	@FVNG]
p:oficina	,;AYaN
p:og	RG=IOZ
p:oggetto	SOU<5U
p:ogni	CFXO^=
p:oh	=HVL<]
p:ohne	</TY<a
p:oil	L>IM?h
p:ok	aZELU7
p:okafor	?BOGVU
p:okonjo	=L^LGJ
p:okoro	@MZM=X
p:old	E3_<aH
p:oltre	:VZ;_G
p:oluwaseun	=ObMFH
p:om	S'PED_
p:oma	=G:EWa
p:omaggio	?YBMHT
p:omdat	HMeKX<
p:omschrijv	9D8LHr
p:onbeperkt	EHFGEb
p:once	P?-E<j
p:onder	KWVZ6H
p:onderhoud	@U;I?e
p:one	@CXMUQ
p:ones	.c;KD]
p:online	Y8"JYL
p:only	D7D<2o
p:ons	C_^MJ@
p:ont	??cHa:
p:ontvangen	E/L0'o
p:ontvangt	/;EHYo
p:onze	a5P;MK
p:ook	]Y6TWB
p:opa	=JBGM_
p:opdracht	>Q6W?e
p:open	P7F>RY
p:operative	<_INJJ
p:operator	@HaBDD
p:opnieuw	A@bK*U
p:oppure	kFbLM,
p:optician	8HOM_N
p:option	VJ8X@a
p:opvang	m8>I;=
p:opzegg	9W.51r
p:opzeggen	2ZU5OO
p:opzegtermijn	FC7IEl
p:opération	GLKNJa
p:or	CD3PPg
p:ora	]A=@PV
p:orari	?M@HM[
p:orario	HLCNBi
p:orchard	TFOL>O
p:order	Di";K]
p:ordinaria	5aNHY?
p:ore	:KS7?c
p:oreste	AEKJ;e
p:original	N@>BN^
p:ornella	HMCM?f
p:ort	:B7CXf
p:ortega	?FEMGh
p:osei	VC6E?_
p:other	Q=?AI^
p:otherwise	6@HB4j
p:otoño	HGBNh8
p:otra	9@aP[?
p:otro	0]H^CI
p:ottobre	7?AKBo
p:ou	_O9_ND
p:ouder	R=N:s/
p:ouellet	HIFMEa
p:oui	9FPBXP
p:our	^PRC:M
p:ours	8JRJQZ
p:out	ChJFHQ
p:outage	ENDNFe
p:outside	ZW]E4D
p:outstand	P4'>U[
p:ouverture	K=4HY[
p:oven	5F<A.y
p:over	M:CUYM
p:overdraft	ZD]K>E
p:overdue	c75E3O
p:overeenkomst	FEf>AI
p:overleaf	TK=c:?
p:overmaken	j0U<U4
p:overpaid	2W7EZa
p:overstay	UN>NG[
p:owe	hKH=8E
p:owed	EC9D5m
p:owing	a06@OM
p:own	@CK;Bq
p:owner	d@BAIQ
p:oyelaran	CN=N@l
p:p	:dSKTE
p:pa	6?nF<7
p:paar	?I?DV^
p:pacht	]W:Y6A
p:paciente	?67G5v
p:pack	Y6WE/L
p:package	5bPPFW
p:padre	BKdF?H
p:paga	JZ56WQ
p:pagada	m9ADa/
p:pagado	35Q@kI
p:pagamento	].OT%Q
p:pagar	aW>:CG
p:pagare	hK"M<N
p:pagata	UQ.6.]
p:pagati	Va5C[5
p:pagato	P7?;ZR
p:page	TF'TYS
p:pago	abR1F6
p:pagopa	X6TK:C
p:pague	VD3@PU
p:paid	Q7O@A_
p:paie	QaBH7I
p:paiement	L[3@QX
p:paint	>MFNEj
p:paket	/Y/QYc
p:pakket	JGO=^L
p:pancak	AMAGDi
p:panda	DD=M<s
p:pane	OJ>L@X
p:panel	7DkIA=
p:papadaki	CKFN@b
p:paper	T:3SYJ
p:papier	;A3H<u
p:para	cDO<OH
p:parcel	KA8HHa
p:parcela	KCP78f
p:parent	U:%I_O
p:pari	;B[@:^
p:park	4UY=aO
p:parqu	PaJHG=
p:part	h@Y>T6
p:parte	AIHa%a
p:parti	BGCNJe
p:partie	OW>F8[
p:partir	#SE]IY
p:partner	aVPNL@
p:party	G<M=ZQ
p:parvenir	=D>HaJ
p:pasa	+NMS]I
p:pasado	UI;Cg:
p:pasaremo	QEc==E
p:paso	N;<B[X
p:pass	B(rI6=
p:passa	=Z=[HY
p:passage	SL?DO[
p:passe	49OQ.m
p:passen	EIY>^F
p:passenger	=GNKh>
p:passport	X?d=>D
p:passt	[HKaM.
p:passé	WYF?LJ
p:past	IBH;O_
p:pat	BC;K_L
p:patente	<5fG:@
p:path	4J?Km4
p:patient	N:*DZd
p:patient's	YC5K<U
p:patio	FLQL;_
p:patiënt	h>7H8H
p:patiëntenfactuur	HK=NEg
p:patrol	@DTJ?[
p:patron	<D<J:o
p:pauline	:HZT8W
p:pavilion	GNFJaD
p:paws	X=GNLQ
p:pax	CLJN<m
p:pay	VI@?C_
p:payabl	@NHOGj
p:payable	M&9AWa
p:payant	1t=[9.
p:payee	"HAMK}
p:payer	T?"KTY
p:payez	>[EF7^
p:paying	V7S>YG
p:payment	heL<M-
p:paynow	4BVLYQ
p:paypal	F>>UYS
p:payroll	9LCM^c
p:payé	6:N?Gj
p:payée	=JbOLG
p:paz	?J_K7O
p:paziente	aI>M@S
p:peak	BHdL>E
p:pec	FCW@:Y
p:pedido	>D<HMd
p:pedimo	:?aB^A
p:pedrazzini	@GKLFd
p:peeter	EI@IFh
p:pena	8X4gW7
p:penalty	N@0BLa
p:pendiente	hG1>)I
p:penhallow	>BYKIT
p:pension	2<.DE~
p:pensione	;9BGGn
p:people	a@<DZD
p:perché	_XZ3J/
p:perdu	da;=N;
p:period	<CZFPZ
p:periode	QS-T4S
p:periodo	DUeJJD
p:permanencia	@UVIGO
p:permesso	9CeHa9
p:permi	6Aa@3P
p:permission	FMaMFD
p:permit	T8b;QB
p:pero	]C7aU4
p:perrot	KMCNDd
p:person	C@J<)o
p:personal	AaCDYJ
p:personen	6WZC7T
p:personn	V;UKEK
p:período	XT::ZP
p:pesa	9IZL;[
p:peso	ZB:GCR
p:pet	Y6D?G^
p:peter	?LHN<m
p:petersen	:FWFZI
p:petit	OBa:IF
p:peut	<EMGVU
p:peux	_MAH_9
p:phon	JJ>LR^
p:photo	%Y67aW
p:photograph	=KEF[Y
p:pianist	bNIN?B
p:piano	cOHH"V
p:piave	DJ@E]P
p:piccola	>Q=F>h
p:pick	B>49XY
p:pin	FP=AR^
p:pina	IZaGU:
p:pintura	TF9>;e
p:pirouet	SM@OG^
p:piso	c7:GRI
p:pitch	JaRY>F
p:più	'6KaPU
p:pl	CNLOMb
p:plaat	C_8=5d
p:plac	NGOC:b
p:place	MUE=dD
p:plan	FbaMJ<
p:plann	aH>J>^
p:plant	[CQC;O
p:plaque	=HMMCh
p:plate	EEpHN2
p:platz	E>]^J;
p:play	6@jEHE
p:plaza	3@XL_E
p:plazo	NG@XCZ
p:pleas	:DTKWW
p:please	C[H<lB
p:pleasure	BK:MGf
p:pledg	a==I:N
p:pln	YI>LCU
p:plot	VBF>JS
p:plumb	CNNOOa
p:plumber	SL9EUZ
p:plus	9aDVCX
p:pm	1UG=gL
p:pneu	EI4LAm
p:po	cGVLAB
p:pohl	@FCKGc
p:poi	NSc8S@
p:point	K<W5>V
p:poli	>JZQ9J
p:police	?Fa?8J
p:policy	OQcJ?A
p:policyholder	KY6JFf
p:polizia	JMEI>e
p:polizza	aS=g*I
p:poll	;NDFZM
p:ponant	KKBNGc
p:pont	^L?K:a
p:pool	BF>I.r
p:pop	HB6]1^
p:por	XQIL[?
p:porque	Y[DES@
p:port	R_PD:I
p:portal	]?>=>Y
p:porte	M70IVa
p:portion	WD=I1V
p:porto	PMVL=X
p:portrait	]K@LSE
p:pos	8BhB+J
p:pose	a;4D:Z
p:position	AL8[Af
p:possible	3[PB0^
p:post	99a=cK
p:posta	KZ?XBK
p:postale	VX;L@V
p:poste	OW?CWL
p:postfach	FKDNMd
p:postma	;HcJBC
p:posto	KRa?OC
p:potrà	EH6CbH
p:pottery	GKPLb?
p:pound	mE=II-
p:pounder	DM>NEc
p:pour	XL4TTP
p:pourrez	B<;FRe
p:poursuivre	@K;e6P
p:pp	<E8VXX
p:pr	aK5IWG
p:practis	KN^NZ=
p:prairie	;FbFCF
p:pratica	<BWE]F
p:pre	<J3I3w
p:preavviso	?EWDIZ
p:precio	=DMQ]Q
p:pregunta	?EGB8h
p:prei	=U[U5Q
p:preise	ACGLKg
p:premi	BCIKDc
p:premie	LOVTT?
p:premier	A<RFWZ
p:premio	LZH;4Z
p:premis	DKkIC8
p:premium	dGYL<<
p:première	K]WF<L
p:preneur	?FaMBO
p:prepaid	7>fI8J
p:prepar	UHJa4E
p:pres	QK>LYN
p:prescription	7F]F1j
p:present	CQ?OAh
p:presenta	>CVKRT
p:presentar	JGELj6
p:presente	a?_;&G
p:president	>G>L;o
p:prestazione	8?DM@s
p:presupuesto	4BFATl
p:preventivo	c34?JO
p:previou	6AFLHp
p:prezzo	1QSe(S
p:pric	VG2K?c
p:price	K,>X1g
p:prij	5WaN0S
p:prima	GLYaMC
p:primary	7LALTi
p:primavera	:H[a<I
p:prime	6WXKRT
p:primer	hWSR9.
p:primera	YGGa[5
p:primo	B@a>4P
p:principal	/BaHXP
p:print	EBA>]T
p:pris	M]aCM<
p:prise	ED_;VJ
p:private	aMJC<U
p:prix	IOBJ2f
p:priya	Q7IE>_
p:prize	NC:I:a
p:pro	>^K]<S
p:process	0I]KES
p:prochain	;EJGJb
p:prochaine	:JRWa>
p:procè	JL@M[M
p:product	;<VA3_
p:proef	9:r=E5
p:program	5F?C7r
p:programme	;G?H8o
p:promemoria	[ZIG@E
p:promise	]ZcLD0
p:pronto	bARX?<
p:proof	1HC=bM
p:property	iDUFK9
p:propietario	9GBMSf
p:proprietor	=NdKKF
p:prorroga	ASdFBA
p:prosegue	IRW^7P
p:prospetto	Z<>K@K
p:prossima	<TcD=C
p:prossimo	:UJ]TC
p:protection	M7a@=F
p:protokoll	HIZK>W
p:prova	JSRa[2
p:provider	9]hGA6
p:provision	lD5F9P
p:provisional	_CPJe0
p:prueba	<ORYPJ
p:prämie	QAAQ>a
p:préavi	@^RCaD
p:préférez	<I?gK6
p:prélevé	+m7C7F
p:prélevée	6W7KTa
p:prélèvement	Iy)TN%
p:présent	54_EXP
p:présente	N@UB9X
p:préstamo	ZR;Ge2
p:prévu	-H@cNb
p:prêt	?ZTJ>U
p:prórroga	=I2K8h
p:próxima	4SASUO
p:próximo	69aM1I
p:public	2EAB[]
p:puede	I-6Y"q
p:puerta	:B7@gF
p:puerto	TDSV6U
p:pugh	<GFOLl
p:pump	2DJ^WM
p:pune	=NcKIM
p:puoi	Ua=[<>
p:pupil	^M?M>L
p:purchas	NJfH6E
p:purchase	H>MD@_
p:pure	CC5A[X
p:purpose	;IHL=c
p:pvt	KL6OHl
p:px	DJGMJa
p:période	U^5WFI
p:póliza	P6FL3j
p:q	YE<J@Q
p:qr	O=RUEQ
p:quand	:DZ?WO
p:quando	EEP?5a
p:quartal	KU?I=^
p:quarter	cWDO*D
p:quarterly	]7cG9@
p:quartier	IMGMAd
p:quatre	m8N=V6
p:quay	>HWH;Z
p:quayside	PLCNFa
p:que	?Xa?FO
p:queda	d]"POD
p:quedan	[4XBc9
p:quel	AG=ZXN
p:quello	1BbMd.
p:querido	;F4F:s
p:questa	DR7LN[
p:question	5@BB]T
p:questo	>X?FOY
p:qui	/YYMVL
p:quick	Ya_J7<
p:quien	RE5UZJ
p:quindi	>;Me?S
p:quite	:K=KIi
p:quittance	DKIOLb
p:quot	;K<=[m
p:quota	S=]4)W
p:quotation	?H9NLn
p:quote	^K32UH
p:qué	?IV^EC
p:qx	XK]Ma9
p:r	oREA>@
p:ra	;B:JWa
p:rabi	59NCj@
p:raccomandata	>DH>Pa
p:rack	KKEL@d
p:radio	@KGZZI
p:rahul	BLINId
p:rail	<LCC>d
p:railcard	=IaK8C
p:rain	JKAK?c
p:rais	aLKLFB
p:raison	;CAH7o
p:ramiro	KKCNKa
p:rappel	R.W4WK
p:rata	hG;;=C
p:rate	Y7JO9X
p:raten	a@BKQN
p:ratenplan	r,CHE5
p:rather	TZPTY0
p:rating	HKaNKF
p:raus	CJME=a
p:rawcliffe	PFaF=P
p:ray	7DEDXa
p:rd	]FEH>R
p:re	aC[T4?
p:reach	^GI?JK
p:read	;Q/TNb
p:reader	1C:aSe
p:ready	[a8<h%
p:real	I;;I]W
p:reason	GD6CSc
p:rebate	UD<J[J
p:rec'd	YK[H<G
p:recall	2K4Fca
p:recargo	]>CICN
p:recedere	ALEa=_
p:receipt	7>:FPl
p:receiv	D9UA:c
p:receive	DEXE=W
p:recepción	7?6?%{
p:reception	XI5B[L
p:rechnung	bE"O%Q
p:rechnungsbetrag	iYCHC3
p:rechnungsdatum	UX1A9L
p:rechnungszeitraum	S??HAU
p:recht	>G[@JX
p:recibido	ZSAX@K
p:recibimo	=EgKAE
p:recibo	LCY>CY
p:reckon	N@INI[
p:recliner	FIHMHa
p:recommandé	JKQIAa
p:recommandée	DFU@@Y
p:reconduction	=D/m6U
p:reconduit	NMLi@9
p:record	5QP>Fe
p:recordamo	b9>WW<
p:recouvrement	HA<GEi
p:recovery	<G6K^a
p:recycl	]OaOI9
p:red	WH_A3H
p:reden	:;<J=r
p:redevance	<XaR_9
p:reed	hHEJ?C
p:ref	MB@I5m
p:reference	J@TG;a
p:refund	571A[m
p:refundable	mLAJ=E
p:refus	eJHL@B
p:refuse	e=JJa9
p:reg	5EaG2R
p:regard	fF:H<E
p:regel	[OHJ@I
p:register	=6J:^Z
p:registration	Y5f:/C
p:registrato	?H[GBL
p:registro	<<ND9l
p:registry	KMIN@a
p:regret	VFCE<V
p:regular	Xd<JV0
p:rehearsal	8I7F?r
p:reitverein	[a?>;/
p:reken	00T4Pi
p:rekenen	H]KN^<
p:releas	7JZJ<Y
p:relevé	0U2FSb
p:relief	9MGONj
p:remain	[8P;a@
p:remboursement	B>97Ze
p:remboursé	=?JNKh
p:remedio	97?F3x
p:remember	H]JEb:
p:remettre	A?JM>i
p:remi	EHDLCg
p:remind	bE?I[@
p:reminder	_BiE';
p:remittance	8IEOLk
p:removal	AH@NJd
p:remplacement	RH;A<f
p:rendu	DFSH9e
p:renew	PDHq4F
p:renewal	]LDa7M
p:renouvelle	<=VaME
p:renouvellement	<D,bT]
p:renouvelé	SJVQV>
p:renovación	#Z8qHA
p:renovado	bJB9a9
p:rent	yADAA5
p:renta	aFDCGQ
p:rental	HSd?Q<
p:rente	E*RCQ^
p:renter	DIeLC?
p:renueva	<YXj5(
p:reopen	ANLNj9
p:repa	P:7DWT
p:repaid	]@EMGH
p:repair	^@7>QN
p:repart	>CTURL
p:repayment	p6=G96
p:replac	?GeHa:
p:replacement	?H@I;l
p:reply	EA7>+o
p:report	=CODhD
p:reprise	YJ8_Z5
p:republic	;KDMBk
p:request	R="RNj
p:requir	GI6JBi
p:reserv	iG7Hb-
p:resident	)>e@,T
p:residential	GJIJ<g
p:resignation	@M/KFr
p:respondent	JJAN@a
p:responsibility	bNLMID
p:rest	a0G7YB
p:resta	sF6M<B
p:restano	gYH=;A
p:restbetrag	cYC=C:
p:reste	[8bKK?
p:restent	[J<@9b
p:result	YD?EVI
p:retail	gMQLC>
p:retainer	[IL]<B
p:retard	CLJNJb
p:retention	_K@NCF
p:retir	=G@JaT
p:retiro	[I@E?]
p:retour	9?8@Xa
p:retraite	@;9J?q
p:retta	h5:H]7
p:return	ZQ>1PQ
p:revenu	AKFNEg
p:revenue	aK@GBN
p:review	P;SJE^
p:revisado	=HIJ=f
p:revisión	j9=G=L
p:reye	<J8EXa
p:reçu	bULS.D
p:ribera	7N<J_I
p:riceve	AXAJ<a
p:ricevimento	WHaI7?
p:ricevuta	FK9]E_
p:ricevuto	Z=BA>[
p:ricotta	Mf=L@6
p:rien	3]JHNU
p:riesgo	Xa<Ib4
p:rifacimento	BC?FYU
p:rifatto	DFa=LI
p:right	J?WGCX
p:rilasciato	9DfE9G
p:rimborso	I=VG2^
p:ring	IDS^?M
p:rinnova	2_ZQM<
p:rinnovo	&QDdE]
p:rise	I=]B[B
p:risulta	e9%;<S
p:river	?L7H=k
p:rivière	JMMOFa
p:rm	_?)H=V
p:road	;SGATa
p:rod	CMcL?E
p:rodrigo	IC@NIc
p:rogamo	=CXDOP
p:roll	)=2o+a
p:roma	1D8AbW
p:rond	:=XX6S
p:roof	e9>E9V
p:room	IFV:g9
p:rosa	SN;JA_
p:rosalind	HMaI>I
p:rosario	RB:GYM
p:rose	;LEL]^
p:rota	8FLIVa
p:round	aYKE?A
p:route	?F2IUi
p:rowan	?KiLG:
p:roy	<GGIPc
p:rozeboom	R<Z:/N
p:rs	m4KQ8>
p:rt	9IiD:E
p:ruben	AA]D?K
p:rue	K>H@Fd
p:rueda	4BIKIn
p:ruiz	aHZKG@
p:rule	lDTWN*
p:run	XaI@EM
p:runs	QcKHS;
p:rural	EKDNDi
p:russo	DEUH8W
p:règlement	R_L;R>
p:réception	<@^]:K
p:régler	h5B?FI
p:réglé	E5W@B[
p:réglée	RB6C=a
p:régularisation	EJ@HGc
p:réponse	CJ8ZZS
p:réseau	GDcK:P
p:résidence	P[DFW?
p:résiliation	>>J?0i
p:résultat	?@RJAa
p:rôle	?J=E_P
p:röteln	AJDMEi
p:rückstand	pIBFC0
p:s	UGP6A[
p:sa	5:%I-~
p:sabato	VHQB^<
p:sache	<D^>CO
p:safe	;I>KBh
p:safety	4EYHTM
p:sagen	FK:J^J
p:said	mST?%7
p:saint	XA4CLO
p:sainte	UH@J;a
p:saison	6?*cVN
p:sala	_7a3^3
p:salari	Hi<C^0
p:salary	3d1HAV
p:saldare	PUlEX-
p:saldo	[DaE>?
p:sale	?;'XUh
p:salida	YI6<WK
p:salle	UB2QSW
p:salt	<<6Io1
p:saludo	JMDMId
p:salut	bafF<,
p:salvo	EQ_><I
p:same	ARADfJ
p:samedi	FF:N:n
p:samen	i54=4Q
p:samt	YI@G<Z
p:san	CCI<Q_
p:sander	SC9MFa
p:sandra	7F9?fG
p:sanitaria	>H;7iU
p:sans	MD3^WP
p:santé	;^BV>R
p:sanz	B[:MFX
p:sanzione	b@3Gd:
p:sarà	VYY@EA
p:sat	E8L?Oa
p:saturday	M<:BUd
p:sauf	V8^6(U
p:save	LD/E1n
p:saver	8KSKDh
p:saving	(C3F9~
p:say	'=SjAR
p:says	a;*?Ea
p:sc	RCCI5b
p:scad	a=COND
p:scade	&TTe^6
p:scadenza	N%Ea<Y
p:scaduta	;;/@9x
p:scaduto	dKH=?D
p:scaffold	4LCMV]
p:scala	CE5F0u
p:scan	QI<BJW
p:schade	;@LX<U
p:schedul	;F;FYa
p:schedule	USUH>I
p:scheme	hG7J2G
p:schicken	V9<]6P
p:schildersbedrijf	7EKMJl
p:scholarship	0ARKj?
p:schon	.@X7ZZ
p:school	Q8<?Ta
p:schreiben	3S8CUa
p:schriftlich	CF6]5a
p:schriftwechsel	aKGMKD
p:schrijven	4lTG6<
p:schuldenaar	FLJMKa
p:schuldig	bC?H;J
p:schule	:=a>b@
p:scolaire	RF7@7c
p:scolarité	aMLNJ@
p:scorso	=BB?Ma
p:scout	aLAJ^:
p:screen	:GCJ;h
p:se	AYCcAL
p:sea	?LDIaH
p:season	NQ_["I
p:seat	O;k8Y7
p:sech	aAA9PQ
p:second	RJF<aC
p:seconda	[>C>TJ
p:secondo	BK=_8W
p:secretaría	:KdK>E
p:section	WI)I4k
p:security	?a[D8T
p:sede	AI;L_H
p:see	QA:<N]
p:segreteria	U<6>[P
p:seguimo	8IBOR[
p:seguir	6XYNT<
p:segundo	f;TJI:
p:según	QW?E]=
p:sehr	HLT6PU
p:sei	+PW6[O
p:sein	R8GNaB
p:seis	AFWA8b
p:seit	;9l5"Q
p:seizoen	CV4X^D
p:sekretariat	JK>NBh
p:selbst	S9Y/-j
p:select	@KAN?l
p:self	^C@J>O
p:sell	<GK>3c
p:semain	9FIBhC
p:semana	=A7Bp=
p:semester	P<XUUF
p:semestrale	cJNIGF
p:semestre	F]W_Z+
p:sempre	NDMaY;
p:send	=bHaKJ
p:senior	UCMF?R
p:sensi	K@dB7@
p:sent	VRV:RD
p:separate	:NFNFj
p:sera	I[@VZD
p:serena	CX=D@a
p:serenazgo	PaJHG=
p:serial	;?aJAQ
p:serie	?A9IAq
p:seront	=T]EXE
p:serv	cB1ECT
p:serve	3=TSa@
p:server	;D@JDm
p:servic	=FRHUU
p:service	6MRBKa
p:servicio	5R:D0u
p:servizi	GN=JaN
p:servizio	PDiX?;
p:servono	<F];WL
p:ses	<JE>Bh
p:session	^BX@1I
p:set	aW"5FV
p:settimana	;O7CP]
p:settimane	?DQE3b
p:settl	B=VECe
p:settle	aO@DIF
p:settlement	UG<F@V
p:setzen	nGKHK0
p:seul	X=a0FP
p:seven	1ITKTV
p:severn	CNKONd
p:sevilla	[Ia@>?
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	^F?]5?
p:señora	9BMJ_P
p:shall	HDq;D<
p:shar	O>>9P]
p:share	a2E;ET
p:sharma	EMKNKa
p:she	4G8EbQ
p:shed	.XaCDU
p:sheet	RF@E1i
p:shift	<K;NFl
p:ship	hC<LA=
p:shirt	TG:Ug6
p:shop	GM^=AX
p:short	^D,AVK
p:should	R;D4p;
p:show	DA"<B~
p:shown	KE1D?d
p:shri	9DCLIk
p:shut	1H9Ha]
p:sia	aEOF<A
p:siamo	,U_S,a
p:sicher	_E4PRO
p:sicurezza	IL=LFh
p:side	6YJII_
p:sido	OJC@]M
p:sie	A>BTEi
p:siempre	[5SA;T
p:sig	&6KPYa
p:sign	AYUTb7
p:signature	c<08?a
p:signor	*>ZBVe
p:signora	O@]B2]
p:signore	@KFMEd
p:sigu	/CUa_0
p:sigue	hSEJ8H
p:siguient	?C>FTa
p:siguiente	NOG?:a
p:silver	R?4GaW
p:sim	.WaX3N
p:simply	<PEKCd
p:since	g5fP@3
p:sind	LNE>G^
p:singapore	fD9K^:
p:single	N]?KaF
p:sinistre	SA;FHT
p:sink	eA0E4V
p:sinon	?BFaOO
p:sint	Y:6C8T
p:siobhan	0H4NEx
p:sir	?UMFUX
p:sister	F@5I9s
p:sit	>aEa>O
p:site	2TdYCH
p:sitt	TGX]0D
p:situación	AEKO?h
p:situation	3E>I=u
p:situazione	?BCLDj
p:six	PKIJbJ
p:size	JHV@a@
p:sk	:DaJ6C
p:ski	SDaF<J
p:skiing	FMEL>e
p:skikur	kJ?C:7
p:skip	EaNQTA
p:skonto	eFDKFA
p:sleep	6G[J=S
p:sleutel	]GYJ9E
p:slip	X@SE5T
p:slipp	_GTJ=E
p:small	LBO@OX
p:smart	6bMT?K
p:smith	>NEOIi
p:smt	;K4MAt
p:sneek	DNbOGB
p:snow	VH8K;Y
p:so	I[9YOR
p:socia	8>/<ad
p:social	Q63KA^
p:sociale	a85AUM
p:society	aCBJ_<
p:socio	S2.@Ek
p:sofa	9a=IMd
p:software	>JGLCh
p:soin	4<HCdR
p:soit	a[O=@D
p:sol	=L=EbL
p:sola	6^DaLE
p:solange	>KXPYG
p:sold	/?VDYU
p:solde	DIW9GW
p:solicitud	=A9@Z[
p:sollecito	73>KCo
p:soluzione	BEBBeM
p:solène	7@NI;f
p:somebody	:LAISX
p:someth	+G;=e^
p:somm	WF[??P
p:somma	hH;?;I
p:somme	^V66;N
p:sommer	>CLCaM
p:son	_MG8RJ
p:sono	ea6CJG
p:sons	5H8K]f
p:sonst	9@1=bO
p:sont	X?ID8d
p:soon	=ZXNRM
p:sooner	8LMcOE
p:sorry	JR+<Ek
p:sort	NB7ETa
p:sotto	U@;C=a
p:souhaitez	7JYJ/d
p:soup	<JHI@k
p:source	37;KBu
p:sous	U?BENW
p:souscrit	WEU59T
p:soy	N>ZC<W
p:spa	d:CEA<
p:space	U[]NE:
p:special	O5<FV[
p:speed	7B?LZa
p:speeltuinver	<LLONe
p:spend	/>/>gW
p:spent	EKcKTC
p:spesa	3F>DhH
p:spese	FZ<DBU
p:spett	aD<LEM
p:spielzeit	IFDb]:
p:split	p/<J=:
p:spot	@C<Km6
p:spread	fd5?]*
p:spring	^N7PVK
p:später	<]=I:X
p:spätesten	h,SIP?
p:squad	fN<MH@
p:square	AK:ISc
p:sr	E9,<Iw
p:sra	C6,P4~
p:srd	a7RCM=
p:ssa	/;cB;Z
p:st	Za5BMJ
p:staan	YC5@RW
p:staat	g/[.E@
p:staff	1cWI>I
p:stage	TE?J?Y
p:stagione	XEIJ;]
p:stair	5IZJLV
p:stall	dLILE;
p:stamp	NICD3i
p:stand	c3;<_A
p:standard	6P^9/[
p:start	AIIP9e
p:stat	JMgMM:
p:stata	aKO?SD
p:state	MGMD?a
p:statement	]@"B<i
p:station	0EBGW]
p:stationnement	N:S8EW
p:stato	LR??XT
p:statt	La)@WV
p:statu	T2Z>0S
p:stay	RAWNX@
p:steht	C?5[gQ
p:steigt	ON>Z>Z
p:stellen	aEQ8?M
p:stellplatz	4FcG@Q
p:stesse	AC;]NS
p:steuer	^cDG?0
p:steueramt	@HDMHh
p:still	uHK:M-
p:stilzwijgend	DDQ[<L
p:stopp	dFTZ3F
p:stoppen	;DSg0E
p:stopt	4PPTFZ
p:stor	L_TNE@
p:storage	abIA3I
p:store	PFaF2O
p:storm	JG@H>^
p:storno	;=cMLO
p:stornorechnung	=NNOOd
p:str	IJ>IXa
p:straat	Qa9J*f
p:strada	SE@HF[
p:straight	2FDX=n
p:strand	DKcOE?
p:strata	f:EKA@
p:street	NBP>H[
p:streichen	TaED/S
p:strom	[CX;V=
p:stroom	BT>DW[
p:student	gA>BPP
p:studio	CNT5<[
p:stuk	A=<KaW
p:su	=O>TeM
p:sua	PCP2OT
p:sub	URaH?=
p:sube	FLEiT9
p:subito	GL>ZB_
p:subject	[GBG+k
p:submitt	XK;LUE
p:subs	VIcET<
p:subscriber	XWaB>9
p:subscription	ma7o",
p:subsidy	GNANEd
p:successful	5LALUa
p:suit	>;HDUe
p:suite	eQF>OG
p:suivant	9=]DAZ
p:sul	5U8?Nb
p:sulla	7=9SSa
p:sum	V5O@EO
p:suma	iRIFF6
p:summary	:HCMEn
p:summe	_O8?7N
p:summer	d<_LO8
p:summon	VM@JUL
p:sun	?F6GZd
p:sunday	QA,CL_
p:suo	?OZ=>c
p:super	<GDNMi
p:supper	JKFJ<a
p:supply	aCJG=Q
p:support	VXUH>E
p:sur	GVG3<c
p:surcharge	P^=MID
p:sure	JH>LXT
p:surf	=E8KBm
p:surgery	WH1G=i
p:survey	=H8>Nc
p:surveyor	QJ<LA^
p:sus	+BM;Ph
p:suscripción	PVLa=B
p:suspend	VK=JVK
p:suya	6D5=;r
p:sven	<LaMKQ
p:svwz	9DAL5v
p:swap	5b=aa=
p:swept	TFaK>>
p:swim	@KTU<a
p:swimm	cF9L?E
p:swimmer	aNYLP<
p:swing	;E@M]Q
p:switch	0RFVLY
p:sycamore	@LZMCS
p:syndic	RE6KWa
p:számla	n9-A-7
p:sé	<Sf:;F
p:séanc	aFNBEF
p:série	FKANJi
p:sérénité	:BW=Da
p:sì	?K_HV=
p:sí	BYaGW:
p:t	"GCDaa
p:ta	a6E](T
p:tab	aL:K>M
p:table	cA/9TJ
p:tablet	@DAC]Q
p:tacitamente	E@^H8U
p:tacite	EI@aAI
p:tacitement	EJJe9B
p:tacito	A>9aBc
p:tag	-Ab6HW
p:tage	EV'CWV
p:tagen	:c[<HH
p:take	OU"ULX
p:taken	6coFH:
p:taking	7FaH9N
p:talisman	<JCJ^U
p:talk	=J4KSn
p:taller	<H;GXa
p:también	>AWZGO
p:tamm	@LJMFa
p:tan	2E.I;|
p:tandartspraktijk	FMKOMa
p:tanvi	X<^I8D
p:tap	;K<AHf
p:tard	D='6Du
p:tardar	W9V3VH
p:tarde	5<,5nE
p:targa	V@UB4L
p:tarif	3Lm>,H
p:tarifa	NZ3ZZD
p:tariff	HFWU5R
p:tarjeta	<HYm.J
p:tarrant	GMNN<a
p:tasa	OYXI:I
p:tasker	<EaI_D
p:tassa	fD0aW-
p:tax	c:;C6[
p:taxe	N^MN6J
p:taxpayer	:HDNJm
p:tb	4dHB<O
p:tds	9KHNIk
p:tea	EJ;M:n
p:teacher	8JTK[L
p:team	I==BaO
p:teatro	CI>NaF
p:technique	FE8MGl
p:tegen	>F:CRZ
p:teilen	AD<=;j
p:tejado	[57B/a
p:telefonata	9C8c1a
p:telefonisch	OK>G=e
p:telephone	HbRCOB
p:television	CKCNIc
p:telken	BJHI5g
p:tell	UBZ>QE
p:tempo	7>X<8a
p:temporada	;Ea:bD
p:tenancy	KF_X?D
p:tenant	ZAaFV;
p:tenga	;EJX?a
p:tenzij	@D]?]@
p:ter	[VSCV6
p:tercero	CFALCe
p:teresa	,7eIQU
p:term	j>WR6@
p:terme	]E<[?C
p:termijn	cSCH><
p:termijnbedrag	W^GIG8
p:termijnen	X^=:V>
p:termin	T=F9f;
p:termina	OhPY(<
p:terminant	B^8ABM
p:terminat	[W<D:X
p:termine	)IM^^A
p:terrace	FJVI:Z
p:terug	"[I<<z
p:terza	7FUCUT
p:tessera	.1d8ca
p:test	0:d2aH
p:tevoren	<[==?a
p:th	]XP;l&
p:than	PJA[;Y
p:thank	@SAHBf
p:that	=WCI_U
p:that's	G:?Q0q
p:their	5XaA_?
p:then	%N%PQm
p:there	7_C<Fd
p:there's	EmM:U>
p:thereafter	=MAMJe
p:therefore	SKR@SC
p:these	X@^JJA
p:they	?aQBOR
p:thing	#@EgIV
p:think	.H1@_j
p:third	V7VSTH
p:thirty	:]LGEQ
p:thoma	EB;K?m
p:thornbury	?MFM:l
p:those	WLXH5M
p:three	e;f97?
p:through	Aai:J=
p:thru	=LPL=Z
p:thu	/A49gH
p:thui	3B20oR
p:thur	8H8GTm
p:thursday	eA>IUD
p:tick	^R2[1O
p:ticket	=9_;QT
p:tidwell	fKSMB6
p:tien	0>cY]8
p:tienda	GH@MBh
p:tiene	DR-,hS
p:tienen	?K>CMg
p:tier	,s?E?;
p:tijd	W>c=,K
p:tile	WJ?IYI
p:till	sD"@5V
p:tilleul	REGIbD
p:time	EXKJeB
p:tin	T;IE1a
p:tipo	<F_KBK
p:title	0B.I,~
p:titulaire	FHaJND
p:titular	2:YD8f
p:tn	LMaMJC
p:tobia	=G^EBT
p:toch	0@[i4?
p:todavía	W:]6WD
p:today	U7?AJ^
p:todo	A9KQNX
p:together	NDHB4b
p:togliamo	BHSG<Z
p:told	ASC9O_
p:tomador	_FhI85
p:tomato	DJPL8d
p:tommaso	8FAF^c
p:ton	RcAT)N
p:too	>[2:aU
p:took	4F_J:S
p:top	;9J=Qd
p:torneo	:LQDUS
p:tot	7BYa"a
p:totaal	jU+B<;
p:total	dh"AFA
p:totale	[c"5WC
p:touch	GIYJ>V
p:toujour	e@F?9Q
p:tour	UD7Wg=
p:tous	>D9M<r
p:tout	IH]+?_
p:toute	4H>D8s
p:toward	IB8L5e
p:tower	GNJNHa
p:town	7F/KB{
p:trabajador	?LILFd
p:trabajadora	CGRK:a
p:trabajo	UIP<@W
p:train	D=CFKd
p:tran	=KFM>l
p:transaction	5D2J5s
p:transfer	A5;:Sf
p:transferencia	>3f3m5
p:transport	[C@C;W
p:trasporto	@D]KHU
p:travaux	S;6BUV
p:travel	&?m;QC
p:traveller	HLeMC=
p:treasurer	BFVF,e
p:treat	I@%F0o
p:treatment	DH@MEg
p:tree	QE@JDZ
p:treinta	<]aVX0
p:trente	UBIF8[
p:tres	MV[(m0
p:trial	ZXKYI<
p:tributi	HFLOOa
p:tried	nBAE8B
p:trim	iLHMG8
p:trimestre	eW%[,E
p:trip	V7I8QV
p:troi	f?S@S;
p:trop	X>B<K[
p:trotz	^?7@Ca
p:truck	HKkI8;
p:trust	[?RH^8
p:try	=Fa;0a
p:ttc	HSU7c>
p:tu	GNRb(P
p:tua	T=(_WT
p:tue	6JA<Od
p:tuesday	OC1?aR
p:tuin	8Y8fT6
p:tuition	cAMF@G
p:tun	VF2b4V
p:tuning	wENOJ-
p:tuo	HQ7dNO
p:turn	A<R;Ga
p:tussen	?a:JRL
p:tutti	aG;ASI
p:tutto	SWLA6R
p:tv	S.PHZM
p:tva	aWPIE:
p:twee	C_M5dC
p:tweede	dAcaQ*
p:twelve	<?RJB[
p:twenty	aJUE^2
p:twice	?aH<VX
p:two	MOe8;L
p:tx	cMILL?
p:type	)4i?TA
p:tyre	WY9I;Q
p:técnico	CJ=Em<
p:téléphone	AGbYB<
p:término	?IIJD_
p:ufficio	2^HEVK
p:uhr	=4S1kB
p:uit	EG:aCZ
p:uitbetaald	23AJa^
p:uiterlijk	Z2N/^G
p:uiterste	3F<;fP
p:uitker	:aFKBN
p:ulteriore	dESAKA
p:ultimo	dAPJGE
p:um	QQWVG?
p:umlage	pHINL/
p:un	79AReW
p:una	DNV>ZM
p:under	4:P@Jm
p:unica	JFHIaK
p:unidad	a;9MJW
p:union	aDaK?=
p:unit	TUf;*D
p:university	?J_I^?
p:unles	F@:YWR
p:unpaid	W>O:'Y
p:uns	:4IE[_
p:unser	1BO69m
p:unsere	]=A<6^
p:unserem	c2nEM%
p:unseren	n7=F?:
p:unserer	5A:BHp
p:unter	:E7WKc
p:unterrichtsbeginn	GM@KBe
p:until	PMX9DQ
p:unverändert	D^:F>W
p:updat	+I5?fg
p:update	:IJIR[
p:upkeep	aL@L=G
p:upon	aNHOLE
p:upper	MIZY7L
p:ups	LKdC]3
p:ur	YJ:M^>
p:uren	IK:a;Y
p:ursina	?K5H;l
p:us	QCRR0_
p:usage	R8UJ=U
p:usd	H>=T._
p:use	C=:a:k
p:used	M7S;QT
p:user	AIDLHc
p:using	GM<ZIa
p:uso	SEd95F
p:ust	Th4XH5
p:usted	Q]&Tj4
p:usual	YJ5FQZ
p:usually	CNBLcH
p:usuario	5?j@8C
p:utensilerie	K4_D>S
p:utente	GHDLAh
p:utenza	WJFK@a
p:uur	"Z40cX
p:v	Q6B9=f
p:va	SdZJI4
p:vacacion	9HOYNN
p:vaccination	;ACAj8
p:vaccine	16VH)d
p:vacuna	;J]@d;
p:vak	KNDOJa
p:val	9H<BYU
p:valable	RQTB5Q
p:vale	+=@B_Y
p:valencia	AG8LBn
p:valeur	9JaIGW
p:valid	LB@B[[
p:valido	AKc>R:
p:valle	8CBa?^
p:valley	A@@NIn
p:vallé	IKENJb
p:valor	Zf7D2;
p:valore	EH=IBi
p:valt	7Z9a7U
p:valu	3J@L;u
p:value	>9VJ^P
p:valuta	ACd<7J
p:van	V?J:NZ
p:vanaf	&R,3Uh
p:vandamme	GHBKFf
p:vanmechelen	FLJMKa
p:varie	BEJ>f?
p:vasseur	BJ<I<p
p:vast	8<UUBX
p:vaste	HJ@JUX
p:vat	dI+CaM
p:ve	EJ?dU?
p:vece	@Ci9X=
p:vecino	TC9@Gc
p:veel	;cPB6Z
p:veertien	>AX>d?
p:veg	BIXW:a
p:vehicle	M9bC.K
p:vehículo	W8L]6N
p:veicolo	;FWGCa
p:vence	q#2[VB
p:vencida	1JLOOp
p:vencimiento	i9E2;K
p:vendredi	@F=CRa
p:venerdì	BL;GYX
p:veneto	Ka>GHM
p:vengono	<aRNKM
p:vente	YI7K?b
p:verandert	>D[E7]
p:verano	;GFAbI
p:verbal	JL@M[M
p:verbale	NC2H(v
p:verde	DDVY>Q
p:verein	TI2R_C
p:vereinbart	lU@;.I
p:vereinskonto	>a@J0a
p:verleng	=W^VI=
p:verlengd	K5MaW@
p:verlengen	<R9QRX
p:verloopt	?Fc@Z<
p:verlängert	PUTV2E
p:verlängerung	N4L_-U
p:vermieter	KJF>H^
p:versamento	9HKO[X
p:versare	q7J<.G
p:versata	:@_MIT
p:versato	8:dI;O
p:verschuldigd	WARI>Q
p:versement	[WH?2H
p:versichert	5GUA9Z
p:versicherte	CH9KDo
p:version	AK9NGk
p:versé	4?[=Q]
p:versée	A=JLFc
p:vertrag	@KPZ/X
p:vertragsbeginn	AFeB=@
p:vertragsende	;KaYS:
p:vervaldag	Q:0KOY
p:vervaldatum	Y,+@^C
p:vervalt	695>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	UE;A9Y
p:verwerkt	DH;IGe
p:very	'96DZa
p:verzeker	D>dRX6
p:verzekerd	<<g@O=
p:verzekerde	@HIJJc
p:verzoek	?C=H:n
p:vets	<FBIBe
p:vez	P6VW([
p:vi	B?XX2Y
p:via	"PE@aa
p:viaje	FE]W6L
p:vice	BMFNIe
p:vidal	BJHMk7
p:vidange	n7/LJ8
p:vielen	;SACbG
p:viene	4:aaFG
p:vient	?Z;Mb@
p:vier	QZ':9a
p:viern	<S]>V@
p:vieux	DD2Ia[
p:view	=INI^K
p:vigencia	5OW:9R
p:vigente	J>bD6C
p:vigueur	<LTBg5
p:vijf	=aQK:O
p:village	WMEM?W
p:vin	;IiIA;
p:virement	g0O7EE
p:visa	1eL>IT
p:visit	R>aDGE
p:visita	=Neb6D
p:visite	RV7FWN
p:visitor	=GcKa7
p:visser	a?9KGS
p:vittorio	L3BJFa
p:vivienda	Q:BK@a
p:vo	>BBNYW
p:voici	<GVHSR
p:voir	D<?a:H
p:vol	?K;K7p
p:voldaan	<1[H2Z
p:voldoen	g6_@.?
p:volgende	4k:PS<
p:volta	J_=L<P
p:volte	:K?J^Z
p:voluntario	a?FDHF
p:vom	EUAC7h
p:von	[I]33V
p:voor	M5CIWX
p:voordeel	Q65>4b
p:voorstel	b?HLa6
p:voortgezet	LHHKEb
p:vor	Y>C2XP
p:vorhanden	BL6=?l
p:vorher	0TS;aC
p:vorig	LL?FTP
p:vorst	EG@I@k
p:vorstand	[aQ=>H
p:vos	"bm3CJ
p:voted	C@[EC^
p:voucher	s8b?.,
p:vous	96N]TZ
p:voyage	@LDKSa
p:vrij	.:@f_?
p:vrijdag	ILDKaD
p:vroeg	=CNAEf
p:vroom	:D_K:T
p:vu	S>0EOd
p:vuelta	9D?EaT
p:vuole	HK?FaG
p:vystavení	eFAG>>
p:véhicule	%EX4Gc
p:vélo	TCLO<U
p:w	08e?MH
p:waarde	>DEGaU
p:waarvan	>=MK9e
p:wage	><)8Oy
p:wait	a;QU>F
p:walk	:E:DeI
p:wall	LNeLM<
p:war	5PW@G]
p:ward	;FWH5^
p:warehouse	=L]I6Q
p:waren	cF3<)c
p:warm	9F_E]?
p:warrant	:H^J;P
p:warranty	<EcI;K
p:wartung	<?dK2M
p:was	FTD4P^
p:wasn't	{JKA4%
p:wasser	XC+GOU
p:wat	>3Q1#p
p:watch	ELaNEK
p:water	_8E:.c
p:wattle	JHaMZ=
p:way	OA3W-d
p:we	OTIGaD
p:we'd	SAj6K8
p:we'll	1N"aSh
p:we're	Q2<QKa
p:we've	L-aI6]
p:wear	:aJHYE
p:weather	>MHN?i
p:web	?JaCBQ
p:website	ILJJFc
p:wed	LHC<Pa
p:wedd	YD]HQ<
p:wednesday	*ILNQ^
p:week	<SaETH
p:weekend	YE@DZE
p:weekly	R:IJOQ
p:weer	KU:X<]
p:weg	1UJI[Z
p:wegen	:B9^2l
p:wei	AJ?KHh
p:weiter	PP:f=N
p:weitere	2AZ[)W
p:weiterhin	QERZ@L
p:weken	/X_:d6
p:wel	9:Q:SU
p:welcome	1HT@LX
p:well	/ZH>Ff
p:wenn	M8Y;TQ
p:wensen	IK?H=g
p:went	KR3H.h
p:wer	6WkK:>
p:werden	:W(:Wa
p:were	YSFC6S
p:werkdagen	3CRC7i
p:werken	AQeBa0
p:werkt	^Y=LGA
p:weten	1;1TJg
p:wharf	?IHKJa
p:what	NZA8AX
p:what's	JJRJ1j
p:whatever	WL;_OB
p:when	M1LFMX
p:whenever	FI<KGg
p:whether	>HNIBd
p:which	^7R:1V
p:while	<@DGKa
p:whitby	?I9MEo
p:white	@CfG[6
p:who	+O?1i]
p:whole	:P@XAe
p:whom	INABVd
p:why	8I8A.s
p:wie	FMO6XS
p:wiebe	EMCNKd
p:wieder	K1ZHTH
p:wien	HKHOHd
p:wij	KZ;<]N
p:wijk	IEAM@c
p:wil	ZDKQ)[
p:will	1ZEWhI
p:willkommen	AJWJ_<
p:willow	eIQJE8
p:wilma	KOCONa
p:wilt	);TUFV
p:window	_AUC<F
p:windscreen	;K]L;[
p:winifr	<KEMEi
p:winner	9KKNEj
p:winter	KA1Q){
p:wird	LAVHe>
p:wish	:ASBJY
p:wissen	KGHJCc
p:with	;WNFdH
p:withdraw	@INBVV
p:withdrawal	2D9HQj
p:withdrawn	'G=FTo
p:within	H@LBaM
p:without	Y07OPZ
p:wo	->*AYZ
p:woche	IM=MNa
p:wochen	6]H.cJ
p:woensdag	5ABA0n
p:wohnbau	fGCMHB
p:wohnung	>H9EXe
p:wollen	A^<WDL
p:wolter	ba;>aA
p:won	6E<GOj
p:word	,GTHs4
p:worden	R@WIg3
p:wordt	%JFcCc
p:work	E17>aa
p:worker	<ETJ?a
p:worry	WM@K?U
p:worth	(ZZKQW
p:would	<P]US>
p:wout	8CVJYK
p:wouter	EF=KCk
p:woz	8BDIWb
p:writ	CHI<=e
p:write	[HOT2R
p:written	VISW-U
p:wrong	CC:?_Y
p:wrote	gH[B4>
p:wunsch	=G9HKh
p:wurde	<J.1.z
p:www	EIJJ?d
p:wäre	UK[@>E
p:x	cPID5J
p:ximena	BIBOIf
p:xx	@EUE9b
p:xxx	aG@I>G
p:y	K7XQ5_
p:ya	PLJU_=
p:yann	YUXLH@
p:year	TItT@-
p:year's	o<V]Z"
p:yearly	Y>WZV0
p:yellow	ALBGPb
p:yes	R<H_CI
p:yet	Q>a@W:
p:yildiz	FHGLDg
p:yilmaz	JLcM=H
p:you'd	FaZNRG
p:you'll	9Q.S;t
p:you're	R/fPOA
p:you've	>XjHK@
p:yourself	9GTFaM
p:yr	V@WG:N
p:yusuf	IJeJBD
p:z	'ELGPp
p:za	V?ISLE
p:zaal	O9PDOS
p:zahlbar	aT0B;P
p:zahlt	?>PBWZ
p:zahlungsplan	kJ?C:7
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Y9SF
p:zat	YLDM:[
p:zaterdag	69M>cI
p:ze	#8c5Na
p:zeggen	RBB>[O
p:zeit	?[E=SU
p:zeitraum	8?aC<S
p:zelf	lSa2F5
p:zero	dLHH9A
p:zes	<VbF.W
p:zet	;a=X<P
p:zgraggen	]M>NKT
p:ziehen	B^YU.K
p:ziet	=E[J6j
p:zimmer	<JEMBp
p:zin	AN@g5I
p:zinssatz	<@VD@U
p:zit	2Pb8EG
p:zitten	JLFI;j
p:zo	5WTBXI
p:zoal	GDEDIf
p:zona	KFNK7f
p:zonder	R6H8XY
p:zone	T8aC)N
p:zoo	[?_NH;
p:zorgverzekeraar	FKFD?b
p:zu	_,:WTO
p:zum	;RDKbJ
p:zur	<6MGPd
p:zurück	4ROA[]
p:zusammen	rX(6,;
p:zustellung	;EUJ:a
p:zusätzliche	BGINNb
p:zwar	:EWBFa
p:zweite	R=XAa8
p:zwischen	:GdC^7
p:zwolle	7BQDX]
p:zähler	:HWB_I
p:zürich	;>PFZT
p:{x}	?HcB_L
p:¤	mZ<K6O
p:ª	@QIH[U
p:º	EcE?TK
p:à	dFQFV;
p:ça	C<OSTO
p:è	h8M&TJ
p:échue	b?7D<P
p:échéance	aXSQ><
p:école	FN@NBf
p:électricité	XX<JK8
p:électrique	a@aJ?>
p:émise	<FJJFa
p:énergie	XGRU>L
p:érabl	8KXK@^
p:étage	MM?OLd
p:était	bE3C7T
p:été	NCV-SU
p:één	9QY6ST
p:êtes	,RMa*g
p:être	6?MFaL
p:última	EaAAe5
p:último	BVH8(i
p:účtu	ZB8G8M
p:über	R/Y0WH
p:übergeben	=JYKKX
p:überweisen	I)K35k
p:überweisung	b6UGG>
p:überwiesen	7B2<]^
p:částka	aFDH@D
p:क	fHCJE;
p:ब	[C>G?L
p:ल	[C>G?L
p:⏎	LGS@Tf
s:! del	GN@NBf
s:! die	CLcJOB
s:! for	jHINI9
s:! il	DKBB<h
s:! it	PM3G:f
s:! je	FIbIZ9
s:! last	RF,CXY
s:! the	=KDNAh
s:! your	9H[LPQ
s:! {x}	DM9NHj
s:! ¤	Q>MIIU
s:! ⏎	YA5?aG
s:# !	PC7GSW
s:# %	@WaMLD
s:# .	aG]D7N
s:# :	_SHM^6
s:# ;	=GPF/g
s:# a	9NNOAg
s:# aan	)UDLZc
s:# ab	Z?1XNX
s:# ablauf	FJoLJ1
s:# abonada	:CZMMZ
s:# abonado	>HIONe
s:# abonnement	CKLKLa
s:# abono	<EGOOf
s:# acconto	B=MMLd
s:# account	IV@IEV
s:# addebito	;[>IEN
s:# advance	=GKNLf
s:# after	a==HRH
s:# ahead	EF7[UU
s:# al	STLY&I
s:# all	KDBI8c
s:# am	^LaA-<
s:# an	NZBa6H
s:# and	X4HEaE
s:# ante	W<6Y(X
s:# appel	aGBLBF
s:# are	dZ:H;B
s:# assessment	8JJODj
s:# at	hB0B6Y
s:# au	IS_60P
s:# auf	aC/E<a
s:# ausgestellt	KLHNLa
s:# auszahlung	5=<HFn
s:# autopay	@cLLM?
s:# avant	Y=0j59
s:# ave	XGYJ;H
s:# avviso	BaCLLE
s:# b	K62CcX
s:# back	NE=K6]
s:# balance	[?aMIA
s:# band	JNBNOc
s:# bank	aCAK;N
s:# bar	CHINNa
s:# be	dXMD/C
s:# before	V=CUVG
s:# bei	aHbFG3
s:# besteld	EFGNGh
s:# bestellt	BJFL@k
s:# betaal	cILIM=
s:# betaald	?:aIJa
s:# betaaldatum	+[EGJf
s:# betaaltermijn	S<?GIR
s:# betalen	H=]GHW
s:# bezahlt	O68LEg
s:# bill	B=_IEO
s:# bis	JIK5[O
s:# bitte	gD7Y8;
s:# bonifico	b9FF?F
s:# book	?M]LSB
s:# both	kIKOJ6
s:# bought	CINNKa
s:# bring	lJEKJ3
s:# busines	GJ9LFf
s:# by	h-KL&M
s:# c	8ATH1_
s:# call	TLBA_=
s:# canone	:^@MIW
s:# card	A+HD<r
s:# cash	rGIJW,
s:# certificate	EK?JAg
s:# chacun	AmCIC5
s:# charg	JDV@?X
s:# charge	lG?KF9
s:# check	LI5KeC
s:# chf	?YUQGT
s:# child	cKEBU7
s:# choose	>IA?j8
s:# claim	;TTKHS
s:# clas	DNHM=a
s:# clear	gICMI:
s:# clos	)C0HYp
s:# close	TF?JL^
s:# code	PAFZ?Y
s:# collect	2cAL<Z
s:# come	U1:D1a
s:# commenc	5GXIJQ
s:# con	R8aC9K
s:# contract	cING<E
s:# court	?@NI;f
s:# cover	=D[JHI
s:# credit	5>eLCP
s:# cres	;F>OJn
s:# ct	;HJNMj
s:# cuota	a=>JHN
s:# da	b]]>2*
s:# dagteken	DICMFk
s:# dal	U5I>4]
s:# dalla	7f4GDR
s:# dat	C^;=[E
s:# data	]Q;H<N
s:# date	aY8GIM
s:# dated	4LJNIm
s:# datum	XD:B5^
s:# day	FGQK>^
s:# days	+_cB2S
s:# de	CSa9IR
s:# deadline	Z>??SH
s:# deal	AJHIJa
s:# debit	Qg3D30
s:# del	U=[@%V
s:# delinquent	hIBLJ6
s:# deliver	>IKKaK
s:# delivery	X?:Hm1
s:# deposit	IBFJ@c
s:# der	KWOY5Q
s:# des	aDYG7E
s:# desde	B?TMK[
s:# di	H[Q@KO
s:# die	MS6ETR
s:# direct	@^IKFK
s:# dose	7AAK^O
s:# down	3IYNK]
s:# dr	[E>M_A
s:# drie	Z-KMJP
s:# du	BABUEg
s:# due	aV0CHD
s:# día	VC5DKa
s:# e	8T<IAi
s:# each	Z:6I=W
s:# eerste	ORFM?S
s:# effective	;F6MKs
s:# eiche	9CDLm4
s:# ein	>]OONL
s:# einddatum	GKcLH<
s:# einkommensteuer	HMJMLb
s:# el	JI=C@j
s:# emitida	CJHNLc
s:# ending	2<_IIK
s:# ends	GIpK@3
s:# entro	cB14.P
s:# est	Zc]KF6
s:# et	TC<DOV
s:# euro	WMQ?;I
s:# exp	AFoKD3
s:# expect	^?<L>J
s:# expir	A>_CDH
s:# expiry	<FYKHL
s:# f	SFUG;R
s:# facture	CHKNKc
s:# factuur	NE@LJX
s:# family	;IINAi
s:# fecha	KV&>2]
s:# fee	PE2E;]
s:# filed	HNEOCc
s:# filing	KM=NMc
s:# final	lE^LJ*
s:# finish	fI_GC7
s:# fino	/Qg;7J
s:# first	Ua7F7D
s:# fixed	7I[MFU
s:# for	U;E=bE
s:# fr	ZG>GCR
s:# frau	GLGNGc
s:# free	aB9E1e
s:# from	G8CG<k
s:# ft	dBXI5:
s:# full	fE>IGC
s:# fällig	ORHE1T
s:# fälligkeit	Y;@_>E
s:# für	0?3XPf
s:# gas	HN@NFe
s:# geldig	KJbKJB
s:# gelieve	aFMLHB
s:# go	Td3H6J
s:# goes	>Y;LD^
s:# good	3=XIBV
s:# graag	iJIK;;
s:# guarantee	HNfNM9
s:# gutschrift	@K@LJe
s:# gültig	HHgJI=
s:# h	5FJHIg
s:# ha	bH=K=O
s:# half	IP8C7a
s:# has	[GSJ6L
s:# hasta	G?FMG]
s:# have	MJ?K:j
s:# head	gA/EVH
s:# held	_F?LAE
s:# het	:cQ=?Y
s:# holiday	CNfOJ:
s:# i	HDMJAa
s:# if	bG:EOE
s:# il	IC8@aZ
s:# in	VED<XO
s:# incasso	?EFJJa
s:# inicio	[K>JDO
s:# inkl	NXE=>X
s:# installment	8CLMHj
s:# instalment	M0HKH]
s:# interest	UC8LHU
s:# ip	BGINOb
s:# is	a:VF1E
s:# iss	@KTMCT
s:# issu	DI4NLu
s:# issue	?JENKg
s:# ist	_<aX.>
s:# it	^:MT&S
s:# it's	gK:GDM
s:# iva	Ed=D:P
s:# je	2NIG_a
s:# jeweil	aZBJE9
s:# jusqu'au	TBY?5I
s:# k	;IGKDa
s:# kindly	hHIJ8A
s:# kontostand	GHINHb
s:# kun	FKEIa>
s:# kwh	:;qEH4
s:# kč	_ECI@E
s:# la	<Z->"w
s:# laatste	SKhIC-
s:# lane	SDII>Y
s:# last	S<O@TM
s:# late	1?NNNo
s:# later	JH@>A_
s:# laufzeit	GK.HGq
s:# le	PB"JLn
s:# leave	aH;B6Q
s:# lectura	GKJOKa
s:# left	9@bKZ?
s:# lo	IIX=ZE
s:# location	>E<NMk
s:# maak	gCCJB<
s:# maand	DV?P;Z
s:# mahnung	39?K@q
s:# mes	5]5fY0
s:# mese	7<DaAg
s:# meter	INLOGa
s:# minimum	LLkMM4
s:# mise	GLENKe
s:# mois	IZ8HA]
s:# mon	?MFLZQ
s:# money	gLGJ?=
s:# month	:UKa5^
s:# mr	?NJOLf
s:# mrs	JK@NKg
s:# must	aI6C4U
s:# n	_P?FAM
s:# nd	:A@KFn
s:# need	aMGL?M
s:# net	N8AFBZ
s:# netto	U;9C<Z
s:# new	u8@J?2
s:# next	BGNB"l
s:# nicht	e;<FJQ
s:# niet	fJ:EV=
s:# no	A;J5.n
s:# non	dH@BBF
s:# not	QCAF7]
s:# notice	<J5G?s
s:# o	@I:YAa
s:# off	?[">/}
s:# offer	GJEMHa
s:# og	BE:HMd
s:# one	G?[JFQ
s:# online	MLFJ=a
s:# ontvangen	XZGWE?
s:# op	CAMY-c
s:# open	[K9L@T
s:# or	NbN?a2
s:# order	JV?LAX
s:# our	cHHLGC
s:# out	gK.K=E
s:# over	TDSK@R
s:# p	?;bB8K
s:# pagabile	kAB@C7
s:# pagada	m:HML6
s:# pagado	=AFIaZ
s:# pagamento	[a?ID5
s:# pagar	ZZBKH4
s:# pagato	,C=B]b
s:# page	bNGNKB
s:# pago	T^@KF9
s:# pague	bKMMM?
s:# paid	I<LHA_
s:# par	M^@P9O
s:# park	FLCNCc
s:# part	a33E?K
s:# pass	>IWMDU
s:# past	jH=NH;
s:# pax	GNMOGb
s:# pay	p?5E@@
s:# payable	aF@FAL
s:# payment	CdBG@W
s:# payé	9:dLIN
s:# per	L?UBHV
s:# period	/DfEFG
s:# periode	9G;D@q
s:# periodo	UG5LH_
s:# person	<HFL<o
s:# plan	3:PD;k
s:# plazo	S>B]FJ
s:# plus	7XFWG]
s:# policy	4H[IFP
s:# por	_<?T6L
s:# pour	Y>CD@O
s:# premium	;C;M9l
s:# price	AK<NHe
s:# prima	G@E=8h
s:# print	ENIOEf
s:# prossimo	>aGGU:
s:# quartal	V^9=88
s:# quarter	rV>JF*
s:# que	=;K?6p
s:# r	k.IF:?
s:# rata	iU<F6<
s:# rate	qTWIF"
s:# rd	cI?NLN
s:# reach	FI:X4f
s:# read	AMCNIi
s:# receipt	:JEMaH
s:# receiv	SB?JCU
s:# rechnungsdatum	DJHMKi
s:# registration	bBaMK6
s:# return	VBR<LP
s:# rise	9ETIBa
s:# road	8HaK;N
s:# row	TI1LEg
s:# runs	?KLMJY
s:# réglé	>YWLLH
s:# s	O=FI6a
s:# saldo	IDCF@h
s:# sale	IJELKb
s:# salle	;MHO[R
s:# sat	9FBIKc
s:# saturday	aUFN@B
s:# scad	QS7LMT
s:# scade	Zb:E<G
s:# scadenza	H=N9@a
s:# schedul	S-DMJ]
s:# se	jXIS/2
s:# semestre	>@9CYd
s:# sent	BGMNDc
s:# sera	=cBJGJ
s:# service	PGEK>b
s:# settl	XJ=L>f
s:# settle	rHDJ?0
s:# settlement	_>@KHE
s:# share	bJHNJC
s:# si	UXQSV/
s:# sin	8VVD@Q
s:# since	WL>MAb
s:# sind	@J9FaT
s:# skip	ELaY>M
s:# skonto	dB>FCF
s:# so	UEAF7X
s:# sold	KMAOLd
s:# solde	5GYHD[
s:# sont	6GEFSc
s:# special	c@:MaJ
s:# st	0IMLFq
s:# stand	?HQNHb
s:# start	X@cG>@
s:# stationnement	RL?JMS
s:# street	QE/BbN
s:# su	46PJ6o
s:# sur	aBAIBU
s:# t	C<T?_J
s:# take	_M:M;P
s:# taken	Lc<KAJ
s:# targa	GMENAi
s:# tarjeta	2/fLJ]
s:# tasso	@MjKK4
s:# tax	3U8MEl
s:# tb	=GCMMi
s:# te	IADE:_
s:# term	P9^F6N
s:# termijn	[9FLHI
s:# termin	_I<L_:
s:# termine	eE3:e5
s:# that	THJEa?
s:# the	ZR@PAP
s:# this	]^S8/D
s:# through	0DBNJs
s:# to	^>2JA]
s:# tot	SI^F9E
s:# total	Wi3B:8
s:# trim	CKJNLa
s:# trimestre	EQ:GCa
s:# ttc	3Gf:4N
s:# two	P=FMfA
s:# u	9>+gFZ
s:# uhr	6H=G5w
s:# uiterlijk	Y?@:TK
s:# uiterste	P9DDIW
s:# until	AEbG>G
s:# up	=KoJ><
s:# us	QECF<]
s:# use	9GTE5^
s:# uur	6_?E7Y
s:# v	?JBMDk
s:# valable	HKgJK<
s:# valid	6CMGAZ
s:# valuta	PF=HFZ
s:# van	KO3E3i
s:# vanaf	IJ;K<l
s:# vence	[6;ACV
s:# vencimiento	b[9H>,
s:# verlängert	GFBaJN
s:# versement	a>?ICF
s:# versé	<ILNLh
s:# vervaldata	aDFNKD
s:# vervaldatum	aVBA@9
s:# vi	AB>LHl
s:# vigencia	a?EJJP
s:# virement	=JNONd
s:# visa	:5<KBr
s:# voldaan	I=LNM]
s:# volgende	b9GM9Q
s:# vom	FMIOMb
s:# von	KY=KFW
s:# voor	k>4H3@
s:# voucher	RKDK@a
s:# vous	R=7N]M
s:# vto	d@=MG@
s:# vóór	fHC>E>
s:# want	[GCL?O
s:# was	LJ<MD_
s:# water	7F=LHo
s:# way	QI<MJa
s:# we	aa/<GE
s:# we'd	^KF?7S
s:# we'll	>W3FT_
s:# week	PP/B2[
s:# were	FKKOOa
s:# when	g;6H:K
s:# which	e;AI:K
s:# wij	BPDHAa
s:# will	6Q^JYL
s:# wir	e_=E@3
s:# wird	9abFCE
s:# with	9=gAUX
s:# withdrawal	la=HE*
s:# wordt	7eCJIE
s:# work	EIdLI@
s:# x	CWDE>Y
s:# xx	LKEOEf
s:# y	FShHB9
s:# yard	GL8OKi
s:# year	_XFX6@
s:# you	Y;LLBP
s:# your	XNEW8R
s:# zahlbar	a"9C@I
s:# zahlen	VG@LMR
s:# zeitraum	GLHNLb
s:# ziehen	Y_JML0
s:# zu	^=V;:D
s:# zum	=NPKbA
s:# ¤	QPUF@Q
s:# º	4@<K>v
s:# à	P(P7VT
s:# è	a;@KBT
s:# échue	^:=JHK
s:# échéance	V&EEA[
s:# überweisung	FGDD=f
s:% #	MORF?S
s:% .	1?gC=E
s:% a	P@VIBN
s:% bis	MD?GE[
s:% el	<KP>>]
s:% for	QKCJ<Y
s:% new	<EaKLG
s:% the	]JXM9G
s:% with	aMKMHB
s:% {x}	YG@DFa
s:. !	[FVEi&
s:. %	OX^J9C
s:. .	;HaH:U
s:. :	SJS<AS
s:. a	5ST[d5
s:. abonnement	B@B>Hf
s:. account	mI6E<J
s:. agreement	INeMK<
s:. all	YK@K?S
s:. am	"S,;^W
s:. amount	e4GMI@
s:. and	MCeGJ<
s:. annual	BKaLMF
s:. ante	aE1]Q/
s:. are	PCT>*[
s:. art	EH0IaN
s:. as	HL9M_K
s:. at	QH5EVY
s:. auf	AL1VCi
s:. avoid	5L>^>l
s:. away	EMCMGd
s:. b	UG3EUM
s:. be	[a.FY;
s:. before	dB,HQF
s:. begin	:JaL9V
s:. betalen	9LMMIg
s:. bill	DE>JGb
s:. bitte	@G14w)
s:. bitten	^JGHW8
s:. blijft	aUaF>5
s:. bolletta	HLJNMa
s:. book	:JO@PX
s:. born	LMCNNc
s:. bring	_K9IJW
s:. buchen	1cEIIE
s:. by	_8]DG>
s:. c	OF7>Sd
s:. call	aL9D;W
s:. can't	<HgHW1
s:. charg	@H?LMi
s:. charge	[V;E<I
s:. check	/X:KLb
s:. clos	1F,F2~
s:. collect	Wc=J_.
s:. come	REXK5T
s:. concert	@KDJNX
s:. concierto	IIHKc@
s:. contract	JLfGI:
s:. could	XKCKX?
s:. cover	@JdKGF
s:. cuota	>UDMJZ
s:. current	HMpLH/
s:. da	5A[=UT
s:. dal	HFAI?i
s:. das	Q9a77N
s:. dat	cCCa=8
s:. date	^5PQ"R
s:. dated	?JJNCk
s:. datum	4KaMHG
s:. day	g_KGA/
s:. de	W@N:aE
s:. debit	V^WK?6
s:. del	+Z^C8Q
s:. dem	F?9FBm
s:. den	O?WAQZ
s:. deposit	PHCKfC
s:. der	KQ:;Ka
s:. detail	JMKOIa
s:. di	<V<F9c
s:. die	=NW4;d
s:. dit	fCDH=A
s:. do	hH,K9Q
s:. dob	JIFMFg
s:. don't	P=HIA[
s:. du	:b[H>>
s:. due	[6<I"a
s:. durata	HJlDB6
s:. e	LM3B9m
s:. eerste	KUQ@PN
s:. el	cADH]B
s:. en	e<N2MF
s:. ends	>Dd<?C
s:. entro	PH;ZT>
s:. er	iLIBJ8
s:. erste	PT0EB]
s:. est	BV@?8e
s:. este	aKFCZ?
s:. exam	YHCK1Y
s:. expect	PM?J=]
s:. f	CLBMf=
s:. fait	;D4FRb
s:. fecha	d>@E4L
s:. fee	aKFLIC
s:. fees	@H8F;s
s:. fibre	GKGMKe
s:. final	:GGOFi
s:. first	@PEET[
s:. for	H>?X=c
s:. free	ACVJ9W
s:. from	a;/J9V
s:. geboren	FHHLLd
s:. geld	S>@=C[
s:. get	=EGFaX
s:. good	=M?KBg
s:. got	_NUMC>
s:. h	CMDKGf
s:. haben	:FKZ1_
s:. had	?E=FDn
s:. half	HJDM=j
s:. has	7JVHeE
s:. hasta	[J<aS9
s:. have	;8S_aK
s:. he	KM?>YU
s:. het	g/EMBH
s:. hire	QNcOL=
s:. hold	_L;KVF
s:. huur	ZZ^HF4
s:. i	_>2E3T
s:. if	eC;SQ@
s:. ihr	:EnF7:
s:. ihre	8OZKHS
s:. il	a0]D?G
s:. importo	c6AKDB
s:. in	PbXRN9
s:. instalment	>7DJHk
s:. insurer	8GdMKD
s:. is	bRI>8N
s:. issu	IMIHGd
s:. ist	X5K4YN
s:. it	[>Y>X5
s:. je	H5N6_P
s:. join	AL]H?V
s:. keep	M;^AEO
s:. kunnen	CLBH:h
s:. kunt	SHa/BP
s:. können	SL=9WW
s:. kündigung	AJJa9P
s:. l'assemblea	GIGJh8
s:. la	<AaAFZ
s:. landlord	XF=L;Z
s:. las	FH@JNa
s:. last	a>VPL=
s:. le	_.EAQM
s:. les	KW98,a
s:. let	OLSAZ9
s:. letzte	DB@B^R
s:. letzter	WHRX?D
s:. like	[K>ETE
s:. link	CI>J^S
s:. lo	]@X:6N
s:. look	UJYK=N
s:. los	TR?E7_
s:. mail	GI;GAj
s:. make	RBN@,Y
s:. maken	9KDE__
s:. man	IM>NSS
s:. maturity	3HfLFC
s:. may	KAQ@7b
s:. me	^FY:U8
s:. meet	5GGLP[
s:. mme	9?ZK?W
s:. money	lLFI>7
s:. mot	LNbOM=
s:. must	LEkIR+
s:. my	bNVKD>
s:. müssen	8]26Xc
s:. need	aB%[?L
s:. neue	aG8I@X
s:. new	)X_J6U
s:. next	UGL@0a
s:. nicht	FK3XYE
s:. non	YC0XNJ
s:. nos	>F9B5q
s:. not	SH*?aR
s:. nota	?IKNHf
s:. notice	7KBW=c
s:. nous	_QHS@G
s:. nuevo	GH>JGh
s:. nuovo	aK>K>H
s:. of	l^8E=>
s:. off	g?7D8G
s:. offer	LMCLBb
s:. office	7J=H4t
s:. old	GK.KKr
s:. on	*rNZIA
s:. one	f=lE/,
s:. ons	EF6:b]
s:. op	R5)[j9
s:. open	7F2HeH
s:. or	TMaG77
s:. order	5a?J=P
s:. other	bI?I=F
s:. out	F@5JaX
s:. partir	JCaLHC
s:. pas	TKEK@Y
s:. pay	[A[I@F
s:. payment	c?>A@E
s:. per	_BXO0D
s:. period	aDAJJK
s:. periodo	FEaHHD
s:. peux	fLDEA>
s:. policy	CHaKGF
s:. por	IC7=V_
s:. pouvez	:IWVT1
s:. precio	8H=?Bm
s:. preferisce	I?WXDF
s:. present	>AiGDA
s:. prezzo	EL5I@k
s:. pric	MMWL?O
s:. prochain	>eGM[9
s:. prossima	E[BL9a
s:. próxima	O_?EX>
s:. próximo	AgHHH6
s:. que	fW4TZ2
s:. r	=GVI?Z
s:. rate	7DSJId
s:. read	LLIOh8
s:. receiv	3KINJl
s:. rechnung	@MOOJe
s:. recht	HJVJ:a
s:. renew	a@D^G>
s:. runs	aHaE@<
s:. résiliation	=J:Z>[
s:. scadenza	U4WHHS
s:. scala	FL>M:j
s:. schrijven	S]GJH8
s:. se	EUK]M@
s:. send	VC;DJX
s:. service	4HSK=^
s:. servicio	JG@NMb
s:. shall	AW@J>b
s:. share	W>ALDO
s:. should	>H>HFi
s:. si	0>@[fC
s:. sie	RK"T_F
s:. sign	;G5G5w
s:. sind	a^YI9@
s:. start	UG5JWN
s:. stay	KK8DEe
s:. still	WGM]6L
s:. stop	RBV]W4
s:. studio	DJDMHd
s:. su	V4o@0G
s:. sunday	SIAG9W
s:. suo	BLfBa0
s:. swap	YH?KVH
s:. take	Te4C[8
s:. tax	?OANaP
s:. tell	GNJ7l@
s:. term	BFAE>h
s:. termine	[@5[@S
s:. that	WeOA:G
s:. the	dMBVBH
s:. them	LNdK;<
s:. this	YVQ8JK
s:. time	P@W@^B
s:. tip	MLFOFb
s:. to	K9JTZI
s:. toward	.F>NYa
s:. transfer	aNIJBC
s:. tu	WMdE>*
s:. u	TT:T]7
s:. un	TJCU=U
s:. unles	kLCEH:
s:. up	kJAE5Q
s:. us	RDLBg*
s:. uw	X<RR.Y
s:. valid	EJ4J^b
s:. van	YG8G5c
s:. vanaf	NI?MEg
s:. vi	cGBJ7G
s:. volgende	UZ?E@K
s:. vom	UJWK@N
s:. votre	0YWA[D
s:. vous	X;S?aB
s:. was	:G]K=U
s:. water	CJ6MFm
s:. we	VY=MUD
s:. we'll	Fd:KUH
s:. we're	0G@L>r
s:. when	bI<LBG
s:. who	RLaLF@
s:. wij	]^PJ-C
s:. will	T7S>NS
s:. wit	VDaLLG
s:. would	NKFEaM
s:. würden	DGLKKa
s:. y	7?S:5c
s:. year	=GOH;a
s:. you	gA;OXB
s:. you'd	BNFaO=
s:. you're	nF9C8F
s:. you've	DM_>a:
s:. your	T=GIJY
s:. zahlen	9BYFBe
s:. zahlung	CIHMGb
s:. zaragoza	>FSMB[
s:. ziehen	UVJKG:
s:. zijn	JNFJDa
s:. zum	7I.5_a
s:. {x}	ENZ>FQ
s:. ¤	^O869R
s:. à	>8Sh8F
s:. última	?E8@:m
s:. último	8ZWW>C
s:. überweisen	X6EE9X
s:. übrigen	?F>I[U
s:. ⏎	JGcB2U
s:: #	P[QE<S
s:: %	N@RE9T
s:: .	?<c@1a
s:: :	4G8IHt
s:: a	YJE@5_
s:: ab	KKFNDa
s:: al	=JUA<^
s:: am	GDdHPA
s:: and	.HcEQH
s:: avant	YI?Hb2
s:: b	<DSL@a
s:: be	DK4FkC
s:: bill	?L<LLn
s:: bis	4?g>b9
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	ALV<<Y
s:: date	R>?G2a
s:: days	S?SFUE
s:: de	GV*D"t
s:: del	)>GVZY
s:: der	e;8H_=
s:: dr	^@YKKA
s:: días	;HcF;M
s:: e	aF0F*l
s:: en	JB7F)q
s:: eur	_V7A+I
s:: euro	[aXM*3
s:: example	=BaBCJ
s:: f	]G;LCK
s:: first	m<BLH<
s:: for	?LCNX[
s:: h	DIhN:<
s:: hrs	>FTIaM
s:: il	]@2Y,V
s:: in	:O)]VZ
s:: is	VFBE9Y
s:: j	GL>NCj
s:: la	:;BEIe
s:: las	CKXK>T
s:: le	UIG:aG
s:: m	T@)b^B
s:: marco	T@FGFQ
s:: monate	>?Ea@Z
s:: month	XCIC8Y
s:: n	AD=M>k
s:: of	I=Q;h<
s:: office	;MFK>j
s:: on	P6aBRB
s:: op	?U1FNa
s:: order	:h_MA4
s:: p	;<^a3B
s:: pay	fJAM@>
s:: payment	N=FKKX
s:: pays	_?IJCE
s:: plus	eJWA2@
s:: pm	5@WVNP
s:: premium	>H?LLe
s:: president	DMFNHb
s:: prima	aVHM3L
s:: r	HW>JVJ
s:: rent	@JINCi
s:: rochat	AI=MFl
s:: su	@AeG7L
s:: t	;EGB3a
s:: tax	_L8L<N
s:: the	]I;ION
s:: to	?BaFEQ
s:: todo	eLFADB
s:: tu	;C^LIS
s:: uhr	EJ8K4s
s:: until	?LZHZB
s:: visit	;HWM<^
s:: vóór	lHII>7
s:: will	WhDJAC
s:: y	9>VFXJ
s:: year	E@mF??
s:: you	DE>H5f
s:: your	HGdFYA
s:: {x}	jRaOF(
s:: ¤	aaEF9>
s:: à	CA<FMh
s:: ⏎	N?XGUJ
s:; #	KGDN>^
s:; by	_LJNZ=
s:; is	P_1IYG
s:; la	POZE>Q
s:; le	;KV?XN
s:? bitte	;N;XQD
s:? by	XHR_D.
s:? dan	>L?[V<
s:? de	7C6RPc
s:? el	=GX>QQ
s:? het	6FJZT>
s:? it	.HN5aT
s:? kan	=LU?PW
s:? le	MJ4kC+
s:? moet	ANDS0[
s:? ons	8I6CfI
s:? sie	;KSVT;
s:? the	>K7_W7
s:? us	5L?]O@
s:? your	9JXCk0
s:a !	Y_GGR<
s:a #	NQ@K)a
s:a .	P?PHSO
s:a :	2<ALpG
s:a a	MJ;C8i
s:a agreement	MM:MNi
s:a and	W?SO@J
s:a ante	a>:AWI
s:a at	]I9I.a
s:a before	hD.[5R
s:a by	]CSXR)
s:a dal	FGaZ=B
s:a date	?KKI?a
s:a del	_3S?6H
s:a di	7A=@5o
s:a el	G94@3n
s:a en	i8IHY>
s:a entro	iFRO8=
s:a euro	4_=Da?
s:a favore	L;;<0g
s:a fee	gHKC[9
s:a for	&FJ;aX
s:a from	CFRM5e
s:a il	PEaF;E
s:a in	F;<[O[
s:a la	FIDHaN
s:a le	9O2FaO
s:a línea	>D=YCb
s:a of	5<Z=pC
s:a off	aM@CZK
s:a on	4AX=D]
s:a period	^IXb6+
s:a tardar	Z<1ZIH
s:a tarjeta	>b;IGJ
s:a term	?Mm@F5
s:a until	7LOE<a
s:a up	;INKY[
s:a will	aR;D8P
s:a with	VI<H[I
s:a year	3XmB<2
s:a you	<KaDSI
s:a {x}	P5tE5-
s:a ¤	LaHD=R
s:a ⏎	.BFOV_
s:aan .	/FDA_d
s:aan uitbetaald	A=MNNc
s:aanslag #	IKHOKa
s:ab .	BM=?R]
s:ab {x}	6_HEg0
s:ab ¤	H@>FEb
s:ab ⏎	WCR8+a
s:abbiamo la	HI6DHk
s:abc {x}	=EeKH>
s:abgabeart betrag	@G=MEm
s:abgebucht ⏎	4b?Fc9
s:abgeschlossen #	,<LMNv
s:abo bis	ILYWI@
s:abo zum	KNh;I=
s:abonado #	?J^LJJ
s:abonnement #	[F0AFk
s:abonnement renouvelle	CL_UG>
s:abonnement ⏎	JL@[GW
s:abonné #	KNANNc
s:abono cuenta	BADNJg
s:about .	AL?B_P
s:abrechnungszeitraum bis	EKBKKc
s:abrichthobelmaschine #	bGLLK?
s:abschlag #	_P>KEC
s:abschlag ¤	K7EMM]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RN1K>e
s:account :	n@8GV:
s:account account	>LINGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDA
s:account on	Z]HML;
s:account r	ANMONa
s:account the	jN2H??
s:account to	^J;GaF
s:account {x}	T13DQa
s:account ¤	=9GKGi
s:account ⏎	RaJ@+L
s:ach ¤	7JOOPi
s:achebe ⏎	IMJO=h
s:acquedotto colle	PU>LDQ
s:activity to	@MAMJd
s:add to	bGDM?F
s:addebito carta	>c?UDH
s:addebito conto	;QVIFV
s:addebito ⏎	8TS=@Y
s:added your	ZG=K?O
s:addres #	ZHKL>P
s:addres ⏎	EJBMCc
s:adeyemi {x}	KMGNHa
s:advice ⏎	7IMOMj
s:af uw	FI]^?:
s:after .	P@JU@Z
s:after :	?M>N]P
s:after year	<K>KBi
s:again {x}	8LEM2v
s:again ⏎	;J=K]V
s:agenda ⏎	JJFKbB
s:agm {x}	<LAJYU
s:agre the	5CDNKp
s:agreement #	=D@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement dated	JMFLLa
s:agreement made	HL<LHf
s:agreement on	<JZLMN
s:agreement sign	NI@NL[
s:agreement the	INgMJ;
s:agreement this	LM@MLa
s:agreement to	MOhNM9
s:agreement {x}	S=4G]K
s:agreement ⏎	VI5I^H
s:ahead the	PKZL:L
s:aire water	KKINLa
s:al .	aD5[LE
s:al :	TF7F:e
s:al del	:=cSV:
s:al e	;[DIg7
s:al el	VY>DFK
s:al en	9eKMGB
s:al jaar	JJDHBg
s:al op	;FCLJj
s:al tardi	J<:[YH
s:al ⏎	56QS"m
s:all .	_B,<O[
s:all by	cK6I6K
s:all ⏎	8K:NBp
s:alla entro	SIWGT6
s:alle #	;KhH:I
s:alle .	[D;Ba<
s:alle monate	AH4G<n
s:alle vrij	HIAJ;m
s:alle ⏎	DK;H]K
s:already ⏎	>MaD9R
s:also zum	aI[RC5
s:alta {x}	9JaIFN
s:altri mesi	FRXF=R
s:alumno hugo	<DINKg
s:am #	L2OAD]
s:am .	;JK:V]
s:am dem	WMFIh7
s:am und	c?MTKB
s:am {x}	NW?ADX
s:am ⏎	H3k6N<
s:amount #	TIGB5S
s:amount :	@N@I)h
s:amount be	4eAFB]
s:amount by	aEEK@G
s:amount on	?4GMEg
s:amount paid	:MLOLh
s:amount pay	vAKOM*
s:amount ¤	Y:TRGM
s:amount ⏎	j5FJD<
s:an .	V>Ga4I
s:an angebot	>JFEZQ
s:an by	_IWRL7
s:an eigentümer	<MLOMe
s:an on	5JRERU
s:an ¤	aL?ZG3
s:an ⏎	9CLDRd
s:ancora al	<J]?TD
s:and #	XaLEP?
s:and .	9?L;Ld
s:and :	HbAD1a
s:and a	;HRI<[
s:and again	ALINAi
s:and agreement	:K>MJl
s:and are	[LaI4F
s:and at	KLaGa=
s:and back	EM;HgJ
s:and bathroom	gKOON:
s:and be	>Q@E3o
s:and before	AJIE7d
s:and by	_EgG5/
s:and can	MKaE:E
s:and due	hAUK9=
s:and for	;L=]Df
s:and have	SN:JAZ
s:and in	:LaG]>
s:and is	^JYM><
s:and it	JE&<{1
s:and last	XWfL=4
s:and later	hLX?>0
s:and must	aMALP>
s:and new	AJ:NGn
s:and on	ILkCg.
s:and other	aJCM?N
s:and runs	JNcMI@
s:and the	KVCT2g
s:and to	GEhC:O
s:and until	PLwF3&
s:and up	ZJ<F<]
s:and us	;MIEeP
s:and work	BLDKFd
s:and you	8aMWQL
s:and your	:A@_?d
s:and {x}	WBPJ=O
s:and ¤	?YNQBZ
s:and ⏎	Y7@BcG
s:anno #	JKcIAA
s:anno corso	GNgMK;
s:annual :	aC?JTJ
s:annual meet	7G>I^O
s:annual statement	HL7LGi
s:annual ¤	TYSK?8
s:annual ⏎	BGHIEf
s:annuelle #	6cMIKL
s:annuo #	?d8IMU
s:another .	;>Xd5I
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	HN_Y[7
s:anterior #	Q?BNMX
s:anual ¤	5UiQE4
s:any .	LNYM[@
s:any after	2H_I;V
s:any by	TK4;f9
s:any in	SK6DOW
s:any or	IIBJ9e
s:any until	ZMaX><
s:any up	bL0SLR
s:anzahlung sie	?LJLJb
s:appel fond	JMFOMb
s:appointment on	KMFEk6
s:approv #	4GBLEm
s:approv ⏎	W6:KYS
s:approvato assemblea	hBJNE:
s:apt ⏎	FK=NEe
s:are #	YE=E6V
s:are .	l?g;(8
s:are be	;M@GYb
s:are by	GL]J>S
s:are days	dLFNA@
s:are for	cD7HGL
s:are from	TJ5J[M
s:are in	aY7H8Q
s:are on	M=cYPB
s:are out	NIWK@K
s:are the	7HTISa
s:are to	QBUI6Y
s:are until	]F1:"i
s:are up	TNTIZ>
s:are with	7K>J9o
s:are your	NK[LV;
s:arrear #	f@GLJ>
s:arriv {x}	/EMD4p
s:arrival ⏎	IG<9^Q
s:arrive échéance	<Ba>;Q
s:art #	3RJYWJ
s:as .	5a=EXV
s:as :	kV:LE:
s:as as	;^kX;.
s:as asked	_>9HCZ
s:as {x}	OL<NFg
s:ask a	FJ<EaL
s:ask the	_IDI4P
s:ask to	OLYG]/
s:asked by	BNIL@c
s:asked to	8K]FG]
s:asking to	=N@E@g
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;N["W
s:at %	dHOKED
s:at .	C@92Sc
s:at :	WE[?M>
s:at addres	EKaCLG
s:at agm	=NJNKh
s:at am	[JOK0M
s:at branch	cK?MW:
s:at charge	?KFIYW
s:at corn	CNJOFc
s:at crown	JNDOaC
s:at desk	EDHP0h
s:at end	ZITP6M
s:at first	[JDN:N
s:at home	OMAMDc
s:at lane	UM=LN^
s:at latest	[H?GTF
s:at of	ML]I^9
s:at office	<J_>XE
s:at on	DAOD"c
s:at post	^K;Ia>
s:at price	PJ7E<a
s:at request	?G@MHj
s:at street	=L;LYQ
s:at time	4N=K<m
s:at ¤	fEDMC<
s:at ⏎	fEKK1D
s:attiva {x}	?AU?=X
s:au #	GC5ePH
s:au .	.NX?[K
s:au :	a<6CSN
s:au de	9fQAV?
s:au du	;D]HBO
s:au jusqu'au	SF:C8f
s:au tard	S?BSOP
s:au ⏎	>[5G,i
s:auf #	<WTFaC
s:auf konto	Z/5D@]
s:auf ¤	iBDTL3
s:auf ⏎	9J?G@j
s:aufzug rate	pHINL/
s:aura le	CbEJX>
s:aus ⏎	@GBA][
s:ausgestellt :	GN9N>m
s:auto #	>>D]B[
s:auto ⏎	>@]<?P
s:autolettura dal	IH7Ig@
s:automatically your	9<;LMn
s:automatically ⏎	ZVIXC>
s:autopay for	=OVKH]
s:autopay on	?a@NFJ
s:aux du	RU^H=A
s:aux ⏎	IMKOBe
s:av ⏎	>FeML>
s:avant :	PaWU<:
s:avant {x}	EUGX/]
s:avant ⏎	a<_E<C
s:avez un	GEFJDc
s:avis contravention	=NKMEi
s:avise del	=L?Id>
s:avon le	=@GL>h
s:award ¤	=DDMaQ
s:año termina	FSZ;FM
s:años ⏎	@@MG[J
s:b #	V4[ETC
s:b .	A_=Hb>
s:b validity	GJDKDa
s:b ¤	59nKAC
s:b ⏎	H=TG3]
s:baby due	6HBMMc
s:back on	;aaFEF
s:back the	2CYBbD
s:back us	9N@@[R
s:back you	NFbC9M
s:back your	B]HA<_
s:back {x}	9HOJQa
s:back ⏎	GC5IPa
s:baja el	FE5Q=e
s:bakker vervaldatum	<LLONe
s:balance #	H,dFLV
s:balance your	bGDMAI
s:balance {x}	Q@aNHE
s:balance ¤	X2VH7M
s:balance ⏎	BC2I>s
s:band ⏎	JNBNOc
s:bank .	ZaWG[3
s:bank be	U;7F]F
s:bank by	EH;DX[
s:bank no	gFIMF:
s:bank on	JT@HBX
s:bank or	k>?J>D
s:bank the	6[WNGO
s:bank your	aD>IAU
s:bank ⏎	4F[H=S
s:bar am	BHGNKc
s:based your	cK6NH]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOON:
s:bay ⏎	HMEODe
s:baño #	@INOMb
s:be #	FcHKAH
s:be .	IEED0h
s:be :	R:7LAa
s:be after	IE[I9R
s:be and	9IoE29
s:be around	UCaNMB
s:be as	]dRME-
s:be at	aCXF%D
s:be automatically	A@6LIp
s:be back	VK9HaD
s:be before	C?U?[L
s:be by	I1W<SZ
s:be for	Q2EZXO
s:be from	lPDDR9
s:be if	bIFSF:
s:be in	a)?>g;
s:be no	gKF=CE
s:be of	5FUINZ
s:be on	OUFE2Y
s:be online	PJIL:d
s:be our	lF>V5=
s:be out	3]1LCh
s:be over	RI;L^O
s:be the	O?69_R
s:be through	cC7KDD
s:be to	Q^B5WG
s:be until	bDV5V:
s:be us	QF-_@S
s:be with	F9QVWN
s:be within	eN>MY5
s:be you	-HPGCk
s:be your	/9HFGn
s:be ¤	F[@K^H
s:be ⏎	/VVLHc
s:bedrag #	?d9FDM
s:bedrag ¤	Y9aMJ?
s:been .	89c:-W
s:been at	_NSH>E
s:been by	QEHa8S
s:been for	NDeDPC
s:been on	bGHK@E
s:been since	@HaHAI
s:been the	dNBM?J
s:been to	7G@GWd
s:before .	D79>Jj
s:before and	AMYMa@
s:before close	QM?^S=
s:before ends	DObAFG
s:before on	PD@XOO
s:before whether	GMcKMA
s:before ⏎	KCVI=U
s:begin :	AK5KiC
s:begin {x}	?ISCTQ
s:begin ⏎	LMjL>:
s:beginn #	CLkL;7
s:beginn {x}	XE:D6d
s:beginn ⏎	9>V59S
s:behandlungen {x}	GLEONd
s:bei am	Y?YH:G
s:bei bis	RF1SYK
s:being .	4KCE[^
s:beitrag #	V6?XIV
s:beitrag den	aKGMKD
s:beitragsnummer #	<JKOHh
s:beitragsrechnung kraftfahrtversicherung	fCDICB
s:benefit #	7GHLHl
s:berth #	aE>LAM
s:bescheid #	GMIMKe
s:bescheid einkommensteuer	ALHNJe
s:bescheid {x}	aY5D:5
s:beste ⏎	+G5AdV
s:bestellen bis	<G=:^R
s:betaald #	9EJK=j
s:betaald ideal	AIKN:l
s:betaalt twee	iCIJ?<
s:betal op	WV:JGI
s:betalen #	aE>ASC
s:betalen :	EH:H:g
s:betalen drie	aDFNKD
s:betalen eur	F8GMG_
s:betalen {x}	T<KI6W
s:betalen ¤	g<GLI@
s:betalen ⏎	]29H<U
s:betrag #	XC;G9Q
s:betrag bis	a;B?:S
s:betrag eur	^VLMJ5
s:betrag ihrem	:VMNM]
s:betrag spätesten	cHGE@A
s:betrag wir	SXLML;
s:betrag ¤	7g@D=Z
s:betrag ⏎	a-BKCI
s:beträge ihrem	CfIKK8
s:between and	GDBIId
s:bezahlen #	lBHNL6
s:bezahlt {x}	_ZSKE;
s:bezahlt ⏎	R63CcI
s:bezwaar kan	9N@=]O
s:bien votre	DJ=IGh
s:bij .	B?EEaH
s:bijdrage #	S9AJLX
s:bill #	cA<ILD
s:bill .	aJBLAJ
s:bill :	NC+I?p
s:bill for	DNBOLe
s:bill is	bKNNLD
s:bill ready	=aHNAT
s:bill rs	aMHKHB
s:bill the	_V7JFC
s:bill your	g36IWE
s:bill {x}	Z6XG9N
s:bill ¤	d@BIEG
s:bill ⏎	1F4CVp
s:binnen dagen	QE=JJa
s:birth {x}	HM:MCm
s:birth ⏎	JODOKc
s:bis #	aA9=-Z
s:bis mit	aLRKBK
s:bis uhr	5G2FaM
s:bis {x}	E2YXTG
s:bis ⏎	TUHP4S
s:bite ⏎	e<KOMC
s:bitte sie	R=91hJ
s:bitte zum	SE8Ya6
s:bitte {x}	XH>Z:U
s:bitten ausgleich	ZHJI@S
s:blijft tot	aFAE9R
s:bloccato al	>R6F=i
s:boiler on	[>HMNJ
s:boleta ⏎	h?9IA?
s:bolletta .	HKBOMi
s:bond #	:GUMaT
s:bond on	:G_FSG
s:bond ¤	BMJNDb
s:bonjour ⏎	DCaLWC
s:book #	6HXKaH
s:book :	AMFOIg
s:book midnight	GMBNBd
s:book on	MISC7U
s:book the	]KBK4Z
s:book {x}	OH1KRZ
s:book ⏎	YC8Je>
s:born {x}	HM?M?l
s:born ⏎	>F5JYX
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<?
s:bourse troi	7GJKIj
s:box ⏎	CKFL<a
s:brandstetter bis	kJ?C:7
s:bring account	oMBKE3
s:bring on	;KFM]Q
s:bring to	bMBM9T
s:brut net	-CMLGt
s:buchen ab	7iILL;
s:buchen am	WWCGI3
s:bulletin paie	GMGOKb
s:bureau le	aJGH9Y
s:bus ⏎	9YaHAF
s:buy get	NOBOLa
s:by #	UD5H:[
s:by .	5CY;Le
s:by :	MF8X8[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	jD7EU=
s:by bank	FB=G7m
s:by before	QIDL;Y
s:by board	=M?M9k
s:by by	oMGJ@4
s:by company	CNJNNa
s:by debit	#bNH:V
s:by of	VH2GDZ
s:by on	8[D<8p
s:by or	S>AEJW
s:by please	<HBMU^
s:by pm	WF/Z[=
s:by the	iNJKA8
s:by transfer	7ICMDl
s:by until	MLUE<V
s:by your	7HW?WV
s:by {x}	U?ADFY
s:by ¤	~6@K?(
s:by ⏎	X2?=E[
s:c #	cJ<F1J
s:c date	HOIOKa
s:c iv	CKJNLa
s:c period	JOCNOb
s:c your	KHRNd3
s:c ⏎	@C6LZ[
s:ca #	<ETB8a
s:cad :	DIKMNa
s:cada mese	=:TE=a
s:caduff .	LMCMMa
s:call .	AJEIDd
s:call by	9KFK[U
s:came on	-HXKBe
s:can be	4IS?RS
s:can collect	SFHM<_
s:can from	=OCNGj
s:can get	bJEI=M
s:can have	WNIIW9
s:can it	nCK6DB
s:can on	3ISBYR
s:can seen	DMGMBb
s:can the	LIT[)T
s:can used	.FaE6Y
s:can without	=L<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZV
s:cancel #	?JMZBX
s:cancell you	?M6=9t
s:canone ¤	BZ8IMa
s:capital ¤	X>IKBQ
s:card #	GKXD8Y
s:card .	b8a@=8
s:card :	;UgJH0
s:card be	aVOLI7
s:card file	Vf9UB,
s:card on	dC8JGQ
s:card paid	?LLLFa
s:card the	Q8SDaI
s:card to	NHaK;U
s:card you	D>bE@N
s:card your	9FaKFH
s:card {x}	?MQX0Y
s:card ⏎	EGYJ>Y
s:cargo cuenta	QaHKK4
s:cargo saldo	BC>KKi
s:cargo tarjeta	7S[]>E
s:cari ⏎	DG<IaG
s:carol candlelight	BLAE<g
s:carte le	ZJG:[K
s:carte stationnement	LMkLK3
s:casa ⏎	II?JFe
s:cash #	HEFLCa
s:cash card	JI>I;b
s:cash no	FNKOLa
s:ce dica	<K3SZG
s:ce ⏎	CK7HAl
s:cerrada {x}	IMHOKa
s:certificate #	>K^H9L
s:certificate valid	MNaNJB
s:certificate your	GLlLG3
s:certify the	?IWMG[
s:cette avant	gLFHD=
s:cette est	cFcJC4
s:cette pour	bMMLLA
s:chang term	EMANKe
s:chang the	9I7JbM
s:change #	7GEM4o
s:charg #	Jj>^81
s:charg .	>KNONd
s:charg :	.bAK?Z
s:charg the	-N=VHl
s:charg your	5VUHAT
s:charg {x}	Sa:JGA
s:charg ¤	]9GMOM
s:charg ⏎	c73FXM
s:charge #	WQ;O@N
s:charge .	BG@ICe
s:charge automatically	cAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP8
s:charge the	dD=J^8
s:charge to	;CUTXD
s:charge {x}	LKCNJa
s:charge ¤	gS7@AA
s:charge ⏎	NC=E<h
s:che il	:aUGAE
s:check :	HFaK6G
s:check be	8HBE@k
s:check is	=E1J[a
s:check on	8]9NEZ
s:check out	VEVJ=K
s:check room	AFAM:h
s:check the	XMHJ3Y
s:check {x}	cD0H8e
s:check ⏎	5BeJL5
s:cheque .	9M?G_N
s:cher ⏎	VJ]LY=
s:chez le	<?_TCO
s:chf #	NNWE8T
s:chf each	cMOOO>
s:chf ⏎	ie=;%8
s:chiusa {x}	ANDNHd
s:chiuso {x}	GLELFc
s:chiusura :	FKDMDd
s:christma lesson	LOIOHa
s:chèque #	A[BIaD
s:chère ⏎	IISL?_
s:ci .	XKeF:6
s:ci entro	3J;URW
s:ci il	<IHPaK
s:ciao !	TNAJ<a
s:ciao ⏎	7=g@4F
s:cimitero alle	DL?KCf
s:ck ⏎	ALMONc
s:claim #	6<PJ<_
s:claim the	8JEH?j
s:claim {x}	ICEOAd
s:claim ⏎	5HJN@n
s:clas reanudan	FH>LWV
s:clear by	uJ@G;/
s:clear {x}	6K@NFn
s:cliente #	JMIOMa
s:cliente la	LMaOKD
s:cliente ⏎	5JDGFo
s:clos #	NI/K3h
s:clos :	8L3G_T
s:clos book	wK9L<)
s:clos for	SHCMa8
s:clos on	6GSNIY
s:clos the	aL=L>M
s:clos to	IODOIb
s:clos {x}	6IJJUg
s:close account	6AVi7F
s:close busines	VEQE?N
s:cm ⏎	MN=OIe
s:co #	V@aI>@
s:co ⏎	IMINKa
s:code #	/E;@Uk
s:code l	ENIONa
s:codice #	^L@IAM
s:collect #	Oa@KJ;
s:collect by	;PEK]T
s:collect on	^TKMH<
s:collect the	?aKOCP
s:collecte sapin	INLN>d
s:com #	]K7L8P
s:come .	[J=U8U
s:come a	<JZKaD
s:come an	>IRJEU
s:come by	aBFJ:S
s:come for	dBE?a;
s:come it	OKTKa>
s:come its	4CdG:H
s:come of	S[;NJC
s:come on	L1MG2[
s:come the	LEeA.L
s:come to	ULaL<H
s:come your	Zb4E<B
s:come {x}	CF9HVa
s:come ¤	aGHL?G
s:comme :	CBHNIc
s:comme nous	?:LMKe
s:commenc {x}	DKrNH-
s:commencement ⏎	ELaCFB
s:committee on	WKAN?Q
s:communication #	aIIH@M
s:como el	aM9e?2
s:como tarde	N:PZ7L
s:compra {x}	6LlG;9
s:compte #	S;<CDa
s:compte l'élève	BJJMGd
s:compte la	_?CICH
s:compte le	LfJUJ:
s:compte ⏎	?KFNKe
s:compter {x}	HKaJHD
s:con #	M76F9d
s:con .	9N6@Pa
s:con :	OHZ?:R
s:con de	=FSEAZ
s:con del	MJaL:I
s:con días	@EPW5[
s:con el	/KVKF_
s:con es	BFPBi8
s:con il	>[KHFT
s:concepto abono	BC>KKi
s:condomino ferrero	T@FGFQ
s:consegna :	IIDK<a
s:consumi {x}	DKJNJd
s:conto il	3TAB5]
s:conto {x}	JGENCe
s:contract #	6ASCCU
s:contract .	HMMMEa
s:contract date	<I_GHE
s:contract on	JLF@H_
s:contract op	EGgME<
s:contract the	SN>NM_
s:contract to	_MK@aA
s:contract your	8JhMJ?
s:contract {x}	>JC]GW
s:contract ¤	cA;[E>
s:contrat #	P@:?=o
s:contrat le	EH.IJt
s:contrat n	EK0KLs
s:contrat résilié	]JZ@GA
s:contrato arrendamiento	JMaLJF
s:contrato el	]ED;=Z
s:contratto #	=_CW>G
s:contratto il	DBDB?d
s:contribution #	eaFNF4
s:contribution ¤	O@>NJY
s:coopérative ⏎	iMHB?:
s:copia cortesia	CKFOLe
s:copy the	ANCMDa
s:copy your	<NRMc@
s:corso al	aNDQJI
s:corso il	:D^GCM
s:corso {x}	9Dg>7G
s:cost #	TQDU7O
s:cost .	^>DLa@
s:cotisation #	laDKI'
s:cotisation ⏎	aH:NN^
s:could be	DL@NHe
s:could have	DMHK;c
s:council #	nHCMN8
s:council ⏎	aJ@LHM
s:cour le	<FjC;D
s:cour troi	tKKLL*
s:course on	?M>MDj
s:court ⏎	=HJK<d
s:cover :	CGYF@N
s:cover out	BKCEXa
s:cover stop	>MGMN^
s:cover the	fKWGC8
s:cover to	6HaCZE
s:cover until	FN@MLb
s:cover your	:KZKHN
s:cover {x}	>JGa=]
s:credit #	K@<KFc
s:credit you	>JEMBg
s:credit your	5DFMGm
s:credit ¤	@A]MKW
s:credito #	<BEGBg
s:crouch mrs	KLBOMb
s:crown on	JNCNaC
s:crédit {x}	ILKNJa
s:cs date	ALGNJe
s:cs ⏎	CKFM@i
s:cualquier colaboradora	HCIIGa
s:cuenta #	.cCJH^
s:cuenta ahorro	ADDHDh
s:cuenta del	O?KJ?a
s:cuenta desde	FLAILd
s:cuenta la	^ZHKD<
s:cuota #	SfKOC=
s:cuota :	LT8KL[
s:cuota de	].?ZFR
s:cuota limpieza	PaJHG=
s:cuota ¤	3;WTJe
s:current :	@GWLMW
s:current statement	EKFNDh
s:customer #	XX]LC<
s:customer .	_L?OKJ
s:customer :	?L>LJl
s:cut on	BM>NKg
s:d #	BGKI9h
s:d b	CL-LGu
s:d pringle	LMCNNb
s:d ⏎	4CQI<b
s:d'hiver le	GHZK<P
s:d'ici {x}	AGVJ7b
s:da #	VEN=*R
s:da .	QIaHU>
s:da a	NV9C_D
s:da entro	D3^E^A
s:da il	6[HCi5
s:da per	e;B]T8
s:da ¤	IO;ME[
s:da ⏎	a?F37W
s:daan ⏎	bBHLGA
s:dal .	^MPd3>
s:dal al	E;SMYL
s:dal conto	CiGKF6
s:dal ⏎	*6a3QG
s:dalla .	=MXG^H
s:dan de	YAhQ51
s:dan u	QI.aUK
s:dan uw	2APR*_
s:dan vóór	=NAPa:
s:dank ihre	SJBCe<
s:dann bis	7HR^EF
s:dans boîte	[J@C]@
s:das #	OO/:8[
s:das .	5]:FUR
s:das am	A_aE:C
s:das bis	PF,fJD
s:das endet	FIrKH.
s:das für	Ma?C[>
s:das in	ILHK=e
s:das ist	6EQFRb
s:das von	1CEKCq
s:das wird	9B@GAo
s:dat ?	MOEe<K
s:dat op	QW>a<H
s:dat tot	aJGRP3
s:dat we	BbGGMD
s:data descrizione	GEHKHd
s:data emissione	EBAMGf
s:data scadenza	1RiHI?
s:data {x}	L=NI^B
s:data ⏎	>D@L@k
s:date #	;7]H7X
s:date :	L8^@%U
s:date amount	9=FJ@m
s:date birth	HL@MHq
s:date charg	S=JGFS
s:date commencement	EM2NJq
s:date date	R61E5W
s:date de	Z@6^HG
s:date description	;LMMKi
s:date detail	=FHNJk
s:date due	c<<F>B
s:date débit	DGKMIe
s:date expiry	:FlIH8
s:date fine	hKCMA=
s:date garage	c@MOGA
s:date issue	bD5FAX
s:date la	GMFOLa
s:date maturity	:LXLHP
s:date on	>IFMEl
s:date opération	EEIKGe
s:date other	aKONLB
s:date out	DJJNKc
s:date paid	gKCL;C
s:date payment	d69H@E
s:date prélèvement	)xHLK,
s:date qté	<@JL;l
s:date registration	@M5NLq
s:date service	@K?NKs
s:date the	UF9_WB
s:date this	<FgA?D
s:date time	>LHN;n
s:date to	:L@NHl
s:date your	5F?I5u
s:date {x}	aS[?2?
s:date ⏎	aQPEI?
s:dated .	VL;LDb
s:dated amount	3JMONn
s:dated of	KMCMMd
s:datum :	UA;E3U
s:datum ⏎	S=YD1M
s:day .	7H4E8s
s:day :	=L4KCr
s:day day	EJIK;l
s:day payment	GF?K>a
s:day the	b>C?*W
s:day us	8IVEIW
s:day {x}	7G;LRa
s:day ⏎	EBKA>d
s:days #	:KaNKT
s:days .	AGaa:G
s:days grace	cLGIH7
s:days pay	aKHLa1
s:days the	CKZJ4V
s:days this	_J?JEK
s:days your	JM@aZF
s:days {x}	aF.H8P
s:de #	YR<9ZK
s:de %	MJ3JIa
s:de .	gR@KKG
s:de ?	4DPEaP
s:de a	a8A4*e
s:de al	CE@IIh
s:de au	<B[[;F
s:de avant	PI-RBX
s:de begint	DD=J^J
s:de compte	3qAJG2
s:de comunidad	aTFH=E
s:de con	?F:WCd
s:de contrat	XAIR=U
s:de cuenta	9_<HXN
s:de date	aAGKFF
s:de de	4KFF_Z
s:de del	aPQH6I
s:de des	ILHL;h
s:de die	X[;I6L
s:de droit	=FgBAA
s:de du	J;:A0m
s:de días	=EbL;H
s:de el	)OY:UM
s:de en	JAcY"J
s:de es	?JNU<W
s:de est	5BRF]O
s:de et	Na6K=L
s:de euro	=?DMGh
s:de facture	BHDNLf
s:de faire	dKMHDB
s:de h	GKBL?h
s:de in	/:<XeH
s:de is	7=AE^Z
s:de jusqu'au	4>4Xn7
s:de komt	_C:IPH
s:de la	JMI=TX
s:de le	aMAEBR
s:de les	?DbGZ>
s:de ley	GF:DAm
s:de loopt	=YMB?S
s:de met	?D5A[d
s:de mois	:YkR:5
s:de morin	aMLNJ@
s:de n	6>LA3g
s:de niet	]F^R7=
s:de no	;IAAfA
s:de op	ZQ=MTJ
s:de part	TBKbZ3
s:de payable	fMOOO:
s:de personn	Y@CMFR
s:de por	7T7G>e
s:de pour	YIBZ=J
s:de que	,QI?9c
s:de s	=[YMHE
s:de saison	CH8G<n
s:de se	-jC=WA
s:de tegen	P>>KaM
s:de troi	DHIMLa
s:de van	?PG6Q^
s:de voor	KTF8UV
s:de votre	SL@EWR
s:de vóór	^@aOO,
s:de wordt	6YX>>R
s:de y	8N,ERh
s:de {x}	L'[C9R
s:de ¤	NP;H>a
s:de à	g5.B4S
s:de émis	JNGOMa
s:de ⏎	1M1CZh
s:dear and	@BDH[U
s:dear of	<L[N=[
s:dear the	=M=JEf
s:dear your	5TiKF;
s:dear ⏎	WE9HL]
s:debe ante	aBX;4M
s:debit #	:oDLJ4
s:debit next	=dY_:3
s:debit the	XgALG0
s:debit we	:YML@Z
s:debit your	BgEJF=
s:debit {x}	>H?LEe
s:debit ⏎	)oaI<7
s:december ⏎	KHMJ@a
s:decorrenza {x}	9IiID>
s:decorrenza ⏎	=B]HBW
s:deduct your	XjFNH2
s:dei #	GL@N@l
s:dei ⏎	;IAH^N
s:del #	a3IF3Y
s:del %	mICLI9
s:del :	Q2c[:F
s:del al	a=J>ER
s:del ante	[CcBa0
s:del di	RKUM?U
s:del e	=L>G^N
s:del hasta	YGpC75
s:del il	TF[J7I
s:del trimestre	a:?F_=
s:del y	V@0?TZ
s:del {x}	?APF?a
s:del è	@MRH:]
s:del ⏎	O@IDHY
s:delen :	CANOOa
s:delen je	A=MNNc
s:delen ⏎	p8IJ?5
s:deliver to	HLHN>a
s:delivery #	YA@K?O
s:della .	CDY@;[
s:della ⏎	=B@GP_
s:dem am	Mf,G2N
s:den #	UCdE=<
s:den .	MH@F<g
s:den :	>IJJ1m
s:den am	0a7W3a
s:den bis	D=O]a=
s:den für	W@]EV;
s:den geht	HLAJIc
s:den ihrer	JM@ILd
s:den vom	aJGMKE
s:den {x}	Y@HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	e=GIS>
s:deposit :	NH4G;e
s:deposit your	S<JLCX
s:deposit {x}	=MDKaY
s:deposit ¤	Y:=I:R
s:der #	LJ<8^S
s:der .	4TT9+_
s:der :	L4O=c=
s:der ab	MKEM@g
s:der am	SVB8b>
s:der auf	iH_HB3
s:der bis	ZBDG"c
s:der für	RPO=8W
s:der hat	<J@GBg
s:der ist	h>WB?=
s:der kommt	@D;GO_
s:der läuft	BDi>;F
s:der nicht	^>ICFH
s:der vom	9AOGWU
s:der von	XWR6CJ
s:der wird	,e@YH?
s:der wurde	<GUC?]
s:der {x}	[@EYb9
s:der ⏎	V>6WPZ
s:dernier pour	E[:^R;
s:derrama #	Ua7JCB
s:derrama el	jCJGG6
s:des #	I?1BCc
s:des .	?L_Ha=
s:des :	0>XIXQ
s:des de	FGBI6i
s:des du	IHQL@Y
s:des et	;I?H=o
s:des le	7J=UaJ
s:des vallé	IKENJb
s:des ⏎	0A6BaU
s:description ins	@NMONb
s:descrizione avere	GEHKHd
s:desde #	[JTH:M
s:desde {x}	G1_;GS
s:desde ⏎	>@d<?E
s:detail credit	BGINKg
s:detail in	@GEM@m
s:detail ⏎	EL@MGh
s:devi #	@F8LDl
s:devuelto recibo	ICINMd
s:deze is	AI5]>g
s:di #	OM*>[X
s:di .	,ICTHm
s:di :	<YX<;W
s:di anni	LMeNJ<
s:di anno	EJUK]?
s:di del	=FaK?K
s:di entro	aC2_9J
s:di euro	]/JA/S
s:di il	>Dd?8K
s:di in	EZ_U;>
s:di mesi	DEX;@[
s:di n	HF?OLk
s:di {x}	;=NH;g
s:di ¤	ZS;D_7
s:di è	?B8]b?
s:di ⏎	07<AVa
s:dicembre #	a5,LKY
s:die #	DOG7N^
s:die :	]?CR7T
s:die am	=I18_Y
s:die beträge	CCJOIb
s:die bis	pB-[D2
s:die den	>]:IEU
s:die der	;HCL7p
s:die für	RX_8P<
s:die gilt	7H^U9H
s:die halbzeit	FLFKaC
s:die hat	ACBLCh
s:die ist	R?fAP<
s:die op	68>I9v
s:die sind	TJ>JGZ
s:die termine	FLFKaC
s:die von	G^[?AK
s:die wird	e@1B<T
s:die zum	:I[B>U
s:die ¤	NeCEBF
s:diese bis	RL:>bF
s:difference #	aBAJ>O
s:direct .	>W>K?a
s:direct :	?UKKGT
s:direct of	4LGMKi
s:direct on	4WDIVV
s:disdetta il	HJ;YF_
s:dit voor	cNCGC=
s:dit vóór	I@AEZW
s:dividend #	=LJNGa
s:divieto sosta	LMIN>e
s:do #	r<7G,1
s:do .	HO:FN_
s:do before	VL9<a3
s:do by	ZK<WN;
s:do have	6L>GDj
s:do want	HMae<;
s:do ⏎	GC:J;i
s:dob ⏎	=BNH6h
s:doc .	DMGOKb
s:document :	AL:I^X
s:doit parvenir	NH;ZTJ
s:domain invoice	hCNLO:
s:domicile ⏎	LJ;L?j
s:domiciliër op	^E?GFT
s:don't card	cAKMKC
s:don't it	8KaU6T
s:don't the	CK37hV
s:don't to	=A9e5g
s:done due	4E]FFK
s:door #	PI@F8e
s:door ⏎	?XNG<W
s:dossier #	3JFK?p
s:down the	fFKLa4
s:dr .	;I@M:p
s:dr ⏎	@LNI]G
s:draw on	9KAMXX
s:drie aan	L4LNNa
s:drie ¤	h>DMJ<
s:drop your	>FaKDM
s:du #	R1"B8m
s:du .	@KJ:Gf
s:du :	<UZT-Q
s:du est	JL/a[F
s:du soit	lGQFC9
s:du {x}	EG>J3u
s:du ⏎	8,t:N8
s:dublin :	IMFM4m
s:due #	cA7GQA
s:due .	O50GZQ
s:due :	a4BDg/
s:due amount	o4JLH8
s:due be	?E3J7q
s:due flat	c@MOGA
s:due of	-JCK@u
s:due paid	=MOONd
s:due renewal	@?ZACO
s:due the	U@XGZ?
s:due tuition	aKONLB
s:due you	;>8I5p
s:due your	;<:KOg
s:due {x}	15?D]n
s:due ¤	0f;J1h
s:due ⏎	d0)ESF
s:dura el	AMa@=M
s:duración el	A=VIDT
s:durata #	:EpDE3
s:débit ⏎	BHHM?k
s:début ⏎	DHgJA:
s:délai paiement	T?BGaF
s:délivré {x}	GKeLG>
s:día pago	cJKKN=
s:días .	?G;M>l
s:días el	=GUG;^
s:dû #	HFFADa
s:dû ¤	r<>JK.
s:dürfen bis	TE=@^8
s:e #	[k%>5=
s:e .	T;CX-Z
s:e :	RH?EVV
s:e by	gMAJZ1
s:e il	6<TEYS
s:e {x}	_E9I:K
s:e ¤	@WCMG_
s:e ⏎	68=GaS
s:each .	W@R[<G
s:each by	cMOOO>
s:each these	r=?NK3
s:each ⏎	[W?KCI
s:ee ee	:H@I>i
s:een .	R8U<RM
s:een met	aIa>N<
s:een op	?EQ]:U
s:een van	M>JSBX
s:een verlengd	KNAb@C
s:eens de	:J=<i<
s:eerste :	+G@DUi
s:eerste {x}	AS_D@L
s:effective :	7HMHCa
s:effective ⏎	GIgCA<
s:ein .	=HSa8Q
s:ein jahr	Q@>aBV
s:ein lastschriftmandat	EHLKLa
s:ein von	]<IFJW
s:ein wir	/@L<El
s:ein ⏎	AISI7b
s:eine ist	8@X88h
s:eine von	R=^>CV
s:einer von	:I[UF9
s:eingang kündigung	NN@ILb
s:einstellgebühr .	[a?>;/
s:el #	W^;D[?
s:el .	XH@HYK
s:el :	kHCI@:
s:el ;	KZ8UVC
s:el a	aV2L)Y
s:el ante	cA98AN
s:el cierra	3IRG7f
s:el con	6U6@l;
s:el de	>4O25p
s:el del	YD3?M^
s:el el	>kF1NI
s:el en	TSJ9XH
s:el es	a@REa3
s:el hasta	aH?3VL
s:el no	]F<JOM
s:el nos	H<aIBT
s:el para	XF/X7a
s:el por	AZ<?]F
s:el que	aB1=5a
s:el recibo	@aDEFF
s:el se	JaI97Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	LXO9DQ
s:el {x}	W_MN2G
s:el ⏎	?7J2Md
s:emessa scaduta	=HKOOg
s:emisión ⏎	gF5LIB
s:emitida ⏎	^J>GDO
s:employee :	JNEOMa
s:employment ⏎	@KdLDH
s:en #	[>LD8M
s:en .	B8VEUP
s:en :	>FXYcC
s:en a	MB27/u
s:en app	ZG9d2F
s:en banco	4SBH^M
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	:dNBYE
s:en del	6;0M<t
s:en du	[H@NIO
s:en el	+K>CIi
s:en entidad	HCIIGa
s:en faveur	B;<E;g
s:en fecha	SfCGA6
s:en fois	jF>F7@
s:en hasta	L:OXEN
s:en junta	;GCJ_N
s:en jusqu'au	1Fa4RO
s:en la	Y;<OZE
s:en le	?7=]*f
s:en o	OFSb5C
s:en op	2;UCUW
s:en pago	V]INJ:
s:en tarjeta	XM:Z<N
s:en tot	LNhML9
s:en tv	BBdI>C
s:en vece	Z>EMAR
s:en versement	Y@BHEP
s:en {x}	M9GZGZ
s:en ¤	.V<V^T
s:en ⏎	==;<[^
s:enclos and	=OFJk8
s:end :	<GVFHQ
s:end contract	LKXaE;
s:end its	FNaNOE
s:end the	VH;_<W
s:end {x}	7KlRC7
s:end ⏎	_EbC<6
s:endet am	[CQC;K
s:ending #	>f>GLD
s:ending on	[Q4KFI
s:ending will	CaRNND
s:ending ⏎	QaWKB7
s:ends #	9KjJ><
s:ends the	Q6VJCR
s:ends {x}	]@8Q@W
s:ends ⏎	Y:WW?F
s:enero #	[X>CFD
s:entidad .	;IKKGc
s:entrada ⏎	@KaKSA
s:entre #	W9<JQT
s:entre {x}	887JXa
s:entreguen ¤	lLLIF6
s:entro #	fBJ[A:
s:entro giorni	QI:H4i
s:entro {x}	]J%6IZ
s:er bis	RK8O=a
s:er fällig	e8HMIC
s:er op	:9_CUM
s:er {x}	^H8CQQ
s:erhalten in	?LJLJb
s:erhalten ⏎	?MJLFc
s:ersten abschlag	KbMKG?
s:erteilen wir	DGLKKa
s:erteilt bitte	g<JKC=
s:es #	bGKZA>
s:es .	:FY:K^
s:es am	DDY[?=
s:es bis	=DFVPY
s:es hasta	FL[=?T
s:es zu	aNOPP@
s:es {x}	PB1:VZ
s:escrito el	GJ;R]I
s:est #	bHTMI=
s:est .	9O5:,v
s:est au	?I6KOg
s:est depui	FJ=MJe
s:est en	2aGNHg
s:est jusqu'au	08o1DI
s:est le	h5%BOI
s:est pour	IHlCBN
s:esta .	FD?JUX
s:estimada :	V;cCY5
s:estimado :	EIHGFa
s:estimat ⏎	lEOOM7
s:estratto al	IGHLJc
s:está para	AJ[<EY
s:et #	Ta:Ga1
s:et :	[ZQLF7
s:et d'œuvre	ADnD83
s:et de	aUQK@B
s:et la	YDGEa>
s:et ⏎	:GQLF_
s:eur .	WO8PXI
s:eur am	@@EMHi
s:eur by	jKDMDC
s:eur due	cIMN?<
s:eur nächster	4DLL9l
s:eur zahlbar	H@IKH[
s:eur échéance	ZY6KI5
s:eur ⏎	dV6R19
s:euro .	H>.<Ve
s:euro a	dDLNKA
s:euro bis	DI;KFd
s:euro il	[9ZK@B
s:euro in	AbEMIC
s:euro la	YXGL>K
s:euro meno	5X9^[E
s:euro ⏎	j*89>P
s:even of	;J[YS3
s:every .	=L:[=a
s:example :	EA?@9n
s:example register	KNZM=U
s:exercis to	;G<KbO
s:exigible montant	dJLMM<
s:expedición ⏎	;CjI=7
s:expir .	aM=@RH
s:expir the	8MjML<
s:expir ⏎	AC^I>Q
s:expiration :	@FMIDW
s:expiry :	>EXIDN
s:expiry next	VA>JDP
s:f #	78OH9n
s:f rozeboom	HLDNBi
s:f {x}	_K@M[>
s:f ⏎	Z>PJFJ
s:factura #	'47IA~
s:factura ⏎	K<<J<d
s:facture #	RK=KG[
s:facture du	HHLONc
s:facture le	HGLLHd
s:facture régularisation	IIFNKc
s:facture {x}	DA9JEp
s:facture échéance	l>7LJ9
s:facture ⏎	_B;LIO
s:factuur #	M6:JGd
s:factuur datum	@LEMIf
s:factuurdatum ⏎	T?SGCO
s:factuurnr #	<MAOLh
s:factuurnummer #	BJKMMa
s:faire virement	aNFIEB
s:faktura datum	'JHJDy
s:faktura ⏎	i?ELG:
s:fall be	hNVMH4
s:fall on	^DUF9D
s:fall the	?N<OIn
s:familie #	=K]LHK
s:familie ⏎	cD,>+V
s:family ⏎	Y<=E([
s:fase {x}	GLFNJc
s:fattura #	[9;DDZ
s:fattura .	X?CNMU
s:fattura del	MF8LGa
s:fattura il	7FIKGp
s:fattura scadenza	l95H@9
s:fatura :	eA5E;A
s:fecha :	aB<H:M
s:fecha cargo	TKFD?U
s:fecha compra	=HaLDM
s:fecha emisión	bA2JBQ
s:fecha la	:H@LY[
s:fecha nacimiento	ILCMHf
s:fecha para	WL>PCN
s:fecha vencimiento	^3M=9L
s:fecha {x}	M9=Z<a
s:fecha ⏎	Q[UF:B
s:fee #	AUTC0a
s:fee .	aE<JIL
s:fee be	]F>I[;
s:fee of	iFBMI:
s:fee the	=a<JFP
s:fee you	CBEE@g
s:fee ⏎	[95C9V
s:fees #	[_DID1
s:fees the	B_;D;N
s:ferien es	HLAJIc
s:fermé {x}	LL8NJi
s:ferrero int	T@FGFQ
s:festgesetzt ¤	sAKNI-
s:fibra #	7ZaLJH
s:file #	YZ@K8K
s:filed the	ZNIM@W
s:fill the	CNIMd<
s:fin :	9H1I>q
s:fin la	<B[C=O
s:fin validité	ILhLL8
s:final for	gH@JY3
s:final is	]]ZOE/
s:final on	UA=NEX
s:final ⏎	BIGLFf
s:finanzamt ⏎	8H==fI
s:fine #	PB;G=V
s:fine .	WN<ML_
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	hLDNF:
s:finish friday	eIXHH:
s:finish {x}	_a3LGI
s:fino {x}	SV:M;[
s:first #	Y_8KG=
s:first :	f:KG4F
s:first at	LY:L4V
s:first certificate	ELaL=F
s:first due	H<NOJa
s:first each	a;ENOR
s:first is	EF>M?g
s:first of	X:VI=N
s:first on	Z[FF6K
s:first to	LMJKBa
s:first {x}	[PM=)N
s:first ¤	^7ILIK
s:fit ¤	gKOON:
s:five .	SDiIB5
s:five days	GMAMFc
s:fix #	AHeFKA
s:fix up	eO?L@@
s:fixed #	=LgNK<
s:fixed ⏎	MM_Na:
s:flat #	BH2I?q
s:flat total	c@MOGA
s:flight #	FIDL9l
s:fois ⏎	e8EICC
s:follow ⏎	sAINK2
s:for #	I1aWCO
s:for .	G<L;ZV
s:for :	XVIUa5
s:for ?	CJ<i8J
s:for and	c@CCQE
s:for book	UI]Kh7
s:for by	@T,7Cj
s:for callum	<G@LDl
s:for days	AGEG5g
s:for file	INKM>a
s:for first	PD8I[S
s:for fixed	JMkBG7
s:for flat	YHaKV8
s:for fridge	EKTJa>
s:for from	DJPL=Y
s:for full	I]7Hf2
s:for half	dG@L@@
s:for house	:HRMGX
s:for in	dLCMd2
s:for is	i@MDS7
s:for late	VNbFC@
s:for month	>5bR,Z
s:for moor	8KFKGi
s:for new	-ERBaQ
s:for next	0^>[CY
s:for of	bHNJ:B
s:for on	_PD=PJ
s:for payment	KDQL>Y
s:for period	9HMJCa
s:for price	AL3K@p
s:for quarter	]I<HCL
s:for review	KN<Ee2
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ha]W6
s:for service	BM7MVZ
s:for so	;?=I=p
s:for spring	aDEKd7
s:for tax	:MC>Zg
s:for the	WI-JaO
s:for to	PB-DQa
s:for two	FEHN;b
s:for up	CGID9d
s:for us	aIDMDI
s:for week	aJ^I8=
s:for who	2K?I:p
s:for winter	@M=NEh
s:for year	>GXaGN
s:for {x}	>@*GOf
s:for ¤	W<;B;V
s:for ⏎	X7,SH]
s:force to	EMgLD:
s:forfaitaire ¤	jLGJN:
s:form #	<K9KWm
s:form by	UI@YFM
s:form the	:LFFRW
s:forma pago	Ki:F>F
s:four :	>LDOKg
s:fr #	ZZ%>WG
s:fr tn	LMaMJC
s:frai #	*<[E:^
s:frau .	:ARI4_
s:frau caduff	LMCMMa
s:frau ⏎	4Va>0W
s:free charge	@GYEQM
s:free for	KMLOCd
s:free is	5Y]W=B
s:free of	/YcDAD
s:free on	CIRM5X
s:free until	=Ga3ZC
s:free with	7=JI9d
s:free you	^M>I=K
s:free ⏎	CK,JTh
s:fri mon	GIIM6l
s:friday .	:JCMAk
s:friday monday	@MFMEj
s:friday ⏎	hKEMLD
s:friend the	:A[LEM
s:frist drei	KMaGMF
s:from #	@M^>=Q
s:from .	gAKJ<G
s:from :	Z7aDIE
s:from account	aW=IF=
s:from am	7J=MEj
s:from and	EJ^J>R
s:from bank	F_?QFH
s:from by	P?OWRE
s:from card	aM2DDG
s:from no	VN;ZU>
s:from on	l8*<1G
s:from pm	CK=MKa
s:from so	aBWMDC
s:from through	<KSIBW
s:from to	DAaDYE
s:from until	1HGDT]
s:from up	^KgKD4
s:from {x}	:L=J2w
s:from ⏎	Z8m?B4
s:fue el	P=<E>g
s:full #	PLHL=[
s:full by	U<FL[V
s:full must	pNFIH5
s:full {x}	>KDMaO
s:full ⏎	8EdLCI
s:fund #	b@DLCB
s:fällig :	LXXB&I
s:fällig am	9<AK>r
s:fällig {x}	Y4CJGX
s:fällig ⏎	GS;D<^
s:fälligkeit {x}	U?=KAO
s:fälligkeiten ⏎	eiBLA&
s:für #	PaYRF>
s:für :	d9DL=I
s:für bis	@a=DZQ
s:für jahr	b<J@HG
s:für nächste	FG<FFl
s:für ¤	9ZAV:]
s:für über	HMJMLb
s:g #	8]aKDC
s:gaat op	AYCB?a
s:galette rois	;ICHVZ
s:garage #	b;YJA>
s:garage ⏎	c@MOGA
s:gas #	;^UF[<
s:gas check	FM:NaO
s:gas {x}	HM>MRT
s:gas ⏎	BH8JYV
s:gb #	aMVK@O
s:geachte ⏎	GNINJb
s:geb {x}	;AUI8a
s:geboren {x}	JMBM=g
s:geboren ⏎	IK<OMh
s:gebrauchte eur	bGLLK?
s:gebühr #	HG@MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_A>X
s:geen op	a;;D1a
s:geht am	HLAJIc
s:geht bis	CMYE>U
s:gekündigt .	;FYN7Q
s:geld bis	vI3;<1
s:geldig m	BGP=9T
s:geldig {x}	KJhIG=
s:gemeente ⏎	EJJL>b
s:gemeinde ⏎	;E>M<m
s:general on	AMINEh
s:general ⏎	HJMM:h
s:gesamt #	P<HJE[
s:gesamt eur	N?IF3c
s:gesloten {x}	GM<I<n
s:get #	IB<HAc
s:get by	UJ8H3a
s:get free	IN9NBh
s:get to	]L=@LI
s:gets on	fO;B4?
s:gewesene ist	?MKNI]
s:gezin omschrijv	<LLONe
s:gift ¤	9VRNMU
s:gilt bis	CEnA>9
s:gilt {x}	CLh@D>
s:giorni ⏎	EK@L@f
s:give ¤	PK<HC[
s:given ⏎	Q>THMM
s:già .	j?<IK6
s:gmbh ⏎	AKJNKd
s:go in	<K?LaK
s:go on	V6NG+U
s:go the	fD8K:G
s:go to	6H;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	AJCOLf
s:goes by	FN;MF^
s:goes of	GgHMN5
s:goes on	O^Q?5G
s:goes the	UD:DAd
s:goes to	@8MC8k
s:goes your	7:<LIp
s:good #	>M7NFl
s:good .	:LKG:e
s:good are	WO?M8d
s:good to	@C[KDN
s:good {x}	FJ_J5L
s:graag voor	TMLMY@
s:grant the	KMoNL1
s:grant to	4MiG:Q
s:grant you	ANeJG=
s:grati el	@@BRZU
s:grati ⏎	GI<?]X
s:green ⏎	KCbI1J
s:grundsteuer summe	f>KJI<
s:gst #	3WBNKd
s:guarantee your	ELjNK6
s:guten frau	GKCKFb
s:guthaben #	6KIKLj
s:guthaben ¤	1<cEB]
s:gültig {x}	DGhM@<
s:h del	?O?K=e
s:h du	MODOMa
s:h h	BL>NDm
s:h le	GLCMKb
s:h {x}	_KZMN>
s:h à	UKAN:_
s:h ⏎	DCA;Ua
s:ha .	XKC=e6
s:ha fino	dDXIC@
s:haben am	LCV:<]
s:haben sie	YFCB8V
s:had #	VDZJ@I
s:haftpflichtversicherung der	/LLNMp
s:halbzeit die	FLFKaC
s:half .	SL8HaV
s:half charge	@CGNMg
s:half from	MH:LIa
s:half on	1GXJ;a
s:half the	_G?H4Q
s:half to	cFWHC<
s:half until	AM@L>d
s:half {x}	LUMI6Z
s:half ¤	aMKNI?
s:half ⏎	[K@FET
s:hall {x}	[NFO>V
s:hallo ⏎	h?>92H
s:hand #	aJHKDH
s:hand on	VL?M;W
s:hand the	EJaF@X
s:hand to	aM=JIM
s:hand ⏎	MOMODa
s:hanno fino	3L:G:m
s:harbour #	ANcAJE
s:has .	SING^?
s:has be	mDAa_"
s:has been	aK=E]2
s:has cancell	CM?KMh
s:has extend	GMeHG=
s:has reach	MKDF0^
s:has receiv	bLD[6@
s:has renew	ILCJKa
s:has to	?F9I=i
s:has us	NH=G>a
s:has you	hMEHO;
s:hasta #	d:m>39
s:hasta {x}	K4L7WX
s:hasta ⏎	M<UARK
s:hausratversicherung beginn	JNaK<Q
s:hausverwaltung ⏎	HLIMDc
s:have #	^B27/]
s:have .	^IRG8O
s:have back	EK?FQb
s:have be	PLhWN,
s:have by	MD>OWU
s:have check	lLDJ2?
s:have cheque	iNJK9@
s:have direct	sFMKG3
s:have in	TK?RFY
s:have money	QL<?7^
s:have on	?DI@WW
s:have out	ZEdF5>
s:have pay	UM:GCU
s:have payment	UI@=D]
s:have receiv	>NMMJd
s:have the	a9j>/:
s:have this	OLAMIa
s:have to	hLXJ<:
s:have you	8MAMCo
s:have your	=GDAAk
s:have ¤	KI9I]M
s:haven't by	RJRQ]1
s:health ⏎	HHILEa
s:hear for	FNGKEe
s:hear you	*ARaXE
s:hebben op	=@DLCk
s:heer .	DHCNIh
s:heer ⏎	7@ZE8Z
s:hello !	HNEMaE
s:hello your	ELBKNc
s:hello ⏎	2@KHo;
s:hemo su	CC>LIg
s:her on	OH3J4h
s:here the	1J]L?i
s:here {x}	UMbMX9
s:hereby that	BJHNMb
s:hereby to	AO[H:V
s:herr ⏎	7D[@2Z
s:het #	AIXD=U
s:het .	[JN@IM
s:het :	oFYCC4
s:het af	GdOKH>
s:het bedrag	PQ@E?Y
s:het dat	2I^7@a
s:het eindigt	FLaMM>
s:het in	IZ@a@<
s:het is	1ZLF8a
s:het loopt	@FqY@0
s:het op	LT+PD[
s:het tot	aK8Z5P
s:het uiterlijk	VEZC/S
s:het van	VFU4VI
s:het voor	f@AEL>
s:het vóór	OH6Fb;
s:het weten	EJWZL;
s:het wordt	7aHS;W
s:het zelf	]KHM];
s:het ⏎	EDEMAh
s:hi your	QH_I?D
s:hi ⏎	C>]CVM
s:hire #	ZF>MCT
s:hire ¤	~;KLF"
s:his on	C_7HUS
s:hofer lambach	=IIJHc
s:hogar #	F><MNm
s:hoja la	B?CK]J
s:hola !	C?ZJ;R
s:hola :	5>EGV]
s:hold date	iMLON7
s:hold the	AMZM?R
s:hold until	VE(C][
s:holiday :	?BQLAb
s:home is	@MHM<b
s:home on	7LE9c_
s:home your	=I<I[^
s:home ⏎	AHBFaO
s:house ⏎	VI>IQM
s:höhe #	T:9F@Y
s:i .	X[]G=4
s:i it	YMHK>T
s:i sono	KMDIJa
s:i that	OLaI=E
s:i the	QLAGBb
s:i to	<NJNIf
s:i you	-LXL?d
s:i your	SI?I9c
s:i ¤	38jFAP
s:i ⏎	0C^EQK
s:i'd it	pN<K;8
s:i'll the	:MBMDi
s:i'll you	ZMRJ?J
s:ich bis	=MGH<h
s:ich ihnen	dJ?ICA
s:ich um	gMJGS3
s:id #	4HKM<k
s:id de	@E>N?d
s:if #	V@:A>X
s:if after	_G@KGI
s:if book	8LBH8p
s:if by	XC?Cd=
s:if can't	AND:j=
s:if could	tL>E3.
s:if do	KI7lID
s:if don't	4FNcY4
s:if have	UHX;JO
s:if haven't	MEZaH@
s:if is	aEICIE
s:if isn't	HHa>WG
s:if like	XEQL];
s:if money	jNDHC;
s:if order	?M7F8o
s:if rather	YNG_=A
s:if sign	FNJI>b
s:if want	ELa]<=
s:if ¤	pNLMG0
s:ihn am	:bILKD
s:ihr #	Z5UF=Q
s:ihr :	9C:GNe
s:ihr abschlag	^Q?LG=
s:ihr bis	WMOQR@
s:ihr endet	<BO=]M
s:ihr für	?JVJL]
s:ihr ist	6daE[+
s:ihr vom	IM7LEm
s:ihr von	CLcLKE
s:ihr ⏎	??7?VS
s:ihre #	d?dLK4
s:ihre .	=I7>lJ
s:ihre :	I[?J[D
s:ihre am	W@;KAU
s:ihre bis	XDP7a@
s:ihre endet	FJVXT4
s:ihre erhalten	>LBLIf
s:ihre für	n3>SD7
s:ihre ist	P;[CKK
s:ihre vom	:EIC=l
s:ihre wird	IDCINa
s:ihre zum	5EV=_T
s:ihre ⏎	KLLT?_
s:ihrem ab	>bONOC
s:ihrem de	:cMNNG
s:ihrem ein	EeHKK9
s:ihren bis	=N8^^;
s:ihrer wird	/LLNMp
s:il #	c^K?8:
s:il .	FIG4]S
s:il abbonamento	E:Z;7T
s:il chiude	DL?KCf
s:il con	PFZF8Q
s:il del	9ERBWT
s:il della	FHCM@h
s:il di	P,6CaU
s:il dura	MNdLN;
s:il entro	H=8YUQ
s:il il	1UHGAj
s:il in	SCXB;Q
s:il la	ZE=GMS
s:il medico	GJNJ?a
s:il non	aG<>DR
s:il numero	FG?K>k
s:il passa	@Y@J^D
s:il per	]?IVOC
s:il posto	FK^Jb6
s:il può	>IMVWR
s:il resta	>J6E>n
s:il scade	BDrG>.
s:il si	6I[=6a
s:il va	hLB?]0
s:il à	UGdHX3
s:il è	FBe:DM
s:il ⏎	?BQ8l?
s:im #	2F5DUf
s:im .	<5=RPd
s:im bis	OF7<SW
s:im ⏎	WHUU0J
s:imola ⏎	LLcMK>
s:importe #	PBRB:W
s:importe :	^TCKD?
s:importe límite	G@aLJI
s:importe ¤	Kd"F;O
s:importo #	XV0?4L
s:importo pagare	k@MON7
s:importo ¤	TT:G@N
s:importo ⏎	_6?KCH
s:in !	A=V>[I
s:in #	77X=MW
s:in :	oG@DK<
s:in a	aLD[8A
s:in account	N<;JKY
s:in and	KGkSQ6
s:in app	9GWg@>
s:in area	KLGKAc
s:in at	QGEC8a
s:in bank	@3:G1w
s:in bite	q4LNL4
s:in book	SLBMc>
s:in by	lAGVD>
s:in charge	DKNNNa
s:in dal	06]B1[
s:in delen	PHDG>T
s:in draw	<KFMIi
s:in e	VZE@[:
s:in entro	<UD[_6
s:in envelope	iKGKN5
s:in envelopje	aLAH:O
s:in fino	YKMM3O
s:in from	9J[K@Q
s:in go	nF?LA5
s:in hall	FNWM6^
s:in hand	YKEY]1
s:in house	WNZE]9
s:in il	Xk%>(K
s:in installment	cBHNNG
s:in instalment	@KOOPa
s:in is	:F^G?O
s:in keer	aa@J@-
s:in lump	Z:ELGU
s:in name	@LgLZ8
s:in of	QISJ7a
s:in office	RI6NRR
s:in on	DN0MOd
s:in part	[M9LDM
s:in parti	Q?FNGW
s:in payment	eBNOO>
s:in post	7JCKTd
s:in road	AL5KXa
s:in shop	ZGV@P>
s:in since	KN?NLb
s:in street	AM<M@m
s:in teilen	Y@@D>P
s:in termijnen	XaCFU6
s:in the	k^2I2L
s:in until	1FT;GY
s:in up	<MRJ@V
s:in von	X>AKES
s:in we	cMJIEC
s:in week	ODXI1T
s:in with	5JVGXU
s:in year	DN=NKg
s:in your	aTPIR<
s:in zurück	?LJLJb
s:in zweite	FLFKaC
s:in {x}	AIX:aJ
s:in ¤	bGKL<J
s:in ⏎	PWA:=_
s:inc ⏎	@LAMIi
s:incluido el	=aRCGH
s:ingangsdatum ⏎	B?pE?2
s:inicio {x}	9GKH=[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	0GMNNp
s:innerhalb #	CB<IZW
s:inscription #	;KOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOD
s:instalment #	fM>GG;
s:instalment be	+_CLHa
s:instalment chf	cMOOO>
s:instalment date	b8MONE
s:instalment due	hGJNE;
s:instalment of	O8>JIY
s:instalment on	<MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	ChEFFF
s:instead {x}	ZK:KF]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V3;E@S
s:interest #	aHaMJ:
s:interest to	8J9KIm
s:interest ⏎	CLALIg
s:into account	+>ELah
s:into bank	>JKMFf
s:into new	EE5_9d
s:into on	8K?NFl
s:inv :	BKFLCk
s:inv ⏎	[<CK?L
s:invoice #	d69F<D
s:invoice .	HLFLGk
s:invoice due	_>DK;H
s:invoice {x}	[J7L?S
s:invoice ⏎	QABI<T
s:ip server	BGHNNc
s:is !	TJ4C6k
s:is #	vC*@%B
s:is .	aR=7UK
s:is :	UW;H,V
s:is ;	-_4@La
s:is a	5Db=4]
s:is after	1I]LQa
s:is and	HX>F5c
s:is as	ZB^LC@
s:is at	kEWI0/
s:is back	TFOIaA
s:is be	~D,H0,
s:is before	NJ2J9a
s:is by	fZG[N%
s:is due	dLJOL@
s:is for	S2]@<Q
s:is from	_=%E1e
s:is good	aHBG9T
s:is in	j?7N7O
s:is its	=ICL=j
s:is one	9KiLJ:
s:is op	]US>0G
s:is paid	_L_LJ7
s:is so	gKaH62
s:is the	[<3UUH
s:is through	JIoKC=
s:is thursday	CLYDd:
s:is till	QLPJ>S
s:is to	?@SM"g
s:is tot	2;a>6X
s:is up	E;yE77
s:is voor	FIjKH8
s:is your	9C@JMb
s:is ¤	?e?KFN
s:is ⏎	2<U=3j
s:isn't by	hM1D6O
s:issu :	>GOH8a
s:issu {x}	_DZIJ>
s:issu ⏎	cBLERB
s:issue :	@K@NGf
s:issue expiry	VA>JDP
s:issue {x}	fHTMF?
s:issue ⏎	DC__6B
s:ist .	9JSLPd
s:ist am	V28EaK
s:ist bis	8ar@Q(
s:ist der	?FeA7I
s:ist uns	CMDGEb
s:ist zum	VK;Xa7
s:ist {x}	?BY8:a
s:it #	R[^LI:
s:it .	RCQ;[L
s:it :	XX]JE0
s:it a	[MaG9>
s:it and	VNXGY;
s:it any	RK[KY8
s:it at	RI8FZK
s:it be	G9a=ML
s:it before	gJaE64
s:it by	Z:)FVQ
s:it due	4IiL6K
s:it for	fF_F39
s:it here	XNZF<=
s:it later	iK97Z0
s:it me	iNFJ7=
s:it not	8K_HMV
s:it on	@O]E'S
s:it or	ZMDE;N
s:it paid	jNWLJ6
s:it take	Q@LFRX
s:it tell	DMEPY@
s:it the	Z9'7SY
s:it to	aGa7-E
s:it until	PGdG6J
s:it us	PH4UTK
s:it we	^K=BW9
s:it your	T&LCPZ
s:it {x}	9BFC[_
s:it ¤	XX<L>Q
s:it ⏎	W?SE,T
s:it's on	4GeJ=E
s:it's until	;LVJ=S
s:its .	@MYKGU
s:its on	PCQD6R
s:iv .	CKJNLa
s:iva ⏎	6EPLEd
s:jaar .	FATQ3Z
s:jaar en	DWRD:U
s:jahr .	8[;b;O
s:jahr ⏎	GI:X@]
s:jahresbeitrag #	HaGWH=
s:januari ⏎	HLKL4m
s:je .	V@4S4a
s:je :	.dMIAS
s:je bij	><a<WC
s:je is	57@65w
s:je les	gG:CY;
s:je loopt	GBlLI5
s:je op	1c4[9L
s:je van	@ZSIEM
s:jeweil lastschrift	AcIKL>
s:jeweil ¤	QcFLI9
s:john ⏎	>NEOIi
s:juror ⏎	CM@O[U
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAW?8Q
s:just the	HOKOaA
s:k ⏎	6>YL7a
s:kan en	MJ)[i"
s:kan m	>G:cNI
s:kan tot	>M1]LT
s:kaution #	dEHHGA
s:keer #	iTAIH4
s:keer op	1iBGHK
s:kenteken #	Y9aI7D
s:kindly by	ULGE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MOT
s:kindly this	[NJKV;
s:kindly us	DJZ>RY
s:kl ⏎	=KaKEK
s:konto #	gZDNL-
s:konto .	<_=I=V
s:konto :	5_MMNR
s:konto ⏎	4CIN^V
s:kontoauszug #	BFHMIg
s:kost #	FV>aAR
s:kraftfahrtversicherung rechnungszeitraum	gDFKF=
s:krijgt #	8EEEBk
s:krijgt ons	@EBHaY
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	>AJONe
s:kundennummer #	AHCJEf
s:kwh el	>@dIMB
s:kyle born	LJ@MHd
s:können bis	?KM1aS
s:kündigen bis	AM:g@?
s:kündigung bis	DKAcAA
s:l #	DKEMEg
s:l'année #	i=YMJ=
s:l'eau coupée	KMEMBd
s:l'ordre jour	:N@=k:
s:l'élève adèle	BJJMGd
s:la #	U[7M1]
s:la .	DK2JW[
s:la :	]4Di+@
s:la a	Y@0X+a
s:la abre	DKBM@g
s:la al	AaCK9a
s:la ante	V70NaA
s:la avant	IM7>WQ
s:la con	^D3PEU
s:la de	ah4>YA
s:la del	>P@DdN
s:la della	?EXERM
s:la des	SE@U8d
s:la di	rSR8Q'
s:la disdetta	EH-@Ir
s:la du	a2LSGM
s:la e	RD@ML]
s:la el	MlN3M8
s:la en	-Eb_(T
s:la entro	]H9jB1
s:la est	JWLF6[
s:la et	AI;C_P
s:la extraordinaria	ELGNDc
s:la il	a3E</_
s:la in	JYcJ>>
s:la la	;G]@SO
s:la le	Sa_4?G
s:la n	EKGOMa
s:la patente	JM>NId
s:la per	:ALLR]
s:la polizza	MLfNM;
s:la pour	^>RAV?
s:la que	&8WVCa
s:la rata	Y:2C<[
s:la renovación	FB3XHU
s:la resta	aBD]=E
s:la se	4<8MRh
s:la sera	;ZAI6a
s:la será	EIOICa
s:la te	TVQ>OJ
s:la termina	CGbKAH
s:la vous	HKaK;S
s:la {x}	D@VFVN
s:la à	M?JEaE
s:la è	2R+ZbH
s:la ⏎	DP9>Ig
s:laat ons	BJWaJ7
s:laat weten	HM9YU=
s:laatste :	;FSS@S
s:laatste valt	;BZCAW
s:laatste {x}	7GMVe=
s:landkrei ⏎	XK?NIN
s:landlord safety	MMENMa
s:lane ⏎	=J:KSY
s:larch ⏎	<GPMK^
s:las .	Q@P;2_
s:las :	8G[@SM
s:las de	c>HMFD
s:las del	>B7]YG
s:las h	@L_LCH
s:las se	FH<KWW
s:last #	JcELL;
s:last .	AIdZ8E
s:last :	FAK<+c
s:last by	XF;H6X
s:last day	E>kB9A
s:last for	c8P=[7
s:last is	AKbFOF
s:last of	NZZ:*K
s:last receiv	;MGMLh
s:last to	E=2dm3
s:last was	=I7F=n
s:last with	UGaFZ9
s:last without	aNHMFB
s:last work	BM3K<r
s:last year	?I^L7T
s:last you	bI^K?6
s:last your	;GaJ;K
s:lastschrift {x}	AbIKL@
s:lastschriftmandat .	Z>IIGV
s:late of	hDIOL<
s:later #	NC;h?>
s:later the	fLGJC?
s:later {x}	EJBKLe
s:latest .	7GFK:m
s:laufzeit monate	=X]XC2
s:laufzeit {x}	KK<XJZ
s:lawn ⏎	ME;G7d
s:le #	=FTc#]
s:le .	VS:CNY
s:le :	Z=SFSE
s:le a	AC1B5v
s:le au	5GaDG_
s:le avant	OCZZ4H
s:le d'ici	aFCF<Q
s:le de	L_P8=Q
s:le del	EI>Z:b
s:le des	[KADZ@
s:le di	[L>I?Y
s:le du	81KEPe
s:le el	E[WC4R
s:le en	YZ[VA7
s:le est	CIR7@b
s:le et	QTS@YA
s:le ferme	MNAOMb
s:le la	6OJd0c
s:le le	JV+YZ@
s:le que	V?;?fD
s:le sera	;SJCNc
s:le vous	=J[^5T
s:le {x}	(Vk:C>
s:le à	DJ7FcK
s:le ⏎	S1IY0a
s:lease :	8GTKIW
s:lease is	>KbLKC
s:lease on	FKeES<
s:lease the	;LTLIU
s:lease up	>LZMHL
s:lease {x}	SE6^<X
s:lease ⏎	JN<KLf
s:leav account	g[>HJ&
s:leav bank	dHCF]1
s:leav on	2BXDBc
s:leav {x}	>J>N9p
s:leave :	<G:Cab
s:leave bank	9jELM7
s:leave in	gI><9G
s:leave on	VDTJ9P
s:ledger #	@GGKGd
s:left #	:G^HZ/
s:left on	IMEMHd
s:left the	aM_M=7
s:left your	SZaMF6
s:left ⏎	6AhA'N
s:leistung netto	DJcFCB
s:lemoine le	NNEONa
s:les .	]@M<LO
s:les de	KR/OST
s:les du	^B<I5U
s:les le	ZCBF;c
s:les pour	FFA>X[
s:les ¤	a[A?@D
s:lesgeld drie	cCJKI@
s:lesson #	9IEMIk
s:lesson back	JOKN@e
s:lesson on	LMaZ:L
s:lesson {x}	7H?L<p
s:lesson ¤	E_;D<S
s:let have	VG-8aC
s:let know	,HQX_6
s:letter reach	:F>aZE
s:letter {x}	^I@MJI
s:letzte :	GQTB8X
s:letzter :	M>aQ5D
s:levy #	fIIKG;
s:libellé crédit	DGKMIe
s:libro #	NH9G:a
s:licence #	@KdL<B
s:licence from	ON:NNg
s:licence the	9IEKAd
s:licence valid	OOaON?
s:licence your	VN^MK>
s:liebe ⏎	6AQ?.h
s:liegt .	6;M><g
s:lieu #	>dEIGD
s:liever ?	6>Qk@0
s:lift out	LOFPLa
s:lift ⏎	^E>@5S
s:lighthouse on	GO;NIj
s:ligne #	eJKNM=
s:limite paiement	dA;GJC
s:limpieza serenazgo	PaJHG=
s:line #	9BUKAZ
s:line ⏎	IMEMId
s:linge #	IJHOKa
s:list ⏎	:F7K[j
s:llega el	MMdIH=
s:lo .	HQR_3N
s:lo a	aJ=aP4
s:lo el	eD=A>H
s:lo en	1P<U7a
s:lo entro	]?VCU<
s:lo hasta	AGK^>O
s:lo por	;^VIGQ
s:loan #	W8/HZO
s:loan on	:HYMBT
s:loan paid	@MJNMb
s:lodg the	bD9KID
s:loft ⏎	LM?LNa
s:look for	J?@H2e
s:look it	KE:IN]
s:look the	AMCM9g
s:look to	RMFJaA
s:look your	9DIK2g
s:loonstrook #	BL?LJi
s:loopt en	WJaR??
s:loopt m	;FU87T
s:loopt op	F0fGCH
s:loopt tot	A@>CFg
s:los #	>G<I<s
s:los .	g><;S>
s:los del	5B5FgK
s:los ¤	ZEL@DP
s:los ⏎	;IFK;p
s:lot ⏎	UEBK7f
s:lr kxd	?LXM=T
s:lucie ⏎	aMLNJ@
s:lugo validità	LLcMK>
s:luis ⏎	JNEOJb
s:lun #	HK=L@a
s:läuft bis	DICHHe
s:läuft zum	KNrDJ1
s:läuft {x}	HKWQZ<
s:límite pago	WA=FHQ
s:línea ⏎	AE=DSa
s:líquido ¤	>DJMMe
s:m #	:G;K;s
s:m et	:?;KBr
s:m on	THdI:?
s:m ⏎	X5QIUJ
s:maak bedrag	kGHKG9
s:maanden .	G?8A?k
s:madame vous	<M=GIk
s:madame ⏎	3=[DH^
s:made to	]MGN@G
s:mahnung #	=@HNMe
s:mail check	bI>G=K
s:maintenance the	YOaLN?
s:maintenance ⏎	_DTLK@
s:make #	@MJLFd
s:maken bedrag	1BKKIo
s:malgré rappel	FKIOGa
s:mar .	cNKNG@
s:march to	8GG]SO
s:marco .	T@FGFQ
s:maschinen gmbh	=IIJHc
s:matricola #	EI:JAl
s:may .	XMHF[5
s:may have	iMHIV9
s:me #	RE?LYN
s:me by	PK9S[:
s:me it	NNCIc4
s:me {x}	?IEK=n
s:medical ⏎	MOHO8l
s:meet on	>KIMM[
s:melden sich	?NG=j8
s:member #	IG:IDk
s:member {x}	DNaJZ=
s:member ⏎	:LWKI[
s:membership #	mLFLMV
s:membership been	>KPHLX
s:membership on	TF4H@f
s:membership to	OOaNO@
s:mensa periodo	aDCNNC
s:mensualité #	eTHKD;
s:merci nous	aKBYL?
s:mese el	>9_I>W
s:mese ⏎	8E9d3Z
s:mesi ⏎	HB?FNa
s:met .	U8OUOR
s:met jaar	GLLf=9
s:met van	THTF@T
s:met ⏎	5C3C1{
s:meter #	WGEM>Z
s:mevrouw ⏎	?G<E9r
s:mi #	WLAM=Z
s:mietprei ¤	bEMNN@
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HYa
s:minimum #	UARE?Q
s:minimum due	VA@FDS
s:minimum ¤	J1KIC]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	]G@VCN
s:miss .	XI8H:a
s:mit des	AJCICc
s:mit frist	:I[UF9
s:mit ⏎	>FNJ6d
s:mme ⏎	4=ZJgA
s:mo #	AH>L=k
s:mo do	EKGMFa
s:mode règlement	Va7JCE
s:mois #	Ea:DGO
s:mois décembre	EGCMBj
s:mois le	IIQ3Da
s:mois à	KLdUK9
s:mois ⏎	=:(d<]
s:mon #	FOFNGe
s:monat wir	:TEHaV
s:monate bis	I[VXE6
s:money by	jNDJ<=
s:money on	DKFMDc
s:money the	fLXJ>2
s:money {x}	2KBMAn
s:monsieur votre	HCjI>@
s:montant #	WG6DCV
s:montant :	EPCKdF
s:montant de	-sJML/
s:montant ¤	La6HFG
s:month #	O5ICCa
s:month .	_;TC>D
s:month be	a;>LKP
s:month first	,g@KIY
s:month last	e;@LMT
s:month on	ObKKHG
s:month the	*AXWRR
s:month your	7?]_DU
s:month {x}	aB^QG8
s:month ⏎	Z?'?8l
s:monthly #	_L<G=E
s:monthly fee	=HELMg
s:monthly of	S[]KC<
s:monthly ¤	QW6BFM
s:moor on	8KFKGi
s:more on	jILON9
s:more ⏎	>IIa<b
s:morin #	aMLNJ@
s:morn ⏎	@H@L]K
s:mot le	@KHWZ4
s:mot out	LMfNL:
s:motor ⏎	=KTOId
s:moved on	:G4MHq
s:movimiento la	FLAILd
s:mr .	:7[EOU
s:mr mrs	:;GIFd
s:mr we	EMKOKb
s:mr your	<IeMX>
s:mr ⏎	;FLDMc
s:mrs .	HdFE-K
s:mrs ⏎	3AVI=Z
s:ms .	GAEK@b
s:ms your	=BNH^Y
s:ms ⏎	HHIM3i
s:mump #	DKAMFh
s:muss bis	CK?W8^
s:muss zum	ON@YBR
s:must back	aMRIM7
s:must in	wI6;R)
s:must left	9MkA3G
s:must lodg	AM[J^4
s:must out	>LWGBT
s:must paid	aK>LAH
s:must receiv	^J=BUB
s:must the	+BIZ[Z
s:must to	TLD@ZN
s:must us	KG.KaN
s:must with	AF1YQ^
s:must you	3LVE;l
s:must your	BF?aK^
s:mutuelle troi	IKENJb
s:muy el	D?QZ6O
s:mwst #	@W]K<G
s:my by	oKC@P,
s:my on	BLHNHc
s:más el	V<5WMM
s:médicaux #	<@bKFF
s:ménage #	Y@CMFR
s:müssen bis	@Hj<8:
s:müssen tun	?a>EFV
s:n #	4CDH?z
s:n .	EG8L9p
s:n :	5KjE>;
s:n le	1lCKD:
s:n osei	XD>ILL
s:n ⏎	Y5UD1T
s:nach ferien	<H:G8p
s:nachzahlung #	n9HLH5
s:nachzahlung ¤	j4>D?Q
s:nacimiento ⏎	6=ZLFZ
s:named :	NN@NNa
s:nandakumar payment	bCFKHA
s:nata {x}	IK>N7k
s:nato {x}	HJ=M;k
s:nd #	c8IMHH
s:nd due	M=MNEW
s:nd on	hDNOK?
s:nd ¤	5hJLIY
s:ne pas	S8(?Ik
s:ne plus	DBaSC@
s:need #	tGCB9-
s:need be	DIc?RE
s:need by	pKAF9:
s:need know	CJ[b:@
s:need pay	8I>HDm
s:net #	"3aJFw
s:net days	eJIMH;
s:net payer	QK9JAU
s:net ¤	0[KNLi
s:net ⏎	j@RJ:9
s:netto #	.7_EC[
s:netto ⏎	R=KIEU
s:neuer #	S[CZ;>
s:new #	Z[8F?S
s:new :	7e2FTQ
s:new apply	NKBNLc
s:new by	SA]D8J
s:new from	^B=GQR
s:new in	6?]E?a
s:new is	Va8G7P
s:new ny	gBNOL;
s:new on	MH=W3b
s:new should	9IGM;l
s:new will	1?6L>{
s:new ¤	h]LIF4
s:new ⏎	BH?J9s
s:next #	cN=HBK
s:next .	3S@@dG
s:next date	W8[H=D
s:next due	8Do:E@
s:next is	:44GSe
s:next of	/]XHUG
s:next on	RF;M7b
s:next payment	mR4ID8
s:next read	4;>G4v
s:next test	HF?Lj4
s:next to	UJ@JDY
s:next up	;F:KbM
s:next will	?c>MFH
s:next {x}	bG;^5J
s:next ¤	W5D^:I
s:next ⏎	aL<LC[
s:nicht .	[SK7ML
s:nicht sie	@K<dHA
s:nicht verlängert	KNm4F<
s:nicht zum	RNA]J@
s:nicht ⏎	[D3CMM
s:niet .	v2;:S6
s:niet ?	>?SR_9
s:niet met	:J=<i<
s:niet op	^:9W>Q
s:niet ⏎	UG>F[A
s:night ¤	@IFMGf
s:no #	=EeDCW
s:no .	a2,>W]
s:no :	e8,O5N
s:no a	AFbMY>
s:no after	7Kb[;D
s:no al	hK@AT9
s:no be	@LVMIO
s:no cs	GMJMFa
s:no date	n9IMK7
s:no de	>M=>Y[
s:no el	EB]:SM
s:no fee	:J?E9l
s:no feeling	8J>jV8
s:no for	BA<HAh
s:no from	CLAJBl
s:no hasta	@MDPHa
s:no in	;L6bMR
s:no la	WF3_XD
s:no los	QJL@JX
s:no need	=NH?ad
s:no on	IHGA1i
s:no que	6a:VKN
s:no tarde	[HDKa?
s:no than	X?F[QB
s:no will	;BEFFi
s:no ⏎	D=DAKd
s:noch .	oJ@A=3
s:noch zum	=Ga?2V
s:noch {x}	EG<K@m
s:noch ¤	TC=C>U
s:nog #	iGDD;>
s:nog betaald	cLBKHC
s:nog betalen	M:BLLY
s:nog en	>LdY4C
s:nog tot	9DX7]F
s:nog ¤	fF@D9A
s:non pagata	aHODEA
s:non più	;@]F5W
s:non ⏎	m9A:;?
s:normal date	?CDNLh
s:normally #	GOGNKa
s:nos des	FLJMGa
s:nos du	LIFNKd
s:nos el	O7G=YV
s:not .	BFPGaD
s:not :	SKaDF?
s:not after	/IXHDT
s:not bill	EI@MDf
s:not by	9De3UN
s:not for	YLcG<:
s:not it	3LEHEn
s:not on	ZF,C?e
s:not paid	COCOMa
s:not than	NEM7[N
s:not the	aB5X4Q
s:not to	DK.[7m
s:not us	UL>^EP
s:not you	8JOp98
s:not ⏎	7:BJDr
s:nota #	N?INMX
s:nota credito	FILOMa
s:note #	@J@MGp
s:note the	_J:ZF?
s:noth pay	4GDM>r
s:notice #	@I?HEk
s:notice .	CM>OIl
s:notice :	CI3S>m
s:notice the	6IOZ:[
s:notice you	ELZ9RS
s:notice {x}	HN@NLa
s:notice ⏎	P_9I3U
s:notre #	aKIMLD
s:notre du	SHBK?d
s:nous au	HM>P]@
s:nous avant	RK:YV<
s:nous bien	QE@F7b
s:nous d'ici	bIG^B3
s:nous le	Q>HTa:
s:nous parvenir	cHLGGC
s:nous plus	7L5hHG
s:nous pour	YFJN6V
s:nous remercion	aKECZ8
s:nous un	aMC^?5
s:nous votre	Da@Aa5
s:november #	?GMNKe
s:novembre #	4=AMIr
s:now #	k:UB]-
s:now .	@KFK<h
s:now until	gMZG:5
s:now ¤	OQDI?X
s:nr #	3=aEJ]
s:nr betrag	QEIN@Q
s:number #	XCLG:T
s:number the	NGZJ^8
s:number {x}	PL[M;M
s:number ⏎	WCNJ;T
s:nummer #	AJBMIe
s:nuovo {x}	:I4Z3j
s:nur bis	6GZZ7P
s:nur {x}	KN?NLd
s:nur ¤	BI7G;k
s:nº #	>CDLGi
s:nächste :	]LM6&W
s:nächste fällig	22hJS4
s:nächste {x}	@9aWSA
s:nächster :	0?GIAl
s:né {x}	@KTMGT
s:o #	WI6I>Z
s:o .	BHVC>V
s:o a	ONAe:;
s:o box	GJ>JIe
s:o transferencia	XH@EFV
s:obermoser geb	HOIOKa
s:obra el	BH_G7O
s:of #	[SLE8R
s:of %	PIRJ9Q
s:of .	WQF=JP
s:of account	Vj:CB,
s:of and	L?6GaT
s:of are	bM0H=Y
s:of as	LMANNa
s:of bank	X:WMFH
s:of bill	0LINKq
s:of by	UM@Ha>
s:of company	?MHLLb
s:of date	5@]E9N
s:of days	aBXMI@
s:of expir	8D]LEG
s:of is	aETJ>@
s:of lease	EL;NNg
s:of minut	9G>MEm
s:of month	S[LA=J
s:of must	GM^;NS
s:of new	:I;HbH
s:of notice	@M@I[S
s:of old	JNcN<F
s:of on	O[aG*A
s:of premium	GZfIK6
s:of pro	]IOB@E
s:of season	;NDTCa
s:of to	HEWK=W
s:of until	DKRL?U
s:of was	:AHNJl
s:of will	M?*LXg
s:of {x}	V<]E6H
s:of ¤	P29LK]
s:of ⏎	c6a>9:
s:off #	BHSL6a
s:off card	IQ0A<_
s:off paid	=JILLd
s:off the	WH?a:K
s:off you	YI:G7e
s:off {x}	.C.EYa
s:offen #	g@AD;H
s:offen ⏎	G4OF3a
s:offic clos	BNGNJb
s:office #	7KVa?J
s:office at	<OJNHh
s:office clos	CN>MDf
s:office friday	cLH?2^
s:office on	QK^L<I
s:office the	aJ=G;U
s:office your	aFAIU>
s:office {x}	7IBLSa
s:oficina el	]K;FZ>
s:og ⏎	BJ@JPa
s:ohne bis	aL8L=T
s:old #	GM6ONk
s:old .	ILgFDC
s:old :	>D2KCt
s:om te	<D>g=<
s:om uur	?B>KGd
s:om weten	HIIABc
s:omschrijv voldaan	<LLONe
s:on !	Q^2A]@
s:on #	7PVaOR
s:on .	N;SNPQ
s:on :	63IF;k
s:on ;	b</?TL
s:on about	AYAL<c
s:on account	S8eH>?
s:on after	%RCD9x
s:on and	PQTI.W
s:on at	>FTFLa
s:on back	]C?J>O
s:on before	[;BZDJ
s:on by	XE9ETQ
s:on card	-1_^M[
s:on date	dEIOGC
s:on day	cD;H9H
s:on days	7M8M@n
s:on first	k59IW7
s:on for	[AZ]4B
s:on half	@XcJ@D
s:on if	8LC^;]
s:on is	?[KL>Y
s:on it	9IRKZJ
s:on just	PR<FCR
s:on last	ERSH>T
s:on new	8iKJ<D
s:on of	WSUK@E
s:on or	BKGIKe
s:on register	8MaMWK
s:on roof	BK^M]9
s:on so	dGaH1:
s:on statement	YIEN^:
s:on the	?WMRaN
s:on to	P;cIZ7
s:on two	6IILAg
s:on unles	ZLVX<:
s:on until	0E?8.n
s:on van	OL8LaN
s:on way	7ZBK;d
s:on will	RC]M>J
s:on with	3HaL@J
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	Y[aA:9
s:on {x}	:MGJFf
s:on ¤	fXZLG.
s:on ⏎	=]a9LJ
s:one .	4HGI>s
s:one :	_J@G=S
s:one and	E>GMdJ
s:one by	rMIKL-
s:one on	A8_ABP
s:one out	8^@MIV
s:one the	A?SH[R
s:one you	XMbJ@5
s:one your	;JaM<S
s:one {x}	T@Q[:S
s:one ⏎	IIKE>^
s:only #	.JME>r
s:only the	aOeJB3
s:only up	=KlNI6
s:only {x}	CM<LCj
s:ons .	FSPJ>[
s:ons :	q<HMI1
s:ons in	LL@IRZ
s:ons op	HJaU;H
s:ons vóór	CN9XT=
s:ontvangen #	;DEHKg
s:ontvangen graag	[JIKU@
s:ontvangt #	:ILLKf
s:onze op	3ASIBe
s:onze van	HIELGb
s:op #	==aL9Q
s:op .	g0"2WQ
s:op de	XS>L>Q
s:op op	@;VE;^
s:op reken	])H?UK
s:op salari	GmGF=4
s:op voor	QWaG>@
s:op {x}	K?7_PO
s:op ⏎	[BT-OB
s:open #	PE6CVX
s:open :	9F@I[N
s:open the	=N2MVa
s:open {x}	UJEIi7
s:open ¤	;@>NIl
s:open ⏎	XBN@ZC
s:opvang visser	bBHLGA
s:opzeggen tot	GK;g8O
s:opération crédit	EEIKGe
s:or #	@H;GaJ
s:or .	HH?FQd
s:or a	jLIGA:
s:or after	LR<GDU
s:or by	a4]MY(
s:or it	gMIAUA
s:or on	aIGC?V
s:or the	]J@9EU
s:or {x}	KCJ58f
s:or ⏎	[9;FVI
s:order #	^S<M>I
s:order :	3aEM>Q
s:order the	=GGNZa
s:order your	AHaODD
s:order {x}	A=EL9r
s:ordinaria el	aFEJf3
s:ore :	GJPX9R
s:ore del	=AgBCF
s:ore ⏎	<FIE1k
s:original date	AKENCd
s:other #	Q:@K?a
s:other due	aKONLB
s:our #	R=?LNW
s:our .	FCaG2U
s:our :	-EEKDv
s:our account	pJNKJ1
s:our at	AM<MEg
s:our by	RG[[L:
s:our for	5K<MaT
s:our from	<JEL>l
s:our no	HN??=b
s:our of	LK;IJf
s:our on	KEKJ9^
s:our to	ALaLCB
s:our will	9HAKAl
s:our ⏎	BK7LaM
s:out #	,8HIiO
s:out .	KZEH:^
s:out balance	CJIMKe
s:out date	>JoMB3
s:out in	?ENOOe
s:out service	MO?OMb
s:out the	BV3?hN
s:out use	<H1IDm
s:out your	Pd,CBP
s:out {x}	]C5BMQ
s:out ⏎	;A2JEw
s:outstand #	iF6I2F
s:over #	1CdJZA
s:over ⏎	0<DK?t
s:overmaken ⏎	h7DLW:
s:overzicht bakker	<LLONe
s:overzicht uw	W5DLKW
s:owe #	l?AGC=
s:owe service	@MXMFN
s:owe ¤	?BGKCi
s:owing #	a8EDY%
s:p #	RC9J9a
s:p .	?-Y^KK
s:p a	5@hD?C
s:p nandakumar	bCFKHA
s:p ⏎	TFPL:Y
s:paga el	eIGGD@
s:paga il	eIKMH>
s:pagabile al	kK;C?5
s:pagado #	OCIN=a
s:pagamento #	Q=EKFV
s:pagamento ⏎	aC5I<M
s:pagar #	W[<IE6
s:pagar del	[>AI9U
s:pagar el	[=8EWJ
s:pagar ¤	aY;B>6
s:pagar ⏎	a=MOOD
s:pagare #	U[<6;I
s:pagare il	aADH:Y
s:pagare ¤	sCCKE0
s:pagare ⏎	Q27HAa
s:pagata #	8EDDCn
s:pagata ⏎	ZDBF@V
s:pagato {x}	1L>F@l
s:page of	RB"H>f
s:page ⏎	@H>MZZ
s:pago #	c6IMJH
s:pago ante	iLKMJ9
s:pago del	Y9GMMM
s:pago domiciliación	6jDMG;
s:pago hasta	rDEIC1
s:pago {x}	Z@5EaO
s:pago ¤	SXJNJ?
s:paid #	D5GF4h
s:paid .	T=UC:R
s:paid :	>IWIIS
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK:H:T
s:paid card	99EI@n
s:paid full	AGhJAC
s:paid later	eNHJG>
s:paid on	fM3LNL
s:paid or	fNIIL@
s:paid owe	ANNONa
s:paid paid	BFNOOb
s:paid thank	?NKOLb
s:paid the	YH-FYI
s:paid to	<GlIG;
s:paid you	[F3HQQ
s:paid your	0B=MDu
s:paid {x}	MBVC8X
s:paid ¤	bHJNCD
s:paid ⏎	Q7DHRT
s:paie du	@aLNND
s:paper {x}	<KAL[U
s:papier {x}	>C:MAo
s:par .	LD>]*c
s:par au	2G[Y4c
s:par avant	b>DT@B
s:par du	FILNMb
s:par le	J^S?8P
s:par ou	LG6eU8
s:para .	0XYY?L
s:para :	7LB^cM
s:para ascensor	bIMJJ>
s:para el	YIYY2D
s:para la	ZF.];M
s:para tejado	bGLLL?
s:para {x}	8@3BRb
s:parent .	bABL[=
s:parent :	>J=J9l
s:park #	E?YG2a
s:park a	JODN>c
s:park ⏎	9JFN<m
s:parqu total	PaJHG=
s:part #	aD>CT@
s:part date	c@MOGA
s:part labour	=LXHDO
s:part the	XE6K[D
s:part {x}	dGaLK6
s:part ¤	g?AKH?
s:part ⏎	]8BE;J
s:partir {x}	<WW;DR
s:parvenir le	YG<O;V
s:pas .	I@H;2i
s:pas :	YW9LGN
s:pas le	Y>-Y8Z
s:pas ⏎	@EXB;Z
s:pass to	>KXNCa
s:pass ⏎	9JOF;Z
s:passport ⏎	aKaK>8
s:past .	;JEO=l
s:pat obermoser	DIFMFg
s:path due	7HCKm2
s:patient ⏎	CI?NKd
s:pax ⏎	INLOHa
s:pay #	Z?CH:V
s:pay .	<^aLTL
s:pay :	9A6JZb
s:pay amount	dEBKD@
s:pay by	bGPHBG
s:pay first	LaKOM=
s:pay follow	rAJNL2
s:pay in	=@ILSc
s:pay later	mLJEI:
s:pay on	=BAKGg
s:pay premium	[MeOJ5
s:pay the	UECH4T
s:pay to	cBAMLD
s:pay until	6MVKKg
s:pay your	6a@I;d
s:pay {x}	9C;Iac
s:pay ¤	YD>GXL
s:pay ⏎	6/UI8l
s:payable #	]7<JUM
s:payable :	CDGIBb
s:payable deux	rOLLL-
s:payable plus	vLHFG-
s:payable troi	|HLNM#
s:payable two	bJLNJ7
s:payable you	[BBK>M
s:payable {x}	<A[NAc
s:payer #	HAEHBa
s:payer eur	k?F?@9
s:payer le	a4;AXN
s:payer plus	XGFB;U
s:payer ¤	OK8B<W
s:payer ⏎	O9;KEZ
s:payment #	Vg=F5:
s:payment .	gA<>KF
s:payment :	M&7H:^
s:payment account	p5LME8
s:payment be	>Z<C@a
s:payment by	S=?JDS
s:payment date	a/EKBK
s:payment due	;aBMC]
s:payment for	X8?KKT
s:payment on	-d]KJK
s:payment reach	HFE5/a
s:payment to	O@DLAX
s:payment you	E=BI@c
s:payment your	Ci]LI0
s:payment {x}	Q63GN[
s:payment ¤	NO?EUQ
s:payment ⏎	n57E6>
s:payé le	aFE@?T
s:penalty #	cDIKEE
s:penalty notice	HJIKHf
s:penalty ¤	kKFLK8
s:pendiente #	HC>MFa
s:pendiente el	[GGK@Q
s:pendiente ¤	p=DCC7
s:pension #	%8DHK~
s:pension ⏎	DI;KaN
s:per #	>ZWDVD
s:per .	dH^>;?
s:per disdetta	EJ=eJ=
s:per mesi	CCVN?T
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	XRKF+O
s:period #	:JaNKX
s:period :	?L7LKl
s:period on	_IF_K5
s:period to	S=a]>B
s:period {x}	IE[E8Q
s:periode t	FN9KKl
s:periode {x}	XJ-KGa
s:periode ⏎	U29HEV
s:periodo #	XZ]KK:
s:periodo al	GLENMa
s:periodo corso	C>UNEQ
s:periodo facturación	EN>NKe
s:periodo {x}	FGFR;a
s:permanencia el	B;[LJ[
s:permit the	FNbMBC
s:permit to	NOjOM4
s:personal .	]L8LFY
s:pet ⏎	Y7BF?a
s:piano en	fMOOO:
s:piano séanc	DHIMLa
s:pièc main	ADnD83
s:più il	NC=Oe<
s:place the	VLbLY9
s:place to	RKDBc=
s:plan #	WMVQ-H
s:plan .	DHk>@>
s:plan :	i/AESG
s:plan by	@@4@[c
s:plan on	Y0J;>Y
s:plan to	R?>[?c
s:plan your	JLbJM?
s:plazo :	4Ci>3H
s:plazo el	mKAG?2
s:plazo ingreso	kJILM7
s:plazo pago	YIDL_?
s:please :	eIONO@
s:please and	?M[HB]
s:please as	rAJNL2
s:please before	IL[XP3
s:please by	gDAL;V
s:please in	NN@Li0
s:please it	QDC=b.
s:please or	aJHF9W
s:please that	YJ:GJQ
s:please the	/ZH@yJ
s:please this	[EMa1R
s:please us	yG3CD<
s:please within	6JfOL_
s:please your	KDaAf2
s:please ¤	gCHJ;C
s:plot b	?K6LHp
s:plus #	YU6IGS
s:plus .	;QFD<g
s:plus le	P?HTNO
s:plus ⏎	HH8WCe
s:pm {x}	5I9ZaJ
s:pm ⏎	9D:KSa
s:point #	?H:A=n
s:poli #	>;MFH_
s:policy #	:@GHHc
s:policy .	5H[GJT
s:policy :	CHfR@>
s:policy date	@KaICN
s:policy renew	KGAQDd
s:policy {x}	_IsKK(
s:policy ⏎	BG6IIp
s:polizza #	aH4ZEN
s:polizza il	?GRK?Y
s:ponerse día	kE=C;>
s:por #	MQA@e9
s:por .	X^O?H@
s:por ante	K<3Wh:
s:por año	BLPaS>
s:por años	JDbJEC
s:por banco	]a:@;;
s:por con	BX5[;T
s:por de	V8J<.k
s:por del	?J6J>s
s:por el	JXP;4T
s:por en	QI@L?a
s:por mese	GDaFCG
s:por ¤	8D:j@J
s:por ⏎	KD[X?J
s:portal we	cAKMKC
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	>LZJ7W
s:posto #	_@fK>:
s:pour #	HaJD3P
s:pour :	VDQT?J
s:pour an	8WOQ<W
s:pour ans	?JiAV0
s:pour le	KGaRF=
s:pour mois	=QO[<P
s:pour période	FMLONa
s:pour votre	??PUSR
s:pour {x}	JW<BYK
s:precio hasta	;CC<2j
s:precio ¤	8:BBDp
s:premie #	8EY_EL
s:premie ¤	;[FNIV
s:premio #	V>@BEZ
s:premium #	SXZD@>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	VZEKK?
s:premium ⏎	[<>JBQ
s:première :	>aUJB>
s:prend le	=EgGB@
s:present ends	LLkLL2
s:president title	DMFNHb
s:prestation montant	BGKONb
s:presupuesto #	5F;JBo
s:preventivo approvato	hBJNE:
s:previou #	@LOONa
s:previou ¤	6CMMKl
s:price #	aPOS>B
s:price one	EM?MAe
s:price to	PF7G>_
s:price until	?IbLAD
s:price ¤	R_DY@A
s:prima #	C8CLKa
s:prima il	LLOM5i
s:prima ¤	N?=bBC
s:prima ⏎	KK=JBg
s:prime #	ZY]SH/
s:primer #	iLKMJ9
s:primer de	?E;J<m
s:primo del	GLCNIe
s:print :	<LHM8p
s:prise :	AHcMDC
s:prochain :	TB.QaL
s:prochain de	BaBK7T
s:prochaine :	a7?T=U
s:prochaine vers	IGLMIc
s:promoción del	KN@NMb
s:property #	9LCMMl
s:property ⏎	nLIM@7
s:prossima :	e8ALQL
s:prossima cialde	KKFMCd
s:prossimo :	:>GKCi
s:prossimo {x}	@WPP@O
s:prot #	HJGOLb
s:prämie #	C<FMDd
s:prélevé votre	JcOOO?
s:prélèvement #	MiBJJ"
s:prélèvement {x}	[8:^U?
s:próximo :	FLB7/g
s:puede en	]>EAMO
s:puede hasta	:H5l@L
s:pump ⏎	DG6M[]
s:put on	gB5EP>
s:put right	X[>F6P
s:période cour	IJaFHF
s:période du	GU0MKl
s:période {x}	_H1IH_
s:période ⏎	BGKNKd
s:póliza #	B;GJIe
s:quarterly ⏎	bGALGH
s:que a	PR5P5]
s:que ante	7K@X_D
s:que avez	BF@I>g
s:que contrato	BL^Z?A
s:que el	OZYO/E
s:que en	LS6VaF
s:que la	NC;]BQ
s:que nada	:h<FW>
s:quota #	I>a@<_
s:quota ¤	K9@GDa
s:quotation #	=GFNKi
s:quote ⏎	hBGB=L
s:r #	lB>D/D
s:r .	bI>KBF
s:r adeyemi	4lHID6
s:r ⏎	TH6EIa
s:ra ⏎	BFAMGg
s:rabi :	;?-FgC
s:ran on	DM;NKg
s:rata #	j>BID>
s:rata .	FjCMK7
s:rata euro	F=KMK_
s:rata il	UEGK@W
s:rata importo	c0CF:C
s:rata scadenza	d>IMO@
s:rata ¤	V>MOOM
s:rate %	R>SIEN
s:rate .	Z>AKGN
s:rate from	9E@NMm
s:rate the	_I[NM:
s:rate your	1WhLG<
s:rate {x}	g>@ON?
s:rate ¤	oDAMJ3
s:rate ⏎	>AFJ?h
s:raten je	gGKNJ<
s:ratenplan #	~5CIE"
s:ratenplan ⏎	,<LMNv
s:re #	/LBMHu
s:re :	hMGJ;;
s:reach .	iE9G@A
s:reach end	ENaMND
s:reach no	TMA;SS
s:reach on	0HSGBi
s:reach secretary	=G?UbA
s:read #	a^HMG;
s:read :	AK?NaQ
s:read {x}	PH8KeB
s:read ⏎	AD<G>j
s:receipt #	CLCNCm
s:receipt .	EMDNKc
s:receipt :	EKGN@k
s:receiv by	CNMLIa
s:receiv thank	aJRHAE
s:receiv you	aLLMNA
s:recepción por	PHBZ<U
s:recevrez ¤	;CIHGh
s:rechnung #	:=<GFr
s:rechnung .	TE1]BO
s:rechnung fällig	t48LG0
s:rechnung vom	;FINKh
s:rechnung {x}	Q:<I@_
s:rechnungsbetrag #	cBJNMA
s:rechnungsdatum ⏎	Ra;E<I
s:rechnungszeitraum {x}	R>=G?Y
s:recibo #	T5IJJa
s:recibo salario	IMHOMa
s:reducción #	hICHH=
s:ref #	MF>H7j
s:ref debit	DIJOKd
s:reference #	jF9J@<
s:refund #	F@BG<d
s:refund ¤	;IJMHf
s:register :	AKcL8H
s:register ⏎	LN:NKh
s:registration on	aM]KJ7
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB>
s:reiseversicherung am	EEV?RP
s:reitverein #	[a?>;/
s:reken :	AEKNKd
s:reken {x}	VL<Ng;
s:reken ⏎	IMdNK;
s:relevé compte	EEFLCe
s:relevé compteur	EE>A^Q
s:relevé zélie	GMFNLa
s:remain #	UGaL>0
s:remain .	^J=EX@
s:remain until	;NTLCW
s:remain ¤	NaBNM5
s:remedio ⏎	GD?J:l
s:remind that	WLdJD7
s:reminder {x}	6KJNJk
s:rendez :	BBGLaJ
s:rendre le	@KGGg<
s:rendu le	;IGLJh
s:renew a	FODaDH
s:renew it	<IZDJO
s:renew on	E<QXIP
s:renew your	B?]?IH
s:renew {x}	JF>fR8
s:renew ⏎	aQIOE<
s:renewal :	:[ZTB>
s:renewal on	Eb:CKR
s:renewal policy	MN>KOd
s:renewal ¤	eEH[B2
s:renewal ⏎	j7^?C6
s:rent #	k00F9F
s:rent due	dJKOD=
s:rent for	eL>M>C
s:rent plot	FNCNLc
s:rent the	aE:I:M
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^VMJF
s:rente #	79?LGn
s:renueva el	J97FLk
s:replacement ¤	aNKNJB
s:report :	DK@M]G
s:requir pay	aLKPOC
s:resident #	FIdNB@
s:resident the	DK<LIi
s:rest #	Y>LFDL
s:rest {x}	.I4I2}
s:resta fino	:I5]9a
s:reste jusqu'au	7GA[UQ
s:reste payer	IG>GJ]
s:reste ¤	_GFa@7
s:restmüll {x}	;9<MAr
s:result be	AIBNBk
s:return #	dGIM>A
s:return :	K<BLAa
s:return by	;IGM^L
s:return slip	UJWXL-
s:return the	ZK8HNO
s:return to	BI@M>h
s:return you	9HCM:k
s:return ⏎	GM_L>C
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJbJAB
s:rinnovo :	D@[TCP
s:risulta .	cF9I@L
s:rm ⏎	a?2J>N
s:road ⏎	6]JHaD
s:rogamo abone	jJMLG8
s:roll .	<GNAH^
s:roll for	?JAJMe
s:room ⏎	HD8LdC
s:rosa ⏎	J=?MGh
s:rs #	fH%DU?
s:rs .	_GDL?F
s:rs is	eMIMJ:
s:rs ⏎	a>/].L
s:rue tanneur	CKXL@[
s:rufen uns	?M>Dg<
s:runs on	aBmAJ1
s:runs to	TG;KIc
s:runs {x}	e@*RKa
s:règlement le	dIGG^5
s:règlement plus	pMGEF/
s:régler le	ZB;CMO
s:régler troi	bFFNFB
s:résiliation le	?L@eH>
s:rôle exécutoire	HKGMBd
s:röteln :	DKAMFh
s:s #	eP@@[6
s:s .	M<DF4k
s:s date	BLCH>m
s:s {x}	AKnMG1
s:s ⏎	cQ-6EN
s:sa #	=KDJCe
s:sa ⏎	KJ;MHf
s:safety ⏎	HKWL=a
s:said .	eFPLE:
s:saison ⏎	EI;K7n
s:saldo #	P*G@=[
s:saldo .	@FKNKd
s:saldo il	bDHJX:
s:saldo {x}	4>qHF4
s:saldo ¤	F5ZFGV
s:saldo ⏎	WH[JG?
s:sale :	AK>MCi
s:sale the	DLANGc
s:sale {x}	;C3L<t
s:salt ⏎	>KBLd=
s:samen #	i9<DBC
s:sans de	XHO[[.
s:sarà il	S;7C=a
s:sarà in	0]KNJY
s:sat #	?JFK7p
s:saturday #	dBAK;S
s:sauf vous	HL>aHG
s:saving ⏎	?L:JDk
s:say by	0D24lR
s:sc ⏎	<JQMGX
s:scade {x}	4T9GdL
s:scadenza #	eCaNN7
s:scadenza :	>SZX?J
s:scadenza ⏎	Q"-?L]
s:scaduta importo	6EJOLn
s:scala ⏎	KL=J<j
s:scan on	3FFLQ]
s:schedul date	L<@FYW
s:schedule payment	eBMMJ=
s:schedule period	KM5ONn
s:school by	aNII:Z
s:school ⏎	Z>KIMP
s:schrijven af	DcKNK<
s:schrijven bedrag	^MMNN7
s:schuldenaar kristof	FLJMKa
s:scolarité lucie	aMLNJ@
s:se .	XD@>NS
s:se a	@i?DZ5
s:se ante	?>;B=i
s:se cada	?;TQ>]
s:se de	7kPa>5
s:se el	QMM4<V
s:se en	PH2OQZ
s:se hasta	6IT9Wa
s:se la	5aP_:9
s:se le	-Kc88R
s:se par	@a>?BI
s:se por	U7FYLL
s:se renovado	bJB9a9
s:se sola	>[6CGX
s:season #	AZc_>5
s:season on	6NBNBo
s:second #	oGGLE2
s:second due	GIJK=_
s:second on	fCDIB?
s:second ¤	P?GM]I
s:second ⏎	bGWJ:?
s:seconda #	F@JMM^
s:seconda ¤	fBJIEA
s:see by	_I@I8M
s:see in	_NBL<M
s:see on	XH8L4V
s:see one	JMGNMb
s:sehr frau	;YRCNN
s:sehr herr	:GQAQX
s:sein ⏎	AHTAAc
s:seit .	SKMB6a
s:seit ⏎	;E^A=O
s:send #	mFII/N
s:send a	8L<Zj3
s:send back	1JaCBR
s:send by	]F8GJH
s:send the	MK<Em7
s:send to	[B=I6_
s:send your	TKQIZ?
s:send ¤	REHL?U
s:sent your	=HCM=k
s:senza .	HMIL@b
s:sepa erteilen	DGLKKa
s:sera .	_<OCHK
s:sera au	<VCF?c
s:sera de	>XeFF;
s:sera le	=hJF1M
s:sera pour	<N:B=n
s:sera sur	4d<?QG
s:sera à	=AAKBk
s:serenazgo s	PaJHG=
s:serial #	<ASJBY
s:seront le	2;XE>a
s:server #	BGHNNc
s:service .	>K>LbL
s:service :	.=U?-f
s:service for	gHBMI=
s:service on	7IqL;2
s:service s	7H^JBK
s:service {x}	8F^L8T
s:service ⏎	+?bE+S
s:session #	KHfD<F
s:session {x}	@KBM@k
s:set on	N;DJ>b
s:settle #	eIHMM<
s:settle before	MNCK@[
s:settle by	aJ=CRE
s:sex ⏎	LNAOJa
s:shall credit	<FFMIf
s:shall on	3FWBDW
s:shall the	a?[H@B
s:share #	dJHNI?
s:share the	Fa?J@]
s:share ¤	N@HL<[
s:should by	QF8H3]
s:should here	WL@AHW
s:should in	XHGG+X
s:should it	1LELCn
s:should to	NM=?aX
s:should with	PK<HOV
s:show #	=K<L_N
s:show the	aZKJ:H
s:show your	4D[L>Z
s:shut #	aLFLBE
s:shut the	GM?N?e
s:shut {x}	HO@OEg
s:si abona	fLLCH>
s:si che	HJSD:a
s:si da	HHSO8Y
s:si desea	FN?W?U
s:si di	RHGP:Z
s:si el	.G>A5s
s:si entro	,H35Fk
s:si está	XL@;b7
s:si il	(M^)>Z
s:si le	=K:IXX
s:si lo	RM[Q?=
s:si ne	aK<QS5
s:si paga	mLH@H7
s:si réglez	jKJJL8
s:si {x}	]KCJe4
s:sich .	CK:TMY
s:sich bis	9M<;kG
s:sich ein	JNEaMI
s:sie #	=E9@.p
s:sie .	<E6F8q
s:sie am	:[V;JS
s:sie aus	AFLMNb
s:sie betrag	cIHECN
s:sie bis	J@-T[U
s:sie bitte	VI7Gc6
s:sie das	MHLNAa
s:sie den	a8>aa0
s:sie die	WT=[U=
s:sie drei	UE_@FI
s:sie ihn	bAVGJ@
s:sie im	AHcO3>
s:sie kündigen	LNe>JC
s:sie nicht	4^-iFR
s:sie teilen	?LJLJb
s:sie uns	NJ?g1S
s:sie zu	i5IMH=
s:sie {x}	XIZK?F
s:sie ¤	oT@AF4
s:sie ⏎	jB?MJ?
s:sign before	AN=JRZ
s:sign by	6G3TMf
s:sign return	EN^@BX
s:sign the	8a@J6g
s:sign {x}	UI=H?]
s:sign ⏎	aG7LaA
s:signor ⏎	.HAFQs
s:signora ⏎	ZG?IAU
s:sin #	=KAJFh
s:sin .	R9NX3W
s:since .	VEcGV4
s:since ⏎	>JPIB[
s:sind zahlen	aNOPP@
s:sind ⏎	UXMB;Q
s:sint ⏎	9>9G;r
s:skikur brandstetter	kJ?C:7
s:slip ¤	lMHM:A
s:so #	c>;H3V
s:so :	DEEJ:l
s:so have	^NW?IB
s:so is	RL?L;^
s:so it	aJZFN3
s:so sie	PKQW7R
s:so the	?W_Z9I
s:so will	4_cMC@
s:so you	UIQEY@
s:socio ⏎	K>9?Df
s:soit ¤	c_@D>9
s:solde #	ADgKKG
s:solde le	o>IKH0
s:solde ¤	X0FDCT
s:solo {x}	?L4J?p
s:somme .	[8>K>K
s:somme le	^C=B:V
s:son le	2BUA/f
s:sono dal	MMBNGd
s:sort by	fNJKD;
s:sous jour	LLDLDc
s:spend #	7H;K_U
s:spring :	eMOOM=
s:spring {x}	jLBMM<
s:spring ¤	k>BL;;
s:spätesten {x}	@H@LTZ
s:sr almansa	bGLLL?
s:st #	fXEKH8
s:st due	pJOON0
s:st hospital	@EDMf?
s:st notic	EJFK?e
s:st on	^?ONDP
s:st paid	>DHMFh
s:st scout	LNFMCf
s:st ¤	TkFKJ%
s:staat .	e<7?2S
s:staat op	@[^FQA
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	9L7GSo
s:start #	HMKL>[
s:start and	BNgMF=
s:start on	V;;HaE
s:start the	UBaNT?
s:start {x}	+[K=7a
s:start ⏎	;@VBAX
s:stata .	^BXE;C
s:stata il	CMDMCa
s:statement .	JMFMLa
s:statement :	FD7LDq
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement date	GOKOMa
s:statement due	ZF@K;K
s:statement for	=LBMHe
s:statement the	>O>N_R
s:statement this	GM?NL^
s:statement to	LM@MFf
s:statement {x}	>E2ICq
s:stato il	DJIODe
s:statu #	f85GEE
s:statu ⏎	GN?NCe
s:stay until	8K9E<o
s:stellplatz geschlossen	JNgJF:
s:steuernummer #	CLHNKd
s:still .	aNBJFJ
s:still after	aK8LFG
s:still on	cJDMJA
s:still the	La?]V3
s:stop midnight	=MSJMR
s:stop tell	ANCg1a
s:stop the	8W[GDM
s:str #	BK@JZ_
s:street #	EJ>KHe
s:street {x}	IOAN>g
s:street ⏎	fI?J2E
s:student is	HMOG9Y
s:studio ⏎	aKEHEL
s:su #	4WOKGY
s:su .	6N=]UP
s:su :	BK=G?g
s:su ante	;54GfP
s:su con	CK<CLb
s:su de	:Wb@2W
s:su del	=^FGBS
s:su el	dH@:JO
s:su en	6gBIM?
s:su es	NYiDC7
s:su está	EN[H8_
s:su se	@=WIDT
s:su vence	BJaNNE
s:su ⏎	Z^=P3>
s:sua è	9EJC8e
s:subscription on	5dXaF3
s:such .	:H8J@m
s:suffit nous	FJ;aU?
s:suit ⏎	CBHNIc
s:suite notre	JLHNIb
s:suite votre	IJILFc
s:sul conto	6XCH@]
s:sum #	S=>IDX
s:summe ¤	mIGJG=
s:summer {x}	mLKOK5
s:summer ⏎	jNKMB;
s:summon appear	COCN>i
s:suo :	69CMFm
s:suo di	=DWMEa
s:suo il	DdRMD<
s:suo ¤	8<XF@a
s:supply fit	gKOON:
s:sur #	_8@KEV
s:sur carte	3SSB;]
s:sur compte	dI20GN
s:sur ⏎	EL@DIe
s:swept ⏎	@H_MDD
s:számla :	n9-A-7
s:séanc #	cHBOLA
s:séjour le	EGVBa@
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERL8W
s:t {x}	:<KX3b
s:t ⏎	;5UG^L
s:take #	Ek9CG=
s:take from	]*HLKa
s:take on	U:;H:d
s:take to	dIL@N<
s:taken of	a^@LC?
s:taken the	VA:LAU
s:taken your	Tf<ER=
s:tard {x}	QI>>;m
s:tard ⏎	FEDLAh
s:tardar {x}	PE:S-e
s:targa #	:@^F9U
s:tarif #	7OZ8;O
s:tasso %	BLfLK9
s:taux #	9FkMK7
s:taux %	?KgKL7
s:tax #	O??I@^
s:tax ended	>NELIe
s:tax first	gMPPO9
s:tax for	>K2L@q
s:tax if	lNJMI3
s:tax payment	lEOOM7
s:tax to	6IYLFM
s:tax ¤	NC?MLV
s:tax ⏎	]CLI;O
s:taxe #	rAGMF2
s:tb #	@^VGJF
s:te #	G1:H4e
s:te .	A]<EXL
s:te :	LI,aLP
s:te betaald	5JJKGk
s:te door	^>ELEH
s:te el	OPa:1P
s:te la	AF:@Fc
s:te op	tY==H-
s:te que	gFXF=<
s:te tegen	[>BI9P
s:te ten	aH@?;R
s:te voor	L@9G7f
s:te ¤	fB98>F
s:te ⏎	a?TE9E
s:teilen uns	<NVEZ@
s:teilen ⏎	?LJLJb
s:tejado .	bGLLL?
s:tel #	GJAMBk
s:tell before	JNEDdB
s:tell by	4G3b]+
s:tell office	9LFT=e
s:tempo a	ZI7E=Y
s:tempo al	T@8?TR
s:ten days	3M6CGp
s:ten op	C9OaZD
s:tenancy on	JM9NKi
s:tenancy the	7K]MIH
s:tenancy {x}	KNBMJc
s:term #	z5OCG/
s:term :	0FOE9_
s:term due	vD<L74
s:term fees	GA?ID^
s:term for	VK_J@?
s:term from	>M^LLG
s:term month	>HSEIS
s:term on	7JmK<A
s:term rs	aODNKD
s:term the	FIHDAb
s:term this	FLANOb
s:term to	EKRI=V
s:term {x}	2ELE:o
s:term ¤	rINOM-
s:term ⏎	aFYH8C
s:termijn :	bAQLG?
s:termijn betalen	iAMNN9
s:termijnen ¤	;iFLF<
s:termina {x}	C^4;=Z
s:terminant #	B_?ABJ
s:termine elterncafé	DLHLbB
s:termine pagamento	bC;H@L
s:terminplan #	:HIKHh
s:terug ⏎	:GADVf
s:teruggaaf m	0GMNNp
s:test on	DE4J]X
s:test {x}	DMcNEB
s:test ⏎	BE@ITa
s:than .	LJ?IFe
s:than month	SKWE=U
s:thank !	CIGMAg
s:thank choos	jFBOM;
s:thank your	;KFN^V
s:thank ¤	qMMOO/
s:thank ⏎	LDHD8^
s:that #	kAHF<A
s:that by	aI0>_=
s:that can	:NLC.h
s:that due	JL<LBa
s:that have	WK5Y[A
s:that hold	PJWH7S
s:that is	UGea<0
s:that passport	LOrMD-
s:that the	<FYH_?
s:that to	@HLX0b
s:that were	KOHOJa
s:that will	BKLNMb
s:that {x}	cH9I:S
s:the !	CI7EYT
s:the #	a3W>BN
s:the .	Z0FOCU
s:the :	X6L@HQ
s:the ;	ULO^5B
s:the ?	[K?G?Y
s:the about	5K7J_V
s:the above	YJTQ4O
s:the account	kE6CR8
s:the after	bZ[>O.
s:the amount	ZE;C?Y
s:the and	H;W7aG
s:the are	GCC9=g
s:the arriv	5GYFE_
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nF??%I
s:the back	GBl>7D
s:the balance	ON?JHT
s:the before	fO3GPA
s:the begin	[L^MA?
s:the being	P>[H<M
s:the below	KF7[D]
s:the book	hJ7L>@
s:the branch	ENCN=j
s:the by	P=IJf<
s:the call	aKDB]=
s:the came	@LHNKe
s:the card	.VnC5A
s:the centre	7IKB4j
s:the certificate	HMcNG@
s:the clos	nGNHW1
s:the club	PL^M<M
s:the come	aD^J=@
s:the company	]L9MFR
s:the contract	UIP:7W
s:the cost	uMDMB+
s:the course	>K:L^S
s:the date	IE9>Lh
s:the dated	MJ:IF^
s:the days	gK3I>G
s:the debit	8WDGGV
s:the deposit	JHGNAa
s:the desk	SK4SaC
s:the due	?B7J4p
s:the ended	BL=MKc
s:the ending	TfXB>;
s:the family	JLbNKC
s:the fee	^V6A:H
s:the finish	2JmNI;
s:the flat	9L8N@l
s:the for	N@:JZX
s:the form	EG<Y_D
s:the fund	aL@J8M
s:the gate	=LFMDd
s:the gets	aH=H[;
s:the give	aI8I<K
s:the go	CFXJ3d
s:the goes	V@JI:T
s:the half	lKJM>7
s:the has	TB</"o
s:the have	7J>GQj
s:the held	COMOEc
s:the holiday	JG=LEa
s:the home	IM=W:g
s:the house	UJ@KKV
s:the if	@I?PRa
s:the in	G;PUPR
s:the insurance	JJnNK3
s:the isn't	pMDG?4
s:the itself	YCMI>Q
s:the know	?M?:fU
s:the last	=KDK@e
s:the latest	TK7JRT
s:the lease	;aQL@I
s:the leav	X;=JF[
s:the lesson	RIaH4L
s:the letter	gHLMK<
s:the licence	BMTM@S
s:the line	DKILAc
s:the list	1HEAbR
s:the man	aJDL5R
s:the meet	^HDK1M
s:the money	cHBL?F
s:the month	<IZKDS
s:the must	>EBP'r
s:the no	=JFH]Z
s:the not	YL<G2T
s:the number	9I_GRG
s:the of	]JQM;L
s:the off	HLGLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	VKBM>S
s:the open	;KAI:o
s:the or	jKLb..
s:the orchard	:KGKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B:l
s:the payment	GYaK6H
s:the period	VD@CC^
s:the plan	<HfF<@
s:the please	WJJM9]
s:the pool	CMSK@X
s:the portal	SEUUU>
s:the premium	FcHNMA
s:the price	ZYaF67
s:the r	^JAM;P
s:the rate	?d]MGB
s:the rent	XG5LFQ
s:the report	3K[J]F
s:the road	I>>J]H
s:the runs	.FGG@d
s:the service	ZKSKY?
s:the shall	AEHIBd
s:the should	/JGFVb
s:the shown	BDNOLb
s:the shut	ZEVI<F
s:the side	8OBMBj
s:the so	LCN>UR
s:the st	mC?MJ7
s:the stand	hDAKB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	;EaBCP
s:the sum	YB<C?W
s:the tax	fH6MI?
s:the term	FCNQ6X
s:the th	V[3H7O
s:the that	IB->Pi
s:the the	b:9G6L
s:the three	[L;L;[
s:the time	WaPH@A
s:the to	W9UK@L
s:the two	cIaLG5
s:the under	NIXa?;
s:the until	9>Q;VU
s:the was	(IVHN_
s:the we	b[<Z9<
s:the which	_KAL=J
s:the will	=B1@:}
s:the with	T?Q9a=
s:the year	S;YUT?
s:the you	O?ND2]
s:the {x}	OJCI=a
s:the ¤	bh6F86
s:the ⏎	Z3E7XM
s:their to	GJ<JSb
s:then #	[:HMJU
s:then on	c;EOJI
s:then until	bJKNMO
s:then ⏎	CHHGAh
s:there be	>JBM=m
s:there no	MIHI;a
s:there noth	>H>ODk
s:therefore on	aNWJL=
s:these :	r=?NK3
s:this .	iL'6TK
s:this :	QAK>6^
s:this agreement	LN?NKd
s:this be	UTWJ>G
s:this by	I>M]RG
s:this cover	VE:AFg
s:this direct	AiNMH:
s:this ends	LLaIMA
s:this expir	@HTLIS
s:this from	]]HOE@
s:this is	:?YDIX
s:this on	J@CGN^
s:this shall	:HYF>S
s:this since	EN@MKg
s:this the	_AVH5C
s:this to	CIFEHd
s:this until	PFO@UJ
s:this what	0iGNLE
s:this will	;[YNJN
s:this with	PJVI;T
s:this you	YKBDa@
s:this your	@^>LCP
s:this ¤	R;=KEc
s:this ⏎	VK:LEe
s:three .	Z>N?1T
s:three :	J0=IFa
s:three and	MH[F>N
s:three ⏎	kDKN@?
s:through .	YKUJ>H
s:through door	a<<D:Z
s:through {x}	fW9MC9
s:ticket #	;ING7g
s:ticket :	aD8L5Q
s:ticket to	@LHCb>
s:tien el	>K]^?.
s:tiene el	aG8Z8Z
s:till .	aMENBL
s:time #	BJ6ISf
s:time to	aMATT>
s:time ⏎	RCSE1c
s:tip de	JJBLGb
s:tipo %	:LkJI3
s:tn valido	LMaMJC
s:to #	YYB=LN
s:to %	AH4NBp
s:to .	LaGHMN
s:to :	HEIX>a
s:to a	G>9,nH
s:to about	KNGMHb
s:to account	.M;KAs
s:to again	6I9GcW
s:to am	@L?NCn
s:to are	aN=b6>
s:to as	ALGKcF
s:to back	]K<K[?
s:to bank	E6KGQ^
s:to before	NG0NH]
s:to by	HT&MXS
s:to card	CS=]5_
s:to check	9<TOMg
s:to clear	jMJME7
s:to clos	;MFM_O
s:to close	=IQGBV
s:to court	>L?Lk=
s:to effect	EMcLD?
s:to end	0F]F@O
s:to for	6[RAeA
s:to form	WLCJ8Q
s:to from	aF<GHW
s:to given	aJ>Ga0
s:to hand	KHBGbE
s:to here	dOFND=
s:to in	aL>^BI
s:to it	e2"_2Z
s:to lodg	VH?JWE
s:to no	HcD];@
s:to not	BD1E>q
s:to of	@M[L_>
s:to office	RNFHa8
s:to on	IFHDBa
s:to our	4J]ATK
s:to out	3B]a5H
s:to paid	e@;D9H
s:to please	=M>Zc<
s:to pm	?N]IXD
s:to public	AN>NDg
s:to r	6JWNE^
s:to return	:IILaW
s:to saving	6fBNJC
s:to settl	zJ9J7'
s:to so	8LbNVB
s:to tell	@OLb;_
s:to that	LH@a1[
s:to the	A;MZJ[
s:to this	hC;I5J
s:to to	]^TK_2
s:to until	%B]:j>
s:to up	.=aD]G
s:to us	bCBNHG
s:to visa	SY6JDO
s:to we	8K6Nca
s:to with	eHLRD7
s:to without	aMDKY?
s:to you	"E8?N~
s:to your	d-YB8M
s:to {x}	.ER?:j
s:to ¤	]O=A0N
s:to ⏎	5U,adL
s:today #	FHLMLa
s:toll :	Fa6H[@
s:toll ⏎	SA@NJ]
s:too ⏎	=]AEGR
s:took on	IK=NDh
s:top up	gBANG>
s:tot .	7SY^CC
s:tot met	P9]WED
s:tot ⏎	[=7I;Z
s:totaal #	XP3DBO
s:total #	Sd0AWD
s:total .	XZAK>H
s:total :	D:BM=j
s:total monday	d7JNIB
s:total pagar	aO=LH.
s:total pay	|>OON(
s:total ¤	XR">JR
s:total ⏎	VY?F@?
s:totale #	HZ/?7Z
s:totale ¤	SY'D[G
s:totale ⏎	Pd<G?D
s:tour #	QKCL@b
s:tout ⏎	HLDN:k
s:tran post	JMKOIa
s:transferencia del	CIKFEc
s:tratta lugo	LLcMK>
s:travel ⏎	4GMCaP
s:tre .	SB<I:^
s:tre prima	HGj==9
s:tres :	NH@E^K
s:tres de	^R?IT;
s:tres igual	ZZANL6
s:tres ⏎	BL_F9M
s:trial on	]@LEDO
s:tried collect	DCOOOd
s:trim #	CKJNLa
s:trimestre ⏎	e>MMN>
s:trip #	I@=B^W
s:trip :	AKdMF?
s:trip the	]EAI:]
s:troi .	R6@HYT
s:troi :	T:8KFX
s:troi d'essai	DHIMLa
s:troi ⏎	?WXK<X
s:ttc #	DGJHdF
s:ttc ¤	VN0D[H
s:ttc ⏎	LS=KBV
s:tu .	:I2[VZ
s:tu de	h@a<;(
s:tu el	;g:J^:
s:tu grati	CAK_@O
s:tu termina	ZIVNL4
s:tuition amount	aKONLB
s:turn on	=K7MIo
s:tussen en	:?6CdN
s:twee :	v5FI?0
s:twee aan	A=MNNc
s:twee termijnen	GcGJ@G
s:twelve month	?JZLML
s:two #	LE6NEd
s:two .	R7pH=7
s:two :	m<?KA:
s:two and	:GKHV[
s:two before	La[<?8
s:two for	4KBIaN
s:two from	EJ?Md@
s:two of	Qa<LGI
s:two swept	DLGOJd
s:two ¤	W?^HLD
s:two ⏎	P?]KBI
s:type .	7J?K<q
s:u #	q5UGZ2
s:u .	WE;B6a
s:u :	1;9K5|
s:u ?	@K>0Wn
s:u bedrag	_ILKX:
s:u dan	VT<GEQ
s:u de	QTWX/H
s:u een	;[5aZ=
s:u het	OW;F@[
s:u in	jCHJ?;
s:u niet	6YGOVN
s:u nog	VC-V0g
s:u ons	_CV=7N
s:u op	Z24T@V
s:u tot	[[:HQF
s:u van	@F<HVa
s:u vóór	AD5cF[
s:u ¤	<GJGFg
s:u ⏎	V>QIa>
s:uhr ⏎	;DMEUa
s:uitbetaald ⏎	34JLMp
s:uiterlijk bedrag	e?INL@
s:uiterste :	UB;Wb3
s:uitje ¤	]I_MJ5
s:um bis	jEFCJ<
s:um jahr	DK:fI?
s:um monate	CZ4iA:
s:um uhr	<D8L:m
s:umlage ⏎	pHINL/
s:un .	'9UL]K
s:un a	[LIZ^3
s:un ante	aJcK3:
s:un de	0@,b^O
s:una .	RHXZ1D
s:una de	>HQ@YL
s:und #	[aQGF>
s:und .	=I;H6r
s:und am	;aWLMK
s:und bis	_<RS.O
s:und sie	>Gf?H<
s:und ⏎	N<+9Hj
s:under plan	IB@d>P
s:under s	YF>I@W
s:une de	IJcKG@
s:unit #	T19IEZ
s:unit on	=J<N>n
s:unit ⏎	DYWK>N
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@7
s:unles receive	NH@PaK
s:unles tell	BLCh7G
s:uns .	OL4IBn
s:uns bis	:LQaIR
s:uns bitte	BNZY5J
s:uns zum	?H9ZE^
s:unsere vom	HK;JKi
s:until .	6XFAJb
s:until :	=McLFA
s:until and	HN=^ZF
s:up #	FWQ=,X
s:up .	H[>I9X
s:up date	_MUJB?
s:up due	7C9Ko3
s:up the	cD[E+G
s:up {x}	;=3E-{
s:up ¤	41?L]h
s:up ⏎	a8dH2;
s:ursina geb	LMCMMa
s:us #	c4FD[D
s:us by	QHVYK6
s:us close	AJVe9D
s:us later	YM:VQ>
s:us look	=NGKdC
s:us or	IM^[:6
s:us that	CG:KCk
s:us the	cUVX7:
s:us this	gLZI9<
s:us you	IM:CeG
s:us your	^H=BKa
s:us {x}	0F[;(q
s:us ¤	gBKLL:
s:us ⏎	XE=G?X
s:usd #	DIKMNa
s:use by	4GkE6C
s:use {x}	=I6JFm
s:used to	@OJJ@b
s:utiliser le	:L[>UB
s:uur het	HFWK>V
s:uw #	TAK;3^
s:uw .	/6UAT^
s:uw :	9e_JVE
s:uw is	F2Y?M^
s:uw loopt	EFg@>A
s:uw moet	F@@Sg-
s:uw op	FR5JYR
s:uw te	:HaA]B
s:uw uiterlijk	NHYK,Y
s:uw van	/YACaS
s:uw verloopt	MKaDW>
s:uw verzeker	==T:BY
s:uw voor	>JL]>U
s:uw vóór	1G1>Z[
s:uw wordt	Q;8R<g
s:uw ⏎	dC8H4I
s:v #	=K8J<n
s:v ⏎	CH;L=n
s:va entro	UDKKf4
s:va in	aMG@]7
s:va {x}	<d:KCJ
s:vak nr	MOCOKa
s:valable {x}	UH^Ga8
s:vale al	@Gf;3G
s:valeur débit	EEIKGe
s:valid :	?H]F?H
s:valid {x}	HHcI:E
s:valida al	WHdG=9
s:validity {x}	LNlNJ3
s:valido al	:H_C;J
s:valido {x}	LNkMH7
s:value #	3BeJaD
s:valuta dare	GEHKHd
s:van .	TBKCaB
s:van en	HK>KFh
s:van euro	ZAAC<b
s:van jaar	@@SN;]
s:van op	aGdM88
s:van reken	UaPI?B
s:van the	aHFK[@
s:van ¤	gL7B<>
s:van ⏎	EBC>Sa
s:vat #	XP8LI]
s:vehicle #	=IKL9f
s:vehicle for	=KYKLM
s:vence {x}	WJINb;
s:vence ⏎	L?ADD]
s:vencimiento {x}	CT[F<F
s:vencimiento ⏎	i&/<HN
s:venete c	CKJNLa
s:verlängert um	BK;gF?
s:verrà il	@c=FV=
s:versare il	LDGG?]
s:versement #	c">GGC
s:versement le	Sa=GAB
s:versement ¤	<9KKMg
s:versement ⏎	ACFMJb
s:verser le	lBHH=7
s:vertrag bis	HLZ>DL
s:vertragsbeginn ⏎	DG_E>E
s:vervaldatum ⏎	N54EaE
s:verwachten op	e=HKe/
s:via #	/4@@_U
s:via ⏎	=JEUFf
s:vigencia desde	aF6CG]
s:vigor el	;GdG;I
s:virement le	]?JHFI
s:viré votre	F4LNLm
s:visa #	2aHIDT
s:visa a	IHELGb
s:visa this	MLbON<
s:visa ⏎	QF?MDe
s:visit #	EGRL@a
s:visser termijn	bBHLGA
s:voldoen #	f>EBDE
s:volgende :	aQ?ET?
s:voluntario {x}	jICLL7
s:vom #	:AFSJh
s:vom .	HFMK?Z
s:vom bis	O@V>,Y
s:vom ist	VO<GB]
s:vom und	JMDLKc
s:vom ⏎	]P4=BK
s:von #	VOgJA4
s:von .	EH8IVb
s:von bis	UEOD/W
s:von eur	W3DIDc
s:von euro	N[>ADQ
s:von konto	R^FIF8
s:von monaten	EJk=I6
s:von tagen	QE=HZO
s:von wochen	8FKXAY
s:von ¤	M61L;n
s:von ⏎	?IK?;c
s:voor #	*<LXT]
s:voor .	L>VXNK
s:voor eerst	9dBFBN
s:voor jaar	DX[D4P
s:voor ¤	MI>K<a
s:voor ⏎	_58J2]
s:vos seront	;HUHHV
s:vote the	<LBKaU
s:votre #	[C^DV>
s:votre .	a85PTL
s:votre :	M]J6dB
s:votre a	8<@AAk
s:votre au	A>,KRf
s:votre avant	ND9Sa8
s:votre d'identité	JJRJ]<
s:votre de	>MZ;Ba
s:votre doit	OL<i=:
s:votre du	Ai9Ca>
s:votre en	6CVa9]
s:votre est	M.G1Pd
s:votre foncière	k=KMJ9
s:votre habitation	BMpFE-
s:votre le	OO??8]
s:votre part	YICAW@
s:votre prendra	XI=FG^
s:votre se	<WVOEK
s:votre sera	OP_=9E
s:votre à	aD^C@B
s:votre ⏎	>NCD>f
s:voucher amount	w;LNL)
s:voucher ¤	nMOPN4
s:vous #	+X685t
s:vous avant	aI<X4V
s:vous de	a7-RHT
s:vous jusqu'au	kC,Ab"
s:vous la	mDFV9N
s:vous le	IE:WG[
s:vous nous	WMDCc4
s:vous résilier	KLQa>:
s:vous versé	B@HMJg
s:vous à	[?3HeC
s:válido el	CMHD@_
s:vóór .	9@[BF[
s:vóór op	_CYG5D
s:vóór ⏎	_:2K7H
s:w f	KHaK>E
s:want #	fK?F<B
s:want by	LMFL_<
s:want money	QKDK<Y
s:want renew	RMfRC;
s:want stop	AM]X:Z
s:was #	5]PI>a
s:was .	VBA<VO
s:was and	DNdMHC
s:was at	FOLOJa
s:was before	MO>NMa
s:was by	=@7GJp
s:was for	7KgJGI
s:was from	?ISNL[
s:was in	6J@F[f
s:was on	N@aJ:S
s:was out	HOAOMa
s:was to	S@.I;k
s:was {x}	SF?N<a
s:water #	P>LNJ^
s:water be	GJ<NJg
s:water your	IMHOMc
s:we #	a8VC5M
s:we ask	aK^J:1
s:we at	THBL?[
s:we by	NS@HES
s:we charge	mPFGI3
s:we clos	<L_LCK
s:we collect	NaDKI@
s:we de	?_HHAN
s:we for	c>LE*N
s:we from	9B+fLN
s:we have	JCEiBG
s:we het	[HS=>P
s:we hold	^[4CTC
s:we in	TI:BSV
s:we it	Y93HLa
s:we off	PBGF:a
s:we on	GV5XD[
s:we op	*P_BXB
s:we pay	0HLLak
s:we put	.D=ICu
s:we receive	_NFKZ9
s:we send	9JFNHl
s:we take	RM=]AM
s:we the	]3;WCM
s:we this	gHVKE;
s:we to	M94M@l
s:we uw	EHNE@a
s:we written	DMHMKd
s:we you	,7dA>f
s:we your	U4-HXd
s:we'd grateful	fMLLD:
s:we'd to	=K:ZCa
s:we'll again	QCGJ;Z
s:we'll it	F1T;aM
s:we'll on	a;UIe3
s:we'll the	NT5T*Z
s:we'll this	4aIMGT
s:we'll to	XFS>4]
s:we'll you	3I7LIt
s:we'll your	Qa4C0O
s:we'll ¤	=p9DF<
s:we're for	;OMOLg
s:we're on	SNCJ:Z
s:we're our	9LULIX
s:we're the	aK;IES
s:we're to	]G>M]?
s:we've you	;K[F:^
s:we've your	C=)DBr
s:week #	e4AMIL
s:week .	X:^AZ3
s:week :	QM[KX?
s:week hour	;KOOOe
s:week it	GOaCHF
s:week on	aaNCh%
s:week the	HFbN?J
s:week you	PD3I7j
s:week {x}	:IbL*S
s:week ⏎	RFBK=X
s:welcome ⏎	LN=OKe
s:wenn bis	OGOZ<I
s:wenn nicht	?HmA>3
s:went on	=@7KGm
s:were for	aN<LFW
s:were on	FF=KCc
s:were the	>J]LKJ
s:were until	aN?NFN
s:what left	eZ?MG4
s:when spend	JNANNb
s:which #	9EdMHC
s:which be	_V7JPG
s:which due	=LJMDb
s:which had	DNJOLb
s:which have	?NONMa
s:which to	aK<MBO
s:wie am	6NNAgE
s:wieder .	;EW];M
s:wij de	a;UA7B
s:wij dit	Fg@G8G
s:wij het	;J8ZU^
s:wij op	O@GHZR
s:wij u	f8L?QD
s:wij uw	X2MU4U
s:wij ¤	=ALGIh
s:will a	<H?NEm
s:will added	TW<MDU
s:will at	2DUFZU
s:will automatically	*gXALG
s:will back	:JIODh
s:will be	R5TC<W
s:will between	JKCNFc
s:will by	4Z@K@b
s:will charg	#uFP>6
s:will clos	7FQLA_
s:will collect	<ZAL@Q
s:will credit	<BAOLi
s:will debit	eO0I@F
s:will draft	9ZMOOW
s:will for	U@bG;?
s:will from	Zd9D@;
s:will hand	7J?NIm
s:will held	;KHN^J
s:will in	B6RB7b
s:will it	LN+@Ch
s:will longer	;IcJED
s:will made	8IKONj
s:will mail	AJ:C]Q
s:will off	a:FI=O
s:will on	a3@?aO
s:will open	]KbLD:
s:will out	BLKJ8a
s:will paid	C?:MIh
s:will place	LNLODb
s:will post	AL=MBg
s:will put	h=@LD=
s:will ready	@F=N]O
s:will releas	?F?NCi
s:will renew	GEDFHf
s:will sent	VAFM@X
s:will shut	<K8MGp
s:will taken	af4K?6
s:will the	RKX?3Q
s:will this	@[GJ>V
s:will to	B7oEX5
s:will with	?HaMGN
s:will you	6<dF/a
s:will your	B[B>/_
s:will ¤	Da:XGN
s:wilt dat	VNEc;I
s:wilt dit	VJNL[@
s:wind on	>J[KCL
s:winter is	ZKUM?G
s:winter payment	1LGMEo
s:winter {x}	DM3KCq
s:wir :	V67A8]
s:wir ab	;dBG@D
s:wir am	/^8[2R
s:wir bis	IA4<Jc
s:wir dann	DGLKKa
s:wir den	XVTER@
s:wir die	DXaJ>G
s:wir geld	[C;?HW
s:wir ihn	IbDHF=
s:wir ihnen	N?;DaT
s:wir ihre	bE6FYS
s:wir noch	RGAGe0
s:wir sie	l?<E2@
s:wir um	QDA>]J
s:wir zum	CIa@<[
s:wir {x}	4JVF>a
s:wird .	CH=JDi
s:wird am	8d5AHR
s:wird beitrag	aKGMKD
s:wird bis	:C>E[Z
s:wird dem	g[UB45
s:wird mit	Pg?IJA
s:wird {x}	?ZBL:^
s:wit uw	MHBJJb
s:with #	Z;cIOA
s:with .	^F:EXD
s:with :	^L8NCT
s:with before	aK4CSK
s:with card	f>G<4M
s:with check	dE[MJ9
s:with employer	MO@OMc
s:with from	3?WEBX
s:with is	T9WHVH
s:with of	dMGOI=
s:with on	aC[XV5
s:with payment	RdGOM;
s:with wage	2:CJ9q
s:with will	?IjJ^1
s:with {x}	kMXNF2
s:with ¤	;D?LJj
s:with ⏎	HL?K^K
s:within days	W@JEWF
s:within hour	?NIKXZ
s:within week	CNFN9d
s:within work	8NHM<j
s:without up	JKP>c6
s:wo #	DLIM3o
s:wochen .	FLEL:i
s:word due	,IAKs3
s:wordt op	;h:F9H
s:wordt twee	55KMMn
s:wordt voor	FJkWK2
s:wordt {x}	U<AX9a
s:work #	T>=F=[
s:work .	^A3JVO
s:work :	@LeM<B
s:work the	<LDI?e
s:work your	CK;OGi
s:work ⏎	[H@M^L
s:world day	DK<LZT
s:worth #	=C]NLN
s:would been	9MMNKh
s:write us	=L@aQC
s:wrong us	@NGKe?
s:würden zu	DGLKKa
s:x #	]YWFK>
s:x ¤	_aAKK>
s:x ⏎	]:PDSB
s:xxx ⏎	KJENEh
s:y #	YG^>9C
s:y .	5Z._OO
s:y :	1YKQN[
s:y de	X=a9+M
s:y del	=JVH>^
s:y el	NZhE>1
s:y hasta	7LG;aK
s:y {x}	4CTKWU
s:y ⏎	8B_DGI
s:year .	=FkEX.
s:year and	D]aHI4
s:year it	=JcYF:
s:year n	XD>ILL
s:year on	RC]H4H
s:year the	0aYU7K
s:year to	9HQWQT
s:year up	>LSLJP
s:year we	8HZU@O
s:year you	?Cac@8
s:year your	3YaU8I
s:year {x}	d84?;T
s:year ⏎	F>UPYK
s:yearly advance	DKNNNa
s:yearly of	VV;NMP
s:york #	fBNOM<
s:you #	&8^B,w
s:you .	R4_2SF
s:you :	bAQEO>
s:you ;	2JTK;e
s:you a	5?FUOc
s:you after	8CJE>f
s:you ask	:OFIdH
s:you at	6J_K8a
s:you be	7;iBT>
s:you before	CF-NO_
s:you book	ANVN>V
s:you by	O[1OCY
s:you cancel	5ILITX
s:you come	8KED_a
s:you do	=W0CfQ
s:you for	O<O>OV
s:you get	MK3J4k
s:you have	>>a4"h
s:you in	b@nC.6
s:you is	JNgLX1
s:you it	|?P5J"
s:you later	>KTWLV
s:you leave	CNMa7S
s:you make	_N8D[@
s:you me	fF5E3S
s:you more	JNOcG9
s:you no	;JaJ=a
s:you not	#EUa:k
s:you noth	/?LJBp
s:you on	^;==GW
s:you our	aM@MDF
s:you out	8ANYaG
s:you owe	cMFMJ>
s:you paid	VE>M>U
s:you pay	iR6>3B
s:you requir	aIbCA7
s:you see	/?FMEq
s:you send	7K]D-h
s:you settle	XNEI<T
s:you stay	=NgJBD
s:you still	=KNK7a
s:you tell	EM4Qb8
s:you that	aMaJF9
s:you the	n5MEY4
s:you through	cL=IAE
s:you to	UNhYB2
s:you two	8IYJ<Y
s:you until	WaEaP7
s:you up	aD>@>U
s:you us	NOGa=Q
s:you use	AHfK8I
s:you we	?KeVR;
s:you will	<Y^LDC
s:you with	:Ea?EX
s:you you	3JPIcI
s:you your	aBK7MN
s:you {x}	?BPIPY
s:you ¤	:26DMp
s:you ⏎	_4Da=A
s:you'll it	5LYMEf
s:you'll paid	/DENLr
s:you'll the	0FQKAm
s:you'll ¤	=DEMNg
s:you're .	VF;@E[
s:you're for	aLDKJG
s:you're the	YL?Lf8
s:you're to	%?K<]c
s:your !	7H;KgF
s:your #	X-cC0H
s:your .	P/]<GQ
s:your :	[a>AUE
s:your ?	?J?UZK
s:your account	JfIGMB
s:your again	h5<JBM
s:your agreement	h=_MN2
s:your aid	FL?NZa
s:your and	L_I<PO
s:your are	]EjI35
s:your as	GaWD<G
s:your at	e?W@c-
s:your back	]F,XND
s:your balance	?I]ONH
s:your before	B>NSJV
s:your begin	HI9MZS
s:your bill	ZW4J4O
s:your box	:EWX7S
s:your by	E>%FNo
s:your can	EK@K?g
s:your car	>HWLD[
s:your card	X<J=YN
s:your certificate	FF5D_b
s:your charge	D=AMIg
s:your check	R:QJZC
s:your come	>E_KFK
s:your cover	R;NEOS
s:your credit	DIhMC8
s:your dated	,FJNLt
s:your day	0DDFKh
s:your debit	Ab=MHJ
s:your detail	4I7DeS
s:your direct	6hDNGB
s:your ends	R<u@:-
s:your finish	CEhMH;
s:your for	M/KM[Q
s:your free	GLdJ=@
s:your from	PU@GaM
s:your goes	9=VDGT
s:your has	;9MO@i
s:your in	G0RCSX
s:your instalment	Df?LE?
s:your is	K-V=KY
s:your laps	aKLCVG
s:your last	CM^J@J
s:your lease	=DV@cB
s:your licence	MKRU=R
s:your loan	HJWL>S
s:your matur	GJhMF:
s:your membership	ADbFGH
s:your meter	?GKJPZ
s:your month	O6OM^F
s:your mrs	CDDMGc
s:your must	ZH+[VM
s:your no	>GaDSQ
s:your of	:Id:0c
s:your order	W?6KbI
s:your park	CNoKD3
s:your pass	3E^FTJ
s:your passport	HJGL<b
s:your pay	C::MKh
s:your payment	ES<@5f
s:your pension	<F5MBr
s:your phone	@HBARb
s:your plan	Wg?UQ?
s:your policy	DK7KZi
s:your portal	cAKMKC
s:your premium	4R[MNR
s:your rate	9BVLKT
s:your read	DM?CbE
s:your renew	JaR]98
s:your rent	a;DJDN
s:your return	HE@GfC
s:your says	9=_JAI
s:your service	>K6NLr
s:your so	^KAG>R
s:your start	AK0LFr
s:your statement	YB;L@]
s:your stop	CKdHJC
s:your subscription	SaP>8N
s:your term	=LkNK9
s:your test	GLAI;j
s:your the	aWBC9N
s:your ticket	JJ^C9U
s:your to	B6g_.K
s:your trial	BYfLK7
s:your until	YEY_#>
s:your up	^GAa2T
s:your vaccination	GN=Eg?
s:your visa	_I^L=:
s:your wage	>Y=LE[
s:your was	EECHOa
s:your will	ZO_5+A
s:your with	(agGBI
s:your within	6I>N=n
s:your year	YXaD<7
s:your {x}	6G7ERf
s:your ¤	XR7F4T
s:your ⏎	R2F?WR
s:zahlbar {x}	V>AH;^
s:zahlen #	a1EI<R
s:zahlen bis	_JZH<A
s:zahlen bitte	fNOKFA
s:zahlen so	AFLMNb
s:zahlen ¤	fLMKL=
s:zahlen ⏎	OLJ]@C
s:zahlung am	GFHL@b
s:zahlungsplan #	hFMML9
s:zahlungsplan familie	kJ?C:7
s:zeit {x}	ESdLJ;
s:zeitraum {x}	_G7JDN
s:zeitraum ⏎	:D_E>O
s:ziehen von	8dMNMC
s:zijn op	<EBa1e
s:zijn weer	HGGLaD
s:zinssatz %	9EcB?I
s:zo #	ILBN?j
s:zone ⏎	DESH8U
s:zorg het	kEICD5
s:zu #	]=AA?U
s:zu %	9K6AHm
s:zu .	K<MP;^
s:zu :	eJKNJ;
s:zu bis	W@WFZ>
s:zu gunsten	a3AFBL
s:zum .	+TZ9R[
s:zum :	GMAaJK
s:zur {x}	gDFKF=
s:zurück #	>KJLEe
s:zurück ⏎	6LJKb_
s:zusätzliche #	BGHNNc
s:zweite .	FLFKaC
s:zwischen und	IK:KCl
s:{x} #	UPJ>MS
s:{x} .	<LH8Ej
s:{x} :	@IP>UT
s:{x} ;	<i<;^6
s:{x} a	c:GDTB
s:{x} ab	EA8?9o
s:{x} ablauf	;DFHE^
s:{x} account	IK@MFd
s:{x} after	3aWMIa
s:{x} again	@MEOJh
s:{x} al	UBaDW;
s:{x} and	^LIH8K
s:{x} annual	4FBK9r
s:{x} anyth	[OWNL@
s:{x} are	NIS99[
s:{x} at	aMBN?P
s:{x} au	aBlC23
s:{x} aufnahme	LMAOLc
s:{x} b	AHiMA=
s:{x} balance	eGBM?D
s:{x} be	a<.J/S
s:{x} behandlung	GMDNKb
s:{x} bezwaar	9MA>XT
s:{x} bill	DK=LGj
s:{x} bis	>L7IgC
s:{x} by	2LBE:o
s:{x} c	;GlL?7
s:{x} caduca	FKjMI9
s:{x} can	hN>LH=
s:{x} canone	@?IMLh
s:{x} charge	CIGOIe
s:{x} class	JMHMEb
s:{x} clos	@L<N=m
s:{x} collect	N;6IcL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGh
s:{x} could	_OLGS?
s:{x} cover	>KHIJ^
s:{x} cuota	i4CNN=
s:{x} da	FV4E^O
s:{x} dal	HH;J:p
s:{x} das	4XUCXI
s:{x} data	?7[K>[
s:{x} date	e;NT.B
s:{x} day	1I4IIr
s:{x} de	QKaP'S
s:{x} del	=KGLEi
s:{x} deliver	FLBJ<e
s:{x} den	<WOK<^
s:{x} deposit	QB>LHZ
s:{x} der	2PYE7W
s:{x} dernier	8J_TM>
s:{x} die	3WBKKa
s:{x} disdetta	FJ:SNa
s:{x} du	IJAOJh
s:{x} due	d5_C>8
s:{x} e	KA8F6i
s:{x} einddatum	BAlG>8
s:{x} einde	GJdIG@
s:{x} el	AaD,"f
s:{x} en	C;J5Ef
s:{x} end	8IjIK<
s:{x} ende	2AAF;d
s:{x} ending	Y>dNM?
s:{x} ends	:GWDSM
s:{x} expir	CI}KD%
s:{x} expiry	JLdNL:
s:{x} fecha	Y:hI+8
s:{x} fin	Q>M63Z
s:{x} final	bBFNKB
s:{x} fine	GEdI@>
s:{x} first	_6KBNJ
s:{x} for	>L>NHk
s:{x} fr	aAAJ;J
s:{x} free	GL@CdC
s:{x} friday	:J:K=t
s:{x} from	-e&J9_
s:{x} fällig	T/VE/O
s:{x} fälligkeitstag	S??HAU
s:{x} für	<JW@@a
s:{x} garantía	AJfMD@
s:{x} geldig	KMhLJ8
s:{x} gültig	ILnHF2
s:{x} h	8CQB'q
s:{x} half	YJALa?
s:{x} hasta	3L_T7K
s:{x} have	eJ<H4I
s:{x} het	QAMB4c
s:{x} home	CMFM>h
s:{x} i	.GaH<e
s:{x} if	1>M8c^
s:{x} ihre	.C;EZi
s:{x} il	%8d<Na
s:{x} in	FTI;VU
s:{x} instalment	pDNOO3
s:{x} invoice	;MLOMj
s:{x} is	MJ[M8N
s:{x} it	5DLZ:a
s:{x} join	MNHOFa
s:{x} kündigung	HM:eAC
s:{x} l	KLBOMb
s:{x} la	?HK28j
s:{x} las	BHhB)K
s:{x} le	AaU6UI
s:{x} les	:HGKaM
s:{x} letzter	2TMY;Q
s:{x} loopt	FIgJI9
s:{x} m	PBB<-d
s:{x} member	VF8E8e
s:{x} mit	@HAJ<h
s:{x} new	Va,K?U
s:{x} next	@NOBUO
s:{x} no	2YP:XS
s:{x} not	7K8MaW
s:{x} notice	GLBDJg
s:{x} nächste	7NFCd?
s:{x} on	UWAE4V
s:{x} op	^:-;[O
s:{x} open	=L?AAr
s:{x} our	:LHN?g
s:{x} out	:IaNJK
s:{x} ouvert	MNFNIa
s:{x} paid	^G2H;U
s:{x} part	7JlG@5
s:{x} pay	vENHB,
s:{x} period	@G5LMp
s:{x} periode	KM=MMg
s:{x} please	UKS<MO
s:{x} pm	FI;M1p
s:{x} price	BKCOCg
s:{x} print	;J<KFn
s:{x} prochain	=>^CWA
s:{x} prossima	8=BL_N
s:{x} próxima	39TGcD
s:{x} próximo	-O2C6j
s:{x} puede	ZK:AP[
s:{x} période	JLGJKc
s:{x} rata	_:CONL
s:{x} receiv	8MILCj
s:{x} reminder	@IKOOe
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	[@3H;X
s:{x} rinnovo	G?9XD^
s:{x} saldata	BF@LJf
s:{x} saldo	aJJMLG
s:{x} scade	.=tK38
s:{x} scadenza	ZKN>>B
s:{x} se	2adF_1
s:{x} second	d>DI6M
s:{x} service	<IXH6W
s:{x} should	:J[I5^
s:{x} si	ZEGdV(
s:{x} sign	?M^J8[
s:{x} so	VW@J;R
s:{x} start	9J>a;M
s:{x} summer	_J=M@X
s:{x} t	@LBKKg
s:{x} te	f?8EED
s:{x} term	DJ8LAi
s:{x} terme	IJiME8
s:{x} termine	P>eQ49
s:{x} thank	TG@KMS
s:{x} that	6LaK?]
s:{x} the	aL;C7Y
s:{x} then	e?FMa=
s:{x} there	<IJMFc
s:{x} through	BM>NEh
s:{x} ticket	?H;GBi
s:{x} to	<6qPd,
s:{x} tuesday	-FJL5w
s:{x} u	3;3=Tm
s:{x} uhr	M7g:S:
s:{x} ultimo	ITSO:P
s:{x} und	LA?FJd
s:{x} unles	K^DXD@
s:{x} uns	DNJOIa
s:{x} until	:HcH@F
s:{x} uur	HKaJ:P
s:{x} vacacion	AIfKG>
s:{x} valid	@GoGA6
s:{x} valido	GNlIF5
s:{x} vencimiento	CJ^D.N
s:{x} vertragsende	HEr>F1
s:{x} vervaldatum	17<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	V;FLa?
s:{x} votre	<CYDTN
s:{x} was	FI@H^K
s:{x} we	b6YJ=E
s:{x} we'll	a1-DcF
s:{x} we're	RIBM@]
s:{x} wij	V@@H7^
s:{x} will	<IYNHU
s:{x} wir	g>QC9E
s:{x} wird	7GDJWg
s:{x} with	QJ:K?]
s:{x} wordt	DM<_BQ
s:{x} y	E=1@_V
s:{x} you	dANRBE
s:{x} your	F9AE[X
s:{x} zahlbar	VaDFI<
s:{x} {x}	Pj"==d
s:{x} ¤	X3HV>T
s:{x} à	VBf8.J
s:{x} échéance	I0ZG@M
s:{x} último	HE;;:f
s:¤ !	;J@K9k
s:¤ .	hO:D,Q
s:¤ :	ch7WA(
s:¤ acompte	=EOOOd
s:¤ af	;dTIJ;
s:¤ an	?]EASQ
s:¤ and	aJ0ISG
s:¤ are	ZIVJ<H
s:¤ at	_G>LBK
s:¤ au	=BEJIg
s:¤ auszahlung	<A?KDg
s:¤ back	2DEJ:s
s:¤ before	dJAJIB
s:¤ beginn	^;KKa;
s:¤ betalen	YLKF@L
s:¤ bezahlt	@EENMf
s:¤ bis	c>?L<F
s:¤ bitte	{KHC85
s:¤ cad	CGHMMc
s:¤ card	:=]GLV
s:¤ cash	2BZKB^
s:¤ charg	9FFKNd
s:¤ clear	AJFNHc
s:¤ come	Ja0IHR
s:¤ con	f?9LHJ
s:¤ das	<VC:Ec
s:¤ date	Wb+>AD
s:¤ de	7XFLK[
s:¤ deadline	>LGMJe
s:¤ del	V7UZ*M
s:¤ den	=fJLHM
s:¤ deposit	SJHJ=U
s:¤ die	GJ;BBd
s:¤ due	OB7K;^
s:¤ each	_U=E8F
s:¤ el	QVM?UI
s:¤ en	K^VBa3
s:¤ entro	AV91"g
s:¤ er	e8HMIC
s:¤ est	8A;HKo
s:¤ excl	5[DJNS
s:¤ exigible	fWHLE3
s:¤ fecha	Z37ICe
s:¤ for	X?(PGY
s:¤ from	Wa6>?I
s:¤ fällig	XV"D5I
s:¤ fälligkeit	Z.>K<Q
s:¤ fälligkeiten	dHMOI?
s:¤ goes	ON9MJW
s:¤ has	]DAG4O
s:¤ hasta	=>aAJW
s:¤ hebben	GFHOMa
s:¤ if	fE?R.G
s:¤ il	S;<Q6W
s:¤ in	YN.?aG
s:¤ incl	Ya@GFB
s:¤ is	_T7G7M
s:¤ iva	2Ye@EB
s:¤ la	EW:O2X
s:¤ last	DKGKKa
s:¤ le	FT[M7S
s:¤ leav	OdGKL9
s:¤ m	KV1IE_
s:¤ merci	nKNLJ3
s:¤ mes	5VZ@CS
s:¤ met	PA8KG]
s:¤ mois	6TBR<]
s:¤ must	eKI[<+
s:¤ más	2MP@Gk
s:¤ niet	]GA=HI
s:¤ no	MZ:[AE
s:¤ noch	xH:A30
s:¤ nous	fQ^:55
s:¤ now	hADOL;
s:¤ off	B@+GDt
s:¤ one	VE8MLT
s:¤ ontvangen	8HNOMi
s:¤ op	AX7a6Y
s:¤ open	eHGICB
s:¤ or	^LII>P
s:¤ over	MABH8^
s:¤ p	8ZOVDR
s:¤ paga	DaAJc6
s:¤ pagar	BAGJ:c
s:¤ pagato	AFJMNc
s:¤ paid	?9bIWQ
s:¤ par	5JaCEV
s:¤ payable	P8aFDR
s:¤ per	JaUF<L
s:¤ periodo	RA=IIV
s:¤ plazo	X>;?>O
s:¤ please	mNMME6
s:¤ plus	_T3;<N
s:¤ pp	EGGMCg
s:¤ prochain	8aCR+U
s:¤ prélevé	BcMNL?
s:¤ reach	EETICa
s:¤ receiv	L>^IJK
s:¤ rechnungsdatum	U?FJHQ
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	I["AEX
s:¤ se	OX:>IR
s:¤ seront	U;HMHW
s:¤ should	LGFL?]
s:¤ si	[JD]U4
s:¤ sie	c@=I7K
s:¤ so	XMGM?S
s:¤ spätesten	aLE@JI
s:¤ taken	A2ENKk
s:¤ taux	;FgHEA
s:¤ te	LUDC?T
s:¤ that	-DHMGv
s:¤ this	[L>H=Z
s:¤ through	aI=JAF
s:¤ tipo	:LkJI3
s:¤ to	kJKZ+9
s:¤ total	U@LKKQ
s:¤ troi	E7LMMa
s:¤ tu	GUDF@a
s:¤ uiterlijk	iGKLL:
s:¤ until	<D4MFm
s:¤ usd	cFJMLG
s:¤ vence	>aGMLQ
s:¤ vencimento	ZY<JJ2
s:¤ vencimiento	TX4A1S
s:¤ versement	d:BKEE
s:¤ voldaan	:>dMGI
s:¤ voor	aOUH@>
s:¤ votre	e-CGEa
s:¤ vous	^==EPL
s:¤ vóór	7FJLGk
s:¤ want	TEGKb5
s:¤ was	RP8G=T
s:¤ when	aDEG^8
s:¤ which	@T@D:j
s:¤ will	@WGL?Z
s:¤ wir	KX>?<X
s:¤ wird	1jTG@C
s:¤ with	Hi9J=G
s:¤ within	QK8MCY
s:¤ wordt	g.GLIE
s:¤ you	7ENL9k
s:¤ zahlbar	Q4GGIU
s:¤ zahlung	kLLHG4
s:¤ zum	gOT>;5
s:¤ {x}	D>lYNH
s:¤ ¤	CR-DBf
s:¤ à	TTV8+L
s:¤ échéanc	bFFNFB
s:¤ échéance	TJG?<O
s:¤ ⏎	U_?E5Y
s:ª :	aE?EY6
s:ª entro	cKKKB@
s:º #	ERDICd
s:º .	X<;LCV
s:º :	OD:JaH
s:º ⏎	RWQF^9
s:à #	X=&7KY
s:à .	C:g:>Q
s:à :	S]KB8I
s:à au	X=&X]9
s:à avant	:0uPDB
s:à charge	gZ<FC3
s:à d'ici	cIACS:
s:à date	CAQ[@M
s:à de	B=:I@f
s:à du	1MK5W]
s:à en	h=?CX;
s:à h	U:G<TS
s:à jour	dGHMDB
s:à jusqu'au	BCc88H
s:à le	ERQXa@
s:à pour	X55OTL
s:à terme	GJjJI6
s:à ¤	ALfZ5D
s:à à	h@;Cc,
s:à ⏎	XHRH>O
s:ça le	]HWHG?
s:è .	aE?>WD
s:è fino	3Hj8&M
s:è il	Q:BB)h
s:è in	ZD_CM?
s:è per	<XO@j6
s:échéance :	89VGIR
s:échéance {x}	aN8DHP
s:échéance ⏎	U6Y@BI
s:établi {x}	FK0K^c
s:été .	jD:;_/
s:été le	>7-SAv
s:último de	c?UQC>
s:último para	KD=iC=
s:über #	R@WJZC
s:über ¤	L7Y>ZE
s:überweisen bis	?MFECf
s:überweisen den	SFII@Z
s:überweisen ihnen	4KJLKn
s:übrigen :	FLFKaC
s:částka #	aFDH@D
s:द क	[C>G?L
s:न :	[C>G?L
s:ल न	[C>G?L
s:⏎ #	UTPE>N
s:⏎ %	b;+B9R
s:⏎ :	DCU?WW
s:⏎ ab	D8XF:T
s:⏎ abbuchung	>g?HF<
s:⏎ abonnement	WBT>DN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBWB
s:⏎ actual	<DND>^
s:⏎ addebito	EfEJL9
s:⏎ after	a>TF??
s:⏎ agreement	.IBICn
s:⏎ al	90'W%z
s:⏎ alle	HI>K9h
s:⏎ am	J>F@"r
s:⏎ amount	e;GMGC
s:⏎ an	LD8@7i
s:⏎ and	I/^=%^
s:⏎ annual	;FTJDb
s:⏎ annuelle	9WJHHY
s:⏎ ante	aWf2N"
s:⏎ anterior	BKMNJa
s:⏎ anual	CF9KEl
s:⏎ application	<M?L9k
s:⏎ appointment	=?>LXU
s:⏎ as	?BFKFi
s:⏎ at	RDPH8Z
s:⏎ au	NS%9)e
s:⏎ auf	3AaECQ
s:⏎ aus	KLEKJa
s:⏎ avant	ML7W9Z
s:⏎ avez	YHQ4W8
s:⏎ avvisa	MKCLBd
s:⏎ away	9J;MEo
s:⏎ b	=avG2,
s:⏎ back	@K?JaQ
s:⏎ balance	R9ULHQ
s:⏎ bank	c]EMG2
s:⏎ be	JIE?7e
s:⏎ bedrag	CaKKKM
s:⏎ before	N=c^=?
s:⏎ begin	?HBK;o
s:⏎ begleichen	bLLMKB
s:⏎ bei	TE1>LY
s:⏎ betaald	@JFNMf
s:⏎ betaaldatum	r<KGK0
s:⏎ betal	NSaGCB
s:⏎ between	LMGOCa
s:⏎ bij	W=QFVD
s:⏎ bill	=^=KCT
s:⏎ bis	ES^Z@E
s:⏎ bitte	_N@>T7
s:⏎ bitten	aGJH@N
s:⏎ bond	GLgOG:
s:⏎ book	YE3Kd@
s:⏎ bought	>JHLJg
s:⏎ box	V@>@6]
s:⏎ branch	GLIMBb
s:⏎ break	HM@MFd
s:⏎ by	F+a7>a
s:⏎ c	M=EIWY
s:⏎ camp	LNFMCf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	9_OE@M
s:⏎ carte	G;iJF;
s:⏎ certificate	HKaLED
s:⏎ change	=D;>dI
s:⏎ charg	h6JLL?
s:⏎ charge	<a,CEa
s:⏎ check	D?e@.U
s:⏎ chf	LH8JHa
s:⏎ chiediamo	mIJI<4
s:⏎ chiusa	MMJMEa
s:⏎ clas	DG:I_M
s:⏎ clear	HH@L@c
s:⏎ clos	(F-H[U
s:⏎ code	5H3L3z
s:⏎ collect	JbEK:E
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@a
s:⏎ committee	VK@N<T
s:⏎ compter	GKFMGc
s:⏎ con	K7M>[S
s:⏎ concert	<KJMSU
s:⏎ confirm	9KJN=j
s:⏎ conto	FEEKIg
s:⏎ contract	<JWHDT
s:⏎ contrat	^;O<@Q
s:⏎ contratto	G@?FHf
s:⏎ contrôle	>IhBR.
s:⏎ corso	ILIH?a
s:⏎ course	@I?NAj
s:⏎ court	1H3HVg
s:⏎ cover	>GJKI]
s:⏎ cuota	Ya8KBA
s:⏎ d	;LSNKa
s:⏎ d'effet	HI>MHi
s:⏎ d'échéance	a8FJGH
s:⏎ da	P<3ZYJ
s:⏎ dag	F8MX,X
s:⏎ dal	>>[=(U
s:⏎ dankend	GAMNMa
s:⏎ das	2=[@P^
s:⏎ data	DFBKCi
s:⏎ datum	a@B[1A
s:⏎ day	I5LQbH
s:⏎ de	P8FIU[
s:⏎ deadline	ED>MQX
s:⏎ debit	2^XI?I
s:⏎ del	L4QF#e
s:⏎ deliveri	DM?MCg
s:⏎ delivery	GNFN<f
s:⏎ dem	>E9GBn
s:⏎ den	/:"CDy
s:⏎ deposit	H8CKD^
s:⏎ der	U:M:aB
s:⏎ des	C9%DaY
s:⏎ desde	@DWKIT
s:⏎ di	VBD6bF
s:⏎ dicht	IN9J=j
s:⏎ die	:De;UB
s:⏎ dies	>JFEZQ
s:⏎ diesen	=IC@Qa
s:⏎ disc	GJbMG@
s:⏎ dit	a=>H@J
s:⏎ do	aB5GZC
s:⏎ domain	HHhAE;
s:⏎ dose	8D9HHk
s:⏎ draw	GKEOCb
s:⏎ dt	NCIJ@X
s:⏎ du	EE@ERb
s:⏎ due	JBi@UE
s:⏎ día	d>9X:G
s:⏎ e	j3(A4F
s:⏎ earn	@KaMLD
s:⏎ eerste	?RULWJ
s:⏎ effective	EL4LLn
s:⏎ el	G"G2]a
s:⏎ en	CLFFBd
s:⏎ end	/EE>Ef
s:⏎ ended	DK9NLg
s:⏎ ending	8:RJI]
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXE*
s:⏎ er	dF@GEB
s:⏎ erhalten	8CKLKj
s:⏎ erste	JLJM<f
s:⏎ eseguito	DHBL?i
s:⏎ eur	aD?G<J
s:⏎ even	AICKMa
s:⏎ expect	hE??U>
s:⏎ expir	>DME@Y
s:⏎ f	8LIONj
s:⏎ factura	;[ALEV
s:⏎ facturado	GKHONc
s:⏎ fee	PG=L=^
s:⏎ finale	AG=JTU
s:⏎ fino	gEt4%"
s:⏎ first	>>6LBs
s:⏎ fixed	FKENJa
s:⏎ for	'6H@Zn
s:⏎ force	GHaI?D
s:⏎ form	VLAGaB
s:⏎ fr	=AGLh<
s:⏎ frist	cA:=RB
s:⏎ fällig	<(SGYc
s:⏎ für	F>1[]E
s:⏎ garantie	LG7KLl
s:⏎ garanzia	?IfHF;
s:⏎ giorno	W@WT3G
s:⏎ go	NK@NIZ
s:⏎ générale	>H?FWR
s:⏎ h	<M=KHn
s:⏎ haben	L>?E=h
s:⏎ had	9KKLGi
s:⏎ half	_9EJAI
s:⏎ hall	FMKM5n
s:⏎ has	aL4H?P
s:⏎ hasta	N7RT^;
s:⏎ have	_D@BHP
s:⏎ hear	INDKAf
s:⏎ hebben	:FXDCa
s:⏎ held	=MALFh
s:⏎ het	nFAF=3
s:⏎ ho	[GFKZ>
s:⏎ hold	[ILKX:
s:⏎ holiday	<JDOLh
s:⏎ home	9ICLCp
s:⏎ hope	AMMMCd
s:⏎ hour	ALGNGh
s:⏎ huur	C?KJB^
s:⏎ hygienist	SNHObA
s:⏎ i	QBaJD<
s:⏎ if	UD^<W6
s:⏎ ihre	?d@ME@
s:⏎ il	^W-FFQ
s:⏎ importe	2aLLA_
s:⏎ in	R-I6Sa
s:⏎ inspection	?@AFXX
s:⏎ invitiamo	dNIJK>
s:⏎ invoice	.<DKE{
s:⏎ is	R[+BST
s:⏎ issu	?K@BCm
s:⏎ ist	AEQGe?
s:⏎ it's	7aaT=H
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	ZAaK:>
s:⏎ k	;K^LGJ
s:⏎ kan	/D0iMK
s:⏎ keep	WJ@M]?
s:⏎ kr	gMDLE:
s:⏎ la	Wd-8SG
s:⏎ last	Wd@E8G
s:⏎ later	tJ6@02
s:⏎ lavori	KLJM9h
s:⏎ le	O@EASX
s:⏎ lease	;BUB@X
s:⏎ leav	>HEGUU
s:⏎ leave	Q=Z;U?
s:⏎ lecture	KLINe<
s:⏎ left	JN=NIh
s:⏎ les	DFINBi
s:⏎ lesson	*@@Hm>
s:⏎ let	aMEHU6
s:⏎ letzte	?^EJEU
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I:L
s:⏎ ligne	JJGOIb
s:⏎ limite	H<ZYBP
s:⏎ lo	aPCA;L
s:⏎ look	aE<Ka:
s:⏎ límite	s?Z@H"
s:⏎ m	:Ba?1a
s:⏎ made	EJCM?k
s:⏎ mail	MG8:2l
s:⏎ make	hNDLE<
s:⏎ maken	4BFDHm
s:⏎ may	KJGAi;
s:⏎ me	^MCG[>
s:⏎ meet	0E>I?o
s:⏎ membership	@IHGL^
s:⏎ mensualité	_ZCKI5
s:⏎ mi	VLHJ7_
s:⏎ mit	@SYHMN
s:⏎ mo	FKGMHe
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILb@
s:⏎ month	DK;JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHBM@J
s:⏎ mot	>CiI?D
s:⏎ move	=K:K]Y
s:⏎ must	qC82n"
s:⏎ möglich	CE6]XK
s:⏎ n	Q3QG?X
s:⏎ nach	9FUIbB
s:⏎ nd	VZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	FCDH7n
s:⏎ neuen	CVaF>D
s:⏎ new	Q9LK4c
s:⏎ next	Lg6Hb2
s:⏎ night	>HaKm.
s:⏎ no	H<G?Nf
s:⏎ non	IF/VQS
s:⏎ nos	FJHNHf
s:⏎ not	CI?E[a
s:⏎ notice	D@=7@o
s:⏎ nous	P?FCRR
s:⏎ nouvell	<B>d9M
s:⏎ nr	V@-KDY
s:⏎ number	3M;NEy
s:⏎ nächste	EaEL6]
s:⏎ o	[G9>7a
s:⏎ obermoser	Bc?LH?
s:⏎ obra	CF=K8m
s:⏎ off	5@3_^]
s:⏎ office	?LGLBg
s:⏎ ohne	QM:D@a
s:⏎ old	DJ;NFk
s:⏎ on	W-GGQU
s:⏎ one	YG4HUY
s:⏎ online	8DaIVT
s:⏎ ontvangen	aCFI?I
s:⏎ op	+"R4Fq
s:⏎ open	6H:J,~
s:⏎ or	VE:TUF
s:⏎ order	RO?LXK
s:⏎ ore	DHaIFF
s:⏎ our	bJ?JDD
s:⏎ out	FRL@TT
s:⏎ over	AFaFg/
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	UVEB@K
s:⏎ pagare	jKKGG<
s:⏎ pago	;/GGHn
s:⏎ paid	FE8JGe
s:⏎ par	BW4@;_
s:⏎ para	>J7a;a
s:⏎ part	kG?KG7
s:⏎ partir	JDALJk
s:⏎ pay	aADJ?Q
s:⏎ payer	M]7=;P
s:⏎ payment	F4BHEg
s:⏎ pension	EG<OIl
s:⏎ per	W04UWM
s:⏎ period	=IaFDS
s:⏎ periode	EKeDH?
s:⏎ plan	>BdH_8
s:⏎ policy	N@aFJC
s:⏎ por	T<Q=RM
s:⏎ possible	>KDd=D
s:⏎ post	GNJN>e
s:⏎ pour	DH=Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	;H>JHp
s:⏎ present	JLmNL3
s:⏎ prevista	=IGL<e
s:⏎ previsto	;B2H<r
s:⏎ primo	CM@NFh
s:⏎ process	DFKOKd
s:⏎ prueba	GGaHFD
s:⏎ prévu	1d<IEF
s:⏎ próximo	]MdCX-
s:⏎ que	0G5ea?
s:⏎ rata	LaAHCK
s:⏎ rate	O4MJI]
s:⏎ reach	qHa;,5
s:⏎ read	aG<L3V
s:⏎ ready	@KHMYN
s:⏎ receiv	>GKLDj
s:⏎ rechnung	BEHJAk
s:⏎ recibido	?ILOOc
s:⏎ record	?K[MYD
s:⏎ reducción	fHFIB>
s:⏎ registration	[E6K=a
s:⏎ reminder	9IENDj
s:⏎ remit	cNKNKD
s:⏎ renew	=Ch<L<
s:⏎ renewal	]C?IMU
s:⏎ rent	^I?NIK
s:⏎ rental	>EKMJc
s:⏎ report	YK@NSH
s:⏎ request	HKB<Ke
s:⏎ rest	EFHNDa
s:⏎ return	1I?^Fb
s:⏎ review	EF;N;k
s:⏎ reçu	@IJMMf
s:⏎ ricevuto	IICGHc
s:⏎ ricordiamo	BJIL?d
s:⏎ room	>M8Mh?
s:⏎ run	9J6LBo
s:⏎ runs	DEfHI?
s:⏎ régler	e?CGAI
s:⏎ saldo	L=DJFa
s:⏎ sale	HMEMIc
s:⏎ salt	?IJM]K
s:⏎ schedul	9i@HD=
s:⏎ school	BI_EZ?
s:⏎ schrijven	:eMMN@
s:⏎ se	4@:A6s
s:⏎ second	_K?LFJ
s:⏎ seguro	BH5IJm
s:⏎ seit	EDFGAe
s:⏎ sent	CKLMHb
s:⏎ sera	I[JM>a
s:⏎ service	4=^DFM
s:⏎ set	AJHNBh
s:⏎ shut	UJ<K7Z
s:⏎ si	5?::La
s:⏎ sign	BJRIaF
s:⏎ small	GOJOMa
s:⏎ so	]I=?XB
s:⏎ somme	=AGDFh
s:⏎ splatnosti	eEAE;@
s:⏎ spätesten	gGDQD3
s:⏎ st	Ra@I?G
s:⏎ start	(G?INo
s:⏎ statement	@A;LAn
s:⏎ stay	]M=OGa
s:⏎ still	VM:LIU
s:⏎ stop	=KM_;Q
s:⏎ su	eVHG=B
s:⏎ sul	=IAI]L
s:⏎ sunday	0F8H_Q
s:⏎ suo	<;LDaS
s:⏎ sur	7VVA5T
s:⏎ t	bBl-&1
s:⏎ tag	;DCZ6_
s:⏎ take	8S;KBe
s:⏎ taken	JA:MAe
s:⏎ tarif	KF@NKf
s:⏎ tarjeta	FAiMJG
s:⏎ tax	9K@L6p
s:⏎ te	g607&a
s:⏎ technicien	@F>GXT
s:⏎ tempo	aKFHa,
s:⏎ tenancy	JKaLKE
s:⏎ term	[>EB<Y
s:⏎ termijn	a48BD[
s:⏎ termin	CA>IPZ
s:⏎ test	BF^@KF
s:⏎ th	hENOO:
s:⏎ the	NAX8_D
s:⏎ this	^?Z8U;
s:⏎ through	/?mB=:
s:⏎ thru	=IeI@@
s:⏎ thursday	6I9Dg@
s:⏎ till	:JSJ_G
s:⏎ time	RA7I/h
s:⏎ told	HNAKFg
s:⏎ tot	H>hFZ9
s:⏎ total	W8aII>
s:⏎ tried	FBNOOb
s:⏎ tuesday	GJEMBf
s:⏎ tuo	::aA9M
s:⏎ two	eKaNF4
s:⏎ u	Y<F;BZ
s:⏎ uiterlijk	SC>G6V
s:⏎ un	QAG@<a
s:⏎ und	8?2CUj
s:⏎ until	B@p;17
s:⏎ up	ZYH=Z@
s:⏎ us	A??^PL
s:⏎ used	GLBJFe
s:⏎ uw	I<ALHg
s:⏎ v	BE8K:s
s:⏎ valable	BF:F=j
s:⏎ valid	AIeG?@
s:⏎ van	<XSE9O
s:⏎ vencimiento	]OAH=O
s:⏎ versare	lJ>FE9
s:⏎ versato	<FMNMf
s:⏎ versement	SX[J:B
s:⏎ verser	dIGH?>
s:⏎ vertrag	JI9[Ia
s:⏎ via	5aDGaB
s:⏎ virement	F@LHGc
s:⏎ visa	HHaNMD
s:⏎ visit	>I?KaI
s:⏎ visita	eICKRD
s:⏎ voluntario	YA9HHO
s:⏎ vom	B?THaI
s:⏎ von	a;>LK_
s:⏎ voor	K9:?XT
s:⏎ votre	ZH]F[5
s:⏎ vous	c=:OAP
s:⏎ was	;J;M?t
s:⏎ wasser	GHAKIf
s:⏎ we	i?WCFD
s:⏎ week	TD(H_M
s:⏎ were	WM;MEX
s:⏎ will	0q<D*a
s:⏎ wir	eHLGAA
s:⏎ wird	5W1C1j
s:⏎ with	_8KDVB
s:⏎ work	[FZL=F
s:⏎ wrote	ELIOMa
s:⏎ x	BLDOIg
s:⏎ y	03E>cP
s:⏎ year	g@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	?H6C1q
s:⏎ you	9C%Na_
s:⏎ you're	DN=Jp1
s:⏎ your	JOO;bA
s:⏎ zu	JG>F<g
s:⏎ zum	La;^6F
s:⏎ zur	8EaE^5
s:⏎ {x}	YIc=>D
s:⏎ ¤	^G9FAS
s:⏎ ª	[6?J=Y
s:⏎ º	]^:H=5
s:⏎ à	aT"[3T
s:⏎ über	CF8JGn
s:⏎ म	BLKMKa
t:! ! ⏎	aB8@bB
t:! ¤ #	Pa?I8O
t:! ⏎ #	DA=KeC
t:! ⏎ il	FL<B=j
t:! ⏎ je	FIbIZ9
t:! ⏎ your	9H[LPQ
t:# ! ⏎	BL>N<l
t:# # #	R8@PCe
t:# # %	@WaMLD
t:# # .	JWV@[C
t:# # :	=DCL7p
t:# # al	ELBLFf
t:# # band	JNBNOc
t:# # bill	=KKMM_
t:# # c	<DVJ:X
t:# # datum	>MJNJd
t:# # del	8G6MGu
t:# # du	=H>YHf
t:# # emitida	DKJNMa
t:# # euro	;:^FAS
t:# # f	_IPG:H
t:# # h	EM<KDf
t:# # kč	_ECI@E
t:# # m	W;JF@W
t:# # on	Wc/F:K
t:# # pax	GNMOGb
t:# # r	5GWKI[
t:# # t	2A5IbR
t:# # tb	=GCMMi
t:# # uhr	6H=G5w
t:# # uur	;aBE:T
t:# # van	;AGNEm
t:# # vom	FMLOMa
t:# # will	@I_OND
t:# # {x}	Z[ND4D
t:# # ¤	P7PETQ
t:# # º	6C?LAr
t:# # ⏎	E:LDNe
t:# % #	aa[FU/
t:# % .	+LbI;K
t:# % :	cJKNHA
t:# % auf	AM7HAi
t:# % de	aI=E4R
t:# % hasta	<KP>>]
t:# % jusqu'au	=KcJJI
t:# % off	7B+C4~
t:# % on	LGLF;Z
t:# % p	B;dA:G
t:# % penalty	ALAMHh
t:# % receiv	aOPOP?
t:# % si	aOKMJE
t:# % skonto	dB>FCF
t:# % to	aM@LAU
t:# % until	HGnML3
t:# % à	rILOO-
t:# % ⏎	E>_;.R
t:# . bis	)ALGY_
t:# . could	=MGLVa
t:# . date	<GHH<m
t:# . de	Mba@=8
t:# . due	bBEL?E
t:# . if	dLEHa-
t:# . it	[>NKER
t:# . kindly	iNML@<
t:# . kun	FKEIa>
t:# . last	VKCK?P
t:# . mahnung	8B@L@k
t:# . next	TBAJ/a
t:# . no	<L>FAk
t:# . og	BE:HMd
t:# . please	UI<Ne*
t:# . quartal	V^9=88
t:# . rate	pV:JH"
t:# . termine	BNEDo0
t:# . the	PX,CNQ
t:# . we	bB?I6O
t:# . we'll	G?KNL_
t:# . you	GB5b;Y
t:# . your	4EUK9_
t:# . {x}	U]SL>?
t:# . ⏎	UBG=OU
t:# : saturday	iBNOJ9
t:# : {x}	Y].gg%
t:# : ¤	db2C=5
t:# : ⏎	aR8JEH
t:# a #	HHc=_8
t:# a .	1EbK8L
t:# a head	lD6GZ;
t:# a iss	@KTMCT
t:# a m	<CkA]3
t:# a month	8Ka^3S
t:# a rata	_YCH;?
t:# a week	ZU5D7N
t:# a year	=^OZA>
t:# a ⏎	>FSHZJ
t:# abc #	7B^HDI
t:# al mese	7<DaAg
t:# am .	=Z?MXU
t:# am to	AM[N^@
t:# am {x}	[H8E=Y
t:# and #	IH8EV]
t:# and we'll	M77L^V
t:# ante del	rE8H27
t:# approvato in	hBJNE:
t:# arriv on	<JINLg
t:# arrêté au	JMCLLa
t:# at the	[F>Ia@
t:# avant le	cICEP@
t:# b #	@K>JaT
t:# b .	SHpMF.
t:# b :	DCFFg:
t:# b exp	EJfMH<
t:# b ⏎	H:PG+h
t:# bill period	@MeLM=
t:# bis #	,D+=Sg
t:# by direct	BmKNK-
t:# by friday	nMKNN9
t:# by {x}	0WFFOk
t:# c #	/B[K6[
t:# c .	FLcOL>
t:# c ⏎	:>1FkC
t:# cad account	DIKMNa
t:# can be	NNfKH7
t:# cm ⏎	FFIM;i
t:# come off	S[9HEM
t:# come out	^Q=NMB
t:# date :	2I=MBx
t:# date of	DNEOMe
t:# datum {x}	?C-KBl
t:# days .	QGZEL?
t:# days so	bL=L@H
t:# days to	RE9J^P
t:# days ⏎	ZJLL<S
t:# de #	].@I>U
t:# de la	DD9D=p
t:# del {x}	C@]F4T
t:# delinquent after	aFLOMA
t:# desde el	DKAJEf
t:# di ¤	AHKONa
t:# drying ⏎	FJFNIc
t:# du {x}	IC3JEc
t:# due date	~H>M8"
t:# due {x}	QG6MHa
t:# e #	YC9LER
t:# e semestre	YH?EZI
t:# e trimestre	GU;KEa
t:# each .	mIDH>9
t:# each on	k2JNK:
t:# each payable	cMOOO>
t:# ein :	:cMNNG
t:# emessa il	JLIOMa
t:# entro il	S>9?aM
t:# er pago	H]OOP7
t:# er plazo	U@LMMQ
t:# er semestre	@JFMLc
t:# er versement	a@HKFH
t:# eur .	MG>V>^
t:# eur bis	OQAF?X
t:# eur fällig	S=FNHX
t:# eur ⏎	lZ"DK:
t:# euro .	^JM02S
t:# euro è	d>ULFA
t:# euro ⏎	hlDH=%
t:# excl .	5[DJNS
t:# f #	?L@N=p
t:# fino al	[I;HBR
t:# for #	I:0G7s
t:# for the	ZI*R)[
t:# for your	Q7:JG]
t:# for ¤	2KILLn
t:# from you	nI==E8
t:# from your	lEU@>9
t:# gb ⏎	HF<KHf
t:# giorni dalla	:FELIh
t:# giorni di	WGOG<Y
t:# giorni prima	IJL@Ba
t:# goes back	DJJOKa
t:# goes out	^J=NMI
t:# h #	KBAA@i
t:# h .	@B7FZ]
t:# h del	BNaMHC
t:# h à	>J>K[^
t:# h ⏎	I>RJ&h
t:# has not	fOOOM<
t:# has to	^MIL=H
t:# hasta el	UJ9Z@Q
t:# hebben wij	FEGOMa
t:# if it	dOIMM@
t:# if we	kMLJF7
t:# if you	1I;@1w
t:# in #	m8EMD=
t:# in credit	;EJNEh
t:# in drie	Z-KMJP
t:# in the	LFGL8_
t:# in two	F@NNN^
t:# is due	}31K28
t:# is on	]G@M>N
t:# is op	0=BNKr
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	JN=NMe
t:# iv trim	CKJNLa
t:# k #	;G8M<s
t:# k ⏎	_>CFd=
t:# kg ⏎	9BaJ?G
t:# klp ⏎	HMaMMB
t:# km h	9GVLOX
t:# kr .	JD?LDZ
t:# kr by	gMDLE:
t:# kr ⏎	}5#C/%
t:# ksh #	kB=LL7
t:# l #	O7DIB]
t:# l .	:;=KIp
t:# l ⏎	CKDMJc
t:# last date	]J9Md.
t:# leav your	_YAJM4
t:# m #	aE[K?<
t:# m .	?I?MDp
t:# m ⏎	4@PE4d
t:# mesi ⏎	47UH:X
t:# mile ⏎	@H^M>K
t:# mo {x}	HKHNJb
t:# mois ⏎	8ZaV>@
t:# monate bis	CZR>EO
t:# monate ⏎	5WbTB4
t:# month .	7HP[[A
t:# month :	@MIIHa
t:# month commenc	5GYIJP
t:# month ⏎	.CXXAV
t:# more due	jILON9
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GFF
t:# nd instalment	;BONNf
t:# nd part	Z>;GEM
t:# nd payment	CgNON4
t:# no later	bIB>BH
t:# of #	gLFC3A
t:# of your	a=HJ<L
t:# of {x}	QK>NGV
t:# off a	AK;JFg
t:# off when	JNANNb
t:# on or	Ri:D^*
t:# on the	^1BK?W
t:# on your	0TaLC_
t:# p m	LX4bTE
t:# p per	9DbJIT
t:# paid in	2I_NIb
t:# paid {x}	lKXNL1
t:# pax s	CLJN<m
t:# payment of	u7KNM.
t:# per child	cKEBU7
t:# per maand	DV?P;Z
t:# per person	>HGM<m
t:# periodo ¤	aDCNNC
t:# pl ⏎	CNLOMb
t:# pm .	N>9K@b
t:# pm ⏎	6CYFNN
t:# pound .	cHDMA<
t:# r #	0GKF[e
t:# rd part	VH<JEU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JfNN<
t:# rue des	aL[MD@
t:# s .	3EFKGm
t:# s ⏎	HMJOFa
t:# scad .	d<aNN5
t:# scadenza {x}	R=HMKV
t:# scaduta il	AFJONd
t:# server #	BGHNNc
t:# shall be	9VDLGf
t:# should be	fK=LR9
t:# st .	eFHK@?
t:# st of	jILON9
t:# st part	PA?KGT
t:# st payment	;iOOO8
t:# st quarter	a]HLL4
t:# t #	1@aJaG
t:# t m	GE>MbE
t:# t ⏎	8ENL]S
t:# tb #	BHDNNd
t:# tb ⏎	EM9JCj
t:# te betalen	jD_LL,
t:# teruggaaf aan	0GMNNp
t:# th and	]B;NTF
t:# th ave	dK]LH8
t:# th instalment	dDJNL?
t:# th of	2dGNIL
t:# tn ⏎	LMaMJC
t:# to #	19"Ce_
t:# to be	h32G3F
t:# to pay	nWKNJ.
t:# to the	oIEL<9
t:# to your	1R@cAZ
t:# to ¤	0YaIGG
t:# tot #	>DNGTU
t:# total ¤	9JMNMi
t:# u .	<EWIYI
t:# uhr ⏎	P:b@PA
t:# uiterlijk {x}	hKJMI:
t:# up to	hL@KE:
t:# usd ¤	DIKMNa
t:# uur ⏎	:^2A)j
t:# van {x}	>BFODh
t:# vence el	e<NNK4
t:# vervallen op	?G_LJH
t:# vom {x}	BC@K@l
t:# von #	f=<NJF
t:# voor {x}	]I_MJ5
t:# will be	M^TJ3H
t:# will go	KaFMLH
t:# will leave	1JFJNa
t:# with the	aZKN@>
t:# within #	dL:MFB
t:# word ⏎	,IAKs3
t:# x #	],J=/X
t:# x ¤	@A_JFQ
t:# y el	Y;>K>X
t:# year .	?IZHGU
t:# zahlbar bis	sFLNO-
t:# zusätzliche ip	BGINOb
t:# {x} #	Z2'G6V
t:# {x} .	J^9KUE
t:# {x} pagato	;MIOOh
t:# {x} t	JO<NNh
t:# {x} {x}	0&?E8|
t:# {x} ¤	Ce[HG?
t:# {x} ⏎	JmaBG4
t:# ¤ #	MMON:V
t:# ¤ .	fFGR"L
t:# ¤ :	^U<I8?
t:# ¤ a	>RSA6c
t:# ¤ abonada	:CZMMZ
t:# ¤ al	6TVO?Q
t:# ¤ am	pO@IJ&
t:# ¤ ante	]@@[*K
t:# ¤ au	SX(:9T
t:# ¤ avant	VF?X?K
t:# ¤ bis	aB[C><
t:# ¤ chacun	AmCIC5
t:# ¤ con	2BbILT
t:# ¤ est	RdKLI?
t:# ¤ fällig	Q0<LIW
t:# ¤ für	=G<IJh
t:# ¤ hasta	aEAHa;
t:# ¤ in	j;IKE9
t:# ¤ ist	h?;[6>
t:# ¤ iva	IL?IJa
t:# ¤ jeweil	aZBJE9
t:# ¤ jusqu'au	oKCLN3
t:# ¤ la	BaHLOA
t:# ¤ le	dR2[7;
t:# ¤ par	WVBQ:N
t:# ¤ por	_B?G>J
t:# ¤ pour	P>EDAW
t:# ¤ que	@<AG@m
t:# ¤ réglé	>YWLLH
t:# ¤ se	RV@[<E
t:# ¤ sera	=cBJGJ
t:# ¤ si	Ga:_a.
t:# ¤ tarjeta	33fMKY
t:# ¤ ttc	3Gf:4N
t:# ¤ von	V[LNN>
t:# ¤ vous	U?KLFS
t:# ¤ zu	Y?:<<N
t:# ¤ à	Y7=CLP
t:# ¤ échéance	K>?NM[
t:# ¤ ⏎	VQ0E<_
t:# ª rata	iIKKB9
t:# º b	L?2H4b
t:# à #	XB>K6W
t:# über einkommensteuer	HMJMLb
t:# ⏎ abonnement	CKLKLa
t:# ⏎ acconto	B=MMLd
t:# ⏎ account	V^DMM>
t:# ⏎ addebito	@MJLIZ
t:# ⏎ ausgestellt	KLHNLa
t:# ⏎ auszahlung	7><HFl
t:# ⏎ balance	d@HMJD
t:# ⏎ besteld	EFGNGh
t:# ⏎ bestellt	BJFL@k
t:# ⏎ betaal	cILIM=
t:# ⏎ betaaldatum	/aFHKb
t:# ⏎ betaaltermijn	S<?GIR
t:# ⏎ betalen	9CJHJi
t:# ⏎ bill	BG8KJm
t:# ⏎ bitte	hNFC>=
t:# ⏎ bonifico	b9FF?F
t:# ⏎ book	@M^LAH
t:# ⏎ bought	ILGOMb
t:# ⏎ by	k;5A1>
t:# ⏎ canone	:X@MI]
t:# ⏎ card	53SNNl
t:# ⏎ charg	6=CMMl
t:# ⏎ check	;K<Mh@
t:# ⏎ clear	fJDMJ;
t:# ⏎ clos	,D9K]b
t:# ⏎ cuota	Y@JNMR
t:# ⏎ da	dBa@5/
t:# ⏎ dagteken	EICMFk
t:# ⏎ dal	IL;MJk
t:# ⏎ data	a33J=X
t:# ⏎ date	RP5FBa
t:# ⏎ datum	[E=B7X
t:# ⏎ de	EW0F1j
t:# ⏎ deadline	V@A@TJ
t:# ⏎ debit	SZDKE9
t:# ⏎ delinquent	fKCLL8
t:# ⏎ delivery	X?:Hm1
t:# ⏎ deposit	>BILIi
t:# ⏎ der	^aIEK<
t:# ⏎ direct	2OLMI[
t:# ⏎ due	T[.ADO
t:# ⏎ día	<E;GLa
t:# ⏎ eerste	U3GNA]
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	qE>B=0
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	MW*>4Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hF^MJ.
t:# ⏎ first	I^2H9O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	STRF1H
t:# ⏎ gas	KNGOFa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aFMLHB
t:# ⏎ good	:CVJGT
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@COOMd
t:# ⏎ if	EIIK@a
t:# ⏎ il	UAID2^
t:# ⏎ in	LBUG.Y
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[K>JDO
t:# ⏎ instalment	_>NOLH
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	aHLL?E
t:# ⏎ kontostand	GHINHb
t:# ⏎ la	PW8?6X
t:# ⏎ last	Q=PAYK
t:# ⏎ laufzeit	GK.HGq
t:# ⏎ le	=5PA=m
t:# ⏎ must	lMLG>:
t:# ⏎ net	5>EGCr
t:# ⏎ new	hDKMG:
t:# ⏎ next	>KSD)h
t:# ⏎ office	HLINGa
t:# ⏎ on	VC<I>Y
t:# ⏎ ontvangen	@COOOc
t:# ⏎ op	V:@KJa
t:# ⏎ order	PADMFa
t:# ⏎ pagabile	iBCAE9
t:# ⏎ pagamento	[a?ID5
t:# ⏎ pago	aJALIC
t:# ⏎ paid	#=5KJ~
t:# ⏎ pay	wA>GG3
t:# ⏎ payment	GUCF>a
t:# ⏎ per	;@>GCj
t:# ⏎ period	6CSFHW
t:# ⏎ periode	BJ>IIk
t:# ⏎ periodo	UH/LHa
t:# ⏎ plan	=ANJIb
t:# ⏎ please	WFYU,P
t:# ⏎ price	BK=NJd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOEd
t:# ⏎ prossimo	>aGGU:
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	ELIOKc
t:# ⏎ rechnung	DJLNNd
t:# ⏎ rechnungsdatum	FLLNLc
t:# ⏎ return	EGZ=TI
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJHL-s
t:# ⏎ scade	Rd4FBR
t:# ⏎ scadenza	C4P9@f
t:# ⏎ se	m:AE?9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KHE
t:# ⏎ solde	8GBJIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=ESNN]
t:# ⏎ tasso	@MjKK4
t:# ⏎ te	IDIH=^
t:# ⏎ term	V?ZI9J
t:# ⏎ terme	FKELGa
t:# ⏎ termine	jF5A9M
t:# ⏎ this	SaHG@G
t:# ⏎ to	T:NT3T
t:# ⏎ total	WmBHE'
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDDA;R
t:# ⏎ uiterste	U9DEIR
t:# ⏎ use	;HWF7Y
t:# ⏎ valid	8CNGCX
t:# ⏎ van	FI=NMj
t:# ⏎ vence	[74BEX
t:# ⏎ vencimiento	Q_@I?9
t:# ⏎ vervaldata	aDFNKD
t:# ⏎ vervaldatum	_XDAA7
t:# ⏎ vigencia	bAALKM
t:# ⏎ virement	=JNONd
t:# ⏎ we	^L5>*V
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	)fHI@]
t:# ⏎ withdrawal	e]@IF0
t:# ⏎ wordt	7eCJIE
t:# ⏎ your	YH8HT^
t:# ⏎ zahlbar	](=D@K
t:# ⏎ zeitraum	GLHNLb
t:# ⏎ zu	aLLNMB
t:# ⏎ {x}	W%B?'^
t:# ⏎ ¤	b9EKJJ
t:# ⏎ à	fIBGU8
t:# ⏎ échéance	O2NGDV
t:# ⏎ überweisung	FGDD=f
t:% # #	GNCOFg
t:% # ⏎	I_XHZ6
t:% . ⏎	BI?YCd
t:% hasta el	<KP>>]
t:% off ⏎	GLBNDd
t:% p .	5?bD?J
t:% receiv with	aOPOP?
t:% skonto bis	MD?GE[
t:. # #	#?aH>f
t:. # %	OX^J9C
t:. # .	JaI?VD
t:. # :	R@9I:_
t:. # del	4a4JBa
t:. # for	MD@I?^
t:. # h	DMDKGf
t:. # is	gLXKB6
t:. # last	nLEN97
t:. # per	XH?N@W
t:. # shall	0XJMJk
t:. # toward	.F>NYa
t:. # up	fNFOI;
t:. # {x}	-^8LBm
t:. # ¤	dZO70>
t:. # ⏎	V;RM(Z
t:. . .	aCVLJ@
t:. : #	<JJMKg
t:. a .	;A[D@S
t:. ab dem	K@;HGj
t:. bitte überweisen	kBHH<<
t:. box #	GJ>JIe
t:. can you	^NaH95
t:. cerrado el	JICLBb
t:. chf #	E<;FAi
t:. could you	eK:ALA
t:. das geld	T?C>GX
t:. date amount	b8JNLC
t:. de eerste	YXTA3I
t:. de huur	[[SJI8
t:. de nota	?IKNHf
t:. de wit	VDaLLG
t:. die übrigen	FLFKaC
t:. el próximo	AgHHH6
t:. el último	:a=XAJ
t:. er ist	a7>E>X
t:. et mme	9?ZK?W
t:. i'm away	EMCMGd
t:. if it	TM:ENR
t:. if this	SJV?LO
t:. if we	FGaZW>
t:. if you	HBHa_@
t:. if you'd	BNFaO=
t:. il se	H]^JG6
t:. il suo	BLfBa0
t:. it runs	CKiLL;
t:. it should	>MIMBe
t:. it was	AMbMDG
t:. it will	8BTICT
t:. it'll be	-d>KWF
t:. kun je	FKEIa>
t:. la próxima	<cHJ_0
t:. last day	fLXID6
t:. m .	LL:M?i
t:. maak het	fIDHC>
t:. me li	[KDGa8
t:. merci de	iJACH8
t:. möchten sie	HN@a>J
t:. nandakumar ⏎	bCFKHA
t:. next meet	<LKN2p
t:. no .	9JaMGE
t:. og link	CI>J^S
t:. og recht	IJGL:j
t:. opzeggen kan	ILVR>?
t:. p .	FF4JDs
t:. pay at	eNMMH8
t:. pay by	cJFGS,
t:. please pay	lJfKF%
t:. post detail	JMKOIa
t:. pringle born	LMCNNb
t:. r .	CKCNDg
t:. rata importo	kCLOO7
t:. rate #	x4>MK,
t:. s .	KN;NJh
t:. scadenza :	q;3LK3
t:. se non	dD6RR9
t:. se preferisce	I?WXDF
t:. si no	cHMTS%
t:. sie haben	/J6]7e
t:. sie können	SL=9WW
t:. sie müssen	?a>EFV
t:. t .	:B>LaJ
t:. tell us	ELG2q9
t:. termine ⏎	DLHLbB
t:. the current	INmMI2
t:. the first	*^CKD]
t:. the insurer	8GdMKD
t:. the last	GDbEZ>
t:. the new	6acL<B
t:. the next	GZ4I+c
t:. the other	bI?I=F
t:. the ¤	JVAJ9Z
t:. there is	_M<MJR
t:. to avoid	5L>^>l
t:. tu peux	fLDEA>
t:. u kunt	QJc0CL
t:. unles you	?MGXZG
t:. use it	@HaK:L
t:. vencimiento :	R;bI9E
t:. vous pouvez	:IWVT1
t:. we don't	cAKMKC
t:. we have	W;YCa5
t:. we hebben	BBIKEf
t:. we must	]M>a9:
t:. we need	FIDbS7
t:. we will	M5GEAi
t:. we'd like	<LCG^I
t:. wir bitten	^JGHW8
t:. wir buchen	3aHJJH
t:. wir würden	DGLKKa
t:. wir zahlen	AFLMNb
t:. wir ziehen	UVJKG:
t:. wir überweisen	.BLLHr
t:. would you	gOEM>:
t:. y el	?HAJfA
t:. you are	SLQB?T
t:. you have	PJUf<9
t:. you may	5LaB:e
t:. you must	2Kp1I7
t:. you need	WK9HLP
t:. you owe	aNGNB@
t:. you will	4ESKAe
t:. you'll have	4LWJ@h
t:. your is	:HfNDH
t:. your next	@?>IMf
t:. your policy	LOcNM:
t:. {x} #	:FhLL>
t:. {x} ⏎	Kai<59
t:. ¤ #	vX7=83
t:. überweisen sie	aMMJ@K
t:. ⏎ #	GFNDbK
t:. ⏎ a	=HBK<n
t:. ⏎ am	,W(<U[
t:. ⏎ art	EH0IaN
t:. ⏎ bitte	AJ58r)
t:. ⏎ bolletta	HLJNMa
t:. ⏎ c	RHCK>]
t:. ⏎ call	EM>I?i
t:. ⏎ can	QOBCe5
t:. ⏎ could	dNJMA@
t:. ⏎ da	;B8?[]
t:. ⏎ dal	IGCIAf
t:. ⏎ das	T<4=:f
t:. ⏎ date	Q<MU%^
t:. ⏎ dated	@JJNCj
t:. ⏎ de	KCa<QI
t:. ⏎ deposit	aLON>F
t:. ⏎ die	@O[95_
t:. ⏎ due	M<CM&j
t:. ⏎ el	F)TQWQ
t:. ⏎ en	aGDF<V
t:. ⏎ exam	^KEN>J
t:. ⏎ fait	;D4FRb
t:. ⏎ fecha	]GHL>O
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKe
t:. ⏎ first	N+:GXX
t:. ⏎ free	KLQK<V
t:. ⏎ from	7D?MJt
t:. ⏎ half	8KGN@m
t:. ⏎ he	KM?>YU
t:. ⏎ het	H5SB3a
t:. ⏎ i	[>5H;S
t:. ⏎ if	eC@TS9
t:. ⏎ ihr	:EnF7:
t:. ⏎ ihre	8OZDHS
t:. ⏎ il	U8WOLK
t:. ⏎ in	VF=I5a
t:. ⏎ je	GCdE:O
t:. ⏎ kindly	aNGHa6
t:. ⏎ l'assemblea	GIGJh8
t:. ⏎ la	:HL2@l
t:. ⏎ las	FH@JNa
t:. ⏎ last	7G3YTa
t:. ⏎ le	U5H;RX
t:. ⏎ les	CA?D9n
t:. ⏎ letzter	WHRX?D
t:. ⏎ mail	FJ<GBi
t:. ⏎ new	=GHOCl
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	>L?G;p
t:. ⏎ nos	?F9B5p
t:. ⏎ nous	Qa;B7Y
t:. ⏎ office	<L@J7q
t:. ⏎ on	Dc[;5@
t:. ⏎ op	:;2FiE
t:. ⏎ order	@IDMDi
t:. ⏎ pas	TKEK@Y
t:. ⏎ pay	jD>JDA
t:. ⏎ payment	<KJNJf
t:. ⏎ prochain	KLLOb@
t:. ⏎ se	I=1aSA
t:. ⏎ send	dMDIU/
t:. ⏎ si	0>@[fC
t:. ⏎ sie	PBBF@]
t:. ⏎ sign	AK=I8n
t:. ⏎ su	Z:tH='
t:. ⏎ tell	KNK<gB
t:. ⏎ the	iR6B:O
t:. ⏎ this	aFUJ<D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=ag1
t:. ⏎ tu	XOaF@,
t:. ⏎ unles	kLCEH:
t:. ⏎ uw	^@X>?C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NGe
t:. ⏎ votre	0Z[CTD
t:. ⏎ we	a^)=R@
t:. ⏎ we'll	Hd;KUE
t:. ⏎ we're	;ICM@j
t:. ⏎ wij	X_Q@/F
t:. ⏎ wir	YI6DMQ
t:. ⏎ you	XF"6X^
t:. ⏎ your	<GKHGe
t:. ⏎ {x}	6>RLA_
t:. ⏎ ¤	C.CG4o
t:. ⏎ à	]GTH:S
t:. ⏎ übrigen	DHDM>g
t:: # #	G/9BMo
t:: # %	N@RE9T
t:: # .	O>e>FG
t:: # :	8H:IIo
t:: # a	9FYD2^
t:: # am	IGgIR<
t:: # avant	fMHKD=
t:: # by	cG5B3N
t:: # days	T?UGV@
t:: # del	IMZXD@
t:: # días	AIiLJ7
t:: # eur	_W7A+H
t:: # euro	[aXM*3
t:: # h	FKjN<8
t:: # hrs	>FTIaM
t:: # monate	??=]A_
t:: # month	YCGE8Y
t:: # on	L<YG<M
t:: # p	AAKa8H
t:: # pm	5@WVNP
t:: # to	QO?OLa
t:: # uhr	EJ8K4s
t:: # year	7ElHB;
t:: # ¤	a]O>-F
t:: # ⏎	K+P7I^
t:: a #	_G8NFV
t:: adèle rochat	BJJMGd
t:: avant le	SJ5EcD
t:: c #	>J;NGq
t:: chf #	Q^TGA>
t:: cs #	HMINFa
t:: dal {x}	aBUFd3
t:: de #	?E=N>h
t:: del {x}	fEeI</
t:: du {x}	7RrJ=3
t:: f #	FMIOaA
t:: fam .	;JkLC8
t:: ferrero marco	T@FGFQ
t:: from #	CAcNKB
t:: from {x}	NOgON:
t:: h .	>F9O?n
t:: hasta el	OE<ba7
t:: invoice #	>NOOLc
t:: j .	ILCNMb
t:: m .	4>EFT_
t:: p .	a?PJDB
t:: t .	DH=NBj
t:: we will	8jCMI:
t:: {x} #	K<^BCN
t:: {x} .	1?ORIb
t:: {x} a	^E@H?S
t:: {x} bis	7AcM7I
t:: {x} date	kIOL?9
t:: {x} t	JM2KCp
t:: {x} to	/HVH8U
t:: {x} {x}	AJ"ZDt
t:: {x} ¤	T7=T_I
t:: {x} ⏎	aCDWDL
t:: ¤ #	W_QD:F
t:: ⏎ #	b]6G:=
t:: ⏎ el	e5UAQ?
t:: ⏎ en	WD@I3b
t:: ⏎ la	A?HIL]
t:: ⏎ le	J>8CAa
t:: ⏎ su	@AeG7L
t:: ⏎ vóór	fIIJ?=
t:: ⏎ {x}	oa>C?-
t:: ⏎ ¤	ef9IG)
t:? dan moet	ANDS0[
t:? laat het	ELTUO;
t:a # :	IL@MHc
t:a # euro	4_=Da?
t:a # zone	FNHOFe
t:a # {x}	W<kJA/
t:a # ¤	2VOHAZ
t:a # ⏎	:@6E:t
t:a . {x}	BJlNH5
t:a . ⏎	1:[A6V
t:a c #	ID_K9M
t:a check by	gLABA9
t:a cheque for	7JMMBk
t:a copy of	>N>Mj;
t:a fine of	gOCID=
t:a las #	<IKEOa
t:a m .	:CcB^:
t:a month .	BEYM<Z
t:a month ⏎	-=a]ET
t:a más tardar	Z<1ZIH
t:a new one	XD4aTG
t:a pagar #	YW?NJ>
t:a pagar en	hHNLN9
t:a pagar ¤	Q]@LK1
t:a partir del	=EQD=b
t:a partire dal	HHH[?X
t:a rata #	MaFL>B
t:a second payment	eKOOO:
t:a week ⏎	8H=I?m
t:a year .	;DFSL^
t:a {x} #	Z=gJK)
t:a ¤ #	YH9C8X
t:aan je uitbetaald	A=MNNc
t:aan m .	0GMNNp
t:ab # ¤	H@>FEb
t:ab . ⏎	aO3F7[
t:ab am {x}	<aIMLF
t:ab {x} ⏎	>D[=7U
t:abc # {x}	=EeKH>
t:abgabeart zeitraum betrag	@G=MEm
t:abgeschlossen ⏎ #	,<LMNv
t:abo läuft bis	ILYWI@
t:abonado : #	?L^LJG
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	BADNJg
t:abrechnungszeitraum {x} bis	EKBKKc
t:abrichthobelmaschine eur #	bGLLK?
t:abschlag # ¤	K7EMM]
t:academic year #	XD>ILL
t:account # #	8:>MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@L@"
t:account ending #	?^:MDX
t:account for #	dMNOJB
t:account for the	X==LKX
t:account number :	?OLOLf
t:account on {x}	J2GLKj
t:account statement ⏎	BI6L@u
t:account up to	cM@KCL
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	PU>LDQ
t:addebito in conto	;QVIFV
t:addebito {x} ⏎	@UU?@T
t:added to your	ZG=K?O
t:addres : #	aI6M?W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	ANINAh
t:agenda : ⏎	JJFKbB
t:agm on {x}	<LAJYU
t:agreement come to	MOhNM9
t:agreement is made	HL=LJf
t:agreement sign :	KNCNHa
t:agreement you sign	NI@NL[
t:agreement ⏎ this	LM@MLa
t:al più tardi	J<:[YH
t:al vier jaar	KKGJEc
t:al {x} .	^:7LVK
t:al {x} :	DKDNMb
t:al {x} ⏎	9GII4f
t:alle ore #	JLmKI8
t:alle sech monate	DM:H>h
t:also bis zum	[M]SC7
t:altri # mesi	FRXF=R
t:alumno : hugo	<DINKg
t:am . ⏎	AK9NZa
t:am : {x}	4=JI4e
t:am to #	AN@N^J
t:am {x} #	X9]E<D
t:am {x} .	'=I:Ya
t:am {x} und	d?OB7H
t:am {x} ⏎	N4k9C?
t:amende minorée #	gMHMO;
t:amount : ¤	G6ZW=S
t:amount due #	9GJN>i
t:amount due :	AODK*e
t:amount due ¤	s4HKW.
t:amount rs #	ALEMIb
t:amount to pay	tBKOM,
t:amount will be	5aKNKV
t:amount ¤ #	VATB:R
t:amount ⏎ #	]aAJG:
t:an die eigentümer	<MLOMe
t:an dies angebot	>JFEZQ
t:an end on	8J]IEL
t:ancora fino al	<J]?TD
t:and come to	NOjNN7
t:and cost ¤	:LJWId
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	[IaLI=
t:and no later	hLX?>0
t:and reopen on	CMDMbE
t:and return it	ZNJDV@
t:and send it	<NGLh>
t:and should be	TK7J7g
t:and the other	aJCM?N
t:and will be	5U2MDr
t:and {x} .	FB>BIe
t:and {x} ⏎	?K?L?i
t:and ¤ #	^aMI>8
t:anno in corso	GNgMK;
t:annual general meet	;H@KZP
t:annual meet :	IMKM;e
t:annual statement ⏎	FIBMJe
t:annuelle : #	=Z[KLJ
t:annuo ¤ #	?d8IMU
t:ante de que	dI=^E7
t:ante del {x}	HO_Ya7
t:anterior ¤ #	R?CONV
t:anual # ¤	6TgRE8
t:anzahlung erhalten sie	?LJLJb
t:appel de fond	JMFOMb
t:appointment is on	KMFEk6
t:approv ¤ #	6HDMIj
t:approvato in assemblea	hBJNE:
t:apt # ⏎	FK=NEe
t:are # days	cLGNBB
t:are clos from	NOCNMa
t:are due on	UFGN^4
t:are enclos .	dEFMM>
t:are requir to	aIbCA7
t:are to be	;M@GYb
t:are up on	RMoNG.
t:are ¤ #	YFBF:S
t:arriv on {x}	5GVEB_
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	<Ba>;Q
t:art . #	3RJYWJ
t:as follow :	iWHMJ1
t:as you asked	_>9HCZ
t:ask for a	FJ<EaL
t:ask for the	cJHL<D
t:ask us to	=NGKdC
t:ask you to	WNaKI2
t:asked for by	BNIL@c
t:at # #	0IY_BL
t:at # %	dHOKED
t:at # .	5H2==w
t:at # :	WG]?R6
t:at # am	[JOK0M
t:at # on	7H=N;m
t:at any branch	eLDNJ;
t:at midnight on	1J]HHK
t:at no charge	?KFIYW
t:at noon on	^IVH:C
t:at the agm	=NJNKh
t:at the corn	CNJOFc
t:at the desk	FDNP2c
t:at the first	[JDN:N
t:at the latest	dIBJ5H
t:at the office	MK?DYP
t:at your request	?G@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	?AU?=X
t:au lieu de	>dEIGD
t:au plus tard	S?BSOP
t:au {x} .	:TVHc>
t:au {x} ⏎	>[5G+i
t:auf # ¤	iBDTL3
t:auf ihr konto	8BBKHh
t:auf unserem konto	u7AHF0
t:aufzug ⏎ rate	pHINL/
t:aura lieu le	CbEJX>
t:aus . ⏎	@GBA][
t:ausgestellt am :	GN9N>m
t:autolettura : dal	IH7Ig@
t:automatically . ⏎	aAJXCA
t:av # ⏎	>FeML>
t:avant le {x}	EUGX/]
t:avis de contravention	=NKMEi
t:avise ante del	=L?Id>
t:años . ⏎	@@MG[J
t:b # #	[FBJ@S
t:b # .	DbALa4
t:b # ⏎	>B6I=k
t:b : #	QFGL>T
t:b a #	IHELGb
t:b ¤ #	iBJNB>
t:b ⏎ validity	GJDKDa
t:baby is due	6HBMMc
t:back . ⏎	EK=KTZ
t:back on your	LB>J:_
t:back on {x}	ALFNDf
t:back to the	>IVJTN
t:back to us	9N@@[R
t:back to you	4KBKAo
t:back to your	5ETLDa
t:bakker omschrijv vervaldatum	<LLONe
t:balance # ⏎	DD,JDt
t:balance : ¤	[:TI9M
t:balance due ¤	O:KL>T
t:balance ¤ #	B-ZFNa
t:bank account by	<KDK=j
t:bank on or	aEDLIM
t:bank said no	fFIMF;
t:bank will be	b=9Ib4
t:based on your	cK6NH]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9F
t:be added to	FY@NIV
t:be at the	:JANX[
t:be back on	FLEOAf
t:be charg on	@a?LJH
t:be charg to	IbTF@>
t:be clos for	>L3MDp
t:be collect from	GGIOEe
t:be collect on	;eAMIA
t:be credit to	[E@L>Q
t:be debit on	QN6KEZ
t:be done by	LM4G[S
t:be finish by	9M.M;r
t:be grateful to	dOKMF<
t:be hand in	QMAGf2
t:be here by	ZNHN?U
t:be in by	NK9F9_
t:be in our	jH>W5=
t:be in the	aH=GNL
t:be in your	7;OF1m
t:be lodg by	BKEKh7
t:be out of	8FPJOa
t:be paid by	GGIIAa
t:be paid in	nKFNK2
t:be paid no	bNKJH@
t:be paid on	hE-IHE
t:be post to	<LZJ5Y
t:be receiv by	fMDBP6
t:be return to	;IGMHd
t:be shut on	CMEONd
t:be shut to	GNBOJb
t:be taken on	ZaCMC?
t:be used until	GNmLC2
t:be with the	>K?CZS
t:be with us	WH/aHB
t:be with you	.H8HFt
t:bedrag van ¤	^0KNMP
t:bedrag ¤ #	3g<GHP
t:bedrag ⏎ #	e;FNH@
t:before it ends	DObAFG
t:before we close	QM?^S=
t:before {x} .	.EKIAo
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI=U
t:begin : {x}	AKKJ@a
t:begin on :	AK5KiC
t:begin on {x}	JM^GY<
t:begin {x} ⏎	LMjL>:
t:beginn : {x}	6F=F>h
t:beginn {x} #	CLkL;7
t:beginn {x} ⏎	:?PI<W
t:behandlungen vom {x}	GLEONd
t:bei zahlung bis	jNMNL1
t:beitrag für den	aKGMKD
t:beitrag von #	[<@XLN
t:beitragsnummer # #	<JKOHh
t:beitragsrechnung zur kraftfahrtversicherung	fCDICB
t:bescheid für #	GMIMKe
t:bescheid vom {x}	XZ>I@8
t:bescheid über einkommensteuer	ALHNJe
t:beste klant ⏎	D?ILEh
t:beste ouder ⏎	?HBJq0
t:bestellen sie bis	<G=:^R
t:betaalt in twee	iCIJ?<
t:betalen # eur	F8GMG_
t:betalen : ¤	c=GLID
t:betalen bedrag ⏎	iAMNN9
t:betalen in drie	aDFNKD
t:betalen voor {x}	9E=M=k
t:betrag # eur	^VLMJ5
t:betrag # ¤	2hHF>_
t:betrag : #	^>CMKL
t:betrag nicht bis	XBD@FQ
t:betrag statu ⏎	iCLMM9
t:betrag wird am	3ULMMR
t:betrag ⏎ #	QEIN@Q
t:beträge von ihrem	CfIKK8
t:between # and	DKDOBh
t:between {x} and	<FJJS[
t:bezahlen ⏎ #	lBHNL6
t:bezahlt am {x}	aDWMGA
t:bill date :	VG3JB_
t:bill date {x}	dI=LAD
t:bill is ready	=aHNAT
t:bill no .	.KBNL{
t:bill period :	DL8MLm
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	5G2FaM
t:bis zum {x}	P9LSSJ
t:bis {x} ⏎	>VHP>Y
t:bitte begleichen sie	iNKLG:
t:bitte bis zum	SE8Ya6
t:bitte bis {x}	XH>Z:U
t:bitte überweisen sie	s?FG7:
t:bitten um ausgleich	ZHJI@S
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTF
t:book . ⏎	aKLM:H
t:book by midnight	GMBNBd
t:book for {x}	]LFO[;
t:born : {x}	KNGNCb
t:born {x} ⏎	>F5JYX
t:bought {x} ⏎	=HcG=E
t:bourse en troi	7GJKIj
t:brandstetter ⏎ bis	kJ?C:7
t:bring it on	;KFM]Q
t:brought forward #	BFKLHc
t:buchen ihn ab	;aIMLD
t:buchen wir am	ZTCHJ4
t:bulletin de paie	GMGOKb
t:by # am	4HSGe?
t:by # pm	WF/Z[=
t:by bank transfer	<JDMEg
t:by card on	HM=NOe
t:by card ¤	fEINJA
t:by card ⏎	<JfNN<
t:by close of	]I5HFP
t:by direct debit	#bNH:V
t:by you on	oIFMD2
t:by your bank	BFFMJg
t:by {x} .	"FQ<Pt
t:by {x} ;	SKDN5a
t:by {x} and	ZE5GSM
t:by {x} please	<HBMU^
t:by {x} your	>I8AIq
t:by {x} {x}	_J=K@K
t:by {x} ¤	iJIMI<
t:by {x} ⏎	/>M?Mk
t:by ¤ #	BFGOFd
t:c # #	[B,KAP
t:c # iv	CKJNLa
t:c # ⏎	FI?M@k
t:c ⏎ period	JOCNOb
t:c ⏎ your	KHRNd3
t:cad account :	DIKMNa
t:caduff geb .	LMCMMa
t:call us by	:MHR^<
t:came in on	4J[LFZ
t:can be collect	?GJN>g
t:can be seen	DMGMBb
t:can be used	.FaE6Y
t:can you get	bNHKCD
t:can't make it	ZOC?X<
t:capital work ¤	X>IKBQ
t:card automatically .	cAKMKC
t:card on file	Vf9UB,
t:card on {x}	?UMa6U
t:card will be	bV=LJ;
t:card you paid	AM>LFf
t:card ¤ #	Q:UG=U
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7S[]>E
t:cargo abono saldo	BC>KKi
t:cargo en cuenta	QaHKK4
t:carol by candlelight	BLAE<g
t:carte de stationnement	LMkLK3
t:cash or card	JI>I;b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZG
t:certificate for your	IMaMJ?
t:certificate number #	MN?OMb
t:certify that the	?IWMG[
t:cette somme avant	gLFHD=
t:cette somme pour	bMMLLA
t:chang our term	EMANKe
t:charg to your	8WUGAR
t:charg ¤ #	Gl?_:&
t:charge # ¤	dKLLM@
t:charge . ⏎	<K9KEl
t:charge card automatically	cAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>EHW
t:charge of ¤	O=IMK[
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AFAM:h
t:check will be	8HBE@k
t:check ¤ #	@JKNNa
t:cheque no .	ANHNKe
t:chez vous le	@@[@MP
t:chf # #	aSZG;B
t:chf # each	cMOOO>
t:chf # ⏎	hf=<%9
t:christma . lesson	LOIOHa
t:chèque n #	:JOPOh
t:cimitero chiude alle	DL?KCf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LWV
t:cliente # #	JMIOMa
t:cliente ⏎ la	LMaOKD
t:clos : #	CMKOBi
t:clos from {x}	FN=MDn
t:clos on {x}	?NCMa[
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MN=OIe
t:co # #	Q@aI?A
t:code # l	ENIONa
t:collect it by	9GEMa[
t:collect ¤ #	U[@LK=
t:collecte des sapin	INLN>d
t:come in on	;K?NBk
t:come off the	8FiF@B
t:come off your	ab6E=@
t:come out of	S[;NJC
t:come out on	[?HL?L
t:come to a	<J[K>O
t:come to an	>IRJEU
t:come to its	6HbG:J
t:come to ¤	^HJM@H
t:comme suit :	CBHNIc
t:commenc on {x}	DKpNI0
t:commencement {x} ⏎	ELaCFB
t:como muy tarde	N:PZ7L
t:compte # #	IMJOMa
t:compte de l'élève	BJJMGd
t:compte de la	_?CICH
t:compter du {x}	HKaJHD
t:con # días	GIBaAP
t:concepto cargo abono	BC>KKi
t:condomino : ferrero	T@FGFQ
t:confirm that the	=NKNFb
t:consegna cialde :	KKFMCd
t:conto entro il	6;DB6o
t:contract eindigt op	EJhUH4
t:contract end date	>JaHLA
t:contract price ¤	eA>FLA
t:contrat # #	IF5L@r
t:contrato de arrendamiento	JMaLJF
t:contratto scade il	NMcML@
t:copia di cortesia	CKFOLe
t:corso dal {x}	GJfIH=
t:cost ¤ #	SSEV8O
t:could i have	fONNE:
t:council tax #	nHDMN7
t:council tax ⏎	fJLOO=
t:cour en troi	tKKLL*
t:cover : from	KM5ONn
t:cover : {x}	LM@MLb
t:cover start :	KL7NJl
t:cover start {x}	MOdOO<
t:cover will stop	?NCNOa
t:credit to your	>EHNHf
t:crouch {x} mrs	KLBOMb
t:crown court on	JNCNaC
t:crédit ⏎ {x}	ILKNJa
t:cs # date	ALGNJe
t:cs # ⏎	CKFM@i
t:cualquier entidad colaboradora	HCIIGa
t:cuenta # #	;@FLJn
t:cuenta ante del	O?KJ?a
t:cuenta de ahorro	ADDHDh
t:cuenta de la	^ZHKD<
t:cuenta ⏎ desde	FLAILd
t:cuota # de	a4ELJK
t:cuota # ¤	/>WTJh
t:current account statement	EKFNDh
t:current month :	AHFMMe
t:current term ends	JJCKMa
t:customer # #	AKLOOg
t:customer name :	MOAONa
t:customer no .	_L?OKJ
t:d # ⏎	<EIK@c
t:d . pringle	LMCNNb
t:d d .	<MJOMg
t:d o b	EM5LJm
t:d'ici le {x}	BJXL;a
t:da pagare #	P96JD[
t:da pagare entro	s=GH[*
t:da versare entro	GDHIBa
t:daan visser ⏎	bBHLGA
t:dal {x} .	GNRe5H
t:dal {x} al	G<TGMR
t:dal {x} ⏎	+6a4RM
t:dan moet uw	ANCT/[
t:dank für ihre	SJBCe<
t:dans la boîte	cNKIU;
t:das geld bis	ILIEaI
t:das geld ist	6GEJFk
t:das geld nicht	SDT<EU
t:das wasser wird	FHBKAh
t:dat kan tot	]J;RP7
t:dat niet ?	MOEe<K
t:data di emissione	EBAMGf
t:data di scadenza	1RiHI?
t:data valuta descrizione	GEHKHd
t:date : {x}	A>WD9[
t:date amount ⏎	scHMC%
t:date d'envoi :	JNHOGa
t:date de la	GMFOLa
t:date de prélèvement	*vJLL-
t:date description charg	S=JGFS
t:date detail out	DJJNKc
t:date due :	pMIMD0
t:date due date	UFAJ>O
t:date expiry date	VA>JDP
t:date flat garage	c@MOGA
t:date for payment	oEFMH4
t:date for the	RKFLa@
t:date item amount	BAIL@c
t:date libellé débit	DGKMIe
t:date limite de	V@6^IK
t:date next payment	VA>JDP
t:date of birth	HL@MHq
t:date of commencement	EM2NJq
t:date of expiry	:FlIH8
t:date of issue	bD5FAX
t:date of maturity	:LXLHP
t:date of registration	@M5NLq
t:date of service	@K?NKs
t:date of this	2HaAAN
t:date on the	SIBa?F
t:date patient description	?LMMLe
t:date ref detail	DIJOKd
t:date s :	:HZKCM
t:date tuition other	aKONLB
t:date valeur opération	EEIKGe
t:date without fine	aNHNHD
t:date {x} due	nLINK3
t:date {x} {x}	YD>LIT
t:date {x} ⏎	J2KEPa
t:date ⏎ {x}	uDYKB%
t:dated as of	KMCMMd
t:dated due amount	3JMONn
t:dated {x} .	VL;LDb
t:datum betrag ⏎	QEIN@Q
t:datum splatnosti :	YHCG@L
t:datum vystavení :	hKFJB9
t:datum {x} ⏎	RCZE9L
t:day . ⏎	UI:JOU
t:day for payment	GE>K=a
t:day new day	EJIK;l
t:day with us	9JXG5[
t:day work :	HM5LEm
t:day {x} ⏎	7HEH2f
t:days . ⏎	SIaIGA
t:days of grace	cLGIH7
t:de # %	MJ3JIa
t:de # a	WD3I8i
t:de # euro	=?DMGh
t:de # h	GKBL?h
t:de # mois	CDgABB
t:de # personn	Y@CMFR
t:de # ¤	YN@I>Q
t:de # ⏎	YADL<V
t:de chf #	f?<FD@
t:de emisión :	FKINHc
t:de facturación :	EN>NKe
t:de factuur van	a@KJHL
t:de février :	R]9N;D
t:de l'élève :	BJJMGd
t:de la comunidad	aTFH=E
t:de la cuenta	FLAILd
t:de la facture	BHDNLf
t:de la ley	GF:DAm
t:de lucie morin	aMLNJ@
t:de nacht van	LJGMCf
t:de nota van	FMMNIb
t:de pago :	_c9GB>
t:de pago {x}	.KJKNs
t:de paie ⏎	KBGOHf
t:de paiement :	RT7EaG
t:de piano payable	fMOOO:
t:de piano troi	DHIMLa
t:de plein droit	=FgBAA
t:de su cuenta	=aEMZ?
t:de un año	JKeGIA
t:de validité :	EKbJIB
t:de votre compte	4rCJH/
t:de votre contrat	[DVU@C
t:de votre part	MHOa[/
t:de week van	FJEL<d
t:de ¤ #	XLZ:.L
t:dear customer your	;GZOJM
t:dear member ⏎	@JZMLT
t:dear tenant ⏎	rIJMB.
t:decorrenza : {x}	9IiID>
t:decorrenza {x} ⏎	=B]HBW
t:deduct from your	XjFNH2
t:del # %	mICLI9
t:del # al	TC'>YT
t:del puerto ⏎	YJYWC:
t:del {x} al	a?PC*Q
t:del {x} e	BMCNJg
t:del {x} hasta	GNkLJ5
t:del {x} ⏎	D:L?Ha
t:delen : ⏎	p8IJ?5
t:delen aan je	A=MNNc
t:den betrag am	:YHLIU
t:den betrag von	JbLMN<
t:den eingang ihrer	JM@ILd
t:den ferien geht	HLAJIc
t:den zeitraum vom	aKGMKD
t:deposit ¤ #	n>DL?:
t:der beitrag für	Z>AKHN
t:der betrag wird	/[JMKN
t:der vertrag läuft	JHdEFB
t:dernier jour pour	E[:^R;
t:derrama # #	^b8MH1
t:derrama para el	jCJGG6
t:des tilleul ⏎	DJKLaE
t:des troi vallé	IKENJb
t:des {x} et	DMJNHd
t:description charge ins	ANNONa
t:descrizione dare avere	GEHKHd
t:desde el {x}	R7e>KD
t:desde {x} ⏎	?BX<CR
t:detail debit credit	BGINKg
t:detail out in	CJIMKe
t:di # euro	^/MB0Q
t:di # mesi	EES<A_
t:di # ¤	[W<D_.
t:di {x} #	=JCMh<
t:di ¤ #	[M5=0Y
t:die # ¤	NeCEBF
t:die beträge von	CfIKK8
t:die zweite halbzeit	FLFKaC
t:die übrigen termine	FLFKaC
t:direct debit .	>W>K?a
t:direct debit :	?UKKGT
t:direct debit of	;MHNLc
t:direct debit on	6XJK?X
t:dit bedrag vóór	DBCFaW
t:dividend of #	=MKNHa
t:divieto di sosta	LMIN>e
t:do not have	6L>GDj
t:do not want	HOKf<F
t:dob {x} ⏎	=BNH6h
t:doc no .	DMGOKb
t:doit nous parvenir	VH;ZTC
t:domain renewal invoice	hCNLO:
t:don't charge card	cAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DLJOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI?
t:drie delen aan	L4LNNa
t:drie keer ¤	h>DMJ<
t:du # au	<G:HaJ
t:du {x} #	SG5GFX
t:du {x} .	DPA=Gd
t:du {x} :	IABK9a
t:du {x} au	GGVG2^
t:du {x} ⏎	:2q:C=
t:dublin # :	IMFM4m
t:due # ⏎	<GFK7g
t:due : #	TEBLa5
t:due : ¤	9P?L2l
t:due amount ⏎	S2CHFS
t:due by {x}	FLCNKa
t:due date :	_3)Ea:
t:due date amount	x5KLI-
t:due date flat	c@MOGA
t:due date of	6LCK?m
t:due date tuition	aKONLB
t:due date {x}	"<7GU~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZACO
t:due in your	5DHN<n
t:due on :	iJANA;
t:due on the	kHKON7
t:due on {x}	^JIN]=
t:due to be	=M6M9p
t:due to you	/B<J:u
t:due {x} .	5D?NDo
t:due {x} :	kOOPO6
t:due {x} paid	=MOONd
t:due {x} {x}	?HHMLc
t:due {x} ⏎	N@-H_S
t:due ⏎ {x}	v@CKF*
t:dura hasta el	AMa@=M
t:duración . el	A=VIDT
t:débit crédit ⏎	CHHMHf
t:délai de paiement	T?BGaF
t:délivré le {x}	GKeLG>
t:día de pago	cJKKN=
t:dû # ¤	r<>JK.
t:e # #	aG@NHE
t:e f .	MIVL@P
t:e termijn ¤	AHLNLa
t:e termina il	KNbMJC
t:e trimestre #	YW=MGE
t:each . ⏎	fNHLI;
t:each on these	fFKOL>
t:each payable by	cMOOO>
t:een jaar verlengd	KNAb@C
t:eens met de	:J=<i<
t:effective date :	:HOID]
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	BIXL:a
t:ein sepa lastschriftmandat	EHLKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF9
t:eingang ihrer kündigung	NN@ILb
t:einstellgebühr # .	[a?>;/
t:el # y	Y;>K>X
t:el banco el	CeAJFB
t:el importe ante	ZLHD>M
t:el recibo de	JGDGBa
t:el tejado sr	bGLLL?
t:el {x} .	PR;D[N
t:el {x} ;	T]99XI
t:el {x} el	;CGMHh
t:el {x} hasta	:LS;DZ
t:el {x} y	C]T<;O
t:el {x} ⏎	I8O3TW
t:emessa il scaduta	=HKOOg
t:emisión {x} ⏎	gF5LIB
t:emitida {x} ⏎	^J>GDO
t:en cour jusqu'au	ILaCFF
t:en cualquier entidad	HCIIGa
t:en la app	ZG9d2F
t:en la calle	FM?K?g
t:en la cuenta	a^2:+G
t:en la junta	;GCJ_N
t:en met {x}	O:5[6b
t:en recepción o	PHBZ<U
t:en su cuenta	MWO>4T
t:en tres pago	aSMOL9
t:en troi fois	Y3EKEQ
t:en troi versement	Y@BHEP
t:en une fois	X_FK?D
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCKAn
t:end date :	>JWHHO
t:end of its	FNaNOE
t:end of the	WHB_<M
t:end on {x}	8LeRC>
t:ending # on	]R5KFG
t:ending # will	CaRNND
t:ending # ⏎	=cYMD=
t:ending in #	DbAHLH
t:ends on {x}	^A<QDM
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;IKKGc
t:entre el #	Y;>K>X
t:entre el {x}	CFCNDh
t:entre le {x}	><=JaS
t:entreguen # ¤	lLLIF6
t:entro il {x}	P5)<Kd
t:er bijna op	@;aG>P
t:er ist fällig	e8HMIC
t:er pago #	H]OOP7
t:er versement #	AAMNOa
t:erhalten sie in	?LJLJb
t:ersten neuen abschlag	KbMKG?
t:erteilen . wir	DGLKKa
t:erteilt . bitte	g<JKC=
t:es de #	YJ@]FB
t:es el {x}	SD6=VU
t:es sind zu	aNOPP@
t:escrito hasta el	GJ;R]I
t:est garanti jusqu'au	GG<K?j
t:est valable jusqu'au	CLpIW,
t:estimat tax ⏎	lEOOM7
t:estratto conto al	IGHLJc
t:et main d'œuvre	ADnD83
t:eur # by	jKDMDC
t:eur # ⏎	gT=C67
t:eur . ⏎	PT@YCI
t:eur ⏎ due	cIMN?<
t:eur ⏎ nächster	4DLL9l
t:eur ⏎ zahlbar	H@IKH[
t:eur ⏎ échéance	ZY6KI5
t:euro # .	mE6EA;
t:euro # ⏎	y8,E>.
t:euro . ⏎	RCO=DW
t:exces ¤ #	=I]NOU
t:exigible le montant	dJLMM<
t:expedición {x} ⏎	;CjI=7
t:expiration date :	@FMIDW
t:expiry date next	VA>JDP
t:f # #	C=QI<a
t:f # ⏎	BL?OMj
t:f . rozeboom	HLDNBi
t:f . ⏎	_H?LJF
t:factura # #	CIKNKb
t:factura n #	AHGNMf
t:facture # #	<IJMLk
t:facture de #	aZMNM:
t:facture de régularisation	IIFNKc
t:facture du {x}	WD;KF_
t:facture vers le	IGLMIc
t:facture ⏎ échéance	iE;NN7
t:factuur # #	K7;KGf
t:factuur # datum	@LEMIf
t:factuur van ¤	c:FIMC
t:factuurdatum {x} ⏎	T?SGCO
t:factuurnr . #	<MAOLh
t:faktura # ⏎	i?ELG:
t:faktura ⏎ datum	'JHJDy
t:fall due on	eE2I9E
t:fall to be	hNVMH4
t:familie brandstetter ⏎	kJ?C:7
t:fase # {x}	GLFNJc
t:fattura # #	AEFNLj
t:fattura # del	MG8LHa
t:fattura n .	X?CNMT
t:fatura tarihi :	eA5E;A
t:fecha concepto cargo	BC>KKi
t:fecha de cargo	XNQF@H
t:fecha de compra	=HaLDM
t:fecha de emisión	bA2JBQ
t:fecha de nacimiento	ILCMHf
t:fecha de vencimiento	^3M=9L
t:fee for the	GbBNLE
t:fee letter of	aILNMB
t:fee of ¤	Q=FLEX
t:fee ¤ #	;XUG=Y
t:fees ¤ #	RaGJG4
t:ferien geht es	HLAJIc
t:fermé du {x}	LL8NJi
t:ferrero marco int	T@FGFQ
t:festgesetzt # ¤	sAKNI-
t:fill in the	DNJMb>
t:fin de la	<B[C=O
t:fin de validité	ILhLL8
t:final balance ¤	T<EMJY
t:final date for	dIAJ[7
t:fine if paid	hMJON9
t:fine of rs	hLDNF:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MJG
t:fino a {x}	SJJY>M
t:fino al {x}	MW8BA_
t:first aid certificate	ELaL=F
t:first half ¤	X>NNLL
t:first installment ¤	fOPPO;
t:first of each	a;ENOR
t:first payment :	eFNOM=
t:first payment due	H<NOL]
t:first payment on	eCOPN=
t:first time on	P]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	GMAMFc
t:flat # #	AM9NHl
t:flat garage total	c@MOGA
t:fois : ⏎	g:GIH?
t:follow : ⏎	sAINK2
t:for # #	cIbMH6
t:for # days	.HNJ?g
t:for # month	-:hK8Y
t:for # on	CMENaF
t:for # year	5I@G@l
t:for # ⏎	:K3J@p
t:for : callum	<HAMEk
t:for a fixed	JMkBG7
t:for a new	9LaD7T
t:for a year	4^ZZU.
t:for another year	9C0k3Z
t:for good on	bELI<F
t:for jury service	KN>MXM
t:for one year	;KhJI=
t:for payment :	dDBLAA
t:for payment by	@MNOKb
t:for the first	PD8I[S
t:for the fridge	FMFLaB
t:for the moor	8KFKGi
t:for the new	<H;KaZ
t:for the next	8_@aER
t:for the period	:IJJCa
t:for the price	AL3K@p
t:for the quarter	^I@HFI
t:for the spring	UJGMe6
t:for the winter	AN?NHe
t:for the year	]>@C3U
t:for this month	PK>KI[
t:for three year	8HgDAH
t:for twelve month	LLbLIE
t:for two year	8GpJ=5
t:for you ?	EL=i:B
t:for you on	5H<LaX
t:for you to	ZI5LZL
t:for you until	aL]IU-
t:for your book	WJLMj8
t:for {x} and	cI@LM?
t:for {x} to	/H4MZa
t:for ¤ #	81"^Gr
t:forfaitaire # ¤	jLGJN:
t:forma de pago	Ki:F>F
t:fr # #	5:CJAr
t:fr # tn	LMaMJC
t:fr . #	aa'?,B
t:frai de #	1I<I@s
t:frai médicaux #	<@bKFF
t:frau mag .	EH:LHj
t:frau ursina caduff	LMCMMa
t:free . ⏎	HM<MaT
t:free cancellation until	DG;4[Q
t:free of charge	@GYEQM
t:fri {x} mon	GIIM6l
t:friday {x} .	:JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gNFNMF
t:friend of the	:A[LEM
t:frist von drei	KMaGMF
t:from # :	9>bFNH
t:from # am	7J=MEj
t:from # pm	CK=MKa
t:from # to	;G9KhB
t:from to ⏎	EIbMB@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@IFJ
t:from your account	Wa>IHB
t:from your card	dA4EDL
t:from {x} #	HLjK99
t:from {x} .	fEBD?M
t:from {x} and	EK[J>T
t:from {x} so	bMXMD;
t:from {x} to	KBgDCD
t:from {x} until	;HKEUV
t:from {x} up	AMhLH;
t:from {x} ⏎	]<a?EB
t:from ¤ #	"OJC4s
t:fund ¤ #	cAELC@
t:fällig am :	B7^I2S
t:fällig am {x}	_4ELHO
t:fällig gewesen am	1@GNGp
t:fällig werden :	Q]7G83
t:fällig {x} ⏎	P2=D>l
t:fälligkeiten : ⏎	eiBLA&
t:für # ¤	9ZAV:]
t:für # über	HMJMLb
t:für das jahr	b<BBIH
t:g # #	>F]KEM
t:galette des rois	;ICHVZ
t:garage total ⏎	c@MOGA
t:gas safety check	FM:NaO
t:geb . {x}	;AUI8a
t:geboren am {x}	LNCNEc
t:geboren {x} ⏎	IK<OMh
t:gebrauchte abrichthobelmaschine eur	bGLLK?
t:gebühr # ¤	a<IZDN
t:geht es am	HLAJIc
t:gekündigt wird .	;FYN7Q
t:geld nicht bis	aM=AKN
t:geldig t m	BGP=9T
t:geldig van {x}	MNoKK3
t:gesamt # eur	N?IF3c
t:gesloten op {x}	LNFNFa
t:get it to	[MDCS@
t:get one free	JN9NBg
t:get ¤ #	KCAIBa
t:gewesene folgebeitrag ist	?MKNI]
t:gezin bakker omschrijv	<LLONe
t:gilt noch bis	HGeFDD
t:giorni . ⏎	HNBLFb
t:go out on	HD4M?g
t:goed om te	HIBBCf
t:goes back to	9HGMFg
t:goes off on	3i9KEC
t:goes out of	GgHMN5
t:goes out on	d8-LIH
t:good up to	>C[JDO
t:gst ¤ #	3WHNLb
t:guarantee on your	ELjNK6
t:guten tag frau	GKCKFb
t:guthaben # ¤	3>dFB[
t:guthaben von #	6KIKLj
t:gültig bis :	FJiKK>
t:gültig vom {x}	HKiID9
t:h # #	]LeKI8
t:h # h	BL>NDm
t:h # ⏎	NF6@Ka
t:h . ⏎	DJYGc8
t:ha tempo fino	eDILDE
t:haben wir am	@E_GFO
t:haftpflichtversicherung wird der	/LLNMp
t:halbzeit . die	FLFKaC
t:half of the	aI?I4T
t:half price until	HMFM?^
t:half price ⏎	?MBIJb
t:half year from	MJ<ML^
t:half year to	_GYID@
t:half yearly charge	@CGNMg
t:half yearly in	DKNNNa
t:hallo zusammen ⏎	tE2@4.
t:hanno tempo fino	3L:G:m
t:has been cancell	CM?KMh
t:has been extend	GMeHG=
t:has been receiv	bLD[6@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI9[
t:has to be	mDAa_"
t:hasta el {x}	C7<8Za
t:hasta las #	6Gn>4F
t:hasta {x} ⏎	M<UARK
t:hausratversicherung ⏎ beginn	JNaK<Q
t:have it by	NF-SM^
t:have not receiv	>NMMJd
t:have the money	ONAC;]
t:have the ¤	oMJJE5
t:have this by	iMIKU>
t:have to be	RM_XO2
t:have to pay	UM:GCU
t:have your check	oNGK71
t:hear from you	*AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	EJGMKc
t:het bedrag van	a1KNMK
t:het contract eindigt	FLaMM>
t:het ons weten	GK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MCQ
t:ho # #	GNeMJ>
t:hofer gmbh lambach	=IIJHc
t:hogar # #	F?DMNi
t:hoja de la	JJJL<h
t:hold it until	VG4JNY
t:hold the date	iMLON7
t:höhe von #	P@FLHX
t:i # ¤	;<kFCC
t:i e .	U]aIC5
t:ich bitte um	^NJIT=
t:ich mich bis	AMHI=f
t:id # ⏎	aH;LBa
t:id : #	FMFOJd
t:id : de	@E>N?d
t:if it is	aJMKAD
t:if it isn't	GKbA]>
t:if the money	jNDHC;
t:if this is	lLBER2
t:if we don't	>HWQa:
t:if we have	eJGH;D
t:if we haven't	XKaA><
t:if you book	8LBH8p
t:if you can't	AND:j=
t:if you do	IJ>fDR
t:if you don't	ALMg6C
t:if you have	9L[=RX
t:if you haven't	;I=aMM
t:if you order	?M7F8o
t:if you sign	FNJI>b
t:if you want	ELa]<=
t:if you'd like	XEQL];
t:if you'd rather	YNG_=A
t:if ¤ #	V@:A>X
t:ihn ab am	;aIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	^Q?LG=
t:ihre anfrage vom	MNENHb
t:ihre anzahlung erhalten	?LJLJb
t:ihrem konto ab	>bONOC
t:ihrem konto de	:cMNNG
t:ihrem konto ein	EeHKK9
t:ihrer haftpflichtversicherung wird	/LLNMp
t:il certificato medico	GJNJ?a
t:il cimitero chiude	DL?KCf
t:il contratto dura	MNdLN;
t:il contratto scade	NMcML@
t:il contratto è	LLg@G=
t:il importo ⏎	9GLOMj
t:il scaduta il	=HKOOg
t:il suo abbonamento	FEbC=H
t:il tuo abbonamento	L@KDCa
t:il {x} .	MLH9bJ
t:il {x} ⏎	LFC7iD
t:im monat .	G;YIUQ
t:im monat ⏎	UKaY8A
t:imola lugo ⏎	LLcMK>
t:importe # ¤	C^*GD[
t:importe : #	ORXG=H
t:importe fecha límite	G@aLJI
t:importo # ¤	PU@G@O
t:importo da pagare	k@MON7
t:importo ¤ #	Ya:ID>
t:importo ⏎ #	^.BF;H
t:in # payment	fBNOO<
t:in . ⏎	X]>K;F
t:in a #	ENGOCh
t:in advance charge	DKNNNa
t:in assemblea il	hBJNE:
t:in by {x}	LH5IST
t:in conto il	IaKNI@
t:in corso dal	FHdIH@
t:in de app	CMCb9O
t:in de week	FJEL<d
t:in die zweite	FLFKaC
t:in drie delen	L4LNNa
t:in drie keer	XeEKF,
t:in drie termijnen	cCJKI@
t:in een envelopje	aLAH:O
t:in force since	LN?OMb
t:in full by	bJ?IAJ
t:in höhe von	X>AKES
t:in one go	nF?LA5
t:in our hand	VLJ[<F
t:in respect of	>NaONR
t:in teilen zurück	?LJLJb
t:in the book	SLBMc>
t:in the draw	CNIOMa
t:in the hall	INFM8l
t:in the office	QK@TVG
t:in the post	7JCKTd
t:in the shop	WK5HVK
t:in the week	1GaK;V
t:in three instalment	@KOOPa
t:in tre parti	Q?FNGW
t:in twee delen	TPFH=J
t:in two part	U??MIV
t:in writ by	>J2]QX
t:in your account	#>=HTs
t:in your area	KLGKAc
t:in your bank	)59I2~
t:in your name	@LgLZ8
t:in your road	EM=NaT
t:in your street	HOEOIa
t:in ¤ #	OBcME@
t:inc . ⏎	BMGMJd
t:ingangsdatum {x} ⏎	B?pE?2
t:inicio : {x}	9GKH=[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	0GMNNp
t:inscription . #	;KOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOD
t:installment ¤ #	g<INMI
t:instalment # of	P8?JIW
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNF:
t:instalment due date	b8MONE
t:instalment of chf	cMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	+_CLHa
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n>CIJ5
t:instead of {x}	ZK:KF]
t:int . #	V3;E@S
t:into your account	-?ELac
t:inv # ⏎	[<CK?L
t:inv no :	BKFLCk
t:invoice # #	7MFNFp
t:invoice # due	1KMNEo
t:invoice # ⏎	QABI<T
t:invoice date :	aJGLII
t:invoice date {x}	eMHOG>
t:invoice no .	3LGNM{
t:invoice no :	3KKNAr
t:invoice number #	qMIML0
t:invoice ⏎ date	;LJNFk
t:invoice ⏎ due	~GFMA"
t:ip # server	BGHNNc
t:is book for	PB1JPY
t:is clos on	8L;N:q
t:is due by	GaPIa&
t:is due for	8DaI<L
t:is due on	U8/KaK
t:is due to	0HhH=M
t:is enclos .	cK=NIX
t:is fixed for	FN<NaH
t:is for one	>KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINGb
t:is good for	@NoLD2
t:is good through	8L_OLO
t:is good until	<L]L^:
t:is held until	VJ6MGU
t:is made on	YL=MJT
t:is not a	:I=I8n
t:is now due	dLJOL@
t:is on its	=ICL=j
t:is on the	WK;NaF
t:is on thursday	CLYDd:
t:is on {x}	BH>H?g
t:is over on	E8_HAL
t:is paid by	jK=LK<
t:is paid in	hMHNL8
t:is payable on	CLDMJa
t:is plann for	X@FM@Q
t:is ready .	3bGMd>
t:is to be	~D,H0,
t:is up on	%?eD7J
t:is your until	=OnLE5
t:is ¤ #	gE)A'M
t:issu : {x}	]I=LSC
t:issu {x} ⏎	cBKERC
t:issue date :	CLENHf
t:issue date expiry	VA>JDP
t:issue date {x}	aITMFC
t:ist am {x}	1JX@Jd
t:ist bei uns	CMDGEb
t:ist bis zum	VK;Xa7
t:ist fällig am	j6DLD>
t:ist vom {x}	FLAMEa
t:it . ⏎	CF5J2p
t:it back by	FK>CWX
t:it by {x}	<G>IOh
t:it can be	8LiI6E
t:it ends on	FIoPC1
t:it has to	YMID5S
t:it in the	ZK@ENK
t:it in your	/JEK<q
t:it must be	BL7DfP
t:it no later	cK:7[4
t:it off by	N:HGXZ
t:it on {x}	;L]K9^
t:it out by	KK?F9a
t:it reach us	nNHE;8
t:it runs out	EMeMM?
t:it should be	?NHNDe
t:it stop on	9MaHMM
t:it to me	hNFJ9>
t:it to the	UK8K<e
t:it to us	SL??b0
t:it to your	W?ANGR
t:it up by	jM9J;@
t:it was due	6MGNFj
t:it will be	1?RI7]
t:its end on	EMlLL8
t:iv trim .	CKJNLa
t:jaar tot en	JMXG>R
t:jaar verlengd .	MNBa@D
t:je uitbetaald :	A=MNNc
t:jeweil # ¤	QcFLI9
t:jeweil per lastschrift	AcIKL>
t:john smith ⏎	>NEOIi
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAW?8Q
t:k # ⏎	<F>N=n
t:k . ⏎	FLINEa
t:kan t m	>G:cNI
t:kan tot en	MJ)[i"
t:keer ¤ #	iTAIH4
t:kindly let us	bLBHP:
t:kl # ⏎	=KaKEK
t:konto ab :	>bONOC
t:konto de #	:cMNNG
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	gDFKF=
t:krijgt van ons	@EBHaY
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	>AJONe
t:kundennummer # #	CHCJEe
t:kyle renshaw born	LJ@MHd
t:können sie bis	/NV4e5
t:kündigen sie bis	AM:g@?
t:l'eau sera coupée	LMKNDa
t:l'ordre du jour	:N@=k:
t:l'élève : adèle	BJJMGd
t:la cuenta de	g^:H@/
t:la cuenta del	i@AG;K
t:la cuenta ⏎	FLAILd
t:la date du	Z?YF@E
t:la invitiamo a	aMGJIE
t:la junta del	5DAIPa
t:la junta extraordinaria	ELGNDc
t:la ley #	GF:DHk
t:la preghiamo di	cIAD<J
t:la prova di	@WfIC7
t:la période du	EKKOLc
t:la période en	MMeKK9
t:la sua patente	JM>NId
t:la sua polizza	MLfNM;
t:laat het ons	BJWaJ7
t:landlord gas safety	MMENMa
t:las # :	9HaAIP
t:las # h	@L_LCH
t:last date for	[GXKc*
t:last date without	aNHMFB
t:last day :	4KRC=Z
t:last day for	W;H>KO
t:last day of	(Fa<2Q
t:last day to	C@.[o3
t:last day with	=MPI;a
t:last day work	HM5LEm
t:last service :	@LSJ>V
t:last time on	YKaKD>
t:lastschrift {x} {x}	AbIKL@
t:lastschriftmandat erteilen .	DGLKKa
t:later than #	NC;h?>
t:later than {x}	EJBKLe
t:laufzeit # monate	=X]XC2
t:le : {x}	3Zd::E
t:le avant le	UL9aR6
t:le compte de	_?DH8V
t:le feste .	IMFMAc
t:le goff ⏎	FMJO<j
t:le montant ⏎	dJLMM<
t:le reste #	NLH_C?
t:le rogamo que	dJGKG@
t:le {x} #	I^aK@8
t:le {x} et	WWUEP@
t:le {x} le	P]LMF@
t:le {x} ⏎	I0P[:X
t:lease : {x}	IE9LDk
t:lease begin on	KNaMHD
t:lease expir on	NOaH]4
t:lease is up	>MRMJT
t:leav us on	8F?EEl
t:leav your account	g[>HJ&
t:leav your bank	dHCF]1
t:leave your bank	9jELM7
t:left . ⏎	CFHM;a
t:left : #	<K[JZ0
t:left on your	U[SNH<
t:left us on	JMFMIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	a[A?@D
t:lesgeld in drie	cCJKI@
t:let me have	LOIIa9
t:let me know	<N<GeG
t:let us have	iI7?T)
t:let us know	:JRZKM
t:letter of {x}	^I@MJI
t:libellé débit crédit	DGKMIe
t:lieu de #	>dEIGD
t:liever niet ?	8HTm+1
t:limite de paiement	dA;GJC
t:limpieza parqu serenazgo	PaJHG=
t:line . ⏎	JMGNMb
t:llega hasta el	MMdIH=
t:lodg with the	MF?LRY
t:look after your	BFQL?V
t:look at your	?J@N9n
t:look for it	PGCL<]
t:look forward to	RMFJaA
t:look out for	K?9H2f
t:loonstrook periode #	HN@MJf
t:loopt af op	F0fGCH
t:loopt t m	;FU87T
t:loopt tot en	WJaR??
t:los # ¤	QJL@JX
t:lr # kxd	?LXM=T
t:lucie morin ⏎	aMLNJ@
t:lugo ⏎ validità	LLcMK>
t:läuft bis zum	KNrDJ1
t:läuft noch bis	IM?LKf
t:límite de pago	WA=FHQ
t:líquido # ¤	>DJMMe
t:m # ⏎	KC=MBe
t:m . et	:?;KBr
t:m . on	THdI:?
t:m . ⏎	>HQS_E
t:m n .	P@JKEX
t:m n ⏎	fIKMM;
t:m {x} ⏎	D?Y@8U
t:maak het bedrag	iHHLH;
t:marco int .	T@FGFQ
t:maschinen hofer gmbh	=IIJHc
t:may use the	JOaMAH
t:me have it	FOJKd:
t:me know by	<N<GeG
t:melden sie sich	?NG=j8
t:member # #	EJ5JGo
t:member since {x}	INaKIA
t:membership has been	>KPHLX
t:mensa # periodo	aDCNNC
t:mensualité : #	fMHKD=
t:merci de nous	aKBYL?
t:mese . ⏎	8E9d3Z
t:mesi . ⏎	IB?FN_
t:met een jaar	HM:f??
t:met {x} .	Y=>XUM
t:meter # #	HNHOJa
t:mietprei # ¤	bEMNN@
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	G2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mit ablauf des	AJCICc
t:mit einer frist	:I[UF9
t:mo {x} do	HKHNJb
t:mode de règlement	Va7JCE
t:mois . ⏎	=9)d>[
t:mois de décembre	EGCMBj
t:monat . wir	;EFHa_
t:money in by	aOLMEE
t:monsieur ⏎ votre	HCjI>@
t:montant # ¤	La6HFG
t:montant : #	HM9EDa
t:month . the	:JSa]5
t:month . ⏎	JA/ACo
t:month commenc on	@KSNLR
t:month commenc {x}	DMjNN6
t:month ¤ #	j<@HGF
t:monthly service fee	=HELMg
t:moor arriv on	8KFKGi
t:more due on	jILON9
t:morin ⏎ #	aMLNJ@
t:mot avant le	@KHWZ4
t:mot runs out	LMfNL:
t:moved out on	IO;OMf
t:movimiento de la	FLAILd
t:mr b .	=G>LDg
t:mr t .	KIMNBf
t:mrs a .	ML=NKg
t:mrs d .	aICNNH
t:mrs p .	MKHNKa
t:ms r .	ML?OMd
t:mump röteln #	DKAMFh
t:muss bis zum	UNAaD=
t:must be in	qK9?a*
t:must be lodg	AM[J^4
t:must be paid	aK>LAH
t:must be receiv	^J=BUB
t:must be with	AF1YQ^
t:must have it	SK=a9J
t:must have left	9MkA3G
t:must have your	LI8[XG
t:must pay the	BNHNHb
t:must reach the	6DGaWI
t:must reach us	JG<@XY
t:must tell us	GN:UZ?
t:mutuelle des troi	IKENJb
t:muy tarde el	D?QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@bKFF
t:ménage de #	Y@CMFR
t:müssen nicht tun	?a>EFV
t:n # #	>A@F?o
t:n # ⏎	Z7[F6M
t:n . #	?LNIAd
t:n . osei	XD>ILL
t:n º #	/5PHCe
t:nach den ferien	<H:G8p
t:nachzahlung # ¤	j4>D?Q
t:nachzahlung von #	n9HLH5
t:nandakumar ⏎ payment	bCFKHA
t:nata il {x}	IK>N7k
t:nato il {x}	HJ=M;k
t:nd payment on	hDNOK?
t:need it by	kNBG;?
t:need to be	PJf?R)
t:need to know	CJ[b:@
t:need to pay	FJ@IEa
t:net # days	eJIMH;
t:net # ⏎	k@RJ:8
t:net pay #	-:_MGh
t:net à payer	QK9JAU
t:netto # ⏎	5>MJEl
t:netto ¤ #	8;FMMi
t:netto ⏎ #	DJcFCB
t:new balance ¤	oMOJH3
t:new day ⏎	GLIL;i
t:new york ny	gBNOL;
t:next bill date	aEdKG5
t:next check up	;F:KbM
t:next inspection due	=CgDB4
t:next meter read	DGJN:i
t:next payment due	TZ<HBJ
t:next scan is	3FFLQ]
t:next schedul read	8>@GBm
t:nicht . ⏎	?L8HTa
t:nicht bis zum	RNA]J@
t:nicht tun .	DbBWE@
t:niet betaald .	hLMLJ8
t:niet eens met	:J=<i<
t:night from ¤	DLLNJd
t:no # #	;FaL<O
t:no # ⏎	BDWI>Q
t:no . #	GCeCJM
t:no . :	=KGMJi
t:no : #	4H:J7~
t:no : cs	HMKMGa
t:no cs #	BMJNMc
t:no earlier than	:NbB5]
t:no hard feeling	8J>jV8
t:no later than	Z?E[T>
t:no longer be	@LVMIO
t:no más tarde	[HDKa?
t:noch # ¤	RD>D@W
t:noch bis zum	=Ga?2V
t:noch bis {x}	EG<K@m
t:nog niet betaald	cLBKHC
t:nog te betalen	M:BLLY
t:nog tot en	>LdY4C
t:non oltre il	TEFW;R
t:noon on {x}	UNBY:Y
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	GL<p2>
t:not have to	6L>GDj
t:not later than	PEP8VN
t:not paid by	SM?LIS
t:not receiv it	>NMMJd
t:nota # #	O@NNOU
t:nota di credito	FILOMa
t:noth to pay	4GDM>r
t:notice . ⏎	Sa9J4P
t:notice date :	IMHHIb
t:nous au plus	7L5hHG
t:nous avant le	7L8[V>
t:nous avon bien	EHIJ?f
t:nous faire parvenir	cHLGGC
t:nous vous remercion	aKECZ8
t:now ¤ #	LA[Eb8
t:nr . #	3=aDJ]
t:nr datum betrag	QEIN@Q
t:number # #	fGOID@
t:number # ⏎	_DVK=E
t:number . ⏎	;MBNJk
t:number : #	PHIJ>X
t:number ending #	BKKNJa
t:nur # ¤	BI7G;k
t:nur noch bis	8Ga>9S
t:nur vom {x}	KN?NLd
t:nº # #	>DINMe
t:nächster termin :	3CJKRc
t:né le {x}	@KTMGT
t:o # #	YI;KAT
t:o . box	GJ>JIe
t:o b .	EM5LJm
t:o por transferencia	XH@EFV
t:of # %	PIRJ9Q
t:of # :	[H9LBP
t:of # is	WK9MIR
t:of # minut	9G>MEm
t:of # month	FMaLMD
t:of # on	8b;NMO
t:of # was	HBJONd
t:of # will	UA9ME[
t:of # ¤	a6BMMH
t:of # ⏎	p>GC.?
t:of birth :	JNDNIf
t:of birth {x}	JODOKb
t:of chf #	cMOOO>
t:of each month	;_=LHU
t:of eur #	dNMNG@
t:of expiry :	MNeON<
t:of expiry date	IHgM@8
t:of issue :	JJJMIa
t:of r #	^W>K?D
t:of rs #	JaNJ?P
t:of rs .	SU;I_A
t:of s ¤	?NLONb
t:of service :	HObMJ?
t:of the month	bBEFDJ
t:of the old	JNcN<F
t:of the season	;NDTCa
t:of this notice	@M@I[S
t:of your account	Wj=CC)
t:of {x} and	WL;NJX
t:of {x} to	[LaON:
t:of ¤ #	WTKG<T
t:off if paid	=JILLd
t:off on {x}	>F@K;r
t:off when you	JNANNb
t:off your card	LV5C>Z
t:offen # ⏎	;?@LAg
t:offen . ⏎	hEZI>9
t:offic are clos	BNGNJb
t:office by friday	eOI?2[
t:office no later	SN?W:S
t:office of the	=L>L>o
t:ohne abzug bis	aNLKKB
t:om # uur	?B>KGd
t:om te weten	HIIABc
t:omschrijv vervaldatum voldaan	<LLONe
t:on . ⏎	X@@JB]
t:on : {x}	GI@H)k
t:on account #	b<OPPH
t:on account for	dMNOJB
t:on account ¤	aENNHF
t:on file :	<AIMLa
t:on its way	3ZCL=c
t:on or about	AYAL<c
t:on or after	*TDE@s
t:on or before	a<L[FB
t:on or just	PR<FCR
t:on our account	aLMNMA
t:on sale until	LNCLEb
t:on the back	]C?J>O
t:on the day	TFBL@W
t:on the first	p6<I@:
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM?LaL
t:on these date	fFKOL>
t:on your account	?9gJAI
t:on your bill	W[EON>
t:on your card	21aE5b
t:on {x} .	I6PNVT
t:on {x} :	GGSL@Y
t:on {x} ;	L=2?V_
t:on {x} and	QQTI.W
t:on {x} for	PK5a<Z
t:on {x} or	BKGIKe
t:on {x} so	[I]J3A
t:on {x} to	DAnNE6
t:on {x} will	RC]M>J
t:on {x} with	7IaLBF
t:on {x} {x}	SV8K=W
t:on {x} ¤	_H_MM4
t:on {x} ⏎	HFa9QG
t:on ⏎ #	-<OKDn
t:one line .	JMGNMb
t:ontvangen ¤ #	;DEHKg
t:ontvangt ¤ #	:ILLKf
t:op # en	EFEM>e
t:op je salari	GmGF=4
t:op onze reken	bD=D<O
t:op uw reken	75UEIa
t:op {x} .	g5&2]H
t:op {x} en	OWWOP@
t:op {x} {x}	WCBL<a
t:op {x} ⏎	aGT4W2
t:open balance #	:JIMGj
t:open balance ¤	:GJOOg
t:open ¤ #	_HFK@F
t:opvang daan visser	bBHLGA
t:opzeggen kan tot	GK;g8O
t:opération débit crédit	EEIKGe
t:or after {x}	HNXK:Z
t:or before {x}	PC1<4d
t:or just after	LR<GDU
t:order # #	HJHOGe
t:ore # :	GJPX9R
t:ore # del	=AgBCF
t:ore # ⏎	<FIE1k
t:other amount due	aKONLB
t:other ¤ #	g?INH?
t:our account by	hJEFC=
t:our hand by	QMKa=K
t:our record show	NMbL[7
t:our ref :	CKINKc
t:our ¤ #	S<?MNV
t:out . ⏎	CL?LSc
t:out for the	XB<K;a
t:out in balance	CJIMKe
t:out of date	DKoNH1
t:out of service	MO?OMb
t:out of the	3HJCo5
t:out of use	<H1IDm
t:out of your	Ng4GGB
t:out on {x}	aGEDX?
t:out paid in	BFOPOb
t:outstand : #	dH<J:H
t:overmaken : ⏎	a>GNCI
t:overzicht gezin bakker	<LLONe
t:overzicht van uw	W5DLKW
t:owe you ¤	2JHLGo
t:owe ¤ #	gAFHEB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	a8EDY%
t:p # #	AJCNMd
t:p . a	5?bD?J
t:p . nandakumar	bCFKHA
t:p a .	L@RIBS
t:p m .	S>1cXC
t:p o .	GJ>JIe
t:p s .	?EINAi
t:paga entro il	eIKMH>
t:paga hasta el	eIGGD@
t:pagabile fino al	kK;C?5
t:pagar # ¤	aY;B>6
t:pagar ante del	U@BI9Z
t:pagar ¤ #	W[<IE6
t:pagare entro il	aIFI=L
t:pagare entro ⏎	k@MON7
t:pagare ¤ #	RQ@>GS
t:pagata . ⏎	aLGGCI
t:page # of	RB"H>f
t:pago # ante	iLKMJ9
t:pago # ¤	H]OOP7
t:pago : domiciliación	6jDMG;
t:pago de ¤	d>KOKC
t:paid . ⏎	aK9JW?
t:paid by :	bOKON<
t:paid by card	;;GICl
t:paid by the	1NENJp
t:paid by {x}	^GXG@C
t:paid for by	KNDM?]
t:paid in advance	dO@H5P
t:paid in balance	BFOPOb
t:paid in full	AGhJAC
t:paid into your	>IJNNe
t:paid no later	bNKJH@
t:paid on or	fNIIL@
t:paid out paid	BFOPOb
t:paid to you	0J8JDx
t:paid up to	=NmIG6
t:paid with thank	?NKOLb
t:paid you owe	ANNONa
t:paid ¤ #	&=QI9w
t:paid ⏎ #	P>EKHU
t:paid ⏎ balance	wNOPN*
t:par carte le	=H7I=l
t:par mois .	<<+a4k
t:para el ascensor	bIMJJ>
t:para el tejado	bGLLL?
t:para el {x}	9D6EUY
t:para evitar la	ZL>aC:
t:parent portal .	cAKMKC
t:parqu serenazgo total	PaJHG=
t:part and labour	=LXHDO
t:part due date	c@MOGA
t:part eur #	bLDNHI
t:part {x} ⏎	Y@7GAP
t:parvenir avant le	RN>QOO
t:parvenir pour le	QHJO3]
t:pass on to	?KFODi
t:pax s ⏎	INLOHa
t:pay # ⏎	/:_NGf
t:pay : ¤	r?OOG0
t:pay as follow	rAJNL2
t:pay at the	iLLL<>
t:pay by :	fEGM_4
t:pay by {x}	DHIKbH
t:pay no later	mLJEI:
t:pay on or	jHILM<
t:pay period :	EMGOOa
t:pay period {x}	<G?MJo
t:pay the first	QaOOM8
t:pay this amount	iGBKD;
t:pay this by	eNLNM<
t:pay within #	>HdMFX
t:pay your premium	ZMfOK5
t:pay ¤ #	fB?H<I
t:payable au plus	vLHFG-
t:payable by you	wHKNA)
t:payable by {x}	>I^NA]
t:payable en deux	rOLLL-
t:payable en troi	|HLNM#
t:payable in two	bJLNJ7
t:payable to you	*FCLEs
t:payable ¤ #	]8DL=T
t:payer # eur	k?F?@9
t:payer # ¤	OK8B<W
t:payer # ⏎	P9;KEX
t:payer au plus	XGFB;U
t:payer avant le	];=EBP
t:payer pour le	S=GH^M
t:payment # :	iBNOJ9
t:payment . ⏎	aGGNME
t:payment : {x}	BFGNEb
t:payment : ¤	n<OON6
t:payment date :	Q<EJGS
t:payment due :	@4ALAe
t:payment due date	P/DKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	GbENEE
t:payment must reach	AIF5/h
t:payment on account	p5LME8
t:payment on {x}	KDCMCa
t:payment to you	+?FKDx
t:payment will be	7aDMC_
t:payment ¤ #	Be?F;M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLFLKA
t:penalty ¤ #	qDJMF3
t:pendiente # ¤	m=DJC9
t:pendiente desde el	[GGK@Q
t:pension ¤ #	3<JKNo
t:per altri #	G[YF?D
t:per child .	KMKHaA
t:per la disdetta	EJ=eJ=
t:per lastschrift {x}	AcIKL?
t:period . ⏎	@M[MYG
t:period : {x}	;F]G?N
t:period from {x}	MOjNM7
t:period of #	DNaNKH
t:period {x} to	S=aFGE
t:period {x} {x}	W?6KK[
t:periode {x} t	FN9KKl
t:periodo de facturación	EN>NKe
t:periodo in corso	C>UNEQ
t:periodo voluntario :	[E9IHL
t:periodo {x} al	GLENMa
t:piano payable en	fMOOO:
t:piano troi séanc	DHIMLa
t:pièc et main	ADnD83
t:più tardi il	PCBPb>
t:plan ¤ #	La>ZAE
t:plazo de ingreso	kJILM7
t:plazo de pago	YIDL_?
t:plazo hasta el	mKAG?2
t:please bring the	XMJMc3
t:please ignore the	3MFNAo
t:please let us	nNDL;>
t:please pay :	eIONO@
t:please pay as	rAJNL2
t:please pay by	fELKW7
t:please pay it	]K]NK?
t:please pay the	q^MNG(
t:please pay within	6JfOL_
t:please pay your	fIdOH0
t:please return the	XNJIY=
t:please send us	cJJIKI
t:plot # b	?K6LHp
t:plus tard .	KGEMFd
t:plus tard le	Q?FTNO
t:pm on {x}	:J<Z=d
t:policy effective date	EM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	:KFMKf
t:policy period :	LKaHEB
t:policy period {x}	WMsLM+
t:policy start date	IOaNGA
t:policy will be	UG;FKd
t:ponerse al día	kE=C;>
t:por # ¤	<H:j@@
t:por el banco	AfFJH<
t:por escrito hasta	IK<RUP
t:por su banco	aQ>B>D
t:por transferencia ante	CIKFEc
t:por ¤ #	4Y=DbF
t:portal . we	cAKMKC
t:pos leistung zeitraum	DJcFCB
t:post detail amount	JMKOIa
t:post to you	>LZJ7W
t:pour # mois	?A5_D]
t:pour la période	FMLONa
t:pour le {x}	P?>DZM
t:pour un an	:QRR?S
t:precio garantizado hasta	BLQA:X
t:premie ¤ #	9HY_EI
t:premio ¤ #	=7EKMm
t:premium ¤ #	RY[DA;
t:prend fin le	=EgGB@
t:present cover runs	LOdOO<
t:prestation période montant	BGKONb
t:preventivo # approvato	hBJNE:
t:previou balance ¤	6BMMKl
t:price of #	DMDLAb
t:price of one	EM?MAe
t:price ¤ #	cQaUH5
t:prima # ¤	D@=bCI
t:prima . ⏎	KK=JBg
t:prima rata #	G;JMLa
t:primer pago #	iLKMJ9
t:prise d'effet :	AHcMDC
t:prochain prélèvement :	aIFK@I
t:prochain versement :	9:DM9l
t:prochaine facture vers	IGLMIc
t:promoción válida del	KN@NMb
t:property tax ⏎	nNJMI0
t:prossima consegna cialde	KKFMCd
t:prot . #	HJGOLb
t:prélevé sur votre	JcOOO?
t:put it right	aNIL>G
t:période : du	HW9NL_
t:période du {x}	aI4JIS
t:période en cour	IJaFHF
t:période montant ⏎	BGKONb
t:póliza hogar #	D=:MMn
t:quarterly tax ⏎	jINNJ7
t:que vous avez	BF@I>g
t:quota ¤ #	9AZIJa
t:r # #	kC?C-D
t:r # ⏎	RL?F3]
t:r . adeyemi	4lHID6
t:r . ⏎	.B7JVZ
t:r l .	AJENKi
t:rata # euro	F=KMK_
t:rata entro il	cKKKB@
t:rata fr .	JcINL:
t:rata scadenza importo	c0CF:C
t:rata scaduta il	?IJOKc
t:rata ¤ #	aHLIDF
t:rate # #	AHMOOa
t:rate # %	R>SIEN
t:rate # {x}	g>@ON?
t:rate # ¤	eHMNN;
t:rate nr .	V@AKIQ
t:rate of #	=JGMHb
t:rate on your	8I^MJI
t:rate ¤ #	<;NKIf
t:raten zu je	gGKNJ<
t:ratenplan abgeschlossen ⏎	,<LMNv
t:ratenplan ⏎ #	~5CIE"
t:reach the secretary	=G?UbA
t:reach us .	jKAID:
t:reach us no	cNG>X8
t:reach us on	5I@HEq
t:reach you by	/I6B7w
t:read date ⏎	BFDHIb
t:receipt no .	HNJOMa
t:receipt no :	GLHODg
t:receiv it by	>NMMJd
t:recepción o por	PHBZ<U
t:recevrez # ¤	;CIHGh
t:rechnung # #	2?@KIt
t:rechnung # vom	;FINKh
t:rechnung # ⏎	fNNNO;
t:rechnung nr .	PH5LHY
t:rechnung vom {x}	R;<IA^
t:rechnung ⏎ fällig	p4;LH4
t:rechnungsdatum {x} ⏎	Ra;E<I
t:rechnungszeitraum : {x}	R>=G?Y
t:recibo de #	S;JKL_
t:recibo de salario	IMHOMa
t:ref detail debit	DIJOKd
t:refund ¤ #	G@GG<b
t:registrato il {x}	EJeMB>
t:reitverein einstellgebühr #	[a?>;/
t:relevé arthur zélie	GMFNLa
t:relevé de compte	EEFLCe
t:remain balance ¤	fOOPO<
t:remain ¤ #	UG]MA5
t:remind you that	RMeKH8
t:rendez vous :	BBGLaJ
t:renew automatically on	G>W@LW
t:renew for a	FODaDH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>F>
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:C
t:rent this plot	FNCNLc
t:rent ¤ #	d@DHDA
t:requir to pay	aLKPOC
t:reste # ¤	_GFa@7
t:reste à payer	IG>GJ]
t:result will be	HICOHe
t:return the slip	ZN^AF:
t:return this slip	OK9]R8
t:return to you	>IDN:g
t:rilasciato il {x}	FJbJAB
t:rm # ⏎	a?2J>N
t:roll over for	?JCKMc
t:room # ⏎	>C8LdD
t:rs # .	_GDL?F
t:rs # is	eMIMJ:
t:rs # ⏎	a>/].L
t:rs . #	fH%DU?
t:rue des tanneur	CKXL@[
t:rufen sie uns	?M>Dg<
t:runs from {x}	bF9GRQ
t:runs out on	LFiAK?
t:runs {x} to	]I?NMY
t:règlement au plus	pMGEF/
t:régler avant le	aH<D:N
t:régler en troi	bFFNFB
t:résiliation avant le	DL@bI?
t:rôle rendu exécutoire	HKGMBd
t:röteln # :	DKAMFh
t:s # #	;L;KFk
t:s # ⏎	aU16FK
t:s : {x}	BKmMI2
t:s a .	@DNLDa
t:s r l	EKINNc
t:s ¤ #	W5LGUL
t:s ⏎ #	iXCE@(
t:s ⏎ date	HMJIBf
t:said no .	eFPLE:
t:saldo # ¤	GEcJGC
t:saldo # ⏎	YKXKK=
t:saldo ¤ #	P.,BBa
t:samen ¤ #	f9=EGE
t:saturday {x} #	aCAK;X
t:sauf si vous	HL>aHG
t:say yes by	>I;BWY
t:sc # ⏎	<JQMGX
t:scadenza importo ⏎	].CE9J
t:scadenza {x} ⏎	N62FW[
t:scaduta il importo	6EJOLn
t:scan is on	3FFLQ]
t:schedul read date	=EBHIf
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	KM5ONn
t:school fees ⏎	gCOON<
t:school office by	aOJJGC
t:schuldenaar mijnheer kristof	FLJMKa
t:scolarité de lucie	aMLNJ@
t:se acaba el	]E_FG3
t:se ha renovado	bJB9a9
t:se reanudan el	FH>LWV
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ABJ
t:se termine le	2=g<?H
t:se tiendra le	FH?LEa
t:second payment of	fNOPO;
t:second payment on	aDMNKA
t:seconda rata #	F@JMM^
t:see it by	NIAJ:a
t:see the one	JMGNMb
t:see you on	3K?M7p
t:sehr geehrte frau	;YRCNN
t:sehr geehrter herr	9FQAQX
t:seit # .	>KQD8d
t:seit {x} ⏎	BHcBBD
t:send it back	1JaCBR
t:send it to	UKEK;a
t:send us a	:M=[c:
t:send us the	KL?Gi7
t:sent to your	?JDN?h
t:sepa lastschriftmandat erteilen	DGLKKa
t:sera coupée le	IJIOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	PaJHG=
t:server # #	BGHNNc
t:service charge for	gHBMI=
t:service charge ⏎	DKNNNa
t:service date :	9I]D;M
t:service date s	7H^JBK
t:service from {x}	KN6OIo
t:service period :	LN:MKh
t:shall be credit	<FFMIf
t:shall commence on	DM<ILi
t:share ¤ #	dJHNI?
t:should arrive by	MHCJ=a
t:should be in	RIGI0]
t:should be with	PK<HOV
t:shut at #	aLFLAD
t:si avvisa che	MKCLBd
t:si conclude il	GGhJD8
t:si no desea	FN?W?U
t:si no está	XL@;b7
t:si no lo	RM[Q?=
t:si no paga	jNKBK8
t:si vous le	BK?M=b
t:si vous réglez	jKJJL8
t:sich um ein	JNEaMI
t:sie # ¤	oT@AF4
t:sie bezahlen ⏎	lBHNL6
t:sie bitte bis	9MX[MD
t:sie bitte zum	fLKKC;
t:sie den betrag	cIHECN
t:sie haben bis	[L=>=Z
t:sie haben zu	i5IMH=
t:sie ihn bis	aLFDY;
t:sie in teilen	?LJLJb
t:sie müssen nicht	?a>EFV
t:sie so aus	AFLMNb
t:sie spätesten am	OG?BSX
t:sie uns bis	BM8If:
t:sie uns den	GNICaA
t:sign and return	EN^@BX
t:sign on {x}	WJ@HGV
t:sign up by	>K=D5m
t:since {x} .	ZJ[HX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP@
t:skikur familie brandstetter	kJ?C:7
t:slip with ¤	lMHM:A
t:so aus :	AFLMNb
t:so that it	aKFIR=
t:so ¤ #	g@FKDA
t:socio # ⏎	3?@@Ks
t:socio : ⏎	gLBMGC
t:soit # ¤	c_@D>9
t:solde # #	4FhLLE
t:solde # ¤	X0FDCT
t:somme avant le	gLFHD=
t:somme pour le	bMMLLA
t:son terme le	IKfKJ;
t:sort it by	fNJKD;
t:spend ¤ #	7H;K_U
t:spring term ¤	qBHM=2
t:spätesten am {x}	@H@LTZ
t:sr . almansa	bGLLL?
t:st half paid	>DHMFh
t:st half ¤	QaKNK-
t:st payment on	fEPPO@
t:start : {x}	7^L>@T
t:start again on	W=DJ7X
t:start on {x}	?KYMLN
t:start {x} and	GObOGB
t:start {x} ⏎	<AaBBQ
t:statement date :	HJ?NHf
t:statement date due	[HAK>I
t:statement date {x}	DFEMGa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	@I=MIl
t:statement period {x}	HN?MNj
t:statement will be	CEANHg
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	f8EHF@
t:stellplatz vertrag geschlossen	JNgJF:
t:steuernummer # #	CLHNKd
t:stop at midnight	=MSJMR
t:str . #	BK@JZ_
t:su cuenta ante	9ALK@i
t:su cuenta de	7gBGCL
t:subscription renew on	9e<^H9
t:suffit de nous	FJ;aU?
t:suit : ⏎	CBHNIc
t:suite à notre	JLHNIb
t:suite à votre	IJILFc
t:sul suo conto	7RCH@c
t:sum ¤ #	FBENHa
t:summe # ¤	mIGJG=
t:summon to appear	COCN>i
t:suo conto entro	=BHHBe
t:suo conto il	EeFNE?
t:supply and fit	gKOON:
t:sur ton compte	N]FF:L
t:sur votre compte	ID?<Md
t:számla kelte :	n9-A-7
t:séanc : #	cHBOLA
t:séjour du {x}	ML:NKi
t:t # ⏎	0>GJaT
t:t m {x}	:<KX3b
t:take place on	5I@MAu
t:take ¤ #	Fk9CG<
t:taken from your	KdAMJH
t:taken off your	]XFFV<
t:tard . ⏎	KGEMFd
t:tard le {x}	QI>>;m
t:tardar el {x}	TE=V5]
t:tasso # %	BLfLK9
t:taux # %	?KgKL7
t:tax code #	ENIONa
t:tax invoice #	5LMONm
t:tax invoice ⏎	,LGM@z
t:tax year ended	>NELIe
t:tax year to	FL0NKp
t:tax ¤ #	@EKNKc
t:tax ⏎ #	oHMNJ2
t:tax ⏎ first	gMPPO9
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	lEOOM7
t:tb # #	BGDNNd
t:te betalen #	M5>JE[
t:te betalen :	c=GLIE
t:te betalen op	oDLKN0
t:te betalen voor	<I?LIj
t:te betalen ¤	cJCEG@
t:te ontvangen ¤	;DEHKg
t:te storten voor	gE?J9M
t:te voldoen ¤	l?KLF7
t:teilen sie uns	<NVEZ@
t:teilen zurück ⏎	?LJLJb
t:tejado sr .	bGLLL?
t:tell the office	9LFT=e
t:tell us before	JNEDdB
t:tell us by	;I;lD<
t:tempo fino a	ZI7E=Y
t:tempo fino al	T@8?TR
t:ten laatste op	C:MaZE
t:ten work days	7N<KJl
t:term # :	<NBNJi
t:term # month	>HSEIS
t:term # {x}	CM4NLl
t:term : #	e?TG6A
t:term : due	tD=M77
t:term : ¤	pMNON/
t:term are #	gMIOK6
t:term begin :	GL6LGl
t:term begin on	ALANAh
t:term date {x}	DN?MKf
t:term of this	FLANOb
t:term {x} to	>MVMDP
t:term ¤ #	c@DK8I
t:termijn # :	bBHLGA
t:termijn uiterlijk betalen	iAMNN9
t:termijn ¤ #	AHLNLa
t:termijnen van ¤	;iFLF<
t:terminant par #	B_?ABJ
t:termine di pagamento	bC;H@L
t:termine ⏎ elterncafé	DLHLbB
t:terminplan auftrag #	:HIKHh
t:teruggaaf aan m	0GMNNp
t:than {x} .	;LBMNg
t:thank for choos	jFBOM;
t:thank for the	?ONOMc
t:thank for your	=LFN^U
t:thank you !	DIHMAf
t:thank you ⏎	OGCH<Y
t:that fell due	=NGMDc
t:that is by	SJ3CaA
t:that was due	aN@OKN
t:that we have	WNGJY2
t:that you were	KOHOJa
t:that ¤ #	fCFJFA
t:the # st	mC?MJ7
t:the # th	V[3H7O
t:the agreement is	@M=LKl
t:the agreement you	NI@NL[
t:the amount due	gOFON;
t:the annual meet	CNNO9l
t:the balance of	bGHNLD
t:the bank holiday	JG=LEa
t:the book for	?NIOh;
t:the card ending	3q>GK4
t:the card on	5X<ILT
t:the card you	:J1KBq
t:the close of	hKRI>9
t:the co op	VKBM>S
t:the date of	[KaKE?
t:the day .	HMFNDa
t:the day before	ha>K;6
t:the desk by	DIaWAJ
t:the direct debit	8WDGGV
t:the due date	CLCK@c
t:the end of	aCU[8?
t:the first of	nL=KG9
t:the first on	GaMLBO
t:the first time	P]=KIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	@LQMC]
t:the hall on	GMNO=a
t:the instalment of	Y?FJJO
t:the keys on	@IeL9E
t:the last day	1JaUU@
t:the last on	]N?NEF
t:the last time	YKaKD>
t:the lease begin	KNaMHD
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	[NJM;Z
t:the money by	UMAD<X
t:the money in	fOLMD;
t:the moor arriv	8KFKGi
t:the new amount	<FJNMg
t:the new rate	<_FOKK
t:the next one	NZ@MBQ
t:the next ¤	ZaCLK5
t:the night of	]I=G:N
t:the office clos	hM@L@=
t:the one line	JMGNMb
t:the other half	kLMMB7
t:the other ¤	h@INI>
t:the payment of	)dFNC]
t:the period :	CL<NKj
t:the price of	<G,J@x
t:the remain ¤	gKNOA>
t:the reminder dated	?NOOJb
t:the rest by	PNEM@[
t:the road is	QK;MHb
t:the salt road	I>>J]H
t:the school office	fNFIF>
t:the season on	:LQAFX
t:the secretary by	<F=Re@
t:the term of	>L_MKE
t:the treasurer by	nNCL:6
t:the week of	/G[K>Y
t:the year #	jHFNK9
t:the year ended	HNDNMa
t:the year ending	3FWJDU
t:the year to	SJ9J?c
t:the ¤ #	P=/A=e
t:then ¤ #	[:HMJU
t:there is no	NJJJ;_
t:there is noth	>H>ODk
t:there will be	>JBM=m
t:these date :	fFKOL>
t:this by direct	AiNMH:
t:this contract ends	ONcJO?
t:this letter .	RM@Ha>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	9WXMGL
t:this year .	h@7FBK
t:three : ⏎	oDMPO2
t:three installment of	iMMOO7
t:three part :	>BFNLe
t:three year .	9GZEFX
t:three year and	EIaLIC
t:thu # #	IOIOBd
t:ticket for the	QLaI6N
t:tien hasta el	>K]^?.
t:tiene hasta el	_I<Z:I
t:time . ⏎	XKTE3a
t:time up to	aMBTU<
t:tip : de	JJBLGb
t:tipo # %	:LkJI3
t:tn ⏎ valido	LMaMJC
t:to # %	AH4NBp
t:to # :	:AlL5C
t:to # am	@L?NCn
t:to # clos	;MFM_O
t:to # pm	?N]IXD
t:to # ⏎	597GjA
t:to an end	7G[HBN
t:to be clear	jMJME7
t:to be given	aJ>Ga0
t:to be hand	KHBGbE
t:to be here	dOFND=
t:to be in	cL=ZA=
t:to be lodg	VH?JWE
t:to be on	bNCMS>
t:to be paid	kF<D:A
t:to be settl	xJ9K:)
t:to be with	]J3XP<
t:to do :	Ha?NKM
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKI7-
t:to hold the	hMJOM:
t:to invoice #	gHJMI:
t:to its end	HMlNM3
t:to keep the	YKUK?P
t:to keep your	e?PY7?
t:to make your	BIBMFf
t:to me by	WI@SBS
t:to pay .	hGHM>?
t:to pay :	{;@MA+
t:to pay by	<cHGBT
t:to pay in	ZaJMK9
t:to pay it	U;FLB[
t:to pay the	EI=I=b
t:to pay you	&MGNIy
t:to pay ¤	rL=F:6
t:to reach the	aNAIR>
t:to reach us	iE?:[,
t:to reach you	<KCM>j
t:to renew .	GMbKJD
t:to stop it	;OGgCD
t:to tell you	MOVN@]
t:to the card	1a0J@h
t:to the end	?LBJGb
t:to the office	VNHIZ;
t:to the public	AN>NDg
t:to us by	dH/W[+
t:to you .	7JFLBh
t:to you :	":BI>~
t:to you by	*K=I4~
t:to you on	DCPC.e
t:to you up	>O_LIJ
t:to you ¤	1DJMKo
t:to your account	,M=LEo
t:to your bank	L:QL=[
t:to your card	CLO_;Y
t:to your saving	<_DNKL
t:to your visa	SY6JDO
t:to {x} .	KaQAPC
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK<=
t:to {x} ⏎	VR1C(a
t:top it up	gBANG>
t:tot en met	P9]WED
t:tot {x} .	<VRGLO
t:tot {x} ⏎	[?=K?V
t:totaal ¤ #	VP3DCQ
t:total # #	N69GYU
t:total # ¤	bR)>AH
t:total # ⏎	cABLEH
t:total : #	g]FI>0
t:total : ¤	IbJK7@
t:total a pagar	aO=LH.
t:total amount due	?0HLHe
t:total chf #	YhFHH-
t:total due monday	d7JNIB
t:total s ⏎	PaJHG=
t:total to pay	zAOON*
t:total ttc #	FBEBdS
t:total ¤ #	OZ.CEU
t:total ⏎ #	GiHK?9
t:totale # ¤	VY0Fa>
t:totale # ⏎	Pd<G?D
t:totale ¤ #	HN4C=]
t:tran . post	JMKOIa
t:transferencia ante del	CIKFEc
t:transferencia hasta el	aMHK^;
t:tratta imola lugo	LLcMK>
t:tre mesi prima	HGj==9
t:tried to collect	DCOOOd
t:trim . #	CKJNLa
t:trip date :	AKdMF?
t:troi fois #	[[FMD<
t:troi fois .	L9MMNZ
t:troi fois :	nINOO3
t:troi séanc d'essai	DHIMLa
t:troi versement :	ACFMJb
t:ttc # #	1BMIeL
t:ttc # ¤	VN0D[H
t:ttc # ⏎	LS=KBV
t:tuition other amount	aKONLB
t:tussen {x} en	DF?IdB
t:twee delen :	p8IJ?5
t:twee delen aan	A=MNNc
t:twee gelijke termijnen	GcGJ@G
t:twelve # month	?JZLML
t:two flue swept	DLGOJd
t:two halv :	rFJMI/
t:two month before	HMd<CE
t:two part :	aKNNN>
t:two year .	>HnLI3
t:u betaalt in	iCIJ?<
t:u dat niet	DHQc9P
t:u dit bedrag	]IMLZ;
t:u ¤ #	s5=G[4
t:uhr . ⏎	?KVFaI
t:uitbetaald : ⏎	55KMMn
t:uiterlijk betalen bedrag	iAMNN9
t:uiterste betaaldatum :	UGF<c9
t:uitje : ¤	]I_MJ5
t:um # monate	D[8dD>
t:um # uhr	<D8L:m
t:um ein jahr	FL@cKC
t:um überweisung bis	aKJKX<
t:umlage aufzug ⏎	pHINL/
t:und zwar bis	]?OU2M
t:under # s	YF>I@W
t:unit # ⏎	GZ9LHZ
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	NH@PaK
t:unles you tell	BLCh7G
t:unles ¤ #	iM@KH<
t:uns bis zum	?H9ZE^
t:uns bitte bis	AN<U[J
t:uns eingegangen .	PL>LEe
t:unsere mahnung vom	IL<JKg
t:until {x} .	7XFAKa
t:until {x} and	HN=^ZF
t:up by {x}	=LDL>k
t:up on {x}	;IOLHa
t:up to #	<Lg?=F
t:up to date	_MUJB?
t:up to {x}	^B.K:a
t:up to ¤	3CKN_X
t:up ¤ #	X5;N?_
t:ursina caduff geb	LMCMMa
t:us by {x}	2FW9*r
t:us have this	lMIJ9<
t:us no later	YM:VQ>
t:us on or	IM^[:6
t:us to look	=NGKdC
t:us ¤ #	e6EJEG
t:usd ¤ #	DIKMNa
t:utiliser avant le	:L[>UB
t:uw aanvullende verzeker	==T:BY
t:uw reken .	TNWHX<
t:uw rijbewij is	OOeNL:
t:v # #	CL?K>g
t:v # ⏎	IL@NCf
t:v . ⏎	HKCNEf
t:vak # nr	MOCOKa
t:valable du {x}	JLfMK;
t:vale fino al	AGlB3=
t:valeur opération débit	EEIKGe
t:valid from {x}	KIdK?B
t:valid up to	HNiJK7
t:valida fino al	WHdG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMH7
t:valido fino al	;J^F@K
t:value ¤ #	3BeJaD
t:valuta descrizione dare	GEHKHd
t:van uw reken	WaUJI?
t:van {x} ⏎	BLW?TI
t:van ¤ #	OBBG3b
t:vehicle tax for	=KYKLM
t:vence el {x}	WJINb;
t:vence {x} ⏎	CKADEd
t:vencimiento {x} ⏎	/:7BLk
t:venete c c	CKJNLa
t:verlängert sich um	BK;gF?
t:versare entro il	LDGG?]
t:versement # ¤	<9KKMg
t:versement : ⏎	ACFMJb
t:versement ⏎ #	U"AKKP
t:vertrag geschlossen bis	JNgJF:
t:vertragsbeginn {x} ⏎	DG_E>E
t:vervaldatum voldaan ⏎	<LLONe
t:vervaldatum {x} ⏎	>=7GcE
t:verwachten wij op	g>KNG;
t:via roma #	<GSCf<
t:vigor hasta el	;GeG;H
t:viré sur votre	F4LNLm
t:visa b a	IHELGb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:visser ⏎ termijn	bBHLGA
t:voldoen ¤ #	e>FCDE
t:vom {x} bis	O@V>,Y
t:vom {x} ist	VO<GB]
t:vom {x} ⏎	WP4=CS
t:von # eur	W3DIDc
t:von # euro	N[>ADQ
t:von # tagen	QE=HZO
t:von # ¤	M61L;n
t:von drei monaten	KMaGMF
t:von ihrem konto	R^FIF8
t:von sech wochen	AG[?HW
t:von {x} bis	<MVKEQ
t:voor het eerst	9dBFBN
t:voor {x} .	WEXKV@
t:voor {x} ⏎	FA9K;j
t:voor ¤ #	*<LXT]
t:votre abonnement est	=@d9FQ
t:votre abonnement se	@KcTF9
t:votre banque a	B=HMIh
t:votre bourse en	7GJKIj
t:votre carte d'identité	JJRJ]<
t:votre carte de	KFfMHC
t:votre charge #	bKIJK?
t:votre compte :	3gC=a8
t:votre quote part	YICAW@
t:voucher due amount	w;LNL)
t:vous avez jusqu'au	]G2F_(
t:vous pouvez résilier	KLQa>:
t:vous recevrez #	<IJHHe
t:vous remercion de	]KECZ8
t:válido hasta el	CMHD@_
t:vóór of op	_CYG5D
t:vóór {x} .	9@[BF[
t:w e f	MIVL@P
t:want to renew	RMfRC;
t:want to stop	AM]X:Z
t:was approv on	OOANMa
t:was cancell on	NM:JNj
t:was paid in	DNLONa
t:was servic on	<LkN<6
t:was taken on	IDHOKf
t:was ¤ #	?^9J@Y
t:water will be	GJ<NJg
t:water ¤ #	G>LNKe
t:water ⏎ your	IMHOMb
t:we are clos	<L_LCK
t:we ask for	kGCK6A
t:we can hold	gH6C3Q
t:we close on	QM?^S=
t:we confirm that	DNEONa
t:we don't charge	cAKMKC
t:we got your	;KIOIf
t:we have it	LJ6@Y[
t:we have not	>NMMJd
t:we have written	DMHMKd
t:we have your	lJJI<D
t:we hear from	)D*gMO
t:we hebben uw	EHNE@a
t:we hope to	ZLHK<O
t:we look at	INEOFb
t:we must have	OD)hJE
t:we must receive	aNJRJ?
t:we need it	]KJ[:9
t:we need the	_ME[N5
t:we need to	PHPXN;
t:we need your	HF:Jn4
t:we owe you	2GFMJo
t:we receiv your	<KNOMg
t:we set off	UBHG?[
t:we tried to	BBNOOf
t:we will collect	OfFLJ6
t:we will pay	3IMMNm
t:we will send	9JLNHj
t:we wrote on	CKKONb
t:we'd be grateful	fMLLD:
t:we'll collect ¤	ZRJNM;
t:we'll keep it	DCVJe8
t:we'll take ¤	Kf?KM3
t:we'll try again	SFHK@U
t:we're chang our	?M?MKi
t:week . the	@HKOJd
t:week . ⏎	WICK=R
t:week of {x}	HNaOBC
t:wenn sie nicht	BIo:@7
t:went out on	JB<LHi
t:what is left	eZ?MG4
t:when you spend	JNANNb
t:which must be	aMCLY8
t:which was due	GODNMa
t:which would have	?NONMa
t:wij hebben uw	AD:AEh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	<bNOND
t:wij verzoeken u	jKKFB7
t:will be added	TW<MDU
t:will be at	3FYK_M
t:will be charg	#uFP>6
t:will be clos	:FQLB]
t:will be collect	<ZAL@Q
t:will be credit	<BAOLi
t:will be debit	]S2JBL
t:will be draft	9ZMOOW
t:will be hand	7J?NIm
t:will be held	;KHN^J
t:will be in	,:WG/h
t:will be made	8IKONj
t:will be mail	AJ:C]Q
t:will be off	?FKJ>d
t:will be on	(4BHZa
t:will be out	FIDOHb
t:will be paid	C?:MIh
t:will be post	AL=MBg
t:will be put	h=@LD=
t:will be ready	@F=N]O
t:will be releas	?F?NCi
t:will be renew	HG1IJq
t:will be sent	VAFM@X
t:will be shut	<K8MGp
t:will be taken	af4K?6
t:will be with	DKJNId
t:will bring it	>LJN=j
t:will collect ¤	^RGNN<
t:will expire on	5D<KgP
t:will go to	O>?MA^
t:will leave your	=f>FJF
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KIh
t:will renew automatically	H?Y@LT
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODb
t:will take ¤	*XILO]
t:wilt u dat	VNEc;I
t:wilt u dit	VJNL[@
t:wind up on	>J[KCL
t:wir am {x}	4JVF>a
t:wir bis zum	CIa@<[
t:wir bitten um	KFB>^O
t:wir buchen den	aLMNN=
t:wir buchen ihn	4fILKB
t:wir das geld	[C;?HW
t:wir ihnen :	CH=E=k
t:wir würden dann	DGLKKa
t:wir zahlen sie	AFLMNb
t:wir überweisen ihnen	4JMOJk
t:wird der beitrag	aKGMKD
t:wit ⏎ uw	MHBJJb
t:with a card	qF8>>3
t:with effect from	9BYECU
t:with me by	eOELA=
t:with the employer	MO@OMc
t:with us by	[F]W@"
t:with us on	TMeL?;
t:with you by	*H.E9}
t:with you on	?K:MaK
t:with ¤ #	Z=KK1a
t:within # days	]AKFZ>
t:within # hour	?NIKXZ
t:word ⏎ due	,IAKs3
t:wordt in twee	55KMMn
t:work ¤ #	X>IKBQ
t:world book day	DK<LZT
t:worth ¤ #	=C]NLN
t:would have been	9MMNKh
t:write to us	=L@aQC
t:wrong ask us	@NIMaH
t:würden dann zu	DGLKKa
t:x # #	5??KEr
t:x # ¤	_aAKK>
t:x # ⏎	a;FF;O
t:x ¤ #	:a]ICF
t:xxx xx ⏎	LKEOEf
t:y el {x}	4CTKWU
t:year # n	XD>ILL
t:year # ⏎	aDF=f8
t:year . it	>JhNI:
t:year . the	;?aI?W
t:year . your	>EWY@N
t:year . ⏎	(G6WGr
t:year unles you	DDAeBE
t:year {x} to	6L0LJy
t:yearly in advance	DKNNNa
t:york ny #	gBNOL;
t:you . ⏎	V8NRBQ
t:you : ¤	A=HMDc
t:you any more	LOSd<B
t:you are requir	aIbCA7
t:you asked for	FMJOIa
t:you asked on	AK7KCn
t:you at the	(IRKaU
t:you book by	4NBHQd
t:you by {x}	8E2OeM
t:you can still	BLQK9Z
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGk
t:you down for	@MPKUL
t:you for the	GGTL;[
t:you for your	TG?LYM
t:you have #	QLfJA4
t:you have a	5H1]Xa
t:you have not	JN]H@M
t:you have the	SDN>2X
t:you have to	UIN9_1
t:you have until	^G?bT2
t:you let me	aOIHQ@
t:you may use	JOaMAH
t:you moved out	EN;NJg
t:you must have	7Lq=.<
t:you must tell	FN9R^=
t:you need to	faI?K5
t:you on {x}	DLaF3a
t:you order by	CNFK>e
t:you owe by	bOOOIB
t:you owe us	hMIKB;
t:you owe ¤	eAFIGB
t:you paid on	4NKNDj
t:you paid with	AM>LFf
t:you pay by	RbNNN2
t:you pay the	^KJG_6
t:you should see	7LHNHg
t:you sign on	NI@NL[
t:you sign up	EMHI=d
t:you sort it	iLJL=7
t:you spend ¤	CLEMaD
t:you tell us	AYAcCE
t:you that the	UN=J>b
t:you through to	=MSICT
t:you to pay	PT@HBU
t:you told us	HNAKFg
t:you up to	^IVE>=
t:you want to	OLcb=;
t:you will be	T=aJFD
t:you will have	3JWK@i
t:you wish to	UKhP:9
t:you ¤ #	170D8{
t:you'll be paid	/DENLr
t:you'll have the	8OVLCb
t:your # month	?DlHH:
t:your account :	>]GLIP
t:your account by	>T=?S^
t:your account on	[R4@CL
t:your bank account	/aULQJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	bX8IC9
t:your bill of	[:IONX
t:your bond matur	HKkMG5
t:your breakdown cover	9GPLLY
t:your card by	M95C8b
t:your card on	ZQCO;K
t:your card will	aVKLJ8
t:your check account	7WHOMX
t:your contract ends	OOeFN=
t:your driv licence	OOgON:
t:your form of	HMGOKa
t:your free month	]@2RB_
t:your free trial	BYfLK7
t:your hygienist visit	SNHObA
t:your instalment are	kGJNF:
t:your instalment of	:INOOf
t:your lease is	XMaOL=
t:your letter of	MN@NLe
t:your membership runs	OOjJN8
t:your new plan	<jDML5
t:your next bill	:>HNHl
t:your parent portal	cAKMKC
t:your payment of	<AEELk
t:your payment on	.<ADMr
t:your plan renew	=MWYAH
t:your policy renew	;IPLNU
t:your policy runs	MOaOO?
t:your policy will	_G>AJa
t:your premium by	ZMfOK5
t:your premium of	AJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>NK=
t:your season ticket	OMaCIF
t:your state pension	GJFNEe
t:your student loan	IKTL?U
t:your subscription renew	7h9]H7
t:your tax return	3LDIdN
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BK
t:your ¤ #	W1WF7N
t:zahlbar bis {x}	V>AH;^
t:zahlen # ¤	fLMKL=
t:zahlen : #	aNOPP@
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	fNOKFA
t:zahlen sie so	AFLMNb
t:zahlungsplan auftrag #	hFMML9
t:zahlungsplan skikur familie	kJ?C:7
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@G=MEm
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	bLGNLA
t:zinssatz # %	9EcB?I
t:zo {x} #	ILBN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN@X
t:zorg dat het	kEICD5
t:zu # %	9K6AHm
t:zu rechnung #	<FIMKg
t:zu zahlen #	oJF>C4
t:zu zahlen :	cLOPP>
t:zum {x} .	7;a<,g
t:zur kraftfahrtversicherung {x}	gDFKF=
t:zurück ⏎ #	?LJLJb
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	FLFKaC
t:{x} ! ⏎	TD=HVQ
t:{x} # #	@TF?eL
t:{x} # :	=4W<[K
t:{x} # am	5G9JWa
t:{x} # b	DKgNI<
t:{x} # h	8CQB'q
t:{x} # m	eH:M@B
t:{x} # pm	FI;M1p
t:{x} # to	HJ:IOZ
t:{x} # u	>JEL0r
t:{x} # uhr	M7g:S:
t:{x} # uur	HKaJ:P
t:{x} # {x}	aF=MKD
t:{x} # ⏎	VKH?9U
t:{x} . #	Ub0K5@
t:{x} . de	@VcJD?
t:{x} . el	;aO=?Q
t:{x} . first	c;8F.L
t:{x} . from	7g6L?H
t:{x} . if	"AQ@dk
t:{x} . il	EBlH:;
t:{x} . it	@HVOFR
t:{x} . la	4LTA2f
t:{x} . no	Aa?BAZ
t:{x} . on	IYXH>M
t:{x} . pay	qLHLH,
t:{x} . please	RLW>CZ
t:{x} . puede	ZK:AP[
t:{x} . se	>bCOV=
t:{x} . si	WIQ^H4
t:{x} . to	a?;aGG
t:{x} . votre	?JKGXW
t:{x} . we	XDVC;L
t:{x} . we'll	3G9G[Z
t:{x} . you	_G9ZLT
t:{x} . your	S;<H3c
t:{x} . ⏎	;5:E_j
t:{x} : #	A*5@Yb
t:{x} : paid	kOOPO6
t:{x} : ¤	S8(D<a
t:{x} ; the	gDSJ:=
t:{x} ; ⏎	5T9:1o
t:{x} a {x}	h?7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	R;AM"e
t:{x} and ending	ZIjNM2
t:{x} and ends	LNqNK/
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=K:K:q
t:{x} and the	XB*J/b
t:{x} and then	dKIN]>
t:{x} and we	bGBI<E
t:{x} and your	?K2Laf
t:{x} and {x}	-?0>@|
t:{x} and ¤	_F@NLH
t:{x} at #	6BS:Qa
t:{x} at the	QGFL6^
t:{x} au {x}	TW2>PX
t:{x} bei uns	DNJOIa
t:{x} bis {x}	@S/J8g
t:{x} chf #	4?aFHL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} due date	nLINK3
t:{x} e il	?F<L?k
t:{x} et le	Vb5FR>
t:{x} for ¤	;NFaJK
t:{x} from #	@J;LVT
t:{x} hasta el	EM]>>T
t:{x} hasta las	GNkLJ5
t:{x} mrs l	KLBOMb
t:{x} ore #	3C@>%{
t:{x} pagato il	;MIOOh
t:{x} r #	7ECNJo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCl
t:{x} t m	"EH<,m
t:{x} to #	EBsNN/
t:{x} to friday	EN>MIh
t:{x} to {x}	a3;CPV
t:{x} tot en	3FD>Mg
t:{x} tot {x}	[H@H7U
t:{x} und am	YF>K9Z
t:{x} up to	=MdKGA
t:{x} whether you	GMcKMA
t:{x} will be	UBEN@[
t:{x} y el	FX=J5a
t:{x} y la	YT?F?N
t:{x} {x} #	0W-G@j
t:{x} {x} .	7aMDBW
t:{x} {x} :	IM?N@k
t:{x} {x} and	UO:K@W
t:{x} {x} to	DN=MIj
t:{x} {x} y	K@7E]P
t:{x} {x} {x}	L}"</2
t:{x} {x} ¤	E9?MIb
t:{x} {x} ⏎	.epW";
t:{x} ¤ #	LNODaG
t:{x} à #	YDTG6R
t:{x} ⏎ #	qYRC"2
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	IK@MFd
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=CmH65
t:{x} ⏎ aufnahme	LMAOLc
t:{x} ⏎ balance	fIJNG=
t:{x} ⏎ behandlung	GMDNKb
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	@?IMLh
t:{x} ⏎ collect	Q;:J]O
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	ELEMKd
t:{x} ⏎ cuota	l5DNN8
t:{x} ⏎ data	?7[K>[
t:{x} ⏎ date	Y=TV8F
t:{x} ⏎ del	KO=OKf
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	8JaPP?
t:{x} ⏎ die	?D:D3r
t:{x} ⏎ disdetta	GK;W>_
t:{x} ⏎ due	V5aD@E
t:{x} ⏎ einddatum	BAlG>8
t:{x} ⏎ einde	GJdIG@
t:{x} ⏎ el	;G7>:o
t:{x} ⏎ ende	2AAF;d
t:{x} ⏎ ends	AHJG/]
t:{x} ⏎ expir	EI}KD%
t:{x} ⏎ expiry	JLdNL:
t:{x} ⏎ fecha	Y:hI+8
t:{x} ⏎ fin	U?R?8N
t:{x} ⏎ final	bBFNKB
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	7BPJZL
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	AKHMAi
t:{x} ⏎ fällig	T/VE/O
t:{x} ⏎ fälligkeitstag	S??HAU
t:{x} ⏎ für	CKNNLa
t:{x} ⏎ garantía	AJfMD@
t:{x} ⏎ geldig	KMhLJ8
t:{x} ⏎ gültig	ILnHF2
t:{x} ⏎ hasta	6LfA>F
t:{x} ⏎ if	HMS;VL
t:{x} ⏎ ihre	2FBJCp
t:{x} ⏎ instalment	pDNOO3
t:{x} ⏎ invoice	;MLOMj
t:{x} ⏎ kündigung	HM:eAC
t:{x} ⏎ la	U>PB4Y
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	2TMY;Q
t:{x} ⏎ loopt	FIeJI<
t:{x} ⏎ member	>G:JEi
t:{x} ⏎ new	Wa0KAM
t:{x} ⏎ next	>PPBWJ
t:{x} ⏎ notice	GLBDJg
t:{x} ⏎ nächste	7NFCd?
t:{x} ⏎ ouvert	MNFNIa
t:{x} ⏎ paid	3K?IBq
t:{x} ⏎ pay	cJDLKD
t:{x} ⏎ payment	i8JLD>
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	KM=MMg
t:{x} ⏎ please	ZNJIZ=
t:{x} ⏎ prochain	=>^CWA
t:{x} ⏎ prossima	8=BL_N
t:{x} ⏎ próxima	7=THh7
t:{x} ⏎ próximo	.P3D8h
t:{x} ⏎ période	JLGJKc
t:{x} ⏎ rata	_:CONL
t:{x} ⏎ receiv	8MMLFh
t:{x} ⏎ reminder	@IKOOe
t:{x} ⏎ scade	.=tK38
t:{x} ⏎ scadenza	ZKN>>B
t:{x} ⏎ second	Z>EJ7U
t:{x} ⏎ service	?JYL=Q
t:{x} ⏎ start	GNINEc
t:{x} ⏎ summer	_J=M@X
t:{x} ⏎ term	DJ:MBg
t:{x} ⏎ terme	IJiME8
t:{x} ⏎ termine	QFgR62
t:{x} ⏎ to	.EsL;4
t:{x} ⏎ tuesday	-FJL5w
t:{x} ⏎ u	EH<M:p
t:{x} ⏎ ultimo	ITSO:P
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	CJ^D.N
t:{x} ⏎ vertragsende	HEr>F1
t:{x} ⏎ vervaldatum	17<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?DaH@Q
t:{x} ⏎ you	VF6UPV
t:{x} ⏎ your	1E]J5U
t:{x} ⏎ zahlbar	VaDFI<
t:{x} ⏎ {x}	Gu(A*2
t:{x} ⏎ ¤	[>FKKR
t:{x} ⏎ à	]Ih:62
t:{x} ⏎ échéance	I0ZG@M
t:{x} ⏎ último	KEA?F^
t:¤ # !	;J@K9k
t:¤ # #	F,aIHY
t:¤ # .	eI:H%V
t:¤ # :	k[<XB/
t:¤ # af	;dTIJ;
t:¤ # and	aJ0ISG
t:¤ # are	ZIVJ<H
t:¤ # at	_G>LBK
t:¤ # back	2DEJ9s
t:¤ # before	dJAJIB
t:¤ # betalen	YLKF@L
t:¤ # cad	CGHMMc
t:¤ # card	:=]GLV
t:¤ # cash	2BZKB^
t:¤ # charg	:FGKNc
t:¤ # clear	AJFNHc
t:¤ # come	Ja0IHR
t:¤ # deadline	>LGMJe
t:¤ # deposit	SJHJ=U
t:¤ # due	OB7K;^
t:¤ # each	_U=E8F
t:¤ # entro	GDHI:a
t:¤ # excl	5[DJNS
t:¤ # for	X?(PGY
t:¤ # from	ZU6>?N
t:¤ # goes	ON9MJW
t:¤ # has	]DAG4O
t:¤ # hebben	GFHOMa
t:¤ # if	fE?R.G
t:¤ # in	ZO/A]C
t:¤ # incl	Z_GJI9
t:¤ # is	_T7G7M
t:¤ # iva	7aWDGH
t:¤ # leav	OdGKL9
t:¤ # m	KV1IE_
t:¤ # met	PA8KG]
t:¤ # must	eKI[<+
t:¤ # niet	]GA=HI
t:¤ # now	hADOL;
t:¤ # off	B@+GDt
t:¤ # one	VE8MLT
t:¤ # ontvangen	8HNOMi
t:¤ # op	AX7a6Y
t:¤ # open	eHGICB
t:¤ # or	^LII>P
t:¤ # over	MABH8^
t:¤ # p	8ZOVDR
t:¤ # paid	?9bIWQ
t:¤ # payable	H@_LHV
t:¤ # per	NNWA>Q
t:¤ # please	mNMME6
t:¤ # plus	SX:MGP
t:¤ # pp	EGGMCg
t:¤ # reach	EETICa
t:¤ # receiv	L>^IJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # se	:YFCVT
t:¤ # should	LGFL?]
t:¤ # so	XMGM?S
t:¤ # that	-DHMGv
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAF
t:¤ # to	kJKZ+9
t:¤ # uiterlijk	iGKLL:
t:¤ # until	<D4MFm
t:¤ # usd	cFJMLG
t:¤ # vence	aBTOM8
t:¤ # voldaan	:>dMGI
t:¤ # voor	aOUH@>
t:¤ # vóór	7FJLGk
t:¤ # want	TEGKb5
t:¤ # was	RP8G=T
t:¤ # when	aDEG^8
t:¤ # which	@T@D:j
t:¤ # will	@WGL?Z
t:¤ # with	Hi9J=G
t:¤ # within	QK8MCY
t:¤ # wordt	g.GLIE
t:¤ # you	7E=L:o
t:¤ # {x}	>EeDZS
t:¤ # ¤	CR-DBf
t:¤ # è	FDJNLa
t:¤ # ⏎	Ua@A4]
t:¤ . das	CDF=Ge
t:¤ . die	HZ@GIW
t:¤ . er	e8HMIC
t:¤ . se	^PIPJ:
t:¤ . si	YKF^F;
t:¤ . ⏎	^Z@JGA
t:¤ abonada el	:CZMMZ
t:¤ al mes	5VZ@CS
t:¤ am {x}	lDKNM5
t:¤ ante del	]@@[*K
t:¤ au plus	_IB;AN
t:¤ avant le	VF?X?K
t:¤ en troi	E7LMMa
t:¤ est à	hEMNL9
t:¤ fällig am	V>GOLN
t:¤ hasta el	aEAHa;
t:¤ ist bis	UMJ]B:
t:¤ jeweil per	AcIKL>
t:¤ le {x}	c@B^;<
t:¤ par mois	6TBR<]
t:¤ si vous	]NLWK?
t:¤ wird am	?eKNOA
t:¤ wird ihnen	AGHMJb
t:¤ {x} ⏎	MO>KLV
t:¤ ⏎ #	L5LKL^
t:¤ ⏎ acompte	=EOOOd
t:¤ ⏎ auszahlung	<A?KDg
t:¤ ⏎ bezahlt	DGGNNb
t:¤ ⏎ bitte	qLLGB:
t:¤ ⏎ da	aMMIMD
t:¤ ⏎ date	Yc,>AA
t:¤ ⏎ den	=fJLHM
t:¤ ⏎ entro	D[<2)_
t:¤ ⏎ exigible	eXHLE4
t:¤ ⏎ fecha	Z37ICe
t:¤ ⏎ fällig	VV"D5K
t:¤ ⏎ fälligkeit	U/>K<T
t:¤ ⏎ fälligkeiten	dHMOI?
t:¤ ⏎ il	eJBC<N
t:¤ ⏎ la	AU@HCY
t:¤ ⏎ le	C=MKJg
t:¤ ⏎ payable	aHHFGH
t:¤ ⏎ periodo	RA=IIV
t:¤ ⏎ plazo	V?<?>Q
t:¤ ⏎ prochain	9aCR+Q
t:¤ ⏎ rechnungsdatum	U?FJHQ
t:¤ ⏎ scadenza	Ga"AFX
t:¤ ⏎ se	?aGD>Z
t:¤ ⏎ taux	;FgHEA
t:¤ ⏎ tipo	:LkJI3
t:¤ ⏎ vencimiento	T[9B1N
t:¤ ⏎ versement	d:BKEE
t:¤ ⏎ votre	^8DIJN
t:¤ ⏎ vous	_I@>S9
t:¤ ⏎ wir	aAJJER
t:¤ ⏎ zahlbar	T5GHIR
t:¤ ⏎ à	LY7;4X
t:¤ ⏎ échéanc	bFFNFB
t:¤ ⏎ échéance	TJG?<O
t:ª rata entro	cKKKB@
t:º # #	@AHMKa
t:º b :	QE>KGT
t:º b ⏎	GLHNDe
t:à # h	U:G<TS
t:à # ¤	ALfZ5D
t:à compter du	56UE:j
t:à envoyer avant	GJ;]MO
t:à expiration le	MKaNJB
t:à l'ordre du	:N@=k:
t:à partir du	4HS;KX
t:à payer #	UD0@6X
t:à payer au	^?EC=N
t:à payer avant	L98>@b
t:à payer le	7cFIIS
t:à payer pour	S=HHDU
t:à remettre au	hLDC=>
t:à rendre le	<E;Hk7
t:à régler avant	]H<D;P
t:à régler en	dIHME>
t:à son terme	GJjJI6
t:à votre charge	j?EGD:
t:à échéance le	=A[GFO
t:è fissata per	KEIEk6
t:échéance {x} ⏎	@F>FJl
t:établi le {x}	FK0K^c
t:último día de	aC]FI6
t:último día para	KD=iC=
t:über # ¤	L7Y>ZE
t:überweisen sie #	eMJIN?
t:übrigen termine :	FLFKaC
t:द न क	[C>G?L
t:न क :	[C>G?L
t:ल द न	[C>G?L
t:⏎ # #	Pe*E?J
t:⏎ # %	b;+B9R
t:⏎ # a	[TQFd2
t:⏎ # b	CHlMD5
t:⏎ # das	GLaMHB
t:⏎ # e	k32G:A
t:⏎ # er	aFAGEE
t:⏎ # eur	pI@H<8
t:⏎ # kr	gMDLE:
t:⏎ # mo	GKHMHc
t:⏎ # more	jILON9
t:⏎ # nd	VZAG=G
t:⏎ # of	dBANN?
t:⏎ # st	Ra@I?G
t:⏎ # th	hENOO:
t:⏎ # week	8I4L]S
t:⏎ # x	BMFOKe
t:⏎ # {x}	iT"C1B
t:⏎ # ¤	{84ED6
t:⏎ # ª	a6?K=W
t:⏎ # º	^^;H<4
t:⏎ a second	eMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DL?MEi
t:⏎ acconto versato	@IMNMb
t:⏎ account #	ENMOOa
t:⏎ an dies	>JFEZQ
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	ELCEId
t:⏎ art .	AFBDaN
t:⏎ at the	7MHNFm
t:⏎ attendiamo il	h@IJK8
t:⏎ autopay schedul	=iAHG9
t:⏎ balance due	X>FL?M
t:⏎ balance of	CMFNKc
t:⏎ balance on	;CNOOi
t:⏎ balance ¤	nIMOM5
t:⏎ bei zahlung	gONON8
t:⏎ bescheid vom	JKIMIe
t:⏎ betrag dankend	GAMNMa
t:⏎ betreft :	GK>OJf
t:⏎ bill date	MC5IEe
t:⏎ bill period	DM+LKv
t:⏎ bitte zahlen	hNLJB<
t:⏎ bitte überweisen	jNLMK;
t:⏎ book #	HMBODi
t:⏎ book by	<LaI?N
t:⏎ book for	JOGOBg
t:⏎ c #	:G^K=F
t:⏎ caduca :	@GgLF<
t:⏎ caduca el	FGCMHa
t:⏎ can you	MOBDe8
t:⏎ cette somme	=AGDFh
t:⏎ check in	=LDO]I
t:⏎ chèque n	;KOPPf
t:⏎ clos :	=JEO>n
t:⏎ clos date	fH7I@=
t:⏎ clos for	ENDO:k
t:⏎ commande du	KHFNJf
t:⏎ contract period	NNbMN?
t:⏎ corso :	;F0M=r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIA
t:⏎ cover ends	OOaOO?
t:⏎ cover from	LL?MMc
t:⏎ cuota #	e)BMNC
t:⏎ da pagare	iKKHH=
t:⏎ da versare	lJ>FE9
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	GK1J;u
t:⏎ data :	5:?KUa
t:⏎ data di	0OaICV
t:⏎ date :	"N"EK~
t:⏎ date de	1BXLCm
t:⏎ date du	>_3KGM
t:⏎ date due	b@<IZ,
t:⏎ date limite	H<ZYBP
t:⏎ date of	NH<JR[
t:⏎ dated :	<JCLBo
t:⏎ datum :	4F@K,~
t:⏎ datum der	>L@J@m
t:⏎ datum splatnosti	eEAE;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	LK?NEi
t:⏎ del {x}	7M#K<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eNKNL9
t:⏎ den betrag	]WLJJ.
t:⏎ deposit of	eMMON<
t:⏎ deposit paid	>NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	eDMM?>
t:⏎ der am	CNFNJc
t:⏎ derrama #	^b8MH1
t:⏎ die erste	LMMN>c
t:⏎ die rechnung	?KNPMc
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	?MKNNc
t:⏎ due :	^L"<o#
t:⏎ due by	S=CJ/a
t:⏎ due date	VD@GVK
t:⏎ due for	CI^I?O
t:⏎ due on	jIDLG9
t:⏎ durata :	JLNG<X
t:⏎ délivré le	HLDNJd
t:⏎ día :	7=4?aP
t:⏎ effective :	DM=NFk
t:⏎ effective date	AK8LIo
t:⏎ el recibo	bJJLEG
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	CGFL8m
t:⏎ ende :	8F.J<s
t:⏎ ends :	G@_H>D
t:⏎ ends on	DKYJ4O
t:⏎ entro il	[@C<1R
t:⏎ estratto conto	FEEKIg
t:⏎ exigible le	mWCIB.
t:⏎ expiration :	CGiMB8
t:⏎ expire le	@EJH=[
t:⏎ factura #	?GLNKj
t:⏎ facture #	9EJMJm
t:⏎ facture du	GFLNKf
t:⏎ facture n	FHKOOd
t:⏎ factuur #	K>GLK^
t:⏎ fait le	BH]L>M
t:⏎ fait à	EB5H5p
t:⏎ fase #	DK@NFk
t:⏎ fattura #	?AHMJr
t:⏎ fecha :	1<>H<~
t:⏎ fecha de	AKR=UU
t:⏎ fecha límite	s?Z@H"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO:
t:⏎ fibre #	BJFMIg
t:⏎ fin de	/?pA><
t:⏎ final balance	eHINK;
t:⏎ final payment	F<KON^
t:⏎ fino al	<N;]7X
t:⏎ first day	8C4J7q
t:⏎ first half	O<MMGV
t:⏎ first lesson	5CHKj=
t:⏎ first payment	W0IMIS
t:⏎ flat #	]F0J6S
t:⏎ for the	@M9MKn
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5>
t:⏎ fällig :	^R<M?;
t:⏎ fällig am	gKPC15
t:⏎ fälligkeit {x}	eHKOK<
t:⏎ fälligkeitstag :	S??HAU
t:⏎ für die	=IaGa=
t:⏎ geldig t	HMoGF/
t:⏎ geldig tot	KMuLI*
t:⏎ good through	@F^JHF
t:⏎ grundsteuer b	Ca;JFN
t:⏎ gültig ab	LJ9MJk
t:⏎ half term	ANAMBh
t:⏎ half yearly	;AMNLj
t:⏎ he has	>NLNGd
t:⏎ het bedrag	7_MMMR
t:⏎ if paid	qLJLI.
t:⏎ if the	gK?J?C
t:⏎ if we	dLa?L*
t:⏎ if you	/J7TXV
t:⏎ ihnen wird	MNFN?d
t:⏎ ihr vertrag	MK9LKh
t:⏎ ihre zahlung	;KOONe
t:⏎ il corso	ILIH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;LDaS
t:⏎ il tuo	::aA9M
t:⏎ in data	IGFLDf
t:⏎ in de	LMEN<k
t:⏎ in force	GHaI?D
t:⏎ inicio :	JJGL8l
t:⏎ instalment #	R8KMLS
t:⏎ instalment :	f@OOO?
t:⏎ instead of	=M=LIi
t:⏎ inv #	>LLNNd
t:⏎ invoice #	DFILIc
t:⏎ issue date	RKANFa
t:⏎ it was	INCOIe
t:⏎ it'll be	?ADLGg
t:⏎ kündbar bis	;D-r:4
t:⏎ kündigung bis	DMCb@B
t:⏎ la invitiamo	cNIJK>
t:⏎ laatste dag	9FU[5J
t:⏎ las clas	DG:I_M
t:⏎ las obra	KKIMEa
t:⏎ last date	^F2Ha9
t:⏎ last day	G;ZU^?
t:⏎ le ricordiamo	BLLL?b
t:⏎ le virement	:AMLHk
t:⏎ letzte frist	oDBFU)
t:⏎ letzter tag	<FH[<V
t:⏎ line rental	AF:NKm
t:⏎ maturity date	9HeIAB
t:⏎ member #	HH<MLd
t:⏎ merci de	]IB?V=
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO;NKh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	IMULf8
t:⏎ n #	Bm[F?1
t:⏎ net #	PECK>X
t:⏎ next service	==_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	GIMONb
t:⏎ notice date	ELEFHg
t:⏎ notice of	IKCELe
t:⏎ nous vous	]AC?GQ
t:⏎ nur vom	LODNMa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ nächster termin	2CLKaQ
t:⏎ office clos	6KDI9s
t:⏎ office hour	AMLOJd
t:⏎ oggetto :	FK>L>g
t:⏎ onze monteur	KKILaB
t:⏎ op uw	I=INMa
t:⏎ op {x}	9C4JTa
t:⏎ ophalen kan	?LA=aQ
t:⏎ opzeggen kan	HL>h=@
t:⏎ our record	AK]N[?
t:⏎ outstand :	iJ@K=<
t:⏎ ouvert le	MNFNIa
t:⏎ pagar ante	LaLMK@
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNk
t:⏎ pas de	SKDJ@[
t:⏎ patient :	GLGNEh
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	rAJKI2
t:⏎ pay date	,FFMKt
t:⏎ pay period	BMAMNj
t:⏎ pay this	gNMOM;
t:⏎ pay ¤	nCJNM6
t:⏎ payable by	Q;JKIQ
t:⏎ payable in	iNMMN8
t:⏎ payable on	tKLLN,
t:⏎ payable to	0FMMLq
t:⏎ payment #	s4LNJ1
t:⏎ payment date	V;EKHO
t:⏎ payment due	ZICH=L
t:⏎ payment must	|KLD?#
t:⏎ payment receiv	@KOOOb
t:⏎ period :	DIBJGc
t:⏎ period of	=ENHGY
t:⏎ period {x}	:F"HK~
t:⏎ periode :	BK<LEj
t:⏎ periode {x}	>I'GH{
t:⏎ periodo :	:J/MF}
t:⏎ periodo facturado	GKHONc
t:⏎ periodo in	FFdJJ?
t:⏎ periodo voluntario	YA9HHO
t:⏎ periodo {x}	=I-LHx
t:⏎ pick up	AF8KaM
t:⏎ plazo de	YK>KES
t:⏎ please let	WMFH[;
t:⏎ please remit	bNKNLE
t:⏎ please return	;NC_O<
t:⏎ policy effective	HN:MMg
t:⏎ pour le	dGUHX4
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aEAMLG
t:⏎ prima rata	N@KMLU
t:⏎ promoción válida	JM>MLc
t:⏎ ps :	DL=IBf
t:⏎ période :	II8NKm
t:⏎ période {x}	HLBNMe
t:⏎ quarter #	^H@NIK
t:⏎ r #	_0NH@G
t:⏎ rata #	_1ELLG
t:⏎ re :	>NJOJf
t:⏎ receiv by	=LOMIb
t:⏎ rechnung #	;IJNNk
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	?MGNKf
t:⏎ ref :	IM@NHf
t:⏎ relevé de	AK@KEj
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>IKONg
t:⏎ ren #	:BYGEP
t:⏎ renew by	U7f.;>
t:⏎ renewal date	6]e3B6
t:⏎ reprise des	=LGMaD
t:⏎ return this	_I=<TK
t:⏎ règlement au	pMGEF/
t:⏎ scade il	TeF@"B
t:⏎ scadenza :	P8bC?C
t:⏎ se lo	8SKIG^
t:⏎ second half	aGGKGC
t:⏎ service charge	:IGMNi
t:⏎ service date	-DgB7E
t:⏎ service from	KM8OHk
t:⏎ service period	LN@ONb
t:⏎ settlement date	a@CKHC
t:⏎ si avvisa	MKCLBd
t:⏎ si no	QG2EXT
t:⏎ sie haben	aMHGDI
t:⏎ solde au	:DCLKk
t:⏎ start :	IJFMAl
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	HAeNLJ
t:⏎ suite à	>AHJEl
t:⏎ summer term	YG?KIO
t:⏎ séjour du	KI9MbF
t:⏎ taux #	?LhKM5
t:⏎ tax year	EK,LJu
t:⏎ tell us	IMIfB<
t:⏎ term #	FI?LHe
t:⏎ term :	V?PI6O
t:⏎ term date	IOENMa
t:⏎ termijn #	b^:HA0
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9_D;
t:⏎ thank for	;HMNKf
t:⏎ thank you	6JGOJo
t:⏎ the balance	eNKOOC
t:⏎ the committee	VK@N<S
t:⏎ the court	<LDNEk
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCK6L
t:⏎ the office	HOLOFc
t:⏎ the old	DJDNFd
t:⏎ the payment	=KNONf
t:⏎ this certificate	MOaNJ?
t:⏎ this is	BNLOKa
t:⏎ this price	9HTM_B
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9f
t:⏎ tip :	HKDLAd
t:⏎ tipo #	:LkJI3
t:⏎ to be	I@PDCa
t:⏎ to reach	eLHE8H
t:⏎ to stop	@NEc@D
t:⏎ total amount	tKMNM-
t:⏎ total due	NcAID<
t:⏎ total ¤	a@NOOA
t:⏎ trip date	?JcMEB
t:⏎ uit de	HGOJ?^
t:⏎ uiterste betaaldatum	r<KGK0
t:⏎ ultimo giorno	YC]VC0
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5g
t:⏎ uw contract	MObNM;
t:⏎ valable du	JIaLGA
t:⏎ valable jusqu'au	>FXABP
t:⏎ valid thru	LMbMJ@
t:⏎ valid till	FMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKbLIB
t:⏎ valido fino	ENgHF8
t:⏎ van {x}	ALTJ8R
t:⏎ vence :	@@fLDU
t:⏎ vencimiento :	RL2BfL
t:⏎ vertragsende :	CEX@AO
t:⏎ vervaldag :	_17I>T
t:⏎ vervaldata :	aDFNKD
t:⏎ vigencia :	?DcJAC
t:⏎ vom {x}	FN4LFp
t:⏎ votre carte	G;hKF=
t:⏎ votre contrat	a<E>AX
t:⏎ votre ligne	JJGOIb
t:⏎ vous avez	YHQ4W8
t:⏎ we are	HGCJ=i
t:⏎ we can	]G:GZF
t:⏎ we expect	aHNN?O
t:⏎ we have	<KCLAn
t:⏎ we hope	AMMMCd
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	8MMN_J
t:⏎ we tried	FBNOOb
t:⏎ we will	;oaE??
t:⏎ we'll be	JLKO9i
t:⏎ we'll collect	S]MNI9
t:⏎ when :	RH;HUP
t:⏎ wij hebben	:GYEC_
t:⏎ wij schrijven	>_OOOF
t:⏎ wir bitten	aGJH@N
t:⏎ wir überweisen	8LMNNi
t:⏎ withdrawal date	e]@IF0
t:⏎ year #	BL@NHh
t:⏎ you are	SK_I%U
t:⏎ you can	QG;OUU
t:⏎ you have	cIIEQA
t:⏎ you may	KLMBg7
t:⏎ you must	NL7Fi?
t:⏎ you paid	8MBONj
t:⏎ you told	HNAKFg
t:⏎ you were	]N=MMO
t:⏎ you will	=C=NIm
t:⏎ your #	BFQGaJ
t:⏎ your bill	BLENKi
t:⏎ your bond	GLgOG:
t:⏎ your first	IB;NGh
t:⏎ your hygienist	SNHObA
t:⏎ your last	<e?JDM
t:⏎ your membership	AIEHLa
t:⏎ your new	Z@YOJF
t:⏎ your next	0[;Kk6
t:⏎ your present	MNhON:
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^7<>R
t:⏎ zeitraum :	@M;MFl
t:⏎ zeitraum {x}	=H8IHo
t:⏎ {x} #	S2cG9F
t:⏎ {x} to	3ADI7i
t:⏎ {x} {x}	vh/=)&
t:⏎ {x} ¤	[7CNLL
t:⏎ ¤ #	oc@A6*
t:⏎ à compter	GKFMGc
t:⏎ à partir	KEFNMf
t:⏎ à payer	L]6=;P
t:⏎ à régler	e?CGAI
t:⏎ à verser	dIGH?>
t:⏎ échéanc :	bFFNFB
t:⏎ échéance :	sBWE<"
t:⏎ échéance annuelle	?:KHI[
t:⏎ échéance du	a9MMLK
t:⏎ échéance {x}	z:;ON&
t:⏎ édité le	JMINHa
t:⏎ émise le	DKJOLb
t:⏎ établi le	CG>LaP
t:⏎ último día	hD>YF9
t:⏎ último pago	:FMMMf
t:⏎ जन म	BLKMKa
w:!	N?/2Oo
w:%	U=V?-^
w:;	JMJHaK
w:?	~B,BI0
w:aa	5CEK>k
w:aan	U:IBPV
w:aangetekend	EH3aDb
w:aangifte	KB6DTa
w:aankomst	>A8HeA
w:aanslag	KB=C8b
w:aanvraag	aFT>V>
w:aanvullende	==T:BY
w:ab	D]>NGY
w:abara	?MTNEY
w:abbiamo	7@5@:u
w:abbonamento	57SV4W
w:abbuchen	6BHIJl
w:abbuchung	adA67'
w:abc	9EYJCQ
w:abende	6IAG6l
w:aber	V;cC2M
w:abgebucht	/v8AB5
w:abgegeben	FN3N;p
w:abgeholt	8?:L=t
w:abgelesen	9D?J]U
w:abgeschlossen	@JWJ?T
w:ablauf	I=YE+Q
w:able	JIW>5P
w:ablesung	@<9J8o
w:abo	QCnCT5
w:abona	oG9:7G
w:abonada	SD@IIZ
w:abonado	/=RK@n
w:abonar	aAP=;C
w:abonará	K4>@4f
w:abone	aGH@:K
w:abonnement	EBMa,]
w:abono	;1kI2S
w:about	3CT<Ya
w:above	ZAZ?*O
w:abre	2CP@2h
w:abrechnung	7H@LFp
w:abrechnungszeitraum	>H8ICs
w:abreise	9F<KUX
w:abri	:J@<i?
w:abrichthobelmaschine	bGLLK?
w:abril	FDcNGB
w:abroad	VI=CaW
w:abschlag	Ec@HCP
w:abschläge	FcLNN:
w:abschnitt	BK<E^T
w:abzug	oECGE9
w:acaba	I8{4N"
w:accept	R:IYi,
w:accepté	CIHFAa
w:acces	JDm9/8
w:accesso	MOAM6p
w:accident	IEMF@]
w:accommodation	<@aEUR
w:acconto	:;LIKk
w:accord	>FHDcL
w:account	bP;LEL
w:accreditata	5?CG@k
w:accreditato	6<=>=t
w:accredito	=6@I8t
w:acct	C]@MFS
w:accè	A^9Jd:
w:ach	0=ELGs
w:achat	LKBOId
w:acheté	GJENJc
w:achetée	@C:NDq
w:acht	HN[L]?
w:achterberg	]M>KIZ
w:acompt	vJCJD(
w:acompte	P:DHF[
w:acqua	CM_?BX
w:acquitter	tF>@>/
w:acquittée	.5HKJu
w:acros	aF4H@W
w:acta	WG@L9W
w:action	E^7@KX
w:active	>?^E>M
w:activity	@L;LGm
w:actual	6<V=7c
w:acuerdo	:G?B_S
w:ad	]>S_9?
w:addebitata	?Z<J@S
w:addebiteremo	;cQUC8
w:addebito	2o7>5E
w:added	2M?C4q
w:additional	UDVE9Q
w:addres	'B[:Dc
w:adeyemi	=h8EWB
w:adhérent	IKDMHb
w:adhésion	C?EQTX
w:adjust	BLANBh
w:adjustment	8<EGJm
w:admin	P@LLMa
w:administration	RC:FDb
w:admission	SG<@7j
w:admit	6CcH6M
w:admitt	II?K;l
w:adult	7D[G7T
w:advance	k9J@0B
w:af	OuZOP"
w:affect	;H7LFp
w:afgegeven	CC8H@k
w:afgeschreven	UU8?HN
w:afgesloten	aB/@PR
w:afgesproken	;@pGB.
w:afreken	CM>MFg
w:afschrijv	*w=A=6
w:afspraak	CF<Ap1
w:after	UE^?:M
w:afternoon	<KDNaI
w:afterward	?DaA5X
w:ag	PH;KA]
w:again	EAJ?Gf
w:against	aCPDMC
w:age	>I6I>m
w:agenc	CFAK<i
w:agence	]FY<3I
w:agency	]Cc@R1
w:agent	?BR@Ia
w:aggiornamento	/Dg<DK
w:agm	MB3@RZ
w:agre	_B]A,E
w:agree	SL>HZL
w:agreement	9DcQCP
w:agua	U6KA.l
w:ah	<FN@VV
w:ahorro	DR=D9b
w:ahí	@WZICF
w:ai	JWPC6X
w:aid	D8b?]B
w:aids	CKaKJH
w:airline	@M?JDd
w:airport	?J:MAi
w:alarm	OED<^V
w:alegacion	@H?AiF
w:algemene	JB@JGg
w:alicante	FG=MHh
w:all	LAD?Be
w:alla	DU[<IN
w:alle	A=5;lQ
w:alleen	.AXHRT
w:allegato	jE6>MA
w:allen	?NDJ@^
w:allergi	8MEHj9
w:allgemeinen	IL?GDe
w:allo	H=]JV<
w:allotment	RI[I?K
w:allow	H=YB(Y
w:allowance	8J@JAm
w:almacén	BFDNAf
w:almansa	bGLLL?
w:aloi	?AEG@j
w:along	PA8GN[
w:alquiler	aJEACP
w:already	1A"9D~
w:als	YOR[@B
w:alta	9==I>o
w:alten	?BZ7Aa
w:alter	AIJMGe
w:altijd	7b:H@X
w:altri	RRS?/X
w:altro	OamO;"
w:alway	]H=Z:N
w:ambulance	ZG@MEX
w:amend	FL=MIh
w:amici	FH=CRZ
w:amount	_F=E;V
w:an	O=KGZS
w:anche	K3DbDW
w:ancora	EG])EZ
w:ander	GXEh@G
w:andere	YAX>YB
w:anderen	6dA8LU
w:andernfall	iHK[I2
w:andrea	hE8GB>
w:angabe	QODE]?
w:angebot	;F<AU^
w:angekommen	<I<B7r
w:animal	EEDL<g
w:animali	ELAL8m
w:anmeldung	2F,:pG
w:anneli	0]LI;X
w:anni	74Z<J[
w:annika	GMEN;k
w:anno	-HVb>L
w:announc	?L:NJj
w:annual	CV?JgG
w:annuale	MPG^6S
w:annuel	>SeJA<
w:annuelle	QJO9GU
w:annullato	AG4?:p
w:annulé	:<6S;m
w:annulée	9H;ADl
w:annuo	AN;MEc
w:année	+]d/OB
w:another	@Tj[C8
w:anreise	7?8HfB
w:anruf	DLP^B;
w:ans	*:^9YK
w:answer	5E,9Cu
w:ante	c0JUd,
w:antelación	=CXK<V
w:anterior	1<AFAt
w:anticipo	@]ODEL
w:antigüedad	UG<>YN
w:antiviru	FMaKCI
w:antonio	FNOL>]
w:antrag	JEW0bD
w:anträge	AK?FcE
w:antwort	1I5QYX
w:anualidad	@UUM>L
w:anulada	7?2/=x
w:any	G8NDhK
w:anybody	RLaK=D
w:anyone	]J9;aB
w:anyth	WBG7dC
w:anzahlung	T;@D6X
w:aperta	n=8A<;
w:aperti	DGAE=i
w:apertura	@J=HYY
w:apk	38]B:R
w:app	S3^aN5
w:appareil	<KQGaE
w:appeal	>927pJ
w:appear	PH4DOY
w:appel	c?>W<A
w:appli	IA[C:U
w:applica	@MRCYK
w:applicable	A@>LLk
w:applicant	8MALBi
w:application	J@;7X[
w:apply	%C_:UZ
w:appointment	6<UAXT
w:approv	?96AJr
w:approval	?JbL>E
w:approvato	AJCM=m
w:apr	a@HE8G
w:apre	C?5Y/h
w:aprobó	?GBL:m
w:aprè	I-mZ"@
w:apt	;KQJ>a
w:aquí	SE;aS@
w:arbeiten	BKGLAh
w:arbeitsprei	JH?MHg
w:arbeitsverhältni	HNcMG?
w:area	>JNM6j
w:aren't	>JIA<f
w:arequipa	?E>KDm
w:around	;HEC*p
w:arrangement	]@TH=I
w:arrear	<U5@;f
w:arrendamiento	EKmHE5
w:arriendo	@JfW?9
w:arriv	R?"A(z
w:arriva	A?e=1X
w:arrival	R6+Cj:
w:arrivata	SB;UCX
w:arrivato	=GENAj
w:arrive	Q6Z;1a
w:arrivera	?@XHC^
w:arrivo	@@=Hh<
w:arrivé	7F;H<p
w:arrivée	@@6GaH
w:arrêter	=J4n4C
w:arrêté	FJ:JDk
w:art	H<VKaE
w:as	USW@IJ
w:asamblea	AE7IbF
w:ascensor	S@DF7_
w:ash	;K@KAl
w:aside	ULRK3O
w:ask	J>PE^J
w:asked	N@BH'c
w:asking	>I:;6m
w:asks	cF:Y?C
w:assegno	D9ILDc
w:assemblea	;GBIEc
w:assembly	BI=KM_
w:assemblée	BI@GZL
w:assess	TC=H>[
w:assessment	CC99aX
w:assicurazioni	CD:JIg
w:assistant	LN9OKi
w:assistenza	JKFL?a
w:association	MG@IaQ
w:assurance	A?LR;_
w:así	GaRJ6K
w:atelier	FKSJb?
w:atención	<ACKFl
w:atm	;DHLBm
w:attach	cIBGQP
w:attend	O=%<aY
w:attendiamo	h@IJK8
w:attendu	pBCDZ-
w:attention	<EWGUS
w:attestation	9=MHAa
w:attiva	<EZ9=_
w:attorney	XLdJE;
w:auch	7>T5.j
w:auction	BD.IJn
w:auf	Y1[N+T
w:auffrischung	8?[JXD
w:aufhören	DLUa:?
w:aufnahme	LMAOLc
w:auftrag	WAMQ5W
w:aug	GLINNb
w:aumento	=A4IVf
w:aunt	YM=MLW
w:auntie	6H=JbD
w:aura	4^:FTQ
w:aus	#HoW-T
w:ausgabe	::OJ@_
w:ausgeführt	=E?MHl
w:ausgeglichen	L@E@Id
w:ausgestellt	>EGI<r
w:ausgleich	^]C@7<
w:aushang	MFWE;S
w:aussi	A?KA_K
w:australia	@LNK?d
w:austritt	6C>k7N
w:auswei	@HeCV6
w:auszahlung	"01C7~
w:author	=IAM2q
w:authority	TJgJL8
w:auto	CPIgCN
w:autolettura	<H7KhA
w:automatic	,f.A=Y
w:automatically	FKCd>S
w:automatico	?aSK=L
w:automatische	DfBDU:
w:automática	9S9a?]
w:automático	5pDLF5
w:autopay	'tZB;0
w:autr	GBF>;e
w:autre	=JaD>G
w:autumn	I<Qa4T
w:aux	;SP8@_
w:available	O<U@=U
w:avant	T0Q[a9
w:avanti	AKd>@E
w:ave	bJeLE3
w:avec	]79<l>
w:avenue	HMIN=i
w:avis	:6F_9]
w:avise	8IQPc4
w:aviso	99Ad.b
w:avoid	PINbR<
w:avon	:>6EXa
w:avvisa	MKCLBd
w:avviso	DZ>;:a
w:avíseno	6L:iP7
w:award	@>PDMY
w:away	F4NFGa
w:año	MSIi.I
w:años	NLaE4M
w:b	F7c<SI
w:baby	D>*DCq
w:bachelor	@K?M?g
w:back	1AN<lT
w:badge	H9m:5C
w:bag	?EeAGF
w:bags	<M8L;o
w:bail	@=WN4U
w:baja	97Vo,C
w:balanc	aFLMKC
w:balance	U@XF9U
w:balie	gDV2@@
w:ballot	+H-EjM
w:banca	IBOF@e
w:bancaire	I=XD=_
w:banco	?_I6LQ
w:bancomat	9:FJHn
w:bancontact	7UUG@a
w:band	kC9G,I
w:bank	aX5>>U
w:banque	JK:FCc
w:bar	J>5>Pc
w:barca	:EcV8=
w:barcode	1L=NAr
w:bari	BE8J5s
w:barn	CHBI4g
w:base	1<Y@2f
w:based	fG3ME[
w:basic	>HYG]?
w:basta	dQPh))
w:batch	:H=J=p
w:bath	8G[K:[
w:battery	;FdJZ>
w:bautizo	GH>M=o
w:bay	1]MTMO
w:bb	BMENLd
w:beach	CJUM@a
w:beantragen	OCS7FX
w:bear	WG.GO]
w:beat	>F=LCn
w:becom	]EVG@I
w:become	6FaESN
w:bedarf	EMaEIF
w:bedingungen	HH?ZBa
w:bedrag	aS0>.X
w:bedroom	;N;OaL
w:bee	NL>Jd>
w:been	G@@HGk
w:beer	QH@DB]
w:before	T@UIOK
w:beforehand	bLYLG6
w:befristet	4B^;,S
w:befund	GLKNKa
w:began	O?.F?p
w:begin	::QNTV
w:beginn	>WSBXK
w:beginnen	]U@HVA
w:beginnt	AGOD9_
w:begint	?>CQdD
w:begleichen	q@T>88
w:beglichen	^F6B@T
w:begonnen	A>Qa>U
w:begun	WAOG>O
w:behalve	HE=IM]
w:behandel	@EHMHh
w:behandlung	9J=LEq
w:behind	NAg@KD
w:bei	aJCA_<
w:beide	CK9EUa
w:being	[@ZQ%H
w:beitrag	JR:D<_
w:beitragsrechnung	7>?F?m
w:bekannten	DGLKKa
w:bekommen	A?>?Sc
w:bel	7E3aA]
w:belastung	7f:E>J
w:bell	]H:H8Q
w:bellinzona	SG<KC_
w:below	SW3XQG
w:belt	JA7AcL
w:ben	KD>G=i
w:benedizione	EL@L5p
w:benefit	H:fE6L
w:bent	&WPZ]>
w:bereit	:AKD=i
w:bericht	=B4<2t
w:berth	iCRa68
w:berücksichtigt	4J8?2s
w:bescheid	N@?YTK
w:besoin	>L>]j3
w:besprochen	D<aDYI
w:best	0JAD=i
w:beste	<HOLaA
w:besteht	DISa?H
w:besteld	CC<L:p
w:bestell	FBEJCd
w:bestellen	8E7SVT
w:bestellt	H?Fa4a
w:bestellung	JMJOJa
w:besten	fJDCQ?
w:bestätigen	@E[BOQ
w:betaal	s=6N0:
w:betaald	f7O>%I
w:betaaldatum	PL8=<U
w:betaalt	jaB8I3
w:betaaltermijn	_97EFK
w:betal	N]]:I=
w:betalen	[4HD8U
w:beto	TLDD:]
w:betrag	Pf6DAJ
w:betreff	>E@H?h
w:betrieb	DITE;[
w:betriebsferien	GL=JDf
w:betriebskostenabrechnung	HJEMHf
w:betrifft	FJDECd
w:between	AG/IVk
w:beurt	4;=H^M
w:beyond	3GgE4D
w:bezahlen	fL<O3G
w:bezahlt	+3XN7r
w:bezwaar	<E76[a
w:biblioteca	BK>F@i
w:bici	F>FMUY
w:bicycl	3L;Mj>
w:bicycle	:JGJ[W
w:bien	o2*76O
w:big	9L:JNe
w:bijdrage	a6<Y?E
w:bijna	C@hLB=
w:bike	=SYEaC
w:bilbao	9DAIAj
w:bill	aI?F<U
w:billet	;B=@YZ
w:binnen	a*FQPC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC5KX[
w:birth	@MCMUf
w:birthday	?FTG,]
w:bis	N9KOZR
w:biscuit	BAVJ;b
w:biscuit's	CH8JAl
w:bisher	JJ:KJh
w:bisogno	[Y_J6:
w:bit	ZH]AW<
w:bite	[@NNDK
w:bitte	]=;Ob8
w:bitten	]DA=a;
w:bizum	qA332D
w:black	=H:H[R
w:bleiben	-@h3+a
w:bleibt	H<BPG_
w:bles	cY=KE>
w:blijft	YFVO&J
w:blijven	6EbN.O
w:bloccato	;QKDWS
w:block	;CaEZG
w:blood	6A@AaS
w:blue	YBT@BK
w:board	B>,C^a
w:body	KJ:GaP
w:boete	ACEJAf
w:boiler	Q8FBJa
w:bollettino	k=3E@@
w:bollino	:BaE:S
w:bollo	4:e?:^
w:bolzano	=D@MFf
w:bon	@9O/dM
w:bond	Q4XB2T
w:bonifico	b&47-V
w:bonu	-@I>We
w:book	V=F>YP
w:booking	>L9K]M
w:booster	.;FAnH
w:boot	9HWH_A
w:borgo	FHCK?e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CRAc5
w:bottl	@G<DNd
w:bottle	?MIM]V
w:bought	S4IDGa
w:bound	5N6aUP
w:bourse	7GJKIj
w:bowl	NKVF:X
w:box	-OnYJB
w:boxe	/AVFUR
w:boîte	XR97Da
w:bpay	^?LH?M
w:branch	>@>DQn
w:bras	@GBJ8k
w:brauchen	IRL^_2
w:break	@AGaf@
w:breakdown	2AiEG@
w:breakfast	PH3JM[
w:brest	HG8K>m
w:bridge	4BDG9j
w:brief	/<VUHa
w:briefje	7GRaU<
w:bring	h605^C
w:british	9DLGVc
w:broadband	:_ZF6P
w:broker	X;8DaQ
w:brother	6KCJ9m
w:brought	OA;HRZ
w:btw	:RJI@a
w:buchen	ap<TB"
w:buchung	<D=K^P
w:budget	>JBNFq
w:build	X?MF8P
w:builder	IK.B7o
w:built	;J8I<p
w:bulb	PKBM@a
w:bulk	=aKNED
w:bulletin	O>9HJ]
w:bureau	lF<C1[
w:bureaux	FJ>U@b
w:burgo	DM;OAa
w:burn	?IDM7p
w:burst	6F8IY[
w:bus	K1RF;a
w:buse	=H@E;k
w:busines	b?LB=G
w:busta	QaH>^;
w:but	SB4=9n
w:buy	2?I>7m
w:buyer	LA3E]S
w:büro	UGU;5[
w:c	PDQ81a
w:c'est	UHDf;E
w:c'è	0CHaI[
w:ca	VDII8X
w:cabin	IJYJ@V
w:cabinet	M]SEU<
w:cachet	@JO^;J
w:cada	/L<[4e
w:cadeau	U?:A3j
w:caduca	-5n=N=
w:caducidad	;;c@AI
w:café	TE:AdE
w:caisse	Qc3ES?
w:caja	AaA7XJ
w:cake	KE5G+m
w:calai	7JKOHk
w:caldaia	=IX<G]
w:caldera	EC=H9j
w:calendar	b@,?OK
w:calendario	Ra:G=B
w:calendrier	;FVK<d
w:california	HNFN>g
w:call	]?GX;P
w:calle	AFMF2l
w:calçotada	AGAJo1
w:cambia	-P[NPO
w:cambiar	JMGNFc
w:cambio	5A<DhF
w:came	4?-H3~
w:camera	DK@M9k
w:camp	;@,AhG
w:campaña	HLdMJ?
w:can	Q>HK]L
w:can't	D=b5j;
w:canada	H>];6S
w:canal	=FCI[X
w:cancel	9M3p]9
w:cancela	JIU[B;
w:cancelación	B>a8g1
w:cancelado	IA26@m
w:cancelar	^HASL5
w:cancelaremo	qIF8@0
w:cancell	M5EL5i
w:cancellation	O>(dPK
w:candidat	WN@J@T
w:candlelight	=H>D:k
w:cannot	XEqA/1
w:canon	QH=IWY
w:canone	Cc9@.W
w:cantidad	eA@JAI
w:cantine	XE8>3]
w:caparra	STEG;O
w:capital	+T?B@d
w:caption	JbK^I2
w:car	*PaQbC
w:card	ISYM;Q
w:cardinal	=IaLGX
w:care	C?h9CJ
w:caretaker	CJ:BaU
w:carga	3g3>3T
w:cargaremo	^dIJC1
w:cargará	UU@E?H
w:cargo	3fXNCD
w:carico	Ia<I;K
w:carnaval	HDHMBe
w:carnevale	EI9JO[
w:carnot	CM:I<m
w:carol	5FW@>i
w:carpet	>N9KTa
w:carri	<VCPZU
w:carry	@IjcL4
w:cars	BJ3JaM
w:cart	WW7A<W
w:carta	&rZ<"G
w:carte	OGU=OU
w:cas	6JI3Th
w:casa	+<M6rF
w:case	K73d5^
w:casella	GHf?DB
w:cash	n7.<1N
w:cashback	8H@OKl
w:cashier	aJ=I7]
w:caso	1XJN]N
w:cassa	aAK=a9
w:castle	AK[J=N
w:cat	@KIMEa
w:causa	@?;>X]
w:ce	aTJFKC
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@IaAa<
w:cellar	4E3_/f
w:celle	=EaIAK
w:celui	]LNDa7
w:cemetery	GGFI@a
w:cena	=BH>YU
w:cent	8DP[-g
w:centrale	<9d>0P
w:centre	5FA=Qg
w:centro	8AOBM]
w:ceremony	>K@MUW
w:cerrada	6D<H=t
w:cerrado	9D8D7s
w:cerramo	[@8X7N
w:certifi	_N_ND:
w:certificado	:ERb6L
w:certificate	3Aa=JQ
w:certify	7H@K@p
w:ces	SD>IYJ
w:cessa	EGn=C4
w:cessera	GAfCA?
w:cesserà	=@ZB:P
w:chacun	Be9B?N
w:chair	KC7FVT
w:chambre	CH;JaI
w:chang	=MH0fV
w:change	5069zK
w:channel	Y@YEDF
w:chantier	eG8GEU
w:chaque	1c99Wa
w:charg	Dl9Y1M
w:charge	eQBV:D
w:charity	FI7Je[
w:chat	6C>EVi
w:che	MdLFFH
w:check	LHL9PW
w:cheer	9HHKBk
w:cheese	K=7JOa
w:chequ	ca7?S2
w:cheque	fG::JJ
w:chez	>7>MW^
w:chf	VSL76T
w:chi	-4M[MY
w:chiavi	@JRaOH
w:chicken	8JH>Ra
w:chiediamo	lGBEM0
w:child	W?GLNP
w:child's	RCTG?T
w:childcare	WMbM@=
w:children	@HQJ?^
w:chimney	:LE?@j
w:chinese	IN>MaG
w:chiude	=RgA1B
w:chiudiamo	HI<>2i
w:chiusa	5G6D5{
w:chiusi	ILCK@f
w:chiuso	FE6A6u
w:chiusura	WE6C6_
w:choir	WF[G7K
w:choose	';Z7l6
w:chp	DJHL?i
w:chrg	FKJNKa
w:christma	FT,?#n
w:church	PA8H6a
w:chèque	nG/7+I
w:ci	VG6MZN
w:cialde	FKeJ:A
w:ciclo	HLaJGE
w:cierra	J3_;-V
w:cimitero	DN;G4o
w:cinco	5<UA7[
w:cinq	BLHBAb
w:circular	>J;JIk
w:circulation	JNKNCa
w:cirugía	AH;L[Q
w:cita	6><CTZ
w:citation	]MaF@=
w:citizen	VL@C^G
w:city	AC2J2v
w:civil	<DaHZF
w:claim	1NN8jU
w:claimant	DD@DU[
w:clas	=7V9PV
w:class	^H4H8_
w:classe	0B2DJo
w:clause	RHIL>X
w:clean	OA?I4g
w:clear	l;:;BJ
w:clearance	3GHH?e
w:clerk	_H6B,a
w:client	a=MV@E
w:client's	FN<MGd
w:clinic	(?:AcW
w:cliënte	;>[E:T
w:clock	KK9I]M
w:clos	S<KANY
w:close	Q4QgV;
w:cloud	;AiC4B
w:club	E7MTUR
w:club's	@KaLDJ
w:clubhouse	MH<IfE
w:cm	<KAJ:o
w:co	U6TCUE
w:coach	U=15PY
w:cobertura	77h:'T
w:cobra	[aSDB1
w:cobrado	5<;ICz
w:cobran	ZE=K=Y
w:cobrar	NX:@aL
w:cobraremo	Wa9W>?
w:cobrará	3]NJ?S
w:cobro	Rg9@9<
w:coche	9?>EEq
w:code	<:KAeS
w:codice	@ASF@^
w:coffee	;G7J3v
w:cold	8MDJ=m
w:colette	:kFKW4
w:coli	:I:ITe
w:colin	CG:I2l
w:collect	Kv(AS9
w:collecte	=GAK1u
w:collection	SVA8@U
w:college	bE]<G;
w:collège	FNGIbC
w:colonia	8@SH9]
w:colour	8IYD5g
w:com	K=T:NS
w:come	UXZ;JD
w:comedor	4X[IES
w:comité	CILYi4
w:commande	YB@W?S
w:comme	NcYS[0
w:commenc	0BWF=Y
w:commence	9H6GW_
w:commencement	EF>L9s
w:comment	0H0:vC
w:commission	3@@D@n
w:committee	KE-9Uc
w:communication	^D=C8Y
w:communion	EKGN>j
w:community	7EAHW_
w:como	Z]Q]";
w:company	?a3>7k
w:compañía	CCEQ7c
w:competition	>JAHXT
w:complaint	NG;I9f
w:complet	,?_G4]
w:complete	PGB<aI
w:completion	U@NG?Q
w:compra	5>V@9b
w:compreso	WRUdD.
w:compri	5>V@ZN
w:comprobante	;ECD]V
w:compt	lB:E9=
w:compte	Gb6PDK
w:compter	Q68?Wb
w:compteur	FF?A^O
w:comune	1<F7Mm
w:comunica	PIYW<K
w:comunidad	TUSG9Q
w:con	VDP7TO
w:concedida	5;cFCT
w:concepto	3DCKJr
w:concern	8M?JBo
w:concert	@@0BLf
w:concession	:K_JXB
w:concessione	9EnC38
w:concierto	IIHKc@
w:conclud	9EvE>.
w:conclude	BEeFBA
w:concluye	>7dB=G
w:condicion	;EOSUP
w:condition	@@V>I[
w:condizioni	]T9TAU
w:condomino	T?DFTO
w:condotta	FOJOBc
w:conexión	3C^JOX
w:confermiamo	BBQHg=
w:conferr	@I<M=k
w:confidential	CG:JBk
w:confidentiality	IMBKLc
w:confirm	HB5Da]
w:confirmamo	ECQIaG
w:confirmation	;D?E<k
w:conforme	:>2DXf
w:conformément	CLAgAD
w:conguaglio	GJINKc
w:congé	(=qK,J
w:consegna	QC<EHZ
w:consegnato	9FXK9a
w:consent	2Ka<f>
w:consignar	dMH@CK
w:consommation	GJGNMd
w:constaté	fCGKAE
w:consular	cLBJZ4
w:consult	1DaJ?h
w:consultation	BA6H:q
w:consumer	>MIJ]S
w:consumi	<XAME]
w:consumo	B<OK_J
w:contact	.FICTa
w:contant	9C?M@n
w:contanti	NA?KDZ
w:contatore	WGB6]G
w:conteggio	aA0JAV
w:content	@?MFN]
w:contest	SN:<_^
w:conti	lE?C0D
w:continu	;JOW>Z
w:continue	WAeVO(
w:continuou	>J6HFn
w:conto	=i"J@T
w:contract	<AjO7K
w:contractor	8M;A5k
w:contrario	,QTORO
w:contrassegno	DJ^J7N
w:contrat	W>ZF0Q
w:contratto	=NZP;P
w:contre	3ZfBH9
w:contribute	=F>I^Q
w:contributie	VL?UAO
w:contribution	b?.D5Q
w:contributo	=ZGMBY
w:control	9X<Ia^
w:controle	9C?EcQ
w:controllo	51-8eS
w:contrôle	A<g6NA
w:convenu	ZF]F;G
w:convocatoria	CJCKe@
w:convocazione	:H<KVU
w:cook	AH=J_H
w:copertura	OP^IJ@
w:copi	?H.@lR
w:copia	9EV8dH
w:copie	4EMMVX
w:copre	;Zq?>,
w:copy	0CI@X^
w:corn	JG?J1m
w:corner	YEDI>Y
w:cornwall	HOJOJa
w:corporate	NJ@IEa
w:corporation	]B5G<Q
w:correction	IJ=Ej9
w:corrente	>]^E9I
w:correo	@EUd;A
w:corriente	8Da;SM
w:corrispondere	aIBF?U
w:corso	QFa7"I
w:cortaremo	]K[IH@
w:corte	HA=G:n
w:cortesia	UH>Ja?
w:cortile	;E<BaO
w:cosa	eaSCM,
w:cost	hD-@DQ
w:costa	>XO=aF
w:costi	@F6[Ca
w:costo	5aSXII
w:così	5C9SQ]
w:cotisation	HZQA:W
w:cottage	gHIK@E
w:cough	dLULX9
w:could	hB#>?X
w:council	4?N?>n
w:count	c;)<VG
w:counter	i;K@S5
w:country	?LaHBL
w:county	OBIG3a
w:coupon	M@'FBt
w:coupure	XFBE:_
w:coupée	;G=K7u
w:cour	W=_?OH
w:courant	Y_DJ??
w:courier	2D8N5s
w:courrier	+8Ie8d
w:course	)>ND^Y
w:court	S;SAUM
w:couvert	LFd43I
w:couverture	@AjF5;
w:cover	IEhI>D
w:coverage	D>k6N;
w:cr	;>LMIo
w:crack	QJaKEB
w:crat	<J3aYD
w:credit	B2bA>^
w:credito	:aZC8T
w:crew	NIKK?a
w:cros	[JGJ<O
w:cross	2H<H>v
w:crouch	JKDNIc
w:crown	*>QGfI
w:crédit	BDIKHh
w:crédito	<^8JaD
w:cs	:K5J>q
w:cualquier	SDWA[@
w:cubierta	:FeB9D
w:cubre	2Ji=7D
w:cuenta	Wn'4<F
w:cui	FFNJ?a
w:cuisine	CM<C=f
w:cumple	DCg?EB
w:cuota	Sl44.O
w:current	E;ZBFU
w:currently	JK@MKd
w:curso	U:U>UG
w:customer	JKW@2X
w:cut	l<"<QN
w:cutt	CIAN9f
w:cycle	=E;IGk
w:cylinder	YK@L;U
w:d	4:Y?+d
w:d'accordo	DD>]1i
w:d'assurance	G>dHBE
w:d'auto	:J@<i?
w:d'avance	5IIZBg
w:d'eau	:EVFWP
w:d'effet	GH<LFl
w:d'envoi	<IEJ?j
w:d'essai	@GEKFg
w:d'expiration	=CVIDP
w:d'hiver	=ETG:[
w:d'ici	e)7VRB
w:d'identité	7HP<r(
w:d'inverno	<EKKeA
w:d'office	:LXa@A
w:d'une	?J7ISe
w:d'échéance	VZPHD@
w:d'être	=X>D]R
w:d'œuvre	IHcH?>
w:daar	7A@>]a
w:daarna	PO^/Z;
w:daarom	XFaH?J
w:dafür	SF3VQM
w:dag	6QYOMO
w:dagen	R>e@:B
w:dagteken	AF@LCr
w:dai	1bM<W@
w:daily	1H3CTt
w:dak	CG>K[T
w:dal	HWCY?X
w:dall	CJ@G:j
w:dalla	4a2THY
w:dalle	B>NIH^
w:damit	>ZIAaO
w:damo	BFQ8YW
w:dan	b;aMW-
w:dana	CKCLBj
w:danach	=Zea>&
w:dance	AF<G>k
w:dank	CDCIBj
w:danke	V;GIAZ
w:dankend	8=HLKg
w:dann	ZRMYU8
w:dans	]DJa4M
w:darauf	CJEf@E
w:dare	=?IE_O
w:darin	6J:=?n
w:dark	:?iAA;
w:das	MRUZ=I
w:dass	I>:XXS
w:dat	DZVb0M
w:data	EbG@6X
w:dated	JD@G?o
w:datum	E?IJWU
w:daté	=JONMe
w:dauer	9HXG?T
w:dauerauftrag	gZ?J?6
w:dauert	AJfD=I
w:daughter	HF9I@g
w:daughter's	SK=MG_
w:davon	^B8]=D
w:days	[CQ<OJ
w:dazu	9M6@dJ
w:dd	W@<J=b
w:dead	I>nH7<
w:deadline	Q2%IiC
w:deal	6:T?4a
w:dear	SOL;<V
w:death	;K]JGJ
w:debe	b9QX+B
w:deberá	bBWJU.
w:debit	L~9?7-
w:debito	i;9K??
w:debt	dE5@[8
w:dec	>IENAk
w:december	7^>a>Z
w:decide	@L7?7l
w:decir	?AOW6[
w:decision	,F;=Hq
w:declan	fFE?IP
w:declaración	LI<?:c
w:declaration	;DRDdK
w:declin	?@SONa
w:decorre	MLU@GP
w:decorrenza	6=bA1L
w:decreto	EKBMBd
w:deduct	Lk;JCB
w:deductible	4HOEBe
w:deduction	^52B0M
w:deed	HD;@Dc
w:deel	Yd:H;1
w:defendant	;G9E7m
w:degli	BE;JUU
w:degree	>J7F^]
w:dei	B_+5[L
w:dein	9@D=Qa
w:deine	6B@47r
w:deinen	:OO>=a
w:deje	JHU[Q>
w:delay	9K8LUh
w:delet	9HZIH^
w:delhi	DIHMGe
w:delinquent	h:0F?F
w:deliver	@@:PWY
w:deliveri	?K;K?j
w:delivery	D7F?Kb
w:della	<KEPEd
w:delle	?5KNcJ
w:dello	KK[F;X
w:delà	QCl>;4
w:dem	USPA8R
w:demand	dE;G;J
w:demande	BOM9aH
w:demander	,I0aQ^
w:demandé	2TWD@W
w:demeure	bEEGGL
w:denise	eH?@Z@
w:denn	7BQi5F
w:dental	6B^@)^
w:dentro	>HK8Z[
w:dep	?@CN7m
w:depart	0IJJ_I
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7W
w:depot	GK9JIh
w:depto	@HUICU
w:depui	M>(X+r
w:depósito	18gE;Q
w:derecho	<B_E<N
w:dernier	Q3MX>S
w:dernière	KaUD3@
w:derrama	ic2G;+
w:derzeit	KEaEGL
w:des	O87Haa
w:descontará	7e<G?I
w:description	L>EGD_
w:descuento	OMJ?5[
w:desde	6FLQ;h
w:desea	:H]V4K
w:deshalb	SJh?79
w:desidera	8DdBGR
w:design	CMDNEa
w:desk	a?aWD=
w:despué	88baa7
w:dessou	5XKQ:^
w:detail	;AYCYW
w:detalle	3[A@aH
w:deurwaarder	[F?E<S
w:deux	]6dC9D
w:deuxième	Ha8F<X
w:devant	BE8J=m
w:deve	YO^[8?
w:development	>LaKBR
w:devez	[E;a;D
w:devi	<B0H]b
w:devic	=BQ[?N
w:device	D>cMOI
w:devolución	L?7B]M
w:devolver	5=9>o;
w:devolveremo	.BHD>s
w:devuelto	-.?KA~
w:dex	HLCGIa
w:deze	Y9HNYI
w:dezember	@DD@_Y
w:di	VRF?VJ
w:diary	VM=HXQ
w:dica	4FJ^N@
w:dice	8CTY6T
w:dicembre	Jb9A9J
w:dich	HCXEa=
w:dicht	>I,F/|
w:diciembre	DH3<Ra
w:did	%F(@4~
w:didn't	7J9K?o
w:died	DKDLBe
w:dienst	@E?L>p
w:dienstag	8?0@i@
w:dient	kJ]C<4
w:dies	>9qWL5
w:diese	N[VKU8
w:diesem	:XAAU^
w:diesen	AYH9YS
w:dieser	ZKVFZ<
w:diesmal	LWTYF@
w:difference	]]<H2A
w:dimanche	@F@LYU
w:dimissioni	>ABXXO
w:dinero	f=S*G@
w:dinner	:;3ESf
w:dinsdag	AB4?mE
w:dipendente	BH8LBm
w:dir	1<[><e
w:dire	SHWb;7
w:direct	"u<?RW
w:direction	8D/O5s
w:directly	FNIOIa
w:director	aL@I_B
w:dis	8I_c48
w:disappear	/8WCZM
w:disattiva	<K9m;8
w:disc	DIgLE;
w:discharg	TF4F7k
w:discharge	XD.@XN
w:disclosure	BJ>FEi
w:disconnect	0>XIFW
w:disconnection	lLBGFD
w:discount	[=N>6P
w:disdetta	AJMf/K
w:disdetto	QLa@GN
w:dishwasher	?K?L?i
w:dispatch	;GAH>i
w:display	?LOM>b
w:disponibile	i?HEBB
w:disregard	#JBC?~
w:district	7D4@)x
w:dit	dUVNK2
w:dite	3J2[Oa
w:ditta	>G8F6m
w:dividend	*JFLBr
w:divieto	LMIN>e
w:dni	7CU<_L
w:do	XXRMU:
w:dob	:D3I;~
w:doc	9JINKk
w:doce	FBBd>K
w:doctor	1aEKQL
w:document	/A<CcX
w:documento	IBO=Ha
w:doe	M?1fY9
w:doen	UO<7_F
w:does	dD]@+@
w:doesn't	YHT?[B
w:doet	8BK^OP
w:dog	GIQG;^
w:doing	>N>NKl
w:doit	Z?FW<Q
w:doivent	[BACa<
w:dollar	aAGC*S
w:dolor	IMaNKD
w:dom	EHBKDc
w:domain	JRaL8G
w:domanda	7J]9b=
w:domenica	RH4:fA
w:domicile	96UB7l
w:domiciliado	4QDKH_
w:domiciliation	Qa:G@E
w:domicilio	8@<=iK
w:domiciliër	)s0>6B
w:donation	/U=G8m
w:donc	VNKQ:S
w:donderdag	W<8BaC
w:done	::L=Ki
w:donnerstag	BM:K3u
w:donné	<Dh5?K
w:dont	RCCI?^
w:door	HM:EOa
w:dopo	Q:]^FA
w:dort	>J@EYW
w:dos	bN5C?X
w:dose	(3J?hQ
w:dossier	><O?Ya
w:double	+C0?__
w:dove	:L9X;e
w:dover	7JKOHk
w:dovrà	gKG[>3
w:dovuto	LEE>]_
w:down	U6];LF
w:download	>KbEZ5
w:dr	M8?@N]
w:draft	e]2<T8
w:dran	]?3@SW
w:drauf	TK]?<O
w:draw	[9IDCV
w:drawn	d;7KAL
w:drei	J:h8a9
w:drie	^8]A:I
w:drink	-GLC5m
w:driv	AFb@ZH
w:drive	B@]?@V
w:driver	XE=DSQ
w:driver's	IM@BSZ
w:droit	I3RN+^
w:drop	a?DEUE
w:dropp	S?PH=T
w:dry	-CWBPW
w:dt	Y:5E4W
w:du	FNBGLg
w:dublin	BLFL,r
w:due	V=JC^F
w:dues	YW/?%T
w:dura	<GbJ4N
w:duración	7Hg?CG
w:durante	GJ=K=j
w:durarán	FJ?JCe
w:durata	8?z9-4
w:durch	K>V[4M
w:durée	5:a72O
w:duty	SEB@:Z
w:dwarka	CHHMGf
w:dès	?JJ=[P
w:débit	>k4BOF
w:débito	6u7B>5
w:débité	@n>Z>.
w:début	=M>F<h
w:débute	?KC[Aa
w:décembre	S96ChA
w:défaut	L=a]8<
w:délai	XFPQY?
w:délivrée	DE>K@i
w:départ	<CHHVU
w:dépense	IJGNLa
w:déplacé	EL;JAj
w:déposer	^CL5_6
w:déposé	8[6DQT
w:dépôt	=V4IVS
w:días	AEjF+J
w:dû	OV;ERJ
w:dürfen	aAU?[(
w:each	ga3BL<
w:earlier	?DY>J[
w:earliest	CC2@Ub
w:early	'BDBPm
w:earn	)@dE8N
w:east	?:II7l
w:easter	<GP@Oa
w:eat	BK<FMe
w:eaux	JJ?MDi
w:ebenso	FOGCLa
w:ecco	dBAMGJ
w:edition	:CDLDi
w:ee	3E;B6r
w:eee	?H@H@g
w:een	/5HOfU
w:eens	<GBCaQ
w:eerst	8c?C9W
w:eerste	Y[F:Z<
w:efectivo	WFPI@O
w:efecto	Y3R:-T
w:effect	:@[@/Y
w:effective	H=HC:c
w:effectuer	Y>g<@,
w:eft	bB>J6I
w:eftpo	5@MONm
w:egger	DI>MJf
w:eigenanteil	e=BF=D
w:eight	5F_BB[
w:ein	Ga?aDJ
w:eind	WE9A]H
w:eindafreken	BE>MFh
w:einddatum	78s?33
w:einde	9@pVU%
w:eindigt	<MZ96Q
w:eine	R9=ALa
w:einen	[CMO:T
w:einer	_=^O@1
w:einfach	_[[I5>
w:eingang	a<1XLB
w:eingegangen	:E5J3v
w:eingeht	cIFX>4
w:eingelangt	HNFSGa
w:eingetroffen	AL8a3h
w:eingezogen	Qa:DF;
w:einkommensteuer	m9>G?7
w:einlösbar	7B[=OL
w:einmal	RE:GBc
w:einschließlich	XAE_N7
w:einspruch	9N:>r-
w:eintritt	<@9D6u
w:einverstanden	RJ@e?9
w:einzahlung	]6=F@L
w:einzug	@WVIEQ
w:einzureichen	0M5:v,
w:einzuzahlen	qF3B45
w:either	SCc?CJ
w:election	5HPJ7a
w:electric	RH:K8m
w:electrical	EJQL>a
w:electricity	C9]AIR
w:electronic	9JRO_O
w:eleven	OJAKGa
w:elk	GKV>CY
w:elke	MXc7J?
w:ella	?Q_K?H
w:elle	MTbC;J
w:else	RF[,FU
w:eltern	5IBE3n
w:elterncafé	DLHLbB
w:em	D8Q@5^
w:email	/CW^XL
w:embassy	aKAH9L
w:emergency	5CGJCq
w:emessa	DEFK?k
w:emesso	@CCLAe
w:emi	Y^7I>E
w:emisión	3@VG<[
w:emissione	9<AI7l
w:emitida	?DDLEi
w:emitido	:B;K=q
w:empieza	];QQ[>
w:employ	VL@LCZ
w:employee	?K=FEm
w:employer	%H>@?~
w:employment	=Ga?;T
w:empti	aE9D[A
w:empty	BD^:BW
w:encaissé	5EKOMk
w:encargo	B=[JCM
w:enclos	;EKBdR
w:encore	O@<ZEX
w:end	P<V].P
w:ende	JAY92R
w:ended	HA1>8u
w:endet	E3[WEE
w:ending	<aeE<D
w:endorsement	BJ<MAh
w:ends	.5vB4E
w:ene	cEAADA
w:energie	HICK@f
w:energy	]L=?5X
w:enero	Ff6;.S
w:enfant	>JaIe:
w:engineer	#=M;hP
w:enjoy	-AYA.m
w:enough	E[:d8S
w:enrol	IM:AYW
w:enrollment	AG@F?j
w:ensuite	<[aA@F
w:entenderá	FJ7^Ga
w:entfällt	698ATk
w:entgelt	8E?GHl
w:entitl	*BkI;F
w:entièrement	HKCLEa
w:entlassung	KMAOLd
w:entra	<BQF;Z
w:entrada	1;*[l9
w:entre	@*%?aY
w:entrega	[2+UaB
w:entregado	CGDN>k
w:entreguen	lLLIF6
w:entretien	9@I@eF
w:entri	_EKA_4
w:entrichten	nB6B9<
w:entro	b2A^Z5
w:entry	h=Q>A?
w:entré	KLIOIc
w:entrée	AA9I:l
w:envelop	JJ:K3f
w:envelope	kBU?K4
w:envelopje	aLAH:O
w:envoyé	>GBI;m
w:equal	dFDH^5
w:era	(50=0~
w:erfolgt	:O=C_Y
w:erhalten	25W96p
w:erinnerung	@EJCCb
w:erklärung	0AAFo8
w:erledigt	FJJLDd
w:erlischt	:Al[<,
w:erneuern	GV;DF_
w:erneuert	DLEKLb
w:erop	bG[D<>
w:erreichbar	GMEHBf
w:erreur	FCFJIc
w:error	8E5Ddc
w:erst	0U:]<i
w:erste	Hf)@1X
w:erstellt	>H?L@l
w:ersten	_a;D<;
w:erstlaufzeit	FJQ6EX
w:erstmal	;fd3D6
w:erteilt	UQBB?Y
w:erwarten	h?@FX7
w:esa	3<]R<X
w:esce	CE=J;n
w:escompte	NL@MMU
w:escrito	@?FUNV
w:ese	W;@HXU
w:eseguito	6;1CQ]
w:espace	U:Ke/C
w:espera	QFb=a/
w:espèc	gDB?:F
w:essensgeld	;cEFIG
w:essere	TC^TI?
w:est	HAM9Qa
w:esta	ZNTIW>
w:establish	AI;NFi
w:estacionar	AKEKDj
w:estado	9<8[;e
w:estar	a@F?WK
w:estará	=;BIAp
w:estate	UI?J:R
w:este	?<7di;
w:estimat	3A<FOf
w:estimate	-F+CTw
w:estratto	?AN@:h
w:estudio	5?>H=q
w:está	<A^-I^
w:et	K^N@^@
w:etwa	4C;]6o
w:eur	pA#>=J
w:euro	mgEI%<
w:evaluation	DLDLFc
w:ever	GDKG2b
w:every	GV@:SX
w:everybody	:B_9.i
w:everyone	HF4D2n
w:everyone's	aIELAH
w:everyth	OF8?4i
w:evitar	YJ<^Z5
w:ex	0G3D<t
w:exam	O?IAaJ
w:examen	7AY?UM
w:examin	AMGJHb
w:examination	^B5D^F
w:example	"7_d"h
w:except	IL9LTc
w:exception	TK@@XL
w:exces	e<CE=G
w:exchang	?G6JAo
w:exchange	5>6I9v
w:excl	8LLLLa
w:execut	?JJKCa
w:execution	@LBNLi
w:exemption	:ClJF;
w:exercis	2K-H@y
w:exhibit	IJ;KAg
w:exhibition	VK0I;k
w:exigible	nK6D<6
w:exist	DJaMFN
w:exit	0AWQWK
w:exp	(1t:.9
w:expect	T9864d
w:expedición	GK=KFi
w:expens	BHLOMa
w:expir	59e@4Q
w:expiration	(5b<4N
w:expire	;2d?Y?
w:expiry	"=oB<E
w:export	DMENMa
w:exposition	@M8E>k
w:expres	;HAH@i
w:expédié	HK=LIg
w:extend	QEhG8>
w:extension	KG[@c:
w:extra	J2E@Pa
w:extracto	@JBLBi
w:extrait	BGVM@Y
w:eye	II3Ka^
w:eén	YBTW9H
w:f	O9L@QS
w:fa	YN>@SM
w:faccia	_BZ>[2
w:facciamo	AD7FT[
w:factura	TL&T]I
w:facturación	?I;G]W
w:facturado	EHGNKh
w:facturation	LKBMLa
w:facture	MG<DMa
w:facturé	6DNT]S
w:facturée	MMEOKc
w:factuur	QLDF=[
w:factuurdatum	Q;AF>a
w:fahrzeug	=DML=b
w:fail	J?STSJ
w:fair	7;AFTk
w:faire	[Z&ZS8
w:fais	AIFLEd
w:faisant	ANR_A7
w:fait	"FM7Ll
w:faktor	CIMMLa
w:fakturadatum	<G@JBm
w:fall	e7]R3;
w:falta	<A4=7s
w:famiglia	2DQ@[Y
w:famili	JK:GVU
w:famill	eEEBA?
w:famille	]BQ>;V
w:family	E<XAI]
w:far	5Hha8F
w:fare	ZZGOY9
w:farm	@GFEMd
w:farmacia	=FIMJh
w:faro	GI=K@h
w:fase	DJ@MFl
w:fast	2=CGRe
w:fatta	a@5;PJ
w:fatto	]NZR<A
w:fattura	O^KN<I
w:fatture	JI=HbE
w:fatura	,AEICt
w:fault	8MaJ?K
w:faut	aH^:U0
w:faute	CDJ@]Y
w:favor	lCO3S(
w:favore	8977pK
w:favour	aFRL:N
w:feb	dJCKHB
w:febbraio	aY]VA6
w:febrero	O_]E=;
w:februar	OhOC?6
w:februari	Wa7IDE
w:february	_BZDV8
w:fed	>LHNKg
w:fee	oV;K/B
w:feeling	;N7r65
w:fees	x:K@#<
w:fell	9E?JSg
w:femi	QJCK@a
w:fence	7B:E8n
w:fenna	DCaD?D
w:ferie	;LhF4A
w:ferien	:IVG9X
w:ferme	aC5C:W
w:fermeture	AG<W@e
w:fermo	=CXB5a
w:fermé	EGKJ>d
w:fermée	ED8GQa
w:ferrero	T@EGFQ
w:ferry	KH3B8n
w:fertig	9E:XAj
w:fest	a<W?QC
w:festa	EH:LOZ
w:festivo	EC8C<l
w:fetch	=AXDaK
w:feuille	Z@:IXI
w:few	<KMI?d
w:fibra	6=dICM
w:fibre	Q?7IAg
w:field	5CPFSU
w:fiesta	DIKC?f
w:fifty	6HYKF]
w:figur	=HFIVd
w:figura	lJBH@7
w:figure	[X:FAK
w:fijo	:@h@=C
w:fila	9]GU7V
w:file	QZM9RG
w:filed	0GSF]N
w:filiale	7G7W_I
w:filing	FF2Hi;
w:fill	D>RFn9
w:fin	K=VOQK
w:final	Z<U:IK
w:finale	<D8GN^
w:finaliza	BGeFFA
w:finally	CK=]AY
w:financial	=LSLKY
w:find	TAT6AU
w:findet	<H>EXS
w:fine	k9I7<E
w:finisce	DUt>3+
w:finish	77l<"T
w:finit	@;s97;
w:fire	6EdF.O
w:firma	g5IQ:C
w:firmado	OC@:eC
w:firmato	8DHA]Q
w:first	XV=>@X
w:fiscal	AI?MIk
w:fish	MF]=QL
w:fissata	?BGCeH
w:fit	[FcD>=
w:fitnes	EMCMHa
w:fitt	A@-D*z
w:fitter	FI8KY]
w:five	NR5TXQ
w:fix	XBgA39
w:fixed	:Op>M<
w:flat	;@^:bF
w:flight	7FSIRV
w:flood	=JJLAb
w:floor	<A-E?s
w:flower	=L<Ka]
w:flu	<M9IaT
w:flue	?KBN^M
w:fly	7?a>aD
w:flying	ZD;J<S
w:fob	:DeJBG
w:foi	ANR_A7
w:fois	OaLBPD
w:folgebeitrag	>L<MFj
w:folgenden	9[NNOa
w:follow	P]5=?a
w:foncière	?ELNLf
w:fond	]56B5a
w:food	9;OEZa
w:force	1CcB-P
w:forecast	TH:F:X
w:forfait	3:DIBq
w:forfeit	NFbH9E
w:forget	JBSF+_
w:form	5FQHcK
w:forma	7_FW8X
w:formation	>C>KBl
w:formule	=U[V3M
w:fornitura	aA:EAU
w:fort	?FaE:R
w:fortbildung	8CfG5D
w:fortnight	O]YJ@B
w:forward	=A6C^]
w:foto	@B5FRf
w:found	c4CV)M
w:four	I9_GSJ
w:foyer	MH=>2l
w:fr	SY#JZK
w:fra	@F?J:k
w:fraccionado	c^MNN1
w:frai	JOYEa@
w:fram	9E^H<J
w:frame	]ItF:)
w:frau	=;;PSf
w:free	4KU2Df
w:frei	68VAOW
w:freiburg	EIBMEd
w:freitag	RC8_RH
w:fresh	5ChK5F
w:fri	Y9LFa=
w:friday	X9SMMI
w:friend	*AlQ/M
w:frist	T<WB>Q
w:frost	Z@PF9R
w:frostline	KNDNHb
w:frozen	SING9U
w:frühesten	:cR=8S
w:ft	7CZK:T
w:fue	2L3B<o
w:fuel	PEFG3a
w:full	O>ZLPL
w:fully	,KLJ@]
w:fund	a0S:2O
w:funeral	LD8D1e
w:furgone	9_9>TM
w:further	RJk?>@
w:fv	<FaKGJ
w:fx	AFHMIg
w:fysiotherapie	EIILMb
w:fällig	eWa:D(
w:fälligkeit	YJM:BJ
w:fälligkeiten	z1AD2.
w:fälligkeitstag	S??HAU
w:fällt	@FfH<A
w:février	XaSAL@
w:fünf	<H^HAS
w:fürs	QHUHa@
w:g	G9L=1e
w:g'day	9K;KBj
w:ga	aM@ARG
w:gaan	2>;SJk
w:gaat	_aAD9J
w:gal	=JFNDl
w:galette	BC<GDg
w:game	HC8H2k
w:gap	]Y1GYU
w:garag	4K]Gf9
w:garage	Y6PNGK
w:garantie	2Jm;3@
w:garantiert	<D5B?l
w:garantito	@KXG8R
w:garantía	7<cD0O
w:garanzia	49j?7F
w:garden	<9>=/q
w:garder	ZGb7O6
w:gas	L-BBW^
w:gasto	Q83<^U
w:gate	P<_="Y
w:gave	ACXD3Z
w:gb	<9j@,F
w:ge	SGOJ5Z
w:geb	@CCJCr
w:geben	PFZ^?1
w:geboren	EFCHEg
w:gebrauchte	bGLLK?
w:gebucht	6JEK>o
w:gebunden	;EC>O_
w:geburtstag	JG>J?j
w:gebühr	OP0M9^
w:gebühren	V7HGHP
w:gedaan	BAXK7Y
w:gedekt	AHQ?:Y
w:geef	V838m4
w:gegenstandslo	BMA@Bh
w:gehalt	>^BKGK
w:geht	IGmQA7
w:gekauft	@E9J>l
w:gekündigt	DBSI?[
w:geld	lN;"9M
w:geldig	5BY<4V
w:geldt	+=O7R^
w:geleverd	YD@K?S
w:geliefert	;E;K@r
w:gelieve	QXaAW*
w:gelöscht	6J]G=T
w:gemaild	9B@NEl
w:gemeente	??:ASg
w:gemäß	IGaMHI
w:genannten	@ZPHDU
w:genehmigt	:E>JGj
w:general	8GJKcI
w:generat	JJAF<h
w:gennaio	aS<G?I
w:gentile	AENKBc
w:genügt	7I3dX?
w:geplaatst	==YC:Y
w:gepland	FZFJa?
w:geschlossen	0DZ@MT
w:geschorst	[@W;;J
w:geschrieben	>J?KFi
w:gesendet	GG>G=j
w:gesloten	:@=E'~
w:gesperrt	FE:E8m
w:gestione	LH9a@W
w:get	J9;3Va
w:getekend	B?QI>[
w:gets	sF[;E0
w:gett	H>PGaE
w:geven	aCBCOI
w:gewerkt	:F>H=p
w:gewesen	1:8D<v
w:gewohnt	;jJKD<
w:gewoon	H^eCF:
w:gewähren	cNMNM9
w:gezin	KMaK4M
w:geöffnet	CMCJ?d
w:gibt	QF2@Ma
w:gift	;S&84w
w:gigoptix	ENCNLf
w:gilt	H9cU"M
w:ging	;>@J@m
w:giorno	Z9QIHL
w:giovedì	M=4OVR
w:girl	KKGM>a
w:giro	N8EMEZ
w:gita	NC0>UX
w:giulia	@I=GU^
w:give	]5[[F;
w:given	Q@RN8S
w:giving	/VSXRL
w:già	W1PA%a
w:glas	;GYE5Q
w:gli	P>Q8QN
w:gmbh	9F=IEm
w:go	PaKF@Q
w:goed	D@O:7h
w:goede	VIBZ=N
w:goes	Pa=?XH
w:going	Y6OC5S
w:gold	4:S@4_
w:golf	aITWM<
w:gone	#=d8YK
w:good	RBhC=?
w:goodbye	2GgJ=H
w:got	CR]9]J
w:graag	m>HDX"
w:grab	TI4B1c
w:grace	uA.a3.
w:gracia	S7:_;S
w:grade	>G3Da^
w:grain	>H6F3t
w:grande	?C8KbK
w:grant	<6c?)W
w:grateful	jKFI5?
w:grati	"72*U|
w:gratuit	AH5aVC
w:gratuita	0A13Wi
w:gratuite	5FM4VT
w:gratuitement	CF_S5I
w:gratuito	7E3<bO
w:grazie	VX<X1P
w:great	bL>L:H
w:green	)Dd8PL
w:gribouille	@EHK^X
w:gros	.D7I?v
w:grote	ADZ?HZ
w:ground	_[3@EH
w:group	.GDG:u
w:gru	C>;A9m
w:grund	@DBN@g
w:grundsteuer	e;=HAG
w:grupo	;B6WL[
w:gst	9SAX;b
w:guarante	4EkE8<
w:guarantee	3DbG?L
w:guest	@AX>TN
w:guichet	eGBSBC
w:guthaben	3?XDAb
w:gutschrift	N@9GAc
w:gwen	@I;>Yj
w:gym	>ZeIA?
w:général	IFCLCg
w:générale	VA<DUN
w:gültig	8E[?5W
w:gültigkeit	GFiGB8
w:h	=8MBjG
w:ha	C0=K'~
w:haar	>>[Fd;
w:habe	VC9E=X
w:haben	?;E>6t
w:haber	7C>Mac
w:habitation	AJdEBE
w:habrá	G>8E5s
w:había	=JYEIT
w:hace	K[I96Z
w:hacer	=h<F@A
w:hacerlo	ECQ^4Q
w:had	-P>RIo
w:haftpflichtversicherung	aJFMKD
w:haggi	FLHHLc
w:hai	dGWD?@
w:halen	;h;F^7
w:half	mF)BZF
w:hall	>?I=fO
w:halt	5BEEX[
w:halte	AMHI8h
w:halten	BFE@_K
w:halv	Z]PIC@
w:halve	:C^I;R
w:hamburg	GJ?L=l
w:hammer	=H>NEm
w:hamper	6^?NDb
w:hand	Y:AWNP
w:handl	@IaNBE
w:hang	JI?FZR
w:hanno	-GaA.]
w:happen	mU':0J
w:happy	Yc1H2R
w:harbour	Q5TS-Z
w:hard	3I/q3R
w:harold	BJBJ@h
w:has	IAL@Ag
w:hasn't	aE0U-R
w:hast	Fa]HE?
w:hasta	R0UZJF
w:hat	9@I2=u
w:hate	[F_ML9
w:have	X>FPTM
w:haven't	P@YYHC
w:having	YI4CaG
w:hay	?=VLbA
w:haya	^EGZ=C
w:hdfc	CLKNIb
w:he	M><5^S
w:he's	a?0CVG
w:head	SAAC4c
w:health	&VD;hS
w:hear	?>OOaO
w:heard	EDKB9c
w:heat	TCYB2I
w:heb	9@;FSb
w:hebt	/OL;XU
w:hecho	P@<F8d
w:hedge	7I9?Yd
w:heeft	V-KM']
w:heer	BDSI?V
w:held	V<6CNZ
w:hele	<D;BIj
w:helften	hFJNG:
w:hello	LB^A7M
w:help	^<XD7C
w:hem	,8I5cW
w:hemo	UB>GbE
w:henrike	LLANLc
w:her	a:@GCV
w:here	W>X:AS
w:here's	SY@KCN
w:hereby	VG_CN@
w:herinner	<>OH:n
w:herr	6CB@_a
w:herrn	=BIGHh
w:heuer	W?[[9@
w:heur	@I>_VC
w:heure	CKbFg/
w:hi	YIO;LM
w:hier	aBJW-M
w:hierbij	f=LF;N
w:hiermit	ZHQ;bA
w:hierover	BBCKBf
w:high	DKTJ:a
w:hij	3O6>Oe
w:hill	7I=LCn
w:him	>@5>^a
w:hip	=M?MCj
w:hire	NOa=9G
w:history	0=7J[a
w:ho	E=[OUH
w:hoeft	;SN-He
w:hoekstra	<HJNKj
w:hof	?HW>:]
w:hofer	CJHJDa
w:hogar	7DEIAj
w:hoja	:=8A_T
w:hola	CFSF@X
w:hold	TFc0PC
w:holder	K@UBOS
w:holen	B[Y=a6
w:holiday	W>NA.V
w:home	A>=?Yb
w:honing	HHEMAd
w:honour	LEaE:F
w:hope	IA0A3m
w:hora	.=c;e:
w:horario	8M8[8d
w:hospice	X><G]D
w:hospital	X>aCLF
w:hospitalisation	MMDOMc
w:host	=>dG7H
w:hot	8GRE=a
w:hotel	e6*CPJ
w:houden	Qba:+<
w:houdt	V<g8:J
w:hour	*EEMXh
w:house	P>U=cA
w:household	:MQL9a
w:how	UhFQa4
w:hoy	DJ>NHb
w:hp	JK=LMc
w:hr	:GIEaQ
w:hrs	A<YBaI
w:hs	7DYaa9
w:htm	HLCGIa
w:hugo	IJ@Q@_
w:huidige	CFf?:G
w:hull	CKBJDc
w:hulp	BMaI<J
w:hundr	(ELK;o
w:hurry	[DDF=W
w:hut	THNGb=
w:huur	GHP@3_
w:huurovereenkomst	GHSK@V
w:höhe	KX<V=U
w:i	LNa?4X
w:i'd	nG>VJ2
w:i'll	[>#Q"a
w:i'm	V>"E"p
w:i've	MBBW+a
w:iban	6O:B_Y
w:ice	;HKHCg
w:ich	iI5J:P
w:id	(:[A]O
w:ideal	ACKLEf
w:iets	?a8KAV
w:if	THFLdB
w:ignore	3D/D1y
w:igual	[YOf7,
w:ihn	VZV6ID
w:ihnen	A?CCOh
w:ihr	9Cf8NR
w:ihrem	Lb<AHI
w:ihren	M9WXNI
w:ihrer	KeUHR;
w:ii	^U.F6M
w:iii	oOAJ=1
w:ik	a4F1^=
w:ill	=NHGX[
w:ilse	MJQL:Z
w:im	JA[>SN
w:immer	_I_=:?
w:importe	X+0;Sa
w:importo	Ii6B>D
w:impos	6H>K@l
w:inc	BHFKFi
w:incasso	FW4?NV
w:inception	XK7HE_
w:inclu	_EF]=F
w:include	<J<L>n
w:incluido	BYCD<Z
w:inclusive	SGY_29
w:income	<COCdV
w:increase	AD?LIg
w:index	>?NK]M
w:info	<B_G[?
w:informamo	EA]<UP
w:information	5[P@*V
w:infraction	LJAJ?g
w:ingang	UE<B:b
w:ingangsdatum	EBEJCj
w:ingresar	uDA=9/
w:ingresaremo	)>MDFy
w:ingrese	WGDJ@S
w:ingreso	M18B:d
w:inicia	B=[IBO
w:inicio	Q?9CT[
w:initial	XMdML:
w:iniziale	DIKLLa
w:inizio	DF=G;p
w:inkl	@_UH>I
w:inleveren	6Cc3e+
w:innerhalb	V?RTAM
w:inscription	2>RBaE
w:insieme	]Z@DDM
w:inspección	<GVHTQ
w:inspect	0CYC1a
w:inspection	)5^:LQ
w:install	78;F@p
w:installation	8H8C3t
w:installment	I2YKE[
w:instalment	hT4F?C
w:instead	PL"IX_
w:instruct	kL>I?7
w:instruction	4GWj9>
w:insur	=Bb<9J
w:insurance	?9j9<P
w:insurer	4dQ:3Z
w:int	Q8?EAV
w:interac	78GNMm
w:interdit	LNHOHa
w:interest	_BUB-L
w:international	ILXK3Z
w:internet	?7K3U_
w:intero	_IEaI<
w:interruption	GGaCGK
w:interview	=G.DU_
w:into	B5JTGf
w:introductory	4DiJDB
w:inv	8FEJFr
w:invece	OANa1Y
w:inventaire	JGBK@f
w:inventario	.A/BZd
w:inviare	>VHAi6
w:inviato	DDRI8a
w:invierno	@N9I;k
w:invit	<LJLBd
w:invitation	4F5>Gu
w:invitiamo	iLHGE9
w:invoic	WL<ISL
w:invoice	^A5H?[
w:inès	HLINLa
w:io	S=::LY
w:ip	BHINLc
w:ipc	FE@DHe
w:iscritto	X:aLP6
w:iscrizioni	<I;CTa
w:isn't	U=aL.J
w:iss	>JTL@T
w:issu	2EOE4u
w:issue	MFFC>c
w:ist	F4];aO
w:it	bG_FM:
w:it'll	/hLBNR
w:it's	IMaBWA
w:item	2<HFeS
w:itemiz	HOJN?a
w:iterra	FMEMLd
w:its	KG_=)T
w:itself	X[9I1U
w:iv	c?CJ?C
w:iva	1pI64E
w:j	,ATG:q
w:j'ai	:>MG^N
w:ja	KdV7)M
w:jaar	)E_X;R
w:jaarlijkse	<5XB=_
w:jaarnota	GI=KCg
w:jab	;EFEYZ
w:jacket	GFLN@h
w:jahr	SLOa3F
w:jahre	0=cQ/P
w:jahren	EIAKCf
w:jahresabo	D^fCF5
w:jahresbeitrag	Pb>SB;
w:jahreshauptversammlung	?B6BaO
w:jan	OAEI>[
w:januar	H_ZB=L
w:januari	R^>BAE
w:january	GS=HG^
w:janvier	Z^6E=K
w:je	UUQK:O
w:jean	LJ@HP^
w:jetzt	>WZ65U
w:jeudi	S?7DWR
w:jeweil	KZLY3I
w:jij	HD3US_
w:jo	6BOJ2g
w:joan	PI@LYN
w:job	-ERA;q
w:john	:MAMIm
w:join	BUE>)j
w:joint	d=O7Q>
w:jona	EL[Mf7
w:jonna	^JYMK@
w:joseph	@MCJWZ
w:jour	L:KNaJ
w:journey	;I]HGT
w:jouw	XN>W@M
w:jr	@FBKDi
w:judg	BLCNDf
w:judge	WK=H@R
w:judgment	;KGKWd
w:juev	=B=EaP
w:jullie	8>d1SP
w:jun	iA7F;@
w:junior	]C8H<Q
w:junta	A4FAaW
w:jury	=GTHaG
w:jusqu'au	D>RZFR
w:just	@QdST@
w:justice	@EDE@e
w:juzgado	hC=CU6
w:jährlich	CSa=GG
w:k	</Z@+h
w:kaart	DAbVZ.
w:kalender	>I?K>j
w:kamer	;IbH:K
w:kamp	YMAI>V
w:kan	H9?a_=
w:kann	5AQ/]W
w:kantoor	O?JIOU
w:kanzlei	9H7a<[
w:karim	[N<NFX
w:karte	5LMNCb
w:kassa	[FPDR?
w:kasse	8C?IDl
w:kassel	@GAI;l
w:kassenzeichen	KAIJ@Z
w:kater	P;?I@Y
w:katja	DIFNm4
w:kaufdatum	@I9MCo
w:kaution	OS<DBW
w:keep	iSY,G;
w:keer	_a4;BH
w:kehrung	>DBM:i
w:kein	[:1[4U
w:keine	.=IQIb
w:kennzeichen	HM?NFf
w:kenteken	@CRKG[
w:kept	PE:@]V
w:kerstbomen	GK=I8l
w:kes	mD@NB6
w:kestrel	KK;JOa
w:kettle	QI3L]S
w:key	V4S9a=
w:keys	4>m6UF
w:kg	P>5D9d
w:kick	[=?J?W
w:kids	A=@H2o
w:kilo	AKBMDf
w:kinderen	7FBGHm
w:kinderopvang	JV?JFU
w:kindly	SNO7aF
w:kit	]D5@QR
w:kita	;SGJG[
w:kitchen	Q?T9VI
w:kl	ZF;I6X
w:klaar	6Z0UK[
w:klasse	/E8J^^
w:klassen	=I<?ZV
w:klassenkonto	fNILG:
w:klein	9?aIUJ
w:kleine	EKeBl+
w:klick	1HVZNK
w:km	<<;@Ne
w:knee	0FL^3]
w:knock	aBTF8K
w:know	:DRUc9
w:known	4EWIGV
w:kom	YB>?QL
w:komen	B:U+U^
w:kommt	>?>OaS
w:komt	T0C4iB
w:konto	^Z7C7I
w:kontoauszug	@FDLGj
w:kontonummer	EMINJa
w:kontostand	4A<J:v
w:kontrolle	9B6CcJ
w:kopie	>KAHU]
w:kort	TM4:XT
w:kosteloo	CD7LeA
w:kosten	QCZH:R
w:kostenlo	XH<YNI
w:kostet	[H6?Gb
w:kowalchuk	=GaKGE
w:kr	o/.9(;
w:kraan	FIEIaA
w:kraftfahrtversicherung	CJJLGf
w:krankenkasse	6fDL[:
w:kreeg	7J8C@o
w:krijg	NIJ?;a
w:krijgt	1S+6"|
w:krokusvakantie	ONDNEe
w:ksh	hA8J1F
w:kuchenspenden	DLHLbB
w:kun	QFICg1
w:kundennummer	>IGMCn
w:kunnen	1DZRVA
w:kunt	F>TLBZ
w:kurz	AFaJ<N
w:kw	:@LLMi
w:kwartaal	>CPb5R
w:kwh	?6aF8Z
w:kx	>HEMEg
w:können	L<TWOB
w:kündbar	39Ko/%
w:kündigen	P?Ze*4
w:kündigung	1BLs>8
w:kündigungsfrist	FH;hEA
w:kündigungstermin	@FQ_>;
w:kč	a55>/J
w:l'abbonamento	I_QU5E
w:l'accueil	RJR[7L
w:l'addebito	<VNG;W
w:l'agence	BC9U_G
w:l'amende	QK@76a
w:l'anno	+W9cVK
w:l'année	b=QG1J
w:l'article	;IQcF>
w:l'assemblea	EHDIaE
w:l'avis	>H?^M[
w:l'eau	CJ@D3p
w:l'envoi	:IAZFZ
w:l'importo	SSB=;X
w:l'indice	DD<KCj
w:l'iscrizione	TI^MT:
w:l'ordre	QF^8_3
w:l'ufficio	UB[U6Q
w:l'ultima	6ZaC;B
w:l'échéance	VWf<B3
w:l'état	GG9EUa
w:l'étude	d[7FL<
w:laat	-8VYV?
w:laatst	4?5a3d
w:laatste	FFa^8I
w:lab	MMANEa
w:label	CAJMg>
w:labour	2D^C3S
w:ladi	aKeNC:
w:lads	[JWK<F
w:lady	UKRF?O
w:lake	@LAL@f
w:lamb	]G8K;S
w:lamp	7J:LWa
w:lampada	=C^X9Q
w:land	<><@cR
w:landlord	a=C=.S
w:lane	MEOG1^
w:lang	@=1aBd
w:lange	7KoJ=;
w:lantern	:I:A8m
w:laps	/<a=4U
w:lapse	0A]F?N
w:larkmobile	EA?IAr
w:las	8:GO^S
w:lastschrift	(j:?>M
w:late	cI8@.U
w:later	c?PQX3
w:latest	h?FMAC
w:laufend	;D_GDI
w:laufende	?Eg62F
w:laufzeit	:?ZI6U
w:launch	<C6Iba
w:lausanne	IJELGc
w:laut	9CQY6c
w:lave	<IFB;f
w:lavori	4BUA*g
w:lavoro	6ARB0g
w:lawyer	SK8CXW
w:lbs	HLELCa
w:le	DKMFMa
w:leaflet	JM;LHg
w:league	3IZI?_
w:leak	KGO@>[
w:learn	CL4I^N
w:lease	;FbSDF
w:leaseholder	_HDL^>
w:least	IEU>GV
w:leav	SL:TFZ
w:leave	Ma>fY2
w:lector	CK=LFi
w:lectura	47;BGo
w:lecture	AKCHcD
w:leden	FJ6T:c
w:ledger	[I?KFK
w:leed	8F1GQa
w:leest	Fa[D@D
w:left	=En>CG
w:legal	[J]K?@
w:lei	-JWLWM
w:leider	BEOKAa
w:leistung	8CVJAa
w:leistungsdatum	QECJ@[
w:lena	A@YH:b
w:lens	=GhE8K
w:lent	>M;M>n
w:les	WU"5XW
w:lesgeld	[VEa?8
w:lessen	8HEL;m
w:lesson	96AX_W
w:let	OA_Hh(
w:let's	iHACQ/
w:lets	NJiK@9
w:lett	8KII]P
w:letter	B?;PJh
w:lettr	]H?F=Y
w:lettre	2AMuD/
w:lettura	4D5=cP
w:letzte	Mc'QQL
w:letzter	JAMa"M
w:leur	WC5?/h
w:level	:EWLSP
w:lever	;G8FPa
w:levi	WKYLH@
w:levy	u=-E:9
w:ley	AC4BRh
w:li	P>;;QZ
w:liability	?IcFUA
w:liable	MM8KDa
w:libre	B>^H:Z
w:libro	a@8DYN
w:licence	H=nD/D
w:licens	8:K8Dc
w:license	<MaMMY
w:lid	?HPa=N
w:lidmaatschap	E@EW=_
w:lieber	DJMa=O
w:liefertermin	6?6GgA
w:lieferung	Z=NDHQ
w:liefst	YJ><f3
w:lien	]BKF;L
w:lieu	EQ:;Pa
w:life	L@PBbD
w:lift	QSBA5]
w:light	LT1G:f
w:ligne	^P0WNM
w:ligplaat	QLmLH0
w:ligt	4;0ZaQ
w:like	a<NJ_9
w:limit	W?MC4S
w:limite	U8XX<F
w:limpieza	QE<@VT
w:lindqvist	JHiLB:
w:line	B;d5#V
w:linea	8BZG5T
w:linie	>ICJ<l
w:link	;=E7cb
w:liquidación	EK?NFi
w:lisbon	B>CDj8
w:list	;=VQLV
w:lista	W<aQI?
w:liste	>K_TN;
w:listen	>K:][@
w:listino	=A?JBh
w:litr	KD@I0g
w:live	R?JA']
w:livraison	AKBJ6n
w:livret	JM8LJe
w:livré	BH?K>m
w:llamar	CJ9LCb
w:llc	?JUKHS
w:llega	<BZD7^
w:llegada	GIFNaC
w:lo	=HfREI
w:load	FP?BM_
w:loan	i<HANB
w:locataire	QDAE8f
w:location	b6eT@4
w:locazione	?E^JAK
w:lock	:GlL^3
w:locker	>D^7NQ
w:loculo	@HdC;G
w:lodg	@3EBcY
w:log	GM?MZU
w:logement	:IAaAb
w:loi	EF@W@g
w:london	9@9Jp0
w:long	LSWSW=
w:longer	G?w,C;
w:look	ACL9Ua
w:loonstrook	JNGMNa
w:loopt	EFhD*F
w:looptijd	5>i>/E
w:lopende	<CaE?G
w:lorry	JEPL9]
w:los	QQ<AM[
w:lose	IJ^H:I
w:loss	XHIJ?R
w:lost	A9w7"=
w:lot	^>)FAa
w:love	]G;DRO
w:lovely	<K<Lm?
w:low	6IIJT]
w:lower	HAUB7Y
w:loyer	SY&?<]
w:lsv	9iDKH8
w:ltd	BI4LAr
w:luca	MFCE?c
w:ludlow	KL:LFf
w:lugano	;I5HLa
w:lui	W?a9[4
w:lump	M6;J>d
w:luna	FHbIGA
w:lunch	1>>HGu
w:lundi	>F9[1l
w:lune	<BEAaM
w:lunedì	NA8?^I
w:luz	<FZJA[
w:lyon	FIDMGf
w:là	jA@Y^/
w:längsten	[CV=7T
w:läuft	2IoK/>
w:lì	=AF>YZ
w:límite	a;RX<C
w:línea	b:EL,S
w:m	<;YJYN
w:ma	G9DOSV
w:maak	x;5=L*
w:maakt	iB;F9H
w:maand	(Rr1.H
w:maandag	=B5YL[
w:maanden	*Ar4>J
w:maar	GVO=GZ
w:maart	9ASC7a
w:machine	5CM=Jd
w:macht	c?:VW7
w:machtig	;;=8lE
w:madame	SA0YaQ
w:made	E?:<Pm
w:madrid	UA0C7k
w:maestra	RI9Bg4
w:mag	G<RA7b
w:mahnung	RA>J:^
w:mailbox	[?bD>?
w:mailtje	@JQZS=
w:main	9@Pa-V
w:maintain	bCGOL@
w:maintenance	O?ODAW
w:mairie	]E:D7b
w:maison	7E9D6w
w:majoration	BCLLJb
w:make	oKE2P;
w:maken	C<>;Ne
w:making	NHGOLa
w:mal	.cGX9K
w:male	BC;GCf
w:malgré	8FEKCp
w:man	WBM=BV
w:manage	]H>VZ=
w:management	U<2@JX
w:manager	6:@<Dj
w:manca	@GDXXN
w:mancanza	5GdA:H
w:mandamo	5C;Y8i
w:mandat	0oL8G=
w:mandate	Pa>GMM
w:mano	8IaBc8
w:manque	XD9FYG
w:mantenimiento	KHBJCd
w:manufacture	aOPOP?
w:manufacturer's	EM<LJg
w:manutenzione	AG<H&z
w:many	>LCCdJ
w:mar	R>7F9_
w:march	RDYJa>
w:marché	DK;J?k
w:marco	S?DGDS
w:mardi	Q5.?fD
w:margaret	I=cEMH
w:marina	7FSM?Z
w:mark	IEIX5[
w:market	PCUH<S
w:marri	8=2D6o
w:marriage	FNIOLa
w:mars	PAU@TN
w:mart	Q9:9YQ
w:martedì	V>T@Z@
w:martin	?I[MEY
w:marzo	ZOf=:?
w:mastercard	aJ5CHD
w:mat	9CdC3R
w:mate	a@V<DC
w:material	VF9B=Y
w:maternity	<GPMKc
w:math	8CGGaO
w:matrícula	i@R27J
w:matter	jK8H<B
w:mattina	>A7EfB
w:mattres	7LLI8f
w:matur	K=eA3G
w:maturity	?:r<J2
w:maureen	WMYGO@
w:max	7=<EXk
w:may	SB<LM_
w:mayor	4DRB^L
w:me	q:IO9B
w:meal	]MR>WA
w:mean	iJd<O'
w:meant	SNZ?>S
w:medical	.CC@ja
w:medien	:=>K^Z
w:mediodía	BFL]f1
w:mee	T3OHVH
w:meer	;1O[AZ
w:meet	N@2FVX
w:mehr	A>PY,b
w:mei	=aaMJ=
w:meine	aHSE@>
w:melden	3D>+kS
w:member	[P>NET
w:membership	E?b_.H
w:membresía	?WPG>O
w:men	BIAL>j
w:mend	8H_F:P
w:meno	DPB^5Y
w:mensa	Na:DJK
w:mensual	7][B@E
w:mensualité	RV:A9P
w:menu	/:3[Gp
w:merci	l==FZ4
w:mercoledì	I?6QYQ
w:mercredi	:CKHdK
w:meridian	^AaJI<
w:mese	"SaMGO
w:mesi	*GbLAP
w:message	4J8e7X
w:messe	>J9I1x
w:messr	:NXMKV
w:meter	F@>ESe
w:meterstand	5@:CbH
w:mettre	YI9h6>
w:mevrouw	AEZa8B
w:mezzo	KKQQ@Y
w:mi	cE+SMI
w:mich	YKCE8Q
w:mid	IO8NHl
w:midi	[<+^MD
w:midnight	T@aC1M
w:mietbeginn	WD3JFe
w:miete	[XK:/C
w:mietvertrag	>GgV>2
w:mietzeit	;KWI>Q
w:mijn	A=M_>a
w:mile	3?MI;d
w:milk	E;@DFi
w:mill	QCLF=[
w:min	I9SH<b
w:mindestlaufzeit	6K_;;M
w:mine	:LDJcG
w:mini	ADCMKf
w:minimum	H@i@>G
w:minorée	bMGIHE
w:minuit	HUjW:)
w:minut	1G>HDt
w:minute	;LBHR[
w:mio	XMGZ?D
w:mir	p:0SA3
w:mis	=HNFWW
w:mise	7C<FYh
w:misma	6^T?SJ
w:mismo	MCeM7:
w:miss	p:,BMD
w:misschien	<KFHEg
w:mit	BTP>YM
w:mitad	Z]=F<H
w:mitgli	@GeI<D
w:mitgliedschaft	MFPM>V
w:mittag	CLDe<B
w:mittwoch	Y@5R^B
w:miércol	<B5Sh?
w:mlk	9MEL=m
w:mm	<I;H?n
w:mme	HgOO@@
w:mo	A95YK^
w:mobile	P7N>3]
w:mobilfunkvertrag	JNfPH;
w:mode	6_BIE]
w:modulo	5H9NaG
w:moet	V1>QUJ
w:mogen	QH<ITZ
w:moi	cE6V5S
w:moin	;Da8UK
w:mois	'aqC>=
w:moitié	^EB?:S
w:mon	R9HT_C
w:monat	aLCT;O
w:monate	,Ofa5A
w:monaten	8FU8Ca
w:monatlich	<L]?FO
w:monday	UC,BKc
w:monde	<I<J=l
w:money	w8BD0D
w:moneylink	?INNOa
w:monitor	_G^H<?
w:montag	AH<ZPS
w:montage	DJBMDe
w:montanari	<FIMGi
w:montant	]g57D8
w:monteur	:B;CgC
w:month	XVTYA>
w:month's	_9?84a
w:monthly	cEO:/J
w:montréal	DL>N?m
w:moor	HHIG>a
w:more	EIPD?a
w:morn	V:4BQT
w:morning	[LAN@O
w:mortgage	T6[=,N
w:most	7GKETa
w:mot	/>lXC@
w:motivo	MGCa:a
w:motor	-BVA7X
w:moulin	IMALDf
w:move	-;WHRZ
w:moved	>7>?Sj
w:movimiento	:CJLKj
w:mr	a:4<D_
w:mri	FJBN:n
w:mrs	G;>?Gk
w:ms	8<A?Dq
w:much	0EWCaT
w:mulhearne	@D<LEo
w:multa	?BV?VY
w:mum	XJ<>;Z
w:museum	2FIDIf
w:music	LMO]S=
w:muss	V:S]R7
w:must	VB_HO@
w:mustermann	;>DIKj
w:mutuelle	X9OIFR
w:muy	c3TY4;
w:mwst	EFFMKa
w:my	c=:R7W
w:más	_I:SL@
w:máximo	Z;XaB4
w:même	YOa?a1
w:möchte	;IUSJP
w:möchten	CDMbL2
w:möglich	4>HVYQ
w:müssen	8YLUCU
w:n	R]OB=K
w:n'a	<J^FFR
w:n'avez	Ej6X<@
w:n'est	a:];BD
w:na	?3a[WB
w:naam	cJWEY5
w:naar	a-;=Pa
w:nac	DJANFg
w:nach	KEL2E^
w:nacht	B@6CaW
w:nachzahlung	t6<G-B
w:nacimiento	KLIMKa
w:nada	EeU[)7
w:nadie	eEDK?G
w:name	>>b8hA
w:named	aFVG/O
w:namely	eMLNH?
w:namen	lE:>;:
w:namur	CF;LDm
w:napoli	9A=J<l
w:nascita	JECMEh
w:nata	EE@I;m
w:national	VL<LEa
w:nationality	KNENLa
w:nato	GGFLBg
w:natural	BLgH:B
w:nature	BJFLHf
w:nd	RW4CWK
w:near	?K16aa
w:nearly	>I_MKM
w:nee	[6ELIX
w:needful	ENeND8
w:needn't	5J9G>n
w:neem	6C;FeH
w:neemt	=IJBO[
w:neft	<KHMFj
w:nehmen	@AA@aT
w:neige	;FhE=B
w:neighbour	:I;F7r
w:nel	a>ODQH
w:nella	;C;B_T
w:net	]K0@7M
w:nets	UH4J9W
w:netto	]L8>9N
w:neu	@RO>9_
w:neue	ENY>9[
w:neuen	>c_N<9
w:neuer	L^DJ;V
w:never	Z@;G:Y
w:new	:VSE8a
w:news	XJPE9M
w:ni	6@YV2U
w:nicht	:FS]EU
w:niemand	>J>MRb
w:niente	MDMb9N
w:niet	V<E^9V
w:nieuw	3NT9-k
w:nieuwe	@gC^S:
w:nieuwjaarsborrel	DC9VZK
w:night	;<C>dT
w:niks	P6U61g
w:nil	(FTG;v
w:nine	:P@DOc
w:ninguna	IMBTJa
w:nitrom	KOGOFa
w:niño	8KNFZU
w:no	C?D^Ga
w:noch	a9W0KP
w:noche	9L>W<e
w:noi	7^BZ;Y
w:noleggio	CVfFG:
w:nom	U?<BXR
w:nombre	mCGB95
w:nome	YG:@WP
w:nominat	9DGMDk
w:nomination	1I59iF
w:non	L7Uo3D
w:none	;>_?5M
w:nonostante	>HFKEh
w:noon	>@KJaO
w:normal	A^_??N
w:normally	:L7H;l
w:northbound	;H@MCm
w:nos	%HaK6a
w:nosotro	&BVSKa
w:nostra	=?>BXW
w:not	P;UU>S
w:nota	?R9B6i
w:notadatum	EKANHj
w:notdienst	<GMIBa
w:note	HHDS8c
w:noth	-QL>Bq
w:notic	=G_K>U
w:notice	;AEpMP
w:notificato	MD>FQa
w:notre	P7V=<]
w:notwithstand	LOENNa
w:nous	YHIZZ9
w:nouveau	MWMB0Z
w:nouvell	9::b6X
w:nouvelle	>CN9R[
w:nov	?I@NLm
w:november	6?<KFs
w:novembre	D;:BYg
w:noviembre	=CBJJh
w:now	]=IA4W
w:nr	=<[G9_
w:nu	Q?RC;W
w:nuestra	T@29RZ
w:nuestro	8BiYA;
w:nueve	LNVW>T
w:nuevo	-8]0^L
w:nulla	7XZHVQ
w:number	S8N;ZM
w:numero	R7Y6KO
w:nummer	<FP9N]
w:numéro	0RhW3<
w:nun	AJ@>;l
w:nuova	59g7.X
w:nuovo	LH6V0j
w:nur	<=M]9a
w:nurse	:KEA<l
w:nursery	]CcI@:
w:nutzungsrecht	FHdGHA
w:ny	dBMNL@
w:nº	FLINLa
w:nächsten	UaK^@2
w:nächster	BR=WUP
w:nämlich	_IeDB/
w:née	IHDLGh
w:o	hFBmG1
w:o'clock	WE=G9V
w:obermoser	Ja7A6M
w:object	EN;@fD
w:objection	'G/7~2
w:objet	UC<<=a
w:oblig	WMIH9U
w:obra	2CI@Ck
w:observ	EOIOHc
w:oct	@JHNJh
w:oder	gB*aL7
w:oduya	EN>Ja]
w:off	HPT]8M
w:offen	g8:D5P
w:offence	=C/D:q
w:offer	;CB8Uj
w:offert	D?@8Ie
w:offerta	=^THBL
w:offerte	9>2DXf
w:offic	?MDMHd
w:office	U><PaN
w:officer	/HHCcd
w:offre	DA<D:j
w:oficina	EC0MUb
w:og	IIDLHa
w:oggetto	48MHWX
w:ogni	49<HFm
w:ohne	a=S:GN
w:oil	QC7IQZ
w:ok	@ACIBh
w:old	7<M<Ag
w:oltre	d@GS>D
w:om	:.;ap:
w:once	[NbS?<
w:ondank	<KJNMg
w:one	aDRKJE
w:one's	0?U?L]
w:ones	BX7?Sa
w:online	aC0MYP
w:onlinebank	<KUOX>
w:only	>GZFaK
w:ons	I5HRLZ
w:ont	AHKD8i
w:ontslag	HM?^?P
w:ontvangen	KED;Hb
w:ontvangt	?QCD<c
w:ontvingen	45CJ?s
w:onze	_6;)F]
w:ook	1+aD>h
w:open	^>DCPR
w:operation	ZA8GIX
w:opgehaald	9:;D8r
w:opgemaakt	7;9H:t
w:ophalen	GKM:ZP
w:opname	ILDNCd
w:opposer	DI8c>T
w:opt	4;2Ye<
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QGC]
w:opzegg	=CHf5I
w:opzeggen	9BSq&&
w:opzegt	@KX^F@
w:opzegtermijn	JLbBE@
w:or	aAGaM<
w:ora	CETL>a
w:orario	CH<H5q
w:orchard	KH<J<e
w:order	OYB7EX
w:ordinaria	SU2Dk:
w:ordinarie	j>GLL9
w:ordinary	2CLL>e
w:ordine	AFDJEh
w:ore	%2IRx9
w:original	-AAFLp
w:originally	2>HLEn
w:ort	<<:??p
w:other	g:YHA?
w:otherwise	a[W^@,
w:otra	V_NAW=
w:otro	OLYaO8
w:ottobre	<<BLFk
w:ou	kHZ_F"
w:oud	IJ?IQ_
w:oude	=ES<9c
w:ouder	9G=Eh?
w:our	P>=B?t
w:ours	PHLC9Z
w:outage	GK;M<g
w:outside	XCG>LT
w:outstand	]?*D[K
w:ouvert	DGPF<^
w:ouverte	bC=LFH
w:ouverture	EA;J:k
w:over	LNW<ES
w:overdraft	5>bGCW
w:overdue	O9:H6c
w:overeenkomst	@AiF?@
w:overgemaakt	X7<F@X
w:overleaf	VL<GPV
w:overmaken	t@DC43
w:overpaid	TL=NFT
w:overpayment	A^?M;Z
w:overtime	2D9Bae
w:overzicht	H5GLKl
w:owe	aA4D1U
w:owed	Z:6D3V
w:owing	Y<9GaF
w:own	CFDBKc
w:owner	_7OAPI
w:p	8S><aY
w:pa	DKBLJd
w:pack	EBC@Sa
w:package	S?kM:7
w:paga	Og<+YB
w:pagabile	e>2N6F
w:pagada	+9UE@n
w:pagado	H3Q@;a
w:pagamenti	OYcG5C
w:pagamento	PY293R
w:pagar	dTO-/?
w:pagare	u>=S03
w:pagará	YI9a=D
w:pagata	8:GA>s
w:pagato	H6N;0f
w:page	I:LDWV
w:paghi	ZF8P4V
w:pago	TS6?:X
w:pagopa	k>A?9@
w:pague	o>3;@A
w:paid	TAIF>d
w:paiement	PY8>=W
w:paint	EE2<b]
w:painter	8J6MRd
w:pair	7H9I?q
w:paket	>HaJ>Z
w:palestra	>U7@4m
w:pan	YK>I?a
w:pancak	KLCL9l
w:panel	KQKc(N
w:panne	DL>GAg
w:panto	FE?K5g
w:paolo	OIEI?X
w:papel	[KFCZ?
w:paper	F=[4RL
w:papier	3SSC8a
w:par	AaKa>N
w:para	Z*AdV@
w:parade	=H8I;m
w:paragraph	?JUQ]L
w:paramaribo	YF:KYJ
w:parcel	CC-DHk
w:parcela	OFGV;V
w:parent	X?8H^H
w:pari	KYLJ9O
w:park	D@BDhQ
w:parkeervergunn	J[kHF3
w:parkeren	=JYQ;W
w:part	W>LM=S
w:parte	Fg[>&A
w:partenza	5=7Hl@
w:parti	ECNJ4d
w:participation	vBGI<,
w:partie	WA4A8g
w:partir	BFNR6a
w:partire	BHY@GW
w:partito	:JaHAW
w:partner	JK;JAc
w:party	NFO>KV
w:parvenir	^@ANSB
w:parvenu	+GDLEt
w:parvenue	:FF[Ea
w:parviendra	;IEI;j
w:pasa	PZ1:KT
w:pasado	[?KAZH
w:pasaremo	'lKP;A
w:paso	DEVT7]
w:pass	5JvM%B
w:passa	UU0?aC
w:passage	AGCLBm
w:passano	HHUF4e
w:passe	OZO>UA
w:passer	oF8?5G
w:passera	4=.CiL
w:passerà	C9KJbE
w:passez	cM=>_*
w:passport	G=@=bY
w:passé	BIV9MV
w:past	^=kB05
w:patente	CB_G7F
w:path	AI<LiE
w:patient	I@E@Ma
w:patio	;E;GTg
w:patiënt	IMGOJd
w:paul	<K?KDk
w:pay	qH5E?N
w:payable	aI;CAQ
w:payer	_[EB'H
w:payez	fT79DC
w:paying	[>I6PN
w:payment	aW8A<S
w:paynow	RHFK=U
w:paypal	>V_KHO
w:paypoint	qGDLI3
w:payroll	5<>Bcc
w:pays	7Z/BVa
w:payslip	YA@OLN
w:payé	9JLG>l
w:payée	SA8LGX
w:paz	VD8a6Q
w:peal	@NJM>h
w:pec	=FNd<P
w:pedido	FKCM;h
w:pedimo	fHD<a6
w:pedir	=E]K5U
w:pee	?KCLe<
w:penalty	aE6AWF
w:pencill	:H<JBj
w:pendant	=I^AYF
w:pendient	C^aJF6
w:pendiente	aTGLJ@
w:penny	_LX]D7
w:pensez	Z@bCc*
w:pension	<Z8;_Y
w:pensión	9BEMLl
w:people	/CTTWR
w:perché	QVEV)X
w:perdu	7C^Gb<
w:periode	R?SM;Q
w:periodo	P5_F@V
w:permanecerá	BMBJBf
w:permanencia	6@mF??
w:permanent	KL?K=i
w:permiso	8EeIY=
w:permission	0FiAU<
w:permit	IDcAHD
w:permitimo	MMENJa
w:permitt	8EHH1q
w:pero	IDXa7G
w:perro	>LIL9d
w:person	KA6A^Y
w:persona	<DMVPT
w:personal	5c;G<U
w:pervenire	YMB[@>
w:período	_=<BCS
w:peso	:>BJHk
w:pet	a8T;CO
w:petit	6AV;RX
w:petra	jJEI>7
w:petrol	OI]L<L
w:peut	PEO]O>
w:peux	kH=B;@
w:phil	5LMLaU
w:phone	X4WUO@
w:photo	=<WAaE
w:photograph	2L7Dr>
w:piano	NUJ>KR
w:pick	*aOQYQ
w:pide	;MY@QS
w:pidió	;fBHGB
w:pie	dH@EWA
w:pieza	3I]BAV
w:pilat	KHGK@e
w:pileta	TE@D?_
w:pin	C<DGUa
w:pipe	8F:IZX
w:piscina	BH9D6q
w:pitch	GCaF<O
w:pizza	<@5@Ra
w:pièc	.B_>d:
w:pièce	;L6=jE
w:più	K2Tj<H
w:plaat	<Ya<2M
w:plac	7>D9U_
w:place	VIa=PE
w:placement	8HUJdB
w:plan	SJaaI7
w:plann	:ZJ7ZR
w:plant	2F;R3o
w:plate	=?TD8_
w:platz	5YeNBA
w:play	7DaBNL
w:plaza	A4[:&e
w:plazo	X:VPIF
w:pleas	HMFNIf
w:pledg	SIAL<[
w:pledge	j?6I:?
w:plein	G@[?=O
w:plek	YMkH?-
w:plot	M>OZ?S
w:pls	{<8:S"
w:plumber	JKDI<a
w:plus	WAYZE>
w:pm	<>@RcP
w:po	Y?YE7I
w:poder	7H6XdE
w:podremo	=GN:cG
w:podrá	B@Y5]E
w:point	"<A=Hs
w:poli	R6]65M
w:police	1BWCUU
w:policy	7CdREL
w:polizza	W5RHDR
w:poll	9H:J6q
w:pool	-EW?HZ
w:pop	aZEBQ=
w:por	C=Ua7[
w:porcelain	DJJNHf
w:porque	>CIM^Q
w:port	>FBI4l
w:porta	PEO@^E
w:portal	/><OnI
w:portfolio	GAG@SZ
w:porti	<K@Ch>
w:portion	_I<I;T
w:porto	b=6>8M
w:portugal	TM>MDZ
w:porté	;bBa?9
w:pos	I=AI<d
w:pose	Y;>H[K
w:possession	6HjC<A
w:possibile	@J5VX[
w:possible	MU8aLG
w:post	;<;JYh
w:postal	7X^AXF
w:postale	;D?DbP
w:poste	6>T^6M
w:poster	:D_B^E
w:postma	>G@LHh
w:postmark	hB5D4F
w:posto	Z7i;HC
w:posé	>ATKHa
w:pot	[D8H4Y
w:potato	VIGK;X
w:pottery	EJKI=a
w:pound	XI:?/Z
w:pour	TFHaU?
w:pourriez	VKFJe3
w:pouvez	ECAZa@
w:power	?XeG.E
w:practice	ZBPJ5N
w:praktijk	GF]L[?
w:pranzo	DG@F?h
w:praxi	@N=H?k
w:pre	,aUE^F
w:precio	%-NI%s
w:preferisce	FXRV@@
w:prefiere	DJ[Z^2
w:preghiamo	gG@U6D
w:prei	.F94"|
w:preisgarantie	7B_80Q
w:preleveremo	FgBHD=
w:premie	XV>:;U
w:premier	TWK;8O
w:premio	>T4>:i
w:premis	/Dp<6@
w:premium	bKN;BH
w:première	4fJ>2U
w:prend	;OhC6A
w:prepaid	T:XITI
w:prepar	;D5E>{
w:prepayment	]F7LE_
w:prescription	?Bc?;R
w:present	XMg@=;
w:presenta	>G@GEi
w:presentar	4FT4]M
w:presente	8:FP_Q
w:president	9I:I>r
w:presidente	YJ9H:^
w:presso	aD3SGR
w:pressure	7DAI;m
w:prestado	CD>E_I
w:presupuesto	<H7K@m
w:prevent	aJ5]6H
w:preventivo	=I>JBl
w:previa	GICK@d
w:previou	=C,IDy
w:prevista	;FCJRa
w:previsto	0]6BX^
w:prezzo	*XR0Q]
w:pric	+C/?)~
w:price	AQJ=?c
w:prij	=RKB*l
w:prima	FWIK?_
w:primary	@LAM>l
w:primavera	GSaJ>?
w:prime	Db5FHQ
w:primer	EcN<4Q
w:primera	aQ0<^;
w:primero	:[[D4Q
w:primo	6RV<WM
w:principal	[G,B]K
w:print	N<QH%a
w:printemp	7FHYUR
w:prion	jHBEE8
w:prior	WJV>?M
w:pris	;GSC>c
w:prise	<=WF;[
w:private	9J[F9L
w:prix	D:@JaX
w:prize	NB5F1m
w:pro	g4LR4C
w:proceeding	aO[KB>
w:process	2@;K@q
w:prochain	D_V:OF
w:prochaine	bP0GCX
w:procè	G@XMCS
w:produc	EEDNJd
w:product	/CiX5B
w:prof	>FCJaB
w:professional	aLaMG;
w:profilo	?L9i1D
w:program	XKVE?M
w:programada	E[9H0g
w:programmata	KLEN@c
w:promis	JEMA1_
w:promise	6HcD:P
w:promo	@FHH:a
w:promoción	BH1IBp
w:promotion	EI9LIj
w:promptly	8KXLQV
w:pronto	;Y=H_X
w:proof	2IT?m6
w:property	Y;U@UF
w:propr	HG9ac@
w:prorroga	JI_?LR
w:prorrogable	?PcHM>
w:prorrogado	FN<_H[
w:prosegue	>UR[=L
w:prossima	FM2@YV
w:prossimo	Qa%7^<
w:prot	HIFOLc
w:protect	4Hs859
w:protection	64uW63
w:prova	5Aa]9B
w:prove	=I>K]M
w:provision	eCJ=4H
w:provvedere	aKA?<O
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	>FiT;;
w:précédent	aG@KAR
w:prélevé	4uBSG+
w:prélevée	AlAG?<
w:prélèvement	[b%CB<
w:présence	??CH_P
w:présente	:EaHAa
w:prévenez	9KVRX;
w:prévu	LY1EVJ
w:prévue	:<>@Li
w:prêt	;CZFSI
w:prórroga	^TO4<H
w:próxima	OaC<c;
w:próximo	Cc6MRL
w:ps	@EZD:Y
w:pt	GI@a=L
w:pub	>M[K>Y
w:public	[SPG7J
w:publicada	ELDL@f
w:publish	=B;C<j
w:publié	MMFNFa
w:pued	IBD[>V
w:puede	Y36VUF
w:puis	B<[S;Q
w:pulizia	;?4CUd
w:pullman	^K=IFO
w:pump	K@GCRY
w:pune	ELAMDh
w:puoi	;H4n8?
w:pupil	LM<J<b
w:purch	9JLNNd
w:purchas	SDEI>^
w:purchase	MLIB.]
w:pursuant	ZG_NK>
w:put	XL1GTU
w:può	MA8HiC
w:páguese	r@6::3
w:póliza	R7Z9-X
w:q	HCJH1e
w:qf	XJ<LBR
w:qr	XF9HCa
w:qty	=GJOIe
w:qu'il	YIKS];
w:qu'on	QGXQ8R
w:quai	JMEL?d
w:quale	TI@EYK
w:qualify	aJ7A>e
w:quando	e[7=a.
w:quanto	SF:H=f
w:quartal	X[=>;9
w:quarter	a7<A2R
w:quarterly	?>[CaI
w:quatre	XGM>:V
w:quay	6MAICg
w:queda	A/R3.q
w:quedaron	VMGF@W
w:quedará	8@hE]:
w:quel	NHh6C>
w:quella	<IVIZL
w:quello	36f2NM
w:queré	?L^];5
w:quest'anno	6IRg68
w:questa	DKAV9[
w:question	/JP>WY
w:questionnaire	3J4>z+
w:questo	FVVA=Q
w:questrade	DIKMMa
w:qui	FANf%O
w:quid	kM>F3A
w:quien	+<3NJl
w:quiere	2DhVF0
w:quimper	KIBDAj
w:quince	EKAMHe
w:quindi	ZKX0/P
w:quittung	CKMMFa
w:quoi	MFCDh@
w:quot	LE@KBc
w:quota	h63U3K
w:quotation	5I4M?r
w:quote	^<1@3a
w:r	VaH@5L
w:ra	HJ=K@j
w:rabi	,3P6jD
w:raccomandata	5HA_WP
w:race	WE4J3Y
w:raffle	3G6F[i
w:rahul	KONM?d
w:railcard	EEkJ>7
w:rain	0A3E0y
w:rais	-C<FTr
w:ran	=J0JCq
w:rang	EOKNIc
w:rappel	B:ODQ]
w:rata	^_,F3H
w:rate	WKRB<S
w:raten	aHFMW@
w:rather	X8Yf9B
w:rating	WL>KXH
w:raus	5T<?Xa
w:ravalement	[DFN?Q
w:ravi	OLAH5a
w:rawcliffe	VL;LG_
w:ray	?JXJCY
w:raymond	Z>[FHL
w:rc	<B_FYJ
w:rd	^Q2B8O
w:re	U78AHZ
w:reach	L4aLGR
w:read	)<:?ck
w:reader	8U[JUE
w:ready	DL'BXa
w:real	X?:FSN
w:reason	6HVChA
w:rebate	JC4D6f
w:rec'd	F<>@?e
w:recargo	Y9U::M
w:receipt	G?;AT_
w:receiv	A>:OKm
w:receive	G@YNMO
w:recepción	Z;GO_9
w:reception	[HGU9Y
w:receso	:J9LFo
w:recevoir	3Aa=Ya
w:recevon	bH5OAO
w:recevrez	0ADE;r
w:rechnen	ZEACR;
w:rechnung	NFLG:c
w:rechnungsabschlus	FEDFDd
w:rechnungsdatum	E;@FBf
w:rechnungszeitraum	CJJLGf
w:rechtzeitig	AMa?Z@
w:recibido	5>OLGl
w:recibimo	PE;IYS
w:recibirá	1CXG:d
w:recibo	Pq#M;=
w:reckon	REJG;U
w:recommandée	GGaWQ9
w:recommend	;FaF5J
w:reconduction	39Tf0H
w:reconduit	2VGa5W
w:reconfirm	8N_H[?
w:record	@:PCEa
w:recordamo	X@SX6G
w:recover	Ua^HA:
w:recovery	aI@KCH
w:recuerdo	HIaE_<
w:red	(A[=N^
w:redeem	DER=1a
w:redevance	UANH>Z
w:redirection	LNcNN?
w:reduc	eHWIBA
w:reducción	qC;C;6
w:ref	@ANG@d
w:referencia	]MaLJ9
w:referr	=L]EWB
w:refresher	8C^C3X
w:refund	%=38Q~
w:refus	a6eJ?7
w:refusé	B>IMJf
w:refusée	V3Y?:Z
w:reg	TI;E2g
w:regalo	=Kk?4M
w:regel	[E[;W:
w:register	>2G;jT
w:registrar	SF8FFc
w:registration	j6a@*:
w:registro	4AVMUO
w:registry	VH8D]G
w:rego	M=hC6E
w:regolamento	HJPE;b
w:regular	Yg9H0=
w:rehearsal	C@5DX[
w:rein	j?LJK6
w:reiseversicherung	FEV@CQ
w:rejeté	84BLJs
w:reken	WX=7(V
w:relative	II9GJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7F9f
w:relevé	754>Um
w:relief	BLcL?C
w:remain	lGXK45
w:remainder	lC9M=@
w:remboursement	[=AIAP
w:remboursé	8?8>:u
w:remercion	]KECZ8
w:remettre	nD.;EF
w:remi	A?1Z;k
w:remind	TJmTC4
w:reminder	,CF?Fv
w:remise	/=:?[f
w:remit	^G8F9M
w:remov	4@RBXV
w:remove	7JCAaX
w:ren	:BYGEP
w:rendez	DA;AIa
w:rendre	S7/9t+
w:rendu	4W<G;d
w:renew	:P[m;>
w:renewal	@Jbg->
w:renouvellement	1[9hCA
w:renovación	&TSb@B
w:renovar	=IO>cC
w:rent	hA7?GM
w:renta	?H@B;k
w:rental	1oZDK<
w:rente	5[YF>M
w:renueva	.aK^9M
w:renvoyer	?J>@eD
w:renvoyez	-GWK_G
w:reopen	+G6G6{
w:repa	K@=KEg
w:repaid	WJ?JAW
w:repair	,BJ=,j
w:repart	AEB]>Y
w:repay	dG=C9G
w:repayment	~/*=,3
w:repeat	CJaJ>V
w:replac	.CRC0p
w:replace	XEOE7Y
w:replacement	bAER0L
w:reply	A@<FXZ
w:report	<?KBY]
w:reprend	4>ZA6^
w:reprennent	BXEK<a
w:reprise	?G?C[T
w:request	J80N[]
w:requir	U8f/N9
w:requirement	6N;MEp
w:reserve	>I8F5m
w:residence	@IaHBN
w:resident	1@VR4X
w:residential	GNBNJf
w:respect	?MZOMT
w:respinto	U6FKIe
w:respond	1I1C8q
w:rest	yQJ;N)
w:resta	BQ2r%R
w:restano	Xa>ZB1
w:restaurant	=LYE9V
w:restbetrag	i[C=C0
w:reste	aV@W?L
w:restent	aG:F6S
w:resterà	BL<DaG
w:restez	>KZACV
w:restitution	HI<F9g
w:restmüll	;<ENHq
w:resto	x35D;=
w:restzahlung	T48J<Z
w:result	N<J@9d
w:resume	VH>H<a
w:resumen	DCDLId
w:retail	@IBLDk
w:retest	EIMKd:
w:retir	BJ6J=o
w:retirement	=FENIh
w:retirer	?K:Ak8
w:retiro	>HDZA^
w:retour	=<JVK]
w:retrait	4l5G>O
w:return	9:?Jaa
w:rev	6D9JZX
w:revenu	@BCH[W
w:revenue	]?8F9N
w:review	+4+;Wy
w:revis	:I>LIk
w:revisión	8?D@R[
w:reward	3CaKHS
w:reye	TA=>UO
w:reçu	36OZAh
w:reçue	7@1]Ta
w:rhône	GIFKFh
w:riceve	<JAH^T
w:riceverà	J@VNVI
w:riceviamo	PLCB@]
w:ricevuta	@W<H=d
w:ricevuto	CE8EAn
w:richiamo	aB;FVA
w:richiesta	HJCL=i
w:riconsegna	BK;GaO
w:ricordiamo	;DWF[I
w:ridgefield	JJkMI5
w:ridotto	[H=I:Z
w:riego	DIGL@b
w:rien	0ddS'I
w:riesci	_K@Ga=
w:riesgo	^IEK>O
w:rifatto	PL5HVZ
w:right	XPU3QD
w:rijbewij	NOkLH4
w:rilasciata	B?UH5_
w:rilasciato	DCHJ5o
w:rilevata	?H@K6s
w:rimborso	9FAY;c
w:ring	g>)HDV
w:rinnova	<X_A3K
w:rinnovata	NL@a>Z
w:rinnovo	6M#iTS
w:riparte	@YL[>L
w:riscontro	>JaFYA
w:rise	Z<9C>b
w:risposta	8N6Wa9
w:risulta	JQLD>_
w:risultano	AIFMFc
w:ritirato	<E<J^Z
w:ritiro	9GGGZR
w:river	<LTLVO
w:rivièr	CK@KDe
w:rk	s6?H>.
w:road	F;V@FW
w:roam	;C=KHm
w:rogamo	}C4GG%
w:rois	?GFK:n
w:roll	0a9VS_
w:roma	:BSD6i
w:roman	:GCK;m
w:rond	Nb>8II
w:roof	AALBDc
w:room	<<Q:n@
w:rosario	;DDMGl
w:rosenmontag	>F8H]O
w:rota	4IOGN_
w:round	R?3BT]
w:route	>E.[iQ
w:rover	CMSM>_
w:row	P7PD3a
w:roy	BMAFJe
w:royalty	ZH@K@Q
w:rozeboom	;CUI=]
w:rs	eP"O:P
w:rt	:FGLGi
w:rue	ZF=G;X
w:rufen	:KULXK
w:rugby	?K@JbG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	M2KBbL
w:règle	YL?D=U
w:règlement	hIZ42:
w:réception	8@8]?b
w:régler	p?<8A@
w:réglez	k<@4;B
w:réglé	?XZCAP
w:réglée	)S>GBg
w:régularisation	MKANKc
w:réouverture	CGBL9k
w:réparation	iELJC?
w:réponse	4H.No8
w:réservée	AFaCRI
w:résiliation	:PTf2;
w:résilier	:IMY3V
w:résiliez	8IXd<8
w:résilié	b7I-:[
w:résultat	=GcD:J
w:réunion	;H>ISZ
w:révision	;=9EgP
w:rôle	ILKNJa
w:rückgabe	5?2=n@
w:rücksendung	:H:A_V
w:rückzahlung	%@7FA|
w:s	MN_>LF
w:s'achève	EErCA-
w:s'arrête	=Eg[<6
w:s'il	iEAFL7
w:sa	=;N>XX
w:sabato	27S2i=
w:sabrina	@E9GaT
w:safe	Q?QJ7V
w:safety	?JgI@>
w:sagen	NF:cR9
w:said	U<7A4h
w:sailing	ENJMJa
w:saint	=F=K8p
w:saison	5A>V4f
w:sala	>DVDGZ
w:salari	=^@MHP
w:salary	4U(GTl
w:salda	[a:KD?
w:saldare	qC?C98
w:saldata	EB=IFi
w:saldato	aDCGHG
w:saldo	S9GE7d
w:sale	5J(B2~
w:salida	-?+BcL
w:salle	1>0@aZ
w:salt	:H=JbR
w:salvo	:PPn1?
w:salón	TA=GTQ
w:same	PaKI>O
w:samedi	GB;<eH
w:sampl	FMAMCe
w:sample	CI:KWa
w:samstag	R@00PZ
w:samt	;LAX]F
w:san	FAB<UV
w:sans	T8XDa>
w:santa	FK?LAj
w:santé	HI4Kaf
w:sapere	4Jc8PQ
w:sapin	?JBHR[
w:saranno	6aA=<R
w:sarà	QTS2NM
w:sat	G9A:fF
w:saturday	ZB3?^H
w:sauf	C@ac:8
w:sauna	IKAJ<f
w:save	/B.E7w
w:saved	0c=KAX
w:saver	4FhI@@
w:saving	@aED8Y
w:savoir	;M<i?F
w:saw	5FVJ?[
w:say	HaPe[.
w:saying	5KGOHm
w:says	]3M9WG
w:scade	aLV:X-
w:scadenza	aQVF16
w:scadenze	o5:FE3
w:scadeva	6B:KCn
w:scaduta	C>AJHk
w:scadute	9EDNLi
w:scaduto	;H9HUc
w:scaffold	1E9G6s
w:scala	8A/G[T
w:scale	=F7J>s
w:scan	-A.?aX
w:schautag	CLEMHa
w:schedul	_d2@/8
w:schedule	R1/@aO
w:scheme	1@Ta0a
w:schicken	?FdBZ:
w:schilder	EI;Z5b
w:schließt	DDm<;5
w:schon	LU4<5k
w:school	=<WAgC
w:schreiben	^DIa8@
w:schriftelijk	FHbV:4
w:schriftlich	7CC]a,
w:schrijven	>~&K*0
w:schutz	BEgJH:
w:sconto	_CXI9C
w:scorso	=a0Xa5
w:scout	JFHI2f
w:scrap	UK<LFV
w:screen	3BVBaL
w:scritta	JLaR;3
w:scritto	5E4D>o
w:scrutineer	8M7Km7
w:scuola	:GSS<^
w:sdd	=eFI:B
w:se	GaWL@E
w:seal	5DZIFO
w:search	?I:K<k
w:season	E1TY?Y
w:seat	o63/[>
w:sec	AIKLBf
w:sech	7D[4=a
w:second	x7*B#H
w:seconda	YF5BNT
w:secondo	dI^GX0
w:secretary	PEHZX>
w:secretaría	YI:?6_
w:secrétariat	dLEF>B
w:section	>CRCTR
w:security	?BfEKF
w:sede	7G2B^W
w:sedute	@MBOLh
w:see	c;RC4O
w:seed	HAP@;g
w:seen	RF0>Eg
w:seguir	,Ee[3E
w:seguito	EKRV:V
w:segunda	eCBB[7
w:segundo	bB:H;N
w:seguro	K0=G5j
w:según	7;VC;[
w:sehr	KH;JVT
w:sei	;;I[GY
w:sein	f66bV4
w:seis	49a[2R
w:seit	=@/@8~
w:seizoen	L=WaO9
w:selbst	aa=.^E
w:self	aI;FA_
w:sell	>CVS2Z
w:seller	DH<G9e
w:selon	HYAK@T
w:semain	]FGA6R
w:semana	3I9UPd
w:semester	NC6XWV
w:semesterferien	DMINEa
w:semestrale	WE<FXI
w:semestre	:Y_RPN
w:sempre	Ma[H=:
w:sender	FH<GYW
w:sendung	=MHKaW
w:senior	ZGYH4L
w:sent	;<*BF{
w:senza	a@[OJ8
w:sepa	4[=C;P
w:separate	?LYMDW
w:separately	BKEL@f
w:september	>IaEVH
w:septembre	;^_KH@
w:ser	SBg:U5
w:sera	<cS>7[
w:serv	-BOaNS
w:servic	,>X@D^
w:service	@3^AIW
w:servicio	=7Y74^
w:servizio	ZC3I5a
w:será	.YX7CX
w:ses	UE9HZL
w:session	L;OBTO
w:set	[a;61U
w:settembre	9T]CDW
w:settimane	5:aEON
w:settl	H;3?"r
w:settle	~=':"9
w:settlement	m;/A3=
w:setzen	z=:A?(
w:seul	;Rj>F?
w:seven	aCCJ9T
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O>^
w:sg	LO@OHd
w:sgd	^H:M:J
w:shar	K9.DdS
w:share	XNMC2R
w:sharma	INLM?f
w:sharp	HL=K9m
w:she	QCaK@O
w:she'll	bLT>FD
w:she's	YB:G]L
w:shed	-A]G=b
w:sheet	FE6A_T
w:sheila	V=AKCS
w:shelf	4DEEgH
w:shift	MHQI7W
w:ship	P82G:]
w:shipp	XJCM@X
w:sho	FLJLDa
w:shoe	:FBJ_T
w:shop	U8c75L
w:shopp	QHVG=Q
w:short	'GEEZa
w:shot	=F3JWX
w:should	S?G4J]
w:shout	.GEV^M
w:show	FF7=Vg
w:shown	@:-:Vo
w:showroom	JN:OLi
w:shut	U<PB:V
w:si	L>QaTB
w:sia	f=>^=7
w:siamo	4?:?+{
w:sich	7NTHYT
w:sick	;L^NNY
w:side	IF.C/o
w:sie	aG@RSD
w:siempre	JeOJP?
w:siete	9LABY[
w:sig	8G;KAr
w:signature	09H;Tb
w:signé	9>U:RZ
w:signée	4I@?n6
w:sigue	.>E][I
w:siguiente	'[R<3Y
w:silver	2GXF3W
w:sim	?<IA9m
w:simple	<JaT?D
w:simply	4fO[BJ
w:since	.@QFJl
w:sind	O9IKFa
w:sing	>KBK=i
w:singapore	1?0I[S
w:single	NOJF@X
w:sink	0DWKEV
w:sino	T@d?5=
w:sinon	DX.WWI
w:sistema	4V_F;Z
w:sister	GI;HBi
w:sit	nW2A.Q
w:site	UST@QH
w:sits	UJ<JLV
w:situation	aK>FCM
w:sitzung	IDXF:[
w:six	>=K>iL
w:sixty	5D@NGo
w:size	TLCNAa
w:skip	K@Fc8R
w:skonto	gD=FCB
w:sleutel	097<fO
w:slip	S@aUW-
w:slot	5ER3Ua
w:sluiten	X4]DV8
w:small	OG/J9g
w:smart	;GBIZZ
w:sms	NZ8ZPF
w:smt	LO;NMg
w:sneek	<A9L?s
w:snow	OI6I5g
w:snowdrop	9LBNAj
w:so	XFO>MM
w:social	N;-E[W
w:sociale	Q9:V]P
w:society	ZJCJ@O
w:socio	;H>VP_
w:sofa	KE5IXY
w:sofern	PGCaAN
w:soin	TD=K;c
w:soir	8CaPW8
w:soit	u:UDR#
w:sola	/bR@;N
w:sold	8D6ARq
w:solde	a@O?GH
w:soldé	c?AIAD
w:solicitor	b?0D5U
w:solicitud	3EXLQQ
w:solito	?V^KJG
w:sollecito	0=5F4z
w:sollte	eCTW92
w:solo	"@R(Sj
w:solution	CL:[DZ
w:soluzione	eSKHE>
w:solène	AD9L>q
w:some	HG8AMm
w:somebody	CJL?_R
w:someone	;IY>WU
w:someth	3GYCFa
w:somit	HBcC?L
w:somm	@K>?<i
w:somma	^726=]
w:somme	_HB,DO
w:sommer	IN:NDi
w:son	[<Y.HH
w:sonntag	BF5VXQ
w:sono	T]SO)C
w:sonst	@S1YXQ
w:sont	Z32HaH
w:soon	9J>I=j
w:sooner	2K[APV
w:sorry	^>J@*U
w:sort	aDH@*V
w:sorteo	?HDJ:h
w:sortie	MF9D_L
w:sospesa	V9H@9]
w:sosta	LMIN>e
w:sostituzione	HMDHc@
w:sotto	UC<A7X
w:souhaitez	IMEcBG
w:soup	=G?KQZ
w:sous	_FKC9Q
w:space	=LSLYN
w:spare	4DTFFa
w:speak	MLXJ@P
w:special	>J0J]c
w:specificatie	9BIF@k
w:spedito	AGCG>j
w:speed	IJ>H>h
w:spend	(Ck?FK
w:spent	SAeE->
w:sperren	YB=BDV
w:spese	]B>O[?
w:splatnosti	eEAE;@
w:split	mFAKU0
w:spoed	KLJNFa
w:spogliatoio	KNBKGa
w:sponsor	6D;L[g
w:sport	EDV>_H
w:spot	QKYJ>O
w:spouse	FMFLHa
w:spread	a=>>QM
w:spring	TG<>8_
w:spätesten	Z9Ib>F
w:square	PC5G9_
w:sr	PL6J@c
w:staan	YV/=:T
w:staat	KI;=T^
w:staff	G?7>Bk
w:stage	nH8H7;
w:stair	@J;LYY
w:stall	>IQH=a
w:stamp	T<S;BP
w:stand	[DMJ?P
w:standard	<CZC8V
w:start	Y88>Kd
w:stat	<NaKZA
w:stata	<>9LBs
w:state	9?PB6j
w:statement	0D1IO~
w:station	LD==Kf
w:stationnement	KFWI<U
w:stato	:<6ANl
w:statt	2U-?Qa
w:statu	.?eB3R
w:stay	KTe6<J
w:steed	>M@MKi
w:stefan	FKaM>K
w:stehen	8G:>?l
w:steht	:D<H8r
w:steigt	AE<LFh
w:stellen	1@9@eS
w:stellplatz	7Km>I8
w:step	TE7E[M
w:sternsinger	?LJNGi
w:steuer	IMDOGc
w:sticker	4Ml@3D
w:stijgt	>A5I=p
w:stilzwijgend	C>i:BG
w:stitch	+>8F[R
w:stock	3F.@7}
w:stocktak	XN;N=^
w:stood	9F:Ka_
w:stop	KCZkB8
w:stopp	/3M8[g
w:stoppen	:A;eLM
w:stopt	M4a_-@
w:stor	>HTK:c
w:storage	G<nAQ9
w:store	G6[;bE
w:storey	JM=NFe
w:storniert	4D;<Bq
w:stort	eW;J<:
w:storten	sB?=59
w:straat	AH;G8i
w:straight	MD:GV]
w:straße	]8:D:[
w:street	(D9DIs
w:streichen	BI;F@h
w:strike	8D6KDu
w:string	5HYGZH
w:strom	L@7A9g
w:stroom	f<JBAG
w:student	<8N@Gf
w:studiedag	;FBI3s
w:study	HNgME:
w:stuurden	HGCK@g
w:stuurt	8IaNVJ
w:su	9WX?XN
w:sua	>2WFNY
w:sube	ABCCEj
w:subject	JILG<_
w:submit	>KACaL
w:submitt	FG7C[W
w:subs	eEUC3B
w:subscription	E_gJ-@
w:successivo	<_GZV=
w:such	DI+E>v
w:suffit	3FLaPD
w:suit	jDA<L=
w:suite	BK7[Db
w:suivant	Ca7A9Z
w:sul	DU,=RZ
w:sulla	-iA00a
w:sum	vE#@(F
w:suministro	iD:A7E
w:summary	8C4JJs
w:summe	SN;CAR
w:summer	L?<AbT
w:summon	OL2GcJ
w:sun	3?/DZY
w:sunday	ZJ'O_K
w:suo	0MhFRE
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G9a
w:supply	A@6A4y
w:support	D<b@1O
w:sur	Ca:0WU
w:surcharge	cF5H9I
w:sure	rN=H19
w:surgery	WG@C*a
w:surplu	TJ<J?X
w:survey	?F2Hb[
w:surveyor	KM=NJf
w:sus	.?3U[Y
w:suscripción	L9Sa7H
w:suspend	XH@EVK
w:suspendu	IFQA;Z
w:suspensión	aC>E<P
w:svp	aK4LV8
w:swap	D?PRcB
w:sweep	7Fd?<L
w:swept	9H<LAt
w:swim	CLWI>S
w:swimm	BKGI6d
w:switch	"/MiHT
w:system	RG7DWR
w:sábado	9@5C^T
w:séanc	DFALJg
w:séjour	CAQJdB
w:t	P>JQLU
w:ta	L^]=X8
w:tab	]H=L:M
w:table	KF4AaS
w:tablet	3D[E[E
w:tacitamente	IJcK<E
w:tacite	HA[3EX
w:tacitement	J=?DFf
w:tacito	JDDGJe
w:tag	CZF_a:
w:tage	1@aB1_
w:tagen	B?NB>c
w:tagliando	OF;?d7
w:take	ZH?UGP
w:taken	GYD@MX
w:taking	o35AZ<
w:tale	VFPF=T
w:talk	QD^E6S
w:taller	Y>DBES
w:tan	?JFY6f
w:tank	SBaEc4
w:tante	FF?ES[
w:tanto	@[PJ<V
w:tap	_G9HKQ
w:taquilla	9JcM?9
w:tard	Y<FYQC
w:tardar	e7,TP>
w:tarde	c/G]J;
w:tardi	T7.Y_@
w:tarif	JJM84a
w:tarifa	>@RB=a
w:tariff	D?gG=A
w:tariffa	DKc9QG
w:tarihi	eA5E;A
w:tarjeta	MbI=:I
w:tarn	5H=MaL
w:tas	KNIOEb
w:tasa	]P?KIM
w:tasker	<GEGTg
w:tasso	7FjFE=
w:taufe	@IEN9m
w:taux	K@cGC@
w:tax	aFR:5P
w:taxe	D^>G=V
w:taxi	RF[I6N
w:tb	=G]II[
w:te	QQ.RHY
w:tea	Q@2CR[
w:teacher	3HOD[P
w:team	T6N>ZJ
w:technician	7I9IYW
w:technicien	<AFC]M
w:tecnico	BB<FfB
w:tegen	l8J7JB
w:teil	k<9a76
w:teilen	T>TNa?
w:tel	DNCMGd
w:telefonata	?XWP@I
w:telefono	IJBSEa
w:telefoontje	AIa_86
w:telephone	JC8C:b
w:television	aMbMN9
w:telken	FY[[D7
w:tell	"JBah<
w:telt	EC@B7l
w:teléfono	(@VZPE
w:temp	aAaF<>
w:tempo	ZCI9OL
w:temporada	1]VB0N
w:temporair	<KEAeA
w:temporary	2IcE5I
w:ten	W6MQLN
w:tenancy	<AaC=R
w:tenant	D<IK]S
w:tenant's	;F[G>R
w:tendrá	OEG=WV
w:tenga	:A@;cR
w:tengo	WBf@4?
w:tenth	hB7F2G
w:tenzij	[DHi87
w:ter	<EUHYO
w:term	Q?gIEC
w:terme	7;qB98
w:termijn	fYS>38
w:termijnen	aWEFW5
w:termin	l170FD
w:termina	BJgEF@
w:terminado	AHGKGc
w:terminal	VD@Eb?
w:terminan	@UbF?>
w:terminat	<@p=2@
w:terminate	@DdV;F
w:termination	YLY=BG
w:termine	a<hE?:
w:terminplan	:HIKHh
w:terrace	@G=LYS
w:terrier	>JJMIf
w:terug	8RCJkF
w:teruggaaf	0GMNNp
w:terza	nAFNI6
w:tessera	U?eA@<
w:test	(=CDXe
w:tetanu	@K[J>a
w:text	"WPWZN
w:th	Q=LEZP
w:than	[BONY;
w:thandi	aJMLDD
w:thank	O@:D8i
w:that	SKbTI<
w:that's	jNTR<3
w:theatre	7BXA>V
w:their	O?.QU[
w:theke	kH?DG4
w:then	[AfBH9
w:there'll	7MYH>]
w:there's	;K<SLh
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	S6aI?C
w:they	8Wc?SB
w:they'll	2D_Ee5
w:they're	_CXC[8
w:thing	3aOB^D
w:think	/ALGw9
w:third	rB+DP4
w:this	TSR>GR
w:those	q;HGI;
w:thousand	1KPMFd
w:three	Y.C6PX
w:through	@@bE2V
w:throw	7H>K<r
w:thru	;6c>3M
w:thu	6C8CkF
w:thui	:H;DWU
w:thur	E<M@US
w:thursday	Y99RcA
w:ti	M]I6WG
w:tick	VF3BfC
w:ticket	49R1dU
w:tie	4DWCYM
w:tiempo	eG2c*=
w:tien	DY]LP9
w:tienda	QB?A[P
w:tiendra	EG=J<h
w:tiene	QR@SUN
w:tienen	GK<IFg
w:tient	>L=B@i
w:tier	FaU?8J
w:tijd	M@[:b8
w:tijden	ONDNEe
w:tijdvak	GN9NHl
w:til	6J_CPW
w:tile	7LZ?XQ
w:tiling	N>8MF[
w:till	E=ZBQQ
w:timetable	6F2A:u
w:tin	eF:IU=
w:tip	GDNG=a
w:tipo	8FdD<I
w:tisch	DJ=XDc
w:title	IG4GZU
w:titre	CENF@_
w:tochter	KJbLIG
w:today	B=NA1g
w:todo	N^@P&X
w:toe	@KWC<Y
w:toestel	GNENKa
w:together	M__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	8YMBSX
w:ton	8QBN]X
w:too	E];AbK
w:took	K=TG7W
w:top	WZG>%R
w:tope	f75X6A
w:torna	7JO4dA
w:torneo	VH>H_A
w:tot	=<XLH[
w:total	LSI?9[
w:totale	HbDHFF
w:touch	.KJY3e
w:toujour	/ENIFl
w:tour	BC;E,t
w:tournoi	N?4E7k
w:tous	;DZHNO
w:tout	B8d5IO
w:toute	E:O<>d
w:toward	RQP>[C
w:town	HB4G9o
w:tra	EGRIf>
w:trabajo	;@WF=_
w:tractor	a?7H_C
w:trade	?GaA<T
w:trae	8@5=iK
w:traer	aHABY:
w:traffico	OOFNJa
w:train	4@LO?i
w:traitement	EaJNJL
w:tram	;JMJ?a
w:tran	YGVJ?G
w:tranche	h?4C7D
w:transaction	@C9H6o
w:transfer	G>VE?a
w:transferencia	U+3;9a
w:transferr	9?DNKj
w:transport	QV=H<W
w:trascorso	SIM:8_
w:travaux	a@=I7U
w:travel	8@d<WH
w:tre	Q<X5aD
w:treasurer	l=EA(F
w:treat	?DA>Pd
w:treatment	-?MAaX
w:tree	3?:FUd
w:tregear	BCKMIa
w:tres	U1H?TT
w:treviso	EK<K8o
w:trial	OSQU6N
w:tribunal	<I>E9m
w:tried	:=JNIq
w:trim	AKILBf
w:trimestre	MHQ8KW
w:trip	E=_>9T
w:troi	KMUM2Z
w:trop	e9BMBE
w:trotz	KNGMLa
w:trouver	gAFJW5
w:truck	AHKD8e
w:trust	EBbE1N
w:truste	XK>LWD
w:try	i72E4J
w:tt	ZAbI9<
w:ttc	Fa;EHU
w:tu	Gfi*:=
w:tua	QYIB<P
w:tue	6C7F^P
w:tues	bD6EWD
w:tuesday	ECDNaO
w:tuition	mEAJ<=
w:tun	6^OPMP
w:tuned	4E?LCr
w:tuo	3XZZHB
w:turkey	WFEK;a
w:turn	S?Ii'N
w:turnhalle	AM>HAk
w:turno	5;MA2m
w:tus	>9cFBL
w:tussen	/7':bY
w:tutti	AAcA?H
w:tutto	_UQ<PA
w:tv	UE@B6b
w:twee	jLN9G<
w:tweede	aV1?%V
w:twelve	1CW[9U
w:twenty	MLXG:Y
w:twice	IBaL=R
w:two	;HYFaL
w:tx	UJ<MEX
w:txt	^FIM@N
w:type	5>9JDr
w:tyre	<JHJAa
w:técnico	<B=Fi=
w:téléphone	KWYAT@
w:término	8>tRM-
w:u	T?RMOM
w:ue	>F_J@H
w:ufficio	5ET_QG
w:uhr	/3>KrF
w:uit	6+X]DR
w:uitbetaald	?G>IDj
w:uitbetal	237<7w
w:uiterlijk	_9<WV?
w:uiterste	d+6a5>
w:ultimo	^DIJ+O
w:um	N??[QQ
w:un	=BRXCX
w:una	LH<TE^
w:und	VCbK>L
w:une	4aa7MQ
w:unica	h?<G>N
w:unico	3=KMMo
w:uniform	NF?DGZ
w:union	P<IICZ
w:unit	E8g>DM
w:university	PBcK;C
w:unles	bKljJ"
w:uno	;Ha7KY
w:unpaid	aE.B7V
w:uns	K@Ha_<
w:unser	Q<V5H[
w:unsere	2R1FMo
w:unserem	lBS:?5
w:unserer	AFU7Ga
w:unten	ZY[A=:
w:unter	<FQaAB
w:unterricht	ZB5?YI
w:unterrichtsvertrag	=Cb<>N
w:unterschrieben	Ca=HYJ
w:untersuchung	9FGJCo
w:until	@<aDDa
w:unus	;LaKLS
w:updat	5?^?<Y
w:update	F8:AQc
w:upi	/PYE8a
w:upkeep	RF5G?W
w:upload	1I3BwB
w:upon	ZFbE<>
w:upper	>D<K?o
w:upstair	?K9J5p
w:upto	c;YE7A
w:ur	GBm>DD
w:uren	CDfH??
w:usage	AM9MEn
w:usd	SUNC9O
w:use	GBg,MF
w:used	/;k<"a
w:user	EK=L:f
w:using	L9V=aM
w:uso	6He@CL
w:usted	X'FDJa
w:utc	AJGY;[
w:utiliser	:L[>UB
w:utrecht	FF<KCh
w:uur	(5ESu=
w:uw	3SZA_R
w:v	D9QADd
w:va	U4MNYE
w:vacacion	0]RE1Y
w:vacanc	WJ7XKP
w:vacat	4KmG9A
w:vacate	DMXaF5
w:vaccin	8FUK^O
w:vaccination	0@L@aM
w:vaccine	4=*>4y
w:vacuna	?H;LZW
w:val	EIDNCh
w:valable	5<X;GW
w:vale	%9aHOO
w:valentine's	>HBHBc
w:valeur	7]?GHO
w:valid	6@WGBZ
w:valida	RXa@5>
w:valide	CILD@[
w:validez	<DjD<@
w:validity	<?b?KD
w:validità	>Bi<>@
w:validité	?DdEAA
w:valido	LBaB;G
w:valley	8E4L>s
w:valor	7B?8gV
w:valt	D9j>5H
w:valuation	8F7H_R
w:value	,98?]m
w:valuta	>a4>8Y
w:van	J]S>JO
w:vanaf	5MD9Nd
w:vanwege	GA:[Aa
w:vanzelf	7]a8@G
w:variable	7HiJJ=
w:vast	K=WYBO
w:vaste	EGN@@^
w:vat	9Ul;84
w:ve	8ISa5K
w:vecchio	@M6APb
w:vece	d:@IAH
w:vecino	YH]:@G
w:vehicle	J=aCEG
w:vehículo	>C_L@H
w:vence	bJa;*5
w:vencida	6ABLZa
w:vencimento	TX5DFL
w:vencimiento	XQY:N8
w:venció	FC8KEj
w:vencía	=BENKj
w:vendredi	N<QXLM
w:ventanilla	gE]8>3
w:vente	FK=K;n
w:verandert	DH:><m
w:verano	=IPH2]
w:verbale	CJCFMb
w:verder	:eSE;@
w:vereinsheim	WA;WKK
w:vereinskonto	eIX=@5
w:verfällt	*<z<21
w:vergader	?CCK;o
w:vergo	EIILMb
w:verhuiz	MM@aIQ
w:verifi	JN@NId
w:verification	FNBN8p
w:verkauf	@HFMCd
w:verlengd	97RQ6^
w:verlengen	9?QaZ8
w:verliert	HGeHD=
w:verloopt	66gA7H
w:verlängern	=KJaR5
w:verlängert	6MOO0a
w:verlängerung	:ASYCT
w:vermeld	jHEIB9
w:verrà	[hB8P5
w:vers	168DRl
w:versamento	Y6<@>R
w:versammlung	BI=KFh
w:versare	i@:@:C
w:versata	*:BEFy
w:versato	S::>6_
w:versement	V:J<^L
w:verser	~G37""
w:versicherung	X@HLKU
w:versicherungsbeginn	DFFI;d
w:versicherungsteuer	>KKOOd
w:version	;=AE<m
w:verslag	FH<M<n
w:verso	SF=Hg8
w:verstuurd	CE2A8r
w:versé	JR4=6^
w:versée	36:?>t
w:vertrag	G;UOAT
w:vertragsbeginn	FB3>Gr
w:vertragsende	<:b]78
w:vervaldag	_a.9,M
w:vervaldata	aDFNKD
w:vervaldatum	RWM:6I
w:vervallen	,8VCZN
w:vervalt	V+kA5=
w:vervangen	=>VFRW
w:verwacht	XA@LAa
w:verwachten	n9DFh%
w:verwendungszweck	lE@IK7
w:very	cA0C]9
w:verzeker	S7PS:R
w:verzichten	TI1f8Q
w:verzoeken	jKKFB7
w:verzonden	5C8B:y
w:vet	BKV=XO
w:veuillez	WE@>]4
w:vez	3aJA;Y
w:vi	[U?PQE
w:viene	IOP-jA
w:vient	<EWCBU
w:vieren	<<3@gE
w:viern	^C3[X9
w:view	@E>GGh
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	5@WE2_
w:vigore	@B3D7p
w:vigueur	L@AF6h
w:villa	AMCNGe
w:village	5I[J]C
w:vindt	<[9H;^
w:violation	DJDMHe
w:virement	H-888l
w:virer	mCDJD5
w:viré	93JLIt
w:visa	@aF<+c
w:visit	9=OCY[
w:visita	J>LTWL
w:visite	H;S:OT
w:visitor	HLdMH?
w:vivienda	YCTF=L
w:voce	AKW^6N
w:voi	3I5_JZ
w:void	-<_4aQ
w:voisin	7F8?4m
w:voldaan	5/=@4y
w:voldoen	e7:?5G
w:volgende	aR9=KL
w:vollständig	TI=E?^
w:volstaat	<KZ]:7
w:volte	RDBK9X
w:voluntario	a;2DDP
w:volunteer	>NIMZW
w:vom	=FEFKo
w:von	GZL>;Y
w:voor	HE<LN^
w:voorjaarsvakantie	FJ<JO]
w:voortgezet	ILa[G5
w:voorwaarden	FI=I>j
w:vor	IJPP3a
w:vorau	RDX>=P
w:voraussichtlich	8?YH:Y
w:vorauszahlungen	y8FFD(
w:vorbei	4DfCPE
w:vorher	MCp8U*
w:vorige	9RBEE_
w:vorliegen	EF2^MR
w:vormittag	CNKOMa
w:vorschus	TAEI@Z
w:vorstand	<@UTSJ
w:vos	SQU9MJ
w:vostra	CJcE2J
w:vostro	8HbJ?X
w:vote	?G6:pO
w:voted	KG;LBe
w:voting	[J@I;[
w:voté	_EJM>G
w:voucher	7E<Eae
w:vouloir	hLCDA;
w:vous	MP>UQR
w:voyage	:AaGWB
w:vr	@ADVKY
w:vraag	IGJ9h<
w:vragen	U?^KCH
w:vrij	=H7>Cn
w:vrijdag	V3U9b:
w:vroeg	:B]EAR
w:vto	j3YIB6
w:vuelta	:H6DZ[
w:vuelve	C^=ICQ
w:vuol	YEJ;[F
w:vuole	NFMn?+
w:válida	8De@=E
w:válido	9FXN9T
w:véhicule	PK?>VU
w:vóór	T2FSd=
w:vôtre	=GbFVA
w:w	A;T>YT
w:waarde	CHCM=f
w:wage	YR,DKN
w:wait	ZBL8CR
w:walk	*AXE_V
w:wall	>FSJUZ
w:wallet	^:GA=X
w:want	fB3QRD
w:war	>L0?Ho
w:ward	9C8K:v
w:warden	BKbGAH
w:warehouse	@KFNEg
w:waren	?IBFDh
w:warm	QKAAg=
w:warn	CKVI@]
w:warranty	<=b?KF
w:wartung	8?[DOS
w:was	%A5E?~
w:wash	9GMJAf
w:washington	4JkMJ8
w:wasn't	7MENCq
w:wasser	Y54F:f
w:waste	O>VH;W
w:wat	EDL_8L
w:watch	-WS=4a
w:water	PJK@0b
w:wattle	EL:LBh
w:way	@^6BJd
w:wdl	EJJNKa
w:we'd	eABPFG
w:we'll	Sl8HNF
w:we're	d7<?OO
w:we've	D0QCQa
w:wear	=G;N7s
w:weather	5GYI7a
w:web	4G5NWg
w:website	??gCV>
w:wed	R:5>aF
w:wedd	<;6GPj
w:wednesday	K?*FZZ
w:weekend	7C.=0}
w:weekly	1CaF=W
w:weer	84WUXM
w:weg	F=_JOJ
w:wegen	GDLA,m
w:weggooien	FIDKFb
w:weight	<IBH?i
w:weil	4Yda:;
w:weiter	6ZX[2F
w:weitere	XR9Z7N
w:weiterhin	aMDFLA
w:weken	8=B@Kl
w:wel	A<_N*[
w:welcome	3A"Adc
w:wenn	]GTa+8
w:went	0;.E0~
w:wer	;FUSVM
w:werd	B9TC7_
w:werden	?WKBTX
w:were	2J2N0~
w:werken	?E;F1r
w:werkstatt	:J=FRg
w:werkt	X@H:7a
w:wertstellung	G>?E@a
w:wet	=E=I9n
w:weten	*?^TV<
w:wettelijke	<CeLEE
w:what	FiJARG
w:what's	]=RGJE
w:whatever	9F]Ge6
w:whatsapp	V@Ed]-
w:when	tMW90<
w:whenever	UM:I;a
w:where	0Gc=QQ
w:whereof	>MDNBi
w:whether	II)+vF
w:which	SQP@^C
w:whichever	5GWD4c
w:while	KGEF4i
w:white	:J@@]a
w:whitlock	?EDNLi
w:whole	[A=O1[
w:whom	]LHW@E
w:whose	tK:I@.
w:why	;L@CTc
w:wi	FI?LFf
w:wie	]UNYG:
w:wieder	Ha?NIW
w:wien	@H6IZY
w:wife	UM>L=S
w:wij	TXO<NK
w:wil	W?_Z+6
w:will	HZZD>R
w:willen	XIY:U>
w:willkommen	DLHLbB
w:wilt	ODIR]@
w:wim	IK<]8_
w:wind	4I]E;R
w:window	cBF@'R
w:windscreen	NDfK9A
w:wine	FNHN>d
w:winter	T?C@LW
w:wipe	ONHMaE
w:wiped	.@fH5J
w:wir	Ie<JQL
w:wird	FmHB0M
w:wish	@HN_W=
w:with	TPO<UK
w:withdraw	=6NDr7
w:withdrawal	U_3?W=
w:withdrawn	D=_C5U
w:withhold	BaUJ<P
w:within	EA(@Yb
w:without	ZKC4gB
w:witnes	3K=LaX
w:wk	ILHMCb
w:wo	7D7;WZ
w:woche	cF9C>O
w:wochen	ZBkN2-
w:woensdag	>HPPaE
w:wohnung	8YUJ9a
w:wollen	>L]XH?
w:won	>JGNFi
w:won't	@-Yc.X
w:woning	@>4K8v
w:wood	@NBF]Q
w:word	?I?aWK
w:worden	VVA;PL
w:work	(>Y9Bi
w:workshop	WI?J=a
w:world	@LCGVX
w:worth	H:YC5X
w:would	s=DH??
w:wrist	@MUKXM
w:writ	3ICbaD
w:write	(CR_UJ
w:written	@<Q]WL
w:wrong	.J8FoQ
w:wrote	3FKJ<n
w:wurde	J9E@4k
w:wurden	=E<KEl
w:www	6MANIo
w:wyke	HICL:n
w:während	;I>G=l
w:wäre	P>2C>i
w:würden	CGJKFd
w:x	BCJ8Bk
w:xx	PRBI>W
w:y	BOaLLH
w:ya	%UEU(f
w:yann	HLFMHa
w:yard	GH?JHc
w:year	JNaV?L
w:yellow	HIVCg2
w:yes	DAU/QX
w:yet	k@KT6:
w:yo	PAXJ6Q
w:yoga	BKXK;V
w:york	cADL5U
w:you'd	Y<VSKB
w:you'll	29l7L[
w:you're	SdNPU9
w:your	MInDHD
w:yourself	^E9C]:
w:youssef	;CQ=ZN
w:yr	aCi:M.
w:z	NEMI=Z
w:za	B=6=^T
w:zaal	@B3Bx,
w:zahlbar	[T3<7M
w:zahlen	[L3A2W
w:zahlschein	Q;5C?g
w:zahlung	a:7:4W
w:zahlungseingang	L<CFAZ
w:zahlungsfrist	[<EJIK
w:zahlungsplan	hFMML9
w:zahlungsziel	a+6>8H
w:zahn	?JaLBF
w:zahnreinigung	ELKNMa
w:zaragoza	;D;K<p
w:zaterdag	U;56f?
w:zazzl	EJ>KEd
w:ze	5YVIa8
w:zeg	?H9k5J
w:zeggen	]?9e1@
w:zeit	UBKP.Z
w:zeitraum	V=0GAe
w:zelf	YO=8e;
w:zero	a=Q<6H
w:zes	>?BB5l
w:zet	LI2g@K
w:zettel	5GU]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tb
w:ziehen	Lp8B9,
w:zij	;EfZ:6
w:zijn	Y.,VXK
w:zimmer	>IFKZU
w:zinsen	7J;=9q
w:zit	::fVJ@
w:zitt	>EFDOa
w:zo	J:R7OW
w:zoal	4flA8+
w:zona	AKCL;q
w:zondag	M>Eaf4
w:zonder	C>jAJA
w:zone	ADcC/Q
w:zorg	gBGB:D
w:zou	[I7GEa
w:zu	oO<LBB
w:zum	M>GSH^
w:zur	21MPfE
w:zurück	7=1IlO
w:zurückgegeben	<?EM=n
w:zusammen	2VKLNV
w:zusätzliche	BGHMMc
w:zwar	[SJXT:
w:zwei	g3MB(Q
w:zweite	VY4XX?
w:zwischen	4A*<[W
w:zwolle	TB>J?]
w:zähler	;GAL@o
w:zählerstand	BJ8=iG
w:zürich	BH>I@n
w:zł	h13:,A
w:{x}	ED@GTu
w:¤	f[BG;R
w:ª	bM0@NG
w:º	RZI<UB
w:à	VFOUX>
w:änderung	<JIMJd
w:ça	oOY?:+
w:è	KBJ0Va
w:échue	J7?GEb
w:échéance	RUS<7I
w:écrit	?IVbP4
w:écrivez	7IXVX1
w:édité	>>:HBm
w:élève	9FaF<d
w:émis	DJFNIj
w:émise	;FCMGp
w:énergie	;BBKEs
w:établi	BF>KZR
w:établie	=C@GEi
w:était	0F:FCs
w:été	+*/N:~
w:éviter	WHCU?L
w:één	f@kH@,
w:êtes	4]d;g%
w:être	D<;a^M
w:última	*XFLM]
w:último	HK6^+a
w:über	,Hd>?Z
w:übergabe	7C:J8r
w:überweisen	gD=9/S
w:überweist	bMKEGF
w:überweisung	F85:/j
w:überwiesen	12:GHx
w:übrigen	-6@8]a
w:क	,GFJBt
w:जन	BLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	[C>G?L
w:म	BLKMKa
w:⏎	f3S39J`,
};
