// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.262, 0.522, 0.142, 0.025, 0.075, -0.028, 0.031, 1.066, 0.023, -0.234, 0.223, 0.11, 0.097, -0.022, 0.513,
    -0.002, -0.049, -0.044, -0.103, -0.139, -0.007, -0.002, -0.202, 0.177, -0.091, -0.089, 0.603, -0.17,
    -0.398, -0.053, -0.309, -0.107, -0.403, 0.302, -0.169, 0.117, 0.102, -0.162, 0.111, 0.148, 0.123, -0.226,
    -0.186, 0.161, -0.65, 0.32, -0.218, 0.015, 0.115, 0.099, 0.101, -0.255, -0.224, 0.089, -0.083, 0.127,
    0.48, 0.106,
  ],
  [
    0.517, 0.159, 0.832, -0.142, -0.214, -0.113, 0.017, 0.242, -0.042, 0.245, 0.143, 0.517, -0.307, 0.145,
    0.189, 0.523, -0.06, -0.096, 0.042, 0.058, -0.081, 0.533, 0.194, -0.304, -0.022, 0.35, -0.07, 1.14,
    -0.203, -0.482, -0.291, -0.325, -0.191, 0.514, 0.271, -0.206, -0.065, 1.138, 0.035, 0.243, -0.162, 0.133,
    0.026, -0.224, -0.104, 0.095, -0.159, -0.155, 0.07, 1.218, 0.841, 1.078, -0.276, -0.313, -0.642, 0.742,
    -0.793, -0.28,
  ],
  [
    0.43, -0.035, -0.08, 0.526, 0.02, -0.07, -0.039, -0.064, 0.237, 0.128, 0.015, -0.13, 0.259, 0.071, -0.045,
    -0.038, 0.588, 0.085, -0.218, 0.096, 0.132, -0.031, 0.338, -0.102, 0.095, -0.077, -0.161, -0.076, 0.486,
    0.111, -0.053, -0.092, 0.272, -0.394, 0.607, -0.098, 0.156, -0.1, 0.047, 0.01, 0.347, -0.01, -0.154,
    0.467, 0.107, 0.558, -0.194, -0.089, 0.014, 0.892, -0.132, -0.03, 0.428, 0.099, -0.04, 0.002, 0.116,
    -0.204,
  ],
  [
    0.658, 0.058, -0.343, -0.026, 0.639, 0.066, -0.047, 0.21, 0.196, 0.986, -0.428, 0.158, 0.06, 0.141,
    -0.265, -0.249, -0.105, 1.103, 0.228, -0.04, 0.08, -0.18, 0.445, 0.177, 0.054, 0.243, 0.134, -0.214,
    -0.07, 0.871, -0.068, -0.2, -1.099, 0.202, 0.29, 0.233, -0.001, 0.402, 0.057, -0.053, -0.265, 0.786,
    0.146, 0.172, -0.332, -0.072, -0.056, 0.873, -0.417, -0.171, 0.482, -0.083, 0.18, -0.499, 0.355, -0.176,
    -3.206, -0.449,
  ],
  [
    -0.086, 0.009, -0.065, 0.004, 0.113, 0.621, 0.014, -0.134, 0.085, 0.262, 0.067, -0.084, 0.101, 0.237,
    -0.279, -0.232, -0.075, -0.118, 0.37, 0.005, 0.04, -0.003, 0.068, -0.084, 0.159, -0.162, 0.099, -0.31,
    -0.368, -0.069, 0.565, 0.352, -0.154, -0.267, 0.181, -0.032, 0.254, -0.379, -0.23, -0.131, -0.145, -0.083,
    0.385, 0.239, 0.092, -0.134, 0.276, 0.232, -0.602, -0.373, -0.211, -0.061, -0.273, -0.042, 0.062, -0.193,
    0.262, -0.202,
  ],
  [
    -1.646, -0.095, 0.081, -0.02, 0.022, -0.029, 0.205, -0.152, -0.021, -0.028, 0.052, 0.018, 0.029, -0.038,
    -0.082, 0.079, -0.014, -0.09, -0.131, 0.254, -0.085, 0.106, -0.238, 0.198, -0.068, 0.426, -0.103, 0.028,
    0.049, -0.173, 0.028, 0.201, 0.182, 0.109, -0.365, 0.082, -0.203, 0.258, 0.125, -0.11, -0.092, 0.09,
    -0.071, -0.028, 0.081, -0.464, 0.098, -0.19, 0.243, -0.327, -0.129, -0.102, -0.037, -0.126, -0.094, 0.239,
    -0.71, -0.054,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05721,
  lines: `a:!	H/*2F~
a:#	LF8Fef
a:%	L9[?3a
a:.	QFJGWa
a::	77KFVn
a:;	C>OSSU
a:?	~?,>H(
a:aan	R7R<SU
a:abbiamo	CI>GFi
a:abbuchen	8IHIJh
a:aber	F>VG9h
a:abgeben	WHS:QL
a:abgebucht	3o>FE8
a:ablauf	GK4S:s
a:abo	^L=Gd7
a:abonado	7C[M@]
a:abonnement	M@1d9U
a:about	J>aB?[
a:abzug	yJILK&
a:accept	bKNKGA
a:acces	eL5I@T
a:accè	CaFLV@
a:ach	4?MMOl
a:action	WB?EUQ
a:actual	HMJNDd
a:addebiteremo	F_TNG>
a:addebito	@ZKHAV
a:addres	<Gc@TJ
a:adjustment	@ILLMa
a:advance	YDVB7I
a:af	Ul@QT+
a:affect	?LGNNc
a:afgeschreven	XF;BHT
a:afterward	BE]A6U
a:again	C?F?.l
a:agency	aEcA<3
a:agent	CJcLGJ
a:agre	W>KMIR
a:agree	cNGLFI
a:agreement	NFVC<Z
a:agua	AITE4[
a:ahead	0]IJ>a
a:al	R?BIL_
a:all	@<H98p
a:alla	VC;BD]
a:alle	E5(?oI
a:alleen	9HEF@j
a:allow	IC*H:u
a:along	JH=J[R
a:already	-D,:H~
a:als	%MOaA]
a:also	I@]@NQ
a:altri	S<QK>U
a:altro	SEq<=+
a:alway	_H?L>O
a:am	>CQ>VZ
a:amende	AMKJHc
a:amount	^=>G;O
a:an	Z0TDVG
a:anche	[>UUKB
a:ancora	UGA=<f
a:and	NMUH:_
a:ander	V;Nk;:
a:andere	@IWA^E
a:angabe	RNDD]?
a:anmeldung	AN@JaK
a:anni	::@=4r
a:anno	8@[R1S
a:annual	4E5[ZP
a:annuale	SY8[>H
a:annullato	LK;FEe
a:annulé	>JD^DV
a:annulée	<JBIHe
a:année	=_X<:J
a:another	37mZD@
a:answer	@M>I<k
a:ante	aGa;><
a:anterior	?F:IEl
a:any	J;S8YO
a:anyth	D=PEQb
a:app	X>^YD?
a:appear	ML@JI[
a:appli	@K9J=l
a:applica	@NUD[E
a:application	PLQHc:
a:apply	'Ch@BQ
a:appointment	9MAFQj
a:approv	6?3H:u
a:aprobó	AHCL:k
a:aprè	V:]Q'J
a:aquí	UF<]UA
a:are	D7]GWL
a:arrive	XJ?M9Z
a:art	KKdLE?
a:as	VEO<OQ
a:ascensor	CJFNGc
a:ask	GCYC@Y
a:asked	@@]E<W
a:assessment	:KXMHa
a:así	:[@?>_
a:at	9>IT[T
a:atm	<EHMCl
a:auch	HGM?7b
a:auction	_H9KXB
a:auf	a2NG"Y
a:aus	<7[W>W
a:authority	FLbMKB
a:auto	:HEFXb
a:automatisch	WC9>Ob
a:avant	;@e>NK
a:avanti	DKpFA0
a:avec	C>=FeN
a:avoid	GNaX]8
a:away	:DMQSY
a:años	SQP;7Y
a:b	L7?ATY
a:back	G3M/cN
a:bag	RKTI=T
a:baja	ZBL/3]
a:balanc	hMNNL9
a:balance	D6Y?;b
a:balie	gI@?7O
a:banca	=<XICa
a:band	bJAK/P
a:bank	[@9I+a
a:bar	LB>GUU
a:base	@L[IJN
a:batch	?J?L=o
a:be	T<TFTL
a:beantragen	ZFU9EN
a:because	@SaWJF
a:become	8LZIFQ
a:bedrag	VgEG:?
a:been	@>5C5{
a:beforehand	aM[LK<
a:befristet	CKaI>P
a:begin	B@ZYJG
a:beginn	:DFKeJ
a:beglichen	cH9A@L
a:bei	P:%IZZ
a:beide	PL@IEa
a:beim	0EK[aB
a:being	cQ^A@3
a:beitrag	9UIIKa
a:bekannten	EGLKKa
a:bel	CGAK?l
a:below	bKCF?D
a:ben	MECKCd
a:benedizione	GMHM<h
a:bent	>E[YHA
a:berücksichtigt	5I8?2s
a:bescheid	=IPaL5
a:betaald	aDNI5F
a:betaalt	RFOA5_
a:betal	FBKKaL
a:betalen	VG8R7W
a:betrag	V<<ZXA
a:between	GG0HWa
a:bezahlt	8C[R9d
a:bien	OE:B6h
a:bij	@8"_^L
a:bill	6LVFVa
a:binnen	P8?VOO
a:birthday	CI_M>R
a:bis	QD.CPd
a:bisogno	GLcG?F
a:bitte	N83<Db
a:bleibt	S>BVOO
a:bles	bY=KE>
a:blijven	>FaS8J
a:board	;LDM?l
a:bon	XFBA1e
a:bonu	9I8GGm
a:book	R@S@_B
a:borrow	OL8HF^
a:both	>IaGa=
a:bought	[K>JYM
a:box	=Wg9EN
a:boîte	ZK;B;a
a:branch	CLWL;Z
a:brauchen	>Y>G^F
a:bring	U6F7dA
a:british	:DLGFj
a:broadband	FEaMLB
a:burst	=J?K_L
a:bus	L@_W0I
a:busines	aIELEB
a:but	=F%B5~
a:buy	DCYG<O
a:by	KUZC=T
a:büro	XGV<7U
a:c	)@MF"w
a:c'est	2B3a5g
a:c'è	9GPcPL
a:ca	>IAKEk
a:cachet	@JO^;J
a:cada	7Z4S>f
a:café	JKCHj8
a:cake	[KHJ7Q
a:calai	7KLOIi
a:call	J@48Kh
a:cambia	7Ha<VC
a:came	2H<M@v
a:can	F@ERjA
a:can't	YCTHc7
a:cancel	QX8^[?
a:cancelaremo	jKG<A8
a:cancell	D>E62r
a:cannot	@JkFB=
a:car	3GOWn8
a:card	[]PJ;B
a:cargo	1bFC:b
a:carri	=GaYX8
a:carry	8FkQN=
a:carta	:bXL;A
a:casa	FJ@HdB
a:cash	P<1@/c
a:caso	<=OWd=
a:ce	Z:D1TS
a:cent	EF>a3e
a:centre	4IDLOa
a:cette	OMF?^>
a:chang	<C_;RX
a:change	Q:'GaW
a:channel	@I_GIE
a:chaque	GYFG@a
a:charg	D__Z2=
a:charge	XKVa)H
a:chat	@MIN=g
a:che	OdYI>B
a:check	QU<GQS
a:cheer	:HHKBk
a:chequ	fCBFX8
a:chez	WH8Z5Y
a:chf	1^U<BU
a:chi	?C3;Ta
a:child	4J;Dag
a:chinese	KNAMLd
a:chiusa	EKKJGb
a:chiusi	JMFMDa
a:chp	DKHK=j
a:christma	@D?H9n
a:chèque	d78B?H
a:ci	TLAU5[
a:cinco	FI4JAn
a:city	<KBMBk
a:claim	0BmBTA
a:clas	8IBJQZ
a:classe	;GCF2o
a:clean	]M?NJP
a:clear	NF3IRa
a:client	cJXD7D
a:cliente	@a_@A=
a:clinic	:F5HWY
a:close	]E2D/c
a:club	ND=KmE
a:clubhouse	:LLM_G
a:coach	GF5<TW
a:cobrado	<A=JKp
a:cobraremo	XZ9X>B
a:code	?CQ@Q]
a:coffee	DKKM8i
a:collect	FfTF;I
a:collection	EVW<TT
a:com	IMANKb
a:come	IS[Dd:
a:coming	YEW>j.
a:comme	=YcJJ<
a:community	9JIMFh
a:como	ZTa3.=
a:company	=KBAPf
a:complete	=NBLKa
a:completion	8JYONR
a:compreso	Z;MeI3
a:compri	<@dI>K
a:compte	DaB;0Z
a:con	PAM;aN
a:concern	:NEKGi
a:conexión	6H^JOR
a:consegna	ZHEK>O
a:consultation	EJJNLa
a:contact	4IF?Hi
a:continue	NKaEDB
a:conto	NR6B:_
a:contract	OCka77
a:contrario	<>_Xa/
a:contrat	YCTN>E
a:contrato	>[;XZF
a:contratto	]FMJ>O
a:controle	=FEH:k
a:convocatoria	DJCKe@
a:correo	7KcW81
a:corriente	>H=JAm
a:cost	P=6B6e
a:costa	@@O>]M
a:could	2J?J>u
a:council	AM?J^K
a:count	aH9E[>
a:counter	bL[LD;
a:county	<HNK>e
a:course	@JXNc=
a:court	VH2UOP
a:cover	VRLW1N
a:coverage	KMdA??
a:cr	<?LNIo
a:credit	(<X@?j
a:cros	aMCMGB
a:cross	7MAJEn
a:crown	;JGNEn
a:cuenta	^R2?)J
a:cuota	/U697p
a:current	0IOEAe
a:customer	@LKB:e
a:cut	YG0DVW
a:d	4E1D3x
a:da	BHp32[
a:daar	>BBGBi
a:daarna	S7Y1b:
a:dag	7CU?Va
a:dagen	8I:LFs
a:daily	6K=Jae
a:dal	d83YKH
a:dalla	>6AYWX
a:dalle	KB9EK]
a:damit	?C9=]e
a:dan	o4S6Q9
a:dana	ELJNCe
a:danach	??hYE)
a:dank	8EDJGl
a:danke	J;HIBg
a:dann	]TY;>F
a:dans	Y<CU?Y
a:das	YL0^OH
a:dass	QFN]8K
a:dat	97SU'h
a:date	R?NM<W
a:days	J8GBU_
a:de	_F;8YU
a:dead	WDhKJ7
a:deadline	AG;H=i
a:debit	,qYC8@
a:deductible	7JSED_
a:dei	>Y:EQX
a:del	bSF9*U
a:delet	;K^JKZ
a:deliver	ZJVE^9
a:delivery	SF>H9a
a:della	BB9CRd
a:dem	_C(O-W
a:denn	?L]U<Q
a:deposit	=AWH7d
a:depot	DNJNFc
a:der	V7>[GX
a:dernier	fHJIG>
a:des	I??MWW
a:descuento	;I^IDQ
a:desde	C7UEYN
a:desk	SFaE8H
a:despué	3=_Z_:
a:detail	BINJ=b
a:deuda	LJINGb
a:deurwaarder	[F?F<S
a:deux	4IY6;^
a:deuxième	AIDJDe
a:di	D;K7Bl
a:dicht	GM:MCj
a:did	>J3B?t
a:die	8SJbDU
a:dinner	AEANLf
a:dire	XJV]@:
a:direct	%vWDM6
a:discharg	BNNOHd
a:disdetta	XE_9@H
a:ditta	AM<F<h
a:do	KPHCbJ
a:dochter	RK?L[M
a:doctor	>MTMZK
a:does	UK_D=L
a:don't	V9FYJN
a:donc	0?I:3s
a:done	>BKCMa
a:dont	SDAK@[
a:door	>AF=Xc
a:dopo	;2lZ8?
a:dos	B=G64n
a:dose	MHaEW@
a:dossier	^AYAQ>
a:double	GMGLAb
a:dover	7KLOIi
a:down	=D^H:L
a:dr	aB7G?P
a:drei	?G]4b9
a:drie	?Ha=@a
a:drink	@KEJAc
a:driv	ILaH;L
a:drive	OG[H8Q
a:driver	eI=H:F
a:droit	J@/F:q
a:drop	NX9E<a
a:dry	/DHBAh
a:du	XJIHaA
a:dublin	HMFL-s
a:due	N@DPG[
a:dues	VFBH@V
a:durch	=EX^9H
a:dus	?6<;5v
a:dwarka	DJIMIc
a:dès	CI>I]I
a:délai	QDTA_?
a:día	JQ[:UE
a:días	?UaIHN
a:e	8AaM?[
a:each	mR=FAA
a:early	1IYJUO
a:easter	SM;M9Z
a:een	<<IHaU
a:eerste	cECG]5
a:ein	XaARQ<
a:eine	-A>2]c
a:einer	ELaAHJ
a:einfach	fBaS@0
a:eingegangen	GH7M5l
a:eingeht	dIFX>4
a:eingetroffen	BL8a3h
a:eingezogen	UY;EG@
a:einzureichen	<N:Gj7
a:einzuzahlen	bK@I>D
a:either	SDLC>]
a:el	Y>];>S
a:electricity	CMDMJc
a:elke	QZe8V.
a:elle	1=_PPK
a:else	]IQ-OM
a:emergency	=F>MHn
a:emi	CMKNJb
a:employee	GMCGGc
a:empty	?MeJDM
a:en	S:YFOQ
a:enclos	<GUJJS
a:encore	XH9BEX
a:end	DEac4F
a:ende	CXdAE>
a:endet	XIQB8W
a:ending	3j@CDN
a:ends	+DUPEZ
a:energy	V?GKKY
a:engineer	;IS>YV
a:enjoy	DJ<IAf
a:ensuite	@HaB@K
a:enter	aLAJCG
a:entfällt	5:?EXh
a:entra	>HNJA[
a:entrada	EIAGbD
a:entre	4:.@dJ
a:entrichten	YG<G>Q
a:entro	aIBE4_
a:entry	AM?K@h
a:envelope	PH[DY>
a:er	>SLVFV
a:era	;D<E;n
a:erhalten	OAX=8V
a:erreichbar	GMEHBf
a:error	9I:LEp
a:es	;KbGGN
a:ese	LAG7]R
a:est	27"-^y
a:estimat	MOBOHb
a:está	4?9G>p
a:eur	]-2:KU
a:euro	MY]U6F
a:even	BD:QfL
a:ever	KE;H6e
a:every	Da>EYO
a:everybody	1F[=7j
a:everyone	7JEK@p
a:exam	QK_J>E
a:example	"D9]4w
a:except	JN:MUc
a:exception	oLBI]+
a:expir	=JgH<C
a:expiry	?LJKK_
a:extend	>LiSC;
a:extra	UH@F9c
a:f	FBEBAg
a:fa	SDKGb<
a:factura	d71a,C
a:facturé	<IST^8
a:factuur	?FDL>m
a:fail	ZCIUV;
a:faire	=I97aX
a:fait	:WALFa
a:fall	QCa@;G
a:fancy	4K]J@R
a:fare	aZ0Ea9
a:faute	PK=HaD
a:fecha	;GaR@K
a:fee	FUUZ3R
a:fees	1HVJ<]
a:festivo	EC8C<l
a:file	p9RA0=
a:fin	6VG?YP
a:final	2BcE;Q
a:finale	IMKMHa
a:find	cFEDDG
a:fine	aB@A8P
a:finish	4E5J;x
a:fino	FI>CGk
a:fire	EJ@J?g
a:first	BPP:IZ
a:fish	>J;Fa^
a:five	2Y;[Fa
a:flat	JJ?Kg>
a:fois	BIPJDd
a:folgebeitrag	EN@NIf
a:follow	R@PB2Z
a:food	V@NH^C
a:for	GBCKMa
a:force	EN<N@g
a:forget	aKGM?K
a:form	.DP;eM
a:fort	HHbGBG
a:forward	9H?KCm
a:found	XHOA3T
a:four	)ESR]O
a:foyer	BIAL7j
a:fr	GB3V4n
a:frai	Y@aE^7
a:frau	JG5ANc
a:free	"<K=Op
a:frei	::UBRU
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	HLaDCF
a:from	Q:_<8X
a:full	LPZHc=
a:fully	;MCNKa
a:fund	VCWM@L
a:further	Y?n=:=
a:fällig	r/T<W+
a:für	:*[QMU
a:g	R@/@8f
a:gaat	l)J>IH
a:gal	JNJOFb
a:galette	MHAI;c
a:garanti	]HCS<M
a:gas	M;=E5b
a:gate	KFWB2X
a:gave	EJ:ONi
a:gb	<GUD:W
a:gebucht	9KFLCk
a:gebunden	;EC>O_
a:geen	ZUI-/U
a:gegenstandslo	EMFHCd
a:geht	I?kN]%
a:gekündigt	GCVS>N
a:geld	oD?=E5
a:genehmigt	;E>KGj
a:general	FLBNEh
a:genügt	GJ6hM6
a:gepland	LJKMb@
a:geschlossen	5G0ESc
a:gesloten	:B;G0t
a:gesperrt	NGCI@a
a:get	=?5;Te
a:geven	JD?GXV
a:gewoon	7<eEJH
a:gezahlt	_M9JIP
a:geöffnet	CLCJ?d
a:gift	4H?A:q
a:gilt	@D6d;_
a:giorno	I7OG;d
a:giro	aLMOJA
a:give	:=gK:X
a:given	3GeFPL
a:già	UG^G:E
a:gli	WF<?C]
a:goes	SLHEk7
a:gold	>C[G=P
a:gone	8GU@dH
a:good	DEe?FF
a:got	IB9IUY
a:gracia	W9>EBU
a:grade	=L<GaW
a:grati	5F7A[a
a:grazie	YXAA7P
a:group	HM8MFl
a:grupo	>B?X2_
a:gültig	>LaDAJ
a:gültigkeit	HFdHC=
a:h	-7FJkI
a:ha	2=+C-~
a:haben	/LP7&t
a:habrá	IK>H:m
a:half	RC5=Qa
a:hall	?@0BkE
a:hand	_EJ?3L
a:happen	^>4B6W
a:hard	DL@f;O
a:has	J=::Oi
a:hasta	BDF96l
a:hat	VD-AO^
a:hate	[F_ML9
a:have	kAAGQ@
a:having	TM>ME^
a:hay	-@RO]K
a:hc	>OHOKg
a:he	7JPIDa
a:he's	ON@G^L
a:hear	9Ig?<Q
a:heard	@ITNJY
a:heat	INHMJa
a:hebben	R6CaAV
a:hebt	9A]ETO
a:heeft	^<IT1N
a:hele	CKEM8i
a:hem	@J;AeC
a:hemo	aIDJh0
a:her	dILFS=
a:here	FFIB5f
a:herr	5IAGBl
a:herrn	@LDJLc
a:het	9HKXTO
a:heur	?I>_VC
a:him	8K?LaZ
a:hire	7KJI<h
a:his	bJ4W:O
a:ho	;D_TU<
a:hoeft	VAV8>V
a:hold	GE*9Md
a:holiday	VEJD=R
a:home	U@D?WQ
a:hope	GD7E>h
a:hora	2BU@dC
a:hospital	?MDNaH
a:hour	0GTVaH
a:house	CIFGeI
a:how	aD7BYA
a:hrs	SB,EPZ
a:hs	8DS]]<
a:höhe	5SGZCZ
a:i	a:]G?C
a:i'll	cD-W/S
a:i'm	dB9S7H
a:i've	SL9[AW
a:ich	WA/QB]
a:id	9KYL8a
a:if	bCJ>QH
a:ignore	_J8H@K
a:igual	=b9iE0
a:ihn	9IR2R]
a:ihnen	LUUP#T
a:ihr	;;E8Ud
a:ihre	e<R@8H
a:ihrem	HY7AFV
a:ihren	R@ELDW
a:ihrer	MY[Q8C
a:ik	eDa?J6
a:il	a/NRQL
a:immer	YJcF@=
a:importe	c9CI@H
a:inc	EJGMMd
a:incasso	DY=CVV
a:inclu	_EF]=F
a:includ	MCaG=O
a:inclusive	QFYa2:
a:inkl	A_UH>H
a:instead	W91>QY
a:insur	CJiKJ:
a:insurance	O8RA>W
a:intende	LMbYG6
a:interest	NDdD8I
a:internet	7=FMAp
a:into	KG^UQ@
a:is	H@KNBe
a:isn't	6J^I;]
a:issu	DGgTH>
a:issue	bZCDHA
a:ist	A6EPRa
a:it	;HYFaO
a:it'll	>I@IRe
a:it's	X?H@YM
a:its	_EXL1I
a:iva	R[>GHH
a:j	2HDLDq
a:ja	La9D7P
a:jaar	4MK^9W
a:jahr	1=Rb<L
a:jahre	CFCG=h
a:jan	@NKNLd
a:je	XC3aCV
a:jeudi	LOMN<f
a:jeweil	AKZB3b
a:job	6LWCAk
a:join	=J1IAt
a:jusqu'au	HW@A<_
a:just	OBRB5T
a:k	8F7D:q
a:kan	<DS@4k
a:kann	DDW?QV
a:kanzlei	@MEcEF
a:karte	FV;XQM
a:katja	DIFNl4
a:keep	Z=R96U
a:kein	T>5^:S
a:keine	0>MTCa
a:key	9>RJ_J
a:keys	4KaJ<a
a:kg	DKEJAf
a:kinderen	BKCIIc
a:kindly	IICC7c
a:kitchen	GM?HDd
a:klaar	GJF]<T
a:km	1>CBQ]
a:knee	DLEMGb
a:komen	1BZ._V
a:kommt	9ERXAW
a:konto	XX>??O
a:kort	ZI<BCX
a:kostenlo	:J?[1_
a:kostet	HI9LIh
a:kr	l119+<
a:krijgt	4C6B2v
a:kunnen	=HWWY4
a:kunt	7EW<3e
a:kwh	0=NJ@o
a:kündigen	[DCf86
a:kündigung	?EaUX/
a:kündigungsfrist	LL]>IV
a:kč	a85>.I
a:l	:GXI;X
a:l'anno	5YQ_Q:
a:laatste	5WeW9:
a:label	<MXRa2
a:land	9ICMHk
a:landlord	fGVKC:
a:lane	ENIOHc
a:lang	>I:a8Y
a:las	F2OW_B
a:last	PK.RKc
a:lastschrift	1l@CE@
a:late	bB:GLI
a:later	TaXWS9
a:lease	K?P]BJ
a:leav	QA?d4P
a:leave	ZA3hKA
a:left	%DgCNP
a:lei	?VZVS@
a:les	TN4>iC
a:lesson	6L<V?n
a:let	TJQCaA
a:letter	SDB?4_
a:lettre	DKPa?F
a:letzte	@[C_F<
a:level	EK@N[N
a:library	cHBG9P
a:libro	?C<H<m
a:licence	aH[@=>
a:lieu	GK@BGf
a:life	6CGJBj
a:lift	?JFEJg
a:light	;[<I@^
a:ligne	^IB]==
a:like	C@EJW]
a:limit	aKVMF@
a:lindqvist	BIjLD8
a:line	aHaB6@
a:link	+FH9al
a:lisbon	;D>FcD
a:list	WBbU"G
a:lista	8BdSV=
a:litr	DKKMDg
a:little	]L?M<Q
a:live	XE6I6X
a:lo	@.gEaC
a:loan	<LEMIj
a:local	^GRK@I
a:location	VJ>JER
a:lock	XXbT:/
a:london	AFALh6
a:longer	9Cp1DG
a:look	RGWF2N
a:loopt	IFaW>A
a:los	=VMM>[
a:lose	JJiH:5
a:lost	GDt?/2
a:lot	1J:MHu
a:love	ZJ@KEU
a:lovely	=L>M]W
a:lunch	5@GM<p
a:là	TCMSd:
a:läuft	?IOYBR
a:m	7CGDX_
a:ma	7E_D:W
a:maand	8Ll68D
a:maanden	:?[8Ha
a:maar	AF@I5p
a:made	^E><7V
a:mag	9G7:Cl
a:mail	1^@i>K
a:mailbox	^L>JBQ
a:main	JMDMBe
a:make	eMTDU7
a:maken	kGKKA8
a:mal	:aEHEO
a:man	aK5E4a
a:many	ALDCeE
a:mar	AMLNLb
a:march	aGYLA>
a:mat	ADWE>Y
a:mate	XBQ?ND
a:matter	lK:J@<
a:mattina	@G<Gg>
a:may	VC>3:f
a:me	c;G@5M
a:mean	aJ@KAI
a:mediodía	DGTCi5
a:mee	T5Q;XG
a:meer	23QU1d
a:meet	FOKMbA
a:mehr	FBPR2b
a:melden	>JF<W[
a:member	MGSB;U
a:membership	_?6d=G
a:menu	@K:_<W
a:mes	6UMRBU
a:mese	+XQOHT
a:mesi	9<HT/h
a:messe	JMDN8l
a:met	FDR+Qa
a:meter	NHALBh
a:mi	d>H5OE
a:midi	f=26TI
a:midnight	QFNI<X
a:miete	7;WJGf
a:mijn	F@TXIO
a:mile	>INK@b
a:min	H9@H<i
a:minuit	L@kX;)
a:minut	AKNI.n
a:mir	YGQ?VA
a:miss	aD@KPK
a:mit	M:>ATc
a:mittag	CLDe;B
a:mme	XF@XOC
a:mobile	TFQC@R
a:moet	4HZ>Ca
a:moeten	KMIMGc
a:mois	;PgCHC
a:mon	SJ_]&F
a:monat	U;FY?O
a:monate	8KWBCa
a:monatlich	EYfMM7
a:monday	5K@HDl
a:money	H@OOTR
a:montant	gZ@C>:
a:month	ZLEbHE
a:month's	aJ:HHW
a:more	X:P;ES
a:morn	F>6DT[
a:mortgage	RCaK?F
a:move	/EWS,Y
a:moved	YNMK5[
a:mr	2AJH.u
a:mrs	NL^K?H
a:ms	8C=B9n
a:muss	OBa7a8
a:must	[EY@T@
a:muy	hA?DF=
a:my	aF9D/Z
a:más	a<A9:Z
a:même	YDYMc3
a:möglich	9HY6]M
a:müssen	DGFg8I
a:n	[5=@;T
a:n'a	<J^GFR
a:n'avez	XQ=KGN
a:n'est	7FPCQ^
a:na	5A88^_
a:naar	]9@4OW
a:nach	@9G=+r
a:nacht	@B:E_O
a:nada	XHDc:>
a:name	4IpD,P
a:named	RJUL<P
a:ne	U4UGMM
a:need	F6O8[W
a:neft	DMKNJa
a:nella	GJAHe>
a:netto	fXEJJ4
a:neue	2<PP1b
a:new	MLMV.Z
a:next	C:aEZE
a:ni	>CPX:X
a:nicht	:DZZHN
a:niente	SFRZ;O
a:niet	Q>HQ;a
a:nieuw	?@CH;h
a:nieuwe	Y^Z6V5
a:night	*DLCXZ
a:niks	YA_C;Q
a:nil	)G=H=y
a:nine	:UNHSR
a:no	K2TUAX
a:noch	]>(?aI
a:nog	a=OZ/G
a:noi	8YS?WP
a:non	@2T_DT
a:none	EBc@8E
a:noon	"AH=a_
a:normal	KO^GY>
a:nos	9@]=3Z
a:nostro	JD<B:f
a:not	W?KO=U
a:noth	-1YBHh
a:notice	fDQ=[;
a:nous	a/LSZ>
a:nouveau	>EX>B[
a:november	LK@LMb
a:now	V<?E2a
a:nr	HMINCd
a:nulla	6[WNaI
a:number	W>b@(J
a:nummer	HM_=DI
a:nuovo	BHQJ;^
a:nur	,I,:Bs
a:nächste	3BSU;U
a:o	kTFUA2
a:o'clock	WE=G9V
a:oct	FLLOKa
a:oder	eC/UGA
a:off	GMTO5W
a:offen	d9>E6P
a:offer	NHN:US
a:office	[;QE=S
a:ogni	DJ:L6j
a:ohne	a@T-FR
a:old	*?]AOO
a:om	H8:Xw.
a:on	dSPP9C
a:once	NGR[:O
a:onder	aLJLK@
a:one	?;S;VZ
a:ones	=Z;@V]
a:online	SS?UUL
a:ons	9?8VRW
a:ont	HLBMBd
a:ontvangen	,1R?;l
a:onze	c>7;MK
a:ook	;<M<Ma
a:op	P;/P>l
a:open	c8;LCL
a:option	7K>WBj
a:or	eBXTa"
a:order	KDK5gE
a:ore	,3&Jz:
a:original	;LMKHa
a:ort	?=EMEj
a:other	cGaTE4
a:otherwise	X@V[H8
a:otro	>RScW4
a:ou	aFaa,4
a:our	BAZ@4]
a:out	a?9FcK
a:outside	^J:CV@
a:outstand	2H>JIk
a:ouverte	cC>MGB
a:over	6JO6Ji
a:overdraft	HLDNKa
a:overleaf	QNAK?_
a:overmaken	nIEC4:
a:owe	EGKFEa
a:owner	?H[H;S
a:p	7A'A[a
a:pack	;K=JCl
a:paga	4F0>Rn
a:pagado	R>[FCN
a:pagamenti	C[bK?A
a:pagar	jKB??;
a:pagare	iDBC<<
a:pagata	&CHJIz
a:pagato	M@ZEAN
a:page	U?8F5_
a:pago	B8KECf
a:pagopa	oICFG0
a:paid	IB.KOe
a:pancak	KNIN;h
a:paper	hCID/L
a:par	3PLU@e
a:para	W9I=LY
a:parent	EI;Fl<
a:pari	DIQL@]
a:parish	;KGMWS
a:park	FH6Em;
a:part	%CaPYK
a:parte	]E[JH5
a:pas	W3[FSE
a:pasa	aKFC0a
a:pasaremo	7OER@a
a:pass	P]HV8P
a:passano	GHUF4e
a:passe	V8[HAJ
a:passport	GGAG:g
a:passé	WFSBX?
a:past	DIOJ<^
a:patio	EF>I9k
a:pay	k;,SIE
a:payer	YUA=:Y
a:paying	9NGIRg
a:payment	a0UCWA
a:payroll	FLIMaH
a:payé	7IHMHm
a:paz	WE:]:M
a:pee	AKBLe;
a:penalty	_K>JAK
a:pendiente	bDJNMA
a:penny	bNC]E>
a:pension	;K>@_Z
a:people	JLBYa?
a:per	7OEGIh
a:perché	aDKY2L
a:period	RHED>a
a:periodo	];SSGF
a:permitt	IKNK>_
a:pet	aBXJJ>
a:petrol	]J^MC?
a:phone	J:aXI9
a:photo	MF^J<K
a:piano	CM@G_O
a:pick	9L_Y9A
a:pin	VK@LJa
a:pipe	=I>K^N
a:pièce	?M:>eK
a:più	SA1]3W
a:plac	KLaH[@
a:place	eF9BTJ
a:plann	<G@LdI
a:play	<HeGa:
a:plaza	Q=4A0m
a:plazo	Q5aC6O
a:please	b?G9a:
a:plot	EHCL?g
a:pls	s>?=U+
a:plus	f<HW=D
a:pm	3>>N][
a:podremo	<GM:cG
a:poi	U9XUMB
a:point	=LQHDb
a:policy	AGa[]9
a:polizza	VI=P@^
a:pop	[^GK@D
a:por	H0RO1g
a:porque	BKPOa;
a:port	DL@L>i
a:porta	>IVEo-
a:portal	AI8J^R
a:post	B?JMT[
a:poste	BNUZA<
a:posto	CJ>JWT
a:pour	IQ0XPZ
a:pranzo	DG@F>i
a:prei	BIOB?]
a:premium	K9FATa
a:present	[?EG>S
a:presso	]E9@TH
a:prezzo	>YF>VV
a:pric	EK5FAj
a:price	1V[@KQ
a:prij	RIV77^
a:prima	^AP6CM
a:print	;FaR/U
a:prix	:IJRPV
a:prize	aI?K?O
a:pro	EKB[;a
a:prochain	_?2L;f
a:property	WDcJA@
a:prorroga	MMeIN>
a:prosegue	AHda?:
a:protection	@>8BBp
a:provid	5FTIUS
a:préavi	JIcBDC
a:prélèvement	=^8DHT
a:présente	ELFLLd
a:prórroga	@YaFEB
a:pt	IIAb?H
a:public	hGWJA6
a:puis	IEWB?V
a:pump	7L9ICl
a:purch	?LMOOb
a:purchase	1[FKBa
a:put	UTS7KJ
a:può	WKL<4a
a:póliza	bCRHAI
a:quai	JMEL?e
a:quarter	=NQMAb
a:que	YCJ/ZR
a:queda	S@N:D_
a:quel	OKj6F8
a:quello	HIg??A
a:questrade	DIKMMa
a:qui	T@5T6Z
a:quien	?J>F9l
a:quindi	7CLAAe
a:quoi	THJDd9
a:quot	dNMMFG
a:quote	DK@MEe
a:r	K]XA9G
a:rain	AJ?K;h
a:rata	UN;UBO
a:rate	[?aE<J
a:rather	]GYQ6H
a:re	U?NJCS
a:reach	.IlG6N
a:read	JH=EKf
a:ready	bIAODG
a:reason	GLMHaE
a:recargo	W;:A?T
a:receipt	GE3FaN
a:receiv	%B>IA~
a:receive	9G^DAL
a:reception	GKLJ<a
a:rechnen	[EACR;
a:rechnung	aL^D;B
a:recibo	?T8TCX
a:reconduit	>GU_?F
a:record	GI?JBi
a:refund	?HK;^W
a:reg	ZLCG>U
a:register	:BZ@[L
a:rehearsal	=FFL>j
a:rejeté	B9GMKi
a:reken	JaA=<U
a:releas	ZJ9JCY
a:release	]H?GBP
a:remain	g>:[9?
a:remov	EN_I?F
a:renew	+N_aMD
a:renewal	QTPg49
a:rental	JIDMMa
a:renueva	:FXT>R
a:reopen	7NLMEn
a:repair	>LKHCa
a:replace	?LSOM^
a:report	QH^F3P
a:request	AH8KFm
a:requir	;F<IbJ
a:requirement	:OANIj
a:rest	oY7?d"
a:resta	?[:g6<
a:reste	7Y<C=e
a:result	^DQE3L
a:retail	HMJNIa
a:return	F<N=Cb
a:review	XKGL?R
a:reçu	:GRHQa
a:rien	:WgX4B
a:right	QC^:NC
a:ring	KE<:+t
a:rinnovata	CM;cBX
a:rinnovo	LJADHd
a:risulta	JGAJId
a:road	JJLK:b
a:room	7C7EjD
a:rosenmontag	FJ>Kf@
a:route	CG7aj4
a:rs	hB0C5I
a:rt	EJJNKa
a:run	GKBLi;
a:runs	@Ka:c<
a:régler	jMIJ<;
a:réglée	0DALHt
a:résiliation	IZU@HK
a:résilié	_FO;FM
a:s	J[WD-Q
a:s'il	aKCHM@
a:sa	RG8B7h
a:said	0@8F4~
a:saint	@JCM<h
a:salary	7D?IYd
a:saldo	AJ:SBg
a:sale	PFLI,a
a:salida	AIJHaC
a:salle	6?4DgH
a:salvo	@FaP<J
a:same	BXUC>W
a:san	:E:GEd
a:sans	D<@<Td
a:saranno	>GB?@h
a:sarà	a8W;T=
a:sat	=LAF5k
a:saturday	;L:JYY
a:sauf	EHc:GE
a:save	9G8G;j
a:says	WJ<HBa
a:scadenza	LLDIHa
a:schautag	CKENHa
a:scheme	HNFaB?
a:schon	9F@D;n
a:school	GBG?t4
a:schreiben	^G[NH9
a:schriftlich	<G1[f,
a:schrijven	,s5Y4;
a:sdd	BcIJ;B
a:se	EHY@NU
a:season	;L9YDh
a:seat	XE46_H
a:sec	EKILIa
a:sech	BHL;Ba
a:second	B>=E=h
a:seconda	OX?JGV
a:security	JOeJY8
a:segunda	[IFI^=
a:sei	KLXH^@
a:sein	Z;:a^3
a:seis	9=PZ>X
a:selbst	AZ?>cK
a:sell	_N]IH6
a:semana	C?=AVb
a:sempre	DWaI@C
a:sender	JH=HYS
a:sent	GF5AUb
a:senza	WCVR.M
a:sera	cP_LE0
a:seront	J;K_AR
a:serv	AJ[La:
a:servic	=HaJHO
a:service	;BeAOJ
a:set	XIMA?[
a:settimane	=ATGUQ
a:settl	1D@J<p
a:seul	?IaBJN
a:sgd	]J;M>J
a:shall	ZE]5X4
a:sharp	IL=L9l
a:she	cHVB5B
a:sho	FLJLDa
a:shop	^EdHV.
a:short	8K:I[_
a:should	GDPF@_
a:shout	;MTK<a
a:show	3@1=Qt
a:shown	RI;KC]
a:shut	IH[K8K
a:si	E8NVJW
a:siamo	AD?F7o
a:sich	BCWL<X
a:side	ZK;I<V
a:sie	6OW[CN
a:sig	?KJOMe
a:sign	NEV=PN
a:signature	BC5D^_
a:siguiente	41]==]
a:silver	:JXH<Q
a:sin	<4H)Yc
a:since	O<ZFNL
a:sind	6BVWJW
a:sinon	NC6ZQK
a:sister	CI:ICj
a:sit	eGAJBH
a:site	6YTEUN
a:six	:H]JPU
a:skonto	fIBJDB
a:slip	^HOD>N
a:slot	JKa6AX
a:sluiten	aC=Fa=
a:small	NJ?KCa
a:sms	YI>A[F
a:sneek	AFANEk
a:so	HI<:^^
a:sofa	NL@JaL
a:soir	9CaPW6
a:sola	EJkKI:
a:sold	TLIFc7
a:solde	aEGKZB
a:solicitor	lKFMJ4
a:solo	):Z4Ld
a:some	>K>IEh
a:somebody	SLT?d0
a:someone	OKA?_K
a:somme	^VC<[<
a:son	,G4=fh
a:sono	XCXU7A
a:sonst	;D7[[P
a:sont	PF7V_G
a:soon	;J?I?h
a:sorry	IH;H@e
a:sort	UGPG5T
a:sospesa	]ADE?R
a:space	>MHMaV
a:spese	fGAE@D
a:sport	?J]Ef7
a:spring	2WED:e
a:spätesten	NOaGN@
a:st	]HBJ9P
a:staan	O@EEH[
a:staat	fA09a;
a:staff	=L=L>p
a:stamp	SI;HSW
a:stand	i;SU,=
a:standard	@GaF9L
a:start	XDJC"^
a:stat	?NaKZ@
a:state	7M<KEk
a:statement	EH9IDj
a:station	_KPE8O
a:statt	<<6BEo
a:statu	<EUH8Z
a:stay	MPg5R=
a:stehen	CMDLEa
a:steht	>GDJCh
a:stilzwijgend	DHnFE2
a:stock	;K?F?m
a:stopp	9?EBa_
a:stopt	YE:d>A
a:storage	XETL?I
a:store	V?ZC^?
a:storniert	=KJLFf
a:straight	KK7IJk
a:straße	:C;E<n
a:street	=J5I=o
a:strom	WB@CAV
a:stroom	f=KCAF
a:student	QG=K?g
a:studiedag	EKEJ8j
a:studio	>G9J=m
a:su	-P?EhR
a:sua	;?0CZ^
a:subject	>K5KBn
a:subscription	FaaCG@
a:suit	lDAA8>
a:suite	BYD[=T
a:suivant	@VBLCa
a:sul	P@4CKa
a:sulla	CaHB2S
a:sum	k92G=>
a:suministro	eIBEAC
a:sun	AMAL=l
a:sunday	LIAK:b
a:sur	A_74SV
a:sure	aPJNDB
a:t	Q?,D2g
a:tag	aC>Y6G
a:tage	;G=I<s
a:tagen	:DDKHh
a:taken	G/6KWd
a:tap	]LFM=V
a:tard	_<L^@;
a:tarde	e=;?6N
a:tarjeta	Oh1;QA
a:tax	FPH@@a
a:te	KR7[UJ
a:tea	XG:H:[
a:team	8HFK@g
a:tell	9EFaOX
a:teléfono	;H[Q4L
a:ten	VA=DVP
a:tenancy	2L=JHo
a:tendrá	:IAGXa
a:tenzij	[HU?AG
a:termina	@d.HKJ
a:terminant	HS?LJV
a:termine	QBZ88P
a:terug	2EYVXU
a:text	:GWGFZ
a:th	b7JK>K
a:thank	PAFF<^
a:that	TEbRS8
a:that's	b>HWGD
a:the	bBMLKL
a:their	]FOV+J
a:theke	kH?DG5
a:them	MCQ4F]
a:then	]Ek?H1
a:there's	?>3XWa
a:thereafter	M]^KE>
a:they're	5JVHC]
a:third	?LCNJh
a:this	K3OH0a
a:three	0<J8Ua
a:through	3a"E7z
a:thru	IJ:MGj
a:thursday	SKDJ0g
a:ti	CX<B=^
a:ticket	GBH<Of
a:tiene	A?K@UZ
a:tijd	XFaDM;
a:till	%FJXkC
a:time	OD^?KL
a:to	MC@MRa
a:today	9E<MAm
a:todo	-cHZ;H
a:together	?dFLDN
a:told	SH9C;^
a:ton	UFUY=C
a:too	?MFGV_
a:top	[7YF9N
a:tot	<B%XCo
a:total	J<GD:]
a:toujour	<JDLKi
a:tout	C>N>Dc
a:trae	<D?Gh?
a:train	>F<@Ug
a:transfer	AIHKCg
a:travel	>M5KaL
a:tre	7AI=X[
a:troi	9OTB?f
a:tu	AgS76G
a:tua	8BQHDf
a:turn	2O:a8e
a:tussen	;@5CXW
a:tutto	RYX?TA
a:twee	S@L=QT
a:tweede	aXAH8M
a:twelve	<IM^@V
a:two	(<H;Y]
a:type	KNGOKa
a:u	:-[BIf
a:uhr	33EMqA
a:uiterlijk	XG[E6S
a:um	5?BHQa
a:un	"EX@>i
a:una	G4>=Pf
a:unas	JIILGa
a:und	ZBaI>L
a:under	TE]@2M
a:une	HWN4Fa
a:unles	aF{5F#
a:unpaid	LT@KGV
a:uns	G<.TaZ
a:unser	aJ@FAQ
a:unserem	hBU>A8
a:unserer	>N?C[a
a:unten	_[HG?;
a:unterricht	DLAF:j
a:untersuchung	=HNLKe
a:until	[E-SR[
a:up	]9A:JY
a:upi	+S]H?X
a:upstair	FMHL7h
a:us	IVZN<N
a:use	OU.GTc
a:used	BI^F4U
a:using	S>2FfI
a:usted	3?XA9a
a:utc	DKIL<_
a:uur	(50DxB
a:uw	LSA9ZR
a:v	=DBI5t
a:va	[=O8EP
a:valable	II;LGi
a:vale	>?P[/a
a:valid	=JGIFa
a:valt	TCdG<8
a:van	fZHD=F
a:vanaf	TC?DMW
a:vanzelf	CcmII-
a:variable	8HdJJC
a:vast	WGCY,a
a:vat	1:lA@8
a:vehicle	aHNG=Q
a:vereinsheim	XB?DML
a:vereinskonto	lK??B;
a:verkauf	@HFMCe
a:verlengd	=?XR9S
a:verlengen	@J_D];
a:verlängern	CLK^S7
a:verlängert	ACQP=Z
a:verlängerung	AIaY7?
a:vermeld	dKHKI>
a:verrà	jALAW2
a:versement	+E<@s:
a:verser	fZGF1F
a:verso	SF=Hg8
a:vertrag	VH6aBX
a:very	bI?I<S
a:vez	>a;H?X
a:vier	;EJEaP
a:vieren	?@5DeI
a:view	PH@L?[
a:virement	O9;B=a
a:visa	*_.F7c
a:visit	5KYJWK
a:voi	6L9aQO
a:void	JG,=>p
a:voldaan	E?EC9f
a:vollständig	6IDH@o
a:vom	N^@FLF
a:von	Na@>GQ
a:voor	BNL'Hb
a:vor	%OM[C]
a:vorbei	4DfDPE
a:vorher	6Ek3Z3
a:vorliegen	FF4^NS
a:vormittag	BNKOMa
a:vos	a9FHDO
a:votre	^V"PXF
a:vous	cWa7I;
a:w	AHTF;^
a:wait	bJUC4A
a:walk	4GUKcN
a:wall	BFDL@f
a:want	RE/ZG_
a:war	4S9G7n
a:warden	BKcGAE
a:warm	DLCCh=
a:was	;?FB4v
a:wasn't	@NGOJf
a:water	;CNE.o
a:way	VL9L<a
a:we'd	VESI;P
a:we'll	P^R=LH
a:we're	Y?6I<X
a:we've	5DKDWb
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TOI)a
a:weekly	:IVIKU
a:weer	;7aT5b
a:weg	R@a?)R
a:wegen	SK<E3h
a:weggooien	FICKFb
a:weil	AaT_A8
a:weiter	7BaV5L
a:weitere	WS?O9S
a:weken	@C@ELk
a:wel	BBBKBi
a:welcome	AE/Fb]
a:well	QH9I8e
a:wenn	?HXKAY
a:went	@HBNEj
a:werden	04NDaV
a:were	:G4H=x
a:werken	EHBM8l
a:werkstatt	@M?HYa
a:weten	:HUC_H
a:what	0Cf?GW
a:whatever	<HaK_7
a:when	a;h?,?
a:where	>M]@]B
a:whether	LI-+sE
a:whichever	6GTD4d
a:while	=J<J@s
a:white	<LC@^a
a:who	nH/EK>
a:whole	eE>GBE
a:wie	@D^AVH
a:wieder	Q]KR%Q
a:wij	LTH5WS
a:wil	YHb?>>
a:will	VIaFGB
a:wilt	EK>aKR
a:wim	KMB]=U
a:window	mN:F4F
a:wir	EG5aTV
a:wird	K5SHBX
a:wish	2JKTQW
a:with	2QO;[b
a:withdrawal	1BILAt
a:withdrawn	aJLKEF
a:within	6K1JQs
a:without	RYV5Z?
a:wochen	>HiA;I
a:won't	D:Qj?G
a:worden	9@MGCe
a:wordt	S+_YT;
a:work	*IV?S^
a:worth	9FLL=k
a:would	pENG@7
a:wrist	EN>M^O
a:write	/Ea64b
a:x	CA::Jr
a:y	GKeNAH
a:ya	1XFa.Z
a:year	G8aY8M
a:year's	UKUZ@A
a:yearly	;aBAe<
a:yet	jIJK?<
a:you'd	PET<WK
a:you'll	>>kA]<
a:you're	C[<_FU
a:you've	Z@G:BS
a:zaal	BI?Eo2
a:zahlen	;]AAH^
a:ze	:HU9WK
a:zeggen	eI>XDA
a:zeit	RF0T3d
a:zelf	5Z<FKf
a:zijn	W7<RNP
a:zit	EDWa:D
a:zonder	;DhEEB
a:zu	[S7HSJ
a:zum	OC.Z,l
a:zur	EC6ZXK
a:zurück	+F4KkR
a:zurückgegeben	BAJNGg
a:zusammen	:DMNOa
a:zwei	L?M59a
a:zweite	CM?[e9
a:zwischen	7A3@^M
a:zł	e55:,C
a:{x}	GH"KV~
a:¤	aPFH9]
a:º	6=dDLH
a:ça	aFYH@9
a:è	>F@1<}
a:échéance	>BGNJf
a:été	8:LFEl
a:être	MDMa0E
a:über	9KSFK_
a:überweisen	nZB@<0
a:überwiesen	@<BKKi
a:übrigen	;@7DRa
a:⏎	g3S39J
aa:! !	4B9JOm
aa:# #	QA:EG_
aa:# %	N7]@.U
aa:# .	7J3TmM
aa:# :	"=OIoT
aa:# ;	WF>LYF
aa:# a	;;S=fG
aa:# ab	9fDJa;
aa:# af	?fBAF>
aa:# al	IZ:Jg8
aa:# alle	ME;HPW
aa:# am	*>S@aS
aa:# and	L@-Y[K
aa:# anni	>>ID<i
aa:# at	7K>I]O
aa:# b	OI5K6f
aa:# betaald	3MKONn
aa:# bezahlt	6KLMMj
aa:# bis	bB7=WF
aa:# by	Zc:FY3
aa:# c	9EQK@a
aa:# cr	<?MNIn
aa:# days	O9BC2k
aa:# de	T^4U8R
aa:# dr	WJIL=X
aa:# due	OLFL<[
aa:# dwarka	EKJMKa
aa:# e	HD4Y^H
aa:# each	l@aKA+
aa:# en	7@8BZU
aa:# eur	Z43<@Y
aa:# euro	R[N2JK
aa:# f	:GVHQQ
aa:# for	f=.Af4
aa:# from	aH4@8[
aa:# gal	JNJOFb
aa:# gb	<GUD:W
aa:# goes	=cEFU@
aa:# h	(7DKqD
aa:# heur	?I>_VC
aa:# hora	;J^EVA
aa:# hour	<LT]BJ
aa:# hrs	EB,FRa
aa:# hs	9EV]^7
aa:# in	a:,Bh5
aa:# is	EB6EOi
aa:# katja	DIFNl4
aa:# kg	ELEJFc
aa:# km	8CKESV
aa:# kr	c:6A7E
aa:# kwh	9I-LA~
aa:# kč	a85>.I
aa:# l	@J?LGj
aa:# litr	HLMNEc
aa:# m	AHEL7m
aa:# maanden	HGCJAd
aa:# min	8HBL@p
aa:# monate	ECQ>TY
aa:# month	RBBQ:a
aa:# more	eFDNJ@
aa:# no	EOLMf>
aa:# noon	JNTN;X
aa:# of	V@8H;[
aa:# off	MH>KCb
aa:# on	]P0LEJ
aa:# open	oFHJ@4
aa:# or	=KZYCZ
aa:# p	8E0EaP
aa:# pagata	+GJKJt
aa:# paid	.HJLIu
aa:# per	M6a>aE
aa:# plus	^W=GL?
aa:# pm	4>?N^X
aa:# receiv	0GLMHp
aa:# service	>LZNKL
aa:# sho	FLJLDa
aa:# tage	<J>I>p
aa:# te	=HHIEl
aa:# till	/I6JgK
aa:# to	5U%LEm
aa:# tot	>E?RCb
aa:# total	AKNNNd
aa:# u	G;#ShB
aa:# uhr	54GNlD
aa:# und	7A3@^M
aa:# utc	DKIL<_
aa:# uur	"52EsG
aa:# van	92ELAv
aa:# vat	4:rBB/
aa:# will	^?0W[E
aa:# with	6I6LYX
aa:# x	BIGNAh
aa:# y	GH:H^G
aa:# year	:C[;2T
aa:# you	9JVLIZ
aa:# zł	e55:,C
aa:# {x}	MX8F:T
aa:# ¤	ZJ@F8[
aa:# ⏎	_R6C5S
aa:% #	5G?NJl
aa:% .	K@ZE?N
aa:% de	aE?IAN
aa:% skonto	hHBJD@
aa:. #	VO>@FV
aa:. after	]MaLE8
aa:. ask	7JLJ;e
aa:. if	DMUL;[
aa:. m	FI6IbJ
aa:. no	P>OA4^
aa:. please	=JaJZH
aa:. thank	dFCNLC
aa:. this	fGCLJ>
aa:. you	N@E<,e
aa:. your	G>NC7a
aa:. ¤	]<AO2Q
aa:: #	?9KGaY
aa:: de	JOCN=j
aa:: no	VK?F:T
aa:: une	?I5B9n
aa:: {x}	XY9CZD
aa:: ¤	caOP.6
aa:; #	SJTL8Q
aa:; after	HKOVZ7
aa:; de	AB6d=X
aa:; from	LLFG<^
aa:; if	JZ[A7S
aa:; in	8?SUXK
aa:; no	<E7C>p
aa:; otherwise	XLS]77
aa:; si	RIXb;4
aa:; we	XJ1@Jc
aa:; we'll	4LUK;d
aa:; your	MG?HDY
aa:a #	;7,CcS
aa:a day	bMRI_1
aa:a free	>K>@?j
aa:a further	RHjLO4
aa:a la	WHSZV4
aa:a las	O4W_V;
aa:a m	:HbGLH
aa:a month	bCJURB
aa:a new	CDlC5@
aa:a penalty	aONOEB
aa:a week	7D:E<u
aa:a year	YJ]UC6
aa:a {x}	">)G<~
aa:a ¤	DY=UBZ
aa:a été	B=?HHn
aa:aan de	iH?A.T
aa:ab #	B;2;?l
aa:ab .	ZH_SW/
aa:ab und	@a?IJX
aa:abgebucht .	7mFMG5
aa:ablauf {x}	LLDJ=h
aa:about #	FL<M[N
aa:account #	cJNNK?
aa:account .	?H[IaG
aa:account is	<aFLIP
aa:ach deposit	:HNNOe
aa:af .	]TN9HH
aa:af van	9bIIKD
aa:afgeschreven .	a2HMIK
aa:after #	JG8FHa
aa:after that	LFYWR?
aa:after which	LIYA3T
aa:again .	3G2I;w
aa:again on	HLNOKa
aa:agre .	Y?BNMP
aa:ahead .	9=VKGh
aa:ahead of	DNKOJb
aa:al {x}	+D"I2~
aa:all day	@M;MDj
aa:alle #	+9:>~*
aa:alle ore	BJ0BEj
aa:allow .	GM@ODc
aa:altri #	[I]UE;
aa:altrimenti il	KLAGd8
aa:alway .	eIDM@?
aa:am #	YH<JTM
aa:am .	,F+HcN
aa:am at	KODOKc
aa:am to	HL>L/w
aa:am {x}	_ZN<)M
aa:amount ¤	>GNNOc
aa:an .	3B0XaY
aa:an dem	UKB^E?
aa:an den	<K>DaN
aa:an der	jH8?I6
aa:and #	MC2GYS
aa:and a	2FPHQY
aa:and again	DJENGc
aa:and are	?KWMEb
aa:and between	KMCMMa
aa:and bring	_IaLS1
aa:and come	DK@NJe
aa:and ending	IM9ONh
aa:and ends	LM7NIl
aa:and get	0G8E:t
aa:and i'll	bG-X6I
aa:and no	SIk]>1
aa:and not	^NaID2
aa:and noth	UH]D;C
aa:and open	DOJOOa
aa:and our	6K:MEq
aa:and pay	EJCT6e
aa:and renew	@aXCMJ
aa:and reopen	@NLNFf
aa:and so	dcWMD.
aa:and that	CLKLHa
aa:and the	[8aA"M
aa:and then	FWdF[4
aa:and there's	PK8[aC
aa:and we	M@NW-]
aa:and we'll	N-+MNi
aa:and we've	>L<NHk
aa:and will	.GWE8a
aa:and you'll	9HZ?aG
aa:and your	aIT0=M
aa:and {x}	TP5J1i
aa:and ¤	bV9KLB
aa:anno .	FBIG?a
aa:another year	AMcTT6
aa:any time	9L>MZT
aa:app .	aLCIU8
aa:apply for	;NbMIL
aa:approv .	@OEOJc
aa:are coming	CNBDbG
aa:are not	9N3HKo
aa:art .	KLeMG=
aa:as alway	XI@N>Y
aa:as it	@NfKF>
aa:as its	aJgGH7
aa:as usual	T^7J?J
aa:as you	>=/;Jx
aa:así que	=B>KCo
aa:at #	,=WHhB
aa:at noon	8J8F_Z
aa:at the	R@RERM
aa:at ¤	-<MWE_
aa:au plus	_<M^C8
aa:au soir	9CaPW5
aa:au {x}	GH"K=~
aa:auf #	IKCNKd
aa:auf das	dH7>8S
aa:auf dem	j>25=E
aa:auf ihr	4@BJIn
aa:auf ihrem	.FFGEr
aa:auf unserem	mEC@D5
aa:aus .	G:X8FX
aa:aus dem	GKFNHe
aa:aus und	LKfJK<
aa:avant le	UIbK<C
aa:avoid a	UI?DFU
aa:away .	>GXBMZ
aa:año .	FFgZM3
aa:b .	a<:FQD
aa:back .	/A9<ed
aa:back on	dF=C9J
aa:back to	YBHBe9
aa:balanc payment	hMNNL9
aa:balance #	6IEKJj
aa:balance ¤	2CFLNp
aa:bank transfer	ELMMFa
aa:be cancell	qLE@I2
aa:be charg	/fPV=:
aa:be cut	aNKNL=
aa:be offer	LM_=S=
aa:be paid	@KCJ]Q
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:PXX
aa:be the	SLWaF5
aa:be ¤	6@BMMp
aa:beantragen .	:IR?Ha
aa:because of	5H5I@u
aa:because the	XDiCP2
aa:because you	<EKHLg
aa:bedarf .	INhJL;
aa:before then	YIaK?A
aa:before you	OJ]Ia6
aa:before {x}	UN>NEa
aa:beglichen .	:KDHGk
aa:bei der	aH=T^-
aa:bei uns	UC4ZQJ
aa:beitrag von	EGLKKa
aa:bent u	BJhAA;
aa:berücksichtigt .	5J:B5q
aa:betaald .	fNBCL=
aa:between #	MB-F]N
aa:bezahlt .	:IeJBR
aa:bij ons	AD7NOa
aa:bij u	DI@IDf
aa:bill ¤	:DLGFj
aa:binnen is	]GH[V2
aa:binnen zijn	ND=RLS
aa:bis #	cC6=]?
aa:bis zum	HMBMJf
aa:bis {x}	IE7DJp
aa:bisogno di	HL_H?J
aa:bleibt die	GFEKFa
aa:book .	RE;KAW
aa:both days	FNeL^5
aa:bring a	=IJ@i8
aa:bring it	VL?MXI
aa:bring the	_I>KQ@
aa:bring your	PC>H>[
aa:british gas	:DLGFj
aa:brought forward	ALLMKa
aa:busines check	?MNOO]
aa:but your	>L@NJh
aa:by a	?MDKWW
aa:by and	KM@MLc
aa:by bank	?MOOId
aa:by direct	4eaJI8
aa:by phone	QKYQ;M
aa:by the	(IEG6w
aa:by then	uJMLC)
aa:by your	=JEMLi
aa:by {x}	SAMG%b
aa:c #	ALHNJf
aa:c .	;HINBd
aa:can be	7KOE[V
aa:can have	GOF@bP
aa:can you	3IGLaU
aa:can't come	DM6Dag
aa:cancel .	BH>bPH
aa:cancell .	aH>;9Z
aa:card .	7FUOaA
aa:card on	XMaMN;
aa:card payment	;=FGGf
aa:card will	EaTHF@
aa:carry on	BJYTV>
aa:cash or	hMKLB=
aa:cash to	WI=HCN
aa:caso contrario	H@VUY>
aa:chang .	MI==_U
aa:charge .	a@@c;4
aa:charge your	V;AVHQ
aa:check #	6GHMEo
aa:check ¤	=MNNN_
aa:cheque #	=LINJh
aa:chf #	2_O?DV
aa:child .	6NHMab
aa:chinese new	KNAMLd
aa:clinic #	@G@JXN
aa:clos .	UI]F_3
aa:collect ¤	acJNI5
aa:come .	RN>CVT
aa:come and	>KdK6N
aa:come first	<KRLQV
aa:come off	]SVIH7
aa:come to	'E_J=U
aa:comme vous	@XaKKE
aa:como muy	hA?DF=
aa:con #	KW^I7F
aa:con el	KH]IP?
aa:con la	<FaJT>
aa:con un	EEGT<]
aa:cost ¤	9C<LGs
aa:costa #	EAYG?X
aa:credit #	<CELJi
aa:cuenta de	aEIJBH
aa:cut off	YN>NLZ
aa:d #	AKCLFc
aa:dag .	9HABa[
aa:dal {x}	YJ8HWR
aa:dalle #	KB:ELa
aa:das konto	YNIH@R
aa:date .	UJ:JFU
aa:date :	EMBNIf
aa:date due	BOOONa
aa:day .	VCJ</]
aa:day of	5^TKCS
aa:days .	ZL@KBO
aa:de #	,a7L_U
aa:de baja	aFH:8T
aa:de balie	fJA?7P
aa:de bus	SEZY3I
aa:de la	[2KRFO
aa:de laatste	=[aHA9
aa:de quoi	QNCHa9
aa:de siempre	[ECXa4
aa:de stroom	aELEGJ
aa:de su	BL>CYZ
aa:de visa	DECMBh
aa:debit .	JGbMJB
aa:del {x}	RK3HAk
aa:dem konto	f?::BE
aa:dem sie	?KC_FO
aa:dem uns	EGLKKa
aa:den betrag	aALFCJ
aa:deposit ¤	:HNNOe
aa:der letzte	@[C_F<
aa:der theke	kJ@D3;
aa:di #	IB=MHi
aa:did not	EN<GFi
aa:direct debit	/k[F>8
aa:do not	Q]>GXJ
aa:do noth	;K7K:m
aa:do {x}	JKNNEc
aa:does not	;OeNNQ
aa:door .	;DG9fQ
aa:door open	?NENFe
aa:dr .	?LFM=i
aa:drei monate	KMe>KB
aa:dublin #	HMGM-r
aa:due :	BOOONa
aa:due date	TH@HCV
aa:due {x}	QK?K:]
aa:dès #	DI?JaF
aa:e il	=BUG9a
aa:e non	;BTW8R
aa:e poi	HJaKAK
aa:e si	FEI@5g
aa:each month	hSINN0
aa:een jaar	;6D^1a
aa:een nieuw	JJGL@a
aa:effective date	KL8MNj
aa:ein .	Nd/:a4
aa:einer kündigung	INhJL;
aa:eingegangen .	1J>J>s
aa:eingeht .	dIFX>4
aa:eingezogen .	WU;EGD
aa:einzureichen .	=O?Hh9
aa:el suministro	bKDHEB
aa:el {x}	aM@QKJ
aa:else can	JOG@cJ
aa:en #	XR8@MO
aa:en daarna	EFhIKB
aa:en dan	YLcA3B
aa:en de	XIAC?W
aa:en een	INEMDg
aa:en el	,<ZFUT
aa:en la	PU*8dH
aa:en ligne	^KC]@9
aa:en met	HJ3K>r
aa:en su	8V?E^R
aa:en wordt	BCl<:A
aa:en {x}	ZO<B#c
aa:en ¤	iGKDM?
aa:end of	HKfZ?4
aa:ends .	4HPT>W
aa:ends on	LM7MJk
aa:entre las	GH:H^G
aa:erhalten .	KK?@Kf
aa:erhalten sie	KNbNJ?
aa:es einer	INhJL;
aa:et #	?CCIQW
aa:et la	@EaHAT
aa:et le	OaFEV?
aa:et on	SMJa9A
aa:eur #	U7?A[M
aa:eur fällig	kGMLB2
aa:euro #	FJINId
aa:euro .	]ZS>8B
aa:even if	UN?La=
aa:f #	MJ<J9k
aa:fail which	RIWWY"
aa:fall away	3IaKER
aa:faute de	QNCHa9
aa:fee .	CMIJ@a
aa:fee is	KN@UJ[
aa:festivo .	HE?GAe
aa:fin de	7ZPBXJ
aa:follow .	aK?KEO
aa:for #	QFVSa<
aa:for a	?EcIIS
aa:for another	;AST8Y
aa:for chinese	KNAMLd
aa:for christma	OL;LFd
aa:for good	>IOKFX
aa:for the	P2NaPM
aa:for you	OG[aX1
aa:for your	OY8D5a
aa:for {x}	DNJOaH
aa:for ¤	]U#Ra3
aa:forward #	<HJKHg
aa:fr .	OC=K@g
aa:free .	7H7@_Y
aa:friday {x}	JLIMFd
aa:from #	&D-Ha]
aa:from the	F1fF=P
aa:from then	IKPG<V
aa:from your	7?MEDa
aa:from {x}	@KXNKS
aa:from ¤	:D5IEq
aa:fällig .	v7]G3%
aa:für #	JA7QKe
aa:garanti seront	dMFSE:
aa:gas bill	:DLGFj
aa:gebunden .	;EC>O_
aa:geht es	BKd=P8
aa:genehmigt .	<G@KHh
aa:geschlossen .	<I7H5q
aa:get a	6KAHVa
aa:get the	3J3KUc
aa:geöffnet .	DNCJBa
aa:give you	7FQ>4k
aa:go ahead	9^?JBR
aa:go on	9JS[PL
aa:go to	[LPJ[=
aa:goes back	RBHDc>
aa:goes to	jFJC[(
aa:goes up	:FJNKl
aa:gone .	<K>BiQ
aa:gültigkeit .	HFdHC=
aa:h #	%6;SNg
aa:h .	QBSQa6
aa:h salle	HLFLh9
aa:h à	DIAI>h
aa:haben wir	56.<5}
aa:half term	@HBK?k
aa:hall .	/E:KZW
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AIn
aa:hasta las	MO:NLi
aa:hasta {x}	9HDMJm
aa:have a	ZNJJ?Q
aa:have been	ZI*DH]
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dH=?QA
aa:hc #	>OHOKg
aa:hebben wij	8KGNJk
aa:heur .	AJAaY=
aa:holiday .	TK=ILS
aa:home .	eH8GQA
aa:home loan	CMKNJb
aa:hour of	EOX^C=
aa:how many	ALDCeE
aa:höhe von	9?JMFj
aa:if that	ZL?G?Q
aa:if the	KH1I7m
aa:if you	_OJMd0
aa:if you're	WH:GMQ
aa:ihr konto	4@AJIo
aa:ihrem konto	RW@D=K
aa:il contratto	[HSL>L
aa:il nostro	BICE=k
aa:il {x}	a8Ta%M
aa:im büro	XGV<7U
aa:im monat	DF:MKk
aa:importe :	^<GLHM
aa:in .	BDP?cL
aa:in a	ZF5ILS
aa:in by	TL=MUL
aa:in caso	H@VUY>
aa:in de	Q<R3aH
aa:in den	^E>U9O
aa:in der	-B3aTV
aa:in höhe	9?JMFj
aa:in our	aENKBE
aa:in the	-AKNZa
aa:in uw	<FTG:a
aa:in via	CLBG6j
aa:in your	aF)N1[
aa:inc .	EJIMMb
aa:inclu .	ZEI]<H
aa:inclusive .	ZHLa:@
aa:instead of	dC>NKC
aa:insurance #	^>YGF>
aa:insurance payment	:DIMMi
aa:internet transfer	?MNOO]
aa:is added	?LHLKd
aa:is cancell	GLNE;g
aa:is enclos	FL?NKf
aa:is er	<a:=@b
aa:is for	YI=L@Z
aa:is good	HN:JEi
aa:is het	]B>E3S
aa:is in	8IVJCa
aa:is no	=M;DDi
aa:is not	XL=HBT
aa:is now	BLANHe
aa:is on	3G6G:w
aa:is paid	?I>K^T
aa:is payable	9JIK^Z
aa:is renew	=Mf_I4
aa:is the	dEEaB4
aa:is unpaid	>HKONh
aa:is your	_HKX<D
aa:is ¤	cG<KAB
aa:ist .	fG=E8J
aa:ist damit	:HENJk
aa:ist der	=J;]AX
aa:ist die	]CbF<:
aa:ist nicht	8>GB]a
aa:it .	N88S?g
aa:it back	0BQIZb
aa:it for	8INKHf
aa:it goes	7C6@s;
aa:it in	GL;JVZ
aa:it is	9GmHX6
aa:it on	Qb@MFB
aa:it to	U]:BX>
aa:it up	=KYMEP
aa:it was	?LRKDU
aa:j .	8LJNMg
aa:jaar verlengd	KGNE@Z
aa:je #	;KDJ6n
aa:je reken	1aBHHa
aa:k .	5LAIEm
aa:keep the	XLYJa9
aa:keep your	ZKLG>T
aa:konto .	PO6K9a
aa:konto ab	gAKMN=
aa:konto de	4jNNI@
aa:kr #	a?DB6C
aa:kr .	PG@JAT
aa:kunt u	9G]>?Y
aa:kwh #	<IJNKk
aa:können sie	EJY@?T
aa:kündigen .	BKP_E@
aa:kündigen wir	kLD;L7
aa:kündigung bedarf	INhJL;
aa:l #	LOJNCb
aa:la cuenta	Oa8D6S
aa:la polizza	WK@QCW
aa:la póliza	bLDJEJ
aa:la salle	ABCJIa
aa:las #	B7Q^_;
aa:last .	XI?IGX
aa:last day	SEW]S;
aa:last one	GKUH?[
aa:late fee	FDEIHa
aa:latest .	WF-X?X
aa:le #	>95Gq6
aa:le compte	M_??6Q
aa:le {x}	Y^3B'U
aa:les parent	FNGN;k
aa:lo que	:FVDb@
aa:loan emi	CMKNJb
aa:look at	HIDI7g
aa:m #	:GCI2x
aa:m .	#CaDPW
aa:m {x}	YE8G>V
aa:maken .	kHKKA9
aa:may be	eLaI>*
aa:mediodía .	DGTCi5
aa:mee .	GLCMAe
aa:mese .	BYa@5E
aa:met #	G?NMC_
aa:met een	>C]5F[
aa:met {x}	HJ3K>r
aa:midi .	bC77YE
aa:midnight on	NN<LEd
aa:min #	BKIMEf
aa:minuit .	AKeX>.
aa:mit der	8<AXSb
aa:monday {x}	5MLLJm
aa:money in	4MBJZ]
aa:month #	cGJOMC
aa:month .	L;.HIv
aa:month to	GNFb>D
aa:month unles	NOfJN<
aa:morn .	6K<KbH
aa:must be	@I]K8P
aa:muy tarde	hA?DF=
aa:möglich .	;KL<aQ
aa:n #	iE+IC@
aa:n .	YH9L<Q
aa:n page	-JGMIt
aa:naar de	PE<CYN
aa:need .	5C9FUl
aa:need do	;K7K:m
aa:need to	N=eC^<
aa:net pay	1KJNMp
aa:new one	;GYP=P
aa:new year	KN<MLg
aa:next one	?M]MJJ
aa:nicht .	CFF>Ib
aa:nicht mehr	7EY>Bf
aa:niet .	=BPACb
aa:niet betaald	YN@KMM
aa:niet meer	:=SZ9W
aa:no .	ICMF?a
aa:no hay	BI<Y9h
aa:no longer	"Dm7ER
aa:no need	^?CHYF
aa:no se	K?d5SB
aa:no te	>:HQ?a
aa:noch offen	AMKOMd
aa:non ci	5H5aDe
aa:non si	JLcVE@
aa:noon .	0I]IXK
aa:normal .	@V:MAa
aa:not a	iMVG@4
aa:not be	,E:Ebd
aa:not take	WN<L>c
aa:noth .	4J<X<o
aa:noth to	5CCNiA
aa:now .	7C>MKm
aa:nr .	HMINCd
aa:number .	^KKK@R
aa:number of	<O:LIk
aa:o por	QL[Y;/
aa:of #	d=FE6L
aa:of it	NM8YHZ
aa:of rs	aOMOG@
aa:of the	PO?R_E
aa:of this	>LCNJh
aa:of your	<BRa3W
aa:of {x}	gF2NJH
aa:of ¤	Z]TF2E
aa:off .	@;_E>a
aa:off the	ODKZ;O
aa:off your	8aYCT<
aa:offen .	?LIOJh
aa:offer to	^MW@U8
aa:ohne abzug	qJJLL.
aa:om #	*<-Pw4
aa:on #	>Hh[/E
aa:on .	JE=fGJ
aa:on account	bFCLED
aa:on file	;LaMIN
aa:on for	=Aa]LH
aa:on it	;KJMCj
aa:on our	MH=LFd
aa:on the	VY2<EX
aa:on us	7H8A?o
aa:on we	AjKNK6
aa:on your	4T<;Lj
aa:on {x}	UA"aCb
aa:onder vermeld	bMJLK?
aa:one .	BL1ETl
aa:online .	WC>ECS
aa:ontvangen .	0:UD<i
aa:onze reken	iBECE=
aa:op .	VBVG=U
aa:op de	I;W?QR
aa:op het	ELEL<g
aa:op onze	nADBD8
aa:op uw	%->DB~
aa:op {x}	SQ@I6]
aa:open .	CA>J8j
aa:open again	7N>NIj
aa:or by	@LLCZV
aa:or in	_N][98
aa:or it	>GIBaT
aa:or ring	bMGJHI
aa:or the	MTLUa<
aa:or we	OJ9Ek-
aa:or we'll	cNLM>B
aa:or your	UBPaQ7
aa:or {x}	7JGE9t
aa:ore #	-2*J~5
aa:otherwise we'll	NI]UE?
aa:our client	cN[H=;
aa:our last	OHDH?X
aa:our standard	@K5LNp
aa:out of	@LNNEa
aa:over .	8Ja=aO
aa:over te	c[JI@4
aa:over to	:MMNJ_
aa:overmaken ?	gKHD:A
aa:p .	5E0AUd
aa:p m	;I?IbG
aa:pagato il	5MgMJB
aa:page #	Y@9F:Y
aa:paid .	aLBJ>L
aa:paid by	CIdNJG
aa:paid for	QM9HCa
aa:paid in	@MENIg
aa:paid {x}	:NOONf
aa:paid ¤	eILL@B
aa:par #	:^DKHJ
aa:par carte	Y5GFEa
aa:par la	FQ>GH^
aa:par le	@B<G<l
aa:par virement	9DGIFj
aa:part of	:L=FbL
aa:pas de	OJ_I7H
aa:pay #	6IBKDo
aa:pay the	wJ:<5/
aa:pay ¤	TK>YAO
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	CKNNNa
aa:payment #	8FJKEo
aa:payment .	aC?M]?
aa:payment by	HGdOO>
aa:payment on	bGLLHB
aa:payment ¤	aNJOOA
aa:per l'anno	BMQX<R
aa:per lastschrift	9hDHH<
aa:per maand	<6[GEU
aa:per un	>ISCI[
aa:perché il	eL9A@G
aa:permitt .	ALDLBc
aa:plac go	YNJL<Z
aa:please .	aD.ARG
aa:please don't	ULUL>N
aa:plus tard	a=:aE;
aa:pm #	<?FKYW
aa:pm .	LF*[PU
aa:pm and	BO[K^?
aa:poi si	DKaE@M
aa:poi va	DLmIB3
aa:policy will	^LB^>=
aa:por #	<7]DHU
aa:por la	>HKF<g
aa:pour douze	KV=HC_
aa:pour la	aGB@DU
aa:pour le	TK@EXL
aa:pour nous	IL>Z]:
aa:pour un	CUM_:E
aa:purch #	?LMOOb
aa:póliza .	dDZJC4
aa:que se	XJG?]B
aa:r #	Na4EMG
aa:rate .	ULaNL9
aa:reach us	@NLNGe
aa:receiv thank	=NOOOb
aa:rechnen ?	[EACR;
aa:reken .	+cCGF_
aa:renew automatically	DNa_C=
aa:renew for	<Mb_E=
aa:renew it	BJA<ab
aa:renew your	8^>:hB
aa:renouvelle sauf	JNgIJ4
aa:rent #	DMKMKb
aa:rent :	>NjNL8
aa:rent ¤	/=E?af
aa:reopen on	?NMNFf
aa:report {x}	KKKNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	NMaMM@
aa:roll on	>KI_@W
aa:roll over	DN_A]:
aa:room #	@F:Fm6
aa:rs #	7I9KJp
aa:rs .	pH>G86
aa:rt #	EJJNKa
aa:s .	aE9I4Y
aa:same as	IBbNID
aa:sauf si	JKb?L>
aa:schrijven we	3g6Z6G
aa:se aprobó	AHCL;j
aa:se le	_:YAQ>
aa:se prorroga	MMeIN>
aa:se renueva	:GQWBV
aa:se terminant	HS?LJV
aa:sein .	XC,bX<
aa:send it	1IALTk
aa:send you	B_?S:U
aa:senza bisogno	ILaIIC
aa:sera résilié	cI?AJH
aa:service code	>LZNKL
aa:shall be	JMZEY;
aa:should be	6K>M=l
aa:si intende	LMbYG6
aa:si no	/FZd6A
aa:si vous	9J^Ca<
aa:sich nicht	LLdEHC
aa:sich um	LNZ?LN
aa:sie die	NN>LJd
aa:siempre .	=T7U]L
aa:sig purch	?LMOOb
aa:sign .	FMJM=b
aa:sind wir	GKENIe
aa:six month	?NaJ]J
aa:sluiten we	<GCL]K
aa:small busines	?MNOO]
aa:so don't	ZG>L;L
aa:so on	PaMOL?
aa:so please	aC_I/>
aa:so that	aZ4@a.
aa:so the	.H<F^m
aa:so there's	9B<NHp
aa:so we	JL>MVY
aa:so you	VM=K@a
aa:so you're	;I=MIj
aa:soir .	9CaPW5
aa:someone else	WOE@^H
aa:staff train	GNHNGc
aa:start of	1M<OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILcJJ>
aa:stop .	>Mi=X0
aa:su cuenta	:VHL@a
aa:subject to	>K5KBn
aa:sun #	FNBMDd
aa:supply will	bMFLGB
aa:sur le	H_=@5V
aa:sur votre	B[?GBT
aa:t #	YG@KCQ
aa:t m	YE8G>V
aa:take it	NM<:aT
aa:take place	WN<L>c
aa:taken .	=EJNMg
aa:tard .	aD;_O/
aa:tarde .	eCDD8J
aa:tax #	5E>MDp
aa:te maken	kGKKA8
aa:tell us	3HL^UI
aa:terug .	@I^LFT
aa:thank .	5LJMLj
aa:that .	YFS[;G
aa:that day	OA@IEZ
aa:that is	:IXIBb
aa:that we	ULBCa8
aa:that you	>GVZ>T
aa:the #	oD9J;8
aa:the account	L:WIVR
aa:the addres	@MDOLe
aa:the app	CJaJEB
aa:the balance	YFb>96
aa:the bank	DJ?KV]
aa:the book	bK<G<L
aa:the card	U^aGG2
aa:the clubhouse	=NMNe?
aa:the day	dF2A8[
aa:the desk	2KcJEH
aa:the door	]J1E5]
aa:the end	GKdZ?6
aa:the fee	]AZIK?
aa:the first	fM<IZ;
aa:the full	HGaLGH
aa:the hall	>LHN.v
aa:the house	=KFJ6f
aa:the last	PUH]4I
aa:the library	^IBG<U
aa:the list	PKJE8a
aa:the matter	mLCKA6
aa:the money	>HN:hN
aa:the monthly	@G?NMi
aa:the morn	?LIMUP
aa:the new	AEFLCh
aa:the next	;=aQJL
aa:the old	9G[K>M
aa:the other	bL?K=D
aa:the phone	:DiCK5
aa:the premium	]K6DaY
aa:the price	;HIFaW
aa:the rest	b^;LW4
aa:the same	SaQGR<
aa:the wait	XMaJA:
aa:the whole	dE>GBF
aa:the {x}	EM<NGj
aa:the ¤	_A:T<I
aa:then .	nD?G6@
aa:then it	@LZKc,
aa:then on	TPJG<U
aa:then the	0ChH;F
aa:then you	_KbLE6
aa:there is	PR8SO^
aa:there's no	QKSZ8R
aa:there's noth	=DEOcF
aa:this time	GJ9DBg
aa:three month	<KFH;i
aa:through {x}	<V-HBm
aa:thru {x}	IJ:MGj
aa:till #	6J7Jh@
aa:till {x}	:NaMIS
aa:time .	aG5K_F
aa:time :	;L=K1w
aa:time for	ML?KA^
aa:to #	9F"F5~
aa:to a	aDaD<B
aa:to another	;O<QaF
aa:to avoid	FO]X^8
aa:to be	aFBCXC
aa:to cancel	6I9cQW
aa:to do	Z>3IYL
aa:to go	PMeJD8
aa:to have	NI_G?O
aa:to keep	hIkF<'
aa:to other	gL?LX6
aa:to our	FKMJ>_
aa:to pay	mA99W9
aa:to renew	KN?2oA
aa:to show	;LJK>f
aa:to stay	aLWFU>
aa:to take	SN@[?Z
aa:to the	aZa9P2
aa:to you	XD7=*f
aa:to your	.M@G=p
aa:to {x}	/H*IA~
aa:to ¤	8>LI:m
aa:tot #	?F<RUO
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F5JA[
aa:total payable	CKNNNa
aa:train .	HN<OEj
aa:transfer to	:LNNIg
aa:tussen #	;B<CQa
aa:two year	>NSJGY
aa:u #	-E8[;n
aa:u .	Q?4;[L
aa:u de	7HRFRY
aa:u een	LMaKAD
aa:uhr .	+<GSh?
aa:uhr im	_E=GNJ
aa:um #	4>>BYW
aa:un #	;IFKFf
aa:un an	D;AY8^
aa:un anno	FDNE?[
aa:und #	OB5A]J
aa:und am	XZRG9J
aa:und geht	FIhJI7
aa:und verlängert	JJc9FH
aa:und {x}	UF>IQW
aa:under the	BKME:c
aa:unit #	aF8J4L
aa:unles terminat	NOjLO8
aa:unles you	(Uy?;1
aa:unpaid .	/EGNKt
aa:unserem konto	fEKDJ=
aa:untersuchung #	=HNLKe
aa:until {x}	TG%XTZ
aa:up .	HHNJ@[
aa:up by	EN@OKe
aa:up to	;GOKE_
aa:upi #	1HBLBu
aa:us .	?^9WOV
aa:use the	PG;LaU
aa:usual .	WY>LIF
aa:uur .	/:2QTZ
aa:uw reken	GU?HDX
aa:va avanti	DLmIB3
aa:valt de	YGaI?8
aa:van #	QD8:aN
aa:van de	ZZ4U2P
aa:van je	4W>YGU
aa:van uw	]aMF@4
aa:van ¤	KaDL>L
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:via de	aL=7d8
aa:via mijn	LM]R:?
aa:visa b	GEAMAh
aa:visit ¤	>NLOIg
aa:von #	S;39Ac
aa:von dem	>GKJKe
aa:von ihnen	XaLZ<,
aa:von ihrem	_YFJD/
aa:von selbst	CZ@>^Q
aa:voor de	YD7I7]
aa:voor {x}	JNMNBb
aa:vorliegen .	HG9MOa
aa:votre compte	:UBIFa
aa:votre contrat	^G7SGI
aa:vous le	bE_>>8
aa:vous n'avez	XQ=KGN
aa:want to	ZM<MST
aa:was ¤	=HIOLi
aa:we are	HGZCb=
aa:we can't	QHQ9i/
aa:we have	A>9Iag
aa:we het	:=X][>
aa:we know	DK?KdA
aa:we may	PM;K@f
aa:we need	jKHCG9
aa:we niet	;B<X<d
aa:we shall	VGW<LL
aa:we will	]7Q8JN
aa:we won't	@J?aE[
aa:we ¤	=H?DGb
aa:we'll charge	0a6FIT
aa:we'll give	8A6C5r
aa:we'll have	gK@EP9
aa:we'll send	LJ?NF[
aa:we'll take	5CaNa4
aa:weather permitt	?KBLAf
aa:week .	;JKMEe
aa:weg .	EBZL6S
aa:werden .	.:>DUi
aa:werken wij	HKDN9i
aa:when the	fGSO0B
aa:when you	YJJM=Q
aa:when your	GHeMN=
aa:whether you	KN@8jB
aa:which is	YN]U;:
aa:which mean	5MBKCk
aa:which the	ULbT51
aa:which we	FJ:GP^
aa:wij de	sC8E7;
aa:wij uw	EM@JaB
aa:will accept	gMOON<
aa:will come	MU3LDc
aa:will go	WaFNJ@
aa:will no	JLhJG:
aa:will not	J8O>XR
aa:will renew	ENOaCA
aa:will stop	DL_<RH
aa:will then	=KeNFC
aa:wir #	M?=]BW
aa:wir den	UF@?]I
aa:wir die	;[<RBX
aa:wir ihren	fLIOJ8
aa:wird .	@G;a[D
aa:wird der	ME^G8H
aa:wish to	;LNVUC
aa:with a	8aGHRQ
aa:with dr	IL@NSW
aa:with it	YIcKC8
aa:with no	HN>MKe
aa:with thank	8JHLJh
aa:with us	NHA[5_
aa:with you	AN]I?M
aa:with your	AFaH[N
aa:without a	7G@CRc
aa:won't be	A=ITCa
aa:wordt de	_D7B_<
aa:wordt het	79UaPD
aa:wordt stilzwijgend	NLdMM=
aa:work .	OKGH<a
aa:worth ¤	>JONCb
aa:would be	iJ:J;?
aa:write to	:JS;9e
aa:x #	BKGMCj
aa:x ¤	HNHOLa
aa:y despué	VET]<>
aa:y el	;[[H6Q
aa:y la	OUTH:P
aa:y las	HJ<IUO
aa:y le	;?O@VY
aa:y no	+?]d&B
aa:y que	:I/@We
aa:y se	R=O88[
aa:y ya	@IRDFZ
aa:y {x}	bC:IFM
aa:year #	;KYGaD
aa:year .	PBA:J_
aa:you !	<MHOIg
aa:you .	p8?7A>
aa:you a	PLDD9a
aa:you are	OHT^a8
aa:you asked	8@8HKq
aa:you can	PF;_a@
aa:you can't	CL_XP:
aa:you do	WK?LGR
aa:you don't	=AU^EP
aa:you for	ZV[:/A
aa:you get	4L5JgL
aa:you may	6M^D9S
aa:you must	UMiKC6
aa:you need	LIHG8c
aa:you on	;J^KEL
aa:you owe	:JINLi
aa:you paid	HK:JDa
aa:you pay	^=2?AW
aa:you the	,_7S8e
aa:you to	aGhB=0
aa:you want	TLCBb:
aa:you were	;G6IAt
aa:you will	8IkDB<
aa:you wish	<KCUVU
aa:you won't	UL5b?J
aa:you would	3KWQDR
aa:you ¤	0IILHs
aa:you'd like	6KPBe@
aa:you'll be	0I_>d=
aa:your #	:MWN?a
aa:your .	XK1H@R
aa:your account	)ZFN<c
aa:your bank	'4;IC}
aa:your bill	<L[OLM
aa:your card	Qg"TOH
aa:your contract	RLaa=4
aa:your first	8a2A8l
aa:your licence	_M^KI8
aa:your money	?MURWC
aa:your new	Ba2IJe
aa:your next	?J5KXa
aa:your old	7F^G=N
aa:your payment	AFcONJ
aa:your plan	aA;>AX
aa:your policy	]L?XU<
aa:your supply	eLEKEA
aa:zijn .	R?3S^A
aa:zijn wij	DI>J1m
aa:zu .	?I:H9m
aa:zu entrichten	[I>ICL
aa:zu überweisen	^aILK9
aa:zurück .	0H85oM
aa:zwischen #	7A3@^M
aa:{x} #	=@&OwH
aa:{x} .	oU,QAO
aa:{x} ;	QCOV8V
aa:{x} ?	uH<?L(
aa:{x} a	Q?<Xn,
aa:{x} alle	AIDJcA
aa:{x} and	aQ=N7M
aa:{x} as	AOcKP@
aa:{x} at	GK<M]L
aa:{x} chf	IEKNJb
aa:{x} con	JLKM6m
aa:{x} de	DHFLi;
aa:{x} e	=LILEg
aa:{x} en	f=Y:C@
aa:{x} for	4KIL]Z
aa:{x} is	>LINGh
aa:{x} la	WH=IAa
aa:{x} le	J9]]IB
aa:{x} nur	HOMO@d
aa:{x} om	FLGHg;
aa:{x} ore	GFHGf=
aa:{x} page	BOOONa
aa:{x} por	0I:LJv
aa:{x} so	<MKOIh
aa:{x} to	COKN=l
aa:{x} total	BL"NK|
aa:{x} und	dF@JSC
aa:{x} we	LN?ONe
aa:{x} y	^C4U=O
aa:{x} {x}	ad0@%F
aa:{x} ¤	"<IJG~
aa:{x} à	aH6Fs+
aa:{x} è	^L>A>S
aa:{x} ⏎	1LEMAs
aa:¤ #	TR@B<f
aa:¤ .	YWI7QJ
aa:¤ am	aMNOMC
aa:¤ bezahlt	;LNOOd
aa:¤ im	AE9LIl
aa:¤ offen	f=LMM=
aa:¤ payé	8LMNNi
aa:¤ {x}	KBaJFF
aa:à #	2<KS_N
aa:à la	;@6HFm
aa:à minuit	;BoR@-
aa:à votre	a9@a8?
aa:über #	JNaM>A
aa:überweisen .	i[CF?2
aa:überwiesen .	A<DLLh
aa:⏎ #	lEUB)=
aa:⏎ ¤	qU<IA*
b0:!	6GTH5i
b0:#	aQ<B7Z
b0:.	RZS@'U
b0:a	S7LK"a
b0:ab	/(C?;~
b0:abbuchung	ZV=FF8
b0:abgeholt	EH@MEk
b0:ablauf	5AaC:J
b0:abono	5EFJLm
b0:about	?NVH"a
b0:account	I42FBn
b0:actual	GI:LIl
b0:addebito	FfHKJ:
b0:added	?G@LEi
b0:admitt	HLBNId
b0:after	P?_9=O
b0:again	WGEL8Y
b0:agm	;H@FAe
b0:al	N?VFLR
b0:almansa	bHLLL>
b0:am	OPQD;Y
b0:amount	a6FGEP
b0:and	=K#GC}
b0:anterior	CKMNJa
b0:approv	7CAMEm
b0:arequipa	AF@LFj
b0:around	07KD.q
b0:arriv	8IEL;p
b0:arrival	;@8GbC
b0:arrive	CG=L?i
b0:as	>LlLE5
b0:at	;=5D<t
b0:au	C=WB@^
b0:ausgestellt	JJDMKe
b0:autumn	?JNMMc
b0:avant	JE?Y<Y
b0:award	DI4H?k
b0:b	5BDJ4j
b0:back	.:0CAz
b0:balance	->CII{
b0:bank	21@J9z
b0:be	REZL=J
b0:bedrag	S?ONMR
b0:before	;9c?[Q
b0:began	9GBIIh
b0:begin	2B0E"~
b0:beginn	R:1D"q
b0:behandel	BHJNKd
b0:being	EC[J?P
b0:bellinzona	@H>MFl
b0:bestellt	BIFLGh
b0:betaaldatum	OO9@BR
b0:betrag	GaEHF:
b0:between	;H9K?x
b0:beyond	?LeID>
b0:bezahlt	DJ1KHl
b0:bill	WD@KIP
b0:bis	L8TF[K
b0:biscuit	IKLNJa
b0:bonifico	fAKMJ<
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	8D5IAz
b0:busines	iMDKH<
b0:by	_>BJhB
b0:c	IL@NJb
b0:caducidad	BElKJ0
b0:call	YF:E@Y
b0:camp	GKEI>j
b0:card	+FDKKr
b0:cash	5JLNLl
b0:charg	LS7GGT
b0:charge	FH=HGe
b0:check	+A4I[N
b0:chf	g8CK6G
b0:clos	U6R;OL
b0:close	SE=Cd>
b0:collect	9XEL;e
b0:collection	[T=JGA
b0:commenc	CG*HBu
b0:commencement	MKGM;i
b0:complet	II6NFm
b0:confirmation	<E?E=j
b0:corso	=HLKLa
b0:credit	XC@E<R
b0:crédit	GDKKIc
b0:cuenta	=XBMJ]
b0:da	DXFG6]
b0:dag	M@P74^
b0:dagteken	DIEMHh
b0:dal	:53?*~
b0:dall	EJEH=f
b0:data	,W8H6e
b0:date	]KKA9S
b0:dated	KB8D=m
b0:datum	N>8=fD
b0:day	S>O0,]
b0:days	hF:LB?
b0:de	HV38.o
b0:deadline	]85,PO
b0:debit	Sd<E/'
b0:decorrenza	BB0D7t
b0:del	7I:KQk
b0:deliver	BIBI1v
b0:delivery	9L:K4n
b0:dem	I,M6Ta
b0:den	R+HLRR
b0:deposit	Q<CKCT
b0:depósito	;AhJE=
b0:der	T:Bb>M
b0:des	XF@G>[
b0:desde	:E>JGs
b0:di	N6,Ak=
b0:died	FLILFa
b0:dienstag	:@9Bk:
b0:dinsdag	JH;Bn8
b0:discharg	CLBNGh
b0:do	^,J.@N
b0:dob	DF;K?s
b0:donderdag	V;8BaD
b0:done	7B-F8w
b0:du	,U.F8~
b0:due	TN3=eD
b0:dû	8^DJFI
b0:efecto	?D@L?j
b0:effective	,>"B6~
b0:einddatum	CCqF=0
b0:einschließlich	RIF_O9
b0:eintritt	BG?MGk
b0:el	JONACa
b0:emessa	KMLMCc
b0:emisión	=D:JDv
b0:emissione	ED<L?k
b0:emitida	ADDLEf
b0:en	LX-=TW
b0:end	2?F7?j
b0:ende	BHvLG)
b0:ended	2E'IH}
b0:ending	V,a97G
b0:ends	3<j7AG
b0:entregado	IJINFc
b0:entro	U,NaX/
b0:er	Z>2V.V
b0:erhalten	9EJLJi
b0:et	J@=KTZ
b0:eur	dCIJB@
b0:euro	W"6D9b
b0:even	FKJL<f
b0:exp	49p?5;
b0:expect	b@?L@E
b0:expedición	ILFNHe
b0:expir	+1T<4]
b0:expire	H;iE67
b0:expiry	3@aECJ
b0:facture	EANNNe
b0:factuurdatum	1@DHAu
b0:fakturadatum	<G@JBm
b0:fattura	8a?JJP
b0:fecha	MV%<dB
b0:fin	0FVEGO
b0:fine	oJ8IC7
b0:finish	2;^B4Q
b0:fitt	BJ?MFl
b0:follow	VeHNM6
b0:for	LY"=Ka
b0:fr	=36>dG
b0:freitag	RD5^VC
b0:fri	Y8+Ha=
b0:friday	U=[QU?
b0:frist	PB8<9a
b0:from	5F2E8~
b0:full	2KKNLo
b0:fund	IMCLKd
b0:fällig	@_B?GX
b0:fälligkeit	CbS>"T
b0:fälligkeiten	h<CG?A
b0:garantie	IFgJL9
b0:gebühren	a>JHKD
b0:geplaatst	EKDNFe
b0:giorno	8>O;RU
b0:giovedì	P?9P_D
b0:given	9H8G7t
b0:grant	>G+H?w
b0:gültig	KI.LIr
b0:hall	;KKNTY
b0:hasta	O2aY"G
b0:held	GNMNFb
b0:home	JF=L4d
b0:importo	[_HFG6
b0:in	^B0H%^
b0:ingang	KKJNEb
b0:ingangsdatum	EB9JCo
b0:inicio	@G@I:p
b0:inspect	BI5HCl
b0:install	><BIDg
b0:insurance	DF*LBr
b0:invoice	G@KLDh
b0:is	VD<O8^
b0:issu	3D3GC~
b0:issue	aFQHFC
b0:it	b<H50T
b0:itself	VY>BHM
b0:jeudi	?G@H]M
b0:join	JMHNGd
b0:juev	AECKfE
b0:jusqu'au	H.SWDU
b0:k	>KXLGO
b0:kaufdatum	JLDNIe
b0:kontostand	DDDK>j
b0:kč	cE@J?A
b0:l	K=MFVR
b0:laatste	iIJED6
b0:laps	EHqJD1
b0:larkmobile	FA?IAq
b0:latest	cG<D>E
b0:le	NHIECd
b0:leav	:DGJ;l
b0:left	LN7O>l
b0:lesson	;BAGV[
b0:limite	WI@@LL
b0:lundi	CJA]8_
b0:lune	CBICcE
b0:lunedì	EE;AYO
b0:lì	GICNHg
b0:m	M6YNYA
b0:ma	DE<=aR
b0:maandag	AE9ZQU
b0:made	;IDK8r
b0:mahnung	^CFK=J
b0:mail	5A.7=|
b0:mardi	2<0AjC
b0:mart	J?3?aL
b0:martedì	V>T@YA
b0:meet	SE@I"o
b0:mercoledì	P?9TZI
b0:mercredi	AFOHhB
b0:mi	E@;4YT
b0:midnight	YH=G<W
b0:mit	4<a@3S
b0:mittwoch	Y@6R_@
b0:miércol	=D:Ti;
b0:mon	K<.;j?
b0:monday	WI<FRP
b0:montanari	<FGLIg
b0:montant	]9GKBV
b0:month	=KLIC]
b0:mulhearne	DHLMKa
b0:notice	Q=2-Al
b0:of	0YGG2y
b0:off	a9W;-L
b0:office	>GAG>n
b0:on	PORB?c
b0:one	IB=L@b
b0:ontvangen	9?DJEo
b0:op	FYT=5a
b0:open	1CED'z
b0:or	(B*AU}
b0:order	;@FMGi
b0:out	GEQ;"Z
b0:over	6HKI=b
b0:owe	9LKNMj
b0:pagamento	_ZHKK<
b0:pago	f8EHHC
b0:paid	;A1HFo
b0:park	@F/H^O
b0:part	U8aA:H
b0:pasado	BA=MHi
b0:pass	9F+I<w
b0:past	YFcJF6
b0:pay	R;@FIT
b0:payable	a&:D?L
b0:payment	NK8A>X
b0:per	&Qa-;m
b0:period	JI&GJ~
b0:periode	aH?FGG
b0:periodo	EGCIHg
b0:plac	DGILHd
b0:place	BK>K>h
b0:plan	>GaHLG
b0:plazo	OC<@C[
b0:pm	IF]?@S
b0:post	=JGICe
b0:prepar	>HAJEn
b0:print	2C2A=z
b0:process	IJKNLa
b0:próximo	QSa[=1
b0:purchas	DI=LEj
b0:quartal	][CEB9
b0:rate	]S>EF>
b0:read	6>[I&[
b0:receipt	FMJM7m
b0:receiv	0<EIA~
b0:rechnungsdatum	+=EIFw
b0:recibo	_X<LM<
b0:reg	GNLODd
b0:register	6D=J%y
b0:registration	>J=NKl
b0:repayment	r;>G9/
b0:report	HK@NCj
b0:request	IJID>d
b0:return	GK9KOZ
b0:review	CFFN7m
b0:rond	Ga1<:X
b0:rosenmontag	DKDL3n
b0:runs	5b9MJS
b0:sa	GH?KZM
b0:sabato	;9K:i=
b0:saldo	1=EHGv
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCG@h;
b0:samstag	V@23RV
b0:sat	P9"<fD
b0:saturday	[F=?a?
b0:say	jGFB79
b0:says	0=jG>F
b0:scade	=<MJ:[
b0:scadenza	gPG-89
b0:schedul	8j?HF<
b0:schedule	f?NL>?
b0:school	;F)D.~
b0:seit	A>8ACq
b0:sent	CFIKAf
b0:servic	EH:HAi
b0:service	?FXGXC
b0:session	]LJN5V
b0:shop	>GXKJM
b0:sign	9F:F6m
b0:since	7E"I?~
b0:sind	1@+A,~
b0:so	nB+R,P
b0:spätesten	Z>VJFC
b0:stand	@?(B8z
b0:start	@>"?C~
b0:statement	AADJ@n
b0:summe	R/IFDW
b0:sun	9?3E]R
b0:sunday	a97Tc=
b0:sur	>^TJ:M
b0:swept	FLGNIe
b0:sábado	BF=HbG
b0:taken	889J=w
b0:tard	hMLIF;
b0:tarjeta	6HFMKe
b0:tegen	m,K8Q<
b0:term	X@VB@J
b0:termijn	b:RFIK
b0:termijnen	cDJKI@
b0:terminat	GHi8B<
b0:termine	KE_83O
b0:test	GJ,E1w
b0:that's	r@IC2/
b0:this	.E1E6z
b0:through	"0jH.O
b0:thru	18g>8I
b0:thu	;DEE_J
b0:thur	A<N@WR
b0:thursday	a;7Vk1
b0:ticket	;C/EdI
b0:til	9J[KFZ
b0:till	V=V8-V
b0:time	SH8J6b
b0:to	"?}?9L
b0:today	DL@NLf
b0:toll	BMIOKd
b0:tot	?3I>If
b0:transferencia	=8AHGh
b0:trip	<F6IDp
b0:ttc	BaNNNC
b0:tue	9D7GeG
b0:tues	^D7EXF
b0:tuesday	C:<RfL
b0:tussen	GHGH0p
b0:uiterlijk	e4=VP;
b0:und	CE6JQk
b0:until	<=g@DR
b0:up	R8]ALE
b0:upto	a>SF8H
b0:us	MB>><a
b0:utrecht	FF<KCh
b0:valid	DI/JEr
b0:valuta	I]:HAN
b0:van	*I"BG~
b0:vanaf	,QL=+l
b0:vence	W]7AAK
b0:vencimento	YY<JK1
b0:vencimiento	[WQ:'>
b0:vendredi	M<QYML
b0:versement	d<GKEJ
b0:vertragsbeginn	HE2DIm
b0:vertragsende	G@a^C+
b0:vervaldag	cT.>=K
b0:vervaldatum	D[O=<P
b0:vervalt	S<YHEJ
b0:verzonden	>GCMEl
b0:viern	aC6][-
b0:visit	4F9GNa
b0:visita	II<K2n
b0:voldaan	=DLNMe
b0:vom	<C*HL~
b0:von	GL=NIe
b0:voor	dB5M]<
b0:voraussichtlich	EE@MDg
b0:vorauszahlungen	r;HGJ/
b0:vr	AAH>N]
b0:vrijdag	Q3V@b;
b0:vóór	L3>OhE
b0:was	9MEL?r
b0:wed	S:.>aL
b0:wednesday	V?2JcI
b0:when	.B^IA]
b0:wo	@F:AXT
b0:woensdag	=FNWZD
b0:y	SA:IFa
b0:year	OB^E9L
b0:you	M3.?,f
b0:your	RB;K<Z
b0:za	UC:>aD
b0:zahlungsziel	k4;BA8
b0:zaragoza	CF@MGf
b0:zaterdag	S<87g>
b0:zeitraum	DJLKIh
b0:zo	LA7ESU
b0:zondag	7AGai2
b0:zum	LA]=FW
b0:{x}	XIrLP*
b0:¤	XL(FCO
b0:º	a_=J>0
b0:échéance	=_Q;6V
b0:énergie	HIFKFh
b1:#	ZP?ENV
b1:%	??nGCA
b1:.	:U[BPT
b1::	;PE<dR
b1:;	5@V8Oa
b1:a	A+IFCh
b1:abbuchung	Oh8E?2
b1:ablauf	YATE9K
b1:abonnement	8J9h=T
b1:abono	DDILLd
b1:abrechnung	HMGNNa
b1:abzug	dIHJJ=
b1:acaba	Q9s>1.
b1:accept	NB?>h7
b1:acces	FH[@EI
b1:account	S^IN1O
b1:acheté	JLGOLa
b1:active	?@^G?L
b1:actual	EH8DEn
b1:addebitata	BQ@MC[
b1:addebito	>N?HFX
b1:added	<DBNGe
b1:af	.a[<R?
b1:agm	SG<F2^
b1:agreement	:GB<Y^
b1:ahead	dKGMCE
b1:al	4?4E9z
b1:all	8[8G3d
b1:allow	9K9LFl
b1:also	^QO]80
b1:alta	?DGLHc
b1:am	P3NU[F
b1:amount	[;FIGM
b1:an	<>BB6l
b1:and	N8UOKN
b1:annual	CKFM=i
b1:annuelle	F;XE=T
b1:annulée	ELCEIc
b1:ante	b5FSb2
b1:app	FJ?HT]
b1:appeal	7LAFNa
b1:appear	;MEL8n
b1:appli	CFbHNH
b1:application	6K?I[Q
b1:apply	9I9I8s
b1:appointment	9>5H]U
b1:approv	LMZG=Q
b1:apr	fGFHB;
b1:aprè	9:mP38
b1:are	[IOKW5
b1:arrear	GCFH<_
b1:arriv	OE4A:g
b1:arrive	J=B=Jd
b1:arrêté	FJ:JDk
b1:as	"NCICz
b1:asked	fJ9LGL
b1:assessment	EF8IHb
b1:at	DC+E,u
b1:auction	;LAM@m
b1:auf	8@aD4S
b1:aus	-;gFHW
b1:ausgeführt	?GINLe
b1:ausgleich	a_EC;9
b1:australia	BMNK?b
b1:auszahlung	7GIMKj
b1:automatically	X9O:GR
b1:autopay	<kAHH8
b1:autumn	AIGLLb
b1:available	7ASA@a
b1:avant	[,FUa<
b1:avez	^G4G])
b1:avviso	=@:EGl
b1:away	I2UD:Z
b1:b	.BaF,O
b1:back	P>QHVH
b1:bail	IJaLLB
b1:balance	PJ9H9]
b1:banco	O^<E;H
b1:bank	Ya0DGF
b1:bar	:JELaS
b1:be	ZXL@ME
b1:bedingungen	KJ:GHh
b1:bedrag	RG@E=[
b1:before	KD3YQX
b1:befristet	<ET>4W
b1:began	BH.JCv
b1:begin	3C'HL|
b1:beginn	=DAIWQ
b1:beginnt	IK6MHm
b1:begleichen	jJNNM7
b1:beitrag	5^FMBX
b1:below	aaMLU5
b1:bescheid	DH?H>n
b1:betaald	OB4E<c
b1:betaaldatum	N@IGE[
b1:betal	PT=EAP
b1:betalen	U=?A<S
b1:betrag	?[FGFY
b1:bezahlt	:IaLKV
b1:bill	NGRD9Y
b1:bis	P8LcJH
b1:biscuit	@GJMMe
b1:bitte	VBVJW(
b1:bleibt	?K:H;k
b1:blood	EIGL@c
b1:board	<K@LaT
b1:boiler	>K5KPa
b1:bon	<E_J;P
b1:bonifico	JDBLJa
b1:book	<?M@<i
b1:booster	8>;H^a
b1:born	GLFMIb
b1:both	TJEK<]
b1:bought	AF9NLl
b1:brest	JKCMFb
b1:brief	KGCHEf
b1:by	WT5RAR
b1:c	.TMK:a
b1:caduca	16mC5B
b1:call	8DQZ3f
b1:came	?MGOJd
b1:canada	KGi;=3
b1:cancel	8F2f_/
b1:cancell	5C?d<Z
b1:cancellation	;D8UWQ
b1:canone	BGJNLf
b1:card	Z=IK2Y
b1:cargo	RV@JDH
b1:carta	BiZBE4
b1:carte	8h=GHE
b1:cease	ACaLEC
b1:centre	9KYFPO
b1:cerrado	IJHLBa
b1:cesserà	AE]G>K
b1:chang	WHOJ:N
b1:change	:CXGVK
b1:charg	Na3:>N
b1:charge	I*PC5i
b1:check	f6RA'M
b1:chiuso	CJCJCe
b1:choose	CJ@GaF
b1:christma	OH;C>a
b1:chèque	A>LMKf
b1:cierra	Q8c@7E
b1:cita	;BEH^O
b1:claim	8^9HbH
b1:clas	5CaFUF
b1:class	=K?L?p
b1:clear	hH=H5K
b1:client	^E=R<G
b1:clinic	9HXIYI
b1:clos	/:iCBP
b1:close	HEW]a6
b1:club	U@^52Q
b1:clubhouse	UKEMaC
b1:coach	OGIG=^
b1:code	AJ9L@l
b1:collect	@_/COT
b1:come	^K"8PP
b1:coming	c>9I8J
b1:commande	JFHMHg
b1:commenc	BJ.MIu
b1:commence	FI2I[Z
b1:complet	4GmI;A
b1:complete	;LZL?U
b1:compra	FH=NDm
b1:compte	SS?A;N
b1:compter	887H={
b1:con	"G,EKy
b1:concert	ZL?M7V
b1:conclud	>JmKC7
b1:conclude	BElGB7
b1:concluye	E?fHB=
b1:constaté	@NKNBf
b1:consumi	HKEOLc
b1:conto	;hCGAD
b1:contract	9DVW8Q
b1:contrat	@Ba:DI
b1:contrato	DCAJHd
b1:controllo	:?ABeH
b1:correct	=HHMHd
b1:corso	EGXH>T
b1:cosa	a_EFF6
b1:council	BK1LDk
b1:coupon	^E3GD^
b1:cour	:HOCN^
b1:courrier	IGGLKc
b1:court	W@S;RH
b1:coverage	<G=EQj
b1:credit	IC8J8n
b1:cross	FKKMGa
b1:cumple	KHjGL7
b1:cuota	_,CIDS
b1:current	ALmL@5
b1:curso	EJII?a
b1:cut	dLFLEA
b1:d	>F[KGK
b1:d'effet	JKANIf
b1:d'ici	f)?XU9
b1:da	7C5DGm
b1:dagteken	CJDNFi
b1:dal	KF:HCk
b1:dan	4FURd+
b1:dance	EJCKFh
b1:das	BI;CAi
b1:dat	W=Ka5D
b1:data	_W.BMH
b1:dated	MHTJ?W
b1:datum	J78APa
b1:day	SYGQ6V
b1:days	2<N>0u
b1:dd	?K>M?n
b1:de	]6NC=T
b1:deadline	IA6Kg:
b1:deal	;E^IDJ
b1:debit	H[3@PN
b1:decision	;KCIV]
b1:declaration	AF3HVk
b1:decorrenza	LKANEg
b1:del	R/KNJT
b1:delinquent	k=2HE?
b1:deliver	OG;I^I
b1:delivery	1C?IGk
b1:demand	aJEIEF
b1:deposit	;W8FX_
b1:depui	.A2E7~
b1:der	J0W>YH
b1:dernier	:F6;Cp
b1:des	aFCG1W
b1:desde	7G"B?~
b1:detail	2HjId2
b1:di	WGJ["^
b1:dicht	HLCLBc
b1:die	3[QYa@
b1:dies	UCiI:8
b1:disappear	:?]J]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV=N
b1:do	a>cH33
b1:dob	>IDKDm
b1:done	5CWFaP
b1:door	O]E;.P
b1:dose	:HCKXS
b1:down	%@DG6u
b1:draw	:GANBn
b1:drie	cDJKI@
b1:dt	_>8J<Q
b1:du	INk>L7
b1:due	^9PCNF
b1:dus	TGZVZ4
b1:dès	:>VD<^
b1:débit	DY;GEX
b1:décompte	JJGNKb
b1:délai	SK7;CY
b1:délivré	GJ8MHm
b1:día	8@3WaK
b1:dû	U7GL?S
b1:e	lL*E7F
b1:early	@LBNLc
b1:eerste	BaKK:L
b1:efecto	<CG?>e
b1:effect	/CdC>K
b1:effective	aI3KCN
b1:ein	V^CEY5
b1:einddatum	@?]GAH
b1:einde	GIeGD>
b1:eindigt	S<RC@R
b1:einlösbar	9Da?SB
b1:el	VIDae7
b1:emessa	GFHMGc
b1:emesso	@DCLAe
b1:emisión	@H:LDs
b1:empieza	AD>I^N
b1:employment	FJCKHd
b1:en	IBW?EW
b1:encaissé	8GLONj
b1:end	IEY?BP
b1:ende	KF(IBv
b1:ended	3E:C=n
b1:endet	1;^N9J
b1:ends	)<eN3J
b1:entre	@EEJ1t
b1:entrega	AD<IDh
b1:entrichten	kHGKH4
b1:entro	a/@U^<
b1:entry	7JZK=O
b1:envelope	eLILS6
b1:er	S.7K1a
b1:erfolgt	;XJKJa
b1:erlischt	?BeaA0
b1:erstellt	AJANDg
b1:erstmal	Eh@LL9
b1:est	aFULa4
b1:estimat	IMDK>_
b1:et	PW4Ea>
b1:eur	YX<FBK
b1:euro	PW8EAT
b1:even	^J:<]B
b1:exam	4E@HbJ
b1:examination	7I9JaV
b1:exchange	DNLNFb
b1:exigible	nL7E=5
b1:exp	7=eE=D
b1:expect	fGBK8A
b1:expir	A@_D:M
b1:expiration	5?pH=9
b1:expire	+9UC_J
b1:expiry	8@aC>I
b1:factura	W;CI>S
b1:facture	C?KMJn
b1:factuur	;DHMGp
b1:fait	DH>LAj
b1:fall	a9.C7J
b1:fattura	AAFLGm
b1:fecha	PH2]+[
b1:fee	O><@5^
b1:fees	n@9GB6
b1:ferme	MJHKCc
b1:fermé	KKCMFf
b1:fermée	CH@K>k
b1:fest	a@UG=@
b1:file	2SFKEa
b1:filed	<J7IcM
b1:fill	/A?L>s
b1:fin	G@QL:T
b1:final	a:bF=8
b1:finaliza	JIhLL7
b1:fine	WBaB9=
b1:finisce	>4qA56
b1:finish	">q@0G
b1:finit	F@kEB5
b1:fino	Q6VULG
b1:first	Pc"=GL
b1:fitt	QD9I9a
b1:fixed	6DGH7h
b1:flat	:LTJaC
b1:fly	CHTE8a
b1:follow	FS5G2a
b1:for	R8P<ZJ
b1:force	9D[F>S
b1:form	T?/PPS
b1:forward	@GKLEh
b1:frai	:J0TaB
b1:free	Y?8DH_
b1:from	I9(C1v
b1:frühesten	Cg>EEO
b1:full	X>5HVO
b1:fund	AHZC4a
b1:fällig	]UJ@O7
b1:fälligkeit	b*QC0L
b1:fälligkeitstag	S??HAU
b1:für	;E?GbE
b1:gaat	Ki2C@H
b1:gate	7CPMEf
b1:gave	?MJKIg
b1:geb	BD1KC}
b1:geboren	IIGLHc
b1:geht	8:nO9?
b1:gekauft	BGFNHb
b1:geld	aT;A:P
b1:geldig	ACXE?T
b1:geldt	>JVH[?
b1:geliefert	AHCMGi
b1:geschlossen	BIkE78
b1:gesloten	JICMCg
b1:gilt	8ET75^
b1:ging	<>AKBk
b1:given	_I9B8R
b1:go	e:EC4T
b1:going	YK_MB>
b1:gone	9GPJ>^
b1:good	>9^>BP
b1:graag	_C>@Y3
b1:grace	dIFCL:
b1:gültig	AFNB9_
b1:h	FH]I0R
b1:haben	XL=>=]
b1:had	>L>DSi
b1:half	]T:D2L
b1:hall	CG>IFe
b1:hand	NA@]FX
b1:harbour	@H;E>p
b1:has	)L->]]
b1:hasta	V.OTZB
b1:hat	AG=H<l
b1:have	kC7_K7
b1:hear	HK?GT[
b1:held	a?+H0S
b1:here	lH>CEE
b1:herinner	BGGMFe
b1:het	b3CTP?
b1:him	JLFJ?[
b1:hire	:LVKD^
b1:hold	=FbC2K
b1:home	QG3I[L
b1:honour	[KWJ=>
b1:hour	MKHK>a
b1:hut	BMMNaB
b1:ich	H=TD=_
b1:ideal	DDMONa
b1:ihnen	GAM?[Q
b1:il	_@9E+m
b1:in	BH"EWl
b1:incasso	?QBKGX
b1:includ	aHU^C9
b1:inicio	JJGL8l
b1:inizio	FI;K@l
b1:inspection	CJ5MeS
b1:instalment	TQ9FGR
b1:insurance	;FJFH_
b1:invoice	FB>GEg
b1:is	N8>K^P
b1:issu	AI2JA{
b1:issue	,FUJFa
b1:ist	Q2?D[T
b1:it	UBN@OQ
b1:item	YIKL=Z
b1:itself	NW>IBT
b1:jaar	BF@KHf
b1:january	BBPMEa
b1:je	A=:AVe
b1:join	>LAICj
b1:journey	@JaK<W
b1:judgment	DLLOMa
b1:junta	.>?IFo
b1:jusqu'au	>H]cI,
b1:just	PR3FEX
b1:kan	U@=QOR
b1:keer	LSIL9a
b1:keys	?HdLO@
b1:kitchen	[I6EXS
b1:klaar	;]9>8a
b1:know	/HRQa1
b1:kommt	8M6ERY
b1:komt	[84CKU
b1:konto	kB8>:D
b1:kontostand	ELLOJa
b1:kr	YH:JAK
b1:ksh	mC>ML4
b1:kündbar	>>Le<1
b1:kündigung	CI8^BW
b1:kündigungstermin	GK>aJD
b1:l	AH7KGm
b1:la	-)FNOe
b1:laatst	6E?]6a
b1:laatste	R3EUQM
b1:lady	SL;KFX
b1:laps	1BND?^
b1:lapse	5HOIFZ
b1:last	RH@1Ab
b1:late	@>AKAj
b1:latest	RJT<VA
b1:laufzeit	EHa5<P
b1:lausanne	IKFLHb
b1:le	G3AXs8
b1:lease	0@O<[Q
b1:leav	.>2EOi
b1:leave	4=BZ5f
b1:lectura	GIJNHb
b1:left	GHaI=L
b1:les	<@^HJM
b1:lesson	Q@WGb<
b1:letter	;E<AQg
b1:letzter	R5Q>6W
b1:lieu	?b:G?U
b1:line	@KdHAB
b1:list	:FW;E]
b1:live	BL=KEe
b1:livré	HJEMDd
b1:loan	QH;G7a
b1:lock	5:WAd=
b1:lodg	LC;M^N
b1:loi	HHCLEe
b1:loopt	8>UB=V
b1:lost	>HcIIG
b1:lot	YLLM@R
b1:lyon	FJENHf
b1:läuft	?7Y9;S
b1:m	V=U].C
b1:maanden	HLfNL9
b1:made	;D1EWh
b1:mahnung	BJDMEd
b1:mail	1?)K;w
b1:make	DJAMDd
b1:matur	;FlKD8
b1:maturity	0DkF?=
b1:me	NH3FBc
b1:meet	UB>G,c
b1:member	D>a@7R
b1:met	>;Sg9S
b1:meter	@EWJJS
b1:mich	YKCE8R
b1:midnight	MFbF;D
b1:minut	CLDNGg
b1:mit	B8XLF]
b1:moet	gEGY45
b1:monate	FIY@GN
b1:monaten	IMfFM>
b1:money	fDH8-L
b1:montant	BlEEF2
b1:month	H<D74n
b1:monthly	bHLOOA
b1:more	7H]ETX
b1:motor	GGNK?W
b1:move	WG[J7J
b1:moved	9I?J]X
b1:mr	hDBFB<
b1:mrs	CDIMGa
b1:muss	PD82aN
b1:must	[L8>AU
b1:möglich	8B4]aU
b1:n	fl&D<.
b1:nac	DJANFg
b1:name	6HVFG^
b1:namur	FJBMHe
b1:nata	FGBICg
b1:nato	HIGLCd
b1:nd	JU=JGU
b1:need	L:^0MK
b1:netto	fFILLA
b1:new	;U_LEP
b1:next	h:>9UD
b1:nicht	oD6I;>
b1:niet	[C/YJO
b1:night	7E:IaO
b1:no	0HMa-]
b1:noch	.ET6L[
b1:nog	RH:8(q
b1:non	dMEUF=
b1:noon	PEaOW=
b1:not	dI/A8_
b1:nota	HJMOMa
b1:noth	=LELCh
b1:notice	.DQWPQ
b1:notificato	HGEHDe
b1:now	ND=K;]
b1:numero	AEfG8C
b1:nuovo	]F;D<Q
b1:nur	8DT8QW
b1:nächste	8U)?hH
b1:né	JIFJHc
b1:née	IIGLHe
b1:obermoser	:a;F>H
b1:obra	ILCMFb
b1:of	]FA@:Z
b1:off	RXa49>
b1:offer	KK>EFc
b1:office	IC6]XS
b1:on	RG7Gq@
b1:one	CIQA4e
b1:online	UB7Tb=
b1:only	7GYG8Z
b1:ontvangen	WW?@@I
b1:op	B8<Yx5
b1:open	aB>BDP
b1:opgemaakt	DEGNIf
b1:order	AMR@7a
b1:original	?F=LIi
b1:our	FMKNLb
b1:out	E3c@LP
b1:ouvert	LLCIDb
b1:over	S.b?)M
b1:owe	bOOOIA
b1:pagabile	RAA>CX
b1:pagamento	?0HGFm
b1:pagar	CDEIIa
b1:pagata	4G=IJo
b1:pagato	RB;DC^
b1:pago	9#<BEs
b1:paid	aCPG=L
b1:paiement	b8CDDH
b1:panne	HMBHCb
b1:paper	?J?I:k
b1:para	Z81L=a
b1:parent	]LGL8P
b1:park	CK<M>l
b1:part	a8F<5P
b1:parte	8M6HAk
b1:partir	8DK@:k
b1:partire	KH3GIq
b1:party	WJ=J7Z
b1:pas	DGDIAf
b1:passage	CJGNJi
b1:passport	GK3LXg
b1:passé	<BWJAY
b1:patient	IJYL<Q
b1:pay	ObEF;S
b1:payable	aH:DBL
b1:payer	8a]?GT
b1:payment	gT<C7@
b1:payé	DB@NIm
b1:pension	5eAL=H
b1:per	uF)VR0
b1:period	1<DBBq
b1:periode	5D^SCJ
b1:periodo	AHFIEh
b1:phone	7I@V5n
b1:più	AFEQ:^
b1:plaat	E]=KFO
b1:place	5GKK5k
b1:plan	T_SEa8
b1:plann	Gb;=QH
b1:play	8IUH;[
b1:please	XGFaH3
b1:plus	hMLIF;
b1:point	?LSLYK
b1:policy	8D/DFv
b1:portal	5EUULR
b1:post	QA4E,d
b1:pour	u+'M[0
b1:preisgarantie	EJU>:V
b1:premium	4YQFB]
b1:prepar	ALBMFh
b1:present	R>8KD_
b1:previou	LMEMGa
b1:pric	>MEL=g
b1:price	'ZKG2a
b1:print	aI2H1[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	:jILL7
b1:prélevée	?cHLLD
b1:prélèvement	[L9=4U
b1:prévue	@H5D;p
b1:próximo	9:9FUb
b1:public	ENFOHc
b1:purchase	:D:KJl
b1:période	HKAMKh
b1:quarter	R=9E?_
b1:que	?=OH:i
b1:quote	[>DF>R
b1:r	"@UH=h
b1:rata	YJ@JIN
b1:rate	a:aH;;
b1:read	3E/<St
b1:ready	PD8E9b
b1:receipt	<K>HKa
b1:receiv	[B:TSF
b1:rechnung	LFHLKa
b1:rechnungsdatum	AJGLGh
b1:recibo	?mEJB4
b1:reconduction	?G7iDC
b1:record	5C8G;n
b1:redeem	EEL=6a
b1:refund	AKIMFc
b1:register	9G2Gda
b1:registration	=DLG7^
b1:registrato	HG;LEk
b1:reken	^L8C4S
b1:relevé	H>HNGd
b1:reminder	BKHKCg
b1:remit	cMLMJA
b1:rendre	<E;Hk7
b1:renew	LaS",V
b1:renewal	.J[P7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU9H
b1:rent	^1OG0M
b1:reopen	>K?L?o
b1:repair	9IbK;J
b1:replac	DNcLAB
b1:reply	;DNLFa
b1:report	?K7M?q
b1:reprend	@A@LBk
b1:request	TK=JYM
b1:requir	P@h?7=
b1:rest	Y@HD1W
b1:retir	EL9NDj
b1:return	7D6<YZ
b1:review	6A=G[c
b1:reward	;IdMJB
b1:reçu	OD>HG]
b1:rhône	HIFKFh
b1:rilasciata	LK9NFj
b1:rilasciato	II=LAl
b1:ring	;KBV7g
b1:road	9GQF7f
b1:roof	>JENCg
b1:room	9D7LMl
b1:run	PI:MHa
b1:runs	+>U=4^
b1:réglée	?6KKHi
b1:résilié	DIEEKa
b1:s	9H<GWn
b1:s'achève	FErCA-
b1:s'arrête	HHbJE@
b1:salary	QO=NJT
b1:saldo	D<;DBk
b1:sale	6>7H8z
b1:saving	?<;MIk
b1:scade	ZQY:["
b1:scadenza	SFT9:L
b1:scadenze	l<:FG4
b1:scaduta	5?CMKq
b1:scaduto	>H>LAk
b1:scan	>J<GIa
b1:schedul	ZK=E7N
b1:school	2J][MF
b1:season	8EO<ZP
b1:second	^GEG=K
b1:secretary	JLBRc7
b1:see	2IAK?o
b1:seen	?J>K<j
b1:seit	JL?MHg
b1:semestre	?EaGGL
b1:send	RI@I1_
b1:sent	;EAJ1w
b1:servic	?M;HRa
b1:service	;DGEOc
b1:será	9VMBCa
b1:session	K@;B_H
b1:set	[B;DMO
b1:settl	pD<E68
b1:settle	YKGG?R
b1:settlement	aCGLGB
b1:ship	G:<KDd
b1:shop	CGW=FW
b1:show	HMGOIa
b1:shut	I@IERY
b1:si	LIFEeB
b1:sign	VE3F[L
b1:signé	FD7J=r
b1:sind	=HXBaG
b1:sino	UAeB7;
b1:site	dJALCA
b1:slip	8Kga?4
b1:slot	:J>HLc
b1:so	X8EDaA
b1:soit	fCZ?3.
b1:sola	<a9GIW
b1:sold	>K?G>i
b1:solde	8?BKHo
b1:somit	JEeFDD
b1:sonntag	LI=YRN
b1:souscrit	LJ>JJf
b1:spent	ZBiI:.
b1:splatnosti	YHCG@L
b1:spring	>KJMMd
b1:spätesten	V9%eBL
b1:st	P8DLHW
b1:staat	60CDAt
b1:start	DS%FFv
b1:stay	:IiE7?
b1:stop	;;m@/E
b1:stopt	KGhAF9
b1:store	=L:KdI
b1:storten	nFLJA3
b1:street	DK<K8n
b1:subscription	:R6THa
b1:summer	>IGLHe
b1:supper	?JCLBf
b1:sweep	AHdLC?
b1:t	N7MP[I
b1:take	b@7D3P
b1:taken	OXP;VE
b1:tard	P>IVSI
b1:tardar	V;7YRD
b1:tarde	O;NaM?
b1:tardi	OB<a]8
b1:tarihi	eA5E;@
b1:tarjeta	VD7@Ea
b1:tax	ORYG<K
b1:teacher	CM8HXV
b1:ten	gIJEC:
b1:tenant	=KZK9W
b1:term	9?[A6[
b1:terme	<>jE<=
b1:termijn	l5SMJ3
b1:termin	U;8BKS
b1:termina	K4l;7@
b1:terminat	;FaO7J
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	7@>BlA
b1:test	2BKPQ]
b1:th	aHKOGK
b1:than	TM=aIJ
b1:thank	?NNOOb
b1:that	C:Q@WU
b1:the	LW??"h
b1:them	0AY=bI
b1:there	>BKF3h
b1:this	dT0A>I
b1:three	g=LNJ;
b1:through	1?j@8M
b1:ticket	=HdGFG
b1:till	NK8GWU
b1:time	aXAW%F
b1:to	K5>NBh
b1:tot	7CjAL<
b1:total	1fHMMa
b1:train	:H[J<O
b1:transfer	PA@KCY
b1:transferencia	lCBKL6
b1:travel	YJPI9O
b1:treasurer	mNCL;6
b1:treatment	=EOK[J
b1:trip	>J.J:w
b1:tuesday	ILKMEa
b1:tweede	UVAG<T
b1:término	IIkLD6
b1:u	8=aQDW
b1:uhr	EKPK?X
b1:uiterlijk	Q1COaD
b1:uiterste	d6>7;D
b1:und	H9@@Fl
b1:unit	7GcE;P
b1:unpaid	_C;HDI
b1:uns	V9@Q_;
b1:until	C=URHQ
b1:up	L2YALQ
b1:us	a>9VVE
b1:use	(DY@:_
b1:used	9GkE8A
b1:uw	A6BKIm
b1:v	9F4J0|
b1:va	ZCU?0U
b1:valable	6@K;,d
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	BHfHF>
b1:valt	:@_BAS
b1:value	1@=FdQ
b1:van	aBQE[:
b1:vanaf	JIBH7p
b1:vence	^"c?4:
b1:vencimiento	W<G>aH
b1:venció	FD9KEi
b1:verfällt	:?oIA3
b1:verliert	IGhKF6
b1:verloopt	;:fE;G
b1:vers	969GTd
b1:versammlung	GJAN9i
b1:versato	CIMOJb
b1:versement	CS9I7[
b1:versé	6>GLFr
b1:vertrag	4Ck96K
b1:vertragsende	CEY?AN
b1:vervaldag	_0?G=Q
b1:vervaldatum	mJWGG%
b1:vervallen	2?XE=R
b1:vervalt	R@aHDG
b1:vigencia	@HQIDX
b1:vigore	KKFNHc
b1:visa	SZ?F@R
b1:visit	ZD?HJS
b1:visite	CG:M=l
b1:void	1BnH9>
b1:voldoen	M>MLKV
b1:volgende	@R?J2h
b1:voluntario	(JGLKx
b1:voor	XHAH^?
b1:vor	DIW<;_
b1:voraussichtlich	=GBLFh
b1:vos	a78H7V
b1:vous	K3YUSJ
b1:vto	j5>JI;
b1:válida	AHhJJ9
b1:vóór	ZJ?Q8J
b1:wage	V[6J:I
b1:want	aI4ALP
b1:war	[FBI:V
b1:ward	?GBMCh
b1:warranty	EHiJH9
b1:was	-B=J<~
b1:way	LH@L;e
b1:we	1k8;;T
b1:week	HB7?<s
b1:werden	US=K<U
b1:wet	DJ@J@f
b1:weten	CHMVR<
b1:when	aa?K;:
b1:which	XJ<<dM
b1:wie	[>UV<B
b1:wieder	?IGIZM
b1:wij	SL@GGW
b1:will	UDXG7L
b1:window	XI8I<U
b1:winter	BMEMHa
b1:wird	K]O;-K
b1:with	H;)>W_
b1:withdrawal	Sf>G=9
b1:withdrawn	ZI^NI?
b1:without	bLDK?G
b1:wordt	[G->3d
b1:work	4DM=Oa
b1:writ	CK9[a3
b1:written	]@=FHO
b1:wurde	:?1E>w
b1:y	IE%DOh
b1:year	M:2:?r
b1:yes	:H39Ua
b1:you	b<1K<a
b1:your	X9V@WE
b1:yourself	gJHJ@C
b1:zahlbar	KX8><W
b1:zahlungsziel	K?FKIY
b1:zeggen	FF?g>8
b1:zeitraum	>H>KHn
b1:zijn	X>5K[B
b1:zimmer	BLINHe
b1:zone	DNKOJc
b1:zu	WA;C6Z
b1:zur	BE^J6a
b1:zwar	XZXX?0
b1:{x}	SJRD8^
b1:¤	cGSECC
b1:º	A<CLEk
b1:à	5<2>[c
b1:è	N;aDp"
b1:échue	F=CIIf
b1:échéance	i5G?:I
b1:édité	==9HBm
b1:émis	EJFNJh
b1:émise	>HHMJj
b1:établi	HIKMBd
b1:último	GV:@Cb
b1:überweisung	aEHHDF
b1:überwiesen	=HENNe
b2:#	N>VDI^
b2:%	,?i<:Q
b2:.	HU>BGa
b2::	06[KUZ
b2:;	P=/]aO
b2:a	G;fIa@
b2:ab	;EUIFW
b2:abo	IIe8DN
b2:abono	:=YG?X
b2:abrechnungszeitraum	DMAKHd
b2:abrichthobelmaschine	aGLLIA
b2:abschlag	7dJNKN
b2:accept	QK>IaI
b2:acconto	CENONa
b2:account	F]NE;O
b2:actual	AJfFA?
b2:addebito	DiEML7
b2:after	iD,F7G
b2:again	6BGJ_T
b2:against	WF]J?B
b2:agre	8FRC?d
b2:agreement	?JbEFC
b2:al	BS=GOa
b2:all	TGGD/a
b2:alla	I9aCFG
b2:allgemeinen	JLAJJa
b2:also	iIQR<8
b2:am	;<LFjF
b2:amount	]:EJ@M
b2:an	M:V?PR
b2:and	WJvO<.
b2:annual	4C/ATf
b2:ante	a<EJHL
b2:any	@CRQZL
b2:app	LH:X]5
b2:are	_:B7AY
b2:as	=aTF:N
b2:asked	LK?G;^
b2:at	O>RDFT
b2:au	YDQ>/X
b2:aura	EaHL1Q
b2:auto	R^IcB3
b2:avant	JHZ_O4
b2:avis	>=DEEn
b2:avise	=L?Id>
b2:b	a=:AMY
b2:back	3F3FOm
b2:baja	@K8Z<[
b2:balance	KU<KCV
b2:bank	T]6Aa?
b2:bar	;HIMCh
b2:be	CKX=J]
b2:bedrag	ZL@ECO
b2:been	ZD<X+X
b2:before	JB:J@a
b2:begin	aLEMk2
b2:bei	^6KGSD
b2:betal	Ud5FB9
b2:betalen	aB:A:G
b2:betrag	eM@@9G
b2:between	9FJJUZ
b2:bij	^GT?,W
b2:bill	B=9ICt
b2:bis	>F?S0m
b2:bitte	_D0aG3
b2:bizum	kLC?88
b2:blijft	^I3I>Q
b2:bloccato	>F7F=p
b2:blood	GK?FcA
b2:boiler	X>OGKO
b2:bond	YJeMB7
b2:bonifico	M:FC?a
b2:box	]:WI@E
b2:brought	<EJKaU
b2:buchen	UfBCC*
b2:by	HaV8.[
b2:c	4aaJFI
b2:calendar	bI<K>F
b2:calendario	bYKMN3
b2:call	MB6BXU
b2:came	SH@J?Z
b2:camp	DLCL@i
b2:can	:E0=gR
b2:car	AIcM=C
b2:card	KIU:VO
b2:cargo	?^JLML
b2:carri	?KQK>V
b2:case	4G7A[f
b2:cash	RJII=[
b2:ce	Fc<D:M
b2:certificate	HGOJ?V
b2:change	=I<JW[
b2:charg	aO;NHJ
b2:charge	]OL=]=
b2:che	6_QGXB
b2:check	2SdEX>
b2:chez	>?XTHR
b2:chf	dG9MMB
b2:chiuso	GNFHFc
b2:claim	;GFC<h
b2:clas	5C^CQE
b2:clear	tJAF:0
b2:clinic	JL>K:i
b2:clos	HB?H*m
b2:close	eL@Z@<
b2:club	LKIG@a
b2:code	XJXJ5K
b2:collect	fN9GEA
b2:collection	;=ZKGa
b2:come	CMQB%a
b2:committee	^JEL=K
b2:como	bJ8e@.
b2:compte	Ih>VJ<
b2:con	IT^O=H
b2:conto	IX?@4T
b2:contract	DH[6DP
b2:contrat	CKCEFf
b2:contrato	XF?<X[
b2:contratto	DFIU>[
b2:corso	ZARA<K
b2:counter	mDDHC9
b2:cour	>DREG[
b2:course	<G8K=t
b2:court	GG=J[U
b2:cover	8DSC:V
b2:crown	FK?Kd?
b2:cuenta	GO;C7c
b2:current	>:DDYc
b2:cut	dK>KDK
b2:d	CIGMKd
b2:d'hiver	@GUI:X
b2:da	DUSPh0
b2:dal	L;XN_A
b2:dan	DJ8PaF
b2:das	jS7]09
b2:dat	VO=PKP
b2:data	+aTF>V
b2:date	I?VEQS
b2:datum	U80?(]
b2:day	L<ARRU
b2:days	lBZ>6/
b2:debit	^P8HCS
b2:deduction	a@FLCG
b2:deel	ae:J<,
b2:del	aCaI?=
b2:delivery	;AXFa?
b2:dem	Vd)EW=
b2:den	/UUX8X
b2:dernière	=YXI@G
b2:derzeit	KDdGHF
b2:description	T>JFER
b2:devi	HJ>MGe
b2:di	<BlM#V
b2:dica	9IPGYR
b2:die	K:1OOc
b2:direct	%R8AVd
b2:discount	9HeIFD
b2:dit	]BS?0U
b2:do	TA4HTU
b2:doen	:XCC0d
b2:door	9C3[4h
b2:dos	dFHL[7
b2:dossier	FL>NGe
b2:down	;K>JWT
b2:draw	=JBL;h
b2:du	D>ZFQQ
b2:due	O0DCdG
b2:dura	CMaA@J
b2:délai	UCS^7D
b2:día	aD?CIN
b2:días	9ERC>a
b2:dürfen	UE=@^8
b2:e	O<a;=Q
b2:each	LF;HGZ
b2:een	@ELE<g
b2:eerste	<UTHYR
b2:effective	?GcFGD
b2:el	Zo;79I
b2:electricity	=G=FZc
b2:en	::GUFc
b2:enclos	LOLN@b
b2:end	S?Y7@H
b2:ende	UDeF>;
b2:endet	[DG_?A
b2:ending	aEKKJK
b2:ends	AL?J4g
b2:enter	BMCIEc
b2:er	aQ09LP
b2:era	8DFKIj
b2:es	OHEPi>
b2:escrito	IK=RUP
b2:est	X2[18T
b2:estratto	JHHLKa
b2:et	AAOI5]
b2:eur	W@BKBT
b2:euro	O0@E4b
b2:even	BNBK7i
b2:every	?I;KeL
b2:exchange	DMJOFb
b2:expect	8LSJ>]
b2:expir	<GyKG&
b2:expiration	@FVIDO
b2:extra	Z@@JYG
b2:facture	K<III]
b2:factuur	XF?KJN
b2:fall	XBLB8O
b2:fase	GLFNJb
b2:fattura	?CHLHt
b2:fecha	F8]N-X
b2:fee	P=?HTQ
b2:fell	8MDLCh
b2:fin	a@??:X
b2:final	g41H:J
b2:finish	[IVD;L
b2:fino	MI@W6[
b2:fissata	@EGF]Q
b2:fixed	ZGaJ_0
b2:force	@LZI>L
b2:form	mLFZO)
b2:four	=LYBAa
b2:fr	5gLOJC
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9@9[
b2:from	PBYQY@
b2:fue	?=?KCl
b2:fund	cIJL<?
b2:fällig	X>iF,8
b2:für	<H=B:p
b2:gaat	F34DBs
b2:geb	ILFOLa
b2:geht	GJK_;K
b2:geld	bA=6a8
b2:geldig	DJI?<[
b2:general	@MHNUY
b2:gesendet	GH?G=j
b2:get	ZASF/R
b2:gets	aP8AU?
b2:gibt	BICGPc
b2:gilt	AF]@@O
b2:give	lI7H8@
b2:given	FM=[>_
b2:go	Y7TE/O
b2:goes	H]W>2K
b2:good	UDgH7<
b2:got	PH>I<]
b2:graag	^JGHR>
b2:grati	5<N:Wa
b2:gratuita	=I1;cZ
b2:grundsteuer	e<;HAG
b2:h	aGNI>H
b2:haben	7>69Ze
b2:had	AaGA:T
b2:half	OV;FaG
b2:hall	?G;G]Q
b2:hand	JK=K]P
b2:has	dM[D=<
b2:hasta	XHLg@?
b2:hat	CESM=c
b2:haven't	RJRQ]1
b2:hear	AK@H;m
b2:hebben	DEGNKc
b2:held	]JIN?F
b2:her	SEGI0[
b2:het	aA>KRI
b2:hire	4CWIGN
b2:his	W].BLT
b2:hold	]A0@YU
b2:home	@I9BUc
b2:hour	?NANBf
b2:huur	F?=JHh
b2:hygienist	>IBMK]
b2:i	Ra/G@O
b2:ich	VFCD8W
b2:if	Y?8B_D
b2:ihn	aPaD<:
b2:ihnen	@BHBCg
b2:ihr	RG+G<b
b2:ihre	M5@2[[
b2:ihrem	aP<IVA
b2:ihren	=IUBXQ
b2:ihrer	GC:BWU
b2:il	HM9RZO
b2:im	]D8@TM
b2:importe	YLHD>N
b2:inspection	@B_I%X
b2:instalment	BHILJc
b2:insurance	=GD<Ii
b2:interest	4E;MIo
b2:into	6H:MBq
b2:invoice	PG<KF^
b2:isn't	cLKB7K
b2:issu	MN3OKn
b2:issue	5G3JBx
b2:ist	G=];e:
b2:it	_HWO>C
b2:it's	NAjB1<
b2:its	PAP?CR
b2:jaar	JGf?A?
b2:je	;g/>YE
b2:joint	<JUAaM
b2:junta	;EBKW[
b2:kan	8ETLUK
b2:keep	SB9BL^
b2:kindly	SMHEa:
b2:kitchen	NI6FUa
b2:km	@KFLBh
b2:know	RKFNa@
b2:komt	@JJLbB
b2:konto	3aIMMW
b2:kundennummer	GMKNJa
b2:kündigen	CM:fAC
b2:kündigung	BINa;E
b2:la	Yb>>CN
b2:laat	CIVL[7
b2:laatste	0?cW)L
b2:landlord	_L;H;O
b2:last	A6a7"_
b2:late	>CCKCk
b2:later	TM=aIJ
b2:le	SOWSP>
b2:lease	TCEG>]
b2:leav	K9^?]E
b2:leave	O>TH.Y
b2:left	9C0KGm
b2:leistung	AHKLHd
b2:les	:9/;Vb
b2:lesson	NJ>J5Y
b2:letzte	G[;A7a
b2:letzter	P@dT;9
b2:lieu	I<ILgN
b2:lift	aJTN@A
b2:limite	mLONO5
b2:line	@H5JCl
b2:list	?JCHVY
b2:lo	NS4?;_
b2:loan	7GUL@Y
b2:loopt	7.S75^
b2:los	OFENFa
b2:läuft	?YV?AK
b2:límite	qFHLM/
b2:m	;RA<Oc
b2:made	LNDNDb
b2:mail	4EmH^*
b2:make	cICM5S
b2:mandat	@_ZB?B
b2:me	kG4RQ(
b2:meet	1JELiA
b2:member	@C?IDi
b2:membership	=FY@ES
b2:mensualité	<PHJFY
b2:met	WF<GCZ
b2:meter	BH=H:s
b2:minimum	^J^LL9
b2:mir	aD:XAC
b2:mit	[6OE4U
b2:mme	7@=JFm
b2:mois	RRQ5?X
b2:money	rJ<FC4
b2:montant	U]JII=
b2:month	TVA:ZJ
b2:monthly	bI<F=G
b2:mot	<IKWRM
b2:move	AGNI2d
b2:moved	7ETEZT
b2:mr	QE1FYR
b2:mrs	AH6GQa
b2:muss	UK;^>J
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5YWA
b2:müssen	?HWM:X
b2:n	547KE~
b2:nach	aG<JZC
b2:nada	9cRS@>
b2:name	]KQMa7
b2:nd	j3DKD>
b2:need	UJ5@VR
b2:net	lDDIA7
b2:neuer	FPIM>d
b2:new	AaUB+P
b2:next	ODa=T=
b2:nicht	JW*a7R
b2:niet	Y73S=Z
b2:noch	5Kf?.N
b2:nog	@F4Q_P
b2:noi	PW?[5S
b2:non	VA@X>Q
b2:nos	=@4E=t
b2:not	>?X-SY
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	RDAI?c
b2:nous	FFN[P8
b2:now	_FUAN@
b2:nr	JL@OMc
b2:number	]LGN2Q
b2:nur	YJI]/K
b2:nächste	IEY?&_
b2:nächster	1CJJcL
b2:o	VEKP=N
b2:obra	BH_G7P
b2:off	P9E[UM
b2:offer	EG=K?j
b2:office	MF5<Q_
b2:ohne	SF8O@]
b2:old	PFKG<]
b2:on	RJ8RM[
b2:one	aOTAJC
b2:only	7JREWR
b2:ons	9I2[XB
b2:onze	]@9E:Y
b2:op	6NL@Jf
b2:opzeggen	DK=h=?
b2:or	UNY9XB
b2:order	.^GIKU
b2:ordinaria	YGCHk1
b2:ore	;@gAAE
b2:original	?KEMEe
b2:other	LG>E3f
b2:out	W87?+a
b2:ouvert	MMDMFa
b2:owe	PF>LCY
b2:own	>LHHQZ
b2:p	:FJJf?
b2:paga	wDEGD.
b2:pagabile	kK;C?5
b2:pagamento	:^?DA^
b2:pagar	Y^EDC3
b2:pagare	gJHHC?
b2:pagata	_L>FCI
b2:page	>KENNe
b2:pago	=^LKLZ
b2:paid	_DWB?F
b2:paie	?aONMD
b2:par	H]5S?O
b2:para	FF7YbF
b2:parent	@DQEJa
b2:parish	TKGI@W
b2:park	8J?FGm
b2:pas	[@/T8[
b2:pass	BKdGCD
b2:past	_I;KGT
b2:pay	M;AF=a
b2:payable	BbIKLL
b2:payer	U9>A?V
b2:payment	KT7F?Z
b2:pension	QA=L?_
b2:per	Q[OK9J
b2:period	FEK^=S
b2:periodo	7@CHDt
b2:permanencia	BJgJJ<
b2:pick	:I8G^X
b2:più	NA9aa:
b2:place	6JSGXO
b2:plan	69I8Wa
b2:plazo	i:2@9S
b2:please	_FTR7T
b2:plus	NAaUP?
b2:pm	FJ;]XE
b2:poli	Q>@KGb
b2:policy	7?PCAa
b2:polizza	?FRK?X
b2:poll	@LFL;g
b2:por	IW4A?^
b2:post	JG;JNa
b2:pour	TGMQd/
b2:prei	DI9G=i
b2:premium	UCgLK:
b2:prend	=EfGCB
b2:present	EHdJIA
b2:previou	GMELMa
b2:previsto	?aIKKP
b2:pric	FL6IFk
b2:price	B4QF6a
b2:prima	>HQGN^
b2:print	@KAM[P
b2:prochain	S]5:_7
b2:prochaine	aLA@BM
b2:prossima	e8EL=S
b2:prossimo	:6GJAl
b2:prélèvement	2pDIH3
b2:próxima	N)QD_G
b2:próximo	HV/A9a
b2:période	HJ@KLg
b2:r	T21H9X
b2:rabi	9=@CaK
b2:ran	DM;NKg
b2:rata	U9BDAW
b2:rate	>?CIGe
b2:rd	MC<LH]
b2:reach	fB?HLE
b2:read	FLBL?h
b2:receipt	>KGLM^
b2:receiv	&GHIB~
b2:recibo	2?HHGl
b2:record	@LCMGb
b2:refund	FMILGa
b2:register	]=]M9E
b2:registration	_LhJI0
b2:reiseversicherung	FEW?CQ
b2:reken	^W@C=B
b2:relevé	FELNBa
b2:remain	KCh<N5
b2:rendez	8BHJV[
b2:rendre	@KGGg<
b2:rendu	<FHLKi
b2:renew	63XR@Y
b2:renewal	IWSL9L
b2:rent	eB9KT?
b2:renueva	J:7FLk
b2:report	GM@LJ^
b2:resident	EK_V??
b2:resta	<KEFFg
b2:reste	7H@aWH
b2:return	3HVF[L
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J5m
b2:round	FI@KK_
b2:rs	cADI=D
b2:run	)BbGXN
b2:runs	X?TD@O
b2:règlement	dIIGI>
b2:régler	cEBD6I
b2:résiliation	=A;fEG
b2:s	2CpF65
b2:saldare	dMJIC?
b2:saldo	d@EIJ@
b2:sale	BB1EXe
b2:sans	aE1R[4
b2:sarà	S96CS[
b2:saving	N_=MGK
b2:say	-C/Zl@
b2:says	YGDJ<U
b2:scadenza	=Tm<B7
b2:school	[E6E7^
b2:schrijven	M^DF;L
b2:se	AK]=1Y
b2:season	4JSI<h
b2:second	LC?H4b
b2:see	RH9K8Y
b2:seguro	DIGMLa
b2:semestre	6ASKEd
b2:send	]E0C?a
b2:sera	<iGA/M
b2:seront	3A[HXN
b2:service	><cB)V
b2:session	AK?NAn
b2:set	E:CJDg
b2:settle	pK:C;4
b2:settlement	iJDJA8
b2:shop	[K>L<_
b2:should	ND6G0a
b2:show	CKBOEf
b2:shut	4JaK=H
b2:si	KHX"IW
b2:sich	CL<BgC
b2:sie	W?G?cE
b2:sign	1F-RLk
b2:signé	@Lb<^1
b2:sin	cCRDAD
b2:sind	^J@C;R
b2:slip	ENUEa;
b2:so	K@<G7f
b2:solde	d;CHFI
b2:somme	aFGDBI
b2:son	6ChDEK
b2:sono	IIBHHb
b2:sort	hNEKD<
b2:spend	8KaCKP
b2:spring	dI?JCM
b2:st	e6XI^4
b2:staat	_eBJ35
b2:stand	FI]J=T
b2:start	QBcFb6
b2:stata	E@FMGg
b2:statement	:LELGu
b2:station	?L?FZW
b2:stato	D@EJAg
b2:stay	8HEE<e
b2:still	mB@HB;
b2:stop	<EUc<C
b2:storage	HI>LDg
b2:street	5I;IaT
b2:student	>KANFe
b2:studio	EDKTGa
b2:su	]R=@.P
b2:subscription	>d]AI4
b2:such	TJ8HA_
b2:summer	eJ5Fb:
b2:sunday	TKEL;[
b2:suo	CdYJ?=
b2:t	3@R^-T
b2:tagen	FI<IFb
b2:take	h96B9N
b2:taken	Jg4LAL
b2:taller	0H@KR^
b2:tard	_MCE]4
b2:tardar	bKHX=;
b2:tarif	CF=LBf
b2:tarjeta	;bGEAK
b2:tax	RBRF>S
b2:te	YNSa>C
b2:teil	k=<C>9
b2:teilen	P>@FJY
b2:tell	7H5_a(
b2:tempo	ZG6>UL
b2:ten	W;HSa>
b2:tenancy	HL8NLj
b2:term	G?[>JP
b2:termijn	Pc7G?L
b2:termin	jB1EL>
b2:termine	cI8Qa0
b2:terminplan	CJIKIa
b2:test	7BTE[D
b2:text	=J7UQV
b2:than	QK<>a@
b2:that	KDJaf5
b2:their	KH<AV[
b2:them	RJTH<Q
b2:then	[F?KYS
b2:these	aBaNM6
b2:they	AJcK;G
b2:this	U4IVRL
b2:thursday	6I6J1t
b2:ticket	EMRN<W
b2:tiene	cI:[=O
b2:till	QFZF3F
b2:time	_H>AGN
b2:top	@[aG>I
b2:total	@%;CAm
b2:transfer	IJaNLI
b2:trial	BHFGJa
b2:trim	GKINGa
b2:trimestre	KF=GaH
b2:trip	FL4MEm
b2:troi	C8CJGg
b2:tu	7g;JYC
b2:turn	7M:G;p
b2:tussen	=@>IcJ
b2:two	:?d:[F
b2:u	a4&b6T
b2:uiterste	H?>_FT
b2:ultimo	b<.;3Z
b2:um	qIJE>3
b2:un	]G<8:]
b2:und	NSRT1R
b2:une	AaPKCL
b2:unit	L@0HXZ
b2:uns	1BS[HX
b2:unser	IHIJGa
b2:until	1GMI4^
b2:up	VAS?.R
b2:us	.CSXAm
b2:use	0EsC/<
b2:used	>FXMLW
b2:uw	"VIGQa
b2:va	NEa:LF
b2:valable	IKmIE3
b2:vale	>JbC/I
b2:valid	=FTCWN
b2:valida	YIYH?C
b2:validity	AGqH@1
b2:valido	;HUC=U
b2:van	"4aB#^
b2:vencimiento	7/iHBI
b2:verrà	@c=FV=
b2:versement	J9BIAa
b2:verser	bILKF@
b2:vervaldag	0bQMFM
b2:verwachten	aDKL[6
b2:via	:RCI>b
b2:vigencia	?DNFAa
b2:vigor	>JgIA>
b2:virement	]=HDFJ
b2:visit	>HMJaI
b2:visita	CFRG8b
b2:volgende	aO=DPC
b2:vom	:JZD7W
b2:votre	3eIP.Q
b2:vous	c<'?i.
b2:válida	@KXC@R
b2:válido	CMHD@a
b2:vóór	ZDZH8H
b2:want	SG@?[J
b2:was	FA:JHn
b2:wasser	II@LGd
b2:water	SIQJ@Y
b2:we'll	c6UI8I
b2:week	_<OEa;
b2:wenn	FDNY9U
b2:went	>A9LIk
b2:were	LF7I>c
b2:when	WLEN@X
b2:which	[W.HYN
b2:who	7L>KSd
b2:wie	KFF9VX
b2:wij	>?>>aT
b2:will	KLH?aQ
b2:wind	>J[KCL
b2:winter	FMINFa
b2:wird	9[,?Q^
b2:with	><T=Ge
b2:withdrawal	W?>EaC
b2:without	aIC=SI
b2:wordt	9a?HTI
b2:work	=HFHaO
b2:written	;M<]XH
b2:x	CMHOLc
b2:y	EXdZO3
b2:year	@AaC<L
b2:yearly	@EANIj
b2:you	W?EWNN
b2:you're	:F<EUf
b2:your	VV:B;a
b2:zahlen	aF?GAO
b2:zahlung	HECDAa
b2:zahlungsplan	cFNOM@
b2:zeitraum	AMBMJe
b2:zijn	LF<^:W
b2:zone	@J@LEe
b2:zu	_DWFB?
b2:zum	]D2gV<
b2:zwar	aH6L@R
b2:{x}	VY@<PL
b2:¤	SD9D@h
b2:à	9OOONY
b2:ça	_HUGF?
b2:è	09%@Up
b2:échéance	h/_EE7
b2:était	4I=KGn
b2:été	?96TDo
b2:última	>CR;5a
b2:über	BHaJBC
b2:überweisung	VLHH>U
b:!	MYA=[J
b:%	TDd>-J
b:;	X[>7c@
b:?	/X1XUa
b:aa	:EIMDd
b:aan	SD<RNU
b:aangifte	KB6CT[
b:aankomst	AB8Ie@
b:aanslag	KB=C8b
b:aanvraag	]FU?O@
b:aanvullende	=<T:BY
b:ab	BUAB@d
b:abbiamo	>D?F?k
b:abbonamento	>8S85Z
b:abbuchung	a_B;:&
b:abc	;EZJFN
b:abende	6IAG6l
b:abgebucht	>eCHJF
b:abgeholt	BG=MDo
b:abgelesen	;EDLHo
b:abgeschlossen	@JXJ?S
b:ablauf	L;^>1G
b:able	UL]D9E
b:ablesung	@<9J8p
b:abo	<CtA4C
b:abona	qG9;7B
b:abonado	:E=LKl
b:abonar	dC:ABE
b:abonará	J4>A4g
b:abone	aGH@:K
b:abonnement	F?RP1]
b:abono	23r=6Q
b:about	2II=da
b:above	_B[?.H
b:abre	3DRD8b
b:abrechnung	9IBMFn
b:abrechnungszeitraum	?J8IDq
b:abri	;LA=k8
b:abrichthobelmaschine	aGLLIA
b:abroad	VI=CaW
b:abschnitt	FL<E]S
b:acaba	O8x=/'
b:accept	P8O[c/
b:acces	5Eq;55
b:accesso	MOEM7m
b:accident	4F@FDn
b:acconto	;=LILj
b:accord	>FAEdO
b:account	^S;J=R
b:accreditata	6?CG@k
b:accreditato	9>?B>q
b:accredito	=7?I9s
b:acct	E^@NIM
b:ach	4GFNHp
b:acheté	GJENJc
b:acompt	iSDKE3
b:acompte	M>GJIa
b:acquitter	mHFEC6
b:acros	hH;JE?
b:action	:^=J8a
b:active	??_F?K
b:activity	@L;JGm
b:actual	6<V=9a
b:acuerdo	<JDBaW
b:ad	FD9b>W
b:add	]F=LUF
b:addebitata	?Z;J@S
b:addebito	*n1?8B
b:added	5P3I7o
b:addres	2DLAEi
b:adeyemi	>i;E]<
b:adhérent	IKDMHb
b:adhésion	C?FMUZ
b:adjust	GNFNBc
b:admission	SH:A8f
b:admit	6BcH6L
b:admitt	II?K>j
b:adult	DF_I<J
b:advance	^@7I?O
b:af	BgeFL)
b:afgegeven	CB8H@j
b:afgesloten	aF2BZE
b:afreken	DM>MFg
b:afschrijv	/y>DA-
b:afspraak	BF?Bp/
b:after	W@]8:N
b:again	N=GAOa
b:against	UEXI?J
b:age	?I9I?j
b:agenc	CFAK<i
b:agent	FEABMc
b:agm	KC4A,i
b:agre	VLa@3H
b:agreement	7F_UCP
b:agua	Z84G>n
b:ah	<FI@VZ
b:ahead	fB1DIL
b:ahorro	.X?E>c
b:aid	/>a@^J
b:airline	@M?JDd
b:airport	@J:MAh
b:alarm	?JI=T]
b:algemene	IB@JGg
b:alla	<Xa>MJ
b:alle	?>L9Bd
b:alleen	<G]QJD
b:allegato	cG7@NF
b:allen	?MDJ@_
b:allgemeinen	HL?GDe
b:allo	7?^K^A
b:allotment	SI[I?K
b:allow	MAXE1O
b:allowance	;KELNh
b:almacén	BFDNBf
b:almansa	bHLLL>
b:aloi	@ADHCg
b:along	TEEK8[
b:already	?I>OKi
b:als	nRUME/
b:also	QJSPZ;
b:alta	:==I>o
b:alter	CIKNJb
b:altri	QZZB7I
b:amend	IL>NIe
b:amende	nLFJM5
b:amount	eK8E;N
b:an	FF<EZa
b:anche	5ABZJa
b:ancora	D<a0OL
b:and	QJaC_@
b:ander	/TESPZ
b:anderen	=g6C>O
b:anfrage	MNENHb
b:angebot	;G<AU^
b:anmeldung	8G1<lI
b:anneli	9B>J<s
b:anni	EHiJ[4
b:anno	6PSaPC
b:annual	I9D;dN
b:annuale	D:MW>W
b:annuel	>SeJB<
b:annuelle	MMP:JT
b:annulée	ELCEIc
b:année	6<X>YO
b:another	T9^PN@
b:anreise	8@8HfB
b:ans	-=a<VD
b:answer	:E3:Fk
b:ante	b1IXc-
b:anterior	8ALJEi
b:antigüedad	=H>DaX
b:antiviru	FMaKCI
b:antrag	LE[6ZH
b:anträge	AK?FcD
b:anual	GJh:N=
b:anulada	@B66?p
b:any	P:CLbK
b:anyone	OL@?cI
b:anyth	eQL;^1
b:anzahlung	Q@AE8Y
b:apertura	@J=HYZ
b:apk	88aE<K
b:app	L?H_Y8
b:appeal	A<37qC
b:appear	DJ9KRZ
b:appel	aB>W>A
b:appli	NCYF?O
b:applicable	IH?NLf
b:applicant	8MALBi
b:application	OD)<Pe
b:apply	=G,A_a
b:appointment	/;TFYQ
b:approv	H=ICSa
b:approval	?JbL>E
b:approvato	EJFNAg
b:apr	d@JE8B
b:apre	FA;;8n
b:aprè	?2h[0=
b:apt	=O=NJl
b:arbeiten	AKGLAh
b:arbeitsverhältni	HNcMG?
b:are	^<MHPI
b:area	LMHOHa
b:arequipa	?E>KDm
b:around	?8FC+r
b:arrangement	ZEWI=K
b:arrear	885@;r
b:arrendamiento	LMgNM:
b:arriendo	DKiJG@
b:arriv	PA,A*v
b:arriva	B@a=3Z
b:arrival	1;,Dk>
b:arrive	O6a;6Y
b:arrivera	?@XGC^
b:arrivo	@@=Hh;
b:arrivée	BA6HaG
b:arrêter	AL;j9=
b:arrêté	FJ:JDk
b:art	==F<]Y
b:as	KQbC<L
b:ascensor	XCIF:W
b:ask	PAJ7dA
b:asked	R>;L+a
b:asking	>K>@9k
b:asks	^G;YBF
b:assemblée	BI@GZL
b:assess	5D>KEo
b:assessment	MD+8bS
b:assistenza	JKFL@a
b:association	:JDKaS
b:assurance	B?FU;a
b:at	^BF@TQ
b:atelier	EKSJb@
b:atención	<BCKGl
b:attend	C=)>a[
b:attendiamo	hAIJK8
b:attendu	oBCDZ-
b:attestation	;=NHC_
b:attiva	<E[9=_
b:attorney	MMcLJ@
b:auch	<Fa?<]
b:auction	3I;L:w
b:auf	J9aPBK
b:aufhören	FMMa<C
b:aufnahme	LNAOLc
b:auftrag	UCP::a
b:aunt	ZN;NLX
b:aura	4^=GMU
b:aus	(QdL4X
b:ausgabe	9:OJ@_
b:ausgeführt	=E?MHl
b:ausgestellt	?EGI<r
b:ausgleich	^]B@8<
b:aussi	LB[G=a
b:australia	BMNK?b
b:austritt	9CDe8S
b:auswei	>HiGN8
b:auszahlung	"11C8~
b:auszug	JJAIHe
b:author	HKBM6m
b:authority	YM^LO=
b:auto	QVOi66
b:autolettura	=I7JhA
b:automatic	1g5DAO
b:automatically	@P@SCa
b:automatico	A]9RAO
b:automática	@92UGi
b:automático	7mHMG6
b:autopay	*rHE?8
b:autumn	I>U]5R
b:aux	6VT8=]
b:available	Q=Q@=V
b:avant	X1M]W;
b:avec	j;G5a8
b:avenue	IMJOBf
b:avez	U:HLSK
b:avis	389^<c
b:avise	9K>Pc:
b:aviso	A:&g1a
b:avoid	PC8c6R
b:avoir	QA>]AO
b:avon	@A;F:q
b:avvisa	MKCKBc
b:avviso	3Z3AA^
b:avíseno	8L;fR9
b:award	J?ME-]
b:away	E3R<<b
b:año	QFMc3C
b:años	EEgFD@
b:b	E2b<MI
b:baby	>@/FEq
b:back	4HL=hT
b:badge	7;n>=D
b:bag	7HeES?
b:bail	0?XN9U
b:baja	#:Wv";
b:balance	SEVH:V
b:ballot	+I0FiJ
b:bancaire	VLZG@O
b:banco	IaB?RD
b:bancomat	CJJNMb
b:bancontact	;W?IBa
b:bank	P_-<IU
b:banque	HM;GCb
b:bar	SD/BK_
b:barca	:EcV7=
b:barcode	1L=NAr
b:bari	DF@K>j
b:barn	@LHMC_
b:based	_K6NH_
b:basta	d4Pl*+
b:bath	=K]L?T
b:bay	=G?VZW
b:beach	BJUM?a
b:bear	^J:L[C
b:beat	>F=LCn
b:because	W>XF:J
b:becom	aIOMJJ
b:bedingungen	HH>ZBa
b:bedrag	_J6?:V
b:bee	NL>Kd>
b:before	U<NJQM
b:befristet	8CY=1S
b:began	2C0F?z
b:begin	??JDTY
b:beginnen	^UFIW=
b:beginnt	BGJF9b
b:begint	B@>FeC
b:begleichen	k@C@9E
b:begun	WHZI?F
b:behandel	AFHMIg
b:behandlung	;J=LEp
b:behind	KBa@TJ
b:bei	ZUW?W8
b:beim	OZ9ADW
b:being	O4MV)Z
b:beitrag	LO9F;^
b:beitragsrechnung	7=?F?n
b:bekommen	IC?@VX
b:bel	=M=_FT
b:belastung	9m>F@5
b:bell	]H:H8Q
b:bellinzona	SH=LD^
b:below	@W7aXL
b:benefit	N:bF9K
b:bent	2^B:YO
b:bereit	:BKE=g
b:berth	mEFW@;
b:bescheid	WC.:aW
b:besprochen	D<aEYI
b:besteld	BD<L:p
b:bestell	FBEJCd
b:bestellen	<F:7ZX
b:bestellt	KB:H;d
b:bestätigen	?E[COO
b:betaal	~E?=3&
b:betaald	R8Q6.Z
b:betaaldatum	QL9=>T
b:betaalt	hc6@5/
b:betaaltermijn	_97EFL
b:betal	S_Z:%?
b:betalen	Y4M:AO
b:betrag	Nh::4O
b:betreff	>FBIAf
b:betriebsferien	GM=JDf
b:betriebskostenabrechnung	HKEMHf
b:between	>F9IOn
b:beurt	4;=H^M
b:beyond	7G_F4N
b:bezahlt	05QFAk
b:bezwaar	/I:8aT
b:biblioteca	BK>F@h
b:bicycle	:JGJZW
b:bien	h84@3J
b:bijdrage	a:BFFM
b:bike	C@ZEb@
b:bill	dG=H7U
b:bin	7CTHPR
b:binnen	g2N5S:
b:bins	<A3J?r
b:birch	CMHONc
b:bird	2D7KZi
b:birth	JMFNKi
b:birthday	NKOK>W
b:bis	M7RRVL
b:biscuit's	:I9KBm
b:bisher	LL:KJg
b:bit	c;aMG7
b:bitte	]A@Qe*
b:bitten	[DB>a=
b:bizum	rI@961
b:bleiben	7D_>/]
b:bleibt	8HIADd
b:blijft	VNYR,F
b:bloccato	=QLEKW
b:block	*DaGUL
b:blood	9B4A^R
b:board	F<.BdV
b:body	DJ:G^S
b:boete	AFFLCe
b:boiler	D8JBGa
b:bollettino	j=7FC?
b:bollo	3:e@;_
b:bolzano	=D@MGf
b:bon	1@T6m<
b:bond	I4[H:T
b:bonifico	a%36,U
b:bonu	8DQB[T
b:book	U>A>Ka
b:booking	@M?LVT
b:booster	/;2CoJ
b:borgo	FJEKCb
b:born	CI@JEp
b:borrow	[Ga@??
b:both	tE@EO4
b:bottl	>L=HVa
b:bought	K=:F9h
b:bowl	NKVE:X
b:box	?>]YGP
b:boxe	2B>H]W
b:boîte	VV1@TV
b:branch	FA+DWg
b:brauchen	Q=Q_V0
b:break	FBPSk7
b:breakdown	6F[JKO
b:breakfast	UJ8LNT
b:bremen	DMGNEc
b:brest	IJALDe
b:bridge	8EHI<d
b:brief	1?NMOd
b:bring	p;"9CM
b:broadband	AaLH7Y
b:broker	[<=EbA
b:brought	QC>IXS
b:buchen	_lBBC"
b:budget	>JBNFp
b:build	TAPF:P
b:builder	LL/C<l
b:bulletin	O>9HK]
b:bureau	fGAE9M
b:bureaux	GJ>U@a
b:burgo	GM>=Di
b:burn	HLIN>f
b:bursary	KKEK@a
b:burst	BLCM?j
b:bus	J6F:Jb
b:buse	CJHJ?a
b:busines	VAQA:P
b:but	dDK1IL
b:buy	2G/B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	NIR7CW
b:c'est	hSa^3(
b:c'è	:I=C:j
b:cabin	@M^MJV
b:cabinet	L]SEV=
b:caduca	06qA5>
b:caducidad	<;c@AH
b:café	VI@G?X
b:caisse	Sc4ET=
b:caja	Kb3<4Q
b:cake	QI8K:d
b:caldaia	AKY@GX
b:caldera	KKDKGa
b:calendar	dB/ARF
b:calendrier	<HDK=l
b:call	dDOW>C
b:calle	AFQH=a
b:cambia	:SFXAX
b:came	>@2H8w
b:camera	DK@M9k
b:camp	0@-BhH
b:can	Q=GKRV
b:can't	7<e-[L
b:canada	H>^;6R
b:cancel	/?AiY=
b:cancela	JIU[B;
b:cancelación	D>_9g0
b:cancelado	UB37@e
b:cancelar	cHCGT6
b:cancell	H;PS>Z
b:cancellation	HA0ePJ
b:cannot	aK]J6A
b:canone	Jd.B1R
b:cantidad	aBFKCM
b:cantine	ZE:?;X
b:caparra	TUEG;N
b:capital	9N9IGe
b:car	89aKIS
b:care	ECd<MK
b:carga	6j:F=C
b:cargará	WR@E?H
b:cargo	Ca;SOE
b:carnaval	JJINDd
b:carnevale	EI:JQY
b:carol	AKEE=f
b:carpet	>N9KUa
b:carri	EP;7Vc
b:carry	PEJg2H
b:cars	CK5JaJ
b:carta	"na:"G
b:carte	QIU/CW
b:cas	ELV<^P
b:casa	2EE;hS
b:case	H7=eBT
b:cash	m:<@<A
b:cashier	]K>L7Y
b:caso	@ZM98[
b:cassa	[BN>^9
b:castle	DLaJ?L
b:causa	BADG<j
b:ceas	<CuE>-
b:cease	4@yI9)
b:celle	>EaIAJ
b:cemetery	GGFIBa
b:cent	@N[NET
b:central	<JYV[=
b:centrale	AC_B5P
b:centre	EID=Qa
b:centro	8AOBN[
b:ceremony	=J@MUW
b:cerrada	>I?J>n
b:cerrado	8D8D7s
b:cerramo	_G=MBK
b:certificado	?GWZ:M
b:certificate	,A_=JU
b:certificato	<FaH1X
b:certify	<HULG^
b:cesserà	>AYD;Q
b:cette	PDQ^.Q
b:chacun	DeBID?
b:chair	OC8HRT
b:chang	@;<7e^
b:change	"7G/wB
b:chaque	6a4?]U
b:charg	Lc"T7U
b:charge	cT8DII
b:chat	;DAE[]
b:che	E^@LJT
b:check	MEO:OS
b:chequ	Pc?FDB
b:cheque	hJ.9EJ
b:chez	-9IF]U
b:chf	g,;<4Q
b:chi	7<ISFc
b:chiediamo	kGBEM1
b:child	aA9RGJ
b:childcare	ENdMBA
b:children	FKNL?a
b:chimney	:KE?@j
b:chiude	>?jD<=
b:chiusa	8J6G8v
b:chiuso	<H9D9u
b:chiusura	@F8J:q
b:choir	KG]H:S
b:choose	*CQ9n:
b:christma	MX.A)_
b:church	PB;I>Z
b:chèque	jP=:0G
b:ci	BJ6JfL
b:ciclo	ILaJGD
b:cierra	L3a;-S
b:cinco	9?cE=F
b:cita	6><CUY
b:city	OF7L8h
b:civil	BJ_L>G
b:claim	9J":_h
b:clas	:8Y:MU
b:class	_I6I9Y
b:classe	>I?LaT
b:clean	EBEJ5h
b:clear	q;=:<B
b:clearance	9HJH@_
b:clerk	ZI>C/^
b:client	]@(^0N
b:cliente	^==UKI
b:clinic	0EDEaR
b:clock	JL9I^N
b:clos	U<OBCZ
b:close	G6Wi[6
b:cloud	<AiC4A
b:club	>9aT6Z
b:clubhouse	TJ=L_I
b:co	R;VDVD
b:coach	SA4AN[
b:cobertura	I:oA;=
b:cobro	S^>B;C
b:coche	;CDMJi
b:code	8;IGaS
b:codice	@EOHC_
b:colette	AbFLW=
b:colin	CF:I2m
b:collect	No"AZ:
b:collecte	>GCL6q
b:collection	aU8C1O
b:college	^F^K;=
b:colonia	9A4I:t
b:com	N<X9PM
b:come	WXQ;AL
b:coming	IUBC=^
b:commenc	2BXF=Y
b:commence	9H6GW_
b:commencement	EF?K9r
b:comment	0I1:vB
b:commission	:C@HBj
b:committee	QF6:WS
b:communication	aICH@Q
b:community	9IFI[U
b:como	TV<d*F
b:company	@_7E3a
b:complaint	NG;I9f
b:complet	.@aH4Z
b:complete	PIH<aC
b:completion	XC6H?U
b:compra	5?V@9b
b:compt	lC<F>:
b:compte	Va(U@E
b:compter	K8ED:n
b:compteur	FF?A^O
b:comune	4<1:Pn
b:comunica	FMM]>T
b:comunidad	QYXI@J
b:con	^<QKJI
b:concedida	:CMKFe
b:concepto	:EHKKl
b:concert	@@4EBk
b:concessione	9EnC38
b:concierto	IJHKbA
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D>lFA6
b:condicion	>Ja?XB
b:condition	C@X>KU
b:condizioni	YY8FIY
b:confermiamo	KD[J_:
b:conferr	@J<M>k
b:confidential	DG:JBk
b:confirm	BD%Daa
b:confirmamo	FEVIaC
b:confirmation	<E?E=j
b:conforme	?K=AaO
b:conguaglio	GKINLb
b:congé	)AmK/L
b:consegna	BF?HM]
b:consegnato	9EXK9a
b:conseil	IIKM5m
b:consent	7K[@cE
b:consommation	HLGOMd
b:constaté	aCHKAK
b:consultation	MG6I9g
b:consumi	?HBNIm
b:consumo	C<PMHe
b:contact	DKYPa@
b:contant	;ECNEl
b:contatore	9ID>_S
b:conteggio	TE6LDf
b:content	2DLISa
b:contest	]O>JDa
b:continue	XCYNV3
b:conto	.j,3HR
b:contract	9BaF?T
b:contractor	8M<B6j
b:contrario	DZMD8V
b:contrat	K4X@4Y
b:contrato	N7aG@K
b:contratto	2KaLDR
b:contre	:[hC96
b:contribution	]@/D7U
b:contributo	@FIMEf
b:controllo	A67<]Q
b:contrôle	2=i7Q@
b:copertura	R:_N(H
b:copi	HH0BfP
b:copia	@G@JaX
b:copie	:GKDZU
b:copper	^KVKa3
b:copy	2CLAW[
b:corn	>NINDg
b:corner	ZFQJ@L
b:cornwall	HOINJa
b:corporation	[A9H=O
b:correction	,J=FlC
b:corrente	C^bE:C
b:correo	PI5fCO
b:corso	T5c7"F
b:corte	GA=H:o
b:cosa	Y^XBV/
b:cost	dJ,DNJ
b:costo	@XYE:N
b:cotisation	Ea4C=a
b:could	nA%=CL
b:council	2?L@,w
b:count	]=2BMQ
b:counter	b;CAU@
b:country	DMcJC?
b:county	VEJJ;Y
b:coupon	W@'FDo
b:coupure	XFBD:_
b:coupée	=H>L?o
b:cour	G<c>OJ
b:courier	5E=I:o
b:courrier	3=Bg;]
b:cours	7IQHYS
b:course	/@BEPk
b:court	K:W;WP
b:couverture	?BjF5<
b:cover	H>dB@L
b:coverage	:>f>S@
b:crat	<J3aYD
b:credit	K4UDA]
b:credito	H_EF=T
b:cros	<LTLEY
b:cross	BIELCg
b:crouch	JKDNHd
b:crown	/DVHaC
b:crédit	FDKKId
b:crédito	<^8JaD
b:cs	BLDLIh
b:cubierta	;FfB9B
b:cubre	9>uA9/
b:cuenta	Op%6HE
b:cumple	HFhDH>
b:cuota	_dFA:=
b:current	B;bCLJ
b:curso	-@aCWH
b:customer	KRaJ@G
b:cut	j>*@MJ
b:cycle	>F;IHj
b:d	9;[B2[
b:d'assurance	G>dHCE
b:d'auto	;LA=k8
b:d'effet	GH;LFl
b:d'envoi	=JEJ?j
b:d'expiration	=DWIEO
b:d'hiver	>EUH:Y
b:d'ici	f)>WS;
b:d'identité	BI]Ga0
b:d'inverno	<EKKeA
b:d'un	U>>TXQ
b:d'échéance	WaPIE=
b:da	MJKEaC
b:daarom	XFaH?J
b:dafür	SF3VQM
b:dag	@UYTIH
b:dagen	aAaD?;
b:dagteken	BG@LDr
b:dai	6c4Ba?
b:dal	<[CRB[
b:dall	CI@G:j
b:dalla	9g-C4V
b:dalle	@EUOET
b:dan	/6V]SH
b:danach	?_QX9G
b:dance	BGBICf
b:dankend	F@ILL^
b:dann	EN<aa9
b:dans	X5T[;I
b:darauf	DKDcBK
b:darin	8J>DAk
b:das	KO^R6M
b:dass	DE4@aS
b:dat	E^Sb8H
b:data	FaBA9Z
b:dated	IE@G?o
b:datum	H@6JZX
b:daté	>JOOMd
b:dauert	AJfD=I
b:daughter	NF:KAc
b:day	O@DCWW
b:days	bEQ<?F
b:dazu	CFAHfD
b:dd	ZA<J=_
b:dead	1GcL:I
b:deadline	U3)Jj<
b:deal	9:V@5^
b:dear	HMU=DV
b:debe	c9QX+A
b:deberá	gECU<7
b:debit	Y|+?:,
b:debito	]>;LBO
b:debt	cH:IDG
b:dec	@JGNBh
b:december	<@CLGl
b:decide	@L7?7l
b:decir	?IQW7U
b:decision	/I<?Nk
b:declan	UHE?JZ
b:declaration	;DRDdK
b:decorrenza	7=bA2L
b:deduct	Od=KDF
b:deductible	BLDNMd
b:deduction	]62B1Q
b:deed	3F@@Fk
b:deel	Zd:H;1
b:degree	>J7F^a
b:dei	Ka*:XK
b:dein	=GRA9a
b:deine	<DD7?j
b:deinen	<Q<CEd
b:del	B?QHTa
b:delinquent	k<1FAA
b:deliver	:A0CU^
b:deliveri	?K;K@j
b:delivery	C8M@SW
b:della	ARPV:Z
b:delle	C89AgM
b:dello	[KaG;K
b:dem	JZN5AW
b:demand	]E;G;Q
b:demande	CC6@Ta
b:demandé	CJIIIa
b:den	KPa=WE
b:dental	9HZC/_
b:depart	;J;LbE
b:department	6a3EQP
b:departure	;D:KO_
b:deposit	a@6B>V
b:depot	NM=KO_
b:depui	I@,S/v
b:depósito	18eF<S
b:derecho	BDaJ@N
b:dernier	>5OY@Z
b:dernière	PRVE4L
b:derrama	k]4G@(
b:derzeit	KDgEGD
b:des	H4<I]a
b:description	P@HHGZ
b:descuento	XQBC;W
b:desde	BGBR7l
b:desea	FN?W?U
b:deshalb	ZKaA8>
b:desidera	;JaJNN
b:desk	aBQYK?
b:detail	C?[D^H
b:detalle	5[A?aF
b:deux	P7fRBB
b:deuxième	Q_=KAH
b:deve	]QT^;?
b:development	>LaKBR
b:devez	^G?a<7
b:devi	<B/H^a
b:devic	=BP[AO
b:devolución	OA9E]J
b:devolver	8F;Aq6
b:devolveremo	2CHG<p
b:devuelto	/0BLF~
b:deze	[=DQVK
b:dica	4FJ^N@
b:dicembre	K^=D=K
b:dicht	AI4E2u
b:diciembre	GL:B9b
b:did	)I3I?}
b:died	FKFLDb
b:dienst	FJEMCh
b:dienstag	8?7@i=
b:dient	jLIEC9
b:dies	@9lXL:
b:diese	XAPLY?
b:diesen	>Y;9ZX
b:diesmal	;YD[HG
b:difference	Y]@I6D
b:dimanche	?HALYS
b:dinero	^AB=4R
b:dinner	BB;FVY
b:dinsdag	HD8AiA
b:dir	4I@K>n
b:direct	"e)?Md
b:director	aLGI_=
b:dis	:Jad67
b:disappear	7;aI[=
b:disc	FJbMG@
b:discharg	ZG3F9c
b:discharge	WE1HEV
b:disclosure	CK@JHg
b:disconnect	/?cKHM
b:discount	]=I>7Q
b:disdetta	5@Fs3A
b:dishwasher	>K>L?i
b:disponibile	MGKELe
b:disregard	0LIKEq
b:district	<I9C.q
b:dit	fVUPA4
b:dite	3J3[Oa
b:dividend	+JFLBq
b:divieto	LMIN>e
b:do	bSSSN4
b:dob	:D3I;~
b:doc	=MINLg
b:document	5D?F^V
b:documento	1DP>Ja
b:doe	?B2hT@
b:doen	VQ5>[H
b:does	bHHMCH
b:doet	0EEbHQ
b:doit	UAB[@Q
b:doivent	]DEDa<
b:dollar	^A?C*W
b:dolor	JMaNLB
b:dom	FHCKCc
b:domain	3Be8=M
b:domiciliation	P^;JAH
b:domicilio	8@<=iJ
b:domiciliër	.k6A9F
b:don	YE=JCY
b:don't	1=JaN_
b:donation	4E?I8o
b:donderdag	V;8BaD
b:done	5;M?Nh
b:door	MP:PF[
b:dopo	^;0BaH
b:dort	?KCG[R
b:dos	kS/;ID
b:dose	&60CeY
b:dossier	/H=J;x
b:double	-E3AbY
b:down	U9X=NI
b:dr	>=:EPd
b:draft	]^5CTB
b:draw	P9FGJ^
b:drawn	g;9LBF
b:drei	N?aKYE
b:drie	f:URA=
b:driv	0HRCaP
b:drive	6DXBIU
b:driver	@JBIZ[
b:driver's	IM@BS[
b:droit	7=bS7I
b:drop	c/I3Z?
b:dt	a95E4R
b:du	@OCICm
b:due	Y?IBaB
b:dues	QZ8E-R
b:dura	@Kl><B
b:duración	BCaEEJ
b:durante	KJGMEb
b:durata	9Az9-1
b:durée	B@]D<M
b:dus	]aSN[/
b:duty	ZF=B?S
b:duurt	KKRH@V
b:dès	G<SD1c
b:débit	@h4BQI
b:débito	8u8C@2
b:débité	Dn@FG0
b:début	>M>F<h
b:décembre	8A9HjA
b:décompte	IJGMKc
b:défaut	YEFX@N
b:délai	Z0TWLC
b:délivrée	DE>K@i
b:départ	@F.I^V
b:déposer	VD36b?
b:déposé	7[6DQS
b:dépôt	>W5I?]
b:día	aDE_R;
b:días	I<aP3I
b:dû	US;ESG
b:dürfen	^B>@^.
b:e	]BY:MD
b:each	Ue*BVC
b:earlier	8K_@OT
b:earliest	EE4CW]
b:early	2C9CEx
b:earn	/CaE9T
b:east	YNHN=U
b:easter	)IVAY^
b:eat	CK=J:g
b:ecco	HFBNHh
b:edition	>EGMEk
b:ee	9ICC7m
b:een	8@NXYP
b:eerst	8c@C:V
b:eerste	M^I=PH
b:efecto	Z3V;/P
b:effect	<A_@2R
b:effective	K=FB8b
b:effectuer	JJh<A1
b:eft	XE>J6V
b:egger	FI>NJf
b:eigenanteil	e=AF<D
b:eight	BHJF;k
b:ein	<UHd;P
b:eindafreken	CF?MFh
b:einddatum	99v@6/
b:einde	;AwO;*
b:eindigt	I1Z=8P
b:eine	c>JF,Q
b:einen	aJPQ7I
b:einer	a@XTA/
b:eingang	W=7SOO
b:einkommensteuer	b=?ICE
b:einlösbar	8B[=OL
b:einschließlich	YAE_N7
b:eintritt	BG?MGk
b:einverstanden	VKJ^E>
b:einzahlung	a7@FCL
b:election	6HPJ7_
b:electric	YIJL;Z
b:electrical	EJPL>]
b:electricity	0?aBLO
b:eleven	EJCLIa
b:elle	ZROA,S
b:elterncafé	DKHLbB
b:em	/>WC>b
b:email	5DPaRJ
b:embassy	VKBI;Z
b:emessa	DEFK?k
b:emesso	@DCLAe
b:emisión	3?VG;[
b:emissione	9=AI8k
b:emitida	@DDLEh
b:emitido	;B;K=p
b:empieza	AD:I^P
b:employee	FNKNLa
b:employer	'H9@@|
b:empti	aE;D[D
b:empty	KFO<DZ
b:encaissé	8GLONj
b:encargo	B>[JCM
b:enclos	=I.ChO
b:end	Q?SW3S
b:ende	M5Q>3V
b:ended	6A7>8x
b:endet	A2[YLC
b:ending	INjH;C
b:ends	24uA2C
b:energy	b=B?7O
b:enero	BhBE<G
b:engineer	*?8EgR
b:enjoy	0EaD3c
b:enrol	JM:AYV
b:enter	9HNFTZ
b:entgelt	@GCHIf
b:entitl	3C^IBR
b:entrada	6?0]e=
b:entre	N-/CMg
b:entrega	a2+VaF
b:entregado	DGDN>j
b:entretien	:AH@eF
b:entri	bHFCa,
b:entrichten	qG?GA0
b:entro	c3@_a1
b:entry	V@^BIC
b:entré	JLIOIb
b:entrée	DD<LEe
b:envelop	RJ:L9_
b:envelope	rG>F<:
b:envelopje	aLAH:O
b:envoyé	>GBI;l
b:er	YL?DKR
b:era	.87D9{
b:erfolgt	6O=GDi
b:erhalten	%9SDBr
b:erklärung	0A;Ho:
b:erlischt	:Ala<,
b:erst	;YIMMX
b:erste	I_*@2b
b:erstellt	?I?MAj
b:ersten	a]DE<9
b:erstlaufzeit	GLU:FS
b:erstmal	;fd3D6
b:erwarten	s?@GY)
b:esce	CE>J<n
b:escrito	DF5aRP
b:ese	YDBW>R
b:eseguito	7<2CRa
b:espace	<>Oa:J
b:espèc	aEEF?I
b:essensgeld	>_HIIJ
b:est	V?O<IU
b:esta	VPR:SF
b:estar	^B3AXI
b:estará	=;CI@o
b:estate	LJAJ;[
b:este	CA9Z]Q
b:estimat	5@CFPa
b:estimate	/G.G<{
b:estratto	@AMC>g
b:está	GKd/NN
b:et	E]N-k<
b:eur	lT%A,G
b:euro	kd,@.E
b:even	WRSX<I
b:every	R7;;M]
b:everybody	KJXF<X
b:everyone	QI7F8e
b:everyth	SJ:D8e
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_M
b:examen	8C;CWV
b:examination	OB.GcQ
b:example	.<ca1D
b:exces	gC;IBD
b:exchang	?G6JAo
b:exchange	6@7I:t
b:execut	FL@KFd
b:exemption	<DhLF>
b:exercis	5K3IAt
b:exhibit	@L>LFf
b:exhibition	<L1J>s
b:exigible	oK6D<5
b:exp	*1u:/8
b:expect	S9;6/e
b:expedición	FK=KFj
b:expir	88b@6R
b:expiration	+5_A6N
b:expire	;2e?Y>
b:expiry	"<oB;D
b:export	DMENMa
b:exposition	HN;JEe
b:extend	XDW5?J
b:extra	F3ODX[
b:extracto	@JBLBi
b:extrait	BHAMAn
b:eye	BI2MVd
b:eén	YBTW9H
b:f	S:QBaG
b:fa	aV=D4N
b:facciamo	FG>I@g
b:factura	GN2:eP
b:facturación	BL<G]S
b:facturado	EHGNKh
b:facturation	LKCMLa
b:facture	DK@EKg
b:facturée	MMEOKc
b:factuurdatum	P<AF>b
b:fahren	GO<MPf
b:fahrzeug	=EMK=b
b:fail	1EUHDo
b:fair	IF4KV^
b:faire	W[1bC3
b:fait	.:N:Kf
b:fakturadatum	<G@JBm
b:fall	d7OW9>
b:famiglia	<I:FaZ
b:famille	]ER@=S
b:family	ICUH;]
b:far	:HjG?G
b:farm	AHFEMc
b:faro	HI=K@g
b:fase	DJ@MEl
b:fast	9>9KY_
b:fatto	]MZR<B
b:fattura	DaKF@M
b:fatture	NK=HcA
b:fatura	-BEICt
b:faut	gLAHC:
b:favor	fJ<>Q4
b:favore	<=A<]^
b:februar	RhBFA5
b:februari	Xb?KG<
b:february	cE]H<;
b:fed	<KFNJi
b:fee	hR4?;J
b:fees	|9@@)4
b:fell	;DFJ>i
b:fence	7B:E8n
b:fenna	EDaE?C
b:ferien	:IWH<U
b:ferme	ZF;IAY
b:fermeture	EH=WDa
b:fermé	EGKJ>d
b:fermée	AF=K;q
b:ferry	UJ8B:f
b:fertig	@H?NEi
b:fest	a?^F7<
b:fetch	EDXEf>
b:feuille	Y@:IXJ
b:fibra	5=dICM
b:fibre	S@9JAd
b:field	5CPFSU
b:fiesta	HMANEh
b:fifty	CMfONC
b:file	3aD9_S
b:filed	7IIH^Q
b:filiale	?J=GcE
b:filing	FE2Hi;
b:fill	J?8IaL
b:fin	P/XSHE
b:final	hAO=BC
b:finale	?E9HQY
b:finaliza	CHmGH5
b:finance	PEAMCa
b:financial	=LSLKY
b:find	AGa:Ea
b:fine	k;I:DA
b:finisce	;Qu?3-
b:finish	:8o<"L
b:finit	?>t?<-
b:fino	P8RUJK
b:fire	;IhJ5C
b:firm	SFJI6V
b:firma	U<MSDR
b:firmado	OC@:eB
b:firmato	8EIA^P
b:first	YW5>>V
b:fiscal	AI?MIk
b:fish	UJe@KA
b:fissata	?BGCeH
b:fit	VJaG:C
b:fitnes	FNCMHa
b:fitt	M@1E2n
b:fitter	PI;K@b
b:five	]G?Aa@
b:fix	]EjB61
b:fixed	7Po=I>
b:flat	<@P;aV
b:flight	;G3J0~
b:floor	:I2K;r
b:flower	?L>LdU
b:flu	<M9JaT
b:flue	ALHOJg
b:fly	3AV?ZS
b:flying	ZD;J<S
b:fois	FcMDTE
b:follow	Ma%>IT
b:fond	X<@E=Z
b:food	4CHINl
b:force	3CeB2L
b:forderung	?IKOMc
b:forfait	3BSKEf
b:forfaitaire	cNIMO@
b:forget	2G[K6d
b:form	@IGN]J
b:forma	;aDG>X
b:formule	B>PX5Y
b:fortnight	Y^9KGD
b:forward	LE<CcH
b:foto	AB5FSf
b:found	]A3[;J
b:four	T>W>;T
b:fr	S]'=aA
b:fra	@F?J:k
b:fraccionado	c_MNN1
b:fram	9F^H<J
b:frame	AJtF>.
b:frau	:??DVa
b:free	5>Y4Ca
b:freiburg	FIBMEd
b:freitag	WC<]U@
b:fri	W9*H^D
b:friday	V9XNNE
b:friend	7EfE5N
b:frist	V;DIBV
b:frost	a@8J;U
b:frühesten	;dN?;S
b:fue	88;E@s
b:fuel	KIOL?X
b:full	c;KQ@L
b:fund	X:V81R
b:funeral	BF?G6j
b:further	Q;QBLS
b:fv	;GaKFK
b:fällig	ZZa>A4
b:fälligkeit	ZKM9AI
b:fälligkeiten	n;BG>>
b:fälligkeitstag	S??HAU
b:février	a]VKS2
b:fête	YKMM@a
b:fünf	FKaIEE
b:für	RE@RNT
b:g	8C[G=X
b:gaat	9k@9(N
b:garag	<KLJg<
b:garage	X9TO?I
b:garanti	3Pa3QO
b:garantie	4Ln<3?
b:garantito	@KXG8R
b:garantía	9DhE2E
b:garanzia	5<h?9G
b:garden	7=@=.p
b:gas	7AJDbP
b:gasto	U?8@aN
b:gate	E>]C%Z
b:gave	CE^D2T
b:gb	F=kI8<
b:geb	ADCJCq
b:geben	BG]ZF3
b:geboren	FGCHEg
b:gebrauchte	aGLLIA
b:geburtstag	JI@K@h
b:gebühr	RP3D?W
b:gebühren	a>IHJE
b:gedaan	BAYJ8X
b:geef	=97;n:
b:geen	Y7YEWB
b:geht	RJhO%@
b:gekauft	@E9J>l
b:geld	eQ5%;S
b:geldig	<CT>6Y
b:geldt	1BM:TV
b:geleverd	YD@K?S
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gemeente	LA;G/l
b:general	:IILg?
b:generat	AJDF>h
b:gennaio	aT<G?H
b:gentile	EGOKBa
b:geplaatst	DE=D@l
b:geschlossen	<GgB2@
b:geschrieben	?JBMHf
b:gesendet	GH?G=j
b:gesloten	EFFH5p
b:gesperrt	BLBKAh
b:gestione	LI9a@W
b:get	U8I2NV
b:gets	rGP;I4
b:gett	<B=M^P
b:gewesen	7;ALGk
b:gewohnt	<lKLJ7
b:gezahlt	8GVGF_
b:gibt	SF3@UY
b:gift	B[.?-e
b:gilt	L;jE'F
b:ging	;=@K@m
b:giorni	V4O61V
b:giovedì	P?9P_D
b:giro	K?GNI[
b:gita	4D4A^]
b:giulia	@K>HZX
b:give	a>KaP9
b:given	]@>S"Y
b:giving	8HWY5V
b:già	N54C.j
b:gmbh	;G=JFk
b:go	P^N<6S
b:goed	EER;9c
b:goes	He><"[
b:going	R:MG:X
b:gold	@AGF>d
b:gone	(@e>0Q
b:good	G;cFAH
b:goodbye	3GbL@M
b:got	K9];YI
b:graag	k>K4V'
b:grace	sD/a6.
b:grand	DKHN>f
b:grande	AF?MXS
b:grant	:6a>*X
b:grateful	mMIK?3
b:grati	'89,Nx
b:gratuit	BI8aY;
b:gratuita	3A36Xf
b:gratuite	5HN4PX
b:grave	gN[ON7
b:green	3HTE_J
b:gribouille	>FHK_W
b:gros	2F4I@s
b:ground	aa6H8H
b:group	8JJH>d
b:grundsteuer	e<;H?I
b:gst	5T8Y;g
b:guarante	4EiE8=
b:guarantee	;EcHAF
b:guest	5IRD7a
b:guthaben	4CYFC_
b:gutschrift	7@>JCp
b:gym	6ZhJE@
b:général	IFCLDg
b:générale	OC<DUQ
b:gültig	@EVA8Y
b:h	Z>a2>K
b:ha	S6NL6a
b:habe	WF;E@U
b:haben	J2IFCb
b:habitation	AJiDB?
b:hacerlo	JFaY<E
b:had	*S.MHy
b:haftpflichtversicherung	/LKNLq
b:hai	eI9JDM
b:half	rL0EQ>
b:halte	AMHI8h
b:hamburg	GJ?L=l
b:hammer	>I?NFl
b:hamper	6^?NDb
b:hand	P;COVT
b:hanno	.K[A1^
b:happen	i[5C@:
b:harbour	O6VT0W
b:hard	;L9d>V
b:harold	DKCKCd
b:hasn't	jG4V0D
b:hasta	U.XYM@
b:hat	&CV44s
b:have	P@MQ[G
b:haven't	E@c[J<
b:having	TJ=CaE
b:he	X@#6cE
b:he'll	KIaI4S
b:he's	fB?IQB
b:head	TEBD7_
b:health	*XC<iO
b:hear	H>:SZS
b:heard	SIUD<P
b:heat	UB[C3F
b:hebben	?OY3OZ
b:hebt	?>5AXa
b:hecho	8ECJBl
b:hedge	8J9?Yd
b:heeft	06Q=8k
b:heer	BESI?U
b:held	[<%DB^
b:hello	-EaE>R
b:help	e>FE;E
b:hem	19P:U_
b:hemo	AGDK>j
b:her	Q:28Fl
b:here	YA[>II
b:hereby	GIbD:J
b:herinner	B@DK=k
b:herr	OG>EcC
b:heuer	[A]E<B
b:hey	?LOI^H
b:hi	U4SBRM
b:hier	YG7^6R
b:hierbij	dB@IDQ
b:hiermit	aHR=PL
b:hierover	BBCKBg
b:high	LMGL?b
b:hij	;P<DFd
b:hill	:K=MCl
b:him	DB=>U]
b:hire	U8e@3A
b:his	FXI6SQ
b:history	3>>Jaa
b:hoeft	6X@:Pa
b:hoekstra	<IJMLi
b:hof	AJY?=W
b:hogar	9EILLd
b:hoja	>?9DbO
b:hold	OIh7S<
b:holiday	SAPD0U
b:home	<?>CYe
b:honour	LEaD:F
b:hope	QJ:H6_
b:hospice	IF?IaH
b:hospital	^@bD/A
b:hospitalisation	MNDOMb
b:host	=@_H8M
b:hot	?GUE?V
b:hotel	^7-ETM
b:hour	3G4DNw
b:house	QAa@4I
b:how	;aSLYF
b:hp	JK=LMc
b:hrs	8D_IaD
b:huidige	DFf?:F
b:hurry	TDEF>]
b:huur	KMLB8a
b:hygienist	KH=LTP
b:höhe	UX@IFN
b:i	GEN@Ad
b:i'd	xJ7GL(
b:i'll	QB1B/_
b:i'm	+E.C4~
b:i've	UG@I7^
b:ice	=JLIFc
b:ich	i46J;P
b:id	4;XBcI
b:ideal	ACKLEg
b:iets	@a:KES
b:if	W>CGdF
b:ignore	"F:G5~
b:igual	a8]Y=0
b:ihn	]]VFA1
b:ihnen	;/>=^e
b:ihr	8>j9EP
b:ihrem	PaHFM?
b:ihrer	&aC@VS
b:ii	aU1F5M
b:iii	lQDKC2
b:ik	A7-9dR
b:im	CCX?VU
b:importe	a=8?0S
b:importo	Ag8D?O
b:incasso	EU<E>V
b:inception	VK7HEa
b:includ	L6QZLM
b:income	@EKFfQ
b:increase	5E@LLq
b:info	@EYH[E
b:inform	?NIET^
b:information	=[XC5I
b:infraction	<KCMAn
b:ingang	>GBG?m
b:ingangsdatum	EBEJBj
b:ingresar	nEFD?7
b:ingresaremo	,>MFFv
b:ingreso	V:<D=X
b:inicia	B=[JBN
b:inicio	Q?8CTZ
b:initial	YMiNN2
b:inizio	DF<G:q
b:inleveren	6Cc3e+
b:innerhalb	W?=WCQ
b:inscription	5BTCd@
b:inspección	=IXI?[
b:inspect	0CYC1a
b:inspection	,6_<DT
b:install	885G@r
b:installment	J2HKGa
b:instalment	aW5G@G
b:instead	CD/Tad
b:instruction	7H7k;D
b:insur	BDP=;[
b:insurance	"?j:DS
b:insurer	7bF<8^
b:interac	78JNNl
b:interest	Z4FD3X
b:internet	ICO6QV
b:interview	=G.DU_
b:into	G7;SGh
b:introductory	6EiJDA
b:inv	9GFJHq
b:invece	TBQ_6P
b:inventario	7F5G^Z
b:invierno	@N9I;k
b:invit	DM>MHa
b:invitation	;I8BSm
b:invitiamo	iLHGF:
b:invoic	VK<ISL
b:invoice	WA8IC]
b:io	LD8>1i
b:ip	CHINOa
b:iscritto	?GcO3G
b:iscrizioni	>I;BVX
b:isn't	]AaN6C
b:iss	>JTLAT
b:issu	'FGB4~
b:issue	C@FF5k
b:ist	O7b4_C
b:it	c@]EK?
b:it'll	7cRENL
b:it's	TNeDS4
b:item	8;JEhG
b:its	>I[=4Y
b:itself	W^8D3R
b:iva	+ka@=7
b:j	>GaKBR
b:j'ai	=?LIQa
b:ja	O[X<5R
b:jaar	4DfLGG
b:jaarlijkse	=5XB<_
b:jaarnota	GH<KCg
b:jab	<GBEYa
b:jahr	_EFT:I
b:jahre	;EkA:?
b:jahresbeitrag	Nb>SB<
b:jahreshauptversammlung	@B6BbN
b:jan	RCII?V
b:januar	IaZC>J
b:januari	R^>BAE
b:january	JT?HMX
b:janvier	N_9G@N
b:je	FTW=?X
b:jetzt	HYN87W
b:jeudi	W?8FXM
b:jo	?EPK<^
b:job	=GXKB[
b:john	;MBNJk
b:join	HCA?,o
b:joint	SBQ>[G
b:jour	B8SOXJ
b:journey	<I]HGT
b:judg	BLCNDf
b:judge	WK<H@R
b:judgment	<LKOKh
b:juev	AEAJeF
b:jullie	=AV8XS
b:jun	kC9G@:
b:junior	_D9I:L
b:junta	97/Cb[
b:jury	?GVIYN
b:jusqu'au	E;S[HO
b:k	V:YE/P
b:kaart	CAdYO1
b:kan	D;>ea8
b:kann	9IN2aV
b:kantoor	[CNI0X
b:karte	5GR:9d
b:kassa	ZFPDT<
b:kassel	IJCKGa
b:kater	E??JBc
b:kaufdatum	@I9MCo
b:kaution	OS<DBW
b:keep	aXY2O;
b:keer	]Z7A4Q
b:kennzeichen	HM?NEe
b:kept	NF;GUV
b:kerbrat	FEHMAh
b:kerstbomen	FK<I8l
b:kes	aDBODC
b:kestrel	AK<KRc
b:key	U=[;a7
b:keys	D@j9O<
b:kg	T@9H>Y
b:kick	[=?J?W
b:kids	G@AK;f
b:kind	WHTW<F
b:kinderopvang	JV?JFU
b:kindly	]CN:X@
b:kit	QE8DS[
b:kitchen	U@W<a?
b:kl	[G<J<R
b:klaar	9a3=L]
b:klasse	1E9K^^
b:klein	:@aJVI
b:km	7G5I=z
b:knock	cBBK@H
b:know	8EVXb/
b:kom	YB>?RJ
b:kommt	GB%=dP
b:komt	S5E:_K
b:konto	]V4Q6B
b:kontoauszug	AFDLHk
b:kontostand	>BBK<p
b:kontrolle	=F:G]L
b:kopie	@LFIFc
b:kort	LR?A]L
b:kr	aF8I=E
b:kraftfahrtversicherung	CJILGf
b:krijgt	A99=1t
b:ksh	fB8J1G
b:kun	KG;Gi3
b:kundennummer	AJHMIi
b:kunnen	?J=DOb
b:kw	:@LLMj
b:kwartaal	>DQb5R
b:kwh	.6oEEH
b:kx	?JGNIc
b:kündbar	7:Bp3*
b:kündigen	EBbW0>
b:kündigung	:DEl*E
b:kündigungstermin	@FQ_>;
b:kč	cE@J?A
b:l	H9BEOc
b:l'abbonamento	4[WM:M
b:l'addebito	?X@H@V
b:l'agence	BC9U_H
b:l'anno	<SL7YQ
b:l'année	Y?UI4K
b:l'assemblea	GIFJg;
b:l'assemblée	>FBIRY
b:l'eau	EKAE:j
b:l'importo	USDA<S
b:l'ordre	7L_8_<
b:l'ultima	6ZaC;B
b:l'échéance	QWe=B6
b:l'étude	jB>H4B
b:laat	1;OXYA
b:laatst	6E?]6a
b:laatste	N>U^>I
b:label	NE2BdC
b:labour	:FaD7M
b:lads	PMZM@L
b:lady	XL;KDT
b:lamb	]G9L<R
b:lamp	=K<LZZ
b:land	J@,AdG
b:landlord	Y@6=1b
b:lane	PEIG3a
b:lang	I@<@?l
b:laps	3=c=7M
b:lapse	2E^G@L
b:laptop	gHQLH9
b:larkmobile	FA?IAq
b:las	27EPR_
b:lastschrift	8XBHCW
b:late	ZE@>"Z
b:later	b7MPW9
b:latest	iBDOF=
b:laufend	;EaHDI
b:laufende	>De61H
b:laufzeit	;@ZI6T
b:launch	<C6Iba
b:lausanne	IJELGc
b:laut	;D[E=a
b:lavori	6E6C0z
b:lavoro	<F<E7n
b:law	YGJI@Q
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	AJDKAd
b:leak	;HUGE^
b:lease	<HaJFH
b:least	CFW>KW
b:leav	LN6/Lc
b:leave	BUGWa@
b:lector	BK=LFi
b:lectura	68;CGn
b:lecture	AKCHcD
b:ledger	aH=JEL
b:leed	CJ;L]P
b:left	FHd?BI
b:lei	68EA]X
b:leistung	>EJKCj
b:leistungsdatum	?ECK@h
b:lena	G@[H:^
b:lens	HGZI?X
b:lent	AM=MBk
b:les	Na(9C_
b:lesgeld	_ZHAH;
b:less	OI<HWT
b:lessen	9KHNBi
b:lesson	<5HVeN
b:let	LAYKh)
b:let's	nHBC55
b:lets	:KnLB6
b:letter	B@GTSY
b:lettre	5CKqM/
b:lettura	5D7@fJ
b:letzte	P_)3SQ
b:letzter	KBNa#L
b:level	@HaN>Q
b:lever	;H8GOa
b:levy	iA5H@C
b:ley	BD4C;t
b:li	R?>;RU
b:library	5DOFS_
b:licence	?DiH1I
b:licens	;GQ?KX
b:license	MNaNMB
b:lidmaatschap	HGMY@T
b:lieber	GLDa@X
b:lieferung	M?RFJV
b:liefst	ZJ><h/
b:liegt	LEPW.W
b:lieu	<R5DRY
b:life	RIaEZ2
b:lift	TUAD.Y
b:ligne	W71:SX
b:ligt	5?4>Si
b:like	rAGA],
b:limit	R?BE6Z
b:limite	U8XZ>D
b:line	'<a:2X
b:linea	9C[H;P
b:liquidación	JO@NLe
b:list	">APa_
b:listino	?A@KDf
b:litr	LGBJ5b
b:little	6DWGP[
b:live	LEWE5U
b:livraison	GLDL8k
b:livré	FIAK>j
b:llega	>B[E8[
b:llegada	HIFNaD
b:load	HP?C1e
b:loan	h>BBOD
b:local	>=?JXa
b:locataire	TH0H:j
b:location	a8kWE.
b:locazione	BGbKCC
b:lock	"2d:dA
b:locker	.Fj9PL
b:loculo	GI^J=L
b:lodg	@4EBcY
b:lodge	SF3DaM
b:log	CNA>aV
b:loi	FFBKEh
b:longer	JEf=L@
b:look	;8;9^b
b:loonstrook	JOGMMa
b:loopt	GHe0.J
b:looptijd	7@m@5=
b:lopende	=DaF?E
b:lorry	UFPM9R
b:los	XK5H]M
b:loss	:JJMDi
b:lost	LBa?3J
b:lot	i@4IF@
b:low	:JGLYW
b:lower	:GYI=S
b:loyer	Va)?;P
b:lsv	9iCKH8
b:ltd	LM9OFj
b:lump	V6<KG]
b:luna	FHbJGA
b:lunch	ALGMCd
b:lundi	>F9[1k
b:lune	CBICcE
b:lunedì	EE;AYO
b:lyon	FJENHf
b:längsten	[BV=7T
b:läuft	5Ir00>
b:lì	GICNHg
b:límite	a;RX<B
b:línea	[<LP8Q
b:m	H9^PND
b:ma	O=)TXO
b:maak	v;:>M*
b:maakt	cH=G;M
b:maand	9[VKBN
b:maandag	AE9ZQU
b:maanden	1FlC7D
b:maar	OGY@SN
b:machine	@FDGGd
b:madame	8G2ZbU
b:made	<?;ASm
b:maestra	RI9Bg4
b:mag	VA^V6F
b:mahnung	V@>I:Z
b:mail	I8QSGU
b:main	=@Rb0M
b:maintenance	XB<IES
b:mairie	]E:C7b
b:maison	9HDH;n
b:make	i9C3OD
b:maken	5??<Ql
b:mal	8X:[AQ
b:malgré	@GFMDj
b:man	NBN>OS
b:management	PB5BKX
b:manager	?;A=Ee
b:mandat	7bP;LI
b:mandate	-TBJP^
b:mano	=MeGY;
b:manufacturer's	GM>MLe
b:manutenzione	EI?I+t
b:mar	T?8F:Z
b:march	8JRMaO
b:marché	EL;J?j
b:mardi	R8.@h@
b:margaret	Y>eF:E
b:mark	>FJY<Z
b:market	XGWJ>I
b:mart	G>1?[S
b:martedì	V>T@YA
b:marzo	a;XIF?
b:match	7D8HTa
b:maternity	<GPMKc
b:math	9CGJ_I
b:matrícula	hDF=AI
b:matur	N=fA3C
b:maturity	B:s=34
b:me	m;AW?@
b:mean	dM_BV%
b:medical	5DC@jU
b:medien	:=>K^Y
b:mee	XGM:PO
b:meer	9G-aRO
b:meet	L@2FO^
b:mehr	?IVWAY
b:melden	;I63kK
b:member	^TA;NO
b:membership	5;eO4N
b:mend	<KUI<]
b:meno	,R1a8h
b:mensa	Nb<H;H
b:mensual	9XSECT
b:mensualité	OV=D?P
b:menu	4;:GMp
b:merci	nD.KZ(
b:mercoledì	J?5QYQ
b:mercredi	;CKHdK
b:mes	SXGbV2
b:mese	/H^?OP
b:mesi	4PjL(D
b:messe	@MBJ@k
b:meter	3AGEVa
b:meterstand	6B;CbH
b:mettre	[L:h76
b:mi	W/%^GS
b:mich	YKCE8R
b:mid	IO8NHl
b:midnight	TA]C6K
b:mietbeginn	WD3JFe
b:miete	_a9<1:
b:mietvertrag	BJlF@3
b:mietzeit	;KXI>Q
b:mijn	>J9[4f
b:mile	;DMMFa
b:mindestlaufzeit	8<a<;N
b:mine	?MGLf@
b:mini	BCCMKf
b:minimum	L@i@?C
b:minorée	fNLLN;
b:minut	6H7KWa
b:minute	;LBGR[
b:mir	q>.Q8:
b:mise	;E?H@q
b:miss	p<2<IC
b:mit	>aVFWB
b:mitad	a^CIB9
b:mitgliedschaft	9ISL?X
b:mittwoch	Y@5R^B
b:miércol	=D:Ti;
b:mme	DdU<0G
b:mo	3:9[Na
b:mobile	H>QG:^
b:mobilfunkvertrag	JNfPH;
b:mode	7_BIF[
b:modulo	8J<O^G
b:moet	_3(T[<
b:moeten	L9NSIU
b:moi	_G;Y9O
b:moin	<Ga98X
b:mois	*fgLE:
b:mon	S93LhE
b:monat	ZSJ:EN
b:monate	9=_c8=
b:monaten	ILdDL>
b:monday	[H.EMX
b:money	~701">
b:monitor	?K_JDF
b:montag	HI@IQS
b:montanari	<FGLHh
b:montant	Sf89J>
b:monteur	=D>Dh?
b:month's	Y;L;6_
b:monthly	eL>:4I
b:moor	JHCG?c
b:more	7SPOEa
b:morning	YLDN@N
b:mortgage	S:S?2S
b:mot	/>lXC@
b:motor	.BZA9a
b:move	9;M>YW
b:moved	);;AZm
b:movimiento	;DKMLh
b:mr	Z?2=TX
b:mrs	L<<@:k
b:mulhearne	AE<KEn
b:mum	@KCEKb
b:museum	8GGDTa
b:music	MOS^:F
b:muss	W@/f?M
b:mutuelle	Y<UJHL
b:muy	N<R[9H
b:my	]<:XFT
b:más	YO3^M:
b:même	aWECR6
b:möchten	FFXaD2
b:möglich	5B0aSZ
b:müssen	<[N@MY
b:n	J^SC6M
b:n'est	b>_C6>
b:na	L;[[.I
b:naar	S8>X4]
b:nac	DJANFg
b:nach	W/H7RQ
b:nacht	LJGMCf
b:nachzahlung	t6;G-A
b:nacimiento	KLIMKa
b:nada	/fYN5>
b:name	:=K<mF
b:named	iMJL<;
b:namely	eMLOI=
b:namur	DH;MDk
b:nant	KNGO>i
b:nata	FGAI?j
b:national	BM@NGf
b:nato	HHFLBe
b:nature	DJFMHd
b:nd	RY8FFM
b:ne	GERL@^
b:near	BL59a_
b:nearly	<I_MKN
b:need	TGKVV?
b:neemt	=IJBNa
b:neft	BMLNJa
b:neighbour	<K<F=m
b:nel	SDXG=O
b:nella	@HEG=k
b:net	g82?8D
b:nets	UH4J9W
b:netto	Y5<@;W
b:neu	EUWF?P
b:neue	WTO7CS
b:neuen	A_aO>7
b:neuer	LYEJ<a
b:new	6YI>Ec
b:ni	AJ]B;T
b:niet	ND:a:Z
b:nieuwe	&]@[RM
b:nieuwjaarsborrel	FE=?aN
b:night	J=AAeI
b:niks	<7<:5p
b:nine	BD9I@h
b:niño	@KSH[M
b:no	<A?aOc
b:noch	S@b2?M
b:noi	G[2^.Y
b:noleggio	DWaGG=
b:nominat	=EINJf
b:nomination	5J9=cJ
b:non	V8Qk4:
b:none	>H<MGh
b:nonostante	?IFKEf
b:nord	NMGNKa
b:normal	GaPE0Z
b:normally	:K7H;l
b:nos	.HUM?b
b:nosotro	2EMJ0i
b:nostro	YM=[U>
b:not	L;UIIT
b:nota	ET>D:a
b:note	O5;U9c
b:noth	AJ=@%o
b:notic	=G_K=U
b:notice	:<6tFZ
b:notificato	DE?FTa
b:notre	[9U>AP
b:nous	XN<]T@
b:nouveau	PT4N5Y
b:nouvell	;;=d8S
b:nov	DLBNMg
b:november	7ADNHl
b:novembre	5=?EZk
b:now	[7R>?N
b:nr	6>^JAX
b:nuestra	KB;@5g
b:nuestro	9BiYA;
b:nueva	NSJ?US
b:nuevo	9=,<fQ
b:nulla	INC;9a
b:number	W8A9gD
b:numero	39_?,Y
b:nummer	?G3GSc
b:numéro	5;jJ6A
b:nuova	8;U@0g
b:nuovo	OL3Z6c
b:nur	F?Kc:V
b:nurse	;LHACe
b:ny	gCNOM;
b:nächste	G@Y3SO
b:nächster	BR=WTP
b:né	HH>ZF[
b:née	IIFLGg
b:número	R]OGY:
b:o	a:;p>E
b:obermoser	Ia6B7L
b:objection	-H6:{0
b:objet	aGG@FQ
b:obra	3CLAId
b:oder	aL?aU7
b:off	LROb8L
b:offence	(D2E;|
b:offer	1C2@Sq
b:offert	GDA<6f
b:offerta	>_WIDG
b:offerte	:>5F>r
b:offic	@MDNHe
b:office	QA8S[Q
b:officer	8IKFbR
b:offre	DB=E=g
b:oficina	JE9:,o
b:og	IIDLHb
b:ogni	9=PB:h
b:ohne	aBOMOA
b:oil	QC?KWT
b:ok	BC<LFk
b:old	1KA>6r
b:oltre	aDGS@F
b:om	%4IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1?aB5a
b:online	[84H^L
b:only	>?]LQM
b:ons	I7FOK]
b:ont	GJRF>^
b:ontvangen	WN5AOQ
b:onze	S972Dd
b:ook	:4UM1l
b:operation	LL?JN^
b:opgehaald	9:;D8r
b:opgemaakt	7;9H:t
b:opgezegd	4GMW]G
b:ophalen	HK?:ZU
b:opname	IMDNCc
b:opposer	DI8c>T
b:opt	4<2Ye<
b:optician	JNaM@K
b:option	KN<KWY
b:opvang	:?QGC]
b:opzegg	AG6a7T
b:opzeggen	:EKq%.
b:or	XF?_8R
b:orario	CJ=I7p
b:orchard	MI=KAb
b:order	JaB@/b
b:ordinaria	HA;Ep<
b:ordinarie	a?ILME
b:ordinary	7E6N@t
b:ordine	AFDJEh
b:ore	4>aa1J
b:original	6C5ISm
b:other	a9S=FL
b:otherwise	YaSW8:
b:ottobre	?>DMGg
b:ou	]@SVV"
b:oud	IJ?KCg
b:our	N@*CAz
b:out	<RLDJa
b:outage	GK;M<g
b:outside	4GOF0d
b:outstand	iB0GJA
b:ouvert	DGPF<^
b:ouverture	GCALEb
b:overdraft	7?fHEQ
b:overdue	X?<I9a
b:overeenkomst	CBhHE>
b:overmaken	eCKLH<
b:overtime	2F?Fab
b:overzicht	J<GMKf
b:owe	hA2F4K
b:owed	[;8D4Q
b:own	:I<FLi
b:owner	c=.ATI
b:p	?;NAWX
b:package	T@mE?2
b:paga	ZiC3Z,
b:pagabile	f>678F
b:pagada	8@UF@_
b:pagado	G<?FBf
b:pagamenti	TJXK>J
b:pagamento	O]294P
b:pagar	_U:97C
b:pagare	jDEX9:
b:pagata	T>IA>X
b:pagato	E;/=4r
b:page	E>@GaR
b:paghi	]G?<>S
b:pago	UU6A=S
b:pague	o>3=??
b:paid	XBRE>[
b:paiement	YZ1??N
b:paint	RG:M>^
b:painter	;K7M9n
b:pair	?LHMJd
b:paket	CI]L>L
b:palestra	CA>D>i
b:panel	3@Id3U
b:panne	EL>HAg
b:panto	FE?K5g
b:papel	aKFDZ?
b:paper	2Aa8VR
b:papier	3RNE8e
b:par	P];bFA
b:para	Y(+lX=
b:parcel	FE-EJl
b:parcela	TFI^?G
b:parent	S??K?a
b:parish	VHIG3a
b:park	H@EHVY
b:parkeren	=JZP<V
b:part	c=MP3J
b:parte	6eTA*M
b:partenza	6?:KdJ
b:parti	NBNH:[
b:partie	YD6C:b
b:partir	BCRW(_
b:partire	JHKFIa
b:party	9G7@Qf
b:parvenir	aBESHA
b:pas	TL;LJZ
b:pasa	5M8DZR
b:pasado	[?6HZK
b:pasaremo	4rFKF/
b:pass	75wG,A
b:passa	WW3@c>
b:passage	AGCLBl
b:passe	Ic4C[?
b:passer	cLBC:M
b:passera	5@5DjD
b:passport	+?C?hW
b:passé	/;R@,i
b:past	a@hE<0
b:patente	EBaG9E
b:patiënt	IMGOJb
b:pay	fL=D6V
b:payable	aK2C<Q
b:payer	a[KH,D
b:payez	i=79DC
b:paying	_>:9TJ
b:payment	[a2@5Y
b:paynow	XIJL>M
b:paypoint	gIINJ=
b:payroll	7=ACXm
b:pays	>[1D4a
b:payé	BLOH@^
b:payée	UB:MLT
b:pec	DGJaAR
b:pedido	FKCM;h
b:pedimo	jIDA_,
b:pedir	=E_L5P
b:penalty	eG=D@G
b:pencill	:I?JCh
b:pension	Ea@FLV
b:pensión	;FINOg
b:people	0FVFDa
b:perdu	9E_Gb9
b:periode	RBPM=Q
b:periodo	G=aEAX
b:permanecerá	BMBJCe
b:permanencia	9FsGG-
b:permiso	>HiKC?
b:permission	8HOEQY
b:permit	?FoBN6
b:permitt	6HHK8m
b:person	FA;D]]
b:personal	>@BKEh
b:pervenire	ZMB[?=
b:período	_A=GFN
b:peso	;>BJGj
b:pet	@@R=F[
b:petit	?BW;SR
b:petra	aKDICD
b:peux	jJBE@<
b:phone	P?COSS
b:photo	AE6CeK
b:photograph	3L:EnC
b:piano	XOOB/P
b:pick	3X?>^Z
b:pidió	;fBHGC
b:pie	bK@GY=
b:pieza	8<iGDB
b:pileta	=EAHCj
b:pin	E>OIVU
b:piscina	EI?J?i
b:pitch	ZEbG<?
b:pizza	BI@LbK
b:pièc	2CaA^=
b:più	B7RaQK
b:plaat	<[a=4H
b:plac	<?9<Qd
b:place	JLd=ND
b:plan	IAaaQ6
b:plann	@]8=KY
b:plant	6J=A8n
b:plate	7DTF=]
b:platz	;aUWN9
b:play	LIUH:U
b:plaza	2>[A8_
b:plazo	Z'SUKD
b:pledge	l@9KB8
b:plein	ICfA@B
b:plek	BNnIB2
b:pls	gHAHM4
b:plumber	JKDI<a
b:plus	MFbYM=
b:pm	M?JXXH
b:podrá	KD:<_R
b:poi	B^:ZBK
b:point	&=:@Lq
b:poli	K8_<:M
b:police	:DaEZG
b:policy	;DcD?Q
b:polizza	W:PCLQ
b:poll	9H:J6q
b:pool	1EU?.b
b:port	FHFK?c
b:portal	9@EReI
b:portfolio	@AGCT_
b:portion	cL=KAO
b:porto	e>9C>F
b:pos	9ECKAk
b:pose	[<?I?V
b:possession	9HfH>C
b:possible	^A;]Q<
b:post	B=F8Re
b:postal	BZaKS@
b:postma	@H@MHg
b:postmark	jB5C3G
b:posto	_<jF48
b:posé	?CCLIg
b:pot	PFBJ;b
b:potato	WIGK=W
b:pottery	DJKI=a
b:pound	bJ=@5L
b:pour	_>NaT5
b:power	HBaH.M
b:practice	aCWL9G
b:praxi	@O?H?h
b:pre	,bUE^E
b:precio	%3MG*p
b:preferisce	H?T]AD
b:preghiamo	iHAC7H
b:prei	5R/:%{
b:preisgarantie	7B_80Q
b:premie	PX4CBU
b:premier	TX6;8Q
b:premio	HF6?Bg
b:premis	1Dl?8B
b:premium	jKT=;=
b:première	8fLE9J
b:prend	;BhD:D
b:prepaid	R<QJUM
b:prepar	2E7H@}
b:prescription	AGd@@N
b:present	NLnC89
b:presentar	8I8?bL
b:presente	7;7TaX
b:president	>K@LAj
b:pressure	?G:LBk
b:prestado	BE>E_I
b:presupuesto	=I7K@m
b:preventivo	>I?JCj
b:previa	HJDKAc
b:previou	4F,HB|
b:prevista	;ECIRa
b:previsto	1^5CX^
b:prezzo	3RS8)h
b:pric	/F9C-u
b:price	IU:??g
b:prij	0UAP5g
b:prima	?RDQ9h
b:primary	AMBMGg
b:prime	J]:GIR
b:primer	3YQ?6a
b:primera	aT9@a5
b:primero	9a[D4P
b:primo	8S[D5R
b:principal	WI3G_I
b:print	T>B=2a
b:printemp	>H;@Y_
b:prior	aKT?AG
b:pris	>HVEEZ
b:private	FJAGBe
b:prix	1=B?]Y
b:prize	5I:I8q
b:pro	k7D<>A
b:process	5B;K@n
b:prochain	?aX<RC
b:prochaine	aP6HDX
b:procè	F?XMCS
b:produc	EFDNJd
b:product	3EjY7<
b:program	EOXG@U
b:programmata	KMEN@d
b:promis	MF5A1a
b:promise	;HeD;G
b:promo	@FHH:a
b:promoción	CI2JBo
b:promotion	EI9LIj
b:pronto	:Z<H_[
b:proof	5I2?q=
b:property	aA2HWY
b:prossima	FM2@ZU
b:prossimo	Sa(9a7
b:prot	GIFOLc
b:protect	6IoD6;
b:protection	==vZ;(
b:protokoll	FICK?g
b:prova	?AbF<E
b:provid	cMJMFA
b:provvedere	aKA?<N
b:prueba	A9T?<[
b:préautorisé	6qBLL3
b:prélevé	4uBRG+
b:prélevée	1jCKDB
b:prélèvement	a]*HC<
b:présent	bH=SY;
b:prévenez	;LAUY>
b:prévu	MZ3EWH
b:prévue	>C?BQd
b:prêt	;DZFSI
b:próxima	QWD<c=
b:próximo	F_6NSM
b:ps	@EZC:X
b:public	4Y:M?l
b:publish	=B;C<k
b:pued	TDS7EW
b:puede	Y:%YZ<
b:pulizia	<A8DQc
b:pune	DLAMDh
b:purch	<LNOOd
b:purchase	B<QD:g
b:put	]I&MMT
b:può	JB0Nn8
b:páguese	r@6::3
b:póliza	B:Z:8W
b:q	JF9L4g
b:quando	ca:?Z/
b:quarter	a8@A9S
b:quay	:NBJEc
b:queda	"8V?3w
b:quedará	<CgH?A
b:quello	69Z;SR
b:questa	DJ@W9[
b:question	5KVAUU
b:questionnaire	3J4>v0
b:qui	EIUb0K
b:quien	2?>TJg
b:quiere	8FYYL4
b:quimper	KJCECg
b:quindi	aPa>9;
b:quittung	ELMMFa
b:quot	7E@MGl
b:quota	c:;Z9D
b:quotation	5I4M?r
b:quote	T>2C;l
b:r	[N:B?T
b:ra	IKDKEc
b:rabi	16T<eD
b:raccomandata	8J7cYI
b:race	WE4J3X
b:railcard	DEkJ>7
b:rain	6D:G:o
b:rais	0D@GXk
b:ran	AK2KDo
b:rappel	0?2HVi
b:rata	_a/=3F
b:rate	XQN@>P
b:raten	]KLNX>
b:rather	S@;aMB
b:rating	YL?MGO
b:rawcliffe	XM?LHY
b:rc	<CZGZO
b:rd	aR3C<J
b:re	G?6COb
b:reach	P8UNMP
b:read	4;>@e_
b:reader	FWaL@A
b:ready	8O-BQc
b:real	Z>=G[D
b:rebate	KC4D6d
b:rec'd	K?CAB^
b:receipt	MD4DJb
b:receiv	Q?9QNZ
b:recepción	Z>FPa5
b:reception	eLEYB?
b:recevon	cI=PE8
b:recevrez	0ADE<r
b:rechnung	KGAICi
b:rechnungsabschlus	EEDFDd
b:rechnungsdatum	F;@FBe
b:rechnungszeitraum	FLJMIb
b:recibido	8EELHl
b:recibimo	OD;IYT
b:recibirá	5FHH=n
b:recibo	Wm-:1<
b:reckon	LEMG;Z
b:recommandée	GI[US>
b:recommend	;FaF5I
b:reconduction	8<1g8U
b:reconduit	;L?O;f
b:reconfirm	7M_G[@
b:red	:H_Jc;
b:redeem	DDR<1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nEADA7
b:ref	5DQHCb
b:reference	WD5JMR
b:referencia	]MaKJ9
b:refresher	9CaD7W
b:refund	*>/DJ}
b:refusée	V4=JG^
b:reg	>KCL9r
b:regalo	HLhHC:
b:regel	dFM=Y;
b:register	C4C?jU
b:registrar	VH=GHY
b:registration	^<]@0C
b:registry	MJ=HWT
b:rego	M=hC6F
b:regolamento	IKRE?]
b:rehearsal	OF7FaO
b:reicht	VJVTB;
b:reiseversicherung	FEW?CQ
b:rejeté	>DGNMg
b:reken	_M<:,T
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	754=Um
b:relief	JLeNC?
b:remain	^WW;<=
b:remboursé	>D?A@k
b:remercion	aKECZ8
b:remettre	sD:;F1
b:remi	CA9A<t
b:remind	TLcVK4
b:reminder	+B7JMu
b:remise	9FFBcK
b:remit	^G7F8M
b:remov	9B?H^V
b:ren	:BYGEP
b:rendez	GA=BEb
b:rendre	T82:x%
b:rendu	6>CH=t
b:renew	MTUa3A
b:renewal	=Jc^"D
b:renouvellement	7P8dFK
b:renovación	%TSb@B
b:rent	g>-;;U
b:renta	?H@A:k
b:rental	;i]EL:
b:rente	6[aG@H
b:renueva	>TCRHX
b:renvoyer	?K>@eD
b:renvoyez	.HXCaI
b:reopen	8H7G:r
b:repa	BKENMh
b:repair	&CH@.k
b:repay	dG=C9G
b:repayment	{1->/3
b:repeat	CJaJ>V
b:replac	2DMC3r
b:replace	aHPF8N
b:replacement	aF?R0R
b:reply	*B=GYa
b:report	B>DDUa
b:reprend	7?ZA6a
b:reprennent	FXEK=Z
b:reprise	EG>CaO
b:request	V:2RZO
b:requir	T;p1,:
b:reserv	=MLKQX
b:residence	@HaHAN
b:resident	3@WR4U
b:respect	=N[ONS
b:rest	j4QB"B
b:resta	M=-a0b
b:restaurant	@MCHDa
b:reste	ePI^9D
b:resterà	FM=DaD
b:restmüll	;?FNHp
b:resto	w8AF@0
b:restzahlung	T37J<Y
b:result	2BLG0n
b:resumen	CCDLId
b:retail	CKENIe
b:retir	BJ6J=p
b:retirement	=FENIh
b:retiro	>I9[Ac
b:retour	>@8XN_
b:retrait	7l4H>M
b:return	;<>Naa
b:rev	:EAK>n
b:revenu	@ACH[W
b:revenue	UA<H=W
b:review	#4#;Y}
b:revisión	;A4@S^
b:reward	5DaKHP
b:reye	UA=>UM
b:reçu	<5Ma5b
b:reçue	CA3^8c
b:rhône	HIFKFh
b:ricevuta	>X>I>a
b:ricevuto	CE8EAo
b:richiamo	aD>KYD
b:ricordiamo	BJGK;i
b:rien	<aXO5N
b:right	TUF;UO
b:rijbewij	NOkLH4
b:rilasciata	CAVH5a
b:rilasciato	EDHJ9m
b:rimborso	;GGG=i
b:ring	bA*NVC
b:rinnova	@^OF?O
b:rinnovo	8O"gWP
b:rise	E<<FDm
b:risposta	8N6Va9
b:risulta	LUJE?Z
b:river	<LTLVO
b:rivièr	GKBLHa
b:rk	l9?JA5
b:road	A@V@JT
b:roam	<D=LHl
b:rogamo	~D>6J'
b:roll	5?/BXg
b:roma	DJWI>]
b:rond	Od0:3N
b:roof	6AOAGd
b:room	G;U<aI
b:rosario	?EDMGi
b:rosenmontag	DKDL3n
b:rota	4IFGSa
b:round	R@.DPa
b:row	WISG7K
b:royalty	YH@K@Q
b:rozeboom	<CUI=^
b:rs	XP/CET
b:rt	>FGLGg
b:rue	]I?HBQ
b:rufen	>KVMY?
b:run	M3MBPW
b:rundfunkbeitrag	8YINCb
b:runn	:LSLGa
b:runs	HJVF6W
b:règlement	jM876?
b:régler	e?=;GH
b:réglez	c?B6=J
b:réglé	@XZBAP
b:réglée	=VJIGS
b:réouverture	CGBL9k
b:réservée	DGaE<Q
b:résiliation	@=Qg5<
b:résilier	>JKS8Y
b:résiliez	:K@i=>
b:résilié	R:I6>c
b:résultat	=GcC:J
b:révision	<@;GaT
b:rôle	IKKNJa
b:rückgabe	5?2<o?
b:rücksendung	9G:A_U
b:rückzahlung	-C>HFr
b:s	T/c>a:
b:s'achève	FErCA-
b:s'arrête	DFgGD;
b:sa	4>WEaJ
b:sabato	67B7k@
b:safe	U@[K;I
b:safety	AJhJA;
b:sagen	1H=cT?
b:said	cE:FLD
b:sail	CBXH9Q
b:sailing	ENJMJa
b:saint	IJFMGc
b:saison	;DMC7_
b:sala	AHYH;T
b:salari	=_@MJN
b:salary	?Y+JAd
b:saldare	rDAC<2
b:saldata	HB=IEg
b:saldo	P0M>8c
b:sale	4L"CA~
b:salida	3C,HYX
b:salle	>K=F<n
b:salt	:H=JbR
b:salvo	BG5n;8
b:same	VY.>OY
b:samedi	HA<=fE
b:sampl	FL@LBe
b:sample	DI;LY^
b:samstag	U@13XQ
b:san	OI=EXP
b:sans	[5ZK_1
b:santa	INCNKd
b:santé	EH4Jag
b:sapin	@KCHUW
b:sarà	>[I<IV
b:sat	J9><hB
b:saturday	ZD<?a@
b:sauf	JBSj<1
b:save	9H?LEl
b:saver	8GiIA;
b:saving	AbBD9Z
b:saw	7H3KBv
b:say	NaJaa/
b:says	[4V=UA
b:scade	aMX:Y(
b:scadenza	bQWG13
b:scadenze	l<:FG4
b:scadeva	7C:KCn
b:scaduta	=>BLIo
b:scadute	;GENLg
b:scaduto	<H;IZ]
b:scaffold	6E9G7r
b:scala	9C3HdJ
b:scale	EK>LCi
b:scan	/A/?_W
b:schedul	Te3A/@
b:schedule	a4:Fe=
b:scheme	3CQC4l
b:schicken	CKYFa?
b:schilder	HJBE:f
b:schließt	CDm<;6
b:schon	TX:C?V
b:school	@<aFIR
b:schreiben	FL5c:Z
b:schrijven	Ln/659
b:schutz	BGgJH9
b:sconto	_BYJ9B
b:scout	QKLL=Z
b:screen	4FQDaO
b:scritto	6F8FEh
b:scuola	@IVT=W
b:se	M^NF@L
b:sea	DM?aYB
b:seal	5DZIEO
b:search	@J:K<k
b:season	E6XXER
b:seat	nG8?R=
b:sech	AIeAFE
b:second	~;.D%;
b:seconda	[43EVQ
b:secondo	cI^G>5
b:secretary	QEJ[[9
b:secretaría	EM=G?d
b:security	CBTI=Y
b:sede	DI<Ig@
b:sedute	BNBOMg
b:see	h;RD4G
b:seed	PD@G=b
b:seen	LF7B3m
b:segreteria	OD9RQV
b:seguir	8Ia]:9
b:seguro	G04K8n
b:sei	?==^8b
b:seis	BGbS;B
b:seit	?@1@9|
b:seizoen	SB_Y87
b:selbst	cXU:H;
b:self	_M>JDZ
b:sell	4GLU6_
b:seller	DH<G9e
b:semana	;>1Y3m
b:semester	ND6XWU
b:semestrale	WD<FXI
b:semestre	?Rb8RO
b:senior	aFZH8F
b:sent	?>5FCu
b:senza	_GYLY.
b:sepa	6W>D<T
b:sera	"aI39n
b:seront	LOI;TR
b:serv	1F-b/n
b:servic	3BSAH]
b:service	D3]CJR
b:servicio	39X87^
b:servizio	DE8L;f
b:será	/ZW9EV
b:session	P=FCWN
b:set	b-1;7a
b:settl	T?5@'e
b:settle	~B+:"0
b:settlement	q=7B95
b:setzen	s>>E@/
b:seul	FUbHC=
b:seven	_CGK=M
b:shall	DQZ5<Y
b:shar	7A0EXm
b:share	PQSD8U
b:she	*JSOGb
b:shed	0AeHEW
b:sheet	@G9BcR
b:shift	RHYJ9N
b:ship	Y92G:U
b:shipp	FLCMAg
b:shop	Q:Z73V
b:short	;MNKDa
b:shot	>G5KWW
b:should	L>?3Pa
b:shout	8J9WaA
b:shown	;=7<Zh
b:shut	S>KC?Y
b:si	Z6IWZ?
b:siamo	=IGF9h
b:sich	/MRI[T
b:side	1J7H8w
b:sie	^E:QYB
b:siempre	9laF?1
b:sig	:HDKEm
b:sign	D<GJT]
b:signature	0?TBE[
b:signé	9>V:RY
b:sigue	4DFU_G
b:siguiente	6i0J>V
b:sim	C=IA>h
b:since	)E<GL{
b:sind	M=<AIf
b:sing	?KBKAg
b:singapore	4B9K_M
b:sino	UAeB7;
b:sit	]]:E7[
b:site	aDWFMA
b:situation	aK@FCL
b:sitzung	<DYI;^
b:six	I=>6kK
b:skip	H?Gb=R
b:sleutel	6D=Cn:
b:slip	HCcX]"
b:slot	/G5E^^
b:small	9J4M?s
b:sms	<HC]<U
b:snow	OI:J8d
b:so	eCaG@=
b:social	4@3HYa
b:sociale	;=BWcF
b:socio	F;15]f
b:sofa	NH>NDe
b:sofern	QI?cBG
b:soin	XGBL?Y
b:soit	w=WGM"
b:sola	4e4BCP
b:sold	0E1D.~
b:solde	TEZ@8L
b:soldé	hEIMI;
b:solicitor	.A8F9u
b:solicitud	4EXLQQ
b:sollecito	2A6F4w
b:solo	4JS6bO
b:soluzione	fT?IE@
b:solène	IHKMEb
b:some	PK=KKa
b:someth	7K]FIW
b:somit	JEeFDD
b:somm	@K=><i
b:somma	V<=9?]
b:somme	]I55-V
b:sommer	IN:NDi
b:son	g@a4"?
b:sonntag	HG:WWM
b:sono	BYR?5V
b:sonst	aZ8@AN
b:sont	Q5;8]Q
b:sorry	WB8F7V
b:sort	aI8C6V
b:sortie	6I<G^Y
b:sosta	LMIN>e
b:sous	YGLE<Y
b:souscrit	LJ>JJf
b:special	8J1JZf
b:specificatie	;CHE?h
b:spedito	AHCG>j
b:speed	LL:KEc
b:spend	)Ch?GN
b:spent	VBiG05
b:spese	:L<SaE
b:splatnosti	dEAE<@
b:split	cHBL[5
b:sport	IHHF;a
b:spot	OM[K@O
b:spread	j=A?SB
b:spring	S=8B>_
b:spätesten	Z8?c>I
b:square	MK<H;_
b:staan	aa8FAG
b:staat	AMNE#i
b:staff	2A<?In
b:stage	iKBKE=
b:stairwell	=KONE^
b:stall	4JNID_
b:stamp	a>aB7;
b:stand	TIN9BV
b:start	R:<@Oc
b:stata	C?;MDn
b:state	NBYG?Q
b:statement	+D5JK~
b:station	3G:CUj
b:stationnement	CGWI<V
b:stato	:<8DUf
b:statt	<aAIZG
b:statu	5FcFBO
b:stay	IOX91Y
b:stefan	FKaM>K
b:steigt	BEBMHd
b:stellen	>G@AfD
b:stellplatz	7Km>H8
b:step	UF:G^C
b:sternsinger	GNMOKa
b:sticker	97eF:I
b:stijgt	BD6I>n
b:stitch	,>8F[R
b:stop	I<Zl=?
b:stopp	-:S?=b
b:stoppen	ADFg=A
b:stopt	78fS6B
b:storage	<AjBW<
b:storey	JM=NFe
b:storniert	<G==Jj
b:stort	eV;J<:
b:storten	oCA=6>
b:street	+EDFNh
b:strike	8D6KDu
b:string	:IVI_F
b:strom	;J>KBj
b:student	<9]A,a
b:study	INeME=
b:stuur	QH5Zh+
b:su	DV[<LP
b:sua	K:a56]
b:sube	@BCCEj
b:submit	=KACaL
b:submitt	IH9CaO
b:subs	dEUC4B
b:subscription	I]hL.=
b:such	TJ8HA_
b:suffit	@J8eR=
b:suite	6>5W;o
b:suivant	5^=JAW
b:suivante	DW5IYT
b:sul	C[8@UL
b:sulla	1_=5Aa
b:sum	mO?B2A
b:summary	8C4JKs
b:summe	SR@DCO
b:summer	O?1E_V
b:summon	=M8JeL
b:sun	9?3E]S
b:sunday	a7+PcG
b:suo	3Sn>U;
b:supper	9G:INl
b:supplier	KJ<G9a
b:supply	1D1H9z
b:support	?BfI:B
b:sur	G[D6OU
b:surcharge	cG8I:G
b:sure	lJ@I5>
b:surgery	XI9G/a
b:survey	BH<IbQ
b:sus	;C6YeE
b:suscripción	8:Ta<K
b:suspendu	<JRHHY
b:swap	TH8Jc?
b:sweep	7Fd?<L
b:swept	9H=LBt
b:swim	CMRI>X
b:swimm	AJFI6d
b:switch	"0MhKT
b:system	@HBKZ[
b:sábado	@A;FaL
b:séanc	FHALJc
b:séjour	C@QJdB
b:ta	Ia_CV4
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B]P
b:tablet	@GbK^7
b:tag	"^L[a:
b:tage	;FeK;A
b:tagen	LG9FC_
b:tagliando	OF;?d7
b:take	dL@GHI
b:taken	JdJ=@O
b:taking	[;5GaG
b:talk	2DNE9n
b:taller	a@5BJS
b:tank	WBcFM;
b:tap	YI=JTL
b:tard	U>DTUG
b:tardar	a<6ZM?
b:tarde	V5K_W8
b:tardi	I<8_XE
b:tarif	NN@=4e
b:tarifa	BABEAf
b:tariff	;?gH=B
b:tarihi	eA5E;@
b:tarjeta	PUTE%N
b:tarn	=ICNaF
b:tas	KNIOEb
b:tasa	_D?LJO
b:tasker	=GFGWd
b:tasso	7FjFE<
b:taux	;FdHDF
b:tax	XBX::O
b:taxi	RF[I5N
b:tb	<G]II[
b:te	YH(GI]
b:tea	HF=H[T
b:teacher	7ITDRW
b:team	MBT>^E
b:technician	;I:IQ^
b:technicien	=B5F^O
b:tecnico	BB=Fg>
b:tegen	l;K7M?
b:teil	k<9a76
b:teilen	V>PNaB
b:telefonata	?XWQ@I
b:telefoontje	AJa_95
b:telephone	JC:C>a
b:tell	"L8^i:
b:teléfono	0EJZXG
b:tempo	[C@9PO
b:temporada	6ELE4c
b:temporary	2IbE6J
b:ten	Q9OTHR
b:tenancy	6AaDAQ
b:tenant	3<>7e_
b:tenant's	<G]I?O
b:tenga	<B3?eS
b:tengo	AIhB>>
b:tenth	jB8F9B
b:tenzij	RJ2l?3
b:term	T>c?3K
b:terme	8;mB9<
b:termijn	cVI>8B
b:termijnen	aVDFV5
b:termin	m2;8EA
b:termina	G)i7ID
b:terminan	?TbF?>
b:terminat	3As@2;
b:terminate	<EjW<<
b:termine	^.eMD8
b:terminplan	CJIKIa
b:terrace	AG>LZR
b:terrier	?KKNMc
b:terug	AU05jB
b:teruggaaf	0GMNNp
b:terza	gDFNJ=
b:tessera	;DgCB?
b:test	%<BEUh
b:tetanu	@K[J>a
b:text	,EMZ]G
b:thank	R>:C9a
b:that's	fO^J>0
b:their	HC*Fa[
b:them	I6VQUG
b:then	M,IURY
b:there	A>K>Aj
b:there's	GA;J=f
b:therefore	a;SGCF
b:these	[:aI?9
b:they	A:i>JB
b:they'll	7FLKo/
b:they're	eGUI^2
b:thing	8[OEe=
b:think	;L;>q>
b:third	mD0ER6
b:thirty	]EaI:=
b:those	c:P7?G
b:three	f0J=-N
b:through	K,nF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	9C8C]V
b:thur	E<M@UR
b:thursday	X9;Sf>
b:ti	RTB@[E
b:tick	ZH8DaI
b:ticket	0=W4^P
b:tiempo	fJ9d-+
b:tien	2]aS.B
b:tiendra	FG=J<i
b:tient	>L=BAi
b:tier	Fb<F<N
b:tijdvak	HN9NGl
b:til	8JaKCU
b:tiling	N>9NLY
b:till	K;Z64Y
b:time	iP8JBI
b:timetable	9H3A=r
b:tip	AHPI=Z
b:tipo	9HkGC8
b:title	;I9I1y
b:titre	BDNE@_
b:today	MDSB7Y
b:todo	Z>47.a
b:together	YPaL<8
b:told	9G3VMp
b:toll	<ZQDVN
b:tom	>INK;_
b:ton	&U78Wk
b:too	MA<GaL
b:took	2C[J:b
b:top	PaC@0O
b:tope	f75W7A
b:tot	A:]HLR
b:total	OTU?=N
b:totale	HbDHFG
b:tour	,E.F7{
b:tous	?DaHSH
b:tout	E@i=U<
b:toute	G?G?Ad
b:toward	,YW@dG
b:town	MC8IDa
b:tra	HIBLEe
b:trabajo	<@XHBZ
b:trade	@G]A<R
b:traer	aHABY:
b:train	:CYA,_
b:tram	=KNK@^
b:tran	>JBMHg
b:tranche	h?4C7D
b:transaction	EC:H8j
b:transfer	J<YECY
b:transferencia	R,6;9^
b:transferr	9?DNKi
b:travaux	KD=K=f
b:travel	;@f=JK
b:tre	U=f?O=
b:treasurer	a>IC0Q
b:treat	0IKC?h
b:treatment	.@LAaW
b:tree	5?;HV_
b:tres	P6D;]O
b:trial	U>R@7Q
b:tried	;>LNJn
b:trim	GKINGa
b:trimestre	MLG:RU
b:trip	3>aA@X
b:troi	IRTB>X
b:trotz	KNGMLa
b:truck	9J9I@k
b:trust	GIbL>H
b:truste	aMFM=O
b:try	b86G:P
b:ttc	8^;EHY
b:tu	K[d0BC
b:tue	9D7G_N
b:tues	bD6EWD
b:tuesday	F3DNaQ
b:tuition	oFFJ?8
b:tun	7_OPNN
b:tuned	4F?LDr
b:tuo	4X[UKB
b:turn	V6Rc.G
b:turno	7<MC2j
b:tussen	7<2>Z^
b:tv	[I<H<^
b:twee	iQID99
b:tweede	XP;D0[
b:twelve	=E_PCM
b:twice	8FGNIl
b:two	BPV@aK
b:tx	XL=NJS
b:type	6><JGn
b:tyre	=KJKB_
b:técnico	=B=Fi<
b:término	;B{;5)
b:u	X>LPTH
b:ue	?F_J@H
b:ufficio	7HVaU?
b:uhr	4AG>T_
b:uit	&1ZaLJ
b:uitbetaald	@G@JFh
b:uitbetal	117<7x
b:uiterlijk	b0:YY<
b:uiterste	d,6a5=
b:ultimo	_IJK+K
b:um	XC8fR7
b:un	Y<>bFI
b:una	QNIf?E
b:under	XLRY+I
b:une	6UOKQV
b:unica	h>;G=N
b:uniform	NF?DGZ
b:union	G<QJG^
b:unit	<9b?IR
b:university	;FaK=K
b:unles	hI6zI"
b:unpaid	c21A5R
b:uns	JHSa[/
b:unser	7>R8N_
b:unsere	7C4FNn
b:unserer	JGZ=8a
b:unterricht	aC<F]?
b:unterrichtsvertrag	=Ce=>L
b:untersuchung	AMHLEf
b:until	>=cBBU
b:updat	6EXC?^
b:update	H8)BRb
b:upi	GKBKDa
b:upload	1I3BwA
b:upon	aKZMI@
b:upper	EH@LAi
b:upto	c<YE6A
b:ur	GBmB;D
b:uren	DGgKD<
b:us	L;J]]C
b:usage	FNAMGg
b:usd	W?SE;P
b:use	=8o*KE
b:used	">j>)]
b:using	9AbA<S
b:uso	8I]DFX
b:usted	i*:BKV
b:usual	d;?MFM
b:utiliser	:L[?UB
b:utrecht	FF<KCh
b:uur	NEjYa'
b:uw	#N_H]P
b:v	C=QATT
b:va	P8YQ[9
b:vacacion	5BSF2b
b:vacanc	[J<Y6W
b:vaccin	8GVK_K
b:vaccination	2ATBi>
b:val	FIDNCg
b:valable	6=Y;HU
b:vale	'?_/XI
b:valeur	8]@GHO
b:valid	:@TAD]
b:valida	SXa@5>
b:valide	CILD@[
b:validez	<EkE>=
b:validity	=?b?KD
b:validità	>Cj<?>
b:validité	?EeEAA
b:valido	MDaB;F
b:valt	:@^C?T
b:valuation	8F7H_R
b:value	1;IB_a
b:valuta	>b5>8X
b:van	>QU>OX
b:vanaf	*OG;Bl
b:vast	:A^RYE
b:vat	Pa8IFO
b:vece	T>FMFV
b:vehicle	9?fGMD
b:vence	aNT:29
b:vencida	4CDNKl
b:vencimento	SX4DGM
b:vencimiento	XQY9O9
b:venció	FD9KEi
b:vencía	>BFNKj
b:vendredi	M<QYML
b:ventanilla	gEa9=3
b:vente	JLGLAe
b:verbale	>KCFMd
b:verfällt	3<uH>-
b:vergader	?DDK;o
b:verlengd	C?EQEc
b:verlengen	>B:fQ@
b:verliert	IGhKF6
b:verloopt	66gA6H
b:verlängert	6SLL1^
b:verlängerung	BE6QR^
b:verrà	1kA>NC
b:vers	968GTe
b:versamento	X6=A>R
b:versammlung	BI>LHg
b:versare	g@;A=C
b:versato	U;>?7a
b:versement	_@F@,T
b:verser	}39>4+
b:versicherungsbeginn	DGFI:d
b:versicherungsteuer	>KKOOd
b:version	D>KE<c
b:versé	=U4>7d
b:versée	36:?>t
b:vertrag	C;XIDS
b:vertragsbeginn	FB3>Gr
b:vertragsende	=;c]95
b:vervaldag	a].9/L
b:vervaldata	aEFNLD
b:vervaldatum	UYM:6E
b:vervallen	-;WD8T
b:vervalt	W.lB7;
b:vervangen	>?ZGAY
b:verwacht	XA@LAa
b:verwachten	o9FG_(
b:very	[F9Ic4
b:verzeker	R7LN>V
b:verzoeken	jLKFB7
b:verzonden	;C;J;v
b:veuillez	QHA@]5
b:vi	c>1B.a
b:via	?S>TMZ
b:viene	PSP3_H
b:vient	>FZGEO
b:vier	LJRaE;
b:viern	aC5aZ1
b:view	=LDITa
b:vigencia	^9[@:E
b:vigente	<GdA:D
b:vigor	5@WE1^
b:vigore	CH<F<i
b:vigueur	PFQI=X
b:village	6I[J_A
b:vindt	@a<JDU
b:virement	E3@:>j
b:virer	mDEJE4
b:viré	93JLIs
b:visa	LSA<0a
b:visit	=;KBT^
b:visita	9AHA[S
b:visite	5BT<OW
b:visitor	HLdMG?
b:vivienda	=FUIDV
b:void	+?g=e@
b:voldaan	37BHCr
b:voldoen	c7;C;F
b:volgende	ZT1>FO
b:voluntario	a;2DDP
b:volunteer	>NIM[W
b:vom	:CDFJr
b:von	JLVE9X
b:voor	NE9WPW
b:voorwaarden	EI=I>j
b:vor	Z=KA.a
b:vorau	SFBG@S
b:voraussichtlich	8>YH:Y
b:vorauszahlungen	z:FFC'
b:vorige	<;BFEf
b:vorstand	DG?H]Q
b:vos	KSX4VH
b:vostro	8HbJ?X
b:vote	&H7=qW
b:votre	;V[FOL
b:voucher	?F5F_d
b:vous	;@5STi
b:voyage	<@aH6J
b:vr	AAH>N]
b:vraag	JGB9h>
b:vrij	AL9C4l
b:vrijdag	P3U=d;
b:vto	m3YHC3
b:vuelta	:I7D[Y
b:vuelve	G@?LEe
b:vuole	XHSj//
b:válida	8De@=E
b:válido	@La=<K
b:véhicule	QKA>WS
b:vóór	U2GRd<
b:vôtre	BKhH>A
b:w	C=RDaH
b:wage	RS0DUO
b:wait	RF:AF^
b:walk	5GWH8_
b:wallet	]:GA=X
b:want	c9?E[<
b:war	O@7BOa
b:ward	<E9L>q
b:warehouse	CKGNFd
b:warranty	1@dB/G
b:wartung	;C]JRI
b:was	#C,FG~
b:wash	?HTK:b
b:wasser	Z57G;b
b:waste	M?FIAa
b:watch	.WP=4]
b:water	POOB>X
b:wattle	GL:LBg
b:way	9_2:T^
b:we	TX8R4a
b:we'd	[F3RLN
b:we'll	Sb2;NO
b:we're	S<E@SU
b:we've	C6ZIPR
b:web	7H?P[a
b:website	C?eGO@
b:wed	S;->_I
b:wedd	MB7HP[
b:wednesday	O>.H]S
b:weekend	1C1=4z
b:weer	CALOg9
b:weg	=IPS]F
b:wegen	=G@J>r
b:weight	>KELBf
b:weiter	EaFV>H
b:weken	@FBI7l
b:wel	FFbP/K
b:welcome	8I.G[^
b:well	;ZWGKP
b:wenn	gKJa1+
b:went	5>0J>w
b:werden	PV2>/a
b:were	;E:H6x
b:wertstellung	G>?E@a
b:wet	?G?I9l
b:weten	:EUYP?
b:wettelijke	<DeLED
b:what	Ye&FZ<
b:what's	cC?IMA
b:when	~D.<@;
b:where	7H]H7Y
b:which	TTJBaC
b:while	8LSIAZ
b:whitlock	?FDNLi
b:whole	IFLT6a
b:whom	WMHX@K
b:whose	rKDJB/
b:wi	GI?LGe
b:wie	aRMZH<
b:wieder	6D3D]T
b:wien	AH6I[W
b:wil	VG5b6F
b:will	?YV>:_
b:wilt	SF9<d:
b:wind	8IaF?K
b:window	OBSE6X
b:windscreen	SHgMA9
b:winter	T?<CPW
b:wiped	6BbL@G
b:wir	LiGCPC
b:wird	Ir<?0H
b:wish	VKZaL/
b:with	^KT>OB
b:withdraw	E90Er>
b:withdrawal	_a3@Z/
b:withdrawn	:?[H;Z
b:withhold	HbUJ;J
b:within	H@3?Oa
b:without	X:3;gL
b:witnes	?LANFi
b:wo	8E7;WZ
b:woche	dH=DAG
b:wochen	aF_W<(
b:woensdag	=FNWZD
b:wohnung	@JVLFU
b:won	>JGNFi
b:won't	H4Q7)c
b:woning	@>9M9r
b:worden	aW<@T?
b:wordt	Pb+NAU
b:work	1>a;@a
b:workshop	;J?K>j
b:world	CL?H<f
b:would	g>>DFJ
b:writ	4JBae4
b:write	(H6g]7
b:written	G;B_JU
b:wrong	0L:EoM
b:wrote	7I:LCu
b:wurde	/=H@6s
b:wyke	JJFMHd
b:wäre	R>2D>g
b:x	J?SH9Z
b:xx	TRBI@S
b:ya	598R>r
b:yann	HLFMHa
b:yard	JJ6LOa
b:year	NMYN=L
b:yearly	INLQ9X
b:yes	7EL1U[
b:yet	^DMU=C
b:yoga	BKXK;V
b:york	gCNOM;
b:you	N@aFIT
b:you'd	_A3UKH
b:you'll	1:[7.q
b:you're	]QX,[7
b:you've	UQ@GbB
b:your	EHkDJL
b:yourself	aE:C^:
b:yr	MJjBM4
b:za	A>6<^U
b:zaal	IG>Kg=
b:zahlbar	]T2;5K
b:zahlen	]<7>3Z
b:zahlung	T:9:4]
b:zahlungseingang	F=DGBa
b:zahlungsfrist	_=FKIF
b:zahlungsplan	cFNOM@
b:zahlungsziel	c+5?7D
b:zaragoza	@E<L=n
b:zaterdag	S<87g>
b:ze	>[]Pa,
b:zeg	?H?f6Q
b:zeggen	SC8d7C
b:zeit	QGXF=N
b:zeitraum	U>0GAe
b:zelf	f7F=j(
b:zero	[IaLA?
b:zes	?AEG9h
b:zet	AL>iJ7
b:zettel	6HP^OG
b:zgraggen	FNaMDD
b:ziehen	Lm?D:.
b:zijn	N5'TaO
b:zimmer	BLINHe
b:zinsen	7J=@<o
b:zit	?Ad5SE
b:zo	=>B<TY
b:zoal	8aeIA/
b:zona	BLGLCj
b:zondag	7AGai2
b:zone	BEeD1O
b:zorg	gCGB:E
b:zou	[I9GEY
b:zu	n::C/O
b:zum	N?NPLT
b:zur	53O<dH
b:zuschlag	@HMLVa
b:zusätzliche	CHINOa
b:zwar	YTKY3G
b:zwei	j:J?2G
b:zwischen	EK8F<p
b:zwolle	;E=LAl
b:zähler	DIDMBh
b:zählerstand	DK9?fK
b:{x}	MEgDOL
b:¤	f]=F<R
b:ª	^54CPQ
b:º	Va.BZA
b:à	UEYT[6
b:ça	bSZDC5
b:è	MEU;bB
b:échue	K8?HEa
b:échéance	TVS<7G
b:écrit	AL<dS;
b:écrivez	7HYUX1
b:édité	==9HBm
b:élève	>IaF@a
b:émis	DJFNIj
b:émise	<FBMGo
b:énergie	HFCKEl
b:établi	BF>KZR
b:était	0G;FCs
b:été	30-R=~
b:één	aF_MF;
b:êtes	>Wh?_(
b:être	FA;KcR
b:última	.XG2N]
b:último	NG9_.Z
b:über	6H]>4Z
b:übergabe	7C:J8r
b:überweisen	[;?;3a
b:überweist	cMLEGF
b:überweisung	C<:<1k
b:überwiesen	7<AKKn
b:übrigen	6>F>]V
b:जन	BLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>F?L
b:म	BLKMKa
bb:# #	EMNKAa
bb:# %	==l=.S
bb:# .	RfD?GD
bb:# :	XYoV?+
bb:# a	VP_<S9
bb:# abc	;EZJFN
bb:# actual	IMKOKa
bb:# al	J9"<iK
bb:# am	N5bAY>
bb:# and	YK>EFV
bb:# ante	mH8J3:
bb:# are	NJhKA:
bb:# arrêté	JLCLKb
bb:# au	<B6IaM
bb:# avant	FI;iI:
bb:# b	%?gBZ?
bb:# back	<D=A1p
bb:# becom	fMNOM<
bb:# before	aE)=XJ
bb:# bill	8JaKLN
bb:# bis	,H1>Sv
bb:# by	|L2K79
bb:# c	/ETJ=Y
bb:# cad	DIKMNa
bb:# can	NNfKH6
bb:# card	:=TGK^
bb:# cash	>FLNNd
bb:# charg	.FDKMi
bb:# come	W]7KKD
bb:# con	Y95LEa
bb:# credit	:IGNKj
bb:# d	CHIKMb
bb:# dal	AKHONe
bb:# das	HKgIJ=
bb:# date	BE6I?r
bb:# dated	9MMNMi
bb:# datum	BV=J:e
bb:# days	a:YHQ;
bb:# de	>]AB:Z
bb:# del	/QYUDW
bb:# delinquent	bELOM@
bb:# devic	=H_]K8
bb:# di	8F?acC
bb:# die	>ICL^T
bb:# dollar	hJ1F0O
bb:# du	JECMLk
bb:# due	];>HWG
bb:# días	8CnXB2
bb:# e	b*0GSM
bb:# each	QYEH@M
bb:# ein	;cMNMG
bb:# el	>lQI6J
bb:# en	>:D5(v
bb:# endet	IL>LJd
bb:# ends	BMiKL:
bb:# entro	YA<@]D
bb:# er	aK:EAF
bb:# et	@ELKRZ
bb:# eur	hW&A0F
bb:# euro	][.2-W
bb:# expir	;FbKGG
bb:# f	]HQI;I
bb:# fall	T@XIJH
bb:# fecha	5W@K<h
bb:# fino	WL=JDU
bb:# first	9GHLKb
bb:# for	X8NB1X
bb:# from	Z[I=;B
bb:# fällig	^A^NA?
bb:# giorni	S7ZA4M
bb:# goes	HY1JE[
bb:# h	U?^F"P
bb:# has	aI5G8Q
bb:# hasta	VJ9[@P
bb:# hebben	FFGOMa
bb:# hrs	8D_IaD
bb:# if	]G?R/Q
bb:# il	3aLIZG
bb:# in	D[3HTU
bb:# is	zHGE33
bb:# issu	7LQMFg
bb:# ist	;LTLc?
bb:# jahre	?IaHCH
bb:# kg	T@9H>Y
bb:# km	;JBKBn
bb:# kr	YH:JAK
bb:# ksh	jB=LL7
bb:# kwh	=I=MIj
bb:# kč	cE@J?A
bb:# l	NF;J;c
bb:# last	RF0GcE
bb:# le	P:NJAZ
bb:# leav	W][DH1
bb:# left	LEaL>B
bb:# lessen	9KHNBi
bb:# litr	;LINDh
bb:# maanden	>LkHB<
bb:# mese	:3rDF5
bb:# mesi	A>PK?a
bb:# minut	DMENHc
bb:# mo	AGBLGg
bb:# mois	:9a<YL
bb:# monate	?E^[C>
bb:# month	?,c>9U
bb:# must	ZH:V,Q
bb:# nd	Q[?G;M
bb:# ne	aIVTH7
bb:# need	eKMNI@
bb:# niet	]KE?KG
bb:# no	^D=;@W
bb:# of	LSSE8S
bb:# off	XB5G@[
bb:# on	^jCDF;
bb:# ontvangen	7FMNMk
bb:# op	HV7?FY
bb:# order	<ICOHl
bb:# p	FB^F>O
bb:# paid	AB4KFi
bb:# parte	<_AMFO
bb:# payable	I;<FDa
bb:# payment	o9MNK9
bb:# per	O2SIAX
bb:# periodo	WG=NKR
bb:# pm	P?NYZC
bb:# q	?MFOHh
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	-FIMJu
bb:# reduc	aNOOOA
bb:# reward	<JeNN<
bb:# s	T@0DWS
bb:# sat	TH@N=X
bb:# scad	c=aNN6
bb:# scade	O;FNa8
bb:# scadenza	i+KLMB
bb:# scaduta	DGKONa
bb:# se	DaCH:U
bb:# shall	CCDIId
bb:# should	>G<LV_
bb:# so	N_SF6D
bb:# st	YU8Ha>
bb:# staat	>GZKF^
bb:# stand	SM9OE^
bb:# start	aJaNH;
bb:# tage	;FeK;A
bb:# tagen	OH9FE]
bb:# taken	2:]NK]
bb:# th	KU)HG^
bb:# that	-CHMFv
bb:# the	W:NKaF
bb:# this	;JAMHh
bb:# through	aH6I@J
bb:# till	:G;MGj
bb:# to	sD"BCG
bb:# tot	DM:Z^G
bb:# uhr	9EJD)l
bb:# uiterlijk	b;FE>H
bb:# until	AF2MBm
bb:# up	hL@KE:
bb:# uur	:IeZX1
bb:# van	EKJOLf
bb:# vence	b<MMJ?
bb:# vencimento	aHNOPD
bb:# vervallen	=FfLG@
bb:# vom	ALFNIl
bb:# vóór	;FILFg
bb:# was	I3=MGg
bb:# week	LGKIaF
bb:# were	-JMMIt
bb:# which	HV;KBa
bb:# will	OTGF=U
bb:# wird	4ZREEK
bb:# with	QgLI:>
bb:# within	@MBMDd
bb:# wordt	r4HLI.
bb:# x	<EUKEW
bb:# y	UWKE>N
bb:# year	"=a>0T
bb:# your	ALhNM?
bb:# yr	66nI57
bb:# zahlbar	tFLNO,
bb:# {x}	eCWD/?
bb:# ¤	aS??6T
bb:# ª	X7>HSP
bb:# º	Z].Ca6
bb:# à	LAdC6D
bb:# è	ECJNKb
bb:# über	CFIMNc
bb:% #	@[0NKa
bb:% hasta	<LQ>>[
bb:% jusqu'au	=KdJKG
bb:% off	>E7H@p
bb:% until	8KrNL2
bb:. :	DMJMKa
bb:. bis	)D)I[o
bb:. by	^M>N_8
bb:. date	DKBNHd
bb:. on	SGdI:?
bb:. {x}	:CWI:[
bb:. ¤	^a9IE>
bb:: #	TORH9P
bb:: a	[G;MGL
bb:: am	EKFI<h
bb:: avant	UJ5FcB
bb:: between	GKGObD
bb:: bis	UJGA3a
bb:: biscuit	BJIMIe
bb:: bonifico	a8ALDG
bb:: dal	Z;LDe;
bb:: das	:Ej7Y<
bb:: de	LY9@FY
bb:: del	U>WG8L
bb:: der	=?GA7h
bb:: desde	_H2JCU
bb:: die	YE^<U=
bb:: du	ABdJ9F
bb:: due	sC>NW'
bb:: el	1lCC9E
bb:: from	?HaKDG
bb:: hasta	R@T[R<
bb:: il	<GaFm1
bb:: in	S>[H5M
bb:: invoice	5MMOJm
bb:: it	DOgNH9
bb:: la	UaZG5<
bb:: last	7IPIEf
bb:: le	FiRIX2
bb:: mr	IMGNBa
bb:: no	HJ6?2k
bb:: on	;G<NHn
bb:: r	kGJOJ6
bb:: samstag	;E;@Ch
bb:: saturday	3D8IPa
bb:: su	HKdNJ@
bb:: the	K]@B/V
bb:: thursday	>LALVR
bb:: tuesday	aIEMMB
bb:: vendredi	ALAaJL
bb:: votre	4?W]?Z
bb:: we	DVJG:_
bb:: you	kBZ<+6
bb:: your	bSeDJ*
bb:: {x}	G@fFII
bb:: ¤	iG1F<H
bb:: à	KG3QeB
bb:; #	bFZM=8
bb:; el	8a6:4Y
bb:; the	[;_D4G
bb:; we	Q?8a<T
bb:; your	AK=MaU
bb:a #	P@g?L>
bb:a .	JCPK?X
bb:a c	b?@MFE
bb:a card	tD?<5>
bb:a check	lH77+N
bb:a cheque	jGBF2E
bb:a copy	;MUJi4
bb:a cuenta	9FOOOg
bb:a fine	UNCJ[?
bb:a head	fJ=JGF
bb:a iss	@NXNEN
bb:a m	9HaF9L
bb:a member	SK^H>E
bb:a más	a<6ZM?
bb:a new	G9]>4U
bb:a pagar	m:CCA9
bb:a partir	@EQGAa
bb:a partire	JHKFIa
bb:a payment	p=HKE5
bb:a rata	^YAH:A
bb:a su	7dWF@B
bb:a tu	B_7J_M
bb:a week	bDILHB
bb:a year	:^SZG;
bb:a {x}	_ECX:I
bb:a ¤	[9EJKS
bb:a été	A74CBy
bb:aan :	VKBI6b
bb:aan de	V?<GI]
bb:aan m	0GMNNp
bb:aanvullende verzeker	=<T:BY
bb:ab :	2n^G=2
bb:ab am	aHNMN8
bb:ab dem	8/-B;~
bb:ab {x}	Z?9HYX
bb:abbuchung :	Qa?GA7
bb:abc #	;EZJFN
bb:ablauf :	AHqME0
bb:ablauf des	[FIF@P
bb:able to	UL]D9E
bb:abo bis	MOi7IF
bb:abo läuft	MNgGM;
bb:abonnement est	>@]:HZ
bb:abonnement se	FIQ@KX
bb:abono en	DADNJg
bb:about our	BL@GbD
bb:about the	5JDK]X
bb:abre el	7EWIAV
bb:abrechnungszeitraum :	DM?MFi
bb:abrechnungszeitraum {x}	FMAKLc
bb:abrichthobelmaschine eur	aGLLIA
bb:abzug bis	bNLKKB
bb:acaba el	Q9t>1-
bb:accept it	SN;Ih8
bb:accept until	WI;Ed0
bb:acconto versato	AINOMb
bb:account #	;=KNMm
bb:account :	.97IXo
bb:account and	FbCMJE
bb:account are	7=JKaX
bb:account before	PHA]8W
bb:account by	SRRN"Y
bb:account ending	GQ?ML[
bb:account for	O>:I?d
bb:account no	?NJUK_
bb:account number	bLJOH?
bb:account on	XZ.N@J
bb:account to	bA>IDH
bb:account up	cL@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:addebitata il	BQ@MC[
bb:addebito il	CjFNN5
bb:addebito in	@QFLJV
bb:added to	EX?NIY
bb:advance charge	CKNNNa
bb:af op	0Yk<.=
bb:after the	KD?HYV
bb:again by	=HALTc
bb:again from	IMHM>g
bb:again on	YEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM@KKh
bb:agreement is	DLHJHa
bb:agreement sign	?K>KGd
bb:agreement you	5LYLFW
bb:ahead of	]IAM@L
bb:aid certificate	KN@NaU
bb:al cobro	8hKLI;
bb:al più	I<9[YI
bb:al {x}	;E4=:w
bb:alla maestra	RK>B]9
bb:alle #	=M8L9o
bb:alle ore	LMnLJ3
bb:allow until	9K:LFk
bb:als u	MLZa92
bb:also bis	XJbQ91
bb:am :	C;kI(E
bb:am mittwoch	?F?DJc
bb:am samstag	aKGKb2
bb:am {x}	cI0?aI
bb:amount due	V:EJBR
bb:amount on	cGHMM?
bb:amount will	8aMOKa
bb:an der	EIIKCd
bb:an die	aFDHZ>
bb:an dies	>JFEZQ
bb:an end	;IZICN
bb:ancora fino	=J^?TD
bb:and #	8E7MAr
bb:and a	8H6HOk
bb:and come	[GbL?D
bb:and content	EJ6LIm
bb:and ending	BNjNM7
bb:and ends	HMaNKB
bb:and is	p=OJ[)
bb:and it	[JDH5X
bb:and let	6OKKkA
bb:and no	hLX?>0
bb:and on	eCQKF;
bb:and pay	dD<J=E
bb:and reopen	DMENDj
bb:and return	AMY?NS
bb:and runs	KMnMJ3
bb:and send	3L=Jv/
bb:and should	MK:K7h
bb:and the	Y4aA^8
bb:and then	dKJOMF
bb:and two	8I8JTf
bb:and we'll	S9:MaK
bb:and will	)<Z>9f
bb:and you	VLPH8N
bb:and ¤	aWUKJ6
bb:annual meet	<JFK&x
bb:annuelle :	>WQHaI
bb:annulée le	ELCEIc
bb:another #	>JTG:_
bb:another year	AK8^C[
bb:ante de	VZMe;.
bb:ante del	^"HRe4
bb:any branch	]I9JX@
bb:any day	RI7I3g
bb:any time	YG6^FM
bb:anyone who	MMGL?]
bb:anzahlung #	OLKH?Y
bb:appear on	;LGL;l
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL?NHh
bb:apply to	;M@MCl
bb:appointment :	??BMUW
bb:appointment is	MNGOg7
bb:appointment on	JM@NQW
bb:apr jun	mGFIC4
bb:aprè le	9:mP38
bb:are #	gMFNH?
bb:are back	CNLOGc
bb:are clos	<M>LHm
bb:are due	YC4JaB
bb:are in	=LJL2k
bb:are on	1LRI]K
bb:are open	?M?KaG
bb:are those	IJ@MH^
bb:are to	@L?JU]
bb:are up	PLmNF.
bb:arriv by	SJ@CHV
bb:arriv on	3G<MJu
bb:arrive by	ND(<N_
bb:arrive à	=@bFDG
bb:arrêté au	FJ:JDk
bb:art .	=DTC_H
bb:as a	GHsHX+
bb:as at	9D4KEw
bb:as follow	.gFNKK
bb:as from	<<]JIK
bb:as of	,?>JH~
bb:as on	AI8NGm
bb:as you	NI[C;M
bb:ask for	NG9DaL
bb:ask us	BOKLaA
bb:asked for	S@3D5a
bb:asked you	:MKNKh
bb:asking for	DLJHBa
bb:at #	UAjCT4
bb:at :	HMHOCc
bb:at any	bF0Ca8
bb:at least	>GVELX
bb:at mine	?MGLf@
bb:at noon	^IUH5D
bb:at our	4KZFQ[
bb:at the	jQD<V8
bb:at your	M>FFF_
bb:attendiamo il	hAIJK8
bb:au plus	T?ETVG
bb:auction on	=MGOCg
bb:auf dem	U:3F;_
bb:auf den	=BgS7?
bb:auf ihr	3D<CIn
bb:aura lieu	BaAIQG
bb:aus :	9B?IKl
bb:aus den	LJ6JJk
bb:ausgeführt am	>FFNKg
bb:australia day	CMFL@h
bb:auszug aus	ML=KKd
bb:autolettura :	=I7JhA
bb:automatically on	Z9O:IP
bb:autopay schedul	8n@GF7
bb:autumn term	VK_LI?
bb:avant le	W,HV]<
bb:avec le	eHaH8E
bb:avez jusqu'au	]G2G_(
bb:avis de	B?KLKf
bb:avise ante	=L?Id>
bb:aviso de	A@7X?a
bb:avviso del	EKFKKe
bb:away from	AAALHk
bb:away on	R?bIE@
bb:b #	JBZGf2
bb:b .	MGeJ@?
bb:b f	3FFNKn
bb:baby is	7HCM3o
bb:back at	5IcEUA
bb:back by	<D(L_[
bb:back for	NLaJ8I
bb:back from	Mf<KT;
bb:back in	ZHPGa:
bb:back on	a8QCKC
bb:back the	DL6CeH
bb:back to	;B@=aW
bb:back with	LL9L^H
bb:baja hasta	GM<X=V
bb:balance #	H9XJEV
bb:balance as	@DGOOe
bb:balance at	>KFMKg
bb:balance by	b<KMIN
bb:balance due	a5BJ;E
bb:balance is	EaLONA
bb:balance on	(VBMJd
bb:balance ¤	h>JNL?
bb:banco el	Sa;D:C
bb:bank account	6]OKPQ
bb:bank as	?eMON:
bb:bank holiday	]B=LEL
bb:bank on	bW7KB;
bb:bank transfer	GEBK@_
bb:bank will	t7;MJ/
bb:bar erhalten	<LLMKe
bb:basta una	C?YY@B
bb:be able	UL]D9E
bb:be added	DV<MD^
bb:be at	@EPK[R
bb:be back	JF,GSc
bb:be bill	nL=NN/
bb:be cancell	;IeIM@
bb:be charg	Xt"FE2
bb:be clear	mLCJB3
bb:be clos	6ECLEh
bb:be collect	-S:J6e
bb:be credit	Q=;LC^
bb:be debit	ZY;LG@
bb:be draft	9ZMOOX
bb:be finish	8KDM=f
bb:be given	fNHMD;
bb:be grateful	gMKLD8
bb:be hand	:F;EgU
bb:be held	:KHN^K
bb:be here	^LAN=R
bb:be in	R5LO9]
bb:be left	]H5MDX
bb:be lodg	]B4Gc1
bb:be made	SC?CNT
bb:be mail	9J9B=r
bb:be off	5DTD8e
bb:be on	;19EmJ
bb:be out	5GaHHS
bb:be paid	mE"I>L
bb:be post	DL>NEg
bb:be put	N?aH[@
bb:be ready	@F=N]O
bb:be receiv	dJ;AN>
bb:be releas	AGFOIc
bb:be renew	7Aa@AP
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	XMFL>[
bb:be settl	fK4H7G
bb:be shut	?L;NJl
bb:be spent	3JkJ8?
bb:be taken	Jm+DZA
bb:be test	LN@NHc
bb:be there	WIEJ=X
bb:be used	1EhC2J
bb:be with	KB"ZKa
bb:because you	@F8MBn
bb:bedingungen stand	LK;HKf
bb:bedrag staat	C:LLLc
bb:bedrag van	a1KNMK
bb:bedrag voor	YWHLK=
bb:been on	KN<NHg
bb:been paid	JNYJ_:
bb:been receiv	jOKaC0
bb:before i	eLLLJ:
bb:before it	8LEa>e
bb:before midnight	?JNKDa
bb:before the	oDBW"B
bb:before we	aE=aM?
bb:before you	qI/I6:
bb:before your	gKG]93
bb:before {x}	UM<?GW
bb:befristet bis	;EX>3S
bb:began on	@H5JCq
bb:begin :	GJEK=d
bb:begin on	4DIHhC
bb:beginn {x}	GNbNH>
bb:begint op	EBAH2p
bb:begleichen sie	mJHB<:
bb:bei uns	ZBaNM.
bb:bei zahlung	iNGFC6
bb:beitrag #	<OGLJc
bb:beitragsrechnung zur	DJLLHd
bb:bescheid vom	IKGKHa
bb:bestellen sie	=F=:^Q
bb:betaal uiterlijk	hLLFA:
bb:betaald op	PC<JJY
bb:betaalt u	YXIJ;I
bb:betalen op	gBJIL<
bb:betalen voor	?CHHGe
bb:betalen vóór	aFAC7J
bb:betrag am	;]GLJO
bb:betrag nicht	eFHADB
bb:betrag von	6hMMNN
bb:betrag wird	0YJMLO
bb:betriebskostenabrechnung {x}	ILENJc
bb:between {x}	<GKKXV
bb:bezahlt am	;IINNh
bb:bij de	QOZ7a8
bb:bij ons	SLOQ5[
bb:bill :	TT>LFO
bb:bill by	_LDI8I
bb:bill date	?@XGBa
bb:bill for	LNBMKb
bb:bill no	@NMNNd
bb:bill period	1DFHHj
bb:bill to	mK<KG5
bb:bis #	1G.?0|
bb:bis :	[/_[#@
bb:bis einschließlich	RIF_O9
bb:bis freitag	]KC_6@
bb:bis zum	S?ISVJ
bb:bis {x}	E?(a5l
bb:bitte begleichen	aNMMGH
bb:bitte bis	X@OWS'
bb:bitte zahlen	pMLG=5
bb:bitte zum	fLKKC;
bb:bitte überweisen	pLHF=6
bb:bitten um	QIC?_8
bb:bloccato fino	>F7F=p
bb:blood test	GM?Lc=
bb:board meet	IMKN6k
bb:boiler man	>N?NSU
bb:bon #	?G8NCp
bb:bond matur	?H_I?G
bb:bonifico entro	OKID?W
bb:book #	FMBO?n
bb:book :	DL<N9l
bb:book before	0L@J4r
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI5L55
bb:bought on	DFDOOd
bb:box #	1=a?9T
bb:breakdown cover	9GLLMa
bb:brest le	JKCMFb
bb:bring a	IKBG:d
bb:bring this	FL9JDi
bb:brought forward	@GKLEh
bb:buchen den	aLMNN=
bb:buchen ihn	9cNMNC
bb:buchen wir	XaAFG(
bb:bus pass	CLhMJ9
bb:busines on	_FRH@D
bb:but only	BMcHV?
bb:by #	G@Z]]5
bb:by :	]<HR7R
bb:by bank	@JDLDe
bb:by card	;=CKIk
bb:by close	^I5GEO
bb:by direct	/aEI;R
bb:by fri	YK@WO>
bb:by itself	5c6KFT
bb:by our	cM=IAF
bb:by paying	rKEF>/
bb:by sat	qMIH:1
bb:by the	W8VO=N
bb:by us	7AXD:b
bb:by you	zC3E.1
bb:by your	1DHNFq
bb:by {x}	PC"OAe
bb:c #	UFbD0B
bb:cad account	DIKMNa
bb:caduca :	AGgLF<
bb:caduca el	58fD7H
bb:calendar year	aKCL?G
bb:calendrier des	>HFKBi
bb:call for	cZaC=8
bb:call on	RA4DT]
bb:call us	JGTUa.
bb:came on	BMHOKb
bb:can ask	;N@GaN
bb:can be	>=Y:<a
bb:can do	1I8@Nb
bb:can hold	fG6D4R
bb:can still	>JWIMN
bb:can you	WLZ;S,
bb:can't be	8HuL:-
bb:cancel by	9G7e[0
bb:cancel your	?HFGK_
bb:cancell on	9GFALg
bb:cancellation until	DG;4[Q
bb:car park	CH@K5m
bb:card #	YF.KI_
bb:card again	e59KIR
bb:card and	;KBL_Q
bb:card by	X+"U;a
bb:card in	07HHa_
bb:card on	gJ+@EK
bb:card payment	HaAKHC
bb:card valid	JJjMK8
bb:card you	8DQK]M
bb:cargo a	<V=AHW
bb:cargo en	QaHKK4
bb:carri on	YAF@5Y
bb:carta il	Eg9FHA
bb:carte de	CCdH<T
bb:carte le	9h=GID
bb:cash or	nIJLG4
bb:ce lo	ZALJV<
bb:ce montant	ZVFA?H
bb:cease on	ACaLEC
bb:cease to	<ItL>+
bb:cerrada el	KKKNGa
bb:cerrado el	JICLBb
bb:certificate is	GM]J;H
bb:cesserà il	@BUE<T
bb:cette somme	^Q??:M
bb:chang on	YIYLD@
bb:change on	?IFM;l
bb:change your	6EaBc/
bb:charg for	;JGLLh
bb:charg from	?@FKMk
bb:charg on	Rf9BF7
bb:charg to	Ea1HKM
bb:charg {x}	9ETIKY
bb:charge :	]I7E?R
bb:charge for	XD:JCX
bb:charge of	8::CAr
bb:charge {x}	6@?LLp
bb:charge ¤	KaGGKF
bb:che il	EF=L>i
bb:che la	A?5Jm8
bb:check account	8WHOMX
bb:check by	sL>@8,
bb:check date	5H>N:v
bb:check in	TG3LaB
bb:check on	cF9MFE
bb:check out	.@MKXY
bb:check up	9I9LPg
bb:check will	8HBE@k
bb:chez vous	<?F=WY
bb:chf #	]3?<?S
bb:chiediamo di	mIII=6
bb:chiuso il	CKCKEc
bb:choose by	BJ@GaI
bb:chèque n	<JOPOe
bb:chèque à	iMHD<>
bb:cierra el	Q8c@7E
bb:cierra por	BF9H;q
bb:claim of	DFIOKa
bb:clas :	7F3IYT
bb:class begin	LNLNEa
bb:class start	BMFNIe
bb:classe de	AJBONe
bb:clear by	zJ<E5-
bb:clear it	UOCMX<
bb:clear on	:JFNFl
bb:clos :	7E=N:p
bb:clos balance	CFGLLd
bb:clos for	KI-G.v
bb:clos from	>N>MGs
bb:clos on	78rDG@
bb:clos to	YM+K;f
bb:clos {x}	CM0L=x
bb:close of	]EXB7D
bb:close on	:EYXa<
bb:coach leav	=IFK[R
bb:cobro en	9jJMJ8
bb:collect :	==CL4s
bb:collect by	@KDKaL
bb:collect from	C6>LBk
bb:collect it	FBGMaV
bb:collect on	Bl>K9B
bb:collect the	aa?JU9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	JfBLLB
bb:come and	3ITKBf
bb:come back	WINL7R
bb:come by	aH>=.[
bb:come down	ZJ6LER
bb:come in	aG9[5G
bb:come off	Iao?74
bb:come on	"8,E]^
bb:come out	UO4J<T
bb:come to	BDaFRF
bb:coming up	hBYK<9
bb:commande du	JFEMHi
bb:commenc on	:IPLEW
bb:commenc {x}	DMjNN6
bb:commence on	;L8HIo
bb:como muy	N<R[9H
bb:complete the	VM@H[A
bb:compra :	HJANFh
bb:compte :	4fGK@C
bb:compte de	_;@F;N
bb:compte le	XL@CBP
bb:compter du	58EF:x
bb:con #	EY5YHW
bb:con efecto	CC6HGl
bb:con fecha	7D4^7k
bb:con la	J@TQ-i
bb:con scadenza	?JRMJZ
bb:con tarjeta	X><F@[
bb:con valuta	;RGML]
bb:concepto importe	CKLNMa
bb:concert is	=LIMUS
bb:conclud on	>JmKC7
bb:conclude il	FHhJD8
bb:concluye el	E?fHB=
bb:condition général	IFCLDg
bb:confirm that	<MBLDf
bb:confirm your	:L;NKe
bb:conseil de	KOLN7h
bb:constaté le	@NKNBf
bb:conto al	JHHLKa
bb:conto entro	6;DB6o
bb:conto il	ApGKE/
bb:contract eindigt	NLkKN4
bb:contract period	NObMN?
bb:contract runs	LNBKJa
bb:contract with	;KR?IV
bb:contrato se	@Dh:EG
bb:contratto del	>KZKKV
bb:contratto scade	NMcML@
bb:corso :	BJAM<i
bb:corso dal	KMgMK:
bb:corso finisce	GFfMH9
bb:cosa importo	V_IGG8
bb:could start	?JMOFd
bb:could you	lL=B<?
bb:council on	EL@OLa
bb:coupure d'eau	HMJL<d
bb:coupée le	JJHNFc
bb:cour de	_A8IDV
bb:cour jusqu'au	KMaDFD
bb:courrier du	FGGKKd
bb:court jusqu'au	9Hb<SA
bb:court on	1I6KaV
bb:cover :	@GLIEY
bb:cover ends	CIiLK9
bb:cover from	GIAKHc
bb:cover stop	KNhHL7
bb:cover will	>LUIJQ
bb:cover you	BMAIEb
bb:cover {x}	?HFLJ_
bb:credit card	VH:IJV
bb:credit on	8FANJn
bb:credit to	WC9K8[
bb:crown court	DN:N[M
bb:cs #	CMHMJd
bb:cuenta :	PaHJJ4
bb:cuenta ante	O?KJ?a
bb:cuenta de	=qDE@<
bb:cuenta del	k@EKB7
bb:cumple el	KHjGL7
bb:cuota #	gG?KJ=
bb:current account	J=ILKa
bb:current month	AHFMMe
bb:curso :	EHPI>Z
bb:cut off	oG>H?6
bb:d #	;A_HHJ
bb:d .	;KNNJa
bb:d d	<MJOMg
bb:d o	DM5LJl
bb:d'effet :	JKANIf
bb:d'ici au	f2MOP:
bb:d'ici le	X60[UE
bb:da lei	B98D_W
bb:da pagare	kHJGF;
bb:da versare	TE=DAU
bb:da {x}	>E:F5q
bb:dagteken :	CJDNFi
bb:dal {x}	O=]8VD
bb:dalle ore	CFFFIb
bb:dan moet	=L>Z-Y
bb:dan op	JIaZD;
bb:dan uiterlijk	:L8W[6
bb:dance school	HKDLGe
bb:dankend erhalten	F@IML]
bb:dans votre	79@];g
bb:das geld	cV.)TC
bb:das jahr	b=BCIH
bb:das nicht	AHR^O=
bb:dat het	aDD=BK
bb:dat kan	S@QWLC
bb:dat op	aA9Z?B
bb:dat uiterlijk	5LAaBQ
bb:data :	W68ISQ
bb:data de	GDGNLg
bb:data di	)PaE>Z
bb:date amount	X8HIHN
bb:date and	JNKOBd
bb:date by	lN<LE7
bb:date d'envoi	HMHNJa
bb:date d'expiration	>E_JHE
bb:date d'échéance	WaQIE<
bb:date de	)Y[IAa
bb:date des	GGDMHh
bb:date description	T>GGFT
bb:date detail	@JIMKf
bb:date du	S[LA9J
bb:date due	];6DRC
bb:date for	q@SHa"
bb:date gros	:JKNLh
bb:date is	0BLa5Z
bb:date issu	KNGNMa
bb:date item	=KMMJg
bb:date limite	Y8XV@B
bb:date of	:ETHHc
bb:date on	RDZG>I
bb:date s	7H^JBK
bb:date transaction	=HMMHh
bb:date tuition	aLONLB
bb:date valeur	CDKLJd
bb:date with	lJDMD6
bb:date without	bNGMFB
bb:date {x}	g;ZH>:
bb:dated :	<JCLBo
bb:dated as	KMCMMd
bb:datum :	:Q4H%~
bb:datum bedrag	6DONMj
bb:datum der	=L@J@m
bb:datum splatnosti	dEAE<@
bb:daté du	>JOOMd
bb:day :	"CK?%r
bb:day before	^a9E:J
bb:day for	a>M>^9
bb:day is	MEaCNE
bb:day of	0;Z:/[
bb:day on	/MR_UF
bb:day to	TA0al"
bb:day with	:JWG5[
bb:days :	dB3L>J
bb:days after	CJAB;f
bb:days ahead	cKELAG
bb:days and	8H^NWH
bb:days before	BaRV:M
bb:days of	AFJG3h
bb:days so	bM8L>O
bb:days that	GKaCRG
bb:dd :	UFEM?a
bb:de #	S:_</U
bb:de :	b<IKKD
bb:de app	DMAa8_
bb:de baja	5Ca^0A
bb:de cargo	XNQF@I
bb:de compra	HJENJe
bb:de compte	FEGKBc
bb:de eerste	RbD@FC
bb:de emisión	?HELEm
bb:de facturación	BL<G]S
bb:de février	R]VL:=
bb:de garantie	E^gKJ0
bb:de invierno	@N9I;k
bb:de la	M:B>Ci
bb:de laatste	FSdC>C
bb:de location	ELkML7
bb:de nacht	LJGMCf
bb:de nota	>^HL?N
bb:de nous	UISZB7
bb:de pago	ZA:DEQ
bb:de paiement	eY@CB;
bb:de periode	BOBNLe
bb:de piano	aGHKJI
bb:de premie	YW=CBJ
bb:de printemp	EHADAk
bb:de que	ZE7a6R
bb:de su	<lCS4C
bb:de tu	:_aKB@
bb:de validité	DJfIH=
bb:de vencimiento	R4ZJ@L
bb:de verser	dHBIG>
bb:de votre	NpGaW"
bb:de week	FIEL<d
bb:de ¤	fEUC5A
bb:deadline :	UA;La4
bb:deal on	=K?NLe
bb:dear mr	nCHFB4
bb:debit :	7ZHL@T
bb:debit credit	FJLNKc
bb:debit on	WX9H:E
bb:debit order	Kj<LD3
bb:debit your	^^MMM3
bb:decorrenza :	LK?NEi
bb:deduct from	XjFNI2
bb:deduction date	eCGLE?
bb:deel #	Ph;I;4
bb:del #	PBH<f?
bb:del periodo	>KdHGB
bb:del {x}	L;eHEE
bb:delinquent after	k=2HE?
bb:delinquent if	iMJLK6
bb:deliver by	;LEKaG
bb:deliver on	GNHOf=
bb:delivery on	EM@L@e
bb:den betrag	a_EA;=
bb:den eingang	JMMILa
bb:den ferien	?I>K@i
bb:den vertrag	:G;SZa
bb:deposit by	HF?G]N
bb:deposit date	5FDNIo
bb:deposit of	aG@L8N
bb:deposit on	4^BOIS
bb:deposit paid	=NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	bBLL?B
bb:depui le	,A1D7~
bb:der am	:IEMIi
bb:der beitrag	aFJMKD
bb:der betrag	aY?AAD
bb:der vertrag	GE^;AN
bb:dernier délai	DK>a=Q
bb:dernier jour	LCJV0W
bb:derrama #	ba6LG/
bb:derrama para	aJMJJ>
bb:derzeit bis	MOjIK5
bb:des prochain	B@?L?n
bb:des {x}	DMINGf
bb:description charg	S?IGGS
bb:description charge	DLMONb
bb:desde el	JNJM9_
bb:desde las	LM(MH|
bb:detail amount	DLNNMa
bb:detail out	DKIMKc
bb:di #	AV@85k
bb:di emissione	ECAMHf
bb:di gennaio	7XCJBZ
bb:di pagamento	cBFKHB
bb:di scadenza	.ajKL2
bb:di sosta	MNLN>c
bb:di via	JFXL>Z
bb:di ¤	ND?K;e
bb:die #	SaZ@=@
bb:die erste	MZ:G8a
bb:die karte	CJcG>F
bb:die miete	]HRG@F
bb:die neue	>[@H>a
bb:die nächste	;V]LW?
bb:die rechnung	dIFGD@
bb:die zeit	FLdLJ@
bb:die übrigen	FLFKaC
bb:dies angebot	>JFEZQ
bb:dies on	UCiI:8
bb:direct debit	"d4@K^
bb:dis le	;LTf7:
bb:disappear on	:?]J]>
bb:disdetta del	MMZ9IW
bb:disdetta entro	EKAe?C
bb:disregard the	?NKOJb
bb:divieto di	MNLN>c
bb:do it	:K9S_P
bb:do not	6K;dHY
bb:do so	bJ[IU)
bb:dob :	<I;K@q
bb:dob {x}	JLKNLa
bb:doc no	?MKNMd
bb:documento di	IHFNCb
bb:doen we	3XDE[I
bb:doit nous	aG:Z;L
bb:done by	BM5EbS
bb:done on	2EfJ<F
bb:door by	]M<K:Q
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGFGV=
bb:down on	3DZKG]
bb:draft on	9[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drei monaten	KMaGMF
bb:drei teilen	OE@GJX
bb:drie termijnen	cDJKI@
bb:drop in	OLHL.m
bb:drop it	bI6EU=
bb:drop off	Q>bB8K
bb:dt .	a>8J=P
bb:du #	P;5I_K
bb:du lundi	FIAH<l
bb:du {x}	CC]G;V
bb:due :	S@e:_'
bb:due after	gH<MLH
bb:due amount	rBMML1
bb:due around	=J:L7k
bb:due back	8C8Hk<
bb:due before	GIbF-P
bb:due by	IVaCDN
bb:due date	m:7FGA
bb:due dt	b?CH8E
bb:due for	?8c>=O
bb:due in	989EMk
bb:due on	[3%GTW
bb:due to	";YCBr
bb:due {x}	18:I[k
bb:due ¤	gLMON;
bb:dura hasta	AMa@=L
bb:durata :	GJTG;S
bb:dès le	:>VD<^
bb:débit crédit	GDKKIc
bb:débité le	>eHMK?
bb:début de	FW:MAb
bb:délivrée le	IHCMGa
bb:déposé le	<^@F]A
bb:dépôt :	E<=LGm
bb:día :	1<O=YN
bb:día de	_9VA1M
bb:día para	VH@eJ2
bb:dû le	U7GL?S
bb:e #	jE>G/I
bb:e .	V]XHB9
bb:e f	MHVL@P
bb:e il	JG<L?f
bb:e la	>79IXa
bb:e mail	9CSRTX
bb:e termijn	S@HMKQ
bb:e termina	KNbLIB
bb:e va	OLBIc;
bb:each month	4g=JIR
bb:each on	c7MOMB
bb:each payable	cMOOO>
bb:each to	aJGK>N
bb:early bird	=KBMDk
bb:early on	@LBNMc
bb:ee ee	AKFI>d
bb:een envelopje	aLAH:O
bb:een jaar	BWNXZ3
bb:effect from	9B[EFQ
bb:effect on	9L[LEP
bb:effective :	CM=NEm
bb:effective date	]H&HGS
bb:effective {x}	KKrLL/
bb:ein :	:cLMYA
bb:einde van	BHn>I7
bb:eindigt op	T=aCAF
bb:eine monat	dJFKLA
bb:einer frist	@Jl5H;
bb:eingang ihrer	HLLIJc
bb:einlösbar bis	8B_=PH
bb:einzahlung bis	dMMLJ=
bb:el #	i<@KE@
bb:el ascensor	aHIJHC
bb:el banco	>h@IE?
bb:el contrato	8Ca;7K
bb:el día	PSYW6C
bb:el importe	SaHC=K
bb:el mart	TE7BRZ
bb:el pasado	BA=MHi
bb:el primer	?a>GFS
bb:el próximo	?cWVM2
bb:el recibo	HaAE:P
bb:el seguro	6ESJGb
bb:el taller	PJAI;_
bb:el viern	aF8^W/
bb:el {x}	OZI7aD
bb:elle sera	IaELIB
bb:email of	HNCNNb
bb:emessa il	GFHMGc
bb:emesso il	@DCLAe
bb:emisión :	@H:LDs
bb:empieza el	AD>I^N
bb:en #	-DK>Rn
bb:en congé	AK2?;l
bb:en cour	BBi=8E
bb:en cuenta	L]:G^<
bb:en curso	EGcICB
bb:en dat	8ARCFa
bb:en de	LCAF>c
bb:en dos	aYCI6F
bb:en eindigt	MKpNK0
bb:en el	P;GNYM
bb:en is	JHFN@c
bb:en la	OQ"]f>
bb:en ligne	a@=D_=
bb:en met	PE_VG@
bb:en op	>AZJ[C
bb:en recepción	DC5Xc>
bb:en service	MNDMEc
bb:en su	VJ<AMV
bb:en troi	V9KKLR
bb:en tu	Wf:E=6
bb:en vigor	5@WE1^
bb:en vigueur	?HRJ>_
bb:encaissé le	8GLONj
bb:end :	4K@FJf
bb:end date	:FeCF?
bb:end of	g=]V;0
bb:end {x}	?M=JMe
bb:ende :	8F.J<s
bb:ended on	:F.FBt
bb:endet am	0;U^7H
bb:endet mit	CCZF].
bb:ends :	A<UC<O
bb:ends at	>MaK@I
bb:ends on	(ChQ2F
bb:entgelt für	GIFHJd
bb:entitl to	@J:KHh
bb:entre el	Y8:L=^
bb:entre le	879FU_
bb:entrichten :	_MMNI@
bb:entro :	@IeLL4
bb:entro il	a*:TaB
bb:entro {x}	[V*UEQ
bb:envelope by	eLIKN9
bb:er ist	VD@F?]
bb:er op	fB?B>F
bb:erlischt am	:Ala<,
bb:erstmal am	Eh@LL9
bb:es am	RC<I8h
bb:es el	^EFOa=
bb:escrito hasta	IK=RUP
bb:est en	=JGE;g
bb:est fermé	KNDNJa
bb:est garanti	GIAK>f
bb:est valable	DMxIA)
bb:est à	b>H?b4
bb:estará en	><8KBr
bb:estimat delivery	BGBJ:i
bb:estratto conto	EDDKHi
bb:et le	UaLEV>
bb:eur #	dBHJBD
bb:eur fällig	^@HOJJ
bb:euro #	HDBLLa
bb:euro è	b>BLEH
bb:exam :	GMENaB
bb:exigible le	pO9F>1
bb:exp .	=AIGD^
bb:expect it	BMEH=c
bb:expect the	OLCH?Y
bb:expect to	-I7E0x
bb:expir :	UBaD;?
bb:expir at	:NdNND
bb:expir on	,AcF>L
bb:expiration :	;BpJ@1
bb:expiration date	6AMFBZ
bb:expiration le	LKaNJB
bb:expire le	;<^E.L
bb:expire on	0DBJeP
bb:expiry :	@HOHBW
bb:expiry date	,@lE@B
bb:expiry of	FLnMM1
bb:f #	QD@LCW
bb:f .	JG_JZ=
bb:factura #	0?GLGt
bb:factura del	=GCEaG
bb:facturación :	EN>NKe
bb:facture #	6FHLJq
bb:facture du	E@KMJk
bb:facture n	CGHOMh
bb:factuur #	MAAJIa
bb:factuur van	Y9DIGQ
bb:faire parvenir	jFKC@<
bb:fait le	BG[K=Q
bb:fait à	DA0G4t
bb:fall due	k?IC2>
bb:fall on	^?+F<L
bb:fase #	DK@NFk
bb:fattura #	@AFLHu
bb:fattura del	=C[KDN
bb:fattura n	IHKONd
bb:fecha :	%Q8E5{
bb:fecha concepto	FFMLMc
bb:fecha de	BLQ;OY
bb:fecha del	DM@HBl
bb:fecha límite	^=TZ?<
bb:fecha tope	f75W7A
bb:fee for	?MBMGe
bb:fee letter	AMNONb
bb:fee period	>HDLMg
bb:fees for	bKEMLA
bb:fell due	@E<K@g
bb:ferme du	MNAOMb
bb:fermé du	KL:MJj
bb:fermé le	JKDKEe
bb:fermée le	FHHMDc
bb:fibre #	BJPMIa
bb:file :	;AIMKa
bb:fill in	BNHLe=
bb:fin de	M6v::1
bb:fin du	]@VGDG
bb:fin le	H@Q4<W
bb:final balance	Y^GNJ4
bb:final bill	3KKLHl
bb:final date	uHBNF-
bb:final day	HFVI:R
bb:final instalment	MA@LK^
bb:finaliza el	CHmGH5
bb:fine if	kLILE8
bb:fine of	iJCL?>
bb:finisce il	@8iE=>
bb:finish by	5H'G2z
bb:finish on	>=uB>7
bb:finit le	EDlAA5
bb:fino a	QFNa.M
bb:fino al	O5SRLL
bb:first aid	;CZK:P
bb:first day	E>&FJl
bb:first half	R=LMET
bb:first instalment	S]NNN6
bb:first lesson	><=FkB
bb:first of	hLALGD
bb:first on	Ja7J?O
bb:first one	e[@M==
bb:first payment	P*?JC]
bb:first quarter	S>ILLR
bb:first time	M[<KIO
bb:fissata per	?BGCeH
bb:fixed for	AL2MaV
bb:fixed rate	8CeMKG
bb:fixed until	@LRKGU
bb:flat #	NHPK:W
bb:flat on	5K?KfE
bb:fois .	J;LMM]
bb:fois le	?fUJB:
bb:follow :	P^CK@K
bb:follow by	9F?I9k
bb:for #	@6WYHV
bb:for :	)@THhG
bb:for a	9aKPYN
bb:for all	<^[Ka5
bb:for another	:LZI:T
bb:for anyone	?NEM=f
bb:for by	CNCK;d
bb:for free	<FgLW3
bb:for good	bFMJBA
bb:for it	eY&>%L
bb:for jury	MOEOaA
bb:for new	?C4LGo
bb:for one	;KOLHW
bb:for our	:L^L>V
bb:for payment	b=@J?D
bb:for renewal	>>a>CO
bb:for service	7LiM;;
bb:for the	]L6DE[
bb:for three	FObLGB
bb:for two	8ETYBP
bb:for which	]LZ]H4
bb:for year	8K9KKn
bb:for you	L=]Go0
bb:for your	b7VEEE
bb:for {x}	XD.JQS
bb:for ¤	M?7Q7_
bb:force since	LN?OMb
bb:form #	VK@I4T
bb:form back	CNKZ_1
bb:form by	YF<SJM
bb:form of	CGFNEh
bb:form to	?NKGRU
bb:forward to	RMFJaA
bb:four week	UGK@TN
bb:fr #	FHJNIb
bb:fr .	Xa8K8@
bb:frai de	7KLNGj
bb:free cancellation	CG:3ZV
bb:free entry	7ERJ?Y
bb:free for	?K3N5v
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	RJ7A@]
bb:frist von	@Jl5H;
bb:from #	(@7HbZ
bb:from :	FM:NJl
bb:from monday	=JAKIg
bb:from sunday	=JKLHh
bb:from the	>OK@kE
bb:from us	NFM90a
bb:from you	s2MZT"
bb:from your	ha?@51
bb:from {x}	DDoEA?
bb:from ¤	DLMOMb
bb:full amount	nLFKH3
bb:full by	_J?IAL
bb:fund by	TMAF7Z
bb:further to	<D;KGn
bb:fv #	;GaKFK
bb:fällig :	PDaHU,
bb:fällig am	o;OCM1
bb:fällig betrag	+uMNO;
bb:fällig gewesen	7;ALGk
bb:fällig werden	YUBLC=
bb:fällig zum	H>CKI^
bb:fälligkeit :	dHaJ>/
bb:fälligkeit betrag	w"JKF6
bb:fälligkeit der	S;8Fa5
bb:fälligkeit grundsteuer	f?KJH<
bb:fälligkeit {x}	fIKOK<
bb:fälligkeiten :	eIJNH>
bb:fälligkeitstag :	S??HAU
bb:février :	S]9N;D
bb:für #	W?R]Z9
bb:für das	SJPa;?
bb:für den	#XNGPa
bb:für die	5@QH1m
bb:für ihre	^MaHF>
bb:für januar	QaDMMC
bb:g #	;F]KIN
bb:gaat in	G96EEo
bb:gaat op	:e4GCP
bb:galette des	IJLN6k
bb:gas used	JO<ONf
bb:gate on	BMANFf
bb:gave on	HNEKDh
bb:geb .	ADDJCq
bb:geben sie	:JUaL;
bb:geboren am	KMIMJa
bb:gebrauchte abrichthobelmaschine	aGLLIA
bb:geht am	;=dEIL
bb:geht bis	IHXa0A
bb:gekauft am	AF<L?j
bb:geld bis	HLIFaJ
bb:geld ist	6GEJFk
bb:geld nicht	VG:?Fa
bb:geldig t	DKJ>=Z
bb:geldig tot	@FZD=P
bb:geldt tot	5GK?XR
bb:geliefert am	CIHNMd
bb:general meet	>LEMSW
bb:gesendet :	GH?G=j
bb:gesloten op	FH@K;m
bb:get it	QK6?WU
bb:get the	aJ^L7A
bb:get your	FJ9DfE
bb:get ¤	jNNME8
bb:gibt es	8G9ENf
bb:gift card	4@;JAq
bb:gift of	@ZTONI
bb:gilt bis	:I[65U
bb:gilt noch	JNkKH5
bb:give you	hJMA7F
bb:go back	0J;M<v
bb:go on	N^JE7L
bb:go out	EVNL>W
bb:go to	N=4@Kd
bb:go up	683H;y
bb:goes back	8D@LEl
bb:goes off	3i6GEK
bb:goes on	3DMJ=a
bb:goes out	Vc'JA@
bb:goes up	3C<LCp
bb:going to	U=OJCV
bb:good after	8La[<J
bb:good for	9LgMBE
bb:good on	aEMI=C
bb:good through	,>_E?M
bb:good till	?MBMGd
bb:good to	9GPK?Z
bb:good until	)FTEQQ
bb:good up	@H_MGG
bb:got it	TJ<D:a
bb:got your	1HGNHp
bb:graag uiterlijk	dMJGAB
bb:graag voor	kIHJ2@
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHENH@
bb:guarantee on	DKkMK7
bb:gültig ab	KI2KHp
bb:gültig bis	AIa@7I
bb:h #	XHWJ4M
bb:h del	BNaMHC
bb:haben bis	ZL=>=[
bb:haben sie	8F?JAl
bb:haben wir	Z;W<PL
bb:haben zu	aJMNI@
bb:had your	[I<IAP
bb:half on	aaFNE=
bb:half price	7K;K;l
bb:half term	SJ4F3c
bb:half year	^DPG?F
bb:half yearly	:AILGp
bb:half ¤	YYJLF>
bb:hall on	7LDNXY
bb:hand by	MKXaR5
bb:hand in	DJ[Bj3
bb:hand it	@J>I9l
bb:hand on	^MAL>M
bb:hand out	QG6DDb
bb:hand over	TG=J?a
bb:hanno tempo	3L:G:m
bb:has been	aF=TSL
bb:has not	PLAD4[
bb:has to	^BQS?H
bb:has until	)L->]]
bb:hasta :	TIa5-K
bb:hasta el	O-KY[F
bb:hasta las	;Jo>8A
bb:hat am	BI?LDi
bb:have a	@M=YZJ
bb:have been	=JUB>a
bb:have it	JG4SL_
bb:have not	BJ[F<a
bb:have paid	?MCMLf
bb:have the	KCK/Ca
bb:have this	qMKJ4:
bb:have to	UCS3d9
bb:have until	kD2aM:
bb:have written	GNJMLa
bb:have your	aCR[J<
bb:he has	<NIN>i
bb:health form	DMIIf6
bb:hear from	F@I^QD
bb:hear on	LLCM@_
bb:hebben uw	HCAFBh
bb:held on	9LGN5v
bb:held until	f?*F5K
bb:hemo recibido	GIGMJa
bb:here by	uK9D07
bb:here on	DK=NcI
bb:het bedrag	aN;><K
bb:het eerst	9dCFBM
bb:het nieuwe	=e@]=9
bb:het ons	@I_TF9
bb:het uiterlijk	CA@_Y:
bb:hij is	BJFH>g
bb:him by	;HEDRb
bb:history :	?I>MaI
bb:hogar #	>JCNNi
bb:hold for	8KhJ>E
bb:hold it	aF8IKS
bb:hold on	@JXG?Y
bb:hold the	fNKOM<
bb:hold until	7I_E6N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKBI9U
bb:hp #	JK=LMc
bb:hygienist visit	BJBMj6
bb:höhe von	a?DNJF
bb:i #	H=gE;<
bb:i e	X^[IC2
bb:i have	jLJI<B
bb:i lavori	CKBGId
bb:i will	[F6LFN
bb:i'm away	CMBLFd
bb:if it	OJBQ8a
bb:if it's	dLHSF;
bb:if not	>GX5^L
bb:if paid	_E<FBJ
bb:if this	]IS>IG
bb:if we	bDZ,a;
bb:if you	1?=HCw
bb:if you'd	[JAJd1
bb:if your	6MB[B_
bb:if ¤	VA:A>X
bb:ignore the	7KDKCk
bb:ihn bis	aKCCW9
bb:ihnen bis	TH??0^
bb:ihnen das	>K>Q]K
bb:ihnen wird	MNFN>e
bb:ihr abo	LMo;G8
bb:ihr konto	9EELLe
bb:ihr schutz	BGgJH9
bb:ihr vertrag	=H8>En
bb:ihre kündigung	AJ7b<[
bb:ihre letzte	<GFJ@h
bb:ihrem konto	S[FJH@
bb:il bonifico	LH==<a
bb:il contratto	@W^8BJ
bb:il corso	CHFF:f
bb:il est	KIQD;Y
bb:il giorno	WZAI.b
bb:il pagamento	dCFC?E
bb:il primo	EG]I?M
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l77
bb:il saldo	iA9DC:
bb:il se	G]aHG4
bb:il suo	O:d;R?
bb:il tecnico	FDBJcA
bb:il tuo	CGdMDB
bb:il vous	?BB[=_
bb:il {x}	a;M@=Q
bb:im vorau	SFBG@S
bb:immer zum	e?>JJC
bb:importe ante	YLHD>N
bb:in #	c]H>R<
bb:in :	CKIN8j
bb:in a	dKCI3V
bb:in and	VNDLZ@
bb:in any	CK:FGe
bb:in at	XH>H^A
bb:in balance	AJIMKe
bb:in before	aMJLY;
bb:in by	pD%OV1
bb:in conto	<WIKAQ
bb:in corso	T:r<:-
bb:in data	5[=J>W
bb:in de	-H(JZ^
bb:in der	.C[LJZ
bb:in dienst	GJFNDf
bb:in drei	OE@GJX
bb:in drie	cDJKI@
bb:in een	aLAH:O
bb:in effect	GNHK@a
bb:in for	YH9K@[
bb:in force	3CbA2O
bb:in full	T?5F<a
bb:in my	VMZ[M2
bb:in on	W;1G)a
bb:in one	mF@LC6
bb:in our	^E;]-K
bb:in segreteria	[MHBa<
bb:in studio	@>KSa<
bb:in the	R?2BjJ
bb:in three	=8AKJn
bb:in twee	dDLOK>
bb:in vigore	DJAH>e
bb:in writ	9K3]i'
bb:in your	"?RNUj
bb:incasso van	B4KNMn
bb:includ in	H9=MKa
bb:inicia el	B=[JBN
bb:inicio :	JJGL8l
bb:inspection :	LNDOJc
bb:inspection due	;BjCA0
bb:installment due	5ENNHl
bb:installment of	eHENN@
bb:installment ¤	jKLOM8
bb:instalment :	o8MNN6
bb:instalment are	lHJNF:
bb:instalment of	Z:DJJO
bb:instalment will	2aDLHV
bb:instead of	IE5I=m
bb:insurance is	?JXK[F
bb:insurance you	HMfON<
bb:interest paid	?OAOMi
bb:interest rate	5ENNMc
bb:into a	aFPHH@
bb:into the	ZG8JBS
bb:into your	)7@JC}
bb:inv #	<JINLi
bb:invitiamo a	cNHJK>
bb:invoice #	9FIKFq
bb:invoice date	HHAJId
bb:invoice of	BMNNNa
bb:is asked	uKCKG)
bb:is being	3IEH?e
bb:is book	(DAJV_
bb:is by	TJ3Cc?
bb:is charg	5h<MFA
bb:is clos	,J&J3~
bb:is coming	@IXMST
bb:is dated	7JaIGR
bb:is due	aLOCR@
bb:is effective	;LCOHh
bb:is er	CJCI@b
bb:is fixed	GN<NaH
bb:is free	=H;L8m
bb:is gesloten	KL?MEi
bb:is good	)DkHW<
bb:is grant	:MhLH<
bb:is held	bF0K8J
bb:is in	:BPU6a
bb:is left	bXUMF2
bb:is made	WL9LHa
bb:is need	VH-HZZ
bb:is no	8KLIA]
bb:is not	=DWB?[
bb:is now	_I@JYG
bb:is on	"O+?kU
bb:is only	<K[G7K
bb:is op	5&7;iZ
bb:is open	NJ3J[X
bb:is over	"[eE8I
bb:is paid	kIUIE7
bb:is payable	e>9LCF
bb:is plann	W?CL@W
bb:is receiv	IJ=HI^
bb:is register	LOkMF7
bb:is requir	9JUJC^
bb:is shut	;N3M@q
bb:is still	MM=NKZ
bb:is taken	aW@NE=
bb:is terminat	EMbVJ8
bb:is to	xD2E-6
bb:is until	YNPa:5
bb:is up	">oC1D
bb:is valid	4IVHAT
bb:is want	cLINI?
bb:is your	GCrF2?
bb:is ¤	IT=LEZ
bb:issu :	FLBMHg
bb:issu by	>J[G:Q
bb:issu on	JL3NKr
bb:issu {x}	ELCKHa
bb:issue :	8KJMIl
bb:issue date	*DGKBx
bb:issue of	@GQJHT
bb:ist ab	GH;K6p
bb:ist am	Z6"8aS
bb:ist bis	EGN9k:
bb:ist der	W@;[DT
bb:ist die	dH?M@C
bb:ist fällig	Z>]M<8
bb:ist mit	KCbA<G
bb:ist vom	LOBN>j
bb:it :	XNbLE1
bb:it again	5_ANOS
bb:it arriv	dMFIJ7
bb:it at	bJ]K8=
bb:it back	DG[<MQ
bb:it before	RBL6CZ
bb:it by	T><HVS
bb:it can	8NkH8>
bb:it come	AJeMJ@
bb:it ends	>Hx9B+
bb:it from	X75E:a
bb:it has	OJaD0M
bb:it in	aALY>C
bb:it is	Z>d^E/
bb:it must	DL6CeO
bb:it no	aL:8[8
bb:it off	eBZCU-
bb:it open	>NVNEV
bb:it out	TB.BMY
bb:it reach	oNHE:8
bb:it runs	?JnFJ4
bb:it should	OLDK9_
bb:it stop	8LaCLJ
bb:it to	a=L9MH
bb:it until	PC@AiA
bb:it up	lIGR?9
bb:it was	6]FL>^
bb:it will	+<NF5d
bb:it'll be	%X8HT[
bb:item amount	@MNNMc
bb:its door	;J<K>p
bb:its end	EMkLL8
bb:jaar en	JLmKH3
bb:jaar tot	JMaH?K
bb:je dat	]K>G>[
bb:je op	A@EKDh
bb:jour pour	MJ;_S<
bb:junta del	5DAIPa
bb:junta extraordinaria	CLGNLa
bb:junta ordinaria	JGHKn1
bb:jury service	?KaM]>
bb:jusqu'au :	AHa_<-
bb:jusqu'au {x}	HM5X^L
bb:just after	LS?IJR
bb:k #	]DIJ>M
bb:kan t	>G:cNI
bb:kan tot	VD"ac:
bb:kan weer	LMBX@a
bb:keep it	J@ZHb1
bb:keep the	aIRJ:O
bb:keep your	sH6K9/
bb:keer ¤	_ZGJK7
bb:keys on	@IeL9E
bb:kindly pay	dNNOM?
bb:klasse #	@J<L_P
bb:km h	HLFNId
bb:know by	.HRT^1
bb:kommt am	5K5BWW
bb:komt op	a@:Ja=
bb:konto ab	=bNMOB
bb:konto de	;cMNMG
bb:kr by	gMDLE:
bb:ksh #	hB<K9@
bb:kun je	KG;Gi3
bb:kundennummer #	AJHMIi
bb:kunt u	:M,7Z]
bb:können sie	WJXLQ(
bb:kündbar bis	:C)u:2
bb:kündigen sie	:M5o8=
bb:kündigung bis	INCaDA
bb:kündigung muss	CN9j:=
bb:kündigung vom	NND>Ji
bb:kündigungstermin :	CJ;eA@
bb:l #	HG:MKn
bb:l'assemblée générale	?GCJTU
bb:la app	WG8cL1
bb:la baja	AI:aBU
bb:la casa	KKGMh8
bb:la cotisation	8bFMLM
bb:la cuenta	_c@E3=
bb:la cuota	aa=H@?
bb:la date	S<VB=O
bb:la disdetta	AI;jF;
bb:la facciamo	HHCKBc
bb:la factura	>EHLKj
bb:la facture	AGELKh
bb:la garanzia	@AVGCW
bb:la junta	0>5G_X
bb:la ley	GE9D?n
bb:la loi	JLINLa
bb:la mairie	]JHH9]
bb:la mitad	]^DJB7
bb:la piscina	GJEKBc
bb:la polizza	L?MF<[
bb:la preghiamo	iIHD=:
bb:la primera	cU?KA:
bb:la prossima	9aAFYK
bb:la prova	ADVI@Q
bb:la próxima	8]?FOL
bb:la période	EIdJHC
bb:la renovación	5=Tc7;
bb:la revisión	BH>FIa
bb:la scala	@EBLWT
bb:la semana	HH@K@h
bb:la solicitud	@KWF8X
bb:la somma	[CB@4X
bb:la sua	1EZ<LW
bb:la última	>HY@[C
bb:laat het	AKYWK9
bb:laatste dag	2DdX1A
bb:laatste op	D:N][B
bb:lady day	SL;KFX
bb:lang op	=HECLb
bb:laps on	2CKEAa
bb:lapse on	5HOIFZ
bb:las #	7Hi>3I
bb:las clas	CF9HYS
bb:las obra	FF@I;j
bb:last date	lBDFi"
bb:last day	H;WM[F
bb:last done	FK>KAe
bb:last instalment	4@FKIl
bb:last on	]O?NEE
bb:last one	L9aGBQ
bb:last payment	=ADKFg
bb:last service	@MBIDc
bb:last until	3HmF9@
bb:late fee	:GJNKh
bb:later than	]BIQX=
bb:latest by	[LT=U-
bb:laufzeit bis	FJg5=E
bb:le #	S]T[O7
bb:le :	L?]S2M
bb:le avant	VL9[R6
bb:le bail	GJcHFA
bb:le contrat	AJi<CB
bb:le informamo	JL;KEi
bb:le mardi	?E=HgD
bb:le montant	ZVE?Y:
bb:le premier	9IEFDe
bb:le prochain	@cFMGG
bb:le vendredi	PC2GUZ
bb:le verrà	:[EG@X
bb:le virement	:@HHGl
bb:le {x}	_KIQi-
bb:lease expir	OOjON7
bb:lease is	1aIKGP
bb:lease on	;LFG^T
bb:lease term	>KSJLT
bb:leav the	(TX9<_
bb:leav us	8E?EEl
bb:leav your	tU4CF(
bb:leave begin	IJELFd
bb:leave it	pD=C33
bb:leave your	Ka<AHE
bb:left #	CMgNI9
bb:left on	VX@NLG
bb:left the	9KhC6J
bb:left us	JNGNJa
bb:lesgeld in	cDJKI@
bb:lesson on	aLDLBG
bb:let me	DM:El6
bb:let the	NJZ:b9
bb:let us	_IRVL+
bb:let you	4J]@0Z
bb:letter of	;HCJDo
bb:letzte frist	sB>DT&
bb:letzter tag	2CB_5[
bb:ley #	CD5CBq
bb:licence is	KOfNM;
bb:licence was	MM@NN_
bb:lieu le	>b9FYD
bb:lift out	IK:NIj
bb:like to	cI=WX:
bb:limite de	[?I^GB
bb:line rental	>EMLI^
bb:list for	9K;EO_
bb:livré le	HJDMBe
bb:llega hasta	MMdII=
bb:lo dica	5FLZPB
bb:lock in	:H_N@R
bb:lodg by	HJBKg4
bb:lodg with	ED=JNb
bb:loi du	HHCLEe
bb:longer be	@LVMIO
bb:look after	_L_LC<
bb:look again	=LKLaR
bb:look at	)H8EYo
bb:look for	NFCK9_
bb:look forward	RMFJb@
bb:look out	IF:I5e
bb:loonstrook periode	JOGMMa
bb:loopt af	F/gGCF
bb:loopt t	;GU98S
bb:loopt tot	TGZ=;K
bb:los #	^:a;:O
bb:los días	_F8IIR
bb:lot #	6J?MIo
bb:lyon le	FJENHf
bb:läuft am	D8a@?N
bb:läuft bis	BGC;Ag
bb:läuft noch	JN@MMc
bb:m .	N9X@7U
bb:maak het	nECF=5
bb:made by	EJJNcG
bb:made on	NEPL@V
bb:mail by	8J;=Ck
bb:mail date	GJ;HFi
bb:mail it	aMCAKH
bb:mail to	IOBMEf
bb:mail you	6KFLCl
bb:make payment	eMLOL=
bb:make your	6J9EfX
bb:matur on	5DfG<B
bb:maturity date	.BkD><
bb:may use	JOaMAH
bb:me before	[NC^=?
bb:me by	kJ8HGA
bb:me have	JNJJa9
bb:me know	<N<GeG
bb:me la	ZH_G@5
bb:me li	bJDEZ4
bb:me lo	lCSR6/
bb:meet :	<JDJHa
bb:meet is	<KILbD
bb:meet on	VF<JVM
bb:melden sie	>LE;l5
bb:member #	BG;LLh
bb:membership runs	OOjJN8
bb:membership will	JEb@MI
bb:membership year	HMlIK4
bb:mensualité :	aZCKH4
bb:merci de	aH2SZ*
bb:mese y	GDfHI>
bb:mesi prima	@JYY88
bb:met de	:A9H_W
bb:meter read	9C?HKf
bb:mi #	QLGL9^
bb:mid term	IO8NHl
bb:midnight on	NF_F=F
bb:minimum term	2GhHG>
bb:minut of	ELJNAi
bb:mir bis	kH6M5?
bb:mise en	<HAJBm
bb:mit #	S]?JAN
bb:mit ablauf	BJCJCb
bb:mit dem	'lNH;G
bb:mit der	jNKEg,
bb:mit einer	@Jl5H;
bb:mo {x}	BKDK@d
bb:moet uiterlijk	ZLJ:_9
bb:moet uw	ANCT/[
bb:mois avant	FHk5F<
bb:monate bis	HLT@GQ
bb:monaten zum	JMaFMH
bb:money by	dJ6:3O
bb:money in	nMIJ=/
bb:money is	aJBM@I
bb:money on	eD>M;B
bb:montant ttc	BaNNNC
bb:month :	3FDHHk
bb:month and	GLlLL4
bb:month before	OLRX>>
bb:month commenc	8GNIJZ
bb:month ending	>EXIGN
bb:month of	?KWGHV
bb:month start	^]FNH9
bb:month to	<JPJJW
bb:month until	;>LKBe
bb:mot due	<GmH49
bb:mot runs	LMfNL9
bb:motor insurance	JJ9DCh
bb:move in	ZG@M=S
bb:move to	SK8I-h
bb:moved out	CMRG?X
bb:moved to	?A;FaW
bb:muss bis	XI9V_,
bb:muss uns	ENBW:a
bb:must be	[BXB^1
bb:must end	=L8FJi
bb:must have	IFf^@-
bb:must reach	CG*[RY
bb:must receive	eNJRI8
bb:must tell	AM8RSW
bb:muy tarde	N<R[9H
bb:más tardar	a<6ZM?
bb:más tarde	[HDKa@
bb:möglich bis	8D4]aS
bb:müssen sie	THdB<:
bb:n #	Ja>B8Q
bb:n .	7VULIU
bb:n a	dE:JFB
bb:n º	ABAKJg
bb:n'est pas	jBCID7
bb:nach dem	Y<NIBM
bb:nach den	?I>K@i
bb:nacht van	LJGMCf
bb:name :	@K?N>n
bb:namur le	IKBNHc
bb:nata il	FGBICg
bb:nato il	HHFLBe
bb:nd half	bWKNG4
bb:nd payment	GaOOO:
bb:need before	BJSC:[
bb:need by	M=[0a'
bb:need it	eK:W/K
bb:need not	-M=MHt
bb:need the	dIZc.-
bb:need to	D@^JQP
bb:need your	HG:Jn4
bb:net #	aCAIDD
bb:new amount	=:KNNi
bb:new one	[C6HVS
bb:new plan	BhBML7
bb:new price	RbaL;/
bb:new rate	4R8NLj
bb:new tariff	IF>NKb
bb:new year	DH-K^Q
bb:next bill	O.^H>J
bb:next check	*>nE%W
bb:next inspection	59c>KE
bb:next instalment	aZ@LD7
bb:next meet	2GDJFc
bb:next meter	CGJN9i
bb:next on	aXDND:
bb:next payment	AG:FBg
bb:next read	JI=NZO
bb:next schedul	<?FL=n
bb:next service	89VGWH
bb:next statement	?:GM>k
bb:nicht bis	mA.V?9
bb:nicht kündigen	CJfE?=
bb:nicht tun	>aU<BR
bb:niet betaald	fIYCF7
bb:niet dan	;AJHAe
bb:niet op	DH@G?g
bb:niet vóór	aI6[L@
bb:night of	=M;K:l
bb:no .	4CJ?Zb
bb:no :	CMF^:U
bb:no desea	FN?W?U
bb:no good	9MQYSL
bb:no later	[BGTW?
bb:no lesson	9MFKBj
bb:no lo	MKU_>?
bb:no longer	:IeIEE
bb:no más	[HDKa@
bb:no paga	jNKBJ8
bb:no school	BM?G6n
bb:no se	I>>?cS
bb:noch bis	'Eb2?W
bb:nog tot	MESN:[
bb:non oltre	cGHS@B
bb:noon on	_E[TS1
bb:nos bureaux	IKCJBe
bb:not after	hKEHL2
bb:not be	1EaA3[
bb:not later	RFQ8SM
bb:not paid	uM5HF1
bb:not reach	XMED7O
bb:not want	IOLc@G
bb:nota #	N=MNNW
bb:noth is	CE5L>k
bb:noth to	5IHMKm
bb:notice :	=DY<c@
bb:notice by	CNEf<@
bb:notice date	CKDCGj
bb:notice issu	ELKDGe
bb:notice of	EJACKi
bb:notice to	9KRf:H
bb:notificato il	HGEHDe
bb:notre technicien	DK?KVU
bb:nous au	7M6jI;
bb:nous avant	6L8[V<
bb:nous faire	bHLGGC
bb:nous le	AIaXM7
bb:nous ne	aK=PAC
bb:nous parvenir	RH:ZPF
bb:nous vous	N[8>2_
bb:now due	aIHNEE
bb:nr .	;@dJCM
bb:number #	]KOL:H
bb:number :	+J8M>y
bb:number by	SJ=Da?
bb:number on	LI@LSX
bb:numero del	DGSH>Y
bb:nur bis	8GF8Pa
bb:nur noch	:Lc?<N
bb:nur vom	LOBNLb
bb:ny #	gCNOM;
bb:nächste abbuchung	?bSHG9
bb:nächster termin	1CIJbM
bb:né le	IIEJGe
bb:née le	IIFLGg
bb:o b	EM5LJl
bb:o por	JGSYX,
bb:of #	SWDB?S
bb:of account	CHCIJg
bb:of assessment	HMGMLa
bb:of birth	KMINLc
bb:of busines	VERE?N
bb:of charge	=BWEUN
bb:of chf	cMOOO>
bb:of cover	<GTIHR
bb:of each	:d>LIO
bb:of expiry	<GdJI@
bb:of grace	kHACH3
bb:of hire	DLaNEE
bb:of issue	_G:IFN
bb:of it	QKVI];
bb:of its	GOeOP<
bb:of op	^CYH5D
bb:of our	6L9IeN
bb:of payment	Y9HKGL
bb:of r	M[@LFO
bb:of registration	AM;NMm
bb:of rs	Q]>LBL
bb:of service	>KOKFZ
bb:of term	ZIaIM;
bb:of the	8<_OZO
bb:of these	M;cMK<
bb:of this	C=PD<_
bb:of which	EIlNJ3
bb:of work	GM6OJl
bb:of your	ZZHHY8
bb:of {x}	YF@J;Z
bb:off for	aJ=KEO
bb:off from	CL8LGl
bb:off if	@JFKCd
bb:off on	LZc7-@
bb:off the	*CdWaD
bb:off to	IJ>E:c
bb:off your	jfEC?,
bb:offer ends	MM@NL_
bb:offic are	CNGNJb
bb:office :	TJEM<^
bb:office by	BIU^a/
bb:office clos	[H4D+Y
bb:office hour	AMKOJd
bb:office is	YN1G:^
bb:office no	SM?W:S
bb:office on	6HDNBp
bb:office until	aM[H1J
bb:oggetto :	FJJL>b
bb:ohne abzug	jHGIH8
bb:om op	:BWf;5
bb:on #	;LFNBk
bb:on :	'5FCSa
bb:on account	i7IMM>
bb:on all	EK7L?k
bb:on file	IZLF>Q
bb:on friday	UHlH;9
bb:on from	DLDNLf
bb:on it	YKaJ2K
bb:on monday	JY2EOY
bb:on our	VFZH;F
bb:on sale	AJ9J?o
bb:on sat	HJ;LdB
bb:on saturday	MSUIn1
bb:on sunday	aD=J[D
bb:on the	RBa<TG
bb:on this	5JdIV@
bb:on thur	9JCK8q
bb:on thursday	VERDj2
bb:on to	;FNCVW
bb:on tuesday	X=3DaA
bb:on until	8JMJ@^
bb:on wednesday	JA7Gs?
bb:on your	=Vf@PC
bb:on {x}	PE7OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	P]9MHL
bb:one with	cF?L_7
bb:one year	=KMIDZ
bb:online before	aMHKX:
bb:online by	[H>@XA
bb:online from	@KIM>i
bb:only until	ALbG@K
bb:ons kantoor	IH@H@f
bb:ons uiterlijk	<LZ=_=
bb:ontvangen op	^W>?<C
bb:onze monteur	IKILc@
bb:onze reken	hJJH?8
bb:op :	:QI@cB
bb:op de	Y[XEK>
bb:op donderdag	BFEIeB
bb:op het	5C2<3t
bb:op maandag	AE9ZQU
bb:op onze	pABC99
bb:op uw	7ZME5Y
bb:op vrijdag	W7^ENA
bb:op vóór	AMCaW<
bb:op zaterdag	9BDCQX
bb:op {x}	KOHFaF
bb:open again	EOKOFe
bb:open balance	5JJMLq
bb:open for	0MPL7k
bb:open from	YL9HbB
bb:open on	-J1J%~
bb:open to	eK5MEI
bb:open {x}	<N<N^N
bb:opgemaakt op	DEGNIf
bb:opzeggen kan	DJPb/7
bb:or about	AYAL<c
bb:or after	*T*FCy
bb:or before	c=OaL4
bb:or by	ZMHI:R
bb:or in	nNNMJ2
bb:or just	QS?HHN
bb:or transfer	pIKKG4
bb:order :	P=YMJM
bb:order before	4G9E;o
bb:order by	2CKEJh
bb:order date	:aFMGF
bb:order of	ALKNIg
bb:order plac	?GBLVU
bb:order until	CJbK:C
bb:ore #	4>aa3H
bb:other amount	aLONLB
bb:other half	kLMNB7
bb:other ¤	a@LOKG
bb:ou virement	dKMLM>
bb:our account	lHCEB9
bb:our client	eJ@GCA
bb:our hand	WLJ[<F
bb:our invoice	aNNMM@
bb:our office	<J[<N[
bb:our reminder	<MKOJf
bb:our term	XL<LIY
bb:our van	?NKNAl
bb:our warehouse	GMJOJc
bb:out :	>IhL4>
bb:out at	/EJNGn
bb:out by	7N]DZM
bb:out for	O<3F+h
bb:out in	6E7J]f
bb:out of	RX8Aj>
bb:out on	S5QE6Z
bb:out to	9AOF<j
bb:out {x}	QI3NDd
bb:outstand :	iJ?K=<
bb:ouvert le	LMDLDc
bb:over #	-DRFeM
bb:over de	HEBNLe
bb:over on	*4_E8Y
bb:over the	OKEJ<_
bb:over to	XMCM@Q
bb:over vóór	WG?G>V
bb:overzicht van	J<GMLe
bb:owe by	bOOOIA
bb:owe ¤	>HNNNd
bb:p #	:D9LaS
bb:paga entro	eIKMH?
bb:paga hasta	aMILLF
bb:pagabile entro	RAA>CX
bb:pagabile fino	kK;C?5
bb:pagamento :	Ua@HE;
bb:pagar en	lFLEA7
bb:pagare entro	fGFGCE
bb:pagata il	?HINLf
bb:pagato il	8C?LKo
bb:pagato in	GIFMIa
bb:page #	+G9LJz
bb:pago #	?^KNOU
bb:pago :	WI;C@R
bb:pago de	i=KNK<
bb:paid at	iNENF;
bb:paid by	ND-I@d
bb:paid for	PKcH?B
bb:paid in	ZK>LIO
bb:paid no	aNKJHA
bb:paid not	aODONA
bb:paid on	aC)GBT
bb:paid out	8L8NJp
bb:paid plan	ZJ8GLU
bb:paid to	;G[IDP
bb:paid until	gMYJJ,
bb:paid up	WLxCA%
bb:paid with	1E>MIt
bb:paid within	oMFNC3
bb:paid you	LJ9@Aj
bb:paid ¤	8KBOLm
bb:paiement :	VU9HDL
bb:papier :	FD>M@j
bb:par carte	a9FEAY
bb:par chèque	D>KKKe
bb:par la	>hEKG<
bb:par mois	@b8GCP
bb:para el	i1%HOF
bb:parcela :	aHNOPD
bb:parent even	0J@G*}
bb:parish hall	RNKN;_
bb:part and	>KUMEQ
bb:part eur	iMNOJ6
bb:part of	S>UJ>O
bb:part until	jGcHE-
bb:parte il	8OTH>[
bb:partir de	EI>MId
bb:partir du	6KGA=e
bb:partire dal	JHKFIa
bb:party on	aLEMCG
bb:parvenir pour	QJKO8Y
bb:pas de	LI9R<b
bb:pass is	FMeLJ=
bb:pass on	BLBONh
bb:passport expir	JM4LBm
bb:passé le	9@VH8a
bb:past due	hI@MK?
bb:patient :	=GAK[U
bb:patiënt :	IMGOJb
bb:pay :	qHCML1
bb:pay at	oKLL>7
bb:pay before	UC=BAR
bb:pay by	nXDD77
bb:pay date	*8@II{
bb:pay in	mEFLF7
bb:pay it	C@EI=g
bb:pay me	eNOOO<
bb:pay no	nNKFJ6
bb:pay noth	1MENLp
bb:pay of	=lHOM>
bb:pay online	vJJJ@+
bb:pay period	?K?LMn
bb:pay the	]A>G<M
bb:pay until	4JaMGc
bb:pay within	BJJNHa
bb:pay without	fMDIF<
bb:pay you	"IJMH~
bb:pay your	l@>K?:
bb:pay ¤	~@HLL(
bb:payable by	C^>E@[
bb:payable en	fLNNO9
bb:payable jusqu'au	fBEHL<
bb:payable on	f:?HHC
bb:payable to	%B@H={
bb:payer au	cAFCCE
bb:payer avant	E@=CBa
bb:payer pour	T>IIET
bb:paying the	YH>J=M
bb:payment #	d4HNLB
bb:payment :	X^:F?D
bb:payment by	hQGF?>
bb:payment date	M0BHGY
bb:payment due	VE?F8U
bb:payment is	5a6JBi
bb:payment must	LHB2*a
bb:payment of	0_?FBj
bb:payment on	OZ7AHP
bb:payment plan	ZE7AEO
bb:payment receiv	/GNMNs
bb:payment to	@BFICg
bb:payment will	@TWMIW
bb:payment ¤	HiINN9
bb:paypal on	P6IOM]
bb:pension on	6fFNGB
bb:per il	~P=R'0
bb:per la	9<4aaE
bb:per non	:LAi9A
bb:per person	EMNODe
bb:period :	5GMF?c
bb:period cover	CMGMIa
bb:period end	:M;LNg
bb:period ending	K9KDHa
bb:period from	MNaMLC
bb:period of	ZEaEH>
bb:period {x}	1HbEHL
bb:periode #	GNBNNf
bb:periode :	AK9YE^
bb:periode {x}	:H"EE~
bb:periodo :	9JHKBg
bb:periodo de	?LVMGQ
bb:periodo facturado	GKHONb
bb:periodo voluntario	WA7HHR
bb:periodo {x}	<F'IG~
bb:permit for	JNaMIC
bb:período voluntario	dD>IID
bb:phone by	KMDW6b
bb:photo of	;N?Km4
bb:piano lesson	UD>J=S
bb:piano payable	fLNNO9
bb:pick up	6[(DcU
bb:più tardi	I<8_XE
bb:plac on	>LDM;m
bb:place at	DNFNAd
bb:place de	?DgG<I
bb:place on	5I@MAu
bb:plan :	Fe^DG?
bb:plan by	aF4ZZ1
bb:plan renew	:;AbA_
bb:plan runs	OOeNN<
bb:plan {x}	/J2JKz
bb:plann for	Eb9B'T
bb:plazo #	J=DKAa
bb:plazo de	oA9GB>
bb:please bring	dNCHE:
bb:please by	HMHbJ5
bb:please do	bN?IG?
bb:please let	UM?VO?
bb:please pay	bGLKFG
bb:please remit	bNKNKD
bb:please return	PNB_L5
bb:please send	]HCH>[
bb:please settle	fNIL@F
bb:please tell	EMM=g;
bb:pls pay	aMLNM=
bb:plus tard	T?GTVE
bb:po box	=CUHEV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	DFkDE:
bb:policy renew	<BJKM]
bb:policy which	=HaCMa
bb:policy will	VE:ELh
bb:polizza scade	AJgNE?
bb:poll day	ALFK=e
bb:pool is	NOCOJa
bb:por el	:fBHZ=
bb:por escrito	EI:ZTL
bb:por la	=F@YBc
bb:por obra	IM@LGg
bb:por transferencia	MCH@B]
bb:por ¤	?ZJMLQ
bb:portal by	6HVUWE
bb:post by	LK=G;a
bb:post on	FKDMIe
bb:post to	CLFNCb
bb:pour la	Y?YD9V
bb:pour le	s+#:e-
bb:pour les	7K@EQa
bb:pour toute	2H59Fj
bb:pouvez résilier	JKQ_>:
bb:preghiamo di	iHAC7H
bb:preisgarantie bis	CIa>6J
bb:premie ¤	@PKNOa
bb:premis on	7Jj?=@
bb:premium of	[^@LG;
bb:premium ¤	aA?LJM
bb:prend fin	=EiFB?
bb:prepar :	HNFNIb
bb:present cover	LNeOO;
bb:presente contrato	LM9JNh
bb:previou balance	:JOOOf
bb:price held	;KCNEi
bb:price is	_Z,K[F
bb:price until	4GRJ:a
bb:price ¤	7XENNU
bb:prima del	MFNK.b
bb:prima rata	N@KMKV
bb:print on	cMJND@
bb:prise d'effet	KK@NId
bb:prochain contrôle	:KjCF8
bb:prochain prélèvement	^VFLB5
bb:prochain relevé	E>FJ6h
bb:prochain versement	2Y>J7Z
bb:promoción válida	JM>MLc
bb:proof of	:L8@p2
bb:prot .	GIFOLc
bb:prova di	AFgKF;
bb:provvedere entro	^LAA=P
bb:prélevé le	:jILL7
bb:prélevé sur	IaNNN?
bb:prélevée le	?cHLLD
bb:prélèvement :	]FHJ<V
bb:prélèvement de	gGFKL3
bb:prélèvement du	A3KLCm
bb:prélèvement le	TW=AFI
bb:prélèvement montant	BaNNNC
bb:prévenez nous	=NCO[A
bb:próximo cobro	^OCG=E
bb:próximo recibo	BlDHG2
bb:période :	II8NKm
bb:période du	GL8NMq
bb:période facturée	MMEOKc
bb:période {x}	GLBNMe
bb:q #	<KENBi
bb:quarter due	iINNI7
bb:que el	:A[?LS
bb:que la	a?UDSC
bb:que le	:==X=h
bb:que lo	SFGfD>
bb:que nos	;I@ab:
bb:que se	4:_?;c
bb:que vous	AE;I<j
bb:r #	[YBB0K
bb:r ¤	aHNOPD
bb:rabi #	;?UF_B
bb:rata #	OR:F<V
bb:rata entro	cKKKB@
bb:rata fr	JcINL:
bb:rata ¤	jNOOM7
bb:rate #	j7ILJ=
bb:rate of	;IPNM]
bb:rate on	3NgLJA
bb:re :	8LCMEn
bb:reach the	LHO_T;
bb:reach us	]C2BZH
bb:reach you	&J/>/~
bb:reach your	59ELAs
bb:read :	aFJNAJ
bb:read by	EOC>h;
bb:read date	DMHOKd
bb:read on	<LANXY
bb:receipt #	HMLOFd
bb:receipt for	<LJNNh
bb:receiv :	AJMLGj
bb:receiv by	aH<Ub+
bb:receiv it	BNKI@b
bb:receiv on	6JD]G^
bb:receiv with	5MNOMm
bb:receiv ¤	;HOOOf
bb:receive it	^J?>Z:
bb:recepción o	[LD[G@
bb:rechnung #	:NJMLk
bb:rechnung begleichen	IGGI>b
bb:rechnung vom	IJLNLa
bb:rechnungsdatum :	AJGLGh
bb:rechnungszeitraum :	FLJMIb
bb:recibido su	DJGMKd
bb:recibimo su	AE@WId
bb:recibo de	C5FJEm
bb:record date	<LENHj
bb:ref :	=G<JDm
bb:refund to	;MBMKh
bb:refusée le	EBFKJb
bb:register on	IM>N=k
bb:registration :	NNFMAa
bb:registrato il	GFCLCh
bb:reken op	[S=LDI
bb:releas on	GJ=MI^
bb:relevé de	8@8>Nm
bb:relevé du	M>HNIa
bb:remain balance	gNJOO:
bb:remettre au	gMDC>>
bb:reminder :	@IKOJd
bb:remit by	cMLMJA
bb:ren #	:BYGEP
bb:rendez vous	5AEGGd
bb:rendre le	6E:Fn5
bb:renew automatically	@<IVG_
bb:renew by	QLi'1B
bb:renew for	LM?XIa
bb:renew on	OV1/<c
bb:renew your	=GTL>a
bb:renewal date	6]c3A9
bb:renewal on	;CPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	D>1ZIf
bb:rent account	HBALHc
bb:rent due	HDIN@]
bb:rent is	d^8G9>
bb:reopen on	?KAL@m
bb:replac the	DK>LHg
bb:reply by	;DNLFa
bb:reply to	=M9>Ef
bb:report on	CMEO:n
bb:reprend le	>@NK@g
bb:reprise des	9KFL_J
bb:request to	aM>XGC
bb:requir by	UEdD;0
bb:requir to	FJ]86T
bb:rest by	PNEM@[
bb:restmüll #	CIMOLc
bb:retir on	EL9NDi
bb:return by	CNHMcA
bb:return for	=L;JWa
bb:return submitt	KMLM<f
bb:return the	8Ma=OU
bb:return this	[G3e@J
bb:return to	7M@BhN
bb:reward expir	<JeNN<
bb:reçu le	.CaEDa
bb:rhône énergie	HIFKFh
bb:riceverà sul	CCKJEa
bb:ricordiamo che	HKDNFd
bb:right to	8KBG]Q
bb:rijbewij is	OOeNL:
bb:rilasciata il	JK>NIh
bb:rilasciato il	II=LAl
bb:ring us	6NF8n5
bb:road is	<KGK?c
bb:road tax	IJhK?;
bb:roll over	=H1JHr
bb:room #	,F:CcZ
bb:round on	EG>HVV
bb:rs #	LO=D0^
bb:rs .	u>7IT.
bb:rt #	>FGLGg
bb:rufen sie	BNY>^A
bb:run of	5KROLf
bb:run out	]JiL;-
bb:runs from	BF7LGp
bb:runs out	M@~DB+
bb:runs to	.>CB7f
bb:runs until	@IR>6Y
bb:runs {x}	DL:MIi
bb:règlement au	rIDCC-
bb:règlement de	aIHIDK
bb:régler avant	jJCEAA
bb:réglé le	CHENKh
bb:réglé par	@VILMR
bb:réglée le	?6KKHi
bb:résiliation avant	CL@bH?
bb:s :	:IZKCM
bb:s ¤	o>3GC7
bb:s'achève le	FErCA-
bb:s'arrête le	HHbJE@
bb:sa #	EOINIa
bb:sagen sie	3L<_UA
bb:salary on	RP=NJR
bb:saldare entro	dMJHFA
bb:sale el	E9:HX[
bb:sale of	GNBOMa
bb:sale until	LNCLEb
bb:salt road	GNJNFe
bb:salvo que	DK<h?=
bb:sans frai	7J4Pe?
bb:sans règlement	gIFGA>
bb:sarà accreditato	0FKMGp
bb:sat {x}	?K=MaL
bb:saving account	Z[>MJ@
bb:saving on	CCGMEf
bb:say yes	;H79_U
bb:scade il	LX];^"
bb:scadenza :	^/^A?8
bb:scadenza il	UYWJE=
bb:scaduta il	4>BMIs
bb:scadute il	;GENLg
bb:scaduto il	>H>LAk
bb:schedul for	OPAI=W
bb:schedul read	=DHNFh
bb:schedule of	eCKLJ>
bb:school office	hOGJG7
bb:schriftlich bis	FN>aR;
bb:schrijven we	;d59:P
bb:se abonará	K6@A7d
bb:se acaba	aF_IG4
bb:se ha	<I=JFg
bb:se il	l?7>A>
bb:se la	98>_XL
bb:se le	Pj6>6@
bb:se lo	4;?ECq
bb:se non	f?NWK%
bb:se paga	jGKIH8
bb:se renouvelle	JKb?L>
bb:se renueva	CN4DJd
bb:se termine	3?e<?I
bb:se tiendra	FG=J<i
bb:season #	CMAMDg
bb:season on	8LHABb
bb:season ticket	GKcF:G
bb:second half	gEIKE<
bb:second payment	cFNOM=
bb:seconda rata	F>JLKa
bb:secretary by	KNDS_9
bb:see it	MK?LC^
bb:see you	DJML.h
bb:seit dem	IL>MEi
bb:send a	ML]E[1
bb:send back	?NGLl7
bb:send by	NJ@I3b
bb:send it	XCS;6_
bb:send the	cLILX2
bb:send us	MH6Vd5
bb:send your	9FFI?m
bb:sent :	LLHJ4i
bb:sera coupée	@KDNDh
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DFeEFB
bb:server #	CHINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	Z80F?a
bb:service date	,DfB6G
bb:service due	<C^JNE
bb:service from	JM8NHl
bb:service on	KJKK8_
bb:service period	JM9MKj
bb:será el	7UKBB_
bb:session #	<D=Hg>
bb:session :	EIEL0j
bb:session {x}	YI<N@X
bb:set for	_G@ITD
bb:set up	a=9D7X
bb:settl at	ZK?M>N
bb:settl by	_FAE9J
bb:settle by	bJAF=H
bb:settle it	fNGE@@
bb:settle up	gNAKA?
bb:settlement date	f@BJF<
bb:shall be	9YSC8]
bb:shall commence	DM<ILi
bb:shop by	VHcCK(
bb:should arrive	KG>J<a
bb:should be	VDD>GU
bb:should have	4KCK9q
bb:should reach	+L:;aa
bb:show on	J[@L@T
bb:shown are	:H;LGh
bb:shut to	GNBOJb
bb:si conclude	EFmGB2
bb:si no	i?=UU8
bb:si vous	UF5a7P
bb:si è	?J9GZ]
bb:sie #	kLJHM9
bb:sie am	SR.=Ib
bb:sie bis	>=KbMI
bb:sie bitte	LIQ^J3
bb:sie den	ZB0Ud1
bb:sie die	RH6aPI
bb:sie haben	SD2R1]
bb:sie ihn	bIY;K2
bb:sie in	dH@?;I
bb:sie können	TN4MXW
bb:sie mir	dNDSE;
bb:sie sich	0Z75aT
bb:sie sie	WM=V^7
bb:sie so	AEKMMb
bb:sie uns	HBTLa5
bb:sig ra	IKDKEc
bb:sign before	DM>IQZ
bb:sign by	;KCGQ]
bb:sign for	BHLL:e
bb:sign on	UI9JA[
bb:sign up	8HMA0l
bb:signé le	ECHJ<f
bb:since {x}	KOaNN@
bb:sind bis	SI;?_F
bb:sino al	UAeB7;
bb:six month	8F:CfH
bb:slip by	9M<aa5
bb:so aus	AEKMMb
bb:so by	CI3OcL
bb:so on	IXaLB<
bb:so the	LGIC<Z
bb:so we	]I]II8
bb:so you	WKUJ>K
bb:so your	;BQ?B_
bb:soit jusqu'au	aKWC54
bb:soit le	aFYIH>
bb:solde au	6@AKHp
bb:somme avant	gMHHG9
bb:somme pour	bMMLLA
bb:son terme	GJjJI6
bb:son échéance	VEaFLB
bb:sont à	VHB@[E
bb:sort it	gLDH=E
bb:souscrit le	LJ>JJf
bb:spedito il	AHGJ?h
bb:spend it	4JbAHL
bb:spend ¤	=KDNBh
bb:splatnosti :	YHCG@L
bb:spring term	]I<KKL
bb:spätesten am	Y8-gQ=
bb:st of	iILON9
bb:st payment	P[OOO;
bb:staat het	bIFIFC
bb:staat op	89ZJFd
bb:staat uiterlijk	;@JDFh
bb:staff train	@OKOIc
bb:stand order	P^=HWB
bb:start :	CH?K<l
bb:start again	V9>K3Z
bb:start date	8ILKAc
bb:start of	dJ-KHM
bb:start on	JX<J3c
bb:start {x}	KKtK?.
bb:statement clos	HLDNMd
bb:statement date	+HHKB~
bb:statement for	@M;NLi
bb:statement period	GN>MNk
bb:statement will	CEANHf
bb:statement {x}	HNFMJe
bb:stay up	CN4NDn
bb:still be	9KV<OP
bb:still unpaid	oJELH1
bb:stop it	aNA_<>
bb:stop on	L<h"2C
bb:stop work	>Dc<BF
bb:stopt op	KGhAF9
bb:stopt uw	<CKXCW
bb:street on	IKINEa
bb:su abono	GLoGC2
bb:su contrato	S?QG:W
bb:su cuenta	Kd??5J
bb:su pago	;?KMLk
bb:su póliza	8DHCDd
bb:su seguro	FC@HMd
bb:su tarjeta	TGcD>K
bb:subscription renew	Ch<EL:
bb:suite à	=@BIAq
bb:sul conto	PVFE;S
bb:sul suo	<DGHAg
bb:sulla carta	8f783[
bb:summer hour	OODOCa
bb:summer term	WG3X=V
bb:summon to	COCN>h
bb:suo abbonamento	IGfB?A
bb:suo conto	7_CF<O
bb:sur le	M=UBXJ
bb:sur les	@@LOLe
bb:sur votre	@X,QFU
bb:swept on	>LGNLf
bb:switch off	??NaEI
bb:séjour du	JH7MbG
bb:t m	J6NXXI
bb:table for	ALAMdD
bb:take it	VC?Di5
bb:take place	/G<L4{
bb:take the	O:<J6l
bb:take this	S.]LES
bb:take ¤	;oCIN5
bb:taken by	,4d=PV
bb:taken from	<d@MKP
bb:taken on	a[-E1C
bb:taken out	@^:OMU
bb:tard le	R?HVUF
bb:tardar el	Z<7TOF
bb:tarde el	M<Pb6B
bb:tardi il	QCBOb>
bb:tarihi :	eA5E;@
bb:tarjeta el	WH<HFY
bb:taux #	?LhKM5
bb:tax #	2J5MEv
bb:tax for	;KXMLO
bb:tax invoice	ALKLHk
bb:tax on	GXaLBA
bb:tax return	<NBM[Q
bb:tax year	4G"JI~
bb:tb #	CIGKMb
bb:te betalen	P=CCFW
bb:te lo	4?4=Ar
bb:te storten	oEKI@1
bb:te voldoen	V8?FES
bb:te zeggen	;F?g?=
bb:teilen aus	1D@JLp
bb:teilen sie	<NVJX@
bb:tell the	6I<VKa
bb:tell us	6H-iZ"
bb:tell you	<NGJGh
bb:tempo fino	aD-;QP
bb:ten laatste	f9IXT2
bb:tenancy is	FMmNL3
bb:tenancy start	FNEOLc
bb:term #	R>=GDg
bb:term :	O?SBPP
bb:term begin	AL=N@r
bb:term ends	>HPD?U
bb:term is	;KaIDG
bb:term of	9K@JHe
bb:term on	5KkMK>
bb:term start	EOEN>k
bb:term {x}	9K[KDL
bb:terme :	@A[J@J
bb:terme le	HIgJI9
bb:termijn #	]a=KD2
bb:termin :	N=9G9a
bb:termin ist	XJ=JWF
bb:termina el	Q4g?<>
bb:termina il	=BW?>T
bb:terminat on	=G_=9N
bb:terminate on	DHiAH;
bb:termine :	[HW@V0
bb:termine le	3?e<?I
bb:termine per	^G9^D;
bb:terminplan auftrag	CJIKIa
bb:test :	DN;GV^
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	<L6K7u
bb:th and	]B;NTF
bb:th instalment	fDLNN:
bb:than #	EJ8aUR
bb:thank for	4GJKAo
bb:that fell	=NGMDc
bb:that is	aB>Y[=
bb:that it	eK]DI.
bb:that make	IEWG8T
bb:that the	1I:FYf
bb:that was	QBDI?X
bb:that you	bGUT;<
bb:that your	9GjE9B
bb:the #	]O=B.Q
bb:the account	h;?a97
bb:the agm	PJ<G7^
bb:the agreement	3J^a7K
bb:the amount	dNNON=
bb:the annual	8LULaD
bb:the assessment	aNJNJE
bb:the bank	X70<NW
bb:the board	3I=HZc
bb:the boiler	;G4J@m
bb:the book	aFYIg,
bb:the budget	BLKOJe
bb:the car	QFdH;=
bb:the card	"eI?FY
bb:the cash	CK9K6m
bb:the charge	HNFNJa
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NH9HUS
bb:the concert	UI?IIV
bb:the contract	UNU@KL
bb:the corn	ANLNFd
bb:the council	AERD4b
bb:the county	aG?LCY
bb:the course	=KUKI_
bb:the court	eA-GEH
bb:the current	@LWH]C
bb:the date	cD3D6I
bb:the day	dc=aE1
bb:the desk	FESZ>U
bb:the difference	M^@J;N
bb:the door	;@ELHk
bb:the draw	<LENEl
bb:the enclos	@MBJSU
bb:the end	aE[X@8
bb:the fee	RD@KTS
bb:the final	2_RMBW
bb:the first	Q_@ELK
bb:the flat	,ITHOV
bb:the follow	NFHN_>
bb:the form	bKBD@Q
bb:the free	@CcM=G
bb:the full	^HDJ:N
bb:the gate	6KWI8_
bb:the green	6K<GVa
bb:the half	/LaKJa
bb:the hall	3K=L1t
bb:the hear	]J5@FR
bb:the holiday	^IZH9B
bb:the house	[HMF?K
bb:the hut	ZK=L]C
bb:the instalment	a>CIFH
bb:the insurer	6GWHF^
bb:the issue	?GQIHT
bb:the key	_LML>E
bb:the landlord	YM>ICX
bb:the last	SWc<"D
bb:the late	<MLNIe
bb:the latest	iIAa78
bb:the lease	;KVF[J
bb:the library	[LSL/W
bb:the licence	CNiMI:
bb:the lift	?KKNGd
bb:the lock	>KPK^H
bb:the lot	^MGL=L
bb:the mail	3J^<1_
bb:the money	~=A6"3
bb:the month	n@DE>B
bb:the museum	?KGG^W
bb:the new	1Ua>GR
bb:the next	Ia"W-i
bb:the night	;KVJ6Y
bb:the notice	_J>;SF
bb:the office	TF-YXB
bb:the old	GVLH6Y
bb:the one	"U_G6c
bb:the open	bM5MQK
bb:the other	eCBCUA
bb:the parish	eLXLC8
bb:the parti	IKUJ?U
bb:the payment	<aCMAX
bb:the plan	<@aR@K
bb:the policy	<L[WEL
bb:the pool	;JbD:J
bb:the portal	DL6IfF
bb:the post	6IEKNi
bb:the premis	8Kj@;?
bb:the present	@ClGM7
bb:the price	@MHOMa
bb:the public	;K=NCl
bb:the register	_NaL=:
bb:the remain	dLJOE@
bb:the rest	bG:K4K
bb:the room	aE_D89
bb:the same	d[=G5B
bb:the school	aKLALG
bb:the season	,JDR;g
bb:the second	lJGLA6
bb:the secretary	RMBX]6
bb:the shar	SM=HaA
bb:the shed	8B[KUX
bb:the shop	OI,IU]
bb:the sign	:KAaIL
bb:the slip	6MZ@YK
bb:the statement	ANaONH
bb:the sum	hFGLI;
bb:the summer	;KIV;d
bb:the tenancy	;LhNL?
bb:the term	VIhJE:
bb:the third	XKAM]@
bb:the time	XKdCY6
bb:the treasurer	ZL@K9V
bb:the two	:H:N>n
bb:the unit	BLeI>;
bb:the water	;MGM@f
bb:the wedd	XK>K9T
bb:the week	WE6X3R
bb:the whole	^NYLE<
bb:the work	AMBM=g
bb:the year	W@IE5W
bb:the ¤	JH?E0c
bb:them by	BIaC_?
bb:there by	MN4H7d
bb:there is	9JNLFe
bb:this bill	SI<K?_
bb:this by	zb?FD"
bb:this card	4G;_^I
bb:this certificate	MOdNJ;
bb:this estimate	3I8G@p
bb:this form	:KDF:l
bb:this is	gKALF?
bb:this letter	>D[F?Y
bb:this month	LC:HF^
bb:this must	lKBID8
bb:this notice	AK9IEl
bb:this one	aLfV@3
bb:this price	&AKC[X
bb:this slip	ZIVaK5
bb:this sum	dKCNAE
bb:this time	]HDI@I
bb:this to	JJEMEa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SVMER
bb:this year	fK9LGM
bb:three days	UN>MBS
bb:three installment	fMMOO6
bb:three year	EOgLG;
bb:through :	7GgD>@
bb:through on	KB1LEa
bb:through the	VKXY8N
bb:through to	>MYGAP
bb:through your	S><F[S
bb:ticket #	:JSK2d
bb:ticket is	@MFO?a
bb:tiendra le	GH?LEa
bb:tiene hasta	fL@[@2
bb:tiene que	[E<@RM
bb:till #	<JaHCJ
bb:time :	TK?G4d
bb:time on	a[aD96
bb:time up	]MBTU;
bb:tip :	HKCLAd
bb:tipo #	:KkJI3
bb:title title	EMGNIa
bb:to #	<>[>"a
bb:to :	WFeF:=
bb:to a	7HZK;S
bb:to an	=JRJGU
bb:to any	QM8Fb;
bb:to appear	CO@N:l
bb:to be	{6BPa"
bb:to change	3E;>q2
bb:to clear	[NEJ9V
bb:to collect	CANNMf
bb:to come	[?U>JH
bb:to date	kLSI>4
bb:to finish	3M'E9w
bb:to follow	GJ=H8b
bb:to get	CL<EW[
bb:to give	RKRW2[
bb:to have	kJ^DF,
bb:to hold	aMIOCE
bb:to its	1FaF:M
bb:to keep	PaQIY=
bb:to know	>KC_V?
bb:to leave	5=R_5P
bb:to look	;L>K_R
bb:to make	MI=ID[
bb:to me	eL>SFA
bb:to midnight	XMkMJ2
bb:to mr	WM<Ai5
bb:to our	AH=JFm
bb:to pay	RW,A4V
bb:to reach	pD27V+
bb:to remain	JLiD?8
bb:to renew	DH9XLa
bb:to say	YMKaQ5
bb:to see	jK8IY5
bb:to send	QH@I7g
bb:to stay	OLmJ?-
bb:to stop	JCG_,a
bb:to the	aI9KaC
bb:to this	<L:Jk?
bb:to us	iF=OW7
bb:to you	">Q?@~
bb:to your	4N-@>z
bb:to ¤	AV>L@^
bb:told us	BK?ZWQ
bb:top #	EK=NKg
bb:top up	M_V?4F
bb:tot #	KNB[_;
bb:tot en	PE_VG@
bb:total #	J<@GHa
bb:total amount	gFHLJ=
bb:total due	McAIE<
bb:total to	jLPPP7
bb:total ¤	3:LNMo
bb:town hall	aKHN>O
bb:tra il	HIBLEe
bb:train #	ZN=FA]
bb:train on	FL:KHh
bb:transfer by	mFLLH7
bb:transfer on	CIIMMa
bb:transferencia ante	BIKFEc
bb:treasurer by	mNCL;6
bb:trial of	DIsNL-
bb:trip date	?KcMEB
bb:troi fois	?NKLLa
bb:troi rivièr	GKBLHa
bb:troi versement	fLNNO9
bb:try again	SFHK@U
bb:tu peux	aMGICC
bb:tu tarjeta	6l?IJ:
bb:tuesday from	ILKMEa
bb:tuition other	aLONLB
bb:turn #	9DcGDF
bb:turn off	<C7jIC
bb:tussen {x}	DF?IdB
bb:twelve month	FKgJI>
bb:two days	Ca4L>^
bb:two month	RL_O@>
bb:two year	@JqLC2
bb:u dat	LH<WQT
bb:u dit	hEIKB;
bb:u het	]ECU8M
bb:u hierover	CDEKDf
bb:u kunt	UGaKD<
bb:u nog	aNQFa8
bb:u tot	WNK<a:
bb:u vóór	0IaXEP
bb:uit de	BF6F_O
bb:uiterlijk op	e9XIT7
bb:uiterlijk {x}	TD4MVO
bb:uiterste betaaldatum	g7JDI?
bb:uiterste datum	aACa:=
bb:ultimo giorno	a<[L@1
bb:um #	GMIaL=
bb:um ausgleich	aHIE<R
bb:um ein	INDbLH
bb:um überweisung	iNMLK6
bb:un an	=G^@?N
bb:un anno	HJCO=_
bb:una telefonata	D?ZWBC
bb:und #	hLJNH;
bb:und am	R:8I7h
bb:und die	5]>]_;
bb:und zwar	YTMY3E
bb:under the	_>8?;P
bb:unica soluzione	dCCLIG
bb:unit #	+COBVd
bb:unles we	RC+gV.
bb:unles you	<>0pR1
bb:unles ¤	jM@KH:
bb:unpaid after	RG?JHT
bb:unpaid on	kIFMH5
bb:uns bis	NB'^UE
bb:uns bitte	EM<U[G
bb:uns das	P[@aB?
bb:uns den	GNICaA
bb:until #	-MII:k
bb:until :	;GR>2V
bb:until the	]JAZ-U
bb:until {x}	?J4KWb
bb:up :	aH>L7R
bb:up at	6LNG9e
bb:up before	TH5H?e
bb:up by	mBA92R
bb:up for	BKaHGG
bb:up front	bMILLA
bb:up in	HOIOKa
bb:up on	21o>&P
bb:up the	jH>ME9
bb:up to	M?]NZ?
bb:up until	CK)Fah
bb:up with	a@7G,V
bb:us a	9M<[e7
bb:us before	VJ(3fM
bb:us by	SDCbV5
bb:us have	fJ=AS.
bb:us in	ALELHf
bb:us is	:KdH>G
bb:us know	<KVZL9
bb:us no	UM6^O=
bb:us on	G5HM"k
bb:us the	QI5@aH
bb:us to	]J:T]0
bb:us until	2J?PKc
bb:us your	<K;@dK
bb:use by	,EVBB_
bb:use code	8K6A[X
bb:use it	0FfE2Q
bb:use them	>KlJ85
bb:used by	<LbF>K
bb:used until	GNmLC2
bb:used up	;N_H@P
bb:uur en	IMHMg:
bb:uw aanvullende	=<T:BY
bb:uw betal	P,8H;f
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q8G<j
bb:uw rijbewij	OOfNL9
bb:v #	DIaGGH
bb:v .	BK@NDi
bb:vacacion del	KOBOJc
bb:valable du	FGcKEA
bb:valable jusqu'au	4AL9F_
bb:vale fino	ELsG9-
bb:valid for	;LaLEM
bb:valid till	^IFLaI
bb:valid to	EEaE?C
bb:valid until	>FLE=a
bb:valid up	GNiJK7
bb:valid upto	@CMKJW
bb:valid {x}	EJCLIa
bb:valida fino	XH]G=@
bb:validity :	CGUG<S
bb:validité :	DJgIG<
bb:valido fino	;J^F@K
bb:valt op	?DiFFE
bb:value date	ME?LCb
bb:van #	=F_G]?
bb:van de	I:RR]D
bb:van februari	Yb?KG:
bb:van het	;AS;SZ
bb:van je	[aNK?9
bb:van uw	J_UE,E
bb:van {x}	IGP;<^
bb:van ¤	C94CAn
bb:vanaf {x}	KJDKBj
bb:vast tot	<BaY@K
bb:vehicle is	AOfN^4
bb:vence :	@@eLDU
bb:vence el	f%a?53
bb:vencimiento :	XMB@]C
bb:vencimiento del	8?iJJ:
bb:venció el	FD9KEi
bb:verfällt am	:?oIA3
bb:verliert am	IGhKF6
bb:verloopt op	E<YFDO
bb:verlängert sich	EA^B@W
bb:vers le	969GTd
bb:versato il	CIMOJb
bb:versement #	W:KMNM
bb:versement :	59BM8q
bb:versé le	6>GLFr
bb:vertrag :	LNBMMa
bb:vertrag bis	CLVQY/
bb:vertrag läuft	JDCCFc
bb:vertragsende :	CEY?AN
bb:vervaldag :	_0?G=Q
bb:vervaldata :	aEFNLD
bb:vervaldatum :	nO3KJ*
bb:vervallen op	;CfKE@
bb:vervalt op	R?[HCJ
bb:verwachten wij	k?ILA7
bb:vigencia :	W@aF>A
bb:vigente hasta	ILcHD@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng1
bb:virement d'ici	aLMMMD
bb:viré sur	F4MNLl
bb:visa expir	MLbON<
bb:visa on	UR=JHN
bb:visit :	FM<MO^
bb:visit of	eJFN;@
bb:visit {x}	WNAN<^
bb:void after	1BlH:@
bb:volgende termijn	gLIMG5
bb:voluntario :	[F9IHL
bb:vom {x}	IIUD4Z
bb:von #	L4F4;o
bb:von drei	KMaGMF
bb:von ihnen	aH>KCE
bb:von ihrem	VVKLL>
bb:von {x}	<MVKEQ
bb:voor :	6J6?5v
bb:voor de	59G9Xa
bb:voor het	2eGVKN
bb:voor uw	8=@K?o
bb:vor dem	ZEW<5R
bb:voraussichtlich am	AIHNGc
bb:votre abonnement	NJPH<W
bb:votre banque	MQ>IFX
bb:votre carte	/]Z@UI
bb:votre chèque	cHGI:D
bb:votre compte	?b6LCJ
bb:votre contrat	J=QL<X
bb:votre espace	<>Oa:J
bb:votre facture	HELMLc
bb:votre part	MHOa[/
bb:vous est	:ICK[N
bb:vous le	M8]A:W
bb:vous nous	fFBCW;
bb:vous pouvez	CEJiM%
bb:vous recevrez	5FIH@l
bb:vous sera	9;HJ;o
bb:vous seront	@GKNLb
bb:vous êtes	DK_Ba1
bb:voyage à	JNFO>i
bb:vto .	m3YHC3
bb:válida del	KM@NMb
bb:válida hasta	>JaA>K
bb:válido hasta	@L]=<P
bb:vóór :	YKCT;I
bb:vóór of	^CYH5D
bb:w e	MHVL@P
bb:wage on	_T8K:E
bb:want by	[J5@KS
bb:want it	fKF>_0
bb:want to	@ISMOY
bb:ward #	CGCMFi
bb:was cancell	NN2JNp
bb:was due	?E=L:n
bb:was last	HL7LDm
bb:was on	;L?LGk
bb:was op	MGGKHa
bb:was paid	2NHOMn
bb:was payable	=LOOOd
bb:was taken	C7BOIp
bb:was to	>N@NEm
bb:wash machine	CK^M?X
bb:wasser wird	DB<JCk
bb:water on	9J4K;r
bb:water will	KLCOKa
bb:we af	AWdK86
bb:we are	SD7CAb
bb:we can	XD,VFV
bb:we close	PM?^S=
bb:we collect	NgKNK9
bb:we don't	PJ7Kb>
bb:we expect	iEGK?C
bb:we got	9KINIh
bb:we had	2^AJB^
bb:we have	VVK:MN
bb:we haven't	XKaA><
bb:we hear	+GIiN@
bb:we hebben	EEJJFc
bb:we hold	TG>IN[
bb:we hope	[LKK>M
bb:we inspect	CMDNFg
bb:we keep	aJPKY3
bb:we last	DH<LAi
bb:we look	VLJN@U
bb:we must	SI.c7L
bb:we need	W@=a]"
bb:we op	,n@@.R
bb:we pay	.DKMJs
bb:we receiv	5FIKFs
bb:we receive	^H@P[5
bb:we schrijven	]SEJJ@
bb:we shall	^]VF5<
bb:we want	LJ?FA]
bb:we will	V5MB4[
bb:we wrote	AJ?MKk
bb:we'll be	[?GN9X
bb:we'll collect	WbLM@4
bb:we'll debit	9iNON;
bb:we'll have	b>K>5L
bb:we'll keep	W@TIX6
bb:we'll send	ACAJ;m
bb:we'll take	a?AILM
bb:we'll try	c;<I?K
bb:we're clos	:MaIBP
bb:we're shut	2LIMJn
bb:we've had	dNFWD6
bb:week #	EK4H[W
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	?I;MHl
bb:week from	CNIOKg
bb:week of	'F5J=~
bb:week to	@NFMFd
bb:week van	FIEL<d
bb:weekend :	DM>OJe
bb:wenn sie	LH:VSS
bb:wenn wir	SZVTF4
bb:went out	IB<LHi
bb:went through	=KEOOf
bb:werden :	aU@IC:
bb:were due	5KMOJk
bb:wet van	LKBKId
bb:weten vóór	IM7L[?
bb:what is	fX8MH6
bb:what you	bH9TR;
bb:when :	a^5FPB
bb:when the	_HUJ=C
bb:when we	h@BLI@
bb:when you	mB*E4I
bb:which is	bAHK7L
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	MSSE?Q
bb:which will	5X7OaI
bb:which would	?NONMa
bb:which you	QKaF];
bb:wie gewohnt	<lKLJ7
bb:wie immer	ZL=EGQ
bb:wieder am	@IEH4m
bb:wij hebben	V>AHCV
bb:wij maken	-@KKHs
bb:wij moeten	D<a[Z3
bb:wij op	Z8BK=Z
bb:wij schrijven	VYLNH9
bb:wij zijn	IFGLAi
bb:will be	"_UA@j
bb:will bring	=KCL6i
bb:will call	8HUJSQ
bb:will cease	@FfKA>
bb:will come	I4NK6e
bb:will end	QHAKKa
bb:will expire	4D>KgO
bb:will go	bX2LE@
bb:will have	+FWB+m
bb:will leave	%_AHJS
bb:will no	<JaKGK
bb:will not	7G8FFp
bb:will pay	3?aMK]
bb:will reach	9B<KIm
bb:will renew	aDO<IL
bb:will send	5JKNFn
bb:will stop	9I_IIH
bb:will take	aVFKD<
bb:will therefore	:@YLLR
bb:wilt u	SG<=b;
bb:wind up	8JaF@J
bb:wir ab	;U@JC[
bb:wir am	RR0>3X
bb:wir bis	M3]Qa)
bb:wir bitten	aIEDT>
bb:wir buchen	eaIFE%
bb:wir den	4La8:W
bb:wir ihnen	3GODVb
bb:wir ihre	BJCb<G
bb:wir uns	8XD=SX
bb:wir wie	<e>JEG
bb:wir zahlen	AEKMMb
bb:wir zum	&QDI9s
bb:wir überweisen	+CKKJu
bb:wird am	M^V?3A
bb:wird bis	6>AC@l
bb:wird ihnen	@CFLKd
bb:with a	mD2?L=
bb:with effect	9B[EFQ
bb:with fine	pI;L@1
bb:with it	CI_@_H
bb:with me	eOELA=
bb:with our	9K>LHl
bb:with thank	"FFIEz
bb:with the	T^K;NH
bb:with us	A>hO2Q
bb:with you	"AMCGm
bb:with your	3aMF_S
bb:with ¤	]DSL:O
bb:withdrawal date	f]@IF0
bb:withdrawal deposit	:JNMHk
bb:within #	VC3GaF
bb:within the	_IPJ9I
bb:without a	6D7VYV
bb:without fine	dMCMF@
bb:without surcharge	fMCJH<
bb:won't be	0E4GDv
bb:wordt op	d+1;La
bb:work :	<LNH>_
bb:work days	<L8K5m
bb:work in	9KCG5k
bb:work on	@HYD<R
bb:work out	EJ?NMd
bb:work start	aOGN>F
bb:would have	/E;D?t
bb:would you	dNFIV4
bb:wrap up	>KVLEW
bb:writ by	BL?_U:
bb:write to	6K6a]6
bb:written notice	>N@j<9
bb:written on	@ACJIp
bb:wrote on	DKKNNb
bb:wurde am	AB9HDo
bb:x #	=L;L@h
bb:y #	d_FH:6
bb:y el	RQ,BWW
bb:y la	TNQC8U
bb:y se	cZ]HA-
bb:year #	T=*E/m
bb:year and	@KsI@/
bb:year clos	FLmHJ4
bb:year ended	9I5JKp
bb:year ending	"?QC@a
bb:year ends	HJ;AJg
bb:year from	UH%JEc
bb:year on	:HaKEa
bb:year to	HWDE6a
bb:year unles	BC<h=D
bb:year {x}	2H"I@~
bb:yearly charge	@COOMd
bb:yearly in	CKNNNa
bb:yes by	<G6?YY
bb:york ny	eCNOM<
bb:you #	?F8H:l
bb:you :	T=7G8X
bb:you after	;NIMIf
bb:you and	PM>O_G
bb:you are	FC[K=T
bb:you as	TKiKH4
bb:you at	)JfKVL
bb:you book	2NLFJg
bb:you bought	8KWLEX
bb:you by	<AAV:l
bb:you can	A?BPbT
bb:you can't	?M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaX
bb:you for	9BGJ9m
bb:you gave	>LWJGZ
bb:you get	[LZIA>
bb:you had	AJ=BAm
bb:you have	WAg]N)
bb:you haven't	5GQ]TE
bb:you hold	.JxJ@/
bb:you in	.C5Pag
bb:you join	GN>KCe
bb:you last	@H4K@n
bb:you left	JNENIc
bb:you let	WM>Q[;
bb:you may	5HLVYM
bb:you moved	BM8MEl
bb:you must	FFg2c(
bb:you need	UJRJ?S
bb:you on	W<"BHc
bb:you order	UJ1E7_
bb:you owe	_E>H:O
bb:you paid	&JKL?u
bb:you pay	jAPJS5
bb:you ring	aKCA<W
bb:you settl	-J@NEs
bb:you should	,K]G5b
bb:you sign	0IaFLU
bb:you sort	eNGJE8
bb:you tell	<K?hL=
bb:you the	&I:I9~
bb:you through	8MaIBM
bb:you to	aER=FI
bb:you until	hHI:Z;
bb:you up	aLWF>6
bb:you were	NK0I=h
bb:you will	JAOH8[
bb:you ¤	:HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KT@7r
bb:you're in	BM]Ng3
bb:you've been	LLDKHd
bb:your #	cB^=K;
bb:your account	VO:J,[
bb:your addres	<JaLKS
bb:your appointment	AJ:KAi
bb:your area	MMIOIa
bb:your balance	-ZcNNF
bb:your bank	;b>HKW
bb:your benefit	^@@M?M
bb:your bill	ZT;LHI
bb:your boiler	W<FFFW
bb:your bond	<K^MGF
bb:your breakdown	9GNMMZ
bb:your car	EGFKAa
bb:your card	aFBJ'Z
bb:your case	WE6G4]
bb:your check	bT8G-O
bb:your cheque	lXDG<7
bb:your child's	4CWJNY
bb:your claim	?EAN=k
bb:your complaint	@I?I;k
bb:your contract	8GS[@M
bb:your cover	?IbIHC
bb:your deposit	Ca<K?V
bb:your door	4CAB.n
bb:your driv	OOdOO=
bb:your final	Q@^LFF
bb:your first	0C@JTg
bb:your flat	6HGLT[
bb:your flight	LMBOHa
bb:your form	?KAH_O
bb:your free	[>^CT9
bb:your instalment	aZAIC7
bb:your is	>HhMa8
bb:your last	1>9D:t
bb:your late	]MBC<O
bb:your lease	7HPIDW
bb:your letter	@MF_HR
bb:your membership	CAH9Ed
bb:your mortgage	aIGDBB
bb:your name	:KcKc6
bb:your new	6Z">]e
bb:your next	aQ'Fi9
bb:your nominat	=EJNJe
bb:your notice	?M;n;=
bb:your number	ZI7FTT
bb:your old	OFLH<a
bb:your on	OE;J?_
bb:your parcel	:H8G5n
bb:your passport	=HMKe<
bb:your pay	3oFNJF
bb:your payment	a.1=DX
bb:your pension	PWJM@Q
bb:your pet	KB=JKf
bb:your phone	9LWKC_
bb:your plan	TCHI4[
bb:your policy	RBa;HJ
bb:your premium	nD@NI5
bb:your present	GKtMH,
bb:your rent	h;JMD@
bb:your request	@M<XRZ
bb:your return	7LCK.u
bb:your road	:H:LMb
bb:your salary	1U>NJc
bb:your saving	1[=KFb
bb:your season	FMnJG3
bb:your service	=M_MEK
bb:your share	aX<L>H
bb:your storage	KOcNM<
bb:your street	BK8LCm
bb:your student	IIWL?R
bb:your subscription	:dcZG)
bb:your tax	RL1JbD
bb:your tenancy	DI=KFf
bb:your ticket	BEaAf.
bb:your to	hI@JAJ
bb:your two	<JfMCJ
bb:your until	;NsJ@1
bb:your van	JNeMK<
bb:your vehicle	SFaNA8
bb:your visa	S_7ICJ
bb:your wage	cP8H[;
bb:your wallet	dIOB?H
bb:your was	LMBNDd
bb:your water	aK9MFV
bb:your will	9FTMYP
bb:your work	=Lm@?C
bb:your ¤	A=ZLGY
bb:yourself by	lJJLC1
bb:zahlbar bis	PY7=<R
bb:zahlen bis	^I>HIG
bb:zahlen sie	uFD@3;
bb:zahlen wir	5E@JLm
bb:zahlungsplan auftrag	cFNOM@
bb:zeitraum :	AN;MEl
bb:zeitraum vom	aJGMLD
bb:zeitraum {x}	9G7IGs
bb:zelf over	hJHID;
bb:zes maanden	CDHJCa
bb:ziehen wir	JeBG=?
bb:zijn op	X>6K[B
bb:zimmer #	BLINHe
bb:zorg dat	kEICE5
bb:zu entrichten	qG?GA0
bb:zum {x}	iI9F?F
bb:zur kraftfahrtversicherung	DJLLGd
bb:zwar bis	^BOU9B
bb:{x} #	c0aAa2
bb:{x} .	[T8F:I
bb:{x} :	cDMH9G
bb:{x} ;	SZ@-XP
bb:{x} a	]@XFAD
bb:{x} al	P=R>HV
bb:{x} am	fKAMD@
bb:{x} at	aLXMc3
bb:{x} au	<DWH;_
bb:{x} bis	.EZ:"d
bb:{x} date	aa<K>>
bb:{x} de	cUDMB@
bb:{x} do	?KAMFh
bb:{x} due	cG^L<8
bb:{x} e	C>[=FS
bb:{x} el	;BGMGh
bb:{x} en	SOR?YE
bb:{x} fin	ZChHI+
bb:{x} for	:L6MBp
bb:{x} hasta	OIq@@2
bb:{x} in	aC?NJT
bb:{x} or	DH@DU^
bb:{x} rechnungszeitraum	FLJMIb
bb:{x} report	IKAOFg
bb:{x} rt	DIIMJa
bb:{x} so	RJ?K7_
bb:{x} t	"FK<+i
bb:{x} the	Z@;K;Q
bb:{x} through	0GGFCb
bb:{x} to	&BaF=]
bb:{x} tot	-HA?Dl
bb:{x} und	Z>FBCZ
bb:{x} until	,ELBRY
bb:{x} up	BNeKG>
bb:{x} will	@J]NAN
bb:{x} with	GL>NDe
bb:{x} y	SaS?)L
bb:{x} you	YN@?HY
bb:{x} your	EJ4AIq
bb:{x} {x}	~j";+(
bb:{x} ¤	c&8IBJ
bb:¤ #	bTGF9T
bb:¤ :	h=@L=?
bb:¤ am	iUCKL)
bb:¤ ante	SDE;;Z
bb:¤ au	WZ,;<M
bb:¤ avant	XIB?FP
bb:¤ bis	fD<DCB
bb:¤ chacun	>fCIGB
bb:¤ con	39cILW
bb:¤ fällig	R0<LIV
bb:¤ für	=G=JJg
bb:¤ hasta	aHCK>L
bb:¤ in	a@JMHC
bb:¤ jusqu'au	oKCMN3
bb:¤ le	hI7GA>
bb:¤ par	]aEHI<
bb:¤ que	ACEIFf
bb:¤ sera	>eGKKF
bb:¤ si	T]<]C1
bb:¤ ttc	>O:EIc
bb:¤ von	V[LNN>
bb:¤ vous	U?KLFS
bb:¤ {x}	4>aLLZ
bb:¤ à	_9?DQF
bb:¤ échéance	M>@ONY
bb:ª parcela	aHNOPD
bb:ª rata	gJKKC;
bb:º #	BEALKf
bb:à #	N6NE/a
bb:à compter	58EF:x
bb:à expiration	LKaNJB
bb:à la	n/B27V
bb:à nous	_EEA^8
bb:à partir	3JA@;k
bb:à payer	RY374S
bb:à remettre	gJ<>S6
bb:à rendre	J<7As,
bb:à régler	U:>ANT
bb:à son	@GmGA9
bb:à verser	t:AE</
bb:à votre	5U2W8m
bb:à échéance	4TaFCJ
bb:è bloccato	DM>LDg
bb:è fissata	KFIEk6
bb:è il	R=bE]2
bb:è stata	D??MFk
bb:è stato	@==I9o
bb:échue le	Q:@HFZ
bb:échéanc :	bFFNFB
bb:échéance :	d9CB9L
bb:échéance annuelle	>6WDDP
bb:échéance au	L]:JFQ
bb:échéance le	;?^GFL
bb:échéance {x}	z;;NN&
bb:écrivez nous	;HZSU5
bb:édité le	==9HBm
bb:émis le	EJFNJh
bb:émise le	CKINKe
bb:établi le	BF>KZR
bb:último día	j:L_@,
bb:último pago	4@KKLl
bb:über einkommensteuer	FLHLLd
bb:überweisen ihnen	4JMOJl
bb:überweisen sie	wFD?59
bb:überweisen wir	3KILIn
bb:überweisung bis	{IIHC%
bb:übrigen termine	FLFKaC
bb:त थ	eGBID>
f:!	L3BRiJ
f:#	HQIFMe
f:%	^NY=6I
f::	?QKGLc
f:;	G2gJ[B
f:?	<wU.S@
f:aangetekend	<CcI>D
f:aangifte	BMAG>h
f:aanslag	T??JWO
f:aanslagnummer	FLHNIe
f:aanvraag	a;WF[1
f:aanvragen	NI>ZKQ
f:aanwezig	BD3IaV
f:abbiamo	<cSD3O
f:abbonamento	FG6:@q
f:abbraccio	UM.YPL
f:abbuchung	T6i<B@
f:aber	]GW[;9
f:abfahrt	cI8KG[
f:abgebucht	Ai^B>5
f:ablauf	:;WC%j
f:able	bIUA8I
f:ablesung	FJBLFf
f:abo	ZDQ=ZG
f:abona	/g1LDW
f:abonada	6>fNEI
f:abonado	GGEMIb
f:abonar	Ja4DAV
f:abone	DIGMLc
f:abonnement	5OMWYQ
f:abonné	9[:I;Z
f:abono	a3T9]?
f:about	"M]=9j
f:above	M]OJ0R
f:abrazo	2RFZ]I
f:abre	aG6I6V
f:abschlag	DE;LFd
f:acaba	8]EaS8
f:accept	:?BVSd
f:acces	2HRWNR
f:accident	<DaDFH
f:accord	CHYL]@
f:account	MhBDEQ
f:accreditiamo	(GIKJu
f:accredito	83EKCp
f:accru	^@9GGL
f:acct	^KUM[>
f:achter	B?HA7h
f:acqua	RITM=W
f:acquittée	9<YLIa
f:act	;LTMGa
f:action	[O:BBV
f:activation	JMGNMb
f:active	WZ>GG>
f:actual	BE6HbX
f:ad	TELF:Z
f:add	dW_G66
f:addebito	7i8a1P
f:added	dDOHEC
f:addres	4DhKBK
f:adeyemi	AJ<IGh
f:adjust	<F>LEn
f:admin	7LDMHq
f:administratie	J<VFBU
f:admission	cDAL?L
f:adult	AK>LK^
f:adulto	CJ>Ml:
f:advance	-IQZPQ
f:advice	RN=O?c
f:af	0^H3EZ
f:affect	9LJHaT
f:afraid	;I[_4P
f:afschrijv	=aQW3J
f:afspraak	>GSBTV
f:after	cHZ^?5
f:afterward	JFZ?8Q
f:again	IEfA-O
f:against	EEgHL>
f:age	9LMY?_
f:agence	>YOIDS
f:agent	[B.J=a
f:agre	^G:HAQ
f:agree	DD<B]W
f:agreement	aTLE>F
f:agua	AE9E9n
f:ah	>FNX[D
f:ahead	=?XDC_
f:ahí	9Fd^>2
f:ai	=75=iR
f:aid	-7cG=K
f:akela	aI@K:W
f:akkoord	Y?EE_?
f:alarm	PIeFa5
f:alcun	=aPYKB
f:alcuna	JBZN>T
f:alguien	EFDEn5
f:alguna	CJ@@;i
f:all	D>9MIn
f:alla	1aq7%H
f:alle	ARZV:Q
f:alleen	aYRV1I
f:allegata	X?TI@T
f:allegati	r>GMH+
f:allegato	n<<I?A
f:allen	ZE3<f?
f:allo	NW]I?B
f:allowance	>I[NMT
f:allzeit	EKI@=f
f:almeno	CFgE;E
f:alone	;JAMJj
f:already	X7"A0w
f:als	i4LU1N
f:also	dYEZ@A
f:altijd	E>K]EV
f:altri	RBFg>C
f:altro	B:XG0^
f:alumna	?9>JKg
f:alumno	[7]LGF
f:alway	aEAF>T
f:am	T:LLWJ
f:amende	bJ@MXB
f:ammesso	bF?KFH
f:anche	NJI8Fa
f:ancora	H>X:<d
f:ander	YOaIR7
f:andere	BEQD@_
f:anderen	]E8R/a
f:andernfall	]GRUM9
f:angeben	c@>K:G
f:anmeldung	IXAJc?
f:anneke	aLCCPD
f:anni	A9N<bT
f:anno	JJT]U?
f:annual	k*HAIF
f:annuale	]C?DAV
f:annuelle	AEEV;e
f:annullato	4CFH<n
f:annulée	//3IFy
f:annuo	;JdMMJ
f:année	1VI8I_
f:another	FYaY<=
f:ans	IGH6ZW
f:answer	.AQBZb
f:ante	d2FDf<
f:antelación	ASUE?S
f:anterior	N5>BMf
f:anticipación	DFeKH@
f:anticipato	GLNL@b
f:anticipo	IdPFD@
f:antrag	=@_:@Q
f:anual	[7S>.M
f:anualidad	BFQA8_
f:anula	dQ=KG@
f:anulada	6=4K:r
f:anybody	7GdD4U
f:anyone	T<C8TZ
f:apartment	VH;D^R
f:apk	@D<J6p
f:apologi	6DJMGm
f:appartient	]@NKBF
f:appeal	G?TC.e
f:appear	SKIL>X
f:appel	[F@L@V
f:appli	CCeE1O
f:applicant	KNILLa
f:appointment	4E=CiI
f:approv	0F8K?x
f:approvato	QHFM?a
f:apr	VK@LDT
f:april	>GHNCc
f:aprè	jJ)a"V
f:aquí	[M@H8W
f:arbeid	=IVK=[
f:arbeit	NOAMIb
f:arbeitsprei	=FjH6:
f:are	aJYVL<
f:area	VJYM]<
f:aren't	7HfKJL
f:around	5GtG3=
f:arrang	[L;K>_
f:arrangement	AZaH@I
f:arrear	kR:IB;
f:arriv	7J<UWW
f:arriva	NL>UBa
f:arrival	KLBNBg
f:arrive	0N<^G]
f:art	A0OUTR
f:articl	DJEM3m
f:artikel	7=BTR_
f:as	L+3IYn
f:ascensor	=k2?JK
f:asegurado	EH_L?H
f:aseguradora	7:JLCh
f:ashworth	IK@UHa
f:ask	JFQ>SS
f:asked	>?BGaU
f:asking	>H7Jaa
f:assemblée	d?GM_3
f:assessment	;G5E6|
f:assicurata	WH=LG]
f:assicurazione	>_CI8J
f:association	aE<MFW
f:assur	YIaL?>
f:assurance	4^QC8Z
f:assureur	]?MJII
f:asunto	A@9K:t
f:así	Z>XIDJ
f:atención	?E7B=l
f:atentamente	DH(0Rj
f:atiende	=JAXCb
f:att	o<5G83
f:attach	a;5HCN
f:attend	,@DAU_
f:attestation	<ZRLFR
f:attivo	aA0OFX
f:attract	lE0DQ-
f:auch	Z.b0X7
f:aucun	UK^42N
f:aucune	If;EDK
f:auf	aO_Q)B
f:aufforderung	[4BKFQ
f:auftrag	DB@D7k
f:aula	<A?Hm5
f:auprè	eDHNFE
f:aus	>H,/Hx
f:ausgeglichen	AMOOOa
f:ausgenommen	:GX>:a
f:ausgleich	O^DG@D
f:aussi	UHCKn2
f:australia	KNBNAg
f:author	CM>MN[
f:authority	FAfIEJ
f:auto	DNB4hO
f:automatically	b:BR?S
f:automatico	*c[8TH
f:automatique	?j>?aG
f:automatiquement	>QCG<_
f:automatisch	JWN2,X
f:automatische	7gHY7G
f:automática	8TGC<b
f:automático	:q2KI8
f:autopay	CaDK:R
f:autre	cNc=B7
f:aux	A[Q<VK
f:außer	AESDh:
f:available	Ze?^N/
f:avant	2[S=_G
f:avec	b'PYJH
f:avere	=XPY8P
f:avez	:aa:1O
f:avis	lT;a2?
f:avise	CS>L?d
f:avisez	7A7JAu
f:aviso	ZK;a2M
f:avoid	[d>E=;
f:avvisi	cZ=Ja4
f:avviso	p=Q?6;
f:avíseno	<P;CaN
f:award	6KCOGo
f:away	QIjLEB
f:años	=NS3VQ
f:b	F?JG"n
f:bacheca	]CaCR4
f:back	UFNJ;X
f:bad	CLZL8c
f:badge	;CaJEJ
f:bag	:GcK2D
f:bail	__Y?.5
f:bailiff	LNOM?W
f:bailleur	JLcKL=
f:baja	7[;TRW
f:bal	8FfNL?
f:balance	>ANNGh
f:balie	=?JG7l
f:ball	UJ9BaF
f:banca	JV6B7f
f:bancaria	-sGD:C
f:banco	VZX^G3
f:bancontact	65<L@s
f:band	DKLM>g
f:bank	YU3GAX
f:bankverbindung	aUJKI>
f:banque	M]XLK?
f:bar	N5^1XC
f:barca	?CRL<^
f:barn	8H7IaQ
f:barra	bGMOOC
f:base	<H@LCm
f:basic	5GULJ[
f:basta	=_TZ;?
f:bastano	EEEF4i
f:battery	MLeOJ=
f:bay	KESH5U
f:beantragen	YLdIU6
f:beantragt	>__LL:
f:because	A1eZ7J
f:bed	J?VH4Z
f:bedrag	UK'@HV
f:been	KN@>Qa
f:beforehand	9Uc?:L
f:begin	q>7F7O
f:beginnt	7GV?7m
f:begint	9F7E^c
f:begleichen	H;<Dj9
f:beglichen	3?dH=T
f:behalten	=C]a:P
f:behandlung	ILIMEg
f:bei	Y=JK_B
f:beide	8FBLHm
f:beim	U@_ZS+
f:being	fL:B1S
f:beitrag	ZSJU+L
f:beiträge	>C2b5d
f:bekanntgabe	aJIKHA
f:bel	HF6]D]
f:beleg	aCRKHD
f:bell	5UYI3X
f:bellen	m?H[=4
f:below	6BNGX[
f:belt	YC:IFQ
f:ben	O>NGPL
f:bene	=ABZ6c
f:benefit	#[2@9s
f:bent	Z1H@_H
f:bereit	d;I?2Z
f:bericht	-REUWV
f:beroep	_GBL@R
f:berth	fASFN<
f:bescheid	NB4E:n
f:besoin	;CUU4e
f:best	OF/?W^
f:beste	3R2D6q
f:besteht	aZXDI.
f:bestellt	NO;c=D
f:besten	KLHMHa
f:betaal	U<J_:G
f:betaald	E52>Yb
f:betaalt	G1CaZK
f:betaalwijze	4m<LM6
f:betal	^06IBZ
f:betala	y97E8'
f:betalen	HC+B3t
f:betalingskenmerk	l^G@7/
f:betrag	DB@P3j
f:betreft	R@3I>p
f:betrifft	DJ8KJj
f:beträge	f[9D<1
f:beträgt	GMZ@QM
f:better	RIfG>=
f:between	,V*AX[
f:beurt	_ECI8M
f:bewij	==WIYN
f:beyond	>JbK>H
f:bezahlt	D7P<QZ
f:bezwaar	XS?C5Y
f:bici	QID?=]
f:bien	_E>9GW
f:bientôt	3R7b3b
f:big	6DI>cH
f:bij	d"NACS
f:bijdrage	WR5X=L
f:bike	AKDN;h
f:bilancio	Z_WFG3
f:bill	QB?IBa
f:billet	?IOM;k
f:bin	HC9JVa
f:binnen	F.=QPd
f:bins	cHHJa:
f:bird	KH@LaI
f:biscuit	>ITG[I
f:bise	@H@?ZX
f:bisher	8>EPZ[
f:bist	<Za=?F
f:bit	<JSMZJ
f:bite	]JAL>S
f:bitte	ZMS.OJ
f:bitten	a3=BTI
f:bizum	a>:FFP
f:black	3I1BhE
f:blanket	GOIOMa
f:bleiben	5=>[6j
f:bleibt	dSENJ@
f:bles	1eHNGa
f:blijft	V3dU=>
f:blijven	@>oE:@
f:bloccato	EEiI[?
f:blood	?JTL;W
f:blue	@M>NaP
f:boat	jZNLC/
f:boete	9;HAPj
f:boiler	5DQ9La
f:boise	GKFMGa
f:bollettino	m6MG=<
f:bollo	8GOI_J
f:bon	>_M7o,
f:bond	_A@BVN
f:bonifico	Z"N@9T
f:bonjour	:DBA>m
f:bonne	3@M=[]
f:bono	O?KH<d
f:book	<8:=xG
f:booking	FMaN>D
f:boot	WI[HW=
f:borrow	:IHI[W
f:both	.C8K]]
f:bottle	@OFLXV
f:bowl	FL=K>i
f:box	8V4cD^
f:boxe	?XGH6a
f:boy	ILIOBg
f:bpay	p<GK:6
f:brand	]JFE>Z
f:brandt	>M=LYa
f:brauchen	-b[@SJ
f:break	NFbU1E
f:brengen	MMILEb
f:bring	B=@G[X
f:bringen	HNZN=S
f:british	eaNJG2
f:broadband	]J@K@O
f:brother	=LEMWS
f:brought	@FZL>R
f:brut	JF>NLk
f:brutto	JKBMKc
f:btw	<TAD9f
f:buchen	I4Z@<W
f:building	NObOO>
f:buiten	?C9IXV
f:bulletin	_7BV7I
f:buon	>I>LfF
f:buone	>a5XPT
f:bureau	4F34i[
f:burn	VF4E:d
f:bus	CG6AY^
f:buse	JNCM<h
f:busines	bB2[DD
f:busta	lMCBC6
f:but	a>QDLH
f:buy	F?ZDaJ
f:büro	S;a?1Q
f:c	@]W<*X
f:c'est	AM=f>P
f:c'è	<S9F_W
f:ca	7C5?&~
f:cabin	aKAL_6
f:cada	@9-aTb
f:cadeau	YaUa56
f:caduca	BDMLAj
f:café	;K7BKa
f:caisse	U<NGQP
f:caja	)N_LST
f:cajero	V^INM;
f:cake	;B;IfJ
f:calendar	4E[IGU
f:calendario	TJdA;<
f:call	8PMBgI
f:cambia	Q7?7YX
f:cambio	9Z8FXV
f:came	LB?IXT
f:can	8[U:KZ
f:can't	:4daa0
f:cancel	OlLUm"
f:cancelación	KfOZi"
f:cancelada	8==NKk
f:cancelar	F[SH]<
f:cancell	S5*=0q
f:cancellation	WA.Xk3
f:cannot	W9b@[5
f:canone	L6_VU=
f:capital	8?[MH]
f:car	9AnA9K
f:caravan	AHaZ8E
f:card	ZBaKV<
f:care	0@aJ=a
f:carer	FJaM<I
f:cargará	GB:GHh
f:cargo	MkF30J
f:carico	P[3H]>
f:carnaval	5X<K8e
f:carnevale	I@C^^?
f:caro	=B8UMc
f:carpet	BMBLBe
f:carri	F4C5eW
f:carry	6K[SV@
f:cars	>H8I5n
f:carta	L&lR>>
f:carte	9=cb-D
f:carton	CJ;H=i
f:cas	R[EYU<
f:casa	(6TEt2
f:case	?II?>i
f:cash	fPN;R:
f:caso	bVC<PC
f:cassa	JKELAf
f:cassetta	^CZB<:
f:cat	>KCKAf
f:caus	>YCKGa
f:causale	c=DLBF
f:cela	AGFD@f
f:cent	@@eF8C
f:centre	X=QV[:
f:centro	3Gi=H=
f:certificado	^@>aPG
f:certificat	GBa?2R
f:certificate	?Kb=?K
f:certificato	WJDH;a
f:certify	CJ;KAo
f:ces	OaSDBA
f:cette	R:VZ?J
f:chair	aGIKDJ
f:chambre	FGX?1l
f:chance	FHZKa?
f:chang	BVJD8^
f:change	=O^3:[
f:changement	:^>H:i
f:chantier	OD=LEa
f:chaque	ZRbY;5
f:charg	OVWE<O
f:chat	FC<HRa
f:che	BdXRG;
f:check	a/H=m5
f:cheer	>C.RIj
f:chequ	xDCG=-
f:cheque	]ND@2P
f:cher	;C/J;z
f:chez	M@bBT@
f:chf	=K]M8S
f:chi	hOXLQ2
f:chiavi	MCb?:L
f:child	ME3CCn
f:child's	fHHOB@
f:chiusa	XI:;3d
f:chiuso	;[=<]K
f:choisi	hG6IIC
f:choose	4:nFK=
f:christma	&E<HFz
f:church	MNENHb
f:chèque	m%V;^3
f:chère	<@7H<r
f:ci	/iL%UL
f:ciao	M?5;3o
f:cierra	^J?H?V
f:cinco	;[XHXD
f:cinq	5HJCcU
f:cita	6CWG.c
f:citation	hHJLK9
f:city	]L[MI@
f:claim	HUVC(^
f:claimant	>MENHl
f:clas	T5a<X=
f:class	[F^I;C
f:clean	REGI9U
f:clear	:>YEHa
f:clerk	TE;K<a
f:client	H?NACf
f:cliente	@]@=1]
f:clinic	L=2BLc
f:clos	N4VNFY
f:close	QZPD4N
f:cloth	LF<CJb
f:club	]8;U>W
f:cláusula	<VcDB=
f:cm	AFCI7o
f:co	Y?aE?=
f:coach	1F7HPb
f:cobertura	U[SE<F
f:cobra	BE:KDm
f:cobranza	ZE9D9^
f:cobro	8<?]Ha
f:coche	DDSG?W
f:cod	DI;YCh
f:code	aBNSUA
f:codice	P>RGYJ
f:coffee	=EOIYJ
f:coin	PYIL@T
f:cold	]L9Gf=
f:coli	MJCY5_
f:collect	)XRAIe
f:collecte	?LAG[W
f:collection	XG]G>G
f:college	TGdH=>
f:comandante	FNDFDb
f:comedor	;B6L6s
f:coming	F=BaaL
f:comité	KC^G[?
f:comme	S6cE>G
f:comment	GJ:JeC
f:committee	H@A>aX
f:communication	r>6D<2
f:como	FLYU)R
f:company	MRaHU@
f:complaint	KN<LJf
f:complete	FLjL?<
f:comporta	WA?IDO
f:compost	IL=BCb
f:compresa	BDNIh9
f:compreso	EKM_>M
f:compri	9EZEXQ
f:compte	Ma=5CU
f:compter	HLINLa
f:comptoir	^CPKZ?
f:computer	ANbHCA
f:comunale	F;IITX
f:comune	OXA97^
f:comunidad	f.3FYF
f:concepto	_?6A=S
f:concern	LF7LBf
f:concerne	DIBNHj
f:concert	aEQI8Q
f:concession	79VI8h
f:concessione	CK8N>d
f:condition	3;_BJW
f:condizioni	W?5Z@[
f:condominio	q6DHB2
f:confidential	8LHJ[a
f:confirm	5H=K>s
f:confirmation	BG?LBl
f:conforme	5UQE8_
f:congé	?DiHAD
f:consegna	@_b?><
f:conseil	@M?N6n
f:consommation	9]JTET
f:consulta	=[WECR
f:consumi	HL?M@h
f:consumo	=ODKSa
f:consumption	INHOJc
f:contact	>@>GUa
f:container	dJCHAQ
f:contant	2F?HFs
f:contanti	QBL<5W
f:contatore	CJ8K8r
f:content	_a]L;:
f:contest	fMKNL<
f:continu	BKFFEb
f:continue	)Wcl43
f:continuer	JGcMMC
f:conto	Lv3P,3
f:contract	:V>VQU
f:contrario	pDG@T)
f:contrato	]HS:HO
f:contratto	?R<THc
f:contribution	/FCKVb
f:contro	bFCMGC
f:contrôle	;F=F>n
f:convient	>D]J?Q
f:copi	WBSI5V
f:copia	4RiHK@
f:copie	XE:L^G
f:copy	LNKB._
f:cordial	6Y:DWZ
f:cordiali	8@TaZD
f:cordialmente	=<9A<s
f:corner	@MXL9V
f:correo	8WV]6L
f:corso	3QB?5m
f:corte	p=XII/
f:cosa	5UWRXB
f:cost	M<PaMK
f:costo	7Aa:6W
f:costume	eJ;I@V
f:cotisation	22[^9L
f:couch	JKAKDa
f:could	N?QFWL
f:council	1BZG7a
f:count	YYSS7B
f:counter	aW5EaB
f:county	GGMI>_
f:coupon	fB>J7X
f:courrier	>HMP^E
f:course	ZD[E'J
f:court	bADBLJ
f:cover	jPU9)@
f:coverage	FCbB:P
f:cr	DNNOLa
f:credit	;>=PLm
f:credito	[]=I?G
f:cross	PDED8b
f:crown	]G]GT;
f:crédit	GKALJf
f:cualquier	ZRJ@8M
f:cuatro	9IKEXW
f:cubre	5@YC5^
f:cucina	FM>MGd
f:cuenta	Rj87.H
f:cuota	YaD?a=
f:current	']KNC^
f:curso	8ZZK@J
f:customer	I;OBPX
f:cut	3DUG:a
f:côté	JBPO9R
f:d	B4G:%t
f:d'année	;?b;aD
f:d'assurance	VY@JDL
f:d'avance	EKbG@M
f:d'hiver	;F8TUX
f:d'ici	<9K8YW
f:d'identité	>JHDZN
f:d'un	Q9W@a@
f:d'une	UESA8U
f:d'été	LLXMd9
f:d'être	?F@I:l
f:da	?GdKYE
f:daar	@=Q@-j
f:daarvoor	EWdLB9
f:dabei	]D@]7G
f:dafür	NRM;<W
f:dag	I=E>Fg
f:dagen	&VT8GY
f:dagteken	bEGJAO
f:dagvaarden	VF@IHV
f:dahin	h=PK@=
f:daily	]HdIG6
f:dal	EXSS>M
f:dalla	U7C_6U
f:dalle	SCFI4d
f:dan	T9pZ]"
f:danach	RC^a'>
f:dank	^-5C:X
f:danke	KSLA/b
f:danken	Tb8K@I
f:dankend	9=BI<p
f:dann	N9qV64
f:daran	[F;_@E
f:dare	aB^JD:
f:dass	]@GD?W
f:dat	U@LJ:a
f:date	V?GKTT
f:dated	II2G=s
f:dati	:KEHaV
f:dato	MCXI<P
f:datum	L?]F<P
f:dauert	JFZC@P
f:days	GZW[4N
f:deadline	6@FNGn
f:deal	AL8MBm
f:dealer	LOaMKA
f:dear	&70@_d
f:death	?I6MHq
f:debe	:::UbN
f:debit	3}5O/L
f:debito	aJRHC=
f:debt	nKTJ95
f:december	_.KEAK
f:decision	NE>JYO
f:declan	_D>=:[
f:declaración	6B=]?d
f:declin	]=HKHI
f:decorso	LH_A<D
f:deduct	Oa5HFL
f:deductible	<IhLIB
f:deduction	FA;LJf
f:deel	Wf:I:3
f:default	bA@MKB
f:dei	N9-]AZ
f:dein	:YNB3^
f:deine	<E>JJi
f:deinen	dD6Bb3
f:dejar	EJYaX6
f:deje	V]8EY?
f:del	_]@G;Q
f:delay	WJ<K4g
f:delen	[E?GTK
f:delinquent	lILMN4
f:deliver	LU,L<p
f:delivery	UF6JFY
f:delle	*7G8]a
f:delà	fFaQ67
f:demande	a5QSNG
f:demander	CGMG:c
f:demandé	D?E6Rb
f:demeure	JCAKHc
f:denken	8XAM?a
f:dentro	@HCYUR
f:departamento	CLBEhB
f:department	8IWJ]Q
f:departure	1B6JhF
f:deposit	+:<>Vi
f:deposito	WCTJ<J
f:depot	UI<Hb>
f:depui	FSaBc7
f:depósito	:@WIAV
f:dernier	[@Z?7H
f:dernière	;e:LYE
f:derrama	Ql6D;4
f:des	FA@NZY
f:description	RI;LBa
f:descrizione	HBEMJe
f:descuento	Mb8G>G
f:desde	Q:bO'O
f:desea	:LNZUJ
f:desk	IQkT/<
f:despué	QPbUa&
f:detach	eDCK@>
f:detail	U?bFPB
f:deuda	X@/C?Y
f:deurwaarder	VG=KEW
f:deux	SLa9<H
f:deuxième	2G^Y6M
f:deve	%K7WSd
f:devengado	;HRLBY
f:devez	J@>JaK
f:devi	8VXT4T
f:devolución	P8bGEH
f:devuelto	4:<D_N
f:dhr	IKDNJb
f:di	COZ7[K
f:dice	N<eN8E
f:dicembre	4BaMGa
f:dicha	FIHMKb
f:dicht	>E2>Qd
f:diciembre	c:1I<S
f:did	VBOKf<
f:didn't	AFCMAj
f:die	EThF3O
f:dieci	MH<FWS
f:dienst	ELGMLd
f:dienstag	ULZIV>
f:diese	NFFA&g
f:diesem	]>YAa9
f:diesen	aDRKFC
f:dieser	OK0Z;a
f:diez	GJ[F?Q
f:difetto	nL8EC9
f:difference	JNEOMa
f:diffida	BG>KAm
f:diga	5aWE]:
f:digital	:FL]:V
f:dikke	@@;AUX
f:dinner	2EVIb@
f:dios	WB;C<a
f:dir	CIVJ:a
f:dire	@UMZ0X
f:dirección	@BXHAW
f:direct	;~"M1H
f:diretto	La/<@S
f:diritti	&5}I9.
f:diritto	RCUF=U
f:discharg	aJ;FDU
f:discharge	HM<NEm
f:discount	<XCH]R
f:disdetta	9I_CGO
f:display	7;mIB=
f:disposition	VG@J]F
f:disregard	AN:NMm
f:distinti	SLa;G?
f:district	EHCJ=g
f:dit	TV*9FV
f:ditt	-FIHEn
f:ditta	<I=IZS
f:diversion	FK:IPa
f:dix	WEPH=T
f:dl	CG@MDi
f:dni	DEiBY7
f:do	+RHUMd
f:doce	@Je^<3
f:doch	9[a>W:
f:dock	INGNAd
f:doctor	OCnI8<
f:document	U9EGAa
f:documento	a@?H9R
f:dodici	@HG^RH
f:doen	/JNPVX
f:does	9Pfb2J
f:doesn't	N<PQFX
f:doet	]=a>X4
f:dog	>BdKZ@
f:dogs	7MHM_M
f:doing	@LXM[D
f:doit	[@YDHG
f:dollar	DS8NG[
f:domiciliación	PfC>I8
f:domiciliado	Bj@HCB
f:domiciliation	GdH@<A
f:domiciliazione	8m:MH6
f:domicilio	CARa?K
f:domiciliër	8c3V;V
f:don	gBSE^/
f:don't	>MeVM@
f:donc	B;@B;s
f:donderdag	=HBK8n
f:done	K>?RaO
f:donne	SJaJ;Q
f:donné	CGgAHB
f:door	1aNX;S
f:dopo	KHRl7B
f:dos	D>[JWO
f:dose	7ECJVW
f:dossier	P8H@3c
f:dott	SEFK7b
f:double	?L@N[M
f:douze	EDKT?a
f:dovrà	QKFNa@
f:dovuto	0^/X2]
f:down	1]]CMR
f:dr	KA-A+{
f:draft	_[ENG>
f:drei	R<b]L6
f:drie	-NX5'b
f:drink	AJBGQa
f:drip	>MFMHg
f:driv	T=bG2C
f:drive	LAjFZ7
f:driver	aC8GSQ
f:droit	<LZJGQ
f:drop	P@7EaN
f:due	_<ERJS
f:dues	VK<LBa
f:dura	5Z5AY[
f:duración	>EaH;a
f:durante	=DN]CL
f:durata	U@";;w
f:durch	YW3C5F
f:during	8MIa=Z
f:durée	>DUERO
f:dus	0Z9:YY
f:duty	VHW@8M
f:duurt	WSH>HN
f:dwell	JMaLKB
f:dès	[;IMWA
f:débit	PePD<4
f:débito	AfZ?U2
f:débité	=^:^>C
f:décembre	a7CMCQ
f:défaut	k@[^8.
f:déjà	dDZC=;
f:délai	Y;OSS=
f:démarche	1c@HG[
f:départ	NUWD7U
f:déposer	>KWLYJ
f:dépôt	AGaKGH
f:días	(DYSTP
f:dû	K=SEA]
f:dürfen	>KFLGg
f:e	Q9WJ[E
f:each	iIQ9a8
f:earlier	7HuF9<
f:early	097c[Y
f:easter	<RhE/O
f:easy	FLSCf9
f:eat	>@aK0M
f:een	CWPX0W
f:eens	BV>>Q[
f:eerder	>@a=BQ
f:eerste	]:Pa,E
f:eet	HLBaVC
f:efectivo	A72J@j
f:efecto	UG9_?J
f:effectuer	8pHMK0
f:eft	_C>JAJ
f:eigen	=VTH]O
f:eight	8]XJ[>
f:ein	VPZV<>
f:eind	KLFNAf
f:einddatum	ECGE8j
f:einde	YD2G/e
f:eindigt	Y^5EX8
f:eine	^8e3=B
f:einem	AEZ@>T
f:einen	^9HIEO
f:einer	T<V=VK
f:einfach	-?bbXA
f:eingang	jW5AW=
f:eingegangen	[?<I8T
f:eingezogen	.kACGR
f:einheit	CH?LCk
f:einkommensteuer	DIDMIe
f:einmal	H?eW@E
f:einmalig	B@_MDF
f:einspruch	aLFHD@
f:eintritt	HJ:MDl
f:einwendungen	IIKJDa
f:electricity	bCYK@E
f:eleven	=JV?7b
f:ella	2@YHNa
f:else	<SMUVO
f:eltern	BC5F_R
f:email	%J<MTl
f:emergency	;MRMYL
f:emissione	aFIHFF
f:emitido	m9?KO5
f:empieza	TGaB;F
f:employee	FL7MKk
f:employment	>LaH@Q
f:empty	2KjMS<
f:en	N[a@LA
f:enclos	X:aL<K
f:encore	AEDI<h
f:end	GMUG/_
f:ende	;AM_NN
f:ended	<S[ZV<
f:endet	0oS4PK
f:ending	?aOUMO
f:ends	_:?;h@
f:energia	@HSLEV
f:energy	>]ACO_
f:enero	)C/;1}
f:enfant	OE2XXN
f:engineer	-=OCSU
f:enjoy	@EB[bC
f:enkel	WCRJ?N
f:enough	HnUG9/
f:enroll	[A6JBg
f:enrolment	eF>KCB
f:ensuite	Y8r0U+
f:enter	8IDK=n
f:entfällt	S8OF1j
f:entidad	cE;EDG
f:entiende	<ENa>Q
f:entonc	29i>1R
f:entra	8DBKHl
f:entre	2>aRKN
f:entrega	:H]BRL
f:entri	JIbHb1
f:entrichtet	?M^E<R
f:entro	KL<I[U
f:entry	/FTHTV
f:entrée	@M:J=l
f:entstehen	YCUI;L
f:entsteht	fINLE=
f:envelope	NE8GRZ
f:environ	eE?K=A
f:envoyé	^H7CBY
f:equipment	=IKJLf
f:equipo	TXF6HU
f:era	OCPI;W
f:eras	EKpI94
f:erfolgt	RBdU;<
f:erhalten	-DTCHk
f:erhoben	_H?LJJ
f:erhöht	KF?[@W
f:erledigt	>JAGaH
f:erneuerung	HV?TFY
f:erop	K;Ia7J
f:erreur	@F;I7o
f:erstattet	LN@[IU
f:erstattung	W;<LAa
f:erste	iCJE<F
f:ervoor	DCEHAc
f:erwachsene	<RRJUI
f:es	ISP3KX
f:esa	PabWG3
f:escrito	:aJN>X
f:ese	K*oFJ>
f:esercizio	c=BJJA
f:esos	6Z2>^Z
f:espace	GbF[B:
f:espera	SF@FCU
f:esporre	/BiMJG
f:espèc	lFLMM4
f:essere	"RKCmU
f:esta	JYU?XC
f:este	VYBc-G
f:estimado	X8DE>a
f:está	eX=?2G
f:et	TCVQ9S
f:euer	HKAN9j
f:eur	^4F=DZ
f:euro	T3NXCR
f:even	N)VWEQ
f:event	EK?LBk
f:ever	BK@GRa
f:every	W:P9ZH
f:everybody	V]5FHG
f:everyone	2aQFOX
f:everyth	_H=APV
f:exam	fH0JT>
f:examen	PIaF<G
f:examination	^H@H2N
f:example	?8O?Ba
f:exchange	5H^K@Y
f:excl	KMjMB;
f:excus	COCN?g
f:exit	8EVY?Q
f:expect	3DBKHn
f:expir	KO6EdS
f:expiration	?ESK>]
f:expire	MXYI7J
f:expiry	8EPICi
f:explain	BNGKCh
f:extend	7EK;7b
f:extension	Z^>ADY
f:extra	RPSC:S
f:extract	C[<KRV
f:f	U5>@gE
f:fa	W>_<a7
f:face	bL9H>Q
f:factura	Z6B?OX
f:facturé	8D:E^R
f:factuur	P7LF7]
f:fahren	CW<IZK
f:fahrt	]IDF<X
f:fail	fHRI<B
f:fair	DMSZ:b
f:faire	=THK@Z
f:fait	^3a;a9
f:fall	cIC1YE
f:fallen	ZJ:CFc
f:falta	Gb[EA>
f:fam	CGIMFd
f:famili	gG^EI2
f:familie	AH<MCi
f:famille	k;MIH6
f:family	2@=HiA
f:fancy	SCcM@A
f:far	RI;MDg
f:fare	4[@VB]
f:faschingsdienstag	IMBLKa
f:fascia	KMANMc
f:fase	ILIOJb
f:fast	;KaGSN
f:fattura	O(M<2b
f:fatture	WF@G[J
f:fault	CKPL>_
f:faut	BK[Lb=
f:faute	GL@LJe
f:favor	d52CbG
f:favorable	BD9L@l
f:favore	MF?X[D
f:febbraio	aELD?H
f:febrero	7BVEGa
f:februar	BHUd:G
f:fecha	VCI]/K
f:fee	RA4LQa
f:fees	H>ATGc
f:feet	9IZHaE
f:feliz	HC@FbH
f:female	AMENId
f:ferie	9ICMKm
f:ferien	]A?CIP
f:ferme	aLAH@U
f:fermé	<HW@_F
f:fermée	GJEM@f
f:fest	IC4JCn
f:feste	<[IHNT
f:festgesetzt	@LBMaP
f:fibra	UaWF:A
f:fibre	:KGBXd
f:field	FFNJ?^
f:figura	EJE?Gf
f:figure	MM=_DK
f:file	USUAb7
f:fill	-C_B<g
f:fin	IV?;)c
f:finale	C7;H_Q
f:finance	c=XJ<A
f:financial	eGAH:A
f:finanzamt	NS3D[9
f:finanziamento	pEEL@1
f:finca	W^@K]8
f:find	=BDIQh
f:fine	Z;@V4^
f:finger	Ca<MCV
f:finisce	8E6XYW
f:finish	_@cF2=
f:fino	;?YOTO
f:firma	:[SHZC
f:firmato	CHTL9a
f:first	]6aAN?
f:fissata	GXZNG>
f:fit	cK=J?P
f:five	K][@a7
f:fix	_D5J7R
f:fixe	6fMH=@
f:fixed	1Z3G9n
f:flat	UE1HgC
f:flight	aFLHXA
f:floor	<RLLZO
f:flower	>LAJ8k
f:fois	cJN=UA
f:folgt	PFN@Ea
f:folk	SNB^>N
f:follow	m=PAP>
f:fond	S7IG4a
f:fondi	9f7E:B
f:food	i>@AV5
f:for	AGNaaH
f:force	SX5K8R
f:forfait	ZDcH?;
f:forget	:L]EBM
f:form	5@Z=UZ
f:forma	<fJQEA
f:formule	@B@GTa
f:fort	=N_A9R
f:fortnight	?MWNAY
f:forty	<MXK7_
f:forward	/@=KFv
f:foto	LUL=WL
f:found	9<dF8X
f:four	[>PCSE
f:fragen	6a<D>^
f:frai	<,YN[R
f:frame	aIlCR,
f:frau	>D1H<z
f:free	?1MKJb
f:freitag	:FUEe=
f:fresh	8H^KFX
f:freundliche	WG[MT>
f:freundlichen	O_9L5U
f:fri	6E1E]Y
f:friday	oACC6F
f:fridge	=KBN>h
f:friend	;JaM?V
f:frist	2;bHUK
f:fristlo	cG@EAD
f:front	IRcU2?
f:frontscheibe	BHbBKJ
f:ft	SHAM>a
f:fuel	?I]K?O
f:full	--RLSf
f:función	BF@JUV
f:further	a6?O4U
f:fällig	YA.H@Z
f:fälligkeitstag	?[IKGT
f:fällt	CFKJIb
f:fête	=aWJ6I
f:für	8]_QLH
f:fürs	7_;HLZ
f:g	BUSA+]
f:gaan	V>eS-D
f:gaat	YRK@LL
f:galette	[H4a6R
f:game	RKYK/T
f:gap	JNkON5
f:garage	fBCW<I
f:garantie	E:IA3n
f:garantía	QSX:a=
f:garanzia	BD2EWa
f:garden	aQ6F?J
f:garder	A8cC9L
f:gas	N^=RPK
f:gasto	B/aG]G
f:gate	YMYBP?
f:gave	Q]@EFV
f:gb	8Rl>9I
f:ge	AFXU6S
f:geachte	@F=LDo
f:geben	f9-CUN
f:gebruik	XE@E>a
f:gebühr	M@f<N=
f:geehrte	CH?KDi
f:geehrter	AH?KEi
f:gefragt	CH?L@k
f:gegen	cC:E=U
f:gehen	KL8VDf
f:geht	[<I-MW
f:gekündigt	B@a:@S
f:geld	C:)=^[
f:geldig	IA:HU]
f:geldt	^MaS3;
f:gelieve	_:BKWC
f:gemeinde	FMANHc
f:genannten	c>AKD@
f:general	<FW;B]
f:gennaio	JEAI?g
f:gent	ZC4=RR
f:gentile	&M?<Mr
f:genügt	>BaXa7
f:geom	Z<BH8R
f:geplaatst	CD:aDU
f:gern	BCcPAH
f:gesamt	g<7IAG
f:gesamtbetrag	p5:LG5
f:geschlossen	OM4X._
f:gesloten	QVU]7B
f:gesperrt	?GIA,f
f:gestión	]>SLBH
f:gestructureerde	iDGJB:
f:get	=J^C3]
f:gets	HBUCeA
f:gett	GIUI8[
f:geven	;C:K[[
f:gewohnt	AG;MBl
f:gewone	^CN^<4
f:gewoon	7AfaBB
f:giada	LLDN@c
f:gift	0BUI<[
f:gilt	<C@e0X
f:gino	dKC>1V
f:giorni	JWKP1Z
f:giorno	-4^;1]
f:giovedì	7ZUD7Y
f:girokonto	,a_A8S
f:give	+Xd@5W
f:given	NBcX/@
f:giving	:ZPIYE
f:già	B<fCb5
f:glas	]HdL^/
f:glass	AL9Lk>
f:gli	W2FY2Y
f:glov	@LBKdC
f:gmbh	O[1J4L
f:go	aJ[2CF
f:god	9IHKFj
f:goed	=a/APY
f:goes	X0UPQF
f:going	K;a@LK
f:gold	?X@^AL
f:gone	8^SaBE
f:got	UBaHY;
f:graag	9ZcG1F
f:grab	9?a<9T
f:grace	f9KGC<
f:gracia	f<CD'X
f:grande	4FQ>bC
f:grant	EFHDBj
f:grati	"3SWWS
f:gratuita	_H:Fi6
f:gratuite	BGBDaH
f:gratuitement	EU]G]:
f:gratuito	4;QGj;
f:grazie	j2A=NG
f:green	aABb-S
f:groet	NMU]3O
f:groeten	3;KV*i
f:gros	@B(a1n
f:ground	FKaL:U
f:group	?L@KPb
f:grund	LBJH5o
f:grundgebühr	U4EIGR
f:grundversicherung	LL@MLc
f:grupo	C?SEaH
f:gruppo	CGMF@_
f:gruß	a?O<R@
f:grüsse	SH[L6M
f:grüße	.RUF^D
f:grüßen	R^:K<P
f:gst	EM>M7l
f:gto	?F<MCk
f:guarante	I[_IL5
f:guarantee	8CBF=m
f:guardamo	AJCEaE
f:guest	8b3FZF
f:guichet	^?]HV9
f:gut	9GS@N[
f:gute	aDCS3R
f:guten	=CLG=f
f:guthaben	QA=JIY
f:générale	gAAJ^3
f:gültig	3]aC2J
f:h	]LA?NP
f:ha	SZ6@(j
f:haar	GJCLf=
f:habe	a;>BAX
f:haben	IBJHCb
f:haber	IGa=l,
f:habrá	G?aBGG
f:hace	N^La8<
f:hacer	GY@;3a
f:hacerlo	^HINY3
f:had	/S/>f[
f:haftpflicht	_FVKD@
f:haga	XR[W<9
f:hai	;fWH=B
f:hal	BI>FSU
f:halbjahr	CKDKGd
f:halen	Ga@K@G
f:half	HGILaK
f:hall	BY*>aR
f:halle	Ra<IBP
f:hallo	7B-H8y
f:halten	QK@J?b
f:hand	h;b;D8
f:hanno	>M7IXa
f:happen	DVaD=F
f:happy	+JRWCd
f:harbour	bGDLAH
f:hard	hD5X;@
f:hart	IJEJEe
f:hartelijk	f:<IBA
f:hartelijke	2Cf^.7
f:has	KaKL9V
f:hast	=U>G;g
f:hasta	.SOEUZ
f:hat	]<"VaU
f:haus	=GRF5e
f:hausrat	6i<HEE
f:haven't	[D/FUa
f:having	BKFNKb
f:hay	H:=aRT
f:he	a@RCa;
f:he's	7JaI=a
f:head	VJOJ2a
f:health	K7PDI[
f:hear	>U<agE
f:heat	GA1H]X
f:hebben	;=HE_R
f:hebt	/fUS^8
f:heeft	J/=<,u
f:heer	<?4G<u
f:heft	HM]X9V
f:heizkörper	AHALaF
f:heizung	EO:LUa
f:held	NPj<R7
f:hele	]D8Z5U
f:hello	TLCJ6e
f:hem	9Af9QH
f:hemo	1XL:XS
f:her	NAS>^G
f:here	]:J9LL
f:herinner	FDCa@W
f:herr	c>S@.K
f:herzlich	8D;B^Z
f:herzliche	4;R?aF
f:het	FL_:EV
f:heur	]?7DQQ
f:heure	RG6@i:
f:heute	EK[=>^
f:hi	66/>iB
f:hier	KJ[F9Y
f:hieronder	@J]G,^
f:hiervoor	V^WHC9
f:high	[LZMZ>
f:hij	1VZ]Y;
f:hill	WLCH;]
f:him	[G7Fi>
f:hinter	?GdARG
f:hire	4GWIWQ
f:ho	Q:SEXJ
f:hochachtungsvoll	UK;FTQ
f:hoeft	:U6C3n
f:hola	BB4G;s
f:hold	XTN>FL
f:holder	EDaIVE
f:holiday	Bc=APU
f:home	@:I;]T
f:hon	gEUFG7
f:honorair	@YHI>]
f:hoogachtend	?@ZBSM
f:hope	;L[a=a
f:hora	"VA4n;
f:horen	:HSa7>
f:hotel	ILRJ@[
f:houden	-WXa/F
f:houdt	@CaA=K
f:hour	HA@CRa
f:hous	7GYMBV
f:house	JMGB+d
f:how	Va3DJH
f:hoy	CH;JFj
f:hr	1XaF6U
f:hrs	8H;KAu
f:ht	;@^K@P
f:hu	^I=K@O
f:hurry	cLAMJA
f:hut	FKFKcC
f:huur	O?FUOV
f:huurder	IHRL_<
f:hängt	<KVJ?]
f:höhe	CIGJ=j
f:hören	FWPb>8
f:i'd	YEWE=I
f:i'll	KF4CPi
f:i'm	.CaY;f
f:i've	KDXFd<
f:iban	ae>C97
f:ich	IKPI8^
f:id	2i^<U8
f:identification	=MgKM?
f:iemand	AKa?QR
f:iets	>cXKNB
f:if	nSRKO0
f:igiene	GY@ZEO
f:igual	.TR>6Y
f:ihn	8?c:TK
f:ihrem	(m+D:V
f:ihren	UUS95V
f:ihrer	=X^D6O
f:ik	O=HSUJ
f:ils	ULWLa=
f:im	6cORFJ
f:immer	5YUD;^
f:importe	I7:S;l
f:importo	_K>?+V
f:impuesto	EHHLJa
f:in	RMXIY>
f:incassato	04XIBd
f:incasso	Fi'O9L
f:inchangé	aARS:L
f:incl	ZG9IEQ
f:includ	Q]jCG6
f:incluido	?JaaD:
f:income	SH2E7j
f:increase	9B@MLm
f:indeterminato	FLAKHb
f:indicando	^3GIGK
f:indienen	XA?I;a
f:indiqué	XbJMH8
f:info	QcR?9.
f:information	"7:B*~
f:ingrese	8HINIj
f:ingreso	Y%aC5L
f:ingresso	;>>Gg=
f:inicial	9J]NHI
f:inkl	@FWIDT
f:innerhalb	^?0@I[
f:innert	Ga:HaH
f:inscription	AB<JaL
f:inside	EKYJ@M
f:inspect	CJSA=b
f:inspection	dHUKHC
f:inspector	=IcH=G
f:installation	>FBE<j
f:installment	mILLJ:
f:instalment	Y2;EB[
f:instead	7Fb=3]
f:institution	lBSMJ5
f:instruction	5AMK@j
f:insur	<EPW?W
f:insurance	1XdDYD
f:insurer	9@^I>T
f:intende	W?O>:R
f:interac	G9TMD[
f:interdit	EOLOKa
f:interes	V9hC79
f:interessi	7H]HBO
f:interest	r7VR*3
f:internet	U<WIXC
f:into	%:Y[JW
f:intérêt	a?cW+9
f:invece	8RCYWN
f:invito	LLGOLa
f:invoice	7S>FhO
f:iron	;IBNGk
f:iscritto	>B]_/J
f:isn't	b<0=FV
f:issu	IXXE/R
f:issue	aEa[5;
f:ist	MJUbLA
f:it	AOaJCT
f:it'll	e@OKC>
f:it's	VMa[I6
f:item	<TLESV
f:its	1YIT/j
f:itself	Z2UA,P
f:iva	+Bn8R?
f:j	h=XD2A
f:j'ai	;CJLIj
f:ja	3VI9-a
f:jaar	BD@Y3i
f:jab	GOIOMa
f:jahr	H?T]4O
f:jahre	EDLC2g
f:jahren	7E?[MZ
f:jamai	?ECNCi
f:jan	G[>I;Z
f:january	FBUH=]
f:je	OXNG?O
f:jean	aZCG7O
f:jeden	OC^Cc<
f:jeder	pBA?H2
f:jederzeit	9b9@7M
f:jetzt	Q9W6CV
f:jeun	GIVHh6
f:jeweil	7Ua<;P
f:jij	@DBK=n
f:joan	FLINGa
f:job	BJCNEf
f:join	5ICE8p
f:joindre	R<INF[
f:joint	bLWC@=
f:jona	AD=Hk:
f:jour	@B9RLh
f:journalier	NN@OMe
f:jullie	T>F=aL
f:junta	];?B0[
f:jusqu'à	4IYf>:
f:just	FWfJK=
f:kaart	A6eH>M
f:kaffee	IOFOaC
f:kalender	CKINGd
f:kan	hLNRL?
f:kann	Q;R;IU
f:kannst	?GBMMg
f:kantoor	BZRZV:
f:karte	?RhPFG
f:kasse	CJ4B_L
f:kassenzeichen	f>=I:D
f:katja	BJINk6
f:kaution	VEaN;B
f:keep	>ZqJH9
f:keer	W<OGFX
f:kein	]%a>TE
f:keine	EPeZ3E
f:keller	cDND:B
f:kenmerk	@FAM=s
f:kennen	CFZJ<R
f:kept	:A^Cc9
f:ketel	MJIMFa
f:kettle	=JUK7]
f:kev	7[^RGW
f:key	jF@F1F
f:keys	@CaFPO
f:kg	-9iAJF
f:kids	@LMM@d
f:kiel	S;8Fa5
f:kies	ZDXJ=N
f:kindly	<[P[cA
f:kit	^X7I2K
f:kitchen	aDaFH=
f:kl	FH@M8m
f:klaar	3a0TRP
f:klant	:X7B_J
f:klantnummer	=E:I8p
f:klein	UG@H]D
f:klopt	cM<HFJ
f:km	-9S?g@
f:know	V5UOML
f:koffie	<@^CDR
f:kom	aIX>Z:
f:komen	SSa8Q>
f:kommen	9E6hY?
f:kommt	UNj;A>
f:komt	S:WCd>
f:konto	Md%?-S
f:kopie	XaDJH2
f:kost	WC.IdG
f:kosten	Z5S9WE
f:kostet	+L=]6h
f:kr	v''7#2
f:kraan	XJ;a5a
f:kreditkarte	[EbJC9
f:krippe	JMLOGa
f:ksh	dBIH5G
f:kunnen	YDY?DK
f:kunt	75]OXN
f:kurz	RKa@=C
f:kus	@J=A_K
f:kwh	VPYE+L
f:kwijt	UL_JI>
f:können	KYS5_?
f:küche	^:;F2P
f:kündbar	>@C?a^
f:kündigen	lFZ937
f:kündigung	7ZI[%[
f:kündigungsfrist	CGq8B4
f:kč	_;;>0I
f:l	KM*K0j
f:l'abbonamento	;?^SSB
f:l'abonnement	>DN8]Q
f:l'agence	>DaKHG
f:l'amministratore	N:?FGX
f:l'année	KBDd3_
f:l'app	[JLM^;
f:l'article	EX>HJ^
f:l'attestation	ZaZML>
f:l'avance	[@QBYE
f:l'eau	UH@LEa
f:l'importo	;aDMKQ
f:l'inventario	V_IGG8
f:l'occasione	>a8<VR
f:l'ordre	fHFJW9
f:l'échéance	]KaKI:
f:l'équipe	ISAB9a
f:laat	A7Y_NE
f:laatste	IW<A.a
f:laboratorio	;C6H_Z
f:labour	;C[G:S
f:lads	UIDL=R
f:lag	BJGNGe
f:lamb	aJSOAD
f:lamp	J_CL?O
f:landlord	=EZB2Z
f:lane	T?6HQa
f:lang	aVA@4M
f:laps	bEIDP?
f:large	@H=GX^
f:las	(bZHf7
f:last	b;VLe4
f:laste	BKAMGe
f:lastschrift	4m@JFD
f:lastschriftmandat	sL3FG.
f:lastschriftverfahren	4YEKG_
f:late	Z."RaJ
f:laten	:VYH]D
f:later	GGggF5
f:latest	)D3Jba
f:laufende	BW9IE^
f:laufzeit	DEL?9d
f:laut	=ITKH]
f:lavori	ID<JFf
f:lavoro	k>MHA9
f:le	S=UKHT
f:lead	hMKMM9
f:leaflet	DL@IXP
f:leak	9LaMHQ
f:lease	P>RE8V
f:leav	>?H?Pa
f:lectura	Y=CLBe
f:left	CJHF>c
f:legal	MICJDa
f:legen	4D^a7S
f:lei	P8aHAW
f:leider	bAm550
f:leistung	KKCKHb
f:lena	EFAL>j
f:lens	CFFIBf
f:les	c9;QDT
f:less	;;dGAX
f:lesson	EECQFb
f:let	2EhHON
f:letter	O7:8We
f:lettera	ZJEK@T
f:letting	aaKJ>;
f:lettre	NEa@6O
f:lettura	NKFK=d
f:letzte	S;JI9a
f:letzter	4X<E.p
f:level	;K>N@m
f:lever	;DeF?C
f:levée	;GEN?l
f:lg	[I?Ca?
f:li	>G;JPd
f:library	=J:DUk
f:libre	;Ja:NP
f:libro	/BaVQP
f:licence	e@><OQ
f:lid	6NFX4a
f:lidmaatschap	R>;W?a
f:liebe	1<JSL_
f:lieber	@S?Y6a
f:lief	=G>EOg
f:lieferung	M95C,i
f:liegt	[PAA>Q
f:lien	dCHKGC
f:lieu	T@ED4_
f:liever	_^E:T=
f:life	FK2JBn
f:lift	XT/F,b
f:light	4F5a8k
f:ligne	Q6a:CV
f:lim	DGCKAc
f:limit	VG6Y>]
f:line	>51XAq
f:link	GD@HVY
f:list	VY[;JB
f:lista	QEa>GT
f:liste	?DQSSO
f:listino	hLZKC2
f:little	EK7L_O
f:live	7BRI8g
f:llega	UB=K9c
f:lleve	SJQ?g1
f:lo	DOV7[K
f:loan	3=UFeA
f:local	V=9HVN
f:location	:D;9ai
f:lock	?GaCYA
f:locker	<A]W;S
f:lodg	dEQJ7I
f:loft	GOHN?d
f:long	@HUBD[
f:longer	]-aRJ@
f:look	/U_L@V
f:looptijd	J]FL@J
f:loose	LG@L+n
f:lordo	;B]IHN
f:los	S=U_M@
f:lose	DJQLl1
f:lot	NAXPc:
f:lower	aBOIb5
f:loyer	U6uA64
f:ltd	DG^[8F
f:luca	FGNK<c
f:luego	RETg.7
f:lugar	nCZF>,
f:lui	P=J<TX
f:lunch	1CH@fZ
f:lundi	<K@BaH
f:lune	O<4P8f
f:luz	VFaRZ6
f:là	>MFRaH
f:läuft	2UJaHJ
f:légal	f>FKL>
f:lì	[NFK8[
f:límite	<AFMKm
f:línea	QHWV7I
f:m	CFYC9^
f:ma	U:S9ZE
f:maak	@:aLcD
f:maakt	_<FG<[
f:maand	0LKd4T
f:maanden	9QgL/F
f:maar	e@U?K@
f:maart	SFSI;a
f:maat	EGFM@d
f:machen	IaZFU=
f:machine	9FMJBe
f:madame	'9&@C~
f:made	E1S@9g
f:magazzino	V_IGG8
f:mahngebühr	3BFOIo
f:mahnkosten	1@BBAr
f:mahnspesen	;HMOHi
f:mahnung	5>8K>x
f:mail	KOhB;I
f:main	JGA>=o
f:maintain	fc?KG0
f:maintenant	OCDFcA
f:mairie	[HcIB9
f:majoration	aHGNMF
f:make	?QYS@W
f:maken	Qc?CKB
f:making	?JdMAA
f:mal	l;O<;7
f:male	>FEJCh
f:man	?J6YU_
f:manage	ZB?MFT
f:management	[a?MID
f:manager	:NcK7T
f:mancanza	ZKSa::
f:mancato	U=WGAL
f:mandat	T[.@2M
f:mando	@A<aBR
f:mano	?FYFJR
f:mantenimiento	>CgIDL
f:many	4IiJYI
f:march	@GbHUC
f:marcu	LG3H>h
f:mark	O[3KUN
f:marli	LNJN=g
f:mart	WF:L<X
f:martedì	O<XDUI
f:marzo	U=h8Q?
f:mat	N<CGGb
f:match	;FXI;a
f:materia	KLCNIg
f:maternity	@L^MGI
f:matin	UJIM@a
f:matrícula	YJDA;]
f:matter	TM;JVQ
f:may	W9UDGP
f:mdm	FJFMAa
f:me	a=F1NV
f:mean	_GcSS.
f:mededel	s?@>=1
f:mediante	CG@IaL
f:medical	<7l<*a
f:medico	DGRH;_
f:medio	E@VLIS
f:mee	I3WHu)
f:meer	JVX@5V
f:meet	W>?GLX
f:mehr	/;aH<^
f:meilleur	EA=GCi
f:melden	KFH@VW
f:member	a@RaFC
f:membership	-=FfWN
f:memorial	d?HKAG
f:meneer	<D5KBq
f:mensa	aCENLE
f:mensile	18kaDS
f:mensual	JBeaX0
f:mensualité	;XAUCN
f:mention	AFba??
f:menu	aIALW=
f:mer	@I7I8p
f:merci	UTA:EU
f:mercoledì	<CCW6e
f:mercredi	FI_K=H
f:mese	F7VaJJ
f:mesi	M,Ca>a
f:message	L]=GCL
f:met	%cZ>@]
f:method	"|JJ;=
f:metton	JIKOLa
f:mettre	d;FJPI
f:metà	=D8b:U
f:mevrouw	;@2H:v
f:mg	DI?KBk
f:mi	dN?&>Y
f:mid	7LHNIi
f:midnight	TC,I.s
f:miete	R:3<aR
f:mietzin	JLbICB
f:migliori	>J<GeD
f:mijn	b:I:VG
f:mile	2@]IJK
f:mileage	CKIOKb
f:milk	ZKAE4Y
f:min	Z>VK<L
f:mind	ZNGD=R
f:mindesten	AGJKdE
f:mine	?L>K6l
f:minut	=ADDaS
f:mir	9Ed?D]
f:mise	dN<B?G
f:misma	EZ?K^B
f:miss	eQ^LT1
f:misschien	HNCK<h
f:mit	PRb90Q
f:mitbringen	aC2I]A
f:mitnehmen	GLhH]1
f:mitteilung	B?INLh
f:mm	PFBG;Y
f:mme	T?-CEe
f:mo	FCGX^?
f:modalità	aa2HF-
f:mode	7o@V;=
f:modello	eB:IIH
f:modem	6C6LJs
f:moet	T5a6FQ
f:moeten	aIVLH<
f:mogen	0AR@_N
f:moi	KF?MHe
f:moin	]6OCZD
f:moira	RK2KdF
f:mois	;IaR9M
f:moitié	^E8Y;I
f:molestia	?LZH;V
f:moment	<WSS4R
f:momento	?CgFBD
f:mon	DP+>dL
f:monat	a=_MD8
f:monate	/IKU@a
f:monatlich	FDP8Ca
f:monday	JB?G5f
f:monde	BFWHa<
f:monitor	JOJOJa
f:monsieur	7R<>Aj
f:montage	QGAH;Z
f:montant	TU2@8^
f:month	XNRM3N
f:monthly	KJaB:L
f:moor	f?8IEJ
f:mora	YC=B@Y
f:more	MPT;:R
f:morn	QH=DK]
f:morning	cMBLGB
f:mortgage	hIZMD6
f:most	3IdJ4P
f:mot	]EaH8C
f:motivo	/KEE=r
f:motor	DEWK=X
f:move	.=bEJW
f:moved	RZ8ENY
f:moving	@ZCA=a
f:mq	IHKNNa
f:mr	F;9ACr
f:mrs	a?+B&c
f:ms	058HMx
f:much	6[9KE^
f:mucha	NTa?AK
f:multa	ZG6IDa
f:muss	DUF7ZS
f:must	BLcLYD
f:mutuelle	;76ICv
f:muy	A5X=L[
f:mw	CE<K@h
f:mwst	4aTB6Q
f:my	B?c;=W
f:más	2aPQJO
f:médical	UGRDY@
f:même	Q<^[V<
f:mí	f9PECB
f:móvil	BIPMaD
f:möchten	>Eo>4?
f:möglich	cTZOH.
f:müssen	BaKU:R
f:n	3Oe48U
f:n'a	4LXR3a
f:n'avez	QVSG0K
f:n'est	EJG@S^
f:na	>^AaGM
f:naam	eA5QT?
f:naar	VZV-MG
f:nach	CD<HUa
f:nachtvissen	IAcMKD
f:nada	"hWX7J
f:nadat	EJKNLb
f:nadie	3<ZFMZ
f:nadien	aIa<EA
f:name	EF9Ha[
f:named	SE6I>i
f:namen	WD@I?a
f:navidad	Z>?I9^
f:nd	OY?J;R
f:near	9NQNCe
f:necesita	3@d:TC
f:need	4EQNKa
f:needn't	1G4KBu
f:neem	DJEJp6
f:nehmen	?GUJ@_
f:neige	QI5FCi
f:neighbour	<ALI8h
f:neither	lI<L9B
f:nel	FREU5_
f:nella	l9=aS2
f:nemen	=GNF<a
f:nessun	:YTHYG
f:nessuno	:GF@[S
f:net	NI4JGa
f:netto	Z?JF;P
f:neu	VVY=2K
f:neuen	4REj-N
f:neuer	?:g::J
f:never	>AMH:h
f:new	8FUXBa
f:ni	@PwGU%
f:niemand	XBL=XF
f:niente	8/PG<l
f:nieuw	:6R;Ua
f:nieuwe	?@XZWH
f:night	V=NLVF
f:niks	J@aDZF
f:nil	;2PJBj
f:nine	@PAE]V
f:ninguna	6RGC=b
f:ningún	DBKJDc
f:niño	?IXUEM
f:nl	Hs<F>.
f:no	CSZN;V
f:nobody	LCRF3a
f:noch	HFWP8]
f:nodig	1bFALT
f:nog	I2]YAO
f:noi	BTS:OT
f:noleggio	>G:HSd
f:nom	VWFU;K
f:nombre	l>BFB4
f:non	E<aCHR
f:none	17CEhP
f:noon	K=bD<N
f:nor	fJ<L9L
f:normal	MPJF;a
f:normalidad	KMCLGd
f:nos	Q,WXBQ
f:nostro	RFXD7W
f:nota	54.D,~
f:note	VWCX0M
f:noth	"@SVFo
f:notifica	J9>[?c
f:notre	1^MFXK
f:nous	IFT?ST
f:nouveau	I@kM3;
f:nouvell	8Z?hKG
f:nouvelle	=<fQAD
f:november	]EVD;H
f:novembre	4=YI]U
f:novena	HGAKAg
f:now	;W^A?Q
f:nr	T<#CLe
f:nu	T8@C=_
f:nuestra	BCLV>X
f:nuestro	a[3D2W
f:nueva	E6GPXX
f:nuevo	FN>0V]
f:nuit	>G>J]J
f:nulla	&SSN.p
f:number	aAZ@Y8
f:numero	8<H>bQ
f:numéro	HAa[P>
f:nuova	@L]J_?
f:nuovo	<CK@.j
f:nur	UGFR7Z
f:nächste	H5@W+f
f:nächsten	;DaD>K
f:nötig	<@^=DS
f:o	fFGBFK
f:ob	>K]ISK
f:obermoser	;b4LFF
f:objection	dO]MN7
f:objet	7?7J8}
f:obligatoire	:Ch<e.
f:obra	L@YDSK
f:occorre	;aRV6G
f:oder	baSZQ(
f:off	NFai'@
f:offen	a=O>3Q
f:offence	3HUJ[P
f:offener	8GJLLk
f:offer	SCB@aL
f:offerte	EL?L7n
f:office	KMS?MT
f:officer	=I;XSY
f:oficina	EHMQ-c
f:og	IIGMFb
f:oggetto	;@2I7~
f:ohne	[+SS2S
f:ok	aW6I:I
f:oktober	DLbUHA
f:old	T=e=BG
f:oltre	VAPTZ@
f:om	G7K6^M
f:omschrijv	aD<I;D
f:on	@NPMaO
f:once	b*Nba+
f:onderhoud	QT<KAT
f:onderwerp	GGBLBg
f:one's	]F[JE@
f:ones	7HlK>F
f:online	S1r=W6
f:only	l-1IaE
f:ontvangen	7/PAgR
f:ontvangt	XC9KF_
f:onze	/?P^RO
f:ook	a/kD%G
f:op	AFX5XV
f:open	N5>D[Z
f:openstaand	,:>K^Z
f:opgehaald	>G<J;o
f:opnieuw	>[D=>a
f:opvang	hLFI@8
f:opzegg	C@OIEa
f:opzeggen	KaUN0?
f:opzegt	>?FX?_
f:opzegtermijn	6Up746
f:or	l>S<T:
f:orario	I9Y9a>
f:order	Gj;JaA
f:ordinaria	6[:F=c
f:ordinary	TG=LAW
f:ordine	^9>PCW
f:ordre	T[8JNG
f:ore	LREL+d
f:original	eB9J>G
f:other	V:JXHR
f:otherwise	mDeZL"
f:otra	NTjN1;
f:otro	AFNf@J
f:ou	|AGUH)
f:oude	V?7?h?
f:oui	7^>J]G
f:our	>AYMF]
f:outside	UE0H<e
f:outstand	6R;J@p
f:ouvert	7J5<?l
f:ouverte	@LXNFU
f:ouverture	?E8LcV
f:over	HWYTP;
f:overleaf	N9QG9a
f:overmaken	<YJNIT
f:owe	L86Y;n
f:owed	D4GCQd
f:owing	*4HIA}
f:own	4T_XNF
f:owner	I>RD?Y
f:p	L-]<BO
f:paar	QE>HFe
f:pack	IF@DVa
f:padre	5@7M<t
f:paga	TX@<NH
f:pagada	A9UI@[
f:pagado	0?hC?V
f:pagamenti	VCaF[2
f:pagamento	>iN;HF
f:pagar	YA#E?f
f:pagare	O82FSh
f:pagarle	<W3I>d
f:pagará	ABaNGI
f:pagata	6HAMBp
f:pagate	bIELWG
f:page	Y=QFKL
f:paghi	^9?H>^
f:pago	Oo<4.B
f:pagopa	o?9MG=
f:pague	aZAHDB
f:paid	PBBEBb
f:paie	gBGNM8
f:paiement	sK2<L(
f:pancak	<G?K.s
f:panel	:YMIFU
f:papel	MB]E^;
f:paper	J7X?QR
f:papier	4@BF=n
f:par	a*OQOM
f:para	GUaMHF
f:paragraph	8N>PNp
f:parc	J]9J9U
f:parcel	cFAH?M
f:parcela	H_a7CH
f:parent	@>BDZZ
f:park	)GPMKd
f:part	]2QHLK
f:parte	&e]XPD
f:parti	@AJESZ
f:particular	EC?AXZ
f:partir	]>bIN:
f:partner	DGUFaD
f:party	gKQIa.
f:parvenir	_CUET@
f:pas	Q6L<XV
f:pasa	a;L;c:
f:pasar	a<4?QQ
f:pasaremo	4WYIGN
f:paso	6E;LbO
f:pass	<DGBNf
f:passa	[@aJ==
f:passer	>PADCc
f:passport	[8ZCW?
f:passt	<S>FgA
f:passé	Q;YXO:
f:past	9aaAZ7
f:patience	:LXG;_
f:patient	(p0?NH
f:patiënt	8b>K=J
f:payable	WTVG*K
f:payer	?RS>KX
f:payez	RB<I<c
f:paying	KVBB5]
f:payment	HV>IRY
f:paypoint	m<IMI4
f:payroll	.W6IUp
f:pays	(_N_8J
f:payé	F9UH:a
f:pedir	7FMH8g
f:penalty	CA=TCg
f:pendant	RB4@0s
f:pendiente	:/8=A{
f:pengarna	-FIHEn
f:penney	3LHNNy
f:penningmeester	mIAAT0
f:pensez	:EQY:Z
f:pension	H]/IUP
f:pensioner	XK=M:a
f:people	B?RMP]
f:per	R=V^FH
f:perdita	Z=7H=R
f:period	aP^^+>
f:periode	C?LFEa
f:periodo	I_8<?^
f:permanent	P]?N<I
f:permission	cMAN9P
f:permit	HDG>X]
f:person	M8EEK[
f:personal	JGb>+I
f:personen	DJ8M_P
f:pervenire	>IBLJj
f:período	2FTZ;a
f:pete	1_AK<h
f:petersen	GM=MIg
f:petit	<F9F8q
f:photo	a0h@Z/
f:piano	R=M5SP
f:piazza	>L=E:j
f:pick	1BJa9a
f:pickup	:JLJYS
f:pide	AB?JXS
f:pierde	ROTV=D
f:pin	6DRH=e
f:piscina	a@ME;R
f:piso	V7:F_L
f:pitch	IMHN<h
f:pièc	XCJ;YO
f:più	PaK07a
f:plaat	WFRKb;
f:plac	Q<^Bp)
f:placa	:SM@ZM
f:place	>Ml1JN
f:plakken	EKeW@;
f:plan	XRXBT=
f:plann	GGCHFl
f:planung	FLFKaC
f:platz	RTY<RC
f:play	NGQK@Y
f:plaza	c;E;XI
f:plazo	T9PCOP
f:plein	WI_NL@
f:plenty	@MBN>k
f:plot	]F:TZ=
f:pls	n;7K;C
f:plus	7LeP8P
f:pm	/FBGZa
f:po	<LFN]Q
f:podrá	iGW=65
f:poi	ONgDI=
f:point	QCiGF>
f:poli	C5UX9T
f:policy	c0G;HR
f:policyholder	@I]NJL
f:polizza	QI<=P_
f:pool	k>;I7I
f:pop	8IpJ@9
f:popcorn	?IYI>V
f:porque	;ULFCX
f:port	AJWE=]
f:portal	_CPD^;
f:portare	FHAJdB
f:porte	9AAJYa
f:porti	BGLKaF
f:porto	<K7DYY
f:pos	X21@5W
f:posizione	FC?MCj
f:possibilité	@aaJJD
f:possible	QIYIa2
f:posso	cKBJDF
f:post	M5SCD[
f:poste	dRTJF;
f:posto	P=AP[Q
f:posé	bS:H_8
f:pot	7KGNLi
f:pound	GKJK<e
f:pourrez	ILaGFB
f:poursuit	JM@LNc
f:pouvez	6MN=i@
f:pp	>KHFXU
f:praktijk	AL@E<i
f:preavviso	7Ba?3X
f:precedenti	OJ>Jh8
f:precio	3a[93R
f:prefer	cHAMKI
f:prega	j99S5J
f:preghiamo	=J[KKU
f:prei	;AnET5
f:premie	PBkS%;
f:premier	ZH>VCU
f:premio	T:oK*4
f:premium	J=a@<G
f:première	ZW:Y?G
f:prend	]DAH>U
f:prepar	^MGH?W
f:prepayment	ZL<K:_
f:present	V?@EF[
f:presente	DJ4:Ln
f:presidente	<@_>W?
f:pressure	AHTL@V
f:presto	WLZA7M
f:presupuesto	A<?KYb
f:prevail	;J]MMQ
f:preventivo	?K@I9n
f:previa	BDTJ6[
f:previou	cECJCI
f:previsto	<@_GWJ
f:prezzo	4Ah])>
f:pric	4=U<Ka
f:price	O]D?[I
f:prij	.6YZKI
f:prima	F+a;<X
f:prime	H6[@aE
f:primer	P:^E@M
f:primero	=WX?VG
f:principal	V@PT7Q
f:print	+=;aZ_
f:printemp	<Dg@DG
f:pris	IIEKJd
f:prise	X88JCV
f:private	>G<DZd
f:prix	J?ca&F
f:prize	VL<Mh9
f:pro	9EHETX
f:procedimiento	_A]JC<
f:prochain	?LLe+P
f:prochaine	e@J=CQ
f:product	>F@KBk
f:profilo	FIR[9L
f:program	=CfEHC
f:promi	UJ>];W
f:promise	0B8A?t
f:proof	OGPE1^
f:proper	K<<L8j
f:propriétaire	?ICFcG
f:prorroga	B?a@?J
f:prosegue	CG<a;[
f:prossima	<OJNNY
f:prossimo	UAU87S
f:protect	EJUJ>Z
f:protection	7DPLBc
f:provider	AJ0FEr
f:provision	ZE4@2_
f:prämie	=FjF;:
f:préavi	@BoVC0
f:préférez	^M@DFI
f:prélevé	?eXIE<
f:prélevée	E?UWHV
f:prélèvement	@j7MGI
f:présence	BGDMaH
f:présent	CB@L[N
f:présente	+FDEfR
f:présenter	HKbJD@
f:prévenez	AT4Jo5
f:prêt	5o?K=6
f:prórroga	=B]@?S
f:próxima	t:;F<4
f:próximo	I(NW7a
f:public	[?]8?H
f:pued	aNVFG<
f:puede	KEUHk:
f:puesto	1I^;WH
f:pulizia	UKXY[<
f:pump	8G2H?t
f:puoi	ZY;EBK
f:purchas	>I;MJk
f:purchase	<a4H>f
f:purtroppo	ZKPI[:
f:put	@>ZRXG
f:può	kNN;T5
f:périod	?>LGId
f:période	5aT]7C
f:póliza	H3PC8a
f:pünktlich	i5@J@=
f:pünktliche	h4GID>
f:qr	p14D7>
f:qty	ZF9K=a
f:qté	SD?LFU
f:qualora	GGcK>F
f:quand	=JFEV]
f:quando	<H>AHi
f:quarter	Y;=Y1]
f:quatre	b>a?5D
f:quay	HOGN>e
f:que	JYU4WH
f:queda	<MGj+T
f:quedará	U<QAYG
f:quel	CGLF?a
f:quella	fKLWP.
f:quello	DH4DY[
f:queri	ka8N>4
f:questa	Z97Z4d
f:question	9aROh?
f:questionnaire	FNAN,w
f:quien	eFJWg&
f:quier	Bc<KMI
f:quiere	A>YI8Z
f:quiet	fGGD9N
f:quince	IHFJGa
f:quindi	?ASa7S
f:quinze	DGAB@f
f:quota	*;?KOe
f:quote	6>3FjA
f:qué	<C4<[e
f:ra	VC@J>X
f:rabi	KCKGaC
f:raccomandata	CA_X9I
f:rag	NH?IBY
f:rain	CMA^:X
f:rappel	U=OCSN
f:rappelon	[GbK[1
f:rata	dVBMP:
f:rate	I;[BKU
f:raten	MX=EES
f:rather	CaC@RV
f:re	A@3D;u
f:reach	-<UZA_
f:read	UNDQc@
f:ready	N?JRZL
f:real	=I>I.u
f:rear	FDcKHK
f:reason	NDGG1j
f:recargo	eG8:BI
f:recedere	C@aF=W
f:receipt	E8ODL^
f:receiv	B<;ESh
f:receive	@DMK<f
f:recepción	P=?a_F
f:recesso	BZEG?W
f:recevoir	E@>JEk
f:rechnung	1OB6eT
f:rechnungsbetrag	EF7NGc
f:rechtzeitig	Y9_J>>
f:recibido	06V?8m
f:recibo	nQV8B4
f:recital	@MEMCh
f:recommandée	EFZD:Q
f:recommend	<KCMJj
f:reconduction	-fP9;O
f:reconduit	?=LX=Z
f:reconduite	BJ[[8P
f:reconexión	aLHFCI
f:record	Q;LTaJ
f:recordamo	?b_NG6
f:recouvrement	e[JB@9
f:recuerde	^WEJ>E
f:red	;LY^@I
f:redevance	5>FQ<e
f:reducción	>IHNKg
f:reed	7KELKj
f:ref	S:2C4c
f:reference	q8MG3:
f:referencia	QB:I9d
f:referr	hGDLI@
f:refresher	FKkLA7
f:refund	C@UaMM
f:register	2E?F2~
f:registration	VFaFN7
f:regolare	a8<@@P
f:regular	7^[KJK
f:rehearsal	[GAJ,b
f:reken	Rc?94O
f:rekenen	KB;RbD
f:rekent	B;gB1A
f:releas	:GTE=Y
f:release	ZM;MDN
f:relevé	=]<JKW
f:remain	R>1baA
f:remboursement	MVSL?P
f:remboursé	0?KR?k
f:remettre	cJCLh1
f:reminder	9IVI?f
f:remit	S[=MIK
f:remplacement	FJBL<l
f:rendez	VD^Bg%
f:renew	?@YK[H
f:renewal	;aTPJD
f:renouveler	EDgLD@
f:renouvelle	<WDETX
f:renouvellement	8<;Z<h
f:renouvelé	?KLXZI
f:renovación	4RKI?a
f:renseignement	/8FMMr
f:rent	BAbPIK
f:renta	6@O[<c
f:rental	AL8L]Y
f:rente	8>jI<?
f:renueva	9aa>?9
f:renvoyez	GIhMF=
f:reopen	<NJLOe
f:repa	HNFOLc
f:repair	EC=J7k
f:repart	:ZaYV3
f:reparti	6ZKf=7
f:repartira	ENTI_<
f:repay	<LDMHf
f:repayment	AKVL^=
f:replac	Ba_DK=
f:replacement	4GQI2l
f:reply	B_J[7a
f:reprend	YI?H@b
f:request	;RBBWe
f:requir	5MYD_V
f:reserve	ALKOJf
f:resident	?GEER_
f:residuo	=VYLIN
f:responsabile	KKEM;j
f:rest	a#GA[H
f:resta	MP>W8a
f:restano	BEHNHd
f:restant	9DCR]Y
f:reste	1NTOCb
f:rester	=WK^=I
f:resto	m?]JB0
f:restzahlung	ALNNOa
f:result	<F7DbU
f:retail	9M:H@m
f:retard	a8DKDM
f:retenu	>SEKEV
f:retira	BJ]V]1
f:retirement	EJFNLc
f:retour	(4,I8~
f:retro	^??GBN
f:return	BS3BPg
f:revenu	<FEKBj
f:reverse	aF[K=?
f:review	r0^C/2
f:reçu	KE5H<_
f:rice	=IFK5n
f:ricevuta	_=]D*D
f:ricevuto	E??K@a
f:richiesta	BB?IPc
f:ridotto	FH>K8n
f:riduzione	CM;JeA
f:rien	8QfI<Q
f:right	a7BCKQ
f:rijdt	IHcLI?
f:rimborso	?H:LCl
f:ring	NXP>NM
f:rinnova	2=hD>S
f:rinnovo	IId3,I
f:riparte	EFU@?W
f:risico	>VKHB]
f:risposta	@EBB[W
f:risulta	>JFNEi
f:rita	NDBF9]
f:road	KBPF<Z
f:rogamo	a3ENd<
f:roll	;Yg[.:
f:roma	076CbJ
f:ron	=IDL=g
f:rond	1WZHaI
f:roof	RD4HN]
f:room	P:RDXH
f:rope	FN=MHj
f:rosa	AI;]Ac
f:rosenmontag	RLGZ:S
f:rota	BJ4DPk
f:round	TBaQ&E
f:route	4A_Q=V
f:router	1<cKGY
f:row	:H@FST
f:rue	?K7a=a
f:rule	::[Z@]
f:run	V:RFIR
f:rund	3CXN2a
f:règlement	HlIC7@
f:réception	a>8AC_
f:réf	HCXF>T
f:régler	Y86F@]
f:réglé	Y)jFC;
f:réglée	2B[KFY
f:réponse	N@BSWL
f:résiliation	E9T6A_
f:résilier	K=XEGM
f:résilié	bFNC;@
f:résultat	@?6DTe
f:rückseite	aPTIG<
f:s	P5PKLV
f:s'arrête	ADYN[:
f:sa	WZ9AX@
f:sabato	5B1aaH
f:safe	7_NG9a
f:safety	WKbM:C
f:sagen	=GTU_;
f:said	a?R=AJ
f:saison	4Ea^2N
f:sala	?JWQ]B
f:salaire	]L@MHU
f:salario	CNHMIa
f:salary	;HSLaO
f:saldare	CGKOKb
f:saldata	7:4MKm
f:saldo	LE>AGb
f:sale	=F[4Cg
f:salle	Z>3D_F
f:saludo	YQ&,P^
f:saluto	:=:]MW
f:salvo	49W<LW
f:samedi	@GDLaH
f:samen	/5:CWi
f:samstag	ZZ0ZNE
f:samuel	KK?MaR
f:san	:G4J5u
f:sanitaria	A?]Ej2
f:sans	X@XTh.
f:sarà	=a[RNB
f:sat	"=E]Nc
f:saturday	3UU[1P
f:sauf	77b@6S
f:save	J<QJ<a
f:saving	5DFJ[]
f:say	%Sb_=I
f:says	X<VF9M
f:scade	D92JgM
f:scadenza	LG=?3f
f:scaduta	HMHNGa
f:scan	SMCKaL
f:schade	RFZ?=K
f:schalter	<DTF9b
f:schedul	>AELFj
f:schedule	HMYT@Q
f:schlüssel	BHmG^.
f:schon	[Z/]V6
f:school	_9]<T>
f:schreiben	dFDO=H
f:schriftelijk	HC0D=r
f:schrijven	Gad:6<
f:schätzen	9M:Al>
f:sconto	_8?J2T
f:scritto	kDEJ>=
f:scuola	_EQH3J
f:scusiamo	9GQK;j
f:sdd	8bQJIL
f:se	YZaA>D
f:sea	C?IJZP
f:season	.HZRSO
f:seat	Y@aZT:
f:sech	7AYUMN
f:second	k1=DVH
f:seconda	PA?HA[
f:secret	=?[KD]
f:section	hG?FJF
f:security	%YoA16
f:sede	?DNH6h
f:see	3MUIKa
f:seed	;[ULCQ
f:seen	8H@HnD
f:segreteria	B@hBKT
f:seguir	a^Q76<
f:segundo	>>[A5a
f:seguro	?_I@=W
f:según	7B8EZe
f:sehr	>F:J@t
f:sei	CPV<_D
f:sein	aWa7Y1
f:seis	.RUV]C
f:seit	8@=>;u
f:seizoen	ZCM@AY
f:selbst	FP>YaK
f:semaine	=L5eQ?
f:semana	7<K@Ma
f:semestre	8EKHi@
f:sempre	<=PC[N
f:send	S[A<HW
f:senden	]L]MA?
f:senior	VFZG6T
f:sent	aVEY+Q
f:senza	QReBZ2
f:sepa	?{.B67
f:separate	BHUL?[
f:separately	8a]LGA
f:sept	:L?BaU
f:september	bGSMDH
f:ser	7:dYZD
f:sera	fIDHQH
f:seront	_YH76M
f:serv	LJdHCD
f:serve	0ZE=bM
f:service	]YJH9M
f:servicio	UK@a:L
f:servizio	9QcI_6
f:servono	e5_:AQ
f:será	X>QCX>
f:set	T.NGGa
f:settimane	:ALHWX
f:settl	VB-H;_
f:settle	QGQJ9W
f:settlement	XB=JAS
f:seul	b8]B:@
f:seule	PI=]AS
f:señor	2A(J<~
f:señora	VDGX2b
f:sgd	FJ@NEe
f:shall	S@a_U5
f:shar	0<=H8{
f:share	WD3H@Z
f:she	:GUHdK
f:shed	BGeH;O
f:sheet	[GBJ@Z
f:shop	^4aB8D
f:shopp	:AaHD_
f:short	DE;COa
f:shot	NEaKAB
f:should	0<UC>h
f:shout	FFCKaQ
f:show	K5]@,Y
f:shut	LZSF1R
f:si	>W]ZAC
f:sich	IH[D?Q
f:sichtbar	FKdBJB
f:side	=RRJaD
f:sie	VQN?BP
f:siempre	"7_8OW
f:sig	N>3F3h
f:sight	JN?NXM
f:sign	6@U@gM
f:signature	??H<hI
f:signor	=B/H3x
f:signora	<B9JAn
f:signé	RE_I?E
f:sigue	,:F30v
f:siguiente	PKaY,@
f:sim	Z?NJDS
f:simon	VAXN@T
f:sin	[9ZOHH
f:since	IRR@LR
f:sincerely	5aBQXK
f:sind	>4ISLb
f:singapore	6DHJbB
f:single	6Ef=BR
f:siniestro	CFaGDF
f:sinon	a>FX3R
f:sir	BHQI@Z
f:sister	9I[IUP
f:site	Z=KHWL
f:sitt	XcFNC:
f:six	4N[WOJ
f:size	=H[YBM
f:skip	k;<I;A
f:sleev	AO=LWP
f:sleutel	ZFPJg4
f:slip	iEM[*B
f:slot	=F>I[X
f:small	CK>N8m
f:sms	UB7Z1f
f:smt	DN>ONg
f:snow	;>:LVd
f:so	ILS@B[
f:social	UA8E]O
f:sociale	>BSE1g
f:society	7FaGVM
f:socio	T6KP6a
f:sofern	CGdB[,
f:soin	^DO:ZC
f:soit	YHAF;a
f:sola	>T.;6o
f:sold	?KaK[B
f:solde	574HVw
f:solicitor	dMRJK:
f:solidarity	;G<FVa
f:solito	<GRJC]
f:sollecito	>FCNHo
f:sollten	>IBHdH
f:solo	>UXMQI
f:some	QAaJIG
f:somebody	P@UP[?
f:someone	=WT=WL
f:someth	/Aa?@[
f:somewhere	4f;KDN
f:somm	OaUM;>
f:somma	?E?KAl
f:sommer	BI_H>I
f:son	66aAYM
f:sonntag	@K<K?k
f:sono	k1L^%;
f:sonst	?<S^[@
f:sont	ZNQ[9F
f:soon	?AbO6X
f:sooner	VZQJ9I
f:sorgen	VW_I@C
f:sorry	5JPS?i
f:sort	i=PA)D
f:sostituzione	9EJH]Q
f:souhaitez	ADDDQa
f:soup	?HAL7o
f:sous	YWe?6:
f:spare	CI6MbY
f:special	DM=M=i
f:spend	7IKKQd
f:spesa	GL:OJi
f:spese	1;-GWj
f:spielzeit	EG@IdF
f:sport	@JNFQ]
f:spring	WD-GZL
f:später	?IMa8V
f:spätesten	/>ECU]
f:sq	ZK?NEZ
f:sr	S<GA7a
f:sra	-MMF5i
f:st	p6@D1O
f:staat	VZ+4VL
f:staff	9JLJ=i
f:stage	@KBNdD
f:stair	DK<L3q
f:stall	LW8Dp-
f:stamp	bFa@0=
f:stand	DbA@OQ
f:standard	EIlI>>
f:start	C9LWOZ
f:stata	5HCJ[a
f:state	7FYD]O
f:statement	>]BKFa
f:station	JIYK8U
f:stato	hD:DW@
f:statt	BJ?@5i
f:statu	&57F6~
f:stay	"BaG3f
f:std	=K>NIk
f:steed	INeGI@
f:steht	a?R?g/
f:steigt	DDQ;[P
f:stellen	J>WA^G
f:stempel	RFfH=<
f:steuer	DM9LGf
f:stick	aAAE^4
f:sticker	PXIE@W
f:still	X9l<C<
f:stilzwijgend	:UXABK
f:stitch	iJFK9=
f:stop	TbTR(B
f:stopp	CH6GCp
f:stoppen	U^HDQ@
f:stopt	RC]D=N
f:stor	7DHHCm
f:storage	KMCNFa
f:store	;Y5H[_
f:storniert	=CaI2X
f:stort	aFHMIF
f:strand	:I@L_O
f:street	8E0D=w
f:strip	RLGN?X
f:strom	[DcH2=
f:strookje	9KDMNW
f:stroom	^?2<6k
f:struggl	dMFMJE
f:studio	Ca3F:c
f:sturen	:@aGEW
f:su	7dM>VL
f:sua	Cd17KY
f:subs	LNJM>b
f:subscription	m=*dF8
f:succede	?DeE?E
f:sufficient	ah8KF-
f:suit	J>SGUR
f:suite	OHQA?V
f:suivant	M>YW:M
f:suivante	?X_W>=
f:sul	GpE4,=
f:sulla	>GKQ6a
f:sum	o>aG</
f:summe	8<;GEx
f:summer	]BYQ4F
f:summon	TO:N>^
f:sun	5B5CS^
f:sunday	[_HB[8
f:suo	.U'O)~
f:supplier	KBMIBa
f:supply	[K;G=]
f:support	HI@aCG
f:sur	"dNITW
f:sure	SW@Ma;
f:surgery	:FZKQP
f:survey	JKCOAc
f:sus	QA[O8M
f:suspend	a]BNE>
f:suspendue	eIFFIB
f:suya	AL;a=V
f:swap	1<GH6w
f:swimm	LMAH>g
f:switch	8aY]5@
f:sábado	=I6W;i
f:sé	^K?L?Q
f:séance	_D?K?S
f:sì	;OhF6K
f:sí	2BXA:X
f:t	HPHI0c
f:t'embrasse	LMENGb
f:table	2G9B_V
f:tablet	BKBNaC
f:tacite	5^:?@c
f:tacitement	F?MCCa
f:tacito	7FTBAV
f:tag	4:U6kB
f:tage	2QPGJb
f:tagen	E[5>O]
f:tags	8_GLd7
f:taille	ZH:MBV
f:take	UE^aH:
f:taken	R?CVH[
f:taking	7L[Z[;
f:tale	YI_A>3
f:talk	9FW?/[
f:taller	[E[V2F
f:también	>V?@^M
f:tan	D[;MGU
f:tank	NHTJ6Y
f:tanker	=J:K<k
f:tap	TG5GC_
f:taquilla	CL]>GQ
f:tard	L;CNR]
f:tardar	6g4D>L
f:tarde	P;UTXC
f:tardi	FZ9HaG
f:tarief	8JaD;S
f:tarif	6=aPFN
f:tarifa	?@3L@g
f:tariff	JKnMa+
f:tarjeta	?YHLPW
f:tasa	:Cd^D4
f:tassa	FG?M=j
f:tasso	:H:a2i
f:taux	Ne:HA@
f:tax	H6K;U_
f:taxe	MAKUd5
f:taxpayer	FMJKJa
f:te	;]Ga.Z
f:tea	_B=AQN
f:teacher	IH4IaM
f:team	T:36Fk
f:tear	*HAI>z
f:tegen	P?A:aV
f:teil	d;6F8G
f:teilbetrag	^9;G?H
f:telefon	IH=AcG
f:telefoon	FNFM0a
f:telephone	NFME5]
f:telken	9YHA7^
f:tell	']UFDY
f:teléfono	OCfXC4
f:temp	;WUKAQ
f:tempo	N>;FXW
f:temporada	;G6dVE
f:ten	aRN7IJ
f:tenancy	;K;VUa
f:tenant	@CNH8a
f:tenemo	@H]]Q5
f:tener	W[>Kj-
f:tenga	MNaB?M
f:ter	,fDDUN
f:term	@Y4JVd
f:terme	=>UD6X
f:termijn	TS3X:Y
f:termijnbedrag	>KBMHh
f:termin	Y;CASQ
f:termina	HOR=j:
f:terminal	LJ=MBi
f:termine	Ra]:M8
f:terminen	[[@HB6
f:terug	AYM0l8
f:tessera	@BZBj4
f:test	SHeEZ6
f:tevoren	FURD<S
f:tevreden	=I<DcN
f:text	385FYo
f:th	^FHU>T
f:thank	V9;IUR
f:that	LBk_N1
f:that's	[EF:IT
f:their	SZUCY<
f:them	RPqT@.
f:then	lFra6"
f:there	;K?IVb
f:there'll	AJ>MEj
f:there's	AJbPNE
f:thereafter	nFT@<+
f:therefore	?J7IAt
f:these	6eR=OU
f:they	VLLe"L
f:they'll	RN]H=F
f:they're	IIS?WH
f:thing	<Z4XXT
f:think	E4JBfK
f:this	;EKPFe
f:those	a[MF-D
f:three	Z9?@:c
f:thru	aLDNGI
f:thu	AG9Ij>
f:thui	:@LHe@
f:thursday	VCYC>Q
f:ti	0LMU"g
f:ticket	/;Q9^T
f:tien	dWY<;=
f:tiendra	aFAK8N
f:tiene	?gF:XC
f:tienen	4a>Wi3
f:tijd	U4O>D[
f:till	KQHM"d
f:time	DN@Rp@
f:timetable	JOCNIb
f:tin	eLaI99
f:tip	P93c5Z
f:title	aI<MDO
f:titre	Q<2;9h
f:titulaire	>FeJ=R
f:titular	<>:C=q
f:toch	3XJ94_
f:today	1XMBNX
f:todo	R?)QSZ
f:together	^Z1G9T
f:toi	>HHKGc
f:told	AFIIEa
f:toll	BN<MAo
f:tom	5?_I5U
f:ton	G?WD<Z
f:too	lW[])/
f:tool	>KaIGM
f:top	VQ?F=d
f:torna	:FbX6B
f:torneo	@KDL9l
f:tot	=Z?aCW
f:totaal	"62Ebc
f:totale	T"@=;^
f:touch	BJ;MCi
f:toujour	EJVL@[
f:tour	>HQIi9
f:tous	@H8C6q
f:tout	/BgOCN
f:toute	a@U@6T
f:towel	XL9KB]
f:town	XFSJ7W
f:traer	a=9Jo0
f:traiga	TBFIbE
f:train	J=d@<K
f:transfer	[(.?#a
f:transferable	JLgNJ<
f:transferencia	y71BA9
f:transport	:DaJ8H
f:travaux	ZF7G;[
f:travel	2DfGGH
f:tre	S>=BW_
f:treasurer	HG3EdH
f:treat	dG4C+b
f:treatment	IOaNNA
f:tree	;F@J1y
f:treppenhau	?J=KEh
f:tres	aN"5QW
f:trial	IN;LXS
f:trimestre	M7Q6NW
f:trimestriel	a>?NNL
f:trip	[HbI9@
f:troi	[7T;YC
f:trop	FL<ZBa
f:truck	OKBK;a
f:try	RM+@@h
f:très	7TTW5[
f:trésor	hC?HD=
f:trésorier	7B>JCo
f:trésorière	XJ@JB^
f:ttc	g5J<BJ
f:tu	>=YA6c
f:tua	BBEDMb
f:tues	KOHOHa
f:tuesday	U<.F7h
f:tuition	9LJOKi
f:tun	Ga??A^
f:tunde	gKFJZ3
f:tuo	<FKYGU
f:turno	8E2a1c
f:tussen	TATA1_
f:tutte	BJ@MUX
f:tutti	-E:aTZ
f:tutto	/[U@PO
f:tv	OJ>J3l
f:twee	IPV?_D
f:tweede	c5?M>I
f:twelve	7G]Fa9
f:twice	.HAK_i
f:two	,AcAXP
f:type	DGgLI>
f:tyre	7IHK?e
f:técnico	:K_[V?
f:título	8CCKbC
f:uhr	JLS:dA
f:uit	9R[Q"Z
f:uiterlijk	5OZC0c
f:ultimo	HB2@>r
f:un	DS[RX=
f:unas	HFBLaO
f:unbefristet	ED^;AO
f:unbestimmte	>NKb>H
f:und	L=KJ:d
f:under	TPEB,b
f:une	P@d=VA
f:unhappy	Y>CFCY
f:unica	KG]@_=
f:unique	:MYAZH
f:unit	@>]TCO
f:unles	=>mJN;
f:uno	YUSEX<
f:unpaid	sTAG;1
f:uns	]"H->a
f:unser	l5)3VM
f:unsere	YG3XSF
f:unserem	mBDJD4
f:unten	aAGLES
f:unter	SE>I<f
f:unterricht	UGG[.V
f:unterschrieben	aG:KF]
f:unverändert	XD7E<U
f:updat	3_ZMJR
f:update	eCPIA;
f:upload	LKSNa7
f:ups	<J?LbH
f:upto	QM@ON_
f:uren	;FKIW[
f:us	3a_ILJ
f:usa	BGiJU6
f:usd	@EMLYP
f:use	d[1@QJ
f:used	0;<S8y
f:ust	7:RB;h
f:usted	IaF5WJ
f:usual	UETJ=S
f:uur	J,<5kE
f:uw	eLCE=N
f:v	P6WB^C
f:va	@dYIT=
f:vacacion	>_6D7Y
f:vacanc	BV@M@^
f:vaccination	AHZLn1
f:vacuna	[JEM:^
f:valable	DFNJAg
f:vale	;9VNcF
f:valid	R=@?Eb
f:validità	>ICIaS
f:valido	5A2BTk
f:valley	@H>LFg
f:valor	A:ZG:W
f:valt	G<EBX]
f:valu	aOEL;V
f:value	[AZE7C
f:valuta	DIHNJd
f:valve	ME4F<a
f:vamo	D@VJDT
f:van	9KPGFa
f:vanaf	7KKd;Y
f:vanno	Z>aHEB
f:vans	CN<[<a
f:vanwege	J[>T?Q
f:vanzelf	N6b;<P
f:variable	@JlJB<
f:vas	>ZaG?G
f:vast	5V_XW2
f:vaste	VBUX8I
f:vat	:>2ICy
f:vecchio	BK:DXZ
f:vece	B=GG@e
f:veel	6@3XZ[
f:vehicl	>NaNHH
f:vehicle	4[kA;;
f:vehículo	SOaB;H
f:ven	CH=M>k
f:vence	D@XK:W
f:vencimiento	b?OD/J
f:vendredi	;J@HdB
f:venerdì	:CTVTN
f:venez	EHFKaI
f:venir	PF;G]K
f:ventanilla	^QOLH<
f:verbale	TYBI?N
f:verband	ACaE?C
f:verbrauch	;I7Q?t
f:verbruik	8A9J>t
f:verbruikt	JL<JGg
f:verde	SA9@_J
f:verder	OZRD:L
f:verfällt	==JNOg
f:vergunn	BGhKI=
f:verleng	><J?;a
f:verlengd	KMa<RH
f:verlengen	9Am?S8
f:verlof	<GaNGD
f:verloopt	BGCN?j
f:verlängern	@CfD]+
f:verlängert	@JUQ4V
f:verlängerung	4>Q_4U
f:vermeld	k<IKJ6
f:vero	NY]@:E
f:vers	[MXD=C
f:versamento	mb<B7-
f:versare	5CAL?q
f:versato	WK4?^K
f:verschuldigd	?C@LIk
f:versement	a01T>J
f:verser	JB7E8i
f:version	TB@F?c
f:verstreicht	jJCGG7
f:versé	18bR;Q
f:vertrag	R?PU1S
f:vertragsende	@T9E:i
f:vervaldag	8=WLBi
f:vervaldatum	HJGMEc
f:vervallen	4BYF?b
f:vervalt	3>VD:g
f:verwacht	@F@H^L
f:verwachten	AMMOMb
f:verwarnungsgeld	INJOFc
f:very	;EcUEP
f:verzeker	O?8[^H
f:verzekeraar	@DYIFX
f:verzekerd	]L@T=R
f:veuillez	L<TIOS
f:veux	@D7F?o
f:vez	XDmKF(
f:vi	9H5A<r
f:via	^I??YC
f:viel	4C5D:t
f:vielen	D:CFFj
f:viene	;J5Y<j
f:vier	8Fb;:O
f:vigencia	DIIMDc
f:vigente	]U2YJF
f:vindt	CKAKAe
f:virement	n:<?MB
f:visa	PKaN/C
f:visible	@IZNES
f:visit	:9XDRY
f:visita	>MP<9g
f:visitor	9DXLBO
f:vite	=UW>8[
f:voce	QGWK?T
f:void	;UaG;[
f:voir	AKTZ=R
f:voldaan	"UhEbQ
f:voldoen	39IMLv
f:volgt	[IYLX?
f:volta	aQ7G6U
f:vom	8X,YP[
f:von	?bAGQT
f:vooraf	^@ZKAC
f:voortgezet	KLfKJ<
f:voorwaarden	AE?Y<c
f:vor	SQ[:HD
f:voraussichtlich	=NEM9l
f:vorauszahlungen	CY>KEa
f:vorher	Q<hM[5
f:vormerken	TH^D9D
f:vorstand	XJL>MP
f:vos	EVPH:V
f:vote	aHFM_7
f:votre	4gJ1ZS
f:voucher	lATKF6
f:voulez	F7aEAO
f:vous	ATfJV:
f:vragen	[J=J<Q
f:vriendelijke	@aBU:Y
f:vrijdag	CL8Y9a
f:vto	[C5IFS
f:vue	BSHK@V
f:vuelta	<E>^?a
f:vuole	:f_Ba&
f:véhicule	1e5Ba<
f:vóór	@J;4Tb
f:w	PGS@2a
f:waarde	JH:C[Y
f:wage	]H;C<T
f:wait	U:aD+O
f:walk	6AUD^K
f:wall	^B8HCP
f:want	?Ua;6W
f:warden	GMiMK7
f:warm	WI/aj1
f:warrant	fL;KEB
f:was	"NKA9~
f:wash	=ICK9o
f:wasser	AHbId3
f:water	GD:IFn
f:way	NSXG6R
f:ways	IHMNHa
f:we'd	7?U>Ob
f:we'll	LFCZ<b
f:we're	QS??BY
f:we've	G=4AdY
f:wear	XE>CRO
f:web	XWTXC>
f:website	n9V9C;
f:wed	AD:L9s
f:wednesday	?MFNOa
f:week	:?VLNZ
f:weekday	Ta?M?L
f:weekend	R>W>4Y
f:weekly	EL<McD
f:weg	BLl31G
f:wegen	>DN]5_
f:weil	>EUDaG
f:weiter	/1ce>9
f:weitere	fB*S7_
f:weiteren	fQA?G:
f:weken	b?cA6B
f:wel	T>=QFZ
f:welcome	<VSE3d
f:weld	RMFO=W
f:well	B2CCRi
f:wenn	M>UFPQ
f:went	3J<[Aq
f:wer	g6DJj0
f:werden	Ja?6EY
f:were	BB?EU_
f:werkdagen	aF_E9=
f:werkstatt	gD[D?0
f:wet	WJSF<Q
f:weten	8PY9QM
f:wettelijke	GMENMa
f:what's	[a=C>K
f:whatever	LEl>7B
f:whatsapp	a>SG?C
f:when	W7BEVS
f:whenever	<M=BCl
f:where	/?HX6d
f:whether	LHUKb=
f:which	:OhTIB
f:while	G@e@CH
f:whitby	DMFOHe
f:white	6KBBfH
f:who	a>LW(S
f:whole	UE@dJG
f:whom	@G;MDj
f:whose	JG@J_L
f:why	6[SG:O
f:widerspruch	hA;?>C
f:wie	-UCW^Q
f:wieder	C9cOPC
f:wij	DaCH=Z
f:wil	a8a@6@
f:will	aFP@HO
f:willen	=?:HDn
f:wilt	=3TRQS
f:window	2><F4x
f:windscreen	EJcLG@
f:winter	UGIS7W
f:wir	SMaNY4
f:wird	-[G?[Y
f:wish	P<MXWI
f:withdraw	a;OGEI
f:withdrawal	@LN[]B
f:withdrawn	;MJNMh
f:within	A=XNDa
f:without	YKf6a1
f:wo	GJ<H_H
f:wochen	95WODZ
f:wollen	QCVJ=S
f:won't	?G[2BX
f:worden	8:a?ZM
f:work	)PQJWb
f:world	JL7MBl
f:worldwide	=LXMEO
f:worth	?IXI8X
f:would	ULc>U<
f:writ	1[TDLS
f:write	_C<CQP
f:written	6GNHZ[
f:wrong	CFCF6g
f:wunsch	9IIF9c
f:wurde	R@T;2V
f:x	N>6DPa
f:xxx	]F@JZB
f:xxxx	[7BICP
f:y	SD@PTQ
f:ya	dQ6]8G
f:yard	aE8WTC
f:year	4LI_D_
f:year's	Z4e@<D
f:yearly	GLAMGf
f:yes	L9T?aG
f:yet	7JLJBf
f:yo	=ADFaL
f:you	>IRFKe
f:you'd	)TgMa?
f:you'll	)5iT[E
f:you're	aAHb5K
f:you've	3:RT0c
f:your	@KKN_R
f:yourself	R:?KWV
f:zaal	@E4[ZI
f:zahlbar	X=WG9Q
f:zahlen	SK@=LV
f:zahlschein	b6>G?S
f:zahlt	ZL??e:
f:zahlung	U6QA0V
f:zahlungsart	FaGMC9
f:ze	DAZ>LN
f:zeg	@BNCC_
f:zeggen	FDdKKC
f:zegt	Da?KBW
f:zeit	-FIaaP
f:zelf	P^G;JH
f:zes	a>@Y,X
f:zet	^B6?YI
f:zetten	ZGH]9C
f:zich	GEbLGK
f:ziehen	MgQAC1
f:ziekenfond	8C8J9t
f:zijn	4KOUdB
f:zin	DfWLC9
f:zinsen	4?ha;C
f:zit	P?Db[5
f:zo	EE[<9^
f:zoal	M<9OCe
f:zoekt	OJLM7h
f:zolang	EDHNFd
f:zondag	TGbH]7
f:zonder	W@^MY7
f:zone	5BiIQ=
f:zorgt	cRVKM,
f:zugang	CG>KWQ
f:zum	LLOZ[@
f:zur	8PCGW]
f:zurück	aA.H8_
f:zusätzlich	>MA^BX
f:zutritt	9aDIH]
f:zwei	0=QBVZ
f:zweite	IHNI>_
f:zwischen	A[FI>Y
f:zwolle	7DJG?c
f:zł	^<@B5G
f:{x}	IICGKp
f:¤	RKOFCb
f:ª	LOVE;P
f:º	T[5?%U
f:ändert	VC6YZ>
f:ça	9SKa*T
f:échéance	3VEIOa
f:électricité	MLDONb
f:étant	lGSH?6
f:été	I=PBMW
f:één	XMVA:L
f:êtes	8NWa>F
f:última	K?8AXW
f:último	_2aE>C
f:über	BT3SFh
f:übertragbar	=@i<A=
f:überweisen	ZU8@PG
f:überweisung	~"<A5.
f:überwiesen	[K9HDY
f:übrigen	KYQ^b/
ff:! !	PC_;a:
ff:# !	4BTD<i
ff:# #	kV3AFL
ff:# %	^NY=6I
ff:# .	PQO@LS
ff:# :	FI2@t?
ff:# ;	aMLOIB
ff:# a	A;FWKd
ff:# abgebucht	;fHMI;
ff:# account	JC?FEc
ff:# af	>_WD<C
ff:# al	P=_JNE
ff:# am	^@"Zi=
ff:# an	gC<EIM
ff:# and	HQ=BgI
ff:# anni	U?5NaW
ff:# ans	bVEFV;
ff:# appli	aLBMCJ
ff:# auto	GF6LbD
ff:# años	3=O=Qa
ff:# b	U>XI@Q
ff:# bar	:EUMj4
ff:# betaald	>LSNZM
ff:# bis	AOdYK;
ff:# by	O@ELMa
ff:# c	P8^D3L
ff:# cash	EK9NcD
ff:# cent	FAgH>>
ff:# charg	GHbMIA
ff:# clos	cH<KBM
ff:# cm	AGDI8n
ff:# come	BH4h:M
ff:# con	VI:KCW
ff:# d	aL@JAN
ff:# dagen	2UY?AR
ff:# day	@KAM;l
ff:# days	(Rf^3R
ff:# de	O[ab77
ff:# del	XOAF<[
ff:# deposit	0G3LU]
ff:# di	;G?KaO
ff:# du	A[7_>T
ff:# due	gIaL>8
ff:# días	1*^PaI
ff:# e	Y-I:MT
ff:# each	b@EN9I
ff:# en	[AG?4U
ff:# entro	cEIMBJ
ff:# er	HUaJ=H
ff:# eur	S4K<>a
ff:# euro	U=NSHP
ff:# f	ZF;I[E
ff:# fee	dHSJA=
ff:# first	DH?MS^
ff:# for	D8OZ_@
ff:# from	EE<J?m
ff:# ft	BMKODg
ff:# g	?CMKE[
ff:# gb	:Un>:D
ff:# giorni	MZ]U;A
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IYd
ff:# heur	aB<IXF
ff:# hora	5[<E+b
ff:# hour	a>SHa9
ff:# hrs	8H;KAu
ff:# if	AK1J>q
ff:# il	;KA[;_
ff:# in	&>U]&a
ff:# instead	ENj?D9
ff:# is	k6OEa:
ff:# jaar	B>.9Nv
ff:# jahr	IKAaEI
ff:# jahre	LIFG8g
ff:# jour	.UMRUT
ff:# k	@H7L@s
ff:# katja	BJINk6
ff:# kg	-9dBLL
ff:# kl	JJDMGa
ff:# km	/9MAh@
ff:# kr	n1(<);
ff:# ksh	eG?MJ?
ff:# kwh	FV"I9}
ff:# kč	_;;>0I
ff:# l	SBEI7Y
ff:# le	:COI?f
ff:# left	7I9CBr
ff:# m	M<_C"[
ff:# maanden	;>VA7T
ff:# mese	T2YQ'F
ff:# mesi	=4Bb)g
ff:# meter	JKFNGc
ff:# mg	HJBLCg
ff:# mile	8DQKKV
ff:# minut	:G<LYU
ff:# mois	06DY9c
ff:# monate	3MJW6a
ff:# month	-aK7O]
ff:# more	f>fLD3
ff:# must	eJ?Z:D
ff:# nd	OY?J;R
ff:# night	@D5AXa
ff:# no	=<UG>W
ff:# noch	FJ@L=o
ff:# nr	EK<LWT
ff:# of	e@HG9K
ff:# oltre	aJ<IRH
ff:# on	fFKTS>
ff:# op	U7LNMS
ff:# open	[K;MaB
ff:# or	6>IH2k
ff:# ore	FD[@GP
ff:# over	:JAIHm
ff:# p	A9[BLM
ff:# paar	GIGNHa
ff:# paid	1HfKTF
ff:# parte	?Z>MCX
ff:# payment	aDAJLJ
ff:# people	LOMOBa
ff:# per	D?gT0D
ff:# plus	9JgBBH
ff:# pm	/FBG[[
ff:# r	5CUJ?a
ff:# rate	?KFNKh
ff:# receiv	=IEK^V
ff:# ref	eH?IH@
ff:# rue	INHLHa
ff:# se	^E;MII
ff:# si	?UAZXE
ff:# so	VJZK:F
ff:# st	h8KJGF
ff:# std	=K>NIk
ff:# steht	FLFKaC
ff:# t	?E:KAp
ff:# tage	3RJG4l
ff:# tagen	E[6>Oa
ff:# tax	EMBOBi
ff:# te	7a:KFa
ff:# th	^FHU>T
ff:# the	TKeKZ/
ff:# to	ZTM=BO
ff:# tot	_U<D0Q
ff:# total	=I@L>u
ff:# u	2ASB[M
ff:# uhr	LMU;f=
ff:# uur	K+?7lC
ff:# van	@D8Z:g
ff:# visit	<G^MJK
ff:# vom	HJGAIg
ff:# von	>_EK@V
ff:# week	8IXKUQ
ff:# weken	^O]NN:
ff:# when	aJLOa:
ff:# which	6aFa7S
ff:# will	.XLILU
ff:# with	6^PK7a
ff:# wochen	ELpC@2
ff:# work	:COGW]
ff:# x	I@GGFa
ff:# xx	_HLMI?
ff:# xxx	<KGOIl
ff:# xxxx	]7CICN
ff:# y	2<^ZBM
ff:# year	?MS=QU
ff:# zahlbar	SI=MBd
ff:# zł	^<@B5G
ff:# {x}	le_DY"
ff:# ¤	XTKD<X
ff:# ª	NQTG>N
ff:# º	Sa<B,N
ff:# à	:I>GSa
ff:% #	-KN?3g
ff:% .	DLf>;L
ff:% :	=C>NKj
ff:% and	XKbMI9
ff:% by	dMLON=
ff:% fino	FIEK=i
ff:% gros	=L>aAO
ff:% of	eEVL@;
ff:% off	q=CJ6:
ff:% p	X?6IDT
ff:% per	bJCHJE
ff:% since	EOJOOa
ff:% ¤	9I5MLv
ff:% à	bH2MJX
ff:. #	O;VH:Y
ff:. accru	UB?KKT
ff:. bis	ENGM@f
ff:. de	@E6HAq
ff:. gracia	b@>FAM
ff:. if	<BNJFY
ff:. la	aF>UJ@
ff:. m	DL=N=k
ff:. no	7E9I<q
ff:. og	IIGMFb
ff:. please	EOEPNc
ff:. rate	~9ANK&
ff:. the	9KWKC]
ff:. van	@L?MGk
ff:. you	IN@NLf
ff:. {x}	MTNV(S
ff:. ¤	IBa[,J
ff:: #	COUGbD
ff:: .	KMbM;G
ff:: a	PF=G]V
ff:: dal	AA?L=l
ff:: de	X>%])_
ff:: die	>X8FaS
ff:: dr	CH;M=o
ff:: el	Hb@U2O
ff:: euro	d=AIIB
ff:: hasta	::@^:a
ff:: il	_Y:A;=
ff:: ja	BFSK>P
ff:: la	M5]B7S
ff:: le	:aU]@9
ff:: m	GHAK@g
ff:: mise	HLIOMa
ff:: mme	FMINJc
ff:: mrs	BKHNIg
ff:: n	FGeGH>
ff:: nil	2CKNMq
ff:: no	Y8jH>>
ff:: non	==aDb:
ff:: none	<C=KEo
ff:: nous	IGaB:H
ff:: on	IC<CBm
ff:: online	hDINJ8
ff:: oui	8_AK_B
ff:: paid	aGBL;L
ff:: please	6LC?Ua
ff:: r	5bEE9N
ff:: remplacement	MNINAb
ff:: rosa	GI=MJf
ff:: rose	3LHNNy
ff:: rs	>J]KGQ
ff:: s	VI>C?^
ff:: se	>T^KAH
ff:: t	RbFN@?
ff:: the	^BSF5D
ff:: uw	7?WVBY
ff:: votre	DI<LX[
ff:: wenn	BKaWCB
ff:: yes	aFQJHK
ff:: you	SC:K_F
ff:: your	HK<MUY
ff:: {x}	RW,GI_
ff:: ¤	WMiCN5
ff:: à	b8RGFD
ff:; de	8=LF3n
ff:; it	?KSLIa
ff:; la	JCQ=QU
ff:; the	bM:M^N
ff:a #	NSaQ%O
ff:a .	V3ZA7M
ff:a :	EI>K7o
ff:a bill	8=aI9]
ff:a c	7D?LHj
ff:a carico	B=ALAl
ff:a check	6AUGk4
ff:a copy	PVNG8S
ff:a day	,?PCZR
ff:a direct	MaDMHD
ff:a fee	QM_O]9
ff:a free	NL6I7i
ff:a further	?MeZE;
ff:a head	<MFM>k
ff:a kettle	ALWL9W
ff:a la	X4fGL<
ff:a las	5c[A^6
ff:a look	@LiH;?
ff:a los	SF8a?S
ff:a m	CHcKZ>
ff:a member	[ILZ1Q
ff:a metà	=E8b>R
ff:a month	MDZV1M
ff:a más	4k2B=H
ff:a mí	h;9HEJ
ff:a new	-6tHD@
ff:a nuestro	dSGKB=
ff:a ogni	R=EKJS
ff:a pagar	:AJNLk
ff:a partir	_2eTW/
ff:a payment	FY6MZR
ff:a penalty	dKL[:3
ff:a prepayment	ZL<K:_
ff:a quarter	H@QAFa
ff:a questa	EI>L8l
ff:a quiet	kJCKB7
ff:a request	4LLNKl
ff:a second	eJ?NHX
ff:a ser	FLkFB7
ff:a short	?MNJTV
ff:a su	5CV9L^
ff:a sunday	Wc?KD5
ff:a suo	_V6E>=
ff:a table	?JDKaB
ff:a tempo	FLAKHb
ff:a thing	==OJFd
ff:a tu	[LXB?C
ff:a un	:EHDNe
ff:a versare	DJDMFb
ff:a very	@K=Z?a
ff:a wait	4JdHAN
ff:a warrant	fL;KEB
ff:a week	5D<I<t
ff:a year	3CDb1^
ff:a {x}	6=9G=t
ff:a ¤	]SOYT9
ff:a été	QD0HXY
ff:aan de	RH.>gH
ff:aan vast	8HHY]@
ff:aanslagnummer #	FLHNIe
ff:ab #	?NCFPa
ff:ab .	F:Ia]R
ff:ab dem	MIaMG@
ff:ab {x}	X?S;BS
ff:abgebucht .	.m7FDE
ff:ablauf :	EHFM;k
ff:ablauf {x}	GIDL/v
ff:able to	bIUA8I
ff:ablesung der	FJBLFf
ff:abone dicha	FIIMLa
ff:abonnement #	IFELKg
ff:abono actual	JIEOc>
ff:abono saldo	ELAIKe
ff:about it	J_@LDL
ff:about the	0L=EGx
ff:about your	=SDHN_
ff:about {x}	;J7L<s
ff:about ¤	CImLL5
ff:abre el	fJALF@
ff:account #	_XHHE8
ff:account .	6XRF@_
ff:account by	;^FOBS
ff:account ending	RXDJ?I
ff:account is	0A5L@|
ff:account no	>LJNNf
ff:account on	+iIH:W
ff:accreditiamo sul	(GIKJu
ff:achter de	DAKB=b
ff:action need	5<KNMo
ff:activation ¤	JMGNMb
ff:actual .	JIEOc>
ff:addebito diretto	La/<@S
ff:addebito in	?aaDDP
ff:addebito sdd	@ZTJJM
ff:added .	aOKNMB
ff:af .	C[k:9=
ff:af op	<;6BLh
ff:after #	D]4<E^
ff:after .	fBMHT:
ff:after due	aLMMLC
ff:after easter	PYdJC1
ff:after that	W?acQ(
ff:after the	UG@]7U
ff:after {x}	V>E@1a
ff:afterward .	QM=M@a
ff:again .	W@aE-M
ff:again before	=_eNF4
ff:again by	5>CMIn
ff:agreement is	YM=MG^
ff:agréer monsieur	TLZDY@
ff:ahead .	;EUI;f
ff:al banco	6aY[86
ff:al día	1BI?_L
ff:al mes	FLdXD5
ff:al mese	1QGTRT
ff:al {x}	8UJPPX
ff:all .	aLWAZ;
ff:all at	_H<E8P
ff:all day	ELHK;i
ff:all of	^I<J6Y
ff:all paid	=MAMAi
ff:all the	XG2X4Y
ff:all your	7K8DWe
ff:alla scadenza	?]aMF?
ff:alle #	C7MDJa
ff:allo sportello	RZaKG8
ff:allzeit gute	EKI@=f
ff:already paid	mGGNI;
ff:als u	WARB5]
ff:also bis	DIGL=m
ff:altri #	BH@bKK
ff:altro .	CC@HCe
ff:altro anno	HIXW@I
ff:alumna .	G@FKK_
ff:am #	DY;L?c
ff:am .	NI<]ZB
ff:am :	FMGM>m
ff:am on	BEGNFg
ff:am {x}	a8aHPA
ff:amende forfaitaire	aNINHF
ff:amount :	@EMKE]
ff:amount due	_>LDSF
ff:amount now	AOOOOa
ff:amount paid	eKYOM=
ff:amount ¤	;Y*H1j
ff:an #	EHEF:j
ff:an .	WJV[Q>
ff:an account	ZBaKF=
ff:an den	CJ;KVS
ff:an der	:@_Fa<
ff:an die	h8SP1<
ff:an extra	<GZMER
ff:an hour	:K8I8s
ff:an offence	?MYLa=
ff:and #	Y?3Cj:
ff:and a	^DOTR>
ff:and all	aK8MI[
ff:and bring	9J_L9V
ff:and cost	aO<FQJ
ff:and get	?JCL@g
ff:and go	FM@FY_
ff:and have	_MXI8G
ff:and i	KOG_Y:
ff:and i'll	PK=LH^
ff:and includ	MV7J:a
ff:and is	VH5IWW
ff:and it	?HZE2a
ff:and it's	OGba>3
ff:and jab	GOIOMa
ff:and let	BKeN@D
ff:and may	aEM_C9
ff:and noth	:J7JEs
ff:and pay	<FWJ=^
ff:and return	Z?3H6Y
ff:and send	OFbNEF
ff:and so	oD>NL6
ff:and tell	=EHOHj
ff:and the	Z<IHDW
ff:and then	E]@E^F
ff:and there's	AH>a<^
ff:and we	^MDAfA
ff:and we'll	bJJW/J
ff:and will	.]QF3_
ff:and you	VP^5,R
ff:and you'd	>MTVAM
ff:and your	B>]F[C
ff:and {x}	MU0H:i
ff:and ¤	cM9d?:
ff:anni .	8HaATK
ff:anno .	8EWRXE
ff:annual #	tBNON-
ff:annual meet	HH?HXU
ff:année .	GCaGBH
ff:another year	:MSR;S
ff:another ¤	iNOOO8
ff:ans .	=E;IOd
ff:ante .	=Ad=XD
ff:ante de	b2DCZH
ff:ante del	Y=8OXR
ff:anterior ¤	AKIONf
ff:antrag auf	KKbMFB
ff:any more	HL8LIl
ff:any time	F^@ULQ
ff:anyth .	2E0I?y
ff:app .	=SJFYQ
ff:app or	5ATLJk
ff:appli for	CN?OGf
ff:apply .	9K8_U[
ff:apply for	LH>F6g
ff:aprè .	KCGMKe
ff:aprè on	aI=D>P
ff:are .	]D8E;g
ff:are clos	QMbBW6
ff:are free	4HPG4f
ff:are no	9GJIFk
ff:are not	a[LAM<
ff:are request	RYSMZ>
ff:are requir	AKDMJh
ff:are still	7HUKDb
ff:are the	9EFLKl
ff:are to	?MBNaG
ff:around {x}	5JYLA_
ff:arriv {x}	ALCMAj
ff:art .	A0IUUW
ff:article #	HKHMJa
ff:artikel #	?>EUWW
ff:as a	/F3ZUb
ff:as agre	BN>ONf
ff:as before	JN1MJp
ff:as it	=M@L^U
ff:as reference	hHHNH;
ff:as the	a@LV:E
ff:as usual	SH;LAa
ff:as we	BOdMBC
ff:as well	N@>J8k
ff:as you	TA8DNh
ff:ask for	R<<BZQ
ff:ask us	>[;LEZ
ff:asked for	FG:KaW
ff:asunto :	A@9K:t
ff:así que	[@]JFE
ff:at #	SI:KfA
ff:at a	P=QG@V
ff:at home	CI8KWW
ff:at no	XMXK@G
ff:at noon	>LbN@I
ff:at once	PA2DYY
ff:at your	a<RC0J
ff:at {x}	aL=LFL
ff:at ¤	XB4ARb
ff:attach .	_>>MIH
ff:au comptoir	^CPKZ?
ff:au delà	fFaQ67
ff:au guichet	a@_KE:
ff:au lieu	CNPJ?a
ff:au moin	KKaKb5
ff:au même	ELRZ;U
ff:au plus	N;F<Jc
ff:au {x}	<_E=3d
ff:aucune démarche	1c@HG[
ff:aucune somme	CJLMLc
ff:auf #	;hWBU<
ff:auf at	cFNOM@
ff:auf das	g=FMGA
ff:auf dem	Y@YHHH
ff:auf den	BBKD4f
ff:auf der	ZS]JC:
ff:auf ihr	1C^MF]
ff:auf unbestimmte	>NKb>H
ff:auf unser	g?CKB@
ff:auf verlängerung	MOaNHB
ff:auprè de	dDHNFF
ff:aura lieu	[DXJ=G
ff:aus .	?5F<4k
ff:aus dem	DKLOKc
ff:aus der	M>:G@a
ff:australia day	KNBNAg
ff:auto renew	=CaF<M
ff:automatically .	^=cII9
ff:automatico .	=_]I]6
ff:automatique #	LJ1KKo
ff:automatische incasso	>l8GDB
ff:autre avis	jHDCH9
ff:aux même	GMGFCa
ff:avant le	;[2AcQ
ff:avec le	c9_IV7
ff:avec nos	<G<F[]
ff:avec un	?MVZEJ
ff:avez choisi	YK:KKN
ff:año .	>@;g3R
ff:años .	4@V8[N
ff:b #	PQIF9^
ff:b .	A4YP-a
ff:back .	X>bZ0=
ff:back by	aYa>3E
ff:back for	DMZD4c
ff:back from	:LTK9_
ff:back in	FKYM:V
ff:back on	WIKF7T
ff:back the	CNaO>K
ff:back to	E>7CPi
ff:back with	WJ[J=I
ff:back ¤	KN>OMd
ff:baja a	Q@FCC^
ff:balance #	D<HIDg
ff:balance :	9F5NNq
ff:balance is	TEAIEa
ff:balance nil	9DHNFh
ff:balance of	iH>ME@
ff:balance on	6GHKaK
ff:balance owing	AKOOPa
ff:balance to	9^LOKN
ff:balance ¤	E@8KCm
ff:banco .	_JVEX:
ff:banco el	:<BKKp
ff:bank .	dNVH;;
ff:bank account	VP:KAY
ff:bank by	FMLOMa
ff:bank holiday	@aDLa>
ff:bank transfer	a9JJEN
ff:bankverbindung at	aGLLIA
ff:bar erhalten	3G?MEq
ff:base #	@K:MFp
ff:basic #	9JHNNf
ff:be #	i9;J>I
ff:be a	VMTKC@
ff:be able	aIOA9Q
ff:be at	[L?LBZ
ff:be back	LKVH0_
ff:be carri	ELXKY;
ff:be collect	DWTM8X
ff:be credit	8K>OCq
ff:be given	7MbJBM
ff:be held	^L=M;N
ff:be in	JE3USY
ff:be issu	Oa<NEG
ff:be lodg	^JUK@J
ff:be made	1<aLFe
ff:be off	ANAZ9d
ff:be offer	WNbMA>
ff:be on	6INHaI
ff:be paid	a>OIc7
ff:be put	aLSMX@
ff:be refund	BL<a;a
ff:be renew	AT_A^;
ff:be seen	<JMJaI
ff:be sent	a[CM:G
ff:be taken	aGMIIF
ff:be there	BG;K[N
ff:be used	BJ>NFk
ff:be with	)C=M5~
ff:beantragen sie	JMaLY?
ff:beantragt werden	>__LL:
ff:because of	?DCLBj
ff:because the	<Lb^H>
ff:because you	<9aCFJ
ff:bedrag :	3M7I[R
ff:bedrag ¤	T;@D6W
ff:been paid	XN6MF^
ff:before .	U>BH9a
ff:before departure	2C:KfH
ff:before that	OGzJ>%
ff:before then	VBZ@1M
ff:before we	@BQK7d
ff:before you	OG:ENZ
ff:before {x}	DX3D<k
ff:begin on	KMRK>U
ff:begin {x}	p@5IFH
ff:begleichen sie	:HIN1q
ff:beglichen .	9HDMLk
ff:behind .	]aFMJ?
ff:behind the	NH<HYQ
ff:bei der	P@8=[[
ff:bei jeder	jCILE5
ff:bei uns	E<M;;f
ff:beitrag #	_BQB6L
ff:bellen .	j?QJK:
ff:benefit ¤	BK=NKk
ff:bent u	a:KE^=
ff:bescheid kann	aJHKGB
ff:besoin de	BFVW;]
ff:beste meneer	=F?LFk
ff:besten dank	?MIOKd
ff:betaal je	6EO_;K
ff:betaald .	TI7CYP
ff:betaalt u	F7:>_[
ff:betaalwijze automatische	7hBMN<
ff:betalen .	R?<FCj
ff:betalen :	a@>MKO
ff:betalen ¤	@EJNGk
ff:betrag #	D<BIGd
ff:betrag :	@JBM@h
ff:betrag eur	sAJMH.
ff:betreft :	AA5J?y
ff:beträge von	6dHIJC
ff:beträgt #	CMa@TI
ff:between #	5F8HfC
ff:between {x}	<^ELEY
ff:bezahlt {x}	>HZLE]
ff:bezwaar maken	h<FJ@J
ff:bien à	O?-=V^
ff:bij .	gL;A;E
ff:bij de	Z7U7e:
ff:bij ons	a:6H;Z
ff:bij u	@D9J=m
ff:bill .	T39FIa
ff:bill for	HNFNKc
ff:bill to	8a>J@Y
ff:bill will	9M]ONS
ff:bill ¤	fZ8HF;
ff:binnen #	F@XFNQ
ff:binnen de	FJ>MaG
ff:binnen drie	?D=LCh
ff:bins will	eL=NEE
ff:bis #	?OVX[@
ff:bis :	BD4IDn
ff:bis dahin	h=PK@=
ff:bis spätesten	MMANIc
ff:bis zum	GK5]"h
ff:bis {x}	DJE9ZY
ff:bitte bis	K49CXa
ff:bitte denken	<MHOAh
ff:bitte die	DX:I[L
ff:bitte nicht	7i4I=P
ff:bitte zahlen	g15I4F
ff:bitte überweisen	oA7FU5
ff:bitten um	c4CBAN
ff:blanket and	GOIOMa
ff:bleibt bis	EGYI@O
ff:bleibt die	V_JJK<
ff:blijft het	PI:VOW
ff:bloccato fino	FGkJa:
ff:bollettino allegato	eAEJCG
ff:bollo #	9CEMIl
ff:bon pour	XI[Ja8
ff:bonifico a	R=EKJS
ff:bonne année	;BPBXY
ff:book .	>G>JaQ
ff:book before	BN9L^a
ff:book by	DIFN:r
ff:both time	=GFNIk
ff:bought {x}	HLBNIf
ff:box #	2B3HB~
ff:brauchen nicht	5gVKFA
ff:bring a	fY.Y;L
ff:bring glov	HMJLd?
ff:bring it	7JVLA_
ff:bring the	;CB=Nh
ff:bring this	C>ICZO
ff:bring your	F8aFSL
ff:bringen sie	HNZN=S
ff:british gas	faOJH0
ff:brut #	LMBOMc
ff:brutto #	KLEMLa
ff:btw #	DH@NLe
ff:buchen nicht	p?BNM2
ff:buchen wir	4>SAGg
ff:buiten .	@D:IVW
ff:bulletin qr	h@?JH<
ff:buon anno	FJADbG
ff:bus .	?NEDbF
ff:but the	>JWNa<
ff:by #	9@6IiT
ff:by a	MLe?Y9
ff:by card	d6AHEP
ff:by cheque	bFWLD@
ff:by direct	O+7JHp
ff:by email	=LLOKd
ff:by friday	fM_NF4
ff:by giving	JMdML>
ff:by itself	:9SE=X
ff:by our	=JZNI_
ff:by phone	Y9TG8S
ff:by post	fLEMCB
ff:by the	8PYEL]
ff:by then	vBb?>"
ff:by you	a?AN:Z
ff:by your	6iAMCC
ff:by {x}	HP9FNf
ff:c #	8aWC1L
ff:c .	5aQA5S
ff:c c	Pb:EGF
ff:c ¤	GO@OIe
ff:caduca :	EKDOBk
ff:call .	HEYL;U
ff:call to	TB,K]O
ff:call us	^WTES<
ff:can be	0ad9SK
ff:can do	DFaIAN
ff:can keep	:HAOLh
ff:can pay	kDDN=?
ff:can renew	=KJNh3
ff:can take	YWCC:]
ff:can you	S?=M7a
ff:can't be	2EXYa4
ff:can't come	:G9Kj=
ff:can't do	WE[J<P
ff:can't keep	[C6JG[
ff:can't make	@J8MKd
ff:can't manage	^E@NHN
ff:can't renew	NKeIL>
ff:cancel .	?gQTT0
ff:cancel by	A^EFe8
ff:cancel with	NK@JMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AIA
ff:cannot be	BJ_KX?
ff:card .	a6L?;P
ff:card :	eXDHC6
ff:card and	K@^D7M
ff:card ending	:6NZYN
ff:card on	46XF8k
ff:card or	d>aJ:8
ff:card you	=]9E<l
ff:cargará en	>E>IKj
ff:cargo a	:ZSADX
ff:cargo abono	ELAIKe
ff:carnevale :	TJJKa<
ff:carri forward	7ENOMl
ff:carri on	^;D6H]
ff:carri over	:HOKXU
ff:carry on	E@UZ<N
ff:carta .	BCDX?b
ff:carte .	?SaIGD
ff:carte le	FFM^;P
ff:cas de	XNL?2X
ff:case .	ML?NLc
ff:cash .	bGC;QI
ff:cash in	VVYKG?
ff:cash or	^?:JON
ff:caso di	WZCDY=
ff:ce délai	QAQVY5
ff:ce jour	AGA[>]
ff:ce montant	=VCMHW
ff:cent .	?JPLCa
ff:certificate is	<JOIXR
ff:certify that	CJ;KAo
ff:cette date	KAW]4F
ff:chang .	@I_KHJ
ff:change the	6LMOGi
ff:chaque mois	BYT_G:
ff:charg #	[K>MCO
ff:charg .	E@JI@b
ff:charg on	DFANLe
ff:charge #	0aK=1T
ff:charge .	A2O?aV
ff:charge and	bDSa>>
ff:charge for	NH?LHf
ff:charge of	_ICK<R
ff:charge rise	eMOOO>
ff:charge ¤	4=KR9a
ff:charge à	?CGNMe
ff:che il	=GCAeL
ff:che si	EJPL3f
ff:check .	jBAG:H
ff:check in	9E9Kl9
ff:check or	bEMNJC
ff:check up	HG=K_E
ff:chequ to	tEILD-
ff:chez vous	OI<W@_
ff:chf #	5L]M8X
ff:chi non	a]aD<+
ff:choisi le	jG6IJ?
ff:choose a	LMgMM9
ff:chèque ou	p;GNM2
ff:chèque à	iDBF_1
ff:chère cliente	HHDLHb
ff:chère madame	FKINLb
ff:ci joint	AEdLJR
ff:ci scusiamo	9GQK;j
ff:citation no	fMKNL<
ff:clas :	cG<L@E
ff:clear .	gK?L>I
ff:clear fund	;K9MUg
ff:client #	GKCIIe
ff:client :	?LKNKe
ff:client account	aLBHCD
ff:cliente #	<b8KEK
ff:cliente :	9;ZFCW
ff:cliente paga	R=EKJS
ff:clos #	:HCM9o
ff:clos .	BKBMJg
ff:clos balance	EMBMHi
ff:clos for	PH9J7]
ff:clos on	UGBJh5
ff:clos {x}	o3ZFM2
ff:cloth .	IGAE?k
ff:code #	eHAKA@
ff:code de	@aKTFK
ff:collect from	=<^DCP
ff:collect ¤	XH?NLa
ff:come and	>IAFJg
ff:come back	:HWFYF
ff:come da	bEUK>>
ff:come in	[NOMi0
ff:come off	RGOg<<
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	?D9:6n
ff:come sempre	D@8F=n
ff:come to	UY@I6U
ff:como muy	AAdEGI
ff:comporta la	WA?IDO
ff:compri .	<KaIc;
ff:compte .	2JBI:k
ff:compte de	eAEME@
ff:compter du	BMJNLb
ff:comunidad indicando	Q<LLJU
ff:con #	SIZS5G
ff:con bonifico	U:BKHR
ff:con cargo	4fSHIO
ff:con el	I5iODF
ff:con este	gBHKJ;
ff:con i	PF9FdA
ff:con il	W6CFYU
ff:con la	WXVIT9
ff:con las	KJDMcD
ff:con los	]IPF?I
ff:con normalidad	KMCLGd
ff:con nosotro	WJ2aJW
ff:con tarjeta	CK&D8n
ff:con un	6Ba?TG
ff:concepto cargo	ELAIKe
ff:concerne :	HKENKd
ff:condominio .	k<KLN6
ff:confirm that	FL?LJb
ff:conformément à	[[>EJO
ff:consommation #	?JHNKh
ff:consumo #	IL?NJb
ff:consumption #	INHOJc
ff:contest this	fMKNL<
ff:conto .	a+IFET
ff:conto del	l==EJ9
ff:contribution ¤	BKJOOa
ff:copy of	;aPLCQ
ff:cordiali saluti	8@TaZD
ff:corte a	pFKMN1
ff:cosa succede	?DeE?E
ff:cost .	C=ZLFd
ff:cost noth	5I6_RV
ff:cost you	aPLYD7
ff:cost ¤	JN.QY_
ff:could you	aE?M=M
ff:count .	PLZV<A
ff:coupon à	LNDO=i
ff:cover ends	aLEOKK
ff:cover the	_@<KGQ
ff:credit on	9N=LCi
ff:credit to	9L?ODo
ff:cuenta de	YA1F:Y
ff:cuota #	q-:@>C
ff:cuota de	SBZC<O
ff:current #	9JKKJk
ff:current .	=IWJFa
ff:código de	bGMOOC
ff:d #	GL?M@k
ff:d .	NE3I6d
ff:d'ici au	<HaMYA
ff:d'ici le	7C3HTa
ff:d'ici là	:IN=YP
ff:d'un an	@BYICV
ff:da .	^LBIW@
ff:da noi	@TYD;T
ff:da pagare	L@8JZX
ff:da sola	6YAGH]
ff:da solo	@Bd]4?
ff:da un	_GYNM>
ff:daarna gaat	YEa6U/
ff:dagteken .	bFGJAN
ff:damit ist	BHKOMa
ff:dan ?	@;lG<5
ff:dan de	CC6J?n
ff:dan niet	<B^Ec2
ff:dan zetten	[JK^<6
ff:danach ist	9BU]@G
ff:danach wird	[KaHF8
ff:dank !	o2:HA9
ff:dank .	@NMONa
ff:dank für	AILLEc
ff:danke für	HWXK@M
ff:dankend erhalten	<=FI>k
ff:dann #	VEZ<DL
ff:dans la	WBaHZ2
ff:dans le	UM?IAc
ff:dans les	5KDLFn
ff:dans votre	7WTCVQ
ff:das geld	JC8CXY
ff:das nicht	S@6D^R
ff:dat is	D?GNKh
ff:dat je	E@ZF[N
ff:dat kan	MI;L.d
ff:dat niet	^CA>ZR
ff:dat u	a=OQPD
ff:data di	P@@II]
ff:date .	OBaB]9
ff:date :	N??D_M
ff:date de	^>9@?]
ff:date for	5KCJWX
ff:date of	OH@I8f
ff:date payable	CKNNNa
ff:date with	aOLOKA
ff:date {x}	78:HRu
ff:dated {x}	KJ4IAo
ff:day .	G[Ga^9
ff:day :	VKFG@Z
ff:day after	GJjI?C
ff:day and	GAXH4Y
ff:day before	IMFODd
ff:day for	RHPI;a
ff:day is	DKANEh
ff:day of	AEHK<c
ff:day to	YSZIC@
ff:day weekend	d?HKAG
ff:day {x}	=EQH3a
ff:days #	VJHK>[
ff:days .	4gS_Q@
ff:days after	XJFY@R
ff:days and	8BTIUU
ff:days before	@>IK:e
ff:days beforehand	JYcCK9
ff:days notice	;Ve[>;
ff:days of	PBSaKE
ff:days so	^K9HS[
ff:days ¤	YA3L;f
ff:de #	Ac?XKR
ff:de ahí	>K_ZB8
ff:de anticipación	DFeKH@
ff:de app	c=_H(H
ff:de baja	GU7H4e
ff:de balie	?@CJCj
ff:de barra	bGMOOC
ff:de clas	^B;HEL
ff:de cobranza	ZE9D9^
ff:de cuenta	jGEE@9
ff:de dag	JLCNFc
ff:de dagteken	bFGJAN
ff:de deurwaarder	VG=KEW
ff:de deux	>HPL@f
ff:de devolución	E9_KHO
ff:de diciembre	bB9MGK
ff:de eerste	c>TX8:
ff:de enero	4E4@Cr
ff:de ese	KBVU;N
ff:de factuur	S?HJ?W
ff:de garantía	a]9EVD
ff:de huur	FFNHBa
ff:de la	N9OSQT
ff:de lo	bE7=a8
ff:de los	?D]@]=
ff:de moin	gBGNM8
ff:de navidad	^?FLEP
ff:de ne	9b<JFS
ff:de nieuwe	AFSd]4
ff:de no	bDI?b/
ff:de nota	HECLDf
ff:de nous	NaFD7Y
ff:de nuevo	aCTB8H
ff:de pago	^aA>9<
ff:de plus	BH@QFb
ff:de premie	BX3P;f
ff:de printemp	?FbIU?
ff:de prélèvement	ON<HIa
ff:de retard	a8FKGK
ff:de règlement	CcBMJ;
ff:de résiliation	FGhJL=
ff:de siempre	4BXGBZ
ff:de su	NWaE;D
ff:de séjour	aMINMD
ff:de un	HU@KIa
ff:de usted	HHLEi9
ff:de vencimiento	CLDMLg
ff:de verser	?IGLBj
ff:de vous	5[WWa0
ff:de {x}	;8AWCh
ff:de ¤	S=lA@6
ff:dear mr	/<GD7l
ff:dear mrs	@H9JAo
ff:dear parent	AKAKBk
ff:dear sir	BHQI@Z
ff:debe haber	KMGNm1
ff:debit .	N?GMFc
ff:debit on	VWcLE;
ff:debit so	P9BLJb
ff:declaración de	6B=]?d
ff:deduct :	ENIONa
ff:del #	cOUM6;
ff:del ascensor	4fDF?D
ff:del condominio	q6DHB2
ff:del {x}	LHC=Df
ff:delinquent after	qJMNO2
ff:delivery to	aOPOP?
ff:della presente	?KCMFh
ff:dem {x}	ECZK@Q
ff:demeure de	AHJNLd
ff:den antrag	LMcNH?
ff:den betrag	?FN[>d
ff:den vertrag	gK@GG>
ff:den {x}	9E_GCO
ff:denken sie	9_GO@P
ff:department of	<KVJ]L
ff:departure .	2C:KfH
ff:deposit are	BMINGd
ff:deposit of	9H;M_L
ff:deposit paid	HOHOJb
ff:deposit ¤	6IQM<c
ff:depui le	RZ=I@U
ff:der beitrag	U[/?BQ
ff:der montage	CJIKIa
ff:der rückseite	ZSSLI@
ff:der unterricht	DIMa5Y
ff:der vertrag	3CWZ8N
ff:der vorstand	TL@KXG
ff:dernier jour	FC>E>i
ff:dernier paiement	hNKML9
ff:derrama del	4fDF?D
ff:des frai	aHGUBF
ff:desde el	^EBS1O
ff:despué de	C[T[D@
ff:deux ans	FG@JEg
ff:deux mois	FZj=6:
ff:deve fare	;RDUIa
ff:devengado #	;HRLBY
ff:devolución #	F:_KHN
ff:deze brief	NXM=PN
ff:deze factuur	GFKOMa
ff:dhr .	IKDNJb
ff:di #	P8]<HJ
ff:di magazzino	V_IGG8
ff:di non	;H;[XT
ff:di pagamento	NX=MIM
ff:di preavviso	@FoB:?
ff:di un	FLZ>@V
ff:di via	LBMF,e
ff:di {x}	8A>DZP
ff:di ¤	7EFA^O
ff:dice nada	@BgU=B
ff:dicha cantidad	FIHMKb
ff:did you	EIYN_@
ff:die #	BZ@UJQ
ff:die beträge	f[9D<1
ff:die dag	WGaBV<
ff:die erste	DJLE<a
ff:die gebühr	TFe>=<
ff:die krippe	JMLOGa
ff:die lieferung	P;=F6^
ff:die miete	@AAEGi
ff:die neue	TL^SB4
ff:die planung	FLFKaC
ff:die rechnung	2RME9l
ff:diese rechnung	5XDI0j
ff:diesem tag	BEQBcC
ff:diesen bescheid	aJHKGB
ff:diez días	IKaLHF
ff:dikke kus	BK@EZN
ff:direct debit	;|(Q5G
ff:direct deposit	;D;KGn
ff:discount ¤	@G>MNh
ff:disdetta :	JHpEK2
ff:disdetta entro	COC=:d
ff:distinti saluti	SLa;G?
ff:dit bedrag	<_GMLH
ff:dit jaar	DU?DBb
ff:ditt konto	-FIHEn
ff:dix ans	QF=J>^
ff:dl #	CG@MDi
ff:do #	OIRZ:S
ff:do .	_3GFCX
ff:do a	==QKJa
ff:do anyth	3SAF>e
ff:do it	QBcH5G
ff:do not	*UB<Tl
ff:do noth	:FaY=K
ff:do the	ZHR]:;
ff:do {x}	6:5]H[
ff:dodici mesi	@HG^RH
ff:doen .	;48GIu
ff:doen ?	FGGMFc
ff:does not	'Tb]5a
ff:doet u	TEVAZ>
ff:domiciliación bancaria	2hMHLB
ff:domiciliado en	9hOMK2
ff:don't have	-_KAP[
ff:don't hear	MKCaGT
ff:don't need	6E@I:j
ff:don't want	^F3I]F
ff:donc pas	@FHNNd
ff:donderdag {x}	=HBK8n
ff:done !	<MDIRa
ff:done .	[K5D]N
ff:door .	O7-YIe
ff:dopo la	gI@G[5
ff:dos mese	<DLVYM
ff:dossier #	=D>MJk
ff:douze mois	EDKU?[
ff:down .	;McNDI
ff:dr .	3EAG3y
ff:drei monate	HFc>CI
ff:drie dagen	@>5I=n
ff:drie maanden	3Vb81K
ff:driver will	@NBOGf
ff:du code	D];UGX
ff:du jour	KM?LaH
ff:du parc	L^:J@P
ff:du trésor	cJJLF>
ff:du {x}	IDNO5a
ff:due #	CHLNKd
ff:due .	UG8i@=
ff:due :	BELIAh
ff:due by	;LINLj
ff:due date	;?SI]Q
ff:due for	>K>NBn
ff:due giorni	CM6F5r
ff:due mesi	_C^@6<
ff:due on	d@QJY@
ff:due r	<GLNLi
ff:due {x}	d;7EVE
ff:due ¤	a=PGRC
ff:duración #	KLFNJd
ff:during the	<NN[BU
ff:dus niet	6aCJEW
ff:dès le	WEGOZ?
ff:débit crédit	GKALJf
ff:défaut de	aH^JK;
ff:délai de	;FSJ9e
ff:délai il	@N=Ee?
ff:démarche à	1c@HG[
ff:día .	VSVY2K
ff:día de	<B6H@r
ff:días .	<=]X=M
ff:días ante	?=Y>a?
ff:días de	WEV>[D
ff:e #	aBQG?D
ff:e .	<BYL@^
ff:e ci	FMYM8Q
ff:e il	SOZ:4N
ff:e la	ZI>F]C
ff:e mail	>XTH3a
ff:e non	B?SZPL
ff:e poi	QVAI]@
ff:e se	VK7E]G
ff:e si	^I8DDR
ff:e transfer	AIBM:g
ff:each .	=MKOWP
ff:each month	o>J<AN
ff:each time	]9^J4N
ff:een jaar	R@R],L
ff:een paar	HLCIIb
ff:eigen risico	>WNHGY
ff:ein .	PeH<1F
ff:ein jahr	<BKO4_
ff:ein neuer	@@a;FO
ff:ein sepa	OR=I@Q
ff:ein weiter	?BZZ@A
ff:eind maart	LNGOCd
ff:einddatum {x}	IJCK@j
ff:eindigt op	UY>Ja6
ff:eine monat	mB:F<C
ff:eine verlängerung	@KaDKS
ff:einen neuen	FGjG>D
ff:eingezogen .	.kACGR
ff:einspruch ist	bLHIE<
ff:el #	YNcPY.
ff:el ascensor	R^;J:U
ff:el banco	bOTC<=
ff:el contrato	ZLP<NO
ff:el día	[O7G9Z
ff:el equipo	AHU=8a
ff:el importe	QD@ZJQ
ff:el nuevo	:FGKYR
ff:el pago	Q<NCAY
ff:el próximo	9D^HBT
ff:el recibo	a2J<PH
ff:elle est	1DKYXX
ff:emissione {x}	aFIHFF
ff:emitido {x}	m9?KO5
ff:en #	2hE9VI
ff:en cas	V[G>[?
ff:en casa	?C<Ho1
ff:en charge	Y87MIS
ff:en cour	8WJaV=
ff:en cualquier	a9bKG?
ff:en cuenta	5_NHJV
ff:en dan	J4dD2K
ff:en de	S:gG1?
ff:en demeure	JCAKHc
ff:en dos	W7AKF]
ff:en el	T"DNYM
ff:en la	KHN:8b
ff:en las	:SEKCa
ff:en ligne	I=fF:L
ff:en met	Pa2A5[
ff:en ordre	QH?L;[
ff:en place	O]8GSB
ff:en recepción	UEB]a;
ff:en su	*aPY6P
ff:en tres	WC=?QW
ff:en un	]<L@c=
ff:en une	PHaMKC
ff:en ventanilla	@_RMJN
ff:en {x}	JHQMaC
ff:enclos .	PI]Q>F
ff:end of	L;ON5a
ff:ended {x}	JNINLa
ff:endet auf	9kDHE<
ff:endet mit	?b;GFP
ff:ends :	KNJOAf
ff:ends on	_E0De?
ff:ends {x}	9BND@b
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough in	Mk9KE.
ff:enough of	@XRNIQ
ff:entonc no	6?X?5f
ff:entro #	RQM[;L
ff:entro e	;HUJ^E
ff:entro il	UL8;bP
ff:entro {x}	3OL>Qa
ff:entrée libre	HN;J>i
ff:er een	MH>_;U
ff:er nicht	DCZ=QN
ff:er verlängert	JHaFII
ff:erhalten .	8D>G>p
ff:erhalten am	VJfNH9
ff:erhalten sie	?S>KaN
ff:erhoben werden	eKLMM:
ff:es #	QaTJC9
ff:es de	9XiG;8
ff:es el	5YQ>6a
ff:es ist	>>@HIj
ff:es liegt	ZZFMI5
ff:es nicht	:C:@7n
ff:es wird	JJCLj9
ff:esa fecha	PWbWG:
ff:escrito hasta	BU9JGe
ff:ese día	D5jODD
ff:esercizio #	c=BJJA
ff:est due	aH;fC3
ff:est en	-a6a3]
ff:est reconduit	CAc^@4
ff:est à	c1;>NT
ff:este documento	jMQMM4
ff:estimado sr	HLANNc
ff:et de	?JTKE_
ff:et la	[CQ;@T
ff:et le	aBgE=:
ff:et les	jJLB9K
ff:et on	<U9^DT
ff:et rien	>CN;:f
ff:et signature	KLaM^8
ff:et votre	8<LIEl
ff:et vous	DX?[a9
ff:et à	a;6_EK
ff:eur #	l>9FUB
ff:euro #	a0[C1J
ff:euro .	I:5aYO
ff:euro al	@DGNUZ
ff:even if	=MGV5k
ff:excl .	KMjMB;
ff:exit fee	>G[JJJ
ff:expir :	GJ@JIi
ff:expir on	[J8KUa
ff:expir {x}	:T,IfJ
ff:expiration date	EMENHi
ff:expiry date	?GCLEk
ff:expiry {x}	?JMKIa
ff:extend by	CML?Da
ff:extend it	HNaMGB
ff:extension #	WaSMI;
ff:f #	h?JK?F
ff:f .	RI7IKa
ff:facture du	AFGMHh
ff:faire .	9Q9T@b
ff:fait à	EKdLFA
ff:fall away	4JcLIe
ff:fall due	cJ?GFE
ff:fam .	CGIMFd
ff:famili who	eJZL=8
ff:fare nulla	@Z@X9Y
ff:fase #	ILIOJb
ff:faute de	GL@LJe
ff:favor :	a>ENDR
ff:fecha concepto	DK@IJg
ff:fecha de	^4F@<I
ff:fecha límite	?CFMLi
ff:fee .	Na-[K[
ff:fee :	GL:Lg@
ff:fee is	bK,T7W
ff:fee of	e@IH[=
ff:fee rs	_MNM^<
ff:fee ¤	%@aD-b
ff:fees .	YH=M_:
ff:fermé le	ENDFdA
ff:festgesetzt werden	@LBMaP
ff:fibre #	AKLOLe
ff:file .	aJOMa>
ff:fill a	AK:MBl
ff:fill in	>GLK/j
ff:fin de	@EICDl
ff:fin le	]I@JES
ff:fin {x}	KMGNKa
ff:final #	AH?L_L
ff:final notice	AF7L@o
ff:finanzamt kiel	S;8Fa5
ff:fine .	=IK[:e
ff:fine of	^HPL@I
ff:fine ¤	:K@MDp
ff:finish {x}	>I_JAI
ff:fino a	O?RF9_
ff:fino al	6C[RZI
ff:first .	ZG=LYH
ff:first day	7IOJaJ
ff:first of	bD]LC7
ff:first one	eL^NH6
ff:first payment	>KdOIC
ff:first ¤	GMZA@V
ff:fissata per	GXZNG>
ff:five minut	GNOLd;
ff:five year	=JXJ@T
ff:fixe #	7g>JD?
ff:fixed rate	=F?JGq
ff:flat #	VH=IaE
ff:fois le	gSCKH8
ff:folgt nach	@HGJGe
ff:for #	6LT]NL
ff:for .	dK3LCU
ff:for :	9LYNEQ
ff:for a	D6WgS=
ff:for another	5HO^GL
ff:for being	aHLNBF
ff:for free	BL?MCf
ff:for information	7I[KCU
ff:for it	/HHIQb
ff:for more	@K;HXZ
ff:for one	>IIIS[
ff:for payment	4LKNJm
ff:for renewal	BK?LBh
ff:for that	MIYH:N
ff:for the	AXT]f4
ff:for this	iCBJDP
ff:for those	ALGNCg
ff:for three	FM9LEm
ff:for two	DGhJQ;
ff:for up	FZCL@a
ff:for which	aL_LB;
ff:for you	[YA=UM
ff:for your	X@F??Z
ff:for {x}	=D9JYa
ff:for ¤	P?oC8<
ff:forfait journalier	NN@OMe
ff:form back	hNJN??
ff:form by	9LQJK_
ff:form to	RLAOEb
ff:form you	2MCNFq
ff:forma de	=hMFJ:
ff:forward #	:CILJh
ff:fr #	]Y<MIM
ff:fr .	SZRV"M
ff:fr {x}	+6U4cB
ff:frai de	5?QIX]
ff:free entry	AKXL=X
ff:free for	<J7^Ic
ff:free of	Q;PZPL
ff:fresh water	GNBNJh
ff:freundliche grüsse	XHaN9E
ff:freundlichen grüßen	Q_@N@M
ff:fri {x}	?F:GWW
ff:friday {x}	iH[H<:
ff:frist von	?DOASW
ff:from #	8I[H3U
ff:from :	FM>NIg
ff:from mr	FMENJb
ff:from the	_5OCa=
ff:from then	@GMj4E
ff:from you	O@EaZK
ff:from your	5BUA6a
ff:from {x}	RSM:NP
ff:from ¤	)CTGYT
ff:front desk	IXcX83
ff:full amount	aHCMY?
ff:full year	SJ?R>[
ff:fund .	_=LG_2
ff:fund hour	7KCNKh
ff:fund ¤	6M?NLn
ff:further #	MNeLN=
ff:further action	gB<FK>
ff:fällig .	aHALFG
ff:fällig am	^H7LIS
ff:fällig {x}	>GHLJh
ff:fälligkeitstag :	DJMLHc
ff:für #	4?_IZO
ff:für das	<GQG<e
ff:für die	2Ra5/V
ff:für ein	CILA?_
ff:für ihre	D7CIJe
ff:g .	S]UE<J
ff:gaat het	ZGIP[1
ff:gaat niet	G33?@t
ff:garantía .	U];JZ>
ff:gas #	JHHLGb
ff:gas bill	faOJH0
ff:gasto de	E9_KHO
ff:gate code	aIGNKB
ff:gate on	OO@NI]
ff:gb #	FBDMKk
ff:geachte heer	EJANIe
ff:geachte mevrouw	GLHNJc
ff:geben sie	W?8KTY
ff:geben wir	fD:G=L
ff:gebühr #	;FaEUD
ff:geehrte frau	DI@LDi
ff:geehrter herr	AH@KEi
ff:geen zin	DfWLC9
ff:gegen diesen	aJHKGB
ff:geht es	BEL>Ca
ff:gekündigt wird	HBP?DZ
ff:geld nicht	RH?IHV
ff:geldig tot	BEJLFd
ff:general meet	aICN?V
ff:gentile cliente	>Z?NKR
ff:gentile signora	BD<KDi
ff:geom .	Z<BH8R
ff:gesamt #	o>8JC;
ff:gesamtbetrag #	p5:LG5
ff:geschlossen .	]RCa@;
ff:gestructureerde mededel	iDGJB:
ff:get a	]DZK=F
ff:get in	JN?OLf
ff:get it	MJW<MO
ff:get on	<DLNJh
ff:gibt es	;INDK[
ff:giorni .	LQLV;V
ff:giorni dalla	T:8Y@]
ff:giorni di	QcbE@1
ff:giorni prima	EHfFAE
ff:giorno .	3@fLKK
ff:give it	8]_I=F
ff:give us	EKkKB;
ff:give you	GM;NEh
ff:given .	:KSLEZ
ff:given {x}	IMANIf
ff:go .	;DYHA]
ff:go ahead	<KCNJf
ff:go back	UGGI=W
ff:go on	W>[B6J
ff:go out	U?3IdD
ff:go to	[IFI6V
ff:go up	/_EKaN
ff:goes back	ULRM^@
ff:goes on	O?Y_(B
ff:goes to	Z>Z.PE
ff:goes up	CAIIEj
ff:good until	QX^J@:
ff:grace .	_JILN9
ff:gracia !	h3.B<Q
ff:gracia por	Q?VMDU
ff:grazie !	i66EBH
ff:guichet .	cHLMJ@
ff:gute fahrt	]IDF<X
ff:guten tag	=EOK>c
ff:gültig bis	?=bD3J
ff:h #	R6*?UZ
ff:h .	d_VH]&
ff:h et	DK5XWO
ff:h à	XC<J[I
ff:habe ich	c<?EDR
ff:haben sie	;LW<]F
ff:haben wir	NB*Z2l
ff:hace falta	6_]GBB
ff:hacer nada	7dGD;T
ff:had enough	@XRNIQ
ff:had from	>M9N_L
ff:half of	KI@N_J
ff:hand in	SMFN>[
ff:hand over	kKBH;9
ff:happen if	aXAMM<
ff:harbour court	cIKNM>
ff:hartelijk dank	f:<IE@
ff:hartelijke groet	;FbX5E
ff:has a	2E7HAt
ff:has been	DTEDIb
ff:hast du	=U>G;g
ff:hasta :	@O8MCj
ff:hasta el	2aA3aS
ff:hasta entonc	DDeH<D
ff:hasta las	KG0M[Y
ff:hasta {x}	N77a8^
ff:have a	K=VD1^
ff:have been	YH3DaG
ff:have it	0AcJXE
ff:have no	LKdMM>
ff:have not	iNOPO7
ff:have noth	6I[MHd
ff:have the	U>cEPA
ff:have to	8^OHTQ
ff:have until	9g5FIE
ff:have your	X=[I_;
ff:have ¤	@FAOKf
ff:he's coming	GMDMDb
ff:health form	QM?N8X
ff:hear from	ECE]d=
ff:hear noth	YBBVa4
ff:hebben wij	GE;L]N
ff:hebt u	9_kGD2
ff:held #	>HbNKF
ff:help .	RLdL@B
ff:here by	DMGGaD
ff:herzliche grüße	4;R?aF
ff:het bedrag	:6FL?u
ff:het betalingskenmerk	^_HA;;
ff:het niet	YXaB.?
ff:het nieuwe	EE:JU^
ff:heur #	]J>NLK
ff:heure .	=L9CfC
ff:him a	]L5H>S
ff:hoeft niet	&ICK.s
ff:hoeft ons	aBFKKI
ff:hoeft zelf	3iIMJ<
ff:hold the	aF?NIF
ff:holiday the	7bJMFM
ff:home .	PE>NFa
ff:home and	INSMf3
ff:home {x}	[MGM>T
ff:hon .	gEUFG7
ff:hora :	;>5BaI
ff:hora del	MK9OJl
ff:houden .	8ZTe71
ff:hour #	XD5LEa
ff:hour .	>MYN=_
ff:hour before	;E7Kg@
ff:hour or	aC?LDR
ff:house .	SI]K?I
ff:how to	h@CJG>
ff:how you	9^KNJN
ff:how your	4_AHRK
ff:hrs #	BLIOOb
ff:hrs ¤	CM?MJg
ff:ht #	=BJL@k
ff:i #	<ETEEV
ff:i .	ZAQJ9U
ff:i migliori	>J<GeD
ff:i shall	[NM>a:
ff:i'm afraid	;I[_4P
ff:iban .	(GIKJu
ff:iban it	sGLMK*
ff:id .	ZGXFX?
ff:if it	J8K<WY
ff:if it's	[UU?6K
ff:if not	_HGK@P
ff:if paid	lBZMI)
ff:if that	Nb4GLP
ff:if the	jAMDK=
ff:if this	lH6H6C
ff:if we	h>:]Y9
ff:if you	WEeMK;
ff:if you'd	;aQCRO
ff:if your	JbJA5T
ff:ihr girokonto	-?ZIAc
ff:ihr vertrag	FG<D>g
ff:ihre rechnung	=CILm3
ff:ihrem konto	+q>FC=
ff:il bilancio	V_IGG8
ff:il bollettino	a:NMEJ
ff:il canone	YAE[V=
ff:il cliente	R=EKJS
ff:il comandante	FNDFDb
ff:il est	?CRS9X
ff:il mancato	V?YGDJ
ff:il medico	IHRJ?[
ff:il ne	AHlH^1
ff:il numero	BGVGa=
ff:il premio	9KRA7_
ff:il presidente	>Ba>WA
ff:il prezzo	AHdG@G
ff:il repart	?UTEZC
ff:il repartira	EOGIa?
ff:il rinnovo	^F]E<4
ff:il se	FFHGFa
ff:il sera	=H@WEe
ff:il sollecito	FLKOKa
ff:il suo	78?:2y
ff:il tuo	GL<[MN
ff:il vous	ARVI7a
ff:il y	6R8KbX
ff:il {x}	NN/FiM
ff:im monat	:MNaCI
ff:importe #	@I@NIf
ff:importe :	DLEMFg
ff:importo #	g=9LK?
ff:importo :	aM;C9M
ff:importo ¤	4WPI<S
ff:in #	4<9E2{
ff:in .	A:ERfI
ff:in a	NH_=2S
ff:in advance	7KT[CO
ff:in an	ALaKLP
ff:in any	UCSM?T
ff:in arrear	ga=MH7
ff:in by	bDOKW9
ff:in casa	BD?Hl8
ff:in cash	aMXC5:
ff:in caso	[ZCCW=
ff:in clear	HN=MXa
ff:in conto	Oc<JI4
ff:in corso	CYKD?T
ff:in de	M57aYH
ff:in den	TAMBc@
ff:in der	^C;JaG
ff:in die	MD[E:R
ff:in difetto	nL8EC9
ff:in een	OL>MSa
ff:in for	@IBa6[
ff:in force	SX5K8R
ff:in full	);8PSt
ff:in het	IFJL=_
ff:in it	cJRHA:
ff:in mancanza	ZKSa::
ff:in march	GKfJ^5
ff:in mora	EJEMJa
ff:in my	9K>K;n
ff:in one	hEPGC9
ff:in open	9E9Kl9
ff:in our	1CUJ=a
ff:in segreteria	<B_JC[
ff:in solidarity	IK<FWS
ff:in the	FfT=BM
ff:in time	:JQNAb
ff:in two	6VTMAZ
ff:in writ	7]FFXS
ff:in your	RK=^WG
ff:incl .	ZG9IEQ
ff:includ .	:abHRB
ff:includ {x}	NW8J:_
ff:indicando el	P<GJHV
ff:information .	6H8LDr
ff:information about	KLENHb
ff:ingreso en	^(@HEP
ff:inkl .	@FWIDT
ff:innerhalb eine	lGBE@4
ff:innerhalb von	5C5CPm
ff:innert #	Q]FLX>
ff:inspection due	LMDMLa
ff:installment ¤	eOOPO;
ff:instalment #	W@ELMN
ff:instalment due	DMIMNd
ff:instalment {x}	M>INMY
ff:instead .	<IXK<b
ff:instead of	KNjMN8
ff:insurer has	AICNIi
ff:interes .	YN7I?a
ff:interest .	.IXaC[
ff:interest at	D?aHIJ
ff:interest is	bI?JAK
ff:interest rate	=LFLKg
ff:into a	;EbLLO
ff:into issue	CMXa@?
ff:into your	2D?JYg
ff:invoice #	BHJMHd
ff:invoice .	-APIm7
ff:is #	]^;@KD
ff:is .	ZS:NRK
ff:is a	0V8Y2h
ff:is added	cHQIH@
ff:is an	HJWK_=
ff:is attach	1J?KKs
ff:is charg	X[bNM7
ff:is clos	:JALUb
ff:is coming	@KGY_E
ff:is de	>D?MAm
ff:is due	bJ[YV5
ff:is een	:C^E;T
ff:is fine	gNI[78
ff:is for	XG5G:a
ff:is free	9KHJQ^
ff:is gesloten	ZJPcA8
ff:is good	<a7M?R
ff:is in	Y<7LXL
ff:is left	EKa@[C
ff:is made	NF@JF]
ff:is need	IL6KCf
ff:is niet	>8ZKBb
ff:is no	<=V;RW
ff:is not	:>_T._
ff:is noth	8VHKWZ
ff:is now	X7KI@R
ff:is off	c:bJY/
ff:is on	,Wb7QT
ff:is op	WW3C9]
ff:is over	]JQ]B<
ff:is owed	98YJZM
ff:is paid	cG/I@a
ff:is payable	[;8M0i
ff:is requir	AALMLa
ff:is still	c<_I^/
ff:is taken	WN7WG^
ff:is the	,J_I7S
ff:is then	0MhHEG
ff:is unpaid	KLINGc
ff:is up	aI_KI;
ff:is valid	HJSI;U
ff:is your	<IN^XK
ff:is {x}	Z8DEGY
ff:is ¤	YEU;5T
ff:issu on	GL>N@j
ff:issue #	AHSa=H
ff:ist .	L>LB]J
ff:ist ab	ALHVa9
ff:ist am	PZ4[[>
ff:ist bis	WE8>;Z
ff:ist der	S?Dea2
ff:ist die	QK>d@D
ff:ist innerhalb	fJFHE9
ff:ist nicht	7<VH@e
ff:it #	bcEEG%
ff:it .	KCXH.Z
ff:it ?	b<NI;I
ff:it a	5]<MF]
ff:it again	=GfN=D
ff:it and	fZDWB3
ff:it at	FKELHa
ff:it back	D[cC7H
ff:it before	Y?VM>L
ff:it by	F=FJSa
ff:it cost	AHbZBI
ff:it does	3IaI9f
ff:it doesn't	T@WKIM
ff:it ends	OOeIW9
ff:it for	<>QH;^
ff:it goes	S>T3YE
ff:it has	[H9J;e
ff:it in	DSJ@RW
ff:it is	^K]2:K
ff:it isn't	MCKK>a
ff:it last	AL=M=k
ff:it may	9EPLCb
ff:it out	MH:a<[
ff:it renew	EG86;p
ff:it ring	_C;MaA
ff:it runs	KN_SM:
ff:it the	CL6@kH
ff:it then	6EA]Fa
ff:it to	VCeF8C
ff:it up	aIEMLJ
ff:it will	*BDF9q
ff:it with	^CMH[:
ff:it without	GKaNBG
ff:it won't	X?kKI9
ff:it yourself	^=LNCN
ff:it {x}	@K_OLV
ff:it's your	:aaJBE
ff:it's ¤	8JRT<T
ff:item #	>XXKCM
ff:its mot	KNFNEb
ff:itself .	X5IH>X
ff:iva #	CA9NFk
ff:iva .	DY_@KF
ff:j .	c>]F5>
ff:jaar .	YN]F?D
ff:jaar verlengd	G@YODO
ff:jaar ¤	GL1GKo
ff:jab card	GOIOMa
ff:jahr .	7CaU;K
ff:jahr weiter	KM0]Fd
ff:jahren .	8F@[NW
ff:je #	IW7K;f
ff:je de	;WLd=3
ff:je hoeft	3TAUC]
ff:je monat	ZOAL];
ff:je ne	XE@H>Z
ff:je nieuwe	:V<XCQ
ff:je pas	MLDNGc
ff:je reken	ILPK9a
ff:je t'embrasse	LMENGb
ff:je vous	>HEGDf
ff:joint .	n@VEF/
ff:jour .	U79RFc
ff:jour avant	MMZKa;
ff:jour de	SK=JDc
ff:jour là	VNG_F?
ff:journalier #	NN@OMe
ff:k #	9CSLBa
ff:k .	cUQG[-
ff:kaart wordt	ONcNMA
ff:kaffee und	IOFOaC
ff:kan in	PIZL0T
ff:kan tot	bXG@[5
ff:kann innerhalb	aJIKHA
ff:kassenzeichen #	=HAMEl
ff:keep a	HJeLL;
ff:keep it	3H^F?R
ff:keep the	K<aYMC
ff:keep this	FWU?4T
ff:keep you	5ECIEk
ff:keep your	BHYJ5b
ff:kein sepa	s+GJG8
ff:kenmerk :	GHDNIg
ff:kettle the	FMFOJa
ff:kies je	]F[KL<
ff:kind regard	;[DX@a
ff:klaar .	IGEM;f
ff:klage beim	dKJKI=
ff:klantnummer #	=E:I8p
ff:know by	>>ZIPS
ff:kommen sie	?G@]WH
ff:komt er	ZHDJ;X
ff:konto .	H:8E<f
ff:konto de	Jb<KE9
ff:konto ein	6dHIJC
ff:kosten #	9IFNGq
ff:kr #	e;FG>=
ff:krijgt u	=X?BXR
ff:ksh #	dBIH5G
ff:kunt de	7FYNM]
ff:kwh #	JI:MFc
ff:kwh ¤	FN6NJm
ff:können sie	EaCGd=
ff:können wir	SHn:>1
ff:kündigen .	^EaE=>
ff:kündigen wir	jI@BA6
ff:l #	>AEJBg
ff:l .	=[8S@[
ff:l ¤	IMFM@j
ff:l'article l	EZ<IJ^
ff:l'avance .	DGZDa>
ff:l'inventario di	V_IGG8
ff:l'ordre du	dHGJX:
ff:la alumna	?9>JKg
ff:la app	IaGNIA
ff:la baja	@bb?G8
ff:la bici	QID?=]
ff:la caisse	PI9JWS
ff:la casa	BGf83Q
ff:la cláusula	GIeIJ?
ff:la comunidad	f.3FYF
ff:la consommation	BaNUHC
ff:la cotisation	=K>a=R
ff:la cuenta	]F@A7R
ff:la cuota	I^X;Z8
ff:la derrama	4fDF?D
ff:la disdetta	FTP@AU
ff:la factura	0;;EAr
ff:la facture	^TWV8;
ff:la fattura	9FVG;g
ff:la fecha	=EWLIY
ff:la lista	QF@FQS
ff:la liste	AK9VYL
ff:la niña	]HDK]@
ff:la oficina	6PT>4d
ff:la piscina	cBRIAB
ff:la place	7Ef>>O
ff:la plaza	_H?F[A
ff:la polizza	Z:SB;R
ff:la poste	eEMON>
ff:la preghiamo	=J[KKU
ff:la première	XY>JFL
ff:la prima	c<TFC=
ff:la prochaine	XD]@GI
ff:la prossima	CR1XC[
ff:la présente	,GFFWj
ff:la période	EG=^;X
ff:la póliza	:?TKDV
ff:la quota	BGM>;e
ff:la renouveler	LHdNJ;
ff:la renta	6BUa>]
ff:la salle	YDAL>W
ff:la somma	GJBNFe
ff:la sua	TU5?RT
ff:la tarjeta	E?SKaK
ff:la temporada	=H;^WI
ff:la trésorière	YJ@JE[
ff:la tua	DCTK=]
ff:la última	RD?DZL
ff:laatste op	T@KKFZ
ff:labour #	9H6KIq
ff:large print	EIDLCb
ff:las #	0dN>a;
ff:las misma	LHLLbC
ff:las molestia	?LZH;V
ff:last .	BOWM?_
ff:last date	bI6G^8
ff:last day	IMI@1b
ff:last one	Z8<MbD
ff:last time	CMFMh:
ff:lastschriftmandat liegt	t,@ML:
ff:late fee	]D>H;K
ff:late payment	J=9FYZ
ff:later .	UNa;U0
ff:later than	@KHTI^
ff:latest .	6J?MZa
ff:le #	AGaY@K
ff:le bail	d^PC92
ff:le bailleur	JLcKL=
ff:le bureau	CL?CAf
ff:le compte	XZIM=I
ff:le contrat	6=VWVN
ff:le dossier	hGQB<?
ff:le guardamo	AJCEaE
ff:le loyer	a=eJH4
ff:le montant	O]UKH?
ff:le numéro	HGaFX;
ff:le paiement	a>JNNE
ff:le prélèvement	dIPGHB
ff:le recordamo	?b_NG6
ff:le tarif	GNe?EG
ff:le taux	fQ?NK?
ff:le trésorier	7B>JCo
ff:lead to	hMKMM9
ff:leave .	KL_O_?
ff:leave at	AR@L:h
ff:leave it	a=UO2K
ff:left #	BI9BKj
ff:left to	1?=HEv
ff:left {x}	MNMODb
ff:leider nicht	THp:;-
ff:les #	:HMLGh
ff:les deux	]H9GGV
ff:less than	OKmJG6
ff:let it	XYZMH=
ff:let me	IJHM>_
ff:let the	MKZM<K
ff:let us	2:h@LO
ff:let you	CM]OZ>
ff:letter .	QJ=LFc
ff:lettre recommandée	EFZD:Q
ff:letzte mahnung	@H?MEm
ff:letzter tag	IK5L?p
ff:licence is	bLOCA;
ff:liebe eltern	BE7GYX
ff:liegt kein	k/KNM?
ff:liegt nicht	d89GC]
ff:liegt uns	a,?JBQ
ff:lieu de	AMNJ?_
ff:lieu le	aC]J?=
ff:liever in	aDJN_8
ff:lift out	HMKOEc
ff:like .	RA4B_U
ff:like to	3XIK?c
ff:limit ¤	aMMONC
ff:list .	U=O2RR
ff:list of	:N]MBP
ff:lo accreditiamo	(GIKJu
ff:lo contrario	eHKBR2
ff:lo que	,T_8k8
ff:look again	9]FM_N
ff:look at	3?gAIG
ff:loopt af	>:5K^^
ff:loopt tot	<c6F@O
ff:los recibo	^VOC:D
ff:lost .	SG;NGa
ff:lot #	>IRIJa
ff:lui ne	_L=LBK
ff:là .	2D>XUU
ff:läuft der	JI<bIG
ff:läuft er	LN^YH7
ff:límite de	=AHNKk
ff:m #	L5UI1V
ff:m .	C75AIw
ff:m n	AJaNNF
ff:maak het	B;MNMg
ff:maand .	9;QY;V
ff:maanden .	I?qV70
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP=S
ff:mag u	AG_Ya.
ff:magazzino al	V_IGG8
ff:mahngebühr #	9MKOOg
ff:mahnkosten #	:BLNJe
ff:mail .	AL]@8Z
ff:mail it	=E<N_R
ff:main .	UN@JH^
ff:maintain sufficient	icAKK)
ff:majoration de	aHGNMF
ff:make it	6G6KJm
ff:make sure	SW@Ma;
ff:maken .	0hCGW=
ff:maken kan	h<FJ@J
ff:mandat liegt	d=FKC>
ff:mandat vor	ZZFMI5
ff:maternity pay	@L^MGI
ff:maturity .	aG/JVD
ff:maturity value	;LUNMR
ff:may ask	HFPL;Z
ff:may be	S;DX2Z
ff:may concern	@G<MEj
ff:may have	eBeK=2
ff:may lead	hMKMM9
ff:me .	gG]EL1
ff:me have	XKJN>R
ff:me lo	EDXK@U
ff:mededel #	cHKKM?
ff:mee .	XF5AaB
ff:meer .	VFW5NR
ff:meer te	;76HFt
ff:meet is	BMD=Za
ff:meet {x}	WJ=EYD
ff:mehr .	KFS<BT
ff:mehr offen	:HJLMf
ff:member who	ZHXaE;
ff:memorial day	d?HKAG
ff:merci !	p60LF4
ff:merci de	5YG@QZ
ff:mercoledì {x}	=HKX:a
ff:mese .	-94VRp
ff:mese más	<GI]BS
ff:mesi #	=LMB?Z
ff:mesi .	.6GbUQ
ff:mesi di	NFOE<_
ff:mesi prima	AGiE?@
ff:met de	QW]8Z6
ff:met deze	@D<K<l
ff:met een	>^_?C>
ff:met het	@L[M/[
ff:met vriendelijke	@aBU:Y
ff:met {x}	UI0E4i
ff:meter .	UJWI;I
ff:meter read	<]EMHY
ff:method direct	%}NKA#
ff:midnight on	aG>NJM
ff:migliori saluti	>J<GeD
ff:mind ?	I>MKF[
ff:minut .	PF>IQ^
ff:minut before	=IGNBi
ff:mise en	bN<B?H
ff:mit .	aD7JBL
ff:mit der	naX?M%
ff:mit freundlichen	O_9L5U
ff:mobil home	aHaII6
ff:modalità :	a]5II3
ff:mode de	IcQJI'
ff:moet u	@BaI>X
ff:moin de	_68IFP
ff:mois .	4=PUVM
ff:mois avant	JHaEEI
ff:mois à	MGfCB?
ff:molestia .	?LZH;V
ff:mon {x}	AI=HVQ
ff:monat möglich	gHFIE9
ff:monat nach	aJIKHA
ff:monat vorher	DK_>BJ
ff:monat zum	FKgDHC
ff:monate vorher	JKtHF1
ff:monday {x}	PD=I9_
ff:money .	6_]EQO
ff:money is	7]7a^M
ff:money on	>ICIbL
ff:montage .	BJGJBf
ff:montant #	a>6D?M
ff:montant :	IL=ONh
ff:montant ttc	A?<IIf
ff:month .	ZNP^N>
ff:month and	^KK<AS
ff:month at	CLlSG6
ff:month from	IJ5KJm
ff:month payable	9MYMMN
ff:month to	QVEP<[
ff:month until	iMOLC7
ff:month ¤	HKaMLG
ff:monthly charge	_@dKK:
ff:monthly payment	WE<LLa
ff:more than	_C3EPT
ff:more to	JNCNMa
ff:morn .	8MOGV[
ff:mot runs	IM=M?k
ff:motivo :	CFML>]
ff:move to	>L^Ma@
ff:mq #	IHKNNa
ff:mr .	;>YI>U
ff:mr ashworth	JLBMMa
ff:mrs .	ENKNJa
ff:ms .	DLENJe
ff:must be	eX^UO(
ff:must have	.FPK[X
ff:must reach	7FMNJk
ff:must tell	:CZDDW
ff:mutuelle à	KF=NIg
ff:muy tarde	AAaIIM
ff:mw .	CE<K@h
ff:mwst #	;@4H?o
ff:mwst .	A_^G@>
ff:más tardar	6g4D>L
ff:más tarde	8IVX^>
ff:même .	_7UHGG
ff:möchten sie	GCcG;G
ff:möglich .	gD[=99
ff:möglich bis	>^ZADE
ff:müssen nicht	?[6EEe
ff:n #	2^l<0:
ff:n .	A0E;Dq
ff:n de	BMKMLa
ff:n v	aJXLH=
ff:n º	U<9J=b
ff:n'a pas	5MQT7_
ff:n'avez aucune	2d@IIY
ff:n'avez rien	*TgM0G
ff:n'est pas	F=DBY[
ff:na de	SA9YZH
ff:naar de	QYb0HD
ff:nach #	9I<G;q
ff:nach bekanntgabe	aJIKHA
ff:nach der	9?GGQg
ff:nada .	-mU;J:
ff:nada :	?^CZFI
ff:name :	8GWJ<W
ff:name of	gI=L:B
ff:navidad .	^?FLEP
ff:nd payment	LaOON;
ff:ne le	GCBJEc
ff:ne pas	L=8F:i
ff:ne reste	LJBNJc
ff:ne sera	Z=X]Y.
ff:ne vaut	bC^MM@
ff:ne vous	-H11Yl
ff:need .	/;:BOm
ff:need a	J<EBHe
ff:need do	FJ<]Db
ff:need not	>LYIOQ
ff:need the	KK?IdJ
ff:need to	)ETW:c
ff:needn't do	<HCLDg
ff:neue jahr	_XQJ=B
ff:new balance	CKBMNf
ff:new card	1<jD?G
ff:new customer	CLSH?Y
ff:new one	7VgA=@
ff:new ones	<NgMJH
ff:new price	JJ9[Bh
ff:new rate	?L=N^S
ff:new year	=K^Y9I
ff:next bill	X8[NJJ
ff:next day	HGRa>:
ff:next inspection	KL@MKe
ff:next one	CKWa>U
ff:next statement	JaKMMC
ff:next work	KdGMG<
ff:nicht .	0ZAHY_
ff:nicht ?	8Q2D6i
ff:nicht ab	o?;KKF
ff:nicht bis	CHpEH9
ff:nicht mehr	09UJ2g
ff:nicht mit	dADB@M
ff:nicht spätesten	LMANNa
ff:nicht von	DA_]7@
ff:nicht vor	t%/AKP
ff:nicht zu	3aUHVL
ff:nicht übertragbar	=@i<A=
ff:niente .	2B3SKe
ff:niet .	RMaQP=
ff:niet ?	[JO>CN
ff:niet betaald	aH<LJN
ff:niet dan	XBD_T9
ff:niet door	R?<FJc
ff:niet nodig	5gLK>E
ff:niet over	3hFKEA
ff:niet te	WJHO>V
ff:night before	]G=MAN
ff:niks dan	VJ_M5@
ff:nil .	<LGNLh
ff:nl #	Im>G>3
ff:no .	M=#V*v
ff:no :	]H9L=W
ff:no action	/;FMKt
ff:no cash	@D_J:M
ff:no change	;DdF?E
ff:no es	9AVJ>a
ff:no extension	LN:JIg
ff:no fee	cI.DTa
ff:no further	d>K@;I
ff:no hace	6_YZA>
ff:no hacerlo	]IMAa2
ff:no la	;9gB8M
ff:no le	:F[FTK
ff:no lesson	UGAU7Z
ff:no lo	PCFZ3Y
ff:no longer	^1VTOB
ff:no me	d5W@6J
ff:no money	cKAI[@
ff:no more	XFXE>F
ff:no need	5]GJ8_
ff:no nos	C@aWCE
ff:no obligation	CJFNKa
ff:no quier	Bc<KMI
ff:no school	8E4FEp
ff:no se	"*aMWY
ff:no te	PYHa.K
ff:no tiene	JOE?2c
ff:no use	CW<I8i
ff:nobody will	QMaLDB
ff:noch #	HLaMCF
ff:noch bis	[A6V<T
ff:noch nicht	VI9G]I
ff:noch zu	<EKLGf
ff:nodig .	3fACPO
ff:nog een	<<SWYC
ff:nog niet	gBHE=D
ff:nog te	>HMOOd
ff:non c'è	?V:FaS
ff:non ci	;CV=1i
ff:non deve	.R;O?m
ff:non le	?[?@aI
ff:non lo	W^SGA?
ff:non risulta	@KIOIe
ff:non serve	5=XIQY
ff:non si	N;YY4K
ff:non è	a9Y=W@
ff:nos salutation	9BYJPV
ff:not a	&?aG4p
ff:not an	BF=JHi
ff:not be	PH]F>N
ff:not for	Ic_@98
ff:not have	6J:MAv
ff:not in	iJ?H3=
ff:not later	LJWM<Z
ff:not need	F8hLFO
ff:not paid	aG4J6^
ff:not pay	4=;I<y
ff:not receiv	XIdLL,
ff:not renew	_=sKL)
ff:not send	9]DH^Q
ff:not the	_J>LHM
ff:not to	DBCJ:g
ff:not transferable	JLgNJ<
ff:not valid	>HBH;e
ff:not what	@a9NHf
ff:noth .	.;YBJa
ff:noth and	;Ja_<>
ff:noth else	;@XaJR
ff:noth for	;XAL>Z
ff:noth further	<>8MJt
ff:noth has	AMGaBE
ff:noth is	%7QJ>j
ff:noth more	D>UKFW
ff:noth to	'RGCIm
ff:noth will	<JeJAD
ff:noth you	?BYHX]
ff:noth your	bI4;XJ
ff:notice .	MJ?XQ[
ff:notice of	JNPNaA
ff:nous .	4CKAGj
ff:nous avant	HR?Kl6
ff:nous devez	?DCMFg
ff:nous ne	9CaDLK
ff:nous vous	CUaB4O
ff:nouvell de	A]AaPK
ff:november #	JMCLDf
ff:now #	AXbLI@
ff:now .	2DTEVY
ff:now :	Uf[NA1
ff:now due	:ANNMj
ff:now ¤	67]IHR
ff:nr .	I<'DNj
ff:nulla .	@IY?8d
ff:nulla è	8=9B=p
ff:number #	QG;G@a
ff:number :	:F<M@u
ff:number as	iCBNH=
ff:number of	jBdJD6
ff:number on	A>YIm.
ff:numero verde	CK;AaK
ff:numéro de	KGaEBD
ff:nur für	8[3?@o
ff:nur mit	AJeK<B
ff:nächste abbuchung	=DUHIb
ff:nötig .	<@^=DS
ff:o en	T7WQPJ
ff:o por	n5QDB;
ff:objet :	EF:L9w
ff:obligation .	CJFNKa
ff:of #	X7NR9S
ff:of a	SHKF<^
ff:of charge	P;PZPM
ff:of each	iFQIJD
ff:of expiry	BMDNLm
ff:of grace	]:RHCD
ff:of it	ZHSH:N
ff:of our	@LSMDa
ff:of payment	N?GNM[
ff:of r	aGEJBL
ff:of rs	QWUH5I
ff:of that	CH8LHh
ff:of this	CWO[7S
ff:of us	CXAJg8
ff:of you	KKXL@N
ff:of your	BWLG7_
ff:of {x}	HT1EUe
ff:of ¤	c7LGKK
ff:off .	T6aGGH
ff:off for	gDDJ;D
ff:off if	tBNON-
ff:off the	[V8aQ7
ff:off your	:EMaBa
ff:offen .	3F_HIZ
ff:offence .	?MXMa<
ff:offener betrag	<IMMOf
ff:offer to	[LON7I
ff:office by	6]aM@O
ff:office clos	;K;Haa
ff:office hour	iINNI7
ff:office or	U:=MKQ
ff:og link	IIGMFb
ff:oggetto :	;@2I7~
ff:ogni scadenza	R=EKJS
ff:ohne kündigung	EE:cCY
ff:ohne weitere	c4>GCJ
ff:old one	GFUJ=V
ff:oltre il	SHVK_=
ff:om #	TC?GbC
ff:on #	H[W^X9
ff:on .	)WV7<h
ff:on :	=FdJj5
ff:on a	,<LG4n
ff:on account	b<DMTC
ff:on after	YJgGD+
ff:on anyth	aI<FXG
ff:on as	fM<FFJ
ff:on by	<F9JFo
ff:on file	:BZHYH
ff:on for	>CBk+S
ff:on from	DLEJcM
ff:on it	MBQJ7]
ff:on ne	9OKCUU
ff:on or	>EPDR[
ff:on saturday	EKE^?N
ff:on that	kHMJA.
ff:on the	Y[Q@EK
ff:on this	9GNHD_
ff:on thursday	BLQJ:[
ff:on time	bOIKEA
ff:on to	AMVL@a
ff:on us	>GCMZ^
ff:on vous	@GVF<]
ff:on with	gKVMI:
ff:on work	TBcGF=
ff:on your	LQKOh7
ff:on {x}	8KOEY^
ff:onderwerp :	GGBLBg
ff:one .	CDU>E]
ff:one ?	M49J5g
ff:one day	ZBTIf2
ff:one go	aJ;HDH
ff:one in	fHcMH1
ff:one the	]J@LaA
ff:one year	AHVH?R
ff:online .	@HVMYJ
ff:online by	m;HM@9
ff:only .	[94?WL
ff:only ¤	cMFNEF
ff:ons kantoor	BZRZV:
ff:ons niet	i>HJJ@
ff:ontvangen op	N?INKa
ff:ontvangen {x}	eMaK;8
ff:onze reken	FNMOFc
ff:ook niet	NB:BEa
ff:op .	X>XAa4
ff:op de	6MZ3j@
ff:op onze	;ILJaI
ff:op te	GKeII?
ff:op tijd	[:TBPH
ff:op uw	RPfH9:
ff:op {x}	M:?FPa
ff:open #	HD1HdM
ff:open balance	@NEMHf
ff:open memorial	d?HKAG
ff:open on	NM?MBd
ff:open the	IMdHDM
ff:openstaand :	5BIOJp
ff:opzeggen kan	TR@B>V
ff:opzegtermijn .	LMbIK>
ff:or #	<B7Jj;
ff:or a	Aa6B;]
ff:or at	j4aKA8
ff:or card	QK@N^G
ff:or contest	fMKNL<
ff:or ring	<]WNFI
ff:or the	bAIG8O
ff:or transfer	9FFNGj
ff:or your	V>GBPS
ff:order by	?H<L<q
ff:order to	JIGMId
ff:ore #	RW6Q,a
ff:other half	cOLOEB
ff:other ¤	aN@N>T
ff:otherwise .	aNe:G3
ff:otherwise the	YN>A]@
ff:otro #	?KYaC8
ff:otro año	>CFa7Q
ff:otro particular	EC?AXZ
ff:ou au	cGLLHC
ff:ou en	fIMNJA
ff:our account	RNCNFa
ff:our bank	[NKN]=
ff:our client	FKCJFf
ff:our company	GJCOKf
ff:our record	iDHYE<
ff:our standard	KLeNN<
ff:our website	cJCNHC
ff:out .	Q<]EBP
ff:out at	CJ?MPX
ff:out by	5AZJVQ
ff:out in	C?<L]Y
ff:out of	>@eDQJ
ff:out on	ZG(OZV
ff:out to	eEDHAM
ff:outstand :	6HOOOj
ff:outstand ¤	7BBNIm
ff:ouvert le	EMAG?e
ff:over #	(WZUaD
ff:over .	[>a>EI
ff:over te	Kd?FV6
ff:over the	FE>^Aa
ff:over ¤	[K7J<Y
ff:owe noth	JL>NKe
ff:owe us	D<GMGl
ff:owed at	CB2LBp
ff:owing .	8MOMLb
ff:owing ¤	6@MNOm
ff:p #	GLANCj
ff:p .	B:hBEE
ff:p a	aA^IB<
ff:p m	T?;Ea_
ff:pack lunch	GLHFbA
ff:paga con	LZ?JJR
ff:pagar #	;FMOOe
ff:pagata .	@KANHh
ff:pagato il	cUIHD:
ff:page #	aJ8K9X
ff:pago :	GFQG?a
ff:pago de	bEDDEH
ff:pago domiciliación	9ePHM8
ff:pago {x}	]=CNNK
ff:pague en	?]GNMT
ff:paid .	YHJJ@O
ff:paid :	iJcNM/
ff:paid ?	hINOO9
ff:paid by	kYAG^/
ff:paid for	eE?I>O
ff:paid in	+DUHYa
ff:paid on	0J<L?u
ff:paid online	p@DL9@
ff:paid to	<KNN_H
ff:paid up	8HaL;M
ff:paid with	6L=MW_
ff:paid {x}	8D[J4_
ff:paid ¤	FJaLKF
ff:paie en	gBGNM8
ff:paiement {x}	>IGLEe
ff:paper .	>JjIA<
ff:paper bill	Q@EO>Y
ff:par carte	H?ZIFR
ff:par chèque	T0<HAX
ff:par la	VVEaR@
ff:par le	2GO[]A
ff:par lettre	JJYI>R
ff:par mois	8G_=PJ
ff:par virement	j*4BSF
ff:par vos	aG<EVJ
ff:par votre	a:<NMI
ff:para la	[GKZU6
ff:para no	XI<MKT
ff:para que	C]>KHV
ff:parish hall	BMLOIa
ff:park .	5MYLGa
ff:part .	^O9HRQ
ff:part eur	hNOOM9
ff:part of	2KHMLi
ff:part until	dKHNK?
ff:part {x}	L;aIDE
ff:partir de	P5[QQE
ff:partir del	OCaTY9
ff:partir du	^SHE:H
ff:pas .	@C6G<m
ff:pas besoin	@FOV6d
ff:pas de	k/_O,;
ff:pas une	OF=KBd
ff:pasa a	aEOE<M
ff:pasaremo por	;DYKHU
ff:passé ce	L@RTX?
ff:passé cette	YFaY82
ff:patient :	>CAK@h
ff:patient balance	5BMMNn
ff:pay .	0GIBOn
ff:pay :	TV9JMW
ff:pay a	Ob?a@;
ff:pay at	OXAL8S
ff:pay by	X*>G9d
ff:pay date	ELEMMf
ff:pay for	?LaH:O
ff:pay in	j3BGAE
ff:pay it	^4;JaL
ff:pay or	fMKNL<
ff:pay the	a8YIg5
ff:pay this	GMMOJa
ff:pay until	EKIM@i
ff:pay within	;G]MYL
ff:pay you	4FBK[i
ff:pay ¤	JbJY3H
ff:payable :	CKNNNa
ff:payable by	?d=G9N
ff:payable to	M?=G@c
ff:payable ¤	CEaOOE
ff:payer #	AICNAj
ff:payer :	CF;ILm
ff:payment #	e;LMIA
ff:payment .	4B0CO}
ff:payment :	R;?MJZ
ff:payment by	gE>N;=
ff:payment due	b5KKBI
ff:payment for	CLAa@Z
ff:payment must	5HNNYf
ff:payment of	P@TIUI
ff:payment on	p<LNI8
ff:payment plan	fL?KZ4
ff:payment receiv	bDBKFG
ff:payment {x}	@KZMIR
ff:payment ¤	?kTOK;
ff:penalty is	FKANJa
ff:penalty of	bM:I>E
ff:penalty ¤	;LCN=k
ff:pendiente #	@FHDEg
ff:pendiente :	8CGEMk
ff:people on	aM:LEI
ff:per altri	8FOj4A
ff:per day	aKUJS9
ff:per favore	SHAYa=
ff:per il	hY"4:Q
ff:per iscritto	?GfX3D
ff:per la	4<USUQ
ff:per maand	;BKZ7W
ff:per month	aGEUGL
ff:per non	@BVBDR
ff:per un	Q;aa0D
ff:per {x}	=aQP4R
ff:period .	>LX^CH
ff:period :	aLgKB4
ff:period {x}	e=8IDE
ff:periodo {x}	IE4FKp
ff:person .	UK?MVL
ff:person discount	AG=MMi
ff:phone #	aDLMJC
ff:phone or	a@ZMEE
ff:photo id	R@ID]G
ff:pick up	8IBN>n
ff:piso .	AIKMdQ
ff:più tardi	FZ9HaG
ff:place .	9CfE?M
ff:plan .	<D?W:f
ff:plan ¤	2KOLHc
ff:planung für	FLFKaC
ff:please !	aF>C2P
ff:please .	aEVH)T
ff:please bring	]J3>SU
ff:please clear	@I[M?]
ff:please disregard	AO?NNi
ff:please do	;L>LeN
ff:please don't	4@AK@o
ff:please ignore	@MHMJe
ff:please keep	>^3LCc
ff:please let	>GZLZH
ff:please maintain	a[MMN5
ff:please make	3hAMa9
ff:please pay	[.[JOH
ff:please send	M]JM8U
ff:please sign	8JPL;i
ff:please tell	??TMUU
ff:plus .	FJ=SH_
ff:plus rien	9:KE@g
ff:plus tard	N;F<U]
ff:pm .	HV9G*n
ff:poi ?	EVfK@9
ff:poi la	ZHV=8S
ff:point .	@L^LFH
ff:poli #	?>YH?S
ff:policy will	ZB@JI]
ff:pool open	h>HKA@
ff:por #	=@P78a
ff:por carta	?CZE=S
ff:por el	NEY<VD
ff:por escrito	:aHO>Y
ff:por favor	i8;EWB
ff:por otro	AFXf?2
ff:por su	(GYB<j
ff:por transferencia	n5;HE=
ff:por un	=RaS8N
ff:post it	KMFNKa
ff:post office	P58J?a
ff:pour la	:@aMa@
ff:pour le	D<ACHi
ff:pour les	LN@F;f
ff:pour un	HPQQ5U
ff:preavviso .	CGhC=H
ff:preavviso di	@GMIBa
ff:prega di	j99S5J
ff:preghiamo di	=J[KKU
ff:premie ¤	@;gC9@
ff:premium :	@M]MLG
ff:premium is	[GQKL9
ff:premium ¤	?KhJH:
ff:prend fin	WI?KEX
ff:present :	GLKMBf
ff:presente .	?KCMFh
ff:previou read	JMHOLa
ff:price .	CHUZ=S
ff:price :	Ca9DaN
ff:price is	;A8IaZ
ff:price ¤	:<PA6^
ff:prima .	@FaFQI
ff:prima rata	g<BJI;
ff:principal sum	LOFNOa
ff:print {x}	EK>^LV
ff:proof of	=IaK:S
ff:prorroga por	JKaFIF
ff:provid .	]MUMQ@
ff:prämie chf	EMaLIB
ff:préavi de	EHaZH9
ff:prélevé sur	FaWKF>
ff:prélèvement automatique	BhFDX'
ff:public .	aIZJ?;
ff:puede pagar	U;4GCb
ff:put in	EMg>X<
ff:put the	:FRaXA
ff:può recedere	CFgJBF
ff:pünktliche überweisung	h4GID>
ff:que abone	FIIMLa
ff:que el	XUDLb9
ff:que hacer	1VG?7f
ff:que la	XZYA8<
ff:que le	BW@J>]
ff:que lo	7a;Ce8
ff:que no	LO_5]<
ff:que nos	8QDMFd
ff:que se	=E]KGO
ff:que usted	?][HH;
ff:que vous	YSaFDB
ff:queda por	9DLNNh
ff:queda sin	b@RIAC
ff:quel giorno	CGLF?a
ff:question :	aFOIW@
ff:question ?	;aO@6T
ff:quiet word	kJCKB7
ff:quince días	IHFJGa
ff:quinze jour	DGAB@f
ff:quota di	LN_M<F
ff:r #	B^7G1a
ff:r .	S<L=4a
ff:rag .	NH?IBY
ff:rappel ne	nLMOM1
ff:rate #	Q;PICT
ff:rate .	[CFJa<
ff:rate ¤	RL?NK^
ff:raten sind	V,FHGZ
ff:rather not	6aPFKK
ff:re :	@B0H@u
ff:reach us	5Bd]7M
ff:reach you	@FOM?f
ff:read {x}	GHBMEe
ff:real tree	FJHN:m
ff:recargo del	dKCEE?
ff:receipt .	DJXL?O
ff:receiv .	9G<L[b
ff:receiv after	qM>JB4
ff:receiv from	INDOKe
ff:receiv it	gOOPO9
ff:receiv your	AOMOKc
ff:receiv {x}	@GIG^Q
ff:receiv ¤	dJLOMA
ff:rechnung #	DGCADm
ff:rechnung begleichen	1=DKi<
ff:rechnung ist	8aBEEa
ff:rechnungsbetrag #	FF6NGb
ff:recibo .	ZXcKF5
ff:recibo de	8G=EHp
ff:recibo domiciliado	>RKMOc
ff:recibo se	8YTD;R
ff:reconduction tacite	@[&BEq
ff:record show	lFDJG9
ff:recordamo que	@a_NH8
ff:ref :	AF=LEo
ff:reference .	aISMFE
ff:refund ¤	JO@N@i
ff:regular #	BKDOMe
ff:reken nl	Td?H@8
ff:remain our	aNKNNL
ff:remplacement de	MMENAf
ff:rendez vous	WDdC^*
ff:renew .	;Zg6P>
ff:renew at	A[gMF4
ff:renew automatically	]?BTAU
ff:renew before	NOeOO>
ff:renew by	@<QGBX
ff:renew for	HG[aC;
ff:renew in	]KF<b5
ff:renew is	LNpMF1
ff:renew on	]FG_?H
ff:renovación automática	;YAFGa
ff:rent .	DKgJK=
ff:rent is	7MBMNf
ff:rent ¤	8CcI<N
ff:renueva solo	:fY@C8
ff:repart pour	@^_[C1
ff:reply to	DN:a;h
ff:request for	<KGMHg
ff:requir .	5=?KFq
ff:rest #	6DBKBo
ff:rest by	hJOOL7
ff:restant ¤	?EMNMd
ff:reste dû	I@CHHb
ff:reste en	AI?N@l
ff:reste à	1a9MUa
ff:return it	@G;NLm
ff:return the	EG5L:o
ff:return to	CI_L_9
ff:reçu le	fM?LHC
ff:rien .	V?5D@_
ff:rien ne	K6ITSO
ff:rien à	2XaF)Q
ff:right to	h<FG?C
ff:rinnova da	:EVFHa
ff:rinnovo :	HGiLK8
ff:rinnovo automatico	;QQ>AU
ff:rinnovo tacito	B<8GKm
ff:rise to	_MEOd7
ff:roll on	@_HJLR
ff:roll over	<Eaa?-
ff:roof ¤	BMMNLb
ff:room #	;G7NaU
ff:room .	ML]M?G
ff:rose penney	3LHNNy
ff:rs #	3VHG4k
ff:rs .	h:aDJ7
ff:run out	>JcJWA
ff:runs from	]E;LHW
ff:runs until	PH:LFg
ff:réf .	HCXF>T
ff:régler par	jCJKF6
ff:réglé #	a.9NNL
ff:s #	jE3W6C
ff:s .	+:BB5}
ff:s ¤	2FaHVK
ff:sa #	BJ9GaG
ff:sa date	]F?KGL
ff:sabato {x}	DKA_;S
ff:safe .	?aAKJK
ff:sagen sie	=GTU_;
ff:salario base	FO?NJf
ff:salary #	DLENKf
ff:saldo #	O@WHFO
ff:saldo .	0X@LF[
ff:saldo :	8ACLFr
ff:saldo a	Q@7I9[
ff:saldo anterior	BKIONd
ff:saldo final	EJ?NLc
ff:salle des	[JAL;R
ff:salvo que	;?TB>W
ff:same .	S>@NI_
ff:same account	HMEMGa
ff:same as	HMGOJa
ff:same day	aGTIV<
ff:same term	LN:MMg
ff:samedi {x}	BHGMaE
ff:samen ¤	06DD.{
ff:samstag {x}	aa<aU3
ff:sans autre	jHDCH9
ff:sans frai	@;DH^M
ff:sans nouvell	@a?gOD
ff:sans objet	:DFLKj
ff:sans réponse	OF7TYH
ff:sat {x}	/@:_Fb
ff:saturday {x}	:XNa8N
ff:save ¤	O@DMKb
ff:say so	>[NL<W
ff:scade il	L=6KbO
ff:scade {x}	@IFNCk
ff:scadenza :	;F>MDq
ff:scadenza {x}	[.3F?Y
ff:scaduta il	HMHNGa
ff:schedul for	=IHNKf
ff:school {x}	@L?MDi
ff:schrijven we	EJa<<L
ff:schätzen wir	9M:Al>
ff:scusiamo per	>LZM=c
ff:se cargará	>D;GHm
ff:se entiende	<ENa>Q
ff:se ha	;IbGCJ
ff:se invece	<UDZ=X
ff:se le	c<HE<R
ff:se lo	3DIB4h
ff:se non	(WL4WX
ff:se paga	ZY9K^;
ff:se paie	gBGNM8
ff:se pierde	T:VW?G
ff:se poursuit	JM@LNc
ff:se prorroga	B?a@?J
ff:se queda	[=_F7A
ff:se renouvelle	<W@FU[
ff:se renueva	9aa>?9
ff:se termine	@Q0H=j
ff:seat #	3F9CWR
ff:sech wochen	:B^FQM
ff:second half	T?FGBT
ff:second payment	qFNNH3
ff:see it	>E^LHK
ff:see the	[KRK1R
ff:see you	>EGDKd
ff:sehr geehrte	CH?KDi
ff:sehr geehrter	AH?KEi
ff:sein .	^BZJU<
ff:seis mese	7CVWPK
ff:seit {x}	AGBH?j
ff:selbst .	PD?CaM
ff:sell you	GJBMKd
ff:send a	6EXHaJ
ff:send back	DN=O>l
ff:send it	WVFH:Q
ff:send the	S<P?4_
ff:send us	Ya8HQJ
ff:send you	[KdNG:
ff:senza tacito	JJiLE4
ff:sepa lastschrift	:iBKG<
ff:sepa lastschriftmandat	l4HNN@
ff:sepa mandat	T[:E;F
ff:separately .	=aJMME
ff:sera prélevé	KJaLKB
ff:sera reconduit	IJ?HIe
ff:seront prélevé	GbUMH<
ff:service charge	EI=NJg
ff:service due	IM>MIi
ff:set up	h9TMEF
ff:settlement date	EKLMKc
ff:sgd #	FJ@NEe
ff:shall be	RBIY>T
ff:share ¤	DJJNNa
ff:shop .	TJcHH?
ff:short sleev	AO=LWP
ff:should be	/C@K;x
ff:show on	FJLLEd
ff:show this	9FBKHh
ff:si intende	YDNA=P
ff:si no	[ZQhJ&
ff:si prega	k:;[;>
ff:si può	WI_FC?
ff:si rinnova	6AaDCU
ff:si se	UBA@TR
ff:si su	KKALDb
ff:si te	:GMd=A
ff:si vous	?EV=YQ
ff:si ya	TWNA<O
ff:sich der	MFV_?0
ff:sich nicht	FKV<aK
ff:sich um	ARP;?W
ff:sichtbar hinter	FKdBJB
ff:sie #	5@i;6U
ff:sie auf	dQFLH<
ff:sie bis	5CNbTE
ff:sie bitte	+^R>ZI
ff:sie brauchen	2eaC5P
ff:sie das	=BLYA[
ff:sie den	l8QI3D
ff:sie die	k-I=Q@
ff:sie es	ZEaJ<@
ff:sie haben	7Q]@>M
ff:sie im	GGTK<_
ff:sie ist	ILALGe
ff:sie können	6@1H5t
ff:sie müssen	N[D?EY
ff:sie nicht	"bVIeC
ff:sie sind	=F:WFd
ff:sie uns	R?TC]C
ff:siempre .	<BZCCZ
ff:sig .	?F9I<m
ff:sig ra	VC@J>X
ff:sign .	A@[HaM
ff:sign :	[E<HOL
ff:sign and	=LAMHg
ff:sign before	KNBNcA
ff:sign by	:E7KaZ
ff:sign up	:HHJBd
ff:signature .	EK8FaW
ff:sin costo	BG:G>i
ff:sin interes	DN9KDi
ff:sin otro	EC?AXZ
ff:since {x}	QWOH5P
ff:sind #	GL;E;h
ff:sind .	QI<J;c
ff:sind nicht	>C<aEa
ff:sind noch	MOaMMB
ff:single person	AG=MMi
ff:site .	=B;Maa
ff:site monday	aOPOP?
ff:six mois	7VNTVI
ff:six month	?KTZTG
ff:slip below	ONaOMA
ff:slot .	TM>O<b
ff:smt .	DN>ONg
ff:so .	KGJ[?Q
ff:so don't	a^@LCB
ff:so far	JK<NGg
ff:so it	_:PMKG
ff:so no	DH:L;h
ff:so on	nDGMG9
ff:so please	n6UL[/
ff:so that	4@[GaO
ff:so there's	:8dK=V
ff:so we	;G_BAM
ff:so you	8]cJ?A
ff:so you're	@^DNHY
ff:so your	]F9J]O
ff:sofern er	LKiHH4
ff:soit #	^KHM@M
ff:soit jusqu'au	KNIOIa
ff:sola .	:F;HIj
ff:solde #	7BDJJs
ff:solde à	JM?NLe
ff:solo .	OAo?:0
ff:somewhere safe	?hCML:
ff:sonst läuft	EJQXZ1
ff:soon .	6AfG=Z
ff:sorry !	?;T[3]
ff:sorry for	UY;HYD
ff:sorry to	:HgLHI
ff:sort code	iH@J?=
ff:sort it	ZCBM>N
ff:spese #	DKBMEi
ff:spese di	AG@LAp
ff:spring term	UJ@MMP
ff:spätesten am	=GAKBg
ff:spätesten {x}	?HEF[P
ff:sr .	V=IB7]
ff:sra .	-MMF5i
ff:st .	4EAH?q
ff:st of	e@aNN:
ff:staat in	fGB=5E
ff:staat klaar	IHEL:g
ff:stand order	[jDI9-
ff:standard variable	MMbON?
ff:start on	bL0KAa
ff:statt #	=JHF>f
ff:statu :	7E@K:m
ff:stay at	CI?LCi
ff:stay on	7TeJNI
ff:stay open	EOFOFd
ff:stay up	KNBO?i
ff:stay with	QNbWB?
ff:std .	=K>NIk
ff:stellen sie	LM^Na;
ff:steuer #	DM9LGf
ff:still open	aM[KC<
ff:still to	>MGONg
ff:stop it	=X;^FN
ff:stop on	CD4G?n
ff:stop using	KNIOIa
ff:stop work	ZBa=>A
ff:store .	Aa?MA_
ff:straight away	8CZMXT
ff:su abono	EFAKg<
ff:su banco	@=GNMl
ff:su contrato	XCMJ?R
ff:su cuenta	KaAA=P
ff:su favor	IKBMEf
ff:su iban	sGLMK*
ff:su tarjeta	A;DZQX
ff:su vencimiento	=a=LFS
ff:sua posizione	IE@NDf
ff:subject :	;H?I+w
ff:subject to	aIYMO:
ff:subscription ¤	tHAKJ-
ff:sufficient balance	Xf:MH9
ff:sufficient fund	aXKMN7
ff:suivant :	>HVaBL
ff:sul conto	Wp-96/
ff:sul suo	"XCHIt
ff:sulla carta	@JaV?F
ff:sum in	LOFNOa
ff:sum insur	<KUKLT
ff:sum of	AN>OLk
ff:summe #	.FLMMr
ff:suo conto	:[DKM[
ff:suo iban	(GGJIv
ff:sur la	O]9GYE
ff:sur le	HV3@OZ
ff:sur les	6WW[?Q
ff:sur votre	%a4=a_
ff:surcharge ¤	AMHNMf
ff:sure there's	1bENLK
ff:switch off	LGbLDJ
ff:t #	UK?MHV
ff:t .	MDSI3X
ff:t l	N=IMFW
ff:ta !	SLbM@@
ff:tacite #	JH2EMn
ff:tacito rinnovo	=OpHC1
ff:tag frau	FJAMFf
ff:take it	.^NaQ>
ff:take the	IGaX8P
ff:take you	ZV?MKQ
ff:take your	UCXM^>
ff:taken from	TI;NKc
ff:tale termine	YI_A>3
ff:talk to	GMdMD>
ff:tard .	BKAKcG
ff:tard le	Z?G<4a
ff:tardar el	4b5D>S
ff:tarjeta .	ZBV]E7
ff:tarjeta :	?^^NKB
ff:tax #	FM<ONh
ff:tax deduct	=M@ONl
ff:te bellen	j@IKL<
ff:te betalen	IV4GDZ
ff:te doen	6NLRB]
ff:te lo	W]5E;Q
ff:te maken	0hCGW=
ff:te veel	IG;H=i
ff:te voldoen	49IMMu
ff:te zijn	;UCAZO
ff:tea .	bE<K1X
ff:tear up	0NJOMp
ff:tegen {x}	:F3APe
ff:teilbetrag auf	O@=HDX
ff:tell the	4WgR9B
ff:tell us	"^O>H^
ff:tell you	JIZNb<
ff:tempo indeterminato	FLAKHb
ff:ten laatste	a@KKFS
ff:ten laste	BKAMGe
ff:ten minut	SOWL?M
ff:ten work	>JWNOQ
ff:term #	6D/JEz
ff:term .	7^>JcQ
ff:term :	dXDLBA
ff:term begin	XM<LGb
ff:term {x}	SC7I;]
ff:termijn van	KI>KGf
ff:termina su	JIANcA
ff:termine :	HL>Mf=
ff:termine le	@Q0H=j
ff:termine per	EGaJKI
ff:terug .	<WR9@[
ff:tevreden ?	JM?Le<
ff:textform gekündigt	KLCKLa
ff:th instalment	kHKON9
ff:than #	aFWERB
ff:than {x}	EMLD0_
ff:thank for	:AVEaW
ff:thank you	TB=?]N
ff:that .	G@l?9>
ff:that come	a>[GF<
ff:that date	cH_F[)
ff:that day	d<aPL(
ff:that is	.b8LVT
ff:that it	[GF7Ba
ff:that it's	AMCb9T
ff:that the	4a<bM_
ff:that time	JM:MCl
ff:that was	BK?NLk
ff:that we	[^5C4X
ff:that you	4GEVbO
ff:that you're	<MMl;/
ff:that your	6Di<a5
ff:that ¤	cJ5LJa
ff:that's ¤	?OHO@j
ff:the #	P;[R8J
ff:the above	:HKNJh
ff:the account	PpBG=2
ff:the agreement	O^YKH>
ff:the amount	9KVNIZ
ff:the back	jEXG8A
ff:the balance	nI[KA4
ff:the bank	R^8FWK
ff:the bar	aG[FW4
ff:the best	6I6KBq
ff:the big	IL>M[L
ff:the bill	P7QGB[
ff:the bin	;L=NaV
ff:the board	SH>LSO
ff:the boiler	>M[?RL
ff:the book	eI4Ja6
ff:the bowl	=MBLHh
ff:the box	OZAa9P
ff:the branch	?FVLFU
ff:the card	D[9XRV
ff:the charge	jJALE<
ff:the claim	6^EL8h
ff:the committee	LCK@fI
ff:the company	>KGL[[
ff:the cost	;:IMGm
ff:the council	3EYJ=b
ff:the counter	Z[8KVJ
ff:the course	bL5K3_
ff:the date	VAaM?K
ff:the day	KC_E/V
ff:the debt	fLXL<8
ff:the deposit	eLCJ=K
ff:the desk	CAbF=S
ff:the door	=FIAXU
ff:the driver	<K>NaP
ff:the enclos	J@YK.a
ff:the end	9FUP8^
ff:the file	L]ZMH>
ff:the first	];[E-G
ff:the flower	HMGK=b
ff:the form	.H_BTa
ff:the fridge	=KBN>h
ff:the front	KYaT;5
ff:the full	Y@?BNW
ff:the hall	5_7AaE
ff:the hear	DMHOJb
ff:the holder	JMfMI;
ff:the house	EFRF8c
ff:the keys	?LYL8T
ff:the landlord	;LGJ=b
ff:the last	rAEV/6
ff:the latest	;M;LX[
ff:the lease	@DhH>>
ff:the licence	aKPJ7N
ff:the list	<X;>^W
ff:the lot	:LAN]N
ff:the matter	[N<JWJ
ff:the monthly	@?cMMH
ff:the name	^BQ6:P
ff:the new	"PHaBb
ff:the next	QaZ]B7
ff:the night	_G=M@L
ff:the notice	ZJcOK<
ff:the number	;[YJ:Q
ff:the office	1@a?U[
ff:the old	QDLG#c
ff:the one	fD<H7C
ff:the original	FNDODh
ff:the other	VH_M:A
ff:the pack	=LPOJb
ff:the parish	BMLOIa
ff:the payment	AHFMCi
ff:the plan	AELFDa
ff:the policy	jJ?HF;
ff:the post	7FDLPh
ff:the price	9D5?Xb
ff:the principal	LOFNOa
ff:the public	7JfB6D
ff:the register	?NUOKa
ff:the remain	UNE[]<
ff:the reminder	>M_MEQ
ff:the rent	>N9_Hb
ff:the rest	c=NI?G
ff:the right	g<2H@P
ff:the road	LKdML<
ff:the roof	FM?MSa
ff:the school	aOGOX>
ff:the second	a9AK;S
ff:the secretary	<JTJPS
ff:the slip	OKcL?E
ff:the spring	RJ<LZJ
ff:the sum	]M@NKK
ff:the summer	SLdU:>
ff:the tax	cB?MCF
ff:the term	DKDKBc
ff:the test	cB]N?:
ff:the two	>NaNJN
ff:the unit	ALX^Z:
ff:the van	HJLGDa
ff:the vehicle	EJaMEM
ff:the wait	aEfL)=
ff:the water	=ISKC_
ff:the way	EK@MAf
ff:the whole	UE@dJG
ff:the year	GB5d6a
ff:the {x}	f_DG59
ff:the ¤	-C;LkB
ff:them .	(Dha1M
ff:then .	W=k;;:
ff:then and	aFJH;Q
ff:then on	NE<j4J
ff:then the	YJXa>:
ff:then you	AYaLMB
ff:there .	@ZOMGS
ff:there are	LERI@X
ff:there is	1KIQV^
ff:there'll be	AJ>MEj
ff:there's a	=TkD5D
ff:there's no	;MW@]G
ff:there's noth	3,aHRe
ff:these days	4lBMJ<
ff:these from	bZLMI0
ff:they are	eEE[9J
ff:thing .	1]1IBm
ff:thing we	<I@NaL
ff:this card	N<cG9A
ff:this certificate	;FKG;n
ff:this citation	fMKNL<
ff:this is	:1PBQg
ff:this letter	T@8BOa
ff:this one	MYPG=O
ff:this plan	X@]WD>
ff:this policy	KAaMMF
ff:this the	aMR_G5
ff:this time	:H>HR[
ff:this up	8@@NOo
ff:this week	HM>LAf
ff:those who	^IBI;O
ff:three month	EL^J:X
ff:three year	DM8JAq
ff:through the	?H?L_M
ff:through {x}	GX&ZNU
ff:thu {x}	BH:Jj=
ff:thursday {x}	SH7JK^
ff:ticket .	;NOBYM
ff:tien que	CQOK@^
ff:tiene que	"WI?Md
ff:till #	CN=OHi
ff:till {x}	GGOI.f
ff:time .	QEF:2m
ff:time :	>D@Ik8
ff:time and	HN<ONg
ff:time on	<^;a?C
ff:titular :	?G?KBj
ff:to #	Q:WRML
ff:to :	=JCMKs
ff:to a	nAP::A
ff:to account	6^IOHW
ff:to all	8H<[5d
ff:to an	aHPLJD
ff:to and	MV7J:a
ff:to any	cCeLD/
ff:to avoid	]dDHH1
ff:to be	96PL[V
ff:to book	;G8LeE
ff:to cancel	3na>])
ff:to claim	BLHNCh
ff:to come	=KfM?O
ff:to continue	?YuHJ#
ff:to do	(WCB3j
ff:to drive	HInMF4
ff:to extend	LMeNL=
ff:to get	H_WD?E
ff:to go	%Va:0c
ff:to have	R?[YNB
ff:to it	aAWGE?
ff:to keep	7?~E?1
ff:to leave	FKlNK:
ff:to look	9aaM?L
ff:to make	4KXNI[
ff:to me	>aENJG
ff:to mobil	IKBOLd
ff:to month	7aIS>[
ff:to mr	KG9L7m
ff:to our	4JaAYX
ff:to pay	S]+U/Q
ff:to put	IMgNL;
ff:to renew	EKtMH+
ff:to say	CJTa<G
ff:to see	<@bJ>L
ff:to send	AaKLIQ
ff:to sign	9F[Ca@
ff:to site	aOPOP?
ff:to stay	?WqLD.
ff:to stop	9aXHAD
ff:to tell	EAaKa9
ff:to the	a0;4[Y
ff:to this	CL9a9j
ff:to us	DAcH>N
ff:to use	@LVNEQ
ff:to you	;;OFNe
ff:to your	R:2W/h
ff:to {x}	P?4A=p
ff:to ¤	W@MFZG
ff:toch liever	>[R@DN
ff:together with	@^8MEc
ff:top #	9H<K9u
ff:top up	cBMLFB
ff:tot #	Q90@(s
ff:tot de	9KZWBS
ff:tot eind	LMINCc
ff:tot en	P]3B5Y
ff:tot zes	dFMNN>
ff:tot {x}	BM=^WN
ff:totaal ¤	":5FcZ
ff:total #	>11H:~
ff:total :	?GDNLl
ff:total a	?LKOMd
ff:total amount	eD]NJ9
ff:total charg	CKAMGk
ff:total chf	JE:MLm
ff:total due	fMEN@?
ff:total ht	@BJLAi
ff:total now	;AOOMi
ff:total ttc	qC:II-
ff:total ¤	ja0E+<
ff:totale #	e4"EAR
ff:totale ¤	8ICMKo
ff:tout est	:JCM>m
ff:tout le	=B8H_S
ff:tout moment	AX?Y:Y
ff:tout seul	T?bD>C
ff:train on	NIFL>Y
ff:transfer the	8B?OHk
ff:transfer to	c@KKEA
ff:transferable .	JLgNJ<
ff:transferencia .	mT=JH3
ff:tre mesi	AE?D<j
ff:tres años	Ua6?TO
ff:tres mese	aE>LZG
ff:troi ans	=G^Ba@
ff:try again	WR@MLI
ff:très vite	=UU>8a
ff:trésor public	hC?HD=
ff:ttc #	oA/HI@
ff:tu tarjeta	:CiE?A
ff:tu veux	@D7F?o
ff:tues {x}	KOHOHa
ff:tun .	?a7CJa
ff:turn off	ZZ^GI2
ff:turn up	@I:KZa
ff:twelve month	?IZH@N
ff:two days	^B>K=X
ff:two month	?JcKID
ff:two week	AH3KBs
ff:u .	P@L?8a
ff:u aan	LLTE>]
ff:u dan	?E[Fd5
ff:u dat	E;S?XU
ff:u de	V<aUQ?
ff:u doen	FGGMFc
ff:u een	AZ=A9b
ff:u er	BHM_a1
ff:u hebt	>a6EeG
ff:u heeft	FJ@LIe
ff:u het	W;jG7?
ff:u hoeft	JSC7)d
ff:u krijgt	7KaXIB
ff:u kunt	CEVDaC
ff:u niet	YU8]QF
ff:u nog	BHUa@<
ff:u ontvangt	IK<NJi
ff:u voor	UaJG<=
ff:u wel	YB9JIT
ff:u zelf	[:NFVF
ff:uhr .	N[6CRO
ff:uhr im	PYDLe7
ff:uit de	BD5A2t
ff:uiterlijk {x}	@RVC6a
ff:ultimo giorno	H<5C?q
ff:um #	UUVYX6
ff:um ein	?FX4BU
ff:um pünktliche	h4GID>
ff:un abbraccio	UM.YPL
ff:un abrazo	5TH[<_
ff:un altro	CGbM:G
ff:un an	:JAS0g
ff:un anno	TUUXP4
ff:un año	;OaKJL
ff:un compte	fBUML3
ff:un mes	]M_99B
ff:un mois	Z5K:6_
ff:un nouveau	?Ip<:7
ff:un saludo	XZ/6?a
ff:un seul	dCCNL@
ff:una mail	JXgEE1
ff:unbestimmte zeit	>NKb>H
ff:und am	@E=^=[
ff:und danach	7X0E?i
ff:und die	YI<W6^
ff:und ist	UHX@YB
ff:und wird	BHDKKe
ff:und {x}	IM@Mf<
ff:under the	aFMMGB
ff:unit #	WL=I8^
ff:unles the	DLcLEO
ff:unles we	?GFFaG
ff:unles you	;AdBAE
ff:unpaid .	DIJNJf
ff:uns bis	;HGACe
ff:uns nicht	o-MJB7
ff:unser konto	l=CLB;
ff:until #	CITMe=
ff:until :	FICLFh
ff:until you	SBfHE?
ff:until {x}	Qa7CKX
ff:up .	7>KBDi
ff:up :	HJCLDi
ff:up and	_K^LA<
ff:up by	_>HKAP
ff:up for	8J=VZU
ff:up from	EMDNFb
ff:up front	>FaKFG
ff:up on	(^8KUf
ff:up the	FKAIBh
ff:up until	<HAM;n
ff:uren #	DN=OJj
ff:us .	LI[>AQ
ff:us a	hW=IY>
ff:us and	U^@LBP
ff:us at	@VDY?Y
ff:us by	4bOCGW
ff:us for	ILaC[<
ff:us have	<FhMA@
ff:us in	<]9YGa
ff:us know	9?dDVO
ff:us on	TC]M@D
ff:us that	GKCOLd
ff:us the	^HCL9Q
ff:us to	K]WG8G
ff:us ¤	H?bMCC
ff:usd #	KLZLZ@
ff:use the	qC5EXB
ff:use your	gHIOJ;
ff:used #	?BINKg
ff:using your	KMEMJa
ff:ust #	<=@FAk
ff:usted .	F?MC[Q
ff:usual .	5KHNIo
ff:uw nieuwe	X=NH[R
ff:uw reken	AhUKB?
ff:uw verzekeraar	HIENMc
ff:v #	YGPMa<
ff:v .	aDAH9K
ff:valable jusqu'au	KLDMGf
ff:valid to	HJ:KKg
ff:valid until	WBMH;S
ff:valido fino	KJ=JBl
ff:value ¤	cK?ILC
ff:van #	R+U?YO
ff:van de	7QSN[J
ff:van het	6ADU/i
ff:van je	EF=F4o
ff:van ons	9B[99U
ff:van tevoren	HVKF>X
ff:van uw	Tb1E]<
ff:van {x}	28EcMT
ff:van ¤	>>GB<m
ff:vanaf #	9@IH,o
ff:variable rate	CMfMG=
ff:vast .	:ILV_:
ff:vencimiento :	a<9MEM
ff:vencimiento del	fDILM<
ff:vencimiento {x}	7@4J=~
ff:venerdì {x}	6DIWUS
ff:verbrauch #	<KDLIj
ff:vergo door	CGJNMc
ff:verlengd .	U:cG<D
ff:verlengen .	KKeLJ;
ff:verlängert sich	>LaT9G
ff:verlängerung #	KL5]Ga
ff:verlängerung kann	OOdNO;
ff:vers le	aPFE?H
ff:versamento di	U@QJDN
ff:versamento su	sGLMK*
ff:versé sur	<=FL@h
ff:vertrag endet	KKcHGD
ff:vertrag verlängert	@EPPBW
ff:vervalt {x}	GF=MHk
ff:verzekeraar ¤	CGJNMc
ff:via dei	HLJM@d
ff:via mijn	g?8D_<
ff:via roma	7;<DcE
ff:vielen dank	F:EGAg
ff:vier wochen	:H^<=P
ff:virement .	i]IKE/
ff:virement ou	eGDGY8
ff:virement sur	5:MNLm
ff:visit {x}	TI:JSP
ff:voldoen ¤	8?LNOm
ff:vom {x}	4X-[1n
ff:von #	><ONJa
ff:von ihnen	5eI_6C
ff:von ihrem	+q=FD9
ff:von selbst	@EM=QV
ff:voor #	HI>J9l
ff:voor de	:PUDRS
ff:voor een	<^[=[5
ff:voor het	?KCEOa
ff:voor u	<OXT8Q
ff:voor uw	M_SK@D
ff:voor {x}	G/4FMn
ff:vor .	lH>>O?
ff:vor ablauf	EEcEDG
ff:vorauszahlungen #	AJ@LHk
ff:vorher .	HMWLa<
ff:vos soin	aG<EVJ
ff:votre abonnement	KHaKb;
ff:votre assurance	9_8MFV
ff:votre carte	L4PE?[
ff:votre charge	3^WH@C
ff:votre compte	*a5BE_
ff:votre contrat	SZ0B;b
ff:votre demande	b:9CB]
ff:votre facture	LIGNAb
ff:votre ligne	SG>HD]
ff:vous .	ZE:GFU
ff:vous avez	FMb;5P
ff:vous convient	>D]J?Q
ff:vous devez	aHFLd:
ff:vous metton	JIKOLa
ff:vous n'avez	QVSG0K
ff:vous ne	7PX?XI
ff:vous pouvez	6NP=cE
ff:vous préférez	^M@DFI
ff:vous sera	SWE44a
ff:vous souhaitez	J>BKTc
ff:vous êtes	8NWa>F
ff:vriendelijke groet	D]QW?F
ff:vrijdag {x}	CL8Y9a
ff:vto .	[C5IFS
ff:vóór {x}	BM74=m
ff:wait .	:H3DEp
ff:wait list	YBnI%=
ff:want it	c5FHAJ
ff:want to	1[jG8@
ff:was a	;@GMFg
ff:was due	BKFNLe
ff:was ¤	WDJX_@
ff:wat moet	DEFMEd
ff:water ¤	>L:MDw
ff:way .	GLGM?c
ff:we also	UaUMK;
ff:we are	IVR?6W
ff:we can	VR&W.c
ff:we can't	GDbaB;
ff:we do	PaaKC5
ff:we don't	MCTYY=
ff:we had	FKCIFg
ff:we have	J:AEV^
ff:we haven't	ZM;K?_
ff:we hear	X>?Ti-
ff:we hold	6EXLFd
ff:we hope	;MTa=_
ff:we may	_Hh?79
ff:we must	8IYNF]
ff:we need	4UTFXK
ff:we niet	M@KWC^
ff:we pay	<F>JdH
ff:we shall	SKSa@@
ff:we still	aN?NM^
ff:we take	e<HLGK
ff:we will	]Y3D2i
ff:we won't	G;U>>W
ff:we would	aJILFJ
ff:we'd like	BM?ONh
ff:we'll charge	@[@UHZ
ff:we'll put	>Kd=:J
ff:we'll send	4DEFCj
ff:we'll take	aAPj32
ff:website .	fCDIW>
ff:wed {x}	AE=L;p
ff:week .	DGRF5a
ff:week before	UI]H8J
ff:week notice	FI:J_V
ff:weekend .	c?DK?M
ff:weer een	aJV^;:
ff:weiter .	GB;f<S
ff:weiter jahr	?BZZ@A
ff:weiter und	@LaD@L
ff:weitere aufforderung	[4BKFQ
ff:weken na	bFGJAN
ff:well .	N@TK?^
ff:well done	8KAGaO
ff:werden #	FLLOIb
ff:werden .	NP8BQa
ff:werden sie	Z50?=Z
ff:what you	:S<X[W
ff:what you'd	IFFKEa
ff:whatever is	EOhBB;
ff:when it	RIAM;c
ff:when you	?<8GbT
ff:which is	@MWGB[
ff:who has	QL>aE]
ff:whole of	>ND^DW
ff:wie gewohnt	AG;MBl
ff:wij de	WFIZP9
ff:wij een	FKAMFi
ff:wij niet	NGP]9C
ff:wil je	<=ZEFU
ff:will be	UEL>VM
ff:will call	PK@NGd
ff:will collect	Ia@LJS
ff:will come	:KYJ4U
ff:will have	QJaMBE
ff:will leave	A@ZLG[
ff:will not	^@iD<6
ff:will reach	FGFNGf
ff:will renew	MH*KMw
ff:will ring	_LRK7N
ff:will show	?JKMEg
ff:will still	^MaH<@
ff:wilt u	@5IFU_
ff:wir .	?H=@T_
ff:wir am	:JZ@YL
ff:wir auf	OFaHX<
ff:wir bitten	a3@B@Q
ff:wir buchen	n?[M@/
ff:wir das	UJfE;7
ff:wir den	V<NQ5Q
ff:wir die	eHTHY-
ff:wir ihnen	@YaUC=
ff:wir nicht	?VLa6N
ff:wir ziehen	3hBHH?
ff:wir überweisen	2EEMEp
ff:wird .	T@P=>X
ff:wird am	CFDLCi
ff:wird der	<DMIaQ
ff:wird nicht	>C];BT
ff:wish to	FEgI:J
ff:with any	DK5IAm
ff:with fine	bNCNHB
ff:with it	CN^]L<
ff:with kind	LJIL@]
ff:with me	ZLWK>I
ff:with our	;LFMHj
ff:with thank	R:DJ5Z
ff:with the	E;FAVa
ff:with this	aDDCa@
ff:with two	FM^I@M
ff:with us	?R>U5j
ff:with you	7DUMFf
ff:with your	JIT??W
ff:within #	8=>TAr
ff:without any	JN<NLf
ff:without further	aKXLF;
ff:without it	DJVJd0
ff:wo {x}	IK>J4p
ff:wochen .	=INAYS
ff:wochen frist	LOaIEE
ff:won't be	]CO:?U
ff:won't open	CNjGH6
ff:work .	-DGF9n
ff:work day	8dRMIB
ff:work days	>QQCUQ
ff:would be	@MWIIT
ff:would have	hJXMF:
ff:written notice	?IJHZY
ff:wrong tell	XZZKL4
ff:während der	GJEM?g
ff:x #	UB1H>e
ff:x ¤	)D5Laa
ff:xxxx #	[7BICP
ff:y #	NH=IRY
ff:y a	;KJ>Sa
ff:y el	D8Z=%e
ff:y le	CF<CJb
ff:y los	X?XG=K
ff:y no	V72bFV
ff:y se	U;CD;b
ff:y si	>S)e[;
ff:y {x}	_J@Z=B
ff:ya no	UZIL;K
ff:year #	CK?GAj
ff:year .	B[Wa(E
ff:year :	F?GGaN
ff:year and	PB;Z;d
ff:year fixed	KIDKJe
ff:year old	JKcH]6
ff:year on	@JCFGe
ff:year to	;FiSZ4
ff:year ¤	SICKAb
ff:you !	dDDKLA
ff:you .	;OZ@DY
ff:you ?	^^aA81
ff:you about	IMbOKE
ff:you agree	GG=B^S
ff:you and	>K0K@v
ff:you are	>aPW1U
ff:you asked	BI8MBn
ff:you at	BL3NMq
ff:you book	@BJNIh
ff:you by	R@KC[M
ff:you can	?aK;^K
ff:you can't	V8OCQM
ff:you come	CL6LRa
ff:you don't	6O]YAQ
ff:you fancy	@M^NBH
ff:you for	CL@>W]
ff:you get	7E>HTp
ff:you go	5>EKAi
ff:you had	6X8L^M
ff:you have	Ea7=Ib
ff:you haven't	[FBM]?
ff:you in	K?ECUY
ff:you know	_ESLU@
ff:you like	IU7<;e
ff:you must	N>HE8e
ff:you need	3:UQS_
ff:you needn't	1G4KBu
ff:you now	CLEOHi
ff:you on	.JGFTd
ff:you owe	D9:[=o
ff:you paid	^C]EW4
ff:you pay	8SZZZA
ff:you say	HNeDZ;
ff:you should	?IaI<Q
ff:you sign	0H]K;X
ff:you so	_D[OM>
ff:you switch	HAdDJ>
ff:you tell	D@HKCa
ff:you the	a=GIZ>
ff:you think	G>JHYV
ff:you used	9J8JCp
ff:you wait	<GWLDV
ff:you want	R98E4q
ff:you will	NE]H8J
ff:you wish	JMTM>Z
ff:you won't	VUS==Q
ff:you would	=XWLLN
ff:you ¤	7DCNIm
ff:you'd be	>HOH<[
ff:you'd have	5HiUV,
ff:you'd like	<TbKBD
ff:you'd rather	3OHF]X
ff:you'll be	?ECPcC
ff:you'll get	<LXMHU
ff:you'll need	JOgNW3
ff:you're a	FNUM>Y
ff:you're in	IOEaBE
ff:you're on	U?]I:M
ff:you've done	JN=MIf
ff:you've had	>KaCIQ
ff:you've paid	aL8NBa
ff:your #	]KMJ9T
ff:your .	EW:H7a
ff:your account	GEYE8Z
ff:your badge	HLkNJ6
ff:your balance	;B_KIM
ff:your bank	%_IJ?h
ff:your car	<LYHUS
ff:your card	YBK8PN
ff:your check	iCSI;7
ff:your child's	fHHOB@
ff:your contract	DI>KTa
ff:your cover	iGkA>+
ff:your deposit	ENVM7a
ff:your doctor	GJcMAJ
ff:your employer	[]TJJ9
ff:your file	FJ6JIn
ff:your first	JI9K^M
ff:your health	VB?K=]
ff:your id	JKeL?A
ff:your last	CLM[=U
ff:your licence	fH8AZ7
ff:your membership	5CK_6[
ff:your mind	Z;LIDQ
ff:your money	6FYI=c
ff:your name	=H>GgE
ff:your new	ST9NA_
ff:your number	ZDPJ>U
ff:your old	EMrI>.
ff:your passport	=EUJaH
ff:your payment	F;MK=d
ff:your pension	LKHOIb
ff:your plan	8YPWRK
ff:your policy	e<=BQ[
ff:your receipt	DKLJ;_
ff:your record	>IFM[S
ff:your salary	FKPMa=
ff:your saving	<LJNS]
ff:your share	@I@NMk
ff:your sincerely	DaHTY?
ff:your stand	XkFK;+
ff:your subscription	RJ@NLX
ff:your tenancy	@M<WVZ
ff:your ticket	BH3E_N
ff:your to	WK?LKX
ff:your visa	:AgTD=
ff:your ¤	XI9M[F
ff:zahlbar bis	[@YG@H
ff:zahlen #	O;CH<a
ff:zahlen sie	]*MBLL
ff:zelf een	CKUJ:Y
ff:zelf niet	3iIMJ<
ff:zelf over	^3HIZH
ff:zes maanden	PEJ]6P
ff:zes weken	aEAH?T
ff:ziehen die	6dHIJC
ff:ziekenfond #	BKAMGe
ff:zijn .	K?6B^P
ff:zorgt u	cRVKM,
ff:zu #	IGRB@[
ff:zu .	dFQG7B
ff:zu den	Z[9c:2
ff:zu zahlen	@X6CP[
ff:zu überweisen	IaDJHK
ff:zum ende	>KX[>F
ff:zum {x}	HD2PZa
ff:zurück .	YE6K>[
ff:zwei monate	CKaIWA
ff:zwei wochen	9C3H>r
ff:{x} !	3FfNRF
ff:{x} #	yL0LG;
ff:{x} .	VM1FeT
ff:{x} :	hF5[HH
ff:{x} ;	MS=6mC
ff:{x} ?	B45H[a
ff:{x} a	-fY<NG
ff:{x} al	>U"O1u
ff:{x} all	DL_F7O
ff:{x} an	9CKSYK
ff:{x} and	:YQBKa
ff:{x} aprè	_E;I>Q
ff:{x} are	6L:NEt
ff:{x} as	4MbI<N
ff:{x} at	S?)ECs
ff:{x} au	AXO?FU
ff:{x} auf	19<JDx
ff:{x} bei	=GHGQ_
ff:{x} bij	XFQG;Y
ff:{x} bis	0R5aUI
ff:{x} bleibt	V_JJK<
ff:{x} bring	gJCI=H
ff:{x} british	faOJH0
ff:{x} but	DMKOFb
ff:{x} chf	>=W[CF
ff:{x} con	N;EEPa
ff:{x} de	HE5]aP
ff:{x} e	g:(3NY
ff:{x} en	a*M?YN
ff:{x} et	Ed4YEL
ff:{x} eur	aIHIGD
ff:{x} for	5ZaA_=
ff:{x} free	2AjGU8
ff:{x} from	>JWN<h
ff:{x} gekündigt	MIbIKC
ff:{x} geschlossen	_LFZ>D
ff:{x} has	FNKMMa
ff:{x} if	=XKDaN
ff:{x} il	@@[^CB
ff:{x} im	4R3KQf
ff:{x} in	KND>O[
ff:{x} is	-FGDVd
ff:{x} ist	;ZEJ>_
ff:{x} it	ALbLHL
ff:{x} je	aK=H=X
ff:{x} la	HSbX@?
ff:{x} mit	HLWN>X
ff:{x} mon	IYIL<Z
ff:{x} no	.>6H0~
ff:{x} nur	?F5a4S
ff:{x} o	AI6LDl
ff:{x} ohne	gF;MKT
ff:{x} om	ZD>H;_
ff:{x} op	@K>L=j
ff:{x} or	>>%FLp
ff:{x} ore	[SOS0G
ff:{x} para	bDHNJD
ff:{x} please	KE>J0i
ff:{x} por	J7;G?d
ff:{x} pour	]E8J;P
ff:{x} r	8?CMAs
ff:{x} rent	<EKLJi
ff:{x} report	LOKOAc
ff:{x} saldo	EE?LJf
ff:{x} sans	^IY?=I
ff:{x} se	aGQH@A
ff:{x} si	=BhJ>B
ff:{x} sin	EE@IAe
ff:{x} so	#SVFR]
ff:{x} sonst	DL?IFg
ff:{x} t	OADY;Y
ff:{x} thank	NMFN;f
ff:{x} the	aD7GVL
ff:{x} through	HU=H;a
ff:{x} to	^_3>/U
ff:{x} tot	EH3_:_
ff:{x} u	V>VKAU
ff:{x} um	aXAJd0
ff:{x} und	H?)TSa
ff:{x} unterschrieben	_I?NMT
ff:{x} until	>KAMXW
ff:{x} van	BLGJ6m
ff:{x} von	:EM[_7
ff:{x} was	SF?KaB
ff:{x} we	aH9LI[
ff:{x} we'll	=I]KGL
ff:{x} weer	UJ:WQN
ff:{x} whether	SIUM:S
ff:{x} wieder	>JG<aO
ff:{x} will	^D@I=P
ff:{x} with	lF6I=G
ff:{x} without	JNCNIa
ff:{x} y	KLCN:a
ff:{x} you	NTjMI5
ff:{x} your	MKCLEd
ff:{x} {x}	&PnE"a
ff:{x} ¤	{N7HP-
ff:{x} à	hT;CX9
ff:{x} è	/jBJCE
ff:¤ .	>ae'TD
ff:¤ a	e:6JCV
ff:¤ al	?FH_<Q
ff:¤ am	gHFN[5
ff:¤ au	cMNI>N
ff:¤ en	=aRMGI
ff:¤ fällig	hILOO:
ff:¤ im	>MaLEH
ff:¤ ist	aLOOOD
ff:¤ iva	@DcHAG
ff:¤ jusqu'au	aNLOLB
ff:¤ le	S@ZKHO
ff:¤ offen	^JbNN:
ff:¤ par	4E_YM@
ff:¤ per	j<J[7/
ff:¤ que	9A>MFm
ff:¤ réglé	<LfMI?
ff:¤ se	fA6KJK
ff:¤ sera	LFaG@C
ff:¤ ttc	<HhCI?
ff:¤ wird	KJHNHd
ff:¤ {x}	^T^JG4
ff:ª .	?XZIDD
ff:º {x}	Z^DLB4
ff:à #	M@@>[U
ff:à ce	C?;CFi
ff:à charge	MJCNJe
ff:à compter	HLINLa
ff:à défaut	kA^X81
ff:à faire	ARKN6Y
ff:à l'agence	>DaKHG
ff:à l'article	Ga?ILZ
ff:à l'avance	[@QBYE
ff:à l'ordre	fHFJW9
ff:à la	U;V12a
ff:à partir	]QED9J
ff:à payer	6VW?QU
ff:à présenter	HMaLDA
ff:à rendre	<JRIRT
ff:à régler	^:8FAV
ff:à sa	aE=JFO
ff:à tout	AX?Y:Y
ff:à très	7TTW5[
ff:à vous	G>(8On
ff:à ¤	HN@MLe
ff:è a	a8Ka<A
ff:è ammesso	bF?KFH
ff:è automatico	?JeNGP
ff:è di	>Hg74T
ff:è dovuto	5<4Y5o
ff:è fissata	GXZNG>
ff:è in	Ja;K[A
ff:è stata	5HCJ[a
ff:è stato	iD:DX>
ff:échéance :	@[EMCT
ff:échéance {x}	BHDNAm
ff:één jaar	@QWFAS
ff:último día	>EBLCg
ff:übertragbar .	BAb>CD
ff:überweisen .	N;EJG[
ff:überweisen sie	v<GES.
ff:überweisung .	h4GID>
first	PS"U1a
ka:after	F;qPI:
ka:already	FKFC=j
ka:amount	fB6A@X
ka:apply	@8a<SK
ka:before	ICl3JM
ka:bill	O;GXOS
ka:born	:EQJ@f
ka:by	DI@FGn
ka:cancel	T>RY?M
ka:closed	g42ECX
ka:confirm	VDLF:Y
ka:contract	UE[[.G
ka:cut	p8-.[G
ka:dated	P=aK,R
ka:day	M>VMHU
ka:debit	IsNF9C
ka:deliver	b:R4:R
ka:discount	Z=W=*U
ka:dunning	t>D1?B
ka:ends	=MRESW
ka:form	G7D:fN
ka:free	"8ECLv
ka:goeson	%Jg]AJ
ka:guarantee	P8V>(W
ka:if	N@X@JW
ka:instalment	UK]H9J
ka:insurance	KI[Q1T
ka:itself	?[TGNI
ka:leave	P/Ds>J
ka:money	[OJH;Z
ka:month	ASoM1F
ka:must	I5g?SJ
ka:new	CFgKBK
ka:not	H8]XBY
ka:notice	^Nd4T6
ka:offer	KET:QR
ka:owed	aPCF@R
ka:paid	C<AG<u
ka:pay	f;===]
ka:period	S5RWIM
ka:permit	;VPH8^
ka:please	^@A>YI
ka:premium	:NCR-n
ka:price	>IT>C_
ka:received	,0ZA@u
ka:refund	3IRSEb
ka:renew	%DigJ<
ka:rent	D=NLGa
ka:send	<G@OTb
ka:starts	W6LXCP
ka:subscri	]GSf:>
ka:tell	7FZ[DU
ka:thanks	LB@?6j
ka:trial	4@a_T7
ka:unless	O>]XR8
ka:valid	87]5)a
ka:visit	9=SBIc
ka:want	O>L_FJ
ka:week	2ET7Cl
ka:within	L7<[HZ
ka:year	LJU]?M
kaa:after goeson	INV]A>
kaa:after if	[CU=MD
kaa:after lateby	MI^7SI
kaa:after money	OCZHa@
kaa:after month	=EaIaE
kaa:after not	UMhc:+
kaa:after renew	GKaO<E
kaa:after we	RR*AhK
kaa:after year	BL@W>d
kaa:after you	BOSP<T
kaa:already day	?Z]KEC
kaa:already if	Ka;H?]
kaa:already month	8B^a1B
kaa:already year	JWbCL=
kaa:already you	E[EE3^
kaa:amount money	FGRG@_
kaa:amount owed	dLSNL:
kaa:amount you	R6AGRX
kaa:apply you	XFV>JL
kaa:before cancel	NN]KM@
kaa:before if	WJXF@J
kaa:before money	8DX:ZR
kaa:before month	9Hd9;K
kaa:before new	[KHWT>
kaa:before not	@H]GGM
kaa:before tell	7LX<>[
kaa:before we	aGF]8@
kaa:before year	?XG@4^
kaa:bill amount	JMENKa
kaa:bill money	0Vb<]Q
kaa:bill not	<NDJJg
kaa:bill you	A>"ZhS
kaa:by closed	ILLMBa
kaa:by day	@LOJFa
kaa:by from	?LZQ5]
kaa:by lateby	BMBABk
kaa:by money	kHAL;A
kaa:by new	_M4KAT
kaa:by not	LKZT?L
kaa:by owed	JnZF64
kaa:by pay	5JILCn
kaa:by please	5NFN?n
kaa:by tell	HN_BW@
kaa:by we	QH=J:b
kaa:by year	ENZM@T
kaa:can by	0Z18Vj
kaa:can cancel	6J=[YT
kaa:can debit	^MZK@A
kaa:can leave	]M>e=9
kaa:can not	RHaU@B
kaa:can pay	;N^MCN
kaa:can send	fMLJ:P
kaa:can we	5I1SfE
kaa:can you	7A[3@g
kaa:cancel before	?^THKL
kaa:cancel by	EJT>JZ
kaa:cancel contract	BJ<GKk
kaa:cancel day	>GoG^2
kaa:cancel lateby	FJh:I7
kaa:cancel month	FEN:HZ
kaa:cancel not	;@RZa>
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L5
kaa:cancel you	^?(AEd
kaa:closed we	_A6BTG
kaa:contract cancel	ZH9EIU
kaa:contract goeson	BJUa?H
kaa:contract if	KM>aJM
kaa:contract month	?CTK;e
kaa:contract renew	O[:b?<
kaa:cut we	eKJJI>
kaa:cut you	NHVF;S
kaa:day before	+:V:Kb
kaa:day from	>MBMDk
kaa:day money	<JFLKi
kaa:day not	<NN_]>
kaa:day pay	[A_GG@
kaa:day year	EKX_F:
kaa:day you	/8o9S@
kaa:debit money	Yj8R7;
kaa:debit not	2Ug2]6
kaa:debit pay	Q:BFEZ
kaa:debit you	YkOD43
kaa:discount you	WI6IAb
kaa:dunning you	^I@HPI
kaa:ends dated	8JFJFi
kaa:ends if	TM=E?_
kaa:ends you	DQiT=?
kaa:from already	S[LL@L
kaa:from by	HL>NDj
kaa:from money	PA+H;l
kaa:from we	BHbLZ;
kaa:from you	kVWP=5
kaa:goeson after	FOcFU>
kaa:goeson before	SYe>>2
kaa:goeson closed	>NELAi
kaa:goeson money	@M^[G@
kaa:goeson month	?RJLBa
kaa:goeson new	>NjLB>
kaa:goeson not	HElAB@
kaa:goeson year	AERf==
kaa:goeson you	I;ZaY;
kaa:if already	mC7FY3
kaa:if apply	>MKBYU
kaa:if cancel	aK[LE<
kaa:if money	Ga;KFT
kaa:if not	NBXW7O
kaa:if paid	gMBKE:
kaa:if pay	>EI=ZT
kaa:if renew	4@aR8N
kaa:if tell	9ABAX]
kaa:if visit	JMSM;[
kaa:if want	RJfI<@
kaa:if we	,EhO2J
kaa:if you	S>aDTB
kaa:insurance by	8MA]J]
kaa:insurance cancel	qKC9H7
kaa:insurance ends	LNT@]L
kaa:insurance leave	aIa;D>
kaa:insurance money	?N@N]a
kaa:insurance not	IJFJFa
kaa:insurance pay	:DIMMi
kaa:insurance premium	=M[NJW
kaa:insurance renew	4M;q7>
kaa:insurance you	IYYA:J
kaa:itself money	BEO_@N
kaa:itself not	_LTMK>
kaa:itself renew	BG]V?H
kaa:itself year	B@gBBM
kaa:itself you	<f9HGP
kaa:lateby day	Q7PcLA
kaa:lateby money	8^YIBF
kaa:lateby month	9Aa>GS
kaa:lateby tell	NHYD?S
kaa:lateby trial	DCeH@=
kaa:lateby year	PH>CPa
kaa:lateby you	[EFaQ5
kaa:leave you	V<QOCP
kaa:money already	8Vba>3
kaa:money before	[aLH?;
kaa:money by	ibWEZ%
kaa:money closed	nGFIF5
kaa:money day	_J>NFG
kaa:money debit	aKF?DC
kaa:money from	YeW>;7
kaa:money if	kL>IW4
kaa:money month	>6hUAK
kaa:money new	h<a]@*
kaa:money not	E<TOKX
kaa:money owed	WP>CXI
kaa:money paid	"BFJH~
kaa:money pay	[COK>L
kaa:money received	1GKNMo
kaa:money refund	7DaJ@U
kaa:money subscri	>LZNKL
kaa:money tell	^]HB8?
kaa:money thanks	<MNONd
kaa:money we	S=]J>M
kaa:money week	0X3FTa
kaa:money year	TQaV/:
kaa:money you	YdIR+>
kaa:month after	]Vc>=7
kaa:month before	.:l0DM
kaa:month by	WIZ;CM
kaa:month ends	dI5NGC
kaa:month if	CMjBD9
kaa:month money	/ESa3T
kaa:month premium	@EGNNg
kaa:month price	@L^T=G
kaa:month rent	ZKaJK?
kaa:month we	@KFC?f
kaa:month you	;OjCF8
kaa:must by	FJaK8L
kaa:must new	HNpLJ0
kaa:must not	DKBE7k
kaa:must paid	cN7^A8
kaa:must tell	_G_>A;
kaa:must we	ZDE:FU
kaa:must you	-DSCZV
kaa:new amount	@^EJGL
kaa:new bill	FMLFaF
kaa:new day	6KCLAg
kaa:new debit	?X[HGF
kaa:new lateby	[K=M^?
kaa:new not	?K_FIH
kaa:new premium	8GIMLa
kaa:new starts	>M9JHk
kaa:new subscri	@KK[FU
kaa:new year	XCPg9:
kaa:new you	7H[4[J
kaa:not after	LJ<CX[
kaa:not already	JNbLDF
kaa:not apply	PA8@9f
kaa:not before	EEiY3>
kaa:not bill	:GPQ[O
kaa:not contract	LL;aEI
kaa:not day	dIXC7:
kaa:not debit	0AeY4I
kaa:not dunning	KH6?Aa
kaa:not ends	YMUH]8
kaa:not from	ALJe9A
kaa:not goeson	M?uE.=
kaa:not if	L<bSHB
kaa:not insurance	@IwAD+
kaa:not itself	8IaESR
kaa:not lateby	HLa@FE
kaa:not money	SC@a<P
kaa:not month	DIRL?Y
kaa:not must	D899b^
kaa:not new	GGcVN7
kaa:not notice	OM?IDa
kaa:not owed	KG;FRa
kaa:not paid	y>/B44
kaa:not pay	;K:SKf
kaa:not premium	rKEEJ0
kaa:not price	UKaBCE
kaa:not received	1GbDJM
kaa:not refund	?YU_<A
kaa:not renew	)OlGi(
kaa:not send	?>4aRa
kaa:not tell	VWaa1:
kaa:not valid	NMdHF=
kaa:not visit	JKaC3N
kaa:not want	LDOa>J
kaa:not we	hS?S@F
kaa:not you	=<E]aS
kaa:notice month	IKe<EB
kaa:owed by	QMHG<a
kaa:owed dated	YF9E4S
kaa:owed day	4L[K_G
kaa:owed money	N@DJB[
kaa:owed not	[KVJ7I
kaa:owed we	CIKLGc
kaa:owed year	CE@Y<a
kaa:owed you	KCAK=g
kaa:paid before	UL9JDZ
kaa:paid by	YDVG4L
kaa:paid money	hHEK@A
kaa:paid thanks	ANLNNb
kaa:paid you	@G?I^U
kaa:pay amount	dLHH;C
kaa:pay before	RHZI@J
kaa:pay by	N>RG;Z
kaa:pay can	<KFCW^
kaa:pay debit	XN>IJQ
kaa:pay from	LL>NG]
kaa:pay money	aBPN3J
kaa:pay not	IHS=IZ
kaa:pay received	GEKNMa
kaa:pay we	XGHT:P
kaa:pay within	8K@KEq
kaa:pay you	Q@?HVU
kaa:period month	?LRKGV
kaa:permit debit	B>DMIf
kaa:please by	^NVN9Q
kaa:please leave	FKEBhD
kaa:please pay	jNCK?9
kaa:please tell	0JNDVg
kaa:please we	MJ>GAd
kaa:please you	KEbXP;
kaa:premium money	%:WGDq
kaa:premium not	[H=ECT
kaa:premium pay	:HELNd
kaa:premium period	FMGOOa
kaa:premium we	=GIJJg
kaa:price money	%9dWNK
kaa:received thanks	=MNOOc
kaa:refund money	GICKKd
kaa:renew by	BLdKJ@
kaa:renew if	MOhFN:
kaa:renew itself	A@MV@X
kaa:renew money	=L[eC9
kaa:renew month	@KgY@9
kaa:renew we	?H]aC8
kaa:renew year	?QJG?b
kaa:renew you	-RLXd>
kaa:rent by	aMDIJD
kaa:rent money	?S^;[N
kaa:rent month	FL@b;L
kaa:send by	PITLf8
kaa:send owed	FKX^@E
kaa:send we	RC[@>S
kaa:send you	FZ%aKY
kaa:subscri cancel	lHG<G8
kaa:subscri goeson	;EA_@S
kaa:subscri money	N;ZP:N
kaa:subscri year	aLDb,C
kaa:subscri you	3]:aJV
kaa:tell by	EESK:g
kaa:tell cancel	@KGl;9
kaa:tell day	DLbADN
kaa:tell month	9Dh/=F
kaa:tell not	TK<c:H
kaa:tell we	?>Y_JB
kaa:tell you	N;GM<a
kaa:unless can	BOY8c=
kaa:unless cancel	XF[7DK
kaa:unless goeson	UHPf41
kaa:unless if	GJj>C4
kaa:unless money	CIDaY6
kaa:unless renew	GKLa;G
kaa:unless we	SEWRP>
kaa:unless you	J@UNA[
kaa:valid by	?FDKIe
kaa:visit money	SL>MH[
kaa:visit new	CLaL;L
kaa:visit premium	;MHCWa
kaa:visit you	6HBL9q
kaa:want leave	ILX^B?
kaa:want renew	BM8HgA
kaa:want we	XLV>8S
kaa:want you	MHRHa@
kaa:we after	9XXJ@O
kaa:we amount	>];]<R
kaa:we before	SAX7+V
kaa:we by	)H_a8Y
kaa:we can	TD=6aV
kaa:we cancel	]J>I_2
kaa:we closed	XI<H3_
kaa:we day	aL?JEO
kaa:we debit	UX,N=X
kaa:we discount	aNBGCI
kaa:we dunning	p=8BS7
kaa:we ends	YJ>I?U
kaa:we form	;J]CMW
kaa:we from	OHaAY@
kaa:we goeson	FJiA]/
kaa:we lateby	Va8E8L
kaa:we leave	]IOaI6
kaa:we money	SiHZ":
kaa:we month	DZeL>7
kaa:we must	]E>W1U
kaa:we new	KXK<JU
kaa:we not	N1XYTA
kaa:we offer	SNZJZ:
kaa:we owed	L?IF?a
kaa:we pay	YCP8aB
kaa:we premium	aK6I;_
kaa:we renew	F?:MEk
kaa:we starts	M?nI@4
kaa:we subscri	dGXGB9
kaa:we thanks	ALJMKb
kaa:we want	WLUU8F
kaa:we week	JNh@G:
kaa:we within	RF<NNP
kaa:we year	ACcCNI
kaa:week before	BKlK9;
kaa:week you	E@QNXQ
kaa:within day	2GYIDa
kaa:within week	;LRII]
kaa:within you	HH9cLG
kaa:year after	7EMPOX
kaa:year ends	aJ[KH<
kaa:year guarantee	IL<MJb
kaa:year if	?JYTCK
kaa:year money	+7Vl4E
kaa:year not	Qa_9?A
kaa:year premium	5I9g7U
kaa:year price	YJI?EX
kaa:year renew	EMA;;g
kaa:year subscri	YaE=9I
kaa:year unless	AHTQ?Q
kaa:year we	>KP<_U
kaa:year you	.<bTBL
kaa:you after	ZF<D@a
kaa:you already	>SL71c
kaa:you amount	QM.E]U
kaa:you bill	RFReAD
kaa:you by	3AEWVY
kaa:you cancel	YPYC5I
kaa:you closed	VEdB[7
kaa:you contract	]=Q[G>
kaa:you cut	lB7>V7
kaa:you day	a?KC7Z
kaa:you debit	JkDOV9
kaa:you deliver	CIXK?Z
kaa:you ends	9YPWVD
kaa:you form	PCa>[7
kaa:you free	8CZLKP
kaa:you from	aGL?3Q
kaa:you goeson	+[X6aO
kaa:you guarantee	dCSK9C
kaa:you if	&>dD[M
kaa:you instalment	4EYERX
kaa:you insurance	d;<[;U
kaa:you itself	MN<LKg
kaa:you lateby	O;Q;UP
kaa:you leave	?CVhC=
kaa:you money	;HWD6g
kaa:you month	%aMO>T
kaa:you must	IGrB9A
kaa:you new	ASECHh
kaa:you not	AIhZ/E
kaa:you notice	aL[I[0
kaa:you owed	?ZES7a
kaa:you pay	[RX>:J
kaa:you permit	SXZC@C
kaa:you premium	3QYR:S
kaa:you price	@<Y6RU
kaa:you received	f:G8SD
kaa:you refund	CD@D>k
kaa:you renew	S?]LY8
kaa:you subscri	aGGVVA
kaa:you tell	3RiQ6M
kaa:you unless	<GiC8J
kaa:you visit	K?VEVK
kaa:you we	7F[XEV
kaa:you week	OH]C<L
kaa:you within	HC=Z>a
kaa:you year	:aQ_%N
kb:after	PL^D6N
kb:amount	g_C@4Q
kb:apply	C2B;]e
kb:before	Y<HQZG
kb:bill	TX-JBh
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	S;B[i>
kb:cancel	"+A~J+
kb:closed	<?D@>}
kb:confirm	;66-k[
kb:contract	2;tM4T
kb:cut	G2<B+z
kb:dated	MHIELb
kb:debit	M~@@82
kb:deliver	>,<;af
kb:discount	LR23Ki
kb:dunning	SFH7F[
kb:ends	REvD<<
kb:form	4BJFpK
kb:free	8JF4bW
kb:from	DQDHGg
kb:goeson	9UcVAA
kb:guarantee	.7~0'6
kb:if	XSK^S6
kb:instalment	e^8C6P
kb:insurance	7Dt@2V
kb:itself	An5V?R
kb:lateby	[=S]M>
kb:leave	=Hf}91
kb:money	ja;G;L
kb:month	JWhO9;
kb:must	gDR[F3
kb:new	=eI@UN
kb:not	R=KjDK
kb:notice	4<4}FX
kb:offer	"E"2>~
kb:owed	bQ>?NF
kb:paid	T:KB5m
kb:pay	~S4>2S
kb:period	LAXJ?_
kb:permit	,:|CED
kb:please	tBECj"
kb:premium	rb(6,R
kb:price	HDG(Kj
kb:received	@@;KJt
kb:refund	(-N8M~
kb:renew	.UV|&B
kb:rent	UGp=;;
kb:send	%@1Byb
kb:starts	>=E>Th
kb:subscri	>Fe_<E
kb:tell	/AFrVN
kb:thanks	]=/L?X
kb:trial	)8U:If
kb:unless	@a>~#.
kb:valid	1?y=7K
kb:visit	C7D9]d
kb:want	K>^rF+
kb:we	TP@MIZ
kb:within	Z6DMIP
kb:year	?JfRU>
kb:you	HJdFNP
kbb:after dated	9Z8MBd
kbb:after lateby	QCa>4P
kbb:after owed	Y@aJGD
kbb:after renew	RaAXI>
kbb:after tell	QHT[7O
kbb:after we	GaXXS3
kbb:after year	:]=KHc
kbb:after you	N^S97M
kbb:already by	6?KVYS
kbb:already from	F[9LGT
kbb:already if	?]AKf5
kbb:already month	<cWAHA
kbb:already not	:>5F[_
kbb:already paid	0F:IGr
kbb:already you	Q['SF[
kbb:amount already	?MFNDj
kbb:amount before	YJZ<3F
kbb:amount by	m923'O
kbb:amount debit	KeHFAA
kbb:amount ends	4Z[LKL
kbb:amount from	a_YLB6
kbb:amount instalment	:@CKJj
kbb:amount lateby	T=L9:X
kbb:amount must	qA?==7
kbb:amount not	j4/94L
kbb:amount owed	[a-A.J
kbb:amount paid	iG>KC<
kbb:amount pay	Y:nF:6
kbb:amount please	eJNNL;
kbb:amount received	=@KLKb
kbb:amount we	[LPD8L
kbb:amount within	aMMMMD
kbb:amount you	7_J91e
kbb:apply before	SF:BUP
kbb:apply form	aNPL<L
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;YE
kbb:apply tell	UMY7]A
kbb:apply we	5K[?OX
kbb:apply you	Y</WR]
kbb:before amount	[aKNM8
kbb:before by	aIQ>8M
kbb:before can	ML8>Pa
kbb:before debit	=^ELHM
kbb:before ends	VAGU8V
kbb:before if	[GT7GR
kbb:before instalment	M5GLK[
kbb:before money	@^1_:P
kbb:before month	^A]HD@
kbb:before new	XUEd5H
kbb:before not	:WY::W
kbb:before owed	cLINIA
kbb:before we	XY1WMB
kbb:before year	VCT;[>
kbb:before you	tBKVE.
kbb:bill amount	_[HNM=
kbb:bill by	QB2TZN
kbb:bill cancel	AJBGKi
kbb:bill dated	>PLIEe
kbb:bill debit	IgCFA=
kbb:bill discount	]M;HDT
kbb:bill ends	T/)D;a
kbb:bill from	LI?MJa
kbb:bill if	daAC?2
kbb:bill lateby	MGE?UU
kbb:bill money	cJ5B@N
kbb:bill not	a;3ECR
kbb:bill owed	J=?H4c
kbb:bill pay	Ga??7V
kbb:bill received	BMKMHg
kbb:bill we	Xa;@PA
kbb:bill year	O7:e[J
kbb:bill you	XX2]CJ
kbb:born by	EN>aHU
kbb:born dated	HLCMJe
kbb:by after	IK1FaT
kbb:by already	N@QQML
kbb:by amount	a4LIHH
kbb:by before	TK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJgKB1
kbb:by day	IF5=Qd
kbb:by debit	:<@HGn
kbb:by ends	HCNa0P
kbb:by from	6HZJ7Y
kbb:by if	BK9TCc
kbb:by itself	Gb6KDN
kbb:by owed	+dQG;O
kbb:by pay	ZA2@2[
kbb:by permit	:MdK:K
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	cL9IUG
kbb:by tell	VK9NTI
kbb:by we	<<E;Qh
kbb:by year	[L]B@>
kbb:by you	gNG5V<
kbb:can after	9GYJ=V
kbb:can before	UFXXG>
kbb:can bill	AGAKCe
kbb:can by	K=OSk5
kbb:can cancel	)E>Xo"
kbb:can ends	5J8lPO
kbb:can from	O;RVKO
kbb:can lateby	9Ih@ED
kbb:can leave	bI:d(J
kbb:can money	7CWHUa
kbb:can not	FC=AMf
kbb:can paid	xK1LA,
kbb:can pay	~F/<8+
kbb:can please	5M?FcO
kbb:can price	7G89r4
kbb:can send	,IX?c=
kbb:can tell	SJPI]7
kbb:can trial	EM7K@j
kbb:can visit	9NTJ=e
kbb:can we	hBWI6M
kbb:can you	o;VSD)
kbb:cancel before	+C<k*P
kbb:cancel by	"@"|d,
kbb:cancel can	7@LgS'
kbb:cancel contract	LGk7?@
kbb:cancel day	=LIUH[
kbb:cancel ends	6?.[g8
kbb:cancel free	>H7Fr*
kbb:cancel from	HIRg?8
kbb:cancel if	fJ5O?D
kbb:cancel lateby	OF3n62
kbb:cancel money	<NNMHe
kbb:cancel month	GV_8BL
kbb:cancel must	8K3p3I
kbb:cancel not	-<3UqB
kbb:cancel received	CF;_9X
kbb:cancel renew	KOeAC=
kbb:cancel tell	@IMv*6
kbb:cancel we	XNV]0;
kbb:cancel you	d7Ga3D
kbb:closed after	YKgLI4
kbb:closed already	[J6IET
kbb:closed amount	2IJMLt
kbb:closed by	QBA1O_
kbb:closed day	NC7FQW
kbb:closed from	QG*FVa
kbb:closed we	;9aJ5M
kbb:closed you	YFMJ=S
kbb:confirm by	7M5CcX
kbb:confirm you	K:H@[P
kbb:contract before	GMgZI5
kbb:contract by	%EGaTU
kbb:contract can	<JIW=a
kbb:contract cancel	QCT8?U
kbb:contract closed	BLjGA9
kbb:contract ends	:?Z>>W
kbb:contract form	UCBD8^
kbb:contract from	HLbMM@
kbb:contract goeson	FDQ9DX
kbb:contract if	b@k8@8
kbb:contract lateby	=NaJEK
kbb:contract leave	IGT@FR
kbb:contract money	KX=cO7
kbb:contract month	8BcNCH
kbb:contract not	=IRVBS
kbb:contract pay	eKA<GF
kbb:contract period	LNiLM9
kbb:contract price	CHEMMb
kbb:contract renew	<GHODa
kbb:contract rent	:EhS=G
kbb:contract starts	GA.B@x
kbb:contract we	5MP[YQ
kbb:contract year	EFvBA1
kbb:contract you	I?lE9>
kbb:cut by	SFQ=6W
kbb:cut money	[H?M?L
kbb:cut we	4D>EFq
kbb:cut you	^7)@:a
kbb:dated amount	<OFF@i
kbb:dated apply	ANHNLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE9@
kbb:dated cancel	?J:;<q
kbb:dated cut	8DaMLS
kbb:dated ends	;QoC==
kbb:dated insurance	FJCLKd
kbb:dated lateby	a5Q[8>
kbb:dated new	-8hF=M
kbb:dated notice	XI>ECR
kbb:dated owed	a:5CND
kbb:dated paid	HJKMBc
kbb:dated pay	NO?G@V
kbb:dated premium	VECI:T
kbb:dated received	@HLMHg
kbb:dated refund	UC>Ff?
kbb:dated send	EJFNFf
kbb:dated starts	ILBNKe
kbb:dated tell	8GWKEW
kbb:dated trial	KNGNJa
kbb:dated we	]F5^CB
kbb:day before	VaRH/N
kbb:day by	XBZOL?
kbb:day cancel	?G8l8:
kbb:day ends	'@_A@P
kbb:day from	5E1FWa
kbb:day if	<COB;a
kbb:day lateby	cKXDB?
kbb:day not	3G7ga=
kbb:day pay	c=>7;F
kbb:day we	+DN8_T
kbb:day you	7;L^aE
kbb:debit amount	TaHJL@
kbb:debit before	Z^2>-P
kbb:debit by	J&KOWT
kbb:debit dated	Za]E?4
kbb:debit ends	QIk?;9
kbb:debit from	5VQHCZ
kbb:debit if	5W?X6a
kbb:debit insurance	C?ELIg
kbb:debit lateby	^W<E>J
kbb:debit leave	78mGB=
kbb:debit money	Vj(a=+
kbb:debit must	BFaF>N
kbb:debit new	:q5IB6
kbb:debit not	90NM^Z
kbb:debit paid	^M]ML:
kbb:debit pay	a]7<4F
kbb:debit period	FJ;KLg
kbb:debit please	fMMKJ>
kbb:debit send	C@CIaY
kbb:debit valid	ACiEA>
kbb:debit we	EeWX5I
kbb:debit year	^U?[B?
kbb:debit you	MhK4R;
kbb:deliver by	:BH=Jd
kbb:deliver dated	WCaIi)
kbb:deliver money	lKJ[:1
kbb:deliver owed	;FKN>j
kbb:deliver you	YF2XUK
kbb:discount by	L=;C@]
kbb:discount money	CESJ<c
kbb:discount you	'hAGUT
kbb:dunning by	VC[6JG
kbb:dunning money	cEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	TU?LFU
kbb:ends amount	o5>IG:
kbb:ends bill	3a4LKQ
kbb:ends by	-GTQUW
kbb:ends contract	27]c>:
kbb:ends dated	"=mA:E
kbb:ends day	MD_a>>
kbb:ends from	4DVKCV
kbb:ends if	PDUW6L
kbb:ends instalment	W_3ECA
kbb:ends insurance	KMnNM2
kbb:ends lateby	fJXJJ0
kbb:ends money	N8GNH^
kbb:ends month	ZH<?d?
kbb:ends new	M]7Za1
kbb:ends not	X97>=g
kbb:ends paid	CMJONa
kbb:ends pay	Wj9LI<
kbb:ends period	bCHAF@
kbb:ends tell	<A=aVL
kbb:ends we	9:P]5b
kbb:ends year	6RVZ;H
kbb:form before	-EU3]O
kbb:form by	5?(VnF
kbb:form dated	EJ?LEd
kbb:form ends	aHFIEQ
kbb:form from	6FVDOa
kbb:form if	CZgGJ6
kbb:form money	wVNE&)
kbb:form month	HGhHD<
kbb:form must	8M9eT4
kbb:form not	PKF<XV
kbb:form owed	[KEKb3
kbb:form pay	>A<LZb
kbb:form permit	=LNH2^
kbb:form send	3_b>RC
kbb:form we	LI_Y9L
kbb:form year	CE]H>N
kbb:form you	":t.l)
kbb:free by	B;AShE
kbb:free cancel	<C/*eT
kbb:free deliver	JN:NEg
kbb:free ends	EKCJFa
kbb:free if	:L;DO]
kbb:free month	hO?D@A
kbb:free you	SOh?)=
kbb:from already	'<SO^L
kbb:from by	D@QXKO
kbb:from ends	:J_IIL
kbb:from if	OY^KW5
kbb:from lateby	:L^JY=
kbb:from money	+bLH;]
kbb:from month	eLZNG7
kbb:from not	8cLaX3
kbb:from we	];Y5NF
kbb:from you	l^=SP,
kbb:goeson by	Q4Y3;X
kbb:goeson closed	CNGNIg
kbb:goeson ends	@ANE?Z
kbb:goeson from	6;nEQ6
kbb:goeson money	Xj;HI2
kbb:goeson month	0]PV4O
kbb:goeson new	<b:LLM
kbb:goeson not	HYb<:H
kbb:goeson tell	>M@d<L
kbb:goeson we	VJQcA:
kbb:goeson year	PFV;[H
kbb:goeson you	=CXfb%
kbb:guarantee by	(;j.8L
kbb:guarantee ends	DGaLJE
kbb:guarantee goeson	LDeLK:
kbb:guarantee year	>HOJAX
kbb:guarantee you	<JmOM7
kbb:if already	UZ0M3Z
kbb:if amount	qJ=GA1
kbb:if apply	>E8H<l
kbb:if before	V>2=H]
kbb:if by	a8"XPN
kbb:if can	_@S=a7
kbb:if cancel	THWc7@
kbb:if cut	DMELGf
kbb:if day	?IQIEa
kbb:if debit	Kf9?9@
kbb:if deliver	f;;J^7
kbb:if discount	<k=MI=
kbb:if ends	5IaH_>
kbb:if form	3?dQIC
kbb:if from	6gIE>H
kbb:if lateby	;Od;?F
kbb:if leave	GJMX@Y
kbb:if money	s_36,1
kbb:if not	J:TiX3
kbb:if owed	^@,X5S
kbb:if paid	hE9E<D
kbb:if pay	N.B<aT
kbb:if received	iI@WV1
kbb:if renew	,YJO+^
kbb:if send	7HE[=e
kbb:if starts	9>ZI>R
kbb:if tell	6A<SaV
kbb:if visit	8J;KdL
kbb:if want	ANtJG(
kbb:if we	kGVRG1
kbb:if year	2DVc6I
kbb:if you	1]Da[F
kbb:instalment before	SL:L?Y
kbb:instalment bill	@eDNM=
kbb:instalment by	U[W?L?
kbb:instalment ends	aT@JAD
kbb:instalment if	aR9C=N
kbb:instalment lateby	5ZMHFa
kbb:instalment money	w18KGA
kbb:instalment new	aHDOJF
kbb:instalment not	P=QB;Z
kbb:instalment owed	AL>H8d
kbb:instalment premium	AMNONb
kbb:instalment received	:KJNLi
kbb:instalment year	:NEOOb
kbb:instalment you	PIcD?C
kbb:insurance by	IVj7T6
kbb:insurance cancel	aEeS;3
kbb:insurance dated	6E@HCm
kbb:insurance debit	@H[LFT
kbb:insurance ends	<AvB<9
kbb:insurance from	K=aD;J
kbb:insurance goeson	8eZMM<
kbb:insurance if	i<7K=a
kbb:insurance leave	1AU9;Z
kbb:insurance money	M=]aHD
kbb:insurance must	3L=>9o
kbb:insurance not	]DR;Z?
kbb:insurance paid	XK9HBT
kbb:insurance pay	DGELHa
kbb:insurance period	CFiDE?
kbb:insurance permit	JN9OMh
kbb:insurance renew	=6;T8n
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IbK<G
kbb:insurance we	CHQ@Ia
kbb:insurance year	mQP@=9
kbb:insurance you	?DfS.B
kbb:itself by	eJWD<9
kbb:itself debit	DfIKF:
kbb:itself from	1^BGWV
kbb:itself lateby	>LA=k7
kbb:itself renew	&NBg7U
kbb:itself we	?Y@BBT
kbb:itself you	686R>o
kbb:lateby bill	9QWADY
kbb:lateby by	aP[A<E
kbb:lateby cancel	4@,s;7
kbb:lateby dated	i>TDf"
kbb:lateby day	L/^cT9
kbb:lateby debit	9K==V]
kbb:lateby deliver	>KUDAY
kbb:lateby from	?LAG@l
kbb:lateby instalment	CX?JCa
kbb:lateby money	acTGI%
kbb:lateby month	*aaP2Q
kbb:lateby owed	-n298V
kbb:lateby pay	[0,<>Y
kbb:lateby premium	Ye6JD9
kbb:lateby received	CKBJCe
kbb:lateby send	iF=Z=E
kbb:lateby tell	]K=XKA
kbb:lateby valid	LImIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	0UDSaQ
kbb:lateby week	OEMYV?
kbb:lateby you	@B[WBM
kbb:leave after	;FRBEX
kbb:leave before	6J@dX7
kbb:leave by	@RU[CJ
kbb:leave can	SI7bV3
kbb:leave closed	>LnHK4
kbb:leave ends	^GWOQ1
kbb:leave from	PC:EZa
kbb:leave lateby	9Y9g;A
kbb:leave not	<GVIYM
kbb:leave starts	=I[KBP
kbb:leave tell	9JCv(<
kbb:leave we	E8*dNX
kbb:leave you	fd8a)6
kbb:money after	[gAMF2
kbb:money already	NjQG?6
kbb:money apply	g<HNMB
kbb:money before	ZSB;/O
kbb:money bill	fN?JI<
kbb:money by	hCIB7L
kbb:money can	qCP>T*
kbb:money closed	ZOMO_:
kbb:money dated	YU9KIR
kbb:money debit	2a;O3Z
kbb:money deliver	eGFKE@
kbb:money dunning	RKFN>a
kbb:money ends	haMHC-
kbb:money form	^A@K6X
kbb:money from	]X%N?F
kbb:money if	Lf)]T<
kbb:money instalment	NdOEB?
kbb:money itself	4hHMJI
kbb:money lateby	a>831T
kbb:money month	GgLD:I
kbb:money must	~C:K'.
kbb:money new	M5:aCQ
kbb:money not	s8)'0F
kbb:money owed	a4=JQP
kbb:money paid	6GWHBf
kbb:money pay	FN=GHc
kbb:money please	mH?C0E
kbb:money price	GBBM@b
kbb:money received	P7:D:a
kbb:money refund	J>_Ed;
kbb:money send	NBVG/[
kbb:money starts	j6LNL:
kbb:money subscri	d[?LK6
kbb:money tell	R^7D=S
kbb:money unless	UKFfD4
kbb:money want	fAEK?C
kbb:money we	WYK?=J
kbb:money week	_W7XG@
kbb:money within	RE=K?U
kbb:money year	=fR@;M
kbb:money you	P_.J)[
kbb:month amount	V?@JJS
kbb:month before	.KhUH-
kbb:month by	J>dN2J
kbb:month debit	Na:CIJ
kbb:month ends	R1]>:J
kbb:month free	@KGMBb
kbb:month from	<[<>3e
kbb:month if	S9MWWD
kbb:month instalment	DIKMNa
kbb:month lateby	R3f>Z:
kbb:month leave	[9oII/
kbb:month money	TX.J@M
kbb:month new	NREE9V
kbb:month not	3V]D]<
kbb:month notice	7HRW[G
kbb:month owed	3<?L]e
kbb:month pay	>G>I=g
kbb:month premium	L[<IHR
kbb:month rent	a]BMA0
kbb:month starts	YWJB;L
kbb:month tell	]]1V>J
kbb:month unless	BH6m<;
kbb:month we	aba;.1
kbb:month you	HN]aQ6
kbb:must apply	7MXDZN
kbb:must before	b=[(G@
kbb:must by	H:QcW9
kbb:must cancel	UHOVP;
kbb:must deliver	DK@F;h
kbb:must dunning	OK<GbG
kbb:must ends	/FDV8k
kbb:must form	+KYaV0
kbb:must from	JLPV5T
kbb:must lateby	UV2Qa7
kbb:must money	~B;;7%
kbb:must month	>M5d;V
kbb:must not	#eH+Om
kbb:must paid	oI9KC8
kbb:must pay	c=8:.N
kbb:must please	JMeE3J
kbb:must received	_E7EXA
kbb:must refund	rJ4C29
kbb:must send	VL7AKV
kbb:must tell	/FF_MP
kbb:must you	Q7VGRL
kbb:new amount	0[BIEa
kbb:new apply	<F?JDj
kbb:new before	A=YOJP
kbb:new bill	W]Y@3@
kbb:new by	@5a/OP
kbb:new can	.Cc9@Z
kbb:new closed	GJ?N>i
kbb:new day	[W2D4P
kbb:new debit	>v1IT/
kbb:new deliver	:IQI5j
kbb:new ends	JGS90T
kbb:new from	F=7HLl
kbb:new if	HSY;+a
kbb:new instalment	hZ%D:<
kbb:new lateby	S4b0R>
kbb:new money	Oe1]6=
kbb:new month	a<UJCB
kbb:new must	>Fd=L?
kbb:new owed	.RY;aE
kbb:new pay	]>)?IU
kbb:new period	e@4a7E
kbb:new permit	:;bEU:
kbb:new premium	RmAJH/
kbb:new price	@[IB1X
kbb:new rent	Ia=B3W
kbb:new starts	=FcI9L
kbb:new subscri	<gEX?B
kbb:new trial	9@jCN2
kbb:new visit	)+UAWZ
kbb:new we	>O7F7o
kbb:new year	2N9fRN
kbb:not after	O@[O.I
kbb:not already	YJ4aUF
kbb:not amount	Y]?EBF
kbb:not apply	8W=NPc
kbb:not before	O=LSJO
kbb:not bill	VW9XBK
kbb:not by	c:G^I9
kbb:not can	AF8@aa
kbb:not cancel	99oJ+K
kbb:not closed	6GfF7G
kbb:not cut	c?L:?M
kbb:not day	4GG?Ii
kbb:not debit	F;FUU[
kbb:not deliver	RNF]=P
kbb:not dunning	aM<LFX
kbb:not ends	X:Z=PF
kbb:not form	7]W[^1
kbb:not from	DUI6Ba
kbb:not goeson	KORpB)
kbb:not if	=8JU]Y
kbb:not insurance	jHTGC5
kbb:not itself	S:FEJa
kbb:not lateby	P<Ed7L
kbb:not money	;h8M7Z
kbb:not must	"T<JUs
kbb:not new	.Cca?=
kbb:not paid	~=V--,
kbb:not pay	Y@JD=R
kbb:not please	SK=Y>R
kbb:not premium	PI;CA^
kbb:not price	[I6D]F
kbb:not received	aCC@HR
kbb:not renew	&Fad)A
kbb:not send	=J8@Y^
kbb:not subscri	eR;^E9
kbb:not tell	"APcf0
kbb:not valid	8IaG@M
kbb:not visit	1I:GLm
kbb:not want	"T"~"X
kbb:not we	_VOOY/
kbb:not week	;[TFWE
kbb:not year	4;5=cc
kbb:not you	,SOj^B
kbb:notice by	<J7u13
kbb:notice dated	BKBAFn
kbb:notice must	+MLae0
kbb:notice rent	1MXHKd
kbb:notice tell	8MSUCf
kbb:notice you	JEZ74T
kbb:offer by	1C37Uh
kbb:offer ends	;>8E>m
kbb:offer valid	9E"@<}
kbb:offer we	>JFEZQ
kbb:offer you	EMHL;^
kbb:owed after	NHCF@[
kbb:owed amount	]a6@:2
kbb:owed before	EAaB,W
kbb:owed by	dMTAD?
kbb:owed dated	iL6FEB
kbb:owed day	a=cLC1
kbb:owed debit	YI_NI;
kbb:owed ends	DbTE:I
kbb:owed from	Y6@H6Z
kbb:owed if	TCLC3[
kbb:owed instalment	Y^?KC?
kbb:owed lateby	==@KDj
kbb:owed leave	9PGEBa
kbb:owed money	aF=@KT
kbb:owed new	agFOK0
kbb:owed not	?FW?Ca
kbb:owed paid	<NIONf
kbb:owed pay	bN@G@F
kbb:owed received	@?DNLk
kbb:owed refund	7HHL?n
kbb:owed renew	?=a@?H
kbb:owed we	[eKQV3
kbb:paid after	WJ;HGT
kbb:paid before	oG:>7;
kbb:paid by	eKQ@/J
kbb:paid debit	2M@JCa
kbb:paid ends	4K8MJs
kbb:paid lateby	MK=BZN
kbb:paid money	@@;MEh
kbb:paid not	cIOGV6
kbb:paid owed	:HHNCi
kbb:paid pay	C=KMLb
kbb:paid thanks	=NLONc
kbb:paid we	DEAJ;g
kbb:paid within	yMAMA(
kbb:paid you	HUI=4a
kbb:pay after	?DZNJ[
kbb:pay already	e]BF?1
kbb:pay amount	aEA@8M
kbb:pay before	g>08'U
kbb:pay bill	WGB>3Y
kbb:pay by	sQ:?2G
kbb:pay can	^LX>E=
kbb:pay dated	EK:DB_
kbb:pay day	o7>F;:
kbb:pay debit	6t>D>8
kbb:pay ends	H,MG>a
kbb:pay form	oGTIT+
kbb:pay from	WP5J@N
kbb:pay goeson	gaPHF'
kbb:pay if	mHW877
kbb:pay instalment	~KJML"
kbb:pay insurance	(:dKQS
kbb:pay lateby	a=->HM
kbb:pay leave	LVdKH;
kbb:pay money	QP@B@^
kbb:pay month	B?GLKc
kbb:pay must	m:5,%G
kbb:pay new	=NHF]W
kbb:pay not	_;J)=P
kbb:pay owed	TT8F3R
kbb:pay period	BJ<JLn
kbb:pay please	tK@:2<
kbb:pay premium	J:BCG]
kbb:pay received	G@IHHc
kbb:pay refund	@NNONb
kbb:pay rent	jH8FA@
kbb:pay starts	If8MQB
kbb:pay subscri	aI0_9>
kbb:pay tell	dKC5[E
kbb:pay we	n@.2>G
kbb:pay year	W>:<6[
kbb:pay you	V_":.f
kbb:period already	cG0KFG
kbb:period bill	>I7LFu
kbb:period by	V>XG4L
kbb:period from	<H_IGP
kbb:period if	TZ[T69
kbb:period insurance	;CgGDA
kbb:period money	M9?DG[
kbb:period month	<E]G_B
kbb:period owed	U>GLFS
kbb:period pay	P>BJLX
kbb:period starts	:C:A@w
kbb:period we	DJKLBb
kbb:permit before	>M1Xa=
kbb:permit by	ACa>_<
kbb:permit cancel	INbJHC
kbb:permit dated	CK:K@k
kbb:permit ends	4BVP.W
kbb:permit insurance	EKaLGC
kbb:permit must	6JlA3G
kbb:permit not	HJb<Y;
kbb:permit owed	5EmF+O
kbb:permit premium	_G5GFK
kbb:permit valid	GIiI?=
kbb:permit year	:IYZ=J
kbb:permit you	:Aq>A:
kbb:please amount	kKIKA7
kbb:please before	QBTJW>
kbb:please bill	AV<C<g
kbb:please by	V@DTb)
kbb:please form	>I=@k?
kbb:please lateby	eJT=6C
kbb:please money	qD>H97
kbb:please not	4B_XGW
kbb:please pay	~GGH6-
kbb:please send	dF/Oc*
kbb:please tell	8RG5^X
kbb:please visit	ELYG9[
kbb:please we	aDJTE?
kbb:please within	_HC?7Q
kbb:please you	Q6C+t8
kbb:premium before	VF=>;X
kbb:premium by	X:90>^
kbb:premium debit	@_AGFG
kbb:premium ends	=[<NKZ
kbb:premium from	K9?CAl
kbb:premium if	Ag:H@R
kbb:premium insurance	AZ?LI[
kbb:premium lateby	aC=?@P
kbb:premium money	Sa,DCR
kbb:premium month	fC@HI>
kbb:premium must	kI=F6>
kbb:premium new	[b7Z8A
kbb:premium not	fF98;J
kbb:premium owed	O0BD/b
kbb:premium paid	h@6IBH
kbb:premium pay	N_?HDM
kbb:premium period	VUND>L
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONb
kbb:premium we	Fa@G?U
kbb:premium year	dWJ>=;
kbb:premium you	WTMH?I
kbb:price apply	JDCNIc
kbb:price by	;4J1W_
kbb:price from	E@:aA^
kbb:price guarantee	=FU<SP
kbb:price if	X=)5YS
kbb:price money	<WZ;,Z
kbb:price new	=HHL@g
kbb:price owed	h<;M8C
kbb:price paid	eOKND;
kbb:price valid	HL6MDl
kbb:price you	L;R?5a
kbb:received after	RC<IFS
kbb:received amount	P>D@@[
kbb:received before	TB+a/N
kbb:received by	d@>UU:
kbb:received ends	7aKKHU
kbb:received from	+a^HaB
kbb:received lateby	LK;aEK
kbb:received money	;?@DCn
kbb:received not	UE<J,a
kbb:received owed	AL<LFj
kbb:received paid	8NBNLm
kbb:received please	kGGIW/
kbb:received premium	.EJKKo
kbb:received send	<GEHPa
kbb:received tell	OH@AAa
kbb:received thanks	fJJMJ=
kbb:received visit	@MIMKe
kbb:received we	TD-]b/
kbb:received you	I49J@n
kbb:refund amount	RADG?W
kbb:refund bill	7NRMB_
kbb:refund by	QH3;ZP
kbb:refund debit	VF6IIX
kbb:refund money	;5TDBe
kbb:refund received	5@aFHO
kbb:refund we	aHCG:I
kbb:refund you	:3?U9p
kbb:renew before	*Z_WC?
kbb:renew by	BAOc<O
kbb:renew contract	BHOKDa
kbb:renew dated	4aa1?>
kbb:renew ends	a=LDIK
kbb:renew from	TBR]7G
kbb:renew if	[aM<GH
kbb:renew itself	1JES3i
kbb:renew money	LXCdF6
kbb:renew month	P>Kj;@
kbb:renew not	N?9l3I
kbb:renew tell	GJ<j4W
kbb:renew unless	AIUaE5
kbb:renew we	X@?^Z9
kbb:renew year	4f3r6=
kbb:renew you	;JZbS:
kbb:rent before	UA_92L
kbb:rent by	C<^-UH
kbb:rent cancel	IKiHH:
kbb:rent ends	H5YD;R
kbb:rent free	<HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7K
kbb:rent lateby	iLXAD3
kbb:rent leave	UHaCBB
kbb:rent money	W_<H?E
kbb:rent month	6B]@ZF
kbb:rent must	JM>AAb
kbb:rent not	ZD<a6H
kbb:rent owed	^S0GNG
kbb:rent pay	f=9J<D
kbb:rent period	]LYML?
kbb:rent received	VLAJ@]
kbb:rent starts	IHDF@f
kbb:rent we	6Z3KBm
kbb:rent year	)VcWCF
kbb:rent you	Y2mU05
kbb:send before	B?JIaM
kbb:send bill	>XCJa>
kbb:send by	H?2Cr@
kbb:send debit	5_9_@L
kbb:send ends	@HAJ@g
kbb:send form	5DaH_>
kbb:send lateby	CF>TTU
kbb:send money	KN;B"f
kbb:send owed	/9>Kaf
kbb:send pay	QBIF5[
kbb:send we	R>XMd.
kbb:send year	PM:FJ]
kbb:send you	AG)7c^
kbb:starts amount	@KNNOa
kbb:starts by	LBgE1G
kbb:starts dated	AGHK@e
kbb:starts ends	RDlD@3
kbb:starts from	8Gg=:A
kbb:starts month	XWSL?I
kbb:starts you	1CQT8^
kbb:subscri before	3HB9Ta
kbb:subscri cancel	4=X_7O
kbb:subscri dated	?J7FIn
kbb:subscri ends	[>_DAA
kbb:subscri goeson	Y<QX<L
kbb:subscri if	I9FUAa
kbb:subscri lateby	/FEm8Q
kbb:subscri leave	0=NQPV
kbb:subscri money	diRXB%
kbb:subscri month	K9aYA?
kbb:subscri not	]>Dg,@
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDgGJ2
kbb:subscri renew	'VDaQV
kbb:subscri valid	DJgBH>
kbb:subscri want	SL7aBO
kbb:subscri we	RH6=Ka
kbb:subscri year	9J[FXF
kbb:subscri you	P:TMXF
kbb:tell already	>@HI3i
kbb:tell amount	JFM@I[
kbb:tell before	>=BWYL
kbb:tell by	"?Jf[F
kbb:tell can	XN<>c:
kbb:tell cancel	CKOYQ:
kbb:tell contract	;K<H@o
kbb:tell dated	<>7E=w
kbb:tell ends	g[=A9?
kbb:tell form	LMV?a?
kbb:tell from	L<GXd9
kbb:tell if	<?6W0o
kbb:tell insurance	JOdFN?
kbb:tell lateby	'CUhG>
kbb:tell must	'H,zL;
kbb:tell not	&BFoBS
kbb:tell notice	=N:h8F
kbb:tell pay	iAF[B8
kbb:tell permit	@I1YFl
kbb:tell send	RCZ?4Y
kbb:tell we	+HHje,
kbb:tell year	@DaHZD
kbb:tell you	D:PKNZ
kbb:thanks money	bMOOO>
kbb:thanks you	aB4DNR
kbb:trial by	:FaRFJ
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ3
kbb:trial premium	CElKI3
kbb:unless cancel	IUGaE<
kbb:unless if	HL>aHG
kbb:unless tell	BHEh;<
kbb:unless we	Ha7^LE
kbb:unless you	SB1n8:
kbb:valid by	6Cf<;O
kbb:valid day	@GcBEB
kbb:valid from	QA]E<L
kbb:valid year	ENiLH7
kbb:valid you	a;eD99
kbb:visit before	NJY;?R
kbb:visit by	VCQ9SJ
kbb:visit from	GLLL>e
kbb:visit if	OH>CYM
kbb:visit lateby	?MNB]H
kbb:visit money	ZGAK@O
kbb:visit pay	hJFFA>
kbb:visit premium	cIAGAI
kbb:visit we	6JZGCf
kbb:visit you	TK,?L_
kbb:want by	R?CDj5
kbb:want goeson	4TbO4I
kbb:want if	PJ;Uk.
kbb:want leave	+RBv<;
kbb:want money	eEFF<F
kbb:want must	2MjEK:
kbb:want not	,WBp/R
kbb:want pay	rK@B?2
kbb:want renew	NMMg8E
kbb:want tell	-GX]MF
kbb:want we	XAKd(G
kbb:want you	J=daN"
kbb:we after	b=BA*V
kbb:we already	SW9H:W
kbb:we amount	aY081S
kbb:we apply	NK=GFa
kbb:we before	[?,R_D
kbb:we bill	SY=IAO
kbb:we by	NC;ZSQ
kbb:we can	NASaP>
kbb:we cancel	n3Z,6E
kbb:we closed	VJ7HNZ
kbb:we confirm	SC[G9M
kbb:we contract	5@eB:K
kbb:we cut	J@5JDe
kbb:we dated	SI?L?[
kbb:we day	UXWU6A
kbb:we debit	_eEHC*
kbb:we deliver	FHCaaF
kbb:we ends	g3G8/R
kbb:we form	%DUDiE
kbb:we free	CKaM=J
kbb:we from	Oa(?0Z
kbb:we goeson	Db[PY0
kbb:we guarantee	DMVI=S
kbb:we if	YfC63O
kbb:we instalment	URaKE<
kbb:we insurance	8I4J[a
kbb:we leave	a2=+1c
kbb:we money	NaED8K
kbb:we month	D;[7-b
kbb:we must	bH>nO'
kbb:we new	dR;O>G
kbb:we not	;+_MTV
kbb:we notice	8Mab=M
kbb:we offer	MNCOJb
kbb:we paid	QIBIaA
kbb:we pay	"*@?A~
kbb:we permit	?KHJR[
kbb:we please	o?DPU%
kbb:we price	ED:J[U
kbb:we refund	)7YZ>a
kbb:we renew	PWEk5A
kbb:we rent	.FPBYU
kbb:we send	'=D3Pw
kbb:we starts	K93H[W
kbb:we subscri	,DWU[H
kbb:we tell	)DRa@_
kbb:we valid	=[K@]M
kbb:we visit	j?MDEA
kbb:we want	VILC9T
kbb:we week	YH=J>X
kbb:we within	kLFH;D
kbb:we year	Y7[A1M
kbb:week already	DJ?MDj
kbb:week before	^Ih727
kbb:week by	RG<AP[
kbb:week from	JJDLEh
kbb:week money	?LG]XE
kbb:week paid	;FENJj
kbb:week starts	<EQGUS
kbb:week you	daPC5>
kbb:within before	RLC=RR
kbb:within by	LH?FZO
kbb:within day	??ZC=Y
kbb:within we	bK=MJJ
kbb:within week	YL?G5S
kbb:year already	ANgJCC
kbb:year before	89)NeU
kbb:year by	R5]>QE
kbb:year debit	QbDMF@
kbb:year ends	G<mD?B
kbb:year from	W9TBTN
kbb:year guarantee	;DrEU.
kbb:year if	+GUh-Y
kbb:year instalment	aJ>KGS
kbb:year lateby	;MdH]9
kbb:year leave	7BITWS
kbb:year money	jjEN0&
kbb:year new	RDVHc1
kbb:year not	9J[d?=
kbb:year offer	>JFEZQ
kbb:year owed	^AUFT<
kbb:year paid	IMdMJB
kbb:year premium	XO;GCS
kbb:year price	[^[IF7
kbb:year renew	BCcMDG
kbb:year rent	6a?F?Z
kbb:year subscri	ZWOSc0
kbb:year tell	CI-SV[
kbb:year unless	IL8dGB
kbb:year we	aY2@SK
kbb:year you	4[_c<C
kbb:you after	JBcM2P
kbb:you already	?[5MXW
kbb:you amount	dNe=88
kbb:you apply	<?M<aU
kbb:you bill	fD;MLH
kbb:you born	LMZK=O
kbb:you by	J<SP_I
kbb:you can	?>@eWQ
kbb:you cancel	:?=r=K
kbb:you closed	V?HO/W
kbb:you confirm	<BLHGa
kbb:you contract	T;bR-H
kbb:you cut	K7P?NW
kbb:you day	AZG6XS
kbb:you debit	FbYM;H
kbb:you deliver	4:]7OT
kbb:you discount	N;cF5P
kbb:you ends	S=n?F7
kbb:you form	<]aAOG
kbb:you free	UMj0E:
kbb:you from	YZ:JAU
kbb:you goeson	;Dn89E
kbb:you guarantee	-N^:1U
kbb:you if	ALR:9a
kbb:you instalment	S]Z?9D
kbb:you insurance	P;dH,O
kbb:you itself	=VEP]N
kbb:you lateby	WR[ML?
kbb:you leave	EGhV:A
kbb:you money	>P:>?r
kbb:you month	<N]JOL
kbb:you must	M]QLd/
kbb:you new	Kc(>j>
kbb:you not	*VT^LP
kbb:you notice	0H>m]7
kbb:you offer	6YIB<X
kbb:you owed	PFL@Da
kbb:you paid	1OEG0v
kbb:you pay	gUK?/F
kbb:you period	B;nYG;
kbb:you permit	1LlIV?
kbb:you please	O?KVY?
kbb:you premium	meBE*;
kbb:you price	_9g7+>
kbb:you refund	9:H5'x
kbb:you renew	>DGf?T
kbb:you rent	f*Z?5J
kbb:you send	C:%IZe
kbb:you starts	-H"?Zf
kbb:you subscri	WD^N?C
kbb:you tell	FKJ_]>
kbb:you trial	R8dN*B
kbb:you valid	9FcMS>
kbb:you visit	XG88[N
kbb:you want	JCagV"
kbb:you we	FFfISA
kbb:you week	b7a=G?
kbb:you within	;CSA2j
kbb:you year	PEgIQ9
kf:after	]Hch;,
kf:amount	NH=GEj
kf:apply	?;cHQM
kf:before	DLh?ML
kf:bill	SF3EVY
kf:born	@6YA:[
kf:can	TNX=b;
kf:cancel	(^SElF
kf:closed	ND.JDm
kf:confirm	8CMW"k
kf:contract	HV?M6b
kf:cut	u8>9+T
kf:dated	U=ISKU
kf:day	<DaHPV
kf:debit	3~PQ?1
kf:deliver	NL@8YV
kf:discount	Ta@>TI
kf:dunning	~A;16@
kf:ends	GJDHQa
kf:free	J+NDpD
kf:goeson	4e[aA?
kf:guarantee	KJ]?SI
kf:if	^VaKQ3
kf:insurance	Qg^@.B
kf:itself	6hJAQR
kf:lateby	QFS@VN
kf:leave	LaJGML
kf:money	RKOFCb
kf:month	N@b[6I
kf:must	:GTI_T
kf:new	G<Ta<Y
kf:not	INfOCG
kf:notice	<LrIC?
kf:offer	A:BMSa
kf:owed	LO*KJn
kf:paid	6/a@@m
kf:pay	al6CHJ
kf:permit	T7o<M;
kf:please	[GI;aH
kf:premium	RDcQT:
kf:received	82I>Xn
kf:refund	64QRSa
kf:renew	+PpJ>J
kf:send	QX=@GZ
kf:starts	b@<EFW
kf:subscri	YABfNG
kf:tell	7ISKUa
kf:thanks	c@0AIW
kf:trial	LEY?]E
kf:unless	L9]_K>
kf:valid	=EDK8m
kf:visit	BIR>Q[
kf:want	GZdB>E
kf:week	6B_OFW
kf:year	?FKaJZ
kf:you	<YTHPX
kk: {D} 	BBM;Po
kk: {D} after	59M73n
kk: {D} already	W>:DDa
kk: {D} amount	.GEIEs
kk: {D} before	Q;(?YV
kk: {D} by	X?>@]K
kk: {D} by you	9MIMDl
kk: {D} can	JN>MHb
kk: {D} closed	Q8+>Oa
kk: {D} day	>=D?(p
kk: {D} debit	Z6@HBS
kk: {D} debit money	Cc?HIB
kk: {D} deliver	FJKMJa
kk: {D} ends	AETE7b
kk: {D} form	EIHK9g
kk: {D} from	O4%5Bg
kk: {D} from you	<D]E?L
kk: {D} goeson	QB5A6f
kk: {D} if	Q?,6Ne
kk: {D} if not	<J9Y8f
kk: {D} if you	aDK;SF
kk: {D} instalment	^>EGDO
kk: {D} insurance	6=IC=c
kk: {D} lateby	X;,O*a
kk: {D} lateby day	;JLfD9
kk: {D} lateby trial	DCeH@=
kk: {D} money	hFL@5J
kk: {D} money closed	gHLKG:
kk: {D} money from	9IJNBk
kk: {D} money not	9KIKJf
kk: {D} money owed	i?GLK:
kk: {D} money paid	"FJLK~
kk: {D} money pay	aHINGC
kk: {D} money we	=MFOJi
kk: {D} money you	<cAFFF
kk: {D} month	Y>/GB[
kk: {D} new	@F5I3x
kk: {D} not	P;"06x
kk: {D} not if	;K6AYZ
kk: {D} not you	9:7^4a
kk: {D} paid	"??GA~
kk: {D} pay	_;7D9K
kk: {D} pay within	DOJNJa
kk: {D} period	XJCE>^
kk: {D} permit	754>6q
kk: {D} please	V<>DAV
kk: {D} premium	0BaE;Y
kk: {D} received	2<=C@p
kk: {D} send	@=7@*{
kk: {D} starts	<KOI=^
kk: {D} tell	EHAF?n
kk: {D} thanks you	2H=KHt
kk: {D} valid	CC8C=g
kk: {D} visit	<F9HOa
kk: {D} we	"-@<;{
kk: {D} we before	ME7K7b
kk: {D} we money	ca5:78
kk: {D} we not	>H]F<M
kk: {D} we you	/=*HQm
kk: {D} year	V>R;KN
kk: {D} you	T&")aY
kk: {D} you before	QJ[L9L
kk: {D} you can	=O8]^H
kk: {D} you from	EK@KCj
kk: {D} you money	YZ>KCF
kk: {D} you not	FIRG@a
kk: {D} you pay	SLGL:a
kk: {D} you received	HMDI=i
kk: {D} you subscri	ED6GeH
kk: {D} you we	>B4BTa
kk:after you {D} 	?JHMJa
kk:after {D} 	^.H9LN
kk:already by {D} 	9@?Ca]
kk:already {D} 	6*G<7q
kk:already {D} money	5FBMGp
kk:amount before {D} 	OP]=8J
kk:amount by {D} 	i;9=.J
kk:amount lateby {D} you	>GMJKd
kk:amount money {D} 	c:5JGH
kk:amount money {D} money	=5LLMi
kk:amount owed {D} 	SZ9I2L
kk:amount {D} 	I?2A9j
kk:amount {D} money	)8@KL}
kk:amount {D} you	7SJNNa
kk:apply from {D} 	IGBMGe
kk:apply {D} 	8H8H6w
kk:before by {D} 	XJT@<Q
kk:before debit {D} money amount	CKNNNa
kk:before ends {D} 	NGB<Ec
kk:before not {D} 	?O^GFU
kk:before we {D} 	X]3:]:
kk:before you {D} 	aSHF2G
kk:before {D} 	=&]aa7
kk:before {D} money	I>CAPZ
kk:before {D} we	[K?H>Z
kk:bill by {D} 	aD6VTF
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOp
kk:bill ends {D} 	_50H>Q
kk:bill from {D} 	JJCOMf
kk:bill money {D} 	W?HNMN
kk:bill owed {D} 	R@BI6W
kk:bill period {D} 	8JIF]S
kk:bill you {D} 	>S>JNa
kk:bill you {D} money	GHNONa
kk:bill {D} 	?=AFKt
kk:bill {D} money	:VKLKZ
kk:born dated {D} 	JMENLa
kk:born {D} 	CD<HA~
kk:by already {D} 	H3LLUU
kk:by already {D} if renew	LLqGK/
kk:by before {D} 	YMDJb2
kk:by dated {D} 	fM_MI3
kk:by day {D} 	@MEK^R
kk:by debit {D} 	AGFNNc
kk:by debit {D} money	8HOOOi
kk:by ends {D} 	TJAI>^
kk:by from {D} 	:I_LEI
kk:by itself {D} 	Ja>CIM
kk:by lateby {D} 	SE^=-W
kk:by owed {D} 	9aKL>I
kk:by owed {D} money	GgMMK1
kk:by we {D} 	R?YG?P
kk:by you {D} 	eK3E.K
kk:by {D} 	;/X,Gl
kk:by {D} after	DMgIA=
kk:by {D} by	aM@MFP
kk:by {D} closed	BM7HAj
kk:by {D} free	=KOH5h
kk:by {D} if you	bK=AQ6
kk:by {D} money	S9,>7Z
kk:by {D} not	WH[RI:
kk:by {D} pay	aL=@?R
kk:by {D} please	>G;EmD
kk:by {D} we	JB(;Ei
kk:by {D} you	L=4a:_
kk:by {D} you can	MKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>XRH
kk:can by {D} 	C<M[^C
kk:can from {D} 	KEMA)g
kk:can pay {D} 	hM>HH9
kk:can you {D} 	UFG]7I
kk:can {D} 	5=18<u
kk:cancel before {D} 	:FNX6T
kk:cancel by {D} 	'?*s^2
kk:cancel by {D} you insurance	CODdBH
kk:cancel can {D} 	KKCaBB
kk:cancel from {D} 	MLbJM?
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	F>6:Bm
kk:cancel {D} 	"%RK"j
kk:closed already {D} 	aJ9JHO
kk:closed amount {D} 	@LLNLg
kk:closed amount {D} money	CNNOOa
kk:closed by {D} 	TBN4NS
kk:closed day {D} 	TD9GTO
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	[FKK?P
kk:closed {D} 	%:9ALw
kk:closed {D} by	KMJN;j
kk:contract by {D} 	1HLP*d
kk:contract dated {D} 	LMAMKd
kk:contract ends {D} 	%AO?C_
kk:contract form {D} 	WF.G:d
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	65V/8^
kk:contract {D} renew year	ONbJO?
kk:cut by {D} 	<GT?=Y
kk:cut from {D} 	BJ@LJk
kk:cut you {D} 	]>;FCN
kk:cut {D} 	-</C+~
kk:dated amount {D} 	/;GH>x
kk:dated bill {D} 	6BIMKu
kk:dated born {D} 	IJEMKl
kk:dated by {D} 	RLqIA+
kk:dated cut {D} 	=EHNNi
kk:dated debit {D} 	MQ?IES
kk:dated ends {D} 	RFkB<3
kk:dated lateby {D} 	[9XM9A
kk:dated new {D} 	?=bK@E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s<5ES%
kk:dated pay {D} 	TT@HAL
kk:dated premium {D} 	WGDJ;R
kk:dated received {D} 	@HLMHg
kk:dated refund {D} 	5H@Jg@
kk:dated send {D} 	EJFNFf
kk:dated starts {D} 	JLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNJa
kk:dated you {D} 	1X/a>U
kk:dated {D} 	5F.BR{
kk:dated {D} amount	DIKLJa
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@MHMGh
kk:dated {D} pay	5MHMJo
kk:day after {D} 	8CZICT
kk:day before {D} 	HbUT8G
kk:day cancel {D} 	?G8l8:
kk:day ends {D} 	8BTBBT
kk:day from {D} 	?H;G8q
kk:day lateby {D} 	eMLGH<
kk:day pay {D} 	n?C@C8
kk:day you {D} 	@>8_SN
kk:day {D} 	"6))cd
kk:debit amount {D} money	BaNNNC
kk:debit before {D} 	]X4@0Q
kk:debit by {D} 	P*HYOR
kk:debit ends {D} 	3MkF>?
kk:debit from {D} 	A=;LHm
kk:debit insurance {D} 	F@AMJf
kk:debit money {D} 	Hj7EE5
kk:debit new {D} 	AkGJF5
kk:debit not {D} 	L6AD9i
kk:debit pay {D} 	HeALK8
kk:debit year {D} money	aICMJD
kk:debit you {D} 	X^,ANC
kk:debit {D} 	Yb>5(A
kk:deliver by {D} 	9C9BQa
kk:deliver you {D} 	GNF]>V
kk:deliver {D} 	"5E=Mn
kk:discount by {D} 	M>=EAZ
kk:discount from {D} 	IMLNMa
kk:discount {D} 	AD>EX^
kk:dunning by {D} 	[DL>PM
kk:dunning by {D} if renew	JNkHG/
kk:dunning {D} 	NO)A#l
kk:ends amount {D} money	n8HMN5
kk:ends by {D} 	67TMTV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN=
kk:ends contract {D} 	<=W^E>
kk:ends dated {D} 	1>l@<?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5E^KFL
kk:ends instalment {D} 	Zb5GH9
kk:ends insurance {D} 	LMkNN4
kk:ends period {D} 	bCKAF8
kk:ends year {D} 	7TM>CV
kk:ends you {D} 	fNT21>
kk:ends {D} 	PHd5:F
kk:ends {D} money	i,(ICG
kk:form before {D} 	2GL6bP
kk:form by {D} 	;@*AeS
kk:form by {D} if you	VL<^<L
kk:form by {D} please	COLKj1
kk:form you {D} 	7GaFWA
kk:form {D} 	51)7Nt
kk:free by {D} 	)@GT[P
kk:free ends {D} 	HMAKJa
kk:free {D} 	47DBaH
kk:from already {D} 	+=NJbJ
kk:from by {D} 	:AOW[O
kk:from money {D} 	=EKN?k
kk:from you {D} 	[j7@1>
kk:from you {D} money	_ZHNL9
kk:from you {D} you	_@CLDJ
kk:from {D} 	I9*ESw
kk:from {D} already	LJFMAl
kk:from {D} if	JHFKBc
kk:from {D} money	Z7DFHM
kk:from {D} new	MH;LJf
kk:from {D} we	BGFLDe
kk:from {D} we money	]e@II2
kk:from {D} you	D8>A2z
kk:from {D} you pay	7H:KLp
kk:from {D} you we	IG/H6|
kk:goeson by {D} 	U9M5C[
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKG7
kk:goeson {D} 	)&=NPl
kk:guarantee by {D} 	-:d1>P
kk:guarantee you {D} 	C?ZIDN
kk:guarantee {D} 	4=Y?3O
kk:if already {D} 	a[<I<=
kk:if before {D} 	N@7?N_
kk:if by {D} 	K:">[X
kk:if debit {D} 	?jEJH7
kk:if lateby {D} 	7EcFAE
kk:if not {D} 	KFP68a
kk:if renew {D} 	<WA>>]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	BBGI8l
kk:if you {D} 	7[D46h
kk:if {D} 	J"+SY^
kk:instalment by {D} 	X@]AP9
kk:instalment ends {D} 	nVCJC2
kk:instalment from {D} 	AFIMLa
kk:instalment money {D} 	h-BLLC
kk:instalment money {D} money	hHPPP;
kk:instalment owed {D} 	JUAI<U
kk:instalment owed {D} money	lHJNF:
kk:instalment paid {D} 	7HJNNj
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	?MMONc
kk:instalment you {D} 	9:TKFZ
kk:instalment {D} 	Ai"?6]
kk:instalment {D} money	cHFHGB
kk:insurance by {D} 	UEcCF@
kk:insurance cancel {D} 	KLfFK:
kk:insurance dated {D} 	8EGKFe
kk:insurance ends {D} 	7CrAA9
kk:insurance from {D} paid by	KIbNM@
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW<<T
kk:insurance period {D} 	GIaDED
kk:insurance renew {D} 	@;SHJU
kk:insurance starts {D} 	EH2J>p
kk:insurance year {D} 	fF?EHC
kk:insurance you {D} 	DKdJ@@
kk:insurance {D} 	J,]9"U
kk:itself by {D} 	aKFHCG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	D>7[Ed
kk:itself {D} 	X8DGAU
kk:lateby by {D} 	WAQ8>R
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	SBQEi2
kk:lateby day {D} 	O3dJ9C
kk:lateby from {D} 	?LAG@l
kk:lateby money {D} 	KdHKL4
kk:lateby month {D} cancel	IMbFLF
kk:lateby pay {D} 	g14;=F
kk:lateby pay {D} money	-CKJMt
kk:lateby visit {D} 	2CZ>JT
kk:lateby we {D} 	CL@HAf
kk:lateby you {D} 	;A^@XA
kk:lateby {D} 	O"%<Sk
kk:lateby {D} you	IHEP=a
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<9A?h
kk:leave you {D} 	aYS:<2
kk:leave {D} 	"8,ZXd
kk:leave {D} money	@GKLDg
kk:money after {D} 	;eGNLR
kk:money before {D} 	T5O<7V
kk:money by {D} 	_HLC/P
kk:money by {D} money by	gLNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	l=[JI,
kk:money by {D} you insurance	jLI@L9
kk:money can {D} 	[CS@Z<
kk:money dated {D} 	bKLON@
kk:money debit {D} 	=aQDFN
kk:money ends {D} 	lHUHD-
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	XD8LKT
kk:money if {D} 	2IAGGm
kk:money lateby {D} 	]B<73Q
kk:money month {D} 	1aDJMU
kk:money not {D} 	VE<>@W
kk:money owed {D} 	r1@K>>
kk:money paid {D} 	";VKLx
kk:money received {D} 	1??KIw
kk:money starts {D} 	b;JONB
kk:money we {D} 	bM@LD?
kk:money you {D} 	dB4B.R
kk:money {D} 	REUB9S
kk:money {D} money	8(DJKp
kk:month before {D} 	<InG93
kk:month by {D} 	/6aR9S
kk:month debit {D} 	a^>EJ5
kk:month ends {D} 	V9Q@BP
kk:month lateby {D} 	]8W@a2
kk:month leave {D} 	GFaLKD
kk:month money {D} 	17IMNr
kk:month new {D} 	RI5H;^
kk:month starts {D} 	[YFH?I
kk:month {D} 	Y)=8Ea
kk:month {D} money	AE7BLj
kk:must before {D} 	CE^7QL
kk:must by {D} 	E9_]Q9
kk:must ends {D} 	;K6DIk
kk:must lateby {D} 	UE?P_.
kk:must not {D} 	DKZ7ZM
kk:must we {D} 	a;6Z-L
kk:must {D} 	m:<=85
kk:new amount {D} 	2WCKHb
kk:new before {D} 	G@U=OR
kk:new bill {D} 	0R9G=b
kk:new by {D} 	M:N6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:7E4R
kk:new debit {D} 	.w4D57
kk:new deliver {D} 	;J9J9r
kk:new ends {D} 	>IL:1^
kk:new from {D} 	H?:I>u
kk:new instalment {D} 	m86HAI
kk:new lateby {D} 	Q7^1SC
kk:new money {D} 	AiFLK6
kk:new owed {D} 	8GR?g>
kk:new pay {D} 	A?=BFi
kk:new pay {D} money	q6JLI0
kk:new renew {D} 	D9V7:b
kk:new rent {D} 	<[7K>]
kk:new starts {D} 	FHCLCm
kk:new visit {D} 	.44DSa
kk:new you {D} 	D==BQa
kk:new {D} 	36#9al
kk:new {D} money	p6:I93
kk:not after {D} 	RAW>7K
kk:not before {D} 	9?X.Ib
kk:not by {D} 	C;7aUS
kk:not cancel {D} 	?EPa@G
kk:not closed {D} 	@IdM>E
kk:not ends {D} 	V>TEBM
kk:not owed {D} 	aE;J@M
kk:not paid {D} 	LG+ECa
kk:not pay {D} 	a:AG@G
kk:not renew {D} 	9EW]DC
kk:not visit {D} 	<K?KU[
kk:not you {D} 	%:O9U_
kk:not {D} 	J4+@&~
kk:notice dated {D} 	CKCBGl
kk:notice {D} 	U><3:a
kk:offer by {D} 	<G6A3n
kk:offer ends {D} 	<?-GAv
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	w9@E@1
kk:owed amount {D} money	9mILK+
kk:owed before {D} 	<CbF2Y
kk:owed by {D} 	SUI<ON
kk:owed by {D} money	T=DJAS
kk:owed dated {D} 	dO6EEE
kk:owed dated {D} paid money	xNPOM(
kk:owed ends {D} 	Me[J>9
kk:owed from {D} 	V6HNJc
kk:owed money {D} amount money	6GNNOj
kk:owed not {D} 	GG]@7Y
kk:owed paid {D} 	:NKONg
kk:owed pay {D} 	cUMOM;
kk:owed renew {D} 	?=a@?H
kk:owed you {D} 	6]GIUV
kk:owed {D} 	QOD5f<
kk:owed {D} money	5%4D)v
kk:owed {D} money month	U:KONW
kk:paid before {D} 	eJ>CA?
kk:paid by {D} 	_E]C4E
kk:paid debit {D} 	;NCJH[
kk:paid money {D} 	2BANMr
kk:paid not {D} 	aMHIW8
kk:paid owed {D} 	:HHNCi
kk:paid pay {D} 	9?MONk
kk:paid subscri {D} money	,J>JLw
kk:paid you {D} 	:Z6KF[
kk:paid {D} 	&3SD>p
kk:paid {D} money	(AJMMz
kk:pay already {D} 	oKGOO1
kk:pay amount {D} 	J@FIEZ
kk:pay before {D} 	p>/9-E
kk:pay before {D} money	tNNLL,
kk:pay by {D} 	jJ9>3N
kk:pay by {D} discount	rKMNM,
kk:pay by {D} you	EH=G@a
kk:pay dated {D} 	MO<GEV
kk:pay dated {D} pay	+KNNMt
kk:pay day {D} 	e;AHEB
kk:pay debit {D} 	AkHMN3
kk:pay ends {D} 	d8UIE<
kk:pay from {D} 	S<=MHV
kk:pay lateby {D} 	g?8/QA
kk:pay money {D} 	W^=ED@
kk:pay money {D} money	d?NNO?
kk:pay not {D} 	cCZ61;
kk:pay owed {D} 	aF4F/N
kk:pay owed {D} money	w>NLL,
kk:pay period {D} 	@L>LMm
kk:pay received {D} money	2FONOp
kk:pay we {D} 	Y9FHCO
kk:pay within {D} 	;IJNJf
kk:pay you {D} 	FU=E8^
kk:pay you {D} money	B<JLKg
kk:pay {D} 	WN/8*Z
kk:pay {D} money	P"EFFZ
kk:period already {D} 	gI1LGA
kk:period bill {D} 	FJGNKd
kk:period by {D} 	VGOK6Q
kk:period ends {D} 	YE^HD;
kk:period from {D} 	DJaLKE
kk:period money {D} 	U@GONP
kk:period owed {D} money	iINNI7
kk:period pay {D} already	,JOONt
kk:period starts {D} 	?C>B@r
kk:period you {D} 	GH@MLi
kk:period {D} 	DG*D>~
kk:period {D} already	:JLNLj
kk:period {D} by	KMKNHc
kk:period {D} money	P<CHJV
kk:permit by {D} 	*DgC^5
kk:permit ends {D} 	@EbG9F
kk:permit valid {D} 	EJdKF?
kk:permit you {D} 	3EbC9J
kk:permit {D} 	4/e5"K
kk:please before {D} 	YDW:Z"
kk:please by {D} 	Q>BQa2
kk:please lateby {D} 	hLKDD=
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	dJONO@
kk:please you {D} 	OF<DHY
kk:premium bill {D} 	@JIMIf
kk:premium by {D} 	N;@3Cd
kk:premium from {D} 	LIGIEd
kk:premium money {D} 	G.BJLb
kk:premium owed {D} 	O9CL8a
kk:premium paid {D} 	<H;LKm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	BJENLd
kk:premium tell {D} 	AMNONb
kk:premium {D} 	;<D<In
kk:premium {D} money	p2IHH4
kk:price by {D} 	53P1[Z
kk:price from {D} 	GBALDm
kk:price money {D} 	04AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KJb
kk:received before {D} 	KD7a4X
kk:received by {D} 	jCKYR+
kk:received by {D} money	CLJGCc
kk:received money {D} 	6EMONl
kk:received not {D} 	[HF?9W
kk:received {D} 	H:6A2r
kk:received {D} money	0=MKLu
kk:refund amount {D} 	;LJLCg
kk:refund by {D} 	TH7@NU
kk:refund money {D} 	P=:MMX
kk:refund you {D} 	T98JF]
kk:refund {D} 	1C:H=z
kk:refund {D} money	9GILGh
kk:renew by {D} 	F7OYBQ
kk:renew dated {D} 	4aa1?>
kk:renew itself {D} 	F225@v
kk:renew itself {D} money	G8Z=JZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	:ZS/5W
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	6BJF?_
kk:rent money {D} 	HZ>NKQ
kk:rent owed {D} 	_X=LY-
kk:rent we {D} 	:a9MEa
kk:rent {D} 	"T_9%Q
kk:rent {D} money	NB3MGa
kk:send by {D} 	]="7aF
kk:send pay {D} 	KFKI9_
kk:send you {D} 	BB@K7n
kk:send {D} 	)0(>Y_
kk:send {D} money	?aJLGF
kk:starts by {D} 	MHhF2D
kk:starts dated {D} 	<G6LFs
kk:starts ends {D} 	7EmGA9
kk:starts from {D} 	:JaMDN
kk:starts {D} 	);.A[l
kk:starts {D} ends	HHCH8g
kk:starts {D} week	JIHLFa
kk:subscri before {D} 	7I0@Xd
kk:subscri by {D} 	R9XJQH
kk:subscri ends {D} 	1Be?BH
kk:subscri from {D} 	JKANLd
kk:subscri renew {D} 	J9A@@g
kk:subscri you {D} 	ZF@DCV
kk:subscri {D} 	"'?B"|
kk:subscri {D} money	7I4JLt
kk:tell already {D} 	?A@67o
kk:tell before {D} 	I=FCS]
kk:tell by {D} 	%8E^aF
kk:tell by {D} if you	=N17s;
kk:tell by {D} money	aMKICO
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	???IAo
kk:tell lateby {D} 	2GVYOA
kk:tell not {D} 	5G-dQT
kk:tell pay {D} money	sHOMO-
kk:tell we {D} 	W>8@YQ
kk:tell you {D} 	TJ@F9b
kk:tell {D} 	U6J&"l
kk:tell {D} money	eFGMM=
kk:thanks you {D} 	QKFK@^
kk:trial by {D} 	?GXT2S
kk:trial ends {D} 	DFaKBG
kk:trial owed {D} 	AEZIZ2
kk:trial premium {D} 	EFgLJ:
kk:trial {D} 	=CCEO]
kk:valid by {D} 	=Ce=9M
kk:valid by {D} if renew	NOjHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NL8MNl
kk:valid from {D} by	NO?OLf
kk:valid you {D} 	^<^G==
kk:valid {D} 	/7g:)K
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ(KGy
kk:visit before {D} 	7L^?5Z
kk:visit from {D} 	KNBNCh
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	@>5FS[
kk:visit {D} 	3:7?Mk
kk:visit {D} money	?KMNJd
kk:visit {D} you	>E>EDc
kk:want by {D} 	bC39^5
kk:want {D} 	W@2:-a
kk:we after {D} 	fG9J:F
kk:we amount {D} you	[TMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=DJMJk
kk:we by {D} 	a<>XOF
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	dNOMFA
kk:we by {D} we can	_NLLQ>
kk:we by {D} we not	YOB^2Z
kk:we by {D} you	;K6Bda
kk:we closed {D} 	?LFMBm
kk:we contract {D} 	?KNGHZ
kk:we ends {D} 	+DHE@g
kk:we from {D} 	1h4E<Q
kk:we lateby {D} 	]TSM"H
kk:we leave {D} 	:G8GEm
kk:we money {D} 	6UaKEU
kk:we must {D} 	HK^K<K
kk:we new {D} 	i:<J=I
kk:we not {D} 	J<SK8_
kk:we pay {D} 	CBCL@d
kk:we received {D} 	<GHMGm
kk:we tell {D} 	HD7e<O
kk:we visit {D} 	BLIK4k
kk:we year {D} 	@JAN=m
kk:we you {D} 	LaL9VC
kk:we you {D} money	2^HKEa
kk:we you {D} you	6WBGRR
kk:we {D} 	aC"B-j
kk:we {D} before	BFAIbE
kk:we {D} by	[HEE6_
kk:we {D} closed	BFJL>c
kk:we {D} from	BD@J7n
kk:we {D} lateby	J_NML?
kk:we {D} money	>MFI?f
kk:we {D} not	KF0G>f
kk:we {D} you	_G2?^>
kk:we {D} you not	>KFJBj
kk:week by {D} 	PH=ATZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	<GRIVN
kk:week {D} money	BMGOLe
kk:within you {D} 	cB<G=Q
kk:year before {D} 	B=-SaP
kk:year by {D} 	W6X,SD
kk:year debit {D} money	@COOMd
kk:year ends {D} 	3CbF>Q
kk:year from {D} 	4IGKFh
kk:year owed {D} 	bE@KX5
kk:year you {D} 	L:YKIR
kk:year {D} 	A.84Sp
kk:year {D} money	+CaKFQ
kk:year {D} year	FJ8G?i
kk:you after {D} 	WD^E:O
kk:you already {D} 	8EIEdH
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	:CLK0g
kk:you before {D} 	H*PHPV
kk:you before {D} pay	WKEE;V
kk:you bill {D} 	<EELIt
kk:you by {D} 	A9_IMV
kk:you by {D} after	9NeB8S
kk:you by {D} apply	@Ih@H8
kk:you by {D} lateby	BO?@4i
kk:you by {D} money	MKT=_@
kk:you by {D} not	(I1JMo
kk:you by {D} pay	kK774L
kk:you by {D} pay amount	cNKJ=B
kk:you by {D} please	SM>Ia6
kk:you by {D} send	8K:=aZ
kk:you by {D} we	]JaAU1
kk:you by {D} we not	=NR[a5
kk:you by {D} we you	,E8OZ_
kk:you can {D} 	7@>IJm
kk:you contract {D} 	/@hS;B
kk:you cut {D} 	:FEMDb
kk:you dated {D} 	HN4Z;Z
kk:you debit {D} 	_TK:7E
kk:you deliver {D} 	FCcI6T
kk:you ends {D} 	GGj?E=
kk:you form {D} 	XWLI)R
kk:you from {D} 	[R:F7[
kk:you from {D} money	;aMMNG
kk:you from {D} you	KK=NGh
kk:you goeson {D} 	A5aA5V
kk:you if {D} 	1:^ENS
kk:you instalment {D} 	DSlEE8
kk:you instalment {D} money	a]GKK3
kk:you insurance {D} 	@RTB@U
kk:you lateby {D} 	K58OGf
kk:you leave {D} 	aAUF>E
kk:you money {D} 	iOIF7=
kk:you money {D} money	Y2JLLN
kk:you new {D} 	VQ0AWJ
kk:you not {D} 	I<U8TS
kk:you owed {D} 	M<JJ+c
kk:you paid {D} 	CI@MIf
kk:you pay {D} 	QT;B7U
kk:you pay {D} money	[:KMIO
kk:you period {D} 	TGiDD9
kk:you permit {D} 	Y_jG9*
kk:you please {D} 	NJFJ?Y
kk:you received {D} 	VYWG^2
kk:you refund {D} 	=JDF:l
kk:you renew {D} 	<@1[P]
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	8:DHSd
kk:you starts {D} 	>R0EZQ
kk:you subscri {D} 	T9g;6@
kk:you tell {D} 	2a%R<]
kk:you visit {D} 	LD-GVT
kk:you we {D} 	U1N85[
kk:you week {D} 	YDXJ>G
kk:you year {D} 	,9MA?f
kk:you {D} 	4LC;Qk
kk:you {D} already	EH>H:l
kk:you {D} by	KK=OUY
kk:you {D} from	EE8Gt0
kk:you {D} if you	<GQI9a
kk:you {D} money	8#7BYp
kk:you {D} not	EJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} please	;H@J_N
kk:you {D} we	6=;Ca[
kk:you {D} you	G8:@Aq
km:	IEN@Mv
km:after	;4aWQE
km:after money	PG>JaF
km:after not	VMdc;.
km:after we	<W=9_U
km:after year	EM;W?f
km:after you	LBYR>K
km:already	8BAGGt
km:already not	>EPSTS
km:already paid	.LaIEh
km:already you	S^WI:A
km:amount	d8;?GV
km:amount money	PKVF@O
km:amount pay	hNLGH8
km:amount you	@?HL[X
km:apply	+?aFNX
km:before	M"'Cac
km:before money	:H?B]Z
km:before you	^9XZQ4
km:bill	PF;5Ja
km:bill money	9DLHFj
km:bill you	WM@Ig6
km:born	EIFLFe
km:by	AD5BQr
km:by closed	ILLMBa
km:by pay	7JIMCl
km:by we	LI=J<d
km:by you	3FUX=Y
km:can	=9NGOa
km:can not	RKbC>B
km:can we	6J7TbF
km:can you	8CG;Sc
km:cancel	52P_0f
km:cancel not	AD][;D
km:cancel you	QE3J9b
km:cancel you insurance	bKFAHH
km:closed	R2":Fn
km:closed we	PD8DVP
km:confirm	YFBM>S
km:contract	F@PQ4_
km:cut	P:P:;a
km:dated	V<^K-N
km:day	GMI;N]
km:day you	ICdIX:
km:debit	5y6E1Q
km:debit money	3h,WCF
km:debit pay	G<IGGa
km:debit you	Y_W=<;
km:deliver	P@)=,p
km:discount	N=W?-X
km:dunning	I:N9VU
km:ends	'<M?Ft
km:ends dated	GM2MIo
km:ends not	DK5ZZM
km:ends you	<:p7.E
km:form	D;=7aW
km:free	%=7J+~
km:from	I9RGRU
km:from already	S[LL@L
km:from by	KNDOEe
km:from money	XF<KGZ
km:from we	CHdL[7
km:goeson	95NPUZ
km:goeson month	BJ@DIf
km:goeson year	ILiYE/
km:goeson you	;<WM[F
km:guarantee	BG5B:l
km:if not	S@Pb@C
km:if not you	<KWYPD
km:if renew	5AZG=T
km:if renew itself	LJjIK7
km:if renew year	GFA;Gf
km:if tell	>KIGZO
km:if we	/EeS6I
km:if you not	dUQ_K'
km:if you owed	ZLBJ5O
km:if you want	VJYDX0
km:instalment	_OBC9N
km:insurance	DK[K,U
km:insurance pay	:DIMMi
km:insurance premium	=M[NJW
km:insurance you	?IVLCT
km:itself	O_G1SM
km:itself renew	FIcFIC
km:lateby	^?Ca?F
km:lateby day	T8PeN;
km:lateby trial	DCeH@=
km:lateby you	MISe=5
km:leave	>1Bb4e
km:money	bK@B;_
km:money amount pay	CKNNNa
km:money before	HK@NH^
km:money by	cFLLKB
km:money closed	oGFIF3
km:money debit	^82AGR
km:money from	3aHLAV
km:money month	J(YCDZ
km:money not	FF@BZW
km:money paid	"CGKJ~
km:money pay	dBFL=B
km:money pay by	?OOPKf
km:money received	1GKNMo
km:money we	HEBMDa
km:money week	8>6JVa
km:money year	S<eV48
km:money you	[^DC:F
km:money you debit	Yb6D@F
km:money you pay	?MMNJc
km:month	fVI/IL
km:month after	bP]K@5
km:month premium	EJINNc
km:must	%:c/[R
km:new	BKI5@j
km:not	O0HUAd
km:not apply	TB@E=Z
km:not before	1KfZ8C
km:not bill	:KITYO
km:not by	aN?MKI
km:not cancel	PCaQU6
km:not cut	UMIFa>
km:not day	bMUI@:
km:not debit	4ASW4^
km:not dunning	RH6@Aa
km:not ends	ZMXJY:
km:not goeson	:Ai@=Q
km:not itself	>LaLJU
km:not money	TG5]=P
km:not must	[94AeJ
km:not new	QH]F=F
km:not notice	@NQML^
km:not paid	~>3DB(
km:not pay	C=,4Co
km:not premium	mMKGM;
km:not received	6J4FLm
km:not renew	9Fd9d5
km:not tell	?aGd7J
km:not valid	FMdJH>
km:not visit	ALaH6L
km:not want	EHN@@]
km:not we	_W1XFQ
km:not year	^N@GSN
km:not you	I*5a]P
km:notice	NEh;B?
km:notice month	JKc=GD
km:owed	j1;:@V
km:owed we	DLBMGi
km:paid	17T@9y
km:paid before	UL9JDZ
km:paid by	IIaNLF
km:paid by owed	KIbNM@
km:paid money	fJKMB@
km:paid you	BJ?J_O
km:pay	i:+91a
km:pay amount	aNKI=G
km:pay debit	a@BIJK
km:pay from	7M?OLn
km:pay from money	ENEPPb
km:pay money	bE<@4J
km:pay not	<LDCZ^
km:pay received	HELNMa
km:pay within	ANINJc
km:pay you	VD%RQY
km:period	d;EB2Q
km:permit	*MIRDe
km:please	gBB:^<
km:please leave	FKEBhD
km:please we	PJ?GAb
km:please you	KFaIU?
km:premium	/>T@1n
km:premium money	-?WJKj
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;:"8C|
km:price money	6GALAr
km:price you	SJ;GGc
km:received	"0YJ+~
km:received thanks	=MNOOc
km:received you	=LaLEM
km:refund	KCL9I[
km:refund money	IKFNMa
km:renew	6IlZ2@
km:renew by	KNcNO>
km:renew itself year	LOeGO=
km:renew unless	NMRYL@
km:renew year	CGePCC
km:renew you	9]aTF@
km:rent	/-PM0x
km:rent money	D:c?=Z
km:send	4O>B^_
km:send you	=^4;Q^
km:starts	B@Y>0a
km:subscri	Q3]Q*O
km:tell	/>2aQk
km:tell we	KEEbJI
km:tell you	T>UISF
km:thanks	JFB>.k
km:thanks you	6RLEAe
km:thanks you money	BMOPPa
km:unless	R<P_R7
km:unless can	JOG@cJ
km:unless goeson	XJ;b9=
km:unless if	GKi?C6
km:unless if you	JKb?L>
km:unless renew	ONK_G<
km:unless you	9GTVG_
km:valid	.9V8/g
km:valid by	HGALIf
km:visit	1=;<Et
km:visit money	GMKNIa
km:want	S@CLBa
km:we	PS;;Ob
km:we before	NBV90a
km:we by	1KYL?d
km:we can	IGA:aX
km:we can you	>N]MEX
km:we cancel	UKB>b9
km:we cancel you	WLDC[=
km:we closed	YL?I:X
km:we debit	Ya.ABG
km:we debit money	VX;HHL
km:we discount	aOGHE@
km:we dunning	c??DWB
km:we form	1LYEPa
km:we if	ELQJAa
km:we lateby	Ma=F<R
km:we leave	]JA]I9
km:we money	Vl&U";
km:we money you	^D7AFR
km:we must	YGM<:V
km:we must you	7KHFDj
km:we new	UaI>=U
km:we not	D;WaOJ
km:we not you	IH_[V5
km:we offer	SNZJZ:
km:we owed	X@?I@Y
km:we pay	aD6?WK
km:we received	JFMI<_
km:we renew	G?7MFn
km:we send	TEQ9QN
km:we tell	:CH<Gi
km:we tell you	HHC@4k
km:we year	FDa=6O
km:we you	>OQJVS
km:we you pay	FEaOOD
km:week	>;?M#w
km:within	N7<OQa
km:year	A09>ag
km:year money	8A[b:H
km:year premium	:J?_@a
km:year renew	HEA@;g
km:you	BHKFJg
km:you after	LFAIDe
km:you already	3DDCCk
km:you apply	3FG?dR
km:you bill	aWcBM2
km:you by	9EP[e@
km:you can	ODSaS:
km:you can not	GMUJ>X
km:you cancel	[Da=6O
km:you contract	L>T_L@
km:you cut	eH>J^5
km:you debit	WgX.Q2
km:you deliver	CLYK@X
km:you discount	^MaLH@
km:you ends	@ZEY[A
km:you form	YIbCV4
km:you free	=FQ[;R
km:you from	_IRB7I
km:you goeson	:YTKAX
km:you if	8DV@aO
km:you insurance	ZDB[1T
km:you insurance cancel	mKF=I7
km:you insurance renew	<MAj:@
km:you lateby	TF?G8a
km:you leave	IHjOP4
km:you money	CPYP@S
km:you month	,D>TDk
km:you must	RFaD?I
km:you new	<XI:Qb
km:you not	0IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IBw
km:you not pay	WIJdB>
km:you not you	7@N9?j
km:you owed	7^;LF]
km:you owed money	:KMOMg
km:you paid	QGM@SP
km:you pay	XODC%X
km:you pay money	RK=ZEO
km:you permit	bIFKHD
km:you price	B=a;;Y
km:you received	FATB=d
km:you refund	FGGGGa
km:you renew	KMM?aO
km:you rent	L?0aVP
km:you send	OWGJ7V
km:you subscri	U5AQbM
km:you tell	>HaO<_
km:you want	ND5JWb
km:you want renew	NOF<cJ
km:you we	C4>WNd
km:you within	WD@KI^
km:you year	&ZRV.[
kn:	H@C;G~
kn:after	V8^<DK
kn:after you	Z>?C<Z
kn:already	I<OFH_
kn:already by	7@;Z[T
kn:already from	LL>MLg
kn:already paid	>LBNMi
kn:amount	LZ<C=c
kn:amount already	?MFNDj
kn:amount before	YJZ;2G
kn:amount by	l;59*I
kn:amount debit	9cMNNN
kn:amount debit you	5aMNKI
kn:amount from	=b]MK;
kn:amount lateby	T>A=<Z
kn:amount money	U/:IH[
kn:amount money by	nKKOM2
kn:amount not by	jIGDG7
kn:amount owed	Ya7E1@
kn:amount owed by	S8DJ@V
kn:amount paid by	kMALE5
kn:amount pay	@AbJLR
kn:amount pay before	cONNL>
kn:amount pay by	qHGNM2
kn:amount pay money	jLPPP6
kn:amount we by	pDMKC2
kn:amount you	FaEHFF
kn:apply	@9=B"~
kn:apply before	SI<CWM
kn:apply from	HF;LFl
kn:before	M4OObG
kn:before by	aIQ>8M
kn:before debit	=^ELHM
kn:before ends	aGA;DZ
kn:before lateby	KH<MXP
kn:before not	?O^GFU
kn:before we	a[1YU1
kn:before year	DHbB;L
kn:before you	cJ=BKG
kn:bill	7P9GC}
kn:bill by	WB4T[G
kn:bill dated	AEOIFe
kn:bill ends	Y3-F=X
kn:bill from	JJDOMf
kn:bill money	[1ELLP
kn:bill money ends	TO:LLP
kn:bill money owed	7GLNKl
kn:bill owed	H=@G5a
kn:bill pay	TfEEE@
kn:bill period	5DJFaV
kn:bill we	N]HM>I
kn:bill you	MU>JLX
kn:born	EG>IB~
kn:born dated	JMENLa
kn:by	V<VPZG
kn:by after	IK1FaT
kn:by already	P5SRLL
kn:by amount	^4LIHJ
kn:by before	TK?Eg.
kn:by dated	oL_MH,
kn:by day	>M=J]]
kn:by debit	1AEMLq
kn:by ends	TJJE=X
kn:by from	9HaK:P
kn:by itself	Hc;BHJ
kn:by money by	eJHNJ?
kn:by owed	8hIK<C
kn:by we	M>]G?S
kn:by we by	>LTC6]
kn:by you	aI3E/Q
kn:can	42;ILq
kn:can after	9GYJ=V
kn:can before	RK>XRH
kn:can by	H=MQg=
kn:can from	HBH@"s
kn:can lateby month	JMdCLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH@D4h
kn:can we by	xKFD6(
kn:can you	WCEa3M
kn:can you by	bG[HI1
kn:cancel	""Zq"U
kn:cancel before	0CBh,M
kn:cancel by	"@"|b-
kn:cancel can	KKCaBB
kn:cancel can by	>CKiD7
kn:cancel contract	@I^@DN
kn:cancel free by	?I6In0
kn:cancel from	MKaJMB
kn:cancel lateby	QF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	;M7RTU
kn:cancel not by	FK2Qb6
kn:cancel tell by	KLAk9:
kn:cancel we	8CiKB:
kn:cancel you	A<I7>h
kn:cancel you by	PL0dQ:
kn:closed	"=HAB}
kn:closed after	ZKbMI8
kn:closed already	aJ9JGP
kn:closed amount	5IJMLr
kn:closed by	YBI5TQ
kn:closed by already	-K3=2z
kn:closed day	NC7FQW
kn:closed from	CI;J?p
kn:closed from already	IK3J5t
kn:closed you	ZFIK>T
kn:confirm	RC4CPX
kn:confirm you	IA>Kf@
kn:contract	-<_B8]
kn:contract by	)EHVZT
kn:contract cancel	?Ia@IM
kn:contract dated	DKIGIb
kn:contract ends	AAY<AS
kn:contract form	UE2E9f
kn:contract goeson by	FIR:DV
kn:contract rent ends	JLfNL9
kn:contract starts	JH&EG{
kn:contract year ends	KMtLL+
kn:cut	B4J>3n
kn:cut by	DGQ=6]
kn:cut you	Z;:EAU
kn:dated	OFBELf
kn:dated amount	BQEF@c
kn:dated amount owed	?KONKd
kn:dated bill	/8ILJ~
kn:dated born	IJEMKl
kn:dated by	]KYE:C
kn:dated cut	8DaMLS
kn:dated debit	WQ<GAI
kn:dated debit amount	@aLKMN
kn:dated ends	TOkB</
kn:dated ends amount	DKIMKb
kn:dated insurance	JK@LKb
kn:dated lateby	c9XM6:
kn:dated lateby pay	^=>DHI
kn:dated new	?=bK@E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	l;4DR2
kn:dated owed dated	WIGK?N
kn:dated pay	LR@GAT
kn:dated premium	VECI:T
kn:dated received	@HLMHg
kn:dated refund	XD>Ff<
kn:dated send	EJFNFf
kn:dated starts	JLCNKd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNJa
kn:dated you	FURZ1N
kn:day	P2Q?RV
kn:day before	VaRS3D
kn:day by	[CWPN<
kn:day cancel	?G8l8:
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	dMZEE7
kn:day pay	e=A=BC
kn:day we	7HU@2b
kn:day you	:=<^YR
kn:debit	E~/8:C
kn:debit amount	@aLKMN
kn:debit before	UW4?/Y
kn:debit bill	6YHJAW
kn:debit by	K&KOWS
kn:debit dated	U_YJE9
kn:debit ends	JHoE>7
kn:debit from	329JGv
kn:debit insurance	F@AMJf
kn:debit leave	9;hHBA
kn:debit money	?i2@DA
kn:debit new	@nFJC1
kn:debit not	L6AD9i
kn:debit paid by	aM^NL7
kn:debit pay	>cAKKE
kn:debit pay by	oGILI7
kn:debit period	FJ=KMe
kn:debit valid by	CFbFCE
kn:debit year	XX>KHI
kn:debit you	Ub&>V@
kn:deliver	0/=<Cz
kn:deliver by	:BH=Jd
kn:deliver owed	;FKN>j
kn:deliver you	AJ=[a@
kn:discount	/N8BKl
kn:discount by	I>=C@_
kn:discount from	IMLNMa
kn:dunning	IB9>>m
kn:dunning by	WC^:LB
kn:dunning tell	9L[MHO
kn:ends	P?q:5K
kn:ends amount	n5?IH:
kn:ends by	0;SMWY
kn:ends contract	88Z]D<
kn:ends dated	->p@<;
kn:ends day	OEaa?9
kn:ends from	5EaKEO
kn:ends instalment	Zb5GH9
kn:ends insurance	LMkNN4
kn:ends period	bCKAF8
kn:ends year	8TX>CK
kn:ends you	_HX2/E
kn:ends you contract	=G^IJI
kn:form	O;63Jk
kn:form before	-EW3]L
kn:form by	8?+WlE
kn:form dated	EJ?LEd
kn:form ends	aHFIEQ
kn:form money by	pJBI0:
kn:form must by	<M=^[9
kn:form you	6GcEU?
kn:free	%0Y<[D
kn:free by	H>DWYJ
kn:free by already	7IK9e>
kn:free cancel by	@F9.cK
kn:free ends	HMAKJa
kn:free you by	aILA2N
kn:from	3I>D6~
kn:from already	(=VF_J
kn:from by	<@SYMP
kn:from ends	:J_IIL
kn:from money	8VIN@d
kn:from we	e>B?:K
kn:from you	ai;@,<
kn:from you by	_@[WU+
kn:from you debit	g<7JJK
kn:from you not	LM8UUN
kn:goeson	,OREHW
kn:goeson by	S<Y%<W
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFCX
kn:goeson from	B=jJF:
kn:guarantee	)Ng5.D
kn:guarantee by	-:l1>G
kn:guarantee by already	<JM?7a
kn:guarantee you	@@ZCAQ
kn:if	U>M=IW
kn:if already	]W4B7U
kn:if before	M>5>La
kn:if by	a:"TSM
kn:if debit	4eCHEF
kn:if debit you	MaIKJ0
kn:if lateby	>?d<?H
kn:if not	NA[C(]
kn:if not by	=DOaVK
kn:if not paid	nCCBG1
kn:if paid before	kMKJH5
kn:if pay by	kIHKH:
kn:if renew	7MH1=d
kn:if tell by	=H63Uc
kn:if we	RAEI7]
kn:if we by	nAJPB9
kn:if you	5^@4=e
kn:if you before	5JP:1m
kn:if you by	&B"aaa
kn:if you dated	eZGIB5
kn:instalment	ae5>8I
kn:instalment before	SL:L?Y
kn:instalment by	X@ZAO?
kn:instalment ends	aT@JAD
kn:instalment from	=@HLLe
kn:instalment money	]+BKKP
kn:instalment money by	tMNNL,
kn:instalment money month	DIKMNa
kn:instalment money owed	b=HNMD
kn:instalment owed	IN?H8[
kn:instalment premium tell	AMNONb
kn:instalment received	<KLNMf
kn:instalment you	39UJF]
kn:instalment you money	aKMOOA
kn:insurance	5P^;'a
kn:insurance by	JBo?L8
kn:insurance cancel	6I_UGD
kn:insurance dated	7E@HCl
kn:insurance ends	DCcB?I
kn:insurance ends by	FLqLH/
kn:insurance from	=>ZIEP
kn:insurance leave	5DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	FIhEE=
kn:insurance period from	JNcNN>
kn:insurance renew	26<BIn
kn:insurance renew itself	IK7DMl
kn:insurance starts	>G(F<y
kn:insurance year	eFOEF=
kn:insurance you	AJhH@=
kn:insurance you ends	CLoNM4
kn:itself	Ia8#+^
kn:itself by	_KYE=?
kn:itself lateby	>LA=k7
kn:itself renew	C80]Af
kn:lateby	^0=WOQ
kn:lateby by	a?^E>C
kn:lateby cancel	=C/p=3
kn:lateby dated	SBQEi2
kn:lateby dated not	eMEMD@
kn:lateby dated pay	nJJNK4
kn:lateby day	L3bM6H
kn:lateby day cancel	?G8l8:
kn:lateby day pay	e=A=BC
kn:lateby day we	:JXA5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K>=>d
kn:lateby from	?LAG@l
kn:lateby money	KdHKL4
kn:lateby month	8D[T>X
kn:lateby pay	U15;?Y
kn:lateby pay by	]J;JKH
kn:lateby visit	2CZ>JT
kn:lateby we	=H?G?k
kn:lateby you	0:[:TP
kn:lateby you cancel	GJ?cK@
kn:leave	)%uH>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	DI6GDp
kn:leave starts	IJELFd
kn:leave we	E;5>;n
kn:leave you	j]K47+
kn:money	MVDD?_
kn:money after	CiDNLB
kn:money already	WY4JAF
kn:money before	X2L;2V
kn:money by	rCNB-B
kn:money by already	QG=HKV
kn:money by lateby	>NMLNc
kn:money can	[CS@Z<
kn:money dated	X=LNLN
kn:money debit	9[PCFR
kn:money debit you	KaNNN=
kn:money ends	kBRGD7
kn:money ends you	IfCOM;
kn:money from	ML2GGa
kn:money from you	LO?KLV
kn:money if	;H?GDi
kn:money if by	fKONG?
kn:money lateby	^?<42Q
kn:money leave you	.^FLNR
kn:money month	1aDJMU
kn:money month by	I98KKe
kn:money month lateby	^5@NMO
kn:money month starts	]]JNO:
kn:money must by	aGBX5D
kn:money not	RC<<?]
kn:money not by	oJA7B:
kn:money owed	Y/AK=Y
kn:money owed by	cCBKBE
kn:money owed from	W>LOOU
kn:money paid	/;UKKk
kn:money paid by	@K@MMc
kn:money pay	SHCG<S
kn:money pay by	?9DJCh
kn:money pay you	8INOOh
kn:money please by	sKHE6;
kn:money received	0?@KIx
kn:money starts	m;FNN6
kn:money want by	bMNNFC
kn:money we	]V8HB?
kn:money we by	Y@O@NJ
kn:money you	i:0B0Q
kn:money you before	cFGG;F
kn:money you by	"5JA,~
kn:money you debit	0e-AIU
kn:money you from	=[MNKQ
kn:money you tell	1]IKMa
kn:month	OHN=;X
kn:month before	6IqF80
kn:month by	C5_P4O
kn:month debit	Za=EJ4
kn:month ends	T9Z??J
kn:month from	MI;CAm
kn:month if lateby	KMcML>
kn:month lateby	V4X?[E
kn:month leave	GFaLKD
kn:month money	0EBKMp
kn:month new	RI5H;^
kn:month pay	J>DJE^
kn:month starts	XWEB;P
kn:must	n+NF.G
kn:must before	FD^.LO
kn:must by	K:U_Y2
kn:must ends	7H4>Dp
kn:must lateby	[:9T_%
kn:must money by	pKEIE4
kn:must not	3aT1VX
kn:must paid by	WK?MEN
kn:must paid not	dNLLI@
kn:must received by	UMFD^7
kn:must tell by	:KOXMN
kn:must we	S6-Y)[
kn:must we by	TDZJV>
kn:must we lateby	aMB^>;
kn:must we not	]OBYF7
kn:must you by	DGRW*[
kn:must you lateby	AMDL0d
kn:new	?E"7ad
kn:new amount	2WCKHb
kn:new before	B?Z7LT
kn:new bill	/T8G=a
kn:new bill dated	ZBcIE7
kn:new by	@5a/PO
kn:new closed	HJ@N?g
kn:new day	[W2D4P
kn:new debit	Po/B5/
kn:new debit money	<kAJL8
kn:new deliver	;J9J9r
kn:new ends	KHI90Z
kn:new from	F?9H2}
kn:new if by	RL:I>a
kn:new instalment	gL6GAB
kn:new lateby	Q7^1SC
kn:new money	AiFLK6
kn:new owed	5MP?e@
kn:new pay	Z8;@AV
kn:new pay money	c0GMEI
kn:new price	Cb<LII
kn:new renew	;FJ.2k
kn:new rent	<[7K>]
kn:new starts	DG:KAt
kn:new visit	.41CUa
kn:new you	:;5aSQ
kn:new you by	bM;GCE
kn:not	I7EF;s
kn:not after	P@Y<6J
kn:not before	P=MSKM
kn:not by	a<BaD<
kn:not by already	XMRPS=
kn:not cancel	9CXc?=
kn:not cancel by	=JCiB9
kn:not closed	@IdM>E
kn:not dated	]I=GBL
kn:not debit	:CUA^I
kn:not ends	Z=RDBJ
kn:not from	:ZX@6O
kn:not from you	JLCO>k
kn:not lateby	MG;g:D
kn:not owed	[D9J?T
kn:not paid	Y?I=>Q
kn:not paid by	rL,C@=
kn:not pay	n6:C=:
kn:not pay before	5H9ACq
kn:not pay by	SIX9<O
kn:not received by	XKHA:[
kn:not renew	9EW]DC
kn:not visit	<K?KU[
kn:not we	XXUDB@
kn:not we by	JJ7Se?
kn:not you	@2;0Vh
kn:not you by	HK,aZE
kn:notice	S:B1O_
kn:notice by	<J7u13
kn:notice dated	BKCAFm
kn:offer	48>C;u
kn:offer by	1C37Uh
kn:offer ends	;>:E>l
kn:offer valid by	DI-BBp
kn:offer we by	>JFEZQ
kn:owed	SM<<^L
kn:owed after	NHCF@[
kn:owed amount	X]<D?3
kn:owed amount by	bONNN@
kn:owed before	9AaC0]
kn:owed by	aPXCCA
kn:owed dated	dM5EFE
kn:owed dated amount	~HMMJ"
kn:owed ends	EcTE;H
kn:owed from	J3BMFp
kn:owed lateby	>>DLGg
kn:owed money by	oMMOK3
kn:owed money owed	K=CNEc
kn:owed not	GG]@7Y
kn:owed paid	:NKONg
kn:owed refund	=KMNJf
kn:owed renew	?=a@?H
kn:owed we	=X_La;
kn:owed we by	]MH[H9
kn:owed you by	9HCM;l
kn:paid	2.PD?{
kn:paid after	WJ;HGT
kn:paid before	kH<@><
kn:paid by	gCV?-F
kn:paid by debit	4CEMMn
kn:paid debit	8MBJG]
kn:paid money	,B@NLx
kn:paid not	aMHIW8
kn:paid owed	:HHNCi
kn:paid pay	5=MNNn
kn:paid subscri	ZJ8GLU
kn:paid thanks	?NLONa
kn:paid you	4Y1JCa
kn:paid you by	;K[KB[
kn:paid you owed	AMMONa
kn:pay	dO->2[
kn:pay already	^]CLE6
kn:pay amount	V;FHEQ
kn:pay before	c>/7'Y
kn:pay by	oF=?0N
kn:pay by already	aG0E>M
kn:pay by dated	kOOON5
kn:pay dated	EL<FD_
kn:pay day	e;AHDB
kn:pay debit	?nHLL0
kn:pay ends	b8TIE?
kn:pay from	I<<LCa
kn:pay instalment money	nJMNO.
kn:pay lateby	d?7?JF
kn:pay money	UY?GGI
kn:pay money before	MBD@Ga
kn:pay money by	daFHJ5
kn:pay money lateby	9JJ@Ik
kn:pay money owed	gIOPN=
kn:pay must by	sC@D=.
kn:pay must we	gEKFK8
kn:pay not	[BY41E
kn:pay not by	aJ?@DM
kn:pay owed	aI6F2J
kn:pay owed by	CbGJ>U
kn:pay owed dated	O/HLDX
kn:pay period	>K>LMo
kn:pay please by	oMB;5B
kn:pay received	DAKJJc
kn:pay starts	6_GO<U
kn:pay we	d5AG@E
kn:pay we by	oEB<(A
kn:pay within	;IJNJf
kn:pay you	LL;B8a
kn:pay you before	cG:>II
kn:pay you by	_?06"a
kn:pay you lateby	aLLKFH
kn:pay you money	a@JLLE
kn:pay you please	fLKKC;
kn:period	FDIM>i
kn:period already	cG0KFG
kn:period bill	FJGNKd
kn:period by	X>RH5P
kn:period ends	TDaGBA
kn:period from	5H_KJP
kn:period if	D@aFFD
kn:period insurance from	CBkLJ9
kn:period money	F:BMM_
kn:period owed	Q>IMGV
kn:period pay	=?GKLj
kn:period pay already	kLIOO5
kn:period starts	:C;A@v
kn:period you	CH?MKk
kn:permit	4B[CBW
kn:permit by	0C]?c?
kn:permit dated	HL=OJg
kn:permit ends	6BTE5X
kn:permit ends dated	LMcMN=
kn:permit owed by	7HqG/6
kn:permit valid	EJfKF>
kn:permit valid by	FMlKD7
kn:permit you	2DgB6E
kn:permit you by	EN^J?I
kn:please	R9,;bH
kn:please before	ZCPKY.
kn:please by	S?EUc(
kn:please lateby	hJA?;I
kn:please money by	pKCMC2
kn:please not	AN]DU8
kn:please pay	nHMML5
kn:please pay before	uKHKE,
kn:please pay by	|IKKE.
kn:please pay you	eHMNB>
kn:please send by	QMEKa0
kn:please tell by	QJ5<Ja
kn:please we by	WKa;D%
kn:please you	U76>IV
kn:please you before	]M;Ib0
kn:please you by	VK)8d9
kn:please you lateby	jDHC>:
kn:premium	aN:76S
kn:premium bill	=JIMIh
kn:premium by	U:91>a
kn:premium debit	@_AGFG
kn:premium ends	BF<NLh
kn:premium from	F?DHEl
kn:premium money	R"<FIa
kn:premium money debit	8NBKM^
kn:premium money ends	j=9ONA
kn:premium money owed	tBFNN+
kn:premium money paid	0DHNOq
kn:premium money received	BKKOOc
kn:premium owed	L69H4b
kn:premium paid	:G;LKo
kn:premium paid by	jOFMF6
kn:premium pay by	wGHMI)
kn:premium period by	aLGNLA
kn:premium received	BJENLd
kn:premium tell	AMNONb
kn:premium you	_W=LC?
kn:price	>NK33f
kn:price by	/4N1Y_
kn:price by already	HL7I?j
kn:price from	GBALDm
kn:price guarantee by	DHX>WI
kn:price money	.3ALIv
kn:price money by	8?eIIG
kn:price owed	a>DNBG
kn:price you	XD=KCS
kn:received	)BE=@~
kn:received after	RC<IFS
kn:received amount	HAJGIb
kn:received before	YC-a1H
kn:received by	f@@VJ>
kn:received money	6EMONl
kn:received not	[HF?9W
kn:received thanks	4NNNKm
kn:received we	9J@C^U
kn:received you	?GPKYN
kn:received you by	mD>=1>
kn:received you money	4EJOMl
kn:received you pay	7DIMLk
kn:received you tell	LJ>HDh
kn:refund	4;,BUo
kn:refund amount	:KJLCh
kn:refund by	QH3;ZP
kn:refund money	M:[LLN
kn:refund you	N96JFd
kn:renew	8RGE&l
kn:renew before	.EcUD?
kn:renew by	E5NfAI
kn:renew by already	BNFK=b
kn:renew dated	4aa1?>
kn:renew from	JD(EDz
kn:renew from by	GM][G8
kn:renew itself	A':,>z
kn:renew you	?9X7]G
kn:rent	:IX57a
kn:rent before	ZF[B6J
kn:rent by	C<a.VJ
kn:rent ends	2@ME>^
kn:rent from	9FCMIn
kn:rent leave	AIbICF
kn:rent money	HZ=NKQ
kn:rent month starts	9HQLLW
kn:rent owed	_U6IR>
kn:rent starts	@H>GBk
kn:rent starts dated	FNBOLd
kn:rent we	:a9MEa
kn:rent year from	<N9NLo
kn:rent you	e:MHEC
kn:send	6@'1Xm
kn:send before	B?JIaM
kn:send by	V>4Dl:
kn:send form by	+I7WIa
kn:send money by	MABG)a
kn:send owed	7<@L]Y
kn:send pay	HFJH8a
kn:send we before	UI;W[6
kn:send we by	UL:Va(
kn:send you	=B>J2s
kn:send you by	?FE=n=
kn:starts	:?"@Y|
kn:starts by	LBgE1G
kn:starts dated	7FNKAd
kn:starts ends	5EpFA6
kn:starts from	9HaG>L
kn:starts you	DI7MAn
kn:subscri	)BUCBd
kn:subscri before	7I0@Xd
kn:subscri by	J6YQNH
kn:subscri cancel	GKaDKD
kn:subscri dated	?K8FJm
kn:subscri ends	H>f9?F
kn:subscri ends by	OOaJOC
kn:subscri from	JI=MJi
kn:subscri if renew	F;^<HN
kn:subscri not	=KS_@D
kn:subscri renew	@X68=_
kn:subscri year	>DaDBM
kn:subscri year ends	MMgMM;
kn:subscri you	ZE@DBV
kn:tell	HOL9-k
kn:tell already	?A>J4k
kn:tell before	D=GSSS
kn:tell before we	@MC_U>
kn:tell by	&:CdaJ
kn:tell dated	>??HAq
kn:tell ends	]IZJG:
kn:tell from	DI[J@N
kn:tell lateby	*GSeJ;
kn:tell not	/GOfGN
kn:tell pay	sHOMO-
kn:tell we	W>8@YQ
kn:tell we before	1K5Pm.
kn:tell we by	"EKpP>
kn:tell we lateby	3KVUZ5
kn:tell you	Y>KA8Z
kn:tell you after	;N?JHl
kn:tell you before	;K[6h0
kn:tell you by	5H-VZX
kn:thanks	JE?A<d
kn:thanks you	OKFK@a
kn:thanks you money	sFLOO.
kn:trial	);8?Sr
kn:trial by	;GVRHP
kn:trial from	KM<MEd
kn:trial owed	BEZIZ3
kn:trial premium	EFgLJ:
kn:unless	9@4a<d
kn:valid	'8c7,Y
kn:valid by	:Dh<4N
kn:valid by already	DAP8,^
kn:valid from	FC@JFk
kn:valid from already	HIlG;8
kn:valid from by	]MbID9
kn:valid you	^<^G==
kn:visit	35+<[q
kn:visit before	4K]<CV
kn:visit by	WCU;VD
kn:visit from	HM>M?m
kn:visit we	:KAKHg
kn:visit year	GJ<IOa
kn:visit you	K;;CRZ
kn:want	Z6'40a
kn:want before	9K.HWa
kn:want by	S?DHf8
kn:want tell by	7JTTPQ
kn:want you	JC[4a?
kn:want you before	dLEBM;
kn:we	[U1<8h
kn:we after	dCFG3K
kn:we amount	UaGEC;
kn:we amount lateby	DHLKGa
kn:we before	S@8Nf@
kn:we bill	6DHLIs
kn:we by	Q>;aXJ
kn:we by owed	GcMMC=
kn:we can by	lJDVF:
kn:we closed	=JCK;s
kn:we contract	?KNGHZ
kn:we debit	]a>FI<
kn:we ends	)DDD?j
kn:we from	(f-E8b
kn:we from you	fQGLJ9
kn:we lateby	PPQZS9
kn:we leave	9FDFAg
kn:we money	7b^?CM
kn:we money by	vD=G@2
kn:we money you	0=LMMk
kn:we must	HK^K<K
kn:we must by	gI6TL,
kn:we new	c8:I8S
kn:we not	J<PG@b
kn:we not by	NN^PC:
kn:we owed	BEDK?p
kn:we owed you	]^KLL6
kn:we pay	97@J?p
kn:we pay before	cNOML<
kn:we pay by	QFCE@W
kn:we pay you	5>JMKn
kn:we please by	MIQXL>
kn:we received	2^DJDS
kn:we rent	7H[LCP
kn:we send	ZCW@TC
kn:we send by	9HCHDk
kn:we starts	=GDKaS
kn:we tell	K>KUC]
kn:we tell before	CIVVQ<
kn:we tell by	8FVOOS
kn:we tell lateby	HMS]:@
kn:we tell you	CMALIe
kn:we visit	c@@FLI
kn:we want by	LJ?FA]
kn:we year	[;_J7G
kn:we you	;aB<aP
kn:we you before	0I*]aS
kn:we you by	^;X'n&
kn:we you debit	b;:MJH
kn:we you from	JKBNGj
kn:we you lateby	<F=a?X
kn:we you pay	L8FLEb
kn:we you tell	JG;GFi
kn:week	V8G9OT
kn:week before	_Lg995
kn:week by	PG<ASZ
kn:week from	BJCLEn
kn:week starts	:FQHUP
kn:within	Q1?QTR
kn:within before	RLC=RR
kn:within by	LH@FZN
kn:within week by	XL?G5U
kn:within you	a@IE;P
kn:year	:>R3@o
kn:year before	;<(OaT
kn:year before debit	CKNNNa
kn:year by	W5XCMF
kn:year by already	JMME=Y
kn:year debit	9_JNIP
kn:year ends	@CiF?H
kn:year from	UE<IB^
kn:year from already	JNhKA:
kn:year from you	DE4KEm
kn:year goeson by	LNmLL2
kn:year money	dN6KHA
kn:year owed	aB9GU@
kn:year we	8_9GBX
kn:year we by	_G=6XL
kn:year you	I8WGaJ
kn:year you by	EIVQ+^
kn:you	IQG<Pe
kn:you after	NBcB9M
kn:you already	6>EC^R
kn:you amount	+Y?LGh
kn:you amount before	cLKMK>
kn:you amount lateby	fMLLH<
kn:you apply	5AQI+f
kn:you apply by	KL]C[>
kn:you before	K,FD_P
kn:you bill	JQ@KGb
kn:you bill by	QJ;Za=
kn:you bill you	W9GKXP
kn:you by	J;TQYM
kn:you by already	.FhP_%
kn:you by lateby	:OESg=
kn:you can	7@>IJm
kn:you can by	:Dl"EL
kn:you can from	ALEJ5r
kn:you can pay	kL<IJ7
kn:you cancel	3B6X9k
kn:you cancel by	?I6aIV
kn:you closed	SFRU>L
kn:you contract	-<dM8J
kn:you contract by	;J'g6k
kn:you contract starts	LI,GJu
kn:you cut	+?IHV_
kn:you dated	QK-Y-a
kn:you dated you	Z?YF@E
kn:you day	?MQCJ]
kn:you debit by	O69=Lb
kn:you debit ends	C9VIAW
kn:you deliver	FBbH4W
kn:you ends	ECk>H=
kn:you ends by	aKLDEI
kn:you form	QUCF=Y
kn:you form by	1I?>Jc
kn:you free	@KaFW:
kn:you from	P[7B5_
kn:you from by	<G.YeO
kn:you goeson	?0a=1T
kn:you goeson by	4JdB.J
kn:you guarantee	>ZUCEJ
kn:you guarantee by	GMDKFa
kn:you if	(7^BE]
kn:you if by	1ITFQd
kn:you if you	;CAIcS
kn:you instalment	CYe>?D
kn:you instalment money	8DKOOj
kn:you instalment owed	pHJNE4
kn:you insurance	8MV?@Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	9J^KKK
kn:you insurance ends	NFiCB:
kn:you insurance leave	EEUA@T
kn:you insurance renew	9=BEJf
kn:you lateby	I7BV=b
kn:you lateby by	oBh?5%
kn:you lateby day	P@m@;2
kn:you leave	V>d:4>
kn:you money	jTCE9;
kn:you money before	dJ]LF2
kn:you money by	4>UB=m
kn:you money ends	R<aLK=
kn:you money from	>@AOMk
kn:you money owed	=LINLe
kn:you money pay	@HJLLd
kn:you money you	TY@JGG
kn:you must by	DIY4c3
kn:you must not	<bZC@@
kn:you new	OY+@[F
kn:you new bill	<AJOJh
kn:you new by	<JNJaO
kn:you new debit	EgLMF7
kn:you new owed	;a?OVE
kn:you new visit	LMJOf9
kn:you not	F9S?]O
kn:you not before	IIaZ2D
kn:you not you	?AXA;T
kn:you owed	FJNH'g
kn:you owed by	VEIDh%
kn:you owed money	4CLNNn
kn:you paid	4G9LHw
kn:you paid by	6BaK?]
kn:you paid money	=MMPOe
kn:you pay	SU3A8U
kn:you pay before	KC8>;_
kn:you pay by	s=eB3'
kn:you pay lateby	OGC=<Z
kn:you pay money	?.?MLl
kn:you period	GEaa59
kn:you permit	MYGT3V
kn:you permit by	@EbEg'
kn:you permit ends	FIkKE9
kn:you please	NJFJ?Y
kn:you please by	RHJPX6
kn:you premium	a7?GEO
kn:you premium by	bGAB<K
kn:you premium money	I>DLK^
kn:you premium period	U[^MK:
kn:you price	?I^FHH
kn:you price by	]LFL5P
kn:you received	TXVF]5
kn:you received by	LJ7=O^
kn:you refund	;IAF:n
kn:you renew	69ISM^
kn:you renew by	>JPR6Y
kn:you rent	a-MCSM
kn:you rent by	SG^F4G
kn:you rent ends	=HRKIT
kn:you send	679APm
kn:you send by	YK5Da=
kn:you send owed	8=EMX]
kn:you starts	;R-EYT
kn:you subscri	L4a33Q
kn:you subscri renew	Db4BIO
kn:you tell	"a>MT[
kn:you tell before	LM>Je5
kn:you tell by	D@<_VG
kn:you trial by	HIIX>Y
kn:you trial ends	DGhKF<
kn:you valid by	DJaC5J
kn:you visit	I;"C_T
kn:you visit by	?KaFHV
kn:you visit you	aHDKPE
kn:you we	L+L3,i
kn:you we by	>DR6XU
kn:you we from	JEANDj
kn:you we tell	LNGJKa
kn:you we you	;A4JUa
kn:you week	WCMF3Q
kn:you year	L4W@9Z
kn:you year by	;LTI=^
kn:you year ends	FGrJA1
kp:after	ECV>XN
kp:amount	]a:?GO
kp:apply	W?*EZ]
kp:before	[HQ;UJ
kp:bill	uH,B3Z
kp:born	'8UAY[
kp:can	a8H<TS
kp:cancel	%UG>;s
kp:closed	J3<;Yb
kp:confirm	42?>At
kp:cut	]T56H^
kp:dated	h@I@JI
kp:day	A@U8aV
kp:debit	TwLY@1
kp:deliver	U?K>QM
kp:discount	M/CJLb
kp:dunning	Z=LCLL
kp:form	8TBGiM
kp:free	3G/^Ph
kp:from	:KaKTJ
kp:goeson	2eIwG;
kp:guarantee	;L{3>8
kp:instalment	qaJCD-
kp:insurance	:UqL8E
kp:itself	7u4x98
kp:lateby	MJQ?UN
kp:leave	4VUxF>
kp:money	jY;K9O
kp:month	<W[_DD
kp:must	JGS:aO
kp:new	.a9]bN
kp:offer	&GK@B{
kp:owed	oV4=LF
kp:paid	H?U6YT
kp:pay	u[56QB
kp:period	VaOPD@
kp:permit	3=xGM=
kp:please	EVA@aN
kp:premium	oi=L.<
kp:price	FVNc9P
kp:received	H<MI<j
kp:refund	%1H2G~
kp:renew	.HK~3=
kp:rent	OLdIIC
kp:starts	7@qKQ7
kp:subscri	LVIjP9
kp:tell	;IEJ^Z
kp:thanks	@F?<Wa
kp:trial	5KfcV5
kp:unless	F4b7TN
kp:valid	+>~G7/
kp:visit	G5V6mB
kp:want	0JUnDI
kp:week	6YQ8aM
kp:within	1BZ=aW
kp:year	5Zbb@F
last	FFg<Ag
n:!	MCLF2a
n:%	27w>=H
n:.	LXVA8W
n:;	LM;HM^
n:?	A[>Z;M
n:a	Q5SJBa
n:aan	a:476b
n:aangifte	<EGMDh
n:aankomst	AB8Ie@
n:aanvraag	^HV@Q=
n:ab	:LDC@k
n:abbuchung	Wi0?;'
n:abc	;EZJFN
n:abgeholt	BG=MDo
n:abgelesen	;EDLHo
n:ablauf	L;^>1G
n:ablesung	A=:K;m
n:abo	EIg1<U
n:abonado	<FFMLg
n:abonnement	I=DW6d
n:abono	-5TC>q
n:about	5MMGPa
n:above	XM<LDc
n:abre	9F5D:q
n:abrechnung	9IBMGn
n:abrechnungszeitraum	?J8IDq
n:abrichthobelmaschine	aGLLIA
n:abschlag	JaFIDI
n:abschnitt	9M=F^W
n:abzug	gHGIH:
n:acaba	Q9t>1-
n:accept	W>3Vh/
n:acces	>Gh<;<
n:accident	=GELGg
n:acconto	2=LJLq
n:account	NZ:K=Z
n:accreditata	6@EG@j
n:accredito	A;BMAn
n:acheté	JLGOLa
n:acompte	>EMNMf
n:acros	fH;JEA
n:active	??_F?K
n:activity	CL?JIg
n:actual	;CX@<a
n:ad	GH>[?_
n:addebitata	@U@LBW
n:addebito	4l5B@?
n:added	3?9IAn
n:addres	=I0IFm
n:adeyemi	3j>F]5
n:admission	8I>D:m
n:admit	9BaJ:P
n:admitt	CK>MDl
n:adult	DF_I<J
n:advance	SA?KFX
n:af	(di9O/
n:afgegeven	CB8H@j
n:afgesloten	YI5EBa
n:afschrijv	<jGJG:
n:after	T=a9AP
n:again	O>EATX
n:against	UF]J@E
n:agent	MG:BS^
n:agm	KC4A,i
n:agre	LCVA;U
n:agreement	CFF=Pb
n:agua	=HBKGl
n:ahead	aC8HTG
n:ahorro	3YBLBa
n:aid	:C[GUG
n:al	I>SGOW
n:all	bUL;AH
n:alla	J7fFH@
n:alle	=DZESL
n:allgemeinen	HL?GDe
n:allow	NBSF8R
n:almansa	bHLLL>
n:als	aFYU57
n:also	kNN[='
n:alta	:>>J?n
n:alter	CIKNJb
n:amount	e/BGAO
n:an	KDH?L_
n:ancora	?KdBT>
n:and	O?_ALN
n:angebot	GL?HEb
n:anmeldung	8G3=iL
n:anno	>B:@Wd
n:annual	I@3<Sb
n:annuale	FB@JKc
n:annuelle	=5VB;V
n:annulée	ELCEIc
n:another	L>M=4_
n:anreise	8@8HfB
n:ans	=KdF<G
n:answer	0K>2<p
n:ante	f2ERa1
n:anterior	=EBJFi
n:antrag	@I:GZY
n:anual	2;eC8G
n:any	Y9NHLK
n:anyone	?NGM@d
n:apertura	@J=HYY
n:app	FB,W_A
n:appeal	-J<>Z[
n:appear	9LDK6p
n:appli	?EaHHS
n:application	0H3BYa
n:apply	8I7I8u
n:appointment	3;KF^O
n:approv	2AQDUa
n:approvato	EJGNBf
n:apr	aBRE9B
n:apre	FA;;8n
n:aprè	9:mP38
n:are	i5H:CN
n:area	LMHOHa
n:arequipa	AF@LFj
n:around	78ID-r
n:arrear	FBDH;a
n:arriv	KA1A.t
n:arriva	TCaF>H
n:arrival	3;0DfC
n:arrive	B7T<Aa
n:arrivo	AB?IcC
n:arrivée	BA6HaG
n:arrêté	FJ:JDk
n:as	*UTDDd
n:ascensor	aGHIFE
n:asked	QF2E6a
n:assessment	AE4HS]
n:assurance	BE>FCg
n:at	I=@ACp
n:attend	TKDH9a
n:attendu	lEGJJ6
n:attestation	@ISMIU
n:attiva	KKbICF
n:au	I@XJGV
n:auction	3J>L>t
n:auf	B2e97P
n:aufnahme	LNAOLc
n:auftrag	WC<JD]
n:aus	-;^EF]
n:ausgabe	<;7KCq
n:ausgeführt	=E?MHl
n:ausgestellt	@EII=p
n:ausgleich	^^DB:8
n:australia	BMNK?b
n:austritt	BFK^<P
n:auszahlung	)9<G;z
n:auto	KaEb?<
n:automatically	W8E9Ga
n:automatico	CX??CV
n:autopay	8n@GF7
n:aux	CPTE@R
n:available	6AUA>^
n:avant	X+K^X;
n:avec	>D]E;W
n:avenue	JMKOBd
n:avez	aEID[,
n:avis	<9BABp
n:avise	=L?Id>
n:aviso	EH>QEd
n:avoir	=JHMJh
n:avviso	8;6AAq
n:award	YAJE3S
n:away	O2L<D]
n:año	[HZ9FF
n:b	A2^?FR
n:baby	ED9H0m
n:back	D;@>]X
n:bail	BFaGGE
n:baja	2A[e.B
n:balance	QIIH<]
n:bancaire	WO@HAY
n:banco	Ma6@UA
n:bancomat	CJJNMb
n:bancontact	;W?IBa
n:bank	Oj(BIM
n:bar	,E=ITi
n:bath	=K]L?T
n:be	GUY=EW
n:bedingungen	JI:GFj
n:bedrag	]M8B;S
n:before	B9UCWW
n:befristet	;EW>3T
n:began	3C+F@}
n:begin	<@"DUh
n:beginn	I7.COa
n:beginnt	DG4G;t
n:begint	B@>FeC
n:begleichen	f@CC9J
n:behandel	AFHMIg
n:behandlung	;J>LFo
n:bei	a?RBV<
n:beim	P[?E8]
n:being	J;[A7U
n:beitrag	4_AI<_
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LD^
n:below	NX@HUL
n:benefit	O?[IDK
n:bereit	>BKE?e
n:bescheid	NG>G=k
n:besteld	CDCNCm
n:bestell	FBEJCd
n:bestellen	<F:7ZX
n:bestellt	KB:H;d
n:betaal	tGI?=.
n:betaald	S=L?7W
n:betaaldatum	QL9=>T
n:betaaltermijn	W9>FFO
n:betal	Wc';/B
n:betalen	T93<3X
n:betrag	Ya=<7B
n:betriebsferien	GM=JDf
n:betriebskostenabrechnung	IKFNHd
n:between	7F?JIq
n:beurt	4;=I]N
n:beyond	?LeID>
n:bezahlt	35EGBv
n:bezwaar	7LB@WV
n:bien	]=;G?Q
n:bijdrage	c>BFFE
n:bike	XE>J;Z
n:bill	M<JF<f
n:bin	@EHL^H
n:binnen	Y;;@^C
n:birth	JMHNKe
n:bis	O7SSWH
n:biscuit	:DJKEm
n:bisher	LL:KJg
n:bitte	hAITT"
n:bizum	kLC?88
n:bleibt	9IJB4i
n:blijft	WA%@8d
n:bloccato	>F7F=p
n:block	CM:L^O
n:blood	<C;BXT
n:board	9@4F__
n:boat	GNEMHf
n:boiler	N<PEJT
n:bon	;D_J:Q
n:bond	EA[F9Q
n:bonifico	S*:>7a
n:book	;>W?Ea
n:booster	3<5GcY
n:born	DIBJEn
n:both	^I>IPQ
n:bought	:=6F;|
n:box	C2P>Be
n:boxe	;D@J^P
n:boîte	NC:EZW
n:branch	MF6EaR
n:brandt	IMJNFc
n:break	OGI>eD
n:brest	JKCMFb
n:brief	BB5OT_
n:bring	QC<AHY
n:brought	;EIK[V
n:buchen	RlACB%
n:budget	CLHOKe
n:build	>K=LGh
n:bulletin	TA>J6a
n:bureau	aHGH>U
n:burgo	GM>=Di
n:busines	ZCRB:L
n:but	aKaC9>
n:by	]DAJaG
n:c	ERH<P[
n:caduca	06qA5>
n:caducidad	=<mAE:
n:caja	G[4@7]
n:calendar	aG8K[>
n:calendario	aXGKD>
n:call	M5EPPV
n:calle	GHFK@g
n:came	MD7I<g
n:camp	0B6BhB
n:can	L=17]a
n:can't	9IkK9F
n:canada	H>];6S
n:cancel	1A"qRG
n:cancelado	UB37@e
n:cancell	*7FZHd
n:cancellation	8D6VUT
n:canone	S^5F6N
n:car	C=[B9W
n:care	CE_E4T
n:carga	;a=ICO
n:cargo	H]1V;H
n:carnaval	JJINEd
n:carnevale	EI>JQX
n:carol	CMFF>e
n:carri	5<KC7_
n:carta	=m^<9/
n:carte	OZ-<T_
n:casa	5K?@_a
n:case	MBGeLG
n:cash	YA:DON
n:cashier	CLDL;l
n:ce	Ha^8H>
n:ceas	@DnHB4
n:cease	>AhK@<
n:centrale	AC_B5P
n:centre	9KXFMU
n:centro	EG>IaQ
n:ceremony	=J@MUW
n:cerrada	DLDKBf
n:cerrado	=F=I=m
n:certificate	>AJ@Va
n:cesserà	AE]G>K
n:chang	Q@DG.b
n:change	+;X=US
n:chaque	?;8ASk
n:charg	Oc"<<N
n:charge	DKC6Lh
n:chat	;DAE[]
n:che	*XR<RP
n:check	^Ea<KA
n:chez	;>WRTL
n:chf	k2.F5F
n:chi	WI>E6a
n:chiusa	@K;H;o
n:chiuso	?H;E=q
n:chiusura	GKEMHa
n:choose	<IZDa8
n:christma	EB6B1j
n:chèque	O7EH@b
n:ci	R?JNZD
n:cierra	O5b>6J
n:cita	:@@GaR
n:civil	DK_M>F
n:claim	LY8ASU
n:clas	19]:UH
n:class	=J?K>q
n:classe	LNLN9g
n:clean	9BJK7k
n:clear	c=-@:U
n:clerk	^LGL?K
n:client	[A5Z8J
n:cliente	[CD[8K
n:clinic	3DEE[U
n:clos	T9VAHT
n:close	A7Uha5
n:cloud	CGYD>S
n:club	O>WHKO
n:clubhouse	TJ=L_I
n:co	<AMI[S
n:coach	JB9CS[
n:cobro	[MDF=J
n:code	G@R7PS
n:collect	ad">HD
n:collecte	AIFM?i
n:collection	aNJF?F
n:com	b@V;2H
n:come	OIJ3=]
n:coming	S;/D+a
n:commenc	7C4F?w
n:commence	DH1IX]
n:commencement	FF?K8r
n:commission	@I@ICd
n:committee	XH;J5X
n:como	X?Fh2=
n:company	7aTKCG
n:complaint	@I?I;k
n:complet	1BdH7P
n:complete	9KXIPS
n:completion	XC8JBS
n:compra	6?X@:^
n:compte	P^1a9<
n:compter	L84E:t
n:compteur	EF?AVa
n:comune	?B6H1p
n:concedida	:DCLGh
n:concepto	AEKKLf
n:concert	IC7HM]
n:conclud	9ErE>2
n:conclude	BElGB7
n:concluye	E?fHB=
n:confirm	OI7HcH
n:confirmation	<E?E=j
n:congé	BL8?<j
n:conseil	KOLN7h
n:consommation	HLGOMd
n:constaté	@NKNBf
n:consumi	?HBNIm
n:consumo	C=BNJl
n:conto	<f2</P
n:contract	,AQD8c
n:contrat	0>a4>P
n:contrato	P:>PMc
n:contratto	9;SM<Y
n:contribution	MH8G=a
n:controllo	D8<@iA
n:contrôle	=AQJYT
n:copertura	@Gh??>
n:copy	7GQGCe
n:correct	=HHMHd
n:corso	N7d<,E
n:corte	LC@H<i
n:cosa	a_EFF6
n:cost	GH:HYW
n:cottage	AK<MIk
n:council	AEPG;a
n:count	=B8DSe
n:counter	V;LDQM
n:county	KL?M@e
n:coupon	RC3?0p
n:coupure	NJBE;e
n:cour	2>L<Cj
n:courrier	FEGKIf
n:cours	?LFLZS
n:course	6C?I3t
n:court	O<L;RS
n:couverture	CF_I:F
n:cover	G?WA<Y
n:coverage	4ARBEY
n:credit	M9UC1]
n:cros	BMHMKd
n:cross	DKIMFc
n:crouch	JKDNHd
n:crown	6E:JgB
n:crédit	GDKKIc
n:cs	CMDMIf
n:cubierta	;FfB9B
n:cuenta	Lc.@3S
n:cumple	HFhDH>
n:cuota	KI;GA_
n:current	J:VCQQ
n:curso	<DeF6G
n:customer	HJ9MIj
n:cut	jG8G6K
n:cycle	>F;IHj
n:d	/?VC9]
n:d'effet	GH;LFl
n:d'envoi	=JEJ?j
n:d'expiration	?F[KJI
n:d'hiver	>EWH:W
n:d'ici	g*?WU8
n:d'inverno	<EKKeA
n:d'un	Z?>GaO
n:d'échéance	WaPIE<
n:da	;NQOdB
n:dag	C8])NR
n:dagteken	>G@LDs
n:dal	>TBFFc
n:dall	CI@G:j
n:dalla	7UAIIa
n:dalle	AEDFFg
n:dan	<QBNf=
n:dance	BGBICf
n:dankend	F@ILL^
n:dans	UCIX8R
n:dass	PM;GCc
n:dat	VK9[LK
n:data	K^>@:X
n:dated	PD<F>l
n:datum	G18:aa
n:dauert	AJfD=I
n:day	TFKE4[
n:days	W8X66Q
n:dd	TF>M?b
n:deadline	R3*Kk;
n:deal	2AbEBP
n:debe	[BX;4M
n:debit	Ue&=>F
n:decision	3I>AMj
n:declan	@H=?La
n:declaration	<DTE]N
n:decorrenza	7=bA2K
n:deduction	o8:G79
n:deel	Ze:I<0
n:deine	JM==Hk
n:delinquent	h;1GAD
n:deliver	CC2DaP
n:deliveri	AL?LAg
n:delivery	L8M?UP
n:della	7>QD=b
n:dem	TUR2FO
n:demand	VF?H?U
n:depart	=J<LXQ
n:departure	@D;KOa
n:deposit	SI6CQW
n:depot	TM<KO[
n:depui	KA0B1u
n:depósito	18eF<S
n:dernier	49HZ(h
n:dernière	<WbH>=
n:derrama	e_6IE-
n:derzeit	KDgEGD
n:des	J7?DId
n:description	U=HFES
n:desde	7M.?<~
n:detail	(C^EcH
n:deuxième	MEDMCb
n:devi	EI=KRe
n:devuelto	<KJNJh
n:deze	aGS?T9
n:di	JI?R]L
n:dica	8HOMWJ
n:dicht	DJ:G4o
n:did	.K7JDw
n:die	AC5KLl
n:died	FKFLDb
n:dienst	FJEMCh
n:dienstag	8?8@j=
n:dies	E;mZ;5
n:diese	NCTO_@
n:diesmal	;YD[HG
n:dimanche	@HCLYQ
n:dinner	GG=FWR
n:dinsdag	IF:Bm:
n:direct	.X4?V]
n:disappear	9>aIaA
n:discharg	aG4F9a
n:discharge	YG5I3Y
n:disconnect	6FgMJA
n:disdetta	;@Bk=I
n:district	5JAE6n
n:dit	dFY8D>
n:do	i&N7M;
n:dob	=D8J=~
n:document	?J@KV]
n:documento	<L=DaU
n:doe	KD<eT8
n:doen	BS?AIZ
n:dom	FHCKCc
n:domain	6BW:Db
n:domiciliër	3c7A:M
n:donc	;FL_PE
n:donderdag	V;8BaD
n:done	B=I@S_
n:door	AV%NHg
n:dopo	V=1BaN
n:dort	?KEGaQ
n:dos	cR?HV=
n:dose	&60CeY
n:dossier	EL>NFf
n:down	==YAKV
n:dr	HA8H[R
n:draft	WW7C>R
n:draw	+C:H2~
n:drei	MCF@Bb
n:drie	aAFIEJ
n:driv	2I8EcT
n:drive	4E[EMM
n:droit	>EYB;U
n:drop	Q:>@cG
n:dropp	<L;MFq
n:dt	a95E4R
n:du	:RHEGl
n:due	X@D@_F
n:dues	=_AK@Q
n:dura	AMe?=H
n:durata	LKfLD>
n:dès	:>VD<^
n:débit	Cd8EBM
n:débité	;kBJI7
n:début	@@>F?h
n:décompte	JJGNKb
n:délai	a9GY0D
n:délivré	DI3LEr
n:délivrée	HGBMFc
n:départ	@G2J^R
n:dépôt	BY8J@X
n:día	aH5VY?
n:días	P>a@;H
n:dû	KV>G9Q
n:dürfen	UE=@^8
n:e	a>[CE@
n:each	Ya3D<J
n:early	EG1JBp
n:earn	:IaIBH
n:easter	:LBJV^
n:edition	>EHMFk
n:ee	;JEG<h
n:een	7@C?7s
n:eerst	;XJGA]
n:efectivo	CIDMHa
n:efecto	]:>>1W
n:effect	.B^B3V
n:effective	M=HB8a
n:eft	CICJAd
n:ein	P^RXQ/
n:eindafreken	CF?MFh
n:einddatum	99v@6/
n:einde	DGoBB4
n:eindigt	I1Y=9Q
n:eine	YHU?=K
n:einen	^A]C:F
n:eingang	R>9TPQ
n:einkommensteuer	b=?ICE
n:einlösbar	9D^>RF
n:einschließlich	YAE_N7
n:eintritt	BG?MGk
n:einzahlung	Q:FHFU
n:electric	[KGM@R
n:electricity	2@ZCPT
n:elle	YNgIG7
n:em	5>WEDY
n:email	>H:XPa
n:emergency	DMFLHe
n:emessa	DEFK?k
n:emesso	@DCLAe
n:emisión	3?VG;[
n:emissione	=?UJ=^
n:emitida	@DDLEh
n:emitido	>C=KAm
n:empieza	AD>I^N
n:employer	CMEOMd
n:employment	EJDKDf
n:empty	DH*@Ne
n:en	J<MKQ[
n:encaissé	8GLONj
n:enclos	@MIKJ]
n:end	E@TF=Y
n:ende	L6N>2Y
n:ended	&@0B={
n:endet	B6bZ(@
n:ending	SIh=;@
n:ends	)<qC4G
n:energie	KLFLJa
n:engineer	6A<J[T
n:enter	CIQF>a
n:entrada	@B<GaF
n:entre	@EEJ1t
n:entrega	;A6FQ]
n:entregado	DGDN>j
n:entrichten	nGEID1
n:entro	c.@]_1
n:entry	[GQF9M
n:entré	KMIOJa
n:envelope	fIFJM;
n:envoyé	CJCJ;i
n:er	_>0M0Z
n:era	3>:J=t
n:erfolgt	9WBJHc
n:erhalten	,9CHDt
n:erinnerung	CFGGFa
n:erklärung	0A;Ho:
n:erlischt	:Ala<,
n:erstellt	?I?MAj
n:erstmal	=bd3E9
n:erwarten	kBAJZ0
n:esce	CE>J<n
n:escrito	HH7RTV
n:eseguito	<<5IaP
n:est	a-W.@V
n:estar	bE6D:O
n:estimat	:AEGHe
n:estimate	1H7G>s
n:estratto	GDEJHc
n:está	ZHUF?P
n:et	RJH@UP
n:eu	FJ<MEg
n:eur	[V4B4Q
n:euro	VA'<"k
n:even	WA08J_
n:event	RJ=K[I
n:every	DA4E]Y
n:everyth	7L?G?j
n:ex	ELGHHa
n:exam	,A5EaX
n:examen	8D;CXT
n:examination	0D6Ja]
n:example	>AfN8A
n:exchang	@G<JCi
n:exchange	;GCM?n
n:exercis	;L7JAo
n:exigible	mL7E=7
n:exp	*1p:/>
n:expect	a9HD)Q
n:expedición	HLEMGg
n:expir	-8g@6O
n:expiration	-7gB6E
n:expire	;1g?Z;
n:expiry	,=mB=B
n:extend	>Jd=FG
n:extra	H;:HV]
n:eye	BI;MVY
n:f	G<KEWW
n:fa	_JFK@E
n:factura	R2<BQY
n:facturado	EHGNKh
n:facture	CQCIFd
n:factuur	O?>ID^
n:factuurdatum	P<AF>b
n:fair	;KIMYS
n:faire	dIFPE>
n:fait	=>)D.}
n:fakturadatum	<G@JBm
n:fall	d6@<.K
n:famiglia	AKFMEe
n:family	9IHMGl
n:far	?JfJCI
n:fare	8GOC^_
n:farm	<IIGBj
n:faro	JJCL@c
n:fase	EKFNHf
n:fattura	*U6F@o
n:fatura	.FEICq
n:february	eHPI?=
n:fee	[10=>U
n:fees	p:1D<8
n:fell	EJAKBa
n:fenna	EDaE?C
n:ferme	ZF;IAY
n:fermeture	LMFOFc
n:fermé	HI5KBt
n:fermée	BF>K=o
n:fest	a@aG<;
n:fetch	GEYFaB
n:fibre	DLLNJb
n:field	@IKJ^K
n:file	MT;<SU
n:filed	9J1HaX
n:fill	S?;L:]
n:fin	T3UA.N
n:final	[IQ;,K
n:finale	?E9HQY
n:finaliza	CHmGH5
n:financial	?LSLEY
n:fine	a:T=DG
n:finisce	;Rs@4/
n:finish	':p<"Q
n:finit	?>t?<-
n:fino	R6TWIH
n:fire	?J_K7K
n:firma	ZAQC4U
n:firmado	9E?=cN
n:firmato	:E>B]T
n:first	YY7?MM
n:fissata	?BGCeH
n:fitt	H@3G4o
n:five	WJKD?R
n:fix	XL^D9?
n:fixed	>?UCPT
n:flat	;DSFQV
n:flight	>J:M:t
n:flue	ALHOJg
n:fly	3AV?ZS
n:flying	YD;J<T
n:follow	Na1F/U
n:food	:GBM@k
n:force	4CaC3P
n:form	Q=&T]G
n:formule	D?AY9a
n:forward	6FBHZf
n:four	@FV@-i
n:fr	Ba4>bC
n:fra	BICK@e
n:frai	1COObH
n:fram	>FaKAD
n:frame	EKmG?6
n:frau	AG;K7r
n:free	<3N2Gc
n:freitag	WC4^VB
n:fri	X8*H_B
n:friday	V;aPQA
n:frist	a<*3*[
n:from	>SDEFi
n:front	VI>HXH
n:frost	a@8J;U
n:frühesten	?e=EEU
n:fue	=;;E@p
n:full	Q=MCUQ
n:fund	SCR?*[
n:funeral	<HBJ;l
n:further	YG9LKR
n:fällig	X[Z>B7
n:fälligkeit	ZKM9AI
n:fälligkeiten	l;BG>@
n:fälligkeitstag	S??HAU
n:fête	YKMM@a
n:für	^-#T[L
n:g	8H0KCs
n:gaat	Bh"93a
n:garage	b=YDN=
n:garanti	:@Y6TP
n:garantie	@T[A=I
n:garanzia	;GrE=,
n:garden	6II@5f
n:gas	JB<EWW
n:gate	EAWH4_
n:gave	QJ?G@X
n:geb	AD/KC~
n:geboren	GFDHFe
n:gebrauchte	aGLLIA
n:gebühren	a>JHKD
n:geen	^8DG@P
n:geht	=7lW->
n:gekauft	AE@KFg
n:geld	fH"*?S
n:geldig	<BL=6a
n:geldt	6FI?WV
n:geliefert	<F;KBq
n:gemeente	@G=J8k
n:general	@MHNUY
n:generat	AJDF>h
n:gennaio	WV@IAH
n:geplaatst	DE=D@l
n:geschlossen	<GfB2B
n:geschrieben	AKDMIc
n:gesendet	GH?G=j
n:gesloten	FG<I:q
n:gestione	GL?LDe
n:get	K>];ML
n:gets	dNG@P=
n:gewesen	7;ALGk
n:gibt	<I?FMj
n:gift	RE=H?X
n:gilt	O=e-)O
n:ging	<>AKBk
n:giorni	O8WD9Q
n:giovedì	P?9P_D
n:give	aE@Q1M
n:given	WC)U%g
n:già	2=?E3u
n:go	h.K=#T
n:goes	YZY<-B
n:gold	IH@IAd
n:gone	+AaB5Z
n:good	A8b>>M
n:got	SD3DOZ
n:graag	fA:=Y,
n:grace	lE=[>-
n:grant	OBBC9c
n:grati	2;>1[j
n:gratuita	=I1;gT
n:green	8JLFXS
n:gros	;JAMJf
n:grundsteuer	e<;H?I
n:gst	:DDDDi
n:guarante	:GjG=:
n:guest	DMCH>g
n:guthaben	@GGIKd
n:gutschrift	?KHMGc
n:gym	>ZhKG;
n:générale	;E>FYN
n:gültig	@DVB:Y
n:h	QB^F'R
n:ha	aD_H=8
n:haben	T6-2U_
n:had	D[4KB_
n:half	aR)AVH
n:hall	3AODR_
n:halte	AMHI8h
n:halv	Y=LMKN
n:hamburg	GJ?L=l
n:hammer	DJ?NFh
n:hand	M@:ZSX
n:happen	ga9D@:
n:harbour	:@KY8b
n:hasn't	UH?[6T
n:hasta	W.SZNA
n:hat	9>QF0m
n:have	dBTNC=
n:haven't	UHQNS?
n:health	4[<BhJ
n:hear	O?/S[N
n:heard	cI>KAW
n:hebben	7=;@Zf
n:hebt	?>5ARa
n:hecho	>FDKEf
n:heeft	@EIHCc
n:held	c=(F#U
n:hem	4A9B^X
n:her	S>4<WY
n:here	WEZ@FL
n:herinner	7@DL=o
n:herr	@LELXU
n:het	fHEBPC
n:heuer	aB]E?@
n:hij	DHFG6k
n:him	>E;CW^
n:hire	K>aA5K
n:his	Wa+>UP
n:history	6>FK<m
n:hoekstra	GKKNNa
n:hof	AJ[?>U
n:hold	X:T9JM
n:holiday	N=QD5Y
n:home	C@:=Ya
n:honour	WIVJ=E
n:hot	@GWE@S
n:hotel	BA:GWW
n:hour	EI:HJk
n:house	XERE:N
n:hp	JL?MNb
n:hrs	=FRIaN
n:huidige	KIaJIC
n:hut	@LXMa@
n:huur	<9=G?o
n:hygienist	>H>LUR
n:i	?RYB4[
n:i'm	4JAJ@q
n:ice	@LQI:a
n:ich	X7K:;a
n:id	8=_Ce>
n:ideal	ACKLEg
n:if	M=B6aV
n:ignore	4JCKGk
n:ihn	aUT8F:
n:ihnen	@:C8Rd
n:ihr	B7RFGa
n:ihre	7NRMQX
n:ihrem	U[?IU<
n:ihren	4FaXV@
n:ihrer	FA9BZR
n:ii	^>6I;Q
n:im	HRF:_R
n:importe	^@?A9O
n:importo	Ea<EDU
n:in	EA<EWf
n:incasso	4S>GDZ
n:includ	WBS[M@
n:income	7HEGaa
n:increase	8FKMMk
n:ingang	>GBG?m
n:ingangsdatum	EB:JBp
n:ingreso	Y??GEP
n:inicio	1?@ETa
n:inizio	DF4G:u
n:inleveren	:F^5c0
n:inspect	7D[D5W
n:inspection	5;JBSZ
n:install	89;H@n
n:instalment	aG5D@M
n:instead	CNHNId
n:insur	<GLE<a
n:insurance	0?K8>i
n:interest	N:TGAU
n:internet	CIXH>Z
n:interview	@J6H_L
n:into	2:OI<k
n:intérêt	;RIKHW
n:inv	;GHLJm
n:inventario	FL>IXS
n:invierno	@N9I;k
n:invoice	MA;IDf
n:isn't	RJR8@T
n:issu	/G8IA~
n:issue	NCQF8Z
n:ist	J2X8eD
n:it	a@JEFP
n:it's	_:i=<7
n:its	O;W?EL
n:itself	R[3?:U
n:iva	<c]KI7
n:jaar	=9a2.U
n:jaarnota	GH<KCg
n:jab	=G;GZ_
n:jahr	RSN:AO
n:jahre	?I]H@M
n:jahreshauptversammlung	AD7C^R
n:jan	QG<KEW
n:januar	aGBLLI
n:january	LWDJ=V
n:je	JY3E[S
n:jetzt	:YO:7X
n:jeudi	?G@H]M
n:join	2H3D8|
n:joint	OGS?aH
n:jour	M<UPRG
n:journey	?I]J7W
n:judg	BLCNDf
n:judgment	DLLOMa
n:juev	AEAJeF
n:jullie	IH9HQ^
n:jun	hE<FA=
n:junta	=:8EbV
n:jusqu'au	G/U[CR
n:just	OR0LUU
n:k	V>XG?J
n:kan	P=8SbC
n:kann	AK?7^[
n:karte	:37GDv
n:kassa	ZFPDT<
n:kassel	JJDKHb
n:kaufdatum	@I9MCo
n:keep	Q4@<K]
n:keer	WO@E6a
n:key	^C^AJ5
n:keys	?HdLO@
n:kg	4@;I@q
n:kids	JLBL>a
n:kindly	^KG@a2
n:kitchen	WAW?UC
n:klaar	;]9>8a
n:klasse	AJ?MAi
n:km	:JAJ?p
n:know	0FWXa%
n:kom	^FCDX;
n:kommt	-J,@Y[
n:komt	W62AXP
n:konto	_O6S8E
n:kontoauszug	ELHMKb
n:kontostand	>BBK<p
n:kr	YH:JAK
n:krijgt	;@>?6q
n:ksh	hB<K:?
n:kundennummer	ELINJd
n:kunt	9H_3FW
n:kwh	5>lGGB
n:können	?KHD[S
n:kündbar	7:Bp3*
n:kündigen	<K3g?S
n:kündigung	<EGj6B
n:kündigungstermin	CGTZF=
n:kč	cE@J?A
n:l	C:@ERa
n:l'abbonamento	@BVSGQ
n:l'agence	AC?X[G
n:l'année	aB@?6V
n:l'assemblea	JMKMaA
n:l'échéance	SY_AH:
n:l'étude	fCJK;?
n:la	YS9KIV
n:laat	:EYQ])
n:laatst	6E?]6a
n:laatste	O*XW@K
n:labour	?GmH9=
n:lady	SL;KFX
n:land	RF6E^H
n:landlord	_D<C:S
n:laps	/@bB:L
n:lapse	2E^G@L
n:larkmobile	FA?IAq
n:las	E>L:H_
n:last	I<P;5g
n:lastschrift	9YCHDS
n:late	M7JC-^
n:latest	iCG2K>
n:laufende	?H_69L
n:laufzeit	<A]/6U
n:lausanne	IJELGc
n:laut	>IFLGe
n:lavori	DLBGIc
n:lavoro	BHEL@i
n:league	<JDKBf
n:lease	>6L8Pa
n:least	_GKF<Q
n:leav	LMD2QY
n:leave	??GS"q
n:lectura	=CBL6r
n:left	+<aF'_
n:leistung	>EJKCj
n:leistungsdatum	4ECK@m
n:lena	G@aH@X
n:les	ER@.QY
n:lesgeld	_ZHAH;
n:lessen	9KHNBi
n:lesson	B6T=aP
n:let	HJTOZ1
n:letter	S>3<G[
n:lettura	AG?IRW
n:letzte	GX16%f
n:letzter	O-[E)O
n:lever	;H8GOa
n:ley	CD5CBq
n:li	MFA?ZS
n:library	OFUI]?
n:licence	EGbEDI
n:licens	<HS@LV
n:lieferung	O?RFJT
n:liefst	PKEAj2
n:liegt	9HTY2T
n:lieu	<Q8EXS
n:lift	IAUE2_
n:ligne	AF<@RZ
n:ligt	=D>E;l
n:like	eJ^GU+
n:limit	aC4H:T
n:limite	a9UQBB
n:line	,@S=@a
n:liquidación	JO@NLe
n:list	2AJ8Lb
n:little	=HIL?h
n:live	AK7JBk
n:livré	FIAK>j
n:llega	?FUE;a
n:llegada	HIFNaD
n:lo	U@JJGW
n:loan	V9CCUS
n:local	@?=NaS
n:location	BKeKI>
n:lock	,4d<i4
n:lodg	>>4JXe
n:lodge	WG9HUV
n:loi	HHCLEe
n:look	QC3AVV
n:loopt	J-X41Z
n:looptijd	=DfB:D
n:los	U9>=K_
n:loss	@MHMFe
n:lost	<FaHEL
n:lot	ZH;J;Y
n:low	BK=NCf
n:lundi	?I;a5f
n:lune	CBICcE
n:lunedì	EE;AYO
n:lyon	FJENHf
n:längsten	[BV=7T
n:läuft	8Kb56K
n:lì	GICNHg
n:límite	V;UV@H
n:m	J:^RR@
n:ma	S?-LaE
n:maak	i@??S5
n:maandag	AE9ZQU
n:maanden	;2WE@[
n:made	5B-?Rz
n:maestra	RK>B]9
n:mahnung	V@>I9Y
n:mail	"8Z=Jf
n:main	@A_[;?
n:mairie	]JHH9]
n:make	a>OABJ
n:maken	>BFE9m
n:mal	9X;[BO
n:man	PI4EHZ
n:management	RC9DMT
n:manager	B<4=El
n:mandat	@aYB<E
n:manutenzione	GLCL/n
n:mar	N@=G?_
n:mardi	2<0AiC
n:mart	I>2?aQ
n:martedì	V>T@YA
n:match	2E:KV_
n:matur	S=hB7=
n:maturity	C=s=23
n:may	FI]E:V
n:me	[@2RLP
n:mean	[A<Ga9
n:medical	?GEHMa
n:medien	:=>K^Y
n:meet	O@7FBe
n:member	FXI8IX
n:membership	2>a7?V
n:meno	8:<A@q
n:mensualité	QU>D?P
n:menu	<J6K7u
n:mercoledì	P?9TZI
n:mercredi	;CKHdK
n:mese	<HNC8a
n:mesi	A:]6:[
n:met	M<WS@Q
n:meter	9BOF;g
n:meterstand	6B;CbH
n:mi	><34Xa
n:mich	YKCE8R
n:mid	JO=OIg
n:midnight	TD]D6J
n:mietbeginn	WD3JFe
n:miete	Wh:B5:
n:mietzeit	;KXI>Q
n:mindestlaufzeit	8<a<;N
n:mine	?MGLf@
n:minimum	LDeIFE
n:minut	=I?LBp
n:mir	lA1T6?
n:mise	<HBJCl
n:miss	TA2CQV
n:mit	;eV8UB
n:mitgliedschaft	JKa>GQ
n:mittwoch	Y@5R^B
n:miércol	=D:Ti;
n:mme	I5ZG=M
n:mo	:A;aQS
n:mobile	>MYMKU
n:moet	^66Od,
n:moeten	C<8ZST
n:mois	@VU/UP
n:mon	U9,7mD
n:monat	aZQDJ7
n:monate	?AbZ@>
n:monaten	ILdDL>
n:monday	[I6FOS
n:money	q@=5-E
n:monitor	FLmKE4
n:montag	HI@IQS
n:montanari	<FGLHh
n:montant	Pk?@<5
n:month	MWD>EY
n:monthly	cD5D9N
n:moor	TJ<KB^
n:more	5G]CJ_
n:morn	YH?LBN
n:mortgage	.J[HBY
n:mot	2BiXE>
n:motor	GFOC@Y
n:move	G>QCMU
n:moved	,AFC_^
n:movimiento	;DKMLh
n:mr	a>*APO
n:mrs	;A3ELn
n:mulhearne	AE<KEn
n:mum	@KCEKb
n:muss	TA,aPI
n:must	WAW?PJ
n:mutuelle	H@DMMd
n:muy	N<R[9H
n:my	d?0=@a
n:más	]:9YR;
n:möglich	5B0aSZ
n:müssen	Ea[9R>
n:n	Rg;E=E
n:na	==Za0N
n:naar	YA3Z6T
n:nac	DJANFg
n:nach	Y8:?WO
n:nachzahlung	kB@J/F
n:nacimiento	KLIMKa
n:nada	7bKQ=K
n:name	@@L@fF
n:namely	eMLOI=
n:namur	DH;MDk
n:nant	KNGO>i
n:nata	FGAI?j
n:nato	HHGLBe
n:nd	Q]6F=J
n:need	W3R?DT
n:neemt	?L<E4p
n:nella	FKHM>g
n:net	m83@8<
n:netto	Z7>A<T
n:neue	VA?IMV
n:neuen	9a[DR;
n:neuer	CZEJ;^
n:new	;YN@6a
n:next	[3c9NB
n:nicht	fS"^.D
n:niet	S2#ZDa
n:nieuwe	7EKZ4]
n:nieuwjaarsborrel	GG>@aL
n:night	I?PAcE
n:nine	=L?JBg
n:niño	AL;IaS
n:no	IAFW=d
n:noch	6Cf2=T
n:nog	D:CXD^
n:noi	MU9Q2a
n:non	_<QY4=
n:normal	T[5J:R
n:nos	5>/S3w
n:not	K;P/I^
n:nota	SZ?G@N
n:note	>FCIaW
n:noth	O=.E/f
n:notic	=HALAh
n:notice	0<-p9d
n:notificato	DEAHCi
n:notre	a>WD9H
n:nous	V;6b=T
n:nouveau	O[@IBN
n:november	9BLNLh
n:now	_:N?EM
n:nr	?F.MGx
n:nuestra	aFIMGJ
n:nuevo	AE<Ag?
n:number	NA.;fM
n:numero	6;a?,Y
n:nummer	FK:KHe
n:numéro	><VA:V
n:nuova	?@YH:Y
n:nuovo	T>+5Hd
n:nächste	:MJ7YS
n:né	IIEJGe
n:née	IIGLHe
n:o	[@<TNV
n:obermoser	8a8E<K
n:obra	9FTE2a
n:of	EKLECi
n:off	ON_T8E
n:offence	.G9F@s
n:offer	6D0@Xk
n:offic	@MDNHe
n:office	EA?OX[
n:officer	:IRGcI
n:offre	JJAIDa
n:ohne	]E2DVR
n:old	HBAD9i
n:oltre	cGHS@B
n:om	CFYG<W
n:once	5HhJRC
n:one	THQ81a
n:one's	3?LF6l
n:online	X?/LbD
n:only	"AZUJY
n:ons	;@NTOT
n:ontvangen	TP8;?V
n:onze	b;KB9Q
n:ook	;;P<@j
n:opgehaald	@<<D<l
n:opgemaakt	7;9H:t
n:opname	IMDNCc
n:opt	;?8IcN
n:opzegg	ELAf@>
n:opzeggen	<ERg.3
n:orchard	MI=KAb
n:order	>YH@5b
n:ordinaria	UB;Ep4
n:ordinarie	c@LLM?
n:ordine	KKILHb
n:ore	5?aX:J
n:original	:C7J@q
n:other	VE0DFZ
n:our	V>NOLO
n:out	CDU;7b
n:outstand	qF8H:4
n:ouvert	HI=G>k
n:over	P.a="U
n:overzicht	K=IMLc
n:owe	WF<J?X
n:own	=K?GO^
n:owner	Q@;H7g
n:p	>=QCdG
n:pack	6HCHT]
n:package	XFgHD6
n:paga	v_@F@(
n:pagabile	f>678F
n:pagada	8@UF@_
n:pagado	J>?FAc
n:pagamento	E]8><U
n:pagar	QY:=@N
n:pagare	cHFZ>:
n:pagata	VD3B@Z
n:pagato	O>7C=d
n:page	@@EJaS
n:pago	NM7A>a
n:pague	bABIIG
n:paid	[CQE?W
n:paie	?aLNMF
n:paiement	]W>@AF
n:panel	8@Bf8T
n:panne	FLAHCd
n:paper	:G7H2w
n:papier	?A9K;s
n:par	PZ"a,N
n:para	[5MSQC
n:parish	PJFI5c
n:park	.B<BXb
n:part	e.UQG?
n:parte	:_QC3T
n:partenza	6?:KdJ
n:parti	OBRI;W
n:partir	/FFV-l
n:partire	KH3GIq
n:party	?H:A/l
n:parvenir	]E@S@M
n:pas	X;'@)o
n:pasa	=Q@EVO
n:pasado	a@:KBT
n:pass	2@U>3^
n:passage	AGCLBl
n:passport	9BEDOa
n:passé	6?KD4i
n:past	aAaE@;
n:patient	<BRFWS
n:pay	dU>F=M
n:payable	ZO8C@N
n:payer	LZS28R
n:paying	ZFJ=SK
n:payment	^R,C:U
n:paypoint	gIINJ=
n:payroll	8>BCYk
n:pays	Ha8I8P
n:payé	O=;JBa
n:pedido	FKCM;h
n:penalty	cF;E=E
n:pension	J^GG1T
n:people	5MII;j
n:per	XO=K:Z
n:period	HCIQCd
n:periode	TASN>M
n:periodo	-@TFCp
n:permanencia	>IlII8
n:person	CD<KJn
n:personal	EICLFb
n:período	XC=HG_
n:peso	>BHLJe
n:pet	C@9@Kl
n:petra	aKDICD
n:phone	DG6GAo
n:photo	MI9IQW
n:piano	N=8G9_
n:pick	::-CdX
n:pin	EA<K@g
n:pitch	>ITJ@W
n:pièc	8G]Fd3
n:più	H;5_WH
n:plac	)A8E_[
n:place	LAGC:d
n:plann	A]:<OV
n:play	8IUH;[
n:plaza	AFCJCg
n:plazo	T+O.QQ
n:please	[BKZ@M
n:plot	FJdI?C
n:pls	kKFJ>4
n:plus	R@bRQ;
n:pm	Q@PYZ@
n:point	5CJGaU
n:poli	N:ZD@M
n:policy	=>SBA_
n:polizza	K>PF;Y
n:poll	=JAJ9i
n:pool	@IVF;Y
n:por	JPL@YO
n:port	FHFK?c
n:portal	:@HSgB
n:porto	YB?D@T
n:possible	SA?]QC
n:post	L=,ABj
n:postma	@H@MHg
n:postmark	hB7D7H
n:posé	?CCLIg
n:pour	r+"Ra7
n:practical	HK[L<M
n:praxi	@O?H?h
n:pre	7d@J]<
n:precio	<D8=5q
n:prei	=F4@5q
n:preisgarantie	7B_81P
n:premie	:P<MKc
n:premier	;_GJBN
n:premis	4Hl?<?
n:premium	LP[B?P
n:prend	=DiD>@
n:prepar	7F9I@x
n:present	GRXB<M
n:preventivo	BJ@JDg
n:previou	8G8IDv
n:prevista	=FCJRa
n:previsto	3_3EGg
n:pric	8I7E2s
n:price	MQ@@Ba
n:prij	>J:>=m
n:prima	JKEFDb
n:primo	<XUF7T
n:print	N?E>8b
n:printemp	>H;@Y_
n:prior	>MT?Ba
n:pris	HJ@GKd
n:prise	JH@NIg
n:private	GK;HBi
n:prix	:G=CaQ
n:pro	ZBYA?C
n:process	@C<LDg
n:prochain	GZ'8gA
n:prochaine	aF==C^
n:produc	EFDNJd
n:programmata	KMEN@d
n:promotion	FI?LLd
n:property	ZB7IZV
n:prossima	QJ:CJZ
n:prossimo	-Y1;fA
n:prot	HJGOLa
n:protect	9JlD8>
n:protection	B>m[?-
n:prueba	C:H@>d
n:prämie	@GFOKe
n:prélevé	:jILL7
n:prélevée	?cHLLD
n:prélèvement	T_3K2D
n:prévenez	?MDYQC
n:prévu	OZ;G>J
n:prévue	?D3CRi
n:próxima	VQJ?UD
n:próximo	BQ;R=a
n:public	<MBNFk
n:publish	DC>MHd
n:puede	ME6dHF
n:pulizia	=B=DS^
n:pump	YC9IYJ
n:pune	ELDMCf
n:purchas	5ELJAh
n:purchase	3CPHBj
n:put	fGND3M
n:può	BKTQa7
n:páguese	r@6::3
n:période	CI8IIx
n:q	DLFN?h
n:quartal	][CEB9
n:quarter	R6/D>a
n:que	T;OLHV
n:quello	@A9?Za
n:questionnaire	=J;Bm7
n:qui	YTa6@C
n:quittung	DLNMFa
n:quote	W>3C;i
n:r	M>?D0d
n:rabi	07N@eB
n:raccomandata	EKBa@W
n:railcard	IGiK@8
n:rais	5HGKGo
n:ran	AK2KDo
n:rappel	8A7H4u
n:rata	]V5?5J
n:rate	]ESB9L
n:rating	YL?MGO
n:rd	XS6D?P
n:reach	S;SPBQ
n:read	+>F?Rh
n:ready	G95D/n
n:rec'd	K?CAB^
n:receipt	1G:EDo
n:receiv	?>>SGm
n:receive	PDW:OO
n:reception	^MFYH?
n:rechnung	JEEKEf
n:rechnungsabschlus	EEDFDd
n:rechnungsdatum	G;AFBd
n:rechnungszeitraum	FLJMIb
n:recibido	>IHMJe
n:recibo	Qk1?;?
n:reconduction	=@2dAP
n:record	M@EE.b
n:redeem	EDL=3b
n:reference	LE:LQ]
n:refresher	9CaD7W
n:refund	,A=GTk
n:reg	EMIM;l
n:register	D65@ga
n:registration	O@^A3J
n:registrato	HG;LEk
n:rehearsal	8G?FaK
n:reiseversicherung	FEW?CQ
n:reken	dS0<.L
n:releas	NG9MFZ
n:relevé	=6;@Mp
n:remain	SAd;G<
n:remi	DE?H=o
n:reminder	/G?J>w
n:remit	dH>I>G
n:ren	:BYGEP
n:rendez	7AGJdL
n:rendre	O;7@r,
n:rendu	7?DIBr
n:renew	QUKE'Y
n:renewal	/OaT,M
n:renouvelle	JKb?L>
n:renovación	/WZU.C
n:rent	aK4=PM
n:rente	9aPHBN
n:renueva	CN4DJd
n:reopen	<H8H<o
n:repa	GMJOMb
n:repair	/EVD4]
n:repayment	n86B5;
n:replac	7GVH8g
n:reply	0CFELe
n:report	L@>H9p
n:reprend	@A@LBk
n:reprise	9IDK_L
n:request	EE5I_O
n:requir	U=i?77
n:resident	@EGT;a
n:rest	^7SC.J
n:resta	QC.Z4]
n:reste	FF7dON
n:restmüll	DHHNIg
n:result	BI;I=l
n:resumen	CCDLId
n:retir	DK8NAm
n:retirement	AHHNLc
n:retour	?@8GQ_
n:return	"A6YbZ
n:rev	:EAK>n
n:revenue	JK@I>_
n:review	*:.@ar
n:revisión	AC?HEc
n:reward	;GaLIH
n:reçu	G>VS>U
n:reçue	:D:[;f
n:rhône	HIFKFh
n:ricevuta	HECJHc
n:ricevuto	EI?KEf
n:richiamo	BHEMDf
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	GH:K?p
n:rimborso	;GGG=i
n:ring	KD4CXV
n:rinnovo	=32b6d
n:road	>C_B>M
n:roll	@H8H[T
n:rond	Q^0:4T
n:roof	3GEITZ
n:room	L;-<cR
n:rosenmontag	DKDL3n
n:rota	8K9INf
n:round	ZC:FMO
n:row	;JWKFR
n:rozeboom	CGCMFi
n:rs	P88F4^
n:run	N8LDQU
n:rundfunkbeitrag	=ZLNDa
n:runs	AKUA8a
n:règlement	T=A@DU
n:régler	_<AD6N
n:réglez	UJJA>V
n:réglé	B.@FEu
n:réglée	=VJIGS
n:réouverture	DHFL:h
n:résiliation	7>2q><
n:résilier	>JKS8Y
n:résilié	CICDHd
n:rückgabe	6?3<o;
n:s	/@fAPG
n:s'achève	FErCA-
n:s'arrête	HHbJE@
n:sa	9BQGTV
n:sabato	:8H:l:
n:sail	KC[H;I
n:saison	@H@ICe
n:salary	JO9MC]
n:saldare	kECHA9
n:saldata	>B?KIj
n:saldo	S1L@:^
n:sale	2N&DGy
n:salida	8E/I[S
n:same	U[4EWH
n:samedi	MBF@h=
n:sampl	FL@LBe
n:sample	LJIMCc
n:samstag	U@13XQ
n:sans	Z?IN^8
n:sarà	K65BX]
n:sat	P9"=fE
n:saturday	YE:?c>
n:saving	Dc4JAZ
n:saw	>H3KBq
n:say	Y=-a]2
n:says	B8aA,Y
n:scade	aMV:Y*
n:scadenza	cMTH27
n:scadenze	l<:FG4
n:scadeva	7C:KCn
n:scaduta	5?CMKq
n:scaduto	>H>LAk
n:scala	:C5IdG
n:scale	FKEMGd
n:scan	:E;F[O
n:schedul	Ue3@/>
n:schedule	f8CHb0
n:scheme	>F[IDW
n:schließt	CDm<;6
n:school	K?IP9a
n:schreiben	IL8]>^
n:schrijven	Sc>D9>
n:screen	:JYLe=
n:scritto	9G;;He
n:se	;CX,Cc
n:seal	?G^JLD
n:season	%AN9R_
n:second	l;9A)H
n:seconda	N>IM^L
n:secretary	CI6Vc=
n:security	EGRJ=[
n:see	LC?FL]
n:seen	IG8D4m
n:segreteria	RD<TTP
n:seguro	?@8A@n
n:seit	A?2BAx
n:semana	GJ;I>l
n:semester	HF=MFe
n:semestre	0:dC?T
n:send	a<S72X
n:sent	4@<G5}
n:senza	cL<QV5
n:sera	/fI=LN
n:seront	9=YCTU
n:serv	9H8D9r
n:servic	5FDBIi
n:service	0=WAGc
n:servicio	AA8H?n
n:será	6TL=A_
n:session	Q>1CXP
n:set	_32=CV
n:settl	XB-D1a
n:settle	wE4>/9
n:settlement	o??G=4
n:shall	M:aA=O
n:shar	8K@KaR
n:shed	8AZKUY
n:sheet	1IDKQo
n:shift	RHYJ9N
n:ship	Y92G:V
n:shop	I;X;;V
n:shot	>G5KWW
n:should	:?J>.u
n:shout	;K=Yd5
n:show	QC<I1f
n:shut	B>TBHZ
n:si	X?ENLQ
n:sich	7DH6oO
n:side	6L8K>p
n:sie	Y=@TSH
n:sign	<<7JEo
n:signature	8@aDDQ
n:signé	:?R:Sa
n:sim	TG:DDh
n:sin	W1ROMM
n:since	8F"H?~
n:sind	?<<6Gp
n:singapore	7G>LaG
n:sino	UAeB7;
n:site	bGWI7D
n:six	[B2@eC
n:slip	9EjWG6
n:slot	8I=GUa
n:sms	>HC^=R
n:so	j58PEG
n:socio	QI@IAc
n:sofa	FJHNJb
n:soit	fAW?R+
n:sola	8a5CFY
n:sold	7H6F1z
n:solde	X4;EBY
n:solicitor	9B>IBj
n:sollecito	?C?L<l
n:solo	>CI;>g
n:some	RL=KK_
n:somit	JEeFDD
n:somme	^5BAAL
n:son	f5U;&E
n:sonntag	HG:WWM
n:sono	CHaB=P
n:sort	_K=D:Q
n:souscrit	LJ>JJf
n:specificatie	;CHE?h
n:spedito	BIJJ@f
n:spend	2GgACH
n:spent	XBmG5+
n:spese	=L>UXO
n:splatnosti	dEAE<@
n:sportello	FGZ=XD
n:spring	V@:F>W
n:spätesten	[8@c>H
n:staat	FR082f
n:staff	4I;ENi
n:stamp	fH7G?@
n:stand	F7F;5k
n:standard	DHGHIa
n:start	UD;BMa
n:stata	D?DMFi
n:statement	:EBJEu
n:station	5HHDW_
n:stationnement	CGXJ>T
n:stato	@>BI;l
n:statu	8HPHCg
n:stay	(CU>'d
n:stefan	FKaM>K
n:steigt	BEBMHd
n:stellplatz	<KfIE>
n:step	NG?H_K
n:still	b9;TQF
n:stop	F8ma%:
n:stopt	F>p3@6
n:stor	BJBMDi
n:storage	@FADQi
n:storten	qDC?<0
n:street	.E,FRj
n:strom	<L@LCg
n:student	4E4J<u
n:studio	?:LS<^
n:su	TOA8QU
n:sua	?GHCW[
n:submitt	RH=HUQ
n:subs	aHXG=D
n:subscription	PaML7J
n:such	TJ8HA_
n:suivant	6^>JBV
n:sul	SYFE;O
n:sulla	EdVGG8
n:sum	jG@JC?
n:summary	;GALMg
n:summe	PR@ECQ
n:summer	Q?/=]U
n:summon	DNCLcJ
n:sun	9?3E]R
n:sunday	a7.QeD
n:suo	FaYA1I
n:supper	9HAJOh
n:supply	@EAJJi
n:sur	WaJ?D=
n:surcharge	gMCJG;
n:surgery	]K@I<S
n:suspendu	@K[LIM
n:sweep	AHdLC?
n:swept	AKGMHi
n:switch	39ZX=Q
n:sábado	@A;FaL
n:séanc	FHDLJa
n:séjour	FCJJf@
n:t	L5NVUK
n:table	II<L4m
n:tag	-6La]D
n:tagen	FI<IFb
n:take	bIC6"W
n:taken	FaA;MZ
n:talk	;HQF9f
n:taller	-E<FOe
n:tank	8I=JWc
n:tard	U?HTVD
n:tardar	a<6ZM?
n:tarde	X6MaL<
n:tardi	I<8_XE
n:tarif	=>VD=^
n:tariff	?DaI@G
n:tarihi	eA5E;@
n:tarjeta	CM4;;h
n:tasker	FIIMHa
n:taux	>IfJH=
n:tax	VISC6N
n:tb	BLaJIQ
n:teacher	AL2HV^
n:team	9HPHbD
n:technician	@J<J3q
n:tegen	n,J8Q<
n:teil	k=<C>9
n:teilbetrag	S8IKEQ
n:teilen	N=>TFV
n:telefoontje	AJa_95
n:telephone	9E=D@k
n:tell	4GFaa"
n:tempo	aD+:QQ
n:ten	X7OXQ@
n:tenancy	;C;FAm
n:tenant	4@SEM^
n:tenzij	SK=eC6
n:term	:=Y=8b
n:terme	9;mB9;
n:termijn	cR?@;F
n:termijnen	h;HIE=
n:termin	i3":MB
n:termina	J4t:19
n:terminat	6At@37
n:terminate	@GnX=5
n:termine	Z8hBD:
n:terminplan	CJIKIa
n:terrace	AG>LZR
n:terug	;969lD
n:test	*=DIUe
n:text	9I6RWR
n:th	U<9K3_
n:thank	IECB<f
n:that	SJQT_:
n:that's	r;U>-*
n:their	EF37;p
n:them	6>Y9aG
n:there	=BWF2c
n:these	S?dMK1
n:they	*<fF1K
n:they're	aKaL;?
n:third	PKHL?W
n:this	V?FJCY
n:those	M?CBMa
n:three	f4QF6D
n:through	>/oB"M
n:thru	27i>6G
n:thu	9C6C]V
n:thur	G<N@WP
n:thursday	X9)SfB
n:ti	SYR;W9
n:ticket	.@V=]K
n:tiendra	GH?LEa
n:tiene	^D>YLO
n:til	8JaKCU
n:tiling	N>9NLY
n:till	N:Y55X
n:time	bS8N7N
n:timetable	:I4A>q
n:title	FL@K7o
n:to	I@dCSM
n:today	9JPLJe
n:told	CL@ZWO
n:toll	MJDNJa
n:ton	4aEIPT
n:took	?I9K=m
n:top	IWOC4X
n:tope	g8?]82
n:tot	B:ZIHV
n:total	HYX@?N
n:tout	;DdF=G
n:toute	7GQ:N]
n:town	WFDK6X
n:trade	HK@MKd
n:train	;GXH8V
n:transaction	QE=I8]
n:transfer	K9TE8[
n:transferencia	M/6<<a
n:transport	;XBJFY
n:travaux	AF@LBj
n:travel	PE]@-P
n:treasurer	aA1E3X
n:treatment	8CNK[P
n:trial	9DJC<c
n:trim	GKINGa
n:trimestre	U8;@UR
n:trip	,=OC-e
n:troi	P7EHF_
n:truste	:NIN?m
n:try	b;:H>M
n:ttc	?_JMNH
n:tu	Jh?DXC
n:tue	9D7GeG
n:tues	bD7EXC
n:tuesday	M61OaN
n:tuition	aLONLB
n:turn	;FI@7m
n:tussen	9<:CY[
n:twee	aDYOM>
n:tweede	[Q>E6U
n:two	W<Z:TF
n:tx	XL=NJS
n:término	<By;;*
n:u	_-IXDJ
n:uhr	;ELD*j
n:uit	<EXSRF
n:uitbetal	78:>8q
n:uiterlijk	c0:YY;
n:uiterste	f,8Z7@
n:ultimo	ZMBG-V
n:um	lFFD:A
n:un	T8BC;e
n:una	^FKY5E
n:under	3AJX9f
n:unica	i?AKH=
n:unit	C;b@GI
n:unles	_J@a;>
n:unpaid	_80E;O
n:uns	BHIbQD
n:unser	=BU<6g
n:unsere	DJKMBc
n:unserer	GJCLCd
n:unterricht	^FAHV@
n:untersuchung	AMHLEf
n:until	9=gABU
n:updat	6FXDAa
n:update	d@3D8^
n:upper	EH@LAi
n:upto	_=ZE7C
n:us	F;D^RV
n:usage	FNBNHe
n:use	<<k0GJ
n:used	/?hA4U
n:using	9AbA<Q
n:usted	d8;B5X
n:usual	^<@MHV
n:utrecht	FF<KCh
n:uur	@Lh[T.
n:uw	'IMJIc
n:v	2A'E^[
n:va	Y:XEY9
n:vacacion	BK>I;i
n:vaccination	3BFDeO
n:valable	4>Y;*Y
n:vale	0Ej?Q=
n:valeur	:^JKHJ
n:valid	A@TBC[
n:valida	VFiE95
n:valide	CILD@[
n:validez	EIoID3
n:validity	6>a@3M
n:validità	@Di>E>
n:validité	?EbEAC
n:valido	:FaB;J
n:valt	:@_BAS
n:valuation	<G:JYT
n:value	0@7FcT
n:valuta	?_5>8Y
n:van	6OOBGc
n:vanaf	,PJ<"s
n:vast	<AZTZE
n:vat	:]@KKN
n:vehicle	@C^K>W
n:vence	aNT:29
n:vencimento	SX4DGM
n:vencimiento	YMS9P>
n:venció	FD9KEi
n:vencía	>BFNKj
n:vendredi	M<QYML
n:verfällt	3<uH>-
n:verlengd	LA8>Hl
n:verliert	IGhKF6
n:verloopt	66gA6H
n:verlängert	@C;69l
n:verrà	5aGAPL
n:vers	968GTe
n:versamento	<=DJLg
n:versammlung	GJ@N9j
n:versato	L<DF<a
n:versement	QC0C.b
n:verser	m;BEB8
n:versicherungsbeginn	DGBI:g
n:versé	L==J?f
n:vertrag	0@VALW
n:vertragsbeginn	FC/CGt
n:vertragsende	=;c]95
n:vervaldag	a].9/L
n:vervaldatum	UYM:6E
n:vervallen	-;WD8T
n:vervalt	Z1_A8C
n:verwachten	h?GGa-
n:verzeker	=:J<Ea
n:verzonden	;D>L;t
n:via	CV3@K^
n:viern	aC6][-
n:vigencia	5@LB;c
n:vigente	@IfDA?
n:vigor	5@WE1^
n:vigore	DJAH>e
n:village	<K;KcF
n:virement	V;GDES
n:visa	AXCA=_
n:visit	J9CCSZ
n:visita	=ABBGh
n:visite	=D1FLe
n:void	0AnH:?
n:voldaan	07BIEu
n:voldoen	a7<E?H
n:volgende	YN3=FT
n:voluntario	V>8EDa
n:vom	4C?GF{
n:von	c,Z32U
n:voor	Z>6G_I
n:vor	KAQC6b
n:voraussichtlich	:?9I>s
n:vorauszahlungen	z:FFC'
n:vos	Z6BF4Y
n:votre	3f5TLS
n:voucher	:JNK^N
n:vous	S&HFZO
n:voyage	?B_H=I
n:vr	AAH>N]
n:vrij	AL9C4l
n:vrijdag	Q3V@b;
n:vto	j5>JI;
n:vuelve	G@?LEe
n:válida	8Df@=D
n:válido	@La=<K
n:vóór	R2HNc@
n:wage	JY5H8V
n:wait	aL1HOG
n:walk	;H6I:r
n:want	b94+RJ
n:war	VC7F2c
n:ward	=F:MAo
n:warehouse	CKGNFd
n:warranty	@DZF;K
n:wartung	;C]JRI
n:was	1B/JA~
n:wash	?HXL;^
n:wasser	[68H=_
n:watch	>FT=8X
n:water	DF6F8s
n:way	GB>K9l
n:we	Nf@BPE
n:we're	EDYE8[
n:website	?A^LUD
n:wed	S;->_I
n:wedd	TD6JWO
n:wednesday	U?0IaL
n:week	H=@=Qb
n:weekend	>K8KCl
n:wel	TLZX97
n:well	7]^J<M
n:wenn	SVEa5C
n:went	7?1JEt
n:werden	NW8D7[
n:were	EE5I=j
n:wertstellung	G>?E@a
n:wet	DJ@J@f
n:weten	@HTYO9
n:what	aA@D_B
n:when	eRCADC
n:which	^K;6bG
n:who	DH4QUa
n:wie	U>HMVL
n:wieder	6D8FaO
n:wien	EICM=i
n:wij	EK0KbP
n:wil	CI;_?S
n:will	HIT@?a
n:wind	8IaF?K
n:window	SE<H;Z
n:winter	5F4G1z
n:wird	9^A6;_
n:with	EWQ<HX
n:withdrawal	Wb4?Z4
n:within	CA;I3g
n:without	_D;0^K
n:wo	9E7;WY
n:woche	fH>DAD
n:wochen	RLf9@6
n:woensdag	=FNWZD
n:won't	6BNFBh
n:worden	UX<AUJ
n:wordt	OU'6>h
n:work	1BS>[S
n:workshop	KL?LJb
n:world	CL?H<f
n:would	:?4@.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	2J:gU3
n:written	Q;'VQa
n:wrote	CKKNLb
n:wurde	9>+E;|
n:wäre	C@4ICn
n:x	?D>MHo
n:year	G;N>7i
n:year's	BSaL;E
n:yearly	;:IGEj
n:yes	8E.6Xa
n:you	P<7JEk
n:you'll	%FbH3q
n:you're	a>@:HW
n:you've	YKWIY;
n:your	QVB@IZ
n:yourself	gJHJ@C
n:yr	/TeE0C
n:z	PG:JBZ
n:za	F@:=aN
n:zaal	IGBKg;
n:zahlbar	UV8=;O
n:zahlen	gD<D>C
n:zahlung	M:<>9a
n:zahlungsfrist	_=FKIF
n:zahlungsplan	cFNOM@
n:zahlungsziel	c+5?7D
n:zaragoza	@E<L=n
n:zaterdag	S<87g>
n:ze	CDa=Y:
n:zeggen	BE?g<<
n:zeit	9K[I@O
n:zeitraum	5F4HB~
n:zelf	S?SBe4
n:ziehen	U]DH=:
n:zijn	Q9*VLZ
n:zimmer	BLINHe
n:zinsen	?L@H>g
n:zo	E@FBRW
n:zondag	7AGai2
n:zone	5HHJ=i
n:zu	d9K@2J
n:zur	=8Y>VJ
n:zurück	aCIM<K
n:zwar	]TBZ4H
n:zwei	aFTJK=
n:zwischen	INEJHd
n:zähler	HIFMCd
n:zählerstand	DK9?fK
n:{x}	PEhEDN
n:¤	gGAD>V
n:ª	X9=J:Z
n:º	a]2E5<
n:à	DKfNT=
n:ça	aHTED>
n:è	@GT/fF
n:échue	>:AIGn
n:échéance	URT<7H
n:édité	==9HBm
n:émis	EJFNJh
n:émise	<FBMGo
n:énergie	GHDKEk
n:établi	HIKMBd
n:était	4I=KGn
n:été	?96TDo
n:être	;FDZ:]
n:última	:@K90j
n:último	DQ29<i
n:über	?BdG>@
n:übergabe	8C<J<o
n:überweisen	S;BB>Y
n:überweisung	G>>=4e
n:überwiesen	7<AKKn
n:übrigen	9?SDZM
n:त	eGBID>
n:थ	eGBID>
p:!	79H5Zm
p:%	KMZ:@U
p:;	MU;8ZR
p:?	"8B~[9
p:a	?QOQRT
p:aalst	?HZH9M
p:aan	EKYa@R
p:aangetekend	EFb>9O
p:aangifte	S;GBaH
p:aankoop	?HeC^2
p:aanman	;B@M[X
p:aanslag	JCCBaO
p:aanslagbiljet	BLHMIi
p:ab	9UJRaE
p:abbiamo	Z@6>Ib
p:abbonamento	"LoYI6
p:abbuchen	bBJLAN
p:abbuchung	47=TbC
p:aber	a>O9XG
p:abgabeart	>G:L@n
p:abgebucht	5aLAa>
p:abgeholt	HDZI@T
p:abgelesen	?J>HU_
p:abgerechnet	aK8C-U
p:ablauf	<@JQKZ
p:able	KZ@M^?
p:abo	9:;VaM
p:abonado	TCjC5:
p:abonar	m:CI@7
p:abone	[=4FPV
p:abonnement	L]8r&H
p:abono	1[QBWM
p:about	'FV@nG
p:abrechnung	[BDMEa
p:abroad	2M[K^T
p:abschlag	RZ9F=K
p:academic	aD;G@J
p:acc	DgGM>>
p:accept	S::="n
p:accepté	_FJHa:
p:acces	=K@MaR
p:acceso	>FcE@L
p:accident	;C?F9r
p:accolta	SB?J@Y
p:acconto	ZECD[:
p:accord	aNZLK=
p:account	XI=IMT
p:achebe	GK;LWW
p:acht	1AQAHe
p:achter	SY@J2U
p:achterstand	c>LJ=K
p:acorn	bH>L?K
p:acqua	j<2FO>
p:act	RLDK@a
p:acta	AEDL<j
p:acte	@CaG>S
p:action	>S;W8e
p:activa	H^=NNX
p:actual	Zf5<CN
p:ad	IBaB?F
p:ada	;JnKJ8
p:add	aI=KSN
p:addebiteremo	DGGZb8
p:addebito	AQFO+e
p:added	W:9aRK
p:additional	bTGMJ>
p:addres	<>T>Ic
p:adjust	<E9JVe
p:admin	Z;CJBS
p:administration	CELMJa
p:admission	OH3I&l
p:adre	4F?J]J
p:adult	Q>e>0C
p:advance	e@B?;P
p:advice	/GAMGw
p:aert	<F<LCm
p:af	Kf]V26
p:affect	:Z@KQc
p:afgegeven	>WeH5@
p:afschrijv	/;Kp08
p:afvalkalender	9F7J8r
p:afvalstoffenheff	AKGNMc
p:ag	LC8H9_
p:again	]3CLaD
p:against	FEZH5Q
p:age	?F4ILl
p:agence	=E>H;l
p:agency	YB^DN;
p:agenda	;D6G[T
p:agent	5FiASH
p:agm	^I3EMM
p:agre	V7VEFO
p:agreement	F0PJaK
p:agriturismo	FG=Kh;
p:ahead	):@UpL
p:ahorro	6]XH?N
p:ahoy	DNQK:b
p:ahí	Z?<T6]
p:ai	;;c6FV
p:aid	CDbHi.
p:air	VNYM=H
p:aire	KKFMa@
p:aktenzeichen	8JLM@m
p:al	ANPR2a
p:alarm	,>a=ZD
p:alder	JNWM@V
p:all	CN7@]a
p:alla	PYG@%^
p:alle	GD:Y@f
p:alleen	9@_?f2
p:allegato	gCXG7;
p:allemaal	^J>L<N
p:allen	Z>OH1Z
p:aller	<<5d7M
p:allow	Z=VXX<
p:allowance	:aaKO>
p:almeno	C@Z;6^
p:almost	12ZK<k
p:along	5IXIOU
p:alquiler	;[NIHQ
p:already	:CXO&n
p:als	NSL0ZJ
p:also	=SP1aL
p:alta	5Cf>6R
p:alte	VW5>_B
p:alto	<L:D5p
p:altogether	EcGLEJ
p:altri	<Y/Y6R
p:altro	-MEn7M
p:alumna	dB7FYF
p:alumno	3=LK>m
p:am	?JX7_L
p:amende	<DDJLf
p:amount	EIKFGa
p:amrani	BJ>[Dd
p:amt	Y<]B:G
p:an	-ZPT0i
p:anbei	8XRI8^
p:anche	)HNWPS
p:ancora	mQXH>4
p:andere	RX.h1E
p:anderen	;I=HTX
p:angepasst	@LNNMa
p:angestellt	BN?LWR
p:anil	LNJOCc
p:animal	DLSG:a
p:anke	5AYANb
p:anne	<H?H^P
p:anneli	c;cAR8
p:anni	.3QGL]
p:annika	:ZOGb?
p:anniversary	BIpF87
p:anno	4S]eG?
p:annual	QaSL@J
p:annuale	;CWJ3_
p:annuel	Q0c[E;
p:annuelle	MeI88G
p:annulée	<HFLKh
p:annuo	A]<IHa
p:année	-a7RNY
p:another	DYBg3Q
p:anreise	BJ<=iI
p:ans	1O_5d=
p:answer	VI6FOZ
p:ante	LYU1OH
p:anterior	HRFJ:]
p:antigüedad	JN=NJh
p:antrag	6Ba@SR
p:antwort	9H[DdB
p:anual	O;Hc/P
p:anulada	*G<H=u
p:any	"VFSUf
p:anyone	9JTE5b
p:anyth	(jPUe9
p:anzahlung	kC=L?:
p:apartment	NM_MZ=
p:apk	@AQE<c
p:app	XMHc+F
p:appareil	>AIHF]
p:appartement	8G9KNh
p:appeal	ME=F0b
p:appear	SJ9IWZ
p:appli	SD7^'b
p:applianc	SLAN<f
p:applicable	T^>MGH
p:applicant	6HJEU]
p:application	^M@CTI
p:apply	3FTHEg
p:appointment	OF9>3m
p:approach	IM@MGj
p:approv	8D5CTl
p:approvato	ZA=J2]
p:apr	XH6HAa
p:apre	<G@Lf?
p:april	D^[=6P
p:aprobó	e?IL?B
p:aprè	B;SKNY
p:apt	@JLLC^
p:aquí	R=6Ai;
p:arbeitsprei	I?P<=Y
p:are	N:QI^H
p:area	CFLKBb
p:aren't	ILaCHP
p:arequipa	BG?MDj
p:armando	KL7LBm
p:around	:G?HeI
p:arrear	g;0D5I
p:arriv	0aC?Dd
p:arrival	@@76hI
p:arrivato	]DVE?J
p:arrive	V7RV"Y
p:arrivé	?X@F^I
p:arrivée	?DY>aD
p:art	NRBaY>
p:article	IHRF;a
p:artikel	>FdIZA
p:as	LR7BOa
p:ascensor	SY9F>S
p:ash	DNMNFb
p:ask	]DWCY9
p:asked	Y=FLUK
p:asks	>NSa7M
p:assess	_AYK9?
p:assessment	j?-DXF
p:assicurazione	XCWD^7
p:assicurazioni	?c:Gd;
p:assistance	8MWAN]
p:assur	8E[IJP
p:assuré	?RbIQ?
p:así	"aTV7a
p:at	NCJGcJ
p:atelier	8G=CMc
p:atención	BFFJ@h
p:atla	=C<Kaa
p:attach	9LCJc[
p:attend	0G'9nO
p:attestation	<GPA=a
p:attiva	_6B[3O
p:attivo	MVcCG@
p:au	:NFGaX
p:auch	JaN[&R
p:auction	H]:C/a
p:aucun	YPh:V,
p:aucune	7[9RL[
p:auf	XIS?<U
p:aufenthaltserlaubni	<JbHV;
p:auftrag	bDCL>P
p:aunt	[@aX7=
p:auparavant	MMgGE9
p:auprè	@KHN^M
p:aura	]MSD^;
p:aus	OPQG0_
p:ausgeglichen	aJ?B9Z
p:ausgestellt	<BmE7=
p:aussi	R=N@VO
p:auswei	@GS>VT
p:auszahlung	'7bG=W
p:authoriz	BI7KEl
p:auto	Ua8e;@
p:autodraft	d?HKAG
p:automatic	0qESA8
p:automatically	VUAe1J
p:automatico	HU^X5=
p:automatique	NT;XZL
p:automatisch	6]+eLP
p:automatische	8f;OGF
p:automática	2Z3k1K
p:autopay	8h6JBO
p:autr	QH>JaN
p:autumn	G@PJ?_
p:aux	0<PB9j
p:außer	IL>MCj
p:av	3@cI7S
p:available	ZFUK<J
p:avant	PLT6HS
p:ave	]G8K9V
p:avec	"=_W7]
p:avere	FGDJEe
p:avez	ZW&aY@
p:avis	MG9W:h
p:aviso	NRE=NZ
p:avoid	4IGMa]
p:avoir	DFFLHi
p:avon	2<L8^e
p:avviso	h/F=)S
p:award	"7aAJe
p:away	Q;>3Ig
p:aydın	Z@INKN
p:ayuda	28=EVc
p:az	aGVH8F
p:año	"aJjAL
p:años	&-V6XY
p:aún	JIEOc>
p:b	;ITDeJ
p:baby	:KfIV;
p:back	CY>PQW
p:bad	FC_G4[
p:badge	DWq?18
p:bags	:ZN?>^
p:bail	7:qL85
p:baja	SHUGd>
p:bajo	0>4^7a
p:bakker	]G@N@H
p:bal	g>>K>B
p:balanc	QBCNCc
p:balance	J1QH.h
p:balcony	;ICM]Q
p:bald	ASeR:<
p:balie	IE_GaC
p:ballot	<J@K[N
p:banca	a==_6F
p:bancaria	_W;A7O
p:banco	jaR<"6
p:band	UJ:K:^
p:bank	JW;HSU
p:banque	]5;CQY
p:bar	LCI6UV
p:barca	aEaG8F
p:barn	MEfHJ>
p:base	P?YAa?
p:basi	:GaECU
p:basic	9[6JGf
p:basso	@J;FHj
p:basta	FJ?H?h
p:batch	GK5I=g
p:bath	HMHO>e
p:bathroom	aLMMU9
p:baumbach	aJGMLD
p:baustelle	=KZFZG
p:bay	PI6L8m
p:baño	=EFNHh
p:be	>LE;aV
p:beach	INFMFc
p:beagle	HCYJ?N
p:bean	AI4JUe
p:beat	CJ;LHk
p:beatrix	IM?Ig>
p:because	?UXDVR
p:becom	aJ>H?R
p:bedankt	^>TEPE
p:bedrag	2hO6TS
p:been	HBg7LJ
p:before	cAD8LJ
p:beforehand	:LHaUF
p:begin	^2SMME
p:beginn	?6T2JT
p:begint	CI9bPH
p:begleichen	VC[J_9
p:beglichen	?HVLC]
p:begun	<KNJ@[
p:behalten	>Jp2O0
p:behind	eBH>NC
p:bei	S=Z6LQ
p:beim	<?Z=RM
p:being	?BT9YV
p:beitrag	[^8VL<
p:beitragsnummer	<KKOIg
p:beitragsrechnung	^?7C@T
p:beiträge	NaLNN?
p:bel	<ANDO]
p:belastingen	HICMFa
p:beleg	?<GJ?i
p:bell	ILHJ3d
p:bellen	FHPK@_
p:below	X>DCEY
p:ben	^S:FAK
p:bene	AHWA7X
p:beneficiary	@N8NKm
p:benefit	C94CGv
p:bent	_O".lD
p:berechnen	l;:F^4
p:bereit	6H5@8t
p:berth	UE1X5l
p:bescheid	_a4C68
p:besoin	dD<B6W
p:best	aICJ>O
p:beste	<PG@VX
p:besteht	=?aV6Z
p:besteld	OI=I9k
p:bestellt	]A3ITH
p:bestätigen	@ICE@h
p:betaald	]=^IX:
p:betaaldatum	3EV<]L
p:betaalt	eX:='C
p:betal	DZXDcF
p:betalen	g5,1*_
p:betrag	IN:;WX
p:betreft	MD5C;n
p:betreibung	?FjJU5
p:betrieb	iB<IM=
p:betriebskosten	FNALFf
p:betriebskostenabrechnung	=IFKIh
p:beträge	>_DKFN
p:beträgt	eYA=5A
p:better	@JSF=d
p:between	:VA7Md
p:beur	=9ILIi
p:beurt	:R@He@
p:bewoner	=C<JR[
p:bezahlen	e@BKV>
p:bezahlt	AK.?a^
p:bezoek	]KYB9J
p:biblioteca	?D=KFk
p:bibliotheek	FE;I:i
p:bic	CEINKc
p:bicycle	<_ZL@E
p:bien	H5P>Pa
p:bij	GWD1iC
p:bijdrage	Qe6A=K
p:bijna	G=V9f@
p:bike	KFcBa9
p:bill	jV-I<I
p:bin	5WAK;h
p:binnen	5MV5Ad
p:bins	LJ;K:e
p:birch	J>DLFd
p:bird	9HAGcF
p:birth	6HPJaR
p:birthday	:IPIZH
p:bis	IQ?MK[
p:biscuit	G;B?][
p:bisher	]^5:QI
p:bist	DI^H_5
p:bit	LaSH4O
p:bite	q6JMK6
p:bitte	MH8DLa
p:bitten	4U?]<e
p:bl	FLMOLa
p:bleibt	JE=Y+f
p:blijft	EKWY1K
p:blijven	4L[T0Z
p:block	OD@ISY
p:blood	*?=F[^
p:blue	NDmJ6:
p:board	gO"FFL
p:boat	CJULbA
p:bodega	?H?a<_
p:body	@LKRJe
p:boete	RH6>bM
p:boiler	D=aDg5
p:bois	?[LMIR
p:boleta	[41=O]
p:bolletta	5d+@<k
p:bollettino	i=L^0<
p:bollino	@>RJ]F
p:bon	[DHB5T
p:bond	N8BMTa
p:bonifico	^5V?DA
p:bonjour	B,QNWW
p:bonne	DG7E6r
p:bono	0Bc>FF
p:bonu	2A?EXm
p:book	NH2;^V
p:boot	<MCNCm
p:booth	ZNDM>V
p:borgo	BIPJ9e
p:born	;E8ITa
p:borrow	fL@L:B
p:borrower	VJ=M]@
p:bosco	3<nL;>
p:bote	>@h?:B
p:both	^b=IK=
p:bought	P:v;*0
p:bovengenoemde	GEEIIb
p:bowl	SGVGc8
p:box	DQJdGO
p:boxe	;IUE<_
p:boy	aHDL]:
p:boîte	8W_>SJ
p:bramble	LF^@Y9
p:branch	)BPbTU
p:brandstetter	kK=C:7
p:brandt	DBRF3e
p:brauchen	.ELeRL
p:bravo	=@^KAX
p:break	h?DX.>
p:breakdown	6aCMK_
p:breakfast	?I>XUY
p:brest	LKCLGa
p:bridge	g?7KC>
p:brief	29O9YX
p:bring	9UF@lC
p:broadband	?>CR_S
p:broken	T>AL9b
p:brother	gC>H6G
p:brought	RCRE5U
p:bruno	bMFLGE
p:brut	)>eJdD
p:bruto	67dLBJ
p:brutto	b?DICG
p:buchen	Ca]M>@
p:buchung	BD?J^H
p:budget	Ya8Ka;
p:bueno	:C[J^E
p:build	@DcKEG
p:buiten	EA_K<Q
p:bulletin	TB^9MF
p:bundle	BN^Ma4
p:bureau	RDP@EZ
p:burial	iEPK>3
p:burn	9GaL4Z
p:bursary	%DUG<x
p:bus	STWa*I
p:but	w9=JK6
p:buy	;B%ARx
p:buyer	.a>J<k
p:bv	<I9MGp
p:c	6@WHNX
p:c'est	XKU?0_
p:ca	=AU@E_
p:cabin	^MAK>P
p:cabinet	E@>H@h
p:cable	HK:J@h
p:cada	M:OB<a
p:cadeau	S8ZAKO
p:caduca	>K_6>X
p:caduff	JMAMLa
p:caffè	[JWBV=
p:caisse	6]7H;X
p:caja	%_IOTU
p:cake	HIAHBe
p:caldaia	/Xa54Z
p:caldera	7KSCGZ
p:calendar	6^CZ<X
p:calendario	:Z<Ac@
p:call	VZbSE7
p:calle	.7V;(l
p:callum	4ISH^M
p:cambio	a?9FZ=
p:came	F5f?=P
p:camera	;H<C6q
p:camp	k?LB_3
p:campo	_E>F[B
p:can	RRZN6Q
p:can't	I>P9ZR
p:canada	>KaL@M
p:cancel	:aTf=B
p:cancell	@D3P)v
p:cancellation	;]a]<A
p:canone	Tma<%3
p:cantidad	O9Z96Y
p:cantine	gLJMG?
p:cap	@J@M_N
p:capital	HkRQ,:
p:cara	DL>LUY
p:caravan	XMLM?Y
p:card	L<lY8C
p:care	KC@AXZ
p:carer	?LbLa9
p:carga	6BIe7S
p:cargo	2jOt":
p:cari	@B:H_O
p:carico	gN@C7T
p:carnaval	:K_M@P
p:caro	GL?VSW
p:carol	AG3Eaf
p:carpet	?L<IUc
p:carrera	]J@LEN
p:carri	*bMSc5
p:carrowbeg	?HPKUS
p:carry	]8YTS;
p:carta	3P[FTQ
p:carte	MOs7E3
p:cas	?D[I@U
p:casa	>9JW_G
p:case	34AN*~
p:casella	>ESMEd
p:cash	X;B=;a
p:cashier	<K@I1r
p:caso	UZ,9PS
p:cassa	1>7F>x
p:castle	IMBNGe
p:caught	TM^L@D
p:cave	>K<E@l
p:cd	A><GZU
p:ce	@GXOCU
p:cedolino	;FDNFm
p:cello	8JYMaB
p:cent	QUbT/C
p:center	JN>LIi
p:central	Q_VG7E
p:centro	7?L?RX
p:certifi	_K;M@[
p:certificado	>D]GZH
p:certificat	aAO?([
p:certificate	"C[>Mb
p:certificato	=FOGVS
p:certify	GKBNEg
p:cette	#d.VXK
p:cfa	aKBI@N
p:chair	I;AL7f
p:chambre	Z<X>FK
p:chang	FQ.qKN
p:change	F6^5<Z
p:chapel	ANGOEb
p:chaque	?DMUMX
p:charg	KaNK8K
p:charge	qI2IEG
p:chat	HLV[@J
p:check	LNR8UM
p:chemin	KLGLAf
p:chequ	>KJLJ_
p:cheque	ea68T/
p:cher	W=^JHG
p:chez	2QOOQR
p:chf	cgGQ37
p:chi	GMa4_:
p:chiara	BMWK^>
p:chiedere	TEXCc6
p:chien	9>a@ZD
p:chiesto	>KG@<e
p:child	fB@:c4
p:children	8IEHZa
p:chimney	KHhLB8
p:chip	=AbJ:G
p:chiusa	9MGI9e
p:chiuso	6JCAZQ
p:chiusura	EI<K3r
p:choose	7H?4d^
p:chose	YVGL<J
p:chosen	4iBJ:W
p:christma	aAEEGP
p:church	fFLA+I
p:chèqu	rGLON.
p:chèque	N6D4Ja
p:chère	PB_UR?
p:ci	7CRbKP
p:ciao	-.d0UL
p:ciclo	HWRM]>
p:cierre	A:cH:C
p:cimitero	@LAI:k
p:cine	=I7[:a
p:cinq	JCUB<a
p:circolazione	D?JLAe
p:circular	ML;L]L
p:circulation	DK2M@t
p:cita	3=K>bJ
p:citation	aHDH@L
p:city	HI8JAg
p:ck	BLMONb
p:claim	"OJ=_w
p:claimant	OH8JRY
p:clarinette	[GBL<N
p:clas	A7a;c<
p:clase	RC;JCe
p:classe	8@2HP_
p:classic	9[ST<Q
p:clause	IOX[@N
p:clean	9X/BPf
p:cleaner	@aJLVE
p:clear	fKH:FA
p:clearance	aKOL?G
p:clerk	<NCLbM
p:client	WCG8C[
p:cliente	CXK<E[
p:clienti	A?THOR
p:clinic	2B8BfG
p:clinique	VKBK>Z
p:clos	:<GOYa
p:close	bNOA'M
p:club	T=9MM]
p:clínica	BHBNJj
p:cm	7C6HPl
p:cn	ENMONa
p:co	EKaF)Z
p:coach	K:QCg>
p:coast	DMFNJg
p:coat	GI9K6q
p:cobertura	_TZ81A
p:cobra	QG=Z=Z
p:cobranza	^9@K<P
p:cobro	a9@OR@
p:coche	ZC1M;Y
p:code	:H5U9w
p:codice	]K<H>T
p:coffee	=G8J,w
p:col	@LNEA_
p:colaboradora	;JKKGd
p:cold	]J<Oa=
p:cole	=T>LAg
p:coli	<J5=Y^
p:collection	_L3AFD
p:college	=H[D4Z
p:collège	ML@JbA
p:com	^B1GZE
p:come	eU"UOL
p:comedor	U/5A:e
p:comincia	=LU@a=
p:coming	<Y^R@P
p:commande	KG6H;d
p:comme	:7?XJl
p:commenc	9M]ISM
p:commencement	7HaCBF
p:comment	6ES=bM
p:commission	8BQHVa
p:committee	YH<JaL
p:common	3fbKF9
p:communication	IM=NIh
p:community	HMAN@e
p:como	PYFT]>
p:company	3AU?Nd
p:compensation	1@:LBv
p:complaint	7MAMCm
p:complet	+@fB9Z
p:complete	GDaG<I
p:completion	[aaJ>7
p:completo	<JANGk
p:complémentaire	)aVLJg
p:compra	+AX@PS
p:compresa	SWYFS<
p:compreso	Wa:<FL
p:compri	[G+OSV
p:compte	CDVQ<a
p:compter	;BSW[G
p:comptoir	DFDCm8
p:comune	a3DANS
p:comunicamo	4JKLFj
p:comunidad	f8H?ZC
p:con	DL<VaQ
p:concepto	S82GBe
p:concern	7M9M9q
p:concerne	BGcNG@
p:concert	GIY:EV
p:concession	bGTCF>
p:condicion	^RAC;S
p:condition	ADZH6X
p:condizioni	AA;aLX
p:condominio	]I=H3[
p:conduttore	EHYJ=S
p:conero	j?0J<?
p:confidentiality	JN?NHd
p:confirm	%8ZCId
p:confirmation	>H5JZX
p:congratulation	6I@JNo
p:conseil	KMINBa
p:consent	HJ_G?Q
p:consideración	ADaF7Q
p:consommation	DLFhF3
p:consulta	;DNDk3
p:consumo	_H3FEO
p:contact	K@QCi7
p:contant	cJ?H3J
p:continu	JW>HD[
p:continue	9N=XR[
p:continuent	=gGK3D
p:conto	-Y1;Zi
p:contract	a2PX;I
p:contraente	aHOW@B
p:contrario	LHKHk5
p:contrassegno	:WOX@a
p:contrat	<HHbEX
p:contrato	E3LWMX
p:contratto	MaGR@R
p:contre	[^RB@;
p:contributie	dIK>9L
p:contribution	SeFN,K
p:controllo	A;_=c:
p:contrôle	=@^C._
p:cook	KO>NFf
p:coopérative	^J=@<U
p:copertura	AGUL?X
p:copi	eIa=N6
p:copia	iB3E9F
p:copie	1]<ID[
p:copier	KMjML6
p:copper	DL_D?W
p:copre	?WC@>a
p:copropriété	]A5JaR
p:copy	CFMF-j
p:cordial	KMDMId
p:corn	aJ7E2Y
p:corner	LZ3I9a
p:corona	a>IKg5
p:corporation	EL@OMf
p:corre	@B9G:j
p:correo	1WQSSK
p:corresponde	JVHDe3
p:corriente	[a>C_4
p:corso	(SKKMb
p:corte	aD:G@O
p:cosa	1]V<]C
p:cost	uT,V=8
p:costo	Z>PYV>
p:costume	rFFI@0
p:cotisation	vY1AG8
p:could	a;LL4M
p:couldn't	gCNHH<
p:council	aOES;K
p:count	IG/FaO
p:counter	f@9Z??
p:country	;MCATe
p:county	GC4FaR
p:coupon	a@&W5j
p:coupée	WA?EUJ
p:cour	UObUL9
p:courrier	GEk;R8
p:course	a9<>]B
p:court	[E?N?W
p:cover	MXaP/H
p:coverage	JAmE;6
p:coûte	]]?K?;
p:cpr	8=mA7<
p:cr	%6:I2~
p:crat	6cELa?
p:credit	UELE"]
p:creditnota	IMJOIc
p:credito	*7Q@5v
p:creek	>JAM]N
p:cres	;HFOLl
p:crew	;^@NES
p:cros	;DNJP]
p:cross	SA4JOa
p:crown	^@QFNA
p:cs	>JDM?m
p:ct	=>EOFg
p:cualquier	VDBJ?R
p:cuatro	JD=BSZ
p:cucina	:EF=Wa
p:cuenta	TMXXI?
p:cumple	IXZKE?
p:cuota	n_9^"/
p:current	ANKAIb
p:currently	?FaHXE
p:curso	8FZJ>f
p:curti	ENANLc
p:custom	II@H=b
p:customer	a=3DG_
p:cut	^@;E.d
p:cycle	<TXMFW
p:código	^B88_C
p:cómo	W@Z>=P
p:cœur	HH>M>k
p:d	G2]@AW
p:d'acier	>WFJF[
p:d'eau	BF9K9o
p:d'effet	AHd?EI
p:d'habitation	a??LGL
p:d'hiver	WI9aTG
p:d'ici	;BF>Fg
p:d'identità	;>iFV?
p:d'octobre	CELKIb
p:d'un	G2E9W_
p:d'une	DGC?Ki
p:d'échéance	>F<LLi
p:d'être	=gES0B
p:da	FY9XaD
p:daar	8[A_4V
p:daarna	5MLPaO
p:dafür	CH3c;c
p:dag	B>BKgD
p:dagen	%+V6aY
p:dagteken	@LYKAR
p:dal	R;aKHF
p:dalla	U;J<C^
p:damit	ZcIZ;?
p:dan	E>7JEk
p:danach	IMY:CY
p:dance	cL?KW?
p:daniel	DaTL5O
p:dank	4KJ?aO
p:danke	O=MB0g
p:dann	V_=Y+N
p:dans	G>NNYO
p:dass	42KJU_
p:dat	F^ZQ[6
p:data	),QARv
p:date	hIEDMD
p:dated	5DBF:z
p:dati	9a;LGY
p:datum	i-<=MC
p:daughter	XIRL8Y
p:davide	9EaHCN
p:day	a@2CO_
p:days	N1YMOM
p:de	KOO@SV
p:deadline	8G=MIo
p:dear	7EFFXi
p:death	FHENKb
p:debe	o576'P
p:deberá	CE]aa0
p:debit	"~GII5
p:debt	hB<AS8
p:dec	L;=E;a
p:december	_i79(H
p:decid	FLJL>a
p:declin	eHBC;P
p:decorrenza	0:sAQ9
p:deduct	JV7J>a
p:defunto	^DIH@I
p:dei	>859qC
p:dein	0X1Y;d
p:deine	=_KA5b
p:deinen	bBDLGK
p:dejarlo	8C.m>9
p:dekk	@GaB<P
p:del	_=H4WR
p:delay	<JAL=l
p:delen	QJ>DUN
p:delight	:KFIHf
p:delinquent	EHHM@e
p:deliver	B<H:Bg
p:delivery	L=3?O_
p:della	V:NB;]
p:delle	K./;]d
p:dello	M><D>c
p:delphine	DJ[K>L
p:dem	QZN:GS
p:demand	oE?LC6
p:demande	;?FD4i
p:demandé	?CYAQQ
p:demeure	fHZ?B=
p:denise	BI9MXa
p:dent	:aIOMT
p:dental	XDQF5V
p:dentro	T@9@3g
p:deposit	i5F@EH
p:depot	NK9JUX
p:depui	X:K5JZ
p:depósito	5>9I?q
p:der	>>BGaY
p:derecho	8<=LAm
p:dermot	@KFNh=
p:dernier	aPZS(>
p:dernière	8_nF<5
p:derrama	[W/C'L
p:derung	HLGOHc
p:des	J4F<aX
p:description	-AELEt
p:descuento	iDFI?:
p:desde	TCPD,^
p:deshalb	W6;HaJ
p:deshkar	YM@MCR
p:desk	M9MY^G
p:despué	:WQCXK
p:dessu	YHC<YN
p:destino	:EbJ5R
p:detail	.DHFNj
p:dettaglio	GIBOKf
p:deuda	WB=C>V
p:deux	M2R?YQ
p:deuxième	hI3;8U
p:devant	?aON@J
p:deve	2E_=2a
p:development	ZMCH>Q
p:devez	_I8D>Y
p:devi	NB:CYT
p:devolución	,36E/{
p:devolver	@C?^7]
p:devuelto	S>A@@a
p:deze	d62;[G
p:dezember	[^2B1K
p:dhr	U?VF=L
p:diallo	DG6MCq
p:dice	^O3?=Q
p:dicembre	j36=1L
p:dich	KSP[>H
p:dicht	CL8MDl
p:diciembre	jLI11G
p:did	ZDSE=L
p:die	GSJ:^P
p:dieci	9[>QXK
p:dienst	?CTG?Z
p:dienstag	9G2Ci@
p:dies	8I;G<m
p:diese	3E4Gba
p:dieser	IKOQ@X
p:diez	Z?1B4d
p:difference	Me=IAC
p:different	5G=Ue:
p:diffida	]J=IDR
p:digital	YHIL>]
p:dinero	YE;a.^
p:dinner	7?^:4g
p:dir	T4[@PH
p:dire	8X]V;F
p:direct	3qDKDK
p:directly	6LHNBl
p:director	-D;IZp
p:diritto	QBH<g8
p:disclosure	DLBLHf
p:discount	>DaMHP
p:discretionary	WE@OMQ
p:disfrutar	JIEOc>
p:disponible	QGHE:]
p:distribution	:KNNLb
p:district	FH?GZT
p:dit	QO)NOZ
p:dite	;J8mU0
p:dividend	"<=J]x
p:division	CMJONb
p:dix	=XSFVK
p:dlamini	HKBNCh
p:do	HL<OXX
p:dob	<B_G3R
p:doc	TF@KCT
p:doce	BGX?Aa
p:dock	?K9DaT
p:doctor	QF4CVW
p:document	H>^CRH
p:documento	O>Y=[A
p:doe	>PIHOX
p:doen	(b%[H[
p:does	T[P3IR
p:doesn't	iC=Da.
p:doet	]EaAW:
p:dog	[SX:1J
p:doing	1K6Waa
p:doit	AF3EU[
p:dollar	E>aE2Q
p:dom	EJ>K<n
p:domain	V4[41K
p:domicile	>G3CfT
p:domiciliación	SbM=7F
p:domiciliër	_U9[?=
p:dominio	7>P^@G
p:don	Z4?8T]
p:don't	a[M[2J
p:donc	DPX5NW
p:donderdag	>E@C;m
p:done	SLS3PI
p:door	LR5TVP
p:dopo	<;DB]_
p:dos	>CQ2P]
p:dose	,:/FOt
p:dossier	R,7<Y]
p:dott	1?cB;U
p:double	MEV=aC
p:douze	6=aP5U
p:dove	<_QKBK
p:dovuto	f?BH<S
p:down	V7BQ&^
p:dozen	AL9LIk
p:dr	43N<[a
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	C@7G0n
p:drei	W/UCa?
p:drie	]C]B6K
p:drive	7GCEgI
p:driver	I@aGLQ
p:droit	BAe]1@
p:drop	YA4F:a
p:dropp	AE9LZd
p:ds	JLFN@e
p:du	<S[@]G
p:dublin	ENGM7k
p:dues	V?;EVL
p:duración	-JqL48
p:durata	/;XH5X
p:durch	5C=YdR
p:during	XYRJ9L
p:durée	6;lMS9
p:dus	PWT17a
p:duty	eA?G3E
p:dwayne	BJhMF:
p:dès	7ACCkD
p:débit	MG>JUU
p:débiteur	2DCNIo
p:début	2DaIMH
p:décembre	a.4@QP
p:décompte	=B7FY^
p:déjà	J=K?Ca
p:délai	@G0ASe
p:délivrée	;LvJH,
p:démarche	@VBF8c
p:déménagez	>K9^;Y
p:départ	;KZ?a?
p:dépôt	OA@D4f
p:día	;Y7D*t
p:días	b4Z9ID
p:dû	m>0?4L
p:e	KUW>SH
p:each	a?VY<G
p:early	VBUF/S
p:earn	6>_EYF
p:earning	<IDNGi
p:east	8I:LNr
p:easter	5G;GOo
p:easy	LI0IZP
p:eat	9MaL;Z
p:eb	FMPM>X
p:edie	GOHOHc
p:edificio	E@HG]N
p:een	1GMTXV
p:eens	4I95hO
p:eerder	EISJ6d
p:eerste	S)K/"h
p:efecto	IZ~G0"
p:effect	8CJH=n
p:effective	?5m9.G
p:effetto	GFgLM:
p:eggs	EICK;d
p:egregio	;JNHaQ
p:eigen	Ma.GDP
p:eigenaar	2JpKH4
p:eigenanteil	n?[GD/
p:eight	[GXJ:I
p:einddatum	;:6a>b
p:einde	=]5D_D
p:eindigt	@>]P7Q
p:eine	?@W0Dd
p:einem	B?PL?d
p:einen	)Yh0Y<
p:einer	8F';eQ
p:einfach	aO=S:L
p:eingang	M<UA<V
p:eingegangen	]C?B7Z
p:einladung	HLYIb>
p:einmal	WSXY7B
p:einschließlich	;Z<>]N
p:einstellgebühr	][CEB9
p:eintritt	CN?MFd
p:einwendungen	FFDJDc
p:einzuzahlen	@IZGZD
p:ejercicio	K=hI;>
p:election	IE>Ig<
p:electric	,GVIFm
p:electrical	@KjJD<
p:electricity	c>>K>F
p:electrónica	:F;FMb
p:elektro	iB[J@6
p:eleven	8GdETI
p:eligible	6LLMGl
p:elke	CHh;=I
p:ella	AKYM^@
p:elle	8<dJNC
p:elm	WK;N=^
p:else	HER>ZR
p:eltern	[BM6FT
p:elternabend	>E=Gd@
p:email	.CDG]b
p:emergency	UJ:M>e
p:emessa	5FUL@^
p:emil	_<^@8B
p:emisión	eFCJ<B
p:emitida	Z>8EA]
p:employ	WJ7MPX
p:employee	3G#J?~
p:employer	.<R?cY
p:employment	+D:CZr
p:empresa	?EAKWU
p:empty	YJ8C?c
p:en	>MEKaV
p:encargo	^C@J>Q
p:enclos	]8'CQ_
p:encore	i7S>Y6
p:end	ONaJ?E
p:ende	1H7Z_T
p:ended	:JPFSa
p:endet	7CTQPL
p:ending	1pT?UB
p:ends	R/QSPK
p:energia	jA3F]3
p:energie	GHDMHa
p:energy	6RbC4W
p:enero	XgV,(?
p:enfant	EAOI;f
p:engineer	La3IVF
p:enjoy	=^<GJ^
p:enough	:I0lV;
p:enroll	c>FK?J
p:ensuite	AH5a?Q
p:enter	WDZ?EI
p:entonc	HC>DT]
p:entrada	[FbNT0
p:entre	?8@9Hn
p:entretien	Sa7Fa9
p:entri	XK;aQ5
p:entrichten	_G;@[D
p:entré	JEbEW;
p:entrée	8KcE7K
p:equipment	5aa8bA
p:equipo	BEDL@i
p:er	W7ALZR
p:era	S<?<*p
p:ergibt	U:@FDa
p:erhalten	E4KM?a
p:erheben	8E8ERh
p:erinnerung	G4(X.u
p:erneuert	?MWY5N
p:erreur	TMQ=/T
p:erst	aD>I8P
p:erstattung	7IDJGi
p:erste	^OSB/R
p:ersten	aV[B/J
p:erteilen	EGLKKa
p:erteilt	hOaF:3
p:es	7DMB?k
p:esa	?hCKG<
p:escrito	@CU@g8
p:esito	P@d?8E
p:eso	>CUIDa
p:espera	aC4?l.
p:esposito	TJCM<_
p:essensgeld	cODKL?
p:essere	DL8I3n
p:esta	-[]?IJ
p:estado	>OeBDS
p:estimada	;AZA]M
p:estimado	(:aC2k
p:estimat	nA4Ia3
p:estimate	UE3K:d
p:estratto	@HKKCd
p:está	RWVR%O
p:están	4A:?Xg
p:et	J;eN:J
p:etwa	VD91XL
p:eu	aB8B:Z
p:euch	IHTW@T
p:euer	dI_H?6
p:eur	qb"DD;
p:euro	{[/MA7
p:europa	DIfEED
p:even	S=U3OQ
p:event	6LELCd
p:ever	FKDW>a
p:every	0;6Ya_
p:everybody	5J@M^U
p:everyone	0HX_<W
p:everyth	LD@HN^
p:examen	cEWL^/
p:examination	oF4J1?
p:example	,FZR%V
p:exces	J=YJ;V
p:exchange	YL;KRH
p:exemption	>LaMWD
p:exigible	a:8DSK
p:exp	?IZL<N
p:expect	5H>Aw+
p:expedición	3>lG87
p:expediente	>a@LDD
p:expens	,f<JDV
p:expensa	e;>KFD
p:expir	Z4i=<=
p:expire	-Y^XY7
p:expiry	O4kB-9
p:extend	">kU&O
p:extension	dC9DU@
p:extra	]N:<1W
p:extract	GMeMJC
p:eyes	7[;HRX
p:f	RI[;:Q
p:fa	7SORRM
p:face	;JmMK4
p:factur	WJ8NER
p:factura	VP1>)d
p:facture	mO7D7F
p:facturé	VF=HGX
p:factuur	TAZ@>P
p:factuurdatum	d=RD:@
p:fahrzeug	>DYI<P
p:fail	OKVId8
p:fair	?M<_JU
p:fais	PBK@aE
p:fait	7<PLTT
p:faktura	P75A3]
p:falegnameria	cHU?DC
p:fall	_5A?IS
p:fallen	EPUL=Z
p:falta	eH5<RG
p:faltan	aGBAUA
p:fam	0CgA7D
p:famiglia	9WD>1j
p:famili	aG-HTO
p:familia	KWTJ?Q
p:familiar	ZFaKI?
p:familie	a8QR"Q
p:famille	6GMPB]
p:family	V0Y9^?
p:far	aJHE8Q
p:fare	D9RLSV
p:farm	MC_J3I
p:farmacia	CJAL@g
p:faro	BGBNEj
p:fase	>J8L@m
p:fast	NTU@ER
p:fattura	_(57Aa
p:fatture	7G8KCr
p:faveur	BK;>:d
p:favor	N46A2m
p:favore	_98>2O
p:fd	?NZNLL
p:feb	X[;H=G
p:febbraio	R:2[GU
p:febrero	[YPO==
p:februar	YWFO9L
p:februari	US1c.J
p:february	;8?_>j
p:fecha	_FRB=G
p:federal	bGCMJD
p:fee	cZOFE=
p:feeling	:JC]b<
p:fees	c_6>)F
p:feet	AK@Lf>
p:fehlen	M?<A]S
p:fehlt	mF<C;=
p:fell	XH:KLS
p:fellside	CDNN?f
p:femi	@JGN6m
p:fence	S@XG:L
p:fenland	C>FM>l
p:fenna	J9cAQG
p:ferien	EMDJ<h
p:ferme	IS>NYL
p:fermeture	BF9E:k
p:fermo	>W=CNU
p:fermé	LN@OcC
p:ferrand	@HAC=g
p:ferrante	JNAN?m
p:ferrari	>JEMEh
p:ferreira	GJLI=_
p:ferri	m<AI?7
p:ferry	UJ_JB>
p:fest	L=YH>U
p:feste	?JJG:h
p:festgesetzt	s<;K;;
p:fetch	Xa>LY;
p:few	19BERi
p:fiat	FFBN?m
p:fibra	KY?[9R
p:fiche	BJEMDc
p:field	RF6?[L
p:fiesta	BK@GDg
p:fila	24X7&l
p:file	QWBT:T
p:filed	;KCD^a
p:filing	XL9MKc
p:fill	Mf0V,V
p:film	Kc[F:>
p:fin	J4XNVF
p:final	5YC@Nd
p:finale	AKSL:Y
p:finance	e>BL>@
p:finanzamt	0D5<iT
p:finca	4R8J^a
p:finch	5^HK<a
p:find	[HI@>V
p:findet	4C,?Mk
p:fine	a?3M]F
p:finger	P]YZE8
p:finish	I]R?IM
p:fino	3WQM=]
p:finocchi	DY7L>W
p:fire	'9^BWK
p:firma	5W]ZAQ
p:first	]P8>EX
p:fiscale	SA=KDa
p:fish	AHaH9X
p:fisioterapia	4@7@Rd
p:fitnes	=KfD>J
p:fitt	1BO<=l
p:five	^=aA%B
p:fix	1Df9BG
p:fixe	DIOZ<a
p:fixed	U9rLI*
p:flat	_HY3R>
p:fleur	EKAELc
p:flexible	7J3GfH
p:flight	ME4EGf
p:flood	@ALG6l
p:floor	;AGJIi
p:flower	NMFGaB
p:flown	aGcK=9
p:flue	YJ;NGW
p:foglio	CIJFCc
p:fois	j/0AaG
p:follow	]1FNEX
p:foncière	cHLNI?
p:fond	cJ5@]B
p:fondo	Ia:F[C
p:food	8CZF_D
p:for	XN<PNQ
p:forfait	GT]c0<
p:form	DT:Oq8
p:forma	AkID=A
p:formula	?A6TGg
p:formulario	<IU>VU
p:formule	.cX3/Y
p:fort	]E7]>M
p:fortnight	aHaIW1
p:forward	K^EJ^<
p:found	BEaJ7P
p:four	W<ZBFK
p:fr	SN6RdE
p:frai	e1RP2H
p:frau	=MU=M[
p:free	?K0ACu
p:freeze	P:?E;e
p:freezer	BJDM=f
p:frei	IY@MH]
p:freitag	8J?IXZ
p:fri	?@-@bK
p:friday	GO>AP_
p:fridge	1FPG_I
p:friend	S:SC'X
p:from	>MVHNW
p:frozen	]NJJ=K
p:ft	aATHO:
p:fue	VIaVD>
p:fuel	OZ<LCX
p:full	M6eOO?
p:fully	2JD?Zo
p:fumi	<>aDg7
p:fund	bSNE<D
p:funeral	cLLI@?
p:fuori	<HNI9c
p:furniture	BHDMHg
p:further	2DLSYZ
p:fx	EJ9NAn
p:fz	?HYKHR
p:fähre	?L?J=i
p:fällig	M;7>UU
p:fälligkeit	N;9b9N
p:fälligkeiten	diBL@'
p:fällt	IKAMGd
p:février	V]@Ia3
p:fête	B?U?VL
p:fünf	=D]D8X
p:fürs	2DYAUa
p:g	JUQ@(V
p:g'day	>JBKYZ
p:gaan	Y56aNN
p:gaat	TZOZG?
p:galette	7;<ELg
p:ganz	=EUF[E
p:ganze	>CSX:X
p:gar	>I5^<a
p:garage	aNEK4O
p:garanti	>X]HX>
p:garantie	>;q40J
p:garantía	?>YDCR
p:garanzia	7E*BRe
p:garde	EHSF>]
p:garden	ATD>aW
p:gare	Q]9M5L
p:gasto	^?FD>Q
p:gate	EP^=ZA
p:gb	AQU3@[
p:ge	?FbE*_
p:geachte	T3N?GX
p:geb	<AQJ9a
p:geben	=WQ[3P
p:gebi	KN_N<F
p:geboren	9FRJ7d
p:gebühr	V3[R5U
p:gedaan	EL6I8o
p:gedacht	AI?H>j
p:geehrte	DROD7]
p:geel	IJ>H5l
p:geen	C6D_NV
p:gegen	;H;AZa
p:geht	6a'aj7
p:gekauft	?DgIA:
p:gekocht	JGbKCA
p:gekregen	QbM>a:
p:gekündigt	5AcM/H
p:geld	29BXSZ
p:geldt	]?PJ>S
p:geleverd	7>XIZY
p:gelijke	RaAE;C
p:gemachtigd	:iHNI9
p:gemeente	?ATC+k
p:gemeentelijke	FJGNId
p:gemeinde	5E8JbI
p:gender	GJJN?g
p:general	:ACFaJ
p:genitori	C:-GaM
p:gennaio	W_SEK;
p:gentile	:GZ8Ha
p:genügt	GFZD7X
p:geprüft	E8UE]>
p:geraghty	ILFNLd
p:gerlinde	7cJK:D
p:gerät	CLEJ?d
p:gesamt	QL:>*a
p:geschlossen	@B?X_G
p:geschrieben	JHaC@E
p:gesine	aVKW,I
p:gesloten	@IXD9^
p:gesperrt	=<?J3o
p:gestorneerd	=<=KDn
p:get	.4KO"v
p:gets	bD1DSH
p:gett	5D_GJQ
p:geven	;EUXc5
p:geweest	CKYa?E
p:gewesen	:FaICX
p:gewohnt	:GF<Eb
p:gewoon	@Z2_UE
p:gezahlt	J9AEMa
p:gezin	1@I?Xa
p:gh	@HYMBY
p:gialla	@J>a6V
p:gibt	,AZ28m
p:gift	+9gU2K
p:gilt	-WNP^K
p:gimnasio	?UNHCS
p:ging	>J??;l
p:giorni	41W1RX
p:giorno	]:XW1F
p:giovedì	B@]@OS
p:giro	bEDLa9
p:giulia	??EJ]I
p:give	W>KOBR
p:given	W7V9W>
p:giving	#a:ARd
p:già	^M49d<
p:glas	?HaM<H
p:glass	FM:GHc
p:gli	;;K5Eh
p:gm	KLIOIb
p:gmbh	;D2H:z
p:go	]L4TLO
p:godelieve	aF4D_?
p:goed	3La?9^
p:goedgekeurd	EKhJ>=
p:goes	N[<MXF
p:goff	NIFM<_
p:going	);aZ*V
p:gold	=a+Z<a
p:gone	MV.W(d
p:good	DEd;HM
p:goodbye	;L9MBl
p:got	7ADOY^
p:gouden	GLFNAc
p:gov	=JCI:i
p:govern	>LGNJi
p:grab	>Jj?:?
p:grace	RKY[;:
p:gracia	V0b2OI
p:grado	FL?NGh
p:grand	AG7Y9e
p:grant	:?NE1k
p:grati	?X0DRb
p:gratuit	6>QjV7
p:gratuita	-C2bXM
p:grazie	d7<@aA
p:green	<<jB;D
p:groene	>E<J7m
p:groep	NI?LRV
p:gros	9BbK;W
p:ground	WF9HQO
p:group	Z@9LWK
p:grove	SH<N7c
p:grundschule	EK9I[R
p:grundsteuer	X[GKJ3
p:grupo	8B9I2v
p:grüezi	IMdLJ?
p:gsm	@KGMLf
p:gst	]T?G4W
p:guarante	;GcLW<
p:guarantee	@J^IYB
p:guest	4E6Ji@
p:gunsten	V0.B<X
p:guten	5QJG:c
p:guthaben	"O^<[g
p:gutschein	,DZ5^@
p:gutter	@=:IX_
p:gv	LMmML/
p:gwen	,@PITa
p:générale	>K<CaP
p:gérard	LMbNL@
p:gîte	bHIMm/
p:gültig	G:iZ27
p:h	CBL4Ob
p:ha	FO73Lg
p:haar	3@SZNP
p:hab	YI^A:A
p:haben	YKCD"a
p:habitant	LNSN?Z
p:habitation	<EQTBT
p:hace	:O7L5h
p:hacer	3D2XYW
p:had	kIaT</
p:haga	5BQLHa
p:haggi	<KDGKg
p:hai	<YGc/F
p:hal	FK=M=l
p:halbjahr	:HaOc8
p:halbzeit	FLFKaC
p:hale	_J>M<O
p:half	v93B9M
p:hall	J?QMeB
p:hallo	S4d7?M
p:halv	nWAK>)
p:hand	UA;RB^
p:handl	R;BMEa
p:hang	aGc>:@
p:hannah	KL:NGh
p:happen	eX35VJ
p:happy	ZHad2;
p:harbour	e=RVEF
p:hard	K?7[MV
p:harold	6@ZLIg
p:hart	?NVMIV
p:has	QCR7E[
p:hasn't	^HbB26
p:hast	=^VDa6
p:hasta	P6X-PQ
p:hat	1ZP.Qa
p:hatchback	@KaL=P
p:haus	S=8Cj9
p:hausrat	ZY7EHD
p:hausratversicherung	JNaL<Q
p:hausverwaltung	9X<I:g
p:have	7SSAdM
p:haven	aITIa0
p:haven't	==k8_5
p:having	8HSK8c
p:hay	bET9X7
p:hb	9AOFBa
p:he	NI3<bK
p:he's	PMYF[?
p:head	iQPFQ.
p:health	1@^E_H
p:hear	4?;dR[
p:heard	aGbDO2
p:heat	B?dWBG
p:heb	d@aGb&
p:hebt	Q5PBVP
p:hecke	aIEHKD
p:hedge	MIWM?T
p:heeft	<h87WP
p:heer	*:LB.s
p:heizung	TG>KDa
p:heizöl	U<DMIS
p:hello	8No?e3
p:help	->Y?Jh
p:hem	LFV?PT
p:hemo	3OFM0f
p:her	bEML<J
p:here	D=FJQ_
p:here's	<VR@bE
p:hereby	QMEMcD
p:herinner	VE;L@a
p:herr	DCc=QJ
p:herrn	7GUH-g
p:het	OV9[GS
p:heuer	=HaBGM
p:heur	H9ED8g
p:heute	Za8A<H
p:hey	X@S<NI
p:hh	MNbOO?
p:hi	A;VBeM
p:hier	6@Xa0G
p:hierbij	[AaB=?
p:hiermit	MD[A=M
p:high	P]:IZC
p:hij	3YaYV3
p:hill	BKFJDf
p:him	YI6D1a
p:hire	r7NHN8
p:his	_D0<1^
p:hiver	EJKJ8b
p:hiya	EFbI8P
p:hm	<IWMAU
p:ho	_NR=/T
p:hoa	iJGLU5
p:hobb	KNFOMa
p:hoeft	-^ZQ%T
p:hoekstra	;BaE<S
p:hof	>H:KBk
p:hogar	T0:BAr
p:hoi	W4a9%S
p:hoja	AH<K=p
p:hola	@4[7NX
p:hold	b4B7IS
p:holder	8C]A3P
p:holiday	M;E@[S
p:home	N==/cW
p:honda	HM7NMk
p:hope	8;fE8O
p:hora	5G_CUI
p:horario	GJQM?]
p:host	8a^IE?
p:hot	NF6F2a
p:hotel	(8,Bv7
p:houden	1a^9FM
p:hour	4UOAQc
p:hous	P[,HEW
p:house	]LF?TF
p:household	M;3HWb
p:how	<Z^DRF
p:hoy	WaCIEA
p:hr	2H5J;y
p:hrs	DXQJ>U
p:hst	7[NNJV
p:ht	8YCL]G
p:hugo	6=:ZV]
p:huis	@KQH[M
p:huisartsenpraktijk	GJFNFe
p:husband's	=KIOJh
p:hut	[=5;a@
p:huur	@G;:Fo
p:huurcontract	=EDJ;k
p:huurder	=DEBcQ
p:huurt	:@mDS6
p:huésp	AJGNEh
p:hx	ALaLi4
p:hábil	E>=DVa
p:höhe	RU2>_I
p:i'd	dG7XF>
p:i'll	_ELa/C
p:i've	^FaHa*
p:iban	b66HZD
p:ibarlucea	U<IFAX
p:ice	VK?I6[
p:ich	ZM_MU5
p:ici	CD:G>k
p:id	-8a<YL
p:idea	=L<lR1
p:ideal	<FEEFj
p:identity	_LYLF;
p:if	a6+jFK
p:ignore	;TFN?_
p:igual	OW4S2Y
p:ihn	Za5@(a
p:ihnen	W3iP.@
p:ihr	5XJX]G
p:ihrem	2Yc?OM
p:ihren	=Fc6WN
p:ihrer	@KDX?a
p:iii	=HZKAa
p:ik	a<49g2
p:immer	QT6>[J
p:imola	MMcMK>
p:impaga	gIZ997
p:impayé	jAaJG4
p:impayée	YI9<BW
p:important	7D?NHo
p:importe	?_N@ZR
p:importo	a<B9BO
p:impuesto	EUCE9_
p:impôt	T8VKBU
p:inc	?L4J@t
p:incasso	_^DOC9
p:incl	Xa5A=M
p:inclu	VF=DBb
p:includ	XZ[BR9
p:incluido	:XVXBJ
p:income	5A4CDn
p:index	2=aFPJ
p:indicando	4A]DUK
p:inform	fLXOA8
p:información	CJ@a=^
p:information	4?^A.T
p:ingang	IHcIGA
p:ingangsdatum	C?qE>1
p:ingreso	BADJEe
p:ingrid	GK[K]>
p:inh	>A>J^T
p:inicio	T4d:6=
p:initial	XGfKG<
p:inizio	1GUHWK
p:inkl	[e+N'F
p:ins	:V][L@
p:inscripción	RBaB[2
p:inscription	=JKMZV
p:insieme	8IZ<bC
p:inspect	=?WFKQ
p:inspection	<YPHKQ
p:install	0=eG;L
p:installment	e=WH;C
p:instalment	p[JK3+
p:instead	1B_JSM
p:institution	0@j@?P
p:instruct	FJ;IIi
p:instruction	CRBH2f
p:instrument	<KAMaJ
p:insur	4A]G@S
p:insurance	I8f?>I
p:insurer	_D?D[O
p:int	P85G?^
p:interac	^FIMa8
p:interes	VKaH@>
p:interessi	<DIK9r
p:interest	K7GB?c
p:internet	99SJ=k
p:interruption	^NIL@K
p:into	V;DeR:
p:intérêt	5f8J[>
p:inv	S<=J3a
p:investment	;E7LHm
p:invierno	;H8F5m
p:invit	<M_LWE
p:invitiamo	]CoE50
p:invoice	j;<F4N
p:inès	V]OHC;
p:io	aIHA5a
p:ip	BHGNLb
p:iqbal	IL;OJl
p:iron	a@CM?P
p:is	ZIO>HT
p:iscritto	:Aa:JJ
p:island	8H@LGm
p:isn't	NBGBg@
p:issu	_8QEME
p:issue	aHac)6
p:ist	aKTBP>
p:it	aCJRR@
p:it'll	8KZDMO
p:it's	UUd4o"
p:item	S.OAUL
p:itemiz	6LINAl
p:its	JOA=PZ
p:itself	T<1_CP
p:iva	=X1PSa
p:j	(7[D.d
p:j'ai	KHC;7f
p:ja	-aCO^<
p:jaar	-GITGa
p:jaarafreken	IL=KFk
p:jacaranda	AE=CP]
p:jahr	ISW_3J
p:jahre	E4PFRX
p:jahren	=QfC;F
p:jahresabrechnung	FL>JaS
p:jahresbeitrag	aK?S8I
p:jan	g@5HAG
p:januar	UX6A7X
p:januari	PUP?(a
p:january	Jk'A"O
p:janvier	Zc=8+H
p:je	QZI?GR
p:jeden	>LAaYL
p:jens	S3ZCTL
p:jess	EBMPOd
p:jetzt	IG8Ej<
p:jeweil	RaLJL@
p:jo	U]XGY5
p:job	2;7H5|
p:john	=L?MEo
p:join	)B=>Ti
p:joint	V?i3V1
p:jona	WB<ECa
p:jonte	^KDL]<
p:joseph	AKCOHd
p:jour	1GYHR[
p:journey	RE:ME]
p:jouw	A99;>q
p:julie	MF8MMk
p:julián	?I<MFk
p:jullie	,HV9aL
p:june	G>=F9o
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	_5P8VA
p:juror	BM?NVV
p:jury	<J2E]a
p:jusqu'au	IWPW5R
p:jusqu'à	7C7AXe
p:just	:YZUKK
p:jährlich	=_]QD;
p:k	VNS;HO
p:ka	@J5MDq
p:kaart	3NH5]Q
p:kaartje	?F1[1_
p:kan	c+F'TR
p:kann	bIPC<D
p:kantoor	BF6GSd
p:karim	FJ>I>j
p:karte	4Gj9S=
p:kassel	:?<Fa[
p:kassenwart	PD>GNa
p:kaufdatum	=CmC<5
p:kaution	_<=Kc;
p:kd	:>PF>^
p:keep	G[]TO<
p:keer	qSaA?)
p:kein	nLU8O,
p:keine	=9Ma%a
p:keinen	gXaA3:
p:kennel	8LMGCb
p:kenneth	JNHODa
p:kennzeichen	ZYCE6M
p:kenteken	W8^=+F
p:kept	WN_WD>
p:kerbrat	GTaH=P
p:kettle	:^FN@V
p:kevin	EHcIBF
p:keys	K]ZF4R
p:kg	=7Y@QW
p:kia	F@@FW[
p:kids	FH1GWc
p:kiezen	g1Ae:9
p:kilo	NMcOLA
p:kind	5?NYJ_
p:kinderen	KDAK@h
p:kindervreugd	<MMONf
p:kindly	BaLECQ
p:kit	7FQHeF
p:kitchen	=B^=*U
p:kl	5EZG:U
p:klaar	[32XEU
p:klant	XV3A]G
p:klantnummer	aI>K@V
p:klasse	KLDL5h
p:kleine	>GaIXG
p:klp	HMaMMB
p:km	LNQ;h7
p:knee	@NAOJe
p:knock	LLH@Y_
p:know	8JOQL[
p:kom	UEFF4g
p:komen	3:Z7?^
p:kommt	&QYDJ]
p:komt	DZV9CR
p:konto	EK[0MS
p:kontoauszug	BMCNIg
p:kopie	W9EKJR
p:kort	:?iCZ/
p:kost	KW<a6N
p:kosten	?7Y>QY
p:kostet	Ya(iW)
p:koud	DJ>I7k
p:kowalchuk	PBaJCD
p:kowalczyk	CK^L=J
p:kr	|0T>(#
p:kraftfahrtversicherung	aCCKFE
p:krankenkasse	El4?6@
p:krankheit	EIVI=W
p:krant	HZb@?8
p:krijg	QB0GX[
p:krijgt	"*=5R~
p:kropp	OJ^L>F
p:ks	?]XMEC
p:ksh	s;0@"I
p:kt	INGODd
p:kundennr	?BIONc
p:kundennummer	FB>IAg
p:kunstpa	DS=DFa
p:kunt	o=10GM
p:kurs	FHELkC
p:kurz	4DfP7I
p:kw	6FVK;a
p:kwam	aEFF=Q
p:kwartaal	3rGBX-
p:kwijtscheld	8GFNDn
p:kx	SHdCY6
p:können	LBaH?T
p:kündigen	aEVF6K
p:kündigung	)ND?Rb
p:l	<-VJ:j
p:l'abbonamento	HAE?3h
p:l'abonnement	LTO]I=
p:l'addebito	VS@DSI
p:l'année	W:=NOU
p:l'avance	?GVDTP
p:l'hiver	LN@NHc
p:l'importo	8HYF>_
p:l'ordre	]HA=OI
p:l'échéance	;If>KB
p:laat	<<-aRY
p:laatste	/7TS^K
p:labor	8FBKEl
p:laboratoire	><GMDh
p:laboratorio	QJ^K@E
p:labour	4IbKFU
p:lac	KI_La<
p:ladi	bIDFN=
p:laid	fIZL;7
p:lamb	BMEKJa
p:lambrecht	@D>MBo
p:lamp	=A4KXb
p:landkrei	WI8LGS
p:landlord	FDaTHH
p:lane	GD4CSh
p:lang	)U^>%X
p:lantern	9H=I6s
p:laptop	ICHJ?_
p:larch	=GPLDZ
p:las	@TD(^S
p:lassen	:I9Y8k
p:last	KHU=OQ
p:lastschrift	5gER0K
p:late	WF/;ST
p:later	AO5XGc
p:latest	3@4EIw
p:laufzeit	,UeX13
p:laut	a<:Kh5
p:lave	IJ?MId
p:lavori	8G>EHj
p:lavoro	2F>EaS
p:law	>EDYaN
p:lawn	JE;F6g
p:ld	<K>OGj
p:learn	FK>J>j
p:lease	&3[TMV
p:least	>G:a[P
p:leave	6MGU_O
p:leclerc	THeJH>
p:lectura	^E8L=O
p:lee	DOLNKa
p:leed	:I5KcQ
p:leest	DAnF?0
p:left	9T~5?2
p:legal	9D]EXQ
p:legale	JJ<WH_
p:lei	[<?L6^
p:leider	Z=7DdA
p:leistung	EJaHFE
p:lemoine	NNCOLa
p:lemon	9MBa=U
p:lena	<EdJ=A
p:lens	:@[Jl3
p:leo	PL?Df=
p:les	TL0@YW
p:lesen	CIdP4Q
p:less	JL/A-p
p:lessee	9NSON]
p:lesson	bY'JCE
p:let	fJWdJ*
p:lets	?Ma[C?
p:lett	7JTL;[
p:letter	aW0QTJ
p:lettera	JIZ?WG
p:letting	<J6LCq
p:lettre	9AL;/l
p:lettura	DI7BfC
p:letture	AK8L8r
p:letzte	B:b8*U
p:letzten	5EP;Oa
p:leur	:FUJ[L
p:level	]AYG<D
p:levy	g71@0F
p:lezioni	h=BHQA
p:lf	ELDNMd
p:li	3F7@Ua
p:liability	YNbKI:
p:liable	nL@KB4
p:libero	=?^?ZJ
p:library	L?J;^L
p:libre	BK7S_O
p:libro	:a-AYP
p:licence	H4KSB]
p:licens	@K]JWC
p:license	M?cJDB
p:lid	8MLa<R
p:lidmaatschap	LJ@[Ba
p:liebe	OLB2NW
p:lieber	b7c=N;
p:lieferschein	HMKNJa
p:lieferung	_JAH9X
p:liegt	42i72P
p:lien	GHZL^?
p:lieu	:bV>XD
p:liever	'QJwA-
p:life	@7a?IP
p:light	1GWG:a
p:ligne	^?;;AW
p:ligt	8ISB^L
p:like	CaYNR@
p:limit	_@bD3J
p:limpieza	Q]?E@?
p:lindenstraße	INHM;f
p:lindqvist	9=JI3n
p:line	C5*7Zg
p:linea	HQEF8]
p:linge	FI=LGh
p:linie	Y?6A;a
p:link	K?J[YE
p:lis	DK>Ni8
p:lisa	aGIMSB
p:lisbon	IN>N@e
p:list	.<RRaO
p:lista	>GQAaL
p:listo	RZ9^5E
p:litr	bEBJ:P
p:little	S8S>=[
p:littoral	GKDGAd
p:live	LIQ>^L
p:living	FKUM=a
p:livré	>G[L8i
p:llega	TVSZX3
p:lleno	JIEOc>
p:lleva	>[aNF@
p:lm	:IBNIp
p:ln	=K?M>i
p:loan	Q0W?e@
p:local	0?/?.}
p:locale	HFDGEe
p:locataire	<;e[:;
p:location	U3QRDQ
p:lock	KVZ@UC
p:loculo	FDRF>^
p:lodge	8aWM>G
p:loft	IL>KKc
p:logement	ND<[<]
p:lohn	A>dGGD
p:loket	^HKK=F
p:london	aM]M<=
p:long	:U]A_>
p:look	L8g;BI
p:loonstrook	WE=JBX
p:loopt	.Gaf,@
p:looptijd	<;de0:
p:los	EK,@nP
p:lost	QBWG7P
p:lot	e66F.R
p:lots	dH?M^8
p:love	G=bOQB
p:lovelace	;JnKJ8
p:lovely	2H_AVL
p:low	M=WG<R
p:lowe	AKHNKa
p:lower	XH3GJT
p:lowie	?D>L@m
p:loyer	F[-T-[
p:lr	JNBNEf
p:ltd	'e6D9g
p:luc	9ETHaJ
p:luca	B@cJ@J
p:luce	LLcMK@
p:lucia	:L=F=h
p:lucky	>LAM@i
p:luego	=?>JNf
p:lugo	MMcMK>
p:lui	@ATS=[
p:luis	BLOD=e
p:lun	GJ8L=d
p:lunch	AD4CaL
p:lund	A<JF7e
p:lundi	7FWAg;
p:lune	6AOBVa
p:luz	?D^JAN
p:là	dONOR7
p:länger	ID;KAk
p:límite	DA[K<R
p:línea	)aP9aH
p:líquido	76CKHp
p:m	0aHOST
p:ma	K?K<%r
p:maand	PRUA+R
p:maandag	LF>MYR
p:maar	c>U8TF
p:maat	:J@BRh
p:machen	>FNDM_
p:machine	FEb?UH
p:macht	a@3:EQ
p:machtig	af>G3;
p:madame	@?N<Nb
p:made	X^B@WB
p:maes	]DaJ=@
p:maestro	=G@M=m
p:mag	N<TY/U
p:mahnung	TPFB5U
p:mail	/9XRVS
p:mailtje	A9:DT_
p:main	UAW>RG
p:maintenance	rB:T6:
p:maintenant	?FCKaK
p:mairie	CNJNJa
p:mais	ZINA<V
p:make	F>W4>b
p:maken	C6X=Q[
p:making	TL;KVQ
p:mal	VDTI6U
p:male	@H8Y;o
p:malgré	JHILEa
p:man	WHTF,d
p:management	;J8L;s
p:manager	;N5L@p
p:manca	HC19l?
p:mancano	oJ:;:5
p:mandat	i5TWa,
p:mando	g9YE2@
p:mano	T:><_P
p:manque	a4+7aE
p:mantenimiento	0QKABb
p:manutenzione	<U_G9J
p:many	0A5@iT
p:maple	AMaGEF
p:mar	UK<LBZ
p:march	h]?Z0:
p:marché	DE8HSd
p:marcon	Q<^D>L
p:mardi	J@N?>c
p:margaret	P@bG4K
p:marine	@NZINS
p:marisol	CFnD:A
p:mark	:DXI<c
p:marriage	WLFK>U
p:marsh	HL[K[@
p:marta	[?CAHX
p:martedì	FIFLBf
p:martin	5@REN_
p:mary	8JGO>j
p:masern	AJDMEi
p:match	VH<L7b
p:mate	@K;IS[
p:mateo	UIJG<Y
p:material	2>AJBs
p:maternity	4GVGR^
p:math	5DBJgH
p:matin	HIAI>f
p:matricola	5D^A3R
p:matrícula	C4S=#h
p:matter	QL9JaH
p:matur	/KRPaK
p:maturity	1JX]DU
p:may	G?QEWR
p:mayor	>H8GYX
p:mdm	HJSM?[
p:me	[+BNNQ
p:meal	L_@]==
p:mean	TL=KaA
p:med	[J>MBX
p:medical	2>@8Up
p:mee	);I<a[
p:meer	O:mO6B
p:meet	F<)>w5
p:mehr	>5ZfAD
p:mei	KKYFc8
p:meisterbetrieb	HMCNHa
p:meld	JK]I?L
p:melden	DJU@4h
p:member	XQ9:eJ
p:membership	VSEb8M
p:membresía	F6KY>]
p:memorial	KNCODh
p:mend	:JCIl;
p:meno	<FABaQ
p:mensen	aLEJ@S
p:mensual	/^A9JZ
p:mensualidad	TYTLa:
p:mensualité	Ug<OD,
p:mention	SJ9G>a
p:menu	:a9FZM
p:menuiserie	JC@LH_
p:mer	<I?KDk
p:merci	KQ=7bM
p:mes	PY3aCI
p:mese	3R[YEI
p:mesi	7J_R@M
p:messa	a?<MDU
p:message	<F+Iae
p:messe	=J>L=o
p:met	PPHYX=
p:meter	RWA?PP
p:method	K^X@V:
p:mettre	9F6CeQ
p:meubl	PKa@P?
p:mevr	<EYKVO
p:mevrouw	GGE@Mb
p:mi	HE@RPV
p:mia	YL:LCX
p:mick	ENCMFa
p:midi	EGOI<_
p:midnight	KD.DcM
p:miete	*_CAYK
p:mieter	9AUBVP
p:mietprei	bFMMN@
p:mietvertrag	N:FD=b
p:mietzeit	GI=N?j
p:mijn	6AZ;WO
p:mijnheer	EKGMKc
p:mil	aT8E?L
p:mile	=AQGYO
p:mileage	9a>EBa
p:milk	ZC@G;Q
p:mill	L?,H]W
p:millbrook	<EFJ>n
p:million	3GBIDq
p:min	k7W:D?
p:mind	>NN_DQ
p:mindestlaufzeit	?HGh<4
p:mini	EB6L;n
p:minimum	]Mj=0>
p:minut	/B5Y*~
p:minute	?KFL5q
p:mir	bDQAJD
p:mis	=KAaZE
p:misma	<Pe<@F
p:mismo	0A?3,w
p:miss	>?)]9u
p:mit	8KSIBc
p:mitgli	DCDBHd
p:mitgliedschaft	AFO^9M
p:mittwoch	>Y<I:a
p:mix	KMUL@R
p:mm	<GOMHd
p:mme	&OVD_N
p:mn	HN;OMg
p:mo	/=DCSc
p:mobile	]bRU9<
p:mode	am*O.3
p:modelo	_EAH8Z
p:modem	=L>JPe
p:moet	WUX?Z<
p:moeten	TA6<K_
p:mogen	:H=G:p
p:moin	/@C<.{
p:mois	"V^aTB
p:moitié	]I7FZF
p:mollet	>WFJF[
p:moment	^K^F<?
p:mon	F;(aMW
p:monate	?Wf]D-
p:monaten	BGT=YN
p:monatlich	J1SM8a
p:monatslinsen	@^QLAL
p:monday	4AMSR_
p:money	m9>Q5G
p:monitor	>VVVBM
p:monsieur	C3a<=^
p:montant	RT<=RO
p:monte	@WHNLY
p:month	P8Qa0V
p:month's	aG9J9_
p:monto	aZ5?RA
p:mooi	>EB[XK
p:moor	N^TE;F
p:mora	>F=BbO
p:more	a5Yh.E
p:moroso	KK;H_L
p:mortgage	@JPJXW
p:morvan	EF@LAf
p:moss	3EaI?I
p:most	TJ?VLR
p:mostra	AN@IDg
p:mot	C=jBG<
p:mother	FMAO@k
p:motivo	aC78AY
p:motor	5?c:;a
p:moulin	hF3H3N
p:move	M@VR-T
p:movimiento	ELAIKe
p:moving	'8J]>p
p:mq	dDKMLA
p:mr	-QOGeQ
p:mrs	;aU@LS
p:ms	+JJBTh
p:much	ZaX=C;
p:muebl	TCC@7a
p:mulhearne	RCgD9C
p:mum	:KXMeA
p:mump	AJDMEi
p:municipal	ZSFA9S
p:museo	RJ:G;d
p:museum	]Gd<W0
p:music	@LbUL=
p:muss	OVK7RM
p:must	c:T6GH
p:mutual	3f>K=E
p:mutuelle	XW<HUN
p:muy	=?)>Hu
p:mw	aD(C;W
p:mwst	JTRD,Z
p:my	T;:ZPM
p:más	NMQ?d?
p:märz	<WPX9V
p:ménage	W@CLDV
p:même	;OPP^D
p:möbelhau	CNAKBb
p:möchten	3EqRD4
p:möglich	7@b9ES
p:müssen	,O_aKC
p:n	J^aA6K
p:n'a	[;C9GT
p:n'avez	BW[?AS
p:n'est	VLaEX<
p:n'ont	<XJNEa
p:n'y	CM<ERZ
p:na	.<R6aI
p:naam	?;CI>l
p:naar	OMK8g?
p:nac	@ESK?V
p:nach	^;AP<V
p:nachzahlung	o1<D=Q
p:nacimiento	@EWLBU
p:nada	%b%VJY
p:nadia	>[?E<a
p:nadie	EHAJBb
p:name	8?^@Bb
p:namur	N=aHBG
p:nandakumar	cCFKHA
p:nata	IH;M3o
p:national	6HVH;]
p:nato	IK9M:m
p:natural	iE6Y98
p:nd	TQ6CaH
p:ne	LLN_9R
p:nearly	R4uN.1
p:nee	^0WBa:
p:need	)OV>aZ
p:needn't	4N@_3j
p:neem	?JCPFa
p:nehmen	:aD]>@
p:neighbour	FE1@Xa
p:nel	/SDi7Q
p:nella	6Z5>aQ
p:net	:MU7@f
p:nether	ELNM9j
p:neto	8AKNKl
p:netto	2"j?,d
p:network	?GVI?S
p:neu	N8SH,m
p:neue	^5-4UY
p:neuen	I_[U5C
p:neuer	Xa+OS;
p:neuter	IMMM8f
p:never	k=^<-1
p:new	OH5T=f
p:news	"OQD]X
p:newsletter	2I=LGr
p:next	AY4ej;
p:ngozi	;NaMJI
p:ni	AM/I4s
p:nicht	V6JoJ;
p:niente	IF?^LS
p:nieuw	FGU9I]
p:nieuwe	%HJ<Xc
p:night	J<J8UW
p:niks	>Z<a.W
p:nil	I;CB,m
p:ninety	TM?]>O
p:ningún	@_SI>J
p:nino	FK[WT?
p:nivel	ENAOGg
p:no	5R[GTU
p:nobody	Y[S[88
p:noch	S=R=WL
p:nodig	8@B?bT
p:nog	kKE'P?
p:noi	BS<a5]
p:nombre	4DZ=8f
p:none	M?TGKP
p:nooit	AK>IXX
p:noon	?H5BSd
p:noor	OHXK>R
p:noord	WE<KGW
p:noreen	VKiK><
p:norma	FWZM9U
p:normal	9TZ@8]
p:normally	GNINEa
p:norte	FLFMLa
p:northern	?M>M]V
p:nos	d?8E-Z
p:nosotro	8=a3JU
p:nostro	aI::4X
p:nota	G5U7F]
p:notary	7K;HSm
p:note	LVN>bC
p:noth	"kAa?[
p:notic	>WGG5d
p:notice	LK9>Pe
p:notifica	@MaM8S
p:nous	0E_RMT
p:nouveau	38&9_d
p:nouvell	CF7SU_
p:nouvelle	>E9ARc
p:nov	6C4E8u
p:november	m:b5+7
p:novembre	aFB70W
p:noviembre	m9EC9<
p:now	aKMLGF
p:nowak	GI=I^U
p:nr	F<RFSW
p:nu	@XIW"[
p:nuestra	O:J<J^
p:nuestro	dE8Y4E
p:nueva	5B5hX;
p:nuevo	G^7LIR
p:nuit	DVCJ@a
p:nulla	4]JUIR
p:number	V;bE%M
p:numeri	QB:_6V
p:numero	,?@a8f
p:nummer	,a.^*p
p:numéro	UaeZ-0
p:nun	U=L=WO
p:nuoto	AK<D>k
p:nuova	FDCDBf
p:nuovo	/SXIUI
p:nur	1HQDO_
p:nursery	dMDI?J
p:nutzungsrecht	EMP<aT
p:nº	LAACEg
p:nächste	LRXaA9
p:né	RAXC;S
p:número	'YTBWU
p:o	P*Jo.O
p:obermoser	Q^PB[:
p:objet	H>PG;a
p:obra	:GX=g6
p:ochoa	DKbI?E
p:october	^YEG9H
p:oder	.@LeU>
p:odile	aH@LBS
p:off	K9/R<r
p:offen	Z*H4HT
p:offence	FH9IWX
p:offener	E;:>1l
p:offer	0GQ@Kl
p:offert	?S0AZZ
p:offerta	JK=[HZ
p:offerte	<ENASY
p:officer	FJ<LVa
p:official	?FVNH]
p:oficina	+;AYaN
p:og	RG=IPZ
p:oggetto	SOU<5U
p:ogni	CFXO^=
p:oh	<IVL<^
p:ohne	;0TY<a
p:oil	M>IM?h
p:ok	aYELU7
p:okafor	?BOGVU
p:okonjo	=L]LGJ
p:okoro	@MZM=X
p:old	F4^<aG
p:oltre	:V[<_G
p:oluwaseun	=ObMEH
p:om	Q*PEDa
p:oma	=G:EW[
p:omaggio	>YAMHU
p:omdat	GLeKW<
p:omschrijv	9E9LHq
p:onbeperkt	DIFGEb
p:once	P@-F=j
p:onder	LWVZ6G
p:onderhoud	?T;I>e
p:one	@CXNTQ
p:ones	2a;KD_
p:online	Y8"KYL
p:only	D7D<2o
p:ons	C^_NJ@
p:ont	??cHa:
p:ontvangen	D/K0&o
p:ontvangt	/:EGYo
p:onze	]6Q<MJ
p:ook	]Y5TWC
p:opa	>JBGM^
p:opdracht	>Q6W?e
p:open	P8E>RY
p:operative	;_INJL
p:operator	@HaADC
p:opnieuw	@@bJ*V
p:oppure	kGbLL,
p:optician	8HOM_N
p:option	UJ8X@a
p:opvang	aBDM@M
p:opzegg	9W.51r
p:opzeggen	3ZT5OO
p:opzegtermijn	FC6IEm
p:opération	GLKNJa
p:or	BE3PPf
p:ora	]A=?PU
p:orari	>M@HM[
p:orario	ILCNBi
p:orchard	TFPL>O
p:order	Dg";K_
p:ordinaria	5aNIY?
p:ore	:KS7@c
p:oreste	AFLJ;d
p:original	N?>BN]
p:ornella	HMCM?e
p:ort	;B7EWe
p:ortega	?FEMGh
p:osei	VC6E?^
p:other	Q>?AH^
p:otherwise	6@HB4j
p:otoño	JIEOc>
p:otra	:@aP[>
p:otro	0]H^CI
p:ottobre	6@AKBo
p:ou	^O:_MD
p:ouder	S=N:s.
p:ouellet	HIEMEb
p:oui	9FQBXQ
p:our	^PRC:M
p:ours	8JRJQZ
p:out	DfIFHR
p:outage	ENDNFe
p:outside	ZW]D3D
p:outstand	P6'>Ua
p:ouverture	I>4HZa
p:oven	5G<A.y
p:over	L:CUXM
p:overdraft	ZD]K>E
p:overdue	b95E3P
p:overeenkomst	FEf>AI
p:overleaf	TK=c:?
p:overmaken	j2U=T3
p:overpaid	2X7EZa
p:overstay	SN>NG]
p:owe	hKH=8E
p:owed	EC9D5m
p:owing	a16@OM
p:own	@DK;Bp
p:owner	e@BAIP
p:oyelaran	CN>N@l
p:p	:eSKSF
p:pa	6?nF<7
p:paar	?I?DV^
p:pacht	^W:Y6A
p:paciente	E:8H5r
p:pack	Y6WE/M
p:package	4bPOFW
p:padre	AKdF?H
p:paga	JZ46VQ
p:pagada	f@ADa4
p:pagado	44Q@kH
p:pagamento	]/NT%Q
p:pagar	aW=;CH
p:pagare	fJ"M<Q
p:pagata	XR/6.Z
p:pagati	Wa5C[5
p:pagato	P8?<YR
p:page	UF'UYS
p:pago	^cR1F7
p:pagopa	X6UK:B
p:pague	XD3APT
p:paid	Q8O@B^
p:paie	QaBH8H
p:paiement	Ka3ASW
p:paint	?MFNEi
p:paket	0Z/QYb
p:pakket	KGO=^L
p:pancak	@L@GDi
p:panda	DD=M=s
p:pane	NK>L@Y
p:panel	7DkIA=
p:papadaki	CKFN@b
p:paper	U:3SYI
p:papier	;B3H<u
p:par	?E^VCO
p:para	cDO<PG
p:parcel	NB8HH_
p:parcela	JCP78g
p:parent	U;#J_O
p:pari	;A[@:^
p:park	5UY=_O
p:parqu	Q]GFD;
p:part	gBY?S6
p:parte	AJHa%_
p:parti	BHCNJe
p:partie	QW>F8X
p:partir	%TE^IY
p:partner	aVPNL@
p:party	G<M>ZQ
p:parvenir	>E>IaI
p:pasa	+MMT]H
p:pasado	UI;Bf9
p:pasaremo	REc<=E
p:paso	N;<B[X
p:pass	C(rI6=
p:passa	=Z=aGY
p:passage	RL@DPa
p:passe	48OQ.n
p:passen	EIX>^G
p:passenger	>HNKh>
p:passport	X@d=>D
p:passt	[HKaM.
p:passé	WYF?LK
p:past	JCH;O_
p:pat	BD;K_L
p:patente	<5fG:@
p:path	4K?Km5
p:patient	N;*DYd
p:patient's	YD5L=U
p:patio	FKQL;a
p:patiënt	h>8H8I
p:patiëntenfactuur	HK=NEg
p:patrol	BEUJ@Z
p:patron	<F<J:n
p:pauline	:HZT8W
p:pavilion	GNFJaD
p:paws	X=GNLQ
p:pax	CLJN<n
p:pay	VJ@?C_
p:payabl	@NHOGj
p:payable	K'9BWb
p:payant	1s=[9.
p:payee	"HAML}
p:payer	Y>"6WX
p:payez	=[EG7^
p:paying	V8S>YF
p:payment	gfL<M-
p:paynow	5BVLYQ
p:paypal	F>>VYR
p:payroll	9LCM^c
p:payé	7:N?Gj
p:payée	=JbOLF
p:paz	@J_K7O
p:paziente	aI<M@T
p:peak	BHdL>E
p:pec	FBW?:Y
p:pedido	>D<HMc
p:pedimo	:?aB^A
p:pedrazzini	?GKLGc
p:peeter	DI@IFh
p:pena	8X5gV7
p:penalty	N@0BMa
p:pendiente	gH0>*J
p:penhallow	>BYKIT
p:pension	3=/DE~
p:pensione	:8BFGn
p:people	a@<DZD
p:perché	_YZ3J/
p:perdu	ca;=N;
p:period	=CZFPY
p:periode	QS-T4S
p:periodo	DUdJJE
p:permanencia	@UVIGN
p:permesso	9DfHa9
p:permi	7Ca@4O
p:permission	FMaMFE
p:permit	T8c;QB
p:pero	]C7aU4
p:perrot	LMCNDd
p:person	D@K<)o
p:personen	6WZC7S
p:personn	V;UKEK
p:período	WU::ZR
p:pesa	9IZL;[
p:peso	[B;GCQ
p:pet	Y6D?G^
p:peter	?MHN<l
p:petersen	;GWFZH
p:petit	OBa:IG
p:peut	=EMGVU
p:peux	_MAH_9
p:phon	JJ>LR^
p:photo	%Z68aW
p:photograph	=KEF[Y
p:pianist	bNJO?B
p:piano	dOHH#V
p:piave	DJ@E]P
p:piccola	>Q=F>h
p:pick	B>49XY
p:pin	FP<AR^
p:pina	IZaGV:
p:pintura	TF9>;e
p:pirouet	SM@OG^
p:piso	d79GRI
p:pitch	J[QY>G
p:più	(6KaOU
p:pl	CNLOMb
p:plaat	C_8=5d
p:plac	OGOC:b
p:place	NUE=eD
p:plan	I^aMJ=
p:plann	]H>J>^
p:plant	[CQC;O
p:plaque	=HMMDh
p:plate	EFpHN1
p:platz	D>]^I;
p:play	5@jFHE
p:plaza	3@XL_E
p:plazo	LH@XC[
p:pleas	;DTKWW
p:please	CaH<lB
p:pleasure	CL:MGf
p:pledg	a==I:N
p:pln	ZI>LCT
p:plot	VBF>JS
p:plumb	CNNOOa
p:plumber	SL9EUZ
p:plus	9aDVCX
p:pm	1UG<hL
p:pneu	EI4LAm
p:po	cGULAB
p:pohl	@FCKGc
p:poi	NRc8T@
p:point	L<W6>U
p:poli	>KZQ9I
p:police	?Ga?8J
p:policy	OQcJ?A
p:policyholder	JY6JFf
p:polizia	JLEH>e
p:polizza	aS=g*I
p:poll	;NDFZM
p:ponant	KKBNGc
p:pont	^L?K;_
p:pool	BF>I.s
p:pop	HB6]1^
p:por	XQIMY@
p:porque	Y[EES@
p:port	R_PD9I
p:portal	]?>=>Y
p:porte	L7/IV]
p:portion	WD=I1V
p:porto	QMVL=W
p:portrait	aK@LTE
p:pos	8BfD,L
p:pose	_<5D:[
p:position	AL8[@f
p:possible	3ZPB0^
p:post	99[=dK
p:posta	KZ?XBJ
p:postale	UY;L@V
p:poste	OW?CWM
p:postfach	FLENMd
p:postma	;HcJBC
p:posto	JRa?OC
p:potrà	EH5CbH
p:pottery	HJPLb?
p:pound	nE<HI-
p:pounder	DM>NEc
p:pour	^L4TTL
p:pourrez	A<;ERf
p:poursuivre	?K;e6P
p:pp	<E8VXW
p:pr	aK5IXF
p:practis	KN^NZ<
p:prairie	<HbFDE
p:pratica	<AWE]F
p:pre	<J3I2w
p:preavviso	?FWDIY
p:precio	>DMQ]P
p:pregunta	?EGB8h
p:prei	>U[U4Q
p:preise	AEGKKf
p:premi	BDIKDd
p:premie	KPVTT@
p:premier	D;RFWY
p:premio	MZH;4Y
p:premis	DKkJC7
p:premium	dGYL<=
p:première	L]WF<L
p:preneur	?FaMBO
p:prepaid	6?gI9I
p:prepar	UIJa4D
p:pres	PK>LYN
p:prescription	8G^F0j
p:present	CQ?OBh
p:presenta	=CWJQU
p:presentar	KHEMj6
p:presente	a?^;&H
p:president	=G>L;o
p:prestazione	<@CMAr
p:presupuesto	3BFBSk
p:preventivo	]64?JW
p:previou	3AEKHr
p:prezzo	1QSe)R
p:pric	VG2K?c
p:price	L,>X1f
p:prij	5WaN0S
p:prima	FLZaMB
p:primary	7LALTi
p:primavera	:H[a<I
p:prime	7VWKRT
p:primer	bWTR;0
p:primera	YFGaZ5
p:primo	CA_>4P
p:principal	/CaIXO
p:print	EB@>]T
p:pris	K]aCM<
p:prise	ED_;VJ
p:private	aLIC<V
p:prix	HOBK2f
p:priya	P7IE>a
p:prize	NC:J:a
p:pro	?^L]<R
p:process	0I]KER
p:prochain	;EJHJb
p:prochaine	:JRXa>
p:procè	JL@MaM
p:product	;<V@2_
p:proef	8;r=E5
p:program	5F?C7s
p:programme	:G?H9o
p:promemoria	[ZJG@D
p:promise	]YcLD0
p:pronto	aARX?=
p:proof	1HC=bN
p:property	jDVFK8
p:propietario	9GBMSf
p:proprietor	<NdKKF
p:prorroga	ASdFB@
p:prosegue	IRW^7P
p:prospetto	U@;JBR
p:prossima	<TdD=C
p:prossimo	:UJ^TC
p:protection	M7a?=F
p:protokoll	IIZL>V
p:prova	KRRaZ1
p:provider	8^hGA6
p:provision	kD5F9Q
p:provisional	^DPJe0
p:prueba	<ORYOK
p:prämie	RAAR=[
p:préavi	@^SCaC
p:préférez	<J@gK6
p:prélevé	/h6C8I
p:prélevée	6W7LTa
p:prélèvement	St(TN&
p:présent	54_EXN
p:présente	RAUB8V
p:préstamo	aP;Gd1
p:prévu	-I@bNa
p:prêt	>[SI>T
p:prórroga	=I2K8h
p:próxima	4SBSUO
p:próximo	59aM1I
p:public	2DAB[]
p:puede	I-6Y"q
p:puerta	9C7@gF
p:puerto	aDRU4O
p:pugh	>GGNLj
p:pump	2CJ^WM
p:pune	>NcJIL
p:puoi	Ua=[=>
p:pupil	^M?M>L
p:purchas	NJfH6E
p:purchase	J?MD@]
p:pure	CC5B[X
p:purpose	;JIK<c
p:pvt	KL7OHk
p:px	DJGMJa
p:période	W_5WFG
p:póliza	P7FL4j
p:q	ZE<J@Q
p:qr	O=RUEQ
p:qualify	@KQMLa
p:quand	:DZ?WO
p:quando	EFP@5a
p:quartal	LU?I=a
p:quarter	dWDO*D
p:quarterly	a7cG8A
p:quartier	JMHMBd
p:quatre	e;N>V<
p:quay	>IWH;Y
p:que	;Ya?FQ
p:queda	a]"QOH
p:quedan	a6XB]=
p:quel	AG=ZXN
p:quello	1BbMd.
p:querido	<F4F;r
p:questa	ER7LN[
p:question	5@BB]T
p:questo	>X?EOY
p:qui	.YYMVL
p:quick	Xa_J7<
p:quien	QD5UZJ
p:quindi	>:Md?S
p:quite	;K=KIi
p:quittance	DKIOLb
p:quot	;K<=[n
p:quota	S=]5)W
p:quotation	>I9NLn
p:quote	aL32UK
p:qué	?IV^EC
p:qx	XL]Ma9
p:r	oSEA>?
p:ra	<D:JVa
p:rabi	59ODj@
p:raccomandata	>DH>Qa
p:rack	KKEL@d
p:radio	@LGZZI
p:rahul	BLINId
p:rail	<LBC>e
p:railcard	=IaK8C
p:rain	JKAK?c
p:rais	aLLLEB
p:raison	<CAH7n
p:ramiro	KKCNKa
p:rappel	T/W4WJ
p:rata	hI<<=D
p:rate	U9JO9Z
p:rather	TZPUY0
p:rating	HLaNKE
p:raus	CJME=a
p:rawcliffe	PFaG=P
p:ray	7EEDXa
p:raymond	@HUNaI
p:rd	]FEH>R
p:re	_CaU4?
p:reach	^GI?KK
p:read	:Q/TNb
p:reader	1C;aSe
p:ready	[a8<h%
p:real	J:;H]V
p:reason	GE6DRc
p:rebate	UE<J[I
p:rec'd	YK[H<G
p:recall	2K4Eca
p:recargo	^>CICL
p:recedere	ALEa=_
p:receipt	7>:FPm
p:receiv	E:TA:b
p:receive	DEXE=W
p:recepción	7@7?%{
p:reception	WI5B[M
p:rechnung	aF"O%R
p:rechnungsbetrag	iYCHC3
p:rechnungsdatum	VX1A9K
p:rechnungszeitraum	S??HAU
p:recht	>G[@JW
p:recibido	ZSAX@K
p:recibimo	=FgKAF
p:recibo	NEY>CV
p:reckon	N@INI[
p:recliner	FJHMIa
p:recommandé	JKQIAa
p:recommandée	DGU@@Y
p:reconduction	<D/n4U
p:reconduit	NMLiA9
p:record	6QP>Fe
p:recordamo	_<>WX?
p:recouvrement	G@<FEi
p:recovery	<H6K^a
p:recycl	^OaOI9
p:red	WGaA3H
p:reden	:<<J=q
p:redevance	<XaS_9
p:reed	hHFJ@B
p:ref	?EAJ6s
p:reference	IAUG;a
p:refund	470@Zn
p:refundable	mLAK=E
p:refus	eJHL@B
p:refuse	e=JJa9
p:reg	5EaG2R
p:regard	fF:I<E
p:regel	[OHJ@I
p:register	=7J:^Z
p:registration	Y5f:/C
p:registrato	?G[GAL
p:registro	=<MC9l
p:registry	KMHN@a
p:regret	WFCE<V
p:regular	Zc<JV0
p:rehearsal	8I7F?r
p:reitverein	][CEB9
p:reken	00T4Pi
p:rekenen	H]KN^<
p:releas	7JZJ<Y
p:relevé	0U3FSb
p:relief	8MGONj
p:remain	[9P;a@
p:remboursement	B>97Ze
p:remboursé	>@JNKh
p:remedio	98?F3w
p:remember	G]JEb:
p:remettre	A?JN>i
p:remi	CHDLCg
p:remind	aE?I[A
p:reminder	_BiE';
p:remittance	9JEOLk
p:removal	AIANKd
p:remplacement	RH;B<f
p:rendu	FGSI9d
p:renew	PDHq4F
p:renewal	]MCa7M
p:renouvelle	<=VaME
p:renouvellement	<D,bT]
p:renouvelé	SIVRV>
p:renovación	#Z7rG@
p:renovado	cIA:a7
p:rent	yBDAA4
p:renta	aEDCGP
p:rental	GTd?Q<
p:rente	D)QCQ_
p:renter	DJeLB?
p:renueva	<XXk4(
p:reopen	ANLNj8
p:repa	N:7DWU
p:repaid	]@EMGH
p:repair	^@7>QN
p:repart	?DTUSL
p:repayment	q6=G95
p:replac	?GeHa:
p:replacement	?I@I;l
p:reply	DA7>+p
p:report	<CODhE
p:reprise	YJ8_Z5
p:republic	;KENBk
p:request	R="RNk
p:requir	GI6JBi
p:reserv	iG7Hb-
p:resident	)>f@,S
p:residential	FJIJ<g
p:resignation	AM.KFr
p:respondent	JJAN?a
p:responsibility	bNLMID
p:rest	a1G7ZC
p:resta	sF6M<B
p:restano	gZG=;@
p:restbetrag	cYC=C:
p:reste	]8b1M@
p:restent	[J<?9b
p:result	YE?EVI
p:retail	dMQLD@
p:retainer	[IL]<B
p:retard	CKJNJb
p:retir	<G?JaT
p:retiro	aI@F?a
p:retour	9?8@Ya
p:retraite	@;9J>q
p:retta	j7;I^2
p:return	ZQ>1PQ
p:revenu	AKFNFg
p:revenue	aK@GBN
p:review	P;SJE^
p:revisado	=HIJ=f
p:revisión	j8<G=J
p:reye	<J8EXa
p:reçu	bUKS.D
p:ribera	7O<J_I
p:riceve	AX@J<a
p:ricevimento	WHaJ7?
p:ricevuta	GK9]E_
p:ricevuto	[<BA>Z
p:richiesta	OC^G]?
p:ricotta	Mf=L@6
p:rien	2]JHNV
p:riesgo	W[<Ib5
p:rifacimento	CC?GYU
p:rifatto	DGa=LI
p:right	J?WGCX
p:rilasciato	9EfE9G
p:rimborso	L=VG2a
p:ring	IDS^?M
p:rinnova	2_ZPM<
p:rinnovo	&QCdE^
p:rise	H=]B[B
p:risulta	d9%;=T
p:river	@L7H<j
p:rivière	JMMOEa
p:rm	_@)H=V
p:road	;TGATa
p:rod	CMcL?E
p:rodrigo	JD@NIc
p:rogamo	>CXEOP
p:roll	(=2o*b
p:roma	2D8AbW
p:rond	:>XW6S
p:roof	e9>E9V
p:room	JFV:g8
p:rosa	TO;JA^
p:rosalind	HMaI?I
p:rosario	RB:GXM
p:rose	;LEL]_
p:rota	8FLIVa
p:round	aYKE?A
p:route	@G2IUh
p:rowan	@KiLG9
p:roy	<GGIPc
p:rozeboom	S;Z:/O
p:rs	m4JQ8?
p:rt	9IiC:E
p:ruben	A@]D?J
p:rue	L>H@Gd
p:rueda	7CHKHl
p:rule	lDTWN*
p:run	WaI@EM
p:runs	QcKGS;
p:rural	EKENDh
p:russo	DEUH8W
p:règlement	Q_L<R?
p:réception	<?]]:L
p:régler	j5B@FH
p:réglé	F5WACZ
p:réglée	RB6C=a
p:régularisation	FJ@HGc
p:réponse	BJ7[ZS
p:réseau	GDcK:P
p:résidence	NaDEW?
p:résiliation	>=J?0j
p:résultat	?@RJBa
p:rôle	?K=EaO
p:röteln	AJDMEi
p:rückstand	pIBFC0
p:s	VGO6AY
p:sa	6:%I-~
p:sabato	UHRB^<
p:sache	<C]>CO
p:safe	;I>KBh
p:safety	5EYHTM
p:sagen	GK:J^J
p:said	mST@%7
p:saint	XA4CLO
p:sainte	UH@J;_
p:saison	5?*cVL
p:sala	_6a3^2
p:salari	Ra=D^5
p:salary	3e1HAU
p:saldare	QUlEX-
p:saldo	[EaE??
p:sale	@;'XUg
p:salida	ZI6<XJ
p:salle	UB2QSW
p:salt	<<6Io1
p:saludo	KMDMId
p:salut	aagF<,
p:salvo	EQ_?<I
p:same	@RADfK
p:samedi	FF:N:n
p:samen	i54>5P
p:samt	YI@G<Z
p:san	DCH<P_
p:sander	SC8MFa
p:sandra	7G:@bN
p:sanitaria	=H;7iU
p:sans	LD3^WP
p:santé	;^AU>R
p:sanz	B[:LEX
p:sanzione	b@3Gd9
p:sat	E8L?Pa
p:saturday	C@:BTj
p:sauf	V9]6(U
p:save	KD/E1n
p:saved	VHMI@U
p:saver	9KSKDg
p:saving	'C3F9~
p:say	(=SjAR
p:says	[;*?Fa
p:sc	QCCI5b
p:scad	b>COND
p:scade	&TTd_7
p:scadenza	N)Da;Y
p:scaduta	?>/A9t
p:scaduto	dKH=?D
p:scaffold	4LCMU^
p:scala	CD5F0u
p:scan	QI<BJW
p:schade	;@LX<T
p:schedul	;F;FYa
p:schedule	VRTH>I
p:scheme	hG7J2G
p:schicken	U9<]6Q
p:schildersbedrijf	<GLMJh
p:scholarship	0BRLj=
p:schon	.@X7Z[
p:school	R9<?T[
p:schreiben	3S8CUa
p:schriftlich	BF6^5a
p:schriftwechsel	aJGMLD
p:schrijven	4lUG6;
p:schuldig	aC>H;J
p:schule	:=a>b@
p:scolaire	SE6?7c
p:scorso	>AB?Ma
p:scout	aKBJ^:
p:screen	:GCJ;h
p:se	BYCcAK
p:sea	@LDIaH
p:season	NQ_["I
p:seat	O<k8Y7
p:sech	aAA:PP
p:second	RJF<aC
p:seconda	[?C>TI
p:secondo	BK<_7W
p:secretaría	:KdK?D
p:section	XI*I4j
p:security	?a[D8T
p:sede	BJ;L_G
p:see	QA:>N]
p:segreteria	V<6=[O
p:seguimo	8IBNR[
p:seguir	6XYNT<
p:segundo	d>TJI<
p:según	RX>E]=
p:sehr	HLT6PU
p:sei	+PW6[O
p:sein	Q8GNaB
p:seis	AFWA8b
p:seit	;9l6"P
p:seizoen	BV4X^D
p:sekretariat	JL>NBh
p:selbst	T9Y/-j
p:select	@K@N?l
p:self	]C@J=O
p:sell	;GK>3d
p:semain	8FIBhC
p:semana	=A8Bp=
p:semester	P=XUUF
p:semestrale	cJNIFF
p:semestre	G]WaZ+
p:sempre	NEMaY<
p:send	@aHaKK
p:senior	UBMF?S
p:sensi	L@cC8@
p:sent	WSV:RB
p:separate	:NFNFj
p:sera	H[@VYE
p:serena	CX=D@a
p:serenazgo	Q]GFD;
p:serial	:@[JAR
p:serie	?A9IBr
p:seront	<U]EXE
p:serv	cB1ECT
p:serve	3=TSa@
p:server	<D@JDl
p:servic	<FRHUU
p:service	4LRBKb
p:servicio	5R:D0u
p:servizi	HN=JaN
p:servizio	QDiX?<
p:servono	;G^;WL
p:ses	<JD>Bi
p:session	]CX@1I
p:set	aV"5EU
p:settimana	;O7CP]
p:settimane	?DQE2b
p:settl	B>VECd
p:settle	aQ@DIG
p:settlement	UG<F@V
p:setzen	mHKHK0
p:seul	X=a/FQ
p:seven	1HTKTV
p:severn	DOKONc
p:sevilla	aIaA=?
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	^F?]5?
p:señora	;CMJ_O
p:shall	HEq;D;
p:shar	O>>9P]
p:share	[7E;ET
p:sharma	EMKNKa
p:she	4G8EbQ
p:shed	-XaCDV
p:sheet	RF?E0i
p:shift	<K<NFl
p:ship	gC<LA>
p:shirt	TG:Ug5
p:shop	FM^=AX
p:short	^D,AVK
p:should	R;D4p;
p:show	D@"<B~
p:shown	KE1D?d
p:shri	9DCLIk
p:shut	1H:Haa
p:sia	aFOF=A
p:siamo	-U_R,a
p:sicher	^E4PSO
p:sicurezza	HL=LFh
p:side	6YJII_
p:sido	OJC@]L
p:sie	B>AUDh
p:siempre	[5SA;T
p:sig	%7KOYa
p:sign	AZUTb7
p:signature	d<08?a
p:signor	*>ZBWd
p:signora	O@^B2]
p:signore	@KFMEd
p:sigu	/BUa_0
p:sigue	gTEJ8I
p:siguient	?C>GTa
p:siguiente	MNF?:a
p:silver	S@4GaV
p:sim	.WaX3N
p:simply	<PEKCd
p:since	g5fP@3
p:sind	LLE>G_
p:singapore	fD9K^9
p:single	O^?KaE
p:sinistre	S@;GHT
p:sink	eA0E4U
p:sinon	@CGaOO
p:sint	X;6C8U
p:siobhan	1I5NEw
p:sir	?UMFUX
p:sister	F@5I9s
p:sit	>aEa>O
p:site	2UdYCH
p:sitt	TGX]0D
p:situación	@GIO>i
p:situation	6F>I=s
p:situazione	AFDMEh
p:six	PJIJbJ
p:size	IGV@aA
p:sk	9CaJ6D
p:ski	SC[E<J
p:skiing	EMEL>e
p:skikur	pH>C:0
p:skip	EaNQTA
p:skonto	eFDKFA
p:sleep	6G[J=S
p:sleutel	]GYJ:E
p:slip	X@SE5T
p:slipp	_GTJ=E
p:small	LCO@OX
p:smart	8^MT?L
p:smith	BNEOIg
p:smt	<K4MAs
p:sneek	DMbNGB
p:snow	WI9K;X
p:so	JZ:YOR
p:socia	8>/<ad
p:social	I81JBj
p:sociale	]85@TM
p:society	aCBJ_<
p:socio	M3/BFs
p:sofa	8]=IMe
p:software	>JGLCh
p:soin	3=HCdR
p:soit	_[O=@D
p:sol	=L=EbL
p:sola	7^DaLE
p:solange	>JXQYG
p:sold	/?VDYU
p:solde	EIW8HV
p:solicitud	=A8?Za
p:sollecito	73>KCo
p:soluzione	AEBBeN
p:solène	7@NI<f
p:somebody	:LBISX
p:someth	+G;=e^
p:somm	WG[??O
p:somma	dH;@;N
p:somme	[V56;Q
p:sommer	?DLCaL
p:son	_LF9RI
p:sono	d]6DJG
p:sons	5H8K]e
p:sonst	:@1=bO
p:sont	Y>IE8c
p:soon	=[XNRM
p:sooner	7KMcOE
p:sorry	JR,<Ek
p:sort	NB7ESa
p:sosta	EENH@_
p:sotto	U@;C=a
p:souhaitez	7JYJ/d
p:soup	<KHI@k
p:source	38;KBu
p:sous	U?BEOW
p:souscrit	WEU69S
p:soy	O>ZB<W
p:spa	f:BEA9
p:space	U[]NE:
p:special	M8<FV]
p:speed	7B?LZ_
p:speeltuinver	<MMONf
p:spend	/>/?gW
p:spent	EKcKTB
p:spesa	4G>ChC
p:spese	FZ=DBU
p:spett	[D<LEN
p:spielzeit	IFDa]:
p:split	l6<J<=
p:spot	@B<Km6
p:spread	j]6?],
p:spring	_N7PVJ
p:später	=a=I:X
p:spätesten	c0RJPC
p:squad	fN<MH@
p:square	AK:ISc
p:sr	G;-<Iv
p:sra	F7,P4|
p:srd	b7RCM=
p:ssa	2AcB;S
p:st	Z]6BNI
p:staan	YC4?QW
p:staat	g0[/E?
p:staff	1cWI>I
p:stage	TE?J?Y
p:stagione	YEIJ;]
p:stair	4IZJLV
p:stall	dLILE;
p:stamp	NICD3i
p:stand	c4;<_A
p:standard	6P^9/[
p:start	@JIP9e
p:stat	IMgMM;
p:stata	aKN?RC
p:state	NHMD?a
p:statement	aB"A<g
p:station	0EBHW]
p:stationnement	N;T7EW
p:stato	OS>>WR
p:statt	La)@WV
p:statu	U4Z>0R
p:stay	QAWNX@
p:steht	C@5[gP
p:steigt	ON>Z>Z
p:stellen	aEQ7?M
p:stellplatz	5FdG@Q
p:stesse	AC;]NS
p:steuer	^cDG?1
p:steueramt	BJDMHg
p:still	uHK:M.
p:stilzwijgend	DDQ[;M
p:stopp	eFTZ3E
p:stoppen	;DSg0D
p:stopt	4QPTFY
p:stor	L_TNE@
p:storage	[aHA3K
p:store	PFaF1P
p:storm	JG@H>^
p:storno	<=cMKO
p:stornorechnung	>NNOOc
p:str	IJ>IXa
p:straat	Qa9J*g
p:strada	SE@HF[
p:straight	2GDX=n
p:strand	DKcOE?
p:strata	d>CK@C
p:street	OBP>GZ
p:streichen	T]ED/S
p:strom	[DX<U=
p:stroom	BT>DWa
p:student	g@>BQP
p:studio	JOT4<X
p:stuk	@>=KaV
p:su	<O?UcN
p:sua	QCP2OT
p:sub	URaH?=
p:sube	FLEiT8
p:subito	GL>ZA_
p:subject	[GBG+k
p:submitt	XK;LUE
p:subs	WIcET<
p:subscriber	XWaB?9
p:subscription	ma7o"-
p:subsidy	FNANEd
p:successful	5L@LUa
p:suit	><HDUe
p:suite	dQF>PG
p:suivant	8>aD@Z
p:sul	5V8?Ob
p:sulla	7=9TSa
p:sum	V6OAEO
p:suma	iRIFF5
p:summary	:HCMDo
p:summe	_P8?7N
p:summer	d<_LO8
p:summon	VM@JUL
p:sun	?F6G[c
p:sunday	QA,CL_
p:suo	?OY<>c
p:super	<GCNMj
p:supper	JKFJ<a
p:supply	aDIG<Q
p:support	VXUH>E
p:sur	HVG4<b
p:surcharge	P^=MIE
p:sure	JH>LXS
p:surf	>E8KBm
p:surgery	WH2G<i
p:survey	=H8>Nc
p:surveyor	QJ<LA^
p:sus	+BM;Ph
p:suscripción	PVLa<B
p:suspend	VK=KVK
p:suya	7C5>;r
p:sven	=LaNKP
p:svwz	9CAL5v
p:swap	5b=aa=
p:swept	TFaK>>
p:swim	@KTU<[
p:swimm	cF9K>D
p:swimmer	aNYLP<
p:swing	<EAM]P
p:switch	0RFVLY
p:sycamore	@LZMCS
p:syndic	QE6KWb
p:számla	o9-A-6
p:sé	<Rf:;F
p:séanc	aFNBEG
p:série	FKANJh
p:sérénité	:CW=Da
p:sì	?K_HV=
p:sí	BZaGV:
p:t	#HCDaa
p:ta	a6E](T
p:tab	aL9K>M
p:table	cA/9SJ
p:tablet	@EBC]Q
p:tacitamente	F@^H8U
p:tacite	EI?a@I
p:tacitement	FJKf9B
p:tacito	@>9aBd
p:tag	,Ab6HX
p:tage	DV'CWV
p:tagen	:c[=HH
p:take	OV"UKX
p:taken	5coFH:
p:taking	7FaH:N
p:talisman	;JCJ^U
p:talk	=K4KSn
p:taller	=I<GY]
p:también	=AWZGO
p:tan	2E.I;{
p:tandartspraktijk	GMKOMa
p:tanvi	X=^I7C
p:tap	;K<AHf
p:tard	E='7Dt
p:tardar	Y8V3VH
p:tarde	5<,5nF
p:targa	V@UB4L
p:tarif	3Lm>+G
p:tarifa	IZ1YZI
p:tariff	IEWU5R
p:tarjeta	;HYm.J
p:tarrant	GMNN<a
p:tasa	PYXI:I
p:tasker	<EaIaC
p:tassa	fC0aX-
p:tax	c:;C6a
p:taxe	P]LN5F
p:taxpayer	<IDNKl
p:tb	5dHB=O
p:tds	9JHNIk
p:tea	EJ;M:m
p:teacher	8JSK[L
p:team	I=>BaO
p:teatro	FK?O^K
p:technique	FD9MGl
p:tegen	=F:CR[
p:teilen	GF>>=c
p:tejado	a57B/a
p:telefonata	9D8c1a
p:telefonisch	NK>H=e
p:telephone	HbRCOB
p:television	DLCNIc
p:telken	AJHI5g
p:tell	UBZ>QE
p:tempo	6=X<8a
p:temporada	:E[:bD
p:tenancy	LF_X>D
p:tenant	YAaFV<
p:tenga	;EJX?a
p:tenzij	@Ca>aA
p:ter	ZVSBW6
p:tercero	CFALCe
p:teresa	,8fIQU
p:term	j>WS6@
p:terme	]E<[?C
p:termijn	aTEG?C
p:termijnbedrag	W^GIG8
p:termijnen	Z]<:V=
p:termin	T=F8f;
p:termina	OhPY(=
p:terminant	B^8@BM
p:terminat	[W<E:Y
p:termine	*IM^^A
p:terrace	FJWI;Z
p:terug	"UI<<}
p:terza	8GUDUS
p:tessera	.1d8ca
p:test	0:d2aH
p:tevoren	<[==@a
p:th	]XQ;l&
p:than	QJA[;X
p:thank	BNAIBg
p:that	=XCI_U
p:that's	G:?Q0p
p:their	5XaA_?
p:then	#O%PQm
p:there	6_C<Fd
p:there's	EmM:U>
p:thereafter	=MAMJe
p:therefore	SKR@SC
p:these	X@^JJ@
p:they	@aQBOR
p:thing	"@EgIV
p:think	/H1@_i
p:third	V9VRTH
p:thirty	:]LGEQ
p:thoma	EC<K?m
p:thornbury	@MHM<k
p:those	WLXH5M
p:three	c<f96@
p:through	@ai:I=
p:thru	=LOL=[
p:thu	.A48hH
p:thui	3B21oQ
p:thur	8H8GTm
p:thursday	eA>IUC
p:tick	^R2[1O
p:ticket	=:_;QS
p:tidwell	fKSNC6
p:tien	0>cY]7
p:tienda	GG@MBh
p:tiene	DR-,hS
p:tienen	?K>DMg
p:tier	,s?F?;
p:tijd	W>c=,K
p:tile	WJ?IYI
p:till	sD"@5V
p:tilleul	REGHbD
p:time	EXKJeB
p:tin	T;IE1_
p:tipo	<F^KBK
p:title	/B.I,~
p:titulaire	FGaJNE
p:titular	2:YD8f
p:tn	LLaMJC
p:tobia	=G^FBT
p:toch	0@af6@
p:todavía	W9]6WE
p:today	U7?AJ^
p:todo	B8KQNW
p:together	NDHB4b
p:togliamo	BHSG<Y
p:told	BTC9P^
p:tomador	aGhJ85
p:tomato	DJPK8d
p:tommaso	8GAF^c
p:ton	RcAT)N
p:too	>[2:aU
p:took	4F_J:S
p:top	;9J=Rd
p:torneo	;LQDUS
p:tot	8AXa"b
p:totaal	jU+B<:
p:total	eg"AFA
p:totale	Zc"6WC
p:touch	GIYJ>V
p:toujour	e@F?9Q
p:tour	VD7Wh;
p:tous	=D9M<r
p:tout	IG]+?^
p:toute	4I>E8s
p:toward	HB8L5f
p:tower	GNJNHa
p:town	7F/KB{
p:trabajador	?LILFc
p:trabajadora	CGRK:a
p:trabajo	VHP<@W
p:train	D>DFJd
p:tran	>KFM?l
p:transaction	5D2J5s
p:transfer	A4<;Sf
p:transferencia	>3f3m4
p:transport	[C@C<V
p:trasporto	@D]KHT
p:travaux	S;6BUW
p:travel	'?m;QC
p:traveller	HLeMC=
p:treasurer	BFVF+d
p:treat	J@%F0o
p:treatment	DH?MEg
p:tree	QE@JDZ
p:treinta	<aaVX0
p:trente	UCIF8[
p:tres	KWa(k3
p:trial	ZXLYI;
p:tributi	HFLOOa
p:tried	nBAE8C
p:trim	iLHNG8
p:trimestre	cW%[,G
p:trip	Z7H8QS
p:troi	r?R@R3
p:trop	X>B<K[
p:trotz	a?7@C[
p:truck	HKkI8;
p:trust	[?RH^8
p:try	=Fa;0a
p:ttc	IRU7c=
p:tu	FNRb(P
p:tua	T<(_WU
p:tue	6JA<Od
p:tuesday	PC1?aR
p:tuin	8Y9fT6
p:tuition	cAMF?G
p:tun	VF2b4V
p:tuning	wENOJ-
p:tuo	HR7dNO
p:turn	A=R;Ga
p:tussen	@a9JRL
p:tutti	aG;ATH
p:tutto	SVLA6R
p:tv	R.PHZM
p:tva	[XPIE:
p:twee	F_M5d@
p:tweede	dBcaQ*
p:twelve	;@RJBa
p:twenty	aJUE]2
p:twice	?aH<VW
p:two	MOe8;M
p:tx	cMILL?
p:type	*5i@TA
p:tyre	WY9I<Q
p:técnico	CJ=Em<
p:téléphone	BGbYB<
p:término	?IHID_
p:ufficio	2_HEVK
p:uhr	=3T2kB
p:uit	EG:aBZ
p:uitbetaald	27AJa]
p:uiterlijk	W3N/^I
p:uiterste	3F<:fP
p:uitker	=aFKBU
p:ulteriore	dESAKA
p:ultimo	dAOJGE
p:um	RPWVG?
p:un	79ARdX
p:una	EOV>[L
p:under	4:O@Km
p:unica	IEHIaL
p:unidad	a;9MJV
p:union	_FaK?:
p:unit	VUf;*C
p:university	?K_I^>
p:unles	F@:YWR
p:unpaid	W>O:'Y
p:uns	;5JEZ_
p:unser	1AO59m
p:unsere	]?A<6^
p:unserem	^7mDM'
p:unseren	n7=F?:
p:unserer	3A:BGp
p:unter	:E7WKc
p:unterrichtsbeginn	GM@KBe
p:until	QMX9DQ
p:unverändert	E^:F>V
p:updat	+I5?fg
p:update	9IJIR[
p:upkeep	_L@L=G
p:upper	MIZY7L
p:upright	@K]KEL
p:ups	LKdC]3
p:ur	ZJ:M^>
p:uren	IK:a;Y
p:ursina	AK6I;k
p:us	RCQS0_
p:usage	R8UJ=T
p:usd	H>=U.^
p:use	C=:a:k
p:used	M8S;QT
p:user	AHDLHc
p:using	HM<YIa
p:uso	REd95F
p:ust	Sh4XH6
p:usted	P]&Tj5
p:usual	YJ5FQY
p:usually	BNBLcI
p:usuario	6?j?8C
p:utensilerie	Q<^D>L
p:utente	GHDL@h
p:utenza	XJFK@[
p:uur	"Y41aa
p:v	R7B:=e
p:va	SdYII5
p:vacacion	9HPYNN
p:vaccination	<ACAj8
p:vaccine	17VH(d
p:vacuna	:J]@d<
p:vak	KNDOJa
p:val	9I<BYT
p:valable	QQTC5Q
p:vale	+=?B_Y
p:valencia	AH8LBn
p:valeur	8JaIGW
p:valid	KB@BZ[
p:valido	BKc>R:
p:valle	7CBa?^
p:valley	A@@NIn
p:vallé	HKEMIc
p:valor	Yg6D1<
p:valore	EH=IBi
p:valt	7Z9a7U
p:valu	2K@L;u
p:value	?9UJ^P
p:valuta	BCd=7J
p:van	Y=J:NZ
p:vanaf	&R-2Uh
p:vandamme	HIBLFf
p:varie	CEJ>f?
p:vasseur	AJ;I<q
p:vast	7<UUBX
p:vaste	HK@JUW
p:vat	dI*CaM
p:ve	EJ?dV?
p:vece	DCi9X=
p:vecino	TC9@Gb
p:veel	<aPB6a
p:veertien	=BX>d?
p:veg	BIXW:a
p:vehicle	N9bC/J
p:vehículo	W8L]6N
p:veicolo	;FWGCa
p:vence	o%1[VD
p:vencida	6MLOOk
p:vencimiento	k=E2;J
p:vendredi	@E=CRa
p:venerdì	CL;GYW
p:veneto	QU?IIO
p:vengono	;aRNKN
p:vente	YJ7K?b
p:verandert	>D[E7a
p:verano	;HFAbI
p:verbal	JL@MaM
p:verbale	OD3I(u
p:verde	DEVZ>P
p:verein	UI3S_C
p:vereinbart	lUA;.I
p:vereinskonto	>a@K0a
p:verleng	=W^VJ=
p:verlengd	K4MaV@
p:verlengen	<R9QRX
p:verloopt	?Ec@Z<
p:verlängert	PUTW2E
p:verlängerung	N4L^-V
p:vermieter	LJF>H^
p:versamento	9HKO[X
p:versare	p7J<.G
p:versata	:@_MIT
p:versato	8;eI;O
p:verschuldigd	WBSJ>Q
p:versement	WZG>1K
p:versichert	5GUA9Z
p:versicherte	CH:KCo
p:version	CK9NGk
p:versé	8>[=QZ
p:versée	C=JLFb
p:vertrag	@JP[/W
p:vertragsbeginn	AFeB=@
p:vertragsende	;K[ZQ:
p:vervaldag	Q:0KPX
p:vervaldatum	Y-,@^C
p:vervalt	694>Ui
p:verwacht	KKEL;h
p:verwarnungsgeld	UE;A9Y
p:verwerkt	DF;IGf
p:very	'96DZa
p:verzeker	C?dQX7
p:verzekerd	<=g@P=
p:verzekerde	BIIJJc
p:verzoek	>C=H:n
p:vets	<GBIBe
p:vez	P6VW(Z
p:vi	B?XX2X
p:via	"PEAab
p:viaje	GE]W6K
p:vice	BMFNIe
p:vidal	CJHMk7
p:vidange	o6.LJ7
p:vielen	:SACbG
p:viene	4;aaFF
p:vient	?Z;Mb@
p:vier	QY';8a
p:viern	<R]>V@
p:vieux	DD2Ia[
p:view	>INJ_J
p:vigencia	5NW:9R
p:vigente	K>bD6C
p:vigueur	<LTBg5
p:vijf	>ZQL:P
p:village	WMEM?W
p:vin	;JiIB;
p:virement	g/N8EF
p:visa	8]L>IV
p:visit	R?aEGD
p:visita	EOgD?F
p:visite	QU7FWO
p:visitor	>GcL[6
p:vittorio	R;AJFU
p:vivienda	Q:BKAa
p:vo	>BBNYW
p:voici	;GVISS
p:voir	G<?a;G
p:vol	?K;K6q
p:voldaan	>1[I2Y
p:voldoen	g6_?.?
p:volgende	4k:PS<
p:volta	Ja=L<P
p:volte	;K?J]Y
p:voluntario	a?FDHF
p:vom	GRAC7h
p:von	]I](4V
p:voor	K6AIXY
p:voordeel	Q64>4c
p:voorstel	aAHLa5
p:voortgezet	KHGJDc
p:vor	Z=C2WP
p:vorhanden	BL7=?l
p:vorher	0TS;aC
p:vorig	LK?FTP
p:vorst	FH@JAk
p:vorstand	a]Q=>G
p:vos	"bm3AB
p:voucher	s;a?.,
p:vous	66N]T[
p:voyage	@LDKSa
p:vrij	.9@g_@
p:vrijdag	ILDLaD
p:vroeg	=DNAEf
p:vroom	:E_K:S
p:vu	R>0DOe
p:vuelta	9D>EaT
p:vuole	HK?FaG
p:vystavení	eFAG>?
p:véhicule	%EX4Gb
p:vélo	UCLO<T
p:w	08e?MH
p:waarde	=CEGaV
p:waarvan	>=NK9e
p:wage	?<)8Oy
p:wait	a;QU>F
p:walk	:E:DeI
p:wall	LNeLM=
p:war	6PW@F^
p:ward	:FWH5^
p:warehouse	=K]I6Q
p:waren	dF3=)c
p:warm	:F_E^>
p:warrant	:H^J;P
p:warranty	<EcI;K
p:wartung	<>dK2N
p:was	FTD4P^
p:wasn't	{JKA4%
p:wasser	XC+GOU
p:wat	>4R2%p
p:watch	ELaNFK
p:water	a8E:.b
p:wattle	KHaMZ=
p:way	OA3W-d
p:we	PQJGaD
p:we'd	RAj6K8
p:we'll	1N"aSh
p:we're	Q3<QKa
p:we've	L-aI6]
p:wear	:_JHYE
p:weather	@MHN@h
p:web	?JaCBQ
p:website	IKJJGb
p:wed	MIC<Pa
p:wedd	YD]HP<
p:wednesday	+ILNQ^
p:week	<SaESI
p:weekend	YE@DZE
p:weekly	R;IJOQ
p:weer	JU;X<]
p:wegen	9B9^2l
p:wei	BJ?KHh
p:weiter	PP:f=N
p:weitere	1AZ[)W
p:weiterhin	QDRZ@L
p:weken	.X^:d7
p:wel	9:R9UT
p:welcome	1HT@MX
p:well	0ZH>Ge
p:wenn	L8Y;TQ
p:wensen	IK?H=g
p:went	KR3H.h
p:wer	5WkK:>
p:werden	;X):W_
p:were	[SFC6R
p:werkdagen	2CRD7i
p:werken	AQeBa0
p:werkt	^Y=MGA
p:weten	1;0TJg
p:wharf	?IHKJa
p:what	M[A8AX
p:what's	KKRJ1j
p:whatever	WK;_PB
p:when	M2LFMW
p:whenever	FI<KGg
p:whether	=HNIAd
p:which	^8S:1W
p:while	;@DGKa
p:whitby	?I9MEo
p:white	@CfG[6
p:who	+P?1ia
p:whole	:P@XAe
p:whom	INABVd
p:why	8I8A.s
p:wie	ELO6XT
p:wiebe	EMDNKe
p:wieder	L1ZHSH
p:wien	HLHOHd
p:wij	KU<=^O
p:wijk	HFAM@c
p:wil	ZDKQ)[
p:will	1ZEWhI
p:willkommen	BKWJ_<
p:wilma	LOCONa
p:wilt	)<TUFV
p:window	_BUC=E
p:windscreen	;K]L;[
p:winifr	=KFMEh
p:winner	9KKOEi
p:winter	J@1Q(|
p:wird	L@VHe>
p:wish	:ASCJY
p:wissen	JGHJCc
p:with	;WNEdH
p:withdraw	@INBVU
p:withdrawal	1E9HQj
p:withdrawn	'F=FTp
p:within	H@LBaM
p:without	Y17OPY
p:wo	-?+AYZ
p:woche	IM=MNa
p:wochen	7]H/cJ
p:woensdag	3@@?Pg
p:wohnbau	fGBMHA
p:wohnung	?H9EXd
p:wollen	B_<VDL
p:wolter	b[;>aA
p:won	6E<HOj
p:word	,GTHs4
p:worden	QAXHh2
p:wordt	%KFbBc
p:work	C17=ab
p:worker	<ETJ?b
p:worry	WM@K?V
p:worth	(ZZKQW
p:would	;P]VS>
p:wout	8CWJYK
p:wouter	EG=KCk
p:woz	8BCIWb
p:writ	BHI<=f
p:write	[HOT2S
p:written	VISW-U
p:wrong	CD:?_X
p:wrote	fH[B4>
p:wunsch	=G9HKh
p:wurde	<J.2.z
p:www	EIJJ?e
p:wäre	UK[@>E
p:x	dPIE5I
p:ximena	CIBOIf
p:xx	@EUE9b
p:xxx	aG@I?F
p:y	J8XQ5_
p:ya	QLJU_=
p:yann	XUXLI@
p:year	UItT?-
p:year's	o<V]Z"
p:yearly	Y>WZV1
p:yellow	CLBGPb
p:yes	R<H_BI
p:yet	Q>a@W:
p:yildiz	GIGLDf
p:yilmaz	JLbM=H
p:you'd	FaZNRF
p:you'll	9Q.S;s
p:you're	R0fPO@
p:you've	>YjHK@
p:yourself	9FTFaM
p:yr	V@XG:M
p:yusuf	NJeJAA
p:z	&FLGPp
p:za	W@JTNC
p:zaal	P:PDOS
p:zahlbar	aU0B:P
p:zahlen	aHF9WD
p:zahlt	?>PBWZ
p:zahlungsplan	kK?C:6
p:zahlungsziel	^<6Jd;
p:zanchetta	Y>Y9SG
p:zat	YLDM:[
p:zaterdag	5:M>cJ
p:ze	#9c5N_
p:zeggen	RBB?[O
p:zeit	=[F>SU
p:zeitraum	8?YD:Y
p:zelf	kS]2H4
p:zero	dKHH9A
p:zes	<VaF-X
p:zet	;a=X<O
p:zgraggen	]M>NKU
p:ziehen	C_YU.J
p:ziet	=FaJ6j
p:zimmer	<JEMBp
p:zin	BN@g5H
p:zinssatz	=@VD@U
p:zit	2Pc8EE
p:zitten	JLFI;j
p:zo	8XUDXG
p:zoal	FEEDIf
p:zona	LFNK7f
p:zonder	S6H8YX
p:zone	U9aC)N
p:zoo	[?_NH:
p:zorgverzekeraar	FKFD?b
p:zu	b,;RUO
p:zum	:REDcK
p:zur	<6MGPe
p:zurück	9SRAaU
p:zusammen	aZ1;4J
p:zustellung	;EVJ:_
p:zusätzliche	CHINNa
p:zwar	;EWCF[
p:zweite	R>XAa8
p:zwischen	;GdC^7
p:zwolle	6CQDW[
p:zähler	;HWBaH
p:zürich	;>OF[T
p:{x}	?IcB_L
p:¤	lY<K7O
p:ª	?RIHZU
p:º	FcE?TJ
p:à	dFQGV;
p:ça	C<OTTN
p:è	h9L%UK
p:échue	d?7D<L
p:échéance	[XSR>=
p:école	FN@NBg
p:électricité	WX<KK8
p:électrique	a@aJ?>
p:émise	<GJJFa
p:énergie	XFSU>K
p:érabl	8KYK@^
p:étage	MM?OMd
p:était	bD3C7S
p:été	NDV-RU
p:één	8QY5TS
p:êtes	,QMa*g
p:être	6?LFaL
p:última	J^BAe3
p:último	CWH9)i
p:účtu	ZC8G7M
p:über	Q/Y0WH
p:übergeben	>JYKKW
p:überweisen	I*J44k
p:überweisung	b6TGG=
p:überwiesen	7B2<]^
p:částka	_FDH@E
p:क	fICJE;
p:ब	[C>F?L
p:ल	[C>F?L
p:⏎	LHS@Uf
s:! del	GN@NBg
s:! die	CLcJOB
s:! for	jHINI9
s:! il	DKBA<h
s:! it	PM3G:f
s:! je	FIbIZ9
s:! last	RF,CWY
s:! the	=KCNAh
s:! your	9H[LPQ
s:! {x}	CM9NHk
s:! ¤	P>MHIV
s:! ⏎	YA5?aG
s:# !	PC7GRX
s:# %	@XaMLC
s:# .	]E]E6N
s:# :	_QHM^8
s:# ;	<GPF/h
s:# a	=NMO@e
s:# aan	)VELZa
s:# ab	Z?1WNX
s:# ablauf	EJoLJ2
s:# abonada	;CZMMY
s:# abonado	>IIONe
s:# abonnement	AKMKLa
s:# abono	<GHOOf
s:# acconto	C>MMLb
s:# account	IU@IEW
s:# addebito	;[>IEN
s:# advance	=IKNLf
s:# after	a==HRG
s:# ahead	DG7[UU
s:# al	RTLY&J
s:# all	KDAI8c
s:# am	aK[B-<
s:# an	OZBa6G
s:# and	Y4HEaD
s:# ante	K?:78h
s:# appel	cGBLAD
s:# are	eZ:H;A
s:# assessment	5JHNBn
s:# at	hB/A6X
s:# au	JT_60O
s:# auf	aB0E<a
s:# auszahlung	5=<HFm
s:# auto	WYVEI@
s:# autopay	?cLLM?
s:# avant	a=1f9;
s:# ave	XGYJ;H
s:# avviso	BaCLLE
s:# b	J72CcX
s:# back	NE=K6^
s:# balance	[?aMIB
s:# band	JNCNOb
s:# bank	aCAK;O
s:# bar	CHINNa
s:# be	cXMD/C
s:# before	W=CUVF
s:# bei	aIbFG3
s:# besteld	DGGNGh
s:# bestellt	BJFL@k
s:# betaal	cHLIM=
s:# betaald	@:aIJ[
s:# betaaldatum	,ZEGJf
s:# betaaltermijn	R<?GIS
s:# betalen	H=]GHW
s:# bezahlt	P68LEg
s:# bill	B=_IEO
s:# bis	BIM3]R
s:# bitte	hD7Y8:
s:# bonifico	b9FE?F
s:# book	?M]LSB
s:# both	kIKOJ6
s:# bought	CJNNKa
s:# bring	lJEKI3
s:# busines	GJ9LFf
s:# by	i-KL%M
s:# c	8ASH1_
s:# call	TLBB_=
s:# canone	9^AMIU
s:# card	@+HD<r
s:# cash	rGIJW,
s:# certificate	EK?JAg
s:# chacun	@lBIC6
s:# charg	ICV@>Y
s:# charge	lH>JF9
s:# check	KH5KeC
s:# chf	@XUQFS
s:# child	bKEBU7
s:# choose	>IA?j8
s:# claim	<TULHS
s:# clas	CNHM<a
s:# clear	gJCMI:
s:# clos	)C0HYo
s:# close	SG?JL_
s:# code	QAEY>X
s:# collect	2cAL<Z
s:# come	U2:D1a
s:# commenc	5FXIJQ
s:# con	S8aC:J
s:# contract	cING<E
s:# court	?@NI:f
s:# cover	=D[JII
s:# credit	5>fLCP
s:# cres	;G>OJn
s:# ct	=DILLj
s:# cuota	_>>JHN
s:# da	b]]>1*
s:# dagteken	EJCMFk
s:# dal	U6I?4a
s:# dalla	7f4GDQ
s:# dat	D^;=[E
s:# data	]R;H<M
s:# date	aW8GIN
s:# dated	4LJNIn
s:# datum	WD:B5a
s:# day	FGPK>^
s:# days	+_bB2T
s:# de	DSa9IR
s:# deadline	Y>??SI
s:# deal	AJHIJa
s:# debit	Wb3D43
s:# del	V?[B#U
s:# delinquent	hIBLJ6
s:# deliver	>IKK[L
s:# delivery	X?;Hm0
s:# deposit	LCEJ?a
s:# der	KWOZ5Q
s:# des	aFZH8E
s:# desde	A@TLK[
s:# di	H[Q@KO
s:# die	MT6FUQ
s:# direct	@^IKFK
s:# dose	7A@K^O
s:# down	3IYNK]
s:# dr	[E>M_B
s:# drie	Z3KMJP
s:# du	CACUEf
s:# due	aV0CHD
s:# día	WC5DKa
s:# e	;V<IBf
s:# each	X<7I=W
s:# eerste	NTFM?S
s:# effective	:F6MKs
s:# eiche	:CDLm4
s:# ein	=aOONN
s:# einddatum	GKcLH<
s:# einkommensteuer	JMJMMa
s:# el	LH=C?i
s:# emitida	CKHMLc
s:# ending	2<_IIK
s:# ends	GIpK@3
s:# entro	cA14.Q
s:# est	Zb]KF6
s:# et	TC<DOV
s:# euro	ZMQ?:G
s:# exp	AFoKD3
s:# expect	a@<K>H
s:# expir	B>_CDH
s:# expiry	<GYKGM
s:# f	VGTG;P
s:# facture	CHKNKc
s:# factuur	OE@LJW
s:# family	:LJNBk
s:# fecha	KV&=2^
s:# fee	QE2E;a
s:# filed	HNEOCc
s:# filing	JM=NMd
s:# final	lE^LJ*
s:# finish	fI_HC7
s:# fino	/Qg;7J
s:# first	Va7E7C
s:# fixed	7I[MFU
s:# for	V;E=bE
s:# fr	ZF=GDR
s:# frau	FLGNFd
s:# free	aB9E1e
s:# from	H8BG<j
s:# ft	dCYI5:
s:# full	fE>IGC
s:# fällig	NRIE1T
s:# fälligkeit	X<A_>F
s:# für	0?3XPf
s:# gas	HN@NFe
s:# geldig	KJbKJB
s:# gelieve	aFMLHB
s:# go	Td3H6J
s:# goes	=Z<LD_
s:# good	2=XHBV
s:# graag	jIIK;;
s:# guarantee	GNfNM9
s:# gutschrift	AK@LIe
s:# gültig	HHfJI>
s:# h	4FJIJg
s:# ha	bH>K=O
s:# half	IQ8C7a
s:# has	[HTJ6L
s:# hasta	H?FNG]
s:# have	LI?K:j
s:# head	gA/EVH
s:# held	_G?LAE
s:# het	=bR=?V
s:# holiday	CNfOJ;
s:# if	bG:EOD
s:# il	JC8?aZ
s:# in	VEE<XP
s:# incasso	?EFJJa
s:# inicio	[K>JCO
s:# inkl	NXE=>X
s:# installment	8CLMHj
s:# instalment	O0HKH[
s:# interest	WD8LHS
s:# ip	CHINOa
s:# is	a:VF1E
s:# iss	?KTMCU
s:# issu	DJ4NLu
s:# issue	?KFNKh
s:# ist	d<^D0>
s:# it	^:MT&S
s:# it's	fK:GDN
s:# iva	Ee=D:P
s:# je	1NIG_a
s:# jeweil	aZCJF9
s:# jusqu'au	UBY@5H
s:# k	;IGKDa
s:# kindly	gHIJ8B
s:# kontostand	HIINHa
s:# kun	EKEIa>
s:# kwh	:;qEH4
s:# kč	_FCI@E
s:# l	ADXL@X
s:# la	<[->"w
s:# laatste	SKhGD-
s:# lane	VDII?V
s:# last	T<N@TM
s:# late	2ANNNn
s:# later	JH@>A_
s:# laufzeit	IK/HGp
s:# le	MC"KLo
s:# leave	aK;B7P
s:# lectura	HKJOKa
s:# left	9AcKZ?
s:# lo	IIX=ZE
s:# location	>F<NMl
s:# maak	hCCJB<
s:# maand	EV>P;Z
s:# mahnung	29>K?r
s:# mes	4a5fY0
s:# mese	6;DaAg
s:# meter	HOLOGa
s:# minimum	MLkMM4
s:# mise	HLENKd
s:# mois	HZ8HA]
s:# mon	?MFLZQ
s:# money	gMFJ?>
s:# month	:UKa4]
s:# mr	@NKOMe
s:# mrs	IK@NKh
s:# must	aI6C4U
s:# n	_P?FAL
s:# nd	<B@LGm
s:# need	aMGL?M
s:# net	N9AFBZ
s:# netto	S;9C<]
s:# new	t=@K?3
s:# next	AGNB"l
s:# nicht	e;<GIQ
s:# niet	fJ:EV>
s:# no	A;J5.n
s:# non	dH@BCF
s:# not	QBAF7]
s:# notice	<J4G?s
s:# o	?I:YAa
s:# off	?Z"?/}
s:# offer	GJEMHa
s:# og	AF:HMd
s:# one	G?[JFQ
s:# online	NLFJ<a
s:# ontvangen	XZGWE>
s:# op	DANU.c
s:# open	]K9LAQ
s:# or	NbN?a2
s:# order	LU?LAY
s:# our	bIHLGC
s:# out	gK.K=E
s:# over	TDSK@R
s:# p	?<cB7K
s:# pagabile	kAB@C7
s:# pagada	dAHMM?
s:# pagado	>BFIaX
s:# pagamento	[a?ID5
s:# pagar	ZZBKH4
s:# pagato	,C=C]b
s:# page	aNGNKC
s:# pago	U_AKF7
s:# pague	aKMMM?
s:# paid	I<LH@_
s:# par	M]AP9O
s:# parcela	aHNOPD
s:# park	FMCNDc
s:# part	b33E?J
s:# pass	>IWMDU
s:# past	jH=NG;
s:# pax	GNMOGb
s:# pay	o@5E@@
s:# payable	aF@FBM
s:# payment	BdBG@W
s:# payé	::dLIN
s:# per	L@UBHV
s:# period	/EfEFG
s:# periode	9H;D@q
s:# periodo	UG5LH_
s:# person	<HFL<o
s:# plan	3<PD<k
s:# plazo	P>BaFN
s:# plus	7XFXGa
s:# policy	3H[HFQ
s:# por	_=?T5L
s:# pour	X>BE?P
s:# premium	;C;M9l
s:# price	AK<NHe
s:# prima	F@E=9i
s:# print	ENIOEf
s:# prossimo	>aGGU;
s:# quartal	T]=D>D
s:# quarter	qV>JE+
s:# que	<;K?6q
s:# r	j/IG:?
s:# rata	gU<E5?
s:# rate	vSXIF"
s:# rd	cJ?NLM
s:# reach	FI:X5f
s:# read	AMCNIi
s:# receipt	9JEMaH
s:# receiv	SC?JCU
s:# rechnungsdatum	DJIMKi
s:# registration	bCaMK6
s:# return	VCR<LP
s:# rise	9FTIBa
s:# road	8HaK;N
s:# row	UI1LEf
s:# runs	>JKMJY
s:# réglé	?YWLLH
s:# s	O=GI6a
s:# saldo	IDCF@e
s:# sale	IJFLKb
s:# salle	;MHOZR
s:# sat	9FBIKc
s:# scad	QS6LMU
s:# scade	Zb:E<G
s:# scadenza	G<N:@a
s:# schedul	S-EMJa
s:# se	iYJT.2
s:# semestre	AA9CYb
s:# sent	BIMNDb
s:# sera	<cBJGK
s:# service	PHEK>b
s:# settl	XJ=L>f
s:# settle	rHDJ?0
s:# settlement	_>@KHE
s:# share	aJHNJC
s:# si	WXQSV.
s:# sin	8UVD@Q
s:# since	WL>MAa
s:# sind	AJ9FaU
s:# skip	ELaY>M
s:# skonto	bB>FCG
s:# so	UEAF7X
s:# sold	KMAOLd
s:# solde	5GYHD[
s:# sont	6GEFTb
s:# special	bD9MaK
s:# st	1IMLFq
s:# stand	?IQNHa
s:# start	X@cG>@
s:# stationnement	RL?JMS
s:# street	RE/BbN
s:# su	46PJ6o
s:# sur	aBAJBV
s:# t	C=T?_J
s:# take	_M:M;P
s:# taken	Mc<KAJ
s:# targa	HMENAi
s:# tarjeta	3/fLJ]
s:# tasso	@MjKK4
s:# tax	4U8MFj
s:# tb	=HCMNi
s:# te	JADD:_
s:# term	O9]F6P
s:# termijn	Z7HMJK
s:# termin	aI<L_9
s:# termine	eF3:e6
s:# that	THJE[?
s:# the	ZR@PAP
s:# this	a^S8/E
s:# through	0DBNJr
s:# to	^>2JA]
s:# tot	PIaB2K
s:# total	Wi3B:8
s:# trimestre	GR9GB]
s:# ttc	3Gf:4N
s:# two	Q?FMf@
s:# u	9>+gGZ
s:# uhr	5G=G4w
s:# uiterlijk	X@@9TK
s:# uiterste	P9DEIW
s:# until	CFcG>F
s:# up	=KoJ><
s:# us	RECF<]
s:# use	9GTE5^
s:# uur	6a>E8[
s:# v	>JBMDl
s:# valable	HKhJK;
s:# valid	6CMGAZ
s:# valuta	PG>HFZ
s:# van	MP3E4g
s:# vanaf	IJ;K<l
s:# vence	Z8<ACV
s:# vencimiento	a[:H>.
s:# verlängert	GFBaJN
s:# versement	R>BKIU
s:# versé	<ILOLg
s:# vervaldata	aEFNLD
s:# vervaldatum	_WBA@:
s:# vi	BC>LIl
s:# vigencia	a?EJJP
s:# virement	=JNPNd
s:# visa	;7<KCq
s:# voldaan	H=LNM^
s:# volgende	b8FM9O
s:# vom	FMIOMb
s:# von	KY=KFW
s:# voor	k>4H3@
s:# voucher	RKDK@a
s:# vous	R=7N]M
s:# vto	c?=MGB
s:# vóór	gGC>E>
s:# want	[GCL?O
s:# was	LJ<MD_
s:# water	7E=LHo
s:# way	QI<LJa
s:# we	_]0<GG
s:# we'd	]KF?7S
s:# we'll	>V2FT_
s:# week	PP/C2[
s:# when	f=6H:K
s:# which	d;AI:K
s:# wij	BQCHAa
s:# will	6Q^IYK
s:# wir	d_=E@3
s:# wird	:abFCE
s:# with	9=gAUX
s:# withdrawal	la=HE*
s:# wordt	7eCJIE
s:# work	EIdLI@
s:# would	GMFLAa
s:# x	EWCE>X
s:# xx	LKEOEf
s:# y	GShHB9
s:# yard	GL8OKi
s:# year	^XFX6@
s:# you	Y;LLBP
s:# your	XOEW8R
s:# zahlbar	a"9C?I
s:# zeitraum	GMHNMa
s:# ziehen	Y_JML0
s:# zu	^=V<9E
s:# zum	=NPKbA
s:# ¤	RMUF@R
s:# º	4A<K?v
s:# à	S(Q8VQ
s:# è	^;@KBW
s:# échue	a:<JHH
s:# échéance	V&FF@Z
s:# último	UIC@KX
s:# überweisung	FGDD=f
s:% #	MORF?S
s:% .	1?gC=E
s:% a	P@VIBN
s:% bis	LD?GE[
s:% el	<KP>>]
s:% for	QKCJ<Y
s:% new	<EaKLG
s:% the	aJYM9G
s:% with	aNKMHB
s:% {x}	ZG@DFa
s:% ¤	W_BML@
s:. !	[GWFf)
s:. %	OX^J9C
s:. .	;IaH:U
s:. :	SJS<AS
s:. a	5ST[d5
s:. abonnement	B?B>Hf
s:. account	mI6E<J
s:. agreement	INeMK<
s:. all	ZK@K?S
s:. am	"R/<^W
s:. amount	f:HMI>
s:. and	LCeGK<
s:. annual	CKaLMF
s:. ante	bE1]Q/
s:. are	PCT=*[
s:. art	DH0HaN
s:. as	HL9M_K
s:. at	QH5EVY
s:. auf	BL1VCi
s:. avoid	5L>^>l
s:. away	EMCMGc
s:. b	EH3HVX
s:. be	[a/FY;
s:. before	cB,HQF
s:. begin	:JaL9V
s:. betalen	9LMMIh
s:. bill	CE?JGb
s:. bitte	BG14v(
s:. bitten	^KGGW9
s:. blijft	aUaF>5
s:. bolletta	HLJNMa
s:. book	:JO@PX
s:. born	LMCNNc
s:. bring	_K9IJW
s:. buchen	1cEIIF
s:. by	_8]DG>
s:. c	PG7>Rd
s:. call	aL9D:X
s:. can't	<HgHW1
s:. charg	@H?LMh
s:. charge	[V;E<J
s:. check	/X:KLb
s:. clos	2F,F2~
s:. collect	Wc=J_-
s:. come	REXK5T
s:. concert	@KDKNX
s:. concierto	IJHKbA
s:. contract	JLgFI9
s:. could	WKCKX@
s:. cover	@JdKGE
s:. cuota	=UDMJ[
s:. current	HMpLH/
s:. da	5AZ=UU
s:. dal	HGAI?i
s:. das	P9a77N
s:. dat	bCCa>8
s:. date	^4PQ"S
s:. dated	?JJNCk
s:. datum	3KaMHG
s:. day	g_KGA/
s:. de	WAN:aE
s:. debit	V_VK?6
s:. del	,Y^C8R
s:. dem	F?9GBm
s:. den	O?WAQZ
s:. deposit	QHCKfB
s:. der	KQ:;Ka
s:. di	<U<G9c
s:. die	=MW4<d
s:. dit	eCDH=A
s:. do	hH,K9Q
s:. dob	JIFMFf
s:. don't	P>HIAZ
s:. du	:b[I>>
s:. due	[6<I"b
s:. durata	IJlDB6
s:. e	LM3B9m
s:. eerste	KUR@QN
s:. el	dBCI^@
s:. en	e<N2MF
s:. ends	>Dd<@C
s:. entro	QH;YT>
s:. er	iLIBI8
s:. erste	OT0EB^
s:. est	AV@?8f
s:. este	aKFCZ@
s:. euro	aGJMIC
s:. exam	YHCK1Z
s:. expect	PM?J=]
s:. f	CLBMf=
s:. fait	;E4FSb
s:. fecha	d>@E4M
s:. fee	aKFLIB
s:. fees	AH8F;r
s:. fibre	GKFMKf
s:. final	9FFOFj
s:. first	?PEEU[
s:. for	H>?X=c
s:. free	ACVJ9W
s:. from	[;0J9W
s:. geboren	GIHLLc
s:. geld	R?@=C[
s:. get	=FGFaW
s:. good	=M?KBg
s:. got	_NUMC>
s:. h	DMDKGf
s:. haben	:FKZ1_
s:. had	?E=EDn
s:. half	HJDM=j
s:. has	7JVHeE
s:. hasta	[J<bS9
s:. have	;8T_[J
s:. he	KM?>YV
s:. het	f0<NBM
s:. hire	RNcOL=
s:. hold	_L;LVF
s:. huur	ZZ^HF4
s:. i	_=2E3T
s:. if	eC;SQ@
s:. ihr	9EoG79
s:. ihre	6OZLGT
s:. il	b0]D@F
s:. importo	_:?KEH
s:. in	PcXRN8
s:. instalment	>6DJHk
s:. insurer	8HdMKC
s:. is	dGI>7O
s:. issu	IMIHGd
s:. ist	X5K4XN
s:. it	[>Y>X5
s:. je	H5N6_Q
s:. join	AL]H>V
s:. keep	L;^AEO
s:. kunnen	CLAH9h
s:. kunt	RHa/BP
s:. können	SL=9WW
s:. kündigung	HLKX?V
s:. l'assemblea	GIGJh9
s:. la	7AaAGa
s:. landlord	XF=L;Z
s:. las	FH@JNa
s:. last	a>VPM=
s:. le	_.EBQM
s:. les	KW98+a
s:. let	OLSAZ9
s:. letzte	CB?C^R
s:. letzter	VHRX?E
s:. like	[K>ETE
s:. link	CI>J^S
s:. lo	]@X:6N
s:. look	UKYK=N
s:. los	UQ?F6^
s:. mail	GI;GBi
s:. make	RBN@,Y
s:. maken	9KDE__
s:. man	IM>NSS
s:. maturity	4HfLFB
s:. may	CFR@8f
s:. me	^EY:U8
s:. meet	5GGLP[
s:. mme	;DZK?S
s:. money	kLFI=7
s:. mot	LNbOM=
s:. must	LEkIR,
s:. my	bNVKD>
s:. müssen	7]26Xb
s:. need	aB%[?K
s:. neue	aF8I@X
s:. new	)Y_J6U
s:. next	UGL@0a
s:. nicht	EK3XYF
s:. no	VEZQJ@
s:. non	YC0XNJ
s:. nos	?F9C5q
s:. not	SH*?aR
s:. nota	?JKNGf
s:. notice	7KBW=c
s:. nous	_RGS?G
s:. nuevo	GH>JGh
s:. nuovo	aK>K>H
s:. of	k^8E=>
s:. off	g?8D8G
s:. offer	LMDLBb
s:. office	7K=H4u
s:. old	FK.KKs
s:. on	.mNZID
s:. one	g=lE/,
s:. ons	EF6:ba
s:. op	R5)[j9
s:. open	7F2IfH
s:. or	TMaG77
s:. order	5a?J=P
s:. other	bJ?I=F
s:. out	EA5JaX
s:. partir	JBaLHC
s:. pay	aA[I@F
s:. payment	c?=B@E
s:. per	aBYN0A
s:. period	aDAJJK
s:. periodo	EFaHHE
s:. peux	fLEEA>
s:. policy	CHaKGF
s:. por	IC7=V^
s:. pouvez	:IWWT1
s:. precio	9H=@Bm
s:. preferisce	I?WYCF
s:. present	?AiGD@
s:. prezzo	EL5H@k
s:. pric	MMWL?N
s:. prochain	@eGM[8
s:. prossima	E[BL9a
s:. próxima	O_?EX>
s:. próximo	@gHHH6
s:. que	fW4TZ2
s:. r	=GVI?Z
s:. rate	7DSJIe
s:. read	LLIOh8
s:. receiv	3KINJl
s:. rechnung	@NOOId
s:. recht	HJVJ:a
s:. renew	a?D^G>
s:. runs	aHaE@<
s:. scadenza	U4WHIR
s:. scala	FL>M:j
s:. schrijven	TaGJE9
s:. send	VC;DJX
s:. service	5HTK>]
s:. servicio	JG@NMa
s:. shall	AV@J>b
s:. share	W@BLDO
s:. should	=H>HFi
s:. si	0>@[fC
s:. sie	RK"TaE
s:. sign	<G5G6v
s:. sind	a^XI9A
s:. start	TF5JXO
s:. stay	KK8DEe
s:. still	WGM]6M
s:. stop	RAV]W5
s:. studio	CIDMHd
s:. su	U3o@0H
s:. sunday	SIAG9X
s:. suo	BLfBa0
s:. swap	YI?KVH
s:. take	Te4C[8
s:. tax	>OANaP
s:. tell	GNJ8l@
s:. term	AGAE>h
s:. termine	a@5[@T
s:. that	WeOA:G
s:. the	dMBVBG
s:. them	LNdK;<
s:. this	YVQ8JK
s:. time	P@W@^B
s:. tip	MLFOFb
s:. to	K<JTZI
s:. toward	.F>NYa
s:. transfer	aNJJBC
s:. tu	VMeE>*
s:. u	TT:T]7
s:. un	SJCU=U
s:. unles	kLCEG:
s:. up	kJAD5P
s:. us	RELBg*
s:. uw	X<RR/Y
s:. valid	EJ4J^c
s:. van	YG8G5c
s:. vanaf	NJ@MEg
s:. vi	cGBJ7H
s:. volgende	UZ?E@J
s:. vom	UJWK?M
s:. votre	/YXB[D
s:. vous	X;S?aB
s:. was	:H]K=U
s:. water	CJ6MFm
s:. we	VZ=MUC
s:. we'll	Ed:KUH
s:. we're	0G@L>r
s:. when	aJ<LBG
s:. who	RLaLF@
s:. wij	]^PJ-C
s:. will	U8S=NQ
s:. wit	UEaLLG
s:. would	MKFEaM
s:. würden	EGLKKa
s:. y	7?S;4c
s:. year	=GOH;a
s:. you	gB;OXB
s:. you'd	BNFaO=
s:. you're	nG9C8F
s:. you've	DM_>a:
s:. your	T=GIKX
s:. zahlen	9BYGBe
s:. zahlung	DIHMFb
s:. zaragoza	>FSMB[
s:. ziehen	UVJKG:
s:. zijn	JNFJDa
s:. zum	7I.5_a
s:. {x}	FNZ>FP
s:. ¤	^P869R
s:. à	@8Sh8D
s:. última	?E8@9m
s:. último	8[WW>C
s:. überweisen	V8EE9Y
s:. übrigen	>F>I[U
s:. ⏎	KHcB2T
s:: #	QaPE<Q
s:: %	N@RE9U
s:: .	A>c@1Z
s:: :	4G7IHt
s:: a	YJE@5_
s:: ab	KKFNDa
s:: al	=JUA;^
s:: am	FDdHPA
s:: and	.HcEQH
s:: b	=DSL@a
s:: be	CK4FkD
s:: bill	?L<LLn
s:: bis	5?g?b8
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	BLU<<X
s:: date	Q=>G2b
s:: days	U?RFUD
s:: de	HV*D"t
s:: del	*>GVZX
s:: der	d<8H_=
s:: dr	^@ZKKA
s:: días	<IcF;M
s:: e	aF0G+k
s:: en	JB6F)p
s:: eur	_V7A+H
s:: euro	aaXL*3
s:: example	=BaBCI
s:: f	]G;LCK
s:: first	m<BLI;
s:: for	?MCNY[
s:: h	EIhN:<
s:: hrs	>ETIaM
s:: il	]A3Z-V
s:: in	:O)]VY
s:: is	VGCE9Y
s:: j	GL>NCj
s:: la	;;BEEg
s:: las	DKXK>S
s:: le	OKG;aK
s:: m	U@)b^B
s:: monate	>?Ea@Z
s:: month	XCIC8Y
s:: n	AG=N>k
s:: of	I>Q;h<
s:: office	;NFK=j
s:: on	P7]BRB
s:: op	>T1FMa
s:: order	:h_MA5
s:: p	;<^a2B
s:: pay	fJAM@>
s:: payment	N=FKKX
s:: pays	_?IICE
s:: plus	eJWB2@
s:: pm	5@WWNP
s:: premium	>G?MLe
s:: president	DMFNHb
s:: prima	aVHM3M
s:: r	IV?JVJ
s:: rent	@KINDh
s:: rochat	AI>LEj
s:: su	@AeG8L
s:: t	;EGB2a
s:: tax	_K8L;N
s:: the	^I;JON
s:: to	?B]FEP
s:: todo	eLFADB
s:: tu	<C^LIS
s:: uhr	EJ8K4s
s:: until	?LZHZB
s:: visit	;HWM<]
s:: vóór	kIIJ?7
s:: will	WhDJAC
s:: y	9>VFXJ
s:: year	F@nE?<
s:: you	DE>H5f
s:: your	HGdFY@
s:: {x}	iRaPG)
s:: ¤	_aDG:@
s:: à	BB<FMh
s:: ⏎	O?XGTI
s:; #	KGDN>^
s:; by	^LJNZ=
s:; is	P_1IYH
s:; la	QOZE>P
s:; le	;KV?XN
s:? bitte	;N;XRC
s:? by	XHR_D.
s:? dan	>K?[U<
s:? de	7C6RPd
s:? el	<GY>QQ
s:? het	7FJ[S>
s:? it	.HN5aT
s:? kan	=LU?PW
s:? le	OJ4jC+
s:? moet	ANDS0[
s:? ons	8I6DfI
s:? sie	;KSUT;
s:? the	>J8_W8
s:? us	5L?]P@
s:? your	8JXCk0
s:a !	Z_GGR;
s:a #	MQ@K*b
s:a .	P@PHSO
s:a :	2<ALpG
s:a a	NI;C7i
s:a agreement	NM9MNi
s:a and	W?SO?J
s:a ante	^>:BVI
s:a at	aI9I.a
s:a before	jD.[5Q
s:a by	]CSXR*
s:a dal	FGa[=B
s:a date	?KKI?a
s:a de	CJTFaA
s:a del	a3S@6G
s:a di	7A=@5o
s:a el	G94@4n
s:a en	h8IGY>
s:a entro	iERN8=
s:a euro	4_=Da?
s:a favore	L:;<0g
s:a fee	gHKC[9
s:a for	&FJ;aY
s:a from	CFQM5e
s:a il	ODaF;F
s:a in	F<<[O[
s:a la	GIDHaN
s:a le	9N2FaO
s:a línea	=D=YCb
s:a of	7<Y=pA
s:a off	_M?CZL
s:a on	4AX=E]
s:a period	]JXb6+
s:a tardar	[;1ZIH
s:a tarjeta	=b;IGJ
s:a term	?Mm@F4
s:a until	7LOE<a
s:a up	;INKY[
s:a will	[R;D8P
s:a with	WJ<I[H
s:a year	4XmB<2
s:a you	<KaDRI
s:a {x}	O6tE5-
s:a ¤	L[HD=R
s:a ⏎	/BFOV^
s:aan .	/GCA_d
s:aan uitbetaald	A?MNNb
s:aanslag #	ILHOKa
s:ab .	CM=?R]
s:ab {x}	6_HEg0
s:ab ¤	H@>FEb
s:ab ⏎	WDR8+a
s:abbiamo la	GI6DHl
s:abc {x}	=EfKH>
s:abgabeart betrag	>G:L@n
s:abgebucht ⏎	4b@Gc8
s:abo zum	KNh;I=
s:abonado #	@J^LJI
s:abonnement #	[F1AGk
s:abonnement renouvelle	CL_UG>
s:abonnement ⏎	JL@[GW
s:abonné #	KN@NNc
s:abono cuenta	DADNJg
s:about .	AL?C_P
s:abrechnungszeitraum bis	EKBLKc
s:abrichthobelmaschine #	aGLLIA
s:abschlag #	_N?KFE
s:abschlag ¤	J7FNM]
s:academic #	XE?ILK
s:acconto il	CENONa
s:account #	RO1K>d
s:account :	n@8GV9
s:account account	>LINGg
s:account as	8<JOMl
s:account be	a]aI<.
s:account date	aHFMDB
s:account on	Z]HMK;
s:account r	AMMOMa
s:account the	iO2H?>
s:account to	^J;GaF
s:account {x}	U12DQa
s:account ¤	=:GKGi
s:account ⏎	T^JA+L
s:ach ¤	7JOOPi
s:achebe ⏎	JMKO>g
s:acquedotto colle	OU>LDQ
s:activity to	?MAMJd
s:add to	bGDM?F
s:addebito carta	>b?UDG
s:addebito conto	<PVIGV
s:addebito ⏎	8TT=@Y
s:added your	ZG=K?O
s:addres #	ZHJL>P
s:addres ⏎	EJBMCc
s:adeyemi {x}	KMGNHb
s:advice ⏎	7IMOMj
s:af uw	EI]^?9
s:after .	O@JUA[
s:after :	?M>N]P
s:after year	<K>KBi
s:after ⏎	F@aEML
s:again {x}	9LEM2v
s:again ⏎	;J=K]U
s:agenda ⏎	JKFKbB
s:agm {x}	@LBKYR
s:agre the	5DDNKo
s:agreement #	=E@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement dated	JMELLa
s:agreement made	HL<LHf
s:agreement on	<JZLMM
s:agreement sign	NI@NL[
s:agreement the	INhMJ;
s:agreement this	LN@MLa
s:agreement to	MOhNM9
s:agreement {x}	T=4G]K
s:agreement ⏎	VI5I^H
s:ahead the	PKZL:M
s:al .	aD5aLE
s:al :	UE7E:d
s:al del	:>cSV:
s:al e	;[DIg7
s:al el	UY>DFK
s:al en	9eKMGB
s:al jaar	KJDHBg
s:al op	;FCLJj
s:al tardi	J<:[YH
s:al ⏎	66QS"l
s:all .	_B,<O[
s:all by	dK6J6J
s:all ⏎	8K:NCp
s:alla entro	SIVGT6
s:alle #	;KhG:I
s:alle .	aD;Ba<
s:alle monate	AH4G<n
s:alle vrij	HGAJ;m
s:alle ⏎	EK<H]K
s:already ⏎	=MaD9S
s:also zum	aI[SC5
s:alta {x}	9JbIGN
s:altri mesi	FRXF=S
s:alumno hugo	>GJNLf
s:am #	L2OAD]
s:am .	6KK;U^
s:am dem	XMFIh7
s:am und	b?MTKB
s:am {x}	LW?ADY
s:am ⏎	I2k6N<
s:amount #	UBHC5U
s:amount :	@OAI)h
s:amount be	4e@FB]
s:amount by	cEEKAF
s:amount on	?6GMEg
s:amount paid	:NLOLj
s:amount pay	vAKOM*
s:amount ¤	Y;URGL
s:amount ⏎	j8EIC<
s:an .	V>Ha5H
s:an angebot	>JFEZQ
s:an by	_IWRM7
s:an on	4IRERU
s:an ¤	aL?ZG2
s:an ⏎	:CLDRd
s:ancora al	=J^?TD
s:and #	WbLEP@
s:and .	9?L;Ld
s:and :	LZAD1^
s:and a	<HRI<[
s:and again	BLINBi
s:and agreement	;K>MJl
s:and are	ZLaI4F
s:and at	KLaH[=
s:and back	EM;HgK
s:and bathroom	gLOOL:
s:and be	>Q@E3p
s:and before	AKIE7e
s:and by	_FgG5/
s:and can	NKaE:E
s:and cover	HMCJLa
s:and due	hBUK9=
s:and for	:L=^Df
s:and have	SN:JAZ
s:and in	:KaG]>
s:and is	^KZM><
s:and it	JE&<{0
s:and last	XWeL=4
s:and later	hLX?>0
s:and must	aMALP>
s:and new	BJ:NGn
s:and on	ILkCg/
s:and other	aJCM?N
s:and runs	JNcMI@
s:and the	KWCT3g
s:and to	GEhC:O
s:and until	PLwF4&
s:and up	[J<F<a
s:and us	;MIEdP
s:and work	CLDKFd
s:and you	7]MWQL
s:and your	9A@_?e
s:and {x}	WBQJ=O
s:and ¤	>YNQBZ
s:and ⏎	Y8@BcG
s:anno #	JLcI@@
s:anno corso	HNgMK;
s:annual :	aC?JTJ
s:annual meet	7G>I^N
s:annual statement	HK6LGi
s:annual ¤	SXSK?9
s:annual ⏎	BGHJEf
s:annuelle #	7cMIJL
s:annuo #	?d8IMU
s:another .	;>Xd5J
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	FQb9a;
s:anterior #	S?BNMW
s:anual ¤	6UiSC4
s:any .	LNYM[@
s:any after	2H_I;V
s:any by	SK4;f9
s:any in	RK7DOW
s:any or	IIBJ9d
s:any until	ZMaX><
s:any up	bL0SLR
s:appel fond	JMEOMb
s:appointment on	KMFEk6
s:approv #	4GBLEm
s:approv ⏎	V<7JYT
s:approvato assemblea	dEIMF>
s:apt ⏎	FK=NEe
s:are #	YE>E6V
s:are .	l@g;(8
s:are be	;M@GYb
s:are by	FL]J>S
s:are days	eLFNA@
s:are for	bD7HGL
s:are from	UJ6J[M
s:are in	aY7H8Q
s:are on	N=dYPA
s:are out	NIWK@K
s:are the	6HTISa
s:are to	SAUH6X
s:are until	]F0:"i
s:are up	TNSIZ?
s:are with	7K>J9n
s:are your	NLaLV;
s:arrear #	f@GLJ>
s:arriv {x}	/END4o
s:arrival ⏎	IG<9^Q
s:arrive échéance	;Aa=;Q
s:art #	2RKYWK
s:as .	7[=EXS
s:as :	kW:LE9
s:as as	;^kX;.
s:as asked	]>9HC]
s:as {x}	NL<NFh
s:ask a	HK<EaJ
s:ask the	_IDI4P
s:ask to	OLYG]/
s:asked by	CNIL@c
s:asked to	8J]FG]
s:asking to	=N@E@g
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL=k
s:at #	R;N["W
s:at %	dHOKED
s:at .	C@92Sc
s:at :	WE[?M=
s:at addres	EKaCLG
s:at agm	>NJNKg
s:at am	aJOK0M
s:at branch	cK?MW:
s:at charge	?KFIYW
s:at corn	CNJOFc
s:at crown	JNDOaC
s:at desk	EDHP0h
s:at end	ZISP5M
s:at first	[JDM:N
s:at home	PMAMDc
s:at lane	WN=LNa
s:at latest	[H?GTF
s:at of	ML]I^9
s:at office	<J_>XE
s:at on	EAOD"b
s:at post	^K;Ia>
s:at price	PJ7E<a
s:at request	>G@MHj
s:at street	=L;LYP
s:at time	4M=K<m
s:at ¤	fEDMD=
s:at ⏎	gEKK0C
s:attiva {x}	?AU?=X
s:au #	HC5ePG
s:au .	.NX?[J
s:au :	a<7BSN
s:au de	9fQAV?
s:au du	;D]HBO
s:au jusqu'au	SF:D7g
s:au tard	S?BSOP
s:au ⏎	@[5G+h
s:auf #	<WTFaD
s:auf konto	S43C?c
s:auf ¤	iBDUL2
s:auf ⏎	:J?G@i
s:aura le	CaEJX>
s:aus ⏎	?GBA][
s:ausgestellt :	GN9N=m
s:authority #	FMKOOa
s:auto #	>>D]C[
s:auto ⏎	>@]<?P
s:autolettura dal	GH7Ig@
s:automatically your	8;;LLn
s:automatically ⏎	YVIXC>
s:autopay for	<OVKH]
s:autopay on	?a@NFJ
s:aux du	SU^H=A
s:aux ⏎	ILKOAe
s:av ⏎	>GeML=
s:avant :	OaWV;:
s:avant {x}	CXJD3b
s:avant ⏎	a<_H<B
s:avez un	HFFKEb
s:avis contravention	=NKMFi
s:avise del	=L?Id>
s:avon le	>BGL?g
s:award ¤	DEEMaI
s:año termina	FTZ;FM
s:años ⏎	@?MG[K
s:b #	T6[ETD
s:b .	Da=Hb?
s:b validity	GJDKDa
s:b ¤	2<nLC@
s:b ⏎	H=TG3]
s:baby due	6HCMLc
s:back on	;aaFEF
s:back the	1CYBbD
s:back us	8N@A[R
s:back you	MFbC9N
s:back your	A^HA<_
s:back {x}	9HPJQa
s:back ⏎	FC5IQa
s:baja el	FE5R=d
s:bakker vervaldatum	<MMONf
s:balance #	G,_FMY
s:balance your	aGDMBI
s:balance {x}	RBhMG<
s:balance ¤	X3VH7L
s:balance ⏎	BC2I>t
s:band ⏎	JNCNOb
s:bank .	ZaWG[3
s:bank be	U<7F]G
s:bank by	DI;DXa
s:bank no	fGIMF:
s:bank on	JT?HBX
s:bank or	k>?J>D
s:bank the	6[WNGO
s:bank your	aD>IAU
s:bank ⏎	4F[H=S
s:bar am	AHGNKc
s:based your	_K6NH_
s:basta telefonata	D?ZWBC
s:bathroom #	gLOOL:
s:bay ⏎	HNEODe
s:baño #	AINOMa
s:be #	FcHKBH
s:be .	IEED0h
s:be :	Q:7LAa
s:be after	JE[I9R
s:be and	9IpE29
s:be around	UDaNMB
s:be as	]dRME-
s:be at	aCXF%C
s:be automatically	A@6LIp
s:be back	VK9HaD
s:be before	C?U?[L
s:be by	H1W;SZ
s:be for	R2EZXN
s:be from	nNDDR9
s:be if	aJFSG:
s:be in	^+?>g=
s:be no	gKF=CE
s:be of	6FUINZ
s:be on	OVFF2Y
s:be online	PJIL:d
s:be our	kF>W5=
s:be out	4]1LCh
s:be over	RI;L^O
s:be the	O>69_R
s:be through	cC7KDD
s:be to	P^B5WG
s:be until	aDV6V:
s:be us	QF-_@R
s:be with	F8QVWN
s:be within	dN?MY5
s:be you	-HPGCj
s:be your	.:HFGn
s:be ¤	Fa?J^G
s:be ⏎	0VVLHb
s:bedrag #	?d9FDM
s:bedrag ¤	Y9aMJ?
s:been .	9:c:-V
s:been at	_NSH>E
s:been by	QEHa8S
s:been for	NDfDQC
s:been on	bGHK@E
s:been since	@HaHAI
s:been the	dNBM?J
s:been to	7G@GWd
s:before .	E69?Jh
s:before and	@MYMa@
s:before close	PM?^S=
s:before ends	DObAFG
s:before on	PD@XOO
s:before whether	GMcKMA
s:before ⏎	JDVI=U
s:begin :	AK5KiC
s:begin {x}	?ISCTQ
s:begin ⏎	LMjL>:
s:beginn #	CLkL;7
s:beginn {x}	XE:D6e
s:beginn ⏎	:>V69S
s:behandlungen {x}	FLEONd
s:bei am	Y?YH:G
s:bei bis	RF1SYK
s:being .	4KDE[^
s:beitrag #	U7?YIW
s:beitrag den	aJGMLD
s:beitragsnummer #	<KKOIg
s:beitragsrechnung kraftfahrtversicherung	eCDICC
s:benefit #	8HHMHl
s:berth #	aE=L@M
s:bescheid #	HMIMKd
s:bescheid einkommensteuer	BLINKd
s:bescheid {x}	cU5D:6
s:beste ⏎	*G5AdW
s:bestellen bis	=F=:^Q
s:betaald #	9DJK=j
s:betaald ideal	AIKN:l
s:betaalt twee	iBIJ?<
s:betal op	XV:JGI
s:betalen #	aD>ASD
s:betalen :	FH:I:g
s:betalen drie	aEFNLD
s:betalen eur	F7GMH_
s:betalen {x}	U<KJ6V
s:betalen ¤	g<GLI@
s:betalen ⏎	[39G<W
s:betrag #	[D:G9P
s:betrag bis	a;B?:S
s:betrag eur	_VLNJ4
s:betrag ihrem	:WMNMa
s:betrag spätesten	cHGF@A
s:betrag wir	SXLML<
s:betrag ¤	7gAD=Z
s:betrag ⏎	a1BJCG
s:beträge ihrem	DfHKK8
s:between and	GDBIId
s:bezahlen #	lBGNL5
s:bezahlt {x}	^ZSKE;
s:bezahlt ⏎	Q72CbJ
s:bezwaar kan	9N@=]O
s:bien votre	DI=IGh
s:bij .	B?EEaH
s:bijdrage #	R;BJLX
s:bill #	dA<ILB
s:bill .	aJBLAJ
s:bill :	OB*H>q
s:bill for	DNBNLe
s:bill is	aKNNLD
s:bill ready	>aINAU
s:bill rs	aMHKHC
s:bill the	_V7JFC
s:bill your	g37IXE
s:bill {x}	Z6XG9M
s:bill ¤	d@BIEH
s:bill ⏎	1F5CVo
s:binnen dagen	QE=JJa
s:birth {x}	HM:MCl
s:birth ⏎	INCOKc
s:bis #	[A9=-[
s:bis mit	aLRKBL
s:bis uhr	4F2FaN
s:bis {x}	O1YNUE
s:bis ⏎	SUHQ4T
s:bite ⏎	dAKOMC
s:bitte sie	Q>91iJ
s:bitte zum	SE8Ya6
s:bitte {x}	XH>Z:U
s:bitten ausgleich	ZHJI@S
s:blijft tot	aFAE9Q
s:bloccato al	>R6F=i
s:boiler on	[>HMNJ
s:boleta ⏎	i>8HA@
s:bolletta .	HKBOMi
s:bond #	:GUMaT
s:bond on	:G_FTG
s:bond ¤	BLJNDc
s:bonjour ⏎	ECaLWB
s:book #	4HWKaJ
s:book :	CMFOIf
s:book midnight	GMANBd
s:book on	LISC7U
s:book the	]KBK4[
s:book {x}	OH1KRZ
s:book ⏎	ZD8Jd>
s:born {x}	HM?M?l
s:born ⏎	>F5JYX
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<?
s:box ⏎	BKFL<a
s:brandstetter bis	kK?C:6
s:bring account	nMBKE3
s:bring on	:KFM]Q
s:bring to	bMBM9T
s:brut net	/EMKHr
s:buchen ab	7iILL;
s:buchen am	XWCGJ3
s:bulletin paie	HMGOKa
s:bureau le	aJGH9X
s:bus ⏎	9YaHAF
s:buy get	NOBOLa
s:by #	TD5H:[
s:by .	5CY<Le
s:by :	NF8X8Z
s:by ;	TKDN5_
s:by am	5GSGe?
s:by and	jD7EV=
s:by bank	GB=G7m
s:by before	QIDL;Z
s:by board	=M?M9k
s:by by	oMGJ@4
s:by company	CNJNNa
s:by debit	%bOH:V
s:by in	WIIN@Q
s:by of	UH3GDZ
s:by on	8[D<8p
s:by or	R@AEJX
s:by please	<HAMU^
s:by pm	WF0ZZ=
s:by the	iNJKA8
s:by transfer	6ICMDl
s:by until	MMUE<U
s:by your	7HW?WV
s:by {x}	U?BDFY
s:by ¤	|7BK@*
s:by ⏎	Y3?=EZ
s:c #	dJ;F1J
s:c date	GOIOKa
s:c period	JOCNOa
s:c your	JHRNd3
s:c ⏎	@D6L[Z
s:ca #	=ETC8a
s:cad :	DIKMNa
s:cada mese	>:TE>a
s:call .	AJEICe
s:call by	9LFK[U
s:came on	-GXKBe
s:can be	4IS@RS
s:can collect	SFHM<_
s:can from	>OCNGj
s:can get	bJEI<M
s:can have	XNIIW9
s:can it	nDL7DC
s:can on	3ISBYR
s:can seen	DMGMBb
s:can the	LIT[)T
s:can used	.FaE6Y
s:can without	=L<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZV
s:cancel #	@JMZAX
s:cancell you	?M6=:t
s:canone ¤	BZ8IMa
s:capital ¤	X@IKBQ
s:card #	GKXD8Y
s:card .	b9a@>7
s:card :	;UgJH0
s:card be	aVOLJ7
s:card file	Vf9UC-
s:card on	dD9JGQ
s:card paid	?LLLFa
s:card the	Q8SDaI
s:card to	MH[K:V
s:card you	D>bE@N
s:card your	9FaKGI
s:card {x}	@LQY0X
s:card ⏎	FGYJ>Y
s:cargo cuenta	QaHKK4
s:cargo saldo	CD?LKh
s:cargo tarjeta	8R[a>E
s:cari ⏎	DG<IaG
s:carol candlelight	BLAE<g
s:carte le	YJG:ZK
s:carte stationnement	LNkLK3
s:casa ⏎	IH?JFe
s:cash card	JI>I;b
s:cash no	GNKOLa
s:ce dica	<K3SZG
s:ce ⏎	CK7HAl
s:cerrada {x}	IMHOKa
s:certificate #	?K^H9L
s:certificate valid	MNaNJB
s:certificate your	GLkLG3
s:certify the	?IWMGZ
s:cette avant	gLFHD=
s:cette est	bFcJC4
s:cette pour	bMMLLA
s:chang term	EMANKe
s:chang the	9I8JbM
s:change #	7HEM4o
s:charg #	Ij>^81
s:charg .	>KNONc
s:charg :	.aAK?Z
s:charg the	-O=VHl
s:charg your	4WUHAT
s:charg {x}	T[;JGA
s:charg ¤	]9GMON
s:charg ⏎	c63FXM
s:charge #	WR;O@N
s:charge .	@F@ICf
s:charge automatically	cBKMKC
s:charge half	CKNNNa
s:charge pay	jMPPP7
s:charge the	]E>J^<
s:charge to	<EVTYA
s:charge ¤	gT8@A@
s:charge ⏎	MC>E<h
s:che il	;aUGAE
s:check :	GGaK6G
s:check be	8HBE@k
s:check is	<E1J[a
s:check on	8]9ND[
s:check out	VEVJ<K
s:check room	BGBM:i
s:check the	YMHJ3Y
s:check {x}	bD1H8e
s:check ⏎	4CeJL5
s:cheque .	8M?G_N
s:chez le	<>_SCO
s:chf #	LOVE7V
s:chf each	cMOOO>
s:chf ⏎	if=<%8
s:chiusa {x}	ANDNHe
s:chiuso {x}	HLEMGb
s:chiusura :	FKDMDd
s:christma lesson	LOIOHa
s:chèque #	B[BHaB
s:chère ⏎	IISL@_
s:ci .	YKeF:6
s:ci entro	4J;UQW
s:ci il	<IHOaK
s:ciao !	TNAJ<a
s:ciao ⏎	8<g@4F
s:cimitero alle	DL?KCf
s:ck ⏎	BLMONb
s:claim #	6=PK;a
s:claim the	8JEH?j
s:claim {x}	HDEOAd
s:claim ⏎	8IJN@l
s:clas reanudan	FH>LVW
s:clear by	uJ@G;/
s:clear {x}	6K@NFn
s:cliente la	LLaOKE
s:cliente ⏎	6JDFFn
s:clos #	MHHK3c
s:clos :	;M3H_R
s:clos book	wJ9L<(
s:clos for	UGBLa8
s:clos on	6FSNIY
s:clos the	]L=L>M
s:clos to	IODNIb
s:clos {x}	7J0JVw
s:close account	5AVi7G
s:close busines	VERE?N
s:cm ⏎	MN=NIe
s:co #	W?aI>@
s:co ⏎	IMINKa
s:code #	0E;@Uk
s:code l	EOIONa
s:codice #	^L@IAL
s:collect #	Ob@KJ;
s:collect by	;PEK]T
s:collect on	^TKMH<
s:collect the	?aKOCP
s:collecte sapin	JMLN>d
s:com #	]K7L8P
s:come .	aK=U8U
s:come a	;JZKaD
s:come an	=IRJEU
s:come by	[BFJ:T
s:come for	dBE?a<
s:come it	OKTKa>
s:come its	4CdG:H
s:come of	R[;NJD
s:come on	L1MG2[
s:come the	LDeA.L
s:come to	ULaL<G
s:come your	Zb4E<B
s:come {x}	CF9HVa
s:come ¤	aGHL?G
s:comme :	DDGNIc
s:comme nous	G:LMKa
s:commenc {x}	DKsNH-
s:commencement ⏎	DLaCEB
s:committee on	WKAN?Q
s:communication #	^IHH@K
s:como el	]L9e?2
s:como tarde	M:QY7M
s:compra {x}	6LlG;8
s:compte #	T;<DDa
s:compte l'élève	AIJLEc
s:compte la	_?CICH
s:compte le	LgJUJ9
s:compte ⏎	AJFNKe
s:compter {x}	HKaJHD
s:con #	M76F9c
s:con .	:N6APa
s:con :	PHZ?:R
s:con de	=GREAZ
s:con del	MJaL:H
s:con días	@FPW5[
s:con el	/KVKF_
s:con es	BFPBi8
s:con il	>[KGFT
s:concepto abono	CD?LKh
s:consegna :	HIDK<a
s:consumi {x}	DKINJd
s:conto il	3TAB5]
s:conto {x}	JHENCe
s:conto ⏎	C@aNJU
s:contract #	6ASCCU
s:contract date	=I_GHD
s:contract on	JLG@H^
s:contract op	KIaNEA
s:contract the	SN>NM_
s:contract to	_MK@aA
s:contract your	8JgMJ?
s:contract {x}	>JC]GW
s:contract ¤	cB<[E?
s:contrat #	P@:@=n
s:contrat le	EH-IJt
s:contrat n	DK0KLs
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	JMaLJF
s:contrato el	]ED;=Z
s:contratto #	@YCW?Q
s:contratto il	DCEC?d
s:contribution #	daFNG4
s:contribution ¤	Q@>NJX
s:coopérative ⏎	fMHB?;
s:copia cortesia	CKFOLe
s:copy the	ANCNDa
s:copy your	<NRMc@
s:corso al	aNDQJI
s:corso il	:C^GCM
s:corso {x}	:Dg>7G
s:cost #	TRDU7O
s:cost .	^>DLa@
s:cotisation #	kaDKI(
s:cotisation ⏎	[H:NN_
s:could be	DL@NHe
s:could have	DMHL;c
s:council #	nHCMN8
s:council ⏎	bJ@LHL
s:cour le	AGjD<A
s:cour piano	aGHKJI
s:course on	>M>MDj
s:court ⏎	?HKK<d
s:cover :	CGYF@N
s:cover out	CKCEXa
s:cover stop	>MGMN^
s:cover the	fJWGC9
s:cover to	6HaCZE
s:cover until	FN@MLb
s:cover your	:KZKHN
s:cover {x}	>JGa=]
s:credit #	K@<KFc
s:credit you	>JEMBg
s:credit your	5DFMGm
s:credit ¤	@B]MKW
s:credito #	<BEGBg
s:crouch mrs	KLBOMb
s:crown on	JNCNaC
s:crédit {x}	IMKNJa
s:cs date	ALFNKe
s:cs ⏎	CKFM@h
s:cualquier colaboradora	HCIIGa
s:cuenta #	.cCIH]
s:cuenta ahorro	ADDGDh
s:cuenta del	O?KJ?a
s:cuenta desde	ELAIKe
s:cuenta la	^ZHKD<
s:cuota #	RfKOC>
s:cuota :	MT8KL[
s:cuota de	].?ZGQ
s:cuota limpieza	Q]GFD;
s:cuota ¤	3;WTJd
s:current statement	DJFNDh
s:customer #	XY]LC<
s:customer .	^L?OKK
s:customer :	AK=KJl
s:cut on	AM>NKh
s:d #	BGKI9h
s:d b	CL-LGu
s:d pringle	LMCNNb
s:d ⏎	4DQI<b
s:d'hiver le	FHZK<Q
s:d'ici {x}	AGVJ7c
s:da #	VEM=*R
s:da .	QIaHT?
s:da a	NV9B_E
s:da entro	C4_E^A
s:da il	6ZGCi5
s:da per	d:B]T8
s:da ¤	HO<NEa
s:da ⏎	]@F37Z
s:dag ⏎	@JSBYI
s:dal .	^LPe3=
s:dal al	E;SMYL
s:dal conto	CiGKF6
s:dal ⏎	*6a3QG
s:dalla .	>MXG^H
s:dan de	YAhR51
s:dan u	QI.aUK
s:dan uw	3AOR*_
s:dan vóór	=NAQa:
s:dank ihre	SJBCe<
s:dann bis	8HR]EF
s:dans boîte	[I@C]@
s:das #	QO/:9Y
s:das .	5]:GUQ
s:das am	A_aE:D
s:das bis	QE,fID
s:das endet	FIrKH.
s:das für	Na?D[>
s:das in	ILHK=e
s:das ist	6EQFRc
s:das von	1DELDq
s:das wird	9B@GAo
s:dat ?	MOEe<K
s:dat op	RV>a<G
s:dat tot	aJGRO3
s:dat we	BbGGME
s:data descrizione	GEIKHd
s:data emissione	ECAMHf
s:data scadenza	1SiHI?
s:data {x}	K>NI^B
s:data ⏎	DC@LAi
s:date #	96]H7Y
s:date :	L8^@%V
s:date amount	=?GJ@j
s:date birth	GL@MGq
s:date charg	T=IFFR
s:date commencement	DM1NIq
s:date date	R81E5X
s:date de	Z@6^HG
s:date debit	HKMNLa
s:date description	=MNNLd
s:date detail	?JHNLi
s:date due	b==G>C
s:date débit	FHJMJc
s:date expiry	:FlIH8
s:date fine	hKCM@=
s:date garage	cDMOG@
s:date issue	aD5FAX
s:date la	HMFOLa
s:date maturity	9LXLHQ
s:date on	AMENJg
s:date opération	EEIKGe
s:date other	aLONLB
s:date out	DKIMKb
s:date paid	fLCM;B
s:date payment	c69G@E
s:date prélèvement	3rGKK/
s:date qté	@BJL@i
s:date registration	@M5NLq
s:date service	AL?NKo
s:date the	UF9_WB
s:date this	<FgA?D
s:date time	>MHN:n
s:date to	:M@NHl
s:date your	4G>I4u
s:date {x}	aS[?3@
s:date ⏎	aQPEI@
s:dated .	VL;LDb
s:dated amount	2LMONn
s:dated of	KMCMMd
s:datum :	UA;E4U
s:datum ⏎	U=XD1L
s:day .	7H4E8s
s:day :	=L4KCq
s:day day	DJHK;l
s:day payment	GE?K>a
s:day the	b?C?)W
s:day us	8IVEIW
s:day {x}	7G;MRa
s:day ⏎	ECKA>c
s:days #	:KaNKU
s:days .	AGaa;G
s:days grace	cLGIH7
s:days pay	aKHL]1
s:days the	CLZJ4V
s:days this	_J?JEJ
s:days your	JM@aZF
s:days {x}	aF.H8P
s:de #	YP<9ZL
s:de %	MJ3KIa
s:de .	hR@KKE
s:de ?	3DPE[P
s:de a	_8A4*f
s:de al	DE@IIh
s:de au	<B[Z;F
s:de avant	RI-RBW
s:de begint	DD=J^J
s:de compte	3rAJG2
s:de comunidad	_UFH=E
s:de con	>F;WCe
s:de contrat	XBHS=T
s:de cuenta	8_<HXN
s:de date	aAGKFF
s:de de	4KEF^Z
s:de del	XQQI7L
s:de des	ILHL;h
s:de die	X[;H6L
s:de droit	<FgB@B
s:de du	I;:A1m
s:de días	=FbL:G
s:de el	*PY<UL
s:de en	IAcY"J
s:de es	?JNU<W
s:de est	6BRE]O
s:de et	M]6K=K
s:de euro	<@CMGh
s:de facture	BIDNLf
s:de faire	cKMHDB
s:de h	GKBL?h
s:de hacerlo	BG^J@J
s:de in	/:=XeH
s:de is	7=AE^Z
s:de jusqu'au	4?4Yn7
s:de komt	_C:IPH
s:de la	JMI=UW
s:de le	aMAEBR
s:de les	>EbGZ>
s:de ley	GF:DAm
s:de loopt	=YMB?T
s:de met	?D4A[d
s:de mois	:YlR;5
s:de montant	BaNNNC
s:de n	6?LA3g
s:de niet	]F^R7=
s:de no	<IAAfA
s:de op	XQ=MSK
s:de part	SBKbZ3
s:de payable	fLNNO9
s:de personn	X@CMFR
s:de por	6S7G>e
s:de pour	XIBZ=J
s:de que	,QI?:c
s:de s	=[YMIE
s:de saison	CH8G;n
s:de se	-kC>WA
s:de tegen	O>>JaN
s:de van	>PG6Q_
s:de voor	JTF8UV
s:de votre	RL@EWR
s:de vóór	^@aOO,
s:de wordt	5YX>=R
s:de y	8N,ERh
s:de {x}	L'[C9R
s:de ¤	PP;I>Z
s:de à	g5.B4S
s:de émis	KNGOMa
s:de ⏎	9F1CZh
s:dear of	<L[N=Z
s:dear the	?M>KFe
s:dear your	6UjKG;
s:dear ⏎	VF9HL^
s:debe ante	[BX;4M
s:debit #	BiFMJ9
s:debit next	=dX_:4
s:debit the	XgALH0
s:debit we	?WML@X
s:debit your	@gFKG>
s:debit {x}	=H>LEe
s:debit ⏎	*naI<6
s:december ⏎	KHMJ@a
s:decorrenza {x}	:IiIE=
s:decorrenza ⏎	=B]HBW
s:deduct your	XjFNI2
s:dei #	GL@N@l
s:dei ⏎	<IAH^M
s:del #	a4IF2X
s:del %	mICLI9
s:del .	OLO9YK
s:del :	R2c[:F
s:del al	a<I>ES
s:del ante	[CcBa1
s:del di	RKUM?V
s:del e	=L>G^N
s:del hasta	YGpC75
s:del il	UG[K7H
s:del trimestre	a=>F_@
s:del y	W@0@SY
s:del {x}	?BQF@_
s:del è	AMRH:]
s:del ⏎	S@IEGV
s:delen je	A?MNNb
s:delen ⏎	o<JJ@5
s:deliver to	GLHN>a
s:delivery #	XB@K@P
s:della .	DDY@;[
s:della ⏎	=B@GOa
s:dem am	Me,G2N
s:den #	UCcE=<
s:den .	LH@E<g
s:den :	>IJK1m
s:den am	0a7W3]
s:den bis	F=O]a<
s:den für	W@]EV;
s:den geht	HLAJIc
s:den ihrer	IM@IKd
s:den {x}	Y@IMKP
s:den ⏎	_@]LF;
s:dental ⏎	6SYHE^
s:deposit #	e>GIS?
s:deposit :	NH4G;e
s:deposit the	]L@JAN
s:deposit your	R<JLDX
s:deposit {x}	=MEKaX
s:deposit ¤	Y:=I:R
s:der #	LJ<8^S
s:der .	4TT9+a
s:der :	L4O<b=
s:der ab	MKEM@g
s:der am	SUB8b>
s:der auf	iH_HB3
s:der bis	ZADG"c
s:der für	TQO=8U
s:der hat	<I@GBg
s:der ist	h>WB@=
s:der kommt	?C;GO_
s:der läuft	CDi?;F
s:der nicht	^>ICFH
s:der vom	9AOGWV
s:der von	TWS6BN
s:der wird	+e@YH?
s:der wurde	<GVC?]
s:der {x}	Z@EZa:
s:der ⏎	W>6WOZ
s:dernier pour	E[:^R<
s:derrama #	Sa7KED
s:derrama el	jDJGH6
s:des #	I=0ACc
s:des .	?L^Ha>
s:des :	2>XIXP
s:des de	GHBH6h
s:des du	IHQL@X
s:des et	<I@H=o
s:des le	9J=UaH
s:des vallé	HKEMIc
s:des ⏎	0B6BaU
s:description ins	ANMONa
s:descrizione avere	GEIKHd
s:desde #	aJTH:M
s:desde {x}	E1_;GT
s:desde ⏎	=@d<?E
s:detail credit	GLIOMb
s:detail in	AHEL@k
s:detail ⏎	FL@NGg
s:devi #	AF8LDl
s:devuelto recibo	JCJNMd
s:deze is	AI5]>g
s:di #	OM*>[X
s:di .	,JCTHm
s:di :	<ZX=;W
s:di anni	LMdNJ<
s:di anno	EJUK^?
s:di del	>FaK?K
s:di entro	bB2^9J
s:di euro	]/JA/S
s:di il	=Dd?8K
s:di in	EZ_U;>
s:di mesi	EEX;@[
s:di n	IE?OLk
s:di {x}	;>NH;g
s:di ¤	ZS;D_7
s:di è	>A8]b?
s:di ⏎	07<AVa
s:dicembre #	a7,LKW
s:die #	EOG7N]
s:die :	]?BR7T
s:die am	=I18_Y
s:die beträge	ACJOIc
s:die bis	pB-[E2
s:die den	=]:IET
s:die der	;HCL7p
s:die für	RW_8P=
s:die gilt	7H^U9H
s:die halbzeit	FLFKaC
s:die hat	BCBLCh
s:die ist	R?fAQ;
s:die op	69>I9u
s:die rate	[^JNI9
s:die sind	TJ=IF[
s:die termine	FLFKaC
s:die von	H_[?AJ
s:die wird	e@1B<U
s:die zum	:J[B?U
s:die ¤	NeCEBE
s:diese bis	RM:?bF
s:difference #	aBAJ>O
s:direct .	@X>K?Z
s:direct :	@TKLGU
s:direct of	4LGMKj
s:direct on	4WDIVU
s:disdetta il	HJ;YF^
s:dit voor	cNBGC<
s:dit vóór	I@AEZX
s:dividend #	=LJNGa
s:divieto sosta	LMIN>e
s:do #	r<7G,1
s:do .	IP:FO_
s:do before	VL9=a3
s:do by	ZL<WM;
s:do have	6L>GDj
s:do want	HMae<;
s:do ⏎	IC:J;h
s:dob ⏎	>BNI6g
s:doc .	DMGNKb
s:document :	AL:H^X
s:doit parvenir	NH;ZTJ
s:domain invoice	hDNLO:
s:domicile ⏎	LK;L?j
s:domiciliër op	^F?GFT
s:don't card	cBKMKC
s:don't it	8KaU6T
s:don't the	CK37hV
s:don't to	=A9e5g
s:done due	3D]FEL
s:door #	PI@F8e
s:door ⏎	?XNG<W
s:dossier #	4JFK?p
s:down the	fFLLa4
s:dr .	;I@M:p
s:dr ⏎	@LNI]G
s:draw on	9KAMXX
s:drie aan	M9LNNZ
s:drie ¤	g?EMJ<
s:drop your	>GaKDM
s:du #	Q1"B8m
s:du .	@KJ:Gf
s:du :	=VZT-P
s:du est	LL/a[E
s:du soit	lGQFC9
s:du {x}	DH>J3u
s:du ⏎	9-t9N8
s:dublin :	IMFM4l
s:due #	cA7GQB
s:due .	O50GZQ
s:due :	a4BDg/
s:due amount	m;JLI7
s:due be	?E3J7q
s:due flat	cDMOG@
s:due of	-JCK?u
s:due paid	=MOONd
s:due renewal	@>ZACO
s:due the	VAXHZ>
s:due tuition	aLONLB
s:due you	;>8I5p
s:due your	;<:KOg
s:due {x}	16?D]n
s:due ¤	4a<J1i
s:due ⏎	d4*FSF
s:dura el	AMa@=L
s:duración el	A=VIDT
s:durata #	;EpDE3
s:débit ⏎	BIHM?k
s:début ⏎	DHhJA:
s:délai paiement	T@CGaF
s:délivré {x}	GKeLG>
s:día pago	cJKKN=
s:días .	?G;M>l
s:días el	=GUG;^
s:dû ¤	r=>KK.
s:dürfen bis	UE=@^8
s:e #	]k%>4:
s:e .	T:CX-Y
s:e by	hMAJZ1
s:e il	6<TEYS
s:e {x}	WG<K;U
s:e ⏎	89>GaR
s:each .	XARZ<F
s:each by	cMOOO>
s:each these	p??NK5
s:each ⏎	[W?KCH
s:ee ee	:I@I>i
s:een .	Q9V<SM
s:een met	]Ia>N<
s:een op	?EQ]:U
s:een van	M=JSBX
s:een verlengd	KN@b@D
s:eens de	:K=<i<
s:eerste :	+H@DVh
s:eerste {x}	BS_D?L
s:effective :	7GLHCa
s:effective ⏎	GIgCA<
s:ein .	<HSa8R
s:ein jahr	Q?>aBV
s:ein von	]=IFJW
s:ein wir	.@L<El
s:ein ⏎	AISI7b
s:eine ist	7@W97h
s:eine von	R>^>CU
s:einer von	:I[UF9
s:eingang kündigung	NN@ILb
s:einstellgebühr .	][CEB9
s:el #	V^;D[?
s:el :	aJDJBE
s:el ;	KZ8TVC
s:el a	aW2L*Y
s:el ante	cA88AN
s:el cierra	3IRG7f
s:el con	6U6@l;
s:el de	>5O25p
s:el del	ZD3@L^
s:el el	>kF2NI
s:el en	TTJ9XH
s:el es	a@REa3
s:el hasta	aH?3VL
s:el no	]F<JPM
s:el nos	H<aICS
s:el para	XF/X7a
s:el por	AZ<>]F
s:el que	aC1<6[
s:el recibo	?aDEFE
s:el se	IaI97R
s:el sr	bHLLL>
s:el vence	AIlJJ3
s:el y	KXO9DR
s:el {x}	X_MN2G
s:el ⏎	B8J1Mc
s:emessa scaduta	?LLOOc
s:emisión ⏎	gG5LHA
s:emitida ⏎	^K>GDN
s:employee :	JNDOMa
s:employment ⏎	@KcLDH
s:en #	Z>LD8O
s:en .	A8VEUP
s:en :	>FXXcC
s:en a	LB27.u
s:en app	ZG9e2F
s:en banco	4SBH_L
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	>cNBXC
s:en del	7<0M<t
s:en du	aH@NIO
s:en el	,J=BIi
s:en entidad	HCIIGa
s:en faveur	C;<D;g
s:en fecha	RfCHA6
s:en fois	gH?G9C
s:en hasta	M:OXEM
s:en junta	;GCJ^N
s:en jusqu'au	2Fa4RN
s:en la	X<<OYE
s:en le	A7=a)f
s:en o	OFSb5C
s:en op	3;TCUW
s:en pago	V]INI:
s:en tarjeta	XM:Z<M
s:en tot	LNgML9
s:en tv	BBdI>B
s:en vece	[>EM@O
s:en {x}	M9GZGZ
s:en ¤	/T<V]T
s:en ⏎	>>;<[]
s:enclos and	=OFJk7
s:end :	<GVFHQ
s:end contract	KKXaE;
s:end its	FNaNOF
s:end the	VH;_<W
s:end {x}	7KlQC7
s:end ⏎	_EbD<6
s:endet am	[CQC;K
s:ending #	>g?GLC
s:ending on	[Q5KFI
s:ending will	CaRNND
s:ending ⏎	PbXKB7
s:ends #	9LjJ><
s:ends the	Q6UJCR
s:ends {x}	]@8Q@W
s:ends ⏎	Z:WV?F
s:enero #	YW9BFI
s:entidad .	;JKKGd
s:entrada ⏎	@KaKTA
s:entre #	W9<JQU
s:entre {x}	977JX_
s:entro #	eDJ[@:
s:entro giorni	QI:H4i
s:entro {x}	]J%6IY
s:er #	ZWYJH>
s:er bis	RK8O=_
s:er fällig	e8HMIC
s:er op	:9_CUM
s:erhalten ⏎	>MILFc
s:ersten abschlag	KbMKG>
s:erteilen wir	EGLKKa
s:erteilt bitte	g>JKD=
s:es #	bGLYA?
s:es .	:FY:K^
s:es am	DDY[?=
s:es bis	>EEVPY
s:es hasta	EL[=?T
s:es zu	aNOPP?
s:es {x}	PB0:V[
s:escrito el	GJ;R]I
s:est #	bHTMI=
s:est .	9P5:,u
s:est au	?J6JOg
s:est depui	FK=MJe
s:est en	3aGNHg
s:est jusqu'au	/8o1DI
s:est le	h5%BOI
s:est pour	IHlCBN
s:esta .	ED?JUX
s:estimada :	V;cCZ5
s:estimado :	5KIHIl
s:estimat ⏎	lFOOM7
s:estratto al	IGHLJc
s:está para	AJ[<EY
s:et #	T[:Ga1
s:et :	[ZRMF6
s:et d'œuvre	ADnD83
s:et de	aUQK@B
s:et la	ZEGEa=
s:et ⏎	:HQLF_
s:eur .	VN8PXJ
s:eur am	C@EMHg
s:eur by	jKCMDB
s:eur due	cJMN?=
s:eur nächster	4DLL9l
s:eur zahlbar	H@IKH[
s:eur échéance	ZY5KI5
s:eur ⏎	cW6R19
s:euro .	H>/<Ve
s:euro a	cDLNKA
s:euro bis	DI:KEd
s:euro il	[9ZJ@C
s:euro in	AbEMIC
s:euro la	XYGL=K
s:euro meno	5X9^[D
s:euro ⏎	j+79>P
s:even of	<J[ZS3
s:every .	=L:[=a
s:example :	DA?@9n
s:example register	KNZM=U
s:exercis to	;G<KbN
s:expedición ⏎	;CjI=7
s:expir .	aM=@RH
s:expir the	8MjML<
s:expir ⏎	AC^I?Q
s:expiry :	>EXIDN
s:expiry next	VA>JDP
s:f #	::OH:k
s:f rozeboom	GKDMAh
s:f {x}	_K?M[?
s:f ⏎	Z>PJFJ
s:factura #	'57IA~
s:factura ⏎	I;<J<e
s:facture #	RK=KG[
s:facture du	GHLNNc
s:facture le	HGLLId
s:facture régularisation	IJFNKc
s:facture {x}	DA9JEp
s:facture échéance	l>7LJ:
s:facture ⏎	aC;LIM
s:factuur #	O7:JFc
s:factuur datum	@KEMIg
s:factuurdatum ⏎	V@TGDM
s:factuurnr #	<MAOLh
s:faire virement	aNFIFB
s:faktura datum	'JHJDy
s:faktura ⏎	i@ELG9
s:fall be	hNVMH4
s:fall on	]DUF9D
s:fall the	?M<OIo
s:familie #	=K]LHK
s:familie ⏎	aC,=,Y
s:family ⏎	Y==E)[
s:fase {x}	FLENJc
s:fattura #	[;;EDY
s:fattura .	X?CNMT
s:fattura del	NF8LGa
s:fattura il	;IIKHl
s:fattura scadenza	l95HA;
s:fatura :	eA5E;@
s:fecha :	aB<H:N
s:fecha cargo	SLGD?T
s:fecha compra	<GaLEM
s:fecha emisión	cB3JBO
s:fecha la	;H@LYZ
s:fecha nacimiento	HLBMHg
s:fecha para	WL>PCN
s:fecha vencimiento	^3M=9L
s:fecha {x}	M9<Z<a
s:fecha ⏎	PaUF9A
s:fee #	AUTC/a
s:fee .	_D<JIM
s:fee be	]F>I[;
s:fee of	hFCMI:
s:fee the	>a<JFO
s:fee you	CBEE@g
s:fee ⏎	[95D9V
s:fees #	ZaDID1
s:fees the	A_;D;O
s:ferien es	HLAJIc
s:fermé {x}	LL8NJj
s:festgesetzt ¤	tBKNI,
s:fibra #	6ZaLJI
s:file #	YY@J8K
s:filed the	ZNIM@W
s:fill the	CNIMd<
s:fin :	9H1I>q
s:fin la	<B[B=O
s:fin validité	ILgLL9
s:final for	fH@JY3
s:final is	a]ZOE/
s:final on	U@=NEY
s:final ⏎	BJGLFf
s:finanzamt ⏎	8I>=fG
s:fine #	QB;G<V
s:fine .	WN<ML_
s:fine ;	aOKOJF
s:fine paid	fMKNL<
s:fine rs	iLDNE9
s:finish friday	dIXHH;
s:finish {x}	_a4MGI
s:fino {x}	SV:M;[
s:first #	Y_8KG=
s:first :	f;KG4F
s:first at	LX:L4W
s:first certificate	ELaL=F
s:first due	M:NNJY
s:first each	a;ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Z[FG6K
s:first to	LMJKBa
s:first {x}	[PM=)N
s:first ¤	]9ILIK
s:fit ¤	gLOOL:
s:five .	SDiIB4
s:five days	GMAMFc
s:fix #	AHeEKA
s:fix up	eO?L@?
s:fixed #	=LgNK<
s:fixed ⏎	NMaNa:
s:flat #	BH2I?q
s:flat total	cDMOG@
s:flight #	FIDL9k
s:fois ⏎	^<FICJ
s:follow ⏎	rAINK1
s:for #	I2aWCO
s:for .	H=L;ZU
s:for :	XWIUa5
s:for ?	CJ<i7I
s:for and	b@CCQE
s:for book	VJaKh6
s:for by	@T,7Ci
s:for callum	:H@MEn
s:for days	AGEG6h
s:for file	INJM>a
s:for first	OE8I[S
s:for fixed	JMkBF6
s:for flat	XHaKV8
s:for fridge	ELTJa?
s:for from	EJPL=Y
s:for full	J]7Hf2
s:for half	dF@LA@
s:for house	;KRMHU
s:for in	cLDMd2
s:for is	i@MDS7
s:for late	VNbFC@
s:for month	?6aR,Z
s:for moor	8LEKGi
s:for new	-ERBaQ
s:for next	0^>[CY
s:for of	bHNJ9C
s:for on	_PD=PJ
s:for payment	JDQL>Z
s:for period	9ILJCa
s:for price	AL3K@p
s:for quarter	^J<HCK
s:for review	KN<Ee2
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ia]W6
s:for service	CM7MVZ
s:for so	;?=I=p
s:for spring	aDEKc9
s:for tax	:MC>Zg
s:for the	WI-JaO
s:for to	PB,DQa
s:for two	FFGN;b
s:for up	CGID9d
s:for us	bJDMDH
s:for week	aJ^I8=
s:for who	2K?I9p
s:for winter	@M=NEh
s:for year	9GXaGO
s:for {x}	>A*GOf
s:for ¤	X<;B;U
s:for ⏎	X8,SI]
s:force to	EMgLC;
s:forfaitaire ¤	jLHJN:
s:form #	<K9KXm
s:form by	UH@YFM
s:form the	:LFFRW
s:forma pago	Jh:F>G
s:four :	=LFNKf
s:fr #	ZZ%>WG
s:fr tn	LLaMJC
s:frai #	)>aE:]
s:frau .	:ARI4_
s:frau ⏎	5Va=0W
s:free for	KMLOCd
s:free is	5YaW=C
s:free of	/YcDAD
s:free on	CIRM5X
s:free until	<Ga3YC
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
s:from .	gALJ<G
s:from :	Z7aDIE
s:from account	aW=IF=
s:from am	8J=MEi
s:from and	EJ^J>Q
s:from bank	G^?QFH
s:from by	P?OWRE
s:from card	aM2DDG
s:from no	VN;ZU?
s:from on	l9*<1G
s:from pm	CK=MKa
s:from so	aAWMDC
s:from through	;KSIBW
s:from to	DAaDYE
s:from until	1HGDT]
s:from up	^KgKD4
s:from {x}	:L=K2w
s:from ⏎	[8m?B4
s:fue el	P=<D>g
s:full #	PLHL=[
s:full by	U<FL[V
s:full must	oNFJH5
s:full {x}	>KDMaO
s:full ⏎	8DdLCI
s:fund #	b@DLCB
s:fällig :	OKZF,P
s:fällig am	??AL?o
s:fällig {x}	X4BJGY
s:fällig ⏎	FV<E=]
s:fälligkeit {x}	U@=KAO
s:fälligkeiten ⏎	diCMA&
s:für #	RaYRF:
s:für :	c9EL=K
s:für bis	@a=DYQ
s:für jahr	b<J@HG
s:für nächste	GH<FFl
s:für ¤	9ZAV:a
s:für über	JMJMMa
s:g #	8]aKDD
s:gaat op	AXCB?a
s:galette rois	;ICIVY
s:garage #	b<ZJB=
s:garage ⏎	cDMOG@
s:gas #	<^VFa<
s:gas check	FM:NaO
s:gas {x}	HM>NSS
s:gas ⏎	BH8JYV
s:geachte ⏎	FMINJb
s:geb {x}	<AUJ8a
s:geboren {x}	JMAM=g
s:geboren ⏎	JL<OMh
s:gebrauchte eur	aGLLIA
s:gebühr #	IG@MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_A>X
s:geen op	a;;C1a
s:geht am	HLAJIc
s:geht bis	BMYF>U
s:gekündigt .	;FYN7Q
s:geld bis	wI3::1
s:geldig m	BGP=8T
s:geldig {x}	KJhIG=
s:gemeente ⏎	DJIL>c
s:gemeinde ⏎	:F>M<n
s:general on	AMINEh
s:general ⏎	HJMM:g
s:gesamt #	P<HIE[
s:gesamt eur	N?IF2c
s:gesloten {x}	KM?MDg
s:get #	IB<HAc
s:get by	UJ8H3a
s:get free	IN9NBh
s:get to	]K=@LI
s:gets on	fO;B4?
s:gewesene ist	@MKNH]
s:gezin omschrijv	<MMONf
s:gift ¤	9VRNMU
s:gilt bis	BEnB=9
s:gilt {x}	CLh@D>
s:giorni ⏎	EK@L@f
s:give ¤	OK<HD[
s:given ⏎	P?TGLN
s:già .	j@<JL7
s:gmbh ⏎	FLJNLa
s:go in	<J?LaK
s:go on	V6NG+U
s:go the	fD8K:G
s:go to	6H;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	@JCOLf
s:goes by	FO;MF]
s:goes of	KeHMM5
s:goes on	O^Q?5G
s:goes the	UD:DAd
s:goes to	@8MC8k
s:goes your	8:<LIp
s:good #	>M7NFl
s:good .	;LLF:e
s:good are	WO?M8c
s:good to	?C[JDN
s:good {x}	GJ_J5L
s:graag voor	TMLMY?
s:grant the	KNoNL1
s:grant to	4MiG:Q
s:grant you	ANeJG=
s:grati el	@?BUXT
s:grati ⏎	GI=@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	f?KJH<
s:gst #	2XBNKd
s:guarantee your	ELjNK6
s:guten frau	HKCKFb
s:guthaben #	6KIKLj
s:guthaben ¤	1<cEB]
s:gültig {x}	DGhM@<
s:h del	>O?K=f
s:h du	MOCOMa
s:h h	BL>NDn
s:h le	GLCMKb
s:h {x}	_JZMO>
s:h à	UKAN:^
s:h ⏎	DCA:Ua
s:ha .	ZKC>d4
s:ha fino	eDXIC?
s:haben am	LBV:<^
s:haben entrichten	_MMNI@
s:haben sie	YFCB8V
s:had #	VDZJ@I
s:haftpflichtversicherung der	/LLNMp
s:halbzeit die	FLFKaC
s:half .	SL8HaV
s:half charge	@CHNMg
s:half from	MH:LIa
s:half on	1GXJ;a
s:half the	_G?H4Q
s:half to	dFXHC<
s:half until	AM@L>d
s:half {x}	LUMI6Z
s:half ¤	aMKMI?
s:half ⏎	aK@FES
s:hall {x}	[NFO>V
s:hand #	aJHKDI
s:hand on	UL?M;X
s:hand the	EJaF@W
s:hand to	aM=JIM
s:hanno fino	3L:G:m
s:harbour #	ANbAJG
s:has .	RING^?
s:has be	lDAa_"
s:has been	aK=E]2
s:has cancell	CM?KMh
s:has extend	HMeHG=
s:has reach	LKDF0_
s:has receiv	bMD[6@
s:has renew	IKCJKa
s:has to	?F9I=i
s:has us	MH=G>a
s:has you	hMEHO;
s:hasta #	a>m>3;
s:hasta {x}	K3L7WX
s:hasta ⏎	M;UARK
s:hausratversicherung beginn	JNaL<Q
s:hausverwaltung ⏎	HLIMDd
s:have #	^C17/]
s:have .	^IRG8O
s:have back	EK?FQc
s:have be	PLhWM+
s:have by	MD>OWU
s:have check	mLDJ2?
s:have cheque	iNJK9@
s:have direct	sFMKG4
s:have in	SJ?SFY
s:have money	QL<?7^
s:have on	?EI@WW
s:have out	ZFdF5>
s:have pay	UM9GCU
s:have payable	ANOOLa
s:have payment	UI@=D]
s:have receiv	>NMMJc
s:have the	]:j>/9
s:have this	OMAMIa
s:have to	lLXJ<6
s:have you	8MAMBo
s:have your	<GDAAl
s:have ¤	KI9H]M
s:haven't by	RJRQ]1
s:health ⏎	GHILEb
s:hear for	ENGKDe
s:hear you	)ARaXE
s:hebben op	=ADLDk
s:heer .	DICNIh
s:heer ⏎	7@ZE8Z
s:hello !	HNEMaE
s:hello your	ELCLNc
s:hello ⏎	2@KHo;
s:hemo su	BC>LIg
s:her on	OH3J4h
s:here the	2K]L@h
s:here {x}	UMbMX9
s:hereby that	CJHNMb
s:hereby to	@O[H:U
s:herr ⏎	7D[@1Z
s:het #	AIXD<U
s:het .	ZJN@IM
s:het af	HdPKH?
s:het bedrag	PQ@E?Y
s:het dat	2I_7@a
s:het in	HZ@a@<
s:het is	1[MF8[
s:het loopt	@FqY?/
s:het op	OO+PD[
s:het tot	aK8Z5P
s:het uiterlijk	TEZC0S
s:het van	VEV4VH
s:het voor	f@AEK>
s:het vóór	OI7Fb:
s:het weten	EJWZL;
s:het wordt	7aHS:W
s:het zelf	^KIM];
s:het ⏎	FEFM@h
s:hi your	QH_I@D
s:hi ⏎	C>]DVM
s:hire #	ZG>MDT
s:hire ¤	~;KLF"
s:his on	C_7HUS
s:hogar #	FB<NNk
s:hoja la	A@DK]I
s:hola !	C?ZJ;Q
s:hola :	7>FGV]
s:hold date	iMLON8
s:hold the	AMZM?R
s:hold until	VE(C][
s:holiday :	?BQLAb
s:home is	@MHM<b
s:home on	7LE9d_
s:home your	=I<I[^
s:home ⏎	BHCFaO
s:house ⏎	VI>IQM
s:höhe #	U:9FAY
s:i .	Z[]F=3
s:i it	ZMGK>T
s:i sono	KMDIJa
s:i that	NLaI=E
s:i the	QMAGBb
s:i to	=NJNIf
s:i you	-LXL?d
s:i your	SI>I:b
s:i ¤	29jFAQ
s:i ⏎	/C^ERK
s:i'd it	oN<K<8
s:i'll the	:MBMDi
s:i'll you	ZMRJ?J
s:ich bis	=MGH<h
s:ich ihnen	eJ?ICA
s:ich um	gMJHS3
s:id #	4HKM;k
s:id de	@F>N@d
s:if #	VA:A>X
s:if book	8LBH8p
s:if by	VC?Cc>
s:if can't	BND:j=
s:if could	tL>E3-
s:if do	KI7lID
s:if don't	5FNcY4
s:if have	UHW;JO
s:if haven't	MEZaH@
s:if is	aEICIE
s:if isn't	HHa>WG
s:if like	YEQM]:
s:if money	iOEHC;
s:if order	?M7E8o
s:if rather	YNG_<A
s:if sign	FNJJ>b
s:if want	FLa^<=
s:if ¤	pNLMG1
s:ihn am	:bILLD
s:ihr #	Y7UF=Q
s:ihr :	8D:GMf
s:ihr abschlag	_OAMH>
s:ihr bis	WMNQQ@
s:ihr endet	;BO=]N
s:ihr für	?ITIK^
s:ihr ist	7d]E[+
s:ihr vom	IM7LEm
s:ihr von	CLcLKD
s:ihr ⏎	>?7>VS
s:ihre #	d?dLK4
s:ihre .	=I7>lJ
s:ihre :	I[@J[D
s:ihre am	V@<KAV
s:ihre bis	YDP8a@
s:ihre endet	FJUYT4
s:ihre für	m3>SE8
s:ihre ist	P<[CKJ
s:ihre vom	:EIB=l
s:ihre wird	IDCHNb
s:ihre zum	5EU<_T
s:ihre ⏎	KLLU?_
s:ihrem ab	=bNMOB
s:ihrem de	;cMNMG
s:ihrem ein	DeHKK8
s:ihren bis	=N8]^;
s:ihrer wird	/LLNMp
s:il #	dYJA8<
s:il .	AIG4]U
s:il abbonamento	D:Z;7T
s:il chiude	DL?KCf
s:il con	QFZF8Q
s:il del	9ERBWS
s:il della	FHCMAh
s:il di	P,6CaU
s:il dura	MOdLN;
s:il entro	H=8YVP
s:il il	3VIGAg
s:il in	SDXB;Q
s:il la	ZD=GNS
s:il medico	HJNI?[
s:il non	aF;>DR
s:il numero	FG?K>j
s:il passa	@Y@J^D
s:il per	]?IVOC
s:il posto	FK^Jb6
s:il può	=IMVWR
s:il resta	?J6E>m
s:il scade	BDrG>.
s:il si	6Ja=7a
s:il va	hLA?]/
s:il à	UGdHX3
s:il è	FBe:DL
s:il ⏎	?CQ8l>
s:im #	3F7DVc
s:im .	<6>RPc
s:im bis	OF7<SW
s:im ⏎	XFTU0J
s:imola ⏎	MMcMK>
s:importe #	PCSA:V
s:importe :	^TCLC@
s:importe límite	HBaLJH
s:importe ¤	Jd"F;P
s:importo #	ZX0?3J
s:importo pagare	jCMOM8
s:importo ¤	TT:G@N
s:importo ⏎	X;>JDP
s:in !	A>V>aH
s:in #	68X=MX
s:in :	mH@DK>
s:in a	_LD[8A
s:in account	N=;JLY
s:in and	JGkSQ7
s:in app	8GWg@>
s:in area	KLGLAc
s:in at	QGFC8b
s:in bank	@39G1w
s:in bite	r6KNK3
s:in book	SLBLc>
s:in by	lAGVD>
s:in charge	CKNNNa
s:in dal	06]B1Z
s:in delen	QIEH>R
s:in draw	=KFMIi
s:in e	WZE?Z9
s:in entro	<UD[_6
s:in envelope	iKGKN6
s:in envelopje	aLAH:O
s:in fino	YKMM3O
s:in from	9J[K@Q
s:in go	nF?LA6
s:in hall	FNWM6^
s:in hand	ZKEY]1
s:in house	WNZE]9
s:in il	Sk#>(O
s:in installment	bAGMNH
s:in instalment	@KOOPa
s:in is	:F]G?O
s:in keer	hX@JA3
s:in lump	Y9ELGV
s:in name	@LgLZ8
s:in of	PISJ7a
s:in office	RI6NRR
s:in on	DN0MOd
s:in part	aO9LDL
s:in parti	R@EMFW
s:in payment	eBNOO>
s:in post	7ICKTd
s:in road	AL5KWa
s:in shop	ZGV@P>
s:in since	KN?NLc
s:in street	AM<M@n
s:in teilen	Y@=C=Q
s:in termijnen	ZaCFU7
s:in the	j_2I3K
s:in until	1ET;GY
s:in up	<MRJ@V
s:in von	W>AKFT
s:in we	cMJIDB
s:in week	ODXI1U
s:in with	6KVGXU
s:in year	DN=NKg
s:in your	aTPIR<
s:in zweite	FLFKaC
s:in {x}	@IX:aJ
s:in ¤	bGJL<J
s:in ⏎	QXA:=^
s:inc ⏎	ALAMIi
s:incluido el	>aRDGH
s:ingang ⏎	JIaKJC
s:ingangsdatum ⏎	C?pE?2
s:inicio {x}	:GKH=[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	0GMNNp
s:innerhalb #	CB<IZW
s:inscription #	=KOPPd
s:inspection :	BDuK&6
s:installment #	g<INMH
s:installment ¤	cIENOB
s:instalment #	fM?GG;
s:instalment be	,_CLH^
s:instalment chf	cMOOO>
s:instalment date	a@NOND
s:instalment due	jGJNF9
s:instalment of	P7>JIX
s:instalment on	<MMOLf
s:instalment {x}	lGNOO5
s:instalment ⏎	IcDFFI
s:instead {x}	YJ:KF]
s:insurance #	IJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	Y6<FAS
s:interest #	aH]MJ:
s:interest to	9J:LIl
s:interest ⏎	CLALIg
s:into account	+>DLah
s:into bank	?JKMFf
s:into new	DE5_9e
s:into on	8J?NFl
s:inv :	BLFLCk
s:inv ⏎	[<CK?L
s:invoice #	e79F<C
s:invoice .	JLFLGj
s:invoice due	a?DJ;F
s:invoice {x}	[J7L@S
s:invoice ⏎	RABI<S
s:ip server	BGHNNb
s:is !	UJ3C6k
s:is #	uD+@%C
s:is .	aR=6VK
s:is :	UX<H,U
s:is ;	-_4@Ka
s:is a	5Db=4a
s:is after	1I]LQa
s:is and	HX>F5c
s:is at	kEWI0/
s:is back	TFOIaA
s:is be	~D,H0,
s:is before	NJ2J9a
s:is by	eZG[O%
s:is due	dLJOLA
s:is for	S2]@<Q
s:is from	_=%E1e
s:is good	aHCG9T
s:is in	i?7M7O
s:is its	=ICL=j
s:is one	9KiLJ:
s:is op	]VS>0G
s:is paid	_L_LJ7
s:is so	gKaH62
s:is the	[<3UUH
s:is through	JIoKC=
s:is thursday	CLYDc:
s:is till	PLPJ>S
s:is to	?@SM"g
s:is tot	3;]>6X
s:is up	D;yE77
s:is voor	FIjKH8
s:is with	L@DMA_
s:is your	9C@JMb
s:is ¤	?e?KEN
s:is ⏎	2<U=3j
s:isn't by	hM1D6O
s:issu :	>GOH8a
s:issu {x}	^DYIJ>
s:issu ⏎	cBLEQB
s:issue :	AK@NGf
s:issue expiry	VA>JDP
s:issue {x}	fITMG>
s:issue ⏎	EC__6B
s:ist .	9JSLOd
s:ist am	X27EaJ
s:ist bis	8ar@Q(
s:ist der	?EeA7J
s:ist uns	DMDGEb
s:ist zum	WM=Ce=
s:ist {x}	?BY8:_
s:it #	R[^LI;
s:it .	SCP;aL
s:it :	T[]JE0
s:it a	[MaG:>
s:it and	VNXGY;
s:it any	RK[KY7
s:it at	RI8FZK
s:it be	E;a=MM
s:it before	gJaE64
s:it by	Z;)FVP
s:it due	4IiL6J
s:it for	fF_F39
s:it here	XNZF<=
s:it later	iK97Z/
s:it me	iNFJ7>
s:it not	8K_HMV
s:it on	@O]E'S
s:it or	ZMDE;N
s:it paid	jNWLJ6
s:it take	Q@LFRX
s:it tell	DMEQY?
s:it the	Z9'7SY
s:it to	aGa7-E
s:it until	PHdG6J
s:it us	PH3UTK
s:it we	^K=BW9
s:it your	T&LCPZ
s:it {x}	9BFC[^
s:it ¤	YX<L>P
s:it ⏎	X?SE,T
s:it's on	4GeJ=E
s:it's until	;LVJ=T
s:its .	@MYKGV
s:its on	PCQD6R
s:iva ⏎	7EPLEc
s:jaar .	EATQ3[
s:jaar en	DWRD;U
s:jahr .	9[;a;O
s:jahr ⏎	HJ:XA]
s:jahresbeitrag #	IaGWH=
s:januari #	Ma<E<M
s:je .	V@5T4_
s:je :	6[MIAa
s:je bij	>=a<WC
s:je is	57?64w
s:je les	gG:CY<
s:je loopt	GBlLI5
s:je op	2c4[9L
s:je van	@ZSIEM
s:jeweil lastschrift	AcHKL>
s:jeweil ¤	OcGMJ9
s:john ⏎	BNEOIg
s:juror ⏎	CM@O[T
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	VAW@8Q
s:just the	GOKOaA
s:k ⏎	5?YL7a
s:kan en	MJ)[h"
s:kan m	>G:cNI
s:kan tot	?M2^LS
s:kaution #	dEHGGA
s:keer #	hUAIH3
s:keer op	7aBGHR
s:kenteken #	Y:aI8C
s:kindly by	UMHE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MOT
s:kindly this	[NJKV;
s:kindly us	DJZ>RX
s:kl ⏎	?K]KEJ
s:konto #	b]@MK1
s:konto .	<_=I=U
s:konto :	5_MMNP
s:konto ⏎	5CIN^V
s:kontoauszug #	CGGMIi
s:kost #	GV=aAR
s:kraftfahrtversicherung rechnungszeitraum	gDFKF=
s:krijgt #	8EEEBk
s:krijgt ons	@EBHaY
s:ksh ⏎	ZF8C7X
s:kundennr #	?BIOMd
s:kundennummer #	BHBJEf
s:kwh el	>@dIMB
s:kyle born	LJ@MHd
s:können bis	@KL1aS
s:kündigen bis	AM:g@?
s:kündigung bis	DKAc@@
s:l #	EKEMEf
s:l'année #	]?YMJG
s:l'eau coupée	JMEMBd
s:l'ordre jour	:N@=k;
s:l'élève adèle	AIJLEc
s:la #	U[7M1]
s:la .	CK2JV[
s:la :	S6Ei0F
s:la a	Y@0X,a
s:la abre	CKBM@g
s:la al	AaCK9a
s:la ante	Z7/Ma?
s:la avant	JM7>WQ
s:la con	^D3PFT
s:la de	[i4>XA
s:la del	>O@CdO
s:la della	>EXERN
s:la des	UE@U8c
s:la di	rSQ8Q&
s:la disdetta	EH-@Ir
s:la du	a1LSHM
s:la e	SC?MK]
s:la el	MlN3M8
s:la en	.Eb_(T
s:la entro	aH9kA2
s:la est	JWLF6[
s:la et	AH;C_P
s:la extraordinaria	ELGNDc
s:la il	a3E<0_
s:la in	IYcJ>>
s:la la	;G]@SO
s:la le	Sa^4?G
s:la n	EKGNMa
s:la patente	KM?NJc
s:la per	:ALMR]
s:la polizza	MLfNM;
s:la pour	]>Q@V?
s:la que	&8WVCa
s:la rata	Y:2C<a
s:la renovación	FB3XHU
s:la resta	aBD]=E
s:la se	4<8NRg
s:la sera	;ZAI6a
s:la será	EIOICa
s:la te	UVQ=OJ
s:la termina	DGaLAH
s:la vous	HKaL;S
s:la {x}	D@VFVO
s:la à	N@JEaE
s:la è	2S+ZbH
s:la ⏎	FP9>Hf
s:laat ons	BJWaJ7
s:laat weten	HM9YU=
s:laatste :	:FSR@S
s:laatste valt	;AZCAW
s:laatste {x}	8FLWe=
s:landkrei ⏎	XK?NIN
s:landlord safety	MMENMa
s:lane ⏎	@J;KTW
s:larch ⏎	<GOMK^
s:las .	QAP;2_
s:las :	9G[@SM
s:las de	bAHNFH
s:las del	=B7]YG
s:las se	FH<KVW
s:last #	JcELL;
s:last .	AIdY8E
s:last :	GBK<*c
s:last by	YF;H6W
s:last day	E>kB9@
s:last for	c8P=[7
s:last is	AKbFOF
s:last of	NZZ:*K
s:last receiv	;MGMLi
s:last to	E<2dm3
s:last was	<I7F=n
s:last with	UGaFZ9
s:last without	bNGMFB
s:last work	BM3K<r
s:last year	>I^L7T
s:last you	aI]K?6
s:last your	;GaJ<K
s:lastschrift {x}	AbILL@
s:lastschriftmandat .	Z@IIGU
s:late of	hDIOL<
s:later #	OC<h@=
s:later the	fLGJB?
s:later {x}	EJBKKe
s:latest .	7GFK9m
s:laufzeit monate	=Y]XC3
s:laufzeit {x}	KL;ZJY
s:lawn ⏎	ME;G7d
s:le #	AGV^%a
s:le .	YT:<OX
s:le :	Y?SFTE
s:le a	AC0C5v
s:le au	5GaDG_
s:le avant	PCZZ4H
s:le d'ici	aFCF<R
s:le de	M_P9=Q
s:le del	EI>Z:a
s:le des	[KADZ@
s:le di	[L>I?Y
s:le du	91KEPe
s:le el	D[WC4T
s:le en	Z[[VA6
s:le est	DIR7@b
s:le ferme	MNAOMb
s:le la	9OJd0a
s:le le	LV+YZ?
s:le que	V?;?fD
s:le sera	<SJDNb
s:le vous	>J[^5T
s:le {x}	(Vk:C>
s:le à	DJ7FcJ
s:le ⏎	K2JY0c
s:lease :	8GTKIW
s:lease is	>KbLKC
s:lease on	FKeES<
s:lease the	;LTLHU
s:lease up	>LZMHL
s:lease {x}	SE6^<X
s:lease ⏎	JN<KLf
s:leav account	ga>HJ&
s:leav bank	eGCF]1
s:leav on	1BXDBc
s:leav {x}	>K>N8p
s:leave :	<G:Cab
s:leave bank	7lDLM6
s:leave in	gI><9H
s:leave on	VDTK9Q
s:ledger #	BEDJFd
s:left #	:G_HZ/
s:left on	IMEMHd
s:left the	aM_M=6
s:left your	TXaMF8
s:left ⏎	6AhA'N
s:leistung netto	EJaHFE
s:lemoine le	NNEONa
s:les .	a@M=LP
s:les de	LR/OSS
s:les du	^B<J5U
s:les le	YCBG:c
s:les pour	FFA?XZ
s:les ¤	a[A?@D
s:lesgeld drie	cDJKI@
s:lesson #	9JEMIk
s:lesson back	JOKN@e
s:lesson on	MMaZ:L
s:lesson {x}	7H?L<p
s:lesson ¤	D^;D<S
s:let have	VG-8aC
s:let know	,HQX_6
s:letter reach	:F>aZE
s:letter {x}	^I@MJI
s:letzte :	HRTB8X
s:letzter :	L>aQ5D
s:levy #	gIIKH;
s:libellé crédit	FHJMJc
s:licence #	@LdL<B
s:licence from	ON:NNg
s:licence the	9HEKAd
s:licence valid	OObON?
s:licence your	VN^MK>
s:liebe ⏎	8AQ?.h
s:liegt .	6;M><g
s:lieu #	=dDIGE
s:liever ?	7?Rj?2
s:lift out	LOFPLa
s:lift ⏎	^E>@5S
s:lighthouse on	GN;NHk
s:ligne #	cJKNL>
s:limite paiement	cA;GJC
s:limpieza serenazgo	Q]GFD;
s:line #	9CULAY
s:line ⏎	HMEMHd
s:linge #	IJHOKa
s:list ⏎	:F7J[j
s:llega el	MMdII=
s:lo .	GPR_3N
s:lo a	aI=aP4
s:lo el	eD=A>H
s:lo en	1P<U7a
s:lo entro	]?VCU<
s:lo hasta	@GK^>O
s:lo por	;_UIGQ
s:loan #	Y9/HZM
s:loan on	;GYMBT
s:loan paid	@MJNMb
s:lodg the	bC9JID
s:loft ⏎	LM?LNa
s:look for	J@@H2e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	RMFJaA
s:look your	9DIK2g
s:loonstrook #	AL?LIi
s:loopt en	WJ]R?>
s:loopt m	;FT87U
s:loopt op	F1eGCH
s:loopt tot	A@=CFh
s:los #	=F;I;t
s:los .	h><;S=
s:los del	4A5FgL
s:los ⏎	8IFK:r
s:lot ⏎	VDBK7e
s:lr kxd	?KXM=T
s:lugo validità	MMcMK>
s:luis ⏎	JNEOJb
s:lun #	HK=L@a
s:läuft bis	DICHHe
s:läuft zum	KNrDJ1
s:läuft {x}	HKWQZ<
s:límite pago	WA=FHQ
s:línea ⏎	AD=DSa
s:líquido percibir	DFHNKa
s:líquido ¤	>CJMMe
s:m #	;G;K;s
s:m et	;D=LCr
s:m on	SGdI:?
s:m ⏎	Y5PIUI
s:maak bedrag	kGHKG9
s:maanden .	G?7A>k
s:madame vous	;M=GIk
s:madame ⏎	5=aDH]
s:made to	]MGN@H
s:mahnung #	=AHMMe
s:mail check	cJ>G=J
s:maintenance the	ZOaLN>
s:maintenance ⏎	_DTLL@
s:make #	?MJLFc
s:maken bedrag	1BKKHo
s:malgré rappel	FLIOGa
s:mar .	bNKNGA
s:march to	7HG]SP
s:matricola #	FJ;KAj
s:may .	XMHF[5
s:may have	iMHIW:
s:me #	QF?LYN
s:me by	PK9S[:
s:me it	NNCIc3
s:me {x}	?IEK=n
s:medical ⏎	MOHN8m
s:meet on	?KJNM[
s:melden sich	?NG=j8
s:member #	JF:IEk
s:member {x}	DNaJZ=
s:membership #	mLELMV
s:membership been	>KPHLX
s:membership on	TF4H@f
s:membership to	OObNO@
s:mensa periodo	aECNNC
s:merci nous	aKBYL?
s:mese el	=9_I?W
s:mese ⏎	8E9d3Z
s:mesi ⏎	HB?FNa
s:met .	U8OUNS
s:met jaar	GLKf<:
s:met van	THSF@T
s:met ⏎	5C3C1{
s:meter #	WGEM>Z
s:mevrouw ⏎	?G<E9r
s:mi #	WLAM=Z
s:mietprei ¤	bFMMN@
s:mill ⏎	9A3IYa
s:minimum #	UARE?Q
s:minimum due	VB@EDR
s:minimum ¤	J1KIC]
s:minorée ¤	gNHMO;
s:minut the	IOMOAd
s:mir bis	]G@VCN
s:miss .	XJ8H:a
s:mit des	BJCJCb
s:mit frist	:I[UF9
s:mit ⏎	?FOJ6c
s:mme ⏎	4?YJh@
s:mo #	@H>L=l
s:mo do	EKGMEa
s:mode règlement	Ua7JCE
s:mois #	Ea:CGN
s:mois décembre	EGCMBj
s:mois le	IIQ3Da
s:mois à	KLdUK9
s:mois ⏎	<:(d<]
s:mon #	FOFNGe
s:monat wir	:TEG[V
s:monate bis	I[VXE6
s:money by	jNDJ<>
s:money on	FKFMDb
s:money the	fLXJ>1
s:money {x}	2KBMAn
s:monsieur votre	HBkI>@
s:montant #	RH6CCZ
s:montant :	FPBKdD
s:montant de	7lIML3
s:montant ¤	L]6HFF
s:month #	O5ICCa
s:month .	_;TC>D
s:month be	a;>LJP
s:month first	+g@KHZ
s:month last	e;@LMT
s:month on	NbJKGH
s:month the	+AXWRR
s:month your	6?a_DU
s:month {x}	aB^QG8
s:month ⏎	Z?'?8m
s:monthly #	aK<G=E
s:monthly fee	>HDLMg
s:monthly of	R[]KC<
s:monthly ¤	QW6BFM
s:moor on	8LEKGi
s:more on	iILON9
s:more ⏎	>KIa<c
s:morn ⏎	?H@LaL
s:mot le	ALHWZ4
s:mot out	LMfNL:
s:motor ⏎	=LTOJd
s:moved on	:F5MHq
s:movimiento la	ELAIKe
s:mr .	><[EOR
s:mr mrs	:;GIFc
s:mr we	GNKOKa
s:mr your	>IfMX=
s:mr ⏎	;FLDMb
s:mrs .	HfFE.I
s:mrs ⏎	3AWI=Z
s:ms .	FAEK@c
s:ms your	=BOI^Y
s:ms ⏎	GHIM2i
s:mump #	DKAMFh
s:muss bis	CK?W8^
s:muss zum	ON@YBS
s:must back	aMRIM6
s:must in	wJ6;R)
s:must left	9MjA3G
s:must lodg	AM[J^4
s:must out	>LWGBT
s:must paid	aK>LAH
s:must receiv	^I=BUB
s:must the	+AIY[Z
s:must to	TLD@ZN
s:must us	LG.KaN
s:must with	AF0YQ]
s:must you	3LVE;l
s:must your	BE?aL^
s:mutuelle troi	HKEMIc
s:muy el	D>QZ6O
s:mwst #	@W]K<H
s:my by	nKC@P,
s:my on	BLHNHc
s:más el	V<5WMM
s:médicaux #	<AbKFE
s:ménage #	X@CMFR
s:müssen bis	@Hj<8:
s:müssen tun	?a>EFU
s:n #	5CDH?z
s:n .	DH8L:q
s:n :	5KjE?<
s:n le	7fAKE@
s:n osei	XE?ILK
s:n ⏎	Y7VD2S
s:nach ferien	<H:G8p
s:nachzahlung #	n9HLH5
s:nachzahlung ¤	j5?D?Q
s:named :	NN@NNa
s:nandakumar payment	cCFKHA
s:nata {x}	IK=N7k
s:nato {x}	IJ=M;k
s:nd #	c9IMIG
s:nd due	J=MNEY
s:nd on	hDNOK?
s:nd ¤	4hJLIZ
s:ne pas	R8(?Jk
s:ne plus	CCaSC@
s:need #	uGCB9-
s:need be	DIc?RE
s:need by	pKAF9:
s:need know	CJ[b:@
s:need pay	8I=HDm
s:net #	"3aJFw
s:net days	dJIMH<
s:net payer	QK9KAV
s:net ¤	0[KNLj
s:net ⏎	j@RJ:9
s:netto #	07]FE^
s:netto ⏎	R=JIDU
s:neuer #	R[BZ<>
s:new #	Z[8F?S
s:new :	:b2FTV
s:new apply	MJBNLd
s:new by	RB]D8I
s:new from	^C=GRR
s:new in	6@]E?a
s:new is	Va8G7O
s:new ny	gCNOM;
s:new on	MH=W3b
s:new should	9IHM<l
s:new will	1@6L>{
s:new ¤	h]LIF4
s:new ⏎	BH?J9s
s:next #	cO=HBJ
s:next .	3S@@dG
s:next date	W9[H=D
s:next due	8Do:E@
s:next is	:44GSe
s:next of	/^XHUG
s:next on	QF;M7c
s:next payment	lP4HD9
s:next read	3;>G4v
s:next test	HF?Lj4
s:next to	UJ@JDY
s:next up	:G;KbN
s:next will	?d>MFH
s:next {x}	aF;^5K
s:next ¤	W5C^:J
s:next ⏎	aL=LCZ
s:nicht .	[SJ8LL
s:nicht sie	AK=dHA
s:nicht verlängert	KNm4F=
s:nicht zum	RNB]J@
s:nicht ⏎	[E3DMM
s:niet .	v2<:S6
s:niet ?	>@SR_9
s:niet met	:K=<i<
s:niet op	^:9W>P
s:niet ⏎	TG?G[A
s:night ¤	@JFMGe
s:no #	=FdCBU
s:no .	]2,>V]
s:no :	f8,O5M
s:no a	AFbMY=
s:no after	8Kb[;D
s:no al	hJ@AU9
s:no be	@LVMIO
s:no cs	GMJMFa
s:no date	k@JNK8
s:no de	?M>>Y[
s:no el	DB]:SM
s:no fee	:J?E:l
s:no feeling	7K>jV7
s:no for	CA<HAi
s:no from	BLAJBl
s:no hasta	@MDPHa
s:no in	;L6bMR
s:no la	YF3_XC
s:no need	=NH?ad
s:no on	IHGA1i
s:no que	6a:VKN
s:no tarde	[HDKa@
s:no than	X?F[QB
s:no will	;CEFFi
s:no ⏎	C=DAMd
s:noch .	oJ@A>4
s:noch zum	=Ga@2V
s:noch {x}	EG=K@l
s:noch ¤	UC<D=T
s:nog #	iGDD;>
s:nog betaald	cLBKHC
s:nog betalen	M:ALLX
s:nog en	?LdX5A
s:nog tot	9DW7]G
s:nog ¤	fE@D9A
s:non pagata	aHNDEA
s:non più	;@aF5X
s:non ⏎	m:A:;?
s:normal date	?CDNLh
s:normally #	GNGNKa
s:nos des	GLJMGa
s:nos du	KIFNKd
s:nos el	N7G=YV
s:not .	BFPGaD
s:not :	SKaDF?
s:not after	/IXHDT
s:not bill	EI@MDf
s:not by	9Ce3UN
s:not for	ZLcG<:
s:not it	3LEHDn
s:not on	ZF,C?e
s:not paid	COBOMa
s:not than	NEM7[N
s:not the	aB5X4R
s:not to	DK/[7m
s:not us	UM>_EP
s:not you	8KOp98
s:not ⏎	7:AJEs
s:nota #	N?INMW
s:nota credito	FILOLb
s:note #	@J@MGp
s:note the	_J:ZF?
s:noth pay	4GDM>r
s:notice #	AI?HEk
s:notice .	DM>OIl
s:notice :	CJ3S?l
s:notice the	7HOZ:[
s:notice you	ELZ9RT
s:notice {x}	HN@NLa
s:notice ⏎	Q_9I3T
s:notre #	aLIMLD
s:notre du	SHBK?d
s:nous au	HM>P]A
s:nous avant	RK:YV<
s:nous bien	PD@F7c
s:nous d'ici	bIG^B3
s:nous le	P>HUa;
s:nous parvenir	cHLGGC
s:nous plus	7L5hHF
s:nous pour	YFJN6V
s:nous remercion	[KECZ9
s:nous un	aMC^?6
s:nous votre	Da@Aa5
s:november #	>HMNKf
s:novembre #	5>AMIr
s:now #	k;UB]-
s:now .	@KFK<h
s:now until	fMZG:6
s:now ¤	OQDI@X
s:nr #	(>]EKa
s:number #	XCLG:T
s:number the	NGZJ^8
s:number {x}	PL[M;M
s:number ⏎	XCNJ;S
s:nummer #	BJCMJe
s:nuovo {x}	:H4Z4j
s:nur bis	7FZZ7P
s:nur {x}	KN@NLd
s:nur ¤	BI7G;k
s:nº #	?CDLGi
s:nächste :	]KM7'X
s:nächste fällig	13hJR5
s:nächste {x}	@9aWTA
s:nächster :	1@GIAl
s:né {x}	@LTMGT
s:o #	WI6I>Z
s:o .	BHVC?W
s:o a	ONAe:;
s:o box	GJ>JIe
s:o transferencia	WH@EEU
s:obermoser geb	HOIOKa
s:obra el	BH_G7P
s:of #	[SLD8Q
s:of %	PIRJ9Q
s:of .	WQF=JP
s:of account	Zg:CC-
s:of and	K@6GaU
s:of are	bM0H=Y
s:of as	LLANNa
s:of bank	X9WMFH
s:of bill	0LINKq
s:of by	UM@Ha>
s:of company	?MHLMc
s:of date	5@]E9N
s:of expir	8E]LEH
s:of is	aETJ>@
s:of lease	EL;NNg
s:of minut	9H>MEm
s:of month	R[LA=J
s:of must	GM^<NS
s:of new	:I;HbH
s:of notice	?M@I[T
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of pro	]INB@E
s:of season	;MDTCa
s:of to	HEWK=W
s:of until	CKRL?U
s:of was	:AHNJl
s:of will	M?*LXg
s:of {x}	V<]E6I
s:of ¤	P29LK]
s:of ⏎	c8b><8
s:off #	AHSL6]
s:off card	IQ0A<_
s:off paid	=JILLd
s:off the	WH?a;K
s:off you	YI:G7e
s:off {x}	.C.EYa
s:offen #	h@AD;H
s:offen ⏎	F4PF4a
s:offic clos	CNGNJb
s:office #	7KVa?J
s:office at	=OJNHg
s:office clos	DN>MDe
s:office friday	cLH?2^
s:office on	RL^L<H
s:office the	[J=G;V
s:office your	[FAIU>
s:office {x}	7ICLSa
s:oficina el	]K;GZ>
s:og ⏎	BK@JQa
s:ohne bis	aL8M=T
s:old #	GM5ONl
s:old .	ILgFDC
s:old :	>D1KDt
s:om te	<D>g=<
s:om uur	?B>LHd
s:om weten	HIHABc
s:omschrijv voldaan	<MMONf
s:on !	Q^2A]?
s:on #	6QVaOR
s:on .	N;ROPQ
s:on :	62IE:k
s:on ;	b</?TL
s:on about	AYAL<c
s:on account	T9eH>>
s:on after	%RCD9x
s:on and	PQUI.V
s:on at	>FTFL]
s:on back	^B@K>N
s:on before	[;BZDJ
s:on by	WF:ETQ
s:on card	-1_^LZ
s:on date	dFIOGB
s:on day	cD:G9H
s:on days	6M;MAn
s:on first	k59IW7
s:on for	aBZ]4A
s:on half	@XcJ@D
s:on if	8MD^;]
s:on is	?[KL>Y
s:on it	9HRKZJ
s:on just	PR<FCR
s:on last	CRSH>U
s:on new	=gKJ=F
s:on of	TTUK@F
s:on or	BKGIKe
s:on register	8M]MWK
s:on roof	BL^M]9
s:on so	dGaG1:
s:on statement	YIEN^:
s:on the	>WMRaN
s:on to	Q;cIY7
s:on two	7IILAf
s:on unles	ZLVX<:
s:on until	0E?8/o
s:on van	OL9LaN
s:on way	7ZBK<d
s:on will	RC]M>J
s:on with	3HaL@J
s:on year's	[J3Di;
s:on you	PL9HaW
s:on your	X[aA:9
s:on {x}	:MGJGg
s:on ¤	fYZLG.
s:on ⏎	DT]:LK
s:one .	4HFI>t
s:one :	_J@G=S
s:one and	E>GMdJ
s:one by	sMIKL-
s:one on	A8^ABP
s:one out	8]@MIV
s:one the	A?SH[R
s:one you	XMbJ@5
s:one your	;JaM=S
s:one {x}	T@QZ:S
s:one ⏎	IIKE=^
s:only #	-JME>r
s:only the	aOeJB3
s:only up	=KlNI6
s:only {x}	CM<LCj
s:ons .	FSQJ>Z
s:ons :	p>HMI1
s:ons in	LM@ISY
s:ons op	GKbV;H
s:ons vóór	CN9XT=
s:ontvangen #	:CEHKg
s:ontvangen graag	[JIKU@
s:ontvangt #	;ILLKe
s:onze op	3ASIBe
s:onze van	HIFLGa
s:op #	=>bJ:P
s:op .	g1"2WQ
s:op de	WS>L>R
s:op op	?<VE<^
s:op reken	a)H?UL
s:op salari	QgHF=8
s:op voor	QWaG>A
s:op {x}	J@7_QO
s:op ⏎	[CT,NB
s:open #	OF6CUY
s:open :	9F@JaM
s:open the	=N2MVa
s:open {x}	UJFIi6
s:open ¤	<@?NIk
s:open ⏎	WBM@ZD
s:opzeggen tot	FK:h7O
s:opération crédit	EEIKGe
s:or #	AG;GaJ
s:or .	HH?FQd
s:or a	jMIGA;
s:or after	LS<GDU
s:or by	a5aMY'
s:or it	gMIAUA
s:or on	[IHC?V
s:or the	^J@9ET
s:or {x}	KCJ58f
s:or ⏎	[9;FUI
s:order #	^S<M?H
s:order :	3aEM>Q
s:order the	>GGNZa
s:order your	AHaODD
s:order {x}	A>EL9q
s:ordinaria el	ZGCIg4
s:ore :	GJPX:R
s:ore del	>AgBBF
s:ore ⏎	<FIE1k
s:original date	AKENCd
s:other #	Q:@K?a
s:other due	aLONLB
s:our #	R=?LNW
s:our .	FBaG2U
s:our :	-FEKDv
s:our account	pJNKJ1
s:our at	AM<MEg
s:our by	QG[[L:
s:our for	5K<MaT
s:our from	<IDL>m
s:our no	HN??=b
s:our of	LK;IJf
s:our on	MEKJ8a
s:our to	ALaLCB
s:our will	8HAKAm
s:our ⏎	BK8LaM
s:out #	,:HIjO
s:out .	KYEH:_
s:out balance	DKIMKc
s:out date	>KoMB3
s:out in	CHNOOa
s:out service	MO?OMb
s:out the	BV3?hN
s:out use	<G1IDm
s:out your	Sb,CBP
s:out {x}	]D5BMQ
s:out ⏎	;B2JEv
s:outstand #	iF6I2F
s:over #	1DdJZB
s:over ⏎	0?DK?t
s:overmaken ⏎	h8DLW:
s:overzicht bakker	<MMONf
s:overzicht uw	U<DLKT
s:owe #	l?@GC<
s:owe service	@MXMFN
s:owe ¤	?BGKCi
s:owing #	a8EDY&
s:p #	QC9J9a
s:p .	>-Y^KK
s:p a	5@hD?C
s:p nandakumar	cCFKHA
s:p ⏎	SFPL:Z
s:paga el	eIGGD@
s:paga il	eIKMH?
s:pagabile al	kK;C?5
s:pagado #	ODIN<a
s:pagamento #	R=EKFV
s:pagamento ⏎	aC5I<M
s:pagar #	X[<IE5
s:pagar del	a>AJ9U
s:pagar el	[=7EWJ
s:pagar ¤	aY;C>6
s:pagare #	U[=6;I
s:pagare il	aADH:Y
s:pagare ¤	qCBKE2
s:pagare ⏎	P48HA^
s:pagata #	:KHDDm
s:pagata ⏎	]DBF@T
s:pagato {x}	1K>F@l
s:page of	RB"H>g
s:page ⏎	@I?MZY
s:pago #	c7IMJG
s:pago del	Z;GMML
s:pago domiciliación	6jDMF;
s:pago hasta	rCDIB1
s:pago {x}	Z@5EaO
s:pago ¤	TYJNJ<
s:paid #	E7GF4g
s:paid .	U=UC:Q
s:paid :	>HXHIS
s:paid advance	dN@H5P
s:paid balance	mINON;
s:paid by	YJ:H:T
s:paid card	:9EI@n
s:paid full	@GhJAD
s:paid later	eNHJG>
s:paid on	eM3LNM
s:paid or	fNIIL@
s:paid owe	ANMONa
s:paid thank	?NKOLb
s:paid the	YH-FYJ
s:paid to	;GlIG<
s:paid you	[G3HQQ
s:paid your	0C=MDu
s:paid {x}	ICWC9Y
s:paid ¤	cIJNCC
s:paid ⏎	P9DHRT
s:paie du	@aLNND
s:paper {x}	<KAL[U
s:papier {x}	=C9MAo
s:par .	LD=])b
s:par au	2G[Y4c
s:par avant	b>DT@B
s:par du	FILNMb
s:par le	J^S?8P
s:par ou	MG6eU8
s:para .	0YYX?K
s:para :	8MB]cK
s:para ascensor	aJMJJ>
s:para el	YJZY3C
s:para la	[F.^;L
s:para tejado	bHLLL>
s:para {x}	8@3BRb
s:parcela r	aHNOPD
s:parent .	aBBL[=
s:parent :	>J=J9l
s:park #	D?YG2a
s:park a	IODN?c
s:park ⏎	9JFN<m
s:parqu total	Q]GFD;
s:part #	aD>CSA
s:part date	cDMOG@
s:part labour	=KWHDO
s:part the	XD6K[D
s:part {x}	dGaLK6
s:part ¤	f@BKH?
s:part ⏎	a;BE;L
s:partir {x}	=WW<DR
s:parvenir le	YG<O:V
s:pas .	H@H;2j
s:pas :	YW9LGN
s:pas le	Y?-X9Z
s:pas ⏎	>DXB;[
s:pass to	?LXNCZ
s:pass ⏎	9JOF;[
s:passport ⏎	aKaK>8
s:past .	=KEO>i
s:pat obermoser	DIFMFf
s:path due	6ICKm2
s:patient ⏎	CI?NKd
s:pax ⏎	INLOHa
s:pay #	Z?CH:V
s:pay .	<_aLTL
s:pay :	8A6JZc
s:pay amount	dFCKD@
s:pay by	bGPHCG
s:pay first	LaLOM=
s:pay follow	qAKNL2
s:pay in	=@ILSc
s:pay later	mLJFI:
s:pay on	=BAJGg
s:pay premium	[MeOJ5
s:pay the	UECH4T
s:pay to	cBAMLD
s:pay until	6MVKKg
s:pay your	6a@I;d
s:pay {x}	9C;Iac
s:pay ¤	YE>GXL
s:pay ⏎	60TI8l
s:payable #	]8<JUM
s:payable :	CEGIBb
s:payable deux	sNLLL-
s:payable plus	vLHFG.
s:payable troi	rGLML.
s:payable two	cJLMJ5
s:payable you	ZBBL>N
s:payable {x}	;A[NAc
s:payer #	I@EIBa
s:payer eur	j?FA@9
s:payer le	[4;AXN
s:payer plus	WGFB;V
s:payer ¤	ML8D;Y
s:payer ⏎	N9;LE[
s:payment #	Wh=F58
s:payment .	gB<>JF
s:payment :	G)7H<c
s:payment account	p5LME8
s:payment be	?Y<C@_
s:payment by	S=@JDS
s:payment date	a.EKBK
s:payment due	<aBMCa
s:payment for	Y7?JKS
s:payment on	.d]KKJ
s:payment reach	IFE5/a
s:payment to	N@DLAY
s:payment you	F>BI@b
s:payment your	HgaLI3
s:payment {x}	Q63GN[
s:payment ¤	OP?EUP
s:payment ⏎	n68E6>
s:payé le	aFEA?T
s:penalty #	cDIKEF
s:penalty notice	GKIJHf
s:penalty ¤	kKGLK8
s:pendiente #	HD>MF[
s:pendiente el	aGGK@Q
s:pendiente ¤	o>DCC8
s:pension #	"9DHK~
s:pension ⏎	DI;KaM
s:per #	>ZWDVC
s:per .	dI^>;?
s:per disdetta	EJ=eJ=
s:per mesi	BCVN?U
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	WPJF,R
s:period #	;JaNKX
s:period :	?L7LLm
s:period on	_IF_K5
s:period to	S=a]>B
s:period {x}	IFaE8P
s:periode t	FN9KKl
s:periode {x}	XK-KHb
s:periode ⏎	U29HDW
s:periodo #	W[]KK;
s:periodo al	FLENMb
s:periodo corso	C>UNER
s:periodo facturación	EN>NKe
s:periodo {x}	FGFR;a
s:permanencia el	B;[KJ[
s:permit the	FNbMBC
s:permit to	NOjOM4
s:personal .	^L7LEY
s:pet ⏎	Y8BF?a
s:piano en	fLNNO9
s:pièc main	ADnD83
s:più il	OB=Oe<
s:place the	WLbLY9
s:place to	TKDBb<
s:plan #	VNVQ-H
s:plan .	DHk>@>
s:plan :	g5>ESI
s:plan by	?@4@[c
s:plan on	Y1J;>X
s:plan to	R?>[?b
s:plan your	JLbJM?
s:plan ¤	^XDLM@
s:plazo :	4Ci>4G
s:plazo el	jLAG?5
s:plazo ingreso	kJILM7
s:plazo pago	ZIDL_>
s:plazo ⏎	BGCJGe
s:please :	dJONO@
s:please and	>M[HB]
s:please as	qAKNL2
s:please before	IK[XP2
s:please by	gE@L;V
s:please in	NN@Li1
s:please it	PDD=b.
s:please or	aKHF9X
s:please that	ZJ:GJQ
s:please the	.ZH@yK
s:please this	[EMa1R
s:please us	yG3CD<
s:please within	6JfOL_
s:please your	KDaAf2
s:please ¤	gCHJ;D
s:plot b	AK6LHo
s:plus #	YT6IGT
s:plus .	;QFD<g
s:plus le	P?HTNO
s:plus ⏎	HH8WBd
s:pm {x}	5I8ZaJ
s:pm ⏎	9E:KSa
s:point #	?I:A<n
s:poli #	?;MFH_
s:policy #	:AGHHc
s:policy .	5H[GJT
s:policy :	CHfR@>
s:policy date	@KaICN
s:policy renew	KGAQDd
s:policy {x}	_JsKK(
s:policy ⏎	BH6IIp
s:polizza #	aH4ZEN
s:polizza il	?FRK?X
s:ponerse día	jF=C;?
s:por #	MQA@e9
s:por .	X^O?I@
s:por ante	L<3Wh9
s:por año	CLPaS>
s:por años	JCbJEC
s:por banco	aa:@;<
s:por con	BX5a;T
s:por de	V8J<-k
s:por del	@J6J?s
s:por el	JXP;4U
s:por en	TI?K>a
s:por mese	GEaFCF
s:por ¤	7D:i@J
s:por ⏎	JE[X?K
s:portal we	cBKMKC
s:pos zeitraum	EJaHFE
s:post you	>LZJ7W
s:posto #	_@fK?:
s:pour #	G_JD3Q
s:pour :	VDQT?K
s:pour an	8WNQ<W
s:pour ans	?JiAV1
s:pour le	JGaRF=
s:pour mois	<QO[<Q
s:pour période	FMLONa
s:pour votre	??PUSR
s:pour {x}	JW<CYK
s:precio hasta	<DC<1j
s:precio ¤	8:BADp
s:premie #	8EY_EK
s:premie ¤	;[FNIV
s:premio #	W>@BEY
s:premium #	SXZD@>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	WZEKK?
s:premium ⏎	a<?JBQ
s:première :	?aUJA=
s:prend le	=EgGBA
s:present ends	LLkLL1
s:president title	DMFNHb
s:prestation montant	CKLONa
s:presupuesto #	5G:JBo
s:preventivo approvato	dEIMF>
s:previou #	ALOOOa
s:previou ¤	5DMMJm
s:price #	aPOS>B
s:price one	EM?MAf
s:price to	PF7G>a
s:price until	?IbLAD
s:price ¤	R_DY@A
s:prima #	B7CLKc
s:prima il	LLOM5h
s:prima ¤	NA=bBC
s:prima ⏎	KK=JBg
s:prime #	[Y]SG/
s:primer de	AF;J<l
s:primo del	HMCNIe
s:print :	=LHN8p
s:prise :	AIcMDC
s:prochain :	TB-RbK
s:prochain de	A]BK7T
s:prochaine :	a7>T=U
s:prochaine vers	IGLMIc
s:promoción del	KM@NMb
s:property #	;MCMMk
s:property ⏎	pLIM@5
s:prossima :	e8ALRL
s:prossima cialde	KKFMCd
s:prossimo :	:>GKCi
s:prossimo {x}	?WQPAO
s:prot #	HJGOLb
s:prämie #	C<FMCe
s:prélevé votre	JcOOO?
s:prélèvement #	[_AJJ%
s:prélèvement ttc	BaNNNC
s:prélèvement {x}	[9:^U?
s:próximo :	GMB7.f
s:puede en	]>EALP
s:puede hasta	@J6dJN
s:pump ⏎	DF7M[a
s:put on	gB6EP>
s:put right	X[>F6P
s:période cour	JJaFHE
s:période du	GV0MKl
s:période {x}	_H0IH_
s:période ⏎	CKLOLc
s:póliza #	B?GJJd
s:quarterly ⏎	bGALEH
s:que a	PR5P5^
s:que ante	7K@X_D
s:que avez	CF@I>g
s:que contrato	BL^Z?B
s:que el	OZYO/F
s:que en	LS6VaG
s:que la	MC;]CQ
s:que nada	9h;EW>
s:quota #	K>[@<^
s:quota ¤	K9@GDa
s:quotation #	=HFNKi
s:quote ⏎	dEFB=R
s:r #	kB>D0D
s:r .	bI>KBF
s:r adeyemi	4lHID6
s:r ⏎	VI6EI[
s:ra ⏎	CGAMGf
s:rabi :	;@-FgC
s:ran on	DM;NKg
s:rata #	k>AID>
s:rata .	GjCMK6
s:rata euro	D<KMKa
s:rata il	VFGK@V
s:rata importo	i6DF8>
s:rata scadenza	_@IMOF
s:rata ¤	T@MOOO
s:rate %	T>RIEN
s:rate from	8D?NMm
s:rate the	^I[NM:
s:rate your	1WhLG;
s:rate {x}	f@@ON?
s:rate ¤	oFAMJ3
s:rate ⏎	>BFJ?h
s:raten je	iGKNI:
s:re #	3LBMHr
s:reach .	iF9G@A
s:reach end	ENaMND
s:reach no	TMA;SS
s:reach on	0HSGBi
s:reach secretary	=F?UbB
s:read #	a^IMG;
s:read :	AK>NaQ
s:read {x}	PH8KeB
s:read ⏎	AD<G>j
s:receipt #	CMCNCm
s:receipt .	EMDNKd
s:receipt :	EKGN@k
s:receiv by	CNMLIa
s:receiv thank	aJRHAE
s:receiv you	bLLMNA
s:recepción por	PHBZ;U
s:recevrez ¤	;BIHGh
s:rechnung #	;><GFq
s:rechnung .	UE1]BO
s:rechnung fällig	t58KF0
s:rechnung vom	;GINKh
s:rechnung {x}	P;<I@a
s:rechnungsbetrag #	dBINM@
s:rechnungsdatum ⏎	Sa;E<H
s:rechnungszeitraum {x}	R>=G?X
s:recibo #	R6IJJa
s:reducción #	hICHH>
s:ref #	9G?I9r
s:reference #	jG9J?<
s:refund #	F@BG<e
s:refund ¤	;IJMHf
s:register :	AKcL8H
s:register ⏎	MN:NKh
s:registration on	aM]KJ7
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB>
s:reiseversicherung am	EEV?RP
s:reitverein #	][CEB9
s:reken :	AFKNKd
s:reken {x}	UL<Mf>
s:reken ⏎	IMdNK;
s:relevé compte	CEFKBe
s:relevé compteur	EE>A^Q
s:remain #	UGaL>0
s:remain .	_J=EX?
s:remain until	<NULCV
s:remain ¤	OaBNM4
s:remedio ⏎	GD?J:l
s:remind that	VLdJD8
s:reminder {x}	6LJNJk
s:rendez :	BBGLaJ
s:rendre le	@KGGg<
s:rendu le	;IGLJi
s:renew a	FODaDH
s:renew it	<IZDJO
s:renew on	E<RXIP
s:renew your	B?]?IH
s:renew {x}	JF>fS8
s:renew ⏎	aRIPE<
s:renewal :	:aZTB=
s:renewal on	Eb:CKR
s:renewal policy	MN>KOc
s:renewal ¤	eEHaA2
s:renewal ⏎	j7^?C6
s:rent #	k00F9F
s:rent due	dJKOE=
s:rent for	fL>M>C
s:rent plot	GNCNLc
s:rent the	aE:I:M
s:rent we	BMKOLb
s:rent ⏎	:NJNMh
s:rental #	<^VMJF
s:rente #	99?LGl
s:renueva el	J:7FLk
s:replacement ¤	aNKNJC
s:report :	DK@M]G
s:resident #	FIdNB@
s:resident the	DK<LHi
s:rest #	Y>KFDL
s:rest {x}	/I4J2}
s:resta fino	;I5]9[
s:reste jusqu'au	7G@aUQ
s:reste payer	JF>IJ]
s:restmüll {x}	;;<MAr
s:result be	AIBNAk
s:return #	eGIM>@
s:return :	J=BLA]
s:return by	;IGM^L
s:return slip	UJWXL.
s:return the	ZK8HNO
s:return to	BI@M>h
s:return you	9HCM:k
s:return ⏎	GM_L?C
s:rilasciata {x}	BIeNF?
s:rilasciato {x}	FJbJAB
s:rinnovo :	D@[TCP
s:risulta .	cF9I@L
s:rm ⏎	a@2J=N
s:road ⏎	7]JHaC
s:rogamo abone	jJMLG8
s:roll .	;GMAH^
s:roll for	>JAJMe
s:room ⏎	HD9LdC
s:rosa ⏎	J=?MGh
s:rs #	fH%DU@
s:rs .	_GDL?F
s:rs is	eMIMJ:
s:rs ⏎	a>/].L
s:rufen uns	?M?Dg<
s:runs on	aBmAK1
s:runs to	SG;KHc
s:runs {x}	e@*RK]
s:règlement le	dIGG^5
s:règlement plus	pLGDF/
s:régler le	[B;CMN
s:régler troi	bFFNFB
s:résiliation le	>L?eH>
s:rôle exécutoire	HKHMCd
s:röteln :	DKAMFh
s:s #	gR??[4
s:s .	L<CF3l
s:s date	ALCG>m
s:s {x}	BKnMG1
s:s ⏎	bR-6DN
s:sa #	=KDJBe
s:sa ⏎	KK;MHf
s:safety ⏎	IKWL=a
s:said .	eGQLE:
s:saison ⏎	DI;K7n
s:saldo #	O)G@=a
s:saldo .	@FKNKd
s:saldo il	bDHJX:
s:saldo {x}	4?qHF3
s:saldo ¤	F5YFGV
s:saldo ⏎	VH[JG?
s:sale :	@L>MCi
s:sale the	DLANGc
s:sale {x}	;C3L<t
s:salt ⏎	>KBLd=
s:samen #	i9<DAC
s:sans de	YGO[[.
s:sarà il	S;7C=a
s:sarà in	1]KNJW
s:sat #	>JFK7q
s:sauf vous	HL>aHG
s:saving ⏎	?M:JDk
s:say by	0D24lR
s:sc ⏎	;JQMFX
s:scade {x}	5S9GdL
s:scadenza #	^E[NN=
s:scadenza :	=SZX?J
s:scadenza ⏎	U(.?J[
s:scaduta importo	;JLOMh
s:scala ⏎	KL=J;k
s:scan on	3FFLQ]
s:schedul date	M<@FYW
s:schedule payment	eCMMJ=
s:schedule period	KM5ONn
s:school by	aNII:Z
s:school ⏎	Z>KHKR
s:schrijven af	DcKNK<
s:schrijven bedrag	^MMNN7
s:se .	XC@>NT
s:se a	?i?DZ5
s:se ante	?>;B=i
s:se cada	@;TQ>]
s:se de	7kPa>5
s:se el	QNM6;U
s:se en	PG2OQZ
s:se hasta	6IT9Wa
s:se la	5aP_:9
s:se le	-Lc87R
s:se par	@a=?BI
s:se por	U8FYLL
s:se renovado	cIA:a7
s:se sola	>[6CGX
s:season #	AZc_>6
s:season on	6MBNBo
s:second #	pGFLE2
s:second due	AJJL>d
s:second on	eBDIA?
s:second ¤	P@GM]I
s:second ⏎	bHWJ:?
s:seconda #	E@JMMa
s:seconda ¤	fBKIEA
s:see by	^I@J8N
s:see in	_NBL<M
s:see on	XH8L4V
s:see one	JMGNMb
s:sehr frau	;YQCNN
s:sehr herr	:GRAPX
s:sein ⏎	@HTAAc
s:seit .	SKMB6a
s:seit ⏎	<E^A=O
s:send #	mFII0M
s:send a	8M<Zj3
s:send back	1JaCBR
s:send by	]F8GJH
s:send the	MK<El7
s:send to	[B=I5^
s:send your	TKQIZ?
s:send ¤	QFHL?U
s:sent your	=HCM=k
s:senza .	HMIM@c
s:sepa erteilen	EGLKKa
s:sera .	_<OCHL
s:sera au	<VCG?c
s:sera de	=XeFF;
s:sera le	=hJF1L
s:sera pour	;N9B=n
s:sera sur	5d<@QG
s:sera à	=@AKBk
s:serenazgo s	Q]GFD;
s:serial #	=ASJCY
s:seront le	2;XF>a
s:server #	BGHNNb
s:service .	>K>MbL
s:service :	/=U?-f
s:service for	aICMJD
s:service on	7IqL;2
s:service s	7H^JBK
s:service {x}	8G^L8T
s:service ⏎	+?bE,S
s:session #	KHfD<G
s:session {x}	@KBM@k
s:set on	N;DJ>b
s:settle #	eIHMM<
s:settle before	LNCK@[
s:settle by	aJ=CRE
s:sex ⏎	LNAOJa
s:shall credit	<FFMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	dJHNH?
s:share the	Fa?J?]
s:share ¤	NAIL<Z
s:should by	QF8H3]
s:should here	WL@AHW
s:should in	XHGG+X
s:should it	1LELCn
s:should to	NM=?bX
s:should with	PK=HOV
s:show #	=K<L_N
s:show the	aZKJ:H
s:show your	4D[L=Z
s:shut #	aLGLBD
s:shut the	GM?N?e
s:shut {x}	HOAOEg
s:si abona	gLKEG;
s:si che	HJTD:a
s:si da	HGSO8Y
s:si desea	FN?W?U
s:si di	RHGQ:Z
s:si el	.G>A5s
s:si entro	,H35Fk
s:si está	WLA<b8
s:si il	'M^(>Z
s:si le	=K:IXX
s:si lo	RM[Q?=
s:si ne	aK<QT5
s:si paga	mLHAH6
s:si réglez	kKJKL8
s:si {x}	aKCIe5
s:sich .	CK:TMY
s:sich bis	9M<<kF
s:sich ein	INEaMI
s:sie #	=E8@.q
s:sie .	;E6F8q
s:sie am	:[V;JS
s:sie aus	AEKMMb
s:sie betrag	cIIFCN
s:sie bis	L@-TZT
s:sie bitte	WI7Gc6
s:sie das	MGLMAa
s:sie den	a8?aa0
s:sie die	VT=[U=
s:sie drei	UF_@FI
s:sie ihn	aCVGJC
s:sie im	BGcO2>
s:sie kündigen	LNe>JC
s:sie nicht	3_-iFR
s:sie uns	OJ?g1S
s:sie zu	i4JMH=
s:sie {x}	WIZK?F
s:sie ¤	oT@AF4
s:sie ⏎	jB?MI?
s:sign before	@N=JRZ
s:sign by	6G3TMg
s:sign return	EN^@BY
s:sign the	7a@I6g
s:sign {x}	UI=H?a
s:sign ⏎	aH8LaB
s:signor ⏎	.HBFQr
s:signora ⏎	ZH?IAU
s:sin #	>KAJGh
s:sin .	Q9NX2W
s:since .	VEcGV4
s:since ⏎	=JPIB[
s:sind zahlen	aNOPP?
s:sind ⏎	UXMB;Q
s:sint ⏎	9?9G;r
s:skikur brandstetter	kK?C:6
s:slip ¤	kMHM:A
s:so #	c>:H3U
s:so :	DDEJ:l
s:so have	^NW?JB
s:so is	RL?L;_
s:so it	aJYEN3
s:so sie	QKQX7Q
s:so the	?W_Z9I
s:so will	5]cMCB
s:so you	UIQEY@
s:socio ⏎	6?9@Gt
s:soit ¤	c^@D?9
s:solde #	AEgLKE
s:solde le	o>IKI1
s:solde ¤	X0FDCT
s:solo {x}	?L4J?o
s:somme .	U;<J@S
s:somme le	^C=C:U
s:son le	2BUB/f
s:sono dal	MMBNGd
s:sort by	gNJKD;
s:sous jour	KLDLDc
s:spend #	7H;K_U
s:spring :	eMOOM=
s:spring {x}	jLBMM=
s:spring ¤	k>BL;;
s:spätesten {x}	@H@MTZ
s:sr almansa	bHLLL>
s:st #	eYEKH8
s:st due	vINOL*
s:st hospital	@EDMf?
s:st notic	DJFK>f
s:st on	^@ONDO
s:st paid	>CHMFh
s:st scout	LNFMCf
s:st ¤	RkFKJ%
s:staat .	e;8@2Q
s:staat op	@[^GPA
s:stand on	QLdMK>
s:stand ¤	^?DNMF
s:stand ⏎	:L8GSo
s:start #	HMKL>[
s:start and	BNhMF=
s:start on	V;;HaE
s:start the	UBaNT?
s:start {x}	+[K=7a
s:start ⏎	;@VB@X
s:stata .	^BXE;C
s:stata il	CLDMCa
s:statement :	DF7LDr
s:statement account	LF:LCa
s:statement be	CEANHg
s:statement due	ZFAK;K
s:statement for	=LCMHd
s:statement the	?O>N_R
s:statement this	GM?NL^
s:statement to	MM@NHe
s:statement {x}	?E1IDq
s:stato il	EJJODd
s:statu #	f;4GED
s:statu ⏎	GN?NCe
s:stay until	8J9E<o
s:stellplatz geschlossen	KNgIF:
s:steuernummer #	CLHNKd
s:still .	aNBJFJ
s:still after	aK8LFG
s:still on	bJDMIB
s:still the	Ma?]V3
s:stop midnight	=MSJMR
s:stop tell	ANCg1a
s:stop the	7X[GDM
s:str #	BK@KZ^
s:street #	DJ=KHf
s:street {x}	IO@N>g
s:street ⏎	fI?J2D
s:student is	HMOG9Y
s:studio ⏎	aKEHEL
s:su #	4WOKGX
s:su .	7N=]UN
s:su :	CK=G?f
s:su ante	;54GfP
s:su con	BK<CKc
s:su de	:Wb@2V
s:su del	=^FGAS
s:su el	dHA:JO
s:su en	6fCIN?
s:su es	NYiDC7
s:su está	EN[H8_
s:su se	@<WIDT
s:su vence	BJaNNF
s:su ⏎	Z^=P3?
s:sua è	9EJC8e
s:subscription on	5cXaF3
s:such .	;H8KAm
s:suffit nous	FJ;aU?
s:suit ⏎	DDGNIc
s:suite notre	JLHNIb
s:suite votre	IJILFb
s:sul conto	6XCH@]
s:sum #	T>>IDW
s:summe ¤	lIGJG>
s:summer {x}	mLKOK4
s:summer ⏎	jNJMB<
s:summon appear	COCN>h
s:suo :	7:DMFl
s:suo di	=DWMEa
s:suo il	DdRMC<
s:suo ¤	8=XF@a
s:supply fit	gLOOL;
s:sur #	a8@LES
s:sur carte	3SSB;^
s:sur compte	dK20FM
s:sur ⏎	DLADIe
s:swept ⏎	?H_MDD
s:számla :	o9-A-6
s:séanc #	bHBOMA
s:séjour le	EGVBa?
s:séjour {x}	ML:NKj
s:série #	GLBNKf
s:t #	SERK8Y
s:t {x}	:;JX2b
s:t ⏎	=6UG^K
s:take #	Ek9CG<
s:take from	]*HLJa
s:take on	U:<H:c
s:take to	dIL@N<
s:taken of	a^@LC?
s:taken the	VA:LAU
s:taken your	Tf<ER;
s:tard {x}	QI>?<l
s:tard ⏎	FEDM@i
s:tardar {x}	PE:S-e
s:targa #	;A^F9T
s:tarif #	7PZ8;N
s:tasso %	BLfLK9
s:taux #	:GkMK6
s:taux %	?KgKL7
s:tax #	P@?I@]
s:tax ended	>NEKIf
s:tax first	gMPPO9
s:tax for	?K2L@q
s:tax if	mNJMJ1
s:tax payment	lFOOM7
s:tax to	6IYLFM
s:tax ¤	KC>MLY
s:tax ⏎	]DLI;O
s:taxe #	iEHMF=
s:tb #	@]VGJF
s:te #	G1:H4e
s:te .	@^<EXK
s:te :	KI,aKQ
s:te betaald	5IIKGk
s:te door	]>EKEH
s:te el	PP[<1O
s:te la	BF;@Gb
s:te op	sY==H-
s:te que	gFXF=<
s:te tegen	Z?AI9R
s:te ten	aG@?;S
s:te voor	N?:G7d
s:te ¤	eA99>G
s:te ⏎	a?TE9E
s:teilen :	OE@GJX
s:teilen uns	=NVEZ@
s:tejado .	bHLLL>
s:tel #	GJAMBk
s:tell before	JNECdB
s:tell by	4G3b]+
s:tell office	9LFT=e
s:tempo a	ZI7E=Y
s:tempo al	UA8?TR
s:ten days	4M6BGp
s:ten op	B9OaZD
s:tenancy on	IM9NKi
s:tenancy the	7K]MIH
s:tenancy {x}	JNAMId
s:term #	z5OCG.
s:term :	0EOD9_
s:term due	uD<L75
s:term fees	GB?JD]
s:term for	VK_J@?
s:term from	@M^MLG
s:term month	>HREIS
s:term on	6JmK<A
s:term rs	aODNKC
s:term the	FIHDAb
s:term this	FLANOb
s:term to	EKRI=V
s:term {x}	2FLE9o
s:term ¤	sINOM-
s:term ⏎	_FYH7D
s:termijn betalen	dFMNN>
s:termijnen ¤	?iFLF;
s:termina {x}	C^4:=Z
s:terminant #	B_?ABJ
s:termine elterncafé	DKHLbB
s:termine pagamento	bC;H@M
s:terminplan #	CJIKIa
s:terug ⏎	:GBEWe
s:teruggaaf m	0GMNNp
s:test on	DE4J^X
s:test {x}	DMcNEB
s:test ⏎	AE@ISa
s:than .	LJ?IFe
s:than month	SLWE=T
s:thank !	CIGMAg
s:thank choos	jGBON;
s:thank your	;KFN^W
s:thank ¤	qMNOO/
s:thank ⏎	KEHD8^
s:that #	kBHF<A
s:that by	aI0>_=
s:that can	:NLC.h
s:that due	JL<LBa
s:that have	WK5Y[A
s:that hold	PJWH7S
s:that is	UGea<0
s:that passport	LOrMD-
s:that the	<FYH_?
s:that to	@HLX0b
s:that were	LOHOJa
s:that will	BMMNMb
s:that {x}	bH8I;T
s:the !	CH7EYT
s:the #	Y4X>BP
s:the .	Z0GODT
s:the :	X6L@HQ
s:the ;	VKO^5B
s:the ?	aK?G?Y
s:the about	5K7J_V
s:the above	ZJTQ4O
s:the account	kD6CR9
s:the after	cZ[>O.
s:the amount	YE;C?Y
s:the and	H;W7aG
s:the are	GDE9>g
s:the arriv	5HYFE_
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	oE??%I
s:the back	FBl>7D
s:the balance	PN?JHT
s:the before	fP3GPA
s:the begin	[L^MA@
s:the being	O>[H<N
s:the below	KF7[D]
s:the book	hJ7L>A
s:the branch	ENCN=j
s:the by	Q=IJf<
s:the call	aKDB]=
s:the came	@LHNKe
s:the card	-UoC5A
s:the centre	7IKB4j
s:the certificate	GMcNG@
s:the clos	oGNHW0
s:the club	PL^M<L
s:the come	aD^J=@
s:the company	]L9MFR
s:the contract	UIP:7W
s:the cost	tMDMB+
s:the course	=K:L^S
s:the date	IE9>Li
s:the dated	MJ:IF^
s:the days	gK3I?G
s:the debit	8XDGGV
s:the deposit	IHGNAb
s:the desk	TK4SaC
s:the due	?C7J4p
s:the ended	BL=MKc
s:the ending	TfXB?:
s:the family	JLbNKC
s:the fee	_U6A:H
s:the finish	2JmNI;
s:the flat	:L8NAl
s:the for	O?9J[W
s:the form	FG<Y_C
s:the fund	aL@J8M
s:the gate	=LFMDd
s:the gets	aH=H[;
s:the give	aI8I;J
s:the go	CFXJ3c
s:the goes	W@JI:T
s:the half	lKJM>7
s:the has	TB</"o
s:the have	7J>GQj
s:the held	COMODc
s:the holiday	JG=LEa
s:the home	HM=X:g
s:the house	VK@KKV
s:the if	@I?PRa
s:the in	F@PUPR
s:the insurance	JJmNK3
s:the isn't	pMDG?5
s:the itself	YBMI>Q
s:the know	@M?:fU
s:the last	=KDK@e
s:the latest	TK7JRS
s:the lease	;aPL@I
s:the leav	X;=JFa
s:the lesson	RIaH4L
s:the letter	gHLMK<
s:the licence	BMTM@T
s:the line	DKHLBc
s:the list	0HEAbR
s:the man	aJDL6S
s:the meet	^HDL2L
s:the money	bHBL?F
s:the month	;IZJDS
s:the must	>EBP(r
s:the no	=JFH]Y
s:the not	YL<G2T
s:the number	9I_GRH
s:the of	aIRM<L
s:the off	ILGLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	VKBM>S
s:the open	<JAI:o
s:the or	jKLb./
s:the orchard	:KGKAj
s:the out	WJ8JSQ
s:the park	GNAG@c
s:the part	=G4B:m
s:the payment	GYaK6H
s:the period	VD@CC]
s:the plan	;HfF<@
s:the please	WJJM9]
s:the pool	CMSK@W
s:the portal	REUUU?
s:the premium	FcHNM@
s:the price	ZYaF67
s:the r	^JAM;P
s:the rate	?c^MGC
s:the rent	WG5LFQ
s:the report	2K[J]F
s:the road	I>>J]I
s:the runs	.FGG@d
s:the service	ZKSKY?
s:the shall	AEHIBe
s:the should	/JGFVb
s:the shown	BDNOLb
s:the shut	ZEVI=F
s:the side	8OBMBj
s:the so	MCO?VR
s:the st	mD@MJ8
s:the stand	hDBKB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	;EaBCP
s:the sum	YB<C?W
s:the tax	gH6MI?
s:the term	GCNQ6X
s:the th	Ua3H7O
s:the that	IB->Pi
s:the the	a:9G6L
s:the three	[L;L;Z
s:the time	VaQH@A
s:the to	W9UK@L
s:the two	cJaLG5
s:the under	NIYa?:
s:the until	9>Q;VT
s:the was	)IVHN^
s:the we	ba<Z9<
s:the which	_KAK=J
s:the will	=A1@:}
s:the with	T?Q9a>
s:the year	S;XUT@
s:the you	O?MC2]
s:the {x}	PKDI=a
s:the ¤	bh6F86
s:the ⏎	Z4F7XM
s:their to	HJ<JSb
s:then #	[9HMJU
s:then on	b<DOJJ
s:then until	aJKNMP
s:then ⏎	CHHGAg
s:there be	>JBM=m
s:there no	LIIJ;a
s:there noth	>H>ODl
s:therefore on	_NWJL>
s:these :	p??NK5
s:this .	iL&6TJ
s:this :	QAK>6^
s:this agreement	LN?NKd
s:this be	UTWJ>G
s:this by	H>M]RH
s:this cover	VE:AFg
s:this direct	AiNMH:
s:this ends	LLaIMA
s:this expir	@HTLIS
s:this from	a]HOD@
s:this is	9?ZDIX
s:this on	I@CGN_
s:this shall	:HYF>S
s:this since	EN@MKg
s:this the	_BVH5D
s:this to	CIFEHd
s:this until	PFO@UK
s:this what	6cGNKM
s:this will	;[YNJN
s:this with	PJVI;T
s:this you	ZKADa@
s:this your	?^>LCP
s:this ¤	S;=KEc
s:this ⏎	VK:LEe
s:three .	[?N?1S
s:three :	I3=IFc
s:three and	MH[F>N
s:three ⏎	iFLN@A
s:through .	YKUJ?H
s:through door	a<<D:Y
s:through {x}	eW9MC9
s:ticket #	;ING8f
s:ticket :	aD8L6P
s:ticket to	?LHCb=
s:tien el	>K]^?.
s:tiene el	aF8Z8Z
s:till .	aMENBL
s:time #	CJ6HSf
s:time to	aMATT>
s:time ⏎	SDSE1c
s:tip de	JJBLGb
s:tipo %	:KkJI3
s:tn valido	LLaMJC
s:to #	aZC=MK
s:to %	AH4NBp
s:to .	LaGIMN
s:to :	HFIX>[
s:to a	G>9-nH
s:to about	KNGMHb
s:to account	.L;KAs
s:to again	6I9GcW
s:to am	@L>NCm
s:to are	aN=b6>
s:to as	@LGKcG
s:to back	]K<K[?
s:to bank	E6KGQ_
s:to before	NF1NH^
s:to by	GT&MXT
s:to card	CT=]4_
s:to check	:=TOMf
s:to clear	jMJMF7
s:to clos	;MFM_N
s:to close	=IQGBV
s:to court	>L?Lk=
s:to effect	EMcLD?
s:to end	0F]F@O
s:to for	6[RAeA
s:to form	WLCJ8P
s:to free	@MVLHR
s:to from	aF<GHX
s:to given	aJ>G]0
s:to hand	LHBGbE
s:to here	dOFND=
s:to in	[M=^BI
s:to it	f3"a2Z
s:to lodg	VH?JWE
s:to no	HcD];@
s:to not	BD1E>q
s:to of	@MaLa=
s:to office	RNFHa8
s:to on	IFHDBa
s:to our	3J]ATK
s:to out	3B^a5H
s:to paid	dB;D9H
s:to please	=M>Zc<
s:to pm	?N]IXD
s:to public	AN>NDg
s:to r	6JWNE^
s:to return	:IILaW
s:to saving	6fBNJC
s:to settl	zJ9J7'
s:to so	8LbNVB
s:to tell	@OMb;_
s:to that	LH@a1[
s:to the	A;M[Ja
s:to this	hC;I5K
s:to to	]^SL_3
s:to until	%C]:j>
s:to up	.=aD^F
s:to us	bBBNHG
s:to visa	RY6IDP
s:to we	8K6Nca
s:to with	eGLRD7
s:to without	[MDKY?
s:to you	"E8?N~
s:to your	c-XB8N
s:to {x}	.DR?:j
s:to ¤	]N=B0O
s:to ⏎	2V,adM
s:today #	EHLMLa
s:toll :	Fa6H[@
s:toll ⏎	SA@NJ]
s:too ⏎	=^BEGR
s:took on	IL=NDh
s:top up	gBANG>
s:tot .	7SZ_BB
s:tot met	P8]WED
s:tot ⏎	[=7I:Y
s:totaal #	YP3DBN
s:total #	Ta/AXD
s:total .	WZAK?H
s:total :	E:BM>j
s:total monday	e8JNIB
s:total pagar	aO=LH.
s:total pay	{@OON*
s:total ¤	WR">JR
s:total ⏎	W[>E?=
s:totale #	H[0?7Z
s:totale ¤	SY(D[G
s:totale ⏎	Od<G?E
s:tour #	QKCL@b
s:tout ⏎	HLDN:k
s:transferencia del	BIKFEc
s:transferencia el	_JBJa?
s:tratta lugo	MMcMK>
s:travel ⏎	5GMCaP
s:tre .	SC;I:^
s:tre prima	IGj==9
s:tres :	IH@E^N
s:tres de	_R?IT;
s:tres igual	Y[ANL5
s:tres ⏎	CM_F:L
s:trial on	]@LEDO
s:tried collect	DCOOOd
s:trimestre ⏎	bBLNNA
s:trip #	PA=B^Q
s:trip :	AKdMF@
s:trip the	]EAI:a
s:troi .	R8?HXU
s:troi :	a96JEQ
s:troi ⏎	JWXK;O
s:ttc #	EGJGdE
s:ttc ¤	VN0D[H
s:ttc ⏎	LS=KBV
s:tu .	:I2[VZ
s:tu de	h@a;;(
s:tu el	;h;J^:
s:tu grati	C@K_@O
s:tu termina	YJWNL5
s:tuition amount	aLONLB
s:turn on	>K7MIo
s:tussen en	:@5CdN
s:twee :	v7GJ?/
s:twee aan	A?MNNb
s:twee termijnen	McFJ?A
s:twelve month	>JZLML
s:two #	LE6NEd
s:two .	R7pH=6
s:two :	m>BKB8
s:two and	;FKHV[
s:two before	L_[<?8
s:two for	4KBIaN
s:two from	EJ>Md@
s:two of	Qa<LGJ
s:two swept	ELGOJe
s:two ¤	V?^HLE
s:type .	8J?L<p
s:u #	r4UFY1
s:u .	WF;B6a
s:u :	1>9K5|
s:u ?	@K>0Wn
s:u bedrag	^ILKY:
s:u dan	VT<GEP
s:u de	QTWX/H
s:u een	=X5aY?
s:u het	NV;F@a
s:u in	jBHJ?<
s:u niet	6YGOUN
s:u nog	VD-U0g
s:u ons	_CV=7N
s:u op	Z24T@V
s:u tot	Z[:GPG
s:u van	?F<HVa
s:u vóór	AC5cF[
s:u ¤	;GJGFg
s:u ⏎	V>RIa>
s:uhr ⏎	;DMEV[
s:uitbetaald ⏎	37JLMo
s:uiterlijk ⏎	YH@J[B
s:uiterste :	UB;Wb3
s:um bis	kEFCJ;
s:um jahr	DL:fI?
s:um monate	CZ4iA:
s:um uhr	;D8L:n
s:un .	(9VL^J
s:un a	[LI[^4
s:un ante	aJcL3:
s:un de	0@,b^P
s:una .	SHXZ1C
s:una de	>HQ@YL
s:und #	[]QGF>
s:und .	<I;I6r
s:und am	:aWLMJ
s:und bis	a=RS.N
s:und sie	>Gf?H<
s:und ⏎	O;+9Hj
s:under plan	IB@d>P
s:under s	YF>IAV
s:une de	IKcKG@
s:unit #	S39IDZ
s:unit on	=J<N>n
s:unit ⏎	FYWK?M
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@7
s:unles receive	NH@PaK
s:unles tell	BLCh7G
s:uns .	PL4IBn
s:uns bis	;LPaIR
s:uns bitte	CNZZ5J
s:uns zum	?H9ZE^
s:unsere vom	HK;JKi
s:until .	6XFAJa
s:until :	<McLFA
s:until and	HN=^ZF
s:up #	FWQ=,X
s:up .	I[>I9X
s:up date	_MUJB?
s:up due	6D9Ko3
s:up the	cD[E+G
s:up {x}	<=3E-{
s:up ¤	41?L]h
s:up ⏎	_>dH2;
s:us #	c4FC[E
s:us by	RHVYK6
s:us close	BIVe8C
s:us later	YM:VQ?
s:us look	=NGKdC
s:us or	JM^[:6
s:us that	CG:LCk
s:us the	cUVX7:
s:us this	gLYI8;
s:us you	IM:CeG
s:us your	^H=AKa
s:us {x}	0F[;(q
s:us ¤	gBKLL:
s:us ⏎	WE=G?X
s:usd #	DIKMNa
s:use by	4GlE6C
s:use {x}	=I6JFm
s:used to	@OJJAb
s:utiliser le	:L[?UB
s:uur het	IFXK?U
s:uw #	TAK;3^
s:uw .	07UATa
s:uw :	;a_JVI
s:uw is	F3Y?M^
s:uw loopt	EEg@>B
s:uw moet	G@@Sg-
s:uw op	FS6JYQ
s:uw te	:H[A]B
s:uw uiterlijk	NHYK,Y
s:uw van	/YAC[R
s:uw verloopt	LKaDW>
s:uw verzeker	=<T:BY
s:uw voor	>JL]>V
s:uw vóór	0G1>Z[
s:uw wordt	Q;8R<g
s:uw ⏎	dD8H4I
s:v #	>K8J<n
s:v ⏎	CH;L=n
s:va entro	VCKKf4
s:va in	_MG@]7
s:va {x}	<d:KCI
s:vak nr	MOBOKa
s:valable {x}	UH^G_8
s:vale al	@Gf;3G
s:valeur débit	EEIKGe
s:valid :	?H]F?H
s:valid {x}	HHcI:E
s:valida al	WGdG=8
s:validity {x}	LNlNJ3
s:valido al	:H_C;J
s:valido {x}	LNjMH7
s:value #	3BeJaD
s:valuta dare	GEIKHd
s:van #	H@TDYV
s:van .	TBLDaA
s:van en	HK>KFh
s:van euro	Y@BC<c
s:van jaar	A@TN;a
s:van op	aGdN87
s:van reken	TaPI>B
s:van the	aHFK[@
s:van ¤	gL7B<>
s:van ⏎	EBC>Sa
s:vat #	XP8LI]
s:vehicle #	>JKL:e
s:vehicle for	<JYKLM
s:vence {x}	VJINb;
s:vence ⏎	KB@DD^
s:vencimiento {x}	AT[F<G
s:vencimiento ⏎	i+.<IM
s:verlängert um	BK;gF?
s:verrà il	@c=FV=
s:versare il	LCGG?a
s:versement #	W/?GIO
s:versement le	Va=GA>
s:versement ¤	I8JKLa
s:verser le	lBHH=7
s:vertrag bis	HMZ>DL
s:vertragsbeginn ⏎	DGaE>E
s:vervaldatum ⏎	P64FaE
s:verwachten op	e=HKe/
s:via #	/4?@aT
s:via ⏎	=JEVFf
s:vigencia desde	aF6CGa
s:vigor el	;GdG;H
s:virement le	]?JHFI
s:viré votre	F4MNLl
s:visa #	1aHIDT
s:visa a	IHELGb
s:visa this	MLbON<
s:visa ⏎	QG?MDd
s:visit #	EGRL@]
s:voldoen #	f>EBDF
s:volgende :	aP>ES?
s:voluntario {x}	jJCLL7
s:vom #	;BFSJg
s:vom .	HENK?Z
s:vom bis	N@V>,Y
s:vom ist	VO<HB]
s:vom und	IMDLJd
s:vom ⏎	^N4=BK
s:von #	XOgJA3
s:von .	FH8IVb
s:von bis	UEOD/W
s:von eur	Z3CIDa
s:von euro	M[>BDR
s:von konto	S^FIE8
s:von monaten	EJk=I7
s:von tagen	QF=IZO
s:von wochen	8EKX@X
s:von ¤	L61M;o
s:von ⏎	AIJ@;c
s:voor #	+<LXTa
s:voor .	9BIYRW
s:voor eerst	9dCFBM
s:voor jaar	DW[D5P
s:voor ¤	MI?K;a
s:voor ⏎	_68J2a
s:vos seront	;HUHHV
s:vote the	<LBKaU
s:votre #	[C^DV>
s:votre .	a75PTL
s:votre :	N^J6d@
s:votre a	8<@AAk
s:votre au	@>,KRg
s:votre avant	ND9Sa8
s:votre d'identité	JJRJ]<
s:votre de	=NZ;B]
s:votre doit	OL<i=:
s:votre du	Ag9Ca?
s:votre en	HFX^:E
s:votre est	L.F1Pe
s:votre habitation	BMpFE-
s:votre le	NO@?9]
s:votre part	ZJC@W@
s:votre prendra	WI=EG_
s:votre se	<WVOEJ
s:votre sera	OP_=9F
s:votre à	aD^C@B
s:votre ⏎	>NCD>f
s:voucher amount	v@LNM*
s:voucher ¤	mNOPN4
s:vous #	,X695t
s:vous avant	aI<X4U
s:vous de	c7-RHM
s:vous jusqu'au	kC-Ab"
s:vous la	bGFV9Y
s:vous le	IE:XF[
s:vous nous	WMDBc4
s:vous résilier	JKQ_>:
s:vous versé	A?HMJg
s:vous à	Z?4HeC
s:válido el	CMHD@a
s:vóór .	9@[BF[
s:vóór op	^CYH5D
s:vóór ⏎	b;2L9D
s:w f	KG_J>F
s:want #	fK@E<B
s:want by	LMFL_<
s:want money	PKEK<Y
s:want renew	RLfRC;
s:want stop	AM]X:Z
s:was #	5^PJ>a
s:was .	VBB;VO
s:was and	CNdMHC
s:was at	FOLOJa
s:was before	MO>NMa
s:was by	=@7GJp
s:was for	7KgJGI
s:was from	?HRNL[
s:was in	6J@F[e
s:was on	N@aJ:T
s:was out	IOAOMa
s:was to	RA.I<k
s:was {x}	RF?N<b
s:water #	Q=LNJ^
s:water be	GJ<NJg
s:water your	INHOMb
s:we #	_8VC5J
s:we ask	aK^K:1
s:we at	THBL?Z
s:we by	NT@HES
s:we charge	mPFGI3
s:we clos	<L_LCJ
s:we collect	OaDKJA
s:we de	>_HHAN
s:we for	c>ME)N
s:we from	9A+fLN
s:we have	JCEiBG
s:we het	[IS=>P
s:we hold	^[4CTC
s:we in	TI:BSV
s:we it	Z93HL[
s:we off	OAGF:b
s:we on	GV5XD[
s:we op	+P_BXA
s:we pay	0ILL]k
s:we put	.D=ICu
s:we receive	_NEKZ9
s:we send	9JFNHl
s:we take	RN=]AL
s:we the	]3;WDM
s:we this	gHVKE<
s:we to	M94M@l
s:we uw	EHME@a
s:we written	DMHMLc
s:we you	-8d@>e
s:we your	T4-HXd
s:we'd grateful	fMLLD:
s:we'd to	<K:ZCa
s:we'll again	QCGJ;Z
s:we'll it	F2T;aM
s:we'll on	_<UIe3
s:we'll the	OT5T*Z
s:we'll this	4[IMGT
s:we'll to	XER>5]
s:we'll you	4I7LIt
s:we'll your	Qa4C0O
s:we'll ¤	=p9DF<
s:we're for	;NMOLh
s:we're on	SNCJ:Z
s:we're our	:LVLIW
s:we're the	aK;IES
s:we're to	]G?M]?
s:we've you	;K[F:]
s:we've your	D=)DBr
s:week #	d4CMIL
s:week .	Y:^AZ3
s:week :	QL[KX?
s:week hour	=LOOOb
s:week it	GOaCHF
s:week on	aaNCh%
s:week the	HFbN?K
s:week you	PE3I7j
s:week {x}	:IbL*T
s:week ⏎	RECK>X
s:welcome ⏎	LN=OKe
s:wenn bis	OGOZ<I
s:wenn nicht	@HmA>3
s:went on	=A7KGm
s:were for	aN<LFW
s:were on	FF>KDc
s:were the	>J]LKI
s:were to	DLJONa
s:were until	aN?NFM
s:what left	eX?MG5
s:when spend	JNANNb
s:which #	8FdMHC
s:which be	_V7JPG
s:which due	<LJMDb
s:which had	DNJOLb
s:which have	?NONMa
s:which to	bK=MBO
s:wie am	6NNAgE
s:wieder .	<EW]9M
s:wij de	a;TA7B
s:wij dit	Fg@G8G
s:wij het	;I9ZV_
s:wij u	g9L>QC
s:wij uw	X2MU4U
s:wij ¤	=ALGHh
s:will a	<G>NEn
s:will added	SW<MDU
s:will at	1DUFZU
s:will automatically	*gYALG
s:will back	:JIODh
s:will be	R5TC<V
s:will between	JKCNFc
s:will by	4X@L@d
s:will charg	"vFP>5
s:will clos	9FQLA^
s:will collect	<[@L@P
s:will credit	<BANLj
s:will debit	eP0I@F
s:will draft	9ZMOOX
s:will for	U@bG;?
s:will from	Zd9E@;
s:will hand	7J?NIm
s:will held	<KHN^J
s:will in	B6RB7b
s:will it	LO+@Bh
s:will longer	;IcJED
s:will made	8HKONj
s:will mail	AJ9C]Q
s:will off	a:FI=O
s:will on	a5@?aO
s:will open	aKbLD:
s:will out	BLKJ9a
s:will paid	B?:MIh
s:will place	LNLODb
s:will post	AL=MBg
s:will put	h=@LD=
s:will ready	@F=N]O
s:will releas	@F?NCh
s:will renew	GEDFHg
s:will sent	VAFM@X
s:will shut	<K8MGp
s:will taken	af4J?5
s:will the	RKW?3Q
s:will this	@aGJ>V
s:will to	B7oEX5
s:will with	?IaMGN
s:will you	6=dF/a
s:will your	DXB>/a
s:will ¤	Da:XGM
s:wilt dat	VNEc;I
s:wilt dit	VJNM[@
s:wind on	>J[KCL
s:winter ashore	GKHOIc
s:winter is	ZKUM?G
s:winter payment	0LHMEo
s:winter {x}	DM3KCq
s:wir :	V87A8a
s:wir ab	:eBF?C
s:wir am	/]8[2S
s:wir bis	HA4<Jc
s:wir dann	EGLKKa
s:wir den	XVTER@
s:wir die	GV_I>E
s:wir geld	[C;?HW
s:wir ihn	HbDIF>
s:wir ihnen	O?;DaT
s:wir ihre	bE5FYS
s:wir noch	RFAGd0
s:wir sie	l?<D2@
s:wir um	RDA>]I
s:wir zum	CI[@<[
s:wir {x}	3JVF>a
s:wird .	DI=JCi
s:wird am	9c5BGR
s:wird beitrag	aJGMLD
s:wird bis	:C>E[Y
s:wird dem	g[UB46
s:wird mit	Pg?JJA
s:wird {x}	?ZBL:_
s:wit uw	LHBJJb
s:with #	Y;cIOA
s:with .	^F9EXD
s:with :	]L8MBT
s:with before	aK4CSK
s:with card	f>G<4M
s:with check	dFaMJ8
s:with employer	MO@OMc
s:with from	3?WEBY
s:with is	S;WHVI
s:with of	eMGOI<
s:with on	[C[XW5
s:with payment	RdGOM<
s:with wage	2:BJ9q
s:with will	?IjJ^1
s:with {x}	kMXNF2
s:with ¤	<D?LJj
s:with ⏎	HL?K^K
s:within days	W@JEWF
s:within hour	@NIKXY
s:within week	CNFN9d
s:within work	8NHM=i
s:without up	JKP>c7
s:wo #	DLIM3n
s:wochen .	FMEL:i
s:word due	,IAKt3
s:wordt op	;h:G:H
s:wordt twee	58LMMm
s:wordt voor	FJkWK2
s:wordt {x}	U=AY9a
s:work #	T?=F>[
s:work .	^A3JVO
s:work :	@LeM<B
s:work the	;LEI?e
s:work your	DK;OHi
s:work ⏎	aH@M^L
s:world day	EK<LZT
s:worth #	=C]NLM
s:would been	8MMNKh
s:write us	=L@aQC
s:wrong us	?NGKe?
s:würden zu	EGLKKa
s:x #	aZWFJ;
s:x ¤	^aALK>
s:x ⏎	]:PDRB
s:xxx ⏎	KJENEh
s:y #	ZG^>9B
s:y .	5Y.aNO
s:y :	1YKQNZ
s:y de	X=a9+M
s:y del	=JVI>_
s:y el	MZiF>1
s:y hasta	8LG;aK
s:y {x}	4CTKWU
s:y ⏎	9B_DHI
s:year .	=FkEX.
s:year and	D]aHI4
s:year it	=JcYF:
s:year n	XE?ILK
s:year on	RC]G4H
s:year the	0aYU7L
s:year to	:HRWQS
s:year up	?LSLJP
s:year we	8H[U@O
s:year you	?C]c@8
s:year your	2XaU8I
s:year {x}	d94?;S
s:year ⏎	F?TPYL
s:yearly advance	CKNNNa
s:yearly of	VV;NLP
s:york #	fCNOM;
s:you #	&9^B,w
s:you .	R5_2SF
s:you :	_CQEO@
s:you ;	2JTK;e
s:you a	5?FUOc
s:you after	8CKE>f
s:you ask	:OFIdI
s:you at	6J_K8a
s:you be	7;iBT>
s:you before	BF-MO_
s:you book	ANVN>U
s:you by	O[1OCY
s:you cancel	4ILITX
s:you come	8KED_a
s:you do	=W0CfQ
s:you for	O<O>PU
s:you get	MK3J4k
s:you have	>>a4"h
s:you in	b@mC.6
s:you is	JNgLX1
s:you it	{?P5J"
s:you later	>KTWMV
s:you leave	CNMa7S
s:you make	_N8D[@
s:you me	fF5E3S
s:you more	JNOcG9
s:you no	<JaJ=[
s:you not	#EUa:k
s:you noth	/?LIBp
s:you on	_;==GV
s:you our	aM@MDF
s:you out	8AOYaG
s:you owe	cMFMJ>
s:you paid	VE>M>U
s:you pay	hR6>3B
s:you requir	aHaCA7
s:you see	/?FMEq
s:you send	7K]D-h
s:you settle	XNFI<U
s:you stay	=NhJCD
s:you still	=KNK7a
s:you tell	EM4Qc8
s:you that	aMaJF:
s:you the	m6MEY4
s:you through	cL=IAE
s:you to	UNhXB2
s:you two	8IYJ<Y
s:you until	WaEaP6
s:you up	aD>@?U
s:you us	OOGa=P
s:you use	AHgK8H
s:you we	?KeVR:
s:you will	<Y^LDC
s:you with	:Ea?EX
s:you you	3JPIcI
s:you your	]BK7NM
s:you {x}	>BPJPY
s:you ¤	:26DMo
s:you ⏎	_4Da=A
s:you'll it	5LYMEf
s:you'll paid	0DENLr
s:you'll the	0FQKAm
s:you'll ¤	=DEMNf
s:you're .	VF;@E[
s:you're for	aLDKJG
s:you're the	XM?Lf8
s:you're to	%?K<]c
s:your !	6I;KfG
s:your #	W-dC0I
s:your .	P0]<GQ
s:your :	]Y>AVE
s:your ?	?I>UZL
s:your account	IfIGMB
s:your again	g5<KBM
s:your agreement	h=_MN1
s:your aid	FL?NZa
s:your and	NWI<PQ
s:your are	^FkI35
s:your as	IaWD<F
s:your at	d?W@d-
s:your back	]F,XND
s:your balance	?I]ONH
s:your before	A>MSJV
s:your begin	HI9MZS
s:your bill	ZW4J4N
s:your box	;EWX7R
s:your by	D?%EOp
s:your can	EK@K?g
s:your car	>IWLDZ
s:your card	X<K=YN
s:your certificate	FF6D_b
s:your charge	F=BMJf
s:your check	R:QJZC
s:your come	>E_KFK
s:your cover	R;NEOS
s:your credit	DIhMC8
s:your dated	,HJNLu
s:your day	1DDGKh
s:your debit	@b=MHJ
s:your detail	4I6DeS
s:your direct	6hDNHA
s:your ends	R<u@:-
s:your finish	CEhMH;
s:your for	M0KM[Q
s:your free	HLdJ=@
s:your from	OU@GaM
s:your goes	9=UDGT
s:your has	;9MO@i
s:your in	F1RCSX
s:your instalment	Ee?LE?
s:your is	L-V=KX
s:your laps	aKLCVG
s:your last	BM^J@J
s:your lease	=DV@cB
s:your licence	MKRU=R
s:your loan	HJWL?S
s:your matur	FJhMF:
s:your membership	ADbFGH
s:your meter	?GJJQ[
s:your month	N6PM^F
s:your mrs	EFDMIa
s:your must	[H+[WM
s:your no	>GaDSQ
s:your of	:Jd:4a
s:your order	X?6KbH
s:your park	CNoKD3
s:your pass	3E^FTK
s:your passport	HJGL=a
s:your pay	C9:MKh
s:your payment	HS=@5c
s:your pension	<F5MBr
s:your phone	@HBASb
s:your plan	Zd?UQA
s:your policy	DK7KZi
s:your portal	cBKMKC
s:your premium	4R[MNR
s:your rate	:BVLKT
s:your read	CM?CcE
s:your renew	JaR]98
s:your rent	_;DJDN
s:your return	EG@GfE
s:your says	9=_JAI
s:your service	>K6NLr
s:your so	^KAG?Q
s:your start	AK0LGr
s:your statement	YB;L@]
s:your stop	CKdHJC
s:your subscription	SaP>8M
s:your term	=LkNK9
s:your test	GLAI;j
s:your the	_WBC8N
s:your ticket	JJ_C:T
s:your to	B6g_/J
s:your trial	BYfLK7
s:your until	YEY_%=
s:your up	^HAa2S
s:your vaccination	GN=Eg?
s:your visa	aI^L=:
s:your wage	>Y=LE[
s:your was	EECHOa
s:your will	ZP_5+@
s:your with	*agGBH
s:your within	7I>N=m
s:your year	YYaD<7
s:your {x}	6G8ERf
s:your ¤	XT7F4S
s:your ⏎	S2F?WQ
s:zahlbar {x}	V?AH;^
s:zahlen #	a1FK<S
s:zahlen bis	_JZH<A
s:zahlen bitte	eNOLHA
s:zahlen so	AEKMMb
s:zahlen ¤	eLMLL>
s:zahlung am	FFHLAc
s:zahlungsplan #	cFNOM@
s:zahlungsplan familie	kK?C:6
s:zeit {x}	ESdLK;
s:zeitraum {x}	^H8JDO
s:zeitraum ⏎	:D[F;T
s:ziehen von	7gMNMB
s:zijn op	<EBa1e
s:zijn weer	HGGLaD
s:zinssatz %	9EbB?I
s:zo #	ILBN?k
s:zone ⏎	DESH8U
s:zorg het	kEICE5
s:zu #	a>AC?U
s:zu %	9K6AHm
s:zu .	N=O4>a
s:zu :	eKKNI:
s:zu bis	]?VFZ:
s:zu gunsten	a4AFBM
s:zum .	+TY;Q[
s:zum :	GMAbJK
s:zur {x}	gDFKF=
s:zurück ⏎	5LJJb_
s:zusätzliche #	BGHNNb
s:zweite .	FLFKaC
s:zwischen und	IJ:KCl
s:{x} #	VQI>LR
s:{x} .	BLH9Dg
s:{x} :	AIP>UT
s:{x} ;	<i<;^6
s:{x} a	c:HDTB
s:{x} ab	DA8?9o
s:{x} ablauf	;DFHD^
s:{x} account	GK@MFe
s:{x} after	3aWMIa
s:{x} again	ANEOJg
s:{x} al	VCaDW;
s:{x} and	^LIH8L
s:{x} annual	4FBK9r
s:{x} anyth	[NWNL@
s:{x} are	NIT99[
s:{x} at	aMAN?Q
s:{x} au	]BlC13
s:{x} aufnahme	LNAOLc
s:{x} b	AHiMA=
s:{x} balance	dGBM@F
s:{x} be	a<.J/S
s:{x} behandlung	HMDNKa
s:{x} bezwaar	8MA>XT
s:{x} bill	DL=LGj
s:{x} bis	>L7IgC
s:{x} by	2LBE:o
s:{x} c	;GlL?7
s:{x} caduca	FKjMI8
s:{x} can	hN>LH=
s:{x} canone	BBJMMe
s:{x} charge	DJGOIe
s:{x} class	JMHMEb
s:{x} clos	AL<N>m
s:{x} collect	N;6IcL
s:{x} consumi	LNEOLa
s:{x} corte	?KDMGh
s:{x} could	_OLGS?
s:{x} cover	>KHIJ^
s:{x} cuota	h5CNN=
s:{x} da	FU4E^O
s:{x} dal	II;J:p
s:{x} das	4XUDXI
s:{x} data	?8aK>Z
s:{x} date	d;NT.C
s:{x} day	1I4IIr
s:{x} de	QJaP'S
s:{x} del	=KGLEi
s:{x} deliver	FLBJ<e
s:{x} den	<WOK<_
s:{x} deposit	PB>LHZ
s:{x} der	2PYE7W
s:{x} dernier	7J_TM>
s:{x} die	4WBKLa
s:{x} disdetta	FK:SN[
s:{x} du	IJ@OJh
s:{x} due	d6_C=8
s:{x} e	MB9F7h
s:{x} einddatum	CAlG>8
s:{x} einde	GJdIG@
s:{x} el	AaC+"f
s:{x} en	B;J5Dg
s:{x} end	9JjJK;
s:{x} ende	2AAF;d
s:{x} ending	X>dNM>
s:{x} ends	:FVDSN
s:{x} expir	CI}KD%
s:{x} expiry	JLdNL:
s:{x} fecha	Y:hI+8
s:{x} fin	Q>M63Z
s:{x} final	bBFNKB
s:{x} fine	GEdI@>
s:{x} first	_6KBNJ
s:{x} for	>L>NHk
s:{x} fr	a@AJ;J
s:{x} free	GL@CdC
s:{x} friday	:J:J=t
s:{x} from	.e&J9_
s:{x} fällig	U0VE/N
s:{x} fälligkeitstag	S??HAU
s:{x} für	9JWA@b
s:{x} garantía	BJfMD@
s:{x} geldig	KMhLI8
s:{x} gültig	ILnIF1
s:{x} h	7CQB(q
s:{x} half	YJALa?
s:{x} hasta	3L_T7L
s:{x} have	eJ<H4I
s:{x} het	QANB4b
s:{x} home	CMFM?h
s:{x} i	.GaH<e
s:{x} if	2>M8c^
s:{x} ihre	-B;DZj
s:{x} il	&8d;N[
s:{x} in	FTI<WU
s:{x} instalment	pENOO3
s:{x} invoice	;MLOMj
s:{x} is	LIaM8N
s:{x} it	5DLZ:a
s:{x} join	MNHOFa
s:{x} kündigung	HL:e?B
s:{x} l	KLBOMb
s:{x} la	?HK27j
s:{x} las	AGhB)K
s:{x} le	AaU8UG
s:{x} les	:HGKaM
s:{x} letzter	2TLY;Q
s:{x} loopt	FIgJI9
s:{x} m	PCB<-d
s:{x} member	VG8E8e
s:{x} mit	@HAJ<h
s:{x} new	Ua,K?U
s:{x} next	@MNBUP
s:{x} no	2YP:XS
s:{x} not	7K8MaW
s:{x} notice	FLBDJg
s:{x} nächste	8NFCd>
s:{x} of	?JaMEN
s:{x} on	UWBE4U
s:{x} op	^:-;ZP
s:{x} open	=M?AAr
s:{x} our	:LHN?g
s:{x} out	9IaNJK
s:{x} ouvert	MMFNIa
s:{x} paid	]H3H;U
s:{x} part	7JlG@5
s:{x} pay	vENHB,
s:{x} period	@G5LMp
s:{x} periode	KN>MMf
s:{x} please	UKS<MO
s:{x} pm	FI;M1o
s:{x} price	BKCOCg
s:{x} print	<J<KFm
s:{x} prochain	=>^CWB
s:{x} prossima	8>BL_N
s:{x} próxima	29SHcC
s:{x} próximo	-N2C6j
s:{x} puede	ZJ:DMZ
s:{x} période	JLGKKc
s:{x} rata	^:CONM
s:{x} receiv	7MILCj
s:{x} reminder	@ILOOe
s:{x} renew	::CWCb
s:{x} reopen	DMENDj
s:{x} rest	Z?3H;Y
s:{x} rinnovo	H?9XD^
s:{x} saldata	BE@KJf
s:{x} saldo	aKIMLG
s:{x} scade	.=tL38
s:{x} scadenza	ZKN>>A
s:{x} se	2adG_0
s:{x} second	e>DI6L
s:{x} service	=IXH6W
s:{x} should	:I[I5^
s:{x} si	ZEGdV(
s:{x} sign	?M^J8[
s:{x} so	VW@J;R
s:{x} start	8J>a;M
s:{x} summer	aJ=M@W
s:{x} t	@LBKKg
s:{x} te	g?8FED
s:{x} term	DJ8LAi
s:{x} terme	IJiME8
s:{x} termine	P>eQ49
s:{x} thank	TG@KMS
s:{x} that	7LaK?]
s:{x} the	aK;C7Y
s:{x} then	e?FMa=
s:{x} there	<IJMFc
s:{x} through	AM>NEh
s:{x} ticket	?H;GBi
s:{x} to	<6qPd,
s:{x} tuesday	-GKL6w
s:{x} u	3;3=Tm
s:{x} uhr	M7g:T:
s:{x} ultimo	GTTP:P
s:{x} und	MA?FJd
s:{x} unles	K^DXD?
s:{x} uns	DMJOIa
s:{x} until	:HcH@F
s:{x} uur	GKaJ9Q
s:{x} vacacion	AIfKG>
s:{x} valid	?GoGA6
s:{x} valido	GNlIF5
s:{x} vencimiento	DJ^D.M
s:{x} vertragsende	HEq>F2
s:{x} vervaldatum	27<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	U;FLa?
s:{x} votre	<CYDTO
s:{x} was	FI@H^K
s:{x} we	a6YJ=F
s:{x} we'll	a0-DcF
s:{x} we're	QIBM@^
s:{x} wij	U?@H8_
s:{x} will	<IYNHV
s:{x} wir	g?QC9E
s:{x} wird	8FCJWf
s:{x} with	QJ:K?a
s:{x} wordt	CL<_BQ
s:{x} y	E<1@_V
s:{x} you	dANRBD
s:{x} your	G:AF[W
s:{x} zahlbar	VaDFI<
s:{x} {x}	Qj">>c
s:{x} ¤	X5HV?S
s:{x} à	VBf8.J
s:{x} échéance	I0ZG@M
s:{x} último	JD;<:f
s:¤ !	;J@K:j
s:¤ .	hO:D,P
s:¤ :	fe7VA(
s:¤ acompte	>FOOOc
s:¤ af	9eTJI;
s:¤ an	@aEASQ
s:¤ and	_J0HSG
s:¤ are	ZJVJ<I
s:¤ at	_G>LBK
s:¤ au	=CFJIg
s:¤ auszahlung	<A?KDg
s:¤ back	2DEJ:s
s:¤ before	eIAJIA
s:¤ beginn	^<KKa:
s:¤ bezahlt	AEENMg
s:¤ bis	d>@0BJ
s:¤ bitte	{KHC85
s:¤ cad	CGHMMc
s:¤ card	:=]HLV
s:¤ cash	2A[KB^
s:¤ charg	9FFKNd
s:¤ clear	AJFNHc
s:¤ come	Ja0IHS
s:¤ con	f?9MHJ
s:¤ das	<VC:Fc
s:¤ date	Wb,?BD
s:¤ de	7YFLKZ
s:¤ deadline	>LHMJe
s:¤ del	K8Z;:[
s:¤ den	=fJLHN
s:¤ deposit	RJHJ=U
s:¤ die	FJ;BCe
s:¤ due	OB7K;]
s:¤ each	^V=E8F
s:¤ el	QUM?UH
s:¤ en	I^VBa4
s:¤ entro	AV90"g
s:¤ er	e8HMIC
s:¤ est	9A;HKo
s:¤ excl	5[DJNS
s:¤ exigible	fVHLE3
s:¤ fecha	Y47HCf
s:¤ for	Y?(PGX
s:¤ from	Wa5>?I
s:¤ fällig	XW"D5H
s:¤ fälligkeit	Z.>K<Q
s:¤ fälligkeiten	eGLNH@
s:¤ goes	ON9MJV
s:¤ has	]DAG4O
s:¤ hasta	=>aAJV
s:¤ hebben	GGHOMa
s:¤ if	eE?R.H
s:¤ il	S;<Q6W
s:¤ in	XN.?aG
s:¤ is	_T7G7M
s:¤ iva	3Ye@EB
s:¤ la	HV:O1W
s:¤ last	DKGKKa
s:¤ le	FUa99U
s:¤ leav	PcGKL9
s:¤ m	KV1IE_
s:¤ merci	mKNLJ5
s:¤ mes	6VZ@CR
s:¤ met	P@8KG]
s:¤ mois	6TBR<]
s:¤ must	eKI[<+
s:¤ más	3MP@Fj
s:¤ niet	aGA=HI
s:¤ no	NZ;ZAD
s:¤ noch	xG9A30
s:¤ nous	eQ^955
s:¤ now	hBEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLU
s:¤ ontvangen	7GNOMi
s:¤ op	CU7a6[
s:¤ open	eHGICB
s:¤ or	^LIH>P
s:¤ over	MBCH8_
s:¤ p	8ZOVDR
s:¤ paga	DaBJc7
s:¤ pagar	C@GK:c
s:¤ pagato	BFJMNb
s:¤ paid	>8bIWR
s:¤ par	6JaCEV
s:¤ payable	R9aFDP
s:¤ per	J[UG=L
s:¤ periodo	QA=IIW
s:¤ plazo	X?;>>P
s:¤ please	mMMME6
s:¤ plus	_T4;<N
s:¤ pp	EGGMCg
s:¤ prochain	8_BT*T
s:¤ prélevé	AdMNL>
s:¤ reach	EDTICa
s:¤ receiv	K>^IJL
s:¤ rechnungsdatum	U?FJHQ
s:¤ reduc	aNOOOA
s:¤ reward	<JeNN<
s:¤ scadenza	I["AEX
s:¤ se	OW:>IR
s:¤ seront	T;HMHX
s:¤ should	LGFL?]
s:¤ si	[KDaU5
s:¤ sie	c@=I6K
s:¤ so	YMGM?S
s:¤ taken	A2ENLl
s:¤ taux	;FgHEA
s:¤ te	LUDC?T
s:¤ that	-DHMGw
s:¤ this	[K>H=Z
s:¤ through	aI=JAE
s:¤ tipo	:KkJI3
s:¤ to	kJKZ+:
s:¤ troi	C:LMLb
s:¤ tu	GVDF@a
s:¤ uiterlijk	iGKLL:
s:¤ until	=E4MGl
s:¤ usd	bFJMLG
s:¤ vence	>aGMLR
s:¤ vencimento	YY<JK1
s:¤ vencimiento	SX4A1T
s:¤ versement	_<BJDK
s:¤ voldaan	:>dMGI
s:¤ voor	VT>JDO
s:¤ votre	e-CGEa
s:¤ vous	_==EOK
s:¤ vóór	;FILFg
s:¤ want	UEGKb4
s:¤ was	QP7G=T
s:¤ when	aDEG^8
s:¤ which	?U@D:j
s:¤ will	?YGL?Y
s:¤ wir	KX>?=X
s:¤ wird	1jTG@C
s:¤ with	Gi8J=G
s:¤ within	QK8MCY
s:¤ wordt	h/GLHE
s:¤ you	7EOL:k
s:¤ zahlbar	P3GGJV
s:¤ zahlung	kLLHG4
s:¤ zum	gOU>;5
s:¤ {x}	C@lZOH
s:¤ ¤	DR-DBd
s:¤ à	TUV8+L
s:¤ échéanc	bFFNFB
s:¤ échéance	SJG?<P
s:¤ ⏎	Ua?E5X
s:ª :	aE?EY5
s:ª entro	cKKKB@
s:º #	ESDICb
s:º .	X<;LCU
s:º :	NG:KaI
s:º ⏎	TXRG^6
s:à #	X=&9KY
s:à .	A9g:=R
s:à :	TaJC8I
s:à au	X=&Y]9
s:à avant	<0uPDA
s:à charge	gZ<GC3
s:à d'ici	dIADS9
s:à date	BAQZ@N
s:à de	B=;I@f
s:à du	1MK5W]
s:à en	i>@CX;
s:à h	U;G<TS
s:à jour	dGHNDB
s:à jusqu'au	BDc88H
s:à le	FRQXa@
s:à pour	W65OTM
s:à terme	GJjJI6
s:à ¤	>LfY5E
s:à à	gA;Cc-
s:à ⏎	WGRH?P
s:ça le	]HWHG?
s:è .	bD?>WC
s:è fino	3Hj8&M
s:è il	P9BB)i
s:è in	YD_CL@
s:è per	<YO@j6
s:échéance :	99WGIR
s:échéance {x}	aN8CGQ
s:échéance ⏎	U7Y@BI
s:établi {x}	FK0K^c
s:été .	iD:;_/
s:été le	>7-SAw
s:último de	c>UQC?
s:último para	KD=iC=
s:über #	R@XKZA
s:über ¤	L7Y?ZE
s:überweisen bis	@MFDBf
s:überweisen den	SFII@Z
s:überweisen ihnen	4KJLKm
s:übrigen :	FLFKaC
s:částka #	_FDH@E
s:द क	[C>F?L
s:न :	[C>F?L
s:ल न	[C>F?L
s:⏎ #	UUPE?N
s:⏎ %	b:+B9S
s:⏎ :	DDU?WW
s:⏎ ab	E8XF:T
s:⏎ abbuchung	>g?HF<
s:⏎ abonnement	WBT>DN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBWC
s:⏎ actual	<END>]
s:⏎ addebito	EfEJL:
s:⏎ after	a>TF??
s:⏎ agreement	-ICICm
s:⏎ al	95(W%z
s:⏎ alle	HH?K9h
s:⏎ am	K<F?"q
s:⏎ amount	e:GMHD
s:⏎ an	LD8@7h
s:⏎ and	I0^=%^
s:⏎ annual	7FSJCe
s:⏎ annuelle	:WJHHX
s:⏎ ante	fWf3M"
s:⏎ anterior	CKMNJa
s:⏎ anual	DG8KEk
s:⏎ application	<M?L9k
s:⏎ appointment	=?>LXU
s:⏎ as	?CFKFh
s:⏎ at	RDPH8Z
s:⏎ au	OS%:)d
s:⏎ auf	5AaECQ
s:⏎ aus	KKEKJa
s:⏎ avant	ML7W8Z
s:⏎ avez	ZHQ4W8
s:⏎ avvisa	MKCKBc
s:⏎ away	9J;MEo
s:⏎ b	>YuF1.
s:⏎ back	@K?KaP
s:⏎ balance	R9ULIP
s:⏎ bank	c]EMG2
s:⏎ be	JIE?7e
s:⏎ before	M=c^=?
s:⏎ begin	?GBK<n
s:⏎ beginn	KMIMHa
s:⏎ begleichen	bLLMJA
s:⏎ bei	TE1>LY
s:⏎ betaald	@KHNMe
s:⏎ betaaldatum	q=KGK0
s:⏎ betal	NSaGCB
s:⏎ between	LMGOCa
s:⏎ bij	V=QFVE
s:⏎ bill	<^>KCS
s:⏎ bird	BMNOOa
s:⏎ bitte	aM@>S8
s:⏎ bitten	_GJH@N
s:⏎ bond	GLgOH:
s:⏎ book	YE3Kd@
s:⏎ bought	@KHLJe
s:⏎ box	V??@6]
s:⏎ branch	GLIMBb
s:⏎ break	HM@MFe
s:⏎ by	F+a8>a
s:⏎ c	M>EIWY
s:⏎ camp	LNFMCf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	9_OE@L
s:⏎ carte	G;iJF<
s:⏎ change	=D;>dI
s:⏎ charg	g7IKL@
s:⏎ charge	<a,DE[
s:⏎ check	C>e@.U
s:⏎ chf	KG8JH]
s:⏎ chiediamo	mIJJ=4
s:⏎ chiusa	LMJMEa
s:⏎ clas	DG:J_L
s:⏎ clear	GH@L@c
s:⏎ clos	)F-H[T
s:⏎ code	5H2L3z
s:⏎ collect	JbFK:D
s:⏎ collection	YWCKL>
s:⏎ come	1^=N@a
s:⏎ committee	VK@N<T
s:⏎ compter	GKFMHc
s:⏎ con	K6M=[R
s:⏎ concert	<KJMSU
s:⏎ confirm	:KJN=j
s:⏎ conto	FEDKIg
s:⏎ contract	@LPIEZ
s:⏎ contrat	^:O<@Q
s:⏎ contratto	G@?GHf
s:⏎ contrôle	>IhBQ/
s:⏎ corso	ILIH?a
s:⏎ course	@H?NAk
s:⏎ court	0H3HVh
s:⏎ cover	>GJKI]
s:⏎ cuota	Xa8KBA
s:⏎ d	;LSNKa
s:⏎ d'effet	HI>MHi
s:⏎ d'échéance	_8GJGI
s:⏎ da	P=3ZYH
s:⏎ dag	G9MX,W
s:⏎ dal	>?[<)U
s:⏎ dankend	GAMNMa
s:⏎ das	3=[@P^
s:⏎ data	DFBKBi
s:⏎ datum	^AB[2B
s:⏎ day	I5LQbH
s:⏎ de	N:FJTa
s:⏎ deadline	ED>LRX
s:⏎ debit	2_XI?H
s:⏎ del	M5QF#e
s:⏎ deliveri	DM?MCg
s:⏎ delivery	GNFN;f
s:⏎ dem	>E9GBm
s:⏎ den	/;"CCy
s:⏎ deposit	L8ELDZ
s:⏎ der	U9M9aC
s:⏎ des	H:%EbV
s:⏎ di	VCD6bF
s:⏎ dicht	HN9J<j
s:⏎ die	:Ce;UB
s:⏎ dies	>JFEZQ
s:⏎ diesen	=IC@Qa
s:⏎ disc	GKbMG@
s:⏎ disregard	AOOOJa
s:⏎ dit	a<>H?K
s:⏎ do	aD6GZB
s:⏎ domain	JHbBGA
s:⏎ dose	8D9HHk
s:⏎ draw	GKEOCc
s:⏎ dt	NCIJ@X
s:⏎ du	FF?ERa
s:⏎ due	JBh@TF
s:⏎ día	d>9X:F
s:⏎ e	g1(@4K
s:⏎ earn	@LaMLC
s:⏎ eerste	@SULWJ
s:⏎ effective	EL4LLn
s:⏎ el	H"G2]a
s:⏎ en	DKGFAd
s:⏎ end	/EE>Ef
s:⏎ ended	CK9NLh
s:⏎ ending	7:RJI^
s:⏎ ends	>B~EB%
s:⏎ entro	T7bXE*
s:⏎ er	dG>GEB
s:⏎ erhalten	8CJKKk
s:⏎ erste	KLJM<f
s:⏎ eseguito	EHBL@i
s:⏎ expect	gE??U>
s:⏎ expir	>DMEAY
s:⏎ f	8LIOMj
s:⏎ factura	<[ALEU
s:⏎ facturado	GKHONc
s:⏎ fee	PG=L=^
s:⏎ finale	AG>JTT
s:⏎ fino	gEt4%"
s:⏎ first	==6LBs
s:⏎ fixed	FKENJa
s:⏎ for	'6H@Zn
s:⏎ force	GHaI?D
s:⏎ form	VLAGaB
s:⏎ fr	<@GLh<
s:⏎ frist	cB:>RB
s:⏎ fällig	<)SGYb
s:⏎ für	G>0[]E
s:⏎ garantie	KG7KLl
s:⏎ garanzia	?IfHF;
s:⏎ giorno	V@XT3H
s:⏎ go	NK@NIZ
s:⏎ générale	?H?FXQ
s:⏎ h	<M=KHn
s:⏎ haben	J=?E=i
s:⏎ had	9KKLGi
s:⏎ half	a:DIAG
s:⏎ hall	GMKM5n
s:⏎ has	aL4H?P
s:⏎ hasta	O7RT];
s:⏎ have	_D@BHP
s:⏎ hear	INDKAf
s:⏎ hebben	:FXDCa
s:⏎ held	=LALEh
s:⏎ het	nFAF<3
s:⏎ ho	[GFKZ>
s:⏎ hold	[IKKX:
s:⏎ holiday	<JDOLh
s:⏎ home	9ICLCp
s:⏎ hope	@LMMBd
s:⏎ hour	BLGNGi
s:⏎ huur	C?KJB_
s:⏎ hygienist	SNHObA
s:⏎ i	QCaJC=
s:⏎ if	RD_<W8
s:⏎ ihre	?d?ME@
s:⏎ il	_W-FFP
s:⏎ importe	1aLLA_
s:⏎ in	Q.I6Sa
s:⏎ inspection	?@AFXX
s:⏎ instalment	UaDHG@
s:⏎ invitiamo	cNHJK>
s:⏎ invoice	.<DKEz
s:⏎ is	R[+BST
s:⏎ issu	@K@BCm
s:⏎ ist	@FQHe?
s:⏎ it's	7aaT=G
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	ZAaL:>
s:⏎ k	9K]LDL
s:⏎ kan	/D/iLK
s:⏎ keep	XIAMa?
s:⏎ kr	gMDLE:
s:⏎ la	Wd-8SG
s:⏎ last	Xc@E8G
s:⏎ later	tJ6@12
s:⏎ lavori	KLJM9h
s:⏎ le	O@EASX
s:⏎ lease	:AUB@X
s:⏎ leav	=HEGUU
s:⏎ leave	P=Z;U?
s:⏎ lecture	JLINe<
s:⏎ left	JN=NIh
s:⏎ les	EFINCi
s:⏎ lesson	*@@Hm>
s:⏎ let	aMEHU7
s:⏎ letzte	>^DJEV
s:⏎ licence	ELaLCG
s:⏎ lift	_H=I9L
s:⏎ ligne	KJGOIb
s:⏎ limite	H<ZZBP
s:⏎ lo	aPCA:L
s:⏎ look	aE<Ja:
s:⏎ límite	s?Z@G"
s:⏎ m	>BaA3Y
s:⏎ made	EJCM?k
s:⏎ mail	MG8:2m
s:⏎ make	hMDLE<
s:⏎ maken	4BFDHm
s:⏎ may	KJGAi;
s:⏎ me	]MCG[>
s:⏎ meet	1E>I@n
s:⏎ membership	@IHGL^
s:⏎ mensualité	aZCKH4
s:⏎ mi	WLHJ7^
s:⏎ mit	@SYGLN
s:⏎ mo	FKGMGe
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILb@
s:⏎ month	DL;JIi
s:⏎ monthly	LV>I?a
s:⏎ more	gHCM@J
s:⏎ mot	>CiI?D
s:⏎ move	=K:K]Y
s:⏎ must	qC92n"
s:⏎ möglich	BE6]XL
s:⏎ n	Q4QG?X
s:⏎ nach	9FUIbB
s:⏎ nd	W[AG=F
s:⏎ need	UAa1(W
s:⏎ neue	GCEH8m
s:⏎ neuen	CWaE>C
s:⏎ new	Q9LK4c
s:⏎ next	Mf6Hc2
s:⏎ night	?IaKm.
s:⏎ no	G<G?Nf
s:⏎ non	IF/XPS
s:⏎ nos	GJHNHf
s:⏎ not	CI?E[a
s:⏎ notice	D@=7@o
s:⏎ nous	P?ECRR
s:⏎ nouvell	<B>d9N
s:⏎ nr	CH1NHv
s:⏎ number	3M;NEy
s:⏎ nächste	EaEL6^
s:⏎ o	aG9>7[
s:⏎ obermoser	Ac>LG?
s:⏎ obra	CF=K8m
s:⏎ off	5@3_^]
s:⏎ office	@KGLCf
s:⏎ ohne	RM:D@_
s:⏎ old	CJ;NFk
s:⏎ on	W-GGQT
s:⏎ one	XH5HUY
s:⏎ online	8DaIVT
s:⏎ ontvangen	aCFI?H
s:⏎ op	*"S4Fq
s:⏎ open	6H:J,~
s:⏎ or	VE:TUF
s:⏎ order	RP?LXK
s:⏎ ore	DHaIFF
s:⏎ our	bJ?JDD
s:⏎ out	ERL@TT
s:⏎ over	AFaGg/
s:⏎ overmaken	bDMNL@
s:⏎ pagamento	TVEC@K
s:⏎ pagare	jKKGH=
s:⏎ pago	,0HHLy
s:⏎ paid	FE8JHf
s:⏎ par	DW4A;_
s:⏎ para	>J7[:a
s:⏎ part	kG?KG7
s:⏎ partir	JDALJk
s:⏎ pay	aADJ?P
s:⏎ payer	M]7=;O
s:⏎ payment	F5BHEg
s:⏎ pension	EF<OJm
s:⏎ per	W14UVL
s:⏎ period	=J]FDS
s:⏎ periode	EKeDH>
s:⏎ plan	=BdH_9
s:⏎ policy	O?aFJC
s:⏎ por	T=R=RL
s:⏎ post	HNJN>e
s:⏎ pour	DH=Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	<H?KIo
s:⏎ present	JLmNL3
s:⏎ prevista	<HGL<e
s:⏎ previsto	;B2H<r
s:⏎ primo	AM@NFh
s:⏎ process	DFKOKd
s:⏎ prueba	GGaHFD
s:⏎ prévu	2d<IEF
s:⏎ próximo	]LdCX.
s:⏎ que	0G5ea>
s:⏎ rata	KaAHCL
s:⏎ rate	P4LJIa
s:⏎ reach	qHa;,5
s:⏎ read	aH=L3V
s:⏎ ready	@JHMYN
s:⏎ receiv	>HKLDj
s:⏎ rechnung	AEHJAl
s:⏎ recibido	>ILOOc
s:⏎ record	?K[MYD
s:⏎ reducción	eHFJC?
s:⏎ registration	aE6K=a
s:⏎ reminder	9IENDj
s:⏎ remit	cNKNKD
s:⏎ renew	=Ch<M<
s:⏎ renewal	aC?IMU
s:⏎ rent	]H?NIL
s:⏎ rental	>FKMJb
s:⏎ report	XK@NTH
s:⏎ request	HKB<Ke
s:⏎ rest	EFHNDa
s:⏎ return	1I?^Fb
s:⏎ review	EF;N;k
s:⏎ reçu	@JJMMe
s:⏎ ricevuto	IICGHd
s:⏎ ricordiamo	BKIL?d
s:⏎ room	>M9Mh?
s:⏎ run	9J6LBn
s:⏎ runs	DFfHI?
s:⏎ régler	e?CGAH
s:⏎ saldo	L>CJFa
s:⏎ sale	HMEMIb
s:⏎ salt	?IJM]K
s:⏎ schedul	9i@HD=
s:⏎ school	BI_EZ?
s:⏎ schrijven	:eMMN@
s:⏎ se	4@:A6s
s:⏎ second	_K?LFJ
s:⏎ seguro	CI5JJm
s:⏎ seit	FEFGAe
s:⏎ sent	CKLMHb
s:⏎ sera	IZJM>a
s:⏎ service	4=]DFM
s:⏎ set	AJHNBh
s:⏎ shut	UJ<K7Z
s:⏎ si	5?::La
s:⏎ sign	AJRJaF
s:⏎ small	FOIOMa
s:⏎ so	]I=?XB
s:⏎ somme	=AGDFh
s:⏎ splatnosti	dEAE<@
s:⏎ spätesten	fGDRD3
s:⏎ st	U]?I=C
s:⏎ start	(H?INn
s:⏎ statement	?A;LAn
s:⏎ stay	]M=OG[
s:⏎ still	UL:KIW
s:⏎ stop	=KM_;Q
s:⏎ su	dUHG=C
s:⏎ sul	=IAH]L
s:⏎ sunday	0F9H_R
s:⏎ suo	<;LDaS
s:⏎ sur	7VVA6T
s:⏎ t	aBl-%2
s:⏎ tag	;CB[6_
s:⏎ take	8R;KBe
s:⏎ taken	JA:MAf
s:⏎ tarif	KE@NKf
s:⏎ tarjeta	FAiMJF
s:⏎ tax	9K@L6p
s:⏎ te	g607&]
s:⏎ technicien	?G>GXS
s:⏎ tempo	aKFHa,
s:⏎ tenancy	IKaLKE
s:⏎ term	a?EB<X
s:⏎ termijn	a48CDX
s:⏎ termin	BA>IP[
s:⏎ test	BF^@KF
s:⏎ th	gENOO;
s:⏎ the	MAX8^D
s:⏎ this	^@Z8U;
s:⏎ through	/@mB>:
s:⏎ thru	=IeIA@
s:⏎ thursday	6I9Dg@
s:⏎ till	:ISJ_G
s:⏎ time	RA7I/h
s:⏎ told	HMAKFg
s:⏎ tot	H?hFZ9
s:⏎ total	X8aII>
s:⏎ tried	FBNOOb
s:⏎ tuesday	GJFMCf
s:⏎ tuo	::aA9M
s:⏎ two	eKaNF4
s:⏎ u	Z<F<CZ
s:⏎ uiterlijk	RC>G6W
s:⏎ un	QAGA<a
s:⏎ und	8?2CUj
s:⏎ until	B@p;27
s:⏎ up	ZYH=Z?
s:⏎ us	A??^PL
s:⏎ used	GKBJFe
s:⏎ uw	I<@LHg
s:⏎ v	DE8K:r
s:⏎ valable	BF:G=j
s:⏎ valid	AHeG?@
s:⏎ van	<XSE9O
s:⏎ vencimiento	ZN>G=T
s:⏎ versare	lJ>FE9
s:⏎ versato	=GMNMf
s:⏎ versement	WX[J:?
s:⏎ verser	eIGH?>
s:⏎ vertrag	IH9[Ia
s:⏎ via	5aDGaC
s:⏎ virement	F@LHGc
s:⏎ visa	HHbNMC
s:⏎ visit	>J@KaI
s:⏎ voluntario	XA9HHP
s:⏎ vom	C?THaH
s:⏎ von	a;>LK_
s:⏎ voor	L9:>XS
s:⏎ votre	YH]F[6
s:⏎ vous	b=:NAQ
s:⏎ was	;J;M?t
s:⏎ wasser	GHAKIf
s:⏎ we	i?WCFD
s:⏎ week	TD(H_M
s:⏎ were	WM;MEW
s:⏎ will	0r<D*_
s:⏎ wir	fGLG@A
s:⏎ wird	5W1C1j
s:⏎ with	_8KEVB
s:⏎ work	aFZL=F
s:⏎ wrote	DLJOMa
s:⏎ x	BMEOIg
s:⏎ y	03E>bQ
s:⏎ year	g@"?7l
s:⏎ yearly	85LGIj
s:⏎ yes	?H6C1q
s:⏎ you	9C%O__
s:⏎ you're	DN=Jq1
s:⏎ your	JOO;c@
s:⏎ zu	RG>F<c
s:⏎ zum	La;^7G
s:⏎ zur	9EaE]4
s:⏎ {x}	YIb=>D
s:⏎ ¤	aH9FAS
s:⏎ ª	[7?J=X
s:⏎ º	]^:G<5
s:⏎ à	aT"[3T
s:⏎ über	EF9JHm
s:⏎ म	BLKMKa
t:! ! ⏎	[B7@bB
t:! ¤ #	Pa?I8O
t:! ⏎ #	FA>KdC
t:! ⏎ il	FL<B=i
t:! ⏎ je	FIbIZ9
t:! ⏎ your	9H[LPQ
t:# ! ⏎	BL>N<l
t:# # #	S9AP>e
t:# # %	@XaMLC
t:# # :	>DCL7o
t:# # al	FLBLEf
t:# # band	JNCNOb
t:# # bill	>LKNM^
t:# # c	<DVJ:X
t:# # datum	=MJNJe
t:# # del	8H7MGu
t:# # du	=H>YHg
t:# # emitida	DKJNLa
t:# # euro	;:^FAR
t:# # f	aIPG:G
t:# # h	EM<KEf
t:# # kč	_FCI@E
t:# # m	W;IF@X
t:# # on	Vd/F:J
t:# # pax	GNMOGb
t:# # r	5GWKI[
t:# # t	2B5IbQ
t:# # tb	=HCMNi
t:# # uhr	5G=G4w
t:# # uur	<aBF:S
t:# # van	<AFNDl
t:# # vom	FMLOMa
t:# # {x}	X[ND5E
t:# # ¤	P3PETU
t:# # º	5C?LAr
t:# # ⏎	E;LDPd
t:# % #	]a[FU.
t:# % .	+MbI;K
t:# % :	cKKNHA
t:# % auf	BM7HAi
t:# % de	aI=E4R
t:# % hasta	<KP>>]
t:# % jusqu'au	=KcJJI
t:# % off	7B+C3~
t:# % on	LHLF;Z
t:# % p	B<dA9G
t:# % penalty	ALAMHg
t:# % receiv	aOPOP?
t:# % skonto	bB>FCG
t:# % to	aM@LAU
t:# % until	HGnML3
t:# % à	rJLOO.
t:# % ⏎	F?^;.R
t:# . bis	(@LGYa
t:# . could	=MGLVa
t:# . date	<GHH<m
t:# . de	Mba@=7
t:# . due	aBEM?F
t:# . if	dLEHa-
t:# . it	a>OKER
t:# . kindly	iNML@<
t:# . kun	EKEIa>
t:# . last	VKCK?P
t:# . mahnung	7C?L@l
t:# . next	TBAJ/a
t:# . no	<L>FAk
t:# . og	AF:HMd
t:# . please	UI<Nd+
t:# . quartal	T]=D>D
t:# . rate	uU:JH"
t:# . termine	BNEDo1
t:# . the	PX,CNQ
t:# . we	aB@I6P
t:# . we'll	G?KNL_
t:# . you	GA5b;Z
t:# . your	4DUK:_
t:# . {x}	VaSL>>
t:# . ⏎	UBG=QT
t:# : {x}	Za.gg%
t:# : ¤	db2C=5
t:# : ⏎	XQ9JFM
t:# a #	GHc<_8
t:# a .	1DbK8K
t:# a head	lE6GZ;
t:# a iss	?KTMCU
t:# a m	;BkA]3
t:# a month	8Ka^2R
t:# a rata	^YAH:A
t:# a week	ZU6D7N
t:# a year	=^OZA>
t:# a ⏎	>FRGYK
t:# abc #	7B^HDI
t:# al mese	6;DaAg
t:# am .	<[?MYU
t:# am on	HBTC_@
t:# am to	AMZN^@
t:# am {x}	ZI8E=Y
t:# and #	IH8EV]
t:# and we'll	M87L^V
t:# ante del	nG7K1:
t:# approvato in	dEIMF>
t:# arriv on	<JINLg
t:# arrêté au	JLCLKb
t:# at the	[F>Ia@
t:# b #	AK>JaS
t:# b .	SHpMF.
t:# b :	DCFFg:
t:# b exp	EKfMH<
t:# b ⏎	5<RH-r
t:# bill date	aLJOKC
t:# bill period	@MeLM=
t:# bis #	*D+=Tg
t:# by direct	BmKNK-
t:# by friday	nMKNN8
t:# by {x}	1WFFOk
t:# c #	0CZK6Z
t:# c .	FLcOL>
t:# c ⏎	9?3GiH
t:# cad account	DIKMNa
t:# can be	NNfKH6
t:# cm ⏎	FFIM;j
t:# come off	S[9IEM
t:# come out	^Q=NMB
t:# date :	2I=MBx
t:# date of	DNEOMe
t:# datum {x}	@C-KAk
t:# days .	QGZEM@
t:# days so	bL=L@H
t:# days to	RE9J^P
t:# days ⏎	ZJLL=S
t:# de #	Z/@I>X
t:# de la	ED9D=p
t:# del {x}	D@]F4S
t:# delinquent after	bELOM@
t:# desde el	CKAJEf
t:# di ¤	AHKONa
t:# du {x}	HC3JEc
t:# due date	~H>M8#
t:# due {x}	PF6MH]
t:# e #	WE:LEU
t:# e semestre	ZJ@EZH
t:# e termijn	S@HMKQ
t:# e trimestre	KU;KDX
t:# each .	mJDH>9
t:# each on	k2JNK:
t:# each payable	cMOOO>
t:# ein :	;cMNMG
t:# emessa il	JLIOMa
t:# entro il	S>9?[M
t:# er pago	G^OOO5
t:# er plazo	W@LMMP
t:# er semestre	AKFMLb
t:# er versement	K@LMNX
t:# eur .	MG>V>^
t:# eur bis	9VIKHe
t:# eur fällig	T>FNHV
t:# eur ⏎	mY"EM9
t:# euro .	_JM/2S
t:# euro è	b>TLEC
t:# euro ⏎	hlDG>%
t:# excl .	5[DJNS
t:# f #	?L?N=p
t:# fino al	VJ;IBW
t:# for #	I:0G7s
t:# for the	[I*R)[
t:# for your	Q7:JG]
t:# for ¤	2KILLn
t:# from you	nI==E8
t:# from your	lEU@>9
t:# from {x}	LHWJ@P
t:# gb ⏎	IF<KHf
t:# giorni dalla	:FELIi
t:# giorni di	WGNG<Y
t:# giorni prima	IJL@Ba
t:# goes back	DJJOKa
t:# goes out	^J=NMI
t:# h #	JBAAAi
t:# h .	@B7FZa
t:# h del	BNaMHC
t:# h à	=J>K[^
t:# h ⏎	J=SJ&f
t:# has not	fOOOM<
t:# has to	^MIK=H
t:# hasta el	VJ9[@P
t:# hebben wij	FFGOMa
t:# if it	dOIMM?
t:# if we	hMLJG:
t:# if you	2I;@1w
t:# in #	n7EMC>
t:# in credit	;EJNEh
t:# in drie	Z3KMJP
t:# in the	LFGL8_
t:# is due	}31K29
t:# is on	]G@M>N
t:# is op	1=BNKr
t:# is paid	eM?MM?
t:# is to	aI>G6G
t:# issu {x}	IN=NMf
t:# k #	;H8M<r
t:# k ⏎	_?CFd<
t:# kg ⏎	9BaJ@G
t:# klp ⏎	HMaMMB
t:# km h	8GVLOY
t:# kr .	HD?LDa
t:# kr by	gMDLE:
t:# kr ⏎	}5#C0%
t:# ksh #	jB=LL7
t:# l #	Q7CIBa
t:# l .	<==KJo
t:# l ⏎	CKDMJc
t:# last date	]J9Md/
t:# leav your	_YAJM4
t:# m #	aF[K?<
t:# m .	?J?MCp
t:# m ⏎	4@PE4d
t:# mesi ⏎	47TH:Y
t:# mile ⏎	@I^M>J
t:# mo {x}	HKHNJb
t:# mois ⏎	8YaV>@
t:# monate bis	DYR>DO
t:# monate ⏎	5XaSA4
t:# month .	7HO[[B
t:# month :	@LIIHa
t:# month commenc	6GYIJP
t:# month ⏎	-CXXAW
t:# more due	iILON9
t:# must be	aH:A4M
t:# must reach	VMI]92
t:# n .	a@6GFE
t:# nd instalment	<CONNe
t:# nd part	Z>;GEL
t:# nd payment	AgNON6
t:# no later	cIB>BG
t:# of #	gKEC3A
t:# of your	a>IJ<L
t:# of {x}	QK>NGV
t:# off a	AK;JFf
t:# off when	JNANNb
t:# on or	Ri:D^*
t:# on the	^1BK?W
t:# on your	0UaLC^
t:# p m	LW4bTE
t:# p per	9DbJIT
t:# paid in	2H_NIc
t:# paid {x}	lKWNL1
t:# pax s	CLJN<n
t:# payment of	u7KNM.
t:# per child	bKEBU7
t:# per maand	EV>P;Z
t:# per person	>HGM<m
t:# periodo ¤	aECNNC
t:# pl ⏎	CNLOMb
t:# pm .	N?9KAb
t:# pm ⏎	5CYFNN
t:# pound .	cHDMA<
t:# r #	/GKF[e
t:# rd part	UG<JEU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JeNN<
t:# rue des	aL[MD?
t:# s .	>GGMJd
t:# s ⏎	FMIOGa
t:# scad .	c=aNN6
t:# scadenza {x}	S<HMKU
t:# scaduta il	CGKONb
t:# server #	BGHNNb
t:# shall be	:VDLGe
t:# should be	fK=LR9
t:# st .	dGHK@@
t:# st of	iILON9
t:# st part	QA@KGS
t:# st payment	>iOOO5
t:# st quarter	a]HLI4
t:# t #	1AaJaF
t:# t m	GE>MbE
t:# t ⏎	8EML]S
t:# tb #	BHDNNc
t:# tb ⏎	FM9JDj
t:# te betalen	jD_LL+
t:# teruggaaf aan	0GMNNp
t:# th and	]B;NTF
t:# th ave	dK]LH9
t:# th instalment	eDINL?
t:# th of	2eGNIM
t:# tn ⏎	LLaMJC
t:# to #	29"Ce^
t:# to be	g32G3F
t:# to pay	nXKNJ.
t:# to the	oIEL<9
t:# to your	1R@cAZ
t:# to ¤	0YaIGG
t:# tot #	>DNGTU
t:# total ¤	9JMNMi
t:# u .	<EWIYH
t:# uhr ⏎	O:b@Q@
t:# uiterlijk {x}	hJILF:
t:# up to	hL@KE:
t:# usd ¤	DIKMNa
t:# uur ⏎	:_2A)i
t:# van {x}	>BFODh
t:# vence el	e<NNK4
t:# vervallen op	?G_LJH
t:# vom {x}	BD@K@l
t:# von #	g>;NKE
t:# will be	L^TJ3I
t:# will go	KaFMLG
t:# will leave	0LFJNa
t:# with the	_[KN@>
t:# within #	dM:MFA
t:# word ⏎	,IAKt3
t:# x #	a.J</U
t:# x ¤	?A_JFR
t:# y el	X;>K>Y
t:# year .	>IZHGV
t:# zahlbar bis	tFLNO,
t:# zusätzliche ip	CHINOa
t:# {x} #	Z2'G7V
t:# {x} .	J^9LUE
t:# {x} pagato	;MIOOh
t:# {x} t	JO;NMh
t:# {x} {x}	/'?E8|
t:# {x} ¤	Ee[HF>
t:# {x} ⏎	GmbBH4
t:# ¤ #	MNON:U
t:# ¤ .	fEGS"L
t:# ¤ :	_V<I8>
t:# ¤ a	CRS@4a
t:# ¤ abonada	;CZMMY
t:# ¤ al	8UVO?P
t:# ¤ am	qNAJK'
t:# ¤ ante	SDE;;Z
t:# ¤ au	TY(99S
t:# ¤ avant	XIB?FP
t:# ¤ bis	bB[B>;
t:# ¤ chacun	@lBIC6
t:# ¤ con	2BbILU
t:# ¤ est	QdKLI@
t:# ¤ fällig	R0<LIV
t:# ¤ für	=G<IIh
t:# ¤ hasta	aEAHa;
t:# ¤ in	j<IKE9
t:# ¤ ist	k@=H;D
t:# ¤ iva	JL?JJa
t:# ¤ jeweil	aZCJF9
t:# ¤ jusqu'au	oKCMN3
t:# ¤ la	BaHLOA
t:# ¤ le	eR1a79
t:# ¤ par	XUBQ:N
t:# ¤ por	aB?F=I
t:# ¤ pour	O>EEAY
t:# ¤ que	?<AG@m
t:# ¤ réglé	?YWLLH
t:# ¤ se	QV@a;E
t:# ¤ sera	<cBJGK
t:# ¤ si	Ga:_a.
t:# ¤ tarjeta	33fMKY
t:# ¤ ttc	3Gf:4N
t:# ¤ von	V[LNN>
t:# ¤ vous	U?KLFS
t:# ¤ zu	Y?9<<N
t:# ¤ à	[7=CMM
t:# ¤ échéance	K>?NM[
t:# ¤ ⏎	UQ/F=^
t:# ª parcela	aHNOPD
t:# ª rata	gJKKC;
t:# º b	KB2I5c
t:# à #	XB>K7W
t:# über einkommensteuer	JMJMMa
t:# ⏎ abonnement	AKMKLa
t:# ⏎ acconto	C>MMLb
t:# ⏎ account	V^DMM>
t:# ⏎ addebito	?LJLIZ
t:# ⏎ auszahlung	7><HFl
t:# ⏎ balance	dAHMJD
t:# ⏎ besteld	DGGNGh
t:# ⏎ bestellt	BJFL@k
t:# ⏎ betaal	cHLIM=
t:# ⏎ betaaldatum	/[FHJb
t:# ⏎ betaaltermijn	R<?GIS
t:# ⏎ betalen	9CJHIi
t:# ⏎ bill	BG8KJl
t:# ⏎ bitte	hMFC><
t:# ⏎ bonifico	b9FE?F
t:# ⏎ book	@M^LAH
t:# ⏎ bought	ILGOMb
t:# ⏎ by	l;4A1=
t:# ⏎ canone	:XAMIa
t:# ⏎ card	43SNNl
t:# ⏎ charg	5<CMMl
t:# ⏎ check	;K<MhA
t:# ⏎ clear	fJDMJ;
t:# ⏎ clos	,D9L]a
t:# ⏎ da	dBa?5/
t:# ⏎ dagteken	EJCMFk
t:# ⏎ dal	IL;MJk
t:# ⏎ data	a43J=X
t:# ⏎ date	QP5FB]
t:# ⏎ datum	ZE=B7Z
t:# ⏎ de	EW0F1j
t:# ⏎ deadline	U@A@TJ
t:# ⏎ debit	RaDKE8
t:# ⏎ delinquent	fJCLL8
t:# ⏎ delivery	X?;Hm0
t:# ⏎ deposit	ABHKHf
t:# ⏎ der	^aIFK<
t:# ⏎ direct	2OLMIa
t:# ⏎ due	U[.ADO
t:# ⏎ día	=E;GLa
t:# ⏎ eerste	T4GNA]
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE?B>/
t:# ⏎ expir	;ELEFX
t:# ⏎ fecha	MW)=4Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hF_MK.
t:# ⏎ first	J^2H8O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	PTSF1J
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aFMLHB
t:# ⏎ good	:DVIGT
t:# ⏎ graag	aKLLCE
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@COOMd
t:# ⏎ if	EJIK@a
t:# ⏎ il	VAID3^
t:# ⏎ in	MBUG.X
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[K>JCO
t:# ⏎ instalment	_>NOMG
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JMGOLa
t:# ⏎ kindly	aHLL?F
t:# ⏎ kontostand	HIINHa
t:# ⏎ la	PW7?6X
t:# ⏎ last	R=OAYK
t:# ⏎ laufzeit	IK/HGp
t:# ⏎ le	=5P@=m
t:# ⏎ must	lMKG>9
t:# ⏎ net	5>EGCr
t:# ⏎ new	hDKMG:
t:# ⏎ next	>JSD)h
t:# ⏎ on	WC<I>Y
t:# ⏎ ontvangen	AEOOOb
t:# ⏎ op	V:@LJa
t:# ⏎ order	PADMFa
t:# ⏎ pagabile	jBCAE8
t:# ⏎ pagamento	[a?ID5
t:# ⏎ pago	bJBLHA
t:# ⏎ paid	"=5KJ~
t:# ⏎ pay	wA>GG4
t:# ⏎ payment	FUCF>^
t:# ⏎ per	:@>GBj
t:# ⏎ period	6DSFHW
t:# ⏎ periode	CK>IIj
t:# ⏎ periodo	UH/LIa
t:# ⏎ plan	=BNJIa
t:# ⏎ please	VFYT,P
t:# ⏎ price	BK=NJd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOEd
t:# ⏎ prossimo	>aGGU;
t:# ⏎ read	INIOLa
t:# ⏎ receipt	ELIOKc
t:# ⏎ rechnung	DILNNd
t:# ⏎ rechnungsdatum	FLLNLc
t:# ⏎ return	FGZ=TI
t:# ⏎ saldo	IDCF@e
t:# ⏎ sat	AJHL,s
t:# ⏎ scade	Rd4FBS
t:# ⏎ scadenza	C3P9@f
t:# ⏎ se	m:AE?9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KHE
t:# ⏎ solde	9GAJIb
t:# ⏎ stand	HMGOLb
t:# ⏎ su	>ESNOa
t:# ⏎ tasso	@MjKK4
t:# ⏎ te	IDIH=]
t:# ⏎ term	W?ZI9J
t:# ⏎ terme	FKFLHa
t:# ⏎ termine	iF5A9N
t:# ⏎ this	SbGG@G
t:# ⏎ to	T:NT3T
t:# ⏎ total	VmCHE(
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDEA;R
t:# ⏎ uiterste	T:DEIS
t:# ⏎ use	;HWF7Y
t:# ⏎ valid	7CNGCX
t:# ⏎ van	FJ=NMi
t:# ⏎ vence	Z95BEY
t:# ⏎ vencimiento	Q_AI?8
t:# ⏎ vervaldata	aEFNLD
t:# ⏎ vervaldatum	^YCAA7
t:# ⏎ vigencia	bAALKM
t:# ⏎ virement	=JNPNd
t:# ⏎ we	]M5>+V
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	*fHI@]
t:# ⏎ withdrawal	f]@IF0
t:# ⏎ wordt	7eCJIE
t:# ⏎ your	YH8HT^
t:# ⏎ zahlbar	])=D@J
t:# ⏎ zeitraum	GMHNMa
t:# ⏎ zu	aLLMMB
t:# ⏎ {x}	V%C?'^
t:# ⏎ ¤	c9EKJI
t:# ⏎ à	fIBGU7
t:# ⏎ échéance	N2OGDV
t:# ⏎ último	UIC@KX
t:# ⏎ überweisung	FGDD=f
t:% # #	FNCOFh
t:% # ⏎	J_XHZ6
t:% . ⏎	BI?YCd
t:% hasta el	<KP>>]
t:% off ⏎	GLBNDe
t:% p .	5@bD?J
t:% receiv with	aOPOP?
t:% skonto bis	LD?GE[
t:. # #	%?aH?f
t:. # %	OX^J9C
t:. # .	IaI?WD
t:. # :	R@9I:_
t:. # del	5[4JB]
t:. # for	LD@I?^
t:. # h	DNDKGe
t:. # is	gLXKB6
t:. # last	nLEN97
t:. # per	[HAN@S
t:. # shall	1XJMJk
t:. # toward	.F>NYa
t:. # up	fMEOI;
t:. # {x}	-^8KAl
t:. # ¤	eZO81=
t:. # ⏎	W<RM(Y
t:. . .	aCVLI@
t:. : #	=KJMKg
t:. a .	;A[D@S
t:. ab dem	K@;IGj
t:. bitte überweisen	kCHH<<
t:. box #	GJ>JIe
t:. can you	_N_H95
t:. cerrado el	JICLBb
t:. chf #	E<;GAi
t:. could you	eK:ALA
t:. das geld	S@C>GX
t:. date amount	d@KNL?
t:. de eerste	XWTA3I
t:. de huur	[[TJI8
t:. de nota	?JKNGf
t:. de wit	UEaLLG
t:. die übrigen	FLFKaC
t:. el próximo	@gHHH6
t:. el último	:]=XAJ
t:. er ist	a7>E>X
t:. et mme	;DZK?S
t:. i'm away	EMCMGc
t:. if it	TM:ENR
t:. if this	SJV?LO
t:. if we	FGaZW=
t:. if you	HBHaaA
t:. if you'd	BNFaO=
t:. il se	H]^JG6
t:. il suo	BLfBa0
t:. it runs	CKiLL;
t:. it should	>MIMBd
t:. it was	AMbMDG
t:. it will	8BSICT
t:. it'll be	,c>KWG
t:. kun je	EKEIa>
t:. la próxima	<cHJ_0
t:. last day	fLXID6
t:. m .	LL:M?i
t:. maak het	fIEHC=
t:. me li	[KDGa8
t:. merci de	iJACH8
t:. möchten sie	IN@a>K
t:. nandakumar ⏎	cCFKHA
t:. next meet	<LKN2p
t:. no .	9JaMGE
t:. og link	CI>J^S
t:. og recht	IJGL:j
t:. opzeggen kan	ILVS=?
t:. p .	EG4JEt
t:. pay at	eNMMH8
t:. pay by	cIGGS,
t:. please pay	lJfKG&
t:. pringle born	LMCNNb
t:. r .	BKCNDg
t:. rata importo	eDMOO=
t:. rate #	w8>MK,
t:. s .	KO;NJh
t:. scadenza :	q;3LK3
t:. se non	dD6RR8
t:. se preferisce	I?WYCF
t:. si no	cHMUS%
t:. sie haben	.J6]7e
t:. sie können	SL=9WW
t:. sie müssen	?a>EFU
t:. t .	<D>LaJ
t:. tell us	ELG1q9
t:. termine ⏎	DKHLbB
t:. the current	INmMI2
t:. the first	*^CKD]
t:. the insurer	8HdMKC
t:. the last	GCbEZ?
t:. the new	6acL<B
t:. the next	HZ4I+b
t:. the other	bJ?I=F
t:. the ¤	JVBJ:Z
t:. there is	_M<MJR
t:. to avoid	5L>^>l
t:. tu peux	fLEEA>
t:. u kunt	QJc0CL
t:. unles you	?MGXZG
t:. use it	AHaK;K
t:. vencimiento :	R<bI9E
t:. vous pouvez	:IWWT1
t:. we don't	cBKMKC
t:. we have	W<YCa5
t:. we hebben	BCILEf
t:. we must	]M?a::
t:. we need	FIDbS7
t:. we will	P6GEAg
t:. we'd like	;LCG^J
t:. wir bitten	^KGGW9
t:. wir buchen	3aHJJH
t:. wir würden	EGLKKa
t:. wir zahlen	AEKMMb
t:. wir ziehen	UVJKG:
t:. wir überweisen	.CLLHr
t:. would you	gOEM>9
t:. y el	?HAIfA
t:. you are	RLQB?T
t:. you have	QIVf<8
t:. you may	5LaB:e
t:. you must	2Kp1I7
t:. you need	WK9HLP
t:. you owe	aNGNB@
t:. you will	4FSKAe
t:. you'll have	4LWJ@h
t:. your is	:IfNDH
t:. your next	??>IMf
t:. your policy	LOcNM:
t:. {x} #	;FhLM=
t:. {x} ⏎	Laj=58
t:. ¤ #	tX7=85
t:. überweisen sie	aMMJAK
t:. ⏎ #	IHNDbI
t:. ⏎ a	=GBK<n
t:. ⏎ am	,V(=U[
t:. ⏎ art	DH0HaN
t:. ⏎ bitte	CJ59q)
t:. ⏎ bolletta	HLJNMa
t:. ⏎ c	RHCK>]
t:. ⏎ call	EM>I>i
t:. ⏎ can	QOBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B8>[]
t:. ⏎ dal	IGCJAf
t:. ⏎ das	T;4=:g
t:. ⏎ date	P<MU%_
t:. ⏎ dated	@JJNCi
t:. ⏎ de	KCa<QI
t:. ⏎ deposit	]LON>E
t:. ⏎ die	@O[96_
t:. ⏎ due	L<DM&k
t:. ⏎ el	G*TRWP
t:. ⏎ en	aGCF<U
t:. ⏎ exam	]KEN=J
t:. ⏎ fait	;E4FSb
t:. ⏎ fecha	]GHL>P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKFMKf
t:. ⏎ first	N,:GXW
t:. ⏎ free	KLQK<V
t:. ⏎ from	8D?NKt
t:. ⏎ half	9KHN@m
t:. ⏎ he	KM?>YV
t:. ⏎ het	<7LC4l
t:. ⏎ i	[>5H;R
t:. ⏎ if	eC@US9
t:. ⏎ ihr	9EoG79
t:. ⏎ ihre	7OZDGT
t:. ⏎ il	V8WOLJ
t:. ⏎ in	UF=J5a
t:. ⏎ je	GCeE:N
t:. ⏎ kindly	aNGHa6
t:. ⏎ l'assemblea	GIGJh9
t:. ⏎ la	2IM2An
t:. ⏎ las	FH@JNa
t:. ⏎ last	8G3YU_
t:. ⏎ le	U5H;QX
t:. ⏎ les	DA?D9n
t:. ⏎ letzter	VHRX?E
t:. ⏎ mail	GJ<GBi
t:. ⏎ new	=GHOCl
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	=L?G;p
t:. ⏎ nos	?F9B5p
t:. ⏎ nous	Q]:B7Y
t:. ⏎ office	=L@J7q
t:. ⏎ on	Cc[;5@
t:. ⏎ op	9<2FiE
t:. ⏎ order	@IDMDi
t:. ⏎ pay	kD>JD@
t:. ⏎ payment	<KJNJf
t:. ⏎ periodo	JMHOMa
t:. ⏎ prochain	LLLOb?
t:. ⏎ se	O=1XYC
t:. ⏎ send	dMDIU/
t:. ⏎ si	0>@[fC
t:. ⏎ sign	BK=I8n
t:. ⏎ su	Y:tH='
t:. ⏎ tell	KNJ<fB
t:. ⏎ the	jR6B:N
t:. ⏎ this	_FUJ;D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=af1
t:. ⏎ tu	WOaF@,
t:. ⏎ unles	kLCEG:
t:. ⏎ uw	^@X>@C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NHe
t:. ⏎ votre	0Z[CTE
t:. ⏎ we	a^)=R@
t:. ⏎ we'll	He;KUE
t:. ⏎ we're	:ICM@k
t:. ⏎ wij	W_Q@/F
t:. ⏎ wir	YJ6DMP
t:. ⏎ you	XF"7X^
t:. ⏎ your	<GKHGe
t:. ⏎ {x}	7@RLC]
t:. ⏎ ¤	F/CG5l
t:. ⏎ à	]GTH:S
t:. ⏎ übrigen	DHDM>g
t:: # #	I09BMm
t:: # %	N@RE9U
t:: # .	O>e>EG
t:: # :	8H:IIo
t:: # a	9FXC2]
t:: # am	HFfIQ<
t:: # by	cF5B3N
t:: # days	U@UFV?
t:: # del	IMZXC@
t:: # días	AIiLJ7
t:: # eur	_V7A*H
t:: # euro	aaXL*3
t:: # h	GKjN<8
t:: # hrs	>ETIaM
t:: # monate	??=]A_
t:: # month	YCGE8Y
t:: # on	M<YG<L
t:: # p	B@Ja6I
t:: # pm	5@WWNP
t:: # to	RO?OL_
t:: # uhr	EJ8K4s
t:: # year	7ElHB;
t:: # ¤	Z]O>.G
t:: # ⏎	L,P7I]
t:: a #	aI:NFR
t:: adèle rochat	AIJLEc
t:: avant le	TJ5EcC
t:: c #	>L<NHq
t:: chf #	R]TGA=
t:: cs #	HMINFa
t:: dal {x}	aBUFd3
t:: de #	?E=N>h
t:: del {x}	fEeI;/
t:: du {x}	7RrJ=3
t:: f #	FMIObA
t:: fam .	;KkLC8
t:: from #	CAcNKB
t:: from {x}	NOgON9
t:: h .	>G8O?o
t:: hasta el	SE;b[5
t:: invoice #	?MOOLb
t:: j .	ILCNMb
t:: m .	4>DFT_
t:: p .	a?OJDB
t:: r ¤	aHNOPD
t:: t .	DH=NBj
t:: we will	9jCMI:
t:: {x} #	M=^ACM
t:: {x} .	1@ORIb
t:: {x} a	^F@H?R
t:: {x} bis	6@cM7I
t:: {x} date	kIOL?:
t:: {x} t	JM2KBp
t:: {x} to	/HVH9U
t:: {x} {x}	AK"[Ds
t:: {x} ¤	T7=T_I
t:: {x} ⏎	aCDWDL
t:: ¤ #	UaKD:H
t:: ⏎ #	d]6G8;
t:: ⏎ el	X6VBSH
t:: ⏎ en	WD@I3b
t:: ⏎ la	B@HII_
t:: ⏎ le	>B9CAl
t:: ⏎ su	@AeG8L
t:: ⏎ vóór	eJJJ@>
t:: ⏎ {x}	o_>D@.
t:: ⏎ ¤	dd7HF.
t:? dan moet	ANDS0[
t:? laat het	ELUVO;
t:a # :	HL@MHc
t:a # euro	4_=Da?
t:a # zone	FNHOFe
t:a # {x}	U>kJA0
t:a # ¤	2VOHAZ
t:a # ⏎	<A6E:s
t:a . {x}	BJlNH5
t:a . ⏎	1:[A5V
t:a c #	HF_K9M
t:a check by	hMAAA9
t:a cheque for	7JMMBk
t:a copy of	>N>Lj;
t:a fine of	gOCIC>
t:a las #	=IKEOa
t:a m .	9BcA];
t:a month .	AEXM;[
t:a month ⏎	-=a]EU
t:a más tardar	[;1ZIH
t:a new one	XD4aTG
t:a pagar #	XW?NJ>
t:a pagar en	hGNLM:
t:a pagar ¤	R]?LK1
t:a partir del	>EQD=a
t:a partire dal	HHH[?X
t:a percibir #	DFHNKa
t:a rata #	LaFL>C
t:a second payment	eKOOO:
t:a week ⏎	8H=I?m
t:a year .	;DGSM]
t:a {x} #	Z>gJK)
t:a ¤ #	XH:C8Y
t:aan je uitbetaald	A?MNNb
t:aan m .	0GMNNp
t:ab # ¤	H@>FEb
t:ab . ⏎	aO3F7[
t:ab am {x}	<aIMLF
t:ab {x} ⏎	>Ea=7U
t:abc # {x}	=EfKH>
t:abgabeart zeitraum betrag	>G:L@n
t:abonado : #	?L^LJG
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	DADNJg
t:abrechnungszeitraum {x} bis	EKBLKc
t:abrichthobelmaschine eur #	aGLLIA
t:abschlag # ¤	J7FNM]
t:academic year #	XE?ILK
t:account # #	8;>MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@L@"
t:account ending #	?^;MDX
t:account for #	fLNOJ@
t:account for the	X>>LKW
t:account number :	>OLOLf
t:account on {x}	K2GLKi
t:account statement ⏎	AI6L@u
t:account up to	cL@KCL
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	OU>LDQ
t:addebito in conto	<PVIGV
t:addebito {x} ⏎	?UU?@T
t:added to your	ZG=K?O
t:addres : #	aI6M>W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	ANINBh
t:agenda : ⏎	JKFKbB
t:agm on {x}	@LBKYR
t:agreement come to	MOhNM9
t:agreement is made	HL=LJf
t:agreement sign :	LNCNHa
t:agreement you sign	NI@NL[
t:agreement ⏎ this	LN@MLa
t:al più tardi	J<:[YH
t:al vier jaar	KLGJEc
t:al {x} .	^:7MVK
t:al {x} :	DJDNLb
t:al {x} ⏎	9HII4e
t:alle ore #	KLmKI8
t:alle sech monate	DM:H>h
t:also bis zum	[M]SC7
t:altri # mesi	FRXF=S
t:alumno : hugo	>GJNLf
t:am . ⏎	@L9NZa
t:am : {x}	4=II4e
t:am to #	AM@N^J
t:am {x} #	X9]E<C
t:am {x} .	(=I;Xa
t:am {x} und	d?OB7H
t:am {x} ⏎	N4k9B>
t:amende minorée #	gNHMO;
t:amount : ¤	H6[W=R
t:amount due #	8HJN>i
t:amount due :	@PEK*f
t:amount due ¤	s5HKW.
t:amount rs #	BLEMIb
t:amount to pay	tBKOM,
t:amount will be	5aKNKW
t:amount ¤ #	TCTB:R
t:amount ⏎ #	aSBJF?
t:an dies angebot	>JFEZQ
t:an end on	8J]IEM
t:ancora fino al	=J^?TD
t:and come to	NOjNN7
t:and cost ¤	:LJWId
t:and ends on	HMaNKB
t:and fit bathroom	gLOOL:
t:and includ {x}	ZIaLI=
t:and no later	hLX?>0
t:and reopen on	CMDMbE
t:and return it	ZNJDV@
t:and send it	;NGLh>
t:and should be	TK6J7g
t:and the other	aJCM?N
t:and will be	5U2MDr
t:and {x} .	GB>CHe
t:and {x} ⏎	?K?L?i
t:and ¤ #	^aMI>8
t:anno in corso	HNgMK;
t:annual general meet	<H@KZO
t:annual meet :	IMKN;e
t:annual statement ⏎	FIBMJf
t:annuelle : #	>Z[KLJ
t:annuo ¤ #	?d8IMU
t:ante de que	dI=^E7
t:ante del {x}	FQb9a:
t:anterior ¤ #	S?CONU
t:anual # ¤	7SgTC7
t:appel de fond	JMEOMb
t:appointment is on	KMFEk6
t:approv ¤ #	6HDMIj
t:approvato in assemblea	dEIMF>
t:apt # ⏎	FK=NEe
t:are # days	cLGNBB
t:are clos from	NNDNMa
t:are due on	UFGN^3
t:are enclos .	dFFMM>
t:are requir to	aHaCA7
t:are to be	;M@GYb
t:are up on	RMoNG.
t:are ¤ #	YFBF:S
t:arriv on {x}	5GVFB_
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;Aa=;Q
t:art . #	2RKYWK
t:as follow :	iYHMJ1
t:as you asked	]>9HC]
t:ask for a	HK<EaJ
t:ask for the	bJHL<D
t:ask us to	=NGKdC
t:ask you to	WNaKI2
t:asked for by	CNIL@c
t:at # #	0JY_BL
t:at # %	dHOKED
t:at # .	5H2=>w
t:at # :	WH]?R6
t:at # am	aJOK0M
t:at # on	7H=N;m
t:at any branch	eLDNI;
t:at midnight on	1J]HHK
t:at no charge	?KFIYW
t:at noon on	^IVH9C
t:at the agm	>NJNKg
t:at the corn	CNJOFc
t:at the desk	FDNP2c
t:at the first	[JDM:N
t:at the latest	dIBJ5H
t:at the office	LK?DYQ
t:at your request	>G@MHj
t:at ¤ #	i>4T=B
t:attiva dal {x}	?AU?=X
t:au lieu de	=dDIGE
t:au plus tard	S?BSOP
t:au {x} .	:TVHc>
t:au {x} ⏎	@[4G+h
t:auf # ¤	iBDUL2
t:auf ihr konto	9CCKHh
t:auf unserem konto	q>=HE5
t:aura lieu le	CaEJX>
t:aus . ⏎	?GBA][
t:ausgestellt am :	GN9N=m
t:autolettura : dal	GH7Ig@
t:automatically . ⏎	aBJXCA
t:av # ⏎	>GeML=
t:avant le {x}	CXJD3b
t:avis de contravention	=NKMFi
t:avise ante del	=L?Id>
t:años . ⏎	@?MG[K
t:b # #	[EAJ@S
t:b # .	H^@Ka5
t:b # ⏎	>B6J=k
t:b : #	OIHM?V
t:b a #	IHELGb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	6HCMLc
t:back . ⏎	EK=KUZ
t:back on your	LB>J:_
t:back on {x}	ALGNDf
t:back to the	>IVJTN
t:back to us	8N@A[R
t:back to you	4KBKAn
t:back to your	5ETLDa
t:bakker omschrijv vervaldatum	<MMONf
t:balance # ⏎	DD,JDu
t:balance : ¤	[:TI9L
t:balance due ¤	O:KL>T
t:balance ¤ #	B-ZFNa
t:bank account by	<KDK=j
t:bank on or	aEDLJN
t:bank said no	eGIMF;
t:bank will be	b=9Ib4
t:based on your	_K6NH_
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gLOOL:
t:be able to	TLaD9F
t:be at the	:JANX[
t:be back on	GLFOBf
t:be charg on	@a?LJI
t:be charg to	IcTG@>
t:be clos for	>L3MDp
t:be collect from	GGIOEe
t:be collect on	:eAMIA
t:be credit to	[E@L>R
t:be debit on	QN6KEZ
t:be done by	LM4G[S
t:be finish by	9M.M;s
t:be grateful to	dOKMF<
t:be hand in	QMBGf3
t:be here by	ZNHN?U
t:be in by	OK9F9_
t:be in our	iG>W5>
t:be in the	aH=GNL
t:be in your	6;OF1m
t:be lodg by	CKEKh7
t:be out of	9FPJOa
t:be paid by	GGIIAa
t:be paid in	nKFNK2
t:be paid no	aNKJHA
t:be paid on	hD-IHE
t:be post to	<LZJ5Y
t:be receiv by	fMDBP5
t:be return to	:IGMHd
t:be shut on	CMEONd
t:be shut to	GNBOJb
t:be taken on	ZaCMC?
t:be used until	GNmLC2
t:be with the	>K?CZS
t:be with us	WH/aHB
t:be with you	.H8HFt
t:bedrag van ¤	^0KNMP
t:bedrag ¤ #	6g<GHN
t:bedrag ⏎ #	a?GMID
t:been payable by	ANOOLa
t:before it ends	DObAFG
t:before we close	PM?^S=
t:before {x} .	/ELJAo
t:before {x} whether	GMcKMA
t:before {x} ⏎	JDVI=U
t:begin : {x}	AKKJ@a
t:begin on :	AK5KiC
t:begin on {x}	JM^GY<
t:begin {x} ⏎	LMjL>:
t:beginn : {x}	6F=F>h
t:beginn {x} #	CLkL;7
t:beginn {x} ⏎	:@PI<W
t:behandlungen vom {x}	FLEONd
t:bei zahlung bis	jNMNM2
t:beitrag für den	aJGMLD
t:beitrag von #	W<@ZLS
t:beitragsnummer # #	<KKOIg
t:beitragsrechnung zur kraftfahrtversicherung	eCDICC
t:bescheid für #	HMIMKd
t:bescheid vom {x}	[V>I@9
t:bescheid über einkommensteuer	BLINKd
t:beste klant ⏎	D@ILEh
t:beste ouder ⏎	?HBJq0
t:bestellen sie bis	=F=:^Q
t:betaalt in twee	iBIJ?<
t:betalen # eur	F7GMH_
t:betalen : ¤	c=GLID
t:betalen bedrag ⏎	dFMNN>
t:betalen in drie	aEFNLD
t:betalen voor {x}	9E=M=k
t:betrag # eur	_VLNJ4
t:betrag # ¤	1hHE>_
t:betrag : #	^>CMKL
t:betrag nicht bis	XAD@FQ
t:betrag statu ⏎	gELMM:
t:betrag wird am	3TLMMR
t:beträge von ihrem	DfHKK8
t:between # and	DKDOBh
t:between {x} and	<FJKS[
t:bezahlen ⏎ #	lBGNL5
t:bezahlt am {x}	aCWMFA
t:bill date :	UH3JBa
t:bill date {x}	dI>LAD
t:bill is ready	>aINAU
t:bill no .	/KBNL{
t:bill period :	DL8MLm
t:bill period {x}	a<bJH<
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4F2FaN
t:bis zum {x}	R9N;UL
t:bis {x} ⏎	>UHQ=Y
t:bitte begleichen sie	iNKLG:
t:bitte bis zum	SE8Ya6
t:bitte bis {x}	XH>Z:U
t:bitte überweisen sie	t@FG79
t:bitten um ausgleich	ZHJI@S
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTE
t:book . ⏎	]KLM:G
t:book by midnight	GMANBd
t:book for {x}	]LFO[:
t:born : {x}	KNGNCb
t:born {x} ⏎	>F5JYX
t:bought {x} ⏎	=HcG=E
t:brandstetter ⏎ bis	kK?C:6
t:bring it on	:KFM]Q
t:brought forward #	AHLMHf
t:buchen ihn ab	;aJMLE
t:buchen wir am	ZSCHJ4
t:bulletin de paie	HMGOKa
t:by # am	5GSGe?
t:by # pm	WF0ZZ=
t:by bank transfer	<JDMEg
t:by card on	HM=NOe
t:by card ¤	gEINJA
t:by card ⏎	<JeNN<
t:by close of	]I5HFP
t:by direct debit	%bOH:V
t:by you on	oIEMD2
t:by your bank	CEFNJf
t:by {x} .	"FQ<Ps
t:by {x} ;	TKDN5_
t:by {x} and	YE5GTN
t:by {x} please	<HAMU^
t:by {x} your	=I8AIq
t:by {x} {x}	^J=K@K
t:by {x} ¤	dJKMJB
t:by {x} ⏎	0>M?Lk
t:by ¤ #	BFGOFd
t:c # #	ZB,KAP
t:c # ⏎	EJ?M@l
t:c ⏎ period	JOCNOa
t:c ⏎ your	JHRNd3
t:cad account :	DIKMNa
t:call us by	:MHR^<
t:came in on	4I[LFZ
t:can be collect	?GJN>g
t:can be seen	DMGMBb
t:can be used	.FaE6Y
t:can you get	aNHKCD
t:can't make it	ZOC?W;
t:capital work ¤	X@IKBQ
t:card automatically .	cBKMKC
t:card on file	Vf9UC-
t:card on {x}	?TNa6U
t:card will be	bV=LJ:
t:card you paid	AM>MFf
t:card ¤ #	Q9UG=V
t:card ⏎ your	<JeNN<
t:cargo a tarjeta	8R[a>E
t:cargo abono saldo	CD?LKh
t:cargo en cuenta	QaHKK4
t:carol by candlelight	BLAE<g
t:carte de stationnement	LNkLK3
t:cash or card	JI>I;b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZG
t:certificate for your	IMaMJ?
t:certificate number #	MN?OMb
t:certify that the	?IWMGZ
t:cette somme avant	gLFHD=
t:cette somme pour	bMMLLA
t:chang our term	EMANKe
t:charg to your	7WUHAQ
t:charg ¤ #	Fl?_:'
t:charge # ¤	dKMLM@
t:charge . ⏎	<K9KEl
t:charge card automatically	cBKMKC
t:charge for the	]E>J^<
t:charge of #	ZJ>EHW
t:charge of ¤	O=HMJ[
t:charge ⏎ half	CKNNNa
t:charge ⏎ pay	jMPPP7
t:check out room	BGBM:i
t:check will be	8HBE@k
t:check ¤ #	@KKNNa
t:cheque no .	ANHNKe
t:chez vous le	?@[@MP
t:chf # #	aSZG;C
t:chf # each	cMOOO>
t:chf # ⏎	hf=<%9
t:christma . lesson	LOIOHa
t:chèque n #	<JOPOe
t:cimitero chiude alle	DL?KCf
t:ck # ⏎	BLMONb
t:clas se reanudan	FH>LVW
t:cliente ⏎ la	LLaOKE
t:clos : #	CMJOBi
t:clos from {x}	GN>MDm
t:clos on {x}	?NDMaZ
t:clos {x} to	IODNIb
t:close of busines	VERE?N
t:cm # ⏎	MN=NIe
t:co # #	R@aI?A
t:code # l	EOIONa
t:collect it by	9GEMaZ
t:collect ¤ #	T[@LK=
t:collecte des sapin	JMLN>d
t:come in on	;J?NBl
t:come off the	7FiF@B
t:come off your	ac6E=?
t:come out of	R[;NJD
t:come out on	[@HL?L
t:come to a	<J[K>O
t:come to an	=IRJEU
t:come to its	6HaG:J
t:come to ¤	]HIM@I
t:comme suit :	DDGNIc
t:commenc on {x}	DKpNI0
t:commencement {x} ⏎	DLaCEB
t:como muy tarde	M:QY7M
t:compte # #	INJOMa
t:compte de l'élève	AIJLEc
t:compte de la	_?CICH
t:compter du {x}	HKaJHD
t:con # días	GIBaAP
t:concepto cargo abono	CD?LKh
t:confirm that the	=NKNEc
t:consegna cialde :	KKFMCd
t:conto entro il	6;DB6o
t:contract eindigt op	MLfUI5
t:contract end date	?JaHLA
t:contract price ¤	dB>FLA
t:contrat # #	IF5L@r
t:contrato de arrendamiento	JMaLJF
t:contratto scade il	NMcML@
t:copia di cortesia	CKFOLe
t:corso dal {x}	HJfIH=
t:cost ¤ #	SSEV8N
t:could i have	fONNE:
t:council tax #	nHDNO7
t:council tax ⏎	fKLOO<
t:cour de piano	aGHKJI
t:cover : from	KM5ONn
t:cover : {x}	LM?MLb
t:cover start :	KM7NJl
t:cover start {x}	MOdOO<
t:cover will stop	?NCNOa
t:credit to your	>EHNHf
t:crouch {x} mrs	KLBOMb
t:crown court on	JNCNaC
t:crédit ⏎ {x}	IMKNJa
t:cs # date	ALFNKe
t:cs # ⏎	CKFM@h
t:cualquier entidad colaboradora	HCIIGa
t:cuenta # #	;AFLJo
t:cuenta ante del	O?KJ?a
t:cuenta de ahorro	ADDGDh
t:cuenta de la	^ZHKD<
t:cuenta ⏎ desde	ELAIKe
t:cuota # de	b5ELKJ
t:cuota # ¤	/>WTJh
t:current account statement	DJFNDh
t:current month :	AHFMMe
t:customer # #	BKLOOf
t:customer name :	NOAONa
t:customer no .	^L?OKK
t:d # ⏎	=FHK@c
t:d . pringle	LMCNNb
t:d d .	<MJOMg
t:d o b	EL5LJm
t:d'ici le {x}	AJXL;]
t:da pagare #	Q86JD[
t:da pagare entro	s?HH[*
t:da versare entro	GDHIBa
t:dal {x} .	GNSf5G
t:dal {x} al	F<TGMR
t:dal {x} ⏎	+7a3QM
t:dan moet uw	ANCT/[
t:dank für ihre	SJBCe<
t:dans la boîte	cNKJU;
t:das geld bis	HLIFaJ
t:das geld ist	6GEJFk
t:das geld nicht	SDT<EU
t:das wasser wird	FHAKAh
t:dat kan tot	]J:RP8
t:dat niet ?	MOEe<K
t:data di emissione	ECAMHf
t:data di scadenza	1SiHI?
t:data valuta descrizione	GEIKHd
t:date : {x}	A?WD9[
t:date amount ⏎	pcHMC%
t:date d'envoi :	JNHOHa
t:date de la	HMFOLa
t:date de prélèvement	4pILL1
t:date description charg	T=IFFR
t:date detail out	DKIMKb
t:date due :	pMIMD0
t:date due date	TFBK>P
t:date expiry date	VA>JDP
t:date flat garage	cDMOG@
t:date for payment	nEFMH4
t:date for the	RLFLa@
t:date item amount	BAIL@c
t:date libellé débit	FHJMJc
t:date limite de	V@6^IK
t:date next payment	VA>JDP
t:date of birth	GL@MGq
t:date of commencement	DM1NIq
t:date of expiry	:FlIH8
t:date of issue	aD5FAX
t:date of maturity	9LXLHQ
t:date of registration	@M5NLq
t:date of service	AL?NKo
t:date of this	2HaAAN
t:date on the	SIBa>F
t:date patient description	BNNNMa
t:date s :	:IZKCM
t:date tuition other	aLONLB
t:date valeur opération	EEIKGe
t:date without fine	aNHNHD
t:date {x} due	nLINK3
t:date {x} {x}	XD>LIT
t:date {x} ⏎	J6KEP[
t:date ⏎ {x}	uDYLB%
t:dated as of	KMCMMd
t:dated due amount	2LMONn
t:dated {x} .	VL;LDb
t:datum splatnosti :	YHCG@L
t:datum vystavení :	hKFJB9
t:datum {x} ⏎	RCZE9K
t:day . ⏎	TI:JOU
t:day for payment	GE>K=a
t:day new day	DJHK;l
t:day with us	:JWG5[
t:day work :	GM4KEm
t:day {x} ⏎	7IEH2f
t:days . ⏎	SIaIGA
t:days of grace	cLGIH7
t:de # %	MJ3KIa
t:de # a	XD3I8i
t:de # euro	<@CMGh
t:de # h	GKBL?h
t:de # mois	DDhBBA
t:de # personn	X@CMFR
t:de # ¤	[O@J>O
t:de # ⏎	ZADL<T
t:de chf #	f?<FD@
t:de emisión :	FKIMGd
t:de facturación :	EN>NKe
t:de factuur van	a@KJHL
t:de février :	S]9N;D
t:de l'élève :	AIJLEc
t:de la comunidad	_UFH=E
t:de la cuenta	ELAIKe
t:de la facture	BIDNLf
t:de la ley	GF:DAm
t:de nacht van	LJGMCf
t:de no hacerlo	BG^J@J
t:de nota van	EMMNIb
t:de pago :	^c9GB?
t:de pago {x}	.KKKNs
t:de paie ⏎	KCGOHf
t:de paiement :	RU7FaH
t:de piano payable	fLNNO9
t:de plein droit	<FgB@B
t:de prélèvement montant	BaNNNC
t:de su cuenta	=aFMZ>
t:de un año	JKeGIA
t:de validité :	EKbJIB
t:de votre compte	4rCJH/
t:de votre contrat	[FVV@B
t:de votre part	MHOa[/
t:de week van	FIEL<d
t:de ¤ #	YLZ:.K
t:dear customer your	<GZOKM
t:dear member ⏎	@JZMLU
t:dear tenant ⏎	sJJNC.
t:decorrenza : {x}	:IiIE=
t:decorrenza {x} ⏎	=B]HBW
t:deduct from your	XjFNI2
t:del # %	mICLI9
t:del # al	SC'>YT
t:del puerto ⏎	aIYV?5
t:del {x} .	RSN=RM
t:del {x} al	a>PC*R
t:del {x} e	BMCNJh
t:del {x} hasta	GNkLJ5
t:del {x} ⏎	F:L@Fa
t:delen : ⏎	o<JJ@5
t:delen aan je	A?MNNb
t:den betrag am	:YHLIU
t:den betrag von	IbLMN<
t:den eingang ihrer	IM@IKd
t:den ferien geht	HLAJIc
t:den zeitraum vom	aJGMLD
t:deposit of ¤	aCDLGG
t:deposit ¤ #	m?DL?:
t:der beitrag für	]@ALHK
t:der betrag wird	/[JMKN
t:der vertrag läuft	JHdEFB
t:dernier jour pour	E[:^R<
t:derrama # #	^b8MI0
t:derrama para el	jDJGH6
t:des tilleul ⏎	DJKLaF
t:des troi vallé	HKEMIc
t:des {x} et	FMJNHc
t:description charge ins	ANNONa
t:descrizione dare avere	GEIKHd
t:desde el {x}	R7e>KD
t:desde {x} ⏎	?BX<CR
t:detail debit credit	GLIOMb
t:detail out in	DKIMKc
t:di # euro	^/LB0Q
t:di # mesi	EES<A_
t:di # ¤	ZW<D_/
t:di {x} #	=JCMh<
t:di ¤ #	[L5>0Y
t:die # ¤	NeCEBE
t:die beträge von	DfHKK8
t:die zweite halbzeit	FLFKaC
t:die übrigen termine	FLFKaC
t:direct debit .	@X>K?Z
t:direct debit :	@TKLGU
t:direct debit of	;MHNLc
t:direct debit on	5XJK?X
t:dit bedrag vóór	DBCFaX
t:dividend of #	=MKNHa
t:divieto di sosta	LMIN>e
t:do not have	6L>GDj
t:do not want	HOKf<F
t:do {x} ⏎	HLINKa
t:dob {x} ⏎	>BNI6g
t:doc no .	DMGNKb
t:doit nous parvenir	VH;ZTC
t:domain renewal invoice	hDNLO:
t:don't charge card	cBKMKC
t:down . ⏎	<LMOLg
t:dr f .	CLJOKe
t:draw is on	;KBMYS
t:drei raten zu	fHKNH=
t:drie delen aan	M9LNNZ
t:drie keer ¤	g?EMJ<
t:du # au	<G:HaJ
t:du {x} #	SG5GGX
t:du {x} .	DPA=Gd
t:du {x} :	IACK:a
t:du {x} au	FGUG2^
t:du {x} ⏎	:2r9C=
t:dublin # :	IMFM4l
t:due # ⏎	<GFK8g
t:due : #	UFBLa6
t:due : ¤	8Q?L2m
t:due amount ⏎	S7DIFR
t:due by {x}	ELCNKa
t:due date :	_3)Ea:
t:due date amount	w<LLI-
t:due date flat	cDMOG@
t:due date of	6LCK?n
t:due date tuition	aLONLB
t:due date {x}	">7GU~
t:due date ⏎	{B<LB%
t:due for renewal	@>ZACO
t:due in your	5CHN<n
t:due on :	iJANA:
t:due on the	kILON8
t:due on {x}	^KIN]=
t:due to be	=M6M9p
t:due to you	/B<J:u
t:due {x} .	5E?NDo
t:due {x} :	kOOPO6
t:due {x} paid	=MOONd
t:due {x} {x}	?GIMLc
t:due {x} ⏎	N?-H_S
t:due ⏎ {x}	vACKF*
t:dura hasta el	AMa@=L
t:duración . el	A=VIDT
t:débit crédit ⏎	CIHMHf
t:délai de paiement	T@CGaF
t:délivré le {x}	GKeLG>
t:día de pago	cJKKN=
t:dû # ¤	r=>KK.
t:e f .	MHVL@P
t:e termina il	KNbMJC
t:e trimestre #	YW>MGE
t:each . ⏎	fNHLI;
t:each on these	fFKOL=
t:each payable by	cMOOO>
t:een jaar verlengd	KN@b@D
t:eens met de	:K=<i<
t:effective date :	:HOID^
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	BIWL:[
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF9
t:eingang ihrer kündigung	NN@ILb
t:einstellgebühr # .	][CEB9
t:el # y	X;>K>Y
t:el banco el	CeAJEB
t:el importe ante	YLHD>N
t:el recibo de	JHDGBa
t:el tejado sr	bHLLL>
t:el {x} .	PR;FZM
t:el {x} ;	T]98WI
t:el {x} el	;BGMGh
t:el {x} hasta	:LS;DZ
t:el {x} y	BaT<;O
t:el {x} ⏎	K8N2TW
t:emessa il scaduta	?LLOOc
t:emisión {x} ⏎	gG5LHA
t:emitida {x} ⏎	^K>GDN
t:en cour jusqu'au	KMaDFD
t:en cualquier entidad	HCIIGa
t:en la app	ZG9e2F
t:en la calle	FM?K?g
t:en la cuenta	a_2:+G
t:en la junta	;GCJ^N
t:en met {x}	O:5a6b
t:en recepción o	PHBZ;U
t:en su cuenta	MXO>4S
t:en tres pago	aTMOK8
t:en troi fois	b5EKDK
t:en une fois	X^FK?E
t:en vigor hasta	>JgIA=
t:en votre faveur	4BCJAn
t:end date :	>JWHHO
t:end of its	FNaNOF
t:end of the	WHB_=M
t:end on {x}	8LeRC>
t:ending # on	]Q5KFG
t:ending # will	CaRNND
t:ending # ⏎	=cZMD<
t:ending in #	DbAHLG
t:ends on {x}	^A<QDM
t:ends {x} ⏎	a;>GEY
t:entidad colaboradora .	;JKKGd
t:entre el #	X;>K>Y
t:entre el {x}	CFCODg
t:entre le {x}	?<=JaR
t:entro il {x}	P5)=Kc
t:er bijna op	@;aG>P
t:er ist fällig	e8HMIC
t:er pago #	G^OOO5
t:ersten neuen abschlag	KbMKG>
t:erteilen . wir	EGLKKa
t:erteilt . bitte	g>JKD=
t:es de #	YJ@]FB
t:es el {x}	SC6=VU
t:es sind zu	aNOPP?
t:escrito hasta el	GJ;R]I
t:est garanti jusqu'au	GG<K?i
t:est valable jusqu'au	DLpIW,
t:estimat tax ⏎	lFOOM7
t:estratto conto al	IGHLJc
t:et main d'œuvre	ADnD83
t:eur # by	jKCMDB
t:eur # ⏎	gT=C66
t:eur . ⏎	OT@XCK
t:eur ⏎ due	cJMN?=
t:eur ⏎ nächster	4DLL9l
t:eur ⏎ zahlbar	H@IKH[
t:eur ⏎ échéance	ZY5KI5
t:euro # .	mE6EA:
t:euro # ⏎	y8,E>/
t:euro . ⏎	RCO=DW
t:exces ¤ #	=H]NOU
t:expedición {x} ⏎	;CjI=7
t:expiry date next	VA>JDP
t:f # #	G?QI<^
t:f # ⏎	AK?OMk
t:f . rozeboom	GKDMAh
t:f . ⏎	_I?LJE
t:factura # #	CJLNLb
t:factura n #	AIGOMf
t:facture # #	<IJMLk
t:facture de #	aZMNM:
t:facture de régularisation	IJFNKc
t:facture du {x}	VC;KF_
t:facture vers le	IGLMIc
t:facture ⏎ échéance	iD;NM7
t:factuur # #	L7:KGe
t:factuur # datum	@KEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	V@TGDM
t:factuurnr . #	<MAOLh
t:faktura # ⏎	i@ELG9
t:faktura ⏎ datum	'JHJDy
t:fall due on	eE2I9F
t:fall to be	hNVMH4
t:familie brandstetter ⏎	kK?C:6
t:fase # {x}	FLENJc
t:fattura # #	AEGNLk
t:fattura # del	NG8LH_
t:fattura n .	Y@CNMT
t:fatura tarihi :	eA5E;@
t:fecha concepto cargo	CD?LKh
t:fecha de cargo	XNQF@I
t:fecha de compra	<GaLEM
t:fecha de emisión	cB3JBO
t:fecha de nacimiento	HLBMHg
t:fecha de vencimiento	^3M=9L
t:fee for the	HbCNLE
t:fee letter of	aILNMB
t:fee of ¤	Q=FLEX
t:fee ¤ #	:XUG=Y
t:fees ¤ #	RaGJH4
t:ferien geht es	HLAJIc
t:fermé du {x}	LL8NJj
t:festgesetzt # ¤	tBKNI,
t:fill in the	DNJMb>
t:fin de la	<B[B=O
t:fin de validité	ILgLL9
t:final balance ¤	T<FMJY
t:final date for	cIAJ[7
t:fine if paid	fMKNL<
t:fine of rs	iLDNE9
t:fine ¤ #	9FLLIi
t:finish on {x}	aa5MJF
t:fino a {x}	SJJY>N
t:fino al {x}	MW8BA_
t:first aid certificate	ELaL=F
t:first half ¤	V@NNLN
t:first installment ¤	eOPPO<
t:first of each	a;ENOR
t:first payment :	dGNOM>
t:first payment due	I;NOLa
t:first payment on	fCOPN=
t:first time on	O^=LIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gLOOL:
t:five work days	GMAMFc
t:flat # #	AM9NHl
t:flat garage total	cDMOG@
t:fois : ⏎	a>GJGG
t:follow : ⏎	rAINK1
t:for # #	eIbMH6
t:for # days	.HMJ?g
t:for # month	-:hL8Y
t:for # on	CMENaF
t:for # year	5H@G@k
t:for # ⏎	:K3K@p
t:for : callum	:IAMFm
t:for a fixed	JMkBF6
t:for a new	9LaD8T
t:for a year	5]ZZU.
t:for another year	9C0k3[
t:for good on	bELI=F
t:for jury service	KN>MXN
t:for one year	;KhJI=
t:for payment :	dDBLAA
t:for payment by	@MNOLb
t:for the first	OE8I[S
t:for the fridge	EMFLaB
t:for the moor	8LEKGi
t:for the new	<H;KaZ
t:for the next	8_@aER
t:for the period	:JJJCa
t:for the price	AL3K@p
t:for the quarter	_J@HFH
t:for the spring	VJGMe6
t:for the winter	AN?NGe
t:for the year	Y?AD3X
t:for this month	QK>KIZ
t:for three year	8HgDAG
t:for twelve month	LLbLIE
t:for two year	8FpJ=5
t:for you ?	EL>j:B
t:for you on	5I<LaX
t:for you to	ZI5LZL
t:for you until	aL]IU.
t:for your book	XJLMj8
t:for {x} and	cI@MM?
t:for {x} to	/H4MZa
t:for ¤ #	81"^Gq
t:forfaitaire # ¤	jLHJN:
t:forma de pago	Jh:F>G
t:fr # #	5:BJAr
t:fr # tn	LLaMJC
t:fr . #	aa'?,B
t:frai de #	0I<I@t
t:frai médicaux #	<AbKFE
t:frau mag .	EG:LHj
t:free . ⏎	HM<MaT
t:free cancellation until	DG;4[Q
t:fri {x} mon	GIIM6l
t:friday {x} .	:JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	fNFNMF
t:friend of the	:A[LEM
t:frist von drei	KMaGMF
t:from # :	9=bFNH
t:from # am	8J=MEi
t:from # pm	CK=MKa
t:from # to	;G9KhB
t:from to ⏎	DIbMB@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	]C@IFJ
t:from your account	Va>IHB
t:from your bank	J^@QFE
t:from your card	dA4EEL
t:from {x} #	ILkK98
t:from {x} .	gDBD?M
t:from {x} and	EK[J>T
t:from {x} so	bMXMD;
t:from {x} to	KBgECD
t:from {x} until	:HKEUV
t:from {x} up	AMhLH;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OJC4s
t:fund ¤ #	dAELC@
t:fällig am :	B8_I2R
t:fällig am {x}	_5EMHO
t:fällig gewesen am	4DGNHm
t:fällig werden :	YUBLC=
t:fällig {x} ⏎	N6>E?j
t:fälligkeiten : ⏎	diCMA&
t:für # ¤	9ZAV:a
t:für # über	JMJMMa
t:für das jahr	b=BBHH
t:g # #	>G]KEM
t:galette des rois	;ICIVY
t:garage total ⏎	cDMOG@
t:gas safety check	FM:NaO
t:geb . {x}	<AUJ8a
t:geboren am {x}	KNCNDc
t:geboren {x} ⏎	JL<OMh
t:gebrauchte abrichthobelmaschine eur	aGLLIA
t:gebühr # ¤	a<IZDN
t:geht es am	HLAJIc
t:gekündigt wird .	;FYN7Q
t:geld nicht bis	aM<AKN
t:geldig t m	BGP=8T
t:geldig van {x}	MMnKK3
t:gesamt # eur	N?IF2c
t:gesloten op {x}	LNENFa
t:get it to	aMDCS?
t:get one free	JN:NBg
t:gewesene folgebeitrag ist	@MKNH]
t:gezin bakker omschrijv	<MMONf
t:gilt noch bis	HGeFCD
t:giorni . ⏎	INBLFb
t:go out on	HD4M?g
t:goed om te	HIBBCf
t:goes back to	9HGMFg
t:goes off on	3i9KEC
t:goes out of	KeHMM5
t:goes out on	e7-LIG
t:good up to	=C[JDO
t:gst ¤ #	2XHNMb
t:guarantee on your	ELjNK6
t:guten tag frau	HKCKFb
t:guthaben # ¤	3>cEC[
t:guthaben von #	6KIKLj
t:gültig bis :	FJjKK<
t:gültig vom {x}	HKiID9
t:h # #	]LeLI8
t:h # h	BL>NDn
t:h # ⏎	NF6@Ka
t:h . ⏎	DJXFc8
t:ha tempo fino	fDILDE
t:haben wir am	@E_GFO
t:haben zu entrichten	_MMNI@
t:haftpflichtversicherung wird der	/LLNMp
t:halbzeit . die	FLFKaC
t:half of the	aI?H4T
t:half price until	HMFM?^
t:half price ⏎	@MBIJa
t:half year from	NJ<ML^
t:half year to	aGYID?
t:half yearly charge	@CHNMg
t:half yearly in	CKNNNa
t:hanno tempo fino	3L:G:m
t:has been cancell	CM?KMh
t:has been extend	HMeHG=
t:has been receiv	bMD[6@
t:has been renew	IKCJKa
t:has not been	aK>E]2
t:has not reach	KNGI9a
t:has to be	lDAa_"
t:hasta el {x}	B7<8Za
t:hasta las #	6Gn>4E
t:hasta {x} ⏎	M;UARK
t:hausratversicherung ⏎ beginn	JNaL<Q
t:have been payable	ANOOLa
t:have it by	NF-SM_
t:have not receiv	>NMMJc
t:have the money	ONAC;]
t:have the ¤	pMJJD4
t:have this by	iMIKV>
t:have to be	RMaXO2
t:have to pay	UM9GCU
t:have your check	pNGK71
t:hear from you	*AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	DJGMKd
t:het bedrag van	a1KNMK
t:het ons weten	HK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MDQ
t:ho # #	GNeMJ>
t:hogar # #	GBDNNf
t:hoja de la	IKKL=f
t:hold it until	UG4JNY
t:hold the date	iMLON8
t:höhe von #	P@FLHY
t:i # ¤	;=kFCC
t:i e .	W][IC4
t:ich bitte um	^NJIT=
t:ich mich bis	@MHI=f
t:id # ⏎	aH;LBa
t:id : #	GMFOJd
t:id : de	@F>N@d
t:if it is	aJMKAD
t:if it isn't	GKbA]>
t:if the money	iOEHC;
t:if this is	lLBER2
t:if we don't	>HWQa:
t:if we have	eJGH;D
t:if we haven't	XKaA><
t:if you book	8LBH8p
t:if you can't	BND:j=
t:if you do	JJ>gER
t:if you don't	BLMg6B
t:if you have	9L[=RX
t:if you haven't	;I=aMM
t:if you order	?M7E8o
t:if you sign	FNJJ>b
t:if you want	FLa^<=
t:if you'd like	YEQM]:
t:if you'd rather	YNG_<A
t:if ¤ #	VA:A>X
t:ihn ab am	;aJMLE
t:ihr neuer abschlag	_OAMH>
t:ihre anfrage vom	MNENHb
t:ihrem konto ab	=bNMOB
t:ihrem konto de	;cMNMG
t:ihrem konto ein	DeHKK8
t:ihrer haftpflichtversicherung wird	/LLNMp
t:il certificato medico	HJNI?[
t:il cimitero chiude	DL?KCf
t:il contratto dura	MOdLN;
t:il contratto scade	NMcML@
t:il contratto è	LMg@G=
t:il importo ⏎	?KMOMd
t:il scaduta il	?LLOOc
t:il suo abbonamento	FEbC=H
t:il tuo abbonamento	L@KCCa
t:il {x} .	HMI9bM
t:il {x} ⏎	LFC7iD
t:im monat .	E<YIUR
t:im monat ⏎	VJaZ8A
t:imola lugo ⏎	MMcMK>
t:importe # ¤	C^*GDa
t:importe : #	OQXF=I
t:importe fecha límite	HBaLJH
t:importo # ¤	QU@G@O
t:importo da pagare	jCMOM8
t:importo ¤ #	Xa:ID>
t:importo ⏎ #	e5DF9B
t:in # payment	fBNOO<
t:in . ⏎	W]>K;F
t:in a #	ENGOCh
t:in advance charge	CKNNNa
t:in assemblea il	dEIMF>
t:in by {x}	LH5IST
t:in conto il	IaKNI@
t:in corso dal	GHdIH@
t:in de app	CMCc9O
t:in de week	FIEL<d
t:in die zweite	FLFKaC
t:in drei teilen	MA>EE[
t:in drie delen	M9LNNZ
t:in drie keer	b[EKF1
t:in drie termijnen	cDJKI@
t:in een envelopje	aLAH:O
t:in force since	LN?OMb
t:in full by	cJ?IAI
t:in höhe von	W>AKFT
t:in one go	nF?LA6
t:in our hand	WLJ[<F
t:in respect of	=N[ONS
t:in the book	SLBLc>
t:in the draw	CNIOMb
t:in the hall	INFM7m
t:in the office	QK@TVH
t:in the post	7ICKTd
t:in the shop	WJ5HVK
t:in the week	1GaK;V
t:in three instalment	@KOOPa
t:in tre parti	R@EMFW
t:in twee delen	TQGH=I
t:in two part	U@?MIU
t:in writ by	=J2]QX
t:in your account	#>=HTs
t:in your area	KLGLAc
t:in your bank	)49I2~
t:in your name	@LgLZ8
t:in your road	EM=NaT
t:in your street	HOEOIa
t:in ¤ #	KBcMED
t:inc . ⏎	BMGMJd
t:ingang {x} ⏎	JIaKJC
t:ingangsdatum {x} ⏎	C?pE?2
t:inicio : {x}	:GKH=[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	0GMNNp
t:inscription . #	=KOPPd
t:inspection due :	CEoL'@
t:installment of ¤	cIENOB
t:installment ¤ #	g<INMH
t:instalment # of	Q8?KIW
t:instalment : {x}	lGNOO5
t:instalment are due	lHJNF:
t:instalment due date	a@NOND
t:instalment of chf	cMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	,_CLH^
t:instalment ¤ #	@YHLLY
t:instalment ⏎ #	mADIJ6
t:instead of {x}	YJ:KF]
t:int . #	Y6<FAS
t:into your account	.?ELab
t:inv # ⏎	[<CK?L
t:inv no :	BLFLCk
t:invoice # #	7MFNFp
t:invoice # due	1KMNEo
t:invoice # ⏎	R@AI<S
t:invoice date :	aJGLIJ
t:invoice date {x}	eMHOG>
t:invoice no .	3LGML|
t:invoice no :	2KKNAs
t:invoice number #	qLIML0
t:invoice ⏎ date	;LJNFk
t:invoice ⏎ due	~FFL@"
t:ip # server	BGHNNb
t:is book for	OB1JPY
t:is clos on	:L;N:p
t:is due by	FaPIa&
t:is due for	8DaI<L
t:is due on	T8/KaK
t:is due to	0HiH=M
t:is enclos .	dK=NIX
t:is fixed for	GN<NaH
t:is for one	>KdLK@
t:is free for	;M:M7n
t:is gesloten op	LLINGb
t:is good for	@NoLD1
t:is good through	8L_OLO
t:is good until	<L]L^:
t:is held until	VJ5MGU
t:is made on	YM=MJT
t:is not a	;I=I8m
t:is now due	dLJOLA
t:is on its	=ICL=j
t:is on the	WK;NaG
t:is on thursday	CLYDc:
t:is on {x}	BI>H?g
t:is over on	E8_HAK
t:is paid by	jL=LL<
t:is paid in	gMHNL9
t:is payable on	BLDNKb
t:is plann for	X@FM@Q
t:is ready .	3bGMd>
t:is to be	~D,H0,
t:is up on	%?eD7J
t:is your until	=OnLF4
t:is ¤ #	fE)A'N
t:issu : {x}	]I=LSD
t:issu {x} ⏎	cBKEQB
t:issue date :	DLENHf
t:issue date expiry	VA>JDP
t:issue date {x}	aITMFC
t:ist am {x}	1IX@Jd
t:ist bei uns	DMDGEb
t:ist bis zum	WM=Ce=
t:ist fällig am	j6DLD>
t:ist vom {x}	FMBMEa
t:it . ⏎	CF5J2p
t:it back by	FK>CWX
t:it by {x}	<G>IOh
t:it can be	8LjI6E
t:it ends on	FIoPC1
t:it has to	YMID5T
t:it in the	YK@ENK
t:it in your	/KEK<q
t:it must be	BL7DfP
t:it no later	dK:7[5
t:it off by	P<HGXW
t:it on {x}	;L]K9^
t:it out by	KK?F9a
t:it reach us	oNHE:8
t:it runs out	EMeMM?
t:it should be	?NIODd
t:it stop on	9MaHMN
t:it to me	hNFJ9>
t:it to the	UK9K<f
t:it to us	SL??b1
t:it to your	W?ANGR
t:it up by	jM9J;?
t:it was due	6MGNFj
t:it will be	1?RI8]
t:its end on	EMkLL8
t:jaar tot en	JMXG>R
t:jaar verlengd .	MNBa@E
t:je uitbetaald :	A?MNNb
t:jeweil # ¤	OcGMJ9
t:jeweil per lastschrift	AcHKL>
t:john smith ⏎	BNEOIg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	VAW@8Q
t:k # ⏎	;F>N=n
t:k . ⏎	FLINEa
t:kan t m	>G:cNI
t:kan tot en	MJ)[h"
t:keer ¤ #	hUAIH3
t:kindly let us	aLBHP:
t:kl # ⏎	?K]KEJ
t:konto ab :	=bNMOB
t:konto de #	;cMNMG
t:kraftfahrtversicherung {x} rechnungszeitraum	gDFKF=
t:krijgt van ons	@EBHaY
t:ksh # ⏎	ZF8C7X
t:kundennr . #	?BIOMd
t:kundennummer # #	BHCJFe
t:kyle renshaw born	LJ@MHd
t:können sie bis	/NV3e5
t:kündigen sie bis	AM:g@?
t:l'eau sera coupée	LMKNDa
t:l'ordre du jour	:N@=k;
t:l'élève : adèle	AIJLEc
t:la cuenta de	g_:H?/
t:la cuenta del	h@AG;L
t:la cuenta ⏎	ELAIKe
t:la date du	Z?YF@E
t:la invitiamo a	aMGJIE
t:la junta del	5DAIPa
t:la junta extraordinaria	ELGNDc
t:la ley #	HF:DHk
t:la preghiamo di	dIAD<I
t:la prova di	@WfIC7
t:la période du	DKKOLc
t:la période en	MMeKK9
t:la sua patente	KM?NJc
t:la sua polizza	MLfNM;
t:laat het ons	BJWaJ7
t:landlord gas safety	MMENMa
t:las # :	9HaAIO
t:last date for	[GXKc*
t:last date without	bNGMFB
t:last day :	4KRB=Z
t:last day for	W;I>LP
t:last day of	)Fa<2Q
t:last day to	C@.[o2
t:last day with	>MPI;a
t:last day work	GM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKD>
t:lastschrift {x} {x}	AbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OC<h@=
t:later than {x}	EJBKKe
t:laufzeit # monate	=Y]XC3
t:le : {x}	3Zc::E
t:le avant le	VL9[R6
t:le compte de	_?CH8V
t:le feste .	ILFNAc
t:le goff ⏎	GMJO=i
t:le rogamo que	dJGKG?
t:le {x} #	I^aL@8
t:le {x} .	TDE?YQ
t:le {x} le	QaLMF@
t:le {x} ⏎	K1Pa:W
t:lease : {x}	IF9LEl
t:lease begin on	KNaMHD
t:lease expir on	NOaH]4
t:lease is up	?LRMJT
t:leav us on	8E?EEl
t:leav your account	ga>HJ&
t:leav your bank	eGCF]1
t:leave your bank	7lDLM6
t:left . ⏎	CFHM;a
t:left : #	<KZJZ1
t:left on your	VXRNH>
t:left us on	IMFNIb
t:leistung zeitraum netto	EJaHFE
t:les # ¤	a[A?@D
t:lesgeld in drie	cDJKI@
t:let me have	LNIIa8
t:let me know	<N<GeG
t:let us have	iI7>T)
t:let us know	:JQZKM
t:letter of {x}	^I@MJI
t:libellé débit crédit	FHJMJc
t:lieu de #	=dDIGE
t:liever niet ?	9HTl,4
t:limite de paiement	cA;GJC
t:limpieza parqu serenazgo	Q]GFD;
t:line . ⏎	JMGNMb
t:llega hasta el	MMdII=
t:lodg with the	ME?LRZ
t:look after your	BFQL?V
t:look at your	?J@N9n
t:look for it	QHCL<a
t:look forward to	RMFJaA
t:look out for	K@9H2f
t:loonstrook periode #	GN?LJf
t:loopt af op	F1eGCH
t:loopt t m	;FT87U
t:loopt tot en	WJ]R?>
t:lr # kxd	?KXM=T
t:lugo ⏎ validità	MMcMK>
t:läuft bis zum	KNrDJ1
t:läuft noch bis	IM?LLf
t:límite de pago	WA=FHQ
t:líquido # ¤	>CJMMe
t:líquido a percibir	DFHNKa
t:m # ⏎	LD=MBd
t:m . et	;D=LCr
t:m . on	SGdI:?
t:m . ⏎	?HQT^E
t:m n ⏎	gIKMM:
t:m {x} ⏎	D?Y@8U
t:maak het bedrag	iHILH;
t:may use the	JOaMAH
t:me have it	FOJKd9
t:me know by	<N<GeG
t:melden sie sich	?NG=j8
t:member # #	EJ5JGo
t:member since {x}	INaKIA
t:membership has been	>KPHLX
t:mensa # periodo	aECNNC
t:merci de nous	aKBYL?
t:mese . ⏎	8E9d3Z
t:mesi . ⏎	IB?FO_
t:met een jaar	HM:f??
t:met {x} .	Z=>XUM
t:meter # #	HNHOJa
t:mietprei # ¤	bFMMN@
t:minimum payment ¤	H1KID_
t:minorée # ¤	gNHMO;
t:minut of the	IOMOAd
t:mit ablauf des	BJCJCb
t:mit einer frist	:I[UF9
t:mo {x} do	HKHNJb
t:mode de règlement	Ua7JCE
t:mois . ⏎	=:)d>[
t:mois de décembre	EGCMBj
t:monat . wir	;EEH[^
t:money in by	aOKMDE
t:monsieur ⏎ votre	HBkI>@
t:montant # ¤	L]6HFF
t:montant : #	JM9EE[
t:month . the	9JSa]6
t:month . ⏎	JA/ABp
t:month commenc on	@KSNLR
t:month commenc {x}	DMjNN6
t:month ¤ #	k<@HGE
t:monthly service fee	>HDLMg
t:moor arriv on	8LEKGi
t:more due on	iILON9
t:mot avant le	ALHWZ4
t:mot runs out	LMfNL:
t:moved out on	IO;OMf
t:movimiento de la	ELAIKe
t:mr b .	<G>LDh
t:mr t .	KKMNAe
t:mrs a .	ML<NJg
t:mrs p .	MKHNKa
t:ms r .	ML?OMd
t:mump röteln #	DKAMFh
t:muss bis zum	VNAaD=
t:must be in	qK9?a*
t:must be lodg	AM[J^4
t:must be paid	aK>LAH
t:must be receiv	^I=BUB
t:must be with	AF0YQ]
t:must have it	SK=a9J
t:must have left	9MjA3G
t:must have your	MI8[YG
t:must pay the	BNHNHb
t:must reach the	6DGaWI
t:must reach us	JG<@XX
t:must tell us	GN:U[?
t:mutuelle des troi	HKEMIc
t:muy tarde el	D>QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<AbKFE
t:ménage de #	X@CMFR
t:müssen nicht tun	?a>EFU
t:n # #	>B@F@o
t:n # ⏎	Z9aF6L
t:n . #	@LNIAd
t:n . osei	XE?ILK
t:n º #	/5PHCe
t:nach den ferien	<H:G8p
t:nachzahlung # ¤	j5?D?Q
t:nachzahlung von #	n9HLH5
t:nandakumar ⏎ payment	cCFKHA
t:nata il {x}	IK=N7k
t:nato il {x}	IJ=M;k
t:nd payment on	hDNOK?
t:need it by	lNCG;?
t:need to be	PIf?R*
t:need to know	CJ[b:@
t:need to pay	FI?IEa
t:net # days	dJIMH<
t:net # ⏎	k@RJ:8
t:net pay #	-:_MGh
t:net à payer	QK9KAV
t:netto # ⏎	5>MJEk
t:netto ¤ #	9;GMMi
t:netto ⏎ #	EJaHFE
t:new balance ¤	oMOJH2
t:new day ⏎	GLIL;i
t:new york ny	gCNOM;
t:next bill date	aEcKG5
t:next check up	:G;KbN
t:next inspection due	=CgDB4
t:next meter read	CGJN9i
t:next payment due	TZ<HCK
t:next scan is	3FFLQ]
t:next schedul read	8>@GBm
t:nicht . ⏎	>L9ITa
t:nicht bis zum	RNB]J@
t:nicht tun .	DbBWE@
t:niet betaald .	hLMLJ8
t:niet eens met	:K=<i<
t:night from ¤	ELKNJd
t:no # #	;GaL<N
t:no # ⏎	ADVI=Q
t:no . #	GCdCJL
t:no . :	>LHMJh
t:no : #	4H:J6~
t:no : cs	HMKMGa
t:no cs #	BMJNMc
t:no earlier than	:NbB5]
t:no hard feeling	7K>jV7
t:no later than	Z?EaT>
t:no longer be	@LVMIO
t:no más tarde	[HDKa@
t:noch # ¤	SD=D?V
t:noch bis zum	=Ga@2V
t:noch bis {x}	EG=K@l
t:nog niet betaald	cLBKHC
t:nog te betalen	M:ALLX
t:nog tot en	?LdX5A
t:non oltre il	TDFW;S
t:noon on {x}	UNBY:Y
t:normally ¤ #	GNGNKa
t:not a bill	EI@MDf
t:not for you	GL<p2>
t:not have to	6L>GDj
t:not later than	PEP8VN
t:not paid by	SM@LIS
t:not receiv it	>NMMJc
t:nota # #	P@NNOT
t:nota di credito	FILOLb
t:noth to pay	4GDM>r
t:notice . ⏎	Sa9J5P
t:notice date :	IMHHIa
t:nous au plus	7L5hHF
t:nous avant le	6L8[U>
t:nous avon bien	EGIJ?f
t:nous faire parvenir	cHLGGC
t:nous vous remercion	[KECZ9
t:now ¤ #	LB[Eb8
t:nr . #	(>]EKa
t:number # #	gGPID?
t:number # ⏎	_DVK<E
t:number . ⏎	<NCNKj
t:number : #	PHIJ=X
t:number ending #	BKKNJa
t:nur # ¤	BI7G;k
t:nur noch bis	9Ga>9S
t:nur vom {x}	KN@NLd
t:nº # #	?DINNe
t:nächster termin :	3DJKRb
t:né le {x}	@LTMGT
t:o # #	YJ;KAT
t:o . box	GJ>JIe
t:o b .	EL5LJm
t:o por transferencia	WH@EEU
t:of # %	PIRJ9Q
t:of # :	aH:LBN
t:of # is	WL9MIS
t:of # minut	9H>MEm
t:of # month	FMaLMD
t:of # on	8b;NMP
t:of # was	GCJONd
t:of # will	UA9ME[
t:of # ¤	_6BMMH
t:of # ⏎	o?GC.?
t:of birth :	JNDNIf
t:of birth {x}	JNDOKc
t:of chf #	cMOOO>
t:of each month	;_>LHU
t:of eur #	eNMNG@
t:of expiry :	MNeON<
t:of expiry date	IHgM@8
t:of issue :	JKJMIa
t:of r #	]W>K@D
t:of rs #	JaNJ>P
t:of rs .	TU;I_A
t:of s ¤	?NLONb
t:of service :	IObMJ?
t:of the month	bBEFDJ
t:of the old	JNcN<F
t:of the season	;MDTCa
t:of this notice	?M@I[T
t:of your account	[h=CC*
t:of {x} and	WL;NJX
t:of {x} to	ZLaON:
t:of ¤ #	VTJG<T
t:off if paid	=JILLd
t:off on {x}	=F@K;q
t:off when you	JNANNb
t:off your card	LV6C>Z
t:offen # ⏎	;@@LAg
t:offen . ⏎	hEZI>9
t:offic are clos	CNGNJb
t:office by friday	eOI?2[
t:office no later	SM?W:S
t:office of the	=L>L>o
t:ohne abzug bis	bNLKKB
t:om # uur	?B>LHd
t:om te weten	HIHABc
t:omschrijv vervaldatum voldaan	<MMONf
t:on . ⏎	XA@KCa
t:on : {x}	FI@H)k
t:on account #	a=OPPJ
t:on account for	fLNOJ@
t:on account ¤	aENNHF
t:on file :	;AIMKa
t:on its way	3ZCL>c
t:on or about	AYAL<c
t:on or after	*TDE@t
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	bMMNM?
t:on sale until	LNCLEb
t:on the back	^B@K>N
t:on the day	TFBL@W
t:on the first	q6<I@9
t:on the last	3TNI@a
t:on the register	8M]MWK
t:on the van	OM?LaL
t:on these date	fFKOL=
t:on your account	?:gJAI
t:on your bill	XXCNN@
t:on your card	22aE5b
t:on {x} .	I6POUT
t:on {x} :	IFSL@X
t:on {x} ;	L=1?V_
t:on {x} and	QQTI.W
t:on {x} for	PK5a<Z
t:on {x} or	BKGIKe
t:on {x} so	aI]J3A
t:on {x} to	DAnNE6
t:on {x} will	RC]M>J
t:on {x} with	7IaLBF
t:on {x} {x}	RW9K=W
t:on {x} ¤	aG^MM4
t:on {x} ⏎	HHa9QF
t:on ⏎ #	-@OLDm
t:one line .	JMGNMb
t:ontvangen ¤ #	:CEHKg
t:ontvangt ¤ #	;ILLKe
t:op # en	FFEM>d
t:op je salari	QgHF=8
t:op onze reken	bD<E<O
t:op uw reken	75UEJa
t:op {x} .	g5&2]G
t:op {x} en	NVWOO@
t:op {x} {x}	WCBL<a
t:op {x} ⏎	aHT4W3
t:open balance #	9KIMFl
t:open balance ¤	:HJOOg
t:open ¤ #	_GFK@F
t:opzeggen kan tot	FK:h7O
t:opération débit crédit	EEIKGe
t:or after {x}	HNXL:Z
t:or before {x}	PC1<4d
t:or just after	LS<GDU
t:order # #	IKHOHd
t:ore # :	GJPX:R
t:ore # del	>AgBBF
t:ore # ⏎	<FIE1k
t:other amount due	aLONLB
t:other ¤ #	g?INH?
t:our account by	gJEFC>
t:our hand by	QMKa=K
t:our record show	OLbL[7
t:our ref :	BKINKc
t:our ¤ #	S=>MNV
t:out . ⏎	BL?LSc
t:out for the	WB<K;a
t:out in balance	DKIMKc
t:out of date	CLpNH0
t:out of service	MO?OMb
t:out of the	3HJCn5
t:out of use	<G1IDm
t:out of your	Qe5GGC
t:out on {x}	aGEDX?
t:outstand : #	dH<J:H
t:overmaken : ⏎	aAGNCH
t:overzicht gezin bakker	<MMONf
t:overzicht van uw	U<DLKT
t:owe you ¤	2JHLGo
t:owe ¤ #	gAFHEA
t:owe ⏎ service	@MXMFN
t:owing ¤ #	a8EDY&
t:p # #	BJDNMd
t:p . a	5@bD?J
t:p . nandakumar	cCFKHA
t:p a .	L@SIBS
t:p m .	S>1cXC
t:p o .	GJ>JIe
t:p s .	?EINAi
t:paga entro il	eIKMH?
t:paga hasta el	eIGGD@
t:pagabile fino al	kK;C?5
t:pagar # ¤	aY;C>6
t:pagar ante del	W@BJ9Z
t:pagar ¤ #	X[<IE5
t:pagare entro il	aHFI>L
t:pagare entro ⏎	jCMOM8
t:pagare ¤ #	SQ@>GR
t:pagata . ⏎	aLGGCI
t:page # of	RB"H>g
t:pago # ¤	G^OOO5
t:pago : domiciliación	6jDMF;
t:pago de ¤	e=KOJB
t:paid . ⏎	bK9JW?
t:paid by :	bOKON<
t:paid by card	;;FICl
t:paid by the	1NENJp
t:paid by {x}	[GXG@F
t:paid for by	JNDM?]
t:paid in advance	dN@H5P
t:paid in full	@GhJAD
t:paid into your	=IJNNf
t:paid no later	aNKJHA
t:paid on or	fNIIL@
t:paid to you	0J8JEw
t:paid up to	=NmIG6
t:paid with thank	?NKOLb
t:paid you owe	ANMONa
t:paid ¤ #	%=QH:w
t:paid ⏎ #	R@FLHR
t:paid ⏎ balance	vNOPN*
t:par carte le	>H7I=m
t:par mois .	<<+a4k
t:para el ascensor	aJMJJ>
t:para el tejado	bHLLL>
t:para el {x}	9D6EUY
t:para evitar la	[L>aC9
t:parcela : r	aHNOPD
t:parent portal .	cBKMKC
t:parqu serenazgo total	Q]GFD;
t:part and labour	=KWHDO
t:part due date	cDMOG@
t:part eur #	cLDNGH
t:part {x} ⏎	X@7GAP
t:parvenir avant le	SN>QON
t:parvenir pour le	PHJO3^
t:pass on to	?LGODh
t:pax s ⏎	INLOHa
t:pay # ⏎	/;_NGf
t:pay : ¤	s?OOG0
t:pay as follow	qAKNL2
t:pay at the	iLKL<>
t:pay by :	fEGM_4
t:pay by {x}	EIIKbH
t:pay no later	mLJFI:
t:pay on or	kIILM;
t:pay period :	EMGONa
t:pay period {x}	<H?MJn
t:pay the first	QaOOM8
t:pay this amount	hHCKD<
t:pay this by	dNLNM=
t:pay within #	>HdMFX
t:pay your premium	ZMfOK5
t:pay ¤ #	gA?H<I
t:payable au plus	vLHFG.
t:payable by you	wHKNA*
t:payable by {x}	=H^NA]
t:payable en deux	sNLLL-
t:payable en troi	rGLML.
t:payable in two	cJLMJ5
t:payable to you	*FCLEs
t:payable ¤ #	]9DL=U
t:payer # eur	j?FA@9
t:payer # ¤	ML8D;Y
t:payer # ⏎	O9;LEZ
t:payer au plus	WGFB;V
t:payer avant le	a;=EBP
t:payer pour le	S=GI^L
t:payment . ⏎	aHGNME
t:payment : {x}	BFGNEb
t:payment : ¤	n<OON6
t:payment date :	R<EJHS
t:payment due :	A4ALAd
t:payment due date	P/EKBX
t:payment due {x}	u?ILD3
t:payment due ¤	sIOPO.
t:payment is due	GbENED
t:payment must reach	AIF5/g
t:payment on account	p5LME8
t:payment on {x}	KDCMCa
t:payment to you	,@FKDw
t:payment will be	8[DMC^
t:payment ¤ #	Ce?F;L
t:penalty charge notice	ILJKKb
t:penalty of ¤	dLGLKA
t:penalty ¤ #	qDJMF3
t:pendiente # ¤	l>DJC:
t:pendiente desde el	aGGK@Q
t:pension ¤ #	3<JKNo
t:per altri #	G[YF?D
t:per child .	IMKGaB
t:per la disdetta	EJ=eJ=
t:per lastschrift {x}	AcHKL?
t:period . ⏎	@M[MYG
t:period : {x}	;G]G@M
t:period from {x}	MOjNM6
t:period of #	DNaNKH
t:period {x} to	S=aFGE
t:period {x} {x}	W?6KK[
t:periode {x} t	FN9KKl
t:periodo de facturación	EN>NKe
t:periodo in corso	C>UNER
t:periodo voluntario :	[F9IHL
t:periodo {x} al	FLENMb
t:piano payable en	fLNNO9
t:pièc et main	ADnD83
t:più tardi il	QCBOb>
t:plan ¤ #	La>ZAE
t:plazo : ⏎	CJLLKa
t:plazo de ingreso	kJILM7
t:plazo de pago	ZIDL_>
t:plazo hasta el	jLAG?5
t:please bring the	XMJMc3
t:please disregard the	AOOOJa
t:please ignore the	3MEN@o
t:please let us	nNDL;>
t:please pay :	dJONO@
t:please pay as	qAKNL2
t:please pay by	fELKW7
t:please pay it	]K]NK?
t:please pay the	q^MNG(
t:please pay within	6JfOL_
t:please pay your	fIdOH0
t:please return the	XOJIY=
t:please send us	cKJILI
t:plot # b	AK6LHo
t:plus tard .	KGDMFd
t:plus tard le	Q?FTNO
t:pm on {x}	:J<Z>d
t:policy effective date	EM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	9JGMKg
t:policy period :	LKaHEB
t:policy period {x}	XNsLM+
t:policy start date	HOaNGA
t:policy will be	UG;FKd
t:ponerse al día	jF=C;?
t:por # ¤	;H:j@A
t:por el banco	AfFJH<
t:por escrito hasta	IK=RUP
t:por su banco	aQ>C?E
t:por transferencia ante	BIKFEc
t:por ¤ #	4X=DbF
t:portal . we	cBKMKC
t:pos leistung zeitraum	EJaHFE
t:post to you	>LZJ7W
t:pour # mois	?A5_D^
t:pour la période	FMLONa
t:pour le {x}	P@>EZM
t:pour un an	9QRS?S
t:precio garantizado hasta	BLQA9X
t:premie ¤ #	9HY_EH
t:premio ¤ #	=7EKMm
t:premium ¤ #	RY[DA;
t:prend fin le	=EgGBA
t:present cover runs	LOdOO<
t:prestation période montant	CKLONa
t:preventivo # approvato	dEIMF>
t:previou balance ¤	5DMMJm
t:price of #	CMCLBb
t:price of one	EM?MAf
t:price ¤ #	cQaUH5
t:prima # ¤	DA=bCI
t:prima . ⏎	KK=JBg
t:prima rata #	F:JLL^
t:prise d'effet :	AIcMDC
t:prochain prélèvement :	aJFJ@J
t:prochain versement :	9:DM9l
t:prochaine facture vers	IGLMIc
t:promoción válida del	KM@NMb
t:property tax ⏎	oNJMJ/
t:prossima consegna cialde	KKFMCd
t:prot . #	HJGOLb
t:prélevé sur votre	JcOOO?
t:prélèvement montant ttc	BaNNNC
t:put it right	aNIL>H
t:période : du	HW9NL_
t:période du {x}	aI4JHS
t:période en cour	JJaFHE
t:période montant ⏎	CKLONa
t:póliza hogar #	EA9MNm
t:quarterly tax ⏎	iINNI7
t:que vous avez	CF@I>g
t:quota ¤ #	:AZJJa
t:r # #	jC?C.E
t:r # ⏎	RM?F3a
t:r . adeyemi	4lHID6
t:r . ⏎	0B8JVY
t:r l .	AJENKi
t:r ¤ #	aHNOPD
t:rata # euro	D<KMKa
t:rata entro il	cKKKB@
t:rata fr .	JcINL:
t:rata scadenza importo	i6DF8>
t:rata scaduta il	?IJOKc
t:rata ¤ #	aHLIDF
t:rate # %	T>RIEN
t:rate # {x}	f@@ON?
t:rate # ¤	dIMNN;
t:rate of #	<JGMHb
t:rate on your	8I]MJI
t:rate ¤ #	<;NKIf
t:raten zu je	iGKNI:
t:reach the secretary	=F?UbB
t:reach us .	jKAID:
t:reach us no	cNG>X8
t:reach us on	5I@HEr
t:reach you by	/I6A7w
t:read date ⏎	BFDHIb
t:receipt no .	HNJOLa
t:receipt no :	GLHOCg
t:receiv it by	>NMMJc
t:recepción o por	PHBZ;U
t:recevrez # ¤	;BIHGh
t:rechnung # #	2?@KIt
t:rechnung # vom	;GINKh
t:rechnung # ⏎	gNNNN:
t:rechnung nr .	PG5LHZ
t:rechnung vom {x}	Q;<IA_
t:rechnung ⏎ fällig	p5:LG4
t:rechnungsdatum {x} ⏎	Sa;E<H
t:rechnungszeitraum : {x}	R>=G?X
t:recibo de #	R;JKLa
t:refund ¤ #	G@FG<b
t:registrato il {x}	EJeMB>
t:reitverein einstellgebühr #	][CEB9
t:relevé de compte	CEFKBe
t:remain balance ¤	fOOPO=
t:remain ¤ #	UG]MA6
t:remind you that	RMeKI8
t:rendez vous :	BBGLaJ
t:renew automatically on	G>X@LV
t:renew for a	FODaDH
t:renew on {x}	OJ9dT4
t:renewal date :	=]Z>F>
t:renewal invoice ⏎	hDNLO:
t:rent for the	fF;J:C
t:rent this plot	GNCNLc
t:rent ¤ #	e?DGDA
t:reste à payer	JF>IJ]
t:result will be	HJCOHf
t:return the slip	YN^AF:
t:return this slip	OK9]R8
t:return to you	>IDN:g
t:rilasciato il {x}	FJbJAB
t:rm # ⏎	a@2J=N
t:roll over for	>KCKMc
t:room # ⏎	>C8LdD
t:rs # .	_GDL?F
t:rs # is	eMIMJ:
t:rs # ⏎	a>/].L
t:rs . #	fH%DU@
t:rufen sie uns	?M?Dg<
t:runs from {x}	bF8GRQ
t:runs out on	LFiAL?
t:runs {x} to	aJ>NMY
t:règlement au plus	pLGDF/
t:régler avant le	cH<E:L
t:régler en troi	bFFNFB
t:résiliation avant le	CL@bH?
t:rôle rendu exécutoire	HKHMCd
t:röteln # :	DKAMFh
t:s # #	;L;KEk
t:s # ⏎	aU16FJ
t:s : {x}	BKmMI2
t:s a .	?DNLCa
t:s r l	ELINNc
t:s ¤ #	W5LGUL
t:s ⏎ #	j[@B?'
t:s ⏎ date	HMJIAf
t:said no .	eGQLE:
t:saldo # ¤	GDcJGC
t:saldo # ⏎	YKXKK=
t:saldo ¤ #	P.+BBa
t:samen ¤ #	f9=EGE
t:sauf si vous	HL>aHG
t:say yes by	?H;BWY
t:sc # ⏎	;JQMFX
t:scadenza importo ⏎	d4DE7D
t:scadenza {x} ⏎	N52FWa
t:scaduta il importo	;JLOMh
t:scan is on	3FFLQ]
t:schedul read date	=EBHHf
t:schedule of payment	eCMMJ=
t:schedule ⏎ period	KM5ONn
t:school fees ⏎	fCOON<
t:school office by	aOJJGD
t:se acaba el	aF_IG4
t:se ha renovado	cIA:a7
t:se reanudan el	FH>LVW
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ABJ
t:se termine le	3=g<?H
t:se tiendra le	GH?LEa
t:second payment of	fNOPO;
t:second payment on	aDMNKB
t:seconda rata #	E@JMMa
t:see it by	MJAJ;a
t:see the one	JMGNMb
t:see you on	3K?M7p
t:sehr geehrte frau	;YQCNN
t:sehr geehrter herr	9FRAPX
t:seit # .	?KQD8d
t:seit {x} ⏎	BHcBBD
t:send it back	1JaCBR
t:send it to	UKEK;a
t:send us a	:N=[c:
t:send us the	LL>Gh7
t:sent to your	?JDN?h
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	JJIOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	Q]GFD;
t:server # #	BGHNNb
t:service charge for	aICMJD
t:service charge ⏎	CKNNNa
t:service date :	9I]D;M
t:service date s	7H^JBK
t:service from {x}	KN6OIo
t:service period :	LN9MKh
t:shall be credit	<FFMIf
t:shall commence on	DM<ILi
t:share ¤ #	dJHNH?
t:should arrive by	MHCJ=a
t:should be in	RIGI0]
t:should be with	PK=HOV
t:shut at #	aLFLBD
t:si avvisa che	MKCKBc
t:si conclude il	FHhJD8
t:si no desea	FN?W?U
t:si no está	WLA<b8
t:si no lo	RM[Q?=
t:si no paga	jNKBJ8
t:si vous le	BK@M<b
t:si vous réglez	kKJKL8
t:sich um ein	INEaMI
t:sie # ¤	oT@AF4
t:sie bezahlen ⏎	lBGNL5
t:sie bitte bis	8MXaLD
t:sie bitte zum	fLKKC;
t:sie den betrag	cIIFCN
t:sie haben bis	ZL=>=[
t:sie haben zu	i4JMH=
t:sie ihn bis	aLFDY;
t:sie müssen nicht	?a>EFU
t:sie so aus	AEKMMb
t:sie spätesten am	NF?BSY
t:sie uns bis	BM8If9
t:sie uns den	GNICaA
t:sign and return	EN^@BY
t:sign on {x}	WJ@IGU
t:sign up by	>K=D5m
t:since {x} .	[J[HW6
t:since {x} ⏎	?KEJCe
t:sind zu zahlen	aNOPP?
t:skikur familie brandstetter	kK?C:6
t:slip with ¤	kMHM:A
t:so aus :	AEKMMb
t:so that it	aKFIQ>
t:so ¤ #	g@EKDA
t:socio # ⏎	7@?AKp
t:soit # ¤	c^@D?9
t:solde # #	4HhLLE
t:solde # ¤	X0FDCT
t:somme avant le	gLFHD=
t:somme pour le	bMMLLA
t:son terme le	IKfJJ;
t:sort it by	gNJKD;
t:spend ¤ #	7H;K_U
t:spring term ¤	qBHM=2
t:spätesten am {x}	@H@MTZ
t:sr . almansa	bHLLL>
t:st half paid	>CHMFh
t:st half ¤	RaKNK-
t:st payment on	hEPPO>
t:start : {x}	7^L>@T
t:start again on	W=DJ7Y
t:start on {x}	?KYMLN
t:start {x} and	GObOGB
t:start {x} ⏎	<AaBBQ
t:statement date :	FJ?NHh
t:statement date due	ZHBK?J
t:statement for the	JOAONc
t:statement of account	?H<MHn
t:statement period {x}	FN>MNl
t:statement will be	CEANHf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	g;EGE?
t:stellplatz vertrag geschlossen	KNgIF:
t:steuernummer # #	CLHNKd
t:stop at midnight	=MSJMR
t:str . #	BK@KZ^
t:su cuenta ante	8ALK@i
t:su cuenta de	6gBGCK
t:subscription renew on	9e<^H:
t:suffit de nous	FJ;aU?
t:suit : ⏎	DDGNIc
t:suite à notre	JLHNIb
t:suite à votre	IJILFb
t:sul suo conto	6RCH@d
t:sum ¤ #	FCENHa
t:summe # ¤	lIGJG>
t:summon to appear	COCN>h
t:suo conto entro	=BHHBe
t:suo conto il	EeFNE?
t:supply and fit	gLOOL;
t:sur ton compte	N]FE:L
t:sur votre compte	HF?<Lc
t:számla kelte :	o9-A-6
t:séanc : #	bHBOMA
t:séjour du {x}	ML:NKj
t:t # ⏎	0@GJaT
t:t m {x}	:;JX2b
t:take place on	5I@MAu
t:take ¤ #	El9CG<
t:taken from your	KcAMJG
t:taken off your	]XFFV<
t:tard . ⏎	KGDMFd
t:tard le {x}	QI>?<l
t:tardar el {x}	SE=V5^
t:tasso # %	BLfLK9
t:taux # %	?KgKL7
t:tax code #	EOIONa
t:tax invoice #	4LMONm
t:tax invoice ⏎	,LGM@z
t:tax year ended	>NEKIf
t:tax year to	FL1NKp
t:tax ¤ #	@EKNKc
t:tax ⏎ #	oHMNI2
t:tax ⏎ first	gMPPO9
t:tax ⏎ if	mNJMJ1
t:tax ⏎ payment	lFOOM7
t:tb # #	BHDNNd
t:te betalen #	M5>JD[
t:te betalen :	c=GLIE
t:te betalen op	oELKN1
t:te betalen voor	<H?LIj
t:te betalen ¤	cJCEGA
t:te ontvangen ¤	:CEHKg
t:te storten voor	hEAJ9H
t:te voldoen ¤	l>KLF7
t:teilen sie uns	=NVEZ@
t:tejado sr .	bHLLL>
t:tell the office	9LFT=e
t:tell us before	JNECdB
t:tell us by	;I;lD<
t:tempo fino a	ZI7E=Y
t:tempo fino al	UA8?TR
t:ten laatste op	C:MaZE
t:ten work days	7N<KJk
t:term # :	<MBNJi
t:term # month	>HREIS
t:term # {x}	BM3NKm
t:term : #	f?TG6@
t:term : due	sD>M77
t:term : ¤	qMNON/
t:term are #	gMIOK5
t:term begin :	GL6LGl
t:term begin on	@LANAi
t:term date {x}	DN?MKf
t:term of this	FLANOb
t:term {x} to	>MVMDP
t:term ¤ #	c@DK8J
t:termijn uiterlijk betalen	dFMNN>
t:termijnen van ¤	?iFLF;
t:terminant par #	B_?ABJ
t:termine di pagamento	bC;H@M
t:termine ⏎ elterncafé	DKHLbB
t:terminplan auftrag #	CJIKIa
t:teruggaaf aan m	0GMNNp
t:than {x} .	;LBMMg
t:thank for choos	jGBON;
t:thank for the	?NMOMc
t:thank for your	=LFO^U
t:thank you !	CIHMAf
t:thank you ⏎	NHCH<Y
t:that fell due	=NGMDc
t:that is by	SJ3CaA
t:that was due	aN?OKN
t:that we have	WNGJY2
t:that you were	LOHOJa
t:that ¤ #	gCFJF@
t:the # st	mD@MJ8
t:the # th	Ua3H7O
t:the agreement is	@M=LKl
t:the agreement you	NI@NL[
t:the amount due	gOFON;
t:the annual meet	DNNO9k
t:the balance of	bGHNLE
t:the bank holiday	JG=LEa
t:the book for	@NIOi;
t:the card ending	3p>GK4
t:the card on	5W<ILT
t:the card you	:J1KBq
t:the close of	hKQI=9
t:the co op	VKBM>S
t:the date of	aKaKD?
t:the day .	HMFNDa
t:the day before	ha>K;6
t:the desk by	CIaWAJ
t:the direct debit	8XDGGV
t:the due date	DLCK?d
t:the end of	aCU[8?
t:the first of	oL=KG:
t:the first time	O^=LIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbE
t:the full amount	jMHLH7
t:the gate on	@LQMDa
t:the hall on	GMNO=b
t:the instalment of	Y?EJJO
t:the keys on	@IeL9E
t:the last day	1JaUU@
t:the last on	]O?NEE
t:the last time	YKaKD>
t:the lease begin	KNaMHD
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	UMAD<X
t:the money in	fOLMD;
t:the moor arriv	8LEKGi
t:the new amount	;FJNMg
t:the new rate	=_FOKK
t:the next one	NZ@MBQ
t:the next ¤	[aCLJ6
t:the night of	]I=G:N
t:the office clos	hM?L@=
t:the one line	JMGNMb
t:the other half	kLMNB7
t:the other ¤	h?INI>
t:the payment of	)cFNC]
t:the period :	CL<NKj
t:the price of	<G,J@y
t:the remain ¤	gKNOB>
t:the reminder dated	?NOOJb
t:the rest by	PNEM@[
t:the road is	RL;MHc
t:the salt road	I>>J]I
t:the school office	fNFIF>
t:the season on	:LQAFX
t:the secretary by	<F=Re@
t:the term of	>L_MKE
t:the treasurer by	mNCL;6
t:the week of	/GaK>Y
t:the year #	dIFNK@
t:the year ended	HNDNNa
t:the year ending	5GWKDS
t:the year to	TK9J?c
t:the ¤ #	P>/A=d
t:then ¤ #	[9HMJU
t:there is no	MJJJ<_
t:there is noth	>H>ODl
t:there will be	>JBM=m
t:these date :	fFKOL=
t:this by direct	AiNMH:
t:this contract ends	ONbJO?
t:this letter .	QM@Ha>
t:this plot since	GNCNLc
t:this visa expir	MLbON<
t:this will be	9WXMGL
t:this year .	h@7FBK
t:three : ⏎	mGMOO3
t:three installment of	fMMOO6
t:three part :	<GEMLg
t:three year .	9HZEFW
t:three year and	EIaLIC
t:thu # #	IOIOBd
t:ticket for the	QLaI7N
t:tien hasta el	>K]^?.
t:tiene hasta el	_I<[:I
t:time . ⏎	XKTE3a
t:time up to	]MBTU;
t:tip : de	JJBLGb
t:tipo # %	:KkJI3
t:tn ⏎ valido	LLaMJC
t:to # %	AH4NBp
t:to # :	;AlL5C
t:to # am	@L>NCm
t:to # clos	;MFM_N
t:to # pm	?N]IXD
t:to # ⏎	597FkA
t:to an end	7H[HBN
t:to be clear	jMJMF7
t:to be given	aJ>G]0
t:to be hand	LHBGbE
t:to be here	dOFND=
t:to be in	bL=ZA=
t:to be lodg	VH?JWE
t:to be on	bNBMS>
t:to be paid	jF<D:A
t:to be settl	xJ9K:)
t:to be with	^J3XP<
t:to do :	Ha?NKM
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKJ7-
t:to hold the	hMJOM:
t:to invoice #	gGJMI:
t:to its end	HMlNM3
t:to keep the	YJUK?P
t:to keep your	e?PY7?
t:to make your	BJBMFf
t:to me by	WJ@SBS
t:to pay .	hFHM>@
t:to pay :	{;@MA+
t:to pay by	;cHGBU
t:to pay in	ZaJMK8
t:to pay it	Y=ELBX
t:to pay the	EH=I=b
t:to pay you	'MGNIy
t:to pay ¤	sK=F:6
t:to reach the	aNAIS>
t:to reach us	iE?:[,
t:to reach you	=JCM>i
t:to renew .	GMbKJD
t:to stop it	<OGgCD
t:to tell you	MOVN@]
t:to the card	1a/J@h
t:to the end	?LBJGb
t:to the office	VNHI[;
t:to the public	AN>NDg
t:to us by	dH/W[+
t:to you .	7JFLBh
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCPC.f
t:to you up	>OaLIJ
t:to you ¤	1DJMKo
t:to your account	-M=LEo
t:to your bank	L:QL=[
t:to your card	CLO_;Y
t:to your saving	<_DNKL
t:to your visa	RY6IDP
t:to {x} .	KaQAPD
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK<=
t:to {x} ⏎	RQ0B'e
t:to ¤ #	@YVCaL
t:top it up	gBANG>
t:tot en met	P8]WED
t:tot {x} .	<VSHLM
t:tot {x} ⏎	[?=K?V
t:totaal ¤ #	WP3DBP
t:total # #	M79GYU
t:total # ¤	aS)>AH
t:total # ⏎	dABLEF
t:total : #	j]EH=-
t:total : ¤	IbKK7?
t:total a pagar	aO=LH.
t:total amount due	?1HLHf
t:total chf #	WhFHG-
t:total due monday	e8JNIB
t:total s ⏎	Q]GFD;
t:total to pay	yCOON+
t:total ttc #	ECDBdS
t:total ¤ #	NZ.CEV
t:total ⏎ #	PdGJ@;
t:totale # ¤	UY0Fa>
t:totale # ⏎	Od<G?E
t:totale ¤ #	HO4C=]
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_9
t:tratta imola lugo	MMcMK>
t:tre mesi prima	IGj==9
t:tres plazo :	CJLLKa
t:tried to collect	DCOOOd
t:trip date :	AKdMF@
t:troi fois #	[ZFME<
t:troi fois .	J;LMM]
t:troi fois :	jIMON7
t:ttc # #	2BNIeK
t:ttc # ¤	VN0D[H
t:ttc # ⏎	LS=KBV
t:tuition other amount	aLONLB
t:tussen {x} en	DF?IdB
t:twee delen :	o<JJ@5
t:twee delen aan	A?MNNb
t:twee gelijke termijnen	McFJ?A
t:twelve # month	>JZLML
t:two flue swept	ELGOJe
t:two halv :	rFJMI/
t:two month before	HMd<CE
t:two part :	]KNNN<
t:two year .	>HnLI3
t:u betaalt in	iBIJ?<
t:u dat niet	DHQc9P
t:u dit bedrag	aIMLZ;
t:u ¤ #	s4=GZ4
t:uhr . ⏎	?KVGaI
t:uitbetaald : ⏎	58LMMm
t:uiterlijk betalen bedrag	dFMNN>
t:uiterlijk {x} ⏎	YH@J[B
t:uiterste betaaldatum :	UHF<c:
t:um # monate	E[8dD>
t:um # uhr	;D8L:n
t:um ein jahr	FL?cKC
t:um überweisung bis	aLJKY;
t:und zwar bis	^@OU2M
t:under # s	YF>IAV
t:unit # ⏎	HZ9LHX
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	NH@PaK
t:unles you tell	BLCh7G
t:unles ¤ #	iM@KH<
t:uns bis zum	?H9ZE^
t:uns bitte bis	AN<U[I
t:uns eingegangen .	QL>LEd
t:unsere mahnung vom	IL<JKg
t:until {x} .	8XFAKa
t:until {x} and	HN=^ZF
t:up by {x}	=KDL>k
t:up on {x}	;IOMHa
t:up to #	<Lg?=F
t:up to date	_MUJB?
t:up to {x}	^B.K:_
t:up to ¤	3CKN^X
t:up ¤ #	X5<N?_
t:us by {x}	2FW9*r
t:us have this	lMIJ9;
t:us no later	YM:VQ?
t:us on or	JM^[:6
t:us to look	=NGKdC
t:us ¤ #	e6EJEH
t:usd ¤ #	DIKMNa
t:utiliser avant le	:L[?UB
t:uw aanvullende verzeker	=<T:BY
t:uw reken .	TNWHX<
t:uw rijbewij is	OOeNL:
t:v # #	CL?K>g
t:v # ⏎	IL@NCf
t:v . ⏎	HKCNEf
t:vak # nr	MOBOKa
t:valable du {x}	JLfMK;
t:vale fino al	AGlB3=
t:valeur opération débit	EEIKGe
t:valid from {x}	KIdK?B
t:valid up to	GNiJK7
t:valida fino al	WGdG=8
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNjMH7
t:valido fino al	;J^F@K
t:value ¤ #	3BeJaD
t:valuta descrizione dare	GEIKHd
t:van {x} ⏎	BLW?TI
t:van ¤ #	PBCH3a
t:vehicle tax for	<JYKLM
t:vence el {x}	VJINb;
t:vence {x} ⏎	CKADEd
t:vencimiento {x} ⏎	.97BLk
t:verlängert sich um	BK;gF?
t:versare entro il	LCGG?a
t:versement # ¤	I8JKLa
t:versement ⏎ #	M0AKJX
t:vertrag geschlossen bis	KNgIF:
t:vertragsbeginn {x} ⏎	DGaE>E
t:vervaldatum voldaan ⏎	<MMONf
t:vervaldatum {x} ⏎	=<7GcF
t:verwachten wij op	g>KNG;
t:via roma #	<HSCg<
t:vigor hasta el	;HeG;H
t:viré sur votre	F4MNLl
t:visa b a	IHELGb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBDF
t:vom {x} bis	N@V>,Y
t:vom {x} ist	VO<HB]
t:vom {x} ⏎	XN4=CS
t:von # eur	Z3CIDa
t:von # euro	M[>BDR
t:von # tagen	QF=IZO
t:von # ¤	L61M;o
t:von drei monaten	KMaGMF
t:von ihrem konto	S^FIE8
t:von sech wochen	AGZ@GW
t:von {x} bis	<MVKEQ
t:voor het eerst	9dCFBM
t:voor {x} ⏎	HA:K;j
t:voor ¤ #	+<LXTa
t:votre abonnement est	<?d9FQ
t:votre abonnement se	@KcTF:
t:votre banque a	B=HMIh
t:votre carte d'identité	JJRJ]<
t:votre carte de	JFfMHC
t:votre charge #	bKJKK?
t:votre compte :	0hC=_8
t:votre quote part	ZJC@W@
t:voucher due amount	v@LNM*
t:vous avez jusqu'au	]G2G_(
t:vous pouvez résilier	JKQ_>:
t:vous recevrez #	;GJHHf
t:vous remercion de	aKECZ8
t:válido hasta el	CMHD@a
t:vóór of op	^CYH5D
t:vóór {x} .	9@[BF[
t:w e f	MHVL@P
t:want to renew	RLfRC;
t:want to stop	AM]X:Z
t:was approv on	OOANMa
t:was cancell on	NM:JNj
t:was paid in	DNLONa
t:was servic on	<LkN<6
t:was taken on	IDHOKe
t:was ¤ #	?^9J@X
t:water will be	GJ<NJg
t:water ¤ #	G>LNKe
t:water ⏎ your	INHOMb
t:we are clos	<L_LCJ
t:we ask for	lGCK6A
t:we can hold	gG6D3R
t:we close on	PM?^S=
t:we confirm that	DNEONa
t:we don't charge	cBKMKC
t:we got your	;KIOIf
t:we have it	KJ6@Y[
t:we have not	>NMMJc
t:we have written	DMHMLc
t:we have your	mJJI<D
t:we hear from	)D+gMN
t:we hebben uw	EHME@a
t:we hope to	ZLHK<O
t:we look at	INEOFb
t:we must have	OD)hJE
t:we must receive	aNJRJ?
t:we need it	]KJ[:9
t:we need the	_ME[N5
t:we need to	PHPXN:
t:we need your	HG:Jn4
t:we owe you	2GEMJo
t:we receiv your	<KNOMg
t:we set off	TCHG?[
t:we tried to	BBNOOf
t:we will collect	QdFLK7
t:we will pay	3IMMNm
t:we will send	9JLNHj
t:we wrote on	EKLONa
t:we'd be grateful	fMLLD:
t:we'll collect ¤	ZRJNM;
t:we'll keep it	ECVJd8
t:we'll take ¤	Kf?KM3
t:we'll try again	SFHK@U
t:we're chang our	@M?MKi
t:week . the	@IKOJd
t:week . ⏎	WICK>R
t:week of {x}	GNbOBC
t:wenn sie nicht	BIo:@8
t:went out on	JB<LHi
t:what is left	eX?MG5
t:when you spend	JNANNb
t:which must be	aMCLY8
t:which was due	GODNMa
t:which would have	?NONMa
t:wij hebben uw	AD9ADh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	<aNOND
t:wij verzoeken u	jLKFB7
t:will be added	SW<MDU
t:will be at	2GYK_M
t:will be charg	"vFP>5
t:will be clos	<FQLB]
t:will be collect	<[@L@P
t:will be credit	<BANLj
t:will be debit	]S2JBL
t:will be draft	9ZMOOX
t:will be hand	7J?NIm
t:will be held	<KHN^J
t:will be in	+:WG/i
t:will be made	8HKONj
t:will be mail	AJ9C]Q
t:will be off	?GKJ>c
t:will be on	'4BHZa
t:will be out	FIDOHb
t:will be paid	B?:MIh
t:will be post	AL=MBg
t:will be put	h=@LD=
t:will be ready	@F=N]O
t:will be releas	@F?NCh
t:will be renew	HG1IKq
t:will be sent	VAFM@X
t:will be shut	<K8MGp
t:will be taken	af4J?5
t:will be with	DKJNId
t:will bring it	>LJN=j
t:will collect ¤	^SGNN<
t:will expire on	5D<KgP
t:will go to	O>?M@^
t:will leave your	Ac>FIG
t:will no longer	;IcJED
t:will pay you	7KMNNj
t:will reach you	=M=KIh
t:will renew automatically	H?Y@LT
t:will show on	;JDM@j
t:will stop at	?NCNOa
t:will take place	LNLODb
t:will take ¤	+XILOa
t:wilt u dat	VNEc;I
t:wilt u dit	VJNM[@
t:wind up on	>J[KCL
t:winter storage ashore	GKHOIc
t:wir am {x}	3JVF>a
t:wir bis zum	CI[@<[
t:wir bitten um	LFB>^N
t:wir buchen den	aLMNN=
t:wir buchen ihn	4fILKB
t:wir das geld	[C;?HW
t:wir ihnen :	DI=E=j
t:wir würden dann	EGLKKa
t:wir zahlen sie	AEKMMb
t:wir ziehen ihn	YLLML?
t:wir überweisen ihnen	4JMOJl
t:wird der beitrag	aJGMLD
t:wit ⏎ uw	LHBJJb
t:with a card	qG8>>3
t:with effect from	9BXECU
t:with me by	eOELA=
t:with the employer	MO@OMc
t:with us by	[F]W@"
t:with us on	TMeL?;
t:with you by	*H.E9}
t:with you on	?K:MaK
t:with ¤ #	Z=KK1a
t:within # days	]AKFZ>
t:within # hour	@NIKXY
t:word ⏎ due	,IAKt3
t:wordt in twee	58LMMm
t:work ¤ #	X@IKBQ
t:world book day	EK<LZT
t:worth ¤ #	=C]NLM
t:would have been	8MMNKh
t:write to us	=L@aQC
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	8C?KEo
t:x # ¤	^aALK>
t:x # ⏎	a;FF;P
t:x ¤ #	9a]ICH
t:xxx xx ⏎	LKEOEf
t:y el {x}	4CTKWU
t:year # n	XE?ILK
t:year # ⏎	[DF<f8
t:year . it	>JhNI:
t:year . the	<?aI?W
t:year . your	>EWX@N
t:year . ⏎	'G6WGr
t:year unles you	DDBeBE
t:year {x} to	8L1LJx
t:yearly in advance	CKNNNa
t:york ny #	gCNOM;
t:you . ⏎	V9NRBQ
t:you : ¤	A<HMDc
t:you any more	LOSd<C
t:you are requir	aHaCA7
t:you asked for	FMJOIa
t:you asked on	CL8KDm
t:you at the	'JRKaV
t:you book by	4NBHQd
t:you by {x}	8E2OeM
t:you can still	BLQK9Z
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	@MPKVL
t:you for the	GGTL<[
t:you for your	UH?LYM
t:you have #	QLfJA4
t:you have a	6H2]X[
t:you have not	JN]H@M
t:you have the	SDN>2X
t:you have to	TJN9_3
t:you have until	^G?bS1
t:you let me	aOIHQ?
t:you may use	JOaMAH
t:you moved out	EN;NJg
t:you must have	7Lq=.=
t:you must tell	FN9R^=
t:you need to	faI?K5
t:you on {x}	CLaG3[
t:you order by	CNFK>e
t:you owe by	bOOOIA
t:you owe us	hMIKB;
t:you owe ¤	eAFHGA
t:you paid on	4NKNEj
t:you paid with	AM>MFf
t:you pay by	RbNNN2
t:you pay the	^KIG_6
t:you should see	7LHNHg
t:you sign on	NI@NL[
t:you sign up	ENHI=d
t:you sort it	iLJL<7
t:you spend ¤	CLEMaD
t:you tell us	AYAcBE
t:you that the	TN=J>c
t:you through to	>MSIDT
t:you to pay	PT@HBU
t:you told us	HMAKFg
t:you up to	_IVE>=
t:you want to	OLcb=;
t:you will be	T>aJED
t:you will have	3JWK@i
t:you wish to	UKhP:9
t:you ¤ #	180D8{
t:you'll be paid	0DENLr
t:you'll have the	8OVLCb
t:your # month	?DlHH:
t:your account by	=U=?S_
t:your account on	ZT4@CL
t:your bank account	.bULQI
t:your bank as	?eMON:
t:your bank by	2E@J2v
t:your bank on	bX7ID:
t:your bill of	[:IONW
t:your bond matur	GKkMG5
t:your breakdown cover	9GPLLX
t:your card by	M95C8c
t:your card on	ZQCO;K
t:your card will	aVKLJ7
t:your check account	8WHOMX
t:your contract ends	OOeFN=
t:your current account	[@DMCW
t:your driv licence	OOgON:
t:your form of	HMGOKa
t:your free month	]?2RB_
t:your free trial	BYfLK7
t:your hygienist visit	SNHObA
t:your instalment are	lHJNF:
t:your instalment of	;INOOf
t:your lease is	XMaOL=
t:your letter of	MN@NMe
t:your membership runs	OOjJN8
t:your new plan	BhBML7
t:your next bill	9>HNHl
t:your parent portal	cBKMKC
t:your payment of	;AEELk
t:your payment on	.<ADMr
t:your plan renew	=MWYAH
t:your policy renew	<HPLNU
t:your policy runs	MOaOO?
t:your policy will	_G>AJa
t:your premium by	ZMfOK5
t:your premium of	AILPOc
t:your salary on	5W?OK_
t:your saving account	Za>NK=
t:your season ticket	OMaCJE
t:your state pension	GJFNFe
t:your student loan	IKTL?U
t:your subscription renew	7h9]H8
t:your tax return	4LDIdN
t:your visa on	YS@JMH
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BK
t:your ¤ #	W2WF7N
t:zahlbar bis {x}	V?AH;^
t:zahlen # ¤	eLMLL>
t:zahlen : #	aNOPP?
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	eNOLHA
t:zahlen sie so	AEKMMb
t:zahlungsplan auftrag #	cFNOM@
t:zahlungsplan skikur familie	kK?C:6
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	>G:L@n
t:zeitraum netto ⏎	EJaHFE
t:zeitraum vom {x}	aLGNLA
t:zinssatz # %	9EbB?I
t:zo {x} #	ILBN?k
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN@X
t:zorg dat het	kEICE5
t:zu # %	9K6AHm
t:zu entrichten :	_MMNI@
t:zu rechnung #	<GINKg
t:zu zahlen #	nJFAC5
t:zu zahlen :	cMOPO>
t:zum {x} .	6;a?,g
t:zur kraftfahrtversicherung {x}	gDFKF=
t:zusätzliche ip #	BGHNNb
t:zweite halbzeit .	FLFKaC
t:{x} ! ⏎	VC=HVO
t:{x} # #	AUG?aN
t:{x} # :	>4W<[K
t:{x} # am	6G9JXa
t:{x} # b	DKgNI<
t:{x} # h	7CQB(q
t:{x} # m	eI:M@A
t:{x} # pm	FI;M1o
t:{x} # to	HJ:IOZ
t:{x} # u	>KEL0s
t:{x} # uhr	M7g:T:
t:{x} # uur	GKaJ9Q
t:{x} # {x}	bG=MKB
t:{x} # ⏎	KND@>b
t:{x} . #	Uc0K5A
t:{x} . de	@VcJD?
t:{x} . el	;aO=>R
t:{x} . first	c;8F.M
t:{x} . from	7g6L?H
t:{x} . if	"AQ@dk
t:{x} . il	FBlH;:
t:{x} . it	@HVOFR
t:{x} . la	4LTB2e
t:{x} . no	@a?AAZ
t:{x} . on	IYXH>L
t:{x} . pay	qLHLH,
t:{x} . please	QLW>DZ
t:{x} . puede	ZJ:DMZ
t:{x} . se	>bCOV<
t:{x} . si	WIQ^I4
t:{x} . to	a?;aGG
t:{x} . votre	?JKGXX
t:{x} . we	WDVC;M
t:{x} . we'll	3F9G[Z
t:{x} . you	aG9ZLT
t:{x} . your	T;=H4b
t:{x} . ⏎	=59>ak
t:{x} : #	A+5@Zb
t:{x} : paid	kOOPO6
t:{x} : ¤	U=*D>[
t:{x} ; the	gDSJ:=
t:{x} ; ⏎	5S::1o
t:{x} a {x}	h@7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	R;AM"e
t:{x} and ending	YIjNM2
t:{x} and ends	LNqNK/
t:{x} and renew	KL?aIJ
t:{x} and reopen	DMENDj
t:{x} and should	=J:K:q
t:{x} and the	XB*I/b
t:{x} and then	dKHN]?
t:{x} and we	aGBI<E
t:{x} and your	?K2Laf
t:{x} and {x}	->0>@|
t:{x} and ¤	_E@NLH
t:{x} at #	5BS:Qa
t:{x} at the	RHFL6]
t:{x} au {x}	SW2>OY
t:{x} bei uns	DMJOIa
t:{x} bis {x}	?S/J8h
t:{x} chf #	3=_EGM
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} do {x}	HLINKa
t:{x} due date	nLINK3
t:{x} e il	AG<L?k
t:{x} et le	Rb5GR@
t:{x} for ¤	;NFaJL
t:{x} from #	@J;LVT
t:{x} hasta el	EM]>>S
t:{x} hasta las	GNkLJ5
t:{x} mrs l	KLBOMb
t:{x} ore #	3C@>%z
t:{x} pagato il	;MIOOh
t:{x} r #	7EDNIn
t:{x} rt #	DIIMJa
t:{x} so the	5MKNCm
t:{x} t m	"EH<+m
t:{x} to #	EBsNM/
t:{x} to friday	DN>MIh
t:{x} to {x}	]3;CPV
t:{x} tot en	3ED=Lg
t:{x} tot {x}	aHCL>P
t:{x} und am	YF>K9Z
t:{x} up to	=MdKGA
t:{x} whether you	GMcKMA
t:{x} will be	TCEN@[
t:{x} y el	HX=J5_
t:{x} y la	YT?F?O
t:{x} {x} #	3X.I%s
t:{x} {x} .	6_MDBW
t:{x} {x} :	IM?N?k
t:{x} {x} and	UO:K@W
t:{x} {x} to	CN<MHj
t:{x} {x} y	K?6E]P
t:{x} {x} {x}	K|"=/2
t:{x} {x} ¤	E;?MIb
t:{x} {x} ⏎	/epX":
t:{x} ¤ #	LNPEaG
t:{x} à #	ZDTG6R
t:{x} ⏎ #	rZRD"1
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	GK@MFe
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=DmH65
t:{x} ⏎ aufnahme	LNAOLc
t:{x} ⏎ balance	fIJNG=
t:{x} ⏎ behandlung	HMDNKa
t:{x} ⏎ bill	DL=LGj
t:{x} ⏎ caduca	FKjMI8
t:{x} ⏎ canone	BBJMMe
t:{x} ⏎ collect	Q;:J]P
t:{x} ⏎ consumi	LNEOLa
t:{x} ⏎ corte	FLEMKc
t:{x} ⏎ cuota	l6DNN9
t:{x} ⏎ data	?8aK>Z
t:{x} ⏎ date	X=TV8G
t:{x} ⏎ del	KO=OKf
t:{x} ⏎ deposit	ZF@MHR
t:{x} ⏎ dernier	8KaPP?
t:{x} ⏎ die	?C:E3r
t:{x} ⏎ disdetta	HK;W>^
t:{x} ⏎ due	V5aD@E
t:{x} ⏎ einddatum	CAlG>8
t:{x} ⏎ einde	GJdIG@
t:{x} ⏎ el	;G7>:o
t:{x} ⏎ ende	2AAF;d
t:{x} ⏎ ends	AHJG.^
t:{x} ⏎ expir	DI}KD%
t:{x} ⏎ expiry	JLdNL:
t:{x} ⏎ fecha	Y:hI+8
t:{x} ⏎ fin	U?R?8N
t:{x} ⏎ final	bBFNKB
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	7BPJZL
t:{x} ⏎ for	@M?NIh
t:{x} ⏎ friday	BKHMAh
t:{x} ⏎ fällig	U0VE/N
t:{x} ⏎ fälligkeitstag	S??HAU
t:{x} ⏎ für	@KNMLb
t:{x} ⏎ garantía	BJfMD@
t:{x} ⏎ geldig	KMhLI8
t:{x} ⏎ gültig	ILnIF1
t:{x} ⏎ hasta	5MfA>G
t:{x} ⏎ if	IMS;VL
t:{x} ⏎ ihre	2FBJBp
t:{x} ⏎ instalment	pENOO3
t:{x} ⏎ invoice	;MLOMj
t:{x} ⏎ kündigung	HL:e?B
t:{x} ⏎ la	U>PB5X
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	2TLY;Q
t:{x} ⏎ loopt	FIeJI<
t:{x} ⏎ member	?H:JEi
t:{x} ⏎ new	Va0KAM
t:{x} ⏎ next	>PPBWJ
t:{x} ⏎ notice	FLBDJg
t:{x} ⏎ nächste	8NFCd>
t:{x} ⏎ ouvert	MMFNIa
t:{x} ⏎ paid	4J?IBq
t:{x} ⏎ pay	cJDLKD
t:{x} ⏎ payment	j6ILD=
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	KN>MMf
t:{x} ⏎ please	ZNJIZ=
t:{x} ⏎ prochain	=>^CWB
t:{x} ⏎ prossima	8>BL_N
t:{x} ⏎ próxima	7=TIh7
t:{x} ⏎ próximo	.P3D8h
t:{x} ⏎ période	JLGKKc
t:{x} ⏎ rata	^:CONM
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	@ILOOe
t:{x} ⏎ scade	.=tL38
t:{x} ⏎ scadenza	ZKN>>A
t:{x} ⏎ second	[?EJ7T
t:{x} ⏎ service	@JYK>Q
t:{x} ⏎ start	HNINEc
t:{x} ⏎ summer	aJ=M@W
t:{x} ⏎ term	DJ:MBg
t:{x} ⏎ terme	IJiME8
t:{x} ⏎ termine	QGgR62
t:{x} ⏎ to	.FsL;3
t:{x} ⏎ tuesday	-GKL7w
t:{x} ⏎ u	EH<L:p
t:{x} ⏎ ultimo	GTTP:P
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB2
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	DJ^D.M
t:{x} ⏎ vertragsende	HEq>F2
t:{x} ⏎ vervaldatum	27<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?DaH@R
t:{x} ⏎ you	WF6UPV
t:{x} ⏎ your	1E]K5T
t:{x} ⏎ zahlbar	VaDFI<
t:{x} ⏎ {x}	Gu(A*2
t:{x} ⏎ ¤	[=FKKR
t:{x} ⏎ à	^Ih962
t:{x} ⏎ échéance	I0ZG@M
t:{x} ⏎ último	MDA?F]
t:¤ # !	;J@K:j
t:¤ # #	E,aJIY
t:¤ # .	eI:H%V
t:¤ # :	lY<XB-
t:¤ # af	9eTJI;
t:¤ # and	_J0HSG
t:¤ # are	ZJVJ<I
t:¤ # at	_G>LBK
t:¤ # back	2DEJ9s
t:¤ # before	eIAJIA
t:¤ # cad	CGHMMc
t:¤ # card	:=]HLV
t:¤ # cash	2A[KB^
t:¤ # charg	:FGKNc
t:¤ # clear	AJFNHc
t:¤ # come	Ja0IHS
t:¤ # deadline	>LHMJe
t:¤ # deposit	RJHJ=U
t:¤ # due	OB7K;]
t:¤ # each	^V=E8F
t:¤ # entro	GDHI:a
t:¤ # excl	5[DJNS
t:¤ # for	Y?(PGX
t:¤ # from	ZU5>?N
t:¤ # goes	ON9MJV
t:¤ # has	]DAG4O
t:¤ # hebben	GGHOMa
t:¤ # if	eE?R.H
t:¤ # in	YO/A]D
t:¤ # incl	Z_GJI8
t:¤ # is	_T7G7M
t:¤ # iva	8aWDGH
t:¤ # leav	PcGKL9
t:¤ # m	KV1IE_
t:¤ # met	P@8KG]
t:¤ # must	eKI[<+
t:¤ # niet	aGA=HI
t:¤ # now	hBEOL;
t:¤ # off	B@+GDt
t:¤ # one	UE8MLU
t:¤ # ontvangen	7GNOMi
t:¤ # op	CU7a6[
t:¤ # open	eHGICB
t:¤ # or	^LIH>P
t:¤ # over	MBCH8_
t:¤ # p	8ZOVDR
t:¤ # paid	>8bIWR
t:¤ # payable	J@_KHT
t:¤ # per	NMWA>Q
t:¤ # please	mMMME6
t:¤ # plus	RX:MHP
t:¤ # pp	EGGMCg
t:¤ # reach	EDTICa
t:¤ # receiv	K>^IJL
t:¤ # reduc	aNOOOA
t:¤ # reward	<JeNN<
t:¤ # se	:YFCVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM?S
t:¤ # that	-DHMGw
t:¤ # this	[K>H=Z
t:¤ # through	aI=JAE
t:¤ # to	kJKZ+:
t:¤ # uiterlijk	iGKLL:
t:¤ # until	=E4MGl
t:¤ # usd	bFJMLG
t:¤ # vence	aBTOM8
t:¤ # vencimento	aHNOPD
t:¤ # voldaan	:>dMGI
t:¤ # voor	VT>JDO
t:¤ # vóór	;FILFg
t:¤ # want	UEGKb4
t:¤ # was	QP7G=T
t:¤ # when	aDEG^8
t:¤ # which	?U@D:j
t:¤ # will	?YGL?Y
t:¤ # with	Gi8J=G
t:¤ # within	QK8MCY
t:¤ # wordt	h/GLHE
t:¤ # you	7E=L:o
t:¤ # {x}	=FeDZR
t:¤ # ¤	DR-DBd
t:¤ # è	FCJNLa
t:¤ # ⏎	UaAA3a
t:¤ . das	CEF=He
t:¤ . die	GZ@GIW
t:¤ . er	e8HMIC
t:¤ . se	_OIPJ:
t:¤ . si	XKF^G;
t:¤ abonada el	;CZMMY
t:¤ al mes	6VZ@CR
t:¤ am {x}	kEKNN6
t:¤ ante del	SDE;;Z
t:¤ au plus	_IB;AN
t:¤ avant le	XIB?FP
t:¤ en troi	C:LMLb
t:¤ est à	hEMNL8
t:¤ fällig am	V>GOLN
t:¤ hasta el	aEAHa;
t:¤ jeweil per	AcHKL>
t:¤ le {x}	c@A^;;
t:¤ par mois	6TBR<]
t:¤ si vous	^NMWK?
t:¤ wird am	>eKNOA
t:¤ wird ihnen	AGHMJb
t:¤ {x} ⏎	PN=KLS
t:¤ ⏎ #	Q5KKLY
t:¤ ⏎ acompte	>FOOOc
t:¤ ⏎ auszahlung	<A?KDg
t:¤ ⏎ bezahlt	CGGNNc
t:¤ ⏎ bitte	pLLFA;
t:¤ ⏎ da	aMMHME
t:¤ ⏎ date	Yb,?BB
t:¤ ⏎ den	=fJLHN
t:¤ ⏎ entro	DZ;1)_
t:¤ ⏎ exigible	eXHLE4
t:¤ ⏎ fecha	Y47HCf
t:¤ ⏎ fällig	UX"D5J
t:¤ ⏎ fälligkeit	U/>K<T
t:¤ ⏎ fälligkeiten	eGLNH@
t:¤ ⏎ il	fJBC<N
t:¤ ⏎ la	?T@HCZ
t:¤ ⏎ le	D=MLJf
t:¤ ⏎ payable	bHHFGG
t:¤ ⏎ periodo	QA=IIW
t:¤ ⏎ plazo	U@;??R
t:¤ ⏎ prochain	8aBT+Q
t:¤ ⏎ rechnungsdatum	U?FJHQ
t:¤ ⏎ scadenza	G["AFY
t:¤ ⏎ se	?aGD>Z
t:¤ ⏎ taux	;FgHEA
t:¤ ⏎ tipo	:KkJI3
t:¤ ⏎ vencimiento	SZ9B1O
t:¤ ⏎ versement	_<BJDK
t:¤ ⏎ votre	^8DJKO
t:¤ ⏎ vous	aI@>S8
t:¤ ⏎ wir	aAJJER
t:¤ ⏎ zahlbar	S4GHJS
t:¤ ⏎ à	LX7;4X
t:¤ ⏎ échéanc	bFFNFB
t:¤ ⏎ échéance	SJG?<P
t:ª parcela :	aHNOPD
t:ª rata entro	cKKKB@
t:º # #	@AHMKa
t:º b :	PH>LGT
t:º b ⏎	GLHNDe
t:à # h	U;G<TS
t:à # ¤	>LfY5E
t:à compter du	57UE9j
t:à envoyer avant	GJ;]MN
t:à expiration le	LKaNJB
t:à l'ordre du	:N@=k;
t:à partir du	4IS;LX
t:à payer #	TD0C6X
t:à payer au	^?EC=N
t:à payer avant	L:7@?a
t:à payer le	7cFIIS
t:à payer pour	S=HHDU
t:à remettre au	hLDC=>
t:à rendre le	<E;Hk7
t:à régler avant	aH;E:N
t:à régler en	dIHME?
t:à son terme	GJjJI6
t:à votre charge	j?FHD:
t:à échéance le	<@[GFO
t:è fissata per	KFIEk6
t:échéance {x} ⏎	@F>FJl
t:établi le {x}	FK0K^c
t:último día de	aB]FI7
t:último día para	KD=iC=
t:über # ¤	L7Y?ZE
t:überweisen sie #	eLJIN?
t:übrigen termine :	FLFKaC
t:द न क	[C>F?L
t:न क :	[C>F?L
t:ल द न	[C>F?L
t:⏎ # #	Be(E=Y
t:⏎ # %	b:+B9S
t:⏎ # a	YUQFd3
t:⏎ # b	CHlMD5
t:⏎ # das	GLaMHB
t:⏎ # e	h21G:E
t:⏎ # er	aG>GFF
t:⏎ # kr	gMDLE:
t:⏎ # mo	GKHMHc
t:⏎ # more	iILON9
t:⏎ # nd	W[AG=F
t:⏎ # of	cCANN?
t:⏎ # st	U]?I=C
t:⏎ # th	gENOO;
t:⏎ # week	8J4L]T
t:⏎ # x	CNFOKd
t:⏎ # {x}	hV"C0D
t:⏎ # ¤	x:5ED9
t:⏎ # ª	a8?K=V
t:⏎ # º	^_:G<4
t:⏎ a second	eMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DM?MFi
t:⏎ acconto versato	AINOMb
t:⏎ an dies	>JFEZQ
t:⏎ annual meet	CKGL2m
t:⏎ annulée le	ELCEIc
t:⏎ at the	7MHNFn
t:⏎ attendiamo il	hAIJK8
t:⏎ auszug aus	MLEKJa
t:⏎ autopay schedul	=iAHG9
t:⏎ balance due	W?FL?N
t:⏎ balance of	CMGNKc
t:⏎ balance on	=DNOOh
t:⏎ balance ¤	mIMOM5
t:⏎ bei zahlung	fONON9
t:⏎ bescheid vom	JLIMId
t:⏎ betrag dankend	GAMNMa
t:⏎ betreft :	GJ=OIg
t:⏎ bill date	NC5IEd
t:⏎ bill period	DM+LJv
t:⏎ bitte zahlen	iNLJB<
t:⏎ bitte überweisen	jNLMK:
t:⏎ book #	IMCODi
t:⏎ book by	<LaI?O
t:⏎ book for	JOGOBf
t:⏎ c #	:G^K=F
t:⏎ caduca :	AGgLF<
t:⏎ caduca el	FGCMHa
t:⏎ can you	MOBDe8
t:⏎ cette somme	=AGDFh
t:⏎ check in	=LDO]I
t:⏎ chèque n	=KOPPd
t:⏎ clos :	=KEO>o
t:⏎ clos for	ENDO:k
t:⏎ commande du	KGFNJf
t:⏎ contract period	NObMN?
t:⏎ corso :	;G0M=r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIB
t:⏎ cover ends	OOaOO?
t:⏎ cover from	LL?MMc
t:⏎ cuota #	c+CMNE
t:⏎ da pagare	iKKHH=
t:⏎ da versare	lJ>FE9
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	FK1J;u
t:⏎ data :	5<?KU[
t:⏎ data di	0PaICV
t:⏎ date :	"N"EJ~
t:⏎ date de	0BWLCn
t:⏎ date du	>_2KGM
t:⏎ date due	a@<HZ-
t:⏎ date limite	H<ZZBP
t:⏎ date of	NH<JR[
t:⏎ dated :	<JCLBo
t:⏎ datum :	2E?K,~
t:⏎ datum der	=L@J@m
t:⏎ datum splatnosti	dEAE<@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	LK?NEi
t:⏎ del {x}	7M#K<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	fMKNL8
t:⏎ den betrag	]WKJJ.
t:⏎ deposit of	eMMON<
t:⏎ deposit paid	=NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	fFMM?=
t:⏎ der am	CNFNIc
t:⏎ derrama #	^b8MI0
t:⏎ die erste	LMMN>c
t:⏎ die rechnung	>KNPNd
t:⏎ direct debit	0RFLEZ
t:⏎ dob :	KMEOGc
t:⏎ doc no	@MKNNc
t:⏎ due :	^M"<o"
t:⏎ due by	R<CJ/a
t:⏎ due date	XC@FWI
t:⏎ due for	BH^I?O
t:⏎ due on	jIDLG9
t:⏎ durata :	JLNG<X
t:⏎ délivré le	ILDNJd
t:⏎ día :	7=3?aP
t:⏎ early bird	BMNOOa
t:⏎ effective :	DM=NFk
t:⏎ effective date	AK8LIo
t:⏎ el recibo	aKJLEG
t:⏎ elterncafé :	DKHLbB
t:⏎ en la	DGFL8m
t:⏎ ende :	8F.J<s
t:⏎ ends :	G@_H?D
t:⏎ ends on	CKYJ4O
t:⏎ entro il	]?B;1R
t:⏎ estratto conto	FEDKIg
t:⏎ exigible le	mWCIB.
t:⏎ expiration :	BGiMB8
t:⏎ expire le	@DJG=[
t:⏎ factura #	?HLNKj
t:⏎ facture #	9FJLJm
t:⏎ facture du	HGLNLe
t:⏎ facture n	EHKOOd
t:⏎ fait le	BH]L?M
t:⏎ fait à	EB5H5p
t:⏎ fase #	DK@NFk
t:⏎ fattura #	@AHMJq
t:⏎ fecha :	0;>H<~
t:⏎ fecha de	@KS=VT
t:⏎ fecha límite	s?Z@G"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	fPOOO;
t:⏎ fibre #	BJEMIg
t:⏎ fin de	/?oA><
t:⏎ final balance	eHINK;
t:⏎ final payment	F=KON^
t:⏎ fino al	<N<]7X
t:⏎ first day	7C4J7q
t:⏎ first half	R=LMGT
t:⏎ first instalment	H_NNO@
t:⏎ first lesson	4CHKj>
t:⏎ first payment	V0IMIS
t:⏎ flat #	]F0J7R
t:⏎ for the	AN9NLn
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG6?
t:⏎ fällig :	^R<M@;
t:⏎ fällig am	hJPC14
t:⏎ fälligkeit {x}	fIKOK<
t:⏎ fälligkeiten :	aJMOHB
t:⏎ fälligkeitstag :	S??HAU
t:⏎ für die	=IaG]=
t:⏎ geldig t	HLoGF/
t:⏎ geldig tot	KMuLI*
t:⏎ good through	@G^JHF
t:⏎ grundsteuer b	E]:IBT
t:⏎ gültig ab	LJ9MIj
t:⏎ half term	ANAMAh
t:⏎ half yearly	;AMNLk
t:⏎ he has	>NLNGe
t:⏎ het bedrag	8_MMMQ
t:⏎ if paid	rMJLI-
t:⏎ if the	fK?J?D
t:⏎ if we	dLa?L*
t:⏎ if you	0J7UXV
t:⏎ ihnen wird	MNFN>e
t:⏎ ihr vertrag	MK9MKh
t:⏎ ihre zahlung	<KOONe
t:⏎ il corso	ILIH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;LDaS
t:⏎ il tuo	::aA9M
t:⏎ in data	IHFLCf
t:⏎ in de	LMEN<k
t:⏎ in force	GHaI?D
t:⏎ inicio :	JJGL8l
t:⏎ instalment #	R9KMLS
t:⏎ instalment :	g?OOO?
t:⏎ instead of	=M=LIi
t:⏎ inv #	@KKNNe
t:⏎ invoice #	EGILIb
t:⏎ issue date	RKANFa
t:⏎ it was	INCOIe
t:⏎ it'll be	?BDLGg
t:⏎ kündbar bis	;D-r:4
t:⏎ la invitiamo	bNIJK?
t:⏎ laatste dag	8FUZ4J
t:⏎ las clas	DG:J_L
t:⏎ las obra	KKIMEa
t:⏎ last date	^F2Ha9
t:⏎ last day	F;[U^?
t:⏎ le ricordiamo	CLLL?a
t:⏎ le virement	:AMLHj
t:⏎ letzte frist	nDBFU*
t:⏎ letzter tag	<FH[<V
t:⏎ line rental	@G:NKl
t:⏎ maturity date	9IdIAB
t:⏎ member #	FH<MLe
t:⏎ merci de	[JA?V@
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO<NKh
t:⏎ minimum term	ILnLL1
t:⏎ mit der	IMULf8
t:⏎ n #	Am[F?1
t:⏎ net #	QECK>W
t:⏎ next service	><_JMC
t:⏎ not later	oK7F67
t:⏎ nota #	GIMONa
t:⏎ notice date	ELEFHg
t:⏎ notice of	HKCELe
t:⏎ nous vous	aAC>GR
t:⏎ nächste abbuchung	EaCLHA
t:⏎ nächster termin	2CLK]Q
t:⏎ office clos	6KDI9s
t:⏎ office hour	AMKOJd
t:⏎ oggetto :	FK>L=h
t:⏎ onze monteur	KKILaB
t:⏎ op uw	I=INLb
t:⏎ op {x}	9C4JS]
t:⏎ ophalen kan	@LA=aQ
t:⏎ opzeggen kan	HL>h<@
t:⏎ our record	AK]N[>
t:⏎ outstand :	iJ?K=<
t:⏎ ouvert le	MMFNIa
t:⏎ pagar ante	MaLMK@
t:⏎ page #	ALANLh
t:⏎ paid by	6HKNNk
t:⏎ pas de	SKDJ@[
t:⏎ patient :	GLGNEh
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	rAJKI2
t:⏎ pay date	,FFMKu
t:⏎ pay period	AMAMNk
t:⏎ pay this	hNMOM;
t:⏎ pay ¤	oCKNM5
t:⏎ payable by	R<JLIQ
t:⏎ payable in	jNMMN7
t:⏎ payable on	tKLLN,
t:⏎ payable to	0FMMLq
t:⏎ payment date	V<EKHN
t:⏎ payment due	[HDH=L
t:⏎ payment must	|KLD?#
t:⏎ payment receiv	?LOOOb
t:⏎ period :	DJBJGc
t:⏎ period of	=ENHGY
t:⏎ period {x}	;G"HK~
t:⏎ periode :	CL<LFj
t:⏎ periode {x}	>J'GH{
t:⏎ periodo :	;K0MF|
t:⏎ periodo facturado	GKHONb
t:⏎ periodo in	FFdJJ?
t:⏎ periodo voluntario	XA:HIP
t:⏎ periodo {x}	<I-LHx
t:⏎ pick up	BF9KaM
t:⏎ plazo de	ZK=KER
t:⏎ please disregard	AOOOJa
t:⏎ please let	WMFH[:
t:⏎ please remit	bNKNLE
t:⏎ please return	;NC_O<
t:⏎ policy effective	HN:MMg
t:⏎ pour le	dGUGX4
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aEAMLG
t:⏎ prima rata	N@KMKV
t:⏎ promoción válida	JM>MLc
t:⏎ ps :	DL=HBg
t:⏎ période :	II8NKm
t:⏎ période {x}	HMBNNd
t:⏎ quarter #	^H@NIK
t:⏎ r #	a3NH@F
t:⏎ rata #	d6DLLB
t:⏎ re :	>NJOJe
t:⏎ receiv by	=LOMIb
t:⏎ rechnung #	;IJNMk
t:⏎ rechnungsdatum :	FLIMJb
t:⏎ record date	@MGNKf
t:⏎ ref :	IM@NHf
t:⏎ relevé de	@K@KEk
t:⏎ remain balance	fOOPO=
t:⏎ reminder :	>IKONg
t:⏎ ren #	:BYGEP
t:⏎ renew by	U7f.;>
t:⏎ renewal date	6]e3B5
t:⏎ reprise des	@LGMaC
t:⏎ return this	_I=<TL
t:⏎ règlement au	pLGDF/
t:⏎ scade il	SeFA"B
t:⏎ scadenza :	P8cC?C
t:⏎ se lo	8SKIG_
t:⏎ service charge	;IGMNh
t:⏎ service date	.DgB7E
t:⏎ service from	KM8OHj
t:⏎ service period	LN@ONb
t:⏎ settlement date	a@CKHC
t:⏎ si avvisa	MKCKBc
t:⏎ si no	QG2EXT
t:⏎ sie haben	aMHGEJ
t:⏎ solde au	:EDLKk
t:⏎ start :	IJFMAl
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	HAeNLJ
t:⏎ suite à	?BHJEk
t:⏎ summer term	YF?KIO
t:⏎ séjour du	KI8McF
t:⏎ taux #	?LhKM5
t:⏎ tax invoice	EMMOOa
t:⏎ tax year	EK,LJu
t:⏎ tell us	IMIfB<
t:⏎ term #	FI?LHe
t:⏎ term :	W?PI6O
t:⏎ term date	INDNMa
t:⏎ termijn #	]a=KD2
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9^D;
t:⏎ thank for	;HMNKf
t:⏎ thank you	6JGOJo
t:⏎ the balance	eMKOOC
t:⏎ the committee	VKAN<S
t:⏎ the court	<LDNEk
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL6L
t:⏎ the office	IOLOFb
t:⏎ the old	CJDNFe
t:⏎ the payment	<JNONf
t:⏎ this certificate	MOaNJ?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTM_B
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLCN<d
t:⏎ tip :	HKCLAd
t:⏎ tipo #	:KkJI3
t:⏎ to be	H@PDCa
t:⏎ to reach	fLHE8G
t:⏎ to stop	@NEcAD
t:⏎ total amount	sKNNM-
t:⏎ total due	McAIE<
t:⏎ total ¤	a@NOOA
t:⏎ trip date	?KcMEB
t:⏎ uit de	HHPJ@]
t:⏎ uiterste betaaldatum	q=KGK0
t:⏎ ultimo giorno	XD^VC0
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5h
t:⏎ uw contract	MOcNM:
t:⏎ valable du	JIaLGA
t:⏎ valable jusqu'au	>GXABO
t:⏎ valid thru	LMbNJ@
t:⏎ valid till	FMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKbKIB
t:⏎ valido fino	EMgHF8
t:⏎ van {x}	ALTJ7R
t:⏎ vence :	@@eLDU
t:⏎ vencimiento :	SM2CgK
t:⏎ vertragsende :	CEX@AO
t:⏎ vervaldag :	a17I>U
t:⏎ vervaldata :	aEFNLD
t:⏎ vigencia :	?DcJAD
t:⏎ vom {x}	GN4LFo
t:⏎ votre carte	G;hJF=
t:⏎ votre contrat	a;F>AX
t:⏎ votre ligne	KJGOIb
t:⏎ vous avez	ZHQ4W8
t:⏎ we are	FGCJ=j
t:⏎ we can	aG:GZF
t:⏎ we expect	aHNN?P
t:⏎ we have	<KCLAo
t:⏎ we hope	@LMMBd
t:⏎ we need	nLC@=7
t:⏎ we start	8MMN_I
t:⏎ we tried	FBNOOb
t:⏎ we will	;oaE??
t:⏎ we'll be	JLKO9i
t:⏎ we'll collect	T]MNI9
t:⏎ when :	QJ<IUP
t:⏎ wij hebben	:GXEC_
t:⏎ wij schrijven	?_OOOF
t:⏎ wir bitten	_GJH@N
t:⏎ wir überweisen	8LMNNi
t:⏎ withdrawal date	f]@IF0
t:⏎ year #	EMANIg
t:⏎ you are	SK_I%U
t:⏎ you can	RG;OUU
t:⏎ you have	cJIEQA
t:⏎ you may	KLMBg7
t:⏎ you must	OL6Fi?
t:⏎ you paid	7NBONj
t:⏎ you told	HMAKFg
t:⏎ you were	]N=NMN
t:⏎ you will	=B=NIm
t:⏎ your #	BEQGaJ
t:⏎ your bill	BLENKi
t:⏎ your bond	GLgOH:
t:⏎ your first	IB;NGh
t:⏎ your hygienist	SNHObA
t:⏎ your last	<e?JDM
t:⏎ your membership	@IEHLa
t:⏎ your new	Z@YOJF
t:⏎ your next	0[:Kl6
t:⏎ your present	MNhON9
t:⏎ your ¤	UEbML4
t:⏎ zahlbar bis	L^7<>R
t:⏎ zeitraum :	AN;MEl
t:⏎ zeitraum {x}	>I9IHo
t:⏎ {x} #	X3cG:B
t:⏎ {x} to	3AEH6h
t:⏎ {x} {x}	vh/=)'
t:⏎ {x} ¤	Y9CNLM
t:⏎ ¤ #	q^@A6.
t:⏎ à compter	GKFMHc
t:⏎ à partir	KEFNMf
t:⏎ à payer	L]6=;P
t:⏎ à régler	e?CGAH
t:⏎ à verser	eIGH?>
t:⏎ échéanc :	bFFNFB
t:⏎ échéance :	tBWE<"
t:⏎ échéance annuelle	?:KHIZ
t:⏎ échéance du	a:MMLK
t:⏎ échéance {x}	z;;NN&
t:⏎ édité le	JMINGa
t:⏎ émise le	DLJOLb
t:⏎ établi le	CG>LaP
t:⏎ último día	hD>XF9
t:⏎ último pago	<FMMMe
t:⏎ जन म	BLKMKa
w:!	O?/2No
w:%	V=U?-]
w:;	JMJHaK
w:?	~B,BI0
w:aa	6DEK<l
w:aan	U:IBPW
w:aangetekend	EH3aDa
w:aangifte	KB6DT[
w:aankomst	AB8Ie@
w:aanslag	KB=C8b
w:aanvraag	aFT>V>
w:aanvullende	=<T:BY
w:ab	D]>NGX
w:abara	>MTNEY
w:abbiamo	7@6@:t
w:abbonamento	57SV3W
w:abbuchen	7BHIJl
w:abbuchung	]dA67'
w:abc	8EYJBR
w:abende	6IAG6l
w:aber	U;cC2N
w:abgebucht	.v8AB5
w:abgegeben	FN3N;p
w:abgeholt	8@:L=s
w:abgelesen	9D@J]U
w:abgeschlossen	@JXJ?S
w:ablauf	J<ZE+P
w:able	JIW>5P
w:ablesung	@<9J8p
w:abo	QCnCT5
w:abona	oF7:6E
w:abonada	TD@IIZ
w:abonado	.>RK?o
w:abonar	aAP=;C
w:abonará	J4>A4g
w:abone	aGH@:K
w:abonnement	DCMa,]
w:abono	;3kI2R
w:about	3DT<Ya
w:above	ZAZ?*O
w:abre	2CP@2g
w:abrechnung	8IAMFo
w:abrechnungszeitraum	>I8ICr
w:abreise	:G<KUX
w:abri	:J@<i?
w:abrichthobelmaschine	aGLLIA
w:abril	FDcNGB
w:abroad	VI=CaW
w:abschlag	Fc@GCO
w:abschläge	EcLNN:
w:abschnitt	FL<E]S
w:abzug	oECGE:
w:acaba	I8{6N"
w:accept	R:IYi-
w:accepté	CIHFBa
w:acces	JDm9/8
w:accesso	MOAM7p
w:accident	IEMF@]
w:accommodation	<@aEUR
w:acconto	;=LILj
w:accord	=FHDdL
w:account	bO;LFM
w:accreditata	5?CG@k
w:accreditato	6<=>=t
w:accredito	=6@I9t
w:acct	D]@NFR
w:accè	A^9Jd:
w:ach	/=ELHs
w:achat	MKBOId
w:acheté	GJENJc
w:achetée	AD:NDq
w:acht	HN[L]?
w:achterberg	]M>KIY
w:acompt	iSDKE3
w:acompte	Q;DHFY
w:acqua	CM_?BX
w:acquitter	tF=@=/
w:acquittée	/5HKJs
w:acros	aF5H@W
w:act	FNHNLa
w:acta	XHAL9W
w:action	E]7@KY
w:active	>?^E>N
w:activity	@L:JGm
w:actual	7=V>7c
w:acuerdo	:G?B_S
w:ad	]>T^9?
w:addebitata	?Z;J@S
w:addebiteremo	;cQUC9
w:addebito	2o6>5E
w:added	3M?C4p
w:additional	TDVF9Q
w:addres	'C[:Dc
w:adeyemi	=h8EWA
w:adhérent	IKDMHb
w:adhésion	B?EQTY
w:adjust	ALANBi
w:adjustment	6=EGJl
w:admin	Q@LLM[
w:administration	QC:FEc
w:admission	SG<@7j
w:admit	6BcH6L
w:admitt	II?K;l
w:adult	9D[G7S
w:advance	l:I@0A
w:af	Ou[OO"
w:affect	;H7LFp
w:afgegeven	CB8H@j
w:afgeschreven	UT9AGN
w:afgesloten	aC/@PR
w:afgesproken	<?pGA/
w:afreken	DM>MFg
w:afschrijv	*w=@=6
w:afspraak	BF;Ap1
w:after	UE^?;M
w:afternoon	<KDNaI
w:afterward	?DaA5X
w:ag	II;LAd
w:again	EAJ?Gf
w:against	aCPDLC
w:age	>J6I>m
w:agenc	CFAK<i
w:agence	]FY<3I
w:agency	]Cc@R1
w:agent	>BR@Ia
w:aggiornamento	/Dg<DK
w:agm	MB3@RZ
w:agre	_C]A,E
w:agree	SL>HZL
w:agreement	9DcRCP
w:agua	V6KA.k
w:ah	<EN@VV
w:ahorro	DS=D8a
w:ahí	?WZICG
w:ai	LXPD5W
w:aid	D8b?]B
w:aids	CKaKJH
w:airline	@M?JDd
w:airport	@J:MAh
w:alarm	OEC<^W
w:alegacion	BH?BiE
w:algemene	IB@JGg
w:alicante	EF<LHi
w:all	LAD?Ce
w:alla	DU[<IM
w:alle	D=4:mP
w:alleen	-AXHRS
w:allegato	iE5=MA
w:allen	?MDJ@_
w:allergi	8NEHj9
w:allgemeinen	HL?GDe
w:allo	H=]JV=
w:allotment	SI[I?K
w:allow	G=YB)Y
w:allowance	7K@JBm
w:almacén	BFDNBf
w:almansa	bHLLL>
w:aloi	@ADHCg
w:along	P@8GN[
w:already	1A":D~
w:als	YOS[?B
w:alta	:==I>o
w:alten	?BZ7Aa
w:alter	AIJMGe
w:altijd	8b;HAW
w:altri	RRS?/X
w:altro	OamO;"
w:alway	]H=Z:M
w:ambulance	ZH@MEW
w:amend	FK=MIh
w:amici	FH=CRZ
w:amount	_G=E:V
w:an	Q=KGZQ
w:anche	L3DbDW
w:ancora	GG])FZ
w:ander	GXFhAF
w:andere	YAW>YB
w:anderen	6dB8LU
w:andernfall	iHK[H2
w:andrea	hE8GA>
w:angabe	RNDD]?
w:angebot	;G<AU^
w:angekommen	<I<B7r
w:animal	GHDL=f
w:animali	FLAL8n
w:anmeldung	3F,9oG
w:anneli	0]LI;X
w:anni	75Z<JZ
w:annika	GMEN;k
w:anno	-IVa?L
w:announc	?L:NJj
w:annual	DV?JgG
w:annuale	NPG^6R
w:annuel	>SeJB<
w:annuelle	SJP9GU
w:annullato	AG4?:p
w:annulé	:<6S;m
w:annulée	9H;BDl
w:annuo	BO<MEc
w:année	*]d/OB
w:another	@Tj[C8
w:anreise	8@8HfB
w:anruf	DLP^B;
w:ans	*:^9YJ
w:answer	5E,9Cu
w:ante	b0JVd,
w:antelación	<CXK<W
w:anterior	1<@FAu
w:antigüedad	UG<>YN
w:antiviru	FMaKCI
w:antonio	GNOL>]
w:antrag	KEW0bD
w:anträge	AK?FcD
w:antwort	1I5PYY
w:anualidad	@VUM?K
w:anulada	7>2/=x
w:any	G8NEhK
w:anybody	SLaK=D
w:anyone	]J:;aA
w:anyth	WAG7dC
w:anzahlung	U>AF8V
w:aperta	o@8A<:
w:aperti	DGAF<j
w:apertura	@J=HYZ
w:apk	38]B9R
w:app	S3^aM5
w:appareil	<KQGaE
w:appeal	>:27pJ
w:appear	PG4DNZ
w:appel	d?>W<@
w:appli	IA[C:U
w:applica	?MRCZK
w:applicable	@@>LLk
w:applicant	8MALBi
w:application	J@;7X[
w:apply	%C_:UZ
w:appointment	7<UAXT
w:approv	?96AJr
w:approval	?JbL>E
w:approvato	BJCM>l
w:apr	a@HE8F
w:apre	A?5X/i
w:aprobó	@GBL:m
w:aprè	I+mZ"@
w:apt	:KQJ>a
w:aquí	SE;aT@
w:arbeiten	AKGLAh
w:arbeitsprei	KH?MHg
w:arbeitsverhältni	HNcMG?
w:area	>JNM6i
w:aren't	?JIA<f
w:arequipa	?E>KDm
w:around	;IEC*p
w:arrangement	]@UH=I
w:arrear	<V5@;f
w:arrendamiento	EJmHE6
w:arriendo	@JfW?9
w:arriv	R@"A(z
w:arriva	B?e=1X
w:arrival	R7+Cj:
w:arrivata	RB;UCY
w:arrivato	=FENAj
w:arrive	Q7Z;1a
w:arrivera	?@XGC^
w:arrivo	@@=Hh<
w:arrivé	7G<H<p
w:arrivée	BA6HaG
w:arrêter	>J4m4C
w:arrêté	FJ:JDk
w:art	G<VKaE
w:as	TTW@IJ
w:asamblea	AE7IbF
w:ascensor	SAEF7a
w:asciende	FKKOIa
w:ash	;L@KAl
w:aside	ULRK3O
w:ask	K>PE^I
w:asked	M@BH'd
w:asking	=I:;6n
w:asks	dF:Y?C
w:assegno	O8HLDZ
w:assemblea	<GBIEc
w:assembly	CI>KM_
w:assemblée	BI@GZL
w:assess	TC=H?a
w:assessment	DC99aX
w:assicurazioni	CD:JIg
w:assistant	LN:OKh
w:assistenza	JKFL@a
w:association	MG@IaQ
w:assurance	@>KR;_
w:así	GaRJ6L
w:atelier	EKSJb@
w:atención	<BCKGl
w:atm	<EHLCm
w:attach	cIBGQP
w:attend	O>%<aZ
w:attendiamo	hAIJK8
w:attendu	oBCDZ-
w:attention	;FWGUS
w:attestation	9=MHAa
w:attiva	<E[9=_
w:attorney	WLdJE;
w:auch	7>T5.j
w:auction	BD.IJn
w:auf	Y1aN,U
w:auffrischung	8?[JXE
w:aufhören	DLUa:?
w:aufnahme	LNAOLc
w:auftrag	PBNQ6a
w:aug	GMINNb
w:aumento	=B4IVf
w:aunt	YM=MLW
w:auntie	6H=JbD
w:aura	4]:FTQ
w:aus	(GoW-S
w:ausgabe	9:OJ@_
w:ausgeführt	=E?MHl
w:ausgeglichen	L@E@Id
w:ausgestellt	?EGI<r
w:ausgleich	^]B@8<
w:aushang	MFWE;S
w:aussi	@?KA_K
w:australia	@LNK?d
w:austritt	6B>k8N
w:auswei	AHeCW6
w:auszahlung	"11C7~
w:author	=IAM2q
w:authority	TJgJL8
w:auto	CQIgCN
w:autolettura	<I7JgA
w:automatic	,f.A=Y
w:automatically	FKDd>T
w:automatico	?aSJ=L
w:automatische	EfBEU9
w:automática	8S9[?]
w:automático	5oDLF6
w:autopay	&t[B;0
w:autr	GBF><e
w:autre	=JaD>G
w:autumn	I=Ra4T
w:aux	;SO7@a
w:available	O=U@>U
w:avant	T0Qaa9
w:avanti	BKd>@E
w:ave	bJeLE3
w:avec	_79<l=
w:avenue	GMIN=i
w:avis	:6G_9]
w:avise	8IQPc5
w:aviso	89Ad.b
w:avoid	PIObR<
w:avon	;>6EXa
w:avvisa	MKCKBc
w:avviso	EY>;:]
w:avíseno	6L:iP8
w:award	B>PDMX
w:away	F5NGGa
w:año	MSIh.I
w:años	NLaE4M
w:b	F8c<SH
w:baby	D>*DBq
w:bachelor	@K?M?h
w:back	1AN<lT
w:badge	H9m:5C
w:bag	?EeAGE
w:bags	<N8L;o
w:bail	@=WM4U
w:baja	97Vo,C
w:balanc	fGKMK>
w:balance	TAXF9W
w:balie	hDV2@A
w:ballot	,H-FjL
w:banca	JBNF@d
w:bancaire	I=XD=_
w:banco	?_I6LP
w:bancomat	9:FJHn
w:bancontact	7TUG@a
w:band	kC9G,I
w:bank	aX5>>T
w:banque	HL:GCd
w:bar	J>5?Ob
w:barca	:EcV7=
w:barcode	1L=NAr
w:bari	BE8J5s
w:barn	DIBI4f
w:base	1<Y@2f
w:based	eG3MF^
w:basic	?HYG]?
w:basta	dQPh))
w:batch	:H=J=p
w:bath	9G[K:[
w:battery	;FdJY>
w:bautizo	FI>M>n
w:bay	1]MTMO
w:bb	BMENKd
w:beach	BJUM?a
w:beantragen	OCS7FY
w:bear	WG.GO^
w:beat	>F=LCn
w:becom	^EVG@H
w:become	7FaESN
w:bedarf	EMaEIF
w:bedingungen	HH>ZBa
w:bedrag	^T0=.V
w:bedroom	;N:OaK
w:bee	NL>Kd>
w:been	H@@HGj
w:before	T@UINK
w:beforehand	bLYLG6
w:befristet	5A^;+R
w:befund	HLKNLa
w:began	O?.F?p
w:begin	::QNTV
w:beginn	=WSBWK
w:beginnen	^U@HV@
w:beginnt	AGOD9^
w:begint	>>DQdD
w:begleichen	q@T>88
w:beglichen	^F6B@S
w:begonnen	A>Qa>U
w:begun	VAOG>P
w:behalve	IF=INa
w:behandel	AFHMIg
w:behandlung	;J=LEp
w:behind	NAg@KD
w:bei	aJCA_<
w:beide	BK9EUa
w:being	[@ZQ%H
w:beitrag	IQ:D<a
w:beitragsrechnung	7=?F?n
w:bekannten	EGLKKa
w:bekommen	@?>?Sd
w:bel	7E7^Ba
w:belastung	7f;E>J
w:bell	]H:H8Q
w:bellinzona	SG<KC_
w:below	SV3XQG
w:belt	KA8AbK
w:ben	JC>G=i
w:benedizione	EL@L5q
w:benefit	G:fE6L
w:bent	%WPZa>
w:bereit	:BKE=h
w:bericht	=B4<2t
w:berth	iDRa67
w:berücksichtigt	5I8?2s
w:bescheid	OA?YTJ
w:besoin	=L>]j3
w:besprochen	D<aEYI
w:best	0JAD<j
w:beste	;IOLaA
w:besteht	DISa>I
w:besteld	BD<L:p
w:bestell	FBEJCd
w:bestellen	9E7SVT
w:bestellt	I?Ga3[
w:besten	fJECQ>
w:bestätigen	@E[BOQ
w:betaal	s=7N0;
w:betaald	e7O>%J
w:betaaldatum	QL9=;U
w:betaalt	j_B8H4
w:betaaltermijn	_97EFL
w:betal	N]]:H=
w:betalen	[5HC7T
w:beto	TLDD:^
w:betrag	Pg7DAI
w:betreff	>EAH@h
w:betrieb	DITE<[
w:betriebsferien	GM=JDf
w:betriebskostenabrechnung	HKEMHf
w:betrifft	FIDDCd
w:between	AG/IWk
w:beurt	4;=H^M
w:beyond	2GfE4E
w:bezahlen	iL<P3D
w:bezahlt	-4WN7q
w:bezwaar	<F76aa
w:biblioteca	BK>F@h
w:bici	F?FMUY
w:bicycl	3L;Nj?
w:bicycle	:JGJZW
w:bien	o2*76O
w:big	9L:JNf
w:bij	DDL_[@
w:bijdrage	^6<Y?I
w:bijna	C@hLB>
w:bike	=SYEaC
w:bilbao	;EAJCi
w:bill	aJ?F<T
w:billet	<B>?YZ
w:binnen	a*EQPC
w:bins	;A2I=t
w:birch	CMHONc
w:bird	JC6KXa
w:birth	?MDMUf
w:birthday	?FTG,a
w:bis	M9KOZR
w:biscuit	BCVJ<a
w:biscuit's	CI8JAl
w:bisher	JJ:KJh
w:bisogno	[Y_J6:
w:bit	ZH]AW<
w:bite	Z>MNDM
w:bitte	]=;Pb8
w:bitten	]DA=a;
w:bizum	rA342A
w:black	=G;H[R
w:bleiben	-@h4+a
w:bleibt	H<BPG^
w:bles	bY=KE>
w:blijft	YFVO&J
w:blijven	6EaN.O
w:bloccato	;QKDWS
w:block	;D_EZG
w:blood	6B@A]R
w:blue	YBT@BK
w:board	B>,C^a
w:body	KJ:GaP
w:boete	ADEKAf
w:boiler	Q8FBJa
w:bollettino	k=3D@@
w:bollino	:BaD:S
w:bollo	3:e@;_
w:bolzano	=D@MGf
w:bon	A:O0cM
w:bond	Q3XB2T
w:bonifico	a%37-V
w:bonu	-@I>Xe
w:book	W=F>YO
w:booking	=L9K]L
w:booster	.<FAoG
w:boot	9HWH_A
w:borgo	FIDK?d
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CRAc5
w:bottl	@G<DNc
w:bottle	?MIM]V
w:bought	S4IDGa
w:bound	5N6aUQ
w:bowl	NKVF:X
w:box	-OnYJB
w:boxe	/AVFUR
w:boîte	XR97Da
w:bpay	^@MH?M
w:branch	>@>DQn
w:bras	@GBJ8k
w:brauchen	IRL^_2
w:break	@AGafA
w:breakdown	2AiEG?
w:breakfast	QH3JM[
w:brest	HG8K>m
w:bridge	4CDF9i
w:brief	0;VUI]
w:briefje	6GRaU<
w:bring	h705^C
w:british	9DLGVc
w:broadband	9_ZF6P
w:broker	X;8DaR
w:brother	6KCJ9m
w:brought	OA;HRY
w:btw	:QKJAa
w:buchen	]p<TB"
w:buchung	<D>L^P
w:budget	>JBNFp
w:build	X@MF8O
w:builder	HK.B7o
w:built	<J7I<p
w:bulb	QKBM@a
w:bulk	=bKNEC
w:bulletin	O>9HK]
w:bureau	lF<C1Z
w:bureaux	GJ>U@a
w:burgo	DM;OAa
w:burn	>IDM7p
w:burst	6G8IY[
w:bus	K1RF;a
w:buse	<H?E;k
w:busines	b?LB<G
w:busta	PaH>^;
w:but	SB4=9n
w:buy	2?I>6m
w:buyer	L@3E]T
w:büro	UGU;5[
w:c	PDQ81a
w:c'est	UHDf;E
w:c'è	0CGaI[
w:ca	WCII8X
w:cabin	IJYJ@V
w:cabinet	L]SEV=
w:cachet	@JO^;J
w:cada	/L<[4e
w:cadeau	U?:A3k
w:caduca	,5n=N=
w:caducidad	;;c@AI
w:café	TE:AdE
w:caisse	Rc2ES?
w:caja	BaA7WI
w:cake	KF5G+m
w:calai	7KLOIi
w:caldaia	=IX;G]
w:caldera	DC=H9j
w:calendar	b@,?OL
w:calendario	YT;I>Q
w:calendrier	<GVK<c
w:california	GNFN>g
w:call	^@GX;P
w:calle	@FMF2l
w:calçotada	AGAJo0
w:cambia	-P[NPO
w:cambiar	IMGNFc
w:cambio	5B<DhF
w:came	4?.H3~
w:camera	DK@M9k
w:camp	:@,AhH
w:campaña	HLdMJ?
w:can	Q?HK]L
w:can't	D<b5i;
w:canada	G>];5S
w:canal	=FCI[X
w:cancel	:M3pa9
w:cancela	JIU[B;
w:cancelación	D>_9g0
w:cancelado	I@36@m
w:cancelar	cHCGT6
w:cancelaremo	rIF9?/
w:cancell	L5EM5i
w:cancellation	N>(dOK
w:candidat	WN?J?T
w:candlelight	<H>D9k
w:cannot	XEq@/1
w:canon	QH=HWY
w:canone	Dc9@.W
w:cantidad	eA@JAI
w:cantine	WE8>4^
w:caparra	TUEG;N
w:capital	1R@CAc
w:caption	HbK^J3
w:car	*PaQbC
w:card	ISYM;Q
w:cardinal	?JaMGV
w:care	D@h9CJ
w:caretaker	CJ:BaU
w:carga	3h3>2T
w:cargaremo	^dILC1
w:cargará	UT@E?H
w:cargo	2fXNCE
w:carico	Ha=I;J
w:carnaval	HDHMBe
w:carnevale	EI9JO[
w:carnot	DL:I<l
w:carol	5FW@=j
w:carpet	>N9KUa
w:carri	=VCPZT
w:carry	@IjcL4
w:cars	BJ3JaM
w:cart	WV7A<W
w:carta	&rZ<"F
w:carte	OFU=OU
w:cas	6JH4Sh
w:casa	,=M6rF
w:case	J73d5_
w:casella	GHf?CA
w:cash	n7.<1N
w:cashback	8H@OKl
w:cashier	aJ=I6]
w:caso	1XJO]N
w:cassa	aBK=a9
w:castle	BL[J>M
w:cat	AKIMEa
w:causa	@@;?Xa
w:ce	aTJFKC
w:ceas	5CxB>+
w:cease	3@{I5(
w:cela	@IaAa<
w:cellar	4E3_/f
w:celle	>EaIAJ
w:celui	]LNDa8
w:cemetery	GGFI@a
w:cena	>BH?YU
w:cent	8DP[-h
w:centrale	<:d>1P
w:centre	5FA=Qg
w:centro	7AOBM]
w:ceremony	=J@MUW
w:cerrada	6D<I=t
w:cerrado	7D8D7s
w:cerramo	[A8X7N
w:certifi	_N_MD:
w:certificado	:ERa6L
w:certificate	3Aa=JQ
w:certify	7H@KAp
w:ces	RD>HYK
w:cessa	EGn=C3
w:cessera	GAgCA?
w:cesserà	=AZB:P
w:chacun	Bd8B?O
w:chair	KB7FVT
w:chambre	CH;JaI
w:chang	<MH0fV
w:change	4069yK
w:channel	Y@XEDF
w:chantier	eG8GEU
w:chaque	1b99Wa
w:charg	Em9Y1L
w:charge	dRCV:E
w:charity	FI7Je[
w:chat	5C>EVj
w:che	MeMFFH
w:check	LIL9PV
w:cheer	:HHKBk
w:cheese	J>7JOb
w:chequ	ca7?S2
w:cheque	fG::JI
w:chez	=7>MW^
w:chf	XTK85R
w:chi	.4MZMY
w:chiavi	@JQaOH
w:chicken	8JH>Ra
w:chiediamo	kGBEM1
w:child	V?GLOP
w:child's	RBTG?T
w:childcare	WMcM@=
w:children	AHQJ>^
w:chimney	:KE?@j
w:chinese	JN>MaG
w:chiude	=SgA2A
w:chiudiamo	GI<>2j
w:chiusa	7H6D5z
w:chiusi	IKCL@f
w:chiuso	EE6A7v
w:chiusura	WE6C6_
w:choir	VF[G7K
w:choose	';Z7l6
w:chp	DKHK=j
w:chrg	EJJNKa
w:christma	FU,?#n
w:church	PA8H6a
w:chèque	mG/7+I
w:ci	UG6NZN
w:cialde	FKeJ:A
w:ciclo	ILaJGD
w:cierra	K3_;-V
w:cimitero	EN;H5o
w:cinco	5<UA7[
w:cinq	CLHBAb
w:circular	<J;JIk
w:circulation	LNKNDa
w:cirugía	AH;L[Q
w:cita	5>;CTZ
w:citation	]MaF@=
w:citizen	VL@C^G
w:city	AC2J2v
w:civil	<CaHZF
w:claim	1MN8jU
w:clas	>7V9PV
w:class	]H5H8_
w:classe	0C2DJo
w:clause	QHIL>X
w:clean	OA?I4g
w:clear	k;:;BJ
w:clearance	3GHH?e
w:clerk	_H5B,a
w:client	b=LV@E
w:client's	FN<MGd
w:clinic	)?9AcV
w:cliënte	;?[F:T
w:clock	KK9I]M
w:clos	Q=LBOZ
w:close	P5QgV;
w:cloud	<AiC4A
w:club	E7MTUS
w:club's	@KaLDJ
w:clubhouse	NH<IfE
w:cm	<LAJ9o
w:co	V6TCUE
w:coach	V=15PY
w:cobertura	77h:'T
w:cobra	[aSDB1
w:cobrado	7<:ICx
w:cobran	ZE=K=Y
w:cobrar	NX9@aK
w:cobraremo	Wa9W>?
w:cobrará	3]NJ@S
w:cobro	Rg9@9<
w:coche	9@?EEq
w:code	<:KAeS
w:codice	@BSF@^
w:coffee	;H7J2v
w:cold	9MDJ=m
w:colette	AbFLW=
w:coli	9J:ITe
w:colin	CF:I2m
w:collect	Mu(BT9
w:collecte	=GBK2u
w:collection	SVA8@U
w:college	cE]<G;
w:collège	FNGIbC
w:colonia	8ASH9a
w:colour	8IXD5g
w:com	K=T:NS
w:come	UXZ;JD
w:comedor	4X[JFR
w:comité	CILYi4
w:commande	YB@W?S
w:comme	McXS[/
w:commenc	2BXF=Y
w:commence	9H6GW_
w:commencement	EF=L9s
w:comment	0I1:vB
w:commission	3@@D@n
w:committee	KD-9Uc
w:communication	_D=C8W
w:communion	DKGM;l
w:community	8EAHW_
w:como	Y^Q]";
w:company	?a3>7k
w:compañía	CCER8c
w:competition	?J@HXT
w:complaint	NG;I9f
w:complet	,@_G4]
w:complete	PGB<aI
w:completion	U@NG?Q
w:compra	5?V@9b
w:compreso	WRUdE.
w:compri	6>V@ZM
w:comprobante	<FBC]V
w:compt	lC:F:=
w:compte	Gb5PDL
w:compter	Q78?Wb
w:compteur	FF?A^O
w:comune	1<F6Lm
w:comunica	PIYW<L
w:comunidad	SUSG9Q
w:con	VDP7TO
w:concedida	9>cFCR
w:concepto	3ECKJq
w:concern	7M?IBo
w:concert	A@0BKf
w:concession	:K_JXB
w:concessione	9EnC38
w:concierto	IJHKbA
w:conclud	9EvE>.
w:conclude	BEeFBA
w:concluye	>8eB=F
w:condicion	;EOTUP
w:condition	@@V>I[
w:condizioni	aU8TAV
w:condotta	FOJOBc
w:conexión	6H^JOR
w:confermiamo	BBQHg<
w:conferr	@J<M=l
w:confidential	CH:JBk
w:confidentiality	IMBKLb
w:confirm	HB4Da^
w:confirmamo	ECQIaG
w:confirmation	<E?E=j
w:conforme	:>3EWf
w:conformément	CLAgAD
w:conguaglio	GKINLb
w:congé	(=rJ,J
w:consegna	QB;EHZ
w:consegnato	9EXK9a
w:consent	2Ja;f>
w:consignar	dMH?CK
w:consommation	GJGNMd
w:constaté	fCGKAD
w:consular	cLBJZ4
w:consult	2EaJ?g
w:consultation	HD5I:n
w:consumer	>MIJaS
w:consumi	<XAME]
w:consumo	C<OK^J
w:contact	.GICUa
w:contant	:D?MAn
w:contanti	NA?KDZ
w:contatore	WGB6]G
w:conteggio	aA0JAV
w:content	@?MFN^
w:contest	SN;<_^
w:conti	lD?C0D
w:continu	;JOX?Z
w:continue	WAeVO(
w:continuou	>J6HFn
w:conto	<i"J@U
w:contract	=BjO7J
w:contractor	8M;A5k
w:contrario	,QTOSO
w:contrassegno	DJ^J8N
w:contrat	V>ZG0Q
w:contratto	@GZP<S
w:contre	3ZfBH:
w:contribute	>F>I^P
w:contributie	YL?UAL
w:contribution	b?.C5Q
w:contributo	=ZGMBX
w:control	9X<Ia^
w:controle	8C@EbP
w:controllo	42-8fS
w:contrôle	A=g5NB
w:convenu	aF]F;F
w:convocatoria	DJCKe@
w:convocazione	;H<KWT
w:cook	AH=J_H
w:copertura	OO^IJ@
w:copi	?G.@lR
w:copia	8DV8dI
w:copie	4EMMVX
w:copre	<Zq?>,
w:copy	0CIAW^
w:corn	JG?J1m
w:corner	XEDI>Y
w:cornwall	HOINJa
w:corporation	]B6G<Q
w:correction	IJ=Ej:
w:corrente	?]^E9I
w:correo	AEUd:A
w:corriente	8Da;SM
w:corrispondere	aIBF?U
w:corso	RGa7"H
w:corte	GA=H:o
w:cortesia	UH?Ja?
w:cortile	:E<BaN
w:cosa	c[TDM3
w:cost	hD-@DQ
w:costa	?XO>aE
w:costi	@F6[Ca
w:costo	5aSXII
w:così	5C9TQ]
w:cotisation	HZQA:V
w:cottage	gHIK@E
w:cough	dLULX9
w:could	gB#>?X
w:council	4?N?>n
w:count	c;)<VG
w:counter	j;K@R6
w:country	?LaHBL
w:county	NAIG3a
w:coupon	M@'EBt
w:coupure	XFBD:_
w:coupée	;G=L7u
w:cour	E=a?PN
w:courant	Y^DJ@?
w:courier	2D8N5s
w:courrier	,7Ie8d
w:course	)>ND^Y
w:court	S;SAUM
w:couvert	LEd53H
w:couverture	?BjF5<
w:cover	IEiI>D
w:coverage	D>k6N;
w:cr	;?LNIp
w:crack	QJaKEB
w:crat	<J3aYD
w:credit	A3bA>_
w:credito	:]ZC8S
w:crew	QJLK@X
w:cros	aJGJ=N
w:cross	2H<H>v
w:crouch	JKDNHd
w:crown	'@RGfE
w:crédit	BDIKIg
w:crédito	<^8JaD
w:cs	:K5J>q
w:cualquier	SDWA[@
w:cubierta	;FeB9D
w:cubre	1Ji<7E
w:cuenta	Xo'4<D
w:cui	FFNJ?a
w:cuisine	CM<C=f
w:cumple	CCg?EB
w:cuota	Sl44.N
w:current	E;ZBFU
w:currently	JL@NKd
w:curso	U:U>VF
w:customer	IKWA2W
w:cut	m<"<QM
w:cutt	BIAN9f
w:cycle	=F;IGk
w:cylinder	YKAL<U
w:d	4:Y?+d
w:d'accordo	DD>]1i
w:d'assurance	G>dHCE
w:d'auto	:J@<i?
w:d'avance	6IIZBg
w:d'eau	9EVFWP
w:d'effet	GH<LFl
w:d'envoi	=JEJ?j
w:d'essai	AGDJFf
w:d'expiration	<CVIDP
w:d'hiver	>ETH:[
w:d'ici	e)8VRB
w:d'identité	7HP<r(
w:d'inverno	<EKKeA
w:d'office	:LWa@A
w:d'une	@K7JSd
w:d'échéance	VZPID@
w:d'être	=X?D]R
w:d'œuvre	IHcH?>
w:daar	7B@>]a
w:daarna	OO^/[:
w:daarom	XFaH?J
w:dafür	SF3VQM
w:dag	7QYOMO
w:dagen	R>e@:B
w:dagteken	BG@LDr
w:dai	1bM;W@
w:daily	1H3CTt
w:dak	CG>K[S
w:dal	HWCY?X
w:dall	CI@G:j
w:dalla	3a2THY
w:dalle	B=NIH^
w:damit	=ZIAaP
w:damo	BFQ8YV
w:dan	c;bLW-
w:dana	CKCLBj
w:danach	=Zea?&
w:dance	AF<H>k
w:dank	CCBHBj
w:danke	X;GIAY
w:dankend	8=HLKg
w:dann	YRNYV8
w:dans	]DJa4M
w:darauf	DJFf@E
w:dare	>@IFaN
w:darin	7J:=?n
w:dark	:?iAA;
w:das	NRUY=I
w:dass	I>:XXS
w:dat	CZVb0M
w:data	G^H@7Y
w:dated	JD@G>p
w:datum	G@IJWT
w:daté	>JOOMd
w:dauer	<HYG?R
w:dauerauftrag	gZ@J@7
w:dauert	AJfD=I
w:daughter	HF:I@h
w:daughter's	SK=MG_
w:davon	^B8]=D
w:days	[CQ<PJ
w:dazu	9L6@dK
w:dd	XA<J=a
w:dead	I>nH7=
w:deadline	Q2%IiD
w:deal	6:T?4a
w:dear	MON;<[
w:death	;L]JFJ
w:debe	c9QX+A
w:deberá	bBVJU/
w:debit	L~9?7,
w:debito	i;8K>?
w:debt	dE5@[8
w:dec	>IENAk
w:december	8^?a>Y
w:decide	@L7?7l
w:decir	>AOW5[
w:decision	,F;=Gq
w:declan	eFD?IP
w:declaración	MI<?:c
w:declaration	;DRDdK
w:declin	?@RONa
w:decorre	MLU@GP
w:decorrenza	6=bA1L
w:decreto	EKBMBd
w:deduct	Mk;JCB
w:deductible	4HOEBe
w:deduction	W43B1W
w:deed	HD;@Dc
w:deel	Zd:H;1
w:defendant	;G9E7m
w:degli	CE;KVU
w:degree	>J7F^]
w:dei	B_+5aL
w:dein	9@D=Qa
w:deine	5C@46q
w:deinen	:OO>=a
w:deje	JHU[Q>
w:delay	9K8LUh
w:delet	8HZII^
w:delhi	DIHMGe
w:delinquent	h:0E?F
w:deliver	B@:PWY
w:deliveri	?K;K@j
w:delivery	D7F?Kb
w:della	=KEOEd
w:delle	@5KNdJ
w:dello	KK[F;Y
w:delà	QCl>;4
w:dem	USPB7Q
w:demand	dE;G;I
w:demande	BNM9aI
w:demander	-I0aP^
w:demandé	2TVDAW
w:demeure	bEEGGL
w:denise	eH?@Z?
w:denn	6BQi6F
w:dental	6B^@(^
w:dentro	>HK8Z[
w:dep	=@BM6n
w:depart	0HJJaI
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7V
w:depot	GK9JIh
w:depto	?HUICU
w:depui	N>(X+q
w:depósito	18gE<Q
w:derecho	=BaF=M
w:dernier	R3MX>S
w:dernière	L_UD3@
w:derrama	ic2G<*
w:derzeit	KDaEGL
w:des	H97H]a
w:descontará	6e<G?J
w:description	N@EGE]
w:descuento	PNJ?5Z
w:desde	6FLQ;h
w:desea	:H]V4K
w:deshalb	SJh?78
w:desidera	8CdBGR
w:design	CMDNDa
w:desk	]?aWC<
w:despué	79baa7
w:dessou	5XKQ:^
w:detail	<AXCYV
w:detalle	5[A?aH
w:deurwaarder	[F?F<S
w:deux	a7dC9E
w:deuxième	I]8G<W
w:devant	BE8J=m
w:deve	YO^[8@
w:development	>LaKBR
w:devez	ZE;[;E
w:devi	<B/H]b
w:devic	=BQ[@N
w:device	C>dMOH
w:devolución	O?7B]L
w:devolver	5>9>o;
w:devolveremo	2CHG<p
w:devuelto	-.@KA~
w:dex	ILCGIa
w:deze	Y9HNZI
w:dezember	>DD@_Y
w:di	WQF?VJ
w:diary	WM=HXQ
w:dica	4FJ^N@
w:dice	8CTY6T
w:dicembre	Ka9B9L
w:dich	GDXEa=
w:dicht	>H+F/|
w:diciembre	BI3=Rb
w:did	%F(@4~
w:didn't	7J9K?o
w:died	DKCLAe
w:dienst	@F?L>p
w:dienstag	8?0@i@
w:dient	kJ]C<4
w:dies	>9qWL5
w:diese	N[VKU8
w:diesem	:WAAU^
w:diesen	AYG9ZS
w:dieser	ZKVF[<
w:difference	^a<H2A
w:dimanche	?G?LYV
w:dimissioni	=ABWXP
w:dinero	f=S*G@
w:dinner	:<4FTf
w:dinsdag	AC3?mE
w:dipendente	CH8LBm
w:dir	1<[><e
w:dire	SHWa;7
w:direct	"u=?RX
w:direction	8D/O5s
w:directly	FNIOIa
w:director	[L@I_B
w:dis	8I_c48
w:disappear	/8VCZM
w:disattiva	<K:m;7
w:disc	DIgLE;
w:discharg	TF4F7k
w:discharge	XD.@XN
w:disclosure	BJ>FEi
w:disconnect	1>XIFW
w:disconnection	kLAGFE
w:discount	[=N>6P
w:disdetta	AJNf/K
w:disdetto	QLa@GN
w:dishwasher	>K>L?i
w:dispatch	<GAH>i
w:display	?LOM>a
w:disponibile	j?HDBB
w:disregard	#JBC?~
w:district	7E4@)x
w:dit	cUVNK3
w:dite	3J3[Oa
w:ditta	?G8F6m
w:dividend	*JFLBq
w:divieto	LMIN>e
w:dni	7BU<_K
w:do	XYRMU:
w:dob	:D3I;~
w:doc	9JHNKl
w:doce	FABd>K
w:doctor	1aEKQK
w:document	0A<CcX
w:documento	IBO=Ha
w:doe	N@1fS>
w:doen	UO<7^F
w:does	dE]@+@
w:doesn't	YHT?[B
w:doet	8BK^OQ
w:dog	GIQG;^
w:doing	>N>NKl
w:doit	Z?FW<Q
w:doivent	aBACa<
w:dollar	_AGC*S
w:dolor	JMaNLB
w:dom	FHCKCc
w:domain	IRaL9I
w:domanda	7J]9b=
w:domenica	QH4:fB
w:domicile	86UB7l
w:domiciliado	5RDKI]
w:domiciliation	Oa:G@E
w:domicilio	8@<=iJ
w:domiciliër	)s0>6B
w:donation	1U=G8k
w:donc	WMKQ:S
w:donderdag	V;8BaD
w:done	;;L=Ki
w:donnerstag	AM:K3u
w:donné	<Eh5?K
w:dont	RCCI?^
w:door	HL:EOa
w:dopo	Q:]]G@
w:dort	>I@EYW
w:dos	bN5C?X
w:dose	'3I?hQ
w:dossier	?=O@Y[
w:double	+D0?__
w:dove	9L9X;e
w:dover	7KLOIi
w:dovrà	gKFa=2
w:dovuto	KEE>]_
w:down	U6];LF
w:download	>KbEZ5
w:dr	M:?AOa
w:draft	e]2<T8
w:dran	^?3ARW
w:drauf	SK]?<O
w:draw	[9IDDV
w:drawn	d;7KAL
w:drei	J:h8a:
w:drie	_8]@9H
w:drink	-GLC5l
w:driv	BFb@ZH
w:drive	B@^?@V
w:driver	XE=DSQ
w:driver's	IM@BS[
w:droit	J3RN+]
w:drop	a?DEUE
w:dropp	S?PH=S
w:dry	-CWBPW
w:dt	Y:5E4V
w:du	FNBGLg
w:dublin	BLFL-q
w:due	W>JC^F
w:dues	aX.?%Q
w:dura	;GbJ4N
w:duración	7Hf?CG
w:durante	FI=K=j
w:durarán	FJ?JCf
w:durata	8?z9,4
w:durch	N>V[4K
w:durée	5;b73M
w:duty	SEB@:Z
w:dwarka	CIHMHf
w:dès	?JJ>[O
w:débit	?k4BOF
w:débito	5u7B>6
w:débité	@n>Z>.
w:début	>M>F<h
w:débute	?KB[Aa
w:décembre	S96ChB
w:défaut	L>a]8<
w:délai	XFPQY?
w:délivrée	DE>K@i
w:départ	<CHHWT
w:déplacé	EL;JAi
w:déposer	]CL5_6
w:déposé	7[6DQS
w:dépôt	=V4IVS
w:días	AEjF+J
w:dû	TS;ESI
w:dürfen	aAU?[(
w:each	fb4BL<
w:earlier	@DY>J[
w:earliest	CC2@Tb
w:early	&AEBPm
w:earn	)@dE8N
w:east	>:II7m
w:easter	<GO@Oa
w:eat	BK<FMe
w:eaux	KK@NEh
w:ecco	dDAMGJ
w:edition	;DDLEi
w:ee	4E;B5r
w:eee	@H@H?g
w:een	.5HOfU
w:eens	;GACaQ
w:eerst	8c?B9W
w:eerste	YaF:Z<
w:efectivo	WFPI@P
w:efecto	Y3R:.T
w:effect	:@[@/Y
w:effective	H=HC:c
w:effectuer	Y=g<@-
w:eft	bB>J6I
w:eftpo	7BNONk
w:egger	FI>NJf
w:eigenanteil	e=BF=E
w:eight	5F_BB[
w:ein	Ha?aDJ
w:eind	WE9A]H
w:eindafreken	CF?MFh
w:einddatum	79s?24
w:einde	9@pVU%
w:eindigt	=OZ96Q
w:eine	R9=BL_
w:einen	[CMP:T
w:einer	^>^P?1
w:einfach	aa[I5=
w:eingang	a<1YLB
w:eingegangen	<E5K4u
w:eingeht	dIFX>4
w:eingelangt	INFSGa
w:eingetroffen	BL8a3h
w:eingezogen	Qa:DF;
w:einkommensteuer	b=?ICE
w:einlösbar	8B[=OL
w:einmal	PF:GBc
w:einschließlich	YAE_N7
w:einspruch	9N;>r-
w:eintritt	<A:D6u
w:einverstanden	RJ@e?8
w:einzahlung	]6=F@L
w:einzug	@YVIEN
w:einzureichen	1M5:v+
w:einzuzahlen	qF2B45
w:either	SCc?CI
w:election	5HPJ7a
w:electric	SH:K8l
w:electrical	DJQL>a
w:electricity	D:]AIR
w:electronic	9JRO_O
w:eleven	OIAKGa
w:elk	GKV>CY
w:elke	NYc7K>
w:ella	?Q_K?H
w:elle	MTbD;K
w:else	RG[,FU
w:eltern	5HBD3o
w:elterncafé	DKHLbB
w:em	D9Q@4^
w:email	/CV^XL
w:embassy	aKAH9K
w:emergency	8DGJCo
w:emessa	DEFK?k
w:emesso	@DCLAe
w:emi	Z^7I>E
w:emisión	3?VG;[
w:emissione	9=AI7l
w:emitida	@DDLEh
w:emitido	;B;K=p
w:empieza	^;QR[>
w:employ	VL@LCZ
w:employee	?K=FEm
w:employer	%H>@?~
w:employment	=Ga?;T
w:empti	aE9D[B
w:empty	CE]:BW
w:encaissé	6EKOMk
w:encargo	B>[JCM
w:enclos	;EJBdR
w:encore	O?<ZEX
w:end	O<V].P
w:ende	IBY82R
w:ended	NA1>8q
w:endet	E3[XDE
w:ending	>beE;B
w:endorsement	BJ<MAi
w:ends	.5vB4E
w:ene	cEABCA
w:energie	IJCK@e
w:energy	]L=?5X
w:enero	Cf5;-T
w:enfant	>JaId:
w:engineer	#=M;hP
w:enjoy	-AYA.m
w:enough	F[:d8R
w:enrol	JM:AYV
w:enrollment	AH@F?k
w:ensuite	<[aA?F
w:entenderá	FJ7_Fa
w:entfällt	798ATk
w:entgelt	8E@GHm
w:entitl	.AkH;D
w:entlassung	LNBOLc
w:entra	=BQF;Z
w:entrada	1<*[l9
w:entre	A*%?aY
w:entrega	[2+UaB
w:entregado	DGDN>j
w:entretien	:AH@eF
w:entri	_EKA_5
w:entrichten	oB5B9;
w:entro	b3@^Z5
w:entry	[@T@CI
w:entré	JLIOIb
w:entrée	A@9I:m
w:envelop	IJ:K3f
w:envelope	lCU?K2
w:envelopje	aLAH:O
w:envoyé	>GBI;l
w:equal	dEDH^5
w:er	[M@QFN
w:era	(40=0~
w:erfolgt	9O<C_Y
w:erhalten	26W:7o
w:erinnerung	@EJCCc
w:erklärung	0AAFo8
w:erledigt	JKKMDa
w:erlischt	;@l[<,
w:erneuern	HV;DG_
w:erneuert	DLEKLb
w:erop	bG[D<>
w:erreichbar	GMEHBf
w:erreur	ECGJId
w:error	8E5Ddc
w:erst	1V:]<i
w:erste	Gg)?1Y
w:erstellt	>H>M@l
w:ersten	^a;D<;
w:erstlaufzeit	FJQ6EX
w:erstmal	;fd3D6
w:erteilt	VRCC@Y
w:erwarten	g?@FY8
w:esa	3<]R<W
w:esce	CE>J<n
w:escompte	ML@NMU
w:escrito	@>FUNV
w:ese	V;@HXU
w:eseguito	7<2CRa
w:espace	W:Ke/B
w:espera	QFb=a/
w:espèc	gDB?:G
w:essensgeld	:cEGIG
w:essere	TD^UI?
w:est	G@M9Qa
w:esta	ZMTJV?
w:establish	@I;NEj
w:estacionar	AKEKDj
w:estado	9<8[;e
w:estar	]@F?WJ
w:estará	=;BI@p
w:estate	UI?J:R
w:este	?<6di;
w:estimat	3A<FOg
w:estimate	-F+CTw
w:estratto	?AN@:h
w:estudio	8B>H=n
w:está	<A^-I^
w:et	I_OA_?
w:etwa	4C<]6o
w:eur	lD"=>O
w:euro	jiGJ%=
w:evaluation	DLDMGc
w:ever	GCJG2b
w:every	GV@:SX
w:everybody	:B_9.i
w:everyone	HF4D2n
w:everyone's	aIELAI
w:everyth	OF8?4i
w:evitar	ZJ<^Z4
w:ex	0G3D=t
w:exam	P?IAaJ
w:examen	6AY?UN
w:examin	@MGJGc
w:examination	^B4D^E
w:example	"8^c"g
w:except	IL9LTc
w:exception	SK@@XL
w:exces	e<CE=G
w:exchang	?G6JAo
w:exchange	6=6I9u
w:excl	9LMLLa
w:execut	?JIKCa
w:execution	@LANLi
w:exemption	:DlJF;
w:exercis	2K-H@y
w:exhibit	IJ;KAg
w:exhibition	VK1I;k
w:exigible	nK5D<6
w:exist	DJaMGN
w:exit	2CWQVK
w:exp	(1t:.9
w:expect	U9964d
w:expedición	FK=KFj
w:expens	BHLONa
w:expir	59e@4Q
w:expiration	(5b<4N
w:expire	:1e?Y?
w:expiry	"=oB<E
w:export	DMENMa
w:exposition	@M8E>k
w:expres	<IAIAi
w:expédié	HK=LIg
w:extend	QEhG8>
w:extension	JG[@c;
w:extra	H1F@Pc
w:extracto	@JBLBi
w:extrait	AHVM@Y
w:eye	II2Ka^
w:eén	YBTW9H
w:f	R:L@QQ
w:fa	XO>@RN
w:faccia	_BZ>a2
w:facciamo	AC7FT[
w:factura	UM&T]I
w:facturación	>I;G]W
w:facturado	EHGNKh
w:facturation	LKCMLa
w:facture	MH<DMa
w:facturé	6DNS]S
w:facturée	MMEOKc
w:factuur	RMDE=Y
w:factuurdatum	P<AF>b
w:fahrzeug	=EMK=b
w:fail	J?STSJ
w:fair	8;AFTk
w:faire	[Y&ZS9
w:fais	AIFLEd
w:faisant	ANR_A7
w:fait	"FM7Ll
w:fakturadatum	<G@JBm
w:fall	e7]R3<
w:falta	<A5=7s
w:famiglia	8IQ@[U
w:famili	JK:GVU
w:famill	THCC?S
w:famille	aBQ?;V
w:family	G>XAIa
w:far	6Hha8F
w:fare	ZZGOY9
w:farm	AHFEMc
w:farmacia	>GIMJg
w:faro	HI=K@g
w:fase	DJ@MEl
w:fast	3=DGRe
w:fatta	aA6<PJ
w:fatto	]MZR<B
w:fattura	N_KN<I
w:fatture	KI=HbD
w:fatura	-BEICt
w:fault	8MaJ?K
w:faut	aH^:U/
w:faute	CDJ@]Y
w:favor	lCO3S)
w:favore	8877pK
w:favour	aFRL:N
w:feb	dJCKHB
w:febbraio	aZ]VA6
w:febrero	Ka]F=;
w:februar	PhOD?5
w:februari	Wa8IDD
w:february	_BZDV9
w:fed	<KFNJi
w:fee	lW<K0F
w:feeling	;N7r65
w:fees	w:K@#<
w:fell	9D?JSf
w:femi	PJCK@a
w:fence	7B:E8n
w:fenna	DCaD?D
w:ferie	;LhE4B
w:ferien	:IVG9Y
w:ferme	aC6C:W
w:fermeture	AG<W@e
w:fermo	=CXB5a
w:fermé	EGKJ>d
w:fermée	DD8GQa
w:ferry	KH3B9n
w:fertig	9F:XBi
w:fest	a=W?QC
w:festa	EH:LOZ
w:festivo	EC8C<l
w:fetch	=AXDaK
w:feuille	Y@:IXJ
w:few	;JMI?e
w:fibra	5=dICM
w:fibre	Q?7IAg
w:field	5CPFSU
w:fiesta	DIKC?f
w:fifty	6HYKF]
w:figur	=GFIUd
w:figura	lJBH@8
w:figure	[X:FAK
w:fijo	:@h@=B
w:fila	8]GU6V
w:file	RZL8SH
w:filed	0GSF]O
w:filiale	8H7W_I
w:filing	FE2Hi;
w:fill	D>RFn9
w:fin	K>VOQK
w:final	Z<U:HK
w:finale	<D8GN^
w:finaliza	BGeFFA
w:finally	CL=]AX
w:financial	=LSLKY
w:find	TAT6AU
w:findet	=G>FXS
w:fine	k9I7<F
w:finisce	DUt>3+
w:finish	77k<"T
w:finit	A;s97;
w:fire	7EdF.O
w:firma	^7JQ=P
w:firmado	OC@:eB
w:firmato	8EIA^P
w:first	XV<>@W
w:fiscal	AI?MIk
w:fish	NF]=QL
w:fissata	?BGCeH
w:fit	[FcD>=
w:fitnes	EMCMHa
w:fitt	A@-D*z
w:fitter	FI8KY^
w:five	NQ5TYQ
w:fix	YBgA39
w:fixed	:Op>M;
w:flat	:@^:cE
w:flight	8FSIRV
w:flood	=JJLAb
w:floor	=A.F@r
w:flower	<L<Ka^
w:flu	<M9JaT
w:flue	@KBN^L
w:fly	7?a>aD
w:flying	ZD;J<S
w:fob	9EeJBH
w:foi	ANR_A7
w:fois	PaLBPB
w:folgebeitrag	>M<MFj
w:folgenden	9[NNO[
w:folio	XMCI@N
w:follow	O^5=?a
w:foncière	@ELNLf
w:fond	^66B6_
w:food	9;OEZa
w:force	0CcB-P
w:forecast	TH;F:W
w:forfait	2:DIBq
w:forfeit	MFbH9E
w:forget	KBSF+^
w:form	6GQHcK
w:forma	7_FW8X
w:formation	?C>KBl
w:formule	=U[V2M
w:fornitura	aA:FAU
w:fort	>FaE:R
w:fortbildung	8DfG5D
w:fortnight	O]YJ@B
w:forward	>C6C^a
w:foto	AB5FSf
w:found	c4BV)L
w:four	I9_GSJ
w:foyer	MH=>2l
w:fr	SY%JZJ
w:fra	@F?J:k
w:fraccionado	c_MNN1
w:frai	KPYFa?
w:fram	9F^H<J
w:frame	]HtF:)
w:frau	>;;PSe
w:free	4KU2Df
w:frei	68WAOW
w:freiburg	FIBMEd
w:freitag	SC8_RH
w:fresh	4ChK5G
w:fri	Y9LFa=
w:friday	X9SMMH
w:friend	*AlQ/M
w:frist	T<WC>Q
w:frost	Z@PE9R
w:frostline	KNDNHa
w:frozen	TING9T
w:frühesten	:dR=8R
w:ft	7DZK9S
w:fue	2L3B<p
w:fuel	PDFG3a
w:full	O>ZLPL
w:fully	-KNK@]
w:fund	a0S:2N
w:funeral	LD9D1e
w:furgone	<Y9>UV
w:further	QJk?>A
w:fv	;GaKFK
w:fx	AGHMIf
w:fällig	fVa;E(
w:fälligkeit	ZKM9AI
w:fälligkeiten	n;BG>>
w:fälligkeitstag	S??HAU
w:fällt	@FfH<A
w:février	XaSAL@
w:fünf	<H^HBS
w:fürs	QHUHa@
w:g	G:L=1e
w:g'day	:K;KBj
w:ga	aM?AQG
w:gaan	2?;SJk
w:gaat	_aAD:J
w:gal	>KGNDl
w:galette	CD<GDf
w:game	HC8H3k
w:gap	]Y1GYU
w:garag	5K]Gf9
w:garage	Y7PNGJ
w:garantie	3Km;3@
w:garantiert	<D5B?l
w:garantito	@KXG8R
w:garantía	7<cD1O
w:garanzia	49j?7F
w:garden	<9>=/q
w:garder	YGb7P6
w:gas	L-BBX]
w:gasto	R93<^T
w:gate	P<_="Y
w:gave	ACXD2Z
w:gb	<9j@,F
w:ge	SGOK5Z
w:geb	ADCJCq
w:geben	FF[^A1
w:geboren	FGCHEg
w:gebrauchte	aGLLIA
w:gebucht	6JEK=p
w:gebunden	;EC>O_
w:geburtstag	JG>K?j
w:gebühr	OO0M9^
w:gebühren	_>HHIF
w:gedaan	BAXJ6Y
w:gedekt	AIQ?:Y
w:geef	W959m4
w:gegenstandslo	BMA@Bh
w:gehalt	>^BKGK
w:geht	IFmQA7
w:gekauft	@E9J>l
w:gekündigt	ECSI?[
w:geld	mN;"9M
w:geldig	5BY<4V
w:geldt	+=O7R]
w:geleverd	YD@K?S
w:geliefert	;E;JAr
w:gelieve	RXaAV*
w:gelöscht	6J]G=T
w:gemaild	9B@NEl
w:gemeente	@@;@Sg
w:gemäß	HGaMHH
w:genannten	@ZPIDU
w:genehmigt	;E>KGj
w:general	8HJKdI
w:generat	JJAF<h
w:gennaio	aT<G?H
w:gentile	AENJBc
w:genügt	8I3cX?
w:geplaatst	>=YC:Y
w:gepland	FYFJ_?
w:geschlossen	0DZ@MT
w:geschorst	[?W;;K
w:geschrieben	>J?KFh
w:gesendet	GH?G=j
w:gesloten	8@<D&~
w:gesperrt	GE:F8m
w:gestione	LG9a@X
w:get	J9;3Va
w:getekend	B?QI?[
w:gets	sF[;E0
w:gett	H?PGaD
w:geven	aCBCOH
w:gewerkt	;F?H=o
w:gewesen	1;8E<u
w:gewohnt	;jJKE<
w:gewoon	H_eBF:
w:gewähren	cNMNM:
w:gezin	KMaJ3N
w:geöffnet	CLCJ?d
w:gibt	QE2?Ma
w:gift	:T&74w
w:gigoptix	DNCNLg
w:gilt	H8cU"M
w:ging	;>@K@m
w:giorno	Y9QIGM
w:giovedì	M=4OVR
w:girl	KKGN>a
w:giro	O8EMEY
w:gita	NB1>UX
w:giulia	?I=GU^
w:give	]5[[F;
w:given	Q@RN8T
w:giving	/WRXRL
w:già	W1P@%a
w:glas	:GYE4Q
w:gli	O>Q8QN
w:gmbh	;G=JFk
w:go	PaKF@R
w:goed	DAO:7h
w:goede	UIAZ<O
w:goes	Pa=?XH
w:going	Y6OC5S
w:gold	5:S@4_
w:golf	[ITWN<
w:gone	#=d8YK
w:good	RBhC=?
w:goodbye	2GgJ=H
w:got	CR]9]J
w:graag	m>HDX"
w:grab	SI4B1d
w:grace	uA.a3.
w:gracia	S7:_:S
w:grade	>F3Da^
w:grain	>H6F3t
w:grande	@D8KbK
w:grant	<6b?)W
w:grateful	iKFI5?
w:grati	"72*S|
w:gratuit	AG5aVC
w:gratuita	0A13Wi
w:gratuite	4EM3UT
w:gratuitement	CF_S5I
w:gratuito	8E3<bN
w:grazie	UX<W1O
w:great	cL>L;G
w:green	)Dd8PL
w:gribouille	>FHK_W
w:gros	1E6H?u
w:grote	BE[?HZ
w:ground	_[3@EH
w:group	/HDG:t
w:gru	C?;A9m
w:grund	@EBN?g
w:grundsteuer	e<;H?I
w:grupo	;B6WL[
w:gst	9SAX;c
w:guarante	4EkE8<
w:guarantee	3DbG?L
w:guest	ABW>TN
w:guichet	dGBSBE
w:guthaben	3@XDAb
w:gutschrift	OA9GAc
w:gwen	?I:>Yj
w:gym	>YeIB@
w:général	IFCLDg
w:générale	VA<DUN
w:gültig	9D[?5W
w:gültigkeit	GFiGB9
w:h	>8NBiF
w:ha	C1=K'~
w:haar	?>]Fe9
w:habe	VC9E>Y
w:haben	?;F=6t
w:haber	:C>Maa
w:habitation	AJdEBE
w:habrá	G>8E5s
w:había	>JYEIS
w:hace	J[H96[
w:hacer	=h<F@A
w:hacerlo	ECQ_4Q
w:had	-O>RIp
w:haftpflichtversicherung	aJFMKE
w:haggi	FLHHLc
w:hai	dHWE@@
w:halen	;h;E^8
w:half	mF)BZF
w:hall	??J=fO
w:halt	5AEEX[
w:halte	AMHI8h
w:halten	BGE@_K
w:halv	Y]QIC@
w:halve	;C^I;Q
w:hamburg	GJ?L=l
w:hammer	>I?NFl
w:hamper	6^?NDb
w:hand	Z:AWOO
w:handl	@IbNBE
w:hang	JI?FZR
w:hanno	.GaA.]
w:happen	mU':1J
w:happy	Yc1H2R
w:harbour	P6TS-Z
w:hard	3I/q3R
w:harold	CJBJAg
w:has	IAL@Ah
w:hasn't	aE0U-R
w:hast	G]]GE?
w:hasta	R0TYJF
w:hat	9?J2=u
w:hate	[F_ML9
w:have	X=FPTM
w:haven't	P@YYHC
w:having	YI4C[H
w:hay	>=VLbB
w:haya	_EGZ=B
w:hdfc	DLKNIb
w:he	M><5^S
w:he's	a@0CWG
w:head	SAAC4c
w:health	&VD;hS
w:hear	@>OOaO
w:heard	EDKB9c
w:heat	TCYB2I
w:heb	9@;FTa
w:hebt	/OL;XU
w:hecho	PA<F8d
w:hedge	7J9?Yd
w:heeft	V.KM(]
w:heer	BESI?U
w:held	V<6COY
w:hele	<D:BJj
w:helften	hFJNG:
w:hello	LC]A7N
w:help	]=XD7C
w:hem	,7H5dW
w:hemo	TB>GbF
w:henrike	MLANLc
w:her	a;@GCV
w:here	V>X:AS
w:here's	TW@LCP
w:hereby	VG_CN@
w:herinner	=?OH9n
w:herr	6CB@_a
w:herrn	<BIFJg
w:heuer	W?[[9@
w:heur	?I>_VC
w:heure	BJbFg/
w:hi	YIO;LM
w:hier	^AJW-L
w:hierbij	e<LF;O
w:hiermit	[GQ;bA
w:hierover	BBCKBg
w:high	DKTJ:a
w:hij	3O6>Pe
w:hill	:K=MCl
w:him	>@5=^a
w:hip	<M?MCj
w:hire	NOa=9G
w:history	0=7J[a
w:ho	E=[OUG
w:hoeft	;SN-Hd
w:hoekstra	<IJMLi
w:hof	<HV>:^
w:hogar	7EEIAj
w:hoja	:=8@_T
w:hola	BFSF@X
w:hold	TFc0PC
w:holder	K@UBOS
w:holen	B[Y=a6
w:holiday	W?NA.V
w:home	A><?Zb
w:honing	HHEMAd
w:honour	LEaD:F
w:hope	KA0A3l
w:hora	.=d;e:
w:horario	8M8[8c
w:hospice	Y><G]C
w:hospital	W>aCLF
w:hospitalisation	MNDOMb
w:host	<?cG7H
w:hot	8FRE=a
w:hotel	e6*CPJ
w:houden	Pba:*<
w:houdt	V<g8:J
w:hour	+FEMXh
w:house	P>U=cA
w:household	;MQL9a
w:how	UhGQ]4
w:hoy	CJ>NHb
w:hp	JK=LMc
w:hr	5GJEaP
w:hrs	B=YB[I
w:hs	7DYaa9
w:htm	ILCGIa
w:hugo	HJ?Q@_
w:huidige	DFf?:F
w:hull	CKBJDc
w:hulp	BMaI<J
w:hundr	(ELK;o
w:hurry	[DDF=X
w:hut	UHNGb=
w:huur	GGP@3_
w:huurovereenkomst	FHSK@V
w:höhe	KX=V=U
w:i	LNa?4X
w:i'd	nG>VJ2
w:i'll	[>#R"a
w:i'm	W>"E"o
w:i've	NBBW+a
w:iban	6O:B_Y
w:ice	<HJHDf
w:ich	jI5J:O
w:id	(:[A]O
w:ideal	ACKLEg
w:iets	?a8KAV
w:if	THFMdC
w:ignore	3D/D1y
w:igual	[YOf7,
w:ihn	U[W6IE
w:ihnen	A@CCOh
w:ihr	:Cf8NR
w:ihrem	Kb<AJI
w:ihren	N:WWNH
w:ihrer	JeUHR;
w:ii	aU.F6O
w:iii	pOAJ=/
w:ik	a5G2a@
w:ill	=NHGX[
w:ilse	MJRJ;Z
w:im	K@[>SN
w:immer	_I_>:?
w:importe	Z-0<SX
w:importo	If7C?J
w:impos	7I>K@l
w:inc	BHFKFi
w:incasso	FY4?MU
w:inception	XK7HD_
w:inclu	_EF]=F
w:include	<K<L>n
w:incluido	BYCC<Z
w:inclusive	SFY_29
w:income	=CPCdV
w:increase	AD?LIg
w:index	=?OK]M
w:info	@EYH[E
w:informamo	DB]<UP
w:information	5ZP@*V
w:infraction	MKAJ?f
w:ingang	UE<B:c
w:ingangsdatum	EBEJBj
w:ingresar	vCA=8/
w:ingresaremo	,>MFFv
w:ingrese	VGDJ@T
w:ingreso	M18B:d
w:inicia	B=[JBN
w:inicio	Q?8CTZ
w:initial	WMdML:
w:iniziale	FIJLLa
w:inizio	DF<G:q
w:inkl	A_UH>H
w:inleveren	6Cc3e+
w:innerhalb	S?RUAO
w:inscription	4AQBaD
w:insieme	]Z@DDM
w:inspección	=HWHUP
w:inspect	0CYC1a
w:inspection	*4_:LP
w:install	88;G@p
w:installation	8I7D3t
w:installment	J2XKD[
w:instalment	fV4F?D
w:instead	PL"IX_
w:instruct	kL>I?7
w:instruction	4GWj:>
w:insur	=Bb<9J
w:insurance	?9j9=P
w:insurer	4dQ:3Z
w:int	P:AGCZ
w:interac	78GNMm
w:interdit	LNHOHa
w:interest	_BUB-M
w:international	ILXK4Z
w:internet	>7K3V_
w:intero	_JEaI;
w:interruption	FHaCGK
w:interview	=G.DU_
w:into	B5KTGf
w:introductory	4DiJDC
w:inv	8FFJFs
w:invece	PAMa1Y
w:inventaire	IGBK@f
w:inventario	/A/CZc
w:inviare	>WHAi6
w:inviato	DDRI8a
w:invierno	@N9I;k
w:invit	<LJLBd
w:invitation	4F5>Gu
w:invitiamo	iLHGF:
w:invoic	VK<ISL
w:invoice	^A5H?[
w:inès	HLINLa
w:io	S=::MZ
w:ip	BHINLc
w:ipc	FE@EHe
w:iscritto	X:aLQ6
w:iscrizioni	;I:BTa
w:isn't	U=aL.J
w:iss	>JTL@U
w:issu	2EOE4u
w:issue	MFFC>c
w:ist	F3]<aO
w:it	bG_FM:
w:it'll	/hLBNR
w:it's	ILaBWA
w:item	2=HFfS
w:itemiz	HOJN?a
w:iterra	FMDMLe
w:its	KG_=)T
w:itself	X[9I2U
w:iv	b@CJAD
w:iva	.oI75G
w:j	,ATG:r
w:j'ai	:>MH^N
w:ja	KdV8)M
w:jaar	)E_X<Q
w:jaarlijkse	=5XB<_
w:jaarnota	GH<KCg
w:jab	;FFEYZ
w:jacket	GGLN@h
w:jahr	TKOa3E
w:jahre	1=dQ/O
w:jahren	FIBKCf
w:jahresabo	D^fCF5
w:jahresbeitrag	Pb=SB;
w:jahreshauptversammlung	@B6BbN
w:jan	NBEH>a
w:januar	FaZC=M
w:januari	R^>BAE
w:january	ET=HG_
w:janvier	Z]6E=L
w:je	VUQL:N
w:jean	LJ@HO^
w:jetzt	>WZ65T
w:jeudi	S?7DWR
w:jeweil	H[LY3K
w:jij	ID3US_
w:jo	5BOJ4h
w:joan	OI@LYO
w:job	.ERA;q
w:john	;MBNJl
w:join	BUE>)j
w:joint	d=O7Q>
w:jona	EL[Mf7
w:jonna	]JYMK@
w:joseph	@MCKVZ
w:jour	L;LNaJ
w:journey	<I]HGT
w:jouw	XN>W@M
w:jr	AFAKCi
w:judg	BLCNDf
w:judge	WK<H@R
w:judgment	:KGKWd
w:juev	<A=DaP
w:jullie	9>d1SP
w:jun	jA6F<?
w:junior	]D8H<P
w:junta	A4FB_X
w:jury	=GTHaG
w:jusqu'au	D>RYFR
w:just	@RdST@
w:justice	?EDE@f
w:juzgado	hC>CU6
w:jährlich	DSa=HG
w:k	=0Z@+h
w:kaart	DAbVZ.
w:kalender	>I?K>j
w:kamer	<IbH:J
w:kamp	XMAI>V
w:kan	H9?ba;
w:kann	5AQ.]W
w:kantoor	O?KGPU
w:kanzlei	9H7a<[
w:karim	aN<NFX
w:karte	5LMNCb
w:kassa	ZFPDR?
w:kasse	8C?HCk
w:kassel	AGAI;l
w:kassenzeichen	DDIJ@_
w:kater	Q:=H?Y
w:katja	DIFNl4
w:kaufdatum	@I9MCo
w:kaution	OS<DBW
w:keep	iSY,G;
w:keer	_a5=AH
w:kehrung	>EBM:i
w:kein	[:1a3U
w:keine	/=IQIb
w:kennzeichen	HM?NEe
w:kenteken	@CRKG[
w:kept	QE:@]U
w:kerstbomen	FK<I8l
w:kes	lD@NB6
w:kestrel	JK<JOa
w:kettle	PI3L]S
w:key	X4S9a<
w:keys	4>m6UF
w:kg	Q>5D9c
w:kick	[=?J?W
w:kids	B>@I2n
w:kilo	CLBMEf
w:kinderen	8FBHHl
w:kinderopvang	JV?JFU
w:kindly	SOO7aF
w:kit	]D5@RR
w:kita	;SGKG[
w:kitchen	Q@T9VH
w:kl	ZG;I6X
w:klaar	6Z0UK[
w:klasse	1E9K^^
w:klassen	=I;?ZV
w:klassenkonto	fNHLG;
w:klein	:@aJVI
w:kleine	DKeBl,
w:klick	1GVZNK
w:km	<=;@Ne
w:knee	3FM^3^
w:knock	aATF8K
w:know	:DRUc:
w:known	4EXIGV
w:kom	YB>?RJ
w:komen	B:U+U^
w:kommt	=?>OaS
w:komt	T0C4iB
w:konto	_Z7C6H
w:kontoauszug	@FDLHl
w:kontonummer	EMINJa
w:kontostand	3A<J:v
w:kontrolle	9B6CcJ
w:kopie	?K@HU]
w:kort	UN4:WT
w:kosteloo	CE7MdA
w:kosten	QDZG:R
w:kostenlo	XH<YNJ
w:kostet	[H6?Gc
w:kowalchuk	>HaKGE
w:kr	u2,9'5
w:kraftfahrtversicherung	CJILGf
w:krankenkasse	6fDL[:
w:kreeg	7J8C@o
w:krijg	MII?:a
w:krijgt	1S+6"}
w:krokusvakantie	ONDNEe
w:ksh	hB8J1F
w:kuchenspenden	DKHLbB
w:kun	QEICh0
w:kundennummer	>IGMCo
w:kunnen	1DZRVB
w:kunt	F?TLBZ
w:kurz	AFaK<N
w:kw	:@LLMj
w:kwartaal	>DQb5R
w:kwh	?7aF8Z
w:kx	?HFMEf
w:können	L<UWOB
w:kündbar	39Ko/%
w:kündigen	P?Ze*4
w:kündigung	3BKs?7
w:kündigungsfrist	FG;hEA
w:kündigungstermin	@FQ_>;
w:kč	a85>.I
w:l'abbonamento	J_QU5E
w:l'accueil	RIR[7L
w:l'addebito	<VNG;W
w:l'agence	BC9U_H
w:l'amende	QK@76b
w:l'anno	+W9bVK
w:l'année	c=RG1I
w:l'article	;IPcF>
w:l'assemblea	EHDIaD
w:l'avis	>H?^M[
w:l'eau	BJ@D3p
w:l'envoi	:JAZFZ
w:l'importo	RRB=;X
w:l'indice	DD<KCj
w:l'iscrizione	TI^MT:
w:l'ordre	PG^8_4
w:l'ufficio	VB[U6P
w:l'ultima	6ZaC;B
w:l'échéance	UWf<B3
w:l'état	GG9EUa
w:l'étude	dZ7FL<
w:laat	-8WYV?
w:laatst	4@6a4c
w:laatste	FFa^8H
w:lab	MMANEa
w:label	CBJMg>
w:labour	2D^C3S
w:ladi	aKeNC:
w:lads	[JXK<F
w:lady	UKRF?O
w:lake	@LAL@f
w:lamb	]G9L<R
w:lamp	7J:LWa
w:lampada	=C^X:P
w:land	;><@cR
w:landlord	a=C=.S
w:lane	MEOG1^
w:lang	@=0[Bd
w:lange	7KoJ=:
w:lantern	:I:A9m
w:laps	/<a=4U
w:lapse	0A]F@N
w:larkmobile	FA?IAq
w:las	8:GP_S
w:lastschrift	(k:?>L
w:late	dJ7@.T
w:later	c@PQX3
w:latest	h?FMAD
w:laufend	;EaHDI
w:laufende	>De61H
w:laufzeit	;?ZI6U
w:launch	<C6Iba
w:lausanne	IJELGc
w:laut	9CQY6c
w:lave	<IFB:f
w:lavori	4BUA)g
w:lavoro	7ARB0f
w:lawyer	RK8CXW
w:lbs	HLELCa
w:le	ELMFMa
w:leaflet	JM;LHg
w:league	3IZI?_
w:leak	KHO@>[
w:learn	CL5I_N
w:lease	;FbSDF
w:leaseholder	^HEL^=
w:least	IEU>GV
w:leav	RL:TFZ
w:leave	NZ>fY3
w:lector	BK=LFi
w:lectura	47;BGp
w:lecture	AKCHcD
w:leden	FJ6T:c
w:ledger	aH=JEL
w:leed	9G1GQa
w:leest	F[[D@D
w:left	>Cn>CF
w:legal	ZJ]K?A
w:lei	-JWLWM
w:leistung	:DWJ@_
w:leistungsdatum	PECJ@a
w:lena	A@YH9b
w:lens	=GhE8L
w:lent	>M;M>n
w:les	XU"5XV
w:lesgeld	[WEa?8
w:lessen	8HFL;n
w:lesson	87AX_W
w:let	OA_Hh(
w:let's	iGABQ.
w:lets	MJiK@9
w:lett	8LII]P
w:letter	B?;PJh
w:lettr	aH?F=Z
w:lettre	2ALuD/
w:lettura	4D5=cP
w:letzte	Mc'QQL
w:letzter	JAMa"M
w:leur	WC5?/h
w:level	<FWLSO
w:lever	;H8GOa
w:levi	WKZLH@
w:levy	t=.E::
w:ley	AC3BRh
w:li	P>;;QZ
w:liability	?IcFUA
w:liable	OM8KD_
w:libre	B>^H:Z
w:libro	:B8DZ^
w:licence	H=nD/D
w:licens	8:K8Dd
w:license	<MaMMY
w:lid	?HPa=N
w:lidmaatschap	E@EW=_
w:lieber	DJMa=O
w:liefertermin	7?5Gg@
w:lieferung	Y>NEHS
w:liefst	ZJ><f3
w:lien	]BKF;L
w:lieu	EQ:<Pa
w:life	K?PAbD
w:lift	QTBA4]
w:light	KU1G:f
w:ligne	_O0WMM
w:ligplaat	PLmLH0
w:ligt	4;0ZaQ
w:like	a<NJ_9
w:limit	W?MC4S
w:limite	U8XY<F
w:limpieza	QE<@VT
w:lindqvist	IGiLB;
w:line	B<d5#V
w:linea	8CZG5T
w:linie	>ICJ<l
w:link	;=E6cb
w:liquidación	FK?NFi
w:lisbon	EDJEaB
w:list	==VQLV
w:lista	W<aQI?
w:liste	>K_SO;
w:listen	=K:][A
w:listino	=A>JBh
w:litr	JE@I1g
w:live	R>JA']
w:livraison	AKBJ6n
w:livret	JM8LJe
w:livré	AH?K>m
w:llamar	CJ9LCb
w:llc	?JUKHS
w:llega	<BZD7^
w:llegada	HIFNaD
w:lo	=HfREI
w:load	GP>BL_
w:loan	i<HANB
w:locataire	RDAE8e
w:location	b7dT?5
w:locazione	?E^JAJ
w:lock	;GlK^3
w:locker	>D^7NQ
w:loculo	@HdC;G
w:lodg	@4EBcY
w:log	GM?MZU
w:logement	:IBaAa
w:loi	EF@W@g
w:london	AFALh6
w:long	MRWSW=
w:longer	G?w,C:
w:look	ABL9Ua
w:loonstrook	JOGMMa
w:loopt	EFhC)F
w:looptijd	4=i>/E
w:lopende	=DaE?F
w:lorry	JEPL9]
w:los	RP<BMZ
w:lose	IJ^H:I
w:loss	WHIJ?S
w:lost	@9w7">
w:lot	^>)FA]
w:love	]G;DRO
w:lovely	;K<Lm?
w:low	6IIJT]
w:lower	HAUB7Y
w:loyer	SZ&?;]
w:lsv	9iCKH8
w:ltd	DJ4LAq
w:luca	MFCE@c
w:ludlow	KM:LFg
w:lugano	;I5HLa
w:lui	W>a:[4
w:lump	L6<K>e
w:luna	FHbJGA
w:lunch	1?>HFu
w:lundi	>F9[0l
w:lune	;BEAaM
w:lunedì	NB8?^I
w:luz	9GZJAa
w:lyon	FIDMGg
w:là	jA@Y^/
w:längsten	[BV=7T
w:läuft	2HoK/?
w:lì	>AF?YZ
w:límite	a;RX<B
w:línea	b:EL-S
w:m	=<YJYL
w:ma	G9DORW
w:maak	x;5=L*
w:maakt	iB<F9G
w:maand	(Rr1.H
w:maandag	<B5YL[
w:maanden	*Aq4>J
w:maar	GUO=GZ
w:maart	9BSD7a
w:machine	5CL=Je
w:macht	c?:VW7
w:machtig	:;>9kF
w:madame	RA0YaR
w:made	E>:<Pm
w:madrid	UA0C7j
w:maestra	RI9Bg4
w:mag	G=RA7b
w:mahnung	T@>I9a
w:mailbox	[AaE>@
w:mailtje	@JQYS=
w:main	9@Pa-W
w:maintain	bCGOL@
w:maintenance	P?PD@V
w:mairie	]E:C7b
w:maison	8F9C5v
w:majoration	BCLLJb
w:make	oLE2P;
w:maken	D<>;Nc
w:making	OHGOLa
w:mal	.cGX:K
w:male	BC;GCf
w:malgré	8FEKCo
w:man	VBM=BV
w:manage	aH>VZ>
w:management	U<2@JX
w:manager	6:@<Dj
w:mancanza	5GdA:H
w:mandamo	5D;Z8i
w:mandat	2jM9HD
w:mandate	Pa>GMM
w:mano	9HaBc8
w:manque	WD9FYG
w:mantenimiento	KHBJBd
w:manufacture	aOPOP?
w:manufacturer's	EM<LJf
w:manutenzione	BG<H&z
w:many	>LCCdJ
w:mar	Q?7E9_
w:march	TCYJa>
w:marché	DK;J?k
w:mardi	P5.?fD
w:margaret	I=cENH
w:marina	7GSM?Z
w:mark	IEIX5[
w:market	QDUH<S
w:marri	8>2D5o
w:marriage	ENIOLa
w:mars	PBU?SM
w:mart	T;:8YO
w:martedì	V>T@YA
w:martin	?I[MEY
w:marzo	ZPf=:?
w:mastercard	aJ6DIB
w:mat	9CdC3R
w:mate	a?V<DC
w:material	WF9B=Y
w:maternity	<GPMKc
w:math	8CGG]O
w:matrícula	i@R37J
w:matter	jK8H<B
w:mattina	>A7EeB
w:mattres	6LLI8f
w:matur	K=eA3G
w:maturity	A:r<I1
w:maureen	XMYGO?
w:max	6=<EXl
w:may	SB<LM_
w:mayor	5DRB^L
w:me	q:IO9B
w:meal	]MR>WB
w:mean	hKd<O(
w:meant	RNZ?>S
w:medical	.CC@ja
w:medien	:>>K]Z
w:mediodía	BFL]g1
w:mee	T3NHVH
w:meer	;0O[AZ
w:meet	NA2FVX
w:mehr	@>PY,c
w:mei	?_aMK>
w:meine	aHSE@>
w:melden	3D?+kR
w:member	[Q>NET
w:membership	E?c_.H
w:membresía	?VQF?P
w:men	BJBL>j
w:mend	8H_F:P
w:meno	APB^5[
w:mensa	Ma:DJK
w:mensual	7a[C@E
w:mensualité	OV<C>R
w:menu	/:3aGp
w:merci	k>=FZ4
w:mercoledì	J?5QYQ
w:mercredi	;CKHdK
w:meridian	_BaJI;
w:mese	"SaMGP
w:mesi	+GbLAP
w:message	4J8e7Y
w:messe	=J9I1y
w:messr	:MXMKV
w:meter	G@>ESe
w:meterstand	6B;CbH
w:mettre	YI9h6=
w:mevrouw	AFZa8B
w:mezzo	KKQQ@Y
w:mi	cD+SMI
w:mich	YKCE8R
w:mid	IO8NHl
w:midi	[<+^MD
w:midnight	U@aC1M
w:mietbeginn	WD3JFe
w:miete	[XJ:.C
w:mietvertrag	>FgV>2
w:mietzeit	;KXI>Q
w:mijn	A=M_?[
w:mile	3?MI<d
w:milk	F=@DFh
w:mill	QDLF<[
w:min	I9RH<b
w:mindestlaufzeit	6La;;L
w:mine	:LDJcH
w:mini	BCCMKf
w:minimum	I@i@>G
w:minorée	bMHIHE
w:minuit	HUjX:)
w:minut	2G>HDt
w:minute	;LBHR[
w:mio	XMHZ?D
w:mir	q:0SA3
w:mis	=HNFWW
w:mise	8D<FYf
w:misma	6^T@SJ
w:mismo	MCeM7:
w:miss	p:-BMD
w:misschien	<KFHEg
w:mit	@TQ?ZM
w:mitad	Y]=F<H
w:mitgli	?GeI<E
w:mitgliedschaft	MEQM>V
w:mittag	CLDe;B
w:mittwoch	Y@5R^B
w:miércol	<B5Si?
w:mlk	:MEL>l
w:mm	<J;H?n
w:mme	OaOPAD
w:mo	A85YK^
w:mobile	P8N>3]
w:mobilfunkvertrag	JNfPH;
w:mode	6_BIE]
w:modulo	6H9MaF
w:moet	V1>QUJ
w:mogen	QH=ITY
w:moi	bE6V5T
w:moin	;Da8UK
w:mois	'arC>=
w:moitié	]EB?:T
w:mon	S9GT_C
w:monat	aLCU;O
w:monate	,Pfa5@
w:monaten	8FT8Ca
w:monatlich	<L^?FO
w:monday	UD+BKc
w:monde	<I<J=m
w:money	w8BD0C
w:moneylink	?JNNOa
w:monitor	aK]H<>
w:montag	AH<ZPR
w:montage	FJCMEc
w:montanari	<FGLHh
w:montant	ah57E6
w:monteur	:B;CgC
w:month	WWTYA>
w:month's	_9?84a
w:monthly	cFO:/I
w:montréal	EL>N?m
w:moor	HHIG>a
w:more	DIPD?a
w:morn	W;4BRS
w:morning	[LCN@N
w:mortgage	U6[=,N
w:most	6GKETa
w:mot	/>lXC@
w:motivo	MGCa:a
w:motor	-BWA7X
w:moulin	JMALDf
w:move	.;WHRZ
w:moved	>7>?Sj
w:movimiento	;DKMLh
w:mr	Y;4<Eb
w:mri	FJBN:n
w:mrs	G<=@Gj
w:ms	8<B@Dp
w:much	/FWCbT
w:mulhearne	AE<KEn
w:multa	CBV@WU
w:mum	WJ<>;Z
w:museum	3FICJe
w:music	LMO]S=
w:muss	V;R^Q7
w:must	VB_HO@
w:mustermann	:>DIKk
w:mutuelle	Y;OIFQ
w:muy	c3TY4;
w:mwst	EFFMKa
w:my	c=:R6W
w:más	aI:TL?
w:máximo	Z;XaB4
w:même	ZOa@a0
w:möchte	;IVSJP
w:möchten	DDMbL2
w:möglich	8=HRaR
w:müssen	8YLUCU
w:n	S]OB=J
w:n'a	<J^GFR
w:n'avez	Ej6X<A
w:n'est	a:];BE
w:na	?4][QF
w:naam	cIWEY5
w:naar	].;=PZ
w:nac	DJANFg
w:nach	LFL2F]
w:nacht	??6DaW
w:nachzahlung	s6;G-B
w:nacimiento	KLIMKa
w:nada	EeU[)6
w:nadie	fEDK?G
w:name	??b8h@
w:named	aFVH/O
w:namely	eMLNH?
w:namen	lE:>;:
w:namur	DG;LDl
w:napoli	:B>J=l
w:nascita	JECMEh
w:nata	EF@I;n
w:national	VL<LEa
w:nationality	KNENLa
w:nato	GGFLBg
w:natural	BLgH:B
w:nature	CJEMHf
w:nd	OX4CXM
w:near	>K16ab
w:nearly	>I_MKM
w:nee	[6ELIY
w:needful	ENeND8
w:needn't	5J9G>o
w:neem	6C:GeH
w:neemt	=IJBNa
w:neft	<KHMFj
w:nehmen	AAB@[U
w:neige	:GhE=B
w:neighbour	:I;E7r
w:nel	a>ODQH
w:nella	;C:B_T
w:net	^L/?7K
w:nets	UH4J9W
w:netto	eN8>9F
w:neu	AQO>:_
w:neue	ENY>9[
w:neuen	>c_N=9
w:neuer	K_DJ<V
w:never	Z@;G:Y
w:new	:USE8a
w:news	YJPE9L
w:ni	6@YV2U
w:nicht	:FS^EU
w:niemand	?J?MRb
w:niente	MCMb9N
w:niet	V<E]9V
w:nieuw	3NT9-k
w:nieuwe	?gB^R:
w:nieuwjaarsborrel	CC9VYM
w:night	;<D>dS
w:niks	O6V61g
w:nil	'FTG;v
w:nine	:P@DOc
w:ninguna	IMBTJa
w:nitrom	KOGOFa
w:niño	9JNFZU
w:no	C>D^Ga
w:noch	]9W0KP
w:noche	9L>W<e
w:noi	7_BZ<Y
w:noleggio	CVfEG:
w:nom	U?<BXS
w:nombre	mBGB95
w:nome	YH:@WP
w:nominat	9DGMDk
w:nomination	1I49iF
w:non	L7Up3E
w:none	<>_?5M
w:nonostante	>HFKEh
w:noon	?@KJaO
w:normal	B]_??N
w:normally	:K7H;l
w:northbound	;I@MCn
w:nos	%IaK6_
w:nosotro	&BVSKa
w:nostra	=?=BXW
w:nostri	HKVJ@W
w:not	P;UU>S
w:nota	@S9C6h
w:notadatum	ELAOHj
w:notdienst	<GMIBa
w:note	HHDS8c
w:noth	-QL>Bq
w:notic	=G_K=U
w:notice	=AEpMO
w:notificato	ND?FQa
w:notre	P7V=<^
w:notwithstand	LOENNa
w:nous	ZIIZZ8
w:nouveau	LWMC0Z
w:nouvell	9;;b6Y
w:nouvelle	?DN9R[
w:nov	>I?NLn
w:november	7?;KFr
w:novembre	D<:BYh
w:noviembre	<BBJJi
w:now	a=IA4W
w:nr	2>]H9a
w:nu	P?RC;X
w:nuestra	T@29RZ
w:nuestro	9BiYA;
w:nueve	LNVW>U
w:nuevo	-9]0^L
w:nulla	7XZIVQ
w:number	S8N;[M
w:numero	S7Y6LO
w:nummer	=FP9Oa
w:numéro	1RgW3=
w:nun	AJ@>;l
w:nuova	49g7-X
w:nuovo	LH6U0k
w:nur	==M]9a
w:nurse	:KEA<l
w:nursery	^CbI@:
w:nutzungsrecht	FHdGHA
w:ny	dCMNL@
w:nº	FLINLa
w:nächsten	VaK^@3
w:nächster	BR=WTP
w:nämlich	_IeDB/
w:née	IIDLGh
w:o	iEBmG1
w:o'clock	WE=G9V
w:obermoser	Ia6B7L
w:object	EN;@fD
w:objection	'G/7~2
w:objet	UC<<<a
w:oblig	WMHH9U
w:obra	2CI?Bk
w:observ	EOIOHc
w:oct	AJHOJh
w:oder	hB*aL7
w:oduya	EN?Ka]
w:off	IPR^9N
w:offen	e8:D5Q
w:offence	=D0D;q
w:offer	;CB8Uj
w:offert	D??8Ie
w:offerta	=^THBK
w:offerte	9=2EXf
w:offic	AMDMHc
w:office	U><PaO
w:officer	/GHBcd
w:offre	CA<D:j
w:oficina	EC0MUb
w:og	IIDLHb
w:oggetto	49NHWW
w:ogni	49<GFm
w:ohne	a=S;GN
w:oil	QC7JQZ
w:ok	@ACIBh
w:old	7<M;Ag
w:oltre	dAFS>D
w:om	9/;ap:
w:once	[NbS?;
w:ondank	<KJNMh
w:one	aDRKJE
w:one's	0?U?M]
w:ones	BX7?Sa
w:online	aC0MYO
w:onlinebank	=KUOX?
w:only	>GZFaJ
w:ons	I5HRLZ
w:ont	AHKE8i
w:ontslag	GM?^?P
w:ontvangen	LED<Ha
w:ontvangt	?QBD<d
w:ontvingen	45CJ?s
w:onze	_6;(F]
w:ook	2+aD>g
w:open	]?CCPR
w:operation	ZA9GJW
w:opgehaald	9:;D8r
w:opgemaakt	7;9H:t
w:ophalen	GKM:ZP
w:opname	IMDNCc
w:opposer	DI8c>T
w:opt	4<2Ye<
w:optician	JNaM@K
w:option	QJ6ULZ
w:opvang	:?QGC]
w:opzegg	=CHe5J
w:opzeggen	9BRq%&
w:opzegt	@JZ^F?
w:opzegtermijn	JLbBE@
w:or	aAGaM<
w:ora	DFTL>[
w:orario	CI<I5q
w:orchard	KI<J<e
w:order	OZB7EX
w:ordinaria	RT0Ck<
w:ordinarie	a?ILME
w:ordinary	3CLL>e
w:ordine	AFDJEh
w:ore	%2ISx8
w:original	-AAFLp
w:originally	2>HLFn
w:ort	;<:??p
w:other	f:YHA>
w:otherwise	[[W^@-
w:otra	U_NAW>
w:otro	NLYaO8
w:ottobre	>>ALEj
w:ou	kHZ^F"
w:oud	IJ?IQ_
w:oude	>ES<:c
w:ouder	9G=Eh?
w:our	P>=B?t
w:ours	QHLC9Y
w:outage	GK;M<g
w:outside	XCG>LT
w:outstand	^@*D[J
w:ouvert	DGPF<^
w:ouverte	bC=LFF
w:ouverture	EA;J9k
w:over	MNW<ER
w:overdraft	4>bGCW
w:overdue	Q;:H6b
w:overeenkomst	?@iF?@
w:overgemaakt	Y8<F@W
w:overleaf	UL<GPV
w:overmaken	s@DC34
w:overpaid	UM=NFT
w:overpayment	A^?M;Z
w:overtime	2D9Cae
w:overzicht	J<GMKf
w:owe	b@4D1U
w:owed	Z;6C2V
w:owing	aA9IaB
w:own	CEDBKc
w:owner	a6O@OI
w:p	7Q><aZ
w:pa	DLBLJe
w:pack	EBC@Sa
w:package	R@kN:7
w:paga	Of<+YB
w:pagabile	f>2N6E
w:pagada	);TE@p
w:pagado	J4Q@;_
w:pagamenti	OYcG5C
w:pagamento	PZ193Q
w:pagar	dTO-/@
w:pagare	t>=S04
w:pagará	YH9a=D
w:pagata	7:F@>t
w:pagato	G6N;0f
w:page	J:LDWU
w:paghi	ZF8Q4V
w:pago	RU6?:Y
w:pagopa	l?A@9>
w:pague	o>3=??
w:paid	TBIF>d
w:paiement	PY8>=V
w:paint	EE2<b]
w:painter	8J6MRd
w:pair	7H:I?q
w:paket	?H[J>W
w:palestra	>U7A4m
w:pan	ZK>I?a
w:pancak	JLCL9l
w:panel	JQKc(N
w:panne	EL>HAg
w:panto	FE?K5g
w:paolo	PIEI>X
w:papel	aKFDZ?
w:paper	F=Z4RL
w:papier	3RSC8b
w:par	A[Ka>N
w:para	[)AdV?
w:parade	=H8J<m
w:paragraph	@JUQ]L
w:paramaribo	ZE:KYI
w:parcel	CC-DHk
w:parcela	PFGV;V
w:parent	X?8H^G
w:pari	KYLK9O
w:park	D@BDiQ
w:parkeervergunn	J[kHF3
w:parkeren	=JYP;W
w:part	W>KM=S
w:parte	Fga>&A
w:partenza	5=7HlA
w:parti	ECNJ4e
w:participation	nEEI93
w:partie	XB5B9f
w:partir	AGNR7a
w:partire	BHY@GX
w:partito	:JaHAW
w:partner	JK;JAc
w:party	NEO>JW
w:parvenir	]@ANSC
w:parvenu	+GDLEt
w:parvenue	9FF[Ea
w:parviendra	<IEI;j
w:pasa	P[19KT
w:pasado	[?KAZH
w:pasaremo	&mKP;A
w:paso	DEVT7]
w:pass	6JvN%B
w:passa	UT0?aD
w:passage	AGCLBl
w:passano	GHUF4e
w:passe	O[O>UA
w:passer	nF7?4G
w:passera	4=.CiL
w:passerà	C9KJbE
w:passez	cM=>_*
w:passport	G=@=bY
w:passé	AIV9MV
w:past	_<kB04
w:patente	DB_G7F
w:path	AI<LiE
w:patient	IAF@Mb
w:patio	;E:GUh
w:patiënt	IMGOJb
w:paul	<J@KDk
w:pay	qI5E?M
w:payable	^I;CAQ
w:payer	^aFB'I
w:payez	fT79CC
w:paying	[>I6PN
w:payment	aW8A<S
w:paynow	RHGK=U
w:paypal	>W_KHN
w:paypoint	qGDLI2
w:payroll	4<>Bcd
w:pays	7Z/BWa
w:payslip	YA@OLO
w:payé	9KLG>j
w:payée	TA8LGX
w:paz	VC8]6R
w:peal	ANJM>g
w:pec	>FNc<P
w:pedido	FKCM;h
w:pedimo	fHD<]6
w:pedir	<E]K4V
w:pee	AKBLe;
w:penalty	aE6AVG
w:pencill	:H<JBj
w:pendant	=I^AYF
w:pendient	B^aJF7
w:pendiente	_UGLJ@
w:penny	_LXaD8
w:pensez	Z@bCc*
w:pension	<Z7;_Y
w:pensión	:CFMLk
w:people	/CUTWR
w:perché	QVFV)Y
w:perdu	8C^Gb;
w:periode	RASM;P
w:periodo	O6_F@U
w:permanecerá	BMBJBf
w:permanencia	7@mF??
w:permanent	KL?K=i
w:permiso	8EeIY=
w:permission	0FiAU<
w:permit	HDcAHD
w:permitimo	MMENJa
w:permitt	8FHH1q
w:pero	IDXa7H
w:perro	>LIL9d
w:person	J@6A^Y
w:persona	;DMUPU
w:personal	5b;G<T
w:pervenire	ZMB[?=
w:período	_>=BCR
w:peso	;?BJGk
w:pet	a8T;CO
w:petit	6@W;RX
w:petra	aKDICD
w:petrol	OI]L<M
w:peut	OEO]O>
w:peux	kH=B;@
w:phil	6LMLaU
w:phone	X4WUO@
w:photo	==WAaE
w:photograph	2L7Dr>
w:piano	SNJ?KU
w:pick	*aOQYQ
w:pide	:MY@QS
w:pidió	;fBHGC
w:pie	dH@EWA
w:pieza	1J]AAR
w:pilat	KHGK@e
w:pileta	TE@D?a
w:pin	B=CGUa
w:pipe	8G:IZY
w:piscina	BH9D6q
w:pitch	GCaF<O
w:pizza	=@5@Qa
w:pièc	.B_=d;
w:pièce	<L6=jE
w:più	K2Tj<H
w:plaat	<Ya=2M
w:plac	8>D9U^
w:place	VIa=PD
w:placement	8HUJe@
w:plan	THa]J7
w:plann	9[J7ZR
w:plant	2F;R3o
w:plate	=ATD8_
w:platz	4YeNBB
w:play	7DaBNL
w:plaza	B4[:&e
w:plazo	V;VPIH
w:pleas	HMFNIf
w:pledg	TIAL<[
w:pledge	j?6I:?
w:plein	GAa?=O
w:plek	YMkH?-
w:plot	M>OZ?S
w:pls	{<8:S"
w:plumber	JKDI<a
w:plus	WAYZE>
w:pm	=?@SdO
w:po	Y@YE7I
w:poder	8H7XdD
w:podremo	<GM:cG
w:podrá	C@Y6]F
w:point	"<@=Hs
w:poli	U7]76J
w:police	0BWCUU
w:policy	7DdREL
w:polizza	W5RHDR
w:poll	9H:J6q
w:pool	-EW?HZ
w:pop	aZEBQ=
w:por	C>Ua7[
w:porcelain	GLLOKa
w:porque	>CIM^P
w:port	?FBI5l
w:porta	PEO@]E
w:portal	/><OnJ
w:portfolio	HAF@SZ
w:porti	;K?Ch>
w:portion	_I<I<T
w:porto	b=6>8M
w:portugal	TM>MDZ
w:porté	<bBa?9
w:pos	H>AI<d
w:pose	Z<>I[I
w:possession	6HjC<A
w:possibile	@J5VX[
w:possible	QU9ZOI
w:post	<<;JYg
w:postal	7Y]AXE
w:postale	;D?DbO
w:poste	6>T^6N
w:poster	:E_B]F
w:postma	@H@MHg
w:postmark	iB5C4F
w:posto	Z8i;HC
w:posé	?BTKH_
w:pot	[C8H4X
w:potato	VIGK<Y
w:pottery	DJKI=a
w:pound	XI:?/Z
w:pour	UEHaU?
w:pourriez	VKFJe3
w:pouvez	ECAZa@
w:power	?XeG.E
w:practice	ZBPJ5N
w:praktijk	GF]LZ@
w:pranzo	DG@F>i
w:praxi	@N=H?k
w:pre	,bUE^E
w:precio	%-NI#s
w:preferisce	FXRV?@
w:prefiere	DJ[Z^2
w:preghiamo	hG?T6C
w:prei	/F94"|
w:preisgarantie	7B_80Q
w:preleveremo	GgBHE=
w:premie	XW>:<U
w:premier	UWK;7N
w:premio	?T4=:i
w:premis	/Dp<6@
w:premium	bKN:BH
w:première	4fJ>2U
w:prend	:OhB6A
w:prepaid	V:XITG
w:prepar	;E5F>z
w:prepayment	^F7LE_
w:prescription	?Ec?=P
w:present	XMg@=;
w:presenta	>G@GEj
w:presentar	4FT5]M
w:presente	8:FP_Q
w:president	9I:I=r
w:presidente	YJ9I:^
w:presso	aD2SGR
w:pressure	8EAJ=l
w:prestado	BE>E_I
w:presupuesto	=I7K@m
w:prevent	_J5]6H
w:preventivo	>I>JBl
w:previa	GICK@d
w:previou	=D,IDx
w:prevista	;ECIRa
w:previsto	0]6BX^
w:prezzo	*WR/Q]
w:pric	+C/?)~
w:price	ARJ=?c
w:prij	=RKB*l
w:prima	EXIK?_
w:primary	@LAM>l
w:primavera	GSaK>?
w:prime	Eb5GHQ
w:primer	3cO=4W
w:primera	aQ0;^;
w:primero	9a[D4P
w:primo	4RV=WM
w:principal	[G,B]K
w:print	O<QH%a
w:printemp	7GHYUR
w:prion	jHBEE8
w:prior	WJV>?M
w:pris	;GSD>b
w:prise	==XF;[
w:private	9J[F9L
w:prix	C:@JaX
w:prize	NB5F1m
w:pro	g4MR3B
w:proceeding	bO[KB>
w:process	2@;K?q
w:prochain	C_V<OE
w:prochaine	bP0GBX
w:procè	F?XMCS
w:produc	EFDNJd
w:product	/CiX5A
w:prof	?FDK[K
w:professional	aLaMG;
w:profilo	@L9i1D
w:program	XKVE?N
w:programada	D[9H0g
w:programmata	KMEN@d
w:promis	IEMA1_
w:promise	6HcD:Q
w:promo	@FHH:a
w:promoción	BH1JBp
w:promotion	EI9LIj
w:promptly	8KXMQW
w:pronto	:Z<H_[
w:proof	3IU?m6
w:property	Y;U@UE
w:propr	HG9acA
w:prorroga	JI_?LQ
w:prorrogable	?QcHM>
w:prorrogado	EN<_H[
w:prosegue	>UR[=L
w:prossima	EM2@YV
w:prossimo	Qa&7_<
w:prot	GIFOLc
w:protect	3Hs859
w:protection	54vW63
w:prova	5@a]9B
w:prove	=J>K]M
w:provision	aDJ=4P
w:provvedere	aKA?<N
w:prueba	A9T?<[
w:préautorisé	6qBLL3
w:préavi	>GiT;;
w:précédent	[G@KBR
w:prélevé	4uBRG+
w:prélevée	BlAG><
w:prélèvement	[c#DA<
w:présence	??CH_P
w:présent	ZGBYW?
w:présente	:EaHAa
w:prévenez	9KVSX;
w:prévu	LY1EVK
w:prévue	:<>ALh
w:prêt	;DZFSI
w:prórroga	^UN4<I
w:próxima	OaC=c;
w:próximo	Cc6MRK
w:ps	@EZC:X
w:pt	GI@b=K
w:pub	>M[K>Y
w:public	ZTPG7J
w:publicada	ELCL@g
w:publish	=B;C<k
w:publié	MMFNFa
w:pued	JBD[>U
w:puede	Z37RWG
w:puis	B;[S;Q
w:pulizia	;?3CUd
w:pullman	^K=IFO
w:pump	K@GBRX
w:pune	DLAMDh
w:puoi	;H4m8?
w:pupil	NM<J<a
w:purch	9KLNNd
w:purchas	SDEI>]
w:purchase	NMIB.[
w:pursuant	YG_NK>
w:put	XL0GTU
w:può	MA8JiB
w:páguese	r@6::3
w:póliza	S6Z:,W
w:q	GDJH/e
w:qf	YK<LAQ
w:qr	XG9HCa
w:qty	<GJOIf
w:qu'il	YIKS];
w:qu'on	RGXQ8Q
w:quai	JMEL?e
w:quale	UI@EYJ
w:qualify	aJ7A>e
w:quando	e[7=a/
w:quanto	SF;H=f
w:quarter	^9<A2U
w:quarterly	D@[CaC
w:quatre	XGM>:V
w:quay	6M@ICg
w:queda	A/R4.q
w:quedaron	VMGF@X
w:quedará	8@hE]:
w:quel	NHh6C?
w:quella	<HVIZL
w:quello	36f2NL
w:queré	?L^];5
w:quest'anno	7IRg68
w:questa	DJ@W9[
w:question	0JP>WY
w:questionnaire	3J4>z+
w:questo	FVVA>P
w:questrade	DIKMMa
w:qui	FANg%O
w:quid	kL>F3A
w:quien	+<3NJl
w:quiere	2DhVF1
w:quimper	JIBEAj
w:quince	DKAMGe
w:quindi	YKX0.P
w:quittung	ELMMFa
w:quoi	LFCDh@
w:quot	LE@KBc
w:quota	h63T3L
w:quotation	5I4M?r
w:quote	Q=3B4n
w:r	VaHA6M
w:ra	HJ<K@j
w:rabi	,3P7jD
w:raccomandata	5HA_WP
w:race	WE4J3X
w:raffle	3F6F[i
w:rahul	KONM?d
w:railcard	DEkJ>7
w:rain	0A3E0y
w:rais	-C<FTr
w:ran	<I0JCq
w:rang	FOKNIc
w:rappel	C;OEQa
w:rata	b_,F4G
w:rate	WLRB<S
w:raten	aGFMW@
w:rather	X8Yf9A
w:rating	WL>KXH
w:raus	5T<?Xa
w:ravalement	[CFN?Q
w:ravi	OLAH5a
w:rawcliffe	WM>LH[
w:ray	?IYJCY
w:raymond	Z>[FHM
w:rc	<B_FYJ
w:rd	]Q2B8O
w:re	Q79BJ]
w:reach	L4aLGR
w:read	(<:?cl
w:reader	8V[JUE
w:ready	DL&BX]
w:real	Y?:FSN
w:reason	7HVChA
w:rebate	KC4D6e
w:rec'd	F=>?>f
w:recargo	Y:U;;M
w:receipt	I@;AT]
w:receiv	@?:OKn
w:receive	G@YNMO
w:recepción	a;GO^9
w:reception	ZHGU9Y
w:receso	:J9KFo
w:recevoir	3Aa=Y[
w:recevon	aH5PAO
w:recevrez	0ADE<r
w:rechnen	[EACR;
w:rechnung	OGLG:b
w:rechnungsabschlus	EEDFDd
w:rechnungsdatum	D;@FBg
w:rechnungszeitraum	CJILGf
w:rechtzeitig	AMa?Z@
w:recibido	5=OLGl
w:recibimo	OD;IYT
w:recibirá	1CXG:e
w:recibo	Sl#N;?
w:reckon	SEJG;U
w:recommandée	GG_XQ9
w:recommend	;FaF5I
w:reconduction	29Tf0H
w:reconduit	2VF]5W
w:reconfirm	7M_G[@
w:record	@:PCFa
w:recordamo	W@SY6G
w:recover	Ua^HA:
w:recovery	_I@KCH
w:recuerdo	HIaE_<
w:red	(B[=N^
w:redeem	DDR<1a
w:redevance	VAMI?Y
w:redirection	LNcNN?
w:reduc	fHWIBA
w:reducción	qC:B;6
w:ref	CBMG@b
w:referencia	]MaKJ9
w:referr	=L]EWB
w:refresher	8C^C4W
w:refund	&=28Q~
w:refus	a5fJ?7
w:refusé	C?IMKf
w:refusée	T3Y>:[
w:reg	TI<E3g
w:regalo	<Kk?4M
w:regel	[E[;W:
w:register	?1H;jT
w:registrar	SF8FFc
w:registration	k6a@*:
w:registro	5BVMUN
w:registry	VH8D]G
w:rego	M=hC6F
w:regolamento	HJPE;b
w:regular	Yg9H0=
w:rehearsal	CA5DX[
w:rein	j@LJK7
w:reiseversicherung	FEW?CQ
w:rejeté	74ALIs
w:reken	VX>8(V
w:relative	II9GJh
w:relativo	BC;KZZ
w:releas	D?'G4n
w:release	H?7F9f
w:relevé	754=Um
w:relief	CLcL?C
w:remain	mGXK36
w:remainder	lB9M=?
w:remboursement	[<AHAP
w:remboursé	8?8>;t
w:remercion	aKECZ8
w:remettre	nD.;DG
w:remi	A?1Z;k
w:remind	TJmTC4
w:reminder	,CF?Fu
w:remise	/=:?[f
w:remit	^G7F8M
w:remov	5ARCXU
w:remove	7JCAaX
w:ren	:BYGEP
w:rendez	EA;AIa
w:rendre	S8/8t+
w:rendu	5X;G<c
w:renew	:P[m;>
w:renewal	@Kbg-?
w:renouvellement	2[9hCA
w:renovación	%TSb@B
w:renovar	=IP>cC
w:rent	hA7?HL
w:renta	?H@A;k
w:rental	1o[DK<
w:rente	4[YF>M
w:renueva	/aK^9M
w:renvoyer	?K>@eD
w:renvoyez	,HWK_H
w:reopen	+G7G6{
w:repa	LA=KFf
w:repaid	WJ?JAU
w:repair	+CJ=+j
w:repart	AEB]>Y
w:repay	dG=C9G
w:repayment	~.*<,2
w:repeat	CJaJ>V
w:replac	.DSC0o
w:replace	ZEOE7W
w:replacement	aBER0M
w:reply	A@<FXZ
w:report	;?KBY^
w:reprend	6>ZA6]
w:reprennent	FXEK=Z
w:reprise	DG>C[Q
w:request	J80N[]
w:requir	U8f/N:
w:requirement	5N;MEp
w:reserve	>I8F6m
w:residence	@HaHBN
w:resident	1AVR4X
w:residential	GNBNKf
w:respect	?MZONU
w:respinto	U5FKId
w:respond	1J1D8q
w:rest	yQJ;O(
w:resta	BQ2r%R
w:restano	Wa>ZB1
w:restaurant	>LYF9U
w:restbetrag	i[C=C0
w:reste	aWAX?M
w:restent	aG:F5T
w:resterà	BL<DaG
w:restez	?KZBCT
w:restitution	GI<F9g
w:restmüll	;?FNHp
w:resto	x45D:<
w:restzahlung	T37J<Y
w:result	N<J@:d
w:resume	VH>H;a
w:resumen	CCDLId
w:retail	@IBLDk
w:retest	EIMKd:
w:retir	BJ6J=p
w:retirement	=FENIh
w:retirer	?K:Ak8
w:retiro	>HDZA^
w:retour	=?JVKa
w:retrait	5k4G>P
w:return	8<?J]a
w:rev	6D9JZY
w:revenu	@ACH[W
w:revenue	^?8F9M
w:review	+4+;Wy
w:revis	9I>KIk
w:revisión	9@D@R[
w:reward	5DaKHP
w:reye	UA=>UM
w:reçu	46OY@h
w:reçue	8@1]T[
w:rhône	HIFKFh
w:riceve	<JAH]T
w:riceviamo	PLCB@]
w:ricevuta	@W<H=d
w:ricevuto	CE8EAo
w:richiamo	aC;FVA
w:richiesta	HJCL=i
w:riconsegna	BK;GaN
w:ricordiamo	;DVF[J
w:ridgefield	JKkMJ5
w:ridotto	ZI=I:Z
w:riego	DIGL@b
w:rien	0ddT'I
w:riesci	_J@Ga=
w:riesgo	^IEK>P
w:rifatto	PL5HWZ
w:right	XPU3QD
w:rijbewij	NOkLH4
w:rilasciata	C@UH5^
w:rilasciato	DCHJ5p
w:rilevata	@IAL7s
w:rimborso	8F@Y:d
w:ring	f>)HDV
w:rinnova	;X_A3K
w:rinnovata	NL@a>Z
w:rinnovo	6N#iTS
w:riparte	@YK[?L
w:riscontro	>JaFYA
w:rise	Y<9C=b
w:risposta	8N6Va9
w:risulta	JQLD>^
w:risultano	BIFMFc
w:ritirato	=E<J^Y
w:ritiro	8GGGZR
w:river	<LTLVO
w:rivièr	EJ@KDe
w:rk	l9?JA5
w:road	E;V@FW
w:roam	<D=LHl
w:rogamo	~C3GF"
w:rois	@GFL:n
w:roll	0a9VSa
w:roma	;CSE7g
w:roman	;GDK;l
w:rond	Nc>8II
w:roof	BBLBDb
w:room	<<Q:m@
w:rosario	?EDMGi
w:rosenmontag	>F7G]O
w:rota	3IOGN_
w:round	S?3BT]
w:route	=E.[iQ
w:rover	CMSM>_
w:row	P7PD3a
w:roy	BMAFJe
w:royalty	YH@K@Q
w:rozeboom	<CUI=^
w:rs	eP"O:P
w:rt	>FGKFg
w:rue	[F=G;V
w:rufen	:KULXK
w:rugby	?K@JbG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	L2KBbM
w:règle	XK?D=U
w:règlement	hJZ429
w:réception	9?8]?b
w:régler	o?<8AA
w:réglez	f??5;G
w:réglé	@XZBAP
w:réglée	*S>GBf
w:régularisation	MLANLb
w:réouverture	CGBL9k
w:réponse	4I.No8
w:réservée	AFaCSI
w:résiliation	>PTc4<
w:résilier	:IMY3V
w:résiliez	8IXd<8
w:résilié	b7H-:a
w:résultat	=GcC:J
w:réunion	<H>ISZ
w:révision	<>9EgO
w:rôle	IKKNJa
w:rückgabe	5?2=o@
w:rücksendung	9G:A_U
w:rückzahlung	*A8FBw
w:s	LOa>LF
w:s'achève	FErCA-
w:s'arrête	>Eg[<6
w:s'il	iEAFM7
w:sa	>;M>XX
w:sabato	37S2i=
w:sabrina	@E9GaT
w:safe	Q?QJ7W
w:safety	@JhJ@=
w:sagen	NF:cR9
w:said	U<7A5h
w:sail	@BWGSN
w:sailing	ENJMJa
w:saint	=F=K9p
w:saison	5A=V4f
w:sala	>DVDGY
w:salari	=_@MHO
w:salary	4U(GTl
w:salda	[a:KE?
w:saldare	qC?C98
w:saldata	EB=IFi
w:saldato	aDCGHH
w:saldo	R6GE7e
w:sale	5I(B3~
w:salida	-?+BcL
w:salle	1>0@aZ
w:salt	:H=JbR
w:salvo	:PPn1?
w:salón	UB=HTO
w:same	PaKI>N
w:samedi	GA;<eH
w:sampl	FL@LBe
w:sample	CI:KWa
w:samstag	R@00OZ
w:samt	<LAX]E
w:san	F@B<UV
w:sans	S8YEa>
w:santa	FK?LAj
w:santé	IH4Jag
w:sapere	4Jb8PQ
w:sapin	@JBHR[
w:saranno	6aA=<R
w:sarà	RTS2NM
w:sat	G:A:fE
w:saturday	XC4?^H
w:sauf	C@_c:8
w:sauna	IKAJ<f
w:save	/B.E7w
w:saved	0d=KAW
w:saver	3FhI@@
w:saving	?bED8Y
w:savoir	;M<i>F
w:saw	5GVJ?[
w:say	HaPe[.
w:saying	5KGOHm
w:says	]3M9WG
w:scade	aMV:X-
w:scadenza	bQVF15
w:scadenze	l<:FG4
w:scadeva	7C:KCn
w:scaduta	D>AJHk
w:scadute	;GENLg
w:scaduto	<H9HVb
w:scaffold	1E9G6s
w:scala	7A/G[U
w:scale	=G8J?r
w:scan	-A.?aX
w:schautag	CKENHa
w:schedul	_e2@/8
w:schedule	S3/@aN
w:scheme	1@Ta0a
w:schicken	?FdBZ:
w:schilder	EJ;Z5b
w:schließt	CDm<;6
w:schon	LU4<5k
w:school	=<WAgC
w:schreiben	^DIa8@
w:schriftelijk	FHbV:4
w:schriftlich	7CC^a,
w:schrijven	>~&J)/
w:schutz	AFgJH:
w:sconto	_CYJ9C
w:scorso	=a0Xa5
w:scout	IFHI1g
w:scrap	UK<LGV
w:screen	3BVBaL
w:scritta	JLaR;3
w:scritto	5E4D>o
w:scrutineer	7M7Km7
w:scuola	:GSS<_
w:sdd	=eFI:B
w:se	HaWKBE
w:seal	5DZIEO
w:search	?J:K<k
w:season	D1TY?Y
w:seat	o63/[>
w:sec	AIKLBf
w:sech	7D[5=a
w:second	y7+B#G
w:seconda	YG5BNU
w:secondo	cI^GX0
w:secretary	PEHZX>
w:secretaría	YI:?6_
w:secrétariat	dLEF?B
w:section	>CRCTR
w:security	?CfEKF
w:sede	6G2B^W
w:sedute	BNBOMg
w:see	c;RD4O
w:seed	HAP@;h
w:seen	RF0>Eg
w:seguir	+Ee[3E
w:seguito	EKRV:V
w:segunda	eCAB[7
w:segundo	]C;I=S
w:seguro	M0=G4i
w:según	6:VC;a
w:sehr	KH;JVT
w:sei	;;I[GZ
w:sein	f77bV4
w:seis	49a[2R
w:seit	>@/@9~
w:seizoen	K=WaP9
w:selbst	]a=.^E
w:self	[I;F@_
w:sell	>DVS2Z
w:seller	DH<G9e
w:selon	HZAK@S
w:semain	]FHB6R
w:semana	3I:UQc
w:semester	MD6XWW
w:semesterferien	EMINEa
w:semestrale	WD<FXI
w:semestre	<Y_RPK
w:sempre	N_ZH<:
w:sender	FH<GXX
w:sendung	=MHKaW
w:senior	ZGYH4K
w:sent	;=*BF{
w:senza	a@[OJ8
w:sepa	6W>D<T
w:separate	?MYMEV
w:separately	BKEL@f
w:september	>IaEVH
w:septembre	;^_KH?
w:ser	SBg;U5
w:sera	;cR>7[
w:serv	-BOaNS
w:servic	,>X@D^
w:service	=4^AIX
w:servicio	>7Z74^
w:servizio	ZC3I5a
w:será	.YX7CX
w:ses	VF9HZL
w:session	M=OBUM
w:set	[[;61U
w:settembre	8V]BCX
w:settimane	6:aEON
w:settl	H<3?#r
w:settle	~=':"9
w:settlement	n:/A3=
w:setzen	y>;A?(
w:seul	:Rj>F?
w:seven	aCDJ9T
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF<O>^
w:sg	LO@OHd
w:sgd	^I;M;J
w:shar	K9.EeP
w:share	XNMC2R
w:sharma	HNLM?f
w:sharp	HL=K9m
w:she	QD[K@O
w:she'll	bLT>ED
w:she's	XB:G]L
w:shed	-A]G>c
w:sheet	FF6A_U
w:sheila	V=AKBR
w:shelf	4DEEgH
w:shift	MHQI7W
w:ship	O92G:^
w:shipp	WKCM@Y
w:sho	FLJLDa
w:shoe	:GBJ_R
w:shop	V9b75M
w:shopp	QHVG=Q
w:short	'GEEZa
w:shot	=F3JWX
w:should	R?F4J^
w:shout	.GEV^M
w:show	FF7=Vg
w:shown	@:-:Vo
w:showroom	IN;OLi
w:shut	U=PB:V
w:si	M>QaTB
w:sia	e=>^=7
w:siamo	3?:?+{
w:sich	7MTHYT
w:sick	:L^NNY
w:side	IF.C/o
w:sie	aG@QSD
w:siempre	HdOKP?
w:siete	9LABY[
w:sig	8G;KAr
w:signature	09H;Tb
w:signé	9>V:RY
w:signée	4I@?n6
w:sigue	->F][I
w:siguiente	'aQ>3Y
w:silver	2FXF3X
w:sim	?<IA9m
w:simple	<JaT?D
w:simply	3gO[BI
w:since	.@QFJl
w:sind	N;IKFa
w:sing	>KAK=i
w:singapore	1A0I[S
w:single	MOJF@X
w:sink	3EXLFU
w:sino	T?d?5=
w:sinon	EY-WWH
w:sistema	5V_G;Y
w:sister	GI;HBi
w:sit	oV2A.P
w:site	UST?QG
w:sits	UI<JKV
w:situation	aK>FCN
w:sitzung	IDXF:[
w:six	>=K>iL
w:sixty	4D@NHo
w:size	TLCNAa
w:skip	K@Fc8R
w:skonto	fD=FBC
w:sleutel	097<fO
w:slip	RAaUW.
w:slot	6ER3Ua
w:sluiten	X4]DU8
w:small	NG/J:g
w:smart	;FBIZ[
w:sms	MZ8ZPG
w:smt	KO;NMg
w:sneek	<B9L?s
w:snow	OH6I4h
w:snowdrop	9LBNAk
w:so	XEO>NN
w:social	M;-E[W
w:sociale	Q9:U]P
w:society	[JCJ@O
w:socio	;H>UPa
w:sofa	KF5IXY
w:sofern	OGCaAN
w:soin	UE=J;a
w:soir	9CaPW7
w:soit	u:UER#
w:sola	/bS@;N
w:sold	8D6ARq
w:solde	aAP?HG
w:soldé	c?AJ@C
w:solicitor	b?0D5U
w:solicitud	4EXLQQ
w:solito	?V^KJG
w:sollecito	0=5F4y
w:sollte	eCTX91
w:solo	"@R'Sj
w:solution	CL:[DZ
w:soluzione	eSKHE>
w:solène	AD9L?q
w:some	GG7AMm
w:somebody	CJL?aQ
w:someone	;IY>WU
w:someth	3GYCFa
w:somit	DDcC?N
w:somm	@K=><i
w:somma	^726=]
w:somme	_JB-DN
w:sommer	IN:NDi
w:son	a<Y.HH
w:sonntag	BF5UXQ
w:sono	S]SO)D
w:sonst	AS1YXQ
w:sont	Z32HaH
w:soon	8I>I<j
w:sooner	2K[APV
w:sorry	]>J@*V
w:sort	aDG@*V
w:sorteo	?HDJ:h
w:sortie	LG9D_M
w:sospesa	V9H@9]
w:sosta	LMIN>e
w:sostituzione	HMDHcA
w:sotto	UC<A7Y
w:souhaitez	IMEbBG
w:soup	=G@KPZ
w:sous	_FKC9Q
w:souscrit	HX@IG^
w:space	=LSLYN
w:spare	4CSFF]
w:speak	MLXJ@Q
w:special	>J0J]c
w:specificatie	;CHE?h
w:spedito	AHCG>j
w:speed	IJ>H>h
w:spend	'Ck?FK
w:spent	TAeE->
w:sperren	YB=AEV
w:spese	]C?O[>
w:splatnosti	dEAE<@
w:split	kGAKU1
w:spoed	JLJNFa
w:spogliatoio	KNBJFa
w:sponsor	6E;L[g
w:sport	EEV>_G
w:spot	RKYJ>N
w:spouse	GMGLHa
w:spread	a<>>QM
w:spring	TH;>7_
w:spätesten	Y9Ib>F
w:square	PC5G9^
w:sr	QL6J?c
w:staan	YV/<:T
w:staat	LI;<T^
w:staff	G?7>Bk
w:stage	nH7H7;
w:stair	@J;LYY
w:stall	?IQG=a
w:stamp	T<T;BP
w:stand	aDMJ>O
w:standard	<CZC8V
w:start	X98>Kd
w:stat	<NaKZA
w:stata	;>9LBt
w:state	8@PB6j
w:statement	0D1IO~
w:station	KE>=Kf
w:stationnement	MGWI<T
w:stato	:<6@Nl
w:statt	3U-?Q_
w:statu	.@dB3R
w:stay	KTe6<J
w:steed	>L@MKi
w:stefan	FKaM>K
w:stehen	8G:??l
w:steht	;E=H8q
w:steigt	AE<LFh
w:stellen	1@9@eT
w:stellplatz	7Km>H8
w:step	TE7E[L
w:sternsinger	?LJNFi
w:steuer	JMDOGc
w:sticker	4Ml@3D
w:stijgt	?B5I=p
w:stilzwijgend	C>h:BG
w:stitch	,>8F[R
w:stock	2F.@7}
w:stocktak	XN;N=]
w:stood	9F:Ka_
w:stop	KCZkB9
w:stopp	/2M8[f
w:stoppen	9A;eMM
w:stopt	N3a_-@
w:stor	>ITK:c
w:storage	G<mAQ9
w:store	G7[;bE
w:storey	JM=NFe
w:storniert	4D;<Cq
w:stort	eV;J<:
w:storten	tB?=68
w:straat	BH<G8i
w:straight	ND:GW]
w:straße	]8:D:Z
w:street	(D9CIs
w:streichen	BI;F@h
w:strike	8D6KDu
w:string	6HYGYH
w:strom	M@7A9f
w:stroom	f<JBAG
w:student	<8N@Gf
w:studiedag	<GBI3r
w:study	HNgME;
w:stuurden	HGCK?g
w:stuurt	8IaNVJ
w:su	;VX?XM
w:sua	?2WFNY
w:sube	@BCCEj
w:subject	JIKG<_
w:submit	=KACaL
w:submitt	FG7C[V
w:subs	eEUC3B
w:subscription	DagJ-@
w:successivo	<^GZV=
w:such	DI+E>v
w:suffit	3FLaPD
w:suit	iDA<L=
w:suite	EL7[Ca
w:suivant	Ea7B8Y
w:sul	DU,=SZ
w:sulla	,iA00a
w:sum	uF#@(F
w:suministro	iD:A7F
w:summary	7B3JJs
w:summe	QQ<CAR
w:summer	L@<AbS
w:summon	OK2GcJ
w:sun	3?/DZY
w:sunday	ZJ'O_K
w:suo	0MiFRD
w:supper	8G9INm
w:suppli	@KiK<?
w:supplier	KJ<G9a
w:supply	A@5A4y
w:support	D<b@1O
w:sur	Ca:0XT
w:surcharge	cF5H9I
w:sure	rN=H18
w:surgery	WG@C*b
w:surplu	TI<J?X
w:survey	?F2Hb[
w:surveyor	KM=NJe
w:sus	/?3UaY
w:suscripción	L:Sa8H
w:suspend	YG@FVK
w:suspendu	IFQ@;Z
w:suspensión	aC>E<Q
w:svp	aK4KV8
w:swap	D?PRcB
w:sweep	7Fd?<L
w:swept	9H=LBt
w:swim	CLWI>S
w:swimm	AJFI6d
w:switch	"/NiHS
w:system	SG7DWR
w:sábado	9@6C^T
w:séanc	EF@LIe
w:séjour	C@QJdB
w:t	O>JQMT
w:ta	K^]=X8
w:tab	]H=L:M
w:tabl	@LaIOL
w:table	KF4AaS
w:tablet	3DaD[E
w:tacitamente	IJcK<E
w:tacite	HA[3EY
w:tacitement	J<?DFf
w:tacito	JDDGJe
w:tag	CZF_a;
w:tage	1@aB1_
w:tagen	B?NB>c
w:tagliando	OF;?d7
w:take	ZH?UGP
w:taken	FZD@MW
w:taking	o36AZ;
w:tale	VGPF=T
w:talk	QD_E5R
w:taller	Z?DBES
w:tan	>JFY6f
w:tank	SBaEd4
w:tante	FF>ES[
w:tanto	@[PJ<V
w:tap	_G9HKQ
w:taquilla	9JcM?:
w:tard	Y<FYQC
w:tardar	f7,UP>
w:tarde	c/G]J;
w:tardi	T7.Y_@
w:tarif	JJM84a
w:tarifa	>@RB=a
w:tariff	D?gG=A
w:tariffa	DKc9QG
w:tarihi	eA5E;@
w:tarjeta	NaI=:I
w:tarn	5H>MaL
w:tas	KNIOEb
w:tasa	^Q?KIL
w:tasker	<GEGTg
w:tasso	7FjFE=
w:taufe	?IEM:l
w:taux	K@cGC@
w:tax	aFR96O
w:taxe	E^?G<U
w:taxi	RF[I5N
w:tb	<G]II[
w:te	QQ.RHY
w:tea	P@2CR[
w:teacher	3GOD[Q
w:team	U6M>ZI
w:technician	7H9HYX
w:technicien	<AFC^M
w:tecnico	BB<FfC
w:tegen	k9J6KB
w:teil	k<9a76
w:teilen	U>SNa>
w:tel	DNCMHd
w:telefonata	>XWP@J
w:telefono	IJBSEa
w:telefoontje	AI__86
w:telephone	JC8C:b
w:television	aMbMN9
w:telken	FY[[D7
w:tell	"JBah<
w:telt	EC@B7l
w:teléfono	'@VZPE
w:temp	aAaF<>
w:tempo	ZCI9OL
w:temporada	0]VB0O
w:temporair	=KEAeA
w:temporary	2IcE5I
w:ten	W5MRLN
w:tenancy	<AaC=R
w:tenant	E<IK]S
w:tenant's	;F[G>S
w:tendrá	OEG=WV
w:tenga	;@@;cS
w:tengo	VBf@4?
w:tenth	hB7F2G
w:tenzij	ZDHi87
w:ter	;DUHYN
w:term	Q?gIEC
w:terme	7;qB98
w:termijn	b[V>2;
w:termijnen	aVDFV5
w:termin	l170FD
w:termina	BJgEF?
w:terminado	AIGLGc
w:terminal	UD@Fb?
w:terminan	?TbF?>
w:terminat	<@p=2A
w:terminate	@DdV;F
w:termination	YLY>CG
w:termine	a<hE?:
w:terminplan	CJIKIa
w:terrace	AG=LYS
w:terrier	=JIMJf
w:terug	8SCJkE
w:teruggaaf	0GMNNp
w:terza	nAFNI5
w:tessera	U@eA@<
w:test	(=CDXe
w:tetanu	@K[J>a
w:text	"WPW[N
w:th	R=LE[O
w:than	[BONZ<
w:thandi	aJNLDC
w:thank	O@9D8h
w:that	SKbTI<
w:that's	jNTR=3
w:theatre	7BX@>V
w:their	O@.QU[
w:theke	kH?DG5
w:then	[AfBH9
w:there'll	7MYH>]
w:there's	;K<SLh
w:therefore	]:PFCL
w:therm	@JCM=k
w:these	R7aH?C
w:they	8Wc?SB
w:they'll	1D_Ee6
w:they're	_BXC[8
w:thing	3aOB^C
w:think	/ALGw9
w:third	rA+DP4
w:this	TRR>GS
w:those	q;HGI:
w:thousand	0KPMFd
w:three	Z-B6OX
w:through	@@bE2V
w:throw	6H=K<r
w:thru	;6c>3M
w:thu	6C8CkF
w:thui	9I;DVU
w:thur	E<M@UR
w:thursday	Y99RcA
w:ti	N]I7WF
w:tick	VF3BfC
w:ticket	6;T1^X
w:tie	5DWDYM
w:tiempo	eG2c*=
w:tien	DY^MP8
w:tienda	QB?A[P
w:tiendra	FG=J<i
w:tiene	RR@TUM
w:tienen	GK<IEg
w:tient	>L=BAi
w:tier	FaU?7J
w:tijd	MA[:b8
w:tijden	ONDNEe
w:tijdvak	HN9NGl
w:til	6J_CPW
w:tile	7LZ?XQ
w:tiling	N>8MF[
w:till	E=ZBQQ
w:timetable	6F2@:u
w:tin	eF:IU=
w:tip	FDNG=]
w:tipo	8GdD<I
w:tisch	DJ<XCc
w:title	IH4GYU
w:titre	BDNE@_
w:tochter	KKbLIF
w:today	B>NA1g
w:todo	N]@P&Y
w:toe	@KWC<Y
w:toestel	GMDNKa
w:together	N^_J6>
w:token	_KVLE@
w:told	FB.O?r
w:toll	8YNCTW
w:tomorrow	TD@MAa
w:ton	8QBO]W
w:too	E^;AbK
w:took	K=TG7W
w:tooth	@JPNI[
w:top	XZH>%Q
w:tope	f75W7A
w:torna	7JO4dA
w:torneo	VH>H_A
w:tot	=<XLHZ
w:total	KSJ?9[
w:totale	HbDHFG
w:touch	.KJY2e
w:toujour	/FNIFl
w:tour	AC;E,t
w:tournoi	N?4E7k
w:tous	;DZHNO
w:tout	D7d5HN
w:toute	C:O<>e
w:toward	RQP>[B
w:town	HB4G8o
w:tra	EGSHf=
w:trabajo	;@WF=_
w:tractor	a>7H_C
w:trade	?GaA<T
w:trae	8@5<iK
w:traer	aHABY:
w:traffico	OOFNJa
w:train	5@LO@i
w:traitement	EaJNJN
w:tram	;JMI?a
w:tran	YHVJ@F
w:tranche	h?4C7D
w:transaction	?C9H6p
w:transfer	H>VE>_
w:transferencia	V*3;8a
w:transferr	9?DNKi
w:transport	PV=H<W
w:trascorso	TIM98^
w:travaux	Y@>J8X
w:travel	8@d<WH
w:tre	Q<W5aC
w:treasurer	k>EB)G
w:treat	@DA>Pc
w:treatment	-?MAaX
w:tree	4?:FTd
w:tres	U0H?TT
w:treviso	EK<K8n
w:trial	OSQU6N
w:tribunal	<H>F9m
w:tried	:<JNIq
w:trim	CJGKBe
w:trimestre	OIP7KU
w:trip	F>_>9T
w:troi	BPWO1^
w:trop	e:BMBD
w:trotz	KNGMLa
w:trouver	gAFKW5
w:truck	BHKD8d
w:trust	DBbE1N
w:truste	XK>LWD
w:try	i73E5J
w:tt	ZBbI9<
w:ttc	F];DHT
w:tu	Ffi*;>
w:tua	QYIB<P
w:tue	6D7F^P
w:tues	bD6EWD
w:tuesday	EDDNaO
w:tuition	lFAJ;@
w:tun	6_OPMP
w:tuned	4F?LDr
w:tuo	3WZZHB
w:turkey	WGEK;a
w:turn	R?Ii'N
w:turnhalle	AM>HAk
w:turno	6;MC2l
w:tus	>8cEBM
w:tussen	/7':bZ
w:tutti	AAcA?H
w:tutto	_UQ<PA
w:tv	TE@B6b
w:twee	jJN9G<
w:tweede	aV1?%U
w:twelve	1CW[9V
w:twenty	MLXG:Z
w:twice	HBaL<S
w:two	;HYFaL
w:tx	UJ<MFX
w:txt	^FIM@N
w:type	5?9JDr
w:tyre	<JHJAa
w:técnico	<B=Fi=
w:téléphone	JWYAT@
w:término	8?tRM-
w:u	T?SNOM
w:ue	?F_J@H
w:ufficio	5FT_QF
w:uhr	03>KrE
w:uit	6,X^DR
w:uitbetaald	?G>IDj
w:uitbetal	117<7x
w:uiterlijk	_9<WV?
w:uiterste	d,7a6>
w:ultimo	^DJK+P
w:um	N?>[QP
w:un	<BRWBX
w:una	MH<TD^
w:und	WCbK>L
w:une	5aa7MP
w:unica	h>;G=N
w:unico	=<KMNh
w:uniform	NF?DGZ
w:union	O<IICZ
w:unit	E9g>DM
w:university	PBcK<B
w:unles	bKljJ"
w:uno	;Ha7KX
w:unpaid	aE.B7U
w:uns	K?Ga_<
w:unser	Q;V5HZ
w:unsere	2R1FMo
w:unserem	lBS:?5
w:unserer	AFU7Ga
w:unten	[ZZA<9
w:unter	=EQa@A
w:unterricht	ZB5?YJ
w:unterrichtsvertrag	=Cb=>O
w:unterschrieben	Ca<HYI
w:untersuchung	6GGIBp
w:until	A<aDDa
w:unus	;LaKMS
w:updat	3?^?<Z
w:update	F8:AQc
w:upi	/QYE9a
w:upkeep	SF5G?W
w:upload	1I3BwA
w:upon	YFbE<>
w:upper	;F=K?q
w:upstair	?K9J5q
w:upto	c<YE6A
w:ur	GBm>DD
w:uren	CDfH??
w:usage	AM9MEo
w:usd	TTNC9O
w:use	GBg,LF
w:used	0;k<"a
w:user	EK=L:f
w:using	K8V=aN
w:uso	6HeACL
w:usted	X'FDJa
w:utc	BJGY;[
w:utiliser	:L[?UB
w:utrecht	FF<KCh
w:uur	,5EQv:
w:uw	2SYA_R
w:v	E;PAEb
w:va	V4MNYD
w:vacacion	1]RF1X
w:vacanc	WI7XKP
w:vacat	4JmG9B
w:vacate	CMXaE5
w:vaccin	8GVK^M
w:vaccination	1@L@aM
w:vaccine	4=*?4y
w:vacuna	@H;LYV
w:val	FIDNCg
w:valable	5<X;GW
w:vale	%9aHON
w:valentine's	>HBHBc
w:valeur	8]@GHO
w:valid	6@WGBZ
w:valida	SXa@5>
w:valide	CILD@[
w:validez	<DiD<@
w:validity	=?b?KD
w:validità	>Bi;>@
w:validité	?EeEAA
w:valido	LBaB;G
w:valley	8F4M>s
w:valor	7B?9fV
w:valt	D9j>5H
w:valuation	8F7H_R
w:value	,98?^m
w:valuta	>b4>8Y
w:van	I]S=JN
w:vanaf	4MD9Ne
w:vanwege	GA9[@a
w:vanzelf	7]a8@G
w:variable	6HiJJ=
w:vast	K=VYBO
w:vaste	FFN@@]
w:vat	>Wg=99
w:ve	8ISa5K
w:vecchio	@M6APb
w:vece	c:@IAH
w:vecino	YH^:?H
w:vehicle	J=aCFF
w:vehículo	>D_L@H
w:vence	aKa;*5
w:vencida	4BCLZc
w:vencimento	SX4DGM
w:vencimiento	XQY:N9
w:venció	FD9KEi
w:vencía	>BFNKj
w:vendredi	M<QXLN
w:ventanilla	gEa9=3
w:vente	FK=J;n
w:verandert	DH:><m
w:verano	=IPH2]
w:verbale	CJCFMb
w:verder	9eRE;A
w:vereinsheim	WA;WKK
w:vereinskonto	eIX=@6
w:verfällt	*<z<11
w:vergader	?DDK;o
w:verifi	JN@NId
w:verification	FNBN8p
w:verkauf	@HFMCe
w:verlengd	97SQ6]
w:verlengen	8?QaZ8
w:verliert	HFdHC=
w:verloopt	66gA6H
w:verlängern	=KJaR5
w:verlängert	5MOO/a
w:verlängerung	;BSYCT
w:vermeld	jHFIB9
w:verrà	ZhB8Q5
w:vers	168DQl
w:versamento	Y6<@>R
w:versammlung	AH=KFh
w:versare	i@:@:C
w:versata	*;@DFz
w:versato	T;:?6^
w:versement	U>L;aJ
w:verser	~I37""
w:versicherung	X@HLKU
w:versicherungsbeginn	DGFI:d
w:versicherungsteuer	>KKOOd
w:version	:=AE;n
w:verslag	EH<M=n
w:verso	SF=Hg8
w:verstuurd	CF2A8r
w:versé	LR4=5]
w:versée	36:?>t
w:vertrag	G;UOAT
w:vertragsbeginn	FB3>Gr
w:vertragsende	<:b]78
w:vervaldag	_a.9+N
w:vervaldata	aEFNLD
w:vervaldatum	RWL:6I
w:vervallen	,8WDZN
w:vervalt	V+kB5>
w:vervangen	=>VFRW
w:verwacht	XA@L@a
w:verwachten	n9DGh%
w:verwendungszweck	lFAIK7
w:very	cA0C]9
w:verzeker	S7PS:R
w:verzichten	TI1f8Q
w:verzoeken	jLKFB7
w:verzonden	5C8A:y
w:vet	BLV=XO
w:veuillez	WD@=]4
w:vez	3aJA;W
w:vi	[T?PQE
w:viene	IOO-jA
w:vient	<EVCBU
w:vieren	<=3AcL
w:viern	^C3[X9
w:view	CF>GGg
w:vigencia	]:b@9?
w:vigente	5F];SI
w:vigor	5@WE2_
w:vigore	@B3D7p
w:vigueur	KAAG7h
w:villa	AMCNGe
w:village	6I[J]B
w:vindt	<[9H;^
w:violation	DJDMHe
w:virement	H-888l
w:virer	mCDID5
w:viré	93JLIs
w:visa	?aE<*b
w:visit	9=OCY[
w:visita	3@NTYO
w:visite	I;R:PT
w:visitor	HLdMG?
w:vivienda	YCSF>M
w:voce	@KW^6O
w:voi	3H5_KZ
w:void	-<_4aR
w:voisin	7F8?4m
w:voldaan	40=A4z
w:voldoen	d7:?5H
w:volgende	]R9=KK
w:vollständig	TI=E?^
w:volstaat	=JZ^:6
w:volte	RDBK9X
w:voluntario	a;2DDP
w:volunteer	>NIM[W
w:vom	=GEFKo
w:von	HYL>;Y
w:voor	HF<MO^
w:voorjaarsvakantie	FK<JPa
w:voortgezet	ILa[G5
w:voorwaarden	EI=I>j
w:vor	IJPQ3_
w:vorau	RDX>=P
w:voraussichtlich	8>YH:Y
w:vorauszahlungen	z;FFC'
w:vorbei	4DfDPE
w:vorher	LCo8T*
w:vorige	8SBFE_
w:vorliegen	EF3^MR
w:vormittag	BNKOMa
w:vorschus	U@DI@Z
w:vorstand	<@UUSJ
w:vos	UPT9LI
w:vostra	CJcE1J
w:vostro	8HbJ?X
w:vote	?G6:pO
w:voted	LG<LBe
w:voting	aJ@J;[
w:voté	_EJM>G
w:voucher	7E<Eae
w:vouloir	iLCDA:
w:vous	MP>UQR
w:voyage	:@aFWC
w:vr	@AEVKY
w:vraag	JGJ9h<
w:vragen	a?^JBB
w:vrij	=H7>Bn
w:vrijdag	V2T9c9
w:vroeg	9A]EAS
w:vto	m3YHA3
w:vuelta	:I6CZ[
w:vuelve	C^=ICR
w:vuol	YEJ;[F
w:vuole	NFMn?+
w:válida	8De@=E
w:válido	9GXN9T
w:véhicule	PK?>VU
w:vóór	U2FRd=
w:vôtre	=GbFVA
w:w	A;T>YT
w:waarde	DICM>e
w:wage	YS,DKN
w:wait	ZBL8BR
w:walk	*BXE_V
w:wall	>FSJVZ
w:wallet	]:GA=X
w:want	fB3QRD
w:war	>L0?Ho
w:ward	9C8K:v
w:warden	BKbGAH
w:warehouse	?KFNEg
w:waren	?IBFDh
w:warm	QKAAg=
w:warn	CKVI@]
w:warranty	<=b?KF
w:wartung	9>[DOS
w:was	%A5E?~
w:wash	:HMJAd
w:washington	4JkMJ8
w:wasn't	6MENCq
w:wasser	Y64F:e
w:waste	O>VH;W
w:wat	EDM_9K
w:watch	-WS=4a
w:water	QJK@0a
w:wattle	EL:LAh
w:way	@^6BJd
w:wdl	EJJNLa
w:we'd	e@BPFG
w:we'll	Sl8HNF
w:we're	d7<?NP
w:we've	E0RDQa
w:wear	=G;N7s
w:weather	5GYI7a
w:web	4H5OWg
w:website	@?gCV>
w:wed	R;6>aF
w:wedd	;;7GPi
w:wednesday	K?*FZZ
w:weekend	7C.=0}
w:weekly	1CaF=W
w:weer	74VUXM
w:weg	E=_JOJ
w:wegen	FDLA,m
w:weggooien	FICKFb
w:weight	<IBH?i
w:weil	4Yda:<
w:weiter	6ZX[2F
w:weitere	XR9Z7N
w:weiterhin	aMDFLA
w:weken	8=B@Lk
w:wel	A=_O*[
w:welcome	3B"Adc
w:wenn	]GTa+8
w:went	0<.E0~
w:wer	;FUSVM
w:werd	B9TC6_
w:werden	7LMBW]
w:were	2J3N1~
w:werken	?E;F1r
w:werkstatt	9J=FRg
w:werkt	X@H:7a
w:wertstellung	G>?E@a
w:wet	=F=I9n
w:weten	+?_SV<
w:wettelijke	<DeLED
w:what	JbJASJ
w:what's	[?QGIH
w:whatever	9F]Ge6
w:whatsapp	V@Ed]-
w:when	uGW90<
w:whenever	UM:I:a
w:where	0Gc=QQ
w:whereof	>MDNBi
w:whether	IH)+vF
w:which	SQP@^C
w:whichever	5GWD4c
w:while	KGEE4i
w:white	:K@@]a
w:whitlock	?FDNLi
w:whole	Z@=O1[
w:whom	]LHX?F
w:whose	tK:I@.
w:why	;L@CTc
w:wi	FI?LFf
w:wie	aUNYG:
w:wieder	Ha?NIV
w:wien	AH6IZY
w:wife	UM>L=T
w:wij	TXO<NK
w:wil	W?_Z+6
w:will	IXZD>R
w:willen	YIY:U>
w:willkommen	DKHLbB
w:wilt	ODHR]@
w:wim	IK;]8a
w:wind	4I]E;R
w:window	dBF@'Q
w:windscreen	NDfK9A
w:wine	GOHN>d
w:winter	S?C@LX
w:wipe	ONIMaE
w:wiped	.@fH5J
w:wir	If<JQL
w:wird	GlHB0M
w:wish	@HN_W>
w:with	TPO<UK
w:withdraw	A8NDr6
w:withdrawal	U_2?W=
w:withdrawn	D=_C5U
w:withhold	DaUJ<N
w:within	EA(@Yb
w:without	YKC4gB
w:witnes	3L=LaX
w:wk	JLHMCc
w:wo	8E7;WZ
w:woche	dF9C=N
w:wochen	ZBkO2-
w:woensdag	=FNWZD
w:wohnung	8YUJ9a
w:wollen	>L]XH?
w:won	>JGNFi
w:won't	@,Yb.X
w:woning	?>4K9v
w:wood	@NBF]Q
w:word	?H?aWK
w:worden	VVA;OM
w:work	(>Y9Bi
w:workshop	WJ?K=a
w:world	@KCGVX
w:worth	H;YC5X
w:would	s=CH?>
w:wrist	?MUJXM
w:writ	3ICbaD
w:write	(CR_UJ
w:written	@;Q]WM
w:wrong	.J8FoQ
w:wrote	3FKJ<n
w:wurde	J9E@4k
w:wurden	=E<KEl
w:www	6MANIo
w:wyke	HIDL:m
w:während	;J>H=l
w:wäre	Q>2D>h
w:würden	DFKKFd
w:x	CDK8Cl
w:xx	PRBI?X
w:y	CNaLLH
w:ya	%UEU'f
w:yann	HLFMHa
w:yard	GH?JGc
w:year	LNaV?J
w:yellow	HIUCg3
w:yes	DAU/QX
w:yet	l@KT6:
w:yo	PAXJ6R
w:yoga	BKXK;V
w:york	bBDL5U
w:you'd	Z<VSKB
w:you'll	29l7L[
w:you're	SdNPU9
w:your	NIoDHD
w:yourself	]E9C]:
w:youssef	;CQ=ZN
w:yr	aCi:L.
w:z	NFMI=Z
w:za	A>6<^U
w:zaal	?B2Bx,
w:zahlbar	aT2<6L
w:zahlen	YL2A2Y
w:zahlschein	Q>6C@f
w:zahlung	a97:4X
w:zahlungseingang	L<CFAZ
w:zahlungsfrist	[<EJIK
w:zahlungsplan	cFNOM@
w:zahlungsziel	b+6>7G
w:zahn	?JaLBD
w:zaragoza	<D;K=p
w:zaterdag	U;56f?
w:zazzl	EJ>KEd
w:ze	5YVIa8
w:zeg	?H9k5J
w:zeggen	]?9e1A
w:zeit	TBKP.Z
w:zeitraum	U>0GAe
w:zelf	YO<8e:
w:zero	b=Q<6H
w:zes	>?BB4m
w:zet	MI2g@K
w:zettel	5GU]NE
w:zgraggen	FNaMDD
w:zich	>G9?Tb
w:ziehen	Lp8B9-
w:zij	;EfZ:7
w:zijn	Y/,VXK
w:zimmer	?KFK[S
w:zinsen	7J<=9q
w:zit	::fUK@
w:zitt	?DEBMa
w:zo	J:R7OW
w:zoal	4flA8,
w:zona	AKCK;q
w:zondag	M>E_f4
w:zonder	C>jAIB
w:zone	BDcC/Q
w:zoo	OITBX@
w:zorg	gCGB:E
w:zou	[I7GDa
w:zu	oO;KBA
w:zum	M>GSG^
w:zur	31MPfE
w:zurück	7>1IlO
w:zurückgegeben	=?EM=n
w:zusammen	2VKLNV
w:zuschlag	@HMLVa
w:zusätzliche	CGHMMb
w:zwar	[SJXT:
w:zwei	g3NB(Q
w:zweite	VY4XX?
w:zwischen	4@*<[W
w:zwolle	SB>I?^
w:zähler	;GAL@o
w:zählerstand	CJ8=iG
w:zürich	BH>H@n
w:zł	h33:+@
w:{x}	EE@GTt
w:¤	f[BG;S
w:ª	aH0@NM
w:º	RZI<UB
w:à	WFOUX=
w:änderung	<JIMJe
w:ça	oOY@9+
w:è	JBK1V]
w:échue	K8>GEa
w:échéance	SUS<7I
w:écrit	?IVbP4
w:écrivez	7HYUX1
w:édité	==9HBm
w:élève	=HaF@^
w:émis	DJFNIj
w:émise	<FBMGo
w:énergie	<BBKEr
w:établi	BF>KZR
w:établie	=C@GEi
w:était	0G:FCs
w:été	+*/N:~
w:éviter	XHCV?K
w:één	f@jH@,
w:êtes	4]d<g&
w:être	D<;[^M
w:última	+XELM[
w:último	JL6^*_
w:über	-Gd>?Z
w:übergabe	7C:J8r
w:überweisen	hE=9/R
w:überweist	cMLEGF
w:überweisung	K95:/e
w:überwiesen	22:GHx
w:übrigen	-6@8]a
w:क	,GFJBt
w:जन	BLKMKa
w:त	eGAHA?
w:थ	eGBID>
w:द	[C>F?L
w:म	BLKMKa
w:⏎	g3S39J`,
};
