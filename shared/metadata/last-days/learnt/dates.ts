// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.322, 0.517, 0.107, 0.013, 0.056, -0.029, 0.036, 1.023, 0.055, -0.207, 0.223, 0.126, 0.081, -0.014,
    0.506, -0.034, -0.086, -0.01, -0.092, -0.219, 0.109, -0.066, -0.097, 0.221, -0.159, -0.045, 0.545, -0.103,
    -0.396, 0.001, -0.361, -0.223, -0.434, 0.313, -0.164, 0.061, 0.028, 0.001, 0.087, 0.176, 0.079, -0.293,
    -0.209, 0.278, -0.515, 0.276, -0.131, 0.011, 0.095, 0.655, 0.032, -0.283, -0.184, -0.07, -0.074, 0.264,
    0.453, 0.068,
  ],
  [
    0.515, 0.179, 0.849, -0.11, -0.198, -0.115, -0.003, 0.133, -0.052, 0.206, 0.176, 0.515, -0.232, 0.161,
    0.078, 0.351, -0.101, -0.077, 0.06, -0.016, -0.1, 0.54, 0.07, -0.333, -0.041, 0.604, -0.122, 1.055,
    -0.255, -0.48, -0.29, -0.366, -0.233, 0.264, 0.31, -0.221, -0.105, 0.854, 0.14, 0.106, -0.178, 0.065,
    -0.022, -0.228, 0.02, 0.056, 0.122, -0.196, 0.028, 1.124, 0.751, 0.955, -0.293, -0.342, -0.716, 0.369,
    -0.922, -0.287,
  ],
  [
    0.268, -0.069, -0.096, 0.508, -0.001, -0.081, -0.028, -0.032, 0.202, 0.119, -0.023, -0.139, 0.28, 0.042,
    -0.023, -0.013, 0.542, 0.118, -0.169, 0.022, 0.181, -0.063, 0.279, -0.055, 0.072, -0.059, -0.139, -0.082,
    0.517, 0.141, -0.066, -0.049, 0.197, -0.312, 0.501, -0.149, 0.204, -0.489, 0.052, -0.061, 0.366, -0.04,
    -0.173, 0.503, 0.019, 0.631, -0.047, -0.03, 0.165, 1.043, -0.227, -0.014, 0.452, 0.006, 0.022, -0.07,
    0.09, -0.147,
  ],
  [
    0.628, 0.07, -0.317, 0.004, 0.678, 0.061, -0.007, 0.181, 0.233, 1.007, -0.437, 0.078, 0.051, 0.198,
    -0.201, -0.442, 0.053, 1, 0.207, -0.108, 0.006, -0.228, 0.522, 0.118, 0.063, 0.373, 0.068, -0.206, -0.073,
    0.808, -0.103, -0.195, -0.753, 0.203, -0.096, 0.251, -0.248, 0.46, -0.162, -0.111, -0.468, 0.75, -0.025,
    0.481, -0.126, -0.095, -0.021, 0.642, -0.291, -0.705, 0.478, -0.064, -0.069, -0.461, 0.242, -0.185,
    -2.692, -0.47,
  ],
  [
    -0.102, 0.013, -0.084, -0.006, 0.119, 0.622, 0.004, -0.128, 0.099, 0.243, 0.053, -0.027, 0.054, 0.224,
    -0.28, -0.212, -0.091, -0.134, 0.378, -0.086, -0.09, 0.069, 0.029, -0.089, 0.188, -0.115, 0.105, -0.36,
    -0.292, -0.128, 0.558, 0.425, -0.051, -0.364, 0.17, -0.035, 0.169, -0.429, -0.342, -0.135, -0.154, -0.08,
    0.348, 0.472, 0.119, -0.21, 0.299, 0.357, -0.568, -0.351, -0.248, -0.151, -0.313, -0.042, -0.005, -0.185,
    0.249, -0.28,
  ],
  [
    -1.577, -0.067, 0.079, 0.005, 0.039, -0.017, 0.216, -0.121, -0.069, -0.017, 0.079, 0.003, 0.033, -0.064,
    -0.057, 0.035, -0.051, -0.101, -0.134, 0.368, -0.126, 0.072, -0.294, 0.115, -0.035, 0.445, -0.139, 0.024,
    0.031, -0.194, -0.007, 0.243, 0.104, 0.089, -0.394, 0.031, -0.211, 0.428, 0.024, -0.227, -0.122, 0.104,
    -0.117, -0.113, 0.075, -0.347, 0.029, -0.165, 0.273, -0.612, -0.173, -0.171, -0.087, -0.188, -0.201,
    0.238, -0.688, -0.049,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05728,
  lines: `a:!	H/*2G~
a:#	JG6Ffe
a:%	Q9M@4d
a:.	QFJGWa
a::	67LEVn
a:;	C?PTTS
a:?	~@,?F)
a:aan	O8S<Na
a:abbiamo	DI<FFi
a:abbuchen	8IHIKh
a:aber	F>UG8i
a:abgeben	WHT:QK
a:abgebucht	2n>FE:
a:ablauf	HK4S:r
a:abo	^L>Gd7
a:abonado	7CZNB]
a:abonnement	N@0d9T
a:about	J>aAAY
a:abzug	xKILK'
a:accept	cKNKGA
a:acces	eL5I@T
a:accè	CaGLFE
a:ach	5?MMNl
a:action	VB>DVQ
a:actual	ILJNDd
a:addebiteremo	F^TNG>
a:addres	CHb@UD
a:advance	ZDVB:H
a:af	Vl=QU*
a:affect	@LGNNb
a:afgeschreven	VI9@IT
a:afterward	BE]A7S
a:again	D?F?0l
a:agency	aEbB<4
a:agent	DJbKFJ
a:agre	U<IJFT
a:agree	cNGLFI
a:agreement	NGVC<Z
a:agua	AHUD3a
a:ahead	0]JJ>a
a:al	R@?JMa
a:all	@<G89p
a:alla	VC;BFa
a:alle	F4'>nJ
a:alleen	9GFF?j
a:allow	IC)H;u
a:along	JH=J[S
a:already	-D,;H~
a:als	%NQaCZ
a:also	J@]@NQ
a:altri	R<TK=S
a:altrimenti	PERVR@
a:altro	RDn<>0
a:alway	_H>L>O
a:am	?EQ>VX
a:amende	@LJIGc
a:amount	a>?G<Q
a:an	Z0SDWG
a:anche	Z=UTLC
a:ancora	IMD>?g
a:and	NLVG;_
a:ander	T;Mk<;
a:anmeldung	?M?JaL
a:anni	;:@>5r
a:anno	9?ZS1T
a:annual	5F7[ZN
a:annuale	TY9[>G
a:annullato	MK=FFc
a:annulé	>JE^EW
a:annulée	<JCIIe
a:année	>^Y<:J
a:another	48mZD?
a:answer	@M=I<k
a:ante	aG^;?<
a:anterior	?E:IEm
a:any	I;S8ZP
a:anyth	C=PERa
a:app	W?^YD?
a:appear	ML@JI[
a:appli	?K9J<m
a:applica	@NTDaE
a:application	NLPHc;
a:apply	*Fh@BM
a:appointment	;MGFWd
a:approv	6?3H:w
a:aprobó	AGCK:k
a:aprè	V:[R'K
a:aquí	UF<]TB
a:are	E7]GXK
a:arrive	XJ?M:X
a:art	IHdM@A
a:as	VGO<QP
a:ascensor	CJFNHc
a:asked	@?aE;X
a:assessment	;KXMH_
a:así	:a??=^
a:at	:>ITaT
a:atm	;EHMCm
a:auch	GGM?7c
a:auction	]H9KYD
a:auf	c1PG"V
a:aus	<8]W>V
a:authority	FLcMKA
a:auto	:GDFWc
a:automatisch	WB:>Nb
a:avant	9?e>OK
a:avanti	CKpFA0
a:avec	E>>GcP
a:avoid	FNaX^8
a:away	9DMQS[
a:año	Q]>BCa
a:años	RPP:6Y
a:b	M6?AUX
a:back	G3M/dM
a:bag	RKTI>T
a:baja	YBL/4]
a:balance	D4Z?;b
a:balie	gI@?6O
a:banca	=<WICc
a:band	bJBL/P
a:bank	a?9I,[
a:bar	KB>HWT
a:base	FLDJLc
a:batch	>I?K=o
a:be	T=TFQM
a:beantragen	YFU:EO
a:because	@SaWJG
a:become	9LYIFR
a:bedrag	UgDG:@
a:been	?>6C6z
a:beforehand	aMZLK<
a:befristet	CL]J@M
a:begin	B@[YKF
a:beginn	;CEKdK
a:beglichen	cH9A@M
a:bei	N9%J[Z
a:beim	0EKZbB
a:being	cQ^A@3
a:beitrag	:WLJK]
a:bekannten	EGLKKa
a:bel	BFAK?k
a:below	bLBF>D
a:ben	NECKBd
a:bent	>E[YI@
a:berücksichtigt	5J9>4p
a:bescheid	>IQ^L6
a:betaald	dFMI7C
a:betaalt	SGOA5_
a:betalen	VF8R6X
a:betrag	X;;ZW@
a:between	ID/GXa
a:bezahlt	8BZR<c
a:bien	RE<B6g
a:bij	B7"__H
a:bill	7LVFW[
a:binnen	P8?VOO
a:birthday	CI_M=S
a:bis	QD/BPd
a:bisogno	FKcG@F
a:bitte	H94>Fc
a:bleibt	T>DWRK
a:bles	bY=KE>
a:blijven	?FaS9I
a:board	<LDM?k
a:bon	XGBA2e
a:book	R@R@_C
a:borrow	OL9HF^
a:both	>IaFa=
a:bought	[K?JYM
a:box	<Xg:FO
a:boîte	YK;B;a
a:branch	DLXL;Z
a:brauchen	>Y?H_F
a:bring	U6G7eA
a:british	:DLGFj
a:broadband	FEaMLB
a:burst	=J?K_K
a:bus	NAaW/H
a:busines	aIELEB
a:but	>F&A6~
a:buy	CCYG<O
a:by	LUYC<U
a:büro	XGW<6V
a:c	)@ME#u
a:c'est	2B2_5g
a:c'è	:KRd5P
a:ca	>HBKGj
a:cachet	@JO^;I
a:cada	7Z4S?f
a:café	IKDHi8
a:cake	[KHJ7Q
a:calai	7JKOGk
a:call	K@47Ji
a:cambia	7Ha;VC
a:came	1I<MAv
a:can	GAESj?
a:can't	WCTHe7
a:cancel	PX8^a?
a:cancelaremo	jJG<A8
a:cancell	D>E64q
a:cannot	?JkFC=
a:car	4GNWo7
a:card	Z[PI:D
a:cargo	0aGB:b
a:carri	;EaYY9
a:carry	7FjQN=
a:carta	<e^L=6
a:casa	FJ?Ge@
a:cash	O<1?/c
a:caso	;>NWd>
a:ce	Z:C1VR
a:cent	HK?]CQ
a:centre	4IDMOa
a:cette	NMF?_=
a:chang	=D_;SV
a:change	M;'G^X
a:channel	?IaGHE
a:chaque	HYGG?a
a:charg	D__Z3=
a:charge	YKWa)H
a:chat	?MIN=g
a:che	PcTI?E
a:check	RU<GTQ
a:cheer	:GHKBj
a:chequ	fCBFX8
a:chez	WG7Z6Y
a:chf	2_U<BT
a:chi	BF5A9q
a:child	4J:Daf
a:chinese	LNAMKd
a:chiusa	AKKIGc
a:chiusi	JMFMDa
a:chp	DKIL@i
a:christma	@C>H9n
a:chèque	e67A>G
a:ci	UMAU5Z
a:cinco	FK5JBk
a:city	<KCMCk
a:claim	+BmBXB
a:clas	7IBIRY
a:classe	=GCF2n
a:clean	]M?NJP
a:clear	PF4J7a
a:client	aLYE7G
a:cliente	@a_@A<
a:clinic	9F4GXY
a:close	^E2D/c
a:club	ND<JmE
a:clubhouse	9LKM_H
a:coach	FF6<UW
a:cobrado	:A=JJr
a:cobraremo	XZ9X=A
a:code	?CP@R]
a:coffee	DKKM8j
a:collect	DfTF;J
a:collection	FVW<US
a:com	IN@NKc
a:come	JSZDc:
a:coming	YDX>i-
a:comme	=XcJJ=
a:community	9JIMGh
a:como	[Ta3-=
a:company	=KBAPf
a:complete	=NBLKa
a:completion	8JZONR
a:compreso	[:MdI3
a:compri	;@eI=J
a:compte	CaD<4Y
a:con	R@P;[N
a:concern	9NFKFi
a:conexión	4C^KOW
a:consegna	ZHEK?O
a:consultation	DIJNMa
a:contact	4IE?Gj
a:continue	OKaECC
a:conto	RS6B<[
a:contract	ODja67
a:contrario	<>_Y[.
a:contrat	[EUO>?
a:contrato	@K<YaO
a:contratto	aFMJ=P
a:controle	<EDH:l
a:convocatoria	DJCKe?
a:correo	6KcW:2
a:corriente	?H=JAl
a:cost	P=7B6d
a:costa	??P>]M
a:could	2J?J>u
a:council	AM?J^J
a:count	aH:D[>
a:counter	bLaME:
a:county	<IPK?d
a:course	@KXNc<
a:court	VH2TNR
a:cover	XTOX3H
a:coverage	JMdA?@
a:cr	<=LMIo
a:credit	);X@?i
a:cros	aMBMGC
a:cross	7NBJFm
a:crown	@IFNDj
a:cuenta	^S1?*I
a:cuota	-S6:7r
a:current	0JOEBe
a:customer	@LJB9e
a:cut	YG0DWV
a:d	7F2F6w
a:da	BIq23Y
a:daar	?CCGAh
a:daarna	S<[2XA
a:dag	6CT>XZ
a:dagen	8J>MJn
a:daily	7K=Jad
a:dal	e72YKI
a:dalla	>5CYWW
a:dalle	ND;GOY
a:damit	0G<B]j
a:dan	p4R5Q:
a:dana	DMJNCe
a:danach	A>aYI0
a:dank	8FEJGl
a:danke	I<GIBg
a:dann	]TY;=E
a:dans	Y<BU?X
a:das	YL0^PH
a:dass	PFM]7M
a:dat	:6TT&h
a:date	R?NM<V
a:days	M9GAVa
a:de	aE:7YV
a:dead	WDhKJ7
a:deadline	BF;H>h
a:debit	,qXD9@
a:deductible	8JSEE_
a:dei	CH:EPc
a:del	_SE:(Y
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	SF>H9b
a:della	;C:CSe
a:delle	>DXWJG
a:dem	aI)O.S
a:denn	?L]T;P
a:deposit	=@VH7e
a:depot	DNJNFc
a:der	U8>aKV
a:dernier	gIJII<
a:des	H><NR]
a:descuento	=J^IDP
a:desk	RFaE8H
a:despué	7=U[_A
a:detail	BINJ=b
a:deuda	KIINGb
a:deurwaarder	[E>E:T
a:deux	4JW8?^
a:deuxième	CIDJFc
a:di	EEL6Ch
a:dicht	IN<LCi
a:did	?K3B?t
a:die	7SJbAX
a:dinner	ADANLf
a:dire	WJW]A:
a:direct	&vWDL6
a:discharg	BNNOHc
a:disdetta	XEa9AG
a:ditta	AM<F;i
a:dochter	SK?L[L
a:doctor	>NTMZK
a:does	VK_D>L
a:don't	V:EYKN
a:donc	.?I:4s
a:done	?AJCNa
a:door	>DE=Yb
a:dopo	7<lX:>
a:dos	A<F63o
a:dossier	[AZAR@
a:double	GMGLAc
a:dover	7JKOGk
a:down	<D^H:M
a:dr	_A7G?P
a:drei	?G]4b9
a:drie	@H]<@Z
a:drink	?KEIAd
a:driv	ILaH;L
a:drive	OGZH:Q
a:driver	fI=H;F
a:droit	K?0E;p
a:drop	MX9F;]
a:dry	/DHB@h
a:dublin	HMFL.r
a:due	Q?EQ:]
a:dues	SFDI?V
a:durch	=EY^9G
a:dus	@6<:4u
a:dwarka	DJIMId
a:dès	AI>I]I
a:délai	NDSAa?
a:día	JRa:VD
a:días	?U[IIO
a:e	7?]L>a
a:each	nL>FAB
a:early	5JYKUL
a:easter	SM<M:Z
a:een	;;IHaU
a:eerste	bECG]5
a:eight	@L]GRK
a:ein	WaAQP>
a:eine	,A=2_c
a:einer	DLaAHI
a:einfach	gAaSA0
a:eingegangen	FH6M5l
a:eingeht	cHFY>4
a:eingetroffen	AL8a2i
a:eingezogen	TZ:EF@
a:einzuzahlen	cK@I>C
a:either	SDLC=a
a:el	X>_:>S
a:electricity	DMDMJc
a:elke	RZf9@4
a:elle	;?fR<D
a:else	aHR-QM
a:emergency	=E>MHq
a:emi	CMKNIb
a:employee	HMCGHb
a:empty	?MeJEM
a:en	U<YEOO
a:enclos	<HUJJR
a:encore	WH9AFY
a:end	DFab5F
a:ende	DXdAE=
a:endet	XJQB8W
a:ending	4i@CEM
a:ends	,ETPGY
a:energy	U?GKKY
a:engineer	;JS>YU
a:enjoy	DJ;IAf
a:enter	aLAJBF
a:entfällt	49?EXi
a:entra	=GNJB[
a:entrada	FI@GcC
a:entre	7;4C_M
a:entrichten	UG;G@U
a:entro	aH:E4a
a:entry	AM?K?h
a:envelope	QKaE[6
a:er	>TLVHT
a:era	:C<E;o
a:erhalten	O@W<8W
a:erneuert	MMDJMa
a:erreichbar	FMEHBg
a:error	9I:LEp
a:es	;KcFFO
a:ese	JAG7^S
a:est	27",_x
a:estimat	MOBOGb
a:está	4?8G?p
a:eur	_-5=AS
a:euro	OYaT8E
a:even	BD:QfK
a:ever	KE;H7d
a:every	Ea@F<W
a:everybody	1G[>9j
a:everyone	6JDK@q
a:exam	PK^J>G
a:example	#D8]5w
a:except	JN:MTc
a:exception	oLBI]+
a:expect	aKEKSH
a:expir	>JiH<@
a:expiry	@MIKK_
a:extend	>LiSD;
a:extra	UH@F9b
a:f	BBEC@h
a:factura	d71a-D
a:facturé	<KST^8
a:factuur	@ECL>l
a:fail	ZCIUV;
a:faire	@H85aW
a:fait	9W@LEc
a:fall	PCa?9I
a:fancy	4K]J@R
a:fare	b[0Ea8
a:faute	RK=GaC
a:fecha	;GaS@I
a:fee	FUVY3S
a:fees	0HUJ;^
a:festivo	EB7C<m
a:file	t:R@18
a:fin	:FG@ZT
a:final	.B_E;V
a:finale	JMKNHa
a:find	cFEDEG
a:fine	aBBA8O
a:finish	4F5J;w
a:fino	EJ>CHk
a:fire	DJ@J?g
a:first	BNP;I[
a:fish	=J:Faa
a:five	3L;[Fg
a:fixed	TJ@KEX
a:fois	BIRJDc
a:folgebeitrag	FM?NJf
a:follow	RBPB2Y
a:food	V@MH^C
a:for	DBCLNa
a:force	EN=N@g
a:forget	bKGM?L
a:form	/CP;eM
a:fort	IHbGBF
a:forward	8F?JBo
a:found	XHNB6U
a:four	-FTTWR
a:foyer	CIBL7k
a:fr	GB3V4m
a:frai	VA]EY<
a:frau	KG5AOb
a:free	"<K>Np
a:frei	99VBQU
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	GLaDDE
a:from	Q:_<0Z
a:full	MPYHc<
a:fully	;MBNKb
a:further	Y@n=<<
a:fällig	h1V<Z4
a:für	;,[QOS
a:g	S@0@8f
a:gaat	l,H=KH
a:gal	INKOHa
a:garanti	aHBR<J
a:garden	DIHNNa
a:gas	M:<E5b
a:gate	JFVB2Y
a:gave	FJ:ONi
a:gb	<GUD9W
a:gebucht	:KFLCj
a:geen	aUK+.S
a:gegenstandslo	DMEGBd
a:geht	I?kN^%
a:gekündigt	FBUS@N
a:geld	oD?=E5
a:genehmigt	:E=JGk
a:general	FLCNDg
a:genügt	FK6hO6
a:gepland	LKKMb@
a:geschlossen	5G0DSb
a:gesloten	;A:G0u
a:gesperrt	LGCI@b
a:get	<?5;Tf
a:gets	=LaMCU
a:geven	GC?FWY
a:gewoon	9<fDKG
a:gezahlt	_M9JIP
a:geöffnet	BLCI@c
a:gift	5H@A<p
a:gilt	@D5c;a
a:giorno	J<TH?]
a:giro	aKMNKB
a:give	:=gK:X
a:given	3HdFOL
a:già	TG]H9G
a:gli	VG<?E^
a:go	@TCOM_
a:goes	TMIEh9
a:gold	?D[H>O
a:gone	9HU@dG
a:good	EEf?IB
a:got	IB9HTZ
a:gracia	W8=EBU
a:grade	<L;GaW
a:grati	4E6A[]
a:grazie	aCCB8]
a:group	HM8MFl
a:grupo	?C?X3_
a:gültig	>MaD@K
a:gültigkeit	HFdHC>
a:h	,5GJkH
a:ha	3=+C-~
a:haben	0LP6&t
a:half	SD5=Q[
a:hall	@@1BlD
a:hand	]DJ?3N
a:happen	^=4B6W
a:hard	CL?f;O
a:has	J=;:Ph
a:hasta	FDK96f
a:hat	VE.AO^
a:hate	[G_ML:
a:have	kA@GPA
a:having	TL=MD]
a:hay	/?RO]J
a:hc	>OHOKg
a:he	9JRJSV
a:he's	ON@H]L
a:hear	9Ig?<R
a:heard	@HTNJZ
a:heat	INHMJa
a:hebben	Q6BaAW
a:hebt	:B^FTN
a:heeft	^;KU3K
a:hele	BKDM7j
a:hemo	aIDJh0
a:her	eIKFT<
a:here	GFIB4e
a:herr	6IAHBl
a:herrn	?LEJKc
a:het	9GKXYK
a:heur	>H>_TF
a:hire	9KII=g
a:his	cK4W;O
a:ho	<E^SS=
a:hoeft	T@W8?W
a:hold	HE*9Md
a:holiday	VFJD=R
a:home	U@E?WR
a:hope	DD7E?i
a:hora	2AT?dD
a:hospital	?MDNaF
a:hour	/GTVbI
a:house	EIEFeH
a:how	aD8BYA
a:hrs	SB+EP[
a:hs	8DS]];
a:höhe	5RFZCa
a:i	_:]GBB
a:i'll	cD-W.S
a:i'm	eC9S7H
a:i've	TM:[AV
a:ich	W@.QC^
a:id	9JYL7a
a:if	bCI>QI
a:ignore	aJ9HAJ
a:igual	>a9iE/
a:ihn	8IQ1R^
a:ihnen	NUTP%T
a:ihr	;;D7Vd
a:ihre	e<Q@8H
a:ihrem	IV7AFY
a:ihrer	<Z]Q;D
a:ik	fDa?I5
a:il	]1HROP
a:immer	XJcFA<
a:importe	d9BH?G
a:inc	EKGMMd
a:incasso	EW=CVX
a:inclu	_EE]@F
a:includ	/D^H>[
a:inclusive	RGXa3:
a:inkl	@_UH>I
a:instalment	T?HMMS
a:instead	W;1>QY
a:insur	BJhKJ:
a:insurance	O8PA>W
a:intende	LMaYH6
a:interest	MDfD8H
a:internet	7=EMBp
a:into	MIaV3D
a:is	F@MM@f
a:isn't	7J^I;]
a:issu	DHhTH>
a:issue	bZCDHB
a:ist	B5EPSZ
a:it	;HYF_P
a:it'll	=J@IRf
a:it's	Y@H@YL
a:its	aFYK2H
a:iva	U]=FFE
a:j	3HDLEo
a:ja	Ma8C5P
a:jaar	5NL^8V
a:jahr	-:Ta9M
a:jahre	CGAG>i
a:jan	@NKNKd
a:je	WD2aDU
a:jeudi	LOMN:h
a:jeweil	AL[B3a
a:job	7LWDAj
a:join	<J1I@t
a:jour	NIFT7^
a:jusqu'au	LX@A?X
a:just	OCRB4T
a:k	8E6D:q
a:kan	;CR@2l
a:kann	CDW?PV
a:kanzlei	AMEcEG
a:karte	N]<XR=
a:katja	CIFNm4
a:keep	W>Q:8W
a:kein	T>5^9S
a:keine	0>NTBa
a:keys	4KaJ=a
a:kg	DJEIAf
a:kindly	IICC;c
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	2>EBR[
a:knee	EMENHa
a:komen	0BZ._V
a:kommt	9EQW@Y
a:konto	UX>?@R
a:kontonummer	FMINJa
a:kort	ZH=BBW
a:kostenlo	:J>[2_
a:kostet	II9KJh
a:kr	g.28+A
a:krijgt	5D8B3u
a:kunnen	>IXWW5
a:kunt	6FU;4f
a:kwh	0<NJ@o
a:kündigen	[DCf95
a:kündigung	>E[UY.
a:kündigungsfrist	KL^>HU
a:kč	a64>/H
a:l	9GXI<X
a:l'anno	6YPaP9
a:laatste	5WeW9:
a:label	;MXR]2
a:land	9ICMHk
a:landlord	dGVKC;
a:lane	ENIOHc
a:lang	?K>a;S
a:las	F0OW_A
a:last	RL.RDe
a:lastschrift	1l?CF?
a:late	aA:GLJ
a:later	TaXWS9
a:le	IUUK?Q
a:leav	QA?d4O
a:leave	^B5h6D
a:left	&ChCOP
a:lei	?WZVS@
a:les	XP6@bF
a:lesson	5L<V?n
a:letter	TDA?4_
a:lettre	FKRa?D
a:letzte	A[C_G=
a:level	FK@N[N
a:library	cHBG9Q
a:libro	?B<H<l
a:licence	_H[@@>
a:lieu	FK@BHf
a:life	7CGJAj
a:lift	?JEEIh
a:light	:[=I?]
a:ligne	_IB]?<
a:like	C@DKV]
a:limit	aKUMF@
a:lindqvist	BIjLD9
a:line	aHaB5@
a:link	,FG:ak
a:lisbon	3>6Dk:
a:list	WBbU"F
a:litr	DKKMDg
a:little	]L?M<P
a:live	XF6I6X
a:lo	@-gDaD
a:loan	<LEMIj
a:local	_GQK?J
a:location	VJ>JFS
a:lock	XXbT:0
a:london	9@9Jp0
a:longer	9Cp1DH
a:look	RGWF2N
a:loopt	HEaW=B
a:los	<WMM?Z
a:lose	JJiH:5
a:lost	GEt?.2
a:lot	1I:MDv
a:love	[J@KDU
a:lovely	>L>MaX
a:lunch	6@GM=p
a:là	TCMSf7
a:läuft	?IOYBQ
a:m	"DIEZc
a:ma	7D^D9W
a:maand	8Nl59C
a:maanden	:>Z7Ha
a:maar	AF?I6p
a:made	]E><6W
a:mag	9G7:5p
a:mail	1^@h?J
a:mailbox	^L>JCR
a:main	IMCM?h
a:make	cMUDU8
a:maken	mGJJ@7
a:mal	9aEHCP
a:man	aK5E5b
a:many	ALDCdE
a:mar	AMKNLb
a:march	_GXL@>
a:mat	BDVE>Y
a:mate	YBQ>MD
a:matter	lK;K@<
a:mattina	?G<Gg>
a:may	VC>3;f
a:me	b<F?7M
a:mean	aJAKAI
a:mediodía	EGTCh5
a:mee	T5P;WG
a:meer	14SU1c
a:meet	FOKMbA
a:mehr	GBPQ2b
a:melden	>IF=YY
a:member	MGSB:U
a:membership	_?6d<G
a:merci	L?XGXN
a:mes	6ULRCU
a:mese	,XQOIS
a:mesi	9<JT/f
a:met	EDS+R[
a:meter	MH@LCh
a:mi	d>I5QC
a:midi	g<36SI
a:midnight	RFMI=W
a:miete	9<VIHe
a:mijn	H?UUHR
a:mile	?INK@b
a:min	H9>H;k
a:minuit	L?jX:)
a:minut	@KMI.o
a:mir	YFP?XA
a:miss	aC?KPK
a:mit	M;?BSc
a:mittag	DLEe;B
a:moet	3GY>Ca
a:moeten	KMHMFc
a:mois	<RaDIJ
a:mon	RJ^]'F
a:monat	W@GZ?K
a:monate	8KXBE[
a:monatlich	EZfLM7
a:monday	5K?ICm
a:money	G@POUQ
a:montant	hZ?B@8
a:month	[DFcHF
a:month's	aJ;HGV
a:monthly	ZT[HB@
a:more	Y:P;DS
a:morn	E>6DSa
a:mortgage	SCaK@D
a:move	0EWS,Y
a:moved	YNMK5Z
a:mr	1AJH.t
a:mrs	ML]K@H
a:ms	7B=B8n
a:muss	PBa6a8
a:must	]FZ@=D
a:muy	iA?CF<
a:my	]F9D0Z
a:más	_<B9;Z
a:même	ZDYMc3
a:möglich	8HY5_K
a:müssen	CGFg9G
a:n	a4>@=S
a:n'a	;J]GGS
a:n'avez	YQ=KHM
a:n'est	7EQBP]
a:na	5A99^]
a:naam	WJJLaA
a:naar	a9@3RT
a:nach	D?L@1m
a:nacht	AB:D^P
a:nada	XHDb:?
a:name	4IpD+Q
a:named	SITK<P
a:ne	U5UHIO
a:need	F6O7aT
a:neft	EMKNIa
a:nella	GJAHe>
a:net	EZ@JGX
a:netto	fYEJJ3
a:neue	2;OO2c
a:new	MKLV/Z
a:next	A:bEaE
a:ni	=BPW:Y
a:nicht	:CZZHN
a:niente	RFRZ;Q
a:niet	R@JQ<Y
a:nieuw	??EH;g
a:nieuwe	Z^Y5V5
a:night	*DKCXZ
a:niks	YA_C;Q
a:nil	)G=H=x
a:no	M1SUBV
a:noch	a>(?aI
a:nog	a=OY.H
a:noi	8YS?VP
a:non	>2U_>V
a:none	FCcA8E
a:noon	"AH=b^
a:normal	LO^GY>
a:nos	9@]=3[
a:nostro	KE<B=e
a:not	V?KO>U
a:noth	.2YBHh
a:notice	eDR=a:
a:nous	]/RS[8
a:nouveau	>DW>Ba
a:november	LK@LLb
a:now	W<@E2[
a:nr	HMHNBe
a:nulla	6[WMaH
a:number	X>b@)J
a:nummer	HM_=DJ
a:nuovo	BGRJ;]
a:nur	,I,:Dr
a:nächste	4BSU;U
a:o	mTHWC,
a:o'clock	WE=G9V
a:oct	FLLOKa
a:oder	eB/UFB
a:off	FLYN5R
a:offen	g8>E7M
a:offer	NHN:US
a:office	a;RE>P
a:ogni	EJ:M6j
a:ohne	aAU-HP
a:old	*?]AOO
a:om	J8:Xu0
a:on	fRQP7B
a:once	MGQ[9P
a:onder	bMJLK?
a:one	@;R;VZ
a:ones	=Z;@V]
a:only	TAGAaC
a:ons	:?<WRV
a:ont	HMCMCc
a:ontvangen	-2R?<l
a:onze	b?7:ML
a:ook	9<L<Na
a:op	P;/MEh
a:open	f9;L:L
a:option	7L>WCj
a:or	fBXTY#
a:order	KDK5gE
a:ore	-2%I{:
a:original	;MMKIa
a:ort	A>EMFh
a:other	dH[TE4
a:otherwise	V@U[K8
a:otro	>QUbW4
a:ou	cE[_,2
a:our	C@Y?5]
a:out	]@8FcJ
a:outside	^J:CV@
a:outstand	2H>JIk
a:ouverte	bC>MGD
a:over	5KO6Kg
a:overdraft	HLDNKa
a:overleaf	RNAK?^
a:overmaken	nJEE2:
a:owe	EGMGEa
a:owner	@GZH<S
a:p	8C(Aa^
a:pack	<K=JCk
a:paga	8F0>Sk
a:pagado	P>aFEO
a:pagamenti	GJaK?I
a:pagar	jJB??;
a:pagare	hGCC==
a:pagata	*DIKKv
a:pagato	M@ZECN
a:page	T?8F5_
a:pago	B8MFEe
a:pagopa	pHBEG0
a:paid	HB/LKh
a:pancak	LNKN@d
a:paper	iCID0J
a:par	3Q<VBj
a:para	^9H?MQ
a:parent	EI<Fk<
a:parish	:KFMXR
a:park	FH7Em;
a:part	%CaPYK
a:parte	]E[JH4
a:pas	Y3[FPE
a:pasa	]KFC1_
a:pasaremo	8NER?a
a:pass	N]HV8P
a:passano	HIUG5d
a:passe	W><IC^
a:passport	HGAG;f
a:passé	VFRBY@
a:past	EIOJ=^
a:patio	EG=I:k
a:pay	l;,RIE
a:payer	[VA<:W
a:paying	9NGISf
a:payment	Z-UDYF
a:payroll	ILINaD
a:payé	:IHMJk
a:paz	WF:];K
a:penalty	_K>JAJ
a:pendiente	aAJNNA
a:pension	;J>@_[
a:people	JLBYa?
a:per	9KDJKh
a:perché	aDKY2L
a:period	RHBC>b
a:periodo	];WRGD
a:permitt	IKNK>a
a:pet	aAWJJ?
a:petrol	]J^MC?
a:phone	L:aXI9
a:photo	MF^J;K
a:piano	CM?F_O
a:pick	9LaY9A
a:pipe	=I=K^N
a:pièce	>M9>fJ
a:più	SB1]3X
a:plac	MLaI[@
a:place	fF8BSK
a:plann	=G?LeI
a:play	=IeGa;
a:plaza	R>5B2k
a:plazo	Q6aD7M
a:please	c>H8[=
a:plot	DHCL@g
a:pls	r>@=V,
a:plus	f<KW@B
a:pm	3==Na[
a:podremo	=GO:cF
a:poi	T:SUOD
a:point	=MSIDa
a:policy	@G[[^:
a:polizza	VI=P@_
a:pop	[^FK@D
a:por	H1PO1i
a:porque	AKONa<
a:port	DL@L=i
a:porta	>IWEh4
a:portal	AI7I_Q
a:post	B@JLUZ
a:poste	BNUZA<
a:posto	BJ>JYR
a:pour	GR1YK^
a:pranzo	DG@E>i
a:prei	AIPB>]
a:premium	L9EBTa
a:present	a?CG?T
a:presso	]D8@TI
a:prezzo	=YE=VW
a:pric	DK5FAj
a:price	1V[AKQ
a:prij	SIW86_
a:prima	^AP7DM
a:prime	JKENMa
a:print	;F]R0R
a:prix	<ILR:[
a:prize	]I?K>O
a:pro	FJ@Z;a
a:prochain	_?3L<c
a:property	WDbJBA
a:prorroga	MNeIN>
a:prosegue	BHc]?:
a:protection	?>9BDo
a:provid	6FUIST
a:préavi	IHbCCC
a:prélèvement	=_:DHR
a:présente	DLFLLc
a:pt	IIAb?H
a:public	hGWJB5
a:puis	IFXB@U
a:pump	6L9IDl
a:purch	?LMOOc
a:purchase	2ZFKBa
a:put	UTR7KK
a:può	XKL<6Z
a:póliza	aDRIAH
a:quai	JMEL>e
a:quarter	=NPMBc
a:que	XCK/WT
a:queda	V@N:E]
a:quel	NKj6E8
a:quello	HIg??A
a:questrade	DIKMMa
a:qui	TA6T7Y
a:quien	@K>F:k
a:quindi	7DL@Ae
a:quoi	VGIDc9
a:quot	cNMMGG
a:quote	CK@LDf
a:r	K]XA9G
a:rain	AJ>K;h
a:rata	QV=YEG
a:rate	V>_E9H
a:rather	]GYQ5H
a:re	V?NJBR
a:reach	.IlG6L
a:read	JH=EIf
a:ready	bIAODG
a:reason	FLMHaD
a:recargo	V;:@>U
a:receipt	FE4FbM
a:receiv	&A?IA~
a:receive	8G^C@L
a:reception	GKKJ;a
a:rechnung	aL]D;D
a:recibo	@S8TBX
a:reconduit	>FT_@G
a:record	GI?JBi
a:refund	@GJ;^W
a:reg	ZMCG>U
a:register	9BZ@[L
a:rehearsal	>EGLBh
a:rejeté	B8HMKi
a:reken	G]@=;U
a:releas	[J9JCY
a:release	^H?GBO
a:remain	f=:[9@
a:remov	EM_I?F
a:renew	+N^aMD
a:renewal	QUPg49
a:rental	KHCMMa
a:renueva	:FXT>Q
a:reopen	7NLMDn
a:repair	?LKHBa
a:replace	;LROLb
a:report	QH^F3P
a:request	AG7KEm
a:requir	<F<IcJ
a:requirement	:OAOJi
a:rest	mZ5>d"
a:resta	@[9g6<
a:reste	8Y;C@d
a:result	^DQE4K
a:retail	JMJNIa
a:return	E:M=Cd
a:review	ZKGM@P
a:reçu	9FRHSZ
a:rien	8WgX6B
a:right	RC_:NB
a:ring	KE;:+t
a:rinnovata	DN;cBW
a:rinnovo	LKCDHc
a:risulta	JFAJIe
a:road	JJMK:a
a:room	8B7EjD
a:rosenmontag	FJ>KfA
a:route	CG8ak3
a:rs	hB0B5I
a:rt	FKJNKa
a:run	GKBLh;
a:runs	AKa:c<
a:régler	hMHJ@;
a:réglée	.CBLHu
a:résiliation	HZV?HJ
a:résilié	_HP;FK
a:s	KZWD-R
a:s'il	aKBGLA
a:sa	QG9C9h
a:said	0@8F4~
a:saint	AKCN=h
a:salary	5FEKDs
a:saldo	AM8RAd
a:sale	PFNI-Z
a:salle	7?6DfH
a:salvo	AFaP=J
a:same	DPVC?X
a:san	9E;FEd
a:sans	C;?=Sf
a:saranno	>HA>@i
a:sarà	b6T;Y<
a:sat	<LAF5l
a:saturday	;L:JYZ
a:sauf	DHc9GE
a:save	:G8G;k
a:says	WJ<HBa
a:schautag	CKENHa
a:scheme	HMEaC>
a:schon	9E@C;o
a:school	HBH?t4
a:schreiben	^F[OG9
a:schriftlich	<G/[g-
a:schrijven	-r6Y4:
a:sdd	AcHJ;B
a:se	DIX@NV
a:season	;L9YDh
a:seat	YE46aF
a:sec	FKILIb
a:sech	CHK;Cb
a:second	B>=E<h
a:seconda	PX?IEV
a:security	KOfJY8
a:segunda	[IEI^=
a:sein	Z;9a]4
a:seis	:=PZ>X
a:selbst	@Z?=cM
a:sell	_N]IH6
a:semana	C?<BXa
a:sender	II=HYT
a:sent	FF5BUb
a:senza	VCRR.P
a:sera	eQ^KD0
a:seront	L<K_AP
a:serv	8J[Ma;
a:servic	=IaKHO
a:service	6BeAPJ
a:set	YIMA?[
a:settimane	=ATGUR
a:settl	0C?J<q
a:seul	DJcCW:
a:sgd	^I:M@I
a:shall	[E]5X3
a:sharp	IL=L9m
a:she	eHVB5@
a:sho	FLJLDa
a:shop	^EcHV.
a:short	8K9I[^
a:shout	;MUK<_
a:show	3@3=Qr
a:shown	QJ;KC]
a:shut	IG[K8K
a:si	E7OWFW
a:siamo	@D?F6o
a:sich	CCVK<Y
a:side	ZK;I<V
a:sie	5OW[CN
a:sig	?KIOLf
a:sign	MFW=QM
a:signature	AC5D_^
a:siguiente	51]==]
a:silver	:KXH<Q
a:sin	A4H+[]
a:since	N=ZFNL
a:sind	6BUVIX
a:sinon	FD6aSN
a:sister	DI:ICj
a:sit	eFAJBH
a:site	;ZTG?R
a:six	;HaJPW
a:skonto	gIDJDA
a:slip	^IOD?N
a:slot	JKa6AX
a:sluiten	[B=Fa=
a:small	NJ?KD[
a:sms	YI>A[F
a:so	HJ;:^_
a:sofa	ML@JaL
a:soir	8DaPW6
a:sola	EJjKI:
a:sold	TLIFc6
a:solo	*:]5Ai
a:some	>K>IDh
a:somebody	SLT?d1
a:someone	NKA?aK
a:someth	@KJJN_
a:somme	^WC<];
a:son	3H7?Vo
a:sono	WCYU8@
a:sonst	?D:]OV
a:sont	PE6UaF
a:soon	;J?I?h
a:sorry	IG;H?f
a:sort	UGPG4U
a:sospesa	]ADE>R
a:space	>MHMaV
a:sport	@J]Eg6
a:spring	3VDD9e
a:spätesten	NO_GN?
a:st	LICK:c
a:staat	fA/9a;
a:staff	>L=L?o
a:stamp	RI<HSX
a:stand	j;TU,<
a:standard	AF_F8L
a:start	XDJB"]
a:stat	?N_K[@
a:state	8M>KFi
a:statement	EH9IDj
a:station	^KPE9O
a:statt	=;6BEo
a:statu	<DTH8[
a:stay	LQf5S=
a:stehen	CMDLEb
a:steht	;GEJEi
a:stilzwijgend	DHnFD1
a:stock	;L?FAl
a:stopp	9?EBaa
a:stopt	YE:c>A
a:storage	YEUL?I
a:store	V>YC^?
a:storniert	<KJLGf
a:straight	KK8IJk
a:straße	;D<F<n
a:street	<J5I<p
a:strom	VB@CAV
a:stroom	f=KC@F
a:student	QH=K>f
a:studio	>H9J=m
a:su	,P?ChR
a:sua	<@2E@p
a:subject	>K5KBn
a:subscription	GaaCH?
a:suit	kD@A8>
a:suite	DYC[=T
a:suivant	@VALEa
a:sul	WA6E8^
a:sulla	HdOF=C
a:sum	l82G>=
a:suministro	aJCGDF
a:summer	@LNB_P
a:sun	AM@L<l
a:sunday	GJBK;e
a:suo	B@BXN[
a:supply	UGEE@[
a:sur	Ea:4FX
a:t	CB0G6t
a:tag	aC=Y8F
a:tage	;H<I>s
a:tagen	9DDKIi
a:taken	G/4KWd
a:tap	]LEL<V
a:tard	_<N^B<
a:tarde	f=:?5M
a:tarjeta	Oh0;R@
a:tax	FPI@Aa
a:te	KR8aUI
a:tea	XG;H:Z
a:team	8HFKAg
a:tell	9EFaOX
a:teléfono	:HaO4M
a:ten	VA<DWP
a:tenancy	3L>JHn
a:tendrá	;I@GX[
a:tenzij	aHT?AG
a:termina	@c/GKK
a:terminant	HS?LJV
a:termine	TBZ88P
a:terug	2EYVYU
a:text	<GXGLW
a:th	b8IK=J
a:thank	ODFF<^
a:that	S@bRT8
a:that's	b=HWIA
a:the	bAMLJL
a:their	aFOV,J
a:theke	kH?DH4
a:them	LCQ4F]
a:then	aCk?I1
a:there's	?>2XVa
a:thereafter	M]_KF<
a:they're	5JVHCa
a:third	@LCNJh
a:this	J2OH1b
a:three	/=I8Ub
a:through	4a"E8z
a:thru	IK;MGj
a:thursday	TLEK2e
a:ti	CX:B=_
a:ticket	GAH<Of
a:tiene	B@LAAa
a:tijd	XFaDL;
a:till	%DJXiC
a:time	OE^?LK
a:to	MC?MRb
a:today	9E<MAm
a:todo	.dGZ:G
a:together	?dFLEM
a:told	SH9C;^
a:ton	WEUY>B
a:top	a6XF:M
a:tot	<B%XCo
a:total	L=FD;a
a:toujour	<JCKJj
a:tout	C>N>O^
a:trae	=D>Gh?
a:train	>F;@Th
a:transfer	?IHKDh
a:travel	>M6KaL
a:tre	7AI=X[
a:troi	:NQA@h
a:tu	AgS77G
a:tua	8AQHCf
a:turn	3O:a9d
a:tussen	<@5CXW
a:tutto	RXW?TB
a:twee	S?M=QS
a:tweede	]XAH9M
a:twelve	<JM^@V
a:two	'<H;Y]
a:type	KNGOKa
a:u	:-ZAIe
a:uhr	42CNpC
a:uiterlijk	VG[E6T
a:um	4?AHRa
a:un	"EYA4m
a:una	F3==Pf
a:und	ZC^I=M
a:under	VF^A7H
a:une	CWM3Ia
a:unit	RA]D0N
a:unles	aF{5G#
a:unpaid	MT@KHU
a:uns	H;.TaY
a:unser	bKBF@N
a:unserem	hBV=A5
a:unserer	>N?D[]
a:unten	_[GF>=
a:unterricht	DLAF9j
a:until	[E-SSa
a:up	]9A:JY
a:upi	+R]H>W
a:upstair	EMHK7h
a:us	HVYO<O
a:use	RU0GUa
a:used	BI^F4V
a:using	Q>1FgI
a:usted	3>XA8_
a:utc	DKIL<_
a:uur	%51DwD
a:uw	MSB9YQ
a:v	ADAJ4s
a:va	a=O8EO
a:valable	II;LIi
a:vale	=?P[-a
a:valid	>JGIG_
a:valt	UCdH;8
a:van	f[HC=G
a:vanzelf	BcmHI,
a:variable	7IgJJ@
a:vast	WFDY,]
a:vat	+6q?@3
a:vehicle	aHNG>Q
a:vereinsheim	XB?EML
a:vereinskonto	kKA?C=
a:verkauf	@HEMBe
a:verlengd	=@WR9S
a:verlengen	AJ_E]:
a:verlängern	BLK]U7
a:verlängert	ACQP>Z
a:verlängerung	@I]Y6>
a:vermeld	dKHKI=
a:verrà	hBLAW3
a:verso	SF>Hg7
a:vertrag	UI7aCX
a:very	bI?I<S
a:vez	=[:H=Y
a:vier	<EJE]S
a:vieren	?@5DdI
a:view	NH@M@a
a:virement	O@>C@]
a:visa	+a.F:a
a:visit	7KZJXJ
a:voi	5L:aRO
a:void	KH,=>p
a:voldaan	G?EC9d
a:vollständig	6ICH?o
a:vom	O^@EME
a:von	P_?=IQ
a:voor	AMK&Jd
a:vor	&ON[C[
a:vorbei	4DfDPE
a:vorher	6Ek3[2
a:vorliegen	EF3]OT
a:vormittag	CNKNMb
a:vos	K?LIJ^
a:votre	aV#QZD
a:vous	cV[6K:
a:w	BITF;]
a:wait	bJUC5B
a:walk	4FUKcN
a:wall	CFDL@e
a:want	RF/ZG_
a:war	5S9F7n
a:warden	ALcGBF
a:warm	CLCCh=
a:was	>>FB5t
a:wasn't	ANGOIf
a:water	9CME,q
a:way	UL9L<c
a:wdl	FKJNLa
a:we'd	UERI;P
a:we'll	P^R<LH
a:we're	Y?5I<W
a:we've	5DLDWa
a:weather	:HMJ:e
a:wednesday	CM?I4k
a:week	@UNI+a
a:weekly	:IWILS
a:weer	B:aT5]
a:weg	S?b?+P
a:wegen	RK<E3i
a:weggooien	FIDKFb
a:weil	AaT_@9
a:weiter	7BaV5L
a:weitere	WS;P:T
a:weken	AC?EMj
a:wel	BCBKBi
a:welcome	AE/Fa^
a:well	PH9I8f
a:wenn	?HYKAX
a:went	?HBNEk
a:werden	/4OC[a
a:were	>F4H=v
a:werken	BI@L:k
a:werkstatt	@M>HYa
a:weten	:HVC_H
a:what	/Bf>EX
a:whatever	<GbK_7
a:when	a:h?/?
a:where	=M]@]C
a:whether	PK1,pL
a:whichever	6GTD4e
a:while	=J;J@s
a:white	=LC@^a
a:who	mH/EL>
a:whole	dF>GCE
a:wie	?D^AWH
a:wieder	P]KQ"R
a:wij	ISI5YS
a:wil	YHb??=
a:will	VJbFH@
a:wilt	EK=aIS
a:wim	KMB]<U
a:window	mN:F4G
a:wir	EG4aUV
a:wird	J6THDX
a:wish	3KKRRW
a:with	2QP;Xb
a:withdrawal	2AILAt
a:withdrawn	aJLLFF
a:within	6K1JQs
a:without	RYU5a>
a:wochen	>HhB<J
a:won't	D;Qj@G
a:worden	9@LGCf
a:wordt	S+aYS9
a:work	)JV?S_
a:worth	:EKL=k
a:would	nEMFE7
a:wrist	EN>M^P
a:write	/Da54c
a:x	DA99Hr
a:y	GKdNBG
a:ya	2XG[.Z
a:year	?9bY9Q
a:year's	UKUZ@A
a:yearly	;aA@e<
a:yet	iIKK>=
a:you'd	PET;VL
a:you'll	=?jA]=
a:you're	D[;_FU
a:you've	Y@G;BS
a:your	PPPJ@T
a:zaal	CH?Eo3
a:zahlen	6^CDJa
a:ze	:GT8XK
a:zeggen	fI>XC@
a:zeit	RE/S2e
a:zelf	5Z;FHg
a:zijn	X7<SPN
a:zit	EDXa:D
a:zonder	:EiEE@
a:zu	[S6IQK
a:zum	PC.Z0h
a:zur	GC5ZXJ
a:zurück	)E4KlR
a:zurückgegeben	B@JNHg
a:zusammen	8FMNOa
a:zwei	J>M47b
a:zweite	CM@[f9
a:zwischen	9B5A]N
a:zł	e25:-C
a:{x}	GG"KW~
a:¤	[OFG9a
a:º	=@eDK@
a:ça	aFXH@:
a:è	?GA15~
a:échéance	>AJNIg
a:été	6:MFEk
a:être	LDMa3D
a:über	:KSEM^
a:überweisen	oZC@<.
a:überwiesen	@=CKKi
a:übrigen	;@6DRa
a:⏎	h3R39J
aa:! !	4B9IPm
aa:# #	LJ;EH^
aa:# %	S7LA0a
aa:# .	5L3TmL
aa:# :	"=PIlU
aa:# ;	XF>LYE
aa:# a	<;R=fG
aa:# af	@fBBF?
aa:# al	IZ;Jf9
aa:# alle	OE<HQU
aa:# am	)<S@bS
aa:# and	P=/YaG
aa:# anni	@>IF=h
aa:# at	9K=IaO
aa:# b	NI6K6h
aa:# betaald	5MKONm
aa:# bezahlt	4JJMMl
aa:# bis	bB7=YD
aa:# by	Zc:FZ2
aa:# c	=FMLD]
aa:# cr	<=LMIo
aa:# days	S:BC2g
aa:# de	T^3U7T
aa:# dr	WIHL=W
aa:# due	PLFL<[
aa:# dwarka	EKJMKa
aa:# e	GA3Y[L
aa:# each	lAaKA*
aa:# en	7@8BZT
aa:# eur	^47A&V
aa:# euro	T[M2KJ
aa:# f	;GVHQQ
aa:# for	g<+Ag5
aa:# from	aH3?8[
aa:# gal	INKOHa
aa:# gb	<GUD9W
aa:# goes	=cEEV@
aa:# h	'5EKqC
aa:# heur	>H>_TF
aa:# hora	<J]EWA
aa:# hour	<LT]BJ
aa:# hrs	DB+FRa
aa:# hs	9EV]^7
aa:# in	b:,Di3
aa:# is	FC5EOg
aa:# katja	CIFNm4
aa:# kg	EKEIFc
aa:# km	8BKESV
aa:# kr	Y88A8O
aa:# kwh	:I-LB~
aa:# kč	a64>/H
aa:# l	>I@MHj
aa:# litr	HKMNEc
aa:# m	DHEL7k
aa:# maanden	GGCI@d
aa:# min	:JAL?o
aa:# monate	DBR=TY
aa:# month	PBAR:a
aa:# more	fFCNJ@
aa:# no	EOLMf>
aa:# noon	JNTN;X
aa:# of	UA8H;a
aa:# off	MH=KCb
aa:# on	aR0LFJ
aa:# open	pDGI@3
aa:# or	>KZYCZ
aa:# p	:E1EaP
aa:# pagata	,EKLKs
aa:# paid	-GKLJv
aa:# payable	aIJMDE
aa:# per	M6a=]C
aa:# plus	^V=GL>
aa:# pm	5=?N^X
aa:# receiv	2GLMIo
aa:# service	>KZNKM
aa:# sho	FLJLDa
aa:# tage	<K>J?p
aa:# te	<HGIEl
aa:# till	0H5JhL
aa:# to	5U%LFl
aa:# tot	>E?RGa
aa:# total	BKNNNc
aa:# u	J:#Si?
aa:# uhr	73DOkF
aa:# und	9B5A]N
aa:# utc	DKIL<_
aa:# uur	"53ErI
aa:# van	<2GLBt
aa:# vat	/6w@B*
aa:# will	_>0W[E
aa:# with	5H5LYY
aa:# x	BHGNAh
aa:# y	HH>J^G
aa:# year	<C[<2S
aa:# you	9JUKI[
aa:# zł	e25:-C
aa:# {x}	QT9F;R
aa:# ¤	]F9E5Z
aa:# ⏎	_R6C8S
aa:% #	.ECNKr
aa:% .	TC9ICa
aa:% de	]E@IAL
aa:% skonto	hIDJD?
aa:. #	YN?@ES
aa:. after	]NaLF7
aa:. ask	7JKJ;e
aa:. m	GI6JaJ
aa:. no	P>QA:Z
aa:. please	4McL4[
aa:. thank	dGDNLC
aa:. this	fGCLJ>
aa:. you	M@E<,f
aa:. your	H>ND8[
aa:. ¤	^<@O2P
aa:: #	=9MG_[
aa:: de	KODN<k
aa:: no	WL?E;T
aa:: une	?I6B:n
aa:: {x}	YP;D[G
aa:: ¤	abON/6
aa:; #	RLVL9P
aa:; after	GKNV[7
aa:; de	AA6d=X
aa:; from	KLFG=_
aa:; if	KZZA7S
aa:; in	8?SUXL
aa:; no	;F6C?p
aa:; otherwise	YLS]77
aa:; si	QIXb:5
aa:; we	XJ1?Kc
aa:; we'll	4KTK;d
aa:; your	MG?HDZ
aa:a #	@6*CbR
aa:a day	bNQI_1
aa:a free	>K?@?j
aa:a further	SHjLO4
aa:a la	UISZU6
aa:a las	P3X_W8
aa:a m	<GbGMH
aa:a month	bFKUR@
aa:a new	CDlC5@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	ZJ]UD6
aa:a {x}	">)G=~
aa:a ¤	CY=UB[
aa:a été	@<?GHn
aa:aan de	iH?@0S
aa:ab #	B<3<8s
aa:ab .	ZH^SX1
aa:ab und	@a?IJX
aa:abgebucht .	7kFMH8
aa:ablauf {x}	LMDJ=g
aa:about #	GL<LaM
aa:account #	cHNNJ@
aa:account is	=aELIP
aa:ach deposit	:HNNOe
aa:af .	]SO9HG
aa:af van	9bIIKD
aa:afgeschreven .	^2HMJL
aa:after #	KG;GLa
aa:after that	KGYWS?
aa:after which	KIZA4T
aa:again .	3G2I=w
aa:again on	GLNOKa
aa:agre .	Y=ALKQ
aa:ahead .	9=VKFh
aa:ahead of	DOJOKb
aa:al {x}	,D#I1~
aa:alle #	,96>~*
aa:alle ore	AJ/ACl
aa:allow .	GM@ODc
aa:altri #	ZH]UE<
aa:altrimenti il	JLAFd8
aa:alway .	eHDM?@
aa:am #	XG<IUM
aa:am .	+E)HbO
aa:am at	JOCOKd
aa:am to	HL>M0w
aa:am {x}	_ZN<)M
aa:amount ¤	;GNNOf
aa:an .	2B0X]X
aa:an dem	UKB^F@
aa:an den	<K>DaM
aa:an der	jG8>L5
aa:and #	P?5FZO
aa:and a	2GPHQY
aa:and again	DJENGc
aa:and are	>KWMEb
aa:and between	KNCMMa
aa:and bring	_IaLS2
aa:and come	CL@NIe
aa:and ending	IM;ONg
aa:and ends	LN8NHj
aa:and get	1H8E:s
aa:and i'll	bG-X5J
aa:and no	TIka?1
aa:and not	^OaID1
aa:and noth	UH]D;C
aa:and open	DOJPOa
aa:and our	6K:MEq
aa:and pay	CKCT6g
aa:and reopen	?NLNEg
aa:and so	ecVMD-
aa:and that	CMJLHb
aa:and the	Z9aA"M
aa:and then	FUdF[6
aa:and there's	QK9[[C
aa:and we	LANW,]
aa:and we'll	N.+MOi
aa:and we've	>L=NHj
aa:and will	/HWE8b
aa:and you'll	:HZ?aG
aa:and your	aIT0=L
aa:and {x}	SQ5J0j
aa:and ¤	bV8KLC
aa:anno .	EAKF?^
aa:another year	BMdTS6
aa:app .	aLCIV8
aa:apply for	<NbMIL
aa:approv .	?OEOId
aa:are coming	CNBDbG
aa:are not	9N3HJo
aa:art .	JJeMB?
aa:as alway	XH?M>Z
aa:as it	@NeKF?
aa:as its	aJfGH8
aa:as usual	T^;J?H
aa:as you	@=/;Mw
aa:así que	=B=KBo
aa:at #	-=WGgB
aa:at noon	9J9F^Y
aa:at the	Q@RETL
aa:at ¤	0<MWE^
aa:atm wdl	FKJNLa
aa:au plus	_<N^D9
aa:au soir	9DaPW5
aa:au {x}	FG"K=~
aa:auf #	ILBNJd
aa:auf das	dG6>6T
aa:auf dem	j>25<F
aa:auf ihr	4@BJIn
aa:auf ihrem	.GGGEq
aa:auf unserem	mEC@E4
aa:aus .	F;Z9FV
aa:aus dem	GKFNHf
aa:aus und	LLeJK>
aa:avant le	TIbK<C
aa:avoid a	UI?EGV
aa:away .	>GXAMZ
aa:b .	a;<EQD
aa:back .	/A9<ee
aa:back on	cF=C9J
aa:back to	YCHBf8
aa:balance #	6IEKJk
aa:balance ¤	2BEKNo
aa:bank transfer	ELNMGa
aa:be cancell	qLE@I2
aa:be charg	0fPV=:
aa:be cut	aNKNL=
aa:be offer	KM_=T=
aa:be paid	>KCJ]Q
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:PXX
aa:be the	RLWaF5
aa:be ¤	6?BMMp
aa:beantragen .	:IR@Ha
aa:because of	4H5I?u
aa:because the	XDiCQ2
aa:because you	<EJHKg
aa:bedarf .	HNgJM=
aa:before .	QI@AH^
aa:before then	aKcLA8
aa:before you	PJ]Ia5
aa:before {x}	UN>NEb
aa:beglichen .	9KCGFk
aa:bei der	TJ=Vb.
aa:bei uns	UB3ZPK
aa:beitrag von	EGLKKa
aa:bent u	CKiBB8
aa:betaald .	fNBCL=
aa:between #	P?0E]L
aa:bezahlt .	;IeIBR
aa:bij ons	BD<NOY
aa:bij u	DI@IDe
aa:bill ¤	:DLGFj
aa:binnen is	]GG[V2
aa:binnen zijn	ND=RKT
aa:bis #	cC7=ZA
aa:bis zum	IMCMJe
aa:bis {x}	JE8DLn
aa:bisogno di	GK_H@J
aa:bleibt die	GEDKFb
aa:book .	SE<KAW
aa:both days	FNdL^5
aa:bring a	<IK@k5
aa:bring it	VK?MWI
aa:bring the	^I>KQB
aa:bring your	QB>G>[
aa:british gas	:DLGFj
aa:brought forward	AKLMKa
aa:busines check	?MNOO]
aa:but your	?L@NIg
aa:by a	?MDKXU
aa:by and	KM@MLc
aa:by bank	>MOOJd
aa:by direct	4eaJJ8
aa:by phone	PJYQ<M
aa:by the	(IEG6w
aa:by then	uJLLD)
aa:by your	=FEMMj
aa:by {x}	SALG&b
aa:c #	ALINJe
aa:can be	6KOD[W
aa:can have	GOF@bP
aa:can you	3IGLaT
aa:can't come	DM6Dag
aa:cancel .	AH>bQI
aa:cancell .	aG>;9Z
aa:card .	7GUOa@
aa:card on	WMaMN<
aa:card will	EaTHG?
aa:carry on	BKYTV?
aa:cash or	hMKLD=
aa:cash to	VI<GCO
aa:caso contrario	H@VUY?
aa:chang .	MI==_U
aa:charge .	a@@c;5
aa:charge your	V<AVHP
aa:check #	;GINGk
aa:check ¤	>LMNN_
aa:cheque #	>LHMJg
aa:chf #	2_O?DW
aa:child .	6NHMab
aa:chinese new	LNAMKd
aa:clinic #	>F?IYO
aa:clos .	TI]Ea3
aa:collect ¤	acJNJ4
aa:come .	RN>CXT
aa:come and	>KdK6N
aa:come first	<KRLPV
aa:come off	]SUIG8
aa:come to	'F_J=V
aa:comme vous	@WaKKE
aa:como muy	iA?CF<
aa:con #	LX_I8D
aa:con el	=I^JQE
aa:con la	<EaJT?
aa:con un	EEGS?[
aa:cost ¤	9C<LGt
aa:costa #	E@YG?X
aa:credit #	>CDLJh
aa:cut off	ZM>NL[
aa:d #	?KCKEe
aa:dag .	9I@B]Y
aa:dal {x}	YJ7HVR
aa:dalle #	NE<HQV
aa:das unten	aOOMLB
aa:date .	UK;JGT
aa:date :	EMBNJe
aa:date due	BOOONa
aa:day .	TEJ<1]
aa:days .	ZK@KAQ
aa:de #	,a7L_U
aa:de baja	aFG;9T
aa:de balie	fJA?6P
aa:de bus	UFZY2H
aa:de la	[1KRFP
aa:de laatste	=[aHA9
aa:de quoi	SNCHa8
aa:de siempre	[EBXa4
aa:de stroom	aELEGJ
aa:de su	BK<CYZ
aa:de visa	EEBMCh
aa:debit .	JHbMKB
aa:del {x}	SK5HBi
aa:dem konto	f?:9BE
aa:dem sie	>KC_GO
aa:dem uns	EGLKKa
aa:den betrag	]@LFEM
aa:deposit ¤	:HNNOe
aa:der letzte	A[C_G=
aa:der theke	lJAD3;
aa:di #	KJDNKb
aa:did not	FN<GFj
aa:direct debit	.k[G?9
aa:do not	R]>GXI
aa:do noth	;K7J:m
aa:do {x}	JKNNFb
aa:does not	;OeNNQ
aa:door .	:DH9fP
aa:door open	@NEOGd
aa:dr .	@KFM=h
aa:drei monate	KMf>KB
aa:dublin #	IMFL.r
aa:due :	BOOONa
aa:due date	UG@IDT
aa:due {x}	RK?K;a
aa:dès #	CI?JaE
aa:e il	=@UG8b
aa:e non	;BUW;P
aa:e poi	HJaKAJ
aa:e si	EDJ?5f
aa:each month	hUINN0
aa:een jaar	<7E^1a
aa:effective date	JL8MNj
aa:ein .	Od.:a5
aa:einer kündigung	HNgJM=
aa:eingegangen .	2J=I=s
aa:eingeht .	cHFY>4
aa:eingezogen .	VU:EFD
aa:el suministro	bKDHEA
aa:el {x}	aLCQKI
aa:else can	JOG@cJ
aa:en #	XS7@MN
aa:en daarna	EFiJK@
aa:en dan	YLcA3D
aa:en de	WH@C?X
aa:en een	JNEMDg
aa:en el	,<ZDVV
aa:en la	PT)7cI
aa:en ligne	_KD]A8
aa:en met	HJ4K>q
aa:en su	7V>D_S
aa:en wordt	ABl<9@
aa:en {x}	YP<B"b
aa:en ¤	hFKDM?
aa:end of	HLfZ?4
aa:ends .	5HPT>X
aa:ends on	KM8MIk
aa:entre #	@FCHXP
aa:entre las	HH>J^G
aa:erhalten .	JJ??Kf
aa:erhalten sie	KNbNJ@
aa:es einer	HNgJM=
aa:et #	>BBHUU
aa:et la	IFgKI>
aa:et le	XaMH1E
aa:et on	SMHa:C
aa:eur #	R6=@[O
aa:euro #	GJINJc
aa:euro .	^ZR>9A
aa:even if	TN?La=
aa:f #	CK<L;m
aa:fail which	SIVWY"
aa:fall away	1I_JCU
aa:faute de	SNCHa8
aa:fee #	@KJMNb
aa:fee .	AMIJ?c
aa:festivo .	GE>GAf
aa:fin de	<IQCYP
aa:final #	BJBMKb
aa:follow .	aK?KEO
aa:for #	PIWTb9
aa:for a	@EcIIS
aa:for another	<BST8Y
aa:for chinese	LNAMKd
aa:for christma	OL;MFd
aa:for good	?JPKFW
aa:for the	R3NaPJ
aa:for you	PG[aY1
aa:for your	OY7D4a
aa:for {x}	ENJOaG
aa:for ¤	^U#Qa3
aa:forward #	;EIJGj
aa:fr .	OC>K?f
aa:free .	6H7@_X
aa:friday {x}	JLHMEe
aa:from #	'C-HSf
aa:from the	G1fF>P
aa:from then	HLPG=U
aa:from your	7?MEDa
aa:from ¤	:D5IEp
aa:fällig .	v8]G2&
aa:für #	JA7QJe
aa:garanti seront	fMESD8
aa:gas bill	:DLGFj
aa:geht es	BKe=P7
aa:genehmigt .	<F?JIh
aa:geschlossen .	<J7H5q
aa:get a	6KBHWa
aa:get the	4K3KUc
aa:geöffnet .	DNCJCa
aa:give you	7GQ>4k
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	YKOI[=
aa:goes back	QCGDd>
aa:goes to	jGJC]'
aa:goes up	:EHNKm
aa:gone .	=L>BiP
aa:gültigkeit .	HFdHC>
aa:h #	#3=RJj
aa:h .	QBTQ]:
aa:h salle	GLGLk6
aa:h à	DJAI?g
aa:haben wir	75.;5|
aa:half term	@GCL?j
aa:hall .	.E:KZX
aa:has been	+=IH4|
aa:has to	fLdJ=2
aa:hasta el	HJABJd
aa:hasta las	MO=NLg
aa:hasta {x}	AHCMJi
aa:have a	YOJI?S
aa:have been	ZI*CH]
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dH<?QA
aa:hc #	>OHOKg
aa:hebben wij	8KGNJk
aa:heur .	@IA_WA
aa:holiday .	TK=ILS
aa:home .	dH8GSA
aa:home loan	CMKNIb
aa:hour of	EOX^C=
aa:how many	ALDCdE
aa:höhe von	9?JMGj
aa:if that	ZM?G?Q
aa:if the	KH0I6n
aa:if you	^OINc1
aa:if you're	WH:GKR
aa:ihr konto	4@AJIo
aa:ihrem konto	SW@D=I
aa:il contratto	YHSL=M
aa:il nostro	DICF@i
aa:il {x}	a7T]%M
aa:im büro	XGW<6V
aa:im monat	IF8LMj
aa:importe :	^<FLHJ
aa:in .	BDQ?cL
aa:in a	ZG5IKS
aa:in by	SL=MUM
aa:in caso	H@VUY?
aa:in de	S<Q4ZI
aa:in den	^D>U8Q
aa:in der	-B4aUU
aa:in het	DEPFaC
aa:in höhe	9?JMGj
aa:in our	aENJBF
aa:in seguito	IN_XD@
aa:in the	+BJN[a
aa:in uw	<FWG<]
aa:in via	BMAG7j
aa:in your	^F-F4Y
aa:inc .	DJIMMb
aa:inclu .	ZFH]@G
aa:inclusive .	ZHLa;?
aa:instead of	eF>NJB
aa:insurance #	^>XGF?
aa:insurance payment	=DIMMg
aa:internet transfer	?MNOO]
aa:is added	?MHMKd
aa:is cancell	FKME;h
aa:is enclos	EL?NKf
aa:is er	>];<Ga
aa:is for	YJ<L@Z
aa:is good	HN9JDi
aa:is het	^B>E1S
aa:is in	8HUJCa
aa:is no	=M;DDi
aa:is not	WL=HBU
aa:is now	BLANHe
aa:is on	3G6G;v
aa:is payable	9KHK^Z
aa:is renew	=Ma_I9
aa:is the	dFEaB3
aa:is unpaid	?ILOOg
aa:is your	aHJX<C
aa:is ¤	XH?LCN
aa:ist .	fF<E8L
aa:ist damit	;HENJj
aa:ist der	<J;]@X
aa:ist die	]CbF<9
aa:ist nicht	8>FB^]
aa:it .	K78Q@i
aa:it back	1BQI[a
aa:it for	8INKHf
aa:it goes	5B4@t;
aa:it in	FL;JVZ
aa:it is	<JpJ=<
aa:it on	Qb@MGB
aa:it to	U];BY?
aa:it up	<KYMEP
aa:it was	>LQKDV
aa:j .	9LKNMf
aa:jaar verlengd	KGOE@Z
aa:je #	<KFJ9m
aa:je reken	0aBHHa
aa:k .	5LAIEm
aa:keep the	XMYJa9
aa:keep your	ZJLG>T
aa:konto .	HP6K:a
aa:konto ab	gAKMM<
aa:kr #	d;CB6?
aa:kunt u	:H]>?Y
aa:kwh #	<IINKj
aa:können sie	EJY@?U
aa:kündigen .	BKP_E@
aa:kündigen wir	kLD;L6
aa:kündigung bedarf	HNgJM=
aa:l #	LNJNDb
aa:la cuenta	Pa7C7S
aa:la polizza	XK@QCW
aa:la póliza	bLDKEI
aa:la salle	ABCJGa
aa:las #	C6R^_9
aa:last .	WI@IHX
aa:last day	SFW]U:
aa:last one	GLUG?[
aa:late fee	ECCIFb
aa:latest .	WF-X?W
aa:le #	<A3Hp5
aa:le compte	Ka@A9P
aa:le {x}	Y^6B)T
aa:les parent	FNHN9l
aa:lo que	:GWDb@
aa:loan emi	CMKNIb
aa:look at	HIEI7g
aa:m #	>F?H2s
aa:m .	&C[DOW
aa:m {x}	AI?KDt
aa:maand .	DFaCFG
aa:maken .	lGJJ@7
aa:may be	eLaI=+
aa:mediodía .	EGTCh5
aa:mee .	GLCMAe
aa:mese .	DYa@5F
aa:met #	F?RMBa
aa:met een	?C]5GZ
aa:met {x}	HJ4K>q
aa:midi .	bC78XE
aa:min #	>JKMDi
aa:minuit .	BKeY>.
aa:mit der	8<AXSc
aa:moeten betalen	NOJNGa
aa:monday {x}	5MLLJm
aa:money in	4MBJZ^
aa:month #	dHJNMA
aa:month .	K<0HIu
aa:month to	GNGb=D
aa:month unles	NOfJN<
aa:morn .	5J<KaK
aa:must be	AI]K;O
aa:muy tarde	iA?CF<
aa:möglich .	:KK;aO
aa:n #	iD+IB@
aa:n .	YG9K=Q
aa:n page	-JGMIu
aa:naar de	PE?CaC
aa:need .	5C9FTm
aa:need do	;K7J:m
aa:need to	M<dC]=
aa:net pay	3KINMn
aa:new one	;GYP>P
aa:new year	LN<MLf
aa:next one	?M]MJI
aa:nicht .	BGG>Ia
aa:nicht mehr	7EY>Be
aa:niet .	=BP@Db
aa:niet betaald	YN@KMM
aa:niet meer	:>UZ:U
aa:no .	HBLEAb
aa:no hay	CH<Y9g
aa:no longer	"Dl7DS
aa:no need	]?BHYF
aa:no se	J?d6RB
aa:no te	?:HQ?a
aa:noch offen	BNKONc
aa:non ci	6H5aDe
aa:non risulta	ELDNNa
aa:non si	JKdVE>
aa:noon .	0IaIVM
aa:normal .	@V;MA_
aa:not a	iMVGA5
aa:not be	+E:Dbd
aa:not take	XN<L>c
aa:noth .	4J<X<o
aa:noth to	5DDNjA
aa:now .	6D>MLn
aa:nr .	HMHNBe
aa:number .	^KKK@R
aa:number of	;O;LJl
aa:o por	NL[Y<1
aa:of #	c>GE6L
aa:of it	OM8ZIY
aa:of rs	aOMOG@
aa:of the	RE@RaF
aa:of this	>MDNJg
aa:of your	=ARa2V
aa:of {x}	hH3NKH
aa:of ¤	[]RF3E
aa:off .	@<^E>b
aa:off the	ODJZ:P
aa:off your	9aXCT=
aa:offen .	@LIOJg
aa:offer to	^MV@U8
aa:ohne abzug	oKILK0
aa:om #	,=-Ou5
aa:on #	?GhZ0E
aa:on .	IE<fHK
aa:on account	eGBNHA
aa:on for	=A_]KH
aa:on it	;KJMCk
aa:on our	LH<LGe
aa:on the	ZS4==Y
aa:on us	8H8A?n
aa:on we	AjKNK6
aa:on your	3S<;Lj
aa:on {x}	TC"aBb
aa:onder vermeld	bMJLK?
aa:one .	BL1ESl
aa:online .	aHEKFG
aa:ontvangen .	0:UD=h
aa:onze reken	jCECF=
aa:op .	VAVH<T
aa:op de	H:V>UO
aa:op het	DKDL:h
aa:op onze	oBDBE8
aa:op uw	&.AEA~
aa:op {x}	SQ@I6^
aa:open .	HG>K:d
aa:open again	7O>NJj
aa:or by	@LKC[U
aa:or in	aN][97
aa:or it	=GHBbS
aa:or ring	bMGJHI
aa:or the	KULUc;
aa:or we	OJ9Dk-
aa:or we'll	bNLM>C
aa:or your	TBPaR7
aa:or {x}	8JGE9r
aa:ore #	.2)J~4
aa:otherwise we'll	MI]TE@
aa:our last	OIDH@Y
aa:our standard	@K5LNp
aa:out .	OIXF@O
aa:out of	@LNNDa
aa:over .	8Ja=aP
aa:over te	d[II?3
aa:over to	;MMNJ^
aa:overmaken ?	fLIH;A
aa:p .	8I1BX_
aa:p m	<I?IaH
aa:pagato il	5LgMKC
aa:page #	X@9F:Y
aa:paid .	[LBJ?L
aa:paid by	CIdNKG
aa:paid for	SM9HEY
aa:paid in	BLDNJd
aa:paid {x}	9NOOOg
aa:paid ¤	cHKLBD
aa:par #	9^DJDM
aa:par carte	R7IHI_
aa:par la	FQ>GH_
aa:par le	CB@I?h
aa:par virement	?DHIFe
aa:part of	:L=EbL
aa:pay #	9IBKEk
aa:pay the	vJ:<5/
aa:pay ¤	UK>YAN
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	CKNNNa
aa:payment #	@HLMGg
aa:payment .	aD>M]?
aa:payment by	HGdPO>
aa:payment on	fHMNK=
aa:payment ¤	aMJOOA
aa:per l'anno	DMNY<S
aa:per lastschrift	9hCHH<
aa:per maand	<;ZGFT
aa:per un	>HUBIZ
aa:perché il	dM9@AG
aa:permitt .	@LDLAc
aa:plac go	YNIL<[
aa:please .	aC-ATE
aa:please don't	TLTL?O
aa:plus tard	a=9aF<
aa:pm #	<?FKXX
aa:pm .	ME*[OU
aa:pm and	BO[K^?
aa:poi va	DKmIC3
aa:policy will	^LB_>=
aa:por #	=:THJa
aa:por la	?G<F<k
aa:pour douze	LW@HC^
aa:pour le	TL?DYM
aa:pour nous	MK=Z]:
aa:pour un	BUL_<E
aa:purch #	?LMOOc
aa:póliza .	cDZKD5
aa:que se	RKG?^F
aa:r #	Oa3EMF
aa:rate .	WK_MK:
aa:reach us	@NLNGe
aa:reken .	.dCGFa
aa:renew automatically	DNa_C<
aa:renew for	<McaE<
aa:renew it	CKA=[b
aa:renew your	8^>:gB
aa:renouvelle sauf	JNgIJ5
aa:rent #	FMLMJa
aa:rent :	?NiNM8
aa:rent ¤	/=E>af
aa:reopen on	?NMNEg
aa:report {x}	KKKNBd
aa:return to	JI>F6c
aa:rinnova tacitamente	MMaLM@
aa:roll on	>KI_@W
aa:roll over	DN_A]:
aa:room #	@F9Fm6
aa:rs #	7I:KJo
aa:rs .	oH?G87
aa:rt #	FKJNKa
aa:s .	aE9J4Y
aa:saldo final	CJCMLa
aa:same as	ICcNIC
aa:sauf si	IKc?L=
aa:schrijven we	3g7Z6F
aa:se aprobó	AGCK;j
aa:se le	^:XBR?
aa:se prorroga	MNeIN>
aa:se renueva	;GQXCV
aa:se terminant	HS?LJV
aa:sein .	XB,bX;
aa:send it	1IALUk
aa:send you	B_?S9U
aa:senza bisogno	HLaIIC
aa:sera résilié	cJBAJE
aa:service code	>KZNKM
aa:shall be	IMZEY;
aa:should be	6L>M=l
aa:si intende	LMaYH6
aa:si no	/FZd5A
aa:si vous	:J_Ba;
aa:sich nicht	MLdEHC
aa:sich um	LNZ@LM
aa:sie die	NN?LJd
aa:siempre .	=T6UaL
aa:sig purch	?LMOOc
aa:sign .	EMLL=a
aa:sind wir	EKDNIf
aa:six month	?N]K]J
aa:sluiten we	;FCL]L
aa:small busines	?MNOO]
aa:so don't	[G>K:L
aa:so on	P_MOL?
aa:so please	aC_I1=
aa:so that	]Z4@_-
aa:so the	/H<F]m
aa:so there's	:C<NHp
aa:so we	JL>MVY
aa:so you	VL>J@a
aa:so you're	:H=MIj
aa:soir .	9DaPW5
aa:someone else	VOE@_G
aa:staff train	HNHOGb
aa:start of	2M>OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJJ>
aa:stop .	>Mi=X1
aa:struck off	@JTJJ^
aa:su cuenta	9VHL?a
aa:subject to	>K5KBn
aa:sun #	GNAMDd
aa:supply will	cMFLFB
aa:sur le	G_>A8V
aa:sur votre	B[@GDS
aa:t #	[G@KEO
aa:t m	AI?KDt
aa:take it	ML<:aS
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cE:_P/
aa:tarde .	gCDC7I
aa:tax #	7FBMEn
aa:te maken	mGJJ@7
aa:tell us	4HL^UJ
aa:terug .	@I_LGT
aa:thank .	4LIMLk
aa:that .	YGS[;G
aa:that day	PC@IFY
aa:that is	9JXJBb
aa:that we	ULBCa6
aa:that you	?HVW@T
aa:the #	oE9J;8
aa:the account	L:XIWP
aa:the app	CJaJEB
aa:the balance	XEb>:6
aa:the bank	DK?KV]
aa:the book	aL<G;M
aa:the card	U^aFG2
aa:the clubhouse	<NMNe?
aa:the day	cH2B;Z
aa:the desk	1KcIEI
aa:the door	aJ0E5^
aa:the end	HLdZ?6
aa:the fee	]BZIL?
aa:the first	fL=IZ<
aa:the full	IHaLGG
aa:the hall	>LKN2s
aa:the house	?KEJ6e
aa:the last	OVH]6I
aa:the library	^HBG<U
aa:the list	PKJE9a
aa:the matter	lLDKA7
aa:the money	@IP:hJ
aa:the monthly	@H>NMi
aa:the morn	=LIMSS
aa:the new	?EEKBi
aa:the next	9>aQKL
aa:the old	9GZK?M
aa:the other	cL?K?B
aa:the phone	:DiCJ6
aa:the premium	]L6DaX
aa:the price	;HIFaW
aa:the rest	a^:KX4
aa:the same	WZRGT@
aa:the wait	XM_JB:
aa:the whole	dF=GCF
aa:the {x}	FM<NHj
aa:the ¤	_A:T;I
aa:then .	oFAG6=
aa:then it	@LXKc+
aa:then on	UFKG=W
aa:then the	0DhH;G
aa:then you	_JbLE6
aa:there is	PR8SO]
aa:there's no	PJP[8V
aa:there's noth	=DFOcF
aa:this time	JK:DDe
aa:three month	<KFH;i
aa:through {x}	=V-HAm
aa:thru {x}	IK;MGj
aa:till #	6I6IhA
aa:till {x}	:NaMIS
aa:time .	aH5K_F
aa:time :	<K<K1w
aa:to #	:E"F3~
aa:to a	aDaD<A
aa:to another	;O<QaF
aa:to avoid	ENaX^9
aa:to be	aEACXD
aa:to cancel	6H9cQW
aa:to do	Y?3IZK
aa:to go	PMfJE8
aa:to have	MI_G?O
aa:to keep	iHjF<'
aa:to other	hL>LX6
aa:to our	EKNJ>_
aa:to pay	lB9:X:
aa:to renew	KN?2nA
aa:to stay	aLWFU>
aa:to take	SN@[@Z
aa:to the	][_9Q/
aa:to you	YE7=+f
aa:to your	.M@G=p
aa:to {x}	/H*IA~
aa:to ¤	8=LI:m
aa:tot #	@F=RWM
aa:tot en	HJ4K>q
aa:tot {x}	GH=K;w
aa:total #	]F4JAa
aa:total payable	CKNNNa
aa:train .	HN;OEj
aa:transfer to	9LNNJg
aa:tussen #	<B<CQa
aa:two year	?NSJHX
aa:u #	0E8[<n
aa:u .	P>4<[M
aa:u de	8HRFQY
aa:u een	MMaKBC
aa:uhr .	*<GSj>
aa:uhr im	_E=FPI
aa:um #	3>?BYU
aa:un #	=IGKGd
aa:un an	D<@Y:^
aa:un anno	FDQE?Y
aa:und #	QB7BaJ
aa:und am	WZRG9J
aa:und geht	FIhJI7
aa:und verlängert	JJc:FG
aa:und {x}	VE?IQV
aa:under the	?NNF?_
aa:unit #	aF6J5K
aa:unles terminat	NOjLO8
aa:unles you	(Uy?;1
aa:unpaid .	0FGNKs
aa:unserem konto	fEKCJ=
aa:unten genannte	aOOMLB
aa:until {x}	UG%XUZ
aa:up by	FN@NKe
aa:up to	<FNKE_
aa:upi #	1HALAu
aa:us .	>^9WOW
aa:use the	PG;LaU
aa:uur .	/:1QRa
aa:uur in	HHGIaC
aa:uw reken	IV?HDV
aa:va avanti	DKmIC3
aa:valt de	YFaI?8
aa:van #	QD9;^L
aa:van de	ZZ4U2Q
aa:van je	4W>YHT
aa:van uw	aaMFA5
aa:van ¤	KaDL=M
aa:verlengd .	@AOL<[
aa:vermeld van	bMJLK?
aa:via de	aL<7c7
aa:via mijn	LM^O8@
aa:visa b	GDAMCh
aa:visit ¤	?NLNHf
aa:von #	T;29Cb
aa:von dem	=GKJKf
aa:von ihnen	ZaLY<+
aa:von ihrem	aVFJF1
aa:von selbst	CZ?>^Q
aa:voor de	ZD8I7a
aa:voor {x}	JNMNCa
aa:vorliegen .	HG9MPa
aa:votre compte	:UCIF_
aa:votre contrat	_I;SHE
aa:vous le	bD_>>8
aa:vous n'avez	YQ=KHM
aa:want to	YM<LTT
aa:was ¤	;GHOLk
aa:we are	HHZCb=
aa:we can	OIYGW@
aa:we can't	OHO9j/
aa:we have	B>8Iaf
aa:we het	:=X][=
aa:we know	EK?KcA
aa:we may	QM;KAf
aa:we need	kJHCF9
aa:we niet	=C=W>b
aa:we shall	VFV<LK
aa:we will	a7Q8KN
aa:we won't	@K?_E[
aa:we ¤	>G?DGc
aa:we'll charge	1a6FJT
aa:we'll give	8A6C4r
aa:we'll have	gK@EO9
aa:we'll send	LJ?NF[
aa:we'll take	4BaNa5
aa:weather permitt	?KBLAf
aa:week .	<JKMFe
aa:weg .	EBZK5S
aa:werden .	-:=DVi
aa:werken wij	DKAM;h
aa:when the	fGSN0B
aa:when you	XJJM=Q
aa:when your	GHeMM<
aa:whether you	KN@9jA
aa:which is	YN]U;:
aa:which mean	6MBKCk
aa:which the	ULbT51
aa:which we	FJ:GQ]
aa:wij de	pE;HB5
aa:wij uw	FM@KaB
aa:will accept	gLOON<
aa:will come	NU3LEc
aa:will go	XaFNJ@
aa:will no	JLhJF:
aa:will not	I7O>XR
aa:will renew	ENOaBA
aa:will stop	DL_<SH
aa:will then	=KeNFB
aa:wir #	M@<]BV
aa:wir den	UF@?]I
aa:wir die	;[=RCX
aa:wir ihren	fLIOK8
aa:wird .	@G:a[D
aa:wird der	ME^G7H
aa:wish to	<MOTVD
aa:with a	7aIHRR
aa:with dr	HL@NSX
aa:with it	YIdLC8
aa:with no	HN>MKe
aa:with thank	6KHLJh
aa:with us	NIA[5^
aa:with you	@N]I?N
aa:with your	EJeJDS
aa:without a	7F@CSb
aa:won't be	A=IUCa
aa:wordt de	_D7B_>
aa:wordt het	8:XaQ;
aa:wordt stilzwijgend	NLdMM=
aa:work .	NKEH=a
aa:worth ¤	?INMCb
aa:would be	iJ;J;>
aa:write to	:JS;9d
aa:x #	CJGMDh
aa:x ¤	GNGOLb
aa:y despué	VET]<>
aa:y el	<Z[H6Q
aa:y la	OUSH:P
aa:y las	IJ@KUO
aa:y le	;>O@WX
aa:y no	,?^d&A
aa:y que	:I.?We
aa:y se	Q=P89[
aa:y {x}	aC;IFN
aa:year #	=KYH]C
aa:year .	QCA:K^
aa:you !	<NHOHg
aa:you .	q8?7@=
aa:you a	QLDD9_
aa:you are	OHT]_8
aa:you asked	8@8HKq
aa:you can	OF;a]>
aa:you can't	CM_XP:
aa:you do	XJ?LGR
aa:you don't	>BT^EP
aa:you for	ZVa:/A
aa:you get	5M5JgL
aa:you may	5L^D9R
aa:you must	UMiKD5
aa:you need	MIHG7c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	KK:JE_
aa:you pay	a=3?@U
aa:you the	,_7S8f
aa:you to	aFhB=0
aa:you want	TLCBb:
aa:you were	@G6IAq
aa:you will	8IkDA<
aa:you wish	<LCSVV
aa:you won't	VL6aAJ
aa:you would	3KVQCS
aa:you ¤	-HHLHu
aa:you'd like	6KPAeB
aa:you'll be	0I^>d=
aa:you'll need	DMQL@W
aa:your #	:MWN@a
aa:your .	XK1H@R
aa:your account	*ZGE=d
aa:your bank	'1;ID~
aa:your bill	<K[OMN
aa:your card	Qg"TPH
aa:your contract	RLaa<4
aa:your first	9a3A9k
aa:your licence	^M_KJ8
aa:your money	@MURXC
aa:your new	Ca1IJe
aa:your next	>K5KWa
aa:your old	7F^G=N
aa:your payment	BFcONJ
aa:your plan	aB;>AX
aa:your policy	]K?XU=
aa:your supply	eLDKEA
aa:zijn .	R?2S^@
aa:zijn wij	DI=J1n
aa:zu .	>H:H;m
aa:zurück .	/H85oO
aa:zwischen #	9B5A]N
aa:{x} #	8?'PsN
aa:{x} .	oU-QAN
aa:{x} ;	RDOV7V
aa:{x} ?	tG;?M(
aa:{x} a	R?;Xn,
aa:{x} alle	@ICIcA
aa:{x} and	aQ=N7L
aa:{x} as	AOcLQ@
aa:{x} at	FK<MaM
aa:{x} chf	IFKNKc
aa:{x} con	JLKM6m
aa:{x} de	CGFKh<
aa:{x} e	>KHLEg
aa:{x} en	e<Y:D?
aa:{x} for	4KHL]Z
aa:{x} is	>LINGh
aa:{x} la	WG=IAa
aa:{x} le	I8]]JC
aa:{x} nur	HOMO@e
aa:{x} om	FKFHg;
aa:{x} ore	GFHGd>
aa:{x} page	BOOONa
aa:{x} por	/H<LJw
aa:{x} so	;NKOIh
aa:{x} to	BOKN=l
aa:{x} total	BL"NK|
aa:{x} und	eE@JSB
aa:{x} we	LN?ONe
aa:{x} y	^C5T<O
aa:{x} {x}	cd0@%D
aa:{x} ¤	":IJG~
aa:{x} à	aH5Er,
aa:{x} è	_L>A@Q
aa:{x} ⏎	0LEMAs
aa:¤ #	QSBA=e
aa:¤ .	[XK6PH
aa:¤ am	aMNONC
aa:¤ bezahlt	=KNOOc
aa:¤ im	FF9LJj
aa:¤ offen	h=LMM;
aa:¤ payé	;MNOOf
aa:¤ {x}	IAaJFG
aa:à #	5>DT_N
aa:à la	:?4GGo
aa:à minuit	<BoR?.
aa:à votre	a9Ba8>
aa:über #	KNaM>A
aa:überweisen .	jaEF?1
aa:überwiesen .	B=DLLg
aa:⏎ #	lEUB)>
aa:⏎ ¤	qT;I@+
b0:!	6GSH5i
b0:#	aQ<B8Z
b0:.	TWQA,S
b0:a	T6NK"^
b0:ab	/)B><~
b0:abbuchung	ZV>GG7
b0:abgeholt	EH?MEk
b0:ablauf	6A[C:K
b0:abono	5CEJKn
b0:about	>NUH"b
b0:account	I22FAp
b0:actual	HI:LIl
b0:addebito	EfHKI9
b0:added	:GALDk
b0:admitt	HLBNId
b0:after	P?_9=O
b0:again	WGFL8Z
b0:agm	<H@FBd
b0:al	M>WFLR
b0:almansa	bHLLL?
b0:am	PQQC<X
b0:amount	Z4GHFQ
b0:and	<K#GF|
b0:anterior	CKMOJa
b0:approv	7C@MEm
b0:arequipa	AE@LEj
b0:around	07KD.q
b0:arriv	7HEL8r
b0:arrival	;@8GcC
b0:arrive	CG=L>i
b0:as	=LlLE5
b0:at	<>6D<s
b0:au	E<XA8_
b0:ausgestellt	JJCMKf
b0:autumn	?JNLMc
b0:avant	JE@Y<Y
b0:award	DI4H?k
b0:b	5BEJ4i
b0:back	/;0C@z
b0:balance	,:AHH}
b0:bank	21?J9{
b0:be	QFZL=J
b0:bedrag	M:OMMZ
b0:before	;9c?[Q
b0:began	9GAIHh
b0:begin	2B0E"~
b0:beginn	P:2D"p
b0:behandel	@EINKf
b0:being	DD[K?P
b0:bellinzona	AI>MFl
b0:bestellt	BIFLGi
b0:betaaldatum	NQ9@AS
b0:betrag	JaDHH0
b0:between	;H9K>y
b0:beyond	?MfID=
b0:bezahlt	DJ1LHk
b0:bill	YD@KJN
b0:bis	L9SG[K
b0:bonifico	i@KMK9
b0:book	ZD3J6^
b0:born	EHCIFi
b0:bought	6C4IA|
b0:busines	iMDKH<
b0:by	_>BJhB
b0:c	JL>NKc
b0:caducidad	BElKJ0
b0:call	XF:E>[
b0:camp	HKEI=j
b0:card	-FBKKs
b0:cash	5KLNLl
b0:charg	NR7GGS
b0:charge	FI>HGd
b0:check	,A4IaM
b0:chf	f5AJ4M
b0:clos	V6S;OL
b0:close	SE>Cd>
b0:collect	9WDL:f
b0:collection	[S=JGA
b0:commenc	CG*IAu
b0:commencement	MLGM;j
b0:complet	HH5NFn
b0:confirmation	<D?E<j
b0:corso	DIHLLa
b0:credit	CGCKAk
b0:crédit	GDKKIc
b0:cuenta	=WCMJ]
b0:da	EXFG5^
b0:dag	M@P74^
b0:dagteken	DIEMHh
b0:dal	;52?*~
b0:dall	FKFH>d
b0:data	0V7I;a
b0:date	aLKA;O
b0:dated	KA7D>n
b0:datum	Q@7=gB
b0:day	R>O1*_
b0:days	dF;LAC
b0:de	GW27-o
b0:deadline	a85,RO
b0:debit	Sc<F0'
b0:decorrenza	BB/D6t
b0:del	:I:JRh
b0:deliver	BJBJ7s
b0:delivery	9L:L<k
b0:dem	H,M6Mh
b0:den	S,FKSR
b0:deposit	L=CKDX
b0:depósito	<?hID=
b0:der	T:@b?N
b0:des	VFEG?W
b0:desde	CD<JFp
b0:di	N6.Bi>
b0:died	GLIMFa
b0:dienstag	:?9Ak9
b0:dinsdag	KH;Bn7
b0:discharg	CLBNGh
b0:do	^-K.@N
b0:dob	CF<K?s
b0:donderdag	W<8B_D
b0:done	6B,F9w
b0:du	,U+E9~
b0:due	RM3=eE
b0:dû	4_DIEL
b0:efecto	GEBL@f
b0:effective	,>"B:~
b0:einddatum	BCqF=0
b0:einschließlich	RIF_N9
b0:eintritt	FG?MFi
b0:el	IONADa
b0:emessa	KMLMCc
b0:emisión	@HHLIi
b0:emissione	EDBM@g
b0:emitida	ADELFf
b0:en	LY,=UX
b0:end	2?F7?j
b0:ende	EHvLH*
b0:ended	6E(IH{
b0:ending	V,a:7G
b0:ends	2;i7BH
b0:entregado	HIHOHb
b0:entro	Q,OaZ0
b0:er	Y?3W.T
b0:erhalten	8FKLJi
b0:et	KA<LSY
b0:eur	r7II@0
b0:euro	X"7E8b
b0:even	EKJL=f
b0:exp	39p?5;
b0:expect	b??LAF
b0:expedición	ILGNHd
b0:expir	+1T<5a
b0:expire	H;iE77
b0:expiry	2@aECJ
b0:facture	EANNNe
b0:factuurdatum	4AEHBr
b0:fakturadatum	;G@JBm
b0:fattura	7]>JJO
b0:fecha	NW&=dA
b0:fin	.FWEGN
b0:fine	oI9IC6
b0:finish	2;^C6P
b0:fitt	BK?MGj
b0:for	LY"=Ka
b0:fr	?46>dF
b0:freitag	RD5]WC
b0:fri	Y8+Ia?
b0:friday	T=ZQU@
b0:frist	PA8<9[
b0:from	4F2E9~
b0:full	2KKNLo
b0:fund	IMCMLc
b0:fällig	B[B@HZ
b0:fälligkeit	DbR>-P
b0:fälligkeiten	k7EF7;
b0:gebühren	W9JGJN
b0:geplaatst	EKDNFe
b0:giorno	.>O<SV
b0:giovedì	Q?9P_C
b0:given	8G7G7u
b0:grant	?G+H@w
b0:gültig	KI.LIr
b0:hall	<KKNSZ
b0:hasta	M2]Y"G
b0:home	JF>L5d
b0:importe	Z<BGFP
b0:importo	[cHFF/
b0:in	_B0H)]
b0:ingang	KJJNEb
b0:ingangsdatum	EB9JCn
b0:inicio	BH?J;o
b0:inspect	CI5HCl
b0:install	=<AICh
b0:insurance	EE*LCs
b0:invoice	H@KLDg
b0:is	VD<O9^
b0:issu	3D3GC~
b0:it	a<G50W
b0:itself	VY>BHM
b0:jeudi	?FAHaI
b0:join	LMHNGc
b0:juev	AEBKdH
b0:jusqu'au	H-SUBT
b0:k	=KWLFO
b0:kaufdatum	JLDNJe
b0:kontostand	EDEK>j
b0:kč	dE@J@@
b0:l	F<MFWQ
b0:laatste	iIKEC6
b0:laps	EIqJD1
b0:larkmobile	EA?JCq
b0:latest	cG<D>E
b0:le	MGIEDd
b0:leav	:BFJ:m
b0:left	LN5O>n
b0:lesson	=A@GV[
b0:limite	XH@@LL
b0:lundi	BJ@]8^
b0:lune	DBICbF
b0:längsten	_E@DBN
b0:lì	HICNIf
b0:m	O6YNUB
b0:ma	DD<>aP
b0:maandag	AE8ZQU
b0:made	;HCK7s
b0:mail	5B.7<{
b0:mardi	3<0AgF
b0:mart	F>3?aM
b0:martedì	W>T@]>
b0:meet	RDAH"n
b0:mercoledì	P>9T[I
b0:mercredi	AFPHeE
b0:mi	:A;6ZV
b0:midnight	ZG=G=V
b0:mit	4;_@4T
b0:mittwoch	Y@5R_@
b0:miércol	=D:Ti;
b0:mon	L=3;gA
b0:monday	WJ=FSO
b0:montanari	=GIMHh
b0:month	?LLIDa
b0:mulhearne	BGLMKb
b0:mutuelle	JJFNLa
b0:notice	P<1,Am
b0:of	0ZFF2x
b0:off	[9W;.M
b0:office	=G@G?n
b0:on	PORB?c
b0:one	JC=LAa
b0:ontvangen	7=DKEp
b0:op	EXU<3a
b0:open	1DDD)z
b0:or	(B*AU}
b0:order	:@EMHi
b0:out	HDQ;%Y
b0:over	6GJI>b
b0:owe	8LKNNj
b0:pagamento	faIKK1
b0:pago	b9DHHF
b0:paid	:A0HGo
b0:park	@F/H_N
b0:part	U8[A;H
b0:pasado	AB=MIi
b0:pass	9E+I=w
b0:past	ZFbJF6
b0:pay	R:@FJT
b0:payable	^%;D?K
b0:payment	MI8A?Z
b0:per	%Qa-9n
b0:period	KJ'GJ~
b0:periode	LLEKJe
b0:periodo	HHCIHf
b0:plac	BFILGe
b0:place	BK>K>h
b0:plan	=E_HLG
b0:plazo	NE=@D[
b0:pm	IF]?@R
b0:post	=IGICe
b0:prepar	>HAJFm
b0:print	1C1A={
b0:process	HJKNLa
b0:próximo	PTa[=1
b0:purchas	DH<LEj
b0:rate	N[@GF>
b0:read	9?[I'Y
b0:receipt	GMKM7m
b0:receiv	/<DIA~
b0:rechnungsdatum	*>FIGw
b0:reg	HNLOEd
b0:register	6D=J%z
b0:registration	>J<NKk
b0:repayment	r>>G9/
b0:report	GK@NCj
b0:request	JJID>d
b0:return	GL9KPZ
b0:review	CEFN7m
b0:rond	J]1<:Y
b0:rosenmontag	EKDL3n
b0:runs	4b7LJT
b0:sa	GH>KYN
b0:sabato	:9K;h@
b0:saldo	/<EHFx
b0:sale	HJKLHa
b0:samedi	MCF@h<
b0:samstag	WA44H^
b0:sat	Q9"<fD
b0:saturday	aF??_?
b0:say	jHFB79
b0:says	/=iG>F
b0:scade	=<NJ:[
b0:scadenza	cQE1:@
b0:schedul	7j?HF<
b0:schedule	g=NL>>
b0:school	;F)D-~
b0:seit	A>9BCq
b0:sent	CHIKAe
b0:servic	EH:HAj
b0:service	>FXHXC
b0:session	]LJN5W
b0:shop	<GaLKH
b0:sign	7F9F6n
b0:since	7E"H>~
b0:sind	1A,A+~
b0:so	oA,S,O
b0:spätesten	Z>WHFD
b0:stand	??'B8{
b0:start	@>"@B~
b0:statement	A?EK@o
b0:summe	T-IFEV
b0:sun	9>2E]R
b0:sunday	a87Tc<
b0:sur	?]SI:M
b0:swept	DKFMHg
b0:sábado	BF<HcH
b0:taken	999J=w
b0:tard	jLKHF8
b0:tarjeta	5GGMJe
b0:tegen	m,K8Q<
b0:term	X@UB?K
b0:termijn	b:SFIJ
b0:terminat	GHi9B<
b0:termine	KEa82O
b0:test	GJ-D1w
b0:that's	r?IC1/
b0:this	.E0E6z
b0:through	"0jH0O
b0:thru	18g>8I
b0:thu	<DDE_J
b0:thur	A<N@US
b0:thursday	a;7Vh2
b0:ticket	4>)Cl@
b0:til	9K[KFZ
b0:till	U=V8-V
b0:time	TH7J6a
b0:to	"?~?9M
b0:today	EK?NLf
b0:toll	@KHNKf
b0:tot	@3H>Ig
b0:transferencia	@8@HGe
b0:trip	;D6ICq
b0:tue	9D8GeG
b0:tues	^C7EVG
b0:tuesday	D8;RfL
b0:tussen	FHGH0p
b0:uiterlijk	e3>VO<
b0:und	ED9JQh
b0:until	==g@DQ
b0:up	V6]ANA
b0:upto	a=SF8H
b0:us	LC>>=a
b0:utrecht	GF<LCh
b0:valid	DI/JEq
b0:valuta	KY;IBQ
b0:van	+H"BF~
b0:vanaf	*PL<)m
b0:vence	Z[5@BJ
b0:vencimento	ZX<JK3
b0:vencimiento	]WO:(:
b0:vendredi	N;RXPI
b0:versement	C<HLIb
b0:vertragsbeginn	HE2EJm
b0:vertragsende	H@_^B,
b0:vervaldag	eS-?>H
b0:vervaldatum	DaO==N
b0:vervalt	S;XIFJ
b0:verzonden	>HCMDl
b0:viern	bD6]W/
b0:visit	3E8FMb
b0:visita	II<K1o
b0:voldaan	=CLNMe
b0:vom	;B)HL~
b0:von	GL=NIf
b0:voor	cC6L]=
b0:vorauszahlungen	r:HGI0
b0:vr	BAH>M^
b0:vrijdag	R3W@b;
b0:vóór	L2>OgE
b0:was	9MEL@r
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	ZBCL_@
b0:when	.@]I@_
b0:wo	AE:BXS
b0:woensdag	>GNWXF
b0:y	R@:HFc
b0:year	MB^E:M
b0:you	M2.@,f
b0:your	SB;K<Z
b0:za	VB:?aE
b0:zahlungsziel	k4<BB7
b0:zaragoza	CE@MFg
b0:zaterdag	T<97dA
b0:zeitraum	GKLKIf
b0:zo	MA8EST
b0:zondag	7AGbe5
b0:zum	LB]<EW
b0:{x}	VIsLQ*
b0:¤	ZS(GEF
b0:º	^_=J?/
b0:échéance	?^P;7U
b0:énergie	HIFKHg
b1:#	ZP@EMU
b1:%	@?kIFE
b1:.	1V]@PS
b1::	:OE<hP
b1:;	5AV8Pa
b1:a	@)JFCg
b1:abbuchung	Ng9E?2
b1:ablauf	XAaF:C
b1:abonnement	8I9h=S
b1:abono	DDIMLc
b1:abzug	cHGKJ=
b1:acaba	R9r>1.
b1:accept	SCA?e8
b1:acces	FH[@EH
b1:account	U[IM1O
b1:acheté	JLGOLa
b1:active	?@^GAL
b1:actual	EH7DEo
b1:addebitata	AR@LCZ
b1:addebito	>N?HFX
b1:added	<CBNGe
b1:af	/_Z;U@
b1:agm	SG;F2^
b1:agreement	:GA;X_
b1:ahead	dKGMDE
b1:al	3?5D9z
b1:all	8[8G3f
b1:allow	9K8KEl
b1:also	^QN]81
b1:alta	>CFKHd
b1:am	Y#MU^D
b1:amount	a<FIGL
b1:an	:=AB6l
b1:and	O7VOGN
b1:annual	CKFM<h
b1:annuelle	F;WE<U
b1:annulée	DLCEJd
b1:ante	b5FSa2
b1:app	HJ?HS]
b1:appeal	7LAGOa
b1:appear	<LEL9m
b1:appli	@FbHOH
b1:application	6K?H[Q
b1:apply	9I9I8t
b1:appointment	@G8I_M
b1:approv	LMZG=R
b1:apr	fFFHC;
b1:aprè	9:mP48
b1:are	]IOKW4
b1:arrear	HCFH<_
b1:arriv	PC3A8h
b1:arrive	I=A=Ie
b1:arrêté	DJ;HFh
b1:as	%<DIE~
b1:asked	hI9LHH
b1:assessment	GF9IHa
b1:at	EC+E,u
b1:attiva	OLDNOa
b1:auction	:L@M@m
b1:auf	7A]C5S
b1:aus	,<gGIW
b1:ausgeführt	?FINLd
b1:ausgleich	]^EB<9
b1:australia	CMNK>c
b1:auszahlung	6GIMKj
b1:automatically	X9N:GR
b1:autopay	:h@GG=
b1:autumn	@IFKLb
b1:available	7ASA?a
b1:avant	[*FUa<
b1:avez	^I7J^-
b1:avviso	>@:EGm
b1:away	I4TD;Z
b1:b	/C^G+R
b1:back	P>QHVI
b1:bail	HJaLLB
b1:balance	PI9H9]
b1:banco	O_;E:H
b1:bank	Ya0DHE
b1:bar	;KELaU
b1:bedingungen	KJ9GHi
b1:bedrag	QH?D<a
b1:before	LD2YQX
b1:befristet	<DW>4U
b1:began	BI0JBu
b1:begin	2B&GJ~
b1:beginn	=DAIXQ
b1:beginnt	JL:MJh
b1:begleichen	gINNM:
b1:beitrag	5^EMDX
b1:below	W_MLU4
b1:bescheid	CH>H=m
b1:betaald	M@3E<e
b1:betaaldatum	T@IJFU
b1:betal	RT=EAO
b1:betalen	V=?A<R
b1:betrag	@[FEEX
b1:bezahlt	;J[LKU
b1:bill	MKRD:X
b1:birth	KNINLa
b1:bis	O6McJH
b1:biscuit	?FIMLf
b1:bitte	TBWKV+
b1:bleibt	?J9H;l
b1:blood	EJHLAb
b1:board	=K@L]S
b1:boiler	=K6KU[
b1:bon	<E_J:O
b1:book	=>MA=h
b1:booster	9>?JaT
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	JKCMFb
b1:brief	KHCHEe
b1:by	WS4RCR
b1:c	-TMK9^
b1:caduca	16lC6B
b1:call	8DQZ3g
b1:came	?MGOKe
b1:canada	KGi;=2
b1:cancel	9F1e_/
b1:cancell	5C?d<Y
b1:cancellation	:D7UXP
b1:canone	?CIMKj
b1:car	JBaDDJ
b1:card	Y=IK2Z
b1:carta	Bh[BD4
b1:carte	9g=GIF
b1:cease	@DaLED
b1:certificate	CHAFQa
b1:cesserà	@E]G=J
b1:chang	VHOJ:N
b1:change	:CYFVK
b1:charg	Da4>AU
b1:charge	G)OB4j
b1:check	h6RA+H
b1:chiuso	CJBJCf
b1:christma	OG;C>]
b1:chèque	@>LMKf
b1:cierra	P8c@7H
b1:cita	;@DH]P
b1:claim	7^9HbI
b1:clas	5CaGSG
b1:class	>K@L?p
b1:clear	hH=H6K
b1:client	^D=R<G
b1:clinic	9HXIXJ
b1:clos	.:iCAQ
b1:close	GEXaa6
b1:club	V@^52P
b1:clubhouse	UKEMaC
b1:coach	NGIG=_
b1:code	AJ9LBl
b1:collect	@a/DQR
b1:come	^K"8PQ
b1:coming	d=:I9G
b1:commande	JFHMHg
b1:commenc	CJ-MIv
b1:commence	FI2I[Y
b1:complet	5GlI;A
b1:complete	;LZL>U
b1:compra	FG=NEm
b1:compte	SR?@;O
b1:compter	<:;I?v
b1:con	"H,EMv
b1:concert	ZL?M6W
b1:conclud	>JmKC7
b1:conclude	AEkGB7
b1:concluye	E>fHB>
b1:constaté	>MKNCg
b1:consumi	HKEOLc
b1:conto	9gCGAF
b1:contract	9DUW9Q
b1:contrat	CGb=ED
b1:contrato	IJ8LIg
b1:controllo	:?ABeH
b1:correct	<HGMHe
b1:corso	HGWI?S
b1:cosa	_bDDE.
b1:council	BK0LCl
b1:coupon	]E3GDa
b1:cour	;GUDNZ
b1:court	W@R;RI
b1:coverage	?G=ERj
b1:credit	LC8I:j
b1:cross	EJKMHa
b1:cumple	LHjGL7
b1:cuota	a+DJER
b1:current	CLmL?6
b1:curso	FIII?_
b1:cut	dLFLEA
b1:d	>DZJFL
b1:d'effet	JKANHf
b1:d'ici	d(>XW:
b1:da	7C5DFm
b1:dagteken	BJCNFj
b1:dal	LF:HCk
b1:dan	3FVQd+
b1:dance	EJCKFh
b1:das	CI;CAi
b1:dat	W>La3D
b1:data	^T/BOK
b1:dated	LHTJ?X
b1:datum	G54@Qd
b1:day	SYFQ5W
b1:days	3:N?2t
b1:dd	?K>M?m
b1:de	a)OC=R
b1:deadline	H@5Kh;
b1:deal	<D^IDK
b1:debit	HZ3@PO
b1:decision	:KCIV]
b1:declaration	@F3HVl
b1:decorrenza	LLBNEf
b1:del	64QOLa
b1:delinquent	j=2HE?
b1:deliver	QI<KVQ
b1:delivery	0C?IRe
b1:demand	aJEIEG
b1:deposit	;W8GX^
b1:depui	0C6F9}
b1:der	L.Y>ZE
b1:dernier	<F5;Cp
b1:des	iBBE0A
b1:desde	7H"A>~
b1:detail	0GiId5
b1:di	XFK["a
b1:dicht	HLCLBc
b1:die	2[QXa@
b1:dies	TBhH99
b1:direct	PZIM@G
b1:disappear	:?]J]>
b1:discharg	bJ:G<P
b1:disdetta	DGRV=M
b1:do	a>cI42
b1:dob	>HCKDn
b1:done	5CXF[Q
b1:door	N]E;.P
b1:dose	;HDKXS
b1:down	%@DG5u
b1:draw	:F@NBn
b1:dt	a>8I;Q
b1:du	KNl>M5
b1:due	_8PCNE
b1:dès	:>VD<_
b1:débit	DY;HEW
b1:décompte	JJGNLb
b1:délivré	GJ8MHl
b1:día	:B5XYM
b1:dû	U6GL?T
b1:e	oL*E8A
b1:early	@LBNLc
b1:eerste	CaKK:K
b1:efecto	CCH@?b
b1:effect	/CeC>J
b1:effective	aI3KCN
b1:ein	X]DE[3
b1:einddatum	@@^GAG
b1:einde	GHfGC=
b1:eindigt	T;TC?P
b1:einlösbar	9Ca>SC
b1:el	VGD_c9
b1:emessa	GFHMFd
b1:emesso	ACDK@e
b1:emisión	BICMFj
b1:employment	FJCKHd
b1:en	JBW?GV
b1:encaissé	7GLONj
b1:end	JEZ?BP
b1:ende	OE(HAv
b1:ended	5E;C?m
b1:endet	1;]N8J
b1:ends	)<eN4J
b1:entre	@EDJ2s
b1:entrega	?D;IFh
b1:entrichten	jHGKI4
b1:entro	a/AUa=
b1:entry	7JZK<O
b1:envelope	fLHLR6
b1:er	U/7L2_
b1:erfolgt	;XJKJ_
b1:erlischt	?Bea@0
b1:erstmal	ChALK9
b1:est	aESL_6
b1:estimat	JMDK@_
b1:et	RW4Ea>
b1:eur	LY=GFW
b1:euro	MX9EAV
b1:even	_K<=^>
b1:exam	4E@HcJ
b1:examination	7I9JaW
b1:exchange	DNLNGb
b1:exigible	mL8E>6
b1:exp	8=eD>C
b1:expect	gGBK<?
b1:expir	A?_D:M
b1:expiration	5?pH=8
b1:expire	+9UC^K
b1:expiry	8@aC>I
b1:factura	X<BI>R
b1:facture	C@KMKl
b1:factuur	8BIMHp
b1:fait	BH=K>k
b1:fall	a8.C8J
b1:fattura	@AFLGn
b1:fecha	MG2]*^
b1:fee	O><@5_
b1:fees	pA9GB4
b1:ferme	LJHKCc
b1:fermé	KKCMFf
b1:fermée	CH@L?l
b1:fest	g@8H@I
b1:file	2SFKEa
b1:filed	<K7IcM
b1:fill	/A?L>s
b1:fin	H@PM9U
b1:final	a:bF=8
b1:finaliza	JIhLL6
b1:fine	WCaB8>
b1:finisce	?4qA56
b1:finish	">q@/H
b1:finit	F@kEB5
b1:fino	Q5VUKH
b1:first	Pc"=GM
b1:fitt	QC8I9a
b1:fixed	6DIH7f
b1:flat	9LTJc@
b1:fly	BHTD7a
b1:follow	HV6H3^
b1:for	R7P<[J
b1:force	9DZE>R
b1:form	S?/PPS
b1:forward	AEKKEe
b1:free	Y?9DG_
b1:from	J9(C2v
b1:full	X>5HVN
b1:fund	BHYC5a
b1:fällig	WYK@P9
b1:fälligkeit	b-NB9L
b1:fälligkeiten	cGKLKA
b1:fälligkeitstag	S>?HAV
b1:für	;D?GbD
b1:gaat	Ki2C@H
b1:garantie	FaWGE@
b1:gate	7CPMEf
b1:gave	?MIKIg
b1:geb	CD1KDz
b1:geboren	HIGLGb
b1:geht	8:nO9@
b1:gekauft	CFFNHb
b1:geld	aS;@:P
b1:geldig	CDPF?Y
b1:geldt	@JWHZ?
b1:geliefert	@HBMGi
b1:geschlossen	BIkE69
b1:gesloten	JICMDg
b1:gilt	8EU75]
b1:ging	;>AKBk
b1:given	_I9B8R
b1:go	e:ED4S
b1:going	XK_MC?
b1:gone	9GPJ>^
b1:good	>9^>BP
b1:graag	_C=@[2
b1:grace	dIFCL9
b1:gültig	AFMB8_
b1:h	GG[I0T
b1:haben	YK=>=a
b1:had	>L=DSj
b1:half	aU:D2M
b1:hall	DG?IEd
b1:hand	MA?]GW
b1:harbour	@G;E>p
b1:has	*L->]]
b1:hasta	Y-MSXD
b1:hat	?H=H;k
b1:have	mD7aL3
b1:hear	GK?GUZ
b1:held	a@*H0T
b1:here	mH>BEE
b1:herinner	AGFMFf
b1:het	b3BSQ=
b1:him	KLFK?[
b1:hire	:LVKD_
b1:hold	<FbB1K
b1:home	RG2IZM
b1:honour	[KWJ=>
b1:hour	JJNK>^
b1:ich	0AUF>k
b1:ideal	DDNOOa
b1:ihnen	GAM?[Q
b1:il	Y@8F-q
b1:in	CG"DUn
b1:incasso	?QBKFY
b1:includ	aHU]D9
b1:inicio	IIFL8m
b1:inizio	GI;K?l
b1:inspection	CJ5MfQ
b1:instalment	UR9GHP
b1:insurance	=FJFH^
b1:invoice	EA=GEh
b1:is	N7?L^P
b1:issu	@I2JA{
b1:issue	+EUJF_
b1:ist	P2>C]U
b1:it	VCN@OQ
b1:item	ZIJL=Y
b1:itself	NV>JBS
b1:jaar	@E>JGg
b1:january	BBOMEa
b1:je	A>;BVd
b1:join	?KBICj
b1:journey	>JaK;X
b1:judgment	CLLOMa
b1:junta	0??HFm
b1:jusqu'au	=G[bL.
b1:just	PR2FEZ
b1:kan	T@@QPP
b1:keer	MSIL9a
b1:keys	?GdLP@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	/HRQa1
b1:kommt	6L6DVV
b1:komt	[84CJV
b1:konto	jC7>:D
b1:kr	[H;JAI
b1:ksh	mB=ML4
b1:kündbar	==Me<1
b1:kündigung	CI8]CY
b1:kündigungstermin	GK>aJD
b1:l	?F6JFo
b1:la	+'DMMj
b1:laatst	6E@]6]
b1:laatste	R3EUPM
b1:lady	SL;KFX
b1:laps	1BMD?_
b1:lapse	5HNIFZ
b1:last	PH@1Bc
b1:late	A>AKAj
b1:latest	QJU<VB
b1:laufzeit	FI[6?W
b1:lausanne	IKFLHb
b1:le	H3AXo;
b1:lease	0@N<ZR
b1:leav	/>2EOh
b1:leave	4=BZ6f
b1:lectura	FIINHc
b1:left	HGaI>J
b1:les	<@^IJM
b1:lesson	S@WGb;
b1:letter	:E;AQh
b1:letzter	R6P>6W
b1:lieferung	ZGYJZ<
b1:lieu	@b:G?U
b1:line	?KeHAB
b1:list	:FW<D]
b1:live	AK=JEe
b1:livré	IKEMEc
b1:loan	QH;G8a
b1:lock	5:WAd>
b1:lodg	LB:M^P
b1:loi	GHCLEe
b1:loopt	8ATA>V
b1:lost	>HcIHF
b1:lot	XLLM@S
b1:lyon	FJDMGf
b1:läuft	@8Z9<R
b1:m	U<T]/D
b1:maanden	ILeNL:
b1:made	;D1EXh
b1:mahnung	EHELEb
b1:mail	1?)K<v
b1:make	EJAMDd
b1:matur	;FlKC8
b1:maturity	1CkF@<
b1:me	NH3FBc
b1:meet	UB>G+c
b1:member	E?a@7R
b1:met	>:Th9S
b1:meter	?EWJJT
b1:midnight	MEbF<D
b1:minut	AIBLFd
b1:mit	C8WLG]
b1:moet	fGGZ57
b1:monate	FIY@GM
b1:monaten	IMdGM>
b1:money	fDH8.L
b1:montant	CkEFG2
b1:month	I0C84p
b1:monthly	aFLOOD
b1:more	8H]ETY
b1:motor	IGNK@V
b1:move	WF[I7J
b1:moved	8I?JaY
b1:mr	nAEIA6
b1:mrs	ABHMDd
b1:muss	PD82aO
b1:must	ZL8>AU
b1:möglich	7C4][T
b1:n	ek(D<.
b1:name	6HUFI]
b1:namur	FIAMIf
b1:nata	FFBIAh
b1:nato	HHGLBd
b1:nd	JT=JHV
b1:need	L:^/NJ
b1:netto	gFILLA
b1:new	;U^LEP
b1:next	g:>9TE
b1:nicht	oC7I;=
b1:niet	[C0YIO
b1:night	6E:H_O
b1:no	1HMa-]
b1:noch	-EU5NZ
b1:nog	QH97(r
b1:non	cLEVF=
b1:noon	PEaOW=
b1:not	bI/@6a
b1:noth	=KELCh
b1:notice	.CQWPQ
b1:notificato	GFEHDf
b1:now	OE=K;]
b1:numero	ADfG8C
b1:nuovo	]F;D;Q
b1:nur	9DT7RU
b1:nächste	8V)?gH
b1:né	IIFJHc
b1:née	IIGLHe
b1:obermoser	;a<F=I
b1:obra	ILCMEc
b1:of	_FA@9X
b1:off	SYd5:;
b1:offer	KK>EFc
b1:office	HC6]XS
b1:oltre	aGIW@F
b1:on	RF7Gt@
b1:one	CJRA4e
b1:online	TB7Tb>
b1:only	8GZG8Y
b1:ontvangen	WW@@@H
b1:op	B8:Yy5
b1:open	aA>ACQ
b1:opgemaakt	DEFNHe
b1:order	ALR@8a
b1:original	?F<LIi
b1:our	FMKNLa
b1:out	E3d@FQ
b1:ouvert	LLCIDb
b1:over	R-a?*N
b1:owe	bOOOIB
b1:pagabile	RBA?CY
b1:pagamento	?/HGGm
b1:pagar	BDEIIa
b1:pagata	4F<IJo
b1:pagato	RC;DD]
b1:pago	9"<BEt
b1:paid	]CQG=L
b1:paiement	c7CDDG
b1:panne	HLBHDb
b1:paper	@J?I:k
b1:para	N92N@e
b1:parent	]LGM8P
b1:park	CK;M>m
b1:part	^7F<4R
b1:parte	8L6HAl
b1:partir	:5CB=x
b1:partire	KH3GIq
b1:party	WJ<I6a
b1:pas	EHCIAg
b1:passage	BJGNJh
b1:passport	FK3LXg
b1:passé	<BWIBY
b1:patient	HJYL;R
b1:pay	QcEF;O
b1:payable	]G9DBL
b1:payer	:a]>GS
b1:payment	fS;C6B
b1:payé	CBANIl
b1:pension	6eAL>G
b1:per	tE(Wa)
b1:period	3<DBBp
b1:periodo	DHEIEf
b1:phone	6H@V5o
b1:più	AFDO;_
b1:plaat	E]=KFO
b1:place	5HKK5k
b1:plan	RbRD[7
b1:plann	Gb;=QH
b1:play	8ITH;a
b1:plazo	RACD@U
b1:please	XGEaG5
b1:plus	jLKHF8
b1:point	?KSLYK
b1:policy	:C0DFu
b1:portal	5EUULS
b1:post	Q@4E.c
b1:pour	u*&MY/
b1:preisgarantie	HKPA=[
b1:premium	5YPFB]
b1:prepar	ALAMFh
b1:present	R>8KCa
b1:previou	LMEMGa
b1:pric	?M@K;h
b1:price	)[KG4a
b1:print	aI3H2[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	;iILM8
b1:prélevée	@cILLC
b1:prélèvement	[K8=6U
b1:prévue	@G5C:p
b1:próximo	9;8FTc
b1:public	ENFOHc
b1:période	HKDNKf
b1:quarter	X=:E?Y
b1:quote	f=AD=B
b1:r	'?UH>d
b1:rata	UH>IJS
b1:rate	h3^F:6
b1:read	3E/<St
b1:ready	QD9E:b
b1:receipt	<J>GLa
b1:receiv	ZA:TSG
b1:rechnungsdatum	BJGLGg
b1:recibo	BnDJB3
b1:reconduction	?G8iEB
b1:record	<C;IDo
b1:redeem	EEL>6a
b1:refund	AKJMGc
b1:register	9F2Gda
b1:registration	>DMG8]
b1:registrato	GH;LEk
b1:reken	^L8C5S
b1:relevé	I>HNHc
b1:reminder	AKIKBh
b1:remit	bMLMKA
b1:rendre	<F<Hk7
b1:renew	LaS"-V
b1:renewal	.JaP7P
b1:renouvelle	IKc?L=
b1:renovación	9ZMU8I
b1:rent	]1OG0O
b1:reopen	>K?L?o
b1:repair	9HbK<J
b1:replac	DNcL@B
b1:reply	;DNKFa
b1:report	?K8M?p
b1:reprend	A@@KBj
b1:request	TJ>JXN
b1:requir	P@h?7=
b1:rest	Z@HD1V
b1:retir	EL:NCi
b1:return	6F6;[X
b1:review	6B>H[c
b1:reward	;IdMJA
b1:reçu	QD?IF[
b1:rhône	HIFKHg
b1:rilasciata	LK9NFj
b1:rilasciato	II=L@k
b1:ring	<KBV7g
b1:road	:HQF6f
b1:roof	=HAMBj
b1:room	8D7LKl
b1:run	QI;MH[
b1:runs	+>U=4]
b1:réglée	A7LKKg
b1:résilié	CIEDKa
b1:s	8G;FVp
b1:s'achève	EFrC@-
b1:s'arrête	HHbJEA
b1:salary	QO=NJS
b1:saldo	D;;DAj
b1:sale	6=7H9y
b1:saving	?<;MIk
b1:scade	ZQX9a"
b1:scadenza	TGU89J
b1:scaduta	4>CMKq
b1:scaduto	=H>LAk
b1:scan	>I<GJa
b1:schedul	[K<E7M
b1:school	2K][MF
b1:season	9EO<ZP
b1:second	_HFH<J
b1:secretary	LLBRc6
b1:see	5IBK>n
b1:seen	?J>K<j
b1:seit	JL?MHg
b1:send	RI@I1_
b1:sent	;FAJ2v
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	;LLBDa
b1:session	J<;B^I
b1:set	[B;CLO
b1:settl	pD<E68
b1:settle	ZKFF>Q
b1:settlement	aCGLIB
b1:ship	H9<LEc
b1:shop	CGW=FY
b1:show	HMGOHa
b1:shut	I@IERX
b1:si	LIGEeB
b1:sign	UD3F[M
b1:signé	EC8K<r
b1:sind	>HVAcE
b1:sino	TAeB7:
b1:site	dIALDA
b1:slip	7Kg]?3
b1:slot	:J?HNa
b1:so	W7EDaA
b1:soit	eDZ?4/
b1:sola	<a<GIU
b1:sold	>K@G>i
b1:solde	;BCKKk
b1:solo	LK@JEb
b1:somit	DHfFEF
b1:sonntag	MI>YQO
b1:souscrit	LJ=JJf
b1:spent	ZBiI:.
b1:splatnosti	YHBG@M
b1:spring	=JJMMd
b1:spätesten	W9%eBK
b1:st	N9DLGY
b1:staat	60CDAt
b1:start	CS#FGv
b1:stay	:IiE6@
b1:stop	;:m@.E
b1:stopt	KGhAE9
b1:store	>M:KcI
b1:storten	nFLJB3
b1:street	DK<K9m
b1:subscription	:Q6UHa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AGdLC?
b1:t	P7NOWJ
b1:take	a@7D3R
b1:taken	OZN;VD
b1:tard	O>JVSI
b1:tardar	V;7YQE
b1:tarde	P:NaL?
b1:tardi	NB<aa8
b1:tarihi	eA5E;A
b1:tarjeta	VD7@Ea
b1:tax	MQYG=L
b1:teacher	CN8HYV
b1:ten	fIKEB;
b1:tenant	=J[K9W
b1:term	:?[A6Z
b1:terme	=?iE=?
b1:termijn	l4SMK3
b1:termin	V>8CNO
b1:termina	K3k:6A
b1:terminat	:FaO;I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	8B?BiD
b1:test	2BJPP]
b1:th	aHKOHI
b1:than	UL=aII
b1:thank	>NNOOc
b1:that	C<Q@XS
b1:the	KW>>"i
b1:them	2BY>_J
b1:there	=BKG2i
b1:this	cS/A>I
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	>HdGCG
b1:till	NK8GXS
b1:time	aWAX%F
b1:to	L6?NCf
b1:tot	6BkAK;
b1:total	0fHMMa
b1:train	:H[J=O
b1:transfer	QA@KCX
b1:transferencia	kCBJL6
b1:travel	YJPI9O
b1:treasurer	lNBL=7
b1:treatment	>FQKaG
b1:trip	>J.J:w
b1:tuesday	ILJMEa
b1:tweede	VU@G:U
b1:término	HIkLD6
b1:u	8>[QCY
b1:uhr	EKRK@W
b1:uiterlijk	Q0COaE
b1:uiterste	a6=7:H
b1:und	F9A@Gm
b1:unit	6HcF;P
b1:unpaid	^C<HDJ
b1:uns	T8>Q_<
b1:until	C=TRIQ
b1:up	L2YALQ
b1:us	a?8VVE
b1:use	(DY@:_
b1:used	8GkE8B
b1:uw	E2DLKp
b1:v	8E4J1|
b1:va	YBU?0V
b1:valable	5?M<.b
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	BHfHE=
b1:valt	:A_CAR
b1:value	0@=FdR
b1:van	a@PE[:
b1:vanaf	IHAH7p
b1:vence	Z#i?5;
b1:vencimiento	U;H>aJ
b1:venció	GC9KEi
b1:verfällt	9@nIA3
b1:verliert	IGiKE6
b1:verloopt	<;iE;D
b1:vers	959GTe
b1:versammlung	GIAN:i
b1:versato	CHMOIb
b1:versement	PR9I9S
b1:versé	9>GLFp
b1:vertrag	3Ck96K
b1:vertragsende	CDZ?BN
b1:vervaldag	_2?G?P
b1:vervaldatum	mIWGG%
b1:vervallen	3>WE=R
b1:vervalt	R@aGCG
b1:vigore	LLFNIb
b1:visa	SY?FCS
b1:visite	BH9L<m
b1:void	1BnH:>
b1:voldoen	L>MLKX
b1:volgende	AS?J2g
b1:voluntario	(JFLKx
b1:voor	VIAI_?
b1:vor	DIW<<_
b1:voraussichtlich	?GBLEh
b1:vos	_.7G8K
b1:vous	M7XV[B
b1:vto	h4>KI=
b1:válida	AHhIJ8
b1:vóór	WJ?R9M
b1:wage	UZ6J:J
b1:want	[I4@NP
b1:war	[FBI:U
b1:ward	@GCNCh
b1:warranty	EIiJI9
b1:was	,B>J;~
b1:way	LH@L;e
b1:we	2k9<:T
b1:week	IB7?<r
b1:werden	P]4F5=
b1:wet	DI@JAf
b1:weten	CIMVR;
b1:when	]f?K;7
b1:which	WJ;<eM
b1:wie	a>UU<B
b1:wieder	?IGI[L
b1:wij	WM@HGS
b1:will	TDXG8L
b1:window	XI8I=U
b1:winter	BMEMHa
b1:wird	J^P;-I
b1:with	I:)>W^
b1:withdrawal	Se>H@8
b1:withdrawn	YI^NI@
b1:without	bLDL@G
b1:wordt	_?.=2f
b1:work	4CL=Oa
b1:writ	DL9Ya4
b1:written	aA=FHO
b1:wurde	:?1E=w
b1:y	JF%DQg
b1:year	K:3:?r
b1:yes	9H39Ua
b1:you	b<1L<a
b1:your	[5U?a>
b1:yourself	fJHJ@C
b1:zahlbar	KX8><X
b1:zeitraum	@I=KHm
b1:zijn	W>5JaC
b1:zimmer	BJINFf
b1:zone	ENKOKb
b1:zur	CD]J7_
b1:zwar	W[YX?0
b1:{x}	UJPD9^
b1:¤	bGRECD
b1:º	>=BLEl
b1:à	2;1=[c
b1:è	P;aDp"
b1:échue	F<CIIg
b1:échéance	f8H>:J
b1:édité	=>9HBm
b1:émis	DJGNIh
b1:émise	>IIMJi
b1:établi	GIJMBd
b1:último	FV:@Cb
b1:überweisung	cFHHDC
b1:überwiesen	<GENMf
b2:#	Q=UCG^
b2:%	)?f97W
b2:.	JU>BE^
b2::	15aMQ[
b2:;	O=/]aO
b2:a	I:cIaB
b2:ab	:ETIFY
b2:abo	IIe7DN
b2:abono	9=YG?Y
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	7dJNLM
b2:accept	QJ>IaI
b2:acconto	CDNONa
b2:account	K]ME:L
b2:actual	AJgFA>
b2:addebito	CiEML6
b2:after	iD,F7H
b2:again	7BGJaR
b2:agre	8FRC?d
b2:agreement	@JbEFB
b2:al	BU<EO[
b2:all	SGHF2Y
b2:alla	H:aCFG
b2:allgemeinen	JLBJJa
b2:also	hIRS=8
b2:am	;>NFfK
b2:amount	]<EI@M
b2:an	M<W@OQ
b2:and	USvN=,
b2:annual	4C/ATe
b2:ante	_=EJIM
b2:any	@BQQZM
b2:app	KH:X]6
b2:are	^:A8AZ
b2:as	9_SF:N
b2:asked	KK?H;^
b2:at	N=SDFU
b2:au	[DR=1V
b2:aura	DaHL0R
b2:auto	R^HcA4
b2:avant	JHZ_O4
b2:avis	?=DEEm
b2:avise	=L?Kc>
b2:b	a=;ANW
b2:back	2E2ELn
b2:baja	?K9Z<[
b2:balance	JT<KDW
b2:bank	V[5A]?
b2:bar	;HHMDh
b2:be	CMW=Ja
b2:bedrag	aE@EBP
b2:been	ZC<W+X
b2:before	JB:J@a
b2:begin	]LDMk2
b2:bei	]6LGSD
b2:betal	Sc5FB:
b2:betalen	^B:B=I
b2:betrag	cNAB9F
b2:between	9FJJVY
b2:bien	<CCNLh
b2:bij	]GT?,W
b2:bill	D<9ICr
b2:bis	?F?S0l
b2:bitte	_D1_H3
b2:bizum	kLC?88
b2:blijft	]H3G=R
b2:bloccato	?F7F>p
b2:blood	GL@FbB
b2:boiler	Y>QFQK
b2:bond	XJeLA7
b2:bonifico	K<GDC]
b2:box	^<WI@E
b2:brought	<CIJ[U
b2:buchen	VeBDD)
b2:by	HaV9-[
b2:c	2a_JEJ
b2:calendar	bI=K>F
b2:call	MB6BXU
b2:came	TH@J>Y
b2:camp	DLBL@i
b2:can	8D/=fS
b2:cancele	FM@_IF
b2:car	AIcM=C
b2:card	KHU:VP
b2:cargo	@^KMMI
b2:carri	?KQK=V
b2:case	4G7A[f
b2:cash	SIII=Z
b2:ce	Fc<D<L
b2:certificate	HG[J@L
b2:change	=I<JX[
b2:charg	ZO;LGL
b2:charge	]OL=]=
b2:che	6_RFXC
b2:check	4TeEJE
b2:chez	=>XTKQ
b2:chf	dG9MMC
b2:chiuso	INGLGa
b2:claim	;GEB<h
b2:clas	5C^BPG
b2:clear	tJ@F;0
b2:clinic	IL>K;h
b2:clos	HC?H*m
b2:close	dL@Z@=
b2:club	LKJG@a
b2:code	WJXJ7K
b2:collect	gN9GE@
b2:collection	;=ZKFa
b2:come	CMQB&a
b2:committee	]JEK<L
b2:como	aJ8d@.
b2:compte	Hg>VJ=
b2:con	HT^O=H
b2:conto	HW?@4U
b2:contract	DHa6EO
b2:contrat	CJBDGg
b2:contrato	XG?<X[
b2:contratto	CEHU>a
b2:corso	=BYC<Q
b2:counter	mDDHC9
b2:course	;G8K=t
b2:court	GG>J[U
b2:cover	:CSC:W
b2:crown	FK?Kc?
b2:cuenta	IM<C7d
b2:current	@:DDYc
b2:cut	dL>KEK
b2:d	DGGMKd
b2:d'hiver	@GUI<W
b2:da	;VNQj4
b2:dal	L:XM_A
b2:dan	CJ7OaE
b2:das	nR8^21
b2:dat	VN<OIR
b2:data	*cSE>L
b2:date	I>VESS
b2:datum	U71>']
b2:day	M=CRSS
b2:days	lBZ>7/
b2:dear	c?EDBE
b2:debit	_P9HBS
b2:deduction	nBFLF4
b2:deel	[e9I=,
b2:del	_CaI??
b2:delivery	MK]J<L
b2:dem	Ud(DW?
b2:den	2RVX8W
b2:deposit	]?JFRF
b2:dernière	=XYI@E
b2:derzeit	KDdGHF
b2:des	RD>AWO
b2:description	?CMKLh
b2:devi	HI=MGg
b2:di	;AkL"X
b2:dica	;IPHXR
b2:die	J91ONc
b2:direct	%R8AVd
b2:discount	8IfJEC
b2:dit	^BR>0T
b2:do	TA4HTU
b2:doen	=XCD1c
b2:door	8C3Z4h
b2:dos	cFHL[8
b2:dossier	EL?NGd
b2:down	;K=JXT
b2:draw	=JAL;h
b2:du	E>ZFGV
b2:due	O/DCgE
b2:dura	CMbAAI
b2:délai	TBT^8D
b2:día	_D>BLM
b2:días	:DSC@_
b2:e	N;]:>Q
b2:each	N3;JG[
b2:een	@ELE=g
b2:eerste	>TTHXR
b2:effective	?GcFGD
b2:el	Yn977K
b2:electricity	=G<F[d
b2:en	17IWFd
b2:enclos	LOLNAb
b2:end	S?Y7@H
b2:endet	[DF_?B
b2:ending	aGKKJI
b2:ends	BL@J3h
b2:enter	BMCIEc
b2:er	aQ/7OP
b2:era	7DGKIj
b2:es	NFDPi?
b2:escrito	IK<STP
b2:est	X2Y15X
b2:estratto	JGHLKa
b2:et	B@NI5_
b2:euro	T.>D3a
b2:even	ANBK6i
b2:every	?I;KdL
b2:exchange	CMJOEc
b2:expect	8LSJ<^
b2:expir	=FxKF'
b2:expiration	@FVIEN
b2:extra	^A@JXB
b2:f	7?MHWc
b2:facture	L;IIIa
b2:factuur	ZG?LJL
b2:fall	YBLB8O
b2:fase	GLFNJb
b2:fattura	ADHMIq
b2:fecha	E;aO2X
b2:fee	T??HTM
b2:fell	9MCLBg
b2:fin	_A@?9X
b2:final	h41H:I
b2:finish	[IVD;L
b2:fino	MI@W7[
b2:fissata	@EGF]Q
b2:fixed	ZHaJ_0
b2:force	@L[I>L
b2:form	lLFZO)
b2:four	>LXBAa
b2:fr	6gLOJC
b2:free	0>U3PW
b2:fri	BMIN7j
b2:frist	UJ:A:Z
b2:fue	?=?KCl
b2:fund	cIIL=>
b2:fällig	ZJgB&0
b2:für	=H<B;p
b2:gaat	F33DBt
b2:geb	ILEOKe
b2:geht	FJK_>J
b2:geld	bB<6a8
b2:geldig	CJJ?>Y
b2:gesendet	GG?G=j
b2:get	[ATF0Q
b2:gets	aO8AW?
b2:gibt	BICGOd
b2:gilt	@Ea@AQ
b2:give	kI7H8A
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	H]W=2K
b2:good	UBfG5?
b2:got	VK@J@U
b2:graag	]KHIS>
b2:grati	8=O=Ma
b2:gratuita	?J2<aa
b2:grundsteuer	f;=ICD
b2:h	aGNJ?H
b2:haben	7?59Ye
b2:had	AaFA9T
b2:half	PU:F^F
b2:hall	>G:F]R
b2:hand	JK=K]O
b2:has	eNZD=;
b2:hasta	XHMg@>
b2:hat	BERM=e
b2:haven't	RJRP]1
b2:hear	AK@H;l
b2:hebben	DEGNKc
b2:held	]JIN>F
b2:her	SEGI0a
b2:het	aB>KSI
b2:hire	4CWIHN
b2:his	V].BLT
b2:hold	^A0@ZT
b2:home	AI9BVa
b2:hour	@NANCf
b2:huur	G@>JHg
b2:hygienist	>IBMK]
b2:i	P]0G@P
b2:if	Y?9C_D
b2:ihn	aPaD<7
b2:ihnen	@BIBCf
b2:ihr	SG+G:a
b2:ihre	K3@1]a
b2:ihrem	[P<IWA
b2:ihren	<IUBYQ
b2:ihrer	GB9BXU
b2:il	LF9RYO
b2:im	aC8@TL
b2:importe	WLHD>P
b2:inspection	?B_I%X
b2:instalment	BIILJd
b2:insurance	=HD<Ii
b2:interest	3D9MIq
b2:into	6H:MBq
b2:invoice	QH<KGa
b2:isn't	dLKB7K
b2:issu	LN3OKn
b2:issue	4G3JCx
b2:ist	E<c;a<
b2:it's	MAiC1<
b2:its	OAP?DS
b2:jaar	KFg?B>
b2:je	;f0>XF
b2:joint	=JSAaN
b2:junta	:EDKWa
b2:kan	8EUNMT
b2:keep	PB8BKa
b2:kindly	SMHEa9
b2:kitchen	OH5FVa
b2:km	BKELCh
b2:know	QKFN]?
b2:komt	@JJMbB
b2:konto	2[JMMX
b2:kundennummer	FMKNJa
b2:kündigen	BM:fAC
b2:kündigung	BINa;D
b2:la	ac?>DK
b2:laat	BIVM[6
b2:laatste	0?bW*L
b2:landlord	_L;H<N
b2:last	A6a7"_
b2:late	=BCK>m
b2:later	UL=aII
b2:le	SMWSP?
b2:lease	TBEF>]
b2:leav	L8^?aF
b2:leave	N>TH.Y
b2:left	8C0KFn
b2:leistung	>ILLGd
b2:les	;9/:Wa
b2:lesson	NJ>J6Y
b2:letzte	J[;@6Z
b2:letzter	P@eT<7
b2:lieu	I<IMgN
b2:lift	aJTMAA
b2:limite	mLONO5
b2:line	@H5JCl
b2:list	>JAGWY
b2:lo	OS3?:_
b2:loan	6GUM@Y
b2:loopt	6/S76^
b2:los	OGFNFa
b2:läuft	?YU?@L
b2:límite	sFGKL.
b2:m	=RB;Pb
b2:made	NNDNDa
b2:mail	4FmH^*
b2:make	cIBM3V
b2:me	jG3RQ(
b2:meet	1JDKiA
b2:member	?B=HCj
b2:membership	=EY@FS
b2:mensualité	9RIIEX
b2:met	VF=GCa
b2:meter	BG=H;r
b2:minimum	^J^LL:
b2:mir	aD:X@E
b2:mit	[6WE3O
b2:mme	3?<JEq
b2:mois	FUQ5@Z
b2:money	rJ<FC3
b2:month	SW@:[J
b2:monthly	bI<F=G
b2:mot	<IKWRN
b2:move	AHMI2d
b2:moved	7DTE[S
b2:mr	OE/FXV
b2:mrs	BI8GR^
b2:muss	VK;^?G
b2:muy	E@Sa9J
b2:my	dG;>LK
b2:más	V:5YWB
b2:müssen	?HXN:U
b2:n	547KF~
b2:nach	[G;JYD
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	k2DKD=
b2:need	UJ5@UR
b2:net	mCCH@7
b2:netto	aECGCE
b2:neuer	EPHM?d
b2:new	>dTB*N
b2:next	PFa=U:
b2:nicht	JV*a7R
b2:niet	Y84S=Y
b2:no	L@NTHT
b2:noch	6Kf?.N
b2:nog	@F5P^P
b2:noi	PW?[6S
b2:non	WA@W>P
b2:nos	?@4F>t
b2:not	>?X-SX
b2:notice	6I?_;i
b2:notre	SD@H>a
b2:nous	HFM[Q8
b2:now	_FUAN@
b2:nr	JL>OLd
b2:number	aLGN3S
b2:nur	YJI]1J
b2:nächste	HGY>'_
b2:o	VFKP=O
b2:obra	BHaG6N
b2:off	Q9E[UM
b2:offer	EG=J?j
b2:office	NG5<R]
b2:offre	KJ@KK_
b2:ohne	SF8O@a
b2:old	QFKG;]
b2:on	RK8SKa
b2:one	aOTAJC
b2:only	7JSEWQ
b2:ons	9I2[XB
b2:onze	^A9E:Y
b2:op	8OJ@Jf
b2:opzeggen	DK=h=?
b2:opération	IFKKIa
b2:or	UMY9YA
b2:order	/^GIJU
b2:ordinaria	[GEJj0
b2:ore	;@fAAF
b2:original	?KEMDf
b2:other	UHCH5a
b2:out	Y57?-a
b2:ouvert	MMDLEa
b2:owe	OF>KC[
b2:own	>KGHQZ
b2:p	9FLJf?
b2:paga	uCDGC/
b2:pagabile	kK;C?5
b2:pagamento	;a?DA]
b2:pagar	V_FED4
b2:pagare	gJHHC?
b2:pagata	_L>GDH
b2:page	=KENNe
b2:pago	@]LKLX
b2:paid	_DWB@F
b2:paie	?aNNMD
b2:par	Ha2R>S
b2:para	GF7YaH
b2:parish	UKGI@W
b2:park	8J@FEm
b2:parvenir	VI@QGR
b2:pas	[@/U:Z
b2:pass	BKdGCE
b2:past	^J;KGT
b2:pay	N;AF=a
b2:payable	CbIKLK
b2:payer	S9?A@W
b2:payment	GU7G@^
b2:pension	QA=L@_
b2:per	PZNJ7M
b2:period	HEK^=R
b2:periodo	7?CGDs
b2:permanencia	@JhIJ<
b2:pick	9H8E^Z
b2:più	MA9aa:
b2:place	4ISGWP
b2:plan	68H8Va
b2:plazo	o:5A<J
b2:please	^ESR7U
b2:plus	MBaUP?
b2:pm	GJ;]XC
b2:poli	P=@IEd
b2:policy	7?PD@a
b2:polizza	?FSK?Y
b2:poll	@LFL<g
b2:por	MV4@>]
b2:post	IH;JM]
b2:pour	SGLQd1
b2:prei	EI:H?i
b2:premium	VCgLK:
b2:prend	<EfFCB
b2:present	EHdJIA
b2:previou	FLELMa
b2:previsto	?[HKJQ
b2:pric	FL7JHj
b2:price	C4RE7_
b2:print	@KAM[P
b2:prochain	Ra5:[;
b2:prochaine	bKAACL
b2:prossima	d9CL<U
b2:prossimo	:6GJAl
b2:prélèvement	4oDJI4
b2:próxima	L(RD_H
b2:próximo	HW.A8a
b2:période	IKJLLa
b2:r	T.0H9Y
b2:rabi	9<>CaL
b2:ran	DM;NKg
b2:rata	W8ACAT
b2:rate	C>CHFe
b2:rd	NB<LH]
b2:reach	dB?HMG
b2:read	FLAL>h
b2:receipt	>KFLM_
b2:receiv	'GHIB~
b2:recibo	5@HHGj
b2:record	>KAMGd
b2:refund	FMHLGa
b2:register	]>]M9D
b2:registration	_KgIE2
b2:reiseversicherung	EEV?CR
b2:reken	^W@C=B
b2:relevé	DDLN@d
b2:remain	JBh<N7
b2:rendre	@KGGf=
b2:rendu	=FHLKi
b2:renew	53WR@Z
b2:renewal	JVSL9L
b2:rent	eB8KT?
b2:renueva	J9:GLi
b2:report	GM@LJ^
b2:resident	EK_U??
b2:resta	<KEFGg
b2:reste	>J?bAM
b2:return	9IVGTO
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J6l
b2:round	GI@KK_
b2:rs	c@DI<D
b2:run	)BaGXM
b2:runs	X?RD@Q
b2:régler	bDBC5J
b2:résiliation	<A;fEG
b2:s	2CoF65
b2:saldare	dMIJD?
b2:saldo	c?EHI@
b2:sale	BB1EXg
b2:sans	aD2Qa5
b2:sarà	Q96BS[
b2:saving	O_=MGK
b2:say	-D/Zk@
b2:says	YFDJ<U
b2:scadenza	6Vl<C7
b2:school	[E6E7^
b2:schrijven	SZFG>N
b2:se	CK]=4V
b2:season	4JSI<h
b2:second	QC?H3^
b2:see	SH:K8Y
b2:semestre	6CTLEe
b2:send	]E0C?[
b2:sera	<hFA.O
b2:seront	3A[HXN
b2:service	=;cB*V
b2:session	AK?NAn
b2:set	E:BJCg
b2:settle	pK:C;5
b2:settlement	iIDJB8
b2:shop	ZJ>L<a
b2:should	ND6G0b
b2:show	BKBOEf
b2:shut	4JaK=H
b2:si	NH["JR
b2:sich	CL>Bg@
b2:sie	T?H@cF
b2:sign	0F-RKl
b2:signé	@Lb<^0
b2:sin	cCSDAC
b2:sind	^I?C:Q
b2:slip	ENTEa;
b2:so	KA<G8f
b2:solde	c:@FEJ
b2:somme	aFHDDI
b2:son	6ChCEL
b2:sono	IHBHHb
b2:sort	gNDKD<
b2:spend	8JaCKP
b2:spring	eI?JCN
b2:st	e6XI^4
b2:staat	aeBJ16
b2:stand	GI]J>T
b2:start	QAcFa7
b2:stata	E@FMGg
b2:statement	8KELGw
b2:station	?L?FZX
b2:stato	C?EJ@g
b2:stay	7HDE<f
b2:still	nCAHA:
b2:stop	<EUc;C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANFe
b2:studio	DDKTGb
b2:su	]S<@.P
b2:subscription	>d]AI4
b2:such	TJ8H@_
b2:summer	eI6Fb:
b2:sunday	TKEL;[
b2:suo	BdYJ><
b2:t	3?R^.S
b2:tagen	HI<HFa
b2:take	i96B9N
b2:taken	R[6MAW
b2:tard	aMCDa4
b2:tardar	bKHW=;
b2:tarif	BF=LCf
b2:tarjeta	:cGEAK
b2:tax	SBSF>Q
b2:te	ZOR]=B
b2:teil	j<<C>:
b2:teilen	N=BGJZ
b2:tell	7H5_a(
b2:tempo	YG5=UM
b2:ten	X;HSZ>
b2:tenancy	IL9NLj
b2:term	E>[>JP
b2:termijn	Pc9G?L
b2:termin	i@2DJ@
b2:termine	bH8Qa1
b2:test	7ATFaC
b2:text	=J7UPW
b2:than	QK<>]?
b2:that	KDJaf5
b2:their	LI;BV[
b2:them	SJTH;Q
b2:then	aF@KYR
b2:these	^@aNM4
b2:they	@JcK<H
b2:this	W3HVRK
b2:thursday	6I7J2s
b2:ticket	DMRN;X
b2:tiene	bI;Z>O
b2:till	RFYF3F
b2:time	^H>AGN
b2:top	>[aG>I
b2:total	A%:CBl
b2:transfer	HJaNLI
b2:transferencia	CDFDAb
b2:trial	@HFFIa
b2:trim	FKKNGa
b2:trimestre	MF>GaG
b2:trip	FL4NGm
b2:troi	M7GKJ]
b2:tu	5i;JYA
b2:turn	6M;F;p
b2:tussen	=?>IcK
b2:two	;=b9ZI
b2:u	a3&c6S
b2:uiterste	OA>_HL
b2:ultimo	b<.;3Z
b2:um	qHJE=2
b2:un	]G;7;]
b2:und	QSRT3O
b2:une	AaPKCL
b2:unit	M?0HXY
b2:uns	3BS[IU
b2:until	1GNI4]
b2:up	VAR?-R
b2:us	.CSXAm
b2:use	0EsC/<
b2:used	>EXMLW
b2:uw	"VIGQa
b2:va	MEa:MF
b2:valable	IKlJD4
b2:vale	>JcB.I
b2:valid	=FTCWM
b2:valida	aMZI@9
b2:validity	AGqH@1
b2:valido	;HUC=U
b2:van	"0aA"a
b2:vencimiento	91jHBE
b2:versement	I9BIDa
b2:verser	bIKJG@
b2:vervaldag	0bQMFN
b2:verwachten	aEKL[7
b2:via	:RBI>c
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	a<HCFK
b2:visit	=GMJaJ
b2:visita	BERG6d
b2:volgende	aO=DOE
b2:vom	:IYD7V
b2:von	WKUJ@I
b2:votre	3eIQ-O
b2:vous	d;)Aj1
b2:válida	?KSCAV
b2:válido	CMHD@a
b2:vóór	[DZH7G
b2:was	FA:JHn
b2:wasser	IH?LGd
b2:water	RIQJ@Y
b2:we'll	b5UI8I
b2:week	_<OEa;
b2:wenn	GDNX9U
b2:went	?@9LHk
b2:were	MF7I>b
b2:when	WKEN?X
b2:which	aW.HYN
b2:who	7L?KSc
b2:wie	JGF9VX
b2:wij	>A>>aT
b2:will	ILH?YS
b2:wind	>JaKCK
b2:winter	FMHNGa
b2:wir	?[XJXH
b2:wird	;U,?Qa
b2:with	>;U=Gd
b2:withdrawal	W>>FaC
b2:without	aIB=RJ
b2:wordt	9b?HTG
b2:work	AIIIaK
b2:written	;M<^WH
b2:x	CMIOLc
b2:y	FXcZO3
b2:year	=@bC<K
b2:yearly	@EBNIi
b2:you	W?DVNO
b2:you're	:F;ETg
b2:your	UU9A:b
b2:zahlen	aF>GAO
b2:zahlung	IECDAa
b2:zeitraum	AMBMJe
b2:zijn	KF=^:W
b2:zone	@J@LEe
b2:zu	_CWFC@
b2:zum	aC2gU=
b2:zwar	[H6L@R
b2:{x}	SY?<JS
b2:¤	QD8D@j
b2:à	<MCQQ^
b2:ça	_HUGF>
b2:è	.9%ATq
b2:échéance	i/bFE4
b2:était	4H<KFn
b2:été	?:6TCo
b2:última	>CS;5a
b2:über	CHaJBC
b2:überweisung	VLHH>U
b:!	NY@=[J
b:#	aOPECU
b:%	XEa<,N
b:;	WZ>6cB
b:?	.Y2XV_
b:aa	:EHMDd
b:aan	TD<QPS
b:aangifte	7B9EVb
b:aankomst	@A8Ie@
b:aanslag	KB<B8b
b:aanvraag	]FT?O@
b:aanvullende	>=T:AY
b:ab	BUABBd
b:abbiamo	=D>F>l
b:abbonamento	A9P86^
b:abbuchung	a_C;:&
b:abc	<EZJFM
b:abende	7IAG6l
b:abgebucht	>dCHJF
b:abgeholt	BG<MDn
b:abgelesen	<FELJm
b:abgeschlossen	?JXJ?T
b:ablauf	K;a?1E
b:able	TL]D9E
b:ablesung	@;8J8p
b:abo	<DsA5C
b:abona	qF9;7A
b:abonado	6E=JIn
b:abonar	dC9ACF
b:abonará	J3=A3g
b:abone	oHKHC2
b:abonnement	G>RP1a
b:abono	21r=6R
b:about	2HI=da
b:above	_B[?-I
b:abre	3CQD8c
b:abrechnung	>KCMJj
b:abrechnungszeitraum	?J8IDp
b:abri	<LA=k8
b:abroad	VJ=CaW
b:abschnitt	EK:D[Y
b:acaba	P9x=/'
b:accept	Q9Paa0
b:acces	6Eq;55
b:accesso	MOEM7m
b:accident	3F?FCo
b:acconto	;;KIKk
b:accord	=FADeO
b:account	^S:J>R
b:accreditata	5?CG?l
b:accreditato	;=?B>p
b:accredito	=6?I9s
b:acct	E^@NJM
b:ach	5GFNIo
b:acheté	GJENJc
b:acompt	sLBJB*
b:acompte	M=GJJa
b:acquitter	mHFED6
b:acros	fH;JG@
b:action	9_=J8Z
b:active	?@_FAJ
b:activity	@L;LGl
b:actual	6<W=9a
b:ad	ED9a@W
b:add	]F=LTF
b:addebitata	>[<J?R
b:addebito	+l1?9E
b:added	3P3I8p
b:addres	1CM@Ei
b:adeyemi	>h:E]<
b:adhérent	IKDLHb
b:adhésion	C@IMUW
b:adjust	HNENBb
b:admission	SG:A8f
b:admit	6CcH6L
b:admitt	II@K?j
b:adult	EF_J<J
b:advance	^?7I?O
b:af	BeeFN)
b:afgesloten	aE1BZD
b:afreken	EM>MGf
b:afschrijv	0y>DA-
b:afspraak	CG?Bq/
b:after	VAa89N
b:again	N<GAPa
b:against	TEXI@K
b:age	?I9H?i
b:agenc	CFAK:j
b:agent	FE@BNc
b:agm	KC4A,i
b:agre	WLa@4G
b:agreement	7F^UDP
b:agua	Z83G>n
b:ah	>FI@WY
b:ahead	fB1DIL
b:ahorro	.Y@E?e
b:aid	/>a@^J
b:airline	@M?JDe
b:airport	?J9MAi
b:alarm	@JI=T]
b:algemene	KBAKIe
b:alla	;Wa>MK
b:alle	>=L8Ad
b:alleen	=G]QHE
b:allegato	dF7@OE
b:allen	@MDJ@_
b:allgemeinen	HK@FCd
b:allo	7@^J^?
b:allotment	SI[I@J
b:allow	NAYE2M
b:allowance	;KELNh
b:almacén	BGDNEd
b:almansa	bHLLL?
b:aloi	@AEGAj
b:along	TDEK9[
b:already	@I=OLi
b:als	mSUME0
b:also	QJSP[;
b:alta	9@?JBm
b:alter	BIKNKa
b:altri	RZZC7H
b:amend	IL?NJe
b:amende	lLFKM6
b:amount	eC7D;O
b:an	EF=D[a
b:anche	4ABZJb
b:ancora	E<a0PK
b:and	QKaC^@
b:ander	/UESNZ
b:anderen	<g6C>O
b:anfrage	LNENGc
b:angebot	@G;?[Y
b:anmeldung	8G2;kI
b:anneli	9B>J<s
b:anni	EHjJZ4
b:anno	6QRbQC
b:annual	H9E;dN
b:annuale	D=DX@]
b:annuel	>SeJB=
b:annuelle	LMP:KU
b:annulée	DLCEJd
b:année	6<X>ZN
b:another	T9_PN@
b:anreise	:D:JcE
b:ans	->b<VE
b:answer	;F4;Cm
b:ante	a2IXb-
b:anterior	8AMJFh
b:antigüedad	>I?DaW
b:antiviru	FMaKDI
b:antrag	KE[5ZH
b:anträge	@K=DeA
b:anual	EKi:H?
b:anulada	?B56?p
b:any	P:DLaK
b:anyone	NLA?dI
b:anyth	fBL<]3
b:anzahlung	T?@E6Y
b:apertura	?J=HYZ
b:apk	87aE=Q
b:app	L?H_Y9
b:appeal	A;37pC
b:appear	EJ9KTY
b:appel	aC=W<F
b:appli	MCZF@P
b:applicable	IH?NLf
b:applicant	8MALBi
b:application	PD)<Od
b:apply	>G.A__
b:appointment	1ASFYN
b:approv	H<ICR]
b:approval	?JbL?E
b:approvato	DJGMAh
b:apr	d?IE8C
b:apre	G@:<8n
b:aprè	?4i[1;
b:apt	=O=NJl
b:arbeiten	@KGL@i
b:are	^=LHQH
b:area	LLHOGb
b:arequipa	?D>KDm
b:around	?8GC+r
b:arrangement	[EVI=J
b:arrear	885@;s
b:arrendamiento	LNgNM9
b:arriendo	DLhJH@
b:arriv	R?+@(w
b:arriva	CAa=2a
b:arrival	1;,Dk>
b:arrive	O6a;6Y
b:arrivera	>>XGCa
b:arrivée	@@6GaF
b:arrêter	AL:j9=
b:arrêté	DJ;HFh
b:art	<=F<]Z
b:as	MLbC=M
b:ascensor	ZDKE;Q
b:ask	P@I7cC
b:asked	S>;M,_
b:asking	>K>@9k
b:asks	_F:YBF
b:assemblée	@H@FWO
b:assess	6D>KEo
b:assessment	MD+9cR
b:assistenza	KLFL?b
b:association	:JCK]S
b:assurance	B>SW=W
b:at	^AG@TP
b:atelier	FKTKb>
b:atención	>ABKGj
b:attend	E=)>aZ
b:attendiamo	g@IJJ8
b:attendu	oBCD[-
b:attestation	:?TIDa
b:attiva	GI]<>U
b:attorney	MMcLJ@
b:auch	;Fa?=]
b:auction	3I;L:w
b:auf	J8aOBK
b:aufhören	FMMb;C
b:aufnahme	MMBOLc
b:auftrag	EKS;=b
b:aunt	ZN;NLX
b:aura	4^=GNU
b:aus	'QdL3Y
b:ausgabe	9:NJ@a
b:ausgeführt	<E>MHl
b:ausgestellt	@EFI=q
b:ausgleich	]aC@:=
b:aussi	LAZG<^
b:australia	CMNK>c
b:austritt	8BCe8T
b:auswei	>HiFN9
b:auszahlung	"02C9~
b:auszug	KJAIIc
b:author	GKBM6m
b:authority	YN^LO>
b:auto	RUNi77
b:autolettura	=H7JgA
b:automatic	2g5DAO
b:automatically	AQ@SDa
b:automatico	A]9R@O
b:automática	A;3VGh
b:autopay	(pHD?<
b:autumn	J=T]6R
b:aux	6UT8=]
b:available	Q<Q@=V
b:avant	W0M]W:
b:avec	j<G5a9
b:avenue	HMJOBf
b:avez	S9IMSN
b:avis	49:^=a
b:avise	9K>Qb:
b:aviso	D:%g2a
b:avoid	PC8c6R
b:avoir	QA?]BO
b:avon	?A:F;r
b:avvisa	LLBKBd
b:avviso	6[2AAZ
b:avíseno	8L:gP:
b:award	H?LE-^
b:away	E5R<=b
b:año	QFPc4B
b:años	DEhED?
b:b	E2c<OI
b:baby	>@/FDq
b:back	4GL=gT
b:badge	7;n?=C
b:bag	8HeER?
b:bail	0@XO9T
b:baja	%:Xt"<
b:balance	SEWG8U
b:ballot	+I0FiK
b:banco	IbB?RC
b:bancomat	CJKNMa
b:bancontact	;W@IB_
b:bank	O_-<JV
b:banque	LL;GCa
b:bar	TD/AKa
b:barca	:DdV7?
b:barcode	0L=N@r
b:barn	@LHMCa
b:based	cK6NI]
b:basta	d4Pl*+
b:bath	=KaL@T
b:bay	=H@WZU
b:beach	BJUM@]
b:bear	_J:L[B
b:beat	?F<LAo
b:because	W>XF;J
b:becom	aHNMJK
b:bedingungen	II>ZDa
b:bedrag	^G5>8X
b:bee	ML>Jd?
b:before	U<NJQM
b:befristet	8CV<2V
b:began	3C0F?z
b:begin	??MDSY
b:beginnen	^UGIW=
b:beginnt	CH?G<l
b:begint	A@=EeD
b:begleichen	tEIDC1
b:begun	XHYI?E
b:behandel	@DGMHh
b:behandlung	;J=LFp
b:behind	KBa@TJ
b:bei	YUW?W8
b:beim	PZ9AEW
b:being	P4MV(Z
b:beitrag	HO9E=a
b:beitragsrechnung	7>>F>n
b:bekommen	IC@@VX
b:bel	=M<_FT
b:belastung	8m=F?5
b:bell	]H:H9P
b:bellinzona	SH=LD^
b:below	>Z7aXK
b:benefit	N:bF8K
b:bent	3^A:WP
b:bereit	;BKE>h
b:berth	nCDW@;
b:bescheid	YC.:[U
b:besprochen	B;aEYJ
b:besteld	BC<L:p
b:bestell	EAEJCe
b:bestellen	<G;7ZX
b:bestellt	LA:H;c
b:bestätigen	@EZCNQ
b:betaal	}E><2'
b:betaald	S7Q6-Y
b:betaaldatum	QN9>>S
b:betaalt	gd7@6/
b:betaaltermijn	_97EGK
b:betal	U_Z:#?
b:betalen	Y4M:BO
b:betrag	Nh892N
b:betreff	>E@ICg
b:betriebsferien	FM=JDf
b:beträge	<cMNMG
b:between	>F8IOn
b:beurt	3;<H^M
b:beyond	6G_F4N
b:bezahlt	15QFAk
b:bezwaar	/I;;iL
b:biblioteca	DK>G@h
b:bicycle	:JGJZW
b:bien	e85A6N
b:bijdrage	a;AFFH
b:bike	A@YEbA
b:bill	dF>H7U
b:bin	7CSHPS
b:binnen	h1N5S9
b:bins	<@2J>r
b:birch	BMHONc
b:bird	1D7KZi
b:birth	ILFNKi
b:birthday	NKNK>X
b:bis	L6QRWM
b:biscuit's	9I9KBm
b:bisher	KK9KJh
b:bit	c;aLG8
b:bitte	a@@Qe,
b:bitten	ZDB>]>
b:bizum	sI@861
b:bleiben	6D_?0]
b:bleibt	8HJ@Dd
b:blijft	VM[R+F
b:bloccato	>QKEKW
b:block	+DaGVL
b:blood	9C4B^R
b:board	F<.BdV
b:body	DJ;G]R
b:boete	BFFKDd
b:boiler	E8KAOa
b:bollettino	j=8FC?
b:bollo	3:f@:^
b:bolzano	=C@MFg
b:bon	3@W8j?
b:bond	H5[H:T
b:bonifico	a%47.U
b:bonu	8DJBZ[
b:book	U=A>La
b:booking	@L?LUT
b:booster	0;4EqC
b:borgo	FIDKBc
b:born	DI?JFp
b:borrow	[G_@@?
b:both	tE?EO5
b:bottl	>K=HT]
b:bought	K=:F9i
b:bowl	NKWE:X
b:box	>?]YHP
b:boxe	2B>H]W
b:boîte	TV0>WS
b:branch	EA+DWg
b:brauchen	R=P_W/
b:break	EBPRk7
b:breakdown	5F[JKN
b:breakfast	UJ8LNT
b:bremen	DMGNEd
b:brest	IJALDe
b:bridge	8GGI=c
b:brief	1?MMNe
b:bring	o;"9BO
b:broadband	AaLH7Z
b:broker	[<=FbA
b:brought	QB=IXT
b:buchen	_kBBC"
b:budget	?JBNFp
b:build	TAPF:Q
b:builder	NL/D<l
b:bulletin	P>9HH^
b:bureau	eGAE8M
b:bureaux	FJ=UAb
b:burgo	EM==Ci
b:burn	HLIN=g
b:bursary	GLFLAa
b:burst	BKCM>j
b:bus	J6E;Kb
b:buse	CJHJ?a
b:busines	VAPA;Q
b:but	cDK1HM
b:buy	2G.B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	MJU7BV
b:c'est	hTa^3(
b:c'è	:H=C;i
b:cabin	@M^NJW
b:cabinet	M]TEV<
b:caduca	05p@5>
b:caducidad	;;d@AG
b:café	VI@G?X
b:caisse	Pc4EU>
b:caja	Ib3<4S
b:cake	QI8L;c
b:caldaia	AKX@IX
b:caldera	KKDKGa
b:calendar	dB/ASE
b:calendrier	<GEK@k
b:call	cDNW>C
b:calle	AFRH<a
b:cambia	9TFX@Z
b:came	?@2H8w
b:camera	EK@M=j
b:camp	0>*AhJ
b:can	P=FJQW
b:can't	8<d-ZM
b:canada	I>^;6Q
b:cancel	/?AiZ=
b:cancela	IIVYB;
b:cancelado	VB27@e
b:cancelar	cHCGU6
b:cancele	FM@_IF
b:cancell	H;PS?Z
b:cancellation	GA/eQI
b:cannot	_K^I6A
b:canone	Id.A1R
b:cantine	YE:?:Y
b:caparra	SUDG<O
b:capital	3P9HFe
b:car	98aKHS
b:care	DBd<MK
b:carga	6k:F>B
b:cargará	WS?E?G
b:cargo	Ca/TPG
b:carnaval	JJINCc
b:carnevale	DI;JPZ
b:carol	BLFE>e
b:carpet	>N9KTa
b:carri	EO:6Wd
b:carry	QEIg1H
b:cars	BJ5JaL
b:carta	"l[9"I
b:carte	PKV/CV
b:cas	EKT<^S
b:casa	1EE;gU
b:case	H8=eCT
b:cash	n:;@=A
b:cashier	]K=L8Y
b:caso	@ZM97a
b:cassa	aCM>]:
b:castle	BLaJ?L
b:causa	BAEF:m
b:ceas	>CuF?-
b:cease	4@yI8*
b:celle	@HaIFH
b:cemetery	FGFIBa
b:cent	?N[NEU
b:central	<JYV[=
b:centrale	@CaA4P
b:centre	FJD<Qa
b:centro	8BNBNa
b:ceremony	=J@MVW
b:cerrada	=I>I>n
b:cerrado	:D7D9r
b:cerramo	_F>MAK
b:certificado	>GXZ9M
b:certificate	+Aa=JT
b:certificato	:F]H6U
b:certify	;ITLF_
b:cesserà	>AYE:P
b:cette	QDLa1S
b:chacun	CfCIE>
b:chair	OC9HRT
b:chang	@:=7e^
b:change	"6G/wC
b:chaque	6X5?]a
b:charg	Id"U7W
b:charge	eR7DIH
b:chat	=EAE[]
b:che	F^@LJS
b:check	MEO:JV
b:chequ	Oc?FDA
b:cheque	hJ/9FJ
b:chez	+9IFaU
b:chf	g*<;3P
b:chi	8;IRAe
b:chiediamo	kGAEM1
b:child	aA9RGJ
b:childcare	ENdMDA
b:children	DLNL@a
b:chimney	;LD?@j
b:chiude	=?iC;?
b:chiusa	7J5F7w
b:chiuso	<G8F8u
b:chiusura	?F7J9r
b:choir	KF]G:S
b:choose	)DS:k;
b:christma	NX/A)_
b:church	PC;I>[
b:chèque	jO=90G
b:ci	CJ6JfK
b:ciclo	HLaJGE
b:cierra	K3a<.T
b:cinco	:?cE>F
b:cita	6=<CS[
b:city	OE8L8i
b:civil	BK^L>G
b:claim	9K#:ag
b:clas	98Y9MV
b:class	_I6I:X
b:classe	>H>LaT
b:clean	DBEJ7h
b:clear	r;=:>B
b:clearance	9HJH@a
b:clerk	ZI?C/^
b:client	Y@&^/Q
b:cliente	]<>TKJ
b:clinic	0EDEaR
b:clock	IL9I^N
b:clos	U;NBC[
b:close	F5Wi[7
b:cloud	;AhC5B
b:club	>9aT7Y
b:clubhouse	TJ=L_I
b:co	R<VDVD
b:coach	R@4AMa
b:cobertura	I:oA:=
b:cobro	VY?D<E
b:coche	;BGLJf
b:code	:;JH]S
b:codice	?DOHC_
b:colin	DG:J2l
b:collect	No"@Y:
b:collecte	=FBL4r
b:collection	[T7C2P
b:college	_F^K<<
b:colonia	9@3H:u
b:com	M<W9QM
b:come	WXR;@L
b:coming	JTBB>a
b:comme	:aCDYY
b:commenc	1AXG=X
b:commence	9H6GX^
b:commencement	DF>K9s
b:comment	1I1=uD
b:commission	9C@HBj
b:committee	QF69WS
b:community	8IEI[U
b:como	UW<d*F
b:company	?_6E3b
b:complaint	MG:I8g
b:complet	.?aH4Y
b:complete	PIH=aD
b:completion	XB5G?V
b:compra	5?V@9b
b:compt	lC=D>;
b:compte	Va'VCC
b:compter	9:KF<q
b:compteur	FF?A]P
b:comune	4<0:Pn
b:comunica	GMM]>T
b:comunidad	QXWI@K
b:con	]>RJII
b:concedida	6ALKGh
b:concepto	9CHKJk
b:concert	@@5FCj
b:concessione	9DmC1:
b:concierto	IIGKc@
b:conclud	9EvE>.
b:conclude	AEkGB7
b:concluye	D>lFB6
b:condition	B=Y>JT
b:condizioni	YY7FIY
b:confermiamo	JEaJ^:
b:conferr	@I<M?k
b:confidential	CG:JBk
b:confirm	BD&Da_
b:confirmamo	FEVJaB
b:confirmation	<D?E<j
b:conforme	?K>AaP
b:congé	)BmL0K
b:consegna	CF?HQX
b:consegnato	9FXK;a
b:conseil	IJKM2q
b:consent	7KZ?cG
b:consommation	IKGOMc
b:constaté	aCHK@L
b:consultation	KE6I9i
b:consumi	AHBNIl
b:consumo	D=RMHc
b:contact	DKZPa@
b:conteggio	UE6LDe
b:content	2DMHRa
b:contest	]O>JEa
b:continue	YCZNV0
b:conto	/j,3?T
b:contract	8BaF?T
b:contractor	8M;B6j
b:contrario	DZMD7W
b:contrat	M5[B4U
b:contrato	O9_G@K
b:contratto	/RaKCO
b:contre	:[hC86
b:contribution	a@/D6U
b:contributo	?EIMEg
b:controllo	A57<]Q
b:contrôle	3>g8SB
b:copertura	;=gQ)E
b:copi	HH0AeQ
b:copia	@G@J[Y
b:copie	;IKEaR
b:copper	^KVKa4
b:copy	2CLAWa
b:corn	>MINEg
b:corner	ZFQJ?L
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J<ElA
b:corrente	B]cE:D
b:correo	PI5fDN
b:corso	L5g8"I
b:corte	IA>G:l
b:cosa	]bXAU)
b:cost	cJ,DPJ
b:costo	?XXD:O
b:cotisation	Ka3B;Y
b:could	mA%=DL
b:council	1?K@,w
b:count	]=2COQ
b:counter	a;CAV@
b:country	DMcJC@
b:county	UFLJ:V
b:coupon	U@'FEp
b:coupure	NJBE;f
b:coupée	=G>L?o
b:cour	3;e=NL
b:courier	5E>I:o
b:courrier	5>Ag;Y
b:cours	7HPHZT
b:course	/@@DOl
b:court	K:Y;WO
b:couverture	?AkF8;
b:cover	I>cA@L
b:coverage	=>f=S@
b:craft	aKQMEE
b:crat	<J3aYD
b:credit	F4VFC_
b:credito	I_DF=U
b:cros	;LTLEY
b:cross	AIDLDh
b:crouch	JKDNHd
b:crown	.BVHaD
b:crédit	FDKLIc
b:crédito	=^7JaE
b:cs	BLDLIg
b:cubierta	;FfB:B
b:cubre	9>u@9/
b:cuenta	Oo&5HE
b:cumple	IGhDI>
b:cuota	acFA:<
b:current	D;aCKJ
b:curso	2A[CYE
b:customer	KRaJ@H
b:cut	j>*?OJ
b:cycle	=;;HGm
b:d	79[B1a
b:d'assurance	FAeHBC
b:d'auto	<LA=k8
b:d'effet	GH<LFl
b:d'envoi	=JDI@i
b:d'expiration	<EUJGR
b:d'hiver	=EVH:Y
b:d'ici	d(=XU=
b:d'identité	BIaGa1
b:d'inverno	=EJKdB
b:d'un	V>@UWP
b:d'échéance	Y[OIG=
b:da	MKIFaF
b:daarom	YE[H>J
b:dafür	RF3UQN
b:dag	@UYUIH
b:dagen	ZAaD?=
b:dagteken	AF?LCr
b:dai	6c4B[?
b:dal	<[DRCZ
b:dall	CJAG;i
b:dalla	9g-C3V
b:dalle	@ESODU
b:damage	UD@J^L
b:dan	.6V]SI
b:danach	?aUO=E
b:dance	BGBICf
b:dankend	E?ILK_
b:dann	EN;ba8
b:dans	Z6U[@D
b:darauf	EKCcAL
b:darin	9K?DAj
b:das	KPaR8K
b:dass	CD3@aT
b:dat	E^Sa9G
b:data	@cB@<W
b:dated	IE?G?o
b:datum	E@>LaW
b:daté	=JOOMe
b:dauert	CJfD>G
b:daughter	NF:KAb
b:days	bDQ=?G
b:dazu	DFAHfD
b:dd	Y?<I=_
b:dead	0FcL9I
b:deadline	T3(Jk<
b:deal	89V@5^
b:dear	QLT=FP
b:debe	d8PX*A
b:deberá	gDCU<8
b:debit	X{*?:,
b:debito	a=:LBK
b:debt	dH:HDF
b:dec	@KGNAi
b:december	<?DLGk
b:decide	@L7?8l
b:decir	?IPX8U
b:decision	/H<?Nk
b:declan	UHE?JZ
b:declaration	;CRDcK
b:decorrenza	7=bA1K
b:deduct	Ne=KDF
b:deductible	BLCNMe
b:deduction	d72B2G
b:deed	3F@?Ek
b:deel	Yd9H<1
b:degree	>I6F^]
b:dei	Ka.:XJ
b:dein	=HRA9a
b:deine	=DD7?i
b:deinen	;Q;BDe
b:del	>@RHT]
b:delinquent	k<1FAA
b:deliver	:C2ERb
b:deliveri	?K:K?k
b:delivery	H=QB<]
b:della	ARQV;Z
b:delle	E79@fK
b:dello	ZKaG<L
b:dem	LZN5=X
b:demand	aE;G;Q
b:demande	CF8@UZ
b:demandé	CIHIEb
b:den	JP[=VF
b:dental	9GYC/_
b:depart	<J<LbE
b:department	6a3EQP
b:departure	;C:KO^
b:deposit	a@7C>V
b:depot	MM=KO_
b:depui	IA/U/s
b:depósito	57fG@M
b:derecho	BDaI>N
b:dernier	@5NYCY
b:dernière	ORWD4K
b:derrama	ma5GA'
b:derzeit	KDhEGD
b:des	P3?IaV
b:description	FBJKKe
b:descuento	YQ?C;X
b:desde	@H=S6n
b:deshalb	[KaA9>
b:desidera	;J[KOM
b:desk	^CRYE@
b:detail	E<[C^H
b:detalle	4[A@aF
b:deux	Q6fSBA
b:deuxième	Q^=KAH
b:deve	ZRT^<@
b:development	?LaKCQ
b:devez	[H?]>8
b:devi	?E5I_[
b:devic	=CP[BO
b:devolución	R@9D]I
b:devolver	7H:Aq6
b:devolveremo	1BHG;q
b:devuelto	00BLF~
b:deze	a<FPWH
b:dica	4EJ]OA
b:dicembre	L^>D=K
b:dicht	AI3D2u
b:diciembre	KK7A9a
b:did	)I3I?|
b:died	FKGLEb
b:dienst	GJFNDg
b:dienstag	7>6@j=
b:dient	jLIDC:
b:dies	A8lXQ1
b:diesen	>Y:6W[
b:diesmal	;YD[HH
b:difference	W]?I7E
b:dimanche	@HBLZR
b:dinero	_AA=4Q
b:dinner	CB;FVX
b:dinsdag	HD8Ak@
b:dir	3I@K>n
b:direct	"d)?Md
b:director	aLGIa=
b:dis	9J]c58
b:disappear	6:aI[=
b:disc	GJbMH?
b:discharg	YG4G:c
b:discharge	WE1HHU
b:disclosure	CK@JHg
b:disconnect	.?cKHM
b:discount	]=I=6Q
b:disdetta	5?Er7@
b:dishwasher	?K?L?i
b:disponibile	MGKEKe
b:disregard	0LIKEq
b:district	=H9C.q
b:dit	eWVPA4
b:dite	4J3[Oa
b:dividend	,JGLCp
b:divieto	LMIN=f
b:do	bQRSN6
b:dob	:D3I;~
b:doc	?MINMf
b:document	5D?F^V
b:documento	2ER>I_
b:doe	2C2hSB
b:doen	IQ5@[N
b:does	bHHMCH
b:doet	0EGbHN
b:doivent	]CFD^<
b:dollar	^A?C*W
b:dolor	IMaNKD
b:dom	EGAKBd
b:domain	2Bi7<J
b:domiciliation	Sa;IAH
b:domicilio	7?<<iJ
b:domiciliër	.k5A9F
b:don	ZF<IAY
b:don't	1?KaN^
b:donation	2C?I9q
b:donderdag	W<8B_D
b:done	6;M?Mh
b:door	NO;OF[
b:dopo	^:0BaH
b:dort	?KCGaR
b:dos	kR.;IE
b:dose	&60DeY
b:dossier	/G>J<w
b:double	.D2AcX
b:down	U9X=OH
b:dr	=<9CRa
b:draft	_V5BTD
b:draw	P9FGI^
b:drawn	g<9MBE
b:drei	N?aKYD
b:drie	]?YUDA
b:driv	/HQCaQ
b:drive	6DXBIV
b:driver	@JBIZZ
b:driver's	HM?BR[
b:droit	9>cS<D
b:drop	c.I3Z?
b:dt	a96E4R
b:du	@ODI@m
b:due	Y>IBaB
b:dues	RY7E-R
b:dura	@Km><A
b:durante	KIFMDc
b:durata	9A{9.0
b:durée	CA]D<K
b:dus	[aTN[/
b:duty	[F=B>S
b:duurt	KKQG?W
b:dès	F<SC0d
b:débit	@h4CRH
b:débito	8v8C@1
b:débité	Dn@GG1
b:début	=M?F<g
b:décembre	9A9HiB
b:décompte	IJGMLc
b:défaut	[EFX?M
b:délai	Z0TVMC
b:délivrée	EF@LCg
b:départ	@F.I^V
b:dépense	JJFNLa
b:déposer	XD47b=
b:déposé	8[6DRS
b:dépôt	@V5J>^
b:día	aAF_P<
b:días	I;aP5I
b:dû	RU<DSH
b:dürfen	fF@Da0
b:e	]AY9KE
b:each	Vd)BUC
b:earlier	7K_@OT
b:earliest	DE3BW^
b:early	1C9CCx
b:earn	.C]D9R
b:east	ZNHN=T
b:easter	)IVAX^
b:eat	CK=J:g
b:ecco	HECNHh
b:edition	=EGMEl
b:ee	9IBB8m
b:een	8@PXXP
b:eerst	:e@C9T
b:eerste	O]I<OG
b:efecto	86Y=1_
b:effect	;@_@2R
b:effective	L=GB;a
b:effectuer	NKd=G2
b:eft	XE>J6V
b:egger	EI=MJf
b:eigenanteil	g=AE<C
b:eight	BHJF;l
b:ein	<TId;P
b:eindafreken	CE>MFh
b:einddatum	89v@7/
b:einde	<AxO;)
b:eindigt	I1Z=7P
b:eine	b=KF-Q
b:einen	aIQQ6H
b:einer	^?XTA-
b:eingang	U<7SPO
b:einkommensteuer	JLIMMa
b:einlösbar	7Ba=QK
b:einschließlich	YAE_N7
b:eintritt	FG?MFi
b:einverstanden	VKJ^E?
b:einzahlung	a7@FDL
b:election	7HPJ7a
b:electric	ZIIL;[
b:electrical	EJPL>]
b:electricity	/?aAKO
b:elle	YRN@+T
b:elterncafé	DLHLbB
b:em	/=WD@a
b:email	5EPaRJ
b:embassy	VLBI;[
b:emessa	EEFK>l
b:emesso	ACDK@e
b:emisión	8D>JAw
b:emissione	=>6J9q
b:emitida	?DDLFi
b:emitido	:B;K=q
b:employee	FNKNMa
b:employer	'H8@?}
b:employment	AHUH@X
b:empti	aF;E[D
b:empty	JEO<EZ
b:encaissé	7GLONj
b:encargo	B=[JCN
b:enclos	?I.DfP
b:end	Q?SW4S
b:ende	A6SA3W
b:ended	:A8>9v
b:endet	B3]ZM?
b:ending	HNiH;E
b:ends	25uA2C
b:energy	b<B?7P
b:enero	KeBF<G
b:engineer	+>8EgP
b:enjoy	1DaD3c
b:enrol	JM9AYV
b:enter	9HNFSZ
b:entgelt	?FBHHg
b:entitl	.C^JBU
b:entrada	<B7^VK
b:entre	N-/CPe
b:entrega	[2+V_D
b:entregado	CGENAj
b:entretien	8AJ@dG
b:entri	bIGCa+
b:entrichten	pF@GB/
b:entro	c2B_[1
b:entry	V@^BJC
b:entré	KLIOIb
b:entrée	CD<LEe
b:envelop	RK:K9_
b:envelope	pE=F=<
b:envelopje	aLAH:O
b:envoyé	=HBI;l
b:er	YL?ELR
b:era	.86D9|
b:erfolgt	6O=HEi
b:erhalten	%8SDBs
b:erlischt	:Ala<,
b:erst	>ZIMLU
b:erste	K_*@1a
b:ersten	aaDE<9
b:erstlaufzeit	FLU9FS
b:erstmal	9fd3D6
b:erwarten	s?@GY(
b:esce	CE=J<m
b:escrito	DG4aRP
b:ese	ZDBW>Q
b:eseguito	6;0CR]
b:espace	<APa:F
b:espèc	aEFF?I
b:essensgeld	>^HIIJ
b:est	VAN>JT
b:esta	XQS:TC
b:estar	^B3AWJ
b:estará	=;DI?o
b:estate	LIAJ;Z
b:este	BA9Z^P
b:estimat	4@BFV_
b:estimate	/G.F<|
b:estratto	BBOC?g
b:está	GKd/KP
b:et	C]O-l<
b:eu	EILKCa
b:eur	oS#>*B
b:euro	kd,@-D
b:even	WRSX<I
b:every	S8;;N]
b:everybody	KJXF<Y
b:everyone	SJ8F8e
b:everyth	SJ;D9d
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_N
b:examen	9C;CWV
b:examination	OB-GbR
b:example	.<da1D
b:exces	gC:HBE
b:exchang	>G7JCo
b:exchange	4?7I:u
b:execut	EL@KFe
b:exemption	<DhLF>
b:exercis	5K4IAs
b:exhibit	@L>LEf
b:exhibition	<L1I=s
b:exigible	nK6D=6
b:exp	)1t:/9
b:expect	S9;60e
b:expedición	GK=KFj
b:expir	88b@6R
b:expiration	+5_@6O
b:expire	;2e?Y>
b:expiry	"<pB;C
b:export	DMENMa
b:exposition	GN<JDe
b:extend	XDX5@J
b:extra	I3NDXX
b:extrait	@GAM@p
b:eye	BI2MWd
b:eén	YBSW9H
b:f	R8QB[H
b:fa	^U=D5L
b:facciamo	GH?J@g
b:factura	GO1:fO
b:facturación	CM<G]S
b:facturado	FGINKe
b:facture	ELAEKe
b:facturée	MMEOLb
b:factuurdatum	R?CG@]
b:fahren	GO;MPf
b:fail	1ETHDo
b:fair	IE3KV_
b:faire	W[1aF2
b:fait	/:O:Ld
b:fakturadatum	;G@JBm
b:fall	e6PV3>
b:famiglia	6E?E^X
b:famille	]DR@<T
b:family	F@TH:a
b:far	8IjG?G
b:farm	@HFENd
b:fase	CJ@MEm
b:fast	;?:KZ]
b:fatto	aMZR<A
b:fattura	CaKF@M
b:fatture	SL=JaI
b:fatura	-BEICt
b:faut	fLAHF:
b:favor	gJ<>Q5
b:favore	;=A=a_
b:februar	PiAF@5
b:februari	Wb>JF<
b:february	cE]H>;
b:fed	=KGNKg
b:fee	hR3?:J
b:fees	y8>?)9
b:fell	:EFJ=i
b:fence	7C:E9m
b:fenna	EDaE?D
b:ferien	:IXH<V
b:ferme	ZF<IAZ
b:fermeture	EH=WDa
b:fermé	FGKJ?c
b:fermée	AG=K>o
b:ferry	VJ8B9f
b:fertig	BH>NDi
b:fest	e?TG9B
b:fetch	ECXEg>
b:feuille	Y?:HZH
b:fibra	7=dIDL
b:fibre	R?9J@d
b:field	6DPFTU
b:fiesta	GMANEh
b:fifty	CMgOMB
b:file	2aE:_S
b:filed	7IIH^Q
b:filiale	?J=GdD
b:filing	FF2Hi;
b:fill	K?9IaL
b:fin	Q2WSGE
b:final	hAN=CB
b:finale	?E9HPZ
b:finaliza	BHmGH4
b:financial	=LSLKY
b:find	@Ga:Ea
b:fine	k;I:EA
b:finisce	<Qu?3-
b:finish	;8o<"L
b:finit	?>t?;-
b:fino	P8RUIK
b:fire	;IhJ5D
b:firm	RFJI9V
b:firma	c9JSAB
b:firmado	NC@:eC
b:firmato	8GKAcF
b:first	YX6>>V
b:fiscal	BL@NJh
b:fish	UJf@KA
b:fissata	@BFDcI
b:fit	WKaG;B
b:fitnes	EMCMHa
b:fitt	M@1E2o
b:fitter	PI;K@b
b:five	aH@A[B
b:fix	aEiB62
b:fixed	7Pp=H=
b:flat	<@Q;]U
b:flight	;G3J1~
b:floor	9I3K=q
b:flower	@M>LdU
b:flu	;L8JaT
b:fly	3AU?ZS
b:flying	ZD;J<T
b:fois	KbLCTD
b:follow	QX%>JW
b:fond	W;?E=Z
b:food	4CIINk
b:force	3BdB2K
b:forderung	?HKNMc
b:forfait	4CSLFf
b:forget	3G[K7d
b:form	?IGN]K
b:forma	9aCG=X
b:formule	B=PX5Y
b:fortnight	X]:KGE
b:forward	JC;BcI
b:foto	AB5FRf
b:found	^@3[:I
b:four	T>W>;T
b:fr	Ta(=aA
b:fra	@GCK:i
b:fraccionado	d^MNN2
b:fram	9E^H<J
b:frame	CJtF?.
b:frau	8=<CUb
b:free	5>X3Ea
b:freiburg	EIAMFd
b:freitag	VC;]W@
b:fri	W9*H]E
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	V;CICV
b:front	^HFQ:W
b:frost	[@7J;V
b:frühesten	=dN?:O
b:fue	88:E@s
b:fuel	KIOL?X
b:full	b<KQ@L
b:fund	X9W8"T
b:funeral	BE?G5j
b:further	R<PBKR
b:fv	<FaKFK
b:fällig	Y[a=@3
b:fälligkeit	ZMO;)I
b:fälligkeiten	t4CE53
b:fälligkeitstag	S>?HAV
b:février	a]OJQ7
b:fête	YKMM@a
b:fünf	GKbIED
b:g	7B[F=X
b:gaat	8kF9'N
b:garag	<KMJg<
b:garage	W9TO?I
b:garanti	2P[2SO
b:garantie	2Kn<3?
b:garantito	>J]G9L
b:garantía	9ChE3D
b:garanzia	5;f?9I
b:garden	7=@=/p
b:gas	6@ICbR
b:gasto	U>8>]N
b:gate	E>]C%Z
b:gave	BE^D2T
b:gb	F<kI8=
b:geb	ADDJCp
b:geben	CG^WG4
b:geboren	GGCJFi
b:gebühr	TR3D?T
b:gebühren	W9JGIO
b:gedaan	BAXK7X
b:geef	<95:o:
b:geen	W5XEWE
b:geht	QJhO%@
b:gekauft	AE:J@k
b:geld	dQ5%;S
b:geldig	=CQ=7[
b:geldt	3CN;TU
b:geleverd	[DAL@O
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gemeente	LA9G/l
b:general	:IIKg@
b:generat	AJDF>i
b:gennaio	]S<H?I
b:gentile	EGPKBa
b:geplaatst	DE=D@l
b:geschlossen	<GhB2@
b:geschrieben	>JBLHf
b:gesendet	GG?G=j
b:gesloten	EFGH3o
b:gesperrt	CLBKAh
b:gestione	GJ9a?Y
b:get	U8I2MW
b:gets	sFP;J4
b:gett	<A=M]R
b:gewesen	6<@LFl
b:gewohnt	:kKLI7
b:gezahlt	8GWGF_
b:gibt	RF3@UY
b:gift	A[.?-f
b:gilt	L;jE'G
b:ging	:>AK@m
b:giorni	T4O54V
b:giovedì	Q?9P_C
b:gita	4D3A]]
b:giulia	@J=GX[
b:give	a>KaP9
b:given	]@?R"Y
b:giving	8GWX5V
b:già	N54C-k
b:gli	TDXB4J
b:gmbh	?LBNJh
b:go	P^O<6S
b:goed	EES;:b
b:goes	Ge?<#Z
b:going	R:MG:Y
b:gold	@AGF=c
b:gone	(@e>/Q
b:good	G:cF@I
b:goodbye	3GbK@M
b:got	N:];ZF
b:graag	k?K4W'
b:grace	sD.a7.
b:grand	EKIO?e
b:grande	@F?MXT
b:grant	:6b>*X
b:grateful	mMIK?2
b:grati	)9:.H{
b:gratuit	BI7aZ<
b:gratuita	4A37Vg
b:gratuite	3HM4TV
b:grave	eN[OO7
b:green	4HTE_I
b:gribouille	@FIK^X
b:gros	0E4J@t
b:ground	]a6H8H
b:group	8JJH>d
b:grundsteuer	e;=HBF
b:gst	6T9Y<e
b:guarante	4EiE8=
b:guarantee	<EcHAF
b:guest	6ISD8a
b:guthaben	6DZEC]
b:gutschrift	7@=JCp
b:gym	5ZiJD?
b:générale	OB<CVP
b:gültig	@DWA8Y
b:h	[>a2?L
b:ha	U5ML6a
b:habe	WE;E@V
b:haben	K3IFDa
b:habitation	BJgEBC
b:hacerlo	@F]Z<F
b:had	+T.MGx
b:haftpflichtversicherung	/LKNMp
b:hai	aK:JGT
b:half	rL0ER>
b:hamburg	GJ<L;n
b:hammer	=H?NFm
b:hamper	7^@NDb
b:hand	P;BQUS
b:hanno	/KZA1_
b:happen	jZ6C@:
b:harbour	P5VT0W
b:hard	:L9d>V
b:harold	DKCKCd
b:hasn't	jG4V0D
b:hasta	W-WYL@
b:hat	+CY55n
b:have	Q@MQ[F
b:haven't	EAcZJ<
b:having	SK=CaE
b:he	Y?#6dE
b:he'll	LH]J3T
b:he's	fA>HPC
b:head	UDBD7_
b:health	+XC<hO
b:hear	H>9RZS
b:heard	SIUD<O
b:heat	UB[B3E
b:hebben	>PX2O[
b:hebt	@?5AWa
b:hecho	9DCJCk
b:hedge	8I9?Zc
b:heeft	.5W<5b
b:heer	DESJ@U
b:held	[<%DB_
b:helft	[GCG@N
b:hello	-CaD>Q
b:help	f>FE;D
b:hem	1:P9V_
b:hemo	CHEK>i
b:her	Q:27Dl
b:here	XA[>II
b:hereby	GJaD:K
b:herinner	B@DK>j
b:herr	OF=EcE
b:heuer	[A^D=B
b:hey	>LOI^G
b:hi	U4SAQN
b:hier	YG7^6Q
b:hierbij	eAGOHH
b:hiermit	ZIQ>QM
b:hierover	BBBKAg
b:high	LMGL?b
b:hij	;P<EFc
b:hill	7I=LDn
b:him	EA==V]
b:hire	U8e@3@
b:his	FXI6SR
b:history	4>>J[]
b:hoeft	6XA;Pa
b:hoekstra	;IJNKj
b:hof	BIY?=W
b:hogar	9EHLLe
b:hoja	>?9DbP
b:hold	NIh6T<
b:holiday	T@KC0W
b:home	<?=CYe
b:honour	MFaD:F
b:hope	QI:I6_
b:hospice	IF?I_H
b:hospital	^@aD/A
b:hospitalisation	LMCONb
b:host	=?_H8M
b:hot	?GUE?V
b:hotel	^7-ETM
b:hour	5F8EEx
b:house	QAa@4I
b:how	:aSLYF
b:hp	KK=LMc
b:hrs	8D^I]D
b:huidige	DGg?:E
b:hurry	TEDF>]
b:huur	LMLB8[
b:hygienist	KH>LUP
b:höhe	WY@IEK
b:i	IEN@Ac
b:i'd	xJ7GM'
b:i'll	QC3B0_
b:i'm	+E.C3~
b:i've	UG@I7^
b:ice	>KLIFc
b:ich	g57K?N
b:id	4;XBcH
b:ideal	BCKLDf
b:iets	@a9KET
b:if	W>CGdF
b:ignore	"G:G5~
b:igual	a7aY=1
b:ihn	aZWG@2
b:ihnen	<.?<_d
b:ihr	:>i:DP
b:ihrem	PaIEN>
b:ihrer	%aD@WR
b:ii	aU0F5I
b:iii	jODKB5
b:ik	B60;dN
b:im	CCW?WU
b:importe	^<6>/V
b:importo	Ci8C>H
b:incasso	EU<E?V
b:inception	XK8HE_
b:includ	M6PZLM
b:income	@EKEfQ
b:increase	4E@LLr
b:info	<B^G[?
b:inform	>NHES^
b:information	?aYD9E
b:ingang	>GBG>m
b:ingangsdatum	EBDJBi
b:ingresar	mDFD@8
b:ingresaremo	,>LFEv
b:ingreso	X<>D?U
b:inicia	A=[JBO
b:inicio	R@8CSa
b:initial	YMiNN1
b:inizio	DE?G:o
b:inleveren	6Cb3f+
b:innerhalb	^;;WBK
b:inscription	5@QBg=
b:inspect	/CYC0a
b:inspection	+6_<ET
b:install	784G@s
b:installment	J2ILHa
b:instalment	bT5G@G
b:instead	CD/Tad
b:instruction	6H6k:D
b:insur	MFQC;V
b:insurance	#>j:DR
b:insurer	7aF<8^
b:interac	67INNm
b:interest	Z4GD3W
b:internet	LDS<WK
b:interview	=G.DV_
b:into	F6;SIg
b:introductory	2EiJCB
b:inv	9GEJHp
b:invece	TBR_6O
b:inventario	7F5G]Z
b:invierno	@N9I<k
b:invit	DM>MHa
b:invitation	;I9BRm
b:invitiamo	hLHGF9
b:invoic	YL=K?Q
b:invoice	XA8IC]
b:io	KD9>1j
b:ip	BGINOa
b:iscritto	?FcO3H
b:iscrizioni	=I9BUY
b:isn't	^@aN6B
b:iss	>IUL@S
b:issu	'FGB4~
b:issue	C?GF6k
b:ist	P7a4^C
b:it	c@]EK?
b:it'll	5cRDNM
b:it's	UNf=S4
b:item	8;JEhH
b:its	>J[>4Y
b:itself	W]8D3R
b:iva	*ja@<7
b:j	?GaKBQ
b:j'ai	<>KIQ^
b:ja	N[X<5R
b:jaar	3DeLEH
b:jaarlijkse	;6WB<a
b:jaarnota	GH<KDf
b:jab	<GBEY]
b:jahr	]EET:J
b:jahre	:DkA:?
b:jahresbeitrag	Nb=SB;
b:jahreshauptversammlung	?B6BaO
b:jahresrechnung	GMCMFa
b:jan	SBIJ?V
b:januar	DaaC>L
b:januari	P^?ECE
b:january	JT?HNW
b:janvier	Oa9G@L
b:je	GTW=?X
b:jetzt	GYM87X
b:jeudi	W?9F[J
b:jo	@EOK<^
b:job	<GWKBa
b:john	:MANKl
b:join	HBA?,o
b:joint	TBP>[G
b:jour	B7SNZH
b:journey	;IaHHS
b:judg	CLDNDf
b:judge	VK=HAR
b:judgment	<KKOKh
b:juev	ADAJdJ
b:jullie	>AV8XS
b:jun	kC:G@;
b:junior	_C8I9L
b:junta	<70BbY
b:jury	>GVIYN
b:jusqu'au	D;SYFO
b:just	EPPXaB
b:k	V9YE1O
b:kaart	BAdYO1
b:kan	E;@e_6
b:kann	8IN2]V
b:kantoor	[CMI0Y
b:karte	8GS::a
b:kassa	[GODT;
b:kassel	IIBJFa
b:kater	E@@JBc
b:kaufdatum	AI:MDn
b:kaution	OT<DAV
b:keep	aXZ2J6
b:keer	]Y7A4P
b:kennzeichen	IM>NFf
b:kept	NG;GUW
b:kerbrat	FEHMBg
b:kes	aDBODC
b:kestrel	AK:JRd
b:key	S=Z;a9
b:keys	C@j9O=
b:kg	T@9H?Y
b:kick	[>?J?V
b:kids	H@BK;f
b:kind	XHTW;G
b:kinderopvang	JW?JFU
b:kindly	^CN:Y@
b:kit	SE9DSZ
b:kitchen	V@W<a?
b:kl	ZG<J>R
b:klaar	9a3=L]
b:klasse	.D8J^]
b:klein	:?aJTI
b:km	8H5I=z
b:knock	cCCK?I
b:know	8EUXc/
b:kom	ZA=?RJ
b:kommt	FA%<dO
b:komt	S5D:^L
b:konto	]V4Q6C
b:kontoauszug	AFDLHk
b:kontostand	=BBK<p
b:kontrolle	=E9F]M
b:kopie	@LGIEc
b:kort	JR?A^L
b:kr	bG8I>D
b:kraftfahrtversicherung	DJILGf
b:krijgt	A:8=1t
b:ksh	fA7J1H
b:kun	LG<Fi3
b:kundennummer	AJGMIh
b:kw	:@LLMj
b:kwartaal	?DQb5S
b:kwh	.6nEEI
b:kx	?JGNJc
b:kündbar	79Cp3)
b:kündigen	EBbW0=
b:kündigung	:DEl*F
b:kündigungstermin	AFR_?;
b:kč	dE@J@@
b:l	F6@DOc
b:l'abbonamento	3ZYL:K
b:l'addebito	?W?H?W
b:l'agence	CC9U_G
b:l'anno	=RL8WS
b:l'année	X?VH3M
b:l'assemblea	GIFJf;
b:l'assemblée	>EAIUV
b:l'eau	GKAE9i
b:l'importo	]TDA<N
b:l'ultima	4[aC:A
b:l'échéance	QWe=E6
b:l'étude	jA?G7@
b:laat	1:OXYC
b:laatst	6E@]6]
b:laatste	N>U^=I
b:label	MD1@cH
b:labour	;FaD7M
b:lads	OMYM?M
b:lady	XL;KCT
b:lamb	aG8K:S
b:lamp	<J;LZ[
b:land	J@,AeG
b:landlord	Y@6=1b
b:lane	PEIG3a
b:lang	H?;@Bj
b:laps	5>c=7L
b:lapse	2F]G?M
b:laptop	fGRLH9
b:larkmobile	EA?JCq
b:las	36FRTa
b:lastschrift	7YBGBV
b:late	aFA>"Y
b:later	b7MPW:
b:latest	hBEOF=
b:laufend	;DaHEH
b:laufende	?Eh61F
b:laufzeit	<@YI8T
b:launch	=C6Ic[
b:lausanne	IJELGc
b:laut	;FaF>^
b:lavori	5E6B/z
b:lavoro	=F;D5o
b:law	YGII@S
b:lbs	HLELDa
b:leaflet	JM;LIg
b:league	BJDKAd
b:leak	;HUGF^
b:lease	<HaJFI
b:least	DFW>KV
b:leav	LO6/Mb
b:leave	AWHW]@
b:lector	BK<LFj
b:lectura	79<CFk
b:lecture	CKDHcC
b:ledger	aI?KEK
b:leed	BJ;L]P
b:left	FKd?DG
b:lei	57EAaY
b:leistung	;CJKCk
b:leistungsdatum	?DCJCg
b:lena	E?ZG;_
b:lens	HGZI>W
b:lent	@M=MBk
b:les	Ma'6Ea
b:less	PI<HWT
b:lessen	=KGNCg
b:lesson	=4GVeN
b:let	LAYKh*
b:let's	mHCC56
b:lets	;KnLB6
b:letter	A@GURY
b:lettre	6CLrC.
b:lettura	5B6@dN
b:letzte	N_)2SR
b:letzter	KBNa%K
b:level	AH^N>O
b:lever	;H8GSY
b:levy	jA5HAA
b:ley	BD4C:t
b:li	Q?>;SV
b:library	5DOFS_
b:licence	@CiH1H
b:licens	<GQ?KW
b:license	MNaNMB
b:liefst	ZJ?<g0
b:liegt	KFQW-W
b:lieu	<Q5ERY
b:life	QIaEZ2
b:lift	TVAD/Y
b:ligne	N91;T[
b:ligt	5?4>Qj
b:like	rAIBa,
b:limit	R?CE6Y
b:limite	U7YZ?D
b:line	&;_:2Y
b:linea	8B[H:Q
b:liquidación	JOAOLd
b:list	">@Paa
b:listino	<A?JCg
b:litr	LGAJ5b
b:little	5DVGOa
b:live	MEWE4U
b:livraison	FLCL8k
b:livré	FIAK?i
b:llega	>B[D8[
b:llegada	IJGNaC
b:load	HP?C1d
b:loan	h>BBOC
b:local	==@JXZ
b:locataire	TH1H:j
b:location	a9kWE.
b:locazione	BGdLCA
b:lock	"2c:dB
b:locker	.Fj9QL
b:loculo	GH]J<M
b:lodg	@3EBcY
b:lodge	RE3DaM
b:log	DNA>aW
b:loi	FFBLEg
b:longer	JEf=K@
b:look	;8:9_c
b:loopt	FHe0.K
b:looptijd	7@l@4?
b:lopende	>CaE?E
b:lorry	UFQM9R
b:los	ZK4HaL
b:loss	9IJMDi
b:lost	LBa@3J
b:lot	j@5HF@
b:low	:LGMYV
b:lower	:GYI<S
b:loyer	V](?>O
b:lsv	8iCKH8
b:ltd	MM8OEj
b:lump	V6;KG]
b:luna	GGbJGA
b:lunch	ALGMCd
b:lundi	>F9[2j
b:lune	DBICbF
b:lyon	FJDMGf
b:längsten	ZBW=6T
b:läuft	5Jr00=
b:lì	HICNIf
b:límite	Y;SX<E
b:línea	[<MP8Q
b:m	I8^PKD
b:ma	O=)SYM
b:maak	w;:>H*
b:maakt	bG;G9P
b:maand	9[ULCN
b:maandag	AE8ZQU
b:maanden	2EnC5@
b:maar	OHY@SN
b:machine	@FEGEd
b:madame	9G2ZaU
b:made	=>;ASm
b:maestra	RI9Bg4
b:mag	XA[U6H
b:mahnung	BDAKBf
b:mail	J8QSHU
b:main	=@Qc1M
b:maintenance	VB<IET
b:mairie	aD:D7b
b:maison	:GDI<m
b:make	i9C3ND
b:maken	:@A?ac
b:mal	9X:[AR
b:malgré	AGEMEh
b:man	MBO=WN
b:management	PB5BKY
b:manager	?;A=Ee
b:manca	@GCXXN
b:mandat	:WS<NQ
b:mandate	-VBJRa
b:mano	>MeGY:
b:manufacturer's	GM>MLe
b:manutenzione	DH>I*v
b:mar	VB8H;W
b:march	8JRLaO
b:marché	CL:J?k
b:mardi	S8/@eB
b:margaret	Y>eF:D
b:mark	?GKY<Y
b:market	XGWJ=I
b:mart	E=2?aR
b:martedì	W>T@]>
b:marzo	a:WIE?
b:match	8D8HTa
b:maternity	;GPMKd
b:math	9BHJaH
b:matrícula	iEF=AH
b:matur	N=fA4C
b:maturity	A:s=44
b:me	k;@W@B
b:mean	dL_BV%
b:medical	5DC@jT
b:medien	:>=K^X
b:mee	XGN:ON
b:meer	:H.aRM
b:meet	L?3FO_
b:melden	;I73kK
b:member	_S@;NO
b:membership	5;fO4N
b:mend	<JSI;^
b:meno	,R1a8f
b:mensa	Ob<H=G
b:mensual	8XSECS
b:mensualité	JW?C?Q
b:menu	3;:GLp
b:merci	nD.KZ'
b:mercoledì	L>6QZM
b:mercredi	:CKHaO
b:mes	SXHbV1
b:mese	0H^?NP
b:mesi	4PjL(E
b:messe	DMDJAh
b:meter	3AGEWa
b:meterstand	5@:BcG
b:mettre	]L:h65
b:mi	U.%_HT
b:mid	IO8NGl
b:midnight	TA]C7J
b:mietbeginn	T?4BBf
b:miete	_a:<1:
b:mietvertrag	BJlF?2
b:mijn	>J8Y3h
b:mile	=CMMG[
b:mill	RCLG?Y
b:mindestlaufzeit	:<b<:L
b:mine	?MGLf?
b:mini	CDCMKe
b:minimum	L@h@?D
b:minorée	eNLLN<
b:minut	4E7IUb
b:minute	<LBGR[
b:mir	sB3S92
b:mis	?JPEaM
b:mise	:D>H?r
b:miss	p<2<IC
b:mit	>aWFX@
b:mitad	a^CIA9
b:mitgliedschaft	:ISL?X
b:mittwoch	Y@4R_A
b:miércol	=D:Ti;
b:mme	FYV>6M
b:mo	3:9[Na
b:mobile	H=QF:^
b:mobilfunkvertrag	JNfPH<
b:mode	?_CIFS
b:modulo	7J;N^I
b:moet	^3)T[<
b:moeten	M9NSHU
b:moi	_G;Y9N
b:moin	=G_:;W
b:mois	%bhMD;
b:mon	S95KfG
b:monat	[RJ;FM
b:monate	9=ac8=
b:monaten	HLiDL9
b:monday	ZH/ENX
b:money	~701">
b:monitor	<HaICF
b:montanari	=GIMGi
b:montant	Ph9:7C
b:monteur	=D>Dg?
b:month's	Y:L;4_
b:monthly	dL>;3J
b:moor	LHBG>b
b:more	7SOOEa
b:morning	ZLBO@O
b:mortgage	S:T?2S
b:mot	/>lYB@
b:motor	.B[A:Y
b:move	9;L>YW
b:moved	(;9@Zn
b:mr	_=0=RS
b:mrs	L;=?:k
b:ms	N@PGRS
b:mulhearne	@D<LFn
b:mum	AKCEKa
b:museum	7GGDTa
b:music	MOS^:F
b:muss	W?0f@M
b:mutuelle	Y;VJHK
b:muy	N;R[9I
b:my	a<:WFT
b:más	YN3^M:
b:möchten	GFY[E3
b:möglich	4B1aRZ
b:müssen	;[O@MY
b:n	J^SB4M
b:n'est	c?_C7;
b:na	L:[[/H
b:naar	R7=X3a
b:nach	V-G7SR
b:nacht	LJGMCf
b:nachzahlung	b9FLLJ
b:nacimiento	KLIMKa
b:nada	.gYN5>
b:name	;<L<mF
b:named	iMJL<;
b:namely	eNLNG=
b:namur	DH;MEk
b:nata	FFBIAh
b:national	BL?MGf
b:nato	GHFLAf
b:nature	CJFLGe
b:nd	RY7FFM
b:near	BM49a_
b:nearly	<I^MJN
b:need	TCKVV@
b:neemt	=IJBN[
b:neft	BMLNJa
b:neighbour	<K<G>l
b:nel	TCXG<O
b:nella	@HEG<k
b:net	f73@8E
b:nets	UH4J9X
b:netto	S1<@:[
b:neu	EUVE>Q
b:neue	WTO6BS
b:neuen	B__O>7
b:neuer	KXEJ;]
b:new	5YI=Ec
b:ni	AJaC;T
b:niet	NC;a:[
b:nieuwe	&]A[QL
b:nieuwjaarsborrel	JI?Aj9
b:night	J=BAeI
b:niks	=7=:5p
b:nine	BD9IAg
b:niño	@KQH[M
b:no	;B?aNc
b:noch	S@b2@M
b:noi	G[1].Y
b:noleggio	DXaGG=
b:nominat	=FINJf
b:nomination	5J9=dI
b:non	V8Ql5:
b:none	>H<MHh
b:nonostante	@IEKEg
b:nord	NMFNLa
b:normal	GaPE0Z
b:normally	:L7H:l
b:nos	,HTM@c
b:nosotro	3ELK2i
b:nostro	ZK=aV=
b:not	L;UIJU
b:nota	@W=F:b
b:notdienst	@HaMIN
b:note	P59U:c
b:noth	AI=@%o
b:notic	=G_K<V
b:notice	:<5tFZ
b:notificato	DD>FUa
b:notre	]9V=BL
b:nous	TM:]UC
b:nouveau	RV4O6V
b:nouvell	;;=d8R
b:nov	DKBNNg
b:november	8ADNGl
b:novembre	5<?EZk
b:now	[7R>>N
b:nr	6>^J@V
b:nuestra	ZB;E9_
b:nuestro	8BiYA;
b:nueva	NTJ?VS
b:nuevo	9<*<fQ
b:nulla	INC;9a
b:number	W8A:gD
b:numero	39a?+W
b:nummer	?H3GSc
b:numéro	6;jJ5A
b:nuova	9;U@1f
b:nuovo	NJ2Z7d
b:nur	E?Jc=U
b:nurse	;LHACe
b:ny	fCNOL;
b:nächste	EAX3TP
b:nächster	7W@YVI
b:né	GH>YE[
b:née	IIFLGf
b:número	S]NGX:
b:o	_9:q@A
b:obermoser	La7B6M
b:objection	-H6:z0
b:objet	aHH@GQ
b:obra	2CL@Hd
b:oder	ZL@aU9
b:off	KSPb8L
b:offence	(C2E<|
b:offer	1C2@Sr
b:offert	HD@<6f
b:offerte	<>9F>o
b:offic	CNGNJb
b:office	QA7S[Q
b:officer	8IKEbQ
b:offre	CA<E=i
b:oficina	TF9>0h
b:og	HHELIa
b:oggetto	@DNJZK
b:ogni	9=PB:h
b:ohne	bAOMN@
b:oil	QC?KWT
b:ok	BC<LFk
b:old	1KA>6s
b:oltre	bDGS@E
b:om	&3HaLS
b:once	_Bf?K4
b:one	lEMN<C
b:one's	1@aB5a
b:online	Y74G]N
b:only	>?aLQM
b:ons	H7GOK^
b:ont	FKTF?a
b:ontvangen	WN5ANR
b:onze	T971Ce
b:ook	94UM0l
b:operation	LL>JO^
b:opgehaald	89:D6s
b:opgemaakt	6;9H:t
b:opgezegd	4GNW]G
b:ophalen	IK?:YU
b:opname	ILDNCd
b:opposer	CI8c>T
b:opt	4;2Yf;
b:optician	JNaM@K
b:option	JN=LVY
b:opvang	:@QHE]
b:opzegg	AG6b8S
b:opzeggen	;EJq'.
b:opération	IFKKIa
b:or	YF?_8Q
b:orario	CI<I6p
b:orchard	NI=KAa
b:order	J[C@0a
b:ordinaria	M@;Fo;
b:ordinarie	j>GLL9
b:ordinary	8E6M@t
b:ordine	AEDIEh
b:ore	4=_a1K
b:original	5C5ISn
b:other	a:U>GK
b:otherwise	ZaSW8:
b:ottobre	<<EMIi
b:ou	]?SVX"
b:oud	IJ?KBg
b:our	M@*CA{
b:out	<QMDIa
b:outage	GK;M<g
b:outside	3FOF/e
b:outstand	aF6KRF
b:ouvert	DGPF<^
b:ouverture	FBBLEc
b:overdraft	8?eHFQ
b:overdue	X><I9]
b:overeenkomst	CBeHDB
b:overmaken	fBKLH<
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	gA1F4K
b:owed	[:8D3Q
b:owing	]@FKFK
b:own	:I<FMh
b:owner	a=/BUJ
b:p	B;FAWa
b:package	TAmE?2
b:paga	[hC1Z+
b:pagabile	f?578F
b:pagada	7?UFA_
b:pagado	H<>FBe
b:pagamenti	TJXK>J
b:pagamento	Ma183O
b:pagar	^V:88C
b:pagare	jDEX99
b:pagata	S=I@>Y
b:pagato	D<0=5r
b:page	G=?GaR
b:paghi	fMG@?@
b:pago	SV5@<T
b:pague	p>5=@=
b:paid	XBRE=[
b:paiement	YZ1??N
b:paint	QG:L?^
b:painter	:I6L9p
b:pair	?KHMJd
b:paket	CH]L=M
b:palestra	BABC=g
b:panel	2?Hd3W
b:panne	FL>HBg
b:panto	FE?K5h
b:papel	aKFDZ>
b:paper	0B[8XR
b:papier	3RNE9f
b:par	P^<bAA
b:para	T(,lX@
b:parcel	FE-EJl
b:parcela	SFH^>H
b:parent	S??HAa
b:parish	XHHH4a
b:park	H@EGUZ
b:parkeren	=JZP;W
b:part	c=MP3K
b:parte	5dU@*M
b:partenza	9B>MaO
b:parti	PBMH9X
b:partie	XD6B8d
b:partir	D;OX(c
b:party	9G8@Qf
b:parvenir	aBDSJA
b:pas	TL=KKZ
b:pasa	5N7CYR
b:pasado	[@6GZJ
b:pasaremo	3tFKF.
b:pass	75wG,B
b:passa	VW2@aB
b:passage	@GCLBm
b:passe	Ib6C[?
b:passer	cLAC:N
b:passera	4@5ClB
b:passport	+?C@gW
b:passé	/;Q@-h
b:past	_@hE<1
b:patente	EBaG9D
b:patiënt	IMGOJd
b:pay	eM=D6V
b:payable	]J1B<R
b:payer	[[KI,E
b:payez	k=69DB
b:paying	_>:9SJ
b:payment	[a2@4W
b:paynow	YHJK>L
b:paypoint	fIINJ>
b:payroll	7=ACXm
b:pays	?[1D8a
b:payé	FROH?X
b:payée	TB9NLU
b:pec	DGI_?S
b:pedido	GKCM;h
b:pedimo	jHD@a,
b:pedir	=F_K5Q
b:penalty	eF?D?F
b:pencill	:I?JBi
b:pension	Fa@FMU
b:pensión	;FINNg
b:people	/FVFDb
b:perdu	:D_Gc9
b:periode	=ESOA[
b:periodo	J<aD@V
b:permanecerá	AMCJCd
b:permanencia	9FsFG-
b:permiso	?IjLD<
b:permission	8HOEPY
b:permit	?FnBN7
b:permitt	8IHK9l
b:person	FA;D]a
b:persona	@HR]AM
b:personal	>@BKEh
b:pervenire	aLB[>=
b:período	aA<GFM
b:peso	:>BJHj
b:pet	??R=Ea
b:petit	>AV<VQ
b:petra	kICG>7
b:peux	jJAE>=
b:phone	P?COTS
b:photo	@E6CeK
b:photograph	4L:DnC
b:piano	L[Q@+M
b:pick	2W?=]a
b:pidió	;fBIGB
b:pie	bJ@GY>
b:pieza	6;iGEI
b:pileta	=E@HCj
b:pin	F>PHWT
b:piscina	EH?J?i
b:pitch	[EbF<>
b:pizza	AIALbK
b:pièc	3C_A^>
b:più	B7Q[PL
b:plaat	;[a=4I
b:plac	;>9<Rd
b:place	JKd<ND
b:plan	IDaaP5
b:plann	Aa8=KZ
b:plant	6J>B:n
b:plate	7CUF>^
b:platz	;aUWN9
b:play	LITH9V
b:plaza	1>[A8a
b:plazo	a&SULB
b:pledge	l@9KC8
b:plein	HBeA?C
b:plek	BNnIB2
b:pls	gHAHM4
b:plumber	JKDI<a
b:plus	LFbYM=
b:pm	M@KXYH
b:podrá	9F:=aS
b:poi	B^;ZCK
b:point	&=9AKq
b:poli	J7_;9O
b:police	;D^EZD
b:policy	>DcD?Q
b:polizza	W9PBKQ
b:poll	9H:J5q
b:pool	0FU@/b
b:port	FIFK>b
b:portal	9@FReH
b:portfolio	@AGDS_
b:portion	cL=KAO
b:porto	e>9B=F
b:pos	9EBKCl
b:pose	Y;?I>Y
b:possession	9IfH?C
b:possible	bB<^;@
b:post	B=F8Re
b:postal	BZaKRA
b:postmark	jB5C3G
b:posto	^;jF49
b:posé	>CCLIg
b:pot	OFBJ;c
b:potato	WJGK=V
b:pottery	EJJI=a
b:pound	bJ=?5L
b:pour	^?NbV3
b:power	HBaH.M
b:practice	aCWK9G
b:praxi	@N?H?i
b:pre	,aUE^F
b:precio	%2NF+o
b:preferisce	H?T]AC
b:preghiamo	hHCC7I
b:prei	3R07%{
b:preisgarantie	8C]:3R
b:premie	OX4CBV
b:premier	UW6<7P
b:premio	MG8BBb
b:premis	1Dl?8B
b:premium	gJT=:@
b:première	8fLE9I
b:prend	:ChC;D
b:prepaid	Q;QJVN
b:prepar	1D7H@}
b:prescription	AGd@@M
b:present	MLnC89
b:presentar	9I7?bM
b:presente	8=(We[
b:president	>K@LBi
b:pressure	?G:LAk
b:prestado	BE>E_I
b:presupuesto	>I7KBl
b:preventivo	=H>IAl
b:previa	FIBK?d
b:previou	4E-HB}
b:prevista	=ECIMd
b:previsto	1a4CY_
b:prezzo	3SQ8*i
b:pric	0F9B-w
b:price	IT:>Bf
b:prij	/T@P4i
b:prima	ARCQ9f
b:primary	ALBMFg
b:prime	J^9GIR
b:primer	4ZQ?5a
b:primera	aS9@[5
b:primero	9[[D4O
b:primo	:R[E5R
b:principal	UJ5GYM
b:print	T>B=3a
b:printemp	>H;@Xa
b:prior	]KT?AF
b:pris	=IVEEY
b:private	FJAGBe
b:prix	6@DARa
b:prize	4I:I8q
b:pro	k7E=>A
b:process	5B;K@n
b:prochain	AaV=V@
b:prochaine	]P7HBZ
b:procè	F?XM@U
b:produc	EFDNJd
b:product	2FjX7<
b:program	DNXG?V
b:programmata	JLDM?e
b:promis	MF5A0a
b:promise	;HfE:G
b:promo	@FHH8a
b:promoción	CI3JBn
b:promotion	EI9LIj
b:pronto	<Y<H_V
b:proof	5I1?q>
b:property	]@3HVZ
b:prossima	EN1@YV
b:prossimo	Ra(8a7
b:prot	GHEOLe
b:protect	6IoD5;
b:protection	==vZ;(
b:protokoll	EHBJ?f
b:prova	AAbF<E
b:provid	cMJMFA
b:provision	aIKNLB
b:provvedere	_KB?<O
b:prueba	A9T?=[
b:préautorisé	6qDLL2
b:prélevé	4tBRH+
b:prélevée	0jCKEB
b:prélèvement	aa*HE;
b:présent	cJ<TY:
b:prévenez	;LAUY?
b:prévu	NZ3FWF
b:prévue	>B?BPd
b:prêt	<CZFSI
b:próxima	OWD<c>
b:próximo	F^6NRN
b:ps	?EZC:Y
b:public	5X:M@l
b:publish	=C<C<k
b:pued	TET7EV
b:puede	W;)Za-
b:pulizia	=A8DSb
b:pune	ELAMDg
b:purch	<LNOOe
b:purchase	A;QD:h
b:put	aI%MNT
b:può	JB0Pk>
b:páguese	r?59;3
b:póliza	D9Y:8X
b:q	JF9L7g
b:quando	d]:>X.
b:quarter	a7?A8N
b:quay	:NBJEc
b:queda	&8U?3s
b:quedará	?CgH??
b:quello	6:X:ST
b:questa	DKAV9[
b:question	3KV>WT
b:questionnaire	3J4>v0
b:qui	FITa0L
b:quien	3?>ULf
b:quiere	9GY[K3
b:quimper	KJCDBg
b:quindi	aO[>::
b:quot	7E@MGm
b:quota	c;<[:B
b:quotation	7L6M?q
b:quote	a=0A:]
b:r	[M9B@T
b:ra	IJDKCd
b:rabi	06S<eE
b:raccomandata	7I7_ZI
b:race	XE4J4X
b:railcard	EEkI>7
b:rain	7E;J?n
b:rais	0D@GXk
b:ran	AK1KDo
b:rappel	/>3HVi
b:rata	_a-=2G
b:rate	WSP?=M
b:raten	aKLNX>
b:rather	RA;aNA
b:rating	YL>MGP
b:rawcliffe	VL<LG_
b:rc	=CXGZO
b:rd	aR3C<J
b:re	J?5CP_
b:reach	O8UNMQ
b:read	5;??e^
b:reader	EWaL>B
b:ready	8O.BRc
b:real	Z>=G[E
b:rebate	LD6G9a
b:rec'd	L?C@A^
b:receipt	LB4DKb
b:receiv	R>8QMZ
b:recepción	Y?GQb5
b:reception	bLEYCB
b:recevon	eH;NC6
b:recevrez	/BDE:s
b:rechnung	KHBIFc
b:rechnungsabschlus	DDBEAf
b:rechnungsdatum	F;@GCd
b:rechnungszeitraum	FLJMJa
b:recibido	8EFLHl
b:recibimo	PD:IYS
b:recibirá	4EHH<o
b:recibo	Tm5=4=
b:reckon	LFNG;Z
b:recommandée	II]WF@
b:recommend	;FaF5J
b:reconduction	9<1g8U
b:reconduit	<L@P;e
b:reconfirm	<N_ISJ
b:record	K@QEIW
b:red	:H_Jc:
b:redeem	DEQ=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	lFBC>9
b:ref	2BQHBd
b:reference	XD6JOQ
b:referencia	aMaLK9
b:refresher	9DaD7W
b:refund	+?0DK}
b:refusée	X3>JGa
b:reg	=KCL9s
b:regalo	HLhGD:
b:regel	cEM<Y<
b:register	B4B?iU
b:registrar	VH=GHW
b:registration	^;]@.D
b:registry	MJ<HWT
b:rego	M=hC6F
b:regolamento	IKRE@^
b:rehearsal	OF7FZP
b:reiseversicherung	EEV?CR
b:rejeté	?DHNMg
b:reken	_N=:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	542=Vl
b:relief	JLeNC?
b:remain	_WW;<=
b:remboursé	>E@A@j
b:remercion	aKECZ9
b:remettre	tD99F.
b:remi	CB8C=s
b:remind	TLcVK3
b:reminder	+C7JNt
b:remise	8FHBaN
b:remit	^G8F9M
b:remov	9B?H^V
b:remplacement	GJKMCa
b:ren	;BXGDQ
b:rendez	LI<CG^
b:rendre	S839w%
b:rendu	6>CH<t
b:renew	MTUa2A
b:renewal	>Jc^"D
b:renouvellement	7P9dFK
b:renovación	&TSb@B
b:rent	g=-;<V
b:renta	?H@A;k
b:rental	;i]EL:
b:rente	9aZHCH
b:renueva	>SGSIU
b:renvoyer	>K=?fB
b:renvoyez	-HYCbG
b:reopen	8H7H:r
b:repa	CIFNMg
b:repair	&BH@.k
b:repay	dG=C9H
b:repayment	{2->/3
b:repeat	BJaK>V
b:replac	2CMC3r
b:replace	aIQF8N
b:replacement	]F?R0Q
b:reply	)B>FZa
b:report	B>DDUa
b:reprend	6>ZA7a
b:reprennent	GXDK<[
b:reprise	EF<B[Q
b:request	U:2RZP
b:requir	T;o1,:
b:reserv	<MLKQY
b:residence	@HaHAN
b:resident	3@WR5U
b:respect	=NaONR
b:rest	i3QA#C
b:resta	L>.a/a
b:restaurant	AMDHCb
b:reste	dQK_,F
b:resterà	EM=DaD
b:restmüll	@CFNHm
b:resto	x7AEA0
b:restzahlung	U59K=X
b:result	2BLF0o
b:resumen	BCDKHd
b:retail	DKENIe
b:retir	BJ7J=o
b:retirement	<EENIi
b:retiro	>H9[@c
b:retour	>C9XN_
b:retrait	6m5H>M
b:return	==>N[[
b:rev	9EAK>n
b:revenue	TA<H=W
b:review	#4";Y}
b:revisión	;A3AW]
b:reward	4CaKHQ
b:reye	TA=>UN
b:reçu	<5L]6a
b:reçue	EA3^8b
b:rhône	HIFKHg
b:ricevuta	=X=I=a
b:ricevuto	DE9EAn
b:richiamo	aC=KXD
b:ricordiamo	EKGK?e
b:rien	=aXO5L
b:right	SUG;UO
b:rijbewij	NOiLG7
b:rilasciata	CAVH5a
b:rilasciato	EFKJ;j
b:rimborso	<HHG?f
b:ring	bA)NVC
b:rinnova	@_GGAR
b:rinnovo	8O"gWQ
b:rise	C<:EDn
b:risposta	8N6Wa9
b:risulta	LUJE?Z
b:river	<KTLWN
b:rivièr	IKALHa
b:road	B@U@JU
b:roam	;C<KHm
b:rogamo	}C>6J(
b:roll	7@/CXe
b:roma	DIWH>]
b:rond	Ra/:2O
b:roof	5@OAFe
b:room	G;S;aK
b:rosario	;DDMGl
b:rosenmontag	EKDL3n
b:rota	4IFGSa
b:round	Q@-DPa
b:row	XITG7I
b:royalty	YH@K@R
b:rozeboom	:BTI=_
b:rs	XP/CDT
b:rt	:FGLGi
b:rue	aI?HDQ
b:rufen	>KVMY?
b:run	M3MBPW
b:rundfunkbeitrag	=JIOFk
b:runn	9LRKFa
b:runs	HKUF6X
b:règlement	fO;88A
b:régler	e?>:GH
b:réglez	g>B7=D
b:réglé	@WZBBP
b:réglée	>UKIJS
b:réouverture	DHCL9j
b:réservée	DGaE>P
b:résiliation	?=Ph4=
b:résilier	?LMP>Z
b:résiliez	:K@i=>
b:résilié	R;H6>d
b:résultat	=FcC9J
b:révision	;@:GbT
b:rôle	HLJNJa
b:rückgabe	6?2<n?
b:rücksendung	:I;A]X
b:rückzahlung	,C?GFs
b:s	S.b>a;
b:s'achève	EFrC@-
b:s'arrête	EFhGD;
b:sa	4?WEaI
b:sabato	68D7eH
b:safe	U?[K;I
b:safety	@JgJB=
b:sagen	2H<cU?
b:said	bE:FKF
b:sail	CBXH9R
b:sailing	ENKMKa
b:saint	IJEMFc
b:saison	:CLB6a
b:sala	AHYH;U
b:salari	>_@MJN
b:salary	@Y+JCc
b:saldare	rDAC=2
b:saldata	GC=IEg
b:saldo	S-N?;_
b:sale	4K"C@~
b:salida	<H5L<u
b:salle	=J<F;o
b:salt	:H=JcR
b:salvo	BG3n;8
b:same	UY->OY
b:samedi	HA9=fG
b:sampl	FL@LBf
b:sample	DJ;LY]
b:samstag	WA34RW
b:san	PJ>FYN
b:sans	Z4[Ka0
b:santa	HMCNKd
b:santé	EI4K[g
b:sapin	?KCHUX
b:sarà	=ZJ;IV
b:sat	J9><gB
b:saturday	[D=?_A
b:sauf	KBSj<1
b:save	:H?LDk
b:saver	8HiIA;
b:saving	BbBD9Y
b:saw	7G3KBv
b:say	NaIa[0
b:says	[4V=UB
b:scade	]MW9Y)
b:scadenza	_SUI07
b:scadeva	6B;KBn
b:scaduta	==BLHp
b:scadute	8EDNLi
b:scaduto	<H;IZ]
b:scaffold	6E9G7q
b:scala	9C2HdJ
b:scale	FJ=LAj
b:scan	/A/?_X
b:schedul	Tf3@/@
b:schedule	a3:Ff<
b:scheme	4BQC4l
b:schicken	BKXF]?
b:schilder	HJBE:g
b:schließt	DEm;<5
b:schon	SX:C?X
b:school	?<[FIR
b:schreiben	EL5d9Z
b:schrijven	Nm0569
b:schutz	CGgKI9
b:sconto	_BXI8C
b:scout	PJLL<[
b:screen	3EQDaN
b:scritto	7F9GEh
b:scuola	AIUT=V
b:sea	DL>aZB
b:seal	5D[IEO
b:search	>J9J<l
b:season	D7XXES
b:seat	nG7?S=
b:sech	@IdAEE
b:second	~:-D#=
b:seconda	X63EVS
b:secondo	dI^G>5
b:secretary	QEJZZ8
b:secretaría	FM>G?c
b:security	CASH=Z
b:sede	DH<If@
b:sedute	DNDOMe
b:see	f;RD4H
b:seed	OC@G>b
b:seen	LF7C4m
b:segreteria	ND9SRV
b:seguir	8Ib^99
b:seguro	G04K8l
b:sei	?==^9b
b:seis	BGbS;C
b:seit	@@2@9|
b:seizoen	SA_X8:
b:selbst	bXV:I;
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	DH<G:e
b:semaine	@CWIEY
b:semana	=?1Y2l
b:semester	LD7XXV
b:semestrale	XE<FXI
b:semestre	?Tc8RN
b:senior	[FZH7G
b:sent	??5FCt
b:senza	_GXLY.
b:sepa	6X<C:Q
b:sera	"aI3:m
b:seront	LOI;RS
b:serv	2E-b.n
b:servic	3CSAH]
b:service	H3]CKQ
b:servicio	39V86_
b:servizio	EE8M;f
b:será	2VX9GV
b:session	O:FCVP
b:set	b-1;6a
b:settl	T?5@(d
b:settle	~B*:"1
b:settlement	q=7B;5
b:setzen	r>@EA/
b:seul	FUaHB>
b:seven	_CFK<N
b:shall	DPY4<Y
b:shar	;?.DWj
b:share	OQSD8V
b:she	+JTOFb
b:shed	0AcHEW
b:sheet	@G9BcR
b:shift	RHYJ:N
b:ship	Z83H>S
b:shipp	FKBMDh
b:shop	Q9[73U
b:short	<MNKD_
b:shot	>F5KWW
b:should	L>?3Qa
b:shout	8J9WaA
b:shown	;=7<Yh
b:shut	S>KC@Y
b:si	]6HVX@
b:siamo	=IHE9h
b:sich	/MSI[S
b:side	1I7H9w
b:sie	_E;QYB
b:siempre	8laF?1
b:sig	9HDKCn
b:sign	D<FJR^
b:signature	/>TAHZ
b:signé	8=X:PY
b:sigue	4DGU^H
b:siguiente	6i0J>U
b:sim	E=IA>h
b:since	)E=GKz
b:sind	O<;AKc
b:sing	?KBKBg
b:singapore	3@9K_L
b:sino	TAeB7:
b:sit	]a:E6[
b:site	aEUFPA
b:sitzung	<EYI;^
b:six	I=>6kJ
b:skip	GAFb>Q
b:sleutel	7D<Cn:
b:slip	GAcX]"
b:slot	/G5E^^
b:small	9I5M?s
b:smith	RL@MFX
b:sms	=HC]<U
b:snow	PI:J:c
b:so	eDaH@<
b:social	3@3HYa
b:sociale	;=CXcD
b:socio	J=16^b
b:sofa	MG>NDg
b:sofern	QI>cBG
b:soin	YEAL>a
b:soit	v=WGM"
b:sola	3e6BCO
b:sold	0D1D-~
b:solde	UEZ?:J
b:soldé	gEJMH<
b:solicitor	.A8F9v
b:solicitud	3EXLQQ
b:sollecito	3@6G5w
b:solo	5LL7cR
b:soluzione	gT@HE?
b:solène	HGKMEb
b:some	PK=LKa
b:someth	7K]FJV
b:somit	DHfFEF
b:somm	@K==<j
b:somma	T;<9@_
b:somme	^F56.U
b:sommer	IN;NEi
b:son	f?a3#@
b:sonntag	HG:WXL
b:sono	CZQ?6U
b:sonst	ZZ7@BN
b:sont	R7?8]O
b:sorry	XA7F7U
b:sort	]I8C7U
b:sortie	6I<G^Y
b:sosta	LMIN=f
b:sous	ZGKD>W
b:souscrit	LJ=JJf
b:special	8J1IYe
b:spedito	AICG>j
b:speed	KL:KDd
b:spend	)Ch?HM
b:spent	VBiG05
b:spese	:K<RaD
b:splatnosti	dE@E;@
b:split	fGCL[3
b:sport	JHHF;_
b:spot	OM[K@O
b:spread	j>B?UA
b:spring	T<8B?^
b:spätesten	Y8@c>I
b:square	LK<H:^
b:staan	]a8FAF
b:staat	AMNE#j
b:staff	2A;>In
b:stage	hKBKE=
b:stairwell	<JONE_
b:stall	5KOID_
b:stamp	]>aA7<
b:stand	SHN9BW
b:start	Q:<@Nd
b:stata	C>:MDn
b:state	MAXG?S
b:statement	-C5JK~
b:station	3G9CUk
b:stationnement	AGXI?U
b:stato	;=6CUe
b:statt	=aBIZG
b:statu	5EcFCO
b:stay	JPX=1W
b:stefan	FLaM?J
b:steigt	AECMHe
b:stellen	>G?@fD
b:stellplatz	7Kl>J8
b:step	UF9G^C
b:sticker	97eF9I
b:stijgt	BE7I>m
b:stitch	+=8FaQ
b:stop	H<Zl<?
b:stopp	-:S?<b
b:stoppen	ADFh>A
b:stopt	88gS5B
b:stor	@JWMDZ
b:storage	<AjBW=
b:store	FGYEaB
b:storey	JM=NFe
b:storniert	=G>=Ji
b:stort	gV;J;8
b:storten	oCA>7?
b:street	,DDENh
b:strike	8D6KEu
b:string	:IVH_F
b:strom	<J=KBj
b:student	=9aA,]
b:study	INeME=
b:stuur	QH6[h+
b:su	FV[;LO
b:sua	L:[66]
b:sube	ABDDFj
b:submit	=LACaM
b:submitt	II9C]N
b:subs	cDUC6A
b:subscription	IahL.=
b:such	TJ8H@_
b:suffit	@I8eQ=
b:suite	5>6X=n
b:suivant	9^>JCU
b:suivante	DW4IWW
b:sul	AZ7@UN
b:sulla	0^=5>d
b:sum	mO?A1A
b:summary	7C3JKs
b:summe	UO>DDN
b:summer	O?2E_V
b:summon	<M8JeL
b:sun	9>2E]R
b:sunday	a6+PcG
b:suo	3Sn>U;
b:supper	8G:IOl
b:supplier	KJ<G9a
b:supply	2C1H9z
b:support	>BfI:B
b:sur	I[E7PS
b:surcharge	dF9I;F
b:sure	kJ?I5>
b:surgery	YI8H-b
b:survey	BH<IaR
b:sus	:C6YdG
b:suscripción	9=Db=T
b:suspendu	;JRGGY
b:swap	SG8JaB
b:sweep	7Fd?<L
b:swept	7G;LAv
b:swim	CMQI?X
b:swimm	AJFI7d
b:switch	"0LgLU
b:system	@HBKZa
b:sábado	@@:FaL
b:ta	Ja_CV4
b:tab	iJDM@:
b:tabl	KNaNKB
b:table	KG5B]Q
b:tablet	?GaK^7
b:tag	"^L[b:
b:tage	;GeK<@
b:tagen	MG9EB_
b:tagliando	OF;?d6
b:take	dN@GHI
b:taken	KaN=AO
b:taking	a;5GaG
b:talk	1DNE8n
b:taller	aB4AOO
b:tank	WDcFM9
b:tap	YI=JTL
b:tard	T=ESVG
b:tardar	[;6ZM@
b:tarde	V5K_V8
b:tardi	H<8^WG
b:tarif	LN==6g
b:tarifa	CA<ECh
b:tariff	;?gH=C
b:tarihi	eA6E<A
b:tarjeta	OVTE%N
b:tarn	=ICNaF
b:tas	KNIOEb
b:tasa	_D?LJO
b:tasker	<GFGVe
b:tasso	:EiHG<
b:taux	8FdHGD
b:tax	YCW::P
b:taxe	OWBG@V
b:taxi	RF[I6N
b:tb	=GaIIa
b:te	YH(GI]
b:tea	HE<HZU
b:teacher	6ISDRW
b:team	MBT>^E
b:teatro	KLFK=g
b:technician	<I:IPa
b:technicien	=B5E^O
b:tecnico	AB=Fg?
b:tegen	l;K7M?
b:teil	j;9a86
b:teilen	U>POaC
b:telefonata	?XWQ@H
b:telefoontje	AI__96
b:telephone	JC9C>a
b:tell	"L7^i:
b:teléfono	0EJYWH
b:tempo	[C@9PO
b:temporada	7ELE4c
b:temporary	3IbE6J
b:ten	Q:OTGR
b:tenancy	7@[EAR
b:tenant	4=>7e_
b:tenant's	=F]I?O
b:tenga	;C3?dS
b:tengo	AIhA=>
b:tenth	jB8F9A
b:tenzij	RJ2l?3
b:term	S>d?3K
b:terme	8;pA89
b:termijn	bVA>9F
b:termin	m2:7F@
b:termina	G(h7ID
b:terminan	@TbF@>
b:terminat	3Bs@4:
b:terminate	=EkX<<
b:termine	^.eLD9
b:terrace	@H>LYR
b:terrier	?JKNMc
b:terug	AV04hD
b:teruggaaf	0GMNNo
b:tessera	:CgCB@
b:test	%<BEUh
b:tetanu	AKZJ>a
b:text	+DMY]H
b:thank	R=9C8a
b:that's	fP^I@/
b:their	HD*Ea[
b:them	I7VQSH
b:then	M,ITRY
b:there	A=K>@j
b:there's	G@:J<f
b:therefore	b;SHCF
b:these	a8bIA8
b:they	@:h>JB
b:they'll	8FMKo/
b:they're	eGTI^3
b:thing	8[NEe=
b:think	<L<>q?
b:third	mD0ER6
b:thirty	]E_I:=
b:those	c:P7>G
b:three	d1K=-O
b:through	K,nF6E
b:throw	@NFOLd
b:thru	28g>5I
b:thu	:C8D^V
b:thur	E<N@SS
b:thursday	X9<Sc?
b:ti	RUC@[D
b:tick	ZI8D]H
b:ticket	/:V3eL
b:tiempo	fJ8d-+
b:tien	1^aR0?
b:tiendra	EF>J=h
b:tient	=L=C@j
b:tier	Gb;F;O
b:tijdvak	IN:NIk
b:til	8KaKBU
b:tiling	N>8NLZ
b:till	K<Z65Y
b:time	hP8JCI
b:timetable	9H4A>q
b:tip	AHOI=Z
b:title	;I9I1z
b:today	MDTB7Y
b:todo	Z=67.a
b:together	XQaL<8
b:told	9G3UMp
b:toll	<ZPDVO
b:tom	?JOJ9^
b:ton	'U68Sm
b:too	MA<GaM
b:took	3C[J:b
b:top	PaC@0O
b:tope	f64W5A
b:tot	B9aHLR
b:total	ORU>>O
b:totale	IbDHGF
b:tour	,E-F6|
b:tous	=EaHQI
b:tout	E@i=U<
b:toute	I>F>@d
b:toward	-YW@dG
b:town	NC8IEa
b:trabajo	<BYHBY
b:trade	@H^A<Q
b:traer	aHABZ:
b:train	:BYA-_
b:tram	=KOJ;a
b:tran	<IAMGi
b:tranche	h?4C6C
b:transaction	FC:H9i
b:transfer	I;YECY
b:transferencia	P+6:8_
b:transferr	9?CNKj
b:travaux	QD=J=^
b:travel	;Af=JK
b:tre	U<g?O>
b:treasurer	a@JD2N
b:treat	0IKC?h
b:treatment	/ALA]V
b:tree	5?;HV_
b:tregear	ACKMHa
b:tres	Q6C;^N
b:trial	T>R@7R
b:tried	;>KNJo
b:trim	FKKNGa
b:trimestre	NMF:QU
b:trip	3=aAAX
b:troi	ATXA>[
b:trotz	KMFMLa
b:truck	9J9I@k
b:trust	GJbL?H
b:truste	aMFM=N
b:try	b76G:P
b:ttc	8^=EJX
b:tu	Jae0BA
b:tue	8D7G_N
b:tues	bC6EUE
b:tuesday	F2CNaQ
b:tuition	qEFJ?6
b:tun	7^PPNN
b:tuned	4E?LDr
b:tuo	4YXUKE
b:turn	V6Rc-H
b:turno	7<MC2k
b:tussen	7;2>Z_
b:tv	ZI<H<_
b:twee	gSJD8;
b:tweede	XO;C/^
b:twelve	6EePAI
b:twice	8FGNIl
b:two	BPV@[K
b:type	9><JGm
b:tyre	=KJKB_
b:técnico	=B>Gh<
b:término	;B{;5*
b:u	W>NPTF
b:ue	@F^K@G
b:ufficio	6GTaU@
b:uhr	4AH>U^
b:uit	'4YaLH
b:uitbetaald	@G?JFh
b:uitbetal	236<8w
b:uiterlijk	b/:YX<
b:uiterste	c+6b5?
b:ultimo	aHIJ+L
b:um	XB8fR7
b:un	Z;@aHG
b:una	RNGf@F
b:under	WKRY,I
b:une	5VPKNX
b:unica	i><G=M
b:uniform	NF?DHZ
b:union	H;QJG^
b:unit	>9b?IR
b:university	:FaK=L
b:unles	hI6yI"
b:unpaid	b11A5S
b:uns	IHSa]/
b:unser	5=R8Ma
b:unsere	7C4FOn
b:unserer	JJa=9X
b:unterricht	aC;F^>
b:unterrichtsvertrag	<Ce=@K
b:untersuchung	<LDKAl
b:until	?=dBBU
b:updat	7EXC@]
b:update	H8)BRb
b:upi	FJAKDb
b:upload	1I3BwA
b:upon	aLZMJ?
b:upper	DH?LAi
b:upto	d;YE6A
b:ur	HBmB<D
b:uren	DFiJC:
b:us	L;L]aD
b:usage	FNAMGg
b:usd	V?SE<Q
b:use	=7o*KE
b:used	">j>)]
b:using	9AaA<T
b:uso	7I^CEW
b:usted	i)9BIW
b:usual	d;?MFN
b:utiliser	9La>TA
b:utrecht	GF<LCh
b:uur	NGkYa%
b:uw	%M_GaP
b:v	C<RAUS
b:va	N8YQa:
b:vacacion	6BSE0b
b:vacanc	[J=Y7U
b:vaccin	7FVK_L
b:vaccination	3BUDk;
b:val	EIDNBg
b:valable	7=a;JQ
b:vale	'?a/YH
b:valeur	9^IJHK
b:valid	:@TAD]
b:valida	VXa@5<
b:validity	=?b?KD
b:validità	?Ch<B?
b:validité	?DfEA@
b:valido	NCaB;E
b:valt	:A_C@S
b:valuation	8G7I^R
b:value	1;IB_a
b:valuta	>_5?9[
b:van	>PU>NX
b:vanaf	)OG:Am
b:vast	:A_RXD
b:vat	Pa8IEP
b:vece	T>FMEV
b:vehicle	9>fGND
b:vence	_LV:2:
b:vencida	6ABNJk
b:vencimento	TW6EHK
b:vencimiento	YQY9O7
b:venció	GC9KEi
b:vencía	?BENKi
b:vendredi	N;RXPI
b:ventanilla	fE]9=4
b:vente	KLJM;h
b:verbale	?JCFNc
b:verfällt	3=tH>-
b:vergader	<BCJ9m
b:verlengd	B?EQEd
b:verlengen	?A;fQ@
b:verliert	IGiKE6
b:verloopt	55bA4K
b:verlängert	7SML3]
b:verlängerung	AD5QR_
b:verrà	0lAAR>
b:vers	859GSf
b:versamento	U8=A?U
b:versammlung	BI>LIg
b:versare	hA;@=B
b:versato	U;=?7a
b:versement	S@G?0a
b:verser	|3:>4*
b:versicherungsteuer	?KLOPc
b:version	C>IE<e
b:versé	=U3>7d
b:vertrag	B;WIGU
b:vertragsbeginn	FB5>Gq
b:vertragsende	>:c]95
b:vervaldag	a]-90J
b:vervaldata	aDFNLD
b:vervaldatum	VYN:7B
b:vervallen	.;WD8T
b:vervalt	X-kB6:
b:verwacht	XA@LB[
b:verwachten	n:FH_)
b:very	ZF9Hc4
b:verzeker	R7LN>W
b:verzonden	;C:I;v
b:veuillez	RGC@]7
b:vi	b>0B-_
b:via	?S>TLZ
b:viene	ORQ3_H
b:vient	=EZFCP
b:vier	MIR[F:
b:viern	bC4aW2
b:view	<LDIUa
b:vigencia	^9a@9E
b:vigente	=GdA;D
b:vigor	6BWF5[
b:vigore	EH<F<h
b:vigueur	TEOG=Y
b:village	7I[J^A
b:vindt	?a<JEU
b:virement	E2>;=k
b:virer	lDFJE4
b:viré	93JLIs
b:visa	LRA<1c
b:visit	=:LBSa
b:visita	7@H@[T
b:visite	4BT;NW
b:visitor	GLdMH?
b:vivienda	?FVIDT
b:void	+?g=eA
b:voldaan	47BHDq
b:voldoen	c7;C>E
b:volgende	YT1=EQ
b:voluntario	b;3DCN
b:vom	;BCFLq
b:von	JLUE9Z
b:voor	LE9VPX
b:voorwaarden	GI=K?i
b:vor	[=KA.[
b:vorau	SFBG@S
b:voraussichtlich	7>YH9Y
b:vorauszahlungen	y9FEE(
b:vorige	<;CFEf
b:vorstand	DF>G]S
b:vos	PVY3VB
b:vostro	8GbJ?Y
b:vote	&H7=qW
b:votre	9VZGOM
b:voucher	>F5F_d
b:vouloir	aNDHJF
b:vous	<@5STh
b:voyage	<@aH5J
b:vr	BAH>M^
b:vraag	JGB9h=
b:vragen	a@JKDM
b:vrij	EM<I<i
b:vrijdag	Q3U=d:
b:vto	l2YIB4
b:vuelta	8I5C[a
b:vuelve	F?@LFe
b:vuole	VHSj10
b:válida	7Dd@>G
b:válido	?La=<L
b:véhicule	QLE?aD
b:vóór	T1FRc=
b:vôtre	AKhH>A
b:w	B<RDaI
b:wage	SR1EUM
b:wait	RF:AG^
b:walk	6GVH7_
b:wallet	^:GA=X
b:want	c;?FZ<
b:war	PA9BOa
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@cB/H
b:wartung	9C]ISI
b:was	"C-FG~
b:wash	>HTK:b
b:wasser	Z57G;a
b:waste	M?FI@b
b:watch	.WP=4^
b:water	ONOA>Y
b:wattle	GM:LBf
b:way	9_2:S_
b:we	TY7R4a
b:we'd	[G3SJN
b:we'll	Sa3;JQ
b:we're	S;E@TT
b:we've	B7ZIPS
b:web	BI@S^J
b:website	@?dFT?
b:wed	T:->_I
b:wedd	LB6GO]
b:wednesday	O?.H]S
b:weds	ZBCL_@
b:weekend	1D1=5z
b:weer	CBNPe8
b:weg	<JNS^F
b:wegen	=H@J>r
b:weight	>KELBg
b:weiter	FaFV>H
b:weken	AFBI:i
b:wel	HEbP.K
b:welcome	7I/G[^
b:well	;ZVGJQ
b:wenn	eLJa0-
b:went	5>0J>w
b:werden	N^*;+R
b:were	;E:H5x
b:wertstellung	G>?EBa
b:wet	>F?I9l
b:weten	:EVYP=
b:wettelijke	<CfLEB
b:what	Ul&FX8
b:what's	eB?IO>
b:when	|M-<@<
b:where	8HaH7Y
b:while	9LSIAZ
b:whitlock	@FCNLi
b:whole	HGLT8a
b:whose	rKDJA/
b:wi	GI?LGe
b:wie	[RMYH=
b:wieder	5C2C^S
b:wien	AH5I[W
b:wil	VG7c7D
b:will	>ZV>;_
b:wilt	QG9>e;
b:wind	7IaF?K
b:window	NBSE7X
b:windscreen	SHgMA9
b:winter	U?<COW
b:wiped	6BbL@G
b:wir	LiGCPB
b:wird	Ir:?2J
b:wish	VKZaL0
b:with	^MS>OB
b:withdraw	@80Er?
b:withdrawal	^a3@[/
b:withdrawn	9?[H:Z
b:withhold	FbVJ<K
b:within	H@3?Na
b:without	X:3;gL
b:witnes	=L@MEj
b:wo	8D7<WZ
b:wochen	aF_W=(
b:woensdag	>GNWXF
b:won	>JFNFi
b:won't	G4Q8*c
b:worden	aV<?SB
b:wordt	Rb,N@T
b:work	0>a;Aa
b:workshop	;J?K>i
b:world	DL?H<f
b:would	f>=DGJ
b:writ	4JA_e4
b:write	(H6ga7
b:written	G<B_JV
b:wrong	1L:EoM
b:wrote	6H:LBu
b:wurde	/=G@5u
b:wyke	JIEMId
b:wäre	S>2C@g
b:würden	EHLKLa
b:x	J?TH:Z
b:ya	598R>q
b:yann	KLGNIb
b:yard	KJ5LPa
b:year	LMYN<M
b:yearly	INLQ9Y
b:yes	7FL1U[
b:yet	^DMU<C
b:york	fCNOL;
b:you	O@_FHT
b:you'd	^A3UKG
b:you'll	0:[6/q
b:you're	^QX,[8
b:you've	VQ@GaC
b:your	DHkDKL
b:yourself	[E:C^:
b:yr	MJjBM4
b:z	QFLI@V
b:za	B=6=]U
b:zaal	IG?Kg<
b:zahlbar	]T1;5K
b:zahlen	]<7=4Y
b:zahlung	S:9:4^
b:zahlungseingang	F<DFBa
b:zahlungsfrist	_=FKJF
b:zahlungsziel	b+6?9F
b:zaragoza	?D<K<n
b:zaterdag	T<97dA
b:ze	>[]Oa,
b:zeg	?H>g6Q
b:zeggen	OC8e7C
b:zeit	QGXE>N
b:zeitraum	W?0GBc
b:zelf	g6G=i(
b:zero	[IaL@>
b:zes	AB4G:p
b:zet	AL>iD6
b:zettel	7HQ^NG
b:zgraggen	INaMFC
b:ziehen	Ml?C:.
b:zijn	N5'S]O
b:zimmer	BJINFf
b:zinsen	8J=@<o
b:zit	?Ae5SD
b:zo	<=A<S[
b:zoal	8aeJA/
b:zona	BLHLDi
b:zondag	7AGbe5
b:zone	AEdC2O
b:zorg	hCGA:C
b:zou	aJ9GEY
b:zu	p::B-M
b:zum	N?MPLT
b:zur	03Q;bJ
b:zusätzliche	BGINOa
b:zwar	XTKY3H
b:zwei	k:J?2H
b:zwischen	DK8F:q
b:zwolle	;E=L@m
b:zähler	EIEMCf
b:zählerstand	DK8?gK
b:{x}	MDgDOM
b:¤	f^<F<R
b:ª	^44BPP
b:º	Va-BZB
b:à	UDTT]8
b:ça	cSZDB5
b:è	ODV;aB
b:échue	K7>HEa
b:échéance	TXT;7E
b:écrit	@L;dS<
b:écrivez	7HXUY1
b:édité	=>9HBm
b:élève	9GaF=c
b:émis	CJFNHj
b:émise	<GCMIn
b:énergie	GFCKGk
b:établi	BF=K[Q
b:était	/F:FBs
b:été	10-R<~
b:één	aF_ME;
b:êtes	?Xi@Z'
b:être	GA:LdQ
b:última	.YG2N^
b:último	PF9^.Y
b:über	5I]>4Z
b:übergabe	7D:J9r
b:überweisen	a8@:2[
b:überweist	bMKEGF
b:überweisung	C;:<1k
b:überwiesen	7<AKKn
b:übrigen	4>E>]V
b:जन	CLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>F?L
b:म	CLKMKa
bb:# #	FOOJ<a
bb:# %	A>c;-Z
bb:# .	WdGDM<
bb:# :	VYqV7,
bb:# ;	IDWK@X
bb:# a	WQ^:U7
bb:# abc	<EZJFM
bb:# al	,:#=jO
bb:# am	M5aAY?
bb:# and	XK=EGV
bb:# ante	mG8J2;
bb:# are	PJgK@:
bb:# au	>D9JFn
bb:# avant	CI:iK;
bb:# b	#?dBZB
bb:# back	=E=A1o
bb:# becom	eMNOM<
bb:# before	_D(<XK
bb:# bill	8JaKLN
bb:# bis	1H2?Gw
bb:# by	zJ2K9:
bb:# c	/ESJ=[
bb:# cad	DIKNNa
bb:# can	ONeKH7
bb:# card	;=UHK]
bb:# cash	>ELNNd
bb:# charg	/FDKMi
bb:# come	Xa7KKC
bb:# con	X:6KEa
bb:# credit	;IGNLi
bb:# d	CHIKMb
bb:# dal	BKIONc
bb:# das	GKgIJ<
bb:# date	=F7JBx
bb:# dated	8MMNMj
bb:# datum	CV<J<c
bb:# days	^:XHQ=
bb:# de	DUBA;_
bb:# del	0RXUCU
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	8E>acC
bb:# dollar	hJ1E0O
bb:# du	BFENMp
bb:# due	a;>HWH
bb:# días	8CnXC1
bb:# e	c)0FSK
bb:# el	>lQI7K
bb:# en	>:E5)u
bb:# ends	BMhKL:
bb:# entro	ZB<AVI
bb:# er	_K=FDF
bb:# et	@FOLQX
bb:# eur	oT&@2=
bb:# euro	a[,2-Y
bb:# expir	:EbKHG
bb:# f	]HPI<I
bb:# fall	U@XIJH
bb:# fecha	9ZFLB]
bb:# fino	aK;HCH
bb:# first	9HILKa
bb:# for	X6MA0Y
bb:# from	ZYH=;C
bb:# giorni	R7ZA7M
bb:# goes	HY1JE[
bb:# h	V?aE"Q
bb:# has	aI6G8Q
bb:# hasta	VK9ZAO
bb:# hebben	FEGNMa
bb:# hrs	8D^I]D
bb:# if	_G@R/O
bb:# il	2[LI[F
bb:# in	E[2GTU
bb:# is	xHGE34
bb:# issu	7LQMFg
bb:# ist	9LTLe<
bb:# jahre	?IaHCI
bb:# kg	T@9H?Y
bb:# km	=KELCl
bb:# kr	[H;JAI
bb:# ksh	kB<LL7
bb:# kwh	=I=LIj
bb:# kč	dE@J@@
bb:# l	NE:J;e
bb:# last	QG0GdE
bb:# le	Q:NJAZ
bb:# leav	WaZCG1
bb:# left	LEbL?A
bb:# lessen	=KGNCg
bb:# litr	;LHNCh
bb:# maanden	;KnH?8
bb:# mese	<3rDG5
bb:# mesi	A>OJ?]
bb:# minut	CMENIc
bb:# mo	AGBLGh
bb:# mois	<<^=YG
bb:# monate	?D_[C=
bb:# month	A,b?9T
bb:# must	[H:V,P
bb:# nd	Q[?G;N
bb:# ne	_HUUG8
bb:# niet	]KE?KG
bb:# no	]D=;@Z
bb:# of	LSSE8S
bb:# off	XB4G@[
bb:# on	]mBDG:
bb:# ontvangen	7FMNMk
bb:# op	DO2=D^
bb:# order	<HBOIl
bb:# p	FB_E<O
bb:# paid	AB3KGj
bb:# parte	;^BMGO
bb:# payable	I;=GDa
bb:# payment	o9MNK8
bb:# per	N1RI@Y
bb:# pm	O?NYZD
bb:# q	CMGOLc
bb:# r	>HSMLW
bb:# reach	BDUHCc
bb:# receiv	-GIMJu
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	T?1DWT
bb:# sat	TH@N=X
bb:# scad	d<aNN5
bb:# scade	M:GNa8
bb:# scadenza	j,MLM@
bb:# scaduta	AFKONd
bb:# se	DaEH9T
bb:# shall	CCDIIe
bb:# should	>G<LV_
bb:# so	N^SE6D
bb:# st	WS9H]@
bb:# staat	=GYJF_
bb:# stand	QM8OE_
bb:# start	aIaNH<
bb:# tage	;GeK<@
bb:# tagen	PH9EDa
bb:# taken	2:^NK]
bb:# te	ZXEE@D
bb:# th	KU)HG_
bb:# that	.CIMGv
bb:# the	W;NK]E
bb:# this	;JAMIh
bb:# through	_H5I?J
bb:# till	:G;MGj
bb:# to	sC"BDF
bb:# tot	DM9Z^H
bb:# uhr	9ELD*l
bb:# uiterlijk	e<FE>E
bb:# until	@F1MBn
bb:# up	hL@KE:
bb:# uur	:JfZY/
bb:# van	EKJOLe
bb:# vence	c;KMJ@
bb:# vervallen	>EgKG>
bb:# vom	?LFMIn
bb:# vóór	;EILFg
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-IMMIt
bb:# which	HV;KAa
bb:# will	OTFF=U
bb:# wird	4ZQEEL
bb:# with	MhKI:@
bb:# within	@LBMDd
bb:# wordt	r4HMI.
bb:# x	<DUKEW
bb:# y	TWIE>O
bb:# year	#>b?1T
bb:# your	BLgNM@
bb:# yr	55oI56
bb:# zahlbar	tFLNN-
bb:# {x}	bAXC0A
bb:# ¤	aU??6R
bb:# ª	Y6>HSP
bb:# º	Z].Da6
bb:# à	KAdB6D
bb:# è	FCJNLa
bb:# échéance	_AJKM@
bb:# über	CFIMNc
bb:% #	9a6NLa
bb:% jusqu'au	;LjJK?
bb:% off	>E7I?o
bb:% until	9KpNM3
bb:. :	CMJMLb
bb:. bis	*C*HZm
bb:. by	_M?N^7
bb:. date	BIANGg
bb:. on	TGdI:?
bb:. {x}	<CSI:_
bb:. ¤	]a9IE?
bb:: #	QOQH6S
bb:: a	[H<MJJ
bb:: am	EKFI;h
bb:: avant	UJ6EcA
bb:: between	GKGObD
bb:: bis	TJGA2b
bb:: bonifico	a:BLFH
bb:: dal	Z:LDd<
bb:: das	8Fj7[:
bb:: de	LY8@Ba
bb:: del	Q>VG6P
bb:: der	=AQB:a
bb:: desde	_G4JCS
bb:: die	YE^;V=
bb:: du	@AbI6H
bb:: due	tC=NX'
bb:: el	1lBC9E
bb:: from	?H_KEG
bb:: hasta	SAVaT7
bb:: il	=EZGj5
bb:: in	S>[H6M
bb:: invoice	4MMOJn
bb:: it	COgNH9
bb:: la	TaYF6<
bb:: last	7HPIEf
bb:: le	FiSHX1
bb:: mr	IMGN?c
bb:: no	GJ7?2k
bb:: on	8E;NIr
bb:: r	kGJOJ6
bb:: samstag	;D;@Fe
bb:: saturday	6E=JR[
bb:: su	HKdNK@
bb:: the	L]@C.V
bb:: thursday	=KBKWQ
bb:: tuesday	aHELLB
bb:: vendredi	@K@aNI
bb:: votre	4>W]=Z
bb:: we	CTJG:a
bb:: you	kBZ<+5
bb:: your	cReDK*
bb:: {x}	IAeFKH
bb:: ¤	hF/F>I
bb:: à	MH5Qe?
bb:; #	bFZM<8
bb:; el	8a6:3Y
bb:; the	[:_D4G
bb:; we	Q?8a<T
bb:; your	CJ<M]S
bb:a #	P@h?N=
bb:a .	LDOL?W
bb:a c	b??MFD
bb:a card	tC@;5>
bb:a check	lG87,M
bb:a cheque	jGBF2E
bb:a copy	;MVJi5
bb:a cuenta	8EOOOh
bb:a fine	UNDJZ?
bb:a head	fI=JGF
bb:a iss	@MYNDM
bb:a la	aJEZP<
bb:a m	9HaE:M
bb:a member	SL_G=E
bb:a más	[;6ZM@
bb:a new	G8a>4V
bb:a pagar	n8CBA8
bb:a partir	AGUG@Z
bb:a payment	p=GJD5
bb:a rata	aZCH:B
bb:a su	6fWF@A
bb:a tu	C_7J_M
bb:a week	cCILIA
bb:a year	:^SYG<
bb:a {x}	_DCX;I
bb:a ¤	[8EIKS
bb:a été	@74BAy
bb:aan :	ZKCJ8_
bb:aan de	V><GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	>=T:AY
bb:ab :	3m^H=2
bb:ab am	aHNMN8
bb:ab dem	80-C>~
bb:ab {x}	Z?:G[T
bb:abbuchung :	Ra?GA7
bb:abc #	<EZJFM
bb:ablauf :	AHpME1
bb:able to	UL]D9D
bb:abo bis	LOi7JE
bb:abo läuft	MNfGM;
bb:abonnement est	>@]:GZ
bb:abonnement se	EHR@KW
bb:abono en	CAENJg
bb:about our	BL@GbD
bb:about the	5KDK^W
bb:abre el	7DWI@W
bb:abrechnungszeitraum :	DM?MFj
bb:abrechnungszeitraum {x}	FMAKLb
bb:abzug bis	aNLJKB
bb:acaba el	R9s>1-
bb:accept it	SN:Hi8
bb:acconto versato	AHMNMb
bb:account #	9:JMMn
bb:account :	-98IXn
bb:account and	<hBMK?
bb:account are	6?JKaW
bb:account before	QIA]8W
bb:account by	TMRM"Y
bb:account ending	GS?MMZ
bb:account for	P=<I?c
bb:account no	?NJUK_
bb:account number	bLJOI@
bb:account on	ZW.N@L
bb:account to	bB>ICH
bb:account up	cL@KCL
bb:ach deposit	8JOOPi
bb:acheté le	JLGOLa
bb:actual read	JMIOIa
bb:addebitata il	AR@LCZ
bb:addebito il	CkGNN5
bb:addebito in	@QGLKV
bb:added to	EX>NIY
bb:advance charge	CKNNNa
bb:af op	0Yl;-=
bb:after the	KD?HYV
bb:again by	>HALTb
bb:again from	JMHM>g
bb:again on	YDQF"U
bb:agreement come	LNiML7
bb:agreement dated	IN<JKk
bb:agreement is	DLIJHa
bb:agreement sign	@K>KGd
bb:agreement you	4KYLFX
bb:ahead of	]IAM@K
bb:aid certificate	KN@OaV
bb:al più	H<:YYK
bb:al {x}	<C4=8x
bb:alla maestra	RK>C]:
bb:alle ore	LMnLJ3
bb:allow until	9K9KEk
bb:als u	MLZa92
bb:also bis	WJcQ92
bb:am :	C:kI(E
bb:am mittwoch	>G>DMa
bb:am samstag	aKFKg0
bb:am {x}	dH"?]J
bb:amount due	V;EIAR
bb:amount on	dHHMM>
bb:an der	DIHKBe
bb:an die	aECHZ@
bb:an end	:I[ICM
bb:ancora fino	=J^?UB
bb:and #	8D6M@s
bb:and a	7H5GMl
bb:and come	[GbL?C
bb:and content	DJ7LHm
bb:and ending	@MjNM8
bb:and ends	HMaNKB
bb:and is	p=NJ[*
bb:and it	ZJEI6Y
bb:and let	9OLMgC
bb:and no	hLX?>1
bb:and on	eDPKF;
bb:and pay	dB;J=E
bb:and reopen	DMENDj
bb:and return	@MY?OR
bb:and runs	JMpNK2
bb:and send	3L=Ju/
bb:and should	MJ:K6h
bb:and the	X4aA^9
bb:and then	cKJOMF
bb:and two	9H7JTf
bb:and we'll	S89LaL
bb:and will	)<Y>8g
bb:and you	ULPH8O
bb:and ¤	aWTKJ6
bb:annual meet	9IFK&y
bb:annuelle :	=XPH]J
bb:annulée le	DLCEJd
bb:another #	?JTG:_
bb:another year	AL8^B[
bb:ante de	U[Oe:.
bb:ante del	_"HRe4
bb:any branch	]J:JY@
bb:any day	RI7I3g
bb:any time	YG6^FN
bb:anyone who	MMGL@]
bb:anzahlung #	NLKH?Y
bb:appear on	<LGL<k
bb:appli from	JK=NLd
bb:appli until	AMgJB=
bb:apply from	KL@NGh
bb:apply to	;M@LCm
bb:appointment is	MMGOf8
bb:appointment on	IM@NPZ
bb:apr jun	lGFIC4
bb:aprè le	9:mP48
bb:are #	gMGNH?
bb:are back	BNLOHc
bb:are clos	;M=LGn
bb:are due	YC4J^@
bb:are in	>KKL2j
bb:are on	0LRI]J
bb:are open	>M?KaG
bb:are those	JI@MH^
bb:are to	?L@JU]
bb:are up	PLmMF.
bb:arriv by	TJ@CJU
bb:arriv on	5H<MJs
bb:arrive by	ND)<N_
bb:arrive à	<@bFCG
bb:arrêté au	DJ;HFh
bb:art .	<CSCaI
bb:as a	FHuHZ'
bb:as at	9E4KEw
bb:as follow	2[HNKZ
bb:as from	<>^JJJ
bb:as of	-A>JH~
bb:as on	AJ8NGm
bb:as you	RH[C;K
bb:ask for	MF9DaN
bb:ask us	BOKLaA
bb:asked for	R@4E5]
bb:asked you	:MKNKh
bb:asking for	EMJHBa
bb:at #	VAkCT3
bb:at :	HMHOCc
bb:at any	bF0Ca8
bb:at least	?GWELW
bb:at mine	?MGLf?
bb:at noon	^IXI4D
bb:at our	4KZFQ[
bb:at the	jQE<T9
bb:at your	N=EGI^
bb:attendiamo il	g@IJJ8
bb:attiva dal	OLDNOa
bb:au plus	T?ETWF
bb:auction on	<MGOCh
bb:auf dem	U:3F<^
bb:auf den	;CgS7@
bb:auf ihr	1C<CIo
bb:aura lieu	AaAJRG
bb:aus :	8CBJLm
bb:aus den	LJ5JJj
bb:ausgeführt am	>FFNKg
bb:australia day	DMEK?h
bb:auszug aus	MK<KKc
bb:autolettura :	=H7JgA
bb:automatically on	Z9O:JQ
bb:autopay schedul	8n@GF6
bb:autumn term	VK_LH@
bb:avant le	W*HW]<
bb:avec le	eHaG9F
bb:avez jusqu'au	^I5Ia,
bb:avis de	C?KLJe
bb:avise ante	=L?Kc>
bb:aviso de	A@6X>a
bb:avviso del	FJEKJe
bb:away from	A@@LHl
bb:away on	RAbIE@
bb:b #	JAZGe2
bb:b .	OG_J@C
bb:b f	8DDMHj
bb:baby is	7HCM3o
bb:back at	6IcEUA
bb:back by	<D(L^[
bb:back for	OKaJ8H
bb:back from	Mf<KT;
bb:back in	[HNGa;
bb:back on	b8QCLB
bb:back the	CL5BfG
bb:back to	=CA=aU
bb:back with	KL9L_H
bb:baja hasta	FM=Y=V
bb:balance #	I8XJEV
bb:balance as	AFGOOd
bb:balance at	=KHMKf
bb:balance by	b<KMJM
bb:balance due	b4AJ;E
bb:balance is	EaLONA
bb:balance on	'VAMJe
bb:balance ¤	e>JNLB
bb:banco el	Sa:D:C
bb:bank account	6[PLQR
bb:bank as	:gNON:
bb:bank holiday	]D>LEK
bb:bank on	bY7JB;
bb:bank transfer	FECKAa
bb:bank will	t7<MJ/
bb:bar erhalten	<LLNLf
bb:basta una	C?YZ@B
bb:be able	UL]D9D
bb:be added	DV;ME^
bb:be back	JF+GPe
bb:be bill	nK>NM/
bb:be cancell	;IeIM@
bb:be charg	Xt"FE1
bb:be clear	mLCJC3
bb:be clos	7FCLEg
bb:be collect	-S:J6d
bb:be credit	S=;LDa
bb:be debit	[Z;LG?
bb:be finish	9LDM=e
bb:be given	fNHNE;
bb:be grateful	gMKLE8
bb:be hand	:F;EgU
bb:be held	:KHN]L
bb:be here	^LBN=R
bb:be in	S6KO7]
bb:be left	]G5MCX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	9J9B=q
bb:be off	5DUD8d
bb:be on	;19ElJ
bb:be out	6GaHHS
bb:be paid	mE"I?K
bb:be post	DL>NEg
bb:be put	O?aH[@
bb:be ready	@G=N]O
bb:be receiv	dJ;AN>
bb:be releas	AGFOId
bb:be renew	7Aa@AO
bb:be replac	@NaJ<P
bb:be return	:LEJaN
bb:be seen	XMFL=[
bb:be settl	fK5H7G
bb:be shut	?L;NJl
bb:be spent	3KkJ8?
bb:be taken	Mi+DZE
bb:be test	LN@NHb
bb:be there	VHEK<Z
bb:be used	1EhC2J
bb:be with	JB"ZMa
bb:because you	?F8MCn
bb:bedingungen stand	LK:HKg
bb:bedrag staat	C;LLLc
bb:bedrag van	a1KNML
bb:bedrag vóór	PBEH@Y
bb:been on	KN<NHg
bb:been paid	JNYI_:
bb:been receiv	jOKaB/
bb:before i	eLLLI;
bb:before it	8LE]>e
bb:before midnight	?JNKBb
bb:before the	oDBW"B
bb:before we	aE=aM@
bb:before you	rI.I69
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	<DW>4U
bb:began on	AI6JCp
bb:begin :	GJEK=d
bb:begin on	4DKHgC
bb:beginn {x}	HNbNI>
bb:beginnt am	HK@MJd
bb:begint op	DA@G1q
bb:begleichen sie	gLLEEA
bb:bei uns	YBaNM/
bb:bei zahlung	iNHFC7
bb:beitrag #	=PGLJb
bb:beitrag für	ECIMJc
bb:beitragsrechnung zur	DJLLHc
bb:bescheid vom	IKGKGa
bb:bestellen sie	<H=;^Q
bb:betaal uiterlijk	hLLEA:
bb:betaald op	NB;JJa
bb:betaalt u	ZXIJ<I
bb:betalen op	hAJIL;
bb:betalen voor	@BHHFd
bb:betalen vóór	XGAC8N
bb:betrag am	;^GLIN
bb:betrag dankend	F@KML]
bb:betrag nicht	eFHADB
bb:betrag von	6hLMNM
bb:betrag wird	/ZJMKN
bb:between {x}	<FKJXU
bb:bezahlt am	=JHNNf
bb:bij de	QOY7[9
bb:bij ons	TLNQ4a
bb:bill :	RX@MFK
bb:bill by	^LDI8J
bb:bill date	?@XGC_
bb:bill for	LNBMKb
bb:bill no	AMMNNd
bb:bill period	0DEHGk
bb:bill to	nK=LH5
bb:birth date	JMGNKa
bb:bis #	2G.?3{
bb:bis :	a/aZ"?
bb:bis einschließlich	RIF_N9
bb:bis freitag	]KC_5A
bb:bis längsten	_E@DBN
bb:bis zum	R>ISTL
bb:bis {x}	E?)a6k
bb:bitte bis	Y@OVQ)
bb:bitte zahlen	pMKG=4
bb:bitte überweisen	mLHF<9
bb:bitten um	OIC?a9
bb:bloccato fino	?F7F>p
bb:blood test	GM?Lc>
bb:board meet	IMKN8h
bb:boiler man	<NHLZK
bb:bon #	?G8NDp
bb:bond matur	?H_I?G
bb:book #	FLAO@o
bb:book :	CL<N9l
bb:book before	2L@J5q
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI6L65
bb:bought on	DGDOOc
bb:box #	0=a?9U
bb:breakdown cover	9GLLLa
bb:brest le	JKCMFb
bb:bring a	KJBG;d
bb:bring this	FL:JDi
bb:brought forward	AEKKEe
bb:buchen den	aLMNN=
bb:buchen ihn	8cMMNC
bb:buchen wir	YaAEF(
bb:bus pass	CLhMI9
bb:but only	BMdHV>
bb:by #	H@Za^4
bb:by :	_;GR9P
bb:by bank	AJDLDd
bb:by card	<=CKIk
bb:by close	^I5GFO
bb:by direct	/aEI;Q
bb:by fri	ZJ@WQ;
bb:by itself	5b7KFT
bb:by our	cM>I@F
bb:by paying	qKEF>/
bb:by sat	nNII<5
bb:by the	W8VO=N
bb:by us	7AWD9b
bb:by you	zC4E.1
bb:by your	1EHNFq
bb:by {x}	PC"NBe
bb:c #	SFeE2?
bb:cad account	DIKNNa
bb:caduca :	AGfLF<
bb:caduca el	58eD9H
bb:calendar year	aJCL>G
bb:calendrier des	=HFKCi
bb:call for	cZ]C=8
bb:call on	RA4DTa
bb:call us	JGTUa.
bb:came on	AMGOKc
bb:can ask	;N@G_P
bb:can be	>=Y:<a
bb:can do	2I8ANb
bb:can hold	fH7C5Q
bb:can still	=JWILO
bb:can you	XLZ;R,
bb:can't be	8HuL:-
bb:cancel by	9G6ea0
bb:cancel your	?HGGK^
bb:cancele ante	FM@_IF
bb:cancell on	9HFBLg
bb:cancellation until	CG:3aP
bb:car park	CH@K5m
bb:card #	YF.KJ_
bb:card again	f59KIQ
bb:card and	;KBLaR
bb:card by	X+"U<[
bb:card in	18HHaa
bb:card on	eJ+@EL
bb:card payment	Ga@KHE
bb:card valid	KJkMK7
bb:card you	8DQK]N
bb:cargo a	:W?AHV
bb:cargo en	U]ILL5
bb:carri on	XAF@5Z
bb:carta il	Dg9FHB
bb:carte de	BCdH;V
bb:carte le	:g=GID
bb:cash or	oIJLG3
bb:cash to	VMDM@O
bb:ce lo	ZALIU=
bb:ce montant	aTF@@G
bb:cease on	@DaLED
bb:cease to	<JsL>,
bb:cerrada el	JJKNFa
bb:cerrado el	JIDLBb
bb:certificate is	GMaK<I
bb:certificate valid	NOmOM2
bb:cesserà il	@BUF<T
bb:cette somme	^P@?=L
bb:chang on	XIYLE@
bb:change on	?JGM<i
bb:change your	7EaBc/
bb:charg for	=KHLLf
bb:charg from	@AFKMj
bb:charg on	Sf9BF5
bb:charg to	Fa2HJM
bb:charg {x}	>FTIJU
bb:charge :	]I6E?S
bb:charge for	aB9IBM
bb:charge of	8::DAq
bb:charge {x}	7@?LKp
bb:che il	EF=L>j
bb:che la	?@4Jm9
bb:check account	7XHOMW
bb:check by	rK=@9,
bb:check date	6H>N?u
bb:check in	UG4LZI
bb:check on	cF8NGE
bb:check out	.@OK9a
bb:check up	8I9LQg
bb:check will	8IBEAk
bb:chez vous	:>F=YX
bb:chf #	]4?<@S
bb:chiediamo di	mIII=6
bb:chiuso il	BJBKEd
bb:chèque n	:KOPOg
bb:chèque à	iMHD==
bb:cierra el	P8c@7H
bb:cierra por	CF8H;p
bb:clas :	8F2IWV
bb:class begin	LNLNEa
bb:class start	CMFNJd
bb:classe de	AIAONe
bb:clear by	yJ=E5-
bb:clear it	UOCMX=
bb:clear on	:JFNFl
bb:clos :	8E<N;p
bb:clos balance	BDFLLf
bb:clos for	KI-G/v
bb:clos from	@N>MGr
bb:clos on	68rDFA
bb:clos to	YM+K;g
bb:clos {x}	CM/L>x
bb:close of	]EXB7D
bb:close on	:EYXa=
bb:coach leav	=JEK[R
bb:coche vencimiento	DJCNMa
bb:collect :	==CL7r
bb:collect by	@MDK_K
bb:collect from	C6>LBj
bb:collect it	GCGMaV
bb:collect on	Gl>K9?
bb:collect the	aa?JV9
bb:collect this	6iLNI:
bb:collect your	7=@La^
bb:collect ¤	LbBMLD
bb:come and	3ISKAg
bb:come back	VINL7R
bb:come by	aH>=.[
bb:come down	ZK6LER
bb:come in	aG9[5G
bb:come off	Ian?66
bb:come on	"8,E]^
bb:come out	VO4J<T
bb:come to	BCbFQE
bb:coming up	iAYK>8
bb:commande du	IEEMHi
bb:commenc on	<HOLDY
bb:commenc {x}	BMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[9I
bb:complete the	VN@HZB
bb:compra :	HI@NGh
bb:compte :	4fGK?D
bb:compte de	a;AG?L
bb:compte le	YK@BBQ
bb:compter du	9:KF<q
bb:con #	DY5YIX
bb:con efecto	HD7HGj
bb:con fecha	:D3^6j
bb:con la	I@SQ-j
bb:con scadenza	?JRMJY
bb:con tarjeta	W=;F@]
bb:con valuta	;SFMLa
bb:concepto importe	BJLMLa
bb:concert is	<LIMVT
bb:conclud on	>JmKC7
bb:conclude il	FGhJD8
bb:concluye el	E>fHB>
bb:confirm that	=MBMDf
bb:confirm your	;L<NJd
bb:constaté le	>MKNCg
bb:conto al	JGHLKa
bb:conto entro	5;CB6o
bb:conto il	@oHJD0
bb:contract eindigt	NLlKN4
bb:contract period	NNbMM@
bb:contract runs	LNBKJa
bb:contract with	;KQ?IW
bb:contratto del	;EZJJZ
bb:contratto scade	NMcML@
bb:corso :	FJAM=i
bb:corso dal	LMfML:
bb:corso finisce	HFfMG9
bb:cosa importo	[cHFF/
bb:could start	>IMOFe
bb:could you	lL=B=?
bb:council on	EL@OLa
bb:coupure d'eau	HMKL<d
bb:coupée le	JJINGb
bb:cour jusqu'au	MMrEH.
bb:courrier du	GFFKKe
bb:court jusqu'au	:Ha<TA
bb:court on	1I6KaW
bb:cover ends	CHjLK8
bb:cover from	GIAKIc
bb:cover stop	KNhHL7
bb:cover will	>LUIJR
bb:cover you	CNAIFb
bb:credit card	XH:IIU
bb:credit on	;FBNKk
bb:credit to	YD9K:X
bb:crown court	DN:N[L
bb:cs #	CMIMKc
bb:cuenta ante	QBLK>Z
bb:cuenta de	<qBD??
bb:cumple el	LHjGL7
bb:cuota #	iD>KJ;
bb:current account	I=JMLa
bb:current month	AHFMMe
bb:curso :	FHPH>Z
bb:cut off	nG<H?7
bb:d #	:@_HHJ
bb:d .	<KMMIa
bb:d d	=MINLf
bb:d o	EM6LJm
bb:d'effet :	JKANHf
bb:d'ici au	b2LOS?
bb:d'ici le	Z5/aUB
bb:da lei	@88D^X
bb:da pagare	jHJGF;
bb:da versare	TE=EAU
bb:da {x}	@E:F4q
bb:dagteken :	BJCNFj
bb:dal {x}	O<]8UE
bb:dalle ore	CFFFIb
bb:dan moet	<L?Z,Y
bb:dan op	JHaZC:
bb:dan uiterlijk	9L8YZ7
bb:dance school	HKDLGe
bb:dankend erhalten	F@IML^
bb:dann zu	EHLKLa
bb:dans votre	8;@];g
bb:das geld	cV/)TD
bb:das jahr	a<ACII
bb:das nicht	?HR^O=
bb:dat het	aDD<BK
bb:dat kan	R?QULE
bb:dat op	aA9Z?B
bb:dat uiterlijk	7KAaBQ
bb:data :	X37HTP
bb:data de	GCFNKh
bb:data di	+OaE=Y
bb:date amount	W7IIIN
bb:date and	JNJOBd
bb:date by	lM<LF6
bb:date d'expiration	>G_KJF
bb:date d'échéance	Y[OIG=
bb:date de	(XaICa
bb:date des	GGDMHg
bb:date detail	@HINLg
bb:date du	S[MA<J
bb:date due	]:5DSC
bb:date for	q?SHa"
bb:date gros	7JMNMk
bb:date is	0BLa6Z
bb:date issu	JMGNMa
bb:date item	?JLMIc
bb:date limite	Y7XVAB
bb:date of	:DUHIb
bb:date on	RDZG=J
bb:date s	7H^JBK
bb:date transaction	?HMMJe
bb:date valeur	BCKKJd
bb:date with	lJDME6
bb:date without	aNGMGB
bb:date {x}	d;ZH@<
bb:dated :	;JCLBo
bb:dated as	KNCMMd
bb:datum :	<Q0H%~
bb:datum bedrag	0?ONNp
bb:datum splatnosti	dE@E;@
bb:daté du	=JOOMe
bb:day :	"DM?(o
bb:day before	_a9E9J
bb:day for	a>L>^9
bb:day of	/<Y:.[
bb:day on	/MR^VF
bb:day to	SA0]l"
bb:day with	9JWG6[
bb:days :	f@2L>J
bb:days after	CJBB;f
bb:days ahead	cJELBG
bb:days and	9H^NWH
bb:days before	BaRV:M
bb:days of	AFJG4g
bb:days so	bM8L>O
bb:days that	GKaCQH
bb:dd :	UEDM?_
bb:de #	X7_;3R
bb:de app	DMAa7_
bb:de baja	7DbX3C
bb:de cargo	XN@GAK
bb:de compra	HIDNJe
bb:de compte	HFFLCc
bb:de eerste	SbE?EB
bb:de emisión	@IIMGh
bb:de facturación	CM<G]S
bb:de février	R^OJ8B
bb:de garantie	D^dKJ2
bb:de invierno	@N9I<k
bb:de la	P;A=Ch
bb:de laatste	ESeC>C
bb:de las	@GQ_SC
bb:de location	ELkML7
bb:de nacht	LJGMCf
bb:de nota	J_HL?F
bb:de nous	VIS[B8
bb:de pago	RC9CEX
bb:de paiement	dX@CB=
bb:de premie	YX=CBJ
bb:de printemp	EHADAk
bb:de que	[F:]:M
bb:de su	=mBS5B
bb:de tu	<aaKCC
bb:de validité	DJfIH>
bb:de vencimiento	O4ZJ@O
bb:de verser	dGDIH>
bb:de votre	NpF]W"
bb:de week	FJEL;d
bb:de ¤	eETC5A
bb:deadline :	UA;Mb4
bb:deal on	=K?NLe
bb:dear mr	rAJHB/
bb:debit :	5aIK@R
bb:debit on	YV9H:G
bb:debit order	Kj<LE4
bb:debit your	^_MMM3
bb:decorrenza :	LLBNEf
bb:deduct from	XjFNI2
bb:deduction date	qEGLH/
bb:deel #	Oh:I<5
bb:del #	BEI>bI
bb:del periodo	?LcHFC
bb:del {x}	N9dGFE
bb:delinquent after	j=2HE?
bb:delinquent if	hMJLK7
bb:deliver on	HNIOf=
bb:delivery on	EM@MEc
bb:den betrag	U]FC;D
bb:den ferien	?I>K?i
bb:den vertrag	:G<T[^
bb:deposit by	IF?G]M
bb:deposit date	6EENIo
bb:deposit of	]G@L8N
bb:deposit on	5^BOIT
bb:deposit paid	>NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	bAKL?C
bb:depui le	-B4F8~
bb:der am	;HEMJh
bb:der betrag	^Z>AAB
bb:der vertrag	FE^;BO
bb:dernier délai	EJ=a>P
bb:dernier jour	MCKV/W
bb:derrama #	ba6LF0
bb:derrama para	bIMJJ>
bb:derzeit bis	MOkIL4
bb:des prochain	BA?M@m
bb:des {x}	DMINHd
bb:description charg	@DLLLg
bb:description charge	DJMONc
bb:desde el	KOEN9a
bb:desde las	LM*MIz
bb:detail amount	BKNNMa
bb:detail out	DIINKe
bb:di #	>U@75m
bb:di emissione	DBBMGe
bb:di gennaio	8WCJB[
bb:di pagamento	c@EJHB
bb:di scadenza	1biKL1
bb:di sosta	MNLN=d
bb:di via	JGXL?X
bb:di ¤	GD>L;k
bb:die #	TaZ@>?
bb:die erste	NY:H8[
bb:die karte	CJcH>F
bb:die miete	]HSG@E
bb:die nächste	:U]LW@
bb:die rechnung	dIFGC?
bb:die zeit	FLdLK@
bb:die übrigen	GLFKaB
bb:dies on	TBhH99
bb:direct debit	"c4@K_
bb:dis le	:LVe7:
bb:disappear on	:?]J]>
bb:disdetta del	MLZ:HV
bb:disdetta entro	ELAe>C
bb:disregard the	@NKOJb
bb:dit bedrag	RF@EBZ
bb:divieto di	MNLN=d
bb:do it	:K9R_P
bb:do not	6L:dIY
bb:do so	bK[IT)
bb:dob :	<I;K@q
bb:dob {x}	ILJNMa
bb:doc no	@MJNNd
bb:doen we	4YEF[H
bb:doit nous	YH9Z@L
bb:done by	BM5EaS
bb:done on	2EfJ<F
bb:door by	]L<K:R
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGEGW=
bb:down on	3DZKGa
bb:draft on	7aFNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drop in	QLGL/l
bb:drop it	bI6EU=
bb:drop off	Q>bA8L
bb:dt .	a>8J<P
bb:du #	Q=;JA]
bb:du lundi	FIAH@k
bb:du {x}	DC^G>T
bb:due :	T=e:a'
bb:due after	fI=MMG
bb:due amount	qBMML2
bb:due around	=I:L7k
bb:due back	9C8Ik<
bb:due before	FIaF,Q
bb:due by	KWaCCM
bb:due date	m;8FJ@
bb:due dt	b>DH8E
bb:due for	?7c>@N
bb:due in	;88EMj
bb:due on	a2#GSV
bb:due to	":XCAs
bb:due {x}	179HZl
bb:due ¤	hLMON;
bb:dura hasta	AMa@=L
bb:durata :	GKUG=R
bb:dès le	:>VD<_
bb:débit crédit	GDKKIc
bb:débité le	>eHMK?
bb:début de	GV:L@c
bb:délivrée le	IGBMFb
bb:déposé le	=]?F]A
bb:dépôt :	E<=MGl
bb:día :	2>Q>VO
bb:día de	_:V@/N
bb:día para	WHAeJ1
bb:dû le	U6GL?T
bb:e #	kC?G0F
bb:e .	U]WGB:
bb:e f	MIWL?P
bb:e il	JE<L@f
bb:e la	>79IXb
bb:e mail	8CSRTX
bb:e termijn	S@HMKP
bb:e termina	KNaMHC
bb:each month	5e=LIS
bb:each on	c7MOMB
bb:each payable	cMOOO=
bb:each to	aJFK>N
bb:early bird	=KBMBk
bb:early on	@LBNMc
bb:ee ee	BKFI>c
bb:een envelopje	aLAH:O
bb:een jaar	BWNXY4
bb:effect from	8AaDFO
bb:effect on	9LaLFO
bb:effective :	CM<NFm
bb:effective date	]H&HHR
bb:effective {x}	KKrLL.
bb:einde van	DHn>I6
bb:eindigt op	T<aC@F
bb:einer frist	@Jl5H:
bb:eingang ihrer	ILMIJb
bb:einlösbar bis	8B_=QH
bb:einzahlung bis	dMLLJ=
bb:el #	i<@KE@
bb:el ascensor	aGIIGC
bb:el banco	?h@IE>
bb:el contrato	8Cb;7J
bb:el día	SPZW6C
bb:el importe	RaHC=L
bb:el mart	TE7BQZ
bb:el pasado	AB=MIi
bb:el primer	@a=GEP
bb:el próximo	AaXVM4
bb:el recibo	J]AE:N
bb:el seguro	7EQJFb
bb:el viern	aE7]X-
bb:el {x}	PZE8bF
bb:elle sera	IbGLI@
bb:email of	HNCNMb
bb:emessa il	GFHMFd
bb:emesso il	ACDK@e
bb:emisión :	BICMFj
bb:en #	-DJ=Sm
bb:en congé	DM4><j
bb:en cour	ECk=:A
bb:en cuenta	O[<G^<
bb:en curso	FGbHCB
bb:en dat	8BRDFa
bb:en de	LCAF>c
bb:en dos	aYCI5F
bb:en el	O;HOYM
bb:en is	JIGNBb
bb:en la	SQ"_f9
bb:en ligne	Y@=Da?
bb:en met	QE_VH?
bb:en op	>AYJ[D
bb:en recepción	AC5Ye>
bb:en service	MNDMEc
bb:en su	XI;AMV
bb:en troi	J7KLLa
bb:en tu	Vg:E=5
bb:en vigor	6BWF5[
bb:en vigueur	?HRJ@_
bb:encaissé le	7GLONj
bb:end :	4K@FJf
bb:end date	:FfCF?
bb:end of	g=aV;1
bb:end {x}	?M=JMe
bb:ende :	;F.J;s
bb:ended on	;G0FDr
bb:endet am	0;T_7I
bb:endet mit	BDXG]/
bb:ends :	B<WC<N
bb:ends at	>MaK@I
bb:ends on	'BhQ0F
bb:entgelt für	FHDHJe
bb:entitl to	7K7LGn
bb:entre el	Y7:L=^
bb:entre le	989FW]
bb:entro :	@IeLL3
bb:entro il	^%;T_A
bb:entro {x}	ZW)UGP
bb:envelope by	eLIKN9
bb:er ist	VD?F>^
bb:er op	fA>A<F
bb:erlischt am	:Ala<,
bb:erstmal am	ChALK9
bb:es am	RC<H7i
bb:es el	_DEO_9
bb:escrito hasta	IK<STP
bb:est en	=JDE;h
bb:est fermé	KNCNJb
bb:est garanti	HIAL?e
bb:est valable	CMuJ@-
bb:est à	b>I?d2
bb:estará en	><7KAr
bb:estimat delivery	AFBJ@e
bb:estratto conto	FDDKIg
bb:et le	VaLEV>
bb:eur fällig	_:FOKM
bb:euro è	d=BLEF
bb:exam :	GMENbA
bb:exigible le	nO:F@3
bb:exp .	>@HFC^
bb:expect it	CLEH=c
bb:expect the	OLCH?Y
bb:expect to	-H7E1x
bb:expir :	UBaD<>
bb:expir at	:NcNNE
bb:expir on	,AbF=M
bb:expiration :	;BpJ@1
bb:expiration date	6ANFCY
bb:expiration le	LKaMJ@
bb:expire le	;=]E.L
bb:expire on	1CBJeP
bb:expiry :	?HPHBV
bb:expiry date	,@kEBC
bb:expiry of	FKpMM0
bb:f #	PC@LFX
bb:f .	JG_JZ>
bb:factura #	2@GLHq
bb:factura del	?GCEaG
bb:facturación :	EN>NLe
bb:facture #	6EGLJr
bb:facture du	EAKMKj
bb:facture n	CFHOMh
bb:factuur #	LABKJa
bb:factuur van	X9EIHQ
bb:faire parvenir	jFKC@:
bb:fait le	?FYK<S
bb:fait à	EA1G3s
bb:fall due	k?HC3=
bb:fall on	_?+F=K
bb:fase #	DJ@NFk
bb:fattura #	?AGLIt
bb:fattura del	=C[KDN
bb:fattura n	JIKOOb
bb:fecha :	%Q8E5y
bb:fecha concepto	EEMMLb
bb:fecha de	AKR;OY
bb:fecha del	FM@HEk
bb:fecha límite	a<TY?:
bb:fecha tope	f64W5A
bb:fee for	?MCMFe
bb:fee letter	AMNONa
bb:fee period	>HDLMf
bb:fees are	aJCMIG
bb:fees for	cKALL@
bb:fell due	?F;K?g
bb:ferme du	MNAOMb
bb:fermé du	KL:MKj
bb:fermé le	JKDKEe
bb:fermée le	FHHMDc
bb:fibre #	CJPMIa
bb:file :	=AIMLa
bb:fill in	BNHLe=
bb:fin de	N:s::2
bb:fin le	I@Q3;X
bb:final balance	Y^GNJ3
bb:final bill	5KKLHk
bb:final date	uGANF-
bb:final day	IFVI:Q
bb:final instalment	MC@MK]
bb:finaliza el	BHmGH4
bb:fine if	mMHLF5
bb:fine of	hJCL@>
bb:finisce il	A8iE;>
bb:finish by	5G'G2z
bb:finish on	?=uB>7
bb:finit le	FDlAA5
bb:fino a	RFN[0L
bb:fino al	O4SRLM
bb:first aid	:DZK:Q
bb:first day	E>&FJm
bb:first half	O<LMDW
bb:first instalment	T]NMN7
bb:first lesson	=<=FlC
bb:first of	gO@LGB
bb:first on	Jb7J?N
bb:first one	f[@M><
bb:first payment	Q*>JCa
bb:first quarter	U<GLKQ
bb:first time	N[=KIO
bb:fissata per	@BFDcI
bb:fixed for	AL2MaX
bb:fixed rate	9DeMKG
bb:fixed until	?LTKGS
bb:flat #	OHQK=V
bb:flat on	5K>KhC
bb:flight from	KNGOLa
bb:fois .	O8LMMX
bb:fois le	?gTKB9
bb:follow :	T^CL@F
bb:follow by	9H?I9k
bb:for #	?6WYHW
bb:for :	+@THhI
bb:for a	5aKPXP
bb:for all	<^[Ka5
bb:for another	;LZI9S
bb:for anyone	?MEM>f
bb:for by	CNCK<d
bb:for free	=FhLW3
bb:for good	bFLJBA
bb:for it	dY&?%M
bb:for jury	MOFOaB
bb:for new	?B4MGn
bb:for one	<KOMHX
bb:for our	;L^L?V
bb:for payment	b<@J?D
bb:for renewal	>>[>CO
bb:for service	6LhM<<
bb:for the	]L6DE[
bb:for three	FObMHA
bb:for twelve	IKELJa
bb:for two	9ETYCO
bb:for which	]LZ]H4
bb:for you	P=_?k1
bb:for your	b6UFDE
bb:for {x}	WC.JRT
bb:for ¤	N>8Q7^
bb:force since	LN?OMa
bb:form #	UJ@I4U
bb:form back	CNKZa1
bb:form by	XF<SKM
bb:form of	CGFNDh
bb:form to	?NKGQU
bb:forward to	QMFIaB
bb:fr #	FIJNIa
bb:fr .	X_8K8A
bb:frai de	7JLNHk
bb:free cancellation	CG93[U
bb:free entry	7ERJ>Z
bb:free for	EL5N5s
bb:free of	FI^FX@
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ8A@[
bb:frist von	@Jl5H:
bb:from #	(@6GbZ
bb:from :	FM9NJl
bb:from monday	=JAKIg
bb:from sunday	>JLLIg
bb:from the	>OK@kD
bb:from us	NGM90_
bb:from you	s3NZU"
bb:from your	hb@@41
bb:from {x}	DDpEA>
bb:from ¤	CKMOMc
bb:full amount	nLGKH3
bb:full by	aJ>IAK
bb:fund by	TMAE8Y
bb:further to	<D;LGn
bb:fv #	<FaKFK
bb:fällig :	TBaHV+
bb:fällig am	p5QCN3
bb:fällig betrag	%zMNN7
bb:fällig gewesen	6<@LFl
bb:fällig werden	Q]6F73
bb:fällig zum	I<CKI^
bb:fälligkeit :	cLZIC/
bb:fälligkeit betrag	x"JKJ8
bb:fälligkeit grundsteuer	e=KJJ<
bb:fälligkeit {x}	eGKNM<
bb:fälligkeiten :	iFJMH:
bb:fälligkeitstag :	S>?HAV
bb:février :	R^7L8K
bb:für #	Z=R]Y8
bb:für das	QLOa;B
bb:für den	#WNGQ_
bb:für die	5?RH2l
bb:für ihre	^MaHE>
bb:für januar	DaFMNF
bb:g #	<E]KJN
bb:gaat in	G95EEp
bb:gaat op	:e4GDP
bb:galette des	GIMN7k
bb:gas used	KO=ONe
bb:gate on	BLANEg
bb:gave on	HNEKCh
bb:geb .	ADDJCp
bb:geben sie	;KVYN;
bb:geht am	<=dEJM
bb:geht bis	HHYa0A
bb:gekauft am	AF=LAi
bb:geld bis	HLIEaK
bb:geld ist	7GFJEj
bb:geld nicht	WF:?Fa
bb:geldig t	DKJ>?Y
bb:geldig tot	BGTD=U
bb:geldig van	LIaKKE
bb:geldt tot	7HKAWR
bb:geliefert am	BIGNMd
bb:general meet	?LENSW
bb:gesendet :	GG?G=j
bb:gesloten op	FH?J9o
bb:get it	PK6?XU
bb:get the	aJ^L8@
bb:get your	FI9CfF
bb:get ¤	iNNME8
bb:gibt es	8G8DMf
bb:gift card	3@;JBq
bb:gift of	@ZSONI
bb:gilt bis	:Ia65U
bb:gilt noch	JNkKG5
bb:give you	gJMA7G
bb:go back	0I;M<v
bb:go on	O^JE7L
bb:go out	FWPL?U
bb:go to	N=4@Jd
bb:go up	663H;z
bb:goes back	8C?KDk
bb:goes off	3i6GEK
bb:goes on	3DLJ<c
bb:goes out	Vc'JAA
bb:goes up	4A=LCp
bb:going to	V<NJBV
bb:good after	8L[a<J
bb:good for	9LgLBE
bb:good on	aEMI>C
bb:good through	,?^F?M
bb:good till	?MBMGc
bb:good to	9GOK>[
bb:good until	)FTERP
bb:got it	[M>E=T
bb:got your	1GGNHo
bb:graag uiterlijk	cMIGAD
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHENH@
bb:guarantee on	DKkMK7
bb:gültig ab	LI2KHp
bb:gültig bis	@Ib?6I
bb:h #	XHXJ5L
bb:haben bis	[L===[
bb:haben sie	9G?J@k
bb:haben wir	[;W=SI
bb:haben zu	_JMMJ@
bb:had your	aH<IAP
bb:half on	aaFNF=
bb:half price	7K<K=k
bb:half term	SJ4F3c
bb:half year	^DPG?E
bb:half yearly	9AILFo
bb:half ¤	YYJLF>
bb:hall on	7LENWX
bb:hand by	LKXaR5
bb:hand in	DK[Aj2
bb:hand it	AJ=I9m
bb:hand on	^MAL>L
bb:hand out	RG6DDa
bb:hand over	SG<J?]
bb:hanno tempo	3L9G9m
bb:has been	[F=TSL
bb:has not	PLBD5[
bb:has to	^BQS?H
bb:has until	*L->]]
bb:hasta :	VHZ5-M
bb:hasta el	Q,IXYH
bb:hasta las	BKpIC3
bb:hat am	AI?LDi
bb:have a	@M=YZJ
bb:have been	>JUB?a
bb:have it	LG4SK^
bb:have not	CK[F<a
bb:have paid	?MCMLf
bb:have the	JBK/Bb
bb:have this	pMKJ6:
bb:have to	VCS3c8
bb:have until	mE3aN5
bb:have written	GNJMLb
bb:have your	]DUaK8
bb:he has	;NIN?i
bb:health form	DMIIe6
bb:hear on	LLCM@_
bb:hebben uw	HCBFBg
bb:held on	9LGN5u
bb:held until	f?*F6K
bb:here by	vK9D07
bb:here on	EK=NbI
bb:het bedrag	aJ;>;M
bb:het eerst	;eCFAI
bb:het nieuwe	=e@]<<
bb:het ons	@I_SE8
bb:het uiterlijk	B@?^Z:
bb:hij is	BJFH>g
bb:him by	;HECTb
bb:history :	@I>M_J
bb:hogar #	=IBMNi
bb:hold for	8KgJ>F
bb:hold it	aF8IMS
bb:hold on	@JWG?Y
bb:hold the	fNKOM<
bb:hold until	7I_E5N
bb:holiday :	HKaLGK
bb:home on	aJ4KYD
bb:hope to	XKAI9U
bb:hp #	KK=LMc
bb:hygienist visit	BJCMj5
bb:höhe von	b?DMJD
bb:i #	G=hE=;
bb:i e	W^[IC3
bb:i have	jLII<C
bb:i lavori	DKBGJd
bb:i will	[F6LFO
bb:i'm away	DMBLFd
bb:if it	NJBQ9a
bb:if not	?GX6^L
bb:if paid	^E=GCJ
bb:if this	]IR>HG
bb:if we	bDZ,];
bb:if you	1?=HBw
bb:if you'd	aJ@Jd0
bb:if your	6MC[C^
bb:if ¤	WA9A=W
bb:ignore the	7KEKCk
bb:ihn bis	aKBBW:
bb:ihnen bis	UH??1a
bb:ihnen das	=K>QaL
bb:ihnen wird	NNFN>e
bb:ihr abo	KMo:G7
bb:ihr konto	8EELLg
bb:ihr schutz	CGgKI9
bb:ihr vertrag	=H8>En
bb:ihre kündigung	@J7b;a
bb:ihre letzte	:GFJ@i
bb:ihrem konto	S[FIH?
bb:il bonifico	MI==<_
bb:il contratto	=]^8AD
bb:il corso	DHFF;f
bb:il est	KIRE<X
bb:il pagamento	eADB=D
bb:il primo	GGaJ@L
bb:il prossimo	dV9G4D
bb:il rinnovo	?J?l77
bb:il saldo	iA9DB;
bb:il se	G]_HH6
bb:il suo	O9e<Q?
bb:il tecnico	FDBJcA
bb:il tuo	CFeLC@
bb:il vous	?BB[<_
bb:il {x}	_:N@?P
bb:im vorau	SFBG@S
bb:immer zum	e?=JID
bb:importe ante	WLHD>P
bb:in #	daF>R<
bb:in :	DKIN;g
bb:in a	dKBI3V
bb:in advance	_E@KFI
bb:in and	VNDLZ@
bb:in any	CK:FGe
bb:in at	XH=H^A
bb:in balance	@IJNKh
bb:in before	aMJLZ:
bb:in by	lC#NX4
bb:in conto	;WIKAQ
bb:in corso	9;w>:1
bb:in data	6Z<J>W
bb:in de	-I(JY^
bb:in der	.B[LKY
bb:in dienst	IJGNDe
bb:in een	aLAH:O
bb:in effect	GNHK@]
bb:in for	YH9K?[
bb:in force	3BbA2N
bb:in full	V?5F=_
bb:in my	VMZZN3
bb:in on	X;1G*a
bb:in one	mF?LC6
bb:in our	_F;]-J
bb:in studio	@>JSa=
bb:in the	T?1CiI
bb:in three	98BKKp
bb:in twee	aMNOM?
bb:in vigore	EKAH>d
bb:in writ	:K3ai'
bb:in your	"?QNUj
bb:incasso van	D4KNNm
bb:includ in	I9=MK_
bb:inicia el	A=[JBO
bb:inicio :	IIFL8m
bb:inspection :	LNCOIc
bb:inspection due	;BjDA0
bb:installment due	5ENNIl
bb:installment of	eHEOOA
bb:installment ¤	jKKOM8
bb:instalment :	o7MNN7
bb:instalment are	kHKNF:
bb:instalment of	Y;DJJP
bb:instead of	JE5I=m
bb:insurance is	?JWK[F
bb:insurance you	IMfON<
bb:interest paid	=NBOMj
bb:interest rate	3DNNMc
bb:into a	aFPHI@
bb:into the	ZF8IDR
bb:into your	(7AJD~
bb:inv #	<JJNLi
bb:invitiamo a	cNIJK=
bb:invoice #	9FIKFp
bb:invoice date	IGAJJd
bb:invoice of	BMNONa
bb:is asked	uKCKG)
bb:is being	3HEG?e
bb:is book	)DAJW^
bb:is by	TJ4Cc?
bb:is charg	5h;MEA
bb:is clos	,J'J4~
bb:is coming	?HXMRV
bb:is dated	8J]IGQ
bb:is due	aLNCRA
bb:is effective	<KCOHh
bb:is er	CJBI?c
bb:is fixed	GN=NaI
bb:is free	>H;L7n
bb:is gesloten	KL>MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K:L
bb:is in	:BOU5a
bb:is left	a[UMG1
bb:is made	WK8LHa
bb:is need	WH.HYZ
bb:is no	8KKIA^
bb:is not	=DWB@Z
bb:is now	aI@JXH
bb:is on	"N+?kV
bb:is only	<KaG7K
bb:is op	5%:;jZ
bb:is open	NJ3J[W
bb:is over	"[eF8J
bb:is paid	mJXIF2
bb:is payable	e=9KCF
bb:is plann	W?CL@W
bb:is receiv	IK=HJ^
bb:is register	LOiMG8
bb:is requir	9JTJB^
bb:is shut	;N3M@q
bb:is still	MM=NKZ
bb:is taken	_X@NE<
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNPa:5
bb:is up	">oC0D
bb:is valid	6KUG?T
bb:is van	DNWM@V
bb:is want	cLINJ?
bb:is your	GCqF2?
bb:is ¤	KS=LEX
bb:issu :	FLAMIg
bb:issu by	BJ[H;O
bb:issu on	JL2NKr
bb:issue :	7KKLJk
bb:issue date	)DHKCw
bb:issue of	?FPJIU
bb:ist ab	GH;L5p
bb:ist am	Y6"8aT
bb:ist bis	>FP8l;
bb:ist der	W?9ZDU
bb:ist die	dH?M@B
bb:ist fällig	Z<]M;9
bb:ist mit	JCaA=I
bb:ist vom	LOBN>k
bb:it :	WMbLF1
bb:it again	6_ANPR
bb:it arriv	dMFIK6
bb:it at	aJ]K8=
bb:it back	EHa<NN
bb:it before	SAL6CZ
bb:it by	T><HVS
bb:it can	7NkH8@
bb:it come	AJeMJ@
bb:it ends	>Hw9B+
bb:it from	Y75E:[
bb:it has	NKaD/M
bb:it in	b@LYAA
bb:it is	Z=c^F/
bb:it must	DL6CeO
bb:it no	aL:8]9
bb:it off	eCZCV-
bb:it open	>NVNFW
bb:it out	UB.BMY
bb:it reach	nNHE;8
bb:it runs	?JnFJ3
bb:it should	OLDK9_
bb:it stop	7MaCLJ
bb:it to	a=L9LI
bb:it until	NC?@iA
bb:it up	lIGR?9
bb:it was	7]FL?^
bb:it will	*=NF5d
bb:it'll be	%Y8HT[
bb:item amount	@MNNMb
bb:its door	;J<K>p
bb:its end	EMlLL8
bb:jaar en	JKoKG1
bb:jaar tot	JMaG>K
bb:je #	^RLNN@
bb:je dat	]K>H=Z
bb:je op	BAEKDg
bb:jour pour	MJ;_T<
bb:junta del	8EBIP^
bb:junta extraordinaria	CKGNKa
bb:junta ordinaria	JGGKn1
bb:jury service	@K]Ma>
bb:jusqu'au :	AHa_<.
bb:jusqu'au {x}	IM5W_K
bb:just after	MS>IJS
bb:k #	]CIJ?M
bb:kan t	=G:cQH
bb:kan tot	VD"ad7
bb:kan weer	MLBX@a
bb:keep it	G@ZHc3
bb:keep the	^ISJ;M
bb:keep your	sG6K90
bb:keer ¤	_ZGJK7
bb:keys on	?IeL8E
bb:kindly pay	cNNOL?
bb:klasse #	:H<L_R
bb:km h	IMIOIb
bb:know by	.HRT^1
bb:kommt am	4K4AXU
bb:komt op	a@:Ja=
bb:konto ab	=bNNOC
bb:kr by	fMDLE;
bb:ksh #	hA<K9A
bb:kun je	LG<Fi3
bb:kundennummer #	AJGMIh
bb:kunt u	9L,6aa
bb:können sie	XJWLQ(
bb:kündbar bis	:C)u:3
bb:kündigen sie	9M5o8>
bb:kündigung bis	JNCaDA
bb:kündigung muss	CN9j:=
bb:kündigung spätesten	GLCaMC
bb:kündigung vom	NNE>Jh
bb:kündigungstermin :	DJ;eA@
bb:l #	HG:MKn
bb:l'assemblée générale	?FCIWR
bb:la app	VG8cM2
bb:la baja	AI;aBS
bb:la calle	FGZK@V
bb:la cotisation	7bFMLN
bb:la cuenta	]c@E2>
bb:la cuota	]a>H??
bb:la date	S<UB@O
bb:la disdetta	AI;jE;
bb:la facciamo	HIDKCb
bb:la factura	=DHLKk
bb:la facture	AHELKg
bb:la garanzia	@AUGBX
bb:la junta	2>5G_U
bb:la ley	FF8D?n
bb:la loi	ILHNLa
bb:la mairie	]IHH9]
bb:la mitad	]^CI@7
bb:la piscina	GJEKBc
bb:la polizza	J>ME9]
bb:la preghiamo	hJHD=;
bb:la primera	dT>K@:
bb:la prossima	8]AFYK
bb:la prova	BDVI@Q
bb:la próxima	9]?FOL
bb:la période	EJbJHD
bb:la renovación	5=Tc6<
bb:la scala	@EBLWU
bb:la semana	GG@K?h
bb:la solicitud	@KWE9W
bb:la somma	YCB@4Z
bb:la sua	2FZ<LW
bb:la última	=HX?[C
bb:laat het	AJYWJ:
bb:laatste dag	3DdY2@
bb:laatste op	E:M]YB
bb:lady day	SL;KFX
bb:lang op	=HECMa
bb:laps on	1CKEAa
bb:lapse on	5HNIFZ
bb:las #	;IkG<=
bb:las clas	EH:HYQ
bb:las obra	FG@J:i
bb:last date	lADFj"
bb:last day	G;WM[F
bb:last done	FK=KBe
bb:last instalment	4AFKIl
bb:last on	^N?NFE
bb:last one	L9aGBP
bb:last payment	?@DKFe
bb:last service	@MBJEc
bb:last until	4HmF:A
bb:late fee	8FJNKj
bb:later than	]BIQX=
bb:latest by	ZLT=U.
bb:laufzeit bis	GKc6@L
bb:le :	O>]R3K
bb:le avant	UL9[R7
bb:le bail	GJcHF@
bb:le contrat	AJi>C@
bb:le mardi	@E>HcH
bb:le montant	aWHCH=
bb:le premier	:IFGDd
bb:le prochain	@cGMGG
bb:le vendredi	RC1GVZ
bb:le verrà	:aDG@X
bb:le virement	?@HIHh
bb:le {x}	_JJPj,
bb:lease expir	OOjON6
bb:lease is	2aKLGN
bb:lease on	;LEG^U
bb:lease term	@KQJLV
bb:leav the	(TX9<_
bb:leav us	8E?EDl
bb:leav your	tV4CF(
bb:leave begin	IJELFd
bb:leave it	pC<C33
bb:leave your	Hb<AHD
bb:left #	CMhNI8
bb:left the	9JhC5J
bb:left us	JNGNIa
bb:lesson on	aLDKBF
bb:let me	DM:Fk6
bb:let the	NJZ:b:
bb:let us	bIQVJ+
bb:let you	5JaA1Z
bb:letter of	;HCJDn
bb:letzte frist	qB>DU)
bb:letzter tag	2CB_6[
bb:ley #	CD5CAq
bb:licence is	KOeNM<
bb:licence was	MM@NN_
bb:lieu le	?c9FYD
bb:lift out	IK:NIj
bb:like to	dI=YX9
bb:limite de	[?H^GB
bb:line rental	>DLLI_
bb:list for	:K;EMa
bb:livré le	IJDMDd
bb:llega hasta	MMdIH<
bb:lo dica	5FLYPC
bb:lock in	:I_N@R
bb:lodg by	HJBKg4
bb:lodg with	FD>JOb
bb:loi du	GHCLEe
bb:longer be	@LUMIO
bb:look after	_L_LB=
bb:look again	?LKL[Q
bb:look at	*H8EYn
bb:look for	NFCK9a
bb:look forward	QMFIbA
bb:look out	HE:I5f
bb:loopt af	F/gGCE
bb:loopt t	;GT9:T
bb:loopt tot	TG[<:K
bb:los #	_:];:N
bb:los días	]F:HIT
bb:lot #	4I?MIq
bb:lyon le	FJDMGf
bb:läuft am	D9^ABK
bb:läuft bis	CGC;Ag
bb:läuft noch	JN@MMc
bb:m .	L8W?7W
bb:maak het	oECG<4
bb:made by	EKJNcG
bb:made on	NEPL@V
bb:mail by	8J<=Cj
bb:mail date	HJ;HGh
bb:mail to	IOAMEf
bb:mail you	6KFLCm
bb:make payment	eLLOL=
bb:make your	7J:EfW
bb:matur on	5DfG<B
bb:maturity date	0BkE?;
bb:may use	JOaMAI
bb:me before	[NB^<B
bb:me by	kJ8HGA
bb:me have	JNIIb9
bb:me know	<N<HdG
bb:me la	YH_G@4
bb:me li	bJDEZ3
bb:me lo	mCSR6.
bb:meet :	:IDIHa
bb:meet is	<KILbD
bb:meet on	UF<JVM
bb:melden sie	=LE;l6
bb:member #	CG<LLg
bb:membership runs	OOjJN9
bb:membership will	JEb@LJ
bb:membership year	HMmIK3
bb:mensualité :	aYCKI4
bb:merci de	aH2S[*
bb:mese y	GDfHI>
bb:mesi prima	@JZY88
bb:met de	9A8G^Y
bb:meter read	9B?HLf
bb:mi #	RLGL:]
bb:mid term	IO8NGl
bb:midnight on	NF_F>F
bb:minimum term	2GgGG@
bb:minut of	DIHM@d
bb:mir bis	gJ8O4B
bb:mise en	<HAJAm
bb:mit #	S]?JBO
bb:mit dem	(lOI;B
bb:mit der	gMIEh/
bb:mit einer	@Jl5H:
bb:mo {x}	BKDKAd
bb:moet uiterlijk	ZLJ:_9
bb:moet uw	@NDT.a
bb:mois avant	GIk5G<
bb:monate bis	GKU@GQ
bb:money by	dJ6;3O
bb:money in	nMIJ=/
bb:money is	_JBM?I
bb:money on	eD>M<C
bb:month :	2FDHHk
bb:month and	GMkLL4
bb:month before	OLRX>>
bb:month commenc	8FRJIW
bb:month ending	>FWIGO
bb:month of	?KWGHU
bb:month start	]^EMH:
bb:month to	=KPJJW
bb:month until	:?JKBf
bb:mot due	<GmH49
bb:mot runs	KMgNK9
bb:motor insurance	LJ:DDg
bb:move in	[G@M>R
bb:move to	SK7I-h
bb:moved out	CMRG?Y
bb:moved to	>A:FaW
bb:muss bis	WI9V_-
bb:muss uns	EOBW:a
bb:must be	[CXB^0
bb:must end	>L8FJi
bb:must have	KHh_@"
bb:must reach	DF*[RX
bb:must receive	dNJRI9
bb:must tell	AM9RSW
bb:muy tarde	N;R[9I
bb:más tardar	[;6ZM@
bb:más tarde	aHDL[?
bb:möglich bis	8E5][S
bb:müssen sie	THdB<:
bb:n #	Ja=A7R
bb:n .	7WULHS
bb:n a	eE;JFA
bb:n º	@B@KIh
bb:n'est pas	jBEID7
bb:nach dem	X;MICO
bb:nach den	?I>K?i
bb:nacht van	LJGMCf
bb:name :	@K?N?m
bb:namur le	IJANId
bb:nata il	FFBIAh
bb:nato il	GHFLAf
bb:nd half	aXKNG5
bb:nd payment	HaOOO9
bb:need before	@JSB9a
bb:need by	M=Z0]'
bb:need it	eK:W.K
bb:need not	-M=MHt
bb:need the	dJZc.-
bb:need your	IF:Jn4
bb:net #	aB@ICD
bb:new amount	<<KNNj
bb:new one	[C6HUS
bb:new plan	<jDML5
bb:new price	SaaL<.
bb:new rate	4Q8NLj
bb:new tariff	IF>NKa
bb:new year	GG0K]P
bb:next bill	N-^H>K
bb:next check	*>mE%U
bb:next inspection	49c>KF
bb:next instalment	_[?LE7
bb:next meet	3FDICe
bb:next meter	CGJN:h
bb:next on	aYDNC:
bb:next payment	AF:EBg
bb:next read	JH>NYP
bb:next schedul	AAFL>l
bb:next service	79VGVI
bb:next statement	>9GM>l
bb:nicht bis	l@.V?:
bb:nicht kündigen	BJfE?=
bb:nicht tun	>aU=BS
bb:niet betaald	fIYCF7
bb:niet dan	;AIH@f
bb:niet op	DH@G?g
bb:niet vóór	aI6[L@
bb:night of	=L;K9l
bb:no #	FNLNLa
bb:no .	4BI?Zc
bb:no :	CMF^;U
bb:no good	:LQWTM
bb:no later	ZBGTV?
bb:no lesson	9MFLAi
bb:no lo	CLUa?D
bb:no longer	;IeIEE
bb:no más	aHDL[?
bb:no school	BM?H6n
bb:no se	I?>?cR
bb:noch bis	'Ec2AW
bb:nog tot	MFTO<Y
bb:non oltre	cFHS@A
bb:noon on	_DZTS1
bb:nos bureaux	HLCJDd
bb:not after	hKEHL2
bb:not be	2EaB3[
bb:not later	RFQ8TL
bb:not paid	uM4HF1
bb:not reach	XMDD7P
bb:not want	HOLb@G
bb:nota #	O>MNOV
bb:nota van	NMLNHa
bb:noth is	CE5L?k
bb:noth to	5IHMKm
bb:notice :	=CX<c@
bb:notice by	DNFf<@
bb:notice date	DKDCHj
bb:notice issu	EMKEHc
bb:notice of	EJACKi
bb:notice to	9KRf:G
bb:notificato il	GFEHDf
bb:notre technicien	DL?KUU
bb:nous au	7M5iJ:
bb:nous avant	6L8[V<
bb:nous faire	aHLGGC
bb:nous le	AIaYM6
bb:nous ne	aK=O@F
bb:nous parvenir	OI9ZSF
bb:nous vous	OZ8=2_
bb:now due	bIHNEC
bb:nr .	<@eJBJ
bb:number #	aKOL9J
bb:number :	.J8M@w
bb:number by	SJ=Ca@
bb:number on	KI?LSY
bb:numero del	DGTH?X
bb:nur bis	9GF8S^
bb:nur noch	:Lc?;O
bb:nur vom	LOBNMb
bb:ny #	fCNOL;
bb:nächste abbuchung	AaSIH8
bb:né le	HIEIFe
bb:née le	IIFLGf
bb:o b	EM6LJl
bb:o por	JGTYX-
bb:of #	RWBC?S
bb:of account	DHCIJh
bb:of assessment	HLGMLa
bb:of birth	KMINMc
bb:of busines	VEQE?N
bb:of charge	<AXEWL
bb:of chf	cMOOO=
bb:of cover	=GTIHS
bb:of each	:d=LIP
bb:of expiry	;GeII@
bb:of grace	kI@CH3
bb:of hire	DLaNFE
bb:of inspection	MOEOMa
bb:of issue	^G:IGO
bb:of it	PKVI];
bb:of its	GOeOP<
bb:of op	_CYG5D
bb:of our	6L9IdO
bb:of payment	Y7HKHL
bb:of registration	AM:NMl
bb:of rs	O]?LBM
bb:of service	>JPKGY
bb:of term	[JbIM:
bb:of the	8<_N[O
bb:of these	N9bMK<
bb:of this	F<QD;a
bb:of which	EHlNJ3
bb:of work	GM6NJl
bb:of your	[YHHY8
bb:of {x}	YFAJ;Y
bb:off for	aJ<LEO
bb:off from	CL8LGl
bb:off if	@JGKCd
bb:off on	MZf8-=
bb:off the	+CdWaD
bb:off to	HI>E:d
bb:off your	jfDC?,
bb:offic are	CNGNJb
bb:office :	TJEM<^
bb:office by	AIU^a0
bb:office clos	[H4D+Z
bb:office hour	AMKOJd
bb:office is	YN2G:^
bb:office no	SN@W:S
bb:office on	5HDNAp
bb:office until	]M[H0K
bb:offre valable	JL@JGa
bb:oggetto :	FJLL@^
bb:ohne abzug	jGFIG8
bb:om op	;AVg:4
bb:on :	'4FCQb
bb:on account	h7HMM@
bb:on all	DK7L>l
bb:on file	IYLG?P
bb:on friday	UHlG::
bb:on from	CLDNLg
bb:on it	ZL[L4J
bb:on monday	HY3DOY
bb:on our	WGZH;E
bb:on sale	@J9J>o
bb:on sat	GJ<LcD
bb:on saturday	MSTIo0
bb:on sunday	]B=J[B
bb:on the	RB[<UF
bb:on this	5JcIVA
bb:on thur	:KDL9q
bb:on thursday	VEQDj1
bb:on to	<FNCUW
bb:on tuesday	X<3Da@
bb:on until	8JLJ@_
bb:on vous	G@AEVZ
bb:on wednesday	IA7Gr@
bb:on your	;[f@PA
bb:on {x}	PE8OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Qa:MGL
bb:one with	dE?L^6
bb:one year	=KLIFZ
bb:online before	aMHKW:
bb:online by	[H>@XB
bb:online from	AKIM>h
bb:only until	@LbG@K
bb:ons kantoor	IH?G?g
bb:ons uiterlijk	<KZ>^?
bb:ontvangen op	_W??<B
bb:onze monteur	IKILc@
bb:onze reken	hJJH?9
bb:op :	;QI@cB
bb:op de	Y[WEJ>
bb:op donderdag	BFEHcD
bb:op het	5C2<3t
bb:op maandag	AE8ZQU
bb:op onze	pABC98
bb:op uw	7ZME5Y
bb:op vrijdag	W8^DMB
bb:op vóór	BMCaV;
bb:op zaterdag	:CFCTV
bb:op {x}	KPJFaE
bb:open again	EOKOFe
bb:open balance	5IIMLr
bb:open day	UJ@KZF
bb:open for	/LOL7l
bb:open from	XL9HbC
bb:open on	-J1J%~
bb:open to	eK5MDJ
bb:open {x}	<N=N_M
bb:opgemaakt op	DEFNHe
bb:opzeggen kan	CJPb17
bb:or about	@YAL<b
bb:or after	+T+FDx
bb:or before	c=OaM3
bb:or by	YMHI:R
bb:or in	lNMMJ4
bb:or just	QR>HIO
bb:or transfer	pIKKH4
bb:order :	P<XMJN
bb:order before	4H9E<o
bb:order by	2DLEJg
bb:order date	:aFNIF
bb:order of	ALJNIg
bb:order plac	>GBLVV
bb:order until	CJbK:C
bb:ore #	4=aa4I
bb:other half	jLLMB7
bb:other ¤	_@LOKG
bb:ou virement	aKMLL?
bb:our account	lHDEB9
bb:our client	fJ@GB@
bb:our hand	WLJ[<G
bb:our invoice	aNNMM@
bb:our office	<JZ<M[
bb:our reminder	<MKOJf
bb:our term	XL<LIZ
bb:our van	?NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IiL8<
bb:out at	/EINGo
bb:out by	7MaD[L
bb:out for	O<3F+i
bb:out in	7D8J^c
bb:out of	SX8Ak=
bb:out on	S5RE8Y
bb:out to	9AOF=i
bb:out {x}	SI5NFb
bb:ouvert le	LMDLDc
bb:over #	/GUHdK
bb:over on	+4^E8Z
bb:over the	NKEJ=_
bb:over vóór	UG>G=X
bb:overzicht van	I5GLLk
bb:owe by	bOOOIB
bb:owe ¤	;GNNNf
bb:p #	:D9LaS
bb:pagabile entro	RBA?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	SaAIE=
bb:pagar en	mEKDA6
bb:pagare entro	fGFGCE
bb:pagata il	?GHNLf
bb:pagato il	8C@MLo
bb:pagato in	HIFMHb
bb:page #	*G9LKz
bb:pago :	VH;C@S
bb:pago de	j=KNK<
bb:paid at	iNENF:
bb:paid by	MD-I@e
bb:paid for	OLcH?B
bb:paid in	ZK?LIM
bb:paid no	aNKJI@
bb:paid not	aODONA
bb:paid on	]E+GBQ
bb:paid out	8L8NKp
bb:paid plan	ZH8GKU
bb:paid to	<G[IDP
bb:paid until	fMYJJ,
bb:paid up	WLxCA%
bb:paid with	1D=MJt
bb:paid within	oMFNF3
bb:paid you	LK8@Aj
bb:paid ¤	:KCOLl
bb:paiement :	TU:GEM
bb:papier :	GD>MAj
bb:par carte	_>HECV
bb:par chèque	E>KKKe
bb:par la	>hDKF<
bb:par mois	@b9HCO
bb:para el	c1%HPL
bb:parent even	3JAI+|
bb:parish hall	RNKN;a
bb:part and	?KUMFQ
bb:part eur	hMNNJ7
bb:part of	S>UJ?N
bb:part until	kFcHD-
bb:parte il	7OTG=a
bb:partir del	AGVG@Z
bb:partir du	9D/DB}
bb:party on	aKEMCG
bb:parvenir pour	TJKN9W
bb:pas de	LI9R<b
bb:pass is	FMdLJ>
bb:pass on	BLCONg
bb:passport expir	JM4LAm
bb:passé le	9AVH:_
bb:past due	hJ@MK?
bb:patient :	<FAKaU
bb:patiënt :	IMGOJd
bb:pay :	rGCMM1
bb:pay at	nLLL?7
bb:pay before	VB<BAQ
bb:pay by	mWCC78
bb:pay date	,6@JJy
bb:pay in	mDFLG6
bb:pay it	C@EI=g
bb:pay me	eNOOO<
bb:pay no	mNKFJ6
bb:pay noth	1MFNLp
bb:pay of	<lION?
bb:pay online	wJII@*
bb:pay period	?K>LMn
bb:pay the	aA>G<N
bb:pay until	4JaMHc
bb:pay within	AJJNIa
bb:pay without	fMDIF<
bb:pay you	"IJMH~
bb:pay your	k?>K?<
bb:pay ¤	~@HLL)
bb:payable by	E]>E@Y
bb:payable jusqu'au	cCEIL@
bb:payable on	g8?HHB
bb:payable to	&BAI=z
bb:payer au	c?HCED
bb:payer avant	F@>CB_
bb:payer pour	U=IIER
bb:paying the	YH>J<M
bb:payment #	e3HNLB
bb:payment :	X]:F@D
bb:payment by	hPGF??
bb:payment date	?7HLMg
bb:payment due	UF>F8V
bb:payment is	7a6JCf
bb:payment must	MHA2)a
bb:payment of	/^?EAk
bb:payment on	M^<GII
bb:payment plan	[D7AEO
bb:payment receiv	0GNMNs
bb:payment to	<BGJDk
bb:payment will	@TVMIW
bb:payment ¤	HiHNN:
bb:paypal on	O6IOM]
bb:pension on	7eFNGA
bb:per il	~W=R+&
bb:per la	;=5abA
bb:per non	:L@i9A
bb:per person	EMNOCf
bb:period :	6HLF?c
bb:period cover	CMFMIa
bb:period end	:L;LNg
bb:period ending	L:KEH[
bb:period of	ZEaEH>
bb:period {x}	4HcEHJ
bb:periode #	LODNNa
bb:periode :	GL:YE[
bb:periode {x}	FI%GH|
bb:periodo :	=KJLCa
bb:periodo de	@LUMGR
bb:periodo facturado	GJKNMa
bb:periodo voluntario	YB7HGP
bb:periodo {x}	?G'IH}
bb:permit for	JNaMID
bb:período voluntario	dD>HIC
bb:phone by	JMDW7b
bb:photo of	;N?Km4
bb:piano lesson	XC=J=Q
bb:pick up	6[(EdT
bb:più tardi	H<8^WG
bb:plac on	>LDM;m
bb:place at	DNFNAc
bb:place de	@DfG>I
bb:place on	4I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE4YZ1
bb:plan renew	::@bAa
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Eb9B'T
bb:plazo #	M<KLIX
bb:plazo de	qA:GB<
bb:please bring	dNCHF;
bb:please by	GMHbI8
bb:please do	_N<HJ@
bb:please let	TM@VP?
bb:please pay	aGLKFI
bb:please remit	bNKNLE
bb:please return	PNB_K5
bb:please send	aHCH?[
bb:please settle	fNILAF
bb:please tell	EMM=g;
bb:pls pay	aMKNM=
bb:plus tard	T?GTWE
bb:po box	<CTHDV
bb:policy effective	GM3JMl
bb:policy expiry	JNaONA
bb:policy hp	KK=LMc
bb:policy period	CFkDE;
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VF:EKi
bb:polizza scade	AIgND?
bb:poll day	ALFK>e
bb:pool is	NOCOJa
bb:por el	;fBHZ<
bb:por escrito	EI:ZSL
bb:por la	=F?YBd
bb:por obra	IMALGg
bb:por transferencia	BBIABf
bb:por vacacion	FNCIGa
bb:por ¤	?ZJMKR
bb:portal by	7HVUVE
bb:post by	LK=G<a
bb:post on	FJDMIe
bb:post to	CLFNCb
bb:pour la	Y>XD8X
bb:pour le	r*#:e-
bb:pour les	5K@ER[
bb:pour toute	2H59Gk
bb:preghiamo di	hHCC7I
bb:preisgarantie bis	EJ^@8K
bb:premie ¤	?PKNOa
bb:premis on	8Jj?=?
bb:premium of	a]@LG:
bb:premium ¤	]A?LJL
bb:prend fin	<EiFB?
bb:prepar :	GNFNIb
bb:present cover	LNfOO;
bb:previou balance	:HNNOg
bb:price held	:KCNGi
bb:price is	_Z+JaG
bb:price until	7HQJ>^
bb:price ¤	8YGNNT
bb:prima del	LFOJ/c
bb:prima rata	N?JMLV
bb:print on	cLJMD@
bb:prise d'effet	LKANId
bb:prochain prélèvement	^UGLC5
bb:prochain relevé	D>FJ5i
bb:prochain versement	2X>K9a
bb:promoción válida	JM@MLb
bb:proof of	:L8@p2
bb:prot .	GHEOLe
bb:prova di	BFgKF;
bb:provvedere entro	aLBB=S
bb:prélevé le	;iILM8
bb:prélevé sur	IaNON@
bb:prélevée le	@cILLC
bb:prélèvement :	]EHJ<X
bb:prélèvement du	B5LLFl
bb:prélèvement le	TU=AFJ
bb:prévenez nous	>NCO[A
bb:próximo recibo	AnCGG0
bb:période :	KI:NLj
bb:période du	GL8NNp
bb:période facturée	MMEOLb
bb:période {x}	HL@NMg
bb:q #	<JENBi
bb:quarter due	iINNJ7
bb:que el	9Aa@LS
bb:que la	]@TDU@
bb:que le	:<=X<h
bb:que lo	RFGfD?
bb:que nos	;IAab9
bb:que se	4:_?<d
bb:que vous	AD:I;k
bb:r #	ZXAB0L
bb:rabi #	:>VFaA
bb:rata #	ON:F<W
bb:rata entro	cJKKCA
bb:rata fr	KbINL;
bb:rata ¤	jMOOM7
bb:rate #	o(III8
bb:rate of	:ISNL[
bb:rate on	1OfMIA
bb:re :	7LCLDo
bb:reach the	LHN_T<
bb:reach us	aC3BZI
bb:reach you	&J/>/~
bb:reach your	59FLAr
bb:read :	aFKNAJ
bb:read by	DOC>h;
bb:read date	DMHOLc
bb:read on	<KANXZ
bb:receipt #	HMLOFd
bb:receipt for	:JIMMj
bb:receiv :	>IMLHk
bb:receiv by	aH<Ub,
bb:receiv it	@NKH?c
bb:receiv on	7JD]G]
bb:receiv with	4MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	^J?>Z:
bb:recepción o	aLDaH?
bb:rechnung #	9NIMKl
bb:rechnung vom	IKMNMa
bb:rechnungsdatum :	BJGLGg
bb:rechnungszeitraum :	FLJMJa
bb:recibido su	FKHMKb
bb:recibimo su	AE?WId
bb:recibo de	C5EJEm
bb:record date	;LENHk
bb:ref :	=G<JDn
bb:refund to	<MBMKg
bb:refusée le	FCFKJb
bb:register on	IM>N=l
bb:registration :	NNEMBa
bb:registration expir	@ISKNQ
bb:registrato il	FFDLCg
bb:reken op	[R>LEI
bb:releas on	GJ=MI^
bb:relevé de	9@7?Ol
bb:relevé du	M>HNJa
bb:remain balance	gNJOO9
bb:reminder :	@IKOId
bb:remit by	bMLMKA
bb:ren #	;BXGDQ
bb:rendez vous	7IEHHa
bb:rendre le	6E;Fn5
bb:renew automatically	@<HVGa
bb:renew by	QLh'1C
bb:renew for	LN?XIa
bb:renew on	OV2/<c
bb:renew your	>GTL=]
bb:renewal date	7]c3D8
bb:renewal on	;DPDFY
bb:renouvelle le	IKc?L=
bb:renovación :	<_MV>@
bb:renovación automática	D?2ZIf
bb:rent account	HBBLHb
bb:rent due	GCJN@_
bb:rent is	d^8G9>
bb:reopen on	?K@L@m
bb:replac the	CJ=LHh
bb:reply by	;DNKFa
bb:reply to	=M9>Df
bb:report on	BMFO:n
bb:reprend le	@?LKAg
bb:reprise des	:JDL_J
bb:request to	aM>WGC
bb:requir by	VEdD;0
bb:requir to	GI]85T
bb:restmüll #	FKMOLb
bb:retir on	EL9NDh
bb:return by	BNHLcA
bb:return for	<L;KWa
bb:return submitt	KNLM>e
bb:return the	8Ma=OV
bb:return this	ZF3eAJ
bb:return to	7M@BiN
bb:reward expir	<JfNN<
bb:reçu le	.BaEE_
bb:rhône énergie	HIFKHg
bb:riceverà sul	CBLJFa
bb:right to	8KBGaQ
bb:rijbewij is	OOcNK<
bb:rilasciata il	KK>NIg
bb:rilasciato il	II=L@k
bb:ring us	7NF8n5
bb:road is	=KFK@d
bb:road tax	IJhK?;
bb:roll over	?I1JHq
bb:room #	+F9CdX
bb:round on	EG>HVV
bb:rs #	LP=D1^
bb:rs .	v=7IS.
bb:rt #	:FGLGi
bb:rufen sie	BNY>^B
bb:run of	5KROLf
bb:run out	]JiL;.
bb:runs from	CF8LFp
bb:runs out	M@~EC*
bb:runs to	/>DB8f
bb:runs until	@IR>5Y
bb:runs {x}	CK5MIm
bb:régler avant	iJCEAB
bb:réglée le	A7LKKg
bb:résiliation avant	CLAbH?
bb:s :	:HZKDM
bb:s ¤	o>3GE8
bb:s'achève le	EFrC@-
bb:s'arrête le	HHbJEA
bb:sa #	FOINIa
bb:sagen sie	4L<_UA
bb:salary on	RP=NJR
bb:saldare entro	eMJHG?
bb:sale el	E8:HWa
bb:sale of	GNBOMa
bb:sale until	LNDLEb
bb:salt road	GNJNFe
bb:salvo que	DK<h?=
bb:sans frai	8K7Pf>
bb:sat {x}	?K=M[M
bb:saving account	Z[>MI@
bb:saving on	BCGLEf
bb:say yes	;H79_T
bb:scade il	LYa;^"
bb:scadenza :	_/^A>5
bb:scaduta il	3=BLIt
bb:scadute il	8EDNLi
bb:scaduto il	=H>LAk
bb:schedul for	OOAI=W
bb:schedul read	BFINHd
bb:schedule of	eBKMJ=
bb:school office	hOGJH7
bb:schriftlich bis	GN?aQ;
bb:schrijven we	;d48:P
bb:se abonará	K5AA7d
bb:se acaba	]E_IG4
bb:se ha	@I=JFd
bb:se il	l?8>A?
bb:se la	98>_XL
bb:se le	Qj6>6>
bb:se lo	3:?DBr
bb:se non	e?OWK%
bb:se paga	gHLII:
bb:se renouvelle	IKc?L=
bb:se renueva	CN7DKa
bb:se termine	4?d<>I
bb:se tiendra	EF>J=h
bb:season #	CMAMEf
bb:season on	9LIAAa
bb:season ticket	GKbF8J
bb:second half	iEHKE:
bb:second payment	cENOM>
bb:seconda rata	I>ILK^
bb:secretary by	MNDS^9
bb:see it	NJ@LB]
bb:see you	CJNL.h
bb:seguro coche	DJCNMa
bb:seit dem	IL?MFh
bb:send a	ML]Ea0
bb:send back	?NFLl6
bb:send by	MJ@I3b
bb:send it	XCS:6^
bb:send the	bLILX3
bb:send us	PH6Va8
bb:send your	9EFI?l
bb:sent :	LLHI4i
bb:sera coupée	@KDNCg
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	EGeFGB
bb:server #	BGINOa
bb:servic on	?N>NHh
bb:service :	<KOG9[
bb:service charge	b7/E>V
bb:service date	,DfB8G
bb:service due	<C^JNE
bb:service from	JM8NHm
bb:service on	MJKL8^
bb:service period	JN9MKj
bb:será el	:KKBCc
bb:session #	9><Gf?
bb:session :	EJEL0j
bb:session from	IOJOLa
bb:session {x}	YJ=N?X
bb:set for	aG@ISD
bb:set up	a=:D7W
bb:settl at	[L?M@L
bb:settl by	aFAE9I
bb:settle by	bJAF=H
bb:settle it	fNGD@@
bb:settle up	gNAKA?
bb:settlement date	f?BJH<
bb:shall be	:ZRC9]
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	KG>J;a
bb:should be	UDD>IU
bb:should have	5KBK:q
bb:should reach	,L:;__
bb:show on	JZ@L@U
bb:shown are	9G;LGh
bb:shut to	FNBOIb
bb:si conclude	EFmGB3
bb:si no	i>=UT8
bb:si vous	SF6a7P
bb:si è	@J:FYa
bb:sie #	iLIHN<
bb:sie am	SS.=Ja
bb:sie bis	@>JbMH
bb:sie bitte	@JT_M5
bb:sie den	WC0We3
bb:sie die	RH6]PI
bb:sie haben	TD2R1]
bb:sie ihn	aIY;J3
bb:sie in	dH??;J
bb:sie können	UN4MXW
bb:sie mir	dMCSE;
bb:sie sich	0Z75aT
bb:sie sie	VM=V^7
bb:sie so	@FLMMc
bb:sie uns	HBTKa5
bb:sig ra	IJDKCd
bb:sign before	DN>JQY
bb:sign by	;KBGQ]
bb:sign for	BILL:e
bb:sign on	TI9JA[
bb:sign up	8IMA0l
bb:signé le	CAMJ;d
bb:since {x}	JOaNN@
bb:sind bis	SI:>bC
bb:sino al	TAeB7:
bb:six month	8F;CfH
bb:slip by	:M<aa4
bb:so aus	@FLMMc
bb:so by	CI3OcM
bb:so on	JWaLB=
bb:so the	LGJC=Z
bb:so we	aI]IJ9
bb:so you	VKVJ=K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWC64
bb:solde au	:BCLKl
bb:somme avant	gMIHI9
bb:somme pour	bMMLLA
bb:son terme	HJjJI6
bb:son échéance	UEaELD
bb:sont à	WHB@[D
bb:sort it	gLCH>D
bb:souscrit le	LJ=JJf
bb:spedito il	AIHJ?g
bb:spend it	4JbAHL
bb:spend ¤	=KDNBh
bb:splatnosti :	YHBG@M
bb:spring term	aI<KJM
bb:spätesten am	Y9-gQ;
bb:st of	jILON8
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZIEe
bb:staat uiterlijk	;AJDFh
bb:stand order	P^>HXB
bb:start :	CH>K;m
bb:start again	U9=J4Z
bb:start date	9JLKBc
bb:start of	dI-JHM
bb:start on	HX>I3b
bb:start {x}	KKuK?.
bb:statement clos	GKCMMc
bb:statement date	-HHLC|
bb:statement for	@M;NLi
bb:statement period	KO?MNh
bb:statement will	DEANHf
bb:statement {x}	HMEMHg
bb:stay up	CN4MDn
bb:still be	9KV<OP
bb:still unpaid	oJELH1
bb:stop it	aNA_;>
bb:stop on	L;h"2C
bb:stop work	=Dc<BF
bb:stopt op	KGhAE9
bb:stopt uw	<BKXBW
bb:street on	IKINFa
bb:su abono	GLoGB2
bb:su contrato	S?VE:T
bb:su cuenta	Kd>?4J
bb:su pago	<?KMLj
bb:su póliza	9DFCCe
bb:su seguro	FDAHMc
bb:su tarjeta	TGcD>K
bb:su transferencia	aBJNMD
bb:subscription renew	Ch=EL:
bb:suite à	<@CIBp
bb:sul conto	PVFE;T
bb:sul suo	;DGHBh
bb:sulla carta	7d772^
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IFgB>@
bb:suo conto	6_CF<P
bb:sur le	R?VFQM
bb:sur les	@@MOLe
bb:sur votre	@X,RJT
bb:swept on	=LEOLg
bb:switch off	??MaEI
bb:séjour du	LK=NLh
bb:t m	L5OXSI
bb:table for	BMBMdD
bb:take it	WC?Di6
bb:take place	.G=L4{
bb:take the	O:<J7k
bb:take this	S.]LES
bb:take ¤	<oDJN5
bb:taken by	,5c>PU
bb:taken from	9f?NKR
bb:taken on	a]-E2B
bb:taken out	A^;OMT
bb:tard le	Q?IUVF
bb:tardar el	[<7TOF
bb:tarde el	M<Pb6B
bb:tardi il	QCAPa>
bb:tarihi :	eA5E;A
bb:tarjeta el	VH;IFZ
bb:tax #	3J9MFt
bb:tax for	<KYMLO
bb:tax invoice	CLKLIh
bb:tax on	GXaLB@
bb:tax return	<NBM[Q
bb:tax year	5H%JI~
bb:tb #	CHGKMc
bb:te betalen	Q<CCFU
bb:te lo	4?4<?r
bb:te storten	oEJIA1
bb:te voldoen	V8?FFS
bb:te zeggen	<E?h>;
bb:teilen aus	1DCKMq
bb:teilen sie	;NUKW?
bb:tell the	6I<VKa
bb:tell us	5H-iZ"
bb:tell you	<NGJGg
bb:tempo fino	aE-:RP
bb:ten laatste	f8IXS2
bb:tenancy is	FMmNL3
bb:tenancy start	GNDOMc
bb:term #	Q>=GEh
bb:term :	N>VAQN
bb:term begin	BL?N?q
bb:term ends	?HQD?U
bb:term is	<KaJDG
bb:term of	:KAJGe
bb:term on	4JkMJ?
bb:term start	IOEOAg
bb:term {x}	9JZKCM
bb:terme :	@BZJAL
bb:terme le	IJgJI9
bb:termijn #	aa>KC2
bb:termin :	QB8I=a
bb:termin ist	XJ=JVG
bb:termina el	P4f?<?
bb:termina il	>BW?<T
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	YHX@W0
bb:termine le	4?d<>I
bb:termine per	^G9^C;
bb:test :	DN;GV_
bb:test from	KN<MEd
bb:test is	DG9LfD
bb:test on	<K7K8t
bb:th and	]B:NTF
bb:th instalment	gCLNN9
bb:than #	DK8aUS
bb:thank for	4GJKAo
bb:that is	aB>Y[=
bb:that it	eK]DJ-
bb:that make	IFXH8U
bb:that the	1J:GYf
bb:that was	QBDI>Y
bb:that you	bGUT<=
bb:that your	9GiD9D
bb:the #	^P?B-P
bb:the account	g<>a98
bb:the agm	QJ<G7^
bb:the agreement	3I^a8J
bb:the amount	dNNON=
bb:the annual	7LTLaE
bb:the assessment	aNJNIF
bb:the bank	X70<NV
bb:the board	3J>HYc
bb:the boiler	:G3J?n
bb:the book	aCXIg-
bb:the budget	DLKOKe
bb:the car	QFdH;=
bb:the card	"dJ?GY
bb:the cash	BK9K5n
bb:the charge	HMCMIc
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NG9HUS
bb:the concert	TI>IHW
bb:the contract	UNU@KL
bb:the corn	@NLNGd
bb:the council	@ERD4c
bb:the county	aH>LCY
bb:the course	=KUKIa
bb:the court	dA-GEJ
bb:the current	@LWH]C
bb:the date	cD6D7H
bb:the day	ec<aD1
bb:the desk	DERZ@U
bb:the difference	L^@I;N
bb:the door	;@FLHk
bb:the draw	<LDNDl
bb:the enclos	?MBJSU
bb:the end	aE[X@8
bb:the fee	RD@KTS
bb:the final	3aQMBV
bb:the first	Pa@ELL
bb:the flat	,ITHOV
bb:the follow	RGIN_:
bb:the form	bLBCAP
bb:the free	?CdM=G
bb:the full	aIEJ:P
bb:the gate	6KXI8_
bb:the green	7K<GVa
bb:the half	0LaKJa
bb:the hall	3K=L1t
bb:the hear	aJ4@GR
bb:the holiday	]I[H9B
bb:the house	[GMF>K
bb:the hut	YL=L_A
bb:the instalment	_?DJFH
bb:the insurer	6GVHF^
bb:the issue	?FRIHT
bb:the key	^LLL?F
bb:the landlord	ZM>ICW
bb:the last	TVd<"D
bb:the late	;MLNHf
bb:the latest	iIAa78
bb:the lease	:KUE[J
bb:the library	[LSL0V
bb:the licence	>NjMH;
bb:the lift	?LKNGd
bb:the lock	>LPK^H
bb:the lot	^MGL>K
bb:the mail	3J^<1_
bb:the money	~>@6#3
bb:the month	nADE>B
bb:the museum	?JGG^Y
bb:the new	2Ua>IQ
bb:the next	Ia"W,j
bb:the night	;KVJ6Y
bb:the notice	_J>;TF
bb:the office	UF-YWB
bb:the old	GVLH6Y
bb:the one	"T^G6d
bb:the open	bM5MPL
bb:the other	gDEEW=
bb:the parish	eMXLB9
bb:the parti	KKTJ?S
bb:the payment	<aDM@X
bb:the plan	;>_Q?K
bb:the policy	<KZWEL
bb:the pool	:JbD:K
bb:the portal	DL7IeG
bb:the post	6JEKNh
bb:the premis	8Kj@;?
bb:the present	?ClGM7
bb:the price	?MHOMa
bb:the public	<J>NBk
bb:the register	_NaL<;
bb:the remain	eLJNE?
bb:the rest	bG:K5L
bb:the room	aE_D89
bb:the same	c[>H4B
bb:the season	-KER;g
bb:the second	lKGLA6
bb:the secretary	SMBX]6
bb:the shar	UM=Ha?
bb:the shed	8B[KUW
bb:the shop	OI,HU]
bb:the sign	:KAaIL
bb:the slip	7MZ@YK
bb:the statement	@NaONG
bb:the sum	iFGLI;
bb:the summer	;LIV<d
bb:the tenancy	<MgNL?
bb:the term	VJgJE:
bb:the third	XKAL]@
bb:the time	XKdCY6
bb:the treasurer	VL?J;Y
bb:the two	;I:N>m
bb:the unit	ALeI>;
bb:the water	:MGM?f
bb:the wedd	WK>K:T
bb:the week	XE9X2Q
bb:the whole	_NYLF;
bb:the work	AMBM=h
bb:the year	U@IE5W
bb:the ¤	II?F1c
bb:there by	MN4H7d
bb:there is	9JNKEe
bb:this amount	DKLNFa
bb:this bill	RI=K?a
bb:this by	zb?FE"
bb:this card	4G;_^J
bb:this certificate	MOdNK;
bb:this estimate	3I8G@p
bb:this form	:KDF:l
bb:this is	gK@LF?
bb:this lease	HIaGID
bb:this letter	=DZE>Z
bb:this month	LB:HG^
bb:this must	lLBID8
bb:this notice	@K9IEm
bb:this one	aLgV@2
bb:this price	(BKCaV
bb:this slip	YIVaM5
bb:this sum	dJCNBE
bb:this time	]HEI?I
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SWMFQ
bb:this year	fK8LGN
bb:three days	UM>MBS
bb:three installment	hMMOO7
bb:three year	FOhLG:
bb:through :	6GgD>A
bb:through on	LB2LF_
bb:through the	UKXY8O
bb:through to	=MYG@P
bb:through your	S==F[T
bb:ticket #	:JTK2c
bb:ticket is	?MEN>b
bb:tiendra le	GH@LGa
bb:tiene hasta	eL@[@2
bb:tiene que	ZE;@QN
bb:till #	;KaHCJ
bb:time :	SK?G5d
bb:time on	][aC86
bb:time up	]MBTU;
bb:tip :	HLCLAe
bb:title title	FNGNJa
bb:to #	<=a>"a
bb:to :	WEfE9=
bb:to a	8HZK:R
bb:to an	<JSJGT
bb:to any	QM8Fb<
bb:to appear	CO@N:l
bb:to be	{7APb"
bb:to change	3E;>q2
bb:to clear	]NEJ9V
bb:to collect	DBNNMf
bb:to come	[?U>IH
bb:to date	lLTIA3
bb:to finish	3M(E9w
bb:to follow	GK=H8b
bb:to get	CL9DQ^
bb:to give	RKRW2Z
bb:to have	kI^DF-
bb:to hold	aMINBF
bb:to its	1GaF:L
bb:to keep	NaQIZ>
bb:to know	?KC_U?
bb:to leave	5<R_5Q
bb:to look	<L>K_R
bb:to make	NI>IDZ
bb:to me	eL>SGA
bb:to midnight	WMkMJ1
bb:to mr	VM=Ai6
bb:to our	AH=JEl
bb:to pay	PV,A3X
bb:to reach	oE27V-
bb:to remain	KLiD?8
bb:to renew	DH8XKa
bb:to say	YLKaP5
bb:to see	jJ9IY5
bb:to send	QH@I6g
bb:to stay	NLmK?.
bb:to stop	JCG_,a
bb:to the	aI9KaB
bb:to this	<L:JkA
bb:to us	jF=OW6
bb:to you	">Q?@~
bb:to your	5N-@=z
bb:to ¤	AV=L@_
bb:told us	CL@ZWP
bb:top #	DK>NKg
bb:top up	L^U?5G
bb:tot #	KNA[_;
bb:tot en	QE_VH?
bb:total #	J<@GHa
bb:total amount	gFHLI=
bb:total due	Nc@IE;
bb:total to	jKPPP7
bb:total ¤	39LNMo
bb:town hall	aKHN>P
bb:train #	ZN=GA]
bb:train on	EL:JFj
bb:transfer by	nFLLG6
bb:transfer on	BIIMMb
bb:treasurer by	lNBL=7
bb:trial of	CIsNL-
bb:trip date	@JcMFB
bb:troi rivièr	IKALHa
bb:try again	SFHK?U
bb:tu peux	aMFIAC
bb:tu tarjeta	6l?IJ:
bb:tuesday from	ILJMEa
bb:turn #	9DbFDG
bb:turn off	<C7jID
bb:tussen {x}	DF?IdB
bb:twelve month	=LlHG;
bb:two days	Ba2L>a
bb:two month	RL_O@>
bb:two year	@KrLD1
bb:u dit	iEIKB;
bb:u het	_ECU8J
bb:u hierover	CCEKCf
bb:u kunt	VGaJF<
bb:u nog	aNQFa9
bb:u tot	UNH:c;
bb:u vóór	0IaXDR
bb:uit de	DF8GaM
bb:uiterlijk op	c8WJS:
bb:uiterlijk {x}	TD4MUP
bb:uiterste betaaldatum	c7JEKC
bb:uiterste datum	b?Ba9=
bb:ultimo giorno	b;ZL?1
bb:um #	GMIaL=
bb:um ausgleich	_HIE<T
bb:um ein	INEbLG
bb:um überweisung	iMMLK5
bb:un an	=G^?@N
bb:un anno	HJBP>a
bb:una telefonata	D?ZWBC
bb:und #	iKKNH;
bb:und am	R:<I7h
bb:und die	5]>]^:
bb:und zwar	YTMY3E
bb:under the	a=8?;P
bb:unica soluzione	eCDKIE
bb:unit #	)DOCWc
bb:unles we	QC,fW/
bb:unles you	<>0pR0
bb:unles ¤	jM@KH:
bb:unpaid after	QH?JHU
bb:unpaid on	kIFMH5
bb:uns bis	L?&]TH
bb:uns das	OZ?aA@
bb:uns den	GNHCb@
bb:until #	.MII;j
bb:until :	;GR=1W
bb:until the	]J@Z.U
bb:until {x}	?J4KWa
bb:up :	aG=L7R
bb:up at	6LNG9e
bb:up before	TG4H?e
bb:up by	lAB92S
bb:up front	aMIMMB
bb:up in	HNIOKa
bb:up on	11p>%P
bb:up the	iH>MD9
bb:up to	L?aNY@
bb:up until	AK)Fai
bb:up with	a?7G,V
bb:us a	9M<[f7
bb:us before	WJ(4eM
bb:us by	TDBbV4
bb:us have	iJ=BP.
bb:us in	BLEMIf
bb:us is	9KcH?G
bb:us know	;KVZM9
bb:us no	UM6^O<
bb:us on	G6HM"k
bb:us the	SJ5A]L
bb:us to	]J:U]0
bb:us until	2J>PKc
bb:us your	;K;@cK
bb:use by	,DVAA^
bb:use code	7K5A[X
bb:use it	1EeE1R
bb:use them	>KlI95
bb:used by	<LbF>K
bb:used until	GNmLC3
bb:used up	;M_H@P
bb:uur en	IMHMg:
bb:uw aanvullende	>=T:AY
bb:uw betal	Q-9H:d
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	4Q9G<i
bb:uw rijbewij	OOdNK<
bb:v #	CIaGIG
bb:v .	BJ@NDi
bb:vacacion del	LOBOKb
bb:valable du	GHbKGB
bb:valable jusqu'au	4@N:I]
bb:vale fino	ELsG9.
bb:valid for	<L_LEM
bb:valid till	^IFLaI
bb:valid to	EEaE?C
bb:valid until	>FME<[
bb:valid up	HNiJK7
bb:valid upto	@BMKJW
bb:valid {x}	EJCLIa
bb:valida fino	[K^H>6
bb:validity :	CGUG<S
bb:validité :	CJgIG<
bb:valido fino	;J_F@K
bb:valt op	?DiFFE
bb:value date	NE?LDa
bb:van #	=FbG]<
bb:van de	J9RRaD
bb:van februari	Xb?KG:
bb:van het	;AS;SZ
bb:van je	[aNK?9
bb:van uw	K]VE0F
bb:van {x}	IGP<=]
bb:van ¤	C=4CAl
bb:vanaf {x}	JJCJAk
bb:vast tot	<B]Y@J
bb:vehicle is	AOfN^4
bb:vence :	A@fLDU
bb:vence el	a'e@66
bb:vencimiento :	UMC@]E
bb:venció el	GC9KEi
bb:verfällt am	9@nIA3
bb:verliert am	IGiKE6
bb:verloopt op	E<aFDM
bb:verlängert sich	E@^B@W
bb:vers le	959GTe
bb:versato il	CHMOIb
bb:versement #	[7KMNI
bb:versement :	48BL;q
bb:versé le	9>GLFp
bb:vertrag :	MNAMMb
bb:vertrag bis	CMTQZ/
bb:vertrag läuft	JDDCFb
bb:vertragsende :	CDZ?BN
bb:vervaldag :	_2?G?P
bb:vervaldata :	aDFNLD
bb:vervaldatum :	nN3KK*
bb:vervallen op	<BgKE?
bb:vervalt op	S?[GCJ
bb:verwachten wij	j?JLA9
bb:vigencia :	X@aG?A
bb:vigente hasta	HLcHE@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng2
bb:virement avant	aNLHHC
bb:viré sur	E4LNLl
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MO^
bb:visit of	eJEN;@
bb:visit {x}	VNAN:a
bb:void after	1BlH:@
bb:volgende termijn	hMJMH5
bb:voluntario :	aF8HHK
bb:vom {x}	JHSC3Z
bb:von #	K3F3:p
bb:von ihnen	aH=JCF
bb:von ihrem	VVKLL=
bb:von {x}	<MVKFQ
bb:voor :	8J7?7t
bb:voor de	79I9WZ
bb:voor het	4fFUKL
bb:voor uw	=ABJ?j
bb:vor dem	ZEW<6Q
bb:voraussichtlich am	CIGNFc
bb:votre abonnement	NJQI<V
bb:votre banque	PO?IFV
bb:votre carte	/[]?TI
bb:votre chèque	dGGH:C
bb:votre compte	>a5MEJ
bb:votre contrat	J@RM<V
bb:votre espace	<APa:F
bb:votre facture	IEMNMb
bb:votre part	KIOaa0
bb:vous est	9HCKXQ
bb:vous le	M7]A?V
bb:vous nous	dFADV>
bb:vous pouvez	CFKhM%
bb:vous recevrez	3EHG>m
bb:vous sera	9:HJ:p
bb:vous seront	@GJNLc
bb:voyage à	JNFO>j
bb:vto .	l2YIB4
bb:válida del	KNANMb
bb:válida hasta	=J]A?O
bb:válido hasta	?L]=<P
bb:vóór of	_CYG5D
bb:w e	MIWL?P
bb:wage on	^T8K:F
bb:want by	YJ6@MS
bb:want it	fKE>a0
bb:want to	@JSNOY
bb:war am	@HAHYS
bb:ward #	DGDMGh
bb:was cancell	OO2LNo
bb:was due	>E=L9o
bb:was issu	ONDOMa
bb:was last	HL7LDm
bb:was on	;L?LGk
bb:was op	MGGKGa
bb:was paid	1NHOMo
bb:was payable	=MOOOd
bb:was taken	C8BOIo
bb:was to	>N@NEm
bb:wash machine	BK^M>Z
bb:wasser wird	DC=JBk
bb:water on	9J5K;r
bb:we af	AWdK86
bb:we are	RE6C@b
bb:we can	XE-VFU
bb:we close	PM?^S=
bb:we collect	NgKNK9
bb:we don't	PJ8Kb>
bb:we expect	iFGKAA
bb:we got	9KINIh
bb:we had	2^AJC]
bb:we have	UUK:MO
bb:we haven't	XKaA?;
bb:we hear	+HIhO@
bb:we hebben	EEJJFc
bb:we hold	TG>IN[
bb:we hope	[LKK>L
bb:we inspect	BMDNFg
bb:we keep	aJOKY3
bb:we last	DG<L@i
bb:we look	VLJN@U
bb:we must	WK3e82
bb:we need	X@=a]"
bb:we op	-nA@.R
bb:we receiv	3DJLFu
bb:we receive	^H@P[5
bb:we schrijven	aSEJJ?
bb:we shall	^aVF4<
bb:we want	KJ?FB]
bb:we will	T9LB4[
bb:we wrote	@J?MKk
bb:we'll be	[@GN7X
bb:we'll collect	WaLM@6
bb:we'll debit	9iNON;
bb:we'll have	d?L>8H
bb:we'll keep	U@TIZ8
bb:we'll send	ACAJ<l
bb:we'll take	a@AJLL
bb:we'll try	c;<I?K
bb:we're clos	9MaIAQ
bb:we're shut	2LIMJn
bb:we've had	dNFXC6
bb:week #	EK4G[W
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	:B;KHp
bb:week from	CMIOKf
bb:week of	)F7J<~
bb:week to	ANFMFd
bb:week van	FJEL;d
bb:weekend :	DM>NJe
bb:wenn sie	BJ:WSW
bb:wenn wir	SZVTE4
bb:went out	IB<LIi
bb:went through	=LEOOf
bb:werden :	S]4D72
bb:were due	5KMOJk
bb:wet van	LJBKHd
bb:weten vóór	IM7La?
bb:what is	e[8MH4
bb:what you	cG9TR;
bb:when :	Xe5FP@
bb:when the	_GUJ=C
bb:when we	e?BLID
bb:when you	n@+E4I
bb:which is	bAGK7M
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	MSSE@Q
bb:which will	6X6OaI
bb:which would	?NONLa
bb:which you	OK[Fa>
bb:wie gewohnt	:kKLI7
bb:wie immer	ZL=EGQ
bb:wieder am	?HDH4m
bb:wij hebben	U?AHCW
bb:wij maken	.AJKHr
bb:wij moeten	E=a[Y3
bb:wij op	^;BK=U
bb:wij schrijven	YSNON;
bb:wij zijn	IGEK?j
bb:will be	"]U@?k
bb:will bring	>KCL6i
bb:will call	9GTJRP
bb:will cease	@FfK@>
bb:will come	H4NK5f
bb:will end	RG@KJa
bb:will expire	5D>KfP
bb:will go	bX2LE@
bb:will have	+EWB,m
bb:will leave	#dAIKO
bb:will no	<JaJFK
bb:will not	6H7FFp
bb:will pay	3>aMK^
bb:will reach	9B<KIm
bb:will renew	aDN<HM
bb:will send	5JKNFm
bb:will stop	9I^III
bb:will take	aUFLD=
bb:will therefore	;@ZLLQ
bb:wilt u	QH<?b<
bb:wind up	7JaF@J
bb:wir ab	;U@JDa
bb:wir am	TP/=2X
bb:wir bis	F6_Tb.
bb:wir bitten	aIEDU>
bb:wir buchen	eaIFE%
bb:wir den	3Ma8;V
bb:wir ihnen	4HODWa
bb:wir uns	:XA7TY
bb:wir wie	;e>JDH
bb:wir würden	EHLKLa
bb:wir zahlen	@FLMMc
bb:wir überweisen	+BLLJu
bb:wird am	L_W?3?
bb:wird bis	7?AC@l
bb:wird ihnen	@CFLKd
bb:with a	mD2>M=
bb:with effect	8AaDFO
bb:with fine	oI;LA2
bb:with it	CH_@_I
bb:with me	fOEL@=
bb:with our	8K>KGm
bb:with thank	#EFIEy
bb:with the	S]L;MI
bb:with us	B>hO3Q
bb:with you	"ALCGm
bb:with your	1bMF_T
bb:with ¤	^CRL:O
bb:withdrawal date	f]?IG0
bb:withdrawal deposit	8IMMIm
bb:within #	UC3GaG
bb:within the	^IPJ:I
bb:without a	6C7VXX
bb:without fine	dNDNF@
bb:without surcharge	fMCJH;
bb:won't be	1E4GDu
bb:wordt op	d-1;La
bb:work :	<LNH>_
bb:work days	>M?L5i
bb:work in	9KBG7k
bb:work on	?HYD<R
bb:work out	EJ?NMd
bb:work start	aOHN=E
bb:would have	/E;D?u
bb:would you	cNFIU4
bb:wrap up	?KVLEV
bb:writ by	CM?^U:
bb:write to	7K6ba6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	CKKNNb
bb:wurde am	AB9HCo
bb:würden dann	EHLKLa
bb:x #	<K;LAi
bb:y #	d_GH:5
bb:y el	SQ-BYU
bb:y la	SNQC9V
bb:y se	c[]HA,
bb:year #	[<(D/c
bb:year and	?KtIA/
bb:year clos	FKmHJ3
bb:year ended	>J7KKm
bb:year ending	#?QC@a
bb:year ends	HJ;AJh
bb:year from	.J(KG~
bb:year on	:I]KDa
bb:year to	GXFE6_
bb:year unles	BC<h=D
bb:year {x}	/H"I@~
bb:yearly charge	@BOOMd
bb:yearly in	CKNNNa
bb:yes by	<G6?ZX
bb:york ny	eCNOL<
bb:you #	?E8H9l
bb:you :	U=5G8X
bb:you after	<NHMIf
bb:you and	PM>O_G
bb:you are	CB[K=V
bb:you as	SKiKG4
bb:you at	-JiL;Q
bb:you book	2NLFIg
bb:you bought	8KXLEX
bb:you by	<AAV9l
bb:you can	A?APaT
bb:you can't	?M33ab
bb:you do	eH=Y8A
bb:you fly	HK0KaY
bb:you for	8BGJ9n
bb:you gave	>LWJF[
bb:you get	[LZHB=
bb:you had	AJ<B@n
bb:you have	V@faN*
bb:you haven't	5HQ]TF
bb:you hold	.JyJ?-
bb:you in	/C5G]g
bb:you join	HN?KCe
bb:you last	@H4K?n
bb:you left	JNFNJb
bb:you let	VM=P];
bb:you may	5JLW[I
bb:you moved	BN8MEl
bb:you must	FFg3c)
bb:you need	UKRJ?R
bb:you on	V<"BHc
bb:you order	UJ2E7_
bb:you owe	^E>H:Q
bb:you paid	&IJL?v
bb:you pay	i@QJS6
bb:you ring	aKCA<W
bb:you settl	-J@NEs
bb:you should	-K]G6a
bb:you sign	0I[FMU
bb:you sort	eNGJE8
bb:you tell	<K>hL=
bb:you the	&H:I9~
bb:you through	7MaIAN
bb:you to	aDR=FI
bb:you until	hHI;[;
bb:you up	bLVF?6
bb:you were	NK0I<h
bb:you will	KBOH8Z
bb:you ¤	:HDMJh
bb:you'll be	?MBC[a
bb:you'll have	+KS@6s
bb:you're in	BM]Ng4
bb:you've been	LLDKGd
bb:your #	cB^=J<
bb:your account	UQ9J+[
bb:your addres	<JaLKS
bb:your appointment	@H9K@k
bb:your area	MMHOHa
bb:your balance	.ZcNNE
bb:your bank	;b>HKY
bb:your benefit	^?@M?N
bb:your bill	YW;MIG
bb:your boiler	X<EFEX
bb:your bond	<K_MFE
bb:your breakdown	9GOMMZ
bb:your car	EGFKAa
bb:your card	]FBK'Z
bb:your case	WE6G4]
bb:your check	aU8G.N
bb:your cheque	lYDG<6
bb:your child's	4CWKNY
bb:your claim	>FCN>j
bb:your complaint	@I?I;k
bb:your contract	9HT[AK
bb:your cover	@IbIHD
bb:your deposit	Da<K?V
bb:your door	3CAB.n
bb:your final	P@^LEG
bb:your first	/B?JTh
bb:your flat	7HFLWX
bb:your flight	LNBOIa
bb:your form	?KAH_P
bb:your free	[>]CU9
bb:your instalment	lA@JB8
bb:your is	?HhMa8
bb:your last	1=9D9t
bb:your late	^MBC<O
bb:your lease	6HPIDW
bb:your letter	?MF_GR
bb:your membership	CAG9Ed
bb:your mortgage	aJGDBC
bb:your name	:KcKc6
bb:your new	2^"=a_
bb:your next	aQ'Fg;
bb:your nominat	=FJNJf
bb:your notice	?M;n;>
bb:your number	ZI7GUT
bb:your old	OFLH;]
bb:your on	ME:J=a
bb:your parcel	:H8G5n
bb:your passport	=INKe<
bb:your pay	3oGNJF
bb:your payment	]-4AEU
bb:your pet	JB=JKg
bb:your phone	9LWKD_
bb:your plan	TBGH4a
bb:your policy	RBa;HJ
bb:your premium	gECNI=
bb:your present	GKtMH,
bb:your registration	EMaNKC
bb:your rent	h;HMD@
bb:your request	@L=XRZ
bb:your return	7LCK.u
bb:your road	:H:LLb
bb:your salary	1T>NJc
bb:your saving	1a=KEb
bb:your season	GMnIF3
bb:your service	9M_MEM
bb:your share	[X<K>I
bb:your storage	KObNM<
bb:your street	BK7LCm
bb:your student	JIWL?Q
bb:your subscription	:dcZG)
bb:your tax	RL2JaE
bb:your tenancy	DI<KEg
bb:your ticket	C@[@l*
bb:your to	iI@JAI
bb:your two	<IgMCI
bb:your until	:NsJ?1
bb:your van	INeMK=
bb:your vehicle	SFaMB8
bb:your visa	T_9ICI
bb:your wage	cP8H[<
bb:your wallet	dIOB?H
bb:your was	KMBNCe
bb:your water	aK9MFV
bb:your will	9ETMYP
bb:your work	>Mm@?B
bb:your ¤	A<ZLFX
bb:yourself by	lJJLC1
bb:zahlbar bis	OY7=<S
bb:zahlen bis	_I>HIF
bb:zahlen sie	vED@3:
bb:zahlen wir	3ECLMn
bb:zeitraum :	AN<LFl
bb:zeitraum vom	aJGMLD
bb:zeitraum {x}	;H7IGr
bb:zelf over	iJHIC:
bb:zes maanden	DD6JCk
bb:ziehen wir	KdAG<?
bb:zijn op	X>6J]@
bb:zimmer #	BJINFf
bb:zorg dat	kEIBD5
bb:zu entrichten	pF@GB/
bb:zum {x}	iI9G?G
bb:zur kraftfahrtversicherung	DJLLHd
bb:zwar bis	_APU9B
bb:{x} #	c-aAa5
bb:{x} .	WT9G<M
bb:{x} :	cDMH9G
bb:{x} ;	SZ@.YO
bb:{x} a	a@XFAD
bb:{x} al	S=R>GU
bb:{x} am	eLAMC@
bb:{x} at	aLYMc3
bb:{x} au	<DVH@]
bb:{x} bis	0E]9"a
bb:{x} date	aa>K?=
bb:{x} de	cUDMB@
bb:{x} do	?KBNGh
bb:{x} due	^G_L<<
bb:{x} e	B=Z<GT
bb:{x} el	;BGMGh
bb:{x} en	RPS?XD
bb:{x} fin	[JcJJ-
bb:{x} for	9L6MEp
bb:{x} hasta	=JjB@<
bb:{x} in	aC?NJS
bb:{x} or	EH@DU]
bb:{x} rechnungszeitraum	FLJMJa
bb:{x} report	HL@OFh
bb:{x} rt	EIINKa
bb:{x} seguro	DJCNMa
bb:{x} so	RJ?J7_
bb:{x} t	"FK=1g
bb:{x} the	[A;K;Q
bb:{x} through	0GHFBb
bb:{x} to	&B^F=^
bb:{x} tot	0HCADj
bb:{x} und	[>7BF]
bb:{x} until	,DMBSX
bb:{x} up	CNeKH>
bb:{x} will	@K]NAN
bb:{x} with	GL=NDe
bb:{x} y	S[U>+J
bb:{x} you	XNA>GY
bb:{x} your	EJ5AIq
bb:{x} {x}	~i";,&
bb:{x} ¤	e"6IAI
bb:¤ #	aTGF9U
bb:¤ :	h<@L=@
bb:¤ am	fV?KL+
bb:¤ ante	SDE;;Z
bb:¤ au	XZ+:>K
bb:¤ avant	WH@?GR
bb:¤ bis	dD<DCC
bb:¤ chacun	=gDIH@
bb:¤ con	4:cJLW
bb:¤ fällig	R/<LIV
bb:¤ in	a?JMGE
bb:¤ jusqu'au	oKBMN4
bb:¤ le	gJ8FC>
bb:¤ par	VbEJJ?
bb:¤ que	@DDIFf
bb:¤ sera	>eFKKF
bb:¤ si	T]=^C2
bb:¤ ttc	=Q<FJb
bb:¤ von	U[LNN>
bb:¤ vous	U?KLFR
bb:¤ {x}	5=aLLZ
bb:¤ à	a;AERH
bb:¤ échéance	N=?NNY
bb:ª rata	hIKKC:
bb:º #	AD@KKg
bb:à #	L5OF0a
bb:à compter	9:KF<q
bb:à expiration	LKaMJ@
bb:à la	m/C27W
bb:à nous	^EFA^9
bb:à partir	6B*C>~
bb:à payer	QY675S
bb:à remettre	iJ;<Q4
bb:à rendre	I<8As-
bb:à régler	T9@@OT
bb:à son	@GmGB:
bb:à verser	t:AD</
bb:à votre	6U4W8l
bb:à échéance	2UaEBJ
bb:è bloccato	CL=LDh
bb:è fissata	KFIFj7
bb:è il	S=bE[4
bb:è stata	C>>MFk
bb:è stato	@><I8o
bb:échue le	P9?HFZ
bb:échéanc :	bFGNGB
bb:échéance :	b:DB:M
bb:échéance annuelle	=7VDER
bb:échéance au	Oa9KGP
bb:échéance le	:>_GDK
bb:échéance {x}	y:;NO'
bb:écrivez nous	;IYRW5
bb:édité le	=>9HBm
bb:émis le	DJGNIh
bb:émise le	CKJNKd
bb:établi le	BF=K[Q
bb:último día	j<M_@,
bb:último pago	5@KLLl
bb:über #	BV@DE_
bb:über einkommensteuer	JLIMMa
bb:überweisen ihnen	4IMNJk
bb:überweisen sie	xEC>49
bb:überweisen wir	4LLLJm
bb:überweisung bis	zIIHD%
bb:übrigen termine	GLFKaB
bb:त थ	eGBID>
f:!	N2BRgH
f:#	IRIFKe
f:%	]F]?8J
f::	@OJGMb
f:;	G2dJXG
f:?	9yU.S?
f:aan	BSEFaM
f:aangetekend	;BcI>D
f:aanslag	V>?JVN
f:aanslagnummer	FKHNId
f:aanvraag	a;WF[1
f:aanwezig	DD4IaU
f:abbiamo	EaTF5T
f:abbonamento	EF6:@q
f:abbraccio	UM/YPL
f:abbuchung	T6i<C@
f:abfahrt	dH8KG[
f:abgebucht	CgaA>6
f:ablauf	:=XC%g
f:able	bIVA8I
f:ablesung	FIBKFd
f:abo	[DQ=ZF
f:abona	/g1LDX
f:abonada	6>gNFG
f:abonado	FEEMIc
f:abonar	La5EAU
f:abone	EIGMLb
f:abonnement	6QOX<Y
f:abonné	<[:I;Z
f:abono	]5W8XD
f:about	%G^;<i
f:above	N]PJ1Q
f:abrazo	2QFZ]J
f:abre	aG5I5V
f:abschlag	AC@MKd
f:absent	=JKW@[
f:acaba	9]EaT8
f:accept	;?AVSe
f:acces	2HRWOS
f:account	MfBDCS
f:accredito	;8CLBm
f:accru	dC;IHB
f:acct	^KTL[?
f:accè	HJZKa?
f:achter	A=HB<g
f:acqua	QJTM=Y
f:acquittée	;;YLJ[
f:act	<LSMH]
f:action	RP;EC[
f:active	W[>HG=
f:actual	CF9H^a
f:ad	TELF:[
f:add	cW_G66
f:addebito	6j8a-P
f:added	aCOHEF
f:addres	1EhKCK
f:adeyemi	@J<IFi
f:adjust	<F>LEn
f:admin	8DCMHr
f:administratie	L<VFAT
f:administration	DJFOIg
f:admission	bCAL?M
f:adult	BK>LQY
f:adulto	DI>Mk;
f:advance	/IP[QO
f:advice	RN>O@c
f:af	1VK3F_
f:affect	9LIHaU
f:afraid	9H[_4P
f:afschrijv	=aQW3J
f:afspraak	@HWB]D
f:after	eJZ^>4
f:afterward	JFZ?9P
f:again	HEf@-O
f:against	FEgHK>
f:age	9LLY?_
f:agent	^A-J?_
f:agre	^F;HEP
f:agree	HF<B]T
f:agreement	_ULE?H
f:agua	<A8D9q
f:ah	>GOX[C
f:ahead	=?WDCa
f:ahí	;Fc_>2
f:ai	?74=hR
f:aid	.5cG=K
f:akela	]I?K9V
f:akkoord	Z@EE^@
f:alarm	PIeFa6
f:alcuna	IAYN=V
f:alguien	DEECp2
f:alguna	BI?@;i
f:all	H=9M@p
f:alla	*Sq8%K
f:alle	FT[V<K
f:alleen	]ZUV8A
f:allegato	m;;I?@
f:allen	[E2;g<
f:allo	OW_I>?
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DEgE;E
f:already	S7"A1{
f:als	j4KV8F
f:also	eYDZB?
f:altijd	C?K]FV
f:altri	RBFg=C
f:altro	B:YG/^
f:alumno	P;]LGL
f:alway	aEAF>T
f:am	T:LLVK
f:amende	aIAM[@
f:amici	=^3^MI
f:anche	OKH8Eb
f:ancora	9BY:=n
f:ander	ZPaHR7
f:andere	@FPFMZ
f:anderen	]E8R.b
f:andernfall	YHSVN8
f:angeben	XEAM?S
f:anmeldung	JXBJc?
f:anneke	aLBCOF
f:anni	K:Q9Q]
f:anno	NIUUW?
f:annual	l)G@KD
f:annuale	BCLFCa
f:annuelle	KGQX;Z
f:annuler	BCVAdE
f:annullato	4DGH;n
f:annulée	0/3IFy
f:annuo	<IcMMJ
f:année	2VI90c
f:another	GYaY<=
f:ans	SHG7QV
f:answer	/@PBZa
f:ante	e2FCh9
f:antelación	ASUE?R
f:anterior	N5<AMh
f:anticipación	DFfKH?
f:anticipato	HLML@b
f:anticipo	JdPEEA
f:antrag	=@_:?R
f:anual	[6T>/L
f:anualidad	DFQA:^
f:anula	dQ<KGA
f:anulada	5<3K:s
f:anybody	6GdD4V
f:anyone	U<C8SZ
f:apartment	PJ<D^V
f:aperta	F;GE?b
f:apk	AC;J7p
f:apologi	5CIMGn
f:appeal	J?SD.b
f:appear	SKHL>Y
f:appli	ECeF3M
f:applicant	KNILLa
f:application	EGZF^@
f:appointment	1D:CgP
f:approv	/F8K>y
f:apr	KF?KD^
f:april	?EGNAe
f:aprè	hI0a"S
f:aquí	aM?G8V
f:arbeit	NO@MJc
f:arbeitsprei	:EjG9:
f:are	]KYVL;
f:area	WJZMa;
f:aren't	7IfKIL
f:around	5GtG3>
f:arrangement	A[aH?H
f:arrear	iT;HA<
f:arriv	6I<UWX
f:arriva	NL>UBa
f:arrival	KLANBg
f:arrive	/P<^H[
f:art	(2QTTT
f:articl	DJDM4m
f:artikel	8>5UTc
f:as	M*1HYm
f:ascensor	<j2?JL
f:asegurado	DH_L?I
f:ash	LOMOAa
f:ashworth	JK@UHa
f:ask	KFP>RS
f:asked	>?BGbT
f:asking	?H8J[a
f:assemblée	g@KNG;
f:assessment	;G5E8{
f:assicurata	XH<KH]
f:assicurazione	AaDI7H
f:assur	[I_L>=
f:assurance	4^SC9Y
f:assureur	_@CKKM
f:asunto	BA:K:t
f:así	[>YIDI
f:atención	?D6B=m
f:atentamente	BI(0Rj
f:atiende	=KCWDa
f:att	s;4H8/
f:attach	]<5HDQ
f:attend	-@EAV_
f:attestation	=ZSLHQ
f:attivo	ZC0OGX
f:attract	gI3FQ3
f:auch	Z.c0Y5
f:aucun	NL^32Q
f:aucune	P]=GEO
f:auf	YO_O+E
f:auftrag	JEBF>b
f:aura	X@IFaC
f:aus	<H,/Kw
f:ausgeglichen	@MOOOa
f:ausgenommen	:GX>:]
f:aussi	VHELi7
f:australia	KNBNEd
f:author	BM>MPX
f:authority	FAdJEM
f:auto	EOB4dR
f:automatically	Z<DR@Y
f:automatico	,d[8UF
f:automatique	=j>?[H
f:automatisch	L5J2+f
f:automatische	8gJY7D
f:automática	9SFC;c
f:automático	:q2KI8
f:autopay	CaCK<Q
f:autre	dOc=C5
f:aux	GAR=ZS
f:außer	BESDg;
f:available	dXB^P3
f:avant	2ZQ=bF
f:avec	[)RZIM
f:avere	=XQY7P
f:avez	;W_:1P
f:avis	hV<]5>
f:avise	DR>L?e
f:aviso	ZJ;a3M
f:avoid	[d?E>;
f:avviso	lCU@5@
f:avíseno	=Q>C_K
f:award	6KCOHo
f:away	PJjLAD
f:años	;NR2WS
f:b	CQHG"l
f:bacheca	_B[CR4
f:back	UFLJ<X
f:bad	CLZL7d
f:badge	=DaKEI
f:bag	:GdL4D
f:bail	_^[?.4
f:bailiff	LNOM?W
f:baja	6Z=TRW
f:bal	<FgNM=
f:balanc	eGDLLB
f:balie	>>MH>f
f:ball	UJ9B]E
f:banca	LV5A6e
f:bancaria	.sHD:A
f:banco	YVZ^H1
f:bancontact	74<LBs
f:band	ALPN@b
f:bank	XV3HCY
f:banque	NaWLK@
f:bar	Q5^1XA
f:barca	?CQK:_
f:barn	8H7JaP
f:base	=FBLCl
f:basic	5GTLJ[
f:basta	9_UZ9@
f:battery	MLeNJ=
f:bay	>ESH5V
f:baz	aF<E;H
f:beantragen	YLeIV6
f:because	C3a[9M
f:bed	I?VH3Z
f:bedankt	BFCL>g
f:bedrag	L1,CLe
f:been	JN?>P^
f:beforehand	8Ob?;O
f:begin	q>7F6O
f:begint	8E6E^c
f:beglichen	3?dH?U
f:behalten	=C][;Q
f:behandlung	HKGMEh
f:bei	V>NMaB
f:beide	8EBLHm
f:beim	TA_ZR,
f:being	fL:B0S
f:beitrag	[RJU,K
f:beiträge	?D2c8b
f:bel	BE6]D^
f:belege	aIFJIK
f:bell	5TZI4V
f:bellen	m>H[<4
f:below	6BPGW[
f:belt	XC;JGQ
f:ben	N=OGQL
f:bene	<ABZ5d
f:benefit	#[2@8r
f:bent	[3KAaC
f:bereit	d;F?2Y
f:bericht	-QDUWV
f:beroep	_GBL@Q
f:berth	b@RFM@
f:bescheid	<B<G>r
f:besoin	:DTUJV
f:best	NE.?X_
f:beste	3S1C5r
f:besteht	]ZYDI.
f:bestellt	ON;b=E
f:besten	IKGMGc
f:betaal	V<J_:G
f:betaald	G42>Ve
f:betaalt	B3DaYM
f:betaalwijze	5m;KM5
f:betal	a0:IAT
f:betalen	KB-E1n
f:betalingskenmerk	a^HA:9
f:betrag	GGAO4e
f:betreft	Q@3I?p
f:betrifft	CI8KJj
f:beträge	dFEMHA
f:beträgt	DLZ@QN
f:better	RIfG>=
f:between	*V)AX[
f:beurt	_ECI9N
f:bewij	=>XIYL
f:beyond	>KbK>I
f:bezahlt	B6Q<Q[
f:bezwaar	TUBG<R
f:bici	RJD@?a
f:bien	aD>9FV
f:bientôt	2R8b2c
f:big	6DJ>cH
f:bij	d"PBBR
f:bijdrage	YS6XFF
f:bike	AKDN<h
f:bill	RB>IF^
f:billet	?IOM<k
f:bin	HC8JX^
f:binnen	N.@QJa
f:bins	cHGJ[:
f:bird	HG@LaL
f:biscuit	>JTG[I
f:bisher	8BEPZZ
f:bist	<Z_=@H
f:bit	<JSMZJ
f:bite	fCAK=G
f:bitte	VMU-QL
f:bizum	Z?:GIR
f:black	3I1BiD
f:bleiben	4==[7k
f:bleibt	bUFMJA
f:blijft	X3dU@:
f:blijven	@=oE:A
f:bloccato	CDiI[?
f:blood	@FTL9X
f:boat	iZMLC0
f:boete	79GAQk
f:boiler	4DO9Sa
f:boise	GLFMGa
f:bollettino	l6MG=:
f:bollo	;IPJ_G
f:bon	?^L7n/
f:bond	a??BVN
f:bonifico	_'RB<N
f:bonjour	8CA@=m
f:bonne	6@P>Pf
f:bono	M?JG;e
f:book	<9:=xF
f:booking	FMaN@D
f:boot	WI[HV=
f:borrow	:IHIZW
f:both	/C8K]a
f:bowl	:L=KAm
f:box	7V4cC^
f:boxe	@XIH5_
f:boy	JLHOEf
f:bpay	l<GK::
f:brand	]JFD>Y
f:brandt	>M=LYa
f:brauchen	+bZ@UG
f:break	NFcU0F
f:brengen	MMIMFa
f:bring	C<@FaX
f:bringen	GNYN>S
f:british	eaNJH2
f:broadband	]J@J?P
f:brother	=LEMWT
f:brought	@EZL>R
f:brut	JE=NLk
f:brutto	KKAMKc
f:btw	>UBD8e
f:buchen	@7a@=Y
f:building	NOcOO>
f:buiten	@D9IXV
f:bulletin	a6BU7I
f:buon	>H?EhC
f:buone	>a4XPT
f:bureau	4E34i[
f:burn	VF4E;d
f:bus	DG8@Z[
f:buse	INDM;h
f:busines	dB3[1F
f:busta	kMCBF6
f:but	]>QDLG
f:buy	M@[FUK
f:büro	T;a?2P
f:c	B^X;+U
f:c'est	8M<gJO
f:c'è	:Q9EeN
f:ca	6D4@(~
f:cabin	aKAL^6
f:cada	B;)]Ta
f:cadeau	YaUa56
f:caduca	CEMLBi
f:café	;K6BKa
f:caisse	W;OGSM
f:caja	*O^KSV
f:cajero	W]JNM;
f:cake	<B;IgG
f:calendar	6EaHHQ
f:call	9PLAfK
f:cambia	T7?7YU
f:cambio	:Z7FYU
f:came	NB@IXR
f:can	9ZU:LZ
f:can't	:5gba,
f:cancel	PkMUm"
f:cancelación	UWO[j+
f:cancelada	8>>NKk
f:cancelar	FaTI^:
f:cancell	S5)=1q
f:cancellation	WA.Yk4
f:cannot	R<cA[6
f:canone	N2]VU=
f:capital	5;[LGc
f:car	;AnA<H
f:caravan	@H_Z7F
f:card	ZD[KV<
f:care	1@aJ=a
f:cargará	HC:HIg
f:cargo	NkG31I
f:carico	TZ4G]<
f:carnaval	8X=K5e
f:carnevale	K@D^]?
f:caro	=B8WMa
f:carpet	BMBKBe
f:carri	L4C3eT
f:carry	6K[STC
f:cars	>E6I5o
f:carta	L%lR<?
f:carte	;<cb/D
f:cas	SZGYV<
f:casa	)5SFv1
f:case	?II?>h
f:cash	ePM;Q<
f:caso	bWB;OB
f:cassa	HKELAf
f:cassetta	^CYB<<
f:cat	DLFLBa
f:caus	?YCKGa
f:ce	EKVa@P
f:cela	?GED=g
f:cent	E?eF9B
f:centre	X=QVZ:
f:centro	3Gc=IB
f:certificado	XA@aPK
f:certificat	FB_?3T
f:certificate	BLa=?O
f:certify	DI;KCo
f:cette	P:UZBK
f:chair	dHILDF
f:chambre	FGY?2j
f:chance	EHZKa?
f:chang	CVJD:]
f:change	BO^3:Z
f:changement	:^>H:j
f:chaque	?X^Z@<
f:charg	NWVE=Q
f:chat	IC;GQa
f:che	F^aRH<
f:check	a/J<f@
f:cheer	=B.QIj
f:chequ	sFCG@3
f:cheque	]ME@3Q
f:cher	;C/J:{
f:chez	O@aAW=
f:chf	?J]N9S
f:chi	gNXKU1
f:chiamate	;E^KEI
f:chiara	^@ADXC
f:chiavi	MCb?;L
f:child	LD3CCo
f:child's	fHGOA@
f:chiusa	KG:;3k
f:chiuso	;[<<aK
f:choisi	eN8KKC
f:choose	4:oFJ<
f:christma	*F>I/~
f:church	MNENHb
f:chèque	f&W=a8
f:chère	=@7H<q
f:ci	2dP%YM
f:ciao	M?5;3p
f:cierra	]I>H?X
f:cinco	9[VHVG
f:cita	6CYG/a
f:city	^M[MI?
f:claim	ITUC'_
f:claimant	EMENJf
f:clas	T4a<W?
f:class	aGYI;E
f:clean	SEII:S
f:clear	:<ZDUW
f:clerk	TD:K;a
f:client	B?NBCj
f:cliente	D]B=0X
f:clinic	O@4BIb
f:clos	M1VNFY
f:close	R[QD4M
f:club	T:=UC]
f:cláusula	<WcDB>
f:clés	CJaJ@H
f:cm	AFCI8n
f:co	Z>aE?<
f:coach	/E5HPd
f:cobertura	VZRE<F
f:cobra	AE9JBn
f:cobrado	&45JIz
f:cobranza	[F9D:]
f:cobro	8<?]H_
f:coche	CBSF@X
f:cod	DI;YCh
f:code	dANTV>
f:coffee	=EPIaF
f:coin	PZIL@T
f:cold	]L:GXR
f:coli	MKEY8a
f:colin	UJAK@Y
f:collect	)USBIe
f:collecte	?KAGZX
f:collection	ZGaG>G
f:college	RGeH<>
f:comandante	GNDFDb
f:comedor	;B6L5t
f:coming	E<Ba]J
f:comité	SCaGZ@
f:comme	S5cD>G
f:comment	II:JeC
f:committee	JBB>aU
f:communication	s=6D>1
f:como	>MZU)U
f:company	?S_HTI
f:complaint	KN<LKf
f:complete	GLcLAE
f:compost	IL<BDb
f:compresa	BCNIi9
f:compreso	EKO^>L
f:compri	9FaF=a
f:compte	N]>3PQ
f:computer	@NbHDA
f:comunale	E:HIUX
f:comune	PXA:8]
f:comunidad	m34HZ@
f:concepto	b?7@=O
f:concern	MF7LBf
f:concerne	DICNHi
f:concert	ZDRI6T
f:concession	88UI;h
f:concessione	DK7O=e
f:condition	3;^AJX
f:condizioni	Y@3ZAX
f:condominio	g>DIA<
f:confirm	4G=K>s
f:confirmation	BG>LBl
f:conforme	8URE8^
f:congé	>CjGBB
f:consegna	@_b@?;
f:conseil	?L?N5p
f:consommation	7aJTFV
f:consulta	<aVEEP
f:consumi	GL>M@h
f:consumo	;O@JaT
f:consumption	INHOJd
f:contact	<@<FUa
f:container	dJCH?R
f:contant	5G?IJp
f:contanti	PBM<6X
f:contatore	DJ7J8r
f:content	aaaL;6
f:continu	CKFGFa
f:continue	)Xdl52
f:continuer	HFcMLF
f:conto	Ft0S/:
f:contract	:U>VQV
f:contrario	oDG@T*
f:contrato	]IT;1R
f:contratto	BT>T.h
f:contributie	BMDSKa
f:contribution	1IGM_V
f:contrôle	;E=F@n
f:convient	>D]JAQ
f:copi	WBSI5V
f:copia	6SiHJ>
f:copie	XE;L]G
f:copy	FRLB-b
f:cordial	5X:CWY
f:cordiali	1@T]ZE
f:cordialmente	=<7A;t
f:corner	@MXL8W
f:correo	8WV]6L
f:corso	3PB?6m
f:corte	a?ZKJ?
f:cosa	5TVRXC
f:cost	J>QaNM
f:costo	7Aa97X
f:costume	dJ<I@V
f:cotisation	52a^9F
f:couch	IK@JCc
f:could	P>REWK
f:council	1BZG6a
f:count	XYRS7E
f:counter	]W5EaC
f:county	AGNI=b
f:coupon	fI?K7a
f:courrier	>HLP]G
f:course	YD[E'K
f:court	ZBCC/]
f:cover	gPV8*A
f:coverage	GCbB;O
f:cr	BILOJf
f:credit	9=>QMm
f:credito	d]=J??
f:cross	QDED9a
f:crown	]C]GS=
f:cualquier	TTB>9U
f:cuatro	9JLFYU
f:cubre	8AYC6Y
f:cucina	FL>MHd
f:cuenta	Sj86,F
f:cuota	T[F@aB
f:current	0^LPEV
f:curso	;Z[LFE
f:customer	I;PAPX
f:cut	4DUG:_
f:côté	JBPO9R
f:d	E2F9#s
f:d'année	;?_;]F
f:d'assurance	SZ?JEN
f:d'avance	FKaG?M
f:d'ici	@9D8ZX
f:d'identité	?JHD[N
f:d'un	T:Y@a<
f:d'une	QES@7W
f:d'été	LLYMc:
f:d'être	>E@I8m
f:da	?HfLZA
f:daar	>=P@-k
f:daarvoor	EWdLA9
f:dabei	]FB^8D
f:dafür	RQK;;U
f:dag	K<F=Hd
f:dagen	(YV9FU
f:dagteken	^GGJ@S
f:dagvaarden	WF@IHU
f:dahin	i<OJA>
f:daily	_HdJH4
f:dal	GVQS4R
f:dalla	H:G_6Z
f:dalle	TCEI4d
f:dan	T9oZa"
f:danach	PB^_)@
f:dank	a.5D;S
f:danke	OUMB/a
f:danken	Tc;LAF
f:dankend	:<BI@n
f:dann	M8qU64
f:daran	aE;_@C
f:dare	cGGMHC
f:dass	]@=DA]
f:dat	X@JI:[
f:data	NKSX2J
f:date	U;GKVT
f:dated	KJ2G=q
f:dati	:KDGaV
f:dato	NCWH<P
f:datum	OAaG?K
f:dauert	JGXC@Q
f:days	MSWa*P
f:deadline	6@FNGo
f:deal	AL9MAl
f:dealer	LOaMJA
f:dear	&61?_d
f:death	?I6MGq
f:debe	::9UaO
f:debit	6{5O/M
f:debt	oK7J9:
f:december	]0NEBL
f:decision	OF>JYN
f:declan	_C==:a
f:declaración	6@<]?e
f:decorso	MI_@;A
f:deduct	Qa3HGK
f:deductible	<IhLIB
f:deduction	EA;KJf
f:deel	Vf9I;4
f:default	aB@MMD
f:dei	U<1^ER
f:dein	9YNA1^
f:deine	;F>JJj
f:deinen	dD6Bb3
f:dejar	DJXaX7
f:deje	U]7EWB
f:del	WVAG<[
f:delay	TJ=K4g
f:delen	[E>HUI
f:delinquent	iILNN6
f:deliver	GT-L=r
f:delivery	TF6KIX
f:delle	,7I:Po
f:dello	VE;HSW
f:delà	eFaP57
f:demande	[6RSOE
f:demander	AFKG8e
f:demandé	C?C6Vb
f:demeure	JB@JHa
f:denken	7YBM?Z
f:dentro	@I=[TQ
f:departamento	CLBEgC
f:department	9JUK]R
f:departure	9D:LbH
f:deposit	/9?=Vg
f:deposito	WBSJ;K
f:depot	UI<Hb>
f:depui	ITPCb?
f:depósito	:?WH@V
f:dernier	^?Z>6G
f:dernière	<d:LWH
f:derrama	Rk6D:6
f:des	<;@Oa[
f:description	TI;LD_
f:descrizione	G@DLHf
f:descuento	Ma9G?G
f:desde	R:aP'O
f:desea	;O?[VR
f:desk	JQkT.=
f:despué	QPcUa%
f:detail	W@bFQA
f:deuda	Y@.C>Y
f:deurwaarder	VG=KEW
f:deux	UMb7;F
f:deuxième	2F^Y6M
f:deve	#M7VSb
f:devengado	DL;MEj
f:devez	>C@KbL
f:devi	8UWT5U
f:devolución	R7bFEF
f:devuelto	5:=D_N
f:dezember	NCCKDa
f:di	CN[3YM
f:dica	GEYL@R
f:dice	M<eN9E
f:dicembre	5AaMFa
f:dicha	FIHMJb
f:dicht	CF8FXZ
f:diciembre	h4/H;N
f:didn't	@FBMAj
f:die	HPjG5M
f:dieci	WH<H?b
f:dienst	EKFMLd
f:dienstag	VKZIX=
f:diese	ZNGB;R
f:diesem	]?ZAV>
f:dieser	PK0Z=a
f:diez	FJaI>O
f:difetto	oK8DB9
f:difference	JNEOLb
f:diffida	AF=K@m
f:diga	4aWE]:
f:digital	:GM]<U
f:dikke	@A<ATX
f:dinner	3FVIc=
f:dios	UB<C<a
f:dir	CIUI:a
f:dire	ATN[0X
f:dirección	@AZHAV
f:direct	?|"M1G
f:diretto	Ka0<AQ
f:diritto	SBTE=U
f:dis	FURE@U
f:discharg	aJ<FDS
f:discharge	JM@OFg
f:discount	<WCH]R
f:disdetta	:KaCJO
f:display	9=rJF7
f:disregard	AN:NMm
f:distinti	SLa;F?
f:district	DGCI<g
f:dit	RP*8E^
f:dite	FXQKW@
f:diversion	FK:JPa
f:dix	VFPH>T
f:dl	EG@NDh
f:do	/PHUQa
f:doce	@Je]<3
f:doch	9[a>V:
f:dock	INGNAd
f:doctor	PCoI8;
f:document	T9EGA]
f:documento	]AEI<Q
f:dodici	?HG^RH
f:doen	0MOPVU
f:does	>Qfb1G
f:doesn't	M<PQFX
f:doet	^=a>X3
f:dog	>BcKZ@
f:dogs	6MHM^M
f:doing	@LXM[D
f:dollar	ER8NGa
f:domiciliación	QeD=I9
f:domiciliado	Ck?GDB
f:domiciliation	GdG@>B
f:domiciliazione	8n:LH4
f:domicilio	DARa>J
f:domiciliër	9b3V<T
f:don	e@RE^2
f:don't	?MeUM?
f:donc	@;@B<s
f:donderdag	=GAJ7o
f:done	K?>RaO
f:donne	QJ[K<Q
f:donné	CFfAGB
f:door	1aIX<T
f:dopo	JHQo4@
f:dos	G@ZIVO
f:dose	7DCJWW
f:dossier	Q7I?4a
f:dott	SD8K9g
f:douze	DCKV?[
f:dovrà	OKENaA
f:dovuto	0]/X1_
f:down	4]]CLQ
f:dr	.A1C.~
f:draft	_[ENF>
f:drei	S<aaM6
f:drie	/OZ6(^
f:drink	AJAGRa
f:drip	>MFMHg
f:driv	T=cG1C
f:drive	NBeE[;
f:driver	aD0FRS
f:droit	?MaKHL
f:drop	O?7EaO
f:due	_;DQNQ
f:dues	UK=LBa
f:dura	4Z5AYZ
f:duración	=EZG:_
f:durante	>DN]CL
f:durata	ZB";=q
f:durch	[U3C7E
f:during	7MBa<_
f:durée	>DUDRN
f:dus	/Y9:YW
f:duty	VGW@8M
f:dwell	KMaLLC
f:dès	Y9HLXB
f:débit	QeRE=/
f:débito	@eZ?U2
f:débité	=a:^@D
f:décembre	a7BMAP
f:défaut	iAa]8-
f:déjà	dDYB=;
f:délai	a;QUR:
f:démarche	7UBKId
f:départ	QUXE:P
f:días	)FYTSP
f:dû	?<WIEb
f:dürfen	>KELGh
f:e	T9TJYH
f:each	iBR9]7
f:earlier	6GrF9A
f:early	/:6c[X
f:easter	9SiE.Q
f:easy	FLSCf:
f:eat	>AaK0M
f:een	AWQX-X
f:eens	@S=<T]
f:eerder	>@a<BR
f:eerste	^9Oa,D
f:eet	HLAaUC
f:efectivo	D83J?h
f:efecto	VG:_BH
f:eft	]D?JDL
f:eigen	=VTHYQ
f:eight	9^TJZ@
f:ein	QF]W:E
f:eind	KLFNAg
f:einddatum	EC7E8t
f:einde	YD2G0d
f:eindigt	Z_6EY6
f:eine	W5h2AC
f:einen	_9OIEG
f:einer	U=V=WJ
f:einfach	,?abXA
f:eingang	aZ7BYC
f:eingegangen	aA<L;L
f:eingezogen	8fBDGR
f:einkommensteuer	DHCMIf
f:einmal	L>dW@D
f:einmalig	@@_MDF
f:eintritt	HJ;NDk
f:eleven	=JV?7b
f:ella	0?YHL^
f:elle	RLHS/a
f:else	>KLUTV
f:eltern	BC7FaO
f:email	&O=NTi
f:emergency	<MSMZK
f:emissione	aGKIHC
f:employee	FL6MJl
f:employment	?LaH@P
f:empty	3KjLR=
f:en	M[^@NA
f:enclos	X:[M<O
f:encore	@EFI>g
f:end	GNTG/a
f:ende	:AK_NP
f:ended	<IZZW>
f:endet	0mM5QM
f:ends	a9>9i?
f:energia	@ISMFU
f:energy	>]ACO^
f:energía	KMENNa
f:enero	)C.;3|
f:enfant	MF2XXO
f:engineer	.=ODST
f:enjoy	BFF[f;
f:enkel	VCQJ@O
f:enough	PhVH:2
f:enroll	^A6JEf
f:enrolment	eF>KCA
f:ensuite	Z9s0V'
f:enter	8IEK=o
f:entfällt	U7OF7e
f:entidad	gD:DCC
f:entiende	<ENa>Q
f:entonc	29i>1S
f:entra	7DCKHl
f:entre	2>aRIO
f:entrega	:I]CRL
f:entri	KIbHb2
f:entrichtet	@M]E<Q
f:entro	IM=IaT
f:entry	/ESHVU
f:entrée	?L;J:n
f:entstehen	XBSI<N
f:envelope	OE8GRZ
f:environ	dE?J=B
f:equipo	VBF6JZ
f:era	QDPI=V
f:eras	DKpI95
f:erfolgt	RAdU<;
f:erhalten	+DaCLg
f:erhoben	]H?MKL
f:erhöht	LF?[AW
f:erledigt	>KAGaH
f:erneuert	KKaDFD
f:erneuerung	GV@TFX
f:erop	R>Ja8C
f:erreur	DFAL?i
f:erstattung	Y:;L@W
f:erste	jCJE;F
f:ervoor	DDFHAb
f:erwachsene	?STJ9X
f:es	MRN4LV
f:esa	RacVF1
f:escrito	:aKO>V
f:ese	M+nFJ=
f:esos	5Z1>^[
f:espace	;bH[E>
f:essere	1TKDmC
f:esta	JZU?XC
f:este	TYAc.I
f:estimado	Z8CE?]
f:está	eY>?2F
f:euer	FJAN8k
f:eur	Z4H<CX
f:euro	F:PZDX
f:even	M(VWEQ
f:event	EL@MFi
f:ever	AK@HQa
f:every	V;P9e>
f:everybody	YV5FIK
f:everyone	2aRFOV
f:everyth	^H=APW
f:exam	eG/KT>
f:examen	OIaE=G
f:examination	^H=G3N
f:example	@7P?Ca
f:exchange	6H^K@X
f:excl	KLjM@=
f:excus	COCN?g
f:exigible	9MJNNk
f:exit	6CVY>T
f:expect	2DBKHn
f:expir	KO5DeR
f:expiration	@FNL?c
f:expire	LXYI8K
f:expiry	8FPHCh
f:explain	BNGKCg
f:extend	9EJ<7c
f:extension	Z^?BEY
f:extra	RPSC;S
f:extract	D[=KRU
f:f	S5@AdI
f:fa	V<a:Z=
f:face	aL8I?Q
f:factura	[5B?QU
f:factuur	P7KG;]
f:fahrt	XHCF<Z
f:fail	eHSI<B
f:fair	FMS[:_
f:faire	*WIAD^
f:fait	c5a<R9
f:fall	dIA1]B
f:fallen	ZJ:CFc
f:fam	EHKMFb
f:famili	hI_EI/
f:familie	AH<MCi
f:famille	k;LII6
f:family	3?=IjA
f:fancy	TDbM@A
f:far	SH:LCg
f:fare	4[@VC]
f:faschingsdienstag	IMBLKa
f:fascia	KMANLc
f:fase	JLIOKb
f:fast	:J[GPS
f:fattura	O(L<4b
f:fatture	WF@GaG
f:fault	CKPL>_
f:faut	@KZLa?
f:favor	d51BaI
f:favore	NE=X[D
f:febbraio	aBKC=I
f:febrero	Q<UEFT
f:februar	>HTd:I
f:fecha	HIL^0P
f:fee	S@3LSa
f:fees	O=@UH^
f:feet	9I[H]D
f:feliz	GB?FbI
f:female	@LDNIe
f:ferie	:HBMJm
f:ferien	]A>CHR
f:ferme	aL@H>T
f:fermo	[J[D@B
f:fermé	;HV?aF
f:fermée	GLFMAd
f:fest	IC6JCm
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	U]WF9A
f:fibre	<JCBYf
f:field	FFNJ>^
f:figura	FJF?Ge
f:figure	NL=_CL
f:file	YTUAY<
f:fill	&FaB>g
f:fin	IWC;*a
f:finale	G4;H_P
f:finance	c<XI;B
f:financial	cIBI>A
f:finca	X^@K]9
f:find	>BFIRg
f:fine	]=AL7^
f:finger	Ca<MCV
f:finisce	6D5XYX
f:finish	a@cF2=
f:fino	H?YNTL
f:firm	SLWLa:
f:firma	:[SHZC
f:firmato	CHUL8a
f:first	]5aAP>
f:fissata	GXZNH>
f:fit	bJ>J?P
f:five	KZa?a8
f:fix	_C5J8R
f:fixe	@[OKCL
f:fixed	2Z2G9n
f:flat	VD2Gj@
f:flight	aGKHY@
f:floor	<GLLZR
f:flower	?LAK9k
f:fois	fKN<U>
f:folk	RNB^?N
f:follow	n=OAO>
f:fond	U7FF2_
f:food	h>?AU6
f:force	TX7J8N
f:forfait	_CeIA8
f:forget	<L]EDL
f:form	8@U=V[
f:forma	=fKQEB
f:formule	@B@GSb
f:fort	>M_A:Q
f:fortnight	?MVNBZ
f:forty	;MXJ4c
f:forward	:E?LBo
f:foto	MTL<VL
f:found	9<cG8X
f:four	a?QBTB
f:fr	PQPN]?
f:fragen	6a<D=^
f:frai	B+ZNbG
f:frame	[IlCS,
f:frau	AC2G;v
f:free	?2LKKb
f:freitag	;FUEd>
f:fresh	8I_KFX
f:freundliche	WG[MT>
f:freundlichen	O_9L4U
f:fri	>E4FWa
f:friday	n@BC6G
f:fridge	=LCN>h
f:friend	:JaM@V
f:frist	3<aJWK
f:fristlo	dG@EBC
f:front	JQbU2@
f:frontscheibe	BHbBKJ
f:ft	TF@M<b
f:fuel	?I]K@O
f:full	.-RKSe
f:función	CF?JVU
f:further	X7@R5a
f:fällig	S>/H?a
f:fälligkeitstag	>^HKFO
f:fällt	CFLIHb
f:fête	>aWJ8I
f:fünf	DFHIBa
f:für	:aaQNC
f:fürs	6_:HLa
f:g	AUSA,^
f:gaan	Q?fS0D
f:gaat	ZQK?LL
f:galette	aH4a5Q
f:game	RLZK4O
f:gap	JNkOM5
f:garage	bCCX=L
f:garanti	RT7QZS
f:garantie	F9I@4m
f:garantía	SRW9a<
f:garanzia	DF3F7o
f:garden	^P6F?L
f:garder	A8cC8L
f:gas	Q_@RQF
f:gasto	D/bG^E
f:gate	aMZCP=
f:gave	Q]@EFU
f:gb	;Ol><D
f:ge	AGYT5T
f:geachte	AF<LDo
f:geben	b9.EUP
f:gebruik	aG@E>^
f:gebühr	L>f;P=
f:geehrte	CH@KCh
f:geehrter	@H?KEi
f:gefragt	CH?K?k
f:gegen	]D=GB[
f:gehen	IL8VBg
f:geht	]?H-MU
f:gekündigt	C@^:AP
f:geld	E:)<_Y
f:geldig	IA;HU]
f:geldt	^MaS3:
f:gelieve	a:AKXB
f:gemeinde	FMAMEd
f:general	5HX:Ca
f:gennaio	JEBH?f
f:gent	ZC3<SQ
f:gentile	&LA<Mp
f:genügt	;A[Va8
f:geplaatst	FC9aEU
f:gern	CCeCDI
f:gesamt	CKDMJd
f:gesamtbetrag	r39KF3
f:geschlossen	QN5X/]
f:gesloten	RVW]9?
f:gesperrt	@GKA-d
f:gestructureerde	dEGJE?
f:get	>D_C5^
f:gets	HBUCfA
f:gett	JKZI@T
f:geven	;B8K[a
f:gewohnt	BG;MBk
f:gewone	_CN^<4
f:gewoon	9Aga8C
f:geworden	ENCLHa
f:giada	LLCM@d
f:gibt	^DKB]?
f:gift	1BUI6]
f:gilt	<C?d0Y
f:gino	dKD>0U
f:giorni	DXOP=U
f:giorno	,3]:+a
f:giovedì	5YTC6a
f:girokonto	1^dC=J
f:give	,Xb@5X
f:given	NCcX1@
f:giving	9ZPIZD
f:già	F>fCc4
f:glas	]HdLY0
f:glass	@L9Lk=
f:gli	N>EZIT
f:glov	DMDLdA
f:gmbh	OZ1J9L
f:go	aH[2CC
f:god	8JHKFk
f:goed	Da.APU
f:goes	Y0QQSF
f:going	L=a@MH
f:gold	?X@^AL
f:gone	8^SaBF
f:got	VBaHT>
f:graag	:ZcG/F
f:grab	9@[<9W
f:grace	f:JGC=
f:gracia	j?DE)S
f:grant	JFHE-n
f:grati	"1UWXQ
f:gratuita	_H;Fj5
f:gratuite	BJKDcA
f:gratuitement	HX?H]F
f:gratuito	4;SHdB
f:grazie	l0@?NE
f:green	aBBb.S
f:groet	PMT]0P
f:groeten	3<JV*i
f:gros	DB(]2o
f:ground	FKaL9V
f:group	>L@KQb
f:grund	LBJH6o
f:grupo	F?RDaH
f:gruß	_?N<RA
f:grüsse	RH[L6M
f:grüße	-SVF_D
f:grüßen	R^:K;P
f:gst	FL?M8l
f:gto	?F<MCk
f:guarante	I[^IL5
f:guarantee	7CBF=m
f:guard	[L@KGO
f:guardamo	AJBDbE
f:guest	6a3F[G
f:guichet	EC^HX@
f:gut	8GTAN[
f:gute	aCCS2S
f:guten	>BKF<f
f:guthaben	SA>KJU
f:générale	dCDKE@
f:gültig	4aaC2J
f:h	ZKA?PP
f:ha	Y[7?.a
f:haar	GJBKe>
f:habe	a;>BAW
f:haben	KBFGDc
f:haber	HF_<m+
f:habrá	H?aBGF
f:hace	RWMa8?
f:hacer	HZ><1a
f:hacerlo	_HHOY3
f:had	3U2B^]
f:haftpflicht	?LaMFJ
f:haga	XR[W=9
f:hai	;eVH=B
f:hal	@G>DRX
f:halen	Ga?K?F
f:half	IEHMaM
f:hall	EZ+>aO
f:halle	Ra;IBO
f:hallo	7C-H8y
f:halten	RJ@J>b
f:hand	b9a;D>
f:happen	BPaD<I
f:happy	+IRWCd
f:hard	jH5Y<=
f:hartelijk	e:=ICD
f:hartelijke	1Ce^.8
f:has	NYKO<T
f:hast	<U>G;g
f:hasta	3SLEVY
f:hat	a="V[W
f:haus	AGTG9a
f:hausrat	6i;HFE
f:haven't	ZC/FWa
f:having	BJFNJb
f:hay	I9>aQS
f:he	[@QBWC
f:he'll	4D?IQh
f:he's	7JaI=a
f:head	XJOI2^
f:health	J5PDJa
f:hear	AO=adH
f:heat	GA1H]X
f:hebben	==JEZS
f:hebt	/fTS]9
f:heeft	K.@;-q
f:heer	=?3G:u
f:held	PPj<R7
f:hele	]C8Z6V
f:helft	@YEMHW
f:hello	GC^D4J
f:hem	6@d7a;
f:hemo	2XK:YR
f:her	NAR?^H
f:here	]:J8LM
f:herinner	ECBa?Y
f:herr	c=R?,L
f:herzlich	8D;B][
f:herzliche	4;S?aF
f:het	GL]9AY
f:heur	]@8E>Y
f:heure	SH8@j5
f:heute	EKZ=>_
f:hi	64.=iB
f:hier	JJZE:X
f:hieronder	AI]G+_
f:hiervoor	V_YID8
f:high	[LZMZ=
f:hij	1WZ]X;
f:hill	WLCH;]
f:him	YF6Ep7
f:hinter	?GdARH
f:hire	3GXIXQ
f:ho	Q:SEXK
f:hochachtungsvoll	TK=FUP
f:hoeft	=P5C4p
f:hola	AB4G:s
f:hold	ZSM=HI
f:holder	EDbIWD
f:holiday	Bc=AQT
f:home	B9I;]S
f:hon	hEVFJ6
f:honorair	>YGI=_
f:hoogachtend	?AZBSL
f:hope	:LZa>]
f:hora	#VA4q7
f:horen	:HSa7>
f:hors	CIDNNe
f:hotel	JLTJ?Z
f:houden	-XYa.F
f:houdt	ACbA>J
f:hour	IFECDc
f:hous	:IXMCT
f:house	PPID-[
f:how	4d4FMT
f:hoy	EH:JFi
f:hr	/WaF8V
f:hrs	8F8KBv
f:ht	DDaNIF
f:hu	^H;J<R
f:hurry	cLAMJA
f:hut	EKEKcC
f:huur	O@FUNV
f:huurder	IHRL^=
f:hängt	;JVJ?]
f:höhe	DIGJ>i
f:hören	HXP_B8
f:i'd	YDVE=I
f:i'll	LF4CPi
f:i'm	-BaY;g
f:i've	LDXEc<
f:iban	ah?D:.
f:ich	KJOH9^
f:id	8d^<U9
f:identification	=MgKM>
f:iemand	AKa?QQ
f:iets	>bYKOB
f:if	pRRLM0
f:igiene	GY@YEO
f:igual	2UR>6X
f:ihn	=?d:IL
f:ihre	OVDB<Z
f:ihrem	2f2H<Y
f:ihren	YXU99M
f:ihrer	3X]D8R
f:ii	GU@NIY
f:iii	][LNL7
f:ik	Q>HSUI
f:ils	ULXL_=
f:im	.cOSJK
f:immer	8YUC:]
f:importe	B7?T<p
f:importo	aI>>*U
f:in	PLXI_:
f:incasso	Fd&N7P
f:inchangé	a@RS;K
f:incl	FH@KGg
f:includ	R]kCH4
f:incluido	?IaaD;
f:income	SJ2F7i
f:increase	9B@MLm
f:indeterminato	EL@JJb
f:indicando	g=LNL<
f:indienen	Z@?H<Z
f:info	QcR?9/
f:information	"6<A+~
f:ingrese	8GINHk
f:ingreso	[*bE6G
f:inicial	8I]NGJ
f:innerhalb	J@2?Pf
f:innert	K[:G]E
f:inscription	BA;JaM
f:inspect	CJSA=b
f:inspection	cHTKGD
f:inspector	=IdH=G
f:installation	?EDE=i
f:installment	iILML=
f:instalment	Z/9DB[
f:instead	8Gc=3a
f:instruction	4AOK?f
f:insur	=EQW?V
f:insurance	1VhEYC
f:insurer	9@_H>T
f:intende	a@P>:K
f:interac	H8UMDZ
f:interdit	ENKOKa
f:interes	Z<dC8<
f:interessi	:HaHAO
f:interest	q7WS*2
f:internet	P<XIYG
f:into	(<[[5X
f:intérêt	GBfZ?6
f:invece	:SGXWK
f:invito	LLGOLa
f:invoice	@WDJGa
f:iron	;IBNGl
f:iscritto	ACaa/C
f:isn't	b<1=GV
f:issu	HXYE.Q
f:issue	ZE][4A
f:ist	JMScLB
f:it	?M_KCW
f:it'll	e?OJB>
f:it's	VGaaD9
f:item	<SLFTV
f:its	.YJT0j
f:itself	[2UA,O
f:iva	AMm7Q:
f:j	f8YE3C
f:j'ai	;BJLHj
f:ja	3VJ8-a
f:jaar	EE@[3f
f:jahr	HCT]9K
f:jahre	EDLB2g
f:jahren	8FA[OW
f:jan	H[?I<Y
f:january	EAUH=^
f:je	QUOE;R
f:jean	[ZCG7P
f:jeden	JFaCe;
f:jeder	jFA@I;
f:jederzeit	8b;?6M
f:jetzt	S8V6DU
f:jeweil	5YZ>;Q
f:jij	@CBK>n
f:jo	8LDL9n
f:joan	ELINGa
f:join	6ICF8o
f:joint	bLWCA=
f:jour	=B7SOi
f:journalier	NNAONc
f:jullie	T>F=aK
f:junta	_:=B2Z
f:jusqu'au	EMGIBa
f:jusqu'à	7I@f=D
f:just	FWfJJ=
f:kaart	@6eH;N
f:kaffee	HOGOc@
f:kalender	AKHNHe
f:kan	gNLRKA
f:kann	O;V>;V
f:kannst	=GCMMg
f:kantoor	BZRZU:
f:karte	@RhPGF
f:kasse	CI3AaK
f:kassenzeichen	[B>L>Q
f:katja	AIHNk6
f:kaution	LDaN>H
f:keep	BOsKH9
f:keer	P=PGF^
f:kein	_'[>UC
f:keine	DPeZ6D
f:keller	CGWK@X
f:kenmerk	AE@M<t
f:kennen	AFYJ:T
f:kept	;B_Cc8
f:ketel	LJIMFa
f:kettle	<JWK7]
f:kev	8[^RHV
f:key	fE<EIF
f:keys	@C[FPP
f:kg	-8jAME
f:kids	@LLM?d
f:kies	aDXK>K
f:kindly	=[QZbA
f:kit	^X6I2J
f:kitchen	aCaFH=
f:kl	EG@L:l
f:klaar	3_0TRQ
f:klant	:X6AaJ
f:klantnummer	=D9I9q
f:klein	QA<F]I
f:km	-8T>g@
f:know	V5UNLM
f:koffie	=@_CDQ
f:kom	^J9L[>
f:komen	TTc8R8
f:kommen	8E6hZ?
f:kommt	INl;DC
f:komt	T:VCd>
f:konto	Va"?.U
f:kopie	WaEJI2
f:kost	XD/IdE
f:kosten	X6U;XD
f:kostet	,K>a5h
f:kr	x%&7#0
f:kraan	XJ;a6[
f:kreditkarte	ZGaJC;
f:krippe	JNLOHa
f:ksh	fAJH7C
f:kunnen	aIZ@E>
f:kunt	84YPYR
f:kurz	SKa?=C
f:kus	?J=A_L
f:kwh	TPYE,K
f:kwijt	UL_JJ>
f:können	PZQ5_>
f:küche	]9:F3Q
f:kündbar	A@>C]a
f:kündigen	lGZ928
f:kündigt	NJYEU@
f:kündigung	8ZDY'_
f:kündigungsfrist	DGr8B2
f:kč	a8:?0H
f:l	KL*K0k
f:l'abbonamento	=@]SSB
f:l'abonnement	>DO8^O
f:l'agence	=DaKGG
f:l'année	PH:e2]
f:l'app	aIML]:
f:l'article	FX>HJ^
f:l'attestation	VaZMM<
f:l'avance	[@NAYG
f:l'eau	TG@LF^
f:l'importo	9aCMLS
f:l'occasione	=a7<WR
f:l'ordre	bKHKa6
f:l'équipe	6UAC8i
f:laat	88YaLF
f:laatste	HV<A.b
f:labor	YJ<LEZ
f:labour	<DaH;Q
f:lads	UIDL=R
f:lag	CJGNHc
f:lamb	aJROAE
f:land	]@EBXB
f:landlord	=EZB1Z
f:lane	S>6IR[
f:lang	aT?>GL
f:laps	cEICQ>
f:large	@H=GX]
f:las	)bZHe7
f:last	d;WNa2
f:laste	BJ@MFf
f:lastschrift	6lAKGA
f:lastschriftmandat	oK4FG1
f:late	[/"SaI
f:laten	:VZH]D
f:later	GGghE5
f:latest	(C2Jba
f:laufende	BV;IG]
f:laufzeit	DDL@:c
f:laut	=HTKH]
f:lavoro	f>QIE9
f:le	T>TKGU
f:lead	gMKMM9
f:leaflet	JOAJ@a
f:leak	:KaMHR
f:lease	P>RE8V
f:least	EROJ@X
f:leav	>>H?Pa
f:lectura	Y>DLBd
f:left	FHGF>b
f:legen	4C^a6R
f:lei	Q8]GBU
f:leider	b@l560
f:leistung	IJBKFd
f:lens	BHFICf
f:les	b9;QNO
f:less	9;eGAX
f:lesson	EECQGa
f:let	2EdH]H
f:letter	O7:8Xd
f:letting	Y^JJ>A
f:lettre	BGXA>P
f:lettura	NKFK>d
f:letzte	S;KH;Z
f:letzter	5Y=E/m
f:level	;K?N?m
f:lever	;BeF?C
f:levée	;FDM@k
f:lg	ZI>Ca@
f:li	>F:JPd
f:library	=J;DUk
f:libre	9Ja:NP
f:libro	0A[VPR
f:licence	e@@;OO
f:lid	8NFX5a
f:lidmaatschap	R>;W@[
f:liebe	1<KRN^
f:lieber	?R>Y7a
f:lief	=F=EMh
f:lieferung	M:5D,i
f:lieu	T@GD3^
f:liever	a_A<U?
f:life	FK4JBm
f:lift	XT/E-a
f:light	6G5a9j
f:ligne	O6Z:EX
f:lim	EGDKCb
f:limit	XG6Y>[
f:line	C40XBn
f:lisbon	;C6KfD
f:list	VYZ;IC
f:lista	XJ]?Z@
f:liste	@ERRTN
f:listino	iLZKD1
f:little	EK7L_O
f:live	;DVJ8b
f:llega	UA=K:d
f:lleve	UJP?g0
f:lo	MQU7YF
f:loan	2<TFeB
f:local	WH>I]>
f:location	:D;9[j
f:lock	?G_CYB
f:locker	;@]X;T
f:lodg	dEQJ7J
f:loft	GOHN?d
f:london	;C=Li;
f:long	@IUBC[
f:longer	^-]RI?
f:look	.Q_L?X
f:looptijd	I]FL@J
f:lordo	<BaIHP
f:los	R>VaM>
f:lose	CJQLk3
f:lot	M@WOb;
f:lower	aANIb6
f:loyer	U8sA75
f:ltd	BH_[7J
f:luca	FGMK=c
f:luego	PEUg07
f:lugar	jDYG?1
f:lui	Q=I;UW
f:lun	FMAIEf
f:lunch	1CIAfZ
f:lundi	<K@BbG
f:lune	Q;4P8e
f:luz	XG]SI<
f:là	=NFRaH
f:läuft	5VBaFP
f:lì	[NEK7a
f:límite	=AHMKl
f:línea	SHVV8G
f:m	DCXB;]
f:ma	T9T9aC
f:maak	=;[LcF
f:maand	2MJd4S
f:maanden	:RfM/F
f:maar	fAV?I@
f:maart	TIUJ<Z
f:maat	EGFM@d
f:machen	IaYFU=
f:machine	9ENJCe
f:madame	%9'@C~
f:made	A2T@<h
f:mahngebühr	BEGOJb
f:mahnkosten	3BBBAp
f:mahnung	9A<KCr
f:mail	OTbC<I
f:main	JF@><p
f:maintain	_e>LG4
f:maintenant	MABEdA
f:mairie	aHcIB9
f:majoration	aHGNNF
f:make	FPXT@S
f:maken	O^?CLJ
f:making	?KcMAB
f:mal	l;N<;8
f:male	=FDICi
f:man	?J6XU^
f:manage	]C?NGP
f:management	K]@NJP
f:manager	:NdK8R
f:mancanza	YKTa;:
f:mandat	VX+@4N
f:mando	?B=aBQ
f:mano	?FXFJR
f:mantenimiento	=CgIFK
f:many	2JiJYK
f:march	@FbHTD
f:marcu	LG3H>h
f:mark	P[3KUN
f:mart	=FANCk
f:martedì	N;YDVH
f:marzo	Y8h8Q<
f:mat	O=DGGa
f:match	<FWI;a
f:materia	KKBNHh
f:material	GMIOMa
f:maternity	@L^MHH
f:matrícula	XJC@<^
f:matter	TM;IVP
f:may	X9VCJN
f:mdm	EJGMCa
f:me	[5E0PW
f:mean	[HdSV1
f:mededel	p?@=>4
f:medical	<5l<*b
f:medico	DFLG<c
f:medio	E@VLJT
f:mee	H2WIt*
f:meer	HV^;2U
f:meet	W=AGG[
f:mehr	1;ZH>]
f:meilleur	FA=GCi
f:member	a@Q^H?
f:membership	-=DfXM
f:memorial	bCHKAG
f:meneer	;C5KAr
f:meno	aXJD@N
f:mensa	aCFNLF
f:mensile	37jaES
f:mensual	LBbaY1
f:mensualité	>bCVEC
f:mention	AFa[A?
f:menu	^E>KJN
f:mer	AI7J8p
f:merci	XT@9ES
f:mercoledì	<CDW6d
f:mercredi	DHYJ;O
f:mese	H7U[JI
f:mesi	P,D_<[
f:message	Ka=GCN
f:met	%aY=IZ
f:meter	aPT@IE
f:method	%zJJ<A
f:metton	JIKOLa
f:mettre	e<FJOI
f:metà	=D8a9W
f:mevrouw	<@3H:u
f:mg	FI?LBj
f:mi	aS>&<a
f:mid	7LGNIi
f:midnight	SC,I,t
f:miete	S:4<[Q
f:mietzin	JLbJCC
f:migliori	>J<GfD
f:mijn	c;H9XD
f:mile	/=]HIL
f:mileage	BJIOKc
f:milk	ZJ@E5X
f:min	Q=VI:U
f:mind	aPHD=L
f:mindesten	AGKKcE
f:mine	@L>K7l
f:minut	AACDaQ
f:minute	BNMN3l
f:mir	9Ec?C^
f:mise	cM:B>H
f:miss	dQ^LU1
f:misschien	INDL<g
f:mit	PRa;2Q
f:mitbringen	aE5JZC
f:mitnehmen	GLhH]1
f:mitteilung	?>HNKi
f:mm	PDAG:Z
f:mme	U>-BId
f:mo	FAFX^?
f:modalità	bb1GG+
f:mode	:m@V<=
f:modem	6C7MJs
f:moet	V6a9KI
f:moeten	aIULH<
f:mogen	0AQ@_N
f:moi	JF>MFf
f:moin	_8PDa;
f:moira	SK2KfD
f:mois	?K_S9K
f:moitié	]C7Y;K
f:molestia	@LZH:X
f:moment	<XOS4U
f:momento	@DgFBC
f:mon	JQ->[S
f:monat	T@aP4B
f:monate	/HLUAa
f:monatlich	@CN9C^
f:monday	JA?G7e
f:monsieur	6R;=Dk
f:montant	TU3@7]
f:month	]NPN6M
f:monthly	<JaB<P
f:moor	f?8IEJ
f:mora	[F>BAW
f:more	LPS;<S
f:morn	RH<DJ^
f:morning	cMCKGA
f:most	3IdJ5P
f:mot	]E]H7B
f:motivo	/KEE<q
f:motor	CDVJ?Y
f:move	0?aEIX
f:moved	SY7DOX
f:mr	H:8@Cq
f:mrs	c?+C&b
f:ms	068INw
f:much	-[9JEe
f:multa	[G6HCa
f:muss	BWF6]M
f:must	CLbMb<
f:mutuelle	:86JFv
f:muy	A4Y=KZ
f:mwst	6]MD7T
f:my	B?d:=V
f:más	0aOQMN
f:même	Q<]aV;
f:mí	f9OEEC
f:móvil	CIQMaD
f:möchten	?Eo>3?
f:möglich	_U[QJ0
f:müssen	G^JU;Q
f:n	6Mf4=R
f:n'a	4MYR5Z
f:n'avez	VNT=3M
f:n'est	EJH@T^
f:na	<]DaEL
f:naam	eA5RS?
f:naar	WZL2NI
f:nach	?G@MZY
f:nachtvissen	IAdMKB
f:nada	"gVY7I
f:nadat	FKJNLb
f:nadie	4<ZFLZ
f:nadien	aI_<DA
f:name	EG;HaZ
f:named	QD6I=k
f:namen	WE@I@a
f:navidad	[>>I8^
f:nd	ZU@J<I
f:near	9NQNDe
f:necesita	3?d:QF
f:need	6AROGb
f:needn't	0H4KBu
f:neem	DKFLm9
f:nehmen	>HVJ@_
f:neige	YK8KFc
f:neighbour	=ALI9g
f:neither	lI<L9B
f:nel	HSJV5Y
f:nella	e;>]T7
f:nemen	>GOE=a
f:nessun	:YSIXG
f:nessuno	;IGAOa
f:net	MG2JGb
f:netto	^ALF=J
f:neu	XY[=4G
f:neuen	2UIj.G
f:neuer	@:g9:H
f:never	=AMH<h
f:new	<GTX?]
f:ni	CRyG0)
f:niemand	ZBL=[<
f:niente	9.QG=k
f:nieuw	98^6Ta
f:nieuwe	@BY[XD
f:night	V<OMWF
f:niks	K@aDYE
f:nil	:/NJAl
f:nine	DPAE>c
f:ninguna	5REC;d
f:niño	?IYUDN
f:nl	Ll?IA2
f:no	BRYO<W
f:noch	JFVP9[
f:nodig	1cFAKR
f:nog	I2XYBR
f:noi	GTQ9OS
f:noleggio	>G:HTc
f:nom	VWFU:M
f:non	F=bDFQ
f:none	28CEiP
f:noon	L=bD<N
f:nor	eI;J8N
f:normal	NPLF;Z
f:normalidad	LMDMHc
f:nos	Q+VWBR
f:nostro	[HXD8N
f:nota	<9/F1{
f:note	UWCX2M
f:notfälle	MOIOHa
f:noth	"BSV@o
f:notifica	:>?[@f
f:notre	4_MFXH
f:nous	DHS>TV
f:nouveau	L@kM3:
f:nouvell	7Z>hOE
f:nouvelle	=;dQAF
f:november	^DWC;G
f:novembre	0:YH^[
f:now	>K_A?W
f:nr	U:"CMc
f:nu	X7@B=^
f:nuestra	CCLV=X
f:nuestro	a[3D1W
f:nueva	D7HOXW
f:nuevo	EN>0W^
f:nuit	?G?JaK
f:nulla	'TWM-n
f:number	eE^@;?
f:numero	;<K@^Q
f:nummer	PHaBZ@
f:numéro	MAaa7@
f:nuovo	<BE@.p
f:nur	TGER7Z
f:nächste	G4@X+e
f:nächsten	<DhD@?
f:nötig	;A_=DS
f:o	dGBBOL
f:ob	>K]ISJ
f:obermoser	=b5LFF
f:objection	cO]MN8
f:objet	6?6J9~
f:obligatoire	:Cg<e.
f:obra	M@[DTH
f:occorre	:aQV5H
f:oder	d[UZP&
f:off	LFei(<
f:offen	V<P>6V
f:offence	2HTJZQ
f:offener	FIIKJa
f:offer	SDA?aM
f:office	FNR>LX
f:officer	@K;YSV
f:oficina	FFMQ,c
f:oggetto	>@1I7~
f:ogni	IPc@S>
f:ohne	g-RQ,P
f:ok	aV5I8K
f:okafor	ILAMJa
f:oktober	FMbUI@
f:old	Y=d=DD
f:oltre	WAOTY@
f:om	H7K6]M
f:omschrijv	HLENHc
f:on	@NRMZO
f:once	a-Scb%
f:onderhoud	PT<KBT
f:onderwerp	GFALBh
f:one's	^FZJF@
f:ones	@HkK>?
f:online	Q/o<Y8
f:only	k.0IUJ
f:ontvangen	8/P@hQ
f:ontvangt	YB9JF_
f:onze	/>P^RN
f:ook	a.fK(A
f:op	BIX9WT
f:open	N6?DZ[
f:openstaand	18>K^V
f:opgehaald	>G;J;o
f:opnieuw	;aB=;]
f:opvang	hLFI@9
f:opzegg	C?NIEb
f:opzeggen	JbVN1?
f:opzegt	>?FX@_
f:opzegtermijn	7Tp756
f:or	i?R=[8
f:orario	J8[9a=
f:order	Kl@K4G
f:ordinaria	4[9F>j
f:ordinary	VG>LBT
f:ordine	a9>PCY
f:ordre	Ta9K;J
f:ore	LRFL+e
f:original	eA:K@G
f:other	X9HYHQ
f:otherwise	mDeYK"
f:otra	NUjN1;
f:otro	=GOf?J
f:ou	t@?UI2
f:oude	W?6@g?
f:oui	7^?K]G
f:our	;AYMG^
f:outside	VE0H;e
f:outstand	5Q>J@p
f:ouvert	8J5<>m
f:ouverte	>LYNFV
f:ouverture	?E8LbW
f:over	JSYTO>
f:overdue	aIJMID
f:overleaf	M8SF8a
f:overmaken	<XINIS
f:owe	M86Y;m
f:owed	C4FBQf
f:owing	*2IHA}
f:own	4T_XNG
f:owner	IASD@W
f:p	J/]<CN
f:pack	KF@DVa
f:padre	5?6M;u
f:paga	S[@=PG
f:pagada	@8UHBa
f:pagado	0@eC?Z
f:pagamenti	XCaG[2
f:pagamento	BiQ;C>
f:pagar	UA%D?j
f:pagare	V82ESe
f:pagarle	;W3I>c
f:pagata	,FAKCx
f:pagate	cIELXF
f:page	Y>RELK
f:paghi	^8>H=]
f:pago	Qm;3.B
f:pagopa	kB=MM;
f:pague	aYAHDA
f:paid	OACEDc
f:paiement	mQ:<P(
f:panel	9YNIFV
f:papel	OA[E^<
f:paper	I6Y?SQ
f:papier	5?BF<n
f:par	O'QRXQ
f:paragraph	8N=PNp
f:parc	J]9J8V
f:parcela	F_]6BI
f:parent	1?HEaU
f:park	*GONJd
f:part	[5RJBO
f:parte	&d]WOE
f:parti	?@IES[
f:particular	DC?AWZ
f:partir	V?cJO=
f:partner	DGTFaC
f:party	hKQIa.
f:pas	Q7K<YU
f:pasa	^<M;c=
f:pasada	YEYWF=
f:pasar	a<3?QR
f:pasaremo	7XZIHJ
f:paso	6E;KbP
f:pass	9CGBNg
f:passa	Z?]J==
f:passer	>PADCb
f:passez	CCRG@]
f:passport	[9[DX>
f:passt	<S>Fg@
f:passé	R;YYK<
f:past	9aaBZ8
f:patience	:MYG<_
f:patient	/q/?HD
f:patiënt	9b?K=J
f:payable	YWSG+J
f:payer	>SS=MW
f:payez	QA>I@b
f:paying	QXBC7W
f:payment	IU>ISY
f:payroll	.W6IVo
f:pays	&_U^W:
f:payé	F7UG;a
f:pedir	6FOH7f
f:penalty	C@;TBh
f:pendant	Q@E?.g
f:pendiente	L08=Bl
f:penney	4LHNNw
f:penningmeester	kIAET1
f:pensez	=FSEA^
f:pension	F].IVQ
f:pensioner	XK=M:b
f:people	A?QMP^
f:per	O;X_KF
f:period	aR_^-;
f:periode	C?NFD_
f:periodo	J_8<?]
f:permanent	P^?N<H
f:permission	bM@N8Q
f:permit	HDG>X]
f:person	N8?DK_
f:personal	LGb>,H
f:personen	EK8MaP
f:pervenire	AHBLJi
f:período	2FUZ<a
f:pete	1_AJ=h
f:petersen	GM=LIg
f:petit	;F9F8q
f:peut	?@QSOR
f:photo	_/g?W2
f:piano	S=L4UM
f:pick	2FKa9^
f:pickup	:JLJYS
f:pide	AB?JXS
f:pierde	5SXW=N
f:pin	6CRH<e
f:piscina	a?NE;R
f:piso	e;;G_?
f:pièc	WCJ:WQ
f:più	Q_J/8a
f:plaat	WERJa=
f:plac	P=^Bq(
f:placa	:RL@ZN
f:place	@Pl0LJ
f:plakken	EKdW?<
f:plan	_RXCH=
f:plann	DGCHEn
f:planung	GLFKaB
f:platz	PTX<TD
f:play	NFQK@Y
f:plaza	d;E;WJ
f:plazo	M7QBNX
f:plenty	@MBN>l
f:plot	aF6Sa<
f:pls	o;7K;D
f:plus	7MdP7P
f:pm	1DCGYa
f:po	<LFN]P
f:podrá	iGW=65
f:poi	OOiDJ;
f:point	RChHF>
f:poli	E7V[9Q
f:policy	e1G;IN
f:polizza	YJ<?QX
f:pool	kA;I6H
f:pop	:JpI@7
f:popcorn	?JYI?V
f:porque	:ULEBY
f:port	@JWE;^
f:porte	8BAJZ_
f:porto	;J6D[W
f:pos	a45D9P
f:posizione	EB>MAk
f:possibilité	@[aJJD
f:possible	OGZIb1
f:posso	cKBJDE
f:post	I4TCE]
f:poste	_TTJE>
f:posto	Q>AQaL
f:posé	aS;H^:
f:pot	7JGNLj
f:pound	GKJK<f
f:poursuit	JM>LNd
f:pouvez	7O@>jE
f:pp	?JHEaP
f:preavviso	8Bc?3V
f:precedenti	PJ>Jh8
f:precio	4aY93S
f:prefer	dGAMKI
f:preghiamo	=IaKLT
f:prei	;@n?W6
f:premie	(AlS&@
f:premier	YF>VDU
f:premio	F8sK-8
f:premium	L<a@=G
f:première	[Y=YA?
f:prend	^DBH?U
f:prenez	LQVNb:
f:prepayment	ZL<L:_
f:present	V?@EF[
f:presente	4N7;Po
f:presidente	<@^>W@
f:pressure	ACTL<Y
f:presto	VKZ@6O
f:presupuesto	@<?KXb
f:prevail	;J]MMM
f:preventivo	@J@I9n
f:previa	CCUJ6Z
f:previou	bDBJCJ
f:previsto	>@bH[E
f:prezzo	4Aia)>
f:pric	4<V;L_
f:price	Q[C?[I
f:prij	.4YZLJ
f:prima	20a:;Z
f:prime	Q7aB=J
f:primer	P9^E@M
f:primero	=WXBUG
f:principal	W>RU4N
f:print	,=:aY^
f:printemp	=Dg@EG
f:pris	IICKHe
f:private	?G<EZd
f:prix	I>c]C@
f:prize	VL=Mh9
f:pro	CEKG<^
f:procederá	[@BDER
f:prochain	AMKf+M
f:prochaine	e@I<DR
f:product	?F@JBk
f:profilo	EIRZ;K
f:program	>BfEHC
f:promi	UJ>]:W
f:promise	5E7A@o
f:proof	PGPD0^
f:proper	M=<L=f
f:property	SSQYS@
f:propriétaire	>IBFcH
f:prorroga	CAb@@H
f:prosegue	BG;a=[
f:prossima	;OINNZ
f:prossimo	S@V78T
f:protection	6BNKDe
f:provider	@J1GDn
f:provision	_C3@0Y
f:prämie	>DjF<;
f:préavi	?BoVB0
f:préférez	]N@DFJ
f:prélevée	C?VVHW
f:prélèvement	=j6LIK
f:présence	IIIMbA
f:présent	DA@LZN
f:présente	1FDDfO
f:présenter	HLaKDB
f:prévenez	AS4Jn7
f:prêt	>gBMAA
f:prórroga	;A^?>S
f:próxima	t::F>3
f:próximo	J(OW6^
f:public	V@^8@J
f:pued	XQXGH<
f:puede	NGMHk;
f:puesto	1H_:XF
f:pump	7H3H?t
f:puoi	YZ;DAK
f:purchas	=I;MJl
f:purchase	<a4H>f
f:purple	XKYM;L
f:purtroppo	ZKPI[:
f:put	A?YRWH
f:può	iNN;U4
f:périod	@?KFHd
f:période	2aR]6E
f:póliza	J3PC9[
f:pünktlich	b7AJBF
f:qr	p15D7>
f:qty	[F9J=[
f:qté	MMDOLa
f:quale	]I?FZB
f:qualora	FFbK=H
f:quand	=JFFVa
f:quando	;GB@Hh
f:quarter	_9;X/S
f:quatre	a>a>3E
f:quay	GOGN=e
f:que	LXT3WH
f:queda	=MGj*S
f:quedará	U<QAYG
f:quel	CGLE?a
f:quella	fIKV],
f:quello	DH3DY[
f:queri	ka9N>5
f:questa	Z97Y4g
f:question	:aQPk=
f:questionnaire	FNAN,w
f:qui	aKLMGE
f:quien	fEHVg'
f:quier	Cc=KLI
f:quiere	A>ZI8Y
f:quiet	eGGD9O
f:quince	JHFJFa
f:quindi	=@Ra6U
f:quinze	:IBECk
f:quota	*;ALQb
f:quote	GH?JCh
f:qué	=C4<ab
f:ra	VB@J=Y
f:rabi	JBJGaC
f:raccomandata	CFUY;R
f:rail	IM?OMf
f:rain	CMA^:X
f:rappel	N>OCVQ
f:rappelon	aHcK[1
f:rate	>=^@C[
f:raten	YW=GF<
f:rather	C]B@TT
f:ray	GJKOHc
f:re	1@3D;y
f:reach	-=UZA]
f:read	[ODPc;
f:ready	O@NR]H
f:real	=I>I/u
f:rear	>DdLIK
f:reason	REIG1h
f:recargo	dG8;BK
f:recedere	B@bF>U
f:receipt	H;NDLa
f:receiv	@<:FTj
f:receive	@DLK>f
f:recepción	F>?]_H
f:recesso	A[DF=V
f:recevoir	D@>KEk
f:rechnung	7UI5Tb
f:rechnungsbetrag	GE7NIa
f:rechtzeitig	Z:_K>=
f:recibido	47W@9j
f:recibo	dST8E;
f:recital	AMEMDh
f:recommend	=KDMKj
f:reconduction	/aO9=U
f:reconduit	?>LW>Y
f:reconduite	CKU[8V
f:record	M;LU]K
f:recordamo	>c_MF5
f:recouvrement	eZIA@9
f:recuerde	]WEJ>F
f:red	<L[^@H
f:redevance	9?IQ>a
f:reducción	AIFMIf
f:reed	7LDLKj
f:ref	T;3D5a
f:reference	l:OG5@
f:referencia	S@9H9c
f:referr	gFCLIA
f:refresher	FLkLA8
f:regard	[TC;OK
f:register	1D>F2~
f:registration	TFaFQ7
f:regular	6][KKJ
f:rehearsal	aG@J-a
f:rejeté	EDKONa
f:reken	Ra@:5R
f:rekenen	SE<Rb?
f:rekent	C<gB1@
f:releas	:HTE<Y
f:release	ZL;MDN
f:relevé	=]<JKW
f:remain	P>2b^A
f:remboursé	7DOR?c
f:remettre	cIBLg1
f:reminder	:HWH?e
f:remit	U[;LHJ
f:remplacement	FJ@L;l
f:rendez	WD^Bg%
f:renew	6A[JaH
f:renewal	:bTPJC
f:renouveler	EDdMCF
f:renouvelle	=BIFVY
f:renouvellement	9<:Z=h
f:renouvelé	?KLZZH
f:renovación	5RJI?]
f:renovado	KHbMJC
f:rent	I@_PHK
f:renta	5?N[<c
f:rental	@L8L]Y
f:rente	<@fJBB
f:renueva	:b_>?9
f:renvoyez	FIgLH>
f:reopen	<NJLNe
f:repa	HMFOLd
f:repair	FC=J7l
f:repart	:[aYV2
f:reparti	6ZKf=7
f:repartira	ENRHa=
f:repay	:LCLFh
f:repayment	THVL^;
f:replac	Ba_DL=
f:replacement	4FQI2l
f:reply	CaAa6a
f:report	ABADaR
f:reprend	XI?HDa
f:request	:SBAYd
f:requir	6NZD_U
f:reserve	CLKOJd
f:resident	?GDFR_
f:residuo	<UYLIO
f:responsabile	MMFM:j
f:rest	a"G@]G
f:resta	SQ>W8W
f:restano	BEHNId
f:restant	>ECR]U
f:reste	&ORQEd
f:rester	>XK]=I
f:restmüll	FJ?NHi
f:resto	m>]JA1
f:result	=F7DbV
f:retail	:M:I@m
f:retard	a;FLDI
f:retira	AJaV]2
f:retour	(2-I9}
f:retro	^??GBN
f:return	AP6ARf
f:reverse	_IaK?>
f:review	r0^C01
f:reçu	LC4G:a
f:riceve	UC[F@K
f:ricevuta	a=]D,?
f:ricevuto	E@?KBa
f:ridotto	EH=K9n
f:rien	=SgG"Q
f:right	Z;CCMV
f:rijdt	HGcLH?
f:rimborso	>G8LAn
f:ring	NWP=OL
f:rinnova	6@kG>F
f:rinnovo	/Ji4+K
f:riparte	DEV>>X
f:rise	]H?F]D
f:risico	=UPG@[
f:risposta	@DAB[Z
f:risulta	>JGNGh
f:rita	MDBF9^
f:road	JAPF<a
f:rogamo	_4ENc=
f:roll	<Yg[/:
f:roma	186D^M
f:ron	?JDL>f
f:rond	1WZHaJ
f:roof	MD4HPc
f:room	O:TDOP
f:rope	EM=MHj
f:rosa	?H:a@d
f:rota	@J4EPk
f:round	TBaP&E
f:route	5A^Q>V
f:router	0=cKGY
f:row	=IAGOX
f:rt	@EFOMg
f:rue	@L8a>Y
f:rule	9:ZZ@^
f:run	N>RGJU
f:rund	5BXN2a
f:règlement	EkKB9B
f:réception	[>9AD_
f:réf	LCXF?R
f:régler	S<8HC^
f:réglé	W)kGD<
f:réglée	1AZKHZ
f:réponse	TEIT6T
f:résiliation	E;U6A^
f:résilié	cGNC;?
f:résultat	>@6DSf
f:rückseite	aQTIG<
f:s	Q5QJLU
f:s'arrête	ADYNZ;
f:sa	U[7AY@
f:sabato	7B3EcL
f:safe	;PNI:e
f:safety	WKbL9D
f:sagen	=HTU^;
f:said	a>Q=BJ
f:saison	3Da^2O
f:sala	@JWQ]B
f:salaire	aL@MJU
f:salario	EN;NJi
f:salary	:IVMG[
f:saldata	8:5MKl
f:saldo	QME?IV
f:sale	<EZ4Ch
f:salle	VB8IYO
f:saludo	TQ%+Ta
f:saluto	;=;_LV
f:salvo	3:W;KW
f:samedi	BFDLaI
f:samen	9?<GZ[
f:samstag	a[2[7I
f:san	<G4J5t
f:sanitaria	EB_Fh1
f:sans	^AWU[3
f:sat	#<H^Fg
f:saturday	5UU[0P
f:sauf	8<d@6O
f:save	I<PJ=a
f:saving	4DGJ]Z
f:say	%Saa;J
f:says	X<WF9M
f:scade	C72KeO
f:scadenza	X6;@2b
f:scaduta	DHGMHe
f:scan	GMCLaO
f:schade	RFZ?;K
f:schalter	<ESF;a
f:schedul	DDDMFe
f:schedule	IMYT@P
f:schlüssel	BHlG^.
f:schon	aZ/]V6
f:school	a9]<U<
f:schreiben	eFDO<G
f:schriftelijk	HC1D=r
f:schriftlich	CE_B?Q
f:schrijven	FYe:6B
f:schätzen	>N<AgD
f:schön	VIaL?E
f:sconto	^8@J2U
f:scritto	kCDJ>>
f:scuola	_DQH4I
f:scusiamo	:HQKHd
f:sdd	7bQJHL
f:se	VUaA?F
f:sea	D@NKCa
f:season	.HZQSO
f:seat	Z@[ZR:
f:sech	8AYTMN
f:second	h1=DUI
f:seconda	XB>I@V
f:section	cG?FLI
f:security	'YiC2=
f:sede	?DNH6g
f:sedute	BIENHh
f:see	5JVIMZ
f:seen	8H@HmD
f:segreteria	C@mAMN
f:seguir	a]S75<
f:segundo	=?[A6a
f:seguro	@^I?>W
f:según	7B8EZf
f:sehr	=E:I@s
f:sei	CPT<e?
f:sein	]Wb7[/
f:seis	.RTV]D
f:seit	9?<>;u
f:seizoen	ZCM@@Z
f:selbst	JN?YaP
f:semaine	<L5dP?
f:semana	8<KAMa
f:semestre	6DLGjD
f:sempre	@>GCaS
f:send	RYB;LV
f:senden	]L]MB>
f:senior	VF[G7R
f:sent	^WEZ+R
f:senza	MRgB[1
f:sepa	?z/B77
f:separate	BHTK?a
f:separately	<Z^MGE
f:sept	:L>BaT
f:ser	89dYYC
f:sera	hIEHKK
f:seront	a9H6<V
f:serv	LJdHED
f:serve	1YG=]N
f:service	_XIH;L
f:servicio	RI?a9T
f:servizio	9QcI_6
f:será	X>QCWA
f:session	3CDKNa
f:set	T.NGGa
f:settimane	:AMHVX
f:settl	QD/I>e
f:settle	RGQJ8V
f:settlement	YB=JCQ
f:seul	]:_D=@
f:seule	UG;]AN
f:señor	3B*J<~
f:señora	TCFX2f
f:sgd	EJ?NGc
f:shall	U@[_U3
f:shar	9=@I9t
f:share	ZC3HAV
f:she	:GVGdJ
f:shed	@HeH;O
f:sheet	ZGBJ?[
f:shop	W6aC9H
f:shopp	:AaIDa
f:short	EE<CQ]
f:shot	NEaK?C
f:should	0=QC?l
f:shout	FFBJaR
f:show	I5]@-[
f:shut	LZRF2S
f:si	=TaaCE
f:sichtbar	ELdBJB
f:side	=RRJ_F
f:sie	TQN?FO
f:siempre	"7^8OW
f:sig	N=2F3i
f:sight	JN?NZL
f:sign	0BT?hM
f:signature	EAR>^J
f:signor	>A/I3x
f:signora	?B9J@l
f:signé	SC_H@E
f:sigue	-9G31u
f:siguiente	PLaX+A
f:sim	Y?OJER
f:sin	U<[OJI
f:sincerely	2aBQYK
f:sind	?:JTMa
f:singapore	6BGJbB
f:single	6Df=CQ
f:sinon	a=FSML
f:sir	BHQI?Z
f:sister	8I[ITQ
f:sitt	YcFNC:
f:six	4N]VMH
f:size	=JaYBK
f:skip	e;=J;H
f:sleutel	ZGPJg4
f:slip	iEM[+A
f:slot	>F=I[Y
f:small	CK>N<k
f:smc	LLAMIa
f:sms	VA7Z2f
f:smt	DN>NNg
f:snow	;?:LWc
f:social	SC8E_M
f:sociale	>ARE0h
f:society	7E]GVM
f:socio	<;NQ7e
f:sofern	CGdA[,
f:soin	OHP:^J
f:soir	EJGNMb
f:soit	WF?EVS
f:sola	DT0=6m
f:sold	?KaKZB
f:solde	031G]q
f:solicitor	dMRJK;
f:solidarity	;G<FWa
f:solito	<GRJC]
f:sollecito	>GCNHn
f:sollten	>HCGdH
f:solo	9UXLPL
f:some	PAaJJF
f:somebody	P@UPYA
f:someone	=WT=UN
f:someth	1Ca?AY
f:somewhere	9XAMF]
f:somm	XFVN>K
f:somma	AE@LAk
f:somme	QA<JHa
f:sommer	BH_H>I
f:son	64aAYR
f:sonntag	BK;K@k
f:sono	g2M^%>
f:sonst	>=S^a>
f:sont	[YGa9D
f:soon	@AaN5X
f:sooner	VZQJ:I
f:sorgen	WW_I@B
f:sorry	0KOSAl
f:sort	i=PA*C
f:sostituzione	7EIH]S
f:souhaitez	@CEDPb
f:soup	>G@L7o
f:sous	YWf?88
f:spare	CJ6MbY
f:spend	6IKKRd
f:spesa	GL:OJi
f:spese	;<,GWd
f:spielzeit	EH?IdF
f:sport	@KAGRb
f:spring	VD/GWN
f:später	KLQ];B
f:spätesten	/>@DWa
f:sq	[I?MEZ
f:sr	O=GB6c
f:sra	,PLE5i
f:st	p4AD1N
f:staat	WZ+2YI
f:staff	8JLJ=j
f:stage	AKBNcD
f:stair	CL<M4p
f:stall	MWEDl/
f:stamp	bFa@2<
f:stand	Cc??NS
f:standard	EIjI=?
f:start	A9JVOa
f:stata	5ICI]]
f:state	8GWD]P
f:statement	9_DMIZ
f:station	LI[K8R
f:stato	_I;G<P
f:statt	BJ?A6h
f:statu	'67F6~
f:stay	"C_G3e
f:std	<K?NIl
f:steed	INdFHA
f:steht	IFUBi3
f:steigt	DEQ;aO
f:stellen	M>VA_E
f:stempel	QFeH==
f:steuer	EM9LHf
f:sticker	OXIE@W
f:still	X9k<D<
f:stilzwijgend	:UXAAK
f:stitch	iIFK:=
f:stock	KMaK@O
f:stop	SbTQ(D
f:stopp	BH6GBp
f:stopt	UDaH?F
f:stor	8DHHBk
f:storage	JMCNFa
f:store	2[5HZc
f:storniert	<FaI6V
f:strand	:I@L_P
f:street	7C/C<x
f:strom	aDcH2=
f:strookje	9LEMMX
f:stroom	^@1<6k
f:studio	E^7G;_
f:su	+fN>QR
f:sua	Dd06WP
f:subs	LNJN?b
f:subscription	FC+dIV
f:succede	@DeE@C
f:sufficient	Yi7LF2
f:suit	J?THTR
f:suite	NGN@aO
f:suivant	W>ZU;F
f:suivante	=W[V?A
f:sul	QnK3-1
f:sulla	>DIQ2d
f:sum	l<bG<1
f:summe	G=@JGg
f:summer	aAYQ4G
f:summon	TO:N>]
f:sun	6A5CT]
f:sunday	a^IBZ8
f:suo	9a)R*o
f:supply	aK;G>a
f:support	GI@aDG
f:sur	3iMMEQ
f:sure	WTAM]<
f:surgery	9FYKPQ
f:survey	JKBO@d
f:sus	SAaO7L
f:suspend	]^CNE=
f:suspendue	eIEFHC
f:suya	AL:a=V
f:swap	5=FH7t
f:swimm	KMAH?g
f:switch	:]S]5C
f:sábado	=H6W;j
f:sé	aJ?L@T
f:séance	_C?K?R
f:sì	<OhF5J
f:sí	1BWA:Z
f:t	IOGI3b
f:t'embrasse	KNENIa
f:ta	PMZZ-F
f:table	2G8B^W
f:tablet	@JBNaD
f:tacitamente	aFIHAE
f:tacite	6V;?Aj
f:tacitement	F@OBCZ
f:tacito	:FUBBV
f:tag	49U6fI
f:tage	1RKGKe
f:tagen	IZ6>RX
f:tags	9_HLd7
f:taille	aH;MEQ
f:take	QH]bI<
f:taken	R>DUIY
f:taking	6L[Z[;
f:talk	9FX?.[
f:taller	UGaW3K
f:también	?U@?^L
f:tan	D[<MGT
f:tank	NHSJ7Y
f:tanker	=J:K<k
f:tap	SG6GD^
f:taquilla	CL]>GP
f:tard	M8CNP^
f:tardar	/f3C>R
f:tarde	P;VTXB
f:tardi	FY9G]G
f:tarief	;K_D;R
f:tarif	8>[P4P
f:tarifa	>D5KFd
f:tariff	JJnMa+
f:tarjeta	?YILQU
f:tasa	9Cc^C5
f:tassa	AE<]7a
f:tasso	:H:a2j
f:taux	X[<KEF
f:tax	G5J;Va
f:taxe	N@KUd5
f:te	=XGa/Z
f:tea	dDGBPA
f:teacher	HI5IaM
f:team	U925Ek
f:tear	+G@I?z
f:tegen	P>@9aV
f:teil	d;6F9H
f:teilbetrag	V:=HBQ
f:telefon	JH>AcG
f:telefoon	ENFM0a
f:telephone	OGLE5]
f:telken	9YGA7_
f:tell	,^YHBT
f:teléfono	QI]YE;
f:temp	;WULAR
f:tempo	N>;EXX
f:temporada	<G6dWD
f:ten	aSP7KF
f:tenancy	9J;VUa
f:tenant	ABNH8a
f:tenemo	@H]]Q5
f:tener	V]>Kj-
f:ter	&eDFWQ
f:term	DX3JVb
f:terme	<>RD6a
f:termijn	UQ2X9Y
f:termin	X;BATR
f:termina	JRS>aC
f:terminal	LJ<MBi
f:termine	VMY<Q?
f:terug	BYN0f>
f:tessera	A?aAi4
f:test	UGeEY6
f:tevoren	FURC;T
f:tevreden	>I<DbN
f:text	385FXq
f:th	KCIU=a
f:thank	W9:IUR
f:that	LCk_N1
f:that's	[EF;FV
f:their	VSVCY?
f:them	ROqS?.
f:then	mEra6"
f:there	<H?IUd
f:there'll	@J>LDk
f:thereafter	mGT?;+
f:therefore	@K8I@t
f:these	5YU=Qa
f:they	ULJe"N
f:they'll	RN]H=F
f:they're	JIR?WH
f:thing	;Z2XWV
f:think	E4JBfK
f:this	<ANQ<j
f:those	aaLF-C
f:three	];@A@Z
f:thu	AG9Ij=
f:thui	9?LHdB
f:thursday	VCYC@P
f:ti	1KLU#g
f:ticket	/<Q9_S
f:tien	aYW;L:
f:tiene	=fD:aF
f:tienen	4a>Vi3
f:tier	T>8MMX
f:tijd	S5O>E[
f:till	HSGN%c
f:time	EOCSiB
f:timetable	JNCNHb
f:tin	eLaI:9
f:tip	Q93b5a
f:title	aH;MCQ
f:titre	P<1;:h
f:titulaire	?HbLGM
f:titular	B@=EFk
f:toch	4WJ93a
f:today	0YMBQU
f:todo	T?*QTX
f:together	Y[/H;]
f:toi	>HHKFc
f:told	AGIIEa
f:toll	BN<MAo
f:tom	5?^I5V
f:ton	D?WD>[
f:too	fW[])5
f:top	VQ@E?c
f:torna	:GbY5B
f:torneo	>KDK9l
f:tot	:Z@aDW
f:totaal	%85ID{
f:totale	@1-JAw
f:touch	BJ;MBj
f:toujour	CJTL@]
f:tour	>HPIh9
f:tous	AI9C6r
f:tout	/BgPGL
f:toute	[?U@7S
f:towel	WL8KB_
f:town	XERJ7W
f:traer	a=8Jo1
f:traiga	UCJIaC
f:train	K=d@<I
f:transfer	X'.@%f
f:transferable	KLfNK<
f:transferencia	t93BB>
f:travaux	[G;H=U
f:travel	2DfGGH
f:tre	IA=AXa
f:treasurer	JF3EcG
f:treat	dG5D+a
f:treatment	INaNNB
f:tree	<GAK2x
f:trente	_LZJH?
f:treppenhau	@J=KFh
f:tres	[Q&6Q[
f:trial	IM<LXS
f:trimestre	L6T8'a
f:trip	aHbI9?
f:troi	X8R:[F
f:trop	EL<ZA]
f:truck	OKCK;a
f:try	RO+@?g
f:très	7TTV4Z
f:trésor	gDAIF@
f:trésorier	6D?JGm
f:trésorière	YJ?I@^
f:ttc	b5J?CL
f:tu	?<[A6a
f:tua	BAFDMb
f:tues	KOHOHa
f:tuesday	S</F8h
f:tuition	8JJNKj
f:tun	I^??A[
f:tuo	;F4Y/b
f:turno	6D1a0d
f:tussen	TAUA1^
f:tutte	CJ@MUW
f:tutti	-E;]Ie
f:tutto	;SWC5Z
f:tv	PI=J4k
f:twee	GOW?^E
f:tweede	c4?M?J
f:twelve	:I[Hb8
f:twice	-HAKag
f:two	0Ab@YN
f:type	DGfLJ>
f:tyre	7IIJ?e
f:técnico	9J_[UA
f:título	9BCKbA
f:uhr	MLU<_B
f:uit	:RaQ"V
f:uiterlijk	7PaB0a
f:ultimo	HC2@=q
f:un	BTaQ^:
f:una	WQYG=K
f:unas	HFBKaP
f:unbefristet	FD_;CM
f:unbestimmte	@ODa>O
f:und	P=IK5e
f:under	WPDB>Z
f:une	T?b=Z=
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unit	A<ZTLM
f:unles	>>lJN;
f:uno	NWSEX?
f:unpaid	pS=G:6
f:uns	]"H+@a
f:unser	j8+3WK
f:unsere	YF3XSE
f:unter	SE>L>c
f:unterricht	VGG[.U
f:unterschrieben	aG:KF^
f:unverändert	WD7E<U
f:updat	3_YMKR
f:update	eDQIA;
f:upload	LKSNa7
f:ups	<J?LbH
f:upto	QM@ONa
f:us	8_^JPF
f:usa	CGjIU5
f:use	b[0@QL
f:used	49<R8w
f:using	XJPH@U
f:ust	<AUG>a
f:usted	LXG5WL
f:usual	UDTJ=R
f:uur	H+@3hH
f:uw	gGCE<O
f:v	J8WCOO
f:va	>dXIU=
f:vacacion	@_6D6Y
f:vacanc	BV@M@_
f:vaccination	@GZLn1
f:vacuna	YH>M9b
f:valable	CFNJBf
f:vale	*:VNcI
f:valid	R>??Fc
f:valido	5A1ASk
f:valor	D8YG9V
f:valt	H<EBYa
f:valu	aNEL;V
f:value	Z@ZE7C
f:valuta	IIIMKa
f:valve	ME4F=a
f:vamo	D@UKET
f:van	:IOJEa
f:vanaf	:KHc8^
f:vanno	OAaHDG
f:vans	BN<[<a
f:vanzelf	S7c>>K
f:variable	BJlKB7
f:vas	>ZaF>I
f:vast	5V_XW3
f:vaste	VATX8J
f:vat	.6aC@M
f:vecchio	AL9CaL
f:vece	B<GG?f
f:veel	6@3XZZ
f:vehicl	>NaNHH
f:vehicle	4[k@;<
f:vehículo	QOaB;I
f:ven	CG<M=l
f:vence	C@YJ:U
f:vencimento	N@HOOZ
f:vencimiento	c<PD2N
f:venerdì	;CVVTL
f:venir	PE;F^K
f:verbale	TYAI?O
f:verband	@B[E=I
f:verbrauch	=I7Q@s
f:verbruik	9B:K?t
f:verbruikt	KM<KHf
f:verde	TA:@aH
f:verder	OZQD9M
f:verfällt	=<JNNg
f:vergo	=BTMKa
f:verleng	?=J?;a
f:verlengd	MN[<RH
f:verlengen	:Bm?T9
f:verlof	;FaNHF
f:verloopt	AF@N>l
f:verlängern	ACdD],
f:verlängert	@IUP3W
f:verlängerung	4>Q^2V
f:vero	NY]@9G
f:vers	[NWD?B
f:versamento	fe?D:1
f:versare	9AAL@o
f:versato	WJ3>]L
f:verschuldigd	@B?KIk
f:versement	b07VAF
f:verser	KA7D2k
f:versichert	IMaFEA
f:versicherung	^UFLB@
f:version	TB?F@c
f:verstreicht	hJCGH9
f:versé	19cRAI
f:vertrag	U@OU1S
f:vertragsende	?S8D:k
f:vervaldag	8=WLDh
f:vervaldatum	HJFLEd
f:vervallen	7CZF@a
f:vervalt	0=UE<i
f:verwacht	BG@J^J
f:verwachten	BMNOMa
f:verwarnungsgeld	JMJOFc
f:very	<EcUEP
f:verzeker	QA9]WL
f:verzekeraar	?CaJFV
f:verzekerd	[N@T=T
f:vet	DDaJIG
f:veuillez	G<TIPV
f:veux	>C7F=p
f:vez	MEiKG/
f:vi	9H5A<r
f:via	aH?@VC
f:viel	8E;F;o
f:vielen	O>DHK_
f:viene	<I5Y<j
f:vier	8Fa;9P
f:view	IXTK8X
f:vigencia	CIHMCe
f:vigente	]V2YJF
f:vindt	BKAKBe
f:virement	g>;@OG
f:visa	SM^O4C
f:visit	97UDRa
f:visita	@LQ;8f
f:visitor	9EYLBN
f:vite	=TW>7[
f:voce	QEXK@R
f:void	8UaH=a
f:voir	BKTZ>Q
f:voldaan	"TiFHa
f:voldoen	4:IMMt
f:volgende	NO[G=N
f:volgt	[IYLY=
f:volta	aS5G6X
f:vom	7X)YPZ
f:vooraf	^@]LD@
f:voortgezet	KLgKJ;
f:voorwaarden	AF>Y=d
f:vor	PQZ9LH
f:vorauszahlungen	AZ;KEa
f:vorher	P<gM[6
f:vorliegen	MJDJIa
f:vorstand	XJM>NP
f:vos	=aIH>[
f:vote	[JGM_:
f:votre	<hN2HU
f:voucher	kEVLG5
f:voulez	E7aE@O
f:vous	FOcIX<
f:vragen	[J=J=P
f:vriendelijke	@aBU:Y
f:vrijdag	CL7Y9a
f:vto	W@7IFW
f:vuelta	;C=]=d
f:vuole	9faA[%
f:véhicule	9Y6CbF
f:vóór	CI>3Sa
f:w	QGXE6U
f:wage	^G:C=S
f:wait	V:aC+N
f:waiv	MG=G>e
f:walk	7AUD^K
f:wall	^B8HCO
f:want	?Va;7W
f:warden	GLiMK7
f:warm	VI/aj2
f:warrant	fK;KEB
f:was	"NLB9~
f:wash	=JCK;o
f:wasser	AHbJ[9
f:water	ID/I,}
f:way	KSXG7T
f:we'd	:@U>O_
f:we'll	DICZ>e
f:we're	RS@?BX
f:we've	I=4AeW
f:web	YXTYB=
f:website	p7V9?;
f:wed	BD;K8s
f:wednesday	?MGNS^
f:week	9?VLNZ
f:weekday	SaAN@L
f:weekend	RAW=4Z
f:weekly	FL=NcD
f:weg	CMm43D
f:wegen	AGP^=U
f:weil	?DTC^E
f:weiter	01bc@:
f:weitere	lG+T9^
f:weiteren	cSBAH=
f:weken	_?^?IE
f:wel	T>>R9a
f:welcome	;VTE3c
f:weld	RNFO?W
f:well	E2CCSf
f:welli	XWII@V
f:wenn	N>TFQQ
f:went	4K<[Ap
f:wer	f6BJl/
f:werden	MZB47]
f:were	BB>DUa
f:werkdagen	aG_E<<
f:werkstatt	fF[D>1
f:wet	VISF=S
f:weten	9PZ9PN
f:what's	aa=E>H
f:whatever	MEl>9@
f:whatsapp	b>TG?B
f:when	V4BEWS
f:whenever	<M=ACl
f:where	0?IX7c
f:whether	LHTKb>
f:which	;OhSHC
f:while	F@e@DH
f:white	6KDBfH
f:who	^>JW(U
f:whole	VDBeJD
f:whom	@G;MDj
f:whose	KG@JaK
f:why	6[SG9O
f:widerspruch	c@<?CF
f:wie	-VCW^P
f:wieder	C8bOQB
f:wij	GaDI>Y
f:wil	a;Z@6A
f:will	aCP?IN
f:willen	=?:HDn
f:wilt	=3URQR
f:window	2><F5x
f:windscreen	JLlML4
f:winter	VHES6Y
f:wir	SKcOK<
f:wird	(_JA]S
f:wish	P=LXWJ
f:withdraw	Z?RHFM
f:withdrawal	>J>[]Q
f:withdrawn	<MJNMg
f:within	C>SN<c
f:without	ZLd6a3
f:wo	EJ<IaH
f:wochen	;3aOET
f:wollen	SBVI<R
f:won't	ECY3BX
f:worden	:9^?ZJ
f:wordt	EFXC>Y
f:work	+MOIUc
f:world	JL6M@l
f:worth	>IXI8Y
f:would	VLb>U<
f:writ	0[SDKT
f:write	aE<BPP
f:written	5GOHZZ
f:wrong	D?DF7i
f:wunsch	:IHF9c
f:wurde	R?S;4U
f:x	K=#ETf
f:xx	ZA@B[K
f:xxx	^E@JZ@
f:xxxx	Z>DKEO
f:y	OF@QRT
f:ya	hP5a7F
f:yard	aE9WTC
f:year	5LHaE]
f:year's	Y3d@?E
f:yearly	HLAMGf
f:yes	L9T@aF
f:yet	DIKJBa
f:yo	=ADFaL
f:you	:JRFMd
f:you'd	*UfLa?
f:you'll	(6hSaE
f:you're	]AIb6J
f:you've	9<SV/_
f:yourself	S:?LZS
f:zaal	@E5[ZH
f:zahlbar	V;VG:S
f:zahlen	@ND>T_
f:zahlschein	b7?G?R
f:zahlt	ZL?>e9
f:zahlung	R5SB6W
f:zahlungsart	GaGME:
f:ze	EAZ>MM
f:zeg	?CNCB_
f:zeggen	EEdKKC
f:zegt	Da@KCW
f:zeit	.GEZaU
f:zelf	N[G:KL
f:zero	aGAI6N
f:zes	Y?AY,Z
f:zet	_B7?XH
f:zetten	ZGH]:B
f:zich	FEaKGL
f:ziehen	a^TDG4
f:ziekenfond	:C8J9t
f:zij	QD[MY@
f:zijn	2KNTbF
f:zin	EfXLC7
f:zinsen	5>ha=C
f:zit	O?EbZ5
f:zo	CEa<9_
f:zoal	L??PFa
f:zolang	DDHNFe
f:zondag	UHbHC?
f:zonder	W@aMY6
f:zone	:FiIQ:
f:zorgt	dQVKN-
f:zu	WaIFQ;
f:zur	8QDGWa
f:zurück	^C/H8a
f:zusätzlich	>MA^EX
f:zutritt	9aDIJ[
f:zwei	2>VBWR
f:zweite	HGMI?_
f:zwischen	A[FI?Y
f:zwolle	7DMG?a
f:zł	_9@B6F
f:{x}	ILCFIp
f:¤	RLNEDa
f:ª	MUTD:L
f:º	TY5@%V
f:ça	9SLa+R
f:è	?IJSD_
f:étant	iGTI=;
f:été	I=QBOU
f:één	XMXB<K
f:êtes	9NWa?E
f:última	PB;EZP
f:último	^1aE=E
f:über	CV8TIa
f:übertragbar	<@i<A=
f:überweisen	]U8>TB
f:überweisung	l%>E=B
f:überwiesen	[J9HDZ
f:übrigen	KZQ^b.
ff:! !	OB_;a;
ff:# !	3ASD>j
ff:# #	a^5BEO
ff:# %	]F]?8J
ff:# .	KQO?HW
ff:# :	JH2@s>
ff:# ;	eLMOI=
ff:# a	7:GWLf
ff:# account	IB>FFb
ff:# al	O<_JNE
ff:# am	]?"ZeC
ff:# an	hB<EIN
ff:# and	GP=BhH
ff:# anni	W?7FBf
ff:# ans	aVDE[:
ff:# appli	iMCNG>
ff:# auto	GE6LbD
ff:# años	2>N=R]
ff:# b	Z=XI@M
ff:# bar	;EUMj5
ff:# betaald	>LSNGX
ff:# bezahlt	<KSMMY
ff:# bis	COdY.=
ff:# by	P@FLNY
ff:# c	V7^C2I
ff:# cash	EK9NcE
ff:# cent	NAfH@<
ff:# charg	GGbMIA
ff:# clos	dI<LCN
ff:# cm	BGCI8m
ff:# come	CJ4g:N
ff:# con	ZI<KDR
ff:# cr	EJMOKc
ff:# d	]L>J@N
ff:# da	9MNONh
ff:# dagen	5U]@DL
ff:# day	?I@M;l
ff:# days	,Rf_7M
ff:# de	TZ[a77
ff:# del	ZO@F<U
ff:# deposit	3G5LUa
ff:# di	<F?K]N
ff:# do	r;6KI.
ff:# du	AZ6_?U
ff:# due	eHYL><
ff:# días	/*]PaK
ff:# e	a+H:ES
ff:# each	b@DN9J
ff:# en	^@J?2Q
ff:# entro	dCIMBJ
ff:# er	LTYJ?N
ff:# eur	N5M;:_
ff:# euro	N?TTKO
ff:# f	ZF;I]D
ff:# fee	bHTLD?
ff:# first	CH>MS_
ff:# for	C7NZ_B
ff:# from	FC=I@l
ff:# gb	=Qn>=?
ff:# giorni	GaaU9A
ff:# go	aMFOLC
ff:# goes	GNDMIb
ff:# gst	JNBN?e
ff:# has	?J2IWf
ff:# heur	aA=JEK
ff:# hora	6[<D*b
ff:# hour	ZDWIS?
ff:# hrs	8F8KBv
ff:# if	TI1I;j
ff:# il	<K@[:_
ff:# in	&<Ta&]
ff:# instead	ENj?E:
ff:# is	g5OEa=
ff:# iva	?AXFaG
ff:# jaar	B>.9Ov
ff:# jahr	IK@aEI
ff:# jahre	LIFG8f
ff:# jour	,TNRXQ
ff:# k	?E7K@q
ff:# katja	AIHNk6
ff:# kg	.8eBNK
ff:# kl	JIDMHa
ff:# km	/8NAhA
ff:# kr	n/(;*:
ff:# ksh	eF>MI?
ff:# kwh	DV"I:~
ff:# kč	a8:?0H
ff:# l	QAEH7a
ff:# le	;BOI@f
ff:# left	7I9CCr
ff:# m	Q;aC"W
ff:# maanden	=@RB8X
ff:# mese	U2[Q(C
ff:# mesi	B3Ba)d
ff:# mg	IJBLCg
ff:# mile	9EPKKV
ff:# minut	;F:KYS
ff:# mois	69CZ:a
ff:# monate	3KLW5a
ff:# month	-[L7O]
ff:# more	e>fLD3
ff:# must	fI?Y9D
ff:# nd	ZU@J<I
ff:# night	AD6AX[
ff:# no	>;TG>W
ff:# noch	HLBNHi
ff:# nr	DK<LWS
ff:# of	e?HF8K
ff:# oltre	_J>ISF
ff:# on	cTLTV7
ff:# open	SH<L]J
ff:# or	5>IH1l
ff:# ore	EC[@GP
ff:# over	<KAIIk
ff:# p	C8[BLL
ff:# paar	GIFNHa
ff:# paid	,GeKSL
ff:# parte	?Y?MBX
ff:# payment	cDBJLH
ff:# people	LOMOBa
ff:# per	I?hU1B
ff:# plus	8IfACI
ff:# pm	1DCGYa
ff:# r	6BUJ@[
ff:# rate	BJENKf
ff:# receiv	=GEK][
ff:# se	^E;LII
ff:# si	AU@[XE
ff:# so	UJZK;F
ff:# st	k6MJGA
ff:# std	<K?NIl
ff:# steht	GLFKaB
ff:# t	>E9K@q
ff:# tage	2RLG5j
ff:# tagen	I[7>RW
ff:# tax	DMAOBj
ff:# te	7a;KGa
ff:# th	KCIU=a
ff:# the	UJeKZ/
ff:# this	<KMKVb
ff:# to	YTM=BO
ff:# tot	_U>D2Q
ff:# total	<H@L>u
ff:# u	0?QAXR
ff:# uhr	OLW<a=
ff:# uur	I+B4iF
ff:# van	@D7Z;f
ff:# vat	7AjHH7
ff:# visit	=G_MJJ
ff:# week	7IXKTQ
ff:# which	5[Da6U
ff:# will	.YMINS
ff:# with	6]PK7a
ff:# wochen	FLkB@7
ff:# work	?COICd
ff:# x	D@2HKj
ff:# xxx	;KGOKl
ff:# y	4<_[-O
ff:# year	@LR=QV
ff:# zahlbar	GI>MBl
ff:# zł	_9@B6F
ff:# {x}	_o[DP&
ff:# ¤	YRHC=X
ff:# ª	OVRE<J
ff:# º	T[=B-N
ff:# à	;I>GTa
ff:% #	&MDB4r
ff:% .	DMe?;M
ff:% and	ZK_MI;
ff:% by	dMLON=
ff:% fino	EJEK;k
ff:% of	eFVL@;
ff:% off	rAEK68
ff:% p	bB7KCL
ff:% per	bK:IJG
ff:% ¤	:J7MLr
ff:. #	O:VI<X
ff:. gracia	b@>F@O
ff:. no	8F@LKj
ff:. van	AM?MGj
ff:. ¤	K@_a+K
ff:: #	BNSGdD
ff:: a	PG;G]W
ff:: dal	AAAL?k
ff:: de	Y=%a'a
ff:: die	?X7E^R
ff:: dr	EI<M>n
ff:: du	>D_LDI
ff:: el	Hb?U3O
ff:: hasta	::A^:a
ff:: il	aY:A<;
ff:: ja	BGTK>O
ff:: la	E:dB:T
ff:: le	<aU]B7
ff:: m	FHBK?f
ff:: mise	HKIONa
ff:: mme	FMKNLa
ff:: mrs	@KHNHh
ff:: n	IIfHJ=
ff:: nil	2BKNMp
ff:: no	Y8iG>@
ff:: non	@>cEZ>
ff:: none	=E>MGl
ff:: nous	IGaA9I
ff:: on	ID=BBm
ff:: oui	8_BK^B
ff:: paid	bHBL;K
ff:: please	6LA?Va
ff:: r	>TFF?^
ff:: remplacement	MNINAb
ff:: rosa	FH<MIg
ff:: rose	4LHNNw
ff:: rs	>J]KGQ
ff:: s	VH<C>_
ff:: se	=U^K@H
ff:: t	RbEN>A
ff:: the	_BLE5H
ff:: un	GPZR@F
ff:: uw	6>WUBZ
ff:: votre	BI<LX[
ff:: wenn	BKaWBB
ff:: yes	bGRJHK
ff:: you	SB:K_G
ff:: your	HJ<MVX
ff:: {x}	TQ-GL]
ff:: ¤	TUhBN4
ff:: à	_8RHGF
ff:; de	9<ME3m
ff:; it	AKSLIa
ff:; la	JCP=ST
ff:; the	bM:M^N
ff:a #	IR^Q%Q
ff:a .	^4]A5B
ff:a :	EI?L7o
ff:a bill	==aI=X
ff:a c	8C>LHj
ff:a carico	C>BLBl
ff:a check	7@UGk4
ff:a copy	SWMG8Q
ff:a day	->QCaO
ff:a fee	RN_O]9
ff:a free	NL7I8i
ff:a further	CMaZE=
ff:a head	>MEM?i
ff:a kettle	BMYL9V
ff:a la	Z2dGK=
ff:a las	-cZA]9
ff:a late	dIGMIA
ff:a look	@KjH:?
ff:a los	SF8a?S
ff:a m	DIbKZ=
ff:a member	[IHZ2R
ff:a metà	=E9a>T
ff:a month	ODYU1L
ff:a más	.j1A=O
ff:a mí	g;9HFJ
ff:a new	,7sHDA
ff:a nuestro	cSGLA>
ff:a pagar	:@JNLk
ff:a partir	O4dTW8
ff:a payment	GY6MZR
ff:a penalty	dKL[:3
ff:a prepayment	ZL<L:_
ff:a quarter	F@QAF^
ff:a questa	CH>L8m
ff:a quiet	kJCKB8
ff:a second	eI?NHY
ff:a ser	GLkFB7
ff:a short	?MNJRW
ff:a su	6BU8K_
ff:a sunday	Wb?KD7
ff:a suo	T[;H?H
ff:a table	>JDJaC
ff:a tempo	EL@JJb
ff:a thing	<=OJFe
ff:a time	SJ?JUV
ff:a tu	[KXB?C
ff:a un	9DGCMf
ff:a versare	EIDMFb
ff:a very	AK=Z@_
ff:a wait	5KcHAO
ff:a warrant	fK;KEB
ff:a week	3C;H:v
ff:a year	3BDb2^
ff:a {x}	5>;G>t
ff:a ¤	VSPZV=
ff:a été	PD0HXY
ff:aan de	RG.>fI
ff:aan vast	8HIYa@
ff:aanslagnummer #	FKHNId
ff:ab #	@P2ER_
ff:ab .	I8I]aP
ff:ab dem	OHaMFA
ff:ab {x}	Z=S;BQ
ff:abgebucht .	0k7EDF
ff:ablauf :	DGFM;l
ff:ablauf {x}	FICL0u
ff:able to	bIVA8I
ff:ablesung der	FIBKFd
ff:abone dicha	FIIMLa
ff:abonnement #	KHFNMb
ff:abono saldo	HKAIKd
ff:about it	OY@LDS
ff:about the	0M=EGw
ff:about your	?UEHPY
ff:about {x}	;J7L<s
ff:about ¤	CHmLL5
ff:abre el	eJ@LF@
ff:account #	_XFHE:
ff:account .	6aRF?Z
ff:account by	;^FOCR
ff:account is	/B6LBz
ff:account no	ALJOOd
ff:account on	5aMI<_
ff:achter de	DAKB=c
ff:addebito diretto	Ka0<AQ
ff:addebito in	?[[DBQ
ff:addebito sdd	?ZTJIN
ff:added .	aOKNMB
ff:af .	D=m::F
ff:af op	=;7BLg
ff:after #	C]3;Da
ff:after .	fBLHS;
ff:after due	hNNNL9
ff:after easter	LZdJC4
ff:after that	V?acQ)
ff:after the	SGA]6V
ff:after {x}	Y>F@2]
ff:afterward .	QM=MAa
ff:again .	W@[E-N
ff:again before	=_eNF5
ff:again by	3>CLIo
ff:agréer madame	AJ@PG^
ff:agréer monsieur	SLYB[?
ff:ahead .	;EUI;f
ff:al banco	6aYZ96
ff:al día	3AI?_L
ff:al mes	FLdXD5
ff:al mese	1QHTST
ff:al {x}	;SKPRU
ff:all .	]LWA[:
ff:all at	]H=D9Q
ff:all day	ELHK;i
ff:all of	^H;I7X
ff:all paid	=MAMAi
ff:all the	XG1X4Y
ff:alla scadenza	LJbMHA
ff:alle #	D6ODJ^
ff:allo sportello	QY^KF7
ff:allzeit gute	EKI@>f
ff:already paid	jIGNI>
ff:als u	X@SF:P
ff:also bis	CIGL>m
ff:altri #	DIAbJJ
ff:altro .	BC?GBe
ff:altro anno	GI[V?G
ff:alway .	MMVH@Q
ff:am #	DY<L@c
ff:am .	OI<]ZB
ff:am :	FMGM@m
ff:am on	CFHNFe
ff:am {x}	Z8]HRA
ff:amount due	a=KDSI
ff:amount paid	eKYOM<
ff:amount ¤	;X)H2j
ff:an #	EHEF;h
ff:an .	YGV[Q>
ff:an account	[A_KG<
ff:an den	EL=KWP
ff:an der	<?_Ea;
ff:an die	_DUP7E
ff:an extra	<H[MEQ
ff:an hour	;K9J;r
ff:an offence	>MXLa>
ff:and #	Y?4Cl8
ff:and a	aEOTS;
ff:and all	[K9MI[
ff:and bring	9J^L8U
ff:and cost	aN;FRI
ff:and get	?JBL@g
ff:and i'll	QK=LH]
ff:and includ	NW8K;_
ff:and is	VH8IWU
ff:and it	?HZE3a
ff:and it's	PGba>3
ff:and mail	aLONDO
ff:and may	aEL_D9
ff:and noth	9K7JFs
ff:and pay	<FWJ>]
ff:and return	TB6I8]
ff:and send	EGdNFG
ff:and the	W<JHEY
ff:and then	F]?D]H
ff:and there's	BI>a<^
ff:and we	aMFA[G
ff:and we'll	XMKX0Q
ff:and will	0WRF3f
ff:and you	Y@^6,T
ff:and you'd	>MTVAM
ff:and you'll	@HRDXK
ff:and your	B>]E[C
ff:and {x}	LU2I9h
ff:and ¤	bL9c?;
ff:anni .	HKf>;J
ff:anno .	7EURWI
ff:annual #	tCNON,
ff:année .	GCaGDH
ff:another year	:NSR;S
ff:another ¤	iNOOO7
ff:ans .	<H=IRa
ff:ante .	=Ad=WE
ff:ante de	c2GC[E
ff:ante del	Z=:OXP
ff:anterior ¤	AJGNNf
ff:antrag auf	KKbMFC
ff:any more	GL8KIl
ff:anyth .	6<1I?~
ff:app .	=S@GXW
ff:app or	5ATLJk
ff:appli for	BN>OEg
ff:apply .	9K8_Ua
ff:apply for	LH?F5g
ff:aprè .	KEHMLd
ff:aprè cette	@LB[Ka
ff:aprè la	ZacCG2
ff:aprè on	bH<D?N
ff:are .	]D7E;h
ff:are clos	RMbBX6
ff:are free	3HPF4e
ff:are no	:HLIFi
ff:are not	_aK@M?
ff:are request	TYRMZ=
ff:are still	7HUKDc
ff:are to	?MANaG
ff:around {x}	4JYLBa
ff:arriv {x}	ALCMAj
ff:art .	(1KTTY
ff:artikel #	>?8VXa
ff:as a	0F4ZUa
ff:as agre	BN>ONg
ff:as before	IN0MJp
ff:as it	=M@L_T
ff:as reference	hIHNH;
ff:as the	_AMV:G
ff:as usual	SH=LA[
ff:as we	BOdMAD
ff:as well	T?=K9g
ff:as you	UA8CMh
ff:ash wednesday	LOMOAa
ff:ask for	R<;BZQ
ff:ask us	?[;LFZ
ff:asked for	FH:KaW
ff:asunto :	BA:K:t
ff:así que	a@]JFC
ff:at #	NM:MgD
ff:at home	AI9KUY
ff:at least	EROJ@X
ff:at no	aNYM@?
ff:at noon	>LcN@I
ff:at once	QH9H[R
ff:at present	@AWLDV
ff:at your	^=RC1L
ff:at {x}	aK=LEN
ff:at ¤	X@3ASb
ff:attach .	_>>LIH
ff:au delà	eFaP57
ff:au guichet	JCaLGC
ff:au lieu	CMPJ>]
ff:au moin	HH]Je3
ff:au même	ELQZ=T
ff:au plus	O8F;Id
ff:au {x}	H^A=8a
ff:aucune démarche	7UBKId
ff:auf #	=fWBW;
ff:auf dem	Y@XGHI
ff:auf den	FCND5a
ff:auf ihr	9D_NKT
ff:auf unbestimmte	@ODa>O
ff:auf unser	h>BKA?
ff:aura lieu	ZCXJ=I
ff:aus .	?4F<4k
ff:aus dem	BKLOKc
ff:aus der	H?=ICb
ff:australia day	KNBNEd
ff:auto renew	>C[F=M
ff:automatically .	L?eJJ@
ff:automatico .	>_]I]6
ff:automatique #	LJ1KKo
ff:automatische incasso	?l7HEA
ff:autre avis	jHDCI8
ff:aux même	GMGFEa
ff:avant le	<Z3AbQ
ff:avec le	a<bKD;
ff:avec nos	<G<FZ]
ff:avec un	@MVZFI
ff:año .	>A;g5Q
ff:años .	3AV7[N
ff:b #	H^ID7Q
ff:b .	C2ZQ-Z
ff:back .	W>cZ1=
ff:back by	aY]>4D
ff:back for	DMZD5b
ff:back from	;LTK8_
ff:back in	FKYL:V
ff:back on	XJ7G9[
ff:back to	F=7CQg
ff:back with	WJ[J:K
ff:back ¤	JN=NMe
ff:baja a	R@GCC^
ff:balance #	M@ILG[
ff:balance :	:E5NNq
ff:balance nil	8DHNEh
ff:balance of	iG=MEA
ff:balance on	6FHJaL
ff:balance ¤	J>4KBg
ff:banco .	_JVEX:
ff:banco el	>@FLLj
ff:bank .	eHVH<<
ff:bank account	LV:LC^
ff:bank by	EMKOMb
ff:bank holiday	BaELb<
ff:bank transfer	a9LKGM
ff:bar erhalten	4G@MGp
ff:base #	BJ:MFo
ff:basic #	9JINNf
ff:be #	j8;I?F
ff:be able	aJOA9Q
ff:be at	ZL?LBZ
ff:be back	LKVH/_
ff:be carri	ELXKZ;
ff:be collect	DXTM8X
ff:be credit	7L>ODr
ff:be given	7McIAM
ff:be held	^L?M;L
ff:be in	ID3UhG
ff:be issu	Oa<NEG
ff:be lodg	^IUK@J
ff:be made	0;[LFf
ff:be off	BNA[:a
ff:be offer	WNcM@>
ff:be on	6INHbH
ff:be paid	c=NIc7
ff:be put	aLRMVA
ff:be refund	BK<a;a
ff:be renew	AT_A];
ff:be seen	<JNJaJ
ff:be sent	[aDM:J
ff:be serv	TN@MTN
ff:be taken	aGLIJF
ff:be there	BG;KZP
ff:be used	BJ>NEk
ff:be with	)C=M5~
ff:beantragen sie	JMaLY@
ff:because of	AEDMEg
ff:because the	<Lb^H>
ff:because you	=;[FHP
ff:bedrag :	:M8JaP
ff:bedrag ¤	V=@D8T
ff:been paid	YN6MG^
ff:before .	U>CG8a
ff:before departure	:E>L^L
ff:before it	@LZIWG
ff:before that	PHzJ=%
ff:before then	UBZ@1M
ff:before we	8DRL;f
ff:before you	VJ@NPQ
ff:before {x}	EX3D<i
ff:begin on	JMQK>V
ff:begin {x}	q@6IGH
ff:beglichen .	8HDMLl
ff:behind .	aaFMJ@
ff:behind the	NG<HYQ
ff:bei der	V=6=[Y
ff:bei uns	G<N<=b
ff:beitrag #	^AQB8L
ff:bellen .	j?QJK:
ff:benefit ¤	BK=NKk
ff:bent u	_:KE^=
ff:besoin de	BGWW9^
ff:beste meneer	<E?LEl
ff:besten dank	>KHOJf
ff:betaal je	6EO_;J
ff:betaald .	VJ6CYN
ff:betaalt u	97:?^a
ff:betaalwijze automatische	8hBMN;
ff:betalen .	S?<H6l
ff:betalen :	a>=MKQ
ff:betalen ¤	?DINFm
ff:betrag #	G?AHGa
ff:betrag :	@HAMBh
ff:betrag eur	r?HMJ0
ff:betrag von	>_AMMM
ff:betreft :	@A4J?y
ff:beträgt #	DM]@SH
ff:between #	4E9HgB
ff:between {x}	<^ELEY
ff:bezahlt {x}	>GaLDa
ff:bezwaar maken	aAGJ@R
ff:bien à	N@-=V_
ff:bij .	gL;A:F
ff:bij de	Z8U8e:
ff:bij ons	a:6H;Z
ff:bill .	X28FMW
ff:bill for	HMCMJd
ff:bill to	9a=JBW
ff:bill will	9K]ONV
ff:bill ¤	fZ8GG:
ff:binnen de	FK>M_G
ff:bins will	dL=NDF
ff:bis :	BD3HDo
ff:bis dahin	i<OJA>
ff:bis spätesten	NNFOJa
ff:bis zum	JL5])c
ff:bis {x}	<HI9^X
ff:bitte bis	N48CaX
ff:bitte denken	<MGOAj
ff:bitte die	EY:J[L
ff:bitte nicht	7i6I?O
ff:bitte zahlen	a;;L;W
ff:bitte überweisen	i@6FY;
ff:bleibt die	V_JJJ<
ff:blijft het	PH:UNW
ff:bloccato fino	DFkJ[:
ff:bollettino allegato	c@EJCH
ff:bon pour	WHZJ]8
ff:book .	>G>JaQ
ff:book before	@M9L^a
ff:book by	CJEN:r
ff:both time	=GGNJj
ff:bought {x}	DJBMHi
ff:box #	1C3HA~
ff:brauchen nicht	4iVLF:
ff:bring a	gZ/Y;K
ff:bring glov	HMJLd?
ff:bring it	8JVLA_
ff:bring the	<CB>Mh
ff:bring this	E?JC[L
ff:bring your	B8_FTO
ff:bringen sie	GNYN>S
ff:british gas	eaOJI0
ff:brut #	LMAOMd
ff:brutto #	LLDMLa
ff:buchen wir	5=TAHd
ff:buiten .	@D:IVW
ff:bulletin qr	h@@JG<
ff:bus .	?NFDcD
ff:but the	>JWNa<
ff:by #	;A7Ib^
ff:by a	OLc@Y9
ff:by card	d5@HHQ
ff:by cheque	bGWLE@
ff:by direct	P,7JHo
ff:by email	=LLOKd
ff:by friday	fM_NF4
ff:by giving	JNdML>
ff:by itself	;:TE=W
ff:by our	=JZNI_
ff:by phone	S=UG8W
ff:by the	>PXDLV
ff:by then	uBc??"
ff:by you	ZABN<a
ff:by your	6iAMFB
ff:by {x}	IN:FNe
ff:c #	9_WC1K
ff:c .	=aP@5P
ff:c c	Ld;DGJ
ff:c ¤	GN@OIe
ff:c'est #	IJ]N]<
ff:caduca :	GLEOCh
ff:call .	HEYL<T
ff:call to	UB,K]N
ff:call us	_VSEQ=
ff:can be	.ad8RM
ff:can do	CEaI@O
ff:can keep	:IAOLh
ff:can leave	G=RM_E
ff:can pay	lCCN==
ff:can see	@QaMDI
ff:can take	XWCC:a
ff:can you	S?=M7a
ff:can't be	2DXYa5
ff:can't come	:F9Kj>
ff:can't do	VEZJ<R
ff:can't make	>I7MJe
ff:can't manage	^D@NHN
ff:can't renew	NKdHM>
ff:cancel .	@gQTT0
ff:cancel by	HZGHe9
ff:cancel with	NLAIMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AJA
ff:cancell on	9?FNKi
ff:cannot be	BJ_KW?
ff:canone #	?DWUCP
ff:card .	a5M?8R
ff:card :	dXEHD7
ff:card and	K@_D8L
ff:card ending	C;N[ZH
ff:card on	47XF8j
ff:card or	e=aI:8
ff:card you	=]8E;l
ff:cargará en	?E>IKi
ff:cargo a	:ZTBEX
ff:cargo abono	HKAIKd
ff:carnevale :	UJJLa<
ff:carri forward	?GNMKc
ff:carri on	_;D6H]
ff:carri over	9HOJXU
ff:carry on	F@VZ<M
ff:carta .	CBGW?a
ff:carte .	>SaIGD
ff:carte le	EGL^=O
ff:cas de	ZLM>2W
ff:case .	ML?NKb
ff:cash .	bGC;QI
ff:cash in	TXYKG?
ff:cash or	^?:JON
ff:caso di	ZZACX=
ff:ce délai	QBRWX7
ff:ce jour	CGA[>Z
ff:ce montant	<UDLIW
ff:cent .	>IPLAa
ff:certificate is	;JPJXQ
ff:certify that	DI;KCo
ff:cette date	KBU]3G
ff:chang .	DJaKIH
ff:change .	Y<FM>V
ff:change the	6LNOGi
ff:charg #	[K>MDO
ff:charg .	H@LIAa
ff:charg on	EGANLe
ff:charg {x}	IKdNN<
ff:charge #	0aK<3X
ff:charge .	+8P@]X
ff:charge and	bDSa=>
ff:charge for	PI?LHd
ff:charge of	^ICK<S
ff:charge rise	fMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	18KR9c
ff:che il	:FCAeL
ff:che si	EKPL4f
ff:check #	8FILHj
ff:check .	fECH<J
ff:check in	BI>Lf;
ff:check up	HG=KaE
ff:chequ to	oGKMH3
ff:chez vous	MI=X>a
ff:chf #	7J]N9X
ff:chi non	aaaCT'
ff:choisi le	eN8KKC
ff:choose a	LMgMM8
ff:chèque à	cIDJa5
ff:chère cliente	IHELHa
ff:chère madame	FKHNLc
ff:ci joint	AEcKKR
ff:ci scusiamo	:HQKHd
ff:clas :	cG<L@E
ff:clear .	gJ?L=J
ff:clear fund	<J=NUd
ff:client #	HKBJIe
ff:cliente #	<a8KEL
ff:cliente :	::[FBV
ff:clos #	;GAL8o
ff:clos .	AKBMIg
ff:clos balance	GMBMHe
ff:clos for	PG9J8a
ff:clos on	QGAJi7
ff:clos {x}	o3[FN2
ff:code #	fHAKB>
ff:code de	@aKTFL
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>I@FJg
ff:come back	:HVFXH
ff:come da	bDUJ=>
ff:come in	aNNMh0
ff:come off	RBOg<=
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	@E9:6n
ff:come sempre	DA9F<n
ff:come to	UY?I6U
ff:como muy	@AfEGH
ff:compte .	6SGJ@b
ff:compte de	aBCM[>
ff:con #	SIZS7G
ff:con bonifico	bDINL@
ff:con cargo	4fRHIO
ff:con el	H5iPEF
ff:con este	hAGKK:
ff:con i	RE9FeA
ff:con il	X5CEZS
ff:con la	B_ZKT?
ff:con las	KKFMbC
ff:con normalidad	LMDMHc
ff:con nosotro	XJ2aKW
ff:con tarjeta	FK&D9l
ff:con un	6Ba>TG
ff:concepto cargo	HKAIKd
ff:concerne :	IJENKd
ff:confirm that	FL@LKb
ff:conformément à	a[=EJP
ff:consommation #	?IHNKh
ff:consumo #	IL=MId
ff:consumption #	INHOJd
ff:copy of	:aNLCS
ff:cordiali saluti	1@T]ZE
ff:cosa succede	@DeE@C
ff:cost .	D<[LGd
ff:cost noth	5I5_SV
ff:cost you	ZUOZE9
ff:cost ¤	KL-PX_
ff:could you	aD?M>M
ff:count .	KLYV=C
ff:coupon à	LNDO;j
ff:cover ends	cLGOKG
ff:cover the	a@<KIP
ff:credit on	9N=LBi
ff:credit to	8L?ODo
ff:credito ¤	KLHNKa
ff:cuenta de	aF2I<T
ff:cuota #	u*:@>?
ff:cuota de	SAYC<P
ff:d #	GK>M@l
ff:d .	NE2H5e
ff:d'ici au	@I_LZ@
ff:d'ici le	6C-HSa
ff:d'ici là	9IM=YO
ff:d'un an	@BYICV
ff:da noi	ATYD;R
ff:da pagare	O@8JYX
ff:da solo	?Bc]4B
ff:daarna gaat	YEb6T/
ff:dagteken .	^HGJ@R
ff:damit ist	BGKOLa
ff:dan ?	@;lG;6
ff:dan de	CC6J?n
ff:dan niet	=B^Ed1
ff:dan zetten	[JK^=7
ff:danach ist	9CU]?G
ff:danach wird	]KaGE8
ff:dank !	k2;HA?
ff:dank .	?NMONa
ff:danke für	GWWJ?N
ff:dankend erhalten	<<EIBj
ff:dann #	WEZ<DL
ff:dans la	XBbHZ2
ff:dans le	TM=IAd
ff:dans les	5JDLFo
ff:dans votre	7WSCXR
ff:das geld	LC8BWX
ff:das nicht	S@6D^R
ff:dat is	D>FNKh
ff:dat je	F@YF[L
ff:dat kan	OI=K.d
ff:dat niet	[CB>[S
ff:dat u	_=OQOE
ff:data di	P??II^
ff:date .	PD_B]9
ff:date :	NA?D_L
ff:date de	_@:@>[
ff:date for	6LCJXV
ff:date of	NIAI8f
ff:date payable	CKNNNa
ff:date with	aOLOLA
ff:date {x}	598GTu
ff:dated {x}	LJ4IAn
ff:day .	FZF[^<
ff:day :	UKGF@Z
ff:day after	FJjI?D
ff:day and	G@XG4W
ff:day before	JMFODc
ff:day for	RHPI;[
ff:day is	CKANDg
ff:day of	EEEK<d
ff:day weekend	bCHKAG
ff:day {x}	=DPH4b
ff:days .	=]Va3K
ff:days after	WJAZ@U
ff:days and	8CUIWS
ff:days before	@?FK;f
ff:days beforehand	JScCL@
ff:days notice	;Rf[@;
ff:days of	PBSaLD
ff:days so	]K9HSa
ff:days ¤	YD2M<e
ff:de #	Bb=XKR
ff:de ahí	?J_[B8
ff:de anticipación	DFfKH?
ff:de app	e=YH(K
ff:de baja	HU;I3b
ff:de balie	>>CIAk
ff:de clas	]A:HDN
ff:de cobranza	[F9D:]
ff:de cuenta	iGEFA9
ff:de dagteken	^HGJ@R
ff:de deurwaarder	VG=KEW
ff:de deux	=HML>j
ff:de devolución	F9_KHN
ff:de diciembre	bB9LGM
ff:de eerste	c=TW8;
ff:de enero	4E3@Dr
ff:de ese	OBSU;P
ff:de factuur	T?GJ@V
ff:de garantía	a]8EVD
ff:de huur	FGOHAa
ff:de kosten	TJcJJ;
ff:de la	L9MRPU
ff:de lo	aE7=a8
ff:de los	?D_C]:
ff:de navidad	^?ELEP
ff:de ne	9b=JGR
ff:de nieuwe	@ERda6
ff:de no	bDH?b0
ff:de nota	IHFNGb
ff:de nous	OaED6Y
ff:de nuevo	aCTB8I
ff:de pago	_a@=9>
ff:de plus	BG?QEc
ff:de premie	DX2P;f
ff:de printemp	?EbIX>
ff:de prélèvement	RP<HH_
ff:de règlement	HaAMJ:
ff:de résiliation	EGhIL>
ff:de siempre	4BWFAZ
ff:de su	PVaE;D
ff:de séjour	aMINME
ff:de un	HUAKKa
ff:de usted	HHLFi:
ff:de vencimiento	DLCMLg
ff:de versement	NC@ZER
ff:de verser	?IGL;n
ff:de votre	EXYI6O
ff:de vous	4[VWa.
ff:de {x}	<:BXEf
ff:de ¤	V;lA@3
ff:dear mr	1<GD9j
ff:dear mrs	?H8JAp
ff:dear ms	FJEMIa
ff:dear parent	CKBLCj
ff:dear sir	BHQI?Z
ff:debe haber	KMGNl2
ff:debit .	N?GMEc
ff:debit on	UXcLF;
ff:debit so	R9BKJa
ff:declaración de	6@<]?e
ff:del #	dOTM6;
ff:del ascensor	4fCF>E
ff:del condominio	g>DIA<
ff:del {x}	PHE=Ea
ff:delinquent after	pKMNO3
ff:delivery to	aOPOP?
ff:dem {x}	GC[K?O
ff:demeure de	BHJNLc
ff:den antrag	LLcNH@
ff:den betrag	BHNZ=a
ff:den vertrag	fL@GG?
ff:den {x}	9GgHDJ
ff:denken sie	8_FO@O
ff:department of	=LSK]M
ff:departure .	:E>L^L
ff:deposit of	8H:M_L
ff:deposit paid	HOHOJb
ff:deposit ¤	6GQM<c
ff:depui le	SY=I@U
ff:der beitrag	V[/>BQ
ff:der betrag	[VSGC?
ff:der rückseite	ZTRLH@
ff:der unterricht	DIMa5Y
ff:der vertrag	5DVZ9N
ff:der vorstand	TM@KXG
ff:dernier jour	EC>D<j
ff:dernier paiement	jMJLL7
ff:derrama del	4fCF>E
ff:desde el	^EDS1N
ff:despué de	D[U[D>
ff:deux ans	GJALHe
ff:deux mois	GZj=5<
ff:deve fare	9SDUI[
ff:devengado #	DL;MEj
ff:devolución #	G:_LHM
ff:deze brief	MXN=NP
ff:deze factuur	GFKONa
ff:di #	T6T=EQ
ff:di disdetta	LN_VF?
ff:di non	<G:aWT
ff:di pagamento	NX?MKK
ff:di preavviso	@FoB9?
ff:di un	DJY>YE
ff:di una	aF_LI8
ff:di via	LCMF-d
ff:di {x}	7?<DWR
ff:di ¤	6CFA^O
ff:dice nada	@BgU=B
ff:dicha cantidad	FIHMJb
ff:did you	EIZN_?
ff:die #	CZ@UIQ
ff:die beträge	dFEMHA
ff:die dag	WG_AU>
ff:die erste	EJLE<a
ff:die gebühr	TEe>>=
ff:die krippe	JNLOHa
ff:die lieferung	P;>G6_
ff:die miete	@AAEGi
ff:die neue	UL^SC4
ff:die planung	GLFKaB
ff:die rechnung	/TRG?h
ff:dieci anni	KLDKEd
ff:diez días	IKaLHF
ff:dikke kus	AK@EYO
ff:direct debit	>y(P5I
ff:direct deposit	CGDMKd
ff:discount ¤	@G>MNh
ff:disdetta :	JGqEK1
ff:disdetta entro	DNE=;b
ff:distinti saluti	SLa;F?
ff:dit bedrag	EJKNMa
ff:dit jaar	EU?DBb
ff:dix ans	QG=J?]
ff:dl #	EG@NDh
ff:do .	_)FEBZ
ff:do a	=>QKJb
ff:do anyth	4QBE>g
ff:do it	WFeH=?
ff:do not	)XA<Uk
ff:do noth	9G]Y=K
ff:do the	YHR]9=
ff:do {x}	5:5]Ga
ff:dodici mesi	?HG^RH
ff:doen .	<88GIr
ff:doen ?	FFFMEd
ff:does not	,Ub]5V
ff:doet u	UEVAZ=
ff:domiciliación bancaria	3gNGLC
ff:domiciliado en	9hNMK4
ff:don't have	-aKAPZ
ff:don't hear	MKDaHS
ff:don't need	7@AI9n
ff:don't want	^G3I]F
ff:donc pas	@FHNNd
ff:donderdag {x}	=GAJ7o
ff:done !	;MDISa
ff:done .	[K5D]N
ff:door .	Q6/YLb
ff:dopo la	eH>ZX1
ff:dos mese	;CJVYO
ff:dossier #	<C>MJl
ff:douze mois	DCKV?Z
ff:down .	;MdNDH
ff:dr .	7FBG5v
ff:drei monate	HFb=CJ
ff:drie maanden	4Vd:3I
ff:driver will	@NBOIf
ff:du code	Ea;UGY
ff:du jour	MM?McJ
ff:du parc	L^:J?Q
ff:du {x}	V?MN7X
ff:due .	VF7j?;
ff:due :	CEKH@i
ff:due by	5JINKo
ff:due date	9BRI]Q
ff:due for	=K=M@o
ff:due giorni	CL6FT]
ff:due mesi	^B^?4>
ff:due on	^@NJ[E
ff:due {x}	b:9FUH
ff:due ¤	a<OGRD
ff:duración #	LLFNJc
ff:dus niet	6_BJET
ff:dès le	UDFN[@
ff:défaut de	^IaJK<
ff:délai de	>GVK<a
ff:délai il	>N<Cf>
ff:démarche à	7UBKId
ff:día .	URXY3J
ff:día de	;A5H?s
ff:días .	==^X=K
ff:días ante	@?U=bB
ff:dû #	BGLMMe
ff:e #	aAQF>F
ff:e .	?C[MD[
ff:e ci	GMXM8R
ff:e il	TPZ:5M
ff:e la	ZI>F]C
ff:e mail	=XUG2]
ff:e non	C?RZPM
ff:e poi	NUAK^@
ff:e se	XK7E]E
ff:e si	aI7EFO
ff:e transfer	AIBM;g
ff:each .	<MKOWP
ff:each month	n=I<AO
ff:each time	R@_K6R
ff:een jaar	Q@Qa+N
ff:eens met	CYF@YN
ff:eigen risico	>VNIGZ
ff:ein .	[aL?5K
ff:ein jahr	=BIO4a
ff:ein neuer	@Aa;EO
ff:ein sepa	GT?KDW
ff:ein weiter	?BZZAA
ff:eind maart	LNFOCe
ff:einddatum {x}	IJEKAi
ff:eindigt op	VY?Ka6
ff:eine monat	eD?HAI
ff:eine verlängerung	@KbDJR
ff:einen neuen	GGgG>I
ff:eingezogen .	8fBDGR
ff:el #	TPePY/
ff:el ascensor	Q^;J:W
ff:el banco	bOTC>=
ff:el contrato	YMQ=8U
ff:el día	aO6H;Y
ff:el equipo	@IU=8a
ff:el importe	?EA[K]
ff:el nuevo	:FFKZS
ff:el pago	L=PCB[
ff:el primer	^@PKEI
ff:el próximo	8C]HBV
ff:el recibo	a2J=RG
ff:emissione {x}	aGKIHC
ff:en #	2hE9WI
ff:en cas	WZI=Z@
ff:en casa	?C:Gp/
ff:en charge	Z87MJR
ff:en cour	9WJaV=
ff:en cualquier	[=]LJE
ff:en cuenta	4aMHIV
ff:en dan	K4cD1M
ff:en de	T:hF0?
ff:en demeure	JB@JHa
ff:en dos	Z8DKGX
ff:en el	W#=NZL
ff:en la	KBP99e
ff:en las	;TELE]
ff:en ligne	G=dF:O
ff:en met	Qa2B4Z
ff:en ordre	RH?L=Z
ff:en place	N^8GRD
ff:en su	*bQY7L
ff:en tres	[C>?OS
ff:en un	U?N@bA
ff:en {x}	JHRMaB
ff:enclos .	OI]Q?F
ff:end of	L;NN5a
ff:ended {x}	JMINMa
ff:endet auf	:jCIF>
ff:endet mit	?b@HGN
ff:ending #	I^UXS=
ff:ends on	aD1De>
ff:ends {x}	9BODAa
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMJQ
ff:entonc no	6?W?5g
ff:entro #	JTQa:L
ff:entro e	<GTJ]E
ff:entro il	UK3;cQ
ff:entro {x}	5OL>R_
ff:entrée libre	GN;J:j
ff:er een	NG?_:V
ff:er nicht	DCZ<RM
ff:er verlängert	JGaEIH
ff:erhalten .	8E<G=p
ff:erhalten am	WIfNI9
ff:erhalten sie	=R=K]N
ff:es #	PaWIC9
ff:es de	9XiH;9
ff:es el	4YQ>6a
ff:es ist	D@AJJf
ff:es liegt	Z[EMH7
ff:es nicht	;B:@6n
ff:es wird	JKFLj8
ff:esa fecha	RWcVF9
ff:escrito hasta	AU:JGd
ff:ese día	H5gODE
ff:est due	aG;fC4
ff:est en	-a5a5[
ff:est reconduit	CAb]A5
ff:est à	a3A?XR
ff:estimado sr	IL@NNc
ff:et de	@JUJE^
ff:et la	[DP;>V
ff:et le	aAgE;:
ff:et les	iJLAMD
ff:et on	;T9^DU
ff:et rien	=CN;=f
ff:et sans	OKaHHD
ff:et signature	JLaM_9
ff:et votre	6<JJFn
ff:et vous	EX?[a8
ff:et à	];6_FK
ff:eur #	p=5GW<
ff:euro #	PF>IBc
ff:euro .	N96aZK
ff:even if	=NHV4k
ff:excl .	KLjM@=
ff:exigible le	9MJNNk
ff:exit fee	?G[JJJ
ff:expir :	GJ@JIi
ff:expir on	[J8KV[
ff:expir {x}	:S,IfJ
ff:expiration date	FNENIh
ff:expiry date	?GDLFj
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@E]
ff:extend it	INaMGC
ff:extension #	XaSMI;
ff:f #	Y=JJ@S
ff:f .	RH9JJ[
ff:facture du	?FGNKj
ff:faire .	;R:IEa
ff:fait à	CKdLGA
ff:fall away	4JcLJe
ff:fall due	cJ8GGH
ff:fam .	EHKMFb
ff:famili who	dIYK=9
ff:fare niente	@GGZXA
ff:fare nulla	?[?W8Y
ff:fase #	JLIOKb
ff:favor :	a=BMAT
ff:fecha concepto	HKAIKd
ff:fecha de	M=IC=Z
ff:fecha límite	@CINLh
ff:fee #	>HLMEd
ff:fee .	I].[La
ff:fee :	GK;Lh?
ff:fee is	bK,T7X
ff:fee of	h@IIa:
ff:fee rs	_MOM^<
ff:fee ¤	'@[D-a
ff:fees .	YH=M_:
ff:fermé le	ENDFdA
ff:fibre #	DJHNMf
ff:file .	aKPMa=
ff:fill a	AL<MBj
ff:fill in	6JNL1l
ff:fin de	@EHCCl
ff:fin le	]I?JET
ff:final notice	BF7LAo
ff:fine .	>IJ[:d
ff:fine of	]GOL@J
ff:fine ¤	:K?MCp
ff:finish {x}	?I_JAI
ff:fino a	O?RF8_
ff:first .	ZG=LYH
ff:first day	9JKKaK
ff:first of	aD]LC7
ff:first one	dL^NH6
ff:first payment	?KdNIB
ff:first ¤	HMZA@W
ff:fissata per	GXZNH>
ff:five minut	GNOLd;
ff:five year	=IYJ@T
ff:fixed rate	?E?JHp
ff:flat #	XH@J@X
ff:fois le	fTDKI9
ff:for #	5LT]PK
ff:for .	cK3LBU
ff:for :	8LZNEO
ff:for a	D6VgS=
ff:for another	4IO^FM
ff:for being	aHLNBG
ff:for free	BL@MCf
ff:for information	7H[KCU
ff:for it	-IGIRb
ff:for more	@K;HZX
ff:for noth	BJ]I@I
ff:for one	>IHISa
ff:for payment	3LLNJm
ff:for renewal	BK@L@h
ff:for that	KIXH:O
ff:for the	=YT^f5
ff:for this	dEBKGT
ff:for those	@LFNBh
ff:for three	FM8LEm
ff:for two	DFhJR;
ff:for up	EZCL@a
ff:for which	aL^LA;
ff:for you	aXA=VM
ff:for your	XAE?BZ
ff:for {x}	>D:JYa
ff:for ¤	O?oC8=
ff:forfait journalier	NNAONc
ff:form back	hNJN>@
ff:form by	9LSJK^
ff:form to	TLBODa
ff:form you	2MDNFq
ff:forma de	>gMFI:
ff:fr .	TXNV"N
ff:fr {x}	,6V5f?
ff:frai de	<BTJRY
ff:free entry	@KXMAW
ff:free for	;J8^Jc
ff:free of	J?S[PN
ff:fresh water	HNCNKg
ff:freundliche grüsse	XHaM9E
ff:freundlichen grüßen	Q_AN?M
ff:fri {x}	?F:GXV
ff:friday {x}	iGZH<:
ff:frist von	?FUATQ
ff:from #	9I[H4T
ff:from :	GM>NIg
ff:from mr	GMENJa
ff:from the	Z:OCa@
ff:from then	AFLi4F
ff:from you	N@F[[J
ff:from your	9?QA7c
ff:from {x}	PSO9PO
ff:from ¤	+BRGYU
ff:front desk	JXcX83
ff:full amount	cHCMZ=
ff:full year	TK@R>Z
ff:fund .	VALH_9
ff:fund ¤	8L>NLn
ff:fällig .	aH@KFF
ff:fällig am	^G8LHQ
ff:fällig {x}	/CHLIs
ff:fälligkeitstag :	EKMLHc
ff:für #	4>aI[M
ff:für das	?HUH?a
ff:für die	4SZ4/T
ff:für ein	CIKA@a
ff:für ihre	H<DJL_
ff:g .	S]TE<J
ff:gaat het	[HJPZ1
ff:gaat niet	J13??s
ff:garantía .	U];JZ?
ff:gas #	JHHLGa
ff:gas bill	eaOJI0
ff:gasto de	F9_KHN
ff:gate .	YJTJ[9
ff:gate code	aIHNLB
ff:gate on	NO@NI]
ff:geachte heer	EJANIe
ff:geachte mevrouw	HLGNKc
ff:geben sie	Z>7KSZ
ff:geben wir	aF=I@N
ff:gebühr #	;EaEVD
ff:geehrte frau	CHAKCh
ff:geehrter herr	AH?KFi
ff:geen zin	EfXLC7
ff:geht es	BEK?C]
ff:gekündigt wird	IAP?DY
ff:geld nicht	TH>HGU
ff:geldig tot	AEMLFb
ff:gentile cliente	=Y=MKU
ff:gentile signora	CD<JDh
ff:gesamt #	GMGNLa
ff:gesamtbetrag #	r39KF3
ff:geschlossen .	]RBaA:
ff:gestructureerde mededel	dEGJE?
ff:get a	^EZK=F
ff:get in	JN>OKf
ff:get it	LJV<OP
ff:get on	=FLNJg
ff:gibt es	:HPDKZ
ff:giorni .	MQMV9U
ff:giorni dalla	<=8ZAg
ff:giorni di	SbbE?0
ff:giorni prima	EGfFAE
ff:giorno .	3@eLKL
ff:give it	7]_I=F
ff:give us	EKkKA;
ff:give you	HM;NFg
ff:given .	:KTLEZ
ff:given {x}	IMANHf
ff:go .	;DYHA]
ff:go ahead	;LCNKf
ff:go back	UGGI=X
ff:go on	W>ZA6K
ff:go out	V?4HeD
ff:go to	[IEI5W
ff:go up	0^FLaP
ff:goes on	M?Y_(B
ff:goes to	[>Y.PE
ff:goes up	JAKIFf
ff:good through	@FTLXJ
ff:good until	PY^K@;
ff:grace .	aKHKN9
ff:gracia !	f3-B<T
ff:gute fahrt	]IDF<V
ff:guten tag	>CNJ?b
ff:gültig bis	@=bD3J
ff:h #	T3-?N_
ff:h .	eaWH]%
ff:h et	DL5XVP
ff:h à	XC;I[H
ff:habe ich	c<>EDQ
ff:haben sie	;KW<]H
ff:haben wir	QB)X4i
ff:hace falta	:Y^HCF
ff:hacer nada	6eGD:T
ff:had enough	?XQMJQ
ff:had from	>N9N_M
ff:half of	JI@N^K
ff:half term	@BPHZO
ff:hand in	RMFN<a
ff:hand over	kLBH:8
ff:hartelijk dank	e:=IEC
ff:hartelijke groet	:GaX5F
ff:has a	1F8HBt
ff:has been	CTCDHd
ff:has to	RQaFNB
ff:hast du	<U>G;g
ff:hasta :	?P:MCi
ff:hasta el	:a<4]R
ff:hasta entonc	CDeH;E
ff:hasta las	LG2M[V
ff:hasta {x}	N78a7^
ff:have a	K>UE0_
ff:have been	YH3D_H
ff:have it	<AZIYJ
ff:have no	KKeMM>
ff:have not	jNOPO7
ff:have noth	6H[MHd
ff:have the	U>dDCJ
ff:have to	<_OGSN
ff:have until	=g5FHE
ff:have your	W>[H_;
ff:have ¤	@EAOKg
ff:he's coming	FMDMEc
ff:health form	RM?N8X
ff:hear from	ECE]d<
ff:hear noth	_EEWY9
ff:hebben wij	FE:K^N
ff:hebt u	8_jGC3
ff:held #	AIbNKD
ff:help .	RLdL?B
ff:here by	CMFFaD
ff:herzliche grüße	4;S?aF
ff:het bedrag	@9GL@n
ff:het betalingskenmerk	_^HA9:
ff:het niet	ZXaB.>
ff:het nieuwe	ED:IU^
ff:heur #	]I>NMJ
ff:him a	]L5H=T
ff:hoeft niet	&KBK.r
ff:hoeft ons	aCFKKH
ff:hoeft zelf	<cJNJA
ff:hold the	aG?NHF
ff:holiday the	8bLMIJ
ff:home .	PC>NFa
ff:home and	INTMf3
ff:home {x}	ZMGM>V
ff:hon .	hEVFJ6
ff:hora :	;@8D^J
ff:hora del	MK;OKj
ff:houden .	9[Te61
ff:hour #	XD5LGb
ff:hour .	>MYN>_
ff:house .	SI]K@G
ff:how you	;^LNJL
ff:how your	7_AHRI
ff:hrs #	DLIOOa
ff:hrs ¤	BK<LIi
ff:i #	=EUDFT
ff:i .	]AQK<R
ff:i have	ZK<K0a
ff:i migliori	>J<GfD
ff:i shall	[NL>[:
ff:i'm afraid	9H[_4P
ff:i'm sorry	BNRKFa
ff:id .	ZGYFX>
ff:if it	I9L<XX
ff:if it's	[EVA7N
ff:if paid	oDZMH%
ff:if that	Ma4GLQ
ff:if that's	M]<NBa
ff:if the	jBMDM;
ff:if this	kH6H6C
ff:if we	o@;]T:
ff:if you	THfML9
ff:if you'd	<]QCTM
ff:if your	IbJA5T
ff:ihr vertrag	DH<D>h
ff:ihrem konto	6j>JFA
ff:il bollettino	a:NLFH
ff:il canone	[AC[W;
ff:il comandante	GNDFDb
ff:il contratto	GQJX3[
ff:il est	BDTR=T
ff:il ne	AHkG^2
ff:il posto	aFEVX3
ff:il premio	<LJB:d
ff:il presente	FIIGFa
ff:il presidente	=Ba?WA
ff:il prezzo	AHdGBE
ff:il repart	@VTFZB
ff:il repartira	EOFHa@
ff:il rinnovo	FGiH=>
ff:il sera	=I@XDd
ff:il sollecito	ELKOKa
ff:il suo	J;>;4j
ff:il tuo	EL<Z6T
ff:il vous	@RWI3^
ff:il y	>U:KaT
ff:il {x}	MM)FiR
ff:im monat	;LMaBJ
ff:importe #	AH@NJe
ff:importe :	ELDMFg
ff:importo #	g<9KJ=
ff:importo :	aM;C8M
ff:importo ¤	3WPH=T
ff:in #	6@;E6w
ff:in .	A:DRr<
ff:in a	MH^=2V
ff:in advance	:KUaCK
ff:in an	ALaKNO
ff:in any	VBSM?T
ff:in arrear	c]>MH:
ff:in by	aDOKV:
ff:in casa	GE@Jg=
ff:in cash	bMXB69
ff:in caso	]ZABU=
ff:in conto	Rb;JH4
ff:in corso	DYJD>T
ff:in de	P4"[WK
ff:in den	V@aBb5
ff:in der	_D<J]C
ff:in die	OD[D;R
ff:in difetto	oK8DB9
ff:in een	OM>NSa
ff:in for	?HBa5[
ff:in force	TX7J8N
ff:in full	*;8PSr
ff:in het	IEJK<a
ff:in it	cJRH@:
ff:in mancanza	YKTa;:
ff:in march	GKfJ^5
ff:in mora	EJDLIb
ff:in my	9K=K<n
ff:in one	gEOFC;
ff:in open	BI>Lf;
ff:in our	1CTJ<a
ff:in segreteria	>BaJGY
ff:in solidarity	JK<FXR
ff:in the	EcU<BO
ff:in three	FIJOJa
ff:in two	3VTL?]
ff:in writ	7]DFXU
ff:in your	TD=^VI
ff:incl .	FH@KGg
ff:includ .	;abHSA
ff:includ {x}	OW8K<^
ff:information .	6H7LDs
ff:ingreso en	e0CLJJ
ff:innerhalb von	6B5CSj
ff:innert #	T]EKY<
ff:inspection due	LMCMKa
ff:installment ¤	fNOPO;
ff:instalment #	X=DLMN
ff:instalment due	DMILNd
ff:instalment {x}	M=INMZ
ff:instead .	<JXK;b
ff:instead of	KMjLN8
ff:insurance ¤	INaOMC
ff:insurer has	@ICNIi
ff:interes .	YN7I@a
ff:interest #	OK9KKc
ff:interest .	/IX[C[
ff:interest at	OAaKJ?
ff:interest is	]J@J@Q
ff:into a	;DbLLN
ff:into issue	BMWa@@
ff:into your	=H@LHl
ff:invoice #	BIJMKc
ff:is #	^^:@LD
ff:is .	ZT:MTJ
ff:is a	1W7Y2h
ff:is added	dHRIG?
ff:is an	HKWK_>
ff:is attach	1J@KLr
ff:is charg	P[bNM;
ff:is clos	:I?LWb
ff:is coming	@LFY_E
ff:is de	=B>LAn
ff:is due	XJ[ZW9
ff:is een	:C_E;T
ff:is er	JK@JTR
ff:is fine	gNI[79
ff:is for	WH5G<a
ff:is free	9KHIQ_
ff:is gesloten	ZIPbA8
ff:is good	<b7M?R
ff:is in	Z<<LYH
ff:is left	DKa@[C
ff:is need	IL6JBf
ff:is niet	>9YKAa
ff:is no	<>U;RX
ff:is not	1?aT/d
ff:is noth	9HGJX]
ff:is now	X7KIAR
ff:is off	c:aJY0
ff:is on	,Wb7QS
ff:is op	ZW8J@S
ff:is over	]JR]B;
ff:is owed	89YJZM
ff:is paid	dG/HAZ
ff:is payable	a<:N0f
ff:is requir	AALMLb
ff:is still	c<_I_.
ff:is taken	XN6WG^
ff:is the	+J^I7T
ff:is then	2LfJEH
ff:is unpaid	KLINHb
ff:is up	aJ^KI<
ff:is valid	HJSI:V
ff:is your	;HN^XK
ff:is {x}	U:FFGa
ff:is ¤	XCR;4W
ff:issu on	GL>N@i
ff:issue #	@GRa=J
ff:ist ab	ALHVa9
ff:ist am	PY3[a<
ff:ist bis	XD8>;Y
ff:ist der	9CEeb5
ff:ist die	RK>c@D
ff:ist nicht	;>XI@a
ff:it .	JETH0]
ff:it ?	b<MI;J
ff:it a	4a<MF]
ff:it again	=GfN=D
ff:it and	_]EYC9
ff:it at	GKELGa
ff:it back	D[cC7G
ff:it before	Z?WM?J
ff:it by	L=FJT]
ff:it cost	AGbZAH
ff:it does	;JaI9_
ff:it for	=>RH;]
ff:it goes	S>U2ZD
ff:it has	ZI9J:f
ff:it in	ETH@QX
ff:it is	_K^2;I
ff:it isn't	MDLK?Z
ff:it may	8EPLCc
ff:it out	NH:a=Y
ff:it renew	FH86;o
ff:it ring	_B:MaA
ff:it runs	KN_SN9
ff:it the	CL6@kH
ff:it then	6EA^G[
ff:it to	WCeF7B
ff:it up	aIELLJ
ff:it will	+CCG:q
ff:it with	aFRIGA
ff:it within	ENGOMc
ff:it without	FKaNBF
ff:it won't	Y?kKI9
ff:it {x}	;I_OLZ
ff:it's your	:[aJBE
ff:it's ¤	7JRU<U
ff:item #	>XYKCL
ff:its mot	KNFNEb
ff:itself .	X5IH@W
ff:iva #	UU;JCO
ff:iva .	BZ^@LF
ff:j .	c>]F5>
ff:jaar .	aOaGA<
ff:jaar verlengd	G@XOEP
ff:jahr .	8CaU<K
ff:jahr weiter	JN0]Fd
ff:je #	KY8K<b
ff:je dat	aCJIIO
ff:je de	:XLd=3
ff:je hoeft	=FAVDe
ff:je ne	YE@H>Y
ff:je nieuwe	:W;XCQ
ff:je pas	MLDNHc
ff:je reken	ILQK9_
ff:je t'embrasse	KNENIa
ff:je vous	=GEGCe
ff:joint .	m@WDF0
ff:jour .	V8:RHa
ff:jour de	TK=IEb
ff:jour là	VNG_G@
ff:journalier #	NNAONc
ff:k #	;BUMBZ
ff:k .	cTRGZ-
ff:kaart wordt	ONcNMA
ff:kaffee und	HOGOc@
ff:kan in	QH[L/U
ff:kan tot	aZH@a8
ff:kassenzeichen #	<GAMEm
ff:keep a	HJdKL<
ff:keep it	3H^G>R
ff:keep the	J=_YKD
ff:keep this	?JU@8a
ff:keep you	5FAIEk
ff:keep your	BHXI6b
ff:kein sepa	r/EJF7
ff:kenmerk :	GHDNHg
ff:kies je	^E[KL<
ff:kind regard	<aENDa
ff:klaar .	IGEM;g
ff:klantnummer #	=D9I8q
ff:know by	=>ZINT
ff:kommen sie	?G@]XG
ff:komt er	ZHDJ:Y
ff:konto .	HA;HAc
ff:kosten #	:JGNJn
ff:kr #	i7EF=9
ff:krijgt u	>W@AYR
ff:ksh #	fAJH7C
ff:kwh #	;K;MFp
ff:kwh ¤	FN5NJn
ff:können sie	IaBGd<
ff:können wir	RHn:@1
ff:kündigen .	]FaE=?
ff:kündigen wir	jJ?BB6
ff:l #	?EEKDf
ff:l .	=Z8SAa
ff:l ¤	GLFM@k
ff:l'article l	FY<IJ^
ff:l'avance .	DHYC]?
ff:l'ordre du	]KKMa8
ff:la app	HaFNHB
ff:la baja	@bb>F8
ff:la bici	RJD@?a
ff:la caisse	SJ:IYN
ff:la casa	@Ed8QG
ff:la cláusula	HIdIJ@
ff:la comunidad	m34HZ@
ff:la cotisation	?K>a<S
ff:la cuenta	b@BB7U
ff:la cuota	H_W;Z9
ff:la derrama	4fCF>E
ff:la disdetta	ETU?@Q
ff:la factura	4;=FDp
ff:la facture	aUXV99
ff:la fattura	7ESF<i
ff:la liste	AK:UZK
ff:la main	YKW@HL
ff:la oficina	6OS=4e
ff:la piscina	cBSI@A
ff:la place	8Ed?>Q
ff:la plaza	aH?F[A
ff:la polizza	b=SF<G
ff:la preghiamo	=IaKLT
ff:la prochaine	WD]?GJ
ff:la prossima	BR1XBa
ff:la présente	3HFEXd
ff:la période	EG=^:Y
ff:la póliza	;?TKDW
ff:la renouveler	LIcNJ>
ff:la renta	6@Ta>^
ff:la salle	ZD@L>V
ff:la somma	HJCNGe
ff:la sua	TU5=aJ
ff:la tarjeta	E?RKaK
ff:la tassa	GLB^<P
ff:la temporada	>G:^XH
ff:la trésorière	ZJ@IDZ
ff:la tua	CBUK<]
ff:laatste op	T@KKGY
ff:labour #	:I8KJp
ff:large print	FIDLBb
ff:las #	0dN>_<
ff:las misma	LHKLaD
ff:las molestia	@LZH:X
ff:last .	BOVM>a
ff:last date	bI6G_7
ff:last day	APH@0e
ff:last one	Z8:LaE
ff:late .	iHHMK=
ff:late fee	[A<G;O
ff:late payment	J<9FYY
ff:later .	UOa;T0
ff:later than	?JIUJ^
ff:latest .	4J?MZ[
ff:le bail	d^RC90
ff:le bureau	DL>A@f
ff:le compte	UYFMY@
ff:le contrat	6?VWVO
ff:le dossier	hGPA<=
ff:le délai	SLHL>a
ff:le guardamo	AJBDbE
ff:le loyer	a>eJH4
ff:le montant	?aXLJB
ff:le numéro	OHaGF?
ff:le prélèvement	eJPHIA
ff:le recordamo	>c_MF5
ff:le solde	YJ<Me@
ff:le trésorier	6D?JGm
ff:lead to	hLKMM9
ff:leave .	KL^Oa>
ff:leave at	AF@M:j
ff:leave it	]>UO1K
ff:left #	BI9BKk
ff:left to	5?=HDs
ff:left {x}	MMMOEa
ff:leider nicht	THp:=-
ff:les #	9HOKHg
ff:les frai	UBZH^>
ff:less than	JKnJH5
ff:let it	YYYLH>
ff:let the	MKZM;L
ff:let us	2:c@IW
ff:let you	BM]NZ>
ff:letter .	QK=LEc
ff:letzte mahnung	@H?MDm
ff:letzter tag	IK5L@o
ff:licence is	bLNCA;
ff:liebe eltern	CE9GZU
ff:liegt bei	RDZO?G
ff:liegt kein	i4JNM?
ff:liegt nicht	g68GBZ
ff:lieu de	CMQK?a
ff:lieu le	_CaI?>
ff:lift out	HMLOGb
ff:like .	RA4A^U
ff:like to	3XHK?c
ff:list .	U=P2QR
ff:list of	:N]MAQ
ff:lo contrario	dHKBS3
ff:lo dica	GEYL@R
ff:lo que	,T_8j9
ff:look again	9]EM_O
ff:look at	3?gAIF
ff:loopt af	?;7K_a
ff:loopt tot	;c6E@N
ff:los recibo	^WOF:B
ff:lost .	TG;NGa
ff:lot #	=IRIJa
ff:lui ne	_L=LCK
ff:là .	1C>YUU
ff:läuft der	II>bIE
ff:läuft er	LN^YI6
ff:límite de	=AHMKl
ff:m #	L2ZG4R
ff:m .	D65@Ju
ff:maand .	;;IY:a
ff:maanden .	I@lV66
ff:madame monsieur	GJ>NHh
ff:madame nos	AIaP<U
ff:mag u	AG_Y_.
ff:mahnkosten #	=ELNKb
ff:mail .	AK]?7Z
ff:mail it	>E=NaP
ff:main .	UN@JH]
ff:maintain sufficient	aeALK-
ff:majoration de	aHGNNF
ff:make it	>H5LIg
ff:make sure	WTAM]<
ff:maken .	9bDGX?
ff:maken kan	aAGJ@R
ff:mandat vor	Z[EMH7
ff:maternity pay	@L^MHH
ff:maturity .	aG/JVE
ff:maturity value	<LUNMQ
ff:may ask	IEPL:Z
ff:may be	S9DW1[
ff:may concern	@G<MEj
ff:may have	dBeK?2
ff:may lead	hLKMM9
ff:me .	cGaFZ-
ff:me lo	FEWK?V
ff:mededel #	dGKJM>
ff:mee .	XG4BaB
ff:meer .	TGW7MR
ff:meer te	:86HFu
ff:meet is	BMD=Ya
ff:mehr .	KFS=BS
ff:memorial day	bCHKAG
ff:merci !	n61LE7
ff:merci de	8YE?QX
ff:mercoledì {x}	<GIX9]
ff:mese .	,:5USo
ff:mese más	=GH]BS
ff:mesi #	?KLB?[
ff:mesi .	-7FbTS
ff:mesi di	MFND=a
ff:mesi prima	BGiE>@
ff:met #	AS_H@F
ff:met de	QTa7a7
ff:met deze	AE=K<k
ff:met een	>^_@C?
ff:met het	?M[M.]
ff:met vriendelijke	@aBU:Y
ff:met {x}	WH0F4h
ff:meter .	VJWI;I
ff:meter read	;]FMHY
ff:method direct	'{NLC%
ff:midnight on	aG>NDR
ff:migliori saluti	>J<GfD
ff:mind ?	H>MKFa
ff:minut .	PF>IPa
ff:mise en	cN:B?F
ff:mit .	bD6JCK
ff:mit der	naW?N&
ff:mit freundlichen	O_9L4U
ff:mo {x}	JLLNIa
ff:mode de	LaPJI'
ff:moet u	@B[H=Z
ff:moin #	JJ?Nh;
ff:moin de	b::JGH
ff:mois .	3>LVTQ
ff:mois avant	JJeFDD
ff:mois à	NGeCB@
ff:molestia .	@LZH:X
ff:mon {x}	?I=HM[
ff:monat .	?NH_EM
ff:monat möglich	aIIKJ@
ff:monat vorher	DK_>CJ
ff:monat zum	GKhCJ@
ff:monate vorher	IKtGE2
ff:monday {x}	PC>I:_
ff:money .	5aaERP
ff:money is	7]7a^M
ff:money on	=ICJaL
ff:monsieur nos	@MDF]V
ff:montant #	a>6D>N
ff:montant :	JL=ONh
ff:montant ttc	B@<IIf
ff:month .	_ON^N;
ff:month and	]KK<BT
ff:month at	GLiUH8
ff:month before	@[ZKHF
ff:month from	IJ5KJl
ff:month to	PVEO<[
ff:month until	iMNLB8
ff:monthly charge	KAgMNB
ff:monthly payment	YE=LL^
ff:more than	_D3ERS
ff:more to	JNCNMa
ff:morn .	8MNGUa
ff:mot runs	IM>M>k
ff:motivo :	CGML>a
ff:move to	>LaM[B
ff:mr .	<=YI>V
ff:mr ashworth	KLBMMa
ff:mrs .	DNKNJa
ff:ms .	DLENJf
ff:must be	bX]UN.
ff:must have	.FNK[Y
ff:must reach	7GMNJk
ff:must tell	?D^MEL
ff:mutuelle à	LI=NLe
ff:muy tarde	AAaIIL
ff:mwst #	<B5G?n
ff:más tardar	/f3C>R
ff:más tarde	8JVX^=
ff:même .	_7TGHH
ff:möchten sie	ICdG;F
ff:möglich .	bCa><<
ff:möglich bis	?^ZAEE
ff:müssen nicht	?Z6EFg
ff:n #	2]l=1;
ff:n .	D/D<Dn
ff:n v	aJXLH=
ff:n º	U<8J>d
ff:n'a pas	5NQT9^
ff:n'avez aucune	9WBKKb
ff:n'avez rien	)Ug@4G
ff:n'est pas	E>EBZ[
ff:na de	NB;YZJ
ff:naar de	QYY6IH
ff:nach #	=I;G<o
ff:nach der	>ALIUa
ff:nada .	/jV;I>
ff:nada :	?^CZFH
ff:name :	7FVJ<X
ff:name of	gI=L:B
ff:navidad .	^?ELEP
ff:nd payment	VYOON8
ff:ne le	GC@JEd
ff:ne pas	J<9F;m
ff:ne sera	XB]^@8
ff:ne vaut	bC_MM>
ff:ne vous	,I*2]j
ff:need .	.;9BNn
ff:need a	J>EBHd
ff:need do	FJ<]Db
ff:need the	FK?GYT
ff:need to	+>UX7g
ff:needn't do	<HCLDg
ff:neue jahr	_XQI<B
ff:new balance	GK@MNd
ff:new card	1=jD@G
ff:new customer	CLRH@Z
ff:new one	7VgA=@
ff:new ones	HNgML9
ff:new price	IJ9[Ah
ff:new rate	GL>OMf
ff:new year	<J[X8N
ff:next bill	X8[NKI
ff:next day	GGRa?9
ff:next inspection	KL@LJd
ff:next one	AKVa>W
ff:next work	LcFMG<
ff:nicht .	4WAHY^
ff:nicht ?	7Q2D8i
ff:nicht bis	CGqEI9
ff:nicht mehr	39SJ2f
ff:nicht mit	dBLBAD
ff:nicht spätesten	MMBNNa
ff:nicht von	EB^Z:A
ff:nicht vor	p+1BPW
ff:nicht zu	3aTHVJ
ff:nicht übertragbar	<@i<A=
ff:niente .	1A3RKd
ff:niet .	SM[QP=
ff:niet ?	ONP>DR
ff:niet betaald	aH<KKN
ff:niet dan	WAC_U9
ff:niet door	P><FJd
ff:niet eens	CYF@YN
ff:niet mee	PA@MBa
ff:niet meer	INcC?L
ff:niet nodig	6hLJ<C
ff:niet over	<bFLFE
ff:niet te	YMGO=S
ff:niet vanzelf	[H[MK?
ff:night before	]F?MBM
ff:niks dan	VJ_M5@
ff:nil .	;LFNMh
ff:nl #	Ll?IA2
ff:no .	Q<%V+s
ff:no :	^H9M>V
ff:no action	5;FNLq
ff:no cash	AD_J:L
ff:no change	<CdE?E
ff:no es	9AVJ>a
ff:no extension	LN:JHh
ff:no fee	dI-DUa
ff:no further	ZAMC<P
ff:no hace	9Y[[AA
ff:no hacerlo	^ILAa2
ff:no la	<9gB8M
ff:no le	;F[FUJ
ff:no lesson	UHAU9Y
ff:no lo	OCEZ2[
ff:no longer	_1VTNA
ff:no me	d5W?6I
ff:no money	cLAI[@
ff:no more	XEWE>G
ff:no need	9ZHJ7a
ff:no nos	CBbWCB
ff:no obligation	CJFNKa
ff:no quier	Cc=KLI
ff:no school	9E4GHo
ff:no se	"*aMVX
ff:no te	QZHa.I
ff:no tiene	KQB?1c
ff:no use	CW;I8h
ff:nobody will	PMaLCC
ff:noch #	IMaNKC
ff:noch bis	ZA6V=U
ff:noch nicht	WH:GaI
ff:nodig .	5f@BOM
ff:nog een	==RWYC
ff:nog niet	gCJE>B
ff:non c'è	>T9FfJ
ff:non ci	;CU<2i
ff:non deve	,S:O@l
ff:non le	>Z@@aJ
ff:non lo	V^SHC>
ff:non risulta	?KIOJe
ff:non serve	8=YK=^
ff:non si	Q?[a7C
ff:non è	^:a=X:
ff:nos salutation	7BYJPW
ff:not a	)?aG5m
ff:not an	CG=KJh
ff:not be	QH^F?L
ff:not for	La_A::
ff:not have	?K:M?q
ff:not in	iI?H2?
ff:not later	KJWL;Z
ff:not need	G9gLFO
ff:not paid	aF4J5^
ff:not pay	4<;I>y
ff:not receiv	WIdLM-
ff:not renew	J>tKM*
ff:not send	9]DH^Q
ff:not the	_J=LHN
ff:not to	:FCJ9k
ff:not transferable	KLfNK<
ff:not valid	=HAH<f
ff:not what	@]9NHf
ff:noth .	.;ZBK^
ff:noth and	<Ja^=>
ff:noth else	;@XaJS
ff:noth for	:Z@L>Y
ff:noth further	<>8MJt
ff:noth has	@MFaAF
ff:noth is	%7QI?j
ff:noth more	D>UKFV
ff:noth to	*TGCIi
ff:noth will	<KdJAD
ff:noth you	@8YGYa
ff:noth your	bJ4;ZH
ff:notice .	PC;XRa
ff:notice of	KMONaA
ff:nous avant	GQ>Kk9
ff:nous devez	?EDMHg
ff:nous ne	7BaCLJ
ff:nous vous	DUaA4O
ff:nouvell de	@]@aTJ
ff:november #	JMCLDg
ff:now #	AXbLJ?
ff:now .	2ETFVX
ff:now :	[ZaOH8
ff:now due	:@NNMj
ff:now ¤	6:]IHR
ff:nr .	J;&DNi
ff:nulla .	@H^=7c
ff:nulla è	8=9B<p
ff:number #	SF;GDX
ff:number :	:F<MEs
ff:number as	fECNJ>
ff:number of	jAdJG5
ff:number on	XH^MK@
ff:numero verde	DK<AbI
ff:nur für	8Z4??o
ff:nur mit	AKdK;C
ff:nächste abbuchung	<CTHJb
ff:nötig .	;A_=DS
ff:o en	Q7WRQL
ff:o por	e8TDCB
ff:objet :	DF:L:w
ff:obligation .	CJFNKa
ff:of #	X7NR9S
ff:of a	JJLF<c
ff:of busines	^LQGC@
ff:of charge	I?RZPN
ff:of each	hEPIJF
ff:of expiry	CNENLk
ff:of grace	a;RHCE
ff:of it	ZHTH:L
ff:of our	@LRMDa
ff:of payment	P?GNMY
ff:of r	aFEJEJ
ff:of rs	QXUH4I
ff:of that	BH8LHi
ff:of this	ERP[8U
ff:of us	BXAJg9
ff:of you	NLXL@L
ff:of your	CWLG6_
ff:of {x}	HS1DVe
ff:of ¤	b5LGLL
ff:off .	T8aHIG
ff:off for	gDCJ<E
ff:off if	tCNON,
ff:off the	aV8aP8
ff:off your	:EMaBa
ff:offen .	9H_IJT
ff:offence .	?MXLa<
ff:offer to	ZLNN6J
ff:office .	aAULAJ
ff:office by	6]aM@N
ff:office clos	;J<Haa
ff:oggetto :	>@1I7~
ff:ohne kündigung	EE=bDX
ff:ohne weitere	l<BIG9
ff:old one	PHTK?R
ff:oltre il	SGUJ^>
ff:om #	UC?GbA
ff:on #	IZW^X8
ff:on .	+XV7?f
ff:on :	=FdJj4
ff:on a	+<KF5o
ff:on account	f:EMS?
ff:on after	XKgGE+
ff:on anyth	ZI<GWL
ff:on as	fM<EFJ
ff:on by	<F8KGo
ff:on file	:BZHYG
ff:on for	=CBk*R
ff:on from	CLDIcM
ff:on it	NCPJ8]
ff:on ne	8OHCWV
ff:on or	?ENDQ]
ff:on saturday	GKE]?M
ff:on that	kHMJB.
ff:on the	XYR@EL
ff:on this	9HPHEa
ff:on thursday	BLQJ:[
ff:on time	aOIKEB
ff:on us	@HCLZ]
ff:on vous	@GUF<^
ff:on with	gKUMI9
ff:on work	UBcGG=
ff:on {x}	8NLD[]
ff:onderwerp :	GFALBh
ff:one .	CDU>E]
ff:one ?	M39I5g
ff:one day	ZBTIf3
ff:one go	_J;HCI
ff:one in	fGcMG2
ff:one of	aK]K@@
ff:one year	AGWH@Q
ff:online .	=GOJXN
ff:only .	a94?XK
ff:only ¤	bLENDG
ff:ons kantoor	BZRZU:
ff:ons niet	i>HJJ>
ff:ontvangen .	LMGLaE
ff:ontvangen op	M>INKa
ff:ontvangen {x}	[I_J;>
ff:onze reken	GNMOFc
ff:ook niet	OB:BDa
ff:op .	Y=W@a4
ff:op de	8M]5k<
ff:op onze	<IKJ]H
ff:op te	GKdII@
ff:op tijd	Y;SBPJ
ff:op uw	SPfH8:
ff:op {x}	MC<KKb
ff:open #	SF3IaT
ff:open .	YMSGZ@
ff:open balance	AMCNHe
ff:open day	XM^MX8
ff:open memorial	bCHKAG
ff:open on	QM@MCb
ff:open the	IMdHDL
ff:openstaand :	>@IOJh
ff:opzeggen kan	SS@B>W
ff:opzegtermijn .	LMbIK>
ff:or #	<B6Ji;
ff:or a	Ga:J;V
ff:or at	d7]LB=
ff:or before	EF@HX]
ff:or card	RK@N^H
ff:or ring	<]WNDJ
ff:or the	aAIG8W
ff:or transfer	:GFNGi
ff:or your	W=EBNT
ff:order by	@H<L@p
ff:ore #	RW6P,b
ff:other half	aOLOFC
ff:other ¤	aN?N=T
ff:otherwise .	aNf:F3
ff:otherwise the	YN=B]A
ff:otro #	?KYaC8
ff:otro año	?CEa8Q
ff:otro particular	DC?AWZ
ff:our account	RNBNGa
ff:our bank	aMKN]=
ff:our client	8KCHEn
ff:our company	HKCOKe
ff:our record	dDHZGA
ff:our standard	LLcNN=
ff:out .	S=_FKH
ff:out at	CJ?MPX
ff:out by	6BZJXP
ff:out in	B?=L][
ff:out of	>@eDRI
ff:out on	YG'OaU
ff:outstand :	6GOOOj
ff:outstand ¤	6AAMHm
ff:ouvert le	EMAF>e
ff:over #	*WZUZC
ff:over .	O@a>FN
ff:over te	Q_@GW8
ff:over the	HE>^Ba
ff:over ¤	aJ7J<Y
ff:owe noth	KM>NLd
ff:owe us	C<FMFm
ff:owed at	BA2LAo
ff:owing .	8MOMLb
ff:owing ¤	5=MNOm
ff:p #	GKANDi
ff:p .	C:iAFD
ff:p a	hD^JB0
ff:p m	S?;Ea_
ff:pack lunch	HLGFaA
ff:pagamento :	NaPMK8
ff:pagar #	<EMOOd
ff:pagata .	@KCNIg
ff:pagato il	fUGGD6
ff:page #	aI8K:W
ff:pago :	MDRG?Y
ff:pago domiciliación	9eQHM8
ff:pago {x}	]=ENNJ
ff:pague en	?aGNMT
ff:paid .	ZIKJ@M
ff:paid :	iJcNM/
ff:paid by	fYAG_3
ff:paid for	cE?I>Q
ff:paid in	*EUHYa
ff:paid on	1J<L?t
ff:paid online	r@CL9<
ff:paid to	<KMN^I
ff:paid up	9GaL;N
ff:paid with	6L=MW^
ff:paid {x}	AFaK:X
ff:paid ¤	CIaLKG
ff:paiement {x}	AKHNKb
ff:paper .	>KjJD:
ff:par carte	L?aIGO
ff:par chèque	L5>HCa
ff:par le	9JUaa8
ff:par mois	9Fa=OI
ff:par virement	c15DVK
ff:par votre	a9;NNG
ff:para la	aFHZV5
ff:para no	YI=MLQ
ff:para que	D]?KHT
ff:parish hall	CMLOIa
ff:park .	5MYLG]
ff:part .	WT;JTS
ff:part eur	gNOON:
ff:part of	3KIMLh
ff:part until	eJHNK?
ff:part {x}	L;aJFE
ff:partir de	O7XQQG
ff:partir del	RCaTY9
ff:partir du	_TNF=B
ff:pas .	@C6G;m
ff:pas besoin	@GPV5d
ff:pas de	m0_P05
ff:pas une	NF=KDd
ff:pasaremo por	?GZKJQ
ff:passé ce	LATUW@
ff:passé cette	ZF[Y84
ff:patient :	=BAK?i
ff:pay .	8NPIQa
ff:pay :	;Z:KO^
ff:pay a	S]Ab@=
ff:pay at	R[AM7P
ff:pay by	Y*?F8d
ff:pay date	FMEMMe
ff:pay for	?LaH<M
ff:pay in	g8BHBG
ff:pay it	b5?LIU
ff:pay the	a7XIc7
ff:pay until	FKJMAh
ff:pay within	;G^MYJ
ff:pay you	4EBKah
ff:pay ¤	NbIY2E
ff:payable :	CKNNNa
ff:payable by	?c=G9N
ff:payable in	aGTVE=
ff:payable to	WA>H@Z
ff:payable ¤	DEaOOE
ff:payer #	DIDNEf
ff:payer :	CE<HLl
ff:payment #	b6KLHG
ff:payment .	6G0COz
ff:payment :	T:?MJY
ff:payment by	gF@N==
ff:payment due	g4KKCB
ff:payment for	BLA[@Z
ff:payment is	XLaMK?
ff:payment must	6HNNYd
ff:payment of	L?UIVL
ff:payment on	r:LMI6
ff:payment plan	fL?KZ4
ff:payment receiv	cCBKGH
ff:payment ¤	>iVNK?
ff:penalty is	FK@MJa
ff:penalty of	bM:I>D
ff:penalty ¤	;KCN<l
ff:pendiente #	AFIDGd
ff:people on	aM:LEJ
ff:per altri	9FOj4A
ff:per day	aLUJS9
ff:per favore	THAY]=
ff:per il	aU%6BR
ff:per iscritto	@GfX2F
ff:per la	5?VSTP
ff:per maand	=DIZ7W
ff:per month	fI;WHL
ff:per un	S:][/A
ff:per {x}	<ZRP5U
ff:period .	>MY^CG
ff:period :	aLgKC4
ff:period {x}	e==JFC
ff:periodo {x}	JE5FKn
ff:person .	UJ>MUM
ff:person discount	AG=MMi
ff:phone .	IMWI@V
ff:phone or	]@[MHC
ff:photo id	R@ID]G
ff:pick up	8HBM=o
ff:più tardi	FY9G]G
ff:place .	8CeE@O
ff:plan .	=E@W=c
ff:plan ¤	3JNLId
ff:planung für	GLFKaB
ff:plazo #	F=GLDa
ff:please !	aF=C2Q
ff:please .	YGWH+W
ff:please bring	]J4?QV
ff:please disregard	AO?NMi
ff:please do	>LBLeM
ff:please don't	3@AK@o
ff:please ignore	?MHMKf
ff:please keep	TR4M<^
ff:please let	=H[LYH
ff:please pay	a.ZJNH
ff:please send	M]JM:S
ff:please sign	8JRL:h
ff:plus .	FJ=SH_
ff:plus rien	8:LEBe
ff:plus tard	N8F;S^
ff:pm .	HV:G+o
ff:poi ?	FVfK@9
ff:poi la	[HU=7T
ff:poi si	DERB>a
ff:point .	@L]LFI
ff:poli #	>=XH?U
ff:pool open	hBHKA@
ff:por #	=@P77a
ff:por carta	?B]D<Q
ff:por el	KEY=WE
ff:por escrito	:aJO?X
ff:por favor	i8;EWC
ff:por otro	BFXf@3
ff:por su	*NYB=e
ff:por transferencia	i9=JGB
ff:por un	<S[R8O
ff:post it	KMENKa
ff:post office	L77J?b
ff:pour la	9@ZMi;
ff:pour le	P:?AFe
ff:pour les	KN@F9g
ff:pour un	GQPQ5W
ff:preavviso .	CGhC=G
ff:preghiamo di	=IaKLT
ff:premie ¤	C:gD;@
ff:premium is	[GQKL9
ff:premium ¤	@KhJH;
ff:prend fin	WJ@KFX
ff:present :	HLKMBf
ff:previou read	JMHOLa
ff:price .	BHTZ=T
ff:price :	Ca9DaO
ff:price is	<A8Ia[
ff:price ¤	9;OA6_
ff:prima .	AFaFPH
ff:print {x}	GL>^MT
ff:proof of	=I_J9S
ff:prorroga por	JLaEJE
ff:provid .	]MUMP@
ff:prämie chf	HMaLJB
ff:préavi de	FHbZG9
ff:prélèvement automatique	AiGCX(
ff:puede pagar	W;4GD_
ff:put in	EMg>W<
ff:put the	9FQ_WC
ff:può recedere	CFhJBE
ff:que abone	FIIMLa
ff:que el	YVCLa9
ff:que hacer	3WF?5f
ff:que la	WZY@7<
ff:que le	CXAJ=a
ff:que lo	6a;Ce9
ff:que no	KPa4];
ff:que nos	8OBMFe
ff:que se	=C[JDT
ff:que usted	EV]IH@
ff:queda por	:DLNNf
ff:queda sin	aASIAB
ff:quel giorno	CGLE?a
ff:question :	aFNJV@
ff:question ?	;aN@6U
ff:question à	HMJLf:
ff:quiet word	kJCKB8
ff:quince días	JHFJFa
ff:quinze jour	:IBECk
ff:r #	A^7F2a
ff:r .	S<K=4a
ff:r ¤	X@GNK[
ff:rata #	PJ<G@V
ff:rate #	2AUICa
ff:rate ¤	GL?NLe
ff:rather not	6aPFKK
ff:re :	BB1H@u
ff:reach us	6Bd]8I
ff:reach you	AHPNBc
ff:read {x}	QKANEd
ff:real tree	FJHN:m
ff:recargo del	dLDFF?
ff:receipt .	DJWL?P
ff:receiv .	CJ=MaX
ff:receiv after	oM?JB5
ff:receiv from	INCOLe
ff:receiv it	eONOJ@
ff:receiv your	BOMOLb
ff:receiv {x}	7EIG^Y
ff:receiv ¤	fJLOM?
ff:rechnung #	IJF@Lf
ff:rechnungsbetrag #	HE6NHa
ff:recibo .	[WcKG3
ff:recibo de	9G=EIp
ff:recibo domiciliado	@RKMOb
ff:recibo se	9ZTH<P
ff:reconduction tacite	@a&CGq
ff:record show	gGEJJ>
ff:recordamo que	?a_NG8
ff:ref :	BG=MGn
ff:refund ¤	JO@N@j
ff:regular #	BIDONe
ff:remain our	aNLNNJ
ff:remain ¤	TG@F]I
ff:remplacement de	MMDN@g
ff:rendez vous	XDdC]*
ff:renew .	;Zg6P>
ff:renew at	BZgME4
ff:renew before	NOeOO=
ff:renew by	A<QGBX
ff:renew for	IGa[C;
ff:renew in	^KF<a5
ff:renew is	LNnMF2
ff:renew on	^FF_?G
ff:renovación automática	<Y@FGa
ff:rent .	JMhLL:
ff:rent is	7MBMNe
ff:rent ¤	5BcI=O
ff:renueva solo	;fXAC8
ff:repa à	HNHOMa
ff:repart pour	?^_[C1
ff:reply to	DN:a;h
ff:request for	;KGMHh
ff:requir .	4=@KFq
ff:rest #	6DBKBn
ff:rest by	hIOOL6
ff:reste dû	6@JMLi
ff:reste en	BJAN?j
ff:reste à	2a9MVW
ff:restmüll #	FJ?NHi
ff:return it	@G;NLm
ff:return the	GG8L:m
ff:return to	CJ^La8
ff:reçu le	gM?LI@
ff:rien .	VA9GDZ
ff:rien ne	R8LT5W
ff:rien à	2Ya;.Q
ff:right to	dCFH@G
ff:rinnova per	LNbKJA
ff:rinnovo :	IHhLK9
ff:rinnovo automatico	?RQ?BS
ff:rinnovo tacito	C;9GKm
ff:rise to	aMEOd7
ff:roll on	@_HJLR
ff:roll over	=Eaa@-
ff:roof ¤	CMMNMa
ff:room #	;G7NaT
ff:room .	NL]M@F
ff:rose penney	4LHNNw
ff:rs #	3VHG6j
ff:rs .	i:aDJ7
ff:run out	>JcJWA
ff:runs from	]E:LGW
ff:runs until	OH;LFg
ff:règlement :	EX@LKX
ff:réf .	LCXF?R
ff:réglé #	Z-9NNO
ff:s #	iD@W4B
ff:s .	,:?B4~
ff:s ¤	2F_HVM
ff:sa #	CI9GaE
ff:sagen sie	=HTU^;
ff:salario base	HO?NKe
ff:salary #	ELENKf
ff:saldo #	V@]KIE
ff:saldo .	.X?KDa
ff:saldo :	8EDLFp
ff:saldo a	]C:K8N
ff:saldo anterior	AJGNNf
ff:saldo finale	GGLNLa
ff:salle des	DKAL@h
ff:salvo que	:?TB@W
ff:same .	JAANId
ff:same account	HMEMFa
ff:same as	GMGOJa
ff:same day	cFUIU;
ff:same term	KM:LMg
ff:samedi {x}	DHGMaE
ff:samen ¤	;AHJ9m
ff:samstag {x}	a]=]>7
ff:sans autre	jHDCI8
ff:sans frai	@;FHaJ
ff:sans nouvell	?a>hSC
ff:sans objet	:DELKj
ff:sat {x}	0?:_Fa
ff:saturday {x}	<XOa9M
ff:save ¤	N?DMKc
ff:say so	=[KL<Y
ff:scade il	L<6LaQ
ff:scade {x}	?GFNCk
ff:scadenza :	<G@MDo
ff:scadenza il	IGaMGF
ff:scadenza {x}	[03F?X
ff:scaduta il	DHGMHe
ff:schedul for	>IHNKf
ff:school {x}	AL?MDh
ff:schrijven we	DKc<=I
ff:schätzen wir	>N<AgD
ff:scusiamo per	@MaNLY
ff:se cargará	?D;HIl
ff:se entiende	<ENa>Q
ff:se ha	CJcGHE
ff:se invece	=UHY<V
ff:se le	b;HD<S
ff:se lo	3EIA4h
ff:se non	)XO3XS
ff:se paga	[a9L^5
ff:se poursuit	JM>LNd
ff:se procederá	[@BDER
ff:se prorroga	CAb@@H
ff:se queda	Z=_F6A
ff:se renouvelle	=BEGW]
ff:se renueva	:b_>?9
ff:se termine	@R1H=i
ff:seat #	6G9DUT
ff:sech wochen	:B]FRN
ff:second half	T<FGAT
ff:second payment	rDNNJ2
ff:see it	>E^LHJ
ff:see the	ZKSK1Q
ff:see you	A8GDNc
ff:sehr geehrte	CH@KCh
ff:sehr geehrter	@H?KEi
ff:sein .	^B[JW:
ff:seis mese	7CVWOK
ff:seit {x}	AFBH>k
ff:selbst .	RC?CaL
ff:sell you	HKBMLd
ff:send a	6DYHaH
ff:send it	UWHI;R
ff:send the	T=O>4_
ff:send us	[Z9HTH
ff:send you	[KbNG<
ff:senza tacito	KJhLE5
ff:sepa lastschrift	=hDMI6
ff:sepa mandat	VX8F=G
ff:sera prélevé	KKbLLA
ff:sera reconduit	IJ?HGe
ff:service due	HM>MHj
ff:service {x}	NHIL>]
ff:set up	h9TMEG
ff:settl .	VO@MHU
ff:sgd #	EJ?NGc
ff:shall be	RCEY>S
ff:shop .	UJcHH?
ff:should be	/CAK;x
ff:show this	9GBKHh
ff:si intende	_FNA>I
ff:si no	XZMgI-
ff:si rinnova	=EeGCH
ff:si se	UBA@SS
ff:si su	KKCLDa
ff:si te	;HMd=A
ff:si vous	KJX=ZF
ff:si ya	TWMA=O
ff:sich der	MEV_>/
ff:sich nicht	FKS<]L
ff:sich um	BQO:@X
ff:sichtbar hinter	ELdBJB
ff:sie #	:Ai;7O
ff:sie bis	7CNbUC
ff:sie bitte	0aQ>a=
ff:sie brauchen	0e[C5M
ff:sie das	>BKZAZ
ff:sie den	n6PI2C
ff:sie die	Y9P@YM
ff:sie es	ZEaJ<A
ff:sie für	]@AXEZ
ff:sie haben	8Qa@>N
ff:sie im	GFTK<a
ff:sie ist	JLALEf
ff:sie können	6@0G5t
ff:sie müssen	SXC>EY
ff:sie nicht	#_UIdC
ff:sie sich	UFP@VK
ff:sie sind	=F:WEe
ff:sie uns	U>SB]B
ff:siempre .	=BYDDZ
ff:sig .	>E8J=m
ff:sig ra	VB@J=Y
ff:sign .	,G[IaO
ff:sign :	aE<HNL
ff:sign before	KNBNcA
ff:sign by	:E9KaY
ff:sign up	:HGJAe
ff:sin costo	CH:GAi
ff:sin interes	DN9LFi
ff:sin otro	DC?AWZ
ff:since {x}	TWOH5N
ff:sind #	GL:E:h
ff:sind .	PI<J;c
ff:sind noch	NOaMMB
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	:VRTTF
ff:six month	?KSZSH
ff:slip below	PNaOM@
ff:slot .	UM>O;b
ff:smt .	DN>NNg
ff:so .	KGL[?P
ff:so don't	_]?KCD
ff:so it	^:QMKF
ff:so no	EH:K;h
ff:so on	iHJNG=
ff:so please	o6ULZ-
ff:so that	4?[FaO
ff:so there's	99dK=V
ff:so we	;G^ABM
ff:so you	7^cJ?A
ff:so you're	@]DMHY
ff:so your	aE9J]O
ff:sofern er	LKjHH3
ff:soit jusqu'au	JMINJa
ff:solde #	6ADJJs
ff:solo .	PAo?;1
ff:sonst läuft	DJRXZ2
ff:soon .	6BfG<[
ff:sorry !	@;Ta3]
ff:sorry for	8Y<IYM
ff:sorry to	;IgLHH
ff:sort code	iI@J@;
ff:sort it	ZDBM>M
ff:spese di	BI@LAp
ff:spring term	UI@MMQ
ff:spätesten am	<HAKBh
ff:spätesten {x}	AJ8H^R
ff:sr .	R>IB6a
ff:sra .	,PLE5i
ff:st .	5DAH@p
ff:st of	c@aNN=
ff:staat klaar	IGEL:h
ff:stand order	[jCI>*
ff:start on	bL0KBb
ff:statt #	?JIF?e
ff:statu :	7E@K;n
ff:stay at	CI?LDi
ff:stay on	7TeJNI
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	QNbWA@
ff:std .	<K?NIl
ff:steht .	FLDKaE
ff:stellen sie	LM]Na;
ff:steuer #	EM9LHf
ff:still open	bM[KD;
ff:still to	>LGNNg
ff:stop it	>X;^EN
ff:stop on	BC4G?n
ff:stop using	KNIOHa
ff:stop work	ZBa<>B
ff:straight away	7BZMXT
ff:su abono	HHDKc@
ff:su cuenta	PaB@=I
ff:su dni	JGDDbB
ff:su favor	IJ?MCh
ff:su tarjeta	A:EZOX
ff:su vencimiento	=[;KGU
ff:sua posizione	HE?NCg
ff:subject :	=I?I,w
ff:subject to	aIYMN:
ff:sufficient balance	Yf9MG8
ff:suivant :	=HV[CL
ff:sul conto	Yh2;87
ff:sulla carta	@G[V8P
ff:sum insur	=KULLS
ff:sum of	KO=OOe
ff:summe #	<INNNe
ff:suo credito	KLHNKa
ff:sur la	M]9GZE
ff:sur le	QV7BGY
ff:sur les	6WW[?R
ff:sur votre	6_8BR]
ff:surcharge ¤	AMHNLf
ff:switch off	JGaLCK
ff:t #	VK?MIT
ff:t .	LDSI1Z
ff:t l	N<IMEX
ff:ta !	SLaMC?
ff:tacite #	JI2ELm
ff:tacito rinnovo	?OoHC2
ff:tag frau	EJ@MFg
ff:take it	0^NaR>
ff:take the	VIaX8G
ff:take you	[V?MLP
ff:take your	WBXM^=
ff:taken from	SJ;NKb
ff:talk to	GMdLE=
ff:tard .	@K@KbI
ff:tard le	a=G;1]
ff:tardar el	/a3C>Y
ff:tarjeta .	YBV]E7
ff:tarjeta :	?^_NKB
ff:tax #	DM;OMj
ff:tax deduct	?M?ONl
ff:te bellen	j@IKK;
ff:te betalen	IV3GDZ
ff:te doen	6QKRB[
ff:te lo	Wa5E;S
ff:te maken	9bDGX?
ff:te veel	JG;H>i
ff:te voldoen	5:IMMr
ff:te zijn	;UCAZP
ff:tea .	hHHL3J
ff:tear up	0NJOMp
ff:tegen {x}	;G3APd
ff:tell the	4WgR9C
ff:tell us	"aSDFX
ff:tell you	IHWNa>
ff:tempo indeterminato	EL@JJb
ff:ten instalment	]GYHJ@
ff:ten laatste	a?KKGS
ff:ten laste	BJ@MFf
ff:ten minut	SOWK?M
ff:ten work	>JWNPP
ff:term #	6B.JE{
ff:term .	6^=JcQ
ff:term :	eXEMJ=
ff:term begin	XN=LHa
ff:term {x}	RB7I=^
ff:termijn van	JI=JFf
ff:termine :	GM?Mf=
ff:termine di	@JVLJ[
ff:termine le	@R1H=i
ff:termine per	DGaJJI
ff:terug .	<XR9AZ
ff:tevreden ?	KM?Ld=
ff:textform gekündigt	KLBKKa
ff:th instalment	nFKON7
ff:than #	aFYET?
ff:than {x}	DKLD0a
ff:thank for	?CVGaS
ff:thank you	RA;@]Q
ff:that .	F@m?:>
ff:that come	XE]IG@
ff:that date	dI_F[)
ff:that day	d<aPJ*
ff:that is	.a8LWT
ff:that it	aGF7Aa
ff:that it's	BMCb9T
ff:that the	5a=bM^
ff:that time	JM9MDl
ff:that was	BK?NLl
ff:that we	a^5C4W
ff:that you	4GEVbO
ff:that you're	;MLl;0
ff:that your	5Ci<a5
ff:that ¤	bI6LJa
ff:that's ¤	?NHO@j
ff:the #	P:[R7I
ff:the above	:GLNJh
ff:the account	WkDH>3
ff:the agreement	J^XKI@
ff:the amount	=MWNJV
ff:the back	jEXH8@
ff:the balance	nIZK@5
ff:the bank	La9FXL
ff:the bar	aG[FV4
ff:the big	IL>M[L
ff:the bill	R7QGBY
ff:the bin	9L=N]U
ff:the board	SG>LSO
ff:the boiler	>M[?XC
ff:the book	eI5Jb6
ff:the bowl	=MBLHh
ff:the box	NZ@[9P
ff:the branch	?FVLEU
ff:the card	=]:XRX
ff:the charge	jI@LE=
ff:the claim	6^CK7i
ff:the committee	MEM@fE
ff:the company	?KGL[Y
ff:the cost	<9IMIm
ff:the council	3FYJ<b
ff:the counter	V[7KVM
ff:the course	aL5K2a
ff:the date	OC]M?O
ff:the day	KB_D/W
ff:the deposit	eLBJ=L
ff:the desk	DAbF=S
ff:the door	@GKBZQ
ff:the driver	;K>N[Q
ff:the enclos	K@OK.f
ff:the end	9FTP7^
ff:the file	L]ZMH=
ff:the first	];YE,I
ff:the flower	HMFK=b
ff:the form	0HbBTa
ff:the fridge	=LCN>h
ff:the front	MXaT;5
ff:the full	Y@>ANW
ff:the hall	6_8AaC
ff:the hear	CMHOJb
ff:the holder	JMfMI;
ff:the house	TGRH;X
ff:the keys	?LZL7S
ff:the landlord	;LFJ=c
ff:the last	qAFV05
ff:the latest	:M;LX[
ff:the lease	@DhH>?
ff:the licence	_KTI5M
ff:the list	;X;=_X
ff:the lot	7L@N]P
ff:the matter	[N<JVJ
ff:the name	^BP6:P
ff:the new	"QFaDb
ff:the next	SaZ]E4
ff:the night	_F?MAK
ff:the notice	ZJaOK>
ff:the number	:aYJ;P
ff:the office	2@a?T[
ff:the old	[EKG%_
ff:the one	fD<I7E
ff:the original	FNDODh
ff:the other	WHaM:>
ff:the pack	=LPOIb
ff:the parish	CMLOIa
ff:the payment	DIGNFe
ff:the plan	BDLFDa
ff:the policy	jJ?HF;
ff:the post	;FDLOf
ff:the price	9D5>Wb
ff:the public	8KfB6C
ff:the register	?NUOKa
ff:the remain	PNE[^>
ff:the reminder	>M_MEQ
ff:the rest	f:MH>E
ff:the right	bC3IAU
ff:the road	JJcMK?
ff:the roof	GN?MTa
ff:the school	aOHOW>
ff:the second	W;AK<X
ff:the secretary	=IUKPS
ff:the slip	QKcL?D
ff:the spring	RK?L[G
ff:the summer	RLdU:>
ff:the tax	cB>MCG
ff:the term	ELDKBc
ff:the test	cA]N?9
ff:the two	>N_NJN
ff:the unit	>KW]b6
ff:the van	GKLGDa
ff:the vehicle	EJaMEM
ff:the wait	aEfK)>
ff:the way	EJ@MAf
ff:the whole	VDBeJD
ff:the year	GB4e5a
ff:the {x}	f_DG69
ff:the ¤	.C=LkA
ff:them .	(Dha1M
ff:then .	X=k;:9
ff:then and	aFKG=O
ff:then on	ME<j5J
ff:then the	YJYa>;
ff:then you	BXaLMB
ff:there .	?[OMGS
ff:there are	NFTI@U
ff:there is	2@IQW_
ff:there'll be	@J>LDk
ff:there's a	=UjD5D
ff:there's no	@>RA^M
ff:there's noth	1-aHRd
ff:they are	eED[9J
ff:thing .	1]1HAm
ff:thing we	=H>NaM
ff:this card	P=dG:@
ff:this certificate	;GKH<n
ff:this is	=1OBRd
ff:this letter	UA8BP_
ff:this one	MYOG>O
ff:this plan	XA^WE<
ff:this policy	KAaMMF
ff:this the	aNR_G5
ff:this time	9I=GVX
ff:this up	7AANOo
ff:this week	HN>LBf
ff:those who	^HBH;O
ff:three month	LNeMIA
ff:three year	DL7JAq
ff:through the	@H@L_M
ff:through {x}	GX&ZOU
ff:thu {x}	BH:Jj<
ff:thursday {x}	TG7JM[
ff:ticket .	;MOAXN
ff:tien que	CPNJ?_
ff:tiene que	#XF>Ra
ff:till #	DN>OHh
ff:till {x}	IGNJ4b
ff:time .	MIF:6m
ff:time :	<C@Hl6
ff:time on	=^;aAB
ff:to #	N9VRPM
ff:to :	>ICMKr
ff:to a	n?P::B
ff:to account	8^IOHV
ff:to all	7H;[5d
ff:to and	NW8K;_
ff:to any	dAeLC/
ff:to avoid	]eEHG1
ff:to be	?5PL^Q
ff:to book	>F:LfB
ff:to cancel	4na>])
ff:to claim	CLINCh
ff:to come	=KfM>O
ff:to continue	?YuHJ#
ff:to date	>HMMJ_
ff:to do	)UCA2m
ff:to drive	KJkMF7
ff:to extend	LMeNL>
ff:to get	MYXE?J
ff:to go	%Ua:0f
ff:to have	S?[XO@
ff:to keep	7@}E?1
ff:to leave	FLkNJ;
ff:to look	9aaM?L
ff:to make	4KXNI[
ff:to mobil	IKBOKe
ff:to month	7aIS=[
ff:to mr	KG9L7m
ff:to our	2J^AZX
ff:to pay	Ia*W1V
ff:to put	HMgNL<
ff:to renew	FKtMH+
ff:to say	CISa;G
ff:to see	=@bJ>K
ff:to sign	:F[Cb?
ff:to site	aOPOP?
ff:to stay	@WpLD/
ff:to stop	9aWGAE
ff:to tell	EAaKa:
ff:to the	^1>2^Q
ff:to this	DM9a:i
ff:to us	DAcH>N
ff:to you	9<PFOe
ff:to your	R92W/h
ff:to {x}	Q>4A>o
ff:to ¤	Y>NFYF
ff:toch liever	>ZR@CO
ff:todo el	FHAL;k
ff:together with	A^5MHe
ff:top #	9H<K9u
ff:top up	cBMKEC
ff:tot #	R93@,p
ff:tot de	:KZWBS
ff:tot eind	LMINBc
ff:tot en	R]3B4X
ff:tot {x}	=N>^WN
ff:totaal ¤	/=8KJu
ff:total #	F53I8x
ff:total :	GKJONa
ff:total a	?KLOMd
ff:total amount	eDaNJ9
ff:total charg	DKBMGk
ff:total chf	MI?NMg
ff:total due	bMDN?D
ff:total now	:AONMi
ff:total ttc	jB:NM5
ff:total ¤	d]/F*@
ff:totale #	K@6LIb
ff:totale ¤	?KENLi
ff:tous les	LLJNHa
ff:tout est	:JBM@l
ff:tout moment	AY7Y=a
ff:tout seul	T?bD>B
ff:train on	OHEL?X
ff:transfer the	8B?OIk
ff:transferable .	KLfNK<
ff:transferencia .	dV>LJ;
ff:tre mesi	DE?C=j
ff:tres años	Ua6@UP
ff:tres mese	aE>LZG
ff:troi ans	=F^Ba@
ff:try again	WS@MLH
ff:très vite	=TT>8a
ff:trésor public	gDAIF@
ff:ttc #	j@2ML>
ff:tu tarjeta	;CiE@@
ff:tu veux	>C7F=p
ff:tues {x}	KOHOHa
ff:tun .	=b7DJ[
ff:turn up	@H:K[[
ff:two days	^C@K=X
ff:two month	<JbKIH
ff:two week	BI3KCr
ff:u #	GKHL9j
ff:u .	<GN@:g
ff:u aan	MKVE=a
ff:u dan	@E[Fe4
ff:u dat	F=T?YP
ff:u de	V;_UQ@
ff:u doen	FFFMEd
ff:u een	AZAA<^
ff:u er	BHN_a1
ff:u hebt	?a6FdF
ff:u heeft	IKEMJa
ff:u het	W:jG7>
ff:u hoeft	IVA6(c
ff:u krijgt	6KaXKA
ff:u kunt	CEJEaI
ff:u niet	YU8]PG
ff:u nog	BHUa@;
ff:u ontvangt	JK<NJh
ff:u voor	V^IF<>
ff:u wel	XA9JIV
ff:u zelf	a:MFVF
ff:uhr .	S[7CTJ
ff:uhr im	SYCKf6
ff:uit de	BC7E:n
ff:uiterlijk {x}	CRWC6Z
ff:ultimo giorno	H=6C?p
ff:um #	WUVY[3
ff:um ein	AFW4BV
ff:un abbraccio	UM/YPL
ff:un abrazo	5THa<_
ff:un altro	CGdL9E
ff:un an	:J@S/g
ff:un anno	VTSXN6
ff:un año	;QaJJL
ff:un mes	_La99A
ff:un mois	Z8M:8]
ff:un nouveau	?Ip<97
ff:un saludo	RZ/5E_
ff:unbestimmte zeit	@ODa>O
ff:und am	?D=]>[
ff:und danach	6W0E?i
ff:und die	YJ<W5^
ff:und wird	AHDKKf
ff:und {x}	IMAMf<
ff:under the	_ELMZ<
ff:unit #	XK=I8]
ff:unles we	?GCFaI
ff:unles you	;BdBAE
ff:unpaid .	DIJNKe
ff:uns bis	;FGBDe
ff:unser konto	i>CLB>
ff:until #	CITMe=
ff:until :	FHBLFi
ff:until you	DEfHGB
ff:until {x}	Ra8DKW
ff:up .	7?KADi
ff:up and	_K_L@<
ff:up by	_=HJ@Q
ff:up for	8J=U[U
ff:up from	ELDNFb
ff:up front	>FaKFG
ff:up on	)]8KUf
ff:up the	FKAIBh
ff:up until	<G@M<o
ff:uren #	HN>OKh
ff:us .	NJ[=?P
ff:us a	hW<IX>
ff:us and	T]?KXI
ff:us before	WNaNN>
ff:us by	6cMCDW
ff:us for	ILaC[<
ff:us have	=FaM@J
ff:us in	<^8YGa
ff:us know	8?dDTP
ff:us noth	EGOONa
ff:us that	FLCOMd
ff:us the	^KEM@K
ff:us to	MaVG7G
ff:us ¤	G>bMAD
ff:usd #	KMZL[?
ff:use the	oC5FXD
ff:use your	gIIOK;
ff:used #	F?HMKe
ff:using your	KNELJb
ff:usted .	F@MC[Q
ff:usual .	6KIOIn
ff:uw nieuwe	W=OH[S
ff:uw reken	BbTKBF
ff:v .	bE@H:I
ff:valable jusqu'au	KLEMHe
ff:valid to	HJ9JKh
ff:valid until	XDMH9S
ff:valido fino	JJ<J@n
ff:value ¤	cJ?ILC
ff:van #	U*V?YM
ff:van de	:ULW[F
ff:van het	7ACS/k
ff:van je	EF>F4n
ff:van ons	9Ca98T
ff:van tevoren	HUKE<Y
ff:van uw	Na3F^C
ff:van {x}	28FcGX
ff:van ¤	>=HC<l
ff:vanaf #	8B7J.v
ff:variable rate	CMdMF?
ff:vast .	:ILV^;
ff:vencimiento :	a<:MFM
ff:vencimiento {x}	Z75I>a
ff:venerdì {x}	7EKWUQ
ff:verbrauch #	?KDMIh
ff:verlengd .	X=bH=C
ff:verlängert .	QGKR@W
ff:verlängert sich	>LaS9G
ff:verlängerung #	KL6]Fa
ff:vers le	aPEE@H
ff:versement #	]@LMNF
ff:vertrag endet	KKdHGC
ff:vervalt {x}	<F>MIo
ff:via dei	GLJMAd
ff:via mijn	f@7Da;
ff:via roma	9=<F_H
ff:vielen dank	Q>GJEa
ff:vier wochen	:H]==Q
ff:visit {x}	UI:JUM
ff:voldoen ¤	9@MOOj
ff:vom {x}	3Y+[3m
ff:von #	/=VJ)l
ff:von ihnen	6eHa9B
ff:von ihrem	6j=KI=
ff:von sech	IJ@F[P
ff:von selbst	?EM=QV
ff:voor de	7QOERW
ff:voor een	<^Z=[5
ff:voor het	?KBDOa
ff:voor u	<NWT8R
ff:voor uw	PaSK??
ff:voor {x}	G.4FMo
ff:vor .	gK?>QD
ff:vor ablauf	EEaDDJ
ff:vorauszahlungen #	@I<LGn
ff:vorher .	GMWKa<
ff:votre abonnement	MIbKKE
ff:votre assurance	8_9MGV
ff:votre carte	L5OE@[
ff:votre charge	4_WHDA
ff:votre compte	5e8CJa
ff:votre contrat	SN2B=j
ff:votre demande	b::CD[
ff:votre facture	LJFNEa
ff:votre ligne	RG>HE]
ff:vous .	ZD8FGV
ff:vous avez	ASc;6J
ff:vous convient	>D]JAQ
ff:vous metton	JIKOLa
ff:vous n'avez	VNT=3M
ff:vous ne	7OY>XJ
ff:vous pouvez	7PB>dK
ff:vous préférez	]N@DFJ
ff:vous sera	RWF46[
ff:vous souhaitez	I=CLSc
ff:vous êtes	9NWa?E
ff:vriendelijke groet	D]QW?G
ff:vrijdag {x}	CL7Y9a
ff:vto .	W@7IFW
ff:vóór {x}	DK83<m
ff:wait .	:G3DDp
ff:wait list	XCnI%?
ff:want it	c6GHBJ
ff:want to	1[hG7B
ff:was a	;@GMFf
ff:was due	CJENLe
ff:wat moet	DEEMDe
ff:water ¤	?K<MFt
ff:way .	GLGM>c
ff:we also	UaWMK:
ff:we are	JVR?6W
ff:we can	VR'W.c
ff:we can't	HDaaC;
ff:we do	OaaKD5
ff:we don't	MCTX[;
ff:we had	FJBIEg
ff:we have	L:AEUa
ff:we haven't	YM;KB_
ff:we hear	]A@Ue2
ff:we hold	6EWLFc
ff:we hope	;MSa>a
ff:we may	_Hi?78
ff:we must	8IXMD_
ff:we need	4VUFYJ
ff:we pay	BIGOIf
ff:we shall	SJSa?@
ff:we will	^U1C3k
ff:we won't	H=Q@?Z
ff:we would	aKHLFJ
ff:we'll charge	@[@UGZ
ff:we'll put	?Kc=:J
ff:we'll send	4DEFDi
ff:we'll take	SDRj4:
ff:website .	hABKR@
ff:wed {x}	BE=L9p
ff:week .	EGRF5a
ff:week before	TH^H8K
ff:week notice	GJ:J_V
ff:weekend .	bBCK?M
ff:weer een	aJV^;;
ff:weiter .	HB:f<S
ff:weiter jahr	?BZZAA
ff:weiter und	?LaD@I
ff:weken na	^HGJ@R
ff:well .	S@SKA[
ff:well done	7KAGaP
ff:werden .	IW5CDd
ff:werden sie	[50?>X
ff:what you	:S<X[V
ff:what you'd	IGEKEa
ff:whatever is	EOhBB<
ff:when it	RIAL;c
ff:when you	?<8GcS
ff:which is	?MWGB]
ff:who has	PL>[DZ
ff:wie gewohnt	BG;MBk
ff:wij de	XFI[Q9
ff:wij een	HLFOFe
ff:wij niet	NHP]8D
ff:wil je	<AWEGW
ff:will be	UGL=WL
ff:will call	PL@NHc
ff:will collect	J[@MKW
ff:will come	:KZJ3T
ff:will have	QJaMBE
ff:will leave	A?YLF[
ff:will not	^@iC;6
ff:will reach	IIGNKb
ff:will renew	NH*KMv
ff:will ring	^KSK8M
ff:will show	BHLMIc
ff:will still	^M[H;A
ff:wilt u	@5IFU^
ff:wir .	>H=@U_
ff:wir am	:JY?ZN
ff:wir auf	OFbHX;
ff:wir bitten	DKEFIa
ff:wir das	UJgE<6
ff:wir den	Z;NQ6M
ff:wir ihnen	@X_UE?
ff:wir nicht	@VM]9N
ff:wird .	I@Q=AY
ff:wird am	CFCKBi
ff:wird der	=J^Ia;
ff:wird nicht	?Ca:AV
ff:wish to	FEgI;J
ff:with #	DKGGHa
ff:with any	DK5I@m
ff:with fine	bNDNHB
ff:with it	CN^]K<
ff:with kind	MKIL@a
ff:with me	XKTKY?
ff:with our	;LEMGj
ff:with thank	R:CJ5[
ff:with the	:>HARf
ff:with this	aDDCa?
ff:with two	FM_I@K
ff:with us	>R>TGc
ff:with you	7EVMGe
ff:with your	BMW@"[
ff:within #	:>?T5u
ff:without any	JN=NLe
ff:without further	aLYLG=
ff:without it	EJWJd0
ff:wo {x}	IK>J4p
ff:wochen .	=JMAYS
ff:wochen frist	LOaHEC
ff:won't be	]DN9>V
ff:won't open	CNjGH6
ff:work .	.DGF:m
ff:work day	9cSMIC
ff:would be	@MWHIU
ff:would have	hJXMF:
ff:write to	_E^JC?
ff:written notice	?IKHZX
ff:während der	HJDM?g
ff:x #	FC)IEp
ff:x ray	GJKOHc
ff:x ¤	/E:L_R
ff:xxxx #	Z>DKEO
ff:y #	RIAKAa
ff:y a	CMJ>T[
ff:y el	G9[<%c
ff:y la	V@[IDH
ff:y le	CF;CKb
ff:y los	W?XG<L
ff:y no	V72bGU
ff:y se	U:CC=a
ff:y si	@S(eZ;
ff:y {x}	_K@Z=@
ff:ya no	UZHL;K
ff:year #	BK?GAj
ff:year .	A[Va(F
ff:year :	E>FGaO
ff:year and	RA;Y;b
ff:year fixed	KICKKe
ff:year old	IKcH]7
ff:year on	AKCFFe
ff:year to	:FhSZ4
ff:year ¤	RIBKAc
ff:you !	_D@JSB
ff:you .	<QZ@DW
ff:you ?	^^aA81
ff:you agree	HG=B^R
ff:you and	<J0J@w
ff:you are	@aPW/R
ff:you asked	BI8MCo
ff:you at	BL3NMq
ff:you book	>CJNIh
ff:you by	Q@JCaM
ff:you can	A_J:_J
ff:you can't	W<XEQF
ff:you cancel	JGGFHa
ff:you come	BL6LRa
ff:you don't	4N^YAR
ff:you for	CL@=W]
ff:you get	8G>GUn
ff:you go	5>EJAi
ff:you had	5X8K]M
ff:you have	Ea7<Ib
ff:you haven't	[FBM]?
ff:you in	G@@DVa
ff:you like	HU7<;e
ff:you must	R>KL9_
ff:you need	42URQ_
ff:you needn't	0H4KBu
ff:you now	EMEOIg
ff:you on	0?HFVb
ff:you owe	E8;[>m
ff:you paid	^C]EW4
ff:you pay	/Saa[>
ff:you say	INeDZ;
ff:you sign	0H]K:X
ff:you so	_CZNM?
ff:you tell	D@FJCa
ff:you the	[DKKa?
ff:you think	H?JHYV
ff:you used	9J8JCp
ff:you wait	<GWLDV
ff:you want	R97E4q
ff:you were	CIFGaF
ff:you will	NF]H9I
ff:you wish	JMUM>Y
ff:you won't	ZGS>>S
ff:you would	>XULLM
ff:you ¤	:FBMIk
ff:you'd be	=HOH;[
ff:you'd have	5HiUW-
ff:you'd like	<UaKCF
ff:you'd rather	3QJGaS
ff:you'll be	?ECPcC
ff:you'll get	;LWMIV
ff:you'll need	JOgNW3
ff:you're a	FNUM?Y
ff:you're in	HODaBE
ff:you're on	S=]I:N
ff:you've done	JN=MIf
ff:you've paid	aL8MBb
ff:your #	]KMJ:T
ff:your .	LW<J:X
ff:your account	K@ZF9V
ff:your badge	IMkNJ6
ff:your balance	>C_LJJ
ff:your bank	'aIJ@g
ff:your bill	KHDM_@
ff:your car	<LYHWQ
ff:your card	ZBL8QL
ff:your check	eFUJ?;
ff:your child's	fHGOA@
ff:your contract	C?>KU_
ff:your cover	aHkA>2
ff:your deposit	DNVL6a
ff:your doctor	GKbLBI
ff:your employer	a]TIK9
ff:your file	FJ5JJn
ff:your first	;J9L_P
ff:your health	XB?K?Y
ff:your id	JLeL?@
ff:your last	CLM[=T
ff:your licence	fH8A[7
ff:your membership	4BL_7Z
ff:your mind	Z;LIDQ
ff:your money	8GaJ@^
ff:your name	<I>GgE
ff:your new	RU9NA_
ff:your number	YDOJ?T
ff:your old	DMrI>.
ff:your passport	>GVJ]F
ff:your payment	G;IK>f
ff:your pension	MKHOIa
ff:your plan	8YOWTI
ff:your policy	f=>ARY
ff:your receipt	DKLJ;^
ff:your record	?IGN[Q
ff:your saving	;LJMT]
ff:your share	?H@NMm
ff:your sincerely	AbHTZ>
ff:your stand	YkEK@*
ff:your subscription	UJ@NNS
ff:your tenancy	?M<VWZ
ff:your ticket	BH3E_O
ff:your to	WK?LJX
ff:your visa	;CbUEA
ff:your ¤	XH9LaG
ff:zahlbar bis	X?XGBI
ff:zahlen #	7?GKDm
ff:zahlen sie	P1QEQU
ff:zelf een	EKUJ;X
ff:zelf niet	<cJNJA
ff:zelf over	U5HIaQ
ff:zes maanden	QFK^6O
ff:zes weken	^GAH>X
ff:ziekenfond #	BJ@MFf
ff:zijn .	I?5B]R
ff:zorgt u	dQVKN-
ff:zu .	dFNF7D
ff:zu zahlen	.Z6CU]
ff:zu überweisen	PbEKH8
ff:zum ende	>JWZ?G
ff:zum {x}	RH3R*h
ff:zurück .	ZE6K>Z
ff:zwei wochen	9B2H>s
ff:{x} !	3FfNRE
ff:{x} #	uW-G;?
ff:{x} .	WM0EeT
ff:{x} :	VU3ZKJ
ff:{x} ;	JS>7iG
ff:{x} ?	B36H[a
ff:{x} a	*eZ<NI
ff:{x} al	8V"P4s
ff:{x} all	DL_F7O
ff:{x} an	;BJRZJ
ff:{x} and	=USBK[
ff:{x} aprè	aE;H?P
ff:{x} are	6L=OFr
ff:{x} as	3MbH:P
ff:{x} ash	LOMOAa
ff:{x} at	U?*EEo
ff:{x} au	LVM>FT
ff:{x} auf	0:<JDw
ff:{x} balance	HN?NNf
ff:{x} bei	@GIHR[
ff:{x} bij	WFQG<Y
ff:{x} bis	1RRaGH
ff:{x} bleibt	V_JJJ<
ff:{x} bring	gHBI<I
ff:{x} british	eaOJI0
ff:{x} but	CMKOEb
ff:{x} cash	@GJNEi
ff:{x} chf	=:U[CL
ff:{x} con	N;EEPa
ff:{x} de	IE5]aP
ff:{x} do	JLLNIa
ff:{x} e	aB&4Oa
ff:{x} en	a,:BYT
ff:{x} et	Dc5YDM
ff:{x} for	5ZaAa=
ff:{x} free	8DcHU?
ff:{x} from	?JWN=g
ff:{x} geschlossen	_LEZ?C
ff:{x} has	ENKMMb
ff:{x} home	<FE@cA
ff:{x} if	=Y@D[U
ff:{x} il	@@[^BC
ff:{x} im	4R2LQe
ff:{x} in	M>E?P[
ff:{x} insurance	=ILNLe
ff:{x} is	-FGDVf
ff:{x} ist	:ZEJ>a
ff:{x} it	ALcLHK
ff:{x} je	aK>H<X
ff:{x} la	JSbWA>
ff:{x} late	8FHKEj
ff:{x} mit	HLWM?W
ff:{x} mon	IYJM?W
ff:{x} no	0>6H1~
ff:{x} nur	>F5a8Q
ff:{x} o	AH6LDm
ff:{x} ohne	gF@MKO
ff:{x} om	ZD?H;]
ff:{x} on	FDhMX9
ff:{x} op	@K>L=j
ff:{x} or	?>%FLo
ff:{x} ore	ZSOS0H
ff:{x} paid	=NKOMg
ff:{x} para	bCHNJE
ff:{x} payment	8HJMJn
ff:{x} please	MF=J.i
ff:{x} por	G58G>g
ff:{x} pour	aF:J;Q
ff:{x} r	/b@L8N
ff:{x} rent	;EKLJj
ff:{x} report	LNKO>f
ff:{x} sans	_IY?=I
ff:{x} se	Y=OF>P
ff:{x} si	>AhJ>A
ff:{x} sin	DD?IBf
ff:{x} so	"QVES_
ff:{x} sonst	CL>IEg
ff:{x} t	O=DY7[
ff:{x} thank	NMEO<f
ff:{x} the	_D8GWI
ff:{x} through	IU<I;a
ff:{x} to	_]3?2U
ff:{x} tot	FH4a<a
ff:{x} u	U>UJ?V
ff:{x} um	bW@Ie/
ff:{x} und	G?(SSa
ff:{x} unterschrieben	^J>NMW
ff:{x} until	@LBNZS
ff:{x} van	CLGJ6l
ff:{x} von	:ELZa7
ff:{x} was	SF?KaB
ff:{x} we	aH9LIZ
ff:{x} we'll	=I]KGL
ff:{x} weer	FK;WWM
ff:{x} whether	SITM9T
ff:{x} wieder	?JH<aN
ff:{x} will	aFAI?M
ff:{x} with	lE6J?G
ff:{x} y	NMCN:_
ff:{x} you	QJjMI7
ff:{x} your	MKCLDd
ff:{x} {x}	%MnE"_
ff:{x} ¤	}V5GK)
ff:{x} à	dV<CY<
ff:{x} è	3eCKEH
ff:¤ .	>^b(TG
ff:¤ a	f96JBU
ff:¤ al	?FI_;P
ff:¤ am	dIENZ8
ff:¤ au	eLMH>L
ff:¤ en	>aDMGM
ff:¤ fällig	gIMOO:
ff:¤ im	?L]LDG
ff:¤ iva	?BbH?H
ff:¤ jusqu'au	aNLOLB
ff:¤ le	Z<XKGI
ff:¤ offen	aEbNN>
ff:¤ par	6FaYL>
ff:¤ per	j=J[7-
ff:¤ pour	nKHOL9
ff:¤ que	9A?MGm
ff:¤ réglé	=LfMH>
ff:¤ se	aB7LJN
ff:¤ sera	LFaGAB
ff:¤ ttc	<GhCJ?
ff:¤ wird	MKHNJb
ff:¤ {x}	YaaHF2
ff:ª .	?WZJDE
ff:ª rata	VV?HDI
ff:º {x}	Y^DLC4
ff:à #	HAA?]U
ff:à ce	D?:CFh
ff:à charge	MKENMa
ff:à défaut	iA^X80
ff:à faire	-ULE;^
ff:à l'agence	=DaKGG
ff:à l'article	H[?ILZ
ff:à l'avance	[@NAYG
ff:à l'ordre	bKHKa6
ff:à la	T;^11[
ff:à partir	_RJD;C
ff:à payer	6VW>RU
ff:à régler	W@<JEX
ff:à sa	ZF=JFQ
ff:à tout	AY7Y=a
ff:à très	7TTV4Z
ff:à vous	F>(8Oo
ff:à ¤	JN?MMd
ff:è a	a9J_<B
ff:è automatico	?JeMGR
ff:è di	?Id77Z
ff:è dovuto	5<5Y4p
ff:è fissata	GXZNH>
ff:è in	K]:K[A
ff:è stata	5ICI]]
ff:échéance :	=aFMCT
ff:échéance {x}	[DBM>R
ff:último día	>EAKBg
ff:übertragbar .	ABb?CE
ff:überweisen .	Y?EKFT
ff:überweisen sie	r9IEW2
first	NX"V6[
ka:after	H<oNF>
ka:already	EKDC=l
ka:amount	gD7A>V
ka:apply	C9b6UI
ka:before	IDm3GN
ka:bill	O;FXNS
ka:born	<EOJCe
ka:by	EI@FCn
ka:cancel	U>SY:M
ka:closed	f31E@[
ka:confirm	^FMF?N
ka:contract	V;]a0F
ka:cut	q8..YH
ka:dated	P=bK-Q
ka:day	O<WM=X
ka:debit	JrNF:B
ka:deliver	a:Q3:S
ka:discount	[>W=*T
ka:dunning	s>D0AC
ka:ends	7IRDT[
ka:form	I8C;bR
ka:free	"8EDKu
ka:goeson	&Jg]CI
ka:guarantee	P8U>(X
ka:if	N@X@HX
ka:instalment	LSbJ=F
ka:insurance	MI[Q1R
ka:itself	@aUHMH
ka:leave	P.Dt8K
ka:money	[OJH9Z
ka:month	ARmM2G
ka:must	J5f?SJ
ka:new	DFfMDJ
ka:not	I8aYAY
ka:notice	aNe3U6
ka:offer	KET:RR
ka:owed	ZPCB@U
ka:paid	E;AG:t
ka:pay	f8==:_
ka:period	T4PXJM
ka:permit	9VOH(c
ka:please	^AB>WJ
ka:premium	:OCR-o
ka:price	>JV>A_
ka:received	.0ZABs
ka:refund	4IURF_
ka:renew	%BihK<
ka:rent	E=MLHa
ka:send	>G=OUb
ka:starts	W6LXCP
ka:subscri	]GRf;=
ka:tell	7F[ZFS
ka:thanks	M8@?7l
ka:trial	4?baU6
ka:unless	O>^YL<
ka:valid	77a4)a
ka:visit	:<TAIb
ka:want	O>L^EK
ka:week	0EU8?m
ka:within	L69[H[
ka:year	JHT^@O
kaa:after if	[CU>ND
kaa:after lateby	MI^7TH
kaa:after money	OCZHb@
kaa:after month	=MaIaH
kaa:after not	TMic:*
kaa:after renew	FK^O<C
kaa:after we	ST,BcP
kaa:after year	BL<W?g
kaa:after you	CPV:AU
kaa:already day	@Y^KFB
kaa:already if	Ka<H?[
kaa:already month	8B_a2B
kaa:already you	D[FE3^
kaa:amount owed	dLSNM:
kaa:amount you	Q5CH@c
kaa:apply you	WFV>KL
kaa:before cancel	NN]KM@
kaa:before if	XIXF@I
kaa:before money	8AW:ZT
kaa:before month	:Hd9;K
kaa:before new	[KGVT>
kaa:before not	@HaHHM
kaa:before tell	7LV<>]
kaa:before we	aGF]7A
kaa:before year	?XGA5]
kaa:bill money	1Vb<]Q
kaa:bill not	<NDIJg
kaa:bill you	C?"ZeS
kaa:by from	@M[Q6Y
kaa:by lateby	BMBADk
kaa:by money	kHAL;A
kaa:by new	_M4KAT
kaa:by not	KKZT@L
kaa:by owed	JnZF75
kaa:by pay	9KILEi
kaa:by we	QG=J;a
kaa:by year	ENYM@T
kaa:by you	Q?VRUE
kaa:can by	0Z27Wj
kaa:can cancel	6K>[ZS
kaa:can debit	^M[K@@
kaa:can not	RGaU@C
kaa:can pay	:N^MBN
kaa:can send	fMMJ:O
kaa:can we	5I1SeF
kaa:can you	7A[3Af
kaa:cancel before	?^THLL
kaa:cancel by	EJU?KZ
kaa:cancel can	HZ:UHQ
kaa:cancel contract	BK<GLk
kaa:cancel day	AJqHM7
kaa:cancel lateby	FJi:I6
kaa:cancel month	GFN:IZ
kaa:cancel not	<@RZa=
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L4
kaa:cancel you	_?'AFc
kaa:closed we	_@6BTH
kaa:contract cancel	ZI:EIS
kaa:contract goeson	BJUa?H
kaa:contract if	KN>aJL
kaa:contract month	AEUL>a
kaa:contract renew	QL;cBB
kaa:cut we	eKKJI>
kaa:cut you	NHVF;S
kaa:day after	SZ?HGa
kaa:day before	,GZ;5b
kaa:day from	?NBMEk
kaa:day money	?KGLLg
kaa:day not	<NO_]<
kaa:day pay	[A^GG@
kaa:day year	EKX_F:
kaa:day you	/:m9U@
kaa:debit money	[i;R97
kaa:debit not	3Tg2^5
kaa:debit pay	O9BEEa
kaa:debit you	VlLE55
kaa:discount you	WI6HAb
kaa:dunning you	^JBH=P
kaa:ends dated	8KFKFh
kaa:ends if	UM=D@^
kaa:ends not	@J@W[P
kaa:ends you	DQiT>>
kaa:from already	R[ML?N
kaa:from by	HK=NDj
kaa:from money	QA+G<k
kaa:from we	BHbLY;
kaa:from you	kVWP?5
kaa:goeson before	SYe>>2
kaa:goeson closed	?NEMBh
kaa:goeson money	@M^[G?
kaa:goeson month	>SILBa
kaa:goeson not	GElABA
kaa:goeson year	BERf==
kaa:goeson you	H:ZaY<
kaa:if already	nC8FY3
kaa:if apply	>MIBYV
kaa:if cancel	aK[LF<
kaa:if money	Ga;KFT
kaa:if not	NBYW9M
kaa:if paid	gMAKF9
kaa:if pay	>EH=[S
kaa:if renew	3@aR9K
kaa:if tell	8AAAX^
kaa:if visit	JMSM:]
kaa:if want	RKfI<A
kaa:if we	/ElP3D
kaa:if you	S>aDW?
kaa:insurance by	8M@^J]
kaa:insurance cancel	rKC8H5
kaa:insurance ends	KMS@aM
kaa:insurance leave	aI[;D?
kaa:insurance money	@N?N]]
kaa:insurance pay	=DIMMg
kaa:insurance premium	=M[NJW
kaa:insurance renew	4M;q7>
kaa:insurance you	HYXA;K
kaa:itself money	BDP_@M
kaa:itself not	_LSML>
kaa:itself renew	CG]V?G
kaa:itself year	D@fBBL
kaa:itself you	=f9GGP
kaa:lateby day	Q8PcO?
kaa:lateby money	7^XIBH
kaa:lateby month	9A_=GT
kaa:lateby tell	NIYD?S
kaa:lateby trial	DBeH?=
kaa:lateby year	QH>CQ[
kaa:lateby you	[EFaQ6
kaa:leave you	V=PNHN
kaa:money already	9[W]?;
kaa:money before	[aLH@<
kaa:money by	ibVD[&
kaa:money closed	nFEIF5
kaa:money day	_J=MFF
kaa:money debit	aKF?CC
kaa:money from	XfV>;7
kaa:money if	kL@I>;
kaa:money month	@:bUBO
kaa:money new	i;a]@*
kaa:money not	E<7ZNa
kaa:money owed	XO>CYG
kaa:money paid	"BGKJ~
kaa:money pay	aBPK=K
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>KZNKM
kaa:money tell	aaPB=7
kaa:money thanks	;MMONe
kaa:money we	T<]JBK
kaa:money week	0W2FT]
kaa:money year	TR_U.:
kaa:money you	YcHR->
kaa:month after	_Sa>=9
kaa:month before	-9m/DL
kaa:month by	WJ[;CK
kaa:month ends	dH6NFC
kaa:month if	BMjBD9
kaa:month money	1HTa2Q
kaa:month premium	@EGNNg
kaa:month price	@L^S>G
kaa:month rent	ZL[JK?
kaa:month we	ALDD?g
kaa:month you	=OjCF8
kaa:must by	FJaK=J
kaa:must new	HNpLI0
kaa:must not	DKAD6k
kaa:must paid	cN7^D8
kaa:must tell	_F_?@<
kaa:must we	aEH:WE
kaa:must you	-DSDZU
kaa:new amount	@^DJFM
kaa:new day	:MDMCc
kaa:new debit	>XaHGE
kaa:new lateby	aK=M]?
kaa:new not	>K_FIH
kaa:new premium	7GIMLa
kaa:new starts	>M9JHk
kaa:new subscri	?KJ[FW
kaa:new year	YCPg:8
kaa:new you	6Ha3aI
kaa:not after	KJ>DAf
kaa:not already	JNaLDF
kaa:not apply	OA8A9f
kaa:not before	CEhY3?
kaa:not bill	9GOP^O
kaa:not by	PK^SI@
kaa:not cancel	EP_IR@
kaa:not contract	LL:bFI
kaa:not cut	aMGIIP
kaa:not day	dJXC99
kaa:not debit	/AeZ4J
kaa:not dunning	KH6?@a
kaa:not ends	YMVHa9
kaa:not from	@LIe7C
kaa:not goeson	L?uD->
kaa:not if	K;cRHB
kaa:not insurance	@IwAD+
kaa:not itself	8HaERR
kaa:not lateby	GLa@FE
kaa:not money	RD@a=Q
kaa:not month	CISL@X
kaa:not must	C889a_
kaa:not new	JG]]R9
kaa:not notice	OM?HDa
kaa:not owed	KG<GSa
kaa:not paid	y=/B54
kaa:not pay	=K3RMf
kaa:not premium	rKEEJ0
kaa:not price	VKaBCE
kaa:not received	1GaCLL
kaa:not refund	?YW^<?
kaa:not renew	)OlFh(
kaa:not send	?>4aRa
kaa:not tell	TW]a0:
kaa:not valid	NMeHF<
kaa:not visit	MKbC7I
kaa:not want	KDPa>J
kaa:not we	hS?SAF
kaa:not you	><B]]T
kaa:notice month	HKf<DA
kaa:owed by	RMHG<a
kaa:owed dated	YF9F4R
kaa:owed money	O?DJCZ
kaa:owed not	[LVJ7H
kaa:owed we	BJKMGb
kaa:owed year	DF@Y<a
kaa:owed you	LCAL=g
kaa:paid before	TL9IF[
kaa:paid by	XDVH6L
kaa:paid money	gHFKBB
kaa:paid thanks	@NLNNa
kaa:paid you	BKEKJd
kaa:pay amount	cLGG>C
kaa:pay by	R>QG=W
kaa:pay can	=KFCW^
kaa:pay debit	XP>IJP
kaa:pay from	LL>NHa
kaa:pay money	]BPN3M
kaa:pay not	IHS=JZ
kaa:pay received	EELNMb
kaa:pay we	XG:T:S
kaa:pay within	8LAKHo
kaa:pay you	P@?GVV
kaa:period month	?LPJFY
kaa:permit debit	C>DLJf
kaa:please not	MZS@OG
kaa:please pay	jNCKA9
kaa:please tell	0IMDWg
kaa:please we	MI>GCc
kaa:please you	JEbXQ;
kaa:premium money	#;XHDr
kaa:premium not	[H=ECT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%:dW9N
kaa:received thanks	<MNOOe
kaa:received you	@GWX[G
kaa:refund money	GIAKKd
kaa:renew by	BLdKKA
kaa:renew if	MOhFN:
kaa:renew itself	A?OV?W
kaa:renew money	=L[dC8
kaa:renew month	AKfY?9
kaa:renew we	>I]aF7
kaa:renew year	CGIGBf
kaa:renew you	,RKYc>
kaa:rent by	aMEIKD
kaa:rent money	?T]:[M
kaa:rent month	FL@b;M
kaa:send by	PETKf9
kaa:send we	RBZ@?S
kaa:send you	FZ%]KY
kaa:subscri cancel	kIG<G:
kaa:subscri goeson	<DB_@S
kaa:subscri money	P:ZP:N
kaa:subscri year	aKCb-B
kaa:subscri you	4a:aJV
kaa:tell by	EERK;g
kaa:tell cancel	AKGl;8
kaa:tell day	GWgAJ<
kaa:tell month	9Dg0=F
kaa:tell not	TK<c:I
kaa:tell we	@>Y_IC
kaa:tell you	M:HM=_
kaa:unless can	BOY9c<
kaa:unless cancel	YFZ7EL
kaa:unless goeson	UHPf41
kaa:unless if	FJj>C4
kaa:unless renew	GKLa=G
kaa:unless we	PEVQS@
kaa:valid by	?FCKJe
kaa:visit money	UL?MHY
kaa:visit new	CMbM;I
kaa:visit premium	;MHCWb
kaa:visit you	6HAL9q
kaa:want leave	ILX]C?
kaa:want renew	BM8HfA
kaa:want we	WLV>9S
kaa:we after	9XXJ@O
kaa:we amount	@^G^?I
kaa:we before	P@X7,Y
kaa:we by	)H^a8Z
kaa:we can	UD=5[U
kaa:we cancel	^J>I_2
kaa:we closed	VI;H3a
kaa:we day	]L?JGL
kaa:we debit	UY+N<W
kaa:we discount	aNCHDH
kaa:we dunning	m=9BU8
kaa:we ends	YJ>I?T
kaa:we form	;J]CMW
kaa:we goeson	FJiA]0
kaa:we lateby	Ua8E9M
kaa:we leave	aIOaK5
kaa:we money	RiHZ";
kaa:we month	EZfL?6
kaa:we must	^E>W1T
kaa:we new	JXK<HV
kaa:we not	O1XZRB
kaa:we offer	SNZKZ:
kaa:we owed	L?JG@_
kaa:we pay	ZCQ8]A
kaa:we premium	aJ5I;a
kaa:we renew	F?:NEk
kaa:we starts	N?nI@4
kaa:we subscri	eGXFB8
kaa:we thanks	@MKMKb
kaa:we want	WLUV8F
kaa:we week	JNi@G9
kaa:we within	SG=NNP
kaa:we year	BCcDOG
kaa:week before	BKlK::
kaa:week you	E@QNXQ
kaa:within day	1GTJGa
kaa:within week	<LRIJ]
kaa:within you	HH9cLG
kaa:year after	7ELPRU
kaa:year guarantee	HL;MJc
kaa:year if	@JYTCJ
kaa:year money	,7Uk4E
kaa:year not	Q]S:?M
kaa:year premium	7I:g8S
kaa:year price	ZIJ?FW
kaa:year renew	ENB;:f
kaa:year subscri	XaD=:I
kaa:year unless	BITQ?Q
kaa:year we	?LR=bN
kaa:year you	/<bTAK
kaa:you after	ZF<D@a
kaa:you already	>TL72b
kaa:you amount	RO.E]S
kaa:you bill	RFSfBB
kaa:you by	2BEWXX
kaa:you cancel	YPZC5H
kaa:you closed	VFcC[7
kaa:you contract	]?R[G<
kaa:you cut	kC6>V7
kaa:you day	a?KC8Y
kaa:you debit	IlBPV:
kaa:you ends	:YPVVE
kaa:you form	PC]=]8
kaa:you free	8DZLJP
kaa:you from	dCK>2P
kaa:you goeson	+ZX6aP
kaa:you guarantee	fCSK8A
kaa:you if	'>dDaM
kaa:you instalment	4DXCUW
kaa:you insurance	e;;[;U
kaa:you itself	MN<LLg
kaa:you lateby	O;Q;UO
kaa:you leave	BCVgC<
kaa:you money	;GXC6g
kaa:you month	%aMO>T
kaa:you must	IGrB9A
kaa:you new	ATDCIh
kaa:you not	@IhY0E
kaa:you notice	^LaJ[1
kaa:you owed	?ZF?;c
kaa:you pay	[JY?<K
kaa:you premium	4QYQ:S
kaa:you price	@=[7IX
kaa:you received	g:G8SC
kaa:you refund	BD?D>l
kaa:you renew	T@]KY8
kaa:you subscri	aGGWVA
kaa:you tell	3RhQ6M
kaa:you unless	=FiB9I
kaa:you visit	K@XFVI
kaa:you we	5F[XEV
kaa:you week	NH_D<J
kaa:you within	GC=Z>a
kaa:you year	;aQ^&M
kb:after	PM^B7N
kb:amount	h^C@2P
kb:apply	C3B;]d
kb:before	Y<HQZG
kb:bill	TW,JBh
kb:born	<F8K=~
kb:by	T>SOZJ
kb:can	R;B[i=
kb:cancel	",B~H+
kb:closed	;>E@>}
kb:confirm	;66,j[
kb:contract	1;sM5T
kb:cut	F0<B,{
kb:dated	MJIELb
kb:debit	N~@@7/
kb:deliver	B,?<Qk
kb:discount	LS34Kg
kb:dunning	TFH8G[
kb:ends	QFvD;=
kb:form	7AJFpJ
kb:free	:JF2bW
kb:from	DQDHHg
kb:goeson	:TcUBA
kb:guarantee	,6~/(4
kb:if	XSJ^S7
kb:instalment	e^7B5R
kb:insurance	3Dv@3U
kb:itself	Am5W@Q
kb:lateby	[=R]N>
kb:leave	<If|:1
kb:money	ib;F;L
kb:month	KVjO8;
kb:must	fCRaG3
kb:new	=fH@VM
kb:not	R=KjDK
kb:notice	4<4}FX
kb:offer	"D"0B~
kb:owed	bS>?OF
kb:paid	T:KA5n
kb:pay	~T3>1R
kb:period	I@ZK?_
kb:permit	,9|CFD
kb:please	tBEBj"
kb:premium	pa(6,R
kb:price	IDF)Hl
kb:received	=?;KJv
kb:refund	%,P8J~
kb:renew	/UV|&B
kb:rent	UGp=<;
kb:send	&=2Ayc
kb:starts	>=E>Ug
kb:subscri	?Gd_<E
kb:tell	0@FrVM
kb:thanks	_=/L?V
kb:trial	*8U:Ie
kb:unless	Aa>~&+
kb:valid	2?y<7J
kb:visit	D7B9^d
kb:want	K<^qE,
kb:we	UQ?MJY
kb:within	a6CNJM
kb:year	BKeRV=
kb:you	HJeFNP
kbb:after dated	:Z8MBc
kbb:after lateby	PCa>4Q
kbb:after owed	Z?aJFD
kbb:after renew	P]AYI>
kbb:after tell	QHT[7O
kbb:after we	HbXXS3
kbb:after year	:a=KHd
kbb:after you	N^T:6M
kbb:already by	6?JVYT
kbb:already from	G[:LGT
kbb:already if	?^BKf4
kbb:already month	<bXAHA
kbb:already not	:>5F[_
kbb:already paid	0E9IGs
kbb:already year	HGCS@_
kbb:already you	SW'SF[
kbb:amount already	>LEMDk
kbb:amount before	YLZ;3F
kbb:amount by	l924*O
kbb:amount debit	LcHEBB
kbb:amount ends	3[[LKL
kbb:amount from	_aYLB7
kbb:amount instalment	;ADLKi
kbb:amount lateby	T=L9:X
kbb:amount must	qB@=>7
kbb:amount not	i4/83L
kbb:amount owed	aa-A.I
kbb:amount paid	hG>KB<
kbb:amount pay	[:pF:3
kbb:amount please	dJNNL<
kbb:amount received	<?JKKc
kbb:amount we	UJPE8S
kbb:amount you	7aI80d
kbb:apply before	SG;BUP
kbb:apply form	aNPL<M
kbb:apply from	Y;4LEj
kbb:apply new	:MS]UG
kbb:apply renew	6La;ZE
kbb:apply tell	UMY7]@
kbb:apply we	6KZ?OX
kbb:apply you	Z</XRa
kbb:before amount	[aKNM9
kbb:before by	bIP>8K
kbb:before can	NL9>QY
kbb:before debit	=^ELHL
kbb:before ends	VAGU9V
kbb:before if	ZFR6HS
kbb:before instalment	M6GLK[
kbb:before money	E_2a:I
kbb:before month	]A_HA>
kbb:before new	XUFd5H
kbb:before not	:WY:;W
kbb:before owed	cKINH@
kbb:before we	WY1WMC
kbb:before year	VCV;Z>
kbb:before you	uBKVD-
kbb:bill by	QB2TTR
kbb:bill cancel	AJBHKj
kbb:bill dated	>PLIEe
kbb:bill debit	JfCF@>
kbb:bill ends	T.*D<b
kbb:bill from	NH>MJZ
kbb:bill if	d^@B>0
kbb:bill lateby	LGD?UV
kbb:bill money	cG5BAO
kbb:bill not	b:2DBR
kbb:bill owed	I<?H4e
kbb:bill pay	EcAB>T
kbb:bill we	da=FS1
kbb:bill year	L88e[J
kbb:bill you	WX2]DJ
kbb:born by	GN?aIS
kbb:born dated	ILFNKb
kbb:by after	IK1FaT
kbb:by already	N@QQMM
kbb:by amount	e/KGFD
kbb:by before	SK?Eg.
kbb:by contract	]O>NLU
kbb:by dated	aJfKB2
kbb:by day	EG5=Pi
kbb:by debit	:;@HGn
kbb:by ends	=EOb1R
kbb:by from	7H[J7W
kbb:by if	BK9TDc
kbb:by itself	Gb6KDN
kbb:by owed	+dQH;N
kbb:by pay	Z@2@2[
kbb:by permit	>MbK;L
kbb:by please	3M@Jac
kbb:by renew	LO@aJJ
kbb:by send	bL9IVG
kbb:by tell	UK9NUH
kbb:by we	<<D;Qi
kbb:by year	ZL^B?>
kbb:by you	gNG5V<
kbb:can after	9GYJ=V
kbb:can before	UGXWG>
kbb:can bill	@G@KFd
kbb:can by	L=PTl0
kbb:can cancel	+F@Vl"
kbb:can ends	5J7lPP
kbb:can from	J;RWMO
kbb:can lateby	9IhAFD
kbb:can leave	bI:d(J
kbb:can money	8CWHVa
kbb:can not	FC<BLf
kbb:can paid	xK0LA+
kbb:can pay	~E/>;+
kbb:can please	5M?GaQ
kbb:can send	,IX?c=
kbb:can tell	TJQF]9
kbb:can trial	EM7K@j
kbb:can visit	9MTJ<e
kbb:can we	cBWC8Q
kbb:can you	o;USE*
kbb:cancel before	+C<l+O
kbb:cancel by	"@"|a.
kbb:cancel can	8AMgM+
kbb:cancel contract	KGk8??
kbb:cancel day	>LIUI[
kbb:cancel ends	6?-[h7
kbb:cancel free	?K87r+
kbb:cancel from	HIRg@8
kbb:cancel if	fK5O?C
kbb:cancel lateby	OF3o52
kbb:cancel money	<NNMHe
kbb:cancel month	FV_8BL
kbb:cancel must	9K2p2G
kbb:cancel not	,=4TrA
kbb:cancel received	DE;_9X
kbb:cancel renew	KOeAC>
kbb:cancel tell	?ILv+7
kbb:cancel we	XNV]0<
kbb:cancel you	e7Ga2D
kbb:closed after	XKgLI4
kbb:closed already	aJ7HCT
kbb:closed amount	3HIMLt
kbb:closed by	QBA1O^
kbb:closed day	NB5EUU
kbb:closed from	PG)FV^
kbb:closed we	;9aJ4N
kbb:closed you	ZFNJ?Q
kbb:confirm by	7M5CbX
kbb:confirm you	K;I@YQ
kbb:contract by	%EIaVS
kbb:contract can	;JHW=]
kbb:contract cancel	QDU8?T
kbb:contract closed	BKkFA9
kbb:contract ends	<?[>?T
kbb:contract form	TBCC7^
kbb:contract goeson	FCR9DX
kbb:contract if	c?l8@7
kbb:contract lateby	>NaJFK
kbb:contract leave	IGT@FR
kbb:contract money	KX<cO7
kbb:contract month	9AcNDK
kbb:contract not	=JQVBU
kbb:contract pay	dK@<FI
kbb:contract period	LNhLM9
kbb:contract price	CHDMNc
kbb:contract renew	<FEOCd
kbb:contract rent	9EgT=H
kbb:contract starts	F@.B?y
kbb:contract we	5MP[ZR
kbb:contract year	FFuBA2
kbb:contract you	J?lE8>
kbb:cut by	SFQ=7W
kbb:cut money	[H?M@L
kbb:cut we	4D@EFq
kbb:cut you	[9)A:d
kbb:dated amount	<WEE>f
kbb:dated apply	ANINLb
kbb:dated bill	+]BKI^
kbb:dated born	IIEMKl
kbb:dated by	bKWE;@
kbb:dated cancel	@I:<=p
kbb:dated cut	8C[MLT
kbb:dated ends	CRmC=:
kbb:dated insurance	JLDLKb
kbb:dated lateby	b4R[9<
kbb:dated new	-8hG=N
kbb:dated notice	XI>ECS
kbb:dated owed	b94COB
kbb:dated paid	IJJMCb
kbb:dated pay	LU>G@U
kbb:dated premium	VEDJ;S
kbb:dated received	@GKMHg
kbb:dated refund	;H@KgC
kbb:dated send	FKFNFd
kbb:dated starts	HK>NKi
kbb:dated tell	8GWJFX
kbb:dated trial	KNGNIa
kbb:dated visit	@IAL_I
kbb:dated we	]F5^DB
kbb:dated you	CZWW>J
kbb:day before	U_RH/O
kbb:day by	XBYOM?
kbb:day cancel	?G8l8;
kbb:day ends	'@_A@P
kbb:day from	5E1FVa
kbb:day if	;BOB;]
kbb:day lateby	cKYDD=
kbb:day not	3G7fa>
kbb:day pay	d<=7;F
kbb:day we	,EO:aV
kbb:day you	9:K^_F
kbb:debit amount	UaHJL?
kbb:debit before	W]2>-S
kbb:debit by	I%KOXU
kbb:debit dated	Za^E?7
kbb:debit ends	RIj?;:
kbb:debit from	4WQHBZ
kbb:debit if	6V?X5a
kbb:debit insurance	D?CKIh
kbb:debit lateby	^W<E=J
kbb:debit leave	77lGA>
kbb:debit money	Vh(b=-
kbb:debit must	BFaF>O
kbb:debit new	:q5IC5
kbb:debit not	91NM][
kbb:debit paid	^M^ML:
kbb:debit pay	[a6<4H
kbb:debit period	EJ;JLf
kbb:debit please	gMMKJ=
kbb:debit valid	ABiE@>
kbb:debit we	DeVX5I
kbb:debit year	dT?[A:
kbb:debit you	LhJ4R;
kbb:deliver by	7DI?Fi
kbb:deliver money	lJJ[:1
kbb:deliver owed	;FKNBi
kbb:deliver you	YF1XVK
kbb:discount by	K=;CA]
kbb:discount money	AESJ<d
kbb:discount you	'h>FUU
kbb:dunning by	WCZ6KG
kbb:dunning money	bEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	UU?LFV
kbb:ends amount	n:>IF8
kbb:ends by	-GSQVW
kbb:ends contract	5;[c?:
kbb:ends dated	"=mA<E
kbb:ends day	MD^a?=
kbb:ends from	4DWKBV
kbb:ends if	ODVW6K
kbb:ends instalment	2d7HGH
kbb:ends insurance	KMnMN1
kbb:ends lateby	gKWJJ0
kbb:ends money	M7FNH_
kbb:ends month	aG<?d<
kbb:ends not	W97>=g
kbb:ends paid	BMKONa
kbb:ends pay	]l:MI,
kbb:ends period	bDHAF?
kbb:ends tell	=A?aUL
kbb:ends we	:;Q]5a
kbb:ends year	5QVZ<I
kbb:form before	,EU3]O
kbb:form by	4?(VnG
kbb:form dated	EJ?LEe
kbb:form from	6FWDNa
kbb:form if	BZgGK5
kbb:form money	wVNE%*
kbb:form month	FGhHD;
kbb:form must	8M9dT3
kbb:form not	PKF<XW
kbb:form owed	[KFKb3
kbb:form pay	=A<L[b
kbb:form permit	<LNH2_
kbb:form send	2_a>SB
kbb:form we	QH^Y/K
kbb:form year	CE]H?M
kbb:form you	"9s.k+
kbb:free by	C<?OiF
kbb:free cancel	>C/-bV
kbb:free deliver	JN;NGf
kbb:free ends	EKDJGa
kbb:free if	:L;DO]
kbb:free month	hO>D@B
kbb:free you	TOh?*<
kbb:from already	'<SO^K
kbb:from by	B?MYMR
kbb:from ends	:J^IJL
kbb:from if	OY_KW5
kbb:from lateby	:L^KY<
kbb:from money	,bLH;]
kbb:from month	eLZNG6
kbb:from not	8cLaY2
kbb:from we	a;Y5NF
kbb:from you	m^;SQ-
kbb:goeson by	Q4Y3:X
kbb:goeson closed	BNGNHg
kbb:goeson ends	@ANE@Y
kbb:goeson from	7;nEQ6
kbb:goeson money	Wj;HI2
kbb:goeson month	2^PT6O
kbb:goeson new	<b;LLM
kbb:goeson not	GYb<9I
kbb:goeson tell	?M@d;K
kbb:goeson we	UJQcA:
kbb:goeson year	PFV<[G
kbb:goeson you	@4Zdb'
kbb:guarantee by	';k-9K
kbb:guarantee goeson	KEfLK9
kbb:guarantee year	=HOJ@X
kbb:guarantee you	=JjPN9
kbb:if already	XV0M3[
kbb:if amount	qI=GA1
kbb:if apply	=E9H=k
kbb:if before	V=2=H]
kbb:if by	a8"YON
kbb:if can	b@UCT;
kbb:if cancel	RHWa;A
kbb:if cut	DMELGf
kbb:if day	@JQIG_
kbb:if debit	Kg9@9?
kbb:if deliver	f<;J_7
kbb:if discount	<k<MI<
kbb:if ends	4IaH_=
kbb:if form	2>dQID
kbb:if from	5gJE>H
kbb:if lateby	=Oc;>F
kbb:if leave	FJMX?Z
kbb:if money	s_26,1
kbb:if not	I:VhX3
kbb:if owed	^@,X5T
kbb:if paid	gE:E=D
kbb:if pay	L/C<bU
kbb:if received	hI@WV2
kbb:if renew	,ZCP+c
kbb:if send	5GE[<f
kbb:if starts	<=ZI=R
kbb:if tell	7A<TaU
kbb:if visit	9J;KdK
kbb:if want	DOtFH*
kbb:if we	kGVRF2
kbb:if year	2DXb5H
kbb:if you	0]Db[F
kbb:instalment before	RM:L?Y
kbb:instalment bill	@eCNM>
kbb:instalment by	S]Y?L=
kbb:instalment ends	bS>I@E
kbb:instalment if	aS9C=N
kbb:instalment lateby	5[KGF_
kbb:instalment money	w27JGB
kbb:instalment new	aHDOJF
kbb:instalment not	R<PA;Z
kbb:instalment owed	@M>G7d
kbb:instalment premium	AMNONa
kbb:instalment received	;KJNKi
kbb:instalment year	:NDOOd
kbb:instalment you	PIcD@D
kbb:insurance by	JVh7U8
kbb:insurance cancel	aEdS;3
kbb:insurance dated	6E?HDm
kbb:insurance debit	@G[LEU
kbb:insurance ends	<@uB<9
kbb:insurance from	L>_D;K
kbb:insurance goeson	8eZMM<
kbb:insurance if	i<7K<[
kbb:insurance leave	2AU9;Z
kbb:insurance money	L<aaHE
kbb:insurance must	3L=>8o
kbb:insurance not	]DQ;Z@
kbb:insurance paid	XJ8HCT
kbb:insurance pay	DGELHa
kbb:insurance period	BFhDE@
kbb:insurance permit	JM9OMh
kbb:insurance renew	@5;T9m
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IbK;H
kbb:insurance year	lQR@=8
kbb:insurance you	@CgS.@
kbb:itself by	dJXD<:
kbb:itself debit	DfIKF:
kbb:itself from	1_BGWU
kbb:itself lateby	?LA=k7
kbb:itself renew	'MBf9U
kbb:itself we	>X?BBT
kbb:itself you	;9;TAk
kbb:lateby bill	9PW@DY
kbb:lateby by	^PZ@=C
kbb:lateby cancel	4@-s;7
kbb:lateby dated	j>UEh"
kbb:lateby day	K/^cU9
kbb:lateby debit	8J>=Wa
kbb:lateby deliver	>KUDDY
kbb:lateby from	>LAG@k
kbb:lateby instalment	BX>JCa
kbb:lateby money	acTHI&
kbb:lateby month	+a]P3Q
kbb:lateby owed	-m298V
kbb:lateby pay	Z.+;=Z
kbb:lateby premium	Xf;KE5
kbb:lateby received	DLDJDd
kbb:lateby send	iG=Z=C
kbb:lateby tell	]K>WK@
kbb:lateby valid	LImIH1
kbb:lateby visit	7C_>GP
kbb:lateby we	0VCSaP
kbb:lateby week	NEMYV?
kbb:lateby you	=A[WBO
kbb:leave after	;FRBEX
kbb:leave before	5J@dX8
kbb:leave by	?SU[CJ
kbb:leave can	SI7bV3
kbb:leave closed	>LmHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9h:A
kbb:leave not	<GWIYL
kbb:leave starts	=I[KCP
kbb:leave tell	8JCv(<
kbb:leave we	F8*cNX
kbb:leave you	ee9a)4
kbb:money after	[gAMF2
kbb:money already	NjQGA6
kbb:money apply	f<HNMB
kbb:money before	ZTB:/N
kbb:money bill	gN@JI<
kbb:money by	jBJB7K
kbb:money can	pBN>V*
kbb:money closed	ZOMO_:
kbb:money dated	YU9KJQ
kbb:money debit	.a;O3]
kbb:money deliver	fGFKF?
kbb:money dunning	QLGN>a
kbb:money ends	i[LGC-
kbb:money form	_??K6X
kbb:money from	]V%N?F
kbb:money if	Me)^U;
kbb:money instalment	NcOEC?
kbb:money itself	5gHMHJ
kbb:money lateby	^?831S
kbb:money month	GbMA;M
kbb:money must	~B:K'0
kbb:money new	L5:aBS
kbb:money not	s8)'0G
kbb:money owed	a3=JQO
kbb:money paid	6FWGBf
kbb:money pay	EN=GId
kbb:money please	lH?C0F
kbb:money price	GAAM?b
kbb:money received	P7:C9a
kbb:money refund	K>^Dd;
kbb:money send	OBUF0[
kbb:money starts	i5LNL;
kbb:money subscri	d[?LJ6
kbb:money tell	P]7D>U
kbb:money unless	UKFfD4
kbb:money want	fADJAC
kbb:money we	YXJ?>J
kbb:money week	_W7XG?
kbb:money within	SD=K?T
kbb:money year	>gR@;K
kbb:money you	Pa.J)Y
kbb:month amount	V@@JJS
kbb:month before	.KhUH,
kbb:month by	K?eN2E
kbb:month debit	K^9DEK
kbb:month ends	R1[=:L
kbb:month free	@KGMAb
kbb:month from	@M<?4m
kbb:month if	S9MWWD
kbb:month instalment	DIKNNa
kbb:month lateby	Q3e?Z;
kbb:month leave	[8oII.
kbb:month money	TX/BCM
kbb:month new	MREF9V
kbb:month not	3VaD]=
kbb:month notice	8HRW[G
kbb:month owed	4;?Lae
kbb:month pay	=F=I<i
kbb:month premium	M[;JGP
kbb:month rent	a]AMA0
kbb:month starts	YWNB;J
kbb:month tell	]]1V>J
kbb:month unless	CH6m<;
kbb:month we	^ba5/-
kbb:month you	HOaaP6
kbb:must apply	7NXEYN
kbb:must before	a=Z(FB
kbb:must by	H:QcX9
kbb:must cancel	UIOVO;
kbb:must dunning	OL<GbG
kbb:must ends	.FCV8j
kbb:must form	+KZaU0
kbb:must from	JLPV5T
kbb:must lateby	TW1R]6
kbb:must money	~B;;7%
kbb:must month	?M7d<U
kbb:must not	%eI,Ol
kbb:must paid	oI9KC8
kbb:must pay	b<8:/O
kbb:must please	JNeE3J
kbb:must received	_E8EXA
kbb:must refund	qJ4C49
kbb:must send	WL7AJV
kbb:must tell	/FFaMQ
kbb:must we	W<J^KE
kbb:must you	R8WHQK
kbb:new amount	0[BJG_
kbb:new apply	<G>JDj
kbb:new before	D?SPPQ
kbb:new bill	VaX@3>
kbb:new by	@5_/PQ
kbb:new can	.Bc9@Z
kbb:new closed	GJ?N>i
kbb:new day	[W2E4Q
kbb:new debit	=v1IS2
kbb:new deliver	9IOI5k
kbb:new ends	JFS91T
kbb:new from	F>8HMi
kbb:new if	HRY;,]
kbb:new instalment	hZ%D;=
kbb:new lateby	S4b0Q>
kbb:new money	Nd1]5>
kbb:new month	a=UJCB
kbb:new must	>Fd=M@
kbb:new owed	/QY;aE
kbb:new pay	^=*@IU
kbb:new period	d@4a7F
kbb:new permit	:;bEU:
kbb:new premium	RmBJH/
kbb:new price	@[JB2W
kbb:new rent	Ha<B4W
kbb:new starts	=EbH8M
kbb:new subscri	7iEY>?
kbb:new trial	9@jCM3
kbb:new visit	.1WBYR
kbb:new we	>P7E7m
kbb:new year	2N9fQN
kbb:new you	@aM]HA
kbb:not after	O@aP.I
kbb:not already	YI3_TG
kbb:not amount	X]>EBG
kbb:not apply	7W=NOc
kbb:not before	N=LSIP
kbb:not bill	SW8XCM
kbb:not by	a:G^K9
kbb:not can	AF7@aa
kbb:not cancel	99pJ)J
kbb:not closed	5FfF8G
kbb:not cut	b?M:?M
kbb:not dated	]HLE@I
kbb:not day	4GG?Ji
kbb:not debit	F;FUUZ
kbb:not deliver	SNF]?L
kbb:not dunning	aM<LGW
kbb:not ends	Y:[<PE
kbb:not form	7]V[]2
kbb:not from	DUI6B_
kbb:not goeson	LPRoD)
kbb:not if	=8JU]Y
kbb:not insurance	jHSGB5
kbb:not itself	S:FEKa
kbb:not lateby	P=Bd7L
kbb:not money	9h8M9a
kbb:not must	"N=JTu
kbb:not new	.Cca?=
kbb:not paid	~=V--,
kbb:not pay	Z?JD<Q
kbb:not please	SK=Y=R
kbb:not premium	QI;CA^
kbb:not price	[J7D]D
kbb:not received	aCC@HS
kbb:not renew	'Dac*B
kbb:not send	=J9@Z]
kbb:not subscri	eR;^E9
kbb:not tell	"@Ocf1
kbb:not valid	8IaGAM
kbb:not visit	1J:GJl
kbb:not want	"T"~"X
kbb:not we	_VNOX0
kbb:not week	;aTFWE
kbb:not year	6;5<bc
kbb:not you	*SPi^C
kbb:notice by	<K6u12
kbb:notice dated	BKCBGm
kbb:notice must	+MLad0
kbb:notice pay	EFGDJa
kbb:notice rent	3MXHKb
kbb:notice tell	9MSUCf
kbb:notice you	JEZ64T
kbb:offer by	4D57Tf
kbb:offer ends	:>9E=m
kbb:offer valid	?G"@;{
kbb:offer you	EMHL;^
kbb:owed after	OECF@[
kbb:owed amount	^Z4@;0
kbb:owed before	EA_B+X
kbb:owed by	cNUAE?
kbb:owed dated	iL6FHA
kbb:owed day	a<cKC1
kbb:owed debit	YJ_NI:
kbb:owed ends	GbTE:G
kbb:owed from	Z6AH7Y
kbb:owed if	WDKC4Y
kbb:owed instalment	Y^?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NIEC_
kbb:owed money	[F=@KS
kbb:owed new	]gEOK0
kbb:owed not	@FW?Ca
kbb:owed paid	<NHONg
kbb:owed pay	cM@G?F
kbb:owed received	A>DNLj
kbb:owed refund	8FHK?k
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRU4
kbb:paid after	XJ:HFS
kbb:paid before	oG:?7;
kbb:paid by	cJQ@1K
kbb:paid debit	4P@JF]
kbb:paid ends	4K7MJs
kbb:paid lateby	LK<BZO
kbb:paid money	@@;MFh
kbb:paid not	fIPHH:
kbb:paid owed	4AHLCn
kbb:paid pay	9>KNMl
kbb:paid thanks	=NLONc
kbb:paid we	DEAJ;f
kbb:paid within	yLBMB(
kbb:paid you	HTH=5a
kbb:pay already	faBF>1
kbb:pay amount	aDAA9N
kbb:pay before	g>28'U
kbb:pay bill	dHHD:G
kbb:pay by	sP:>1G
kbb:pay can	_LW=E=
kbb:pay dated	AM<FEb
kbb:pay day	n7?F=;
kbb:pay debit	4v>D>7
kbb:pay ends	F-NG?b
kbb:pay form	uFTHU&
kbb:pay from	TS5JAQ
kbb:pay goeson	gaQHF'
kbb:pay if	lGX867
kbb:pay instalment	~IJML"
kbb:pay insurance	(9dKQT
kbb:pay lateby	^<,>IP
kbb:pay leave	KWcKH<
kbb:pay money	PO@B@a
kbb:pay month	@?FLKd
kbb:pay must	l94-#I
kbb:pay new	=NHE]V
kbb:pay not	^;I(=P
kbb:pay owed	UT7F2R
kbb:pay period	DJ<JKm
kbb:pay please	sK@:2?
kbb:pay premium	M<BDGZ
kbb:pay received	G@IGHc
kbb:pay refund	ANNOMa
kbb:pay rent	jH8FA?
kbb:pay starts	He7LRC
kbb:pay subscri	aI1^9>
kbb:pay tell	dJB5[E
kbb:pay we	mA/1?H
kbb:pay year	X>;<7Y
kbb:pay you	Ua"9.e
kbb:period already	cF.JEG
kbb:period bill	>H7LFt
kbb:period by	W>XG4L
kbb:period if	TZZT69
kbb:period insurance	<CfGEB
kbb:period money	L7=CFa
kbb:period month	=EaF_A
kbb:period owed	T=GLGS
kbb:period pay	M<BKL[
kbb:period starts	:C9A?w
kbb:period we	EKKLBa
kbb:permit before	?M1Xa=
kbb:permit by	BCa>^=
kbb:permit cancel	INaJKC
kbb:permit dated	CK:KAk
kbb:permit ends	4BUQ/X
kbb:permit insurance	DJaLHD
kbb:permit must	7JmA3F
kbb:permit not	HJc=Y:
kbb:permit owed	5EmF,O
kbb:permit period	@LSKKY
kbb:permit premium	_G5GEK
kbb:permit valid	HIrI>4
kbb:permit year	:IXZ=J
kbb:permit you	;Aq=@:
kbb:please amount	kKIK@7
kbb:please before	OCTJW@
kbb:please bill	BV;C<g
kbb:please by	W@FTc"
kbb:please form	=I=@k@
kbb:please lateby	dKT=7D
kbb:please money	pD>H97
kbb:please not	4B_XGX
kbb:please pay	~GGG5.
kbb:please send	dF.Od*
kbb:please tell	8RF6]X
kbb:please visit	EKYG8a
kbb:please we	_DJTF@
kbb:please within	_IC?6Q
kbb:please you	S6D+r9
kbb:premium before	XG<><W
kbb:premium by	Z<:2BZ
kbb:premium debit	?^@HEH
kbb:premium ends	=[;NKZ
kbb:premium from	J:?C@m
kbb:premium if	0g;I@U
kbb:premium insurance	CZ?LIY
kbb:premium lateby	cC;>>O
kbb:premium money	R_+CCS
kbb:premium month	gB?HI=
kbb:premium must	kI=F6>
kbb:premium new	[a6[7A
kbb:premium not	fG98;J
kbb:premium owed	M2BD/c
kbb:premium paid	iA5IBG
kbb:premium pay	O^?HEL
kbb:premium period	WUOD=K
kbb:premium received	_H:IFI
kbb:premium tell	AMNONa
kbb:premium we	EbAG?U
kbb:premium year	ZXK>>C
kbb:premium you	WTLH?I
kbb:price apply	JFDNIc
kbb:price by	>6K5Mc
kbb:price from	E@;aB]
kbb:price guarantee	<FS<TQ
kbb:price if	X<+5ZR
kbb:price money	=VZ;.Z
kbb:price new	=GGL@h
kbb:price owed	h;;M8C
kbb:price paid	eOKNC=
kbb:price you	K<Q?8[
kbb:received after	RB<IET
kbb:received amount	P?E@@[
kbb:received before	TA,a0N
kbb:received by	c@>UU<
kbb:received ends	7aKKIT
kbb:received from	,a]IaC
kbb:received lateby	LK:aEL
kbb:received money	;?@ECn
kbb:received not	VF<J+a
kbb:received owed	AL<LFk
kbb:received paid	<NBNJj
kbb:received please	lGGIV/
kbb:received premium	+CMKKt
kbb:received send	:FDGNb
kbb:received thanks	fJJMJ>
kbb:received visit	@MIMJe
kbb:received we	SD-]b/
kbb:received you	H49J?o
kbb:refund amount	R@EG@V
kbb:refund bill	7OQMB_
kbb:refund by	UI7>QV
kbb:refund debit	XF6IIV
kbb:refund money	<4SCCe
kbb:refund received	5?aFJP
kbb:refund we	aGCF9J
kbb:refund you	:2@U8o
kbb:renew before	*ZaWA?
kbb:renew by	B@Pb>M
kbb:renew contract	BHOKDa
kbb:renew dated	5aa1A=
kbb:renew ends	a=MDIK
kbb:renew from	XCBa8M
kbb:renew if	]aN<FF
kbb:renew itself	1JFS3h
kbb:renew money	KWDdF6
kbb:renew month	P>Kj;@
kbb:renew not	M>:l2H
kbb:renew please	PO@XQI
kbb:renew tell	GJ<j5W
kbb:renew unless	BIUaE5
kbb:renew we	W@@^Z9
kbb:renew year	4e4r6>
kbb:renew you	<IYcS;
kbb:rent before	VA_92K
kbb:rent by	C<_-UH
kbb:rent cancel	HKhHH:
kbb:rent ends	I5YD;Q
kbb:rent free	=HZLIT
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7K
kbb:rent lateby	hLXAE2
kbb:rent leave	THaCBC
kbb:rent money	W_<H?E
kbb:rent month	7B^@ZE
kbb:rent must	JM>AAb
kbb:rent not	[E<a6G
kbb:rent owed	^T0HMF
kbb:rent pay	f=9J<E
kbb:rent period	]KYML>
kbb:rent received	VLAJ@]
kbb:rent starts	IHGF@c
kbb:rent we	5Z3KBn
kbb:rent year	-WeWC@
kbb:rent you	Z3lU15
kbb:send before	B?JI]L
kbb:send by	J>1CpA
kbb:send debit	5a9_?L
kbb:send ends	AHAJ@g
kbb:send form	4DaH_?
kbb:send lateby	AE>USV
kbb:send money	JN;B"g
kbb:send owed	.9>Kag
kbb:send pay	OBIE5a
kbb:send we	S>WMc/
kbb:send year	PM;GK]
kbb:send you	BI)8e[
kbb:starts amount	>JNNOc
kbb:starts by	MBcF2I
kbb:starts dated	AGHKAd
kbb:starts ends	SDlD@3
kbb:starts from	7Fi<9?
kbb:starts month	VVRL@J
kbb:starts you	1CPT8^
kbb:subscri before	3HB9Tb
kbb:subscri cancel	4=X_7O
kbb:subscri dated	>J8EIm
kbb:subscri ends	[>aDA@
kbb:subscri goeson	Y<RX<K
kbb:subscri if	J<AVAa
kbb:subscri lateby	/FFm8Q
kbb:subscri leave	/<NQPV
kbb:subscri money	diSXB%
kbb:subscri month	K9aYB?
kbb:subscri not	]=Dg+A
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDhGJ1
kbb:subscri renew	'VDaPV
kbb:subscri valid	CIeBH>
kbb:subscri want	RL7aAP
kbb:subscri we	RH6=Ka
kbb:subscri year	9LXGZH
kbb:subscri you	O9TMWF
kbb:tell already	@AOK6d
kbb:tell amount	KFN@IZ
kbb:tell before	>=CWXM
kbb:tell bill	S;IHHa
kbb:tell by	"@Jf[F
kbb:tell can	ZN<>b9
kbb:tell cancel	CKNYQ:
kbb:tell contract	;K=H?o
kbb:tell dated	<=7E>v
kbb:tell ends	ga=A9>
kbb:tell form	KLV?a?
kbb:tell from	L=HWe9
kbb:tell if	>>6W0n
kbb:tell insurance	JOdFN@
kbb:tell lateby	)CUgG>
kbb:tell must	(H,zK;
kbb:tell not	&CFoCR
kbb:tell notice	=N:h9F
kbb:tell pay	h@E[B9
kbb:tell permit	?I0XEm
kbb:tell send	QDY>4Y
kbb:tell we	+HHje*
kbb:tell you	D:RHPZ
kbb:thanks money	bMOOO?
kbb:thanks you	aA3DNS
kbb:trial by	:FaRFJ
kbb:trial from	KN9LBg
kbb:trial owed	BEZIY3
kbb:trial premium	CElKI4
kbb:unless cancel	IUGaF=
kbb:unless if	HL>aHG
kbb:unless tell	CHEh;<
kbb:unless we	Ha7^NE
kbb:unless you	SB1n8:
kbb:valid by	6Cf;;P
kbb:valid day	?GcADB
kbb:valid from	QA_D<J
kbb:valid month	HLgNB=
kbb:valid year	FOiMH7
kbb:valid you	_<fG<7
kbb:visit before	MJY;?R
kbb:visit by	YBC9UM
kbb:visit from	FKLL=e
kbb:visit if	NG?B[L
kbb:visit lateby	?LMB]I
kbb:visit money	ZGAK?M
kbb:visit pay	hIEEA?
kbb:visit premium	cHAGAI
kbb:visit we	6JZGDf
kbb:visit you	UN+?K^
kbb:want by	R?CEi7
kbb:want goeson	6DbQ3K
kbb:want if	PJ;Vj.
kbb:want leave	+SBv=;
kbb:want money	dFFF=G
kbb:want must	2MjFK:
kbb:want not	+WBp.R
kbb:want pay	rK@B?3
kbb:want renew	NMMg8F
kbb:want tell	0HX^LE
kbb:want we	XBKc(H
kbb:want you	J=daO"
kbb:we after	b=BA,W
kbb:we already	SW8G:X
kbb:we amount	ZY/70T
kbb:we apply	MK=GFa
kbb:we before	[?,R_D
kbb:we bill	SY<IBO
kbb:we by	ME;ZSP
kbb:we can	NBSaP>
kbb:we cancel	n3Z-7E
kbb:we closed	VJ6HNZ
kbb:we confirm	SCZG8N
kbb:we contract	5@eC:L
kbb:we cut	K@5JDe
kbb:we dated	UIAK@X
kbb:we day	VXWU7@
kbb:we debit	acFIE*
kbb:we deliver	CJCaaF
kbb:we ends	g2G7.R
kbb:we form	%DUDjC
kbb:we free	CKaL>J
kbb:we from	Oa(?0Z
kbb:we goeson	Ca[PY0
kbb:we guarantee	DLVJ?Q
kbb:we if	[hF66I
kbb:we instalment	VQaKE<
kbb:we insurance	8I4J[b
kbb:we leave	a1=+2d
kbb:we money	OaDC7J
kbb:we month	D;Z7-c
kbb:we must	cI?nP%
kbb:we new	cR<O?H
kbb:we not	:*aMTW
kbb:we notice	9M[b=L
kbb:we offer	MNCOJb
kbb:we pay	"-?>A~
kbb:we permit	?KGJSa
kbb:we please	n>DOV%
kbb:we price	ED;J[T
kbb:we refund	+7YZ?[
kbb:we renew	OWFk5A
kbb:we rent	/FPBYU
kbb:we send	(>E2Qv
kbb:we starts	I93H[Y
kbb:we subscri	-CVU[J
kbb:we tell	)DRaAa
kbb:we valid	=[K@aM
kbb:we visit	i?NDFA
kbb:we want	UJKC9T
kbb:we week	YI>J>X
kbb:we within	jLEH;E
kbb:we year	W7aA1L
kbb:week already	EJ?MDk
kbb:week before	^Ih737
kbb:week by	RG<@Pa
kbb:week from	IJDLEh
kbb:week money	?LF]XE
kbb:week paid	5@FLIn
kbb:week starts	9FQGTT
kbb:week you	e]PC4<
kbb:within before	RLB<VO
kbb:within by	LG?FZO
kbb:within day	?>ZB<Y
kbb:within we	eL@NKC
kbb:within week	YL?F6T
kbb:year already	ENgIC@
kbb:year before	9:(NdV
kbb:year by	Q7]>RD
kbb:year debit	PbDMFA
kbb:year ends	H<jC?D
kbb:year from	G:WBTQ
kbb:year guarantee	;DrFU/
kbb:year if	-HOj.]
kbb:year instalment	aJ?KGS
kbb:year lateby	;MdH]9
kbb:year leave	6BHUXS
kbb:year money	hjEN2%
kbb:year new	SEVGb1
kbb:year not	9K[d@=
kbb:year owed	^AUFS<
kbb:year paid	IMdMJA
kbb:year premium	XO;GBT
kbb:year price	[^aIF7
kbb:year renew	BDcLDF
kbb:year rent	7]>F?Z
kbb:year subscri	YVOSc1
kbb:year tell	CH-SV[
kbb:year unless	IL7dGB
kbb:year we	ZX3?RN
kbb:year you	4[_c=A
kbb:you after	IBd@4P
kbb:you already	>]4MWW
kbb:you amount	bOf=89
kbb:you apply	<?L<aV
kbb:you bill	iG;MMB
kbb:you born	LMYK=O
kbb:you by	I<SO_H
kbb:you can	@>@dXQ
kbb:you cancel	:?=r=K
kbb:you closed	U?HO.W
kbb:you confirm	;CLHEb
kbb:you contract	T;cR,F
kbb:you cut	F9P?NY
kbb:you dated	VCa[>D
kbb:you day	BYJ5YR
kbb:you debit	FbZN:G
kbb:you deliver	2:[7PT
kbb:you discount	P:dF6O
kbb:you dunning	_EOHZ@
kbb:you ends	S=o?F6
kbb:you form	;]aAOG
kbb:you free	TMj/E9
kbb:you from	Z[<JAR
kbb:you goeson	<Cm89E
kbb:you guarantee	,M]90W
kbb:you if	BKS:3b
kbb:you instalment	XVX?8F
kbb:you insurance	R;cH+M
kbb:you itself	=VEP]N
kbb:you lateby	YR[MK>
kbb:you leave	EGgV:A
kbb:you money	>P:=?r
kbb:you month	;N]KON
kbb:you must	MaPMe/
kbb:you new	Kf)>g>
kbb:you not	*UU^LP
kbb:you notice	0H>m]8
kbb:you offer	;YIE=W
kbb:you owed	RFJ@Da
kbb:you paid	0NDG0w
kbb:you pay	hUL?.F
kbb:you period	@9oYI;
kbb:you permit	1MlIV?
kbb:you please	L?LWZB
kbb:you premium	jfCG(<
kbb:you price	a9e6,?
kbb:you refund	;;H7(u
kbb:you renew	>CHf?S
kbb:you rent	f+Z?6K
kbb:you send	B<%Jac
kbb:you starts	-G"?[e
kbb:you subscri	XD]O?D
kbb:you tell	GKJ]a?
kbb:you trial	S8dM*B
kbb:you valid	8FbMS@
kbb:you visit	XG78YP
kbb:you want	J9agV"
kbb:you we	FFfHTA
kbb:you week	a7[=F@
kbb:you within	=DTA1i
kbb:you year	OEhIO:
kf:after	]Iaj>)
kf:amount	JH>HCl
kf:apply	A=]GQP
kf:before	DKg?LM
kf:bill	TF5FDb
kf:born	C4aA:W
kf:can	VOT=d;
kf:cancel	*YQEoH
kf:closed	HD/JAr
kf:confirm	6CMW"k
kf:contract	JS@N0e
kf:cut	p6?8,Y
kf:dated	R:JTMW
kf:day	:EaHRT
kf:debit	3~PR@3
kf:deliver	KMA3[V
kf:discount	UaA>UH
kf:dunning	~B=/-C
kf:ends	JHFHOb
kf:free	K.IEqE
kf:goeson	4fX_A@
kf:guarantee	NJZ>PK
kf:if	^T[LR3
kf:insurance	OeaA'H
kf:itself	5eLAPS
kf:leave	MaIGSH
kf:money	RLNEDa
kf:month	NAaa4I
kf:must	8ETJcQ
kf:new	L=Va8V
kf:not	JOhOBF
kf:notice	8KrID@
kf:offer	A9CMRa
kf:owed	OM)LLj
kf:paid	5/_@Ao
kf:pay	Zp4CEK
kf:permit	T8k=P=
kf:please	VFJ;bH
kf:premium	MFfRO:
kf:received	72N>Ul
kf:refund	:1QRTa
kf:renew	)PpJ>I
kf:send	SV;AG]
kf:starts	_@FEHR
kf:subscri	MBEgIN
kf:tell	7JRLUY
kf:thanks	hA/AJS
kf:trial	NDY?aE
kf:unless	N4^_M;
kf:valid	<FDK9m
kf:visit	AHR>O^
kf:want	I[bB>E
kf:week	4BaNGV
kf:year	?FM]EZ
kf:you	>YUHMX
kk: {D} 	CBM;Qn
kk: {D} after	47M70r
kk: {D} already	W>:DE[
kk: {D} amount	/EEIFq
kk: {D} before	Q:(?XV
kk: {D} by	W?>@_J
kk: {D} by you	9MIMDl
kk: {D} can	JN?MGb
kk: {D} closed	Q:,>P[
kk: {D} day	>?D?(o
kk: {D} debit	^8AHAM
kk: {D} debit money	Ba>HHE
kk: {D} ends	AEUF7a
kk: {D} form	EHHJ9g
kk: {D} from	Q4%65p
kk: {D} goeson	RC6A8d
kk: {D} if	P?+6Ne
kk: {D} if you	]CJ;RG
kk: {D} insurance	=BPG@[
kk: {D} lateby	X:,P+a
kk: {D} lateby day	;JLfE9
kk: {D} lateby trial	DBeH?=
kk: {D} money	iBQ?3D
kk: {D} money closed	hFKKF:
kk: {D} money from	:IJNBj
kk: {D} money owed	j=GLK9
kk: {D} money paid	"DJLL~
kk: {D} money pay	bGJNHB
kk: {D} money we	=MFOJi
kk: {D} money you	<cAFFF
kk: {D} month	Y?1GBY
kk: {D} new	?E5H3x
kk: {D} not	P<"1"~
kk: {D} not if	;K5AY[
kk: {D} not you	;:7^3[
kk: {D} paid	";>GC~
kk: {D} pay	[?8E<P
kk: {D} pay within	BOINKb
kk: {D} period	XJCF?a
kk: {D} permit	744?;p
kk: {D} please	U>ADHT
kk: {D} premium	-A]E9a
kk: {D} received	5<=CAn
kk: {D} send	@<7?)|
kk: {D} starts	;KOI=]
kk: {D} tell	CF?D>o
kk: {D} thanks you	3J>KHs
kk: {D} visit	=G;HNa
kk: {D} we	"-?<;z
kk: {D} we before	MD6K7b
kk: {D} we money	da5:78
kk: {D} we not	<GaF<M
kk: {D} we you	/=*HQn
kk: {D} year	U>R<KN
kk: {D} you	M'",eZ
kk: {D} you before	RIZM8M
kk: {D} you can	=O7]^I
kk: {D} you from	DK?KCk
kk: {D} you money	YZ>KBF
kk: {D} you not	FITH@Z
kk: {D} you pay	RKGL:a
kk: {D} you received	HMDJ=h
kk: {D} you subscri	DD7FeH
kk: {D} you we	?B4BTa
kk:after {D} 	^-G9LO
kk:already by {D} 	9@?Ba]
kk:already {D} 	7)H;9o
kk:already {D} money	5DAMFp
kk:amount before {D} 	NQ]=:J
kk:amount by {D} 	g:9=2K
kk:amount lateby {D} you	>HMKKd
kk:amount money {D} 	d;3JHG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY9I3K
kk:amount {D} 	K=0A:i
kk:amount {D} money	'8@JL}
kk:amount {D} you	6VINNZ
kk:apply from {D} 	IGAMGf
kk:apply {D} 	:I:I8u
kk:before by {D} 	ZJT@<P
kk:before debit {D} money amount	CKNNNa
kk:before ends {D} 	NGA<Ec
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]4:];
kk:before you {D} 	aRHF2G
kk:before {D} 	?%^[]8
kk:before {D} money	D9B@Jb
kk:bill by {D} 	]D6WMK
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	^50H=S
kk:bill from {D} 	IICOLh
kk:bill money {D} 	V?INMO
kk:bill owed {D} 	R?AI5X
kk:bill period {D} 	8JHF]S
kk:bill you {D} 	>S>JOb
kk:bill {D} 	5>AFK~
kk:bill {D} money	8=MMKp
kk:born {D} 	CC<H@~
kk:by already {D} 	H3MMSU
kk:by before {D} 	YMDJb2
kk:by dated {D} 	fM_MI3
kk:by day {D} 	:NEL^[
kk:by debit {D} 	BFFNNc
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	VJBI=]
kk:by from {D} 	:I_LEI
kk:by itself {D} 	Ja>CIM
kk:by lateby {D} 	TE]=-V
kk:by owed {D} 	9aKL>I
kk:by owed {D} money	EiMMJ/
kk:by we {D} 	S@YG?O
kk:by you {D} 	dK2E.L
kk:by {D} 	70X,Im
kk:by {D} closed	BM7HAj
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AQ7
kk:by {D} money	U8/>7X
kk:by {D} not	VH[RK9
kk:by {D} pay	aL>@@Q
kk:by {D} please	7I;GpF
kk:by {D} we	JA':Dj
kk:by {D} you	K=3_C^
kk:by {D} you can	NKKZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>XSG
kk:can by {D} 	D=Oaa<
kk:can from {D} 	7FMC*k
kk:can pay {D} 	gM?JI:
kk:can you {D} 	TEH]6I
kk:can {D} 	5=19;u
kk:cancel before {D} 	:FNY6S
kk:cancel by {D} 	'?*s^1
kk:cancel by {D} you insurance	DODdBG
kk:cancel can {D} 	JLBaEB
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH5f88
kk:cancel you {D} 	E>6:Am
kk:cancel {D} 	"&RL"j
kk:closed already {D} 	]J9JFP
kk:closed amount {D} 	@KLNMg
kk:closed by {D} 	TAN4NS
kk:closed day {D} 	RC8FYM
kk:closed from {D} 	GI:JAl
kk:closed {D} 	%;;@Mt
kk:closed {D} by	KNJN<i
kk:confirm you {D} 	IB>KdA
kk:contract by {D} 	0HQP*a
kk:contract dated {D} 	LNAMLc
kk:contract ends {D} 	&AP?B^
kk:contract form {D} 	VE.F8e
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	33V.7_
kk:contract {D} renew year	ONeJO=
kk:cut by {D} 	<GT?>Y
kk:cut from {D} 	DKCMKg
kk:cut you {D} 	^>;FBN
kk:cut {D} 	-<.C+~
kk:dated amount {D} 	)2GF:~
kk:dated bill {D} 	7BIMKt
kk:dated born {D} 	IIEMKk
kk:dated by {D} 	QLqIB+
kk:dated cut {D} 	=DGNMi
kk:dated ends {D} 	UEgB<7
kk:dated lateby {D} 	a8XM:A
kk:dated new {D} 	>=cL@E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s;5ET%
kk:dated pay {D} 	WY@IBF
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	@GKMHg
kk:dated refund {D} 	?IALg>
kk:dated send {D} 	FKFNFd
kk:dated starts {D} 	KLFNLb
kk:dated tell {D} 	BJ?IIh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	1X0a?S
kk:dated {D} 	5E-BTz
kk:dated {D} amount money	=J]LHI
kk:dated {D} dated	@MHMHh
kk:dated {D} pay	6MINJn
kk:day after {D} 	9CYICT
kk:day before {D} 	GaUT8H
kk:day cancel {D} 	?G8l8;
kk:day ends {D} 	8BUABT
kk:day from {D} 	?H;G8q
kk:day pay {D} 	o=C?C7
kk:day you {D} 	@?8aSM
kk:day {D} 	"7))bd
kk:debit before {D} 	ZW5@0U
kk:debit by {D} 	P)HYOR
kk:debit ends {D} 	3LlF>>
kk:debit from {D} 	A=;LHl
kk:debit insurance {D} 	F@?LIh
kk:debit money {D} 	Ii8EE5
kk:debit new {D} 	@kGJF4
kk:debit not {D} 	K6AD9i
kk:debit pay {D} 	GeAKK:
kk:debit year {D} money	hHBMI<
kk:debit you {D} 	W^,AMF
kk:debit {D} 	[a>5'A
kk:deliver by {D} 	=E:BNd
kk:deliver you {D} 	FMFa>W
kk:deliver {D} 	"8G>Ar
kk:discount by {D} 	M>>EBZ
kk:discount {D} 	DD?K]V
kk:dunning by {D} 	[DK>PM
kk:dunning by {D} if renew	JNlHG0
kk:dunning {D} 	NO)A%k
kk:ends amount {D} 	aDAKID
kk:ends by {D} 	66TMUV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN<
kk:ends contract {D} 	=<X]E=
kk:ends dated {D} 	2>kA>>
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D^KFL
kk:ends insurance {D} 	LMlNN4
kk:ends period {D} 	cDKAF8
kk:ends year {D} 	7TM>CW
kk:ends you {D} 	gOT22>
kk:ends {D} 	NGd5;H
kk:ends {D} money	l+*ICA
kk:form before {D} 	0GL5bP
kk:form by {D} 	:@*AeT
kk:form by {D} if you	VL<_<L
kk:form by {D} please	DOLKj1
kk:form you {D} 	6GaFVB
kk:form {D} 	B1(6Nl
kk:free by {D} 	)ADTZR
kk:free ends {D} 	ILBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*<NJbJ
kk:from by {D} 	6AOXaP
kk:from money {D} 	=EJN>l
kk:from you {D} 	ag<A1>
kk:from you {D} money	]]INK:
kk:from you {D} you	aBHLDF
kk:from {D} 	H9(ETx
kk:from {D} already	MJFMAk
kk:from {D} closed	CLKNHb
kk:from {D} if	JGFJBc
kk:from {D} money	Z5CFHN
kk:from {D} new	MH<KJf
kk:from {D} we	AGEKDf
kk:from {D} we money	]e@II2
kk:from {D} you	D8<A1{
kk:from {D} you pay	8I<KLp
kk:from {D} you we	HG/G5|
kk:goeson by {D} 	T8M6Ba
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKF7
kk:goeson {D} 	(&>NPj
kk:guarantee by {D} 	-:d1?P
kk:guarantee you {D} 	C?WHDQ
kk:guarantee {D} 	4=X?4P
kk:if already {D} 	aa;I<;
kk:if before {D} 	M@7?N^
kk:if by {D} 	K:"A[W
kk:if debit {D} 	@iEJG6
kk:if lateby {D} 	:EbF@E
kk:if not {D} 	LEQ68a
kk:if renew {D} 	;X3@Ab
kk:if renew {D} unless if	IKc?L=
kk:if we {D} 	BAFI8l
kk:if you {D} 	7[D45h
kk:if {D} 	J"%SYa
kk:instalment by {D} 	W?_AO7
kk:instalment ends {D} 	nVBJC1
kk:instalment money {D} 	j+BLLB
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	IU?H<V
kk:instalment owed {D} money	kHKNF:
kk:instalment paid {D} 	7GJNNk
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	@MMONb
kk:instalment you {D} 	9:UKFZ
kk:instalment {D} 	Jf">5X
kk:insurance by {D} 	VEcCH@
kk:insurance cancel {D} 	KLfFK:
kk:insurance dated {D} 	8EFKGe
kk:insurance ends {D} 	8DpA?9
kk:insurance ends {D} amount	DJCNMa
kk:insurance from {D} paid by	KJbON@
kk:insurance from {D} we you	GEaOOD
kk:insurance leave {D} 	;DW==U
kk:insurance period {D} 	GIaDED
kk:insurance renew {D} 	@;SGJU
kk:insurance starts {D} 	EH0J>q
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	CKcJAA
kk:insurance {D} 	(.]:&Z
kk:itself by {D} 	aLFHCH
kk:itself lateby {D} 	<LA=k8
kk:itself renew {D} 	E>7[Ed
kk:itself {D} 	X9DHAU
kk:lateby by {D} 	UAR8>S
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	TBRGj/
kk:lateby day {D} 	O4dI9C
kk:lateby from {D} 	>LAG@k
kk:lateby money {D} 	JcHKL4
kk:lateby month {D} cancel	IMaFLF
kk:lateby pay {D} 	e02:<H
kk:lateby pay {D} money	,BKJMu
kk:lateby visit {D} 	1CZ>IU
kk:lateby we {D} 	CL@HBf
kk:lateby you {D} 	;B_AY@
kk:lateby {D} 	N"%<Sk
kk:lateby {D} you	JHEP<a
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<9A>h
kk:leave you {D} 	bWT:=2
kk:leave {D} 	"7+YXe
kk:leave {D} money	?FKLCh
kk:money after {D} 	;dGNMS
kk:money before {D} 	T7O<6U
kk:money by {D} 	_HMC.P
kk:money by {D} money by	fLNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	m>[JI+
kk:money by {D} you insurance	kLI?L7
kk:money can {D} 	ZCR@[=
kk:money dated {D} 	bKLON@
kk:money debit {D} 	=[QDFO
kk:money ends {D} 	lHUHD.
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	YD8LKS
kk:money if {D} 	2IAGGl
kk:money lateby {D} 	^A;63Q
kk:money month {D} 	1aDKMU
kk:money not {D} 	UE==@X
kk:money owed {D} 	s0@K?>
kk:money paid {D} 	";VKLw
kk:money received {D} 	0??KIx
kk:money starts {D} 	a:IOND
kk:money we {D} 	dJ?LD=
kk:money you {D} 	dD5B/Q
kk:money {D} 	SLUA9N
kk:money {D} money	6%CIJr
kk:month before {D} 	<ImG93
kk:month by {D} 	08cS:M
kk:month debit {D} 	Za=FF6
kk:month ends {D} 	V8S@AO
kk:month from {D} 	V?GHB_
kk:month lateby {D} 	]7V@a2
kk:month leave {D} 	GFbLKB
kk:month money {D} 	16HMNr
kk:month new {D} 	QJ5H:_
kk:month starts {D} 	ZYGH?I
kk:month {D} 	X*@7Da
kk:month {D} money	>D8BLk
kk:must before {D} 	CE]7PM
kk:must by {D} 	E9^aR9
kk:must ends {D} 	<K6DIk
kk:must lateby {D} 	UE>Q_.
kk:must not {D} 	DLZ7[M
kk:must we {D} 	_<5[.L
kk:must {D} 	n9;=74
kk:new amount {D} 	2YCKI^
kk:new before {D} 	K@M@VS
kk:new bill {D} 	1S9G<a
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:7E4S
kk:new debit {D} 	.v4C59
kk:new deliver {D} 	:J8J9r
kk:new ends {D} 	=HM:2_
kk:new from {D} 	I@;J?s
kk:new instalment {D} 	m86HCH
kk:new lateby {D} 	Q7_1RC
kk:new money {D} 	@iFLK5
kk:new owed {D} 	8FR?g?
kk:new pay {D} 	A>=BFj
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	E9W79a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGBKBl
kk:new visit {D} 	295DT]
kk:new you {D} 	C<=BQb
kk:new {D} 	42#8[m
kk:new {D} money	q69H93
kk:not after {D} 	R@W=7K
kk:not before {D} 	9?X.Ib
kk:not by {D} 	B:7aVS
kk:not cancel {D} 	?EQ_?G
kk:not closed {D} 	?IdM?E
kk:not ends {D} 	W>SEBL
kk:not owed {D} 	aD;J?M
kk:not paid {D} 	LG,DCa
kk:not pay {D} 	a:AG@F
kk:not renew {D} 	8EWaEC
kk:not visit {D} 	;K?JT]
kk:not you {D} 	&9P:T^
kk:not {D} 	J3)@%~
kk:notice dated {D} 	CKCCHk
kk:notice {D} 	T>;3;a
kk:offer by {D} 	AH9B4k
kk:offer ends {D} 	;?-G?v
kk:offer {D} 	EF;JCk
kk:owed amount {D} 	x5?ED2
kk:owed amount {D} money	<mHKJ%
kk:owed before {D} 	;CaF1Z
kk:owed by {D} 	OUJ;QO
kk:owed by {D} money	T=DJAS
kk:owed dated {D} 	dO6EHC
kk:owed dated {D} paid money	wNOOM)
kk:owed ends {D} 	Mf[J?9
kk:owed from {D} 	V5HNJd
kk:owed money {D} amount money	2GNNOn
kk:owed not {D} 	HH]@8X
kk:owed paid {D} 	:NJONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	6]GITV
kk:owed {D} 	RPC4f:
kk:owed {D} money	7#4D)s
kk:owed {D} money month	U:KONV
kk:paid before {D} 	eJ>CA?
kk:paid by {D} 	aE^C4C
kk:paid debit {D} 	?RCKJW
kk:paid money {D} 	1AANMs
kk:paid not {D} 	dNHJI>
kk:paid owed {D} 	4AHLCn
kk:paid pay {D} 	8>MONk
kk:paid subscri {D} money	-I=JLv
kk:paid you {D} 	:Z6KG[
kk:paid {D} 	%3SD>p
kk:paid {D} money	&?ILM|
kk:pay already {D} 	pKGON0
kk:pay amount {D} 	J?EIF[
kk:pay before {D} 	o=1:-E
kk:pay before {D} money	vMNLK*
kk:pay by {D} 	iI9>3O
kk:pay by {D} discount	qJMNN-
kk:pay by {D} you	EH=G@a
kk:pay dated {D} 	CQ?JI^
kk:pay dated {D} pay	/KNNNp
kk:pay day {D} 	e;AHFC
kk:pay debit {D} 	AkHMN3
kk:pay ends {D} 	f8TIE:
kk:pay from {D} 	R;<MHW
kk:pay lateby {D} 	d>7.RC
kk:pay money {D} 	Ya?EE@
kk:pay money {D} money	c@NOO@
kk:pay not {D} 	cBZ62;
kk:pay owed {D} 	ZH3E/P
kk:pay owed {D} money	y=NLL+
kk:pay period {D} 	AL>LMm
kk:pay received {D} money	2EONOp
kk:pay we {D} 	a<IJHF
kk:pay within {D} 	;IJNJg
kk:pay you {D} 	IU<E7a
kk:pay you {D} money	?<JLKh
kk:pay {D} 	XM.7)Y
kk:pay {D} money	J"EEEa
kk:period already {D} 	gI0LGA
kk:period bill {D} 	FJGMKd
kk:period by {D} 	VGPK6P
kk:period ends {D} 	YD^HC;
kk:period from {D} 	EJaLKE
kk:period money {D} 	O>FMNT
kk:period owed {D} money	iINNJ7
kk:period pay {D} already	,JONNs
kk:period starts {D} 	@C=B@r
kk:period you {D} 	GHAMLg
kk:period {D} 	3E,E?~
kk:period {D} already	;KLMLi
kk:period {D} by	KNJNIb
kk:period {D} money	O=FIKV
kk:permit by {D} 	*DgC^6
kk:permit ends {D} 	AEaG:G
kk:permit valid {D} 	EJaKFB
kk:permit you {D} 	3EbC9J
kk:permit {D} 	2-f5"J
kk:please before {D} 	VEX:a"
kk:please by {D} 	S>CSa"
kk:please lateby {D} 	fMLDE>
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	eIONO@
kk:please you {D} 	PE<DHX
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	O>B5Fa
kk:premium money {D} 	G-BILc
kk:premium owed {D} 	O9CL8a
kk:premium paid {D} 	<G;LJm
kk:premium period {D} 	9]ZKHD
kk:premium received {D} 	BJENLd
kk:premium tell {D} 	AMNONa
kk:premium {D} 	=:C<Jm
kk:premium {D} money	u1GGH.
kk:price by {D} 	85P6Q^
kk:price from {D} 	GAALDm
kk:price money {D} 	02@MIu
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KIb
kk:received before {D} 	JC7a4Y
kk:received by {D} 	hCKYR,
kk:received by {D} money	DLIGCc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?:V
kk:received {D} 	I:6A1r
kk:received {D} money	.;MKLw
kk:refund by {D} 	XI<D2a
kk:refund money {D} 	R<:MMW
kk:refund you {D} 	T99JF]
kk:refund {D} 	7D;H?v
kk:refund {D} money	9JLMHk
kk:renew by {D} 	F7PXCQ
kk:renew dated {D} 	5aa1A=
kk:renew itself {D} 	F336@u
kk:renew itself {D} money	F8Z=IZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	;[T/5U
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	7BJF@_
kk:rent money {D} 	F[>NKS
kk:rent owed {D} 	]X=LY,
kk:rent we {D} 	9]9MEa
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N@2MHa
kk:send by {D} 	_="7_F
kk:send pay {D} 	IEKH9a
kk:send you {D} 	?B@K7p
kk:send {D} 	'4(>Y_
kk:starts by {D} 	NGdF3G
kk:starts dated {D} 	<G6LGr
kk:starts ends {D} 	7DmGB9
kk:starts from {D} 	:I[MCN
kk:starts {D} 	);0Aaj
kk:starts {D} ends	HICH8f
kk:subscri before {D} 	7I0@We
kk:subscri by {D} 	Q8XJQH
kk:subscri ends {D} 	1Be>BG
kk:subscri from {D} 	JJANKd
kk:subscri renew {D} 	J8@@?h
kk:subscri you {D} 	ZE@DCV
kk:subscri {D} 	"%>A"~
kk:subscri {D} money	8H4JLs
kk:tell already {D} 	ABE9:k
kk:tell before {D} 	J=GCQ_
kk:tell by {D} 	%7E^_G
kk:tell by {D} if you	=N17s<
kk:tell by {D} money	bLKICM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	???IBo
kk:tell lateby {D} 	3HWXPA
kk:tell not {D} 	5G-cRT
kk:tell pay {D} money	rHOMO.
kk:tell we {D} 	V>8@XR
kk:tell you {D} 	UKAF9b
kk:tell {D} 	U7J&"l
kk:tell {D} money	eEFMM=
kk:thanks you {D} 	QKEK@_
kk:trial by {D} 	?GXT2S
kk:trial ends {D} 	EFaKBG
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFgLJ:
kk:trial {D} 	<BCEO^
kk:valid by {D} 	=Ce<9N
kk:valid by {D} if renew	NOkHN2
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NL9MNl
kk:valid from {D} by	NN=NLg
kk:valid you {D} 	^<_H>>
kk:valid {D} 	.6e:)M
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ)KHx
kk:visit before {D} 	6L_?3Z
kk:visit by {D} 	VCAAaD
kk:visit from {D} 	KNBNBi
kk:visit we {D} 	:KBKLd
kk:visit you {D} 	@B4FRZ
kk:visit {D} 	1;8@Rg
kk:visit {D} money	:IMMGh
kk:visit {D} you	?D>DGa
kk:want by {D} 	aC39a4
kk:want {D} 	X@2:/_
kk:we after {D} 	eG8I9I
kk:we amount {D} you	[TMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=EJMJj
kk:we by {D} 	_<>XNG
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMGA
kk:we by {D} we can	_NLLQ>
kk:we by {D} we not	ZOB]2Y
kk:we by {D} you	:K6Bca
kk:we closed {D} 	?LEMAm
kk:we contract {D} 	?KNGH[
kk:we ends {D} 	*DIE@f
kk:we from {D} 	0h3E<S
kk:we lateby {D} 	]TSN"H
kk:we leave {D} 	;F8GFm
kk:we money {D} 	5VaKES
kk:we must {D} 	HK^K<L
kk:we new {D} 	i9=J=I
kk:we not {D} 	J<SK8_
kk:we owed {D} premium we	EHLKLa
kk:we pay {D} 	OJCM@X
kk:we received {D} 	<FHMGm
kk:we starts {D} 	NHDJbD
kk:we tell {D} 	GC6eSG
kk:we visit {D} 	CLIL4i
kk:we year {D} 	?J@N=m
kk:we you {D} 	KaL9WC
kk:we you {D} money	2aHKEa
kk:we you {D} you	7VBGRR
kk:we {D} 	_D"B4h
kk:we {D} before	AEAIaF
kk:we {D} by	[HEE7_
kk:we {D} closed	BEJL?c
kk:we {D} from	BD@I7n
kk:we {D} lateby	K_NML?
kk:we {D} money	GCHJCb
kk:we {D} not	JF0G>g
kk:we {D} you	_I3?TD
kk:we {D} you not	>KEJBj
kk:week by {D} 	PH<@TZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	=GRIUO
kk:week {D} money	CMGOKd
kk:within you {D} 	b@HE=P
kk:year before {D} 	C=-SaQ
kk:year by {D} 	W8X-TD
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	4B^F=S
kk:year from {D} 	7IIKGd
kk:year owed {D} 	bD?KX5
kk:year you {D} 	L:ZKIQ
kk:year {D} 	O)73Rh
kk:year {D} money	0CaKGP
kk:year {D} year	FJ7G?i
kk:you after {D} 	WD^E:N
kk:you already {D} 	7DFEdJ
kk:you amount {D} 	;]ENJS
kk:you apply {D} 	8CLK1g
kk:you before {D} 	H+OHPU
kk:you before {D} pay	VKFI;V
kk:you bill {D} 	;DEKHs
kk:you by {D} 	D9_HHW
kk:you by {D} after	8NfB8T
kk:you by {D} apply	@IhAH8
kk:you by {D} lateby	CO?@3i
kk:you by {D} money	NKS=^A
kk:you by {D} not	/K2NQg
kk:you by {D} pay	jL875L
kk:you by {D} pay amount	aNJI@B
kk:you by {D} please	TM=Ha5
kk:you by {D} send	8J9=aZ
kk:you by {D} we	^JbAU/
kk:you by {D} we not	=NRaa5
kk:you by {D} we you	+F9OZ]
kk:you by {D} you	2HTPMW
kk:you can {D} 	9A>JLk
kk:you closed {D} 	UF[V@B
kk:you contract {D} 	0@fS;D
kk:you cut {D} 	:FEMDb
kk:you dated {D} 	IM5Z;Y
kk:you debit {D} 	^TK:8G
kk:you deliver {D} 	FCbI6U
kk:you ends {D} 	HGk?D<
kk:you from {D} 	[R9F5a
kk:you from {D} money	;aMMNF
kk:you from {D} you	KJ<NGi
kk:you goeson {D} 	C5ZA6V
kk:you if {D} 	0:]ENU
kk:you instalment {D} 	CTlFE8
kk:you insurance {D} 	ARTB?T
kk:you lateby {D} 	K49PFe
kk:you leave {D} 	aAUF=F
kk:you money {D} 	gOJF8=
kk:you money {D} money	Y/ILLN
kk:you new {D} 	UQ0AYI
kk:you not {D} 	I;V9UR
kk:you owed {D} 	N;JJ*c
kk:you paid {D} 	CI@MHg
kk:you pay {D} 	QV:B8U
kk:you pay {D} money	[=LMLK
kk:you period {D} 	VGhDE7
kk:you permit {D} 	X_jF9+
kk:you received {D} 	VZWG^2
kk:you refund {D} 	?JDF:l
kk:you renew {D} 	=@2[Qa
kk:you rent {D} 	Y6QH<P
kk:you send {D} 	7<DHSd
kk:you starts {D} 	=R/EaP
kk:you subscri {D} 	T8g:7?
kk:you tell {D} 	1a%R;^
kk:you visit {D} 	MD-GUV
kk:you we {D} 	U1M83a
kk:you week {D} 	YDWI>G
kk:you year {D} 	,9MA8g
kk:you {D} 	3LC;Qk
kk:you {D} already	EH>H:l
kk:you {D} by	LK=OGf
kk:you {D} from	EF7Gs1
kk:you {D} if you	<GPI8b
kk:you {D} money	?"2@da
kk:you {D} not	FJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} we	5<:C[^
kk:you {D} you	F66?As
km:	IEN@Mv
km:after	=;^UMJ
km:after money	PG>JbF
km:after not	UMed;-
km:after we	?X@:T]
km:after year	EM=W?e
km:after you	LC[<CN
km:already	7BCGGt
km:already not	=DQSTS
km:already paid	/MaIEg
km:already you	S^WI:A
km:amount	f;:>BV
km:amount pay	gMLGI9
km:apply	-B]8OU
km:before	N"(Cab
km:before money	:D=B][
km:before you	]:YZQ4
km:bill	SG:4Ea
km:bill money	9DLHFj
km:born	FIFLIb
km:by	BD7AKr
km:by pay	<LJMEg
km:by we	LH<J<c
km:by you	3FVX=Y
km:can	=8LFOa
km:can not	RKbC>B
km:can we	7J7TbG
km:can you	8CG;Sc
km:cancel	62M_"i
km:cancel not	BD][<C
km:cancel you	QD4J;b
km:cancel you insurance	bKGAIH
km:closed	R1"9Hm
km:closed we	OD7DVQ
km:contract	HAOR4]
km:cut	P9Q:>^
km:dated	U<^L-N
km:day	HDJ;Sa
km:day you	HDdIY9
km:debit	7v6D3R
km:debit money	2d+VBK
km:debit you	NaX>==
km:deliver	NA(=.q
km:discount	O>X@-W
km:dunning	I:M9UV
km:ends	)2N?Gt
km:ends dated	GN2NIo
km:ends not	CL5ZZN
km:ends you	;<p71D
km:form	E=>8aU
km:free	%<6K+~
km:from	I;SGTS
km:from already	R[ML?N
km:from by	KMCOFf
km:from money	XF<KG[
km:from we	CHcLZ8
km:goeson	85NPWY
km:goeson month	BJADIf
km:goeson year	IKjYE.
km:goeson you	<;WM[G
km:guarantee	@G4B9m
km:if not	S?OcBC
km:if not you	;JWZPD
km:if renew	5AZF=T
km:if renew itself	LIkHJ6
km:if renew year	GF@;Hg
km:if tell	>KHGZP
km:if we	3EiS6C
km:if you not	dTQ^K'
km:if you owed	YLBK5O
km:if you want	WJYDW1
km:instalment	YWEC4Q
km:insurance	FL^L,Q
km:insurance pay	=DIMMg
km:insurance premium	=M[NJW
km:insurance you	?HUKDT
km:itself	N_H1SL
km:itself renew	FIcFIC
km:lateby	^?CaAG
km:lateby day	T9PeP:
km:lateby trial	DBeH?=
km:lateby you	NIRe<5
km:leave	>0Bb6f
km:money	aI?B;^
km:money amount pay	CKNNNa
km:money before	IJ@NH^
km:money by	cFLLJB
km:money closed	oFEIF3
km:money debit	^82@GQ
km:money from	4]GLAV
km:money month	L)KDDe
km:money paid	"BHKK~
km:money pay	eAFL<A
km:money pay by	@OOPKd
km:money received	1FKNMo
km:money we	HDBMCb
km:money week	7>5JVb
km:money year	T=dV39
km:money you	[]CC:G
km:money you debit	Ya6C@F
km:money you pay	?MNNJc
km:month	fVL/II
km:month after	aT^KA4
km:month premium	EKHNNc
km:must	'9d/YR
km:new	BKI5Bi
km:not	P/HU@d
km:not apply	TC@F=Z
km:not before	0KfZ7D
km:not bill	:KISZO
km:not by	aN?MKJ
km:not cancel	OCaQV6
km:not cut	cOMLLC
km:not day	bNUIA:
km:not debit	4ASX4_
km:not dunning	RH6@@a
km:not ends	[MXJY:
km:not goeson	:Bh?=R
km:not itself	>LaLJT
km:not money	SH4]>Q
km:not must	Z94AdK
km:not new	RH^F=E
km:not notice	@NPMK^
km:not paid	~=3DC)
km:not pay	D=-4Dm
km:not premium	lMKGM<
km:not received	6J3FNk
km:not renew	8Fe9d5
km:not tell	?aGd7K
km:not valid	EMeJH=
km:not want	EHN@A^
km:not we	aW1WGP
km:not year	]N@HSN
km:not you	I)5a]Q
km:notice	OFh;A?
km:notice month	JKd=FC
km:owed	b2=:<^
km:owed we	DLBNHi
km:paid	35TA+y
km:paid before	TL9IF[
km:paid by	IIaNMG
km:paid by owed	KJbON@
km:paid money	eJKMDA
km:pay	f;+94b
km:pay amount	_MJH@F
km:pay debit	_@AIKK
km:pay from	7M@OLm
km:pay from money	ENEPPb
km:pay money	]D<@4P
km:pay not	;LCBZ_
km:pay received	GELNMa
km:pay within	@NINJc
km:pay you	UD%QRY
km:period	d;FB3Q
km:permit	*NIR/k
km:please	gCD:[>
km:please we	PJ?GCa
km:please you	HEaIW?
km:premium	0BU@1n
km:premium money	*@XMLk
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;9"8D{
km:price money	6GALBr
km:received	"0ZK,~
km:received thanks	<MNOOd
km:received you	=LaLEN
km:refund	LCK9JZ
km:refund money	IKENMa
km:renew	7KkZ2@
km:renew by	KNbNO?
km:renew itself year	MOeGO=
km:renew unless	NNSYL?
km:renew year	FKdPEC
km:renew you	9]aTF@
km:rent	0-PM0w
km:rent money	D:c?=Z
km:send	7O>C^]
km:send you	=^4;Q_
km:starts	B?Y>1[
km:subscri	R3]Q*M
km:tell	0>1_Rk
km:tell we	KEEbIJ
km:tell you	V=UISE
km:thanks	K8C>/n
km:thanks you	8CMFBi
km:thanks you money	BMOPPa
km:unless	S=Q_N9
km:unless can	JOG@cJ
km:unless goeson	XJ;b:=
km:unless if	GJi>C6
km:unless if you	IKc?L=
km:unless renew	ONK^H=
km:unless you	:HTWH]
km:valid	-9T7.i
km:valid by	GG@LJf
km:visit	2=<;Fs
km:visit money	HMKNIb
km:want	T@CLC_
km:we	NS;;Ob
km:we before	KAV91^
km:we by	0LYL?e
km:we can	JHA:_W
km:we can you	=N]MEX
km:we cancel	VKB>b9
km:we cancel you	WLDC[=
km:we closed	XL>I:Y
km:we debit	Z].ABG
km:we debit money	WX;HHL
km:we discount	aOHHE@
km:we dunning	c?@DYA
km:we form	1LYEPa
km:we lateby	La=G=S
km:we leave	aIAaK9
km:we money	Vk&U";
km:we money you	_C7AFQ
km:we must	YGM<:V
km:we must you	7LHFDj
km:we new	TaI?=U
km:we not	D:WaPI
km:we not you	IH_[X4
km:we offer	SNZKZ:
km:we owed	Y@?IAY
km:we pay	aD7?WJ
km:we received	JEMH<^
km:we renew	G?6NEn
km:we send	TER9QM
km:we tell	:DH<Fi
km:we tell you	HIC@4k
km:we year	GDa=7N
km:we you	?OQJWQ
km:we you pay	GEaOOD
km:week	>:?N%u
km:within	N6<OQ[
km:year	C0;=ae
km:year money	8AZb:I
km:year premium	<J@^A[
km:year renew	HEA@;f
km:you	AHKGKh
km:you after	KGAIDe
km:you already	3EDCDj
km:you apply	4GH?aY
km:you bill	aWcBM2
km:you by	9EQ[f?
km:you can	ODSaT9
km:you can not	GMVJ?W
km:you cancel	[D^=7M
km:you contract	L@U_L>
km:you cut	cI>L_6
km:you debit	VhV.P3
km:you discount	^MaLH@
km:you ends	@[FYaA
km:you form	YIbCV4
km:you free	=FR[;R
km:you from	bERB7I
km:you goeson	:XSKAZ
km:you if	8DV?aN
km:you insurance	[DA[1T
km:you insurance cancel	oKE=I5
km:you insurance renew	=MAj:@
km:you lateby	SG?G:a
km:you leave	LGjOP3
km:you money	CQYP@R
km:you month	-E=TDj
km:you must	RFaD>J
km:you new	=XH;Qb
km:you not	/IdW,P
km:you not insurance	DKoHK1
km:you not must	.K7IAw
km:you not pay	XIJbD>
km:you not you	7@P9>h
km:you owed	6^;LE]
km:you owed money	9JLOMh
km:you paid	QGL@TN
km:you pay	XPFD(W
km:you pay money	SJ>YEN
km:you permit	bIFKID
km:you price	B?^;<V
km:you received	HATC=c
km:you refund	FFFHGa
km:you renew	KMN@[O
km:you rent	L=0aWP
km:you send	NXGJ7V
km:you subscri	U5AQbL
km:you tell	?G[O<^
km:you want	NE5GXc
km:you want renew	NOF<cJ
km:you we	@3>WNe
km:you within	UE@JI_
km:you year	(ZRV/Z
kn:	GAC;G~
kn:after	V8]<DK
kn:after you	Z<?C:[
kn:already	H<OEH_
kn:already by	7@;Z[T
kn:already from	ML?MLf
kn:already paid	>KBNMi
kn:already you	@_CMCL
kn:amount	MZ<B<b
kn:amount already	>LEMDk
kn:amount before	YLZ;3F
kn:amount by	l:5:-H
kn:amount debit	:bMNNN
kn:amount debit you	4aMNKJ
kn:amount from	=b]MK;
kn:amount lateby	S>@=;[
kn:amount money	S.9IHa
kn:amount money by	mKKOM3
kn:amount money owed	aIMNMG
kn:amount not by	jIGCF7
kn:amount owed	Za6E1?
kn:amount owed by	P;DJ@W
kn:amount pay	?AcJLR
kn:amount pay before	eONNL<
kn:amount pay by	pIGNM3
kn:amount pay money	jLPPP6
kn:amount you	GaDHEF
kn:apply	@9>B"~
kn:apply before	TI<CVM
kn:apply from	HG:LFl
kn:before	L3POcG
kn:before by	bIP>8K
kn:before debit	=^ELHL
kn:before ends	aGA<DZ
kn:before lateby	KH;MVQ
kn:before not	@O^GFU
kn:before we	[[1YU2
kn:before year	DGbB;L
kn:before you	cI>AKG
kn:bill	2K9GC~
kn:bill by	WC4UVK
kn:bill dated	AEOIGe
kn:bill ends	Y3-F=Z
kn:bill from	IICOLh
kn:bill money	Z0ELLQ
kn:bill money ends	TN:LLQ
kn:bill money owed	7GLNJl
kn:bill owed	G=@G4b
kn:bill pay	QfEGFA
kn:bill period	5DJEaV
kn:bill we	R^IM?D
kn:bill you	MU=ILX
kn:born	EF>JA~
kn:by	V<UQZG
kn:by after	IK1FaT
kn:by already	P5SRLL
kn:by amount	c/KGGF
kn:by before	SK?Eg.
kn:by dated	oL_MI+
kn:by day	8M>K]c
kn:by debit	2AEMLp
kn:by ends	VIJE<W
kn:by from	9H]K:N
kn:by itself	Ic;BHK
kn:by money by	eJHNK?
kn:by owed	7hJK<B
kn:by we	M?aG>S
kn:by we by	>LSB6^
kn:by you	_J2E.Q
kn:can	42;INo
kn:can after	9GYJ=V
kn:can before	RK>XSG
kn:can by	I=NRh9
kn:can from	6BIA"v
kn:can lateby month	JMcCLA
kn:can pay	nK<II4
kn:can trial from	KN<MEd
kn:can we	MH>D2i
kn:can we by	qMLF:/
kn:can you	WCEa2N
kn:can you by	cGYHJ2
kn:cancel	"%Zp"U
kn:cancel before	1CBh,L
kn:cancel by	"?"{b,
kn:cancel can	JLBaEB
kn:cancel can by	>CJgF7
kn:cancel contract	@I_BCL
kn:cancel lateby	RF3i75
kn:cancel month before	ILe;DD
kn:cancel not before	;M8STT
kn:cancel not by	DK5Nd6
kn:cancel tell by	KL@k9;
kn:cancel we	7ChKB;
kn:cancel you	@<I7>i
kn:cancel you by	QL0dQ9
kn:closed	"=IAB|
kn:closed after	YLbMI9
kn:closed already	aJ9JFP
kn:closed amount	4IIMLs
kn:closed by	YBI4TQ
kn:closed by already	-K2@3z
kn:closed day	NB5EUU
kn:closed from	BI;J?p
kn:closed from already	GK1J4v
kn:closed you	[FIK@S
kn:confirm	RB4CPY
kn:confirm you	IB>KdA
kn:contract	,B_B7[
kn:contract by	(EKV[Q
kn:contract cancel	?I[@IN
kn:contract dated	DLHFIb
kn:contract ends	CA[<BQ
kn:contract form	UD2E8g
kn:contract goeson by	FHS9EU
kn:contract rent ends	JLgNL9
kn:contract starts	JH&EG|
kn:contract year ends	LMsML,
kn:cut	A2I>2p
kn:cut by	DFQ=7a
kn:cut you	Z;9EAU
kn:dated	PECEKf
kn:dated amount	?XEE>a
kn:dated amount owed	?JNNKd
kn:dated bill	48ILJz
kn:dated born	JIEMKk
kn:dated by	]KYE;B
kn:dated cut	8C[MLT
kn:dated debit	VQ@GAK
kn:dated ends	VOhA<2
kn:dated ends amount	EJJNLc
kn:dated insurance	KLBLKa
kn:dated lateby	c8XL89
kn:dated lateby pay	a<<CGH
kn:dated new	>=cL@E
kn:dated not	eMEMD@
kn:dated notice	XI>ECS
kn:dated owed	l;3DS1
kn:dated owed dated	ZJGL@K
kn:dated pay	LX@HBQ
kn:dated premium	VEDJ;S
kn:dated received	@GKMHg
kn:dated refund	?IAKg@
kn:dated send	FKFNFd
kn:dated starts	KLCNKd
kn:dated tell	BJ?IIh
kn:dated trial	KNGNIa
kn:dated visit	@IAL_I
kn:dated you	FUQZ3N
kn:day	P1Q?SU
kn:day before	VaQT2E
kn:day by	[CWPO<
kn:day cancel	?G8l8;
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	dM[EG6
kn:day pay	e<@=BC
kn:day we	7HU@2b
kn:day you	:=;^YQ
kn:debit	F~/7:A
kn:debit before	RV4?/]
kn:debit bill	8YHJAV
kn:debit by	J&KOXT
kn:debit dated	WXZKF>
kn:debit ends	JGpE>6
kn:debit from	229IFw
kn:debit insurance	F@?LIh
kn:debit leave	9:hGAB
kn:debit money	?i2@DA
kn:debit new	?oFJD0
kn:debit not	K6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	>cAKKG
kn:debit pay by	oGILJ6
kn:debit period	EJ<KMe
kn:debit valid by	CEaFBF
kn:debit year	aW=JHB
kn:debit you	Ub&>W@
kn:deliver	3.?<;}
kn:deliver by	7DI?Fi
kn:deliver owed	;FKNBi
kn:deliver you	AJ=[a@
kn:discount	0O8FNj
kn:discount by	H>>DB_
kn:dunning	IB:>>m
kn:dunning by	XCa:LB
kn:dunning tell	9L[MHP
kn:ends	P>q:5L
kn:ends amount	n:?JH8
kn:ends by	0;RMXY
kn:ends contract	=<X]E=
kn:ends dated	.>p@>;
kn:ends day	OFaa@9
kn:ends from	5DaKEP
kn:ends insurance	LMlNN4
kn:ends period	cDKAF8
kn:ends year	7SX>CL
kn:ends you	aIX31C
kn:ends you contract	=GaHKK
kn:form	S:42Ke
kn:form before	,EW3]L
kn:form by	7?*WlF
kn:form dated	EJ?LEe
kn:form money by	pJCI0:
kn:form must by	;M=][9
kn:form you	6GcEU@
kn:free	%/Y<aC
kn:free by	J>BTYL
kn:free by already	5IK9f<
kn:free cancel by	CG91aN
kn:free ends	ILBKJa
kn:free you by	aIM@1L
kn:from	3I>D6~
kn:from already	(=UF_J
kn:from by	9@OZOS
kn:from ends	:J^IJL
kn:from money	8UHM?e
kn:from we	e>B?:J
kn:from you	bg6A,?
kn:from you by	_@aXU*
kn:from you debit	e?6JJJ
kn:from you not	LM8VUN
kn:goeson	.PQEIW
kn:goeson by	S<Z&;W
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFDW
kn:goeson from	B<jJE:
kn:guarantee	(Mi5.C
kn:guarantee by	-:l0>G
kn:guarantee by already	;JR?8X
kn:guarantee you	@?XBBT
kn:if	U>M=KV
kn:if already	]Y3B6S
kn:if before	M=5>La
kn:if by	[:"URM
kn:if debit	5eCHDF
kn:if debit you	NaIKJ0
kn:if lateby	@?d<>H
kn:if not	KBaD*^
kn:if not by	<COaVL
kn:if not paid	nCCBG2
kn:if paid before	jMKJH5
kn:if pay by	jIHKG;
kn:if renew	7O;3?l
kn:if tell by	>H73Wb
kn:if we	R@DH7^
kn:if we by	oAKPA8
kn:if you	4^@4<e
kn:if you before	5JP:1l
kn:if you by	'B"aaa
kn:if you dated	eZFIB5
kn:instalment	^b6=6I
kn:instalment before	RM:L?Y
kn:instalment by	V?aAO=
kn:instalment ends	bS?I@D
kn:instalment from	=AHLLd
kn:instalment money	_*BKLO
kn:instalment money by	uLMNM,
kn:instalment money month	DIKNNa
kn:instalment money owed	c<HNME
kn:instalment owed	HN>H8a
kn:instalment premium tell	AMNONa
kn:instalment received	<KLNMf
kn:instalment you	38VJF]
kn:instalment you money	aKMOOA
kn:insurance	%P^;*a
kn:insurance by	KCo?N8
kn:insurance cancel	5I^UGE
kn:insurance dated	8E@HDl
kn:insurance ends	CCdB>H
kn:insurance ends by	FLqLH/
kn:insurance from	=>YIFP
kn:insurance leave	6DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKi
kn:insurance period	GJhEE=
kn:insurance period from	HNcNN?
kn:insurance renew	26<BHn
kn:insurance renew itself	IK6DMl
kn:insurance starts	?G&F<z
kn:insurance year	dEPEF=
kn:insurance you	@JgHA=
kn:insurance you ends	DLmNM5
kn:itself	Ia9#,^
kn:itself by	^KYE=?
kn:itself lateby	?LA=k7
kn:itself renew	D7/]Af
kn:lateby	_0=WOQ
kn:lateby by	]>^D?A
kn:lateby cancel	=C0p=3
kn:lateby dated	TBRGj/
kn:lateby dated not	eMEMD@
kn:lateby dated pay	mJJNK5
kn:lateby day	L4bM6H
kn:lateby day cancel	?G8l8;
kn:lateby day pay	e<@=BC
kn:lateby day we	9JXB5a
kn:lateby day you	1A9a]E
kn:lateby debit	9K>=>d
kn:lateby from	>LAG@k
kn:lateby money	JcHKL4
kn:lateby month	8D^S?Y
kn:lateby pay	S/3:>[
kn:lateby pay by	aJ<JLH
kn:lateby pay received	@LLJL_
kn:lateby visit	1CZ>IU
kn:lateby we	=H?G@k
kn:lateby you	0;[;TP
kn:lateby you cancel	GJ?cJ@
kn:leave	)#uG>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	DI6GDp
kn:leave starts	IJELFd
kn:leave we	E;5>:n
kn:leave you	gaM38)
kn:money	KXDC?^
kn:money after	ChDNLB
kn:money already	WY3JCG
kn:money before	X4L;2U
kn:money by	rCNA,B
kn:money by already	]F=FKI
kn:money by lateby	=NMLNd
kn:money can	ZCR@[=
kn:money dated	Y?LNLL
kn:money debit	9ZPCFS
kn:money debit you	JaNNN>
kn:money ends	kAQGD8
kn:money ends you	IgCOM:
kn:money from	ML2GGa
kn:money if	;G@GEi
kn:money if by	eKONG@
kn:money lateby	a?;42O
kn:money leave you	/]FLNS
kn:money month	1aDKMU
kn:money month by	I:8KKf
kn:money month lateby	^4?NMO
kn:money month starts	a^INN:
kn:money must by	aGBX4E
kn:money not	QC=<?^
kn:money not by	oJB7C9
kn:money owed	Y.AK>Y
kn:money owed by	eAAKAC
kn:money owed from	X>LOOU
kn:money paid	/;VKLj
kn:money paid by	BK@MMa
kn:money pay	RIDH<T
kn:money pay by	>8EJDi
kn:money pay you	8INOOi
kn:money please by	rKGE6=
kn:money received	0?@KIy
kn:money starts	l:FNN8
kn:money want by	bMNOGC
kn:money we	^T8HA=
kn:money we by	Y?O@NI
kn:money you	i=0B0P
kn:money you before	dFFF9E
kn:money you by	"5I@,~
kn:money you debit	1d.AIV
kn:money you from	>[MNLQ
kn:money you pay	=aHMNT
kn:money you tell	1]IKMa
kn:month	NIO=;Y
kn:month before	6IqF80
kn:month by	F7aP4J
kn:month debit	Yc<FF4
kn:month ends	T8X??K
kn:month from	R9:EBp
kn:month if lateby	KMcML=
kn:month lateby	U3W?[F
kn:month leave	GFbLKB
kn:month money	0DBLMq
kn:month new	QJ5H:_
kn:month pay	J=DJD_
kn:month starts	WXHB;O
kn:must	l+NF3H
kn:must before	FD^.KO
kn:must by	K:U^Y2
kn:must ends	7I5>Do
kn:must lateby	Z;8Ua%
kn:must money by	pKEIE4
kn:must not	4aT1VW
kn:must paid by	WK?MEN
kn:must paid not	cOKLJ@
kn:must received by	UMFD^7
kn:must tell by	;KOXMM
kn:must we	Q6-Z*a
kn:must we by	TEZJW>
kn:must we lateby	]MB]>:
kn:must we not	]OBZF7
kn:must you by	DGRV*a
kn:must you lateby	AMEK0e
kn:new	@D"7ac
kn:new amount	2YCKI^
kn:new before	E?U9QU
kn:new bill	0U7G<_
kn:new bill dated	YBcIF8
kn:new by	@4a/QO
kn:new closed	GJAN>g
kn:new day	[W2E4Q
kn:new debit	Oo/B50
kn:new debit money	<jBJL8
kn:new deliver	:J8J9r
kn:new ends	KGI91[
kn:new from	G?:I3|
kn:new if by	SL:I>a
kn:new instalment	gK6HCB
kn:new lateby	Q7_1RC
kn:new money	@iFLK5
kn:new owed	6LQ?eB
kn:new pay	[7;@BV
kn:new pay money	c/FMEI
kn:new price	Cb<KII
kn:new renew	;EK.2k
kn:new rent	=[7K>]
kn:new starts	DF9K@t
kn:new visit	282CU]
kn:new you	::5aSQ
kn:new you by	bM;GCF
kn:not	I6EF:t
kn:not after	P@Y<6J
kn:not before	O=MSJN
kn:not by	^<CaF<
kn:not by already	XMPPT>
kn:not cancel	:DXc?=
kn:not cancel by	=JEiB9
kn:not closed	?IdM?E
kn:not dated	^H=FAK
kn:not debit	:CV@^G
kn:not ends	[>QDBI
kn:not from	:ZX@5O
kn:not from you	JMDO=k
kn:not lateby	MG;g;D
kn:not owed	aC9J>T
kn:not paid	Y?I=>Q
kn:not paid by	sL,C@<
kn:not pay	p6:B=7
kn:not pay before	5I9ACq
kn:not pay by	RIY9;P
kn:not received by	YKHB:Z
kn:not renew	8EWaEC
kn:not visit	;K?JT]
kn:not we	XWUDB@
kn:not we by	KJ7Rd?
kn:not you	@1=0Ug
kn:not you by	IK,]ZE
kn:notice	R9A1P_
kn:notice by	<K6u12
kn:notice dated	BKCBGl
kn:offer	48>C;u
kn:offer by	4D58Tf
kn:offer ends	:>:E=l
kn:offer valid by	CI+BBq
kn:owed	RQ=<^L
kn:owed after	OECF@[
kn:owed amount	Y[:CB2
kn:owed amount by	bONNN@
kn:owed before	9AaC0^
kn:owed dated	eM5EID
kn:owed dated amount	~GMMJ"
kn:owed ends	GcTF<F
kn:owed from	K2BMFp
kn:owed lateby	>>DLGg
kn:owed money by	nMMOK3
kn:owed money owed	M=CNEb
kn:owed not	HH]@8X
kn:owed paid	:NJONh
kn:owed refund	>ILMId
kn:owed renew	?>a@?H
kn:owed we	=W_Ma;
kn:owed we by	]MH[G9
kn:owed you by	9ICM;l
kn:paid	3-PD@z
kn:paid after	XJ:HFS
kn:paid before	jG<@><
kn:paid by	fCV>/F
kn:paid by debit	5BEMMm
kn:paid debit	;QBKHY
kn:paid money	+A@NMy
kn:paid not	dNHJI>
kn:paid owed	4AHLCn
kn:paid pay	8>MONk
kn:paid subscri	ZH8GKU
kn:paid you	4Y0JCa
kn:paid you by	;K[KC[
kn:paid you owed	ANNONa
kn:pay	cO,=1[
kn:pay already	_]CLE5
kn:pay amount	V:EHEQ
kn:pay before	b=17'X
kn:pay by	nF=?0N
kn:pay by already	bG0E>L
kn:pay by dated	kOOOO5
kn:pay dated	>N?HHc
kn:pay day	e;AHFC
kn:pay debit	@mGLL0
kn:pay ends	c8SIE>
kn:pay from	L;;KC_
kn:pay instalment money	pJMOO0
kn:pay lateby	b?7@KG
kn:pay money	VW@GGJ
kn:pay money before	MHD@GZ
kn:pay money by	caFGJ7
kn:pay money lateby	8JJ@Ik
kn:pay money owed	gIOPN=
kn:pay must by	rB?E?/
kn:pay not	[AY32E
kn:pay not by	aJ?@CM
kn:pay owed	_J5F1J
kn:pay owed by	CbFJ>T
kn:pay owed dated	P0HLEW
kn:pay period	?K>LMo
kn:pay please by	nMB;6D
kn:pay received	C@KJJd
kn:pay starts	6^GN<W
kn:pay we	g7BID?
kn:pay we by	oDB;(B
kn:pay within	;IJNJg
kn:pay you	LK;B8a
kn:pay you before	dG:=GK
kn:pay you by	]@07"b
kn:pay you money	i<JLL<
kn:pay you not	KL@HD^
kn:period	>CMN?l
kn:period already	cF.JEG
kn:period bill	FJFMKd
kn:period by	Y>QH5P
kn:period ends	SDaGBA
kn:period from	8I_KJJ
kn:period if	D@aGEE
kn:period insurance from	CBkLL9
kn:period money	E8ALMa
kn:period owed	P=HMHW
kn:period pay	;=GKLk
kn:period pay already	lLHOO4
kn:period starts	;C;A?v
kn:period you	EHAMLh
kn:permit	5B[CBW
kn:permit by	0C[?bA
kn:permit dated	HL;OKg
kn:permit ends	6BSE6Y
kn:permit ends dated	MNdMN<
kn:permit owed by	7HqG/7
kn:permit valid	EJcKFA
kn:permit valid by	FM~KD"
kn:permit you	2DhB6E
kn:permit you by	EN]J?J
kn:please	P9,=dI
kn:please before	YCPKY0
kn:please by	T?GTe"
kn:please lateby	gKC?<I
kn:please money by	oKCNC2
kn:please not	AN]DV7
kn:please pay	nGMML5
kn:please pay before	tKHJD-
kn:please pay by	|HKKE.
kn:please pay you	eGLNA>
kn:please send by	PNEKb0
kn:please tell by	RJ5<J]
kn:please we by	WKa;E#
kn:please you	V65>JU
kn:please you before	]M;Ia0
kn:please you by	YK+9a<
kn:please you lateby	jDHC?:
kn:premium	_M:77T
kn:premium bill	=JIMJi
kn:premium by	U<:2B_
kn:premium debit	?^@HEH
kn:premium ends	CF<NLh
kn:premium from	F?DHDm
kn:premium money	T"=FK_
kn:premium money debit	9NCKM^
kn:premium money ends	k<8NNA
kn:premium money owed	tAFNN+
kn:premium money paid	0DGNOr
kn:premium money received	BKKOOb
kn:premium owed	M69H4a
kn:premium paid	:G;LJo
kn:premium paid by	kOFMF5
kn:premium pay by	vGGMI*
kn:premium period by	aLGNLA
kn:premium received	BJENLd
kn:premium tell	AMNONa
kn:premium you	_V=LB?
kn:price	=MK33f
kn:price by	26O6Ob
kn:price by already	GL8J@i
kn:price from	GAALDm
kn:price guarantee by	CHX?XH
kn:price money	.2@LIv
kn:price money by	7?eIIG
kn:price owed	b=CNBG
kn:price you	WD>KFS
kn:received	*AE=A~
kn:received after	RB<IET
kn:received amount	HBJGIb
kn:received before	XB-a1I
kn:received by	e@@VK?
kn:received money	6EMONl
kn:received not	aHF?:V
kn:received thanks	3MNOKm
kn:received we	8J@C_S
kn:received you	>FPKYO
kn:received you by	lE>>1@
kn:received you money	4DJOMm
kn:received you pay	7DIMLk
kn:received you tell	LJ>HFg
kn:refund	"=-DWv
kn:refund amount	:KKLCg
kn:refund by	UI7>QV
kn:refund money	L9[LLO
kn:refund you	O97JFc
kn:renew	9SCF&n
kn:renew before	.EdUB>
kn:renew by	E5NeBH
kn:renew dated	5aa1A=
kn:renew from	JE3FDq
kn:renew itself	A';,>y
kn:renew you	?9X7aH
kn:rent	:HX48]
kn:rent before	ZF[B6I
kn:rent by	C<a.VI
kn:rent ends	3AME>^
kn:rent from	9FCMIn
kn:rent leave	AIaICH
kn:rent money	FZ=MKS
kn:rent month starts	9HSLJU
kn:rent owed	_U6JR=
kn:rent starts	@IAGAi
kn:rent starts dated	FNBOMd
kn:rent we	9]9MEa
kn:rent year from	BN;NMl
kn:rent you	e:NIEC
kn:send	7,(1Zn
kn:send before	B?JI]L
kn:send by	W>4Dj;
kn:send form by	,I7WIa
kn:send money by	LABH+]
kn:send owed	7<@L]Y
kn:send pay	GEJG8c
kn:send we before	UJ:Wa6
kn:send we by	UL:V](
kn:send you	<B>J1u
kn:send you by	=FE=n>
kn:starts	9?"@Y{
kn:starts by	MBcF2I
kn:starts dated	8GNKBc
kn:starts ends	5DqFA6
kn:starts from	9H]G>J
kn:starts you	DI6MAo
kn:subscri	+FTCCb
kn:subscri before	7I0@We
kn:subscri by	J5YQOG
kn:subscri cancel	GJaDKD
kn:subscri dated	?K9FIl
kn:subscri ends	H>g9?E
kn:subscri ends by	OOaJOC
kn:subscri from	JI=MJi
kn:subscri if renew	H?Y=HV
kn:subscri not	<KS^AD
kn:subscri renew	?W67<a
kn:subscri year	>D]DBM
kn:subscri year ends	MMlMN5
kn:subscri you	YE@CAW
kn:tell	GOL9/i
kn:tell already	ABBL6g
kn:tell before	D=GSQT
kn:tell before we	?MC_U?
kn:tell by	&:CcaK
kn:tell dated	>??HBq
kn:tell ends	]HZJG:
kn:tell from	DI[J@N
kn:tell lateby	,GTdK;
kn:tell not	.GNeHM
kn:tell pay	rHOMO.
kn:tell we	V>8@XR
kn:tell we before	1K4Pl/
kn:tell we by	"EKpP>
kn:tell we lateby	4KVTZ5
kn:tell you	X>KA8Y
kn:tell you after	;N?KGl
kn:tell you before	;K[6h0
kn:tell you by	3H-VZX
kn:thanks	JD?A<d
kn:thanks you	NJFK@b
kn:thanks you money	tELOO-
kn:trial	);8=Tp
kn:trial by	;GVRHP
kn:trial from	KN<MEd
kn:trial owed	BEZIY3
kn:trial premium	EFgLJ:
kn:unless	8?2a<e
kn:valid	&7b7,Z
kn:valid by	9Ch;4O
kn:valid by already	ECP8-]
kn:valid from	EC@IFl
kn:valid from already	HJlG>7
kn:valid from by	]LdHD7
kn:valid you	^<_H>>
kn:visit	46,<ap
kn:visit before	3K];BV
kn:visit by	ZCI;WG
kn:visit from	HM>M>n
kn:visit we	:KAKIg
kn:visit year	FJ<INa
kn:visit you	M=;CSX
kn:want	[6'40a
kn:want before	9K.HWa
kn:want by	S?DIe9
kn:want tell by	8JTUPQ
kn:want you	JC[5a>
kn:want you before	bLFFK<
kn:we	ZT2<9h
kn:we after	cDGF5K
kn:we already	WC@H@Z
kn:we amount	UaEDA:
kn:we amount before	ATHHGa
kn:we amount lateby	AGLKFc
kn:we before	S@8Nf@
kn:we bill	7EHLIs
kn:we by	Q=;]XJ
kn:we by owed	FdMMC;
kn:we can by	lJDVD<
kn:we closed	<JBK;s
kn:we contract	?KNGH[
kn:we debit	]]CFK7
kn:we ends	)DED?i
kn:we from	(e-D8d
kn:we from you	eSHLI9
kn:we lateby	PORYS9
kn:we leave	9EDFBg
kn:we money	7a^?BN
kn:we money by	vD>GA1
kn:we money you	0=KMMk
kn:we must	HK^K<L
kn:we must by	gI6TL,
kn:we new	c8;I8S
kn:we not	J<PGAa
kn:we not by	NN^PC;
kn:we owed	AEDK?r
kn:we owed you	]^KLL5
kn:we pay	A<@K?h
kn:we pay before	bNOML=
kn:we pay by	PECE@X
kn:we pay you	4=JMKp
kn:we please by	MJRVM?
kn:we received	/]DJDT
kn:we rent	8H[LCP
kn:we send	[EW?TB
kn:we send by	9HCHEk
kn:we starts	<FCJaT
kn:we tell	L>KTFZ
kn:we tell before	CJWWJ>
kn:we tell by	8FVPPS
kn:we tell you	CMALIe
kn:we visit	b@AFMH
kn:we want by	KJ?FB]
kn:we year	a;aJ7E
kn:we you	;^B;]P
kn:we you before	0I+aaS
kn:we you by	e:Z(m"
kn:we you debit	b;:MJI
kn:we you from	JKANHk
kn:we you lateby	>G>]@T
kn:we you pay	J7FLEc
kn:we you tell	JG<GFi
kn:week	S8H:RS
kn:week before	^Lg::5
kn:week by	PH<@S[
kn:week from	BJDLEn
kn:week starts	;FRGTQ
kn:within	T0>QTP
kn:within before	RLB<VO
kn:within by	LG@FZN
kn:within week by	XL?F6U
kn:within you	a@FE=R
kn:year	D<R2>k
kn:year before	<<(OaU
kn:year before debit	CKNNNa
kn:year by	W7XCNF
kn:year by already	IMND>X
kn:year debit	9^JNIQ
kn:year ends	ACfF>J
kn:year from	0F@JDs
kn:year from already	KNhK@:
kn:year goeson by	LNmLL2
kn:year money	cN6KGB
kn:year owed	aB8GU@
kn:year we	7_:GBW
kn:year we by	[E<3WQ
kn:year you	I8XGaI
kn:year you by	FIWQ-a
kn:you	JQG<Pd
kn:you after	MCcB9M
kn:you already	4>DC_S
kn:you amount	+Y@LGg
kn:you amount lateby	fMLKH;
kn:you apply	5BQJ+f
kn:you apply by	JL]Ca>
kn:you before	L,ED_O
kn:you bill	IT@JG^
kn:you bill by	PJ;Za=
kn:you bill you	W;HKXO
kn:you by	H;UQYL
kn:you by already	.FhO_%
kn:you by lateby	:ODSg>
kn:you can	9A>JLk
kn:you can by	9Dj"CP
kn:you can from	CLEK5q
kn:you can pay	kK<II7
kn:you cancel	1B5X8k
kn:you cancel by	?J7aKV
kn:you closed	SFRU=L
kn:you contract	.?dN8H
kn:you contract by	;K,h8c
kn:you contract starts	KJ,HJu
kn:you cut	,?IHU_
kn:you dated	QJ.X-a
kn:you dated you	Z?YFBF
kn:you debit by	P69=Mb
kn:you debit ends	C9VHAV
kn:you deliver	EBaH4X
kn:you ends	FBl>H<
kn:you ends by	aKKDEI
kn:you form by	1I??Jd
kn:you free	AKaGW;
kn:you from	Q[5A2a
kn:you from by	<G.XeO
kn:you goeson	A0_=1U
kn:you goeson by	3JdB.J
kn:you guarantee	=YUBEK
kn:you guarantee by	GMCKFb
kn:you if	(6]BE^
kn:you if by	3IVH?g
kn:you if you	:B@IdT
kn:you instalment	NHg>>D
kn:you instalment money	8DKOOj
kn:you instalment owed	pHJNE4
kn:you insurance	9MV??X
kn:you insurance by	QGWF;P
kn:you insurance cancel	9K]KKK
kn:you insurance ends	OFjCB8
kn:you insurance leave	EEUA@U
kn:you insurance renew	8=BDJf
kn:you lateby	I6BV;b
kn:you lateby by	nBg?5&
kn:you lateby day	OBm@;2
kn:you leave	V>d;3?
kn:you money	iRDE;<
kn:you money before	dI]LE3
kn:you money by	4=UB<n
kn:you money ends	R;aLK=
kn:you money from	>@AOMk
kn:you money owed	=LINLe
kn:you money pay	5KMOMl
kn:you must by	DIY4c3
kn:you must not	<bZC@A
kn:you new	OY,@YI
kn:you new bill	=AJOJh
kn:you new by	<IMJaP
kn:you new debit	EgLMF6
kn:you new owed	;a?OVE
kn:you new visit	LMJOd;
kn:you not	F9T@^M
kn:you not before	JHaZ3C
kn:you not you	>@YA;R
kn:you owed	GINH&g
kn:you owed by	[DIDh%
kn:you owed money	1CMNNp
kn:you paid	3F9LHw
kn:you paid by	6BaK?]
kn:you paid money	=NMPOe
kn:you pay	SW3@8U
kn:you pay before	JE<D<]
kn:you pay by	s<dB4'
kn:you pay lateby	RFC<;W
kn:you pay money	B/?MLi
kn:you period	IEaa75
kn:you permit	NYGT3V
kn:you permit by	ADcEf'
kn:you permit ends	FHlKE9
kn:you please by	RHHOY8
kn:you premium	^7?GEM
kn:you premium by	lLIF=5
kn:you premium money	H?ELN_
kn:you premium period	V[^MK9
kn:you price	@I^FHH
kn:you price by	]KFL6P
kn:you received	TXVF]5
kn:you received by	KI6=P^
kn:you refund	=IBF:m
kn:you renew	78JSM^
kn:you renew by	>JPS6Y
kn:you rent	a.MCSM
kn:you rent by	RG^E4G
kn:you rent ends	=IRKHT
kn:you send	59:APm
kn:you send by	ZK5Da>
kn:you send owed	8=EMX]
kn:you starts	:R,E[S
kn:you subscri	M3[33Q
kn:you subscri renew	Cb4AHP
kn:you tell	"a=MUa
kn:you tell before	LM>Je4
kn:you tell by	EA=^TK
kn:you trial by	HIIX>X
kn:you trial ends	EGhKF<
kn:you valid by	DJ_C5K
kn:you visit	I:"C]V
kn:you visit by	?K]FGV
kn:you visit you	aGDKOG
kn:you we	J+K4+k
kn:you we by	?DR6XT
kn:you we from	JDANEi
kn:you we you	<A5JU^
kn:you week	WCME4R
kn:you year	K4X@2[
kn:you year by	;LTI>^
kn:you year ends	EFtJ@/
kp:after	EBW>XM
kp:amount	ac;?EM
kp:apply	W?*EY]
kp:before	[FT:SJ
kp:bill	uH+A4X
kp:born	&8JAaa
kp:can	b8I<TQ
kp:cancel	%RG>=s
kp:closed	J4=;Za
kp:confirm	32?>,~
kp:cut	^S67Ga
kp:dated	eCH?JJ
kp:day	>@V6ZX
kp:debit	UxKY@/
kp:deliver	X@K?PJ
kp:discount	M.E<Md
kp:dunning	Z>MCMK
kp:form	;SDGhK
kp:free	3E/^Pi
kp:from	<IbJSJ
kp:goeson	1dIwF<
kp:guarantee	;Ly3=9
kp:instalment	mdKCD/
kp:insurance	:UpL8F
kp:itself	7r5x:8
kp:lateby	OIP?WO
kp:leave	5VVxG<
kp:money	kZ:K8O
kp:month	<Va_CE
kp:must	IGT:[P
kp:new	0a8]cL
kp:offer	'HK@By
kp:owed	mY5<LE
kp:paid	J>S8VV
kp:pay	sZ66PC
kp:period	UbMQD@
kp:permit	.CzHO;
kp:premium	mk?M.;
kp:price	EWO_:O
kp:received	J<MI:j
kp:refund	)1?1G~
kp:renew	/FK~4<
kp:rent	NLdIHC
kp:starts	9@pKV6
kp:subscri	GXDkS=
kp:tell	<GEJ][
kp:thanks	>H@<Xa
kp:trial	6IfbV5
kp:unless	H4a7TN
kp:valid	,?~G7.
kp:visit	F4U6oA
kp:want	0KUmDI
kp:week	7YS8^L
kp:within	2BZ=aW
kp:year	7a_b?F
last	GEg<@g
n:!	MCKF2a
n:%	55o=:R
n:.	KWSA:V
n:;	KN;HO]
n:?	@[>Y<L
n:a	R5SJDZ
n:aan	a:487_
n:aangifte	>EFMDf
n:aankomst	@A8Ie@
n:aanvraag	]HU@Q<
n:ab	;LCCBk
n:abbuchung	Wh0?;'
n:abc	<EZJFM
n:abgeholt	BG<MDn
n:abgelesen	<FELJm
n:ablauf	K;a?1E
n:ablesung	A=9K;m
n:abo	FIg1=T
n:abonado	8FDJJj
n:abonnement	H=DX6d
n:abono	,3TC>r
n:about	4MMGQa
n:above	XM<LDc
n:abre	9F4D:q
n:abrechnung	>LCMJi
n:abrechnungszeitraum	?J8IDp
n:abschlag	IaFJFI
n:abschnitt	;L;Eaa
n:abzug	gGFIH:
n:acaba	R9s>1-
n:accept	Z?5Wf0
n:acces	?Gh<<;
n:accident	=FEKFg
n:acconto	3<KILq
n:account	NZ9K=Z
n:accreditata	6?DG@k
n:accredito	@;BLAn
n:acheté	JLGOLa
n:acompte	>DMNMf
n:active	?@_FAJ
n:activity	DL@LIf
n:actual	<CX@<a
n:ad	GH>ZA^
n:addebitata	?U@LBV
n:addebito	3m5B@>
n:added	0>:I@o
n:addres	=I0HFm
n:adeyemi	3i=F^6
n:admission	9I>D;m
n:admit	:CaJ;P
n:admitt	CJ>MDl
n:adult	EF_J<J
n:advance	R@>JFX
n:af	(bi9P0
n:afgesloten	YG4EBa
n:afschrijv	<jGJG:
n:after	T=[9@P
n:again	O=EAUX
n:agent	MG:CT]
n:agm	KC4A,i
n:agre	MCVA;T
n:agreement	CFF=Pb
n:agua	<HBKGl
n:ahead	bC8HTF
n:aid	:CZGUG
n:airport	FLCNJa
n:al	H>SGOW
n:all	aUL;CG
n:alla	I8fFIA
n:alle	:DYDSO
n:allgemeinen	HK@FCd
n:allow	NBRE8S
n:almansa	bHLLL?
n:als	aFXT57
n:also	kNM[<(
n:alta	9@@JCk
n:alter	BIKNKa
n:amount	b0BGAO
n:an	KEI?K_
n:ancora	?KdBV<
n:angebot	FK=GCc
n:anmeldung	9G3=hK
n:anno	=B8@Xe
n:annual	I@3=Sb
n:annuale	F@BIJb
n:annuelle	<6TA;Y
n:annulée	DLCEJd
n:another	M>M=4_
n:anreise	:D:JcE
n:ans	<KdG<I
n:answer	1L?37r
n:ante	f3ERa1
n:anterior	=EBKGi
n:antrag	@I9GZY
n:anual	2;fC9F
n:any	Y9OILJ
n:anyone	?NHMBc
n:anzahlung	WAFK@R
n:apertura	?J=HYY
n:app	FB,W_C
n:appeal	-J<>Za
n:appear	:LDK8o
n:appli	=E]HIS
n:application	1H3BYa
n:apply	8I7I8u
n:appointment	5AKF_K
n:approv	2AQDU^
n:approvato	DJHNBg
n:apr	aAPE9C
n:apre	G@:<8n
n:aprè	9:mP48
n:are	i6G:EN
n:area	LLHOGb
n:arequipa	AE@LEj
n:around	78ID-r
n:arrear	FBDH<a
n:arriv	L@0A+v
n:arriva	TD_F<J
n:arrival	3;0DfB
n:arrive	B6T<Aa
n:arrivée	@@6GaF
n:arrêté	DJ;HFh
n:as	-PUDEe
n:ascensor	aFGIFE
n:asked	RF2F6_
n:assessment	DE4HT[
n:at	I=@AEo
n:attend	VKDG9^
n:attendu	kEFJJ6
n:attiva	JJaIBI
n:au	J@YJCW
n:auction	3I=L=u
n:auf	D2e8:O
n:aufnahme	MMBOLc
n:auftrag	JL>NHd
n:aus	,;_FG^
n:ausgabe	<;7KCo
n:ausgeführt	<E>MHl
n:ausgestellt	AEIJ>o
n:ausgleich	]^EB<9
n:australia	CMNK>c
n:austritt	AEJ^<Q
n:auszahlung	(8=G<z
n:auto	LaDb@<
n:automatically	W7D9G]
n:automatico	BX@?BV
n:autopay	5k@FF<
n:aux	CPTF>R
n:available	6AU@=^
n:avant	X*K^X;
n:avec	>D]E<V
n:avenue	JMJOCd
n:avez	aEJGa1
n:avis	=:BABp
n:avise	=L?Kc>
n:aviso	EH?QEc
n:avoir	>JJMLf
n:avviso	:;6AAp
n:award	YAJE3S
n:away	O4L<F]
n:año	ZH]8GF
n:b	C2a?HU
n:baby	EC9H/m
n:back	D:?>aZ
n:baja	3B]a0D
n:balance	QHIH;]
n:banco	Ma5@UA
n:bancomat	CJKNMa
n:bancontact	;W@IB_
n:bank	Nj'BJN
n:bar	,E=ITl
n:bath	=KaL@T
n:be	HSY=DX
n:bedingungen	KJ9GHi
n:bedrag	aI6A9V
n:before	B9UCWW
n:befristet	<DV>3V
n:began	4C,F?|
n:begin	=?"DTi
n:beginn	H7/CPa
n:beginnt	DH8G<p
n:begint	A@=EeD
n:begleichen	pFIHD5
n:behandel	@DGMHh
n:behandlung	;I?LGo
n:bei	a?RBV<
n:beim	R[@E8a
n:being	I<[A7U
n:beitrag	+aAH?b
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LD^
n:below	K[@HUL
n:benefit	O?[IDK
n:bereit	>BKE?e
n:bescheid	NG=G=j
n:besteld	CDCNDm
n:bestell	EAEJCe
n:bestellen	<G;7ZX
n:bestellt	LA:H;c
n:betaal	uFI?<.
n:betaald	S<L?7V
n:betaaldatum	QN9>>S
n:betaaltermijn	W:>GGO
n:betal	Yb';/A
n:betalen	T83;4X
n:betrag	Xa<;7B
n:betriebsferien	FM=JDf
n:between	6F>JIq
n:beurt	4;=I]N
n:beyond	?MfID=
n:bezahlt	35EGBu
n:bien	U><IAa
n:bijdrage	f>BGF@
n:bike	WE>J:Z
n:bill	M;JE<f
n:bin	@EGL^I
n:binnen	[;<@]@
n:birth	JMHNLe
n:bis	N7RSWI
n:biscuit	:DJKGl
n:bisher	KK9KJh
n:bitte	gAJST"
n:bizum	kLC?88
n:bleibt	8IJB4i
n:blijft	W@&@7c
n:bloccato	?F7F>p
n:block	BM:L_N
n:blood	=D;CXT
n:board	9@4F__
n:boat	GNENHf
n:boiler	O<PDRP
n:bon	<E_J:P
n:bond	CA[F:R
n:bonifico	R+;?;a
n:book	:=X?Fa
n:booster	5<8HfR
n:born	DIAJFn
n:both	^I=IPQ
n:bought	8<5F:~
n:box	C3P>Ce
n:boxe	;D@I^Q
n:boîte	JC:C]T
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	NGI=eE
n:brest	JKCMFb
n:brief	BB4OSa
n:bring	RD<AHY
n:brought	<CHJ[V
n:buchen	SkACC%
n:budget	DLHOKd
n:build	>K=LGh
n:bulletin	TA>J6a
n:bureau	aHHH?U
n:burgo	EM==Ci
n:busines	ZCRB:L
n:but	_KaC9>
n:by	aDAJaG
n:c	DRG<Pa
n:caduca	05p@5>
n:caducidad	=<mAE:
n:caja	HZ4@7]
n:calendar	aG7K[=
n:call	L5DPOV
n:calle	GGEJ>h
n:came	ND7I<g
n:camp	2B6ChB
n:can	K=07]a
n:can't	9HkJ9G
n:canada	I=];6R
n:cancel	2A"qSG
n:cancelado	VB27@e
n:cancele	FM@_IF
n:cancell	*7FZId
n:cancellation	8C6VWS
n:canone	R^5E7N
n:car	C=[B9W
n:care	CC^E4U
n:carga	<a=IDM
n:cargo	H[6W:I
n:carnaval	JJINCb
n:carnevale	EI>JPY
n:carol	CMFF?d
n:carri	5<KC7_
n:carta	<l_<;/
n:carte	L]-<Ta
n:casa	5J>@_a
n:case	MCGeLG
n:cash	Y@:DON
n:cashier	CLCL<l
n:ce	Ha^8G>
n:ceas	BDnHB4
n:cease	>AhK?<
n:centrale	@CaA4P
n:centre	9LYEMS
n:centro	EG>IaR
n:ceremony	=J@MVW
n:cerrada	BKCKBf
n:cerrado	?F>I>k
n:certificate	>AM@VY
n:cesserà	@E]G=J
n:chang	P@DH.b
n:change	+;X<UU
n:chaque	?<:ATi
n:charg	Kd"==Q
n:charge	BKB6Lj
n:chat	=EAE[]
n:che	)XR<QQ
n:check	_E]<@C
n:chez	:>VRVK
n:chf	j0-E3I
n:chi	WI=D6a
n:chiusa	?K:H;p
n:chiuso	?H:G<q
n:chiusura	GKEMHa
n:christma	EB6B1j
n:chèque	O7EH@c
n:ci	T>IN[D
n:cierra	N5a>5M
n:cita	:>@G[T
n:civil	DK_M>F
n:claim	KY7@RV
n:clas	19^:TH
n:class	>J@L?p
n:classe	LOLN7j
n:clean	8BIK9k
n:clear	c=-@;T
n:clerk	]LGL>L
n:client	_B5[8F
n:cliente	[CEZ8L
n:clinic	3DEEZV
n:clos	T9VAGT
n:close	A7Uha6
n:cloud	AGXD>T
n:club	O=VILP
n:clubhouse	TJ=L_I
n:co	<AMJ[R
n:coach	JB9CSa
n:cobro	aFEG>M
n:code	J@S8HT
n:collect	]b">HD
n:collection	aNIE>G
n:com	bAU;2I
n:come	OHJ3=]
n:coming	T9/D,^
n:commenc	6C5G>w
n:commence	CI1IY]
n:commencement	DF>K9s
n:commission	AI@JBd
n:committee	WG;J5Y
n:como	X?Fh1>
n:company	7aTKBH
n:complaint	@I?I;k
n:complet	1AdH7P
n:complete	9KXIPR
n:completion	WC8IAT
n:compra	6?Y@:^
n:compte	Q]2a;;
n:compter	9:9H=z
n:compteur	FF@AUa
n:comune	?C6H2o
n:concedida	7ACLHk
n:concepto	ADKKKf
n:concert	HC7HK_
n:conclud	9EsE=2
n:conclude	AEkGB7
n:concluye	E>fHB>
n:confirm	OI7HcG
n:confirmation	<D?E<j
n:congé	BL8><j
n:consommation	IKGOMc
n:constaté	>MKNCg
n:consumi	AHBNIl
n:consumo	D?COKk
n:conto	;f2;/Q
n:contract	+AQD9c
n:contrat	0Aa6>O
n:contrato	Q>>PMb
n:contratto	99SM;Y
n:contribution	NH8G<a
n:controllo	D7<@hB
n:contrôle	<AQJYT
n:copertura	DHg???
n:copy	6GQGCf
n:correct	<HGMHe
n:corso	18i=-H
n:corte	MC@H<h
n:cosa	_bDDE.
n:cost	GG;HZW
n:council	@EOG:b
n:count	<B8ETd
n:counter	U;KDQN
n:county	JL?M@f
n:coupon	QC4?/p
n:coupure	NJBE<e
n:cour	4?N=Ai
n:courrier	IFGKKd
n:cours	?LEL[S
n:course	6C>I3u
n:court	O<K;RS
n:couverture	CEaI=E
n:cover	I?VA;Y
n:coverage	7ARBFY
n:credit	C:VE3c
n:cros	AMGMKe
n:cross	CJIMGc
n:crouch	JKDNHd
n:crown	4C:JfC
n:crédit	GDKKIc
n:cs	CMEMJe
n:cubierta	;FfB:B
n:cuenta	Ma/@2S
n:cumple	IGhDI>
n:cuota	KH<GB_
n:current	L;VCPP
n:curso	=DdF6H
n:customer	GJ:MIi
n:cut	jG8G7K
n:cycle	=;;HGm
n:d	->VC9]
n:d'effet	GH<LFl
n:d'envoi	=JDI@i
n:d'expiration	?HYKLL
n:d'hiver	>EWI;W
n:d'ici	e)>XV9
n:d'inverno	=EJKdB
n:d'un	Z?>H[R
n:d'échéance	Y[OIG=
n:da	9ONPcE
n:dag	C7])NS
n:dagteken	=F?LCt
n:dal	>TBFFc
n:dall	CJAG;i
n:dalla	7VBII_
n:dalle	AEDFFg
n:dan	<PBNf>
n:dance	BGBICf
n:dankend	E?ILK_
n:dans	UBFY8S
n:dass	PM;GCc
n:dat	TJ9ZKM
n:data	Ea??=U
n:dated	PD:F>l
n:datum	F.A9]Z
n:dauert	CJfD>G
n:day	TFKE4[
n:days	V7X66R
n:dd	TF>M?a
n:deadline	Q2*Kl;
n:deal	2@aEBP
n:dear	c?EDBE
n:debe	aAX;4M
n:debit	Uc&=>F
n:decision	4I>ANi
n:declan	@H=>Ma
n:declaration	;CTE]O
n:decorrenza	7=bA1K
n:deduction	w9:F9/
n:deel	Yd9I=0
n:deine	JM==Hj
n:del	?ENGOa
n:delinquent	h;1GAD
n:deliver	BE3E]T
n:deliveri	AL>KAg
n:delivery	R=RB>W
n:della	8?REA_
n:dem	VVS2AP
n:demand	UF?H@V
n:depart	>K<LXP
n:departure	AD;KP[
n:deposit	RH6CPX
n:depot	SM=KO[
n:depui	LB3D2r
n:depósito	57fG@M
n:dernier	59GY(g
n:dernière	<WcH><
n:derrama	e^6IE/
n:derzeit	KDhEGD
n:des	U7ACJX
n:description	K@KKJ_
n:desde	2M2>;|
n:detail	'A_DdH
n:deuxième	NECMCa
n:devi	EI<KRf
n:devuelto	<JJNJi
n:deze	aGR?T9
n:di	LG@RaK
n:dica	9HOLWK
n:dicht	DJ9G5n
n:did	.K7JCw
n:die	BC4KLk
n:died	FKGLEb
n:dienst	GJFNDg
n:dienstag	7>7@j<
n:dies	C:mZ;7
n:diese	QBTO_>
n:diesmal	;YD[HH
n:dimanche	@HDLZP
n:dinner	HG=FXQ
n:dinsdag	JF:Bn9
n:direct	.X4@V]
n:disappear	8>aIaA
n:discharg	_G4G:a
n:discharge	YG5I3X
n:disconnect	5EgNJA
n:disdetta	<@Bk?I
n:district	5IAF6n
n:dit	bGY7E=
n:do	i&N7M;
n:dob	<D8J=}
n:document	@J@KX]
n:documento	<K?DaR
n:doe	<E=eW:
n:doen	ES@BIZ
n:dom	EGAKBd
n:domain	5BY:Ca
n:domiciliër	4c6A:N
n:donc	;FL_QE
n:donderdag	W<8B_D
n:done	C=I@S_
n:door	BV%NHg
n:dopo	V<1CaO
n:dort	?KEGaQ
n:dos	bR?HW=
n:dose	&60DeY
n:dossier	EK?NGe
n:down	=<XAKV
n:dr	E?8G[P
n:draft	VX6C>R
n:draw	+B9H2~
n:drei	MCHABa
n:driv	2I8EcT
n:drive	3E[DMN
n:droit	?EYB@R
n:drop	Q:=@cH
n:dropp	;K;MFr
n:dt	a96E4R
n:du	;RHEDn
n:due	X>D@aF
n:dues	>^@K?S
n:dura	AMf?=G
n:durata	LKfLE>
n:dès	:>VD<_
n:débit	Cd8FAL
n:débité	:kBJI7
n:début	@@?F>h
n:décompte	JJGNLb
n:délai	a9GX0C
n:délivré	DI3LEr
n:délivrée	HGAMEc
n:départ	@G3J^R
n:dépôt	BX8K@Z
n:día	bE8VW@
n:días	N>a?<G
n:dû	GX>F8S
n:e	c>ZCE>
n:each	ZZ3E=J
n:early	EG2JBo
n:earn	9IaIAG
n:easter	;LCKV^
n:edition	>EHMFl
n:ee	;JEG=h
n:een	7AE<5s
n:eerst	=[KGAY
n:efectivo	CJDMHa
n:efecto	>=A?3o
n:effect	.A_B2T
n:effective	M=IB;_
n:eft	DICJAd
n:ein	P]RXQ/
n:eindafreken	CE>MFh
n:einddatum	89v@7/
n:einde	DFoAB4
n:eindigt	I1X=8R
n:eine	YHV?>K
n:einen	_A]C:G
n:eingang	Q>8TQP
n:einkommensteuer	JLIMMa
n:einlösbar	8C^>SF
n:einschließlich	YAE_N7
n:eintritt	FG?MFi
n:einzahlung	R9EHGU
n:electric	aJGM?R
n:electricity	1?ZCOT
n:elle	YNgIG7
n:em	5>XFEX
n:email	>H:XO]
n:emergency	DMELHe
n:emessa	EEFK>l
n:emesso	ACDK@e
n:emisión	8D>JAw
n:emissione	AA>L?l
n:emitida	?DDLEh
n:emitido	<C<KAn
n:employer	CMEOLe
n:employment	EJDKDf
n:empty	DG)@Ne
n:en	F<MKQ]
n:encaissé	7GLONj
n:enclos	?MHKJ]
n:end	E?TF=Y
n:ende	B6PA3Y
n:ended	*A1B>y
n:endet	C6aZ)B
n:ending	RIg=;B
n:ends	)<pC5G
n:energie	KKELJa
n:engineer	5A<J[T
n:enter	CHQF>]
n:entrada	DE@KaK
n:entre	@EDJ2s
n:entrega	9A6FTZ
n:entregado	CGENAj
n:entretien	@CTEaF
n:entrichten	mFEIE2
n:entro	c-A]^1
n:entry	[GQF8M
n:entré	KLJOJa
n:envelope	dGEIM?
n:envoyé	CKBJ;i
n:er	_>0M5Y
n:era	3>:J>t
n:erfolgt	9VAJHc
n:erhalten	+9CHEu
n:erinnerung	DFGHFa
n:erlischt	:Ala<,
n:erstmal	<be3E8
n:erwarten	kBAJY/
n:es	O@AWZM
n:esce	CE=J<m
n:escrito	HH6RSV
n:eseguito	:;3HaQ
n:est	]-U.BX
n:estar	aD6D:P
n:estimat	9AEGNb
n:estimate	1I8G>s
n:estratto	IEEKId
n:está	ZGVF@O
n:et	PJG@UR
n:eu	FJ<MDh
n:eur	aU3@1J
n:euro	X>&<"j
n:even	XB19J^
n:every	EA4F]Y
n:everyth	7L@G@i
n:ex	ELGHIa
n:exam	,@5EaX
n:examen	9D<CXT
n:examination	0D6Ja^
n:example	>@hN7?
n:exchang	@G=KEi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	kL8D>8
n:exp	*1p:/>
n:expect	_8HD*Q
n:expedición	HLFMGf
n:expir	.7g@6O
n:expiration	.6fB7F
n:expire	;2g?Y<
n:expiry	,=nB>A
n:extend	>Jd=FF
n:extra	L<9GUX
n:eye	BI;MWY
n:f	E:LDVZ
n:fa	aIGLBC
n:factura	S1;BRX
n:facturado	FGINKe
n:facture	EQDIGa
n:factuur	M<?IEa
n:factuurdatum	R?CG@]
n:fair	;KJMYS
n:faire	eIFPD>
n:fait	<>*D,}
n:fakturadatum	;G@JBm
n:fall	d6?</J
n:famiglia	:FDLEk
n:family	:EGLEk
n:far	=JfJCI
n:fare	7GOC]_
n:farm	9HIGBk
n:fase	EKFNIf
n:fattura	)V4F@l
n:fatura	-FEICr
n:february	eHPIA<
n:fee	a30=>S
n:fees	l:2D;=
n:fell	DJAKAb
n:fenna	EDaE?D
n:ferme	ZF<IAZ
n:fermeture	LMFOFc
n:fermé	HI5KCt
n:fermée	BG>L?n
n:fest	g@NH>B
n:fetch	GDYFbB
n:fibre	DLLOJa
n:field	@IKJ^K
n:file	MS:<ST
n:filed	9J1HaX
n:fill	S?;L:]
n:fin	T6UB-N
n:final	aIQ;,J
n:finale	?E9HPZ
n:finaliza	BHmGH4
n:financial	?LTLFY
n:fine	]:S=EF
n:finisce	<Qs@4/
n:finish	':p<"P
n:finit	?>t?;-
n:fino	R6TWIH
n:fire	?J^K7L
n:firma	g=NA0@
n:firmado	9E?=cO
n:first	YY7?LM
n:fissata	@BFDcI
n:fitt	G@3G4p
n:five	WJKD>S
n:fix	XL^C9?
n:fixed	??UCNT
n:flat	:DSETT
n:flight	=J:M;t
n:fly	3AU?ZS
n:flying	YD;J<U
n:follow	SU3F0Y
n:food	:GBM@j
n:force	4B_C3P
n:form	P>'T]H
n:formule	C>BY9a
n:forward	6DAGZd
n:four	@FU@-h
n:fr	C[4>cC
n:frai	1CPOcG
n:fram	>FaKAC
n:frame	EKmG@6
n:frau	?F9J5t
n:free	<2O2Gb
n:freitag	VC3]WB
n:fri	X8+H]D
n:friday	U:[PQA
n:frist	[<*2*[
n:from	>RCEFi
n:frost	[@7J;V
n:fue	=;:E@p
n:full	R<MCVP
n:fund	TBQ@,Y
n:funeral	<HAJ:l
n:further	ZG8MJR
n:fällig	WaZ=A6
n:fälligkeit	ZMO;)I
n:fälligkeiten	s4CE54
n:fälligkeitstag	S>?HAV
n:fête	YKMM@a
n:für	]-"TZN
n:g	7G0JCt
n:gaat	Bg"92_
n:garage	b=ZDM=
n:garanti	9@Y6UO
n:garantie	@U^A=E
n:garanzia	;FqE>-
n:garden	7II?5e
n:gas	JB<EVY
n:gate	EAVH4a
n:gave	QJ?G@X
n:geb	BD/KD~
n:geboren	GGDJGh
n:gebühren	W9JGJN
n:geen	[7DF@S
n:geht	<7lW.?
n:gekauft	AE@KFg
n:geld	fH"*?S
n:geldig	=CJ=6b
n:geldt	7GJAVT
n:geliefert	<F;KBq
n:gemeente	>F;J8l
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=D@l
n:geschlossen	<HfB2B
n:geschrieben	@KCMHd
n:gesendet	GG?G=j
n:gesloten	FG;I8r
n:gestione	HK>KBf
n:get	K>a;JN
n:gets	eMF?R=
n:gewesen	6<@LFl
n:gibt	<I?FLj
n:gift	QF=H?Y
n:gilt	P=d-*O
n:ging	;>AKBk
n:giorni	N8XD<Q
n:giovedì	Q?9P_C
n:give	aEAQ0N
n:given	WC)U%g
n:già	3=?E1v
n:go	i.K=#S
n:goes	YZY<,C
n:gold	IH@I@e
n:gone	*AaB4Z
n:good	A8b>;N
n:got	WF5EQT
n:graag	eB9>Z+
n:grace	mE<[>-
n:grant	OBBC9c
n:grati	4;?3Un
n:gratuita	?J2<eU
n:green	9JLFXR
n:gros	8JAMJh
n:grundsteuer	e;=HBF
n:gst	;DDDDi
n:guarante	;FjG=;
n:guest	DMBH=h
n:guthaben	EIGIJa
n:gutschrift	AJIMGb
n:gym	>ZiKF:
n:générale	:D?EaJ
n:gültig	@DVB9Y
n:h	QB]F'S
n:ha	dD_H=6
n:haben	T7,1Ta
n:had	D[4K@_
n:half	aR)AWH
n:hall	3AOCQ_
n:halv	Y=LMKM
n:hamburg	GJ<L;n
n:hammer	DI?NFi
n:hand	M@9ZRW
n:happen	g[:D@:
n:harbour	:@KY8b
n:hasn't	VH?[6T
n:hasta	Y-R[N@
n:hat	7>QF/n
n:have	eBTNC=
n:haven't	UHQNS@
n:health	5[<BgI
n:hear	O?.TZN
n:heard	cJ>K@W
n:hebben	7<<@Yf
n:hebt	?>5BQa
n:hecho	>EDKEf
n:heeft	@DEHCf
n:held	c='F%V
n:hem	5B9B_V
n:her	T=4<VY
n:here	WEZ@FM
n:herinner	8@DL>o
n:herr	@KCLWW
n:het	gEEBPE
n:heuer	[B^D@@
n:hij	DHFG7j
n:him	>E;BX^
n:hire	K>[A6K
n:his	V[+=UP
n:history	6>FK;l
n:hoekstra	GKKNNa
n:hof	CI[?>U
n:hold	X:S8KM
n:holiday	N>RD5Y
n:home	C@:=Y_
n:honour	XIVJ=E
n:hot	@FWE@S
n:hotel	BA:GXV
n:hour	DH>HKj
n:house	XEQE:N
n:hp	KL?MMb
n:hrs	>FRI]N
n:huidige	KIaJHB
n:hut	@MXMa>
n:huur	=:>G?n
n:hygienist	>H?LUR
n:i	BQXB4Y
n:i'm	4JAJ?q
n:ice	@LPJ:a
n:ich	T:N=CY
n:id	8=_Ce=
n:ideal	BCKLDf
n:if	L=B7aV
n:ignore	4KCKGk
n:ihn	^WT8E9
n:ihnen	@:D8Rc
n:ihr	E7SFEa
n:ihre	4NQMRX
n:ihrem	Ta?IV=
n:ihren	4FZXWA
n:ihrer	E@9BZR
n:ii	a;5J:M
n:im	HSG:_Q
n:importe	[;>@9T
n:importo	Ia<DCI
n:in	BA=EVh
n:incasso	5S>GDY
n:includ	WBT[M?
n:income	6HEGba
n:increase	8FKMMl
n:ingang	>GBG>m
n:ingangsdatum	EB9JBn
n:ingreso	aA?GGH
n:inicio	2@@ESb
n:inizio	DE6G:u
n:inleveren	:F^5d0
n:inspect	7D[D4W
n:inspection	5;JBSZ
n:install	79;H@o
n:instalment	bG5DAK
n:instead	CNINId
n:insur	>GKD<]
n:insurance	1>J8=i
n:interest	M:TGAV
n:internet	CIXH<[
n:interview	@J6HaL
n:into	19OI=k
n:intérêt	7TJJHY
n:inv	;HGLJl
n:inventario	GL>IXS
n:invierno	@N9I<k
n:invoice	MA;IDf
n:isn't	RJR8?T
n:issu	/F9IA~
n:issue	NBQF9Z
n:ist	J0X8eF
n:it	a@IEGP
n:it's	_:i>;7
n:its	O<W?EL
n:itself	RZ3?:V
n:iva	<b]KI7
n:jaar	;8_1.V
n:jaarnota	GH<KDf
n:jab	=G;GZ_
n:jahr	PTN:AQ
n:jahre	?I^G?L
n:jahreshauptversammlung	@D7C^R
n:jan	RF<LFV
n:january	MWDJ>V
n:je	KY1CYT
n:jetzt	9YN:7Y
n:jeudi	?FAHaI
n:join	2H4D8|
n:joint	OGR?aH
n:jour	L<UPUE
n:journey	>I]I8W
n:judg	CLDNDf
n:judgment	DLLOMa
n:juev	ADAJdJ
n:jullie	IH9HQ_
n:jun	gD<FA=
n:junta	A::DaT
n:jusqu'au	F-UYBR
n:just	NR/KWV
n:k	W=YH>I
n:kan	O=9S_F
n:kann	@K?7_[
n:karte	?6:HGr
n:kassa	[GODT;
n:kassel	JICKGc
n:kaufdatum	AI:MDn
n:keep	T3A<OW
n:keer	WO@D7a
n:key	[C^AK8
n:keys	?GdLP@
n:kg	3@;IAq
n:kids	JLCL>a
n:kindly	^KG@a2
n:kitchen	XAW?UC
n:klaar	;]:>8a
n:klasse	<I?LAm
n:km	<KCK@n
n:know	0FWXa%
n:kom	^EBCW;
n:kommt	,I,?ZY
n:komt	W62AWQ
n:konto	^P6S8E
n:kontoauszug	DKGMJd
n:kontostand	=BBK<p
n:kr	[H;JAI
n:krijgt	;A=?5p
n:ksh	hA<K:@
n:kundennummer	DLHNJd
n:kunt	8H_2IV
n:kwh	5=kGGC
n:können	.MHDaU
n:kündbar	79Cp3)
n:kündigen	<K4g?R
n:kündigung	;DGj6C
n:kündigungstermin	DFTYG=
n:kč	dE@J@@
n:l	=8>DRa
n:l'abbonamento	?BVRGP
n:l'agence	AC?X[F
n:l'année	ZBA>5W
n:l'échéance	SXaAH9
n:l'étude	fBJK=>
n:la	[S8KJS
n:laat	:EYQa)
n:laatst	6E@]6]
n:laatste	P*XW@K
n:labour	?GmH:>
n:lady	SL;KFX
n:land	RE6E^H
n:landlord	_D=C;R
n:laps	/@bB:L
n:lapse	2F]G?M
n:larkmobile	EA?JCq
n:las	H>MBMY
n:last	H<P;5h
n:lastschrift	8ZCHBR
n:late	N6JC,^
n:latest	hCG2L?
n:laufende	AHb68J
n:laufzeit	>A[08V
n:lausanne	IJELGc
n:laut	=HFLGe
n:lavori	ELCGJb
n:league	<JDKAg
n:lease	=5L8P]
n:least	aGKF;P
n:leav	KMD2QY
n:leave	?=GS"q
n:lectura	=BBL6n
n:left	,:aF(_
n:leistung	;CJKCk
n:leistungsdatum	5DCKCl
n:lena	F?_HAY
n:les	DR@.QZ
n:lessen	=KGNCg
n:lesson	D6T=aO
n:let	GJSOZ2
n:letter	R>3<Fa
n:lettura	BG?IQX
n:letzte	IX15%e
n:letzter	O-[E*N
n:lever	;H8GSY
n:ley	CD5CAq
n:li	MFA?ZS
n:library	OFUI]?
n:licence	BFbDCJ
n:licens	=GR@LV
n:liefst	QKDAj2
n:liegt	9HTY1S
n:lieu	=Q8FXT
n:lift	IAUE2_
n:ligne	4F;AQ[
n:ligt	=D=E:m
n:like	eJ^GU*
n:limit	aC5H:S
n:limite	a8VQBB
n:line	+?S<?a
n:liquidación	JOAOLd
n:list	2AI8Mc
n:little	<HIL@h
n:live	@K6JBl
n:livré	FIAK?i
n:llega	@FWE;^
n:llegada	IJGNaC
n:loan	W9CDUS
n:local	@?>NaR
n:location	BKeKI>
n:lock	,4d=i4
n:lodg	==3JXf
n:lodge	VF9HUV
n:loi	GHCLEe
n:look	QC3AUW
n:loopt	J/W33Z
n:looptijd	=DeB:E
n:los	V9==K_
n:loss	>MHMFf
n:lost	;FaHDL
n:lot	[H;J;Y
n:lundi	?I;[5e
n:lune	DBICbF
n:lyon	FJDMGf
n:längsten	ZBW=6T
n:läuft	8Kb57J
n:lì	HICNIf
n:límite	S;UW@K
n:m	K:^RO@
n:ma	S?-K^B
n:maak	j?@@P6
n:maandag	AE8ZQU
n:maanden	=2YF?Y
n:machine	@GJIG_
n:made	6A-?Rz
n:maestra	RK>C]:
n:mahnung	CCBKBe
n:mail	"9Z>Jf
n:main	@A_[<>
n:mairie	]IHH9]
n:make	a>OAAJ
n:maken	ECKIAa
n:mal	9X;[BP
n:man	OH9DRU
n:management	RC9CMU
n:manager	A<5=El
n:manutenzione	FKBL.p
n:mar	OD>J@Z
n:mardi	3=0AgF
n:mart	E=2?aR
n:martedì	W>T@]>
n:match	3E:KW^
n:matur	S=gB8=
n:maturity	B<s=43
n:may	FIaE;V
n:me	a?1RLO
n:mean	[@=G]9
n:medical	?GEHMa
n:medien	:>=K^X
n:meet	O@8EBe
n:member	FWH8IY
n:membership	2=a6>V
n:meno	::=A@p
n:mensualité	KU?C?R
n:menu	<I6K7u
n:mercoledì	P>9T[I
n:mercredi	:CKHaO
n:mese	=HOC9a
n:mesi	@:a6:[
n:met	M<XSAP
n:meter	9BOF<g
n:meterstand	5@:BcG
n:mi	2=45Y^
n:mid	JO=OIg
n:midnight	TD]D7I
n:mietbeginn	T?4BBf
n:miete	Yg;B59
n:mindestlaufzeit	:<b<:L
n:mine	?MGLf?
n:minimum	LCeIFE
n:minut	:F=I?m
n:mir	pC4U65
n:mise	<HAJBm
n:miss	UB1DQV
n:mit	;dY8U?
n:mitgliedschaft	JKa>FR
n:mittwoch	Y@4R_A
n:miércol	=D:Ti;
n:mme	E5YG>P
n:mo	:A;aQS
n:mobile	>MYMKV
n:moet	]75Oe-
n:moeten	D<8ZRT
n:mois	8DX0UR
n:mon	U:-7kF
n:monat	aZRDK7
n:monate	?AbZ@=
n:monaten	HLiDL9
n:monday	ZI6FPS
n:money	r@>5.D
n:monitor	BInKE7
n:montanari	=GIMGi
n:montant	Em@@:<
n:month	MWC?FY
n:monthly	bD4D:O
n:more	6G]CJ_
n:morn	YH?K@O
n:mortgage	.J[HBZ
n:mot	2BjYD>
n:motor	HFOC@X
n:move	G?PCMU
n:moved	,ADC__
n:mr	b<)BNH
n:mrs	<?4EMm
n:ms	ZKDM@V
n:mulhearne	@D<LFn
n:mum	AKCEKa
n:muss	SA,aPI
n:must	VAV?PJ
n:mutuelle	G>DMLi
n:muy	N;R[9I
n:my	d@0<?a
n:más	^:9YR;
n:möglich	4B1aRZ
n:müssen	E_a9R=
n:n	Sf<E<E
n:na	==Za0N
n:naar	W>3Z5W
n:nach	X8:?WQ
n:nacimiento	KLIMKa
n:nada	6cJQ=L
n:name	A?L@fE
n:namely	eNLNG=
n:namur	DH;MEk
n:nata	FFBIAh
n:nato	GHGLBe
n:nd	Qa6F=K
n:need	W3R@ET
n:neemt	?K<E3p
n:nella	FKGM>g
n:net	k63A8>
n:netto	S2=A;Z
n:neue	UA@JLW
n:neuen	:a[DR;
n:neuer	BZDJ;^
n:new	;aM@3[
n:next	[4d9NA
n:nicht	gR"^.D
n:niet	S3%ZDa
n:nieuwe	7ELZ3]
n:nieuwjaarsborrel	JI?Aj9
n:night	H?PAcE
n:nine	>L@KCg
n:niño	AL;IaR
n:no	J@FV<e
n:noch	6Cf2>T
n:nog	E;DXD]
n:noi	NU:P2a
n:non	a;QY4<
n:normal	T[5J:R
n:nos	4>.R4x
n:not	K;O0I_
n:nota	=a?G@S
n:note	=FCIaU
n:noth	O<.D.e
n:notic	=HAL@h
n:notice	0<-p9e
n:notificato	EE@HCi
n:notre	c?YD8E
n:nous	U:6b@S
n:november	:BLOMh
n:now	_:N?DM
n:nr	?E/MFw
n:nuevo	BD=Ag?
n:number	NA.;fL
n:numero	6:]?,X
n:nummer	FL:LIe
n:numéro	><VB8W
n:nuova	?@ZH;X
n:nuovo	S>+4Ge
n:nächste	:MJ6YS
n:nächster	8XFHUM
n:né	HIEIFe
n:née	IIGLHe
n:o	[?<TMV
n:obermoser	9a8E:L
n:obra	8FTE1a
n:of	CKKDCi
n:off	NNaT8D
n:offence	.G9G@t
n:offer	5C0@Xl
n:offic	CNGNJb
n:office	EA?OY[
n:officer	:IRGdH
n:offre	IJ?ICa
n:ohne	^E1DUQ
n:old	HB@D9j
n:oltre	cFHS@A
n:om	CGYG<W
n:once	5HhJRC
n:one	TIQ81a
n:one's	3@LF5l
n:online	X?.KbD
n:only	"AZUJY
n:ons	:@OTOU
n:ontvangen	TO8;=V
n:onze	b;KB9O
n:ook	;;O<?j
n:opgehaald	@<;D;m
n:opgemaakt	6;9H:t
n:opname	ILDNCd
n:opt	;>8IcN
n:opzegg	ELAf@>
n:opzeggen	<EQg/2
n:opération	IFKKIa
n:orchard	NI=KAa
n:order	>XH@5c
n:ordinaria	XA;Fo4
n:ordinarie	l@KLM6
n:ordine	KKIKHb
n:ore	5>_X9K
n:original	8C6J@r
n:other	YF5FHU
n:our	V?OOJO
n:out	DDV;2b
n:outstand	fJALG<
n:ouvert	HI<G=l
n:over	R.a="T
n:overzicht	I6ILLk
n:owe	VF<J?Y
n:owing	Q@KLLW
n:own	=K?GP^
n:owner	OA=J7f
n:p	>=TCdF
n:pack	6HCIUa
n:package	YFgID6
n:paga	sa?F?(
n:pagabile	f?578F
n:pagada	7?UFA_
n:pagado	K>?EBb
n:pagamento	D_7=<T
n:pagar	OZ:>@O
n:pagare	cGFZ>:
n:pagata	VC3B@[
n:pagato	O?7C=d
n:page	B?DJaS
n:pago	LM6@=_
n:pague	eABIID
n:paid	[CRE@V
n:paie	>_LNMG
n:paiement	^W>?AF
n:panel	8@Be8V
n:panne	FLAHDc
n:paper	;H7H3v
n:papier	>@9K<s
n:par	Q["[,M
n:para	V6NTPH
n:parish	QJFI5d
n:park	.B=BWb
n:part	c.UPGA
n:parte	:^QC3T
n:partenza	9B>MaO
n:parti	QAQI:U
n:partir	1@=X.u
n:partire	KH3GIq
n:party	>H:A/m
n:parvenir	[E?SEN
n:pas	W;'@)o
n:pasa	=Q?DUP
n:pasado	]@:KBS
n:pass	1@T>3_
n:passage	@GCLBm
n:passport	9BEDN_
n:passé	6?KC5i
n:past	_AaF@<
n:patient	>APFVQ
n:pay	dV=F<K
n:payable	YO6C?O
n:payer	LZS18Q
n:paying	YEJ=SL
n:payment	_Q,D:S
n:paypoint	fIINJ>
n:payroll	8=BDYk
n:pays	I_9I<O
n:payé	N<;IAa
n:pedido	GKCM;h
n:penalty	dE<E=D
n:pension	J]FF2T
n:people	5MII:k
n:per	UN<K?Z
n:period	JCHQCc
n:periode	>EUP@W
n:periodo	.?SDBo
n:permanencia	=IlIJ7
n:person	CE<LJm
n:personal	EICLFb
n:período	XC=HGa
n:peso	=BHLJf
n:pet	C@9@Jn
n:petra	kICG>7
n:phone	CF6GBp
n:photo	MI9IPX
n:piano	U:9I:W
n:pick	88-AcZ
n:pin	FB<K@g
n:pitch	>ITJ@W
n:pièc	9GaFd3
n:più	G;5^WI
n:plac	)@8D_a
n:place	LAHC:d
n:plann	Aa9=OV
n:play	8ITH;a
n:plaza	?DBJBi
n:plazo	Y+P.QK
n:plot	FJdI>C
n:pls	kKFJ>4
n:plus	R@bRR:
n:pm	P?PY[A
n:point	6CJGaU
n:poli	M9ZC>P
n:policy	@>SAA_
n:polizza	I=PE9[
n:poll	=JAJ9i
n:pool	?JWF;Y
n:por	DPN@YS
n:port	FIFK>b
n:portal	;@GSfB
n:porto	YB?C?T
n:possible	XC@^;H
n:post	L<,ACj
n:postmark	gB7D8H
n:posé	>CCLIg
n:pour	r*"S]8
n:practical	HK[L;M
n:praxi	@N?H?i
n:pre	7c?J]=
n:precio	<D9<6q
n:prei	>F5@7p
n:preisgarantie	9C]:3Q
n:premie	:O=MKc
n:premier	;aFJAO
n:premis	4Hl?<>
n:premium	NO[B@N
n:prend	<DiD?@
n:prepar	7E9HAw
n:present	GRXB<L
n:preventivo	BJ?JCh
n:previou	9E8ICu
n:prevista	=ECIMd
n:previsto	3^3FGg
n:pric	9I6D2u
n:price	MP??Ea
n:prij	<J;>=l
n:primo	=WVF7S
n:print	N>E>8a
n:printemp	>H;@Xa
n:prior	?MU?Ba
n:pris	HLAGLb
n:prise	IHAMHg
n:private	GK;HBi
n:prix	BJ@EYX
n:pro	ZAZA?D
n:process	@B<LDf
n:prochain	I['9i<
n:prochaine	[E=>C^
n:produc	EFDNJd
n:programmata	JLDM?e
n:promotion	GI?LLd
n:property	[A7IYW
n:prossima	QJ9CIZ
n:prossimo	,X1;fB
n:prot	HIGOLb
n:protect	8JkD8>
n:protection	C>m[?-
n:prueba	C:H@>d
n:prämie	AGCMLe
n:prélevé	;iILM8
n:prélevée	@cILLC
n:prélèvement	S^3K3D
n:prévenez	?MDZQD
n:prévu	P[;I?I
n:prévue	?C3CRi
n:próxima	UQJ?UF
n:próximo	AS:R<a
n:public	=MBNFj
n:publish	CC>MHd
n:puede	LD6aIK
n:pump	XC9HYL
n:pune	ELDMDe
n:purchas	4DNJBf
n:purchase	1BOHBj
n:put	fGND3M
n:può	AKTP]7
n:páguese	r?59;3
n:période	EH=IHs
n:q	CKEN?h
n:quarter	X50D>Y
n:que	T<OMIT
n:quello	?B7=Yd
n:questionnaire	=J;Bm7
n:qui	XTa6?C
n:quote	b=1B;[
n:r	R<?D1a
n:rabi	06N@eC
n:railcard	IGiK?8
n:rais	5GGKGo
n:ran	AK1KDo
n:rappel	8A7H5u
n:rata	aT4?5L
n:rate	]IS@7H
n:rating	YL>MGP
n:rd	YS5D?O
n:re	Q@@H[K
n:reach	R;SPBS
n:read	,>F>Rg
n:ready	H95D/n
n:rec'd	L?C@A^
n:receipt	1F:EEn
n:receiv	?==SGm
n:receive	PDW:PN
n:reception	^MFYI?
n:rechnungsabschlus	DDBEAf
n:rechnungsdatum	H<AFCc
n:rechnungszeitraum	FLJMJa
n:recibido	=IIMJf
n:recibo	-j:@;J
n:reconduction	>@2dBP
n:record	T?EE0^
n:redeem	EEL>4b
n:reference	NE;LT[
n:refresher	9DaD7W
n:refund	,A=FUk
n:reg	EMIM;l
n:register	B65@ga
n:registration	O?^A1K
n:registrato	GH;LEk
n:rehearsal	9G>F_M
n:reiseversicherung	EEV?CR
n:reken	dS1<.L
n:releas	NG:MFZ
n:relevé	<5=@Mn
n:remain	SAd;G<
n:remi	DE?H=o
n:reminder	.G@J?x
n:remit	fH?I?E
n:ren	;BXGDQ
n:rendez	:JGLj@
n:rendre	N;8@r-
n:rendu	7?DICq
n:renew	QTJE'Z
n:renewal	/O]U,M
n:renouvelle	IKc?L=
n:renovación	/WZT-D
n:rent	aK4=PM
n:rente	:a5ICU
n:renueva	CN7DKa
n:reopen	=H9H<o
n:repa	GLKONb
n:repair	/EUC3^
n:repayment	m:6B5<
n:replac	7GVH8h
n:reply	0CFELd
n:report	L@>H9o
n:reprend	A@@KBj
n:reprise	9HAJ^M
n:request	EE5I_P
n:requir	U=i?77
n:resident	@EHT<a
n:rest	^6RB/J
n:resta	PD-[4]
n:reste	OH7e:P
n:restmüll	FJINIe
n:result	AI;H<l
n:resumen	BCDKHd
n:retail	HMHOLa
n:retir	DK8NAl
n:retour	@C:GP_
n:return	"B7Za[
n:rev	9EAK>n
n:revenue	JK@I>_
n:review	+:-@as
n:revisión	AD?IN]
n:reward	:FaLII
n:reçu	I>VS?T
n:reçue	;D:[;e
n:rhône	HIFKHg
n:ricevuta	JECKHb
n:ricevuto	EH?LDf
n:richiamo	BHEMCg
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	GH:K?p
n:rimborso	<HHG?f
n:ring	KD4CXV
n:rinnovo	<31b5e
n:road	>C_B>M
n:roll	@H9HaS
n:rond	Ta0:4U
n:roof	2FCISa
n:room	K:-<bS
n:rosenmontag	EKDL3n
n:rota	8K8IOf
n:round	ZC:FNO
n:row	>KXKFQ
n:rozeboom	AFAMFl
n:rs	P77F4^
n:run	N8LDQU
n:runs	@LTA8a
n:règlement	^>A?DJ
n:régler	a;AC5N
n:réglez	TJJA?W
n:réglé	B/@FFt
n:réglée	>UKIJS
n:réouverture	FHGL;g
n:résiliation	7>3p><
n:résilier	?LMP>Z
n:résilié	BHBCHd
n:rückgabe	7?3<o<
n:s	.?eAPH
n:s'achève	EFrC@-
n:s'arrête	HHbJEA
n:sa	9CQGTV
n:sabato	:9K;h@
n:sail	KC[H;J
n:saison	@H@HDf
n:salary	KO9MEa
n:saldare	kECHA9
n:saldata	=C?KIj
n:saldo	P/LA>a
n:sale	2N&DFy
n:salida	@J8MAp
n:same	T[4FWH
n:samedi	MBD@g=
n:sampl	FL@LBf
n:sample	LKHMCc
n:samstag	WA34RW
n:sans	Z?JM_8
n:sarà	O65BXZ
n:sat	P9"=eF
n:saturday	ZE;?b>
n:saving	Db4J@Z
n:saw	?G3KBp
n:say	Y=-a]3
n:says	B8aA,Y
n:scade	]MU9Y+
n:scadenza	aNSJ2;
n:scadeva	6B;KBn
n:scaduta	4>CMKq
n:scaduto	=H>LAk
n:scala	:C4IdH
n:scale	GKDMEd
n:scan	;E;F[P
n:schedul	Vf3@/=
n:schedule	g6DHb/
n:scheme	>EZIDW
n:schließt	DEm;<5
n:school	K>JP9a
n:schreiben	HL8]=^
n:schrijven	Ua?D<?
n:screen	:JYLe<
n:scritto	:G<<He
n:se	<CX+Ea
n:seal	?G^KLD
n:season	%AN9R_
n:second	k:8@(I
n:secretary	EH6Vc<
n:security	EFSJ<[
n:see	JB@EL^
n:seen	IG8D4l
n:segreteria	SE<TTO
n:seguro	DB=A@i
n:seit	A?3BAw
n:semana	BG9H:p
n:semester	GE=LFb
n:semestre	2;eD?U
n:send	a=S73X
n:sent	4B<G5}
n:senza	cL;QW4
n:sera	/eH=LO
n:seront	9=YCTU
n:serv	9G8D8s
n:servic	5FCAHj
n:service	.=WAHe
n:servicio	@A7H?o
n:será	9KN>Ca
n:session	P;1CVR
n:set	_32=BW
n:settl	XB-D3a
n:settle	xE4>/8
n:settlement	o??G?4
n:shall	N;[A>O
n:shar	9K@KaQ
n:shed	8AXJTZ
n:sheet	0HDKRo
n:shift	RHYJ:N
n:ship	Z83G>S
n:shop	I:Y;:U
n:shot	>F5KWW
n:should	;?J>.t
n:shout	<K=Yc5
n:show	PD<I1f
n:shut	A>TCIZ
n:si	Z?HOJN
n:sich	7DH6oO
n:side	6L8K?p
n:sie	Y>ATTG
n:sign	;<7JDp
n:signature	7@aCAS
n:signé	9>R:Q^
n:sim	UG:DCg
n:sin	X0SNNK
n:since	8F"H>~
n:sind	A<;5Jm
n:singapore	7E>LaG
n:sino	TAeB7:
n:site	bGVI9C
n:six	aB2@eC
n:slip	:CjWG6
n:slot	8I=GVZ
n:smith	RL@MFX
n:sms	@IC^=Q
n:so	k49PEG
n:socio	OI@IBc
n:sofa	CJHOIf
n:soit	dBX?S+
n:sola	8a8CFX
n:sold	6G6F0z
n:solde	X5:DDW
n:solicitor	9B>ICj
n:sollecito	@C?M<l
n:solo	?F==An
n:some	RL=KK_
n:somit	DHfFEF
n:somme	^3BABL
n:son	e5U;(F
n:sonntag	HG:WXL
n:sono	CG[C=O
n:sort	_K=D;P
n:souscrit	LJ=JJf
n:spedito	BJKJ@e
n:spend	2GgACG
n:spent	XBmH5+
n:spese	=L>TYO
n:splatnosti	dE@E;@
n:sportello	FH[<XC
n:spring	X>:F>V
n:spätesten	[8@d>G
n:staat	FR081g
n:staff	4I<ENh
n:stamp	fH6F?@
n:stand	E6F;6k
n:standard	EHGHIa
n:start	TD;BM_
n:stata	D?CMFi
n:statement	8DBJEw
n:station	5GGDVa
n:stato	@>BI;l
n:statu	9GPHDf
n:stay	'CT=&e
n:stefan	FLaM?J
n:steigt	AECMHe
n:stellplatz	=KfID?
n:step	MG?H_L
n:still	c9<TQE
n:stop	E8ma%:
n:stopt	F>p3?6
n:stor	BJBMDj
n:storage	@FBDPi
n:storten	pDD?=1
n:street	.D,FRi
n:strom	=L?LBg
n:student	4E5J=t
n:studio	>;LS<_
n:su	VO?8QT
n:sua	@GIDW[
n:submitt	RI=HUP
n:subs	^HXH=B
n:subscription	PaNL7J
n:such	TJ8H@_
n:suivant	:^?JDT
n:sul	QZFE<P
n:sulla	DcVGF9
n:sum	jH@JD?
n:summary	:G@KMh
n:summe	SO>EDP
n:summer	Q>/=]U
n:summon	DNCLcJ
n:sun	9>2E]R
n:sunday	a6.QeD
n:suo	FaZA1I
n:supper	9HAIPh
n:supply	BEBJKh
n:sur	XaI>E=
n:surcharge	gMCJG;
n:surgery	]K@I=S
n:suspendu	@K[LIM
n:sweep	AGdLC?
n:swept	>JEMHk
n:switch	39YX>R
n:sábado	@@:FaL
n:t	M5OVPK
n:table	II<L4l
n:tag	-6La]D
n:tagen	HI<HFa
n:take	bHC6"X
n:taken	IX@<N]
n:talk	:GQF9f
n:taller	.G;GUa
n:tank	8H<JVd
n:tard	U?HTWD
n:tardar	[;6ZM@
n:tarde	Y5MaK<
n:tardi	H<8^WG
n:tarif	<?VD>^
n:tariff	>CaI@G
n:tarihi	eA6E<A
n:tarjeta	BM5;:h
n:tasker	FIJMFb
n:tax	VITD7M
n:te	_E?YCJ
n:teacher	AL2HW^
n:team	:HPHbC
n:technician	@J<I4p
n:tegen	n,J8Q;
n:teil	j<<C>:
n:teilbetrag	R0DFBS
n:teilen	M=@TGX
n:telefoontje	AI__96
n:telephone	9E<D?k
n:tell	4GFaa"
n:tempo	[D*:RR
n:ten	X7OWPA
n:tenancy	;C:FAm
n:tenant	4ASEL^
n:tenzij	SK>eC6
n:term	:=Y=8b
n:terme	9<pA88
n:termijn	bRA@;E
n:termin	i3":NA
n:termina	J3s:09
n:terminat	6AtA66
n:terminate	@GnX=6
n:termine	Z8hBD:
n:terrace	@H>LYR
n:terug	><59kE
n:test	*=DIUe
n:text	9I6RWS
n:th	T;9K4a
n:thank	IDBA<f
n:that	SJQT_;
n:that's	s<V>-(
n:their	GF37;o
n:them	7?Z:_H
n:there	;BWF1d
n:these	V=dML0
n:they	*<fF1K
n:they're	_KaL;?
n:third	QKIL?V
n:this	W>FJCY
n:those	L@BCNa
n:three	d5QF5F
n:through	>/oB"M
n:thru	27i>7G
n:thu	:C6D^W
n:thur	G<N@UQ
n:thursday	X9)ScC
n:ti	SZS;W7
n:ticket	*<U<gE
n:tiendra	GH@LGa
n:tiene	^C@YKN
n:til	8KaKBU
n:tiling	N>8NLZ
n:till	N:Y57W
n:time	bS7N8N
n:timetable	:I4A>p
n:title	GL@K6o
n:to	H@dCTN
n:today	:IOLJe
n:told	CL@ZWO
n:toll	LICNIb
n:ton	5aEJMV
n:took	>I8K<m
n:top	GXOC4Y
n:tope	h7>]62
n:tot	C9ZIHV
n:total	HVY@@O
n:tout	;EdF=G
n:toute	7FQ9M^
n:town	WFDK7W
n:trade	HK@MKc
n:train	;GXG:V
n:transaction	QE=I9a
n:transfer	K9TE8[
n:transferencia	J.7<;b
n:transport	;WBJFZ
n:travaux	BF@LCi
n:travel	PE]@-P
n:treasurer	bB4F5S
n:treatment	9DPK[N
n:trial	8CIC<c
n:trim	FKKNGa
n:trimestre	U8:@UR
n:trip	+<OC-e
n:troi	H5HIHb
n:truste	:NIN?m
n:try	b;:H>M
n:ttc	@^JMNI
n:tu	Ii=DXC
n:tue	9D8GeG
n:tues	bC7EVE
n:tuesday	N40OaN
n:turn	:FI@7n
n:tussen	9;:CXa
n:tweede	[P=D5W
n:two	V;X9SI
n:término	<Cy;:+
n:u	^-GXEK
n:uhr	;EMD+j
n:uit	<DXSRF
n:uitbetal	9:9?9p
n:uiterlijk	c/;YX;
n:uiterste	d,8Z7B
n:ultimo	[LAG,V
n:um	lFGC;A
n:un	T8BC=c
n:una	^FKV9E
n:under	2AJX:g
n:unica	i?BJG=
n:unit	C:bAGI
n:unles	_J@]:>
n:unpaid	^71E;O
n:uns	BHIaRD
n:unser	;AU<4i
n:unsere	EJKMCb
n:unterricht	_F@GW@
n:untersuchung	<LDKAl
n:until	9=gABU
n:updat	7EXDAa
n:update	d@3D7_
n:upper	DH?LAi
n:upto	_=ZE7C
n:us	G;C^QV
n:usage	FNBMHf
n:use	=;k0GI
n:used	.?gA4U
n:using	9BbA<R
n:usted	e7;B4X
n:usual	^<@MHW
n:utrecht	GF<LCh
n:uur	@Kh[T.
n:uw	'HMJJb
n:v	0A(E^[
n:va	X:XEY9
n:vacacion	CK<I;k
n:vaccination	5CGFhI
n:valable	5>a<+T
n:vale	0Ek>R<
n:valeur	9^IJHK
n:valid	A@TBC[
n:valida	ZIjF:/
n:validity	6>a@4M
n:validità	@Dh>E=
n:validité	?DdEAB
n:valido	:FaB:J
n:valt	:A_CAR
n:valuation	;G:JYS
n:value	/@6FcU
n:valuta	@a5?9a
n:van	6NNAGd
n:vanaf	*OJ;"t
n:vast	;A[TYE
n:vat	9]AKKP
n:vehicle	@B^K>V
n:vence	_LV:2:
n:vencimento	TW6EHK
n:vencimiento	[MS9P<
n:venció	GC9KEi
n:vencía	?BENKi
n:vendredi	N;RXPI
n:verfällt	3=tH>-
n:verlengd	LA8=Gl
n:verliert	IGiKE6
n:verloopt	55bA4K
n:verlängert	AC;6<k
n:verrà	4cGCUE
n:vers	859GSf
n:versamento	9ADJLi
n:versammlung	GI@N9j
n:versato	K<DE;a
n:versement	FC/B2i
n:verser	m;BEC8
n:versicherungsbeginn	KKEKBa
n:versé	M=<J@f
n:vertrag	/@UAMW
n:vertragsbeginn	FB0CHs
n:vertragsende	>:c]95
n:vervaldag	a]-90J
n:vervaldatum	VYN:7B
n:vervallen	.;WD8T
n:vervalt	a0]A8B
n:verwachten	g@HHa.
n:verzeker	>:J<Ea
n:verzonden	;D=L<s
n:via	CV3@K^
n:viern	bD6]W/
n:vigencia	5?LA;c
n:vigente	AHfCA?
n:vigor	6BWF5[
n:vigore	EKAH>d
n:village	<K;KcF
n:virement	U:GDET
n:visa	AWDB@_
n:visit	I8DBRa
n:visita	<@CAIg
n:visite	<E1FKf
n:void	0AnH:?
n:voldaan	17BIEs
n:voldoen	a7<DAH
n:volgende	YO3=EU
n:voluntario	Y?8DDX
n:vom	4B>GFz
n:von	c,Z32T
n:voor	X?7E_I
n:vor	LAQC7a
n:voraussichtlich	9?7I>t
n:vorauszahlungen	y9FFE(
n:vos	]-AD4P
n:votre	4f5TLR
n:voucher	;JMK^N
n:vous	X%IGaJ
n:voyage	?B_H<I
n:vr	BAH>M^
n:vrij	EM<I<i
n:vrijdag	R3W@b;
n:vto	h4>KI=
n:vuelve	F?@LFe
n:válida	8De@>F
n:válido	?La=<L
n:vóór	R1HOcB
n:wage	LY5H8U
n:wait	aL1HPH
n:walk	<H6I9r
n:want	c:5,LK
n:war	UB6F1c
n:ward	=F:M@n
n:warehouse	CKGNFd
n:warranty	@EZF<L
n:wartung	9C]ISI
n:was	1B0JA~
n:wash	>HXL;_
n:wasser	[69H<^
n:watch	=FT=8X
n:water	CE6E7t
n:way	GA=K9m
n:we	Pg@BPC
n:we're	EDYE7[
n:website	>B^LYD
n:wed	T:->_I
n:wedd	SE7JVO
n:wednesday	U?/IaM
n:weds	ZBCL_@
n:week	H<@=Qb
n:weekend	>K9KCl
n:wel	VLZX86
n:well	7a^J<M
n:wenn	TWE_5C
n:went	7?1JEt
n:werden	N^0@2J
n:were	ED5I=j
n:wertstellung	G>?EBa
n:wet	DI@JAf
n:weten	@HTXO9
n:what	[?AD_C
n:when	aZBADC
n:which	]K:6bH
n:who	DH5QUa
n:wie	U>IMVL
n:wieder	6C8EaM
n:wien	EICM<i
n:wij	KC1KcN
n:wil	=I=_BQ
n:will	HJS@A[
n:wind	7IaF?K
n:window	RE<H<[
n:winter	6F4G1z
n:wir	@aGASO
n:wird	9]C6<_
n:with	EYQ<HX
n:withdrawal	Wb4@[4
n:within	BA;I3h
n:without	_D;0]K
n:wo	9D7<WY
n:woche	aKBIDI
n:wochen	RLe9A6
n:woensdag	>GNWXF
n:won't	7ANFAh
n:worden	TW=@TL
n:wordt	QS'6?h
n:work	3BT>[Q
n:workshop	KL?LIb
n:world	DL?H<f
n:would	;?3?.x
n:wrap	?KVLEV
n:writ	BL6aa3
n:write	3K:hT4
n:written	Q;'VPa
n:wrote	CKKNMb
n:wurde	9>+E:|
n:wäre	C?4ICo
n:x	>D>MGq
n:year	D;M=7k
n:year's	BTaL:E
n:yearly	;:IFEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FaH4q
n:you're	a>@:GW
n:you've	YJVIX<
n:your	QWA@LX
n:yourself	fJHJ@C
n:yr	/TeE0C
n:z	QF:JAY
n:za	F?:=_O
n:zaal	JHCLh:
n:zahlbar	TV7=<P
n:zahlen	hC;C>C
n:zahlung	L:==9b
n:zahlungsfrist	_=FKJF
n:zahlungsziel	b+6?9F
n:zaragoza	?D<K<n
n:zaterdag	T<97dA
n:ze	BCa<Y:
n:zeg	@HB_AT
n:zeggen	9E>h=;
n:zeit	9K[H@N
n:zeitraum	8G4HC~
n:zelf	T?TBd3
n:ziehen	UaDH>;
n:zijn	Q9+UNY
n:zimmer	BJINFf
n:zinsen	@LAH>g
n:zo	D?EAQX
n:zondag	7AGbe5
n:zone	5HHJ>i
n:zu	e8J@0I
n:zur	69Y=XJ
n:zurück	aDIM<I
n:zwar	]TBZ4H
n:zwei	aFXIK>
n:zwischen	INEJIc
n:zähler	IIGMDc
n:zählerstand	DK8?gK
n:{x}	ODhEDN
n:¤	fHAC?U
n:ª	Z8=J:Y
n:º	a]2E4<
n:à	EJbOX>
n:ça	bGTFD=
n:è	AFU0eF
n:échue	>9BIGn
n:échéance	VRU;7E
n:édité	=>9HBm
n:émis	DJGNIh
n:émise	<GCMIn
n:énergie	GHCKGj
n:établi	GIJMBd
n:était	4H<KFn
n:été	?:6TCo
n:être	<FCZ9]
n:última	:@K90j
n:último	EQ19<i
n:über	ABeG?@
n:übergabe	8D=J;p
n:überweisen	T:CB?Y
n:überweisung	I>>=3d
n:überwiesen	7<AKKn
n:übrigen	8?RCZO
n:त	eGBID>
n:थ	eGBID>
p:!	78G5[m
p:%	LKa:>T
p:;	KU;8aR
p:?	"8C~]6
p:a	?PPPRS
p:aalst	@HZI9M
p:aan	FI[a?Q
p:aangetekend	FFc?9N
p:aangifte	K;MDbK
p:aankoop	>HeB^2
p:aanman	;A@M[Y
p:aanslag	GBA>dL
p:aanslagbiljet	CLGMIg
p:ab	8VIRaE
p:abbiamo	ZA6?Ja
p:abbonamento	3ZL]LH
p:abbuchung	27=TbD
p:aber	[?N9XH
p:abgabeart	@H=MFn
p:abgebucht	4aKAa?
p:abgeholt	HDZI@S
p:abgelesen	>J>HTa
p:abgerechnet	aK8B,V
p:ablauf	;@JQJZ
p:able	K[@M_>
p:abo	;:<WaK
p:abonado	QEgE8C
p:abonar	l:BLA8
p:abone	a=4FOV
p:abonnement	Ma6s(H
p:abono	1ZKB_K
p:about	'EQAnJ
p:abrechnung	aADMEa
p:abroad	2M[K^U
p:abschlag	SX6E=M
p:abschläge	V[@JDD
p:academic	aC;G@J
p:acc	DhHM?<
p:accept	T::="m
p:accepté	eHLNJ>
p:acces	>KAM]P
p:acceso	AGcE@K
p:accident	<D?H:p
p:accolta	SA@K@X
p:acconto	UFFI_=
p:accord	aNZLK=
p:account	VH>HJW
p:achebe	GK<LWW
p:acht	/@Q@Ge
p:achter	CYAL7Z
p:achterstand	d:MJ>K
p:acorn	bH>L?L
p:act	RKDK@a
p:acta	CFCL;j
p:action	?S:W9f
p:activa	G^=NNW
p:actual	[f5<BN
p:ad	LAbB@E
p:ada	=ImJI7
p:add	aH=KSO
p:addebiteremo	DGGZa9
p:addebito	DQDO*d
p:added	W:9aRL
p:additional	bTGMJ>
p:addres	<>T>Ic
p:adeyemi	@QHJaR
p:adjust	<E9JUf
p:admin	c=HLCE
p:administration	BELMJa
p:admission	QH3I'k
p:adre	7I@L^G
p:adult	O=e>/D
p:advance	d?@>:R
p:advice	1GANIu
p:aert	>F<LDl
p:af	Lf]V07
p:affect	9Z?KSa
p:afgegeven	<WfJ=;
p:afschrijv	/:Kp1:
p:afvalstoffenheff	@JGNMd
p:ag	LE9H:^
p:again	W3DMbG
p:against	GF[I7O
p:age	?E4ILk
p:agence	<E?G9m
p:agency	YA]DP<
p:agenda	@D6GYV
p:agent	5FhASJ
p:agm	]I2DMN
p:agre	V5VDGN
p:agreement	F1OHaK
p:ahead	):@TpM
p:ahorro	7^[H?P
p:ahoy	CNPK9c
p:ahí	Z?;T6]
p:ai	<;d6MO
p:aid	CCaHh0
p:air	UNYM>H
p:aktenzeichen	8JKM@n
p:al	BMQQ2a
p:alarm	,>a=ZD
p:alder	KNXM@V
p:all	BN7@^_
p:alla	PYF?#a
p:alle	H?<YCb
p:alleen	9A^?g1
p:allegato	bG_I8>
p:allemaal	^J>L;N
p:allen	Y=NH0a
p:aller	<<5d6M
p:allow	Y>UXX=
p:allowance	:aaKN?
p:almeno	C@Y;7^
p:almost	23ZK>j
p:along	5IXIOU
p:alquiler	;aPIHP
p:already	:CWO&n
p:als	LSF0ZO
p:also	=SP1aL
p:alta	6De>@M
p:alte	WW5=_B
p:alto	<L9D5p
p:altogether	EcGLFI
p:altri	;Y/Z5R
p:altro	+LEm7O
p:alumna	dB6FYF
p:alumno	3<MKBl
p:am	BIX7^L
p:amende	<EEKLf
p:amount	DKKFEa
p:amrani	CJ>[Cc
p:amt	Y;aB:G
p:an	.[OT.k
p:anbei	8XQH7^
p:anche	)IMVQR
p:ancora	jQYHC4
p:andere	TY.h1B
p:anderen	9H<HTY
p:angekommen	N@IEVS
p:angepasst	ALNNMa
p:angestellt	BN@LVR
p:anil	LNJODb
p:animal	DLSH:_
p:anke	5BYAOa
p:anne	<GAI^O
p:anneli	d:cAR8
p:anni	-3RFLa
p:annika	:YNGa@
p:anniversary	BJpF87
p:anno	3Q]eG>
p:annuale	OQ1L8i
p:annuel	O2d[E:
p:annuelle	CfK:;J
p:annulée	;HFLKh
p:annuo	A]<II[
p:année	-a7SMY
p:another	DXBg3S
p:anreise	DK==bU
p:ans	1O_5b?
p:answer	UI7EOZ
p:ante	P[W1PC
p:anterior	JRGJ9a
p:antigüedad	JM?OJf
p:antrag	6Ba@SR
p:anual	T;Mc/I
p:anulada	+G<G;t
p:any	"VFRWd
p:anyone	9JTE6b
p:anyth	,hRRa=
p:anzahlung	iC<L@>
p:apk	HAUF<]
p:app	WKHc+G
p:appareil	<AIHE]
p:appartement	:G8LMh
p:appeal	MF?G2a
p:appear	TJ9IWY
p:appli	RC7^(d
p:applianc	ULAN<d
p:applicable	T]>LGI
p:applicant	6GKEW[
p:application	^L@DUI
p:apply	5ISHFf
p:appointment	NF9>3n
p:approv	9A6CTl
p:approvato	a><J2S
p:apr	XI6HA]
p:apre	?HBMl6
p:april	G^a>9K
p:aprè	A:OKO[
p:apt	?JLLC_
p:aquí	Q<5Ah<
p:arbeitsprei	I>Q<>X
p:are	M:RI_H
p:area	CGLKBb
p:aren't	IMaDHP
p:arequipa	AF?MCj
p:armando	KL7LBm
p:around	:G>GeJ
p:arrear	i;0D6G
p:arriv	7aE@Ga
p:arrival	A@76hI
p:arrivato	aEVECA
p:arrive	X7PX#W
p:arrivé	>Y?G^J
p:arrivée	?DW?bA
p:art	RV@b[6
p:article	MFSE;[
p:artikel	<F^IZD
p:as	MR7BQ^
p:ascensor	SX:F?S
p:ash	DNMNFb
p:ask	aEXCZ8
p:asked	Y>EMUL
p:asks	?NRa7M
p:assess	aBYK9>
p:assessment	k?-DXF
p:assicurazione	ZBXC^7
p:assicurazioni	>a;Gc;
p:assistance	8MXBNa
p:assur	8FaIKO
p:assuré	DRcIQ=
p:así	"aSV7b
p:at	MCIGdK
p:atelier	9G>CMb
p:atención	DGIKBe
p:atla	>B<Ka[
p:attach	9LCJc[
p:attend	2G(9mN
p:attestation	;GP@=a
p:attiva	^5C[1P
p:attivo	MUbBG@
p:au	<NHHaU
p:auch	JaMZ%S
p:auction	H]9C0a
p:aucun	YQh:X*
p:aucune	7a:SPY
p:auf	ZJT@<S
p:auftrag	aFCL>N
p:aunt	Z?aX6=
p:auparavant	MMgHF9
p:aus	VOSI2Y
p:ausgeglichen	aJ?B:Y
p:ausgestellt	<AnD6<
p:aussi	P>M@WP
p:auswei	@GS>UT
p:auszahlung	'7bG>X
p:authoriz	CI7LGl
p:auto	U[8e;A
p:autodraft	bCHKAG
p:automatic	/qESA9
p:automatically	XTBf1F
p:automatico	GT_W4=
p:automatique	MV:XaK
p:automatisch	6a,eLQ
p:automatische	8f:OHH
p:automática	1[1k1K
p:autopay	9m6JAE
p:autr	PH>JaN
p:aux	1;PA8l
p:außer	JL?MCi
p:av	<FXK9Z
p:available	ZEVK<J
p:avant	PKS6HT
p:ave	]G7K:V
p:avec	">^W8a
p:avere	FGEJEd
p:avez	ZX'aUB
p:avis	NH;V:e
p:aviso	NRD<NZ
p:avoid	4IGMb^
p:avoir	DGHMIg
p:avon	2<K8ae
p:avviso	i-G=-N
p:award	"6bB0l
p:away	P;=4Jf
p:aydın	Z@HNKM
p:ayuda	/6;EUf
p:az	aFVH7F
p:año	"aJjAN
p:años	%+V6XZ
p:aún	HGBNi8
p:b	8NUDeJ
p:baby	:KfIV<
p:back	CY>PMZ
p:bad	GB^G5[
p:badge	FWr?07
p:bags	;YN>?^
p:bail	7<oM97
p:baja	SITGf<
p:bajo	/<2^7a
p:bakker	YF@N?M
p:bal	f>?K@C
p:balanc	QACNCd
p:balance	G0QH1i
p:balcony	;ICM]Q
p:bald	ASdR;<
p:balie	HE_GaD
p:ballot	;J?KaM
p:banca	a==_6D
p:bancaria	e[<H<6
p:banco	j[P<"9
p:band	UK;L;]
p:bank	JX;IUT
p:banque	^4;BQX
p:bar	LCI6UV
p:barca	[F[G8G
p:barn	LEeHH@
p:base	O>X@b@
p:basic	=[6JHd
p:basso	@J;FIi
p:basta	DK>H>j
p:batch	GK4I=h
p:bath	HMHO@d
p:bathroom	aKMMV9
p:baumbach	aJGMLD
p:baustelle	=KZF[G
p:bay	QH6L8l
p:baño	;DEMGj
p:be	>LE:^X
p:beach	INFMEc
p:beagle	HBZJ?N
p:bean	AI3JTf
p:beat	CJ;LHk
p:beatrix	JM?Ig>
p:because	=UXDVR
p:becom	[J>H?T
p:bedankt	_>SENF
p:bedrag	3hN6VQ
p:been	HBg6LJ
p:before	eAE8DL
p:beforehand	;LGaUF
p:begin	a2TMFF
p:beginn	>6S2NS
p:begint	CI9cOG
p:begleichen	YC[Ja7
p:beglichen	>HUKD^
p:begun	<KOI@[
p:behalten	?Io2N0
p:behind	fAH>NA
p:bei	V;Z6LQ
p:beim	?@a>TI
p:being	?AS8YV
p:beitrag	Z]9VN<
p:beitragsnummer	ANKOJd
p:beitragsrechnung	]?6A>V
p:beiträge	OaLNN>
p:bel	<AMEOa
p:beleg	;7EJ?l
p:bell	ILHJ4c
p:bellen	FGMK?a
p:below	W>CBFY
p:ben	^R:F@K
p:bene	BJXB;U
p:beneficiary	AM8NKm
p:benefit	C84BFw
p:bent	aO"+oD
p:berechnen	l<9F^4
p:bereit	6H6@8t
p:berth	VE-X6n
p:bescheid	aW6F;A
p:besoin	dD<C4W
p:best	aIBJ?O
p:beste	<PGAWX
p:besteht	=?aU6Z
p:besteld	QJ=I8j
p:bestellt	]@5JTG
p:bestätigen	?IBEAh
p:betaald	]?TIY>
p:betaaldatum	3EU<]N
p:betaalt	g[:<*:
p:betal	F[WCbC
p:betalen	f5+1,_
p:betrag	LJ><UW
p:betreft	OD8C;k
p:betreibung	?FiJT5
p:betrieb	HL@KO_
p:betriebskosten	DN@LFg
p:beträge	>_DKFO
p:beträgt	hUB<5@
p:better	?JSF=c
p:between	;W>6Nd
p:beur	7/JMIq
p:beurt	:R@He@
p:bewoner	=B@JSY
p:bezahlt	BK/BWa
p:biblioteca	?C;JEl
p:bic	CEINKd
p:bicycle	<_[L@E
p:bien	K5Q=VV
p:bij	GWE3j@
p:bijdrage	Nl8A=D
p:bijna	H>X9f?
p:bike	QHfAa5
p:bill	kW,I<H
p:bin	4W@K;h
p:binnen	5MW3Ac
p:bins	MJ;K:e
p:birch	HAENHc
p:bird	8HAGcF
p:birth	7HRJ[P
p:birthday	;IRI[G
p:biscuit	H;B@aX
p:bisher	]^4:RH
p:bist	EI_Ha5
p:bit	NaSH4O
p:bite	o4KNL7
p:bitte	OH7DN_
p:bitten	4V?];e
p:bleibt	IF<X)f
p:blijft	GMLZ0T
p:blijven	5L[U0Z
p:block	PD@IRZ
p:blood	+@<F[^
p:blue	ODmI6:
p:board	hN#GGK
p:boat	DJULaB
p:bodega	?H>a=a
p:body	@MKRJd
p:boete	RH4<dM
p:boiler	E=[Dh4
p:bois	>[MMIR
p:boleta	Z31<P]
p:bolletta	4e+?;j
p:bollettino	i<K^2:
p:bollino	?=RJ^G
p:bon	[CHB4T
p:bond	O8BMUa
p:bonifico	a4U?B@
p:bonjour	D-PMWW
p:bonne	CG7E4t
p:bono	1Bc?FF
p:bonu	2A?EXm
p:book	PF1;[X
p:boot	<MBNBm
p:booth	YNCM=W
p:born	<E9ITa
p:borrow	eM?L:B
p:borrower	UJ>M]@
p:bote	>?h?9B
p:both	]b<IK>
p:bought	O9w;+/
p:bovengenoemde	HFDIHb
p:bowl	UGUGc7
p:box	ARKaIR
p:boxe	:HVEAZ
p:boy	aGCL]:
p:boîte	7W_>SI
p:bramble	MF^@X9
p:branch	)BPbTV
p:brandt	DARF4d
p:brauchen	8GMg<L
p:bravo	=?]KAY
p:break	h?DW.?
p:breakdown	7aCMK_
p:breakfast	=I>WUY
p:bridge	g?7KC?
p:brief	29O9YX
p:bring	9UFAlC
p:broadband	B>CR_Q
p:broken	S@AL9a
p:brother	hC>H6G
p:brought	SCRE5U
p:brut	->iNKK
p:bruto	69dLBI
p:brutto	c?GKJE
p:buchen	CaaM>@
p:budget	Wa8Ja<
p:bueno	9D[J_C
p:build	@CbKCH
p:buiten	EA^K<R
p:bulletin	UA_9NE
p:bundle	BN^Ma4
p:bureau	SCO?D[
p:burial	iEQK>3
p:burn	9GaL4[
p:bursary	%CUG>x
p:bus	STW[(I
p:but	v9=JK6
p:buy	=C&AI}
p:buyer	2aAK>h
p:bv	=J9MGo
p:c	3HVHSS
p:c'est	VLV?2]
p:ca	>AT@Fa
p:cabin	]MAK>Q
p:cabinet	C?=HAj
p:cable	HL:JAh
p:cada	N9MC;a
p:cadeau	S8ZAKO
p:caduca	=K^6>Y
p:caduff	IM?LLc
p:caffè	[KVBW=
p:caisse	6]7H:X
p:caja	'aNNSU
p:cake	IIAHBd
p:caldaia	.Xa65Y
p:caldera	9KSCGY
p:calendar	7^CZ<Y
p:calendario	<[;Bb@
p:call	UZbSF7
p:calle	.7W;(l
p:callum	4JTH^L
p:cambio	g@>L=B
p:came	F5e@<Q
p:camera	;I=C:n
p:camp	k>JAb2
p:campo	^E>F[C
p:can	RRZN7Q
p:can't	I>P:WU
p:canada	@KaL@L
p:cancel	:aSf=C
p:cancell	9D4P+z
p:cancellation	=^^]>=
p:canone	Uma<&2
p:cantidad	Q8[96X
p:cantine	gLIMG@
p:cap	@JAM_M
p:capital	DnUQ-6
p:cara	EL=LVX
p:caravan	XMLM>Y
p:card	J<mY;B
p:care	>DAAa]
p:carer	?LbLa9
p:carga	7BIe7S
p:cargo	6gOs";
p:cari	@A9G_O
p:carico	fLAB6U
p:carnaval	;J_MAO
p:caro	HL?VSV
p:carol	DG4F[g
p:carpet	?L<ITc
p:carri	,aLTc7
p:carrowbeg	?HPKUS
p:carry	^8YRT;
p:carta	7QTEUS
p:carte	OPq8B6
p:cas	>DZI?V
p:casa	B;LYYK
p:case	35BN,}
p:casella	@ESMFc
p:cash	X;C><a
p:cashier	=K?I1r
p:caso	W[.:aE
p:cassa	0>6E>x
p:castle	LMCOJb
p:caught	UM^L@E
p:cave	=J;EBl
p:cd	@><GYU
p:ce	>IVPGS
p:cedolino	;EDOFm
p:cela	]H@JTM
p:cello	=KaN_>
p:cent	PWbT0B
p:center	JM>LIh
p:central	S_WG8B
p:centre	C@QZUK
p:centro	8@L?QX
p:certificado	>B]FZH
p:certificat	aAPA/S
p:certificate	"D[>Mb
p:certificato	<FOGUS
p:certify	GKBNEg
p:cette	%d/VXJ
p:cfa	aKBI@M
p:chair	J<AL<b
p:chambre	Z<X>GK
p:chang	KQ/qAR
p:change	F7a6@U
p:chapel	ANGOEc
p:chaque	?CLULX
p:charg	LaOL4J
p:charge	rH2HEH
p:chat	HLVa@I
p:che	9UTRML
p:check	LQR8SL
p:chemin	KLGMBf
p:cheque	ed68T-
p:cher	P=^JOJ
p:chez	4TRPRM
p:chf	efBP48
p:chi	FM_4_;
p:chiara	CMXK_<
p:chiedere	UEXCb6
p:chien	8=aA[D
p:chiesto	?KG?;e
p:child	dB?:d5
p:children	8HEHYa
p:chimney	KGhLB8
p:chip	=BbJ:G
p:chiusa	ANGJ>_
p:chiuso	5JCAZR
p:chiusura	EI<K2s
p:choos	3fSLIH
p:choose	6G>4e]
p:chose	YUGL=J
p:chosen	5hBJ<W
p:christma	aAEEFO
p:church	fFKB,J
p:chèqu	sILON-
p:chèque	N;D4L^
p:chère	=DaUY<
p:ci	5CRaKR
p:ciao	-1^1UP
p:ciclo	HWRM]>
p:cierre	@:cH:C
p:cimitero	AL@H:m
p:cine	<I7[9a
p:cinq	JCUC<a
p:circolazione	E?JLAe
p:circular	NM<L]H
p:circulation	DK2M@t
p:cita	1:I=eG
p:citation	aHDHAL
p:city	HH8JBg
p:claim	"NK=_w
p:claimant	CH9JRc
p:clarinette	aGBL<N
p:clas	@7a;c<
p:clase	SD9JAf
p:classe	8@2HP^
p:classic	:ZST<Q
p:clause	GOX[@P
p:clean	9W.BQf
p:cleaner	@aJJVE
p:clear	fK3:GD
p:clearance	]KNL>G
p:clerk	<NCLbM
p:client	]EM8BR
p:cliente	CYN;DY
p:clienti	@?TGOR
p:clinic	6B8EaP
p:cliënt	UM]K@F
p:clos	:;COY^
p:close	bOOB'L
p:club	T<:MNa
p:clínica	CHBNJi
p:cm	7D6HPl
p:co	FKaF+Y
p:coach	K9RCg>
p:coast	DLENIg
p:coat	EI9K7q
p:cobertura	^S[82A
p:cobra	PG>Z=Z
p:cobranza	]8?K<Q
p:cobro	a9AOR@
p:coche	ZC1M:Z
p:code	8I6U8w
p:codice	aK>H>T
p:coffee	=G8J-x
p:col	@LMD@_
p:colaboradora	<JLLGb
p:cold	aI<Oa>
p:cole	=T>LAf
p:coli	=I5<[a
p:collect	BbGXBP
p:collection	aM6@GA
p:college	>G[E2[
p:collège	LL?JbA
p:com	]B1GZF
p:come	fR"UTI
p:comedor	Z+4A8a
p:comincia	=LV@a>
p:coming	?T^S>R
p:commande	LG6I=d
p:comme	85>XIn
p:commenc	9M]ITM
p:commencement	<IaBCI
p:comment	8FU?]Q
p:commission	8BQIVa
p:committee	XH<JaL
p:common	3faKF9
p:communication	IM<NJh
p:community	HNANAe
p:como	PZGTa>
p:company	3BS>Od
p:compensation	2A:LBv
p:complaint	7MANDm
p:complet	,AgC:X
p:complete	GD[G<I
p:completion	[aaJ>7
p:completo	=JJNLe
p:complémentaire	*aWLJg
p:compra	+AY@PR
p:compresa	SVXFS<
p:compreso	Va9;GN
p:compri	YJ.AVX
p:compte	EDWP;_
p:compter	>EJYaD
p:compteur	FJ[Ja>
p:comptoir	EDDEj<
p:comune	a6EBSO
p:comunicamo	1JKKDl
p:comunidad	a7H?ZH
p:con	BL>V_M
p:concepto	U48HCa
p:concern	=N:M:k
p:concerne	@FcNG@
p:concert	KL[=EO
p:concession	bHTCF>
p:condicion	DTPC<[
p:condition	DFUJ7Z
p:condizioni	@A<aLX
p:condominio	_H<H1a
p:conduttore	EHYJ>T
p:confidentiality	JO@NHd
p:confirm	"8ZBMd
p:confirmation	BJ7K8s
p:congratulation	6I@JMo
p:consent	GI^F>R
p:consideración	ADaF7R
p:consommation	DLFgF3
p:consumo	^H3FDO
p:contact	K@PCi7
p:contant	dJ?H2I
p:continue	:N<XQa
p:continuent	=gHK4D
p:conto	-X0:Zi
p:contract	a3PY;H
p:contrario	LHKIi7
p:contrassegno	9WNX@^
p:contrat	=HFcEW
p:contrato	D3HYL[
p:contre	[_RC@;
p:contributie	^JL=9Q
p:contribution	TdFM-I
p:controllo	>:a=d:
p:contrôle	<@_B-_
p:cook	KO>NFf
p:coopérative	^K<?;V
p:copertura	BGTL?Z
p:copi	]Ka?S;
p:copia	iB3D8F
p:copie	*]>JEf
p:copier	KNjML6
p:copper	DL_D@V
p:copre	?WC@>a
p:copropriété	]A4JaV
p:copy	CEMF-j
p:cordial	KMBMHd
p:corn	]I7E2Y
p:corner	NY3I;^
p:corona	[<IKg5
p:corporation	ELAOMe
p:correo	2VQRRK
p:corresponde	HVIEf3
p:corriente	[_>C_5
p:corso	)TKJLb
p:corte	bD>IEI
p:cosa	2]T<aC
p:cost	vV,V=5
p:costo	Z>PYV?
p:costume	rFFI?0
p:cotisation	r["BJ@
p:could	a;LM5M
p:couldn't	fCOHH<
p:council	]NFS;K
p:count	WH3HaE
p:counter	f?9Z@>
p:country	:MCATe
p:county	GB4FaR
p:coupon	a?&W5j
p:coupée	VA?EVJ
p:cour	YObUJ9
p:courrier	:Ek;T8
p:course	a5=>[E
p:court	[D>N?W
p:cover	OYaQ0F
p:coverage	JAmE<6
p:coûte	[]?K@<
p:cpr	9=mA7<
p:cr	%59I2~
p:crat	5cDL[A
p:credit	TFNE"a
p:creditnota	JMKOJa
p:credito	-7R?6s
p:creek	>JAM]M
p:cres	<HFOLk
p:crew	:^ANDT
p:cros	:DNJPa
p:cross	RA4JN]
p:crown	^?RFO@
p:cs	>ICM@m
p:ct	:CFPIg
p:cualquier	WDCJ?R
p:cuatro	<C=BT]
p:cucina	:EG=Wa
p:cuenta	VNXYH>
p:cumple	IYYKE?
p:cuota	la;_"0
p:current	AMJAJb
p:currently	@FaHYD
p:curti	EMANLc
p:custom	II@H>b
p:customer	a=3EEa
p:cut	a?;E.c
p:código	^A89_C
p:cómo	W@[>=P
p:cœur	HH?N>k
p:d	F1a@@X
p:d'acier	>WGJF[
p:d'eau	CF8K8p
p:d'effet	AGc?EJ
p:d'habitation	a>>KGL
p:d'hiver	XK9aTH
p:d'ici	<BH?Ge
p:d'octobre	CELKIb
p:d'un	E4=:Xc
p:d'une	EFC?Ki
p:d'échéance	HG@LLc
p:d'être	=gET1B
p:da	IU:Xd@
p:daar	8[A_3W
p:daarna	5MLP]N
p:dafür	BJ3c<c
p:dag	F>ALgC
p:dagen	%,W6aY
p:dagteken	@KXK@T
p:dal	S;aKJC
p:dalla	W;H<C]
p:damit	[cJZ<>
p:dan	E?7KGi
p:danach	JMY9DX
p:dance	dL?KX>
p:daniel	F]UL7L
p:dank	6<I?^O
p:danke	P<MB0h
p:dann	Ta=Y+O
p:dans	J?POWO
p:dare	IJHLJa
p:dass	32KIUa
p:dat	FZYSZ9
p:data	&+LAS|
p:date	eNEDLD
p:dated	5C?G8{
p:dati	:a:LHY
p:datum	h*<<PB
p:daughter	WIQL8Z
p:davide	;FaGCM
p:day	]@2CP]
p:days	N0ZNPJ
p:de	KRM?SU
p:deadline	5G:MHr
p:dear	7HEFXi
p:death	EGEMKc
p:debe	o566&P
p:deberá	CE]]a0
p:debit	"~GII4
p:debt	hB<AR9
p:dec	L;=E;a
p:december	^i88(H
p:decid	FLIL=a
p:declin	eHBC;P
p:decorrenza	0:rAQ;
p:deduct	HU6J>_
p:defunto	^DIH?K
p:dei	B66:p@
p:dein	/W0Y;f
p:deine	9_LB4c
p:deinen	aBDMGL
p:dejarlo	8C.m>9
p:dekk	@GaB=P
p:del	a=J4XR
p:delay	<JAL>l
p:delen	QM>CTN
p:delight	:KFJHf
p:delinquent	EHHM@e
p:deliver	@<H9Ch
p:delivery	K>3?R_
p:della	V9MB<^
p:delle	S-/;aa
p:dello	M=<C=d
p:delphine	DJaK?K
p:dem	RZO;HP
p:demand	qE@LC3
p:demande	;?FD5j
p:demandé	@DZARO
p:demeure	eGZ>B?
p:denise	BI9MX_
p:dent	;aIOMS
p:dental	WEQF5W
p:dentro	V?7A2g
p:deposit	h5F@EI
p:depot	NK9JTZ
p:depui	X;L6KY
p:depósito	7>8H>p
p:der	>=@HaZ
p:derecho	6;=L?m
p:dermot	@JFNh=
p:dernier	aQYT(>
p:dernière	8_nF>4
p:derrama	]V/B&K
p:derung	GKGOHd
p:des	I4F<_X
p:description	)=DLEy
p:descrizione	IJHLJa
p:descuento	iCEI@:
p:desde	VDRD/Z
p:deshalb	W7;H_K
p:deshkar	YM@MBR
p:desk	L;MY^F
p:despué	9XSCXI
p:dessu	[JE>aD
p:destino	;EbK7O
p:detail	+BIFNl
p:deuda	XA=C?T
p:deux	Q3R@ZM
p:deuxième	]J6=:_
p:devant	>_ONBJ
p:deve	2E^=2a
p:development	ZMCI>R
p:devez	^J9D>Z
p:devi	OB;CYR
p:devolución	+27E/|
p:devolver	?C@^6]
p:devuelto	O>F@@a
p:deze	c51;[H
p:dezember	a^3B/I
p:dhr	;BVH>T
p:di	ILCAaO
p:diallo	CG9MCo
p:dice	_O1?=R
p:dicembre	j27=0L
p:dich	6TU]?L
p:dicht	DL8MCk
p:diciembre	l7M14F
p:did	ZDSE<M
p:die	HRJ9ZS
p:dieci	8[DPYG
p:dienst	?CKG?d
p:dienstag	9G2Cj?
p:diese	2B5Gc^
p:diez	Z>0B3e
p:difference	Ke<I@D
p:different	5G=Td;
p:diffida	^J=IEQ
p:digital	YHIL?a
p:dinero	YF:a-^
p:dinner	7?]:3h
p:dir	T4[@QI
p:dire	8X]V;F
p:direct	2oDLDN
p:directly	6LHNCl
p:director	-D;IZp
p:diritto	PCJ<g7
p:discharg	e?DOLH
p:disclosure	DMBLHf
p:discount	:CaMHU
p:discretionary	XC?ONQ
p:disfrutar	HGBNi8
p:disponible	SHID:[
p:distribution	:KNNLb
p:district	FH?GZT
p:dit	NP(PPa
p:dite	9I9kX0
p:dividend	";=J]w
p:dix	>XTGVI
p:dlamini	HKBNDh
p:do	FO<NYY
p:dob	<B_G3R
p:doc	NF@JCY
p:doce	BFW>@a
p:dock	?K9D]S
p:doctor	RF4CUX
p:document	K?YCSK
p:documento	N>Y=ZC
p:doe	@QHHXP
p:doen	)a%aF[
p:does	T[P3KR
p:doesn't	hB=Ca.
p:dog	[SX:1J
p:doing	1K6Waa
p:doit	BG4FU[
p:dollar	E>aD4R
p:dom	DI<K;o
p:domain	U3[40M
p:domicile	@G5DeU
p:domiciliación	^a>D>8
p:domiciliër	aV9Z><
p:dominio	6>P]@H
p:don	Z4@8T]
p:don't	]YNZ3K
p:donc	CPX6OW
p:donderdag	?D=B;m
p:done	TKS2OJ
p:door	MR5UWO
p:dopo	:9EBaa
p:dos	<BP2Sa
p:dose	,9/FOu
p:dossier	J,7=Vc
p:dott	.;cB;[
p:double	PEV<]B
p:douze	6=aO4T
p:dove	<^QKDJ
p:dovuto	bFFJCM
p:down	V7CR'[
p:dozen	BL9LJj
p:dr	64N>Tf
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	D@8G0n
p:drei	T0UCc>
p:drie	]QaB4D
p:drive	7GBDgJ
p:driver	I?aFMP
p:droit	AAe^0@
p:drop	ZA4F9[
p:dropp	BE9LYd
p:dry	PBBG2h
p:ds	JLFN@f
p:du	;U[>[H
p:dublin	ENGM9j
p:dues	X?;EVJ
p:duración	/JqL38
p:durata	0;XG4X
p:durch	5C;ZeQ
p:during	XYRI9L
p:durée	9=lOU4
p:dus	PTS07d
p:duty	eA>G3E
p:dwayne	CIhMG:
p:dès	6ACEjG
p:débiteur	0CFNJp
p:début	2CcILG
p:décembre	a.7?QP
p:décompte	?@7EX_
p:déjà	J>K?Ca
p:délai	@H/ASe
p:délivrée	:LuJH-
p:démarche	BWDI=^
p:déménagez	?L:];X
p:départ	:JY?]?
p:dépôt	PCAD4d
p:día	=Z:1*t
p:días	[5a:HF
p:dû	m>1>7J
p:e	DVX>RM
p:each	^?PW>I
p:early	UBUF/U
p:earn	6>_EYF
p:earning	>IENJh
p:east	7I:LNs
p:easter	4G;GOo
p:easy	MI2I[M
p:eat	9MaL;[
p:eb	LNSN@S
p:edie	GOHOIc
p:edificio	F@GG]N
p:een	4EMSWV
p:eens	3J74jL
p:eerder	EISJ6c
p:eerste	S(O1%c
p:efecto	J[~G0"
p:effect	8CJH=n
p:effective	@5m9/F
p:effetto	HFgLL:
p:egregio	<JLHaQ
p:eigen	Ih.GCJ
p:eigenaar	6JoKH5
p:eigenanteil	p>[GD.
p:eight	ZGXJ;I
p:einddatum	;96a=b
p:einde	=]5DaC
p:eindigt	@>]P8Q
p:eine	A?W0Ce
p:einem	A>OL@d
p:einen	'Yh1Z<
p:einer	:F';eQ
p:einfach	aO=S9M
p:eingang	M:UB<W
p:eingegangen	^B>A6[
p:einladung	HLXIb>
p:einmal	WSWY7C
p:einschließlich	;Z;>]N
p:eintritt	CO@MFd
p:einzuzahlen	@IZGYD
p:ejercicio	L=hI;=
p:election	HD>Ih;
p:electric	,FVIGm
p:electrical	@LjKD>
p:electricity	d>>K>E
p:eleven	9GdESJ
p:eligible	9KLMFh
p:elke	EHj;G>
p:ella	BKZM]?
p:elle	6;fENE
p:elm	UJ;N=a
p:else	LCR>ZP
p:eltern	]AL6FS
p:elternabend	>E=GcA
p:email	1DGHYc
p:emergency	UJ:M>e
p:emessa	3CTL@a
p:emil	a<^@7B
p:emisión	hEGJ;<
p:emitida	X>9E@b
p:employ	UJ6MPZ
p:employee	5G#J@~
p:employer	/<R?cY
p:employment	,D;CZp
p:empty	[K>CA[
p:en	=MFJ_W
p:encargo	_C@J>P
p:enclos	^7&CQ^
p:encore	j;0?Y=
p:end	PIbK>E
p:ende	0H7Z_S
p:ended	:JPFS_
p:endet	8CTROM
p:ending	-uS>V>
p:ends	R.QSPK
p:energie	GHDMHa
p:energy	7SXC8b
p:enero	]dX,+9
p:enfant	E?OI;f
p:engineer	Na2JXD
p:enjoy	=_<GJ^
p:enough	:I0lV<
p:enroll	bBEJ@K
p:ensuite	AH4a?P
p:enter	WDZ?EI
p:entonc	IC=DS]
p:entrada	[GcMQ2
p:entre	?:::Lp
p:entretien	Q[7Fb9
p:entri	XK<aS4
p:entré	JDbEV;
p:entrée	7JbF8L
p:entsprochen	GHINMb
p:equipment	8aa8aE
p:equipo	ADCL>j
p:er	V6EKXQ
p:era	V??<*o
p:erfolgt	@BKEXR
p:ergibt	Y9@GD[
p:erhalten	G3IM@a
p:erheben	AEAG=g
p:erinnerung	L5)X/o
p:erneuert	@MWY6N
p:erreur	UMS=.R
p:erst	aC?I8Q
p:erstattung	8IDJFi
p:erste	^OQB/S
p:ersten	aU[B0I
p:erteilen	EGLKKa
p:erteilt	iN[F:3
p:es	9CNDBg
p:esa	?hCKG=
p:escrito	ACU@f9
p:ese	TOI<VL
p:esito	W=e@7@
p:eso	<AUICb
p:espera	ZB5?k.
p:esposito	SKFM@]
p:essensgeld	cPCKK?
p:essere	DL7I3n
p:esta	-[]?GK
p:estado	BQdCEO
p:estimada	?4TCaT
p:estimado	(:aB1k
p:estimat	m@5I]3
p:estimate	TE3K:d
p:estratto	@HMKBd
p:está	MWWR%R
p:están	5B;@Wh
p:et	H:cM;L
p:etwa	WD81WM
p:eu	[A9B<Z
p:euch	BHTW?V
p:euer	eH_G?6
p:eur	rb"E5>
p:euro	z[/NE6
p:europa	DIfEFD
p:even	T=T3NQ
p:event	6LELBd
p:ever	FLDV=a
p:every	/;6Ya_
p:everybody	6I@M^U
p:everyone	0GX_;W
p:everyth	LD@HO^
p:examen	cDWL]/
p:examination	oF4J1?
p:example	,FYR&W
p:exces	K=YJ<V
p:exchange	YL;KRH
p:exemption	>LaMWD
p:exigible	i96DPE
p:exp	=HZL=N
p:expect	5H=Aw+
p:expedición	3>lG78
p:expens	+f;JDV
p:expensa	g<=KFB
p:expir	[3i=;>
p:expire	.Y^XZ6
p:expiry	P3kC.9
p:extend	">kU&O
p:extension	eC8DU@
p:extra	[M:<2Y
p:extract	GMcNKE
p:eyes	7[;HRX
p:f	VIV:;R
p:fa	5RNRSN
p:face	<ImMK4
p:factura	UN3>)f
p:facture	pP+D7E
p:factuur	W@Z@?M
p:factuurdatum	Y@TGEK
p:fahrzeug	CDZJ>N
p:fail	PKWId7
p:fair	>M=_Da
p:fais	;CJBcG
p:fait	7;VLUQ
p:faktura	R74A4Z
p:falegnameria	cGU>DC
p:fall	_5@>IR
p:fallen	FQUL=Y
p:falta	eG4<RF
p:faltan	aJGB^=
p:fam	2CgA8C
p:famiglia	:WF?0k
p:famili	aF-HSP
p:familia	QDRK?W
p:familiar	CHaLIK
p:familie	E9UT%[
p:famille	5FLPC]
p:family	V0Y8^>
p:far	aJFD8S
p:fare	C9QLSX
p:farm	MCaJ3H
p:farmacia	EKAL?f
p:faro	DH@NDj
p:fase	>J8L@m
p:fast	NTU@DR
p:fattura	b%47?Y
p:fatture	7G8KBr
p:faveur	DL;>:c
p:favor	L46@0o
p:favore	b98>3L
p:fd	?NZNLL
p:feb	WZ9H<K
p:febbraio	P;4ZGV
p:febrero	[YOO==
p:februar	YXEO9L
p:februari	TT1c-J
p:february	:8?_>k
p:fecha	aFTC=E
p:federal	bFBMKC
p:fee	dXOFE>
p:feeling	:JC]b=
p:fees	f^6>#E
p:feet	@K@Le?
p:fehlen	H?;A]W
p:fehlt	nF;C<:
p:fellside	CCNN?f
p:femi	@JGN6m
p:fence	U?XG:K
p:fenland	D>FM>l
p:fenna	I:cAQG
p:ferien	EMDJ;g
p:ferme	JS?NWM
p:fermeture	DG9E:k
p:fermo	=W=COU
p:fermé	LNAObD
p:ferrand	AJKD=_
p:ferrante	JM@N>m
p:ferrari	=JEMFi
p:ferreira	HJKI<_
p:ferri	l:@I?8
p:ferry	UJ_JC>
p:fest	J?]H=S
p:feste	@K?I<l
p:festgesetzt	s:;J<<
p:fetch	Wa>KY<
p:few	09BEQj
p:fiat	GECN@m
p:fibra	LX@[9Q
p:fiche	BIDMCd
p:field	RE6?aK
p:fiesta	@K@GDg
p:fila	23X8&k
p:file	SVDT:R
p:filed	;KCD^a
p:filing	XL9MKc
p:fill	Ke0V+W
p:film	Jc[F;>
p:fin	D5YKWI
p:final	9YE?Q_
p:finance	e>CL>?
p:finanzamt	@HBKHl
p:finca	6T;J^_
p:finch	8^HK=Z
p:find	[II@>V
p:findet	3D,?Ll
p:fine	a>4M^B
p:finger	QaXZG8
p:finish	I]R@JL
p:fino	?SPL=]
p:finocchi	GV7M;]
p:fire	'9^BWK
p:firma	6W]ZAP
p:first	^P8>BZ
p:fiscale	U@=KDa
p:fish	AGaI9X
p:fisioterapia	4@6@Rc
p:fitnes	=LeD?I
p:fitt	1BO<=l
p:five	^=aA%A
p:fix	1Dh9CF
p:fixe	DJNY=a
p:fixed	R9sMJ*
p:flat	aHZ3S<
p:fleur	ELBELd
p:flexible	7J3GfG
p:flight	LD4EIf
p:flood	@ALH6k
p:floor	<@IJIh
p:flower	MMEFaB
p:flown	aFcK=9
p:flue	YK:NGW
p:fois	h0/@_G
p:follow	^0HNEV
p:fond	dI5@aB
p:fondo	L_=Ja>
p:food	8BZF^D
p:for	VP=POP
p:forfait	HU?c0I
p:form	BT:Oq9
p:forma	CiCE?B
p:formula	=A6SFh
p:formulario	;IT=UU
p:formule	-cX40W
p:fort	aE6]>P
p:fortnight	_HaIW2
p:forward	K]EJ]<
p:found	CEaJ=K
p:four	W<ZBGK
p:fr	TM5RdE
p:frai	^3SQ3M
p:frattempo	BC@_AO
p:frau	AMT<H]
p:free	?H0ABu
p:freeze	P:?F;d
p:freezer	CJDM=e
p:frei	HY@MH]
p:freitag	7J?IXZ
p:fri	=A3AaQ
p:friday	GP@AP^
p:fridge	0FPGaG
p:friend	T;RD(Y
p:from	?HVHKY
p:frozen	]NJJ>J
p:ft	a@THN:
p:fue	VJaVD?
p:fuel	OZ<LDX
p:full	M5fOQ=
p:fully	3JD?Zn
p:fumi	<=aDg7
p:fund	cSAE>G
p:funeral	cMLI@?
p:fuori	<FHI9f
p:furniture	AFDMHh
p:further	2ELSYZ
p:fx	EJ9NCn
p:fz	>GaKHO
p:fähre	>L>I<j
p:fällig	N<6<UT
p:fälligkeit	M;8b9O
p:fälligkeiten	egBL@'
p:fällt	GK?MEf
p:février	Wa?G^7
p:fête	A?U?VL
p:fünf	?G_E9S
p:fürs	2DYBU_
p:g	KUR@(V
p:g'day	>JCKYZ
p:gaan	[16aNM
p:gaat	SaPZG>
p:galette	8:>GLf
p:ganz	<EVF[D
p:ganze	>CRX:X
p:gar	?I6];a
p:garage	aNDK4P
p:garanti	>XaHV>
p:garantie	?;o51L
p:garantía	>=YCCR
p:garanzia	7D*BRe
p:garde	EGTF=]
p:garden	CUC=aV
p:gas	,PQDaN
p:gasto	a?FD?P
p:gate	CP^=ZC
p:gb	CQ^7BN
p:ge	?FbE*_
p:geachte	T3M?GY
p:geb	=AQI:a
p:geben	AWP[6L
p:gebi	KN_N=F
p:geboren	9FSJ6c
p:gebühr	U3ZQ6W
p:gedaan	FM6J:n
p:gedacht	AI?H>j
p:geehrte	HRNC7[
p:geel	FKAI5m
p:geen	D9C_OT
p:gegen	9H:A[a
p:geht	5_([h:
p:gekauft	?DgIA:
p:gekocht	JGbKBB
p:gekregen	QbN>[8
p:gekündigt	3@cL.I
p:geld	19AXS[
p:geldt	^?PJ>S
p:geleverd	7>WIZZ
p:gelijke	Qa@E:F
p:gemachtigd	;jGNI8
p:gemeente	@ATB+k
p:gemeentelijke	HKHNKa
p:gemeinde	5C7IcH
p:gender	GJJN?g
p:general	9AFFaJ
p:genitori	C;1FdE
p:gennaio	X_SFJ;
p:gentile	:E]8Ga
p:genügt	HFZD8X
p:geom	FFUK?V
p:geprüft	G8VEa=
p:geraghty	ILFNLd
p:gerlinde	7cIK:D
p:gerät	DLGKBb
p:gesamt	OT:@9S
p:geschlossen	@B>X_I
p:geschrieben	IHbC@E
p:gesine	aUJW,J
p:gesloten	AIXE:^
p:gesperrt	;<=J5p
p:gestorneerd	<<>KDn
p:gestrichen	WKGJaA
p:get	/3KO"u
p:gets	bD1DSI
p:gett	5D^GIR
p:geven	;ESWd5
p:geweest	BJXa>G
p:gewesen	5BaICa
p:gewohnt	;GF<Fa
p:gewoon	B[2_VC
p:gezahlt	J9BELa
p:gezin	3?F?Xd
p:gh	?GXMB[
p:gialla	AJ>a7V
p:gibt	-AZ1<k
p:gift	+9hT2K
p:gilt	-YNP^J
p:gimnasio	?TMHBT
p:ging	>J>?:l
p:giorni	20V1SX
p:giorno	]9XX0E
p:giovedì	A?a@OT
p:giro	aEDLa:
p:giulia	?>IJ]I
p:give	X>NOCN
p:given	W7V9X=
p:giving	%]:ASf
p:già	bM4=^>
p:glas	>GaM<H
p:glass	GL:GIb
p:gli	;;K6Eh
p:gm	KKIOIc
p:gmbh	=C2H:x
p:go	_N;UMH
p:godelieve	aG5D_?
p:goed	5L]@9a
p:goede	RI@N[K
p:goes	L]<OWF
p:goff	NIFM:a
p:going	);bZ*V
p:gold	=a*Z<a
p:gone	NV.W(d
p:good	DEc;HM
p:goodbye	;L9MBm
p:got	9AFOX]
p:gouden	GLFNAc
p:gov	=JBI:i
p:govern	>LGNJi
p:graag	aWNYD<
p:grab	?Ji?:@
p:grace	RKYZ;:
p:gracia	U2c2RF
p:grado	EK>NEi
p:grand	AG6Y;d
p:grant	??PF7e
p:grati	@W1DPc
p:gratuit	5>QjX6
p:gratuita	,C2bXN
p:grazie	d7;@aA
p:green	=<jB;D
p:groene	@F@K@f
p:gros	:BcK;V
p:ground	XF9HQM
p:group	ZA9LWK
p:grove	RH=N7d
p:grupo	7B9I2v
p:grüezi	IMcLIA
p:gsm	AKGMMe
p:gst	dT?G4P
p:guarante	;GaLW=
p:guarantee	@J^IYB
p:guest	4E7Ji@
p:gunsten	V0/B;X
p:guten	6QIG:d
p:guthaben	%R:>]m
p:gutschein	,CZ5^@
p:gutter	@=:IY_
p:gv	LMmMK/
p:gwen	,@PIV[
p:gültig	F:h[28
p:h	DBM2Q_
p:ha	FO73Pf
p:haar	4ATYON
p:hab	XJ_B>=
p:haben	RLCD%d
p:habitant	LNTN<]
p:hace	:O6L7h
p:hacer	2C2XYW
p:had	jIaT=0
p:haga	6AQLHa
p:haggi	<KCHJg
p:hai	<ZGc/E
p:halbjahr	:I]Oc7
p:halbzeit	GLFKaB
p:hale	^I>M<Q
p:half	t93B9N
p:hall	L>QMe@
p:hallo	R4c7@M
p:halv	oVAK>)
p:hand	V@<RC]
p:handl	R;GMH_
p:hang	aGb>;?
p:hannah	KK:NGi
p:happen	iW45MJ
p:happy	[Hbd38
p:hard	L@8[PS
p:harold	4DYNJi
p:hart	?NVMKV
p:has	RAR7E[
p:hasn't	]HbB36
p:hast	=^VDb6
p:hasta	O5Z-OQ
p:hat	2ZO.Qa
p:hatchback	AJ]L=O
p:haus	S=8Cj:
p:hausrat	ZY6EHE
p:hausratversicherung	JNaL<P
p:hausverwaltung	8Y=I<f
p:have	7SSAcM
p:haven	aI?Ia4
p:haven't	><k8a5
p:having	:ITK:a
p:hay	bDT9W8
p:hb	<ANFC_
p:he	QH5=_L
p:he's	PNYF[?
p:head	jQPFQ,
p:health	2@^E_F
p:hear	4@;cR[
p:heard	aGaDO2
p:heat	C?dWCF
p:heb	e@aGa&
p:hebben	TL@PWN
p:hebt	R5PBUQ
p:hedge	MHWM?T
p:heeft	=g86XN
p:heer	*:LB/s
p:heizung	TF=JBa
p:heizöl	T<DMIT
p:hello	8Nn?d4
p:help	->Y?Jh
p:hem	LFV?NU
p:hemo	96FM1h
p:her	bDLL;L
p:here	B<FJQ]
p:here's	;VR@aF
p:hereby	TMCMc=
p:herinner	VD;L@b
p:heron	DLSNDa
p:herr	GCh=QD
p:herrn	;GJI/p
p:het	PY:[ML
p:heuer	>G_BFO
p:heur	H:FE:e
p:heute	Za9A=H
p:hey	W@S<NI
p:hh	MNbOO?
p:hi	A<WCcN
p:hier	5@Xa/H
p:hierbij	[AaB<?
p:hiermit	MDYB=O
p:high	P]:IZC
p:hij	3ZaYT3
p:hill	CKFJEf
p:him	XH5D1b
p:hire	r7NHN9
p:his	_D0<1]
p:hiver	FJKJ9b
p:hiya	DFbI<N
p:hm	;HWMAU
p:ho	_MS=0S
p:hoa	iJGLT4
p:hoeft	.]aR#S
p:hoekstra	=B]F;Q
p:hof	?G:JBk
p:hogar	R1:AAq
p:hoi	W4a9%S
p:hoja	DH<K<q
p:hola	46a6PY
p:hold	a4C7JS
p:holder	9C]A3P
p:holiday	M;E@YU
p:home	N=;/eW
p:honda	HM7NMk
p:hope	8<fE8O
p:hora	4G]CVJ
p:horario	HJRN@a
p:host	9a^IF>
p:hot	PF6E2_
p:hotel	*8.Cv6
p:houden	,i_9FH
p:hour	5UP@Qc
p:hous	O[,HFW
p:house	aLF?UF
p:household	M;4HVb
p:how	=Z^DQG
p:hoy	RaCKGD
p:hr	0F6I:z
p:hrs	DYQJ>T
p:hst	6[NNJX
p:ht	=XCM^C
p:hugo	5<:ZVa
p:husband's	=KIOIg
p:hut	[=7;_B
p:huur	@H<9Eo
p:huurcontract	>EEJ;j
p:huurder	>EEBdP
p:huurt	;@mDS6
p:huésp	AKIOJe
p:hx	EMaOJF
p:hábil	E==DWa
p:höhe	OU2=_J
p:i'd	eF7YD?
p:i'll	_EL[/D
p:i've	_E]H_*
p:iban	c46GZD
p:ibarlucea	R;JF@Z
p:ice	VK@I7Z
p:ich	[MaLR7
p:ici	AE:G?k
p:id	,7b<[I
p:idea	=L<lS1
p:ideal	>EDEFh
p:if	a6*jDL
p:ignore	;UFNA^
p:igual	OV4S2[
p:ihn	[];A)Z
p:ihnen	W3hP.?
p:ihr	9YLXYH
p:ihrem	8Zb?OG
p:ihren	=Gc5XN
p:iii	<HYKB]
p:ik	a<59g0
p:im	@L^UUA
p:immer	QT5>ZK
p:imola	MLcMK>
p:impaga	hI[:97
p:impayé	jB]JG3
p:impayée	WJ9<DZ
p:important	8FBNIn
p:importe	;aO?]V
p:importo	_:B8CO
p:impuesto	CWBE8_
p:impôt	U9WLET
p:in	QL?IWT
p:inc	?M6JAr
p:incasso	_^COD8
p:incl	Wa5A>O
p:inclu	VF=EEa
p:includ	Y[[BT7
p:incluido	:XUXAK
p:income	<B8EHj
p:index	2<aFRI
p:indicando	7B^EXG
p:inform	eMYOA7
p:información	CJ@[=_
p:information	4>^A/T
p:ingang	IHcHGA
p:ingangsdatum	C>pE?2
p:ingreso	BACJDe
p:inh	@A>J^T
p:inicio	S4c:6>
p:initial	YGiLG7
p:inizio	1GTHWL
p:inkl	ac,N)E
p:ins	7U][M@
p:inscripción	NC^B[4
p:inscription	;KKNJh
p:insieme	8JZ<cA
p:inspect	<>WFKQ
p:inspection	<YPHJR
p:install	1<eG;M
p:installment	f<WH:C
p:instalment	ieHJ2)
p:instead	1B_JTK
p:institution	*CcA?g
p:instruct	EJ9HHj
p:instruction	;QAH4g
p:instrument	<KAM_J
p:insur	4A]G@S
p:insurance	J8e??I
p:insurer	_D?DaO
p:int	R36G?]
p:interac	aFKN]:
p:interessi	=EJNAj
p:interest	N7GB?a
p:internet	89RJ=k
p:interruption	^NIL@L
p:into	W;DeS8
p:intérêt	/k9J[<
p:inv	P;=J4^
p:investment	;E7LHm
p:invierno	>H8F6l
p:invit	<M_LVG
p:invitiamo	]BoE30
p:invoice	k;;F5M
p:inès	W]OIB<
p:io	aJIA5[
p:ip	BHHNLc
p:iqbal	IL;OJl
p:iron	a@BM?P
p:is	[GR>ET
p:iscritto	9Aa:KJ
p:island	9G@LHl
p:isn't	MBGBg@
p:issu	_7REME
p:issue	aH_c*6
p:ist	bKTBM@
p:it	aEHRS?
p:it'll	8KZDMO
p:it's	SUc3o#
p:item	T-OAVL
p:itemiz	5LJNAn
p:its	LFA>O[
p:itself	T<0_BP
p:iva	BX4PSX
p:j	(7ZD/d
p:j'ai	KHC;7f
p:ja	,aCO^<
p:jaar	.HIUFa
p:jaarafreken	JL<LFk
p:jacaranda	AE?DO]
p:jahr	KSOa3O
p:jahre	F4QEUT
p:jahren	<QfB;F
p:jahresabrechnung	IL>J]O
p:jahresbeitrag	YKAS;M
p:jan	f>1I@F
p:januar	[Z9B9O
p:januari	OCS@+c
p:january	Jk(A%N
p:janvier	ad=8,D
p:je	K^K>HQ
p:jens	S5YCUL
p:jess	DCMPOd
p:jetzt	KF8Ej;
p:jeudi	VE:AXU
p:jeweil	TaLJL?
p:jo	V]YG<?
p:job	2<8H5{
p:john	=L?MFo
p:join	*C>>Uf
p:joint	W?i3U2
p:jone	:H]NLU
p:jonte	aJDL^:
p:joseph	AKDOHc
p:jour	-GXHQ_
p:journey	RE:ME]
p:jouw	@9::=q
p:joven	IKTX[?
p:julie	LF7MMk
p:julián	=H:MDn
p:jullie	,HV9aL
p:june	FB>H9n
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	a4Q8VA
p:juror	AM?NUW
p:jury	;J2E]a
p:jusqu'au	IWSX.Q
p:just	7aaUKK
p:jährlich	=_]QE;
p:k	JPU<"^
p:ka	AJ5MDq
p:kaart	5OH5_N
p:kaartje	>F0[1a
p:kan	b-H&TQ
p:kann	dJRD>?
p:kantoor	DH9HW]
p:karim	EJ>I>j
p:karte	3Fi9S>
p:kassel	;?=FaZ
p:kassenwart	OC>GO]
p:kaufdatum	<DmC<6
p:kaution	]<<Jd;
p:kd	:=PE?]
p:keep	GaXTQ?
p:keer	k]aBE"
p:kein	nLU8O,
p:keine	A8Ma'Y
p:keinen	eX[A3;
p:kennel	8KMGDb
p:kenneth	JNHODa
p:kennzeichen	5ZMI;Z
p:kenteken	38a>.Q
p:kept	WN^WE>
p:kerbrat	GS[H=P
p:kettle	;^FN@X
p:kevin	DHdIBE
p:keys	K]YF5S
p:kg	?6Z?SV
p:kia	F=?ES_
p:kids	FG2GWc
p:kiezen	i0Be98
p:kilo	NMcOKB
p:kind	>BPa,^
p:kinderen	KFAKAg
p:kindervreugd	=LLOMe
p:kit	7ERHdF
p:kitchen	=A^=*U
p:kl	7DZG;T
p:klaar	a32XGS
p:klant	XU2A^G
p:klantnummer	aJ=LBV
p:klasse	KLCM6h
p:kleine	?GaIWF
p:klp	JMaMMB
p:km	MNQ;i7
p:knee	ANBOJe
p:knock	LLH@Xa
p:know	9?PQM[
p:kom	VDFF4g
p:komen	4:a7Aa
p:kommt	,R[EKW
p:komt	GZY9JJ
p:konto	LI[/QN
p:kontoauszug	CMENIe
p:kopie	W8EKJR
p:kort	:?hBZ/
p:kost	KX@ZAO
p:kosten	=6X>RZ
p:kostet	Ya)iW(
p:koud	DJ=I6l
p:kowalchuk	PAaJCE
p:kowalczyk	CK]L>K
p:kr	|0S>'#
p:kraftfahrtversicherung	aBCKFF
p:krankenkasse	Gl4?7?
p:krankheit	FIVJ>W
p:krijg	QC1GXZ
p:krijgt	"+A8S|
p:kristof	FLJMKa
p:kropp	PJ^L?F
p:ks	?]XMEC
p:ksh	t;0@%H
p:kt	IMGOEd
p:kundennr	?BJONd
p:kundennummer	HA=IBf
p:kunstpa	ES=DEa
p:kunt	l>30FP
p:kurs	FHFLkD
p:kurz	4DfP6I
p:kw	6FVK;a
p:kwam	bEGF<P
p:kwartaal	0sFFX,
p:kx	QHeCZ7
p:können	MB[I?U
p:kündigen	bEVF6K
p:kündigung	(OC?Tb
p:l	=+VJ=i
p:l'abbonamento	IAE?3g
p:l'abonnement	MTN]I=
p:l'addebito	US@DRK
p:l'année	a8<JPN
p:l'avance	?GUEUP
p:l'hiver	KN?MHe
p:l'importo	8HYF>_
p:l'ordre	]L@<TA
p:l'échéance	;If>LB
p:la	aQAUMF
p:laat	;<-aRX
p:laatste	-7VS^J
p:label	MI]AZ<
p:labor	8EBKEl
p:laboratoire	>>FNGh
p:laboratorio	PI^K@D
p:lac	JI_L]<
p:laid	fIZL:7
p:lambrecht	=B>M>p
p:lamp	=@3KXb
p:landkrei	VI8LGT
p:landlord	FDaTGI
p:lane	HD3CTh
p:lang	*V^?&W
p:lantern	9G=I6r
p:laptop	ICHJ@_
p:larch	?FPLFZ
p:las	EUD'aM
p:lassen	9I9Y7k
p:last	KHU=PR
p:lastschrift	5gFR1K
p:late	XH0:TR
p:later	AO"XHj
p:latest	3@4EIw
p:laufzeit	,UfW13
p:laut	a<:Kj4
p:lave	HJ?MId
p:lavori	6F=EGk
p:lavoro	4GBE^O
p:law	?EAY[P
p:lawn	>F=F?k
p:ld	<K?OHi
p:learn	FK?J=j
p:lease	%3ZTMW
p:least	=F:a[P
p:leave	8MIUaL
p:leclerc	THdJH?
p:lectura	aI7M>K
p:lee	ENLNKa
p:leed	<K:KdJ
p:leest	DAnF>1
p:left	9N~5@3
p:legal	9D]EXQ
p:legale	JJ<WH^
p:lei	[<?L5_
p:leider	X;6CbD
p:leistung	DJcFCB
p:lemon	9MBa<U
p:lena	<EdJA@
p:lens	<B[Jl1
p:leo	RL?Ee=
p:les	VL1>XU
p:lesen	CJcQ4R
p:less	KK1B.n
p:lesson	bZ'JCE
p:let	g<YdK+
p:lets	?Ma[C>
p:lett	9JTL;[
p:letter	aW0QPI
p:letting	=J6LEp
p:lettre	;AM<2i
p:lettura	EI7AeD
p:letture	AK8L8r
p:letzte	A:a7,V
p:letzten	4EP;S]
p:leur	9ETJYO
p:level	^@XG=E
p:levy	i41@0D
p:lezioni	h>DIR>
p:lf	ELDNMd
p:li	4G7@T]
p:liability	ZNbLI:
p:liable	nL@KB5
p:libero	=>^AZJ
p:library	L?I;^L
p:libre	BK7S_N
p:libro	:a.AYO
p:licence	L2KSB[
p:license	N?bJDC
p:lid	=OLaCM
p:lidmaatschap	LJ@[C[
p:liebe	SLC3FZ
p:lieber	a8a<O>
p:liegt	,3j71Q
p:lien	GHZL^?
p:lieu	;bD=[J
p:liever	)RQwB"
p:life	?7a?KO
p:lift	]ODL?S
p:light	0FVG9a
p:ligne	^@;<AX
p:ligt	7IRBaL
p:like	BaYNR@
p:limit	_?bD3K
p:limpieza	PaEGB@
p:lindenstraße	INGM;g
p:lindqvist	7>JJ4o
p:line	C5*7Zg
p:linea	GQFG9a
p:linge	FH=LGh
p:linie	Z?5A;^
p:link	K?I[XF
p:lis	CK=Nj9
p:lisa	aGIMTA
p:lisbon	IN>NCd
p:list	,<RRaP
p:lista	>GQAaM
p:listo	SZ8^5F
p:litr	aEBJ?O
p:little	S8R>=Z
p:live	LHP>]M
p:living	FKUM=a
p:livré	>GYL9i
p:llega	RVSYX4
p:lleno	HGBNi8
p:lleva	>[aNF@
p:lm	:KENJm
p:ln	=J>M@h
p:loan	P/W?eA
p:local	0>/>.~
p:locale	HFCGEe
p:locataire	>=c[>=
p:location	U3TRBO
p:lock	KVZ@UD
p:loculo	EDPF=_
p:lodge	8aWM>H
p:loft	JL=KKd
p:logement	NC<[=a
p:lohn	A=dGFD
p:loket	^GKJ<F
p:london	aM^M;=
p:long	9U]Aa>
p:look	O9i;CE
p:loonstrook	UC=IBa
p:loopt	0Gaf,@
p:looptijd	<;dd/<
p:los	FK+@mQ
p:lost	PAWG7Q
p:lot	f45F.Q
p:lots	dH?M^9
p:love	H=bOQA
p:lovelace	=ImJI7
p:lovely	2H_AVL
p:low	M<WG<R
p:lower	XG4HJT
p:lowie	AD>MAl
p:loyer	D[,U.a
p:lr	JNBNEf
p:ltd	+e6D:f
p:luc	>ESIaK
p:luce	LLdMK@
p:lucia	;L=F<h
p:lucky	=LAM?j
p:luego	=?=KNf
p:lugo	MLcMK>
p:lui	ABTS>Z
p:lun	FJ7K:g
p:lunch	AD4CaL
p:lund	A<KF6e
p:lundi	7GQAh=
p:lune	6@OCVa
p:là	cNMOR9
p:länger	HD:K@k
p:límite	C>[K<S
p:línea	(]P:aF
p:líquido	76DKHp
p:m	/aIOVR
p:ma	G>I:%u
p:maand	QKOD+[
p:maandag	LH>MYQ
p:maar	d>T8TF
p:maat	:J@CRh
p:machen	=EMDNa
p:machine	FEc?UG
p:macht	a@39EQ
p:machtig	acAH=3
p:madame	>?N;Lc
p:made	ZZC@XA
p:maes	]EaJ<@
p:maestro	>G@M>m
p:mag	K=SY.W
p:mahnung	?VKB8^
p:mail	/8WQWR
p:mailtje	A:;ET_
p:main	U?W=SG
p:maintenance	rB:T69
p:maintenant	=FCKbL
p:mairie	CMKMJa
p:mais	[HN@=T
p:make	E=V4?b
p:maken	N8W=NR
p:making	SL;KVR
p:mal	VDRI7V
p:male	?H8Y;n
p:malgré	KGHKEa
p:man	YHTE.a
p:management	;J7L<s
p:manager	;O6L@n
p:manca	IC19k@
p:mancano	oJ;;:6
p:mandat	i4TVa-
p:mando	g9XE2@
p:mano	S:><_P
p:manque	Z4+8bG
p:mantenimiento	2PMABa
p:manutenzione	:U^F9L
p:many	0A5@iT
p:mar	TJ;LBa
p:march	j]FZ05
p:marché	DC8HSe
p:marcon	L4_D?R
p:mardi	I@G>Cd
p:margaret	Q@cG6I
p:marisol	BFnC:A
p:mark	;DXI<b
p:marriage	WLEK>V
p:marsh	IL[KZ@
p:marta	[>CAHY
p:martedì	FHFLBg
p:martin	:HTFNX
p:masern	BJDMDi
p:match	TH<L7d
p:mate	?K;ISa
p:mateo	UHJG<Y
p:material	-<AJBx
p:maternity	4HWGS]
p:math	5CBJfI
p:matin	HHAI>f
p:matricola	5D^B6Q
p:matrícula	H4O@0c
p:matter	RL9JaF
p:matur	.JSPaJ
p:maturity	1JXaER
p:may	J;QEVP
p:mdm	HISM?[
p:me	Z+AONR
p:meal	L^@]=>
p:mean	SL@KaA
p:med	aJ>MBU
p:medical	3>@8Uq
p:mee	,9J<cW
p:meer	P:mO4C
p:meet	F<)>x4
p:mehr	>4XeBF
p:mei	KLXFd8
p:meisterbetrieb	GMCNHa
p:meld	KL]I@L
p:melden	EJT@5i
p:member	BQ<;hU
p:membership	ZQF^:N
p:membresía	F6MY>]
p:memorial	JNDODh
p:mend	CKEIo5
p:meno	<EAB[R
p:mensen	[LEJ@T
p:mensual	0^A9KZ
p:mensualidad	SXTLa<
p:mensualité	Wf=OE,
p:mention	TI9G>a
p:menu	9[9FaK
p:menuiserie	IB@LIa
p:mer	=I@KCj
p:merci	IQ=8aP
p:mes	NZ2bBJ
p:mese	5SZYBN
p:mesi	:I^R@N
p:messa	a?<MCV
p:message	<G,Iad
p:messe	=I=L<p
p:met	MPHWZ=
p:meter	RX@>NQ
p:method	L_V@V9
p:mettre	8F5BfO
p:meubl	SK_?O@
p:mevr	9DNLUZ
p:mevrouw	FEE?Mc
p:mia	XK:LCY
p:mick	ENCMFa
p:midi	EGIJ<e
p:midnight	KD.EbN
p:miete	)^CAZK
p:mieter	:@UC>Y
p:mietprei	aFNNN@
p:mietvertrag	S<LF>Y
p:mietzeit	FI?N@i
p:mijn	6@Y;VQ
p:mijnheer	DJGMKe
p:mil	RU8E@T
p:mile	=@PGXO
p:mileage	8a=EC]
p:mill	K?,H^W
p:millbrook	<EFJ>n
p:million	2FBJCr
p:min	k6W:C@
p:mind	?NN_DQ
p:mindestlaufzeit	?HGh;4
p:mini	EC6K<m
p:minimum	]Li=0?
p:minut	,C9[,~
p:minute	>JFL6p
p:mir	dEP@L@
p:mis	<JAaYG
p:misma	<Re<AE
p:mismo	0@?4,w
p:miss	<=)]9v
p:mit	8LQGEd
p:mitgli	DCEBIb
p:mitgliedschaft	AFP^9L
p:mittwoch	>Y>J;_
p:mix	LMUL@R
p:mm	>FPMKa
p:mme	%P[DaK
p:mn	IN;OMg
p:mo	1=FCT_
p:mobile	abRT8=
p:mode	Rk0P1?
p:modelo	^E@G7a
p:modem	=L=JQe
p:moet	OXX@Z>
p:moeten	UA6<K_
p:mogen	8H<G9p
p:moin	.AC</{
p:mois	"Uc[TA
p:moitié	]I7F[E
p:mollet	>WGJF[
p:moment	]K^F<@
p:mon	F:&aMW
p:monate	AWgaE,
p:monaten	AHS<ZM
p:monatlich	D2SM7_
p:monatslinsen	?^QL@M
p:monday	7A/SSg
p:money	l9>Q6G
p:monitor	>VWWAM
p:monsieur	>3a;A^
p:montant	T[@>8J
p:monte	@WINMW
p:month	P8Qa0V
p:month's	aG9J:^
p:monto	eY5?Q=
p:mooi	>EA[WL
p:moor	X^WH?<
p:mora	=F<@bQ
p:more	a5Yh.F
p:moroso	KL;G_L
p:mortgage	@JQJXV
p:morvan	EFALAe
p:moss	6EaI@G
p:most	SJ?UNR
p:mostra	BN?JEg
p:mot	E<jBG<
p:motivo	aB68@Z
p:motor	5>d:;a
p:moulin	hE2G3N
p:move	P@YS/P
p:movimiento	HKAIKd
p:moving	&8J]?o
p:mq	dCMML@
p:mr	*SOGeQ
p:mrs	;[T@LT
p:ms	,JIATh
p:much	ZaX=C:
p:muebl	TDB@7_
p:mulhearne	PCgD8E
p:mum	:KXLeA
p:mump	BJDMDi
p:municipal	aSJD>N
p:museum	[Gd;X/
p:music	@LbVL=
p:muss	MVJ7TN
p:must	c:T6HF
p:mutual	4g=K<C
p:mutuelle	YV;GUO
p:muy	>@*>Gv
p:mw	[C)C<Y
p:mwst	LSTE.X
p:my	U;:ZPL
p:más	NLQ?d@
p:ménage	W?CLEW
p:même	;NNP_D
p:möbelhau	CNBKBa
p:möchten	4EpSD3
p:möglich	7@b8FR
p:müssen	.O_aDE
p:n	Lb^A5H
p:n'a	Z:B9FU
p:n'avez	DXZ@DN
p:n'est	VM[DX<
p:n'ont	<XJNG[
p:n'y	CM<ERZ
p:na	.;S6aJ
p:naam	B=FMHh
p:naar	OMG7fA
p:nach	_;AP;W
p:nachzahlung	q0<D<O
p:nacimiento	8A@MEs
p:nada	%c%VJY
p:nadia	?[@E<a
p:nadie	EHBKAb
p:name	8>^@Ba
p:namur	O;aGBH
p:nata	JK>N6l
p:national	6HWH;a
p:nato	IK:M:m
p:natural	jE7Z97
p:nd	TQ6CaG
p:ne	DMR^9S
p:nearly	R4uN/1
p:nee	^/WBX<
p:need	(MW<aY
p:needn't	4N?_4i
p:nehmen	;aD]>@
p:neighbour	FE1@Xb
p:nel	0TCi8Q
p:nella	5Z5>_Q
p:net	?NU7;c
p:nether	DLNM;i
p:neto	8@KNLl
p:netto	9%e>-a
p:network	?GVI?S
p:neu	Q8SI,k
p:neue	^6+4WX
p:neuen	I^ZU5D
p:neuer	Vc*OT:
p:neuter	IMMM8f
p:never	k=^=.0
p:new	OH4U=f
p:news	"OPD^X
p:newsletter	3I>LGq
p:next	CY4ei<
p:ngozi	;NaMJI
p:ni	AL.J3q
p:nicht	U5JoK;
p:niente	HG=^LT
p:nieuw	FEV9H^
p:nieuwe	%GI<Xa
p:night	J<J8VU
p:niks	>Z<a.W
p:nil	J;CB-l
p:ningún	A_QI?K
p:nino	GK[WT@
p:nivel	FN@OHg
p:no	5UZGRU
p:nobody	X[S[89
p:noch	X>T:QN
p:nodig	9A@>bT
p:nog	kKF&Q>
p:noi	CS;a5^
p:nombre	?E]CDR
p:none	M?TGKQ
p:nooit	AJ?IS[
p:noon	?H5BTc
p:noor	NIXL>R
p:noord	UC9KEZ
p:noreen	VKhK><
p:norma	FXYM:U
p:normal	9SZ@9]
p:normally	GNINEa
p:northern	>L;M^Y
p:nos	e?9E.X
p:nosotro	;B^3LP
p:nota	@5V7Fb
p:notary	7K;HSm
p:note	KXN>cB
p:noth	"lAa9a
p:notic	>WGG3e
p:notice	MK9>Od
p:notifica	@MaM9S
p:nous	-EaQLU
p:nouveau	27%9_e
p:nouvell	AF7RW]
p:nouvelle	>D8@Sb
p:nov	8B5E8t
p:november	h:d577
p:novembre	]FB62V
p:noviembre	o<EC:4
p:now	aJMLHE
p:nowak	FI>I_T
p:noé	FK@M[Q
p:nr	H;RFTU
p:nu	7WIX%]
p:nuestra	O:I<Ha
p:nuestro	cE8Y4G
p:nueva	5A4hW;
p:nuevo	G^6LIR
p:nuit	CVBJ?a
p:nulla	6]JVMN
p:number	Z;aE%J
p:numeri	QB:_6W
p:numero	-<@a8g
p:nummer	-a.^)q
p:numéro	V[e[/.
p:nun	U=K>YN
p:nuoto	@K;F>k
p:nuova	DDBCAg
p:nuovo	0SYIUF
p:nur	5HODQ_
p:nursery	dMDI?J
p:nutzungsrecht	EMO;aV
p:nº	LAACDg
p:nächste	LRXaA9
p:né	QBYC=P
p:número	&YTCWU
p:o	Q)Jn2M
p:obermoser	S_PBZ9
p:objet	J>OG<a
p:obra	9GW=g6
p:ochoa	FKaI@D
p:october	aYFG8G
p:oder	-@KeW=
p:off	K9.S=r
p:offen	[)G4IR
p:offence	GF8IVY
p:offener	F<;>3j
p:offer	1GR?Kk
p:offert	?S0BZZ
p:offerta	IK<[I[
p:offerte	<EMATX
p:officer	FJ<LUa
p:official	?GVNH]
p:oficina	+:CXaL
p:og	TH=IOY
p:oggetto	OOT<5X
p:ogni	CFYO]=
p:oh	=IVL<^
p:ohne	:/YY=^
p:oil	L>IMCg
p:ok	aYELV7
p:okafor	>BOGWT
p:okonjo	=L]LGJ
p:okoro	@M[M<W
p:old	E3_<aG
p:oltre	;VZ<^G
p:oluwaseun	<ObMEH
p:om	S&NCG^
p:oma	=G:EV]
p:omaggio	?YBMHT
p:omdat	GLeJX<
p:omschrijv	:D9LIq
p:onbeperkt	CHFC@e
p:once	P@-F=j
p:onder	KWVZ6I
p:onderhoud	?T<I=e
p:one	@CXNTQ
p:ones	.d=KEa
p:online	[8"PSO
p:only	C7D=1p
p:ons	?Y_OHH
p:ont	>?cHa:
p:ontvangen	G/K0&n
p:ontvangt	/:EGYo
p:onze	a6P;LM
p:ook	^Y6TVB
p:opa	<JAGLa
p:opdracht	>Q5W>f
p:open	P8F>RY
p:operative	;_HNIK
p:operator	?HaADD
p:opnieuw	BAaK*W
p:oppure	kEbLM,
p:optician	8HOM_N
p:option	VJ9X@a
p:opvang	a@DMAO
p:opzegg	;<182x
p:opzeggen	4ZV6RK
p:opzegtermijn	GC7IDl
p:opération	GKKNJa
p:or	CD3PPg
p:ora	a@=?LY
p:orchard	TFOL>P
p:order	Ji":JW
p:ordinaria	6aMIY@
p:ore	;NT6D_
p:oreste	BFLJ;d
p:original	N??BPa
p:ort	<B9M@q
p:ortega	>FEMFi
p:osei	VC6E@^
p:other	R=)AHe
p:otherwise	6@HB4j
p:otoño	HGBNi8
p:otra	9@aPZ@
p:otro	1^G^BI
p:ottobre	7@AKBo
p:ou	]Q9aKG
p:ouder	S=M;s/
p:ouellet	HJFMDa
p:oui	:FPBZO
p:our	]QRC;L
p:ours	8ITJQY
p:out	EgKFFR
p:outage	FNENGd
p:outside	YXaD3D
p:outstand	P4&>Va
p:ouverture	M=5HYZ
p:oven	4E;@/x
p:over	M<CUXM
p:overdraft	YD]K>F
p:overdue	b75E4Q
p:overeenkomst	FGd>AI
p:overleaf	SK<c:@
p:overmaken	h2U=U4
p:overpaid	2X7EZa
p:owe	iKH=9D
p:owed	CC:E6m
p:owing	^16@RL
p:own	ACK;Aq
p:owner	g@AALO
p:oyelaran	CN=N?l
p:p	+eVKUE
p:pa	5?nF<7
p:paar	>H?DV_
p:pacht	]W;Y6A
p:paciente	B75G5u
p:pack	Y6WF/M
p:package	4bOOGX
p:padre	BKdF?H
p:paga	MZ45VP
p:pagada	n8ADa.
p:pagado	76SCiI
p:pagamento	a.NT'L
p:pagar	]V=:BH
p:pagare	fE%N6S
p:pagata	TR.6.^
p:pagati	Wa5B[4
p:pagato	P8BBSU
p:page	UF'TYS
p:pago	abP1F7
p:pagopa	X5VK:B
p:pague	YC4AOS
p:paid	P7P@C^
p:paie	P_FH7H
p:paiement	NS6BSQ
p:paint	?NENFi
p:paket	1Y0PZa
p:pakket	JIB<^Z
p:pancak	AL@HBj
p:panda	ED=M>s
p:panel	7CkIA=
p:papadaki	CKFN>c
p:paper	T:2SYK
p:papier	:A2H=u
p:par	=FaSGP
p:para	eDN<TC
p:parcel	KA7HJa
p:parcela	JCP77g
p:parent	T:#J^Q
p:pari	;A[?9_
p:park	5VY=aO
p:parqu	PaIHF=
p:part	hBXAR8
p:parte	;JHb%b
p:parti	AGCNJe
p:partie	PV>F9Y
p:partir	%TJTKY
p:partner	aVQNL?
p:party	H=5>[V
p:parvenir	=E?IaJ
p:pasa	+MMTaI
p:pasado	UI:Bf:
p:pasaremo	QDb<=G
p:paso	N;<BaX
p:pass	B(sI6=
p:passa	<Z=aF[
p:passage	SL?BPZ
p:passe	39PH3p
p:passen	EIX>^H
p:passenger	<GNKh>
p:passport	L@f=@G
p:passt	aIKaL.
p:passé	WYE?KL
p:past	IBG;N_
p:pat	BD;K_K
p:patente	<5gG:@
p:patient	O:+E[b
p:patient's	YC5L<V
p:patio	FKTL;]
p:patiënt	b?7I9Q
p:patiëntenfactuur	HK=NFg
p:patrol	ADTJ?a
p:patron	=E<J9n
p:pauline	;KVU:a
p:pavilion	GNFJaD
p:paws	Y<GNMP
p:pax	CLJN=m
p:pay	TN??C^
p:payable	Q&7AXa
p:payant	1s=[:-
p:payer	V@#5XY
p:payez	<[EG6^
p:paying	V7S>YF
p:payment	icL<N-
p:paynow	5CVLXR
p:paypal	F>>VYT
p:payroll	9LCM_c
p:payé	4:O?Hi
p:payée	=JcOLG
p:paz	@IaK7N
p:paziente	aI>M?S
p:peak	BGdL>E
p:pec	GCW@=W
p:pedido	>D;HNc
p:pedimo	:?_B^C
p:pedrazzini	DGKLGb
p:peeter	EI@IEh
p:pena	8Y4gW6
p:penalty	L@/BMb
p:pendiente	dH1>+L
p:penhallow	?BYKIT
p:pension	3=.DF~
p:pensione	;9HKLj
p:people	aA;DZE
p:per	ZPI@IR
p:perché	_XZ3J/
p:perdu	ca<>N;
p:period	=C[FMZ
p:periode	MR.U7W
p:periodo	@UdJIG
p:permesso	:CdH]:
p:permi	5Bb@3N
p:permission	FMaMEF
p:permit	V8e<R?
p:pero	]D7aT4
p:person	D@J<*n
p:personal	BaBDXJ
p:personen	8WZC7S
p:personn	W;UKFI
p:período	XT;:ZP
p:pesa	9IZL;[
p:peso	RB;GC[
p:pet	[5D?E^
p:peter	?LHN<l
p:petit	QAa:JE
p:peux	_MAHa8
p:phon	II=LR_
p:photo	%Z<8aS
p:photograph	=KEFZY
p:pianist	bNIO>C
p:piano	cOGH#V
p:piave	FI@E]O
p:pick	J?6:YU
p:pin	JPAF6a
p:pina	KZ[GU:
p:pintura	TE9>:f
p:pirouet	TM@OF^
p:piso	e6;GQH
p:pitch	IaRY=G
p:più	,8KaSP
p:pl	DNKOMa
p:plaat	>_8@5d
p:plac	FGOC;e
p:place	LVF=dD
p:plan	Ib^NJ9
p:plann	]H>K=]
p:plant	aDQD>M
p:plaque	=HNMDg
p:plate	EEpHN2
p:platz	E>a_H=
p:play	)@kFIF
p:plaza	8@YL_C
p:plazo	NH?XB[
p:pleas	<EVKXU
p:please	BaG<mB
p:pleasure	BK9MHf
p:pledg	a>=I:N
p:pln	[I>LBT
p:plot	WBG=OP
p:plus	?aDVCV
p:pm	1U>=hN
p:pneu	EI4LBm
p:po	fIVLD>
p:pohl	AEBKGc
p:poi	MQc8TA
p:point	J;W5DT
p:poli	@IYQ:J
p:police	BFa>:K
p:policy	OQbJAA
p:policyholder	MZ7JGb
p:polizia	JLEH>e
p:polizza	NUEg*L
p:poll	:NEFZM
p:ponant	KKBNGc
p:pont	^L?K;_
p:pool	AE>H,s
p:pop	HB6]1a
p:por	WNIM]?
p:porque	[aLFT8
p:port	RaJD9L
p:portal	^@@=>X
p:porte	P70IV[
p:portion	WD>I1V
p:porto	QMUL<Y
p:portrait	aJ@LTE
p:pos	6BgB+K
p:pose	_;5D:[
p:position	@L8[@f
p:possible	2ZPB0_
p:post	::a=cK
p:posta	KY?YAL
p:postale	WW;LBT
p:poste	OW>CWM
p:postfach	HLEOMc
p:postma	=HbJAD
p:posto	IRa?OD
p:potrà	EH6CbG
p:pottery	HKOLb>
p:pound	nE<IH-
p:pounder	DM?NEc
p:pour	_L8SVI
p:pourrez	A;;FRf
p:poursuivre	@K;e6O
p:pp	<E8VXX
p:pr	KL?LYQ
p:practis	LM^NZ=
p:prairie	;GbFDE
p:pratica	;BWE]F
p:pre	>J3J3w
p:preavviso	@GWCGZ
p:precio	=FLR]P
p:pregunta	@EGC8g
p:prei	=UZU6P
p:preise	ADFKKf
p:premi	ACGKCd
p:premier	@<RFU[
p:premio	U[J>5Q
p:premis	CKkIC8
p:premium	eGYL<<
p:première	JaWF;N
p:preneur	?FaMBO
p:prepaid	5=fI;F
p:prepar	VJOa:<
p:pres	QL>LXN
p:prescription	8G]F1i
p:present	DQ@OBe
p:presenta	>BVJQV
p:presentar	JGDMi7
p:presente	]?_;&F
p:president	>F>L<o
p:prestazione	9@EM>s
p:presupuesto	3BHBTj
p:preventivo	Y:6?KT
p:previou	6AFLIo
p:prezzo	/RSe(U
p:pric	WH5KAa
p:price	L-<X1h
p:prij	6XUO0]
p:prima	CLYaLE
p:primary	7MBLUg
p:prime	7VXKQS
p:primer	aWTR;1
p:primera	ZGHaZ5
p:primo	CA_>4O
p:principal	0AZHYW
p:print	EB@>]T
p:pris	N]aBM;
p:prise	GDa<^C
p:private	aLHC;X
p:prix	HPJM2a
p:priya	Q7IE?_
p:prize	OB:I:a
p:pro	A_K]<P
p:process	1I]KFS
p:prochain	:FHHJc
p:prochaine	:JPV_@
p:product	;<U@3_
p:proef	8;r=C6
p:program	5F?C7r
p:programme	BJDL=l
p:promise	]ZcLD0
p:pronto	b@QX?<
p:proof	1HC=bM
p:property	jDVFK9
p:propietario	9FBMTe
p:proprietor	;NcKKG
p:prorroga	ATeFA?
p:prosegue	HQY_6O
p:prospetto	[<>K?K
p:prossima	<TdD=B
p:prossimo	;UI]UC
p:protection	N8b@=E
p:protokoll	IJ[L>U
p:prova	KRSaZ1
p:provider	9]hGA7
p:provision	lD5G9N
p:provisional	_CPJe0
p:prueba	;ORYPJ
p:prämie	S@CS=Y
p:préavi	@^PC]D
p:préférez	=J?gK7
p:prélevé	,l6C7D
p:prélevée	6W7LUa
p:prélèvement	Iw*TP(
p:présent	36[DYT
p:présente	Q@UB9V
p:préstamo	[R;Gd3
p:prévu	,I@cPa
p:prêt	>ZSJ=U
p:prórroga	<I1M6h
p:próxima	;SHZaA
p:próximo	69aM1J
p:public	2DAB[]
p:puede	I,6Y"r
p:puerta	9D7?hD
p:puerto	_EAV5T
p:pugh	<GHOMk
p:pump	3DK^WK
p:pune	>NcKJL
p:puoi	Ua=Z<@
p:pupil	^L>M=M
p:purch	@LNONa
p:purchas	NJfH6D
p:purchase	J>LD@]
p:pure	CC5AZY
p:purpose	:HIK<b
p:pvt	JL6OGl
p:px	DIEMJa
p:période	A_6YFR
p:póliza	M9FL2j
p:q	ZE<JCP
p:qr	P=QUDQ
p:quand	9CX>XO
p:quando	EEQ@5b
p:quartal	NU?I>W
p:quarter	dWHO*A
p:quarterly	]7cG9@
p:quatre	]>P?YA
p:quay	>HVH;Z
p:quayside	PLCNGa
p:que	6Y_?EU
p:queda	c]"QPF
p:quedan	[4XBc9
p:quel	BG<ZVP
p:quello	2CbMc.
p:querido	<F4F:r
p:questa	FV7LJZ
p:question	3@ABYZ
p:questo	=Y?ESV
p:qui	2[XOYG
p:quick	Ya_J7<
p:quien	QD4UZJ
p:quindi	=:Le>U
p:quite	:K=KIi
p:quittance	CJHNKd
p:quot	;K<=Zn
p:quota	G<d5,a
p:quote	bP67SD
p:qx	WKaMa8
p:r	nREA7A
p:ra	;B:JVa
p:rabi	58NCjA
p:raccomandata	>EF>Sa
p:rack	LKELBb
p:rahul	BLINId
p:rail	<LCC>d
p:railcard	=IaK8C
p:rais	aLKLEB
p:raison	:BAG7o
p:ramiro	KJBNKa
p:rappel	K.W5ZM
p:rata	kG;;>@
p:rate	R;LP9[
p:rather	SaOUY0
p:rating	ILaOKD
p:raus	DJME=a
p:rawcliffe	QF]F>O
p:ray	7DEDXa
p:rd	^FDH>Q
p:re	aB[T5?
p:reach	]HJ?LI
p:read	:R.TNc
p:reader	1C;aSd
p:ready	[a9<h%
p:real	I:;I]X
p:reason	HE7DSb
p:rebate	UD<J[I
p:rec'd	YK[H<H
p:recall	1K4Eda
p:recargo	^=CHBM
p:recedere	AKDa<a
p:receipt	7=:FQl
p:receiv	D9TA;c
p:receive	EFXE?V
p:recepción	8>6@(w
p:reception	XI5BXP
p:rechnung	bF"P%Q
p:rechnungsbetrag	kWCHB4
p:rechnungsdatum	VW1A8K
p:rechnungszeitraum	S>?HAV
p:recht	?G[@JX
p:recibido	[T?Y@K
p:recibimo	>FgKAF
p:recibo	NC[>BU
p:reckon	N?INIa
p:recliner	FIGMHa
p:recommandé	IJQIAa
p:recommandée	DFTA@Y
p:reconduction	<E/n5T
p:reconduit	OMMhA:
p:record	7QO>Ic
p:recordamo	a9>XW<
p:recouvrement	FA>GGg
p:recovery	=H6K^]
p:recycl	^OaOI9
p:red	WHaA3H
p:reden	9;<K>r
p:redevance	<X]Sa8
p:reed	hHEJ@B
p:ref	=CAJ:s
p:reference	J@UH<Z
p:refund	481A[n
p:refundable	fLAK<L
p:refus	dJHL@B
p:refuse	e=JJa9
p:reg	5EaG2S
p:regard	fG:H=E
p:register	?7J:^Y
p:registration	Y5f:/C
p:registrato	?HaGAL
p:registro	@=OD;i
p:registry	KMIN@a
p:regret	VGCE<W
p:regular	a_<JW3
p:rehearsal	7H7F=s
p:reken	10T4Rg
p:rekenen	HaKN^<
p:releas	6JZJ;Z
p:relevé	1V5GS^
p:relief	<MHONg
p:remain	a8P;a?
p:remboursement	@=97Zf
p:remedio	<7@F4v
p:remember	H]JEa;
p:remi	DHELBg
p:remind	bF@I[@
p:reminder	ZBlF07
p:remittance	9IEOLj
p:removal	?H?NJf
p:remplacement	TH;B<f
p:rendu	FGRH9d
p:renew	REGr4E
p:renewal	]MCa9M
p:renouvelle	<<VaLF
p:renouvellement	=E,bT]
p:renouvelé	TIUQV>
p:renovación	%[=sN,
p:renovado	cIB:a7
p:rent	zBEAB3
p:renta	TEDCGa
p:rental	HSd?R<
p:rente	D*PCQa
p:renter	DIeLC?
p:renueva	;XWk4)
p:reopen	ANLNj8
p:repa	P9+DWW
p:repaid	]@FMHH
p:repair	^@8>RM
p:repart	=CSUSM
p:repayment	p6=G96
p:replac	?GeH[:
p:replacement	?H@I<k
p:reply	EB7>+o
p:report	>COCiB
p:reprise	aJ6_W5
p:republic	;IDMBk
p:request	Q<"QNk
p:requir	GH6JBj
p:reserv	iG6Hb-
p:resident	(=e@,T
p:residential	FJHJ;i
p:resignation	BM/KEr
p:responsibility	aNLMJD
p:rest	a0F7ZB
p:resta	sF6M=C
p:restano	fYK>=@
p:restbetrag	a]C=B9
p:reste	[8b1O@
p:restent	aJ<?9a
p:result	YE?EWI
p:retail	eMSMG=
p:retainer	[IL];C
p:retard	BLJNJc
p:retention	aJBNBF
p:retir	=G@JaS
p:retiro	]I@E?Z
p:retour	8?7@Ya
p:retraite	?;:L?p
p:retta	h5:Ha7
p:return	[R=1PQ
p:revenu	HLEODd
p:revenue	aK@GBN
p:review	P;TJEa
p:revisado	DOJK?a
p:revisión	j8=G>L
p:reye	<J7EXa
p:reçu	bUKS.C
p:ribera	?C;KaH
p:riceve	?X@I;]
p:ricevimento	WHaJ7?
p:ricevuta	FK9]G_
p:ricevuto	a<AA>[
p:richiesta	QBaIWC
p:ricotta	Nf=L?7
p:rien	3]NIOR
p:riesgo	Y[;Ib4
p:rifacimento	BB?FYU
p:rifatto	CFa=KJ
p:right	J@XHBW
p:rilasciato	6BhD8F
p:rimborso	J<WG3]
p:ring	IDS^@M
p:rinnova	1_YPM=
p:rinnovo	(QFdFZ
p:rise	I<^B[A
p:risulta	e9%;AP
p:river	@L7H<j
p:rivière	JMMOCa
p:rm	QF1JBm
p:road	:SFAT]
p:rod	CN_L?H
p:rodrigo	KDCNJa
p:rogamo	@CYENO
p:roll	)=2o*a
p:roma	2E;AbV
p:rond	:>YW6S
p:roof	h:?G=P
p:room	JFV:g7
p:rosa	VA:K=d
p:rosalind	IMaI>I
p:rose	;LDL]_
p:rota	8EIIVb
p:round	aYKE>B
p:route	@G3KQl
p:rowan	?LiLG9
p:roy	<GGIOc
p:rozeboom	R<a;/N
p:rs	m3KQ8?
p:rt	9IiC9E
p:ruben	AAaD?K
p:rue	L>I@Gc
p:rueda	6DJLJl
p:rule	jDTWM(
p:run	XaI@EL
p:runs	RdL5V8
p:rural	CJCNCj
p:russo	EEWH:U
p:règlement	1bM<UG
p:réception	<@a]:K
p:régler	j4B@BJ
p:réglé	E6WACZ
p:réglée	RB7C>_
p:régularisation	EJ@HGc
p:réponse	BJ7[ZT
p:réseau	FDcK;P
p:résidence	NaIFW>
p:résiliation	=>I@/j
p:résultat	?DSKC_
p:rôle	?K=FaO
p:röteln	BJDMDi
p:rückstand	pIBFC0
p:s	XGO6@Z
p:sa	69%I.~
p:sabato	THQB^=
p:sache	?C^?EK
p:safety	8EXIYI
p:sagen	GK:J]K
p:said	mST?%7
p:saint	Y@4BMN
p:sainte	UH@J:a
p:saison	7A-cWF
p:sala	a8a3]6
p:salari	Hh=C^0
p:salarié	LMHOJa
p:salary	7^1HBa
p:saldare	JVlGY-
p:saldo	]DZE@A
p:sale	@;'XTg
p:salida	YI6<VL
p:salle	UB4R[R
p:salt	><9Im2
p:saludo	KMBMHd
p:salut	aafF<,
p:salvo	FR^?<H
p:same	@RBDgJ
p:samen	k59C;F
p:samt	ZI?G<Y
p:san	DCI=Oa
p:sander	UC9MF_
p:sandra	7G:@bN
p:sanitaria	>H;8iT
p:sans	MD5_UL
p:santé	<^BU=Q
p:sanz	D[;LEV
p:sanzione	_A2Ge9
p:sarà	WYY@FA
p:sat	E8L?O]
p:saturday	D@8BVj
p:sauf	W8]6)U
p:save	LD/F1n
p:saved	VHMI@U
p:saver	;LULEa
p:saving	(C2F:~
p:say	(=RjAR
p:says	a;*?E]
p:sc	RCBI7b
p:scad	^=CONH
p:scade	'TTe]8
p:scadenza	Q&Ca:X
p:scaduta	=;/@9w
p:scaduto	dKE=?F
p:scaffold	:MGN?i
p:scala	CD5F/v
p:scan	QH<BKV
p:schade	9?KX<U
p:schedul	<E;FXb
p:schedule	VRUH?H
p:scheme	iG7J3E
p:schicken	W9<]6Q
p:schildersbedrijf	7EKNJl
p:scholarship	/@RKj>
p:schon	.@W7ZZ
p:school	Q8>?Sa
p:schreiben	2S7BTc
p:schriftlich	BF5^5a
p:schriftwechsel	aJGMLD
p:schrijven	5lTG5<
p:schuldenaar	FLJMKa
p:schuldig	aC?H:J
p:schule	8>[>bB
p:scolaire	TE6?6b
p:scorso	=BB?Lb
p:scout	]LAJ^;
p:screen	:GCJ<h
p:se	CZBc@K
p:sea	@LEIaG
p:season	NQ^["I
p:seat	O;j8Z7
p:sech	a@A9PQ
p:second	SJG=_C
p:seconda	X@C>TM
p:secondo	AK=]9W
p:secretaría	:KdJ?E
p:section	XI)I4j
p:security	?a[E8T
p:sede	BI:L_H
p:see	P@:?Pa
p:segreteria	V<5=ZQ
p:seguimo	8IANR[
p:seguir	5XZNV<
p:segundo	d;VKK;
p:según	PX>Ea?
p:sehr	KLW6PQ
p:sei	+PW5ZO
p:sein	Q8GNaB
p:seis	AFWA8b
p:seit	;9l6"Q
p:seizoen	BV4X^D
p:sekretariat	JK=NBi
p:selbst	S8Y.-j
p:select	@J@M>m
p:self	_C@K>M
p:sell	<GK?3d
p:semain	9FJBfE
p:semana	>@7Bo>
p:semester	Q<WVUE
p:semestrale	cJMHGF
p:semestre	GaW^Y,
p:sempre	OEObY8
p:send	=dHaKI
p:senior	VBMF>S
p:sensi	L@dB6@
p:sent	VSU:QD
p:sepa	P]@BHD
p:separate	:NFNGj
p:serena	CX<D@a
p:serenazgo	PaIHF=
p:serial	:?aIAR
p:serie	>A9IBr
p:seront	<SaEVH
p:serv	cB2EBT
p:serve	3>USa?
p:server	;EAJFl
p:servic	;FaHVJ
p:service	7LRBJb
p:servicio	3R8C.v
p:servizi	GN=JaN
p:servizio	PDiX>;
p:servono	=F];WK
p:ses	<JD>Ch
p:session	aCY@0J
p:set	_Y"5HV
p:settimana	;S6DRa
p:settimane	AFTF7[
p:settl	B=VECe
p:settle	aQ@EJK
p:settlement	WG=FBR
p:setzen	mHKIL1
p:seul	W=a/ER
p:seven	1HTKTV
p:severn	FNJONb
p:sevilla	[IaB?>
p:sewer	gL@LL:
p:sex	AHPL9b
p:sezione	]FA]6@
p:señora	:CNJ_O
p:shall	=Dq:E@
p:shar	O?=9P^
p:share	a3E;ES
p:sharma	EMKNKa
p:she	3F7EbR
p:shed	1YaBBT
p:sheet	QF@E1i
p:shift	<K;NEm
p:ship	hC;L@=
p:shirt	TH:Uf6
p:shop	FL]=@Y
p:short	_D,ATL
p:should	R;E3q9
p:show	CA"<C~
p:shown	KF1D@d
p:shri	9DCLHk
p:shut	1H9Ha]
p:sia	[FPG=H
p:siamo	+U_R+a
p:sicher	aC3ORN
p:sicurezza	JL<LFh
p:side	6YJII_
p:sido	NJC?^L
p:sie	@?@UFj
p:siempre	[5TA;S
p:sig	'5IPYa
p:sign	AYTTb8
p:signature	d<.9@W
p:signor	*?ZBWd
p:signora	O?_B2a
p:signore	@JFMEe
p:sigu	0BTa^1
p:sigue	dUFM8K
p:siguient	@B=GTa
p:siguiente	NNG?8b
p:silver	R?4GaW
p:sim	/WaX3N
p:simply	<OEKCd
p:since	h5gP;2
p:sind	LMF=H]
p:singapore	fD9K^:
p:single	N]?KaF
p:sinistre	TA<GIS
p:sink	gB1H6M
p:sinon	?CFaOO
p:sint	Y;6C8T
p:siobhan	4I7NFu
p:sir	>UMFTY
p:sister	G?5H8s
p:sit	>aEa>O
p:site	3UcYBI
p:sitt	TGX]0D
p:situation	5LHM=p
p:situazione	>BCLDj
p:six	OKJJbI
p:size	IGU?aA
p:sk	9DaJ7C
p:skiing	FMEL?d
p:skip	DaMQTA
p:skonto	eFCLFA
p:sleep	6FaJ=S
p:sleutel	^GZJ:D
p:slip	]:RE5Q
p:slipp	_FUJ=E
p:small	LCN@OW
p:smart	5cMT>M
p:smith	BNEOJg
p:smt	<K3MAt
p:snow	VH7K:X
p:so	IY9YLT
p:socia	:>/;ac
p:social	R62KD]
p:sociale	]85@UL
p:society	aBDJ^<
p:socio	?40CIx
p:sofa	9a=IMd
p:software	>JDLBj
p:soin	2;HCdT
p:soit	_[O<@E
p:sol	=L=EaM
p:sola	6^CaKF
p:solange	>KXPYG
p:sold	0?WDYT
p:solde	BIV8JX
p:solicitud	=@8@Ya
p:sollecito	:2@LHl
p:soluzione	BDCBdM
p:solène	9@NJ;f
p:somebody	:LAISX
p:someth	+G:<e^
p:somm	XG[?>O
p:somma	cI=@;M
p:somme	]U569P
p:sommer	@CKCaM
p:son	_LF:RI
p:sono	aa6DKI
p:sons	5H8K]e
p:sonst	8?1=aP
p:sont	[@L:.g
p:soon	>ZXNRL
p:sooner	7KLcPE
p:sorry	IR,<Ek
p:sort	NB7ETa
p:sosta	DF?H@d
p:sotto	TA;C=a
p:souhaitez	6JYJ0d
p:soup	;KHJBj
p:source	99=LEp
p:sous	U@AENX
p:souscrit	WFU58S
p:soy	N>ZB<V
p:spa	@C]LDQ
p:space	U[]NE:
p:special	O5;FVa
p:speed	7C?LYa
p:speeltuinver	=LLOMe
p:spend	.>/>gX
p:spent	EKcKTB
p:spesa	4F?DgH
p:spese	FZ<CAU
p:spett	aC=LEN
p:spielzeit	IGDa]9
p:split	n0<J>;
p:spread	gb5?^*
p:spring	_M7PWJ
p:später	<a>I:Y
p:spätesten	f,SJOA
p:squad	fN<MH@
p:square	@K9ISc
p:sr	F9,<Iv
p:sra	B70O6{
p:srd	[8GDRI
p:ssa	.<dB;Y
p:st	[]7CNH
p:staan	YC4@QX
p:staat	i0[.D>
p:staff	3cXJ?G
p:stage	SF?J?Z
p:stagione	WEIJ:^
p:stair	5IZJLU
p:stall	dLHLF;
p:stamp	NICD3i
p:stand	c4:;aA
p:standard	6P^9/Z
p:start	AJHP:e
p:stat	IMhMM:
p:stata	[LO>SD
p:state	NGMD@a
p:statement	]A"A=i
p:station	0ECGXa
p:stationnement	K:W8FV
p:stato	MS?>XR
p:statt	H])@VX
p:statu	T2Z>1S
p:steht	A?6[gQ
p:steigt	NO>Z>Y
p:stellen	aEQ8?N
p:stellplatz	4FcG?Q
p:stesse	AC<^NR
p:steuer	YdEF?3
p:steueramt	@IDMHh
p:still	uIK:N-
p:stilzwijgend	DDQ[<L
p:stopp	dETZ3F
p:stoppen	9DUf1E
p:stopt	4ROTEZ
p:stor	K_TMD@
p:storage	[aIB3J
p:store	RF]G5K
p:storm	JF@H?]
p:storno	<=cMLN
p:stornorechnung	=NNOOd
p:str	KJ@IXa
p:straat	Qa:J*h
p:strada	SE@HGa
p:straight	2GDX>n
p:strand	ELdOF?
p:strata	f:EKA@
p:street	PBQ>GZ
p:streichen	OaD?/W
p:strom	[DZ;W<
p:stroom	CT>DW[
p:student	gA=BPQ
p:studio	BNT4<a
p:stuk	@=<KaX
p:su	@N@VgH
p:sua	PBP2NU
p:sub	URaH>>
p:sube	FLEiT7
p:subject	aGBG+k
p:submitt	WK;LVE
p:subs	XJcEU9
p:subscriber	XWaB>9
p:subscription	ma7n"-
p:subsidy	FNANEc
p:successful	5L@LW^
p:suit	><7DYg
p:suite	eQD>RF
p:suivant	9>]DAY
p:sul	:U8?P^
p:sulla	7=:TSa
p:sum	T4E@ET
p:suma	iSIFF5
p:summary	:HCMEm
p:summe	]R9?;L
p:summer	d<_MO8
p:summon	UM@JTL
p:sun	?F6G[b
p:sunday	QA-CL_
p:suo	ANY<?a
p:super	<GCNMi
p:supper	JKFJ<b
p:supply	aCJG=Q
p:support	VXUH=E
p:sur	KUF3<a
p:surcharge	P^=MIE
p:sure	II?LXT
p:surf	=D8KAm
p:surgery	WH2G<i
p:survey	=H8>Mc
p:surveyor	QK<L@^
p:sus	*BM;Qg
p:suscripción	QWL[=B
p:suspend	UK=KWL
p:suya	7C5>;r
p:svwz	6>@K6w
p:swap	4b=aa>
p:swept	VFfK?5
p:swim	ALTU=[
p:swimm	cF:K?D
p:swimmer	aNYLP;
p:swing	:D@M]R
p:switch	/RFVLY
p:sycamore	>KZMCT
p:syndic	RD6KUb
p:számla	n8-@-7
p:sé	<Rg:;F
p:série	FKANJh
p:sérénité	;CW=Da
p:sì	?K_HU=
p:sí	CZaGV:
p:t	%GCDd^
p:ta	Y6F^(T
p:tab	aL9K>M
p:table	cA/9SJ
p:tablet	@DAC]R
p:tacitamente	FA]H9T
p:tacite	EJBa@G
p:tacitement	FJKc;B
p:tacito	??9aBd
p:tag	.Ab7HW
p:tage	DV&DXU
p:tagen	9cZ=HI
p:take	RN#WNX
p:taken	4coFI<
p:taking	8F_H9O
p:talisman	;JDJ^U
p:talk	=J4KRn
p:también	=AVZGP
p:tamm	@KJLF]
p:tan	2C.I;|
p:tanvi	W=^I8D
p:tap	:K<AHg
p:tard	Q<&6Cp
p:tardar	X8V3VH
p:tarde	5<+6mF
p:targa	;@aD4R
p:tarif	4Lm>+G
p:tarifa	O[9B]F
p:tariff	HFXT4Q
p:tarjeta	<>Ym2H
p:tarrant	HNQN;^
p:tasa	OXYI;I
p:tasker	=E]JaC
p:tassa	eC0_Z-
p:tax	e;;C7X
p:taxe	A_MP8V
p:taxpayer	<JENKl
p:tb	4dFA=Q
p:tds	:KHNIi
p:te	_aKA@B
p:tea	DI:M:n
p:teacher	8JSK[L
p:team	I==BaP
p:teatro	DI>ObF
p:technique	FE8MGl
p:tegen	=F9BSZ
p:teilen	GE?>=d
p:tejado	a46B.a
p:telefonata	9C9b2a
p:telephone	GbQCPB
p:television	CKCNJc
p:telken	BKHI5f
p:tell	SCU>RJ
p:tempo	4>Y<7]
p:temporada	:Fa:bD
p:tenancy	KF_X@C
p:tenant	YA_GX;
p:tenga	<ELX?Z
p:tenzij	AD]?]?
p:ter	ZVTBX4
p:tercero	EFALBe
p:teresa	;F@LW]
p:term	l<US5?
p:terme	aE<[=D
p:termijn	_TEH>?
p:termijnbedrag	YQMIH<
p:termijnen	[]<:U<
p:termin	a?F;a:
p:termina	PhQQ*>
p:terminant	B^9@BM
p:terminat	[W<D:X
p:termine	*IK^^C
p:terrace	FJRI;]
p:terug	"XK;;z
p:terza	9GUDTS
p:tessera	.1d9c[
p:test	0:d2aH
p:tevoren	@EGCGg
p:th	]WP;l'
p:than	QL8[<[
p:thank	>RBICg
p:that	=WCI_T
p:that's	I:@R%r
p:their	5XaA_?
p:then	&N&PKo
p:there	8_D;Dd
p:there's	EnM;OA
p:therefore	SLR@SC
p:these	Y?^JJA
p:thing	#@EgHV
p:think	2H2@]h
p:third	V7VSTG
p:thirty	:]MGEQ
p:thoma	ED;K@l
p:thornbury	AMFM:k
p:those	WLXH6M
p:three	d;f89>
p:through	@_h:J=
p:thru	=LPL<[
p:thu	/A49hG
p:thui	6C41lR
p:thur	8H8GTm
p:thursday	dA>IUD
p:tick	^Q2[1P
p:ticket	>:_<LW
p:tidwell	fKTMC6
p:tien	0>cYa8
p:tienda	FG?M@i
p:tiene	DS-,gR
p:tienen	?K>DMf
p:tier	,s?F?;
p:tijd	@@a@0V
p:tile	VJ?IYJ
p:till	sE"@5V
p:time	DYJJfB
p:tin	S;JE2a
p:tipo	<HcLEE
p:title	0B.I,~
p:titular	2:ZC7f
p:to	@SDE^X
p:tobia	=G^FBS
p:toch	2@_f5:
p:todavía	U9]5VH
p:today	U8?AJ]
p:todo	B8KQNV
p:together	OEGB3b
p:togliamo	BHSF;Z
p:told	BSB9P_
p:tomador	?KeJ8D
p:tomato	DJPL8c
p:tommaso	9FAF^c
p:ton	QcAT)O
p:too	=[2:aT
p:took	4F_J:S
p:top	88J<Vb
p:torneo	:LPDUS
p:tot	0BVa"g
p:totaal	jQ.B=:
p:total	ei#BD>
p:totale	^_"9RD
p:touch	GIYJ>W
p:toujour	e?H?8O
p:tour	TD7Xg=
p:tout	HG]+?a
p:toute	3H=E8s
p:toward	HB8L6f
p:tower	GNJNHa
p:town	7F/KA{
p:trabajador	CM?NGj
p:trabajadora	CGVK;X
p:trabajo	XJI>AW
p:trad	GJZL@R
p:train	E=CFMb
p:tran	=KFM?l
p:transaction	5D1J5s
p:transfer	A5::Sf
p:transferencia	>3e3m5
p:transport	aDAB;V
p:trasporto	@D]KIT
p:travaux	T:5BSX
p:travel	)?m;RB
p:traveller	HLeMC=
p:treasurer	<HWF0f
p:treat	J@%F0p
p:treatment	DH@MEh
p:tree	QD?JC[
p:treinta	<][VX0
p:trente	SBHF;a
p:tres	NV['k2
p:trial	ZUKYI=
p:tried	mBAE9C
p:trim	iLHMG8
p:trimestre	eW#[+E
p:trip	V7H7RV
p:troi	n?Q?Q6
p:trop	W>B=L[
p:trotz	^?6@Ca
p:truck	HJjI8<
p:trust	[?RH^9
p:try	<Ga;2a
p:ttc	MUU=aA
p:tu	GGRb(S
p:tua	R=(_XU
p:tue	6JB<Od
p:tuesday	RD3A_K
p:tuin	9Y9eS6
p:tuition	cAMF@G
p:tun	VF1c4V
p:tuning	wDNOJ,
p:tuo	CR8cPS
p:turn	B<R;Ga
p:tussen	@a:KTK
p:tutti	aG;ASJ
p:tutto	SVL@6R
p:tv	R/PIZM
p:tva	aXQIE9
p:twee	D^P5f?
p:tweede	dBbaR*
p:twelve	<?RJBa
p:twenty	aJTE^2
p:twice	@aH<VW
p:two	NLf7;L
p:type	)3i?TA
p:tyre	WY9I;Q
p:técnico	CJ<Fm<
p:téléphone	BFbYC<
p:término	>IHIDa
p:ufficio	2_GEWJ
p:uhr	?4Q2iF
p:uit	GF=_CX
p:uitbetaald	1/CLaa
p:uiterlijk	a1M/]G
p:uiterste	2F<:eR
p:uitker	=^FKBO
p:ulteriore	dESAM?
p:ultimo	dBOJFD
p:um	RPWVF@
p:un	98ARfV
p:una	ELU>YN
p:under	4:O?Lm
p:unidad	a;9MJX
p:union	aDaK?=
p:unit	UUf;*C
p:university	?K_I^>
p:unles	EA:YXQ
p:unpaid	W<N9(Y
p:uns	;5JE]a
p:unser	0BN59n
p:unsere	]>B<7]
p:unserem	b1nEN&
p:unseren	o8=F?9
p:unserer	5@:BEp
p:unter	:E8WJc
p:unterrichtsbeginn	GM@KBf
p:until	PMV9DS
p:unverändert	D^<F>U
p:up	YKXH@J
p:updat	+I5?fg
p:update	:IKIRZ
p:upkeep	_K?L=H
p:upper	LJZY6L
p:ups	KKdD]3
p:ur	YJ9M^>
p:uren	IK:a;Y
p:ursina	AJ5G<l
p:us	NDRS0a
p:usage	R8TJ=V
p:usd	G><U-_
p:use	D;:]8k
p:used	K8R;QU
p:user	AHDKHc
p:using	HM=YIa
p:uso	PCa96M
p:ust	Ue4XJ7
p:usted	Q^%Tj3
p:usual	XK7FQX
p:usually	BNCLbI
p:usuario	4?j?8C
p:utensilerie	L4_D?R
p:utente	GHCL@i
p:uur	"X:2a_
p:uw	LDGMaK
p:v	T5B9>c
p:va	SdZII5
p:vacacion	8HOYNO
p:vaccination	;@CAj9
p:vaccine	17VH*d
p:vacuna	;J]Ad<
p:vak	LNCOJa
p:val	8H<BXU
p:valable	QQTC5P
p:vale	-=?CcT
p:valencia	FI8LGk
p:valeur	8JaIHV
p:valido	AKb>S:
p:valle	8CBa?_
p:valley	B@AOJk
p:vallé	HKEMIb
p:valor	Yf7D3<
p:valt	7Z9a7V
p:valu	3J?L9u
p:value	>9UJ^Q
p:valuta	BCc=8J
p:van	V>J9MY
p:vanaf	&T-3Om
p:vandamme	JIBLFe
p:vanmechelen	FLJMKa
p:varie	BBI?cD
p:vasseur	AJ;I=o
p:vast	8=UUBW
p:vaste	HK?JTY
p:vat	dJ,CaJ
p:ve	DJ@bV@
p:vece	CBi9X?
p:vecino	TC;@Ia
p:veel	<_QA5a
p:veertien	=AW>d@
p:veg	AIXW:a
p:vehicle	N9dD0G
p:vehículo	X8N^7L
p:veicolo	:EXGCa
p:vence	q#1[TB
p:vencida	1JLOOp
p:vencimiento	j9F29K
p:vendredi	?E=CRa
p:venerdì	CL:FZV
p:veneto	La=GGL
p:vengono	9[KMKU
p:vente	YI7K@a
p:verandert	?EZE6]
p:verano	:GE@aK
p:verbale	PB2H'u
p:verde	EDVY?P
p:verein	TI5S_B
p:vereinskonto	=a>J0b
p:verleng	=X_VJ<
p:verlengd	K6MaW?
p:verlengen	=R8PQY
p:verloopt	@Fc@Y;
p:verlängert	OUUW2E
p:verlängerung	N4M^-V
p:versamento	9GKPZX
p:versare	q7I<.G
p:versata	:@_MHS
p:versato	9:dI;O
p:verschuldigd	VAQJ>S
p:versement	aVF>4H
p:versichert	7GUB:Y
p:versicherte	EI:LEn
p:versicherung	ADLKLa
p:version	BK9NHk
p:versé	8?[=RY
p:versée	J?KMF[
p:vertrag	@JP[0X
p:vertragsbeginn	DFcCAB
p:vertragsende	;KaZQ9
p:vertragskonto	JNCLGa
p:vervaldag	R92NaO
p:vervaldatum	L./C_K
p:vervalt	694>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	SE<C;Y
p:verwerkt	DH;IGf
p:very	':6EYa
p:verzeker	F>cQW8
p:verzekerd	><g@O=
p:verzekerde	DIIKKc
p:verzoek	?D=H;m
p:vets	<FAICf
p:vez	S6XL)]
p:vi	A=WW1[
p:via	#QF@a_
p:viaje	JD]W6K
p:vice	BMGNJe
p:vidal	GKMMk6
p:vidange	m6/LJ8
p:vielen	=DACdG
p:viene	3:aaFG
p:vient	>Z;Nb?
p:vier	QZ(;7_
p:viern	=T]@U@
p:vieux	DD4IaZ
p:view	@JMJ_J
p:vigencia	6NW;9R
p:vigente	M>aD6C
p:vigueur	;LR@h4
p:vijf	=[PK9P
p:village	WMEM>W
p:ville	ILPN?]
p:vin	:IhI><
p:virement	_5T7CJ
p:visa	2dK>IT
p:visit	K>aEBI
p:visita	;NfD(I
p:visite	QV7GXN
p:visitor	>GdL]5
p:vittorio	M4EJJY
p:vivienda	S:AJ?a
p:vo	>BBNYW
p:voici	?J]IYC
p:voir	G<@a<F
p:vol	?K:K6q
p:voldaan	<0[I1Y
p:voldoen	f6^@.A
p:volgende	4j9OT=
p:volta	I_<L;Q
p:volte	:K@J^Y
p:voluntario	a@FDHF
p:vom	MN@C:d
p:von	]Ia'5V
p:voor	J7AEaX
p:voordeel	Q66>7a
p:voorstel	b=HLa7
p:voortgezet	KHGKDc
p:vor	Z>E5RQ
p:vorhanden	AL6=?l
p:vorher	/TT;aD
p:vorig	KK?FTP
p:vorst	FG@J@l
p:vorstand	[]Q==G
p:vos	"bm3BJ
p:voted	B@[EC_
p:votre	>P[PVL
p:voucher	t8a?.,
p:vous	46M^U[
p:vrij	.;@f_?
p:vrijdag	JLDLaD
p:vroeg	<DMADf
p:vroom	;E^K:T
p:vu	S>0DOd
p:vuelta	=F?D_R
p:vuole	HK@F^I
p:vystavení	eF@G>?
p:véhicule	%FZ3Ia
p:vélo	WALN<S
p:w	07e;OG
p:waarvan	==OK9e
p:wage	><+8Ny
p:wait	a;RUBD
p:walk	:E:EfH
p:wall	LNeLM<
p:war	7PW@Fa
p:ward	;FXH6^
p:warehouse	=KaI5Q
p:waren	QI4>9g
p:warm	8E_D^?
p:warrant	:H^J<O
p:warranty	<EbI;K
p:wartung	:?cK1O
p:was	EUB4T]
p:wasn't	{JK@5%
p:wasser	XC+GPU
p:wat	A3S4'l
p:water	a7D:%d
p:wattle	IHaMZ=
p:way	PB3W,d
p:we	RRHGaC
p:we'd	S@j6L7
p:we'll	1O"[Tg
p:we're	Q3;QJa
p:we've	M-aI2]
p:wear	9aJHZE
p:weather	BMHN@f
p:web	?JaCBQ
p:wed	LHC<R[
p:wedd	YC]GN?
p:wednesday	+IMNR]
p:week	<SaEPI
p:weekend	ZE>DZF
p:weekly	R:JJOQ
p:weer	6V?X?b
p:wegen	:A9^2l
p:wei	BJ?LHg
p:weiter	PP:f;P
p:weitere	1AY[)X
p:weiterhin	QDRZ@L
p:weken	.Xa:d5
p:wel	9;R9TT
p:welcome	2HK@Pa
p:well	0ZG>Ge
p:wenn	L8Z:SS
p:wensen	IK?H<h
p:went	IT3H.h
p:wer	,WkK=?
p:werden	:X(:Y^
p:were	YTFB5S
p:werkdagen	2BQD7j
p:werken	AQdBa1
p:werkt	^Y=LEA
p:weten	0;2TIg
p:wharf	@IIKJa
p:what	P[69?Z
p:what's	JJQJ1k
p:whatever	WL;^PB
p:when	M1KELY
p:whenever	FJ<KGg
p:whether	AHOJ2f
p:which	]7S:2V
p:while	<?EGLa
p:whitby	>I9MDo
p:whitcombe	<M_OLN
p:white	@CfG[6
p:who	+O?1i]
p:whole	;Q)XCk
p:whom	IOBBWc
p:why	7I8A/s
p:wie	@NM6ZU
p:wieder	L0[ITF
p:wien	GKHOHe
p:wij	LX=>[O
p:wijk	HEAM?c
p:wil	aDLN)a
p:will	0ZEWfK
p:willkommen	BJXJ_;
p:wilma	LODONa
p:wilt	);TUEV
p:window	^BUC=E
p:windscreen	;K]L<a
p:winifr	<KFMEi
p:winner	9LKOFj
p:winter	JB1P*{
p:wir	URSEY@
p:wird	MAWIb=
p:wish	;BSCIY
p:wissen	JGHJDc
p:with	<ZNEdG
p:withdraw	@IMBVV
p:withdrawal	2D9HSi
p:withdrawn	(F=FTo
p:within	H?KBaN
p:without	X06OP[
p:wo	->*AYZ
p:woche	HM=MNa
p:wochen	6]H/cK
p:woensdag	3@A?Pf
p:wohnbau	gGBMHA
p:wohnung	>I9EXe
p:wollen	A_<WDK
p:wolter	a[;>a@
p:won	6E<HPi
p:word	,GUHs3
p:worden	S@XGd5
p:wordt	"IFcBf
p:work	F16=ad
p:worker	;ETJ?a
p:worry	WM@K?V
p:worth	(YZKQX
p:would	;PaVS>
p:wout	9CWKYK
p:wouter	FG=KCk
p:writ	FHM<=b
p:write	WGPU3W
p:written	WISW.T
p:wrong	BC:>aY
p:wrote	eH[B4?
p:wunsch	?I;IPc
p:wurde	=J.0-y
p:www	EIIJ?d
p:wäre	VKZ?=G
p:x	dQFE7I
p:ximena	CIAOIh
p:xx	AFUE:a
p:xxx	aHAIAF
p:y	M8XQ2^
p:ya	OLJU_>
p:year	TIvT?,
p:year's	n<VaZ"
p:yearly	Z=WZY.
p:yellow	CLAGOc
p:yes	P<H_EI
p:yet	Q=[@W;
p:yildiz	GGGKCe
p:yilmaz	JLbM=H
p:you'd	GaZNSE
p:you'll	:Q.S;s
p:you're	S/ePNA
p:you've	=YjHK@
p:yourself	9FTFaL
p:yr	V?WG9N
p:yusuf	MJfJB@
p:z	&ELGOo
p:za	V?ISLE
p:zaal	Q:MCQR
p:zahlbar	ZU2B:Q
p:zahlen	_JF9WD
p:zahlt	:@QBZY
p:zahlungsziel	^;6Jd;
p:zanchetta	Y?Z9SE
p:zat	ZLDM9Z
p:zaterdag	6:O>aO
p:ze	"9b5M_
p:zeggen	SCF?[L
p:zeit	@[C>SV
p:zeitraum	9@]C<R
p:zelf	nT]1J0
p:zero	dKIH9A
p:zes	;VbF.W
p:zet	=a;X<R
p:zgraggen	]M?NLR
p:ziehen	B^YT-L
p:ziet	KL_J8b
p:zijn	F3JWOR
p:zimmer	<KFNGm
p:zin	CN?i4K
p:zinssatz	=C]D@M
p:zit	2Ob7DG
p:zitten	JKEH:j
p:zo	6XDBXN
p:zoal	FEEDIf
p:zona	OFMJ6e
p:zonder	T7H8WX
p:zone	V8^C*K
p:zoo	[?_NH:
p:zorgverzekeraar	HKED?a
p:zu	b'=SRO
p:zur	N<NHRT
p:zurück	;SQAaT
p:zusammen	_Z1;5K
p:zustellung	;EUJ<_
p:zusätzliche	CGINNa
p:zwar	2DWBG^
p:zweite	Q=XAb8
p:zwischen	=HaE[>
p:zwolle	8CQDWa
p:zähler	;HWBaI
p:zürich	<?OFZT
p:{x}	AIcB_K
p:¤	mZ;K6O
p:ª	@RJHZU
p:º	GbE?TK
p:à	dHNFV<
p:ça	D;OURQ
p:è	i:M%WG
p:échue	c>6D<O
p:échéance	UYRS>A
p:école	EN?NBg
p:électricité	XW=KL9
p:électrique	^>aJ==
p:émise	;FJIFa
p:énergie	XGRV>K
p:érabl	8KXK@^
p:étage	MM@OMc
p:était	dD2C7Q
p:été	RDK-SX
p:één	82[7aR
p:êtes	.TOa,d
p:être	9@PFaJ
p:última	F_BAf4
p:último	BWI9(h
p:účtu	ZB7G7M
p:über	N/[0YF
p:übergeben	<IYKLW
p:überweisen	H*I43l
p:überweisung	b6TGH=
p:überwiesen	6B2<a_
p:částka	_FCH?D
p:क	fHCJE;
p:ब	[C>F?L
p:ल	[C>F?L
p:⏎	KHS@Tg
s:! del	GN@N@g
s:! die	CLcJQA
s:! for	jHINI:
s:! il	DJCA<g
s:! it	PM3G:f
s:! je	EJbIZ8
s:! last	QF,CWZ
s:! the	<LDNAh
s:! your	:H[LOQ
s:! {x}	FM9NHj
s:! ¤	P>MHIV
s:! ⏎	Y@4?aG
s:# !	PC6GSW
s:# %	@WaMLB
s:# .	[H]D5P
s:# :	bOHL_5
s:# ;	=GQG0f
s:# a	>NOO?c
s:# aan	)UDLZd
s:# ab	Z@1XPV
s:# ablauf	FJnLJ1
s:# abonada	:BZMLY
s:# abonado	:HGLKh
s:# abono	<EFOOg
s:# acconto	C=MMLc
s:# addebito	:[?IFO
s:# advance	=GKNLf
s:# after	a=<HRH
s:# ahead	DF7[TU
s:# al	XSKY&F
s:# all	KEAI8c
s:# am	YN[B/@
s:# an	MZC]9G
s:# and	X4HEaE
s:# ante	L?:78h
s:# appel	]JCL@J
s:# are	dZ:H;B
s:# assessment	8JJODk
s:# at	iB/B7X
s:# au	LUa63L
s:# auf	aB.E<Z
s:# auszahlung	6=<HFm
s:# autopay	@cLLM?
s:# avant	a=1f9;
s:# ave	WGYI:I
s:# avviso	EaCLLB
s:# b	J62CbZ
s:# back	ME<K5_
s:# balance	[?aMIA
s:# band	JNBNOc
s:# bank	[C@K;P
s:# bar	BHINNa
s:# be	cYME/B
s:# before	W=CUXE
s:# bei	dFaFF2
s:# being	IJ[L@V
s:# besteld	DFGNHh
s:# bestellt	AJFL?l
s:# betaal	aJMJM?
s:# betaald	@;]IJY
s:# betaaldatum	/aFHKa
s:# betaaltermijn	S<?GJR
s:# betalen	G=]GHW
s:# bezahlt	N69LEh
s:# bill	B=_IFP
s:# bis	EIA1_W
s:# bitte	gD6Z8:
s:# bonifico	b9FE?F
s:# book	@M]LTB
s:# both	kIKOJ6
s:# bought	CINNKa
s:# bring	lIFJJ3
s:# busines	GJ9LFf
s:# by	g.LL'M
s:# c	7AWH1a
s:# call	SLBBa=
s:# canone	9^@MIW
s:# card	A+GD<r
s:# cash	sGIJW+
s:# chacun	@lCID5
s:# charg	ICV@@Y
s:# charge	lH@KG7
s:# check	NJ=L?a
s:# chf	@XVQFS
s:# child	cKECT7
s:# chiuso	KOGNGa
s:# claim	;SUKHS
s:# clas	DMIM=_
s:# clear	gJCMJ:
s:# clos	)C0HYp
s:# close	TG?JL^
s:# code	O@FZ?X
s:# collect	1d@L>Y
s:# come	U18C1b
s:# commenc	6FZJIP
s:# con	Q9aC:M
s:# contract	cING<E
s:# court	?@OI;e
s:# cover	?DaJIH
s:# credit	5>eLCQ
s:# cres	<G?OJm
s:# ct	:HINMk
s:# cuota	a>>JHM
s:# da	a]]>2*
s:# dagteken	DIBMFk
s:# dal	W6K>3Z
s:# dalla	7f4GCR
s:# das	SV@GCW
s:# dat	D]9<[F
s:# data	^P<H:L
s:# date	[Y8FLM
s:# dated	3LJNIn
s:# datum	PF>C9k
s:# day	FGPK=_
s:# days	._dC3N
s:# de	DRa8JO
s:# deadline	X>??UI
s:# deal	@JHIJa
s:# debit	Qg3D40
s:# del	U;YA"X
s:# delinquent	hIBLJ6
s:# deliver	@LMMCd
s:# delivery	aIKLMA
s:# deposit	ICFK@c
s:# der	MXOY5O
s:# des	XIYH8H
s:# desde	B@TLLZ
s:# di	H[Q@KO
s:# die	GS8FVV
s:# direct	@]ILHL
s:# dose	7AAK^O
s:# down	3HYNJ]
s:# dr	YE=L_A
s:# drie	a4MNJG
s:# du	BAAUFg
s:# due	aU/CJD
s:# día	VC5DNZ
s:# e	:T=I@i
s:# each	Z:7J=V
s:# eerste	OSFM@R
s:# effective	;F6MKs
s:# einddatum	GKcLI=
s:# el	LI=BBh
s:# emitida	DKJNLa
s:# ending	2=_IIL
s:# ends	GIpK@3
s:# entro	dB04/P
s:# est	Xd^KG7
s:# et	UB;ENV
s:# euro	;P[B@N
s:# exp	AFoKD3
s:# expect	a?=K>H
s:# expir	A>_CDH
s:# expiry	=FYKHK
s:# f	VFVG;N
s:# facture	BHKNKc
s:# family	;ILNJf
s:# fecha	JW%=5a
s:# fee	PF3E:]
s:# filed	HMEOCc
s:# filing	JM=NMd
s:# final	lD]LJ*
s:# finish	fI_HD7
s:# fino	/Qj;8G
s:# first	TaFD7C
s:# fixed	7I]MHQ
s:# for	U;E=cE
s:# fr	ZF=GCR
s:# free	aB9E2d
s:# from	G9AG=l
s:# ft	dBXI5:
s:# full	fE>IHC
s:# fällig	RQEE1R
s:# fälligkeit	Z:?_@D
s:# für	/>1XQf
s:# gas	IN@OGe
s:# geldig	KJcKJB
s:# gelieve	aGMLHB
s:# go	Td3H6K
s:# goes	>Z;LE^
s:# good	3=ZICT
s:# graag	jKKL?:
s:# guarantee	HNfNM9
s:# gutschrift	@K@LIe
s:# gültig	IHgKI>
s:# h	5GKILd
s:# ha	aF8K=S
s:# half	HQ9C7b
s:# has	aGTJ6K
s:# hasta	HB:MGa
s:# have	LI>K;j
s:# head	hA/EWF
s:# held	_F?LAF
s:# het	AaR>?V
s:# i	HDMJAa
s:# if	aF:EQD
s:# il	HA7?Z_
s:# in	WFE<ZL
s:# incasso	?EFJKa
s:# inicio	aL>KDN
s:# inkl	OXE<=X
s:# installment	8CLMIj
s:# instalment	P.HKH[
s:# interest	TC7LHV
s:# ip	BGINOb
s:# is	a9WF1E
s:# iss	?KUMCT
s:# issu	DI4NLu
s:# issue	>JFNLg
s:# ist	a<_D2?
s:# it	_:MT&S
s:# it's	gK:GDL
s:# iva	Fd=D:P
s:# je	1MJG_]
s:# jeweil	aYBJE9
s:# jusqu'au	UEdA7:
s:# kindly	gGIJ8B
s:# kontostand	IIHNHa
s:# kun	FKEIa>
s:# kwh	:;qEI3
s:# kč	aEBIAD
s:# la	<[,="w
s:# laatste	SLhGE.
s:# lane	VEJI@U
s:# last	S<N?UN
s:# late	1?NNNo
s:# later	HH@>Aa
s:# laufzeit	IK/HGp
s:# le	P:"KLn
s:# leave	aJ;C7P
s:# left	9@bK[@
s:# lo	IIX=ZE
s:# location	=E=NMk
s:# maak	hCCJC;
s:# maand	DV@P:Z
s:# mahnung	79BKDm
s:# mes	4a4gY0
s:# mese	6;DaAg
s:# meter	HNLOHa
s:# minimum	LLkMM4
s:# mise	HLENKe
s:# mois	=a9IB_
s:# mon	?MEL[P
s:# money	gLGJ?=
s:# month	;SK[6^
s:# mr	?NJOLe
s:# mrs	IK>NKi
s:# must	aI5C5U
s:# n	aO?GAQ
s:# nd	:A@KGn
s:# need	aMFL?L
s:# net	O8@FAY
s:# netto	U::C<Z
s:# new	u8@J@1
s:# next	CIOB#i
s:# nicht	e;<GIQ
s:# niet	eJ;EV=
s:# no	A<I52n
s:# non	dHABCF
s:# not	PC@F8^
s:# notice	=J4G?s
s:# o	@H:YDa
s:# off	?Z"?/}
s:# offer	GIEMHa
s:# og	AE:HLd
s:# one	G?[JFQ
s:# online	MLFJ=a
s:# ontvangen	WZFWE?
s:# op	C@PT/c
s:# open	[K8LAS
s:# or	NaM?a2
s:# order	KV>MBX
s:# our	bHHLGC
s:# out	gJ.K?D
s:# over	SERK@S
s:# p	E>_B8L
s:# pagabile	jBBAD8
s:# pagada	m8HML5
s:# pagado	BAGMJc
s:# pagamento	a_?IE5
s:# pagar	Y[CKH4
s:# pagato	0C?MKt
s:# page	bNGNKB
s:# pago	V_@KF7
s:# paid	I;LHB_
s:# par	I^DF<Q
s:# park	FMCNDc
s:# part	a33EAK
s:# pass	=IVMEV
s:# past	jH=NH:
s:# pax	FNMOGb
s:# pay	n>4EAA
s:# payable	]E?FAL
s:# payment	EdAFAU
s:# payé	<DdMJC
s:# per	P=UCHS
s:# period	0EhFGD
s:# periode	;J;EBo
s:# periodo	WG3KGa
s:# person	<GEL:q
s:# plan	3;PD<k
s:# plazo	T>CaFJ
s:# plus	7XFXF]
s:# policy	4H[IGP
s:# por	_?AU9K
s:# pour	[<AE@M
s:# premium	;C:M9l
s:# price	@K<NJe
s:# prima	DAD=:j
s:# print	ENHOFf
s:# prossimo	=aGFV:
s:# période	GEIKGa
s:# quarter	rV>IG+
s:# que	<;K?6q
s:# r	k.HF;@
s:# rata	gV?E5;
s:# rate	wQRCB"
s:# rd	dI?NLM
s:# reach	FH:X4g
s:# read	BMCNIh
s:# receipt	:JEMaH
s:# receiv	SB@JCU
s:# rechnungsdatum	EJHMLh
s:# registration	aB_LF:
s:# return	]DR=>U
s:# rise	9ETIBb
s:# road	7HaK<N
s:# row	UI1LFf
s:# runs	?KLMIY
s:# s	O<EI6a
s:# saldo	8EEKKo
s:# sale	JJFLLa
s:# salle	:MHOZT
s:# sat	9FBIKd
s:# scad	RR7LMT
s:# scade	Yb<D;E
s:# scadenza	N8L8@]
s:# schedul	R,DMJ]
s:# se	iUIT.6
s:# semestre	AA9CYb
s:# sent	BJMNDb
s:# sera	=cBJEK
s:# service	TGEK@_
s:# settl	WJ=L>g
s:# settle	rGDJ?0
s:# settlement	_>@KIE
s:# share	aJHNJB
s:# si	XXRSV-
s:# sin	8UVDAQ
s:# since	WL?MAa
s:# sind	@J9F[U
s:# skip	FL[Y?J
s:# skonto	cB>FDF
s:# so	UEAF7X
s:# sold	KM@OLe
s:# solde	4FYHE[
s:# sont	6GEFSc
s:# special	c@:LaI
s:# st	1ILLFp
s:# stand	?HRNHa
s:# start	X@dG??
s:# stationnement	QL>JMT
s:# street	QE/BbP
s:# su	35QJ6o
s:# sur	_B@GDW
s:# t	F>V@8[
s:# take	_M:M<O
s:# taken	Md;KBH
s:# targa	HMEMAi
s:# tarjeta	2/fLJ^
s:# tax	3U:MEk
s:# tb	=GDMNh
s:# te	HBDD8a
s:# term	O:]F7O
s:# termijn	Y6HMKK
s:# termin	_I<L_:
s:# termine	dE4:e6
s:# the	aR?PBN
s:# this	Z_U8/C
s:# through	0DCNKs
s:# to	^?2JDa
s:# tot	RIWB4O
s:# total	Wi3B:8
s:# trim	DKIMLa
s:# trimestre	KR9GDY
s:# ttc	7J]A8[
s:# two	R=GMf?
s:# u	9=+hFZ
s:# uhr	5H=H7v
s:# uiterlijk	X@@:TL
s:# uiterste	P9DEJW
s:# until	@EcG>F
s:# up	=KoJ?<
s:# us	RECF<a
s:# use	8FTE6^
s:# uur	6]=E8[
s:# v	AKBNFi
s:# valable	JLpJL1
s:# valid	6CMGBZ
s:# valuta	PI@IHW
s:# van	NR2D3e
s:# vanaf	JJ;K;l
s:# vence	a6:ACU
s:# vencimiento	bZ:H?-
s:# verlängert	GFAaJN
s:# versement	T=BJJR
s:# versé	?JLNLe
s:# vervaldata	aDFNLD
s:# vervaldatum	_X@AA:
s:# vi	BB=LIl
s:# vigencia	_?EJKP
s:# virement	<JNPNe
s:# visa	95;KCs
s:# voldaan	I=LNM]
s:# volgende	a8FL9S
s:# vom	EMINMc
s:# von	LY=KFV
s:# voor	i@7J8A
s:# voucher	RKCK@a
s:# vous	R=6NaM
s:# vto	d?<MHA
s:# vóór	gHC>E=
s:# want	[HCL@O
s:# was	LJ<MDa
s:# water	6E<LHn
s:# way	RI=MJa
s:# we	aa/<HE
s:# we'd	]KE?8S
s:# we'll	=Z3FU^
s:# week	PP/C3[
s:# when	f;7H:K
s:# which	d;AI:L
s:# wij	BRCHAa
s:# will	5R]JYL
s:# wir	d_>E@2
s:# wird	;acFCD
s:# with	8<fAUY
s:# withdrawal	la<HF*
s:# wordt	6fCJJD
s:# work	EIdLI@
s:# x	@XFD?Z
s:# xx	MLGOGc
s:# y	9UgID>
s:# yard	GM8OMi
s:# year	^YHX7?
s:# you	X:NLBO
s:# your	VPDW8T
s:# zahlbar	a"9C?J
s:# zahlen	VF@LMR
s:# zeitraum	HMHNMa
s:# ziehen	aaJLL/
s:# zu	^=V<;D
s:# ¤	TPTG:P
s:# º	3?;K=v
s:# à	N(Q7RV
s:# è	a:>KBU
s:# échue	^9<JHK
s:# échéance	Y%GFAW
s:# último	VHC@LW
s:# überweisung	KGDD=b
s:% #	OOUF?O
s:% .	9BfC>C
s:% a	P@UJBO
s:% bis	MD@HF[
s:% for	QKDK=Y
s:% new	<DaKLG
s:% the	]KZM9F
s:% with	aMKMGB
s:% {x}	YG@DGa
s:% ¤	OaFNMD
s:. !	aGXFe(
s:. #	SBUC=X
s:. .	?GaH>P
s:. :	YJQ<BO
s:. a	6SS[d6
s:. abonnement	BAB>Hf
s:. account	lI6E=K
s:. agreement	INeLL<
s:. all	YK@K?T
s:. am	"R.<_V
s:. amount	d4GMIB
s:. and	MBdGJ<
s:. annual	BKaLMF
s:. ante	bE1]Q/
s:. are	PCT=*[
s:. art	EH1HaM
s:. as	HL9M_J
s:. at	QH5EWY
s:. auf	BL0VBi
s:. avoid	5L>^>l
s:. away	EMCMGc
s:. b	FG3HUX
s:. be	[a0GY:
s:. bedrag	=XMMLV
s:. before	dB,HQF
s:. begin	7IYK6[
s:. betalen	8LMMJh
s:. bill	DE>JHb
s:. bitte	AG04v)
s:. bitten	_JFGX8
s:. blijft	YUaE=7
s:. book	=JN?RW
s:. born	LMBNNd
s:. bring	_K9IIX
s:. buchen	1dEIIE
s:. by	_7]DH=
s:. c	PF6>Rd
s:. call	aL:D;X
s:. can't	;IgHW1
s:. charg	AH?LMh
s:. charge	aV:E=H
s:. check	/X:KMb
s:. clos	3H+G4~
s:. collect	[Y>K_3
s:. come	REWK4U
s:. concierto	IIGKc@
s:. contract	JLfGH:
s:. could	XKCKX?
s:. cover	@JaKGG
s:. cuota	>UDMJZ
s:. current	HMpLH/
s:. da	5@[=TT
s:. dal	HGAJ?i
s:. das	P9a76O
s:. dat	dCCa=8
s:. date	]4OQ"S
s:. dated	?IJNDj
s:. datum	6KaMGG
s:. day	g_KGA/
s:. de	Z8H:aG
s:. debit	U_VK?6
s:. del	,Y]B7Q
s:. dem	E?8GDm
s:. den	P>XAQZ
s:. deposit	PHCKfC
s:. der	KQ:;Ma
s:. detail	JMKOIa
s:. di	;T<F9f
s:. die	>MW4<d
s:. dit	aDEKEB
s:. do	hH,K8R
s:. dob	KIFMFf
s:. don't	P=HICZ
s:. du	:b^I>>
s:. due	Z5;I"b
s:. durata	HKlDB5
s:. e	MM3B:m
s:. eerste	LTP@PN
s:. el	_BJH^@
s:. en	e;M2MH
s:. ends	=De<@B
s:. entro	SH;YR@
s:. er	iLJBJ8
s:. erste	PT0EC]
s:. est	CT@@8e
s:. este	aKFCZ?
s:. exam	XHCK1Z
s:. expect	QM?J=a
s:. f	DLBMf=
s:. fait	<D9GS^
s:. fall	LHa^;B
s:. fecha	e=?D5K
s:. fee	bKFLIB
s:. fees	>H7F;q
s:. fibre	GKGMKe
s:. final	;H@NEk
s:. first	@QDEU[
s:. for	I=@X<c
s:. free	@CWJ9W
s:. from	];/J:U
s:. geboren	FIHLLd
s:. geld	Q>@<C]
s:. get	=DGFaY
s:. good	=M?KCh
s:. got	^NUMC?
s:. h	EMCKGf
s:. haben	;FJZ1a
s:. had	@E<EDn
s:. half	IJDM=j
s:. has	8JVGeE
s:. hasta	TI<aV@
s:. have	;8S_]I
s:. he	LM?>YU
s:. heeft	=DaMFI
s:. het	f1;NBM
s:. hire	QNcOL=
s:. hold	aL;LVG
s:. huur	YZ_HF3
s:. i	^>2E3U
s:. if	dC;RQB
s:. ihr	9EoG79
s:. ihre	7NYLGU
s:. il	_/]E?H
s:. importo	c7AKCB
s:. in	QbVRN:
s:. instalment	=9DJHk
s:. insurer	9HdMKD
s:. is	aRI=,P
s:. issu	IMJIHb
s:. ist	a6K5YJ
s:. it	Z>Y>Y6
s:. je	J5N6^P
s:. join	AL]H?W
s:. kan	aKTP58
s:. keep	Q;aBKD
s:. kunt	SHa/EN
s:. können	TL=8WW
s:. kündigung	GLKX>V
s:. l'assemblea	HIGJg9
s:. la	6AaBHa
s:. landlord	XF=L;Z
s:. las	FG?JJ_
s:. last	a>UPL>
s:. le	b,DARK
s:. les	LX88+a
s:. let	MLSA[:
s:. letzte	BB?C^S
s:. letzter	VHRX?E
s:. like	aM?HPG
s:. link	CJ=K_Q
s:. lo	^@X<6L
s:. look	TKYK=N
s:. los	UR?F6^
s:. mail	GJ;GBi
s:. make	RCN@+Z
s:. maken	8KDD]b
s:. maturity	4HfLFB
s:. may	JAP@7d
s:. me	^FY:U8
s:. meet	6EHJN]
s:. mme	9C]LBR
s:. money	kLFI=8
s:. mot	LNbOM=
s:. must	JEkIR-
s:. my	aNVKE=
s:. müssen	6]26Yc
s:. need	aB%[>L
s:. new	(Z_J5U
s:. next	VHL@0_
s:. nicht	FK3XYE
s:. non	YC0XNK
s:. nos	=F8B6r
s:. not	TH*@aR
s:. notice	7KAW=c
s:. nous	_PHS@F
s:. nuevo	GH<IGg
s:. nuovo	aK>K?G
s:. of	j]:D>A
s:. off	hF>H;=
s:. offer	LMCLBb
s:. office	7K<H4u
s:. old	GK.KJr
s:. on	(qNZIB
s:. one	f<mE0,
s:. ons	EF6:a]
s:. op	R5)[j9
s:. open	6E2HeJ
s:. or	TMaG76
s:. order	5a@J=P
s:. other	jMEMB8
s:. out	F@5J]W
s:. pay	bD[IA>
s:. payment	f>>A@B
s:. per	b?XO/?
s:. period	aDAJJK
s:. peux	fKDE??
s:. policy	CGaKGF
s:. por	IB5=Ta
s:. pouvez	:KXVS3
s:. precio	9H=ACl
s:. preferisce	I?WYCF
s:. present	?AiGDA
s:. prezzo	FL4I@l
s:. prochain	?eGMZ9
s:. prossima	D[BL9a
s:. próxima	O^>DV@
s:. que	fV3SZ3
s:. r	=FUI@[
s:. rate	8CRJIe
s:. read	KLINh8
s:. receiv	2KINIm
s:. rechnung	@MNOHe
s:. recht	GIVI:b
s:. renew	a@D^H>
s:. runs	aHaE?;
s:. scadenza	T5WHIS
s:. scala	EM=M:j
s:. schrijven	VXIJK;
s:. send	VC:DKW
s:. service	4GSK=^
s:. shall	AV@J>b
s:. share	V?ALCP
s:. should	8H>HIj
s:. si	%?BWfF
s:. sie	SK"RaE
s:. sign	:G5G6w
s:. sind	Z^XI7C
s:. start	TG6JXN
s:. still	WGM]6M
s:. stop	SBU]W5
s:. studio	FJELIc
s:. su	U4n@0H
s:. sunday	SIAG:X
s:. suo	BLeBa0
s:. swap	WH?JUJ
s:. take	Td4C[8
s:. tax	?OBNaP
s:. tell	GNJ8k@
s:. term	;FJC<c
s:. termine	[@5[@S
s:. that	UeOA9G
s:. the	eMBVAH
s:. them	LNdJ<<
s:. this	YVQ8JK
s:. time	P@W@^B
s:. tip	MLFOFb
s:. to	K9ITZK
s:. toward	/F>NXa
s:. transfer	aNIJAE
s:. tu	VLfE>*
s:. u	RT:Ua8
s:. un	TJCU=U
s:. unles	iLDEH<
s:. up	kJ@D5Q
s:. us	UELBc-
s:. uw	Y<RR.Y
s:. valid	DJ:J^Y
s:. van	ZG8F4c
s:. vanaf	NI>MDh
s:. vi	bGBJ7H
s:. volgende	UZ?E?K
s:. vom	XJVJ@L
s:. votre	1ZYBZC
s:. vous	W<SA]@
s:. was	9H]K>T
s:. water	CJ8LGk
s:. we	V[=MVC
s:. we'll	Ed9KVH
s:. we're	0G@L=r
s:. when	bI=LAG
s:. who	SMaLF@
s:. wij	a^PJ,D
s:. will	U:R>NR
s:. wird	=XOGAW
s:. wit	VEaLLG
s:. would	MJFDaN
s:. würden	EGLKKa
s:. y	:?U>:^
s:. year	<FFG:c
s:. you	iB<OY?
s:. you'd	CNGbN=
s:. you're	mG9C8H
s:. you've	DM_>a:
s:. your	U>GIJW
s:. zahlen	9BYGBd
s:. zahlung	EHHMFa
s:. zaragoza	;EUM?[
s:. ziehen	WSKKK;
s:. zijn	INEI@d
s:. zum	7H06_a
s:. {x}	=N[=FT
s:. ¤	[O:5;S
s:. à	@8Sh7E
s:. última	?E9@9m
s:. último	8ZWV=E
s:. überweisen	W5DE9Y
s:. übrigen	>F>I[U
s:. ⏎	HIdB2T
s:: #	P[QE8R
s:: %	O@KF:Z
s:: .	47e@3_
s:: :	5G>IIp
s:: a	[JEA8]
s:: ab	KKFNEa
s:: al	=JV@?a
s:: am	FDdHQ@
s:: and	.GcEQH
s:: b	>ERL@a
s:: be	DJ4FkC
s:: bill	?L<LLn
s:: bis	<?iEU;
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	BLU=<Y
s:: date	R>@G4a
s:: days	T?RFVE
s:: de	IV)C#s
s:: del	+>GVZV
s:: der	d:8H_=
s:: di	@ANI_F
s:: dr	^@ZKK@
s:: días	<HcE<L
s:: e	aG/F+l
s:: en	KA6E)p
s:: eur	^V6A1H
s:: euro	[aXM*4
s:: example	=AaBCI
s:: f	aF=LDK
s:: first	m;BLI;
s:: for	>LCNX[
s:: h	CIhN;=
s:: hrs	>FSIaM
s:: il	]@2Y,W
s:: in	9O*]U[
s:: is	VGBE9Y
s:: j	GL>NCj
s:: la	::BEKe
s:: las	DJSJ<Z
s:: le	JKG:aN
s:: m	S?*b^B
s:: monate	>?Ea?Z
s:: month	TCMB8X
s:: n	AD=M>l
s:: of	I=Q<i:
s:: office	>NFL?g
s:: on	Q6aBSA
s:: op	?T0FQa
s:: order	:h^MB4
s:: p	<<_a3A
s:: pay	fI@M?>
s:: payment	N=FKKX
s:: pays	_?IIEE
s:: plus	eKWA3@
s:: pm	5@XWON
s:: premium	>H?LLe
s:: president	DMFNIb
s:: prima	bVGM3L
s:: r	HW?JVJ
s:: rent	@JJNDi
s:: rochat	BJ>MGk
s:: su	AF^J8V
s:: t	;EHB3a
s:: tax	_K8L;O
s:: the	^I<JPM
s:: to	?BaFGP
s:: todo	eKHACC
s:: tu	<CbLHO
s:: uhr	FK9L4s
s:: until	@LYHZC
s:: visit	;GWM<]
s:: vóór	mEHI=6
s:: will	XgDJAA
s:: y	9=VFXJ
s:: year	G@mF?>
s:: you	DE>H5f
s:: your	GGcEYB
s:: {x}	jR_PG)
s:: ¤	a^CG<?
s:: à	BE>FOf
s:: ⏎	O?YGTI
s:; #	KGDN>_
s:; by	_LJN[<
s:; is	Q_1IZG
s:; la	PPZF>P
s:; le	;KW?YL
s:? bitte	<N;XRB
s:? by	XHSaD-
s:? dan	;L>[W;
s:? de	9C7RRa
s:? el	=GY>QP
s:? free	HK@GXU
s:? het	7FJZS>
s:? it	.HN5aT
s:? kan	AMaAR>
s:? le	LJ3jG+
s:? moet	@NES0a
s:? ons	8I6EeI
s:? sie	<KRVS<
s:? the	>J7^X8
s:? us	5L?]P@
s:? your	8JXCk1
s:a !	Y_GGS<
s:a #	NP@K)b
s:a .	P?PGUO
s:a :	3<@LqH
s:a a	MI:C7i
s:a agreement	MM6LMl
s:a and	W?SOAJ
s:a ante	]=:BUJ
s:a at	aI9I-a
s:a before	iD.[5R
s:a by	aCSXS)
s:a dal	FGaZ=B
s:a date	?KKH?_
s:a de	FLVGa<
s:a del	a2U@5G
s:a di	7@=A5o
s:a el	G:3@3n
s:a en	j8IFY<
s:a entro	iFRO7=
s:a euro	3_>Ca@
s:a favore	L;:;0h
s:a fee	fHJCa;
s:a for	&GJ;aX
s:a from	AGQM3g
s:a il	NDaF>E
s:a in	B=;[N]
s:a la	FHCGaO
s:a le	:O2FaO
s:a línea	>D=YDb
s:a of	5;Y=pD
s:a off	_M?CZL
s:a on	3@X=G^
s:a payment	dLOOO;
s:a period	]JYb6+
s:a tardar	Z;1YII
s:a tarjeta	=b<IGJ
s:a term	?Mm@F5
s:a until	6LOD<a
s:a up	;INKY[
s:a will	[T;D4R
s:a with	VI;HaI
s:a year	4YmB<2
s:a {x}	R5pD40
s:a ¤	KaGE=R
s:a ⏎	.BHOWa
s:aan .	/GDA^e
s:aanslag #	IKHOJa
s:ab .	CM=?R]
s:ab {x}	6_IEg/
s:ab ¤	H@>FGb
s:ab ⏎	XDR8-[
s:abbiamo la	GI5DHk
s:abc {x}	=DfKH=
s:abgabeart betrag	@H=MFn
s:abgebucht ⏎	4b?Gc9
s:abo bis	ILYWI@
s:abo zum	JNh;I=
s:abonnement #	[F0AGk
s:abonnement renouvelle	CKaUG=
s:abonné #	LN@NNc
s:abono cuenta	CAENJg
s:abono ⏎	DJCNMa
s:about .	AK?B^Q
s:abrechnungszeitraum bis	EKBKKb
s:abschlag #	_R<JF@
s:abschlag ¤	F8ENMb
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RO1J=d
s:account :	o@7HW9
s:account account	>LJNGf
s:account as	7>JOMl
s:account be	a]aI=.
s:account date	aJHNHA
s:account on	Y]GML<
s:account or	aH@XDH
s:account r	ANNONa
s:account the	jN3H?=
s:account to	^J;GaF
s:account {x}	U03DQa
s:account ¤	=9GKHi
s:account ⏎	SbJ@,K
s:ach ¤	8JOOPi
s:achebe ⏎	JMLO>g
s:acquedotto colle	PU>LEP
s:activity to	?MAMJd
s:add to	aGDM@F
s:addebito carta	>c?UCH
s:addebito conto	>QTIFV
s:addebito ⏎	8TS=@Z
s:added your	ZG=K?P
s:addres #	[HKL>O
s:addres ⏎	EJBMEc
s:adeyemi {x}	KLFNHb
s:advice ⏎	8IMONi
s:af uw	EI]^>:
s:after .	O@KUAZ
s:after :	?M>NaP
s:after year	<K>KBi
s:again {x}	9LDM2w
s:again ⏎	;J=KaV
s:agenda ⏎	KJFKbB
s:agm {x}	<LAJZT
s:agre the	5CDNKo
s:agreement #	=E@B?j
s:agreement :	FL:LDk
s:agreement agreement	GMCMIf
s:agreement made	GL<LHf
s:agreement on	=K[MML
s:agreement sign	NH@NL[
s:agreement the	HMfLK<
s:agreement this	KM@MLa
s:agreement to	LOgNM9
s:agreement {x}	T=4GaK
s:agreement ⏎	WI6I^H
s:ahead the	PKZL;L
s:al .	aJ5aMC
s:al :	SE6F;e
s:al del	9=cRV:
s:al e	;ZDJg7
s:al el	V[=DEI
s:al jaar	JJDHAh
s:al op	;FCLJj
s:al tardi	I<:ZYJ
s:al ¤	@E[IEO
s:al ⏎	B5OR"j
s:all .	_C,<O[
s:all by	XK6J5U
s:all ⏎	8K:NBp
s:alla entro	SIVHT6
s:alle #	=KiG:H
s:alle monate	AH3G<n
s:alle vrij	HIAJ;l
s:alle ⏎	EK:HZN
s:already ⏎	>MaD8S
s:also zum	_IaSD5
s:alta {x}	8IaIFO
s:altri mesi	FRXF=S
s:alumno hugo	<EINKg
s:am #	P4OAGX
s:am .	)=K:Va
s:am in	LK@LZM
s:am und	b?<TMF
s:am {x}	LW>ADZ
s:am ⏎	P1j6N9
s:amount #	TIHB5S
s:amount :	AM@I+f
s:amount be	4_AFBc
s:amount by	bFEJ@G
s:amount on	?4GMEg
s:amount pay	u@JOM,
s:amount ¤	[;UR/M
s:amount ⏎	k5FJD;
s:an .	V>Ga5I
s:an by	_IWSL8
s:an on	4ISEPU
s:an ¤	aL?ZG3
s:an ⏎	9CMDRd
s:ancora al	=J^?UB
s:and #	XaKEO@
s:and .	2?S:Ma
s:and :	Hb?D1[
s:and a	;GRI;[
s:and again	ALINAi
s:and agreement	<L>MKk
s:and are	ZL^I5E
s:and at	JKbHa;
s:and back	EM;HgJ
s:and bathroom	gKOON:
s:and be	>R?E3o
s:and before	BKIE7d
s:and by	_EgG5/
s:and can	NKaE9F
s:and cover	HMCJLa
s:and due	hBUK9<
s:and for	:L=^Cf
s:and have	RN:J@Z
s:and in	:K_H^>
s:and is	^JYM>=
s:and it	JE&<z1
s:and last	XWfL>4
s:and later	hLX?>1
s:and must	aM@LP=
s:and new	BK:NGn
s:and on	IKkCf/
s:and other	aJCL?O
s:and runs	JNcMI@
s:and the	KVDT3g
s:and to	HFgC;N
s:and until	PLwF4&
s:and up	[J=F<a
s:and us	=MIFaR
s:and work	CLDKFd
s:and you	8aLWQM
s:and your	9A@^?e
s:and {x}	WBPJ?O
s:and ¤	?YNQAZ
s:and ⏎	Y7?BcG
s:anno #	JKdH@@
s:anno corso	JNfMK;
s:annual :	aB>JTJ
s:annual meet	6G>I]O
s:annual statement	IL7LGi
s:annual ¤	RXTKA9
s:annual ⏎	CGGJDf
s:annuelle #	7cNIKK
s:annuo #	@d8JMT
s:another .	;>Xd6J
s:another by	lHDJJ7
s:ante que	dI=^E7
s:ante {x}	FQb9a;
s:anterior #	S?DNMV
s:anual ¤	7UiSD3
s:any .	LNXMa@
s:any after	2I^I;W
s:any by	SJ4;f9
s:any in	SK7DOV
s:any or	GIAI8f
s:any until	[MaX><
s:any up	bL0SLR
s:appel fond	IMEOMb
s:appointment on	KMFEj7
s:approv #	4GBLEn
s:approv ⏎	W6:JXS
s:approvato assemblea	hBIND;
s:apt ⏎	EK=NEe
s:are #	ZE>E6V
s:are .	m?g:*6
s:are be	:M@GZb
s:are by	HL[J>S
s:are days	dLFNA@
s:are for	bC0GJM
s:are from	UJ6J[M
s:are in	]Y7G7Q
s:are on	N=cYPB
s:are the	7HTISa
s:are to	QAUI5Y
s:are until	]F0:"h
s:are up	TMSIZ?
s:are with	7J<I9o
s:are your	OK[LV:
s:arrear #	f@GLI>
s:arriv {x}	5GPG8g
s:arrival ⏎	IG<9]Q
s:arrive échéance	;Aa=:Q
s:art #	2SJXXK
s:as .	4^>EXV
s:as :	kW:LD9
s:as as	:^jY;.
s:as asked	_>9HBZ
s:as {x}	NK<MEg
s:ask a	GJ<EaL
s:ask the	aIDI3P
s:ask to	OLXG]/
s:asked by	BNIL@c
s:asked to	8J]FH]
s:asking to	<N@D@h
s:assessment #	bMEONB
s:assessment {x}	aJDNFK
s:assessment ⏎	>LLM@i
s:at #	S;NZ"W
s:at %	cHQKEC
s:at .	E?93Pe
s:at :	WE[?N=
s:at addres	EKaCKG
s:at agm	>NJNKh
s:at am	aJNK1M
s:at branch	cK@MV;
s:at charge	>KFIYW
s:at corn	BNJOGc
s:at crown	INDOaC
s:at desk	DDHP1h
s:at end	YISP4O
s:at first	ZJDN;N
s:at home	OMAMDc
s:at lane	VM=KN]
s:at latest	ZH?GUF
s:at of	ML]I^9
s:at office	<K^>YD
s:at on	CAPD"d
s:at post	]J;Ia?
s:at price	OJ8E=a
s:at request	>F@MHj
s:at street	=L<LYP
s:at time	4M=K;m
s:at ¤	fFDMD=
s:at ⏎	gELK0C
s:attiva {x}	>AT?>Y
s:au #	GD7eQE
s:au .	/NV?aJ
s:au :	a=;ETF
s:au de	9eQAW?
s:au du	;C^HBN
s:au jusqu'au	RF;E:f
s:au le	TIaAT@
s:au tard	R>CROP
s:au ⏎	-[6J-m
s:auf #	;WTFaD
s:auf konto	a26C@V
s:auf ¤	iBDUL3
s:auf ⏎	:J?G@j
s:aura le	CaEJX?
s:aus ⏎	?FBAaa
s:ausgestellt :	GN:N>m
s:authority #	GMJONa
s:auto #	?>C]C]
s:auto ⏎	>A]<?Q
s:autolettura dal	HG7IgA
s:automatically your	8;;LMn
s:automatically ⏎	YUIXC?
s:autopay for	=PVLHa
s:autopay on	?a@NFJ
s:aux du	RU^G<A
s:aux ⏎	IMKO@f
s:avant :	PaWV<:
s:avant {x}	CWID3c
s:avant ⏎	[<_I<B
s:avez un	HEFJDc
s:avise del	=L?Kc>
s:avon le	<AFK=i
s:año termina	ESZ;EN
s:años ⏎	?>LG[L
s:b #	V3ZDTD
s:b .	?b;Fb;
s:b validity	GJDKDa
s:b {x}	DKJMAa
s:b ¤	5:nKAC
s:b ⏎	J<VH6Z
s:baby due	7HBMMc
s:back on	;aaFDG
s:back the	2CZBaF
s:back us	8N@@[R
s:back you	NFbC8N
s:back your	B^JB=^
s:back {x}	9IOJQ]
s:back ⏎	HC5IPa
s:baja el	EE5S=d
s:bakker vervaldatum	=LLOMe
s:balance #	F+aFMY
s:balance your	aGDMAI
s:balance {x}	O?gMG>
s:balance ¤	W2VH:M
s:balance ⏎	BC2I>t
s:band ⏎	JNBNOc
s:bank .	ZaVG[3
s:bank be	U;7F]F
s:bank by	E:;DY^
s:bank no	eFIMF;
s:bank on	JS?HBX
s:bank or	k>>J=E
s:bank the	6[WNHO
s:bank your	aE?ICT
s:bank ⏎	4E[H=S
s:bar am	AHFMJd
s:based your	cK6NI]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOON:
s:bay ⏎	HMEOCf
s:baño #	@INOMb
s:be #	FcJKAG
s:be .	JDDD1i
s:be :	Q;7LBa
s:be after	IE[J9S
s:be and	9IoE2:
s:be around	TEaNMB
s:be as	hMTNE5
s:be at	aDXG%D
s:be automatically	A@6LIp
s:be back	VK9H_D
s:be before	C@U?[L
s:be by	I1W<SZ
s:be for	Q2EZYN
s:be from	nMCDR:
s:be in	a)>>f<
s:be no	fKF=DE
s:be of	5FUINZ
s:be on	OWFF2Y
s:be online	PJIL:c
s:be our	mH>W69
s:be out	3]1LCh
s:be over	QI;L^O
s:be the	NA69_S
s:be through	dC7KED
s:be to	Q^B5WG
s:be until	aEV5V;
s:be us	QF._AR
s:be with	F8QVWO
s:be within	dN?MZ5
s:be you	-HPGCk
s:be your	/:HFJl
s:be ¤	F[?J^H
s:be ⏎	0VVLHb
s:bedrag #	@c8FDM
s:bedrag vóór	DIJKHa
s:bedrag ¤	Y9aMJ?
s:been .	99c:-V
s:been at	_NSH>E
s:been by	QEHa7S
s:been for	NDeEPD
s:been on	bGHKAE
s:been since	@HaIAI
s:been the	dNAM>L
s:been to	7FAGWd
s:before .	I7;@:k
s:before and	AMYMa@
s:before close	PM?^S=
s:before ends	DObAFG
s:before on	OD@XOO
s:before whether	GMcKMA
s:before ⏎	KCVI>U
s:begin :	AK5KiC
s:begin {x}	>ISCUQ
s:begin ⏎	LMkL>9
s:beginn #	DLkL;6
s:beginn {x}	YE:D6e
s:beginn ⏎	:>V6:R
s:behandlungen {x}	GJEONd
s:bei am	]=WI:E
s:bei bis	SF2RXK
s:being .	4JBE[_
s:beitrag #	W6?YIV
s:beitrag den	aJGMLD
s:beitragsnummer #	ANKOJd
s:beitragsrechnung kraftfahrtversicherung	eCDIDC
s:benefit #	8GGLGl
s:berth #	aE9MAN
s:beste ⏎	+G4AdV
s:bestellen bis	<H=;^Q
s:betaald #	9EJL>i
s:betaalt twee	hFHI=<
s:betal op	XU:JGI
s:betalen #	aE>ATD
s:betalen :	@H;J;k
s:betalen drie	aDFNLD
s:betalen eur	G8GLJ_
s:betalen {x}	T<KJ6V
s:betalen ¤	b=GLJE
s:betalen ⏎	_19H;T
s:betrag #	YD:G;N
s:betrag bis	a;B>:R
s:betrag erhalten	D@OKYR
s:betrag eur	^WLML5
s:betrag spätesten	cHGF?A
s:betrag wir	XTLLK;
s:betrag ¤	9gAD>W
s:betrag ⏎	a-AKCH
s:beträge ihrem	;jHJJ6
s:between and	GDBIId
s:bezahlt {x}	a[SKF<
s:bezahlt ⏎	R63CdG
s:bien votre	DJ=JIh
s:bij .	A?EEaG
s:bijdrage #	R:DJLW
s:bill #	dB;HLB
s:bill :	ND*I?p
s:bill for	ENBOMd
s:bill is	aJNNLD
s:bill ready	>aINAS
s:bill rs	aMHKHC
s:bill the	^V;KHC
s:bill your	g36IVF
s:bill {x}	Z6XG8N
s:bill ¤	d@BIEG
s:bill ⏎	1E4CVp
s:binnen dagen	OF@JK_
s:birth {x}	HL;MCl
s:birth ⏎	JODOKb
s:bis #	[A;=/X
s:bis uhr	4G1FaM
s:bis {x}	O1XNWE
s:bis ⏎	KWLQ6U
s:bitte sie	T<80iH
s:bitte zum	RE:Vc6
s:bitte {x}	WG>Z9W
s:blijft tot	[FAD9R
s:bloccato al	>R6F>i
s:boiler on	[>GMMK
s:boiler {x}	@LEM_H
s:boleta ⏎	i?8IA?
s:bolletta .	HKAOMj
s:bond #	;GUMaT
s:bond on	:G_FTG
s:bond ¤	BLJNEb
s:bonifico il	M@HFUU
s:bonjour ⏎	FCaLWC
s:book #	7IXKJZ
s:book :	CMFOJe
s:book midnight	GNANBd
s:book on	MIRC8U
s:book the	]KBK5Y
s:book {x}	V@1KRV
s:book ⏎	YD8Je=
s:born {x}	HM@M?l
s:born ⏎	?F6JYX
s:bought {x}	HOALHb
s:bought ⏎	WDcG<>
s:box ⏎	CLGL=_
s:brandt .	FLMOMa
s:bring account	oLBKE2
s:bring on	:KFMaQ
s:bring to	aMBM9V
s:brut net	,AMLHu
s:buchen ab	7iHLK;
s:buchen am	YVCGJ3
s:bureau le	aJHH9X
s:bus ⏎	9YaHAF
s:buy get	NOBOMa
s:by #	SC5H:a
s:by .	4CY;Lf
s:by :	ME7X8[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	iD9EU>
s:by bank	GB=G7m
s:by before	QJDL<Y
s:by board	=M?M9k
s:by by	nMFJ@5
s:by debit	%aOH:X
s:by in	XIIM@O
s:by of	VH3GDY
s:by on	8[D<:p
s:by or	S>AEJW
s:by please	<HBMU_
s:by pm	XF/YZ>
s:by the	jNIK@7
s:by transfer	6ICMDl
s:by until	MLTE;V
s:by your	7HW?WU
s:by {x}	U>ADFY
s:by ¤	~6@J@)
s:by ⏎	a1>=DZ
s:c #	cJ;E0K
s:c date	HOIOKa
s:c iv	DKIMLa
s:c period	JOBNOb
s:c your	JGRNd3
s:c ⏎	BC6L[Z
s:ca #	=ETB8a
s:cad :	DIKNNa
s:cada mese	>:SE=a
s:caduff .	LLBMMa
s:call .	AJFICd
s:call by	9LFL[U
s:came on	-HXKBe
s:can be	4IS?RU
s:can from	>ODNGj
s:can get	bJEH=M
s:can have	XNIHW8
s:can it	nCL6DB
s:can on	4HSBYR
s:can seen	DMFMAb
s:can the	KIU[)U
s:can used	.F]E5Y
s:can without	=K<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZV
s:cancel #	?JMZBW
s:cancele del	FM@_IF
s:cancell you	?M6=9t
s:canone ¤	BZ8IMa
s:capital ¤	Y?IKBO
s:card #	HKYD:X
s:card .	b9a@>8
s:card :	:UgJI0
s:card be	aVOLJ6
s:card file	We9UC,
s:card on	dD9JGQ
s:card paid	>LKLEb
s:card the	Q9SD[I
s:card to	NIaK;U
s:card you	D>bE@N
s:card your	9FaKFI
s:card {x}	?MQY0Y
s:card ⏎	7I]LC]
s:cargo cuenta	U]ILL5
s:cargo saldo	BDCLLe
s:cargo tarjeta	7R[a=F
s:cari ⏎	DF<IbG
s:carol candlelight	CMBF<g
s:carrera k	aKBMJH
s:casa ⏎	JK?JHd
s:cash card	II>I<b
s:cash no	GNKOLa
s:ce dica	<K3SZH
s:ce ⏎	CK7HAl
s:cerrada {x}	HMHOKa
s:certificate #	?K]H8M
s:certificate valid	MNaNJC
s:certificate your	GLkLF4
s:certify the	?IWMHZ
s:cette avant	fLGHG=
s:cette est	cF]KC9
s:cette pour	bMMLLA
s:chang term	EMANJe
s:chang the	9I7JbM
s:change #	8HEM6m
s:charg #	Jj=^90
s:charg .	?KNONc
s:charg :	.bAK?Z
s:charg the	.O=VGk
s:charg your	5VUHAT
s:charg {x}	Sa:JGA
s:charg ¤	Z8FMOQ
s:charg ⏎	d73GXK
s:charge #	XP;P@N
s:charge .	CG@ICe
s:charge automatically	bBKMKD
s:charge half	CKNNNa
s:charge pay	jMPPP8
s:charge the	eD=J^7
s:charge to	;CUTXD
s:charge {x}	KKBMIc
s:charge ¤	gS7@AA
s:charge ⏎	NC=E<h
s:che il	;_VG?E
s:check :	IFaK=E
s:check be	8IBEAk
s:check is	=E1Jaa
s:check on	9]9OHX
s:check out	VEVJ=L
s:check room	AGAM<h
s:check the	XMHJ3Y
s:check {x}	dD0H9d
s:check ⏎	4BeJL5
s:cheque .	9M?G_M
s:cher ⏎	HJ^L^?
s:chez le	;>^TGO
s:chf #	NMWE7T
s:chf each	cMOOO=
s:chf ⏎	je<<%7
s:chiusa {x}	ANCNHe
s:chiuso {x}	HLDLEc
s:chiusura :	FKDMDd
s:chèque #	A[CIaD
s:chère ⏎	IJSM?_
s:ci .	ZKfE86
s:ci entro	3J;VQW
s:ci il	<IHO^J
s:ciao !	TMBJ<a
s:ciao ⏎	9B_B6N
s:cimitero alle	AK=JAg
s:claim #	5<PJ=_
s:claim the	8JEH?j
s:claim {x}	IBGOAd
s:claim ⏎	5HJN@n
s:clear by	tJ@F</
s:clear {x}	6K@NGn
s:cliente #	JNIONa
s:cliente la	LMaOKD
s:cliente ⏎	6JDFEn
s:clos #	MHHK3b
s:clos :	;M3H_Q
s:clos book	wJ9L;)
s:clos for	UGBMa8
s:clos on	6GSNIX
s:clos the	]L=L>M
s:clos to	JODOIb
s:clos {x}	7I/JVw
s:close account	6BUh7F
s:close busines	VEQE?N
s:cm ⏎	MO=OJe
s:co #	U@aI=A
s:co ⏎	IMHNKa
s:code #	0D:@Tk
s:code l	ENIONa
s:collect #	Q^AKJ>
s:collect by	=QDKaS
s:collect on	^TKMH<
s:com #	]K6L8Q
s:come .	[K>U7U
s:come a	<IZKaD
s:come an	=ISJDU
s:come by	aBEJ:S
s:come for	dC??]<
s:come it	OKTKa?
s:come its	4DdG:I
s:come of	S[;NJD
s:come on	M1MG3[
s:come the	LDeA.L
s:come to	UL_L<G
s:come your	[b4E;B
s:come {x}	CF9HVa
s:come ¤	_GHL>H
s:comme :	BAHNId
s:comme nous	>:LLGf
s:commenc {x}	DJqMI/
s:commencement ⏎	DKaCFB
s:committee on	WKAN?Q
s:como el	aL9e>2
s:como tarde	N:PY7M
s:compra {x}	6LlG;8
s:compte #	S;;CDa
s:compte l'élève	BJIMGd
s:compte la	_?CIDH
s:compte le	LfKUI:
s:compte ⏎	CKDNKe
s:con #	F89G:e
s:con .	:N6@Oa
s:con :	MHZ?:T
s:con de	?GSFAY
s:con días	@FOX5a
s:con el	/KVKF_
s:con es	CFPBh9
s:con il	>ZLGFT
s:concepto abono	BDCLLe
s:confirm the	=NKNEb
s:consegna :	HIDK=a
s:consumi {x}	FLJNJc
s:conto il	2TAA6]
s:conto ⏎	C@]MJV
s:contract #	6ATBCT
s:contract date	>I_GHD
s:contract on	KLH@I]
s:contract op	LIbNE@
s:contract the	SN=NN_
s:contract to	_MK@aB
s:contract your	8JhMJ?
s:contract {x}	=JC]FW
s:contract ¤	cB;aF>
s:contrat #	T@;@>m
s:contrat le	DI-HJt
s:contrat n	EK/KLt
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	KMaLJG
s:contrato el	aFD;<Z
s:contratto #	=_CW=G
s:contratto il	CBEB>d
s:contribution #	d[FNF4
s:contribution ¤	P?>NKY
s:copia cortesia	BKEOLf
s:copy the	BNDNDa
s:copy your	<NRMc@
s:corso il	@D^GBL
s:corso {x}	;Ef=7G
s:cost #	TQDU7O
s:cost .	^?DLa@
s:cotisation #	gbJLM*
s:cotisation ⏎	aH9MMa
s:could be	EL@NIe
s:could have	DMHK;c
s:council #	mHCMN8
s:council ⏎	aJ@LHL
s:cour le	CGiD<A
s:course on	>M>MEi
s:court ⏎	>HJK>d
s:cover :	DFZF@M
s:cover out	BKDEXa
s:cover stop	>MFMN^
s:cover the	fKXGD8
s:cover to	7GaCZE
s:cover until	FN?LLb
s:cover your	:KZLHN
s:cover {x}	>JF[=^
s:credit #	J@<LGc
s:credit you	>JEMBg
s:credit your	5EFMHm
s:credit ¤	@C]MKX
s:credito #	;AEGAh
s:crouch mrs	KLBOMb
s:crown on	JNCNaC
s:crédit {x}	ILKNJa
s:cs date	ALGNKd
s:cs ⏎	CKFMAh
s:cuenta #	.cCII]
s:cuenta del	QBLK>Z
s:cuenta desde	HKAIKd
s:cuenta la	_YHKC<
s:cuota #	OcLPDA
s:cuota :	LT8KLa
s:cuota de	].@ZGQ
s:cuota limpieza	PaIHF=
s:cuota ¤	4;WTJd
s:current :	@HVLMW
s:customer #	WY]MB=
s:customer .	^L@OKJ
s:customer :	@L>LKl
s:cut on	BM>NKg
s:d #	AGJI9i
s:d b	CL-LFu
s:d pringle	LMBNNc
s:d ⏎	3CQI;b
s:d'hiver le	GHZK<Q
s:d'ici {x}	AGUI6d
s:da #	WFN=+P
s:da .	SKaIa,
s:da a	OV:B_C
s:da entro	?2aE^B
s:da il	6a3Fj8
s:da per	d:B]U8
s:da ¤	T6=NE[
s:da ⏎	WCF46a
s:dag ⏎	@JSBZI
s:dal .	aLOe2?
s:dal al	F;SMYL
s:dal conto	AiHJE6
s:dal ⏎	)5a3QH
s:dalla .	>MXG^H
s:dan de	V@hR31
s:dan u	OI,[VM
s:dan uw	2APR*a
s:dan vóór	<M@Ob9
s:dank ihre	SKBBe<
s:dann bis	8GQ^GE
s:dans boîte	YI?A_?
s:dare ⏎	IJHLJa
s:das #	ON.:8a
s:das .	6]9FUQ
s:das am	@^aE:E
s:das bis	UH0gJ5
s:das endet	FIqKH0
s:das für	La=C]=
s:das in	ILHK=f
s:das ist	6EQFQc
s:das von	1CEKCq
s:das wird	9B@F@o
s:dat ?	LOEe<K
s:dat op	SV=a:H
s:dat tot	aJGQO4
s:dat we	CbGGND
s:data descrizione	GEHKHd
s:data emissione	DBBMGe
s:data scadenza	3RiHH=
s:data {x}	K=PH^A
s:data ⏎	?EBM@j
s:date #	:7]G7X
s:date .	XJ9LJO
s:date :	K6^@%U
s:date amount	<=GJAk
s:date birth	HL@MHq
s:date charg	ACNLMe
s:date commencement	EN1NJq
s:date date	S61E4W
s:date de	Z@6^HG
s:date description	AMNNMb
s:date detail	>FINKk
s:date due	b<>GAC
s:date débit	HILNKa
s:date expiry	9FnIH6
s:date fine	hKCMA=
s:date garage	c?MOGA
s:date inspection	MOEOMa
s:date issue	aC6FAW
s:date la	HMGOLa
s:date maturity	9LXLHQ
s:date on	?IEMFl
s:date opération	EDIKGf
s:date out	EJJNLc
s:date paid	gKDL;B
s:date payment	b49G@F
s:date prélèvement	*wHLL-
s:date registration	?M4NLq
s:date service	AK@NKr
s:date the	TF9_WB
s:date this	<FgA@C
s:date time	?LHN<m
s:date to	:M@NIk
s:date your	5F?I4u
s:date {x}	aS[?3?
s:date ⏎	bQPEI>
s:dated .	UL<LDb
s:dated amount	3JMONn
s:dated of	KNCMMd
s:datum :	UA9E4V
s:datum ⏎	V<XD2K
s:day .	7H4E9s
s:day :	?L4KCp
s:day day	EJHK=k
s:day payment	GE?K=a
s:day the	b>C?*W
s:day us	8JVEJW
s:day {x}	6G;MS_
s:day ⏎	FBJB>d
s:days #	;KaNKS
s:days .	AGaa:G
s:days grace	cLGIH6
s:days pay	[KHLa2
s:days the	DLZK5U
s:days this	aJ?JCH
s:days your	KM@aZE
s:days {x}	aF/H8O
s:de #	ZM<8ZL
s:de %	LJ4KIa
s:de .	iOAKKF
s:de ?	0DO@cK
s:de a	^8C40c
s:de al	AC>IHj
s:de avant	RI,QCW
s:de begint	DD=J^J
s:de compte	3qAJG3
s:de comunidad	aTFH<F
s:de con	7F;WCh
s:de contrat	YHKT=P
s:de cuenta	9a>GYI
s:de date	aBGKHE
s:de de	5LDF^Z
s:de del	^PQH7E
s:de des	ILHL:i
s:de die	X[;H6L
s:de droit	=FeB@C
s:de du	L:0A6j
s:de el	*PZ<UK
s:de en	ICcY"J
s:de es	?JNV<W
s:de est	7AREaK
s:de et	J^6K>L
s:de euro	<?DMGi
s:de facture	BIENLf
s:de faire	cKMHEB
s:de h	EJAK@h
s:de hacerlo	DG^J@I
s:de in	0:=XeG
s:de is	4<GD^W
s:de jusqu'au	5>3Yk8
s:de komt	_C:IPI
s:de la	KMI=UW
s:de le	aMAEBQ
s:de les	>EbGZ>
s:de ley	FG:DAl
s:de loopt	<YMB?S
s:de met	>D5@ac
s:de mois	<BiS:>
s:de n	6>L@3g
s:de niet	]F^Q8>
s:de no	<IAAeB
s:de op	YQ=MSK
s:de part	RCKbZ5
s:de personn	X@CMGR
s:de por	7S7G=f
s:de pour	YIBZ=I
s:de que	,QI?9c
s:de s	=[YMIE
s:de se	.kE=V@
s:de tegen	R>>JaL
s:de van	>PG6Q^
s:de voor	LTF8UU
s:de votre	SL@EVS
s:de vóór	_@aOO,
s:de wordt	3[V>9R
s:de y	9N,EQi
s:de {x}	O&[C8P
s:de ¤	PP<J?Y
s:de à	g6/B4S
s:de émis	JNGOLa
s:de ⏎	'N5DTl
s:deal on	CKaMNE
s:dear of	=L[N>Z
s:dear the	=L>KEf
s:dear your	5TiKF;
s:dear ⏎	WE:HK^
s:debe ante	aAX;4M
s:debit #	;oDLJ5
s:debit next	=eY_:3
s:debit the	XgALG0
s:debit we	:ZML@Y
s:debit your	AgELF<
s:debit {x}	>H?LEe
s:debit ⏎	)naI<8
s:december ⏎	KFMI@a
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=A^HAW
s:deduct your	XjFNI2
s:dei ⏎	;H@H]N
s:del #	c3HF3V
s:del %	kJFMG9
s:del .	IMP9ZL
s:del :	R0d[<B
s:del al	^=J?ET
s:del ante	_BcBa/
s:del di	SJVM?S
s:del e	>L=G_L
s:del hasta	UIoB78
s:del il	TF[K6I
s:del trimestre	a9>F_<
s:del y	W@/?RZ
s:del {x}	HHXG@V
s:del è	AMVI<X
s:delen ⏎	n=HI>6
s:deliver to	GLIN@a
s:della .	CDX?:a
s:della ⏎	<B?GQ_
s:dem am	Ke,F2P
s:den #	UCcE?=
s:den .	LHAE<g
s:den :	>IJK0n
s:den am	2Y8W4^
s:den bis	B>O^a=
s:den für	Y@aEV:
s:den geht	HK@IHc
s:den ihrer	JM@ILd
s:den {x}	Y@HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	e=GIT?
s:deposit :	OH4G;e
s:deposit the	_L@J@K
s:deposit your	S?JLCW
s:deposit {x}	<MDKaY
s:deposit ¤	W:=I9T
s:der #	MI>9YW
s:der .	7UT8+_
s:der :	<@]DaF
s:der am	SUB7b?
s:der auf	iH_HC4
s:der bis	]ACF"a
s:der für	QRN=8X
s:der ist	f>VBC>
s:der kommt	?C:GNa
s:der läuft	CDj?;E
s:der nicht	_>GCGJ
s:der vom	8@LFXV
s:der von	UWR7CM
s:der wird	,cAYH@
s:der wurde	:GRB<a
s:der {x}	Z?EYb9
s:der ⏎	W>7WQX
s:dernier de	WBGS@V
s:dernier pour	E[:^R;
s:derrama #	U_7JCB
s:derrama el	jDJGG7
s:des #	L?0ACa
s:des .	BLZHa>
s:des :	1>XHYP
s:des de	FGBH5i
s:des du	GFUL?V
s:des et	=I@I=n
s:des le	9J;UaH
s:des vallé	HKEMIb
s:des ⏎	0B7CcS
s:description ins	ANMONa
s:descrizione avere	GEHKHd
s:desde #	aJSG:N
s:desde {x}	H1X=IX
s:desde ⏎	=@c<?E
s:detail credit	EIJOKc
s:detail in	@GEM?n
s:detail ⏎	EL@NGh
s:devi #	DICMFf
s:devuelto recibo	JDJNMc
s:deze is	CJ7]>e
s:di #	OM*>^U
s:di .	-ODUFl
s:di :	<YX<;X
s:di anni	LMeNJ<
s:di del	BFaL?M
s:di entro	bB2^9J
s:di euro	a.JA/U
s:di il	=Dd>7K
s:di in	GZ_U:>
s:di mesi	DEX;@a
s:di n	IG?OLi
s:di {x}	:<PH:g
s:di ¤	YR<C_8
s:di è	>B8]b@
s:di ⏎	17=AW_
s:dicembre #	a5-LKV
s:die #	EOG7O]
s:die .	CGaAa=
s:die :	a?CS7T
s:die am	?C18_[
s:die beträge	ACIOIc
s:die bis	oB.ZD2
s:die den	=]9IET
s:die der	:HBL9p
s:die für	QY]:Q=
s:die gilt	9G^U9H
s:die haben	CIHKDa
s:die halbzeit	GLFKaB
s:die hat	GDFMGe
s:die ist	T?jBK<
s:die op	79>I:u
s:die rate	^^INI7
s:die sind	UJ=IFY
s:die termine	GLFKaB
s:die von	?ca?CN
s:die wird	aA2E=W
s:die zum	:I[BAS
s:die ¤	MeBEBE
s:diese bis	SL:?cD
s:difference #	aC@J>N
s:direct .	?T>K?a
s:direct :	?VKKGS
s:direct of	4MGMKi
s:direct on	6UEIVX
s:disdetta il	HJ;YE_
s:dit voor	dOAFB:
s:dit vóór	K?AEYW
s:dividend #	<LJNHa
s:divieto sosta	LMIN=f
s:do #	r;7G,1
s:do .	IQ:FO^
s:do before	WL9<a3
s:do by	ZK=WN;
s:do have	6M>GDj
s:do want	HMae<;
s:do ⏎	HC:K<h
s:dob ⏎	=BNI6h
s:doc .	DMGOLb
s:document :	AL:H^W
s:doit parvenir	HH9ZWL
s:domain invoice	hCNLO:
s:domicile ⏎	LK;L?j
s:domiciliër op	^F>FES
s:don't card	bBKMKD
s:don't it	7KaU6U
s:don't the	CK48hU
s:don't to	=C9e5f
s:done due	4E]GFJ
s:door #	PIAF9e
s:door ⏎	?XNG?W
s:dossier #	4IFK@p
s:down the	fFLLa4
s:dr .	<IAM:p
s:dr ⏎	HNGNDb
s:draw on	9JAMXY
s:drie op	EC^H:P
s:drie ¤	i>DMJ;
s:drop your	>FaKDM
s:du #	Q1"B8m
s:du .	ELD;Kd
s:du :	=VXT-Q
s:du au	EGTE3a
s:du de	QEQZY@
s:du est	JK/a[F
s:du soit	iHSFB<
s:du {x}	EH>J5s
s:du ⏎	:+t9O8
s:dublin :	INEM6k
s:due #	dA7GMC
s:due .	O40GZQ
s:due :	a3ADi-
s:due amount	n4JLI8
s:due be	@F3J7q
s:due flat	c?MOGA
s:due of	.JCK@t
s:due paid	=MOOOd
s:due renewal	@?Z@CO
s:due the	VAXGY?
s:due you	<>9I7n
s:due your	;<:KOh
s:due {x}	25?D^m
s:due ¤	0e;J2h
s:due ⏎	b1)ETG
s:dura el	AMa@=L
s:duración el	A=VIDU
s:durata #	;FpDE3
s:durata il	NMaMIC
s:débit ⏎	EIHM?j
s:début ⏎	DHgJ@:
s:délai paiement	T@BGaF
s:délivré {x}	FKeLG=
s:día pago	cJKKN<
s:días .	?F:L=m
s:días el	>GUG<]
s:dû #	EFFBFb
s:dû ¤	r<>JK/
s:e #	]k#>5:
s:e .	U:DX,Y
s:e by	hMAJ[0
s:e il	6=UFXT
s:e {x}	WG;K;U
s:e ⏎	:9BHUY
s:each .	Y@RZ<E
s:each by	cMOOO=
s:each these	s<?NK3
s:each ⏎	aW?KDG
s:ee ee	:H@I?i
s:een .	R9U<RN
s:een met	]Ia>M<
s:een op	?EP]:V
s:een van	M>JSCX
s:een verlengd	KN@bAC
s:eerste :	,F@DUh
s:eerste {x}	BS_D@L
s:effective :	7GMHDa
s:effective ⏎	GHgCA<
s:ein .	=HT_8Q
s:ein jahr	Q?>aBV
s:ein lastschriftmandat	EHLKLa
s:ein von	]=IFIU
s:ein wir	/@M=Fl
s:ein ⏎	@ITI7a
s:eine ist	6@X97h
s:eine von	T=]>CT
s:einer von	:I[UF8
s:eingang kündigung	NN@ILb
s:el #	W^;D[>
s:el :	aIDJCE
s:el ;	IZ9TVD
s:el a	aV1L*Y
s:el ante	bA88AN
s:el cierra	0IPG7h
s:el con	7U6@k;
s:el de	@6N14p
s:el del	YC3>Ja
s:el el	>kE2NI
s:el en	^SK=Z:
s:el es	a?RD]3
s:el hasta	aI+5YR
s:el no	]F;JON
s:el nos	H=aIBS
s:el para	XF.X6a
s:el por	CZ;>aF
s:el que	aC0=5a
s:el recibo	>cCDEB
s:el se	IaJ98R
s:el sr	bHLLL?
s:el vence	BIkJK5
s:el y	LXP9EP
s:el {x}	W_NN1G
s:el ⏎	C7E1Nd
s:emessa scaduta	>HKOOf
s:employee :	JNEOMa
s:en #	^?LD9J
s:en .	H8MGWQ
s:en :	@@WXcC
s:en a	MB17-v
s:en app	YG9d3F
s:en banco	3UBH^L
s:en calle	FM?J?h
s:en cuenta	[a4O"N
s:en de	:dLBYF
s:en del	7;/M<u
s:en el	-K=BJg
s:en faveur	D;;D;g
s:en fecha	RfCGA6
s:en fois	hJ?G:@
s:en hasta	M:PXEM
s:en junta	;GCI_N
s:en jusqu'au	5Fg4RJ
s:en la	Y;;MZF
s:en le	A7=a)f
s:en o	MFTc5E
s:en op	4;VCUV
s:en pago	V]INJ;
s:en tarjeta	XM:Z<M
s:en tot	LNhMK8
s:en tv	CBdJ?B
s:en vece	[=DM?P
s:en {x}	::HZI_
s:en ¤	/T;V^S
s:en ⏎	A>>=ZZ
s:end :	<GVFIQ
s:end contract	KJXaF;
s:end its	GNaNOF
s:end the	VH;_<V
s:end {x}	7KlQC7
s:end ⏎	_EaD:9
s:endet am	aCOD:M
s:ending #	>f?GKC
s:ending on	ZR5KGI
s:ending will	DaRNND
s:ending ⏎	PaWKB8
s:ends #	8KlI=:
s:ends the	Q7VJCQ
s:ends {x}	]@7Q@X
s:ends ⏎	Z:WV@F
s:enero #	YY>BFE
s:entidad .	<JLLGb
s:entre #	V:;JQU
s:entre {x}	977JY^
s:entro #	eBJ[A;
s:entro giorni	QI:H4j
s:entro {x}	aJ&6IY
s:er #	YUYIH@
s:er bis	QK8N<a
s:er fällig	e8HMIC
s:er op	78^AXM
s:erhalten ⏎	?MHLFc
s:ersten abschlag	KbMKH?
s:erteilen wir	EGLKKa
s:erteilt bitte	g=JKC<
s:es #	cGKZA?
s:es .	:FY:J^
s:es am	CCY[>=
s:es bis	?EEVOY
s:es hasta	ELa=?S
s:es zu	aNOPP@
s:es {x}	TC8D^M
s:escrito el	GJ;RaI
s:est #	bHTMJ=
s:est .	;P6:-t
s:est au	?H6JRa
s:est en	:]GNH_
s:est jusqu'au	/9n2EI
s:est le	g5%BOI
s:est pour	JHkCAL
s:esta .	FD?JTY
s:estimada :	V@ZFY<
s:estimado :	6KIHHl
s:estimat ⏎	lEOOM6
s:estratto al	JGHLKa
s:está para	BJZ<@]
s:et #	UZ:Ha3
s:et :	Z[QLI6
s:et d'œuvre	ACnD83
s:et de	[UQK@C
s:et la	YCFEa<
s:et ⏎	:HRLF_
s:eur .	WO8PXI
s:eur am	@AEMIh
s:eur by	iKCMEC
s:eur due	bIMND;
s:eur fällig	TWBNI?
s:eur zahlbar	H@IKJZ
s:eur échéance	ZX6KK6
s:eur ⏎	eU5S49
s:euro .	N=-;Ub
s:euro a	cCKNKB
s:euro il	[9ZK@C
s:euro in	@bFMHC
s:euro la	YXHL<K
s:euro meno	6X9^ZF
s:euro ⏎	j*99>O
s:even of	;J[ZS3
s:every .	>L:[=a
s:example :	EB?@9m
s:example register	KNYM>V
s:exercis to	;G=KbO
s:exigible montant	eJLLM;
s:expedición ⏎	:CjI=8
s:expir .	aM>@RJ
s:expir the	8MjMK=
s:expir ⏎	BC]I>Q
s:expiration :	@FMIEW
s:expiry :	@EXIEM
s:expiry next	VA>JDP
s:f #	98OH9l
s:f rozeboom	EKDMAj
s:f {x}	SL@M[H
s:f ⏎	Z>QJGJ
s:factura #	'46IA~
s:factura ⏎	K<=J<d
s:facture #	XK=KGV
s:facture du	GHLNNd
s:facture le	HGLLGd
s:facture régularisation	IJGNKc
s:facture {x}	IA;JEl
s:facture échéance	o<7KI6
s:facture ⏎	YB<MKT
s:factuur #	O6:KIc
s:factuur datum	@KEMIg
s:factuurdatum ⏎	W@UGEK
s:factuurnr #	<M@OLh
s:factuurnummer #	@JJMMb
s:faire virement	aNFIGB
s:faktura datum	'JGIDy
s:faktura ⏎	i>ELG9
s:fall be	hNVMJ4
s:fall on	^DTF:D
s:fall the	>M<OJo
s:familie #	?JaKHL
s:familie ⏎	9H5G0{
s:family ⏎	Y=?E,Y
s:fase {x}	FLENId
s:fattura #	[::EC[
s:fattura .	X>CNMU
s:fattura del	TE7LHZ
s:fattura il	7FIKGo
s:fattura scadenza	n94GA6
s:fatura :	eA5E;A
s:fecha :	aB=I:O
s:fecha cargo	TM?FAR
s:fecha compra	<GaLCN
s:fecha emisión	eB2KCL
s:fecha la	:HALUd
s:fecha nacimiento	HLCMHf
s:fecha para	WK=PDN
s:fecha vencimiento	a3N>9N
s:fecha {x}	N9=Z;a
s:fecha ⏎	P[VE9B
s:fee #	AUTC0]
s:fee .	aD<JIM
s:fee be	aG=I[<
s:fee of	hFDMI:
s:fee the	>a<JFP
s:fee you	CBEE@g
s:fee ⏎	[85C9V
s:fees #	[_CIE0
s:fees the	@_8D;P
s:ferien es	HK@IHc
s:fermé {x}	LL8NKj
s:festgesetzt ¤	s?KMK-
s:fibra #	7Y]LJH
s:file #	XY@K8L
s:filed the	ZNIM?W
s:fill the	DNIMd<
s:fin :	9H1I=q
s:fin la	:B[B:R
s:fin validité	HLgLL9
s:final for	fH@JY3
s:final is	a]ZOE0
s:final on	VA>NEW
s:final ⏎	BIGLEf
s:fine #	PB;G>V
s:fine .	WN<ML_
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	hLDNF:
s:finish friday	eIXHI:
s:finish {x}	_a3LGI
s:fino {x}	aU8M:V
s:first #	Xa8KG=
s:first :	d:WE4D
s:first at	MX:L3V
s:first certificate	ELaL=G
s:first due	J;NOJ[
s:first each	a;ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Y[FG6L
s:first to	LMJKCa
s:first {x}	aPN>+L
s:first ¤	^7ILIL
s:fit ¤	gKOON:
s:five .	QFiIB5
s:five days	FMBMIa
s:fix #	@HeFLA
s:fix up	eO?L@@
s:fixed #	=LgNK<
s:fixed ⏎	NM_Na:
s:flat #	AH2H?q
s:flat total	c?MOGA
s:flight #	FJDL:k
s:follow ⏎	s?KNK1
s:for #	I1[WCQ
s:for .	J<N=ZQ
s:for :	XVIU]4
s:for ?	CJ<i7J
s:for and	cACCQE
s:for book	UI]Kh6
s:for by	AT,8Dh
s:for callum	<IAMEj
s:for days	@GEG6h
s:for file	INKM>_
s:for first	PD8IZT
s:for fixed	JMkBG6
s:for flat	XHaKV9
s:for fridge	EKTI_?
s:for from	FKPM?X
s:for full	J]7Hf2
s:for half	dGAL@@
s:for house	:HRMGX
s:for in	dLCMc2
s:for is	i?MDS7
s:for late	VNbFC@
s:for month	?6aS-Z
s:for new	.DSB[P
s:for next	1^>[CY
s:for of	bHNJ9C
s:for on	_PC=QK
s:for payment	KDQL>Z
s:for period	9IMIB_
s:for price	AL3K@q
s:for quarter	^J<HCL
s:for review	KN=Ee3
s:for runs	bHCMAF
s:for school	WLmKF0
s:for season	;Ha]X6
s:for service	CM8MVZ
s:for so	;?=I<p
s:for spring	]DEJd6
s:for tax	:MD>Zg
s:for the	VI-JaP
s:for to	PB,DQa
s:for two	FFHN;b
s:for up	EGID:c
s:for us	KKGMDa
s:for week	aK^J9;
s:for who	2K?I;p
s:for winter	@M=NEh
s:for year	6HYaGP
s:for {x}	>@*GPf
s:for ¤	U;;B;X
s:for ⏎	Y8-SKY
s:force to	EMhLC:
s:forfaitaire ¤	gMGKN<
s:form #	<K9KXm
s:form by	TH?YFN
s:form the	:LFFRW
s:forma pago	Ih<G@F
s:four :	>LDOLf
s:fr #	[Y%=XG
s:frai #	*<aF<]
s:frau .	9API5a
s:frau caduff	LLBMMa
s:frau ⏎	5Va=0W
s:free charge	@FYDSL
s:free for	JMLOCe
s:free is	5YaW=C
s:free of	/YcDAD
s:free on	CIRM5X
s:free until	=Fa3[C
s:free with	7=JI9d
s:free ⏎	CK-JUh
s:fri mon	GJIM8k
s:friday .	9JBMAk
s:friday monday	@MFMEj
s:friday ⏎	hJEMLE
s:friend the	:AaLEL
s:from #	@M_??P
s:from .	gAKG>G
s:from :	a7aD5H
s:from account	bS=IF>
s:from am	7K?MEh
s:from and	EJ]J?N
s:from bank	F^>QGG
s:from by	P@OXQE
s:from card	aO2DDG
s:from no	WN;[U=
s:from on	m8*<1E
s:from pm	CK=MMa
s:from so	aBWMDC
s:from through	;KSIBW
s:from to	EAbDYD
s:from until	1HHDTa
s:from up	^KgKE4
s:from {x}	:L=K3w
s:from ⏎	Z9m?D4
s:fue el	P=<E>h
s:full #	OLHL=[
s:full by	T<FLZV
s:full must	oNFIH5
s:full {x}	=JCMaQ
s:full ⏎	8DdLCI
s:fund #	b@DLDC
s:fällig :	MXXA%I
s:fällig am	8<AL@r
s:fällig {x}	X4CJGY
s:fällig ⏎	9Z9D7a
s:fälligkeit {x}	U?=JBP
s:fälligkeiten ⏎	ehBLA'
s:für #	WbWRH9
s:für :	d8DL=J
s:für bis	Ka>EOT
s:für jahr	a<J@HI
s:für nächste	IH;FGl
s:für ¤	9YAV9]
s:g #	8][KED
s:gaat op	AYHB?W
s:galette rois	;IDIXW
s:garage #	a<XKB?
s:garage ⏎	c?MOGA
s:gas #	>^UF]<
s:gas check	IL9N_J
s:gas {x}	IM?NPV
s:gas ⏎	EH8JZS
s:gb #	aMUK@P
s:geachte ⏎	HMHNIb
s:geb {x}	<@VI9_
s:geboren {x}	KMBN=f
s:geboren ⏎	IL=OMh
s:gebühr #	IG?MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_A>X
s:geen op	];:D/a
s:geht am	HK@IHc
s:gekündigt .	:F[M7O
s:geld bis	wI2::1
s:geldig m	BGQ=:S
s:geldig {x}	LKkJH9
s:gemeente ⏎	DIIL>c
s:gemeinde ⏎	;E=M>m
s:general on	CMIOFg
s:general ⏎	HJMM;h
s:gesamt #	N;GIFa
s:gesloten {x}	KM?MCg
s:get #	IA<HBc
s:get by	UJ8H4a
s:get free	IN9NBh
s:get to	]K=@MI
s:gets on	eO;B4@
s:gewesene ist	@LKNI]
s:gezin omschrijv	=LLOMe
s:gift ¤	9VRNMU
s:gilt bis	BEnC?9
s:gilt {x}	CLh@D=
s:giorni ⏎	FKEMBb
s:give ¤	OK<HC[
s:given {x}	_M@KDQ
s:given ⏎	P@THMM
s:già .	j?<IL6
s:go on	U6NG,V
s:go the	fD8K9H
s:go to	6G;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FK@MEh
s:goed te	IJBBCf
s:goes #	@JCOLf
s:goes by	EN=ME^
s:goes of	FhHMN4
s:goes on	O^Q>6F
s:goes the	VD:DAd
s:goes to	?8MC7k
s:goes your	7:<LIo
s:good #	>M7NFl
s:good .	;LKG:e
s:good are	WO>M9c
s:good to	@CZKCO
s:good {x}	EH_J2N
s:graag voor	WMKMX?
s:grant the	KMoNL1
s:grant to	4MiG:O
s:grant you	ANeJF=
s:grati el	@?BSYS
s:grati ⏎	FI=@]W
s:green ⏎	KCbI1J
s:grundsteuer summe	e=KJJ<
s:gst #	6XBNL_
s:guarantee your	ELjNK6
s:guten frau	GKCKEb
s:guthaben #	6KILLj
s:guthaben ¤	5=DIGm
s:gültig {x}	DHhM@;
s:h del	>N?K<f
s:h du	MODONa
s:h h	AL>NEm
s:h le	ELBMKc
s:h à	UJAN:_
s:h ⏎	BB@;W[
s:ha .	YJD?c8
s:ha fino	fDWIC?
s:haben am	LBU9;^
s:haben sie	UFBB7Z
s:had #	WDYJ@I
s:haftpflichtversicherung der	/LLNMp
s:halbzeit die	GLFKaB
s:half .	QL8HaV
s:half charge	@CHNMg
s:half from	OH:MI^
s:half on	1GXJ=a
s:half the	aH?H4Q
s:half to	cFWHB=
s:half until	@M?L?d
s:half {x}	LUMI6Z
s:half ¤	aMKNI?
s:half ⏎	ZK@GET
s:hall {x}	[NFO@U
s:hand #	aJHKDH
s:hand on	UL@M=W
s:hand to	aM=IIM
s:hand ⏎	MONOCa
s:hanno fino	3L9G9m
s:harbour #	ANcAJE
s:has .	RING^?
s:has be	lDAaa"
s:has been	aK=E]2
s:has cancell	CM?KMh
s:has extend	GMeHG=
s:has reach	MKDF0^
s:has receiv	bMD[5@
s:has renew	HLCJKa
s:has to	@F8I=i
s:has us	MH=H>a
s:has you	gMEHO;
s:hasta #	f<nH=,
s:hasta {x}	L3L7VX
s:hasta ⏎	N;UAQL
s:hausratversicherung beginn	JNaL<P
s:have #	]B17.^
s:have .	^ISG8O
s:have be	QLhWN+
s:have by	MD>OVV
s:have check	mLCI3?
s:have cheque	iNJK9@
s:have direct	tELKG2
s:have in	SJ?SEZ
s:have money	PL<?7^
s:have on	?DI?WX
s:have out	ZFdF5>
s:have pay	UM:HCU
s:have payable	ANONLa
s:have receiv	>NMNJd
s:have the	a9j>.;
s:have this	PLAMHa
s:have to	hLWJ<:
s:have you	8MAMCo
s:have your	<GDAAl
s:have ¤	KI9H]M
s:haven't by	RJRP]1
s:health ⏎	HHJLFa
s:hear for	FNFKEe
s:hear you	)BRaYE
s:hebben op	>@DLDk
s:heer .	DHCNIh
s:heer ⏎	7@YE9Z
s:hello !	HNEMaD
s:hello your	ELBLNc
s:hello ⏎	2?LHn<
s:hemo su	CC>LIg
s:her on	OH4J4h
s:here the	1K]L?i
s:here {x}	UMbMW9
s:hereby that	BKHNMb
s:hereby to	AO[H:V
s:herr ⏎	9DZ?1a
s:het #	@JXE<U
s:het .	[JN@HM
s:het af	GdOKG=
s:het bedrag	OR@E>Z
s:het dat	2I^7?a
s:het in	IZAa?<
s:het is	1ZLF7[
s:het loopt	AEpX@0
s:het op	QR+QCX
s:het tot	[K8Z5Q
s:het uiterlijk	TEZC.U
s:het van	UEV4WI
s:het voor	iGCFP0
s:het vóór	KI5Gc;
s:het weten	EJWYL;
s:het wordt	;ZHS;a
s:het zelf	_KIMa:
s:het ⏎	EDEM@i
s:hi your	PH_I@D
s:hi ⏎	B>]CVM
s:hire #	ZF>MDS
s:hire ¤	~;KLF"
s:his on	C_6GTT
s:ho #	GNcMJ?
s:hogar #	HC<NNj
s:hoja la	A?CJaK
s:hola !	D?ZK=P
s:hola :	8>?GV_
s:hold date	iMLON7
s:hold the	@LZM>R
s:hold until	UD(C^[
s:holiday :	?BRLAb
s:home is	@MHM=b
s:home on	8LF9d_
s:home your	>I<Ia^
s:home ⏎	AHBFaO
s:house the	aFUN@C
s:house ⏎	VI>IQM
s:hrs cerrado	KKDMHa
s:höhe #	T:9F@Y
s:i .	Z[]F<3
s:i it	YLGK>T
s:i that	OKaI<E
s:i the	PLAGBc
s:i to	=NJNIf
s:i you	,LXL?f
s:i your	RI?I:c
s:i ¤	28jF@Q
s:i ⏎	0C^ERK
s:i'd it	oN=K<8
s:i'll the	=MFNEf
s:i'll you	YMRK?K
s:ich ihnen	eJ?ICA
s:ich um	gLIGP4
s:id #	3HKM<l
s:id de	@E>N?d
s:if #	WA9A=W
s:if after	]G@KGJ
s:if book	8LBG8p
s:if by	WC?Dd>
s:if can't	AND:j<
s:if could	tL>E4-
s:if do	KI7kID
s:if don't	4GOcZ4
s:if have	UHX;JO
s:if haven't	MEZaH@
s:if is	aEICJD
s:if isn't	HHa>XF
s:if like	YDQMa;
s:if money	iODHC;
s:if order	?M7F9o
s:if rather	XNG_>@
s:if sign	FNIJ>b
s:if want	EL_^<>
s:if ¤	oMLLF1
s:ihn am	9cILKD
s:ihr #	Y6TF>R
s:ihr :	7C;GQa
s:ihr abschlag	^S>LH<
s:ihr bis	XMNQP?
s:ihr endet	<BN=]N
s:ihr für	>JVJL^
s:ihr ist	7daEZ+
s:ihr vom	IM6LGm
s:ihr von	BLcLKE
s:ihr ⏎	@>7?XQ
s:ihre #	d?cLK4
s:ihre .	=J7=lI
s:ihre am	U?;KAW
s:ihre bis	XCO8b?
s:ihre endet	FJTYT5
s:ihre für	n3=SD9
s:ihre ist	O;ZCJM
s:ihre vom	:EIB<l
s:ihre wird	HDCIMb
s:ihrem ab	=bNNOC
s:ihrem ein	DeIKK9
s:ihren bis	=N8^^;
s:ihrer wird	/LLNMp
s:il #	c^LB98
s:il .	FIG4^R
s:il abbonamento	E=W=8W
s:il chiude	AK=JAg
s:il con	SEYF8P
s:il del	8DUBXQ
s:il di	N46CaU
s:il dura	MNeLN:
s:il entro	L@;ZUJ
s:il il	2THGAj
s:il in	TCWB<P
s:il la	[D=GNQ
s:il medico	HJOI?Z
s:il non	aF;>DS
s:il numero	FG?K?j
s:il passa	?Y?KZJ
s:il per	a?IVPC
s:il posto	EK]Ja7
s:il può	>INVUT
s:il resta	?J7E?m
s:il scade	ADrG=-
s:il si	6Ia=6a
s:il va	iLA>]0
s:il à	VGfHZ2
s:il è	FCe;DL
s:il ⏎	>AQ8l>
s:im #	2E4CXb
s:im .	>6>QOc
s:im bis	PF7=SV
s:im ⏎	XJRT/J
s:imola ⏎	MLcMK>
s:importe #	PDSB;U
s:importe límite	F?aLJI
s:importe ¤	Ld"FAM
s:importo #	aS0>4H
s:importo pagare	l@MON7
s:importo ¤	Ea:F?X
s:importo ⏎	_7@KBH
s:in !	@=V>[I
s:in #	79X=OU
s:in :	oH?DJ>
s:in a	aLD[8@
s:in account	O=;JLX
s:in and	KGkSR6
s:in app	:GVg?>
s:in area	KKFLAc
s:in at	QGEC8a
s:in bank	@49G1w
s:in bite	p4LNM5
s:in book	SLBMc>
s:in by	mAGUD>
s:in charge	CKNNNa
s:in dal	15]B1[
s:in delen	QLEH<S
s:in draw	<KFMIi
s:in e	WZD?Z9
s:in entro	>UD[_5
s:in envelope	hKGKO6
s:in envelopje	aLAH:O
s:in fino	:LVN3S
s:in from	:JZL@R
s:in go	nE?LB6
s:in hall	FMVM6^
s:in hand	ZKEXa2
s:in house	WNZF]9
s:in il	Xk">'M
s:in installment	dAHNNF
s:in instalment	@JOOPa
s:in is	AE^G>L
s:in keer	aa?J?/
s:in lump	Z:ELHV
s:in name	@LgL[7
s:in of	QISJ7a
s:in office	SI6NQR
s:in on	EM0MNc
s:in part	aM9LDL
s:in parti	R>EMFV
s:in payment	eCNOO>
s:in post	7JCKSd
s:in road	@L5KWa
s:in shop	ZHU@P?
s:in since	LN?NLb
s:in street	BM<MAm
s:in teilen	Y@?D>P
s:in termijnen	6hFIZ8
s:in the	k_2I2K
s:in until	2ES;GY
s:in up	<MRJ@U
s:in von	Y>AKER
s:in we	cMJIEC
s:in week	PDYI0S
s:in with	6JVGWU
s:in year	EN>NKf
s:in your	aSPHR<
s:in zweite	GLFKaB
s:in {x}	AKZ9UL
s:in ¤	bGJL=J
s:in ⏎	QW@:=_
s:inc ⏎	@LAMIi
s:incluido el	>bQDGH
s:ingangsdatum ⏎	C>pE?2
s:inicio {x}	9GKH=[
s:inicio ⏎	@GlHB6
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	CA<IZV
s:inscription #	;LOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOC
s:instalment #	gN>GG:
s:instalment be	0REMHi
s:instalment chf	cMOOO=
s:instalment date	b8MONE
s:instalment due	hGJNE;
s:instalment of	O8>KIX
s:instalment on	<MMOMf
s:instalment {x}	lGNOO5
s:instalment ⏎	ChFFFG
s:instead {x}	YK:KG]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LPJK^
s:int #	Y5<ICR
s:interest #	aHaMK:
s:interest to	8J8LIm
s:into account	+>ELai
s:into bank	>JKMGf
s:into new	DE5_:d
s:into on	8J>NFm
s:inv :	BKFLDk
s:inv ⏎	[<CK@L
s:invoice #	d78F=D
s:invoice .	FLFLGn
s:invoice date	=LJNHi
s:invoice due	_=CJ:G
s:invoice {x}	ZJ8L?T
s:invoice ⏎	S@AI<R
s:ip server	BGHNNc
s:is !	UJ3B6k
s:is #	uC.@%B
s:is .	_R<6VL
s:is :	UW<H,U
s:is ;	-_4ALa
s:is a	4Db=4^
s:is after	1I]LPa
s:is and	HX?F5c
s:is at	lDWI/0
s:is back	TFOIa@
s:is be	~D,H0,
s:is before	MJ2I9b
s:is by	dZGaM&
s:is due	dLJOL@
s:is for	S2a@=Q
s:is from	_<%E0e
s:is good	aHBG9T
s:is in	i?7M8O
s:is its	>ICL<j
s:is one	9KiLJ;
s:is op	ZUW>,E
s:is paid	_L_LJ7
s:is so	gKaH62
s:is the	Z<3UUG
s:is through	JIoKD=
s:is thursday	BKYDc:
s:is till	QLOJ>S
s:is to	??ZM"c
s:is tot	4;^>6V
s:is up	D;yE97
s:is with	L@DMA_
s:is your	8D?JMb
s:is ¤	>e?KFO
s:is ⏎	5=U=4i
s:isn't by	hM2D6P
s:issu :	AGOH9a
s:issu {x}	^DYIK?
s:issu ⏎	cBLEQB
s:issue :	@KANIe
s:issue expiry	VA>JDP
s:issue {x}	fHTMF?
s:issue ⏎	FC__7A
s:ist .	9JSLOd
s:ist am	Y28E[I
s:ist bis	:]qAK+
s:ist der	?EdA7J
s:ist uns	CMDHEa
s:ist zum	RNADbE
s:ist {x}	?CY8:^
s:it #	R[^LI:
s:it .	RBQ;aL
s:it :	VY]JE0
s:it a	ZMaG9?
s:it and	VNXGY;
s:it any	SK[KY8
s:it at	QI8F[K
s:it be	G9a=NL
s:it before	gJaE64
s:it by	X:)FXP
s:it due	3IhL8K
s:it for	fF_F3:
s:it here	XNZF;>
s:it later	iK97[0
s:it me	iNFJ8=
s:it not	;LcI8T
s:it on	AO]F(Q
s:it or	YMDD;P
s:it paid	jNWLJ6
s:it take	O@KFQZ
s:it tell	DMEPZ?
s:it the	Z9&7TZ
s:it to	]Ga7-E
s:it until	NGdG7K
s:it us	PH3UUK
s:it we	]K=BX9
s:it you	eMDH@E
s:it your	S&KCQZ
s:it {x}	9AFC[^
s:it ¤	WX<L>R
s:it ⏎	W?RE,U
s:it's on	4GeK=E
s:it's until	<LVJ=S
s:its on	OCQD7S
s:iv .	DKIMLa
s:iva ⏎	6EOLFd
s:jaar .	EBTQ3Z
s:jaar en	EWQD9V
s:jahr .	8[<b:P
s:jahr ⏎	II;XAa
s:jahresbeitrag #	JaFWH=
s:januari #	Ma<E=M
s:je .	V@4S3_
s:je :	+bNJB[
s:je bij	><a<WC
s:je is	59A65u
s:je les	gG:CY<
s:je loopt	GIhLK8
s:je op	2c4Z:N
s:je van	@YRIDN
s:jeweil lastschrift	AcILL>
s:jeweil ¤	PcFLJ9
s:john ⏎	BNEOJg
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAW@8P
s:just the	GOKOaA
s:k ⏎	6>YL9[
s:kan en	MK)[g&
s:kan m	=G:cQH
s:kan tot	EN:c7W
s:kaution #	cEHGGB
s:keer #	hTAIH4
s:keer op	1iBFHL
s:kenteken #	;:_K;K
s:kindly by	ULHE_9
s:kindly payment	aNNOKE
s:kindly the	TM9MPT
s:kindly this	[NJKV;
s:kindly us	CJZ?SX
s:konto #	kXENM,
s:konto .	;_=I<W
s:konto :	5_MMNQ
s:kontoauszug #	BFGMIi
s:kost #	GV=a@Q
s:kraftfahrtversicherung rechnungszeitraum	fDFKG=
s:krijgt #	8EEEBk
s:krijgt ons	@EAHaY
s:kristof ⏎	FLJMKa
s:ksh ⏎	[E7C8W
s:kundennr #	>AIONf
s:kundennummer #	AGBJFf
s:kwh el	>@dIMB
s:kyle born	LJ@MIc
s:können bis	/ML2aU
s:kündigen bis	AN9gA@
s:kündigung bis	DKAd@@
s:l #	DLEMJd
s:l'année #	h=WMJ=
s:l'eau coupée	JMEMBd
s:l'élève adèle	BJIMGd
s:la #	Ya6M2Z
s:la .	CK0IYX
s:la :	Q5Ej0F
s:la a	YA4Y/X
s:la abre	CJAM@h
s:la al	>_BK:Y
s:la ante	Y70Na?
s:la avant	IM6>WP
s:la con	^D3OFU
s:la d'ici	aIAHFO
s:la de	]e3>YA
s:la del	9R0EeR
s:la della	?EXEUK
s:la des	SD@V9d
s:la di	pSQ9Q*
s:la disdetta	EH-AIr
s:la du	[1KSJM
s:la el	NmN4M7
s:la en	+Ea_(V
s:la entro	[H9jB2
s:la est	OVKD4[
s:la et	AI;C_P
s:la extraordinaria	ELGMCc
s:la hasta	_DMZD;
s:la il	a3E<0_
s:la in	GX^J>E
s:la la	;G]@SO
s:la le	Ra]4=I
s:la n	DJGNMa
s:la patente	KM@NJb
s:la per	<BNO=c
s:la polizza	MLfNM;
s:la pour	]>Q@W@
s:la que	'7WVBa
s:la rata	Y91C<]
s:la renovación	EB2WHV
s:la resta	aBC]<F
s:la se	6:7NQh
s:la sera	;ZBL9[
s:la será	EJPIBa
s:la te	TUP=NL
s:la termina	CHbLBH
s:la vous	GKaK;T
s:la {x}	A>TETS
s:la à	K>HDbD
s:la è	1R+ZbH
s:la ⏎	HQ<>Hd
s:laat ons	CJW[I8
s:laat weten	HM8YU=
s:laatste :	;FSR@T
s:laatste valt	;CZCBW
s:laatste {x}	7GLWe=
s:landkrei ⏎	XK?NIN
s:landlord safety	MMEMLa
s:lane ⏎	BJ:KTW
s:larch ⏎	=GOMK^
s:las .	UCXF;P
s:las :	9FZ@SN
s:las de	d<GMEC
s:las del	>B6]YH
s:last #	JcEML;
s:last .	AIdY8F
s:last :	FAK<+c
s:last by	XE;G5X
s:last day	E?kB9A
s:last for	c9P=[7
s:last is	CJcFMF
s:last of	NZZ:*K
s:last receiv	<MGMLi
s:last to	E<2dm4
s:last was	<I8F<o
s:last with	UG_FZ:
s:last without	aNGMGB
s:last work	BM3K<r
s:last year	>I^L7T
s:last you	bI]K?6
s:last your	:GaI;K
s:lastschrift {x}	BbILL@
s:lastschriftmandat .	Z?IHGV
s:late of	gCIOL=
s:later #	OD<h?>
s:later the	fKGIB?
s:later {x}	EJCKLe
s:latest .	7GFK:m
s:laufzeit monate	=Y]XC3
s:lawn ⏎	@F=G@h
s:le #	AGY^&[
s:le .	YS:=NY
s:le :	Z>SFSE
s:le a	@C1B5w
s:le au	4FaEH_
s:le avant	QCZZ4G
s:le d'ici	aEAD;Q
s:le de	NYP9?S
s:le del	EI>Z;a
s:le des	ZK@DZA
s:le di	aL>I@W
s:le du	+2MFOh
s:le el	E[VC5S
s:le est	DJS7@a
s:le ferme	MNAOMb
s:le la	9OJc0_
s:le le	KU+YZ@
s:le pour	UFOFb8
s:le que	V@:?gC
s:le sera	;RICMc
s:le vous	DL[^6K
s:le {x}	(Vk:C?
s:le à	EJ7FbK
s:le ⏎	T0IY3]
s:lease :	9GSLIX
s:lease is	>KaLKC
s:lease on	FKfES<
s:lease the	;LTLHU
s:lease up	>LZMHL
s:lease {x}	SE6^=W
s:lease ⏎	JN;KLf
s:leav account	g]>HI&
s:leav bank	eHBFa2
s:leav on	2BWDAd
s:leav {x}	>J?N9o
s:leave :	;H:Cab
s:leave bank	:iELM9
s:leave in	gI><9H
s:leave on	WDTK8O
s:ledger #	@GGKHd
s:left #	:H^HZ0
s:left on	IMEMHd
s:left the	aM_L<7
s:left your	R[aMF6
s:left ⏎	6BhB'N
s:leistung netto	DJcFCB
s:les .	a@N<LO
s:les de	KS.PST
s:les du	_B=J6T
s:les le	ZBBF;b
s:les pour	FF@@XZ
s:les ¤	[[A?@E
s:lesson #	9JEMIj
s:lesson back	JOKN?f
s:lesson on	LMaZ:L
s:lesson {x}	7H?L<p
s:lesson ¤	D_;D<R
s:let have	VG-8aD
s:let know	,IQXa5
s:letter reach	:G?aZD
s:letter {x}	^I>LJJ
s:letzte :	IQSA9W
s:letzter :	K>aP6D
s:levy #	gIILH;
s:libellé crédit	HILNKa
s:licence #	@KdK;C
s:licence from	ON:NNg
s:licence the	9IEKAd
s:licence your	VN^MK>
s:liebe ⏎	8AP?/g
s:liegt .	6;M>;g
s:lieu #	>dEIHD
s:liever ?	6>Ri@3
s:lift out	LOFOLa
s:lift ⏎	^E>@5R
s:lighthouse on	GO;NIj
s:limite paiement	cA<GKC
s:limpieza serenazgo	PaIHF=
s:line #	8BTKA[
s:line ⏎	HMEMIe
s:linge #	IJHOKa
s:list ⏎	:F6J[j
s:llega el	MMdIH<
s:lo .	HOR_4M
s:lo a	aI<aP4
s:lo el	eC<A=H
s:lo en	1Q;U7a
s:lo entro	^?VDS<
s:lo hasta	AGL]>O
s:lo por	9_UGER
s:loan #	Y7/HZN
s:loan on	:HYMBT
s:loan paid	@MJNMb
s:lodg the	cD9KJC
s:loft ⏎	LM>LNa
s:look for	J??H2e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	QMFIaB
s:look your	9DIK2g
s:loonstrook #	;J?LKn
s:loopt en	XJaQ>?
s:loopt m	;GS88U
s:loopt op	F1fGCG
s:loopt tot	@@>BEh
s:los #	>H?I=o
s:los .	h=<;S=
s:los del	5B5FgK
s:los ⏎	:IEJ9r
s:lot ⏎	VDAK7e
s:lr kxd	?LYM=T
s:lugo validità	MLcMK>
s:luis ⏎	INDOId
s:lun #	GK<L=c
s:läuft bis	DHCGHd
s:läuft zum	KNsDK0
s:läuft {x}	HKWRZ<
s:límite pago	SA?FIT
s:línea #	@J]IIL
s:línea ⏎	AE=ESa
s:líquido percibir	DFHNKa
s:líquido ¤	>CKMMe
s:m #	<JBM@m
s:m et	9C>MEo
s:m on	TGdI:?
s:m ⏎	T4OIVM
s:maak bedrag	iHIKH;
s:maanden .	G?7A>k
s:madame vous	;L=GIl
s:madame ⏎	6=[DH]
s:made to	]MFN?H
s:mahnung #	=AGNMe
s:mail check	bI>H>K
s:maintenance the	ZOaLN>
s:maintenance ⏎	_DULL@
s:make #	@MJLFc
s:maken bedrag	.AJKHr
s:malgré rappel	FKHOGa
s:mar .	cNKNG@
s:march to	9GGaSO
s:matricola #	DJ;KDj
s:may .	WLHFa6
s:may have	iLGHV9
s:me #	SE>LYM
s:me by	PK8SZ:
s:me it	MNBIc4
s:me {x}	>HEK=n
s:medical ⏎	MOHO7m
s:meet on	?LJNNZ
s:melden sich	?NG=j8
s:member #	KG;IFi
s:member {x}	ENaJZ=
s:member ⏎	<LXKJY
s:membership #	nLFLMU
s:membership been	?KPHLX
s:membership on	TE4H@f
s:membership to	OOaNO@
s:mensa periodo	aDCNND
s:merci nous	aKAZL?
s:mese el	?9_I>V
s:mese ⏎	8F8d2[
s:mesi ⏎	HB>FNa
s:met .	:8PUSa
s:met jaar	GLKf=9
s:met van	UHTF@T
s:met ⏎	6B3C0|
s:meter #	VGEM@[
s:mevrouw ⏎	?G;E9s
s:mi #	WLAM>Y
s:mietprei ¤	aFNNN@
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9@3HZa
s:minimum #	VARE?Q
s:minimum ¤	J1JID]
s:minorée ¤	hMGMO;
s:minut the	IOMOAd
s:mir bis	]F@VBP
s:miss .	YJ8H8[
s:mit frist	:I[UF8
s:mit ⏎	@G7J7r
s:mme ⏎	4=ZJgA
s:mo #	CIBL=h
s:mo do	EKGMEa
s:mois #	Ea:CGO
s:mois décembre	EGCMBj
s:mois le	?IQ4Db
s:mois à	KLdVJ8
s:mois ⏎	<8&d9^
s:mon #	FOGNGe
s:monat wir	9TEHaW
s:monate bis	I[VXE6
s:money by	jNDJ<=
s:money on	FJFMDb
s:money the	fMXJ>1
s:money {x}	3KBNAn
s:monsieur votre	HBjI=B
s:montant #	XH6FFU
s:montant de	.sJMN/
s:montant ¤	K[6HGI
s:month #	P4HCDa
s:month .	^<TC>E
s:month be	a;>LKP
s:month first	+g@KIY
s:month last	e;@LMT
s:month on	NcIKGG
s:month the	*AXWQR
s:month to	=LbHLH
s:month your	7?X_DW
s:month {x}	aA_IJ9
s:month ⏎	[>(?8k
s:monthly #	aK<G<E
s:monthly fee	>HDLMf
s:monthly of	R[]KD=
s:monthly ¤	QW6BGM
s:more on	jILON8
s:more ⏎	?JIa=b
s:morn ⏎	@H@K]K
s:mot le	ALGWY4
s:mot out	KMfNL9
s:motor ⏎	=KTOId
s:moved on	:F4MHq
s:movimiento la	HKAIKd
s:mr .	<7[ENU
s:mr mrs	;<GIFd
s:mr we	EMKOKb
s:mr your	=IfMX=
s:mr ⏎	<FKDMc
s:mrs .	HdFE-K
s:mrs ⏎	3AXJ=Y
s:ms .	FAEK@c
s:ms your	=ANH^Z
s:ms ⏎	HHIM3i
s:mump #	DJAMEi
s:muss bis	DK?W8^
s:muss zum	PM@YBQ
s:must back	aMQIL4
s:must in	wJ6;S)
s:must left	9MkA3H
s:must lodg	BM[J^4
s:must out	=LVGBT
s:must paid	aK=LAH
s:must receiv	^J=BUB
s:must the	*AIY[Z
s:must to	ULD?YN
s:must us	MG.KaM
s:must with	AF1YQ]
s:must you	2LVE;l
s:mutuelle troi	HKEMIb
s:muy el	E>QZ6O
s:mwst #	AV]K<G
s:my by	nKC@P-
s:my on	BMHNHc
s:más el	V;5WLL
s:médicaux #	<@aKHF
s:ménage #	X@CMGR
s:müssen bis	@Hj<8:
s:müssen tun	?a?EFU
s:n #	5DEG=w
s:n .	EG8L8q
s:n :	6KiE?;
s:n le	0kBKD;
s:n osei	XD>ILL
s:n ⏎	]7VD1O
s:nach ferien	<H:G7p
s:nachzahlung ¤	l4?D?O
s:nacimiento ⏎	:BGMIm
s:named :	NN@NNa
s:nata {x}	JK>N6l
s:nato {x}	IK=M;k
s:nd #	b8IMII
s:nd due	L=MNEX
s:nd on	gENOL@
s:nd ¤	5hJLIY
s:ne pas	R8(@Jk
s:ne plus	DCaSCA
s:need #	uGCB9-
s:need be	EIc?QE
s:need by	pKAF9:
s:need know	DJ[b9@
s:need pay	8I=HDm
s:net #	"3aKFw
s:net days	eJHMH;
s:net payer	RO>KBR
s:net ¤	/[KNLj
s:net ⏎	j@RJ:9
s:netto #	06_EDZ
s:netto op	<H^NKJ
s:netto ⏎	R:JIEV
s:neuer #	RZBZ<?
s:new #	ZZ8F?S
s:new :	7f3FTP
s:new apply	MKANLd
s:new by	S@]D7J
s:new from	aB=GST
s:new in	5?]E?a
s:new is	V_7G7O
s:new ny	fCNOL;
s:new on	NH=X3a
s:new should	9JHM<l
s:new will	.16L>~
s:new ¤	i]LIG3
s:new ⏎	BH?J;r
s:next #	cO=HBK
s:next .	3S@@dG
s:next date	X7[H>D
s:next due	8Do:EA
s:next is	:44GSe
s:next of	/]WGQL
s:next on	QF;M7d
s:next payment	mR5ID7
s:next read	6<>G5u
s:next test	HE?Lj3
s:next to	UJ@JCZ
s:next up	:F:KbM
s:next will	>d>MFH
s:next {x}	bF:^6J
s:next ¤	Y4C^;H
s:next ⏎	aL<LB[
s:nicht .	[SJ8KL
s:nicht sie	?K<eGA
s:nicht verlängert	KNm4F=
s:nicht zum	RNA]J@
s:nicht ⏎	[D3DPL
s:niet .	v2;9S7
s:niet ?	>?SQa9
s:niet op	]:9W=R
s:night ¤	?IEMGf
s:no #	<EeCDW
s:no .	]2,>Ta
s:no :	e8,N6N
s:no a	EFbLX=
s:no after	8Kaa;D
s:no al	hJ?AT:
s:no be	@LUMIO
s:no cs	GLJMGa
s:no date	n9IMK7
s:no el	EB]:SM
s:no fee	;J?E:k
s:no feeling	8K>jV8
s:no for	BA<H@i
s:no from	CLAJBl
s:no hasta	8MFPH]
s:no in	;L6bLR
s:no la	[F4_WA
s:no need	=NI?ad
s:no on	IHHA1i
s:no que	6a:UJM
s:no tarde	aHDL[?
s:no than	X?F[QB
s:no will	<DEGFh
s:no ⏎	C=DAMc
s:noch .	oJ?A<4
s:noch zum	=Ga@2V
s:noch {x}	EG=KAm
s:noch ¤	VC=D?S
s:nog #	lKDD<9
s:nog betaald	cLBKHD
s:nog betalen	L:BLLY
s:nog en	FMhZ<-
s:nog tot	9EW7aH
s:nog ¤	fE@D9A
s:non pagata	aHODEA
s:non più	AA]G7T
s:non ⏎	l9B99A
s:normal date	>BDNLh
s:normally #	GNGNKa
s:nos du	LIFNKd
s:nos el	L7F>YW
s:not .	IFTGb@
s:not :	SKaDF>
s:not after	.IXHET
s:not bill	EI@MDf
s:not by	:De3UN
s:not for	ZLdG=:
s:not it	3MEHEn
s:not on	ZF,C?e
s:not paid	COCOMa
s:not than	NEN7[N
s:not the	cI;Y6D
s:not to	DK.Z7m
s:not us	UL>_EP
s:not you	8JOo:9
s:not ⏎	8:AJEr
s:nota #	O?JNNV
s:nota credito	GJLOMa
s:note #	@KENIj
s:note the	aJ:YE?
s:noth pay	4FDM?r
s:notice #	@I?HFk
s:notice .	DM>OIl
s:notice :	CI2S?l
s:notice the	7HOZ:[
s:notice you	ELY9RT
s:notice {x}	HN@NMb
s:notice ⏎	O_8I3V
s:notre #	aKHMMD
s:notre du	SHBJ>d
s:nous au	LM@L^A
s:nous avant	SK:XW:
s:nous bien	RE@G9a
s:nous le	R>GTa:
s:nous parvenir	cGLGHB
s:nous plus	7L3gIF
s:nous pour	[EIM7S
s:nous remercion	aKDCZ9
s:nous un	bLC^?6
s:nous votre	Ea@Aa5
s:november #	@GMNJd
s:novembre #	7=AMIp
s:now #	k:UB]-
s:now .	@KFK=h
s:now until	fMYG:6
s:now ¤	PQDI@X
s:nr #	'>aDKa
s:number #	XCKG<U
s:number the	NGZJ^9
s:number {x}	PL[M<M
s:number ⏎	VBLJ:U
s:nummer #	BJCMJe
s:nuovo {x}	:H4Z3j
s:nur bis	8FYZ6Q
s:nur {x}	KN@NLd
s:nur ¤	BJ8H;k
s:nº #	>CCLGi
s:nächste :	aML6(W
s:nächste fällig	22hJR4
s:nächste {x}	@9aWTB
s:né {x}	?KULGS
s:o #	WH6H=[
s:o .	CHVB=W
s:o a	NNAe;;
s:o box	GJ>JIe
s:o transferencia	WG@FFU
s:obra el	BHaG6N
s:of #	ZSLD9R
s:of %	RINJ:S
s:of .	WQF=JP
s:of account	Wg:CC.
s:of and	L@5GaU
s:of are	bL0H=X
s:of as	LMANNa
s:of bank	X9XMFH
s:of bill	/LINKr
s:of by	SL@Ha@
s:of company	?MHKMb
s:of date	5@^F:M
s:of days	aBXMHB
s:of expir	8C]LEH
s:of is	aERJ>?
s:of lease	EL<NNh
s:of minut	9G>MEm
s:of month	RaOA<I
s:of must	GM^;NS
s:of new	:J:IbH
s:of notice	@MAJ[R
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of season	<NETC_
s:of to	IEWK=W
s:of until	CKRL?U
s:of was	:BHNJl
s:of will	M@*LXf
s:of {x}	W=]D7G
s:of ¤	R28LKa
s:of ⏎	aLa>;8
s:off #	AHRL5]
s:off card	IQ0A<_
s:off paid	=JJLLd
s:off the	WH>a:L
s:off you	YI:G7e
s:off {x}	-B-EYa
s:offen #	kABF@B
s:offen ⏎	G3NF5a
s:offic clos	CNGNJb
s:office #	7KU_?J
s:office at	>OJNHg
s:office clos	DM?MDe
s:office friday	cLH?3]
s:office on	RL^L<H
s:office the	aJ=G;U
s:office your	aFAIU>
s:office {x}	7HCLR]
s:office ⏎	@IXKDU
s:oficina el	aK:G[?
s:og ⏎	CL@JP[
s:ohne bis	aL8L<T
s:old #	GM6ONk
s:old .	ILgFDC
s:old :	>D2KCt
s:om te	=C>h<;
s:om uur	AB<KHd
s:om weten	HIHACc
s:omschrijv voldaan	=LLOMe
s:on !	Q^2A]@
s:on #	5PUaPS
s:on .	N;ROPQ
s:on :	51IF:l
s:on ;	b</?TK
s:on about	@YAL<b
s:on account	T8eH=>
s:on after	%RDD9x
s:on and	PPTI-V
s:on at	=ETFMa
s:on back	_A?K>L
s:on before	[;B[EJ
s:on by	XG;JLU
s:on card	-0_^NZ
s:on date	dEIOGB
s:on day	cD:H8I
s:on days	6M8MAn
s:on first	k48IX7
s:on for	a@Z]4B
s:on half	?XcJ@D
s:on if	8LC^=a
s:on is	?[KL>Y
s:on it	9HQKZK
s:on just	QR>GEQ
s:on last	ERTH>T
s:on new	8iKJ<D
s:on or	BKGILd
s:on register	8MaMWK
s:on roof	BL_Ma9
s:on so	dGaG09
s:on statement	YIFN^:
s:on the	?VMSaM
s:on to	O;cIZ8
s:on two	6IIMBg
s:on unles	ZLVX<:
s:on until	/E?8.o
s:on van	NL8LZP
s:on way	8ZCK:d
s:on will	RC]M?J
s:on with	3GaL@J
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	X[_A:9
s:on {x}	;MFKJd
s:on ¤	dXZLG.
s:on ⏎	<dX8LE
s:one .	4GGI>s
s:one :	_I@G=R
s:one and	E>GMdI
s:one by	rMIKL-
s:one on	@7^AAQ
s:one out	8]@MIV
s:one the	B>RHZR
s:one your	<JaM<S
s:one {x}	TAQ[:R
s:one ⏎	IIKE>^
s:only #	-JME>r
s:only the	aNeKB3
s:only up	=KmNH6
s:only {x}	DM<LCi
s:ons .	FSPJ>Z
s:ons in	LM@ISY
s:ons op	HKaV;F
s:ons vóór	CN9XT<
s:ontvangen #	:CEILg
s:ontvangen graag	]JIKT?
s:ontvangt #	:ILLKf
s:onze op	3ASHAd
s:onze van	HIFMHa
s:op #	<;bJ:R
s:op .	f0"1XP
s:op de	WS>L?R
s:op op	@;UD;^
s:op reken	a*H?UL
s:op salari	GmGF=4
s:op voor	RVaG=@
s:op {x}	L@8_QN
s:op ⏎	S=W.QJ
s:open #	PE6DUY
s:open :	8E?I[N
s:open the	=N2MVa
s:open {x}	UJFIi6
s:open ¤	<@>NJk
s:opzeggen tot	FK:g8P
s:opération crédit	EDIKGf
s:or #	@G;GaK
s:or .	IH?FQc
s:or a	jLJGB:
s:or after	MR>HGT
s:or by	]4aMY'
s:or it	gMIAVA
s:or on	[IHC?V
s:or the	]J@9ET
s:or {x}	JCJ59f
s:or ⏎	[9;FUI
s:order #	^S;M?I
s:order :	3aDM@P
s:order the	>GGNYa
s:order your	BHaOCD
s:order {x}	@=DL9q
s:ordinaria el	aGFJf4
s:ore :	GJPX;P
s:ore del	>AfABG
s:ore ⏎	<FHE0l
s:original date	@JENCe
s:other #	P:AK@a
s:our #	R=?LNW
s:our .	HCaG4T
s:our :	,FEKDv
s:our account	pJNKJ1
s:our at	AM<MEg
s:our by	RG[[L:
s:our for	5K;M[U
s:our from	=JDL@k
s:our no	IN@?=b
s:our of	MK8IJf
s:our on	MDKJ8a
s:our to	@LaLCB
s:our will	8HAKAm
s:our ⏎	CK7LaM
s:out #	,8GIjO
s:out .	K[DH:^
s:out balance	DIINKe
s:out date	>KoMD3
s:out in	?DNOOe
s:out service	MO?OMc
s:out the	CV4?hM
s:out use	;G1IEm
s:out your	Od,CBP
s:out {x}	^C5BNP
s:out ⏎	:A1JDw
s:outstand #	^J=M:L
s:over #	3CdIZA
s:over ⏎	;CEL?k
s:overmaken ⏎	c9DLX>
s:overzicht bakker	=LLOMe
s:overzicht uw	W5DLKW
s:owe #	k?@GC=
s:owe service	@MXMFN
s:owe ¤	?BGKCi
s:owing #	^9FD[(
s:p #	SC8J8_
s:p .	@.Y^LI
s:p a	<CfD@C
s:p ⏎	VERL;V
s:paga il	gHKMI=
s:pagabile al	kK;C?5
s:pagamento #	Q=EKFW
s:pagamento ⏎	[B5I;O
s:pagar #	X[;IF6
s:pagar del	Z?BJ8W
s:pagar el	X<6EVL
s:pagar ¤	aW;B>7
s:pagar ⏎	a@MOOD
s:pagare #	aV@6<I
s:pagare il	[ADH;Z
s:pagare ⏎	R39HAa
s:pagata #	<FEDCk
s:pagata ⏎	aDBG@U
s:pagato {x}	2L>FAl
s:page of	RA"H>g
s:page ⏎	@H>MY[
s:pago #	c5HMIH
s:pago del	^9GMMH
s:pago hasta	sCDIC0
s:pago {x}	T@8GaQ
s:pago ¤	UWINJ=
s:paid #	D5HF5g
s:paid .	T=UC:Q
s:paid :	?HWIIS
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK;H:T
s:paid card	99EIAn
s:paid full	AGhJBC
s:paid later	dNHJI>
s:paid on	eL3LOL
s:paid or	eNIILA
s:paid owe	ANNONa
s:paid paid	BENOOb
s:paid thank	?NKOLb
s:paid the	YH-FYI
s:paid to	<HlIG<
s:paid you	[F3HRP
s:paid your	0C=MEu
s:paid {x}	MBVC9W
s:paid ¤	cHJNCC
s:paid ⏎	Q7EISR
s:paie du	@aLNND
s:paper {x}	<KBM[U
s:papier {x}	>B9MAp
s:par .	MC?Y*d
s:par au	2G[Y4b
s:par avant	c=DSAA
s:par du	GILNMb
s:par le	IaS?8Q
s:par ou	NF7dU8
s:para .	-YXY=O
s:para :	7LA]cO
s:para ascensor	bIMJJ>
s:para el	YIYY2D
s:para la	[F.]<L
s:para tejado	bHLLL?
s:para {x}	=A4BV[
s:parent .	aABL[>
s:parent le	GJ[Ja<
s:park #	E?ZG4Z
s:park a	JODN>d
s:park ⏎	:IFN<l
s:parqu total	PaIHF=
s:part #	aECMGH
s:part date	c?MOGA
s:part labour	=LXHDO
s:part the	XE6K[D
s:part {x}	dGaLK6
s:part ¤	h?AKI=
s:part ⏎	]8CD;K
s:partir {x}	=WX=DP
s:parvenir le	UG:O?Y
s:pas .	H?F;2k
s:pas :	YW9LGN
s:pas le	Y>-Y:Y
s:pas ⏎	@DWB9a
s:pass to	?KXNC[
s:pass ⏎	9JPF<Z
s:passport on	FLJM@[
s:past .	<JEO>k
s:pat obermoser	FIFMGf
s:path due	5HBKn1
s:patient ⏎	CH@NKd
s:pax ⏎	INLOHa
s:pay #	Z?BH:V
s:pay .	=^aLTK
s:pay :	;@6JZa
s:pay amount	dEBKE@
s:pay by	bGPHCG
s:pay first	LaKOM=
s:pay follow	r@KNL2
s:pay in	=@ILSc
s:pay later	mLJFI:
s:pay on	<BAKGg
s:pay premium	aLeOJ4
s:pay the	TECH4T
s:pay to	cA@MKD
s:pay until	6MVKKg
s:pay your	5a@I;f
s:pay {x}	4a:I_a
s:pay ¤	YD>GXL
s:pay ⏎	7.UI8k
s:payable #	]7<JVM
s:payable :	BDGICb
s:payable plus	wMJFG+
s:payable two	aKLNJ8
s:payable you	[BAK>M
s:payable {x}	;@[NAe
s:payer #	J@DIDa
s:payer eur	j?FAC9
s:payer le	a4;AWN
s:payer plus	VGHB<W
s:payer ¤	NP=C<T
s:payer ⏎	P6:LEZ
s:payment #	Wg=F68
s:payment .	g@<>JG
s:payment :	<+9J>n
s:payment account	o6LMF9
s:payment be	=[<C@_
s:payment by	T<?IER
s:payment date	]/DKCJ
s:payment due	>aCMCX
s:payment for	W7=JKU
s:payment on	-c]KJK
s:payment reach	GFF5/b
s:payment to	O@DLAX
s:payment you	E=CI@b
s:payment your	Bj]LI0
s:payment {x}	Q63GMa
s:payment ¤	OO?EVP
s:payment ⏎	m57E6>
s:payé le	[EEA>U
s:penalty #	aEJLFH
s:penalty notice	HJIJIe
s:penalty ¤	kKFLK8
s:pendiente #	HC?NG[
s:pendiente el	[GFK?R
s:pendiente ¤	mAFBC9
s:pension #	":GIL~
s:pension ⏎	DH;KaN
s:per #	=ZVDUE
s:per .	dI^><?
s:per disdetta	EJ=eI=
s:per mesi	CBUN=V
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	YNKG*P
s:period #	:I_NJX
s:period :	?L7LLm
s:period on	_JF_K5
s:period to	T=]]?@
s:period {x}	LFZE8P
s:period ⏎	@I^IZB
s:periode t	MN?KLe
s:periode {x}	aK.KH[
s:periode ⏎	V0:HEU
s:periodo #	XZ]KL:
s:periodo al	FLDNMc
s:periodo corso	G@SNER
s:periodo facturación	EN>NLe
s:periodo {x}	IGHR;Y
s:permanencia el	B:aKJ[
s:permit the	FNcMBC
s:permit to	NOjOM5
s:personal .	^L7LEY
s:pet ⏎	Z6AF?a
s:pièc main	ACnD83
s:più il	OB=Oe=
s:place the	VLaLY9
s:place to	RKDBb>
s:plan #	WNUQ0G
s:plan .	DHk=@>
s:plan :	j/AESF
s:plan by	@@5@[c
s:plan on	Y0J;=Y
s:plan to	R=>[>c
s:plan your	JLbIL?
s:plazo :	4Bi=3I
s:plazo el	mKAG?3
s:plazo ingreso	lJIKM7
s:plazo pago	]IDL_<
s:please :	eIONO@
s:please and	>M[HB]
s:please as	r@KNL2
s:please before	JK[XO3
s:please by	fD@L;W
s:please in	NN?Li1
s:please it	ODC=b2
s:please or	aJGF9X
s:please that	WJ8FOQ
s:please the	.ZH@yL
s:please this	YDMa0T
s:please us	xG2DE=
s:please within	6JfOM_
s:please your	KCaAf3
s:please ¤	gBHJ;C
s:plot b	@K6LGo
s:plus #	ZT6IHS
s:plus .	:QFD;h
s:plus le	N?ITNP
s:plus ⏎	HH8XDc
s:pm {x}	6I8ZaJ
s:pm ⏎	7D:KSa
s:point #	?H:A>n
s:poli #	?;MFHa
s:policy #	;AGHHc
s:policy .	5H[GJU
s:policy :	CHfRA>
s:policy date	@KaIDN
s:policy renew	KGAQCd
s:policy {x}	aIsKK(
s:policy ⏎	CH6JIp
s:polizza #	IH>[F]
s:polizza il	?FSK?Y
s:ponerse día	kE<C:?
s:por #	NPA@e9
s:por .	Y^O?GA
s:por ante	J;2Wh<
s:por año	BLR_T>
s:por años	JDcJEC
s:por banco	aa:?;;
s:por con	CZ8[@N
s:por de	U8J<0j
s:por del	BJ6K?s
s:por el	9YQ>9U
s:por en	TI@K>a
s:por mese	HEaFCG
s:por ¤	8D:j?I
s:por ⏎	LC[Y@I
s:portal we	bBKMKD
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	?LZJ8V
s:posto #	^?fK>:
s:pour #	GaJD2P
s:pour :	VCQT>K
s:pour an	7VOP;X
s:pour ans	?JiAV0
s:pour le	KGaQG>
s:pour mois	=QP[<O
s:pour période	FMKONa
s:pour votre	?@RUSO
s:pour {x}	TV<Ca@
s:precio hasta	;DC<2j
s:precio ¤	89BBEp
s:premie #	8DZ_FL
s:premie ¤	<ZENIW
s:premio #	T>>BE]
s:premium #	SXYDA>
s:premium {x}	8G[N;a
s:premium ¤	WZEKL>
s:premium ⏎	a<>JCQ
s:première :	?aVJB=
s:prend le	<EgFBA
s:present ends	LLkLL2
s:president title	DMFNIb
s:prestation montant	CHLONa
s:presupuesto #	5G=KCo
s:preventivo approvato	hBIND;
s:previou #	@KOONa
s:previou ¤	6CMMKk
s:price #	aPOS?A
s:price one	EM?MAf
s:price to	OG7G=a
s:price until	>IbLCD
s:price ¤	S_DYB@
s:prima #	C7CLKa
s:prima il	LLOM4i
s:prima ¤	JF<bB?
s:prima ⏎	KK>JCf
s:prime #	[Y]TH/
s:primer de	@F:J<m
s:primo del	IMCNJd
s:print :	=LGM9o
s:prise :	AHcMDD
s:prochain :	TA.RaN
s:prochain de	AaCJ7U
s:prochaine :	a6?T=T
s:prochaine vers	IGLMHc
s:promoción del	KNANMb
s:property #	<MCMMj
s:property ⏎	oLHM?7
s:prossima :	d8@LQN
s:prossima cialde	KKEMCd
s:prossimo :	9=GKDj
s:prossimo {x}	@WPP@O
s:prot #	GHFOLc
s:prämie #	E<FMDc
s:prélevé votre	JcOOO>
s:prélèvement #	MiBJK"
s:prélèvement {x}	[7:]V?
s:próximo :	FNA7.f
s:puede en	[>ECKR
s:puede hasta	@I7bJR
s:pump ⏎	DG7Maa
s:put on	gA5FO>
s:put right	Xa>F6P
s:période du	HV0MLj
s:période {x}	IK7NLo
s:période ⏎	CHLOLc
s:póliza #	C?HJJc
s:quarterly ⏎	bGALGH
s:que a	PS5P5]
s:que ante	8K@X_D
s:que avez	CF@I=g
s:que contrato	BL_Z>A
s:que el	PZXO.F
s:que en	LS6UaH
s:que la	KC:]BS
s:que nada	9h;EV>
s:quota #	D?]CA^
s:quote ⏎	hBFB=L
s:r #	lB=D0D
s:r .	aI>KBG
s:r adeyemi	4lHID6
s:r ⏎	TH5EK[
s:ra ⏎	CFAMGg
s:rabi :	;?-FhB
s:raccomandata r	DIAJCa
s:ran on	DM;NKg
s:rata #	k=AHE>
s:rata .	HjBMJ7
s:rata euro	F=KMK_
s:rata il	VDFK@V
s:rata importo	a1CF:D
s:rata scadenza	rBINO.
s:rata ¤	V>MOON
s:rate %	R?TIEN
s:rate from	9D@NMl
s:rate the	^JZNM;
s:rate your	1WiLH;
s:rate ¤	qC?KI4
s:rate ⏎	?AJJ?f
s:raten je	hGKNI;
s:re #	0LBMHu
s:reach .	fE:GAD
s:reach by	PB@DRX
s:reach end	ENaMNE
s:reach no	TMA;SS
s:reach on	1HSGBh
s:reach secretary	?G@UbA
s:read #	a^HMG;
s:read :	@J?NaR
s:read {x}	PH8KeB
s:read ⏎	AD=G?i
s:receipt #	CLCNBm
s:receipt .	EMDNKd
s:receipt :	EKGNBi
s:receiv by	DNMLIa
s:receiv thank	aJQH@E
s:receiv you	aLLMMA
s:recepción por	NGB[<V
s:recevrez ¤	:CIHGh
s:rechnung #	>=<GFn
s:rechnung .	aE0^AE
s:rechnung fällig	u27KE/
s:rechnung vom	:IINKi
s:rechnung {x}	R?<KAa
s:rechnung ⏎	>IEMJi
s:rechnungsbetrag #	eBINM@
s:rechnungsdatum ⏎	Ra:E<I
s:rechnungszeitraum {x}	R==G?Y
s:recibo #	U7IKJ_
s:ref #	9F?I=p
s:ref debit	EIJOKc
s:reference #	jG9J@;
s:refund #	EABG<e
s:refund ¤	;IJMIf
s:reg #	@L^MFH
s:register :	AKcL8H
s:register ⏎	MN:NKh
s:registration on	aL[KF;
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB?
s:reiseversicherung am	DEU?RQ
s:reken :	?DINJf
s:reken {x}	WL=Ng;
s:reken ⏎	JMdNK;
s:relevé compte	EEDKCf
s:relevé compteur	EE>A]Q
s:relevé zélie	GMFNLa
s:remain #	UHaL>0
s:remain until	;NTLCW
s:remain ¤	NaBNM4
s:remedio ⏎	GD?J:l
s:remind that	VLdJD8
s:reminder {x}	6KKNIk
s:rendre le	@KGGf=
s:rendu le	<JGLJh
s:renew a	FODaEH
s:renew it	<I[EJN
s:renew on	E;QXHQ
s:renew your	B?]?IH
s:renew {x}	IE>fR9
s:renew ⏎	aQIOF=
s:renewal :	;[ZTD>
s:renewal on	Fb:CLR
s:renewal policy	MN>KOd
s:renewal ¤	eEH[C2
s:renewal ⏎	j6^?C6
s:rent #	k00F:F
s:rent due	dJKOE=
s:rent for	fL?M>B
s:rent plot	FNCNLc
s:rent the	aE:I:K
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^WMJF
s:renueva el	J9:GLi
s:replacement ¤	aNKNKC
s:resident #	FIdNB?
s:resident the	CK;LIi
s:rest #	W>KFEN
s:rest {x}	/I3I2~
s:resta fino	9J4^9a
s:reste jusqu'au	=I@]>U
s:reste payer	KF=IJa
s:restmüll {x}	?>=MCo
s:result be	AHBNAl
s:return #	dGIM>@
s:return :	K=BM@a
s:return by	;IGM_K
s:return slip	TJWXM-
s:return the	ZK8INN
s:return to	BJ@M>h
s:return you	9HDM9k
s:return ⏎	GM_L?B
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	GJaJAC
s:rinnovo :	D?[TCP
s:risulta .	cF9I@K
s:rm ⏎	TG;LCb
s:road ⏎	6]JHaD
s:rogamo abone	hJMLG;
s:roll for	AK@KMe
s:room ⏎	HC:KdB
s:rosa ⏎	LL>NBf
s:rs #	gG%DT?
s:rs .	^GDL@G
s:rs is	eMIMJ:
s:rs ⏎	a>/].K
s:rufen uns	?M>Dg<
s:runs on	aAmAK1
s:runs to	UG7KHg
s:runs {x}	d?*RI]
s:règlement le	dHEF_5
s:régler le	[A;CMN
s:régler troi	bFGNGB
s:résiliation le	>L@eG>
s:rôle exécutoire	HLHMCc
s:röteln :	DJAMEi
s:s #	fP?@[5
s:s .	Q<EF4h
s:s date	ALCG>n
s:s {x}	BKnMG1
s:s ⏎	cP-7EN
s:sa #	=JDJCe
s:sa ⏎	KJ<MHf
s:safety ⏎	IJVL<a
s:said .	eFQLE;
s:saldo #	R*+A?]
s:saldo .	@EKNKd
s:saldo il	aDHJX;
s:saldo {x}	3=vHF.
s:saldo ¤	L65HI]
s:sale :	@K=MCi
s:sale the	DLANGc
s:sale {x}	=C4M>q
s:salt ⏎	=JALd=
s:samen #	i8;DAD
s:sans de	WHO[[/
s:sarà il	Q;8B;c
s:sarà in	.]KNIZ
s:sat #	>JGK7p
s:sauf vous	HL>aHG
s:saving ⏎	?L:JFk
s:say by	0D24lQ
s:sc ⏎	<JQMIX
s:scade {x}	5S9GcM
s:scadenza #	cDaNN9
s:scadenza :	4TZW>L
s:scadenza ⏎	T%,?KY
s:scaduta importo	7EKOLm
s:scala ⏎	KL<J;k
s:scan on	3FFLQ]
s:schedul date	L;@FYX
s:schedule payment	eBMMJ=
s:schedule period	LM5OOn
s:school by	aNII:Z
s:school ⏎	Z=MHMP
s:schrijven af	CcKMK<
s:schrijven bedrag	^NMNN6
s:schuldenaar kristof	FLJMKa
s:se .	YCD>LR
s:se a	Ai>DY5
s:se ante	>><C=i
s:se cada	@:SQ=]
s:se de	8jR[?4
s:se el	PMP7:T
s:se en	JH1PP]
s:se hasta	5IW9W[
s:se la	5aP_99
s:se le	/La89T
s:se par	Aa>?CH
s:se por	V8HYKJ
s:se renovado	cIB:a7
s:se sola	=[8CGV
s:season #	AZc_>5
s:season on	6MBNAo
s:second #	oGGLE2
s:second due	HIJL>^
s:second on	gCCIA>
s:second ¤	P?GM]I
s:second ⏎	dHXK;<
s:seconda #	G@JML^
s:see by	^IBJ9M
s:see in	aNBM<L
s:see on	XH8L3V
s:see one	JMGNMb
s:seguro vencimiento	DJCNMa
s:sehr frau	<YQCNN
s:sehr herr	;FOAPZ
s:sein ⏎	?HTA@d
s:seit .	SKMB6a
s:seit ⏎	<E]A<O
s:send #	lFII0N
s:send a	7L<Zj3
s:send back	1JaCBS
s:send by	]F8GJH
s:send the	QL;Fi;
s:send to	ZC=I6^
s:send your	SKRIZ?
s:send ¤	QFHL?U
s:sent your	=HCM=k
s:sepa erteilen	EGLKKa
s:sera .	_<NCGL
s:sera au	;VCG>d
s:sera de	=XfFG;
s:sera le	=gIF0N
s:sera pour	<O9C>m
s:sera sur	4d<AVD
s:sera à	?BBKCi
s:serenazgo s	PaIHF=
s:serial #	<@SJCY
s:seront le	2;WE>a
s:server #	BGHNNc
s:service .	=J=LbM
s:service :	/=U?.f
s:service for	hHBMI<
s:service on	6IpL=2
s:service s	7H^JBK
s:service {x}	8F^K9U
s:service ⏎	+?aE+T
s:session #	KHfD<F
s:session {x}	?KAM@l
s:set on	N;CJ=c
s:settle before	LNCK@[
s:settle by	aJ=CSD
s:sex ⏎	LNAOJa
s:shall credit	=FFMIf
s:shall on	3FWBDX
s:shall the	[?[H?B
s:share #	cJHNI?
s:share the	Fa?J?]
s:share ¤	N@HL;Z
s:should by	QG8H4]
s:should in	YHGG+W
s:should it	2LFLDn
s:should to	NM=?aX
s:should with	LK=HPW
s:show #	<L<L_O
s:show the	[ZKJ;H
s:show your	4D[L>Y
s:shut #	aLFLAE
s:shut the	FM?N?e
s:shut {x}	IOAOEg
s:si abona	fLKEH<
s:si che	IKSD<a
s:si di	RHGP:Z
s:si el	0H>B5q
s:si entro	-H56@o
s:si está	WLA<b8
s:si il	,Nb)@T
s:si le	=K:HXW
s:si ne	aK<QS6
s:si réglez	jJJKM9
s:si {x}	aKBJe5
s:sich .	CK:TNY
s:sich bis	:M<<jF
s:sich ein	INEaMH
s:sie #	BD8?.m
s:sie .	;E6F8q
s:sie am	:[V;JS
s:sie aus	@FLMMc
s:sie bis	N@,TZR
s:sie bitte	VJ97d7
s:sie das	NFLM@a
s:sie den	_8@aa1
s:sie die	WT=[V<
s:sie drei	UE_@FI
s:sie ihn	aBUGJ@
s:sie im	BGcO2?
s:sie kündigen	LNd>JC
s:sie nicht	3^/gHS
s:sie uns	OJ?h0S
s:sie zu	h6IMH<
s:sie {x}	WIZK>G
s:sie ¤	nT@AG4
s:sie ⏎	aKBNJI
s:sign before	@N=JRZ
s:sign by	7H4TLf
s:sign return	DN^@CX
s:sign the	8a?J6f
s:sign {x}	UH=H@]
s:sign ⏎	aG7LaB
s:signor ⏎	/H@FRr
s:signora ⏎	ZG?IBV
s:sin #	ELFNLc
s:sin .	Q8NY3X
s:since .	VFcGW4
s:since ⏎	=JPIB[
s:sind zahlen	aNOPP@
s:sind ⏎	UXMB:R
s:sint ⏎	9>9G<r
s:slip ¤	kMHM:A
s:so #	b><H5T
s:so :	DEEI:l
s:so have	^MX>KB
s:so is	SK@L;^
s:so it	aJYEN3
s:so sie	QKPY7Q
s:so the	>W_Y8H
s:so will	4_cMCA
s:so you	VIQEY?
s:socio ⏎	4@:AFv
s:soit ¤	c^AD@8
s:solde le	o=FHG2
s:solde ¤	T.WBCL
s:solo {x}	?L3J@o
s:somme #	MBFHJa
s:somme .	[7<K<K
s:somme le	_C=C<T
s:son le	2BVB0f
s:sono dal	MMBNHc
s:sort by	gNJKD:
s:sous jour	LLDLCc
s:spend #	7H;K^V
s:spring :	eMOON<
s:spring {x}	jKAML=
s:spring ¤	k>BK;;
s:spätesten {x}	@H@MTZ
s:sr almansa	bHLLL?
s:st #	eXDKI9
s:st due	pJOON0
s:st hospital	@ECMeA
s:st notic	FKJK@d
s:st on	^?ONCP
s:st paid	=CHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e;8@3Q
s:staat op	@[^FOB
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	9L7GTn
s:start #	GMJL=a
s:start and	BNgMF=
s:start on	W<<IcB
s:start the	UAaNT?
s:start {x}	,[K=8a
s:start ⏎	;@UB@Y
s:stata .	^CYE;D
s:stata il	CMDMCa
s:statement .	JMFMLa
s:statement :	ED8LEr
s:statement account	JH<LG]
s:statement be	CEANHg
s:statement due	ZE@J:K
s:statement for	=LCMId
s:statement the	>O>N_R
s:statement this	HM?NL^
s:statement to	LM@MFf
s:statement {x}	@E2JDp
s:stato il	EIIODd
s:statu #	e94GFF
s:statu ⏎	GN?NCd
s:stay until	7K8E<p
s:stellplatz geschlossen	KNgIF9
s:steuernummer #	DLGNMc
s:still .	aNBJFI
s:still after	aK8LFF
s:still on	cJDMIA
s:still the	Ma?]V3
s:stop midnight	=MSJMR
s:stop on	FJaDEE
s:stop tell	ANCg1a
s:stop the	8WZGDM
s:str #	CK@JZ]
s:street #	EJ>KHe
s:street {x}	IO@N>g
s:street ⏎	fI?J3E
s:student is	IMNG9Y
s:studio ⏎	aKFHEK
s:su #	3XOKGX
s:su .	7O<]VO
s:su :	CL>F?f
s:su ante	=74HfN
s:su con	BK<BKb
s:su de	;Xc?0U
s:su del	=^EGBS
s:su el	dFA:IP
s:su en	6fBIK@
s:su es	NYiDB7
s:su está	DN[H8_
s:su se	@AVHCW
s:su ⏎	Y^=P3?
s:sua è	:EIC8f
s:subscription on	6cXaF3
s:such .	;H8J@m
s:suffit nous	EJ;aT@
s:suit ⏎	BAHNId
s:suite notre	JLHNJa
s:suite votre	IJIKGb
s:sul conto	5WBG@^
s:sum #	S=>JEW
s:summe ¤	pPKLL-
s:summer {x}	mLKOK5
s:summer ⏎	jMKMB;
s:summon appear	COCN=i
s:suo :	79CMFl
s:suo entro	B@HHR]
s:suo il	CeSMB<
s:suo ¤	8<XE@a
s:supply fit	gKOON:
s:sur #	a8AIGS
s:sur carte	6RSF>[
s:sur compte	dI10KM
s:sur ⏎	DL@DIf
s:számla :	n8-@-7
s:séanc #	bGBNLB
s:séjour le	FGVBa>
s:séjour {x}	NM=ONd
s:série #	GLBNKf
s:t #	UDRL<U
s:t {x}	9<IX3b
s:t ⏎	=6VG_I
s:take #	Dl9CG<
s:take from	]*HLKa
s:take on	U:<H:d
s:take to	cIL@M=
s:taken of	]^@LD>
s:taken the	VA9LAU
s:taken your	Sh<ES<
s:taken {x}	EK@M^I
s:tard {x}	aH<=:c
s:tard ⏎	EECM@i
s:tardar {x}	PD9S-f
s:targa #	<@^F9T
s:tarif #	7P[9<M
s:tax #	P?>H?]
s:tax ended	>NEKIe
s:tax first	gLOPO9
s:tax for	?K2LAp
s:tax if	lNJMI3
s:tax payment	lEOOM6
s:tax to	7J[LGK
s:tax ¤	LB?MLX
s:tax ⏎	aBKI;P
s:tb #	?^XGJE
s:te #	G2:H7e
s:te .	D^@FUJ
s:te :	KH,aMP
s:te betaald	6JJKGj
s:te door	^>EKGG
s:te el	PP[<1Q
s:te la	BF:@Ec
s:te op	tZ==F,
s:te que	gEXF=<
s:te tegen	[>AI;P
s:te ten	aH@?<R
s:te voor	L@;G8e
s:te vóór	KD]F>R
s:te ¤	eA88?G
s:te ⏎	a@UE=C
s:teilen uns	<NUEZ?
s:tejado .	bHLLL?
s:tel #	HJ?MFi
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9KFT=e
s:tempo a	ZI7D=Y
s:tempo al	SA8?TR
s:ten days	3M7CGp
s:ten op	C9OaXD
s:tenancy on	IM8NJi
s:tenancy the	7K]MIH
s:tenancy {x}	KNAMJc
s:term #	z5ODG.
s:term :	/FPD9_
s:term date	T@CIGP
s:term due	vD;L85
s:term fees	GA?ID^
s:term for	VK_J?@
s:term month	=IREJS
s:term on	6JmK<A
s:term rs	aODNLC
s:term the	FJKEBa
s:term this	FLAONc
s:term to	GLSI=U
s:term {x}	2EME9n
s:term ¤	sHNOM,
s:term ⏎	_G[I9D
s:termijn betalen	hAMNM:
s:termijnen ¤	BjFLF6
s:termina {x}	B^4;<Z
s:terminant #	B_?ADJ
s:termine elterncafé	DLHLbB
s:termine pagamento	aC;H@L
s:terug ⏎	:GAEVf
s:teruggaaf m	0GMNNo
s:test on	DD4J]X
s:test {x}	CMcNDB
s:test ⏎	AF>ITb
s:than .	MJ@IGd
s:than month	RLXE>T
s:thank !	CIGMAg
s:thank choos	jGBON;
s:thank your	=KFN^U
s:thank ¤	pMMOO0
s:thank ⏎	LEGD8^
s:that #	kBHF;A
s:that by	aI0>_<
s:that can	:NLC-h
s:that due	IL<LAa
s:that have	WK5YaA
s:that hold	RJWH6S
s:that is	UGda=0
s:that passport	LOrME.
s:that the	:FXHb?
s:that to	AHLW/b
s:that were	KOGOJa
s:that will	BLLNLb
s:that {x}	cH:I;Q
s:the !	CH6EWV
s:the #	[4X>BN
s:the .	[+GOET
s:the :	Z6L@HO
s:the ;	UKO^5C
s:the ?	[K>G?Y
s:the about	4K8K^V
s:the above	YJTQ4O
s:the account	kF6CR8
s:the after	bZZ>N.
s:the amount	X:<C@[
s:the and	G;T8aH
s:the are	FCC9=h
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nE?>#J
s:the back	GBl>7E
s:the balance	NO?KHU
s:the before	fO3GQA
s:the begin	aL_L@>
s:the being	O>aH<M
s:the below	JE7[E^
s:the book	gJ7L>A
s:the branch	ENCN>i
s:the by	Q>IJf<
s:the call	aKDB]<
s:the came	@LHNKf
s:the card	.VnC5B
s:the centre	7IJB4j
s:the certificate	GMbNGB
s:the clos	oGNHW0
s:the club	PL^M<M
s:the come	[D^J>@
s:the company	]L7LFS
s:the contract	UIP:7W
s:the cost	tMDMB+
s:the course	>J:LaT
s:the date	IF9>Lh
s:the dated	MI7IF_
s:the days	hK2J?G
s:the debit	9WDGGW
s:the deposit	JHHNBa
s:the desk	XK7TZF
s:the due	?B7J4o
s:the ended	CL=MKb
s:the ending	UeYB>:
s:the family	KLcNKB
s:the fee	]V6A:J
s:the finish	2JmNH<
s:the flat	9L8N@m
s:the for	O@9J[W
s:the form	EG<Y_D
s:the fund	aLAJ9M
s:the gate	<LFMDd
s:the gets	aH=H[<
s:the give	aI9I;K
s:the go	DGYJ7_
s:the goes	V@KI:T
s:the half	lKJM>7
s:the has	SB;/"o
s:the held	COMODc
s:the holiday	JG>LEa
s:the home	JM=W:g
s:the house	TJ@KLW
s:the if	@I?ORa
s:the in	H<OUPR
s:the insurance	JJmNK3
s:the isn't	pMDG@5
s:the itself	XBLI>R
s:the know	?M?:eV
s:the last	=LDK@e
s:the latest	TK7JRS
s:the lease	<aPL@I
s:the leav	W<=KF[
s:the lesson	RIaH5L
s:the letter	gILMJ<
s:the licence	CMTM@T
s:the line	CKILAc
s:the list	1HDAdO
s:the man	aJCL5T
s:the meet	^HCL1M
s:the money	bHBL?F
s:the month	<IZKDS
s:the must	>DCP'r
s:the no	>JFH]Y
s:the not	YL<H2S
s:the number	:J_GSF
s:the of	^JQM;J
s:the off	HLFLEb
s:the office	aEJRb,
s:the officer	ANQFi3
s:the op	WKBM>R
s:the open	:JAI:p
s:the or	jKLb..
s:the orchard	:KFKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B9m
s:the payment	EYaK5I
s:the period	VD@CC]
s:the person	@KRLE^
s:the plan	;HfF<@
s:the please	VIJM:^
s:the pool	CMSK?X
s:the portal	RETUV>
s:the premium	GcHNM@
s:the price	ZXaF67
s:the r	]JAM<P
s:the rate	@c]MGC
s:the rent	WG5LGQ
s:the report	2K[J]F
s:the road	I>>J]I
s:the runs	/GGG@d
s:the service	ZKTKZ>
s:the shall	ADIICd
s:the should	0KFFUb
s:the shown	BDNOLb
s:the shut	ZEWI<F
s:the side	7NBMBk
s:the slip	W>WB[@
s:the so	LCO>VR
s:the st	nD@MJ7
s:the stand	hDAKB<
s:the start	VIAM+a
s:the stay	FN?LFd
s:the stop	:E]ABP
s:the sum	YB=C@W
s:the tax	fH6MI?
s:the term	GCOR6W
s:the th	Ua3H7O
s:the that	IB->Rh
s:the the	b:9G6L
s:the three	[L;L;Z
s:the time	V[QH@A
s:the to	W9UK@M
s:the two	bJaLG5
s:the under	OIXa@:
s:the until	8>R;VU
s:the was	(IUIN^
s:the we	b[<Z9<
s:the which	_KBL=J
s:the will	<C1@8}
s:the with	T?U9a<
s:the year	T;ZUS>
s:the you	P?MC2a
s:the {x}	PKBJ=a
s:the ¤	ah5F97
s:the ⏎	[3F7ZK
s:their to	GJ<JUb
s:then #	Z:HMJU
s:then on	b<EOJH
s:then until	aILNMO
s:then ⏎	BHHGAh
s:there be	?JCM=m
s:there no	MHII;a
s:there noth	>G=ODl
s:therefore on	aNWJL>
s:these :	s<?NK3
s:this .	kL'7UG
s:this :	PAJ>7^
s:this agreement	KN?NKe
s:this be	TUWJ>G
s:this by	H>M]RH
s:this cover	VD:AEh
s:this direct	BiMMI:
s:this ends	LLaIM@
s:this expir	@HTLJS
s:this from	]]IOE@
s:this is	7A[DJW
s:this on	K@CGN^
s:this shall	:HWF?U
s:this since	EN@MKg
s:this the	_AVH6D
s:this to	DIFEHd
s:this until	QGO@UJ
s:this what	1hGNLD
s:this will	;[YNJN
s:this with	PJVI<S
s:this you	ZKBDa@
s:this your	EY?LCS
s:this ¤	R;=KEb
s:this ⏎	UK:LEe
s:three .	Z>N?0T
s:three :	I2=IFb
s:three and	LG[F?M
s:three ⏎	jELO?@
s:through .	ZKVJ>G
s:through door	a<<D:Z
s:through {x}	eW9MC9
s:ticket #	;IOG8f
s:ticket :	aD9L7P
s:ticket to	@KHDb>
s:tien el	>K]]?/
s:tiene el	ZF8Z7a
s:till .	aMENCK
s:time #	CJ5ISg
s:time to	aMATT>
s:time ⏎	SCRE1c
s:tip de	JJBLGc
s:to #	^YM=MD
s:to %	CH6NBo
s:to .	MaFIRK
s:to :	IFIX>Z
s:to a	G>9-nI
s:to about	KNFMIb
s:to account	/M;KBr
s:to again	7I9GcW
s:to am	?L>NBn
s:to are	aN>b5>
s:to as	@LGKcH
s:to back	]K;K[@
s:to bank	F6KGP^
s:to before	NF1OG]
s:to by	HT&MYR
s:to card	CS=]4_
s:to check	9?UOMf
s:to clear	iNJMF8
s:to clos	;LFM_O
s:to close	=IQHBV
s:to court	=L?Lk>
s:to effect	DMcLE?
s:to end	0F^F?N
s:to for	7[SDaD
s:to form	WLBK8Q
s:to free	@MVMIR
s:to from	aF<GGX
s:to given	aJ=H]0
s:to hand	KHCFbF
s:to here	dOFND<
s:to in	aL=^CI
s:to includ	YCP[M@
s:to it	d3"_3Z
s:to lodg	WG?JWE
s:to no	HcD];A
s:to of	@M[L_>
s:to office	SNFH_9
s:to on	HFHDCb
s:to our	4J]ATJ
s:to out	4B^a5H
s:to paid	e@<D:H
s:to please	>N?[_?
s:to pm	>N]IXD
s:to public	BN>NDg
s:to r	6JXNF]
s:to return	:IILaW
s:to saving	6fBNJC
s:to settl	zJ:J7'
s:to so	8LbNUC
s:to tell	@OLb;_
s:to that	LH?a1[
s:to the	B;LZJ[
s:to this	hC;I4K
s:to to	]^TK_2
s:to until	%Ba:j?
s:to up	.<aD^F
s:to us	aCBNII
s:to visa	SY7JCO
s:to we	8K6Nba
s:to who	@NENWV
s:to with	eGLRD6
s:to without	[MDKY?
s:to you	"E8?O~
s:to your	c-YB8N
s:to {x}	.ER?:j
s:to ¤	[P=B2P
s:to ⏎	3U,adN
s:toll :	Fa6H[A
s:toll ⏎	T@@NJa
s:too ⏎	=]BEGR
s:took on	IK=NDi
s:top up	gBAMG=
s:tot .	8SY_AC
s:tot met	L8]XFE
s:tot ⏎	]>;J;V
s:totaal #	ZL7DCN
s:total #	Te2@TC
s:total .	XYEK>E
s:total :	E9BM>j
s:total monday	d7JNIB
s:total pagar	aN;LI/
s:total pay	|>NON)
s:total ¤	XR">LR
s:total ⏎	VY@F@?
s:totale #	I[0>9X
s:totale ¤	SU(D]I
s:totale ⏎	Pd<FAC
s:tour #	PKCL?c
s:tout ⏎	HLFN:j
s:tran post	JMKOIa
s:tratta lugo	MLcMK>
s:travel ⏎	8GNCaN
s:tre .	SB;H9]
s:tre prima	HHi>=9
s:tres :	PH@E^I
s:tres de	^R?IT<
s:tres igual	YZCNL7
s:tres ⏎	CL_F:L
s:trial on	a@LDDP
s:tried collect	DCOOOd
s:trim #	DKIMLa
s:trimestre le	OFJI@]
s:trip #	H@=A_W
s:trip :	BKdMH?
s:trip the	]EAH:a
s:troi .	T6@HYQ
s:troi :	Z:9KFP
s:troi ⏎	OXXK>K
s:ttc #	HHZJb7
s:ttc ¤	VO4EAP
s:ttc ⏎	MW=KER
s:tu .	:I2[WY
s:tu de	g@];;(
s:tu el	9i;J^8
s:tu termina	ZJTNL8
s:turn on	=K7MHp
s:tussen en	:?6CdO
s:twee :	q=FI=2
s:twee termijnen	LcGJ@C
s:twelve month	=I[LLK
s:two #	LE6NFe
s:two .	Q7pH=7
s:two :	m<?KA:
s:two and	:FKHV[
s:two before	K_a<?8
s:two for	4KBI_N
s:two from	EJ?Md@
s:two of	R_<LGI
s:two swept	CKFOIf
s:two ¤	V?^HLD
s:two ⏎	Q?]KBI
s:type .	7J>K<q
s:u #	s4UFY0
s:u .	WF;B6a
s:u :	<A9K5t
s:u ?	?K=1Vo
s:u bedrag	_ILKY:
s:u dan	VT<GDQ
s:u de	QTWX.I
s:u een	BG7aaA
s:u het	OV;F?a
s:u in	iFHI=<
s:u niet	5YFNXN
s:u nog	VC-U/g
s:u ons	aCV=6N
s:u op	Z24T@V
s:u tot	[[:HQG
s:u van	@E<HVa
s:u vóór	?D5dE[
s:u ¤	;GJGFg
s:u ⏎	U>RIa>
s:uhr ⏎	;ENEUZ
s:uiterlijk bedrag	d?HNL@
s:uiterste :	UB;Wb4
s:um bis	kEFCH=
s:um jahr	DL:fI>
s:um monate	CZ4iA;
s:um uhr	<E8L:n
s:un .	(8VK]K
s:un a	[LJZ^3
s:un ante	[JcL3:
s:un de	6B)b_K
s:una .	RHXZ2D
s:una de	?IQ@YL
s:und #	[]RGG>
s:und .	>I=I7o
s:und am	>]XLMD
s:und bis	a<RR-N
s:und sie	>Gf?G=
s:und ⏎	O=,:-t
s:under plan	HBAd>Q
s:under s	YF>IAW
s:une de	IKcKG@
s:unit #	R19IE[
s:unit on	<I<M?m
s:unit ⏎	CYWK>O
s:unles #	iM@KH;
s:unles hear	1I:hR;
s:unles is	[J5c@6
s:unles receive	NH@P[L
s:unles tell	BLBh7G
s:uns .	OK4IBn
s:uns bis	:LRYKR
s:uns bitte	BNY[5K
s:uns zum	;F:YE_
s:unsere vom	HL;JKi
s:until .	6XFBJa
s:until :	=McLHA
s:until and	GN=^ZF
s:up #	JWR=,U
s:up .	H[>I:W
s:up date	_MUIC>
s:up due	6C9Jo4
s:up the	cD[E*G
s:up {x}	<=2E,{
s:up ¤	20?L]i
s:up ⏎	_8dH3<
s:ursina geb	LLBMMa
s:us #	d4FDaC
s:us by	QHVYK6
s:us close	BJUd8C
s:us later	YM:VR>
s:us look	=NGKdC
s:us or	IM^[:7
s:us that	CG:LDk
s:us the	cUVY7:
s:us this	gMYI:<
s:us you	IM:CdH
s:us your	^H>AM[
s:us {x}	0F[;'p
s:us ¤	gBKLL:
s:us ⏎	XF=G?X
s:usd #	DIKNNa
s:use by	4FkE6C
s:use {x}	=H6JGm
s:used to	AOJJ@a
s:utiliser le	9La>TA
s:uw #	U@J;3^
s:uw .	27VBVZ
s:uw :	<a_JTH
s:uw is	G1W?L_
s:uw loopt	EFg@=B
s:uw moet	H?@Sg-
s:uw op	GS7JZP
s:uw te	:H[A]D
s:uw uiterlijk	NHYK,Z
s:uw van	0YAC[R
s:uw verloopt	MKbEV<
s:uw verzeker	>=T:AY
s:uw voor	>JM]=U
s:uw vóór	0G1>[Z
s:uw wordt	Q<8R=f
s:uw ⏎	UG;K=b
s:v #	=K8J=n
s:v ⏎	EH:L<n
s:va entro	UCIKg3
s:va in	aMG?]6
s:va {x}	;d:KBJ
s:vak nr	MOCOKa
s:valable {x}	UHaG_:
s:vale al	@Ge;2H
s:valeur débit	EDIKGf
s:valid :	?G]F?H
s:valid {x}	HHcI:E
s:valida al	[KeH>4
s:validity {x}	LNlNI3
s:valido al	:G^C;K
s:valido {x}	LNkMH7
s:value #	3BeJaC
s:valuta dare	GEHKHd
s:van .	TBLDaB
s:van en	HJ?KBi
s:van euro	Y@AC<b
s:van jaar	B@VN:Z
s:van reken	UaPI>B
s:van the	aHEK[@
s:van ¤	hL7B==
s:van ⏎	FBC=Ra
s:vat #	[R;LIW
s:vehicle #	=IKL9e
s:vehicle for	<KYKLM
s:vence {x}	WJINb<
s:vence ⏎	O>@DDa
s:vencimiento #	RD2MF[
s:vencimiento {x}	BTZF<F
s:vencimiento ⏎	j&/<HM
s:venete c	DKIMLa
s:verlängert um	BK;gG?
s:versare il	KDGG?]
s:versement #	^"@HKI
s:versement le	Wa=GC=
s:versement ¤	F8JKM_
s:verser le	lBIH=6
s:vertrag bis	IMZ>CK
s:vervaldatum ⏎	Q53FaD
s:verwachten op	d=IKe0
s:via #	.3A@_T
s:via ⏎	=JEVEf
s:vigencia del	EDaKJF
s:vigencia desde	aF6CGa
s:vigor el	:GdF:K
s:virement le	a?JHGI
s:viré votre	E4LNLl
s:visa #	1aGIDV
s:visa a	IGDLGb
s:visa this	MLbON<
s:visa ⏎	QF?MDd
s:visit #	EGRL@[
s:voldoen #	f>EADE
s:volgende :	aP>DRA
s:voluntario {x}	jJCLL7
s:vom #	:?FSKh
s:vom bis	P?V>+X
s:vom ist	VO<HC]
s:vom und	IMDLJd
s:vom ⏎	c06?GJ
s:von #	WNgJA4
s:von .	FH7IVb
s:von bis	VENC/W
s:von eur	U2FJGf
s:von euro	M[?ADQ
s:von konto	S^FIE8
s:von monaten	CJn<I4
s:von tagen	QE=IZO
s:von wochen	7EKX@Y
s:von ¤	O50M9m
s:von ⏎	AHJ@;c
s:voor #	+<LYTa
s:voor .	6AHZQZ
s:voor eerst	;eCFAI
s:voor jaar	DWZD3Q
s:voor ¤	AK@MCf
s:voor ⏎	a58K2]
s:vos seront	;IVHHU
s:vote the	;LBK[V
s:votre #	]C^CV=
s:votre .	]86PTK
s:votre :	Q^I6dA
s:votre a	8=@@Al
s:votre au	BD1LQc
s:votre avant	QD9R_8
s:votre d'identité	JJRJ]=
s:votre de	@MZ;B[
s:votre du	Ai9B]<
s:votre en	HFW^9H
s:votre est	N/H1Qa
s:votre habitation	CMnFF/
s:votre le	OM=>9_
s:votre prendra	XI>FF]
s:votre se	<VWOEJ
s:votre sera	OO^=9G
s:votre à	]ILD@S
s:votre ⏎	=PFE?d
s:voucher amount	w;KNL(
s:voucher ¤	mNOPN4
s:vous #	%Y6:8x
s:vous avant	^I;X4X
s:vous de	]7.RHS
s:vous jusqu'au	mC/Cd"
s:vous la	mCFV8O
s:vous le	JE=RF^
s:vous nous	XMDCc4
s:vous versé	A?HMIg
s:vous à	Y?5IeD
s:válido el	CMHD@a
s:vóór .	9A[BMU
s:vóór op	_CYG5D
s:vóór ⏎	b;3L8D
s:w f	KHaJ>E
s:want #	eK?F<A
s:want money	QLEK>Y
s:want renew	RMfRC;
s:want stop	BM]X:Z
s:was #	4]OI>^
s:was .	VCB<VN
s:was and	CNcMIC
s:was at	GOLOJa
s:was before	MO>NMa
s:was by	>@8GJn
s:was for	7KgKGH
s:was from	?HSNLZ
s:was in	6J@Faf
s:was on	N@[J;T
s:was out	HOAOMa
s:was to	S@.I<j
s:was {x}	RF@N<b
s:water #	O=KMI_
s:water be	GJ>NKe
s:we #	_8UC4J
s:we ask	aK^K:1
s:we at	SHBL=a
s:we by	MT@HFT
s:we charge	mPFGI3
s:we clos	;L_KDL
s:we collect	LaDKIA
s:we de	>_GHAM
s:we for	b=KE)O
s:we from	9B+fMN
s:we have	KDFjBD
s:we het	[IS=>O
s:we hold	^[4CUB
s:we in	TI:BTV
s:we it	Z83HMa
s:we off	OBFE9b
s:we on	PX5XEQ
s:we op	*P_BVC
s:we pay	0HLLal
s:we put	.C=ICu
s:we receive	^NFKZ:
s:we send	:KFNIk
s:we take	QN=]AM
s:we the	a3;VDN
s:we this	fHUKE<
s:we to	M94M@l
s:we uw	FHME?a
s:we written	DMHMKd
s:we you	+7d@?g
s:we your	T3.HXe
s:we'd grateful	fMLLE:
s:we'd to	<K9ZD_
s:we'll again	RCHJ;Y
s:we'll it	H4U<aN
s:we'll on	_;TId5
s:we'll the	NV5T+Y
s:we'll this	4^IMHS
s:we'll to	XER>5]
s:we'll you	4I7LIt
s:we'll your	Pa5C1O
s:we'll ¤	Ak:FHC
s:we're for	:NMOKh
s:we're on	SNCJ:Z
s:we're our	:LULIX
s:we're the	aK;IET
s:we're to	^G?M^>
s:we've you	;K[F;]
s:we've your	D=(DBr
s:week #	d4AMIN
s:week .	Y;^AZ3
s:week :	QL[KX?
s:week hour	;KOOOe
s:week it	GOaCHF
s:week on	aaNCh%
s:week the	HFbN@K
s:week you	QE3I8i
s:week {x}	:IbM+S
s:week ⏎	REBK=X
s:welcome ⏎	LN=OKe
s:wenn bis	PGOY<I
s:wenn nicht	@Hn@=3
s:went on	>@7KGm
s:were for	aO<MFV
s:were on	GF=KCc
s:were the	>K]LKJ
s:were until	aN?NFN
s:what left	d[@MG4
s:when spend	JMANNb
s:which #	9DdMHC
s:which be	_V7JPF
s:which due	<LIMCc
s:which had	DNJOMb
s:which have	?NONLa
s:which to	aK=MBO
s:wie am	6OOAgD
s:wieder .	=EY^8K
s:wij de	a;T@7C
s:wij dit	Cg?G7I
s:wij het	;J9ZT_
s:wij u	g7L@PC
s:wij uw	V2LU3W
s:wij ¤	CBMHIc
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	3DUG[T
s:will automatically	+fX@KG
s:will back	:JJODg
s:will be	R5TC<W
s:will between	IJCNEd
s:will by	4ZAK@b
s:will charg	#vFP>5
s:will clos	:FRLB]
s:will collect	<[AL@P
s:will credit	>BAOMh
s:will debit	eP0I?F
s:will for	U@bH:@
s:will from	Zd9E?;
s:will hand	7J?NIm
s:will held	<KHN^K
s:will in	B7QB3c
s:will it	MN+@Ch
s:will longer	;IcJED
s:will made	8HKONj
s:will mail	@J9C]P
s:will off	a:GH>M
s:will on	]3??]M
s:will open	aKaLD;
s:will out	BMKJ9a
s:will paid	C?:MIg
s:will place	LNLODa
s:will post	AL=MBg
s:will put	h=@ME=
s:will ready	@G=N]O
s:will releas	@F?NCh
s:will renew	GEDFHg
s:will sent	UBGM@X
s:will shut	;K8MFp
s:will taken	aa5K?:
s:will the	RLW?3Q
s:will this	AZGJ>W
s:will to	A8oEW5
s:will with	>HaMGO
s:will you	5<dF/c
s:will your	BZB>/a
s:will ¤	Cb:XGL
s:wilt dat	LOEe<K
s:wilt dit	TJNLa@
s:wind on	>JaKCK
s:winter ashore	GKGOJc
s:winter is	[LVN>F
s:winter payment	1LGMFo
s:winter {x}	CM3KCq
s:wir :	U78A8]
s:wir ab	;dBG@D
s:wir am	.^7[3S
s:wir bis	E>46Md
s:wir dann	EGLKKa
s:wir den	YSUET@
s:wir die	:aaI=E
s:wir geld	]C;>HV
s:wir ihn	LaDHE>
s:wir ihnen	O?<DaS
s:wir ihre	bE5FYT
s:wir sie	l?;D2A
s:wir um	PDA>]K
s:wir {x}	4KVF>a
s:wird .	CH=IDi
s:wird am	;a5BFV
s:wird beitrag	aJGMLD
s:wird bis	:D?E[X
s:wird dem	f[UB46
s:wird mit	Pg?JJA
s:wird {x}	@Z@L:^
s:wit uw	MIBJKb
s:with #	Y:cJNA
s:with .	^F9EWE
s:with :	]L8NDT
s:with before	_K4CSK
s:with card	f>G<4M
s:with check	eE]MJ7
s:with employer	MN@OLd
s:with from	2?YEBV
s:with is	T:WHWH
s:with of	dMGOI=
s:with on	[B[XV5
s:with payment	RcGOM<
s:with wage	29BJ9r
s:with will	?IjJ^1
s:with {x}	kMWNF2
s:with ¤	;C?LJj
s:with ⏎	GL>K_J
s:within days	W@JEXF
s:within hour	?NIKYZ
s:within week	BNFN:d
s:within work	7NHM<j
s:without up	JKP>c6
s:wo #	DLIN2o
s:wochen .	DLEL:i
s:word due	,HAKt3
s:wordt op	;h:G;G
s:wordt voor	FJkXK2
s:wordt {x}	U=AX9_
s:work #	U?=F>Y
s:work .	^A3JUN
s:work :	@LeM=B
s:work the	;LCI?f
s:work to	NNJJ@X
s:work your	CJ;OGj
s:world day	DK<LZT
s:worth #	=C]NJO
s:would been	9MMNKh
s:write us	=L@bOC
s:wrong us	@NGKe?
s:würden zu	EGLKKa
s:x #	baWFK9
s:x ¤	_[AKK>
s:x ⏎	]9PDRB
s:xxx ⏎	KKFOGd
s:y #	[F]>9B
s:y .	6Y.aNO
s:y :	1YKQN[
s:y de	X=a9,K
s:y el	NZhE@0
s:y hasta	@MM@TW
s:y {x}	4BUKWU
s:y ⏎	9B_DGI
s:year .	=FkEX.
s:year and	E]_HI5
s:year it	=JcYF;
s:year n	XD>ILL
s:year on	RC^G3G
s:year the	1aZU6J
s:year to	9HRWQS
s:year up	?LTLJO
s:year we	7HZUAO
s:year you	?C]c@8
s:year your	3YaU7H
s:year {x}	e9/?<Y
s:year ⏎	H?VQ[I
s:yearly advance	CKNNNa
s:yearly of	VW;NLO
s:york #	fCNOL<
s:you #	&7_B,v
s:you .	Q5_2SG
s:you :	aAQEP=
s:you ;	1JTK;f
s:you a	5?GUNb
s:you after	7CKE>f
s:you ask	:OFJdI
s:you at	7J_K:a
s:you be	7;iBU>
s:you before	BF-NO_
s:you book	@NWN?U
s:you by	PW1MD[
s:you cancel	5JLITX
s:you come	8KED_]
s:you do	=X0CfQ
s:you for	O<N>PU
s:you get	NK3J5j
s:you have	=>a4"i
s:you in	b?mC.6
s:you is	JNgLX1
s:you it	z>P5K"
s:you later	=KTXMV
s:you leave	CMLa6U
s:you make	_N8D[?
s:you me	fF5E4S
s:you more	JNOcG9
s:you no	<JaJ>a
s:you not	#FUa:j
s:you noth	/?LJCp
s:you on	^:<=HW
s:you our	aL@NDE
s:you out	8AOYaG
s:you owe	cMFMJ>
s:you paid	VD>M?U
s:you pay	iQ6>3B
s:you requir	aHaCA8
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNFI<U
s:you stay	=NhJBD
s:you still	=KMK7a
s:you tell	EM5Qb9
s:you that	aM[JG9
s:you the	o5MFU5
s:you through	cL=IAE
s:you to	UNgXA2
s:you two	8JZJ<X
s:you until	VaDaP8
s:you up	aD=@>U
s:you us	NOFa>P
s:you use	AHgK7I
s:you we	?KeVR:
s:you will	<Y^LDC
s:you with	9DZ>EZ
s:you you	3JPIbI
s:you your	aBK7NN
s:you {x}	?BOIQX
s:you ¤	:15DMo
s:you ⏎	_3Da=A
s:you'd to	]GX[;D
s:you'll it	5LXMFf
s:you'll paid	0DDNLr
s:you'll the	0EPKAn
s:you'll ¤	<DEMNg
s:you're .	VF;@E[
s:you're for	aLDKJH
s:you're the	YL@Lf9
s:you're to	%>K<]c
s:your !	8H<KfF
s:your #	X-dB/I
s:your .	T1a<GN
s:your :	_X@APF
s:your ?	?I>UZM
s:your account	KfIHMC
s:your again	h5<JBM
s:your agreement	h=_MN2
s:your aid	FM>NZa
s:your and	K_I<TN
s:your appointment	GL@MOZ
s:your are	]FjI35
s:your as	FbVD=F
s:your at	d@W@d.
s:your back	aE,WOD
s:your balance	?J]ONH
s:your before	B>MSJV
s:your begin	HJ9MZT
s:your bill	YX4I4O
s:your box	:DXX7R
s:your by	E@%ENp
s:your can	EK@K>f
s:your car	>HWLC[
s:your card	X=J<XN
s:your certificate	FF5D_c
s:your charge	D=AMIg
s:your check	S9QJ[A
s:your come	>EaKEK
s:your cover	S:NEOS
s:your credit	DIhMD8
s:your dated	,FJNKt
s:your day	0DCFKi
s:your debit	Ba=NHJ
s:your detail	3I6DdT
s:your direct	7hDNHB
s:your ends	R<u@:.
s:your finish	CEgMH;
s:your for	A/MM[U
s:your free	GLdJ=?
s:your from	QT@G[L
s:your goes	9=VDFT
s:your has	;9NO@i
s:your in	G1RCTW
s:your instalment	Df?LE>
s:your is	K,V=LX
s:your laps	aKMCVG
s:your last	CN^J?J
s:your lease	=DVAcC
s:your licence	NKQU>R
s:your loan	IJWL?S
s:your matur	FJgME:
s:your membership	@DcFFG
s:your meter	?GKJQZ
s:your month	O6NM^G
s:your mrs	CDDMGc
s:your must	[H+[WM
s:your no	>GaDSQ
s:your of	9Nd:1c
s:your order	X?6KbH
s:your park	CNoKD2
s:your pass	3E^FTK
s:your passport	HKGL=a
s:your pay	D8:MKg
s:your payment	ES<@5f
s:your pension	=F5MBr
s:your phone	AHBARb
s:your plan	Wf@UQ?
s:your policy	CK7Jah
s:your portal	bBKMKD
s:your premium	4R[MNR
s:your price	<MPMGV
s:your rate	8BXLKR
s:your read	CM?BbF
s:your renew	IaR]88
s:your rent	_;DJDN
s:your return	IF@GeD
s:your says	9=_J@I
s:your service	=K6NLq
s:your so	^KAG>R
s:your start	AJ0LFr
s:your statement	XB;LA]
s:your stop	CKcHJC
s:your subscription	SaQ>8M
s:your term	<LkNK9
s:your test	GLAI;k
s:your the	^WCC9O
s:your ticket	JJ^C;T
s:your to	B6g_/K
s:your trial	BYfLK7
s:your until	YEX_%>
s:your up	^G@a3T
s:your vaccination	GN=Ef@
s:your visa	aI^L=:
s:your wage	>Y=LEa
s:your was	EECHOa
s:your will	^C_5*D
s:your with	+[fGCK
s:your within	6I?N=m
s:your year	YXaD>6
s:your {x}	7G9FQe
s:your ¤	XR7F4T
s:your ⏎	R2F?VR
s:zahlbar {x}	V?AH;_
s:zahlen #	a2EK<Q
s:zahlen bis	_JYH<A
s:zahlen bitte	hMNKE>
s:zahlen so	@FLMMc
s:zahlen ¤	fLMLL=
s:zahlung am	FFHLAb
s:zeit {x}	ESdLK;
s:zeitraum {x}	^G7JEO
s:zeitraum ⏎	:E_E>M
s:zijn op	<EAa1f
s:zijn weer	IHGLaD
s:zo #	IKCN>j
s:zone ⏎	DESH7U
s:zorg het	kEIBD5
s:zu #	a>@B?U
s:zu %	9K6AHm
s:zu .	S?P8(a
s:zu :	cKKMJ;
s:zu bis	Y>TFY>
s:zu gunsten	a4BFBL
s:zum .	5V[>-^
s:zum :	HM@bJM
s:zur {x}	fDFKG=
s:zurück ⏎	5LJKb_
s:zusätzliche #	BGHNNc
s:zweite .	GLFKaB
s:zwischen und	IK;KDl
s:{x} #	UPK>JS
s:{x} .	GMF9Ed
s:{x} :	AIP>TU
s:{x} ;	=i<;^6
s:{x} a	b:HDTB
s:{x} ab	DA8@:o
s:{x} ablauf	<DFHE_
s:{x} account	GKAMFe
s:{x} after	3]WMHa
s:{x} again	AMEOKg
s:{x} al	TBaDV=
s:{x} and	^LIH9K
s:{x} annual	4ECK9r
s:{x} anyth	aOXNM?
s:{x} are	NIS99Z
s:{x} at	]MAN>P
s:{x} au	]BkD34
s:{x} aufnahme	MMBOLc
s:{x} b	AHfMAA
s:{x} balance	dGBM?F
s:{x} be	a<.J/S
s:{x} behandlung	JMDNKa
s:{x} bill	DL=LGj
s:{x} bis	=L7JhB
s:{x} by	2LCE<o
s:{x} c	:HjL?9
s:{x} caduca	GKiMH9
s:{x} can	hN>LH<
s:{x} canone	>?IMLi
s:{x} charge	BIGOIf
s:{x} class	JMHNEb
s:{x} clos	AM<N>l
s:{x} coche	DJCNMa
s:{x} collect	N;6IdL
s:{x} consumi	LMEOLa
s:{x} cover	?KHIJ^
s:{x} cuota	i4BNN=
s:{x} da	FV4E^N
s:{x} dal	GI9J;q
s:{x} das	6YTDXJ
s:{x} data	?6[K=[
s:{x} date	e:OT/B
s:{x} day	1I4IIs
s:{x} de	QMZQ,P
s:{x} del	>KJLEe
s:{x} deliver	GMCK?b
s:{x} den	<WOK<]
s:{x} deposit	PA>LHZ
s:{x} der	3OZE8X
s:{x} dernier	8J_TN<
s:{x} die	2WDKN[
s:{x} disdetta	FJ:SOZ
s:{x} du	II@OKh
s:{x} due	d4_C=8
s:{x} e	LA8F6i
s:{x} einddatum	CAlG>8
s:{x} einde	GIdIG@
s:{x} el	Ba9-"j
s:{x} en	G:K7Ed
s:{x} end	8IjIJ<
s:{x} ende	6@BF:c
s:{x} ending	W=eNL>
s:{x} ends	:FVDSM
s:{x} expir	CI}KD%
s:{x} expiry	KLdNL;
s:{x} fecha	[:gH*8
s:{x} fin	Q?N62Y
s:{x} final	aBGNKB
s:{x} fine	GEdI@?
s:{x} first	_6KBOJ
s:{x} for	>L>NHk
s:{x} fr	aAAJ;J
s:{x} free	FL@CdD
s:{x} friday	:I:K=t
s:{x} from	.e'J;]
s:{x} fällig	V1UE/N
s:{x} fälligkeitstag	S>?HAV
s:{x} garantía	AJeMD@
s:{x} geldig	KMlKI5
s:{x} gültig	ILmHE3
s:{x} h	7CQB'r
s:{x} half	YIALa?
s:{x} hasta	3L_T7J
s:{x} have	eJ<H4I
s:{x} het	QANA3c
s:{x} home	CMGM?h
s:{x} i	.GaI<e
s:{x} if	2>M7d^
s:{x} ihre	9G<E[a
s:{x} il	&8b;P^
s:{x} in	GTI<VT
s:{x} instalment	oENOO4
s:{x} invoice	;MLONi
s:{x} is	LJ[M8O
s:{x} it	6DLZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HM;e@@
s:{x} l	KLBOMb
s:{x} la	>HH1Ch
s:{x} las	CGeA(O
s:{x} le	BaU9VF
s:{x} les	9IGKaM
s:{x} letzter	1TLY;Q
s:{x} loopt	GIgJI9
s:{x} m	PBB<0c
s:{x} member	VE6E8g
s:{x} mit	AIBK<g
s:{x} new	Va-K?U
s:{x} next	@MOBTO
s:{x} no	2YO9WT
s:{x} not	7K8M_X
s:{x} notice	FLBCJg
s:{x} nächste	8NFDd>
s:{x} of	?J]MFL
s:{x} on	UXAE5U
s:{x} op	_;-<ZO
s:{x} open	;L>AAr
s:{x} our	:LHN?g
s:{x} out	9I]NKK
s:{x} ouvert	NNFNIa
s:{x} paid	^H2H<U
s:{x} part	7JlG?5
s:{x} pay	vDOHB+
s:{x} payment	XaALA@
s:{x} period	@G5LMp
s:{x} periode	NN>MNd
s:{x} please	TJS<NO
s:{x} pm	EH;M1p
s:{x} price	@LCOCh
s:{x} print	;J<JFn
s:{x} prochain	;=aBTC
s:{x} prossima	9=BL_M
s:{x} próxima	29SHcC
s:{x} próximo	,Q1C5i
s:{x} période	KMCKKf
s:{x} rata	_:CONL
s:{x} receiv	7MHLCj
s:{x} reminder	AILOOd
s:{x} renew	9:BWCb
s:{x} reopen	DMENDj
s:{x} rest	]@4H@T
s:{x} rinnovo	H?8XC^
s:{x} saldata	AE@LIf
s:{x} scade	.<uK16
s:{x} scadenza	]IP==;
s:{x} se	2[dF^0
s:{x} second	d=DI6M
s:{x} service	<IWH7W
s:{x} should	:I[I5^
s:{x} si	YEFdV+
s:{x} sign	?M_J8Z
s:{x} so	VV?I:S
s:{x} start	:J>a:L
s:{x} summer	_J>MCV
s:{x} t	?LBKKh
s:{x} te	g?9EEB
s:{x} term	CJ8LAj
s:{x} terme	IJhME9
s:{x} termine	O>eQ3:
s:{x} thank	TG@KMS
s:{x} that	7LaK>]
s:{x} the	aM<C8W
s:{x} then	e?FMa=
s:{x} there	<HIMFc
s:{x} through	BM>NFh
s:{x} ticket	@H:GAi
s:{x} to	;6qPa/
s:{x} tuesday	,FJL5x
s:{x} u	3;0;Ul
s:{x} uhr	N7d:V;
s:{x} ultimo	ISSO9Q
s:{x} und	OA=FKd
s:{x} unles	L^DXD?
s:{x} uns	CMJOIb
s:{x} until	:GcHAE
s:{x} uur	HLaJ;O
s:{x} v	@J]KBK
s:{x} vacacion	AIfKG>
s:{x} valable	HMDHFa
s:{x} valid	?GpGA5
s:{x} valido	GNkIF5
s:{x} vencimiento	FKaD-N
s:{x} vertragsende	IEq>E2
s:{x} vervaldatum	48>KDj
s:{x} vigencia	FNgLH<
s:{x} volgende	U;FLa>
s:{x} votre	=FXCWK
s:{x} we	a5YJ=F
s:{x} we'll	[1-DcF
s:{x} we're	QIBM?^
s:{x} wij	VA?G7^
s:{x} will	<IYNGV
s:{x} wir	g>PC9E
s:{x} wird	8GCJVf
s:{x} with	QJ:K>]
s:{x} wordt	DM<_AR
s:{x} y	E=0@_V
s:{x} you	dANRAE
s:{x} your	G9BFaV
s:{x} zahlbar	VaDFH<
s:{x} {x}	Pj">@d
s:{x} ¤	XHHU@O
s:{x} à	VBg8.G
s:{x} échéance	I0YG?N
s:{x} último	JE:<:f
s:¤ !	;J@K8k
s:¤ .	hM<E)R
s:¤ :	dg7WB(
s:¤ acompte	>EOOOc
s:¤ af	:dTJI;
s:¤ an	9aB9TU
s:¤ and	_J0HTG
s:¤ are	[IVJ;H
s:¤ at	_G>LCK
s:¤ au	=BFJKg
s:¤ auszahlung	<@AKDg
s:¤ back	3EFJ:r
s:¤ before	eIAJIA
s:¤ beginn	];LKa:
s:¤ bezahlt	AEENNe
s:¤ bis	d>?/@K
s:¤ bitte	zJHB86
s:¤ cad	BGHMMc
s:¤ card	;=]GLU
s:¤ cash	2A[KA^
s:¤ charg	:EFKMc
s:¤ clear	AJGNIc
s:¤ come	Ja1IHR
s:¤ con	c@<LFJ
s:¤ da	CHLFHa
s:¤ das	;VC9Dd
s:¤ date	Rc-?EG
s:¤ de	7YFLKZ
s:¤ deadline	>LHMJe
s:¤ del	L9Z;:Y
s:¤ deposit	SJIJ=U
s:¤ die	II<BCc
s:¤ due	NB7K<^
s:¤ each	_R=F8G
s:¤ el	NVO?VJ
s:¤ en	K_UBa3
s:¤ entro	BW:0#e
s:¤ er	e8HMIC
s:¤ est	9E;KLn
s:¤ excl	5ZDJNS
s:¤ exigible	hWGLG2
s:¤ fecha	a,:HDe
s:¤ for	X>'PGY
s:¤ from	VZ5><I
s:¤ fällig	ZU"D5H
s:¤ fälligkeit	Y,BKDQ
s:¤ fälligkeiten	fGMNI=
s:¤ goes	NN9MJW
s:¤ has	]EBG5N
s:¤ hasta	>>]@JU
s:¤ hebben	FFHOMa
s:¤ if	eE?R/G
s:¤ il	R;<Q7X
s:¤ in	WO-AaH
s:¤ incl	Za@GGA
s:¤ is	^T6G7N
s:¤ iva	2Yf@EB
s:¤ la	JY9O/S
s:¤ last	CLGKKa
s:¤ le	JRa89Q
s:¤ leav	PdGKL9
s:¤ lieferung	aGGNJD
s:¤ m	MU1JEa
s:¤ merci	lKNLK5
s:¤ mes	4XZ?BQ
s:¤ met	O@8KG]
s:¤ mois	6TEG?]
s:¤ must	eKI[=+
s:¤ más	3MQ@Gj
s:¤ niet	aGA<HI
s:¤ no	L[:ZAE
s:¤ noch	wG:A51
s:¤ nous	gQ^964
s:¤ now	hAEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLT
s:¤ ontvangen	?GNNMc
s:¤ op	BN4a6_
s:¤ open	kMGJC6
s:¤ or	]KHH>P
s:¤ over	OBBG7]
s:¤ p	8ZOUER
s:¤ paga	EaBIc7
s:¤ pagato	AGKNNb
s:¤ paid	>8bIXQ
s:¤ par	4KaDFU
s:¤ payable	Q7aFDR
s:¤ per	I[VE<L
s:¤ periodo	QA=IIV
s:¤ plazo	T?>??S
s:¤ please	mMMMF6
s:¤ plus	cT2:<J
s:¤ pp	EGGMCg
s:¤ prochain	;bDTCD
s:¤ prélevé	BcMNM?
s:¤ receiv	L>^JJK
s:¤ rechnungsdatum	U@GJIP
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	LZ"?FU
s:¤ se	NW:=JR
s:¤ seront	T;HMHW
s:¤ should	LGFL?]
s:¤ si	[JD]T5
s:¤ sie	d?=I6I
s:¤ so	YMGM?R
s:¤ taken	A2ENLl
s:¤ taux	9GfHH@
s:¤ te	KUDB>U
s:¤ that	.CIMGv
s:¤ this	[L>H=Z
s:¤ through	aI<J@F
s:¤ to	lIKZ+:
s:¤ total	T@LKLR
s:¤ troi	J7KLLa
s:¤ tu	FUDF@a
s:¤ uiterlijk	rJLMM-
s:¤ until	<D3MFn
s:¤ usd	cFJMLG
s:¤ vence	@aFMLP
s:¤ vencimento	ZX<JK3
s:¤ vencimiento	QX9@3T
s:¤ versement	i:CJG?
s:¤ voldaan	;?dNHG
s:¤ voor	VV>JCN
s:¤ votre	b.CJEa
s:¤ vous	a>CO8S
s:¤ vóór	;EILFg
s:¤ want	TFHKb5
s:¤ was	QP7G<U
s:¤ when	aDEG^8
s:¤ which	?T@D:j
s:¤ will	>YGL@Z
s:¤ wir	IX@?;Y
s:¤ wird	0jUG@B
s:¤ with	Li8J=D
s:¤ within	QJ8MCY
s:¤ wordt	h0HLIC
s:¤ you	7DNL9k
s:¤ zahlbar	R3GGIT
s:¤ zahlung	lLMHG3
s:¤ zum	hNU>;3
s:¤ {x}	E=kZOI
s:¤ ¤	@S-DCg
s:¤ à	RV:7,T
s:¤ échéanc	bFGNGB
s:¤ échéance	TIH?>O
s:¤ ⏎	U_AE1Y
s:ª :	aE>EY6
s:ª entro	cJKKCA
s:º #	EQDJCd
s:º .	X<;LCW
s:º :	QD:JbF
s:º ⏎	SWQG_7
s:à #	W?(9MZ
s:à .	G;h:>L
s:à :	TaLB;I
s:à au	Z<&Ya9
s:à avant	90tOH@
s:à charge	hY<FB3
s:à date	C@RZ@M
s:à de	D<;I@f
s:à du	.JE5Zc
s:à en	c?ADZ>
s:à h	T:G<UR
s:à jour	aHMNKB
s:à jusqu'au	LGW>=V
s:à le	FRRXa?
s:à pour	Y56OOO
s:à terme	HJjJI6
s:à ¤	BO^P9Q
s:à à	gB<Cc,
s:à ⏎	XGRH@N
s:ça le	]HWIG?
s:è .	bF?>WA
s:è fino	2Hk8(K
s:è il	P:BB)h
s:è in	[C^CM>
s:è per	;XOAh9
s:échéance :	>:ZHJM
s:échéance {x}	aN8DGQ
s:échéance ⏎	X6Y@AG
s:établi {x}	EK/K_d
s:été .	iE;;]0
s:été le	=7-S@w
s:último de	c@UQC>
s:último para	KD=iB>
s:über #	=@ZLaE
s:über ¤	N6Y>ZD
s:überweisen bis	AMHDBe
s:übrigen :	GLFKaB
s:částka #	_FCH?D
s:द क	[C>F?L
s:न :	[C>F?L
s:ल न	[C>F?L
s:⏎ #	UWLE<O
s:⏎ %	a;,C;S
s:⏎ .	ONO@0Y
s:⏎ :	DBT>YW
s:⏎ ab	D7XF:U
s:⏎ abbuchung	>f?HF<
s:⏎ abonnement	WBU>DM
s:⏎ abono	DLdGCB
s:⏎ actual	<DOD=]
s:⏎ addebito	DfEJL:
s:⏎ after	a>TF??
s:⏎ agreement	.IBHCn
s:⏎ al	;1'W%y
s:⏎ alle	HH@K:g
s:⏎ am	IAG@"q
s:⏎ amount	c>HMJE
s:⏎ an	LC9@6h
s:⏎ and	I.^=&^
s:⏎ annual	:FSJCc
s:⏎ annuelle	9WIHIY
s:⏎ ante	dXf3N"
s:⏎ anterior	CKMOJa
s:⏎ anual	DF9KFl
s:⏎ application	<L>L9k
s:⏎ as	?CEKFh
s:⏎ at	RDPH8Y
s:⏎ au	CS&;+m
s:⏎ auf	3AaECQ
s:⏎ avant	OL7W9X
s:⏎ avez	[IU9T<
s:⏎ avvisa	LLBKBd
s:⏎ away	9J;LEo
s:⏎ b	==uI41
s:⏎ back	AK>JaP
s:⏎ balance	R9ULIQ
s:⏎ bank	d]EMG2
s:⏎ be	JIE?6f
s:⏎ before	N<c^>>
s:⏎ begin	?GBK;o
s:⏎ begleichen	aLLMKD
s:⏎ bei	TE1>LX
s:⏎ betaald	9HGNMk
s:⏎ betaaldatum	q;KGK1
s:⏎ betal	OSaGCB
s:⏎ betrag	JV@GCR
s:⏎ between	LMGOCa
s:⏎ bij	V=PFVF
s:⏎ bill	=^=LDR
s:⏎ bitte	_M@>R:
s:⏎ bond	GLhOG9
s:⏎ book	YE2Kc@
s:⏎ bought	=JHLJh
s:⏎ box	W?>@5^
s:⏎ branch	GKIMAb
s:⏎ break	HM@MFe
s:⏎ by	F*]72c
s:⏎ c	K=CIW]
s:⏎ camp	LNFMBf
s:⏎ can	O?7KZV
s:⏎ cancellation	>MCZd5
s:⏎ card	8_NE?N
s:⏎ carte	H;lJG5
s:⏎ change	=C:>dI
s:⏎ charg	i6JLL>
s:⏎ charge	<a,DEa
s:⏎ check	D>e@/R
s:⏎ chf	MG7IGa
s:⏎ chiediamo	mIJI<5
s:⏎ chiusa	LMJMEa
s:⏎ clas	FH;JaI
s:⏎ clear	HH@L@b
s:⏎ clos	)G-H[U
s:⏎ code	4H2L4z
s:⏎ collect	IbEK:D
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@]
s:⏎ committee	VK@N<T
s:⏎ compter	GMINHa
s:⏎ con	M6L>YS
s:⏎ confirm	:KJN=j
s:⏎ conto	GEDKIf
s:⏎ contract	?LPIFY
s:⏎ contrat	^:O<?R
s:⏎ contratto	HA@GHf
s:⏎ contrôle	@IeDW/
s:⏎ corso	JLHH?a
s:⏎ course	@H?NAj
s:⏎ court	0H4IWf
s:⏎ cover	?GIKI^
s:⏎ cuota	Xa8KBC
s:⏎ d	=LSNK[
s:⏎ d'effet	GI>MHi
s:⏎ da	J=4[aL
s:⏎ dag	G8MY,X
s:⏎ dal	@>[=(U
s:⏎ dankend	F@MNMa
s:⏎ das	2=PARj
s:⏎ data	EEAKBi
s:⏎ datum	_?Aa1B
s:⏎ day	J5MQcF
s:⏎ de	P;FKSY
s:⏎ deadline	FD?MQX
s:⏎ debit	2^XI@J
s:⏎ del	;7VG&l
s:⏎ deliveri	DM>MCg
s:⏎ dem	?D9GBn
s:⏎ den	1;#CEv
s:⏎ deposit	H8CKD^
s:⏎ der	W9O9b?
s:⏎ des	D8%DaZ
s:⏎ di	VBD6bE
s:⏎ dicht	HN9J>j
s:⏎ die	;Df;VA
s:⏎ diesen	:FB<Od
s:⏎ disc	GJbMH@
s:⏎ dit	a<=G@J
s:⏎ do	aB6GZC
s:⏎ domain	IHiAE:
s:⏎ dose	8D9HGl
s:⏎ draw	FJEOCc
s:⏎ dt	NCIJ@X
s:⏎ du	HG@EHf
s:⏎ due	HCi@UG
s:⏎ día	e>8W9F
s:⏎ e	h1(@4I
s:⏎ earn	?KcMLA
s:⏎ eerste	@RULXJ
s:⏎ effective	EL3LMn
s:⏎ el	J"E1]Z
s:⏎ en	GFEGBd
s:⏎ end	0DE>Ef
s:⏎ ended	DK:NLf
s:⏎ ending	8;RKI^
s:⏎ ends	?B~EB%
s:⏎ entro	T8bXD,
s:⏎ er	cG?GGC
s:⏎ erhalten	7DKLKk
s:⏎ erste	OKIM;d
s:⏎ eseguito	DGAL<l
s:⏎ even	AICKMa
s:⏎ expect	gF??V=
s:⏎ expir	?DNE@X
s:⏎ f	8MJONj
s:⏎ factura	:[ALEV
s:⏎ facturado	GJKNMa
s:⏎ fee	PG=L=]
s:⏎ finale	BG=JSU
s:⏎ fino	hEs3%"
s:⏎ first	>>6LBr
s:⏎ for	(6I@Zm
s:⏎ force	GHaI?D
s:⏎ form	VLAHaC
s:⏎ fr	;AGLh<
s:⏎ frist	bA:=RC
s:⏎ fällig	<)SGYc
s:⏎ für	H=2[^C
s:⏎ garanzia	?IeHG;
s:⏎ giorno	WAWT5H
s:⏎ go	NK@NJZ
s:⏎ générale	=G>FWR
s:⏎ gültig	LMaKJF
s:⏎ h	;M>KHn
s:⏎ haben	K=@E=h
s:⏎ had	9JKLHi
s:⏎ half	^8EJAI
s:⏎ hall	GMKM5m
s:⏎ has	]L4H?P
s:⏎ hasta	N6SU]:
s:⏎ have	^D@BGR
s:⏎ hear	INDKBe
s:⏎ hebben	;GXDCa
s:⏎ held	=MBLGh
s:⏎ het	nHBF<3
s:⏎ ho	[GEKZ?
s:⏎ hold	ZJMKY8
s:⏎ holiday	;JEOMh
s:⏎ home	9JCLDo
s:⏎ hope	@LMMBd
s:⏎ hour	ALGNHi
s:⏎ huur	C@KJB^
s:⏎ hygienist	SNHOb@
s:⏎ i	OBaJC=
s:⏎ if	VD_<W5
s:⏎ ihre	>d?MD@
s:⏎ il	_X(FIP
s:⏎ importe	0[LL@a
s:⏎ in	N.N7O^
s:⏎ informamo	KLaNHC
s:⏎ inspection	?@AFWX
s:⏎ invitiamo	cNIJK=
s:⏎ invoice	-<DKD{
s:⏎ is	U[+BRR
s:⏎ issu	?K@BCm
s:⏎ ist	CEQHg<
s:⏎ jahresrechnung	GMCMFa
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	[@bM:<
s:⏎ k	<K]LGK
s:⏎ kan	.D/iLM
s:⏎ kr	fMDLE;
s:⏎ la	Vd.8RG
s:⏎ last	XcAE8G
s:⏎ late	cIBNGC
s:⏎ later	uJ6@12
s:⏎ lavori	IKIL8i
s:⏎ le	N?DAUX
s:⏎ lease	;AUB?X
s:⏎ leav	>HEHTV
s:⏎ leave	Q<Z;U?
s:⏎ lecture	KKINe=
s:⏎ left	JN>NIg
s:⏎ les	EFIOCh
s:⏎ lesson	)@@Im>
s:⏎ let	aMEHV6
s:⏎ letzte	=^EJFW
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I9L
s:⏎ ligne	KJGOHb
s:⏎ limite	H<[YCP
s:⏎ lo	aPA@9L
s:⏎ look	aE<Ja:
s:⏎ límite	u>Z@G"
s:⏎ m	:Ba?2^
s:⏎ made	EJBM?l
s:⏎ mail	MG8:2l
s:⏎ make	hNDLE<
s:⏎ may	JIG@i;
s:⏎ me	]MBFa?
s:⏎ meet	/E>I@n
s:⏎ membership	@IHGK_
s:⏎ mensualité	aYCKI4
s:⏎ mit	>RYGKP
s:⏎ mo	FKGMHf
s:⏎ monteur	JKILbA
s:⏎ month	EL:JIi
s:⏎ monthly	MU>I?a
s:⏎ more	hHCM@I
s:⏎ mot	>CiI>D
s:⏎ move	=J9Ka[
s:⏎ must	pC82n"
s:⏎ möglich	CF6]WK
s:⏎ n	R2PF?X
s:⏎ nach	:FUIbA
s:⏎ nd	WZAG=G
s:⏎ need	TBb1)W
s:⏎ neue	FBDH6n
s:⏎ neuen	CWaF>C
s:⏎ new	P8MK4b
s:⏎ next	Kf5Ha4
s:⏎ night	=H_Kl/
s:⏎ no	G<FBLf
s:⏎ non	HF/XPT
s:⏎ nos	JKIOJb
s:⏎ not	DI?F[a
s:⏎ notice	D@=7@o
s:⏎ nous	Q?ECSQ
s:⏎ nouvell	<B>d9M
s:⏎ nr	AG/NGw
s:⏎ number	2M:NEz
s:⏎ nächste	EaEL7a
s:⏎ o	aF9=8a
s:⏎ obermoser	Dc>MH?
s:⏎ obra	BE<K6n
s:⏎ off	6@3_^a
s:⏎ office	?LGLBg
s:⏎ ohne	QM:DA_
s:⏎ old	DJ;NFk
s:⏎ on	W,@HQY
s:⏎ one	YG4HUY
s:⏎ online	8CaHVU
s:⏎ ontvangen	aBFI?H
s:⏎ op	-"R4Fo
s:⏎ open	5H9J+~
s:⏎ or	VE:TVE
s:⏎ order	RO?LYK
s:⏎ ore	EHaIFE
s:⏎ our	cJ?JBE
s:⏎ out	FROA2X
s:⏎ over	EJQHh8
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	PaEC?I
s:⏎ pagare	jKKGH=
s:⏎ pago	/.JILw
s:⏎ paid	FE8JGf
s:⏎ par	DY4B=]
s:⏎ para	AK;a@Z
s:⏎ part	kG?KH6
s:⏎ partir	KIGMKd
s:⏎ pay	[@DJ?R
s:⏎ payer	N]9<=N
s:⏎ payment	H3AHEf
s:⏎ pension	EF?OJk
s:⏎ per	V04UVO
s:⏎ period	?J[FDS
s:⏎ periode	JLeEI=
s:⏎ plan	=BeH_7
s:⏎ policy	O@aFJC
s:⏎ por	J<R=RS
s:⏎ post	GMJN>f
s:⏎ pour	DICEe8
s:⏎ prepar	;G>JIp
s:⏎ present	ILnNL2
s:⏎ previsto	;C2H?q
s:⏎ primo	CM@NGg
s:⏎ process	EFKOLd
s:⏎ prueba	HHaHGD
s:⏎ prévu	3e<KFE
s:⏎ próximo	]MdCW-
s:⏎ que	/F4ea@
s:⏎ rappel	HKGLEa
s:⏎ rate	O3NJIa
s:⏎ reach	qIa;-4
s:⏎ read	aG<L2W
s:⏎ ready	@KHMZL
s:⏎ receiv	>GKLDj
s:⏎ rechnung	=JMOMg
s:⏎ recibido	?ILOOc
s:⏎ record	>K[MXE
s:⏎ registration	[E6J>a
s:⏎ reminder	:IENHi
s:⏎ remit	cNKNLD
s:⏎ renew	>Bh<L<
s:⏎ renewal	]C?IMV
s:⏎ rent	aH?NIG
s:⏎ rental	>EKMJc
s:⏎ report	YJ@NTH
s:⏎ request	HKB=Kd
s:⏎ rest	DFGNDb
s:⏎ return	1I>^Ec
s:⏎ review	DF;N:k
s:⏎ reçu	?JJMMg
s:⏎ ricevuto	IJDHIc
s:⏎ ricordiamo	FLILDa
s:⏎ room	=M7Mh?
s:⏎ run	9J7MBo
s:⏎ runs	DEgHI>
s:⏎ régler	b?DGBL
s:⏎ saldo	P=FKGa
s:⏎ sale	HMEMJb
s:⏎ salt	@IJN]K
s:⏎ schedul	<j@HF:
s:⏎ school	BI_E[?
s:⏎ schrijven	9eMMN@
s:⏎ se	4@:A6s
s:⏎ second	aK?LEH
s:⏎ seguro	BI7IKl
s:⏎ seit	FEFHBd
s:⏎ sent	BLMMHb
s:⏎ sera	I[JM<]
s:⏎ service	4=]DFN
s:⏎ set	@KGMAi
s:⏎ shut	UJ<K7Z
s:⏎ si	4?9:Na
s:⏎ sign	BJRIaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?XA
s:⏎ somme	>AGEHg
s:⏎ splatnosti	dE@E;@
s:⏎ spätesten	hGDPE2
s:⏎ st	Sa@I?F
s:⏎ start	(G?INo
s:⏎ statement	?@;LAo
s:⏎ stay	]M=NGa
s:⏎ still	UM;LJV
s:⏎ stop	=JM_<Q
s:⏎ su	eUGG=B
s:⏎ sul	<HAH]M
s:⏎ sunday	0F9H_R
s:⏎ suo	<;LDaS
s:⏎ sur	5VUA4V
s:⏎ t	aBj-)2
s:⏎ tag	<CB[7_
s:⏎ take	7U;KBc
s:⏎ taken	JB:MAf
s:⏎ tarif	JFANLe
s:⏎ tarjeta	F@jMJE
s:⏎ tax	9K@L6p
s:⏎ te	e607']
s:⏎ technicien	?F=GWT
s:⏎ term	[>EB<Y
s:⏎ termijn	a48CDX
s:⏎ termin	NI=KVM
s:⏎ test	BF^@JF
s:⏎ th	iDMON9
s:⏎ the	N@X8^D
s:⏎ this	^?Z8U;
s:⏎ through	.@mB>:
s:⏎ thru	>HeIA@
s:⏎ thursday	;J:GaH
s:⏎ till	9ITJ_G
s:⏎ time	RA7I0g
s:⏎ told	HNBKFf
s:⏎ tot	H>fEZ<
s:⏎ total	W8aIK=
s:⏎ tried	GBOOOb
s:⏎ tuesday	FJDLBf
s:⏎ tuo	;=]C:P
s:⏎ two	eKaMF4
s:⏎ u	[<E<AZ
s:⏎ uiterlijk	RC>H7V
s:⏎ un	QAG@<a
s:⏎ und	8?2CVi
s:⏎ until	B@p;18
s:⏎ up	ZYH=Z?
s:⏎ us	A??^PK
s:⏎ used	GKCIFd
s:⏎ uw	H<ALIg
s:⏎ v	CE8K9s
s:⏎ valable	FI:H=i
s:⏎ valid	AIdH?B
s:⏎ van	=XSE:O
s:⏎ vencimiento	]N@H=O
s:⏎ versare	lJ>FD8
s:⏎ versato	=FMNMe
s:⏎ versement	TW[J;B
s:⏎ verser	eIGH?=
s:⏎ vertrag	II9[Ja
s:⏎ via	5aDGaC
s:⏎ visa	IGbNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	ZA9HHM
s:⏎ vom	B>UHaG
s:⏎ von	a;?LK_
s:⏎ voor	L=<?[Q
s:⏎ votre	YHaF[5
s:⏎ vous	c<;NBP
s:⏎ válida	JMCMKa
s:⏎ was	;J<M?t
s:⏎ wasser	FG@KIg
s:⏎ we	g@WCGE
s:⏎ week	TC'H_N
s:⏎ were	WM<MEW
s:⏎ will	2n>D+a
s:⏎ wir	bHNHFB
s:⏎ wird	6W2C0i
s:⏎ with	a7KDVB
s:⏎ work	aFZL=F
s:⏎ wrote	DLIOMb
s:⏎ x	BLDOJg
s:⏎ y	75JCZZ
s:⏎ year	g@"?7k
s:⏎ yearly	85LGHk
s:⏎ yes	?H6C1q
s:⏎ you	9B#O_^
s:⏎ you're	DN=Jp1
s:⏎ your	IOO;d?
s:⏎ zu	VG>E;b
s:⏎ zum	O[:^7D
s:⏎ zur	=DcEY7
s:⏎ {x}	]Ib=<B
s:⏎ ¤	aD9FAR
s:⏎ ª	[7?J=X
s:⏎ º	]^;H=5
s:⏎ à	aU"[5P
s:⏎ über	IG;KHj
s:⏎ म	CLKMKa
t:! ! ⏎	aA7@bB
t:! ¤ #	Oa?I9O
t:! ⏎ #	HA=KdC
t:! ⏎ il	FL=A=i
t:! ⏎ je	EJbIZ8
t:! ⏎ your	:H[LOQ
t:# ! ⏎	DL>N;m
t:# # #	R9CP<f
t:# # %	@WaMLB
t:# # .	KWS?WG
t:# # :	=DBL;o
t:# # al	GLALFf
t:# # band	JNBNOc
t:# # bill	>KKNM^
t:# # c	<DaJ9S
t:# # date	CNMONa
t:# # datum	=LINJd
t:# # del	8G5MFw
t:# # du	>H>ZHf
t:# # euro	=:]F@Q
t:# # f	aIPG;F
t:# # kč	aEBIAD
t:# # m	W<NGBS
t:# # on	Vc/F;J
t:# # pax	FNMOGb
t:# # r	5FVKIa
t:# # t	4C8JAs
t:# # tb	=GDMNh
t:# # uhr	5H=H7v
t:# # uur	<aBF;R
t:# # van	<@GNDm
t:# # vom	EMLOMa
t:# # {x}	[ZOD6B
t:# # ¤	U9JHIR
t:# # º	5B=K>s
t:# # ⏎	D:MDMd
t:# % #	[b]FU.
t:# % .	-LbI>J
t:# % :	dJKNG@
t:# % auf	BM6IAi
t:# % de	aI?E5Q
t:# % jusqu'au	;LjJKA
t:# % off	7B,C3~
t:# % on	KGPG:X
t:# % p	I>aB:G
t:# % penalty	@LBMHg
t:# % receiv	aOPOP?
t:# % skonto	cB>FDF
t:# % to	bNELAM
t:# % until	GGmML4
t:# % à	qILOO.
t:# % ⏎	G=_;/Q
t:# . bis	)?LFXa
t:# . could	=MGLVa
t:# . date	;ENG<i
t:# . de	Ka^@:=
t:# . due	g<?K5C
t:# . if	cLEGa-
t:# . it	a>NKEQ
t:# . kindly	iNML@<
t:# . kun	FKEIa>
t:# . last	TKBI>R
t:# . mahnung	>BCLDf
t:# . next	T@AH0^
t:# . og	AE:HLd
t:# . please	TH<Nd.
t:# . rate	vT1DC"
t:# . termine	BNEDo1
t:# . the	OX,BMT
t:# . we	aB?I7Q
t:# . we'll	F@KNMa
t:# . you	HA4a;Z
t:# . your	2CRJ9e
t:# . {x}	W]PL>=
t:# . ⏎	VBF=QT
t:# : #	I>XUML
t:# : {x}	Y]/gg#
t:# : ¤	eb2C@5
t:# : ⏎	RU8JEP
t:# a #	GHc=a7
t:# a .	3FaK8L
t:# a head	jG6FZ<
t:# a iss	?KUMCT
t:# a m	<BjA^3
t:# a month	7La^2S
t:# a rata	aZCH:B
t:# a week	[U5D7M
t:# a year	<^QZC=
t:# a ⏎	=FRGYK
t:# abc #	7B_HDI
t:# al mese	6;DaAg
t:# am .	<[AMYT
t:# am to	@MZN^@
t:# am {x}	[H9F=Y
t:# and #	HG8DW^
t:# and we'll	L77L_V
t:# ante del	nF7K1:
t:# approvato in	hBIND;
t:# arriv on	<KINKg
t:# at the	ZF>IaA
t:# b #	EL@L^M
t:# b .	UIkMF3
t:# b :	ECEEg:
t:# b exp	EKfMH<
t:# b ⏎	4:SH,m
t:# bill period	@MeLM=
t:# bis #	+D+=Tf
t:# by direct	BlKNL/
t:# by friday	pLKNN8
t:# by {x}	5VFGOh
t:# c #	/BYK6a
t:# c ⏎	9>6Gl?
t:# cad account	DIKNNa
t:# can be	OMeKH7
t:# cm ⏎	DGIM<i
t:# come off	SZ:HDM
t:# come out	^Q=NMB
t:# date :	3I=MEv
t:# date of	ENEONd
t:# datum {x}	BB-KAj
t:# days .	QFZEL@
t:# days so	bL<L@G
t:# days to	RF8K^Q
t:# days ⏎	ZJKL=T
t:# de #	a/@I?T
t:# de la	DD9D=p
t:# del {x}	J?[F5Q
t:# delinquent after	aFLOMA
t:# desde el	CKAJEg
t:# di ¤	@IKONa
t:# du {x}	IC3JEc
t:# due date	~H>M8%
t:# due {x}	QF6MH]
t:# e #	[C9LEP
t:# e semestre	[I?E[G
t:# e termijn	S@HMKP
t:# e trimestre	NV:KFT
t:# each .	mIDH>8
t:# each on	k3JNL:
t:# each payable	cMOOO=
t:# entro il	S?9@TR
t:# er pago	IaOOP6
t:# er plazo	V@LMMP
t:# er semestre	AKFMLb
t:# er versement	K?LMNY
t:# eur .	OG=V>a
t:# eur bis	9VIKIe
t:# eur fällig	T8DNIZ
t:# eur ⏎	pZ"F%;
t:# euro .	aIM.1Q
t:# euro è	d=TLEB
t:# euro ⏎	hkEG=&
t:# excl .	5ZDJNS
t:# f #	?L?N=o
t:# fino al	aI9GAJ
t:# for #	I:0G6t
t:# for the	^I+S*V
t:# for your	Q7:JG]
t:# for ¤	2KJLLn
t:# from you	mI=>E9
t:# from your	kCU@>9
t:# from {x}	KHVJ<S
t:# gb ⏎	HE9JHi
t:# giorni dalla	:FELIi
t:# giorni di	XGMG;Z
t:# goes back	DJJOKa
t:# goes out	_J=NMI
t:# h #	JBABCg
t:# h .	@B8GaZ
t:# h ⏎	J>QJ%h
t:# has not	fOOOM;
t:# has to	^MIK?G
t:# hasta el	VK9ZAO
t:# hebben wij	FEGNMa
t:# if it	dOIMM?
t:# if we	iMLJG9
t:# if you	2I;@1w
t:# in #	n7EME<
t:# in credit	<EJNEg
t:# in drie	a4MNJG
t:# in the	LFGL7_
t:# in two	G@NNN^
t:# is due	{21K3:
t:# is on	]G@M>N
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	IN=NMe
t:# iv trim	DKIMLa
t:# k #	;G8M=s
t:# k ⏎	RBJJ@Y
t:# kg ⏎	8@aJ?H
t:# klp ⏎	JMaMMB
t:# km h	:HVMQT
t:# kr .	JD@LCZ
t:# kr by	fMDLE;
t:# kr ⏎	}5#C0%
t:# ksh #	kB<LL7
t:# l #	P7CICa
t:# l ⏎	CKDMKb
t:# last date	aJ9Me/
t:# leav your	_XAJL4
t:# m #	aE[K?<
t:# m .	HJBNEi
t:# m ⏎	6@TF5_
t:# mesi ⏎	67TH:Y
t:# mile ⏎	@H^M>J
t:# mo {x}	GKHNJb
t:# mois ⏎	8YcV;<
t:# monate bis	DYR>DO
t:# monate ⏎	5XaTB4
t:# month .	7HM[[C
t:# month :	@MHJIa
t:# month commenc	6F[JIN
t:# month ending	@GXJJL
t:# month ⏎	-CXXAV
t:# more due	jILON8
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GFF
t:# nd half	[UFK@F
t:# nd instalment	<AONNf
t:# nd part	Y>;GEM
t:# nd payment	BgNON5
t:# no later	bIB>CI
t:# of #	fKEC3A
t:# of your	a=IJ;L
t:# of {x}	QJ?NHV
t:# off a	AK:IFg
t:# off when	JMANNb
t:# on or	Si9D^*
t:# on the	a1AK?W
t:# on your	0SaLC_
t:# on {x}	UbKDQ@
t:# op {x}	Q=;GEZ
t:# p m	MX9bVC
t:# p per	:DbJIT
t:# paid in	2IaNJb
t:# paid {x}	lKXNL1
t:# pax s	CLJN=m
t:# payment of	u7KNM.
t:# per child	cKECT7
t:# per maand	DV@P:Z
t:# per person	=HFM:o
t:# periodo ¤	aDCNND
t:# pl ⏎	DNKOMa
t:# pm .	N>9KAb
t:# pm ⏎	5CZFOM
t:# pound .	cHDMA<
t:# r #	/GJE[f
t:# rd part	UH<JFU
t:# reach us	JJEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JfNN<
t:# rue des	aMYME@
t:# s .	7EFKGj
t:# scad .	d<aNN5
t:# scadenza {x}	T=HMKS
t:# scaduta il	@EJOMf
t:# server #	BGHNNc
t:# shall be	9VELGf
t:# should be	fK=LR9
t:# st .	eFHK@@
t:# st of	jILON8
t:# st part	PA@KHT
t:# st payment	;iOOO8
t:# st quarter	b]HLL4
t:# t #	2AaJbE
t:# t ⏎	8EML]R
t:# tb #	BHENOc
t:# te betalen	iD_LL,
t:# teruggaaf aan	0GMNNo
t:# th and	]B:NTF
t:# th ave	dK]LH9
t:# th instalment	eCIML?
t:# th of	2eGNIL
t:# to #	28"Ce^
t:# to be	i33G3E
t:# to pay	nWKNJ/
t:# to the	oIDL<:
t:# to your	1S@cAZ
t:# to ¤	0XaIGH
t:# tot #	?DNGTU
t:# total ¤	8JMNMj
t:# u .	=EXIYH
t:# uhr ⏎	Q<^ALF
t:# uiterlijk {x}	fJILG<
t:# up to	hL@KE:
t:# usd ¤	DIKNNa
t:# uur ⏎	:_2B*h
t:# van {x}	?AFODh
t:# vence el	e<LNK4
t:# vervallen op	@FaLJG
t:# vom {x}	EE?JAi
t:# von #	e<;NKG
t:# will be	L_SJ2I
t:# will go	KaFMLH
t:# will leave	1KFJNa
t:# with the	fWJN@:
t:# within #	dL:MFB
t:# word ⏎	,HAKt3
t:# x #	e.B</U
t:# y el	X;>K>Y
t:# year .	>IZHFV
t:# zahlbar bis	tFLNN-
t:# zusätzliche ip	BGINOb
t:# {x} #	V2(G:[
t:# {x} .	K^8KVD
t:# {x} pagato	;MJOOg
t:# {x} t	LO=NNf
t:# {x} {x}	2%@E9z
t:# {x} ¤	AfaHI?
t:# {x} ⏎	GncAH4
t:# ¤ #	NIPN<W
t:# ¤ .	cGAQ%R
t:# ¤ :	^U<H8@
t:# ¤ a	CPS@3a
t:# ¤ abonada	:BZMLY
t:# ¤ al	6TWO?Q
t:# ¤ am	nP=JJ(
t:# ¤ ante	SDE;;Z
t:# ¤ au	VY&9:Q
t:# ¤ avant	WH@?GR
t:# ¤ bei	gIHOL:
t:# ¤ bis	aB[B><
t:# ¤ chacun	@lCID5
t:# ¤ con	3CbILU
t:# ¤ est	PeKLJ@
t:# ¤ fällig	R/<LIV
t:# ¤ für	<F;IIi
t:# ¤ hasta	ZGCHa;
t:# ¤ in	i<IJD:
t:# ¤ ist	l@<H<B
t:# ¤ iva	LK?JK[
t:# ¤ jeweil	aYBJE9
t:# ¤ jusqu'au	oKBMN4
t:# ¤ le	eJ3a7>
t:# ¤ par	SVEG=Q
t:# ¤ pour	R<CEAV
t:# ¤ que	?<AG@m
t:# ¤ se	TS@a<E
t:# ¤ sera	=cBJEK
t:# ¤ si	Ia:_a/
t:# ¤ tarjeta	32gMJZ
t:# ¤ ttc	7J]A8[
t:# ¤ von	U[LNN>
t:# ¤ vous	U?JLFR
t:# ¤ zu	Z?9<>M
t:# ¤ {x}	@J^HHX
t:# ¤ à	Y8>DNO
t:# ¤ échéance	L=>NM[
t:# ¤ ⏎	VQ(G8a
t:# ª rata	hIKKC:
t:# º b	M?1H4a
t:# à #	WB>K7X
t:# ⏎ acconto	C=MMLc
t:# ⏎ account	U^DMM?
t:# ⏎ addebito	?MILIZ
t:# ⏎ auszahlung	7><HFl
t:# ⏎ balance	dAGMJD
t:# ⏎ besteld	DFGNHh
t:# ⏎ bestellt	AJFL?l
t:# ⏎ betaal	aJMJM?
t:# ⏎ betaaldatum	2]GIK^
t:# ⏎ betaaltermijn	S<?GJR
t:# ⏎ betalen	8DJHJj
t:# ⏎ bill	AH7KKm
t:# ⏎ bitte	hNEC><
t:# ⏎ bonifico	b9FE?F
t:# ⏎ book	@M^LBG
t:# ⏎ bought	ILGONb
t:# ⏎ by	g>8B4@
t:# ⏎ canone	9W@MJ]
t:# ⏎ card	53RMNl
t:# ⏎ charg	6=CMMl
t:# ⏎ clear	fJDNJ;
t:# ⏎ clos	,C9L]a
t:# ⏎ da	dAa?5/
t:# ⏎ dagteken	DIBMFk
t:# ⏎ dal	HL;MJl
t:# ⏎ data	a14I;V
t:# ⏎ date	RO5EE[
t:# ⏎ datum	RGAC;f
t:# ⏎ de	HW/G5g
t:# ⏎ deadline	T?A@VJ
t:# ⏎ debit	SZDKF9
t:# ⏎ delinquent	fKCLL8
t:# ⏎ delivery	aIKLMA
t:# ⏎ deposit	>BILIi
t:# ⏎ der	^]GFK;
t:# ⏎ die	=IKOLg
t:# ⏎ direct	2OLMJa
t:# ⏎ due	R[-AIO
t:# ⏎ día	;E;GO]
t:# ⏎ eerste	T3GNA^
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE=A=/
t:# ⏎ expir	<EKEFY
t:# ⏎ fecha	LX(=7Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hE^MK.
t:# ⏎ first	J]0H:O
t:# ⏎ from	FG;NLi
t:# ⏎ fällig	TTPF1G
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJcKJB
t:# ⏎ gelieve	aGMLHB
t:# ⏎ good	:DVJIT
t:# ⏎ gültig	IHaKJD
t:# ⏎ half	@BOOMd
t:# ⏎ if	EIHKAa
t:# ⏎ il	MAIC1b
t:# ⏎ in	NBWI2T
t:# ⏎ incasso	?EFJKa
t:# ⏎ inicio	aL>KDN
t:# ⏎ instalment	a=NOMG
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOMa
t:# ⏎ kindly	_HLL@F
t:# ⏎ kontostand	IIHNHa
t:# ⏎ la	PW7>7X
t:# ⏎ last	R=OAYJ
t:# ⏎ laufzeit	IK/HGp
t:# ⏎ le	B6R@?g
t:# ⏎ must	lMKG?9
t:# ⏎ net	7>EGCp
t:# ⏎ new	hDKNH9
t:# ⏎ next	?NTE2c
t:# ⏎ on	WC<I?Y
t:# ⏎ ontvangen	?DOOOd
t:# ⏎ op	V;DMKY
t:# ⏎ order	PADMGa
t:# ⏎ pagabile	iBDBF:
t:# ⏎ pagamento	a_?IE5
t:# ⏎ pago	bLALIA
t:# ⏎ paid	#=4KK~
t:# ⏎ pay	v@=GH4
t:# ⏎ payment	IUCF?Z
t:# ⏎ period	8EVGIS
t:# ⏎ periode	JM?KKf
t:# ⏎ periodo	WH-KH]
t:# ⏎ plan	=ANJJa
t:# ⏎ please	WFZU,N
t:# ⏎ price	AL=NKd
t:# ⏎ prima	HD;IBc
t:# ⏎ print	HNHOFd
t:# ⏎ prossimo	=aGFV:
t:# ⏎ période	GEIKGa
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	ELHOKb
t:# ⏎ rechnung	CIJNNf
t:# ⏎ rechnungsdatum	GMLNLb
t:# ⏎ return	PIZ?GM
t:# ⏎ saldo	8EEJKn
t:# ⏎ sat	AJGL.r
t:# ⏎ scade	Qd6EAP
t:# ⏎ scadenza	H.N8Ac
t:# ⏎ se	k;BFC9
t:# ⏎ settle	iKGLD6
t:# ⏎ settlement	_>@KIE
t:# ⏎ solde	9GAJJb
t:# ⏎ su	=CSNN]
t:# ⏎ te	FFIH>a
t:# ⏎ term	UAYI;K
t:# ⏎ terme	GKELHb
t:# ⏎ termine	hF6A9M
t:# ⏎ the	HP@GTU
t:# ⏎ this	QbLGCD
t:# ⏎ to	T:NT4T
t:# ⏎ total	WmBHE'
t:# ⏎ u	?IKMKc
t:# ⏎ uiterlijk	UDDA=Q
t:# ⏎ uiterste	U:DEJR
t:# ⏎ use	;GWF7Y
t:# ⏎ valid	7CNGDX
t:# ⏎ van	EJ=NMj
t:# ⏎ vence	[84BEX
t:# ⏎ vencimiento	Q_@I@9
t:# ⏎ vervaldata	aDFNLD
t:# ⏎ vervaldatum	^YBAA7
t:# ⏎ vigencia	bAALKN
t:# ⏎ virement	<JNPNe
t:# ⏎ we	_M5>,T
t:# ⏎ we'd	TLG?:X
t:# ⏎ we'll	)hHIA[
t:# ⏎ withdrawal	f]?IG0
t:# ⏎ wordt	6fCJJD
t:# ⏎ your	YH8HU]
t:# ⏎ zahlbar	[&<D@L
t:# ⏎ zeitraum	HMHNMa
t:# ⏎ {x}	X%C?+[
t:# ⏎ ¤	c9EKJI
t:# ⏎ échéance	P0MGEV
t:# ⏎ último	VHC@LW
t:# ⏎ überweisung	KGDD=b
t:% # #	FNDOFg
t:% # ¤	8]JONY
t:% # ⏎	J_XHY6
t:% . ⏎	AI>ZCe
t:% off ⏎	GLBNCe
t:% p .	<BaD@J
t:% receiv with	aOPOP?
t:% skonto bis	MD@HF[
t:. # #	#>aGAd
t:. # .	GaH?XD
t:. # :	VB:J:[
t:. # del	5a3JAZ
t:. # for	MD@I?^
t:. # h	EMCKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]E?N@M
t:. # shall	1XJMJk
t:. # toward	/F>NXa
t:. # up	fNFOH;
t:. # {x}	.^7LAl
t:. # ¤	dYP85>
t:. # ⏎	X;RL'Y
t:. . .	[CVMJ@
t:. : #	<JJMLh
t:. a .	:?_C?O
t:. ab dem	J@:IHj
t:. bitte überweisen	jBGH<=
t:. box #	GJ>JIe
t:. can you	_N_H95
t:. cerrado el	JIDLBb
t:. chf #	J=;GBd
t:. could you	eK:AMA
t:. das geld	R?C=GY
t:. date amount	a8JNKE
t:. de eerste	XWSA3J
t:. de huur	[ZUJH8
t:. de wit	VEaLLG
t:. die übrigen	GLFKaB
t:. el último	:a=X@L
t:. er ist	a7>E=X
t:. et mme	9C]LBR
t:. i'm away	EMCMGc
t:. if it	RM;EOS
t:. if this	TJV?KO
t:. if we	FGaZW=
t:. if you'd	CNGbN=
t:. il suo	BLeBa0
t:. it is	JJXI7O
t:. it runs	CKiLL;
t:. it should	>MIMAd
t:. it was	BMbMEF
t:. it will	8BTICT
t:. it'll be	-d?KWF
t:. kun je	FKEIa>
t:. la próxima	<cGJ^1
t:. last day	fLXIE6
t:. m .	LL:M?i
t:. maak het	gIEIC=
t:. me li	aJDG[8
t:. merci de	iJABG8
t:. next meet	>JLL3n
t:. no .	9JaMGF
t:. og link	CJ=K_Q
t:. og recht	HIGK:j
t:. opzeggen kan	ILVS>?
t:. p .	FG4JDs
t:. pay at	eNMMI9
t:. pay by	bIGGR-
t:. please pay	kIfKG'
t:. post detail	JMKOIa
t:. pringle born	LMBNNc
t:. r .	GJCNAc
t:. rata importo	hEMOO:
t:. rate #	y(7JJ-
t:. s .	LO;NKg
t:. se non	dD6RR8
t:. se preferisce	I?WYCF
t:. si no	dHNTS%
t:. sie haben	.J6]7e
t:. sie können	TL=8WW
t:. sie müssen	?a?EFU
t:. t .	8B>LaL
t:. tell us	ELG2p9
t:. termine ⏎	DLHLbB
t:. the charge	[I@HDN
t:. the current	JNmMI2
t:. the first	*_CKD]
t:. the insurer	9HdMKD
t:. the last	GCbEZ?
t:. the new	4^dL<A
t:. the next	GZ4I+d
t:. the other	jMEMB8
t:. the ¤	JWAJ9Z
t:. there is	^M;MJT
t:. to avoid	5L>^>l
t:. tu peux	fKDE??
t:. u kunt	PJc0FJ
t:. unles you	?MGXYG
t:. use it	AHaK:K
t:. vencimiento :	R;bI9F
t:. vous pouvez	:KXVS3
t:. we don't	bBKMKD
t:. we have	V;YCa5
t:. we hebben	BBIKEf
t:. we must	aM>a:<
t:. we need	GHDbR7
t:. we will	N6GE@h
t:. wir bitten	_JFGX8
t:. wir buchen	3aGJIH
t:. wir würden	EGLKKa
t:. wir zahlen	@FLMMc
t:. wir ziehen	WSKKK;
t:. wir überweisen	-BLMHr
t:. would you	fOEM?:
t:. y el	@HAIfA
t:. you are	SLPB?U
t:. you have	OIUf=:
t:. you may	4L[B:f
t:. you must	3Kp1I7
t:. you need	WK9HKP
t:. you owe	aNFNB@
t:. you will	4FSKAe
t:. you'll have	4LVJ?h
t:. your is	:HeNCI
t:. your next	?@>IMf
t:. your policy	LOcNM:
t:. {x} #	;FaMOC
t:. {x} ⏎	Laj<58
t:. ¤ #	uX9>:4
t:. überweisen sie	bMMJ@K
t:. ⏎ #	YMVCW?
t:. ⏎ a	=HCK=n
t:. ⏎ am	*V'=V[
t:. ⏎ art	EH1HaM
t:. ⏎ bitte	BJ49r)
t:. ⏎ c	RHBK>]
t:. ⏎ call	EM>I?i
t:. ⏎ can	ROBCd5
t:. ⏎ could	dNJMA@
t:. ⏎ da	;A8?Z^
t:. ⏎ dal	IGDJAf
t:. ⏎ das	S<5=9g
t:. ⏎ date	Q<LU&]
t:. ⏎ dated	@JJNDi
t:. ⏎ de	NEa<QF
t:. ⏎ deposit	aLON>F
t:. ⏎ die	AO[97^
t:. ⏎ due	M<CL&i
t:. ⏎ el	H)TRWP
t:. ⏎ en	aFBE;W
t:. ⏎ exam	]KEN=K
t:. ⏎ fait	<D9GS^
t:. ⏎ fecha	]GGL>O
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKe
t:. ⏎ first	O+:GXW
t:. ⏎ free	JLRK<U
t:. ⏎ from	8D?MJt
t:. ⏎ half	8JGNAm
t:. ⏎ he	LM?>YU
t:. ⏎ het	;9LC4l
t:. ⏎ i	Z>5H<S
t:. ⏎ if	fD@TS9
t:. ⏎ ihr	9EoG79
t:. ⏎ ihre	8OZDGU
t:. ⏎ il	W7WNJL
t:. ⏎ in	VF=J5_
t:. ⏎ je	HDdE:N
t:. ⏎ kindly	aOGH[6
t:. ⏎ l'assemblea	HIGJg9
t:. ⏎ la	0HL3Bn
t:. ⏎ las	FG?JJ_
t:. ⏎ last	8G3YU_
t:. ⏎ le	V3F;RX
t:. ⏎ les	FC>D:l
t:. ⏎ letzter	VHRX?E
t:. ⏎ mail	GJ<GBh
t:. ⏎ new	=GHOBl
t:. ⏎ next	[8WD8P
t:. ⏎ no	>L?H:p
t:. ⏎ nos	=F9B6p
t:. ⏎ nous	Pa:A6Y
t:. ⏎ office	<L@J7r
t:. ⏎ on	Dc[<5A
t:. ⏎ op	;<3GkB
t:. ⏎ order	?IEMDi
t:. ⏎ pay	iD=JDC
t:. ⏎ payment	@KJNKc
t:. ⏎ periodo	KMFOLa
t:. ⏎ prochain	LLLOaA
t:. ⏎ se	N=2XYB
t:. ⏎ send	dMDIV/
t:. ⏎ si	%?BWfF
t:. ⏎ sie	PBAF@^
t:. ⏎ sign	@K=I8n
t:. ⏎ su	Y9tH=(
t:. ⏎ tell	KNK=fB
t:. ⏎ the	iS6B;O
t:. ⏎ this	aFUK<D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=ag1
t:. ⏎ tu	WObF@,
t:. ⏎ unles	iLDEH<
t:. ⏎ uw	_@X=?C
t:. ⏎ van	JM<LGe
t:. ⏎ vanaf	NK?NGf
t:. ⏎ votre	1ZaDSD
t:. ⏎ we	__*=S?
t:. ⏎ we'll	Gd:KWD
t:. ⏎ we're	;ICM?j
t:. ⏎ wij	V_Q@/G
t:. ⏎ wir	ZJ5CMO
t:. ⏎ you	WF"7X_
t:. ⏎ your	=HJHHd
t:. ⏎ {x}	7?TLA]
t:. ⏎ ¤	A.CG5o
t:. ⏎ à	^ITG8R
t:. ⏎ übrigen	CHDM=g
t:: # #	H.;F,s
t:: # %	O@KF:Z
t:: # .	R=f=FE
t:: # :	9H@IJk
t:: # a	:FYC2]
t:: # am	HGfIR<
t:: # days	U?UFV@
t:: # del	IMZXD@
t:: # días	AIiLI7
t:: # eur	_V7A1H
t:: # euro	[aXM*4
t:: # h	FKjN<8
t:: # hrs	>FSIaM
t:: # monate	??=]A_
t:: # month	YDFF9Z
t:: # on	N;YG>L
t:: # p	BANa8F
t:: # pm	5@XWON
t:: # to	RO?OL_
t:: # uhr	FK9L4s
t:: # year	7EkHB;
t:: # ¤	Z^M>0G
t:: # ⏎	M+P7E^
t:: adèle rochat	BJIMGd
t:: avant le	TI5EcC
t:: c #	>L<NHq
t:: chf #	S]SF@=
t:: dal {x}	aAUFd3
t:: de #	?D=N=h
t:: del {x}	gDdH91
t:: du {x}	9QpI>5
t:: f #	FLHNaB
t:: fam .	?KkLE8
t:: from #	DAcNMB
t:: from {x}	NOgON:
t:: h .	@F9O>m
t:: hasta el	TF>c])
t:: invoice #	?NOOLb
t:: j .	ILCNMa
t:: m .	5>CGS_
t:: t .	FI;NCk
t:: we will	:jCMH;
t:: {x} #	O=UAJN
t:: {x} .	1?MRHc
t:: {x} a	^F@H?R
t:: {x} bis	6@cM8H
t:: {x} date	kIQL?9
t:: {x} t	JM2KCp
t:: {x} to	1HVH9U
t:: {x} {x}	?K"[Dt
t:: {x} ¤	T7<TaI
t:: {x} ⏎	aBEXFJ
t:: ¤ #	V^KD6G
t:: ⏎ #	c_6G68
t:: ⏎ el	Y6TARI
t:: ⏎ en	XD?I2a
t:: ⏎ la	A?HHN]
t:: ⏎ le	2F;DCs
t:: ⏎ su	AF^J8V
t:: ⏎ vóór	hFHI=<
t:: ⏎ {x}	p_?D?-
t:: ⏎ ¤	ka9IF(
t:? dan moet	@NES0a
t:? laat het	DKUUO<
t:a # :	HL@MHd
t:a # euro	3_>Ca@
t:a # zone	ENHOFe
t:a # {x}	V<jJ@0
t:a # ¤	1VOIAZ
t:a # ⏎	;@5E:t
t:a . {x}	CLfOJ;
t:a . ⏎	19]A5T
t:a c #	HD^K:M
t:a check by	gLABA8
t:a cheque for	7JMMBk
t:a copy of	>N>Mj;
t:a fine of	gODID>
t:a las #	=IJEN]
t:a m .	9CcA^;
t:a month .	BEXM;[
t:a month ⏎	-<a]DV
t:a más tardar	Z;1YII
t:a new one	XD4]SG
t:a pagar #	XV?NJ?
t:a pagar en	iGNKN8
t:a pagar ¤	R]>LK1
t:a partir del	>FSD<a
t:a partire dal	HHH[?W
t:a percibir #	DFHNKa
t:a rata #	NaFL>B
t:a second payment	dLOOO;
t:a week ⏎	9H=I@m
t:a year .	;CGSJ_
t:a {x} #	[;hJK(
t:a ¤ #	XG:C7Y
t:aan m .	0GMNNo
t:ab # ¤	H@>FGb
t:ab . ⏎	aO3E7[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	>D[=8U
t:abc # {x}	=DfKH=
t:abgabeart zeitraum betrag	@H=MFn
t:abo läuft bis	ILYWI@
t:abonnement se renouvelle	CKaUG=
t:abonné # #	LNANNb
t:abono en cuenta	CAENJg
t:abono saldo ⏎	DJCNMa
t:abrechnungszeitraum {x} bis	EKBKKb
t:abschlag # ¤	F8ENMb
t:academic year #	XD>ILL
t:account # #	8:>MMv
t:account # ⏎	?NKNNb
t:account : #	AHEMMe
t:account balance :	~A?L@"
t:account ending #	@^;MCW
t:account for #	eLNOKA
t:account for the	Z=?MKU
t:account number :	?OLOLf
t:account on or	VH@XDN
t:account on {x}	K2GLKi
t:account statement ⏎	EI7LBr
t:account up to	cL@KCL
t:account ¤ #	aBLLCI
t:ach deposit ¤	8JOOPi
t:acquedotto del colle	PU>LEP
t:addebito in conto	>QTIFV
t:addebito {x} ⏎	@VT?@T
t:added to your	ZG=K?P
t:addres : #	aI6M>V
t:after # year	<K>KBi
t:after {x} .	RJTI;[
t:again on {x}	ANIN@i
t:agenda : ⏎	KJFKbB
t:agm on {x}	<LAJZT
t:agreement come to	LOgNM9
t:agreement is made	HL<LIf
t:agreement sign :	LNCNGa
t:agreement you sign	NH@NL[
t:agreement ⏎ this	KM@MLa
t:al più tardi	I<:ZYJ
t:al vier jaar	KKGJEc
t:al {x} .	_;6MWJ
t:al {x} :	CJDNLc
t:al {x} ¤	BFfMM>
t:al {x} ⏎	OGGH4_
t:alle ore #	JLmKH8
t:alle sech monate	DM:H>i
t:altri # mesi	FRXF=S
t:alumno : hugo	<EINKg
t:am . ⏎	@M;NZ_
t:am : {x}	3<II3f
t:am to #	@M@N^J
t:am {x} #	a=]E<<
t:am {x} .	)>G;Xa
t:am {x} und	d?@B9M
t:am {x} ⏎	U2j:C<
t:amende minorée #	hMGMO;
t:amount : ¤	I6[WAQ
t:amount due #	9GJN=i
t:amount due :	ANDK,e
t:amount due ¤	z5ILB0
t:amount rs #	BLEMJb
t:amount to pay	sBJOM.
t:amount will be	;XKNK]
t:amount ¤ #	UATB<R
t:amount ⏎ #	][@JG;
t:an end on	7J]IEL
t:ancora fino al	=J^?UB
t:and come to	NOjNN7
t:and cost ¤	:MJWIe
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	aI_LI<
t:and no later	hLX?>1
t:and reopen on	CMDMbE
t:and send it	<NGLh?
t:and should be	TK7J7g
t:and the other	aJCL?O
t:and will be	5V2MDr
t:and {x} .	<B?CHf
t:and {x} ⏎	@K?L?i
t:and ¤ #	^aLI>8
t:anno in corso	JNfMK;
t:annual general meet	;H@KYQ
t:annual meet :	IMKM;e
t:annual statement ⏎	GIBMJe
t:annuelle : #	>Z[LMH
t:annuo ¤ #	@d8JMT
t:ante de que	dI=^E7
t:ante del {x}	FQb9a;
t:anterior ¤ #	S?EOOT
t:anual # ¤	7SgTD7
t:appel de fond	IMEOMb
t:appointment is on	KMFEj7
t:approv ¤ #	5HDMIk
t:approvato in assemblea	hBIND;
t:apt # ⏎	EK=NEe
t:are # days	cLGNAB
t:are due on	UGGN^4
t:are requir to	aHaCA8
t:are to be	:M@GZb
t:are up on	QMoNG.
t:are ¤ #	ZEBF:R
t:arrival {x} ⏎	IG<9]Q
t:arrive à échéance	;Aa=:Q
t:art . #	2SJXXK
t:as follow :	iYIMJ0
t:as you asked	_>9HBZ
t:ask for a	GJ<EaL
t:ask for the	cIHL;C
t:ask us to	=NGKdC
t:ask you to	WNaKI2
t:asked for by	BNIL@c
t:at # #	1IX_BL
t:at # %	cHQKEC
t:at # .	6G2=?w
t:at # :	WG]?R6
t:at # am	aJNK1M
t:at # on	6H<N:n
t:at any branch	eLDNJ<
t:at midnight on	1J]HIK
t:at no charge	>KFIYW
t:at noon on	^IXH9C
t:at the agm	>NJNKh
t:at the corn	BNJOGc
t:at the desk	EEMQ3c
t:at the first	ZJDN;N
t:at the latest	dIBJ5H
t:at the office	MK?DZO
t:at your request	>F@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	>AT?>Y
t:au lieu de	>dEIHD
t:au plus tard	R>CROP
t:au {x} .	<UUIc>
t:au {x} ⏎	-[6J-m
t:auf # ¤	iBDUL3
t:auf ihr konto	7BCKHi
t:auf unserem konto	t7AIG2
t:aura lieu le	CaEJX?
t:aus . ⏎	?FBAaa
t:ausgestellt am :	GN:N>m
t:autolettura : dal	HG7IgA
t:avant le {x}	CWID3c
t:avere ⏎ {x}	IJHLJa
t:avise ante del	=L?Kc>
t:años . ⏎	?>LG[L
t:b # .	Cc>Ia0
t:b # ⏎	@A7LDh
t:b : #	PGHL>U
t:b a #	IGDLGb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	7HBMMc
t:back . ⏎	FL>KTZ
t:back on your	MB?K<^
t:back on {x}	ALFNDf
t:back to the	>IVJSO
t:back to us	8N@@[R
t:back to you	4KAKAo
t:back to your	6FULD_
t:bakker omschrijv vervaldatum	=LLOMe
t:balance # ⏎	ED,JDt
t:balance : ¤	[9TH:L
t:balance due ¤	P9JLAT
t:balance ¤ #	A,aFNa
t:bank account by	<=EK>m
t:bank on or	aECLIM
t:bank said no	eFIMF;
t:bank will be	b<:Ib4
t:bar bezahlt am	FMHNKa
t:based on your	cK6NI]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOON:
t:be able to	TL]D9E
t:be added to	FY@NIV
t:be at the	:JANW]
t:be back on	FLEOAf
t:be charg on	@b?LKG
t:be charg to	IbTF@>
t:be clos for	@L4MFo
t:be collect on	:fAMIA
t:be credit to	aE@L>P
t:be debit on	RN6KEZ
t:be done by	LM4GZS
t:be finish by	9M/M;r
t:be grateful to	dOKMF<
t:be hand in	QMBFf2
t:be here by	ZNGN>T
t:be in by	PK9F9_
t:be in our	jH>W6=
t:be in the	[H=GNM
t:be in your	7<OF1m
t:be lodg by	CJELg6
t:be out of	9GPJOa
t:be paid by	GHIIAa
t:be paid in	oKFNK2
t:be paid no	aNKJI@
t:be paid on	hF-JHE
t:be post to	<LZJ5X
t:be receiv by	fMDCO6
t:be return to	;IGMId
t:be shut on	CMEONd
t:be shut to	FNBOIb
t:be taken on	Z^CNC>
t:be used until	GNmLC3
t:be with the	9K?CaU
t:be with us	WH0bIB
t:be with you	.H8HEt
t:bedrag van ¤	^0KNMP
t:bedrag ¤ #	1g<GIQ
t:bedrag ⏎ #	e:FMH@
t:been payable by	ANONLa
t:before it ends	DObAFG
t:before we close	PM?^S=
t:before {x} .	.FMJBn
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI>U
t:begin : {x}	@KJI@a
t:begin on :	AK5KiC
t:begin on {x}	IM_GZ<
t:begin {x} ⏎	LMkL>9
t:beginn : {x}	8F<F=h
t:beginn {x} #	DLkL;6
t:beginn {x} ⏎	:?OI=W
t:behandlungen vom {x}	GJEONd
t:bei lieferung am	dIHOL=
t:bei zahlung bis	iNMNM2
t:beitrag für den	aJGMLD
t:beitrag von #	X<AZLR
t:beitragsnummer # #	ANKOJd
t:beitragsrechnung zur kraftfahrtversicherung	eCDIDC
t:beste klant ⏎	D?ILDh
t:beste ouder ⏎	@HBJp0
t:bestellen sie bis	<H=;^Q
t:betaalt in twee	hFHI=<
t:betalen # eur	G8GLJ_
t:betalen : ¤	b=GLJE
t:betalen bedrag ⏎	hAMNM:
t:betalen in drie	aDFNLD
t:betalen voor {x}	8E=M=k
t:betrag # eur	^WLML5
t:betrag # ¤	2hIF?^
t:betrag : #	^>CMKM
t:betrag bis spätesten	^JHJ@F
t:betrag dankend erhalten	D@OKYR
t:betrag nicht bis	XAE@FQ
t:betrag statu ⏎	hDLMM:
t:betrag wird am	2VLMMQ
t:beträge von ihrem	;jHJJ6
t:between # and	DKDOCg
t:between {x} and	<FJJT[
t:bill date :	VG3JC_
t:bill date {x}	cI>LAD
t:bill is ready	>aINAS
t:bill no .	/KBML{
t:bill period :	CL8MLn
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G1FaM
t:bis zum {x}	Q9L;WM
t:bis {x} ⏎	9WMQ?X
t:bitte bis zum	RE:Vc6
t:bitte bis {x}	WG>Z9W
t:bitte überweisen sie	t>FF79
t:bloccato fino al	>R6F>i
t:bolletta n .	HKAOMj
t:bond matur on	<H_FTE
t:book . ⏎	aKLM;H
t:book by midnight	GNANBd
t:book for {x}	]LFO[;
t:born : {x}	KNGNBc
t:born {x} ⏎	?F6JYX
t:bought {x} ⏎	=HcG>E
t:bring it on	:KFMaQ
t:brought forward #	AFKLGd
t:buchen ihn ab	;bIMLD
t:buchen wir am	[SCGJ4
t:by # :	UK@ZCF
t:by # am	4HSGe?
t:by # pm	XF/YZ>
t:by bank transfer	<JEMFf
t:by card on	HM=NOe
t:by card ¤	fFINJA
t:by card ⏎	<JfNN<
t:by close of	]J5HFO
t:by direct debit	%aOH:X
t:by you on	oIFMD2
t:by your bank	BFFNJf
t:by {x} .	"FR<Ps
t:by {x} ;	SKDN5a
t:by {x} and	YE7HSM
t:by {x} please	<HBMU_
t:by {x} your	=I8AIp
t:by {x} {x}	^I<K@K
t:by {x} ¤	iJIMI=
t:by {x} ⏎	6;L?Lh
t:by ¤ #	@FHOFe
t:c # #	ZB+KAQ
t:c # iv	DKIMLa
t:c # ⏎	FI?MAk
t:c ⏎ period	JOBNOb
t:c ⏎ your	JGRNd3
t:cad account :	DIKNNa
t:caduff geb .	LLBMMa
t:call us by	:MHR^<
t:came in on	4J[LFZ
t:can be seen	DMFMAb
t:can be used	.F]E5Y
t:can you get	bNHKCD
t:can't make it	ZOC?W;
t:cancele ante del	FM@_IF
t:capital work ¤	Y?IKBO
t:card automatically .	bBKMKD
t:card on file	We9UC,
t:card on {x}	>UNa6U
t:card will be	bW=LJ:
t:card you paid	@L=LEg
t:card ¤ #	P:UG?V
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7R[a=F
t:cargo abono saldo	BDCLLe
t:cargo en cuenta	U]ILL5
t:carol by candlelight	CMBF<g
t:carrera # k	aKBMJH
t:cash or card	II>I<b
t:ce # ⏎	JL?NGh
t:ce lo dica	<K3SZH
t:certificate for your	IMaMJ?
t:certificate number #	MN?NMc
t:certify that the	?IWMHZ
t:cette somme avant	fLGHG=
t:cette somme pour	bMMLLA
t:chang our term	EMANJe
t:charg to your	9WUGAR
t:charg ¤ #	Gk?_:&
t:charge # ¤	dKLLM@
t:charge . ⏎	=K9KEl
t:charge card automatically	bBKMKD
t:charge for the	eD=J^7
t:charge of #	ZJ>FHW
t:charge of ¤	N=HMK[
t:charge ⏎ half	CKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AGAM<h
t:check will be	8IBEAk
t:check ¤ #	@JJNNa
t:cheque no .	ANHNKe
t:chez vous le	>@Z@RO
t:chf # #	[RZF:D
t:chf # each	cMOOO=
t:chf # ⏎	if<<%7
t:chèque n #	:KOPOg
t:cimitero chiude alle	AK=JAg
t:cliente # #	JNIONa
t:cliente ⏎ la	LMaOKD
t:clos : #	DMJOBj
t:clos from {x}	GN>MEm
t:clos on {x}	?NDMa[
t:clos {x} to	JODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MO=OJe
t:co # #	P@aI>B
t:code # l	ENIONa
t:collect it by	9HEM_Z
t:come in on	;K?NCk
t:come off the	8FiF@C
t:come off your	ab7E<?
t:come out of	S[;NJD
t:come out on	[?HL?L
t:come to a	<J[K=O
t:come to an	=ISJDU
t:come to its	6HbG:J
t:come to ¤	]HIM?J
t:comme suit :	BAHNId
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DKaCFB
t:como muy tarde	N:PY7M
t:compte de l'élève	BJIMGd
t:compte de la	_?CIDH
t:compte n #	HLGMMa
t:con # días	GJBaBP
t:concepto cargo abono	BDCLLe
t:confirm that the	=NKNEb
t:consegna cialde :	KKEMCd
t:conto entro il	5;CB6o
t:contract eindigt op	MLgUI4
t:contract end date	@JaHLA
t:contract price ¤	eB>GM@
t:contrat # #	IF;LBn
t:contrato de arrendamiento	KMaLJG
t:contratto scade il	NMcML@
t:copia di cortesia	BKEOLf
t:corso dal {x}	JJeII>
t:cost ¤ #	TSEW8N
t:could i have	fONNE:
t:council tax #	nHCMN7
t:council tax ⏎	eJLOO=
t:cover : from	LM5OOn
t:cover : {x}	LM?MKb
t:cover start :	KL6NJl
t:cover start {x}	NOdOO<
t:cover will stop	?NCNOa
t:credit to your	>EHNIe
t:crouch {x} mrs	KLBOMb
t:crown court on	JNCNaC
t:crédit ⏎ {x}	ILKNJa
t:cs # date	ALGNKd
t:cs # ⏎	CKFMAh
t:cuenta # #	;@ELJn
t:cuenta ante del	QBLK>Z
t:cuenta de la	_YHKC<
t:cuenta ⏎ desde	HKAIKd
t:cuota # de	b5FLKI
t:cuota # ¤	0>WUJg
t:current month :	AHFMMe
t:customer # #	AKLOOf
t:customer name :	NOAONa
t:customer no .	^L@OKJ
t:d # ⏎	;EHK@d
t:d . pringle	LMBNNc
t:d d .	=MINLf
t:d o b	EM5LIm
t:d'ici le {x}	AIWL:^
t:da pagare #	S97ICY
t:da pagare entro	s=HIW,
t:da versare entro	EEIJBb
t:dal {x} .	FNRf4H
t:dal {x} al	G<TGLS
t:dal {x} ⏎	*6a3RM
t:dan moet uw	@NDT.a
t:dank für ihre	SKBBe<
t:dans la boîte	cMJIT;
t:dare avere ⏎	IJHLJa
t:das geld bis	HLIEaK
t:das geld ist	7GFJEj
t:das geld nicht	TCT<EU
t:das wasser wird	EHAKAh
t:dat kan tot	]J;RO8
t:dat niet ?	LOEe<K
t:data di emissione	DBBMGe
t:data di scadenza	3RiHH=
t:data valuta descrizione	GEHKHd
t:date : {x}	C>WD:Y
t:date amount ⏎	rcGMC%
t:date d'envoi :	JNGOGa
t:date de la	HMGOLa
t:date de prélèvement	+vJLM.
t:date description charg	ACNLMe
t:date detail out	EJJNLc
t:date due :	pMIMC0
t:date due date	UFAJ=O
t:date expiry date	VA>JDP
t:date flat garage	c?MOGA
t:date for payment	nCFMH5
t:date item amount	CAIL@c
t:date libellé débit	HILNKa
t:date limite de	V@7^IK
t:date next payment	VA>JDP
t:date of birth	HL@MHq
t:date of commencement	EN1NJq
t:date of expiry	9FnIH6
t:date of inspection	MOEOMa
t:date of issue	aC6FAW
t:date of maturity	9LXLHQ
t:date of registration	?M4NLq
t:date of service	AK@NKr
t:date of this	2HaBBN
t:date on the	SJBa?G
t:date ref detail	EIJOKc
t:date s :	:HZKDM
t:date valeur opération	EDIKGf
t:date without fine	aNHNHD
t:date {x} due	mLJNK4
t:date {x} {x}	YD>LIT
t:date {x} ⏎	J2KEPa
t:date ⏎ {x}	tDZKC&
t:dated as of	KNCMMd
t:dated due amount	3JMONn
t:dated {x} .	UL<LDb
t:datum splatnosti :	YHBG@M
t:datum vystavení :	hKEJA:
t:datum {x} ⏎	UCYE9J
t:day . ⏎	UI9JOU
t:day for payment	GE>K=a
t:day new day	EJHK=k
t:day with us	9JWG6[
t:day work :	HM4KEm
t:day {x} ⏎	7HDH2g
t:days . ⏎	SHaIFB
t:days of grace	cLGIH6
t:de # %	LJ4KIa
t:de # a	XE7KDa
t:de # euro	<?DMGi
t:de # h	EJAK@h
t:de # mois	EEeBDD
t:de # personn	X@CMGR
t:de # ¤	[NAK?M
t:de # ⏎	ZADL<U
t:de chf #	d?;FDC
t:de compte n	HLGMMa
t:de emisión :	HKKNIa
t:de facturación :	EN>NLe
t:de février :	R^7L8K
t:de l'élève :	BJIMGd
t:de la comunidad	aTFH<F
t:de la cuenta	HKAIKd
t:de la facture	BIENLf
t:de la ley	FG:DAl
t:de nacht van	LJGMCf
t:de no hacerlo	DG^J@I
t:de nota van	FMLNIb
t:de pago :	[c<GC@
t:de paiement :	PT7EaI
t:de plein droit	=FeB@C
t:de un año	JLeGIA
t:de validité :	EKbJIB
t:de votre compte	4rDJH/
t:de votre contrat	]LaX@5
t:de votre part	KIOaa0
t:de week van	FJEL;d
t:de ¤ #	YMZ9.J
t:dear customer your	;GZOKM
t:dear tenant ⏎	sIJMB-
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=A^HAW
t:deduct from your	XjFNI2
t:del # %	kJFMG9
t:del # al	2E)@Y]
t:del puerto ⏎	bJIWB:
t:del {x} .	GSN=PS
t:del {x} al	a?PC(P
t:del {x} e	CMCNJg
t:del {x} hasta	HNiJI7
t:del {x} ⏎	K8I@G^
t:delen : ⏎	n=HI>6
t:den betrag am	:ZHKHT
t:den betrag bis	LHHFCa
t:den betrag von	LbLMN:
t:den eingang ihrer	JM@ILd
t:den ferien geht	HK@IHc
t:den zeitraum vom	aJGMLD
t:deposit ¤ #	m>DL?:
t:der betrag wird	.[JLKM
t:der vertrag läuft	JHdEGA
t:dernier jour pour	E[:^R;
t:derrama # #	^a8MH1
t:derrama para el	jDJGG7
t:des tilleul ⏎	EKKLaD
t:des troi vallé	HKEMIb
t:des {x} et	GNJOIa
t:description charge ins	ANNONa
t:descrizione dare avere	GEHKHd
t:desde el {x}	S6^@LI
t:desde {x} ⏎	?BX<CR
t:detail debit credit	EIJOKc
t:detail out in	DIINKe
t:di # euro	a/MB/S
t:di # mesi	DER;Aa
t:di # ¤	YV<D_/
t:di {x} #	<JBMi;
t:di ¤ #	aN4?1Y
t:die # ¤	MeBEBE
t:die beträge von	;jHJJ6
t:die zweite halbzeit	GLFKaB
t:die übrigen termine	GLFKaB
t:direct debit .	?T>K?a
t:direct debit :	?VKKGS
t:direct debit of	;NHNLc
t:direct debit on	7VKK?Z
t:dit bedrag vóór	FACEaW
t:dividend of #	=MLNHa
t:divieto di sosta	LMIN=f
t:do not have	6M>GDj
t:do not want	HOKe=F
t:do {x} ⏎	HLJNKa
t:dob {x} ⏎	=BNI6h
t:doc no .	DMGOLb
t:doit nous parvenir	RI:ZWD
t:domain renewal invoice	hCNLO:
t:don't charge card	bBKMKD
t:down . ⏎	<LMOMg
t:dr f .	DLKOJd
t:draw is on	;KBMYT
t:drei raten zu	eHKNI>
t:drie keer ¤	i>DMJ;
t:du # au	?I>JFj
t:du {x} #	SF3GGY
t:du {x} .	IP/>Kd
t:du {x} :	JADK:_
t:du {x} au	@HVG5_
t:du {x} ⏎	;1s9B<
t:dublin # :	INEM6k
t:due # ⏎	=FFK7g
t:due : #	TEBLa4
t:due : ¤	9P?L2l
t:due amount ⏎	S1CIFS
t:due by {x}	FLCNLa
t:due date :	_2(Dc8
t:due date amount	w5KLI-
t:due date flat	c?MOGA
t:due date of	6LCK@m
t:due date {x}	"<7GV~
t:due date ⏎	yE=LB'
t:due for renewal	@?Z@CO
t:due in your	5DHN=n
t:due on :	iJAN@:
t:due on the	kILON7
t:due on {x}	^JIN^=
t:due to be	=M6M9o
t:due to you	1B=J<s
t:due {x} .	5D?NDo
t:due {x} :	kOOPO6
t:due {x} paid	=MOOOd
t:due {x} {x}	>HJMLc
t:due {x} ⏎	O?-HaQ
t:due ¤ #	^EBJ=J
t:due ⏎ {x}	v@CKF*
t:dura hasta el	AMa@=L
t:duración . el	A=VIDU
t:durata . il	NMaMIC
t:débit crédit ⏎	FIIMId
t:délai de paiement	T@BGaF
t:délivré le {x}	FKeLG=
t:día de pago	cJKKN<
t:dû # ¤	r<>JK/
t:e # #	aH@NHE
t:e f .	MIWL?P
t:e termina il	LNaMID
t:each . ⏎	gOHLI:
t:each on these	fEKOL=
t:each payable by	cMOOO=
t:een jaar verlengd	KN@bAC
t:effective date :	:GOID]
t:effective {x} ⏎	GHgCA<
t:ein . ⏎	AIXL:[
t:ein sepa lastschriftmandat	EHLKLa
t:ein weiter jahr	UB>TDX
t:einer frist von	:I[UF8
t:eingang ihrer kündigung	NN@ILb
t:el # y	X;>K>Y
t:el banco el	CeAJFA
t:el importe ante	WLHD>P
t:el tejado sr	bHLLL?
t:el {x} .	RS=F^F
t:el {x} ;	S]:9XI
t:el {x} el	;BGMGh
t:el {x} y	DaV<<M
t:el {x} ⏎	M8G2UY
t:emessa il scaduta	>HKOOf
t:en cour jusqu'au	MMrEH.
t:en la app	YG9d3F
t:en la calle	FM?J?h
t:en la cuenta	a^2;+G
t:en la junta	;GCI_N
t:en met {x}	<;6a9n
t:en recepción o	NGB[<V
t:en su cuenta	NVN>2U
t:en tres pago	aSMOK9
t:en troi fois	b2EJDI
t:en une fois	X^FK?D
t:en vigor hasta	>JgIA=
t:en votre faveur	2BBJAn
t:end date :	>IWHIO
t:end of its	GNaNOF
t:end of the	WHB_=M
t:end on {x}	8LeRC>
t:ending # on	aR5KGG
t:ending # will	DaRNND
t:ending # ⏎	=bYMD=
t:ending in #	EbAHLG
t:ends on {x}	^A<QDN
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	<JLLGb
t:entre el #	X;>K>Y
t:entre el {x}	CEDOEg
t:entre le {x}	?<=JaR
t:entro il {x}	Q5+<Lb
t:er bijna op	@;aF=P
t:er ist fällig	e8HMIC
t:er pago #	IaOOP6
t:er versement #	K@LNOW
t:ersten neuen abschlag	KbMKH?
t:erteilen . wir	EGLKKa
t:erteilt . bitte	g=JKC<
t:es de #	YJ@^FB
t:es el {x}	XE@Ha?
t:es sind zu	aNOPP@
t:escrito hasta el	GJ;RaI
t:est garanti jusqu'au	HH>L@g
t:est valable jusqu'au	DLlIW1
t:estimat tax ⏎	lEOOM6
t:estratto conto al	JGHLKa
t:et main d'œuvre	ACnD83
t:eur # by	iKCMEC
t:eur # ⏎	gS<C97
t:eur . ⏎	SS?YCG
t:eur ⏎ due	bIMND;
t:eur ⏎ zahlbar	H@IKJZ
t:eur ⏎ échéance	ZX6KK6
t:euro # .	oD5D>9
t:euro # ⏎	y8-D=-
t:euro . ⏎	TBO=DU
t:exces ¤ #	=IaNOU
t:exigible le montant	eJLLM;
t:expedición {x} ⏎	:CjI=8
t:expiration date :	@FMIEW
t:expiry date next	VA>JDP
t:f # #	E=RI<_
t:f # ⏎	BL@OMi
t:f . rozeboom	EKDMAj
t:f . ⏎	_I?LJF
t:factura # #	CJLNLa
t:factura n #	@IFOMf
t:facture # #	<IIMLk
t:facture de #	aZMNM;
t:facture de régularisation	IJGNKc
t:facture du {x}	WC<JF]
t:facture vers le	IGLMHc
t:facture ⏎ échéance	jB:NM5
t:factuur # #	M7;LJe
t:factuur # datum	@KEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	W@UGEK
t:factuurnr . #	<M@OLh
t:faktura # ⏎	i>ELG9
t:faktura ⏎ datum	'JGIDy
t:fall due on	eE2I;E
t:fall to be	hNVMJ4
t:fase # {x}	FLENId
t:fattura # #	AGGNLi
t:fattura # del	TG8MHY
t:fattura n .	X?CNNT
t:fatura tarihi :	eA5E;A
t:fecha de cargo	XN@GAK
t:fecha de compra	<GaLCN
t:fecha de emisión	eB2KCL
t:fecha de nacimiento	HLCMHf
t:fecha de vencimiento	a3N>9N
t:fee for the	HbCNLE
t:fee letter of	aJLNMC
t:fee ¤ #	;XUG=Y
t:fees ¤ #	SaGJH3
t:ferien geht es	HK@IHc
t:fermé du {x}	LL8NKj
t:festgesetzt # ¤	s?KMK-
t:fill in the	ENJMb>
t:fin de la	:B[B:R
t:fin de validité	HLgLL9
t:final balance ¤	T<EMJY
t:final date for	cIAK[8
t:fine if paid	hMJON9
t:fine of rs	hLDNF:
t:fine ¤ #	8ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	SJIX?N
t:fino al {x}	VV6A@Y
t:first aid certificate	ELaL=G
t:first half ¤	X=NNKL
t:first installment ¤	fOPPO;
t:first of each	a;ENOR
t:first payment :	fFNNM<
t:first payment due	K<NOM[
t:first payment on	eDOPN=
t:first time on	P]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	FMBMIa
t:flat # #	AM9NIl
t:flat garage total	c?MOGA
t:follow : ⏎	s?KNK1
t:for # #	fIbMI4
t:for # days	.GMJ?g
t:for # month	-:gL9Y
t:for # on	CMENaE
t:for # year	6H@G@l
t:for # ⏎	:K3J?p
t:for : callum	<IAMEj
t:for a fixed	JMkBG6
t:for a new	8L_D8U
t:for a year	5]ZZU.
t:for another year	9C0k3[
t:for good on	bELI=G
t:for jury service	KN>MWN
t:for one year	;KgJI=
t:for payment :	dDBLAA
t:for payment by	?MNOKb
t:for the first	PD8IZT
t:for the fridge	EMFLaB
t:for the new	=G?KaX
t:for the next	9_?aER
t:for the period	;JIJBb
t:for the price	AL3K@q
t:for the quarter	_J?HFH
t:for the spring	UJGMe6
t:for the winter	AN?NGe
t:for the year	V?BD3Z
t:for this month	PK>KJZ
t:for three year	8HgDBG
t:for twelve month	MMaLID
t:for two year	8GpJ=6
t:for you ?	EL=i:B
t:for you on	5I<LaW
t:for you to	ZI5LZL
t:for you until	aL^JV*
t:for your book	XJLMj9
t:for {x} and	bI@ML@
t:for {x} to	/H4MZa
t:for ¤ #	70"^Gq
t:forfaitaire # ¤	gMGKN<
t:forma de pago	Ih<G@F
t:fr # #	5:BJAq
t:fr . #	b_'>+B
t:frai de #	1I=IAt
t:frai médicaux #	<@aKHF
t:frau mag .	DG:LGj
t:frau ursina caduff	LLBMMa
t:free . ⏎	HM<MaS
t:free cancellation until	CG:3aP
t:free of charge	@FYDSL
t:fri {x} mon	GJIM8k
t:friday {x} .	9JBMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gLFNMG
t:friend of the	:AaLEL
t:from # :	:>cF:N
t:from # am	7K?MEh
t:from # pm	CK=MMa
t:from # to	<G9KgB
t:from to ⏎	FIbMC@
t:from you by	bAQXW-
t:from you on	aC@IFK
t:from your account	YY>JHC
t:from your bank	I_@QFE
t:from your card	cB4EEL
t:from {x} #	IMkK:7
t:from {x} .	fEB=@N
t:from {x} and	EK[J?P
t:from {x} so	bMXMD<
t:from {x} to	KBeEBE
t:from {x} until	;HLEUU
t:from {x} up	BMhLI;
t:from {x} ⏎	a=a@FB
t:from ¤ #	"OJC4s
t:fund ¤ #	cAELDA
t:fällig am :	A6^I1T
t:fällig am {x}	^5EMIO
t:fällig gewesen am	0@FNHq
t:fällig werden :	Q]6F73
t:fälligkeiten : ⏎	ehBLA'
t:für # ¤	9YAV9]
t:für das jahr	a<ABHJ
t:g # #	>EaKFM
t:galette des rois	;IDIXW
t:garage total ⏎	c?MOGA
t:gas safety check	IL9N_J
t:geb . {x}	<@VI9_
t:geboren {x} ⏎	IL=OMh
t:gebühr # ¤	a<IZDN
t:geht es am	HK@IHc
t:gekündigt wird .	:F[M7O
t:geld nicht bis	aM=AKO
t:geldig t m	BGQ=:S
t:geldig van {x}	MMnKK4
t:gesloten op {x}	LNFNFa
t:get it to	[MDCS?
t:get one free	JN:NBg
t:get ¤ #	KCAIBa
t:gewesene folgebeitrag ist	@LKNI]
t:gezin bakker omschrijv	=LLOMe
t:gilt noch bis	HGeGED
t:go out on	HD4M@f
t:goed om te	IJBBCf
t:goes back to	9HGMEh
t:goes off on	3i9KED
t:goes out of	FhHMN4
t:goes out on	d8-LJH
t:good up to	>CZKCO
t:gst ¤ #	7XGOM]
t:guarantee on your	ELjNK6
t:guten tag frau	GKCKEb
t:guthaben # ¤	7?GIHj
t:guthaben von #	6KILLj
t:gültig bis :	EJiKK=
t:gültig vom {x}	GLjIC8
t:h # #	]LdLJ7
t:h # h	AL>NEm
t:h # ⏎	ME4AMa
t:h . ⏎	CJXFd9
t:ha tempo fino	gDHLDC
t:haben wir am	?E^GGP
t:haftpflichtversicherung wird der	/LLNMp
t:halbzeit . die	GLFKaB
t:half of the	aI@I4T
t:half price until	HMFL@^
t:half price ⏎	@MBJKa
t:half year from	PJ=ML[
t:half year to	_GYIC@
t:half yearly charge	@CHNMg
t:half yearly in	CKNNNa
t:hanno tempo fino	3L9G9m
t:has been cancell	CM?KMh
t:has been extend	GMeHG=
t:has been receiv	bMD[5@
t:has been renew	HLCJKa
t:has not been	aK>E]1
t:has to be	lDAaa"
t:hasta el {x}	C6<8Ya
t:hasta las #	;HoH>9
t:hasta {x} ⏎	N;UAQL
t:hausratversicherung ⏎ beginn	JNaL<P
t:have been payable	ANONLa
t:have it by	OF-SJ_
t:have not receiv	>NMNJd
t:have the money	ONAC;]
t:have the ¤	pMJJD4
t:have this by	iMIKV>
t:have to be	RM_XO2
t:have to pay	UM:HCU
t:have your check	pNGJ71
t:hear from you	*BKaYH
t:hebben wij op	FFHOMa
t:hemo recibido su	FKHMKb
t:het bedrag van	a1KNML
t:het ons weten	HK7_O<
t:hire charge ¤	~;KLF"
t:hire ¤ #	]H>MDQ
t:ho # #	GNcMJ?
t:hogar # #	HDDNNe
t:hoja de la	IJJL;i
t:hold it until	TF4JPY
t:hold the date	iMLON7
t:hrs . cerrado	KKDMHa
t:höhe von #	P@GLHX
t:i # ¤	:<kFBD
t:i e .	V][IB5
t:ich bitte um	^MJIQ?
t:id : #	GMEOKd
t:id : de	@E>N?d
t:if it is	aJMKBD
t:if it isn't	EKbA]>
t:if the money	iODHC;
t:if this is	lLBER2
t:if we don't	>HWQa:
t:if we have	eJHH;D
t:if we haven't	XKaA?;
t:if you book	8LBG8p
t:if you can't	AND:j<
t:if you do	IJ>fDR
t:if you don't	ALMg6C
t:if you have	9L[=RX
t:if you haven't	;I=aMM
t:if you order	?M7F9o
t:if you sign	FNIJ>b
t:if you want	EL_^<>
t:if you'd like	YDQMa;
t:if you'd rather	XNG_>@
t:if ¤ #	WA9A=W
t:ihn ab am	;bIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	^S>LH<
t:ihre anfrage vom	LNENGc
t:ihrem konto ab	=bNNOC
t:ihrem konto ein	DeIKK9
t:ihrer haftpflichtversicherung wird	/LLNMp
t:il certificato medico	HJOI?Z
t:il cimitero chiude	AK=JAg
t:il contratto dura	MNeLN:
t:il contratto scade	NMcML@
t:il contratto è	LMgAF=
t:il importo ⏎	:GLOMi
t:il scaduta il	>HKOOf
t:il suo abbonamento	FDcC=G
t:il {x} .	MLH9bJ
t:il {x} ⏎	LED7iC
t:im monat .	F;YIUQ
t:im monat ⏎	UN[Y8@
t:imola lugo ⏎	MLcMK>
t:importe # ¤	D^)GDZ
t:importe : #	SRYF=C
t:importe fecha límite	F?aLJI
t:importo da pagare	l@MON7
t:importo ¤ #	Xa;HD>
t:importo ⏎ #	a/BF;J
t:in # payment	fCNOO<
t:in . ⏎	W]?K:F
t:in a #	ENFOCi
t:in advance charge	CKNNNa
t:in assemblea il	hBIND;
t:in by {x}	MH4IST
t:in conto il	IaKNH@
t:in corso dal	IHcII@
t:in de app	DMCc9O
t:in de week	FJEL;d
t:in die zweite	GLFKaB
t:in drie keer	XdDKF-
t:in een envelopje	aLAH:O
t:in force since	LN?OMa
t:in full by	dJ>IAH
t:in höhe von	Y>AKER
t:in one go	nE?LB6
t:in our hand	WLJ[<G
t:in respect of	=NaONR
t:in the book	SLBMc>
t:in the draw	CNIOMa
t:in the hall	INEN7m
t:in the office	QK?TUI
t:in the post	7JCKSd
t:in the shop	WJ5HVL
t:in the week	2G]K:T
t:in three instalment	@JOOPa
t:in tre parti	R>EMFV
t:in twee delen	SQFH<N
t:in two part	U@?MIV
t:in writ by	>K3aQX
t:in your account	#>=HTs
t:in your area	KKFLAc
t:in your bank	)59I2~
t:in your name	@LgL[7
t:in your road	DM=NaU
t:in your street	HOEOIa
t:in ¤ #	OAcME@
t:inc . ⏎	BMGMJe
t:ingangsdatum {x} ⏎	C>pE?2
t:inicio : {x}	9GKH=[
t:inicio {x} ⏎	@GlHB6
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	;LOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	g<INMI
t:instalment # of	P8?KJW
t:instalment : {x}	lGNOO5
t:instalment are due	kHKNF:
t:instalment due date	b8MONE
t:instalment of chf	cMOOO=
t:instalment of ¤	E5HMMd
t:instalment will be	0REMHi
t:instalment ¤ #	@ZHLLX
t:instalment ⏎ #	n>CIJ5
t:instead of {x}	YK:KG]
t:int . #	Y5<ICR
t:into your account	-?EL]c
t:inv # ⏎	[<CK@L
t:inv no :	BKFLDk
t:invoice # #	7MFNFp
t:invoice # due	1KMNEo
t:invoice # ⏎	S@AI<R
t:invoice date :	aJGLJJ
t:invoice date {x}	dMHOG?
t:invoice no .	3LFMMz
t:invoice no :	2KJMBr
t:invoice number #	pLIML1
t:invoice ⏎ date	=MJNHh
t:invoice ⏎ due	~FEL@"
t:ip # server	BGHNNc
t:is book for	OB1JQY
t:is clos on	:L:N:p
t:is due by	FaPIa(
t:is due for	8DaI>L
t:is due on	V8/KaJ
t:is due to	/HhH>N
t:is enclos .	cK=NIX
t:is fixed for	GN=NaI
t:is for one	>KcLKA
t:is free for	;M:N7n
t:is gesloten op	LLINHb
t:is good for	@NoLD2
t:is good through	9LaOLO
t:is good until	<K]L^:
t:is held until	UJ5MFX
t:is made on	YL<MJT
t:is not a	:I<I8n
t:is now due	dLJOL@
t:is on its	>ICL<j
t:is on the	WK:NaE
t:is on thursday	BKYDc:
t:is on {x}	AH>H@g
t:is over on	D8_HAM
t:is paid by	hL>LL=
t:is paid in	hMHNL9
t:is payable on	CLDMKa
t:is ready .	4bGMc>
t:is to be	~D,H0,
t:is up on	%>fD7J
t:is your until	=OnLE5
t:is ¤ #	gE)A(M
t:issu : {x}	]I=LSC
t:issu {x} ⏎	cBKEQB
t:issue date :	CLFNIe
t:issue date expiry	VA>JDP
t:issue date {x}	aITMFD
t:ist am {x}	1JY@Jc
t:ist bei uns	CMDHEa
t:ist bis zum	RNADbE
t:ist fällig am	k6CLC=
t:ist vom {x}	HMBMFa
t:it . ⏎	CF5J2p
t:it back by	FK>BWX
t:it by {x}	=G>HNh
t:it can be	8MiI6F
t:it ends on	FIoQC1
t:it has to	ZMID4S
t:it in the	[K@FOH
t:it in your	/KEK<q
t:it must be	BL7DfP
t:it no later	cK:7a5
t:it off by	N;GGXX
t:it on {x}	;L]K:^
t:it out by	LK?F9a
t:it reach us	nNHE;8
t:it runs out	EMeMN?
t:it should be	?NINDd
t:it stop on	8M]HLM
t:it to me	hNFJ9=
t:it to the	TK9K;g
t:it to us	SL??b1
t:it to your	W?ANHR
t:it up by	jM9J<@
t:it was due	7MHNFj
t:it will be	0?RI8]
t:its end on	EMlLL8
t:iv trim .	DKIMLa
t:jaar tot en	KMWG=S
t:jaar verlengd .	MNAaAD
t:jeweil # ¤	PcFLJ9
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOJg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAW@8P
t:k # ⏎	<E>N>n
t:k . ⏎	ELINGa
t:kan t m	=G:cQH
t:kan tot en	MK)[g&
t:keer ¤ #	hTAIH4
t:kindly let us	aLCHQ:
t:konto ab :	=bNNOC
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fDFKG=
t:krijgt van ons	@EAHaY
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	[E7C8W
t:kundennr . #	>AIONf
t:kundennummer # #	BHCJFe
t:kyle renshaw born	LJ@MIc
t:können sie bis	1NU3e4
t:kündigen sie bis	AN9gA@
t:l'eau sera coupée	LMKNDa
t:l'élève : adèle	BJIMGd
t:la cuenta de	g^:H>/
t:la cuenta del	h@BH;M
t:la cuenta ⏎	HKAIKd
t:la date du	Z?YFBF
t:la invitiamo a	aMGKID
t:la junta del	8EBIQ]
t:la junta extraordinaria	ELGMCc
t:la ley #	GF:DGk
t:la preghiamo di	dICD<J
t:la prova di	AWfIC7
t:la période du	FLKOLb
t:la période en	NMcLJ:
t:la somme de	JFKIMa
t:la sua patente	KM@NJb
t:la sua polizza	MLfNM;
t:laat het ons	CJW[I8
t:landlord gas safety	MMEMLa
t:las # :	9Ha@IP
t:last date for	aGWKc*
t:last date without	aNGMGB
t:last day :	4JQB=Z
t:last day for	W;I>KP
t:last day of	)Fa<2Q
t:last day to	B@.[o3
t:last day with	=MPI;a
t:last day work	HM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKD=
t:lastschrift {x} {x}	BbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OD<h?>
t:later than {x}	EJCKLe
t:laufzeit # monate	=Y]XC3
t:le : {x}	3Zc::F
t:le avant le	UL9[R7
t:le compte de	^?CG9V
t:le feste .	IMFNCb
t:le goff ⏎	DMIO;k
t:le montant ⏎	eJLLM;
t:le rogamo que	dJFKG@
t:le {x} #	G]bLA7
t:le {x} .	TCE@XQ
t:le {x} le	QaLMF@
t:le {x} ⏎	N/O[:W
t:lease : {x}	IE9LEk
t:lease begin on	KNaMGD
t:lease expir on	NOaI]4
t:lease is up	?LRMJT
t:leav us on	8E?EDl
t:leav your account	g]>HI&
t:leav your bank	eHBFa2
t:leave your bank	:iELM9
t:left . ⏎	CFHM<a
t:left : #	<KZJZ1
t:left on your	TaSNH<
t:left us on	JMFNIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	[[A?@E
t:let me have	LNIIa9
t:let me know	<N<HdG
t:let us have	lI8?Q)
t:let us know	9JQZLL
t:letter of {x}	^I>LJJ
t:libellé débit crédit	HILNKa
t:lieu de #	>dEIHD
t:liever niet ?	8HTl,4
t:limite de paiement	cA<GKC
t:limpieza parqu serenazgo	PaIHF=
t:line . ⏎	JMGNMb
t:llega hasta el	MMdIH<
t:lodg with the	NE?LRY
t:look after your	BFQL?W
t:look at your	?J?N8n
t:look for it	PGCL;a
t:look forward to	QMFIaB
t:look out for	K?9H2f
t:loonstrook periode #	JO@MKd
t:loopt af op	F1fGCG
t:loopt t m	;GS88U
t:loopt tot en	XJaQ>?
t:lr # kxd	?LYM=T
t:lugo ⏎ validità	MLcMK>
t:luis ortega ⏎	JNHOIa
t:läuft bis zum	KNsDK0
t:läuft noch bis	IM@LKe
t:límite de pago	SA?FIT
t:líquido # ¤	>CKMMe
t:líquido a percibir	DFHNKa
t:m # ⏎	LB>MCd
t:m . et	9C>MEo
t:m . on	TGdI:?
t:m . ⏎	>HOS^F
t:m n .	N@KKFY
t:m {x} ⏎	E?Y?8U
t:maak het bedrag	hHILH;
t:may use the	JOaMAI
t:me have it	FOJKd9
t:me know by	<N<HdG
t:melden sie sich	?NG=j8
t:member # #	IJ6KGn
t:member since {x}	INbKJA
t:membership has been	?KPHLX
t:mensa # periodo	aDCNND
t:merci de nous	aKAZL?
t:mese . ⏎	8F8d2[
t:mesi . ⏎	IB>FN_
t:met een jaar	HM:f??
t:met {x} .	B>?XYW
t:meter # #	HMGOKa
t:mietprei # ¤	aFNNN@
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	G2KIDa
t:minorée # ¤	hMGMO;
t:minut of the	IOMOAd
t:mit einer frist	:I[UF8
t:mo {x} do	GKHNJb
t:mois . ⏎	=8'e;a
t:mois de décembre	EGCMBj
t:monat . wir	:EFHa_
t:money in by	aOKMDD
t:monsieur ⏎ votre	HBjI=B
t:montant # ¤	K[6HGI
t:montant : #	EN9HH]
t:month . the	9JSa]6
t:month . ⏎	IB0ACn
t:month commenc {x}	BMjNN6
t:month ¤ #	j=@HHE
t:monthly service fee	>HDLMf
t:more due on	jILON8
t:mot avant le	ALGWY4
t:mot runs out	KMfNL9
t:moved out on	IO;ONg
t:movimiento de la	HKAIKd
t:mr b .	=G>LDh
t:mr t .	KILNAg
t:mrs a .	ML=NKg
t:mrs p .	MJHNKa
t:ms r .	ML?OMc
t:mump röteln #	DJAMEi
t:muss bis zum	TNA]E=
t:must be in	qK9>a)
t:must be lodg	BM[J^4
t:must be paid	aK=LAH
t:must be receiv	^J=BUB
t:must be with	AF1YQ]
t:must have it	SJ<a9K
t:must have left	9MkA3H
t:must have your	TK>]Y3
t:must pay the	BNHMGb
t:must reach the	6DGaWH
t:must reach us	KG<?XX
t:must tell us	GN:U[@
t:mutuelle des troi	HKEMIb
t:muy tarde el	E>QZ6O
t:más tardar el	Z<7TNG
t:médicaux # #	<@aKHF
t:ménage de #	X@CMGR
t:müssen nicht tun	?a?EFU
t:n # #	BCBF@l
t:n # ⏎	a9[E6J
t:n . #	CNPH?_
t:n . osei	XD>ILL
t:n º #	/4PHCd
t:nach den ferien	<H:G7p
t:nachzahlung # ¤	l4?D?O
t:nata il {x}	JK>N6l
t:nato il {x}	IK=M;k
t:nd payment on	gENOL@
t:need it by	kNBG:@
t:need to be	PJf?Q*
t:need to know	DJ[b9@
t:need to pay	GJ?IEa
t:net # days	eJHMH;
t:net # ⏎	k@SJ:8
t:net pay #	.:_MGg
t:net à payer	RO>KBR
t:netto # ⏎	3<MJEn
t:netto ¤ #	79FMMj
t:netto ⏎ #	DJcFCB
t:new balance ¤	oMOJI2
t:new day ⏎	GLIL=h
t:new york ny	fCNOL;
t:next bill date	[EdKG5
t:next check up	:F:KbM
t:next inspection due	=CgDB5
t:next meter read	CGJN:h
t:next payment due	TZ<IBK
t:next scan is	3FFLQ]
t:next schedul read	;@@GCk
t:nicht . ⏎	>K8HVZ
t:nicht bis zum	RNA]J@
t:nicht tun .	DaBWD@
t:niet betaald .	hLMLJ9
t:night from ¤	DLKNJd
t:no # #	;GaL=N
t:no # ⏎	BDWI@P
t:no . #	FCdCKN
t:no . :	=KGMKi
t:no : #	4H:J9}
t:no cs #	BLJNMc
t:no earlier than	:NbB5]
t:no hard feeling	8K>jV8
t:no later than	Z?EaT>
t:no longer be	@LUMIO
t:no más tarde	aHDL[?
t:noch # ¤	TD>EAU
t:noch bis zum	=Ga@2V
t:noch bis {x}	EG=KAm
t:nog niet betaald	cLBKHD
t:nog te betalen	L:BLLY
t:nog tot en	FMhZ<-
t:non oltre il	TDEW;S
t:noon on {x}	UNBY;X
t:normally ¤ #	GNGNKa
t:not a bill	EI@MDf
t:not for you	GL<o3?
t:not have to	6M>GDj
t:not later than	OEP9VN
t:not paid by	SM@LJS
t:not receiv it	>NMNJd
t:nota # #	O@NOOT
t:nota di credito	GJLOMa
t:noth to pay	4FDM?r
t:notice . ⏎	Ra9J5Q
t:notice date :	IMHHJa
t:nous au plus	7L3gIF
t:nous avant le	6L8[V>
t:nous avon bien	EHIJ@e
t:nous faire parvenir	cGLGHB
t:nous vous remercion	aKDCZ9
t:now ¤ #	LA[Eb8
t:nr . #	'>aDKa
t:number # #	gGOIE@
t:number # ⏎	^CUK;F
t:number . ⏎	;MBNLj
t:number : #	PHHJ@X
t:number ending #	AKLNIb
t:nur # ¤	BJ8H;k
t:nur noch bis	9Fa>9T
t:nur vom {x}	KN@NLd
t:nº # #	>DHNNe
t:né le {x}	?KULGS
t:o # #	YI:JAU
t:o . box	GJ>JIe
t:o b .	EM5LIm
t:o por transferencia	WG@FFU
t:of # %	RINJ:S
t:of # :	aH9LCN
t:of # is	VL8MIS
t:of # minut	9G>MEm
t:of # month	HMjMM;
t:of # on	8b;NMP
t:of # was	GCJONd
t:of # will	UB9MD[
t:of # ¤	_6BMNI
t:of # ⏎	p<FC/?
t:of birth :	JMDNIg
t:of birth {x}	JODOKb
t:of chf #	cMOOO=
t:of each month	:a=LHU
t:of eur #	dNMNGA
t:of expiry :	LNdON=
t:of expiry date	IHgM@8
t:of inspection :	MOEOMa
t:of r #	]W>KAD
t:of rs #	JaMJ>Q
t:of rs .	SU;I^B
t:of service :	HObMJ?
t:of the month	bBEEDJ
t:of the old	JNcN<F
t:of the season	<NETC_
t:of this notice	@MAJ[R
t:of your account	Xh=CC+
t:of {x} and	WL<NIX
t:of {x} to	[LaON:
t:of {x} ⏎	HaDNHJ
t:of ¤ #	VTJG=U
t:off if paid	=JJLLd
t:off on {x}	=E@J<r
t:off when you	JMANNb
t:off your card	LV6D=Z
t:offen # ⏎	<??LEf
t:offen . ⏎	hEXI=:
t:offic are clos	CNGNJb
t:office by friday	eOI?3Z
t:office no later	SN@W:S
t:office of the	=L>L>o
t:og link ⏎	DMAKaL
t:ohne abzug bis	aNLJKB
t:om # uur	AB<KHd
t:om te weten	HIHACc
t:omschrijv vervaldatum voldaan	=LLOMe
t:on . ⏎	W@@JB^
t:on : {x}	FI@G(k
t:on account #	a=OPPI
t:on account for	eLNOKA
t:on account ¤	aENNHF
t:on file :	=AIMLa
t:on its way	4ZCL<d
t:on or about	@YAL<b
t:on or after	*SDE@s
t:on or before	a<LaGA
t:on or just	QR>GEQ
t:on our account	bMMNM?
t:on sale until	LNDLEb
t:on the back	_A?K>L
t:on the day	TGBL@W
t:on the first	q5;IA9
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM?LZN
t:on these date	fEKOL=
t:on your account	?9gJ@I
t:on your bill	VaEON>
t:on your card	21aE6b
t:on {x} .	J6POVS
t:on {x} :	GFSL@Y
t:on {x} ;	L=1?U_
t:on {x} and	QPTI-W
t:on {x} at	@ETGOY
t:on {x} for	PK5_;Y
t:on {x} or	BKGILd
t:on {x} so	aI]J3A
t:on {x} to	D@nNF6
t:on {x} will	RC]M?J
t:on {x} with	7IaLBF
t:on {x} {x}	RW9K>W
t:on {x} ¤	]F^MM5
t:on {x} ⏎	FU]8QB
t:on ⏎ #	-;NLCn
t:one line .	JMGNMb
t:ontvangen ¤ #	:CEILg
t:ontvangt ¤ #	:ILLKf
t:op je salari	GmGF=4
t:op onze reken	bD=E<O
t:op uw reken	66UEHb
t:op {x} .	g6&2^F
t:op {x} en	NXXPO?
t:op {x} {x}	XCBL;_
t:op {x} ⏎	W?V4Y@
t:open balance #	;JIMGk
t:open balance ¤	:GJOOg
t:open ¤ #	_GFK@F
t:opzeggen kan tot	FK:g8P
t:opération débit crédit	EDIKGf
t:or after {x}	HNXL:[
t:or before {x}	OB1<4d
t:or just after	MR>HGT
t:order # #	HJHOGe
t:ore # :	GJPX;P
t:ore # del	>AfABG
t:ore # ⏎	<FHE0l
t:other ¤ #	g?INH@
t:our account by	gKFFC=
t:our hand by	QLK[=K
t:our record show	NLbL[8
t:our ref :	CLINLb
t:our ¤ #	R=>MNV
t:out . ⏎	CL?LSb
t:out for the	WB<K;[
t:out in balance	DIINKe
t:out of date	DKoNI1
t:out of service	MO?OMc
t:out of the	3HJDo5
t:out of use	;G1IEm
t:out of your	Mh4GHB
t:out on {x}	aFDDY?
t:out paid in	BEOPOa
t:overzicht gezin bakker	=LLOMe
t:overzicht van uw	W5DLKW
t:owe you ¤	2JHLHo
t:owe ¤ #	fAFHFB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	^9FD[(
t:p # #	AJCNMe
t:p . a	<BaD@J
t:p m .	T>6cYB
t:p o .	GJ>JIe
t:p s .	?DIN@i
t:paga entro il	gHKMI=
t:pagabile fino al	kK;C?5
t:pagar # ¤	aW;B>7
t:pagar ante del	TABK9a
t:pagar ¤ #	X[;IF6
t:pagare entro il	aIFI>L
t:pagare entro ⏎	l@MON7
t:pagare ¤ #	[8D>HT
t:page # of	RA"H>g
t:pago # ¤	IaOOP6
t:pago de ¤	e=KOKB
t:paid . ⏎	bL:KX<
t:paid by :	bOKON<
t:paid by card	;<FICl
t:paid by the	1NENJp
t:paid by {x}	_GXG@B
t:paid for by	JNDM>]
t:paid in advance	dO@H5P
t:paid in balance	BEOPOa
t:paid in full	AGhJBC
t:paid into your	>IJNNe
t:paid no later	aNKJI@
t:paid on or	eNIILA
t:paid out paid	BEOPOa
t:paid to you	0J8JDx
t:paid up to	=NmIH6
t:paid with thank	?NKOLb
t:paid you owe	ANNONa
t:paid ¤ #	&=RI:v
t:paid ⏎ #	P>ELHT
t:paid ⏎ balance	wNOPO*
t:par carte le	>F8I>l
t:par mois .	<<-a6m
t:para el ascensor	bIMJJ>
t:para el tejado	bHLLL?
t:para el {x}	CE8EYR
t:para evitar la	[L>aC9
t:parent portal .	bBKMKD
t:parqu serenazgo total	PaIHF=
t:part and labour	=LXHDO
t:part due date	c?MOGA
t:part eur #	bLDNHI
t:part {x} ⏎	X@8GCP
t:parvenir avant le	SN=PPN
t:parvenir pour le	SHJN3a
t:pass on to	?LGOCh
t:pax s ⏎	INLOHa
t:pay # ⏎	/:aNGe
t:pay : ¤	s>OOG0
t:pay as follow	r@KNL2
t:pay at the	iMKM=>
t:pay by :	fEGM_3
t:pay by {x}	DHIKbI
t:pay no later	mLJFI:
t:pay on or	jHHLN<
t:pay period :	FMGOOa
t:pay period {x}	<E>MJp
t:pay the first	QaOOM8
t:pay this amount	iGBKF;
t:pay this by	dNLNM<
t:pay within #	>HdMFY
t:pay your premium	ZMfOJ5
t:pay ¤ #	fB>H=I
t:payable au plus	wMJFG+
t:payable by you	vHKNB*
t:payable by {x}	;I^N@_
t:payable in two	aKLNJ8
t:payable to you	*FCLEs
t:payable ¤ #	[8DL>U
t:payer # eur	j?FAC9
t:payer # ¤	NP=C<T
t:payer # ⏎	Q7:LFY
t:payer au plus	VGHB<W
t:payer avant le	];=DBO
t:payer pour le	T=GH]L
t:payment . ⏎	aGGNMF
t:payment : {x}	AGGNEc
t:payment : ¤	n<OON5
t:payment date :	4FMONm
t:payment due :	F2@K@a
t:payment due date	Q/DKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	LbFNF6
t:payment must reach	BIF5/g
t:payment of #	aHLOJC
t:payment on account	o6LMF9
t:payment on {x}	JDCMCb
t:payment to you	,?FKDw
t:payment will be	6]DMC^
t:payment ¤ #	Bd?F<M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLFLKA
t:penalty ¤ #	qEKNG4
t:pendiente # ¤	jAFJD;
t:pendiente desde el	[GFK?R
t:pension ¤ #	5;JKMm
t:per altri #	G[YF?D
t:per child .	KMKHaB
t:per la disdetta	EJ=eI=
t:per lastschrift {x}	AbILL?
t:period : {x}	=HaG@M
t:period from {x}	MOjNM7
t:period of #	DNaNJH
t:period {x} to	T=aFGC
t:period {x} {x}	X?6KLZ
t:periode {x} t	MN?KLe
t:periodo de facturación	EN>NLe
t:periodo facturado :	<JLNNf
t:periodo in corso	G@SNER
t:periodo voluntario :	aF8HHK
t:periodo {x} al	FLDNMc
t:pièc et main	ACnD83
t:più tardi il	QCAPa>
t:plan ¤ #	La>ZBD
t:plazo de ingreso	lJIKM7
t:plazo de pago	]IDL_<
t:plazo hasta el	mKAG?3
t:please bring the	YMJMc4
t:please ignore the	3MEM@o
t:please let us	nNDM;>
t:please pay :	eIONO@
t:please pay as	r@KNL2
t:please pay by	eDKKV9
t:please pay it	]K]NJ?
t:please pay the	p^MNH)
t:please pay within	6JfOM_
t:please pay your	fHeOH0
t:please return the	XOKIY=
t:please send us	cKJILI
t:plot # b	@K6LGo
t:plus tard .	JFDMFd
t:plus tard le	O?GTNP
t:pm on {x}	;J<Z=e
t:policy effective date	DM2JLo
t:policy expir on	KOaOH@
t:policy hp #	KK=LMc
t:policy no .	9KFMKg
t:policy period :	LLaHFB
t:policy period {x}	XMrLM,
t:policy start date	IOaNHA
t:policy will be	VH:FKd
t:ponerse al día	kE<C:?
t:por # ¤	;H:j?@
t:por escrito hasta	IK<STP
t:por su banco	aP>B>F
t:por ¤ #	4X=DbF
t:portal . we	bBKMKD
t:pos leistung zeitraum	DJcFCB
t:post detail amount	JMKOIa
t:post to you	?LZJ8V
t:pour # mois	@B4_C]
t:pour la période	FMKONa
t:pour le {x}	[<>D^@
t:pour un an	8QSR>T
t:precio garantizado hasta	BLPA9Y
t:premie ¤ #	9HZ_FH
t:premio ¤ #	;6EKMo
t:premium ¤ #	RYZDB;
t:prend fin le	<EgFBA
t:present cover runs	LOdOO<
t:prestation période montant	CHLONa
t:preventivo # approvato	hBIND;
t:previou balance ¤	6BMMKk
t:price of #	CMCLAb
t:price of one	EM?MAf
t:price ¤ #	cQaUI4
t:prima . ⏎	KK>JCf
t:prima rata #	H:ILLa
t:prise d'effet :	AHcMDD
t:prochain prélèvement :	aIFJ@K
t:prochain versement :	9:DM<l
t:prochaine facture vers	IGLMHc
t:promoción válida del	KNANMb
t:property tax ⏎	nMJMI0
t:prossima consegna cialde	KKEMCd
t:prot . #	GHFOLc
t:prélevé sur votre	JcOOO>
t:put it right	aNIL?H
t:période : du	JW;NL[
t:période du {x}	JK8NLn
t:période montant ⏎	CHLONa
t:póliza hogar #	FB:MNl
t:quarterly tax ⏎	iINNJ7
t:que vous avez	CF@I=g
t:quota ¤ #	9AZIIa
t:r # #	kC>C.D
t:r # ⏎	SL?F6[
t:r . adeyemi	4lHID6
t:r . ⏎	.B7JVZ
t:r l .	AJDNKi
t:raccomandata a r	DIAJCa
t:rata # euro	F=KMK_
t:rata entro il	cJKKCA
t:rata fr .	KbINL;
t:rata scadenza importo	a1CF:D
t:rata scaduta il	@HJOKc
t:rata ¤ #	aHLIEF
t:rate # %	R?TIEN
t:rate # ¤	fFKLN=
t:rate of #	<JINHa
t:rate on your	8I_MJH
t:rate ¤ #	>:MKJe
t:raten zu je	hGKNI;
t:reach the secretary	?G@UbA
t:reach us .	gKAID=
t:reach us no	cNG>X8
t:reach us on	6JAHEp
t:reach you by	/I6B7v
t:read date ⏎	BFDHIc
t:receipt no .	HNJOMa
t:receipt no :	GKGOEf
t:receiv it by	>NMNJd
t:recepción o por	NGB[<V
t:recevrez # ¤	:CIHGh
t:rechnung # #	3?@KHr
t:rechnung # vom	:IINKi
t:rechnung nr .	aH4LGN
t:rechnung vom {x}	S?=KBZ
t:rechnung ⏎ fällig	r29LF2
t:rechnungsdatum {x} ⏎	Ra:E<I
t:rechnungszeitraum : {x}	R==G?Y
t:recibo de #	Q;JKL_
t:ref detail debit	EIJOKc
t:refund ¤ #	FAGG=b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	GMFNLa
t:relevé de compte	EEDKCf
t:remain balance ¤	fOOPO<
t:remain ¤ #	UH]MA5
t:remind you that	RMeKH8
t:renew automatically on	G>W@LW
t:renew for a	FODaEH
t:renew on {x}	OJ9dT4
t:renewal date :	>]Z>H>
t:renewal invoice ⏎	hCNLO:
t:rent for the	gF;J:B
t:rent this plot	FNCNLc
t:rent ¤ #	d@DHDA
t:reste à payer	KF=IJa
t:result will be	HICOIe
t:return the slip	ZN_AF:
t:return this slip	MK9]S7
t:return to you	>IDM:g
t:rilasciato il {x}	GJaJAC
t:rm # ⏎	TG;LCb
t:roll over for	AKBKMc
t:room # ⏎	>B9KeC
t:rs # .	^GDL@G
t:rs # is	eMIMJ:
t:rs # ⏎	a>/].K
t:rs . #	gG%DT?
t:rufen sie uns	?M>Dg<
t:runs from {x}	bF8GQQ
t:runs out on	LFiAL>
t:runs {x} to	]I9NL_
t:régler avant le	aG<D9M
t:régler en troi	bFGNGB
t:résiliation avant le	CLAbH?
t:rôle rendu exécutoire	HLHMCc
t:röteln # :	DJAMEi
t:s # #	;L;LIk
t:s # ⏎	aT16FJ
t:s : {x}	BKmMI2
t:s a .	?COLD_
t:s r l	FKINNb
t:s ¤ #	X4KGUK
t:s ⏎ #	iXBE?(
t:s ⏎ date	HMJIBf
t:said no .	eFQLE;
t:saldo ¤ #	P..BCa
t:saldo ⏎ {x}	DJCNMa
t:samen ¤ #	f9<EFF
t:sauf si vous	HL>aHG
t:say yes by	>I;BXX
t:sc # ⏎	<JQMIX
t:scadenza importo ⏎	a/CE:K
t:scadenza {x} ⏎	P61FV[
t:scaduta il importo	7EKOLm
t:scan is on	3FFLQ]
t:schedul read date	<EBHHg
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	LM5OOn
t:school fees ⏎	hBOOO;
t:school office by	aOJJGC
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	]E_IG4
t:se cargará en	ZRFHC@
t:se ha renovado	cIB:a7
t:se renouvelle le	IJbEK=
t:se terminant par	B_?ADJ
t:se termine le	5=g<>H
t:se tiendra le	GH@LGa
t:second payment of	fNOPO:
t:second payment on	aEMNKB
t:seconda rata #	G@JML^
t:see it by	NIBJ;a
t:see the one	JMGNMb
t:see you on	3K?M6q
t:seguro coche vencimiento	DJCNMa
t:sehr geehrte frau	<YQCNN
t:sehr geehrter herr	;FOAPZ
t:seit # .	>KQD7d
t:seit {x} ⏎	CHcBAE
t:send it back	1JaCBS
t:send it to	UKEK;a
t:send us a	:M=[c:
t:send us the	RM>Hd<
t:sent to your	?JDN?h
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	KJJOGa
t:sera prélevée le	JhKNM7
t:serenazgo total s	PaIHF=
t:server # #	BGHNNc
t:service charge for	hHBMI<
t:service charge ⏎	CKNNNa
t:service date :	9I]D=L
t:service date s	7H^JBK
t:service from {x}	JN6OIo
t:service period :	LO9MKh
t:shall be credit	=FFMIf
t:shall commence on	DM;ILi
t:share ¤ #	cJHNI?
t:should arrive by	NHDJ=[
t:should be in	RIGI0]
t:should be with	LK=HPW
t:shut at #	aLFLAD
t:si avvisa che	LLBKBd
t:si conclude il	FGhJD8
t:si no está	WLA<b8
t:si vous le	BK@M=a
t:si vous réglez	jJJKM9
t:sich um ein	INEaMH
t:sie # ¤	nT@AG4
t:sie bitte bis	;MW[LD
t:sie haben bis	[L===[
t:sie haben zu	h6IMH<
t:sie ihn bis	aLFDY<
t:sie müssen nicht	?a?EFU
t:sie so aus	@FLMMc
t:sie spätesten am	NF?BSX
t:sie uns bis	CM9Je:
t:sie uns den	GNHCb@
t:sign and return	DN^@CX
t:sign on {x}	WJ@HGV
t:sign up by	>K>D5m
t:since {x} .	[JZHX6
t:since {x} ⏎	>KEJCe
t:sind zu zahlen	aNOPP@
t:slip with ¤	kMHM:A
t:so aus :	@FLMMc
t:so that it	aKFIR=
t:so ¤ #	f@EKDB
t:socio # ⏎	5@@BKq
t:soit # ¤	c^AD@8
t:solde # ¤	T.WBCL
t:somme avant le	fLGHG=
t:somme pour le	bMMLLA
t:son terme le	IKfJJ;
t:sort it by	gNJKD:
t:spend ¤ #	7H;K^V
t:spring term ¤	pBHM=3
t:spätesten am {x}	@H@MTZ
t:sr . almansa	bHLLL?
t:st half paid	=CHMFi
t:st half ¤	PaKNK-
t:st payment on	gEPPO?
t:start : {x}	7^L=@T
t:start again on	X=HL8S
t:start on {x}	?KZMLL
t:start {x} and	GObOGB
t:start {x} ⏎	;@[BBR
t:statement date :	GJ@NHg
t:statement date due	[GAK=I
t:statement date {x}	EFEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	?I=MHl
t:statement period {x}	IO?MNi
t:statement will be	DEANHf
t:statement ⏎ this	HM?NL^
t:statu ⏎ #	e9EHFA
t:stellplatz vertrag geschlossen	KNgIF9
t:steuernummer # #	DLGNMc
t:stop at midnight	=MSJMR
t:str . #	CK@JZ]
t:su cuenta de	5hDFBJ
t:subscription renew on	9e<^H:
t:suffit de nous	EJ;aT@
t:suit : ⏎	BAHNId
t:suite à notre	JLHNJa
t:suite à votre	IJIKGb
t:sul suo conto	6QBG@d
t:sum ¤ #	FAENIb
t:summe # ¤	pPKLL-
t:summon to appear	COCN=i
t:suo conto entro	=BHHBe
t:suo conto il	DeFND?
t:supply and fit	gKOON:
t:sur ton compte	M]EF:L
t:sur votre compte	HD?<Qc
t:számla kelte :	n8-@-7
t:séanc : #	bGBNLB
t:séjour du {x}	NM=ONd
t:t # ⏎	1?IJbQ
t:t m {x}	9<IX3b
t:take place on	4I@MAu
t:take ¤ #	El9CG;
t:taken from your	JeAMJH
t:taken off your	]YFFV;
t:tard . ⏎	JFDMFd
t:tard le {x}	aH<=:c
t:tardar el {x}	SE<V5^
t:tax code #	ENIONa
t:tax invoice #	6LMONk
t:tax invoice ⏎	,LGMAy
t:tax year ended	>NEKIe
t:tax year to	GM6NLk
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ3
t:tax ⏎ first	gLOPO9
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	lEOOM6
t:tb # #	BGDNNd
t:te betalen #	N5>JG[
t:te betalen :	b<FLIF
t:te betalen op	oDLKN1
t:te betalen voor	=H?LIj
t:te betalen ¤	bJBEGA
t:te ontvangen ¤	:CEILg
t:te storten voor	hEAJ:H
t:te voldoen ¤	l?JLF7
t:teilen sie uns	<NUEZ?
t:tejado sr .	bHLLL?
t:tell the office	9KFT=e
t:tell us before	JNEDdA
t:tell us by	:I;lD<
t:tempo fino a	ZI7D=Y
t:tempo fino al	SA8?TR
t:ten laatste op	D:LaXF
t:ten work days	6N=KJl
t:term # :	<MBNJi
t:term # month	=IREJS
t:term # {x}	CM4NKm
t:term : #	f?RG6C
t:term : due	tC=M87
t:term : ¤	qMNON/
t:term are #	gMHOK6
t:term begin :	FL6KFl
t:term begin on	@LANAi
t:term date {x}	EN?MLf
t:term of this	FLAONc
t:term {x} to	?MUMCP
t:term ¤ #	c@DK9I
t:termijn uiterlijk betalen	hAMNM:
t:termijnen van ¤	BjFLF6
t:terminant par #	B_?ADJ
t:termine di pagamento	aC;H@L
t:termine ⏎ elterncafé	DLHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LCMNf
t:thank for choos	jGBON;
t:thank for the	>ONOMd
t:thank for your	=KFN^U
t:thank you !	DIHMAf
t:thank you ⏎	OGCG<Y
t:that is by	TJ3CaA
t:that was due	[N@OKO
t:that we have	WNGJZ2
t:that you were	KOGOJa
t:that ¤ #	gDFJEA
t:the # st	nD@MJ7
t:the # th	Ua3H7O
t:the agreement is	@N>LKl
t:the agreement you	NH@NL[
t:the amount due	gOFON;
t:the annual meet	BNNO9l
t:the balance of	aHGNLE
t:the bank holiday	JG>LEa
t:the book for	?NIOh;
t:the card ending	3p?GK4
t:the card on	5W<ILT
t:the card you	9I1JAr
t:the close of	hKQI>9
t:the co op	WKBM>R
t:the date of	[KaLG>
t:the day .	GMFNDa
t:the day before	ha>K:6
t:the direct debit	9WDGGW
t:the due date	DLCK@c
t:the end of	aCT[8?
t:the first of	nO<KF8
t:the first on	GaMLBO
t:the first time	P]=KIK
t:the first ¤	]_DLI.
t:the full amount	iMILI7
t:the gate on	@LRMCa
t:the hall on	HNNO?a
t:the instalment of	Y@FJJO
t:the keys on	?IeL8E
t:the last day	1JaUTA
t:the last on	^N?NFE
t:the last time	YKaKD=
t:the lease begin	KNaMGD
t:the lease term	9J]GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	UMBD<X
t:the money in	fOLMD;
t:the new amount	89JNNm
t:the new rate	=_FOKL
t:the next one	NZ@MAQ
t:the next ¤	ZaCLK5
t:the night of	]I=G:N
t:the office clos	hM?LA=
t:the one line	JMGNMb
t:the other half	jLLMB7
t:the other ¤	h@INI?
t:the payment of	)cFNB^
t:the period :	EM<NKi
t:the price of	<H-J@x
t:the remain ¤	gLNOB>
t:the reminder dated	@NOOJa
t:the road is	RK:MIc
t:the salt road	I>>J]I
t:the school office	fNFIF>
t:the season on	;LRBEX
t:the secretary by	=G>Re@
t:the term of	>LaMKD
t:the treasurer by	lNBL=7
t:the week of	0G]K=X
t:the year #	kHEMK8
t:the year ended	HNDNNa
t:the year ending	7GXKER
t:the year to	TK9J?b
t:the ¤ #	O>/A>e
t:then ¤ #	Z:HMJU
t:there is no	NJJJ<^
t:there is noth	>G=ODl
t:there will be	?JCM=m
t:these date :	fEKOL=
t:this by direct	BiMMI:
t:this contract ends	ONeJO=
t:this lease agreement	MNCNLa
t:this letter .	RMAHa>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	:XXMHK
t:this year .	iA7GCH
t:three installment of	hMMOO7
t:three part :	>BFNLe
t:three year .	9GZEFX
t:three year and	EIaLHC
t:thu # #	IOIOBd
t:ticket for the	QLaI6N
t:tien hasta el	>K]]?/
t:tiene hasta el	]H;Z9M
t:time . ⏎	XKTF2a
t:time up to	]MATU<
t:tip : de	JJBLGc
t:to # %	CH6NBo
t:to # :	:@mL7B
t:to # am	?L>NBn
t:to # clos	;LFM_O
t:to # pm	>N]IXD
t:to # ⏎	6:7GjA
t:to an end	6GaHAN
t:to and includ	YCP[M@
t:to be clear	iNJMF8
t:to be given	aJ=H]0
t:to be hand	KHCFbF
t:to be here	dOFND<
t:to be in	cL=ZA<
t:to be lodg	WG?JWE
t:to be on	bNBMS>
t:to be paid	jG<D<A
t:to be settl	wJ:K:)
t:to be with	^J3XQ:
t:to do :	Ha?NKM
t:to end on	:JWHHQ
t:to have effect	DMcLE?
t:to have it	uLJI7-
t:to hold the	hMJOM:
t:to its end	GMlNM3
t:to keep the	YJUJ?P
t:to keep your	e>PY7@
t:to make your	BJBMEf
t:to me by	VI@SBS
t:to pay .	hFHM>@
t:to pay :	{:@MB+
t:to pay by	;cHGBU
t:to pay in	ZaIMK8
t:to pay it	U;FMB[
t:to pay the	EH=I<b
t:to pay you	&MGNIy
t:to pay ¤	tL<F;4
t:to reach the	aNAIQ=
t:to reach us	gE@:a.
t:to reach you	<JCM>j
t:to renew .	GMbKJD
t:to stop it	;OHgCD
t:to tell you	MOVN?]
t:to the card	1a/J@h
t:to the end	@LBJGb
t:to the office	WNHIZ<
t:to the public	BN>NDg
t:to us by	dH/Va+
t:to you .	:KJMFe
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCPC/f
t:to you up	?O_LIJ
t:to you ¤	2DJMKn
t:to your account	,N=LEo
t:to your bank	L;RL=[
t:to your card	CLO_:X
t:to your saving	<_DNKL
t:to your visa	SY7JCO
t:to {x} :	gK?LI;
t:to {x} ¤	XaJK<=
t:to {x} ⏎	RQ0B%e
t:top it up	gBAMG=
t:tot en met	L8]XFE
t:tot {x} .	>VSIKN
t:tot {x} ⏎	a@BL@R
t:totaal ¤ #	XM7DDP
t:total # #	L68FZV
t:total # ¤	cR)?6F
t:total # ⏎	d?DLDG
t:total : #	maFH=+
t:total : ¤	HbJK8?
t:total a pagar	aN;LI/
t:total amount due	>3HLHf
t:total chf #	WhFHH.
t:total due monday	d7JNIB
t:total s ⏎	PaIHF=
t:total to pay	yAOON+
t:total ¤ #	NY.D2Y
t:total ⏎ #	MjHK?3
t:totale # ¤	VT1E]A
t:totale # ⏎	Pd<FAC
t:totale ¤ #	HN4C?]
t:tran . post	JMKOIa
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HHi>=9
t:tried to collect	DCOOOd
t:trim . #	DKIMLa
t:trip date :	BKdMH?
t:troi fois #	[ZFME<
t:troi fois .	O8LMMX
t:ttc # ¤	VO4EAP
t:ttc # ⏎	MW=KER
t:tussen {x} en	DF?IdB
t:twee delen :	n=HI>6
t:twee gelijke termijnen	LcGJ@C
t:twelve # month	=I[LLK
t:two flue swept	CKFOIf
t:two halv :	rEJMI/
t:two month before	HMd<CE
t:two year .	>HnLH3
t:u betaalt in	hFHI=<
t:u dat niet	DHQc8P
t:u dit bedrag	aIML[;
t:u ¤ #	u5<FZ2
t:uhr . ⏎	>LVFaI
t:uiterlijk betalen bedrag	hAMNM:
t:uiterste betaaldatum :	UGF<c;
t:um # monate	E[8dD>
t:um # uhr	<E8L:n
t:um ein jahr	GL@cKC
t:um überweisung bis	aKIJW=
t:und zwar bis	^>PU1M
t:under # s	YF>IAW
t:unit # ⏎	FZ8LGZ
t:unles it is	PK9dC;
t:unles we hear	1I:hR;
t:unles we receive	NH@P[L
t:unles you tell	BLBh7G
t:unles ¤ #	iM@KH;
t:uns bis zum	;F:YE_
t:uns eingegangen .	PK=LDe
t:unsere mahnung vom	IL<KKf
t:until {x} .	7XFBK_
t:until {x} and	GN=^ZF
t:up by {x}	=LCL=k
t:up on {x}	;IOMHa
t:up to #	;Lf?=H
t:up to date	_MUIC>
t:up to {x}	^B.K:a
t:up to ¤	3BKN^X
t:ursina caduff geb	LLBMMa
t:us by {x}	2FW9)r
t:us have this	kMIJ:;
t:us no later	YM:VR>
t:us on or	IM^[:7
t:us to look	=NGKdC
t:us ¤ #	f6EJEG
t:usd ¤ #	DIKNNa
t:utiliser avant le	9La>TA
t:uw aanvullende verzeker	>=T:AY
t:uw reken .	TNVHV>
t:uw rijbewij is	OOcNK<
t:v # #	CL>K>g
t:v . ⏎	HJBNDg
t:vak # nr	MOCOKa
t:valable du {x}	JLdML=
t:vale fino al	AGkB3?
t:valeur opération débit	EDIKGf
t:valid from {x}	KIcK@B
t:valid up to	HNiJK7
t:valida fino al	[KeH>4
t:validity : {x}	LNlNI3
t:valido dal {x}	LNkMH7
t:valido fino al	;J_F@K
t:value ¤ #	3BeJaC
t:valuta descrizione dare	GEHKHd
t:van uw reken	VaUJI@
t:van {x} ⏎	BKX>TH
t:van ¤ #	NECI2a
t:vehicle tax for	<KYKLM
t:vence el {x}	WJINb<
t:vence {x} ⏎	BKADDd
t:vencimiento {x} ⏎	.97BLk
t:venete c c	DKIMLa
t:verlängert sich um	BK;gG?
t:versare entro il	KDGG?]
t:versement # ¤	F8JKM_
t:versement ⏎ #	V"BKKO
t:vertrag geschlossen bis	KNgIF9
t:vervaldatum voldaan ⏎	=LLOMe
t:vervaldatum {x} ⏎	?=8GcE
t:verwachten wij op	f>LNG<
t:via roma #	=IWBg:
t:vigencia : del	EDaKJF
t:vigor hasta el	:GdF:J
t:viré sur votre	E4LNLl
t:visa b a	IGDLGb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBEF
t:vom {x} bis	P?V>+X
t:vom {x} ist	VO<HC]
t:vom {x} ⏎	]06?HQ
t:von # eur	U2FJGf
t:von # euro	M[?ADQ
t:von # tagen	QE=IZO
t:von # ¤	O50M9m
t:von ihrem konto	S^FIE8
t:von sech wochen	@GY@GW
t:von {x} bis	<MVKFQ
t:voor het eerst	;eCFAI
t:voor {x} ⏎	GA:L;j
t:voor ¤ #	+<LYTa
t:votre abonnement est	<?e9FQ
t:votre abonnement se	@KcTF9
t:votre banque a	C>GMIg
t:votre carte d'identité	JJRJ]=
t:votre carte de	KFeMID
t:votre charge #	cJIJK?
t:votre compte :	0hB=_8
t:voucher due amount	w;KNL(
t:vous avez jusqu'au	^I5Ia,
t:vous recevrez #	:IJHHf
t:vous remercion de	aKECZ9
t:válido hasta el	CMHD@a
t:vóór of op	_CYG5D
t:vóór {x} .	9A[BMU
t:w e f	MIWL?P
t:want to renew	RMfRC;
t:want to stop	BM]X:Z
t:was approv on	OOANMa
t:was cancell on	NO:LNh
t:was paid in	DNLONa
t:was servic on	;LjN>7
t:was taken on	IDHOKe
t:was ¤ #	?^8J@Z
t:water will be	GJ>NKe
t:water ¤ #	F>KMKf
t:we are clos	;L_KDL
t:we ask for	kFCK6A
t:we can hold	gI7C5Q
t:we close on	PM?^S=
t:we confirm that	DNEONa
t:we don't charge	bBKMKD
t:we got your	;KIOIf
t:we have it	KI6?Z[
t:we have not	>NMNJd
t:we have written	DMHMKd
t:we have your	lJKI;D
t:we hear from	)E+fNN
t:we hebben uw	FHME?a
t:we hope to	ZKHK<O
t:we look at	INDOFb
t:we must have	QF,iJ8
t:we must receive	_NJRI@
t:we need it	]KI[::
t:we need the	_ME[O5
t:we need to	QHPXN;
t:we need your	IF:Jn4
t:we owe you	1GEMKp
t:we receiv your	<KNOMg
t:we set off	TCHG>a
t:we tried to	BBNOOf
t:we will collect	OfELJ6
t:we will pay	3HMMNm
t:we will send	9KKNIi
t:we wrote on	DKKONa
t:we'd be grateful	fMLLE:
t:we'd like to	@MELOX
t:we'll take ¤	Jf?KM4
t:we'll try again	SFHK?U
t:we're chang our	@M?MJh
t:week . the	?HKOKd
t:week . ⏎	XIBK=R
t:week of {x}	GNbOBC
t:wenn sie nicht	BIo:@9
t:went out on	JB<LIh
t:what is left	d[@MG4
t:when you spend	JMANNb
t:which must be	aMCLX7
t:which was due	GOCNMa
t:which would have	?NONLa
t:wij hebben uw	AD9ACh
t:wij ontvangen dit	cJKLCA
t:wij schrijven dit	;cNNNC
t:will be added	TW;MDU
t:will be at	4GYLaL
t:will be charg	#vFP>5
t:will be clos	=FRLC[
t:will be collect	<[AL@P
t:will be credit	>BAOMh
t:will be debit	]T2JBL
t:will be hand	7J?NIm
t:will be held	<KHN^K
t:will be in	+<WG-i
t:will be made	8HKONj
t:will be mail	@J9C]P
t:will be off	?GLJ?b
t:will be on	'4CH[[
t:will be out	FJEOHa
t:will be paid	C?:MIg
t:will be post	AL=MBg
t:will be put	h=@ME=
t:will be ready	@G=N]O
t:will be releas	@F?NCh
t:will be renew	HG1IKq
t:will be sent	UBGM@X
t:will be shut	;K8MFp
t:will be taken	aa5K?:
t:will be with	DKJNId
t:will bring it	=LJN<j
t:will collect ¤	]UGNM;
t:will expire on	6D<KfQ
t:will go to	O>?N@_
t:will leave your	>e>GJF
t:will no longer	;IcJED
t:will pay you	7KMONi
t:will reach you	=M=KIg
t:will renew automatically	H?Y@LU
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODa
t:will take ¤	+YILOa
t:wilt u dat	LOEe<K
t:wilt u dit	TJNLa@
t:wind up on	>JaKCK
t:winter storage ashore	GKGOJc
t:wir am {x}	4KVF>a
t:wir bitten um	JFA>^P
t:wir buchen den	aLMNN=
t:wir buchen ihn	3gHLKB
t:wir das geld	]C;>HV
t:wir ihnen :	EI=E=j
t:wir würden dann	EGLKKa
t:wir zahlen sie	@FLMMc
t:wir überweisen ihnen	4IMNJk
t:wird der beitrag	aJGMLD
t:wit ⏎ uw	MIBJKb
t:with a card	qF8>?3
t:with effect from	7AZDCS
t:with me by	fOEL@=
t:with the employer	MN@OLd
t:with us by	[F]WA"
t:with us on	SMeL@;
t:with you by	+H.E:|
t:with you on	?K:M_L
t:with ¤ #	Z=JK1a
t:within # days	]AJFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,HAKt3
t:work ¤ #	Y?IKBO
t:world book day	DK<LZT
t:worth ¤ #	=C]NJO
t:would have been	9MMNKh
t:write to us	=L@bOC
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	<G@LGj
t:x # ¤	_[AKK>
t:x # ⏎	a:FF:O
t:x ¤ #	;a]IDF
t:xxx xx ⏎	MLGOGc
t:y el {x}	4BUKWU
t:year # n	XD>ILL
t:year # ⏎	[DB<f:
t:year . it	>JgNI;
t:year . the	<?aI>W
t:year . your	?EWX?N
t:year . ⏎	+G7WHp
t:year unles you	DCAeBE
t:year {x} to	6L0LJy
t:yearly in advance	CKNNNa
t:york ny #	fCNOL;
t:you . ⏎	U9NRBR
t:you : ¤	A=HMEb
t:you any more	LOSd<B
t:you are requir	aHaCA8
t:you asked for	GMJOJa
t:you asked on	AK7KBo
t:you at the	,JULY[
t:you book by	4NBHPd
t:you by {x}	8E2OeM
t:you can still	ALQK9Z
t:you chose to	=KFNKg
t:you do not	)K5dGj
t:you down for	?NOKVL
t:you for the	FGTL<[
t:you for your	TG?LYM
t:you have #	RLeJA4
t:you have a	5H2]Xa
t:you have not	JN]H@M
t:you have the	SDM>2Y
t:you have to	UJN9a1
t:you have until	]G>bS4
t:you let me	aOHGR?
t:you may use	JOaMAI
t:you moved out	EN;NJg
t:you must have	7Lp=.=
t:you must tell	FN9R^>
t:you need to	gaI@I5
t:you on {x}	DLaF3[
t:you order by	CNFK?f
t:you owe by	bOOOIB
t:you owe us	hMIKB;
t:you owe ¤	eAFIHC
t:you paid on	4NJNEj
t:you paid with	@L=LEg
t:you pay by	T]NNO6
t:you pay the	]KIG_7
t:you should see	7LINHg
t:you sign on	NH@NL[
t:you sign up	ENHI=d
t:you sort it	iLJL=7
t:you spend ¤	CLFMaE
t:you tell us	AYAcCE
t:you that the	UN=J=c
t:you through to	=MTICT
t:you to pay	PT@HBU
t:you told us	HNBKFf
t:you up to	_IUE?=
t:you want to	OLcb=;
t:you will be	T=aJED
t:you will have	3JWK?j
t:you wish to	UKhP:9
t:you ¤ #	07/D9{
t:you'd like to	]GX[;D
t:you'll be paid	0DDNLr
t:you'll have the	8OULCb
t:your # month	?DjIH<
t:your account :	=^GLIP
t:your account by	=U<?S_
t:your account on	aP4@BN
t:your bank account	/aVMRJ
t:your bank as	:gNON:
t:your bank by	2E@J2v
t:your bank on	aZ7IC9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	N:6C9a
t:your card on	YQDO;K
t:your card will	aWKLJ7
t:your check account	7XHOMW
t:your contract ends	OOeFN=
t:your current account	[@CMDW
t:your driv licence	OOfON;
t:your first aid	LMFOGa
t:your form of	GMGOJb
t:your free month	^?2RC_
t:your free trial	BYfLK7
t:your hygienist visit	SNHOb@
t:your instalment are	kHKNF:
t:your instalment of	;JNOOf
t:your lease is	XMaOL=
t:your letter of	MN@NLe
t:your membership runs	OOjJN9
t:your new plan	<jDML5
t:your next bill	:>INHl
t:your parent portal	bBKMKD
t:your payment of	;?DELl
t:your plan renew	=MWYAH
t:your policy expir	OOaGZ@
t:your policy renew	;IPLNU
t:your policy runs	MOaOO>
t:your policy will	aG=AJ[
t:your premium by	ZMfOJ5
t:your premium of	BJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>MK=
t:your state pension	GJFNFd
t:your student loan	JKTL?U
t:your subscription renew	8h9]H8
t:your tax return	4LDIcO
t:your visa ⏎	MLbON<
t:your wage on	i4?K;@
t:your yearly plan	9aE^BL
t:your ¤ #	W1XF5N
t:zahlbar bis {x}	V?AH;_
t:zahlen # ¤	fLMLL=
t:zahlen : #	aNOPP@
t:zahlen sie bis	_JYH<A
t:zahlen sie bitte	hMNKE>
t:zahlen sie so	@FLMMc
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@H=MFn
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	aLGNLA
t:zo {x} #	IKCN>j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNRN?Z
t:zorg dat het	kEIBD5
t:zu # %	9K6AHm
t:zu je #	[@FLGN
t:zu rechnung #	;IIMKg
t:zu zahlen #	mIFAE5
t:zu zahlen :	aNOPP@
t:zum {x} .	6;a?-f
t:zur kraftfahrtversicherung {x}	fDFKG=
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	GLFKaB
t:{x} ! ⏎	TC<GSR
t:{x} # #	<TE@bQ
t:{x} # :	?5W=ZL
t:{x} # am	6G9JYZ
t:{x} # b	DKcNI@
t:{x} # h	7CQB'r
t:{x} # m	eH:M?B
t:{x} # pm	EH;M1p
t:{x} # to	HK:IOZ
t:{x} # u	?KEL/s
t:{x} # uhr	N7d:V;
t:{x} # uur	HLaJ;O
t:{x} # ⏎	JMD@<d
t:{x} . #	Vb/J4A
t:{x} . de	@VdJD?
t:{x} . el	;aP<>R
t:{x} . first	c;9G/L
t:{x} . from	7g5L@H
t:{x} . if	"AQ?dl
t:{x} . il	FEhI:?
t:{x} . it	AHVO5U
t:{x} . la	2LTB2e
t:{x} . no	A]>AAZ
t:{x} . on	JYXH>L
t:{x} . pay	pMILH-
t:{x} . please	QLW>DZ
t:{x} . se	>bCOV=
t:{x} . si	WIQ_G4
t:{x} . to	[?;aGG
t:{x} . we	VDVC<M
t:{x} . we'll	3G:G[[
t:{x} . you	_G9ZLT
t:{x} . your	S:<H3c
t:{x} . ⏎	:49=al
t:{x} : #	D*7@Z_
t:{x} : paid	kOOPO6
t:{x} : ¤	T;)E@[
t:{x} ; the	fDTJ:=
t:{x} ; ⏎	5T::2n
t:{x} a {x}	h?7KAA
t:{x} ach deposit	8JOOPi
t:{x} al {x}	R<@M"f
t:{x} and ending	XHjNM3
t:{x} and ends	KNpNJ0
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=K:K:q
t:{x} and the	WC+J/b
t:{x} and then	cKIN]?
t:{x} and we	bFBI<E
t:{x} and your	@K1L]h
t:{x} and {x}	.?0>?|
t:{x} and ¤	_D@NMI
t:{x} at #	5BT:S_
t:{x} at the	RHFL6]
t:{x} au {x}	MX2?WV
t:{x} bei uns	CMJOIb
t:{x} bis {x}	CS.K8e
t:{x} chf #	2>_EGL
t:{x} date :	?LAOJf
t:{x} date due	pMIMC0
t:{x} do {x}	HLJNKa
t:{x} due date	mLJNK4
t:{x} e il	AE;L@k
t:{x} et le	Sb5GS?
t:{x} for ¤	;NFaJL
t:{x} from #	ALHMDa
t:{x} hasta las	HNiJI7
t:{x} mrs l	KLBOMb
t:{x} ore #	2C>>#|
t:{x} pagato il	;MJOOg
t:{x} r #	6DCNJo
t:{x} rt #	EIINKa
t:{x} seguro coche	DJCNMa
t:{x} so the	5MLNCm
t:{x} t m	"EI<0k
t:{x} to #	EBrNN/
t:{x} to friday	EN>MIh
t:{x} to {x}	^3;DOV
t:{x} tot en	7EE@Nd
t:{x} tot {x}	aHCL=P
t:{x} und am	YFBK:X
t:{x} up to	?MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UCEN@[
t:{x} y el	HX=J6_
t:{x} y la	YT?F>O
t:{x} {x} #	4X/I&q
t:{x} {x} .	6_LDCW
t:{x} {x} :	JL?N?k
t:{x} {x} and	UO:KAV
t:{x} {x} to	DN<MIj
t:{x} {x} y	K?7E]P
t:{x} {x} {x}	M|"=/2
t:{x} {x} ¤	F6>MIb
t:{x} {x} ⏎	-dpX";
t:{x} ¤ #	LMUDbD
t:{x} à #	ZCSG6Q
t:{x} ⏎ #	sYQC"1
t:{x} ⏎ ablauf	;DEIEa
t:{x} ⏎ account	GKAMFe
t:{x} ⏎ annual	4FDK;q
t:{x} ⏎ au	=ClI96
t:{x} ⏎ aufnahme	MMBOLc
t:{x} ⏎ balance	dIJNG?
t:{x} ⏎ behandlung	JMDNKa
t:{x} ⏎ bill	DL=LGj
t:{x} ⏎ caduca	GKiMH9
t:{x} ⏎ canone	>?IMLi
t:{x} ⏎ collect	Q;:J]P
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ cuota	l4CNN8
t:{x} ⏎ data	?6[K=[
t:{x} ⏎ date	Y<UV8E
t:{x} ⏎ del	KO@OLd
t:{x} ⏎ deposit	ZD@MHR
t:{x} ⏎ dernier	9KaPP=
t:{x} ⏎ die	?C9D2s
t:{x} ⏎ disdetta	HK;W=_
t:{x} ⏎ due	V4aD@E
t:{x} ⏎ einddatum	CAlG>8
t:{x} ⏎ einde	GIdIG@
t:{x} ⏎ el	:F8>9p
t:{x} ⏎ ende	6@BF:c
t:{x} ⏎ ends	BHIG/_
t:{x} ⏎ expir	DI|KD%
t:{x} ⏎ expiry	KLdNL;
t:{x} ⏎ fecha	[:gH*8
t:{x} ⏎ fin	U@S?7M
t:{x} ⏎ final	aBGNKB
t:{x} ⏎ fine	:FhJB<
t:{x} ⏎ first	7BPJZM
t:{x} ⏎ for	AL?NHh
t:{x} ⏎ friday	AJHMAh
t:{x} ⏎ fällig	V1UE/N
t:{x} ⏎ fälligkeitstag	S>?HAV
t:{x} ⏎ garantía	AJeMD@
t:{x} ⏎ geldig	KMlKI5
t:{x} ⏎ gültig	ILmHE3
t:{x} ⏎ hasta	6LeA>F
t:{x} ⏎ if	IMS;VL
t:{x} ⏎ ihre	@LCLGd
t:{x} ⏎ instalment	oENOO4
t:{x} ⏎ invoice	;MLONi
t:{x} ⏎ kündigung	HM;e@@
t:{x} ⏎ la	U>MC6[
t:{x} ⏎ letzter	1TLY;Q
t:{x} ⏎ loopt	GIeJI;
t:{x} ⏎ new	Wa0KAM
t:{x} ⏎ next	>OQBWK
t:{x} ⏎ notice	FLBCJg
t:{x} ⏎ nächste	8NFDd>
t:{x} ⏎ ouvert	NNFNIa
t:{x} ⏎ paid	3K?ICq
t:{x} ⏎ pay	fJDLKB
t:{x} ⏎ payment	k5ILC<
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	NN>MNd
t:{x} ⏎ please	YNJI[=
t:{x} ⏎ prochain	;=aBTC
t:{x} ⏎ prossima	9=BL_M
t:{x} ⏎ próxima	7=TIi6
t:{x} ⏎ próximo	.R2D7g
t:{x} ⏎ période	KMCKKf
t:{x} ⏎ rata	_:CONL
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	AILOOd
t:{x} ⏎ scade	.<uK16
t:{x} ⏎ scadenza	]IP==;
t:{x} ⏎ second	[>EJ6V
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINFc
t:{x} ⏎ summer	_J>MCV
t:{x} ⏎ term	DJ:MAh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	PFgR52
t:{x} ⏎ the	F@XHUR
t:{x} ⏎ to	.EsK;4
t:{x} ⏎ tuesday	,FJL5x
t:{x} ⏎ u	EG:L9q
t:{x} ⏎ ultimo	ISSO9Q
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGsHB1
t:{x} ⏎ valido	GNkIF5
t:{x} ⏎ vencimiento	FKaD-N
t:{x} ⏎ vertragsende	IEq>E2
t:{x} ⏎ vervaldatum	48>KDj
t:{x} ⏎ vigencia	FNgLH<
t:{x} ⏎ we	?CaH@R
t:{x} ⏎ you	VF6UOW
t:{x} ⏎ your	3FaK:O
t:{x} ⏎ zahlbar	VaDFH<
t:{x} ⏎ {x}	Gu(A*2
t:{x} ⏎ ¤	TV7FFI
t:{x} ⏎ à	]Ih952
t:{x} ⏎ échéance	I0YG?N
t:{x} ⏎ último	NEA?Ea
t:¤ # !	;J@K8k
t:¤ # #	E,]IIX
t:¤ # .	dJ;I&V
t:¤ # :	mY<XB-
t:¤ # af	:dTJI;
t:¤ # and	_J0HTG
t:¤ # are	[IVJ;H
t:¤ # at	_G>LCK
t:¤ # back	3EFJ:r
t:¤ # before	eIAJIA
t:¤ # cad	BGHMMc
t:¤ # card	;=]GLU
t:¤ # cash	2A[KA^
t:¤ # charg	;FGKNb
t:¤ # clear	AJGNIc
t:¤ # come	Ja1IHR
t:¤ # deadline	>LHMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	NB7K<^
t:¤ # each	_R=F8G
t:¤ # entro	FEHI=a
t:¤ # excl	5ZDJNS
t:¤ # for	X>'PGY
t:¤ # from	ZS5><N
t:¤ # goes	NN9MJW
t:¤ # has	]EBG5N
t:¤ # hebben	FFHOMa
t:¤ # if	eE?R/G
t:¤ # in	XP/C]D
t:¤ # incl	Z^GJI:
t:¤ # is	^T6G7N
t:¤ # iva	7aWCGH
t:¤ # leav	PdGKL9
t:¤ # m	MU1JEa
t:¤ # met	O@8KG]
t:¤ # must	eKI[=+
t:¤ # niet	aGA<HI
t:¤ # no	VHI@IS
t:¤ # now	hAEOL;
t:¤ # off	B@+GDt
t:¤ # on	IaDDOP
t:¤ # one	UE8MLT
t:¤ # ontvangen	?GNNMc
t:¤ # op	BN4a6_
t:¤ # open	kMGJC6
t:¤ # or	]KHH>P
t:¤ # over	OBBG7]
t:¤ # p	8ZOUER
t:¤ # paid	>8bIXQ
t:¤ # payable	H@_LHV
t:¤ # per	MMW=>Q
t:¤ # please	mMMMF6
t:¤ # plus	SX:MGP
t:¤ # pp	EGGMCg
t:¤ # receiv	L>^JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # se	;ZECVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM?R
t:¤ # that	.CIMGv
t:¤ # this	[L>H=Z
t:¤ # through	aI<J@F
t:¤ # to	lIKZ+:
t:¤ # uiterlijk	rJLMM-
t:¤ # until	<D3MFn
t:¤ # usd	cFJMLG
t:¤ # vence	aARON8
t:¤ # voldaan	;?dNHG
t:¤ # voor	VV>JCN
t:¤ # vóór	;EILFg
t:¤ # want	TFHKb5
t:¤ # was	QP7G<U
t:¤ # when	aDEG^8
t:¤ # which	?T@D:j
t:¤ # will	>YGL@Z
t:¤ # with	Li8J=D
t:¤ # within	QJ8MCY
t:¤ # wordt	h0HLIC
t:¤ # you	7D=L:o
t:¤ # {x}	>EeDZS
t:¤ # ¤	@S-DCg
t:¤ # è	FCJNLa
t:¤ # ⏎	U[DA/a
t:¤ . das	BDE<Ff
t:¤ . er	e8HMIC
t:¤ . se	^OIPI:
t:¤ . si	XKE_E;
t:¤ . wir	HaIDFT
t:¤ . ⏎	^ZB@JB
t:¤ abonada el	:BZMLY
t:¤ al mes	4XZ?BQ
t:¤ am {x}	r>EMM1
t:¤ ante del	SDE;;Z
t:¤ au plus	cHA;AJ
t:¤ avant le	WH@?GR
t:¤ bei lieferung	dIHOL=
t:¤ en troi	J7KLLa
t:¤ fällig am	V=GOLN
t:¤ hasta el	ZGCHa;
t:¤ jeweil per	AcILL>
t:¤ le {x}	T<?^;L
t:¤ par mois	6TEG?]
t:¤ wird am	@eKNO@
t:¤ wird ihnen	AFHMJb
t:¤ {x} ⏎	LN=LLV
t:¤ ⏎ #	f9NLND
t:¤ ⏎ acompte	>EOOOc
t:¤ ⏎ auszahlung	<@AKDg
t:¤ ⏎ bezahlt	CFGNNc
t:¤ ⏎ bitte	oLLFC<
t:¤ ⏎ da	bMNHMD
t:¤ ⏎ date	Td-?EE
t:¤ ⏎ entro	Fa<1(a
t:¤ ⏎ exigible	fXHLG3
t:¤ ⏎ fecha	a,:HDe
t:¤ ⏎ fällig	WU"D5J
t:¤ ⏎ fälligkeit	U.CKCT
t:¤ ⏎ fälligkeiten	fGMNI=
t:¤ ⏎ il	cJBC>P
t:¤ ⏎ la	>W@HBY
t:¤ ⏎ le	L<NLKb
t:¤ ⏎ payable	bIJFGG
t:¤ ⏎ periodo	QA=IIV
t:¤ ⏎ plazo	Q@??@V
t:¤ ⏎ rechnungsdatum	U@GJIP
t:¤ ⏎ scadenza	K["?FU
t:¤ ⏎ se	>aHC=[
t:¤ ⏎ taux	9GfHH@
t:¤ ⏎ vencimiento	QZ>B3N
t:¤ ⏎ versement	i:CJG?
t:¤ ⏎ votre	Z8ENKT
t:¤ ⏎ vous	dKHIA@
t:¤ ⏎ zahlbar	U4GGIQ
t:¤ ⏎ à	LY<;5W
t:¤ ⏎ échéanc	bFGNGB
t:¤ ⏎ échéance	TIH?>O
t:ª rata entro	cJKKCA
t:º # #	?AIMKa
t:º b :	SE>KFR
t:º b ⏎	HMHNFd
t:à # h	T:G<UR
t:à # ¤	BO^P9Q
t:à compter du	9:NF<p
t:à envoyer avant	FJ;]NN
t:à expiration le	LKaMJ@
t:à partir du	7AO>L^
t:à payer #	WF2B7V
t:à payer au	^>GC>M
t:à payer avant	L98@?a
t:à payer le	6cFIJS
t:à payer pour	T=HHDT
t:à rendre le	<F<Hk7
t:à régler avant	_G;D:O
t:à son terme	HJjJI6
t:à votre charge	k>EGC9
t:à échéance le	;@[GEO
t:è fissata per	KFIFj7
t:échéance {x} ⏎	?F>FIl
t:établi le {x}	EK/K_d
t:último día de	bD]FI6
t:último día para	KD=iB>
t:über # ¤	N6Y>ZD
t:überweisen sie #	bLJINC
t:überweisen sie den	aGJJBN
t:übrigen termine :	GLFKaB
t:द न क	[C>F?L
t:न क :	[C>F?L
t:ल द न	[C>F?L
t:⏎ # #	Kg(E@L
t:⏎ # %	a;,C;S
t:⏎ # .	H[/G/V
t:⏎ # a	ZVPFe2
t:⏎ # b	DIkND6
t:⏎ # e	g00G;D
t:⏎ # er	_G@HGG
t:⏎ # kr	fMDLE;
t:⏎ # mo	GKHMHd
t:⏎ # more	jILON8
t:⏎ # nd	WZAG=G
t:⏎ # of	cCANN?
t:⏎ # st	Sa@I?F
t:⏎ # th	iDMON9
t:⏎ # week	7I3L^S
t:⏎ # x	CMFOKe
t:⏎ # {x}	jT"C1A
t:⏎ # ¤	}"3DE5
t:⏎ # ª	[7?J=W
t:⏎ # º	]_;H=4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	AHpME1
t:⏎ abrechnungszeitraum :	DM?MFj
t:⏎ acconto versato	AHMNMb
t:⏎ account #	ENMOOa
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLCEJd
t:⏎ art .	AFADaM
t:⏎ at the	9MHNFl
t:⏎ attendiamo il	g@IJJ8
t:⏎ attiva dal	OLDNOa
t:⏎ autopay schedul	=jAIG8
t:⏎ balance due	X>FL?M
t:⏎ balance of	CMFNKc
t:⏎ balance on	<CNOOi
t:⏎ balance ¤	mIMON5
t:⏎ bei zahlung	fONON8
t:⏎ bescheid vom	KLIMHd
t:⏎ betalen vóór	RLGJ@R
t:⏎ betrag dankend	F@MNMa
t:⏎ betreft :	GJ=OIg
t:⏎ bill date	OC4IFb
t:⏎ bill period	DM+KJv
t:⏎ bitte zahlen	iNLJB;
t:⏎ bitte überweisen	jMLMK:
t:⏎ book #	HMCOCj
t:⏎ book by	<LaI@N
t:⏎ book for	IOGOBg
t:⏎ caduca :	AGfLF<
t:⏎ can you	NOBDe8
t:⏎ cette somme	>AGEHg
t:⏎ chèque n	;LOPPf
t:⏎ clos :	=JDO?o
t:⏎ clos for	FNDO:k
t:⏎ commande du	JGFNJf
t:⏎ contract period	NNbMM@
t:⏎ corso :	<F0M=q
t:⏎ could you	jNILB4
t:⏎ cover :	JLaMIA
t:⏎ cover ends	OOaOO?
t:⏎ cover from	LL?MMc
t:⏎ cuota #	e)BMNC
t:⏎ da pagare	iKLGI=
t:⏎ da versare	lJ>FD8
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	EJ0J:v
t:⏎ data :	7:>KVZ
t:⏎ data di	1OaICS
t:⏎ date :	%M"EO{
t:⏎ date de	/AXLDn
t:⏎ date du	?_4KIK
t:⏎ date due	b@<IZ+
t:⏎ date limite	H<[YCP
t:⏎ date of	OH=JRZ
t:⏎ dated :	;JCLBo
t:⏎ datum :	7F>K,~
t:⏎ datum splatnosti	dE@E;@
t:⏎ dd :	@LEN?j
t:⏎ decorrenza :	LLBNEf
t:⏎ del {x}	9M&L=~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eNKNL9
t:⏎ den betrag	VSMML=
t:⏎ deposit of	fMMON<
t:⏎ deposit paid	>NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	eDMM?>
t:⏎ der am	DNFNJb
t:⏎ derrama #	^a8MH1
t:⏎ die erste	PLLM=a
t:⏎ die rechnung	?KMPMd
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	@MKNNc
t:⏎ due :	]K"<q%
t:⏎ due by	S<BJ2Z
t:⏎ due date	VC@FYJ
t:⏎ due on	jIDLF8
t:⏎ durata :	JMNH>X
t:⏎ délivré le	ILENJd
t:⏎ día :	8>5@ZR
t:⏎ effective :	DM=NFk
t:⏎ effective date	BK9MJn
t:⏎ el recibo	bJJLDF
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	DFFL8m
t:⏎ ende :	;F.J;s
t:⏎ ends :	H@_H?D
t:⏎ ends on	CKZJ3O
t:⏎ entro il	]?C;1Q
t:⏎ estratto conto	GEDKIf
t:⏎ exigible le	mWCID.
t:⏎ expiration :	CGiMC7
t:⏎ expire le	?EJG<[
t:⏎ factura #	@GLNKi
t:⏎ facture #	8FJLJm
t:⏎ facture du	GFLNLf
t:⏎ facture n	FHKOOd
t:⏎ fait le	@HaK>P
t:⏎ fait à	FC7G4o
t:⏎ fase #	DJ@NFk
t:⏎ fattura #	@BIMIq
t:⏎ fecha :	0;>H<~
t:⏎ fecha de	ANR;US
t:⏎ fecha límite	u>Z@G"
t:⏎ fee ¤	9KJNOd
t:⏎ fees are	gPOOO9
t:⏎ fibre #	CJFMIf
t:⏎ fin de	/?p@?<
t:⏎ final balance	eHINK;
t:⏎ final payment	F<KON]
t:⏎ fino al	=N;]7W
t:⏎ first day	7C3J6q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKj=
t:⏎ first payment	X0IMJR
t:⏎ flat #	]F0J7Q
t:⏎ for the	BN9NKm
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5?
t:⏎ fällig :	aQ;M?8
t:⏎ fällig am	dLRC27
t:⏎ fälligkeit {x}	eGKNM<
t:⏎ fälligkeiten :	aJMOIC
t:⏎ fälligkeitstag :	S>?HAV
t:⏎ für die	?IaGa=
t:⏎ geldig t	HLpGG.
t:⏎ geldig tot	KMoMI0
t:⏎ good through	@G]JIF
t:⏎ gültig ab	LJ9MJj
t:⏎ half term	ANAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNGe
t:⏎ if paid	qLILH/
t:⏎ if the	fK?J?C
t:⏎ if we	dLa?M*
t:⏎ if you	/J7UWW
t:⏎ ihnen wird	NNFN>e
t:⏎ ihr vertrag	MK9LKh
t:⏎ ihre zahlung	<KOONd
t:⏎ il corso	JLHH?a
t:⏎ il suo	<;LDaS
t:⏎ il tuo	;=]C:P
t:⏎ in data	JGFLCf
t:⏎ in de	LMEN;k
t:⏎ in force	GHaI?D
t:⏎ inicio :	IIFL8m
t:⏎ instalment #	S8KMLR
t:⏎ instalment :	f?OOO?
t:⏎ instead of	=M=LIi
t:⏎ inv #	?LLNNd
t:⏎ invoice #	FGILIa
t:⏎ issue date	RKANGa
t:⏎ it was	JNBOIe
t:⏎ it'll be	?AELFg
t:⏎ kündbar bis	;C-r:4
t:⏎ laatste dag	9EU[5J
t:⏎ las clas	FH;JaI
t:⏎ las obra	JJHMBb
t:⏎ last date	^E2Ha9
t:⏎ last day	F;ZU^?
t:⏎ le informamo	KLaNHC
t:⏎ letzte frist	lDBFV,
t:⏎ letzter tag	=FH[<U
t:⏎ line rental	@F:NKm
t:⏎ maturity date	:IdICB
t:⏎ member #	HI=MLd
t:⏎ merci de	ZJA>V@
t:⏎ meter read	HNJNCg
t:⏎ mid term	KO<NJh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	IMULf8
t:⏎ n #	AmaF?1
t:⏎ next service	=<_JLD
t:⏎ not later	oK7F66
t:⏎ notice date	EKEFIg
t:⏎ notice of	HKCELe
t:⏎ nous vous	a@C>GQ
t:⏎ nur vom	LODNMa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ office clos	6KDI8s
t:⏎ office hour	AMKOJd
t:⏎ onze monteur	KKILaC
t:⏎ op uw	H=HNMa
t:⏎ op {x}	9B4JS^
t:⏎ ophalen kan	@LA=aS
t:⏎ opzeggen kan	HL>h>@
t:⏎ our record	@KaN[@
t:⏎ ouvert le	NNFNIa
t:⏎ page #	ALAOLh
t:⏎ paid by	6GKNNj
t:⏎ pas de	SKDJ@Z
t:⏎ patient :	HLGNEf
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	q@JKK3
t:⏎ pay date	.EFMKr
t:⏎ pay period	BM@MMk
t:⏎ pay this	hNMOM;
t:⏎ pay ¤	mCJNM6
t:⏎ payable by	R;JKJQ
t:⏎ payable in	iNLMN8
t:⏎ payable on	tJLLN,
t:⏎ payable to	0FMMLq
t:⏎ payment date	:ENOOh
t:⏎ payment due	WJCH=O
t:⏎ payment must	|KKD@#
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKAKHc
t:⏎ period of	=ENHHZ
t:⏎ period {x}	<H"IK~
t:⏎ periode :	JM=MGh
t:⏎ periode {x}	IK+HIv
t:⏎ periodo :	>M0NFy
t:⏎ periodo facturado	GJKNMa
t:⏎ periodo in	KHcJK@
t:⏎ periodo voluntario	ZB9HHN
t:⏎ periodo {x}	@J.LIv
t:⏎ pick up	BF9KaL
t:⏎ plazo de	]J>KEP
t:⏎ please let	WNFI[:
t:⏎ please remit	aNKNLE
t:⏎ please return	<ND_N<
t:⏎ policy effective	HN9MNg
t:⏎ pour le	_HTHY7
t:⏎ premie ¤	?PKNOa
t:⏎ premium ¤	aEAMLF
t:⏎ prima rata	N?JMLV
t:⏎ promoción válida	JM@MLb
t:⏎ prot .	LLFOLa
t:⏎ ps :	CL;HBh
t:⏎ période :	KI:NLj
t:⏎ période {x}	IM@NMe
t:⏎ quarter #	^G@MHL
t:⏎ r #	a0OICF
t:⏎ rata #	_1DLLG
t:⏎ re :	>OJOJe
t:⏎ receiv by	=LOMJb
t:⏎ rechnung #	:IINMm
t:⏎ rechnungsdatum :	FLIMJb
t:⏎ record date	@MGNKe
t:⏎ ref :	IM@NHg
t:⏎ relevé de	@K@LGj
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>ILONf
t:⏎ ren #	;BXGDQ
t:⏎ renew by	U7e.<?
t:⏎ renewal date	7]e4D5
t:⏎ reprise des	?LFMaD
t:⏎ return this	^I=<UL
t:⏎ scade il	Tf@A'C
t:⏎ scadenza :	R8cB?@
t:⏎ se lo	6TKHFa
t:⏎ second half	aGGKGB
t:⏎ service charge	;IGMNh
t:⏎ service date	.DgB8E
t:⏎ service from	KM9OHj
t:⏎ service period	LNAONb
t:⏎ settlement date	a?BKJC
t:⏎ si avvisa	LLBKBd
t:⏎ si no	MH2HWV
t:⏎ sie haben	aMHGEJ
t:⏎ solde au	:BCLKl
t:⏎ start :	IJEM?m
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	HAeNLJ
t:⏎ suite à	?BHJFk
t:⏎ summer term	YF>KIO
t:⏎ séjour du	ML?OLf
t:⏎ tax year	GL1MKp
t:⏎ tell us	IMIfB<
t:⏎ term #	FI@LHe
t:⏎ term :	U@OI9P
t:⏎ term date	JOENMa
t:⏎ termijn #	aa>KC2
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9^C;
t:⏎ thank for	;HMNKf
t:⏎ thank you	9JGOJm
t:⏎ the balance	dNJOOD
t:⏎ the committee	VK@N<S
t:⏎ the court	;LENEk
t:⏎ the lift	IMFOJd
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL7K
t:⏎ the office	IOLOFb
t:⏎ the payment	<JNONf
t:⏎ this certificate	MOaNK?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTMaB
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN:f
t:⏎ tip :	HLCLAe
t:⏎ to be	I@PDDa
t:⏎ to reach	fLHE8G
t:⏎ to stop	@NEcAC
t:⏎ total amount	sKMNM-
t:⏎ total due	Nc@IE;
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@JcMFB
t:⏎ uiterste betaaldatum	q;KGK1
t:⏎ ultimo giorno	XD]VB1
t:⏎ unles we	_LCJa<
t:⏎ use by	=HDF5g
t:⏎ uw contract	MOcNM:
t:⏎ valable jusqu'au	=FYABN
t:⏎ valid thru	LMbMJ?
t:⏎ valid till	EMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIB
t:⏎ valido fino	FMfHF9
t:⏎ van {x}	ALUJ:Q
t:⏎ vence :	A@fLDU
t:⏎ vencimiento :	RM3BgL
t:⏎ vertragsende :	CDY?BN
t:⏎ vervaldag :	_37I?T
t:⏎ vervaldata :	aDFNLD
t:⏎ vigencia :	@DcJAD
t:⏎ vom {x}	GN4LFp
t:⏎ votre carte	H;kKH7
t:⏎ votre contrat	a;E=@Y
t:⏎ votre ligne	KJGOHb
t:⏎ vous avez	[IU9T<
t:⏎ we are	HGCJ=i
t:⏎ we can	^H;G[C
t:⏎ we have	<JCLAo
t:⏎ we hope	@LMMBd
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	7MLN_I
t:⏎ we tried	GBOOOb
t:⏎ we will	:oaE@?
t:⏎ we'll be	IMKO8j
t:⏎ we'll collect	R^MNI9
t:⏎ week of	HNKOMa
t:⏎ when :	RH;HUP
t:⏎ wij hebben	:GYED_
t:⏎ wij schrijven	>aOOOE
t:⏎ wir überweisen	7LNNNi
t:⏎ withdrawal date	f]?IG0
t:⏎ you are	SK_I%U
t:⏎ you can	RG;OUV
t:⏎ you have	bIIEQB
t:⏎ you may	JLMAg8
t:⏎ you must	OL6Fi@
t:⏎ you paid	7MBONj
t:⏎ you told	HNBKFf
t:⏎ you were	]N=NNN
t:⏎ you will	<C=NIm
t:⏎ your bill	BMFOKf
t:⏎ your bond	GLhOG9
t:⏎ your first	JB;NFg
t:⏎ your hygienist	SNHOb@
t:⏎ your last	<e?JEM
t:⏎ your membership	@IEGLa
t:⏎ your new	Y@ZOJE
t:⏎ your next	/Z:Ji9
t:⏎ your present	MNhON:
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^8<?R
t:⏎ zeitraum :	AN<LFl
t:⏎ zeitraum {x}	?J8IIn
t:⏎ {x} #	U1dG<D
t:⏎ {x} seguro	DJCNMa
t:⏎ {x} to	3AEI7h
t:⏎ {x} {x}	vg0=)&
t:⏎ {x} ¤	Z7BNLM
t:⏎ ¤ #	lc@@6,
t:⏎ à compter	GMINHa
t:⏎ à payer	L]9==O
t:⏎ à régler	b?DGBL
t:⏎ à verser	eIGH?=
t:⏎ échéanc :	bFGNGB
t:⏎ échéance :	pCYE>"
t:⏎ échéance annuelle	?;KHJ[
t:⏎ échéance du	^8LMLI
t:⏎ échéance {x}	y:;NO'
t:⏎ édité le	JMINGa
t:⏎ établi le	BG=L]O
t:⏎ último día	hD>XE8
t:⏎ último pago	<FMMMd
t:⏎ जन म	CLKMKa
w:!	O?/2No
w:%	X=S>-^
w:;	JMJHaK
w:?	~C-BH1
w:aa	6CEK>k
w:aan	T:JBMZ
w:aangetekend	EH3aCa
w:aangifte	7B9EUb
w:aankomst	@A8Ie@
w:aanslag	KB<B8b
w:aanvraag	[FS>V>
w:aanvullende	>=T:AY
w:ab	E]<NGY
w:abbiamo	7@4?9u
w:abbonamento	69OW4Z
w:abbuchen	6BHIJl
w:abbuchung	acA69'
w:abc	9EYJBQ
w:abende	7IAG6l
w:aber	U;cC0O
w:abgebucht	-u8AB7
w:abgegeben	FN3N;q
w:abgeholt	;A<L@u
w:abgelesen	;ECKGp
w:abgeschlossen	?JXJ?T
w:ablauf	I=aF+N
w:able	JIW>5O
w:ablesung	@;8J8p
w:abo	RCnBU5
w:abona	pF8;7D
w:abonada	TD@IIZ
w:abonado	+=RK@q
w:abonar	bAP>;C
w:abonará	J3=A3g
w:abone	oHKHC2
w:abonnement	EBM],a
w:abono	;1kI2R
w:about	3CT<Za
w:above	YAY?*P
w:abre	2CO@2h
w:abrechnung	=KBMIl
w:abrechnungszeitraum	?I8HCq
w:abreise	<J?L7r
w:abri	;JA<i>
w:abril	GDcNHB
w:abroad	VJ=CaW
w:abschlag	Ed@HEN
w:abschläge	GbLNN:
w:abschnitt	EK:D[Y
w:abzug	lEBGE<
w:acaba	J8{6M"
w:accept	R;JYh-
w:accepté	DIIFAa
w:acces	JDm9/8
w:accesso	MOAM7o
w:accident	IELE@^
w:accommodation	<A]EUP
w:acconto	;;KIKk
w:accord	<FHCdL
w:account	bO<KGL
w:accreditata	5?BG?l
w:accreditato	8;=><s
w:accredito	=6?I9s
w:acct	C]@NGR
w:accè	B^:K_>
w:ach	0=ELHs
w:achat	MJAOJe
w:acheté	GJENJc
w:achetée	@D:NDq
w:achterberg	aN>KIZ
w:acompt	sLBJB*
w:acompte	Q:CHGZ
w:acqua	DM_?AY
w:acquitter	sF=?@0
w:acquittée	/4IKJs
w:acros	aF5HBW
w:acta	TA?I6]
w:action	E^6AKX
w:active	>?^F?M
w:activity	@L;LGm
w:actual	7=V>6c
w:acuerdo	?I@BaN
w:ad	]=S^:?
w:addebitata	>[<J?R
w:addebiteremo	;bQUB9
w:addebito	3n:>8D
w:added	2M@C4p
w:additional	TDVE9R
w:addres	*CZ:Ea
w:adeyemi	=h7EWB
w:adhérent	IKDLHb
w:adhésion	C@HQTV
w:adjust	BMANBh
w:adjustment	;<EGJk
w:admin	P?KLM]
w:administration	QC:GDc
w:admission	SG;@8j
w:admit	6CcH6L
w:admitt	II@K<l
w:adult	>E[H9R
w:advance	k9J?2A
w:af	OtZOQ"
w:affect	<H7LFp
w:afgeschreven	TV8?IN
w:afgesloten	aB/@PR
w:afgesproken	<?pGA/
w:afreken	EM>MGf
w:afschrijv	*x=@=6
w:afspraak	CG?Bq/
w:after	UE_?<L
w:afternoon	>LDNaF
w:afterward	?DaA6V
w:ag	PI;KDa
w:again	E@I?Hf
w:against	aCPDMC
w:age	>I7I>l
w:agenc	CFAK:j
w:agence	aF[;5G
w:agency	]Bb@R1
w:agent	?BR@Ja
w:aggiornamento	0Dg<CK
w:agm	NB3@RZ
w:agre	_B]@,G
w:agree	SL>HZL
w:agreement	9DbQDP
w:agua	U6K@,l
w:ah	=EN@VU
w:ahorro	BT=D8a
w:ahí	@WZIDG
w:ai	OXSC6R
w:aid	E8b?]B
w:aids	CKaKJH
w:airline	@M?JDe
w:airport	?J9MAi
w:alarm	OED<_V
w:alegacion	BH?BiD
w:algemene	KBAKIe
w:alicante	GG=MIh
w:all	L@E?Cd
w:alla	DU[;IN
w:alle	D<4:kP
w:alleen	.@TIQX
w:allegato	gF6>OC
w:allen	@MDJ@_
w:allergi	7NEHk8
w:allgemeinen	HK@FCd
w:allo	H>aIV<
w:allotment	SI[I@J
w:allow	H=YB*Y
w:allowance	8J@JBm
w:almacén	BGDNEd
w:almansa	bHLLL?
w:aloi	@AEGAj
w:along	P@8GN[
w:alquiler	aJFBCN
w:already	2@":D~
w:als	YPTa@@
w:alta	9@?JBm
w:alten	>AZ7Aa
w:alter	@IJMHe
w:altijd	8b;HAX
w:altri	RRU?/V
w:altro	OaiO<&
w:alway	]H=Z:N
w:ambulance	ZH@MFX
w:amend	FL=MIh
w:amount	_@=E:W
w:an	Q=KF[Q
w:anche	J3DaDX
w:ancora	AI]*HY
w:ander	DXEhAH
w:andere	[BU=UE
w:anderen	6dB8LU
w:andernfall	gHK[H3
w:andrea	iE8GA>
w:angebot	@G;?[Y
w:angekommen	<I<B6s
w:animal	KKFN?a
w:anmeldung	3F,9oG
w:anneli	1aKI;Y
w:anni	84Z=JZ
w:annika	GMFN;k
w:anno	-IUbBL
w:announc	?L:NJj
w:annual	CV@JgG
w:annuale	OR=_7X
w:annuel	>SeJB=
w:annuelle	RJO9HU
w:annullato	CG5?;o
w:annulé	:;6S<m
w:annulée	9H<BEl
w:annuo	CN<MDc
w:année	+]e/PB
w:another	ATj[C7
w:anreise	:D:JcE
w:anruf	ELP^B;
w:ans	*>a:ZE
w:answer	6F,:?v
w:ante	b1JUc-
w:antelación	=CYK<U
w:anterior	1<AFAt
w:anticipo	@]ODFL
w:antigüedad	UH=>YM
w:antiviru	FMaKDI
w:antonio	EMNL;_
w:antrag	JEW0bE
w:anträge	@K=DeA
w:antwort	2I5QXZ
w:anual	PM^H>G
w:anualidad	@UUM?L
w:anulada	7>20=x
w:any	G8OEgK
w:anybody	RLaK=D
w:anyone	]J:;aB
w:anyth	X6G8dD
w:anzahlung	T?@E6Y
w:aperta	n=8A<;
w:aperti	DF@E;j
w:apertura	?J=HYZ
w:apk	47WB:X
w:app	R3^aN5
w:appareil	;KPGaF
w:appeal	?927pI
w:appear	PG4DPY
w:appel	a@<W:C
w:appli	HA[C:V
w:applica	?MRCZK
w:applicable	A@>LLk
w:applicant	8MALBi
w:application	J@;7Xa
w:apply	(Ea:UV
w:appointment	:@WAYM
w:approv	=95AJs
w:approval	?JbL?E
w:approvato	AIDM=n
w:apr	a?GE8G
w:apre	C>4Y.i
w:aprobó	?FBK:m
w:aprè	I,k["B
w:apt	:KQJ>a
w:aquí	SE;aRA
w:arbeiten	@KGL@i
w:arbeitsprei	JH>MGh
w:area	?JOM5i
w:aren't	>JIA<f
w:arequipa	?D>KDm
w:around	;JEC)p
w:arrangement	]ATH=H
w:arrear	<U5@:f
w:arrendamiento	EKmHF6
w:arriendo	AJeW?:
w:arriv	S>"@&{
w:arriva	C@d=1Z
w:arrival	Q6+Cj:
w:arrivata	RA<UBZ
w:arrivato	:GENAk
w:arrive	Q6Z;2a
w:arrivera	>>XGCa
w:arrivo	ADBKaE
w:arrivé	8G<H<p
w:arrivée	@@6GaF
w:arrêter	=K3n5C
w:arrêté	DJ;HFh
w:art	F:XKaE
w:as	URW@JJ
w:asamblea	BE7IbG
w:ascensor	VAFE7[
w:asciende	GKKOIa
w:ash	;K?L@n
w:aside	ULQK4O
w:ask	K>PE^J
w:asked	O@BH'c
w:asking	>J:;6m
w:asks	dF:Y?B
w:assegno	C9HLCd
w:assemblea	<JALP[
w:assembly	BI=KLa
w:assemblée	@H@FWO
w:assess	TC=H?Z
w:assessment	DC:9bW
w:assicurazioni	FD:JIg
w:assistant	LN9OKi
w:assistenza	KLFL?b
w:assurance	@>YT<T
w:así	EaQJ5L
w:atelier	FKTKb>
w:atención	>ABKGj
w:atm	;DHLCm
w:attach	cIBGQP
w:attend	Q=&<aX
w:attendiamo	g@IJJ8
w:attendu	oBCD[-
w:attention	;EWGVS
w:attestation	8?SIB_
w:attiva	GI]<>U
w:attorney	XLdJD;
w:auch	6>T6/k
w:auction	AD.ILn
w:auf	Y0[N+S
w:auffrischung	9?aJXC
w:aufhören	DLUa9?
w:aufnahme	MMBOLc
w:auftrag	=JQS7a
w:aug	GMINNb
w:aumento	=A5IVf
w:aunt	ZM>MLW
w:auntie	6G=JbD
w:aura	4]=GNU
w:aus	&GpW-S
w:ausgabe	9:NJ@a
w:ausgeführt	=E?MHl
w:ausgestellt	@EFI=q
w:ausgleich	]aC@:=
w:aushang	LFWE;S
w:aussi	A?KA^L
w:australia	@LNK>e
w:austritt	5B=k8O
w:auswei	AHeCW6
w:auszahlung	"02C7~
w:auszug	IJaEHH
w:author	=IAM2r
w:authority	TJgJL7
w:auto	DPHgCN
w:autolettura	<H7JgA
w:automatic	,f.A=Y
w:automatically	FLCd>S
w:automatico	>aTJ<K
w:automatische	EfBEU9
w:automática	>:6aBc
w:automático	5mDMI9
w:autopay	%r[A<4
w:autr	GAF=;e
w:autre	>JaDAG
w:autumn	I<Qa5T
w:aux	:SP7A_
w:available	O<U@=T
w:avant	T/RaX;
w:avanti	BJd>@D
w:ave	bJeLE4
w:avec	a7:>j?
w:avenue	GMIN=i
w:avis	<6G^:[
w:avise	9IPQb5
w:aviso	:9Ad/b
w:avoid	PHNbS<
w:avon	:>6EWc
w:avvisa	LLBKBd
w:avviso	GZ=;9Z
w:avíseno	6L9iO9
w:award	@>PDNY
w:away	F6NFGa
w:año	NUGi/I
w:años	MKaD3L
w:b	G7d;UG
w:baby	C>*DBq
w:bachelor	?K>M>h
w:back	1@N<lT
w:badge	J9m;6B
w:bag	?EeAFF
w:bags	<M8L;o
w:bail	A>WN4T
w:baja	97Wm-D
w:balance	U@XF8U
w:balie	hDW2?A
w:ballot	,H.EkL
w:banca	HBNF?f
w:bancaire	?EZHCX
w:banco	>aI5LP
w:bancomat	99FIGm
w:bancontact	6TUG@a
w:band	kC9H+I
w:bank	aX5>?U
w:banque	KJ;GBc
w:bar	K>4>Qb
w:barca	:DdV7?
w:barcode	0L=N@r
w:bari	@D7I6s
w:barn	EJEI;a
w:base	2<QA3m
w:based	fG3MFZ
w:basic	>HXG]?
w:basta	cQOi)*
w:batch	:H=J<q
w:bath	8GZK;[
w:battery	;FdJZ>
w:bautizo	HH=M=o
w:bay	2]NUMO
w:bb	BMDNKd
w:be	aJVDKF
w:beach	BJUM@]
w:beantragen	NCS8GY
w:bear	XG/GPa
w:beat	?F<LAo
w:becom	^EUG?I
w:become	6GaETO
w:bedarf	ENbFIE
w:bedingungen	II>ZDa
w:bedrag	]R/=-X
w:bedroom	;N;OaK
w:bee	ML>Jd?
w:been	G@AHHk
w:before	S@UIOK
w:beforehand	bLYLG6
w:befristet	5Aa;,U
w:began	O?/F?p
w:begin	::SMTU
w:beginn	=VSBXL
w:beginnen	]U@HVA
w:beginnt	CHFE<g
w:begint	=>CPcE
w:begleichen	xEXAA*
w:beglichen	^F6A@T
w:begonnen	A>Qa=U
w:begun	WAOG>O
w:behandel	@DGMHh
w:behandlung	;J=LFp
w:behind	NAg@LD
w:bei	^KB@a=
w:beide	BK7DUb
w:being	a?ZQ#H
w:beitrag	ES;E>a
w:beitragsrechnung	7>>F>n
w:bekannten	EGLKKa
w:bekommen	C?>?Ta
w:bel	7E5]Bd
w:belastung	6f:E=J
w:bell	]H:H8Q
w:bellinzona	SH<LD_
w:below	RX2YRG
w:belt	KA7AbK
w:ben	KD>G<i
w:benedizione	HK@L3p
w:benefit	H:fE6L
w:bent	&WPZa?
w:bereit	:AJE>h
w:bericht	=A3;2u
w:berth	kCQa66
w:berücksichtigt	5J9>4p
w:bescheid	PA@XSJ
w:besprochen	B;aEYJ
w:best	0IAD=j
w:beste	;HOLaA
w:besteld	BC<L:p
w:bestell	EAEJCe
w:bestellen	8F7SVT
w:bestellt	I>G_4Z
w:besten	fJDCQ>
w:bestätigen	@EZBNR
w:betaal	r=6M.<
w:betaald	g7N>%H
w:betaaldatum	QM8=;T
w:betaalt	iaB8I4
w:betaaltermijn	_97EGK
w:betal	Oa]9I=
w:betalen	a6DC8T
w:beto	TLCD:^
w:betrag	Qf5EBI
w:betreff	>E@HBh
w:betrieb	EIUE;a
w:betriebsferien	FM=JDf
w:betrifft	EIDEBe
w:beträge	<bKNMJ
w:between	BF.IYg
w:beurt	3;<H^M
w:beyond	1GgE3D
w:bezahlen	iL<P3B
w:bezahlt	,2WN9q
w:bezwaar	=E89cW
w:biblioteca	DK>G@h
w:bici	E?FMUZ
w:bicycl	5L:Mj?
w:bicycle	:JGJZW
w:bien	m2+88Q
w:big	:L:INe
w:bij	EFL_a>
w:bijdrage	a6;X?D
w:bijna	CAgLB>
w:bike	;TXDaD
w:bilbao	9DAIAj
w:bill	aI?F>T
w:billet	:A<?YZ
w:binnen	a)CQQD
w:bins	;@2I=t
w:birch	BMHONc
w:bird	JC6KX[
w:birth	?LCMUf
w:birthday	?FSG,^
w:bis	L8KPZT
w:biscuit	CCWJ?^
w:biscuit's	CH8JAl
w:bisher	JI9KJi
w:bisogno	ZY_I7:
w:bit	ZH]AW<
w:bite	Z?NNEK
w:bitte	[<<Ob9
w:bitten	[DB=a=
w:bizum	rA342B
w:black	=H;HZS
w:bleiben	,@h4+a
w:bleibt	I<DPIa
w:bles	bY=KE>
w:blijft	YFVO%K
w:blijven	6DbN.O
w:bloccato	;QKDXS
w:block	;C_E[G
w:blood	6A@AaS
w:board	C>,C^_
w:body	KJ;GaO
w:boete	BDEJAf
w:boiler	R7FALY
w:bollettino	k=4D?A
w:bollino	;BaD9R
w:bollo	3:f@:^
w:bolzano	=C@MFg
w:bon	A;R1aO
w:bond	Q4XB3T
w:bonifico	a%47/V
w:bonu	.AC@Yi
w:book	V=F>ZO
w:booking	>L9K]M
w:booster	/;ICp@
w:boot	9HVG_A
w:borgo	EHCK?e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CQAd5
w:bottl	=J=FPa
w:bottle	?MIMaX
w:bought	S4HDG]
w:bound	5O6aUQ
w:bowl	NKWF:X
w:box	,OmYKC
w:boxe	.AWFYO
w:boîte	UR96I_
w:bpay	_?MH@L
w:branch	>@>DQn
w:bras	@GAJ7l
w:brauchen	JRK^_1
w:break	?AGagA
w:breakdown	2@iEG?
w:breakfast	PH3JMa
w:brest	HG8K>m
w:bridge	5EDG;i
w:brief	0<RVH_
w:briefje	7GSaT<
w:bring	g605]D
w:british	9DLGWb
w:broadband	:_ZF6P
w:broker	X;9D_Q
w:brother	6LCJ9m
w:brought	P@;GRZ
w:btw	:RJI@a
w:buchen	]p<SB"
w:buchung	<A=K^P
w:budget	?JBNFp
w:build	X@MF8P
w:builder	JK.B9o
w:built	;J7I<p
w:bulb	PKBM@]
w:bulk	>aKNID
w:bulletin	P>9HH^
w:bureau	kE<B1Z
w:bureaux	FJ=UAb
w:burgo	BM:Q?a
w:burn	=ICM6q
w:burst	6F7HYa
w:bus	M1RG:[
w:buse	=G?E;k
w:busines	b?LB=H
w:busta	S[H>^;
w:but	RB5=9n
w:buy	2>I>7m
w:buyer	L@3E]T
w:büro	UFV;4[
w:c	ODT72^
w:c'est	WHEg)H
w:c'è	2EIa,b
w:ca	VDHI9Y
w:cabin	IJXJ@V
w:cabinet	M]TEV<
w:cachet	@JO^;I
w:cada	/L<[4e
w:cadeau	V?;A3j
w:caduca	,4n<P=
w:caducidad	;;c@AH
w:café	TE:AdF
w:caisse	Pc2ET@
w:caja	Aa@7XK
w:cake	LF5G+m
w:calai	7JKOGk
w:caldaia	>IW;E^
w:caldera	EC=H9j
w:calendar	b@,?PK
w:calendario	?E<K@l
w:calendrier	<GEK@k
w:california	GNFN>g
w:call	]?FX<P
w:calle	@FPG4i
w:calçotada	BFAJo0
w:cambia	,P[NOP
w:cambiar	IMGNEd
w:cambio	;BAIaO
w:came	4?-H3~
w:camera	EK@M=j
w:camp	;>*AhI
w:can	Q>HL]L
w:can't	C=b5j;
w:canada	H>];6R
w:canal	>FCIaW
w:cancel	9M3p]8
w:cancela	IIVYB;
w:cancelado	I@26@m
w:cancelar	cHCGU6
w:cancelaremo	sIE9?.
w:cancell	M5EM6h
w:cancellation	N>(dPJ
w:candidat	WN?J?T
w:candlelight	=H?D:k
w:cannot	WFrA01
w:canon	RH=IVY
w:canone	Cc8@.W
w:cantidad	eA?J@I
w:cantine	WE8>2^
w:caparra	SUDG<O
w:capital	-T1CAf
w:caption	KbK^I2
w:car	+PaRbC
w:card	ISYM;Q
w:cardinal	DJaMHQ
w:care	C?i9CK
w:caretaker	DJ:BaT
w:carga	3h3=4S
w:cargaremo	^eHLB1
w:cargará	UV?E?H
w:cargo	2gVODF
w:carico	Ha=I:L
w:carnaval	HDHMAd
w:carnevale	DH9JN]
w:carol	5FW@?i
w:carpet	>N9KTa
w:carri	<UBO[U
w:carry	BAjcN3
w:cars	BJ5JaL
w:cart	WW8C?V
w:carta	&r[<"E
w:carte	MHU>OT
w:cas	7IE4Rj
w:casa	,=M7oJ
w:case	K83d5^
w:casella	GGe?CB
w:cash	m7-<2O
w:cashback	8H@OKl
w:cashier	aJ<I7]
w:caso	1XJNaO
w:cassa	aBK=[:
w:castle	@K[J>O
w:cat	AKIMEa
w:causa	B?;>Wa
w:ce	aTJFMC
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@HaAa=
w:cellar	9F9_=V
w:celle	@HaIFH
w:celui	aLODa7
w:cemetery	GGFIAa
w:cena	>BH?XV
w:cent	9GQ[6[
w:centrale	<9e>0O
w:centre	5FB<Rf
w:centro	8BMBM]
w:ceremony	=J@MVW
w:cerrada	5D;H<u
w:cerrado	9D7D9s
w:cerramo	aA8X7N
w:certifi	_N_MD:
w:certificado	9ESa6M
w:certificate	2Ab=KP
w:certificato	:F]H6U
w:certify	7H@K?p
w:ces	SD>IYK
w:cessa	EGn=C3
w:cessera	GAgCA?
w:cesserà	<AZB:P
w:chacun	Be9B?M
w:chair	KC7GUT
w:chambre	CI;KbG
w:chang	=NH0gU
w:change	0069zL
w:channel	Y?XECF
w:chantier	dG8GEV
w:chaque	1[;9Xa
w:charg	Bm9Z1M
w:charge	fPAW:E
w:charity	DI7Ie]
w:chat	6C=EUj
w:che	OdJFGI
w:check	LIL9MX
w:cheer	:GHKBj
w:cheese	J=7JPa
w:chequ	ca7?S1
w:cheque	eG::KJ
w:chez	=7=MW^
w:chf	WSK75S
w:chi	/5MZEa
w:chiavi	?JQaQG
w:chicken	8JG>Ra
w:chiediamo	kGAEM1
w:child	W?HLNP
w:child's	RCTH?T
w:childcare	WMbMA=
w:children	?HRJ?]
w:chimney	;LD?@j
w:chinese	JN>MaG
w:chiude	<RfA0D
w:chiudiamo	GI<>2j
w:chiusa	5H5C4{
w:chiusi	HLCK@f
w:chiuso	DE6B6v
w:chiusura	VE6D5a
w:choir	VF[G7L
w:choose	&<a7i8
w:chp	DKIL@i
w:chrg	FKJNKa
w:christma	GT,?#n
w:church	PA8H5a
w:chèque	oF/6+G
w:ci	WG5MZM
w:cialde	GKeJ;A
w:ciclo	HLaJGE
w:cierra	J3_;-W
w:cimitero	BN:G3q
w:cinco	6=VA8Y
w:cinq	BKEBAe
w:cirugía	AG;K[Q
w:cita	5<;CS[
w:citation	]MaF@>
w:citizen	VL@C^G
w:city	AC4J2v
w:civil	=F]IaC
w:claim	1NO8jU
w:claimant	DD@CT[
w:clas	=8V9OV
w:class	^H5H8_
w:classe	1B2DJn
w:clause	QGLL@U
w:clean	NA>I6g
w:clear	l:;:9N
w:clearance	3GHH?e
w:clerk	_G5B-a
w:client	_?OW@F
w:client's	DO=NGe
w:clinic	(?9@cV
w:cliënte	:>[E:V
w:clock	JK9I^N
w:clos	Q=LBOZ
w:close	P4QgU<
w:cloud	;AhC5B
w:club	E7MTVR
w:club's	@KaMDI
w:clubhouse	MH<IfF
w:cm	=LBK;o
w:co	W6TCUE
w:coach	U=15QY
w:cobertura	C8h?,J
w:cobra	ZaSDA1
w:cobrado	6<:ICz
w:cobran	ZE=K=X
w:cobrar	NX9@aL
w:cobraremo	Wa9W=?
w:cobrará	4]MJ@S
w:cobro	Ud:A:=
w:coche	:?ADEn
w:code	=:JBdT
w:codice	?ATF@]
w:coffee	;G7J2u
w:cold	8LDJ<n
w:coli	:I:ITe
w:colin	DG:J2l
w:collect	Ku'AT:
w:collecte	<FBL3t
w:collection	SV@8BV
w:college	cEa<G:
w:collège	EMGHcB
w:colonia	8@SG9]
w:colour	9HXD5g
w:com	J=S:OT
w:come	UXZ;ID
w:comedor	:CaKGT
w:comité	DILYi4
w:commande	[CAW?Q
w:comme	McYTZ1
w:commenc	1AXG=X
w:commence	9H6GX^
w:commencement	BF:K9v
w:comment	1I1=uD
w:commission	3@@D@n
w:committee	KE-9Uc
w:communication	_E=C;V
w:communion	FKJN>i
w:community	6DAHW_
w:como	Z^Q]";
w:company	>a2>6k
w:compañía	DCDR7d
w:competition	?JAHYS
w:complaint	MG:I8g
w:complet	,?_G4]
w:complete	PGC<aI
w:completion	U@NG?R
w:compra	5?V@9b
w:compreso	XRVdE.
w:compri	6>WA[K
w:comprobante	<ECD]V
w:compt	kB;C9>
w:compte	Gb6PBL
w:compter	L8;@Xa
w:compteur	FF?A]P
w:comune	1<F7Ml
w:comunica	RJZV;J
w:comunidad	SUSF9R
w:con	VES6OP
w:concedida	5<dFDR
w:concepto	3DCKIq
w:concern	8M?JCn
w:concert	@@0CMd
w:concession	:K_JXB
w:concessione	9DmC1:
w:concierto	IIGKc@
w:conclud	9EvE>.
w:conclude	AEeFBA
w:concluye	>7dB=G
w:condicion	;HRUWK
w:condition	?>W>HY
w:condizioni	aU8TBV
w:condotta	FOIOAc
w:conexión	4C^KOW
w:confermiamo	ACRHf=
w:conferr	@I<M?k
w:confidential	CH:JBl
w:confidentiality	IMBKLb
w:confirm	IB4D]]
w:confirmamo	ECPIaG
w:confirmation	<D?E<j
w:conforme	:>3EWg
w:conformément	DM@cGF
w:congé	'>qK.H
w:consegna	SB;EMV
w:consegnato	9FXK;a
w:consent	2Ja;e?
w:consignar	dMH@DL
w:consommation	GJGNMd
w:constaté	eBGJAE
w:consular	dLBJZ4
w:consult	1DaJ?g
w:consultation	DA5H9p
w:consumer	<MJJ^R
w:consumi	>XAMD]
w:consumo	D=RMHc
w:contact	.GICTa
w:contant	<D>MAl
w:contanti	OB@KEY
w:contatore	WHE7bA
w:conteggio	a@0JBT
w:content	?>NFN]
w:contest	SN;<_^
w:conti	lD?C0C
w:continu	<IMW>[
w:continue	WAfWO'
w:continuou	>J6HGn
w:conto	?h"K7U
w:contract	<AjO7K
w:contractor	8M:A5k
w:contrario	/QSOQP
w:contrassegno	DJ^I7N
w:contrat	Y?]H0K
w:contrato	I8aJJN
w:contratto	<NZO;Q
w:contre	3ZgBG9
w:contribute	?F>I^P
w:contributie	WL?UAN
w:contribution	a?.C5Q
w:contributo	=YGMAZ
w:control	9X;Ia_
w:controle	8B>EbQ
w:controllo	30)8eV
w:contrôle	C=e6PB
w:convenu	YE^G=G
w:convocatoria	DJCKe?
w:convocazione	;G;KSX
w:cook	BH=J_H
w:copertura	6QfLK=
w:copi	?G.@lR
w:copia	8DU8eH
w:copie	4GMNWW
w:copre	<Zq?>,
w:copy	0CGAX_
w:corn	IG>K1m
w:corner	YEDI=Z
w:cornwall	HOJOJa
w:corporation	]B5G<Q
w:correction	IJ<Dk8
w:corrente	>]_D9I
w:correo	AETe<A
w:corriente	9Da;RM
w:corso	JFe8"J
w:cortaremo	]KaII@
w:corte	IA>G:l
w:cortesia	UG>Ka?
w:cortile	:D<BaN
w:cosa	eaSCL-
w:cost	gE.@EP
w:costa	>WO>aE
w:costi	@E6[Ba
w:costo	4aRWHJ
w:così	5B7SP_
w:cotisation	HZQ?9W
w:cottage	gIJL@C
w:cough	dLULX9
w:could	gB#=@Y
w:council	3?N?@n
w:count	c;)=WH
w:counter	i:K@S5
w:country	?LaHBM
w:county	MBKG3^
w:coupon	K@'EDu
w:coupure	NJBE;f
w:coupée	;G=K7t
w:cour	2<c=PN
w:courant	Y^EJ@@
w:courier	2E9O5r
w:courrier	-8Ie9a
w:cours	@HKEXW
w:course	(>MD^Y
w:court	S;SAUM
w:couvert	LEc43J
w:couverture	?AkF8;
w:cover	KEiJ>B
w:coverage	F>k6N;
w:cr	<=LMHp
w:crack	QJaKEB
w:craft	aKQMEE
w:crane	CNDMCa
w:crat	<J3aYD
w:credit	=2bB?a
w:credito	;]ZD8R
w:crew	QILK?X
w:cros	[JGJ=O
w:cross	2H<H?v
w:crouch	JKDNHd
w:crown	*>QGfH
w:crédit	BDHKIg
w:crédito	=^7JaE
w:cs	;K5J?p
w:cualquier	RCWA[@
w:cubierta	;FeB9D
w:cubre	3Ki<7D
w:cuenta	Yn'3;D
w:cui	KFGJ?^
w:cuisine	CM;C=f
w:cumple	DDg?DB
w:cuota	Rk45.P
w:current	F;YBEU
w:currently	JK@MKd
w:curso	R<U>WE
w:customer	JKV@1Y
w:cut	l<"<SM
w:cutt	@IAN;h
w:cycle	=;;HGn
w:cylinder	YK@L;U
w:d	49Y?,b
w:d'accordo	CD=]0j
w:d'assurance	FAeHBC
w:d'auto	;JA<i>
w:d'avance	5IJZBf
w:d'eau	9EVFXP
w:d'effet	GH<LFl
w:d'envoi	=JDI@i
w:d'expiration	<ETJFS
w:d'hiver	=EUI;Z
w:d'ici	c(<WT@
w:d'identité	7GO<q(
w:d'inverno	=EJKdB
w:d'office	:LVaBA
w:d'une	=K7IUc
w:d'échéance	XYOIF@
w:d'être	<X?D^Q
w:d'œuvre	IHdH@<
w:daar	8B@>]a
w:daarna	OQa/R@
w:daarom	YE[H>J
w:dafür	RF3UQN
w:dag	6RXOON
w:dagen	P>cA<D
w:dagteken	AF?LCr
w:dai	1bN;W@
w:daily	2H2CTt
w:dak	CH?K[S
w:dal	HWCY@V
w:dall	CJAG;i
w:dalla	3a4TGY
w:dalle	D?MJLZ
w:damit	2aJDaR
w:damo	BFR8YU
w:dan	c;aKW.
w:dana	BKCLCk
w:danach	?Z_^D,
w:dance	AF<G>k
w:dank	BEBHAk
w:danke	W<GHAY
w:dankend	8<GLJh
w:dann	ZRMYV8
w:dans	_EJa8I
w:darauf	DJEf?F
w:dare	>@I=aN
w:darin	7J;=?m
w:dark	:?iAA;
w:das	NRVZ>F
w:dass	H>9WXT
w:dat	BYXb0M
w:data	AbG?:V
w:dated	JD?G?p
w:datum	D?NKXS
w:daté	=JOOMe
w:dauer	4BZ@;W
w:dauerauftrag	gZ?J>6
w:dauert	CJfD>G
w:daughter	HF:I@g
w:daughter's	SK=MF_
w:davon	^A8]=E
w:days	aCQ<PI
w:dazu	9Q7BdI
w:dd	X?<J=a
w:de	QOI@P[
w:dead	J>nH7<
w:deadline	P1%IjC
w:deal	69T?3a
w:dear	TOL;?V
w:death	;K]JFK
w:debe	d8PX*A
w:deberá	bBVJV/
w:debit	L~8?7,
w:debito	l98K>=
w:debt	dD5@[8
w:dec	>IEN@l
w:december	8^?a>Y
w:decide	@L7?8l
w:decir	>ANW6[
w:decision	,E;=Gq
w:declan	eFE?IP
w:declaración	LI;?:c
w:declaration	;CRDcK
w:declin	>?RONb
w:decorre	MLU?GP
w:decorrenza	7=bA0L
w:decreto	EKBNBd
w:deduct	Kk;JCC
w:deductible	5HOEDe
w:deduction	_63B1M
w:deed	IE;?Dc
w:deel	Yd9H<1
w:defendant	;G9E8l
w:degli	FE<KUR
w:degree	>I6F^]
w:dei	DZ.5[N
w:dein	9AD=Q^
w:deine	6CA46q
w:deinen	9NN=<b
w:deje	JHU[R>
w:delay	9K7LVi
w:delet	9HZIH^
w:delhi	DIHMHe
w:delinquent	g:0F?F
w:deliver	BB;PU[
w:deliveri	?K:K?k
w:delivery	H;JA2i
w:della	<KEOEd
w:delle	A5KNdJ
w:dello	IK[F;Z
w:delà	PBl>;4
w:dem	WTQB3P
w:demand	cE;G;J
w:demande	COO9aG
w:demander	9J3]5b
w:demandé	2SVD>Y
w:demeure	cDDGDM
w:denise	dG>@Z@
w:denn	7BRi5E
w:dental	8A]@(^
w:dentro	?HK9ZZ
w:dep	?@CN8l
w:depart	4IKJaH
w:department	Ma1BPL
w:departure	9C8KOa
w:deposit	b=?C7V
w:depot	FK9JJh
w:depto	@HUICT
w:depui	HA.S.u
w:depósito	57hF@K
w:derecho	=BaE<M
w:dernier	R3LXAR
w:dernière	J_VD3?
w:derrama	jc3F=)
w:derzeit	JDbEGK
w:des	N88IY]
w:descontará	6e<G?I
w:description	CBFJHj
w:descuento	QNH?6[
w:desde	5GIR<i
w:desea	9HaV3L
w:deshalb	QJh?89
w:desidera	8DcCGR
w:design	CMENEa
w:desk	_?]W<=
w:despué	<8Z]]<
w:dessou	4YKQ<]
w:detail	?@XBYU
w:detalle	3[A@aG
w:deurwaarder	[E>E:T
w:deux	]9bE;D
w:deuxième	Ja8G=V
w:devant	BE7J=n
w:deve	VP^[9@
w:development	?LaKCQ
w:devez	WF:a=G
w:devi	?D5H^a
w:devic	<CQZ@O
w:device	D>cMOI
w:devolución	Q?6B]J
w:devolver	4?8>o:
w:devolveremo	1BHG;q
w:devuelto	..@KA~
w:dex	ILCGIa
w:deze	Z9JMZF
w:dezember	@DC@_Y
w:di	VSG>UJ
w:diary	VM=HYP
w:dic	FKEOLc
w:dica	4EJ]OA
w:dice	9BTY6T
w:dicembre	Lb9A8H
w:dich	HCXEa<
w:dicht	>I-E0z
w:diciembre	GI2<T_
w:did	%F(@4~
w:didn't	8J9K@n
w:died	EKDLBe
w:dienst	CHCM@m
w:dienstag	7>0?i?
w:dient	kJ]B<4
w:dies	?8qXP,
w:diese	GaXMY:
w:diesem	9X@AU^
w:diesen	AYG6WW
w:dieser	aKXH^6
w:difference	]]<H2B
w:dimanche	@GALZT
w:dimissioni	?AAYXO
w:dinero	g=S*F>
w:dinner	:;3ETf
w:dinsdag	BB3?jH
w:dir	1<[>;d
w:dire	RHXb;7
w:direct	"u<?RW
w:direction	7D/L5s
w:directly	FNJOJa
w:director	[L@IaB
w:dis	7Iab49
w:disappear	.8WBYM
w:disattiva	<K9m:8
w:disc	DIgLF;
w:discharg	SF4G8k
w:discharge	WD.?ZM
w:disclosure	BJ>FEi
w:disconnect	0>XIFW
w:disconnection	kLAGFE
w:discount	Z=N=6P
w:disdetta	AJNe2J
w:disdetto	RLa@FN
w:dishwasher	?K?L?i
w:dispatch	;GAH>i
w:display	?LOL=b
w:disponibile	dAHE@H
w:disregard	#JBD?~
w:district	7D4A*x
w:dit	aVWNL3
w:dite	4J3[Oa
w:ditta	>G7F5n
w:dividend	+JFLCq
w:divieto	LMIN=f
w:dni	8CV=ZO
w:do	YWRNS;
w:dob	:D3I;~
w:doc	:IINKk
w:doce	FBBd>K
w:doctor	1aEKQL
w:document	0A<CcX
w:documento	AEQ=H]
w:dodici	MCaJIF
w:doe	KA1fQ?
w:doen	KO=8^L
w:does	dE]@+@
w:doesn't	YHT?[B
w:doet	9BM^NN
w:dog	HIQG;^
w:doing	=N>NKl
w:doit	W?EWBR
w:doivent	aBEC[@
w:dollar	aAFC*S
w:dolor	IMaNKD
w:dom	EGAKBd
w:domain	IRaL9G
w:domanda	8K^:e7
w:domenica	QH4:gA
w:domicile	86UB7l
w:domiciliado	5PDKI^
w:domiciliation	R_;G@E
w:domicilio	7?<<iJ
w:domiciliër	)s/>6B
w:don't	K7C^LR
w:donation	/U=G8m
w:donc	WMKQ:S
w:donderdag	W<8B_D
w:done	;:L=Ki
w:donnerstag	FM;K;n
w:donné	<Dh5@L
w:dont	RCCI@^
w:door	HM:EO_
w:dort	>J?EYW
w:dos	aM7B>Y
w:dose	)3K?hN
w:dossier	><P?Ya
w:double	+C/?a^
w:dove	9L9X;e
w:dover	7JKOGk
w:dovuto	MDE>]]
w:down	U6a;MF
w:download	>KaEZ5
w:dr	M8>@OZ
w:draft	gU2<T:
w:dran	_A5AST
w:drauf	TK]?=N
w:draw	[9IDCU
w:drawn	d<7K@L
w:drei	J:i8a9
w:drie	R<aB;N
w:drink	-GLC5m
w:driv	AEa@ZH
w:drive	B@]?AV
w:driver	XE<DSQ
w:driver's	HM?BR[
w:droit	M3SN0Y
w:drop	_?CETE
w:dropp	S?PI=S
w:dry	-CWBPW
w:dt	Y:5E4V
w:du	GNCGIg
w:dublin	DLHL.r
w:due	W=IC^F
w:dues	ZV/@%S
w:dura	;GcJ5M
w:duración	7JaAEM
w:durante	FI<K=k
w:durarán	FJ?JDf
w:durata	8?z9.3
w:durch	L>W[4L
w:durée	9;b74K
w:duty	SEA@:Z
w:dwarka	CHHMHf
w:dès	>JJ>[P
w:débit	?k3BOE
w:débito	6u7B>5
w:débité	An>Z?.
w:début	=M?F<g
w:débute	@LB[B[
w:décembre	N96ChC
w:défaut	L=a]7<
w:délai	WEPQ[?
w:délivrée	EF@LCg
w:départ	<CHHWU
w:dépense	JJFNLa
w:déplacé	DL:JAk
w:déposer	_CM5_4
w:déposé	8[6DRS
w:dépôt	>U4JVT
w:días	BEiF+J
w:dû	QU<DSJ
w:dürfen	gEXCa)
w:each	g^4CL=
w:earlier	@DY>Ja
w:earliest	DE3BW^
w:early	(BDBPl
w:earn	(@eD8L
w:east	@:II8l
w:easter	<GP@Oa
w:eat	BK<FLe
w:eaux	JJ?MEh
w:ebenso	GOGDLa
w:ecco	eBAMGG
w:edition	9CDLEi
w:ee	4D;B6q
w:eee	@H@H@g
w:een	.5INfU
w:eens	<GACaR
w:eerst	:e@B8U
w:eerste	Z[F:Y<
w:efectivo	WFOI@Q
w:efecto	76U<1c
w:effect	9@[@/X
w:effective	I=HC=c
w:effectuer	a>a=F.
w:eft	bB>I5I
w:eftpo	4?MNNn
w:egger	EI=MJf
w:eigenanteil	f=AE<D
w:eight	4F_BD[
w:ein	G_?aCL
w:eindafreken	CE>MFh
w:einddatum	79s?34
w:einde	:@pVT%
w:eindigt	=NY95S
w:eine	R9<BN_
w:einen	[CNP9T
w:einer	_=^O?0
w:einfach	_[ZH5>
w:eingang	[<1YNE
w:eingegangen	<E4K3u
w:eingehende	DILNMa
w:eingeht	cHFY>4
w:eingetroffen	AL8a2i
w:eingezogen	Qa9DF;
w:einkommensteuer	JLIMMa
w:einlösbar	7Ba=QK
w:einmal	QE:HBc
w:einschließlich	YAE_N7
w:einspruch	:N;>r,
w:eintritt	?@9D6t
w:einverstanden	SJ@f>9
w:einzahlung	^6<EAK
w:einzuzahlen	qF2B44
w:either	SCc>CI
w:election	6HPJ6a
w:electric	SH:K8l
w:electrical	EJQL>a
w:electricity	E9]AIR
w:electronic	9IRO_O
w:elk	GKV>CZ
w:elke	NXb87D
w:ella	?Q_K?I
w:elle	PUfD%G
w:else	QF[,HT
w:eltern	6HBD3m
w:elternabend	DIBKaF
w:elterncafé	DLHLbB
w:em	G8R@5]
w:email	/DV^XL
w:embassy	aKAH:K
w:emergency	7CFJCp
w:emessa	EEFK>l
w:emesso	ACDK@e
w:emi	Z]7I>E
w:emisión	8D>JAw
w:emissione	<>6J8r
w:emitida	?DDLFi
w:emitido	:B;K=q
w:empieza	_;QR_9
w:employee	>K>FFm
w:employer	%H=@?~
w:employment	=Ga?;T
w:empti	_F9D[B
w:empty	BD]:CW
w:encaissé	5ELOMk
w:encargo	B=[JCN
w:enclos	<EKBcR
w:encore	O@=[QP
w:end	P<Wa.P
w:ende	=BZ;2R
w:ended	9A2>9{
w:endet	E3^XFB
w:ending	=bdE<C
w:endorsement	BJ<MAi
w:ends	.6vB5E
w:ene	cB@BDB
w:energie	HICK@f
w:energy	]L<?5X
w:enero	Jc7</S
w:enfant	<J[Ie=
w:engineer	%=L;iM
w:enjoy	-AYA.m
w:enough	E[:d7S
w:enrol	JM:AYV
w:enrollment	BG@F?j
w:ensuite	@aVA?U
w:entenderá	FJ6_Fa
w:entfällt	798@Uk
w:entgelt	7D?GHn
w:entitl	)AkH;G
w:entlassung	LMBOKc
w:entra	<APF<[
w:entrada	7>0abC
w:entre	E+(@][
w:entrega	Z2*Uc@
w:entregado	CGENAj
w:entretien	8AJ@dG
w:entri	_EKA_4
w:entrichten	mA5B:=
w:entro	b2A^Y5
w:entry	a@T@CI
w:entré	KLIOIb
w:entrée	A@:I:m
w:envelop	IJ9K3g
w:envelope	lCU@M/
w:envelopje	aLAH:O
w:envoyé	=HBI;l
w:equal	dFDH^6
w:er	[M@QHN
w:era	(4/=0~
w:erfolgt	9N<C_Y
w:erhalten	25W97p
w:erinnerung	@EJCCb
w:erlischt	:@m[<,
w:erneuern	GV;DGa
w:erneuert	GLDJMb
w:erop	aH[D;?
w:erreichbar	FMEHBg
w:erreur	GCGJIb
w:error	8E5Ddd
w:erst	2W;]<g
w:erste	If)@1X
w:ersten	^b:D<;
w:erstlaufzeit	FJR5EW
w:erstmal	9fd3D6
w:erteilt	TRBC@Y
w:erwarten	f?@EX8
w:esa	2;]R;X
w:esce	CE=J<m
w:escrito	@>EUNW
w:ese	V;@HYU
w:eseguito	6;0CR]
w:espace	J>Le.F
w:espera	QFc=a/
w:espèc	fDC?:H
w:essensgeld	;bHIIF
w:est	GAK:Qa
w:esta	aNUJW=
w:establish	AI;NEi
w:estacionar	AKEKDi
w:estado	:<8[;d
w:estar	a?F?WK
w:estará	=;CI@p
w:estate	UH?J:R
w:este	B<8ebB
w:estimat	2@<FTd
w:estimate	-F+BTw
w:estratto	BCQA?d
w:estudio	5@>H=q
w:está	=B^-G_
w:et	J_P@a?
w:etwa	4B:a5p
w:eur	pC">5K
w:euro	khFJ&<
w:evaluation	DLDLFc
w:ever	GDJG4b
w:every	HXA:Ia
w:everybody	:C_9/i
w:everyone	HF4D2o
w:everyone's	aIELBI
w:everyth	OF9?5h
w:evitar	ZJ<_[3
w:ex	0G3D=t
w:exam	O?H@aJ
w:examen	8AY?TN
w:examin	@MGJHb
w:examination	^B4D^F
w:example	"7_d#h
w:except	IM9LSc
w:exception	SKA@XL
w:exces	e<CE=G
w:exchang	>G7JCo
w:exchange	4<5I9v
w:excl	8LLLKa
w:execut	>KJKBb
w:execution	@MANLj
w:exemption	;ClIF;
w:exercis	2K.H@y
w:exhibit	HJ:J@g
w:exhibition	VK1I;j
w:exigible	mK6C=7
w:exist	DJaMFN
w:exit	1AXQWJ
w:exp	(1t:.9
w:expect	U9965c
w:expedición	GK=KFj
w:expens	AHLONb
w:expir	58e@4P
w:expiration	)5a<4N
w:expire	;2d?Y?
w:expiry	"=pB<D
w:export	DMENMa
w:exposition	@M9E@j
w:expres	;HAHDh
w:expédié	HK>LIf
w:extend	QEhG9>
w:extension	KG[@b;
w:extra	K2F?Oa
w:extrait	>FXL?W
w:eye	HI2Ka_
w:eén	YBSW9H
w:f	P8K@QS
w:faccia	_BZ>[2
w:facciamo	BD7FSa
w:factura	UM%T^H
w:facturación	?J;G]V
w:facturado	FGINKe
w:facture	NH;DN_
w:facturé	-ENT]W
w:facturée	MMEOLb
w:factuur	QMEE>Z
w:factuurdatum	R?CG@]
w:fail	J>STTJ
w:fair	8;@FSl
w:faire	aY%YV8
w:fais	AIFLEd
w:faisant	ANR_A7
w:fait	"FN7Mk
w:fakturadatum	;G@JBm
w:fall	f6]Q+<
w:falta	<A5=8r
w:famiglia	2EU?]S
w:famili	NL>ILY
w:famill	fFDBA>
w:famille	aAQ>:W
w:family	F<YAH]
w:far	4Hha9F
w:fare	ZZGOY9
w:farm	@HFENd
w:farmacia	:BIMJl
w:fase	CJ@MEm
w:fast	8>DHVa
w:fatta	a@6;OL
w:fatto	aMZR<A
w:fattura	Q_LN<E
w:fatture	OJ=J[M
w:fatura	-BEICt
w:fault	7LbJ?K
w:faut	[H^:V0
w:faute	DDH@]Z
w:favor	mCN3S)
w:favore	8977pL
w:favour	aETL:M
w:feb	dJCKHB
w:febbraio	aY]WA6
w:febrero	Qa]F=:
w:februar	OhND?5
w:februari	Va8IDD
w:february	bE^F;<
w:fed	=KGNKg
w:fee	lW<K/E
w:feeling	;N6r65
w:fees	u:J@#?
w:fell	8E?JQg
w:femi	QJCK@a
w:fence	7C:E9m
w:fenna	ECaD>E
w:ferie	;KgE4B
w:ferien	9IWG9Y
w:ferme	aC6D;W
w:fermeture	AG=W?f
w:fermo	@DYB<T
w:fermé	FGKJ?c
w:fermée	FE8GQa
w:ferry	KH3B8n
w:fertig	9E9X@j
w:fest	a=H@SG
w:festa	EH:LN[
w:festivo	EB7C<m
w:fetch	=@XDbK
w:feuille	Y?:HZH
w:few	;JLI?e
w:fibra	7=dIDL
w:fibre	Q?7I@g
w:field	6DPFTU
w:fiesta	CHJB>g
w:fifty	7HZKEa
w:figur	=HFIVc
w:figura	lJCH@6
w:figure	[X;FBJ
w:fijo	:@iA>@
w:fila	9]FU5X
w:file	TYM8RF
w:filed	0GRF]O
w:filiale	7G7X_I
w:filing	FF2Hi;
w:fill	D>RFn8
w:fin	M2VPQM
w:final	Z<S;HL
w:finale	=D7GM^
w:finaliza	BGeFFA
w:finally	CK=]AX
w:financial	=LSLKY
w:find	TAT6AV
w:findet	=G>FXR
w:fine	k9I7>E
w:finisce	ETt>3+
w:finish	77k<"T
w:finit	@;s:8<
w:fire	6EdF.P
w:firm	RFRI7S
w:firma	h7HQ>=
w:firmado	NC@:eC
w:firmato	8GKAcF
w:first	XV=>@W
w:fiscal	BL@NJh
w:fish	NF]=PL
w:fissata	@BFDcI
w:fit	[GcD@=
w:fitnes	EMBMHa
w:fitt	A@.C)z
w:fitter	FI8KY^
w:five	NF6SXS
w:fix	XBg@3:
w:fixed	9Oq>L;
w:flat	;@^9^I
w:flight	7FTIRV
w:flood	<JJLAc
w:floor	<@.E?r
w:flower	=L<K[^
w:flu	;L8JaT
w:flue	=KAN^M
w:fly	5?a=aE
w:flying	ZD;J<T
w:fob	:DeJBH
w:foi	ANR_A7
w:folgebeitrag	?L;MGj
w:folgenden	9[NNO[
w:follow	SS7>?_
w:foncière	ADLMLe
w:fond	]66B8_
w:food	8:PEZ[
w:force	1BbB-P
w:forecast	UH;F;W
w:forfait	3>IJDm
w:forfeit	MFbH:A
w:forget	JBSG+^
w:form	5FQHcL
w:forma	6aEW7X
w:formation	=C@JAl
w:formule	<U[V2N
w:fornitura	[A:E@V
w:fort	?FaE:Q
w:fortbildung	8CeG4E
w:fortnight	N]YJ@C
w:forward	=@5B_Z
w:foto	AB5FRf
w:found	c4AV*L
w:four	K:_HMK
w:foyer	LH=>2l
w:fr	SX%IZK
w:fra	@GCK:i
w:fraccionado	d^MNN2
w:fram	9E^H<J
w:frame	]ItF;)
w:frau	>99OSf
w:free	4KT2Ee
w:frei	57W@NW
w:freiburg	EIAMFd
w:freitag	SC7^SG
w:fresh	5DhK5G
w:fri	Y9LF[>
w:friday	X8RMMI
w:friend	*AlQ/N
w:frist	T<WC?Q
w:front	bEPN2N
w:frost	Z?NE9S
w:frostline	KNENHa
w:frozen	SJMG8W
w:frühesten	;cQ=8N
w:ft	6CZJ9T
w:fue	2K3B<p
w:fuel	PEGG4a
w:full	N>YLRK
w:fully	,KLJ@^
w:fund	a1T:,P
w:funeral	LD7D0e
w:furgone	:_9>UL
w:further	RJn9@>
w:fv	<FaKFK
w:fx	BHJMJd
w:fällig	aX]:E+
w:fälligkeit	ZMO;)I
w:fälligkeiten	t4CE53
w:fälligkeitstag	S>?HAV
w:fällt	@FeH;C
w:fünf	<H^HBR
w:fürs	SIVHa?
w:g	F9L=2e
w:g'day	:K;KBj
w:ga	]L?BOG
w:gaan	7E9RPb
w:gaat	^aCC;J
w:gal	>KGNFk
w:galette	GD@JH_
w:game	GD8H3k
w:gap	]Y1GYU
w:garag	5K]Gf:
w:garage	Y7PNHJ
w:garantie	1Jq;2<
w:garantiert	<D5B>l
w:garantito	>J]G9L
w:garantía	7<dD1M
w:garanzia	49h?7H
w:garden	=9>=/q
w:garder	ZGc7O6
w:gas	L-ABW^
w:gasto	R92;aT
w:gate	O<_="Y
w:gave	@CXD3Z
w:gb	=9jA,F
w:ge	TFOJ5Z
w:geb	ADDJCp
w:geben	HFaaB1
w:geboren	GGCJFi
w:gebucht	8JEL?n
w:geburtstag	KG@L>g
w:gebühr	QQ0L8a
w:gebühren	V8IGIO
w:gedaan	AAXJ6Y
w:gedekt	BHP?9Y
w:geef	V828m4
w:gegenstandslo	BMA@Ah
w:gehalt	?^BKGJ
w:geht	HFnPB6
w:gekauft	AE:J@k
w:geld	lN="8M
w:geldig	5BX<4W
w:geldt	+>P9R]
w:geleverd	[DAL@O
w:geliefert	;E;J@s
w:gelieve	QYaAV*
w:gelöscht	6I]G>S
w:gemaild	9B@NEm
w:gemeente	@@9@Rh
w:gemäß	IGaMHH
w:genannten	?ZOHDV
w:genehmigt	:E=JGk
w:general	8GJJcI
w:generat	JJAF<i
w:gennaio	]S<H?I
w:gentile	AEOJAb
w:genügt	8I2cX@
w:geplaatst	==XC9[
w:geschlossen	0DZ?MS
w:geschorst	[?W;;K
w:geschrieben	>J?KEi
w:gesendet	GG?G=j
w:gesloten	9?=D%~
w:gesperrt	FE;F8m
w:gestione	FH9a?Z
w:get	J8;3Ub
w:getekend	=?ZI;P
w:gets	sFZ;F0
w:gett	G?PF_F
w:gewesen	0;7D<v
w:gewohnt	:jIJD<
w:gewoon	I^eBG8
w:gewähren	cNNNM9
w:gezin	KMaJ4L
w:geöffnet	BLCI@c
w:gibt	PE1?La
w:gift	;S&85w
w:gigoptix	ENCNLf
w:gilt	H8bU"N
w:ging	:>AK@m
w:giorni	IOZN-S
w:giorno	Y=SJJI
w:giovedì	N>4OWP
w:girl	KKGN?a
w:giro	M:EMFZ
w:gita	NB0>UY
w:giulia	@J=GX[
w:give	a5[[F;
w:given	R@RM7T
w:giving	.VRWRM
w:già	V1OA#b
w:glas	;GZE4Q
w:gli	S>R9-V
w:gmbh	?LBNJh
w:goed	EAO97g
w:goede	UHAZ<P
w:goes	Pa>?UI
w:going	X6OC5T
w:gold	6;S@4^
w:golf	aITWM<
w:gone	#=c8ZK
w:good	RBiB=>
w:goodbye	2GgJ=G
w:got	ER]9]I
w:graag	l>GDY"
w:grab	SI4C2c
w:grace	uA-a3.
w:gracia	S69_;S
w:grade	>J4Da]
w:grain	=H7F1u
w:grande	?B7IcJ
w:grant	<6c?)V
w:grateful	iKFI6?
w:grati	"72+N~
w:gratuit	@G5aVC
w:gratuita	1A14Uj
w:gratuite	3EL3XR
w:gratuito	7D2;cN
w:grazie	XC=X2Y
w:great	cL>L:G
w:green	*Cd8PK
w:gribouille	@FIK^X
w:gros	/D7I@u
w:grote	AEZ?HZ
w:ground	_[3@EG
w:group	.HDG;u
w:gru	C><A9m
w:grund	@C@NAh
w:grundsteuer	e;=HBF
w:grupo	<B7WLZ
w:gst	:TBX;a
w:guarante	4EkE8<
w:guarantee	3DbG?L
w:guest	@BX?TN
w:guichet	eGCSCC
w:guthaben	4BXDAa
w:gutschrift	O@9GAc
w:gwen	AI;>Yj
w:gym	>ZeIA?
w:générale	W@<CVM
w:gültig	8D[?4W
w:gültigkeit	FFhFA9
w:h	>6MBiF
w:ha	E0<K%~
w:haar	?>aFd;
w:habe	VB9E=Z
w:haben	@;F=7s
w:habitation	AJaECI
w:habrá	H?;G7o
w:había	?JYEIS
w:hace	JaH96Y
w:hacerlo	:CQa5R
w:had	,P>RIo
w:haftpflichtversicherung	aJFMKE
w:haggi	FLHIMc
w:halen	;h;F^7
w:half	mF)BZF
w:hall	@?H=fO
w:halt	5@EEX[
w:halten	;CA9_P
w:halv	Z]PIC@
w:halve	;C_I;P
w:hamburg	GJ<L;n
w:hammer	=H?NFm
w:hamper	7^@NDb
w:hand	Y:@WNO
w:handl	?IaNCE
w:hang	KI?EZR
w:hanno	.Ga@.^
w:happen	mU(:1K
w:happy	Yb1I2R
w:harbour	Q6TS-Z
w:hard	2I/q3R
w:harold	CJBJAg
w:has	IAL@Bg
w:hasn't	bE0U-Q
w:hast	F]aGE?
w:hasta	T/TZJE
w:hat	>@L4=q
w:hate	[G_ML:
w:have	X>GPVL
w:haven't	P@YXHC
w:having	XI4BaH
w:hay	?=VLbB
w:haya	^FGZ=C
w:hdfc	DLKNIb
w:he	O><5dN
w:he's	b>/CVG
w:head	TAAC4b
w:health	)VC;hR
w:hear	?>NNaP
w:heard	EDKB9b
w:heat	TCYB2I
w:heb	9?:ESc
w:hebt	0OL;XU
w:hecho	P@=F9d
w:hedge	7I9?Yd
w:heeft	U+SM'W
w:heer	DESJ@U
w:held	V<4COZ
w:hele	<D;BKh
w:helft	[GCG@N
w:helften	hEJNG;
w:hello	LB^@7N
w:help	^<XD7C
w:hem	-8I5]a
w:hemo	UC>GbE
w:henrike	LL@NMc
w:her	a:@HBV
w:here	V>X:AS
w:here's	SY@KBN
w:hereby	VG^CM@
w:herinner	=?OH:m
w:herr	7C@@_a
w:herrn	;BIGIf
w:heuer	V?a[9@
w:heur	>H>_TF
w:heure	CJbEg/
w:hi	YIN:LN
w:hier	^AJW-M
w:hierbij	f<SK>G
w:hiermit	YHQ<bB
w:hierover	BBBKAg
w:high	DKTJ;a
w:hij	3O5>Qd
w:hill	7I=LDn
w:him	>@6=Ug
w:hip	=M?MCj
w:hire	NOa=:H
w:history	1=7JZa
w:ho	E<eOT?
w:hoeft	;SN-He
w:hoekstra	;IJNKj
w:hof	=GV>:^
w:hogar	7DDIBk
w:hoja	:=7@_U
w:hola	BFSF?W
w:hold	TFc0QC
w:holder	L@TBMS
w:holen	BZY=a8
w:holiday	W?IA.Y
w:home	A><?Yb
w:honing	HHEMAd
w:honour	LFaD:F
w:hope	IA0A3m
w:hora	.?c;c<
w:horario	7M7[9e
w:hospice	Y=<G]C
w:hospital	X=aBMD
w:hospitalisation	LMCONb
w:host	=>dG6H
w:hot	8FRE=a
w:hotel	e6*CML
w:houden	Pba:+<
w:houdt	U<g89L
w:hour	,EFNTi
w:house	P>T<cA
w:household	;MPL9a
w:how	UhGQ]4
w:hoy	DJ?NHb
w:hp	KK=LMc
w:hr	:GIFaQ
w:hrs	A=XB[J
w:hs	8DYaa9
w:htm	ILCGIa
w:hugo	IJ@Q?_
w:huidige	DGg?:E
w:hull	CKBJDc
w:hulp	AM^I:L
w:hundr	(EKK;p
w:hurry	[EDF=W
w:hut	THNGd<
w:huur	HHQ@3]
w:höhe	LX=V>T
w:i	LOa>7V
w:i'd	nG?VJ2
w:i'll	Z>#R"a
w:i'm	V>"E"o
w:i've	OCAW+_
w:iban	2N:B^Z
w:ice	<HIHDg
w:ich	iJ5K=N
w:id	):ZA^N
w:ideal	BCKLDf
w:iets	?a8KAW
w:if	TGFMeB
w:ignore	2D/D2z
w:igual	ZYOf7,
w:ihn	XXW6HE
w:ihnen	B?CCOg
w:ihr	;Ce8NR
w:ihrem	Ka=@KK
w:ihren	N:VWOH
w:ihrer	GeWIR<
w:ii	aU.F5K
w:iii	pM@J=1
w:ik	b4H3a=
w:ill	>MHGXa
w:im	KA[>SM
w:immer	_I_>:?
w:importe	Y-/:SY
w:importo	Ki7B>C
w:impos	6H>K@l
w:inc	AHFKFi
w:incasso	FX4?MV
w:inception	YK7HE^
w:inclu	_EE]@F
w:include	<K<L?n
w:incluido	AYCC<Z
w:inclusive	SGXa39
w:income	<CPCeU
w:increase	AE?LIg
w:index	=?MKZR
w:info	<B^G[?
w:informamo	G5_=XN
w:information	7[QA-S
w:infraction	JJAJAf
w:ingang	UE<B:c
w:ingangsdatum	EBDJBi
w:ingresar	uCA>90
w:ingresaremo	,>LFEv
w:ingrese	WFCJ?S
w:ingreso	M29B<d
w:inicia	A=[JBO
w:inicio	R@8CSa
w:initial	XMaLL<
w:inizio	DE?G:o
w:inkl	@_UH>I
w:inleveren	6Cb3f+
w:innerhalb	Z<QTAK
w:inscription	4>N@dC
w:inspect	/CYC0a
w:inspection	*4^:LQ
w:install	78:F@q
w:installation	8H7D2u
w:installment	J2YKE[
w:instalment	gR4G?E
w:instead	PM"IX_
w:instruct	kL?I@7
w:instruction	3HWj9>
w:insur	FCcB9F
w:insurance	@8i8=P
w:insurer	4dP:3Z
w:interac	67FNMn
w:interdit	LNHOHa
w:interest	_BVB-L
w:international	JLXK4Y
w:internet	A8O9[V
w:intero	aHDaI;
w:interruption	FGaCGK
w:interview	=G.DV_
w:into	B5LT=h
w:introductory	0DiJBD
w:inv	9GEJGq
w:invece	PANa0X
w:inventaire	KGBK?f
w:inventario	/A/BZc
w:inviare	>WHAj5
w:inviato	EERI8a
w:invierno	@N9I<k
w:invit	=LILCc
w:invitation	4F6>Gu
w:invitiamo	hLHGF9
w:invoic	YL=K?Q
w:invoice	^A5I?Z
w:inès	HLHNLa
w:io	S=::L[
w:ip	BHINLc
w:ipc	FF@EHe
w:iscritto	X9aLP6
w:iscrizioni	=I9BUY
w:isn't	U<aK.J
w:iss	>IUL@T
w:issu	2EOE4t
w:issue	LEEC>c
w:ist	G3]<aN
w:it	bH_FK;
w:it'll	.hLAQR
w:it's	IMa@VC
w:item	3=GFeR
w:itemiz	GOJN@a
w:iterra	FNEMLd
w:its	KHa=)S
w:itself	X[8J1U
w:iv	c?CJ>C
w:iva	1pH63E
w:j	,@SG;p
w:j'ai	9>LG^O
w:ja	LdV7(M
w:jaar	)E^X:R
w:jaarlijkse	;6WB<a
w:jaarnota	GH<KDf
w:jab	;EFEX[
w:jahr	QKP_1G
w:jahre	0=cQ/O
w:jahren	FIAJAf
w:jahresabo	D]fCF6
w:jahresbeitrag	Nb=SB;
w:jahreshauptversammlung	?B6BaO
w:jahresrechnung	GMCMFa
w:jan	OAEI>a
w:januar	Ca[C=N
w:januari	P^?ECE
w:january	GS=GH]
w:janvier	[]6E=K
w:je	UUPK:O
w:jetzt	=WY65U
w:jeudi	S?7DZO
w:jeweil	D[MY3L
w:jij	ID4US^
w:jo	7BOJ3g
w:joan	NI@KYO
w:job	-ERA:q
w:john	:MAMJl
w:join	BUE>(j
w:joint	d=N6R?
w:jonna	^JZMK?
w:joseph	@MCKVY
w:jour	N;JNWM
w:journey	;IaHHS
w:jouw	YM>W@M
w:jr	@GBKCi
w:judg	CLDNDf
w:judge	VK=HAR
w:judgment	;KGJXd
w:juev	=A=D_S
w:jullie	9>d1SP
w:jun	iA6F;?
w:junior	^C8H<P
w:junta	C4GAaV
w:jury	<GTHaH
w:jusqu'au	D?QXEQ
w:just	@QcSV@
w:justice	>ECE?f
w:juzgado	hC=CT6
w:jährlich	CRa=GG
w:k	=/[@,g
w:kaart	EAcWY.
w:kalender	=H>J<l
w:kamer	=IcI:H
w:kamp	XMAI>W
w:kan	H8?b^<
w:kann	3AP.]X
w:kantoor	P?JGOW
w:kanzlei	:H7a=[
w:karim	[N=NFX
w:karte	=PNNDZ
w:kassa	[FODR>
w:kasse	8B?IDk
w:kassel	AG@I;l
w:kassenzeichen	NAHJ?X
w:kater	P;?H@Y
w:katja	CIFNm4
w:kaufdatum	AI:MDn
w:kaution	OT<DAV
w:keep	jSY,E8
w:keer	_a4<CG
w:kehrung	>DAM:i
w:kein	[:1a3U
w:keine	.<JQIb
w:kennzeichen	IM>NFf
w:kept	PF9@]V
w:kes	mC@NB6
w:kestrel	KK:JPa
w:kettle	OI2LaU
w:key	X4U9a;
w:keys	4>m6VF
w:kg	Q>5D9c
w:kick	[>?J?V
w:kids	B=@I2n
w:kilo	CKBMDf
w:kinderen	9FCHKi
w:kinderopvang	JW?JFU
w:kindly	SON7^F
w:kit	^D6@QR
w:kita	;SGJGa
w:kitchen	Q?S9VI
w:kl	ZF;I7X
w:klaar	7Z0UJa
w:klasse	.D8J^]
w:klassen	=H;?[V
w:klein	:?aJTI
w:kleine	EKeBl,
w:klick	1HVZNK
w:km	?=<@Oc
w:knee	2FL]3]
w:knock	[BTF8K
w:know	:DQUd9
w:known	7EXJGU
w:kom	ZA=?RJ
w:komen	C:U+U]
w:kommt	<?=NaS
w:komt	U1B4hC
w:konto	]Z6C7J
w:kontoauszug	@FDLGl
w:kontonummer	EMINJa
w:kontostand	4A<J:v
w:kontrolle	8A4BdJ
w:kopie	?K?HW[
w:kort	TM59XT
w:kosten	RCZG9S
w:kostenlo	XH;YQH
w:kostet	[G5?Hc
w:kowalchuk	>GaKGE
w:kr	q/.9(9
w:kraftfahrtversicherung	DJILGf
w:krankenkasse	7fCL[:
w:kreeg	7K8C@o
w:krijg	OIJ?9a
w:krijgt	1S,6"|
w:krokusvakantie	OODNEd
w:ksh	hA7J1G
w:kuchenspenden	DLHLbB
w:kun	QEICh0
w:kundennummer	>IGMCn
w:kunnen	-DaSZ<
w:kunt	F?RKFY
w:kw	:@LLMj
w:kwartaal	?DQb5S
w:kwh	?6aF8Z
w:kx	?HEMEf
w:können	K<TWOB
w:kündbar	38Mn/%
w:kündigen	P?[d+2
w:kündigung	2BKs@8
w:kündigungsfrist	EH<gDA
w:kündigungstermin	AFR_?;
w:kč	a64>/H
w:l'abbonamento	I^ST5D
w:l'accueil	KJT[8N
w:l'addebito	<UMG;Y
w:l'agence	CC9U_G
w:l'amende	SK@64a
w:l'an	SGUA@V
w:l'anno	-W8cUL
w:l'année	a=SG0J
w:l'article	<JOcG=
w:l'assemblea	EIDIaF
w:l'eau	EJ@D3o
w:l'envoi	:JAZFZ
w:l'importo	YSB=;S
w:l'indice	CD;KDk
w:l'iscrizione	SI^MT;
w:l'ordre	OF_8_4
w:l'ufficio	UA[U7Q
w:l'ultima	4[aC:A
w:l'échéance	VVf<E3
w:l'état	GI8FX^
w:l'étude	e[;F4?
w:laat	-7VYUA
w:laatst	4@5a3d
w:laatste	FFa_7H
w:label	B@ILfA
w:labour	2D^C3T
w:ladi	aKeNC:
w:lads	[JWK;G
w:lady	TKTE>N
w:lake	?LCL?f
w:lamb	aG8K:S
w:lamp	7J:KWb
w:lampada	=C^X9P
w:land	<==@dQ
w:landlord	a=D=-S
w:lane	NEOG1^
w:lang	A=2a9i
w:lange	7LpJ=:
w:lantern	9I:A8m
w:laps	1<a=4U
w:lapse	0A]F?N
w:larkmobile	EA?JCq
w:las	9:HQaP
w:lastschrift	(k9?=K
w:late	eJ8?-T
w:later	c@PQX4
w:latest	g?EMAC
w:laufend	;DaHEH
w:laufende	?Eh61F
w:laufzeit	<?YI7U
w:launch	=C6Ic[
w:lausanne	IJELGc
w:laut	:ERY8a
w:lave	<IEB;f
w:lavori	3AUA)i
w:lavoro	:CWD3_
w:lawyer	SK8CWW
w:lbs	HLELDa
w:le	EKMFMa
w:leaflet	JM;LIg
w:league	3IZI>_
w:leak	KGO@?[
w:learn	CL5I^O
w:lease	;FbSDF
w:leaseholder	_HEL^=
w:least	JEU>GV
w:leav	RL:TGY
w:leave	Pa>gU4
w:lector	BK<LFj
w:lectura	58<BFm
w:lecture	CKDHcC
w:leden	FJ6T:c
w:ledger	aI?KEK
w:leed	<I2GR]
w:leest	G[[C@E
w:left	>Fn>EF
w:legal	ZJ]K?A
w:lei	,JWLXN
w:leistung	6BWJ?a
w:lemon	LNLOBc
w:lena	@?YG;c
w:lens	=FhE7K
w:lent	=M;L>n
w:les	ZT"4UY
w:lessen	<HEL<l
w:lesson	96AX_W
w:let	OA^Hd+
w:let's	hHBCQ/
w:lets	NIlK@7
w:lett	8LJI]P
w:letter	B?;PJh
w:lettre	3ANv<.
w:lettura	4B5=aT
w:letzte	Lc'PQM
w:letzter	KBMa%L
w:leur	VD6@0i
w:level	<EYLTM
w:lever	;H8GSY
w:levi	WKZLG@
w:levy	o>/F;@
w:ley	AC3BQh
w:li	P>;:Q[
w:liability	?IcFTA
w:liable	NM8KDa
w:library	B@LBM^
w:libre	CA^H:Z
w:libro	:B8E[]
w:licence	H=mC0C
w:licens	9:L9Fc
w:license	=MaMMY
w:lid	?HQ[=O
w:lidmaatschap	D?FW<^
w:lieber	DJLa=N
w:liefst	ZJ>;e3
w:lien	aBKF<L
w:lieu	DP9<Qa
w:life	K?NAbE
w:lift	QTBA4]
w:light	LU1G:f
w:ligne	YQ1WNN
w:ligplaat	SLmLI0
w:ligt	4<0Z[R
w:like	a<NK]:
w:limit	W?LC4R
w:limite	U7XY<F
w:limpieza	QE=?WT
w:lindqvist	IGhLB;
w:line	A;c5%V
w:linea	7BZG4U
w:linie	?ICJ<l
w:link	<<E6da
w:liquidación	FK@NFh
w:lisbon	@>CCi9
w:list	<=UQLV
w:lista	V;bQ2@
w:liste	=KaSM;
w:listen	>K:][@
w:listino	:A>IAj
w:litr	JE@I1h
w:live	R?JA']
w:livraison	AKBJ7n
w:livré	AH?K?l
w:llamar	DJ9LDb
w:llc	?ITKIS
w:llega	<B[D7]
w:llegada	IJGNaC
w:lo	=GeQFI
w:load	GO?BL_
w:loan	i<HANB
w:locataire	RE=G:e
w:location	b8eT?5
w:locazione	>E_JAJ
w:lock	;GkK^3
w:locker	?E^7OP
w:loculo	@HdC:H
w:lodg	@3EBcY
w:log	HM>MZU
w:logement	9JAaCb
w:loi	FFBLEg
w:london	9@9Jp0
w:long	MSWTX<
w:longer	F?w,C;
w:look	ACL9V[
w:loopt	EGgC)G
w:looptijd	5=h>/G
w:lopende	>CaE?F
w:lorry	JEPL9]
w:los	VP:BMY
w:lose	IJ^H9I
w:loss	WHHJ?S
w:lost	@9v7">
w:lot	_=)F?]
w:love	]G;CSO
w:lovely	<K<Lm@
w:low	6JIKUa
w:lower	H@UB5Y
w:loyer	S[&@>[
w:lsv	8iCKH8
w:ltd	CI4LBr
w:luca	MFBD@c
w:ludlow	JL:LFg
w:lugano	:I5HM_
w:lui	]?a=Q5
w:lump	L6;K>e
w:luna	GGbJGA
w:lunch	1?>HGu
w:lundi	=F9[2j
w:lune	;BEA_O
w:lunedì	SE;A<g
w:luz	<GaLFV
w:lyon	FIDMFg
w:là	jA@Za.
w:längsten	ZBW=6T
w:läuft	2IpJ/>
w:lì	>AF?YZ
w:límite	Y;SX<E
w:línea	b:GL-T
w:m	9<ZJYO
w:ma	G9EOTU
w:maak	y:5>G+
w:maakt	h@:F7J
w:maand	(Sr2.G
w:maandag	=B5YLa
w:maanden	*@q4<H
w:maar	GUO=H[
w:maart	<DVF:a
w:machine	4DM=Ie
w:macht	b?:VX8
w:machtig	;<;8lC
w:madame	TA0YaQ
w:made	E>;<Qm
w:madrid	TB0C7k
w:maestra	RI9Bg4
w:mag	K=PA)e
w:mahnung	?CAKAi
w:mailbox	[?aD>?
w:mailtje	AKRZR>
w:main	8@Pa-W
w:maintain	bCGOL@
w:maintenance	O?ODBW
w:mairie	aD:D7b
w:maison	9E;D:s
w:make	nLE2P<
w:maken	I;@=XZ
w:making	OHFOLa
w:mal	-cGX8L
w:male	CC;GDe
w:malgré	9GDLEl
w:man	UAO<JS
w:manage	aH>V[=
w:management	U<2@IX
w:manager	6:@<Dj
w:manca	@GCXXN
w:mancanza	5GdA:J
w:mandamo	5D;Y8i
w:mandat	3dO9II
w:mandate	Pb>GOL
w:mano	9HaBc7
w:manque	YD>Ha=
w:mantenimiento	KHBJBd
w:manufacture	aOPOP?
w:manufacturer's	EM<MJg
w:manutenzione	DH=I*w
w:many	?LDCcK
w:mar	SA8G:a
w:march	SDYJa>
w:marché	CK:J?l
w:mardi	Q5/?dF
w:margaret	I=cEOG
w:marina	8FSM@Z
w:mark	IFIX5[
w:market	PDUH<S
w:marri	8=2D5p
w:marriage	EMHOLc
w:mars	QAU@TM
w:mart	R:<8ZO
w:martedì	W>T@]>
w:marzo	aOh=;;
w:mastercard	aI5CHD
w:mat	9CdC2Q
w:mate	]?V<CB
w:material	WF:B=Y
w:maternity	;GPMKd
w:math	8BGG]N
w:matrícula	iAS37I
w:matter	jK9I<B
w:mattina	>A8EfA
w:mattres	6KMI9e
w:matur	K>eA4G
w:maturity	@:r<K1
w:maureen	VLXFQ@
w:max	7>=FXl
w:may	SB<LN^
w:mayor	5DRB_K
w:me	o:HP7E
w:meal	]MQ=YA
w:mean	hJd<O(
w:meant	QNZ?>T
w:medical	.CC@ja
w:medien	:>=K^X
w:mediodía	CFL]f1
w:mee	U3OGUH
w:meer	<1FaB[
w:meet	N@2FVX
w:mehr	B>QX+b
w:mei	?aaLJ=
w:meine	bHREA>
w:melden	3D9,lT
w:member	ZP=NET
w:membership	E?c_.G
w:membresía	?VOF?Q
w:men	BHAL>j
w:mend	8H_E:Q
w:meno	EPB^5X
w:mensa	Ma:DKJ
w:mensual	6]ZB?E
w:mensualité	JW>B>R
w:menu	0:2aJo
w:merci	l<=FZ3
w:mercoledì	L>6QZM
w:mercredi	:CKHaO
w:meridian	^B_JI<
w:mese	"T]MGO
w:mesi	+FcKAO
w:message	5J8e8X
w:messe	@J9I1x
w:messr	;NXMKU
w:meter	F@>ETe
w:meterstand	5@:BcG
w:mettre	[I9h4>
w:mevrouw	AFZa8B
w:mezzo	=LPRB^
w:mi	bD,TIL
w:mia	aFLMHD
w:mid	IO8NGl
w:midi	[<,^LD
w:midnight	U@[C4M
w:mietbeginn	T?4BBf
w:miete	aXJ:/B
w:mietvertrag	?FgU=1
w:mijn	B=Ma=_
w:mile	5>MI<c
w:milk	E;@CFi
w:mill	QCLF;a
w:min	J8TG;a
w:mindestlaufzeit	8Kb;:J
w:mine	:LDJcG
w:mini	CDCMKe
w:minimum	J@h@>G
w:minorée	aMGIHF
w:minuit	HUjX9*
w:minut	/D=FCr
w:minute	<LBGR[
w:mir	r=4UC,
w:mis	;HMDYV
w:mise	7C;FYg
w:misma	6^S@SJ
w:mismo	MCeM8:
w:miss	q:,BMC
w:misschien	;KDHDg
w:mit	BTR@[L
w:mitad	Z]<F<G
w:mitgli	?GeI<E
w:mitgliedschaft	MEQM>V
w:mittag	DLEe;B
w:mittwoch	Y@4R_A
w:miércol	<B5Rh?
w:mlk	:MEM=l
w:mm	AL<HAj
w:mme	SWRR+J
w:mo	B:6YKa
w:mobile	Q7N>3]
w:mobilfunkvertrag	JNfPH<
w:mode	=_CIEU
w:modulo	7H9M^J
w:moet	U1>QUJ
w:mogen	QH3GXX
w:moi	bE6W6S
w:moin	=Fc9;S
w:mois	%^nE>A
w:moitié	^DB?;S
w:mon	S9IS]C
w:monat	]MDU;L
w:monate	,Pga6?
w:monaten	8FW8Da
w:monatlich	<M^?FO
w:monday	TD,BLc
w:money	w9CD0C
w:moneylink	?JNNOa
w:monitor	_H^G<>
w:montag	AH>ZF[
w:montanari	=GIMGi
w:montant	]j463:
w:monteur	;B;CgB
w:month	XVUYA>
w:month's	a9@82a
w:monthly	bFO;0K
w:montréal	EK>N@m
w:moor	JHIG>a
w:more	EIPD?a
w:morn	W;5APT
w:morning	[L@N@O
w:mortgage	T6a=,M
w:most	7GKEUa
w:mot	/>lYB@
w:motivo	MGCa:a
w:motor	-BVA8W
w:moulin	JMALDe
w:move	.;VHRZ
w:moved	>6=?Sj
w:mr	]:3<D^
w:mri	FJBN:n
w:mrs	H:>?Hj
w:ms	9;B?Eo
w:much	1FWCbT
w:mulhearne	@D<LFn
w:multa	DAU@WU
w:mum	YJ<>;X
w:museum	2FIDJe
w:music	KMO]T=
w:muss	V:R^R7
w:must	WB_HM@
w:mustermann	;>EIKj
w:mutuelle	Y:QIGO
w:muy	c3TY4:
w:my	b=:R7V
w:más	_I:TL@
w:máximo	Z;WaB4
w:même	_PaCa2
w:möchte	;IVTKO
w:möchten	DDMbL2
w:möglich	7>IRaQ
w:müssen	8YNUDT
w:n	S]NA?J
w:n'a	;J]GGS
w:n'avez	Ej6X<@
w:n'est	_:];DE
w:na	A3[aRF
w:naam	dJVEY5
w:naar	a-;=RZ
w:nach	LGL3Fa
w:nacht	@?5C[X
w:nachzahlung	b9FLKK
w:nacimiento	KLIMKa
w:nada	EfU[)7
w:nadie	eFDK?G
w:name	@>b7g@
w:named	aFVG/O
w:namely	dMLNG?
w:namen	kE:>;;
w:namur	DG;MDl
w:napoli	9A=J<l
w:nata	FFBIAh
w:national	VL<LEa
w:nationality	KNDNLa
w:nato	FGFLAg
w:natural	AKgH:B
w:nature	BJELGf
w:nd	SW4CWI
w:near	>K16ab
w:nearly	?I^MJM
w:nee	[6ELIY
w:needful	FNdND8
w:needn't	5J:G>n
w:neem	7C<GeG
w:neemt	=IJBN[
w:neft	<KHMFj
w:nehmen	@@A@aU
w:neige	<EgE>C
w:neighbour	:I;F8q
w:nel	]=OCPG
w:nella	<C:A^U
w:net	_L/@7K
w:nets	UH4J9X
w:netto	^M8>8K
w:neu	@QN>:_
w:neue	FNY=9a
w:neuen	=c^N=9
w:neuer	J^CJ;W
w:never	Z@;G;X
w:new	9VSE8a
w:news	XJPE9N
w:ni	6?YU1V
w:nicht	<ER]EU
w:niemand	@JDNBg
w:niente	LCLb9O
w:niet	V=Aa:V
w:nieuw	5M@A1n
w:nieuwe	?gC^R:
w:nieuwjaarsborrel	GF:Vf9
w:night	;<D>dT
w:niks	P6U61f
w:nil	(FTG;v
w:nine	<B@DOf
w:nitrom	KOGOFa
w:niño	9JLFZU
w:no	C?D^H^
w:noch	a9V0LP
w:noche	9L>W<f
w:noi	8^BY;Z
w:noleggio	DWfFG:
w:nom	V?=BWS
w:nome	[G9?VO
w:nominat	9EGMDk
w:nomination	1I5:iE
w:non	K7Vp/F
w:none	=>_@5M
w:nonostante	?GEKEh
w:noon	>?KJaO
w:normal	B^^??N
w:normally	:L7H:l
w:northbound	:H@MCn
w:nos	"IaK6a
w:nosotro	&BUSL_
w:nostra	=?>BXX
w:nostri	HJUJ@X
w:not	P;UT>T
w:nota	<V9E8g
w:notadatum	GLBOJg
w:notdienst	;GMHBa
w:note	HHCS9c
w:noth	-QL>Ap
w:notic	=G_K<V
w:notice	<AEpMO
w:notificato	DD>FR^
w:notre	P7X<>Z
w:notwithstand	GOFONa
w:nous	XHJZa8
w:nouveau	NYLC1X
w:nouvell	9;:b7X
w:nouvelle	>CN9Pa
w:nov	>I?NLn
w:november	7?<KFs
w:novembre	D;:BYh
w:noviembre	=CBJJh
w:now	]=IA3W
w:nr	2=]G8^
w:nu	P>RC;X
w:nuestra	^@3=UN
w:nuestro	8BiYA;
w:nueve	LNUV>V
w:nuevo	-8^0^L
w:nulla	7XTIVS
w:number	S8M;[M
w:numero	R7Z6KN
w:nummer	=GP9O]
w:numéro	2QhW4<
w:nun	BI@><l
w:nuova	49g7.X
w:nuovo	LF6U0k
w:nur	<=M^<_
w:nurse	:KDA<m
w:nursery	^CcI@9
w:nutzungsrecht	FHbGHC
w:ny	dBMNLA
w:nº	FLHNLa
w:nächste	@BXDQQ
w:nächsten	UaK]@2
w:nächster	7W@YVI
w:nämlich	_IdDB/
w:née	HIDLGg
w:o	lFCnC.
w:o'clock	WE=G9V
w:obermoser	La7B6M
w:object	EN;@fD
w:objection	'G07~2
w:objet	UC<<<a
w:oblig	XMHH9U
w:obra	0CI?Bl
w:observ	EOIOHc
w:oct	AJHNKh
w:oder	gA*aL8
w:oduya	EN>Ja]
w:off	HPU^8M
w:offen	h8;D6N
w:offence	>B/E;q
w:offer	:CB8Uk
w:offert	E>?8Id
w:offerta	H^UH@H
w:offerte	;=6EXd
w:offic	CNFNIa
w:office	U><PaN
w:officer	/HHBcd
w:offre	C@:D:k
w:oficina	MC0OXX
w:og	HHELIa
w:oggetto	36NHWX
w:ogni	49;HEn
w:ohne	a=T;HL
w:oil	QC8JQZ
w:ok	@@DIBh
w:old	7=M<Ag
w:oltre	eAGR>C
w:om	;/;an;
w:once	ZNaR?<
w:ondank	<KJNMg
w:one	aDRKJD
w:one's	/?U?M]
w:ones	AX7?Sb
w:online	]E1NZM
w:onlinebank	=KTOW>
w:only	>GZF_I
w:ons	H5JSKY
w:ont	AIME9g
w:ontslag	HM?]@P
w:ontvangen	LED<Ga
w:ontvangt	>PBC:e
w:ontvingen	35CJ@t
w:onze	_6;(E^
w:ook	0+_D@g
w:open	^?CCOR
w:operation	ZB8GJX
w:opgehaald	89:D6s
w:opgemaakt	6;9H:t
w:ophalen	IK?:YU
w:opname	ILDNCd
w:opposer	CI8c>T
w:opt	4;2Yf;
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QHE]
w:opzegg	=DNe6H
w:opzeggen	:BPq')
w:opzegt	@JY]F@
w:opzegtermijn	JLbBE@
w:opération	IFKKIa
w:or	bAGbK<
w:ora	DFUL<a
w:orario	CH;I4r
w:orchard	MH<J;e
w:order	PYB6FW
w:ordinaria	TU0Di<
w:ordinarie	j>GLL9
w:ordinary	3CLL?d
w:ordine	AEDIEh
w:ore	%2GSy8
w:original	,@AFMp
w:originally	2>HLHn
w:ort	==:??o
w:other	h:ZIB<
w:otherwise	Z[V]D,
w:otra	U^NBV>
w:otro	MKZaO9
w:ottobre	<<BLGk
w:ou	lHZ^H"
w:oud	II?IPa
w:oude	>FT<8e
w:ouder	:G=Eh?
w:our	O><A@t
w:ours	OHLC9Z
w:outage	GK;M<g
w:outside	XBG>LU
w:outstand	UB/GbM
w:ouvert	DGPF<^
w:ouverte	aC=LFH
w:ouverture	D@:I7m
w:over	NNX;EQ
w:overdraft	5>aHCW
w:overdue	Q9:H6b
w:overeenkomst	?@fF>C
w:overgemaakt	X9=G@W
w:overleaf	VL<FQU
w:overmaken	t@DE23
w:overpaid	TL=NEU
w:overpayment	A^?M;Y
w:overtime	1D9Cad
w:overzicht	H5GLKl
w:owe	a@5D1T
w:owed	Z:6D3U
w:owing	[<9GaD
w:own	CEDBLc
w:owner	^7N@QJ
w:p	:S7<aY
w:pa	DKBLKd
w:pack	EBC@Ta
w:package	RAkN;7
w:paga	Rf;)Y?
w:pagabile	f?1N7E
w:pagada	+9TEAn
w:pagado	I3P@=a
w:pagamenti	QFcG5H
w:pagamento	O]082Q
w:pagar	bUP,/@
w:pagare	sA>S04
w:pagará	YH:a=D
w:pagata	=:FA>o
w:pagato	F6M:2f
w:page	L:KDVU
w:paghi	bK=Q6L
w:pago	PV6?9Z
w:pagopa	j@A?:A
w:pague	p>5=@=
w:paid	TAIF<e
w:paiement	QX8>>V
w:paint	DE2<a^
w:painter	7I5LSd
w:pair	7H9J>p
w:paket	?H[J=W
w:palestra	>U:@4l
w:pan	[M=J@a
w:pancak	JLDM=j
w:panel	JQKc(N
w:panne	FL>HBg
w:panto	FE?K5h
w:papel	aKFDZ>
w:paper	E=[4TL
w:papier	2RRC8b
w:par	B]Da=P
w:para	[(AeW=
w:parade	=H8J<m
w:paragraph	?JUQ]L
w:paramaribo	ZD7JWK
w:parcel	CC,DIk
w:parcela	OFHV:V
w:parent	X?8EaF
w:pari	NYLJ9O
w:park	D@BDhQ
w:parkeervergunn	J[kHG3
w:parkeren	=JYP;X
w:part	W>KM>S
w:parte	Gga>'?
w:partenza	8@;JgI
w:parti	GBNJ3c
w:participation	uCGI<,
w:partie	WA5A7g
w:partir	CDKT7d
w:partire	BHX@GX
w:partito	:JaHAV
w:partner	JK;J@c
w:party	MEO=JW
w:parvenir	]@?MVC
w:parvenu	,FELFs
w:parvenue	:GE[Fa
w:pasa	P[09KT
w:pasado	[?KAZG
w:pasaremo	&nLP:@
w:paso	DEWS8]
w:pass	4JvM%B
w:passa	VU/?_F
w:passage	@GCLBm
w:passano	HIUG5d
w:passe	Pa-@VK
w:passer	mF7@7F
w:passera	3=/BjI
w:passerà	A8KIbD
w:passez	cM<>_*
w:passport	H=@=bY
w:passé	AHV8E[
w:past	^=kB05
w:patente	EB_G7E
w:path	BI=MbL
w:patient	J@C@Ma
w:patio	;F9GUg
w:patiënt	IMGOJd
w:paul	<K?KEk
w:pay	qI5E?M
w:payable	aH;CAQ
w:payer	^aFB&I
w:payez	gS59CB
w:paying	[>I6PN
w:payment	^W8A=T
w:paynow	UGFK=R
w:paypoint	qGDMI2
w:payroll	5<>Bcc
w:pays	9Z0B7g
w:payé	>PLG>d
w:payée	SA7LGX
w:paz	VD7]7Q
w:peal	ANJM=h
w:pec	=ENb;P
w:pedido	GKCM;h
w:pedimo	fHD<^6
w:pedir	<E]K4V
w:penalty	]E7AWE
w:pencill	:I;JAk
w:pendient	C^aIF6
w:pendiente	aTGLJ@
w:penny	aLY[H6
w:pensez	Z?bCc)
w:pension	=Z:<U]
w:pensión	8AFMLl
w:people	.CTTWS
w:perché	PVEV)X
w:perdu	8C^Gb;
w:periode	<DVO>X
w:periodo	R4_E?R
w:permanecerá	AMBIBe
w:permanencia	6@mEA>
w:permanent	KL?K<i
w:permiso	9EfJY<
w:permission	/FhAU=
w:permit	IDbAHE
w:permitimo	MMDNIa
w:permitt	9FGH2p
w:pero	IDXa8G
w:perro	=LHL9e
w:person	K@6@^X
w:persona	;DOUOT
w:personal	5c<G<U
w:pervenire	aLB[>=
w:período	_?<ACQ
w:peso	:>BJHk
w:pet	a8S:CP
w:petit	7@U<UV
w:petra	kICG>7
w:petrol	OI]L<L
w:peut	>FI^PE
w:peux	kH<C;A
w:phil	6LML]T
w:phone	Y4VVP@
w:photo	==WAaD
w:photograph	2L7Dr?
w:piano	GZJ<NR
w:pick	)aNQXS
w:pide	;MZ@RR
w:pidió	;fBIGB
w:pie	dI@FW>
w:pieza	2I]ABV
w:pilat	KHGK@d
w:pileta	TE?C?a
w:pin	C<CFUa
w:pipe	8F9IZY
w:piscina	BG9D6q
w:pitch	HCaF<N
w:pizza	=@5@Ra
w:pièc	.B_=d<
w:pièce	;L6<kD
w:più	K2Si<I
w:plaat	;Z_<1M
w:plac	:?F;W[
w:place	VIa<PD
w:plan	TJaaI7
w:plann	:ZJ7ZR
w:plant	2G;R5n
w:plate	>@TD8_
w:platz	4YdOC@
w:play	7DaBNM
w:plaza	B4a:(c
w:plazo	W;WPJF
w:pleas	HMFNIf
w:pledg	SIAL=Z
w:pledge	i@5I;?
w:plein	F?Z?=P
w:plek	YMjG?-
w:plot	L?OZ>S
w:pls	z<8:T"
w:plumber	JKDI<a
w:plus	WA[ZD?
w:pm	;>@RdP
w:po	Z?YE7I
w:poder	8I6XdE
w:podremo	=GO:cF
w:podrá	3AZ6]F
w:point	"=@=Hs
w:poli	S6a65M
w:police	1BXCUT
w:policy	9CdRFL
w:polizza	X4RHCS
w:poll	9H:J5q
w:pool	-FX@HZ
w:pop	_[EBR=
w:por	B?V]7Z
w:porcelain	FJJOHe
w:porque	>CIM^P
w:port	?FCI4k
w:porta	RGPBa?
w:portal	/><OoI
w:porti	<K?Ci=
w:portion	_I;I<U
w:porto	b=6=8M
w:portugal	SM>MDZ
w:porté	<bBa@8
w:pos	H=AI=d
w:pose	Y:>IZL
w:possession	6HjC=A
w:possibile	@J5VXZ
w:possible	UV:[;M
w:post	;<;JYg
w:postal	8X^BXD
w:postale	:D?DbO
w:poste	5>T]6N
w:poster	:D_B]E
w:postmark	hB5D4F
w:posto	Y7h;JC
w:posé	=CULH_
w:pot	[C7H4Y
w:potato	WJGK<W
w:pottery	EJJI=a
w:pound	WI:?/Z
w:pour	TFJaOA
w:pourriez	WKGJd4
w:pouvez	FDBX]@
w:power	?XgG.B
w:practice	ZBOJ4N
w:praktijk	HF^K[=
w:pranzo	DG@E>i
w:praxi	@N=H?k
w:pre	,aUE^F
w:precio	%-OI%q
w:preferisce	FXRW@@
w:prefiere	DJZZ^2
w:preghiamo	hHAT6D
w:prei	-E:2"|
w:preisgarantie	8C]:3R
w:preleveremo	FgBHE=
w:premie	XW=:;V
w:premier	VWK<7M
w:premio	BT6?:f
w:premis	/Dp;6@
w:premium	_KN;BK
w:première	4fJ>3T
w:prend	9PiB7A
w:prepaid	U:XIUH
w:prepar	:D5E>z
w:prepayment	]F7LE_
w:prescription	>Bc?:R
w:present	YMg@=;
w:presenta	?G@GEi
w:presentar	4FS5aN
w:presente	9<<ScS
w:president	9I:I>r
w:presidente	YJ9I;]
w:presso	aC6RHO
w:pressure	8D@I;n
w:prestado	BE>E_I
w:presupuesto	>I7KBl
w:prevent	aJ5]6H
w:preventivo	=H=I@m
w:previa	FIBK?d
w:previou	=C,IDy
w:prevista	=ECIMd
w:previsto	0a6BX_
w:prezzo	)XP/Q^
w:pric	+B.>)~
w:price	AQJ=Ab
w:prij	=RL@)n
w:prima	HZIK@[
w:primary	@LAM?k
w:prime	Eb4FGQ
w:primer	3cN=4U
w:primera	aQ0<]=
w:primero	9[[D4O
w:primo	6QV=WM
w:principal	ZH.BWO
w:print	O<QH&^
w:printemp	7GGYUR
w:prion	iGBDE8
w:prior	WJV>?M
w:pris	;GSC>a
w:prise	?>YG=X
w:private	9J[F8L
w:prix	I<CKKa
w:prize	NB5F1m
w:pro	h4MR3B
w:proceeding	^N]JC>
w:process	1@;K?q
w:prochain	E_U<SB
w:prochaine	cO0GAY
w:procè	F?XM@U
w:produc	EFDNJd
w:product	.ChX4B
w:prof	=FBJaC
w:professional	]L[MG;
w:profilo	?L9i2D
w:program	XKVE>N
w:programada	E[9H1g
w:programmata	JLDM?e
w:promis	JDMA0_
w:promise	6HcD9P
w:promo	@FHH8a
w:promoción	BG1IBp
w:promotion	EI9LIj
w:promptly	7KXLRV
w:pronto	<Y<H_V
w:proof	2IT?n7
w:property	Z;T@TF
w:prorroga	IIc>LN
w:prorrogable	>QdHM<
w:prorrogado	EN=_H[
w:prosegue	>TR[=M
w:prossima	EM1@YW
w:prossimo	Pa&7_<
w:prot	GHEOLe
w:protect	3Hs95:
w:protection	64vW62
w:prova	6@a]9A
w:prove	<I>K_L
w:provision	fCI=6E
w:provvedere	_KB?<O
w:prueba	A9T?=[
w:préautorisé	6qDLL2
w:préavi	>EfU:;
w:précédent	[F>K?T
w:prélevé	4tBRH+
w:prélevée	AlBG@<
w:prélèvement	[b%DC;
w:présence	?@CH^Q
w:présent	ZHBYW?
w:présente	:EaHAa
w:prévenez	9KVRX:
w:prévu	MZ1FVJ
w:prévue	:<>@Li
w:prêt	<CZFSI
w:prórroga	a@K5?N
w:próxima	NaC<c<
w:próximo	Cc6NQL
w:ps	?DZC:Y
w:pt	GH@a=L
w:pub	@M[L?W
w:public	[SPG8I
w:publicada	ELDL@f
w:publish	=C<C<k
w:publié	MMENGa
w:pued	JCE[>U
w:puede	X3;SaA
w:puis	B<ZS<Q
w:pulizia	;?3BVc
w:pump	K@GBRY
w:pune	ELAMDg
w:puoi	;H4m8?
w:pupil	MM<J<b
w:purch	9KLNNd
w:purchas	SDHI?a
w:purchase	MLIB.a
w:pursuant	YG_NK?
w:put	WL0GTV
w:può	MA8KfF
w:páguese	r?59;3
w:póliza	T6X:+X
w:q	GCKH2e
w:qf	XJ<LAR
w:qr	WF9HC_
w:qty	@HJOJc
w:qu'il	YIKSa;
w:qu'on	?HXS8V
w:quai	JMEL>e
w:quale	TI?EZK
w:qualify	aK7A>e
w:quando	fa7=Z.
w:quanto	TE<H=e
w:quarter	b8<A2P
w:quarterly	??[CaI
w:quatre	XHM>;V
w:quay	6M@ICg
w:queda	8/R3/t
w:quedará	9@iF]9
w:quel	NHh6C>
w:quello	36d1ON
w:queré	>L_]:5
w:quest'anno	8IRg68
w:questa	DKAV9[
w:question	.HP=Ua
w:questionnaire	3J4>y,
w:questo	FWUA@P
w:questrade	DIKMMa
w:qui	GANf%P
w:quid	kL=F2A
w:quien	,=4OLk
w:quiere	2DgWE0
w:quimper	JIBD@j
w:quince	EKAMHe
w:quindi	ZKW0.O
w:quoi	NFECcG
w:quot	KD@KBd
w:quota	e73V4M
w:quotation	7L6M?q
w:quote	_<1@3a
w:r	VaG@6M
w:ra	IJDKCd
w:rabi	-3O7iE
w:raccomandata	4HAaWQ
w:race	XE4J4X
w:raffle	2G6FZi
w:rahul	KONM?d
w:railcard	EEkI>7
w:rain	1B4G3w
w:rais	-C<FSr
w:ran	=J/JCq
w:rang	EOKNIc
w:rappel	C:PEQa
w:rata	aa*G1E
w:rate	SOR@=R
w:raten	aGFMW@
w:rather	X9Yf9A
w:rating	WL>KXI
w:raus	5T;?Xa
w:ravalement	aDGN?P
w:ravi	OLAH5a
w:rawcliffe	UL;LGa
w:ray	@IXJCY
w:raymond	[>[FHL
w:rc	<C^FYK
w:rd	^Q2B8N
w:re	T78AJZ
w:reach	L4aLHR
w:read	)<:>ck
w:reader	8U[JVF
w:ready	DL'BYa
w:real	Y>:FSM
w:reason	7IVDh@
w:rebate	KD6G9a
w:rec'd	F<>@?e
w:recargo	W9V:9N
w:receipt	G?;AU]
w:receiv	A>9OKl
w:receive	H@YNMN
w:recepción	Y;GPa:
w:reception	XHGV:[
w:receso	:J:MHn
w:recevoir	4Aa=Y[
w:recevon	eH;NC6
w:recevrez	/BDE:s
w:rechnung	QGNG<]
w:rechnungsabschlus	DDBEAf
w:rechnungsdatum	E<@FCf
w:rechnungszeitraum	DJILGf
w:rechtzeitig	AMa@Z?
w:recibido	5>OLGk
w:recibimo	PD:IYS
w:recibirá	0CXG9e
w:recibo	Ok(P>A
w:reckon	SEKG;U
w:recommandée	HHaYD:
w:recommend	;FaF5J
w:reconduction	3:Sf0H
w:reconduit	2VG]5W
w:reconfirm	<N_ISJ
w:record	D9PCI_
w:recordamo	RBSY7L
w:recover	Ua^HA:
w:recovery	aI?KCH
w:recuerdo	GI[F_<
w:red	(A[=N^
w:redeem	DEQ=1a
w:redevance	UBMI@Y
w:redirection	LNcNN?
w:reduc	eHWIBB
w:reducción	pD:A87
w:ref	B@MG@d
w:referencia	aMaLK9
w:referr	=L]EWB
w:refresher	8C]C3X
w:refund	&=18R~
w:refus	a5fJ?9
w:refusée	V3Y?:Y
w:reg	TI;E2g
w:regalo	<Kk?4L
w:regel	ZD[;W;
w:register	>2G;jT
w:registrar	TF8FFb
w:registration	j5a?(:
w:registro	5CVNXL
w:registry	UH7D^F
w:rego	M=hC6F
w:regolamento	HJPE;c
w:regular	Xg9H0=
w:rehearsal	D@5DW[
w:rein	j@LJK5
w:reiseversicherung	EEV?CR
w:rejeté	74BLIs
w:reken	UY>7(V
w:relative	HI:GJg
w:releas	D?'G3n
w:release	I?7F9e
w:relevé	542=Vl
w:relief	CLcL?C
w:remain	mGXK35
w:remainder	kC:N=?
w:remboursement	[<AH@R
w:remboursé	<A<@>o
w:remercion	aKECZ9
w:remettre	oD.9DD
w:remi	A?0Z;k
w:remind	TJmTC4
w:reminder	,CF?Gt
w:remise	/=;?Yh
w:remit	^G8F9M
w:remov	4ARCXV
w:remove	7JCAaX
w:ren	;BXGDQ
w:rendez	IH:BKa
w:rendre	S839w%
w:rendu	4W;G;d
w:renew	:P]m;=
w:renewal	@Jcg->
w:renouvellement	2[:hC@
w:renovación	&TSb@B
w:renovar	=IN>bD
w:rent	iA7@HL
w:renta	?H?A;k
w:rental	1oZDK<
w:rente	8aWHAK
w:renueva	/[M^9L
w:renvoyer	>K=?fB
w:renvoyez	,HXKaE
w:reopen	+G7G6|
w:repa	LA@LEe
w:repaid	WJ?J@V
w:repair	,BJ=+j
w:repart	AFB]=Y
w:repay	dG=C9H
w:repayment	~/*=,3
w:repeat	BJaK>V
w:replac	.CRC0p
w:replace	XEOE6Y
w:replacement	bBEQ0L
w:reply	@@=FXZ
w:report	<?KBY]
w:reprend	5=YA7]
w:reprennent	GXDK<[
w:reprise	DF<BZS
w:request	J80N[]
w:requir	S8f.N;
w:requirement	6N<MEo
w:reserve	>I7F5n
w:residence	@IaHAN
w:resident	1@VR5W
w:residential	HOCOLe
w:respect	?MZOMS
w:respinto	U5FLJe
w:respond	2I1D8q
w:rest	xRJ:O)
w:resta	BR2r%R
w:restano	Va=ZB1
w:restaurant	>LYE8U
w:restbetrag	g_C=B0
w:reste	aXBZ<L
w:restent	aG;G7S
w:resterà	BL<CaG
w:restez	>KYACW
w:restmüll	@CFNHm
w:resto	x35C;=
w:restzahlung	U59K=X
w:result	N<J@9d
w:resume	VH>H=a
w:resumen	BCDKHd
w:retail	AIALDk
w:retest	FIMKd:
w:retir	BJ7J=o
w:retirement	<EENIi
w:retirer	?L:@k7
w:retiro	>HDZ@^
w:retour	=AJVK]
w:retrait	5l5G>O
w:return	9;?Jaa
w:rev	6D9JYZ
w:revenue	^@8F9N
w:review	+3*;Wy
w:revis	:I=LIj
w:revisión	9@CAVY
w:reward	4CaKHQ
w:reye	TA=>UN
w:reçu	56NZCf
w:reçue	9@2]TZ
w:rhône	HIFKHg
w:riceve	<JBH^S
w:riceviamo	PLBB@^
w:ricevuta	IX=H=_
w:ricevuto	DE9EAn
w:richiamo	aA;FUB
w:richiesta	GJCL=h
w:riconsegna	BK:GaN
w:ricordiamo	=EVF]H
w:ridgefield	JJkMJ5
w:ridotto	]H<I<W
w:riego	DIGL@b
w:rien	0ddT(G
w:riesci	_K@G[=
w:riesgo	^IDJ>R
w:rifatto	PL6HWY
w:right	XPU3QC
w:rijbewij	NOiLG7
w:rilasciata	C?UH5^
w:rilasciato	EFKJ;j
w:rilevata	@H@L9r
w:rimborso	9H@Y=a
w:ring	f>)HDW
w:rinnova	:Y]A4M
w:rinnovata	OLDa@U
w:rinnovo	6M#iSS
w:riparte	@YL[>K
w:riscontro	>J[GXB
w:rise	Y;9C=b
w:risposta	8N6Wa9
w:risulta	JQLC=^
w:ritirato	=D;J^Y
w:ritiro	=HFHZQ
w:river	<KTLWN
w:rivièr	FJ?KDd
w:road	F;V@FW
w:roam	;C<KHm
w:rogamo	~B3GF#
w:rois	?FGM@i
w:roll	1]8TTa
w:roma	:BUD7g
w:roman	9GCK;m
w:rond	Qa=7IJ
w:roof	BALBCc
w:room	=<Q:n@
w:rosario	;DDMGl
w:rosenmontag	>F8H]O
w:rota	4IOGNa
w:round	R?2BT]
w:route	>E.[iO
w:rover	BMSM>a
w:row	Q7PD3[
w:roy	BNBFKe
w:royalty	YH@K@R
w:rozeboom	:BTI=_
w:rs	eP"O9P
w:rt	:FGLFi
w:rue	[F>GCT
w:rufen	:KULXK
w:rugby	?K@JaG
w:ruht	LJ;IGi
w:rule	=GPHbH
w:run	L2KBbM
w:rundfunkbeitrag	W?GNFR
w:règle	XK>D=V
w:règlement	dK]54:
w:réception	8?7]?b
w:régler	n><7CA
w:réglez	j>?5;C
w:réglé	@WZBBP
w:réglée	)R@GDg
w:réouverture	DHCL9j
w:réparation	jDKIB>
w:réponse	4H.Np8
w:réservée	@FaCSI
w:résiliation	=PTd3<
w:résilier	;KNU7V
w:résiliez	8IYd=8
w:résilié	b8H,:[
w:résultat	=FcC9J
w:réunion	;H?ITX
w:révision	;?9DgO
w:rôle	HLJNJa
w:rückgabe	6?2=n@
w:rücksendung	:I;A]X
w:rückzahlung	(A8FAx
w:s	MN_>LG
w:s'achève	EFrC@-
w:s'arrête	>Eg[;6
w:s'il	iFAFK8
w:sa	=<M>YW
w:sabato	37U3dD
w:sabrina	=C8F[V
w:safe	Q?QJ7W
w:safety	@JgIB>
w:sagen	OF:cQ9
w:said	V<8A3g
w:sailing	ENKMKa
w:saint	>F=K9p
w:saison	5A=U3g
w:sala	@GWFVK
w:salari	=_@MIO
w:salary	6V*H>p
w:salda	Za;KE?
w:saldare	rDAC=2
w:saldata	EB=IEi
w:saldato	aDDFHG
w:saldo	O9FF;f
w:sale	5I)B2~
w:salida	6E4GPl
w:salle	1>1?^a
w:salt	:H=JbR
w:salvo	;PPn2?
w:salón	UC=HUO
w:same	QaLI?P
w:samedi	FA9;eI
w:sampl	FL@LBf
w:sample	CI:KWa
w:samstag	TA12I_
w:samt	=LAXaF
w:san	FAC<UU
w:sans	S8YD_@
w:santa	EK>K@k
w:santé	JH4J[f
w:sapere	4Jb9PP
w:sapin	?KCHUX
w:saranno	6a@=<R
w:sarà	RRR1RL
w:sat	H:A:fE
w:saturday	YC5?aI
w:sauf	D@_c;8
w:sauna	JKAJ<f
w:save	/B.E7v
w:saved	0d=KBX
w:saver	4FhI@?
w:saving	@aED8Y
w:savoir	:M<i@E
w:saw	5FVK?[
w:say	HaPeZ/
w:saying	5LGOIm
w:says	]3M9WG
w:scade	aMU:Y-
w:scadenza	_SUH09
w:scadeva	6B;KBn
w:scaduta	E=AIHk
w:scadute	8EDNLi
w:scaduto	;G9HVb
w:scaffold	1E9G7s
w:scala	7B/G[U
w:scale	=F7J<t
w:scan	-A-?aX
w:schautag	CKENHa
w:schedul	_e1?/8
w:schedule	S2/@aM
w:scheme	1@Sa0a
w:schicken	?FcB[:
w:schilder	DI;Z6b
w:schließt	DEm;<5
w:schon	JU4<5l
w:school	=<WAgC
w:schreiben	^CHb7@
w:schriftelijk	FHaV;4
w:schriftlich	7CB^b+
w:schrijven	@~&K+/
w:schutz	BEgJI:
w:sconto	_BXI9D
w:scorso	=a0Xa5
w:scout	IFHI1g
w:scrap	UK<LGU
w:screen	2BVBaL
w:scritta	JL_R<4
w:scritto	6E4E<o
w:scrutineer	8M7Km6
w:scuola	<GST<]
w:sdd	<eFI:B
w:se	HaVJAF
w:seal	5D[IEO
w:search	>I9J<l
w:season	E1SY@Y
w:seat	o63.]=
w:sec	AIKKAg
w:sech	7Da4=a
w:second	y5*B"I
w:seconda	VH3AMX
w:secondo	dH^FX0
w:secretary	PEHZW=
w:secretaría	YI;?6_
w:section	<CRDTS
w:security	?BeEKG
w:sede	7F2B]W
w:sedute	DNDOMe
w:see	b;RC4P
w:seed	HAP@=f
w:seen	RF0>Ff
w:seguir	+Ee[2E
w:seguito	EKTV:U
w:segunda	dCACa7
w:segundo	]A;I=R
w:seguro	N0>F3g
w:según	8;VC;[
w:sehr	KG;IUT
w:sei	:;J[1b
w:sein	f66bV3
w:seis	49a[2R
w:seit	>@0@9~
w:seizoen	L=W[N;
w:selbst	Za=-_F
w:self	aI;FA_
w:sell	?CWS2Z
w:seller	DH<G:e
w:semain	^FGB6R
w:semaine	@CWIEY
w:semana	4K:UQb
w:semester	KC7WWW
w:semesterferien	ENINEb
w:semestrale	XE<FXI
w:semestre	<Z_RPJ
w:sempre	O__H?4
w:sender	EH<GYX
w:sendung	=MHJaW
w:senior	[FYH7H
w:sent	;>)BFz
w:senza	a@WOK;
w:sepa	6X<C:Q
w:separate	?LXMEW
w:separately	AKELAg
w:september	>H[EUH
w:septembre	;^_KI@
w:ser	TBg;U4
w:sera	>bQ>7Z
w:serv	)BOaNS
w:servic	,@X@D^
w:service	@4^AJW
w:servicio	A7X62_
w:servizio	YD3J4a
w:será	0UX8DY
w:ses	UF9HZL
w:session	L;OBTO
w:set	Z];60U
w:settembre	9U]BCW
w:settimane	6:aFPM
w:settl	H;3?#r
w:settle	~=':"9
w:settlement	n:/A4=
w:setzen	x><B?)
w:seul	>Rj?R4
w:seven	aBCJ8U
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O>^
w:sg	LO@OIc
w:sgd	^H:M<I
w:shar	M8-DdR
w:share	XNMC2R
w:sharma	HNLM>f
w:sharp	HL=K8n
w:she	SDaK?M
w:she'll	bLU>ED
w:she's	ZJBK]@
w:shed	-A[G?c
w:sheet	GF6A_S
w:sheila	V>AKCR
w:shelf	4DFEgH
w:shift	NGRI8V
w:ship	Q83H>[
w:sho	FLJLDa
w:shoe	9FBJaS
w:shop	V8c74L
w:shopp	PIVG9R
w:short	'GDEYa
w:shot	=F3JWX
w:should	R?F4L]
w:shout	.HGV^M
w:show	GF7=Vf
w:shown	@:,:Vo
w:showroom	IN:OKi
w:shut	U<PB:V
w:si	O>PaSB
w:sia	e=>^<8
w:siamo	2>;?*|
w:sich	6NRHZT
w:sick	;L^NNY
w:side	HF.C/o
w:sie	aG@QSD
w:siempre	HeOKO?
w:siete	9LABZ[
w:sig	7GAJBn
w:signature	08E;Vb
w:signé	8=X:PY
w:signée	4I@?n6
w:sigue	->G]ZJ
w:siguiente	([Q>3X
w:silver	2FXF3W
w:sim	A<IA9m
w:simple	<JaTAE
w:simply	4fO[BI
w:since	-@QFJl
w:sind	L;HKH]
w:sing	>KBK>i
w:singapore	1?0IaR
w:sink	0DWKFV
w:sino	S?d@5=
w:sinon	?Z.YQP
w:sistema	5V_G<Y
w:sister	GI;HBh
w:sit	nV2A-P
w:sits	UJ<JLV
w:situation	dL?FDF
w:sitzung	HEWF:a
w:six	?>J>hM
w:sixty	5D@NHo
w:size	TLDN@a
w:skip	KBFc9P
w:skonto	gD@GCB
w:sleutel	096<fN
w:slip	R?aUX.
w:slot	6ER3V_
w:sluiten	X3]DU8
w:small	NG/J:f
w:smart	:GCI[Y
w:sms	M[8ZPF
w:smt	KO<NMf
w:sneek	AC9L=p
w:snow	OI6I6g
w:snowdrop	9LANAj
w:so	XFO@NN
w:social	M;-E[W
w:sociale	O8:V]O
w:society	ZJBJ@O
w:socio	?H>VP]
w:sofa	KE5IXX
w:sofern	OGCaAO
w:soin	UC<J;c
w:soir	8CaPV8
w:soit	t:UEK(
w:sola	.aU@<M
w:sold	8D6ASp
w:solde	aAV>8E
w:soldé	c?AJ?D
w:solicitor	a?0C6T
w:solicitud	3EXLQQ
w:solito	?V]LGK
w:sollecito	1<5F4y
w:sollte	eBTX:1
w:solo	"BN)Um
w:solution	DL:[DZ
w:soluzione	fSLHE=
w:solène	@C9K?p
w:some	GG7AMm
w:somebody	BJM?_R
w:someone	:IX>WV
w:someth	2GYCJa
w:somit	>GcC@O
w:somm	@K==<j
w:somma	a635=^
w:somme	aHD-EM
w:sommer	IN;NEi
w:son	a<Y.5I
w:sonntag	CF6UXQ
w:sono	S]WO+C
w:sonst	ET3[MU
w:sont	[55IgA
w:soon	9I>I=j
w:sooner	2KaASU
w:sorry	]>J@)V
w:sort	aDG@*W
w:sorteo	>GDI8i
w:sortie	LG9D_M
w:sospesa	U9H@8^
w:sosta	LMIN=f
w:sostituzione	GKEHbB
w:sotto	TB=A7Z
w:souhaitez	HMDbDF
w:soup	=G?LQZ
w:sous	_FJC;P
w:souscrit	HX?IH^
w:space	=LSKYN
w:spare	4DSEEa
w:speak	NLWJ@P
w:special	=I0I]b
w:spedito	AICG>j
w:speed	IJ=H>h
w:spend	'Ck?GK
w:spent	TAeE.>
w:sperren	XC?BEU
w:spese	VC?O]B
w:splatnosti	dE@E;@
w:split	mFAKU0
w:spogliatoio	IN@IFc
w:sponsor	6D;M[g
w:sport	FEV?aF
w:spot	RKYI>N
w:spouse	GMGLHa
w:spread	a=>>RL
w:spring	TG<>7^
w:spätesten	Y9Jb>F
w:square	PC5G9^
w:sr	QL6JAa
w:staan	XX0<:T
w:staat	LI:<R_
w:staff	G>6>Bl
w:stage	mH5H5>
w:stair	@K;LYX
w:stall	@INH=^
w:stamp	U;S;BP
w:stand	aDNJ>P
w:standard	=CZC7V
w:start	X99>Je
w:stat	;N_KZA
w:stata	;>8LBt
w:state	9?OB7j
w:statement	3C1IO~
w:station	KD==Lg
w:stationnement	LGWI?S
w:stato	:<4@Ok
w:statt	3U,?Qa
w:statu	.?dB3R
w:stay	LTe8<I
w:steed	?M@MKh
w:stefan	FLaM?J
w:stehen	8G:?>l
w:steht	8D<G9r
w:steigt	@E<LFi
w:stellen	1?9?eT
w:stellplatz	7Kl>J8
w:step	TE7E[M
w:sternsinger	@LJNGh
w:steuer	JMDOHc
w:sticker	4Ml@2D
w:stijgt	>A5I<p
w:stilzwijgend	C=i:AF
w:stitch	+=8FaQ
w:stock	2G/@:{
w:stocktak	XN;N=]
w:stood	8F;Ka_
w:stop	JCZkC8
w:stopp	/2M7ag
w:stoppen	:A;eLN
w:stopt	N4a_,@
w:stor	<IRK=c
w:storage	H<mAQ9
w:store	G6[;dE
w:storey	JM=NFe
w:storniert	4C;<Cq
w:stort	gV;J;8
w:storten	sA?=68
w:straat	AH@G<e
w:straight	MD;GWa
w:straße	^8;D:Y
w:street	(D8CIs
w:streichen	BI<F@h
w:strike	8D6KEu
w:string	6HYGXI
w:strom	M?7@9f
w:stroom	f;JB@H
w:student	<8M@Fg
w:studiedag	=GAI7p
w:study	HNgME;
w:stuurden	HGCL?f
w:stuurt	8IaNVJ
w:su	=WY>XK
w:sua	@2VGF^
w:sube	ABDDFj
w:subject	JJLG<^
w:submit	=LACaN
w:submitt	FG7C[V
w:subs	dEUC4A
w:subscription	E_gJ-@
w:successivo	=_DZW>
w:such	CI+E=v
w:suffit	4FLaPA
w:suit	iDA=K>
w:suite	DL6a0h
w:suivant	5a7G=_
w:sul	HU,=MY
w:sulla	-jC16W
w:sum	vE"?(E
w:suministro	fE;C9I
w:summary	6C3JJt
w:summe	SN;CBR
w:summer	K@;AdT
w:summon	OK2GcJ
w:sun	3?.DZY
w:sunday	YI'O_K
w:suo	/MiERD
w:supper	8F9IOm
w:suppli	@KiK<@
w:supplier	KJ<G9a
w:supply	B?5A3y
w:support	C<a@2O
w:sur	Fa<1LV
w:surcharge	cF5H:H
w:sure	oN=H1:
w:surgery	WG?C(c
w:surplu	SI<K@X
w:survey	?F2Haa
w:surveyor	KM=NJe
w:sus	/?2U[Z
w:suscripción	K=Da9P
w:suspend	aIAL?N
w:suspendu	KFP?;Y
w:suspensión	_D?E=R
w:svp	aK4LU8
w:swap	C>PQaD
w:sweep	7Fd?<L
w:swept	7G;LAv
w:swim	CMWI?S
w:swimm	AJFI7d
w:switch	"/MiIS
w:system	RG8DWS
w:sábado	9@5C^T
w:séanc	MKCOMd
w:t	J?KRHW
w:ta	N^]>Y4
w:tab	]H=L9L
w:table	JF4AaT
w:tablet	6EaEaB
w:tacitamente	IKbL=E
w:tacite	IA[3EY
w:tacitement	J<ADGe
w:tacito	JDEGId
w:tag	BZE_a;
w:tage	1A]B2]
w:tagen	C?NB>b
w:tagliando	OF;?d6
w:take	YJ>UGP
w:taken	GVI@MX
w:taking	o36AZ;
w:tale	RGOF>V
w:talk	PD^D5S
w:taller	Z@DAJO
w:tan	>JFY6f
w:tank	SDaEc2
w:tante	EF?ETZ
w:tanto	A[QJ=T
w:tap	_G9HKQ
w:taquilla	8JbN@:
w:tard	X<HYPE
w:tardar	e6+UP>
w:tarde	d.G]I;
w:tardi	T7/Ya@
w:tarif	IJK85b
w:tarifa	?@OB>^
w:tariff	D?gG<A
w:tariffa	DKc9RG
w:tarihi	eA6E<A
w:tarjeta	MbI=9I
w:tarn	5H=MaL
w:tas	KNIOEb
w:tasa	]Q?KIM
w:tasker	;GEGTh
w:tasso	:EiHG<
w:taufe	@IDN9m
w:taux	HAcHF?
w:tax	aFQ95P
w:taxe	F^?G<U
w:taxi	RF[I6N
w:tb	=GaIIa
w:te	QR.RHY
w:tea	P@2CQ[
w:teacher	2GNDaQ
w:team	T7N>ZJ
w:technician	7H9HXZ
w:technicien	<AGC^M
w:tecnico	AA<EeC
w:tegen	l8J6JB
w:teil	j;9a86
w:teilen	U>SO_?
w:tel	DNBMJd
w:telefonata	?XVQ@I
w:telefono	IIBSEa
w:telefoontje	@I__78
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	FZZ[D6
w:tell	"JBah<
w:telt	EB@B6m
w:teléfono	'@WXPF
w:temp	aA[F=?
w:tempo	ZCI9PM
w:temporada	0]VA0O
w:temporair	=KEAe@
w:temporary	2IcE6I
w:ten	W6MRLM
w:tenancy	=AaC=Q
w:tenant	F<IK]R
w:tenant's	<F[G>S
w:tendrá	QFH=WU
w:tenga	:A@;cR
w:tengo	VBf@3@
w:tenth	hB6E2G
w:tenzij	[DHi87
w:ter	:DSGXP
w:term	Q>hIDC
w:terme	8;sA85
w:termijn	b[P>3>
w:termin	l060GC
w:termina	BIgDF@
w:terminado	BHGLFc
w:terminal	UC?Dc>
w:terminan	@TbF@>
w:terminat	<@p=5@
w:terminate	@DeV;E
w:termination	YLY>BG
w:termine	];hE?;
w:terrace	@G9KYT
w:terrier	=JIMJg
w:terug	8TCIjG
w:teruggaaf	0GMNNo
w:terza	iCFOI:
w:tessera	T?eA?=
w:test	(=CDXe
w:tetanu	AKZJ>a
w:text	"WPW[M
w:th	Q>LDZO
w:than	[BONZ<
w:thandi	aJMLDD
w:thank	OA:D8h
w:that	SIbTK<
w:that's	jOTR@2
w:theatre	7BY@=V
w:their	N@.PU[
w:theke	kH?DH4
w:then	Z@fBI9
w:there'll	7MZH?a
w:there's	;K:SKi
w:therefore	^:PGCL
w:therm	@JCM=k
w:these	S5aIAB
w:they	8Wc?TB
w:they'll	2D_Ee6
w:they're	_BXC[8
w:thing	3aOB^C
w:think	/AMHv:
w:third	rB+DP3
w:this	STR>GS
w:those	q;HGH;
w:thousand	1LPMFe
w:three	Y.B6OY
w:through	@@bD2V
w:throw	6H=K<r
w:thru	;6c>3M
w:thu	7C8CkG
w:thui	;H;DWT
w:thur	E<N@SS
w:thursday	Y9:RaB
w:ti	N]J8VE
w:tick	VF3BgB
w:ticket	59R0dT
w:tie	4DWCYN
w:tiempo	eH3c*=
w:tien	DZ]LJ;
w:tienda	QA?@[P
w:tiendra	EF>J=h
w:tienen	FL;HGg
w:tient	=L=C@j
w:tier	GaU>8K
w:tijd	N@[:a8
w:tijden	OODNEd
w:tijdvak	IN:NIk
w:til	6J_CPW
w:tile	7LZ?YQ
w:tiling	M>8MFa
w:till	E=[BOQ
w:timetable	6G3A;u
w:tin	eG:IT=
w:tip	GDMG=]
w:tipo	HKGIAb
w:tisch	DJ=XDc
w:title	IG4GZU
w:tochter	KKcLJF
w:today	B=NA1g
w:todo	N^AP&W
w:toe	?JWC<Z
w:toestel	HMDNKa
w:together	M__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	9YMCTX
w:tomorrow	TD@M@a
w:ton	<QBOaX
w:too	F^;BbJ
w:took	K=SG7X
w:tooth	@JONH[
w:top	X[G>%Q
w:tope	f64W5A
w:torna	7JP4cA
w:torneo	UG>G_B
w:tot	>;WLIZ
w:total	LRJ?;[
w:totale	IbDHGF
w:touch	.KJY2e
w:toujour	/ENIFl
w:tour	AC:E-s
w:tournoi	N?5E9j
w:tous	9DZGMP
w:tout	E7d6QI
w:toute	E:O<=e
w:toward	RQP>[C
w:town	HB5G9o
w:tra	ECRIc@
w:trabajo	<BYHBY
w:tractor	a?7H_C
w:trade	?G]A;S
w:trae	8@4<iL
w:traer	aHABZ:
w:traffico	NOFNJa
w:train	5?LO?i
w:traitement	FaJNJL
w:tram	;JNI;c
w:tran	YGUI?G
w:tranche	h?4C6C
w:transaction	@C9H7n
w:transfer	F>VE?a
w:transferencia	T*4:8]
w:transferr	9?CNKj
w:transport	TV@I=Q
w:trascorso	SIM:9_
w:travaux	]@=J<P
w:travel	8@d<WH
w:tre	R;W6aD
w:treasurer	l?FC+D
w:treat	@D@>Pd
w:treatment	.AMAaW
w:tree	3?:FTe
w:tregear	ACKMHa
w:tres	N.H>TY
w:treviso	EK;K8o
w:trial	NSPU6O
w:tribunal	<I>F9m
w:tried	9<JNIr
w:trim	BKILBf
w:trimestre	PJP8KT
w:trip	E>_>:T
w:troi	;QYQ1a
w:trop	e9BMDF
w:trotz	KMFMLb
w:truck	AHKD8d
w:trust	FBbE2M
w:truste	XL?LWD
w:try	i72E4J
w:ttc	E]<EIS
w:tu	Egh):>
w:tua	QXHB;R
w:tue	6D7G^P
w:tues	bC6EUE
w:tuesday	ECCMaP
w:tuition	nEAJ<<
w:tun	7^OPMP
w:tuned	4E?LDr
w:tuo	3XV[HE
w:turkey	WFEK;b
w:turn	S>Ii&N
w:turnhalle	BM>HDi
w:turno	5:MC1m
w:tus	>8cFBM
w:tussen	/6':bZ
w:tutti	AAcA>I
w:tutto	_UP<OB
w:tv	UE?B7b
w:twee	iMJ9F?
w:tweede	bU1>#V
w:twelve	+C[Z8T
w:twenty	MLWG:Z
w:twice	HCaL<S
w:two	;HYFaL
w:txt	^FJM@M
w:type	8>:JDq
w:tyre	<JHJAa
w:técnico	<B=Fh=
w:téléphone	KWYAT@
w:término	9?sRL.
w:u	T?TMOL
w:ue	@F^K@G
w:ufficio	5ES_SF
w:uhr	03<LqG
w:uit	9.X^DQ
w:uitbetaald	?G>IEj
w:uitbetal	236<8w
w:uiterlijk	_:<WV?
w:uiterste	c+6b5?
w:ultimo	_CIJ*P
w:um	O?=[RP
w:un	:CTX=a
w:una	MH;SE_
w:und	WC^K>O
w:under	TFWU>H
w:une	4aa7KQ
w:unica	i><G=M
w:unico	1<JLMq
w:uniform	NF?DHZ
w:union	P;IICZ
w:unit	F8f>>O
w:university	OBcK;C
w:unles	bKliJ"
w:uno	;H[8KX
w:unpaid	aE.B7U
w:uns	K?G_a<
w:unser	Q;W5HZ
w:unsere	2Q1FNn
w:unserem	lAT:@3
w:unserer	BIW7H^
w:unten	ZZZ@;<
w:unter	:FQa?@
w:unterricht	YA4?YK
w:unterrichtsvertrag	<Cb=?N
w:unterschrieben	Ca<HZH
w:untersuchung	:GCJ@o
w:until	A<aDD[
w:unus	;L]KRN
w:updat	5?^?<Y
w:update	F89AQc
w:upi	/PYE8a
w:upkeep	SE5G?W
w:upload	1I3BwA
w:upon	ZFcE==
w:upper	>D<K?o
w:upstair	>K9J4q
w:upto	d;YE7A
w:ur	HBm>CD
w:uren	CDhG?>
w:usage	AM:MEn
w:usd	SUNC:P
w:use	GBg+ME
w:used	/;k="a
w:user	EK=L:f
w:using	J9U=]N
w:uso	6Gg?BK
w:usted	X&FDI]
w:utc	BJFY;[
w:utiliser	9La>TA
w:utrecht	GF<LCh
w:uur	(5FQu<
w:uw	4SZA_Q
w:v	G:QADb
w:va	U4MNZD
w:vacacion	1aSE/X
w:vacanc	[J9Y7X
w:vacat	4KmG9B
w:vacate	DMXaE6
w:vaccin	7FUK_N
w:vaccination	2ALAcJ
w:vaccine	5=*?4y
w:vacuna	@H;LZV
w:val	EIDNBg
w:valable	6<[<IT
w:vale	%8bGPN
w:valentine's	>HBHAc
w:valeur	9^IJHK
w:valid	6@VGB[
w:valida	VXa@5<
w:validez	@EgG??
w:validity	=?b?KD
w:validità	>Cf<AB
w:validité	?DfEA@
w:valido	MAaB;F
w:valley	8E4M?s
w:valor	7B?9fV
w:valt	D:j?5G
w:valuation	8G7I^R
w:value	-98?]l
w:valuta	>_4?9a
w:van	J]R=IO
w:vanaf	5ND9W]
w:vanwege	HA:aA_
w:vanzelf	6]a7@F
w:variable	7IgJJ@
w:vast	K=XYAN
w:vaste	EGO@?]
w:vat	:Ul;85
w:ve	9ITa7I
w:vece	d9?I?H
w:vecino	XH_:BG
w:vehicle	J=aCGF
w:vehículo	?D_LBH
w:vence	aJ^;+5
w:vencida	6AALZa
w:vencimento	TW6EHK
w:vencimiento	YQY9N8
w:venció	GC9KEi
w:vencía	?BENKi
w:vendredi	N;QXOK
w:ventanilla	fE]9=4
w:vente	GK?K4q
w:verandert	EI:>=m
w:verano	<IPG3]
w:verbale	>JCFNc
w:verder	:dRE:A
w:vereinsheim	WA;WLK
w:vereinskonto	cJY=@6
w:verfällt	)<z<11
w:vergader	<BCJ9m
w:verifi	IN?NHd
w:verification	FNBN9p
w:verkauf	@HEMBe
w:verlengd	97SQ5]
w:verlengen	9?Ra[7
w:verliert	HFdHC>
w:verloopt	55bA4K
w:verlängern	=KJaT5
w:verlängert	6MPO1_
w:verlängerung	:ATXBT
w:vermeld	kHEIB8
w:verrà	YiB9T2
w:vers	159EQl
w:versamento	V8<@?T
w:versammlung	AG=JGh
w:versare	j@:@;A
w:versata	&;DEH{
w:versato	T::>6^
w:versement	W?S>0V
w:verser	~J5:/#
w:versicherung	X?HLKU
w:versicherungsteuer	?KLOPc
w:version	:=?D:p
w:verslag	GI=M=m
w:verso	SF>Hg7
w:verstuurd	BE2A8r
w:versé	MR2=5]
w:versée	148@At
w:vertrag	G<SPCU
w:vertragsbeginn	FB5>Gq
w:vertragsende	>:c]95
w:vervaldag	aa-9.L
w:vervaldata	aDFNLD
w:vervaldatum	SXM;8G
w:vervallen	-8VCYN
w:vervalt	W*jB4=
w:vervangen	;=>GVa
w:verwacht	XA@LAa
w:verwachten	n9EGg%
w:verwendungszweck	mEAIK6
w:very	cA0C]:
w:verzeker	R8OS9S
w:verzichten	SI1f8Q
w:verzonden	5C7A:y
w:vet	BKV=XP
w:veuillez	YEA>a3
w:vez	3aIA:Y
w:vi	ZU?PPG
w:viene	HNP.jA
w:vient	;DVBAV
w:vieren	<=3AdK
w:viern	_C3[U;
w:view	AF=GIg
w:vigencia	]9d?9>
w:vigente	6E^;SI
w:vigor	6AWF5a
w:vigore	BB3D7o
w:vigueur	SBIF:a
w:villa	AMCNHe
w:village	7I[J]B
w:vindt	<[9H:^
w:violation	CJCMHf
w:virement	G.888m
w:virer	lCFID5
w:viré	93JLIs
w:visa	@aE<,b
w:visit	9=OBXa
w:visita	1?NTYQ
w:visite	H<T:OS
w:visitor	GLdMH?
w:vivienda	ZCTF>L
w:voce	?KW^6O
w:voi	3I5_IZ
w:void	-<^4bR
w:voisin	6F9?4n
w:voldaan	70=@4w
w:voldoen	d7:B8G
w:volgende	]S:<IM
w:vollständig	UI=E>^
w:volstaat	=JZ^:7
w:volte	QCBK:X
w:voluntario	b;3DCN
w:vom	>FCELn
w:von	HXK==Z
w:voor	FF;LPa
w:voorjaarsvakantie	GK<K;i
w:voortgezet	IKb[G4
w:voorwaarden	GI=K?i
w:vor	JJPQ4^
w:vorau	SDX>=O
w:voraussichtlich	7?YH9Y
w:vorauszahlungen	y9FFE(
w:vorbei	4DfDPE
w:vorher	MCo8U)
w:vorige	7SBFE^
w:vorliegen	EF2^NR
w:vormittag	CNKNMb
w:vorstand	;@UTSK
w:vos	NTX;PJ
w:vostra	DJcE0L
w:vostro	8GbJ?Y
w:vote	?G6:pO
w:voted	LG<LBe
w:voting	aJ@J;Z
w:voté	aEJM>F
w:voucher	7E<Eae
w:vouloir	iLADB;
w:vous	MP?URP
w:voyage	:AaFVC
w:vr	@AEVJZ
w:vraag	IGJ8h<
w:vragen	a?^JBB
w:vrij	BJ9DNh
w:vrijdag	W2U8d8
w:vroeg	:B]EAS
w:vto	l2XIA4
w:vuelta	8I5C[a
w:vuelve	B^>IDQ
w:vuol	XEJ<aG
w:vuole	MFMnA,
w:válida	7Dd@>G
w:válido	9FXO9U
w:véhicule	QLC?_H
w:vóór	T1ERd>
w:vôtre	=FbFVB
w:w	A;T>YT
w:wage	[R,DKM
w:wait	YBK8BR
w:walk	*AXE_V
w:wall	?FSJUZ
w:wallet	^:GA=X
w:want	g>3QQD
w:war	@M2>Hn
w:ward	9B8K:v
w:warden	AKbGAH
w:warehouse	?KFNEg
w:waren	>IBFDh
w:warm	QKAAg=
w:warn	DKUI?]
w:warranty	<=a?KG
w:wartung	8?[DPS
w:was	&A5E?~
w:wash	:HMKAe
w:washington	4JjLJ9
w:wasn't	8MENEo
w:wasser	Y55F9d
w:waste	O>VH:W
w:wat	EDM_8L
w:watch	-WR=4a
w:water	PIK?/b
w:wattle	DL:LAh
w:way	?^6AJe
w:wdl	EJJNKa
w:we	JWBN?_
w:we'd	dACQDH
w:we'll	Sk8HKG
w:we're	d7<?PO
w:we've	D0QDQa
w:weather	5GYI7a
w:web	>H6RZ_
w:website	>?fCY=
w:wed	S:6>aG
w:wedd	;;7GOk
w:wednesday	K?)FZ[
w:weds	ZBCL_@
w:weekend	/D.=0~
w:weekly	0BaF=U
w:weer	>8XUWH
w:weg	F=^JPI
w:wegen	FDK@+n
w:weggooien	FIDKFb
w:weight	;IBH@i
w:weil	5Yda9:
w:weiter	6[X[2F
w:weitere	XR4[8N
w:weiterhin	aMDFLA
w:weken	9=BABr
w:wel	B=_O)Z
w:welcome	3B"Add
w:wenn	[HVa+9
w:went	/;.E0~
w:wer	:FTTVM
w:werd	B9TC5a
w:werden	@XLBNZ
w:were	4I2N/~
w:werken	<G9F3r
w:werkstatt	:J=FRg
w:werkt	XAJ:7[
w:wertstellung	G>?EBa
w:wet	<E=I9n
w:weten	+?_SV<
w:wettelijke	<CfLEB
w:what	FiJAQG
w:what's	^=QGKD
w:whatever	9F^Fe6
w:whatsapp	V@Ed].
w:when	sNV92<
w:whenever	UM:I:a
w:where	0Gb=PR
w:whereof	=LCNAj
w:whether	LK,,sM
w:which	TQO@_C
w:whichever	5GWD4c
w:while	KGEF4i
w:white	:J?@]a
w:whitlock	@FCNLi
w:whole	ZA=O1a
w:whose	tJ:I?.
w:why	;L@BTc
w:wi	FH?LFf
w:wie	[TLYG<
w:wieder	Ga@MJV
w:wien	AH5HZY
w:wife	VM>L<S
w:wij	UXP=OJ
w:wil	W?_[,3
w:will	IY[D@Q
w:willen	YIY:U=
w:willkommen	DLHLbB
w:wim	IK;]7_
w:wind	4I]E;R
w:window	cBG@(R
w:windscreen	MDeK9A
w:wine	FOGN>d
w:winter	T?C@LW
w:wiped	.@fH5K
w:wir	If;JRK
w:wird	FlFB2N
w:wish	@HN^W>
w:with	TPQ<RL
w:withdraw	=7NCq7
w:withdrawal	U_3?X=
w:withdrawn	C=^C4V
w:withhold	AaUJ<Q
w:within	DA(@Yb
w:without	XKD4h@
w:witnes	2K=LaY
w:wk	JMIMCb
w:wo	8D7<WZ
w:woche	^I<G@S
w:wochen	YBjO3-
w:woensdag	>GNWXF
w:wohnung	:ZSJ:^
w:wollen	=LaYH@
w:won	>JFNFi
w:won't	@,Yb/X
w:woning	>=2K<t
w:wood	@NAF]P
w:word	?I>aXJ
w:worden	UV@:NO
w:work	'>X9Ci
w:workshop	VI?K>a
w:world	@LCGUX
w:worth	H:XC5Y
w:would	r=CHA?
w:wrist	@MTKXM
w:writ	/ICaaD
w:write	)CR_TJ
w:written	?<P]WM
w:wrong	.J8EoQ
w:wrote	3FKJ;n
w:wurde	I8D@3l
w:wurden	=E<KEm
w:www	6M@MIo
w:wyke	HICL;m
w:während	:I>G=k
w:wäre	Q>1C?h
w:würden	CFJKFd
w:x	CCJ8Bk
w:xx	PRBI>W
w:y	DObLJG
w:ya	&UFT(f
w:yann	KLGNIb
w:yard	GH?JHa
w:year	GNaV?M
w:yellow	GITCg4
w:yes	DAU0QW
w:yet	k@JS5:
w:yo	O@WJ5S
w:york	cBDL6S
w:you'd	Y<VSKB
w:you'll	29k7Ma
w:you're	TdNOT9
w:your	MHnDHD
w:yourself	]E9B]:
w:youssef	<CQ=YO
w:yr	aCj:L.
w:z	OEKI<Z
w:za	B=6=]U
w:zaal	@B3Bw,
w:zahlbar	aS2<6L
w:zahlen	YM4B3Y
w:zahlschein	QA6C?f
w:zahlung	[:8:4X
w:zahlungseingang	L;CF@Z
w:zahlungsfrist	[<FJIK
w:zahlungsziel	a+6?9I
w:zaragoza	;B;K<p
w:zaterdag	V;56cB
w:zazzl	EJ>KEd
w:ze	4YVHa8
w:zeg	>H8l5L
w:zeggen	a>9f0@
w:zeit	UBKP.[
w:zeitraum	W?0GBc
w:zelf	ZO=8c<
w:zero	a=Q<6I
w:zes	?@1B5u
w:zet	MH3g9M
w:zettel	5GV]ME
w:zgraggen	INaMFC
w:zich	>G9?Tb
w:ziehen	Mo7A9-
w:zij	<GfZ:6
w:zijn	Z.,VZI
w:zimmer	>JFK[T
w:zinsen	7J<=8q
w:zit	::gUJ?
w:zo	J9Q6NX
w:zoal	4flA8+
w:zona	AKDL;q
w:zondag	O=E_b7
w:zonder	A=j@FD
w:zone	ADcC0Q
w:zorg	hCGA:C
w:zou	aI7GE[
w:zu	qO<K?@
w:zum	M?FSH]
w:zur	11NPdG
w:zurück	7>1HmO
w:zurückgegeben	>>EM?n
w:zusammen	1VJLNW
w:zusätzliche	BGHMMb
w:zwar	ZSIXY;
w:zwei	g3LA'R
w:zweite	TZ5XY>
w:zwischen	6A+=ZX
w:zwolle	UC=L?a
w:zähler	;GBLAn
w:zählerstand	BJ7=iF
w:zürich	BH?H@m
w:zł	h13:+@
w:{x}	DD@GTu
w:¤	f[AG:R
w:ª	cK0@NG
w:º	SZI<W@
w:à	XFLU[<
w:änderung	<IHLJe
w:ça	pNX@9*
w:è	LAL+T^
w:échue	J7>GEa
w:échéance	SWT;7G
w:écrit	?IXbQ4
w:écrivez	7HXUY1
w:édité	=>9HBm
w:élève	9GaF=d
w:émis	CJFNHj
w:émise	<GCMIn
w:énergie	<BBKGr
w:établi	BF=K[Q
w:établie	<C@FEi
w:était	/F:FAt
w:été	(*0N9~
w:één	f?hI@.
w:êtes	4^f<e%
w:être	F<;a[P
w:última	*XFKN]
w:último	KK6]*_
w:über	-Hd>AY
w:übergabe	7D:J9r
w:überweisen	iD>8.P
w:überweist	bMKEGF
w:überweisung	H85:/h
w:überwiesen	23:HHx
w:übrigen	+5?8aa
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAHA?
w:थ	eGBID>
w:द	[C>F?L
w:म	CLKMKa
w:⏎	h3R39J`,
};
