// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.361, 0.515, 0.111, 0.04, 0.049, -0.024, 0.056, 0.991, 0.011, -0.183, 0.272, 0.119, 0.105, 0.009, 0.486,
    -0.064, -0.099, -0.027, -0.105, -0.285, 0.007, 0.02, -0.194, 0.16, -0.127, -0.228, 0.704, -0.139, -0.414,
    0.042, -0.387, -0.247, -0.407, 0.307, -0.02, -0.1, 0.03, 0.015, 0.198, 0.109, 0.008, -0.296, -0.227,
    0.178, -0.398, 0.348, -0.229, -0.128, 0.074, 0.578, 0.087, -0.245, -0.212, -0.02, -0.009, 0.267, 0.421,
    0.074,
  ],
  [
    0.348, 0.155, 0.824, -0.141, -0.205, -0.111, -0.032, 0.289, -0.067, 0.269, 0.041, 0.487, -0.276, 0.14,
    0.207, 0.428, -0.113, 0.017, 0.024, 0.166, -0.054, 0.488, 0.219, -0.291, -0.052, 0.36, -0.09, 1.021,
    -0.239, -0.375, -0.257, -0.418, -0.014, 0.22, 0.088, -0.291, -0.056, 0.904, 0.025, 0.097, -0.136, 0.02,
    0.042, -0.292, -0.307, 0.059, 0.099, 0.007, 0.192, 1.1, 0.72, 1.149, -0.386, -0.357, -0.564, 0.981,
    -0.916, -0.432,
  ],
  [
    0.321, -0.037, -0.089, 0.528, 0.012, -0.079, -0.073, 0.002, 0.2, 0.098, 0.009, -0.143, 0.274, 0.032,
    -0.071, -0.004, 0.569, 0.098, -0.162, 0.079, 0.186, -0.072, 0.251, -0.049, 0.068, -0.03, -0.148, -0.063,
    0.523, 0.139, -0.066, -0.062, 0.283, -0.344, 0.525, -0.176, 0.085, -0.272, 0.005, -0.104, 0.327, -0.072,
    -0.129, 0.58, 0.015, 0.522, -0.033, -0.075, 0.164, 1.038, -0.216, 0.01, 0.451, 0.101, -0.039, -0.12,
    0.099, -0.13,
  ],
  [
    0.619, 0.057, -0.283, 0.02, 0.649, 0.072, -0.051, 0.163, 0.164, 0.949, -0.447, 0.143, 0.07, 0.183, -0.24,
    -0.428, 0.149, 1.088, 0.109, -0.22, 0.05, -0.245, 0.478, 0.253, -0.029, 0.346, 0.109, -0.205, -0.108,
    0.771, -0.029, -0.221, -1.241, -0.005, -0.167, 0.647, 0.015, 0.403, 0.083, 0.066, -0.59, 0.789, -0.127,
    0.292, -0.29, 0.015, -0.353, 0.685, -0.061, -0.164, 0.413, 0.105, 0.044, -0.563, 0.343, -0.319, -3.194,
    -0.476,
  ],
  [
    -0.141, 0.027, -0.066, -0.002, 0.155, 0.637, -0.042, -0.172, 0.156, 0.208, 0.057, -0.028, 0.06, 0.244,
    -0.28, -0.222, -0.148, -0.196, 0.358, -0.084, -0.069, 0.105, 0.024, -0.07, 0.106, -0.076, 0.102, -0.374,
    -0.346, -0.113, 0.57, 0.382, -0.163, -0.41, 0.066, -0.027, 0.298, -0.441, -0.301, -0.124, -0.195, -0.046,
    0.166, 0.357, -0.021, -0.226, 0.278, 0.344, -0.581, -0.288, -0.235, -0.139, -0.25, -0.034, 0.021, -0.159,
    0.225, -0.238,
  ],
  [
    -1.552, -0.065, 0.062, -0.022, 0.026, -0.024, 0.172, -0.132, -0.044, -0.024, 0.088, -0.001, 0.04, -0.062,
    -0.036, 0.05, -0.021, -0.127, -0.116, 0.408, -0.109, 0.114, -0.26, 0.129, -0.01, 0.494, -0.128, 0.039,
    0.088, -0.18, 0.04, 0.267, 0.057, 0.08, -0.446, 0.119, -0.237, 0.263, 0.051, -0.191, -0.141, 0.092,
    -0.132, -0.099, 0.184, -0.357, 0.033, -0.184, 0.156, -0.577, -0.122, -0.144, -0.021, -0.134, -0.136,
    0.271, -0.781, -0.02,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05746,
  lines: `a:!	F0+2H}
a:#	JG6Ffe
a:%	O8M@4f
a:.	QFIGWa
a::	67LFVm
a:;	C<PTTS
a:?	~@,@E+
a:aan	P7S<Ma
a:abbiamo	DI<FFi
a:abbuchen	8IHIKi
a:aber	E>UG7j
a:abgeben	WHT;QJ
a:abgebucht	3m>GE:
a:ablauf	HK4S:s
a:abo	^L?Hc7
a:abonado	7CZNB]
a:abonnement	O@0d:S
a:about	L@[BAX
a:abzug	yJHKJ&
a:accept	cKNKG@
a:acces	eL5I@T
a:accè	CaGLFF
a:ach	5?MMNl
a:action	VB?EVQ
a:actual	ILJNDd
a:addebiteremo	F^TNG>
a:addres	CIb@UD
a:advance	ZGVB:H
a:af	Vm=QV*
a:affect	@LGNNc
a:afgeschreven	VI9AIS
a:afterward	BE]A7S
a:again	CAF?0k
a:agency	aGbC<4
a:agent	DKbKFJ
a:agre	U=IJFU
a:agree	cNGLGI
a:agreement	MGVC=Z
a:agua	@HTE3a
a:ahead	/]JI>]
a:al	R@?IMa
a:all	@<G99p
a:alla	VC;BFa
a:alle	F5'?nI
a:alleen	8GEF@j
a:allow	IB)H<u
a:along	JI=K[R
a:already	-D,;H~
a:als	'RVYDY
a:also	J@]@NP
a:altri	R<UK=S
a:altrimenti	PERWR@
a:altro	RDn=>0
a:alway	_H>L>O
a:am	@EQ>TY
a:amende	@MJIGc
a:amount	a>?G=Q
a:an	Z1T?WG
a:anche	Z=UTKC
a:ancora	IMD>?g
a:and	NIVH<a
a:ander	T;Mm;:
a:anmeldung	@M@JaK
a:anni	;:A?5q
a:anno	9?ZS2T
a:annual	5E7[ZO
a:annuale	TY9[=H
a:annullato	MK=FGc
a:annulé	=JE^EW
a:annulée	=KCIId
a:année	>^X=:J
a:another	57laD?
a:answer	@M=I<k
a:ante	aH^;?<
a:anterior	>E:IEm
a:any	H;S9ZP
a:anyth	C=OERb
a:app	W@_XE?
a:appear	LL@JIa
a:appli	?K8J<m
a:applica	@NTDaE
a:application	NLPHc;
a:apply	+Fg@CM
a:appointment	:MGFWd
a:approv	6?3I:w
a:aprobó	AGCK:k
a:aprè	U:[S&L
a:aquí	UE<]SB
a:are	E8aIXK
a:arrive	XJ?M:X
a:art	JHdMAA
a:as	WAO=QQ
a:ascensor	CJFNHc
a:asked	A@aE;W
a:assessment	;KWMH_
a:así	;a??=^
a:at	;?JQaS
a:atm	;EHMCm
a:auch	GHN?8b
a:auction	^I9KXC
a:auf	e2OG"T
a:aus	<;]V>U
a:authority	FMcMKA
a:auto	;HDFWc
a:automatisch	XE:>Na
a:avant	<@e=NJ
a:avanti	CKpFA0
a:avec	F?=IbP
a:avoid	EOaX^8
a:away	9DMQR[
a:año	Ra>BC]
a:años	RPP;6Y
a:b	M6?AUX
a:back	F5L/dM
a:bag	RKTI>T
a:baja	YAK/4^
a:balance	C4Z@;b
a:balie	gJ@?6M
a:banca	=<WICb
a:band	bJBL/O
a:bank	aA8I,[
a:bar	JC>GWT
a:base	FLDKLc
a:batch	>J?K=o
a:be	T=TGQM
a:beantragen	ZFU;EN
a:because	7SaWIK
a:become	9LYIFS
a:bedrag	UfDG;A
a:been	?>6D6z
a:beforehand	aMZLK<
a:befristet	DM]J@M
a:begin	A@[YKF
a:beginn	;CEKdL
a:beglichen	cH9A@M
a:bei	O9%J[Y
a:beim	1EKZaB
a:being	cR^AA3
a:beitrag	:WLJK]
a:bekannten	DHLKKa
a:bel	BFAJ?k
a:below	bLBF>E
a:ben	OFCKBc
a:bent	>D[YH@
a:berücksichtigt	5I9>5p
a:bescheid	?IQ_L5
a:betaald	eFMJ8@
a:betaalt	RGNA5a
a:betalen	WF5R5W
a:betrag	X::ZW@
a:between	IE/GXa
a:bezahlt	7BZS<d
a:bien	TF<B6e
a:bij	A9"a_G
a:bill	8MVGXZ
a:binnen	Q7?VQN
a:birthday	CJ_M=S
a:bis	QD/BQd
a:bisogno	FKcG@F
a:bitte	H94>Ec
a:bleibt	T?DWRK
a:bles	bY=JE>
a:blijven	?FaS9I
a:board	<LDM@k
a:bon	XGAC1d
a:book	R@R@_C
a:borrow	OL9HE^
a:both	>I_Fa>
a:bought	ZK?JYM
a:box	<Xg:EN
a:boîte	YJ;B;a
a:branch	DLXL;Y
a:brauchen	?X>H_E
a:bring	S6G7eA
a:british	:DLGFj
a:broadband	FEaMLB
a:burst	=J>K_L
a:bus	OAaW.H
a:busines	aIELEB
a:but	=F&A5~
a:buy	CDYG<O
a:by	KUYC<U
a:büro	XGW=7T
a:c	)@NE%u
a:c'est	2C1_6h
a:c'è	:KRd5P
a:ca	>IBKGj
a:cachet	@JO^;I
a:cada	7[4S?f
a:café	JKCHi9
a:cake	[LHJ7P
a:calai	7JKOGk
a:call	KA48Jh
a:cambia	7Ga;VC
a:came	1I<M@v
a:can	HBESj?
a:can't	WDTHe7
a:cancel	PX8^a?
a:cancelaremo	jJG<A9
a:cancell	E>E66p
a:cannot	@KkFC=
a:car	4GOWn7
a:card	[XPI:E
a:cargo	0aGB:b
a:carri	<FaZY8
a:carry	7FjRN=
a:carta	<e]L=6
a:casa	EJ?Ge@
a:cash	O=1@/d
a:caso	;>NWd>
a:ce	]<B1VP
a:cent	HK@]CQ
a:centre	4IDMOa
a:cette	LMF?_>
a:chang	=E_;SW
a:change	L;'H^Y
a:channel	?I_GHE
a:chaque	HZGH?a
a:charg	E__Z3=
a:charge	[CWa*H
a:chat	@MIN>g
a:che	QcSH?E
a:check	RT=GTR
a:cheer	;GGKAj
a:chequ	gCBFX7
a:chez	XG6[6X
a:chf	1aU<CT
a:chi	AG5A:q
a:child	4J:Daf
a:chinese	KNANKd
a:chiusa	AKKIGc
a:chiusi	JMFMDa
a:chp	DKIL@h
a:christma	AC?H9n
a:chèque	e66A>H
a:ci	VNAU5Y
a:cinco	FK5KBk
a:city	<KCMCk
a:claim	,CmBXA
a:clas	7IBJRY
a:classe	<GCF2n
a:clean	]M?NJQ
a:clear	RG4J8a
a:client	aLYE7G
a:cliente	@a_@A=
a:clinic	9F4HXY
a:close	^E2D/c
a:club	OD<JmE
a:clubhouse	9LKM_H
a:coach	GF5<UW
a:cobrado	:B=JJr
a:cobraremo	YZ9X=@
a:code	@CP@Sa
a:coffee	DKKM8j
a:collect	EfTF;J
a:collection	EVV<UT
a:com	INANKc
a:come	JTZEd9
a:coming	YDW>i.
a:comme	<YbIJ<
a:community	9JIMFh
a:como	[Ub3-<
a:company	=KBAPf
a:complete	>NCLKa
a:completion	8KZONR
a:compreso	[:MdH3
a:compri	<AdI>J
a:compte	GaE<4Z
a:con	Q@P;[N
a:concern	9NFKFi
a:conexión	4C^KOW
a:consegna	ZHEK?O
a:consultation	DHJNMa
a:contact	4IE?Fj
a:continue	OKaECC
a:conto	RS6B<[
a:contract	PEja67
a:contrario	<>_X[.
a:contrat	[FSO>@
a:contrato	@K<YaO
a:contratto	[FMJ=P
a:controle	<EDH:l
a:convocatoria	CJCKe?
a:correo	6KcW:2
a:corriente	>H=JAl
a:cost	P=7A6d
a:costa	??P>]M
a:could	2K?J>u
a:council	AM>J^J
a:count	SL=H]A
a:counter	bLaME:
a:county	<IPK?d
a:course	@KXNc<
a:court	UH2TOR
a:cover	XUOX2I
a:coverage	JMd@?@
a:cr	<=LMIo
a:credit	)<X@?i
a:cros	aMCMHC
a:cross	7NBJFm
a:crown	@IFNDj
a:cuenta	_S2?*J
a:cuota	.S6:7r
a:current	0JOECd
a:customer	@LJB9e
a:cut	YG0DWV
a:d	7F2F6w
a:da	CIp23Y
a:daar	?CBGAh
a:daarna	S;[2WA
a:dag	7BT?W[
a:dagen	:I=MJm
a:daily	7K=Jad
a:dal	e72YKI
a:dalla	>5CYWW
a:dalle	ND;GNY
a:damit	0F;B]k
a:dan	p3R6Q9
a:dana	EMJNCe
a:danach	CB_XJ3
a:dank	7FDJFm
a:danke	K=HIBf
a:dann	]TY=>F
a:dans	Z>DU?W
a:das	[M/_OF
a:dass	QGM]7M
a:dat	:6VN(g
a:date	R?NM<W
a:days	M9FAV]
a:de	_F:8ZU
a:dead	WDhKJ7
a:deadline	BF;H>h
a:debit	,qXD9A
a:deductible	9JSEE^
a:dei	CJ:EQc
a:del	_SE:)Y
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	RF>H9b
a:della	;C:CSe
a:delle	?DXWJG
a:dem	aI)P-S
a:denn	?L]U;P
a:deposit	=BVH7e
a:depot	DNJNFb
a:der	V9=]JU
a:dernier	gIJII<
a:des	F>=QIf
a:descuento	=J^IDP
a:desk	SGaE8G
a:despué	7=U[_A
a:detail	BIMJ=b
a:deuda	KIINGb
a:deurwaarder	[F=E:T
a:deux	7KX8?a
a:deuxième	DICJFc
a:di	EEL6Ch
a:dicht	IM<LDi
a:did	?K3C?t
a:die	9TJaAV
a:dinner	ADANLf
a:dire	XJW]A9
a:direct	&vWDK6
a:discharg	BNNOHc
a:disdetta	XEa9BG
a:ditta	@L;F;i
a:dochter	SL?LaJ
a:doctor	>NTMZJ
a:does	VK_D>L
a:don't	V<GVKO
a:donc	3@H:4q
a:done	?AKCNa
a:dont	TCAJ@Z
a:door	>DE@Xa
a:dopo	6;lW:>
a:dos	B=F64n
a:dossier	[AYAR@
a:double	GMFLAc
a:dover	7JKOGk
a:down	=E^H:L
a:dr	aA7G>P
a:drei	>Ga4b9
a:drie	BG]=@Y
a:drink	@KEJAd
a:driv	JLaH;L
a:drive	OHZI:Q
a:driver	eI=H;F
a:droit	MA0F;o
a:drop	MX9F<]
a:dry	.CHB@h
a:du	ZKIG_@
a:dublin	HMFL.r
a:due	Q@EQ9]
a:dues	RFDI?W
a:durch	=EW^9H
a:dus	C><:5q
a:dwarka	DJIMIc
a:dès	BH>I]J
a:délai	TES@a9
a:día	IQa:VE
a:días	?U[IIO
a:e	7?]M>a
a:each	nN>FAB
a:early	4JYKVK
a:easter	SM<M:Z
a:een	<=JEaU
a:eerste	bECG]5
a:eight	@L]GQK
a:ein	WaBPQ=
a:eine	-D=1_b
a:einer	DLbAHH
a:einfach	gAaS@0
a:eingegangen	EI5M4l
a:eingeht	cIFY?4
a:eingezogen	U[9EF?
a:einzuzahlen	dK?H=B
a:either	RDLD>a
a:el	X>_:=T
a:electricity	CMDMJc
a:elke	QZf8@4
a:elle	;?fS;C
a:else	aIQ.QM
a:emergency	=E>NIq
a:emi	CMKNIb
a:employee	GMCGHb
a:empty	?MeJEN
a:en	V<YENO
a:enclos	<HUJJS
a:encore	YI8BGV
a:end	DGab5F
a:ende	DXd@E=
a:endet	WIPD8X
a:ending	1l@CDL
a:ends	+EUPGY
a:energy	V?GKKY
a:engineer	;IS>YU
a:enjoy	DJ<JAf
a:enter	aLAJCF
a:entfällt	5:>EXi
a:entra	=GNJBa
a:entrada	FI@GcC
a:entre	7;4C^M
a:entrichten	VG:F@U
a:entro	aH:F4a
a:entry	AM?K?h
a:envelope	PKaE[6
a:era	:C<E;n
a:erhalten	N@V;7X
a:erneuert	MMDKMa
a:erreichbar	FMEHBg
a:error	9J:LEp
a:es	<LcGGN
a:ese	JAG7^S
a:est	/9",az
a:estimat	MOCOHa
a:está	5?9G?o
a:eur	_,5>AT
a:euro	OYaU8D
a:even	BD:QgK
a:ever	KF:H6e
a:every	Fa@F<W
a:everybody	2G[>9j
a:everyone	6JELAp
a:exam	PK^J>F
a:example	%D8]5w
a:except	JN:MSd
a:exception	oLBI],
a:expir	>JhH<A
a:expiry	?MIKK_
a:extend	>LiRD:
a:extra	VH@F9b
a:f	BCDCAh
a:factura	d81a.C
a:facturé	<LST^8
a:factuur	AECL>l
a:fail	YDHVW;
a:faire	AH85aV
a:fait	:V?LEc
a:fall	PCb@9H
a:fancy	4L]K@Q
a:fare	b[0E]8
a:faute	QK=GaD
a:fecha	;GaS@I
a:fee	EUVY3S
a:fees	0HVI<]
a:festivo	EB7C<m
a:file	t:R@18
a:fin	:FH@ZT
a:final	.B_F;V
a:finale	JMKNGa
a:find	dFFDDG
a:fine	aBBB8O
a:finish	4F5J;w
a:fino	EJ>CHk
a:fire	DK@J?g
a:first	BOP;I[
a:fish	=J:Faa
a:five	4L;[Ff
a:fois	CIQKDb
a:folgebeitrag	EM?NIf
a:follow	SBPB2X
a:food	V@NH^C
a:for	DCCMNa
a:force	FN=N@f
a:forget	bLGM?K
a:form	/CP;eM
a:fort	IJbHBF
a:forward	8F?JBo
a:found	XINB6T
a:four	.FTTWR
a:foyer	BJBL7j
a:fr	FB3V4n
a:frai	XBaEY<
a:frau	JH6BOb
a:free	"=K>Np
a:frei	99VBPU
a:fresh	DMaMBD
a:friend	7IZW?T
a:frist	HLaCCE
a:from	Q;_<0Z
a:full	LPYHc=
a:fully	<MBNKb
a:further	Z?n=<;
a:fällig	j6V>[/
a:für	;-ZSNS
a:g	<K3H<m
a:gaat	l-H=JG
a:gal	JNKOHa
a:garanti	aHCR=H
a:garden	DIINNa
a:gas	M;<E5c
a:gate	KFVB2X
a:gave	FJ:ONi
a:gb	<FUD9W
a:gebucht	;KFLBi
a:geen	aUK+.S
a:gegenstandslo	EMDGBd
a:geht	G?jP]%
a:gekündigt	GCVR?M
a:geld	oE@>E5
a:general	FLCNDg
a:genügt	FJ6hO6
a:gepland	MJKMb@
a:geschlossen	5G0DSb
a:gesloten	;A;G1u
a:gesperrt	LHDI@b
a:get	<?5<Tf
a:gets	>LaMCU
a:geven	GD?FWY
a:gewoon	9>fEJG
a:gezahlt	_M9JIO
a:geöffnet	BLCI?c
a:gift	5I@B<p
a:gilt	AE8_=a
a:giorno	J<TH?]
a:giro	aKLNKB
a:give	:>gL:W
a:given	3HdFOM
a:già	TG]H9F
a:gli	VG<?E]
a:go	@TCOM_
a:goes	TMIEh9
a:gold	?E[H>O
a:gone	9GT@dG
a:good	EFf?IC
a:got	IE9HUZ
a:gracia	W8=EBU
a:grade	<L<HaW
a:grati	5E7@[]
a:grazie	aCCB8]
a:group	HM8MFl
a:grupo	?C?W3^
a:gültig	>MaDAK
a:gültigkeit	HGdHC>
a:h	,5HJjJ
a:ha	3=+C-~
a:haben	.MO5&u
a:half	SD5=Q[
a:hall	@@1BlD
a:hand	]DJ?3N
a:happen	^=4C6X
a:hard	CL?f;O
a:has	J=;:Ph
a:hasta	FDK96f
a:hat	VD.AO^
a:hate	[H_ML:
a:have	jB@HQA
a:having	TL<MD^
a:hay	/?QO]J
a:hc	>OHOKg
a:he	8KRJTV
a:he's	ON@H]L
a:hear	9If?<R
a:heard	@ITNJZ
a:heat	INHMJa
a:hebben	T7AaBU
a:hebt	9C^FSN
a:heeft	^<JU3K
a:hele	BJDM6k
a:hemo	aICJh0
a:her	eIKFS<
a:here	GEIB4e
a:herr	6IAHBl
a:herrn	@MEJLa
a:het	9FJY[J
a:heur	>H=_SG
a:hire	8KII=h
a:his	bK4W;O
a:ho	<E^SS=
a:hoeft	SAV9?X
a:hold	FF*9Pd
a:holiday	VFJD=R
a:home	UAE@WR
a:hope	DE7E?i
a:hora	2AT?dD
a:hospital	>MDNaF
a:hour	/GSVbI
a:house	EIEFeH
a:how	aE8BYA
a:hrs	RB,EP[
a:hs	9DS]a<
a:höhe	5TFZCZ
a:i	_;]FBB
a:i'll	dE-W/R
a:i'm	dC9S7I
a:i've	UM:[@U
a:ich	WA.QCa
a:id	9JYL7a
a:if	bDJ:QI
a:ignore	aK9HAJ
a:igual	>a9iE/
a:ihn	9IP1R^
a:ihnen	NVTP#T
a:ihr	<<C8Ud
a:ihre	f;Q@7G
a:ihrem	IV7AEY
a:ihrer	;ZaR;D
a:ik	fEa?I5
a:il	_2IPLQ
a:immer	XJcFA<
a:importe	d9BH?G
a:inc	EKGMMd
a:incasso	<P@DWa
a:inclu	^EDa@G
a:includ	/D^H>Z
a:inclusive	QGWa3;
a:inkl	@_UH>H
a:instalment	S@HMMT
a:instead	W;1>QX
a:insur	CKhKJ:
a:insurance	O8PA>W
a:intende	LMaYH6
a:interest	MDeD7H
a:internet	8>EMAp
a:into	NIaV3C
a:is	GBMK@e
a:isn't	8J^I;]
a:issu	DHgTH>
a:issue	bZBDIA
a:ist	B6EQR[
a:it	;=ZEaT
a:it'll	>J@IQe
a:it's	Y@I@XK
a:its	_FYL2H
a:iva	T]=FGE
a:j	2GEKEp
a:ja	]K:E6R
a:jaar	6PMY9X
a:jahr	-;Va:M
a:jahre	DGBG>h
a:jan	ANKNKd
a:je	YE3YCU
a:jeudi	MOMN:h
a:jeweil	AL[C3a
a:job	7LWDAi
a:join	<J1I@t
a:jour	QIFS7a
a:jusqu'au	OX@A?Y
a:just	;CSC5[
a:k	8D6D9q
a:kan	;DS?2k
a:kann	EIDHQa
a:kanzlei	AMEcEF
a:karte	Oa<WR>
a:katja	CJFNm4
a:keep	V@R:8V
a:kein	T>5^9S
a:keine	2>MUBa
a:keys	4KaJ=a
a:kg	DJEJAf
a:kindly	IJCC;b
a:kitchen	FL?HCc
a:klaar	FLE]=S
a:km	3?EBR[
a:knee	EMDNHa
a:komen	/BZ.^V
a:kommt	:FRW@X
a:konto	UY>>@Q
a:kontonummer	FMINKa
a:kort	[I=ABV
a:kostenlo	9J>[2a
a:kostet	JI9LJh
a:kr	g.28+B
a:krijgt	5D8B2u
a:kunnen	=IXWW5
a:kunt	7EV;4e
a:kwh	2=MJ@n
a:kündigen	[DBf96
a:kündigung	?G[WY.
a:kündigungsfrist	KL]>HU
a:kč	a65>/H
a:l	:GXI<W
a:l'anno	6YPaP9
a:laatste	5WeX9:
a:label	<MXR]2
a:land	9ICMHk
a:landlord	dFWKC;
a:lang	>K>a:S
a:las	F1OW_A
a:last	SM.HEf
a:lastschrift	2l>CF>
a:late	aA:GLK
a:later	TaXWS9
a:le	KMVK?S
a:leav	QB@d5O
a:leave	^C5h6D
a:left	%CgDOP
a:lei	?WZVR@
a:les	SR7AcF
a:less	=LXLAa
a:lesson	5L<W>n
a:letter	TEB?4^
a:lettre	EKRa?D
a:letzte	AZCaF<
a:level	FK@N[M
a:library	cHBG9Q
a:libro	?B<I<l
a:licence	_H[@@>
a:lieu	FK@BHf
a:life	7CGJAj
a:lift	?JEFJg
a:light	:[<H?]
a:ligne	ZJC]?A
a:like	8ADJWe
a:limit	aLUMF@
a:lindqvist	BIjLD9
a:line	[HaC6@
a:link	,GG:ak
a:lisbon	3>6Dk:
a:list	YCbU"E
a:litr	FKKNEe
a:little	]L?M<P
a:live	XF6I6X
a:lo	?-gDaD
a:loan	<LEMIj
a:local	^GPK?J
a:location	UK?KFT
a:lock	XXbU:0
a:london	9@9Jp0
a:longer	;Dp2EF
a:look	>HXG3X
a:loopt	HEaX=B
a:los	<WMM?Y
a:lose	JKiI:5
a:lost	GGt@.2
a:lot	3J;MGs
a:love	ZJ@KDU
a:lovely	=L>MaX
a:lunch	6@GM=p
a:là	;DNTf>
a:läuft	@JN[BO
a:m	%DIF[a
a:ma	7D^D9W
a:maand	8Ml58C
a:maanden	:>Z8Ha
a:maar	BG?I6o
a:made	aE=<6X
a:mag	9G8:6o
a:mail	1]@h?K
a:mailbox	]L>JBR
a:main	IMCM?h
a:make	bNUDU8
a:maken	lFJJ?7
a:mal	;aEHDO
a:man	ZL5E5b
a:many	AMDCdE
a:mar	ANKNKb
a:march	_GXM@?
a:mat	BDWE>Y
a:mate	XBR?MD
a:matter	kL;K@=
a:mattina	?G<Gg>
a:may	UC?3;f
a:me	c<F@7L
a:mean	aJAJAI
a:mediodía	EGSCh6
a:mee	T7P<WF
a:meer	34SU2b
a:meet	FOKMbA
a:mehr	FBPQ2b
a:melden	>JF=YY
a:member	MGSB:U
a:membership	_?6d<G
a:merci	1BXHYa
a:mes	6VMSCT
a:mese	,XQOIS
a:mesi	9;JT/f
a:met	FFS+RZ
a:meter	MH@LCh
a:mi	e>I5QC
a:midi	g>36RH
a:midnight	RGMI>V
a:miete	9<VIGe
a:mijn	G?UVHR
a:mile	?INK@b
a:min	H9>G;j
a:minuit	L?jX;*
a:minut	@KMI/n
a:mir	XGP?XA
a:miss	aD?LPK
a:mit	M<?BSc
a:mittag	DLEe;B
a:mobile	UEQC@R
a:moet	3GX>Da
a:moeten	LNHMFb
a:mois	=SaFIH
a:mon	RJ^^'F
a:monat	W@GZ?K
a:monate	8MX1F]
a:monatlich	EZfMM7
a:monday	7K?HCl
a:montant	hZ?BA8
a:month	ZDFcHF
a:month's	aJ;HGV
a:more	Z:P;DR
a:morn	E=6DRa
a:mortgage	RCaK@D
a:move	0EWS-Y
a:moved	YNMK5[
a:mr	1BJH.t
a:ms	7B=B8n
a:muss	PBa6a9
a:must	]FZ@=D
a:muy	iA?CF<
a:my	^F:D0Y
a:más	a<B:;Y
a:même	[DYLb3
a:möglich	9IY5^K
a:n	a4>@=S
a:n'a	=J^GGQ
a:n'avez	XT=KGL
a:n'est	8EQCP]
a:na	6A99^]
a:naar	]:?3RT
a:nach	OFNA3e
a:nacht	AB:E^Q
a:nada	XHCc:?
a:name	4IoD+Q
a:named	SJTK<P
a:ne	W6SIIN
a:need	F7O8_T
a:neft	EMKNIa
a:nella	GJAHe>
a:net	E[@JGX
a:netto	fXEJJ4
a:neue	2>OO2b
a:new	OLNL/a
a:next	B;bE[D
a:ni	>CPW:Y
a:nicht	9BZZHP
a:niente	RFRZ;Q
a:niet	R@JN=Z
a:nieuw	@?EH:g
a:nieuwe	Z]Y6V5
a:night	)DKDXZ
a:niks	ZB^B;O
a:nil	*G=H=x
a:no	O2TQCV
a:noch	]>(?aH
a:nog	]>RP0J
a:noi	8XS?VP
a:non	>3U_>V
a:none	FCcA8E
a:noon	"AI>b]
a:normal	MQ^GY=
a:nos	:Aa>3Z
a:nostro	KE<B>d
a:not	W?KP>T
a:noth	.2YCGh
a:notice	eDS=a:
a:nous	W2TVU?
a:nouveau	IFV?AY
a:november	LJ@LLb
a:now	V<@E2[
a:nr	GLHNBe
a:nu	P@EMC^
a:nulla	6[XMaH
a:number	X?bA)I
a:nummer	HM_=DJ
a:nuovo	BGRK;]
a:nur	-I,:Er
a:nächste	4CSV<U
a:o	lTHWC,
a:o'clock	WF=G9V
a:oct	FLLOKa
a:oder	dB.VGB
a:off	FMYO5Q
a:offen	f8>E7M
a:offer	NIN:US
a:office	[<RE>P
a:ogni	EJ:M7j
a:ohne	aAT/HP
a:old	+?]BOO
a:om	K::Qv/
a:on	fNQR6D
a:once	NGQ[9P
a:onder	cLJLJ>
a:one	@;S<VY
a:ones	=Z;?Va
a:only	TBGAaC
a:ons	;@<VRU
a:ont	IMCMCc
a:ontvangen	/5R?;j
a:onze	a@6:MO
a:ook	;>K<O_
a:op	Q=/MEg
a:open	d;;L;N
a:option	7L>WCj
a:or	fBXTY#
a:order	LDK5fE
a:ore	-3%J{:
a:original	<MMKIa
a:ort	B=EMEh
a:other	dH[TE4
a:otherwise	UAUaK8
a:otro	>QUbW4
a:ou	cE[_,3
a:our	DAY@5a
a:out	]A8GcJ
a:outside	^J:DV@
a:outstand	2H>JIk
a:ouverte	bC>MGE
a:over	6KO7Kg
a:overdraft	HLDNKa
a:overleaf	RNAK>^
a:overmaken	mIEE2:
a:owe	EGMGEa
a:owner	?HZH<T
a:p	8B(Aa_
a:pack	<K=JCk
a:paga	8F0>Sk
a:pagado	P>aFEO
a:pagamenti	GJaK?I
a:pagar	jJB??<
a:pagare	hGCC==
a:pagata	*EIKKv
a:pagato	M@ZECM
a:page	U@8F6^
a:pago	B8MFDe
a:pagopa	oHBEG0
a:paid	GB/LKi
a:pancak	LNKNAc
a:paper	iEIE0J
a:par	8K<VCj
a:para	^9H?MQ
a:parent	4J>JgC
a:parish	:KFMXS
a:park	FH7Fm;
a:part	&DaOYK
a:parte	]E[JH5
a:pas	]4ZFPC
a:pasa	]KEC1_
a:pasaremo	9NER@a
a:pass	QCIW9Y
a:passano	HIUG5d
a:passe	W>=IC]
a:passport	HFAG;f
a:passé	WGQBY?
a:past	EIOJ=^
a:patio	EG=I:k
a:pay	m;,SID
a:payer	[WA<:V
a:paying	9NGIRg
a:payment	Z-UDYF
a:payroll	JMINaD
a:payé	9IHMIl
a:paz	WF:];L
a:penalty	_K>JAJ
a:pendiente	aAJNNB
a:pension	;K>A_[
a:people	KLBYa?
a:per	9KDJKg
a:perché	aDLY2L
a:period	RHBC>c
a:periodo	];WRHD
a:permitt	IJNJ>a
a:pet	aAWJJ>
a:petrol	]J^MC?
a:phone	K;aXI9
a:photo	?G_K<M
a:piano	CM?F_O
a:pick	9MaY9A
a:pipe	=I=K^N
a:più	SB1]3W
a:plac	LLaIZ@
a:place	eF8BUK
a:plann	=G?LeI
a:play	=IeG[;
a:plaza	R=5B2k
a:plazo	R6aD7M
a:please	c>H8a<
a:plot	CICL?g
a:pls	r>@=W-
a:plus	e=KX@C
a:pm	3>=Na[
a:podremo	=GN:cG
a:poi	U:SUOD
a:point	=MSIEa
a:policy	?G[a]:
a:polizza	VI=O@^
a:pop	[^FK@D
a:por	H1PP1h
a:porque	AKONa;
a:port	DM@L>i
a:porta	>IWEh4
a:portal	AJ7I^Q
a:post	B@JLU[
a:poste	BNUZA=
a:posto	BJ>JYR
a:pour	DS1WKa
a:pranzo	DG@E>h
a:prei	BIPB>]
a:premium	L:EBTa
a:present	a@DG?S
a:presso	^E8ATH
a:prezzo	=YE=VW
a:pric	EK5FAj
a:price	1V[AKR
a:prij	RIW86a
a:prima	^AP7DM
a:prime	JJDNMa
a:print	<G]R/R
a:prix	;IKR:[
a:prize	]J?K>O
a:pro	FJAZ;a
a:prochain	]?4L=e
a:property	WDcJBA
a:prorroga	MNeJN>
a:prosegue	BHc^?:
a:protection	??9DDo
a:provid	6FTIST
a:préavi	IHaDCC
a:prélèvement	=^9DHT
a:présente	FLFLLc
a:pt	IIAb?H
a:public	iGWJB5
a:puis	JGWB@U
a:pump	6L9IDm
a:purch	?LMOOc
a:purchase	2ZFKB_
a:put	UTR8KK
a:può	WKL<6Z
a:póliza	aCSHAI
a:quai	KMEL?d
a:quarter	=NPMBc
a:que	YCJ/WT
a:queda	V@N:Ea
a:quel	NKj6E8
a:quello	HIg??A
a:questrade	CIKMMa
a:qui	VC6T8W
a:quien	@J>F:k
a:quindi	7CL@Ae
a:quoi	VHIDc9
a:quot	cNLMGH
a:quote	CK@LEf
a:r	K^XA:F
a:rain	AK>L;h
a:rata	QV=YEG
a:rate	V?_E9H
a:rather	]HYQ5H
a:re	U@NJBS
a:reach	/JlG6L
a:read	KH=FIf
a:ready	bIAODG
a:reason	GLMHaD
a:recargo	V;:A>U
a:receipt	IF4FcI
a:receiv	&A?IA~
a:receive	8H]D@L
a:reception	FKKJ<a
a:rechnung	]K]C;D
a:recibo	AS8TBX
a:reconduit	=GT_@F
a:record	GJ?JBi
a:refund	@GI:^X
a:reg	ZMCG>U
a:register	:CZ@ZL
a:rehearsal	>EGLBh
a:rejeté	F<GMLf
a:reken	G_@<:S
a:releas	ZJ9KCY
a:release	^H?GBN
a:remain	g=:[9?
a:remov	EM_I?G
a:renew	*N^aMD
a:renewal	QUPh49
a:rental	JIDMMa
a:renueva	:FWT>R
a:reopen	7NLMDn
a:repair	?LKHBa
a:replace	;LROLa
a:report	QH^F4O
a:request	@H8KEm
a:requir	<E<IcJ
a:requirement	:OANJi
a:rest	pA6>d%
a:resta	@Z:g6<
a:reste	;A?DAq
a:result	^EQE4K
a:retail	JMJNIa
a:return	E<M=Dd
a:review	ZKGL@P
a:reçu	<GSHTW
a:rien	-WhX8C
a:right	RC_:MC
a:ring	KE;:,t
a:rinnovata	DM;cCW
a:rinnovo	LJCDHc
a:risulta	JFAKIe
a:road	JJMK;a
a:room	8C8EjD
a:rosenmontag	EJ>JfA
a:route	BG8ak4
a:rs	hB0B5J
a:rt	FKJNKa
a:run	GKBLh;
a:runs	@Ka:c<
a:régler	hMHJ@<
a:réglée	.CALHu
a:résiliation	HZV?HI
a:résilié	_HQ;FJ
a:s	KZWD.R
a:s'il	aKBGM@
a:sa	RH:C9h
a:said	1F8F3}
a:saint	BKCN=h
a:salary	5GEKDs
a:saldo	AN8RAd
a:sale	PFNI.Z
a:salle	9?6DfI
a:salvo	AFaP=J
a:same	DQVC?X
a:san	9E;FEd
a:sans	B:?=Tf
a:saranno	>HA?@i
a:sarà	b7T;Y<
a:sat	<LAF5l
a:saturday	;L:JYZ
a:sauf	DHc9GE
a:save	:G8G;j
a:says	WJ<ICa
a:schautag	CKEMHb
a:scheme	HMEaC?
a:schon	9F@C;n
a:school	HBH@s4
a:schreiben	^G[OG9
a:schriftlich	=G0[g-
a:schrijven	-r6Y4:
a:sdd	AcHJ;C
a:se	CIX@NW
a:season	;L9ZDh
a:seat	YE46aF
a:sec	FKILHb
a:sech	DHJ<Cb
a:second	B>=E<h
a:seconda	QX?IEV
a:security	KOeJY8
a:segunda	ZIEI^=
a:sein	[;8a]4
a:seis	:=OZ?X
a:selbst	EDC>dP
a:sell	_N]IH7
a:semana	C?<BX_
a:send	X>HJQK
a:sender	HJ=HYT
a:sent	GF5BUb
a:senza	VCRR.P
a:sera	fB_LD3
a:seront	L>K_@O
a:serv	8J[Ma;
a:servic	>IaKHN
a:service	6CeCPJ
a:set	YJMA?Z
a:settimane	=ATGUR
a:settl	0C@J<q
a:seul	FKaEW;
a:sgd	]I;M@I
a:shall	[E]4X3
a:sharp	IL=L9m
a:she	eGVB5@
a:sho	GLJLDa
a:shop	^FdHV.
a:short	8K9I[^
a:shout	;MVK<_
a:show	3B3=Qr
a:shown	QJ;KC]
a:shut	HH[K8K
a:si	F7OXFV
a:siamo	AC?F6o
a:sich	CDVM<X
a:side	ZK;I<V
a:sie	6OVaCN
a:sig	?LIOMf
a:sign	LFX=RM
a:signature	AC5D_^
a:siguiente	51]==]
a:silver	:KYH<Q
a:sin	@4H+[]
a:since	M>ZGNL
a:sind	6BUVIX
a:sinon	GD6aSM
a:sister	DI:ICj
a:sit	eGBJBH
a:site	;YSG?T
a:six	;H[KPW
a:skonto	jIDKD?
a:slip	]IOD@M
a:slot	JKa6AX
a:sluiten	aC=Fa=
a:small	NJ?KD[
a:sms	YJ?A[E
a:so	HK;:]^
a:sofa	NL@JaL
a:soir	8CaOV6
a:sola	EJjKI:
a:sold	ULIFc6
a:solo	*:a6Ai
a:some	>K>HDg
a:somebody	SMT?d0
a:someone	MKA?aK
a:someth	?JIJN_
a:somme	]XC<]:
a:son	3G6?Vp
a:sono	WCYU8@
a:sonst	@E:[PW
a:sont	TF6VaC
a:soon	;J?I?h
a:sorry	JG;H>f
a:sort	THOH4U
a:sospesa	aADE>R
a:space	>MHMaV
a:sport	@K^Eg6
a:spring	4WEE9d
a:spätesten	NO_HN?
a:st	KICK:c
a:staat	fC09a:
a:staff	>L=M@n
a:stamp	TJ;HSV
a:stand	j<SU-<
a:standard	BFaF8L
a:start	XDJC"]
a:stat	?N_K[@
a:state	8M>KGi
a:statement	EH9IDj
a:station	^KPE9O
a:statt	=;6CFm
a:statu	<DUH9Z
a:stay	KPf5T=
a:stehen	CMDLEa
a:steht	<GEJEh
a:still	3B_TTQ
a:stilzwijgend	DHnFE2
a:stock	;L@FAl
a:stopp	9>EBaa
a:stopt	XD;c>A
a:storage	YETL?I
a:store	W>YD^?
a:storniert	<JILGg
a:straight	LK7ILi
a:straße	;E<F<m
a:street	=J5I<p
a:strom	TB@BBX
a:stroom	f?KCAF
a:student	QH=K>f
a:studio	>H9K=m
a:su	,P?ChR
a:sua	<@2E@p
a:subject	>L5KBn
a:subscription	GaaCH>
a:suit	lEAB8=
a:suite	CYD[=S
a:suivant	BV@LDa
a:sul	WA6E8^
a:sulla	HdOF=C
a:sum	l92G><
a:suministro	aJCGDF
a:summer	@LNB_P
a:sun	AM@L<l
a:sunday	GKBK;e
a:supply	UGEE@[
a:sur	=]<5Ga
a:t	1C0H7~
a:tag	aD<Z7E
a:tage	@I>J@m
a:taken	G.4KWd
a:tap	]LEL<W
a:tard	]=M^C=
a:tarde	f=;?5M
a:tarjeta	Oh0;Q@
a:tax	FPH@Aa
a:te	KS9YVJ
a:tea	XG;H:Z
a:team	9HFKAg
a:tell	:GFaOW
a:teléfono	:HaO4M
a:ten	UB<DXO
a:tenancy	2L>KHn
a:tendrá	;IAGX[
a:tenzij	[IU?AF
a:termina	@c/GKL
a:terminant	FV?KIT
a:termine	TBZ88P
a:terug	2FYVYV
a:text	<IXGLV
a:th	b9IK=I
a:thank	PDFF<]
a:that	SAbRT8
a:that's	b?HXIA
a:the	c@MLJM
a:their	aFOV,J
a:theke	lI>DG4
a:them	KCQ4G]
a:then	aCk?I1
a:there's	?=1XVb
a:thereafter	M]_KF<
a:they're	5JVHCa
a:third	ALCNKg
a:this	I3OI1b
a:three	0<I8Ub
a:through	4["E8z
a:thru	IJ;MGj
a:thursday	ULEK2d
a:ti	CX:B<_
a:ticket	GAH<Og
a:tiene	B?LAAa
a:tijd	XFaEL<
a:till	%DIXiD
a:time	OF]?LJ
a:to	NAALRb
a:today	:F<MAl
a:todo	.cGZ:G
a:together	?dFLEN
a:told	TI:D;]
a:ton	UEUY>D
a:top	]7XF:L
a:tot	<C%XDn
a:total	L=FD;a
a:toujour	=JCLJi
a:tout	C?M>O^
a:trae	=D>Gh?
a:train	>F;@Ti
a:transfer	?IHKDh
a:travel	>N6KaL
a:tre	8AI=X[
a:troi	:OQ@@h
a:tu	AhR76G
a:tua	8AQHCf
a:turn	4O:a9d
a:tussen	<@5CXV
a:tutto	RXW?TB
a:twee	S?M=PT
a:tweede	aXAH8M
a:twelve	<JL^@V
a:two	(<H;Y]
a:type	KNGOKa
a:u	;.ZBHe
a:uhr	43CMoD
a:uiterlijk	TG[F6U
a:um	4@AJRa
a:un	"EY=4n
a:una	F3>>Pf
a:und	[DaK=N
a:under	VG^A7H
a:une	AWL3Kb
a:unit	RA]D0N
a:unles	aGz5G#
a:unpaid	MT@KHU
a:uns	I<-TaX
a:unserem	hBU<A6
a:unserer	>N?D[]
a:unten	_[GE=>
a:unterricht	CL@E9j
a:until	ZE-SSa
a:up	];A:JX
a:upi	,R]H>W
a:upstair	EMGK7h
a:us	L<ZP=T
a:use	SU0GT_
a:used	BI]F4V
a:using	R>1EfI
a:usted	4?XB8_
a:utc	DKHL<_
a:uur	&71DvF
a:uw	PWA:YL
a:v	ABAI4s
a:va	a=O8EO
a:valable	II;LIj
a:vale	=?P[-a
a:valid	>JHIG_
a:valt	UBeG;8
a:van	e]HB=F
a:vanzelf	BcmHI,
a:variable	7IgJJ@
a:vast	WFCZ,a
a:vat	+6q?@3
a:vehicle	aHNG>Q
a:vereinsheim	XB?EML
a:vereinskonto	kKA?B<
a:verkauf	?IFMAe
a:verlengd	>AWR:R
a:verlengen	AK_F]8
a:verlängern	BLK]U7
a:verlängert	ADQQ=Y
a:verlängerung	@IaY6>
a:vermeld	fJHJH<
a:verrà	hBMAW3
a:verso	SG>Hg7
a:vertrag	VH6aBW
a:very	bI?I<S
a:vez	>[:H>Y
a:vier	<EIF^R
a:vieren	?@5DdI
a:view	NH@M@a
a:virement	P@=C?a
a:visa	+_.F:a
a:visit	7KZJXJ
a:voi	5K:aRP
a:void	JG-=>p
a:voldaan	H?DC9d
a:vollständig	7JCH?o
a:vom	Q_?DKC
a:von	Qa>?JR
a:voor	CMJ&Ic
a:vor	%PN[D[
a:vorbei	6DfCOD
a:vorher	6Fk4Z3
a:vorliegen	FF3^OR
a:vormittag	EOKNMa
a:vos	M@KII^
a:votre	aY#QYC
a:vous	fP]9N7
a:w	DITF;a
a:wait	bJUC5B
a:walk	4FUJcN
a:wall	CGDL?f
a:want	SF0XH_
a:war	5S9F7n
a:warden	BLcGBE
a:warm	CLCCh=
a:was	>>FC5t
a:wasn't	ANGOJe
a:water	9CME-p
a:way	UL9L=b
a:wdl	EKKNLa
a:we'd	UFRI<P
a:we'll	RZS>MH
a:we're	Z@5I<V
a:we've	5EKCWa
a:weather	9HMJ:f
a:wednesday	CM?I4k
a:week	@UNI+a
a:weekly	;IWILR
a:weer	B;aT5]
a:weg	R@b?+P
a:wegen	SJ<E3g
a:weggooien	HIDKGa
a:weil	AaT_@9
a:weiter	8BaS5L
a:weitere	YU<::W
a:weken	BB@EMi
a:wel	BCBKBh
a:welcome	AE/Fa^
a:well	PH8I8e
a:wenn	?IXK@X
a:went	@HBNEk
a:werden	16KE[]
a:were	?H4K>s
a:werken	BJAL:k
a:werkstatt	@M>GYa
a:weten	:HUD^H
a:what	/Cf?DX
a:whatever	<HbL^7
a:when	_;g?/?
a:where	=M]@]C
a:whether	PK1+pL
a:whichever	6FTD4e
a:while	>J<J?r
a:white	>LC@^[
a:who	mH/FL>
a:whole	eF>GCE
a:wie	@D]BWH
a:wieder	P]KQ"R
a:wij	KSI6YR
a:wil	YHb??=
a:will	VJaGG@
a:wim	KNB]<U
a:window	mN:F4G
a:wir	EI4aUV
a:wird	H6THDY
a:wish	3KKRRV
a:with	3KP<Yc
a:withdrawal	1AILAt
a:withdrawn	aJLLFF
a:within	6K1JPt
a:without	QXU6]>
a:wochen	?HhB<J
a:won't	E;Qj@F
a:worden	:BMGCd
a:wordt	T,aYT9
a:work	+JU?S^
a:worth	:FKL=k
a:would	nEMGE7
a:wrist	EN>M^P
a:write	/Fa55b
a:wurde	AGOMJa
a:x	AB<:Kq
a:y	GJdNAG
a:ya	3XG[.Y
a:year	@9cT9R
a:year's	UKUZ@A
a:yearly	;aA@e<
a:yet	jIKK?<
a:you	C@WROS
a:you'd	QFT;VK
a:you'll	>?jB]=
a:you're	D];_FT
a:you've	ZAG;BS
a:your	OQOK?T
a:zaal	CI?Eo3
a:zahlbar	@NLNNa
a:zahlen	6^CDJa
a:ze	:GT9XJ
a:zeggen	fI=YB?
a:zeit	TE/S2d
a:zelf	5Z:FGg
a:zijn	W7;RRM
a:zit	ECWa9D
a:zonder	:EiFD@
a:zu	aT5IRJ
a:zum	PD.Z0j
a:zur	HC5ZXJ
a:zurück	,F3KkR
a:zusammen	9FMMOa
a:zwei	J?M47a
a:zweite	CM@[e9
a:zwischen	9B6A]N
a:zł	e35;.C
a:{x}	FH"KW~
a:¤	aOFH9[
a:º	=@eDK@
a:ça	aFYH?:
a:è	?GA15~
a:échéance	?AJNIf
a:été	:?MFFg
a:être	NDMa3C
a:über	9KSEL^
a:überweisen	nYDA=0
a:überweisung	GIDJKb
a:überwiesen	A<BLKh
a:übrigen	:A7DRa
a:⏎	h3R39J
aa:! !	4B9IOm
aa:# #	LJ;EH^
aa:# %	R6LA/b
aa:# .	4N3UiO
aa:# :	">OIkV
aa:# ;	XF>LZE
aa:# a	<;R=fH
aa:# af	AfBBE>
aa:# al	IZ;Jf9
aa:# alle	OE<HQU
aa:# am	(=S@aT
aa:# and	P>/YaG
aa:# anni	@>JF=h
aa:# at	8K>IaP
aa:# b	NI6J6h
aa:# bezahlt	4JKMMl
aa:# bis	bC7=ZC
aa:# by	Zc:FZ3
aa:# c	<FNLD]
aa:# cr	<=LMJn
aa:# days	R:CC2g
aa:# de	U^3U7S
aa:# dr	WJHL=W
aa:# due	PLFL<Z
aa:# dwarka	EJJNKa
aa:# e	HB4YaI
aa:# each	lAaKA*
aa:# en	7A9B[S
aa:# eur	]38A&W
aa:# euro	U[M1KJ
aa:# f	;GUHQQ
aa:# for	f<+Bg5
aa:# from	_G3?8a
aa:# gal	JNKOHa
aa:# gb	<FUD9W
aa:# goes	=bEEUA
aa:# h	'5EKpE
aa:# heur	>H=_SG
aa:# hora	;J]EWA
aa:# hour	<LT]BK
aa:# hrs	DB,FQa
aa:# hs	:EV]^7
aa:# in	b;,Ei3
aa:# is	EB5ERg
aa:# katja	CJFNm4
aa:# kg	EKEJFc
aa:# km	8CJESV
aa:# kr	Y98A8N
aa:# kwh	;I-LB~
aa:# kč	a65>/H
aa:# l	?I@MHj
aa:# litr	ILMNFa
aa:# m	DHEL8j
aa:# maanden	GGDJ@d
aa:# min	9JAL?o
aa:# monate	DAR=TY
aa:# month	PBBR:a
aa:# more	fFDNJ@
aa:# no	FOLMf>
aa:# noon	JNTN;W
aa:# of	UA8H:a
aa:# off	KH=KBd
aa:# on	aR/KFK
aa:# open	lEIJA7
aa:# or	>KZYCZ
aa:# p	:E1EaP
aa:# pagata	,FKLKs
aa:# paid	-GJLJv
aa:# payable	aIJNGC
aa:# per	N4a=]C
aa:# plus	^W=HL>
aa:# pm	5=?N]X
aa:# receiv	1FLMIo
aa:# service	>LZMKM
aa:# sho	GLJLDa
aa:# tage	BM@KBh
aa:# till	0H5JhL
aa:# to	6W#LFk
aa:# tot	?E?SG_
aa:# total	BKNNNc
aa:# u	J:%Tg@
aa:# uhr	74DNjG
aa:# und	9B6A]N
aa:# utc	DKHL<_
aa:# uur	"74EpK
aa:# van	<2GLBt
aa:# vat	/6w@B*
aa:# will	_?0W[E
aa:# with	5I5LZX
aa:# x	BHGN@i
aa:# y	HH>J]G
aa:# year	<C[=2S
aa:# you	:KVLIZ
aa:# zł	e35;.C
aa:# {x}	QT9F<R
aa:# ¤	^A8F6Z
aa:# ⏎	_R6C7R
aa:% #	/ECNKr
aa:% .	TC9ICa
aa:% de	]E@IAL
aa:% skonto	lIDKD=
aa:. #	XN?@FT
aa:. after	]MaLF7
aa:. ask	7JKJ<e
aa:. m	GI5JaJ
aa:. no	Q>PA:Z
aa:. please	4MbL4[
aa:. thank	dGDNLC
aa:. this	fGCLJ>
aa:. you	MBE=,e
aa:. your	H>ND9Z
aa:. ¤	];@O2Q
aa:: #	=:MG_[
aa:: de	KODN=j
aa:: no	VL>E;T
aa:: une	@J5C:n
aa:: {x}	bV:D[?
aa:: ¤	bcOO05
aa:; #	QLVL9P
aa:; after	GKNV[7
aa:; de	AB6d=W
aa:; from	KLFG=^
aa:; if	KYZA7S
aa:; in	8?SUXL
aa:; no	:F6C>q
aa:; otherwise	YMS]76
aa:; si	QIXb;5
aa:; we	WJ1?Mc
aa:; we'll	4LUJ;d
aa:; your	MG?HEZ
aa:a #	@5*DaS
aa:a day	aNRI_1
aa:a free	>K?@?j
aa:a further	SHjLO4
aa:a la	VHSZU6
aa:a las	O4W_W8
aa:a m	<GaGMH
aa:a month	bEKUR@
aa:a new	CDkD5@
aa:a penalty	aONOEC
aa:a week	7D9F=u
aa:a year	ZJ]UD5
aa:a {x}	"?)G=~
aa:a ¤	CY=UB[
aa:a été	DB?GIj
aa:aan de	iH?@0R
aa:ab #	B<3<8s
aa:ab .	YI]SX1
aa:ab und	@a?IJX
aa:abgebucht .	7kEMH8
aa:ablauf {x}	LMDJ=g
aa:about #	GL<LaM
aa:account #	bHNNJB
aa:account is	<aFLIP
aa:ach deposit	:INNOe
aa:af .	]SO:HF
aa:af van	9bIIKD
aa:afgeschreven .	_0GMKK
aa:after #	KG<GLa
aa:after that	KGYWS>
aa:after which	LJZA4T
aa:again .	3G2I=w
aa:again on	GMNOKa
aa:agre .	Y=ALKQ
aa:ahead .	9=VKFi
aa:ahead of	DOJOJc
aa:al {x}	,D#I1~
aa:alle #	-:6>~*
aa:alle ore	AJ/ACk
aa:allow .	GM@OEc
aa:altri #	ZH]UE<
aa:altrimenti il	JLAGd8
aa:alway .	eIDM@@
aa:am #	XG<IUL
aa:am .	+E(HbO
aa:am at	JOCOKd
aa:am to	HL>M0v
aa:am {x}	_YN<)M
aa:amount ¤	<GNNOf
aa:an .	3C3P_a
aa:an dem	TJB_E?
aa:an den	<K=DaM
aa:an der	jH7?K5
aa:and #	P@5FZO
aa:and a	3GOHQY
aa:and again	EJENGc
aa:and are	>KXMEb
aa:and between	KNCMMa
aa:and bring	_IaKS2
aa:and come	CL@NIe
aa:and ending	IM;ONg
aa:and ends	LN9MHj
aa:and get	1H8F:s
aa:and i'll	bH-X5I
aa:and no	UHka?0
aa:and not	^OaID2
aa:and noth	UH]D;C
aa:and open	DOJPOa
aa:and our	6L:MEp
aa:and pay	DKCU5f
aa:and reopen	@NLNEg
aa:and so	dcVMD.
aa:and that	CMKLHa
aa:and the	Y:aA"M
aa:and then	EVdF[7
aa:and there's	QK9[aC
aa:and we	MBNW-a
aa:and we'll	N/+MOg
aa:and we've	>M=NHj
aa:and will	.HWE8b
aa:and you'll	9IZ?aG
aa:and your	aLS0=K
aa:and {x}	SQ5J0j
aa:and ¤	aV8KLD
aa:anno .	EAKG?^
aa:another year	AMcVS6
aa:app .	aLCIU9
aa:apply for	<NbMIL
aa:approv .	@OEOIc
aa:are coming	BNBDbG
aa:are not	;N3IJn
aa:art .	JIdMC?
aa:as alway	XI?M>Z
aa:as it	@OeKF?
aa:as its	[KfIH8
aa:as usual	]T;K?J
aa:as you	A>/<Mv
aa:así que	=B=KBo
aa:at #	,>VHiB
aa:at noon	8J9F^Y
aa:at ¤	0<MWD]
aa:atm wdl	EKKNLa
aa:au plus	^>N^E;
aa:au soir	8CbPV5
aa:au {x}	GH"K=~
aa:auf #	JMCNJc
aa:auf das	fH5=5Q
aa:auf dem	j<15<F
aa:auf ihr	4ABKJm
aa:auf ihrem	.HFGEq
aa:auf unserem	lEC?D5
aa:aus .	F>Z8FU
aa:aus dem	HJFMGe
aa:aus und	LLfJK=
aa:avant le	WJcK<@
aa:avoid a	SI?EGW
aa:away .	>GXAMZ
aa:b .	a<<EQD
aa:back .	0B9<ed
aa:back on	cF=B9J
aa:back to	YDHBf8
aa:balance #	6IEKJk
aa:balance ¤	2BEKNo
aa:bank transfer	DMNMGa
aa:be cancell	qLE@I3
aa:be charg	0fPV=:
aa:be cut	aNKNL=
aa:be offer	KM_<T<
aa:be paid	?KDJ]Q
aa:be renew	BMA_;X
aa:be sold	]N;K_5
aa:be taken	Q5:PXX
aa:be the	RLWaF5
aa:be ¤	6?BMMo
aa:beantragen .	<IR@Ha
aa:because of	5H5I?t
aa:because the	YEiCQ2
aa:because you	;EKHKg
aa:bedarf .	HNgJM<
aa:before .	SI@AH]
aa:before then	[LcLA8
aa:before you	OK]I]5
aa:before {x}	UN=NEb
aa:beglichen .	:KCGFk
aa:bei der	TJ=Vb.
aa:bei uns	VB3ZPK
aa:beitrag von	DHLKKa
aa:bent u	CJiBA8
aa:betaald .	fOBCL>
aa:between #	P@0E]L
aa:bezahlt .	:IeJBT
aa:bij ons	CE;MPX
aa:bij u	FIAJEd
aa:bill ¤	:DLGFj
aa:binnen is	^FF[W2
aa:binnen zijn	ME=QLT
aa:bis #	cC7=[@
aa:bis zum	INCMKd
aa:bis {x}	ID8DLo
aa:bisogno di	GK_H@J
aa:bleibt die	FEDKFb
aa:book .	SE<KAW
aa:both days	FNbL^7
aa:bring a	<HK@k5
aa:bring it	VL?MWI
aa:bring the	^I=KQA
aa:bring your	QC?H>Z
aa:british gas	:DLGFj
aa:brought forward	AKLMKa
aa:busines check	@MNOO]
aa:but your	?L@NIg
aa:by a	?MEKXU
aa:by and	JMAMMc
aa:by bank	>NNOJd
aa:by direct	5eaJJ8
aa:by phone	PKXQ<M
aa:by the	)IEG7w
aa:by then	uJLLD)
aa:by your	=EEMMk
aa:by {x}	RBMG&d
aa:c #	ALINJe
aa:can be	6KOD[W
aa:can have	FOF@cO
aa:can you	3LHLaS
aa:can't come	DN6Dag
aa:cancel .	@H>bQH
aa:cancell .	aG>;;Y
aa:card .	8GUPa@
aa:card on	WMaMN<
aa:card will	EaTHG?
aa:carry on	BKXUU?
aa:cash or	gMKLD>
aa:cash to	VJ=HCO
aa:caso contrario	H@VUY?
aa:chang .	LI==_V
aa:charge .	aA@c;5
aa:charge your	U?AVHP
aa:check #	:GINGl
aa:check ¤	>LMNN_
aa:cheque #	>MINLg
aa:chf #	2aO?DV
aa:child .	6NHM]b
aa:chinese new	KNANKd
aa:clinic #	>G?JYO
aa:clos .	TI]Ea3
aa:collect ¤	abJNI4
aa:come .	RN>CWS
aa:come and	>KdK7M
aa:come first	<KRLPV
aa:come off	aTUHH8
aa:come to	*F_J?T
aa:comme vous	?WaKKF
aa:como muy	iA?CF<
aa:con #	LW_I8E
aa:con el	=I^JQF
aa:con la	<FaJT?
aa:con un	EEGS?[
aa:cost ¤	9C<LGt
aa:costa #	E@YG>X
aa:credit #	=CDLJh
aa:cut off	YM>NL[
aa:d #	?KCKFe
aa:dag .	9H@CaZ
aa:dal {x}	YJ7HVR
aa:dalle #	NE=HQV
aa:date .	VK;JGT
aa:date :	ENBMJf
aa:date due	BOOONa
aa:day .	TEK?1a
aa:days .	YK@KAQ
aa:de #	)]7L^T
aa:de baja	_EG;9T
aa:de balie	fK@?6N
aa:de bus	VFZZ1H
aa:de la	[1KRGO
aa:de laatste	>[aHA9
aa:de quoi	RNCGa9
aa:de siempre	[DBXa5
aa:de stroom	aGMEGI
aa:de su	AK<CYZ
aa:de visa	EEBMCh
aa:debit .	KHbMKA
aa:del {x}	TJ5HBi
aa:dem konto	g=89AE
aa:dem sie	>JCaFN
aa:dem uns	DHLKKa
aa:deposit ¤	:INNOe
aa:der letzte	AZCaF<
aa:der theke	lJ@E3;
aa:di #	KKDNKb
aa:did not	FO<HFi
aa:direct debit	/k[G?9
aa:do not	Ra>GXI
aa:do noth	;L7K:m
aa:do {x}	JKNNFb
aa:does not	;OeNNQ
aa:door .	9DH9fP
aa:door open	@NEOGd
aa:dr .	ALFL<h
aa:drei monate	KMe?KB
aa:dublin #	IMGL.r
aa:due :	BOOONa
aa:due {x}	SK?K:a
aa:dès #	CH?IaE
aa:e il	=ATG8b
aa:e non	;BUW:P
aa:e poi	HJaKAJ
aa:e si	DDJ?5f
aa:each month	gVINN0
aa:een jaar	=:FX2b
aa:effective date	JM8MNj
aa:ein .	Oe-:a5
aa:einer kündigung	HNgJM<
aa:eingegangen .	3K=I>s
aa:eingeht .	cIFY?4
aa:eingezogen .	VW9EFC
aa:el suministro	bKDHEA
aa:el {x}	aKBQJI
aa:else can	IOG@cI
aa:en #	WS8@NN
aa:en daarna	EFiIK@
aa:en dan	XLcB3C
aa:en de	WH@C?X
aa:en een	JNENDf
aa:en el	,<ZDVV
aa:en la	OT)8cJ
aa:en ligne	XKD]B>
aa:en met	HK4L?p
aa:en su	7V>D^R
aa:en wordt	BDk<9@
aa:en {x}	YQ;B"b
aa:en ¤	hFKDM?
aa:end of	GLfZ?4
aa:ends .	4HPT>X
aa:ends on	LM8MIk
aa:entre las	HH>J]G
aa:erhalten .	JI?>Jg
aa:erhalten sie	KNbNJ@
aa:es einer	HNgJM<
aa:et #	>CCHUT
aa:et la	IFgKI>
aa:et le	YaMG1E
aa:et on	SMGb9C
aa:eur #	R6=AaO
aa:euro #	GJINJc
aa:euro .	_ZR=9@
aa:even if	TO?Ma=
aa:f #	CK=L:l
aa:fail which	SIVWZ"
aa:fall away	2I_JCU
aa:faute de	RNCGa9
aa:fee #	@KJMNb
aa:fee .	BMIJ?b
aa:fee is	MN@UJY
aa:fee of	@JaMEU
aa:festivo .	HE>GAf
aa:fin de	<IRCYO
aa:final #	BJCMKb
aa:follow .	aL?KEO
aa:for #	PIWTb9
aa:for a	@EcJHR
aa:for another	<AST8Y
aa:for chinese	KNANKd
aa:for christma	OL;LFd
aa:for good	?JPKEW
aa:for the	Q3O]PK
aa:for you	PG[aY1
aa:for your	OY7D4a
aa:for {x}	ENJOaG
aa:for ¤	]T#Qa4
aa:forward #	;FIJHj
aa:fr .	OB>K?h
aa:free .	6I7A_X
aa:friday {x}	JMHMDe
aa:from #	'C-HSf
aa:from the	E2fF>O
aa:from then	HLQG=U
aa:from your	7>MEDa
aa:from ¤	:D6IEp
aa:fällig .	t:aG2'
aa:für #	J@7RJe
aa:garanti seront	eMESE8
aa:gas bill	:DLGFj
aa:geht es	CKd>P8
aa:geschlossen .	<I7H5q
aa:get a	7KBHVa
aa:get the	4K3KUc
aa:geöffnet .	DNCJCa
aa:give you	8GQ>4j
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	YLNI[<
aa:goes back	QDGDd=
aa:goes to	jGJC]'
aa:goes up	:FHNKl
aa:gone .	=K>BhQ
aa:gültigkeit .	HGdHC>
aa:h #	"3>SIl
aa:h .	PBSQ_9
aa:h salle	HMGMh;
aa:h à	DJAI?g
aa:haben wir	46.;6}
aa:half term	@GCK?j
aa:hall .	/E:KZX
aa:has been	*=IH4|
aa:has to	fLdJ>2
aa:hasta el	HJABJd
aa:hasta las	MO=NLg
aa:hasta {x}	BICMJh
aa:have a	YOJI?S
aa:have been	ZI*CH]
aa:have the	DF>@c_
aa:have to	VGE8dA
aa:have your	dH=?QA
aa:hc #	>OHOKg
aa:hebben wij	9KGNJi
aa:heur .	?I@_VB
aa:holiday .	TK=JLR
aa:home .	dH8GSA
aa:home loan	CMKNIb
aa:hour of	EOX^C=
aa:how many	AMDCdE
aa:höhe von	9?JMFj
aa:if that	ZM?H?Q
aa:if the	JH1I6n
aa:if you	_PKJd1
aa:if you're	VI:GKR
aa:ihr konto	4AAKIn
aa:ihrem konto	SW@D<J
aa:il contratto	YHSM>M
aa:il nostro	EJCFAh
aa:il {x}	a7T]%L
aa:im büro	XGW=7T
aa:im monat	JG8LMj
aa:importe :	_<FLHJ
aa:in .	ADQ?bM
aa:in a	YG5ILS
aa:in by	TL=MUL
aa:in caso	H@VUY?
aa:in de	T=Q4YH
aa:in den	^E>U8P
aa:in der	-C4aTU
aa:in het	DEPFcB
aa:in höhe	9?JMFj
aa:in seguito	IN_XD@
aa:in the	+BJN[a
aa:in uw	;FWF<]
aa:in via	BMAG7j
aa:in your	]G-F5Z
aa:inc .	DJIMMb
aa:inclu .	YFG]@H
aa:inclusive .	ZHMa;?
aa:instead of	eE>NJB
aa:insurance #	^>XGF?
aa:insurance payment	<CIMMg
aa:internet transfer	@MNOO]
aa:is added	?MHMKd
aa:is cancell	GKME>f
aa:is enclos	EL?NKf
aa:is er	?];<Ha
aa:is for	YJ<L@Z
aa:is good	HN9JDi
aa:is het	]B>F1S
aa:is in	8IUJCa
aa:is no	<M;EDj
aa:is not	WL=HBU
aa:is now	CLANHe
aa:is on	3H6G;v
aa:is payable	8KHK^Z
aa:is renew	<Ma_I8
aa:is the	hG6ZD9
aa:is unpaid	>HLOOg
aa:is your	aHJX<C
aa:is ¤	XI?LCN
aa:ist .	fG<E8L
aa:ist damit	:GCNJl
aa:ist der	;I;^@W
aa:ist die	]CbF<:
aa:ist nicht	8?FB]]
aa:it .	M9:DBj
aa:it back	1CQI[a
aa:it for	8KNKHf
aa:it goes	5C4@u:
aa:it in	FM;JVZ
aa:it is	<KoK=<
aa:it to	aK?EYD
aa:it up	=LYMFO
aa:it was	?LQKDV
aa:j .	8LKNMf
aa:je #	<KFJ9m
aa:je reken	0]BHHa
aa:k .	5LAIEm
aa:keep the	XMYJa9
aa:keep your	TLMH?V
aa:konto .	HN5K:d
aa:konto ab	gBJMM<
aa:konto sein	aHECCI
aa:kr #	d;CB6?
aa:kunt u	:H]>>Z
aa:kwh #	=JINKj
aa:können sie	EJZ@?U
aa:kündigen .	CKP^E@
aa:kündigen wir	jLD<L7
aa:kündigung bedarf	HNgJM<
aa:l #	LOJNDb
aa:la cuenta	Pa7C7S
aa:la polizza	XK@QCW
aa:la póliza	bLEKEJ
aa:la salle	BBCJFa
aa:las #	C6R__8
aa:last .	WI@JHX
aa:last day	VGWUV?
aa:last one	HKUH>[
aa:late fee	DBCIGc
aa:latest .	YF,X>W
aa:le #	<A4Hp6
aa:le compte	QUCA:S
aa:le {x}	U_5B)X
aa:les parent	ININ:k
aa:lo que	:GWDb@
aa:loan emi	CMKNIb
aa:look at	JJEI7f
aa:m #	=F?H2t
aa:m .	*C]EQS
aa:m {x}	BI>KDt
aa:maand .	CFaBEF
aa:maken .	lFJK?7
aa:may be	dLaI=+
aa:mediodía .	EGSCh6
aa:mee .	GLDLAe
aa:mese .	DYa@5F
aa:met #	F>RMC]
aa:met een	?C^5HX
aa:met {x}	HK4L?p
aa:midi .	cD88WD
aa:min #	=JKMDj
aa:minuit .	BKeY>.
aa:mit #	nJMNM5
aa:mit der	8<@XSb
aa:moeten betalen	NOINGa
aa:monday {x}	7MLLJk
aa:money in	3MBJY^
aa:month #	cHJOMB
aa:month .	K<0HIu
aa:month to	HNFb=D
aa:month unles	NOfIN<
aa:morn .	5J<KaK
aa:must be	AI^L;N
aa:muy tarde	iA?CF<
aa:möglich .	<KK;aO
aa:n #	iD+IBA
aa:n .	YH9K=Q
aa:n page	.JGMJt
aa:naar de	QE>C_B
aa:need .	5B9FTm
aa:need do	;L7K:m
aa:need to	M<dC]=
aa:net pay	2KINMn
aa:new one	;GYQ>P
aa:new year	KN<NLf
aa:next one	?M]MJJ
aa:nicht .	CFG>Ia
aa:nicht mehr	7EY>Bf
aa:niet .	>BQ@Da
aa:niet betaald	ZN?LMM
aa:niet meer	;=VZ:U
aa:no hay	CI<Y9g
aa:no longer	"Em9DP
aa:no need	]?BHYG
aa:no se	J?d6RB
aa:no te	?:HR?a
aa:noch offen	CNKONb
aa:non ci	6I5aDe
aa:non risulta	ELENNa
aa:non si	JKdVE>
aa:noon .	1IaIVM
aa:normal .	?W;M@^
aa:not a	iNVGA5
aa:not be	,D:Dbd
aa:not take	XN<L>c
aa:noth .	3J<Y;o
aa:noth to	5DDNiA
aa:now .	6D>MLn
aa:nr .	GLHNBe
aa:number of	;O;LJl
aa:o por	ML[Y<1
aa:of #	d=GE6L
aa:of it	OM8ZIY
aa:of rs	aOMOG@
aa:of the	RE@RaF
aa:of this	>MDNJg
aa:of your	=BRa2V
aa:of {x}	hG3NKH
aa:of ¤	Z]RF2F
aa:off .	?<^F>b
aa:off the	ODJ[:P
aa:off your	8aXBT=
aa:offen .	AMIOJf
aa:offer to	^NV?V8
aa:ohne abzug	pJILK/
aa:om #	,?-Qu4
aa:on #	?HhZ0E
aa:on .	IF<fHK
aa:on account	eGBNHB
aa:on for	=A^]KH
aa:on it	;MJMCj
aa:on our	LI;LGe
aa:on the	ZT5>=Y
aa:on us	8I8B?n
aa:on we	AjLNK5
aa:on your	3S=;Mj
aa:on {x}	TD"aBa
aa:onder vermeld	cLJLJ>
aa:one .	CL1FSl
aa:ons binnen	FG@NSR
aa:ontvangen .	3>UD<e
aa:onze reken	eDEDGC
aa:op .	]CVI<N
aa:op de	H9V>UO
aa:op het	DKDL;h
aa:op onze	jCDBF=
aa:op uw	*/AEB}
aa:op {x}	SR@I6^
aa:open .	IG>K;c
aa:open again	7O?NJj
aa:or by	@LKC[U
aa:or in	aN][98
aa:or it	=GHBbT
aa:or ring	bMGJHH
aa:or the	JVLUc<
aa:or we	OJ9Dk,
aa:or we'll	bNLM>C
aa:or your	TBP[R8
aa:or {x}	8JGE9r
aa:ore #	-2)J~4
aa:otherwise we'll	MJaUE@
aa:our standard	AK5LNp
aa:out of	@LNNDb
aa:over .	8Ja=aO
aa:over te	dZII>4
aa:over to	<MMNJ^
aa:overmaken ?	eLIH<B
aa:p .	8I1BY_
aa:p m	<I?IaI
aa:pagato il	5MgMKC
aa:page #	X@9F;Y
aa:paid .	aLBJ?K
aa:paid by	CJdNKF
aa:paid for	SM9HEX
aa:paid in	ALDNJd
aa:paid {x}	:OPOOf
aa:paid ¤	bIKLBD
aa:par carte	S7HHI^
aa:par la	FP>FHa
aa:par le	BCAI?h
aa:par virement	AFHJFc
aa:part of	:L=FbL
aa:pay #	9IBLEl
aa:pay the	vK:;5/
aa:pay ¤	TK>YAN
aa:payable {x}	;OONLe
aa:payable ¤	CKNNNb
aa:payment #	@HLMHg
aa:payment .	]E>M]>
aa:payment by	HGdOO>
aa:payment on	fHMNK=
aa:payment ¤	aMJOOA
aa:per l'anno	CMNY<S
aa:per lastschrift	9hCGG;
aa:per maand	=:[GFS
aa:per un	>HUCIZ
aa:perché il	dM9@AG
aa:permitt .	@LDLAd
aa:plac go	YNIL<Z
aa:please .	_D.AUE
aa:please don't	SLTL@P
aa:plus tard	_?8aF>
aa:pm #	<@FKXW
aa:pm .	LF*[OU
aa:pm and	BO[L]?
aa:poi va	DKmIC3
aa:policy will	]KA_>>
aa:por #	=:THJa
aa:por la	?G<G<k
aa:pour douze	LX?HB]
aa:pour le	TL>CZM
aa:pour nous	MK=Z^:
aa:pour un	DVQX?J
aa:purch #	?LMOOc
aa:póliza .	cDZJD5
aa:que se	RKG@^F
aa:r #	Oa3ENE
aa:rate .	WK_NK:
aa:reach us	@NLOGd
aa:reken .	'eBGG^
aa:renew automatically	CMa_B=
aa:renew for	<Mc_E<
aa:renew it	CKA=[b
aa:renew your	9]>9gB
aa:renouvelle sauf	JNgIJ5
aa:rent #	FMLMJa
aa:rent :	>NiNL9
aa:rent ¤	/=E>_e
aa:reopen on	?NMNEg
aa:report {x}	KKKNBd
aa:return to	JK>F6d
aa:rinnova tacitamente	NMaLM@
aa:roll on	?KI_@W
aa:roll over	DN^A]:
aa:room #	AG:Gm6
aa:rs #	6I:KJp
aa:rs .	oH?G87
aa:rt #	FKJNKa
aa:s .	[D9J4[
aa:saldo final	CJCMLa
aa:same as	ICcNIC
aa:sauf si	IKc?L>
aa:schrijven we	4g8Z6F
aa:se aprobó	AGCK;j
aa:se le	^:XBR?
aa:se prorroga	MNeJN>
aa:se renueva	:GQXCV
aa:se terminant	FV?KIT
aa:sein .	YB,aX;
aa:send it	2KALUj
aa:send you	HM@T<a
aa:senza bisogno	HLaIIC
aa:sera résilié	cJBAJE
aa:service code	>LZMKM
aa:shall be	IMZEY;
aa:should be	7L?M>l
aa:si intende	LMaYH6
aa:si no	/FZd5A
aa:si vous	:J^F[;
aa:sich nicht	MMeFIB
aa:sich um	LNZ@LM
aa:sie die	MN>LJd
aa:siempre .	=T6UaL
aa:sig purch	?LMOOc
aa:sign .	EMLL>a
aa:sind wir	EKENIf
aa:six month	?N]K]J
aa:sluiten we	;GCL]K
aa:small busines	@MNOO]
aa:so don't	[G>K:L
aa:so on	P_MOL?
aa:so please	aC^J2=
aa:so that	]Z5A^.
aa:so the	/H;F]m
aa:so there's	:B<NGp
aa:so we	JL>MVY
aa:so you	VL=J@a
aa:so you're	>J?NIg
aa:soir .	8CbPV5
aa:someone else	UOE@_G
aa:staff train	GNHOGb
aa:start of	4M>OOn
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJK?
aa:stop .	>Mi=X1
aa:su cuenta	:VHL?a
aa:subject to	>L5KBn
aa:sun #	FNAMDd
aa:supply will	bMFLFB
aa:sur le	NU@B9X
aa:sur votre	C]?GCQ
aa:t #	HIBLGa
aa:t m	BI>KDt
aa:take it	MM<:aR
aa:take place	XN<L>c
aa:taken .	?DJNMf
aa:tard .	^F9aP2
aa:tarde .	gCDC7I
aa:tax #	7FBMEn
aa:te maken	lFJJ?7
aa:tell us	4IL^UI
aa:terug .	@K^LET
aa:thank .	4LIMLk
aa:that .	YGS[;G
aa:that day	OE@JFY
aa:that is	9JXJBb
aa:that we	ULBB_7
aa:that you	?IVX@S
aa:the #	nF9J<8
aa:the account	M9XIVP
aa:the app	CJaJEB
aa:the balance	XFb?96
aa:the bank	DJ>KV]
aa:the book	bK;G;M
aa:the card	ZVbII5
aa:the clubhouse	<NMNe?
aa:the content	aJAMIK
aa:the day	cH2C;Z
aa:the desk	2LcIEH
aa:the door	aJ0F5]
aa:the end	GLdZ?6
aa:the fee	]BZIL?
aa:the first	fN=JY;
aa:the full	HHaLGH
aa:the hall	>LKN2s
aa:the house	>KEJ7e
aa:the last	RWFU7N
aa:the library	^IBG<U
aa:the list	OKJE9a
aa:the matter	lLDKA7
aa:the money	@IP;hJ
aa:the monthly	@H>NMi
aa:the morn	>LIMSS
aa:the new	?EFLCi
aa:the next	9>bQKK
aa:the old	:H[K?M
aa:the other	cM?K?B
aa:the phone	:EiCJ6
aa:the premium	^L6DaX
aa:the price	;HIFaW
aa:the rest	dH;LY9
aa:the same	VZRGT@
aa:the wait	XM_JB:
aa:the whole	dF>GCE
aa:the {x}	GM<NHj
aa:the ¤	_B:T;I
aa:then .	pFAG6=
aa:then it	?MXKc+
aa:then on	UFKG=W
aa:then the	0DhI;G
aa:then you	_KbLE6
aa:there is	OS8TO]
aa:there's no	OJO[8V
aa:there's noth	=DFOcF
aa:this time	JK;DDd
aa:three month	<KFH;h
aa:through {x}	=U-HAn
aa:thru {x}	IJ;MGj
aa:till #	6I6IhA
aa:till {x}	:N[MIT
aa:time .	[H5K_G
aa:time :	<L<K1w
aa:to #	;E"F3~
aa:to a	aEaE<A
aa:to another	;O;SaE
aa:to avoid	DOaY^9
aa:to be	aFACXE
aa:to cancel	7I9cRU
aa:to do	Y?3IYK
aa:to go	PMeJE8
aa:to have	LJ_G?P
aa:to keep	eJkG<(
aa:to other	hL>LX6
aa:to our	FKNJ=_
aa:to pay	lB99W:
aa:to renew	KN?2oA
aa:to stay	[LWGT?
aa:to take	SN@[@Y
aa:to the	_Sa:R1
aa:to you	YH8=+e
aa:to your	-O?G=p
aa:to {x}	/H+IA~
aa:to ¤	;>LI<j
aa:tot #	AF>RXL
aa:tot en	HK4L?p
aa:tot {x}	FI>K<u
aa:total #	]F4JAa
aa:total payable	CKNNNb
aa:train .	HN<OEj
aa:transfer to	:MNNJg
aa:tussen #	<B<CR[
aa:two year	@NSKHW
aa:u #	0E8[<m
aa:u .	P>4<ZN
aa:u de	8HQFPZ
aa:u een	MMaKBC
aa:uhr .	+=GSj>
aa:uhr im	_F<FPI
aa:um #	3>?CYU
aa:un #	=IGKGd
aa:un an	E=CP=d
aa:un anno	EDQE?Y
aa:und #	QB7B]J
aa:und am	WZQG9K
aa:und die	DIML@a
aa:und geht	GJhKI7
aa:und verlängert	JLc9GF
aa:und {x}	VE?IQV
aa:under the	?NNF@_
aa:unit #	aF6J6K
aa:unles terminat	NOiLO9
aa:unles you	(Ux@;1
aa:unpaid .	0EGNKs
aa:unserem konto	fEJCJ=
aa:until {x}	SG%XUZ
aa:up by	FM@NKe
aa:up to	<GNKE_
aa:upi #	2GALAu
aa:us .	@F:WOc
aa:use the	PG;LaU
aa:usual .	aBEMJG
aa:uur .	/=1QSZ
aa:uur in	HIGIaB
aa:uw reken	LY>HDQ
aa:va avanti	DKmIC3
aa:valt de	YFaI>9
aa:van #	RD9:^K
aa:van de	YZ5U2R
aa:van je	5Y?YHS
aa:van uw	abLFA3
aa:van ¤	KaCK=M
aa:verlengd .	BBOL=Z
aa:vermeld van	cLJLJ>
aa:via de	aL<7c8
aa:via mijn	LM]P7@
aa:visa b	GDAMBh
aa:visit ¤	@NLNIf
aa:von #	U<18Ca
aa:von dem	=GKJKf
aa:von ihnen	ZaKZ<+
aa:von ihrem	aVEJE0
aa:von selbst	HEC?_V
aa:voor de	ZD7I8a
aa:vorliegen .	HG9MQ[
aa:vos garanti	aJCSBF
aa:votre compte	:WCIFa
aa:votre contrat	^J;SHE
aa:vous le	bF_>?9
aa:vous n'avez	XT=KGL
aa:want to	XM<NUT
aa:was ¤	<GHOLk
aa:we are	IHZCb=
aa:we can	OJYGW@
aa:we can't	OIP9k.
aa:we have	A>8Iaf
aa:we het	:>X][=
aa:we know	EK?KcB
aa:we may	QN;K@f
aa:we need	kKGCF9
aa:we niet	=C>X?b
aa:we shall	WGV<LK
aa:we will	a9R8KM
aa:we won't	AK?_EZ
aa:we ¤	?H?DGb
aa:we'll give	9B6C5r
aa:we'll have	gK@EO:
aa:we'll send	ML@NGZ
aa:we'll take	4BaOa5
aa:weather permitt	>KALAf
aa:week .	<JLMFe
aa:weg .	FCZK5R
aa:werden .	/:>CUh
aa:werken wij	DLBM;h
aa:when the	eGSN0B
aa:when you	XKIM>Q
aa:when your	GHeMM<
aa:whether you	KN@8kA
aa:which is	YM]U;9
aa:which mean	6NCKCk
aa:which the	VLbU41
aa:which we	FL;HRa
aa:wij de	pF;HB5
aa:wij uw	FM?KaB
aa:will accept	fLONN=
aa:will come	MU3LFc
aa:will go	WaFNJ@
aa:will no	JMgJF:
aa:will not	I7O>XR
aa:will renew	DNNaBB
aa:will stop	DL_<RH
aa:will then	=LeNFB
aa:wir #	L@=]CV
aa:wir den	VF@?aI
aa:wir die	<[=RDW
aa:wir ihren	fMIOK9
aa:wird .	AH:a[D
aa:wird der	OF]G7G
aa:wish to	<MOTVD
aa:with a	7aIHRR
aa:with dr	HL@NRX
aa:with it	YJcLC8
aa:with no	HN>MKe
aa:with thank	6KHLJi
aa:with us	NKA[6^
aa:with you	@N]I?N
aa:with your	EJeJDS
aa:without a	7F@DSb
aa:won't be	B>IUD_
aa:wordt de	_D7B_=
aa:wordt het	88XaQ<
aa:wordt stilzwijgend	NLdLM>
aa:work .	OKDH<a
aa:worth ¤	?JNNCb
aa:would be	hI;J;?
aa:write to	:LS;:d
aa:x #	CIGMCi
aa:x ¤	GNFOLb
aa:y despué	VETa<>
aa:y el	<Z[H6Q
aa:y la	OUSH:P
aa:y las	IJ@KUO
aa:y le	;?O@WX
aa:y no	,?]d&A
aa:y que	:I.?We
aa:y se	Q=P89[
aa:y {x}	aC<IFM
aa:year #	=KYIaC
aa:year .	QBA;J^
aa:you !	=NHNHg
aa:you .	p9?7@>
aa:you a	QMDD9_
aa:you are	PHU^_7
aa:you asked	8A8HKq
aa:you can	OG;a]>
aa:you can't	DM_YO9
aa:you do	WK?LGR
aa:you don't	?DXYGR
aa:you for	ZVa9.A
aa:you get	5M5JgM
aa:you may	6M^D9R
aa:you must	UMiKE6
aa:you need	MJHG7c
aa:you on	<K]KFL
aa:you owe	:JINLi
aa:you paid	LL:KE]
aa:you pay	a>3?AT
aa:you the	1J8S:p
aa:you to	aGhB>/
aa:you want	RMBDc:
aa:you were	AI6LCn
aa:you will	8JkEA<
aa:you wish	<LCTVV
aa:you won't	VM6bAH
aa:you would	3KVQCS
aa:you ¤	.IHLHt
aa:you'd like	7KPAeA
aa:you'll be	0J^>d=
aa:you'll need	ENQL@W
aa:your #	;MWN@a
aa:your .	XJ1H@R
aa:your account	*ZGE=d
aa:your bank	'4:IC|
aa:your bill	=K[OMM
aa:your card	Ph"SPH
aa:your contract	RLaa<5
aa:your first	9a3B9l
aa:your licence	^M_KJ8
aa:your money	?MURXC
aa:your new	Ca1JJe
aa:your next	>K5KWa
aa:your old	8F^H>N
aa:your payment	BFcONJ
aa:your plan	aA;>AX
aa:your policy	aK>YU=
aa:your supply	dLDKEB
aa:zijn .	R?2Sa?
aa:zijn wij	CI=J1o
aa:zu .	@H:H;m
aa:zurück .	1H75oO
aa:zwischen #	9B6A]N
aa:{x} #	7?'PtN
aa:{x} .	nV-QAN
aa:{x} ;	PDOV9V
aa:{x} ?	tH<>M)
aa:{x} a	R>;Xn,
aa:{x} alle	AJCIcA
aa:{x} and	bR=N7L
aa:{x} as	AOcLR@
aa:{x} at	FL<MaM
aa:{x} chf	IFKNJc
aa:{x} con	JLKM6m
aa:{x} de	CHFKh<
aa:{x} e	=LHLEg
aa:{x} en	f<Y:C?
aa:{x} for	5KHL]Z
aa:{x} is	?KHNGh
aa:{x} la	XG=IAa
aa:{x} le	I8]]JB
aa:{x} nur	JOMO@d
aa:{x} om	FKGHh:
aa:{x} ore	GFHGd>
aa:{x} page	BOOONa
aa:{x} por	0H<LJw
aa:{x} so	;NKOIi
aa:{x} to	BOKN>l
aa:{x} total	BL"NK|
aa:{x} und	eE@ISC
aa:{x} we	LN>ONf
aa:{x} y	^C5T<O
aa:{x} {x}	bd/@%E
aa:{x} ¤	":IJG~
aa:{x} à	_I5Es+
aa:{x} è	^L>A@R
aa:{x} ⏎	0LEMAr
aa:¤ #	PSAA=e
aa:¤ .	ZXK6QG
aa:¤ bezahlt	<KNOOd
aa:¤ im	HG9LJi
aa:¤ offen	h<LMM;
aa:¤ payé	:LNONf
aa:¤ {x}	GAaJFH
aa:à #	4=DTaN
aa:à la	<A4GGn
aa:à minuit	=BnR?.
aa:à votre	_;B]8=
aa:über #	JNbM>@
aa:überweisen .	i[FFA3
aa:überwiesen .	C=DMLf
aa:⏎ #	lEUB)>
aa:⏎ ¤	qU<IA+
b0:!	6GSH5i
b0:#	aS;B7Y
b0:.	TXQA,S
b0:a	T6NK"^
b0:ab	/-B@<}
b0:abbuchung	ZV>GG8
b0:ablauf	5BYD9M
b0:abono	5CEILm
b0:about	?NVH"a
b0:account	G42FAo
b0:actual	HI:LIl
b0:addebito	EfHKI9
b0:added	9FALDk
b0:admitt	HLBNId
b0:after	P?^9=O
b0:again	XFEL8X
b0:agm	=H@GBd
b0:al	M>WGLR
b0:almansa	aHLLL?
b0:am	QOQD=X
b0:amount	Z4GHFQ
b0:and	=K#GF|
b0:anterior	CKMOJa
b0:approv	7CAMEm
b0:arequipa	@F@LFj
b0:around	07KD.q
b0:arriv	7HDL8r
b0:arrival	;@8GcC
b0:arrive	DG=L>i
b0:as	=LlKE6
b0:at	;>6D<s
b0:au	E6Z=8a
b0:ausgestellt	JKBMKe
b0:autumn	?JNMMc
b0:avant	JD?Y;X
b0:award	DI4H?k
b0:b	4BEJ4h
b0:back	/<0CAz
b0:balance	+:AHH}
b0:bank	22?J9{
b0:be	QFZK=J
b0:bedrag	J;NMM]
b0:before	<9bB[P
b0:began	:GBIHh
b0:begin	2B0E"~
b0:beginn	P:2D"p
b0:behandlung	LLFNKa
b0:being	DD[J?P
b0:bellinzona	AI>MFl
b0:bestellt	CIGMHg
b0:betaaldatum	FU?@FU
b0:betrag	JaCGG0
b0:between	;H9K>x
b0:beyond	>MfIE>
b0:bezahlt	EJ3LIj
b0:bill	XD@KIO
b0:bis	J9THZL
b0:bonifico	i@KMK9
b0:book	ZD3J7^
b0:born	FHCIFi
b0:bought	6D5IA|
b0:busines	iMDKI<
b0:by	^?CIhB
b0:c	JL>NKc
b0:caducidad	BElKJ1
b0:call	YE:F?Z
b0:camp	FJBG:l
b0:card	-GBKKs
b0:cash	7JLNLj
b0:charg	NS7GGS
b0:charge	GH>HGd
b0:check	+A4IaM
b0:chf	f4AI4O
b0:clos	V6R;OL
b0:close	SE>Cd>
b0:collect	9WDL:f
b0:collection	aT=JGA
b0:commenc	CG*IAu
b0:commencement	MKGM;j
b0:complet	HH5NFn
b0:confirmation	<D?E<j
b0:corso	DIHLLa
b0:credit	CGCKAk
b0:crédit	FDKKHc
b0:cuenta	=WCMJ^
b0:da	EXFG5]
b0:dag	>BS95a
b0:dagteken	DHEMGh
b0:dal	;52?*~
b0:dall	FKFH>d
b0:data	0W7I;a
b0:date	aDKB<R
b0:dated	LB7D=m
b0:datum	SD6<g@
b0:day	Q>P1*^
b0:days	dF;LBC
b0:de	GW27-p
b0:deadline	a95,RO
b0:debit	Sc<F0(
b0:decorrenza	BB/D6t
b0:del	;J:JRh
b0:deliver	BIBJ6r
b0:delivery	:L:L<j
b0:dem	J.N7Me
b0:den	S,FLSQ
b0:depósito	;?hJD>
b0:der	X:>b?J
b0:des	VEFG?W
b0:desde	CE<JFp
b0:di	N6/Bi>
b0:dienstag	:@8Al9
b0:dinsdag	KH;Bn7
b0:discharg	CLBNGh
b0:do	^-K.@O
b0:dob	DF<K?r
b0:donderdag	W;8B_D
b0:done	7B,F9w
b0:du	*P+F9~
b0:due	QO3=eE
b0:dû	6^CIDL
b0:efecto	FEBL@f
b0:effective	,>"B:~
b0:einddatum	CDnG=3
b0:einschließlich	QHF_N9
b0:eintritt	FH?MFi
b0:el	IPNACa
b0:emessa	KMLMCc
b0:emisión	@HHLIh
b0:emissione	EDBM@g
b0:emitida	AEELFf
b0:en	LZ+=TX
b0:end	2>F7?j
b0:ende	EHvLH*
b0:ended	6E)IH{
b0:ending	W,a:7G
b0:ends	2<i7BH
b0:entregado	HJHNHb
b0:entro	Q-OaZ1
b0:er	Z@3V.T
b0:erhalten	9GJMJh
b0:et	KA<LSZ
b0:eur	p8II@1
b0:euro	Y"7E7b
b0:even	EKJL=f
b0:exp	39p?5;
b0:expect	a??LAF
b0:expedición	IMGNHd
b0:expir	+1T<5]
b0:expire	H;iE77
b0:expiry	2@aECJ
b0:facture	E@NNNe
b0:factuurdatum	3AEHCt
b0:fakturadatum	<G@JBm
b0:fattura	7]>JJP
b0:fecha	NX&=d@
b0:fin	.GWDGN
b0:fine	oI:IC6
b0:finish	3<^C7P
b0:fitt	BK?MGj
b0:for	LY"=La
b0:fr	?36>dF
b0:freitag	RD5^WB
b0:fri	Y9+Ia?
b0:friday	T=ZQU@
b0:frist	MB:?;^
b0:from	5H2E9~
b0:full	2KKNLo
b0:fund	IMCMLc
b0:fälligkeit	B_U@0T
b0:fälligkeiten	k7EF7;
b0:geboren	LLILMa
b0:gebühren	V9JGJO
b0:geplaatst	EKDNFe
b0:giorno	/>O;SV
b0:giovedì	Q?9P_C
b0:given	8H7G7u
b0:grant	?H+H@w
b0:gültig	KI-LIr
b0:hasta	M2aY"G
b0:home	JG>L5d
b0:importe	Y;BGEQ
b0:importo	[bIFF0
b0:in	_B0H)]
b0:ingang	KJJMEc
b0:ingangsdatum	FC9JCm
b0:inicio	BG?J:o
b0:inspect	CI5HCl
b0:install	==AICh
b0:insurance	EF*LCr
b0:invoice	H?KLDg
b0:is	WD9P:^
b0:issu	3D2GC~
b0:issue	aFRHFC
b0:it	a<G50W
b0:jeudi	?GAHaH
b0:join	LMHNGc
b0:juev	ADBKdH
b0:jusqu'au	H-TTBS
b0:k	=KWLFO
b0:kaufdatum	JLCNJd
b0:kontostand	EEDK>i
b0:kč	dE@J@@
b0:l	F<LFWQ
b0:laatste	iHJEC7
b0:laps	EHqJD1
b0:larkmobile	EB?JCp
b0:latest	cG<D?E
b0:le	LFJEDe
b0:leav	:BFJ9m
b0:left	LN6O>n
b0:lesson	<@@GV[
b0:limite	UH=?KP
b0:lundi	BJ@a8^
b0:lune	CBICbF
b0:längsten	aD@EBM
b0:lì	HICNIf
b0:m	O9YORC
b0:ma	BD<>]R
b0:maandag	AE8ZPU
b0:made	;HCK7s
b0:mail	5B.6<{
b0:mardi	5=0AgE
b0:mart	F>3?aM
b0:martedì	W>T@a>
b0:meet	RDBH"n
b0:mercoledì	P>9T[H
b0:mercredi	BGPHeD
b0:mi	:A;6ZV
b0:midnight	YH=G=W
b0:mit	5<_@3T
b0:mittwoch	Z@5R_?
b0:miércol	=D:Ti;
b0:mon	L=3<gA
b0:monday	VK=GSO
b0:montanari	=GIMHh
b0:month	?KLJDa
b0:mulhearne	CHLMKb
b0:mutuelle	JJFNLa
b0:notice	9?4.G|
b0:of	0[FF1w
b0:off	[:V<.M
b0:on	PNRB?c
b0:one	IC=LAa
b0:ontvangen	;EEKGk
b0:op	EWV<1]
b0:open	1DDE)z
b0:or	(B*AU|
b0:order	:@EMHi
b0:out	GEQ=%Y
b0:over	7GJI>b
b0:owe	9LKNNj
b0:pagamento	e_IKK2
b0:pago	b8DHHG
b0:paid	:B0HFp
b0:park	FJ5J_J
b0:part	T9[A;H
b0:pasado	AB=MIi
b0:pass	:G+I<w
b0:past	ZFbJG6
b0:pay	R;@FJT
b0:payable	^*;D?I
b0:payment	MJ8A@Y
b0:per	'Qa,8m
b0:period	KJ&GJ~
b0:periode	LLEKJe
b0:periodo	HHCJHf
b0:plac	CFILGe
b0:place	CK?K>g
b0:plan	=F_HLH
b0:plazo	NF=@D[
b0:pm	HGa?AS
b0:post	<JGIDf
b0:prepar	>HAJFm
b0:print	2C1A=z
b0:process	HKKNLa
b0:próximo	PTa[=1
b0:purchas	DI<LEj
b0:read	9?[I'Y
b0:receipt	GMJM7m
b0:receiv	0<DIA~
b0:rechnungsdatum	3DJLKq
b0:reg	HNLOEd
b0:register	7D=J&y
b0:registration	>J;MJl
b0:repayment	q>?H:0
b0:report	HK@NCj
b0:request	JJID>d
b0:return	FL9KOY
b0:review	CEFN7m
b0:rond	Ja1;9Y
b0:rosenmontag	DKDL3n
b0:runs	4b7LJT
b0:sa	FH?KYN
b0:sabato	::K;h@
b0:saldo	/<FHFx
b0:sale	HJKMHa
b0:samedi	NBF@h<
b0:samstag	WA45I]
b0:sat	Q:"<fD
b0:saturday	aF??_?
b0:say	jHFB79
b0:says	0<iG>E
b0:scade	>;MJ:[
b0:scadenza	cQD1:A
b0:schedul	7j>HF<
b0:schedule	h=NL>>
b0:school	;F)D-~
b0:seit	A?8BBq
b0:sent	CGIKAe
b0:servic	EH;H@i
b0:service	>GXHXC
b0:session	]LJN5X
b0:shop	<GaLKH
b0:sign	7F9F6n
b0:since	7F"H>~
b0:sind	3A-A,~
b0:so	oB+T,N
b0:spätesten	U?XIGH
b0:stand	6@(C:~
b0:start	A>"@B~
b0:statement	A?EK@o
b0:summe	T-IFEW
b0:sun	9>2E]R
b0:sunday	a87Tc<
b0:sur	?^TI:M
b0:sábado	AF<HcH
b0:taken	999J=v
b0:tard	iMKGG9
b0:tarjeta	4GGMJf
b0:tegen	p1L:Q8
b0:term	X?UB?K
b0:termijn	a:SFIJ
b0:terminat	GHi8B<
b0:termine	LE_73O
b0:test	GJ-D0w
b0:thank	5KKMIj
b0:that's	q@HC1/
b0:this	.E0E6z
b0:through	"1jI0O
b0:thru	18g>8I
b0:thu	=DDE_J
b0:thur	A=N@US
b0:thursday	a;7Vi2
b0:ticket	4>)Cl@
b0:til	9K[KEZ
b0:till	U=V9.V
b0:time	TH7J6a
b0:to	"@~?9L
b0:today	DK?MLf
b0:toll	ALHNKf
b0:tot	@4G<Hh
b0:transferencia	@8@HFe
b0:trip	<E6ICp
b0:tue	9D8GeG
b0:tues	^C7EWG
b0:tuesday	D8;RgL
b0:tussen	GHGH0p
b0:uiterlijk	e2?VO;
b0:und	FD9IQg
b0:until	==gADQ
b0:up	V6]ANA
b0:upto	a=SF8I
b0:us	KD>>?a
b0:utrecht	FF;KCi
b0:valid	DI/JEq
b0:valuta	LY:HAP
b0:van	/B"CJ~
b0:vanaf	+PL<)l
b0:vence	Z[5@BJ
b0:vencimento	ZY<IK3
b0:vencimiento	^WN:(:
b0:vendredi	O;QXQI
b0:versement	C<HLIa
b0:vertragsbeginn	HE3EJl
b0:vertragsende	G@_^B,
b0:vervaldag	dS.>>I
b0:vervaldatum	DcV@A=
b0:vervalt	6JdMHC
b0:verzonden	>HBMDl
b0:viern	bC6]W/
b0:visit	3E8FMb
b0:visita	HI<K1o
b0:voldaan	;ALNMg
b0:vom	:B(GL~
b0:von	GL<NIf
b0:voor	_E9Ia>
b0:vorauszahlungen	q:HGI0
b0:vr	BAH>M^
b0:vrijdag	R4W@b:
b0:vóór	J1>PgG
b0:was	;MEL@q
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	ZCCL_@
b0:when	.@]I@_
b0:wo	AE:CWS
b0:woensdag	=GNXWF
b0:y	SA:HFb
b0:year	MA^E:L
b0:you	L4.@,f
b0:your	RC;K<Z
b0:za	VB:?aF
b0:zahlungsziel	s7CDC,
b0:zaragoza	CE@LFf
b0:zaterdag	T=97dA
b0:zeitraum	FKLLJf
b0:zo	MA8ETT
b0:zondag	7AGae5
b0:zum	I:_=FZ
b0:{x}	VIrLQ*
b0:¤	[S'GDF
b0:º	^a=J?/
b0:échéance	?^N;8V
b0:énergie	HIFKHg
b1:%	B?lIF?
b1:.	0V]@PS
b1::	;NE<hP
b1:;	5AV8P_
b1:a	@(JFBg
b1:abbuchung	Mh:E?3
b1:ablauf	WA]F;C
b1:abonnement	7H9h>V
b1:abono	DDIMLc
b1:abzug	bHGKJ?
b1:acaba	R9r>1.
b1:accept	SCA>e8
b1:acces	FHa@EH
b1:account	U]IM0N
b1:acheté	JLGOLa
b1:active	?@]GAL
b1:actual	EH8DEo
b1:addebitata	AR@LCZ
b1:addebito	?N@HFX
b1:added	<CBNGe
b1:af	0][;UA
b1:agm	RG;F2_
b1:agreement	:FA;Y_
b1:ahead	dKGMDE
b1:al	3@5D9z
b1:all	8[8G3f
b1:allow	9K8LEl
b1:also	^QN]81
b1:alta	>DFKGc
b1:am	X%MU^E
b1:amount	a<FIGL
b1:an	;=BA6l
b1:and	P8VPHL
b1:annual	DKFM=h
b1:annuelle	F;XF<T
b1:annulée	DLCEJd
b1:ante	b5FSa2
b1:app	HJ?HS^
b1:appeal	7LBGNa
b1:appear	<LEL9m
b1:appli	AFbHOH
b1:application	6K?HaQ
b1:apply	8J9J8t
b1:appointment	AI9IXU
b1:approv	LMYG=R
b1:apr	fFFHC<
b1:aprè	<>mP49
b1:are	]HPKV4
b1:arrear	HCFH<_
b1:arriv	PC3A8g
b1:arrive	J<B=Ie
b1:arrêté	DK;HEh
b1:as	%<DIE~
b1:asked	iI8KHG
b1:assessment	GF9IIa
b1:at	DC*E+v
b1:auction	:L@M@m
b1:auf	;CYE7V
b1:aus	.AaHJ[
b1:ausgeführt	@GINLd
b1:australia	CMNK>c
b1:auszahlung	6GHMJj
b1:automatically	X9N<GR
b1:autopay	:h@GG=
b1:autumn	@HFLLb
b1:available	6ASA?a
b1:avant	[-GS^<
b1:avez	^I7K^.
b1:avviso	>@:EGm
b1:away	I6TD;Y
b1:b	/C^G+R
b1:back	P?QIVH
b1:bail	IJaLLB
b1:balance	PI9H9^
b1:banco	Na;E:G
b1:bank	Xb0DGE
b1:bar	:KELaV
b1:bedingungen	LK:HHh
b1:bedrag	OIAD<a
b1:before	MH7GRa
b1:befristet	<DW>4T
b1:began	BH0JBu
b1:begin	2B&GK~
b1:beginn	=DAIXQ
b1:beginnt	IL:MJi
b1:begleichen	gINNM:
b1:beitrag	6]EMDX
b1:below	V^MLU5
b1:bescheid	CH>H=l
b1:betaald	PA8E;a
b1:betaaldatum	S?IIFV
b1:betal	CDILJb
b1:betalen	V>@B=Q
b1:bezahlt	9J[LKV
b1:bill	MKRE:X
b1:birth	KNINLa
b1:bis	Q9KcKF
b1:biscuit	?EHMLf
b1:bitte	TCVKW)
b1:bleibt	?J9H:l
b1:blood	FJHLAa
b1:board	>K@L]S
b1:boiler	=K6KU[
b1:bon	<E_I:O
b1:book	=>MA=h
b1:booster	:B@KaR
b1:born	GKFMIc
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	KKDMFb
b1:brief	KJCHDd
b1:by	YO4RCR
b1:c	-TMK:]
b1:caduca	17kC6B
b1:call	:FS@3h
b1:came	>MFOJf
b1:canada	KGi;=3
b1:cancel	9F2f^/
b1:cancell	6C?d<Y
b1:cancellation	;C7UXP
b1:canone	>BIMKj
b1:car	LGbFEE
b1:card	Y?IK3Z
b1:carta	BiZAD4
b1:carte	>d=GJH
b1:cease	@DaLED
b1:certificate	CHAFQa
b1:cesserà	@E^G>J
b1:chang	VHPJ;N
b1:change	:CYFVK
b1:charg	Ga4>AR
b1:charge	H)OB4i
b1:check	h6RA+H
b1:chiuso	CJBJCf
b1:christma	OG;D>]
b1:chèque	B>LMKe
b1:cierra	P8c@7H
b1:cita	;@DH]P
b1:claim	8]9HbI
b1:clas	5D[GSH
b1:class	BK@L?n
b1:clear	hH>H6K
b1:client	^E=R=G
b1:clinic	9HXHXJ
b1:clos	.:iCAQ
b1:close	GEXaa6
b1:club	V@^53P
b1:clubhouse	UKEMaC
b1:coach	NGIG=_
b1:code	AK9LBl
b1:collect	@a/DQR
b1:come	]K"8PQ
b1:coming	d=:I9G
b1:commande	LHHNJd
b1:commenc	CJ-MIu
b1:commence	FI2I[Y
b1:complet	5GlI;A
b1:compra	FH=NEm
b1:compte	RU>?8M
b1:compter	=;;I@v
b1:con	"H,ELv
b1:concert	ZL?M7W
b1:conclud	>JmKC7
b1:conclude	BEkGB7
b1:concluye	E>fHB>
b1:constaté	?NKNCf
b1:consumi	HKEOLb
b1:conto	:gCG@F
b1:contract	9ERY9S
b1:contrat	DIa=EE
b1:contrato	IJ8LIg
b1:controllo	:?ABeH
b1:correct	<IHMHd
b1:corso	HGWI?S
b1:cosa	_bDDE.
b1:council	BK0LCl
b1:coupon	aE4GDa
b1:cour	;GUCM[
b1:court	W@R;RI
b1:coverage	?G=EQi
b1:credit	LC8I9j
b1:cross	EJKNHa
b1:cumple	LHjGM8
b1:cuota	a+DJER
b1:current	CLlL?6
b1:curso	FIII?_
b1:cut	dLFLEA
b1:d	>DZJFL
b1:d'effet	JK@MHf
b1:d'ici	d-?ZX4
b1:da	9C5DFl
b1:dagteken	CKDNGi
b1:dal	LF:HCj
b1:dan	2FVTb,
b1:dance	EJCKFh
b1:das	FH;C@i
b1:dat	W?La4C
b1:data	^U/BOK
b1:dated	LHTJ?W
b1:datum	J>3@Ra
b1:day	SYFQ5W
b1:days	3:N?3t
b1:dd	?L>M?m
b1:de	a)OD>R
b1:deadline	HA5Kh;
b1:deal	<D^IDK
b1:debit	H[2@PN
b1:decision	;KCIV]
b1:declaration	AF3HVl
b1:decorrenza	LLBNEf
b1:del	65POLa
b1:delinquent	j>2HE?
b1:deliver	PI<KUR
b1:delivery	0B?IRd
b1:demand	aJEIEF
b1:deposit	?A9GYd
b1:depui	1C6F9|
b1:der	J.Y>ZF
b1:dernier	<E4;Bp
b1:des	lBAE/>
b1:desde	7H"A>~
b1:detail	1GiId5
b1:di	XFK["a
b1:dicht	HLCLBc
b1:die	3[RX[?
b1:dies	TDhH99
b1:disappear	:@]J]>
b1:discharg	bK:H<P
b1:disdetta	DGRV=M
b1:do	a>cI33
b1:dob	>HCKEn
b1:done	6CWF[Q
b1:door	O]E:/P
b1:dose	;HDKXS
b1:down	&ACG5u
b1:draw	:G@MBn
b1:dt	a>8I;Q
b1:du	NOj>R4
b1:due	a3PCND
b1:dès	<>VD<^
b1:débit	D[;GDV
b1:décompte	KKGNLa
b1:délivré	GK9MHl
b1:día	:C5XYL
b1:dû	R>JMEW
b1:e	oL*E7A
b1:early	@LBNLc
b1:eerste	BaKK9L
b1:efecto	CDH@?b
b1:effect	/CeC?J
b1:effective	aI3KDN
b1:ein	V^IKH=
b1:einddatum	BBhID:
b1:einde	GIfGC=
b1:eindigt	T<SC@P
b1:einlösbar	9Ca>UB
b1:el	VGD_c:
b1:emessa	GFHMFd
b1:emesso	ACCK@e
b1:emisión	BICMFj
b1:employment	FJCKHd
b1:en	IAV@HV
b1:encaissé	7HLONj
b1:end	IDZ?BP
b1:ende	PE(HAu
b1:ended	4E;D?m
b1:endet	1<]N8J
b1:ends	(=eN3J
b1:entre	@FDJ2s
b1:entrega	?D;IFh
b1:entrichten	eKILI:
b1:entro	a/AUa=
b1:entry	8JZK=O
b1:envelope	gLHLR5
b1:er	U07K1^
b1:erfolgt	;XIKJ_
b1:erlischt	@Fc^A2
b1:estimat	JMDL@_
b1:et	SW4Ea=
b1:eur	L[<HFV
b1:euro	PX9DAU
b1:even	aK==^>
b1:exam	4F@HcJ
b1:examination	8I9JaV
b1:exchange	DNLOGb
b1:exigible	mO:F>3
b1:exp	7=eD>C
b1:expect	hGAK;?
b1:expir	A@_D:M
b1:expiration	5@qH=7
b1:expire	*:UC^K
b1:expiry	8@_C>J
b1:factura	W<BI>S
b1:facture	CAKMKl
b1:factuur	AFINIi
b1:fait	EH=L?i
b1:fall	a9-C8J
b1:fattura	@AELGo
b1:fecha	LG2a*^
b1:fee	P><@4^
b1:fees	pD9HC3
b1:ferme	MJHKDc
b1:fermé	LKCMEf
b1:fermée	BH@L>l
b1:fest	g@8H@I
b1:file	3TCKEc
b1:filed	<L7IcM
b1:fill	0B?L>s
b1:fin	I@QM9T
b1:final	a;aF=8
b1:finaliza	JIhML6
b1:fine	WCaB8>
b1:finisce	?4qB56
b1:finish	">q@/H
b1:finit	HChEC9
b1:fino	Q6VUKH
b1:first	Pc"=GM
b1:fitt	PC8I9a
b1:fixed	6DIH8f
b1:flat	9LSJc@
b1:fly	BHSE7]
b1:follow	GV6H3_
b1:for	S7R<[F
b1:force	9DZF>R
b1:form	O@/PRT
b1:forward	AEKKEe
b1:free	Y?9DG^
b1:from	J;(C2u
b1:full	W>6HVO
b1:fund	BHYC5a
b1:fällig	SWK?P>
b1:fälligkeit	a"PC:L
b1:fälligkeiten	cHKLKB
b1:fälligkeitstag	S?>HAV
b1:für	;D?GbD
b1:gaat	Mi2C@G
b1:gate	8CNMDg
b1:gave	?MIKIh
b1:geb	CE2KDz
b1:geboren	HIGLHb
b1:geht	8;nO9?
b1:gekauft	CFFNHb
b1:geld	_T:@9P
b1:geldig	DFPF?Y
b1:geldt	@KWHZ?
b1:geliefert	AIBMGi
b1:geschlossen	BJkE79
b1:gesloten	JICMDg
b1:gilt	8ET75^
b1:ging	:>ALAl
b1:given	_I9B8Q
b1:go	f:ED4R
b1:going	XL_MC?
b1:gone	8GPJ?^
b1:good	>:^>BP
b1:graag	bC<@X2
b1:grace	dIFCL9
b1:grant	@IQKEV
b1:gültig	AFNB9^
b1:h	HH[I1S
b1:haben	ZK===a
b1:had	?M>ESi
b1:half	aU:E2L
b1:hall	?G?IFg
b1:hand	MA?]GW
b1:has	*M->]]
b1:hasta	X-MSXD
b1:hat	?G<H;l
b1:have	mD8aL2
b1:hear	HL?GUZ
b1:held	a@*H1T
b1:here	lH>BDF
b1:herinner	FHFMFc
b1:het	b4BTR<
b1:him	KLFK?[
b1:hire	>MUKES
b1:hold	:EbB1L
b1:home	RG2IZM
b1:honour	[KWJ=>
b1:hour	JJNK>^
b1:ich	2AUE?i
b1:ihn	[MB@VD
b1:ihnen	3BN@aW
b1:il	X@8F-r
b1:in	AH"EVo
b1:includ	]HU]D9
b1:inicio	IIFL8l
b1:inizio	GI;L?l
b1:inspection	CJ5MfQ
b1:instalment	UR9GHO
b1:insurance	=FJFH_
b1:invoice	9F?IHs
b1:is	N8@LZR
b1:issu	AI2KAz
b1:issue	,FTJF_
b1:ist	Q3?C_Q
b1:it	VDN@MQ
b1:item	ZIJL=Y
b1:itself	NY>JBQ
b1:jaar	@F?JGg
b1:january	BHOMEa
b1:je	A?<CVc
b1:join	?KBJCj
b1:journey	CLaK<U
b1:judgment	DMLOMa
b1:junta	0??HEm
b1:jusqu'au	=GZbM.
b1:just	PS2FEY
b1:keer	MUIL9a
b1:keys	?HdLP@
b1:kitchen	[I6EXS
b1:klaar	;a9>7b
b1:know	/HRRa1
b1:kommt	6M5DUV
b1:komt	[94CJV
b1:konto	jD8>;C
b1:kr	[H;JAI
b1:ksh	mC>ML4
b1:kündbar	<?Kg;/
b1:kündigung	CI8]CY
b1:kündigungstermin	GJ>aJC
b1:l	?F6JFo
b1:la	,*DMNh
b1:laatst	6F@]6a
b1:laatste	R3GTQM
b1:lady	SL;KFX
b1:laps	1BMD?_
b1:lapse	6HNIFZ
b1:last	PH@1Bc
b1:late	B>AKAi
b1:latest	QJU<VA
b1:laufzeit	FIZ6?W
b1:lausanne	JKFLHb
b1:le	J4AXo:
b1:lease	0@N<ZR
b1:leav	.@2FOh
b1:leave	6=BZ6e
b1:lectura	FIINHc
b1:left	HHaJ>I
b1:les	<B^IJL
b1:lesson	S@VGb<
b1:letter	;E;AQh
b1:letzter	S7Q'7Y
b1:lieferung	ZGYJZ=
b1:lieu	@b:G?T
b1:line	?KdHAB
b1:list	9FW<D]
b1:live	AK=JEe
b1:livré	JKEMEb
b1:loan	QI;G8a
b1:lock	5:WAd>
b1:lodg	LC:M]O
b1:loi	HHCLFd
b1:loopt	9BTA>V
b1:lost	>HcIHG
b1:lot	YLLM@R
b1:lyon	GJDNGf
b1:läuft	@=Z9<Q
b1:m	V=Ua1C
b1:maanden	ILeNL;
b1:made	;D1GXh
b1:mahnung	EHELEb
b1:mail	1?*K<v
b1:make	FJBMDc
b1:matur	;FlKC8
b1:maturity	1DkF@<
b1:me	NH3GCc
b1:meet	UB>H+c
b1:member	F?a@7Q
b1:met	,?Vh9S
b1:meter	?EWJKS
b1:midnight	MFbF<C
b1:minut	AIBLFd
b1:mit	C8XLGa
b1:moet	fGGZ66
b1:monate	FJY@FM
b1:monaten	JMdGM>
b1:money	fDH8.L
b1:montant	DkEFG2
b1:month	I1C84o
b1:more	8H]ESX
b1:motor	IGNK@V
b1:move	WG[I6J
b1:moved	8I?JaZ
b1:mr	nBEIA6
b1:mrs	BCHLDd
b1:muss	QD72aN
b1:must	[L8=AU
b1:möglich	7A4][U
b1:n	ek)D<.
b1:name	6HUFH]
b1:namur	FIAMIf
b1:nata	FFBIAh
b1:nato	HHGLBd
b1:nd	JT=JHV
b1:need	N:]/NI
b1:netto	fFILLA
b1:new	;V^LEP
b1:next	g:=9TF
b1:nicht	oC7I:?
b1:niet	[D/YIP
b1:night	6E9H_P
b1:no	0HLa-]
b1:noch	.DS6NZ
b1:nog	SH;7'r
b1:non	cLEVF>
b1:noon	PEaOX=
b1:not	bH/?6a
b1:noth	>LELCh
b1:notice	2DQWPO
b1:notificato	GFEHDf
b1:now	OD=K;]
b1:numero	ADfG8C
b1:nuovo	]F;D;Q
b1:nur	9ET7SU
b1:nächste	9W)?gG
b1:né	IIFJHb
b1:née	IJGLHd
b1:obermoser	:a<F=I
b1:obra	ILCMEc
b1:of	_GA@9X
b1:off	RZd8::
b1:offer	KK>FFc
b1:office	FB6]XU
b1:on	RG7Gt@
b1:one	BLUA5d
b1:online	TB7Tb>
b1:only	8GYG8Z
b1:ontvangen	PDEDDa
b1:op	A99[y4
b1:open	aB>ACP
b1:opgemaakt	DFFNHe
b1:order	ALR@8a
b1:original	?F=LIi
b1:our	FMKNLa
b1:out	F3d@FP
b1:ouvert	KLCIDc
b1:over	G1b@,R
b1:overmaken	aMNMLF
b1:owe	bOONIB
b1:pagabile	QBB?DY
b1:pagamento	@1HFGk
b1:pagar	CDEJJa
b1:pagata	4F=IJo
b1:pagato	RC;DD]
b1:pago	8"<BEt
b1:paid	]BQG>K
b1:paiement	^8BDDN
b1:panne	IMAHDb
b1:paper	?K>I9k
b1:para	N92M@e
b1:parent	^LGM9P
b1:park	BK;M=n
b1:part	^6G<4R
b1:parte	8L6HAl
b1:partir	<6DC=w
b1:partire	KH3GIq
b1:party	VJ=I6a
b1:pas	EHCHAg
b1:passage	BKGNKh
b1:passport	FJ3LXg
b1:passé	>CXIBX
b1:patient	HJYL;Q
b1:pay	QdEF;O
b1:payable	Z/;EDQ
b1:payer	<aa>FR
b1:payment	eQ;C6E
b1:paypal	N=IONY
b1:payé	CAAMIm
b1:pension	:[CMAU
b1:per	tE(Wa*
b1:period	2=DBBp
b1:periode	@E]SDH
b1:periodo	DHEIEf
b1:phone	7H@V5n
b1:più	AFDO;_
b1:plaat	D_<KFM
b1:place	5HJK5k
b1:plan	SaSD[7
b1:plann	Gb<=RH
b1:play	8ITH;a
b1:plazo	SBCD@T
b1:please	YHEaG5
b1:plus	iMKGG9
b1:point	?KSLYK
b1:policy	:C0DFt
b1:portal	5EUUKT
b1:post	Q@5E/c
b1:pour	v,&NX/
b1:preisgarantie	HKPA=Z
b1:premium	6YQFBa
b1:prepar	BLAMFh
b1:present	R>8KCa
b1:previou	KMEMGa
b1:pric	?M@K;h
b1:price	)ZKG4a
b1:print	aI3H2[
b1:prossima	5D@FTa
b1:prossimo	Aa>CHF
b1:prélevé	;jILM7
b1:prélèvement	[M8<5R
b1:prévue	?H6C:o
b1:próximo	9;8FTc
b1:public	ENGOHc
b1:période	ILDNKe
b1:quarter	Z>:F?U
b1:quote	f=AD=B
b1:r	'?UH>d
b1:rata	UH>IJS
b1:rate	f=^F:4
b1:read	3E/<Ts
b1:ready	QD9E:b
b1:receipt	<J>GM_
b1:receiv	ZA:TTG
b1:rechnung	KEGLIb
b1:rechnungsdatum	@JGKFh
b1:recibo	BnDJB3
b1:reconduction	>H8hEC
b1:record	<D;ICo
b1:redeem	EFL>6a
b1:refund	BLJMGb
b1:register	9G2Gda
b1:registration	>EMG8]
b1:registrato	GG;LEk
b1:reken	aO8C<O
b1:reminder	AKIKBh
b1:remit	bMLMKA
b1:rendre	<G<Hk6
b1:renew	KaS",V
b1:renewal	.K[Q7O
b1:renouvelle	IKc?L>
b1:renovación	9ZMU8I
b1:rent	]1OG0O
b1:reopen	?K?L?n
b1:repair	9HbL<J
b1:replac	CNcL@B
b1:reply	;ENLFa
b1:report	@K8M?p
b1:reprend	BA@LBi
b1:request	SK>JXN
b1:requir	O?h?8>
b1:rest	ZAHD2V
b1:retir	EL:NCi
b1:return	6F6<[X
b1:review	6B>H[c
b1:reward	;IdMJA
b1:reçu	PD@IF[
b1:rhône	HIFKHg
b1:rilasciata	LL9NFj
b1:rilasciato	IJ=L@k
b1:ring	<KBW7g
b1:road	9GQG6f
b1:roof	>IAMBi
b1:room	8D7LKl
b1:run	PI;MHa
b1:runs	+?U>4]
b1:réglée	A7LKKf
b1:résilié	DIEDKa
b1:s	8G;FWq
b1:s'achève	FFsC@-
b1:s'arrête	HIcKE?
b1:salary	QP=NJS
b1:saldo	D;;EAj
b1:sale	6=7G9y
b1:saving	?=;MIj
b1:scade	ZQX9["
b1:scadenza	SHU99J
b1:scaduta	4>CMKq
b1:scaduto	>G>LAk
b1:scan	>I<GIa
b1:schedul	[K<E8M
b1:school	3K][MF
b1:season	9EO<ZP
b1:second	aGFH=I
b1:secretary	LLBRc6
b1:see	5IBK>n
b1:seen	@K>K=j
b1:seit	KL@MHf
b1:send	RI?I0^
b1:sent	<FAJ2v
b1:servic	>M;GSa
b1:service	;CGEOd
b1:será	;LMBDa
b1:session	J<;B^I
b1:set	[C;DLO
b1:settl	pE=E68
b1:settle	[KFF>Q
b1:settlement	cCFLI?
b1:ship	H9<KEc
b1:shop	CGW=FY
b1:show	HMGOHa
b1:shut	I@IERX
b1:si	LIGEeC
b1:sie	O7IRDZ
b1:sign	UE3E[M
b1:signé	FD8K<q
b1:sind	>HWAbD
b1:sino	UBeC8;
b1:site	cI@LDB
b1:slip	7Lg]@3
b1:slot	:J?HNa
b1:so	W7EDaA
b1:soit	eC[?40
b1:sola	<a<GIU
b1:sold	>K?F>i
b1:solde	=CCKKj
b1:solo	LJ?JEb
b1:somit	DHeFEG
b1:sonntag	OI>YPO
b1:souscrit	MJ=KJe
b1:spent	ZCiI:.
b1:splatnosti	XIBG@M
b1:spring	=JJMMe
b1:spätesten	W:#eBJ
b1:st	N:DLGZ
b1:staat	11CDAx
b1:start	CS#FGu
b1:stay	:IiE6@
b1:stop	<;n%/E
b1:stopt	KHiAE8
b1:store	>M:KcI
b1:storten	iHLLF8
b1:street	DK=K:m
b1:subscription	:Q6THa
b1:summer	?IFLHd
b1:supper	?JCLBf
b1:sweep	@GdLD?
b1:t	P9OPTK
b1:take	aB7C3Q
b1:taken	N[N;VE
b1:tard	P?IWRH
b1:tardar	U;7YQE
b1:tarde	O:NaL?
b1:tardi	NB<aa8
b1:tarihi	eB5E<@
b1:tarjeta	VD7@Da
b1:tax	MQYG=L
b1:teacher	CM8HXV
b1:ten	gHJEB;
b1:tenant	>J[K9V
b1:term	:>aA6Y
b1:terme	A@fE?A
b1:termijn	n8SMJ1
b1:termin	VA9COO
b1:termina	K3k:5A
b1:terminat	;FaO;I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	;A?AhE
b1:test	2CJPP]
b1:th	aIKOGI
b1:than	WM<aIH
b1:thank	@NNOOa
b1:that	D<QAXS
b1:the	HW??"l
b1:them	2BY?_J
b1:there	>BKF2i
b1:this	cT/A>I
b1:three	h@MOK9
b1:through	1?iA8N
b1:ticket	?HdGCG
b1:till	NK8GXS
b1:time	aXAX%F
b1:to	L7?NCf
b1:tot	6BkAK;
b1:total	0fHMLa
b1:train	:H[J>O
b1:transfer	P@@KCZ
b1:transferencia	kCBJL6
b1:travel	YJPI9O
b1:treasurer	lNBL=7
b1:treatment	>FPKaF
b1:trip	>J/J:v
b1:tuesday	JMJMEa
b1:tweede	UT@F;V
b1:término	HIkLD6
b1:u	8=ZQBZ
b1:uhr	EKRK@V
b1:uiterlijk	X6COc6
b1:uiterste	a5@7;G
b1:und	G9A@Hj
b1:unit	4HcF;Q
b1:unpaid	]C<HDJ
b1:uns	O8=R^?
b1:until	C=URIQ
b1:up	L1YALQ
b1:us	a?9WUE
b1:use	)CY@:_
b1:used	9GkE8B
b1:uw	H6DLKl
b1:v	8E4J0|
b1:va	YBU?0W
b1:valable	7?N<.a
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	AHfHE=
b1:valt	:B_CAR
b1:value	0A=FdQ
b1:van	aAPEa:
b1:vanaf	IIAH7p
b1:vence	Z"i?5<
b1:vencimiento	T=H>aJ
b1:venció	GD9KEi
b1:verfällt	9AnIA3
b1:verliert	IHiKE6
b1:verloopt	<<iG;C
b1:vers	959GSe
b1:versammlung	GJ@N9i
b1:versato	BHMOIb
b1:versement	WR:I:O
b1:versé	:@GLGo
b1:vertrag	3Ck96K
b1:vertragsende	CDY?BN
b1:vervaldatum	p-XJH-
b1:vervallen	3?VE=S
b1:vervalt	DCaIFG
b1:vigencia	@GRIDX
b1:vigore	LLGNIb
b1:visa	SY?FCS
b1:visit	[C@HKS
b1:void	1BnH:>
b1:volgende	CT?J2e
b1:voluntario	(JFLKx
b1:vor	DHW<<_
b1:voraussichtlich	?GBLEg
b1:vos	^.7F7M
b1:vous	O8[>[D
b1:vto	g4>KI=
b1:válida	AIhIJ8
b1:wage	XU8K:L
b1:want	ZI4@NQ
b1:war	[FBI:U
b1:ward	@GCNCg
b1:warranty	FJiJI9
b1:was	,B=J<~
b1:way	KH@L;e
b1:we	9a:=<_
b1:week	HB7?=r
b1:werden	Pa4F5=
b1:wet	DI@JAf
b1:weten	DIQSS:
b1:when	]f?K<7
b1:which	WJ;<eM
b1:wie	a>UV<B
b1:wieder	?IGI[L
b1:wij	TP@HEV
b1:will	TDXG8L
b1:window	XI8J=U
b1:winter	CMEMHa
b1:wird	J_P=-H
b1:with	N<*@XX
b1:withdrawal	Rf=G@8
b1:withdrawn	XI^MI@
b1:without	bLDK?G
b1:wordt	aB/>3c
b1:work	4DL>Oa
b1:writ	DM<Za7
b1:written	]B=FHO
b1:wurde	;?1E=w
b1:y	JF%DPg
b1:year	K:3;?r
b1:yes	:H49Ua
b1:you	b=2K<a
b1:your	Z7U?a>
b1:yourself	fKHJ@C
b1:zahlbar	LY8>=V
b1:zahlen	aMKLM9
b1:zahlung	gEFIG=
b1:zeitraum	@J>KHk
b1:zijn	aA7LTF
b1:zimmer	BJINFf
b1:zone	ENKOKb
b1:zur	CD]J7a
b1:zwar	]IYY@2
b1:{x}	UKPD9]
b1:¤	bBTEDE
b1:º	>=BLEl
b1:à	3<1=ab
b1:è	P;aDp"
b1:échue	M=CJIa
b1:échéance	l=O?;?
b1:édité	>?9HBm
b1:émis	EKGNIh
b1:émise	>JINJi
b1:établi	GIJMBd
b1:último	GU;@Cb
b1:überweisung	cEHHDC
b1:überwiesen	=HENMf
b2:#	Q<UCG^
b2:%	)@e97X
b2:.	JV>BE^
b2::	.7aMR[
b2:;	O>/]aO
b2:a	I:cIaB
b2:ab	:HTJFX
b2:abo	IJe7DN
b2:abono	9=YG?Y
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	6dJNLO
b2:accept	PJ>IaI
b2:acconto	CENONa
b2:account	OVNE:O
b2:actual	AJhFA>
b2:addebito	CiEML7
b2:after	iD,F7G
b2:again	7BGJaR
b2:agre	8FRD?d
b2:agreement	AJbEFB
b2:al	CU<EO[
b2:all	SGHF2Y
b2:alla	H:_CFG
b2:also	hJRR=8
b2:am	<@MFgI
b2:amount	a<EI?M
b2:an	I=WBPQ
b2:and	UTuN=,
b2:annual	5C0BSe
b2:ante	_=EIIM
b2:app	KH:W]6
b2:are	^:A8AZ
b2:as	9^SG:N
b2:asked	LK?H;^
b2:at	Q?RDFS
b2:au	XFS>2W
b2:aura	CaHL0S
b2:auto	S_HcA4
b2:avant	JHZ_O4
b2:avis	>=EEEl
b2:avise	=K@Kc>
b2:b	[>;ANW
b2:back	2F2ELn
b2:baja	?K9Z<[
b2:balance	IT<KDY
b2:bank	Ua5A]@
b2:bar	<IHMDh
b2:be	CMW=K[
b2:been	YC<X+X
b2:before	JB:J@a
b2:begin	]LDMk2
b2:bei	^6KFSD
b2:betal	Vd4EB9
b2:betalen	fD=DG>
b2:between	9FJJVY
b2:bien	?DDNLf
b2:bij	]GT?,W
b2:bill	D<9ICr
b2:bis	AF?R1k
b2:bitte	_D1_H4
b2:bizum	kLC?88
b2:blijft	]I2H=Q
b2:bloccato	?F7F>o
b2:blood	GK@GbB
b2:boiler	Y>RGQJ
b2:bond	XJfLA7
b2:bonifico	K<GDCa
b2:box	]<WI@E
b2:brought	<DIK[U
b2:buchen	UfBDC*
b2:by	GaV9.[
b2:c	1a_JEK
b2:calendar	bI=L>F
b2:call	LB5EVV
b2:came	SI@J>Z
b2:camp	DLBL@i
b2:can	8D/<fS
b2:cancele	FM@_IF
b2:car	AIcM=C
b2:card	KIU:VP
b2:cargo	@_LMMI
b2:carri	@KQK=W
b2:case	4H7A[f
b2:cash	PJIJ>a
b2:ce	Gc<D<J
b2:certificate	HGZJ@L
b2:change	=I<JX[
b2:charg	ZN;LGM
b2:charge	]PK=]=
b2:che	6_RFYC
b2:check	4TeEJF
b2:chez	<?WVJQ
b2:chf	bG9MME
b2:chiuso	INGLGa
b2:claim	;GEC<h
b2:clas	5D^BPG
b2:clear	tJAF<0
b2:clinic	IL>L;h
b2:clos	IC?H*l
b2:close	dL@Z@=
b2:club	LKJG@a
b2:code	WJXJ7K
b2:collect	gN9GE@
b2:collection	;=YKFa
b2:come	DNQB&a
b2:committee	^JEK<K
b2:como	aJ8d?.
b2:compte	;d@YO7
b2:con	IT^O=H
b2:conto	GW>?4U
b2:contract	DHa6EO
b2:contrat	CKBDGf
b2:contrato	WG?<X[
b2:contratto	BDIU>a
b2:corso	=AYD<P
b2:counter	lDDHC:
b2:course	<H8K=s
b2:court	GG>J[U
b2:cover	:CRC:X
b2:crown	FL?Kc?
b2:cuenta	MO=D;_
b2:current	@;DDYc
b2:cut	dL>KEK
b2:d	DGFLJd
b2:d'hiver	BIIK=b
b2:da	<VMQj4
b2:dal	L;XN_A
b2:dan	EJ8JeD
b2:das	mR8^22
b2:dat	VQAU,T
b2:data	*cSE>L
b2:date	H@WESR
b2:datum	V:0>']
b2:day	P>CRSP
b2:days	lBY?6/
b2:dear	b?EEBE
b2:debit	_P9HBR
b2:deduction	oBFLF2
b2:del	_DaI@>
b2:delivery	MK]J<L
b2:dem	Ma*EXG
b2:den	6RVX9U
b2:dernière	=YYJAE
b2:derzeit	KEeHHD
b2:des	RD=@WO
b2:description	?BMKKi
b2:devi	HI<MGg
b2:di	:AkL"X
b2:dica	;IPHXR
b2:die	L<1ONa
b2:direct	%S8AVd
b2:discount	9IfJFB
b2:dit	ZDT>0X
b2:do	SA4HTU
b2:door	8B3Z4h
b2:dos	cFHL[9
b2:dossier	GL=NEf
b2:down	;L<JYS
b2:draw	>JBL;h
b2:du	HAYG;X
b2:due	N2DCgE
b2:dura	CMb@AI
b2:délai	ZEV_;5
b2:día	_E>BLN
b2:días	:ESC@_
b2:e	N;]:>Q
b2:each	N3;JGZ
b2:een	BELE<f
b2:eerste	=VSHXQ
b2:effective	?GcGGD
b2:ein	DYKL[@
b2:el	Yn977K
b2:electricity	@G=FZb
b2:en	28JWEd
b2:enclos	LOLNAb
b2:end	S?Y7@H
b2:endet	[EF_?B
b2:ends	BL@K5g
b2:enter	BMCIEc
b2:er	aS.6RN
b2:era	8EGKIj
b2:es	PGDPh?
b2:escrito	IK<STP
b2:est	[3X14W
b2:estratto	JGHLKa
b2:et	AANI5_
b2:eur	]@AKCQ
b2:euro	U/=D2_
b2:even	ANBK6i
b2:every	?I;KeL
b2:example	IKaVG>
b2:exchange	CMIOEc
b2:expect	8KSJ<^
b2:expir	=FxKF'
b2:expiration	@FUIEO
b2:extra	^B@JXA
b2:f	7?LHWc
b2:facture	A?JLJr
b2:fall	XCLB9O
b2:fase	GLFOJb
b2:fattura	ADHMHq
b2:fecha	E<aO2W
b2:fee	T??HTM
b2:fell	9MCLBg
b2:fin	_A@>9Y
b2:final	i51H:G
b2:finish	ZIVD;L
b2:fino	MIAW8[
b2:fissata	@DGF]Q
b2:fixed	[IaJ_0
b2:force	?LZI>L
b2:form	gMH[Q-
b2:four	>LXBAa
b2:fr	6gLOJD
b2:free	0>U4PW
b2:fri	BMIN7j
b2:frist	UL:A;[
b2:fue	?=?KCl
b2:fund	cIIL>?
b2:fällig	[KfA%0
b2:für	=H<B<o
b2:gaat	F73DCr
b2:geb	IKEOKe
b2:geht	GJK_>J
b2:geld	aA<6a:
b2:geldig	DJJ?@Y
b2:gesendet	HH>G=j
b2:get	aBTF1P
b2:gets	aO8AW?
b2:gibt	BJCGOc
b2:give	kI8H8A
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	G^W=2K
b2:good	TBfG4@
b2:got	VK@J@U
b2:graag	aKHIS>
b2:grati	8=O=Ma
b2:gratuita	@J2<aa
b2:grundsteuer	f<=ICD
b2:h	aHOJ?G
b2:haben	5?4@Yb
b2:had	AaFA9T
b2:half	OU:F^F
b2:hall	?G:F]Q
b2:hand	IK=J^O
b2:has	dNZD=<
b2:hasta	XHMgA>
b2:haven't	RJRQ]1
b2:hear	BK@H;l
b2:hebben	FFGNKb
b2:held	]JIN>F
b2:her	SEGH0a
b2:het	^C=LTI
b2:hire	3CWIHO
b2:his	YB/CM[
b2:hold	]A0@ZT
b2:home	AI:BVa
b2:hour	@NANCf
b2:huur	GA>JGg
b2:i	Pa0G@P
b2:if	Y?9B_E
b2:ihn	ZRaD@6
b2:ihnen	EFJACa
b2:ihr	TG+G9a
b2:ihre	J2@1a^
b2:ihrem	ZS<IW@
b2:ihren	=ITBZQ
b2:ihrer	GE:BXT
b2:il	LF:RYO
b2:im	[C8@TN
b2:importe	WLHD=P
b2:inspection	@D_I%W
b2:instalment	BIILJd
b2:insurance	=GD=Ii
b2:interest	4E9MIp
b2:into	6I9MBq
b2:invoice	SH<KFZ
b2:isn't	eLKB7K
b2:issu	LN3OKn
b2:issue	4G3JCx
b2:ist	C>c;a>
b2:it's	NAiC1<
b2:its	OAP?DS
b2:jaar	LGg?C=
b2:je	1i0>XF
b2:joint	>JSAaN
b2:junta	:DDKWa
b2:kan	8ETNOR
b2:keep	PD8BLa
b2:kindly	SMHEa9
b2:kitchen	OI5FUa
b2:know	RKFN]?
b2:konto	5WHML[
b2:kündigen	BN;eAC
b2:kündigung	CKQ]:J
b2:la	Tf@?FM
b2:laatste	4@^Y*N
b2:landlord	_M<H<N
b2:last	@6a7"^
b2:late	=BCK>m
b2:later	WM<aIH
b2:le	VOUIW<
b2:lease	TCEF=]
b2:leav	K:^?aF
b2:leave	N>TH.Y
b2:left	8D0KGn
b2:leistung	>JLLGd
b2:les	>:0:Wa
b2:lesson	OJ>J6Y
b2:letzte	J[:@6[
b2:letzter	P@eU<7
b2:lieu	J=HLfN
b2:lift	aKSNA@
b2:limite	cMONOA
b2:line	@H5JDl
b2:list	>JAGWY
b2:lo	OS4?:^
b2:loan	6GUL@Y
b2:loopt	80R67]
b2:los	OGFNFa
b2:läuft	DF[@DM
b2:límite	sFGKL-
b2:m	=RC;Pa
b2:made	NNDNDa
b2:mail	3FmI]*
b2:make	bIBM3V
b2:me	jH3RQ(
b2:meet	1JDKiB
b2:member	@B=HCj
b2:membership	=FY@FS
b2:mensualité	;QIIEX
b2:met	UE=GBa
b2:meter	BH=H;r
b2:minimum	^IaLL8
b2:mir	cG7O@D
b2:mit	[6WE3N
b2:mme	3D<JFp
b2:mois	FVP6@Z
b2:money	rJ<GD3
b2:month	TW?:ZJ
b2:monthly	aJ<F=F
b2:mot	=IMSTM
b2:move	AHMH2d
b2:moved	8EXE[P
b2:mr	NF/FXV
b2:mrs	7K9IVa
b2:muss	VL;^?G
b2:muy	E@Sa9J
b2:my	cG;>ML
b2:más	V:5YWB
b2:müssen	?HXN:V
b2:n	656KF~
b2:nach	[F;JZC
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	l2DKC=
b2:need	VJ6@UR
b2:net	lCCI@8
b2:netto	aECGCD
b2:neuer	DPHM?d
b2:new	?dUC*M
b2:next	QGa=U9
b2:nicht	JU*a7S
b2:niet	Y74T>Y
b2:no	L@NTHT
b2:noch	7Kf?-N
b2:nog	BF7R]O
b2:noi	QW?[6S
b2:non	XA?W=P
b2:nos	?@4E>t
b2:not	>?Y-TW
b2:note	KIKNKa
b2:notice	7I?_;h
b2:notre	XFAH?Z
b2:nous	KFM[P7
b2:now	_FUAN@
b2:nr	JL>OLe
b2:number	[KGN4S
b2:nur	ZJI]0J
b2:nächste	DB[?'a
b2:o	UFKP=O
b2:obra	BHaG6N
b2:off	S<IPVQ
b2:offer	EH=J?j
b2:office	NG5<R]
b2:offre	KK?KJ_
b2:ohne	ZG8O@X
b2:old	QEKG;]
b2:on	OK7SK_
b2:one	aOSBJC
b2:only	7JSEWQ
b2:ons	9I1aWB
b2:onze	]A:E<X
b2:op	<QJ@Jb
b2:opzeggen	EK=h=>
b2:opération	IFKKIa
b2:or	UNY9XA
b2:order	/^HIJT
b2:ordinaria	[GEJj0
b2:ore	<AfAAF
b2:original	?LEMDf
b2:other	UICH5a
b2:out	X57?-a
b2:ouvert	MMDMEa
b2:owe	NF>KCa
b2:own	>KGHQZ
b2:p	9FMIf?
b2:paga	tCDGC0
b2:pagabile	kK:C?5
b2:pagamento	;a?DA^
b2:pagar	U_FED5
b2:pagare	fJHHC@
b2:pagata	_L>GDH
b2:page	>KENNd
b2:pago	@aLKLX
b2:paid	_DWB@F
b2:par	J]2R>Q
b2:para	GF7YaH
b2:park	7J?EEn
b2:parvenir	VI@PGR
b2:pas	]@/U:X
b2:pass	BKdGCD
b2:past	]J;KGU
b2:pay	L:@F=b
b2:payable	CbJLLE
b2:payer	O?CCBZ
b2:payment	JW8G@Z
b2:pension	QF>L@]
b2:per	O[NJ7M
b2:period	HEK^=R
b2:periodo	8?CGDs
b2:permanencia	@JgIJ<
b2:pick	8I8E^Z
b2:più	NA9aa:
b2:place	4JSGWP
b2:plan	68H8Va
b2:plazo	o:5A<I
b2:please	]ESS7V
b2:plus	OBaVN>
b2:pm	GJ;]XD
b2:poli	P>@HDd
b2:policy	7?PDAa
b2:polizza	?FRK?Y
b2:poll	@MFM<g
b2:por	LV4@>^
b2:post	LH=K=b
b2:pour	TGLRd1
b2:prei	FI:H?h
b2:premium	UDgLK:
b2:prend	=FfFCB
b2:present	EJaLIB
b2:previou	FLELMa
b2:previsto	>aHKJQ
b2:pric	FL7JHj
b2:price	C4QF7_
b2:print	@KAM[P
b2:prochain	Ra5:[;
b2:prochaine	c:DBDQ
b2:prossima	d8CL<U
b2:prossimo	:9FJAk
b2:prélèvement	4oDIH4
b2:próxima	L'RC^H
b2:próximo	HX.A9a
b2:période	IKJLLa
b2:r	T.0H9X
b2:rabi	:>>CaK
b2:ran	DM;NLg
b2:rata	X8ACAT
b2:rate	A@DIFd
b2:rd	OC<LH]
b2:reach	cC?HMH
b2:read	FLBL?g
b2:receipt	>KFKL_
b2:receiv	(GHIB~
b2:recibo	5AHHGj
b2:record	?KAMGd
b2:register	]>aM9E
b2:registration	_KgIE2
b2:reiseversicherung	EEU?BR
b2:reken	^UAC<E
b2:relevé	BDKM?e
b2:remain	JCh<N7
b2:rendre	@KGGg<
b2:rendu	>HHLKg
b2:renew	65WR@Y
b2:renewal	JVSL9L
b2:rent	fA8KT?
b2:renueva	J9:GLi
b2:report	GM@LI^
b2:resident	EK_U?@
b2:resta	=KFFGg
b2:reste	>K?bAN
b2:return	:IVGSO
b2:ring	XI@8k8
b2:roof	=MOL=c
b2:rota	=K<J6l
b2:round	GJ@KK^
b2:rs	d@DI<C
b2:run	+BcGXK
b2:runs	W@RE@Q
b2:régler	iEBD7E
b2:résiliation	=B;fDG
b2:s	2DoF65
b2:saldare	dMJJD?
b2:saldo	c?EHI@
b2:sale	BC1EXf
b2:sans	_E2Ra6
b2:sarà	Q96BS[
b2:saving	O_=MGK
b2:say	-D/[k@
b2:says	XFDJ<U
b2:scadenza	6Vl<C7
b2:school	[E6E7^
b2:schrijven	TZGG>M
b2:se	CL]=4V
b2:season	4JSI<h
b2:second	QC?H4^
b2:see	SH:K8Y
b2:semestre	5BSLDf
b2:send	_E0B>Z
b2:sera	;jEA.N
b2:seront	6BZIWN
b2:service	=;cB*V
b2:session	AL?NAn
b2:set	D:BJCg
b2:settle	pK:C;4
b2:shop	ZI=L<a
b2:should	ND6G0a
b2:show	CKBOEf
b2:shut	4KaK>I
b2:si	NH["JR
b2:sich	CL>Ag@
b2:sie	P@K=cH
b2:sign	1F-RKl
b2:signé	ALb=^0
b2:sin	cCRDBC
b2:sind	^J>B;Q
b2:slip	FNTEa:
b2:so	JB<G8f
b2:solde	e9@FEH
b2:son	BDjDE<
b2:sono	HHBHHb
b2:sort	hNDKD;
b2:spend	8KaCLP
b2:spring	dI?JCN
b2:st	e6XI^4
b2:staat	adBJ16
b2:stand	HI^J=S
b2:start	QBcFa7
b2:stata	E@FMGg
b2:statement	8KEMHv
b2:station	?K?FYY
b2:stato	C?EJ@g
b2:stay	7HDE<f
b2:still	oCAHB9
b2:stop	9ESf9C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	?KANFd
b2:studio	CDKSGb
b2:su	]S<@.P
b2:subscription	>c]AI4
b2:such	TJ9H@_
b2:summer	eI6Fb;
b2:sunday	TKEK;[
b2:suo	BdYJ>=
b2:t	4AR^/R
b2:tagen	IJ;HFa
b2:take	i97B9M
b2:taken	R[6MAW
b2:tard	_MCD]5
b2:tardar	cKHW<;
b2:tarif	BG=LCf
b2:tarjeta	:cGEAK
b2:tax	SBSF>Q
b2:te	TES^=I
b2:teil	j?;D=:
b2:teilen	N>CFJZ
b2:tell	7H5_a(
b2:tempo	YG5=UM
b2:ten	X<HQ[>
b2:tenancy	IL9NLj
b2:term	D?Y>KR
b2:termijn	Pb9G@L
b2:termin	lA1EJ=
b2:termine	bH7Qa1
b2:test	7ATFaC
b2:text	?K=ASZ
b2:than	QK<>a@
b2:that	JEJag5
b2:their	MI;BV[
b2:them	RJTH;Q
b2:then	[F@KYR
b2:these	^@aNM4
b2:they	@JcK;H
b2:this	W5HVRK
b2:thursday	6H7J2r
b2:ticket	DMRN;X
b2:tiene	bI;Z>O
b2:till	QGYF3F
b2:time	^H?AGN
b2:top	>[[G>J
b2:total	A%;DBl
b2:transfer	GJaNLJ
b2:transferencia	DEFDAb
b2:trial	@HEGIa
b2:trim	FKKNGa
b2:trimestre	NG=FaF
b2:trip	FL4NFm
b2:troi	L8GKJ]
b2:tu	5h;JXA
b2:turn	:N<F;m
b2:tussen	=@>IcK
b2:two	9?f8[G
b2:u	a6(c5S
b2:uiterste	OA=_HM
b2:ultimo	b</:3Y
b2:um	pIID<4
b2:un	aF;7:^
b2:und	T@TT3P
b2:une	AaPJCK
b2:unit	M?0HXY
b2:uns	6DR[HS
b2:until	0GMI3^
b2:up	VAR?-R
b2:us	.CSXBl
b2:use	0DsC/<
b2:used	>GXMLW
b2:uw	"1NHVf
b2:va	MEa:MF
b2:valable	IKlJD5
b2:vale	>JcB.I
b2:valid	=FTCWN
b2:valida	aMZI@9
b2:validity	AHqH@1
b2:valido	;HUC=U
b2:van	%4aB'[
b2:vencimiento	91jIBF
b2:versement	J9BIDa
b2:vervaldag	0bPMFN
b2:via	<UBI=_
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	a<HDFE
b2:visit	>GLJcH
b2:visita	BDRG6d
b2:volgende	b4AFOI
b2:vom	;IYC7V
b2:von	<MWKFP
b2:votre	5aGQ.S
b2:vous	b:)Ck2
b2:válida	?KTCAV
b2:válido	CMHD@a
b2:vóór	ZDYH8H
b2:was	GB:JHm
b2:wasser	HH?LGe
b2:water	TIQI@W
b2:we'll	b5TI7H
b2:week	_<PFa;
b2:wenn	FFNY:U
b2:went	?@9LHk
b2:were	LF6I>c
b2:when	XLEN?W
b2:which	aW.HZM
b2:who	7L?KSd
b2:wie	JIF9VX
b2:wij	?C>>aT
b2:will	ILH@YS
b2:wind	>KaKCK
b2:winter	FMINGa
b2:wird	1Y,@Ra
b2:with	@<U>Ce
b2:withdrawal	X>?F_C
b2:without	aIB=RJ
b2:wordt	8a?HUG
b2:work	AIIIaK
b2:written	;M;^WG
b2:x	CMGOLd
b2:y	EWc[O3
b2:year	<AbD<K
b2:yearly	ADBNIi
b2:you	W@DWNO
b2:you're	:F;ETg
b2:your	UV:A7b
b2:zahlen	ZF>FAR
b2:zahlung	AFDE@j
b2:zeitraum	AMBMJe
b2:zijn	KF=^;W
b2:zone	@J@LEe
b2:zu	dFXGD4
b2:zum	]F2gU<
b2:{x}	PX?<KU
b2:¤	PG7D?i
b2:à	<NBRSa
b2:ça	_HUGF>
b2:è	/:&ATq
b2:échéance	a/dGF8
b2:était	6G<KEn
b2:été	?96TBo
b2:última	>CS;6a
b2:überweisung	XLIH?R
b:!	NY@=[J
b:%	YEa<+M
b:;	XZ=6cC
b:?	/Y2WV_
b:aa	:EHMDd
b:aan	RG>ROS
b:aangifte	7E9ETb
b:aankomst	@A8IeA
b:aanslag	OB;C;c
b:aanvraag	^IU@P=
b:aanvullende	>?T9AY
b:ab	DSB?Be
b:abbiamo	=D>F>l
b:abbonamento	A9P96^
b:abbuchung	a_C<;(
b:abc	<EZJFM
b:abende	7HAG6l
b:abgebucht	>eCHIE
b:abgeholt	CI:MEm
b:abgelesen	=GDLJm
b:ablauf	K;_?1G
b:able	UL]D9E
b:ablesung	@=7J8p
b:abo	>Ds@5C
b:abona	qF9;8B
b:abonado	6E=JIn
b:abonar	eC9ABE
b:abonará	M6=A7c
b:abone	oHKGC2
b:abonnement	F@PR1]
b:abono	21r=6R
b:about	(HI=d_
b:above	_C[?-I
b:abre	3CRD8b
b:abrechnung	>KBMJj
b:abrechnungszeitraum	?J8IDo
b:abri	;L@;l7
b:abroad	VJ=CaW
b:abschnitt	EK:EZY
b:acaba	P9x=/(
b:accept	Q:Paa0
b:acces	6Eq;55
b:accesso	MOEM7m
b:accident	4F?ECn
b:acconto	;>KILj
b:accord	=FADeO
b:account	_R:J=R
b:accreditata	6?CG@k
b:accreditato	<=>B=p
b:accredito	=7?I9s
b:acct	F^@NIL
b:ach	5HFNIo
b:acheté	GKENJb
b:acompt	sLCJB*
b:acquitter	lGEED7
b:acros	fH;JG?
b:action	9_<J7[
b:active	??_FAJ
b:activity	@L;LGl
b:actual	7<V=9a
b:ad	ED9a@W
b:add	]F=LTF
b:addebitata	>Z<J?S
b:addebito	+l1?9F
b:added	3P3I7p
b:addres	2DMAEi
b:adeyemi	>h:E]=
b:adhérent	IKDLHb
b:adhésion	D@ILUW
b:adjust	HNENBb
b:admission	TH:A9f
b:admit	6CbG6M
b:admitt	II@K?i
b:adult	EF_I;K
b:advance	]?6I?O
b:af	DeeEO(
b:afgesloten	aF1BZD
b:afreken	EM>MGf
b:afschrijv	1x>EA-
b:afspraak	BJ>Bq/
b:after	WA]8:M
b:again	N=FAPa
b:against	UFXI@K
b:age	?I9I?i
b:agenc	CFAL:j
b:agent	GE@BNb
b:agm	KC4A,i
b:agre	VMaA4G
b:agreement	8F^UDP
b:agua	Y83G>n
b:ah	>FI@WY
b:ahead	fB1DIL
b:ahorro	/X@E>e
b:aid	/>a@^J
b:airline	@M>JDd
b:alarm	@JI=T]
b:algemene	KBALIe
b:alla	<Wa>ML
b:alle	?=L8@c
b:alleen	>FaQGF
b:allegato	dF7@OE
b:allen	@LDJ?a
b:allgemeinen	IL@GCc
b:allo	7?^J_@
b:allotment	SI[I@J
b:allow	NBYE2M
b:allowance	;KELNh
b:almacén	CHDNEc
b:almansa	aHLLL?
b:aloi	?AEGAj
b:along	TEEK9[
b:already	@I=OLi
b:als	nSSMF0
b:also	PKSP[;
b:alta	9A?JBl
b:alter	CIKNKa
b:altri	RZZC7H
b:amend	IL?NJe
b:amende	kLFKN7
b:amount	dC7D:O
b:an	CH=Eaa
b:anche	4ABZJb
b:ancora	E<a0PK
b:and	PLaC^@
b:ander	/UDSN[
b:anderen	<g7C>N
b:anfrage	LNENGc
b:angebot	@F;?[Y
b:anmeldung	8F2;lH
b:anneli	9B>J<s
b:anni	EGjJZ4
b:anno	6PRbQC
b:annual	H8E;dN
b:annuale	D<DX@]
b:annuel	>UeJB;
b:annuelle	LMO:KU
b:annulée	DLCEJd
b:année	7<Y>YN
b:another	S9aLPB
b:anreise	:D;JcD
b:ans	.?b=VD
b:answer	<F4;Cm
b:ante	a2IWb-
b:anterior	8AMJFh
b:antigüedad	>I?DaW
b:antiviru	EMaKDI
b:antrag	:G^5[H
b:anträge	AJ=EeA
b:anual	EKi:H?
b:anulada	?B56?p
b:any	Q:DLaK
b:anyone	NK@>dI
b:anyth	fBL<]3
b:anzahlung	X@?D6V
b:apertura	@J=HYZ
b:apk	68WE<V
b:app	L?H_Y9
b:appeal	A<37pC
b:appear	EJ9KTY
b:appel	ZE<Y;G
b:appli	NDYF@P
b:applicable	II?NLe
b:applicant	8MAKBi
b:application	PE)<Pc
b:apply	?G/A_^
b:appointment	1ATFVO
b:approv	H<ICR]
b:approval	?JbL?E
b:approvato	DJGMBg
b:apr	d@IE8C
b:apre	G@:<7n
b:aprè	48ha2?
b:apt	=O=NJl
b:arbeiten	@KGL@i
b:are	^=MHQH
b:area	LMHOGa
b:arequipa	?E>KDm
b:around	?7FC+r
b:arrangement	ZEVH>J
b:arrear	895@:s
b:arrendamiento	LNgNM9
b:arriendo	DLhJH@
b:arriv	R?+@(w
b:arriva	C@a=2a
b:arrival	2;-Dk>
b:arrive	O5[;6Y
b:arrivera	=?WGD_
b:arrivée	@A6GaF
b:arrêté	DK;HEh
b:art	<<F<]Z
b:as	MMbC=M
b:ascensor	ZDLE;R
b:ask	P@I7cD
b:asked	O=;M,c
b:asking	>J>@9k
b:asks	_H:ZBE
b:assemblée	BH@EYM
b:assess	6E>LEo
b:assessment	MD+9cR
b:assistenza	JLFL?b
b:association	:JCK]S
b:assurance	G>RW=U
b:at	^BG@TP
b:atelier	FKTJb?
b:atención	>BBKFj
b:attend	D=)>aZ
b:attendiamo	g@IJJ9
b:attendu	kCEF[1
b:attestation	;BSJDa
b:attiva	GI]<>U
b:attorney	LMcLJ@
b:auch	<F[>=]
b:auction	3I;L:v
b:auf	7;bPDQ
b:aufhören	GMMb;C
b:aufnahme	MMBOLb
b:auftrag	EKS<=b
b:aunt	ZN;NLX
b:aura	Aa>IPJ
b:aus	)>aN4b
b:ausgabe	::OJ@_
b:ausgeführt	=E>MHl
b:ausgestellt	@GGI=p
b:ausgleich	aJHD;R
b:aussi	LBZG<^
b:australia	CMNK>c
b:austritt	8GBe9T
b:auswei	=IiFN9
b:auszahlung	"22D8~
b:auszug	KKAIIc
b:author	GKAM6m
b:authority	YN^LN>
b:auto	RUNj76
b:autolettura	=H7JgA
b:automatic	1g5DBO
b:automatically	AQ@SDa
b:automatico	A^9R@O
b:automática	A;3VGh
b:autopay	(oHD?=
b:autumn	J=T]6R
b:aux	;VT8>Z
b:available	Q<QA=U
b:avant	W2NaY:
b:avec	k<C6^7
b:avenue	INJOCe
b:avez	S9HNTN
b:avis	39:^<b
b:avise	:K>Qb:
b:aviso	E:%g2_
b:avoid	OC9c5S
b:avoir	9C@^HY
b:avon	>B:F<q
b:avvisa	LLBKBd
b:avviso	6[2AAZ
b:avíseno	8L:gQ:
b:award	GALE-^
b:away	E7R<>b
b:año	QFOc4B
b:años	DEhED?
b:b	F3c<PI
b:baby	>@/FDq
b:back	4CL=hU
b:badge	8<n?=C
b:bag	8IeER?
b:bail	1AXP9T
b:baja	%;Xs"<
b:balance	UDWG8T
b:ballot	+I0FiK
b:banco	HcB?QC
b:bancomat	CJJNMa
b:bancontact	<W?IB^
b:band	[L@MEP
b:bank	Nb-;JU
b:banque	NJ;GC_
b:bar	SD.AKa
b:barca	:DdU7?
b:barcode	1L=M@r
b:barn	@LHMCa
b:based	cK6NH]
b:basta	d4Pl*+
b:bath	=KaL@U
b:bay	=H?WZV
b:beach	BJTM@]
b:bear	_J:MZB
b:beat	?F<LAn
b:because	W>YF;J
b:becom	aINMJK
b:bedingungen	II>[D_
b:bedrag	]I5>8Y
b:bee	ML>Kd>
b:before	U<NJQN
b:befristet	:DT=3X
b:began	4C1F?z
b:begin	??MDSY
b:beginnen	]WFIW=
b:beginnt	CH?G<l
b:begint	B@=FeD
b:begleichen	tEIBG1
b:begun	XGYH?F
b:behandel	HGGNIc
b:behandlung	<J=LFo
b:behind	KB[@VJ
b:bei	[UW?W8
b:beim	PZ9AEW
b:being	Q4MV)Y
b:beitrag	EP:E=c
b:beitragsrechnung	6>>F>n
b:bekommen	KD>?VW
b:bel	=M<_FS
b:belastung	7m=F?6
b:bell	^H:H8P
b:bellinzona	SI=LD^
b:below	>Z7aXK
b:benefit	N;bF8K
b:bent	3^B:WP
b:bereit	;BKE>h
b:berth	nCDW@;
b:bescheid	XD.;[W
b:besprochen	B=aEZJ
b:besteld	CD<L:p
b:bestell	ECEJDd
b:bestellen	<G:7ZY
b:bestellt	JA<I;d
b:bestätigen	@HZDNP
b:betaal	zE>=3)
b:betaald	Q7T80X
b:betaaldatum	JR>>BV
b:betaalt	ge7?6/
b:betaaltermijn	hA:JIA
b:betal	S^[='@
b:betalen	[4N:EL
b:betrag	Mi985M
b:betreff	>F@IBg
b:betriebsferien	FL=JDf
b:beträge	;cLNMF
b:between	?F9IPm
b:beurt	4><H^K
b:beyond	6F_F4N
b:bezahlt	06QFAj
b:bezwaar	0J;;hK
b:biblioteca	DK>G@h
b:bicycle	:JGJZW
b:bien	];6B7]
b:bijdrage	a=AGFF
b:bike	AAYEbA
b:bill	dF=H7U
b:bin	7BSHPT
b:binnen	g8P99B
b:bins	<@2J>r
b:birch	BMHONc
b:bird	1C7KZj
b:birth	IMFNKi
b:birthday	MKNK>X
b:bis	K8QRVM
b:biscuit's	9H9KBm
b:bisher	LL9KJg
b:bit	c;aLF8
b:bitte	^@?Qd,
b:bitten	XEA=]>
b:bizum	sI@861
b:bleiben	8E_?0[
b:bleibt	8HJ@Dd
b:blijft	XN^<,E
b:bloccato	>QKELW
b:block	+DaGVL
b:blood	9D4B_Q
b:board	D=.BdW
b:body	CJ;G]R
b:boete	BEFKCd
b:boiler	D8JAOa
b:bollettino	j=8FC?
b:bollo	3:f@:^
b:bolzano	=D@MFg
b:bon	3AW7j>
b:bond	H5[J:U
b:bonifico	a%47.U
b:bonu	:EJBZZ
b:book	U=A>Ka
b:booking	@M?LUT
b:booster	0>5FqB
b:borgo	FIDKBc
b:born	DI?JFp
b:borrow	ZH_A@?
b:both	tE?FO5
b:bottl	>K=HS^
b:bought	K=:F9h
b:bowl	NKVF:X
b:box	??aXGQ
b:boxe	1D>H]W
b:boîte	SV0>WT
b:branch	FB+DVg
b:brauchen	R=PaV/
b:break	DAPRk8
b:breakdown	6F[JKN
b:breakfast	UJ8LOT
b:bremen	DMFNEd
b:brest	IKBMDd
b:bridge	9FHI=c
b:brief	2ALNNd
b:bring	o;"9BO
b:broadband	AaLH7Z
b:broker	[<=FaA
b:brought	QB=IXT
b:buchen	bk@B@"
b:budget	@JBNGo
b:build	TAQG:P
b:builder	NM/C<k
b:bulletin	R>9HHa
b:bureau	dHAE9O
b:bureaux	EJ=VAa
b:burgo	EM==Ci
b:burn	IMIN>g
b:bursary	GLGLAa
b:bus	J7E;Ma
b:buse	DJHJ?a
b:busines	VAPB<Q
b:but	cEK2HM
b:buy	3F/B>v
b:buyer	YD7JaG
b:by	[D?JaK
b:c	LJT7BV
b:c'est	hW_^4(
b:c'è	:I=C;i
b:cabin	@M^NJW
b:cabinet	K]SEV=
b:caduca	07p@5>
b:caducidad	;;cAAH
b:café	UI@G?X
b:caisse	8f5GVC
b:caja	Ib3<4S
b:cake	QI8K;d
b:caldaia	AKX@IX
b:caldera	KKDKGa
b:calendar	dB/BSE
b:calendrier	;GEJ?l
b:call	cENRAD
b:calle	AFRH<a
b:cambia	9TFX@Y
b:came	H@2H8r
b:camera	ELAN=i
b:camp	1@)AhJ
b:can	P=GKQW
b:can't	8;d,ZM
b:canada	H>^;6Q
b:cancel	/@AiY<
b:cancela	IIVYB;
b:cancelado	VC27@d
b:cancelar	cHCGU6
b:cancele	FM@_IF
b:cancell	H;PS>Z
b:cancellation	G@/eQI
b:cannot	_K]J7B
b:canone	Id.A1R
b:cantidad	aCFKBL
b:cantine	[F9?9V
b:caparra	SVDF<O
b:capital	4P9HFd
b:car	::aKHQ
b:care	DBd<MK
b:carga	6j:F>B
b:cargará	VS@E?I
b:cargo	Ca/TQG
b:carnaval	JJINCc
b:carnevale	DI:JPZ
b:carol	BLFG>e
b:carri	DQ:7Wc
b:carry	QEHg1G
b:cars	BJ5KaL
b:carta	"l[9"I
b:carte	QKS/CX
b:cas	EKT<]S
b:casa	1ED;fU
b:case	H8>dCT
b:cash	n;;?=@
b:cashier	]K=L8Y
b:caso	@ZM97a
b:cassa	aCM>]:
b:castle	BL[J?M
b:causa	AAEF:m
b:ceas	>CuF?-
b:cease	4AyI8*
b:celle	AIaIFH
b:cemetery	GGEIBa
b:cent	@N[NEU
b:central	<JYV[=
b:centrale	AC_A4P
b:centre	EJD<Qa
b:centro	8CNCNa
b:ceremony	=K@MVW
b:cerrada	=I>I>n
b:cerrado	:E8D8r
b:cerramo	_G=MAK
b:certificado	>GXZ9M
b:certificate	+Aa=JT
b:certificato	:F]H6U
b:certify	;ITLF^
b:cesserà	>AYD:P
b:cette	RIKa2P
b:chacun	DfCID>
b:chair	OC9IRS
b:chang	@;=7e^
b:change	"7G/wC
b:chaque	6Y5?][
b:charg	Id"U7W
b:charge	cT8EJI
b:chat	=EAE[]
b:che	G^@LJS
b:check	MFO9JV
b:chequ	Nc?FDA
b:cheque	hK/9EJ
b:chez	,:IHaU
b:chf	i+=<4P
b:chi	8:ISAe
b:chiediamo	kHBEM1
b:child	aA9RFJ
b:childcare	ENdMD@
b:chimney	;KD?@j
b:chiude	<?iC;?
b:chiusa	7J5F7w
b:chiuso	<G8F8u
b:chiusura	?G8J9r
b:choir	MH]H<O
b:choose	)DS:k;
b:christma	NX/A)_
b:church	PC;I>Z
b:chèque	kP<81E
b:ci	EI6JfJ
b:ciclo	HLaJGE
b:cierra	K3a<-U
b:cinco	:?dE>F
b:cita	6=<CTZ
b:city	OE8L8i
b:civil	BK^L>G
b:claim	9K#:ag
b:clas	:9Y9LU
b:class	aI7I:W
b:classe	?H>LaS
b:clean	CAIJ7f
b:clear	r;=:>A
b:clearance	9HJH@a
b:clerk	[I?C/^
b:client	YA&^/Q
b:cliente	]<?TKJ
b:clinic	0EDEaR
b:clock	IL9J^N
b:clos	U<NBC[
b:close	F6WiZ7
b:cloud	;AhC5B
b:club	>9aT7Y
b:clubhouse	TJ=L_J
b:co	R<VDVD
b:coach	R@4BMa
b:cobertura	H:nA:>
b:cobro	VY>D<F
b:coche	<BHLKf
b:code	:;JH]S
b:codice	?DOHC_
b:colin	DG;J2l
b:collect	Mp"@Y:
b:collecte	>GBM4s
b:collection	[T7C2P
b:college	aF^K<<
b:colonia	9@3H:t
b:com	N=W:QM
b:come	WVR;@M
b:coming	KTBC>[
b:comme	:]BCZX
b:commenc	1AXF<X
b:commence	8H6GX^
b:commencement	DF>K8s
b:comment	1H1<uC
b:commission	9C@HAj
b:committee	QF7:WS
b:communication	]JBH@O
b:community	8HEI[U
b:como	UV<d*G
b:company	?_7E3b
b:complaint	NH:I8f
b:complet	.@aH4Y
b:complete	PI9=aH
b:completion	XB5G?V
b:compra	5@V@9b
b:compt	kE<D>;
b:compte	R]&WFC
b:compter	:;JG=p
b:compteur	EE?A]P
b:comune	5<0;Qn
b:comunica	FML]>T
b:comunidad	QXWI@K
b:con	]?SJII
b:concedida	6ALKGi
b:concepto	:CHKJk
b:concert	@@5FCj
b:concessione	9DmC1:
b:concierto	IIGKc@
b:conclud	:EvE>.
b:conclude	BEkGB7
b:concluye	D=lFB7
b:condition	B=Y>KT
b:condizioni	YZ7EIY
b:confermiamo	JEaJ^;
b:conferr	@J<M?k
b:confidential	CH:JBk
b:confirm	BD%Da_
b:confirmamo	FEVJaB
b:confirmation	<D?E<j
b:conforme	?K>AaP
b:congé	)AlM0J
b:consegna	CG?HQX
b:consegnato	8FXK;b
b:conseil	IKKM2p
b:consent	8K[@aG
b:consommation	HKGOMc
b:constaté	aCHKAK
b:consultation	JF6I9i
b:consumi	AHBNIl
b:consumo	D>RMHb
b:contact	DKYP]@
b:conteggio	VE6LDd
b:content	0CMHRa
b:contest	aO?JEa
b:continue	XFYOV/
b:conto	0j,3?T
b:contract	9BaG?T
b:contractor	8M;A7j
b:contrario	DZME8W
b:contrat	N:ZB3T
b:contrato	O9_G@K
b:contratto	/RaKCO
b:contre	:[hC86
b:contributie	T<DFH^
b:contribution	a@/D6U
b:contributo	>EIMEh
b:controllo	A67<]Q
b:contrôle	4?f8TB
b:copertura	;>gQ*E
b:copi	HH0BeQ
b:copia	@G@J[Y
b:copie	=IJEaR
b:copper	^KULa4
b:copy	3CLAWa
b:corn	>NINEg
b:corner	[FQJ?L
b:cornwall	HOJOJa
b:corporation	aB8H=O
b:correction	-J<ElA
b:corrente	B]cE:D
b:correo	PI5fDO
b:corso	L5g8#J
b:corte	IA>H:l
b:cosa	]bWAU)
b:cost	cL,DOJ
b:costo	>XXD:P
b:cotisation	Ma3A=X
b:could	mA%=DM
b:council	1@K@,w
b:count	]=3BOQ
b:counter	b;B@V>
b:country	DMbJC@
b:county	UFLJ:V
b:coupon	U@'FFp
b:coupure	OJBE;e
b:coupée	<G>L>o
b:cour	3<e<NM
b:courier	5F>I:o
b:courrier	6@Bf<X
b:cours	7HOIYU
b:course	/@@DOl
b:court	L9X;WO
b:couverture	?BkF8;
b:cover	I>cA?K
b:coverage	<>e>S@
b:craft	aLQMEE
b:crat	<J4aYE
b:credit	G4VFB^
b:credito	I^DF=U
b:cros	;KSLDZ
b:cross	AIDMDh
b:crouch	JKDNIc
b:crown	.DVHaD
b:crédit	EDKLHd
b:crédito	=^7JaE
b:cs	CMDLIg
b:cubierta	;FfB:B
b:cubre	9>u@9/
b:cuenta	Oo%5IE
b:cumple	IGhDI>
b:cuota	_cFA:<
b:current	D;aCKJ
b:curso	2A[CYE
b:customer	KRaJ@H
b:cut	k?*@OI
b:cycle	=;;HGm
b:d	8:[A1[
b:d'assurance	GBeIBC
b:d'auto	;L@;l7
b:d'effet	FH;LFl
b:d'envoi	>KDI?h
b:d'expiration	=FTJGR
b:d'hiver	@HOJ;a
b:d'ici	d->ZU7
b:d'identité	BIaFa1
b:d'inverno	=EJKdB
b:d'un	U>AUWP
b:d'échéance	ZaNIF<
b:da	MKIFaF
b:daarom	YD[G>J
b:dafür	UG2UQM
b:dag	1VVVJI
b:dagen	aAaD?<
b:dagteken	BF?LCq
b:dai	5c4B[?
b:dal	<[DRCZ
b:dall	CJAG;i
b:dalla	8g-C4V
b:dalle	@FSODU
b:damage	UD@J^M
b:dan	/7V^RI
b:danach	?aUP=D
b:dance	AGBICf
b:dankend	E>ILK_
b:dann	FO<ba8
b:dans	a;Ta?B
b:darauf	ELCcAK
b:darin	:K?DAi
b:das	KR_R8K
b:dass	EE2@aT
b:dat	JZSa6H
b:data	AdB@<V
b:dated	IE?G?o
b:datum	E6?LaW
b:daté	=IONMe
b:dauert	CJfD?G
b:daughter	NF:KAc
b:day	P@DDXV
b:days	bDP=@G
b:dazu	DGBHfD
b:dd	YA<J=_
b:dead	0FcL9I
b:deadline	S3(Lk;
b:deal	8;V@4]
b:dear	QLT=FP
b:debe	e8PX*@
b:deberá	gECU<8
b:debit	X|*>9+
b:debito	a=:LBK
b:debt	cH:IEG
b:dec	@KGNAi
b:december	<BDLGj
b:decide	AL7?8k
b:decir	?IPX8U
b:decision	/I=@Nj
b:declan	UGF?JZ
b:declaration	;CQDcK
b:decorrenza	7=bA1K
b:deduct	Of=KDF
b:deductible	BLCNMe
b:deduction	e82B1G
b:deed	3G@?Ek
b:deel	f@IML=
b:degree	>J7F^]
b:dei	La.:WJ
b:dein	=HQA9b
b:deine	?FC6?j
b:deinen	;S;BDe
b:del	>@RHS]
b:delinquent	j<1FAB
b:deliver	9C2DRb
b:deliveri	?K;K@k
b:delivery	H<QB<]
b:della	BRQV;Y
b:delle	E89@fL
b:dello	ZKaG<L
b:dem	IXO6>a
b:demand	aE;G;Q
b:demande	CF8@VY
b:demandé	CIHIFa
b:den	LSZ>UD
b:denise	YKE@[I
b:dental	9HYC/a
b:depart	<K<LbE
b:department	<I6FRd
b:departure	;D:KO^
b:deposit	a97C?W
b:depot	MM=KO_
b:depui	JB/U0r
b:depósito	57eH@N
b:der	SKF@WN
b:derecho	BEaJ?M
b:dernier	?4MYBZ
b:dernière	PRWD4K
b:derrama	l]5GA'
b:derzeit	KEhFGB
b:des	Q4@I_R
b:description	EBJKKf
b:descuento	ZQ?C;X
b:desde	@I=T6m
b:deshalb	[KaB9>
b:desidera	;J[KOM
b:desk	_CRZE?
b:detail	F<[C^G
b:detalle	3[A@aF
b:deux	R8eRD?
b:deuxième	X_>KAB
b:deve	ZQT^<@
b:development	?M[KCP
b:devez	aG?]?5
b:devi	?E5I_[
b:devolución	SA9E]H
b:devolver	7H:Aq6
b:devolveremo	1BHG;q
b:devuelto	01BLF}
b:deze	[>FPVI
b:dica	4EJ]OA
b:dicembre	L]>E<J
b:dicht	BJ3E4t
b:diciembre	LK8A9_
b:did	*I3I?|
b:died	FLGLEa
b:dienst	GJFMDg
b:dienstag	6>5?j<
b:dient	iLIDB;
b:dies	A9lYQ1
b:diesen	EF:7W^
b:diesmal	=YC[HG
b:difference	X]>I6E
b:dimanche	@ICL[O
b:dinero	_BA=4Q
b:dinner	BB;FVX
b:dinsdag	IC8Ak@
b:dir	>JBLHf
b:direct	"e(?Md
b:director	aLFHa<
b:dis	9Jac58
b:disappear	6<aI[=
b:disc	GKbMH?
b:discharg	YG4G:b
b:discharge	WF2HGU
b:disclosure	CK@JHf
b:disconnect	.>bKHN
b:disconnection	aMCIIN
b:discount	]=I>7Q
b:disdetta	6?Er7@
b:dishwasher	?K?L@i
b:disponibile	MGKFKe
b:disregard	0LIKEq
b:district	<H9C/p
b:dit	dNXSD5
b:dite	6K4J]d
b:dividend	,JGLBp
b:divieto	LMIN=f
b:do	bQRSO5
b:dob	:E3I;~
b:doc	?MINMf
b:document	6D?F^U
b:documento	2ER>I_
b:doe	3D2hSB
b:doen	I96BaS
b:does	bIHNDH
b:doet	1EHcGN
b:doivent	]CED^<
b:dollar	^A?C*W
b:dolor	IMaNKD
b:dom	EGAJBd
b:domain	3Ed>=M
b:domiciliation	Ta;IAG
b:domicilio	7?<<iJ
b:domiciliër	/k5A9G
b:don	ZF<IAY
b:don't	1?K]N^
b:donation	2D?I9q
b:donderdag	W;8B_D
b:done	6;M?Nh
b:door	QQ<QAY
b:dopo	^:0CaH
b:dort	?KCG[Q
b:dos	kR.;IE
b:dose	&61DeX
b:dossier	0G;I;w
b:double	.D2AcX
b:down	V9X=OH
b:dr	=<9CSa
b:draft	_W5BSD
b:draw	O:FGI^
b:drawn	f<9MBF
b:drei	O@aKXD
b:drie	]?XUDA
b:driv	/HQCaQ
b:drive	7DXBIV
b:driver's	HM?BS[
b:droit	;>cR<D
b:drop	c/H4Z?
b:dt	]:6E4S
b:du	>NGJ=n
b:due	Y>IBaB
b:dues	RY7E-R
b:dura	@Km=<A
b:durante	KJFMDc
b:durata	8A{9.0
b:durée	D@]D<K
b:dus	aaSN[0
b:duty	[F=C>S
b:duurt	KLTG?T
b:dès	8>SD1f
b:débit	Ag4BSH
b:débito	8u8C@1
b:débité	9lCJI6
b:début	>M?F<g
b:décembre	9B9HiB
b:décompte	JJGMLb
b:défaut	[EFX?M
b:délai	Z3VWM?
b:délivrée	EF@LCg
b:départ	@F/I]V
b:dépense	JJFNLa
b:déposer	cD9>VB
b:déposé	:[5GRR
b:dépôt	E<;LAp
b:día	aAF_P<
b:días	I;aP5I
b:dû	PW<ETG
b:dürfen	eF@Ea0
b:e	]BY9KE
b:each	Vc)BUC
b:earlier	7K_@PT
b:earliest	EF3CW^
b:early	1C9CDx
b:earn	/C]E:R
b:east	ZNHN=T
b:easter	)IVAX^
b:eat	CK=J:g
b:ecco	HECNHh
b:edition	=EGMEk
b:ee	9IBC8l
b:een	0CPXYP
b:eerst	;f@D9Q
b:eerste	RaG<PD
b:efecto	76Y=1_
b:effect	:A_@2R
b:effective	L=GB;a
b:effectuer	OJd>G3
b:eft	XE>J6V
b:egger	EJ=MJf
b:eight	BHJG;k
b:ein	:XJb4S
b:eindafreken	CF>MFh
b:einddatum	:<{A8'
b:einde	<AxP;)
b:eindigt	I2Y=8P
b:eine	d=JE-P
b:einen	bJQQ6F
b:einer	^?WTA.
b:eingang	X=6RPL
b:einlösbar	7A[=RJ
b:einschließlich	XAE_N8
b:eintritt	FH?MFi
b:einverstanden	WKI^E?
b:einzahlung	V9EGFQ
b:election	7IPJ7a
b:electric	ZIIL;Z
b:electrical	EKPL>]
b:electricity	2?aBKN
b:elle	[RM?+U
b:elterncafé	DKHLbB
b:em	/=WD@a
b:email	6EPaRJ
b:embassy	VLBI;[
b:emessa	EEFK>l
b:emesso	ACCK@e
b:emisión	8E>JAw
b:emissione	=>6J9q
b:emitida	?DDLFh
b:emitido	:C;K=p
b:employee	FOKNMa
b:employer	'H8@?}
b:employment	AHTH@X
b:empti	aF;E[D
b:empty	KEO<EZ
b:encaissé	7HLONj
b:encargo	B=[JCN
b:enclos	@I.DfO
b:end	R>RW3S
b:ende	C6RA2W
b:ended	;A8?9u
b:endet	B4]YL?
b:ending	HNhH;D
b:ends	25uA2C
b:energy	b>B@7O
b:enero	KeCF<G
b:engineer	+?7FgP
b:enjoy	1EaD3b
b:enrol	IL:AYV
b:enter	9HNFSZ
b:entgelt	@FBHIg
b:entitl	.C^JBU
b:entrada	<B7^VK
b:entre	N/.CPd
b:entrega	Z3+V^D
b:entregado	CGEN@j
b:entretien	9BM?dC
b:entri	bIGCa+
b:entrichten	mI@GB3
b:entro	c2B_[1
b:entry	V@^CJC
b:entré	KLIOIc
b:entrée	CE=LDe
b:envelop	RJ:K9_
b:envelope	mF=FA=
b:envelopje	aLBH9P
b:envoyé	=GAH:m
b:er	ZF@ENR
b:era	/86D9|
b:erfolgt	6P<GEi
b:erhalten	';SEBn
b:erlischt	;Dk]=-
b:erst	>ZIMLU
b:erste	Ja)@1b
b:ersten	aaCF<8
b:erstlaufzeit	FLT9ES
b:erstmal	9ae3E:
b:erwarten	o?AIY,
b:esce	CE=J<m
b:escrito	DG4aRO
b:ese	ZDBW>Q
b:eseguito	6;1CR]
b:espace	=BPa;D
b:essensgeld	?^HIIK
b:est	SCO?MS
b:esta	XQS:TD
b:estar	^B3AWJ
b:estará	=<CI?o
b:estate	LI@J:Z
b:este	CA9Z]P
b:estimat	5@BFU_
b:estimate	/H.G<{
b:estratto	BBOC?g
b:está	GKd/KP
b:et	CUP,l?
b:eu	EILLCa
b:eur	qT">*@
b:euro	fd-A2F
b:even	WRSX<I
b:every	S8;<Na
b:everybody	JJXF;Y
b:everyone	SJ8F8e
b:everyth	RJ:D9e
b:evitar	[L>aC9
b:ex	2H7D=r
b:exam	J@/B_M
b:examen	:C;DVW
b:examination	OB.GcQ
b:example	-;ja0>
b:exces	gB:HBC
b:exchang	=G7JCo
b:exchange	4B7I9u
b:execut	EL@KGe
b:exemption	=DiLF>
b:exercis	5K4IAs
b:exhibit	@L>LFf
b:exhibition	=L1I>s
b:exigible	oN8D=3
b:exp	)1t:/9
b:expect	S9;60d
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+5^@6O
b:expire	;2e?Y?
b:expiry	"=pB;C
b:export	DMENMa
b:exposition	GN;JEf
b:extend	XDX5@K
b:extra	K5NDXV
b:extrait	AHAMAo
b:eye	BI2MWc
b:eén	ZBSW9G
b:f	P9RAaH
b:fa	^U=D5L
b:facciamo	GH?J@g
b:factura	GN1:eO
b:facturación	BM<H]S
b:facturado	EGIMKe
b:facture	KM?FMa
b:facturée	MMDOLc
b:factuur	R:PGGZ
b:factuurdatum	T>CG@[
b:fahren	GO<MPf
b:fail	1DTHDo
b:fair	JE3KU_
b:faire	Wa0aF2
b:fait	0;O:Mc
b:fakturadatum	<G@JBm
b:fall	e6PV2>
b:famiglia	6D?E^W
b:famille	[ET@<S
b:family	DATI>a
b:far	8IiG?G
b:farm	@HFGNc
b:fase	DJ@MEm
b:fast	;>9K[[
b:fatto	aMZR<A
b:fattura	DaKF?M
b:fatture	SL=JaI
b:fatura	,BEICt
b:faut	fKAHF;
b:favor	fJ<>Q6
b:favore	;>A=a_
b:februar	QiAFA4
b:februari	Xc=JG:
b:february	eFYI>:
b:fed	=LGNKg
b:fee	fS4?=K
b:fees	y:>?)9
b:fell	;EGJ=i
b:fence	7D:E9m
b:fenna	EDaD?C
b:ferien	9IWH<W
b:ferme	ZG=IBY
b:fermeture	FJ=WCa
b:fermé	FGKJ?c
b:fermée	AG=K>p
b:ferry	TJ8B:g
b:fertig	BH>NDi
b:fest	e?TG9C
b:fetch	EDXEg=
b:feuille	Y@:HZG
b:fibra	7=dIDM
b:fibre	R@9KAd
b:field	6EPFTT
b:fiesta	GMANEi
b:fifty	CMgOMB
b:file	3aC:_S
b:filed	7JIH^Q
b:filiale	?J=HdD
b:filing	FG2Ii;
b:fill	L@8IaM
b:fin	R2WTGE
b:final	hAN=CC
b:finale	?E9HPZ
b:finaliza	BHlGH4
b:financial	=LTMKY
b:find	@Ga:Ea
b:fine	k<I:EA
b:finisce	<Qu?3-
b:finish	;8o<"L
b:finit	@@q?<0
b:fino	P8RUIK
b:fire	;IhJ5D
b:firm	SFII9U
b:firma	c8JSAB
b:firmado	NCA:eC
b:firmato	8GKAcF
b:first	YY6>>U
b:fiscal	BL@NJh
b:fish	UJf@KA
b:fissata	@BGDcI
b:fit	XKaG;B
b:fitnes	EMCMHa
b:fitt	M@1E2o
b:fitter	QI<L@a
b:fix	]EiB62
b:fixed	7Qo=H=
b:flat	<@R;]T
b:flight	;G3J1~
b:floor	:I3K=q
b:flower	@M>LdU
b:flu	<L9JaT
b:fly	3AU?ZT
b:flying	ZE;J<T
b:follow	QX&?IW
b:fond	aE?E>R
b:food	4CIINk
b:force	3CdB2L
b:forderung	@IKNMc
b:forfait	5ERLGf
b:forget	4G[K7c
b:form	?JFO]J
b:forma	9bBF=Y
b:formule	B=PX5Z
b:fortnight	X^9KFE
b:forward	IC<BcJ
b:foto	BD5FSf
b:found	_@3[:H
b:four	U>W>;S
b:fr	Ta(=aA
b:fra	@GCK:i
b:fraccionado	c]NNN2
b:frai	>;WL_N
b:fram	9F^H<J
b:frame	CJtF@.
b:frau	8?=DVa
b:free	6>W4Ea
b:freiburg	EJAMFd
b:freitag	VC;]W@
b:fri	W:*H]E
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	U<DJEW
b:front	_HFQ:V
b:frost	[@7J;V
b:frühesten	?aN?:O
b:fue	88:E@s
b:fuel	KJPL?X
b:full	a;KQ@M
b:fund	Y:X8"S
b:funeral	AE?H5j
b:further	Q<PBLS
b:fv	<F[KFK
b:fällig	Yaa=@1
b:fälligkeit	ZGR<+K
b:fälligkeiten	t4CE54
b:fälligkeitstag	S?>HAV
b:fünf	HKbIFC
b:für	SG@SLR
b:g	:B[F=W
b:gaat	;jG9(N
b:garag	<KLJg<
b:garage	W9SP@J
b:garanti	3Q[2SO
b:garantie	29o<4B
b:garantito	>K]G9L
b:garantía	9EhE3D
b:garanzia	5>f?9H
b:garden	7=@=/p
b:gas	6AICbR
b:gasto	V>8>]M
b:gate	E?]C%Z
b:gave	AF^D2T
b:gb	F<jH8=
b:geb	ADDJCp
b:geben	DG^WH3
b:geboren	GHCJFi
b:gebühr	TQ2D?T
b:gebühren	U9JGIP
b:gedaan	BAXK8X
b:geef	=76:o:
b:geen	X7YEWD
b:geht	SJhO%@
b:gekauft	AE:J@k
b:geld	dT4#;R
b:geldig	>ER=8Z
b:geldt	3CO;TT
b:geleverd	aC@K@O
b:geliefert	<F<KBp
b:gelieve	^BGBV0
b:gemeente	LB9F/l
b:general	:IIKf@
b:generat	AJDF=i
b:gennaio	]R<G>I
b:geplaatst	DE=C@l
b:geschlossen	<GhC2@
b:geschrieben	>JBLHf
b:gesendet	HH>G=j
b:gesloten	DFGG3o
b:gesperrt	CLBKAh
b:gestione	GJ9a?X
b:get	U:H2MV
b:gets	sFP;J4
b:gett	<A=M]R
b:gewohnt	@gMMI:
b:gezahlt	9HWGF]
b:gibt	SG3@UX
b:gift	A[.?-f
b:gilt	N=jF(D
b:ging	9=AK?m
b:giorni	U4O54V
b:giovedì	Q?9P_C
b:gita	3D3A]]
b:giulia	@J=HXZ
b:give	a?KaP:
b:given	]@?R"Y
b:giving	:GVX5V
b:già	O64C-j
b:gli	TDXB4J
b:gmbh	@LBNJg
b:go	P^O<7S
b:goed	EFS;9b
b:goes	Ic?<#Z
b:going	R:LG:Y
b:gold	ABGF>c
b:gone	(@e?0Q
b:good	G:cF@H
b:goodbye	3GbK@M
b:got	N;];YF
b:graag	i@L5X)
b:grace	sC.a7.
b:grand	FKIO?e
b:grande	@F>MXT
b:grant	:6a>*W
b:grateful	mMIK?3
b:grati	)9:.Hz
b:gratuit	CI8aY<
b:gratuita	4A37Vg
b:gratuite	3HM4TV
b:grave	eN[OO8
b:green	4HTE_I
b:gros	0F4JAt
b:ground	]a6I8G
b:group	7JJH>e
b:grundsteuer	e<=HBE
b:gst	8V8Z=c
b:guarante	4EiE8=
b:guarantee	<FcHAF
b:guest	6JSE8a
b:guthaben	5EYEB^
b:gutschrift	;@?KDn
b:gym	6ZiKE?
b:générale	>D<CUT
b:gültig	@DVA8Y
b:h	[?a2AJ
b:ha	U5ML5a
b:habe	XF;F@U
b:haben	O3IJD[
b:habitation	AIfDBC
b:hacerlo	@F]Z<F
b:had	,T.MGw
b:haftpflichtversicherung	0MLNMo
b:hai	aK:JGT
b:half	rL1FQ>
b:hamburg	GJ<L;n
b:hamper	7^@NDb
b:hand	O;CQUS
b:hanno	.KZA1a
b:happen	j[6C@:
b:harbour	Q6VU/U
b:hard	:L9d>V
b:harold	DKCKCd
b:hasn't	jG4U0D
b:hasta	V-WYL@
b:hat	,IY54m
b:have	Q?MQ[F
b:haven't	EAb[J<
b:having	TK=CaD
b:he	Y@#6dF
b:he'll	LH]J3T
b:he's	fF>IQA
b:head	TEBD7_
b:health	+XC<hO
b:hear	H>:Q[S
b:heard	SJUE=O
b:heat	VC[C3E
b:hebben	CRX2OU
b:hebt	@?5AX[
b:hecho	8ECJCk
b:hedge	8I9?Zc
b:heeft	.4V<5b
b:heer	CFTI@T
b:held	[=%DB_
b:helft	[GCF@N
b:hello	.DaD>Q
b:help	f>FE;D
b:hem	4<9>Z^
b:hemo	CHEK>i
b:her	Q:28Dm
b:here	XB[>II
b:hereby	FJaD:K
b:herinner	:@CL>m
b:herr	PG=EbD
b:het	XLVE=R
b:heuer	[A]D<B
b:hey	?LOI^G
b:hi	U4SBQN
b:hier	XF7^7R
b:hiermit	[IR=SK
b:hierover	BCBJAg
b:high	LMGL@b
b:hij	:P=EFc
b:hill	7J=LDn
b:him	EA=>V]
b:hire	Y9d@3>
b:his	H<J7TV
b:history	4>>J[]
b:hoeft	7Y@;Na
b:hoekstra	<IJNLj
b:hof	BHY?>X
b:hogar	9EHLLe
b:hoja	??9DaP
b:hold	NLh7T<
b:holiday	T@KD0W
b:home	=?>CXe
b:honour	MFaD:E
b:hope	QI:H5_
b:hospice	IF?I_H
b:hospital	_?aD.@
b:hospitalisation	LNCONb
b:host	>?_H8M
b:hot	@FUE?V
b:hotel	^8-ETM
b:hour	5G8EFw
b:house	QAa@4I
b:how	;aSLYF
b:hp	KK=LMc
b:hrs	9E^I]D
b:huidige	DGg?:E
b:hurry	VEDG=a
b:huur	MOLB9Z
b:hygienist	AH=LXN
b:höhe	WY@IEK
b:i	IEN@@c
b:i'd	xJ7GM'
b:i'll	QB3B/_
b:i'm	+D.C3~
b:i've	UH@I7^
b:ice	=KLIEc
b:ich	c8:M9S
b:id	4;XBcH
b:iets	Aa:KFT
b:if	W>CGdF
b:ignore	#G:G6~
b:igual	_7]X=1
b:ihn	Z^WGD/
b:ihnen	=1?=_b
b:ihr	97k:DQ
b:ihrem	PaHDN>
b:ihrer	+<IAX^
b:ii	_U0F5J
b:iii	jODKB5
b:ik	B70;dN
b:im	DDV?WT
b:importe	_>6>3S
b:importo	Ci8C=H
b:incasso	GU<F@T
b:inception	WL8HE_
b:includ	N6OZLM
b:income	@EKFfQ
b:increase	4F@LLq
b:info	<A^G[?
b:inform	>NHET_
b:information	?aYD9E
b:ingang	?GBG>m
b:ingangsdatum	FCDJBh
b:ingresar	mDFD@8
b:ingresaremo	+?LEEw
b:ingreso	W<>E?V
b:inicia	A=[JBO
b:inicio	Q@9CSa
b:initial	YMiNN1
b:inizio	DF?G:o
b:inleveren	6Da4f-
b:innerhalb	^@;VCI
b:inscription	5AQBf>
b:inspect	/CYC0a
b:inspection	+7_<ET
b:install	794G@s
b:installment	J3ILIa
b:instalment	bT5G@G
b:instead	CE/Tac
b:instruction	6H6k<E
b:insur	NFQC;U
b:insurance	#?j:DR
b:insurer	6aF<8_
b:interac	67HNNm
b:interest	Z5GD3W
b:internet	LDS<WK
b:interview	=G.DV_
b:into	F8<THg
b:introductory	2FiJCB
b:inv	9GEJHp
b:invece	TBR_6O
b:inventario	7E5G][
b:invierno	@N9I<k
b:invit	EM>MIa
b:invitation	:I9BRm
b:invitiamo	hLHGF9
b:invoic	ZL=J?P
b:invoice	SB8IDa
b:io	KD9>1j
b:ip	CHINOa
b:iscritto	?FcO3H
b:iscrizioni	<I9BUY
b:isn't	]AaN7B
b:iss	>KUL@S
b:issu	'FGB4~
b:issue	C@FF6k
b:ist	S0b4aA
b:it	cB]FI>
b:it'll	4dQDNL
b:it's	UOf=S4
b:item	9<JEhH
b:its	>J[>4Y
b:itself	ZY8E3S
b:iva	*ja@<7
b:j	?GaKBP
b:ja	QaZ<5M
b:jaar	4DdMEH
b:jaarlijkse	>7WB=_
b:jaarnota	GI=KEf
b:jab	<GBEY]
b:jahr	^FHJ;K
b:jahre	:Dl@:?
b:jahresbeitrag	Ob<SA:
b:jahreshauptversammlung	?B6BaO
b:jahresrechnung	EMBMFa
b:jan	SBIJ?U
b:januar	EbaC>C
b:januari	cRBHEH
b:january	N9@IOY
b:janvier	Ra8G?K
b:je	EOV<Aa
b:jetzt	GYN87W
b:jeudi	WB:FaI
b:jo	AEOK<^
b:job	<FWKAa
b:john	:MAMJl
b:join	ICA?,n
b:joint	OCQ?ZK
b:jour	C8SNYH
b:journey	?J]IHQ
b:judg	BMDNDf
b:judge	VL=HAR
b:judgment	<LKOKh
b:juev	ADAJdJ
b:jullie	@AV8XS
b:jun	kC:G@;
b:junior	_C8I9M
b:junta	<70BbY
b:jury	?HWIYN
b:jusqu'au	E;TYFN
b:k	V:ZE1N
b:kaart	DBeXO1
b:kan	B;Ada7
b:kann	8IP2aU
b:kantoor	[CLJ1Z
b:karte	8HR::a
b:kassa	[GNDU;
b:kassel	IIBJFa
b:kaufdatum	AI:MDn
b:kaution	Q?<DAY
b:keep	aL[2J8
b:keer	a]9B3R
b:kein	QMDGFa
b:kennzeichen	IM?NGe
b:kept	NG;GUW
b:kerbrat	FCHLAh
b:kes	aEBODC
b:kestrel	AK9JTc
b:key	R=Z;a:
b:keys	DAj9O<
b:kg	TA9H?Y
b:kick	[=?K?W
b:kids	GABK;e
b:kind	WHTW<G
b:kindly	]CN:Y@
b:kit	SE9DR[
b:kitchen	U@W<a?
b:kl	[G<J>Q
b:klaar	9[3=K_
b:klasse	.D7J^a
b:klein	8=aJSL
b:km	8H4I<z
b:knock	cDCK@I
b:know	8EUXc/
b:kom	[A=>RI
b:kommt	FA%<cP
b:komt	U7E;^J
b:konto	_V1Q6B
b:kontoauszug	@FDLHk
b:kontostand	>CBK<o
b:kontrolle	=E:F]M
b:kopie	@LGIFc
b:kr	bG8I>D
b:kraftfahrtversicherung	DJJLGf
b:krijgt	9>:=1v
b:ksh	fB8J1G
b:kun	FI?Fi7
b:kundennummer	DJGNMe
b:kw	;ALLMi
b:kwh	.6nDEH
b:kx	@JGMJc
b:können	ND[?OE
b:kündbar	9=Dn5*
b:kündigen	FCcW0=
b:kündigung	;DFj*I
b:kündigungstermin	AEQ_?;
b:kč	dE@J@@
b:l	G7@DOc
b:l'abbonamento	3ZYL:K
b:l'addebito	?W@H?W
b:l'agence	BB9TaF
b:l'anno	=SL8WR
b:l'année	X?VI3M
b:l'assemblea	GIFJf;
b:l'eau	HKAE9j
b:l'importo	]SDA=N
b:l'ultima	4[aC:A
b:l'échéance	Z>f>G9
b:l'étude	jA?G8?
b:laat	1:PVYB
b:laatst	6F@]6a
b:laatste	P?S^=I
b:label	LD1@cH
b:labour	<FaD7M
b:lads	PMYM@M
b:lady	XL;KCT
b:lamb	]I9K<R
b:lamp	<J;LZ[
b:land	K@,AeG
b:landlord	YA7>1b
b:lane	KEIG3d
b:lang	I@;@Bj
b:laps	5=c=7L
b:lapse	2F]G?M
b:laptop	fGQLH9
b:larkmobile	EB?JCp
b:las	36FRTa
b:lastschrift	7ZAGAU
b:late	[FA>"Z
b:later	b7MPW9
b:latest	hBDNF>
b:laufend	;EaGDI
b:laufende	@Eg61F
b:laufzeit	<@YK9S
b:launch	=C6Jb[
b:lausanne	IKELGc
b:laut	9GaF>a
b:lavori	6E7C/y
b:lavoro	<E;D5o
b:law	XGHI@T
b:lbs	HLELDa
b:le	HKJCNa
b:leaflet	JM:LIh
b:league	BJDKAd
b:leak	:GUGF_
b:lease	9HaJFJ
b:least	EFV>JV
b:leav	LN6/Lb
b:leave	@XHX]@
b:lector	BK<LFi
b:lectura	79<CFk
b:lecture	DKDIcC
b:ledger	[I>KEK
b:leed	AJ:L]P
b:left	FLd?DG
b:lei	57EBaZ
b:leistung	;DJKBk
b:leistungsdatum	@FDKDf
b:lena	E?ZG;_
b:lens	HHZI=X
b:lent	@N=MBk
b:les	M^)8Ga
b:less	VI<HVO
b:lessen	>LGNDf
b:lesson	=5GVeO
b:let	LBYKh*
b:let's	nHBC56
b:lets	;KnLB7
b:letter	A@HURY
b:lettre	7CLrD.
b:lettura	4B6?dN
b:letzte	N_)2SS
b:letzter	LCOa%L
b:level	AI^N>O
b:lever	;G8FRZ
b:levy	kB6HAA
b:ley	CD4C:t
b:li	Q@>;RV
b:library	5DOFS_
b:licence	@CiH1H
b:licens	<HQ@LW
b:license	MNaNMB
b:lidmaatschap	HGNZ@S
b:liefst	ZJ?;g1
b:liegt	MFQW.V
b:lieu	=S5ERX
b:life	QJaEY2
b:lift	TVAD/X
b:ligne	M91;TZ
b:ligt	6@4>Qi
b:like	qBIC],
b:limit	R?CE7Z
b:limite	W8a[?;
b:line	&<a:2Y
b:linea	8C[H:Q
b:liquidación	JOBOLd
b:list	">@Qaa
b:listino	=B?JCg
b:litr	:MFL6o
b:little	5DVGOa
b:live	LEWE4U
b:livraison	FLCL8k
b:livré	GIAK?h
b:llega	>B[D8[
b:llegada	IKGNaC
b:load	IO?C2d
b:loan	i>BBOC
b:local	==@JW[
b:location	a:kWE.
b:locazione	BGdLCA
b:lock	"3c;dB
b:locker	.Fj9PK
b:loculo	GH^J;M
b:lodg	?3DBcZ
b:lodge	SE3DaM
b:log	DNA>aW
b:loi	GGBKFg
b:longer	JEf=K@
b:look	;8:9_b
b:loopt	GId//J
b:looptijd	;FnC7<
b:lopende	>CaF@E
b:lorry	TFPL9S
b:los	YK5GaM
b:loss	:JJMDi
b:lost	LBa@3J
b:lot	dD5IFG
b:love	VK@FUI
b:low	:LFMYW
b:lower	:GXI;S
b:loyer	XQ,@@Y
b:lsv	7jBJH8
b:ltd	MM9OEj
b:lump	V6;KGa
b:luna	FGbJGA
b:lunch	ALGMCd
b:lundi	?F9[2i
b:lune	CBICbF
b:lyon	GJDNGf
b:längsten	ZBW=6T
b:läuft	8;r11?
b:lì	HICNIf
b:límite	X;RX<F
b:línea	[=MP8Q
b:m	I:^QHE
b:ma	O=)SYN
b:maak	qC;@J.
b:maakt	cG;E9P
b:maand	;aUKCL
b:maandag	AE8ZPU
b:maanden	2InC5>
b:maar	WGZ?SF
b:machine	?FEHEd
b:madame	8G2ZaV
b:made	>?;ASl
b:maestra	RI8Bg4
b:mag	YAaU5G
b:mahnung	BDAKBf
b:mail	J8QSHU
b:main	>@Qb1M
b:maintenance	VB<IET
b:mairie	_E:C6a
b:maison	:HCI<m
b:make	i:C4ND
b:maken	;@A?[c
b:mal	9Y:[AQ
b:malgré	BHEMEg
b:man	MBO=WN
b:management	OB6BJY
b:manager	?;A=Ee
b:mandat	=WS<MP
b:mandate	-VBJQa
b:mano	>MeGY:
b:manufacturer's	GM>MLe
b:manutenzione	EI>J*u
b:mar	VB8G:W
b:march	9JRLaO
b:marché	DL:J?k
b:mardi	T:/@fA
b:margaret	Y>eG;D
b:mark	>GKY<Y
b:market	TGWJ=L
b:mart	E=2?aR
b:martedì	W>T@a>
b:marzo	_;WIE?
b:match	8D8HTa
b:maternity	<GPMJd
b:math	9BHJaH
b:matrícula	iEF=AH
b:matur	N=f@4C
b:maturity	B;s=44
b:me	j;@W@C
b:mean	eL^BV%
b:medical	5EC@jT
b:medien	:>=K^X
b:mee	ZKO:PK
b:meer	:H.aRM
b:meet	L?3FO_
b:melden	;I;4fN
b:member	aS@<QP
b:membership	6;eO4M
b:mend	=KSI;^
b:meno	-R2a8f
b:mensa	Qb<H=F
b:mensual	8YSEBS
b:mensualité	KW>C?P
b:menu	4;:GLp
b:merci	lD.Ka'
b:mercoledì	M>6QZM
b:mercredi	;CKGaO
b:mes	SXGbV1
b:mese	0I^?NP
b:mesi	4PjK)E
b:messe	CMDJ@i
b:met	IQNR@W
b:meter	4AGFSb
b:meterstand	CFDEUc
b:mettre	]L:h66
b:mi	U.%_HT
b:mid	IO8NGl
b:midnight	TB]D7J
b:mietbeginn	T?4CBf
b:miete	_]<<2=
b:mietvertrag	EKiGA4
b:mijn	?I:Z3f
b:mile	=BMMG[
b:mill	RCLG?Y
b:mindestlaufzeit	:<b;;L
b:mine	?MGLf@
b:mini	BDCMKf
b:minimum	M@g@@E
b:minorée	dNLLN=
b:minut	4F7IUb
b:minute	<LBGQ[
b:mir	qE1I=5
b:mis	@KPEaL
b:mise	:E>H?r
b:miss	p<2<IC
b:mit	>_XFX@
b:mitad	]]BH@9
b:mitgliedschaft	:ISL?W
b:mittwoch	Z@4Q_@
b:miércol	=D:Ti;
b:mme	D<Y?9T
b:mo	3:8[O[
b:mobile	I=MF9_
b:mobilfunkvertrag	JNfPH<
b:mode	?_BIFT
b:modulo	7I;M_H
b:moet	a4*UW?
b:moeten	C:NTJX
b:moin	=G_:;V
b:mois	)ahMD:
b:mon	T:5KeG
b:monat	]TI;FK
b:monate	9=ab8<
b:monaten	ILiDL9
b:monday	YI/ENX
b:money	~901"=
b:monitor	<HaICG
b:montanari	=GIMGi
b:montant	Qh797A
b:monteur	=E>Eh?
b:month's	W=K;8^
b:monthly	fI<;3K
b:moor	LICG>b
b:more	8ROODa
b:morning	YLBO@O
b:mortgage	T;S?2R
b:mot	/?lVDA
b:motor	.B[A:Y
b:move	9=L>YW
b:moved	);;@Ym
b:mr	^=0<SS
b:mrs	J<=@<k
b:ms	O@PGQS
b:mulhearne	AE=LFn
b:mum	AKCEKa
b:museum	8GFDTa
b:music	MOR^:F
b:muss	X?0e@M
b:mutuelle	Y=UJHJ
b:muy	N;R[9I
b:my	a<:XET
b:más	YN3^M:
b:möchten	IGYZE4
b:möglich	3A0aR[
b:müssen	=[N@MX
b:n	K_RB4L
b:n'est	c?_C7;
b:na	M:[[0G
b:naar	L8?Z6a
b:nach	R.G9LY
b:nacht	LKGMDe
b:nachzahlung	b:FLKK
b:nacimiento	KLIMKa
b:nada	.gYN5>
b:name	;<K<mF
b:named	iMJL;;
b:namely	eNLNG=
b:namur	DH;MEk
b:nata	FFBIAh
b:national	AL?MFf
b:nato	GHFLAf
b:nature	DJFLGe
b:nd	RY7FFM
b:ne	?FUKB^
b:near	BM5:[_
b:nearly	=I_MKN
b:need	QFLWV@
b:neemt	<IJBMa
b:neft	BMLNJa
b:neighbour	<K<H?l
b:nel	UCWG<O
b:nella	@HEG=k
b:net	f73@8D
b:nets	UH4J9X
b:netto	S1;@9[
b:neu	DTUE>R
b:neue	X<U8DU
b:neuen	B_^P>7
b:neuer	KYDJ;a
b:new	5ZI?Eb
b:ni	@JaC;T
b:niet	KC;a:a
b:nieuwe	'^@RUO
b:nieuwjaarsborrel	JJ?Aj9
b:night	K=BAeH
b:niks	<:>:4o
b:nine	EE;JAe
b:niño	@KQH[M
b:no	;B?aNc
b:noch	S@c3DJ
b:nog	<OGYYL
b:noi	G[2].Y
b:noleggio	DXaGH=
b:nominat	=FINJf
b:nomination	4I9=dI
b:non	W8Qk5:
b:none	>H=MHh
b:nonostante	@HFKEf
b:nord	NMGNLa
b:normal	GaPE0Z
b:normally	:L7H;k
b:nos	,HTM@c
b:nosotro	4EMK2i
b:nostro	ZK=aV=
b:not	I;UJJV
b:nota	6Z=F:c
b:note	Q59U:b
b:noth	AJ=@%o
b:notic	>G_K<V
b:notice	8>5uGY
b:notificato	DD>FUa
b:notre	X:X>EQ
b:nous	XL:^SB
b:nouveau	GW7P7^
b:nouvell	<>B^:]
b:nov	DKBNNg
b:november	8@CNGl
b:novembre	6<>EYj
b:now	[8R>>N
b:nr	6>]J@W
b:nuestra	YB;E9b
b:nuestro	9CiZA:
b:nueva	NSJ?US
b:nuevo	9<*=fQ
b:nulla	IND;9a
b:number	W9A:gE
b:numero	39a?+W
b:nummer	@H3GSc
b:numéro	9<j=7B
b:nuova	9;UA2e
b:nuovo	OK2Z7c
b:nur	E@Jc=U
b:nurse	;LHACe
b:ny	fCNOL;
b:nächste	CBY3SO
b:nächster	8W@YVI
b:né	HH>YF[
b:née	IJFLGf
b:número	S]NGX:
b:o	_::q@A
b:obermoser	Ma6A6M
b:objection	-H6:z1
b:objet	ZHI@FS
b:obra	2CL@He
b:oder	aL?aU8
b:off	LQPa8M
b:offence	(C2E;|
b:offer	1D2ASr
b:offert	JD@<7e
b:offerte	<?9E>o
b:offic	CNGNJb
b:office	QB8TaO
b:officer	9IKEbP
b:offre	CB<E<i
b:oficina	TF9>0h
b:og	HHELIa
b:oggetto	@DNJZK
b:ogni	8=PB:h
b:ohne	eCNMN=
b:oil	QD?KWT
b:ok	BC<LFk
b:old	1KA>6r
b:oltre	aDGS@E
b:om	&4HaKS
b:once	_Bf>K5
b:one	lENO<B
b:one's	1@[B5a
b:online	Y74G]N
b:only	?>aLPM
b:ons	F<JML]
b:ont	FKSF>]
b:ontvangen	R<8EQ[
b:onze	S:60Ee
b:ook	16VN1l
b:operation	JK?JO_
b:opgehaald	8::C7s
b:opgemaakt	8>9H:s
b:opgezegd	4GMW]G
b:ophalen	FK?;YW
b:opname	ILDNCc
b:opposer	CI8c>S
b:opt	5;2Ze<
b:optician	JNaMAK
b:option	KN=KUZ
b:opvang	:@QHE]
b:opzegg	AH6b8R
b:opzeggen	:DLp&-
b:opération	IFKKIa
b:or	YF?_8Q
b:orario	CI=I7p
b:orchard	NI=KAb
b:order	J[B@0a
b:ordinaria	M@;Fo;
b:ordinarie	j>GLL9
b:ordinary	7E7M@t
b:ordine	AEDIEh
b:ore	4?_a1K
b:original	5D5HSn
b:other	a:U>GK
b:otherwise	Y[SX8;
b:ottobre	<<EMIi
b:ou	]?SVX"
b:oud	IJ?KAg
b:our	LA*CA{
b:out	=QMEIa
b:outage	GK;M<g
b:outside	3GNE/e
b:outstand	aF6KQF
b:ouvert	CGPF<^
b:ouverture	GDALEb
b:overdraft	8AeHEQ
b:overdue	Y><I9]
b:overeenkomst	CDeHDB
b:overmaken	eBKMI>
b:overtime	2F?Fab
b:overzicht	J7GLKj
b:owe	h@1F5K
b:owed	[:7E4Q
b:owing	a?FKFK
b:own	:I<FMh
b:owner	a=/BUJ
b:p	B;FAWa
b:package	TBmE?2
b:paga	[iC1Z*
b:pagabile	f?688F
b:pagada	7?UFAa
b:pagado	H<>EBe
b:pagamenti	TJXK>J
b:pagamento	La183P
b:pagar	^V:88D
b:pagare	jDEX:9
b:pagata	S>I@>Z
b:pagato	D;0=5r
b:page	?>@GaW
b:paghi	fMG@?A
b:pago	SV5@<T
b:pague	p>6=@=
b:paid	XBRE=a
b:paiement	[[5@@K
b:paint	QF:M?_
b:painter	:J6L9o
b:pair	?KHMJc
b:paket	DI]L=L
b:palestra	B@BB=g
b:panel	3AHd3W
b:panne	FL>GBg
b:panto	EE?K6h
b:papel	aKFCZ>
b:paper	1A[7XQ
b:papier	3SME9e
b:par	H^<bCF
b:para	T(,lX@
b:parcel	GE-EJl
b:parcela	SFH^>H
b:parent	T@?HA_
b:parish	WHIH5]
b:part	d>MQ4I
b:parte	5dU@*M
b:partenza	9B>M_O
b:parti	PBMH9X
b:partir	E=OX)a
b:party	9F8@Qf
b:parvenir	aBDRKA
b:pas	RN>KKZ
b:pasa	6N7CYR
b:pasado	a?6GZJ
b:pasaremo	3sFKE.
b:pass	47wH.A
b:passa	WV2@_B
b:passage	@IBMBm
b:passe	4c6FaC
b:passer	fK@B9K
b:passera	6@5ClA
b:passport	*?C?hW
b:passé	0=P@,h
b:past	_AhE<1
b:patente	EBaG8D
b:patiënt	IMGOJd
b:pay	dM=D6W
b:payable	]I1B;S
b:payer	WaMJ3C
b:payez	l>69DA
b:paying	_>;9SJ
b:payment	[]2@4W
b:paynow	YHJK?M
b:paypal	L<IOLa
b:paypoint	fIINJ>
b:payroll	7@ACXm
b:pays	?[1D8a
b:payé	JXPI@Q
b:pec	CGH_@T
b:pedido	GKCM;h
b:pedimo	jHDAa,
b:pedir	=F_K5Q
b:penalty	eF?D?F
b:pencill	:I?KBi
b:pensión	:GINNh
b:people	1FVFDa
b:per	VZPLL@
b:perdu	:E_Gb9
b:periode	<ESP@Z
b:periodo	K<aD@V
b:permanecerá	AMCJCd
b:permanencia	8FsFG-
b:permiso	?IjLE<
b:permission	8IOEQY
b:permit	?FnBN7
b:permitt	7HHK9l
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	aLCZ?=
b:período	aA<GFM
b:peso	:>CJHj
b:pet	??S=Ea
b:petit	ABV<VQ
b:petra	kICG?7
b:peux	kIAD==
b:phone	P?COSS
b:photo	AE6CeK
b:photograph	4L:EnC
b:piano	L[S@-L
b:pick	2W?=]a
b:pidió	<fBIGC
b:pie	bJ@GY?
b:pieza	6<iGEI
b:pileta	=F@HCj
b:pin	E?PHWT
b:piscina	EI?J?i
b:pitch	ZEbG=>
b:pizza	BJALbK
b:pièc	2CaA]>
b:più	B7Q[PL
b:plaat	;]a=4G
b:plac	:?8<Rd
b:place	KLc<NC
b:plan	IDaaP5
b:plann	Aa8=LZ
b:plant	6J>A:m
b:plate	6BTF>_
b:platz	<aUWN9
b:play	LITH9V
b:plaza	2>ZA8a
b:plazo	a'STKC
b:pledge	k@9KB9
b:plein	ICeA?C
b:plek	BNnIB2
b:pls	gHAHM4
b:plumber	IKDI<a
b:plus	PHcYL9
b:pm	M@JXXI
b:podrá	:F:=aS
b:poi	B^;ZCK
b:point	'=9AKq
b:poli	J9]<:Q
b:police	;C]EZE
b:policy	=DbD?Q
b:polizza	W9PBKQ
b:poll	9H:J5q
b:pool	0FU@/b
b:port	GIFK>b
b:portal	9AFRdH
b:portfolio	@BGDS_
b:portion	cL=KAO
b:porto	e?9C=F
b:pos	:FBKCk
b:pose	Z=>I=V
b:possession	8HfH?C
b:possible	bB<^;?
b:post	B=F8Pe
b:postal	BZaKQA
b:postmark	jC5D4G
b:posto	^:iF49
b:posé	>DCMIg
b:pot	NGBJ;c
b:potato	WJGK=V
b:pottery	EJJI=a
b:pound	bJ=@5L
b:pour	aBNaR2
b:power	HBaH/M
b:practice	[CWK9G
b:praxi	AO?H?i
b:pre	,aUE_E
b:precio	%2NG+o
b:preferisce	H?T]AC
b:preghiamo	hICC7I
b:prei	4R07%z
b:preisgarantie	9B]:3Q
b:premie	OX4CBV
b:premier	VY5<7N
b:premio	NH8BBa
b:premis	1El?8B
b:premium	iET=:@
b:première	9fLE8I
b:prend	;DhD<C
b:prepaid	P;RJVN
b:prepar	1E7H@|
b:prescription	AGd@@N
b:present	MLnD89
b:presentar	9I7?bM
b:presente	8>(We[
b:president	?L@LBi
b:pressure	?H:LAk
b:prestado	BE>E^I
b:presupuesto	=I7KBl
b:preventivo	=H>IAl
b:previa	FJBK?d
b:previou	4E-HB}
b:prevista	=FCIMd
b:previsto	0]4CY^
b:prezzo	3RQ8*i
b:pric	0F9B-w
b:price	JT:?Bf
b:prij	0TBQ4g
b:prima	BQCQ8f
b:primary	BLBMFf
b:prime	K^8GHQ
b:primer	4YQ?5a
b:primera	gT=H@7
b:primero	9[[D4O
b:primo	;R[E5R
b:principal	UJ6GZM
b:print	T>B=3a
b:printemp	>I;@Wa
b:prior	aKT?AG
b:pris	=IVEEY
b:private	FKAHBe
b:prix	7@D@Ra
b:prize	5I:I8q
b:pro	k7E<>A
b:process	5C;K@n
b:prochain	>aU=UB
b:prochaine	]J8JC[
b:produc	EFDNJd
b:product	3FjY7;
b:program	DNXH?V
b:programmata	JLDM?e
b:promis	MF5A0a
b:promise	;HfE:G
b:promo	?FHH8a
b:promoción	BH3JBn
b:promotion	EI9LIj
b:pronto	<Y<H_W
b:proof	5I1?q>
b:property	]A3GVZ
b:prossima	EN2@YV
b:prossimo	Rb(9a6
b:prot	GHEOLe
b:protect	5IpC5;
b:protection	D>vF<,
b:protokoll	EIBJ>g
b:prova	@AbF<E
b:provid	cMJNFA
b:provision	aIKNLB
b:provvedere	_KB@=O
b:prueba	A9T>=[
b:préautorisé	6rCLL2
b:prélevé	4uASG*
b:prélevée	9iDKF=
b:prélèvement	aa+HE:
b:présent	cI<TY:
b:prévenez	;L@UY?
b:prévu	NZ2FVG
b:prévue	>C@BPc
b:prêt	>DZFSI
b:próxima	PWC<c>
b:próximo	F_6NQN
b:ps	?EZC:X
b:public	5W:M@l
b:publish	=C;C<j
b:pued	UET7EV
b:puede	X:)Za,
b:pulizia	=A8DSb
b:pune	ELAMEg
b:purch	<MNOOe
b:purchase	@<QD:g
b:put	aJ%MOT
b:può	IB0Pj>
b:páguese	r@59;3
b:póliza	D9Y:8X
b:q	JF9L7g
b:quando	d];>X.
b:quarter	]7@B8Q
b:quarterly	B@]IIS
b:quay	:NBJEc
b:queda	&8U>3s
b:quedará	?CgH??
b:quello	6:X:ST
b:questa	DKAV9[
b:question	4KU>XS
b:questionnaire	:J7As1
b:qui	CJUb0M
b:quien	3?>ULe
b:quiere	9FYZK3
b:quimper	LKCECf
b:quindi	aO[>:9
b:quot	7F@MGm
b:quota	d<<[:A
b:quotation	7L6M?q
b:quote	a=0B;^
b:r	[N9B?T
b:ra	IJDKCc
b:rabi	17S<eE
b:raccomandata	7J7_YI
b:race	XE4J4X
b:railcard	DEkI>7
b:rain	7F;J?n
b:rais	0E@GWk
b:ran	@L1KDo
b:rappel	7@3HVd
b:rata	_a-<2G
b:rate	XNQ@>O
b:raten	aKLNX>
b:rather	SB;_OA
b:rating	YL>MGP
b:rawcliffe	VL<LG^
b:rc	=CXHZO
b:rd	aR3C<I
b:re	J>3CPa
b:reach	O8TNMQ
b:read	6;??c_
b:reader	EXaL?A
b:ready	8O.BRc
b:real	Z>=H[E
b:rebate	LE6G9a
b:rec'd	ADJJGc
b:receipt	LB3DKb
b:receiv	Q>8QMZ
b:recepción	Y?GQb6
b:reception	bLDYCA
b:recevon	eH:MB6
b:recevrez	/BCE:s
b:rechnung	PGAIEa
b:rechnungsdatum	J>CHEa
b:rechnungszeitraum	FLJMJa
b:recibido	8EFLHl
b:recibimo	OD:IYT
b:recibirá	3EGG:p
b:recibo	Sl5=4>
b:reckon	LFNG;Z
b:recommandée	IIaXE?
b:recommend	:FaF5J
b:reconduction	9<0g8V
b:reconduit	<N>P;e
b:reconfirm	<NaIRJ
b:red	:I^Jc:
b:redeem	DEQ=1a
b:redirection	LNcNN?
b:reduc	ZJaKF?
b:reducción	lGAB>9
b:ref	2BQHBd
b:reference	XE6JOQ
b:referencia	aMaLK9
b:refresher	9EaD7W
b:refund	,?0DJ|
b:refusée	Y3>JGa
b:reg	=KCL9s
b:regalo	HLgGD:
b:regel	cFM=Z<
b:register	C5B?iU
b:registrar	WH=GIW
b:registration	^<]@.D
b:registry	MJ=HWU
b:rego	L=gC6F
b:regolamento	IKRE@^
b:rehearsal	OF7FZP
b:reicht	GNXUD@
b:reiseversicherung	EEU?BR
b:rejeté	@EHNMg
b:reken	]P=90Q
b:releas	<B.J8m
b:release	=C?M@k
b:relevé	462=Vk
b:relief	JLeNC?
b:remain	]XW;=>
b:remboursé	?G?@Aj
b:remercion	[KEC[9
b:remettre	uF?<22
b:remi	DC8C<t
b:remind	TLcVK4
b:reminder	,B7JNs
b:remise	9GEBaN
b:remit	]G8F8N
b:remov	9C?H^U
b:remplacement	HIKMCa
b:ren	;BXHDQ
b:rendez	MH;CI[
b:rendre	S829w%
b:rendu	9ACH<r
b:renew	MUUa2A
b:renewal	>Kb_"C
b:renouvellement	7Q9dFJ
b:renovación	&TSb@B
b:rent	g?-;<U
b:renta	?H@A;k
b:rental	<i]EL:
b:rente	<F]KFO
b:renueva	>SGSIU
b:renvoyer	>K<>fB
b:renvoyez	/HXEaF
b:reopen	8H7H:r
b:repa	CIENMg
b:repair	&BH@.k
b:repay	dH=C:G
b:repayment	{4.>/3
b:repeat	BJaK>V
b:replac	2CMD4r
b:replace	aIQF9N
b:replacement	_F?R0P
b:reply	*B>GZa
b:report	C?DDUa
b:reprend	8?ZB7[
b:reprennent	HYDL<Y
b:reprise	EF<C[Q
b:request	V:2RZO
b:requir	T;o1,;
b:reserv	<MJKPY
b:residence	@IaHAN
b:resident	3@WR5U
b:respect	=NaONR
b:rest	j5QA#B
b:resta	L?.a0a
b:restaurant	AMDHCb
b:reste	cRJ_-F
b:resterà	EM=DaD
b:restmüll	@DFNHm
b:resto	w8@E@0
b:result	3BKG0o
b:resumen	BCDLHd
b:retail	DKENIe
b:retir	BK7K>n
b:retirement	>FENJh
b:retiro	>I9[@c
b:retour	?C9WMa
b:retrait	6m5G>K
b:return	><>OZ[
b:rev	9EAK>n
b:revenue	UC>K?S
b:review	"4";Y}
b:revisión	<A3AW]
b:reward	5CaKHQ
b:reye	TA=>UN
b:reçu	<7K]6a
b:reçue	;C3_7e
b:rhône	HIFKHg
b:ricevuta	=X=I=a
b:ricevuto	DE9EAn
b:richiamo	aC=KXD
b:ricordiamo	EKGK?e
b:rien	?bWO6K
b:right	SUG;VO
b:rijbewij	NOiLG6
b:rilasciata	CAVH5a
b:rilasciato	EFKJ;j
b:rimborso	<HHG@f
b:ring	a@)OVC
b:rinnova	@_GGAR
b:rinnovo	8N"fWQ
b:rise	D<;FEn
b:risposta	8N6Va9
b:risulta	LUJE?Z
b:river	<KTLWN
b:rivièr	IKALHa
b:road	B@U@JU
b:roam	;D=LHm
b:rogamo	}C>6J(
b:roll	8B1CXc
b:roma	DJWH>a
b:rond	Sa/91N
b:roof	6AOAFe
b:room	G;S;aJ
b:rosario	;ECMGm
b:rosenmontag	DKDL3n
b:rota	4IEGSa
b:round	R@-DPa
b:row	XITG7I
b:royalty	YH@K?R
b:rozeboom	9BTI=_
b:rs	YP/CDS
b:rt	:FGLGi
b:rue	]J?HDQ
b:rufen	?LUNX>
b:run	M3MBPW
b:rundfunkbeitrag	<IINGk
b:runn	9KRKFa
b:runs	IKUC7X
b:règlement	qQ;996
b:régler	i?>:HE
b:réglez	h>A8<C
b:réglée	?VKIJR
b:réouverture	EGCL9j
b:réservée	DFaD?Q
b:résiliation	?=Oh5=
b:résilier	@LNN?[
b:résiliez	:K>j=>
b:résilié	R:H6=d
b:résultat	=GcD9I
b:révision	:@:FbT
b:rôle	ILJNJa
b:rückgabe	6?2<n?
b:s	T/b>a:
b:s'achève	FFsC@-
b:s'arrête	HIcKE?
b:sa	3?WEaI
b:sabato	69D7eH
b:safe	U@[K;J
b:safety	AJgJB=
b:sagen	4K<aUA
b:said	bE:FJF
b:sail	DBXH9R
b:sailing	FNKMKa
b:saint	JJFMGc
b:saison	;DGC7e
b:sala	AHXH:U
b:salari	@aDNKO
b:salary	?Z*JCc
b:saldare	rDAC=2
b:saldata	GC=IEg
b:saldo	T-M?<a
b:sale	4K"C@~
b:salida	<H5L<u
b:salle	=K<E<n
b:salt	;I=KbR
b:salvo	BG3n;8
b:same	UZ->NZ
b:samedi	IA:=fF
b:sampl	FL@LBf
b:sample	DJ;LY]
b:samstag	WA35RV
b:san	OI=EYN
b:sans	[5aEa2
b:santa	HMBNKd
b:santé	EI4Kag
b:sapin	@KCJUW
b:sarà	=ZJ<IV
b:sat	J:=<gB
b:saturday	[D=?_A
b:sauf	LARi<2
b:save	:H?LDk
b:saver	8HiIA;
b:saving	BbBD9Y
b:saw	7H3KBu
b:say	NaJ][0
b:says	[4V<UB
b:scade	]MW9Y)
b:scadenza	_TUI08
b:scadeva	6B;KBn
b:scaduta	>=BLHp
b:scadute	9FDNLi
b:scaduto	;G;IZ]
b:scaffold	5E9G7r
b:scala	9C2HdJ
b:scale	IK?L@h
b:scan	/A/?_X
b:schedul	Uf2@0?
b:schedule	]3:Fe<
b:scheme	4CQC4k
b:schicken	DKXFa>
b:schilder	GIAE9g
b:schließt	DDm;;5
b:schon	TB<CBa
b:school	?<[FIR
b:schreiben	FL4d9Z
b:schrijven	On/567
b:schutz	DIgJI9
b:sconto	_BYI8C
b:scout	RKLL<Z
b:screen	5EQCaM
b:scritto	7F9GEh
b:scuola	AIUU=V
b:sea	DM>aZB
b:seal	5E[IEO
b:search	>I:J<l
b:season	E7XXER
b:seat	nG7?S=
b:sech	@JdADE
b:second	~:-D%=
b:seconda	X53DVS
b:secondo	dI^G>5
b:secretary	PFJZZ8
b:secretaría	FM?H?c
b:security	CCTI<Y
b:sede	DH<If@
b:sedute	DMDOMe
b:see	f;RD4H
b:seed	OC@G>b
b:seen	KG7C4l
b:segreteria	NE9TRV
b:seguir	8Ib^:8
b:seguro	G04K7l
b:sei	C@;X:c
b:seis	BGbS;C
b:seit	@@1@:{
b:seizoen	SA_Y79
b:selbst	aYW<K>
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	CI<G:e
b:semana	=@2Y2l
b:semester	MD6XXV
b:semestrale	XE<FXI
b:semestre	@Uc8RH
b:senior	[FYH7G
b:sent	A?4FCs
b:senza	_GXLY.
b:sepa	7X<C:Q
b:sera	"bI29l
b:seront	OQI;RR
b:serv	2F-a.n
b:servic	3CTAIa
b:service	H3]DJQ
b:servicio	39V96_
b:servizio	EF8M;f
b:será	2UY9GV
b:session	O;FCVQ
b:set	a.1;7a
b:settl	V?5@(c
b:settle	~B*:"2
b:settlement	s@8B;3
b:setzen	r>@EA0
b:seul	ETbHB=
b:seven	_CFK<O
b:shall	DPY4<Y
b:shar	;?.EWj
b:share	OPSD7V
b:she	+JTOGb
b:shed	0BcHEX
b:sheet	AG9BcR
b:shift	QHYJ:N
b:ship	Z83G>S
b:shipp	FKCNDg
b:shop	P9Z73V
b:short	<MNKD_
b:shot	>G5KWW
b:should	L>?3Ra
b:shout	8J9XaA
b:shown	;=7<Yh
b:shut	T>JC@Y
b:si	]6HVX@
b:siamo	<IHE9h
b:sich	/MSIaS
b:side	1I7H9w
b:sie	^E<QZA
b:siempre	8laF?1
b:sig	9HDKCn
b:sign	D;GJR^
b:signature	/>TAHZ
b:signé	8>W:PX
b:sigue	4DFU^H
b:siguiente	6i0K>U
b:sim	F>IB>f
b:since	)F=GKz
b:sind	L=;@Le
b:sing	?KBKBg
b:singapore	4@9K_L
b:sino	UBeC8;
b:sit	]]:E7[
b:site	aDhGO4
b:sitzung	<EYH;^
b:six	I>?6jJ
b:skip	DAGb>R
b:sleutel	6E<Cn;
b:slip	IAcYa"
b:slot	/G6E^]
b:small	9J4M?s
b:smith	RL@MFX
b:sms	>HC]=S
b:snow	PJ:J:c
b:so	fD[HA:
b:social	3B4HYa
b:sociale	;=CYcD
b:socio	J=16^b
b:sofa	MG>NDh
b:sofern	RKCaBO
b:soin	XEAL?[
b:soit	v>WGM"
b:sola	3d6BCO
b:sold	0E1D-~
b:solde	PFZ?=M
b:soldé	hFJMG;
b:solicitor	.A8F9u
b:solicitud	4DWLQQ
b:sollecito	3@6G5v
b:solo	5LL7cS
b:soluzione	gV?HE>
b:solène	HEKMDd
b:some	PK=LLa
b:someth	7K]GJV
b:somit	DHeFEG
b:somm	AK===j
b:somma	U<<9@^
b:somme	^J45.S
b:sommer	IN;NEi
b:son	d@d4#A
b:sonntag	JG:WXL
b:sono	CZQ@6T
b:sonst	^]<BEG
b:sont	M;A;^P
b:sorry	XC8F8T
b:sort	aI8C7V
b:sortie	6I<G_X
b:sosta	LMIN=f
b:sous	[HKD?V
b:souscrit	MJ=KJe
b:special	8J1IYe
b:spedito	AICG>i
b:speed	KL:KEd
b:spend	)Cg>IM
b:spent	WCiG05
b:spese	:K<RaD
b:splatnosti	dG@E;A
b:split	gGCL[2
b:sport	KHHF;_
b:spot	NM[K@P
b:spread	i>B?TA
b:spring	U<8B?]
b:spätesten	W8@d?K
b:square	LK<H:^
b:staan	^a8FBE
b:staat	BNNF"i
b:staff	2A;>In
b:stage	hJBKE=
b:stairwell	<KNNE_
b:stall	5KOID_
b:stamp	a>aA7<
b:stand	NJO:DY
b:start	Q;<@Nd
b:stata	C>:MDn
b:state	MBXG@R
b:statement	,C5JL~
b:station	3G9CUk
b:stationnement	AGXI?T
b:stato	;<6CUe
b:statt	=aBIZE
b:statu	6FcGCP
b:stay	KOW=0X
b:stefan	GLaM?J
b:steigt	BFCMHd
b:stellen	AF?@fE
b:stellplatz	7Kl>J9
b:step	UG9H^D
b:sticker	98fF9I
b:stijgt	BE7I?m
b:stitch	+=8FaQ
b:stop	I<Zk>?
b:stopp	.:S?=b
b:stoppen	BEFh>A
b:stopt	89eU6B
b:stor	@JWMCZ
b:storage	<AjBW<
b:store	FGYEaB
b:storey	JM=NFe
b:storniert	=G==Ji
b:storten	mFB??5
b:street	,DDFNh
b:strike	8C6KEu
b:string	9IVI_F
b:strom	<J=KBj
b:student	<:aA,]
b:study	INeME=
b:stuur	TH8Vh-
b:su	FV[;LO
b:sua	M;[66]
b:sube	ABDDFi
b:submit	>KACaN
b:submitt	JI9C]N
b:subs	gEVC7=
b:subscription	IahL.=
b:such	TJ9H@_
b:suffit	>I5fR=
b:suite	6@6X>l
b:suivant	9]>JCU
b:suivante	DW5IWU
b:sul	AZ7@UN
b:sulla	1^=5>d
b:sum	lO>A1B
b:summary	7C3JKs
b:summe	UO=DDN
b:summer	P?2F_V
b:summon	<M8JeL
b:sun	9>2E]R
b:sunday	a7+QcG
b:suo	2Sn>T;
b:supper	8G:IOl
b:supplier	LK<F9a
b:supply	1D1H9z
b:support	?DgJ;A
b:sur	MXF8RQ
b:surcharge	cF9I;F
b:sure	kJ?H5>
b:surgery	YI8H.b
b:survey	BH=IaR
b:sus	:C6YdF
b:suscripción	9=Db=T
b:suspendu	<JRHGY
b:swap	SG8JaB
b:sweep	7Fd?<L
b:swept	4H=MDu
b:swim	DMQI?X
b:swimm	AJFI7d
b:switch	"2NeMV
b:sábado	@@:FaL
b:t	T6PVLJ
b:ta	=YYFY@
b:tab	hJDM@;
b:tabl	KMaNKB
b:table	KG5A]Q
b:tablet	?GaL^7
b:tag	"^L[a;
b:tage	<GeK<@
b:tagen	NH8EC^
b:tagliando	OF;?d6
b:take	cP@GHH
b:taken	JaN=BO
b:taking	a<5GaG
b:talk	1DNE9m
b:taller	aC4BOP
b:tank	WDcFM9
b:tap	YI=JTL
b:tard	T>DTUH
b:tardar	[;6ZM@
b:tarde	V5K_V8
b:tardi	H<8^WG
b:tarif	LN<=6h
b:tarifa	CA<ECh
b:tariff	:>gH=C
b:tarihi	eB5F<@
b:tarjeta	NVTD%O
b:tarn	=ICMaF
b:tas	KNIOFb
b:tasa	^D?LJP
b:tasker	<GFGVe
b:tasso	:EiHG<
b:taux	6GdHGE
b:tax	YCW:9P
b:taxi	QF[I6N
b:tb	=GaIIa
b:te	ZD)HI]
b:tea	FE<HZV
b:teacher	7ISDRW
b:team	NCT?^E
b:teatro	KLFK=g
b:technician	<I;IPa
b:technicien	>B5E^O
b:tecnico	AB=Fg?
b:tegen	n?L8L<
b:teil	j>9a86
b:teilbetrag	PIBF@P
b:teilen	U>POaC
b:telefonata	?XWQ@H
b:telefoontje	AI__87
b:telephone	JC9C>a
b:tell	"L7_i:
b:teléfono	0EJYXH
b:tempo	ZC@9PO
b:temporada	7FLE4b
b:temporary	3IbE6J
b:ten	Q:OTGR
b:tenancy	7BZEAR
b:tenant	5=>7e^
b:tenant's	=G^I@O
b:tenga	<D3?dR
b:tengo	AIhA=>
b:tenth	jB8F9B
b:tenzij	RJ:h@4
b:term	T>d?3J
b:terme	;<nA99
b:termijn	bYA>8D
b:termin	l5=7H@
b:termina	F(h7HE
b:terminan	AUbF@>
b:terminat	3BsA4:
b:terminate	=EkW<;
b:termine	^.eLD9
b:terrace	@H>LYR
b:terrier	>JKNMc
b:terug	-Y18jB
b:teruggaaf	0GMNNo
b:tessera	:CgCB@
b:test	%<BEVh
b:tetanu	AKZJ=a
b:text	,EPS^I
b:thank	N>;I;c
b:that's	fP^J@/
b:their	HD+Ea[
b:them	J7VRRH
b:then	M,ITRY
b:there	B=K>?i
b:there's	G@:I;f
b:therefore	b;SHCF
b:these	a9bIA8
b:they	?<h>LB
b:they'll	7FLKo/
b:they're	eGTI^3
b:thing	8[OEe=
b:think	;L<>q?
b:third	mD0ER6
b:thirty	^EaI:=
b:those	c;P7>G
b:three	d1L=,O
b:through	K,mF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	:D9D^V
b:thur	E=M@TS
b:thursday	X9;Sc?
b:ti	QUC@[E
b:tick	[I8D]H
b:ticket	/:V3eL
b:tiempo	fJ8d-+
b:tien	2^_R0?
b:tiendra	FF>J>g
b:tient	=L=C@j
b:tier	Ga;F;Q
b:tijdvak	JN:NJj
b:til	8KaKBT
b:tiling	O>8NLY
b:till	K<Z65Y
b:time	hQ8JCI
b:timetable	9H4B=q
b:tip	AHPH=Z
b:title	;J9I1z
b:titre	CENE@_
b:today	MDSB7Z
b:todo	Z>67/a
b:together	XRaL<8
b:told	9H3UMp
b:toll	;YPCWO
b:tom	?JOJ9^
b:ton	1H8:Wl
b:too	MA;GaM
b:took	3D[J:c
b:top	ObC@0O
b:tope	f74W5A
b:tot	C:aILR
b:total	OSU>>N
b:totale	IbCGGF
b:tour	,E-F6{
b:tous	=DaHUH
b:tout	HAi=T:
b:toute	K?G>?c
b:toward	.YW@dG
b:town	NC8IEa
b:trabajo	<BYHBX
b:trade	@H^B<Q
b:traer	aHABZ9
b:train	:BYA._
b:tram	=KOJ<a
b:tran	<IAMGh
b:tranche	h@4C8C
b:transaction	FC:H9i
b:transfer	I;YEDY
b:transferencia	Q+6:8_
b:transferr	9?CNKj
b:travaux	TE=J>[
b:travel	;Ag=KK
b:tre	U<g?O>
b:treasurer	a@JD2N
b:treat	0IKE?h
b:treatment	/ALB]V
b:tree	5?;HVa
b:tregear	AEKMHa
b:tres	R6C;^M
b:trial	T=Q@7S
b:tried	;BKNJm
b:trim	FKKNGa
b:trimestre	MNG:RV
b:trip	3=aAAX
b:troi	BUWA?Z
b:trotz	KMFMLa
b:truck	9J8I@k
b:trust	IIbL?G
b:truste	aMFM=N
b:try	b76G:P
b:ttc	9^=EJW
b:tu	O]d1C<
b:tue	9D7G_N
b:tues	bC6EVE
b:tuesday	F2CMaQ
b:tuition	pEFJ?6
b:tun	7^OPNN
b:tuo	5XXUKE
b:turn	W6Rc-G
b:turno	6<MC2k
b:tussen	7<2>Z_
b:tv	ZH<H<_
b:twee	gWKD98
b:tweede	ZQ:C0Z
b:twelve	5EePAI
b:twice	8GGNIl
b:type	9><JGm
b:tyre	=KJKB_
b:técnico	=B>Gh=
b:término	;B{;5*
b:u	X@GRWG
b:ue	?F^K@H
b:ufficio	6GTaUA
b:uhr	5AH?T^
b:uit	(6^UMJ
b:uitbetaald	?H>HDh
b:uitbetal	268B>v
b:uiterlijk	e/;YZ6
b:uiterste	c*7b5>
b:ultimo	_HIJ+L
b:um	YC8eR1
b:un	a<?bHF
b:una	QNGf@F
b:under	WKSY,I
b:une	6VOKNW
b:unica	i?<G=L
b:uniform	NH?DHY
b:union	G;QKG^
b:unit	>9a?IR
b:university	:FaK=L
b:unles	hJ7yI"
b:unpaid	b21A5S
b:uns	AJT_]3
b:unser	7>S8M_
b:unsere	6C4FNn
b:unserer	MKa<9W
b:unterricht	aC;F^>
b:unterrichtsvertrag	<De=@K
b:untersuchung	<MDKAl
b:until	?=cBBU
b:updat	7EYB@a
b:update	H8)BRb
b:upi	FJAKDb
b:upload	1J3BwA
b:upon	[LZMJ@
b:upper	EH@LBi
b:upto	d;YE6B
b:ur	HBmB;D
b:uren	DGiJC:
b:us	L<L]aC
b:usage	FNAMGg
b:usd	V?SE;Q
b:use	>7o*KE
b:used	"?j>)]
b:using	9BbA<S
b:uso	7I^CEW
b:usted	h):BJW
b:usual	d;@MFN
b:utiliser	:M[?TA
b:utrecht	FF;KCi
b:uur	NGjY]&
b:uw	&CaHaS
b:v	D=RAUS
b:va	N8YQa:
b:vacacion	6BSE0b
b:vacanc	aK?Y7T
b:vaccin	8FVK_K
b:vaccination	4BTDl:
b:val	FIDNCg
b:valable	2=a;JQ
b:vale	'?a/YI
b:valeur	9^IJHJ
b:valid	:@TAD]
b:valida	VXa@6<
b:validity	=?b?KD
b:validità	>Ch<B?
b:validité	>DfEA@
b:valido	NCaB;E
b:valt	:B^C@S
b:valuation	8G7I^S
b:value	2<IB^a
b:valuta	@_4>8Z
b:van	?EW>M]
b:vanaf	*OG:Am
b:vast	;A_SWD
b:vat	P]7HEN
b:vece	S>FMEW
b:vehicle	9@fGND
b:vence	_LV:3;
b:vencida	7ABNJj
b:vencimento	TX6EHK
b:vencimiento	YQX9O7
b:venció	GD9KEi
b:vencía	>BENKi
b:vendredi	O;QXQI
b:ventanilla	fE]9=4
b:vente	KMKM;g
b:verbale	?KDFOc
b:verfällt	3>tH>-
b:vergader	<ECJ:m
b:verlengd	B>FQDc
b:verlengen	?D;fQ?
b:verliert	IHiKE6
b:verloopt	56aB4L
b:verlängert	7TMK3a
b:verlängerung	CD5ZSW
b:verrà	1lA@R>
b:vers	969GSf
b:versamento	U9=A@U
b:versammlung	BJ>LIg
b:versare	hA;A=B
b:versato	U<=?7[
b:versement	QAI@2a
b:verser	z69>4-
b:versicherungsteuer	?LLOPb
b:version	C>IE<d
b:versé	?U3>8c
b:vertrag	B>VDGX
b:vertragsbeginn	FB5>Gp
b:vertragsende	=:c]95
b:vervaldag	c^,:0G
b:vervaldata	aDFNLD
b:vervaldatum	V[R=99
b:vervallen	.;UD7U
b:vervalt	N6sE83
b:verwacht	YA@LBZ
b:verwachten	k<FGa+
b:very	[F9Hb5
b:verzeker	R9KM>W
b:verzonden	;C:I;v
b:veuillez	QHCA]8
b:vi	b?0A-_
b:via	@S?TMZ
b:viene	ORQ3_H
b:vient	=FZFCP
b:vier	MHS[F:
b:viern	bC4aW2
b:view	<LDJTa
b:vigencia	]:a@9E
b:vigente	=GdA;D
b:vigor	6AWF4a
b:vigore	EH<F<h
b:vigueur	TEOF=Y
b:village	7I[J^A
b:vindt	A]=JER
b:virement	F2>:=i
b:viré	D5LNLl
b:visa	LRA<1b
b:visit	;:LATa
b:visita	7?H@[T
b:visite	5CU<OV
b:visitor	GLdMH?
b:vivienda	?FUIDU
b:void	+?g=eA
b:voldaan	58AHCp
b:voldoen	aA<E@G
b:volgende	XR4?FT
b:voluntario	a<3DCN
b:vom	:BCFLq
b:von	GHWF:^
b:voor	GJ;STX
b:voorwaarden	GI=K?i
b:vor	[>KA.Z
b:vorau	SEAF?S
b:voraussichtlich	8>YH9Y
b:vorauszahlungen	y:FEE(
b:vorige	==DGFe
b:vorstand	DF>G]S
b:vos	PXY3VC
b:vostro	8HbJ?Y
b:vote	&H8=qW
b:votre	:TYILM
b:voucher	?F5F_d
b:vouloir	aMDHIF
b:vous	>C7QOi
b:voyage	=AaG6I
b:vr	BAH>M^
b:vraag	=HB9hC
b:vragen	]@ILBL
b:vrij	FN<I=i
b:vrijdag	Q4U<d:
b:vto	k2XIB4
b:vuelta	9I5C[[
b:vuelve	F@@LFe
b:vuole	UHRj10
b:válida	8Dd@>G
b:válido	?La=<L
b:véhicule	PLC?aD
b:vóór	V0FSc;
b:vôtre	CKhH>@
b:w	A=RDaJ
b:wage	UM2EUO
b:wait	RG:BF^
b:walk	6GVH7_
b:wallet	^;GA=X
b:want	c;?GZ<
b:war	PA9ANa
b:ward	=E9L?p
b:warehouse	CKGNFd
b:warranty	1BcC/H
b:wartung	9B]ISJ
b:was	"C-FG~
b:wash	=HTK:c
b:wasser	Z57G;b
b:waste	L?EI@b
b:watch	.XP=4]
b:water	POOA>X
b:wattle	FM:LBf
b:way	9_3:S_
b:we	TW7R6a
b:we'd	aG3SJN
b:we'll	Sc2;JP
b:we're	S;E@TT
b:we've	B8ZIPR
b:web	BH@S^J
b:website	B@dFT?
b:wed	T:-?_I
b:wedd	LC6GO]
b:wednesday	O?.H]S
b:weds	ZCCL_@
b:weekend	1E1=6z
b:weer	CBQOd8
b:wegen	>G?J>r
b:weight	>KELBg
b:weiter	IaIP?I
b:weken	BFBI;h
b:wel	GEbP.L
b:welcome	8I/G[^
b:well	;ZVGJQ
b:wenn	g<Ja1.
b:went	5>0J>w
b:werden	N^+:+T
b:were	;E9H4x
b:wertstellung	CBCJEg
b:wet	>G?I9l
b:weten	:EWWP=
b:wettelijke	<EgLEB
b:what	Tl&FX8
b:what's	eB>IO>
b:when	zO-<@<
b:where	8IaH7Y
b:while	9LSIAZ
b:whitlock	@FCNLi
b:whole	HGLT8a
b:whose	qKDJA/
b:wi	GK@LHd
b:wie	aPLZG=
b:wieder	6C3D^R
b:wien	BH5J[W
b:wil	WG6d7A
b:will	?ZV>;_
b:wilt	QG;=d:
b:wind	7JaF?K
b:window	OBSF7X
b:windscreen	TIgMB9
b:winter	U?;CPW
b:wiped	6CbL@G
b:wir	OjGCQ@
b:wird	In<62M
b:wish	VKZaM/
b:with	^NS>PA
b:withdraw	@80Er?
b:withdrawal	^b3@Z/
b:withdrawn	>?[I<W
b:withhold	HNVK<Z
b:within	H@4?Oa
b:without	X:3;gL
b:witnes	=L@MEj
b:wo	8D8=WZ
b:wochen	_G_V=)
b:woensdag	=GNXWF
b:won	?KFNEi
b:won't	G6Q8*c
b:worden	ZV=CWB
b:wordt	Rb,OAS
b:work	0>a;@a
b:workshop	;J@K?i
b:world	DL?H<f
b:would	f>>?IJ
b:writ	4KC_b7
b:write	*I7gY;
b:written	H<BaJU
b:wrong	1L:EoM
b:wrote	7H:LBu
b:wurde	0=GA4t
b:wyke	KIEMId
b:wäre	R<2C?h
b:würden	EHLKLa
b:x	K@SH:Z
b:ya	588R>q
b:yann	LLGNIa
b:yard	?J6MPi
b:year	LMYM<N
b:yearly	INMQ9X
b:yellow	9LaDXE
b:yes	7FL1U[
b:yet	<FPZ>T
b:york	fCNOL;
b:you	O@_FHT
b:you'd	^B3VJG
b:you'll	1<[6/q
b:you're	^PX-Z8
b:you've	VQ@HaC
b:your	DHkDKL
b:yourself	aE:B^8
b:yr	LLjBM4
b:za	B=6=]U
b:zaal	IG>Kg<
b:zahlbar	^U1:6I
b:zahlen	[?9>7Z
b:zahlung	V<:<6_
b:zahlungseingang	F<EFAa
b:zahlungsfrist	_?HKKF
b:zahlungsziel	c-:A:E
b:zaragoza	?D<K<m
b:zaterdag	T=97dA
b:ze	?Z]Pa,
b:zeg	?H=f6Q
b:zeggen	PD8e6D
b:zeit	UHYF@J
b:zeitraum	W?0GAc
b:zelf	g6G;h(
b:zero	[IaL@?
b:zes	BB4G:p
b:zgraggen	INaMFC
b:ziehen	Mk?C:0
b:zijn	S9(SXO
b:zimmer	BJINFf
b:zinsen	9J=?<n
b:zit	?Bf5SC
b:zo	=>@<SZ
b:zoal	8aeJA/
b:zona	AKHLDi
b:zondag	7AGae5
b:zone	AEdC2P
b:zorg	iBFA9B
b:zou	[J9GEY
b:zu	r;9B+L
b:zum	L7OQMV
b:zur	03Q;bJ
b:zurück	@LFI[S
b:zuschlag	@FMLV]
b:zusätzliche	CHINOa
b:zwar	W@LZ4L
b:zwei	k;I?2G
b:zwischen	DK9F:q
b:zwolle	;E=L@l
b:zähler	EIEMCf
b:zählerstand	FM=DbS
b:{x}	LEgDOM
b:¤	e]<F=R
b:ª	_43BPP
b:º	Va-BZB
b:à	TDUUZ;
b:ça	cRZDB4
b:è	ODV<aA
b:échue	D9AIHi
b:échéance	SYW;7A
b:écrit	AL:dS<
b:écrivez	6HWUY1
b:édité	>?9HBm
b:élève	9G[F=c
b:émis	DKFNHi
b:émise	=HCMIn
b:énergie	HFCKGk
b:établi	BF=K[Q
b:était	/E:FBt
b:été	96.R;{
b:één	_E_ME<
b:être	IA;LdO
b:última	.XG2N^
b:último	OF9^.Z
b:über	7J]>1W
b:übergabe	7D:J8r
b:überweisen	_8?92Y
b:überweist	cMKDFE
b:überweisung	E<:;1i
b:überwiesen	8<AKKn
b:übrigen	5?E=]V
b:जन	CLKMKa
b:त	eGAID?
b:थ	eGBID>
b:द	ZC>G?L
b:म	CLKMKa
bb:# #	FPNK<_
bb:# %	B>c;-X
bb:# .	WeGDN<
bb:# :	WLsW9/
bb:# ;	HDWK@X
bb:# a	XR^;U7
bb:# abc	<EZJFM
bb:# al	+:#>jO
bb:# am	L6aAX@
bb:# and	WK=EIV
bb:# ante	lG8J2;
bb:# are	PJgK@:
bb:# at	XDQI@M
bb:# au	?G9JGm
bb:# avant	FI:iI:
bb:# b	#?cB[B
bb:# back	=F=A1o
bb:# becom	eMNOM<
bb:# before	_D)=XJ
bb:# bill	7JaKLN
bb:# bis	1H2?Hv
bb:# by	{J2K89
bb:# c	/ESJ=[
bb:# cad	CIKMNa
bb:# can	ONeKH7
bb:# card	;=TGK^
bb:# cash	>FLNNd
bb:# charg	/GDKMi
bb:# come	X^7KKB
bb:# con	X:7KE_
bb:# credit	=IGNLh
bb:# d	DIIKMa
bb:# dal	CKIONc
bb:# das	GKgIJ<
bb:# date	>H6JAw
bb:# dated	8MMNMj
bb:# datum	<L?M@o
bb:# days	^:XHR=
bb:# de	DWBA:^
bb:# del	0SXVCU
bb:# delinquent	aFLOMA
bb:# di	8F>acC
bb:# dollar	hJ1E0O
bb:# du	DGDNMn
bb:# due	[;=HVI
bb:# días	8CnXC1
bb:# e	b)0FSK
bb:# each	RVEJ@N
bb:# el	?lQI7K
bb:# en	==H6+u
bb:# ends	BMhLL:
bb:# entro	ZA<AVI
bb:# er	^N<FDG
bb:# et	@GNLSW
bb:# eur	rV%@1:
bb:# euro	Wa/22[
bb:# expir	:FaKHH
bb:# f	aHPI=I
bb:# fall	T@XIJH
bb:# fecha	9ZFLC]
bb:# fino	bK:HCH
bb:# first	9HHLKb
bb:# for	Y6MA0X
bb:# from	Z[H=;B
bb:# gb	@B]IAM
bb:# giorni	R7Z@7M
bb:# goes	Ga1JEZ
bb:# h	VAaE"Q
bb:# has	aI6G9Q
bb:# hasta	VK9ZAP
bb:# hrs	9E^I]D
bb:# if	_G@R/O
bb:# il	2[LI[F
bb:# in	Fa2GTT
bb:# is	yJGE32
bb:# issu	8LQNFg
bb:# ist	9MTLe<
bb:# jahre	?HaGDH
bb:# kg	UA9H?X
bb:# km	=LELCk
bb:# kr	[H;JAI
bb:# ksh	kB<LL7
bb:# kwh	=I=LIj
bb:# kč	dE@J@@
bb:# l	NF:J;d
bb:# last	QG0HdE
bb:# le	Q;NJ@Y
bb:# leav	^VZDG2
bb:# left	LFaL?B
bb:# lessen	>LGNDf
bb:# litr	FNIODa
bb:# maanden	;OnH>6
bb:# mese	<3qDG5
bb:# mesi	@>OJ?a
bb:# minut	CNENHc
bb:# mo	AGALHh
bb:# mois	==^=YF
bb:# monate	?E^[B=
bb:# month	A,b?9U
bb:# must	YH:W-Q
bb:# nd	Q[>G:M
bb:# niet	aLD?KH
bb:# no	aE=;@Z
bb:# of	LSTE8S
bb:# off	XC4G@[
bb:# on	]mBDG:
bb:# ontvangen	BJMOOa
bb:# op	DR2<D]
bb:# order	<JBOIk
bb:# p	FC_E=O
bb:# paid	@B3KGj
bb:# parte	;^BMGO
bb:# payable	I==FFa
bb:# payment	o;MNK8
bb:# per	O1RI@X
bb:# pm	O@MYZD
bb:# q	BMFOKd
bb:# r	>HSMLW
bb:# reach	BDUHCb
bb:# receiv	/GIMJt
bb:# reduc	aNOOOA
bb:# reward	<IeNN<
bb:# s	T@1EWS
bb:# sat	SH@N=X
bb:# scad	d<[NN6
bb:# scade	N:GMa8
bb:# scadenza	i,MLMA
bb:# scaduta	AFKONd
bb:# se	EaDH9T
bb:# shall	CCDIId
bb:# should	?G<LV^
bb:# so	M^SE6E
bb:# st	WT9H]A
bb:# staat	=HYJFa
bb:# stand	RM8OE^
bb:# start	aJaNG<
bb:# tage	<GeK<@
bb:# tagen	PI9EDa
bb:# taken	2:^NK]
bb:# th	KU)HG_
bb:# that	/DIMFu
bb:# the	X=NK]C
bb:# this	;JAMIg
bb:# through	_H6I?J
bb:# till	:H;MGj
bb:# to	sD"BDG
bb:# tot	EM:Z_G
bb:# uhr	9ELD)l
bb:# uiterlijk	d;FE>G
bb:# until	AF1MBm
bb:# up	hL@KE:
bb:# uur	;JeYY0
bb:# van	GLIOLc
bb:# vence	c;KMJ?
bb:# vervallen	?FgKG>
bb:# vom	@KEMIn
bb:# vóór	;EIKEh
bb:# was	J4=MGf
bb:# week	MFKIbG
bb:# were	.IMMIt
bb:# which	HW;KA[
bb:# will	OTGF<U
bb:# wird	5[PFEL
bb:# with	IiKJA?
bb:# within	ALBMCc
bb:# wordt	r3HLJ.
bb:# x	<DUKEW
bb:# y	TWIE>O
bb:# year	#?b@1S
bb:# your	BLgNM@
bb:# yr	55oI56
bb:# zahlbar	sFLNN.
bb:# {x}	cAXD0@
bb:# ¤	aT@>6Q
bb:# ª	Y6>HSP
bb:# º	Z^.C[6
bb:# à	MBdC6C
bb:# è	FCJNLa
bb:# échéance	_@IKLA
bb:% #	8a5NLc
bb:% by	fLKOL<
bb:% off	>E7I@o
bb:% until	8KpNM4
bb:. :	CMJMLb
bb:. bis	*C*H[l
bb:. by	^M?N^8
bb:. date	BJBNGg
bb:. on	TGeI:>
bb:. {x}	=CSI:^
bb:. ¤	[_9IEA
bb:: #	PIRI7U
bb:: a	[G<MJJ
bb:: am	ELFI;h
bb:: between	HKGObD
bb:: bis	UJGB2b
bb:: bonifico	a:BLEG
bb:: dal	Z;LDd<
bb:: das	8Fj7[:
bb:: de	MW8?B]
bb:: del	Q?VG6O
bb:: der	>AQB:a
bb:: desde	^G4JCT
bb:: die	YE^;V<
bb:: du	BDaJ8H
bb:: due	sD=NW(
bb:: el	1lBC9F
bb:: from	?I^KEI
bb:: hasta	SAV[T8
bb:: il	=EZGj5
bb:: in	R?[H6M
bb:: invoice	5MMOJm
bb:: it	COgNH9
bb:: la	VaYF6;
bb:: last	7HPIEf
bb:: le	SaWIY5
bb:: mr	IMGN?b
bb:: no	FJ7?2k
bb:: on	9E;NIq
bb:: r	kGJOJ7
bb:: samstag	:D;AFe
bb:: saturday	5E=JR[
bb:: su	GKcNKA
bb:: the	L]@B.U
bb:: thursday	=LBKVR
bb:: tuesday	aIELLB
bb:: vendredi	?KA_OI
bb:: votre	5>V]=Z
bb:: we	CTIG9a
bb:: you	kCZ;+6
bb:: your	cReDK*
bb:: {x}	L<eFKF
bb:: ¤	eK/F=J
bb:: à	<K:ScH
bb:; #	aGZM;9
bb:; el	8a6:3Y
bb:; the	[:_D4F
bb:; we	R?8a<T
bb:; your	DJ<M]S
bb:a #	P@h?M=
bb:a .	LDOL?W
bb:a c	b@?MFD
bb:a card	sC@;6>
bb:a check	kG88,N
bb:a cheque	jGBF2E
bb:a copy	;MUJi5
bb:a cuenta	8FOOOh
bb:a fine	UODJZ@
bb:a head	fI=KFF
bb:a iss	@MXNDM
bb:a la	]JEZP<
bb:a m	9HaE;M
bb:a member	TL_G=D
bb:a más	[;6ZM@
bb:a new	G9^?4S
bb:a pagar	n8CBA8
bb:a partir	AGUG@[
bb:a payment	p=GKD5
bb:a rata	[ZCH;B
bb:a su	7eWF@B
bb:a tu	C^7J^O
bb:a week	cBILHA
bb:a year	:_SZF;
bb:a {x}	_DCX;J
bb:a ¤	Z9EJKS
bb:a été	A74B@y
bb:aan de	V?;GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	>?T9AY
bb:ab :	3k_H;4
bb:ab am	_KNMN9
bb:ab dem	81-E>~
bb:ab {x}	Z?:I[T
bb:abbuchung :	Pa?GB8
bb:abc #	<EZJFM
bb:ablauf :	@HpMF1
bb:able to	UL]D9D
bb:abo bis	MOi7JF
bb:abo läuft	NNeHM;
bb:abonnement est	>?]:GY
bb:abonnement se	EHR?KW
bb:abono en	C@DMIg
bb:about our	DLAHbD
bb:about the	6JDK^W
bb:abre el	7DWJAV
bb:abrechnungszeitraum :	DM?MFj
bb:abrechnungszeitraum {x}	GNAKLb
bb:abzug bis	aNLJKB
bb:acaba el	R9s>1-
bb:accept it	SN:Hi7
bb:acconto versato	BHMNMa
bb:account #	8;JMMn
bb:account :	,:8IXn
bb:account and	;hBMJ?
bb:account are	6@JKaX
bb:account before	RIB]8V
bb:account by	W8SN"Z
bb:account ending	GT?MMY
bb:account for	P=<J?c
bb:account no	?NJVK_
bb:account number	bLJOI?
bb:account on	ZW-N?L
bb:account to	bC>ICI
bb:account up	cM@KCK
bb:ach deposit	7KOOPi
bb:acheté le	JLGOLa
bb:actual read	JMIOIa
bb:addebitata il	AR@LCZ
bb:addebito il	CjFNN5
bb:addebito in	@QHLKV
bb:added to	DX?NIY
bb:advance charge	CKNNNb
bb:af op	0Wl;->
bb:after the	KD@HYV
bb:again by	=HALSc
bb:again from	IMHM>g
bb:again on	YEQF"U
bb:agreement come	LNiML7
bb:agreement dated	IN<JKk
bb:agreement is	DLIJHa
bb:agreement sign	?J>KGd
bb:agreement you	4KYLFX
bb:ahead of	]IAM@L
bb:aid certificate	KN@OaV
bb:al più	H<:YYK
bb:al {x}	<C4=8x
bb:alla maestra	RK=B]:
bb:alle ore	LMnLJ3
bb:allow until	9K:LEk
bb:als u	MKZa93
bb:also bis	WJcQ91
bb:am :	D;kI(D
bb:am mittwoch	=H=DMa
bb:am samstag	aKFKg0
bb:am {x}	bJ"?aL
bb:amount due	V<DIAR
bb:amount on	dHGMM>
bb:an der	CIHKBf
bb:an die	cDCHZ>
bb:an end	;I[ICM
bb:ancora fino	=J^?UB
bb:and #	9E6M@r
bb:and a	7H5GLm
bb:and come	ZHbL>D
bb:and content	EJ6LHm
bb:and ending	@MjNM8
bb:and ends	GLaNKB
bb:and is	p=NJa)
bb:and it	YJEI8X
bb:and let	9OLMgD
bb:and no	hLX?>1
bb:and on	eDQKF;
bb:and pay	eB;J<E
bb:and reopen	DMENDj
bb:and return	>LZ?MS
bb:and runs	JMpNJ2
bb:and send	4L=Ju/
bb:and should	LK:K8h
bb:and the	T5aC^:
bb:and then	bKJOMG
bb:and we'll	Q99LaM
bb:and will	);X>8g
bb:and you	UKPH7O
bb:and ¤	^WTKJ7
bb:anfrage vom	MOHOIa
bb:annual meet	:JFK&y
bb:annuelle :	>XQH]I
bb:annulée le	DLCEJd
bb:another #	?JTH:_
bb:ante de	U[Od:.
bb:ante del	_"HRe4
bb:any branch	]J:JY?
bb:any day	QI7I3g
bb:any time	YG6^FM
bb:anyone who	MMGL@]
bb:anzahlung #	MLKH?[
bb:appear on	<LGL<k
bb:appli from	JL>NLc
bb:appli until	AMgJC=
bb:apply from	KL@NGi
bb:apply to	;M@LCl
bb:appointment is	MMGOg8
bb:appointment on	IM@NRW
bb:apr jun	lGFIC4
bb:aprè le	<>mP49
bb:are #	gMGNH?
bb:are back	BOLOGd
bb:are clos	;M=LGn
bb:are due	ZC4J^@
bb:are in	>KKL3j
bb:are on	1LRI]J
bb:are open	?N@LaG
bb:are those	JJ@LH^
bb:are to	?L@JT^
bb:are up	PLmMF.
bb:arriv by	TJ@CJU
bb:arriv on	6I<MJs
bb:arrive by	ND)=M_
bb:arrive à	=@bECG
bb:arrêté au	DK;HEh
bb:art .	<CSC_I
bb:as a	EHtHZ'
bb:as at	9E4KEw
bb:as follow	2[HNK[
bb:as from	;>^JJJ
bb:as of	,A=JH~
bb:as on	AJ8NGm
bb:as you	SH[C;J
bb:ask for	MG:DaN
bb:ask us	BOKLaA
bb:asked for	R@3E5]
bb:asked you	:LKNKh
bb:asking for	DMJHBa
bb:at #	VAkCT3
bb:at :	HMHOCc
bb:at any	cE1Ca8
bb:at least	@GUEKX
bb:at mine	?MGLf@
bb:at noon	^IXH5D
bb:at our	4KZFQ[
bb:at the	jRE<U8
bb:at your	O>EFI^
bb:attendiamo il	g@IJJ9
bb:au plus	U@DTUF
bb:auction on	<MGOCh
bb:auf den	<CgS7?
bb:auf ihr	4D=CIn
bb:aura lieu	AaAIPH
bb:aus :	9ECJLk
bb:aus den	LK6JJi
bb:ausgeführt am	?GFNKf
bb:australia day	DMEL>h
bb:auszug aus	ML<KKc
bb:autolettura :	=H7JgA
bb:automatically on	Y9O<JP
bb:autopay schedul	8n@GF6
bb:autumn term	VK^LH@
bb:avant le	V,IU_<
bb:avez jusqu'au	]I5Ja-
bb:avise ante	=K@Kc>
bb:aviso de	A?6X>a
bb:avviso del	FJFKJe
bb:away from	ACAMIk
bb:away on	RAbIE@
bb:b #	KAZGf1
bb:b .	RG^J>C
bb:b f	8CDMHj
bb:baby is	7HCM3o
bb:back at	6JcEUA
bb:back by	=E)L^Z
bb:back for	OLaJ8H
bb:back from	S^=KUA
bb:back in	[ING_;
bb:back on	a9QCLB
bb:back the	DL5BeH
bb:back to	8DA=cV
bb:back with	KL9L_H
bb:baja hasta	FM=Y=V
bb:balance #	I7WJEW
bb:balance as	AFGOOd
bb:balance at	>KHMKe
bb:balance by	a<KMJN
bb:balance due	b4AJ;E
bb:balance is	EaLONB
bb:balance on	(VAMJe
bb:balance ¤	d>JNLC
bb:banco el	Rb:D9C
bb:bank account	5[PLQR
bb:bank as	;gNON;
bb:bank holiday	aC>LEK
bb:bank on	aZ7JB;
bb:bank transfer	FDBK@a
bb:bank will	t8<MJ/
bb:bar erhalten	=LLNLd
bb:basta una	B?YZ@B
bb:be able	UL]D9D
bb:be added	DV<ME^
bb:be back	JG+GOe
bb:be bill	nK>MN/
bb:be cancell	:IeIM@
bb:be charg	Xs"FE2
bb:be clear	lLCKC4
bb:be clos	7ECLEh
bb:be collect	.S:J6d
bb:be credit	S=<LDa
bb:be debit	[Y;LG?
bb:be finish	8KDM<f
bb:be given	fNHNE<
bb:be grateful	fMKLE9
bb:be hand	:F;EgU
bb:be held	:KHN]L
bb:be here	^LBN=R
bb:be in	S:KO7]
bb:be left	]G5MCX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	9J9C=q
bb:be off	5DUE8d
bb:be on	:29EmJ
bb:be out	5GaHGS
bb:be paid	mE"I@K
bb:be post	DL>NFg
bb:be put	O@aH[@
bb:be ready	@G=N]O
bb:be receiv	dJ;AO>
bb:be releas	AGFOHc
bb:be renew	7Ba@AP
bb:be replac	@NaJ<P
bb:be return	;LEJaN
bb:be seen	WNFL>a
bb:be settl	eK5H7I
bb:be shut	?L<NJl
bb:be spent	4KkI8?
bb:be taken	Lj+E[E
bb:be test	LNANHb
bb:be there	WIDK;Z
bb:be used	1EhC2J
bb:be with	KB%aF]
bb:because you	@G8NCm
bb:bedingungen stand	MK:HKf
bb:bedrag staat	;=MMMg
bb:bedrag van	a0KNML
bb:bedrag vóór	QADG@Y
bb:been on	KN;NHg
bb:been paid	JNYI_:
bb:been receiv	jOK]B0
bb:before i	eLLLI;
bb:before it	8LEa>e
bb:before midnight	?KOKBa
bb:before the	oDBW"B
bb:before we	[E=aMA
bb:before you	qI/I6:
bb:before your	gKG]94
bb:before {x}	TL<?GW
bb:befristet bis	<DW>4T
bb:began on	AH6JCp
bb:begin :	GJEK>c
bb:begin on	4DKHgC
bb:beginn {x}	HNcNI>
bb:beginnt am	HK@LJd
bb:begint op	DA@G1q
bb:bei uns	aAaNM.
bb:bei zahlung	hMHFC9
bb:beitrag #	=OGLJc
bb:beitrag für	4JIMJm
bb:beitragsrechnung zur	DJLLHc
bb:bescheid vom	JKGKGa
bb:bestellen sie	<H<:^S
bb:betaal uiterlijk	eLMFB=
bb:betaald op	OB9JJa
bb:betaalt u	[WHJ<H
bb:betalen op	pDKKM0
bb:betalen uiterlijk	bNOMM?
bb:betalen voor	?@FHEe
bb:betrag am	@^HNJI
bb:betrag dankend	E?KML^
bb:betrag nicht	fDHADA
bb:betrag von	4hLMNM
bb:betrag wird	0[JMKM
bb:between {x}	;FKJYU
bb:bezahlt am	;JHNNh
bb:bij de	QQY6a8
bb:bij ons	SKNQ5a
bb:bill :	RX@MFL
bb:bill by	^LEI9I
bb:bill date	>AXGC_
bb:bill for	LNBMKb
bb:bill no	ANMNNd
bb:bill period	3DEHGj
bb:bill to	nJ=KH5
bb:birth date	JMGNKa
bb:bis #	2F.?4{
bb:bis :	]5aV)D
bb:bis einschließlich	QHF_N9
bb:bis freitag	aKC_5A
bb:bis längsten	aD@EBM
bb:bis {x}	E?)a5k
bb:bitte bis	Z@OVR(
bb:bitte zahlen	pMKG<5
bb:bitte überweisen	lLGE;=
bb:bitten um	NJB>a:
bb:bloccato fino	?F7F>o
bb:blood test	FM?Lc=
bb:board meet	JMKN9h
bb:boiler man	=NILZK
bb:bon #	?G8NDp
bb:bond matur	?H_H?G
bb:book #	ELAO?o
bb:book :	CL<N9l
bb:book before	2L@J4q
bb:book by	#JfA6a
bb:book for	MC/JaM
bb:book on	pI6L65
bb:bought on	DGDOOc
bb:box #	0>a?:T
bb:breakdown cover	:GMLL[
bb:brest le	KKDMFb
bb:bring a	KJBG;d
bb:bring this	FL:JEi
bb:brought forward	AEKKEe
bb:buchen den	_PMMN=
bb:buchen ihn	8cMMNC
bb:buchen wir	Z_BFF*
bb:bus pass	CLhMI9
bb:but only	CMcHV?
bb:by #	HAZa^4
bb:by :	d=HR8N
bb:by bank	@JDLCe
bb:by card	<<CJIk
bb:by close	^J5GFN
bb:by direct	/aEI;R
bb:by fri	ZK@WQ<
bb:by itself	9]7LGX
bb:by our	bM>I@F
bb:by paying	qKEF>/
bb:by sat	mNJI<5
bb:by the	W9VO=N
bb:by us	7AWD:b
bb:by you	zC4E.1
bb:by your	1EHNFq
bb:by {x}	OC"OBf
bb:c #	SGeE2?
bb:c c	@^JNLI
bb:cad account	CIKMNa
bb:caduca :	AHfLF<
bb:caduca el	59dD9H
bb:calendar year	aKCL>F
bb:calendrier des	<GFJCj
bb:call for	cZ]D=7
bb:call on	TC5HTZ
bb:call us	IGTWZ.
bb:came on	AMGOKc
bb:can ask	;N@G^P
bb:can be	>=Z9<a
bb:can do	2I8@Nb
bb:can hold	fI7D5Q
bb:can still	>JWILO
bb:can you	XLZ;R,
bb:can't be	8HuL;-
bb:cancel by	9H6f[0
bb:cancel your	?HGGL^
bb:cancele ante	FM@_IF
bb:cancell on	9HFCLf
bb:cancellation until	CG:3aP
bb:car park	KLBM7g
bb:card #	YE.KJ_
bb:card again	e69KIQ
bb:card by	Y,"U=Y
bb:card in	18HHa_
bb:card on	dK+@EM
bb:card payment	GbAKHD
bb:card valid	KJkMK7
bb:card you	9DQJ]N
bb:cargo a	:W?AHV
bb:cargo en	T]ILK5
bb:carri on	YBE@5Z
bb:carta il	Dg9FHB
bb:carte de	CCcI;V
bb:carte le	>d=GJF
bb:cash or	oIJLG3
bb:cash to	VNDM@O
bb:ce lo	ZALJU<
bb:ce montant	]TF??F
bb:cease on	@DaLED
bb:cease to	<JsL>,
bb:cerrada el	JJKNFa
bb:cerrado el	JIDLBb
bb:certificate is	GMaK=H
bb:certificate valid	NOmOM2
bb:cesserà il	@BUE<S
bb:cette somme	aP??<K
bb:chang on	XIYLE@
bb:change on	>JGM<i
bb:change your	7EaBc/
bb:charg for	>KGLLd
bb:charg from	@BGKMj
bb:charg on	Sf9BF6
bb:charg to	Ja2HKK
bb:charg {x}	>ETIJU
bb:charge :	]I6E?R
bb:charge for	aB9JAM
bb:charge of	8;:DAq
bb:charge {x}	6??LKp
bb:che il	EF=L>j
bb:che la	AB5Jm8
bb:check account	7XHOMX
bb:check by	rL>A9-
bb:check date	7I?N?t
bb:check in	UH4LZI
bb:check on	cG9NGE
bb:check out	.ANK9a
bb:check up	8I9MQg
bb:check will	8IBEAk
bb:chez vous	:?F?YW
bb:chf #	a6A=BO
bb:chiediamo di	lJII=6
bb:chiuso il	BJBKEd
bb:chèque n	:LOPOg
bb:chèque à	jLGB=:
bb:cierra el	P8c@7H
bb:cierra por	CF8H;p
bb:clas :	7F2JWV
bb:class begin	LNLNEa
bb:class start	HMGOJb
bb:classe de	AH@ONe
bb:clear by	zJ=E5,
bb:clear it	UOCMX<
bb:clear on	9JFNFl
bb:clos :	7F=N;o
bb:clos balance	AEFLLg
bb:clos for	KI-H/u
bb:clos from	@N>MGr
bb:clos on	59rDGA
bb:clos to	XM+K;g
bb:clos {x}	CM0L>x
bb:close of	aEXB8D
bb:close on	:EYXa=
bb:coach leav	=JEK[R
bb:coche vencimiento	DJDNMa
bb:collect :	>?CL7q
bb:collect by	@MEK_K
bb:collect from	B6>LBj
bb:collect it	FDGMaU
bb:collect on	Gl>K9?
bb:collect the	aa?JV9
bb:collect this	6iLNI8
bb:collect your	7=@La^
bb:collect ¤	KbBMLD
bb:come and	3ISKAg
bb:come back	VINL8R
bb:come by	aI>=/[
bb:come down	YK7LER
bb:come in	aH9[5F
bb:come off	KVn?68
bb:come on	"9,Ea^
bb:come out	VP5J<S
bb:come to	>DbFRF
bb:coming up	iAYK>8
bb:commande du	KGENJg
bb:commenc on	<HOLDX
bb:commenc {x}	BMjNN6
bb:commence on	;L9HIo
bb:como muy	N;R[9I
bb:compra :	HJ@NGh
bb:compte :	2gFJ=E
bb:compte le	YN?A@O
bb:compter du	:;JG=p
bb:con #	EY5ZIX
bb:con efecto	GC7IGj
bb:con fecha	:D3]6k
bb:con la	I@SQ-i
bb:con scadenza	?JRMJY
bb:con tarjeta	W=<F@]
bb:con valuta	:SFMLa
bb:con vencimiento	O@OLJV
bb:concepto importe	BJLMKb
bb:concert is	<LIMVS
bb:conclud on	>JmKC7
bb:conclude il	FGhJD8
bb:concluye el	E>fHB>
bb:confirm that	=MBMDf
bb:confirm your	;L;NJe
bb:constaté le	?NKNCf
bb:conto al	JGHLKa
bb:conto entro	5<CB6o
bb:conto il	@oHJC0
bb:contract eindigt	NLlKN4
bb:contract period	NObLN@
bb:contract runs	LNBKJa
bb:contract with	;LP?JW
bb:contratto del	;EZJJZ
bb:contratto scade	NMcMLA
bb:corso :	EJAM=i
bb:corso dal	MMfML;
bb:corso finisce	HFfMG9
bb:cosa importo	[bIFF0
bb:could start	>JMOFe
bb:could you	lK=B=?
bb:council on	EL@OLa
bb:coupure d'eau	HMKL<d
bb:coupée le	JIINFb
bb:cour jusqu'au	MMrEH.
bb:courrier du	HHGKLc
bb:court jusqu'au	9Ga=TB
bb:court on	1I6KaV
bb:cover :	@GOIEV
bb:cover ends	CIjLK8
bb:cover from	GJ@LId
bb:cover stop	KNhJL7
bb:cover will	>LTIJR
bb:cover you	DNAIFb
bb:cover {x}	AGDLJa
bb:credit card	XH:IIT
bb:credit on	;GBNKk
bb:credit to	YD9K:X
bb:crown court	DN:N[M
bb:cs #	DMIMKc
bb:cuenta de	<qBD>@
bb:cumple el	LHjGM8
bb:cuota #	iD>KJ;
bb:current account	H=JMLa
bb:current month	AHFMMe
bb:curso :	FHPH>Z
bb:cut off	nG<I?7
bb:d #	:@_HHJ
bb:d .	<JMMHa
bb:d d	=LHNLf
bb:d o	DM6LJl
bb:d'effet :	JK@MHf
bb:d'ici au	e7NQU1
bb:d'ici le	V6.aUE
bb:da lei	@88D^X
bb:da pagare	jHJGF;
bb:da versare	TE=D@U
bb:da {x}	@E:F5p
bb:dagteken :	CKDNGi
bb:dal {x}	O=]8UE
bb:dalle ore	CHFFIb
bb:dan moet	;L?Z,Y
bb:dan uiterlijk	8L7[X7
bb:dance school	IKDLGe
bb:dankend erhalten	F?IML^
bb:dann zu	EHLKLa
bb:dans votre	:?@];f
bb:das geld	cX.(TC
bb:das jahr	a<BCII
bb:das nicht	@IR^O=
bb:dat het	bCD<CI
bb:dat op	aB8Z@B
bb:dat uiterlijk	6KAaBS
bb:data :	X57HSP
bb:data de	FDENKg
bb:data di	+PaE=X
bb:date amount	W7IIHM
bb:date and	JNJOCd
bb:date by	lN<LF6
bb:date d'expiration	?G_KJF
bb:date d'échéance	ZaNIF<
bb:date de	)YaIB_
bb:date des	HHDMHf
bb:date detail	@IINLg
bb:date du	6^OCBL
bb:date due	^<5CRC
bb:date for	qASIa"
bb:date gros	7JMNMj
bb:date is	0CMa6Y
bb:date item	?JLMIc
bb:date limite	X8ZVA?
bb:date of	;ETHHa
bb:date s	7H^JBK
bb:date transaction	?IMMJe
bb:date valeur	DDJLJc
bb:date with	lKDME6
bb:date without	aNGMFB
bb:date {x}	e;ZH@;
bb:dated :	;JCLBn
bb:dated as	KNCMMd
bb:datum :	2F2J'~
bb:datum bedrag	/?ONNq
bb:datum splatnosti	dG@E;A
bb:daté du	=IONMe
bb:day :	"DM?(o
bb:day before	_a9E9J
bb:day for	a?M?^3
bb:day is	MEaCNF
bb:day of	/;Y:.a
bb:day on	/MQ^UF
bb:day to	PA0]k#
bb:day with	9JWG6[
bb:days :	f@2L>J
bb:days after	CJBC;f
bb:days ahead	cJELBG
bb:days and	9I^NWH
bb:days before	BaRV;M
bb:days of	BFJG4g
bb:days so	aM8L=Q
bb:days that	GKaCRG
bb:dd :	UFDM?_
bb:de #	[<_;2N
bb:de app	FMA[8^
bb:de baja	7DaX3C
bb:de cargo	XO@GAK
bb:de compra	HJDNJe
bb:de eerste	TcD?GA
bb:de emisión	@JIMGh
bb:de facturación	BM<H]S
bb:de février	FKSL;V
bb:de garantie	HNhLL9
bb:de invierno	@N9I<k
bb:de la	I@B>Fi
bb:de laatste	HTeC>A
bb:de las	@GQ_SD
bb:de location	EMkML7
bb:de nacht	LKGMDe
bb:de nota	K_HL?F
bb:de nous	TJS[B8
bb:de pago	QC9DEY
bb:de paiement	dZ@ED9
bb:de premie	YX<CBJ
bb:de printemp	FIADAj
bb:de que	[F:a:M
bb:de su	=mBS5B
bb:de tu	;_aKCC
bb:de validité	CJfIH>
bb:de vencimiento	P5ZJ@N
bb:de verser	cHCIG@
bb:de votre	LjE_W%
bb:de week	FJEL<d
bb:de ¤	eGTC4A
bb:deadline :	UB;Mb4
bb:deal on	=K?NLe
bb:dear mr	rAHHB/
bb:debit :	6ZIKAS
bb:debit date	KaMNLA
bb:debit on	YV8H9F
bb:debit order	Li<LE4
bb:debit your	]^MMM3
bb:decorrenza :	LLBNEf
bb:deduct from	XjFNI2
bb:deduction date	rEGLH.
bb:del #	BEI?bI
bb:del periodo	?LcHFC
bb:del {x}	N:dGFE
bb:delinquent after	j>2HE?
bb:delinquent if	hMJLK7
bb:deliver by	@NFMUQ
bb:deliver on	GNIOe=
bb:delivery on	EM@MEc
bb:den betrag	KaHEDH
bb:den ferien	?I>K@i
bb:den vertrag	;H<TZ]
bb:deposit by	II?G]L
bb:deposit date	6HENIn
bb:deposit of	aHAL8N
bb:deposit on	<HCOLf
bb:deposit paid	>OOPPc
bb:deposit receiv	8MONMi
bb:deposit ¤	aCKL>C
bb:depui le	.B4F8~
bb:der am	:HEMIi
bb:der betrag	^[>AAA
bb:der vertrag	GGZ;BS
bb:dernier délai	DJ=a>R
bb:dernier jour	KCKV/W
bb:derrama #	ba6LF0
bb:derrama para	bIMJJ?
bb:derzeit bis	MOkIL4
bb:des prochain	DC?M@l
bb:des {x}	DMINGe
bb:description charg	ADLLLg
bb:description charge	DJMONc
bb:desde el	KOEN8_
bb:desde las	LM*MIy
bb:detail amount	BKNNMa
bb:detail out	DIINKe
bb:di #	?U?75m
bb:di emissione	DBBMGe
bb:di gennaio	8WCJB[
bb:di pagamento	c@EJHC
bb:di scadenza	2biKL1
bb:di sosta	MNLN=d
bb:di via	JGXL?Y
bb:di ¤	HD>M;j
bb:die #	Fa[A@F
bb:die erste	NZ:G7[
bb:die karte	DKcH>E
bb:die miete	[FPG@I
bb:die nächste	;XaLU@
bb:die rechnung	cGEGCB
bb:die zeit	FLdLK@
bb:die übrigen	FLFKaB
bb:dies on	TDhH99
bb:direct debit	"d3@J_
bb:dis le	;LUf7:
bb:disappear on	:@]J]>
bb:disdetta del	MLZ:HV
bb:disdetta entro	ELAe>C
bb:disregard the	?NKOJb
bb:divieto di	MNLN=d
bb:do it	9K9S_P
bb:do not	7K:dHX
bb:do so	bKaHT)
bb:dob :	<J:L@q
bb:dob {x}	ILJNMa
bb:doc no	@MJNNd
bb:doit nous	YH:ZAK
bb:done by	CM4EaR
bb:done on	1EfJ<G
bb:door by	^M<K:R
bb:door on	DG@MJg
bb:door open	COKOJc
bb:down for	aGEHW<
bb:down on	4DZLG]
bb:draft on	8aFNNV
bb:draw is	;KEN<n
bb:draw of	CLHOMc
bb:drop in	QLGM/l
bb:drop it	bI5EU=
bb:drop off	P?aC8L
bb:dt .	a>8J<P
bb:du #	QC:KB_
bb:du lundi	GJAH@j
bb:du {x}	FE]H?T
bb:due :	U8e:a(
bb:due after	fI=MMG
bb:due amount	qBMML2
bb:due around	>J:L7k
bb:due back	9D8Ij=
bb:due before	FIaG-Q
bb:due by	MXaDCH
bb:due date	n58FJ@
bb:due dt	b>DH8E
bb:due for	5:c>@O
bb:due in	;:9DMj
bb:due on	]3#GSV
bb:due to	";XDAs
bb:due {x}	19:HZl
bb:due ¤	hLMON:
bb:dura hasta	AMa@=M
bb:durata :	FKUG=R
bb:dès le	<>VD<^
bb:débit crédit	FDKKHc
bb:débité le	>eGLK>
bb:début de	GV:M@b
bb:délai de	iDHSH6
bb:délivrée le	IGBMFb
bb:déposé le	?]>I]A
bb:dépôt :	GA=MHj
bb:día :	2>Q>VO
bb:día de	^;VA/O
bb:día para	WHAdJ1
bb:dû le	R>JMEW
bb:e #	kC?G0F
bb:e .	U]WGB;
bb:e f	LHVL?Q
bb:e il	KF<L@e
bb:e la	>79IXb
bb:e mail	8CSRUY
bb:e termijn	S@HMKQ
bb:e termina	KNaMHD
bb:each month	6e=LIS
bb:each on	c8MOMB
bb:each payable	bMOOO>
bb:each to	aJFK=O
bb:early bird	=KBMBk
bb:early on	@LBNMc
bb:ee ee	DKFI>c
bb:een envelopje	aLBH9P
bb:een jaar	CVMYY4
bb:effect from	8BaDFO
bb:effect on	9L[LEO
bb:effective :	CM<NFm
bb:effective date	]I&HHR
bb:effective {x}	KKrLK/
bb:ein jahr	FNV]K@
bb:einde van	CHn?I5
bb:eindigt op	U=aC@E
bb:einer frist	AJl5G:
bb:eingang ihrer	IMLIJb
bb:einlösbar bis	8A_=SG
bb:einzahlung bis	dMLLJ=
bb:el #	i<@KEA
bb:el ascensor	aHIJGC
bb:el banco	?h@IE>
bb:el contrato	8Cb;7J
bb:el día	ROZW6D
bb:el importe	QaHC<M
bb:el mart	TE7BQZ
bb:el pasado	AB=MIi
bb:el primer	@a=GEP
bb:el próximo	AaXVM4
bb:el recibo	J]AE:N
bb:el seguro	7EQJFb
bb:el viern	aE7]X.
bb:el {x}	PYE8bF
bb:elle sera	JaFLIC
bb:email of	INCNMa
bb:emessa il	GFHMFd
bb:emesso il	ACCK@e
bb:emisión :	BICMFj
bb:en #	.CJ>Rm
bb:en congé	CM4><j
bb:en cour	ECk<9A
bb:en cuenta	OZ;G]=
bb:en curso	EGbHCB
bb:en dat	:BQDG_
bb:en de	NCAF>b
bb:en dos	aXCI6G
bb:en el	P;HOXM
bb:en is	JHGNBa
bb:en la	SQ"_e9
bb:en ligne	Y@=Da>
bb:en met	QD_VI>
bb:en op	>AYI[C
bb:en recepción	@C5Ye>
bb:en service	MNDMEc
bb:en su	YJ<BNS
bb:en troi	J7KLLa
bb:en tu	Ug:E=6
bb:en vigor	6AWF4a
bb:en vigueur	@HQJ@_
bb:encaissé le	7HLONj
bb:end :	4J@GJe
bb:end date	;FeCF@
bb:end of	g=aV;1
bb:end {x}	?M=JMe
bb:ende :	:F.J;s
bb:ended on	:G0FCr
bb:endet am	0;T_7I
bb:endet mit	BEXH]/
bb:ends :	A=WD<M
bb:ends at	>MaL@I
bb:ends on	'ChQ2G
bb:entgelt für	FHEHJe
bb:entitl to	8K7LFn
bb:entre el	Y9:L=^
bb:entre le	889EXa
bb:entro :	@JeML3
bb:entro il	]%;T_B
bb:entro {x}	[V*UGP
bb:envelope by	gLHKM8
bb:er ist	VD?E>^
bb:er op	fA=@<E
bb:erlischt am	;Dk]=-
bb:es am	RB<H7i
bb:es el	_CFPa9
bb:escrito hasta	IK<STP
bb:est en	BJDD;g
bb:est fermé	LNCNIb
bb:est garanti	HIAL?e
bb:est valable	DMtJ@.
bb:est à	b>I?e1
bb:estará en	>=7KAr
bb:estimat delivery	AEBK@e
bb:estratto conto	FDDKIg
bb:et le	X]KEV<
bb:eur fällig	]<FOJO
bb:euro è	d=BLEF
bb:exam :	GMEMaB
bb:exigible le	nR=G@0
bb:exp .	=@HFC^
bb:expect it	CMEH=c
bb:expect the	OLCH?Y
bb:expect to	-H7F1x
bb:expir :	UBaD<?
bb:expir at	;NcNNE
bb:expir on	+AcF=M
bb:expiration :	;CpK@1
bb:expiration date	6BMFCY
bb:expiration le	LLbMJ?
bb:expire le	;>^E-L
bb:expire on	1DBJeQ
bb:expiry :	?HPHBV
bb:expiry date	-BlFBA
bb:expiry of	FLoMM0
bb:f #	PD@LFX
bb:f .	JF_JZ>
bb:factura #	1?GLGr
bb:factura del	?GCEaG
bb:facturación :	EN>NLe
bb:facture #	7FFKIp
bb:facture de	aELNMD
bb:facture du	EAKMKj
bb:facture n	EGGONg
bb:factuur #	HDBLKh
bb:faire parvenir	iFKCA<
bb:fait le	BGYK=R
bb:fait à	FC2G3s
bb:fall due	k@HC3<
bb:fall on	_?*F=K
bb:fase #	DJANFk
bb:fattura #	?AFLIt
bb:fattura del	<D[KDN
bb:fattura n	JHKOOb
bb:fecha :	%R8E5y
bb:fecha concepto	EEMMLc
bb:fecha de	BLR;OX
bb:fecha del	FM@HEk
bb:fecha límite	a<TY?;
bb:fecha tope	f74W5A
bb:fee for	?MCMFe
bb:fee letter	AMNONa
bb:fee period	>IELMf
bb:fees for	cKAMLA
bb:fell due	?F<K?g
bb:ferme du	MNCONa
bb:fermé du	LL:MKk
bb:fermé le	JKDKEe
bb:fermée le	FHHMDc
bb:fibre #	CJPMIa
bb:file :	=BEMLc
bb:fill in	BNHLe=
bb:fin de	N:s::2
bb:fin le	J@Q3;W
bb:final balance	X^HNJ4
bb:final bill	5KKLGk
bb:final date	uHANF-
bb:final day	IFVI:Q
bb:final instalment	MC@MK^
bb:finaliza el	BHlGH4
bb:fine if	mMHLF5
bb:fine of	hICL@>
bb:finisce il	A8iE;>
bb:finish by	4G'G2z
bb:finish on	?=uB>7
bb:finit le	HEhAB:
bb:fino a	RFN[0L
bb:fino al	O5SRLM
bb:first aid	:DZK:Q
bb:first day	E>&FJm
bb:first half	O;LMDW
bb:first instalment	T]NMN7
bb:first lesson	=<>FlC
bb:first of	gO@LGC
bb:first on	Jb7J@N
bb:first one	f[@M><
bb:first payment	Q*>JCa
bb:first quarter	U;GLKQ
bb:first time	N[=KIO
bb:fissata per	@BGDcI
bb:fixed for	AL2M[X
bb:fixed rate	8FeMKG
bb:fixed until	@LTKGT
bb:flat #	PIQK=V
bb:flat on	5K>KgC
bb:flight from	KNGOLa
bb:fois .	N8LMMX
bb:fois le	CdVLC;
bb:follow :	T^CL@G
bb:follow by	9H?I9k
bb:for #	B6WHIa
bb:for :	*?SHgI
bb:for a	4aKQXP
bb:for all	=^[Ka6
bb:for another	;LZI:S
bb:for anyone	?MEM>f
bb:for by	CNCK;d
bb:for free	=FhLW3
bb:for good	bFMKBA
bb:for it	dZ&?%L
bb:for jury	MOFOaB
bb:for new	@B4MGn
bb:for one	<KOMHX
bb:for our	;L^L?V
bb:for payment	g?@K@?
bb:for renewal	>>[>CO
bb:for service	7LhM=;
bb:for the	]K6DE[
bb:for three	FObMHA
bb:for twelve	IKEMJa
bb:for two	9ES[CN
bb:for which	]LZ]H4
bb:for you	P=_@k1
bb:for your	b6UFCE
bb:for {x}	WC.JRT
bb:for ¤	M>8Q7_
bb:force since	LN@OMa
bb:form #	UJ@J4U
bb:form back	DNKZ_0
bb:form by	SG<SMN
bb:form of	DGFNCh
bb:form to	@NKGRT
bb:forward to	PMFIaC
bb:fr #	GIJNJa
bb:fr .	X_8K8A
bb:frai de	8KLNHj
bb:free cancellation	CG93[U
bb:free entry	7DRJ?Z
bb:free for	EL5N5s
bb:free of	GI_FX@
bb:free trial	GIaMKC
bb:fri #	BOJNBd
bb:friday {x}	=L?MHi
bb:frist bis	UK8AAZ
bb:frist von	AJl5G:
bb:from #	(A7HaZ
bb:from :	FM:NJl
bb:from monday	?KALIf
bb:from sunday	>KLMIg
bb:from the	>OKAkD
bb:from us	NGM91_
bb:from you	s3NZU"
bb:from your	ha@@53
bb:from {x}	DDoEA>
bb:from ¤	DKMOMc
bb:full amount	mLGKI4
bb:full by	aJ>IBL
bb:fund by	TMAE7Z
bb:further to	<D;LGm
bb:fv #	<F[KFK
bb:fällig :	X-aHV/
bb:fällig am	r3TDN/
bb:fällig betrag	&zMNN8
bb:fällig werden	Q]7G74
bb:fälligkeit betrag	v"IJI6
bb:fälligkeit grundsteuer	f>KJJ<
bb:fälligkeit {x}	eHKNM<
bb:fälligkeiten :	iFJMH:
bb:fälligkeitstag :	S?>HAV
bb:für #	VAS]Z9
bb:für das	QLOa;A
bb:für den	%XNGQ]
bb:für die	6?QH3k
bb:für ihre	^LaHE>
bb:g #	=F]KJM
bb:gaat in	H<5EEn
bb:gaat op	:e4GDO
bb:galette des	HIMN7j
bb:gas used	KO=ONe
bb:gate on	BLANEg
bb:gave on	INEKCg
bb:geb .	ADDJCp
bb:geben sie	<JVYN;
bb:geht am	<>eEJL
bb:geht bis	HIXa0A
bb:gekauft am	AF=LAi
bb:geld bis	HKHEaK
bb:geld ist	6HFJEk
bb:geld nicht	VG:?F]
bb:geldig t	DKJ>AY
bb:geldig tot	BGTD<U
bb:geldig van	LKaKKD
bb:geldt tot	7HL@WR
bb:geliefert am	CJGNMd
bb:general meet	?LENSW
bb:gesendet :	HH>G=j
bb:gesloten op	FH?J9o
bb:get it	QK6?XT
bb:get the	aJ^L8@
bb:get your	DK:EfE
bb:get ¤	iNNME8
bb:gibt es	8H9ENe
bb:gift card	4@;ICq
bb:gilt bis	9H[55V
bb:gilt noch	KNjLI6
bb:give you	gJMA7G
bb:go back	0J;M<v
bb:go on	P^JD7J
bb:go out	FVPL?U
bb:go to	M=4@Kd
bb:go up	663H;z
bb:goes back	:D>KEj
bb:goes off	3i6HEK
bb:goes on	4DLJ<b
bb:goes out	Ya'JBC
bb:goes up	5B=LCp
bb:going to	U<NJBW
bb:good after	9L[a<J
bb:good for	:LgMBE
bb:good on	aEMI>C
bb:good through	,?^E?N
bb:good till	AMBMGc
bb:good to	9GOK>[
bb:good until	*FUERP
bb:got it	aM>E=S
bb:got your	1GFNGo
bb:graag uiterlijk	cMIGAD
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	cOKMF=
bb:ground rent	bIENH@
bb:guarantee on	DKkMK7
bb:gültig ab	LJ2LIp
bb:gültig bis	@Ib?7I
bb:h #	XHWJ6L
bb:haben bis	aL=<=Z
bb:haben sie	:G>I?l
bb:haben wir	Z;W;SJ
bb:had your	aI=IAO
bb:half of	aGGMEE
bb:half on	a]GNF<
bb:half price	6K<K=k
bb:half term	SI3F3c
bb:half year	^DPG?E
bb:half yearly	9@ILFo
bb:half ¤	XYJLF@
bb:hall on	8LENWX
bb:hand by	MKXaR5
bb:hand in	DJ[Aj3
bb:hand it	AJ=I9m
bb:hand on	^MAK>M
bb:hand out	QG7HEa
bb:hand over	TG<J?a
bb:hanno tempo	3L9G8m
bb:has been	[F=TSL
bb:has not	QLBD4Z
bb:has to	]BQS@H
bb:has until	*M->]]
bb:hasta :	UHZ5-M
bb:hasta el	Q,IXYH
bb:hasta las	BKpIC3
bb:hat am	@I>LCi
bb:have a	@M=YYK
bb:have been	>JUB?_
bb:have it	KG4SM]
bb:have not	DKZF<[
bb:have paid	?MCMLf
bb:have the	JBK/Bb
bb:have this	qMKJ59
bb:have to	VCS3c8
bb:have until	mF3aN5
bb:have written	GNJMKb
bb:have your	aDTaK9
bb:he has	;NIN?i
bb:health form	DMIIe6
bb:hear on	LMCM@_
bb:hebben uw	JIBGCe
bb:held on	:LGN5u
bb:held until	f?*E6K
bb:here by	vK9D07
bb:here on	EL=NbI
bb:het bedrag	aJ;=;M
bb:het eerst	<fBGBF
bb:het nieuwe	@eEKDA
bb:het ons	BIcMG9
bb:het uiterlijk	B@@^Y:
bb:hij is	BJFH>g
bb:him by	;HECTb
bb:history :	@J>M_J
bb:hogar #	=IBMNi
bb:hold for	:LgK>E
bb:hold it	[E8HMS
bb:hold on	@IWG?Y
bb:hold the	eNJOM=
bb:hold until	6H_E5O
bb:holiday :	IKaLGJ
bb:home on	aJ4KYD
bb:hope to	YKAI9T
bb:hp #	KK=LMc
bb:höhe von	a?DMJE
bb:i #	G=hE=;
bb:i e	W^[IC4
bb:i have	kLII<C
bb:i lavori	DLCGJc
bb:i will	ZF6LFP
bb:i'm away	CMBKFd
bb:if it	NJBQ9a
bb:if not	@GX5]K
bb:if paid	]E=GCL
bb:if this	]IS>IG
bb:if we	aEZ,a;
bb:if you	1>=DCw
bb:if you'd	aJ@Kc0
bb:if your	6MC[C^
bb:if ¤	WA9A>W
bb:ignore the	6KDKCl
bb:ihn bis	aKBAX9
bb:ihnen bis	NI@?3c
bb:ihnen das	>K=QaL
bb:ihnen wird	NOGN?d
bb:ihr abo	LNn;H8
bb:ihr konto	9FELLf
bb:ihr schutz	DIgJI9
bb:ihr vertrag	=I9?Fn
bb:ihre anfrage	MOHOIa
bb:ihre kündigung	@J7a;a
bb:ihre letzte	:GFI?j
bb:ihre zahlung	WCAE@U
bb:ihrem konto	T[DIG=
bb:il bonifico	MH==<a
bb:il contratto	=a^8AE
bb:il corso	EHFF;f
bb:il est	@ISF=Y
bb:il pagamento	dADA=E
bb:il primo	GGaI@L
bb:il prossimo	dU9G4E
bb:il rinnovo	?J?l77
bb:il saldo	iA:DB<
bb:il suo	O9e;Q?
bb:il tecnico	FDBJcA
bb:il tuo	CGeMCA
bb:il vous	FDBa=Y
bb:il {x}	_:N@?O
bb:im vorau	SEAF?S
bb:immer zum	e@=JID
bb:importe ante	WLHD=P
bb:in #	eaF>R;
bb:in :	DKIN;f
bb:in a	dKBI3V
bb:in advance	aF@KFH
bb:in and	VNCLZ?
bb:in any	DK:FGe
bb:in at	YH=H^@
bb:in balance	@IJNKh
bb:in before	aMJLZ;
bb:in by	jD#OY5
bb:in conto	;WIKAQ
bb:in corso	9;w>:2
bb:in data	7[<J>W
bb:in de	-J(JZa
bb:in der	.B[LJY
bb:in dienst	IJGNDe
bb:in een	aLBH9P
bb:in effect	GNIK@a
bb:in for	YH9K>[
bb:in force	3CbA2N
bb:in full	V?5F=_
bb:in my	VNZ[N2
bb:in on	X;1G*a
bb:in one	lF?MC6
bb:in op	F;KEWX
bb:in our	_F;].J
bb:in studio	@>JSa=
bb:in the	S@1CiJ
bb:in three	:8BKKp
bb:in twee	_MNOM@
bb:in vigore	EKAH?d
bb:in writ	:L5]f)
bb:in your	"AQNUi
bb:includ in	I9=MK_
bb:inicia el	A=[JBO
bb:inicio :	IIFL8l
bb:inspection :	LNCOIc
bb:inspection due	;BjCA0
bb:installment due	6ENNIk
bb:installment of	eHEOOA
bb:installment ¤	iJKOM9
bb:instalment :	n8MNN7
bb:instalment are	kHKNF:
bb:instalment of	X<DKJP
bb:instead of	JG5J>l
bb:insurance is	?JXK[E
bb:insurance you	HMfON<
bb:interest paid	=NAOMj
bb:interest rate	3ENNMb
bb:into a	aJRII<
bb:into the	ZF7IDS
bb:into your	(7@JD~
bb:inv #	<JJNLi
bb:invitiamo a	cNIJK=
bb:invoice #	=FIKFl
bb:invoice date	KHAJJa
bb:is asked	uJCKG)
bb:is being	3JEH?e
bb:is book	(EAJW^
bb:is by	TK4Cd>
bb:is charg	5g;MEB
bb:is clos	,J'J4~
bb:is coming	?HXMRV
bb:is dated	8J]JGQ
bb:is effective	<KCOHh
bb:is er	BIBI>d
bb:is fixed	FM=NaI
bb:is free	>G;L8n
bb:is gesloten	KL>MEi
bb:is good	+DkHX<
bb:is grant	:MhLH<
bb:is held	aF0K:L
bb:is in	:AOU6a
bb:is left	a[UMF1
bb:is made	WK9LHa
bb:is need	XG.HYY
bb:is no	8KKIA^
bb:is not	>DWB@Z
bb:is now	_I@JXG
bb:is on	"N+?lU
bb:is only	<KaG8K
bb:is op	7+;<bd
bb:is open	NJ3J[W
bb:is over	"[eF8H
bb:is paid	mJWIF3
bb:is payable	b@:LCI
bb:is plann	W@CLAX
bb:is receiv	IK=HJ^
bb:is register	MOiMG9
bb:is requir	9ITJB^
bb:is shut	;N3M@q
bb:is still	MM=NKZ
bb:is taken	_X@NE=
bb:is terminat	EMaVJ9
bb:is to	wD2F.7
bb:is until	YNPa:5
bb:is up	">oC1D
bb:is valid	6KUG@T
bb:is want	cKINJ?
bb:is your	GCqF2?
bb:is ¤	KS=LEX
bb:issu :	FLAMIg
bb:issu by	BJ[H;O
bb:issu on	JL3NKq
bb:issue :	7KKLJj
bb:issue date	*EHKCv
bb:issue of	?FQJIU
bb:ist ab	GH;L4q
bb:ist am	X8%8_Q
bb:ist bis	8GO8l=
bb:ist der	[@8ZDR
bb:ist die	dI>M?B
bb:ist fällig	[>aM::
bb:ist mit	IEa@=I
bb:ist vom	LOBN=k
bb:it :	XNbLF1
bb:it again	6_ANOR
bb:it arriv	dMFIK6
bb:it at	aJ]K8=
bb:it back	IHa<OK
bb:it before	SAL7DY
bb:it by	T?<HTT
bb:it can	7NkG9?
bb:it come	BKeMJ?
bb:it ends	>Hw9B,
bb:it from	X95E:[
bb:it has	KKaD1O
bb:it is	Z>c]F/
bb:it must	NM9IZR
bb:it no	_L;9]9
bb:it off	dDYDU.
bb:it open	>NVNFW
bb:it out	YD.CNT
bb:it reach	nNHE;8
bb:it runs	?JnGJ4
bb:it should	OLDK9a
bb:it stop	7MaELJ
bb:it to	a=L8LI
bb:it until	NC@@j@
bb:it up	lIGR?:
bb:it was	7]FL?^
bb:it will	(=NF6b
bb:it'll be	%Z8HTZ
bb:item amount	@MNNMb
bb:its door	:I<K>p
bb:its end	EMlLL8
bb:jaar en	KKoKG1
bb:jaar tot	JM]G?J
bb:je #	^QLON@
bb:je dat	]K>H>Z
bb:je op	AAELDh
bb:jour pour	MI;_T<
bb:junta del	9EBIP^
bb:junta extraordinaria	CKGNKa
bb:junta ordinaria	JHGKn1
bb:jury service	?L]Ma>
bb:jusqu'au :	@Ha_</
bb:jusqu'au {x}	JM5W_K
bb:just after	MS>IJR
bb:k #	]CJJ?L
bb:kan t	=H8bTD
bb:kan tot	UG"Yb;
bb:kan weer	MLBX@a
bb:keep it	GAYHc3
bb:keep the	^JSJ;M
bb:keep your	sI6K:/
bb:keer ¤	aYGJK7
bb:keys on	@IeL8E
bb:kindly pay	cNNOL?
bb:klasse #	9H;K_Q
bb:know by	.HRT^1
bb:kommt am	4L4AXU
bb:komt op	]@:Ja=
bb:kr by	fMDLE;
bb:ksh #	hB<K8A
bb:kun je	FI?Fi7
bb:kundennummer #	DJGNMe
bb:kunt u	:L.7[a
bb:können sie	XKYGQ(
bb:kündbar bis	=D,r=5
bb:kündigen sie	:N6o8=
bb:kündigung bis	IMBaDA
bb:kündigung muss	CM9i:=
bb:kündigung spätesten	GLCaLC
bb:kündigung vom	NND=Ji
bb:kündigungstermin :	DJ;eA@
bb:l #	HG;MKm
bb:la app	VG8cM2
bb:la baja	AI:aBS
bb:la calle	FGZK@V
bb:la cotisation	8aFLLM
bb:la cuenta	]c@E2@
bb:la cuota	]a>H??
bb:la date	5AWDEY
bb:la disdetta	BI;iE;
bb:la facciamo	HIDKCb
bb:la factura	>DHLKj
bb:la facture	GGDLKf
bb:la garanzia	@CUGBX
bb:la junta	3>5G_U
bb:la ley	FF8D?n
bb:la loi	JLHNLa
bb:la mairie	_JGH9[
bb:la mitad	]^CI@7
bb:la piscina	GJEKBc
bb:la polizza	J=ME:]
bb:la preghiamo	hJHD=;
bb:la primera	cT>KB:
bb:la prossima	8]AGXK
bb:la prova	BDVI@Q
bb:la próxima	9]?FOL
bb:la période	FJbJHC
bb:la renovación	6<Tc6<
bb:la scala	@EBLVU
bb:la semana	HHAK?g
bb:la solicitud	AKWE9W
bb:la somma	YCB@4Y
bb:la sua	2FZ<LW
bb:la última	>HX@[C
bb:laat het	AJWYI9
bb:laatste dag	:EaY3B
bb:laatste op	F;MaZC
bb:lady day	SL;KFX
bb:lang op	?HEDMa
bb:laps on	1CJEAa
bb:lapse on	6HNIFZ
bb:las #	;IkG<=
bb:las clas	EH:HYQ
bb:las obra	FG@J:i
bb:last date	kBDFi"
bb:last day	H<VN[F
bb:last done	FK=KAe
bb:last instalment	4AFKIl
bb:last on	^N?MFE
bb:last one	K9aGBQ
bb:last payment	>@DKFf
bb:last service	@NBJEc
bb:last until	4ImF:A
bb:late fee	8FJNJj
bb:later than	]BJQX=
bb:latest by	ZLT=U.
bb:laufzeit bis	GJb6@L
bb:le :	N?]S3L
bb:le bail	FJdHE?
bb:le contrat	AJj>B?
bb:le mardi	@E>HbH
bb:le montant	aWHCH>
bb:le premier	;JEGDc
bb:le prochain	BcGMGF
bb:le vendredi	RC1GWY
bb:le verrà	:[DG@X
bb:le virement	=@HIHi
bb:le {x}	ZLJQk/
bb:lease expir	OOiON7
bb:lease is	2aKLGN
bb:lease on	;LEG^U
bb:lease term	@KQJLV
bb:leav the	(VX9<_
bb:leav us	8F?FDm
bb:leav your	wT5DF)
bb:leave begin	IIELFd
bb:leave it	pC<C33
bb:leave your	Fc<AHD
bb:left #	CMhNI9
bb:left the	9JhC5K
bb:left us	KNGNJa
bb:lesson on	aLDLBF
bb:let me	DM:Fk7
bb:let the	NKZ:b:
bb:let us	aIQVJ,
bb:let you	5KaA1Z
bb:letter of	<GCJDn
bb:letzte frist	oB>CU*
bb:letzter tag	2CBa6[
bb:ley #	CD5CAq
bb:licence is	KOeNM<
bb:licence was	MM@NN_
bb:lieu le	?c9FXD
bb:lift out	IK:NIj
bb:like to	^J=ZZ:
bb:limite de	fAH^H/
bb:line rental	>DKLI_
bb:list for	:K;FMa
bb:livré le	JKDMDd
bb:llega hasta	MMdIH=
bb:lo dica	5FLYPC
bb:lock in	:I^M@R
bb:lodg by	HJBKg4
bb:lodg with	EE=JOb
bb:loi du	HHCLFd
bb:look after	_L_LC=
bb:look again	?LKL[Q
bb:look at	*H8EZn
bb:look for	NFCK9_
bb:look forward	PMFIbB
bb:look out	IE:J5e
bb:loopt af	F1gGCE
bb:loopt t	<HS9<T
bb:loopt tot	TG[;:K
bb:los #	_:];:N
bb:los días	]F:HIT
bb:lot #	7J?MJo
bb:lyon le	GJDNGf
bb:läuft am	D>^AAK
bb:läuft bis	CIC;Ag
bb:läuft noch	JO@LMc
bb:m .	K9W?7W
bb:maak het	jFBF?8
bb:made by	EKJNcG
bb:mail by	8J;=Cj
bb:mail date	HJ;HFh
bb:mail it	aMCALH
bb:mail to	IOAMEf
bb:mail you	6KFLCm
bb:make payment	dMLOM>
bb:make your	6J:EfX
bb:matur on	5DfF<B
bb:maturity date	0DkE?;
bb:may use	JOaLAI
bb:me before	ZNB^<B
bb:me by	kJ8HGA
bb:me have	JNIIa:
bb:me know	<N<HdG
bb:me la	YH_G@5
bb:me li	bJDDZ3
bb:me lo	mDSR7/
bb:meet :	:IDIHa
bb:meet is	<KILbD
bb:meet on	VF<JVM
bb:melden sie	=LD:m6
bb:member #	DG<LLf
bb:membership runs	OOiJN9
bb:membership will	JEa@LJ
bb:membership year	HMlIK4
bb:mensualité :	_[CJI4
bb:merci de	aI2T^,
bb:mese y	HDeHI>
bb:mesi prima	AIZY88
bb:meter read	8B?HMe
bb:mi #	SLGL<[
bb:mid term	IO8NGl
bb:midnight on	NF_F=F
bb:minimum term	2GeHHB
bb:minut of	DIHL@d
bb:mir bis	aK9R9H
bb:mise en	;HAJAn
bb:mit dem	-jPI=D
bb:mit der	gNIEh.
bb:mit einer	AJl5G:
bb:mo {x}	CLDKAd
bb:moet uiterlijk	XLJ:a:
bb:moet uw	@NDT.a
bb:mois avant	GHj5G=
bb:monate bis	GKT@FR
bb:money by	dJ6;3P
bb:money in	nMII</
bb:money is	_KCM@J
bb:money on	eF>M<B
bb:month :	2FCHHl
bb:month and	HMlML4
bb:month before	OLRX?>
bb:month commenc	8FRJIW
bb:month ending	=EWIGN
bb:month of	?KWGHV
bb:month start	]^ENH9
bb:month to	=KPJJW
bb:month until	:?JKBf
bb:mot due	<GmI4:
bb:mot runs	KMgNK9
bb:motor insurance	LJ;DDf
bb:move in	[H@M>R
bb:move to	SK7I-h
bb:moved out	EMUG?T
bb:moved to	>A:G[X
bb:muss bis	XH9U_.
bb:muss uns	FNBW:[
bb:must be	aCXC[3
bb:must end	>L9FJi
bb:must have	KHh_@"
bb:must reach	DF*ZSW
bb:must receive	cNJRI:
bb:must tell	AM9RTW
bb:muy tarde	N;R[9I
bb:más tardar	[;6ZM@
bb:más tarde	aHDL[?
bb:möglich bis	8D4][S
bb:müssen sie	UIdB<:
bb:n #	Ka=B7R
bb:n .	6WULHS
bb:n a	eD;JFA
bb:n º	@B@KIh
bb:n'est pas	jCEID6
bb:nach dem	Y<MIDN
bb:nach den	?I>K@i
bb:nacht van	LKGMDe
bb:name :	@L?N?m
bb:namur le	JKANIc
bb:nata il	FFBIAh
bb:nato il	GHFLAf
bb:nd half	aXKNG5
bb:nd payment	IaOON9
bb:need before	AJSB9a
bb:need by	O=Z0]&
bb:need it	fK:V.K
bb:need not	-M=LGs
bb:need the	eJZc.-
bb:need your	HG:Jn4
bb:net #	aC@ICD
bb:new amount	<<JNNj
bb:new one	[F8IUM
bb:new plan	=jDML6
bb:new price	RaaL</
bb:new rate	3T8NLi
bb:new tariff	HF>NKb
bb:new year	GG0K]P
bb:next bill	N-^H>K
bb:next check	)=mE%V
bb:next inspection	5:b>KF
bb:next instalment	_[@LE8
bb:next meet	2FDIDe
bb:next meter	DFJN:h
bb:next on	aYDND:
bb:next payment	BH:FBf
bb:next read	JH>MYP
bb:next schedul	A@EL>l
bb:next service	79VGVI
bb:next statement	>9GM>l
bb:nicht bis	m?.U>:
bb:nicht kündigen	BKfF@=
bb:nicht tun	?aV<BS
bb:niet betaald	fIYDF7
bb:niet dan	:CIH@f
bb:niet op	DI@F@g
bb:niet vóór	aJ6[L@
bb:night of	>L;K:k
bb:no .	3AI?Zd
bb:no :	CMF^:U
bb:no good	:LQXTL
bb:no later	ZBGTV@
bb:no lesson	9MFKAi
bb:no lo	CLTa?C
bb:no longer	;IeIEE
bb:no más	aHDL[?
bb:no school	BM?G6n
bb:no se	I???cR
bb:noch bis	(Db2@W
bb:nog tot	PFOS>X
bb:non oltre	cFHS@A
bb:noon on	aDZTS1
bb:nos bureaux	HLCJDe
bb:not after	hKDHL2
bb:not be	3EaA3Z
bb:not later	RFR8UK
bb:not paid	uM4HF0
bb:not reach	YMDD6O
bb:not want	IOLb@G
bb:noth is	CE5L?k
bb:noth to	5IHMJm
bb:notice :	=FX<c?
bb:notice by	DNEe<@
bb:notice date	EKCCHj
bb:notice issu	FMKEHd
bb:notice of	FJACKi
bb:notice to	9KRf:G
bb:notificato il	GFEHDf
bb:notre technicien	DL=KTV
bb:nous au	6M5hL;
bb:nous avant	8L8[U<
bb:nous faire	aHLGGC
bb:nous le	BIaYL6
bb:nous ne	aK<O@E
bb:nous parvenir	PH9YSF
bb:nous vous	Ua8?6X
bb:now due	bIHNED
bb:nr .	<AdJAJ
bb:number #	aJNL:J
bb:number :	/K8M@w
bb:number by	SJ=Ca@
bb:number on	LI?LSX
bb:numero del	DGTH?X
bb:nur bis	9HF8S]
bb:nur noch	:Kb?;O
bb:nur vom	LOBNNa
bb:ny #	fCNOL;
bb:nächste abbuchung	AbRIH8
bb:né le	IIEIGd
bb:née le	IJFLGf
bb:o b	EM6LJl
bb:o por	JGTYX-
bb:of #	RXBC?S
bb:of account	DICIJh
bb:of assessment	ILGMLa
bb:of birth	KMINMb
bb:of busines	VFQE@N
bb:of charge	<AWEWL
bb:of chf	bMOOO>
bb:of cover	<GVIIQ
bb:of each	:d=LIP
bb:of expiry	;HeII@
bb:of grace	kH@CH3
bb:of inspection	MODOMa
bb:of issue	^G;IGN
bb:of it	PKVI];
bb:of its	GOdOO<
bb:of op	^DYG6D
bb:of our	6L9IdO
bb:of payment	Z7HKHL
bb:of registration	BM:NMl
bb:of rs	P]?LBL
bb:of service	>JPKGY
bb:of term	ZJaJM:
bb:of the	9<^N[N
bb:of these	O9bMK;
bb:of this	G=QE;[
bb:of which	DHlNJ3
bb:of work	GM6NJl
bb:of your	aWIHY9
bb:of {x}	XFAJ=Z
bb:off for	aJ<LEO
bb:off from	CL8LGl
bb:off if	?JGKCd
bb:off on	M[e:,=
bb:off the	,CdXaC
bb:off to	GJ>F:d
bb:off your	lcEC@.
bb:offic are	CNGNJb
bb:office :	TJEM<^
bb:office by	@IT_a2
bb:office clos	[H4D+Z
bb:office hour	BNLOKc
bb:office is	YM2G:_
bb:office no	SN@W:S
bb:office on	6HDNAp
bb:office until	]M[H1J
bb:offre valable	JL?JGa
bb:oggetto :	FKKL@^
bb:ohne abzug	iGEIG9
bb:om op	<CVg:4
bb:on :	'6FDRa
bb:on account	h8HMM@
bb:on all	DJ7L>l
bb:on file	JYIG?S
bb:on friday	UHlG::
bb:on from	DLDNLf
bb:on it	ZLaL4J
bb:on monday	G[2DOY
bb:on our	WGZH;D
bb:on sale	@J9J>o
bb:on sat	HJ<LbE
bb:on saturday	MRTIn1
bb:on sunday	]C=J[C
bb:on the	PBa<VF
bb:on this	7JeJ@E
bb:on thur	:KDL9q
bb:on thursday	UEQDj1
bb:on to	1GNDWX
bb:on tuesday	X<3Da@
bb:on until	8JLI@_
bb:on wednesday	IA7Gr@
bb:on your	;ae@QA
bb:on {x}	PE8OUa
bb:one by	[LHE@T
bb:one go	iF?LB:
bb:one on	R^=NGG
bb:one with	eD>L^6
bb:one year	=KLIFZ
bb:online before	aMHKX:
bb:online by	[G?@XB
bb:online from	ALIM>h
bb:only until	ALbG@K
bb:ons kantoor	JH?G?g
bb:ons uiterlijk	;KY>^A
bb:ontvangen op	[CDC>O
bb:onze monteur	JKJLc@
bb:onze reken	eJKIB<
bb:op :	7RH@cB
bb:op de	Y[WEK?
bb:op donderdag	CFEHdC
bb:op het	6D2<4s
bb:op maandag	AE8ZPU
bb:op onze	nBBC;:
bb:op uw	:>PF>f
bb:op vrijdag	W9^DMB
bb:op zaterdag	9DFCTU
bb:op {x}	KQJEaE
bb:open again	EOKOFe
bb:open balance	5IJMLr
bb:open day	UJ@KZF
bb:open for	0LPL7l
bb:open from	XL9IbC
bb:open on	.J1J&~
bb:open to	eK5MDJ
bb:open {x}	<N=N_M
bb:opgemaakt op	DFFNHe
bb:opzeggen kan	DIPc16
bb:or about	AZAL<a
bb:or after	,T+FDx
bb:or before	c=O]L4
bb:or by	ZMHI:R
bb:or in	lNMMJ3
bb:or just	QS>HIO
bb:or transfer	pHKKG4
bb:order :	P=XMJM
bb:order before	4G9E<o
bb:order by	2CKEJh
bb:order date	:aFMIE
bb:order of	ALKNIg
bb:order plac	?GBLVV
bb:order until	CJbK:C
bb:ore #	4?aa4H
bb:other half	jMLNB7
bb:other ¤	a@LOKG
bb:our account	lIDEB9
bb:our client	fK@GC?
bb:our hand	WLIZ<F
bb:our invoice	bNNMM?
bb:our office	<JZ<N[
bb:our reminder	<NKOJf
bb:our term	XL<LIZ
bb:our van	?NKNAk
bb:our warehouse	GMJOJc
bb:out :	?IiL8<
bb:out at	/FINGo
bb:out by	7OaD[K
bb:out for	O;3F+h
bb:out in	8D8J_b
bb:out of	TT9Ak?
bb:out on	S5RE8Y
bb:out to	8COF<j
bb:out {x}	SI5NFb
bb:ouvert le	MMDLCc
bb:over #	0GUHdJ
bb:over on	/3^E8X
bb:over the	NKEJ=_
bb:over uiterlijk	aMKJHG
bb:over vóór	WE=F>V
bb:owe by	bOONIB
bb:owe ¤	;GNNNf
bb:p #	:D9LaS
bb:pagabile entro	QBB?DY
bb:pagabile fino	kK:C?5
bb:pagamento :	SaAIE;
bb:pagar en	lDKDA6
bb:pagare entro	fFFGCE
bb:pagata il	?GHNLg
bb:pagato il	8C@MLo
bb:pagato in	HHFMHb
bb:page #	+G:LKy
bb:pago :	VJ;D@S
bb:pago de	i>KNK=
bb:paid at	kNENJ7
bb:paid by	MD/IAf
bb:paid for	OLcI?C
bb:paid in	ZK?LIN
bb:paid no	aNKJI@
bb:paid not	aODONA
bb:paid on	aD+GBS
bb:paid out	8L8NKp
bb:paid plan	ZH8GKV
bb:paid to	;GZIDQ
bb:paid until	fMXJJ-
bb:paid up	WLxCA%
bb:paid with	2D=MJs
bb:paid within	oNFMF3
bb:paid you	MJ8@Aj
bb:paid ¤	:KCOLl
bb:papier :	FD>MBj
bb:par carte	a?HECT
bb:par chèque	G>JJKd
bb:par la	DhDKF<
bb:par virement	BDGBIa
bb:para el	c2%HOL
bb:parent even	3JAI+|
bb:part and	?KUMGQ
bb:part eur	fMNOK9
bb:part of	S=UI>N
bb:part until	kFcHD-
bb:parte il	8OTG=a
bb:partir del	AGUG@Z
bb:partir du	;F/DC{
bb:party on	aLEMCH
bb:parvenir pour	SJKN:W
bb:pas de	MI9R<b
bb:pass is	GNdLJ>
bb:pass on	BLCONf
bb:passport expir	JM4LAl
bb:passé le	:BVH9_
bb:past due	gJ@MK@
bb:patient :	;F@KaU
bb:patiënt :	IMGOJd
bb:pay :	pGCMM2
bb:pay at	iLLLA<
bb:pay before	XD=BAO
bb:pay by	pXCD74
bb:pay date	-8@JJx
bb:pay in	mDFLG6
bb:pay it	C?EI=f
bb:pay me	dNOOO<
bb:pay no	mNKFJ6
bb:pay noth	1LENLp
bb:pay of	=lIOM?
bb:pay online	vJII?+
bb:pay period	?K?LMn
bb:pay the	[@>G=N
bb:pay until	4JaMGd
bb:pay within	BJJNIa
bb:pay without	gMDIF;
bb:pay you	"IJMH~
bb:pay your	kB>K><
bb:pay ¤	~?HLL)
bb:payable by	E_>DAX
bb:payable on	g:?HHB
bb:payable to	&D@H=z
bb:payer au	mAIEK7
bb:payer pour	V@HHEQ
bb:paying the	YH>J<M
bb:payment #	d2HNLB
bb:payment :	X^:G@C
bb:payment by	gEFF?B
bb:payment date	@9HLMf
bb:payment due	WB?G8U
bb:payment is	7a6JCf
bb:payment must	MHB2+a
bb:payment of	/^?FAk
bb:payment on	M^<HII
bb:payment plan	ZD7AEO
bb:payment receiv	0GNMNr
bb:payment to	0FHJDs
bb:payment will	?TVNIX
bb:payment ¤	IhHNN:
bb:paypal on	N=IONY
bb:per il	}W=R+&
bb:per la	<=5abA
bb:per non	:LAi9B
bb:per person	EMNOCf
bb:period :	6HLF?d
bb:period cover	CMDMHb
bb:period end	;L;LNg
bb:period ending	L:KEHa
bb:period of	[DdDH;
bb:period {x}	4HcEHJ
bb:periode #	MODNOa
bb:periode :	GL:YE[
bb:periode {x}	EI%GH|
bb:periodo :	<KJLCa
bb:periodo de	@LUMGS
bb:periodo facturado	GJKNMa
bb:periodo voluntario	YB7HGP
bb:periodo {x}	?G'IH}
bb:permit for	JNaMID
bb:período voluntario	dD>HIC
bb:phone by	KMDW7b
bb:photo of	;N?Kl4
bb:piano lesson	WB=J=R
bb:pick up	6[(EcT
bb:più tardi	H<8^WG
bb:plac on	?LDM;m
bb:place at	ENFNAc
bb:place de	@DfG>I
bb:place on	4H@MAu
bb:plan :	Dg^DF<
bb:plan by	aE4YZ2
bb:plan renew	::AaA_
bb:plan runs	NOdNN=
bb:plan {x}	/H2JKz
bb:plann for	Eb9B'T
bb:plazo #	N<KLIW
bb:plazo de	qA:GB=
bb:please bring	cNCHF;
bb:please by	HMHbI8
bb:please do	_N=HJA
bb:please let	SM@WP@
bb:please pay	aFLKGJ
bb:please remit	cMKNKD
bb:please return	ONB_K5
bb:please send	]ICH>[
bb:please settle	fNILAF
bb:please tell	EMM=g;
bb:pls pay	aMKNM=
bb:plus tard	U@GTUE
bb:po box	<DTHEV
bb:policy effective	GM4KMl
bb:policy hp	KK=LMc
bb:policy period	CFkDE;
bb:policy renew	;CJKMa
bb:policy which	=GaCMa
bb:policy will	VG:FKh
bb:polizza scade	AIgND?
bb:poll day	ALEK>e
bb:pool is	NODOJa
bb:por el	;fBHZ<
bb:por escrito	EI:ZSL
bb:por la	=F@YBd
bb:por obra	JMALGf
bb:por transferencia	CCHABf
bb:por vacacion	FNCIHa
bb:por ¤	?ZJMKR
bb:portal by	6HVUVG
bb:post by	LK=G<a
bb:post on	GKDMJd
bb:post to	BLFNCb
bb:pour la	X?XD9X
bb:pour le	w,#<e(
bb:pour les	8L@ESY
bb:pour toute	2H49Fk
bb:preghiamo di	hICC7I
bb:preisgarantie bis	EJ^@9K
bb:premie ¤	?OJNO]
bb:premis on	8Jj@=?
bb:premium of	aTALH=
bb:premium ¤	^B>LJK
bb:prend fin	<EiFB?
bb:prepar :	HNFNIa
bb:present cover	LNfOO;
bb:previou balance	:HNNOg
bb:price held	;KCNGh
bb:price is	_Z+KaG
bb:price until	7HQK>^
bb:price ¤	8XGNNU
bb:prima del	LEOK/c
bb:prima rata	M?JMLW
bb:print on	cLJND@
bb:prise d'effet	KJ@NIe
bb:prochain prélèvement	^UGLC6
bb:prochain relevé	D=FJ4j
bb:prochain versement	2W=K9]
bb:promoción válida	JM@MLb
bb:proof of	:L8@p2
bb:prot .	GHEOLe
bb:prova di	BFgJF;
bb:provvedere entro	aLBB=R
bb:prélevé le	;jILM7
bb:prélevé sur	HaNNN?
bb:prélèvement :	aEHJ=X
bb:prélèvement le	TW<@FH
bb:prévenez nous	>NCO[A
bb:próximo recibo	BnCGG0
bb:période :	KJ<NLi
bb:période du	IM<NNk
bb:période facturée	MMDOLc
bb:période {x}	HL?NLg
bb:q #	;KDNBj
bb:quarter due	jINNJ7
bb:que el	8Aa@LS
bb:que la	]?TDT@
bb:que le	;==X<g
bb:que lo	RFGfE?
bb:que nos	;IAab9
bb:que se	4:_@;d
bb:que vous	BD:I<k
bb:r #	[YBB0L
bb:rabi #	;@VFaA
bb:rata #	ON:F<W
bb:rata entro	cJKKCA
bb:rata fr	KbINL;
bb:rata ¤	iMOOM7
bb:rate #	l6III9
bb:rate of	:ISNM[
bb:rate on	1QfLI@
bb:re :	8LCLDn
bb:reach the	MHN_S<
bb:reach us	ZE2BZK
bb:reach you	%J/>/~
bb:reach your	59FLAr
bb:read :	aFJNAJ
bb:read by	DOC>h;
bb:read date	EMHOLc
bb:read on	?LDOAl
bb:receipt #	HMLOEd
bb:receipt for	:IIMMj
bb:receiv :	>IMLHj
bb:receiv by	aH;Ub,
bb:receiv it	@NKH?d
bb:receiv on	6JD]G^
bb:receiv with	8MNNMk
bb:receiv ¤	<HOOOf
bb:receive it	]K?>Z;
bb:recepción o	[LD]H@
bb:rechnung #	9OILKk
bb:rechnung vom	IKLNMb
bb:rechnungsdatum :	@JGKFh
bb:rechnungszeitraum :	FLJMJa
bb:recibido su	FKHMKb
bb:recibimo su	AE?WId
bb:recibo de	D5EJDl
bb:record date	;MENHj
bb:ref :	=G<JDn
bb:refund to	=MBLKg
bb:refusée le	FCGKJb
bb:register on	IM>N=l
bb:registration expir	@ISKNP
bb:registrato il	FFDLCg
bb:reken op	aT=LBI
bb:releas on	GJ>MI_
bb:relevé de	9A7?Pi
bb:remain balance	gNJON9
bb:reminder :	?IKOIe
bb:remit by	bMLMKA
bb:ren #	;BXHDQ
bb:rendez vous	7HEIK]
bb:rendre le	6F;Fn5
bb:renew automatically	@<HVGa
bb:renew by	QNh'1B
bb:renew for	LM?XI[
bb:renew on	NV2/<c
bb:renew your	>GTK=]
bb:renewal date	7^b3C8
bb:renewal on	;CPDFY
bb:renouvelle le	IKc?L>
bb:renovación :	<_LV=@
bb:renovación automática	D?2ZIe
bb:rent account	HCBLHc
bb:rent due	GDJN@^
bb:rent is	d^8G9>
bb:reopen on	@KAL@m
bb:replac the	CJ=LHh
bb:reply by	;ENLFa
bb:reply to	=M9>Df
bb:report on	CMFO:m
bb:reprend le	A@MKAf
bb:reprise des	:JDL_J
bb:request to	aM>WGC
bb:requir by	VEdD;0
bb:requir to	FIa86U
bb:restmüll #	EJMOLb
bb:retir on	EL9NCh
bb:return by	CNHLcA
bb:return for	<L;JWa
bb:return submitt	KNLM>e
bb:return the	8La=OU
bb:return this	YF3eAJ
bb:return to	8M@BhN
bb:reward expir	<IeNN<
bb:reçu le	/DaDE^
bb:rhône énergie	HIFKHg
bb:riceverà sul	CBLJFa
bb:right to	8KBGaQ
bb:rijbewij is	OOcNK=
bb:rilasciata il	KK>NIg
bb:rilasciato il	IJ=L@k
bb:ring us	7NF8n5
bb:road is	=KFKAd
bb:road tax	IKhK?;
bb:roll over	?H0JHr
bb:room #	+F9DdX
bb:round on	EH>HVV
bb:rs #	MP=D1]
bb:rs .	v>7IS.
bb:rt #	:FGLGi
bb:rufen sie	DNY?^A
bb:run of	6KROLf
bb:run out	]JhL;/
bb:runs from	DF8LFo
bb:runs out	MA~EC*
bb:runs to	/>DC7e
bb:runs until	@IQ?6Z
bb:runs {x}	CK5MIm
bb:régler avant	gJCEAD
bb:réglée le	A7LKKf
bb:résiliation avant	CL@cH>
bb:s :	:IZKCM
bb:s ¤	o>3HE8
bb:s'achève le	FFsC@-
bb:s'arrête le	HIcKE?
bb:sagen sie	4K<aUA
bb:salary on	RQ=NKQ
bb:saldare entro	eMJHG?
bb:sale el	E8:HWa
bb:sale until	LNDLEb
bb:salt road	GNJNFe
bb:salvo que	CK<h>=
bb:sans frai	8L7Pf>
bb:sat {x}	@K=M[M
bb:saving account	Z[>MJ@
bb:saving on	BDGLEf
bb:say yes	;H79_T
bb:scade il	KYa;^"
bb:scadenza :	^1^A>5
bb:scaduta il	3=BLIs
bb:scadute il	9FDNLi
bb:scaduto il	>G>LAk
bb:schedul for	OOAI>W
bb:schedul read	CFHNHd
bb:schedule of	eBKMJ=
bb:school office	iOGJG7
bb:schriftlich bis	GM?aQ;
bb:schrijven we	;f48:N
bb:se acaba	aE_IG4
bb:se ha	?I=JFd
bb:se il	k?7>@?
bb:se la	:7>_WM
bb:se le	Qj6?6>
bb:se lo	3;@EBq
bb:se non	e?OWK%
bb:se paga	gHLII:
bb:se renouvelle	IKc?L>
bb:se renueva	CO7DJa
bb:se termine	4>d<>I
bb:se tiendra	FF>J>g
bb:season #	CMBMEf
bb:season on	9LIAAa
bb:season ticket	GLbF8J
bb:second half	hEHKE;
bb:second payment	aFNOM?
bb:seconda rata	I>ILK^
bb:secretary by	MNDS^9
bb:see it	OK@LB]
bb:see you	CJML.h
bb:seguro coche	DJDNMa
bb:seit dem	IL@MEh
bb:send a	NL]E[0
bb:send back	@OFLk7
bb:send by	NI@I2b
bb:send it	YES;8a
bb:send the	cLILW3
bb:send us	PI6Va8
bb:send your	:EFI>l
bb:sent :	LLGI3i
bb:sera coupée	@KDNCh
bb:sera prélevé	EiILM5
bb:sera prélevée	>lIMJ4
bb:sera résilié	EHeFGB
bb:server #	CHINOa
bb:servic on	?N>NGh
bb:service :	<KOG9[
bb:service charge	b7/E>V
bb:service date	-DfB8G
bb:service due	<C^JNE
bb:service from	JM8NHl
bb:service on	MKKL8^
bb:service period	JN:MKi
bb:será el	:JKBCc
bb:session #	8>=Hf?
bb:session :	EJEL0j
bb:session from	IOJOKa
bb:session {x}	YJ=N?X
bb:set for	aH@ISD
bb:set up	a=9D7X
bb:settl at	aM?MAF
bb:settl by	aGAF9I
bb:settle by	bJAF=H
bb:settle it	fNGE@?
bb:settle up	gNALA?
bb:settlement date	hDFLJ9
bb:shall be	9YRC9^
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	KF>J;a
bb:should be	UDD=IU
bb:should have	4LCK:q
bb:should reach	,L:;^a
bb:show on	KZAL@T
bb:shown are	9H;LGh
bb:shut to	GNBOIb
bb:si conclude	EFmGC3
bb:si no	i>=UT8
bb:si vous	RE8^8R
bb:si è	@K:FYa
bb:sie #	hLIIM=
bb:sie am	U@.=Jd
bb:sie bis	B?L_OG
bb:sie bitte	BJSaM3
bb:sie den	YC0Ve3
bb:sie die	SH5]PH
bb:sie haben	UE3X1X
bb:sie ihn	SKZ=P8
bb:sie in	dH>?;J
bb:sie können	UN4MWW
bb:sie sich	0Z74aS
bb:sie so	AHLMMa
bb:sie uns	8CULa:
bb:sig ra	IJDKCc
bb:sign before	DM?JQZ
bb:sign by	;KBFR]
bb:sign for	BHLL:e
bb:sign on	UI9JA[
bb:sign up	8INA1k
bb:signé le	CBMJ;c
bb:since {x}	KOaNN@
bb:sind bis	TI:>bC
bb:sino al	UBeC8;
bb:six month	9F;CfH
bb:slip by	:M<aa3
bb:so aus	AHLMMa
bb:so by	BI3OcM
bb:so on	JWaLB=
bb:so the	LGJC<Z
bb:so we	aJ]IK9
bb:so you	VKVJ=K
bb:so your	<AQ?B_
bb:soit jusqu'au	aJXC64
bb:solde au	;CCLKk
bb:somme avant	gLIHI9
bb:somme pour	aNNMNB
bb:son terme	HJkJI6
bb:sort it	fLCH>E
bb:souscrit le	MJ=KJe
bb:spedito il	AIHJ?g
bb:spend it	4JbAIL
bb:spend ¤	=KDNBh
bb:splatnosti :	XIBG@M
bb:spring term	aI;KJN
bb:spätesten am	Y:,gP;
bb:st of	jILON8
bb:st payment	L[POP@
bb:staat het	cIFJFB
bb:staat op	99ZIEd
bb:staat uiterlijk	5CJDGm
bb:stand order	P^>HWB
bb:start :	CH>K;m
bb:start again	U9=K4Z
bb:start date	9JLKBb
bb:start of	dI-JHN
bb:start on	IX=I3b
bb:start {x}	KKuK>.
bb:statement clos	GKCMMb
bb:statement date	-IHLC|
bb:statement for	@M;NKi
bb:statement period	KO?MNh
bb:statement will	CEANHf
bb:statement {x}	GMEMHg
bb:stay up	CN4MDn
bb:still be	9KV<NP
bb:still unpaid	oJELH1
bb:stop it	[NA_<>
bb:stop on	L<h'2C
bb:stop work	=Dc=BF
bb:stopt op	KHiAE8
bb:stopt uw	<DLXCV
bb:street on	IKINFa
bb:su abono	GLoGB2
bb:su contrato	S?VE:T
bb:su cuenta	Md?@6G
bb:su pago	<?KMLj
bb:su póliza	9DFCCe
bb:su seguro	FDAHMc
bb:su tarjeta	SGcD=L
bb:su transferencia	aCJNMD
bb:subscription renew	Ch=EL:
bb:suite à	=BCICp
bb:sul conto	PVFE;T
bb:sul suo	;CGHBh
bb:sulla carta	7d782^
bb:summer hour	OODNDa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IFfB>A
bb:suo conto	6_CF<P
bb:sur votre	CV-QJV
bb:swept on	=LDOLg
bb:switch off	?BQ[HM
bb:séjour du	MK=NLg
bb:t m	L8OYQJ
bb:ta carte	IaOKKD
bb:table for	AMBMeD
bb:take it	VE@Di6
bb:take place	.G<L4{
bb:take the	O:=K8j
bb:take this	R.]MER
bb:take ¤	<nDJN6
bb:taken by	,5c>PU
bb:taken from	:g?NKQ
bb:taken on	a^-E2B
bb:taken out	@_;OMS
bb:tard le	R@IVTE
bb:tardar el	Z<7TOF
bb:tarde el	M<Pa6B
bb:tardi il	QCBPa>
bb:tarihi :	eB5E<@
bb:tarjeta el	VH<IFZ
bb:tax #	2J8MEu
bb:tax for	<LYMLN
bb:tax invoice	CLKLIh
bb:tax on	GXaLBA
bb:tax return	<NCM[Q
bb:tax year	5H%JI~
bb:tb #	CHHKMc
bb:te betalen	O>BBEX
bb:te lo	4@4=@r
bb:te storten	kGJJD5
bb:te voldoen	YB>FEN
bb:te zeggen	=G?g>;
bb:teilen aus	1FEKMp
bb:teilen sie	>NTLW?
bb:tell the	6I<VLa
bb:tell us	5H-i["
bb:tell you	;NGJGh
bb:tempo fino	aE-:RP
bb:ten laatste	g9IXS2
bb:tenancy is	FMmNL3
bb:tenancy start	GNEOLc
bb:term #	P?>GEh
bb:term :	N>VAQM
bb:term begin	BL?N?q
bb:term ends	>HSD>S
bb:term is	;KbJDF
bb:term of	:KAJGe
bb:term on	4JjMJ?
bb:term start	HOEOAg
bb:term {x}	9JZKCM
bb:terme le	IJhJI9
bb:termijn #	]a>JC3
bb:termin :	IF:J>e
bb:termina el	P3f?<@
bb:termina il	=BW?<T
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	YIX@W1
bb:termine le	4>d<>I
bb:termine per	^G9^C<
bb:test :	CM;GW^
bb:test from	KN<MEd
bb:test is	DG9LfD
bb:test on	=L7K8t
bb:th and	^B:NTF
bb:th instalment	fDLNN9
bb:than #	DJ8aUT
bb:thank for	5FJKBn
bb:that is	aB?Ya<
bb:that it	dK]DJ-
bb:that make	IGXH8T
bb:that the	2J;GYe
bb:that was	QBDI>X
bb:that you	bGUT;=
bb:that your	9HiD9C
bb:the #	^P?B-P
bb:the account	g<>a98
bb:the agm	QI<G7^
bb:the agreement	3I^a8K
bb:the amount	cNNON=
bb:the annual	7LTLaE
bb:the assessment	aNJNIE
bb:the bank	X71<NV
bb:the board	5J>HZb
bb:the boiler	:G3J?n
bb:the book	bBXIg-
bb:the budget	DLKOKd
bb:the car	PGcI;>
bb:the card	"dI?HZ
bb:the cash	=K9K6o
bb:the charge	HLDMIc
bb:the clerk	[LEE6Z
bb:the clubhouse	TJ=L_J
bb:the committee	NG9HTS
bb:the concert	TI?IHW
bb:the contract	UNU@KM
bb:the corn	ANLOGd
bb:the council	AERD5c
bb:the county	aH>LCY
bb:the course	=KUKIa
bb:the court	dA.GDI
bb:the current	?LWHaC
bb:the date	^G9H;L
bb:the day	eb<aD2
bb:the desk	EERZ@T
bb:the difference	M^?I:M
bb:the door	;@FMHk
bb:the draw	<LENDk
bb:the enclos	?MBJSU
bb:the end	aE[X@8
bb:the fee	RD@KSS
bb:the final	3_QMCW
bb:the first	Pa?ELL
bb:the flat	,ISGNV
bb:the follow	RHIN_;
bb:the form	bKBCAP
bb:the free	@CdM=G
bb:the full	[IEJ:P
bb:the gate	6KXI8^
bb:the green	7K<HVa
bb:the half	0LaKJa
bb:the hall	4K=L1t
bb:the hear	aJ4@GR
bb:the holiday	^J[H8A
bb:the house	[HMG>K
bb:the hut	YL=K_A
bb:the instalment	_?DJFH
bb:the insurer	6GVHF^
bb:the issue	?FRIHS
bb:the key	^LLL?F
bb:the landlord	ZM>IDW
bb:the last	SVc<"D
bb:the late	;MLNHf
bb:the latest	jIAa77
bb:the lease	;KUE[J
bb:the library	[LSL/V
bb:the licence	>NjMH;
bb:the lift	?LKNGd
bb:the lock	>KPL^H
bb:the lot	_MGL=J
bb:the mail	3J^<1_
bb:the money	~??6#4
bb:the month	nBDE>B
bb:the museum	?JGG^Y
bb:the new	2Ua>HQ
bb:the next	Ia"W-j
bb:the night	;KVJ6Y
bb:the notice	ZNB>WI
bb:the office	UF-YWB
bb:the old	GWLH6X
bb:the one	"U^G6c
bb:the open	bM5MPK
bb:the other	fDEEW=
bb:the parish	dMXLF7
bb:the parti	LKTJ?S
bb:the payment	<aDMAX
bb:the plan	;>_Q?L
bb:the policy	<LZWEL
bb:the pool	:JcD:J
bb:the portal	DL7IeG
bb:the post	6JEKOh
bb:the premis	8Kj@;?
bb:the present	?ClHM7
bb:the price	?MHOMa
bb:the public	<K>NBk
bb:the register	_NaM<;
bb:the remain	eMJOE?
bb:the rest	bG:K5K
bb:the room	_E_D8:
bb:the same	c[=G4D
bb:the school	aKLALH
bb:the season	-KER;g
bb:the second	lKGLA6
bb:the secretary	RMBX^6
bb:the shar	TM=Ha?
bb:the shed	8C[KUX
bb:the shop	OI,HU]
bb:the sign	;KAaHL
bb:the slip	6M[?YL
bb:the statement	@NaONH
bb:the sum	hFGLI;
bb:the summer	:LIV<d
bb:the tenancy	<MhNL?
bb:the term	VIgKE:
bb:the third	XKAL]@
bb:the time	XKdCY6
bb:the treasurer	VL?J;Y
bb:the two	<H;N>m
bb:the unit	BLeI>;
bb:the water	;MGM?f
bb:the wedd	WL>K:T
bb:the week	XD9Y2Q
bb:the whole	_NYLE<
bb:the work	@MBL=h
bb:the year	U?JF5W
bb:the ¤	HJ?E0d
bb:there by	NM4H7d
bb:there is	9INKEe
bb:this amount	CLLNFa
bb:this bill	QJ<L?a
bb:this by	ze?EE"
bb:this card	5G<_YN
bb:this certificate	MOdNK;
bb:this estimate	3J9G@p
bb:this form	:KDE:k
bb:this is	gK@LF?
bb:this lease	HIaGID
bb:this letter	>DZE>Z
bb:this month	LC:HG^
bb:this notice	FL:IFk
bb:this one	aLgV@2
bb:this price	)CKDaU
bb:this slip	YJUaM5
bb:this sum	dKCNBE
bb:this time	]HEI?I
bb:this up	aL?K=M
bb:this visa	MLbON<
bb:this will	8VVMFO
bb:this year	fK9LGM
bb:three days	UM>MBS
bb:three installment	hMMOO8
bb:three year	EOhLG:
bb:through :	6GfE>A
bb:through on	LB2LF_
bb:through the	UKWY8O
bb:through to	=MYG@P
bb:through your	S><FZT
bb:ticket #	:JUK2c
bb:ticket is	?MEN>b
bb:tiendra le	HH@LI^
bb:tiene hasta	eL@[@2
bb:tiene que	[E;@QN
bb:till #	;KaHCJ
bb:time :	SK?G5d
bb:time on	a[aC86
bb:time up	aMBTU;
bb:tip :	GLCL@e
bb:title title	FNGNJa
bb:to #	<?a>"a
bb:to :	WEeE9=
bb:to a	8HZK:R
bb:to an	=JSJGT
bb:to any	QM8Fa<
bb:to appear	CN@N:l
bb:to be	{7APc"
bb:to change	3E;>q2
bb:to clear	]NEI9U
bb:to collect	DINOMb
bb:to come	[@U?IH
bb:to date	lLSH@3
bb:to finish	3M(E9w
bb:to follow	GK=H8b
bb:to get	CL8DQ^
bb:to give	RKSW2Z
bb:to have	gJ^EI.
bb:to hold	aMINBF
bb:to its	2GaF:L
bb:to keep	LaQIY>
bb:to know	?KC_U?
bb:to leave	6<R_5P
bb:to look	<L>KaQ
bb:to make	NI>IDZ
bb:to me	eL>SGA
bb:to midnight	XMkMJ1
bb:to mr	VM=Ai6
bb:to our	AH=JEl
bb:to pay	PV,A3X
bb:to reach	lH26W/
bb:to remain	KLiE?8
bb:to renew	DH8XKa
bb:to say	YLKaP5
bb:to see	jJ9IY4
bb:to send	SH@I6f
bb:to stay	NLlK?.
bb:to stop	ICFa-a
bb:to the	]I9K_B
bb:to this	<M:Jk@
bb:to us	gF=NY7
bb:to you	">Q?@~
bb:to your	6O-@=z
bb:to ¤	8V>LBc
bb:told us	CL@ZWP
bb:top #	EK=NKg
bb:top up	L^U?5G
bb:tot #	JN@a_;
bb:tot en	QD_VI>
bb:total #	M;@GH_
bb:total amount	gFHLI>
bb:total due	Nc@ID<
bb:total to	jKPPP7
bb:total ¤	49LNMo
bb:town hall	aJHN=O
bb:train #	ZN=GBa
bb:train on	DL:JFj
bb:transfer by	mELLG7
bb:transfer on	BIIMMb
bb:treasurer by	lNBL=7
bb:trial of	DIsNL-
bb:trip date	@KcMFB
bb:troi rivièr	IKALHa
bb:try again	TFHK?U
bb:tu peux	bMFI@D
bb:tu tarjeta	7k?IJ;
bb:tuesday from	JMJMEa
bb:turn #	9DbFDG
bb:turn off	<C7jID
bb:tussen {x}	DE?IdB
bb:twelve month	=KlHG<
bb:two days	Ba2L>a
bb:two month	RL^P@>
bb:two year	@KrLD2
bb:u dit	hEGK@=
bb:u het	aEBU7I
bb:u hierover	CDEKBf
bb:u nog	aNRF_9
bb:u op	<DCIdI
bb:u tot	TNJ;b;
bb:u vóór	0HaXCT
bb:uit de	DF7H_M
bb:uiterlijk op	e>XKY)
bb:uiterlijk {x}	SC4LUR
bb:uiterste betaaldatum	g3HCJ@
bb:uiterste datum	bAAa8=
bb:ultimo giorno	a;[L?1
bb:um #	GMIaL=
bb:um ausgleich	aJHD;R
bb:um ein	INEbLG
bb:um überweisung	jMMKK5
bb:un an	>G^?@N
bb:un anno	HJBP>a
bb:una telefonata	D?ZWBC
bb:und #	hKKNH<
bb:und am	R;;I7f
bb:und die	6a>a^:
bb:und zwar	W@OZ4I
bb:under the	_<8?;Q
bb:unica soluzione	eDDKIE
bb:unit #	(DOCVd
bb:unles we	RD-eX0
bb:unles you	=>0pQ1
bb:unles ¤	iM@KH:
bb:unpaid after	PH@JHV
bb:unpaid on	kIFMI5
bb:uns bis	D@&_TJ
bb:uns das	PZ?aA@
bb:uns den	JMHBb?
bb:until #	.MII;k
bb:until :	;GR=1W
bb:until the	]JAZ.U
bb:until {x}	@J4KXa
bb:up :	aH=L8R
bb:up at	6LNG9e
bb:up before	TH5H?e
bb:up by	mAB92S
bb:up front	aMILMA
bb:up in	HOIOKa
bb:up on	31p>%O
bb:up the	jH=LD9
bb:up to	L?aNY@
bb:up until	AK)Fai
bb:up with	a?8H,V
bb:us a	9M<[f7
bb:us before	XJ(4fL
bb:us by	UDCbU3
bb:us have	hJ>AQ/
bb:us in	BLEMIe
bb:us is	9KcH?G
bb:us know	<KUZM9
bb:us no	UM6^O<
bb:us on	I6HN"i
bb:us the	TJ5@]K
bb:us to	]J:T]0
bb:us until	2J?PLc
bb:us your	;L;@cK
bb:use by	-DVAA^
bb:use code	7K5B[X
bb:use it	1EeE1R
bb:use them	>KlJ95
bb:used by	<KbG>K
bb:used until	GNmLD3
bb:used up	;M_H@P
bb:uur en	JMHMg9
bb:uw aanvullende	>?T9AY
bb:uw betal	L:;KCa
bb:uw contract	;G_BFM
bb:uw opzegg	HMFcB?
bb:uw reken	7T;HCd
bb:uw rijbewij	OOdNK<
bb:v #	CJaGIG
bb:v .	BJ@NDh
bb:vacacion del	LOBOKb
bb:valable du	HIaKGB
bb:valable jusqu'au	6@O:Ha
bb:vale fino	ELsG9.
bb:valid for	;L_MEM
bb:valid till	^IFLaJ
bb:valid to	EEaE>C
bb:valid until	>GLE<a
bb:valid up	HNiJK7
bb:valid upto	@BMKJW
bb:valida fino	[K^H?6
bb:validity :	CGUG<S
bb:validité :	BJgIF<
bb:valido fino	;J^F@K
bb:valt op	?EhFFE
bb:value date	NF?LDa
bb:van #	?GcG];
bb:van de	M<QSaB
bb:van februari	Xd>JG9
bb:van het	=BT<TW
bb:van je	FaTNF>
bb:van uw	;HXF6X
bb:van {x}	HHQ<>a
bb:van ¤	DA4CBi
bb:vanaf {x}	JJCJAk
bb:vast tot	=B]Y?I
bb:vehicle is	AOfN^4
bb:vence :	@AfLDU
bb:vence el	a&e@67
bb:vencimiento :	UOC@]E
bb:venció el	GD9KEi
bb:verfällt am	9AnIA3
bb:verliert am	IHiKE6
bb:verloopt op	E=aHDM
bb:verlängert sich	EA^B?X
bb:vers le	959GSe
bb:versato il	BHMOIb
bb:versement #	[7KMNI
bb:versement :	9:CM;l
bb:versé le	:@GLGo
bb:vertrag :	MNAMMb
bb:vertrag bis	CLTRZ/
bb:vertrag läuft	KH>DGg
bb:vertragsende :	CDY?BN
bb:vervaldata :	aDFNLD
bb:vervaldatum :	r45ML4
bb:vervallen op	>CgKF>
bb:verwachten wij	fCJLA<
bb:vigencia :	W@aG>A
bb:vigente hasta	HLcHDA
bb:vigor hasta	>JgIA>
bb:village hall	FM^Ng2
bb:viré sur	D5LNLl
bb:visa expir	MLbON<
bb:visit :	FM;MP^
bb:visit of	fJEN=?
bb:visit on	DLCMaI
bb:visit {x}	VNAN:a
bb:void after	1BlH;@
bb:voluntario :	aF8HHK
bb:vom {x}	KHTC3Z
bb:von #	O5F4<j
bb:von ihrem	WVJLL=
bb:von {x}	@MWKFP
bb:voor :	:K7A7s
bb:voor de	8:I:WY
bb:voor het	8gHFPK
bb:voor uw	>FBK?i
bb:vor dem	ZEX<6Q
bb:voraussichtlich am	CIGNFc
bb:votre abonnement	OIRJ<T
bb:votre banque	RN>IFV
bb:votre carte	7[^@UC
bb:votre chèque	cIGH;C
bb:votre compte	=e5MCH
bb:votre contrat	LAQN<W
bb:votre espace	=BPa;D
bb:votre facture	KGMNMa
bb:votre part	KHNb[0
bb:vous est	:ICKYO
bb:vous le	O7aB?V
bb:vous pouvez	CFKhN&
bb:vous recevrez	3EHG>n
bb:vous sera	<<HK;m
bb:vous seront	CHJNLa
bb:voyage à	KNFO>i
bb:vto .	k2XIB4
bb:válida del	KMANMb
bb:válida hasta	=J]A?O
bb:válido hasta	?L]=<P
bb:vóór of	^DYG6D
bb:w e	LHVL?Q
bb:wage on	a4:K:J
bb:want by	YJ6@MT
bb:want it	fKE>_0
bb:want to	@JSOOY
bb:war am	?HAHYS
bb:ward #	DGDMGh
bb:was cancell	OO2LNo
bb:was due	>E=L9n
bb:was issu	ONDOMa
bb:was last	GL7LDn
bb:was on	:L?LGl
bb:was op	MHGKHa
bb:was paid	2NHOMo
bb:was payable	=NOOOc
bb:was taken	C8BOIo
bb:was to	>N@NDm
bb:wash machine	AK^M>Z
bb:wasser wird	CD=KBj
bb:water on	9J5K;r
bb:we af	AYdK86
bb:we are	RE6C@b
bb:we can	XF-VEV
bb:we close	OM?^S=
bb:we collect	NgKNK9
bb:we don't	OJ8Lb>
bb:we expect	hGGKAB
bb:we got	9JINIh
bb:we had	2^AJC]
bb:we have	UUK9MO
bb:we haven't	WKaB?;
bb:we hear	+HLhP@
bb:we hebben	DEJKEd
bb:we hold	UH?INZ
bb:we hope	[LKK=L
bb:we inspect	BNDNFg
bb:we keep	aLOLY3
bb:we last	DH<L@i
bb:we look	VLJN@U
bb:we must	VK3e93
bb:we need	X@<a]"
bb:we op	5cBB/^
bb:we receiv	3EJLFu
bb:we receive	^I@P[6
bb:we schrijven	aSDJI>
bb:we shall	^aVF5<
bb:we want	KK?FB]
bb:we will	S8LB3[
bb:we wrote	@J?MKk
bb:we'll be	[@GM8X
bb:we'll collect	VaLM@6
bb:we'll debit	:iNON;
bb:we'll have	e>K>8G
bb:we'll keep	UBTIZ8
bb:we'll send	AD@J<l
bb:we'll try	c;<I>K
bb:we're clos	9MaIAP
bb:we're shut	2LIMJn
bb:we've had	cNFXC6
bb:week #	EJ4G[X
bb:week ahead	aG>KY=
bb:week before	aJa95>
bb:week ending	:B;KHp
bb:week from	CNIOKf
bb:week of	)E7J<~
bb:week to	AMEMFe
bb:week van	FJEL<d
bb:weekend :	DM>NJe
bb:wenn sie	CJ:XRW
bb:wenn wir	WKWTG8
bb:went out	IB<LIi
bb:went through	=LEOOf
bb:werden :	S]4D72
bb:were due	5KMOJk
bb:wet van	KJBKHd
bb:weten vóór	IM5Ma<
bb:what is	e[9NH5
bb:what you	cG8TQ;
bb:when :	We5FP@
bb:when the	_GUJ=C
bb:when we	e@BLID
bb:when you	m@+E4I
bb:which is	cAGK7L
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	MRSF?Q
bb:which will	6X7OaI
bb:which would	@NONLa
bb:which you	OK[Fa>
bb:wie gewohnt	@gMMI:
bb:wie immer	[L<FGQ
bb:wieder am	?HDH5m
bb:wij maken	/AIKGq
bb:wij moeten	F=[[X3
bb:wij op	]@FNHL
bb:wij schrijven	YSOOO;
bb:wij zijn	IKEK@h
bb:will be	"]U@?k
bb:will bring	>KCL6i
bb:will call	9FTJRQ
bb:will cease	@FfKA>
bb:will come	H6NK6f
bb:will end	SG@KJa
bb:will expire	5D>KfP
bb:will go	bX1LE@
bb:will have	,EXB.k
bb:will leave	%eAHKO
bb:will no	<JaKFK
bb:will not	7H8FFp
bb:will pay	3?aMK^
bb:will reach	7A<KIl
bb:will renew	aDN=HM
bb:will send	5KKNEn
bb:will stop	9I^JII
bb:will take	aWGKD<
bb:will therefore	;AYLLR
bb:wilt u	QH=>a<
bb:wind up	7JaFAJ
bb:wir ab	:V?JD[
bb:wir am	RQ.<2Y
bb:wir bis	M8aTb"
bb:wir bitten	bJDDS>
bb:wir buchen	cdHGE%
bb:wir den	4La8;V
bb:wir ihnen	5IODW_
bb:wir uns	;XA7TX
bb:wir würden	EHLKLa
bb:wir zahlen	AHLMMa
bb:wir überweisen	+BKLIu
bb:wird am	M_WA3?
bb:wird bis	9BBEAi
bb:with a	mC2?O:
bb:with effect	8BaDFO
bb:with fine	oI;LA2
bb:with it	CH^@_I
bb:with me	eOFL@=
bb:with our	8K>LGm
bb:with thank	/IIMIs
bb:with the	Q]K:PI
bb:with this	CJR@_E
bb:with us	C>hP(R
bb:with you	"ALCGm
bb:with your	0dMF_S
bb:with ¤	^CRL:P
bb:withdrawal date	f]?HG0
bb:withdrawal deposit	8KMMIl
bb:within #	VD3GaF
bb:within the	_IQJ:I
bb:without a	7D7WXW
bb:without fine	dNDME@
bb:without surcharge	fMCJH;
bb:won't be	1E4HDu
bb:wordt op	f02<Na
bb:work :	<LNI?_
bb:work days	>M?L5i
bb:work in	9KBG7k
bb:work on	?IYD<R
bb:work out	DK?NMd
bb:work start	aOHN=E
bb:would have	0E;D>t
bb:would you	cNFJU5
bb:wrap up	?KWLEV
bb:writ by	CM>^W9
bb:write to	8L6a]5
bb:written notice	>N?j<9
bb:written on	@CCJIp
bb:wrote on	CKKNNb
bb:wurde am	BC9HCn
bb:würden dann	EHLKLa
bb:x #	=K;L@i
bb:y #	d_GH:6
bb:y el	SQ.BXU
bb:y la	TNQC9U
bb:y se	c[^HB,
bb:year #	[<(E/c
bb:year and	?KtIA/
bb:year clos	FKmIJ3
bb:year ended	?J7KKm
bb:year ending	%?QDAa
bb:year ends	HI;AKh
bb:year from	.K(KG~
bb:year on	9I]LDa
bb:year to	GWEF6_
bb:year unles	DC?fBE
bb:year {x}	/H"I@~
bb:yearly charge	@BOOMd
bb:yearly in	CKNNNb
bb:yes by	<H6@ZX
bb:york ny	eCNOL<
bb:you #	@G8H9k
bb:you :	Y=6G8U
bb:you after	;NHMIf
bb:you and	PM>O^G
bb:you are	CBZL=V
bb:you as	SKhKG4
bb:you at	-KiL:Q
bb:you book	2NKFIg
bb:you bought	8KXLEX
bb:you by	=@BV9l
bb:you can	A@BOaT
bb:you can't	?M33bb
bb:you do	eI=Y8A
bb:you fly	HK0KaY
bb:you for	8BGJ9n
bb:you gave	>LWJF[
bb:you get	[LZIB=
bb:you had	AJ=BAn
bb:you have	V@faM+
bb:you haven't	5GQ]TF
bb:you hold	/JyJ?-
bb:you in	/D5G]g
bb:you join	HN@KDd
bb:you last	@H4K?m
bb:you left	KNFNJb
bb:you let	VM<Qa;
bb:you may	6JNYWK
bb:you moved	DN>MEf
bb:you must	FGf2d(
bb:you need	VKRJ?R
bb:you on	V<"BHc
bb:you order	TI2E7a
bb:you owe	^E>H9Q
bb:you paid	&IJL?v
bb:you pay	iAQJR7
bb:you ring	[KCB=W
bb:you settl	-K@NEs
bb:you should	-L]G6a
bb:you sign	0I[FLU
bb:you sort	eNGJE9
bb:you tell	=K>hL=
bb:you the	&I:I8~
bb:you through	8M[HAN
bb:you to	aDR=FI
bb:you until	hII;[;
bb:you up	bLVF?7
bb:you were	NK0I<h
bb:you will	LBOH;X
bb:you ¤	:HCMJh
bb:you'll be	?MBC[a
bb:you'll have	*KS@6s
bb:you're in	BM]Ng4
bb:you've been	LLDLGd
bb:your #	cCa=J=
bb:your account	WM9J+a
bb:your addres	<KaLKS
bb:your appointment	AJ;K0w
bb:your area	MMHOHa
bb:your balance	.ZcNNE
bb:your bank	;c>HJY
bb:your benefit	]@@M?N
bb:your bill	ZW;MIF
bb:your boiler	W<EGEX
bb:your bond	<K_MFE
bb:your breakdown	9GOMMY
bb:your car	EGEK@a
bb:your card	aGBK(Y
bb:your case	WF6G4]
bb:your check	aV8G-O
bb:your cheque	kZDG<6
bb:your child's	3EWKNY
bb:your claim	?FCN>j
bb:your complaint	@J?I;k
bb:your contract	9HT[AK
bb:your cover	@IbIHD
bb:your deposit	JN=LAb
bb:your door	3BAA.n
bb:your first	/C?JTg
bb:your flat	7IFLWY
bb:your flight	LNBOIa
bb:your form	?KAG_P
bb:your free	[>]CU9
bb:your instalment	lA@JB8
bb:your is	@HgMa7
bb:your last	1>9D:s
bb:your late	]MBC=O
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	DAG9Ed
bb:your mortgage	aJGDBC
bb:your name	:KcKc6
bb:your new	1^">a_
bb:your next	aQ'Eh;
bb:your nominat	=GJNJf
bb:your notice	@M;n;=
bb:your number	YJ7FTU
bb:your old	OFLH;]
bb:your on	NE:J=a
bb:your parcel	;H8G5n
bb:your passport	=INKe>
bb:your pay	3oFNIG
bb:your payment	a.5BDU
bb:your pet	JB=IKf
bb:your phone	:LXKD^
bb:your plan	TCGH4a
bb:your policy	RCa;HK
bb:your premium	fFCNI>
bb:your present	GKuMH,
bb:your rent	h<HMD@
bb:your request	AL=XRZ
bb:your return	8LCK.t
bb:your road	9H:LLb
bb:your salary	1U>NJb
bb:your saving	2[=KEb
bb:your season	FMnJF3
bb:your service	9M_MDM
bb:your share	[W<K>I
bb:your storage	KOcNM<
bb:your street	BK8MCm
bb:your student	JIWL?Q
bb:your subscription	:ddZG)
bb:your tax	RL2JaE
bb:your tenancy	CI>KEf
bb:your ticket	C@[?l*
bb:your to	hI@JAI
bb:your two	<IgMCI
bb:your until	;NsJ@1
bb:your van	INeMK=
bb:your vehicle	SGaMB8
bb:your visa	T_9ICI
bb:your wage	aV8H[:
bb:your wallet	dIOA?H
bb:your was	KNBNCd
bb:your water	aK9MFV
bb:your will	:ESMXQ
bb:your work	>Lm@?B
bb:your ¤	A;ZLFY
bb:yourself by	lJJLC1
bb:zahlbar bis	QZ7==Q
bb:zahlen bis	jK?IK1
bb:zahlen sie	pHFA7A
bb:zahlen wir	3FDKMn
bb:zahlung bis	kMIJI1
bb:zeitraum :	AN<LFl
bb:zeitraum vom	aKGNLD
bb:zeitraum {x}	;H8IGp
bb:zelf over	iIGHB:
bb:zes maanden	EE6JCk
bb:ziehen wir	JeBG<?
bb:zijn op	aA9LUC
bb:zimmer #	BJINFf
bb:zorg dat	kDHBF4
bb:zu entrichten	mI@GB3
bb:zu zahlen	cILMM7
bb:zum {x}	iI9F>G
bb:zur kraftfahrtversicherung	DJLLGd
bb:zwar bis	YGRW:D
bb:{x} #	b-aAa6
bb:{x} .	WT:G<M
bb:{x} :	cEMI9F
bb:{x} ;	RY@.XP
bb:{x} a	]@XFAE
bb:{x} al	S>R>GU
bb:{x} am	eLAMCA
bb:{x} at	aLYNc3
bb:{x} au	>FVIA]
bb:{x} bis	1Ea9"a
bb:{x} date	aa>K?=
bb:{x} de	bUCMAA
bb:{x} do	?KBNGh
bb:{x} due	^H_L<<
bb:{x} e	B=Z<GT
bb:{x} el	;BGMGh
bb:{x} en	RPS>XE
bb:{x} fin	[KcJJ-
bb:{x} for	:L6MEp
bb:{x} hasta	>JjB@<
bb:{x} in	[C?NJT
bb:{x} rechnungszeitraum	FLJMJa
bb:{x} report	HL@OFg
bb:{x} rt	EJINKa
bb:{x} seguro	DJDNMa
bb:{x} so	QJ?J7_
bb:{x} t	"GK=4f
bb:{x} the	ZB;K:Q
bb:{x} through	0GHFBb
bb:{x} to	&B^F=^
bb:{x} tot	0ID@Di
bb:{x} und	[?8BF]
bb:{x} until	,DMCRX
bb:{x} up	DNeKH>
bb:{x} will	@K]MAN
bb:{x} with	HL=NDe
bb:{x} y	S[U>+J
bb:{x} you	XN@?GY
bb:{x} your	EJ4BIq
bb:{x} {x}	~j";,'
bb:{x} ¤	f"5I@G
bb:¤ #	aTGF9V
bb:¤ :	d<ANBC
bb:¤ a	JUC@@[
bb:¤ am	fW>KL+
bb:¤ ante	TCE;;Y
bb:¤ au	YB2;@W
bb:¤ avant	YI@?FO
bb:¤ bis	eF<DCB
bb:¤ chacun	=gDIH?
bb:¤ con	4:bILW
bb:¤ fällig	]8@MKL
bb:¤ in	a@JLGE
bb:¤ jusqu'au	nJAMN4
bb:¤ le	f4=HED
bb:¤ par	DeEJKB
bb:¤ que	@CDIEg
bb:¤ se	UNAX@J
bb:¤ sera	>dFJKF
bb:¤ si	S]=^C3
bb:¤ ttc	>Q<FJa
bb:¤ vous	@BLNMc
bb:¤ wird	>WDIJY
bb:¤ {x}	5>aLLZ
bb:¤ à	Z?EGTH
bb:ª rata	hIKKC:
bb:º #	@D@KKg
bb:à #	L8NF0a
bb:à compter	:;JG=p
bb:à expiration	LLbMJ?
bb:à la	j4C28Y
bb:à nous	aFEA_:
bb:à partir	8E+C@}
bb:à payer	N[777S
bb:à rendre	I<8At-
bb:à régler	W9@AOQ
bb:à son	AGmGA9
bb:à verser	q>AD<3
bb:à votre	6V4W9k
bb:à échéance	6UZEBJ
bb:è bloccato	CL=LDh
bb:è fissata	KFIFi7
bb:è il	S=bE[4
bb:è stata	C>>MFk
bb:è stato	?><I8o
bb:échue le	M=CJIa
bb:échéanc :	bFGNGB
bb:échéance :	n>KD<3
bb:échéance annuelle	=6UDFS
bb:échéance du	6TeDID
bb:échéance le	:>]FDM
bb:échéance {x}	y89NN'
bb:écrivez nous	:IYRW5
bb:édité le	>?9HBm
bb:émis le	EKGNIh
bb:émise le	CLJNKd
bb:établi le	BF=K[Q
bb:último día	i<M_?,
bb:último pago	5@KKLl
bb:über #	CV?DD_
bb:überweisen ihnen	;JNNKe
bb:überweisen sie	yFC>47
bb:überweisen wir	4LKLIm
bb:überweisung bis	zHIGC%
bb:übrigen termine	FLFKaB
bb:त थ	eGBID>
f:!	O/BSgH
f:#	JSIFKd
f:%	]G]?9J
f::	@OKGMa
f:;	G3bJYH
f:?	8|S/S>
f:aan	FSEFaJ
f:aangetekend	<BcI>E
f:aanslag	bC?KWD
f:aanslagnummer	EKHNHe
f:aanvraag	BK^Ga:
f:aanwezig	DE4I]T
f:abbiamo	EaTF5T
f:abbonamento	EF6:@q
f:abbraccio	UM/ZOL
f:abbuchung	Q7i<CA
f:abfahrt	eH8KFZ
f:abgebucht	Ga_C?;
f:ablauf	9=XC%f
f:able	aIVB8J
f:ablesung	EIBKFd
f:abo	[DO<ZH
f:abona	0g1LDW
f:abonada	6=fNEI
f:abonado	EEEMId
f:abonar	K]5EAV
f:abone	FIHMLb
f:abonnement	6RPX<X
f:abonné	<[:I;Z
f:abono	]5W9XD
f:about	%F];<j
f:above	N]PI1P
f:abrazo	2QF[]J
f:abre	aG6I5V
f:abschlag	SG@MLW
f:absent	>JKVA[
f:acaba	9aEaT8
f:accept	=ACVTa
f:accepté	LKBMKa
f:acces	2IRWOS
f:account	NhBCDP
f:accredito	;9CLBm
f:accru	cC;IHC
f:acct	^LTM[?
f:accè	HKYKa?
f:achter	A<FB<h
f:acqua	QJTM=Y
f:acquittée	K@]MKJ
f:act	<LSMHa
f:action	TQ;EC[
f:actual	CG8H^a
f:ad	UFLF:Z
f:add	cX_G67
f:addebito	6j8a-O
f:added	aDOGDF
f:addres	1FhKCL
f:adeyemi	AJ<IFh
f:adjust	=H>LEm
f:admin	8DCMHr
f:administratie	M<UF@T
f:administration	DJFOIg
f:admission	cCAL?L
f:adult	CK?LQX
f:adulto	CI>Mk;
f:advance	/IP[QO
f:advice	RN>O@c
f:af	2UJ3Fa
f:affect	9LIHaU
f:afraid	:KZ_4O
f:afschrijv	<aQV4J
f:afspraak	@IUB]F
f:after	dJZ]?3
f:afterward	LGT@:U
f:again	HEf@-P
f:against	GEgHK>
f:age	9LJY?a
f:agent	^B-J>^
f:agre	_H;IGO
f:agree	GE=B]T
f:agreement	^VME?G
f:agua	<B8D9q
f:ah	?GOX[C
f:ahead	>@WDD_
f:ahí	;Fc^>2
f:ai	@74=hR
f:aid	.5cG=K
f:akela	]I?K:V
f:akkoord	[@EE^?
f:alarm	PJeFa6
f:alcuna	IAYN=V
f:alguien	EEEDp3
f:alguna	BI?@;i
f:all	G>9N@p
f:alla	*Tq8%K
f:alle	HVaS<K
f:alleen	[[UW8B
f:allegato	m<;I??
f:allen	[F3;g<
f:allo	OX_I>>
f:allowance	=IZNMT
f:allzeit	ELH??f
f:almeno	DEgE;E
f:already	S7"A1{
f:als	m4IW9D
f:also	fZCZB@
f:alten	HWY>EZ
f:altijd	D>K]FV
f:altri	SBGg=C
f:altro	B:YF/^
f:alumno	P<]LGK
f:alway	aEAF>T
f:am	U=KMWJ
f:amende	aI@Ma@
f:amici	=^3^MI
f:anche	NKH8Ea
f:ancora	9BY:=n
f:ander	ZP[HS6
f:anderen	]F8S/a
f:andernfall	[HVRP8
f:angeben	XD@M?T
f:anmeldung	IYAIc?
f:anneke	aKBCOF
f:anni	J:Q9Q]
f:anno	MHUUW@
f:annual	l+G@KD
f:annuale	ACLFCb
f:annuelle	KGQX;Z
f:annuler	BCV@dE
f:annullato	5CGH;m
f:annulée	6.3IFt
f:annuo	<HcMMJ
f:année	2VB91h
f:another	GZaY<=
f:ans	THG7RU
f:answer	/@PBZa
f:ante	e1FCh:
f:antelación	ASVE?R
f:anterior	N5<BMh
f:anticipación	CFfKH?
f:anticipato	HKML@b
f:anticipo	IcPEEA
f:antrag	>Aa:>P
f:anual	[6T>0M
f:anualidad	DEQA;^
f:anula	cQ=KG@
f:anulada	5<3K:s
f:anybody	6GdD4V
f:anyone	U<C8SZ
f:apartment	QJ<E^U
f:aperta	E;GD?b
f:apk	@C;I6p
f:apologi	5EIMGn
f:appeal	KCVE0_
f:appear	RJHL>Y
f:appli	GCeF3L
f:applicant	KNILLa
f:application	FGZF^@
f:appointment	2D:CgP
f:approv	8J8L@s
f:apr	KF?KC]
f:april	@EGNAe
f:aprè	jI1a"Q
f:aquí	aL?G9V
f:arbeit	NO@MJc
f:arbeitsprei	:FjH9:
f:are	ZMZVK<
f:area	WJYMa<
f:aren't	7HfKIL
f:around	7FsG3=
f:arrangement	A[_H?H
f:arrear	iT;HA<
f:arriv	6I<UWX
f:arriva	OL>UBa
f:arrival	KLBNCg
f:arrive	0Q=^HZ
f:art	)3QUTS
f:articl	DJDM5m
f:artikel	9>4UTb
f:as	J+1IZn
f:ascensor	<j2?JL
f:asegurado	EH_L@H
f:ash	LOMOAa
f:ashworth	JK@UHa
f:ask	KFP>RS
f:asked	>?BGbT
f:asking	?H8I[a
f:assemblée	g@KNG:
f:assessment	@I6G;x
f:assicurata	XH<KHa
f:assicurazione	AaDI7H
f:assur	[I_L>=
f:assurance	8]RC:W
f:asunto	BB:K:t
f:así	[>YICI
f:atención	?D6B=m
f:atentamente	BJ(1Rj
f:atiende	>KCWDa
f:att	s<4H8/
f:attach	]=6HDQ
f:attend	-@EAV^
f:attestation	>ZSLHQ
f:attivo	ZD0OGX
f:attract	gI3EP4
f:auch	]1c0Z2
f:aucun	MM]41Q
f:aucune	2^?GFZ
f:auf	VS_O,D
f:auftrag	JEAF>c
f:aura	YAGFc@
f:aus	@L+.Kv
f:ausgenommen	;IX>9a
f:aussi	UIELi7
f:australia	KNBNEd
f:author	BM>MPX
f:authority	GCdJEL
f:auto	EOI5dJ
f:automatically	Z=CR@Z
f:automatico	+dZ8UG
f:automatique	Bg>?[I
f:automatisch	M9N2-c
f:automatische	3hJZ8D
f:automática	8SFC;c
f:automático	:q2KI8
f:autre	fSa>E5
f:aux	HBR=ZS
f:außer	ADSDg;
f:available	dXB^P3
f:avant	5[R=aD
f:avec	a)QZHN
f:avere	=XQY7P
f:avez	HI^;2V
f:avis	iU:]5@
f:avise	DR=L?e
f:aviso	ZJ;a3N
f:avoid	ad?E>;
f:avviso	lCU@5@
f:avíseno	=P>C_K
f:award	6KCOGo
f:away	OJjLAE
f:años	;MR2WS
f:b	EDIH"o
f:bacheca	^CaCR4
f:back	VGLJ<X
f:bad	CLZM7d
f:badge	?EaKEH
f:bag	:GcL4D
f:bail	_^[?.4
f:bailiff	LMOM>W
f:baja	6Z>TRW
f:bal	<FgNM=
f:balanc	eGDLLB
f:balance	ECMOIa
f:balie	EANH>a
f:ball	VJ:B]E
f:banca	LV5A6e
f:bancaria	.sHD:A
f:banco	YVY^H1
f:bancontact	4?ANGp
f:band	ALPN@b
f:bank	WW2GCY
f:banque	=]XMLI
f:bar	P5^0WB
f:barca	?CQK:_
f:barn	8H7JaP
f:base	=FBLCl
f:basic	5GTLJa
f:basta	9^UZ9@
f:battery	MLeNJ=
f:bay	>ESG4V
f:baz	aF<E;H
f:beantragen	ZLeHV5
f:because	C4_[:N
f:bed	I?VH3[
f:bedankt	BGCL?f
f:bedrag	M5+BLd
f:been	PP>?QY
f:beforehand	8Ob@;O
f:begin	q?7F7O
f:begint	9F6E^b
f:beglichen	0?cH>J
f:behalten	=C^[;O
f:behandlung	IKGMEh
f:bei	W>LM_B
f:beide	LLCMIa
f:beim	VCcST-
f:being	gL9B/S
f:beitrag	_3KU-N
f:beiträge	@G2c8a
f:bel	BE6]D^
f:belege	aJFJHI
f:bell	4UZI4W
f:bellen	n=H[<3
f:below	7APGVZ
f:belt	YC;JGQ
f:ben	N>PGQM
f:bene	=BBZ5d
f:benefit	#a2@8p
f:bent	]8KBa@
f:bereit	c<G?2Y
f:bericht	/SHNWV
f:beroep	^GCL?S
f:berth	cCUIO=
f:bescheid	AF=F>m
f:besoin	<DUTJV
f:best	NE.>W_
f:beste	3T/D5r
f:besteht	SPaKM8
f:bestellt	PN;b=E
f:besten	IKGMGc
f:betaal	W;J_:G
f:betaald	CA?@V[
f:betaalt	0,EaZO
f:betaalwijze	7j;KM9
f:betal	j?BJCB
f:betalen	FD.D0p
f:betalingskenmerk	a^HA<:
f:betrag	GKEQ6b
f:betreft	QA3I?p
f:betrifft	DJ8JJi
f:beträge	cHDMH@
f:beträgt	DM[?QM
f:better	TIfG==
f:between	+V*AX[
f:beurt	^EBI8P
f:beyond	>JbK?I
f:bezahlt	R:P<QQ
f:bezwaar	SVAG<R
f:bici	RJD@?[
f:bien	bE>9GT
f:bientôt	2R8b2c
f:big	6EJ>cH
f:bij	d%QBCP
f:bijdrage	YR5XFG
f:bike	AKDN<h
f:bill	PG>IE^
f:billet	@INM<k
f:bin	HC8JX^
f:binnen	>3BRKd
f:bins	bIGJ[;
f:bird	HG@LaL
f:biscuit	?JTGaH
f:bisher	8BDQZY
f:bist	<Z^=@H
f:bit	<JSMYK
f:bite	gEAL=F
f:bitte	VQT,RI
f:bizum	Z?:GIS
f:black	5I1BiC
f:bleiben	4<=[7k
f:bleibt	cWH4K@
f:blijft	K4dV@B
f:blijven	A=oE9A
f:bloccato	CDiIZ?
f:blood	?GTL9X
f:boat	i[MLC0
f:boete	8ANARf
f:boiler	5DP9Sa
f:bollettino	l6MG=:
f:bollo	;JPJ_G
f:bon	@_J7n.
f:bond	_@@BVN
f:bonifico	^'RB;N
f:bonjour	9DA?=m
f:bonne	6@O>Of
f:bono	M?JG;e
f:book	;9:=xF
f:booking	HMaN?D
f:boot	XI[HV=
f:borrow	;IHIZV
f:both	/C8K]a
f:bowl	;L=KAm
f:box	8W5cC^
f:boxe	@XJH6_
f:boy	ILHOEf
f:bpay	k=GK:;
f:brand	]KFD>Z
f:brandt	>L=LYa
f:brauchen	,aY@VG
f:break	NFcT0E
f:brengen	MMIMFa
f:bring	A=AFY[
f:bringen	GNYN>S
f:british	e[NJH2
f:broadband	]J@J@P
f:brother	=LFLWT
f:brought	AEZL>Q
f:brut	KH?NLh
f:brutto	KLAMKc
f:btw	=TAD9f
f:buchen	A8a@=X
f:building	NObOO?
f:buiten	?D9IYU
f:bulletin	a7AV7H
f:buon	>I@EhC
f:buone	>a5XPS
f:bureau	8G7;a[
f:burn	WF4E;d
f:bus	CF7@Ya
f:buse	INDM;h
f:busines	dB3[1F
f:busta	kMCBF6
f:but	R>RDLO
f:buy	M?[FUL
f:büro	T;a?2P
f:c	=_Y<+V
f:c'est	9N;gHO
f:c'è	;Q9EeN
f:ca	6E4?(~
f:cabin	aKAL^6
f:cada	B;)]Ta
f:cadeau	YaUa46
f:caduca	BEMLBi
f:café	<J6BJa
f:caisse	Z:PHUJ
f:caja	*O^KRV
f:cajero	W]JNM<
f:cake	<D;IgG
f:calendar	5DaHHS
f:call	9PLAfK
f:cambia	T7@7YU
f:cambio	:Y7FYU
f:came	NC?IXR
f:can	9ZT:LZ
f:can't	;4gba+
f:cancel	PjMUm"
f:cancelación	UWO[j+
f:cancelada	8>>NKk
f:cancelar	FaTI^;
f:cancell	R6)=2t
f:cancellation	VA/Xk4
f:cannot	T>dB[2
f:canone	N2]VU>
f:capital	5<[LGc
f:car	<AnA<G
f:caravan	?I_Z7G
f:card	[G[KV:
f:care	1@aJ=a
f:cargará	HC:HIg
f:cargo	NkG31I
f:carico	TZ5G]<
f:carnaval	8W<K4g
f:carnevale	K@D^]?
f:caro	=C8WMa
f:carpet	AMAKAf
f:carri	M6A4eT
f:carry	7JYSTD
f:cars	=D6I5p
f:carta	K%lR<?
f:carte	?=ba.D
f:cas	RZGYV<
f:casa	*4SFv1
f:case	?IG??j
f:cash	iTM;Q7
f:caso	bWC;OB
f:cassa	HKELAf
f:cassetta	^CYB<<
f:cat	DLFLBa
f:caus	?aCKGZ
f:cela	@GED?f
f:cent	F@eF9A
f:centre	X=QVZ:
f:centro	3Gc=JB
f:certificado	XB@aPK
f:certificat	GC^?3S
f:certificate	DMa=?N
f:certify	EJ;KDn
f:cette	P<R[CK
f:chair	dHILCF
f:chambre	GGZ?2i
f:chance	EHZJa@
f:chang	DWJE:a
f:change	G?^3;Y
f:changement	;]>H:i
f:chaque	?X^ZA;
f:charg	NWWE=O
f:chat	GC:GRb
f:che	F^aRH<
f:check	a0J<f?
f:cheer	=C/QIj
f:chequ	rGCG@3
f:cheque	VQE@4V
f:cher	;D/J<z
f:chez	N@aAY<
f:chf	EJaN8Q
f:chi	hNXKU0
f:chiamate	;E^KFI
f:chiara	^@ADXC
f:chiavi	MCa?:L
f:child	MD2CBn
f:child's	fIGOA@
f:chiusa	KG::3k
f:chiuso	;[<<aL
f:choose	4;oFK<
f:christma	+F>I/}
f:church	MNEOHb
f:chèque	d-]=a6
f:chère	=A8H<p
f:ci	2cP%YM
f:ciao	N?5;3p
f:cierra	]I>H?X
f:cinco	9ZVHVH
f:cita	6CYG/a
f:city	^N[MI?
f:claim	P@UC'a
f:claimant	GNENKe
f:clas	T5_<W?
f:class	aHYI<E
f:clean	SEII;S
f:clear	H=ZDUL
f:clerk	TD:K;b
f:client	D?NABj
f:cliente	D]B=0Y
f:clinic	O@4BIb
f:clos	N2VNFX
f:close	S[PD3L
f:club	U;=UC]
f:cláusula	<WcDB>
f:clés	BKaJ@H
f:cm	AHBI8n
f:co	Z>aE?<
f:coach	/F5HPd
f:cobertura	VZRE<G
f:cobra	AE:JCm
f:cobrado	&45JIz
f:cobranza	aE8C9a
f:cobro	9<@]H_
f:coche	DBSF@X
f:cod	DI;YCh
f:code	eCOSV=
f:coffee	>EPIaF
f:coin	Q[IL@S
f:cold	]L:GXQ
f:colin	UJAK@X
f:collect	*VQBIf
f:collecte	>J@F[X
f:collection	ZG]G>F
f:college	QGeH<>
f:comandante	GNDFDb
f:comedor	;B6L5t
f:coming	F<Ba]J
f:comme	S6dD>F
f:comment	II:JeB
f:committee	JCB>aT
f:communication	q=6D@5
f:como	>MZU)U
f:company	>T_HVI
f:complaint	KN<LKf
f:complete	GLcLAE
f:compost	IK<BDb
f:compresa	BCNIi9
f:compreso	DKO^>L
f:compri	:GaE=a
f:compte	O]=3PP
f:compter	GLINMa
f:computer	@NbHEA
f:comunale	D:HIUX
f:comune	PWA:8]
f:comunidad	m24H[@
f:concepto	b@7@=O
f:concern	NF7LBe
f:concerne	FICNHi
f:concert	ZDRH6U
f:concession	88TI;h
f:concessione	DK7N>e
f:condition	3;^AIX
f:condizioni	Y?4ZAY
f:condominio	g?EIA<
f:confirm	5H=K>r
f:confirmation	BG>LBl
f:conforme	8URE8^
f:congé	?EgHCE
f:consegna	@_b@?;
f:conseil	@M?N5p
f:consommation	9[JTFU
f:consulta	<aVEEP
f:consumi	GL>M@h
f:consumo	;P@JaT
f:consumption	INHOJc
f:contact	<@<FUa
f:container	dJCH@S
f:contant	7H?IJo
f:contanti	PBL<6X
f:contatore	EJ7J9r
f:content	aaaL;7
f:continu	CKGGFa
f:continue	*Xel51
f:continuer	IGcMLE
f:conto	Gt0S/:
f:contract	:W@VQT
f:contrario	oDG@T*
f:contrat	PF;CQa
f:contrato	]HU;1R
f:contratto	BT?T.h
f:contributie	CMDSKa
f:contribution	2IGN_W
f:contrôle	<F>FAm
f:convient	?CaJAQ
f:copi	VBSI5V
f:copia	6TiHK>
f:copie	YE;L]F
f:copy	QSKB-Y
f:cordial	4Y;CWY
f:cordiali	1@T]ZE
f:cordialmente	=<7A:t
f:corner	@MXL8W
f:correo	8VV]6L
f:corso	3PB?6m
f:corte	a?ZKJ@
f:cosa	5TVRXC
f:cost	J>QaNM
f:costo	7@a97X
f:costume	dJ<I@V
f:cotisation	09a^9G
f:couch	IK?JCc
f:could	P>QEVK
f:council	2CZG6a
f:count	WYRS7E
f:counter	_X5EaA
f:country	BHaD@N
f:county	@FNJ=b
f:coupon	fI@K7a
f:cour	ST@^IJ
f:courrier	>HLP]G
f:course	YD[E)J
f:court	ZBCC/]
f:cover	dEW9*H
f:coverage	GCcB;O
f:cr	BJLOKf
f:credit	1??QMs
f:credito	d]=J??
f:cross	PCED9b
f:crown	]CaGT<
f:cualquier	TTB>9V
f:cuatro	9JLFYU
f:cubre	8BYC6Y
f:cucina	FL>MHd
f:cuenta	Tj85,F
f:cuota	UaF@aB
f:current	0^LPEV
f:curso	;Z[LFE
f:customer	J;PAQV
f:cut	5EUG:^
f:côté	JBPO9R
f:d	D4F:%s
f:d'année	<@_;]E
f:d'assurance	SY?IDO
f:d'avance	FKaG>O
f:d'ici	D:D8ZU
f:d'un	R:W@b>
f:d'une	SET@7U
f:d'été	LL[Mc9
f:d'être	@GAJ9j
f:da	@HfLZA
f:daar	>=P?.j
f:daarna	Q/POXG
f:daarvoor	EWdLB9
f:dabei	[FA^9F
f:dafür	RTK;;T
f:dag	L<E=Ge
f:dagen	*ZU9GS
f:dagteken	]GGJ@T
f:dahin	h<OKA>
f:daily	_HdJH5
f:dal	GVQS4S
f:dalla	H9G_6Z
f:dalle	UDEI4c
f:dan	U;o[["
f:danach	QE^_)?
f:dank	f+0E?S
f:danke	THOB0_
f:danken	Ub:LAF
f:dankend	=?BJ@k
f:dann	M9qV73
f:daran	aE;_AD
f:dare	cFGMHC
f:das	PFWL@P
f:dass	a@=EA^
f:dat	UEKJ<Z
f:data	MKSX2J
f:date	V<GKVT
f:dated	JJ2G=q
f:dati	:KDGaV
f:dato	NDWH<P
f:datum	OA^F>M
f:dauert	JGXC@R
f:days	NTWa+O
f:deadline	6@ENGo
f:deal	AL9MAl
f:dealer	LOaMJ@
f:dear	&71?_c
f:death	@J6MHp
f:debe	:;9UaP
f:debit	6x6P/P
f:debt	oK7J9:
f:december	M9PFCa
f:decision	OF>JYN
f:declan	_D==:[
f:declaración	6A<]?e
f:decorso	MI_@;@
f:deduct	9J9KIq
f:deductible	=IhLIB
f:deduction	DA;KJg
f:default	aC@MMD
f:dei	U<1^EQ
f:dein	8ZNB1^
f:deine	;G>JJi
f:deinen	dC7Bb3
f:dejar	DJXaW7
f:deje	V]7EVA
f:del	WVAG=[
f:delay	TJ<J4h
f:delen	aF?GTI
f:delinquent	iIMNN7
f:deliver	GT-L=r
f:delivery	UF6JIX
f:delle	+7J:Pp
f:dello	VD;HSW
f:delà	cFaQ5:
f:demande	[5RSNF
f:demander	AFJG7e
f:demandé	E@B6Va
f:demeure	LC@JHa
f:den	U@RCRK
f:denken	8XAM>[
f:dentro	@I=[TQ
f:departamento	CLBEgC
f:department	9JTK]R
f:departure	9D:LbH
f:deposit	/:?=Vg
f:deposito	WBSJ;K
f:depot	VI<Hb>
f:depui	ISPDb?
f:depósito	:@WH@V
f:dernier	[?Z>6J
f:dernière	<d:LWH
f:derrama	Qk6C:6
f:des	;>@Oa[
f:description	UJ;LE^
f:descrizione	GBDLHe
f:descuento	Ma9G?G
f:desde	R:_O'O
f:desea	;O?[VR
f:desk	JQkS/=
f:despué	QPcUa&
f:detail	Y@aFQ@
f:deuda	Y@.C>Y
f:deurwaarder	WF>KFU
f:deux	VNb7=D
f:deuxième	3F^Z6L
f:deve	%M7WSb
f:devengado	DL;MEk
f:devez	AE@KbJ
f:devi	9UWT5U
f:devolución	Q7bFEG
f:devuelto	5;=D_N
f:dezember	MCCKDa
f:di	CNZ2ZM
f:dica	HEZL@R
f:dice	M<eN9E
f:dicembre	5AaMFa
f:dicha	GIIMJb
f:dicht	DF8FW[
f:diciembre	h4/H;N
f:didn't	@FBMAj
f:die	ELlG8M
f:dieci	WH<H?c
f:dienst	FJFMKc
f:dienstag	VKZIX=
f:diese	XNFB;T
f:diesem	]?[AV>
f:dieser	QK0Z=_
f:diez	FJaI>O
f:difetto	oK8DA9
f:difference	INEOLb
f:diffida	AF=K@m
f:diga	5aWE]:
f:digital	;GM]<T
f:dikke	@B<BUW
f:dinner	3FVIc=
f:dios	UB<C<a
f:dir	DJUJ;_
f:dire	AUN[0V
f:dirección	@BZHAU
f:direct	@x%O0O
f:diretto	Kb0<@Q
f:diritto	SBTE=U
f:dis	FWQF?T
f:discharg	aK<FER
f:discharge	JM@OFg
f:discount	<WCH]S
f:disdetta	:KaCJO
f:display	9<rIE7
f:disregard	AN:NLm
f:distinti	SLa;F@
f:district	DHCI=g
f:dit	OR*8G]
f:dite	FXQKW@
f:diversion	FK:IQa
f:dix	WEOG>T
f:dl	EH@NDh
f:do	0RHUQ_
f:doce	@Je]<3
f:doch	9[a>V:
f:dock	INGNAd
f:doctor	PCoI7;
f:documento	aAEI<R
f:dodici	?GG^RH
f:doen	2LNRWT
f:does	D:eb2H
f:doesn't	N<PQEX
f:doet	_=[>X2
f:dog	>CcKZ@
f:dogs	6MHM^M
f:doing	?LXM[D
f:dollar	FR8NGa
f:domiciliación	QeD=I8
f:domiciliado	Ck>GDA
f:domiciliation	IbF?>C
f:domiciliazione	8n:LH4
f:domicilio	CARa>K
f:domiciliër	9b3W<X
f:don	eARF^2
f:don't	?LeUN?
f:donc	B<AB<r
f:donderdag	=GAJ6p
f:done	K?>S_O
f:donne	RJaJ<Q
f:donné	CGeAGB
f:door	4aHY;T
f:dopo	JHQo5@
f:dos	G@ZIVO
f:dose	7DCJWW
f:dossier	P9I?5e
f:dott	SE8J8g
f:douze	DDJV@[
f:dovrà	OJENaA
f:dovuto	0]/X1_
f:down	4]^CLP
f:dr	.B1C.~
f:draft	_[ENG>
f:drei	T;aaM6
f:drie	0OZ7)]
f:drink	AJAGRa
f:drip	>MEMHg
f:driv	S=cG0C
f:drive	MBeE[:
f:driver	aD0FRR
f:drop	O?7EaO
f:due	_<DQNQ
f:dues	VK=LBa
f:dura	4Z5AYZ
f:duración	<EYG:_
f:durante	>DM]CL
f:durata	ZB";=q
f:durch	X36I:S
f:during	6MBa>_
f:durée	>DVDRN
f:dus	/Y8;YW
f:dwell	KMaLLC
f:dès	Y9GMXA
f:débit	NdSG<8
f:débito	@eZ?U2
f:défaut	j@a]8-
f:déjà	cDYC=<
f:délai	a;QTU7
f:démarche	9TAKIc
f:départ	SUXD:P
f:días	(FYTRP
f:dû	?=WHEb
f:dürfen	?KELGg
f:e	S:TJXG
f:each	cCR9];
f:earlier	6GrF9A
f:early	097caX
f:easter	9ShE.Q
f:easy	FLSCf:
f:eat	>CaK1M
f:education	@KQMC[
f:een	AQPY.a
f:eens	AS<=S]
f:eerder	>@a=AR
f:eerste	_:O[,D
f:eet	IL@aVC
f:efectivo	D83J?h
f:efecto	VG:_BH
f:eft	]D?JDK
f:eigen	?VTIYP
f:eight	:^UJZ?
f:ein	S?^W:F
f:eind	KLFNBf
f:einddatum	ED7E8t
f:einde	XC2G0d
f:eindigt	WZ<HZ=
f:eine	T7g2BD
f:einen	a8MJCG
f:einer	T=V=WJ
f:einfach	/AacXD
f:eingang	b[6BXC
f:eingegangen	_A:L;N
f:einkommensteuer	CHBLIf
f:einmal	K>eW@E
f:einmalig	@?_LDG
f:eintritt	HJ;NDk
f:eleven	=JV?7b
f:ella	1@YHL^
f:elle	ELIS/d
f:else	=LLTUU
f:eltern	BD7FaN
f:email	'O<NTi
f:emergency	;MSMZK
f:emissione	aGKIHC
f:employee	FL6MJk
f:employer	>IOJFa
f:employment	?LaH@P
f:empty	3KiLR=
f:en	L^^AO@
f:enclos	N;[M<W
f:encore	AEFI>g
f:end	GNTH/a
f:ende	9@K_NP
f:ended	<I[ZW>
f:endet	0mM4PO
f:ending	<_QVQF
f:ends	_:>:h?
f:energia	?ISLEV
f:energy	>]ACN^
f:energía	KMENNa
f:enero	*B/;3|
f:enfant	NG2YXL
f:engineer	.=OCSU
f:enjoy	BFF[f<
f:enkel	XCPJ@N
f:enough	PgVH:3
f:enroll	]A6JEf
f:enrolment	eG>KCA
f:ensuite	Z8r0V(
f:enter	8JEK=o
f:entfällt	b<QH7a
f:entidad	fD:DCD
f:entiende	<ENa>R
f:entonc	28i>1S
f:entra	8DDKHk
f:entre	3=aRIP
f:entrega	:I]CRL
f:entri	LIbHa2
f:entrichtet	BM^D<Q
f:entro	IM=IaT
f:entry	0ESHVU
f:entrée	@M:J:n
f:entstehen	VBRI<P
f:envelope	OF8GRZ
f:environ	dE>J<B
f:equipo	VBF7JZ
f:era	PCPI=W
f:eras	EKpH95
f:erfolgt	SAdU<;
f:erhalten	-HaCKe
f:erhöht	KF?[AV
f:erledigt	@KBGaF
f:erneuert	KKaDFE
f:erneuerung	HW?UEX
f:erop	S@Ja9C
f:erreur	DG@L?i
f:erstattung	Y<:L@V
f:erste	_EKE<Q
f:ersten	aLCTNH
f:ervoor	CCFHAb
f:erwachsene	>STJ9W
f:es	LRN3LW
f:esa	QacVF1
f:escrito	:aLN>W
f:ese	M*nFJ>
f:esos	5Z1>^[
f:espace	;bH[E>
f:essere	1TKDlC
f:esta	JYU?XC
f:este	SYBc.I
f:estimado	[9CE?]
f:está	eX>?3F
f:euer	FKAN8k
f:eur	[6H=CW
f:euro	G:PZDW
f:even	O*VVEP
f:event	EL@MFh
f:ever	AKAHQa
f:every	W;P9e=
f:everybody	TW6GIQ
f:everyone	2]QFOU
f:everyth	^H>APV
f:exam	eH/KU?
f:examen	OIaE<H
f:examination	^H>G3N
f:example	@:N@Ca
f:exces	@IQLGU
f:exchange	6H^K@X
f:excl	KMiMA=
f:excus	DOCN?g
f:exigible	9MJNNk
f:exit	6CVY?T
f:expect	2DBKHn
f:expir	IO4DeS
f:expiration	@FNK?c
f:expire	LYYH7J
f:expiry	8FPHCh
f:explain	BNGKCg
f:extend	9EJ;7b
f:extension	Za?BEW
f:extra	SPSD<S
f:extract	DZ=KRU
f:f	S6@AdI
f:fa	V<a:Z=
f:face	aL8H>R
f:factura	a5B?PT
f:factuur	T@LG9Z
f:fahrt	VHBG<a
f:fail	eISI<B
f:fair	FMS[;^
f:faire	+XIACa
f:fait	f7^<T7
f:fall	cI@1]C
f:fallen	ZJ:CFc
f:fam	FIKMFa
f:famili	gI_EI0
f:familie	AH<MDi
f:family	4@=IjA
f:fancy	TCbM@A
f:far	SH:LCg
f:fare	5[@VC]
f:faschingsdienstag	HLBLKa
f:fase	JLIOKb
f:fast	:J[GPR
f:fattura	O'L;4c
f:fatture	WF@GaG
f:fault	CKPM=^
f:faut	AK[La>
f:favor	d51BaI
f:favore	OF>X[C
f:febbraio	aCKD>I
f:febrero	Q<UEFT
f:februar	?HTd:H
f:fecha	HIL^0P
f:fee	MC5MQ_
f:fees	Q>?UH]
f:feet	:JZH]D
f:feliz	GB?FbI
f:female	ALDNIe
f:ferie	9IBMJm
f:ferme	aL@H?T
f:fermo	[J[D@C
f:fermé	;IV>aE
f:fermée	HLFM@d
f:fest	IC6KCm
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	U]WF9A
f:fibre	;JCBYf
f:field	GGHK?a
f:figura	FJF?Ge
f:figure	ML=_CN
f:file	ZTUAY;
f:fill	&FaB=g
f:fin	IVC;)a
f:finale	I4;H_N
f:finance	c<XI;B
f:financial	cJBI>A
f:finca	X]@K]9
f:find	?CEIRf
f:fine	]=AK6^
f:finger	Da<MCU
f:finisce	6C4XYX
f:finish	_AcF2=
f:fino	H?XNTL
f:firm	RLWLa:
f:firma	<[SI[B
f:firmato	CHUL9a
f:first	]6aAP>
f:fissata	GXZNH>
f:fit	bK>J?O
f:five	KZa@a8
f:fix	_D5I8R
f:fixe	@[RKCK
f:fixed	2Z2F9m
f:flat	VE2Gj?
f:flight	aFLHY@
f:floor	<GMLZQ
f:flower	>LAK8k
f:fois	hKN<U<
f:folk	RNC^?N
f:follow	m=OBO>
f:fond	WBIH3b
f:food	h>?AU6
f:for	@JNa_H
f:force	TX8J8M
f:forfait	_DdIA8
f:forget	=L]FDK
f:form	9?U=V[
f:forma	=fKQDB
f:formule	BAAGSa
f:fort	>O_A9Q
f:fortnight	@MVNAZ
f:forty	;MXJ4c
f:forward	:E?LBo
f:foto	MTL;VM
f:found	9=dG7X
f:four	a?QBSB
f:fr	PQOO]?
f:fragen	7]<D>]
f:frai	E,YNbF
f:frame	:JmCU2
f:frau	ED1G:t
f:free	?2LJKb
f:freitag	;FUEd>
f:fresh	8I_KFX
f:freundliche	WF[MT>
f:freundlichen	9b:N4a
f:fri	>E4FWa
f:friday	n@BC7H
f:fridge	=KCN>h
f:friend	;JaM@U
f:frist	7=aIWI
f:fristlo	dF?DBC
f:from	>OHLS[
f:front	JQbU2@
f:frontscheibe	BHbCKJ
f:ft	SG@M=a
f:fuel	?I]K@O
f:full	./RKSf
f:función	DF?JVU
f:further	W6AR5[
f:fällig	T>/H@_
f:fälligkeitstag	=^FKFN
f:fête	>aWJ7I
f:fünf	DEHHCa
f:für	8ZaROA
f:fürs	7_:HKa
f:g	G?SB-_
f:gaan	Q?fT1D
f:galette	aH3a5P
f:game	SLZK4O
f:gap	JNkON5
f:garage	cC1X>N
f:garanti	TT6RZR
f:garantie	F9I@4l
f:garantía	RRW9a=
f:garanzia	DG3F7o
f:garden	^P6F?M
f:garder	A9cC8K
f:gas	Q_?RPF
f:gasto	E.bG^E
f:gate	aNYCP=
f:gave	@]@EFa
f:gb	;Ol><D
f:ge	BFXU5T
f:geachte	AG<LDn
f:geben	c9-EVO
f:gebruik	]H@E?^
f:gebühr	2@h;P?
f:geehrte	GH@KBf
f:geehrter	@H?KFi
f:gefragt	DH>K@k
f:gegen	aD=GC]
f:gehen	JK8VBg
f:geht	aFH-MT
f:gekündigt	A@Z:BT
f:geld	F;*?Y^
f:geldig	JB:HV[
f:geldt	_NaS39
f:gemeinde	FMAMEd
f:general	5HX;Da
f:gennaio	JEBH?f
f:gent	ZC4<SQ
f:gentile	&MA<Mo
f:genügt	=A[Ua8
f:geplaatst	IF9aFT
f:gern	HDdCCG
f:gesamt	CKDMJe
f:gesamtbetrag	r37KF3
f:geschlossen	QM5X0]
f:gesloten	TWW^8=
f:gesperrt	AGK@.d
f:gestructureerde	dDGJE?
f:get	?E^C5]
f:gets	HCTCeA
f:gett	KJZI@T
f:geven	=C8K[[
f:gewohnt	BG;MBk
f:gewone	_CN]=4
f:gewoon	9Ag]8B
f:giada	LLCM@c
f:gibt	^CJA^@
f:gift	1BUH6]
f:gilt	=C>d0[
f:gino	dKD>0U
f:giorni	DXOP<U
f:giorno	,3]:+a
f:giovedì	5YTD6a
f:give	,YbA4X
f:given	ODaX1A
f:giving	9ZPIYE
f:già	G>fCc4
f:glas	]HdLY0
f:gli	N>EZIT
f:glov	DMDLdA
f:gmbh	=>ANBk
f:go	_I[2CD
f:god	8JIKEj
f:goed	G]-AOT
f:goes	Y/QQSG
f:going	M=a@MH
f:gold	?X@^BL
f:gone	8^RaBF
f:got	VB^HS@
f:graag	:YbH/G
f:grab	9@[<9V
f:grace	f:JGC=
f:gracia	j?DE)T
f:grant	KFHE-m
f:grati	"2UWXQ
f:gratuita	_H;Gj5
f:gratuite	CKKDcA
f:gratuitement	IX?I]F
f:gratuito	4<SHdB
f:grazie	l1@?NE
f:green	aBBb.R
f:groet	MOT]1Q
f:groeten	2=JV*i
f:gros	BC']2p
f:ground	EKaL9W
f:group	?L@KQa
f:grund	NBJH5n
f:grupo	E@SE[H
f:gruß	_@N<QB
f:grüsse	SG[L6M
f:grüße	.SUE^D
f:grüßen	?a;M<Z
f:gst	GL?M8k
f:gto	?G<MCk
f:guarante	KZ^IM5
f:guarantee	8DAG=m
f:guard	[K?KFO
f:guardamo	AJBDbD
f:guest	6a3FaG
f:guichet	FD^HX@
f:gut	9GS@N[
f:gute	aECT2S
f:guten	=CJF<g
f:générale	eDCKE?
f:gültig	>AaD3L
f:ha	Y[7@-a
f:haar	GKCLf=
f:habe	L<@DDe
f:haben	KC@GDf
f:haber	HF_<m+
f:habrá	H@aBGE
f:hace	RWNa8?
f:hacer	HZ>;0a
f:hacerlo	_HHNY2
f:had	3V2B^]
f:haga	XR[W=9
f:hai	;eVH=C
f:hal	AG=DRW
f:half	HEHMaM
f:hall	LZ*>aH
f:halle	S];JBN
f:hallo	7D-H8y
f:halten	RJ@J?b
f:hand	a9d=EA
f:happen	BPaD<H
f:happy	*LQWBd
f:hard	jG5Y<<
f:hartelijke	0Cf^/8
f:has	OZKO=R
f:hast	=U=G<g
f:hasta	3SLEVY
f:hat	^?"WVY
f:haus	AGSH9a
f:hausrat	>aELHP
f:haven't	ZD/FVa
f:having	AJFNIb
f:hay	H:?aQS
f:he'll	4D?IPh
f:he's	7JaI=a
f:head	XJOI2_
f:health	J5PDKa
f:hear	AP=acH
f:heat	GA1H]Y
f:hebben	=@JEZR
f:hebt	6ZRT]B
f:heeft	N.?;/p
f:heer	=A4G;t
f:held	GQj<S:
f:hele	]C8Z6U
f:helft	@YEMIW
f:hello	GC^D5J
f:hem	6Ad7b:
f:hemo	3XK:YS
f:her	NAQ>]I
f:here	T;O;NR
f:herinner	?DBa@W
f:herr	b>R?,M
f:herzlich	8E;B]a
f:herzliche	4<S?aF
f:het	JO];>W
f:heur	]B8F>W
f:heure	TI8Ai6
f:heute	HL[=>^
f:hi	66.=iB
f:hier	>M[E:Z
f:hieronder	BJaF+_
f:hiervoor	_BZKD@
f:high	ZLYMZ>
f:hij	1W[]Y:
f:hill	VMCG;]
f:him	YF6Ep7
f:hinter	?GcARH
f:hire	4GXIXP
f:ho	Q:SEXJ
f:hochachtungsvoll	TJ=FUP
f:hoeft	4P6D3t
f:hola	BC4G:r
f:hold	[SL=HI
f:holder	EEbIWD
f:holiday	@b=@QW
f:home	A:I;]T
f:hon	gEVFJ7
f:honorair	?YGH<_
f:hoogachtend	?BZBSL
f:hope	;LYa>]
f:hora	#VA4q8
f:horen	9HRa6>
f:hors	DJDNNd
f:houden	-XXa.G
f:houdt	BEbB?I
f:hour	HGECDc
f:hous	:IXMCU
f:house	KQID,a
f:how	5g3FMO
f:hoy	FH:JFi
f:hr	/W]F8U
f:hrs	8F8KBv
f:ht	EEaNIF
f:hu	^H<J<Q
f:hurry	cLANJA
f:hut	FKEKcC
f:huur	O?FUNV
f:huurder	IGQL^=
f:hängt	=KVJ?a
f:höhe	DIGJ>i
f:hören	GXP_C9
f:i'd	XCVE<K
f:i'll	MF4CPi
f:i'm	,E[Y<g
f:i've	MDXEc;
f:iban	ah>D:.
f:ich	DMR2;b
f:id	9g^<S7
f:identification	>MgKN>
f:iemand	AKa?QQ
f:iets	?aXKPA
f:if	oSRLM0
f:igiene	GY?ZEO
f:ignore	@HRIXV
f:igual	1UQ>7X
f:ihn	@Cc:IH
f:ihre	WMFD>Z
f:ihrem	6a7I=]
f:ihren	ZXT99M
f:ihrer	3WaD8U
f:ii	FU@NIY
f:iii	][LNL7
f:ik	S>FTTI
f:ils	TLXLa>
f:im	-eNSJJ
f:immer	9YTD:[
f:importe	B6>U<p
f:importo	aH>>*V
f:in	NNXHa;
f:incasso	Ce&P7P
f:inchangé	aASS;K
f:incl	FI@LGf
f:includ	R^kCH4
f:incluido	?Ia_D;
f:income	TJ2F7i
f:increase	9E@MLl
f:indeterminato	EL@JJb
f:indicando	g>KNL<
f:indienen	YB?I;[
f:info	QcR@9.
f:information	'9>A+~
f:ingrese	8GINHk
f:ingreso	[*bE6G
f:inicial	8H]NGJ
f:innerhalb	KB3BRc
f:innert	JZ:G]G
f:inscription	BB;JaM
f:inspect	DJTA=b
f:inspection	cHUKGE
f:inspector	=IdH=G
f:installation	AFEE=h
f:installment	hILML=
f:instalment	Y19EBa
f:instead	8Fc=3a
f:instruction	4BNK?g
f:insur	>FPW?V
f:insurance	2VhEYB
f:insurer	9B_I>S
f:intende	a@P>:K
f:interdit	ENKOKa
f:interes	Y;dC8<
f:interessi	:HaHAO
f:interest	r7VS*2
f:internet	N>YIYH
f:into	(<Y[5Y
f:intérêt	HAeY>7
f:invece	:RGXWK
f:invito	LKGOLa
f:iron	<IBNGk
f:iscritto	ACaa/C
f:isn't	b>1=FU
f:issu	IXXE-Q
f:issue	LE][4K
f:ist	EMScME
f:it	=J_KCY
f:it'll	f@OJB=
f:it's	VHaaD8
f:item	<TLFTV
f:its	.YKT1j
f:itself	Z4TA,P
f:iva	ALm7Q;
f:j	e:YE3D
f:j'ai	<BJLGj
f:ja	;YV9,Q
f:jaar	FH>Z5f
f:jahr	JDQ^9L
f:jahre	EDMB2g
f:jahren	9FA[PV
f:jan	Ha?I<Y
f:january	FAUI=]
f:je	MVOB;U
f:jean	[]BG8N
f:jeden	IFaCe<
f:jeder	iGA@J;
f:jederzeit	8b;>6M
f:jetzt	V;V63U
f:jeweil	5Z[=;P
f:jij	BBAK>n
f:jo	8LDL:m
f:join	6ICE9o
f:joint	bMXCA<
f:jour	@B7RPf
f:journalier	NNAONc
f:jullie	U>F=aJ
f:junta	_:=B2Z
f:jusqu'à	7JAf=C
f:just	FWfJJ=
f:kaart	A7dH<P
f:kaffee	IOGOc?
f:kalender	AKHNHe
f:kan	gNKRKA
f:kann	N=W><V
f:kannst	>HBMMg
f:kantoor	CZR[T:
f:karte	ENkV)>
f:kassenzeichen	[A<K=R
f:katja	BJHNk6
f:kaution	LEaN=I
f:keep	APrKG9
f:keer	R>OHGa
f:kein	X'[>UH
f:keine	BQaZ6H
f:kenmerk	BF@M<s
f:kennen	@FYI9T
f:kept	;B_Cc8
f:kettle	;JWK8]
f:kev	7a^SGV
f:key	cFEHLF
f:keys	@DaEPP
f:kg	-8jAME
f:kids	?LLM?e
f:kies	aCWK>K
f:kindly	=[QZbB
f:kit	_W6I2J
f:kitchen	[CaFI>
f:kl	DF@L:m
f:klaar	4_1TRP
f:klant	9Y6AaI
f:klantnummer	<D:I9q
f:klein	P?;FaJ
f:km	-8S>g@
f:know	V5UNLL
f:koffie	=A^CCR
f:kom	^I8K[>
f:komen	VTc8R8
f:kommen	9D7hY?
f:kommt	KOk<DB
f:komt	S<VCd=
f:konto	Sa+B0T
f:kost	XD/KdF
f:kosten	Y5U;YB
f:kostet	.L=a6h
f:kr	w%&7%1
f:kraan	YK;a5Z
f:kreditkarte	ZFaIC<
f:ksh	fAIH7C
f:kunnen	bHZ@E<
f:kunt	73YPYP
f:kurz	SKa?>B
f:kus	?J=B_L
f:kwh	SPYD,L
f:können	R[R5a<
f:küche	^::F2Q
f:kündbar	A@>D]a
f:kündigen	lGY919
f:kündigung	8aDY&^
f:kündigungsfrist	DFr7B3
f:kč	a9:?1H
f:l	LR+L2l
f:l'abbonamento	<?]SSB
f:l'abonnement	?DN9]O
f:l'agence	>DaKFF
f:l'année	MH;e3]
f:l'app	aJMM]:
f:l'article	HX>HJ]
f:l'attestation	Ua[MM;
f:l'avance	a?LBZH
f:l'eau	TG@LF]
f:l'importo	9aCMLS
f:l'occasione	=a7<WR
f:l'ordre	aJHKb6
f:l'équipe	6VAC8h
f:laat	8:X_NF
f:laatste	JV<A.a
f:labor	ZJ<LDY
f:labour	=DaH;Q
f:lads	UIDL=R
f:lag	EKHNHb
f:lamb	aKSOAD
f:landlord	?EZB1Y
f:lane	S@6IR[
f:lang	bT?>HJ
f:laps	cEHCQ>
f:large	AH=GX^
f:las	(bZHf7
f:last	a?VOa4
f:laste	@J?MFg
f:lastschrift	6m?KFA
f:late	[/"SaH
f:laten	9UYHaF
f:later	HGggE4
f:latest	(C2Jb]
f:laufende	BW:IG]
f:laufzeit	DEK@:d
f:lavoro	g>QIE9
f:le	U;RLGU
f:lead	hMKMM9
f:leaflet	IOAJ@a
f:leak	:L[MHR
f:lease	P?RE8U
f:least	DQOJ@X
f:leav	=>J?P_
f:lectura	X>DLBd
f:left	FHGF>b
f:legen	4C^b7R
f:lei	Q8]GBU
f:leider	]Am673
f:leistung	HJBJFd
f:lens	BHFICf
f:les	b;;QOM
f:less	9;dG@Y
f:lesson	EECRGa
f:let	0EdH^H
f:letter	O8:8Yd
f:lettre	BFVA=R
f:lettura	NKFK>d
f:letzte	T;KH;X
f:letzter	6XCG/i
f:level	<K?N@m
f:levée	<GDN@k
f:li	>F:JOe
f:library	<J;DUk
f:libre	9J_:NQ
f:libro	0@[VPR
f:licence	f@@;PN
f:lid	;PFY6a
f:lidmaatschap	S><W@Y
f:liebe	1=KRN]
f:lieber	?R>Y6a
f:lief	=G=FKh
f:lieferung	<G:E-s
f:lieu	U@FC4]
f:liever	^_A;T>
f:life	HK4JBm
f:lift	XU/E-a
f:light	6G5a:i
f:ligne	V6Y:EW
f:lim	EHDKCb
f:limit	XH6Y>Z
f:line	F40XCl
f:lisbon	:C6KfD
f:list	X[Z;HA
f:lista	XJ]@Z?
f:listino	iLZKD1
f:little	EK7L_O
f:live	;DWJ8a
f:llega	UB=K:d
f:lleve	UJP?g0
f:lo	MQU7YF
f:loan	3<TFdB
f:local	WH>I]>
f:location	;E89[f
f:lock	@H_CYA
f:locker	;@]X;S
f:lodg	dEPJ7J
f:loft	HOHN?d
f:london	;C=Li;
f:longer	U6^RJC
f:look	0RaN@U
f:lordo	<AaIHP
f:los	R>V_N>
f:lose	CKQLk3
f:lot	MAWOb;
f:lower	aBNIb6
f:loyer	:CtA89
f:ltd	AH_[7J
f:luca	FHNK=c
f:luego	PETg08
f:lugar	iDYG?2
f:lui	XBA>VT
f:lun	FMAIEf
f:lunch	2CIAfZ
f:lundi	<K@AcF
f:lune	Q;4O8e
f:luz	XF]SI=
f:là	@NGRaF
f:läuft	5VAaFQ
f:lì	[NEK7a
f:límite	=@HMKl
f:línea	SHVV8G
f:m	CEXC7_
f:ma	T9T9aD
f:maak	?DZLc?
f:maand	4PJd4P
f:maanden	<ShF/F
f:maar	[CV@KH
f:maart	TKUJ=Y
f:maat	EHFM@c
f:machen	J]YEU=
f:machine	:GIKDi
f:madame	&;'AD~
f:made	M4T@<_
f:mahngebühr	ADGOJc
f:mahnkosten	3ABBAp
f:mahnspesen	DLMOLa
f:mahnung	8B<KCr
f:mail	OTaC<J
f:main	JGA><p
f:maintain	^d?LG5
f:maintenant	MCBEdA
f:mairie	^GbIB9
f:majoration	aHGNNF
f:make	EPXT@S
f:maken	Q^?CLI
f:making	?KcMAB
f:mal	l:O=;8
f:male	>GDICh
f:man	?J5XU^
f:manage	]C?MFP
f:management	M]@NJO
f:manager	;NcK8R
f:mancanza	YKUa;:
f:mandat	VU+A4R
f:mando	@A<_BQ
f:mano	?FXFJR
f:mantenimiento	>BgIFK
f:many	3JiJYJ
f:march	?FbHTD
f:marcu	NH3I?f
f:mark	P[4KUN
f:mart	=GANCk
f:martedì	N<YDVG
f:marzo	Y9h8Q<
f:mat	O=DGGa
f:match	<FWI;a
f:materia	JKBNHh
f:material	GNIOMa
f:maternity	@L^MHH
f:matrícula	XJC@<^
f:matter	TM;IVP
f:may	Y:UCJN
f:mc	aLFOLG
f:mdm	EJGMCa
f:me	a6E0OW
f:mean	[HcSV1
f:mededel	q??=>4
f:medical	;6k<*b
f:medico	DGLG<c
f:medio	F@VLIS
f:mee	I3WIt*
f:meer	KW^:2S
f:meet	V<AHG[
f:mehr	6>ZH>Y
f:meilleur	FA>GCi
f:melden	LGH@VW
f:member	aAR]H?
f:membership	-=DfXL
f:memorial	bBHKAH
f:meneer	;D5KAr
f:mensa	bCDNLE
f:mensile	37jaES
f:mensual	LBbaY2
f:mensualité	?bCVEC
f:mention	AFa[A?
f:menu	^E>KJN
f:mer	AI8J8p
f:merci	[N@8FU
f:mercoledì	;CEW6d
f:mercredi	FJYJ<O
f:mese	G7U[JJ
f:mesi	P,D_<[
f:message	K[=GBO
f:met	#dY=JW
f:meter	[RUB?H
f:method	%xJJ;?
f:metton	JIKOLa
f:metà	<E8a:V
f:mevrouw	=B3H;t
f:mg	FI?LBj
f:mi	aR>&<a
f:mid	7LGNIi
f:midnight	SD-I-t
f:miete	R:4<[R
f:mietzin	JLbJCC
f:migliori	>J<GfC
f:mijn	^=L>4[
f:mile	0=]IIL
f:mileage	BJIOKc
f:milk	ZJ@E5X
f:min	Q=VI9U
f:mind	aQHD=K
f:mindesten	AGKKcE
f:mine	@L>K7l
f:minut	ABCDaQ
f:minute	BNMN3k
f:mir	:Ec?B]
f:mise	cN:B@G
f:miss	dQ^LV1
f:misschien	INDL<g
f:mit	XVa;1K
f:mitbringen	]F5JZC
f:mitnehmen	HLhI]2
f:mitteilung	?>HNKi
f:mm	PEAG:Y
f:mme	V?-BJe
f:modalità	bb2GG,
f:mode	1pAV<@
f:modem	7D7MJr
f:moet	V6a:KH
f:moeten	aHULH=
f:mogen	=FRAaE
f:moi	KG>MFg
f:moin	a8OD_;
f:moira	SK2KfD
f:mois	AK_S9J
f:moitié	]B7Y;L
f:molestia	?LZH:X
f:moment	<WOS4U
f:momento	@DgFBC
f:mon	LR->ZR
f:monat	UBaP3A
f:monate	0HPUA]
f:monatlich	AEO9C]
f:monday	JA?G7e
f:monsieur	7S<=Fi
f:montant	TU3?8^
f:month	aOON6N
f:monthly	<K[C<P
f:mora	ZF>CAW
f:more	LPR;=S
f:morn	QH<DI^
f:morning	cMCKFA
f:most	6JdJ5N
f:mot	]F]H7B
f:motivo	0JFE<p
f:motor	CEVK>Y
f:move	0?aFIX
f:moved	SY8DNX
f:mr	I:8@Cq
f:mrs	cA+C&a
f:ms	178INv
f:much	.a9JEd
f:multa	[G6IDa
f:muss	BWG6]L
f:must	CMbMb<
f:mutuelle	>75IFu
f:muy	A5Z=JZ
f:mwst	5^ND7S
f:my	B?c:>U
f:más	0aPPMN
f:même	BGaaW=
f:mí	f9OEEC
f:móvil	BJQMaC
f:möchten	@Eo?4>
f:möglich	[W[PJ2
f:müssen	FaJU;Q
f:n	9Ne5=O
f:n'a	5LZQ5Y
f:n'avez	MPT>4Q
f:n'est	JJI@S[
f:na	;]CaFL
f:naar	XZM7EJ
f:nach	?H@NS]
f:nachtvissen	IBcMKC
f:nada	"gVY6H
f:nadat	HKINLa
f:nadie	4<ZFLZ
f:nadien	[Ha;DA
f:name	FG:HaY
f:named	QE7I>k
f:namen	XH@IAY
f:navidad	[>>I8^
f:nd	YU@I<I
f:near	9NQNDe
f:necesita	3@d9RF
f:need	6BQOGb
f:needn't	0J4KAs
f:neem	DKFLl:
f:neige	YK8KFd
f:neighbour	=ALI:f
f:neither	lI<L9B
f:nel	ISJV5Y
f:nella	e;>]T7
f:nemen	>HOF>a
f:nessun	;XSIXG
f:nessuno	<IGAO_
f:net	MG2JGb
f:netto	^BMF<J
f:neu	YZ[=4F
f:neuen	2VIj.F
f:neuer	?:h::I
f:never	IALH<a
f:new	<GSY@]
f:ni	AQyF1)
f:nicht	PaPLGG
f:niemand	ZBL=[;
f:niente	:/QG=j
f:nieuw	:8^6Ta
f:night	V<ONWF
f:niks	K?[GYE
f:nil	:0NJAl
f:nine	EOBF>b
f:ninguna	5RFC;d
f:niño	?IYUDN
f:no	BSYP;W
f:noch	JHVO3a
f:nodig	1cEAKR
f:nog	A7XYBV
f:noi	HTQ9OS
f:noleggio	>G:HTc
f:nom	WXFU:L
f:non	C>cDFQ
f:none	2:CEiO
f:noon	K<bD=O
f:nor	eJ;J8N
f:normal	MQKF;[
f:normalidad	LMDMHc
f:nos	S+VWBQ
f:nostro	[HXD8N
f:nota	>90G3y
f:note	HXDX1V
f:noth	"ESV@m
f:notifica	:>?[@g
f:notre	8aIFYG
f:nous	=LQ>UX
f:nouveau	L?kM2:
f:nouvell	9Z?hPD
f:nouvelle	=<dQAF
f:november	^CWC:G
f:novembre	0:YH^[
f:now	6O_B@Z
f:nr	V<#CLb
f:nu	W6?B<_
f:nuestra	DCLV=X
f:nuestro	a[4D1W
f:nueva	D7IOXV
f:nuevo	EM>0W^
f:nuit	?G?JaK
f:nulla	'TVM-n
f:number	eF^A:?
f:numero	<=K@^Q
f:nummer	OHaBZ@
f:numéro	MAa[7@
f:nuovo	<BE@.p
f:nur	MOFR9]
f:nächste	F4@X,g
f:nächsten	=EiD?>
f:nötig	:A_=DS
f:o	eFBBOL
f:ob	>KaHSK
f:obermoser	>b5LFE
f:objection	bO]MN9
f:objet	7A6J9}
f:obligatoire	:Dg;e.
f:occorre	:aPV5H
f:oder	caW^G(
f:off	MJci);
f:offen	M<P?7^
f:offence	2HTJZQ
f:offener	EJHKJa
f:offer	SDB@aM
f:office	FNR?LW
f:officer	?K;YSW
f:oficina	GFMQ-b
f:oggetto	>@1I7~
f:ogni	IPb@S>
f:ohne	e-RR,R
f:ok	aW5I8J
f:okafor	ILAMJa
f:oktober	GMbVH@
f:old	Y=d=DC
f:oltre	W@OTY@
f:om	I:J7^L
f:omschrijv	HLENHc
f:once	[.Ucc)
f:onderhoud	PT;KBT
f:onderwerp	HH@KBg
f:one's	_GZJF?
f:ones	AHlK>>
f:online	Z1o@U1
f:only	a41JVV
f:ontvangen	6.N?hT
f:ontvangt	>G9KGq
f:onze	.?P_SM
f:ook	X0fK)I
f:op	=HY9XU
f:open	L6?DZ[
f:openstaand	4A>K^T
f:opgehaald	>F:J:p
f:opnieuw	;aB=;a
f:opvang	iLFH@8
f:opzegg	D@MIEa
f:opzeggen	KbWN2>
f:opzegt	?@FW@^
f:opzegtermijn	7Uo757
f:or	h@Q=[9
f:orario	J8Z9a=
f:order	BgCM7S
f:ordinaria	4[9F>j
f:ordinary	WH>LAS
f:ordine	a:>PCZ
f:ordre	]I=L;S
f:ore	KRFL+e
f:original	WD;K@T
f:other	R:IYIT
f:otherwise	lEeYK"
f:otra	NUiN2;
f:otro	=FOf?K
f:ou	u@=VJ0
f:oude	V@7@g?
f:oui	7^?J]G
f:our	<AYNG]
f:outside	VE0H<e
f:outstand	6R>J?o
f:ouvert	7J5==n
f:ouverte	?LYNGV
f:ouverture	>D9LbW
f:over	;W[UOB
f:overleaf	O9RF8_
f:overmaken	<XINJR
f:owe	N85Y;l
f:owed	C5FBPf
f:owing	*3IHA}
f:own	5U^XNF
f:owner	H@SD?W
f:p	K0]<CM
f:pack	KG@DV[
f:padre	5@7M;u
f:paga	TZA=OF
f:pagada	@9UHBa
f:pagado	0AeC>a
f:pagamenti	YBaGZ2
f:pagamento	BiQ;C>
f:pagar	TA%D?j
f:pagare	W81ESe
f:pagarle	:X3H=c
f:pagata	+FAKCx
f:pagate	cJELWF
f:page	X=QEMK
f:paghi	^8>H=]
f:pago	Qm<3.B
f:pagopa	kD=MM:
f:pague	aXAHDA
f:paid	T<BEDc
f:paiement	cUA<R0
f:panel	:XNIFU
f:papel	NB[E_<
f:paper	J7Y?SO
f:papier	6AAG=m
f:par	?4TTYR
f:paragraph	9N=ONp
f:parc	IKBL;h
f:parcela	G_]6BI
f:parent	2@IEaT
f:park	*FPMJd
f:part	]6PJCN
f:parte	&d]WOE
f:parti	@@IESZ
f:particular	ED?AWZ
f:partir	W>bIO=
f:partner	DFTFaD
f:party	gKQIa.
f:pas	G>D=Y_
f:pasa	^<M:c=
f:pasada	YEYWF=
f:pasar	a<4?QR
f:pasaremo	7XYIHJ
f:paso	6E;KaP
f:pass	<CGANg
f:passa	Z@]J==
f:passer	@QAFCa
f:passez	DBSF@a
f:passport	a:[DX>
f:passt	;U>Fg?
f:passé	S;YXM;
f:past	9[aBZ8
f:patience	:LXG<_
f:patient	0q0?JD
f:patiënt	:b?K=J
f:payable	YWRG+K
f:payer	@TS=MU
f:payez	M@>I@f
f:paying	QXBC8W
f:payment	KR>ISY
f:payroll	-W6IYn
f:pays	1HU_XA
f:payé	F>UI>^
f:pedir	6FOH7f
f:penalty	D@<TCh
f:pendant	RAD?.g
f:pendiente	L08=Bl
f:penney	4LHNNw
f:penningmeester	kHAET1
f:pensez	<ESEA^
f:pension	?I5JXb
f:pensioner	XK=M:c
f:people	A@QLP]
f:per	Q;WaIF
f:period	aRa]-:
f:periode	C?NFD_
f:periodo	J_8<?]
f:permanent	BLGO>i
f:permission	bM@N8Q
f:permit	HDG>X]
f:person	N:>DK_
f:personal	LGb>,G
f:personen	DK8MaP
f:pervenire	AHBLJi
f:período	2FUZ<[
f:pete	/_AJ>h
f:petersen	GM=LIg
f:petit	<G:G8p
f:peut	@@PSPR
f:peux	RH@JEZ
f:photo	^0g?W3
f:piano	T=L6UL
f:pick	3FKa9^
f:pickup	:JLJYS
f:pide	AC?JXS
f:pierde	6RXW=N
f:pin	6CRH<e
f:piscina	a?NE;R
f:piso	e;;G_@
f:pièc	VDK:WQ
f:più	Q_K/8a
f:plaat	VERJb<
f:plac	P=^Bq(
f:placa	;SM@ZN
f:place	B4m0ML
f:plakken	ELdX?;
f:plan	^SXCH>
f:plann	EHDIEm
f:planung	FLFKaB
f:platz	NUW<SE
f:play	OFQK@X
f:plaza	c<D;WJ
f:plazo	M7QBMW
f:plenty	@MAN>l
f:plot	aF6T[<
f:pls	n;7K;D
f:plus	9OdP7N
f:pm	0ECGYa
f:po	<LFN]Q
f:podrá	hGW=65
f:poi	ONhDJ;
f:point	PChHJ>
f:poli	E7T[9R
f:policy	f2G;IM
f:polizza	ZJ<?QW
f:pool	jA;I6I
f:pop	:JpI@7
f:popcorn	?JYI@V
f:porque	:ULEBY
f:port	?JWE;_
f:porte	8BBJZ^
f:porto	;K6D[W
f:pos	a44D9P
f:posizione	EB>MAj
f:possible	IHZJb4
f:posso	dKBJDE
f:post	G5TDE]
f:poste	aTVKF;
f:posto	Q>AQaL
f:posé	aT;G^;
f:pot	6JGNLj
f:pound	GKJK<f
f:poursuit	KM@LNc
f:pouvez	8OA>jD
f:pp	?JHFaP
f:preavviso	8Bc?3V
f:precedenti	PJ>Jh8
f:precio	4aY93S
f:prefer	dGALKH
f:preghiamo	=IaKLT
f:prei	;@n@W6
f:premie	'ElS&@
f:premier	WF>VDU
f:premio	F9sK-7
f:premium	M<a@=G
f:première	[Y=ZA?
f:prend	^ECH@S
f:prenez	LQVNb:
f:prepayment	ZL<L:_
f:present	V?@EE[
f:presente	5N7;Pn
f:presidente	<@^>W?
f:pressure	ACSK<Y
f:presto	VLZ@6O
f:presupuesto	?<?KXb
f:prevail	;J]MMM
f:preventivo	AJ@I9n
f:previa	BCUJ6Z
f:previou	bEBJBK
f:previsto	>AbH[D
f:prezzo	3Aha)>
f:pric	4<U;L_
f:price	RaC?[I
f:prij	-4YZLK
f:prima	2/a;;[
f:prime	P8[A=K
f:primer	Q8^E?M
f:primero	=WXBUG
f:principal	W>PU4O
f:print	,=:aY^
f:printemp	>Fb@GN
f:pris	HGDKHf
f:private	@G<DZd
f:prix	5@c^C=
f:prize	VL=Lh9
f:pro	BEKG<^
f:procederá	[@BDES
f:prochain	CNJf,L
f:prochaine	e@J=DP
f:product	?G@JBj
f:profilo	EIR[:K
f:program	?BfEHB
f:promi	WJ>]:U
f:promise	5F7A@o
f:proof	OGPD1^
f:proper	M=<L=g
f:property	TSQYS@
f:propriétaire	>JBEcH
f:prorroga	CAb@@H
f:prosegue	AF;a=[
f:prossima	;OINNZ
f:prossimo	S@V78T
f:protection	7DOLCc
f:provider	@J2GDm
f:provision	aB3?/Y
f:prämie	<DhD;=
f:préavi	?BoUA1
f:préférez	_O?FFF
f:prélèvement	6b7NJZ
f:présence	JIIMbA
f:présente	3FDDfM
f:présenter	IKaKDB
f:prévenez	CR4Jn7
f:prêt	>gBMAA
f:prórroga	;A^?>S
f:próxima	t::F>4
f:próximo	J)OW6^
f:public	X@^8@J
f:pued	XQXFG<
f:puede	NGMHk<
f:puesto	1H_:XF
f:pump	7G3H?t
f:puoi	ZZ;DAK
f:pupil	HIDLFa
f:purchas	=J;MJk
f:purchase	<a4H>f
f:purple	XKYM;L
f:purtroppo	ZKPI[:
f:put	C?XQVH
f:può	iNN;U4
f:périod	A?JFId
f:période	2aQ^7E
f:póliza	J4PC9[
f:pünktlich	e7?IAB
f:qr	o15D7?
f:qty	[G9J=[
f:qté	MMEOLa
f:quale	]I?FZB
f:qualora	FFbK>H
f:quand	>KFFWa
f:quando	:GB@Hh
f:quarter	^:;Y/S
f:quatre	^@]>3G
f:quay	HOGN=e
f:que	JXT3WJ
f:queda	<MGj+T
f:quedará	U<QAYG
f:quel	CGLE?a
f:quella	eIKV]-
f:quello	DG3CY[
f:queri	jb9N>4
f:questa	Z97Y4f
f:question	:[RPk=
f:questionnaire	GMAN,w
f:qui	aKLOGD
f:quien	eEHVg'
f:quier	Cb=KLI
f:quiere	B>ZH8Y
f:quiet	eGGD9O
f:quince	JHFJFa
f:quindi	>@Ra6U
f:quinze	:JBEDk
f:quota	+;AMRb
f:quote	GI?JCh
f:qué	=C4<ac
f:ra	VC@J=X
f:rabi	HDKGaB
f:raccomandata	CFUY;R
f:rail	JM?OMf
f:rain	DMA^:X
f:rappel	P>PBVO
f:rappelon	aHbKa1
f:rate	>?^@C[
f:raten	eCAIIA
f:rather	C^@@UU
f:ray	GJKOHc
f:re	2@3E;y
f:reach	.=V[A]
f:read	[QDQc:
f:real	=I>I/u
f:rear	>EdLIJ
f:reason	REIG1g
f:recargo	cH8;CK
f:recedere	C@bF=U
f:receipt	R<NDLT
f:receiv	C>:EUg
f:receive	?EMK>e
f:recepción	F>?]_H
f:recesso	A[DF=V
f:recevoir	EB>KEj
f:rechnung	8SG3Tc
f:rechnungsbetrag	=MIONf
f:rechtzeitig	ZA_L>;
f:recibido	47W@9j
f:recibo	dST8E<
f:recital	AMEMDh
f:recommend	=KCMJj
f:reconduction	/bI8<X
f:reconduit	?>LW=Y
f:reconduite	DKU[8V
f:record	M<KV]K
f:recordamo	>b_MF5
f:recouvrement	e[IAA:
f:recuerde	]WEJ>F
f:red	<LZ^@I
f:redevance	:@HR?a
f:reducción	BHEMIe
f:reed	6KDLKk
f:ref	T<3D5a
f:reference	m;NG6@
f:referencia	R@9H9c
f:referr	gFCLI@
f:refresher	GLkLA8
f:refund	@@T[LO
f:regard	ZUC:OK
f:register	1D?F2~
f:registration	TGaFQ6
f:regular	6][KKI
f:rehearsal	[G@J-b
f:rejeté	FEKONa
f:reken	YVB;6U
f:rekenen	RD;Sb@
f:rekent	C=gC1@
f:releas	:HSE<Y
f:release	ZL;MDN
f:relevé	=^<JKW
f:remain	P>2b^A
f:remboursé	8DNQ?b
f:remettre	dIBLg1
f:reminder	;HWH?e
f:remit	U[;LHJ
f:remplacement	GJ?L;l
f:rendez	XD_Cg%
f:renew	6AaJ[E
f:renewal	:bRQJE
f:renouveler	EDdMCF
f:renouvellement	9;@[=a
f:renouvelé	?KLZZH
f:renovación	5QJJ?]
f:renovado	KHbMJC
f:renta	5?N[<c
f:rental	AL8L^Y
f:rente	<@fJBB
f:renueva	:a_>?9
f:renvoyez	FHgLH>
f:reopen	<MJLNe
f:repa	HMFOKd
f:repair	HE>J9j
f:repart	;ZaYW1
f:reparti	7YJf=8
f:repartira	CNPFb<
f:repay	:LCLFh
f:repayment	UGVL^;
f:replac	Ba_DL=
f:replacement	4GQI2l
f:reply	Ca@a6a
f:report	@BAD_R
f:reprend	XI>IDa
f:request	;RBAXd
f:requir	7NZD_T
f:reserve	CLKOJd
f:resident	?IEFS^
f:residuo	;UYLIO
f:responsabile	MMFM;i
f:rest	^#G@]E
f:resta	SR>W8V
f:restano	BFHNId
f:restant	?IBR]R
f:reste	)PRQEb
f:rester	?XK]=I
f:restmüll	FK?NHi
f:resto	m>]JA1
f:result	<F7DbV
f:retail	9M:I@m
f:retard	a;ELCJ
f:retira	AJaV]2
f:retour	A?@K:u
f:retro	^A@GBM
f:return	AO5BRg
f:reverse	_JaK?>
f:review	r0^C01
f:reçu	iD6I;J
f:riceve	UC[F@L
f:ricevuta	a>]D,@
f:ricevuto	E?@KBa
f:ridotto	DH=K9n
f:rien	:UgH"P
f:right	];BCLU
f:rijdt	IIcLH?
f:rimborso	>G8LAn
f:ring	OWP=NM
f:rinnova	6?kG>G
f:rinnovo	/Ii4+L
f:riparte	DEV?>W
f:rise	]H?F]E
f:risico	>UOHAZ
f:risposta	@DAB[Y
f:risulta	=JGNGh
f:rita	MCAF9^
f:road	JAOF<a
f:rogamo	a4ENc=
f:roll	<Yf[.<
f:roma	296E_L
f:ron	?JDL?f
f:rond	2XYHaH
f:roof	MD4HOd
f:room	N<SDOP
f:rope	EN=MHj
f:rosa	?H:a@d
f:rota	@J5EPk
f:round	SBaP'E
f:route	5A_Q>U
f:router	1<cKFY
f:row	=JAGOX
f:rt	?FFOMh
f:rue	AK8[?Y
f:rule	9;YZ@^
f:run	N@RGJU
f:rund	5CXN2a
f:règlement	OjJB8*
f:réception	[=8ADa
f:réf	KEXF@R
f:régler	T<8HC^
f:réglé	T&iFD@
f:réglée	2?YKH[
f:réponse	GGKT7]
f:résiliation	F<S6A_
f:résilié	dG;C<F
f:résultat	@?6DSf
f:rückseite	aQSIG<
f:s	Q6QJLU
f:s'arrête	ACVSZ9
f:sa	ZCGF7V
f:sabato	7B3FcL
f:safe	;QOI:d
f:safety	UJbM9F
f:sagen	>HRV]<
f:said	a>;ICN
f:saison	5FX^3R
f:sala	@JWQ]B
f:salario	EN;NJi
f:salary	:JVMG[
f:saldata	7:5MKm
f:saldo	LNC?IX
f:sale	=FZ4Cg
f:salle	WB9IYM
f:saludo	TQ&+Ta
f:saluto	;=;_LV
f:salvo	4:W;KW
f:samedi	CFCLaI
f:samen	:?<GZ[
f:samstag	][2[8G
f:san	<G4J5u
f:sanitaria	EB_Fh1
f:sans	^CWUa3
f:sat	#>H^Ff
f:saturday	5VU[0O
f:sauf	9;e@6M
f:save	I=PJ=a
f:saving	5FGJ]Z
f:say	%Saa<J
f:says	W;WF9N
f:scade	C73KeP
f:scadenza	X7;@2b
f:scaduta	DHGMHe
f:scan	GMCLaO
f:schade	RGZ@;K
f:schalter	<DSF<a
f:schedul	DEDMEe
f:schedule	JMXT@P
f:schicken	WRV?GM
f:schlüssel	FIiH_0
f:schon	O[/]W;
f:school	a9]<U<
f:schreiben	dGDP=G
f:schriftelijk	HC0D=r
f:schriftlich	CE^B?Q
f:schrijven	2[f:7H
f:schätzen	?N<AgD
f:schön	SIaK?H
f:sconto	^8@J2U
f:scritto	jBDJ>>
f:scuola	_EQH4I
f:scusiamo	:HQKHc
f:sdd	7bQJHL
f:se	WU[B?F
f:sea	D@NKCa
f:season	.HYQSO
f:seat	Z@[ZR:
f:sech	9CZVOJ
f:second	g2=DUJ
f:seconda	WA>I@V
f:section	cH?GLI
f:security	'YiC2=
f:sede	?DNH6g
f:sedute	BIENGh
f:see	5KVINZ
f:seen	8H@HmD
f:segreteria	C@mAMN
f:seguir	_aR75=
f:segundo	=>[A5a
f:seguro	@^H@>W
f:según	7A8EZf
f:sehr	@F9I?q
f:sei	DQT<e?
f:sein	aWb7Z/
f:seis	/RTV]D
f:seit	:?=>;u
f:selbst	KO>YaP
f:semaine	<L5eO=
f:semana	8<J@Ma
f:semestre	5DLGjD
f:sempre	@=FCaS
f:send	RYA;KW
f:senden	aM]MB?
f:senior	UEZH7T
f:sent	^VDY+S
f:senza	NRgB[1
f:sepa	>y.B78
f:separate	BHTL?a
f:separately	;[^MGD
f:sept	:M>B]S
f:ser	89dYYD
f:sera	hIDHKK
f:seront	c8G6=T
f:serv	LJdHED
f:serve	1YG=]N
f:service	_WIH;K
f:servicio	QI?a9T
f:servizio	9QcI_6
f:será	X=QCWA
f:session	3CDKNa
f:set	S/MHGa
f:settimane	;BMHUX
f:settl	PE0J@d
f:settle	RGQJ9U
f:settlement	NF@LFa
f:seul	^:_D=?
f:seule	UG<^AM
f:señor	3B*J<~
f:señora	TDFX2f
f:sgd	EI?NGc
f:shall	T@[_U4
f:shar	:>@I9s
f:share	ZD3IBV
f:she	:GUGdJ
f:shed	BHeH;N
f:sheet	CIBKAj
f:shop	Y5aC8F
f:shopp	:A[HDa
f:short	FE;CR]
f:shot	KEaJ?D
f:should	1=RB>l
f:shout	EGCKaS
f:show	I6]@-Z
f:shown	AKHMIa
f:shut	MZRF1R
f:si	=T]aCE
f:sichtbar	EKdBJC
f:side	=TRJ_E
f:sie	TVL?FO
f:siempre	"7^8OW
f:sig	N=2F3h
f:sight	JN@NZL
f:sign	1BT?hM
f:signature	FAQ>^J
f:signor	?A/I3w
f:signora	@B9JAl
f:signé	RD^I@F
f:sigue	,9G31u
f:siguiente	PLaX+@
f:sim	W@OJET
f:sin	V<aOJI
f:sincerely	2aBQYK
f:sind	9CMUTU
f:singapore	7CGJbB
f:single	7Df=CQ
f:siniestro	CDaGDG
f:sinon	a>ESLM
f:sir	BHRI?Z
f:sister	:J[ITQ
f:sitt	YbFNC:
f:six	5N[VOI
f:size	=JaYBK
f:skip	m<>J;@
f:sleutel	ZFPJg4
f:slip	iEM[+A
f:slot	>F=I[Y
f:small	BK?N;k
f:smc	LLBMIa
f:sms	V@6Z2h
f:smt	EN>NNg
f:snow	<?:LWc
f:social	UC8E_L
f:sociale	>BSE1h
f:society	8F]GVL
f:socio	<:NP7e
f:sofern	CFdA[,
f:soin	PGP:]J
f:soir	EJGNMb
f:soit	WF@EVR
f:sola	DT0=6m
f:sold	@K]KZF
f:solde	351G]o
f:solicitor	eMRJK:
f:solidarity	<G<FWa
f:solito	<GRJC]
f:sollecito	>GCNHn
f:sollten	>HDGcG
f:solo	;UXLPL
f:some	QBaJJF
f:somebody	P?UPXA
f:someone	=WS<VM
f:someth	1D[?AY
f:somewhere	9XAME]
f:somm	YEWN>I
f:somma	AF@LAk
f:somme	LE?KHe
f:sommer	CH^I@I
f:son	54aAYR
f:sonntag	BJ;KAk
f:sono	g2M^%>
f:sonst	><W_a7
f:sont	[YGa9D
f:soon	@AaO5X
f:sooner	VYQJ9I
f:sorgen	WW_I@A
f:sorry	*POSCm
f:sort	i>PB*B
f:sostituzione	7EIHaS
f:souhaitez	ACGCPa
f:soup	>G@L7o
f:sous	[Wf?77
f:spare	CJ7MbY
f:spend	6IKJRd
f:spesa	GL:NJj
f:spese	:<,GWd
f:spielzeit	EH@JdG
f:sport	AK@GRb
f:spring	WD/GWN
f:später	KLQ^;A
f:spätesten	/>@CWa
f:sq	ZK?MEY
f:sr	O>GB6c
f:sra	,PLE5i
f:st	o5AD1O
f:staat	W[+2XH
f:staff	9JLJ=j
f:stage	CKBNcD
f:stair	CK<M4p
f:stall	LXDEl.
f:stamp	bFa@2<
f:stand	&YAAQc
f:standard	EIiI=?
f:start	A9KVO[
f:stata	5HBIa]
f:state	8HVD]P
f:statement	:^DMHZ
f:station	LI[K8S
f:stato	_I;G<P
f:statt	7QAB6h
f:statu	#;8G7~
f:stay	"C_G4e
f:std	<K>NIl
f:steed	HNeEH@
f:steht	KFUBi2
f:steigt	EGQ;aO
f:stellen	L>VA_F
f:stempel	QHeH<=
f:steuer	EM9LHf
f:sticker	OYHE@V
f:still	PDl;F?
f:stilzwijgend	;UWABL
f:stitch	jIFK:<
f:stock	KMaK@O
f:stop	ScUQ(B
f:stopp	BH7HBp
f:stoppen	UaADQB
f:stopt	VEaH?E
f:stor	<DHIBh
f:storage	JMCNFa
f:store	2[5HZc
f:storniert	9C[I6a
f:strand	:I@L_O
f:street	7C0C<x
f:strom	[DbH2>
f:strookje	:LELNW
f:stroom	^@0;6k
f:studio	?T8I@h
f:su	,fN=QR
f:sua	Dd16WP
f:subs	KNJM>b
f:subscription	FC,dJU
f:succede	@EdE@B
f:sufficient	Yi8LF3
f:suit	J>THTR
f:suivant	Y?YU<E
f:suivante	?XaV?@
f:sul	QnL3-1
f:sulla	>DIQ2d
f:sum	l>aG<2
f:summe	K?BJIb
f:summer	]@YQ4G
f:summon	TO;N>]
f:sun	7A5DTa
f:sunday	]_IBZ8
f:suo	:a)Q+o
f:supply	[K;G>]
f:support	GH?_CH
f:sur	4eNLER
f:sure	VSAN]=
f:surgery	9GZKQP
f:survey	JKAO@d
f:sus	SAaO7L
f:suspend	]^CME<
f:suspendue	eIEFHD
f:suya	AL:_>W
f:swap	6=FI6t
f:swimm	KL@I?g
f:switch	9]T]5C
f:sábado	=I6W;i
f:sé	aJ?L@S
f:séance	aD?K?R
f:sì	<NhF5K
f:sí	1AW@:[
f:t	JRGJ4a
f:t'embrasse	LNFNIa
f:ta	RO[Z.C
f:table	3G9B^W
f:tablet	?JBNaD
f:tacitamente	aFHHAE
f:tacite	6V??Af
f:tacitement	F@OBCZ
f:tacito	:FTBBV
f:tag	5:T5fI
f:tage	1RKFLe
f:tagen	HY6>RZ
f:tags	9_HLd7
f:taille	aH;MEQ
f:take	QIabI<
f:taken	R?DUHY
f:taking	7L[Z[;
f:talk	:GX?/[
f:taller	UGaW3K
f:también	?V@@^L
f:tan	E[<MGT
f:tank	OISJ7X
f:tanker	=J:K<k
f:tap	TG6HD^
f:taquilla	DL]>GP
f:tard	M9CNO^
f:tardar	/f3C>R
f:tarde	P;VTXB
f:tardi	FY9G]G
f:tarief	;K_D;R
f:tarif	8>[P4Q
f:tarifa	>D5KFd
f:tariff	JJnM_,
f:tarjeta	?ZILQU
f:tasa	9Bc^C5
f:tassa	AD<]7a
f:tasso	:H:a2i
f:taux	X[;KEF
f:tax	G6J;Va
f:taxe	WAN]Y;
f:te	8YHa/Z
f:tea	dCGBQA
f:teacher	HH5IaM
f:team	V935Dk
f:tear	+H@I?z
f:tegen	P?B9aT
f:teilbetrag	S9>IAT
f:telefoon	GMFM0a
f:telephone	PGLE5a
f:telken	:Z@C8b
f:tell	+^XHBT
f:teléfono	QI]ZE;
f:temp	=VVLAQ
f:tempo	O>;EXX
f:temporada	<G6dWD
f:ten	aTP7KE
f:tenancy	:K<VUa
f:tenant	BANH8a
f:tenemo	AI]]Q5
f:tener	V^>Ki-
f:ter	-gCGV?
f:term	EX4JWa
f:terme	=?RD6a
f:termijn	TR2X8Z
f:termin	H;DAU^
f:termina	JRS>aC
f:terminal	LK<MBi
f:termine	VMY<P?
f:terug	@aP6a?
f:tessera	@?aAi4
f:test	UHdEY6
f:tevoren	FVQD;T
f:tevreden	>H<DbO
f:text	4:9FXo
f:th	KCIT=a
f:thank	V:;IVR
f:that	NDj_N/
f:that's	ZFF;FV
f:their	VTVCY?
f:them	ROqS?/
f:then	nEq]6"
f:there	>H?KQe
f:there'll	@J>LEk
f:thereafter	mFT?;+
f:therefore	@J8I@t
f:these	6YU=R[
f:they	NKKe"T
f:they'll	SN]H<F
f:they're	JIR?WG
f:thing	<Z2XWV
f:think	F4IBfK
f:this	=CMQ<i
f:those	a[LF-C
f:three	];A@@Z
f:thu	AG9Ij=
f:thui	:@LHdB
f:thursday	WBYC@P
f:ti	1LMU#f
f:ticket	/<Q9_S
f:tien	aYW:L9
f:tiene	>eD:[F
f:tienen	3a>Vh4
f:tijd	9<S?G_
f:till	HSGN%d
f:time	EOCSiB
f:timetable	JNCNHb
f:tin	dLaH:9
f:tip	6H9b4a
f:title	[H;MCQ
f:titre	P;1;:g
f:titulaire	?IbLGM
f:titular	B@=EFj
f:toch	5XI94_
f:today	0YMBPV
f:todo	T?+QTX
f:together	Y[/H;]
f:toi	@HHJEc
f:told	AHIIEa
f:toll	CN<MAo
f:tom	6?^I5V
f:ton	EAXE>Y
f:too	eXa])5
f:top	VQ?F>c
f:torna	;GbX5C
f:torneo	>KDL9l
f:tot	:a@aDU
f:totaal	+:?JDr
f:totale	A2.JAu
f:touch	BJ;MBj
f:toujour	DISL@^
f:tour	?HPIh:
f:tous	BH9C5r
f:tout	9CgPGG
f:toute	a?T@7S
f:towel	XL8KB^
f:town	XFRJ7W
f:traer	a>8Jo1
f:traiga	UBIIaC
f:train	K=d@<I
f:transfer	W+.@%f
f:transferable	KLfNJ<
f:transferencia	t83BB>
f:travaux	aG;I=T
f:travel	2DeGGI
f:tre	HA=AXa
f:treasurer	LE4EdE
f:treat	eG5D,_
f:treatment	INaNNB
f:tree	<FAK2x
f:trente	_LYJH?
f:treppenhau	@K=KFh
f:tres	[P'6Qa
f:trial	IM<LXS
f:trimestre	L7T9(_
f:trip	aIbI9?
f:troi	Z7Q;ZF
f:trop	FL<ZA^
f:truck	NJCK;a
f:try	RO+@@g
f:très	7TSW4[
f:trésor	gE@IE@
f:trésorier	8D>JGm
f:trésorière	[J?H@a
f:ttc	a6H?DO
f:tu	@?aB7^
f:tua	BAFDMa
f:tues	KOHOHa
f:tuesday	R</F8i
f:tuition	9KJNKi
f:tun	Ka??Aa
f:tuo	;E4Y.b
f:turno	6D1a0d
f:tussen	SBTA1_
f:tutte	BJ@MUW
f:tutti	-F;aId
f:tutto	;SWC5Z
f:tv	PJ=J4k
f:twee	HPV?_D
f:tweede	[:@M?Q
f:twelve	:IZIb9
f:twice	-IAKah
f:two	%Bb@YQ
f:type	DHfLJ?
f:tyre	8JIJ?d
f:técnico	9J_[UA
f:título	9BCKbB
f:uhr	OMW=[B
f:uit	;R[Q"U
f:uiterlijk	8SaB0]
f:ultimo	HC2@=q
f:un	CSaQ^:
f:una	WQYG<J
f:unas	HFBKaP
f:unbefristet	FE_;CM
f:unbestimmte	APCa>O
f:und	O>HK5e
f:under	YQDB>Y
f:une	WB_=Y>
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unit	A>ZTKN
f:unles	?>kJN<
f:uno	NWTDY?
f:unpaid	oT=G:6
f:uns	^"G+@a
f:unser	a;.4WO
f:unsere	ZF2XSE
f:unter	SF=L>c
f:unterricht	UGF[/V
f:unterschrieben	aG:KG]
f:unverändert	YF7F>R
f:updat	4_YMKQ
f:update	eDQIA;
f:upload	LKSNa7
f:ups	<J?LbH
f:upto	QM@ONa
f:us	6]]JQI
f:usa	CGjJU6
f:use	c[0@QL
f:used	4:<R8w
f:ust	<AUG>a
f:usted	LXG5WL
f:usual	VDTJ=R
f:uur	I*@2hG
f:uw	dQEE;L
f:v	K8VCNP
f:va	>eXIT=
f:vacacion	A^6D6Y
f:vaccination	@GZLn2
f:vacuna	YH>M9b
f:valable	CGNJBf
f:vale	*;VNcI
f:valid	R???Ec
f:valido	4B2ASl
f:valor	D9YG9V
f:valt	I=EBY[
f:valu	aNEL;V
f:value	ZA[E7C
f:valuta	IJIMKa
f:valve	ME4F=a
f:van	?DPKFa
f:vanaf	<KGc9]
f:vanno	OBaHDG
f:vans	BN<[<a
f:vanzelf	?:f?>L
f:variable	BKlKA7
f:vas	>Z[F>I
f:vast	4WaXV1
f:vaste	VDTY8H
f:vat	.6aC@N
f:vecchio	AL:CaL
f:vece	B<GG@f
f:veel	6A3XZZ
f:vehicl	>N_NHH
f:vehicle	5[jA;<
f:vehículo	ROaB;H
f:ven	BG;L<m
f:vence	C@YK:U
f:vencimento	N@HOOZ
f:vencimiento	b<PD2N
f:venerdì	;CVVTM
f:venir	QE;G^K
f:verbale	TYAI>O
f:verband	@A[E<I
f:verbrauch	=J7R?q
f:verbruik	;A:KAq
f:verbruikt	KM<KHf
f:verde	UA:@aG
f:verder	R[QC7J
f:verfällt	>=JNNf
f:vergo	=ATMKa
f:verleng	@=J>:a
f:verlengd	NPX=UH
f:verlengen	;B|@U(
f:verlof	?E_NGH
f:verloopt	@F@N=m
f:verlängern	@DdC^,
f:verlängert	@ITP3W
f:verlängerung	5>Ga1^
f:vero	NY]@9G
f:vers	[OXE?B
f:versamento	fe?D:1
f:versare	9@AL@o
f:versato	WJ3>]L
f:verschuldigd	@C>KIk
f:versement	c26WAD
f:verser	4C8E3y
f:versichert	IMaFEB
f:versicherung	^WELB@
f:version	UB?F?c
f:verstreicht	iJCGG9
f:versé	19bRAK
f:vertrag	TAOU0S
f:vertragsende	?S8D:k
f:vervaldag	8>VLDh
f:vervaldatum	ILGMEf
f:vervallen	6DYF?a
f:vervalt	:?VD9[
f:verwarnungsgeld	KNJODd
f:very	<EcUDP
f:verzeker	QA7]WM
f:verzekeraar	?BaJGV
f:verzekerd	[O@T=T
f:vet	DDaJIG
f:veuillez	G;TIOV
f:veux	?D8F=o
f:vez	NEiKG/
f:vi	9H5A<r
f:viel	9G;F:o
f:vielen	N@DHK_
f:viene	;J5Y=j
f:vier	8Fa;:P
f:view	JXTK8W
f:vigencia	CJGMCe
f:vigente	]V2YJF
f:vindt	CKAKAe
f:virement	j=9?OE
f:visa	E4_Q7K
f:visit	97UDSa
f:visita	@MQ;8f
f:visitor	9FYLBN
f:vite	=UV>7a
f:voce	QEWK@S
f:void	9VaH<[
f:voir	BKTZ?Q
f:voldaan	"RhEG_
f:voldoen	6;HMLr
f:volgende	OOaF<L
f:volgt	aIZLX=
f:volta	aS5G6X
f:vom	7X(YP[
f:voor	CLaHBT
f:vooraf	^@aLCA
f:voortgezet	KLgKI;
f:voorwaarden	BD>X<d
f:vor	RQY9LF
f:vorauszahlungen	AZ:KEa
f:vorher	Q=gM[6
f:vorstand	VJL>OQ
f:vos	I_IH>T
f:vote	[JGM_:
f:votre	3gO2IY
f:voucher	kEVLG5
f:vous	;PcJXA
f:vragen	HM<K>b
f:vriendelijke	@]AU:Y
f:vrijdag	DL7Y9a
f:vto	V@7IFX
f:vuelta	;C=]=d
f:vuole	9fbA[&
f:véhicule	8Y6CcF
f:vóór	BJ<3Sa
f:w	SHXE7T
f:wage	^H:C<S
f:wait	V;aD+N
f:waiv	MG=G>e
f:walk	8AUE]J
f:wall	^C8HCO
f:want	?Va;7V
f:war	;H[JEY
f:warden	GLiMK7
f:warm	VH.aj2
f:warrant	fK;KEB
f:was	"OLC9~
f:wash	=JCK;o
f:wasser	@HaJ[:
f:water	JD/I,|
f:way	JSXG7T
f:we'd	<@U>O_
f:we'll	EID[=c
f:we're	RS@?BX
f:we've	J=3AdW
f:web	XXTYB=
f:website	q8U:?;
f:wed	BD;K8s
f:wednesday	@MGNR]
f:week	9?UKN[
f:weekday	S_AM?L
f:weekend	RAW=4Z
f:weekly	FL=NcD
f:weg	CNm43D
f:wegen	AGQ^<U
f:weil	?ETD^F
f:weiter	02bc@:
f:weitere	mF/U:Y
f:weiteren	cRBAH<
f:weken	^?^?JE
f:wel	T@>Q9]
f:welcome	<VTE3c
f:weld	QNFO?W
f:well	E2CCSe
f:wenn	O>U<QR
f:went	:K=[Aj
f:wer	g7BJl/
f:werden	SPA58^
f:were	BA>DU_
f:werkdagen	aGaE;<
f:werkstatt	gEZD>0
f:wet	VISF=S
f:weten	9QZ9QM
f:what's	aa=E>I
f:whatever	MDl>9@
f:whatsapp	b>TG?B
f:when	W5BEWS
f:whenever	<M=BCm
f:where	0@HX6c
f:whether	LHTKb>
f:which	AOhSH?
f:while	G@eADH
f:white	6KDBfI
f:who	^>JW(U
f:whole	VEBeJC
f:whom	@H;MCj
f:whose	KH@JaI
f:why	7[SG9O
f:widerspruch	d@<?CF
f:wie	/VBW^P
f:wieder	D9bORA
f:wij	L]FI>V
f:wil	a;[@6@
f:will	bDP?IN
f:willen	??:HDm
f:wilt	>4STQR
f:window	2>;F6x
f:windscreen	JLlML4
f:winter	VGES6X
f:wir	RHdML>
f:wird	-YKA^S
f:wish	P=MWWJ
f:withdraw	Z?RHEM
f:withdrawal	>I>[]Q
f:withdrawn	>MJNMf
f:within	D>TO;b
f:without	YLe6a3
f:wo	DJ<HaH
f:wochen	:4]PFS
f:wollen	SBVJ;R
f:won't	EDX3BX
f:worden	<:]?ZI
f:wordt	GGUD@[
f:work	,NOIUc
f:world	JL6M@m
f:worth	>IWI8Y
f:would	JLb=WB
f:writ	0]SDJT
f:write	_H<CPP
f:written	5FPHZZ
f:wrong	E@CF7h
f:wunsch	:IHF:b
f:wurde	R@S:4V
f:während	FI@LZQ
f:x	L>"ETf
f:xx	a?>B[K
f:xxx	aB>JZ@
f:y	OF@PSS
f:ya	hP5a7F
f:yard	aE8WTD
f:year	6LIaE[
f:year's	<@eADI
f:yearly	HLAMGf
f:yes	K9T@aF
f:yo	=ADFaL
f:you	:KRFMc
f:you'd	*UfLa?
f:you'll	*6hS[E
f:you're	^CHb6H
f:you've	9<SV/_
f:your	?FLO[V
f:yourself	U=>LZO
f:zaal	@E5aYH
f:zahlbar	U:WF:T
f:zahlen	AND=Pa
f:zahlschein	c7>G?S
f:zahlt	ZK>>e9
f:zahlung	O6RB6Z
f:zahlungsart	H_FLE:
f:ze	EAY>OM
f:zeggen	FDcKKD
f:zegt	Ea@KCV
f:zeit	0IE[SZ
f:zelf	G_K;JM
f:zero	aHAI6N
f:zes	Y@ER-[
f:zet	_B7>XH
f:zetten	ZGJ]:A
f:zich	FEaKGN
f:ziekenfond	8C7J8t
f:zij	PDZNY@
f:zijn	>KNTc@
f:zin	EfWLD6
f:zinsen	6@ha>B
f:zit	O?IaY4
f:zo	CE[<9a
f:zoal	O??PF_
f:zolang	ECHNEe
f:zondag	UHbHC?
f:zonder	X@c;Z7
f:zone	;FiIQ:
f:zorgt	aS]LT/
f:zu	W]KGT>
f:zur	8REGW[
f:zurück	ZC.I8c
f:zusätzlich	>MB^DW
f:zutritt	9aCHJ[
f:zwei	3?UBWS
f:zweite	HIMI@^
f:zwischen	BaGJ?X
f:zwolle	7EMG?a
f:zł	_9@B6G
f:{x}	IMBFJo
f:¤	RMOECa
f:ª	MUTD:L
f:º	TY5@%V
f:ça	<VNa.L
f:è	@IJSD_
f:été	S@QBON
f:één	APYC<V
f:êtes	9OYa@B
f:última	PB;EZP
f:último	^2aE=E
f:über	CV7TIb
f:übertragbar	<@h<A>
f:überweisen	Ya7=U@
f:überweisung	g/>G>G
f:überwiesen	aK9HDY
f:übrigen	P[R_c*
ff:! !	PB_;a;
ff:# !	4@RD=j
ff:# #	a_5BCP
ff:# %	]G]?9J
ff:# .	HMQ?HY
ff:# :	MA2@s?
ff:# a	7;KWLc
ff:# account	IB>FFc
ff:# al	O<_JOE
ff:# am	]@"ZdC
ff:# an	gB:EIP
ff:# and	HQ=AiH
ff:# anni	W?7FBg
ff:# ans	aVEE[:
ff:# appli	jMCNG=
ff:# auto	GE4LbE
ff:# años	2>N<R]
ff:# b	[>XIAL
ff:# bar	:EUMi6
ff:# bezahlt	;KQMLa
ff:# bis	BPdZ/=
ff:# by	P?FLNY
ff:# c	G8^C3Q
ff:# cash	DJ9NbF
ff:# cent	NBfH@<
ff:# charg	GFaMIB
ff:# clos	dI<LCM
ff:# cm	BHCI9m
ff:# come	CJ4g:N
ff:# con	ZI=KDR
ff:# cr	EKMOKb
ff:# d	aL?J@O
ff:# da	9MNONh
ff:# dagen	7Va@FJ
ff:# day	@JAM;l
ff:# days	-Sf_8L
ff:# de	TZaa77
ff:# del	ZO@F<V
ff:# deposit	3G5LVa
ff:# di	<G?K]N
ff:# do	q;6KI/
ff:# du	CZ7_?T
ff:# due	fIYL>;
ff:# días	/*]PaK
ff:# e	[,H;ET
ff:# each	b@DN9J
ff:# en	_@J?2Q
ff:# entro	dCIMBJ
ff:# er	LTZK@M
ff:# eur	O6L;:^
ff:# euro	N?TTKO
ff:# f	YF;I]D
ff:# fee	bHTLD?
ff:# first	DG>MS_
ff:# for	D7NY_A
ff:# from	GD=IAl
ff:# gb	=Qn>=?
ff:# giorni	G[aU9A
ff:# go	aMFOLC
ff:# goes	GNDMIb
ff:# gst	JNBN?e
ff:# has	MK2IW[
ff:# heur	aC=JFK
ff:# hora	6Z<D*c
ff:# hour	ZDVIS@
ff:# hrs	8F8KBv
ff:# if	SJ1J;j
ff:# il	<K@[;_
ff:# in	(<Ua&a
ff:# instead	ENi?E:
ff:# is	UCPEbB
ff:# iva	?AXF[G
ff:# jaar	B>.9Pv
ff:# jahre	LHGG8f
ff:# jour	.TMRYP
ff:# k	?E7K@q
ff:# katja	BJHNk6
ff:# kg	-8eBNK
ff:# kl	HHDMHb
ff:# km	/8MAh@
ff:# kr	n0(<*:
ff:# ksh	eF>MI?
ff:# kwh	DU"I:~
ff:# kč	a9:?1H
ff:# l	RADH6[
ff:# le	;@KH@f
ff:# left	7I8CCr
ff:# m	Q;aB"U
ff:# maanden	=@RC8X
ff:# mese	U1[Q(D
ff:# mesi	B3Ba)e
ff:# mg	IJBLCg
ff:# mile	9EQKKU
ff:# minut	;F:KYS
ff:# mois	89AZ:a
ff:# monate	3LKV5a
ff:# month	.[L6Oa
ff:# more	f@eLD3
ff:# must	dJ?Z9F
ff:# nd	YU@I<I
ff:# night	AE6AXa
ff:# no	?<UG>W
ff:# noch	HLBNHh
ff:# nr	DK=LWT
ff:# of	a@HF9T
ff:# oltre	_J>ISG
ff:# on	bSLTV7
ff:# open	VH<LaH
ff:# or	4=IH1l
ff:# ore	FE[@GO
ff:# over	=KAIIj
ff:# p	D9[CMJ
ff:# paar	GJGNHa
ff:# paid	,GeJSN
ff:# parte	?Y?MBX
ff:# people	LOMOBa
ff:# per	I>gT1C
ff:# plus	8IfACI
ff:# pm	0ECGYa
ff:# r	6BVK@Y
ff:# rate	AJENKg
ff:# receiv	<FDK^[
ff:# se	^E;LII
ff:# si	@V@[XD
ff:# so	VJZJ;F
ff:# st	k7MKGB
ff:# std	<K>NIl
ff:# steht	FLFKaB
ff:# t	=D8J@r
ff:# tage	2RLG6j
ff:# tagen	IY8>RY
ff:# tax	DNAOBj
ff:# te	8a;JG[
ff:# th	KCIT=a
ff:# the	SJdK[/
ff:# this	<KMKVb
ff:# to	XTM=BP
ff:# tot	^T>C2Q
ff:# total	<H@L>t
ff:# u	1>OAXS
ff:# uhr	QNX>]>
ff:# uur	J*B4iE
ff:# van	@D6Z:h
ff:# vat	7@jHI8
ff:# visit	<F_MJK
ff:# week	7IXKTQ
ff:# which	=aEa7M
ff:# will	.YMINS
ff:# with	6]PK8a
ff:# wochen	DLkB@7
ff:# work	>DPICd
ff:# x	EA2HKi
ff:# xxx	<LGOKj
ff:# y	4=_[-O
ff:# year	ALR=QU
ff:# zahlbar	FH>MBl
ff:# zł	_9@B6G
ff:# {x}	^pZCP&
ff:# ¤	[SJC<U
ff:# ª	OWRE<J
ff:# º	S[=B-N
ff:# à	<I>GTa
ff:% #	'MEB5r
ff:% .	DOe?;L
ff:% and	YL_MI;
ff:% by	cMLON>
ff:% fino	EJFK;k
ff:% of	eFVL@;
ff:% off	qDEK69
ff:% p	bB7KCL
ff:% per	bK:HJG
ff:% ¤	:J7MLr
ff:. #	O;UI=Y
ff:. gracia	b@>FAO
ff:. no	8E@LKj
ff:. van	@M?MHj
ff:. ¤	K@^a+K
ff:: #	BORGdD
ff:: a	PG;F]W
ff:: dal	BAAK?k
ff:: de	7A(a(n
ff:: die	?Y7E]Q
ff:: dr	FI=M>n
ff:: du	>D^LDJ
ff:: el	Hb?U4O
ff:: hasta	::A^:a
ff:: il	bY9A;;
ff:: ja	BJbK?A
ff:: la	B<eD<R
ff:: le	>aU]B6
ff:: m	GIBK@e
ff:: mise	ILIONa
ff:: mme	FMKNLa
ff:: mrs	ALHNHh
ff:: n	IIdHJ?
ff:: nil	2AKNMq
ff:: no	Y8iG>?
ff:: non	@>cEZ=
ff:: none	=F=MGl
ff:: on	IDFBBe
ff:: oui	8_BK^B
ff:: paid	aHBL;L
ff:: please	6LB?V[
ff:: r	>TEF>^
ff:: remplacement	MNINAb
ff:: rosa	FH<MIg
ff:: rose	4LHNNw
ff:: rs	=J]KGQ
ff:: s	VI<C>_
ff:: se	=U]K@H
ff:: see	aECMCJ
ff:: t	QbEN>A
ff:: the	fCKE5B
ff:: un	GPZR@F
ff:: uw	6?WUCY
ff:: votre	CI<LYY
ff:: we	MK=ISf
ff:: wenn	BKaWCB
ff:: yes	bHRKHK
ff:: you	SB9K_F
ff:: your	IK<MVX
ff:: {x}	TO,GL^
ff:: ¤	UMhBN8
ff:; de	;=ME3l
ff:; la	FBP=SU
ff:; the	XM:N_S
ff:a #	MR]Q%O
ff:a .	^4]A5B
ff:a :	EI?L7o
ff:a bill	>>_J=X
ff:a c	9C>KGj
ff:a carico	C>BLBl
ff:a check	7AUGj4
ff:a copy	RWLG8R
ff:a day	-?QCaO
ff:a fee	UN_O]9
ff:a free	NL7I8h
ff:a full	C@[USF
ff:a further	CMa[E=
ff:a head	?MEM>i
ff:a kettle	AMYL:V
ff:a la	Z2dFK<
ff:a las	-cZ@]9
ff:a late	cJGNIA
ff:a look	@KjG:?
ff:a los	SF8a?T
ff:a m	DIbKZ=
ff:a member	[JHZ2R
ff:a metà	=E9a>T
ff:a month	PEXU1N
ff:a más	.j1A=O
ff:a mí	g;:HFJ
ff:a new	-6pLEB
ff:a nuestro	cSGKA>
ff:a pagar	:@JNLj
ff:a partir	O4dTW8
ff:a payment	GY6MZQ
ff:a penalty	dKL[:3
ff:a prepayment	ZL<L:_
ff:a questa	CH>L8m
ff:a quiet	kJCKB8
ff:a second	dJ?NIY
ff:a ser	GLkEB7
ff:a short	?MNJRW
ff:a su	6CU8K^
ff:a sunday	Wb?KD7
ff:a suo	TZ;H?H
ff:a table	>KDJaC
ff:a tempo	EL@JJb
ff:a thing	<=OJFe
ff:a time	SI?KUV
ff:a tu	[JXB?C
ff:a un	:EGCNf
ff:a versare	EIDMFb
ff:a very	AK=Z@a
ff:a wait	5JcHAO
ff:a warrant	fK;KEB
ff:a week	3B;H:v
ff:a year	4CKb2V
ff:a {x}	6>;G>s
ff:a ¤	VTPZV<
ff:a été	aG0HXO
ff:aan de	VF.=fG
ff:aan vast	7HKYa@
ff:aanslagnummer #	EKHNHe
ff:ab #	BR3ER^
ff:ab .	A=H]aU
ff:ab dem	PIaMFA
ff:ab {x}	Z=R;BR
ff:abgebucht .	7d<HGQ
ff:ablauf :	DHEM;l
ff:ablauf {x}	FICL1u
ff:able to	aIVB8J
ff:ablesung der	EIBKFd
ff:abone dicha	GIIMLa
ff:abonnement #	KJFMMb
ff:abono saldo	HLAIKc
ff:about it	OZ?LCS
ff:about the	1M=FGw
ff:about your	?KDHP[
ff:about {x}	;J6L<s
ff:about ¤	CImLL5
ff:abre el	eJ@LF@
ff:account #	]YFHE:
ff:account .	GaSF?K
ff:account by	<^FOCR
ff:account ending	K[CJ@L
ff:account is	1C7MBy
ff:account no	AMKOOd
ff:account on	4aMI<a
ff:achter de	D@IB=d
ff:add ¤	Z^DKI@
ff:addebito diretto	Kb0<@Q
ff:addebito in	?[[DCP
ff:addebito sdd	@ZTJIN
ff:added .	aOKNMB
ff:af .	F=l::F
ff:af op	=<7CLg
ff:after #	B]4:Ea
ff:after .	eCLHT;
ff:after due	gNNNL:
ff:after easter	LZdJC5
ff:after that	V?bcQ)
ff:after the	QFA]7X
ff:after {x}	Y>FA2]
ff:afterward .	QM=MAa
ff:again .	VAZE,O
ff:again before	=_eNF5
ff:again by	4?CMIo
ff:agréer madame	BJ@QG^
ff:agréer monsieur	RLYB[?
ff:ahead .	;ETI;f
ff:al banco	6aYZ96
ff:al día	3AI?_L
ff:al mes	FLdXD5
ff:al mese	1QHTST
ff:al {x}	;RKPRU
ff:all .	aLWB[:
ff:all at	]H<D8Q
ff:all day	ELHK;h
ff:all of	^J;I7W
ff:all paid	<MALAi
ff:all the	YG1X4X
ff:alla scadenza	LJbMGB
ff:alle #	D7ODJ^
ff:allo sportello	QY^KF7
ff:allzeit gute	ELH??f
ff:already paid	hKGNI@
ff:als u	Y@SF:O
ff:also bis	DIFL>m
ff:altri #	DHAbJJ
ff:altro .	BC?HBe
ff:altro anno	GH[V?G
ff:alway .	MMVH@Q
ff:am #	DY;L@c
ff:am .	PI<]ZB
ff:am :	FMGM@l
ff:am on	BEHNEf
ff:am {x}	V9ZHSD
ff:amount due	a>KDSI
ff:amount paid	dMXOM=
ff:amount ¤	<Y)H2i
ff:an #	EHCF;i
ff:an .	ZHV[Q>
ff:an account	a@^LG<
ff:an den	DL=JWP
ff:an die	aCUP7E
ff:an extra	;G[MFR
ff:an hour	;K8J;r
ff:an offence	?MWLa>
ff:and #	Y?4Ck8
ff:and a	aEOTS;
ff:and all	[L9MJa
ff:and bring	9K_L9T
ff:and cost	aN;FQI
ff:and get	?JCL@g
ff:and go	ELAFYa
ff:and i'll	RK=LHa
ff:and includ	NW8J;_
ff:and is	WI8IWT
ff:and it	@IZD3_
ff:and it's	PGba>3
ff:and mail	aLONDO
ff:and may	bEK_D9
ff:and noth	9K8JFr
ff:and pay	<EWJ>^
ff:and return	TB5I9^
ff:and send	EGdNFH
ff:and the	X=JHEX
ff:and then	E]?D]H
ff:and there's	AI>a<^
ff:and we	aNEAZH
ff:and we'll	XOKX0Q
ff:and will	0XRF3e
ff:and you	Y@]6,T
ff:and you'd	?MTVAM
ff:and you'll	@HRDXK
ff:and your	C@]E[B
ff:and {x}	LU2I9h
ff:and ¤	aL9c?<
ff:anni .	HKf>;J
ff:anno .	8EURWI
ff:annual #	sGNOO-
ff:another year	:MSR<S
ff:another ¤	jNOOO7
ff:ans .	=H=IQa
ff:ante .	>Ad=WD
ff:ante de	c2FCaE
ff:ante del	Y<:OXQ
ff:anterior ¤	AJGNNf
ff:antrag auf	KKbMFB
ff:any more	GL8KIl
ff:anyth .	781I?~
ff:app .	=S@FXW
ff:app or	5@TLJk
ff:appli for	BN>OFg
ff:apply .	:K8_Ua
ff:apply for	LH?F5f
ff:aprè .	LEHMLc
ff:aprè cette	@KC[K[
ff:aprè la	[acCH2
ff:aprè on	aI<D?P
ff:are .	]D7E;h
ff:are clos	RMbAW6
ff:are free	3GPF4f
ff:are no	;HLIFh
ff:are not	_aK@M?
ff:are request	TYSMZ<
ff:are still	8JUKDb
ff:are to	>MANaH
ff:around {x}	5IYLB_
ff:arriv {x}	ALCL@j
ff:art .	)3KUTY
ff:artikel #	>?7VY[
ff:as a	1F4ZUa
ff:as agre	BN>ONf
ff:as before	IN1MJp
ff:as it	?M?L_R
ff:as reference	hIHNI:
ff:as the	_BMV:E
ff:as usual	TH=LA[
ff:as we	BOiNB<
ff:as well	T?=K9f
ff:as you	UB8CNg
ff:ash wednesday	LOMOAa
ff:ask for	S=;CZQ
ff:ask us	?[;LFZ
ff:asked for	FH:KaW
ff:asunto :	BB:K:t
ff:así que	a@]JFC
ff:at #	NM:LfD
ff:at a	PAMI@Z
ff:at home	AI9KUY
ff:at least	DQOJ@X
ff:at no	aNYM@?
ff:at noon	=LcNAJ
ff:at once	QG9HZR
ff:at present	@BWLDV
ff:at your	aASD3F
ff:at {x}	aK=LEN
ff:at ¤	Y@7BS_
ff:attach .	_>>MII
ff:au delà	cFaQ5:
ff:au guichet	KEaLHC
ff:au lieu	CNPI?a
ff:au moin	IH]Je3
ff:au même	GKRY=S
ff:au plus	O9F;Id
ff:au {x}	I^@<9_
ff:aucune démarche	9TAKIc
ff:auf #	>fWCW<
ff:auf dem	Z?XGHH
ff:auf den	EEOE7a
ff:auf unbestimmte	APCa>O
ff:auf unser	dHGKB?
ff:auf verlängerung	MOaNHB
ff:aura lieu	[CWI=H
ff:aus .	>7E;5j
ff:aus dem	BKKOJd
ff:australia day	KNBNEd
ff:auto renew	>CaG=H
ff:automatically .	LAdIJ@
ff:automatico .	>_]I]6
ff:automatique #	KJ1KKo
ff:automatische incasso	9l8KGC
ff:autopay is	I?KON^
ff:autre avis	jGDCI9
ff:aux même	HMGFEa
ff:avant le	?]4AbO
ff:avec le	a;bKC;
ff:avec nos	=G;FZa
ff:avec un	@MU[EG
ff:año .	=@<f5Q
ff:años .	3AV7[N
ff:b #	RRKF8Z
ff:b .	0=ZQ0V
ff:back .	V@bY1=
ff:back by	aY]>4D
ff:back for	DMZC4c
ff:back from	;LTK8_
ff:back in	FKYM:V
ff:back on	WI7G8a
ff:back to	E>7CQg
ff:back with	WJ[I:K
ff:back ¤	JN=NMe
ff:baja a	R@GCC^
ff:balance #	M@ILHZ
ff:balance :	:E5NNq
ff:balance nil	8DGNDh
ff:balance of	hG=MDB
ff:balance on	6GHKaL
ff:balance ¤	J>3KBg
ff:banco .	_JVEX:
ff:banco el	=@FLLj
ff:bank .	fGVH<<
ff:bank account	MU:LB^
ff:bank by	FNLOMa
ff:bank holiday	BaELb<
ff:bank transfer	Y?LLHO
ff:bar erhalten	4G@NGo
ff:base #	BK:MFo
ff:basic #	8IINNf
ff:be #	k7;I?F
ff:be able	_JPA9R
ff:be at	YL?LBZ
ff:be back	LKVH._
ff:be carri	FLXKZ;
ff:be charg	KEZG@Q
ff:be collect	EWTM8W
ff:be credit	6L>ODr
ff:be given	8McIAM
ff:be held	_L?M;K
ff:be in	JD3UhF
ff:be issu	Oa<NDG
ff:be lodg	^JTK@J
ff:be made	0<[KEf
ff:be off	BNA[:a
ff:be offer	VNcM@>
ff:be on	6INHbG
ff:be paid	a@OIb8
ff:be put	aLRMVA
ff:be refund	BL<a:a
ff:be renew	AT^Aa<
ff:be seen	<JNJaJ
ff:be sent	a[CM;J
ff:be taken	aGMIJF
ff:be there	AG;KZP
ff:be used	BJ>NEk
ff:be with	*D=M5~
ff:beantragen sie	JMaLY@
ff:because of	AEDMEg
ff:because the	<M__HA
ff:because you	=<[FHO
ff:bedrag :	:M8J[Q
ff:bedrag ¤	V>BD8U
ff:been paid	XN6MFa
ff:before .	U=BG8a
ff:before departure	:E>L^L
ff:before it	@KZIWH
ff:before that	PHzJ=%
ff:before then	UCZ@1M
ff:before we	9ERL:e
ff:before you	WJ@NPP
ff:before {x}	EW4D<i
ff:begin on	IMQJ?V
ff:begin {x}	qA6IGH
ff:beglichen .	>IDNMf
ff:behind .	[aEMJ@
ff:behind the	NH<HYQ
ff:bei der	W?6=[Y
ff:bei uns	I=M<=a
ff:beitrag #	^CQB8L
ff:bellen .	k>QIK9
ff:benefit ¤	AJ=NKk
ff:bent u	_;JE]>
ff:besoin de	BGWW9^
ff:beste meneer	<F?LEl
ff:besten dank	=KHNJg
ff:betaal je	5EO_<J
ff:betaald .	VI5CYO
ff:betaalt u	;69>^a
ff:betaalwijze automatische	:fALN=
ff:betalen .	YC<H5f
ff:betalen :	BC?MKm
ff:betalen ¤	CEINFj
ff:betrag #	E>AHHb
ff:betrag eur	q@GMJ1
ff:betreft :	AA4J@y
ff:beträgt #	EM]@SG
ff:between #	4E9HgC
ff:between {x}	<^ELEY
ff:bezwaar maken	aAGJ@R
ff:bien à	P@->V]
ff:bij .	gL:A:H
ff:bij de	a8L:e<
ff:bij ons	NB<JBf
ff:bill .	Y39FMV
ff:bill for	HMCMJd
ff:bill to	9a>IAT
ff:bill will	:K^ONT
ff:bill ¤	fZ8GG;
ff:binnen de	GJ>M_H
ff:bins will	dM=NDG
ff:bis :	BG4IDm
ff:bis dahin	h<OKA>
ff:bis spätesten	NNFOJa
ff:bis zum	KM5])b
ff:bis {x}	;KI8^W
ff:bitte bis	P47CaV
ff:bitte denken	=MGO@j
ff:bitte die	EW;J[L
ff:bitte nicht	7i6I?P
ff:bitte zahlen	a=;L;T
ff:bitte überweisen	eF9FZ;
ff:bleibt die	W_JJI<
ff:blijft het	PI:VNW
ff:bloccato fino	DFkJ[:
ff:bollettino allegato	c@EJCH
ff:bon pour	WHYJ]8
ff:book .	>H>KaQ
ff:book before	AM9L^a
ff:book by	CJEN:r
ff:both time	>HGNJi
ff:bought {x}	DKCMIh
ff:box #	0C3HA~
ff:brauchen nicht	5gVLF<
ff:bring a	gZ/Y;K
ff:bring glov	HMJLd?
ff:bring it	8JVLA_
ff:bring the	=DC>Ng
ff:bring this	0?JDaN
ff:bring your	D8aFDW
ff:bringen sie	GNYN>S
ff:british gas	eaOJI1
ff:brut #	LMCOMb
ff:brutto #	KLDMLa
ff:buchen wir	6?UAHc
ff:buiten .	?D:IWV
ff:bulletin qr	g@AJG<
ff:bus .	?MFCcD
ff:but the	?KWNa;
ff:by #	:A7Ib^
ff:by a	PLc@Y9
ff:by card	c6@HGQ
ff:by cheque	bIWLE@
ff:by direct	R.8JHl
ff:by email	>MLOKc
ff:by friday	fM_MF4
ff:by giving	INeML=
ff:by itself	:;SE=W
ff:by our	=KZNI_
ff:by phone	R?SG9X
ff:by the	?QXDLV
ff:by then	uCc@?"
ff:by you	]ABN<a
ff:by {x}	HP:FNd
ff:c #	;aXF2H
ff:c .	?]P@4O
ff:c c	Mc;DGI
ff:c ¤	HN@OId
ff:c'est #	HJ]Na<
ff:caduca :	GLEOCh
ff:call .	HFYL<T
ff:call to	UB,K]O
ff:call us	_WSDQ<
ff:can be	.ad8RM
ff:can do	CFaI@O
ff:can keep	:IAOLh
ff:can leave	H=QM_E
ff:can pay	lDCN=>
ff:can see	@RaMDI
ff:can take	XXCC:a
ff:can you	S?=M7a
ff:can't be	2DWYa5
ff:can't come	:F8Kj=
ff:can't do	VDYJ;R
ff:can't make	?I7MKd
ff:can't manage	^E?NGN
ff:cancel .	@gQTT1
ff:cancel by	HYGHe9
ff:cancel with	NKAIMa
ff:cancel your	JMVN^?
ff:cancell .	jG2AJA
ff:cancell on	:@FNKi
ff:cannot be	BK^KW@
ff:canone #	?DWUCP
ff:card .	a5L?9R
ff:card :	dZDGC5
ff:card and	LB_F9K
ff:card ending	D;NZZH
ff:card on	59WF8k
ff:card or	f>[I97
ff:card you	=]9D:l
ff:cargará en	?E>IKi
ff:cargo a	:ZTBEX
ff:cargo abono	HLAIKc
ff:carnevale :	UJJLa<
ff:carri forward	?GNMKc
ff:carri on	_=B6I^
ff:carri over	<HOKXU
ff:carry on	EBT[<O
ff:carta .	BBHW?a
ff:carte .	?TaIGD
ff:carte le	FGL^=O
ff:cas de	ZLM>2W
ff:case .	ML?NKb
ff:cash .	bFC;PJ
ff:cash in	TXYKG?
ff:cash or	NG;JPX
ff:caso di	Y[ACW=
ff:ce délai	QARVZ7
ff:ce jour	EHB[?V
ff:ce montant	<TDLIX
ff:cent .	?JOLAa
ff:certificate is	<JQJXP
ff:certify that	EJ;KDn
ff:cette date	KAUa3G
ff:chang .	ELaMIF
ff:change .	Y>FM?V
ff:change the	6MNOGi
ff:charg #	[L>MDO
ff:charg .	H@LIAa
ff:charg on	EHANLd
ff:charg {x}	HJdNN=
ff:charge #	3aK=3W
ff:charge .	,9P@]W
ff:charge and	bCS[=>
ff:charge for	QI?LIc
ff:charge of	^JCK<R
ff:charge rise	eMOOO>
ff:charge {x}	_JZMM<
ff:charge ¤	27JQ8d
ff:che il	:FCAeL
ff:che si	EKPL4f
ff:check #	8GILHj
ff:check .	fECH<J
ff:check in	BI>Lf;
ff:check up	IG=KaD
ff:chequ to	nHKMH3
ff:chez vous	OI<X>_
ff:chf #	>JaN9T
ff:chi non	aaaCT(
ff:choose a	LMhMM8
ff:chèque à	cHDJa5
ff:chère cliente	IHELHa
ff:chère madame	FKHNLc
ff:ci joint	@FcKJQ
ff:ci scusiamo	:HQKHc
ff:clas :	cG<LAE
ff:clear .	fJ?L=K
ff:clear fund	;J=NUd
ff:client #	HKCJJd
ff:client account	aMBHCD
ff:cliente #	<a8KEL
ff:cliente :	:;[FBV
ff:clos #	;HBL8o
ff:clos .	BLBMIg
ff:clos balance	HNCNJe
ff:clos for	QG9J7a
ff:clos on	QGAJh7
ff:clos {x}	o3[FM2
ff:code #	fHAKB>
ff:collect from	=<^DCP
ff:collect the	JN?M^P
ff:collect ¤	YI>NLa
ff:come and	>I@FJf
ff:come back	9HWEXH
ff:come da	bDUJ=>
ff:come in	aNNMi0
ff:come off	RBOg<=
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	@E9:6m
ff:come sempre	DA9F<n
ff:come to	VY?I6U
ff:como muy	@AfEGG
ff:compte .	7TGJ@a
ff:compte de	aBCM[>
ff:con #	SI[S7G
ff:con bonifico	bDINL@
ff:con cargo	5fRHIO
ff:con el	H5iPEF
ff:con este	hAGKK:
ff:con i	SE9Fe@
ff:con il	X5CEZS
ff:con la	B^ZKT?
ff:con las	KKFMbC
ff:con normalidad	LMDMHc
ff:con nosotro	WI2aKX
ff:con tarjeta	FL&D9l
ff:con un	6Ba>TH
ff:concepto cargo	HLAIKc
ff:concerne :	IKFNKd
ff:confirm that	FL@LKa
ff:conformément à	aZ=EJO
ff:consommation #	?JHNKh
ff:consumo #	IL>MId
ff:consumption #	INHOJc
ff:copy of	:aMLBS
ff:cordiali saluti	1@T]ZE
ff:cosa succede	@EdE@B
ff:cost .	D<[LHd
ff:cost noth	5I5_RV
ff:cost you	[UOZF9
ff:cost ¤	IM-PXa
ff:could you	aD?M>M
ff:count .	KLYV=D
ff:coupon à	LNCO;j
ff:cover ends	dLGOKG
ff:credit on	9N=LBi
ff:credit to	8L?OEp
ff:credito ¤	KLHNKa
ff:cuenta de	aF2I<T
ff:cuota #	u*:@>?
ff:cuota de	SAZC<P
ff:d #	GK>M@l
ff:d .	OF2I5d
ff:d'année en	KFaIGH
ff:d'ici au	AH_LZ?
ff:d'ici le	8D.IS^
ff:d'ici là	:IM=ZN
ff:da .	^KBIW@
ff:da noi	BTYD:R
ff:da pagare	P@8JYW
ff:da solo	?Bc]4B
ff:daarna gaat	]Ie?=2
ff:dagteken .	^HGJ@S
ff:damit ist	@GJOLa
ff:dan ?	?<lG;6
ff:dan de	BD7J?n
ff:dan niet	>B^Ed1
ff:dan zetten	[JM^=6
ff:danach ist	:DVa?F
ff:danach verlängert	@FGRBa
ff:danach wird	]KaGE8
ff:dank !	r.5JG6
ff:dank .	?NMONa
ff:dankend erhalten	@?EJBg
ff:dann #	VEY<DM
ff:dans la	YBbHY1
ff:dans le	UM=HAc
ff:dans les	6JCLFn
ff:dans votre	:XTDXM
ff:das geld	MD:G=a
ff:das nicht	S?6D^R
ff:dat is	D?FNKh
ff:dat kan	PI<K.d
ff:dat niet	aCB=[R
ff:dat u	a=OQOD
ff:data di	P??II^
ff:date .	QE_C]9
ff:date :	NB>E_K
ff:date de	^A:@@a
ff:date for	7LCJXV
ff:date of	NJAI8f
ff:date payable	CKNNNb
ff:date with	aOLOLA
ff:date {x}	6:8GTt
ff:dated {x}	LK4IAn
ff:day .	FZF[^;
ff:day :	UKGF@Z
ff:day after	EJiI?D
ff:day and	FAXG4X
ff:day before	JMFOCc
ff:day for	RGPH;[
ff:day is	EKANDg
ff:day of	FEDK<d
ff:day weekend	bBHKAH
ff:day {x}	=DPH5b
ff:days .	=^U_3L
ff:days and	8DUIXR
ff:days before	@?EK;g
ff:days beforehand	JScCL@
ff:days notice	;Tea@<
ff:days of	PCSaKE
ff:days so	]L9HSa
ff:days written	@MBJ]]
ff:days ¤	ZE3M<d
ff:de #	=d=XKT
ff:de ahí	@J_ZB8
ff:de anticipación	CFfKH?
ff:de app	f<YH(K
ff:de baja	HT;H3b
ff:de balie	FACJAe
ff:de clas	]A:HEN
ff:de cobranza	aE8C9a
ff:de cuenta	iGEFA9
ff:de dagteken	^HGJ@S
ff:de deurwaarder	WF>KFU
ff:de deux	?HNLAg
ff:de devolución	F9_LHN
ff:de diciembre	bB9LGM
ff:de eerste	d=TW7:
ff:de enero	4D4@Dr
ff:de ese	OCST;P
ff:de factuur	UIGL@X
ff:de garantía	aa8EVD
ff:de huur	FFPH@a
ff:de la	O;NUIT
ff:de lo	aF7=a8
ff:de los	?D_C];
ff:de navidad	^?FLEP
ff:de ne	:b>JGP
ff:de nieuwe	ADSc]6
ff:de no	bDH?b0
ff:de nota	IHFNHb
ff:de nous	PaFC5X
ff:de nuevo	aCTB8J
ff:de pago	_a@=9=
ff:de plus	CG?QEc
ff:de premie	DY3P;e
ff:de printemp	@G[JZD
ff:de règlement	I_@LJ=
ff:de résiliation	EGgIL@
ff:de siempre	4BWFA[
ff:de su	PVaE;C
ff:de usted	HHLFi9
ff:de vencimiento	CLCMLf
ff:de versement	OC?[EQ
ff:de verser	BJGL<l
ff:de votre	FYWI7P
ff:de vous	5[VWa.
ff:de {x}	=:BXEf
ff:de ¤	V<kA@3
ff:dear mr	0<GD:k
ff:dear mrs	@I9JBo
ff:dear ms	FKDMIa
ff:dear parent	CLBLCj
ff:dear sir	BHRI?Z
ff:debe haber	KMGNl2
ff:debit .	N@GMFc
ff:debit on	VXcLF;
ff:debit so	T:CLI^
ff:declaración de	6A<]?e
ff:del #	dNTM6;
ff:del ascensor	4gCE>D
ff:del condominio	g?EIA<
ff:del {x}	PHE=Eb
ff:delinquent after	oKMNO3
ff:delivery to	bOPOP?
ff:dem {x}	GB[K>P
ff:demeure de	BHJNLc
ff:den antrag	LMdNG?
ff:den betrag	::S[?g
ff:den vertrag	fL@FD@
ff:den {x}	9HgHEI
ff:denken sie	9_EO?P
ff:department of	=LSK]M
ff:departure .	:E>L^L
ff:deposit of	8H:MaL
ff:deposit paid	HOHOJb
ff:deposit ¤	6GQM<c
ff:depui le	SY>J@U
ff:der beitrag	[>3AEX
ff:der betrag	baTHE,
ff:der rückseite	ZSRLH@
ff:der unterricht	DJLa6X
ff:der vertrag	5EVZ9N
ff:der vorstand	QM@JYH
ff:dernier jour	EB>D<j
ff:dernier paiement	gMILL:
ff:derrama del	4gCE>D
ff:desde el	^DDS1N
ff:despué de	D[U[E>
ff:deux ans	HJ@LHe
ff:deux mois	G[j=69
ff:deve fare	:SDUI[
ff:devengado #	DL;MEk
ff:devolución #	F:_LHM
ff:deze brief	KZP<MN
ff:di #	T6T<EQ
ff:di disdetta	LN_VF>
ff:di non	<H:aWS
ff:di pagamento	NX?MKK
ff:di preavviso	@FoB9?
ff:di un	DJY>YE
ff:di una	aF_LI8
ff:di via	MCMF.c
ff:di {x}	7@<DXQ
ff:di ¤	6DFA^O
ff:dice nada	@AgU=C
ff:dicha cantidad	GIIMJb
ff:did you	EIZNa?
ff:die #	D[?UHO
ff:die beträge	cHDMH@
ff:die dag	VG_BT>
ff:die erste	FJME<a
ff:die miete	@A@EGi
ff:die planung	FLFKaB
ff:die rechnung	0QRG>i
ff:dieci anni	KLDKEd
ff:diez días	IKaLHF
ff:dikke kus	AL@FYO
ff:direct debit	@v)R5M
ff:direct deposit	DHDMKd
ff:discount ¤	@F>MNh
ff:disdetta :	JGqEK1
ff:disdetta entro	DOE=;b
ff:distinti saluti	SLa;F@
ff:dit bedrag	FJKNMa
ff:dit jaar	DV>CBa
ff:dix ans	QF=I>]
ff:dl #	EH@NDh
ff:do .	a)FEBY
ff:do a	=>QKJb
ff:do anyth	4NBF>i
ff:do it	XFdH=?
ff:do not	*XA;Uk
ff:do noth	9G]Y<J
ff:do the	ZHR]9<
ff:do {x}	5:6]Ga
ff:dodici mesi	?GG^RH
ff:doen .	>98GIq
ff:doen ?	EGFMEd
ff:does not	2<a]5Y
ff:doet u	VEUAZ=
ff:domiciliación bancaria	3gNGLB
ff:domiciliado en	9hNMK4
ff:don't have	,]KAPa
ff:don't hear	MKDaHS
ff:don't need	7@AI9m
ff:don't want	^H6I]A
ff:donc pas	CFHNNc
ff:donderdag {x}	=GAJ6p
ff:done !	;MCIRa
ff:done .	[L6E]M
ff:door .	R7/ZLa
ff:dopo la	fH=ZX1
ff:dos mese	;CJVYO
ff:dossier #	<C>MJk
ff:douze mois	DDJV@[
ff:down .	;MdNDH
ff:dr .	7FBH5v
ff:drei monate	HFb=CJ
ff:drie maanden	5Vd;3H
ff:driver will	@NBOHg
ff:du code	F[;THX
ff:du jour	MM?LdH
ff:du parc	KMBMCb
ff:du trésor	aLLMHC
ff:du {x}	X?LN8W
ff:due .	WF7j?;
ff:due :	CFKI@i
ff:due by	5JINKp
ff:due date	9BRI]Q
ff:due for	>K>M@o
ff:due giorni	CL6FS^
ff:due mesi	^B^?4>
ff:due {x}	c;8FUF
ff:due ¤	a;OGRE
ff:duración #	LLFNJd
ff:dus niet	6_@IDU
ff:dès le	TDEO[@
ff:défaut de	_HaJL;
ff:délai de	HIXL@W
ff:délai il	=N:Ah=
ff:démarche à	9TAKIc
ff:día .	URXY3J
ff:día de	;A5H?s
ff:días .	>=_X=K
ff:días ante	@?U=bB
ff:dû #	BHKMMe
ff:e #	_BPF?F
ff:e .	>E[MC[
ff:e ci	FMXM8R
ff:e il	TOZ:5M
ff:e la	ZJ>F]C
ff:e mail	=XUG2^
ff:e non	C?RZPM
ff:e poi	NUAK^@
ff:e se	XK7E]E
ff:e si	aI8EFO
ff:e transfer	AIBM;g
ff:each .	=MKOWP
ff:each month	n>I<AN
ff:each time	TA_K6O
ff:een jaar	RCP[,N
ff:eigen risico	?WNJHY
ff:ein .	aGO?6N
ff:ein jahr	<BIO4a
ff:ein neuer	@A];EN
ff:ein sepa	HU=KDV
ff:ein weiter	?BYYAB
ff:eind maart	KNFODd
ff:einddatum {x}	IJDK@i
ff:eine monat	fD>GAH
ff:eine verlängerung	@LcDJQ
ff:einen neuen	GFhG>H
ff:el #	TPePY/
ff:el ascensor	R];J:W
ff:el banco	bOTC>=
ff:el contrato	YMQ<8U
ff:el día	[O7H;Y
ff:el equipo	@IU=9_
ff:el importe	?EA[Ka
ff:el nuevo	:FFKYS
ff:el pago	L>PCB[
ff:el primer	^@PKDI
ff:el próximo	9C]HBV
ff:el recibo	a2K=RG
ff:emissione {x}	aGKIHC
ff:en #	2hE9WI
ff:en année	KFaIGH
ff:en cas	W[I<[?
ff:en casa	?C:Gp/
ff:en cour	:XIbU;
ff:en cualquier	[=]LJE
ff:en cuenta	4aMHIV
ff:en dan	J5cC2L
ff:en de	T:gG0?
ff:en demeure	LC@JHa
ff:en dos	Y8DKGY
ff:en el	W#=NYM
ff:en la	KBP8:e
ff:en las	;TFLE]
ff:en ligne	J=cG9J
ff:en met	Pa2B4Z
ff:en su	*bQY7L
ff:en tres	[B>?PS
ff:en un	U>M@bB
ff:en {x}	JHQMaC
ff:enclos .	QJ]Q?E
ff:end of	L:NO4b
ff:ended {x}	IMINMa
ff:endet auf	;iCIF?
ff:endet mit	=b@GGO
ff:ending #	>aVXT>
ff:ends on	aE1Dd>
ff:ends {x}	:BODAa
ff:energía #	LMEONa
ff:engineer .	FK:JBi
ff:enough of	?YQNJQ
ff:entonc no	6>X?5g
ff:entro #	JSQa:L
ff:entro e	=FTJ]E
ff:entro il	UK4;cQ
ff:entro {x}	5OL?R_
ff:entrée libre	FN;J;k
ff:er een	MHA^;T
ff:er nicht	DBZ=RM
ff:er verlängert	JGaFIH
ff:erhalten .	:I<I>m
ff:erhalten am	XIfNH9
ff:erhalten sie	>T<JaN
ff:es #	PaWIC9
ff:es de	9XiH;9
ff:es el	4XQ>6]
ff:es ist	C=@JJg
ff:es liegt	YaDMH6
ff:es nicht	;A;A8n
ff:es wird	JKFLj8
ff:esa fecha	RWcVF9
ff:escrito hasta	AU:JGd
ff:ese día	G5gODF
ff:est due	aG:fC4
ff:est en	<H7a6a
ff:est reconduit	CAc]A4
ff:est à	4?=AYa
ff:estimado sr	HL@NNc
ff:et la	[CQ;?V
ff:et le	aBgE;9
ff:et les	iJKAOA
ff:et on	>U9^DS
ff:et rien	>CN;=e
ff:et sans	RKaHHC
ff:et signature	JL_M_9
ff:et votre	=:JJFj
ff:et vous	EW?[a8
ff:et à	EK:_GR
ff:eur #	p>5GW<
ff:euro #	PF>IBc
ff:euro .	N96aZK
ff:even if	=MGV4k
ff:excl .	KMiMA=
ff:exigible le	9MJNNk
ff:exit fee	?G[JJJ
ff:expir :	GJ@JIi
ff:expir on	aJ8KVZ
ff:expir {x}	;T,IfJ
ff:expiration date	FNENIh
ff:expiry date	@HDLEj
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@D]
ff:extend it	INaMHB
ff:extension #	WcSMI:
ff:f #	Y=JJ@S
ff:f .	TI8IJZ
ff:facture du	@EGMJi
ff:faire .	;R:IEa
ff:fait à	EKdLFB
ff:fall away	4JcLJe
ff:fall due	bJ8HGI
ff:fam .	FIKMFa
ff:famili who	dIYK=9
ff:fare nulla	@[?W9X
ff:fase #	JLIOKb
ff:favor :	a=BMAT
ff:fecha concepto	HLAIKc
ff:fecha de	M=IC>Z
ff:fecha límite	@CHNLh
ff:fee #	?HLLEc
ff:fee .	K]1^7_
ff:fee :	GL;Lh?
ff:fee is	bK,T8W
ff:fee of	i@JIa9
ff:fee rs	_MOM_;
ff:fee ¤	)A[D.a
ff:fees .	YH=M_:
ff:fermé le	ENCEe@
ff:fibre #	DKHNMf
ff:file .	bKOMa=
ff:fill a	AL<MBj
ff:fill in	6INL1l
ff:fin de	?EHDCl
ff:fin le	]I?IDT
ff:final notice	BF8LAn
ff:fine .	>IJ[:d
ff:fine of	]GOL?J
ff:fine ¤	:K>MCp
ff:finish {x}	>I_J@J
ff:fino a	P?RE7_
ff:first .	YG=LYH
ff:first day	9JKKaK
ff:first of	bE]LC7
ff:first one	cM^NH7
ff:first payment	?KdNIC
ff:first ¤	GNYA@W
ff:fissata per	GXZNH>
ff:five minut	HNOLd;
ff:five year	=IYJ@S
ff:fixed rate	?E?JHp
ff:flat #	YH?J@X
ff:for #	7LT]PK
ff:for .	bK3LBV
ff:for :	9LZNEP
ff:for a	E6UgS>
ff:for another	5HO^GM
ff:for being	aJKNBG
ff:for free	BL?MCf
ff:for it	.IGIQb
ff:for more	@K;H[W
ff:for noth	BI]I@I
ff:for one	>IHIS[
ff:for payment	4LLNJm
ff:for renewal	CK@L@g
ff:for that	LIYH:N
ff:for the	>YT]e6
ff:for this	cEBKGT
ff:for those	@LFNBh
ff:for three	FM8LEm
ff:for two	EFhJS:
ff:for up	EYCL@a
ff:for which	aK^LB;
ff:for you	SaD<WM
ff:for your	QBF?Da
ff:for {x}	>E:JYa
ff:for ¤	O>nC8>
ff:forfait journalier	NNAONc
ff:form back	hNJN>@
ff:form by	9LSJK^
ff:form to	SLBODa
ff:form you	2MDNFq
ff:forma de	>gNFI:
ff:fr .	SXNV"N
ff:fr {x}	+6U6f?
ff:frai de	>ATJRX
ff:free for	<J8^Kb
ff:free of	K?SZPM
ff:fresh water	HNCNKg
ff:freundliche grüsse	XH]M9E
ff:freundlichen grüßen	;bBP@V
ff:fri {x}	@F:GXV
ff:friday {x}	hGZH=:
ff:frist von	>FUATQ
ff:from #	:I[H4T
ff:from :	GM=NIg
ff:from mr	GMENJa
ff:from the	]9OCa=
ff:from then	AFMi4F
ff:from you	O@F[[J
ff:from your	:?QA7c
ff:from {x}	RSO9PO
ff:from ¤	+CRGYU
ff:front desk	KWcX83
ff:full amount	aHCMZ>
ff:full year	RK@R?Z
ff:fund .	VBLH_9
ff:fund ¤	8L>NLm
ff:fällig .	aIALFE
ff:fällig am	]H9MKP
ff:fällig {x}	1CGLIr
ff:fälligkeitstag :	EKMLHc
ff:für #	4@_I[M
ff:für das	@IUH?_
ff:für die	4TZ5/U
ff:für ein	CIKA?a
ff:g .	aLUF=M
ff:gaat niet	045@Ax
ff:garantía .	U];JZ@
ff:gas #	JHHLGb
ff:gas bill	eaOJI1
ff:gasto de	F9_LHN
ff:gate .	XJTJ[9
ff:gate code	aIGNLB
ff:gate on	NO@NI]
ff:geachte heer	FJANIe
ff:geachte mevrouw	HLGNKb
ff:geben sie	[=7JSY
ff:geben wir	aF=IAM
ff:gebühr #	=E[EVD
ff:geehrte frau	GI@KBf
ff:geehrter herr	AI@KFh
ff:geen zin	EfWLD6
ff:geht es	BEK>B]
ff:gekündigt wird	HAQ?DY
ff:geld nicht	TI?IIT
ff:geldig tot	BFMLFa
ff:gentile cliente	<Y=MKU
ff:gentile signora	DD<KDh
ff:gesamt #	FNGNLa
ff:gesamtbetrag #	r37KF3
ff:geschlossen .	^RBaA:
ff:gestructureerde mededel	dDGJE?
ff:get a	^EZK=F
ff:get in	JN?OKe
ff:get it	MJV<NP
ff:get on	<FLMJg
ff:gibt es	;HOCKZ
ff:giorni .	MQMV9U
ff:giorni dalla	<=8ZAh
ff:giorni di	SbbE?1
ff:giorni prima	EGfFAE
ff:giorno .	3@fLJK
ff:give it	8a_I=F
ff:give us	EKkKA;
ff:give you	HM;NFh
ff:given .	:LTLEZ
ff:given {x}	IMANHf
ff:go .	;DXHA^
ff:go ahead	=LCNKe
ff:go back	THFJ=X
ff:go on	V=YB6N
ff:go out	V@5HdD
ff:go to	[IEI5X
ff:go up	0]FLaP
ff:goes on	M?Y_(B
ff:goes to	[>Y.PE
ff:goes up	KALIFe
ff:good through	@HTLYJ
ff:good until	PX]J@;
ff:grace .	aJHKN:
ff:gracia !	g5.B<S
ff:gute fahrt	aIDG=X
ff:guten tag	>DMJ?c
ff:gültig bis	?AbD3I
ff:h #	U4-?N_
ff:h .	^a_Oa%
ff:h et	EL5XVQ
ff:h à	YC:I[I
ff:haben sie	;LX<]G
ff:haben wir	QC*Y4g
ff:hace falta	:Y^HBF
ff:hacer nada	6dGC:T
ff:had enough	?YQNJQ
ff:had from	>N9N^M
ff:half of	JI@N^L
ff:hand in	TMFN<a
ff:hand over	eMKK?@
ff:hartelijke groet	9GaX5E
ff:has a	1F9HAt
ff:has been	HU@EIa
ff:has to	QSaFNB
ff:hast du	=U=G<g
ff:hasta :	?Q:MCh
ff:hasta el	:_=4]R
ff:hasta entonc	CDeH<E
ff:hasta las	LH2M[W
ff:hasta {x}	N78a7^
ff:have a	K>UE0_
ff:have been	YH3D_H
ff:have it	<BZIYJ
ff:have no	KKeMM>
ff:have not	jNOOO6
ff:have noth	5HZMHe
ff:have the	U=dDCI
ff:have to	=]NGSO
ff:have until	>g5FHE
ff:have your	X>ZH_;
ff:have ¤	@E@OKg
ff:he's coming	FMDMDc
ff:health form	QM?N8X
ff:hear from	ECE]d=
ff:hear noth	_DEWY9
ff:hebben wij	GH;K^M
ff:hebt u	8_kGB3
ff:held #	BIbNLC
ff:help .	RLdL@B
ff:here by	DNFGaD
ff:herzliche grüße	4<S?aF
ff:het bedrag	CAFL?k
ff:het betalingskenmerk	]_HA<;
ff:het niet	aVaC.>
ff:het nieuwe	FC9IT_
ff:heur #	]J?NMI
ff:him a	aL6H=T
ff:hoeft niet	)KAM-p
ff:hoeft ons	bBFJKG
ff:hoeft zelf	?bJNJ@
ff:hold the	aG?NHF
ff:holiday the	8bLMIJ
ff:home .	NC>NFa
ff:home and	INTMf3
ff:home {x}	ZMGM>V
ff:hon .	gEVFJ7
ff:hora :	<A8D^J
ff:hora del	MK;OKj
ff:houden .	9[Se61
ff:hour #	YD5LGb
ff:hour .	>MYN?^
ff:house .	TJ]K@F
ff:how you	;_LNJK
ff:how your	8aAHRF
ff:hrs #	DLIOOa
ff:hrs ¤	BK;LIi
ff:i #	=EUDFU
ff:i .	]AQJ;R
ff:i have	[K<K0a
ff:i migliori	>J<GfC
ff:i shall	[NL>a:
ff:i'm afraid	:KZ_4O
ff:i'm sorry	CNRJFa
ff:id .	YGXFX?
ff:if it	J9K<XW
ff:if it's	[EVA7N
ff:if paid	lGZMI&
ff:if that	Na4HLQ
ff:if that's	L]<NBa
ff:if the	jCMDM;
ff:if this	kH6H6C
ff:if we	o@;^S;
ff:if you	TIfML9
ff:if you'd	<aQCTM
ff:if you're	QPF@MT
ff:if your	IbJA5T
ff:ihr vertrag	CI<C>h
ff:ihrem konto	:dDKHD
ff:il bollettino	a:NLFG
ff:il canone	[AC[W;
ff:il comandante	GNDFDb
ff:il contratto	GQJX3[
ff:il est	BDTR>S
ff:il ne	IJcK_7
ff:il posto	aFEVX4
ff:il premio	<LJB:d
ff:il presente	FIIGFa
ff:il presidente	>Ba?WA
ff:il prezzo	AHdGBE
ff:il repartira	CNCFc?
ff:il rinnovo	FGiH=>
ff:il sera	?H@XDd
ff:il sollecito	FLKOKa
ff:il suo	K<>;4j
ff:il tuo	EL<[6T
ff:il verbale	TYCI@M
ff:il vous	BRWI3]
ff:il y	?V9LbO
ff:il {x}	MM)FiR
ff:im monat	;MMaBJ
ff:importe #	@H@NKe
ff:importe :	ELDMFh
ff:importo #	g<9KJ=
ff:importo :	aM;C8M
ff:importo ¤	3VPH=U
ff:in #	7A;E6v
ff:in .	B:DRr<
ff:in a	NH^=2V
ff:in advance	;KUaCK
ff:in any	UCSM?T
ff:in arrear	d]>MH9
ff:in by	aDOKV:
ff:in casa	GD@Jg=
ff:in cash	aMXC6:
ff:in caso	]ZABU=
ff:in conto	Rb;IH4
ff:in corso	DYJD?T
ff:in de	R3#[XJ
ff:in den	WBVCc7
ff:in der	aF=L]E
ff:in die	SE[E;P
ff:in difetto	oK8DA9
ff:in een	OM>NS[
ff:in for	@HBa5[
ff:in force	TX8J8M
ff:in full	*=8PSr
ff:in het	IFJK>_
ff:in it	cJQI@:
ff:in mancanza	YKUa;:
ff:in march	FKfJ^5
ff:in mora	EJDLIb
ff:in my	9K=K<n
ff:in one	gENFB;
ff:in open	BI>Lf;
ff:in our	2CTJ<a
ff:in segreteria	>CaJGY
ff:in solidarity	LK=FWR
ff:in the	EcV<BN
ff:in three	HIJOJa
ff:in two	4VSM?a
ff:in writ	7^DFXT
ff:in your	UD>^VG
ff:incl .	FI@KGf
ff:includ .	;]bHS@
ff:includ {x}	NW8K<^
ff:information .	BJ8MDk
ff:ingreso en	e0BLJJ
ff:innerhalb von	8D6GUg
ff:innert #	SaEKY>
ff:inspection due	LMCMKa
ff:installment ¤	dNOPO<
ff:instalment #	V>DLMO
ff:instalment due	DMIMNd
ff:instalment {x}	L>INMZ
ff:instead .	=JXK<b
ff:instead of	KMjLN8
ff:insurance ¤	INaOMC
ff:insurer has	@JCNIi
ff:interes .	XN7I@a
ff:interest #	OK9KKc
ff:interest .	/IX[CZ
ff:interest at	PA_KJ?
ff:interest is	^J@I@P
ff:into issue	BMWa@@
ff:into your	<H@LHl
ff:invoice #	GLKNLa
ff:is #	^^:?LD
ff:is .	LX?OVO
ff:is a	2W7Y2g
ff:is added	eHQIG>
ff:is an	IJVK_>
ff:is attach	3K@KLq
ff:is charg	O[bNM;
ff:is clos	:I?LWb
ff:is de	@D=LAm
ff:is due	ZJ[ZW8
ff:is een	;B^E:T
ff:is er	JK@ITQ
ff:is fine	gOI[79
ff:is for	7I6H>q
ff:is free	9KHIQ^
ff:is good	=a7M?R
ff:is in	?M>NZZ
ff:is left	CKa@[D
ff:is need	HL6JBg
ff:is niet	?9ZKAa
ff:is no	=?V@=a
ff:is not	2@aT/c
ff:is noth	:HGJXa
ff:is now	<FOKCg
ff:is off	WHaK[5
ff:is on	4>b7ST
ff:is op	ZV8J?S
ff:is over	^JQ]B;
ff:is owed	89YJZN
ff:is paid	eH/H@Y
ff:is payable	^<;M0e
ff:is requir	A@LMLb
ff:is still	CMaIa6
ff:is taken	YN6WG]
ff:is the	2J]I8R
ff:is then	3LfJFH
ff:is unpaid	KLINHa
ff:is up	?K_KKI
ff:is valid	IJSI:U
ff:is your	<HN]XK
ff:is {x}	V:FFF[
ff:is ¤	YDQ;4W
ff:issu on	GM>N@i
ff:issue #	AGRa=J
ff:ist ab	ALHVa9
ff:ist am	QZ3[a;
ff:ist bis	XD7=;X
ff:ist der	9CEeb5
ff:ist die	RJ?c@D
ff:ist nicht	;;WI?b
ff:it .	P8VI1Y
ff:it ?	b=MI;K
ff:it a	5a=MF]
ff:it again	>GfN=D
ff:it and	e@FZD?
ff:it at	HLEMGa
ff:it back	D[cC7G
ff:it before	Z@WM?J
ff:it by	L=GJTa
ff:it cost	BHbYAI
ff:it does	:LaI9a
ff:it doesn't	T@WKIL
ff:it for	=>WH:V
ff:it goes	S>U2ZD
ff:it has	ZI9J:f
ff:it in	FUH@QX
ff:it is	LSa3=R
ff:it isn't	MDLJ?Z
ff:it may	9FPLCb
ff:it out	NI;a=X
ff:it renew	FH86;o
ff:it ring	_C:L[A
ff:it runs	KN_SN:
ff:it the	DL6@kH
ff:it then	6F>^H^
ff:it to	WBeF7B
ff:it up	aIEMLJ
ff:it will	*CCF:q
ff:it with	aHSIG@
ff:it within	EMFOMc
ff:it without	FKaNBG
ff:it won't	YAhKI:
ff:it {x}	<I_OLZ
ff:it's your	;[aJBD
ff:it's ¤	7JRU<U
ff:item #	?XXKCK
ff:its mot	KNFNEb
ff:itself .	X7IH@W
ff:iva #	UU;JCP
ff:iva .	BZ]@KG
ff:j .	a@]F5?
ff:jaar .	]NaG@<
ff:jahr .	9D[U<K
ff:jahr weiter	KN1]Fd
ff:je #	MZ8K=a
ff:je dat	aCJIJN
ff:je de	;XKe>3
ff:je hoeft	>EBWCc
ff:je ne	[EAH=W
ff:je nieuwe	<W;XDQ
ff:je pas	MMFNHa
ff:je reken	ILRK9^
ff:je t'embrasse	LNFNIa
ff:je vous	@HDGCe
ff:joint .	m@VDF0
ff:jour .	W89RIa
ff:jour de	TK<IDc
ff:jour là	VNG_G@
ff:journalier #	NNAONc
ff:k #	;CUMCZ
ff:k .	cUQGY-
ff:kaart wordt	ONeNM?
ff:kaffee und	IOGOc?
ff:kan in	RIZL0U
ff:kan tot	[ZH@[9
ff:kassenzeichen #	;G?MDn
ff:keep a	GJdLL<
ff:keep it	4H^G?Q
ff:keep the	J<aYKD
ff:keep this	>KU?8a
ff:keep you	6GAIEk
ff:keep your	BHXJ5b
ff:kein sepa	r/DJE6
ff:kenmerk :	GHDNHg
ff:kies je	_EZKL<
ff:kind regard	<aENDa
ff:klaar .	IHEM;g
ff:klantnummer #	=D9I8q
ff:know by	=>ZIOT
ff:kommen sie	@GA]XG
ff:komt er	ZHDJ;X
ff:konto .	IA;HAb
ff:kosten #	9IGNJo
ff:kr #	i6EF=9
ff:krijgt u	>W?AXR
ff:ksh #	fAIH7C
ff:kunt u	?BPUGX
ff:kwh #	:J;MFq
ff:kwh ¤	FN6NJm
ff:können sie	HaBGd=
ff:können wir	RIm:A1
ff:kündigen .	]EaE;?
ff:kündigen wir	jJ>BA6
ff:l #	?EFKDe
ff:l .	?Z8SA[
ff:l ¤	GLFM@k
ff:l'article l	HY<IJ^
ff:l'ordre du	^KKLb7
ff:la app	IaFNHB
ff:la baja	@ab>F8
ff:la bici	RJD@?[
ff:la caisse	XM=KaG
ff:la casa	AEd8QG
ff:la cláusula	HIdIJ@
ff:la comunidad	m24H[@
ff:la cotisation	AK=a<S
ff:la cuenta	b@BB7U
ff:la cuota	I^W;Y9
ff:la derrama	4gCE>D
ff:la disdetta	ESU?@R
ff:la factura	4;=FDp
ff:la facture	U[aX:8
ff:la fattura	7DSF<i
ff:la liste	AK:TZK
ff:la main	ZKW@HK
ff:la oficina	7NS=4e
ff:la piscina	cBSIAA
ff:la place	8Gc??Q
ff:la plaza	_H?F[A
ff:la polizza	c<SF<G
ff:la preghiamo	=IaKLT
ff:la prochaine	XB]?GI
ff:la prossima	BQ1XBa
ff:la présente	5HFEXb
ff:la période	EH<a;V
ff:la póliza	<?TJDV
ff:la renouveler	MIcNJ?
ff:la renta	5ATa>^
ff:la salle	[C@L>U
ff:la somma	HJCNGe
ff:la sua	TU5=aI
ff:la tarjeta	F?RKaK
ff:la tassa	GLB^<P
ff:la temporada	>G;^XH
ff:la trésorière	aJ?HDW
ff:la tua	CBUK<]
ff:labour #	:I8KJo
ff:large print	FIDLBb
ff:las #	0dN>_<
ff:las misma	LGKLaD
ff:las molestia	?LZH:X
ff:last .	BOVM>_
ff:last date	bJ6G_7
ff:last day	BOH@1f
ff:last one	U7;MaI
ff:late .	hIIMK=
ff:late fee	aA<G;N
ff:late payment	J=8FYZ
ff:later .	UOa;T0
ff:later than	@IITK]
ff:latest .	4J?MZa
ff:le bail	d^SB91
ff:le bureau	DL>A@f
ff:le compte	UZFMY@
ff:le contrat	7@XVVL
ff:le dossier	hGPA<=
ff:le guardamo	AJBDbD
ff:le numéro	OHaGF?
ff:le prélèvement	e2VKLY
ff:le recordamo	>b_MF5
ff:le solde	YJ<Md@
ff:le trésorier	8D>JGm
ff:lead to	hMKMM9
ff:leave .	KK^Oa?
ff:leave at	@F@M9k
ff:leave it	^@TO1J
ff:left #	AI9BKk
ff:left to	5?<GDr
ff:left {x}	MNMOEa
ff:leider nicht	UIo:>-
ff:les #	;JRLId
ff:les frai	V@XG^@
ff:less than	KKmJH6
ff:let it	XYYLG>
ff:let the	MKZM;L
ff:let us	2;c@JV
ff:let you	CM]NZ?
ff:letter .	QJ=LFc
ff:letzte mahnung	?H?MDn
ff:letzter tag	IK5L?p
ff:licence is	bLOCA;
ff:liebe eltern	CE8GZT
ff:liegt bei	BHZP?I
ff:liegt kein	h5JNM?
ff:liegt nicht	j57GAX
ff:lieu de	CNRK?[
ff:lieu le	_BaI@?
ff:lift out	HMLOGb
ff:like .	QA4B^U
ff:like to	3XIK?c
ff:list .	W>P2RO
ff:list of	;N]MAP
ff:lo contrario	dHKCS3
ff:lo dica	HEZL@R
ff:lo que	-S_8j9
ff:look again	9aEM^O
ff:look at	8ChCK@
ff:loopt af	><7K^]
ff:loopt tot	:c6E@N
ff:los recibo	^WOF:B
ff:lost .	UG;NG_
ff:lot #	=HRIJa
ff:lui ne	_L>KBI
ff:là .	3D@XVS
ff:läuft der	IH?bID
ff:läuft er	LM_YH6
ff:límite de	=@HMKl
ff:m #	M3ZG6Q
ff:m .	@96A:|
ff:maand .	;?IX:[
ff:maanden .	J@o@89
ff:madame monsieur	GK?NHg
ff:madame nos	BI_P;U
ff:mag u	AG_X_/
ff:mahnkosten #	>DLNKb
ff:mail .	@K]?7[
ff:mail it	=E<NaR
ff:main .	VN@JH]
ff:maintain sufficient	aeALK.
ff:majoration de	aHGNNF
ff:make it	?H5LJf
ff:make sure	VSAN]=
ff:maken .	<bCGY?
ff:maken kan	aAGJ@R
ff:mandat vor	YaDMH6
ff:maternity pay	@L^MHH
ff:maturity .	aG/JUE
ff:maturity value	<MVNMQ
ff:may ask	JEPL:Z
ff:may be	S8DW1Z
ff:may concern	AH<MEi
ff:may have	cCeK?3
ff:may lead	hMKMM9
ff:me .	cGaFY.
ff:me lo	FEWK?U
ff:mededel #	dHKJM=
ff:mee .	XG4BaA
ff:meer .	THX7LQ
ff:meer te	=;6HFq
ff:meet is	BMD=Ya
ff:mehr .	LFT=BS
ff:memorial day	bBHKAH
ff:merci !	o6/KF6
ff:merci de	8aE?PW
ff:mercoledì {x}	<GJX9]
ff:mese .	,:5USo
ff:mese más	=GHaBT
ff:mesi #	?KLB?[
ff:mesi .	,8FbTS
ff:mesi di	MFND=a
ff:mesi prima	AFiE>@
ff:met #	AU^G@F
ff:met de	SUa7[6
ff:met deze	AE<K<k
ff:met een	@_aAD>
ff:met het	?LaL.a
ff:met vriendelijke	@]AU:Y
ff:met {x}	VJ/F4h
ff:meter .	VKWI<I
ff:meter read	;^GNJU
ff:method direct	*yNLB&
ff:midnight on	aI=NDQ
ff:migliori saluti	>J<GfC
ff:mind ?	I?MKF[
ff:minut .	PG>IP_
ff:mise en	dN:B@E
ff:mit .	aD6JCL
ff:mit der	iaW?N)
ff:mit freundlichen	9b:N4a
ff:mode de	DcTKJ/
ff:moet u	AC[I>Y
ff:moin #	JK?Nh:
ff:moin de	c;:JGH
ff:mois .	3=LVTQ
ff:mois avant	JJeFDC
ff:mois à	NGbDDC
ff:molestia .	?LZH:X
ff:mon {x}	?I=HM[
ff:monat .	@PH_FM
ff:monat möglich	aIIKJ@
ff:monat vorher	DL^?CK
ff:monat zum	GKiCJ>
ff:monate vorher	IKtGE2
ff:monday {x}	PC=I:_
ff:money .	5aaERP
ff:money is	7]7_^M
ff:money on	=ICJaL
ff:monsieur nos	@NDF]U
ff:montant #	a>6C>O
ff:montant :	JL>ONg
ff:montant ttc	BB<IIf
ff:month .	_PO^N;
ff:month and	]KK<BT
ff:month at	GLiTH9
ff:month before	@[ZJHF
ff:month from	II5KJm
ff:month to	PWEO<Z
ff:month until	iLOLC8
ff:monthly charge	KAgMNB
ff:monthly payment	YE=LL^
ff:more than	^D3ESR
ff:more to	JNCNMa
ff:morn .	8LNGT]
ff:mot runs	IL=M>k
ff:motivo :	DGML>[
ff:move to	>LaM[B
ff:mr .	;=YI=V
ff:mr ashworth	KLBMMa
ff:mrs .	FNKNJa
ff:ms .	CLDNJf
ff:must be	aXaUN.
ff:must have	-FNK[Z
ff:must reach	8GMNJk
ff:must tell	@D^MEK
ff:mutuelle à	LJ>NLd
ff:muy tarde	AAaIIL
ff:mwst #	<B5G@n
ff:mwst .	AaYJAA
ff:más tardar	/f3C>R
ff:más tarde	9JVX^=
ff:möchten sie	IEdH<E
ff:möglich .	_Da>;>
ff:möglich bis	?_YAED
ff:müssen nicht	>[6EFg
ff:n #	/]k=2=
ff:n .	C0E;Do
ff:n v	aJWLH>
ff:n º	T<8J>d
ff:n'a pas	6MRS9a
ff:n'avez aucune	;WBKKa
ff:n'avez rien	1Vg@4D
ff:n'est pas	J>GBYX
ff:na de	MB;YZJ
ff:naar de	RZa=,J
ff:nach #	=J<G=n
ff:nach der	?ALHV_
ff:nada .	0kV;I>
ff:nada :	?^BZGG
ff:name :	7HVJ<X
ff:name of	gJ=L9A
ff:navidad .	^?FLEP
ff:nd payment	UYOON8
ff:ne le	HBBJDc
ff:ne nous	CFENLd
ff:ne pas	L<9F;l
ff:ne sera	Y@^^@7
ff:ne vous	.K*2]h
ff:need .	.;9BNm
ff:need a	J=DBGe
ff:need do	FJ<aDb
ff:need the	GK@HYT
ff:need to	+?UX7f
ff:needn't do	<ICLDg
ff:neue jahr	_XPK=A
ff:new balance	GJ@MNd
ff:new card	2<jD?F
ff:new one	8VgA<@
ff:new ones	HNgML9
ff:new price	IJ8[Ai
ff:new rate	FL>OMf
ff:new year	@JSa8U
ff:next bill	9JaOKU
ff:next day	GGRa?:
ff:next inspection	KL@LJd
ff:next one	BKWa=V
ff:next work	LcFMG<
ff:nicht .	4WAHV_
ff:nicht ?	6R2D7i
ff:nicht bis	CGqEI8
ff:nicht mehr	8=SJ2b
ff:nicht mit	dBLBBD
ff:nicht spätesten	MMBNNa
ff:nicht von	DA^Z:A
ff:nicht vor	q*0BPU
ff:nicht zu	3aTHVN
ff:nicht übertragbar	<@h<A>
ff:niente .	2B3SKd
ff:niet .	SMZPP=
ff:niet ?	POP>CQ
ff:niet dan	XAD_T9
ff:niet door	S><FKc
ff:niet mee	QA?LCa
ff:niet meer	LPdB?I
ff:niet nodig	6gLJ;C
ff:niet over	?bFLFD
ff:niet te	aLGQ=R
ff:night before	]F?MBM
ff:niks dan	VJ^P5@
ff:nil .	;LGNMh
ff:no .	R=%V+r
ff:no :	^H9L?U
ff:no action	5<FNLq
ff:no cash	AD_J:L
ff:no change	<DdE?E
ff:no charge	GI^MX@
ff:no es	9AVJ=a
ff:no extension	LN:IHg
ff:no fee	fJ0J<d
ff:no further	[BNC<O
ff:no hace	9X[[AA
ff:no hacerlo	^ILAa2
ff:no la	<9gB8L
ff:no le	<G[FUJ
ff:no lesson	UHAU9X
ff:no lo	OCEZ3Z
ff:no longer	U;XTOF
ff:no me	d5W?6I
ff:no money	cLAI[@
ff:no more	XEYE>F
ff:no need	9ZHJ8a
ff:no nos	CAaWCC
ff:no obligation	CJFNKa
ff:no quier	Cb=KLI
ff:no school	9E5GHo
ff:no se	"*aNVX
ff:no te	QZHa/I
ff:no tiene	LPB?0c
ff:no use	DW;I8h
ff:nobody will	QMaLCC
ff:noch #	IMaNLC
ff:noch bis	YC5U>V
ff:noch nicht	YI<GVK
ff:nodig .	4f?BOM
ff:nog een	>=RXYB
ff:nog niet	^DJE>M
ff:non c'è	>S:FfJ
ff:non ci	;CU<2h
ff:non deve	-S;O@l
ff:non le	?Z@@aJ
ff:non lo	V^SHC>
ff:non risulta	?KIOJe
ff:non serve	8=YK<]
ff:non si	R?[a7C
ff:non è	_:a=X:
ff:nos salutation	8BXJPW
ff:not a	*@aG5l
ff:not an	CG=KJh
ff:not be	PH^F?L
ff:not for	Ka_A:9
ff:not have	?K:M?q
ff:not in	iJ?H2?
ff:not later	KJWL;Z
ff:not need	F9gKFO
ff:not paid	[G4J5_
ff:not pay	4<;I>x
ff:not receiv	MJdLM7
ff:not renew	J?tKM*
ff:not send	9]DH^Q
ff:not the	_J=LHM
ff:not to	HFCJ9d
ff:not transferable	KLfNJ<
ff:not valid	>HAG<f
ff:not what	@]9NGf
ff:noth .	.;ZBJ^
ff:noth and	=Ja^=>
ff:noth else	;@WaJT
ff:noth for	<[@L>X
ff:noth further	;=8MJt
ff:noth has	@NFaAF
ff:noth is	%7QI?j
ff:noth more	E>VKFV
ff:noth to	*XFBJf
ff:noth will	;KdJAD
ff:noth you	@8YHYa
ff:noth your	bJ4;ZH
ff:notice .	OB;XSa
ff:notice of	KMONaA
ff:nous avant	HR>Kk8
ff:nous devez	CFDMHe
ff:nous ne	9AaDLI
ff:nous vous	HUaA4M
ff:nouvell de	@]@aUI
ff:november #	JMCLDg
ff:now #	AXbLJ>
ff:now .	2FTFVX
ff:now :	[ZaOH8
ff:now due	:@NNMi
ff:now ¤	7:]IHR
ff:nr .	J<'DNi
ff:nulla .	@H^=7c
ff:nulla è	8=9B<p
ff:number #	QF=HE_
ff:number :	;F<MEt
ff:number as	gECNJ=
ff:number of	iCdJF5
ff:numero verde	DK<AbI
ff:nur mit	@JdK;C
ff:nächste abbuchung	<DUHJb
ff:nötig .	:A_=DS
ff:o en	Q7XQQL
ff:o por	e8TDCB
ff:objet :	EG:L:v
ff:obligation .	CJFNKa
ff:of #	Y7NQ:R
ff:of a	JJLF<c
ff:of busines	^LPGC@
ff:of charge	J?SZPM
ff:of each	hEPIJE
ff:of expiry	BNENLk
ff:of grace	a;RHCE
ff:of it	[ITI;J
ff:of our	@LRMDa
ff:of payment	Q@GNMX
ff:of r	aFEJEJ
ff:of rs	QWUG4I
ff:of that	BH8LHi
ff:of this	ZRO[8D
ff:of us	CY@Jg8
ff:of you	NLXL@L
ff:of your	CWLG7_
ff:of {x}	HS1DVe
ff:of ¤	c5KGLL
ff:off .	M?aHLH
ff:off for	gEEJ<D
ff:off if	sGNOO-
ff:off the	aV8aP8
ff:off your	:FMaB[
ff:offen .	9I_IJT
ff:offence .	?MWLa=
ff:offer to	ZLNN6J
ff:office by	6aaMAM
ff:office clos	;J<Haa
ff:oggetto :	>@1I7~
ff:ohne kündigung	EE>aDX
ff:ohne weitere	m;BIG:
ff:old one	PHTK?R
ff:oltre il	SGUJ^=
ff:om #	UD?GbA
ff:on #	HZW^Y8
ff:on .	,<V7Bh
ff:on :	=HdJj4
ff:on a	,>KF5o
ff:on account	m:EMS:
ff:on after	XKgGE+
ff:on anyth	ZI<GWL
ff:on as	fM<FFI
ff:on by	<G8JFo
ff:on file	;BZHYG
ff:on for	=CBk+S
ff:on from	CNAKcO
ff:on it	QCPJ8[
ff:on ne	;OICWT
ff:on or	>ENDR]
ff:on saturday	GKE]?M
ff:on that	kHMJB.
ff:on the	XZR@EK
ff:on this	9IPJH[
ff:on thursday	CLQJ:[
ff:on time	aOHKFB
ff:on vous	AGUE<^
ff:on with	gKVMI9
ff:on work	TBcGG=
ff:on {x}	9NLEZ]
ff:onderwerp :	HH@KBg
ff:one .	SFS>ER
ff:one ?	M39I5h
ff:one day	ZBTIe3
ff:one go	_J;HCI
ff:one in	ZHdMH9
ff:one of	aK]K@@
ff:one year	AGXG@Q
ff:online .	;GNIXO
ff:only .	BC6AX]
ff:ons kantoor	CZR[T:
ff:ons niet	j=GJJ=
ff:ontvangen op	M@HNKa
ff:ontvangen {x}	YI_J;?
ff:onze reken	FNMOEd
ff:ook niet	NB:BDa
ff:op .	Y>W@a3
ff:op de	:P]4j:
ff:op onze	<IJJ]G
ff:op te	IKdII@
ff:op uw	TQfG8:
ff:op {x}	KL<KK_
ff:open #	RF4IaT
ff:open balance	AMCNHe
ff:open day	XM^MX8
ff:open memorial	bBHKAH
ff:open on	SM@MCa
ff:open the	IMdHEM
ff:openstaand :	=EIOJg
ff:opzeggen kan	TS@B@U
ff:opzegtermijn .	MMcHK=
ff:or #	=B6Ji;
ff:or a	Ga:K;V
ff:or at	c8]LB=
ff:or before	DF@HX]
ff:or card	RK@N^H
ff:or ring	<]WNDJ
ff:or the	[AIG8W
ff:or transfer	:GFNGi
ff:or your	W>EBNT
ff:order by	@H<L@o
ff:ore #	RW6P,b
ff:other half	bOLOEB
ff:other ¤	EN@OBj
ff:otherwise .	aNe:F4
ff:otherwise the	XN=A]C
ff:otro #	?KYaC8
ff:otro año	?CEa8Q
ff:otro particular	ED?AWZ
ff:our account	RMBNGa
ff:our bank	[NKN]=
ff:our client	8KCIDm
ff:our company	ILCOKe
ff:our record	dDH[F@
ff:our standard	LLcNN=
ff:out .	T>_FJH
ff:out at	CJ?MPY
ff:out by	6CZIXP
ff:out in	A@>L]T
ff:out of	>@eCSI
ff:out on	YH'O[U
ff:outstand :	6HOOOj
ff:outstand ¤	6AAMHm
ff:ouvert le	EMAF=e
ff:over #	,XZUZB
ff:over .	Q@a>FM
ff:over te	<bCGY?
ff:over the	JE>]A_
ff:over ¤	]K7K<X
ff:owe noth	KM>NLc
ff:owe us	D<GMGl
ff:owed at	BB2LAp
ff:owing .	8MOMLb
ff:owing ¤	5>MNOm
ff:p #	HL@NDi
ff:p .	C:iAED
ff:p a	hC^JB0
ff:p m	T@;F]^
ff:pack lunch	HLHFaA
ff:pagamento :	NaPMK8
ff:pagar #	<EMOOd
ff:pagata .	?KBNIg
ff:pagato il	fUGGD7
ff:page #	aI8K:V
ff:pago :	MDRG?Y
ff:pago domiciliación	9eQHM8
ff:pago {x}	]=ENNJ
ff:pague en	@[GNMT
ff:paid .	ZIJJ?M
ff:paid :	hLbNM0
ff:paid by	oBBGa8
ff:paid for	bF>I>S
ff:paid in	*FTHYc
ff:paid on	1J<L>t
ff:paid online	oACL9@
ff:paid to	<KLM^J
ff:paid up	8H[K;N
ff:paid with	6M=MW^
ff:paid {x}	?GaK:Y
ff:paid ¤	AKaLLG
ff:paper .	>LjJD:
ff:par carte	T=]IFM
ff:par chèque	M<JJDZ
ff:par la	RaGaU<
ff:par le	:JU[a8
ff:par mois	:Ga>OF
ff:par virement	d14CVJ
ff:para la	aFIZV5
ff:para no	YI=MLQ
ff:para que	Da?KHU
ff:park .	5MYMG]
ff:part .	WT:JUS
ff:part and	aIQKCI
ff:part eur	fNOON;
ff:part of	3KIMLg
ff:part until	eJHNL?
ff:part {x}	L<aIFE
ff:partir de	O7XQQG
ff:partir del	RCaTX9
ff:partir du	aSNG<B
ff:pas .	AD7H;l
ff:pas besoin	BGQV5c
ff:pas de	i5OQ1C
ff:pas une	SE>KDa
ff:pasaremo por	?GZKJQ
ff:passé ce	LASTY@
ff:passé cette	ZF[Y84
ff:patient :	=DAK?h
ff:pay .	8OOIQa
ff:pay :	<Z:KO]
ff:pay a	S^AbA=
ff:pay at	MaAM8T
ff:pay by	Z*@F:a
ff:pay date	FMDMMf
ff:pay for	?LaI<N
ff:pay in	g9BHBH
ff:pay it	c8?LIQ
ff:pay the	b7XIc6
ff:pay until	FKJM@h
ff:pay within	<GaMYJ
ff:pay you	4EBKah
ff:pay ¤	OaIY2E
ff:payable :	CKNNNb
ff:payable by	?c<G9N
ff:payable in	aHTVE<
ff:payable to	VA>GA[
ff:payer #	DIDNEf
ff:payer :	FD:HLl
ff:payment #	a7KLHG
ff:payment .	6G1CPz
ff:payment :	U;>MJX
ff:payment by	fF@N=>
ff:payment due	i8LLC@
ff:payment for	CKAa@Z
ff:payment is	XLaMJ?
ff:payment must	6HNNYd
ff:payment of	K@THXL
ff:payment on	p:LMI8
ff:payment plan	eL?KZ5
ff:payment receiv	bDBKGI
ff:payment ¤	>jUNK?
ff:penalty is	FK@MIa
ff:penalty of	bM:H>E
ff:penalty ¤	<KCN=k
ff:pendiente #	AFHDGe
ff:people on	aM:LEK
ff:per altri	9EPj4B
ff:per day	aLUJT9
ff:per favore	TIBY]<
ff:per il	aU%6BR
ff:per iscritto	@GfX2F
ff:per la	5?VSTP
ff:per maand	=DIY7X
ff:per month	eJ;WHL
ff:per non	A@XACQ
ff:per un	S9][/B
ff:per {x}	<ZQQ5U
ff:period .	>MX^CG
ff:period :	_LgKB4
ff:period {x}	e=<JEC
ff:periodo {x}	JE5GKn
ff:person .	UK>MUM
ff:person discount	AF=MMi
ff:pick up	8HBN=n
ff:più tardi	FY9G]G
ff:place .	9CeD?N
ff:plan .	=FAW=b
ff:plan ¤	3JMLIe
ff:planung für	FLFKaB
ff:plazo #	G=GLC_
ff:please !	aF>C2P
ff:please .	YGWH+W
ff:please bring	^K4?4a
ff:please disregard	AN?NMi
ff:please do	>KBLeM
ff:please don't	4@AKAo
ff:please ignore	?MHMKf
ff:please keep	TR4M<^
ff:please let	>G[LYH
ff:please pay	]1ZJOE
ff:please send	N]JM:R
ff:please sign	8JRL:g
ff:plus .	GJ<SH_
ff:plus rien	:;MEBc
ff:plus tard	O9E;S^
ff:pm .	HV9H+n
ff:poi ?	FVfK@9
ff:poi la	[HU=7T
ff:poi si	DERC>a
ff:point .	@L^LFH
ff:poli #	>=WH?W
ff:pool open	gBHKA@
ff:por #	=AO78a
ff:por carta	?B^D<P
ff:por el	KEY=WF
ff:por escrito	:aJN?X
ff:por favor	i8;EVC
ff:por otro	BFXf@3
ff:por su	*NXB=f
ff:por transferencia	h9=JGB
ff:por un	<SaR8O
ff:post office	M77J?b
ff:pour la	;@ZMi;
ff:pour le	Q9?AEe
ff:pour les	<S?F8j
ff:pour un	HQOQ5W
ff:preavviso .	CGhC=G
ff:preavviso di	@GRIB^
ff:preghiamo di	=IaKLT
ff:premie ¤	C;gD;@
ff:premium is	aGQJL7
ff:premium ¤	AKgJH;
ff:prend fin	WJ?KEX
ff:present :	HLKMAf
ff:previou read	JMHOLa
ff:price .	CGTZ=T
ff:price :	Ca9EaO
ff:price is	<A8IaZ
ff:price ¤	9=OA6_
ff:prima .	AFaFPI
ff:print {x}	FL>^LT
ff:proof of	=I_J9S
ff:prorroga por	JLaEJD
ff:provid .	]MVMP@
ff:prämie chf	GMaLJB
ff:préavi de	FHaYG;
ff:prélèvement automatique	EfFCX*
ff:puede pagar	W;4GD_
ff:put in	EMf>W=
ff:put the	9FQ_WC
ff:può recedere	CFhJBE
ff:que abone	GIIMLa
ff:que el	YVCLb9
ff:que hacer	3WF?4g
ff:que la	WZY@7<
ff:que le	CXAJ=a
ff:que lo	6a;Ce9
ff:que no	KOa4];
ff:que nos	8PBMFd
ff:que se	=C[JDT
ff:que usted	FV]JH?
ff:queda por	:DLNNg
ff:queda sin	a@SIAB
ff:quel giorno	CGLE?a
ff:question :	aFOJV?
ff:question ?	:aOA6U
ff:question à	JLJLf;
ff:quiet word	kJCKB8
ff:quince días	JHFJFa
ff:quinze jour	:JBEDk
ff:r #	A^7G1a
ff:r .	S=L=3a
ff:rata #	PK<G@V
ff:rate #	2BUICa
ff:rate ¤	GM?NLe
ff:rather not	6bPFKI
ff:re :	CC0H@u
ff:reach us	7Cd]8I
ff:reach you	@GQNCc
ff:read {x}	PKANFd
ff:real tree	EJHN:m
ff:recargo del	dLDFG@
ff:receipt .	DJWL@P
ff:receiv .	BJ=M]W
ff:receiv after	oM?JB6
ff:receiv from	IOCOLd
ff:receiv it	eNNOJ@
ff:receiv your	BOMOKb
ff:receiv {x}	6FIG^Z
ff:receiv ¤	fJLOM?
ff:recibo .	[WcKG4
ff:recibo de	8F=EIp
ff:recibo domiciliado	ARKMOa
ff:recibo se	8ZTH<P
ff:reconduction tacite	@a+CGl
ff:record show	gGEJJ>
ff:recordamo que	?aaNG8
ff:ref :	BH=MGm
ff:refund ¤	IO?N@k
ff:regular #	CJDONe
ff:remain our	aNLNNJ
ff:remain ¤	TG@F]I
ff:remplacement de	MLCN@h
ff:rendez vous	YDdD]*
ff:renew .	;Zg6O>
ff:renew at	AZgME5
ff:renew before	NOeOO>
ff:renew by	A=OFBY
ff:renew for	IG[[C<
ff:renew in	^KF<a5
ff:renew is	MNlMF4
ff:renew on	_EE^?G
ff:renovación automática	<YAGGa
ff:rent .	JMhKL9
ff:rent is	7MBMNe
ff:rent ¤	6BcI=O
ff:renueva solo	;fXAC8
ff:repa à	HNHOMa
ff:repart pour	@]a[C1
ff:reply to	DN:a;h
ff:request for	<KGMHh
ff:requir .	5=@KFq
ff:rest #	6DBKBn
ff:rest by	hIOOL6
ff:reste dû	6@IMLi
ff:reste en	BK@N@j
ff:reste à	5a:MVW
ff:restmüll #	FK?NHi
ff:return it	@G:NLn
ff:return the	FG8L:m
ff:return to	CI^La9
ff:reçu le	cM?LID
ff:rien .	@D<IFk
ff:rien ne	U8JU6W
ff:rien à	5Za;.N
ff:right to	dCFH@G
ff:rinnova per	LNbLJB
ff:rinnovo :	IHhLK9
ff:rinnovo automatico	?RQ?AT
ff:rinnovo tacito	D;9GKm
ff:rise to	_MEOd8
ff:roll on	@_HJLR
ff:roll over	=Eaa@-
ff:roof ¤	CNMNMa
ff:room #	<I8NaS
ff:room .	MM]M@F
ff:rose penney	4LHNNw
ff:rs #	3VHG6j
ff:rs .	i;aDK7
ff:run out	>JcJWA
ff:runs from	]D:LGV
ff:runs until	PH;LFf
ff:réf .	KEXF@R
ff:réglé #	Y*7MNQ
ff:s #	iD?V5B
ff:s .	,;@B3}
ff:s ¤	3F_HVM
ff:sagen sie	>HRV]<
ff:salario base	HO@NKe
ff:salary #	EMEOKf
ff:saldo #	X?aKIE
ff:saldo .	/Y>KC[
ff:saldo :	8EDLFp
ff:saldo a	]C9K8N
ff:saldo anterior	AJGNNf
ff:saldo finale	GGLNLa
ff:saldo ¤	@BIJMd
ff:salle des	EKAL@h
ff:salvo que	:@TB@W
ff:same .	J@AOId
ff:same account	HMDMFa
ff:same as	HMGOJa
ff:same day	bGUIU;
ff:same term	KM;LMf
ff:samedi {x}	EGGMaF
ff:samen ¤	<AGJ9m
ff:samstag {x}	a]=]>6
ff:sans autre	jGDCI9
ff:sans frai	A=FIaI
ff:sans nouvell	@a=hTC
ff:sans objet	:FELKj
ff:sat {x}	0@:_Fa
ff:saturday {x}	<YOa9L
ff:save ¤	O@DMKb
ff:say so	>[IL<Y
ff:scade il	L<6LaQ
ff:scade {x}	?GFNCk
ff:scadenza :	<G@MDo
ff:scadenza il	IGaMGF
ff:scadenza {x}	a03F>X
ff:scaduta il	DHGMHe
ff:schedul for	>JHNJf
ff:school {x}	AL?NDi
ff:schrijven we	FKc<=I
ff:schätzen wir	?N<AgD
ff:scusiamo per	@MaNLY
ff:se cargará	?D;HIl
ff:se entiende	<ENa>R
ff:se ha	CJbHHE
ff:se invece	=THY<V
ff:se le	b;HD<S
ff:se lo	3EIA4h
ff:se non	)WO3WS
ff:se paga	[[9L^5
ff:se poursuit	KM@LNc
ff:se procederá	[@BDES
ff:se prorroga	CAb@@H
ff:se queda	Z=_E6B
ff:se renouvelle	BD=HYa
ff:se renueva	:a_>?9
ff:se termine	AP1H=i
ff:seat #	5G9DUT
ff:sech wochen	;D_ITI
ff:second half	S=FGAT
ff:second payment	qENNJ2
ff:see the	[KSK1Q
ff:see you	?8GCMd
ff:sehr geehrte	GH@KBf
ff:sehr geehrter	@H?KFi
ff:sein .	^C[JW:
ff:seis mese	7CUWOL
ff:seit {x}	BFBH>j
ff:selbst .	TB>BaM
ff:sell you	HKBMKd
ff:send a	5DXGaI
ff:send it	TWGI;S
ff:send the	T<O>5_
ff:send us	[Z9HSH
ff:send you	[LbNH<
ff:senza tacito	KJhLE5
ff:sepa lastschrift	=hCMH5
ff:sepa mandat	XU8F>I
ff:sera prélevé	KKbLLA
ff:sera reconduit	IJ?HGe
ff:service due	HM>MHj
ff:service {x}	MHIL>]
ff:set up	h:RMEG
ff:settl .	VO@MIV
ff:sgd #	EI?NGc
ff:shall be	RCEY>S
ff:shop .	UJcHH?
ff:should be	/DBK;w
ff:show this	9GBKHh
ff:si intende	^ENA>I
ff:si no	XYMgI.
ff:si rinnova	=DdGCI
ff:si se	UBA@SS
ff:si su	KKBLDa
ff:si te	<GMd=@
ff:si vous	HJY<ZG
ff:si ya	TWMA=N
ff:sich der	LGV_>0
ff:sich nicht	FKS<]L
ff:sich um	ARO:?X
ff:sichtbar hinter	EKdBJC
ff:sie #	;@i;7O
ff:sie bis	7CNbUC
ff:sie bitte	0_N?a?
ff:sie brauchen	2d[C5M
ff:sie das	>ALZAY
ff:sie den	f>SJ3G
ff:sie die	Z8QAYM
ff:sie es	ZFaJ;A
ff:sie für	]@AXEY
ff:sie haben	8QSA@W
ff:sie im	GFSK=_
ff:sie ist	LLAMEe
ff:sie können	>F1H7o
ff:sie müssen	RZC>EY
ff:sie nicht	#_VIdB
ff:sie sich	UFP@VL
ff:sie sind	>E:VEf
ff:sie uns	S>SC]D
ff:siempre .	=BYCDZ
ff:sig .	>F8J=m
ff:sig ra	VC@J=X
ff:sign .	,GZIbO
ff:sign :	aF<HMM
ff:sign before	KNBNcA
ff:sign by	;E9KaY
ff:sign up	:HGJAd
ff:sin costo	CH:GAi
ff:sin interes	DN9KEi
ff:sin otro	ED?AWZ
ff:since {x}	TWOH5N
ff:sind #	GL9E:h
ff:sind .	MJ<J;d
ff:sind noch	MOaMMC
ff:single person	AF=MMi
ff:site monday	bOPOP?
ff:six mois	;VLTUI
ff:six month	?KTZTG
ff:slip below	PNaOMA
ff:slot .	UM>O<b
ff:smt .	EN>NNg
ff:so .	KGK[?Q
ff:so don't	a]?KCD
ff:so it	>LSNLU
ff:so no	EG:K;h
ff:so on	iHJNH=
ff:so please	p5UKZ-
ff:so that	5@ZFaO
ff:so there's	::dK>U
ff:so we	;G_BBL
ff:so you	7^cJ?@
ff:so you're	:^EOKS
ff:so your	aF9J]O
ff:social .	aMHKCJ
ff:sofern er	LJjHH3
ff:soit jusqu'au	JMINJa
ff:solde #	6ACJJs
ff:solo .	PAo?;1
ff:sonst läuft	DJQXZ3
ff:soon .	6BfF<Z
ff:sorgen sie	ZW@JCN
ff:sorry !	5AUa7_
ff:sorry for	8a<IYK
ff:sorry to	;IgKHH
ff:sort code	iH@J@;
ff:sort it	[EBM>M
ff:spese di	AI@LAp
ff:spring term	UI?MMQ
ff:spätesten am	=GAKCg
ff:spätesten {x}	AI8H^R
ff:sr .	Q?IB6a
ff:sra .	,PLE5i
ff:st .	5DAG?p
ff:st of	cAaNN=
ff:staat klaar	IIEL:g
ff:stand order	WaLMH;
ff:start on	aL0KBb
ff:statt #	@JHF?d
ff:statu :	6HAL;m
ff:stay at	CJ?LCi
ff:stay on	7TeJNI
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	RNbWA?
ff:std .	<K>NIl
ff:steht .	FLDJaE
ff:stellen sie	MM^Na:
ff:steuer #	EM9LHf
ff:still to	>MGNNf
ff:stop it	>X:]EN
ff:stop on	BB4G>n
ff:stop using	KNINHa
ff:stop work	ZBa=>C
ff:straight away	7BZMXT
ff:su abono	HHDKc@
ff:su cuenta	QaB@<I
ff:su dni	JGDDaB
ff:su favor	IJ?MCh
ff:su tarjeta	B:DZOX
ff:su vencimiento	=[;KGU
ff:sua posizione	HE@NCg
ff:subject :	=I?I,w
ff:subject to	aHYMN:
ff:sufficient balance	Ye9MG9
ff:suivant :	>IU[CK
ff:sul conto	Yi2;87
ff:sulla carta	@F[U8Q
ff:sum insur	?KTLLT
ff:sum of	KO=OOe
ff:summe #	:HNNNf
ff:suo credito	KLHNKa
ff:sur la	M^8GYD
ff:sur le	PW8BGY
ff:sur les	@YW[@D
ff:sur votre	5_7BR]
ff:surcharge ¤	BMHNLe
ff:switch off	HHaMCL
ff:t #	VK?MIT
ff:t .	KERI1[
ff:tacite #	IH1ELn
ff:tacito rinnovo	@OoHC2
ff:tag frau	EJ?MFg
ff:take it	0^OaR=
ff:take the	VIaW8H
ff:take you	[V?MLO
ff:take your	XAXM^=
ff:taken from	TI;NKb
ff:talk to	GMdME=
ff:tard .	CKAKaI
ff:tard le	[>G<2_
ff:tardar el	/a3D>Z
ff:tarjeta .	YBV]E8
ff:tarjeta :	?^_NKB
ff:tax #	DM;OMj
ff:tax deduct	BN@ONi
ff:te bellen	k>IJK:
ff:te betalen	0Z4GD^
ff:te doen	8PKTBZ
ff:te lo	W]5E;R
ff:te maken	<bCGY?
ff:te veel	JG:G>i
ff:te voldoen	7;HMMq
ff:te zijn	;TB@[O
ff:tea .	hHHL3J
ff:tear up	0NJOMp
ff:tegen {x}	<G3AQc
ff:tell the	4WgR9C
ff:tell us	#aRDFX
ff:tell you	HGWNa?
ff:tempo indeterminato	EL@JJb
ff:ten laste	@J?MFg
ff:ten minut	SOWK?M
ff:ten work	=KWNPP
ff:term #	6B1JEy
ff:term .	6^>IcQ
ff:term :	eXEMJ=
ff:term begin	XN=LHa
ff:term {x}	RC7I=^
ff:termijn van	JI=JFg
ff:termine :	GM?Mf=
ff:termine di	@KVLJ[
ff:termine le	AP1H=i
ff:termine per	EGaJJI
ff:terug .	<WQ8A[
ff:tevreden ?	KM?Kd=
ff:textform gekündigt	KLCKKa
ff:th instalment	mGKON8
ff:than #	aEXEU?
ff:than {x}	EKLD/_
ff:thank for	?DVGaS
ff:thank you	RB<?]P
ff:that .	F@m?:>
ff:that date	dI^F[)
ff:that day	d=_PJ*
ff:that is	/a8LWT
ff:that it	aGF7Aa
ff:that it's	AMCb9T
ff:that the	6]=aM^
ff:that time	KM:MDl
ff:that was	AK?NLl
ff:that we	[^5C4X
ff:that you	4GDVbP
ff:that you're	;MLl;0
ff:that your	7Di<a5
ff:that ¤	aI6LJa
ff:that's ¤	@NHO@j
ff:the #	P:aR8I
ff:the above	;HLMJh
ff:the account	[kDH@/
ff:the agreement	J^YKI@
ff:the amount	=MWNJV
ff:the back	iHXH8A
ff:the balance	mJZK@6
ff:the bank	Ma9FXL
ff:the bar	]H[FV4
ff:the big	JL?M[L
ff:the bill	R9PGBX
ff:the bin	9L=M]T
ff:the board	QI>LST
ff:the boiler	>M[?WE
ff:the book	eI5Jb6
ff:the bowl	=LBLHh
ff:the box	MZA[:P
ff:the branch	?FVLEU
ff:the card	=^:XRX
ff:the charge	jJALE=
ff:the claim	AJEL8l
ff:the committee	MFM@gD
ff:the company	>KGKaY
ff:the cost	;:IMIm
ff:the council	4FZJ<a
ff:the counter	W[8KXJ
ff:the country	BHaD@N
ff:the course	aL5L4_
ff:the date	NDaM>P
ff:the day	JB_D.W
ff:the deposit	dLCJ>L
ff:the desk	CAbF=S
ff:the door	@GJBZR
ff:the driver	;L>N[Q
ff:the enclos	K@PK.f
ff:the end	9FTQ6_
ff:the file	L]ZMH=
ff:the first	];YE,H
ff:the flower	HMFK=b
ff:the form	0HbCSa
ff:the fridge	=KCN>h
ff:the front	MXaT:5
ff:the full	XA?AOX
ff:the hall	7_8AaD
ff:the hear	CMHOJb
ff:the holder	JMgMI:
ff:the house	UGRH;W
ff:the keys	?LZL7T
ff:the landlord	<LFJ=c
ff:the last	nBFW08
ff:the latest	9M;LX[
ff:the lease	?EhH=?
ff:the licence	aKUI5L
ff:the list	;X;>^W
ff:the lot	7L@N]P
ff:the matter	aN<JVJ
ff:the name	^BP6:Q
ff:the new	"QFaDb
ff:the next	UaY]D4
ff:the night	_F?M@K
ff:the notice	ZJaOK>
ff:the number	:aYJ;P
ff:the office	1Aa?U[
ff:the old	ZFKG%^
ff:the one	eD<H7E
ff:the original	GNDODh
ff:the other	MHaM=D
ff:the pack	>LPOIb
ff:the payment	CIGNFf
ff:the plan	BEMEDa
ff:the policy	kJ?HF:
ff:the post	:FDLOf
ff:the price	9D5>Wb
ff:the public	8KfB6C
ff:the register	?NTOKb
ff:the remain	PNE[^>
ff:the reminder	>M_MEQ
ff:the rest	e:NH>E
ff:the right	bB3IAV
ff:the road	JJcMK>
ff:the roof	GN?MSa
ff:the school	aOHOW>
ff:the second	W;AK<W
ff:the secretary	>JUKOS
ff:the slip	QKcL?D
ff:the spring	RK?L[G
ff:the summer	SLdU:>
ff:the tax	cB>MCG
ff:the term	ELDKBc
ff:the test	cBaN?:
ff:the two	?N_NIN
ff:the unit	=KV]b7
ff:the van	EKLGEa
ff:the vehicle	FJaMFL
ff:the wait	_EfL)?
ff:the way	EK@MBf
ff:the whole	VEBeJC
ff:the year	HB5e6_
ff:the {x}	f_DG69
ff:the ¤	.C=LkB
ff:them .	(Eh[1M
ff:then .	X>k;:9
ff:then and	aFKG=O
ff:then on	ME=j4J
ff:then the	YIYa>:
ff:then you	CXaLMA
ff:there .	?[PMGR
ff:there are	PETH@T
ff:there is	3@HTOb
ff:there'll be	@J>LEk
ff:there's a	=VjD5D
ff:there's no	B>RA^L
ff:there's noth	3.[HRc
ff:they are	[FE[9W
ff:thing .	1]1HAm
ff:thing we	<G>NaN
ff:this card	P?dH;?
ff:this certificate	<HKH=m
ff:this is	?2OBRb
ff:this letter	UA8BQ_
ff:this one	TZOG>H
ff:this plan	XA^WE<
ff:this policy	KBaMMF
ff:this the	aNR^G6
ff:this time	9H=GUX
ff:this up	7@ANOp
ff:this week	IN>LBf
ff:those who	^HBH;O
ff:three month	LNfMIA
ff:three year	EL7JAp
ff:through the	@G?L_N
ff:through {x}	HY&ZOS
ff:thu {x}	BG:Ij<
ff:thursday {x}	SG7JLa
ff:ticket .	:NOAXN
ff:tien que	CPNJ?_
ff:tiene que	#WF>Qa
ff:till #	DN>OHh
ff:till {x}	JGNJ4b
ff:time .	NJE:6l
ff:time :	>F@Hl6
ff:time on	=^;aAB
ff:to #	N9VRPM
ff:to :	>JBLKr
ff:to a	o?ED:D
ff:to account	8^IOGU
ff:to all	7H;[5d
ff:to and	NW8J;_
ff:to any	eAdLC/
ff:to avoid	]dEHG1
ff:to be	?6OL]P
ff:to book	>F:LfC
ff:to cancel	4ma>])
ff:to claim	BMHNCi
ff:to come	<KfM?O
ff:to continue	@YuHJ#
ff:to do	+WCA1k
ff:to drive	KJkMF6
ff:to extend	LMeNL=
ff:to get	MYXE?I
ff:to go	%Ua:0e
ff:to have	S@[XQ@
ff:to keep	8?}E?1
ff:to leave	EKkNJ;
ff:to look	9aaM?L
ff:to make	4KXNI[
ff:to mobil	IJBOKe
ff:to month	7aIR=[
ff:to mr	LG9L7m
ff:to our	3I^@YX
ff:to pay	Ab+W2Z
ff:to put	HMgNL<
ff:to renew	FJsLH,
ff:to say	DKSa;F
ff:to see	=@bJ>L
ff:to sign	:FZBb?
ff:to site	bOPOP?
ff:to stay	AWqLD.
ff:to stop	9aXGAE
ff:to tell	DAaK_:
ff:to the	^2>2^R
ff:to this	CM9a:j
ff:to us	EAcH>M
ff:to use	@LVNEQ
ff:to you	>;OFOb
ff:to your	R:2W/h
ff:to {x}	R>5A>n
ff:to ¤	Z>NFYF
ff:toch liever	>[R@DN
ff:todo el	FHBL;k
ff:together with	B_5MHd
ff:top #	9H<K9u
ff:top up	cBMLEC
ff:tot #	Q93@,p
ff:tot de	9JZXBS
ff:tot eind	LMINCc
ff:tot en	Q]3B4X
ff:tot {x}	>P>^WM
ff:totaal ¤	7EILLm
ff:total #	E53I8y
ff:total :	GKJONa
ff:total a	?KLOMc
ff:total amount	eEaMJ:
ff:total charg	DKAMGk
ff:total chf	LH?NMg
ff:total due	bMDN>E
ff:total now	;@ONMi
ff:total ttc	iB9NM9
ff:total ¤	c^0F*@
ff:totale #	J@6LIc
ff:totale ¤	?KDNKi
ff:tous les	LLJNGa
ff:tout moment	BX8X=a
ff:tout seul	U?cE>A
ff:train on	PHEL>X
ff:transfer the	9B?OIk
ff:transferable .	KLfNJ<
ff:transferencia .	dV>LJ;
ff:tre mesi	DE?C=j
ff:tres años	Ua6@UP
ff:tres mese	aE>LZG
ff:troi ans	=F^Ba@
ff:try again	WS@MLH
ff:très vite	=UT>7]
ff:trésor public	gE@IE@
ff:ttc #	h?3MLA
ff:tu tarjeta	;DiE@@
ff:tu veux	?D8F=o
ff:tues {x}	KOHOHa
ff:tun .	?_8DK]
ff:turn up	>J:L[Y
ff:two days	^C@K=W
ff:two month	<JbKIG
ff:two week	CI4KCr
ff:u #	HKHL8k
ff:u .	<GOA;e
ff:u aan	MKVE=a
ff:u dan	@E[Fe4
ff:u dat	I=S>YP
ff:u de	A<aTQC
ff:u doen	EGFMEd
ff:u een	AZAA<^
ff:u er	AIQ^a1
ff:u hebt	JF6HeT
ff:u heeft	IKDLJa
ff:u het	Y;jG6>
ff:u hoeft	@VB4(h
ff:u krijgt	8LaXLA
ff:u kunt	UFJEaA
ff:u niet	aW9]P<
ff:u nog	CGTa@;
ff:u ontvangt	JK<NJh
ff:u voor	W_KF;=
ff:u wel	XC9JIV
ff:uhr .	Ua7CUH
ff:uhr im	SYCKf6
ff:uit de	CB7D:n
ff:uiterlijk {x}	EUXB6X
ff:ultimo giorno	H=6C?p
ff:um #	XUUY[3
ff:um ein	?FV4BW
ff:un abbraccio	UM/ZOL
ff:un abrazo	5SHa;_
ff:un altro	CGdL9F
ff:un an	;J@R0g
ff:un anno	VTSXO6
ff:un año	;PaJJL
ff:un mes	^La99A
ff:un mois	[7N97[
ff:un nouveau	?Ip<97
ff:un saludo	RZ/5E^
ff:unbestimmte zeit	APCa>O
ff:und am	?E>]>Z
ff:und danach	6W1E?i
ff:und die	YI<W5^
ff:und wird	@HCKKg
ff:und {x}	IMAMf<
ff:under the	aFLMZ<
ff:une fois	NHX@ZF
ff:unit #	WK=I8]
ff:unles we	?GCFaH
ff:unles you	;BdBAE
ff:unpaid .	DHJNKe
ff:uns bis	;GGBCe
ff:until #	CITMe=
ff:until :	FIBLFh
ff:until you	DFgHGA
ff:until {x}	Pa8DKW
ff:up .	8>KBCi
ff:up by	_=HKAQ
ff:up for	9J<U[U
ff:up from	ELDNFb
ff:up front	>FaKFG
ff:up on	,^8KU]
ff:up the	GJAIBh
ff:up until	<H@M<n
ff:uren #	GN?OKg
ff:us .	B8[?@[
ff:us a	hX<IX>
ff:us and	T^?KXI
ff:us before	WNaNN>
ff:us by	7dMCDV
ff:us for	ILbC[<
ff:us have	=FaM@I
ff:us in	=]8YGa
ff:us know	8@dDUO
ff:us on	YD]M@A
ff:us that	FLCOMd
ff:us to	NaVG7F
ff:us ¤	G>aLAE
ff:usd #	NMZLZ?
ff:use the	oC5EXC
ff:use your	gIIOK;
ff:used #	F?HMLf
ff:using your	KNELJb
ff:usted .	F@MC[P
ff:usual .	7LIOIm
ff:uw contract	@YGLD]
ff:uw nieuwe	X=NH[S
ff:uw reken	DbSKAF
ff:v .	cE?H9I
ff:valable jusqu'au	KLEMHd
ff:valid to	HJ9JJh
ff:valid until	XEMH:S
ff:valido fino	JJ<JAm
ff:value ¤	bJ?JLC
ff:van #	U.W@ZI
ff:van de	<VKW[F
ff:van het	7BCS/j
ff:van je	EF>F4n
ff:van ons	:Ca99S
ff:van tevoren	HWJF=Y
ff:van uw	Oa3F]D
ff:van {x}	27FdGW
ff:van ¤	>>HB;l
ff:vanaf #	7B7I-w
ff:variable rate	DMdMF?
ff:vast .	:IOU^;
ff:vencimiento :	a=:MFM
ff:vencimiento {x}	Z85I>a
ff:venerdì {x}	6DKWUR
ff:verbrauch #	?KEMIg
ff:verlengd .	ZBfJB=
ff:verlängert .	QGKQ@W
ff:verlängert sich	>L_S9H
ff:verlängerung #	JL5^F_
ff:vers le	[QEF@G
ff:versement #	a@LMNH
ff:vertrag endet	JKdGGD
ff:via dei	GLJMBd
ff:via roma	:>=FaG
ff:vielen dank	Q@FIDa
ff:vier wochen	:H]<=Q
ff:visit {x}	VH:JUN
ff:voldoen ¤	:AMNOi
ff:vom {x}	2Y*Z3m
ff:von #	/>VJ(l
ff:von ihnen	7eI];A
ff:von ihrem	;eDMJA
ff:von selbst	?EM<QW
ff:voor de	6PPERW
ff:voor een	<^Z=[6
ff:voor het	?JBDOb
ff:voor u	<RWU8Q
ff:voor uw	QaSK?>
ff:voor {x}	G/3FMn
ff:vor .	gL?>QB
ff:vor ablauf	EEaECJ
ff:vorauszahlungen #	@H<LGo
ff:vorher .	GMXKa<
ff:votre abonnement	MJbKKE
ff:votre assurance	;_9MGU
ff:votre carte	M6OE@[
ff:votre charge	6_VIDA
ff:votre compte	8f7CJZ
ff:votre contrat	VO4B=e
ff:votre demande	a::BD[
ff:votre facture	MJEODa
ff:votre ligne	SG=HD]
ff:vous .	]D7FGU
ff:vous avez	NBc<6Q
ff:vous convient	?CaJAQ
ff:vous metton	JIKOLa
ff:vous n'avez	MPT>4Q
ff:vous ne	9OZ>XG
ff:vous pouvez	9PB>dJ
ff:vous préférez	_O?FFF
ff:vous sera	UWF46Z
ff:vous souhaitez	K>CLSb
ff:vous êtes	9OYa@B
ff:vriendelijke groet	C^QW?F
ff:vrijdag {x}	DL7Y9a
ff:vto .	V@7IFX
ff:vóór {x}	DL73<m
ff:wait .	:G3DDp
ff:wait list	WCnJ%?
ff:want it	c9KIBE
ff:want to	2[hG8A
ff:was a	<@HMFf
ff:was due	BJENLf
ff:wat moet	CEFMDe
ff:water ¤	?K<MFt
ff:way .	GLHM>c
ff:we also	UaWMK:
ff:we are	IYS?6T
ff:we can	WS'V.c
ff:we can't	ICbaC9
ff:we do	OaaLD6
ff:we don't	NCTX[;
ff:we had	EJBIFg
ff:we have	Y;AEVQ
ff:we haven't	YM;KB_
ff:we hear	]@@Ve2
ff:we hold	6GVLFd
ff:we hope	;MSa>a
ff:we may	^Hi?88
ff:we must	8IXMD_
ff:we need	4WUFYJ
ff:we pay	BIFOIf
ff:we shall	SKSa?@
ff:we will	^V1C3j
ff:we won't	G>Q@?Y
ff:we would	=LILF_
ff:we'll charge	A[@UGZ
ff:we'll put	?Kc=:K
ff:we'll send	4CDECj
ff:we'll take	TERj4:
ff:website .	iBAKR?
ff:wed {x}	BE=L9p
ff:week .	EGRG5a
ff:week before	UI]H8J
ff:week notice	GJ:J_U
ff:weekend .	bBDK?M
ff:weer een	aJU_:;
ff:weiter .	HB;f<R
ff:weiter jahr	?BYYAB
ff:weiter und	@LaE@I
ff:weken na	^HGJ@S
ff:well .	T@SKA[
ff:well done	7KAGaO
ff:werden .	GX5DDd
ff:werden sie	a;/?>V
ff:what you	;T;X[V
ff:what you'd	IHELEa
ff:whatever is	COhBB<
ff:when it	SJAL;b
ff:when you	?<8GbS
ff:which is	@MVGBa
ff:who has	PK>[D[
ff:wie gewohnt	BG;MBk
ff:wij de	WEIZP:
ff:wij een	FLENEf
ff:wij niet	NHO]8E
ff:wil je	=AXEHU
ff:will be	VGL=VK
ff:will call	QL@NHb
ff:will collect	Ja@MKU
ff:will come	:KYJ4U
ff:will have	QJaLBE
ff:will leave	A?YLFa
ff:will not	^AiC;7
ff:will reach	HHGNLb
ff:will renew	NH*KMv
ff:will ring	]KSJ8M
ff:will show	CHLMIb
ff:will still	^MaH<@
ff:wilt u	@7IFU^
ff:wir .	?J=@V^
ff:wir am	:JY?YM
ff:wir auf	OGbHY;
ff:wir bitten	EKEFJa
ff:wir das	VJgE<6
ff:wir den	[<MP6L
ff:wir ihnen	@YaSEA
ff:wir nicht	@VL^:O
ff:wird .	I@Q>@Y
ff:wird am	BGCKBi
ff:wird der	=J]Ib<
ff:wird nicht	HD^:AM
ff:wish to	FEgJ;J
ff:with #	DKGGHa
ff:with any	EK6IAl
ff:with fine	bNDNGB
ff:with it	CN]^K=
ff:with kind	MKIL@a
ff:with me	YKTKY>
ff:with our	;LEMGj
ff:with thank	O=CJ5a
ff:with the	9?HAQg
ff:with this	aDDCa?
ff:with two	FM_I@K
ff:with us	4S?TGe
ff:with you	7FVMGe
ff:with your	CNW?"Z
ff:within #	;>?T5t
ff:without any	JN=NLe
ff:without further	^L]LG;
ff:without it	DJWJd0
ff:wo {x}	HK>J4q
ff:wochen .	=JL@YT
ff:wochen frist	LOaHED
ff:won't be	]DN9?V
ff:won't open	CNjGI6
ff:work .	.EGF:m
ff:work day	9cRMIC
ff:would be	@MWIIT
ff:write to	^E^JC?
ff:written notice	>ILH[X
ff:während der	HJDM?g
ff:x #	GC*IEo
ff:x ray	GJKOHc
ff:x ¤	/E:L_R
ff:y #	RIAKAa
ff:y a	DNJ>TZ
ff:y el	G9[<%c
ff:y le	DF;CKb
ff:y los	W?XG<L
ff:y no	V71bGU
ff:y se	W:CC=a
ff:y si	@S(eZ;
ff:y {x}	_K@Z=A
ff:ya no	UZIL<K
ff:year #	BK?GAj
ff:year .	B[Rb(I
ff:year :	E=FFaO
ff:year and	SA;Y:b
ff:year fixed	KICKKe
ff:year old	JKbI]7
ff:year on	AKCFFe
ff:year to	<GdTZ7
ff:year ¤	PIAJAd
ff:you #	VCZJ@M
ff:you .	@QZ@DT
ff:you ?	]aaA81
ff:you agree	GF>B^R
ff:you and	=J/J@w
ff:you are	BaPW/Q
ff:you asked	BI7MCo
ff:you book	?CJNIh
ff:you by	Q@JCaM
ff:you can	@_J;_J
ff:you can't	W<XFRF
ff:you cancel	JGGEHa
ff:you come	CL6LSa
ff:you don't	4N^YAR
ff:you for	@L@=W^
ff:you get	8H>HTn
ff:you go	5?EJAi
ff:you had	5X7K]N
ff:you have	Da7=Ic
ff:you haven't	[GBM]>
ff:you in	E@@CV]
ff:you like	GV7;;e
ff:you must	S>KL:^
ff:you need	42VRP_
ff:you needn't	0J4KAs
ff:you now	FMEOIf
ff:you on	1@HFVb
ff:you owe	E8;[>l
ff:you paid	^DaEV5
ff:you pay	0Uaa[=
ff:you say	INeCZ<
ff:you sign	0G]K:X
ff:you so	aBZNM>
ff:you tell	C?FJCa
ff:you the	aDKJ[?
ff:you think	H>JHYV
ff:you to	,VXEIT
ff:you used	9J7JBp
ff:you wait	=GWLDV
ff:you want	R97E3q
ff:you were	DHFGaF
ff:you will	OF]H9H
ff:you wish	JMUM>Z
ff:you won't	YGS>>T
ff:you would	?XSMMO
ff:you ¤	:EBMIl
ff:you'd be	=HPH;[
ff:you'd have	5HiUV-
ff:you'd like	<UaKCE
ff:you'd rather	3QIFaS
ff:you'll be	?ECOcC
ff:you'll get	;LWMIU
ff:you'll need	JOfNW4
ff:you're a	ENUM?Y
ff:you're in	HODaBE
ff:you're on	S>aI:O
ff:you've done	JN=MIf
ff:you've paid	aM8MBb
ff:your #	^KNJ;R
ff:your .	NY<J;V
ff:your account	LA[F9U
ff:your badge	IMkNJ6
ff:your balance	?D_MKI
ff:your bank	']HJ@f
ff:your bill	LICM_@
ff:your car	=LZHWP
ff:your card	ZCL7QL
ff:your check	fGTJ>;
ff:your child's	fIGOA@
ff:your contract	D?>LU^
ff:your cover	aIkA?2
ff:your deposit	DNUL7a
ff:your doctor	GKbLBI
ff:your file	HK6JJm
ff:your first	;J9L_Q
ff:your health	YD?KAW
ff:your id	JLfM@@
ff:your last	DLN[=S
ff:your licence	fH8A[7
ff:your membership	4CL_7Y
ff:your mind	Z<MIDP
ff:your money	8GaJ@^
ff:your name	=I>FgD
ff:your new	RV:NA^
ff:your number	ZDOK?T
ff:your old	DMrI>.
ff:your passport	>GVJ^F
ff:your payment	B<JKCi
ff:your plan	9YOWTI
ff:your policy	f=>ARX
ff:your receipt	CKLJ;_
ff:your record	@JGN[Q
ff:your saving	;LJMT]
ff:your share	@H@NMl
ff:your sincerely	BbHTZ>
ff:your subscription	UJ@NOS
ff:your tenancy	?M<WWZ
ff:your ticket	BH3E_O
ff:your to	XK?LIW
ff:your visa	<EbUE@
ff:your ¤	XI9LaG
ff:zahlbar bis	W>YGBJ
ff:zahlen #	8@GKEm
ff:zahlen sie	R2REJU
ff:zelf een	FLUJ<W
ff:zelf niet	?bJNJ@
ff:zes maanden	QFPW8P
ff:zes weken	]FAH>Y
ff:ziekenfond #	@J?MFg
ff:zijn .	H>4B^R
ff:zorgt u	aS]LT/
ff:zu .	dFNG7C
ff:zu zahlen	-X5CUa
ff:zu überweisen	PcEKG6
ff:zum ende	>JVZ?I
ff:zum {x}	TJ3Q*f
ff:zurück .	VF6L>d
ff:zwei wochen	9C2H>s
ff:{x} !	3EgMRE
ff:{x} #	tW-F<A
ff:{x} .	VQ0EeS
ff:{x} :	WU3ZKK
ff:{x} ;	KT?7iG
ff:{x} ?	B36H[a
ff:{x} a	*eY<NI
ff:{x} al	8V"P5r
ff:{x} all	DL_F7O
ff:{x} an	9@ISZK
ff:{x} and	=VSBJZ
ff:{x} aprè	aE;H@P
ff:{x} are	6L=OFq
ff:{x} as	4MbH:O
ff:{x} ash	LOMOAa
ff:{x} at	U?*DDo
ff:{x} au	LVL>EU
ff:{x} auf	2:<KEv
ff:{x} balance	HN?NMf
ff:{x} bei	@HHHR[
ff:{x} bij	VFQG<Y
ff:{x} bis	1RQaGI
ff:{x} bleibt	W_JJI<
ff:{x} bring	^IBI<Q
ff:{x} british	eaOJI1
ff:{x} but	DMKOEb
ff:{x} cash	?GJNDi
ff:{x} chf	<9VaCL
ff:{x} con	M;EFPa
ff:{x} de	LE5][O
ff:{x} e	aB&4Oa
ff:{x} en	a+9AYT
ff:{x} et	Gc5YEL
ff:{x} for	6ZaA_=
ff:{x} free	8DcHU?
ff:{x} from	?KWN=g
ff:{x} geschlossen	_LEZ?C
ff:{x} has	DNKMMc
ff:{x} home	=GEAcA
ff:{x} if	<ZCEaR
ff:{x} il	B@a^BB
ff:{x} im	6Q3LQe
ff:{x} in	N@E?PZ
ff:{x} insurance	=ILNLe
ff:{x} is	.FGEVe
ff:{x} ist	;ZDJ=_
ff:{x} it	ALcLHL
ff:{x} je	_K>H=W
ff:{x} la	KSbWA>
ff:{x} late	9FHKEj
ff:{x} le	Q@]IBN
ff:{x} mit	GLWM>W
ff:{x} mon	IZIM?U
ff:{x} no	1>6H1~
ff:{x} nur	?F6a8Q
ff:{x} o	AI7MEl
ff:{x} ohne	fF?MKQ
ff:{x} om	[I@H<Z
ff:{x} on	FEhMW9
ff:{x} op	?K>L=j
ff:{x} or	??%FKo
ff:{x} ore	ZSOS0H
ff:{x} paid	=NJOMg
ff:{x} para	bDHNIE
ff:{x} payment	8HJMIo
ff:{x} please	MF=J.i
ff:{x} por	G48G>g
ff:{x} pour	aF;J;Q
ff:{x} r	/b@L8N
ff:{x} rent	;DKLJk
ff:{x} report	LOKO>f
ff:{x} sans	_IY?=I
ff:{x} se	Y=OF?Q
ff:{x} si	>BhJ>@
ff:{x} sin	ED?IBf
ff:{x} so	%QUESZ
ff:{x} t	O<CY7[
ff:{x} thank	MNEO;f
ff:{x} the	aD8GWH
ff:{x} through	IU<H;[
ff:{x} to	_]3?2T
ff:{x} tot	FH5a:Z
ff:{x} u	T>VJ?V
ff:{x} um	bW@Id/
ff:{x} und	F?)SSa
ff:{x} unterschrieben	^J?NMV
ff:{x} until	@LANZS
ff:{x} van	BLGI6l
ff:{x} von	:GLZa6
ff:{x} was	QE>KaD
ff:{x} we	aH9LIZ
ff:{x} we'll	>I]KHL
ff:{x} weer	EK;XVM
ff:{x} whether	SHTM9T
ff:{x} wieder	>JG<aO
ff:{x} will	aEAI?M
ff:{x} with	kG6J?I
ff:{x} y	NLCN:_
ff:{x} you	QJjMI7
ff:{x} your	MKCLDd
ff:{x} {x}	%NnE"_
ff:{x} ¤	|V4GK*
ff:{x} à	dV;CX=
ff:{x} è	4eCKEH
ff:¤ .	=^a(UG
ff:¤ a	e:6JCV
ff:¤ al	?EH_;Q
ff:¤ am	dIENZ8
ff:¤ au	dLNH>M
ff:¤ en	>]CMGK
ff:¤ im	@NaLEG
ff:¤ iva	?BbH?I
ff:¤ jusqu'au	aNLOLC
ff:¤ le	Z@XKHH
ff:¤ offen	aDbNN>
ff:¤ par	6FaZM:
ff:¤ per	j<J[7.
ff:¤ pour	jKHNL?
ff:¤ que	:A?MHl
ff:¤ réglé	<LeMH@
ff:¤ se	aB7LJO
ff:¤ sera	KFaGAC
ff:¤ ttc	<HhCJA
ff:¤ {x}	YaaHF3
ff:ª .	>WYIDE
ff:ª rata	VV?HDI
ff:º {x}	Y^DLC4
ff:à #	KAA>aU
ff:à ce	E@;CGl
ff:à charge	NLEONa
ff:à compter	GLINMa
ff:à défaut	j@^X80
ff:à faire	.ULD;]
ff:à l'agence	>DaKFF
ff:à l'article	J[?IKZ
ff:à l'avance	a?LBZH
ff:à l'ordre	aJHKb6
ff:à la	V<^11Z
ff:à partir	aRJD;D
ff:à payer	7VW?QT
ff:à régler	X?<IEW
ff:à sa	aG>JGO
ff:à tout	BX8X=a
ff:à très	7TSW4[
ff:à vous	H>(8Om
ff:à ¤	KN?MMc
ff:è a	a9K_<B
ff:è automatico	?JeMGR
ff:è di	?Id77Z
ff:è dovuto	5<5Y4p
ff:è fissata	GXZNH>
ff:è in	La:K[A
ff:è stata	5HBIa]
ff:échéance :	>]ENDQ
ff:échéance {x}	[FBM?R
ff:último día	>EAKBg
ff:übertragbar .	ABb?CE
ff:überweisen .	Z?DKET
ff:überweisen sie	mAIDX2
first	OX"V6[
ka:after	J>nNF<
ka:already	FKDC=l
ka:amount	gD6A?W
ka:apply	C9b6UI
ka:before	JEl3FM
ka:bill	L<GXOT
ka:born	;EOJCe
ka:by	EJ@FCm
ka:cancel	V?RZ:L
ka:closed	e42E@a
ka:confirm	_GMF>L
ka:contract	W;aa0F
ka:cut	q9..XH
ka:dated	O=aK-R
ka:day	S=WJ=V
ka:debit	KrOF:A
ka:deliver	a:Q3:S
ka:discount	Z>W=*U
ka:dunning	t?C1AB
ka:ends	8JRETZ
ka:form	L9C;]T
ka:free	"8EEKu
ka:goeson	'LhYCK
ka:guarantee	Q9U>)W
ka:if	NAX@HX
ka:instalment	KTbJ=F
ka:insurance	LJ[Q2R
ka:leave	P/Dt7K
ka:money	[NJG9Z
ka:month	ASmL3G
ka:must	J5f@SJ
ka:new	FGfIDJ
ka:not	I8]WAZ
ka:notice	aMe3T6
ka:offer	KFT9RR
ka:owed	[QCC@U
ka:paid	D;AG:u
ka:pay	g8=>:^
ka:period	T4PXJL
ka:permit	9VOH)c
ka:please	[AB?WM
ka:premium	:OCR-o
ka:price	>KV>@a
ka:received	.1ZAAs
ka:refund	6ITRE_
ka:renew	%BiiJ;
ka:rent	E=LLHa
ka:send	?C=OUb
ka:starts	W6LXBP
ka:subscri	]GRf:=
ka:tell	7GZ[FS
ka:thanks	M8@?7l
ka:trial	4?b_U7
ka:unless	O?_WL<
ka:valid	78a4)a
ka:visit	;=UBFc
ka:want	O>M[EM
ka:week	0EU8?m
ka:within	M69ZJY
ka:year	JIVY@P
kaa:after if	[BU?ND
kaa:after lateby	MI^7TG
kaa:after money	OBZHa@
kaa:after month	=MaJaH
kaa:after not	UMic:*
kaa:after renew	FK]O<C
kaa:after we	TU+BbO
kaa:after year	CL<W?f
kaa:after you	CQV:BU
kaa:already day	?Y]KFC
kaa:already if	Ka<H?[
kaa:already month	8B_a2B
kaa:already you	D[FE3^
kaa:amount owed	dLSNM:
kaa:amount you	Q6DH@c
kaa:apply you	VFV>KL
kaa:before cancel	NN]KM@
kaa:before if	XJWF@I
kaa:before money	8@W:YT
kaa:before month	9Hc9;M
kaa:before new	aJFWT>
kaa:before not	@HaHHM
kaa:before tell	8LV=>]
kaa:before we	aGF]7@
kaa:before year	@XGB5a
kaa:bill money	1Vb<]Q
kaa:bill not	<NDIJg
kaa:bill you	D?"ZeS
kaa:by day	@MOJH_
kaa:by from	@M[Q6Z
kaa:by lateby	BMBADj
kaa:by money	jGBL:B
kaa:by new	_M4LAT
kaa:by not	KKZT@L
kaa:by owed	JnYF75
kaa:by pay	9LILEj
kaa:by we	RG=J;a
kaa:by year	FNZM@T
kaa:by you	Q?URUE
kaa:can by	0Z27Wj
kaa:can cancel	6J>[ZS
kaa:can debit	^M[K@@
kaa:can not	RGaUAB
kaa:can pay	:N^MBN
kaa:can send	eMMJ:O
kaa:can we	5I2ReG
kaa:can you	7B[3Af
kaa:cancel before	?^UHLK
kaa:cancel by	EKU?KY
kaa:cancel can	GZ:VHP
kaa:cancel contract	BK<GLk
kaa:cancel day	AKqHM8
kaa:cancel lateby	EJi9I7
kaa:cancel month	GEN:IZ
kaa:cancel not	<ARZa=
kaa:cancel notice	ZZREF@
kaa:cancel we	hFW<L5
kaa:cancel you	_?'AFc
kaa:closed we	_A6BTH
kaa:contract cancel	[I:CIR
kaa:contract goeson	CJUa>H
kaa:contract if	KN>aJL
kaa:contract month	AEUM>a
kaa:contract renew	PL;cBB
kaa:cut we	eKKJJ?
kaa:cut you	OGWF:T
kaa:day after	QZ?HGa
kaa:day before	,GY;5b
kaa:day from	>MBMDk
kaa:day money	>LFLKg
kaa:day pay	aA^GG@
kaa:day year	DKXaE9
kaa:day you	3:jCUA
kaa:debit money	[k:R96
kaa:debit not	3Tg2]5
kaa:debit pay	O9BEEa
kaa:debit you	YhMF78
kaa:discount you	VI6IAb
kaa:dunning you	]KBH<P
kaa:ends dated	8KGKFh
kaa:ends if	UM=E@_
kaa:ends not	AJ?X[P
kaa:ends you	CQiU>?
kaa:from already	R[ML?O
kaa:from by	HK=NDj
kaa:from money	PA,G;k
kaa:from we	BHbLY:
kaa:from you	kUWP?5
kaa:goeson before	SYd>>3
kaa:goeson closed	?NEMBh
kaa:goeson money	@M][G@
kaa:goeson month	>TJ:A^
kaa:goeson not	GEjCBC
kaa:goeson you	G;Y]Y<
kaa:if already	nC8FY3
kaa:if apply	>MIBYV
kaa:if cancel	[K[LF<
kaa:if money	Ha;LFT
kaa:if not	OBYW9M
kaa:if paid	hMAKF8
kaa:if pay	>EH=ZS
kaa:if renew	3?aR9L
kaa:if tell	8AAAX^
kaa:if visit	JMSM:]
kaa:if want	SKfI<A
kaa:if we	.FlP3D
kaa:if you	S?bBV?
kaa:insurance by	8LA]J]
kaa:insurance cancel	rKC8H5
kaa:insurance ends	KMS?aM
kaa:insurance leave	aI[;D@
kaa:insurance money	@N?N]a
kaa:insurance pay	<CIMMg
kaa:insurance premium	=M[NJX
kaa:insurance renew	4M;p7?
kaa:insurance you	HYXA;J
kaa:itself money	BDO_?M
kaa:itself not	_LSML>
kaa:itself renew	CG]V@G
kaa:itself year	DCfBAL
kaa:itself you	<f9HGP
kaa:lateby day	T8P_PC
kaa:lateby money	7^XICH
kaa:lateby month	9Aa=GS
kaa:lateby tell	NIYE@S
kaa:lateby trial	DBeH?=
kaa:lateby year	RH>DRZ
kaa:lateby you	[EFaQ5
kaa:leave you	V=PNIO
kaa:money already	:ZW]@;
kaa:money before	[aLH?<
kaa:money by	hbVD[&
kaa:money closed	jFFIF8
kaa:money day	_K>NFG
kaa:money debit	aMF?CC
kaa:money from	XfV>;7
kaa:money if	kL@I>;
kaa:money month	@:aVBO
kaa:money new	h=a]@*
kaa:money not	F<7YN[
kaa:money owed	YO>CYH
kaa:money paid	"AHKI~
kaa:money pay	]BPK>J
kaa:money received	2FKNMn
kaa:money refund	8CaK@U
kaa:money subscri	>LZMKM
kaa:money tell	aaQA=7
kaa:money thanks	;MMONe
kaa:money we	F>^KBS
kaa:money week	0W2FT]
kaa:money year	TQ_V/9
kaa:money you	^eHS,9
kaa:month after	^Ta>=9
kaa:month before	-9m1DL
kaa:month by	UJZ<CM
kaa:month ends	dI6NFC
kaa:month if	BMjBD9
kaa:month money	0IT]1Q
kaa:month premium	@EGNNg
kaa:month price	AL^S>G
kaa:month rent	ZL[JK?
kaa:month we	BLDD?f
kaa:month you	=PjCF8
kaa:must by	FJ_K<K
kaa:must new	HNpLI0
kaa:must not	EKAE6k
kaa:must paid	cN8^C8
kaa:must tell	_G_?@<
kaa:must we	[EH<WE
kaa:must you	-DSCZU
kaa:new amount	@]DKFN
kaa:new day	:MDMCc
kaa:new debit	=YaIGD
kaa:new not	>K_FIH
kaa:new premium	7HIMLa
kaa:new starts	=L9JHk
kaa:new subscri	?KI[FW
kaa:new year	[EUa;<
kaa:new you	6Ha4aJ
kaa:not after	LJ=D@f
kaa:not already	JNaLDF
kaa:not apply	OA8A9f
kaa:not before	CEhX3@
kaa:not bill	:GOP^N
kaa:not cancel	CO_JQ@
kaa:not contract	NL:aFH
kaa:not cut	aMFJIQ
kaa:not day	dIXC9:
kaa:not debit	/AeY4J
kaa:not dunning	KH6?@a
kaa:not ends	YMVHa9
kaa:not from	@LIe8C
kaa:not goeson	L?sF-?
kaa:not if	J;cRHB
kaa:not insurance	@IwAD+
kaa:not itself	8IaERQ
kaa:not lateby	GLbAFD
kaa:not money	SD@a=O
kaa:not month	DIRN@X
kaa:not must	B88:b_
kaa:not new	PHaGS=
kaa:not notice	PM?IDa
kaa:not owed	KG<GS[
kaa:not paid	y=/C54
kaa:not pay	=J3SLf
kaa:not premium	rKEEJ0
kaa:not price	VKaBCE
kaa:not received	3HaCKM
kaa:not refund	?YW]<@
kaa:not renew	)OlFi)
kaa:not send	?>4aRa
kaa:not tell	TW]a0:
kaa:not valid	NMeHF<
kaa:not visit	MLbC7I
kaa:not want	KDS_?K
kaa:not we	iS?RAD
kaa:not you	?<B^]T
kaa:notice month	HJf<CA
kaa:owed by	RMIG<a
kaa:owed dated	YF9F4R
kaa:owed money	N?DJBZ
kaa:owed not	[LVK7H
kaa:owed we	BJKMGb
kaa:owed year	CF@Y<a
kaa:owed you	LCAL=f
kaa:paid before	UL9IF[
kaa:paid by	YDVH6K
kaa:paid money	fHFKBC
kaa:paid thanks	@NLNNa
kaa:paid you	BLFKJd
kaa:pay amount	cLGG>D
kaa:pay before	SIZJ@H
kaa:pay by	U>QG>T
kaa:pay can	>LFCV_
kaa:pay debit	XQ>IJO
kaa:pay from	ML>NHa
kaa:pay money	^APN3M
kaa:pay not	IHS=JY
kaa:pay received	EFLNMb
kaa:pay we	ZI:U:Q
kaa:pay within	9L@KGn
kaa:pay you	P@?HVV
kaa:period month	?LOJFY
kaa:permit debit	B?DLJf
kaa:please not	MZR@OH
kaa:please pay	jNCKA9
kaa:please tell	0JMDWg
kaa:please we	NJ>GCc
kaa:please you	JEbXP;
kaa:premium money	#;XHEq
kaa:premium not	[G<EDT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%:dW9N
kaa:received thanks	;MNOOe
kaa:refund money	GIAKLd
kaa:renew by	CLdKK@
kaa:renew if	MOhFN:
kaa:renew itself	A@OW>V
kaa:renew money	=LZdC9
kaa:renew month	AKfY?:
kaa:renew we	>I]aF6
kaa:renew year	CFIHAe
kaa:renew you	-SKYc=
kaa:rent by	aMEIJD
kaa:rent money	@T]:[M
kaa:rent month	FL@b:L
kaa:send by	PDTKf9
kaa:send we	RE[@?R
kaa:send you	ID%]L^
kaa:subscri cancel	kIG;G:
kaa:subscri goeson	;DA_@S
kaa:subscri money	O:ZP:N
kaa:subscri year	aLCc,B
kaa:subscri you	4a:aJV
kaa:tell by	FERK;g
kaa:tell cancel	@KGl;8
kaa:tell day	GWgBJ<
kaa:tell month	9Dg0=F
kaa:tell not	TK<c:I
kaa:tell we	@@YaHA
kaa:tell you	M;HM=_
kaa:unless can	BOY9c<
kaa:unless cancel	YFZ7EM
kaa:unless goeson	WJRf40
kaa:unless if	FJk>C4
kaa:unless renew	HJKa<F
kaa:unless we	PFVQS?
kaa:valid by	?FCKJe
kaa:visit money	UL?MHY
kaa:visit new	DMbM;I
kaa:visit premium	;MHCWb
kaa:visit you	7HAL9q
kaa:want leave	ILX]C?
kaa:want renew	AM8Je@
kaa:want we	WLV?:S
kaa:we after	9YXJAN
kaa:we amount	A]G^?H
kaa:we before	Q@X7,X
kaa:we by	)I^a8Y
kaa:we can	UE=5[U
kaa:we cancel	^J>I^2
kaa:we closed	VI;H3a
kaa:we day	^M?JGK
kaa:we debit	YR,N=Y
kaa:we discount	aNCGDJ
kaa:we dunning	m?9CU7
kaa:we ends	YJ=I?U
kaa:we form	EK^E5a
kaa:we goeson	FKhA]1
kaa:we lateby	Ua8E:M
kaa:we leave	aIOaL5
kaa:we money	NjH[";
kaa:we month	EZeL@7
kaa:we must	_E>X0T
kaa:we new	JYK<HV
kaa:we not	I2XZSE
kaa:we offer	SNZKZ:
kaa:we owed	N?IG@_
kaa:we pay	XCR8]B
kaa:we premium	aJ5I;a
kaa:we renew	G@;OFj
kaa:we starts	N?nI@4
kaa:we subscri	eGXFB8
kaa:we thanks	@MKMKb
kaa:we want	XLUV9E
kaa:we week	JNi@G9
kaa:we within	RG<MOP
kaa:we year	BCcEOF
kaa:week before	BKlK:;
kaa:week you	E@QNXP
kaa:within day	4GTJG^
kaa:within week	>LSIJZ
kaa:within you	HI9cLH
kaa:year after	8ELPRV
kaa:year guarantee	GK;MJc
kaa:year if	@JZTCI
kaa:year money	/8af5H
kaa:year not	RaS;?M
kaa:year premium	6I:g8S
kaa:year price	YJJ?FW
kaa:year renew	FMB<;e
kaa:year subscri	YaD<:I
kaa:year unless	BITR?P
kaa:year we	ALR=bM
kaa:year you	.=bVBJ
kaa:you after	ZF<D@]
kaa:you already	>TK82b
kaa:you amount	QP.E]T
kaa:you bill	GHTfCF
kaa:you by	2BEWXX
kaa:you cancel	YPZD5H
kaa:you closed	VFcCZ7
kaa:you contract	a@R[G<
kaa:you cut	lC7?V7
kaa:you day	a@KC9Y
kaa:you debit	HnAPU:
kaa:you ends	:ZPWVC
kaa:you form	PD]>]8
kaa:you free	8DZMIO
kaa:you from	dDK>3P
kaa:you goeson	+aW7[O
kaa:you guarantee	gDSK:@
kaa:you if	(?dDaL
kaa:you instalment	5DYCUW
kaa:you insurance	e;<[:T
kaa:you itself	MN<LLg
kaa:you lateby	O;Q;UO
kaa:you leave	ACVhC<
kaa:you money	9HYC5i
kaa:you month	%bLP?S
kaa:you must	IGqB9A
kaa:you new	ATCDIi
kaa:you not	AKiU1F
kaa:you notice	]LaJ[1
kaa:you owed	?ZF?;c
kaa:you pay	[JX>;K
kaa:you premium	5QYR:S
kaa:you price	@=[6IX
kaa:you received	f<G8SC
kaa:you refund	BD>E>l
kaa:you renew	T@]MX8
kaa:you subscri	aGGWUA
kaa:you tell	3ShQ6L
kaa:you unless	=GiD9H
kaa:you we	:3aYEW
kaa:you week	NH^D<J
kaa:you within	JD>Z?]
kaa:you year	;aPa&M
kb:after	ON^C4O
kb:amount	haC@2O
kb:apply	A3C<ae
kb:before	X=HP[G
kb:bill	TX,KBf
kb:born	<F8K=~
kb:by	T?SPZJ
kb:can	S;B[i>
kb:cancel	",B~H+
kb:closed	<?E@>|
kb:confirm	;86,lZ
kb:contract	0<sL5U
kb:cut	B1>?-|
kb:dated	MIJELb
kb:debit	M~>?6/
kb:deliver	C-><Qk
kb:discount	KS33Lg
kb:dunning	TFH8G[
kb:ends	PGvC;=
kb:form	8AJFoK
kb:free	:JF2bW
kb:from	DPDHHg
kb:goeson	:SdTAB
kb:guarantee	,5~0(5
kb:if	YRJ^S7
kb:instalment	e^8C4R
kb:insurance	3Ev@3U
kb:itself	?m5UBR
kb:lateby	[>R^O=
kb:leave	=Jf{<1
kb:money	ha;G<M
kb:month	JSjO8<
kb:must	fDRaF3
kb:new	=fI?VM
kb:not	P>KjDK
kb:notice	2=4}FW
kb:offer	"D"0B~
kb:owed	aS>?OG
kb:paid	T<LA5m
kb:pay	~U3>2R
kb:period	I@ZI?a
kb:permit	,9|BGC
kb:please	tBDBj"
kb:premium	pa'6-R
kb:price	IEF)Hl
kb:received	>?;LKu
kb:refund	"/P9K~
kb:renew	/VV|&A
kb:rent	TDq==<
kb:send	%?2Aza
kb:starts	>=E>Ug
kb:subscri	>Id_=E
kb:tell	/AEsVN
kb:thanks	]?0OAW
kb:trial	*9T:Ie
kb:unless	BbB~'(
kb:valid	2?y<7J
kb:visit	B8C9^e
kb:want	L<^rE,
kb:we	TP@NJY
kb:within	[1DPFQ
kb:year	BKeRV=
kb:you	GJeFOP
kbb:after dated	;Z8MAc
kbb:after lateby	RC[=4P
kbb:after owed	Z@aKFD
kbb:after renew	Q]@YH>
kbb:after tell	QIT[7O
kbb:after we	0bZZ<A
kbb:after year	:a=LHd
kbb:after you	M_V95K
kbb:already by	6?JVYT
kbb:already from	F[:LGT
kbb:already if	@^BKf4
kbb:already month	<cXAHA
kbb:already not	:>5F[_
kbb:already paid	1F8IFr
kbb:already year	HGCS@_
kbb:already you	SW'SF[
kbb:amount already	>LEMDk
kbb:amount before	ZLZ;2F
kbb:amount by	l923)O
kbb:amount debit	OhHDB8
kbb:amount ends	4[[LKK
kbb:amount from	_aYLB8
kbb:amount if	JdMMM;
kbb:amount instalment	;AELJi
kbb:amount lateby	S?L8:Z
kbb:amount must	rB@=>6
kbb:amount not	j3/83K
kbb:amount owed	aa-A.I
kbb:amount paid	gF=KB=
kbb:amount pay	[:oF93
kbb:amount please	aKNNLA
kbb:amount received	>>KLKb
kbb:amount we	YBQF9U
kbb:amount you	8bG7/a
kbb:apply before	TH;BTO
kbb:apply form	aNPL<L
kbb:apply from	Y;4LEj
kbb:apply renew	6L_:ZE
kbb:apply tell	VMY7]@
kbb:apply we	7JZ?NW
kbb:apply you	Z=/XSa
kbb:before amount	Z_KNM9
kbb:before by	bIP>7L
kbb:before can	NL9>RX
kbb:before debit	=^FLHL
kbb:before ends	VAGU9V
kbb:before if	ZFR6HR
kbb:before instalment	M6GLK[
kbb:before money	=^1a=M
kbb:before month	]B^HA>
kbb:before new	ZVHa:I
kbb:before not	;XY:;W
kbb:before owed	cKINHA
kbb:before we	XX2WMC
kbb:before year	VCV<[=
kbb:before you	vFJVE,
kbb:bill by	QB2TTS
kbb:bill cancel	BJAHKj
kbb:bill dated	@QKIEd
kbb:bill debit	IdCE@A
kbb:bill ends	O..E<h
kbb:bill from	AI@NKm
kbb:bill if	d]@B>0
kbb:bill lateby	LGD?UV
kbb:bill money	eE7CBO
kbb:bill not	b:2DBQ
kbb:bill owed	CB@I6j
kbb:bill pay	DcAD>Q
kbb:bill period	.CKEY[
kbb:bill we	cb=ER1
kbb:bill year	M88e[J
kbb:bill you	XX0^DI
kbb:born by	GN?aHS
kbb:born dated	ILFNKb
kbb:by after	JK1FaS
kbb:by already	N@QQMM
kbb:by amount	e0KGFD
kbb:by before	SK?Eg.
kbb:by contract	]O>NLU
kbb:by dated	jKfLG(
kbb:by day	EF5=Pi
kbb:by debit	;;@HGn
kbb:by ends	>FOc1Q
kbb:by from	7H[K8W
kbb:by if	BK9TDc
kbb:by itself	O]6KDR
kbb:by owed	+dQH:N
kbb:by pay	Z@1@1a
kbb:by permit	>MbK;L
kbb:by please	3M@Jac
kbb:by renew	LO@aJJ
kbb:by send	cL8IVF
kbb:by tell	UK9OUH
kbb:by we	<<D;Qi
kbb:by year	[L]C?>
kbb:by you	gNG5W<
kbb:can after	9GYJ=V
kbb:can before	UGWXI<
kbb:can bill	BH@KGd
kbb:can by	L>NTl1
kbb:can cancel	*FAUm"
kbb:can ends	6J7lOP
kbb:can from	J;SXMN
kbb:can lateby	:IhAFD
kbb:can leave	bI:d(J
kbb:can money	9CWHVa
kbb:can not	ED;BLf
kbb:can paid	xK0K@,
kbb:can pay	}E0=;,
kbb:can please	5M?FaQ
kbb:can send	,IX>c=
kbb:can tell	TJSHX=
kbb:can trial	EM7K?j
kbb:can visit	9MTK<e
kbb:can we	bBXC7R
kbb:can you	p;VRE*
kbb:cancel before	+B;m*N
kbb:cancel by	"@"|a.
kbb:cancel can	8ALhN*
kbb:cancel contract	LHk9?>
kbb:cancel day	>LIUI[
kbb:cancel ends	7>-ag8
kbb:cancel free	?K87r+
kbb:cancel from	HIQg@9
kbb:cancel if	fJ4O?D
kbb:cancel lateby	OF3o52
kbb:cancel money	<NNMHe
kbb:cancel month	FW_8CL
kbb:cancel must	9K2o3G
kbb:cancel not	,=3TrA
kbb:cancel received	EE;_9X
kbb:cancel renew	KOeAC>
kbb:cancel tell	?ILv+6
kbb:cancel we	XNV]0<
kbb:cancel you	f8Ha2D
kbb:closed after	XKhLI4
kbb:closed already	aJ7HCT
kbb:closed amount	2HIMLt
kbb:closed by	RBA1O^
kbb:closed day	NA5DTU
kbb:closed from	OG)FV^
kbb:closed we	::aJ5M
kbb:closed you	ZGMJ@Q
kbb:confirm by	7M5CbX
kbb:confirm you	K=H@[P
kbb:contract by	%EJaVR
kbb:contract can	;KHW=a
kbb:contract cancel	QDT9?T
kbb:contract closed	BKkFA9
kbb:contract ends	=@[>?T
kbb:contract form	UBCC7^
kbb:contract goeson	FFO:EZ
kbb:contract if	b?k8@7
kbb:contract lateby	>NaJEK
kbb:contract money	>JAdQ@
kbb:contract month	9BbODJ
kbb:contract not	=JQVBT
kbb:contract pay	eK@<FH
kbb:contract period	LNiLM8
kbb:contract price	CHDMNc
kbb:contract renew	;FEPCc
kbb:contract rent	:EgT=H
kbb:contract starts	FA.B?x
kbb:contract we	5MQZZQ
kbb:contract year	FFuBA1
kbb:contract you	J?lE8>
kbb:cut by	TFQ>7V
kbb:cut we	4D@EFq
kbb:cut you	a9(A:c
kbb:dated amount	<WEE>f
kbb:dated apply	ANINLb
kbb:dated bill	*]AKH^
kbb:dated born	IIEMKl
kbb:dated by	cKWD;?
kbb:dated cancel	@J;<=p
kbb:dated cut	8C[MLT
kbb:dated ends	ANmC=<
kbb:dated insurance	JLDLKb
kbb:dated lateby	d3S[78
kbb:dated new	-:hG=M
kbb:dated notice	GMCKJg
kbb:dated owed	c:3CNB
kbb:dated paid	KKJLAa
kbb:dated pay	KU>G@U
kbb:dated premium	VEDJ;S
kbb:dated received	BIKMHe
kbb:dated refund	;H@KfD
kbb:dated send	FLFNFd
kbb:dated starts	HK>NKi
kbb:dated tell	8GWJFX
kbb:dated trial	KNGNIa
kbb:dated visit	@IAL^J
kbb:dated we	]G6^DA
kbb:dated you	6aXW@J
kbb:day before	U_RI/O
kbb:day by	XBYNL?
kbb:day cancel	?G8l8:
kbb:day ends	(@_B@P
kbb:day from	5F2FVa
kbb:day if	;COB;]
kbb:day lateby	cLYDD=
kbb:day not	3G7ga>
kbb:day pay	f=>7=D
kbb:day we	,EO:aV
kbb:day you	:;L^_E
kbb:debit amount	T[HJL?
kbb:debit before	Y]2>.R
kbb:debit by	J%KOVU
kbb:debit dated	S^aJE8
kbb:debit ends	UAjA=<
kbb:debit from	4WPHBZ
kbb:debit if	6V?X6a
kbb:debit insurance	D>CKHh
kbb:debit lateby	]W<D>L
kbb:debit leave	78lFA>
kbb:debit money	Wh'b<,
kbb:debit must	BEaF>O
kbb:debit new	;q5IC5
kbb:debit not	92MM^Y
kbb:debit paid	^L]ML:
kbb:debit pay	Y]7<4J
kbb:debit period	EI;JLf
kbb:debit please	fMNKK>
kbb:debit valid	BBeEAB
kbb:debit we	EeVX5I
kbb:debit year	dT>[A9
kbb:debit you	KjJ3R;
kbb:deliver by	7DI?Fi
kbb:deliver money	lJJ[:1
kbb:deliver owed	<GKNBi
kbb:deliver you	YE0XVK
kbb:discount by	J>=DB^
kbb:discount money	BERJ<c
kbb:discount you	'h=GTT
kbb:dunning by	WCZ7JG
kbb:dunning money	bEBNIC
kbb:dunning tell	2KXHXU
kbb:dunning you	TU?LFU
kbb:ends amount	n8>IF9
kbb:ends by	-HSRVW
kbb:ends contract	5;[c?:
kbb:ends dated	"?mB;D
kbb:ends day	ME^a?>
kbb:ends from	4EWKBV
kbb:ends if	ODVX6K
kbb:ends instalment	3d6HFH
kbb:ends insurance	KMnMN1
kbb:ends lateby	dMXJK2
kbb:ends money	M9ENH_
kbb:ends month	aG<?d<
kbb:ends not	X86?<h
kbb:ends paid	CLKONa
kbb:ends pay	al:MI,
kbb:ends period	bDHAF?
kbb:ends tell	=A>aTL
kbb:ends we	9=Pa6a
kbb:ends year	6RVVAJ
kbb:form before	-EU4]M
kbb:form by	2@(WlI
kbb:form dated	EJ?LDe
kbb:form from	6FVDNa
kbb:form if	BZgGK6
kbb:form money	xVNE%*
kbb:form month	GFhHD;
kbb:form must	8M9dU3
kbb:form not	PKF<XV
kbb:form owed	[KFKb3
kbb:form pay	1B=Mal
kbb:form permit	<LNH2_
kbb:form send	0_b>SB
kbb:form we	QH_Y/K
kbb:form year	CE^H?M
kbb:form you	"9s/k+
kbb:free by	C;?OiF
kbb:free cancel	=C.,cV
kbb:free deliver	JN;NGf
kbb:free ends	EKDJGa
kbb:free if	;L<EO]
kbb:free month	hN>D@C
kbb:free you	TPh?*<
kbb:from already	'<SO^K
kbb:from ends	:J^IJL
kbb:from lateby	:L^JY=
kbb:from money	+bLH:a
kbb:from month	dLZNG7
kbb:from not	8cKaY2
kbb:from we	Z;Y5OG
kbb:from you	m^<SR-
kbb:goeson by	L5Z5:X
kbb:goeson closed	CNGNIf
kbb:goeson ends	@ANE@Y
kbb:goeson from	7@nFR6
kbb:goeson money	Wj:HI2
kbb:goeson month	2_PT6N
kbb:goeson not	GYb<9I
kbb:goeson tell	?M@d;K
kbb:goeson we	UKPcA:
kbb:goeson year	QFU=[H
kbb:goeson you	A5[e])
kbb:guarantee by	)=k-9K
kbb:guarantee goeson	LGeLK9
kbb:guarantee year	=IOJ@X
kbb:guarantee you	>LjPN8
kbb:if already	WU0M3[
kbb:if amount	qJ=GA2
kbb:if apply	>G9H>j
kbb:if before	U=3=H]
kbb:if by	[8"YON
kbb:if can	b@UCT;
kbb:if cancel	SHWa;A
kbb:if cut	DMELGf
kbb:if day	@JRIG_
kbb:if debit	Jg9@9@
kbb:if deliver	f<;J^7
kbb:if discount	<k<MH<
kbb:if ends	5IaH_=
kbb:if form	2>dQIE
kbb:if from	:cKF>K
kbb:if lateby	>Oc;>F
kbb:if leave	FJMY?Z
kbb:if money	t_26,0
kbb:if not	J:VhX3
kbb:if owed	^@-X5S
kbb:if paid	fD:E=E
kbb:if pay	L0C;bU
kbb:if received	hI@WV2
kbb:if renew	+ZDN+c
kbb:if send	6HD[<e
kbb:if starts	;=ZI>R
kbb:if tell	7A;S]T
kbb:if visit	9J;KdK
kbb:if want	CNtGH*
kbb:if we	m>WNF4
kbb:if year	2DWb6I
kbb:if you	0]Db[E
kbb:instalment before	RM;L?Y
kbb:instalment bill	@dDNM>
kbb:instalment by	S]Z?L<
kbb:instalment ends	aS>IAE
kbb:instalment if	aT9D<N
kbb:instalment lateby	5[KGF_
kbb:instalment money	y58JG?
kbb:instalment new	aIDOJE
kbb:instalment not	S<PA:Z
kbb:instalment owed	@M>G7d
kbb:instalment premium	AMNONa
kbb:instalment received	;KJNLh
kbb:instalment year	:NEOOd
kbb:instalment you	OJcD@C
kbb:insurance by	IVi7U8
kbb:insurance cancel	aEdS;4
kbb:insurance dated	6E?HDm
kbb:insurance debit	?G[LEU
kbb:insurance ends	<AuB<9
kbb:insurance from	K?_D;K
kbb:insurance goeson	8fZML<
kbb:insurance if	i;7J=Z
kbb:insurance leave	2BV9:Y
kbb:insurance money	M=[[HE
kbb:insurance must	4L=>9o
kbb:insurance not	]DQ;Z@
kbb:insurance paid	XJ8GBT
kbb:insurance pay	DGELHa
kbb:insurance period	BFhDE@
kbb:insurance permit	JN:OMg
kbb:insurance renew	?5<T9l
kbb:insurance starts	>G<F<m
kbb:insurance tell	;IbK;H
kbb:insurance year	lPRA<9
kbb:insurance you	ACgS.@
kbb:itself by	^LZGA=
kbb:itself from	1^BGWU
kbb:itself lateby	>K@;k7
kbb:itself renew	(NAh8T
kbb:itself we	>X?BBT
kbb:itself you	<:;TAj
kbb:lateby bill	<PW@CY
kbb:lateby by	_PZ@=B
kbb:lateby cancel	4A.q:8
kbb:lateby dated	j>UEg"
kbb:lateby day	L0]cU9
kbb:lateby debit	8K>=V]
kbb:lateby deliver	>KTDDY
kbb:lateby from	?LAG@k
kbb:lateby instalment	BX>JC]
kbb:lateby money	acUHI#
kbb:lateby month	)a]Q5P
kbb:lateby owed	-m299W
kbb:lateby pay	a.-<=Y
kbb:lateby premium	Wf;KF5
kbb:lateby received	EMDKDd
kbb:lateby send	iF=Z=C
kbb:lateby visit	7C_?GP
kbb:lateby we	0VCSaP
kbb:lateby week	OFMYV?
kbb:lateby you	=AZWBP
kbb:leave after	;ERCEX
kbb:leave by	@SWWDK
kbb:leave can	SI6cV3
kbb:leave closed	>LmJK4
kbb:leave ends	]GWOR1
kbb:leave from	QC:F[_
kbb:leave not	<GVJYL
kbb:leave starts	=H[KCP
kbb:leave tell	9JCu(;
kbb:leave we	F9)dMX
kbb:leave you	ff7]*5
kbb:money after	afAME2
kbb:money already	NjQGA5
kbb:money amount	GGCLFa
kbb:money apply	g<HNMB
kbb:money before	[TA;0M
kbb:money bill	iN?JI9
kbb:money by	jBJA7J
kbb:money can	pBN<W*
kbb:money closed	YOMO_;
kbb:money dated	_F<MLS
kbb:money debit	0b;O2Y
kbb:money deliver	eFFKF@
kbb:money dunning	RLGN>a
kbb:money ends	h]LGC,
kbb:money form	LA?M8d
kbb:money from	]Q%N?I
kbb:money if	Md(^T;
kbb:money instalment	McOEC?
kbb:money itself	6gHMHI
kbb:money lateby	a@954P
kbb:money month	FaNB<N
kbb:money must	|C:K*0
kbb:money new	B7<aEY
kbb:money not	s:('2G
kbb:money owed	a6<JRO
kbb:money paid	2GXJFg
kbb:money pay	CO<FJd
kbb:money please	jH?B1H
kbb:money price	GBBM?b
kbb:money received	S9:C9^
kbb:money refund	SA_Gd3
kbb:money send	PCTF/a
kbb:money starts	i6MNL;
kbb:money subscri	dZ?LJ6
kbb:money tell	N]7D?V
kbb:money unless	TKEfC4
kbb:money want	eADJ@D
kbb:money we	[SK>?I
kbb:money week	_W7XH?
kbb:money within	GK@L@_
kbb:money year	@hR@:J
kbb:money you	Na/M&a
kbb:month amount	V@@IJR
kbb:month before	.LhVH,
kbb:month by	L?dN2F
kbb:month debit	L^9CEJ
kbb:month ends	Q2Z=:M
kbb:month free	AKFMAb
kbb:month from	AO=?4l
kbb:month if	T9MWWD
kbb:month instalment	CIKMNa
kbb:month lateby	Q4e>[;
kbb:month leave	a9nJJ/
kbb:month money	MO2FF[
kbb:month new	MSEF9U
kbb:month not	3VaD]<
kbb:month notice	9HQV[H
kbb:month owed	4;?Lae
kbb:month pay	=G=I=h
kbb:month premium	XO<JGS
kbb:month rent	_^BMH0
kbb:month starts	YXNB;J
kbb:month tell	]]1W>J
kbb:month unless	CH6m<;
kbb:month we	^da50,
kbb:month you	HPaaP6
kbb:must apply	6MXEZN
kbb:must before	b=Z(FB
kbb:must by	H:PcX8
kbb:must cancel	UIOVP;
kbb:must dunning	OL<FbF
kbb:must ends	.FCU8j
kbb:must form	,KYaU0
kbb:must from	JLPV5T
kbb:must lateby	RV2Q^8
kbb:must money	~C=?=&
kbb:must month	?M7d<T
kbb:must not	%dI,Ol
kbb:must paid	nI9KD9
kbb:must pay	b=8:.O
kbb:must please	JNeE3J
kbb:must received	_F7EXA
kbb:must refund	rI3C48
kbb:must send	WK7@KU
kbb:must tell	/FFaMP
kbb:must we	Z<J_FE
kbb:must you	R8WHQK
kbb:new amount	0[BJF_
kbb:new apply	<G>KEi
kbb:new before	D?RQOQ
kbb:new bill	VaX@3>
kbb:new by	@4_/PQ
kbb:new can	.Cc:@[
kbb:new closed	GJ?N>i
kbb:new day	ZV2E4Q
kbb:new debit	=u0IR2
kbb:new deliver	9IOI5k
kbb:new ends	KGS;0T
kbb:new from	F?9HMi
kbb:new if	HSY<+a
kbb:new instalment	h]%D;:
kbb:new lateby	P7b0R>
kbb:new money	Kf1^5?
kbb:new month	b>UKC@
kbb:new must	?Ec<M@
kbb:new owed	-PY<]F
kbb:new pay	]8,AIW
kbb:new period	eA7F=J
kbb:new permit	:;bEU;
kbb:new premium	RmAJH.
kbb:new price	B[JB3W
kbb:new rent	KYBC6Y
kbb:new starts	=EbI8M
kbb:new subscri	7iEY>?
kbb:new trial	9@jCN3
kbb:new visit	/2VBZQ
kbb:new we	?R6E7m
kbb:new year	2M9gQN
kbb:new you	@aNXIC
kbb:not after	O?aO.I
kbb:not already	YI4_TG
kbb:not amount	X]>EBG
kbb:not apply	7W=MOc
kbb:not before	O=LTIO
kbb:not bill	TW8XCL
kbb:not by	b:G^K9
kbb:not can	AE9Aa_
kbb:not cancel	::pI*J
kbb:not closed	6FfF8G
kbb:not cut	b?M;@M
kbb:not dated	]HLE@I
kbb:not day	4GG?Ii
kbb:not debit	H=FUUY
kbb:not deliver	SNF]?M
kbb:not dunning	aM<LGW
kbb:not ends	N;^=QK
kbb:not form	8]W[]1
kbb:not from	FUI6B^
kbb:not goeson	MPSnD)
kbb:not if	=8IU]Y
kbb:not insurance	jHSGB5
kbb:not lateby	Q>Bd8K
kbb:not money	:i7M9Y
kbb:not must	"M<JTt
kbb:not new	/De[AA
kbb:not paid	~=V-,,
kbb:not pay	Y@JC;R
kbb:not please	QK=Z?S
kbb:not premium	QI<DA]
kbb:not price	[I6D]E
kbb:not received	YCC@HV
kbb:not renew	'Eag+<
kbb:not send	?J8@Za
kbb:not subscri	eQ;^E:
kbb:not tell	"AOdf0
kbb:not valid	:IaGAL
kbb:not visit	2J;GJl
kbb:not want	"T"~"W
kbb:not we	aVNOX/
kbb:not week	;aTFWF
kbb:not year	7:5=bc
kbb:not you	-SOi]A
kbb:notice by	<J6u13
kbb:notice dated	DKCBGm
kbb:notice must	+MKae1
kbb:notice pay	FHGDJa
kbb:notice rent	3MXIKa
kbb:notice tell	9MRTCf
kbb:notice you	KFZ65T
kbb:offer by	3C57Tg
kbb:offer ends	:>9E=m
kbb:offer valid	@G"@;{
kbb:offer you	EMHL;^
kbb:owed after	OFCF@[
kbb:owed amount	^Z3?;0
kbb:owed before	EB_B+X
kbb:owed by	ePUAE=
kbb:owed dated	jJ6FG@
kbb:owed day	a<cKC1
kbb:owed debit	XJaNI:
kbb:owed ends	GbTE;G
kbb:owed from	Y8@H6Y
kbb:owed if	VEKC5Y
kbb:owed instalment	X_?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NIED_
kbb:owed money	aG<@KR
kbb:owed new	agEOK0
kbb:owed not	AGV?C_
kbb:owed paid	<OIONf
kbb:owed pay	hN@G?C
kbb:owed received	@>DNLk
kbb:owed refund	9FHK?k
kbb:owed renew	?=a@?H
kbb:owed we	XfKRW4
kbb:owed you	LT@ASS
kbb:paid after	YJ:HFR
kbb:paid before	oG9?6;
kbb:paid by	cJR@1J
kbb:paid debit	5P@KF]
kbb:paid ends	4K7MJs
kbb:paid lateby	LK<BZO
kbb:paid money	A?;MFh
kbb:paid not	fIPHH:
kbb:paid owed	4AHLCn
kbb:paid pay	9ELNMj
kbb:paid thanks	?NLONa
kbb:paid we	EF@I:f
kbb:paid within	yMBMC(
kbb:paid you	AXL=5a
kbb:pay already	a]CID4
kbb:pay amount	aCA@9N
kbb:pay before	h>19&T
kbb:pay bill	cHHE;G
kbb:pay by	sQ;>1E
kbb:pay can	_LW>E=
kbb:pay dated	BN<FEa
kbb:pay day	n7>F<;
kbb:pay debit	5v=D>7
kbb:pay ends	F-NG?b
kbb:pay form	tFTHT&
kbb:pay from	TS5JAR
kbb:pay goeson	faPGF(
kbb:pay if	mIW867
kbb:pay instalment	~IJML"
kbb:pay insurance	)9dKPS
kbb:pay lateby	^<,?KQ
kbb:pay leave	IYcKH;
kbb:pay money	RP@B@]
kbb:pay month	@AFLKd
kbb:pay must	i:4-&J
kbb:pay new	<OHEaX
kbb:pay not	_;I(<P
kbb:pay owed	VS7F2Q
kbb:pay period	DJ=JKl
kbb:pay please	rK@:2?
kbb:pay premium	L=BDFZ
kbb:pay received	G@IGHb
kbb:pay refund	ANNOMa
kbb:pay rent	cK<GCH
kbb:pay starts	He7LRC
kbb:pay subscri	aH1^9?
kbb:pay tell	dJB5ZE
kbb:pay we	lB.1?H
kbb:pay year	S>;?;]
kbb:pay you	Q_"92h
kbb:period already	cF.JEH
kbb:period bill	=G7LFt
kbb:period by	W>WG4M
kbb:period if	T[ZT69
kbb:period insurance	;ChGEA
kbb:period money	F9=DIb
kbb:period month	=EaF_A
kbb:period owed	U<GLGS
kbb:period pay	M<BKL[
kbb:period starts	;C9B?w
kbb:period we	FKKM@b
kbb:permit by	BCa>^=
kbb:permit cancel	INaJKC
kbb:permit dated	DK:KAk
kbb:permit ends	3BUQ/X
kbb:permit insurance	EKaLGC
kbb:permit must	6JlA3F
kbb:permit not	JJb=Y9
kbb:permit owed	5EmG,P
kbb:permit premium	_F5GEK
kbb:permit valid	HIrI>5
kbb:permit year	:IXZ=J
kbb:permit you	<Bp>@:
kbb:please amount	jKIK@7
kbb:please before	PBTKV@
kbb:please bill	BV<C<g
kbb:please by	W@ETd"
kbb:please form	?I=@j@
kbb:please lateby	eKS=7C
kbb:please money	rD>H86
kbb:please not	4B^XGX
kbb:please pay	~FGG5+
kbb:please send	cG/Pd+
kbb:please tell	9SF6Z[
kbb:please visit	ELYG8a
kbb:please we	]EJTH@
kbb:please within	aJB?6Q
kbb:please you	Q6C*t9
kbb:premium before	RH<@?]
kbb:premium by	Z<:2AZ
kbb:premium debit	@a@HDF
kbb:premium ends	=[;NKY
kbb:premium from	J;?C@m
kbb:premium if	0g;I@U
kbb:premium insurance	CY?LIY
kbb:premium lateby	bC;=@N
kbb:premium money	TZ+CCU
kbb:premium month	gB?HJ=
kbb:premium must	lI=E5=
kbb:premium new	aa6[7A
kbb:premium not	fG98:J
kbb:premium owed	N3BD/b
kbb:premium paid	iB5IBG
kbb:premium pay	L^?HEP
kbb:premium period	XVOD>J
kbb:premium received	_I:IFI
kbb:premium tell	AMNONa
kbb:premium we	Fa@G?U
kbb:premium year	ZXL?>C
kbb:premium you	WUMH?I
kbb:price apply	JGDNIb
kbb:price by	?6K5Mb
kbb:price from	E@;aBa
kbb:price guarantee	<FS<TP
kbb:price if	X<+5YS
kbb:price money	=WZ;.Y
kbb:price new	=GGLAh
kbb:price owed	h;;M8D
kbb:price paid	dOKNC=
kbb:price you	K>R@8[
kbb:received after	RB<IET
kbb:received amount	TEEA@V
kbb:received before	YD,a0I
kbb:received by	c@>UT;
kbb:received ends	7aKLIT
kbb:received from	,a]HaC
kbb:received money	<@@ECm
kbb:received not	VF<J,[
kbb:received owed	AL<LFk
kbb:received paid	<NANJj
kbb:received please	gJIKX2
kbb:received premium	+CMKKt
kbb:received tell	MIBBBa
kbb:received thanks	gJIMJ=
kbb:received visit	?MILJe
kbb:received we	UE-ab-
kbb:received you	H59J>o
kbb:refund amount	R@DG@V
kbb:refund bill	8NRMB^
kbb:refund by	UI7>QV
kbb:refund debit	XF6IIV
kbb:refund money	<3SCBe
kbb:refund received	6@aEJN
kbb:refund we	aMHMBE
kbb:refund you	"7AU9v
kbb:renew before	*ZaRBB
kbb:renew by	BBPb>M
kbb:renew contract	BHOKDa
kbb:renew dated	5]a1A=
kbb:renew ends	a=LDIK
kbb:renew from	XCBa8M
kbb:renew if	]aN<EG
kbb:renew itself	1KFS3h
kbb:renew money	KWDdF7
kbb:renew month	P>Jj;@
kbb:renew not	M?;k2G
kbb:renew please	RN@XQI
kbb:renew tell	GJ<j6W
kbb:renew unless	CIU^F6
kbb:renew we	W@@^Z9
kbb:renew year	4e5r5<
kbb:renew you	=JZeR7
kbb:rent before	KCc=;F
kbb:rent by	??_.UI
kbb:rent cancel	HKiHH:
kbb:rent ends	H6YD;Q
kbb:rent free	=HZLIT
kbb:rent goeson	FMoJI0
kbb:rent if	YKGa7L
kbb:rent lateby	iLXBE2
kbb:rent leave	UIaCBC
kbb:rent money	WW=H?K
kbb:rent month	7B^@ZE
kbb:rent must	JM>AAb
kbb:rent not	aE<a6F
kbb:rent owed	^S/GMH
kbb:rent pay	f>9J<E
kbb:rent period	]KYML>
kbb:rent starts	IHGF?c
kbb:rent we	5[2KBm
kbb:rent year	/XiIEA
kbb:rent you	[5kU14
kbb:send before	:BJM[O
kbb:send by	FA2CpC
kbb:send debit	5_9_?L
kbb:send ends	IIAKDc
kbb:send form	6D_H^?
kbb:send lateby	JK@VWI
kbb:send money	HO;B"g
kbb:send owed	.:>Kag
kbb:send pay	PBIE5a
kbb:send we	T>VMc/
kbb:send year	SM;FJa
kbb:send you	=J)8ga
kbb:starts amount	>JNNOc
kbb:starts by	MBcF2J
kbb:starts dated	AGIKAd
kbb:starts ends	SDmD@2
kbb:starts from	7Fi=9?
kbb:starts month	WVSL?J
kbb:starts you	2CPT8^
kbb:subscri before	4GB:Sa
kbb:subscri cancel	4=X_7O
kbb:subscri dated	>J8EIm
kbb:subscri ends	[>_EA@
kbb:subscri goeson	Y?PX<J
kbb:subscri if	K<CRAa
kbb:subscri lateby	/EEl9Q
kbb:subscri leave	0>HVPX
kbb:subscri money	eiRWA%
kbb:subscri month	K;_YB?
kbb:subscri not	^=Dh+@
kbb:subscri owed	K_II<N
kbb:subscri paid	aDhGJ1
kbb:subscri renew	'VD[PV
kbb:subscri valid	CIeBH>
kbb:subscri want	SL7aAP
kbb:subscri we	SH6=Ja
kbb:subscri year	9KXGZH
kbb:subscri you	O9UMWF
kbb:tell already	@AOK6d
kbb:tell amount	?IP@J^
kbb:tell before	><@YXM
kbb:tell bill	S;IHHa
kbb:tell by	"@KeZG
kbb:tell can	ZO<@b9
kbb:tell cancel	CKNZQ:
kbb:tell contract	<K<H?o
kbb:tell dated	=>7E>v
kbb:tell ends	e]=B:?
kbb:tell form	KLV?]>
kbb:tell from	L=HXe9
kbb:tell if	?>6W0n
kbb:tell insurance	JOcGN@
kbb:tell lateby	(CWfH>
kbb:tell must	)I,zK<
kbb:tell not	&BFnCR
kbb:tell notice	=N:i9E
kbb:tell pay	j@EZB8
kbb:tell permit	?I0XFm
kbb:tell send	RCY?4Y
kbb:tell we	+HGkf*
kbb:tell you	E:QHPY
kbb:thanks money	bMOOO?
kbb:thanks you	]@3DOR
kbb:trial by	:GaQHJ
kbb:trial from	KN9LBg
kbb:trial owed	BEZIY3
kbb:trial premium	CElKI4
kbb:unless cancel	HVGaE<
kbb:unless tell	BHEh;;
kbb:unless we	I[6^NE
kbb:unless you	UE7f:=
kbb:valid by	7Cf;;P
kbb:valid day	?GeAD@
kbb:valid from	NB_D=K
kbb:valid month	HLfNC=
kbb:valid year	FOhMH8
kbb:valid you	_>fG=7
kbb:visit before	MIX;@R
kbb:visit by	YBC9UM
kbb:visit from	FKLL>d
kbb:visit if	OH?B]J
kbb:visit lateby	?MMC]H
kbb:visit pay	hIEEA?
kbb:visit premium	dHBHAI
kbb:visit we	6JYGDf
kbb:visit you	PP,?Ib
kbb:want by	R?DEi8
kbb:want goeson	7DbQ4K
kbb:want if	QJ;Uj.
kbb:want leave	+SBv<;
kbb:want money	eFFF<F
kbb:want must	2MjGK:
kbb:want not	+WBp/R
kbb:want pay	rK@C?3
kbb:want renew	NMMg8F
kbb:want tell	/HW_LE
kbb:want we	XBKc(H
kbb:want you	M>d[O"
kbb:we after	b>AA+W
kbb:we already	TX8G9X
kbb:we amount	UZ/75W
kbb:we apply	MK=HFa
kbb:we before	W@,SaG
kbb:we bill	MZ>JBT
kbb:we by	MF;[SP
kbb:we can	OBSaP>
kbb:we cancel	n3Z-7D
kbb:we closed	VJ6HNZ
kbb:we confirm	SEZG8M
kbb:we contract	5?eC9L
kbb:we cut	L?5JCe
kbb:we day	VXWV7?
kbb:we debit	^fFJE(
kbb:we deliver	CJCaaF
kbb:we ends	g3G8.R
kbb:we form	'DVEfH
kbb:we free	CKaL?J
kbb:we from	Pa(?0[
kbb:we goeson	0b^SZ5
kbb:we guarantee	DMWJ?Q
kbb:we if	YeF69K
kbb:we instalment	URaLE<
kbb:we insurance	7K4J[a
kbb:we leave	a2=,3d
kbb:we money	R_EC7I
kbb:we month	D;[7-c
kbb:we must	dI?nO%
kbb:we new	bR<P?H
kbb:we not	;-aJTW
kbb:we notice	9M[b=L
kbb:we offer	MNCOJb
kbb:we pay	".?=@~
kbb:we permit	?KGJS[
kbb:we please	n?DNU%
kbb:we price	FE;J[T
kbb:we refund	.7YZ?X
kbb:we renew	OWFk4A
kbb:we rent	0FPBYU
kbb:we send	%?F2Su
kbb:we starts	I<2HaX
kbb:we subscri	.CVUZI
kbb:we tell	*ES^Ba
kbb:we valid	=ZK@aL
kbb:we visit	i?NDFA
kbb:we want	VJKC9T
kbb:we week	YI>J?X
kbb:we within	jLEH<D
kbb:we year	W7aB1M
kbb:week already	EJ?NDk
kbb:week before	]Ih737
kbb:week by	RG<@P[
kbb:week from	IJDLEh
kbb:week money	@LF]XE
kbb:week paid	5@ELIn
kbb:week starts	9EQGTT
kbb:week you	e^PC4<
kbb:within before	SLB=UO
kbb:within by	LH?FZO
kbb:within day	B@ZA>X
kbb:within we	dL@NKC
kbb:within week	YL?F7S
kbb:within you	V<XQCM
kbb:year already	DNgIC@
kbb:year before	9:(OdV
kbb:year by	S7^>QC
kbb:year debit	PbDLFA
kbb:year ends	H>iD>D
kbb:year from	G:XCTP
kbb:year guarantee	<DrFT/
kbb:year if	-HNj.]
kbb:year instalment	aJ?KGR
kbb:year insurance	@QFHC^
kbb:year lateby	;MdH]9
kbb:year leave	6BHVXR
kbb:year money	kgDO2%
kbb:year new	SEVHb0
kbb:year not	9K[d@=
kbb:year owed	^@UFS<
kbb:year paid	ILdMJA
kbb:year premium	XP:GBS
kbb:year price	[^aIF7
kbb:year renew	CDdLDE
kbb:year rent	7]>F?Y
kbb:year subscri	YVOSc1
kbb:year tell	DH-SV[
kbb:year unless	HL7eFB
kbb:year we	TY40US
kbb:year you	6]_d>>
kbb:you after	ICd@5P
kbb:you already	@U7MXY
kbb:you amount	bOf<79
kbb:you apply	0AM<bV
kbb:you bill	jG;MMA
kbb:you born	KMYK=P
kbb:you by	J<SP_H
kbb:you can	@?=eYR
kbb:you cancel	:?=t=I
kbb:you closed	U?HO.W
kbb:you confirm	;CKHGa
kbb:you contract	R;cS,G
kbb:you cut	G9O@NY
kbb:you dated	QDa[>F
kbb:you day	BXI5YR
kbb:you debit	EcZN;F
kbb:you deliver	4<Z8QS
kbb:you discount	N:cF5Q
kbb:you dunning	_EOHY@
kbb:you ends	V>n>E4
kbb:you form	<]aAOG
kbb:you free	TLj/E9
kbb:you from	]W>EBT
kbb:you goeson	>Il9:B
kbb:you guarantee	.6^:1[
kbb:you if	BKS:2b
kbb:you instalment	WWX@8F
kbb:you insurance	R<cH+M
kbb:you itself	/XEQ_O
kbb:you leave	EGhS:A
kbb:you money	@T:=@o
kbb:you month	>K]KOM
kbb:you must	O]PLc0
kbb:you new	Kf(?g>
kbb:you not	%UU^LP
kbb:you notice	1I>m]8
kbb:you offer	;YIE=W
kbb:you owed	PGI@D]
kbb:you paid	(SHG0x
kbb:you pay	iQL@1F
kbb:you period	<:oYH:
kbb:you permit	2MkIV?
kbb:you please	M@KWZA
kbb:you premium	jgCG(<
kbb:you price	_:e6,@
kbb:you received	@UWSXH
kbb:you refund	2<I7*z
kbb:you renew	?DHf?R
kbb:you rent	f,Z?5J
kbb:you send	;=%J^f
kbb:you starts	-H"?[d
kbb:you subscri	XF]N?C
kbb:you tell	HKI^a>
kbb:you trial	S9dM+B
kbb:you valid	9FhMS9
kbb:you visit	YH87WR
kbb:you want	J:afV"
kbb:you we	7IfGXG
kbb:you week	b7[<F@
kbb:you within	=ETA2h
kbb:you year	OFgIO:
kf:after	^Eaj<+
kf:amount	IJ>HCk
kf:apply	9B^GQR
kf:before	EMg>LL
kf:bill	QJ6FDb
kf:born	D4aA:W
kf:can	WOT=d:
kf:cancel	*YPDpH
kf:closed	GD0JBr
kf:confirm	7DMW"k
kf:contract	LU=N/e
kf:cut	p7?8,X
kf:dated	R;ITLV
kf:day	<EaHRS
kf:debit	3~PT@6
kf:deliver	KQ?4[V
kf:discount	Va@=TH
kf:dunning	~C=/-C
kf:ends	JJFHOa
kf:free	K.IEqD
kf:goeson	6gXaA?
kf:guarantee	OJZ>QK
kf:if	_T[KR3
kf:insurance	KdaA(L
kf:itself	4eOAQO
kf:leave	MaIIRG
kf:money	RMOECa
kf:month	OBa[5H
kf:must	8GSKbP
kf:new	K?Va9V
kf:not	HRgOBG
kf:notice	7LqIEA
kf:offer	A:CMRa
kf:owed	OK)LLk
kf:paid	<,_@Ai
kf:pay	Yq5CEJ
kf:permit	P2l=Q?
kf:please	VGJ:aH
kf:premium	IDfRN=
kf:received	;3M>Ui
kf:refund	;4PRT_
kf:renew	)QoK>G
kf:send	TaC@DV
kf:starts	a@GEGQ
kf:subscri	NCEgHM
kf:tell	;LQLUV
kf:thanks	j;.AJS
kf:trial	NEX?aE
kf:unless	O4a_M8
kf:valid	B<DK:m
kf:visit	AIR>O]
kf:want	JaaC>D
kf:week	4BaOGU
kf:year	@IN]CY
kf:you	<XUIMY
kk: {D} 	CAM;Qo
kk: {D} after	48L70r
kk: {D} already	W?:DE[
kk: {D} amount	/EEIFq
kk: {D} before	Q:(?XW
kk: {D} by	W?>@_I
kk: {D} by you	9MIMDl
kk: {D} can	JN@LGa
kk: {D} closed	R9,>PZ
kk: {D} day	>?D@(o
kk: {D} debit	^7@HAM
kk: {D} debit money	Ca?HHE
kk: {D} ends	@FUF7_
kk: {D} form	EHHJ9g
kk: {D} from	P4%65p
kk: {D} goeson	SD6C8b
kk: {D} if	P?+6Oe
kk: {D} if you	aDJ<RG
kk: {D} insurance	=BPG@a
kk: {D} lateby	X;,P+a
kk: {D} lateby trial	DBeH?=
kk: {D} money	iDQ?3D
kk: {D} money closed	iGKKG8
kk: {D} money from	:IJNBj
kk: {D} money owed	j>GLK9
kk: {D} money paid	"DJLL~
kk: {D} money pay	aGJNGC
kk: {D} money we	>MFOJh
kk: {D} money you	<bAFFG
kk: {D} month	Y?2GBY
kk: {D} new	?E5I3x
kk: {D} not	P="1"~
kk: {D} not if	;K5AY[
kk: {D} not you	<:7^4[
kk: {D} paid	";>GC~
kk: {D} pay	T@:E?X
kk: {D} pay within	BNINJb
kk: {D} permit	744?:p
kk: {D} please	U>ADIT
kk: {D} premium	-@aE9a
kk: {D} received	4==DAn
kk: {D} send	@=7?)|
kk: {D} starts	<KPI=]
kk: {D} tell	CF?D>o
kk: {D} thanks you	3J>KHs
kk: {D} visit	=G;HQZ
kk: {D} we	"0?<<y
kk: {D} we before	ND6K7a
kk: {D} we money	_c5;?9
kk: {D} we not	=HaF<M
kk: {D} we you	.=*GRl
kk: {D} year	V>R=JN
kk: {D} you	O'"+dZ
kk: {D} you before	TIZL7K
kk: {D} you can	=O7]^I
kk: {D} you from	DK@KCj
kk: {D} you money	YZ>KAF
kk: {D} you not	FITI@Z
kk: {D} you pay	QKFL:b
kk: {D} you received	IMEJ>g
kk: {D} you subscri	DD7FeH
kk: {D} you we	?D5CTa
kk:after {D} 	^.G9LO
kk:already by {D} 	9@?Ba^
kk:already {D} 	7*H;8p
kk:already {D} money	5DAMFp
kk:amount before {D} 	MR]=:J
kk:amount by {D} 	i:8<0K
kk:amount money {D} 	e:2JHG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY8I3J
kk:amount {D} 	K=0A9i
kk:amount {D} money	(8@KK|
kk:amount {D} you	7VINNY
kk:apply from {D} 	IGAMGf
kk:apply {D} 	9I:I8u
kk:before by {D} 	ZJT@;P
kk:before debit {D} money amount	CKNNNb
kk:before ends {D} 	MGB<Ed
kk:before not {D} 	@O^GFU
kk:before we {D} 	W]4:]<
kk:before you {D} 	aTHF2E
kk:before {D} 	A(aR]<
kk:before {D} money	E:BAJa
kk:bill by {D} 	]D6VLK
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	_54I?R
kk:bill from {D} 	JJCOLf
kk:bill money {D} 	W?HNMN
kk:bill owed {D} 	JFCK9^
kk:bill period {D} 	:JHF]S
kk:bill you {D} 	?S>JPa
kk:bill {D} 	5=AGL~
kk:bill {D} money	;?MMKn
kk:born {D} 	CD<HA~
kk:by already {D} 	H4MMSV
kk:by before {D} 	ZMDJa3
kk:by dated {D} 	eM_MI4
kk:by day {D} 	:NEL^[
kk:by debit {D} 	BFFNNb
kk:by debit {D} money	8HNOOh
kk:by ends {D} 	WJBI=a
kk:by from {D} 	:I_LEI
kk:by lateby {D} 	TF^<,V
kk:by owed {D} 	9^JL>L
kk:by owed {D} money	EiMMJ/
kk:by we {D} 	S@YG?O
kk:by you {D} 	dL2E.K
kk:by {D} 	81W,Il
kk:by {D} closed	BM7GAi
kk:by {D} free	=KOH6i
kk:by {D} if you	bK=BQ7
kk:by {D} money	U8.>8Y
kk:by {D} not	VH[RK:
kk:by {D} pay	aL>@@Q
kk:by {D} please	7I;GoF
kk:by {D} we	KB':Di
kk:by {D} you	G>3_C_
kk:by {D} you can	NKLZT@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK=YSG
kk:can by {D} 	B>Laa?
kk:can from {D} 	7FMC*j
kk:can pay {D} 	gM@II:
kk:can you {D} 	UFH]7H
kk:can {D} 	6;18;u
kk:cancel before {D} 	;FOW7S
kk:cancel by {D} 	(@+r^1
kk:cancel by {D} you insurance	DODdCG
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH5g88
kk:cancel you {D} 	E?6:Al
kk:cancel {D} 	"&RK"k
kk:closed already {D} 	]J9JFO
kk:closed amount {D} 	?KLNMg
kk:closed by {D} 	UAN4NS
kk:closed day {D} 	SB8FYM
kk:closed from {D} 	GI:JAm
kk:closed {D} 	&;<@Lt
kk:closed {D} by	KMJN<i
kk:confirm you {D} 	ID?Kd@
kk:contract by {D} 	1HQP*_
kk:contract dated {D} 	LNAMLc
kk:contract ends {D} 	&AP?B^
kk:contract form {D} 	VE.F8e
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	43V.8_
kk:contract {D} renew year	ONeIO=
kk:cut by {D} 	<GT??X
kk:cut from {D} 	DKCMKg
kk:cut you {D} 	^>;FBN
kk:cut {D} 	.=.C+~
kk:dated amount {D} 	(2GF:~
kk:dated bill {D} 	7BIMKt
kk:dated born {D} 	IIEMKk
kk:dated by {D} 	RLqIB+
kk:dated cut {D} 	=DGNMi
kk:dated ends {D} 	VGgB<6
kk:dated lateby {D} 	Z8ZL:A
kk:dated new {D} 	??bL@D
kk:dated not {D} 	dMEMDA
kk:dated notice {D} 	GMCKJg
kk:dated owed {D} 	t<4ES%
kk:dated pay {D} 	VZ?IAG
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	BIKMHe
kk:dated refund {D} 	@IALg>
kk:dated send {D} 	FLFNFd
kk:dated starts {D} 	KLENLb
kk:dated tell {D} 	CJ>IIh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	9Z0a?O
kk:dated {D} 	3@.BU|
kk:dated {D} amount money	=J]LHI
kk:dated {D} dated	@NGMHh
kk:dated {D} pay	7MINKm
kk:day after {D} 	9CYIDT
kk:day before {D} 	GaTU8H
kk:day cancel {D} 	?G8l8:
kk:day ends {D} 	8BUBBT
kk:day from {D} 	>H<G8q
kk:day pay {D} 	~?D@F%
kk:day you {D} 	@?9aSL
kk:day {D} 	"9))be
kk:debit before {D} 	aW4@1T
kk:debit by {D} 	R)HYMR
kk:debit ends {D} 	=4mG@@
kk:debit from {D} 	A=;LHl
kk:debit insurance {D} 	F?@LIh
kk:debit money {D} 	Ik8DE4
kk:debit new {D} 	?kGJF4
kk:debit not {D} 	K8AD9h
kk:debit pay {D} 	Ie@KK9
kk:debit year {D} money	hGBMI<
kk:debit you {D} 	X_,@ND
kk:debit {D} 	a_=5'B
kk:deliver by {D} 	=D:BNe
kk:deliver you {D} 	FMF]>V
kk:deliver {D} 	"8G>Ar
kk:discount by {D} 	L@@FC[
kk:discount {D} 	DD?K]V
kk:dunning by {D} 	[DK>PM
kk:dunning by {D} if renew	INlHG0
kk:dunning {D} 	OO)@%k
kk:ends amount {D} 	aDBKID
kk:ends by {D} 	76SMUV
kk:ends by {D} renew month	NOfIN<
kk:ends by {D} renew year	NOgIN<
kk:ends contract {D} 	<<Y]E=
kk:ends dated {D} 	2?kA>>
kk:ends day {D} 	EId]@?
kk:ends from {D} 	6E^KFK
kk:ends insurance {D} 	LMlNN3
kk:ends period {D} 	cDKAF8
kk:ends year {D} 	7TL?CW
kk:ends you {D} 	dUV21<
kk:ends {D} 	PJc5;E
kk:ends {D} money	l+*ICB
kk:form before {D} 	1GL6bP
kk:form by {D} 	6A*AdW
kk:form by {D} if you	VM<_<L
kk:form you {D} 	7GaFWA
kk:form {D} 	B2)6Nl
kk:free by {D} 	(@DTZR
kk:free ends {D} 	ILBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	7CPR]P
kk:from money {D} 	=FJN>l
kk:from you {D} 	[j<A1<
kk:from you {D} money	]]INK:
kk:from you {D} you	aAHLDF
kk:from {D} 	H;(ETw
kk:from {D} already	LJFMAk
kk:from {D} closed	CLKNHa
kk:from {D} if	JGFKBc
kk:from {D} money	Z7CGHN
kk:from {D} new	MH;LIf
kk:from {D} we	BHELDe
kk:from {D} we money	]d@II2
kk:from {D} you	D7=A2{
kk:from {D} you pay	9I<KLo
kk:from {D} you we	HH/G4|
kk:goeson by {D} 	N9N7B]
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	KEkLF7
kk:goeson {D} 	)(?NQi
kk:guarantee by {D} 	.=c1?P
kk:guarantee {D} 	5@X?4O
kk:if already {D} 	aa<I<;
kk:if before {D} 	M@8?N_
kk:if by {D} 	K:"AaW
kk:if debit {D} 	AiEJG6
kk:if lateby {D} 	:DcF?D
kk:if not {D} 	LFQ58a
kk:if renew {D} 	;W3@Ab
kk:if renew {D} unless if	IKc?L>
kk:if we {D} 	CBFI8k
kk:if you {D} 	9]D46e
kk:if {D} 	I"%SYa
kk:instalment by {D} 	W@_AO7
kk:instalment ends {D} 	mVBJC2
kk:instalment money {D} 	k,ALLA
kk:instalment money {D} money	gIOPP;
kk:instalment owed {D} 	IU?H<V
kk:instalment owed {D} money	kHKNF:
kk:instalment paid {D} 	7GJNNk
kk:instalment pay {D} 	;ZKOMW
kk:instalment received {D} 	@MMNNb
kk:instalment you {D} 	8:TKFZ
kk:instalment {D} 	Ih">5X
kk:instalment {D} money	a'IJKM
kk:insurance by {D} 	VEcCG?
kk:insurance cancel {D} 	KLfFK:
kk:insurance dated {D} 	8EFKGe
kk:insurance ends {D} 	8CpA?9
kk:insurance ends {D} amount	DJDNMa
kk:insurance from {D} paid by	KJaONA
kk:insurance leave {D} 	;EW=<T
kk:insurance period {D} 	GIaDED
kk:insurance renew {D} 	@9SGJV
kk:insurance starts {D} 	EH0J>q
kk:insurance year {D} 	eE@EHC
kk:insurance you {D} 	DKcJBA
kk:insurance {D} 	).a:&[
kk:itself lateby {D} 	;L@;l7
kk:itself renew {D} 	E>6aDd
kk:itself {D} 	X9DHAT
kk:lateby by {D} 	VAQ8>S
kk:lateby cancel {D} 	;D1o=5
kk:lateby dated {D} 	TDRGj/
kk:lateby day {D} 	O5cJ9D
kk:lateby from {D} 	?LAG@k
kk:lateby money {D} 	JcGKL4
kk:lateby month {D} cancel	IMaFLF
kk:lateby pay {D} 	f12<=F
kk:lateby pay {D} money	+AJJMv
kk:lateby visit {D} 	2DZ@IU
kk:lateby we {D} 	CL@HBf
kk:lateby you {D} 	<B_BY@
kk:lateby {D} 	N"%?Pl
kk:lateby {D} you	HGDP<^
kk:leave after {D} 	;ERCEX
kk:leave by {D} 	<=_MGN
kk:leave we {D} 	I=9A>g
kk:leave you {D} 	fTP<>4
kk:leave {D} 	"8+ZXd
kk:leave {D} money	?FKLCh
kk:money after {D} 	<dGNLQ
kk:money before {D} 	T7O=8U
kk:money by {D} 	aHMC-P
kk:money by {D} money by	eLOON<
kk:money by {D} you	n>[JH+
kk:money by {D} you insurance	kLI?L7
kk:money can {D} 	ZCQ>a<
kk:money dated {D} 	aLLONA
kk:money debit {D} 	>[QDFL
kk:money ends {D} 	kJUHD,
kk:money ends {D} not paid	BMCNOa
kk:money from {D} 	YG8LKP
kk:money if {D} 	2I@GFl
kk:money lateby {D} 	bC=96L
kk:money month {D} 	2bDJLR
kk:money not {D} 	UE<=?X
kk:money owed {D} 	w3@K?9
kk:money paid {D} 	"<VKLv
kk:money received {D} 	0B?KHw
kk:money starts {D} 	a;JOND
kk:money we {D} 	e7@LDF
kk:money you {D} 	dG4B.N
kk:money {D} 	TLUB9M
kk:money {D} money	7&BIJr
kk:month before {D} 	<ImH:3
kk:month by {D} 	08bS:M
kk:month debit {D} 	Za<EF5
kk:month ends {D} 	U8S@AO
kk:month from {D} 	V@GIC^
kk:month lateby {D} 	]8V@a2
kk:month leave {D} 	HGaLLC
kk:month money {D} 	19HMNq
kk:month new {D} 	QJ5H:^
kk:month starts {D} 	[YHH?I
kk:month {D} 	X+@7D_
kk:month {D} money	?E8BLk
kk:must before {D} 	DD]7OM
kk:must by {D} 	E8^aR9
kk:must ends {D} 	<J6DIk
kk:must lateby {D} 	TE>Pa/
kk:must not {D} 	DLZ7[M
kk:must we {D} 	_<5a/K
kk:new amount {D} 	3YCKI^
kk:new before {D} 	JAM@US
kk:new bill {D} 	1S9G=a
kk:new by {D} 	L:M7UT
kk:new closed {D} 	HJAN?g
kk:new day {D} 	^:7E4T
kk:new debit {D} 	/v4D69
kk:new deliver {D} 	:I8J9r
kk:new ends {D} 	>HL<2_
kk:new from {D} 	IA;J?r
kk:new instalment {D} 	m:6HBF
kk:new lateby {D} 	N:_1RC
kk:new money {D} 	AiELK5
kk:new owed {D} 	6CR@hA
kk:new pay {D} 	<&BEGp
kk:new pay {D} money	r8JLJ.
kk:new renew {D} 	D9W89a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGCKBk
kk:new visit {D} 	395DT]
kk:new you {D} 	D>=CQa
kk:new {D} 	53"8[l
kk:new {D} money	q59H:4
kk:not after {D} 	R@W=8J
kk:not before {D} 	:?W.Hb
kk:not by {D} 	C;7aVS
kk:not cancel {D} 	@FSZ@J
kk:not closed {D} 	@IdM?E
kk:not ends {D} 	H?WFCV
kk:not owed {D} 	aD;J?N
kk:not paid {D} 	LG+DCa
kk:not pay {D} 	a=BHAF
kk:not renew {D} 	8EWaED
kk:not visit {D} 	<K@JTa
kk:not you {D} 	':P:U^
kk:not {D} 	J5+@%~
kk:notice dated {D} 	EKCCHk
kk:notice {D} 	W>;2:Z
kk:offer by {D} 	AG9B4k
kk:offer ends {D} 	;?-G@v
kk:offer {D} 	EE;JCk
kk:owed amount {D} 	w7=EC1
kk:owed amount {D} money	<lGKJ%
kk:owed before {D} 	;DaF2Z
kk:owed by {D} 	RWJ;QK
kk:owed by {D} money	R=CJ@U
kk:owed dated {D} 	eM6EHC
kk:owed dated {D} paid money	wNOOM)
kk:owed ends {D} 	Me[J?9
kk:owed from {D} 	V5HNJc
kk:owed money {D} amount money	2GNNOn
kk:owed not {D} 	IH]@8W
kk:owed paid {D} 	:OKONg
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?=a@?H
kk:owed you {D} 	6]HITV
kk:owed {D} 	ROD4f9
kk:owed {D} money	7#3D)s
kk:owed {D} money month	U:KONV
kk:paid before {D} 	fI=C@?
kk:paid by {D} 	aD^C4C
kk:paid debit {D} 	@RCKJW
kk:paid money {D} 	2AANMs
kk:paid not {D} 	dNHJI>
kk:paid owed {D} 	4AHLCn
kk:paid pay {D} 	8EMONi
kk:paid subscri {D} money	-I=JLv
kk:paid you {D} 	;Z5KFZ
kk:paid {D} 	%3TC?o
kk:paid {D} money	'?HLM{
kk:pay already {D} 	pKFON0
kk:pay amount {D} 	K>FIE[
kk:pay before {D} 	p>1;.C
kk:pay before {D} money	uMNLK+
kk:pay by {D} 	lK:>2K
kk:pay by {D} discount	oJMNN.
kk:pay by {D} you	BHAH@b
kk:pay dated {D} 	DQ?JI]
kk:pay dated {D} pay	.KNNNp
kk:pay day {D} 	d;AHFC
kk:pay debit {D} 	AkGMN2
kk:pay ends {D} 	f7TIE;
kk:pay from {D} 	R;<MHV
kk:pay lateby {D} 	g>8/U?
kk:pay money {D} 	Ya>ED@
kk:pay money {D} money	d@NNO?
kk:pay not {D} 	cCZ62:
kk:pay owed {D} 	X@3F/T
kk:pay owed {D} money	x=NLL+
kk:pay period {D} 	@L>LMm
kk:pay received {D} money	3FONOo
kk:pay we {D} 	a?IKHI
kk:pay within {D} 	;IJNKf
kk:pay you {D} 	KN<E7_
kk:pay you {D} money	@>KLKg
kk:pay {D} 	TO/7*a
kk:pay {D} money	N"EEEa
kk:period already {D} 	gI/LFA
kk:period bill {D} 	EIFMKd
kk:period by {D} 	VGPK6Q
kk:period ends {D} 	YC^HC<
kk:period from {D} 	EKaLKE
kk:period money {D} 	R>FMNR
kk:period owed {D} money	jINNJ7
kk:period pay {D} already	,JONNs
kk:period starts {D} 	AD=B@q
kk:period you {D} 	HJ/NMy
kk:period {D} 	3E,E>~
kk:period {D} already	;KLMLj
kk:period {D} by	KMJMIc
kk:period {D} money	O<EIKV
kk:permit by {D} 	*DgC]6
kk:permit ends {D} 	AEaG:G
kk:permit valid {D} 	EJaKEC
kk:permit you {D} 	3FcC9J
kk:permit {D} 	2.f5"J
kk:please before {D} 	WEY;["
kk:please by {D} 	S?CSa"
kk:please lateby {D} 	gMKDD=
kk:please pay {D} 	eMMML<
kk:please pay {D} money	eIONO@
kk:please you {D} 	PF<DHX
kk:premium bill {D} 	>JIMIg
kk:premium by {D} 	O=B5Fa
kk:premium money {D} 	H/CILb
kk:premium owed {D} 	O9CL7a
kk:premium paid {D} 	<H:LJm
kk:premium period {D} 	8]ZKHD
kk:premium received {D} 	CKENLc
kk:premium tell {D} 	AMNONa
kk:premium {D} 	?;C<Ik
kk:premium {D} money	t2GGH.
kk:price by {D} 	96Q6Q]
kk:price from {D} 	GAALDm
kk:price money {D} 	13AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CF?KIb
kk:received before {D} 	PG7a4S
kk:received by {D} 	iCKYR,
kk:received by {D} money	DLIGDb
kk:received money {D} 	7FMONk
kk:received not {D} 	aIF?:V
kk:received {D} 	K=6A0p
kk:received {D} money	2CMLLq
kk:refund by {D} 	XI;D2a
kk:refund money {D} 	Q<9MMW
kk:refund you {D} 	9@=LJp
kk:refund {D} 	7E<I?u
kk:refund {D} money	8JLMHk
kk:renew by {D} 	E6PXCQ
kk:renew dated {D} 	5]a1A=
kk:renew itself {D} 	F336@u
kk:renew itself {D} money	F8Z>IY
kk:renew you {D} 	D<[@YE
kk:renew {D} 	;[S05U
kk:rent by {D} 	B>S1YQ
kk:rent ends {D} 	7BJF@_
kk:rent owed {D} 	^X=LY+
kk:rent we {D} 	9]9MEa
kk:rent {D} 	"Ua:&R
kk:rent {D} money	N?3MH]
kk:send by {D} 	[A"8_I
kk:send pay {D} 	JEKH9_
kk:send you {D} 	@C@K7o
kk:send {D} 	(4(>Y_
kk:starts by {D} 	NGdF3G
kk:starts dated {D} 	<H6LGr
kk:starts ends {D} 	7DmGA9
kk:starts from {D} 	:J[MDN
kk:starts {D} 	(;0Aaj
kk:starts {D} ends	HJCH7f
kk:subscri before {D} 	8H0AWd
kk:subscri by {D} 	Q9XJQH
kk:subscri ends {D} 	1Be>AG
kk:subscri from {D} 	JKBNLc
kk:subscri renew {D} 	J8A@?g
kk:subscri {D} 	"%>A"~
kk:subscri {D} money	7G3ILu
kk:tell already {D} 	ABE9:k
kk:tell before {D} 	J<EDQ_
kk:tell by {D} 	&7Fa_H
kk:tell by {D} if you	=N18s<
kk:tell by {D} money	aLKJCN
kk:tell by {D} we not	JO=f<L
kk:tell dated {D} 	?@?IBo
kk:tell lateby {D} 	2HYTQB
kk:tell not {D} 	5G-cRT
kk:tell pay {D} money	sHNMN-
kk:tell we {D} 	V@9@YQ
kk:tell you {D} 	TJAF9b
kk:tell {D} 	U9J&"k
kk:trial by {D} 	?HXT2S
kk:trial ends {D} 	DFaKCG
kk:trial owed {D} 	BEZIY2
kk:trial premium {D} 	FFfLJ:
kk:trial {D} 	<BCEN^
kk:valid by {D} 	=Ce<9M
kk:valid by {D} if renew	NOjHN3
kk:valid from {D} 	GDIJFa
kk:valid from {D} already	NL9MNl
kk:valid from {D} by	NN>NLg
kk:valid you {D} 	^>^H?>
kk:valid {D} 	.6e:)M
kk:valid {D} already	LG7LKj
kk:valid {D} by	KJ*KHw
kk:visit before {D} 	6L^?3Y
kk:visit by {D} 	WCAAaD
kk:visit from {D} 	KNANCh
kk:visit we {D} 	:KBKMd
kk:visit you {D} 	AC5FWT
kk:visit {D} 	3;8@Sg
kk:visit {D} money	:IMMGh
kk:visit {D} you	@D>DGa
kk:want by {D} 	aC39a5
kk:want {D} 	W?3:/_
kk:we after {D} 	eG8I9I
kk:we amount {D} you	[SMOK:
kk:we before {D} 	VB9Qe;
kk:we bill {D} 	>EJMJj
kk:we by {D} 	_<?XNH
kk:we by {D} bill money	;NMGFg
kk:we by {D} please	dNOMFA
kk:we by {D} we can	_OLLQ>
kk:we by {D} we not	XOB]4Y
kk:we by {D} you	;L6Bca
kk:we closed {D} 	?LEMAm
kk:we contract {D} 	?KNGHZ
kk:we ends {D} 	+EIF@f
kk:we from {D} 	0h3F<P
kk:we lateby {D} 	^SRM#H
kk:we leave {D} 	;G8HFl
kk:we money {D} 	5WaKGS
kk:we must {D} 	HK^K<L
kk:we new {D} 	i:=J=I
kk:we not {D} 	K<SL7_
kk:we owed {D} premium we	EHLKLa
kk:we received {D} 	<GHMGl
kk:we send {D} 	9GaHPM
kk:we starts {D} 	OIDJbD
kk:we tell {D} 	HC6dRH
kk:we visit {D} 	CLIL4i
kk:we year {D} 	?I@N=n
kk:we you {D} 	MYM:SJ
kk:we you {D} money	2]GKD_
kk:we you {D} you	7WBHRQ
kk:we {D} 	_A"C5i
kk:we {D} before	BEAIaF
kk:we {D} by	[JEF7]
kk:we {D} closed	BEIL>d
kk:we {D} from	BD@I7n
kk:we {D} lateby	L_NML?
kk:we {D} money	GBHICc
kk:we {D} not	JF0G>g
kk:we {D} you	aI3?SC
kk:we {D} you not	>KFKCj
kk:week by {D} 	QH<@TZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	=GRIUO
kk:week {D} money	CMGOKd
kk:within you {D} 	cCHE>M
kk:year before {D} 	B>,TaQ
kk:year by {D} 	X8X,SC
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	5B^F=S
kk:year from {D} 	7IIKHd
kk:year owed {D} 	bD?KX5
kk:year you {D} 	L>YKJO
kk:year {D} 	O)73Rh
kk:year {D} money	0BaKGP
kk:year {D} year	FI7H?i
kk:you after {D} 	VE]E:O
kk:you already {D} 	8EFEcJ
kk:you amount {D} 	;]FNJS
kk:you apply {D} 	:DMK2f
kk:you before {D} 	F0PJRS
kk:you before {D} pay	WLFI<U
kk:you bill {D} 	;DEKHs
kk:you by {D} 	D:^GIW
kk:you by {D} after	8NeB8T
kk:you by {D} apply	@JgAH8
kk:you by {D} lateby	DN?@3h
kk:you by {D} money	NLT=^A
kk:you by {D} not	/K2OPg
kk:you by {D} pay	kK875K
kk:you by {D} pay amount	aMJI@C
kk:you by {D} please	TM=H[5
kk:you by {D} send	8K9=aZ
kk:you by {D} we	]KaAV/
kk:you by {D} we not	=NR[a5
kk:you by {D} we you	,F9NZ]
kk:you by {D} you	4HUQMT
kk:you can {D} 	8B>HLl
kk:you closed {D} 	UF[V@B
kk:you contract {D} 	0BeT;E
kk:you cut {D} 	:FEMDb
kk:you dated {D} 	JM5Z;Y
kk:you debit {D} 	_TK:8F
kk:you deliver {D} 	EEbI7T
kk:you ends {D} 	HHk>D<
kk:you from {D} 	[T8F5[
kk:you from {D} money	?]MNNI
kk:you from {D} you	KK=NGi
kk:you goeson {D} 	<>[C:Q
kk:you if {D} 	1:]DNU
kk:you instalment {D} 	:VlHF:
kk:you insurance {D} 	ASTB?T
kk:you lateby {D} 	J48OFg
kk:you leave {D} 	[BUG=F
kk:you money {D} 	fQJE9=
kk:you money {D} money	Y.IKLN
kk:you new {D} 	UQ0AYI
kk:you not {D} 	J;V8TR
kk:you owed {D} 	O<IJ*d
kk:you paid {D} 	CH?MHg
kk:you pay {D} 	RT:B8U
kk:you pay {D} money	a<KMKK
kk:you period {D} 	VGhCE7
kk:you permit {D} 	X_iF9,
kk:you received {D} 	@DYJ_>
kk:you refund {D} 	?JDF;l
kk:you renew {D} 	>A2[R[
kk:you rent {D} 	Y6QH;P
kk:you send {D} 	?>DIT]
kk:you starts {D} 	=S/E[O
kk:you subscri {D} 	T8g:7?
kk:you tell {D} 	1a%Q<^
kk:you visit {D} 	ME.HPZ
kk:you we {D} 	X2M84Y
kk:you week {D} 	ZDWI>G
kk:you year {D} 	,9MA8g
kk:you {D} 	6DD;Tl
kk:you {D} already	EH=G:l
kk:you {D} by	LK=OFf
kk:you {D} from	EF8Gs1
kk:you {D} if you	<GPJ8b
kk:you {D} money	>"2?da
kk:you {D} not	FJcF>@
kk:you {D} not you	;GWE<W
kk:you {D} we	5?:B[]
kk:you {D} you	G95@Bq
km:	IEN@Mv
km:after	><_SMJ
km:after money	PF>JbF
km:after not	UMed;-
km:after we	@Y@;Ta
km:after year	EM=X?e
km:after you	LC[<DM
km:already	7BCGGt
km:already not	>DQSTS
km:already paid	/MaIEf
km:already you	S^XH:A
km:amount	f;9?BV
km:amount pay	gNLGI9
km:apply	.B]8OU
km:before	N"'Cab
km:before money	;C=B]a
km:before you	^=XZR3
km:bill	SG:5Da
km:bill money	:DLHFj
km:born	FIFLIb
km:by	BD7AKr
km:by pay	<MJMEg
km:by we	LH<J<b
km:by you	3GUX=Y
km:can	=;IGPb
km:can not	RKbD>B
km:can we	7J8TbG
km:can you	8EH;Sb
km:cancel	63M_#i
km:cancel not	BD][<C
km:cancel you	QE4J:b
km:cancel you insurance	aKGAIH
km:closed	R2"9Il
km:closed we	OE7CVQ
km:contract	GBPR5a
km:cut	P:Q:>^
km:dated	U<^L-N
km:day	HDJ<R[
km:day you	HDdIY9
km:debit	5v7D3T
km:debit money	3d+WBJ
km:debit you	NaX>==
km:deliver	MA(=-r
km:discount	L>X@-Y
km:dunning	K;L:UT
km:ends	+4M@Gr
km:ends dated	HN3MIo
km:ends not	DL3[ZN
km:ends you	:;p71E
km:form	F>>8aT
km:free	%<6L+~
km:from	H<SHUR
km:from already	R[ML?O
km:from by	KMCOFf
km:from money	XF<KG[
km:from we	CHcLZ8
km:goeson	86OKXY
km:goeson month	BJAEIf
km:goeson year	KMoFJ0
km:goeson you	<;WP[F
km:guarantee	AG4A9m
km:if not	S?OcBB
km:if not you	;JWZPD
km:if renew	5@ZF=U
km:if renew itself	LIjHJ6
km:if renew year	GE@;Hg
km:if tell	>KHGZP
km:if we	2FiT6C
km:if you	YCD?^G
km:if you not	dUS[L(
km:if you owed	YLBK5O
km:if you want	UKXGW0
km:instalment	XWEC4Q
km:insurance	FL^L-Q
km:insurance pay	<CIMMg
km:insurance premium	=M[NJX
km:insurance you	?IUKDT
km:itself	P[J0TL
km:itself renew	FIcFIC
km:lateby	[@DaAI
km:lateby day	W9OaQ>
km:lateby trial	DBeH?=
km:lateby you	NIRe<4
km:leave	=1Ab6f
km:money	bH?A;]
km:money amount pay	CKNNNb
km:money before	IJ@NH^
km:money by	aGLLKD
km:money closed	kFGIF7
km:money debit	^93@GQ
km:money from	3aGLAV
km:money month	M)KDDd
km:money paid	"BIKK~
km:money pay	fAGL=@
km:money received	2FKNMn
km:money we	IEBMCa
km:money week	8>5JVb
km:money year	T=dV39
km:money you	a^CB9E
km:money you debit	Xa6C?H
km:month	eWL0II
km:month after	aU^KA4
km:month premium	EKINNc
km:must	':d0YS
km:new	CMI6Bh
km:not	Q/HV@c
km:not apply	TC@F=Z
km:not before	0KfZ7D
km:not bill	:KISZO
km:not by	aN?MKJ
km:not cancel	MCaRV6
km:not cut	cOMLLC
km:not day	bNUJB:
km:not debit	4ASW4_
km:not dunning	QH6@@a
km:not ends	ZMXJY;
km:not goeson	;BfB=S
km:not if	H@WFNP
km:not itself	>LaLJT
km:not money	TH4]>P
km:not must	Z94AeK
km:not new	RH]G=E
km:not paid	~=3EC(
km:not pay	C=-4Dn
km:not premium	lMKGM;
km:not received	7J3FMl
km:not renew	8Ed9d5
km:not tell	?[Fd7K
km:not valid	EMeJH=
km:not want	DGM@A^
km:not we	aW1WHO
km:not year	]N@ISN
km:not you	I*4aaQ
km:notice	NEi;@?
km:notice month	IJd<EB
km:owed	c3=;<]
km:owed we	CLBNHi
km:paid	25TA,z
km:paid before	UL9IF[
km:paid by	IJaNMG
km:paid by owed	KJaONA
km:paid money	eJKMDA
km:pay	g<+94b
km:pay amount	_MJH@G
km:pay from	7M@OLm
km:pay from money	ENEPPb
km:pay money	^D<A4N
km:pay not	;LCCZ_
km:pay received	GFLNMa
km:pay within	ANINJb
km:pay you	UD%RQY
km:period	d:GA4P
km:permit	*NIR0k
km:please	fCC;[>
km:please we	QK?GCa
km:please you	IFaIV?
km:premium	/AU@1n
km:premium money	+@XLLj
km:premium we	DHLKKa
km:premium we debit	DHLKKa
km:price	;:"8C|
km:price money	6GALBr
km:received	"1YK*~
km:received thanks	<MNOOd
km:received you	>LaLEM
km:refund	MDK9JY
km:renew	7Kk[2?
km:renew by	KNcNO?
km:renew itself year	MOeGO<
km:renew unless	NNSZL?
km:renew year	FKcRDC
km:renew you	9aaTFA
km:rent	1.PM0w
km:rent money	D:c?=Z
km:send	9I>C^^
km:send you	AI5<Ri
km:starts	B?Y?1[
km:subscri	R4]Q*M
km:tell	0>1_Rk
km:tell we	LFEcHH
km:tell you	U>UJSE
km:thanks	K8C>.n
km:thanks you	8DMFBi
km:unless	S=Q]N:
km:unless can	IOG@cI
km:unless if	FJi>C7
km:unless if you	IKc?L>
km:unless renew	QMJ^G;
km:unless you	:GSVH^
km:valid	-:T7.i
km:valid by	GG@LJg
km:visit	3=<<@v
km:visit money	HMKNIb
km:we	MP;<Oe
km:we before	KAV81^
km:we by	1LYL?e
km:we can	KIA9_W
km:we can you	>N]MEX
km:we cancel	VLC>b:
km:we cancel you	WLEC[>
km:we closed	XL>I:Y
km:we debit	^V0CCI
km:we debit money	V[9GGJ
km:we discount	aOHHEB
km:we dunning	cA@DY?
km:we ends	aL@IBP
km:we lateby	L]=G>R
km:we leave	aIAaL9
km:we money	Ql&U%<
km:we money you	_E7AEO
km:we must	ZGM<:U
km:we must you	7LHFDj
km:we new	UaI?=U
km:we not	A;WaQJ
km:we not you	JIa[W3
km:we offer	SNZKZ:
km:we owed	Y@?I@Y
km:we pay	ZE7?XK
km:we received	JFNH>]
km:we renew	G@7PFm
km:we send	THR:RM
km:we tell	:EH<Fi
km:we tell you	HIC@4k
km:we within	EG@NSS
km:we year	GEa>7N
km:week	?:>N%u
km:within	N7<OR[
km:year	D0:?ad
km:year money	8AZc:I
km:year premium	<J@^A[
km:year renew	HFAA<f
km:you	@ILFKg
km:you after	JFAIDe
km:you already	4EDDDj
km:you apply	5GH?aX
km:you bill	XYdDO4
km:you by	9EQ[f?
km:you can	ODSaS9
km:you can not	GMUK?W
km:you cancel	[D^=7M
km:you contract	L@U_L?
km:you cut	bI>L_7
km:you debit	UhV.P3
km:you discount	^MaLH@
km:you ends	AaFZa>
km:you form	YIbCV4
km:you free	=FR[;R
km:you from	bFRB7I
km:you goeson	:ZQKAY
km:you if	9FV?aM
km:you insurance	[DA[1S
km:you insurance cancel	oKE=I6
km:you insurance renew	=MAj:@
km:you lateby	TG?H:a
km:you leave	KGjNP4
km:you money	@RYQ?T
km:you month	-G=TEi
km:you must	QFaD>J
km:you new	=XH;Pb
km:you not	0LdT,Q
km:you not insurance	DKoHK1
km:you not must	/K7IAw
km:you not pay	YIJcD=
km:you not you	8AN:?h
km:you owed	7^:LE]
km:you owed money	:JMOMg
km:you paid	JGL@UU
km:you pay	WQED'X
km:you pay money	TJ>YEM
km:you permit	bIFKHD
km:you price	B?^;<V
km:you received	GATC=c
km:you refund	FFFHGa
km:you renew	KMM@[O
km:you rent	M>0aWP
km:you send	MXGJ7W
km:you subscri	V5APbL
km:you tell	?H[P<]
km:you want	NE5HWc
km:you want renew	NOF;dJ
km:you we	C7>XNc
km:you year	(ZQV/[
kn:	H@D;G~
kn:after	W8]<DK
kn:after you	Z<>D:[
kn:already	H<OEH_
kn:already by	7@;Z[T
kn:already from	ML?MLf
kn:already paid	>KANMj
kn:already you	@_CMCL
kn:amount	MZ<B<b
kn:amount already	>LEMDk
kn:amount before	ZLZ:2F
kn:amount by	m:59,G
kn:amount debit	:bMNNO
kn:amount debit you	9hMOL:
kn:amount from	=b]MK;
kn:amount lateby	R@@<;]
kn:amount money	T-8IHa
kn:amount money by	mKKOM3
kn:amount money owed	aHMNMH
kn:amount not by	jHGCF6
kn:amount owed	[a6E1?
kn:amount owed by	N<CJ@Y
kn:amount pay	@@cJLR
kn:amount pay before	cNNNL>
kn:amount pay by	oIGNM4
kn:amount pay money	kLPPP6
kn:amount you	GaDGEF
kn:apply	@:>B"~
kn:apply before	TI=CVM
kn:apply from	HG:LFl
kn:before	L4PNcG
kn:before by	bIP>7L
kn:before debit	=^FLHL
kn:before ends	[FA<DZ
kn:before lateby	LG<MUR
kn:before not	@O^GFU
kn:before we	[[1YU2
kn:before year	EHbB<L
kn:before you	dN>BJF
kn:bill	5L9GC~
kn:bill by	XC5TUK
kn:bill dated	CEOIGc
kn:bill ends	T21H>a
kn:bill from	JJCOLf
kn:bill money	]2ELLM
kn:bill money ends	QP=MMR
kn:bill money owed	9FKNJj
kn:bill owed	@BBI7h
kn:bill pay	QeEGFA
kn:bill period	7DJEaV
kn:bill we	R^IM@D
kn:bill you	OV<IMU
kn:born	EF>JA~
kn:by	V=UQZG
kn:by after	JK1FaS
kn:by already	P5SRLL
kn:by amount	c0KGGF
kn:by before	SK?Eg.
kn:by dated	nL^MI,
kn:by day	8M>K]c
kn:by debit	2ADLLp
kn:by ends	WIJF=V
kn:by from	9I]K:N
kn:by itself	Q^;BIN
kn:by money by	cKHNKA
kn:by owed	7hJK<B
kn:by we	M?aG?S
kn:by we by	>LTC6^
kn:by you	_J2E.Q
kn:can	41;JPn
kn:can after	9GYJ=V
kn:can before	RK=YSG
kn:can by	I>MRh:
kn:can from	6BIB"u
kn:can lateby month	JMcCLA
kn:can pay	mK=HI3
kn:can trial from	KN<MEd
kn:can we	LH>D2i
kn:can we by	pMLF:1
kn:can you	WCFa3L
kn:can you by	dG[EJ1
kn:cancel	"%[o"V
kn:cancel before	1BAi,K
kn:cancel by	"@"{b,
kn:cancel can by	?CJhG6
kn:cancel contract	@J_BCK
kn:cancel lateby	QG3i74
kn:cancel month before	ILe;DD
kn:cancel not before	;M8TTT
kn:cancel not by	DK4Nd6
kn:cancel tell by	KL@k9;
kn:cancel we	7ChKB<
kn:cancel you	A=I8>h
kn:cancel you by	QM1dR:
kn:closed	"=IAC|
kn:closed after	ZLbMI9
kn:closed already	aJ9JFP
kn:closed amount	4HIMLs
kn:closed by	ZBI4TQ
kn:closed by already	-K2@3z
kn:closed day	NA5DTU
kn:closed from	BI<J?p
kn:closed from already	GK1J4v
kn:confirm	QB4CQX
kn:confirm you	ID?Kd@
kn:contract	,C_C7[
kn:contract by	)ELV[P
kn:contract cancel	?I[@IN
kn:contract dated	DLHFIb
kn:contract ends	DA[<BQ
kn:contract form	UD1E8g
kn:contract goeson by	FHU:DT
kn:contract rent ends	JLgNL9
kn:contract starts	JI&EG|
kn:contract year ends	LMsML,
kn:cut	A2I>2p
kn:cut by	DFQ>7a
kn:cut you	[;9E@U
kn:dated	PCCEKf
kn:dated amount	?XEE>a
kn:dated amount owed	@KNNKd
kn:dated bill	38ILJ{
kn:dated born	IIEMKk
kn:dated by	^LYD<B
kn:dated cut	8C[MLT
kn:dated debit	VQ@GAK
kn:dated ends	UGhB<5
kn:dated ends amount	EJJNLc
kn:dated insurance	KLBLKa
kn:dated lateby	b8ZL79
kn:dated lateby pay	b><DIF
kn:dated new	??bL@D
kn:dated not	eMEMD@
kn:dated notice	GMCKJg
kn:dated owed	m<3DR1
kn:dated owed dated	ZKGL@J
kn:dated pay	JX?HBR
kn:dated premium	VEDJ;S
kn:dated received	BIKMHe
kn:dated refund	?IALg@
kn:dated send	FLFNFd
kn:dated starts	JLCNKd
kn:dated tell	CJ>IIh
kn:dated trial	KNGNIa
kn:dated visit	@IAL^J
kn:dated you	'XSZ7O
kn:day	O1Q?RU
kn:day before	VaQU2E
kn:day by	[CWOO=
kn:day cancel	?G8l8:
kn:day ends	.ASAAZ
kn:day from	>H<G8q
kn:day lateby	dMZEG6
kn:day pay	i=A>D>
kn:day we	7IU@2a
kn:day you	:=;^YP
kn:debit	F~.7:@
kn:debit before	TV4?0a
kn:debit bill	9YHJAV
kn:debit by	K&KOVT
kn:debit dated	YYZKF<
kn:debit ends	Q0qF@7
kn:debit from	219JFw
kn:debit insurance	F?@LIh
kn:debit leave	9;hGAB
kn:debit money	@k3?D?
kn:debit new	?oFJC0
kn:debit not	K8AD9h
kn:debit paid by	aM_NL7
kn:debit pay	?cAKKE
kn:debit pay by	oFILJ6
kn:debit period	EJ<KMe
kn:debit year	aW=JGB
kn:debit you	Uc&=W>
kn:deliver	3.?;<|
kn:deliver by	7DI?Fi
kn:deliver owed	<GKNBi
kn:deliver you	AJ=[a@
kn:discount	0P9GNi
kn:discount by	G??DBa
kn:dunning	IB:>>l
kn:dunning by	XCa:LC
kn:dunning tell	9L[MHP
kn:ends	P?q:4L
kn:ends amount	m8>IH9
kn:ends by	0;RNXY
kn:ends contract	<<Y]E=
kn:ends dated	.?pA>:
kn:ends day	NFaa@:
kn:ends from	6EaKEO
kn:ends insurance	LMlNN3
kn:ends period	cDKAF8
kn:ends year	7TW?CL
kn:ends you	]OY30B
kn:ends you contract	>JZJLL
kn:form	U:41Kc
kn:form before	-EW3]K
kn:form by	5@+WkH
kn:form dated	EJ?LDe
kn:form money by	pJCI0:
kn:form must by	;N=]a8
kn:form you	6GcEU@
kn:free	%0Y<aC
kn:free by	J>BSYL
kn:free by already	5IK9f<
kn:free cancel by	CG91aN
kn:free ends	ILBKJa
kn:free you by	aIOA1K
kn:from	4G>D6~
kn:from already	)=UF_J
kn:from by	9APVPS
kn:from ends	:J^IJL
kn:from money	8WHM>b
kn:from we	e>B?:J
kn:from you	cf6A.@
kn:from you by	aAaXU+
kn:from you debit	e@6JJK
kn:from you not	MM7WUM
kn:goeson	+MPEJW
kn:goeson by	N<[(;X
kn:goeson closed	DNHNKc
kn:goeson ends	@BPGDW
kn:goeson from	BAiJE:
kn:guarantee	*9i5.D
kn:guarantee by	.=k0>G
kn:guarantee by already	;JR?8X
kn:if	U?M=KU
kn:if already	]Y3B6T
kn:if before	M=5>Ka
kn:if by	[:"URM
kn:if debit	6eCHDF
kn:if debit you	MaIKJ0
kn:if lateby	A>d<=H
kn:if not	KBaD+^
kn:if not by	=DOaVK
kn:if not paid	nCCBG2
kn:if paid before	iMKJG6
kn:if pay by	jIHKG;
kn:if renew	7N;3>l
kn:if tell by	>H63Wa
kn:if we	RAEH7^
kn:if we by	nCKPB9
kn:if you	6a@4=c
kn:if you before	5IP:0m
kn:if you by	'B"]aa
kn:if you dated	eZFIB5
kn:instalment	^a7>7J
kn:instalment before	RM;L?Y
kn:instalment by	V@aAO=
kn:instalment ends	aT?IAD
kn:instalment from	=AGLLd
kn:instalment money	_*AKKO
kn:instalment money by	tLMNM,
kn:instalment money month	CIKMNa
kn:instalment money owed	wDMON-
kn:instalment owed	HN>H8a
kn:instalment premium tell	AMNONa
kn:instalment received	=KLNMe
kn:instalment you	38UJF^
kn:instalment you money	aKMOOA
kn:insurance	%P];*a
kn:insurance by	JBo>M8
kn:insurance cancel	5J^UGE
kn:insurance dated	8E@HDl
kn:insurance ends	DBdB>H
kn:insurance ends by	FLqLH0
kn:insurance from	=@YIFP
kn:insurance leave	6DV=<W
kn:insurance owed renew	IICLKa
kn:insurance paid	?LANKi
kn:insurance period	GJgEE>
kn:insurance period from	HNcNN?
kn:insurance renew	25=BHn
kn:insurance renew itself	IK6EMl
kn:insurance starts	?G&F=z
kn:insurance year	dEPEF=
kn:insurance you	@JgHA>
kn:insurance you ends	CLnNM5
kn:itself	L_9%+^
kn:itself lateby	>K@;k7
kn:itself renew	D7/]@f
kn:lateby	^0=WOQ
kn:lateby by	^?^D?@
kn:lateby cancel	;D1o=5
kn:lateby dated	TDRGj/
kn:lateby dated not	eMEMD@
kn:lateby dated pay	jIJNK8
kn:lateby day	L4aM6I
kn:lateby day cancel	?G8l8:
kn:lateby day pay	i=A>D>
kn:lateby day we	9JXB5a
kn:lateby day you	1A9a]D
kn:lateby debit	9K>=>d
kn:lateby from	?LAG@k
kn:lateby money	JcGKL4
kn:lateby month	9D^T>X
kn:lateby pay	R/3<?a
kn:lateby pay by	pKHKL1
kn:lateby pay received	@LLJL_
kn:lateby visit	2DZ@IU
kn:lateby we	=H?G?k
kn:lateby you	1<[<SO
kn:lateby you cancel	HJ@bJA
kn:leave	)&tJ>M
kn:leave after	;ERCEX
kn:leave by	8SXWEM
kn:leave from	DJ6HEp
kn:leave starts	IIELFd
kn:leave we	E=5>:m
kn:leave you	iaI58+
kn:money	KXDC?^
kn:money after	DhDNLA
kn:money already	WY3JDF
kn:money before	X3L;2U
kn:money by	rCNA-A
kn:money by already	]F=FKH
kn:money by lateby	>NMLNc
kn:money can	ZCQ>a<
kn:money dated	aLLONB
kn:money debit	:[PCFP
kn:money debit you	JaMNN=
kn:money ends	jCQGD6
kn:money ends you	IgCOM9
kn:money from	N?2HGg
kn:money if	<H?GDi
kn:money if by	eKONG@
kn:money lateby	dA<55K
kn:money leave you	4UGLNU
kn:money month	2bDJLR
kn:money month by	I;8KKf
kn:money month lateby	^5?MMO
kn:money month starts	a^INN9
kn:money must by	aGBX4D
kn:money not	WE<<?X
kn:money not by	oJB7C9
kn:money owed	Y0AK>Y
kn:money owed by	cBAKAE
kn:money owed from	W>LOOU
kn:money paid	0=VKKj
kn:money paid by	?K@MMe
kn:money pay	TIDH=Q
kn:money pay by	=:EJEj
kn:money pay you	9JNOOh
kn:money please by	sJGE7=
kn:money received	0A@KHx
kn:money starts	l;FNN8
kn:money tell	DaCJKO
kn:money want by	bMNNGC
kn:money we	_N8HAB
kn:money we by	X?O@PJ
kn:money you	j@0B0L
kn:money you before	fEFF8D
kn:money you by	":K@-~
kn:money you debit	1f.AIT
kn:money you pay	:bINNP
kn:money you tell	/]HKL]
kn:month	NJN>:Y
kn:month before	6IqG81
kn:month by	G7aP4K
kn:month debit	Yd<EF4
kn:month ends	S8X??L
kn:month from	R:;FBo
kn:month if lateby	KMdML=
kn:month lateby	U4W?[F
kn:month leave	HGaLLC
kn:month money	1HAKMn
kn:month new	QJ5H:^
kn:month pay	J=DJD_
kn:month starts	WXGB;O
kn:must	h/NG8J
kn:must before	FC^.KP
kn:must by	K:T^Z2
kn:must ends	7H5>Do
kn:must lateby	X:8Ta%
kn:must money by	pLEIE4
kn:must not	4aT1VX
kn:must paid by	VK>MFO
kn:must paid not	cOKLJ@
kn:must received by	UMFC^7
kn:must tell by	;JOXNM
kn:must we	P7-Z,a
kn:must we by	YEZJP?
kn:must we lateby	aNB^@;
kn:must we not	aOBZG7
kn:must you by	CHRV*a
kn:must you lateby	BMDK/d
kn:new	AE"7ab
kn:new amount	3YCKI^
kn:new before	E?T9QU
kn:new bill	0U7G=a
kn:new bill dated	YCcIF8
kn:new by	@4_0QO
kn:new closed	GJAN?g
kn:new day	ZV2E4Q
kn:new debit	Oo/B60
kn:new debit money	=jCJL9
kn:new deliver	:I8J9r
kn:new ends	KGI;0[
kn:new from	G@;I3|
kn:new if by	SL:I>a
kn:new instalment	gM6GC@
kn:new lateby	N:_1RC
kn:new money	AiELK5
kn:new owed	3JQ@fC
kn:new pay	Z"?CCY
kn:new pay money	d.FMEI
kn:new price	Ca;KIJ
kn:new renew	:FK.2k
kn:new rent	=[7K>]
kn:new starts	DF9K@s
kn:new visit	292CV]
kn:new you	:<8ZUV
kn:new you by	aL;HCG
kn:not	K7EG:s
kn:not after	Q@Y<6J
kn:not before	P=MTJN
kn:not by	_<BaE<
kn:not by already	XMPPT>
kn:not cancel	:EZ_?@
kn:not cancel by	=JEhB9
kn:not closed	@IdM?E
kn:not dated	^I=FAJ
kn:not debit	<JV@^>
kn:not ends	P?UECR
kn:not from	:ZXA6O
kn:not from you	LMEO>j
kn:not lateby	NH;f<C
kn:not owed	aC9J>U
kn:not paid	Y@H==Q
kn:not paid by	sL,C@<
kn:not pay	q9;C>6
kn:not pay before	6I9ACp
kn:not pay by	RIY9;Q
kn:not received by	YKHB;Z
kn:not renew	8EWaED
kn:not visit	<K@JTa
kn:not we	YXUDA?
kn:not we by	LJ6Rd?
kn:not you	A3<1Vg
kn:not you by	JK,]YD
kn:notice	L;D4Ra
kn:notice by	<J6u13
kn:notice dated	DKCBGl
kn:offer	48>C;u
kn:offer by	4C57Tf
kn:offer ends	:>:E=k
kn:offer valid by	CI+BBq
kn:owed	QP=<^M
kn:owed after	OFCF@[
kn:owed amount	Y[9CA2
kn:owed amount by	bONNN@
kn:owed before	9BaC0^
kn:owed by	aRXDD>
kn:owed dated	eL5FIC
kn:owed dated amount	~HMMJ"
kn:owed ends	HbTF<G
kn:owed from	K3BMEo
kn:owed lateby	>>DLGg
kn:owed money by	oMMOK3
kn:owed money owed	P=CNE_
kn:owed not	IH]@8W
kn:owed paid	:OKONg
kn:owed refund	?HLMId
kn:owed renew	?=a@?H
kn:owed we	=X^Ma;
kn:owed we by	]MH[G9
kn:owed you by	9JCM;l
kn:paid	3.PD@y
kn:paid after	YJ:HFR
kn:paid before	kG;@><
kn:paid by	gBW>/E
kn:paid by debit	5CEMMm
kn:paid debit	<QBKHY
kn:paid money	+A@NMy
kn:paid not	dNHJI>
kn:paid owed	4AHLCn
kn:paid pay	8EMONi
kn:paid subscri	ZH8GKV
kn:paid you	6Y/JCa
kn:paid you by	;L[KC[
kn:paid you owed	ANNONa
kn:pay	cQ,=1a
kn:pay already	a]CLD5
kn:pay amount	V:EHER
kn:pay before	b>08&X
kn:pay by	nG>?0M
kn:pay by already	bG0E>L
kn:pay by dated	kOOOO5
kn:pay dated	?O?HHb
kn:pay day	d;AHFC
kn:pay debit	@nFLL0
kn:pay ends	c7SIE>
kn:pay from	L;;KD^
kn:pay instalment money	pJMOO0
kn:pay lateby	c?7ALF
kn:pay money	VX?GFJ
kn:pay money before	NHD@EZ
kn:pay money by	caFGJ7
kn:pay money lateby	CKMCKa
kn:pay money owed	hIOPN=
kn:pay must by	rB?D>.
kn:pay not	[BX32D
kn:pay not by	_J?@CM
kn:pay owed	^E6F2N
kn:pay owed dated	N6HLEX
kn:pay period	?K>LLo
kn:pay please by	nMB;6D
kn:pay received	DAKJJc
kn:pay starts	6^GN<W
kn:pay we	d9BIDB
kn:pay we by	oCA:)A
kn:pay within	;IJNKf
kn:pay you	OE<B8c
kn:pay you before	PH<BPU
kn:pay you by	]A/6"b
kn:pay you money	m>KNN6
kn:pay you not	LL@HD]
kn:period	>CMN?l
kn:period already	cF.JEH
kn:period bill	EIFMKd
kn:period by	Y>QH5P
kn:period ends	SCaGBA
kn:period from	9I_KJJ
kn:period if	DAaGEE
kn:period insurance from	CCjLK:
kn:period money	D:ALNa
kn:period owed	Q=HMHV
kn:period pay	;=GKLk
kn:period pay already	lLHOO4
kn:period starts	;C;B?v
kn:period you	FJ/NMz
kn:permit	4B[DBW
kn:permit by	0C[?bA
kn:permit dated	HM;OKg
kn:permit ends	6BTE6Y
kn:permit ends dated	MNcMN>
kn:permit owed by	7HqH/8
kn:permit valid	EJcKFA
kn:permit valid by	FM~KD"
kn:permit you	2DhB6E
kn:permit you by	EN^J?I
kn:please	O9,=dJ
kn:please before	YCQLX/
kn:please by	U@GTe"
kn:please lateby	gKB?;I
kn:please money by	oKDNC3
kn:please not	AN]DV7
kn:please pay	nGMML6
kn:please pay before	sJGJD.
kn:please pay by	zHKKE0
kn:please pay you	eIMNA>
kn:please send by	TNIL]2
kn:please tell by	QJ6<K]
kn:please we by	SLa<H&
kn:please you	W65>IU
kn:please you before	_M:Ha/
kn:please you by	ZL+9a;
kn:premium	aN;67R
kn:premium bill	>JIMIg
kn:premium by	U<;2B_
kn:premium debit	@a@HDF
kn:premium ends	CF;NLh
kn:premium from	GADHDl
kn:premium money	T"=FK^
kn:premium money debit	:QCKMZ
kn:premium money ends	j@8NNA
kn:premium money owed	oHFON1
kn:premium money paid	0EGNOq
kn:premium money received	BLKOOb
kn:premium owed	M69H4a
kn:premium paid	9G:LJo
kn:premium paid by	jOFMF6
kn:premium pay by	qIGMI/
kn:premium period by	bLGNLA
kn:premium received	CKENLc
kn:premium tell	AMNONa
kn:premium you	_W>LC?
kn:price	=LK32g
kn:price by	36O6Ob
kn:price by already	GL8J@i
kn:price from	GAALDm
kn:price guarantee by	CHX?XI
kn:price money	/2ALIv
kn:price money by	7?eIIH
kn:price owed	a=CNBI
kn:price you	WF>KFS
kn:received	'>F=A~
kn:received after	RB<IET
kn:received before	]E-a1D
kn:received by	eA@VJ?
kn:received money	7FMONk
kn:received not	aIF?:V
kn:received thanks	8MMNKj
kn:received we	8J@C_R
kn:received you	=EOJXQ
kn:received you by	lE?=1@
kn:received you money	4DIOMm
kn:received you pay	6DIMKl
kn:received you tell	LJ>HFg
kn:refund	">-DWv
kn:refund amount	;KKLCg
kn:refund by	UI7>QV
kn:refund money	L9[LLP
kn:refund you	0?:LIw
kn:renew	9RBF&o
kn:renew before	.EeOCC
kn:renew by	E4NeBH
kn:renew dated	5]a1A=
kn:renew from	JE3FDq
kn:renew itself	A';->y
kn:renew you	>9X7aH
kn:rent	:JV57]
kn:rent by	?>]/VK
kn:rent ends	3AME>^
kn:rent from	:GCNIm
kn:rent leave	AIaIDH
kn:rent month starts	9HSLJU
kn:rent owed	^U5IR?
kn:rent starts	@H@FAi
kn:rent starts dated	FNBOMd
kn:rent we	9]9MEa
kn:rent year from	BO;OMk
kn:rent you	e:NHEC
kn:send	4,'0Yo
kn:send before	:BJM[O
kn:send by	TA4Ej=
kn:send form by	-I7WJa
kn:send money by	MABH*a
kn:send owed	7<@L]Y
kn:send pay	HEJG7b
kn:send we before	VI:W[6
kn:send we by	UL:U])
kn:send you	=C=J1t
kn:send you by	&HF>s;
kn:starts	9?"@Y{
kn:starts by	MBcF2J
kn:starts dated	8GNKBc
kn:starts ends	5DqEA6
kn:starts from	9H]G>J
kn:starts you	DI7MAo
kn:subscri	+FUCCa
kn:subscri before	8H0AWd
kn:subscri by	J6YQOG
kn:subscri cancel	GJaDKE
kn:subscri dated	?K8EJl
kn:subscri ends	I>g9?D
kn:subscri ends by	OOaJOC
kn:subscri from	JJ=MJi
kn:subscri if renew	H>Y=HV
kn:subscri not	<KS^AD
kn:subscri renew	?X67<a
kn:subscri year	>C]DBM
kn:subscri year ends	MMlMN6
kn:tell	GPL9/i
kn:tell already	ABBL6g
kn:tell before	D<EUQS
kn:tell before we	@MC_U?
kn:tell by	':Dc[K
kn:tell dated	?@?HBq
kn:tell ends	]HZJG:
kn:tell from	DJ[J@N
kn:tell lateby	+HVbK<
kn:tell not	.GNeIN
kn:tell pay	sHNMN-
kn:tell we	V@9@YQ
kn:tell we before	3K4Ql.
kn:tell we by	"EKpP>
kn:tell we lateby	3JUS[5
kn:tell you	X?LA8Y
kn:tell you after	:N?JGl
kn:tell you before	;K[7h1
kn:tell you by	3H-VZX
kn:thanks	0HDJAs
kn:thanks you	NKFKAb
kn:thanks you money	tEKOO-
kn:trial	);8=Tp
kn:trial by	;HVRIP
kn:trial from	KN<MEe
kn:trial owed	BEZIY3
kn:trial premium	FFfLJ:
kn:valid	&8a7,Z
kn:valid by	:Ch;4O
kn:valid by already	EDP8-]
kn:valid from	ED@JFk
kn:valid from already	IJlG>7
kn:valid from by	]LdID7
kn:valid you	^>^H?>
kn:visit	56,<]o
kn:visit before	4Ka<CV
kn:visit by	[CH;WG
kn:visit from	HM=M?m
kn:visit we	:KAKIf
kn:visit year	FJ<IN]
kn:visit you	P=<CPW
kn:want	Z7(40a
kn:want before	9K.JVa
kn:want by	S?EId:
kn:want tell by	8JTUOQ
kn:want you	JE[4a>
kn:want you before	dLEEH;
kn:we	[S2<:g
kn:we after	dDFF5L
kn:we already	WD@H?Y
kn:we amount	T_DCB=
kn:we amount lateby	AGLKFc
kn:we before	NA8PgC
kn:we bill	7EHLIr
kn:we by	Q=;]XJ
kn:we by owed	FfMMC5
kn:we can by	kJDVD<
kn:we closed	<JBK;s
kn:we contract	?KNGHZ
kn:we debit	]^BFK7
kn:we ends	)DEE@i
kn:we from	'g-E7a
kn:we from you	gKILL=
kn:we lateby	QOQXT9
kn:we leave	9FCGBg
kn:we money	6a^?DM
kn:we money by	uF=G@2
kn:we money you	0>KMLk
kn:we must	HK^K<L
kn:we must by	gI6TL,
kn:we new	c8;I8S
kn:we not	I<PGAb
kn:we not by	NN^PC;
kn:we owed	BEDK>q
kn:we owed you	]]KLL6
kn:we pay	?<?K>i
kn:we pay before	cNNLL=
kn:we pay you	5@KMKn
kn:we please by	MJRUN?
kn:we received	0^DJDT
kn:we rent	8H[LCO
kn:we send	JGX@VI
kn:we send by	:GBHDk
kn:we starts	<FDJaT
kn:we tell	L?JUFY
kn:we tell before	DJVXK=
kn:we tell by	8FUPPR
kn:we tell you	BMALIe
kn:we visit	a@AFNH
kn:we want by	KK?FB]
kn:we year	[;_J7F
kn:we you	<XC<ZV
kn:we you before	3J,]aM
kn:we you by	a=Z(m"
kn:we you debit	a;:MJL
kn:we you from	IKANGk
kn:we you lateby	>F=a?U
kn:we you tell	JI;GFh
kn:week	S8H:RS
kn:week before	^Lg::5
kn:week by	PH<@SZ
kn:week from	BJDMEm
kn:week starts	;FRGTQ
kn:within	P8BU:X
kn:within before	SLB=UO
kn:within by	LH@FZN
kn:within week by	XM?F7U
kn:within you	bCFE>O
kn:year	D=Q3>k
kn:year before	<<'QaV
kn:year before debit	CKNNNb
kn:year by	Y7XCLE
kn:year by already	IMND>X
kn:year debit	9_JNIP
kn:year ends	ACfF>J
kn:year from	0G@JEs
kn:year from already	KNhK@:
kn:year goeson by	LNmLL2
kn:year money	cN5KHA
kn:year owed	aB8GU@
kn:year we	9_;HCV
kn:year we by	QG<5XV
kn:year you	J;WGaG
kn:year you by	JIXR-X
kn:you	LOG<Qd
kn:you after	MCcC9M
kn:you already	4?CC^S
kn:you amount	,Y@KGg
kn:you amount lateby	eMLKH=
kn:you apply	6BQI-e
kn:you apply by	KL]C[>
kn:you before	K1EFaM
kn:you bill	IT@JF_
kn:you bill by	PJ;Za=
kn:you bill you	Y=HKYL
kn:you by	I;TQYL
kn:you by already	.FhO_%
kn:you by lateby	9OCTg=
kn:you can	8B>HLl
kn:you can by	<Ee&GQ
kn:you can from	CLEJ5q
kn:you can pay	kL=HI6
kn:you cancel	2C5]8h
kn:you cancel by	@I7aJV
kn:you closed	SFRV=L
kn:you contract	.AcN9I
kn:you contract by	;K,h8c
kn:you contract starts	KJ,HJu
kn:you cut	,?HHU_
kn:you dated	RJ.X-a
kn:you debit by	Q79<Na
kn:you debit ends	D<VHBU
kn:you deliver	EDaH4W
kn:you ends	FCk>H=
kn:you ends by	aJKCEJ
kn:you form by	2I@?Jc
kn:you free	BKaGW;
kn:you from	RZ5A0a
kn:you from by	?K/IfQ
kn:you goeson	98_>4Q
kn:you goeson by	4JcA.J
kn:you guarantee by	GMDKFa
kn:you if	)7]BE^
kn:you if by	3JVH?g
kn:you if you	:A@IcT
kn:you instalment	KIg@?E
kn:you instalment money	8DJOOj
kn:you instalment owed	pHJNE4
kn:you insurance	:NU??Y
kn:you insurance by	QGXF;P
kn:you insurance cancel	9K]KKK
kn:you insurance ends	OEjCB8
kn:you insurance leave	EEUA@T
kn:you insurance renew	8=BEJe
kn:you lateby	G6BU;d
kn:you lateby by	oCg?5%
kn:you lateby day	SCjD=5
kn:you leave	U?d<3?
kn:you money	fUEE;=
kn:you money before	eHaLD2
kn:you money by	5>UB;l
kn:you money ends	R=aLK;
kn:you money from	>@@OMk
kn:you money owed	=KINLe
kn:you money pay	6KLOMl
kn:you money you	Ta@KGE
kn:you must by	DIY4c3
kn:you must not	<aZC@A
kn:you new	OY+@YI
kn:you new bill	<BKOJg
kn:you new by	=IMJaP
kn:you new debit	FgLMF6
kn:you new owed	;a?OVE
kn:you new visit	LMIOd;
kn:you not	H8S@]M
kn:you not before	LHaZ3B
kn:you not you	>AXA;S
kn:you owed	HIMH&g
kn:you owed by	ZDIDg%
kn:you owed money	1CLNNp
kn:you paid	4F8LGw
kn:you paid by	7AbK?]
kn:you paid money	=NMPOe
kn:you pay	UV3@9T
kn:you pay before	LG=E<[
kn:you pay by	p<dA4*
kn:you pay lateby	OFC<:[
kn:you pay money	B0?MLh
kn:you period	JEaa75
kn:you permit	NYFT3W
kn:you permit by	AEcEf'
kn:you permit ends	FHkKE9
kn:you please by	RHGPY8
kn:you premium	_6>GDM
kn:you premium by	lLIF=5
kn:you premium money	G?FLM_
kn:you premium period	W[^MK9
kn:you price	?H]FHI
kn:you price by	]KFL7Q
kn:you received	=CXI^B
kn:you received by	LJ6=P^
kn:you refund	>JBF:m
kn:you renew	89IRN]
kn:you renew by	>JQS6Y
kn:you rent	a.MCSM
kn:you rent by	TI_E4F
kn:you rent ends	=IRKHT
kn:you send	=;:AQg
kn:you send by	[K5Da=
kn:you send owed	9>EMXa
kn:you starts	:S,E[R
kn:you subscri	M3a33Q
kn:you subscri renew	Da4AHP
kn:you tell	"a=LU]
kn:you tell before	LL=Jf3
kn:you tell by	EB=_TJ
kn:you trial by	HJJW?X
kn:you trial ends	DGhKG<
kn:you valid by	DJkD5?
kn:you visit	K;"CaV
kn:you visit by	?L]FHU
kn:you visit you	cHDLGK
kn:you we	N,K4+h
kn:you we by	CCR7WS
kn:you we from	JEANEi
kn:you we you	>B5JU^
kn:you week	WBME4R
kn:you year	K4W@2[
kn:you year by	;LSI?_
kn:you year ends	EFtJ?/
kp:after	F?T?ZN
kp:amount	ad9?EM
kp:apply	V@*EY]
kp:before	ZFS;SK
kp:bill	uG,A4X
kp:born	%8JAaa
kp:can	a9I<RR
kp:cancel	"RI?=t
kp:closed	K5=<Za
kp:confirm	#3@?,~
kp:cut	_U67Ga
kp:dated	eDH?JI
kp:day	>AW6YY
kp:debit	VwJZ@/
kp:discount	M.D=Md
kp:dunning	[@MDMJ
kp:form	<SDGhK
kp:free	4G/_Oh
kp:from	<IcHTK
kp:goeson	3gIvG9
kp:guarantee	"2~5BD
kp:instalment	meJCD.
kp:insurance	<VoM7D
kp:itself	6s4v=:
kp:lateby	OJP@WN
kp:leave	5WTyG<
kp:money	jY;K9P
kp:month	<W]]CE
kp:must	K;T:aR
kp:new	/Y8aeN
kp:offer	(GK@Bx
kp:owed	l[4=LE
kp:paid	J@R8WU
kp:pay	sa76QB
kp:permit	.DzFO;
kp:premium	kiAM/<
kp:price	GLPa:R
kp:received	L=MJ:g
kp:refund	*2?0H~
kp:renew	0GK~5=
kp:rent	PNcJI@
kp:starts	9?oKV6
kp:subscri	FUDjT@
kp:tell	<HDJ][
kp:thanks	>J@<Xa
kp:trial	7IdeW5
kp:unless	J4a7SN
kp:valid	-?~H7.
kp:visit	F4V6nA
kp:want	1LUiGI
kp:week	8YR8_L
kp:within	2E[=aT
kp:year	7[aa@G
last	GDh=@f
n:!	MCKF2a
n:%	46o=:O
n:.	LXSA;V
n:;	JM;HO^
n:?	Aa>Y=K
n:a	S5SJCZ
n:aan	];387d
n:aangifte	?HFMDe
n:aankomst	@A8IeA
n:ab	<LD?Bl
n:abbuchung	Vg1?;)
n:abc	<EZJFM
n:abgeholt	CI:MEm
n:abgelesen	=GDLJm
n:ablauf	K;_?1G
n:ablesung	@>8J;m
n:abo	GJf1=T
n:abonado	8FDJJj
n:abonnement	H=DY6d
n:abono	-3TC>r
n:about	6MMGQ_
n:above	WM<LDc
n:abre	9F4D:q
n:abrechnung	>KCMJj
n:abrechnungszeitraum	?J8IDo
n:abschlag	FaFIEM
n:abschnitt	;K;Faa
n:abzug	fGFIG<
n:acaba	R9s>1-
n:accept	Z?5Wf0
n:acces	?Gh<<;
n:accident	=FELGg
n:acconto	3>KILp
n:account	NY9K=Z
n:accreditata	6?DG@j
n:accredito	@;BLAn
n:acheté	JLGOLa
n:acompte	?FMNMe
n:active	??_FAJ
n:activity	CL@LIf
n:actual	<CW@<a
n:ad	GH>ZA^
n:addebitata	?U@LBV
n:addebito	4l6B@?
n:added	/>9I@p
n:addres	=I0HGm
n:adeyemi	4i>F^6
n:admission	9J>D;l
n:admit	:C[J;P
n:admitt	BK>MDl
n:adult	EF_I;K
n:advance	RA>KFX
n:af	)ai9P0
n:afgesloten	YH4EB]
n:afschrijv	>hHKH<
n:after	T=[9@P
n:again	O>EAUX
n:agent	NG:CS]
n:agm	KC4A,i
n:agre	MCVB;T
n:agreement	BFF=Pb
n:agua	<HBKGl
n:ahead	bC8HTF
n:aid	:B[GUG
n:al	H>SGOW
n:all	aUL;CG
n:alla	J8fFIA
n:alle	:DXDSO
n:allgemeinen	IL@GCc
n:allow	NCRF9S
n:almansa	aHLLL?
n:als	aFWT59
n:also	kOM[=(
n:alta	9A@JCk
n:alter	CIKNKa
n:amount	b1BGAP
n:ancora	?KdBV<
n:and	OCaAIN
n:angebot	FK=GCc
n:anmeldung	9G3=iK
n:anno	<B8@Xe
n:annual	J?3=Sb
n:annuale	F@BIJb
n:annuelle	<4TB;Y
n:annulée	DLCEJd
n:another	K?M>4a
n:anreise	:D;JcD
n:ans	<KcG<I
n:answer	1L?38r
n:ante	f3ERa1
n:anterior	<DBKGi
n:antrag	AI9FZY
n:anual	2;fC9F
n:any	Y9OILJ
n:anyone	?MGMBc
n:anzahlung	aAFK?M
n:apertura	@J=HYY
n:app	FB,W^C
n:appeal	-J<>Za
n:appear	:LDK8o
n:appli	=E]HHR
n:application	1H3CY_
n:apply	8J7I8u
n:appointment	6BKFZN
n:approv	3BQCT^
n:approvato	DJHNBf
n:apr	aBPF:C
n:apre	G@:<7n
n:aprè	<>mP49
n:are	j6H:EM
n:area	LMHOGa
n:arequipa	@F@LFj
n:around	78ID-q
n:arrear	FBDH<a
n:arriv	L@0A,u
n:arriva	TC_F<K
n:arrival	3<0DfB
n:arrive	B6S<@a
n:arrivée	@A6GaF
n:arrêté	DK;HEh
n:as	-PTDEe
n:ascensor	aGGIFE
n:asked	SF2F6^
n:assessment	DE5HT[
n:at	I>?ADo
n:attend	VKDH8_
n:attendu	fGJML<
n:attiva	JJaIBI
n:au	J<ZIBW
n:auction	3I=L=t
n:auf	83c9;R
n:aufnahme	MMBOLb
n:auftrag	JK=NHd
n:aus	-@YGHa
n:ausgabe	=;7KCo
n:ausgeführt	=E>MHl
n:ausgestellt	AGII>n
n:australia	CMNK>c
n:austritt	AIJ^<Q
n:auszahlung	*8=H<y
n:auto	MaCa@<
n:automatically	W8D:Ga
n:automatico	BY??BV
n:autopay	5k@FF<
n:aux	BQTE?S
n:available	6AUA=^
n:avant	X,LaZ:
n:avec	BFXH<W
n:avenue	KNKOCc
n:avez	aEJH]0
n:avis	<:BABo
n:avise	=K@Kc>
n:aviso	EH?REb
n:avoir	?JJMLe
n:avviso	;;6AAp
n:award	YBJE3S
n:away	N5L<Fa
n:año	ZH]8GF
n:b	D3a?HU
n:baby	EC9H/m
n:back	D<?>aY
n:baja	4Baa0D
n:balance	PGIH;^
n:banco	Lb5@U@
n:bancomat	CJJNMa
n:bancontact	<W?IB^
n:bank	Nm&BIL
n:bar	+E<ISn
n:bath	=KaL@U
n:be	ISY=CX
n:bedingungen	LK:HHh
n:bedrag	ZK7A9W
n:before	C9UBWW
n:befristet	<DV=3U
n:began	5C,F?|
n:begin	<?"DTi
n:beginn	H7/BP_
n:beginnt	EH8G<p
n:begint	B@=FeD
n:begleichen	nFIGI5
n:behandel	HGGNIc
n:behandlung	<J?LGn
n:bei	a?RAV;
n:beim	R[?E8]
n:being	J<[C7U
n:beitrag	-_BH?a
n:beitragsrechnung	=?DHFd
n:bellinzona	SI=LD^
n:below	K[@HUL
n:benefit	O?[IDK
n:bereit	>CLE?e
n:bescheid	BG=H=m
n:besteld	DECNDl
n:bestell	ECEJDd
n:bestellen	<G:7ZY
n:bestellt	JA<I;d
n:betaal	rGI@>0
n:betaald	U<N>5S
n:betaaldatum	JR>>BV
n:betal	Xa*>2B
n:betalen	V94<9V
n:betrag	Ub;;<D
n:betriebsferien	FL=JDf
n:between	6G?JIq
n:beurt	5><I]L
n:beyond	>MfIE>
n:bezahlt	36FFBt
n:bien	Y>=I@Y
n:bijdrage	fABGG?
n:bike	WG>J:Z
n:bill	N;JE<e
n:bin	@DFL^J
n:birth	JMHNLe
n:bis	N8RTVI
n:biscuit	;DLKGj
n:bisher	LL9KJg
n:bitte	hBJSS"
n:bizum	kLC?88
n:bleibt	9HJB4i
n:blijft	XA%B7a
n:bloccato	?F7F>o
n:block	BM:L_N
n:blood	>D;CXS
n:board	+A4F_b
n:boat	GNENHe
n:boiler	N<PDRP
n:bon	<E_I:P
n:bond	CB[F:R
n:bonifico	S+;?;[
n:book	;=X?Ea
n:booster	5@8IfP
n:born	DIAJFn
n:both	^I>IOQ
n:bought	9=6F:}
n:box	C3P>Be
n:boxe	:F@I^P
n:boîte	JC9CaU
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	LGH=eF
n:brest	KKDMFb
n:brief	CE4PS_
n:bring	RD<AHY
n:brought	<CHK[V
n:buchen	RlACC&
n:budget	ELHOKd
n:build	?K=MGh
n:bulletin	UB>J6_
n:bureau	[JHH@V
n:burgo	EM==Ci
n:busines	ZCRB;L
n:but	_LaC9>
n:by	aEAIbG
n:c	DRG<Pa
n:caduca	07p@5>
n:caducidad	=<lAD;
n:caja	GZ4@7^
n:calendar	aH8K[=
n:call	L5EGTW
n:calle	GGEJ>h
n:came	LD7I<i
n:camp	0A5AhC
n:can	K=17]a
n:can't	9HkJ:G
n:canada	H>];6R
n:cancel	2B"rRF
n:cancelado	VC27@d
n:cancele	FM@_IF
n:cancell	+7F[Id
n:cancellation	8C6VVS
n:canone	R]6E7N
n:car	E@[C:U
n:care	CD^E4T
n:carga	<a<IDM
n:cargo	Ha6W:I
n:carnaval	JJINCb
n:carnevale	EI>JPY
n:carol	CMGG?d
n:carri	6<KC7_
n:carta	<l_<;/
n:carte	T],=T_
n:casa	5J>@_a
n:case	NDGeLH
n:cash	XA:DPN
n:cashier	CLCL<l
n:ce	Ia]7I=
n:ceas	BDnHB4
n:cease	=BhK?<
n:centrale	AC_A4P
n:centre	8LYEMS
n:centro	EI>IaQ
n:ceremony	=K@MVW
n:cerrada	BLDJBf
n:cerrado	?F>I>j
n:certificate	>AM@VY
n:cesserà	@E^G>J
n:chang	P?DH.b
n:change	+<X=UU
n:chaque	@<9ATi
n:charg	Ld"==P
n:charge	DKB6Li
n:chat	=EAE[]
n:che	*WR<QQ
n:check	_F]<@D
n:chez	:?UTVK
n:chf	j0,D2J
n:chi	WI=D6a
n:chiusa	?K:H;p
n:chiuso	?G:G<q
n:chiusura	GKFMHa
n:christma	EA6C1j
n:chèque	P8DHAa
n:ci	U>INZC
n:cierra	N5a>6M
n:cita	:?@G[S
n:civil	DK_M>F
n:claim	KX7@RV
n:clas	1:^:TH
n:class	BJ@L?n
n:classe	LOMN8i
n:clean	7AHK9l
n:clear	c=-@;T
n:clerk	^LGL>L
n:client	_C5[9F
n:cliente	ZCE[8L
n:clinic	3EEEZV
n:clos	S:VAGT
n:close	A7Uha6
n:cloud	AGXD>T
n:club	O=VILP
n:clubhouse	TJ=L_J
n:co	<ANJ[R
n:coach	IB9CSa
n:cobro	aFDG>M
n:code	J@S9GT
n:collect	ab">HE
n:collection	aNIE>G
n:com	bAU;2I
n:come	OII3<]
n:coming	U:/D,^
n:commenc	6C5G>w
n:commence	CI1HY]
n:commencement	DF>K8s
n:commission	AH@IBd
n:committee	XH;J5Y
n:como	X?Fh1>
n:company	7aTKBH
n:complaint	@J?I;k
n:complet	1AcH7P
n:complete	9MKJQ]
n:completion	WC8IAT
n:compra	6@X@:^
n:compte	P]2b=8
n:compter	;;9H>y
n:compteur	EE?AU]
n:comune	?C6H3o
n:concedida	6ABLGl
n:concepto	@DKKKf
n:concert	HC7HK_
n:conclud	:ErE>2
n:conclude	BEkGB7
n:concluye	E>fHB>
n:confirm	NI7HdG
n:confirmation	<D?E<j
n:congé	BL9><j
n:consommation	HKGOMc
n:constaté	?NKNCf
n:consumi	AHBNIl
n:consumo	E?COKk
n:conto	;f2;/P
n:contract	,BPF9c
n:contrat	1B_6>P
n:contrato	Q>>PMb
n:contratto	99SM;Y
n:contribution	MH8G<a
n:controllo	D8<@hA
n:contrôle	>CQJYS
n:copertura	DHg???
n:copy	6GQGDe
n:corner	[H@MDM
n:correct	<IHMHd
n:corso	18i=-H
n:corte	MB@H<h
n:cosa	_bDDE.
n:cost	EH;HZX
n:council	@EOG:b
n:count	=C8ETd
n:counter	V;KCRL
n:county	KL?M?f
n:coupon	PD4?/q
n:coupure	OJBE<d
n:cour	4>O<@h
n:courrier	JHGKLb
n:cours	>LCLZU
n:course	6C>H3t
n:court	P;K;QS
n:couverture	BEaI=E
n:cover	I?VA;X
n:coverage	7BRBEY
n:credit	E:VE3b
n:cros	@MGMJe
n:cross	CJIMGc
n:crouch	JKDNIc
n:crown	5E:JfB
n:crédit	FDKKHc
n:cs	DMEMJe
n:cubierta	;FfB:B
n:cuenta	Mb/@3R
n:cumple	IGhDI>
n:cuota	KI<GB_
n:current	K;VCPP
n:curso	=DdF6H
n:customer	HJ:MIi
n:cut	jG8G7K
n:cycle	=;;HGm
n:d	->VB9^
n:d'effet	FH;LFl
n:d'envoi	>KDI?h
n:d'expiration	?IYLLL
n:d'hiver	AHQJ<]
n:d'ici	e.?ZW3
n:d'inverno	=EJKdB
n:d'un	Y??H[Q
n:d'échéance	ZaNIF<
n:da	9ONPcE
n:dag	48Z+OU
n:dagteken	=F?LCs
n:dal	>TBFFc
n:dall	CJAG;i
n:dalla	7VBII_
n:dalle	AFDFFg
n:dan	=PCMg?
n:dance	AGBICf
n:dankend	E>ILK_
n:dans	WEFX8Q
n:dass	PM:GBd
n:dat	WA<aFP
n:data	Eb??=U
n:dated	PD:F>l
n:datum	H6@7]W
n:dauert	CJfD?G
n:day	UEKF4Z
n:days	V7X66R
n:dd	SG>M?b
n:deadline	P3*Ml;
n:deal	2@aEBR
n:dear	b?EEBE
n:debe	]@W;4M
n:debit	Ud%<>E
n:decision	4I>ANi
n:declan	AH=?L_
n:declaration	<CTEaO
n:decorrenza	7=bA1K
n:deduction	w9:F9.
n:deine	JM<=Gk
n:del	?FMGOa
n:delinquent	h;1GAE
n:deliver	BE4E]S
n:deliveri	AL>LAg
n:delivery	R<RB>W
n:della	9@RFA^
n:dem	SRS2BT
n:demand	UF?H@V
n:den	?ITLUR
n:depart	>K<LXP
n:departure	AD<KP[
n:deposit	S97CQZ
n:depot	TM=KO[
n:depui	MB3D3q
n:depósito	57eH@N
n:dernier	38FY(i
n:dernière	=XcH><
n:derrama	d_6IE/
n:derzeit	KEhFGB
n:des	X6@CJU
n:description	J?KJJ_
n:desde	2N2>;|
n:detail	(A_DcH
n:deuxième	MGCMCa
n:devi	EI<KRf
n:devuelto	<JINJh
n:deze	aHSBP;
n:di	KG@RaK
n:dica	9HOMWK
n:dicht	EJ9G7n
n:did	/K7JCw
n:die	@E4KLk
n:died	FLGLEa
n:dienst	GJFMDg
n:dienstag	6>7?k;
n:dies	C;l[:7
n:diese	RBTO_>
n:diesmal	=YC[HG
n:dimanche	@IEL[N
n:dinner	GG=FXR
n:dinsdag	JF:Bn9
n:direct	.Y4?Va
n:disappear	8?aIaA
n:discharg	_H4G:a
n:discharge	YH5I3X
n:disconnect	5EgMJA
n:disdetta	<@Bk?I
n:district	5IAE7n
n:dit	_K[7E?
n:do	i'N7M;
n:dob	=E8J=}
n:document	@J@KWa
n:documento	<K?DaR
n:doe	<E=eW:
n:doen	F;@DIa
n:dom	EGAJBd
n:domain	6FRBEd
n:domiciliër	3e6A:L
n:donc	=FMaPD
n:donderdag	W;8B_D
n:done	C=I@S_
n:door	CX%NId
n:dopo	V<1CaN
n:dort	@KEHaP
n:dos	bQ?HW=
n:dose	&61DeX
n:dossier	FK<NEg
n:down	==XALV
n:dr	E@8GaP
n:draft	VY6C>Q
n:draw	+C9H2~
n:driv	2I8EcT
n:drive	3F[DMM
n:droit	?DYB@S
n:drop	Q:=AcG
n:dropp	=L<MFq
n:dt	]:6E4S
n:du	=PHE>q
n:due	X>D@aF
n:dues	>^@K?R
n:dura	AMf?=G
n:durata	LKfLD>
n:dès	<>VD<^
n:débit	Ce8FAK
n:débité	=iDKJ9
n:début	@A?F>h
n:décompte	KKGNLa
n:délai	d=IY3?
n:délivré	DJ4LEq
n:délivrée	HFAMFd
n:départ	AG3J^R
n:dépôt	H?>MBn
n:día	bE8VW@
n:días	N>a?<G
n:dû	?Y?G<T
n:e	c?ZCE=
n:each	ZZ3E=I
n:early	EG2JBo
n:earn	:IaIBG
n:easter	;LCKU^
n:edition	>EHMFl
n:ee	;JEG=h
n:een	9AE<4s
n:eerst	>[JHAW
n:efectivo	CJDMGa
n:efecto	>=@?3o
n:effect	.B_B2T
n:effective	M=IC;_
n:eft	CICJAd
n:ein	MaTYG3
n:eindafreken	CF>MFh
n:einddatum	:<{A8'
n:einde	DFoBB4
n:eindigt	I3W=8R
n:eine	ZHV?>J
n:einen	a@]C:F
n:eingang	R>8TRN
n:einlösbar	8C^>TE
n:einschließlich	XAE_N8
n:eintritt	FH?MFi
n:einzahlung	S9EHFT
n:electric	aJGM?R
n:electricity	4?ZCOS
n:elle	XQgJG8
n:em	5>XFEX
n:email	>H:XOa
n:emergency	ENFLHd
n:emessa	EEFK>l
n:emesso	ACCK@e
n:emisión	8E>JAw
n:emissione	AA>L?l
n:emitida	@DDLEh
n:emitido	=D=KAm
n:employer	CMEOLe
n:employment	EJDKDf
n:empty	DG)@Ne
n:en	F=MLQa
n:encaissé	7HLONj
n:enclos	?MHKJ]
n:end	F?TF=Y
n:ende	C6PA2Y
n:ended	*A1B>y
n:endet	C7aZ)B
n:ending	RJg=;B
n:ends	(=pC5G
n:energie	KKELJa
n:engineer	5B<J[T
n:enter	CIQF>a
n:entrada	DF@KaK
n:entre	@FDJ2s
n:entrega	9A5FT[
n:entregado	CGEN@j
n:entrichten	jIFIE6
n:entro	c-A]^2
n:entry	[GQF8M
n:entré	KLJOIa
n:envelope	eGEIL>
n:envoyé	CKBI:i
n:er	a@/L7W
n:era	3?;J>t
n:erfolgt	9W@JHc
n:erhalten	/<CHDq
n:erinnerung	DGGHFa
n:erlischt	;Dk]=-
n:erstmal	;af3F=
n:erwarten	kAAIY0
n:es	P@@WZM
n:esce	CE=J<m
n:escrito	HH6RSV
n:eseguito	:;3HaQ
n:est	X.U.BZ
n:estar	aE6D:P
n:estimat	9AEGNb
n:estimate	1I8G>s
n:estratto	IEEKId
n:está	ZGVF@O
n:eu	FI<MDh
n:eur	aV2A1I
n:euro	a?%;"g
n:even	XB29J]
n:every	FA4F]X
n:everyth	8K@G@i
n:ex	ELGHIa
n:exam	,A5EaX
n:examen	:D<DWT
n:examination	0D6Ib]
n:example	=@oO78
n:exchang	?H=KEi
n:exchange	:HCM>o
n:exercis	;L8JAo
n:exigible	lO:E>5
n:exp	*1p:/>
n:expect	a8HD)P
n:expedición	HLFMGf
n:expir	-8g@6O
n:expiration	.6eA7G
n:expire	;2g?Y<
n:expiry	+=oB>@
n:extend	>Kd=FF
n:extra	L=8HUW
n:eye	BH;MWX
n:f	E9LDVY
n:fa	aJHLBC
n:factura	S1;BRX
n:facturado	EGIMKe
n:factuur	5BGKHx
n:factuurdatum	T>CG@[
n:fair	<KJMYR
n:faire	dIEPD?
n:fait	??*D-|
n:fakturadatum	<G@JBm
n:fall	c6@=/J
n:famiglia	:EDLDk
n:family	:FGLEj
n:far	=JfICJ
n:fare	8GPC]^
n:farm	9HIHBk
n:fase	EKFNIf
n:fattura	)V4F@m
n:fatura	-GEICr
n:february	fHFIA<
n:fee	[30==U
n:fees	l=2D;=
n:fell	EJAKAa
n:fenna	EDaD?C
n:ferme	ZG=IBY
n:fermeture	LMFOFc
n:fermé	HJ4KBu
n:fermée	AG>L?o
n:fest	f@MH>C
n:fetch	GEYFaB
n:fibre	DLLOJa
n:field	@JJK_J
n:file	NS8=SU
n:filed	9K1HaW
n:fill	T?;L;a
n:fin	U6UB-M
n:final	aIQ;+J
n:finale	?E9HPZ
n:finaliza	BHlGH4
n:financial	?LTMFX
n:fine	];T=EF
n:finisce	<Qs@4/
n:finish	';p<"P
n:finit	@@q?<0
n:fino	R6TWIH
n:fire	?J^K7L
n:firma	g=NA0A
n:firmado	9E?=cO
n:first	YX7?LM
n:fissata	@BGDcI
n:fitt	GA3G4p
n:five	VIKD>S
n:fix	XL]C:@
n:fixed	?@UCNT
n:flat	;DSETT
n:flight	=J:M;t
n:fly	3AU?ZT
n:flying	YE<J=U
n:follow	RT3F0Y
n:food	:GBM@j
n:for	KJC?Ta
n:force	3B_C3P
n:form	Q>'T^E
n:formule	D>BY8b
n:forward	6DAGZd
n:four	@FU@-h
n:fr	C[3>cC
n:frai	1FNOcF
n:fram	>FaKAD
n:frame	ELmGA5
n:frau	?G;K5s
n:free	=3O2Gb
n:freitag	VC4]WA
n:fri	X9+H]D
n:friday	U:[PQB
n:frist	a=+4+]
n:from	?ODEFk
n:frost	[@7J;V
n:fue	=;:E@p
n:full	Q<MCUQ
n:fund	SCQ@,Z
n:funeral	<HAJ:l
n:further	ZG8LJR
n:fällig	W]Z=A4
n:fälligkeit	ZGR<+K
n:fälligkeiten	s5CE55
n:fälligkeitstag	S?>HAV
n:für	]-"TZM
n:g	9H0JCs
n:gaat	Ch"93]
n:garage	b>ZDM=
n:garanti	9@Y6UO
n:garantie	CD_B>I
n:garanzia	<HqE>-
n:garden	7II?5e
n:gas	JB<FVY
n:gate	DAVH4a
n:gave	QJ?G@X
n:geb	AD/KD~
n:geboren	GGDJGh
n:gebühren	V9JGJO
n:geen	a8DF@Q
n:geht	=8lW.>
n:gekauft	AE@KFf
n:geld	eI"*?S
n:geldig	>DJ=7a
n:geldt	7HJ@VT
n:geliefert	<F<KBp
n:gemeente	>G:J8l
n:generat	AJDF=i
n:gennaio	WT@IAI
n:geplaatst	DE=C@l
n:geschlossen	<HfC2B
n:geschrieben	@KCMId
n:gesendet	HH>G=j
n:gesloten	FG;I8r
n:gestione	HK>KBf
n:get	L>a:KN
n:gets	eMF@R=
n:gibt	<J?FKj
n:gift	QF<H?Y
n:gilt	R@e.*M
n:ging	:>ALAl
n:giorni	N8XD<Q
n:giovedì	Q?9P_C
n:give	aEAQ0N
n:given	WC)U%f
n:già	4>?E1u
n:go	i.K=#R
n:goes	X[X<,C
n:gold	IH@I@d
n:gone	*AaB4Z
n:good	A8b>;N
n:got	WG4EQT
n:graag	gB8>[+
n:grace	mD<a?,
n:grant	OBBC:c
n:grati	4;?3Um
n:gratuita	@J2<eU
n:green	:JLFXR
n:gros	8IAMJh
n:grundsteuer	e<=HBE
n:gst	>GFEEi
n:guarante	:GjG=;
n:guest	DMBH>g
n:guthaben	EIFIJa
n:gutschrift	AKIMGb
n:gym	>ZiKF;
n:générale	@E?E[K
n:gültig	@DVB:Y
n:h	RC]F'Q
n:ha	dC_H=6
n:haben	T6,6T]
n:had	Ea4K@^
n:half	_R)BWH
n:hall	0APCQ_
n:halv	Z<KMKM
n:hamburg	GJ<L;n
n:hand	L@:ZSW
n:happen	g[:D@:
n:harbour	<AKZ7a
n:hasn't	VH?Z6T
n:hasta	X-R[NA
n:hat	8APE/m
n:have	eBSNC<
n:haven't	UHQNS@
n:health	5[<ChI
n:hear	O?/R[O
n:heard	bJ>KAW
n:hebben	8?;@Ye
n:hebt	@?5BRa
n:hecho	?EDKEf
n:heeft	@ECHCg
n:held	c>'F%V
n:hem	5C;A^U
n:her	T>4<VY
n:here	VE[@FM
n:herinner	:@CL>l
n:herr	@KCLWV
n:het	dGEDRC
n:heuer	[B^D?@
n:hij	CHFG7j
n:him	>E;CX^
n:hire	O?[B8H
n:his	YA,>VV
n:history	7?FK;l
n:hoekstra	GJKNNa
n:hof	BH[?>U
n:hold	X:S9KM
n:holiday	N>RD5Y
n:home	D@:>Y_
n:honour	WJVJ=E
n:hot	@FXE@S
n:hotel	CA:GXV
n:hour	CI>GLj
n:house	XEQF9N
n:hp	KL?MMb
n:hrs	>GRI]M
n:huidige	KIaKHB
n:hut	@MXMa>
n:huur	>;=G@n
n:hygienist	AH=LXN
n:i	AQXB4Z
n:i'm	4J@J?q
n:ice	?LPJ9a
n:ich	J<P>E^
n:id	8=_Ce=
n:if	L=B6aW
n:ignore	3KCKGl
n:ihn	^ZS7G3
n:ihnen	5?F8Sh
n:ihr	H:RFC_
n:ihre	4PQNVU
n:ihrem	V[<IV=
n:ihren	5GZXWA
n:ihrer	FD9B[Q
n:ii	a;5J;M
n:im	GRF:_R
n:importe	[:>@8U
n:importo	Ia<DCJ
n:in	BB=EVg
n:incasso	8T>GCW
n:includ	WBT[M?
n:income	6HEGba
n:increase	8FKMMk
n:ingang	?GBG>m
n:ingangsdatum	FC9JBm
n:ingreso	aA?GGH
n:inicio	2@@ESc
n:inizio	DF6G:u
n:inleveren	9F]6c2
n:inspect	7D[D4W
n:inspection	5<JBSZ
n:install	7::G@o
n:instalment	bH5DAJ
n:instead	DNINIc
n:insur	>GKD<]
n:insurance	1>J8=j
n:interest	M;TGAV
n:internet	CIXH<[
n:interview	@J6HaK
n:into	0:OI<l
n:intérêt	8SJJHY
n:inv	;GGLJl
n:inventario	GK>IWS
n:invierno	@N9I<k
n:invoice	KB;JEf
n:isn't	RJS8AT
n:issu	/G9IA~
n:issue	NCQF8Z
n:ist	J2X8fC
n:it	aAIFGP
n:it's	_:i>;7
n:its	O=W?EL
n:itself	VT3@:W
n:iva	<b]KI7
n:jaar	<9_1.V
n:jaarnota	GI=KEf
n:jab	=G;GZ_
n:jahr	PSN;AP
n:jahre	?H]H?M
n:jahreshauptversammlung	@D7C^S
n:jan	RF<LFV
n:january	P<EK?X
n:je	MZ'FYS
n:jetzt	9ZN:7X
n:jeudi	?GAHaH
n:join	3H4E8|
n:joint	RFQ?[G
n:jour	K<UPTF
n:journey	BJ]J8U
n:judg	BMDNDf
n:judgment	DMLOMa
n:juev	ADAJdJ
n:jullie	KH9HQ^
n:jun	gE<FA=
n:junta	@::DaT
n:jusqu'au	G-VYBQ
n:just	OR/KWU
n:k	W>YH>I
n:kan	M>;Q_H
n:kann	AK@7_Z
n:karte	?5:GHr
n:kassa	[GNDU;
n:kassel	JICKGc
n:kaufdatum	AI:MDn
n:keep	T7B<OW
n:keer	VP?D6a
n:key	[C^AJ8
n:keys	?HdLP@
n:kg	3A;IAq
n:kids	JLCL>a
n:kindly	^KF@a2
n:kitchen	WBW?UC
n:klaar	;a9>7b
n:klasse	;H?LAn
n:km	<KCK?m
n:know	0FVXa%
n:kom	_EBCW;
n:kommt	+K,?ZZ
n:komt	Y83BWN
n:konto	aO4T7E
n:kontoauszug	DKGMJc
n:kontostand	>CBK<o
n:kr	[H;JAI
n:krijgt	=C>>5p
n:ksh	hB<K:@
n:kunt	;H[5KY
n:kwh	5=kFGC
n:können	/NK4aU
n:kündbar	9=Dn5*
n:kündigen	<K5g@R
n:kündigung	<EHh5G
n:kündigungstermin	CFSZG=
n:kč	dE@J@@
n:l	=8?DRa
n:l'abbonamento	?BVRFP
n:l'agence	AB@X[F
n:l'année	ZCA>5V
n:l'échéance	a@aBK<
n:l'étude	fBJK=>
n:la	XW9KJT
n:laat	;EaMa*
n:laatst	6F@]6a
n:laatste	Q+VW@L
n:labour	@HmH:>
n:lady	SL;KFX
n:land	RF5E^H
n:landlord	_E=C;Q
n:laps	/@bB:M
n:lapse	2F]G?M
n:larkmobile	EB?JCp
n:las	H>MBMY
n:last	H;Q;5g
n:lastschrift	8ZCHBR
n:late	N6JC,^
n:latest	hCG2K?
n:laufende	AHb68J
n:laufzeit	=Aa19U
n:lausanne	IKELGc
n:lavori	ELCGJb
n:league	=JDKAf
n:lease	>6L8P]
n:least	aGJF:Q
n:leav	LKD2QZ
n:leave	?>GS"q
n:lectura	=BBL7n
n:left	,<aF)^
n:leistung	;DJKBk
n:leistungsdatum	6FDKCj
n:lena	F?_HAY
n:les	BS@/Qa
n:lessen	>LGNDf
n:lesson	C6S=[P
n:let	GJSOZ1
n:letter	R>3<Fa
n:lettura	BG?IQY
n:letzte	IX05%e
n:letzter	P.aA*O
n:lever	;G8FRZ
n:ley	CD5CAq
n:li	MFB?ZS
n:library	OFVI]?
n:licence	BFaDCJ
n:licens	=HR@LV
n:liefst	PKE@j3
n:liegt	9HUY1S
n:lieu	=R8EWS
n:lift	IBUE3^
n:ligne	5F;AR[
n:ligt	=D=E:m
n:like	eJ^GU*
n:limit	aD5I:S
n:limite	a:YRC>
n:line	+?S<?a
n:liquidación	JOBOLd
n:list	2AI8Mc
n:little	=HIL@h
n:live	@K7JAl
n:livré	GIAK?h
n:llega	@GVE;_
n:llegada	IKGNaC
n:loan	W9CDUR
n:local	@>?NaR
n:location	BKeLI>
n:lock	,5c=i4
n:lodg	<>3JXf
n:lodge	WF9HTV
n:loi	HHCLFd
n:look	RC3AVV
n:loopt	J0W33Z
n:looptijd	CLhE>@
n:los	V9==K^
n:loss	>MGMFf
n:lost	;FaHDL
n:lot	]H<J;V
n:lundi	@I;[5e
n:lune	CBICbF
n:lyon	GJDNGf
n:längsten	ZBW=6T
n:läuft	;:b59L
n:lì	HICNIf
n:límite	S;UV@L
n:m	K<^SLA
n:ma	R?-K^C
n:maandag	AE8ZPU
n:maanden	>3YF@Y
n:machine	@GJIFa
n:made	6A-@Ry
n:maestra	RK=B]:
n:mahnung	BDBJBe
n:mail	"9Y>Jf
n:main	@A_[<?
n:mairie	_JGH9[
n:make	a?OBAJ
n:maken	FCKI@a
n:mal	:Y;[BO
n:man	PH8DRU
n:management	RB9CMU
n:manager	A<5=El
n:manutenzione	FKBL.o
n:mar	OD>J@Z
n:mardi	5=0AgE
n:mart	E=2?aR
n:martedì	W>T@a>
n:match	3E:KW^
n:matur	S=gB8=
n:maturity	C>s=43
n:may	FIaE<V
n:me	]@2RLN
n:mean	[@=G]9
n:medical	?HEHNa
n:medien	:>=K^X
n:meet	O@8EBe
n:member	FXH9IX
n:membership	2>a6>V
n:meno	::=A@o
n:mensualité	KV?C?R
n:menu	<I6K7u
n:mercoledì	P>9T[H
n:mercredi	;CKGaO
n:mese	=IOC8_
n:mesi	@:a6:[
n:met	M=WTCP
n:meter	9BOF<g
n:meterstand	CFDEUc
n:mi	3<45Y_
n:mid	JO=OHg
n:midnight	TD]D7J
n:mietbeginn	T?4CBf
n:miete	Zc>B6;
n:mindestlaufzeit	:<b;;L
n:mine	?MGLf@
n:minimum	LDaJHI
n:minut	:F=I?m
n:mir	mF2L:9
n:mise	;HBJBm
n:miss	UB1DQV
n:mit	>bY8U@
n:mitgliedschaft	KKa>FR
n:mittwoch	Z@4Q_@
n:miércol	=D:Ti;
n:mme	G<YG?O
n:mo	;A:aRR
n:mobile	>MYMKV
n:moet	a87Pa0
n:moeten	E<8ZQT
n:mois	9GX0UR
n:mon	U:.7jF
n:monat	aZRCL7
n:monate	?AbZ@=
n:monaten	ILiDL9
n:monday	YJ6FPS
n:money	qA>6.D
n:monitor	BImKD7
n:montanari	=GIMGi
n:montant	Em@A;<
n:month	MWC@FY
n:monthly	bE3D9P
n:more	6G]CI^
n:morn	YG>K?O
n:mortgage	.K[HBY
n:mot	3BjVG>
n:motor	IGOC@X
n:moved	-AFC^]
n:mr	b=*BNH
n:mrs	1A4FPn
n:ms	ZLDM@V
n:mulhearne	AE=LFn
n:mum	AKCEKa
n:muss	TA,aPH
n:must	UAV?QJ
n:mutuelle	G@DMLh
n:muy	N;R[9I
n:my	c@1<?a
n:más	]:9YR;
n:möglich	3A0aR[
n:müssen	G_a9S=
n:n	Sg<E<E
n:na	>=Za1M
n:naar	P?4[9a
n:nach	X89>YQ
n:nacimiento	KLIMKa
n:nada	6bJQ=L
n:name	A?L@fE
n:namely	eNLNG=
n:namur	DH;MEk
n:nata	FFBIAh
n:nato	GHGLBe
n:nd	Q]6E=K
n:need	Q8RBEX
n:neemt	>K<E3q
n:nella	FKGM>g
n:net	k73A8>
n:netto	S2=A;Z
n:neue	UE?JLV
n:neuen	:a[DR;
n:neuer	BZDJ;^
n:new	;]M@3Z
n:next	a4c9OA
n:nicht	gQ"^-E
n:niet	S3#ZDa
n:nieuwe	9FLB8a
n:nieuwjaarsborrel	JJ?Aj9
n:night	I?PAcE
n:niño	AL;IaS
n:no	J@FV<e
n:noch	8Be2=T
n:nog	H:@[Ea
n:noi	NT:P2a
n:non	a;QY4<
n:normal	T[6J;Q
n:nos	5?.R4x
n:not	F;P1Jb
n:nota	?a?G@S
n:note	?ECIaU
n:noth	O=.E.f
n:notic	>HAM@h
n:notice	"=.p:f
n:notificato	EE@GCi
n:notre	aBZF;I
n:nous	K;5c@Z
n:november	:BLOMh
n:now	_;N?DM
n:nr	?E/MFw
n:nuevo	BD=Bg?
n:number	NA.;fM
n:numero	6:]?,Y
n:nummer	EK:KIe
n:numéro	B=SF9X
n:nuova	?@ZH<X
n:nuovo	T>+5Gd
n:nächste	6NJ7YS
n:nächster	8XFHTN
n:né	IIEIGd
n:née	IJGLHd
n:o	[@<TMV
n:obermoser	9a8E:M
n:obra	9FTE1a
n:of	DMJDCh
n:off	OQaO8E
n:offence	.G9G@t
n:offer	6D1@Xk
n:offic	CNGNJb
n:office	EA?PYY
n:officer	;IRGdF
n:offre	IJ?ICb
n:ohne	cE1DUN
n:old	HB@D8j
n:oltre	cFHS@A
n:om	DGXG<W
n:once	5HhJSB
n:one	TIR81[
n:one's	3@LF6l
n:online	W?/KbE
n:only	"AZUJY
n:ons	;@QQPU
n:ontvangen	R<;?>a
n:onze	b<KC;N
n:ook	;;O;?j
n:opgehaald	@<;D;m
n:opgemaakt	8>9H:s
n:opname	ILDNCc
n:opt	<>8JcN
n:opzegg	DLAf@=
n:opzeggen	<DSg/1
n:opération	IFKKIa
n:orchard	NI=KAb
n:order	>XI@5b
n:ordinaria	XA;Fo4
n:ordinarie	l@KLM6
n:ordine	KKIKHb
n:ore	6?_X9K
n:original	9D7J@q
n:other	XF5FHU
n:our	W?OOJN
n:out	CEV<2b
n:outstand	gJ@LF;
n:ouvert	GI<G=l
n:over	L1b="W
n:overmaken	cLMMKD
n:overzicht	J7GLKj
n:owe	UF=J?Z
n:owing	Q?KLLW
n:own	=K@HP^
n:owner	NA<J7g
n:p	>=TCdF
n:pack	6HCIU]
n:package	XFgID6
n:paga	sa?F?'
n:pagabile	f?688F
n:pagada	7?UFAa
n:pagado	K=>EBb
n:pagamento	Ca7=<T
n:pagar	OZ:>@P
n:pagare	bGFZ>:
n:pagata	VC3B@[
n:pagato	O?7C=d
n:page	C?DJaR
n:pago	KM6@=_
n:pague	eABIID
n:paid	ZCQD@W
n:paiement	aX>@BG
n:panel	9BBe8U
n:panne	GM@HDd
n:paper	<I7H5s
n:papier	>@9K<t
n:par	Ta"a+J
n:para	V6NTPI
n:parish	PJFI7g
n:park	0D>BXa
n:part	c.URFA
n:parte	9^QC3U
n:partenza	9B>M_O
n:parti	QAQH:U
n:partir	2B>X/s
n:partire	KH3GIq
n:party	>H;@/l
n:parvenir	aE?SFM
n:pas	Z<&A*m
n:pasa	=Q?EUO
n:pasado	]@:JBS
n:pass	2BT>2_
n:passage	@IBMBm
n:passport	9BEDM_
n:passé	6@JD4i
n:past	_B[FA<
n:patient	>BPFVQ
n:pay	cV=F<L
n:payable	ZN7D@P
n:payer	F[U28U
n:paying	YEJ>RL
n:payment	_Q,D:S
n:paypal	L<IOLa
n:paypoint	fIINJ>
n:payroll	8@BDYk
n:pays	Ia9I<O
n:payé	N:;IAb
n:pedido	GKCM;h
n:penalty	cE<F=E
n:pension	MRGG4]
n:people	6MII:j
n:per	UN<K?Z
n:period	JCIQCc
n:periode	=DVP@W
n:periodo	/?SEBo
n:permanencia	=IlII7
n:person	BE<LJm
n:personal	EIDLFb
n:período	WC=HG_
n:peso	>BILJe
n:pet	C?9@Jn
n:petra	kICG?7
n:phone	DG6GBo
n:photo	MI9HPX
n:piano	S98I9Y
n:pick	88-AcZ
n:pitch	>IUJBW
n:pièc	8HaEd4
n:più	G;5^WJ
n:plac	)@8D^a
n:place	LBHC:d
n:plann	Aa9=PV
n:play	8ITH;a
n:plaza	@ECJBi
n:plazo	Y,P.QK
n:plot	FJeI>B
n:pls	kKFJ>5
n:plus	SAbRP9
n:pm	P@OYZB
n:point	7CJG[U
n:poli	M;XC>R
n:policy	?>RBA_
n:polizza	I=PE9[
n:poll	=JAJ9i
n:pool	?JWF;X
n:por	EPN@YS
n:port	GIFK>b
n:portal	:AHRfC
n:porto	ZC?D?T
n:possible	XCA^;H
n:post	M<-B;l
n:postmark	gC7D8H
n:posé	>DCMIg
n:pour	r+"Ta8
n:practical	HK[L;M
n:praxi	AO?H?i
n:pre	8c?J]=
n:precio	<D9<6q
n:prei	?F5@8o
n:preisgarantie	9B]:3P
n:premie	;N=MKe
n:premier	<aFJ@M
n:premis	4Hl?<>
n:premium	OP[C@M
n:prend	<EiD?@
n:prepar	7F:HAw
n:present	GSWC;M
n:preventivo	BJ?JBg
n:previou	9E8ICu
n:prevista	=FCIMd
n:previsto	2^3FGg
n:pric	9I7D2u
n:price	NP?@Ea
n:prij	=J;>=m
n:primo	>WVF7S
n:print	N?E>8a
n:printemp	>I;@Wa
n:prior	?MU?Ba
n:pris	ILAGLb
n:prise	KJ@NIe
n:private	GK;IBi
n:prix	BJ@EXX
n:pro	ZBYA?D
n:process	@C<LDf
n:prochain	I['9h=
n:prochaine	a2??Da
n:produc	EFDNJd
n:programmata	JLDM?e
n:promotion	GI?LLd
n:property	[B7IYW
n:prossima	PK9CIZ
n:prossimo	-Z1;fA
n:prot	HIGOMb
n:protect	8JlD8>
n:protection	J@mJA2
n:prueba	C:H@>d
n:prämie	AGDMLe
n:prélevé	;jILM7
n:prélèvement	Ra2K2C
n:prévenez	@LDZPD
n:prévu	P[;H=I
n:prévue	>D4BQi
n:próxima	UQJ?UF
n:próximo	AS;R<a
n:public	=MBNGj
n:publish	CD>MHd
n:puede	LE7aHJ
n:pump	XB9HYL
n:pune	ELDMEe
n:purchas	5ENJBe
n:purchase	2DOHBi
n:put	fHND3M
n:può	BKTPa7
n:páguese	r@59;3
n:période	EI?IHr
n:q	CKFN@h
n:quarter	Z5/E>W
n:que	T<OLIT
n:quello	?B7=Yd
n:questionnaire	=K;Bm6
n:qui	YTa5?C
n:quote	b=1B;[
n:r	R<?D1a
n:rabi	07M@eC
n:railcard	IGiK?8
n:rais	5GGKGo
n:ran	@L1KDo
n:rappel	:B8H5u
n:rata	aT4?5M
n:rate	a7TB9K
n:rating	YL>MGP
n:rd	YT5D>O
n:re	R@=H[L
n:reach	Q<SPBS
n:read	,>F>Sf
n:ready	H95D/n
n:rec'd	ADJJGc
n:receipt	2F:EEn
n:receiv	?==SGm
n:receive	PEW:ON
n:reception	^MFZI>
n:rechnungsdatum	K?DHE_
n:rechnungszeitraum	FLJMJa
n:recibido	=IIMJe
n:recibo	-j:@;J
n:reconduction	=A2dAP
n:record	S?EE1^
n:redeem	DEK>3b
n:reference	NF;LS[
n:refresher	9EaD7W
n:refund	,B=GUk
n:reg	EMIM;l
n:register	B74Af]
n:registration	P?^@1K
n:registrato	GG;LEk
n:rehearsal	9G>F_L
n:reiseversicherung	EEU?BR
n:reken	bU1<2I
n:releas	MG:MF[
n:relevé	:7<@Ln
n:remain	SAd;G<
n:remi	EG?H=o
n:reminder	-GAJ>x
n:remit	eH>I?E
n:ren	;BXHDQ
n:rendez	:JGMj?
n:rendre	N<8@r,
n:rendu	:BDICo
n:renew	QUJE'Y
n:renewal	/PaU,M
n:renouvelle	IKc?L>
n:renovación	0WZT-C
n:rent	aK4=OM
n:rente	=G=LGm
n:renueva	CO7DJa
n:reopen	=H9H=o
n:repa	GLJONb
n:repair	0EUD3^
n:repayment	l;7B5<
n:replac	7GVH9g
n:reply	1CFFLd
n:report	L@>H9o
n:reprend	BA@LBi
n:reprise	:HAJ^M
n:request	EE5I_P
n:requir	U=i?78
n:resident	@EHT<a
n:rest	^8SB/I
n:resta	PD-[4]
n:reste	OH7d:Q
n:restmüll	GKIOId
n:result	BI;I<l
n:resumen	BCDLHd
n:retail	HMHOLa
n:retir	DK8NAk
n:retour	AC:GP_
n:return	#B6Z_Z
n:rev	9EAK>n
n:review	+9-@as
n:revisión	BD?IN]
n:reward	:FaLIJ
n:reçu	I>VS?T
n:reçue	=E:a:c
n:rhône	HIFKHg
n:ricevuta	IECKHc
n:ricevuto	EH@LDf
n:richiamo	CHEMDf
n:right	TH1E[S
n:rilasciata	HH/K=r
n:rilasciato	GH:K?p
n:rimborso	<HHG@f
n:ring	KE4DXV
n:rinnovo	<31b5e
n:road	=C_C>M
n:roll	@H8HaS
n:rond	U[/94T
n:roof	3FCIRa
n:room	K;-<cS
n:rosenmontag	DKDL3n
n:rota	8J9IOf
n:round	[D:FNO
n:row	>KXKEQ
n:rozeboom	AFAMFl
n:rs	Q88F4a
n:run	N9LDQU
n:runs	@KTA8a
n:règlement	kAB@E<
n:régler	f;BD6I
n:réglez	UJIC=V
n:réglé	F0@EFq
n:réglée	?VKIJR
n:réouverture	FHGM;g
n:résiliation	7>2p=<
n:résilier	@LNN?[
n:résilié	BIBDHd
n:rückgabe	7?3<o<
n:s	.?e@PH
n:s'achève	FFsC@-
n:s'arrête	HIcKE?
n:sa	9CQGTV
n:sabato	::K;h@
n:sail	LC[H;K
n:saison	AI4JEm
n:salary	JP9ME[
n:saldare	jECHA9
n:saldata	=C?KIk
n:saldo	Q0KA>a
n:sale	2N&DFy
n:salida	@J9MAp
n:same	Ta4EVI
n:samedi	MBE@g=
n:sampl	FL@LBf
n:sample	LKHMCc
n:samstag	WA35RV
n:sans	ZAJN_7
n:sarà	P65BXZ
n:sat	P9"=eE
n:saturday	ZE;?b>
n:saving	Eb4J@Z
n:saw	>I4KBp
n:say	Y=.a]2
n:says	B8aA,Y
n:scade	]MT9Y+
n:scadenza	aORJ2<
n:scadeva	6B;KBn
n:scaduta	4>CMKq
n:scaduto	>G>LAk
n:scala	:C4IdH
n:scan	:D;F[P
n:schedul	Vf3@/=
n:schedule	g5DHa/
n:scheme	?FZIDV
n:schließt	DDm;;5
n:school	K?JP9a
n:schreiben	HL8]=^
n:schrijven	Va@D<=
n:screen	:JYLe<
n:scritto	:H<<He
n:se	<DX+Ea
n:seal	?H^KLD
n:season	%AN9R_
n:second	k:8@(I
n:secretary	FH5Vc<
n:security	DHRJ<[
n:see	JB@EL^
n:seen	IH8D5l
n:segreteria	SE;TSO
n:seguro	DA=A@i
n:seit	A@3CAw
n:semana	CG9H:p
n:semester	IE<LFb
n:semestre	1;dD>V
n:send	b>S74V
n:sent	5A<G5}
n:senza	cL;QW4
n:sera	1gG=KL
n:seront	;=XCSU
n:serv	9H8D8s
n:servic	5FDAJi
n:service	.=WAHe
n:servicio	@A7H?o
n:será	9KN>Ca
n:session	P;1CVR
n:set	_33>BW
n:settl	[B-D3^
n:settle	xE4>.8
n:settlement	qBAH?0
n:shall	N;[A>O
n:shar	8K@KaR
n:shed	7BXJTZ
n:sheet	1IDKRn
n:shift	QHYJ:N
n:ship	Z83G>T
n:shop	I:Y:;U
n:shot	>G5KWW
n:should	;?J>-u
n:shout	;K=Yc5
n:show	PD<J1f
n:shut	B>TCIZ
n:si	Y?HOJO
n:sich	7DH6oN
n:side	6L8K?p
n:sie	Y:BVUF
n:sign	<<7JDp
n:signature	7@aCBS
n:signé	:?R:Q]
n:sim	UF:DDg
n:sin	X/SMNL
n:since	8F"H>~
n:sind	C=<5Kj
n:singapore	7F>LaF
n:sino	UBeC8;
n:site	aFSH8E
n:six	aC2@eC
n:slip	<BiWG6
n:slot	8J=HVZ
n:smith	RL@MFX
n:sms	AIC]>P
n:so	k59QFF
n:socio	OI@IBc
n:sofa	CIHOIf
n:soit	dBY>R+
n:sola	8[8CFX
n:sold	6H6F0{
n:solde	[4:DCU
n:solicitor	9C>IBj
n:sollecito	@C?L=l
n:solo	>E==An
n:some	RL<KL_
n:somit	DHeFEG
n:somme	^2BACM
n:son	b6X;'H
n:sonntag	JG:WXL
n:sono	CG[C=O
n:sont	=HJLWX
n:sort	_K=D;Q
n:souscrit	MJ=KJe
n:spedito	BJKJ@e
n:spend	2GgADG
n:spent	XCmH5+
n:spese	=L>TYO
n:splatnosti	dG@E;A
n:sportello	FG[<XC
n:spring	X>:F>V
n:spätesten	X9@d?J
n:staat	FS081g
n:staff	3I<ENi
n:stamp	fH6F>A
n:stand	D7G;7k
n:standard	EHGHIa
n:start	UD;BM_
n:stata	D?CMFi
n:statement	8DBJEw
n:station	5GGDVa
n:stato	@>BI;l
n:statu	:HPHDf
n:stay	(BU=&e
n:stefan	GLaM?J
n:steigt	BFCMHd
n:stellplatz	=KfIE?
n:step	MG?H_L
n:still	a:<TRG
n:stop	E7nU%:
n:stopt	G?o7@6
n:stor	BJ@MCj
n:storage	@GBDPi
n:storten	mFB??5
n:street	/D-FSi
n:strom	=K@LCg
n:student	5E4J<t
n:studio	>;LS;_
n:su	VP@8RS
n:sua	@GIDW[
n:submitt	RI=HVP
n:subs	]GXH=C
n:subscription	PaNL7K
n:such	TJ9H@_
n:suivant	:^?JCT
n:sul	QYFE<Q
n:sulla	DcVFF9
n:sum	iH@JD?
n:summary	:GALMh
n:summe	SO=EDP
n:summer	Q>/>]U
n:summon	DNCLcK
n:sun	9>2E]R
n:sunday	a7.QeD
n:suo	EaZA1I
n:supper	9HAJPh
n:supply	AEBKKh
n:sur	X]J=D?
n:surcharge	gMCIG:
n:surgery	]K@I=S
n:suspendu	@K[LIN
n:sweep	@GdLD?
n:swept	;KKNLi
n:switch	3<aA@U
n:sábado	@@:FaL
n:t	M7OWML
n:table	IJ<L4l
n:tag	.6K]]D
n:tagen	IJ;HFa
n:take	bJC6"X
n:taken	HX@<N]
n:talk	:GQF9g
n:taller	.G;GUa
n:tank	7H<JVe
n:tard	V@HTUC
n:tardar	[;6ZM@
n:tarde	X6MaK<
n:tardi	H<8^WG
n:tarif	;@UD?a
n:tariff	>CaJ@G
n:tarihi	eB5F<@
n:tarjeta	AM4;:h
n:tasker	FIJMFc
n:tax	UITD7M
n:te	a9?ZDO
n:teacher	AK2HV^
n:team	:IPHbB
n:technician	AJ<J4p
n:tegen	p1K9P8
n:teil	j?;D=:
n:teilbetrag	Q1DFBT
n:teilen	M>ATFW
n:telefoontje	AI__87
n:telephone	9E=D?j
n:tell	3GFaa"
n:tempo	[D*:RR
n:ten	Y8OWPA
n:tenancy	;D8GAo
n:tenant	5BSFL^
n:tenzij	RJ=fB5
n:term	8<Y=8c
n:terme	=<nA99
n:termijn	cTA@;D
n:termin	h6":OA
n:termina	J3r:0:
n:terminat	6BtA66
n:terminate	AGnX<5
n:termine	Z8hBD:
n:terrace	@H>LYR
n:terug	1=59jH
n:test	*=DIUe
n:text	:J;<ZU
n:th	T<9K4_
n:thank	-HHKAx
n:that	SKQT_:
n:that's	s<V=-(
n:their	GF37;o
n:them	7?Z:_H
n:there	<BWF1c
n:these	V>cML0
n:they	*>fF1K
n:they're	_JaL;@
n:third	QKIL>V
n:this	W?FJCX
n:those	N@BBN[
n:three	c6QF5F
n:through	>/nB"M
n:thru	27i>7G
n:thu	:C6D^W
n:thur	G=N@UQ
n:thursday	X9)ScC
n:ti	SZR;W7
n:ticket	+<U;fE
n:tiendra	HH@LI^
n:tiene	^C@YKN
n:til	8KaKBT
n:tiling	O>8NLY
n:till	N;Y57W
n:time	bS8N8N
n:timetable	:H4B>p
n:title	GL@K6o
n:to	HAdCTM
n:today	9JOLJe
n:told	CL@ZWO
n:toll	MICNIa
n:took	?J8K<m
n:top	GXNC3Y
n:tope	h8>]62
n:tot	D:YIHV
n:total	GVX@@P
n:tout	<FdF=F
n:toute	7GR:L]
n:town	WFDK7W
n:trade	IK@MKc
n:train	:GXG:V
n:transaction	QF=I:a
n:transfer	L8UE:Z
n:transferencia	K/7=;b
n:transport	:WAJF[
n:travaux	FG@LBf
n:travel	OE^A-P
n:treasurer	cC4F5S
n:treatment	9EOK[M
n:trial	8CID<d
n:trim	FKKNGa
n:trimestre	V9;@UQ
n:trip	,=OC-e
n:troi	H5HIHb
n:truste	:NIN?m
n:try	b;:H=M
n:tu	Ii=DXC
n:tue	9D8GeG
n:tues	bC7EVD
n:tuesday	N40OaN
n:turn	<GJ@6l
n:tussen	9<:CXa
n:tweede	]R<D5T
n:two	T<Z9TH
n:término	<Cx;:+
n:u	_.HXCM
n:uhr	;EMD*i
n:uit	<FZ?RJ
n:uitbetal	<?<GAk
n:uiterlijk	e/<YZ5
n:uiterste	e+9Z7A
n:ultimo	[LAF,V
n:um	tGFC:7
n:un	X7B??a
n:una	^FKV:E
n:und	Q?OQIS
n:under	1@JX9g
n:unica	i@BJG=
n:unit	C;bAGI
n:unles	_JA];>
n:unpaid	^81F;P
n:uns	@IHbRD
n:unser	<BU<4h
n:unsere	DKKMBc
n:unterricht	^E@HW@
n:untersuchung	<MDKAl
n:until	9=gABU
n:up	R@aCII
n:updat	7EYDA[
n:update	c@3D7^
n:upper	EH@LBi
n:upto	_=ZE7C
n:us	F<C^QV
n:usage	FNAMHf
n:use	=;k0GI
n:used	.@gA4U
n:using	9CcA<Q
n:usted	d7;B4Y
n:usual	]<@MHW
n:utrecht	FF;KCi
n:uur	BKh[U.
n:uw	'-PKOi
n:v	0A(E^[
n:va	X9WEZ9
n:vacacion	CK<I;k
n:vaccination	5CGFhH
n:valable	6>]<+T
n:vale	0Ej>R<
n:valeur	9^IJHJ
n:valid	A@TBC[
n:valida	ZIjF:/
n:validity	6>a@4M
n:validità	?Dh>E=
n:validité	>EdE@B
n:valido	;FaB;J
n:valt	:B_CAR
n:valuation	;G:JXT
n:value	/A7FcU
n:valuta	Ba5>8[
n:van	;BPBBk
n:vanaf	+PJ;"s
n:vast	<A[UXD
n:vat	9^@JKM
n:vehicle	@D^K>V
n:vence	_LV:3;
n:vencimento	TX6EHK
n:vencimiento	[MR9P=
n:venció	GD9KEi
n:vencía	>BENKi
n:vendredi	O;QXQI
n:verfällt	3>tH>-
n:verlengd	KA8=Gl
n:verliert	IHiKE6
n:verloopt	56aB4L
n:verlängert	AB;6=k
n:verrà	5cGCTE
n:vers	969GSf
n:versamento	9ADILh
n:versammlung	GJ@N9j
n:versato	L=DF;a
n:versement	HC/A2g
n:verser	j>BEC:
n:versicherungsbeginn	JJEKBa
n:versé	L><JAf
n:vertrag	/BVBMV
n:vertragsbeginn	FC0CHs
n:vertragsende	=:c]95
n:vervaldag	c^,:0G
n:vervaldatum	V[R=99
n:vervallen	.;UD7U
n:vervalt	T9gE:=
n:verwachten	dCGGb/
n:verzeker	><I;Da
n:verzonden	;E=L<t
n:via	CX2?K]
n:viern	bC6]W/
n:vigencia	4?LB;c
n:vigente	AHfDA?
n:vigor	6AWF4a
n:vigore	EKAH?d
n:village	<K;KcF
n:virement	Z;GDEP
n:visa	AWDB@_
n:visit	J8CBSZ
n:visita	<@CBIg
n:visite	=G2FKe
n:void	0BnH:?
n:voldaan	28AIEr
n:voldoen	]A>FDJ
n:volgende	ZF6?FW
n:voluntario	X?8DDY
n:vom	4B>FFz
n:von	_-[35V
n:voor	TB8CaJ
n:vor	LBQC6a
n:voraussichtlich	:?7J>s
n:vorauszahlungen	x9FFE)
n:vos	a-@D4R
n:votre	7e3ULS
n:voucher	;JMK^N
n:vous	X&K9cH
n:voyage	?B_H<I
n:vr	BAH>M^
n:vrij	FN<I=i
n:vrijdag	R4W@b:
n:vto	g4>KI=
n:vuelve	F@@LFe
n:válida	8Ee@>F
n:válido	?La=<L
n:vóór	S0HOc@
n:wage	OT7I8W
n:wait	aL2HOH
n:walk	<H6I:r
n:want	c;5,LK
n:war	UB6E1c
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@FZF<L
n:wartung	9B]ISJ
n:was	1C0JA~
n:wash	>HXL;_
n:wasser	[69I<_
n:watch	=GT=8X
n:water	EE6E7t
n:way	GA=K9m
n:we	Qa@CRE
n:we're	EDYE7[
n:website	>B]LYD
n:wed	T:-?_I
n:wedd	SE7JVO
n:wednesday	U?/IaM
n:weds	ZCCL_@
n:week	H<@=Qb
n:weekend	>K9KCl
n:wel	UKYY87
n:well	7]^J<M
n:wenn	VDDa7E
n:went	7?1JEt
n:werden	M^0?2K
n:were	ED4I=j
n:wertstellung	CBCJEg
n:wet	DI@JAf
n:weten	AHVWP8
n:what	[?AD^C
n:when	a[BADC
n:which	]L:6bH
n:who	DH5QUa
n:wie	T@IMVL
n:wieder	7C8EaM
n:wien	FICM=i
n:wij	HF0KbN
n:wil	=K>aBP
n:will	HJS@A[
n:wind	7JaF?K
n:window	SE<H<Z
n:winter	6F4G1y
n:wir	BaGASN
n:wird	8_C8<a
n:with	GZR=GV
n:withdrawal	Wb4@Z4
n:within	CA;I4g
n:without	_D;0]L
n:wo	:D8=WY
n:woche	aKBIEI
n:wochen	RLe8A6
n:woensdag	=GNXWF
n:won't	7BMFAh
n:wordt	RT(6@f
n:work	3BT?[Q
n:workshop	KL?LJb
n:world	DL?H<f
n:would	;?4@.x
n:wrap	?KWLEV
n:writ	BL9aX5
n:write	3K:hT3
n:written	Q<'WP[
n:wrote	BKKNLc
n:wurde	;>+E:{
n:wäre	B=4ICo
n:x	>D>MGq
n:year	D<M>7k
n:year's	BS_L;F
n:yearly	<:JFEi
n:yes	8F.7Xa
n:you	O<7JFk
n:you'll	%FaH4q
n:you're	_=@:GX
n:you've	YKVJX<
n:your	RUB@KX
n:yourself	fKHJ@C
n:yr	/UeE0C
n:z	QF:JBY
n:za	F?:=_O
n:zaal	IGBKg;
n:zahlbar	UW8=<N
n:zahlen	nD<D>9
n:zahlung	O<=A;a
n:zahlungsfrist	_?HKKF
n:zahlungsziel	c-:A:E
n:zaragoza	?D<K<m
n:zaterdag	T=97dA
n:ze	BCa=Z:
n:zeggen	:F>h=;
n:zeitraum	7G4HC}
n:zelf	V@TAc2
n:ziehen	TaEG=;
n:zijn	V;,VEZ
n:zimmer	BJINFf
n:zinsen	ALAH?f
n:zo	E?DAQX
n:zondag	7AGae5
n:zone	5HHJ>i
n:zu	h:I?0G
n:zum	K9UMOR
n:zur	69X=XJ
n:zwar	[@C[5L
n:zwei	aHXJK>
n:zwischen	INFJIc
n:zähler	IJGNDc
n:zählerstand	FM=DbS
n:{x}	OEhEDN
n:¤	fJAC?T
n:ª	Y8>J;Y
n:º	a^2E4<
n:à	CHbNTB
n:ça	bGTED=
n:è	AFU0eF
n:échue	D9AIHi
n:échéance	VTX;7A
n:édité	>?9HBm
n:émis	EKGNIh
n:émise	=HCMIn
n:énergie	HHDKGi
n:établi	GIJMBd
n:était	6G<KEn
n:été	?96TBo
n:être	=EDZ9a
n:última	:@K90j
n:último	DP19=i
n:über	CGeH>>
n:übergabe	8D=J;p
n:überweisen	R:BB=Z
n:überweisung	K>==4b
n:überwiesen	8<AKKn
n:übrigen	8@RCYN
n:त	eGBID>
n:थ	eGBID>
p:!	6:G5[m
p:%	MLa;>T
p:;	LU:8aR
p:?	"8C~^5
p:a	=PPOST
p:aalst	@HZI9M
p:aan	KM[a>L
p:aangetekend	FHb?9N
p:aangifte	:BNFaH
p:aankoop	>GeB_2
p:aanman	;B?M[Y
p:aanslag	HA@=dJ
p:aanslagbiljet	CLGMIh
p:ab	7RLMaG
p:abbiamo	[A6?Ja
p:abbonamento	3ZL]LH
p:abbuchung	37=TbD
p:aber	[?N9XH
p:abgabeart	@I>MFm
p:abgebucht	5aJ@a?
p:abgelesen	>J>GTa
p:ablauf	;AJRJY
p:able	K[?M^?
p:abo	=9;VaL
p:abonado	QEgE8C
p:abonar	l:BL@8
p:abone	a<4FOV
p:abonnement	KW7q)N
p:abono	1ZKB_K
p:about	'FPAnK
p:abrechnung	]@CLDa
p:abroad	2M[J^U
p:abschlag	OW=F?P
p:abschläge	V[?ICD
p:academic	aC;G@J
p:acc	DhHN?<
p:accept	N=<?#r
p:accepté	eILNK>
p:acces	?KAM]P
p:acceso	@FcE@L
p:accident	=E?H:p
p:accolta	SA@K@W
p:acconto	UFFI_=
p:accord	aNZLK=
p:account	TK>ILV
p:achebe	GK<LWW
p:acht	0@PAGe
p:achter	CZ?L7X
p:achterstand	d<LI=K
p:acorn	aI>L>M
p:act	RLDK@a
p:acta	BFCL;j
p:action	@T:X9e
p:activa	G^=NNW
p:actual	Zf5<AN
p:ad	LBaB@E
p:ada	=ImJI7
p:add	aH=KRO
p:addebiteremo	DGGZa9
p:addebito	DSEO*d
p:added	W:8aRK
p:additional	aTGMJ>
p:addres	=@T>Ib
p:adeyemi	@QHJaR
p:adjust	<F:JUf
p:admin	c>HLCF
p:administratie	ZL?NHO
p:administration	BELMIa
p:admission	QI3I'k
p:adre	7JAL^G
p:adult	O>e>/D
p:advance	dB@>;R
p:advice	1GANIu
p:aert	=F=LDl
p:af	KbS[9=
p:affect	:Z?KSa
p:afgegeven	<WfJ=;
p:afschrijv	0=Kp19
p:afvalstoffenheff	@ICNLe
p:ag	ME9H9^
p:again	W2DMbF
p:against	GF[I7O
p:age	?E4ILk
p:agence	<G?G:l
p:agency	YA]DP<
p:agenda	?C6GYW
p:agent	5Gh@SJ
p:agm	]I2EMN
p:agre	V5VDGN
p:agreement	F2MIbM
p:ahead	):@UoM
p:ahorro	8_[H?P
p:ahoy	CNPK:c
p:ahí	Z?;T6]
p:ai	=<d6MO
p:aid	DDaHh0
p:air	VNYM>G
p:aktenzeichen	8JKMAm
p:al	BNQR2a
p:alarm	->a=ZC
p:alder	KNXM@U
p:all	BN7@^_
p:alla	PXF?#a
p:alle	PA;ZC]
p:alleen	8A^>g0
p:allegato	bG^I8>
p:allemaal	]J=L<O
p:allen	[=NH0[
p:aller	?<4d6L
p:allotment	TH6G_M
p:allow	Y=UXX=
p:allowance	:aaKN?
p:almeno	D@Y;7]
p:almost	23YK>k
p:along	5IXHOU
p:alquiler	:aOIGQ
p:already	=DWO&l
p:als	M@F0aR
p:also	=TP1bK
p:alta	6De>@N
p:alte	WW4=_B
p:alto	<L9D5p
p:altogether	FcGLEH
p:altri	;Y/Z5R
p:altro	+LFm7O
p:alumna	dB6FYF
p:alumno	3=MKBl
p:am	BJX7^K
p:amende	=DCJKf
p:amount	CNJFEa
p:amrani	EJ>[Cb
p:amt	Y=aB:G
p:an	/[OO/k
p:anbei	8XQH7^
p:anche	)HMVQR
p:ancora	jQYHC5
p:andere	TY.h1B
p:anderen	9H;GTY
p:angekommen	<GKGXS
p:angepasst	@LNNMa
p:angestellt	AN@LVS
p:anil	LNJODb
p:animal	DLRI9a
p:anke	6DXBOa
p:anne	>G@I_N
p:anneli	e9cAR7
p:anni	-4RFLa
p:annika	:YNGa@
p:anniversary	CJpG86
p:anno	3R]fH>
p:annual	SaSF@I
p:annuale	OQ2M8h
p:annuel	P4eIL?
p:annuelle	5fJ;;T
p:annulée	<IELJh
p:annuo	A]<II[
p:année	1W6UM_
p:another	BYAh2R
p:ans	3Oa5a>
p:answer	UI7EOZ
p:ante	P[V1PC
p:anterior	JRGJ9a
p:antigüedad	JM?OJf
p:antrag	8C[?SR
p:anual	T;Mc/I
p:anulada	+F<G<t
p:any	"VERWd
p:anyone	9JTE6a
p:anyth	,hRRa=
p:anzahlung	iB;L@>
p:aoife	CLaOMG
p:apk	HBTG=^
p:app	XNHc+F
p:appareil	<AGHE_
p:appartement	;G8KMh
p:appeal	9JCL5n
p:appear	SJ9IWY
p:appli	RC7]'d
p:applianc	ULAN<d
p:applicable	S]>LGJ
p:applicant	7HKFW[
p:application	ZN?DUK
p:apply	5ISHGf
p:appointment	NF8?3m
p:approv	:A5CUk
p:approvato	_?<J2S
p:apr	XI6HAa
p:apre	>IBMl7
p:april	G^a>9K
p:aprè	A<OJP[
p:apt	?KLLC_
p:aquí	Q=5Bh=
p:arbeitsprei	L?Q<=W
p:are	M:RI_G
p:area	DGLLBb
p:aren't	IMaDHO
p:arequipa	AG?MCj
p:armando	KL7LBm
p:around	;H>HeI
p:arrear	i;/D6G
p:arriv	7aEAGa
p:arrival	A@76hI
p:arrivato	aEVECB
p:arrive	X9PX%V
p:arrivé	CY@G^H
p:arrivée	>CV?bB
p:art	RW@b[5
p:article	MGSE;[
p:artikel	;F_HZE
p:as	JS8CR_
p:ascensor	RX:F?T
p:ash	DNMNFb
p:ask	aDWCY9
p:asked	Y>FMUL
p:asks	?NRa7M
p:assess	^CYK9@
p:assessment	k?-DXF
p:assicurazione	YBXC^7
p:assicurazioni	>a;Gc<
p:assistance	9MXBNa
p:assur	8FaIKO
p:assuré	EScIQ=
p:así	"aSV7b
p:at	LAIHeL
p:atelier	:G=CMa
p:atención	DHHLBe
p:attach	8LCJc[
p:attend	1H(8nN
p:attestation	<HR@>^
p:attiva	^5C[1P
p:attivo	MUbCG@
p:au	>PII[R
p:auch	KaLZ%S
p:auction	G]9C0a
p:aucun	XQh9X+
p:aucune	8[:TNY
p:auf	[LTA=Q
p:auftrag	aEBL>O
p:aunt	[@aX6=
p:auparavant	MNgHF:
p:aus	RPOL3a
p:ausgeglichen	aI?B:Y
p:ausgestellt	<DnE6<
p:aussi	R?L@VN
p:auswei	@GS>US
p:auszahlung	(:aG>W
p:authoriz	DI7LGk
p:auto	Za;a>C
p:autodraft	bBHKAH
p:automatic	0qES@9
p:automatically	XTCf1F
p:automatico	HT_W4=
p:automatique	LV9YZK
p:automatisch	6]-dLQ
p:automatische	<f(FHJ
p:automática	1[1k2K
p:autopay	8m6JAD
p:autr	QH>J]M
p:aux	2;PA6m
p:außer	JM?MCi
p:av	=FXK9Y
p:available	ZEVK=J
p:avant	HMT6HX
p:ave	aH7K:V
p:avec	"@_P:a
p:avere	FGEJEd
p:avez	[Y'aTC
p:avis	KJ6X<j
p:aviso	NQD=NZ
p:avoid	4HGMb]
p:avoir	DFGMIf
p:avon	2<K7ae
p:avviso	i-G=-N
p:award	"8bC0j
p:away	P<>4Je
p:aydın	Z?HNKN
p:ayuda	08;EUf
p:az	aGVH7F
p:año	"aJjAM
p:años	&-V6XZ
p:aún	HHBNh8
p:b	;@UEdL
p:baby	:KfHV<
p:back	C[=PMY
p:bad	BE_H5[
p:badge	O?s@19
p:bags	;YN@?]
p:bail	<=lL::
p:baja	SHUFf<
p:bajo	0=2^7a
p:bakker	YF@N?M
p:bal	f>?K?C
p:balanc	OACNDd
p:balance	J2QI1g
p:balcony	<ICM]Q
p:ballot	<J?JaM
p:banca	a==_6D
p:bancaria	dZ<H<7
p:banco	iaP<"9
p:band	UK<L;]
p:bank	KY;IVR
p:banque	_3:BQY
p:bar	KCI7UW
p:barca	[F[G8G
p:barn	LFeHH?
p:base	O>X@b@
p:basic	>[6JHd
p:basso	AJ;FIi
p:basta	DK>H>i
p:batch	HK4I=g
p:bathroom	aKLMV9
p:baumbach	aKGNLD
p:baustelle	>KYFZG
p:bay	QI6L8l
p:baño	;DEMGj
p:be	>ME:^X
p:beach	INFMDd
p:beagle	HDZJ?M
p:bean	AI3JTf
p:beat	CJ;LHk
p:beatrix	JM?Ig=
p:because	=UXDVS
p:becom	[J>I?T
p:bedankt	_>UDME
p:bedrag	4hO6XP
p:been	HEh7FK
p:before	fAF8DL
p:beforehand	;LGaUE
p:begin	_3TMGG
p:beginn	?6T1NS
p:begint	BI9cOH
p:begleichen	YD[J_7
p:beglichen	>HUKD^
p:begun	<LOI@Z
p:behalten	@Jo2O0
p:behind	fBH>NA
p:bei	V=Z6LP
p:beim	?@[=TI
p:being	@BT9YU
p:beitrag	P]>WOD
p:beitragsnummer	AMKOJd
p:beitragsrechnung	]A6A>V
p:beiträge	OaLNN>
p:bel	<@NEO[
p:belastingen	GJDNIb
p:beleg	96FJ?n
p:bell	ILHJ4c
p:bellen	FHMK?a
p:below	W@CBFY
p:ben	^R:F@L
p:bene	BJXB;T
p:beneficiary	@M8NKm
p:benefit	C:4BFv
p:bent	WR",pF
p:berechnen	k<:F^4
p:bereit	6I6@7t
p:berth	VE-X5n
p:bescheid	^X7G=A
p:besoin	dE<C4V
p:best	aIBJ?P
p:beste	CLE4YW
p:besteht	=@[V6Z
p:besteld	PJ=I8j
p:bestellt	]@5ITH
p:bestätigen	AIBEBg
p:betaald	]BSKX=
p:betaaldatum	4FT<]O
p:betaalt	g[9<+;
p:betal	O[YEd-
p:betalen	g</2,]
p:betrag	JI=;UY
p:betreft	OG8C;j
p:betreibung	?EiJT5
p:betrieb	HL@LO_
p:betriebskosten	DN@KFg
p:beträge	=^DKFQ
p:beträgt	hXA;4@
p:better	?JSF=d
p:between	:Y>5Nd
p:beur	74IMIp
p:beurt	:T@He?
p:bewoner	<B?JRZ
p:bezahlt	BK.CWa
p:biblioteca	?C;JEl
p:bic	CDINKd
p:bicycle	<_[L@D
p:bien	O7R>VR
p:bij	FXF2i@
p:bijdrage	CoHC<9
p:bijna	B@[@_A
p:bike	PHfA[6
p:bill	mS-J=G
p:bin	4W@K;g
p:binnen	7NV3@c
p:bins	LJ;K:e
p:birch	GAENHc
p:bird	8HAGcF
p:birth	7HRJaP
p:birthday	;JRI[G
p:biscuit	G<B@aX
p:bisher	a_4:RG
p:bist	EJ_Ha5
p:bit	MaRH4P
p:bite	o8JNK6
p:bitte	PF7CMa
p:bitten	5V>];d
p:bleibt	IG;X)f
p:blijft	ENKZ1U
p:blijven	5L[U1Y
p:block	PD@JRZ
p:blood	+A;G[_
p:blue	OEmJ6:
p:board	hO#GFK
p:boat	EIULaB
p:bodega	?H>a<a
p:body	@LKSJd
p:boete	RJ5=cJ
p:boiler	D?[Eh5
p:bois	>[KMJR
p:boleta	Z31<O^
p:bolletta	4e+?;j
p:bollettino	i<K^2;
p:bollino	?=RJ]G
p:bon	aBGB4T
p:bond	O8BOTa
p:bonifico	a5U?A@
p:bonjour	/.V:[W
p:bonne	DH6E3s
p:bono	1Bc?EF
p:bonu	3A?EWk
p:book	OG1;[X
p:boot	<MBNBm
p:booth	YNCM=W
p:born	<E9JU_
p:borrow	eM?L;B
p:borrower	TJ>M]@
p:bote	??h?9B
p:both	]b<IK>
p:bought	P9w;+/
p:bovengenoemde	FEDIHd
p:bowl	TGUGc8
p:box	BSJcIQ
p:boxe	9HVF@Z
p:boy	aHDL]:
p:boîte	8W_>SI
p:bramble	MG_@X9
p:branch	(CPbTV
p:brandt	FBQF4d
p:brauchen	9GMh<K
p:bravo	>?aK@Y
p:break	g@CW.?
p:breakdown	8aXNLR
p:breakfast	=I>WUY
p:bridge	g?7KC?
p:brief	2;N:[V
p:bring	9UFBlC
p:broadband	B>CS_Q
p:broken	R?AL9b
p:brother	hD>H7F
p:brought	SDRE5U
p:brut	->iNJM
p:bruto	8;dLBH
p:brutto	a?GKJG
p:btw	LaRUS6
p:buchen	DaaM>@
p:budget	Wa8Ka<
p:bueno	9D[J_D
p:build	@CbKCI
p:buiten	EB]K<S
p:bulletin	U@^8NE
p:bundle	BN^Ma4
p:bureau	PDTD2_
p:burial	iFQK>4
p:burn	9HaL4[
p:bursary	%EUG=x
p:bus	SXSa*L
p:but	v9<JK6
p:buy	<C&AI}
p:buyer	1aAK?h
p:bv	@J8MGn
p:c	4IVHSS
p:c'est	WMV?2a
p:ca	>AT@Fa
p:cabin	]MAK>Q
p:cabinet	=?:ICm
p:cable	HL:JAh
p:cada	N:MC;a
p:cadeau	K9]AKP
p:caduca	>K^6>Y
p:caduff	IM?LLd
p:caffè	[KVBV=
p:caisse	7]7H:W
p:caja	&aMNRV
p:caldaia	/Wa65Y
p:caldera	:KTCGY
p:calendar	9^CZ<W
p:calendario	;[;BbA
p:call	O[bSD<
p:calle	.7W;(l
p:callum	5JXH^H
p:cambio	gB>L=B
p:came	F6e@=Q
p:camera	<I=C:n
p:camp	i>JAb3
p:campo	_E>F[B
p:can	RRZN6P
p:can't	H=P:VV
p:canada	@KaL@L
p:cancel	:aSf<C
p:cancell	9D4P+z
p:cancellation	=^^a>=
p:canone	Uma<&2
p:cantidad	R9[96W
p:cantine	fLIMG@
p:cap	?K?M_O
p:capital	DnUP.7
p:cara	EL=LVX
p:caravan	XMMM?X
p:card	J>mZ;B
p:care	=DAA]]
p:carer	@LbLa9
p:carga	7BId7S
p:cargo	6hOs";
p:cari	@A9G_O
p:carico	gLAC6U
p:carnaval	;K^M@O
p:caro	HL?VSV
p:carol	EG5F[g
p:carpet	?M<IUc
p:carri	,aLTb7
p:carrowbeg	@HPKUS
p:carry	]9YST;
p:carta	7STEUR
p:carte	PRo:B7
p:cas	>DZI?W
p:casa	B<KYYK
p:case	37BN,|
p:casella	@ERNFc
p:cash	X<B=<a
p:cashier	>L@I1r
p:caso	W[.:aE
p:cassa	0?5E>x
p:castle	LMCOJb
p:caught	UM^L@E
p:cave	>K<EBl
p:cd	@><GZU
p:ce	?JVPGS
p:cedolino	;EDOFm
p:cello	>KaN_>
p:cent	RXaT0A
p:center	JN>LIh
p:central	S_WG8B
p:centre	6DR[JW
p:centro	8@L?QX
p:certificado	>B]GZH
p:certificat	aAQA/R
p:certificate	"D[>Mb
p:certificato	<FOGUS
p:certify	GKBNEg
p:cette	'e.VXI
p:cfa	]KBI@L
p:chair	J<AL=b
p:chambre	Y>Y>GJ
p:chang	JR/qAS
p:change	E7a6@U
p:chapel	ANHOEc
p:chaque	?CJVKZ
p:charg	MUPL5Q
p:charge	rK2HEG
p:chat	HMTa?J
p:chaudière	9CEVZO
p:che	9VTRML
p:check	LSR8SL
p:chemin	KLHMCe
p:cheque	ed57T-
p:cher	S?^<PI
p:chez	3UQPQM
p:chf	ieCR44
p:chi	GM_4_;
p:chiara	CMXK^=
p:chiedere	TDXCb7
p:chien	8=a?[D
p:chiesto	?KG@<e
p:child	dB?9d6
p:children	8HEHXa
p:chimney	KGhLB8
p:chip	=CbJ:H
p:chiusa	ANHJ>_
p:chiuso	5JCAZR
p:chiusura	DI<K2s
p:choos	2gRLIH
p:choose	7G>4ea
p:chose	YUGL=J
p:chosen	5hBJ<W
p:christma	aBEEEP
p:church	fGKB,J
p:chèqu	sJLON-
p:chèque	P;D4K]
p:chère	CGaKa=
p:ci	5CRaLQ
p:ciao	.1^1UP
p:ciclo	HWSM]>
p:cierre	@:cH:D
p:cimitero	AL@H:l
p:cine	=K7[9a
p:cinq	KDUC<[
p:circolazione	D?JLAe
p:circular	NM<L]H
p:circulation	DK2M@u
p:cita	1;I=eG
p:citation	aHDHAL
p:city	HI8JBg
p:claim	"BL<_w
p:claimant	BI9JRc
p:clarinette	[IBL;N
p:clas	A8a;c<
p:clase	SD9J@f
p:classe	9A2HP^
p:classic	:ZRU<Q
p:clause	FOW[?Q
p:clean	==/BSm
p:clear	fJ4:HE
p:clearance	]KOL?G
p:clerk	=NBLbM
p:client	]FL8AR
p:cliente	BYN;DX
p:clienti	@?THOR
p:clinic	6D9EYV
p:cliënt	SL]K@G
p:clos	<;CPYa
p:close	bNNB'L
p:club	U<:NMa
p:clínica	CHBNJj
p:cm	7E6IPl
p:co	FJaG+Y
p:coach	L:RCf>
p:coast	DLENIg
p:coat	FI9K7q
p:cobertura	^R[82A
p:cobra	QH>Z=Z
p:cobranza	^8?K<P
p:cobro	_9AORA
p:coche	ZB1M:Y
p:code	9I6T8w
p:codice	aK>H?T
p:coffee	=G8J-w
p:col	@LMDA_
p:colaboradora	<JLLGb
p:cold	aI<Oa>
p:cole	=T>LAf
p:coli	7K8?Va
p:collect	BbGYBP
p:collection	aP6AG@
p:college	>G[E3[
p:com	]C1GZE
p:come	cS"VUJ
p:comedor	Y-4A8]
p:comincia	<LV@a>
p:coming	?U^S>R
p:commande	OG6H<c
p:comme	96>XHn
p:commenc	9MaITM
p:commencement	<JaBCI
p:comment	8GU?^P
p:commission	8BPIVa
p:committee	XH<JaK
p:common	3faKF9
p:communication	IM<NJh
p:community	HNANAe
p:como	PZGTa?
p:company	3BS>Oc
p:compensation	2A:LBu
p:complaint	7MANDm
p:complet	,BgD:X
p:complete	GE[G<I
p:completion	aaaJ>6
p:completo	=JJNLe
p:complémentaire	*]VLJf
p:compra	*AY@OS
p:compresa	SVXFS=
p:compreso	Va:<GN
p:compri	YI.AUY
p:compte	;FWQ?a
p:compter	>EIZaD
p:compteur	FJZJ[?
p:comptoir	DFDDj<
p:comune	a7EBSP
p:comunicamo	0JKKBl
p:comunidad	a7H?YI
p:con	CL>V_M
p:concepto	U49HCa
p:concern	>N:M;k
p:concerne	AFcNGA
p:concert	LMZ=EO
p:concession	bHTCF>
p:condicion	ETPC<[
p:condition	EEUI7Z
p:condizioni	@B<aLX
p:condominio	_H;H1a
p:conduttore	EHXJ=T
p:confidentiality	JO@NHc
p:confirm	%8ZBMb
p:confirmation	CK8K9r
p:congratulation	6I@JMo
p:consent	GI^F>S
p:consideración	ACaF7R
p:consommation	DLEgF5
p:consumo	^H3FDO
p:contact	L?PCi7
p:continue	9Q<XQ[
p:continuent	=gHL3D
p:conto	-X0:Zi
p:contract	a4PX:H
p:contrario	LHKIh7
p:contrassegno	:WOX@]
p:contrat	?HDcFW
p:contrato	D3IYL[
p:contre	[aQC?;
p:contributie	aMJ=:M
p:contribution	UeEN-H
p:controllo	>:_>d:
p:contrôle	=A_B.^
p:cook	JO>NFg
p:coopérative	_L<@;U
p:copertura	BGTL?Y
p:copi	]Ka>T;
p:copia	iA3D8G
p:copie	+]>JEe
p:copper	DL_D@V
p:copre	?WC@>a
p:copy	CELF,j
p:cordial	JMBMId
p:corn	]J7E2Y
p:corner	PZ4J=[
p:corona	[;IKf6
p:corporation	FLAOMd
p:correo	2VQRRK
p:corresponde	HVIDf3
p:corriente	[_>C_5
p:corso	)TKJLb
p:corte	bD>IFI
p:cosa	2]T<aD
p:cost	wP-W=6
p:costo	Y>PYU?
p:costume	rGFI?0
p:cotisation	sY"BJ@
p:could	a;LM4L
p:couldn't	fCOHH=
p:council	aNFS:L
p:count	XH3HaE
p:counter	f?9Z@=
p:country	:MBATe
p:county	GC4FaR
p:coupon	a@&V5j
p:coupée	WA?ETJ
p:cour	ZOaUK9
p:courrier	;Ek;U8
p:course	a7>>[D
p:court	ZF?P?W
p:cover	OX^R/C
p:coverage	JAmE<6
p:coûte	aHAMAE
p:cpr	9=mA7<
p:cr	&69I2~
p:crat	5cDL[A
p:credit	TFNE"[
p:creditnota	JNKOIa
p:credito	.8R?6r
p:creek	=JAM]M
p:cres	<GFOKk
p:crew	9^AMDU
p:cros	:ENIQa
p:cross	SB4JP[
p:crown	^@QFO@
p:cs	?KCM@l
p:ct	:CGQIg
p:cualquier	WCCJ?R
p:cuatro	<C=BT]
p:cucina	:EH=Wa
p:cuenta	VMXYH>
p:cumple	IYYKE?
p:cuota	l]:_"0
p:current	>OJAJd
p:currently	@F[HXE
p:curti	EMANLc
p:custom	HJ@I>b
p:customer	[>3EEa
p:cut	a>;E/c
p:código	^A89_C
p:cómo	X@[>=P
p:cœur	II?N>k
p:d	F2a@AX
p:d'acier	?WHJF[
p:d'eau	EF8K8p
p:d'effet	AGc?DJ
p:d'habitation	aC=KFK
p:d'hiver	]G>LXG
p:d'ici	=CH?Gd
p:d'octobre	CELKJb
p:d'un	4:H:Xg
p:d'une	FGD?Kh
p:d'échéance	IH5MNl
p:d'être	<gET1B
p:da	JU:Xd@
p:daar	9[@_2W
p:daarna	7NLQaN
p:dafür	BJ3c;c
p:dag	I=BMgA
p:dagen	%-V6aY
p:dagteken	@KXKAS
p:dal	S;aKJC
p:dalla	X:H<Ca
p:damit	[cJY=>
p:dan	E@9KGh
p:danach	KNX;DW
p:dance	cL?KX?
p:daniel	E]UL7K
p:dank	7<I?^O
p:danke	IAOB1g
p:dann	Ua=Z*N
p:dare	IJHMJa
p:dass	76IIT_
p:dat	G[ZRZ8
p:data	',LAS{
p:date	eNEDLC
p:dated	5B>G9{
p:dati	9a:LHY
p:datum	h+<<PB
p:daughter	VJRL9Z
p:davide	;FaGCM
p:day	a@1CQ]
p:days	L/[NPL
p:de	LSL?TS
p:deadline	7G;NHp
p:dear	5IEGYh
p:death	EHEMKb
p:debe	o656&P
p:deberá	CE]aa0
p:debit	"~GKJ5
p:debt	hB<AS9
p:dec	8G>F<o
p:december	a^;9+U
p:decid	FLIL>a
p:declin	eHBC;P
p:decorrenza	0:rAP;
p:deduct	HU6J>_
p:defunto	^DIG?J
p:dei	B66:p@
p:dein	0Y0Y;e
p:deine	:_LC4b
p:dejarlo	8C.m>9
p:dekk	@GbB=O
p:del	[=J3XR
p:delay	<K@L>l
p:delen	V)>EUT
p:delight	:KFJIf
p:delinquent	EHHM@e
p:deliver	@?G9Df
p:delivery	;E3ATk
p:della	V9NB<^
p:delle	S-/;]a
p:dello	M=<C=d
p:delphine	DKaK?K
p:dem	Q[O<HO
p:demand	qEALC2
p:demande	;@ED5j
p:demeure	eGZ?B?
p:denise	<K:NZ^
p:dental	WFQF5W
p:dentro	V?7A3g
p:department	=HMH_K
p:deposit	g7F?EI
p:depot	NK9JTZ
p:depui	W<M5KW
p:depósito	7?8H>p
p:der	<@BJZ[
p:dermot	@LFNg=
p:dernier	aQYT(?
p:dernière	8_mF=5
p:derrama	]W/B&K
p:derung	GKFOHd
p:des	O5B<aU
p:description	)<DLEy
p:descrizione	IJHMJa
p:descuento	jCEI@:
p:desde	VDRE/Z
p:deshalb	W7;H_L
p:deshkar	XM@MBS
p:desk	L;MX_F
p:despué	9XSDXH
p:dessu	aJE>aD
p:destino	;EbK7O
p:detail	,BIFNk
p:deuda	XA=C>T
p:deux	K5V@aL
p:deuxième	aJ6>;_
p:devant	?^ONBK
p:deve	2E^=3a
p:development	ZMCH?Q
p:devez	_J8D=Y
p:devi	MB;CZT
p:devolución	047F1x
p:devolver	?B?^5^
p:devuelto	P>F@?a
p:deze	c81;[H
p:dezember	Vd5D5E
p:dhr	;BVH>T
p:di	IMCAaO
p:diallo	EH9MCn
p:dice	_O1?=R
p:dicembre	j37>0K
p:dich	5UT]?K
p:dicht	DL8MCk
p:diciembre	l7M14F
p:did	^DSE<J
p:die	HQJ;ZS
p:dieci	8ZDPYG
p:dienst	@DJH@d
p:dienstag	9G2Cj?
p:diese	2C5Hc]
p:diez	Z>0B3e
p:difference	Jf<I@C
p:different	6H=Ud;
p:diffida	^J=IEQ
p:digital	YHHL>]
p:dinero	YE:a.^
p:dinner	7?]:4h
p:dir	T6[@PG
p:dire	8X]U:F
p:direct	2oCMDN
p:directly	7LHNBl
p:director	,D;HZp
p:diritto	PCJ<g7
p:discharg	e@DOLH
p:disclosure	DMBLHe
p:discount	:DaNHU
p:discretionary	XD?ONQ
p:disfrutar	HHBNh8
p:disponible	TIIE9[
p:distribution	:KOMLb
p:district	FH?GZT
p:dit	MG)PQ_
p:dite	:I9kY/
p:dividend	%;=J^u
p:dix	>XSGVI
p:dlamini	FMBOEh
p:do	GO;NYX
p:dob	=B^G4R
p:doc	NF@JCY
p:doce	BFW>@a
p:dock	?L9D]S
p:doctor	QF4CUW
p:document	L?YCSK
p:documento	O>Y=ZB
p:doen	+a%aFZ
p:does	2_R5NY
p:doesn't	iB=Ca.
p:dog	[RX:1J
p:doing	1K6Waa
p:doit	CF4FUZ
p:dollar	E@aD4Q
p:dom	DI<K;o
p:domain	U3a40G
p:domicile	?G5CdV
p:domiciliación	^a>D>8
p:domiciliër	[V;[?B
p:dominio	6=P^@G
p:don	Z4@8T]
p:don't	]XNR6L
p:donc	EQX6NV
p:donderdag	?F=B;m
p:done	SLS4OJ
p:door	RW;OWJ
p:dopo	;9FB[a
p:dos	@EP2UX
p:dose	,:/GOu
p:dossier	>29=Wl
p:dott	->cB;[
p:double	OEV<]B
p:douze	6=aP4S
p:dove	<^QKDJ
p:dovuto	bGFJCM
p:down	W8BR'[
p:dozen	CL9LJj
p:dr	=6N=Ta
p:draft	bC3G]M
p:drain	PI@D;a
p:draw	CB8G0n
p:drei	T1UDc>
p:drie	^QaC4D
p:drive	7GBEgJ
p:driver	I?[GMP
p:droit	D@d^0@
p:drop	YA4F9a
p:dropp	AE9LYe
p:dry	PCCG3h
p:ds	ILFN@f
p:du	<TZ?]G
p:dublin	ENGM9j
p:dues	Y?;EVI
p:duración	.JqL39
p:durata	0:XG4X
p:durch	8E9Ze=
p:during	XYQI9L
p:durée	8=lOU4
p:dus	NUQ18d
p:duty	pC?G38
p:dwayne	CJhMG:
p:dès	6BBEkF
p:débiteur	1BDMJp
p:début	2DcJLG
p:décembre	d;DCXC
p:décompte	>@7EX^
p:déjà	J?K@E_
p:délai	BH.ARe
p:délivrée	9LuJG-
p:démarche	CWCJ<^
p:déménagez	?L:];X
p:départ	:JY?^?
p:dépôt	@HJI?c
p:día	=Y:1*t
p:días	[5_:HF
p:dû	n=/>7K
p:e	EUW>RM
p:each	^?PW=I
p:early	UDUF/T
p:earn	7?_EYF
p:earning	>IENJg
p:east	7H:LNs
p:easter	5H;GOo
p:easy	MI2I[M
p:eat	9MaL;[
p:eb	LNRN@S
p:edie	GOHOIc
p:edificio	F?GF]O
p:een	0GMUXT
p:eens	1J83jK
p:eerder	EHRJ6d
p:eerste	S,L0#c
p:efecto	J[~G0"
p:effect	8CJH=n
p:effective	@6m9.F
p:effetto	HEgLL:
p:egregio	=JLHaP
p:eigen	9lAJC;
p:eigenaar	6InKH6
p:eigenanteil	o?[FC.
p:eight	[GWJ:I
p:einddatum	<;6a=a
p:einde	>]5EaC
p:eindigt	@A]Q:O
p:eine	@@W0Be
p:einem	A?OL?e
p:einen	(Yh1Z<
p:einer	:E':eQ
p:einfach	aN=S9L
p:eingang	M:UB<W
p:eingegangen	[D?C6a
p:einladung	HLXIb>
p:einmal	WTVX6D
p:einschließlich	:[:=]M
p:eintritt	CO@MFd
p:einzuzahlen	?IZGXE
p:ejercicio	L=hI;=
p:election	HE>Ig;
p:electric	,GVIGm
p:electrical	@LjKD>
p:electricity	YH@L?T
p:eleven	9GdESJ
p:eligible	:LLMFh
p:elke	EHj;G>
p:ella	BKZM]?
p:elle	7;fEMD
p:elm	UK;N=a
p:else	MCR>ZO
p:eltern	TCN:7a
p:elternabend	>E=Gc@
p:email	1DGHYb
p:emergency	UJ:M>d
p:emessa	3DTL@a
p:emil	_<]@8C
p:emisión	gEGJ;<
p:emitida	W>9EAb
p:employ	UK6MO[
p:employee	5G#J@~
p:employer	/=S?cW
p:employment	,E<CZp
p:empty	[K>CA[
p:en	>OEJ^U
p:encargo	_B@J>O
p:enclos	^7&CR^
p:encore	a=3?ZH
p:end	QJaK>E
p:ende	2I7Z_R
p:ended	:JPFSa
p:endet	8BTROM
p:ending	-uS?U>
p:ends	T.QSOK
p:energie	GHCMIa
p:energy	6SXC8b
p:enero	acX,+:
p:enfant	N@PJ<a
p:engineer	Na2JXD
p:enjoy	>^<GJ^
p:enough	0J0lV>
p:enroll	bBEK@K
p:ensuite	@H4b?O
p:enter	XDZ>DI
p:entonc	IC=DS]
p:entrada	[GcMP3
p:entre	@:::Kp
p:entretien	?U;Jb>
p:entri	XJ<aR4
p:entré	KEbEW;
p:entrée	7JbE7L
p:entsprochen	GHINMb
p:equipment	9aa8aE
p:equipo	@ECL>j
p:er	S7HNVR
p:era	W?><*o
p:ergibt	X9BHH[
p:erhalten	R6KL@W
p:erinnerung	L3)X0o
p:erneuert	AMWY6M
p:erreur	TRS@5N
p:erst	aC?I8P
p:erstattung	;JDKFf
p:erste	^OQB/S
p:ersten	aT[B0I
p:erteilen	DHLKKa
p:erteilt	iN[F:4
p:es	7DNDCg
p:esa	?hBKG=
p:escrito	ACU@f9
p:ese	TPI<VK
p:esito	X=e@7?
p:eso	<BUICb
p:espera	ZB5?k/
p:esposito	SKFM@]
p:essensgeld	bPCKK@
p:essere	DL7I3n
p:esta	-a]?GK
p:estado	BPdBEP
p:estimada	?3SCaT
p:estimado	':aB2l
p:estimat	m@5Ia3
p:estimate	UF4K:c
p:estratto	@HMKCd
p:está	MWWQ%R
p:están	5C;@Wh
p:et	B<eN;M
p:etwa	WE82WM
p:eu	JD:E@g
p:euch	CISW?W
p:euer	eI_G?5
p:eur	sa"F5>
p:euro	yY0OF7
p:europa	DIfEGD
p:even	T=T3NQ
p:event	7LELBd
p:ever	FLDV>a
p:every	/;6Ya_
p:everybody	7I@M_S
p:everyone	0HW_;X
p:everyth	LE@HN^
p:examen	dEVK]0
p:examination	oF5J1>
p:example	-F]R%S
p:exces	P?XJ<Q
p:exchange	YL;KRH
p:exemption	>LaMWD
p:exigible	lB7DPA
p:exp	>IZL>M
p:expect	5H>Aw+
p:expedición	3>lG78
p:expens	+f;JDU
p:expensa	g<=KFB
p:expir	Y4h>:?
p:expire	/Y^YY5
p:expiry	Q4kC.8
p:extend	">kU&O
p:extension	eB9DU@
p:extra	ZM9<2Z
p:extract	HMcNJE
p:eye	BKGE?n
p:eyes	7[<HRW
p:f	V/V:<W
p:fa	7RNRUM
p:face	<JmMK4
p:factura	UN2>*g
p:facture	nM+D8I
p:factuur	Z.Z@>N
p:factuurdatum	aG_GE>
p:fahrzeug	CE[J>L
p:fail	PJWIc7
p:fair	@N=_E[
p:fais	;DJBcF
p:fait	8;VLSM
p:faktura	R74B4Z
p:falegnameria	cGU>DC
p:fall	^6@>IR
p:fallen	FQTL=Y
p:falta	eG4<RF
p:faltan	aJGB^<
p:fam	2Bf@8E
p:famiglia	:VF>0k
p:famili	aF-HSQ
p:familia	QERK?W
p:familiar	CHaLJL
p:familie	E:UT%[
p:famille	7FMPC[
p:family	V2Y8^>
p:far	aJFD8S
p:fare	C9QLSW
p:farm	MEaJ3G
p:farmacia	EKAL?f
p:faro	EI@NDi
p:fase	>J8L@m
p:fattura	b%47?Z
p:fatture	6G8KBr
p:faveur	EN;?;a
p:favor	M46@0n
p:favore	b:8>3K
p:fd	?NZNLL
p:feb	^D:I=R
p:febbraio	O;4ZGV
p:febrero	[YON>=
p:februar	UKNQ?S
p:februari	UU1d-H
p:february	::>]?k
p:fecha	_GTC=E
p:federal	cEBMJB
p:fee	eROFD@
p:feeling	:IC]b=
p:fees	fZ7>%G
p:feet	AK?Le?
p:fehlen	RA>EP]
p:fehlt	nF;C=9
p:fellside	CCNN?f
p:femi	@KGN6m
p:fence	U@XH:K
p:fenland	D>FM?l
p:fenna	>;cDUF
p:ferien	EMDJ;g
p:ferme	IS@NWM
p:fermeture	EG9F:k
p:fermo	<W=COU
p:fermé	LNAObD
p:ferrand	BJKE<_
p:ferrante	JM@N?m
p:ferrari	=JEMFi
p:ferreira	6LPMHa
p:ferri	l:@I?8
p:ferry	UJ_JC>
p:fest	I?]H=U
p:feste	@K?I<l
p:festgesetzt	s;:J<;
p:fetch	W]>KY;
p:few	39BEQh
p:fiat	GECN@m
p:fibra	LX@[9Q
p:fiche	AJDMCd
p:field	QE6?aL
p:fiesta	@K@GDg
p:fila	23X8&k
p:file	SVDT9R
p:filed	BLJMFc
p:filing	WL8MKc
p:fill	Le0V,W
p:film	KcZF:>
p:fin	D6YJVI
p:final	8ZE?P_
p:finance	e>CL=@
p:finanzamt	?HBKHl
p:finca	6T;J^_
p:finch	8^HK=Y
p:find	aII@>U
p:findet	5E,?Lj
p:fine	a?3L^B
p:finger	O^XZG8
p:finish	H^R@JK
p:fino	?ROM=]
p:finocchi	GV7M;a
p:fire	'9^BWK
p:firma	8WaZAO
p:first	^Q8>BZ
p:fiscale	U@=KDa
p:fish	AHaI9X
p:fisioterapia	4@6@Rc
p:fitnes	=LeD?J
p:fitt	0CO<<l
p:five	^=aA%B
p:fix	1Dh9CF
p:fixe	CJNY>]
p:fixed	Q9sMK*
p:flat	c0Z2S>
p:fleur	FLCELb
p:flexible	7J2GfF
p:flight	LD5EIf
p:flood	ABLH6k
p:floor	GAIJIb
p:flower	MMFGaB
p:flown	aFcK>8
p:flue	YK:NGW
p:fois	i20@_F
p:follow	]2HNEV
p:fond	dI5?aB
p:fondo	L_=Ja>
p:food	8CZF^D
p:for	WP=QOO
p:forfait	GV>c1H
p:form	BT:Nq9
p:forma	CiCE>C
p:formula	=A6SFh
p:formulario	<IT=UU
p:formule	.cV50X
p:fort	aE6]>P
p:fortnight	_HaIW2
p:forward	L]DJ]<
p:found	CFaJ=K
p:four	V=ZBGK
p:fr	TM5RdE
p:frai	i:US7B
p:frattempo	BC@_AO
p:frau	AKU=C_
p:free	?J0BBu
p:freeze	R:?F;c
p:freezer	CJDM=e
p:frei	HY?NG]
p:freitag	8J?IXY
p:fri	=@2@aQ
p:friday	GO@AO^
p:fridge	1FPGaG
p:friend	T:RD(Y
p:frist	QQ@BRT
p:from	>HWGKZ
p:frozen	]NJJ>J
p:ft	aATIN:
p:fue	UJaVD?
p:fuel	OZ<LEW
p:full	I6fOQ?
p:fully	3JD?Zn
p:fumi	<=]Dg7
p:fund	cTAD=E
p:funeral	cMLI@?
p:fuori	<FHI9f
p:furniture	AGDMHh
p:further	2ELSYZ
p:fx	EJ8NCn
p:fz	=G[JGP
p:fähre	@L>I<i
p:fällig	M;6<VU
p:fälligkeit	M;8b9N
p:fälligkeiten	egBLA(
p:fällt	GK?MEf
p:février	X]?G]7
p:fête	A?V?VK
p:fünf	AG_E:R
p:fürs	2EXAU_
p:g	N>aA)T
p:g'day	>JCLYZ
p:gaan	]45aPJ
p:gaat	SaQaF>
p:galette	8:>GMf
p:gallery	O@[KBG
p:ganz	<EVH[D
p:ganze	?BQW:Y
p:gar	@I6];a
p:garage	a2AM7Z
p:garanti	@Y_HV=
p:garantie	1=q76G
p:garantía	@@YDDQ
p:garanzia	9F*BSd
p:garde	FHSE>]
p:garden	BUC>aV
p:gas	,OQCaM
p:gasto	_?FD?Q
p:gate	CO^=ZC
p:gb	BR^7BN
p:ge	?EbF*^
p:geachte	R9N@GX
p:geb	=BPI;a
p:geben	BYP[6K
p:gebi	KN_N>E
p:geboren	8ESJ5d
p:gebühr	V3ZQ6V
p:gedaan	FM6J<n
p:gedacht	AI?I>i
p:geehrte	ISNC8Z
p:geel	GLAI6l
p:geen	E:A_PS
p:gegen	:H9@Za
p:geht	5_(ah:
p:gekauft	@EgIB:
p:gekocht	JHbKBA
p:gekregen	PbN>Z8
p:gekündigt	4?cL/H
p:geld	19AWTZ
p:geldt	]>PJ>T
p:geleverd	7?WIYZ
p:gelijke	Oa@E;G
p:gemachtigd	=jGMI7
p:gemeente	.ATC,q
p:gemeentelijke	HKHNKa
p:gemeinde	6D7IcH
p:gender	GJJN?g
p:general	;CFFaJ
p:genitori	C;1FdE
p:gennaio	Y_SFK;
p:gentile	:E]8Ga
p:genügt	HGZE8W
p:geom	FGTK?W
p:geprüft	M9VE]6
p:geraghty	ILFNLd
p:gerlinde	7cJJ:D
p:gerät	ELFKBb
p:gesamt	OV9?8T
p:gesamtbetrag	IFFLMa
p:geschlossen	@A>X^I
p:geschrieben	IIaC@E
p:gesloten	AHWD9_
p:gesperrt	<==K6o
p:get	03KO"u
p:gets	bE1DSI
p:gett	5D^GIR
p:geven	:FVXc3
p:geweest	AKYa>F
p:gewesen	3AaHCe
p:gewohnt	;FF<Fa
p:gewoon	Ba3_UC
p:gezahlt	@DDFSc
p:gezin	4?F?Wd
p:gh	@HWMBZ
p:gialla	AJ>a7V
p:gibt	-AY2<k
p:gift	+9gT2L
p:gilt	.ZNQ^I
p:gimnasio	?TMHBT
p:ging	>I??9l
p:giorni	20V2SX
p:giorno	]:XW0E
p:giovedì	A?a@OT
p:giro	aEDLa9
p:giulia	?>IJ]J
p:give	X?NOCO
p:given	W8V9X=
p:giving	%];ASf
p:già	aM4=^>
p:glas	>GaM<I
p:glass	HL:GHb
p:gli	;;K6Eh
p:gmbh	=D2H:x
p:go	YP<VNK
p:godelieve	aH5D_?
p:goed	5Qa@:Z
p:goede	SJ@N[K
p:goes	J_<LXG
p:goff	ELFN:m
p:going	);aZ*V
p:gold	=a*Z<a
p:gone	NV.W(d
p:good	DFc;HM
p:goodbye	<L9MBm
p:got	8AEOX^
p:gouden	HLGMAb
p:gov	>JBI:i
p:govern	>LGNJi
p:grab	@Jj>9?
p:grace	RLY[<:
p:gracia	U3b2RF
p:grado	EL>NEi
p:grand	AH6Z:c
p:grant	?@PF7e
p:grati	@W1DPd
p:gratuit	7>QjW5
p:gratuita	-C2bXN
p:grazie	d7<@aA
p:green	>=jB;D
p:groene	@F@K@f
p:gros	:BcK;U
p:ground	YG9HQN
p:group	ZB9LWK
p:grove	RH=N7d
p:grupo	7B9J2v
p:grüezi	IMcLIA
p:gsm	BKGMMd
p:gst	aT?G5T
p:guarante	=HaLW=
p:guest	5G7Ji@
p:gunsten	Z./E<Y
p:guten	@HJG<a
p:guthaben	&R9?^l
p:gutschein	/G^8TE
p:gutter	A>:IY^
p:gv	LMmMK/
p:gwen	,AMIV]
p:gültig	F;h[28
p:h	ECL2P_
p:ha	FP73Pf
p:haar	6BVAWR
p:hab	YJ_C><
p:haben	MOCD%e
p:habitant	LNTN;a
p:hace	:O6L7g
p:hacer	2C2XYW
p:had	jIaT=1
p:haga	6AQLHa
p:haggi	<LCHJg
p:hai	<ZFc/E
p:halbjahr	:I]Oc7
p:halbzeit	FLFKaB
p:hale	^I>M<Q
p:half	w;3B9L
p:hall	K?QMe@
p:hallo	M5f:2P
p:halv	oVAK>*
p:hand	UA;RC]
p:handl	a<HMIa
p:hang	aGb>;@
p:hannah	KK:NFi
p:happen	iW55LJ
p:happy	[Had39
p:hard	K?8[PT
p:harold	4EYNJi
p:hart	@NVMKV
p:has	QCR8Aa
p:hasn't	]IbB47
p:hast	>^VDa6
p:hasta	P5Z-OQ
p:hat	0[O.Ra
p:hatchback	AKaL=P
p:haus	R=9Ci;
p:hausratversicherung	JNaK<P
p:hausverwaltung	@G=J>i
p:have	5TSBdM
p:haven	aH?Ja4
p:haven't	><k8_5
p:having	;ITK:a
p:hay	bDT9V8
p:hb	;@OGB_
p:he	QJ5<_L
p:he's	PNYF[?
p:head	jQOFQ-
p:health	2A^EaF
p:hear	4?;dR[
p:heard	aHbDO1
p:heat	C@dWCF
p:heb	dB[Ga&
p:hebt	<:RDXS
p:hedge	KIWM?U
p:heeft	>h85XM
p:heer	+;KB/r
p:heizung	VF=JB^
p:hello	-9o@e8
p:help	.>Y>Kg
p:hemo	95FM1h
p:her	cELL;K
p:here	D=FJQa
p:here's	<VR?aF
p:hereby	TMCMc<
p:herinner	UB:L@c
p:heron	DLSNDa
p:herr	FCh=RD
p:herrn	;GJI0o
p:het	QZ9aNK
p:heuer	>H_BFO
p:heur	H:ED:f
p:heute	W]9C>J
p:hey	WBR=NI
p:hh	LNbOO?
p:hi	C<VDcM
p:hier	6@Xa/H
p:hierbij	[BaB;?
p:hiermit	PEXA=N
p:high	Q^:IYB
p:hij	3ZcYR3
p:hill	CKFKDf
p:him	WI5D1b
p:hire	q;NHM9
p:his	]D1=4]
p:hiver	GJKJ8b
p:hiya	EFbI<M
p:hm	<ITMAY
p:ho	aNR=0S
p:hoa	iJGLT4
p:hoeft	.]]R%R
p:hoekstra	>B]F;Q
p:hof	?H:JBk
p:hogar	R2;AAq
p:hoi	O9b=(T
p:hoja	EI=K<q
p:hola	47a7OZ
p:hold	b5C7JS
p:holder	9C]A2P
p:holiday	M;E@YU
p:home	N>9/dX
p:honda	HN7NMk
p:hope	8<eE7P
p:hora	4G^CVI
p:horario	HJRN@a
p:host	:a]IF>
p:hot	QF6E2^
p:hotel	*8.Cv6
p:houden	,h^9HI
p:hour	4VP@Qc
p:hous	Na,HFW
p:house	aLF?TF
p:household	M;4HVb
p:how	>Z^DRF
p:hoy	SaCKGC
p:hr	/F4I:{
p:hrs	EXQJ>T
p:hst	6[NNJX
p:ht	>YCM^B
p:hugo	4<:YV_
p:husband's	>LIOIf
p:hut	[>7<_B
p:huur	CJ<:Gm
p:huurcontract	=FFJ<i
p:huurder	>CDBdP
p:huurt	:?lDS8
p:huésp	@JIOKf
p:hábil	E>=EWa
p:höhe	DY;CaE
p:i'd	eF7YD?
p:i'll	_EM[/D
p:i've	_E]H_*
p:iban	c46GZD
p:ibarlucea	R;IF@Z
p:ice	UK?I7[
p:ich	aM_MR6
p:ici	BE<G?j
p:id	,9b<[I
p:idea	>L<kS0
p:ideal	6HHGJe
p:if	b6*jDL
p:ignore	:VFN@]
p:igual	NV4S2a
p:ihn	X];A+Z
p:ihnen	J7iR2F
p:ihr	;ZMXUJ
p:ihre	@TFNLZ
p:ihrem	;Yb?NG
p:ihren	GHb6XD
p:ihrer	/LE[Ea
p:iii	<HYKB]
p:ik	b<5:f1
p:im	8O_VV@
p:immer	PT5?ZK
p:imola	MLcMK>
p:impaga	hJZ:97
p:impayé	iA]JH4
p:impayée	WJ9<DZ
p:important	9GBNIm
p:importe	;aN?aV
p:importo	_;B8CN
p:impôt	R9VLDW
p:in	RK?IXS
p:inc	>N6J@q
p:incasso	a^CPA9
p:incl	Wd9B@I
p:inclu	UF=EDb
p:includ	X[[BT7
p:incluido	:XUXAK
p:income	<B8EIi
p:index	3>_FRH
p:indicando	7C^EXG
p:inform	fMXOA7
p:información	CJA[=^
p:information	4>^A.T
p:ingang	IHcHGA
p:ingangsdatum	C>oF?4
p:ingreso	B@DJDf
p:inh	?B>J]T
p:inicio	S4c:6>
p:initial	YGiLG7
p:inizio	1GTGWL
p:inkl	[c-O)D
p:ins	8T][N@
p:inscripción	NC^B[4
p:inscription	;LKNJh
p:insieme	8JZ<cA
p:inspect	<=WFJQ
p:inspection	<XPHJS
p:install	1=eG;L
p:installment	e=WH:C
p:instalment	ieHJ2)
p:instead	1D_JTK
p:institution	+CcA?f
p:instruct	EI9IHj
p:instruction	<QAH4g
p:instrument	<KBM_J
p:insur	5BaG@S
p:insurance	K8d??J
p:insurer	^D=D[Q
p:int	S36G?a
p:interac	aHJO]:
p:interessi	=FJNAj
p:interest	O8GC?a
p:internet	:;QJ>j
p:interruption	]NIM@L
p:into	Y;GaU9
p:intérêt	/k9J[=
p:inv	P==J5]
p:investment	<E7LHm
p:invierno	>H9F6l
p:invit	=M_LUG
p:invitiamo	]CoD30
p:invoice	l=;F5L
p:inès	?CULFZ
p:io	aJIA5Z
p:ip	BHHNLc
p:iqbal	IL;OKk
p:iron	]ABM?O
p:is	]ER?ES
p:iscritto	9Aa:KJ
p:island	FK@MHf
p:isn't	MBHCgA
p:issu	_7REMF
p:issue	aHaa)5
p:ist	aMU<P?
p:it	^GISS?
p:it'll	8KZEMN
p:it's	TUc4o#
p:item	S.NAVL
p:itemiz	5LJNAn
p:its	KHB>P[
p:itself	<D3bHW
p:iva	BY4PSW
p:j	)8ZD/e
p:j'ai	UHB<7b
p:ja	0IJNcI
p:jaar	-HHVFa
p:jaarafreken	JM<MFj
p:jacaranda	AE>DO]
p:jahr	LTOa3O
p:jahre	G4QFUS
p:jahren	=ReC<G
p:jahresabrechnung	IL=J]P
p:jahresbeitrag	XM@S:K
p:jan	fA2IAE
p:januar	]@?C:Y
p:januari	NFR@,b
p:january	VW+B+a
p:janvier	ZSD:.a
p:je	J_K=GR
p:jean	BLILBd
p:jens	T4YCUK
p:jess	DCMPOd
p:jetzt	NF9Ej:
p:jeudi	UE9AXU
p:jeweil	UaKKL>
p:jo	T^YG=@
p:job	2<7H5|
p:john	=M?MFo
p:join	*D>>Ue
p:joint	V?h2V3
p:jone	:H]NLT
p:joseph	ALDOHc
p:jour	.GYGR^
p:jouw	@::;=p
p:joven	ILTX[?
p:julie	MF7MMk
p:julián	>H:MDn
p:jullie	+IV9aK
p:june	GB=G9n
p:juni	EJVB;]
p:junior	iJ4G_:
p:junta	a4P8VA
p:juror	AM?NUW
p:jury	<J2E][
p:jusqu'au	JXRY/P
p:just	7]aUKJ
p:jährlich	=_]QE9
p:k	KST<"^
p:ka	AK6MEq
p:kaart	4OI4_M
p:kaartje	?E1[2_
p:kan	[.H'UU
p:kantoor	DH9GW]
p:karim	EJ>I>j
p:karte	4Fi9S>
p:kassel	;?=FaY
p:kaufdatum	=FmC<6
p:kaution	Y<=Ke<
p:kd	;>PF?]
p:keep	G[XTP?
p:keer	l]aAC"
p:kein	nKT9O-
p:keine	,<7e+f
p:keinen	eY[A3;
p:kennel	8LMHDb
p:kenneth	JNHOCb
p:kennzeichen	4aMI;Y
p:kenteken	38_>.T
p:kept	WN^WE>
p:kerbrat	GS[G=P
p:kettle	:_FN@V
p:kevin	EHdIBF
p:keys	K]YF6R
p:kg	@7Z>TT
p:kia	F>?FS_
p:kids	EH2GWc
p:kiezen	i0Be97
p:kilo	NMcOKC
p:kind	>BPa,_
p:kinderen	MFAKBe
p:kindervreugd	=LLOMe
p:kit	7FRHdF
p:kitchen	=A^=*U
p:kl	6D[G;T
p:klaar	a42XGR
p:klant	DZ<I;^
p:klantnummer	aK=LHT
p:klasse	KLCM6h
p:kleine	>HaIXF
p:klp	JMaMMB
p:km	MNS;g8
p:knee	ANBOJe
p:knock	LLH@X_
p:know	9@PQM[
p:kom	TDFF4h
p:komen	4:[8C[
p:kommt	,R[FKW
p:komt	GYX9JJ
p:konto	JJa0RN
p:kontoauszug	CMENIe
p:kort	;AgB[/
p:kost	=JC[B^
p:kosten	=9X>P[
p:kostet	R[)iY.
p:koud	DJ>I7l
p:kowalchuk	PAbJCE
p:kowalczyk	CK]L>K
p:kr	{1S>'%
p:kraftfahrtversicherung	aDCKFF
p:krankenkasse	Gk7?9?
p:krankheit	EHTI>Y
p:krijg	QD1HYW
p:krijgt	"->7S}
p:kristof	FLJMKa
p:kropp	PK^L?F
p:ks	>^XMEC
p:ksh	s<0@%H
p:kt	IMGOEd
p:kundennr	>AJONe
p:kundennummer	DHCJGd
p:kunstpa	FT>CF_
p:kunt	s?438Q
p:kurz	5EfP6I
p:kw	6FVK:a
p:kwam	aEFH;R
p:kwartaal	0qEFW0
p:kx	QHeCZ7
p:können	NBaH>T
p:kündigen	bEVH6J
p:kündigung	(MC@Sb
p:l	40VJ>g
p:l'abbonamento	IAF@3g
p:l'abonnement	MTN]I=
p:l'addebito	US@DRL
p:l'année	b8;JON
p:l'avance	@HVEUO
p:l'hiver	KN>MHe
p:l'importo	8HYF>_
p:l'ordre	]L@=SA
p:l'échéance	<If>MA
p:la	aMBVNH
p:laat	=<-aRW
p:laatste	-7VS^K
p:label	LHaAZ=
p:labor	>IDMFg
p:laboratorio	OJ^L@E
p:lac	JI_L]<
p:laid	fIZL:7
p:lambrecht	=A?M>p
p:lamp	<@3JXb
p:landlord	GFaUGH
p:lane	IE3CTg
p:lang	*Ua?%V
p:lantern	9H=I6r
p:laptop	HDHJ@_
p:larch	?GPLFZ
p:las	DTE'aN
p:lassen	9I9Y6l
p:last	JIU=PR
p:lastschrift	?aJR3Q
p:late	XI1:TR
p:later	BP"XHi
p:latest	2A5EIw
p:laufzeit	5YdR83
p:laut	_<:Kj5
p:lave	IK?MJd
p:lavori	7G=EGk
p:lavoro	4GBE^O
p:law	>EAY[P
p:lawn	>F=G?j
p:ld	<J>OGj
p:le	aMKFTD
p:learn	EK?I=j
p:lease	&4ZULW
p:least	=G:a[P
p:leave	8MIU_L
p:leclerc	TIdJG?
p:lectura	aI7M>J
p:lee	DOLNKa
p:leed	=K:KdI
p:leest	CAnF>1
p:left	8O~5@3
p:legal	9E]DXR
p:legale	JK<WH_
p:lei	[<?L6_
p:leider	Z;6DbD
p:leistung	DJbFCB
p:lemon	:MBa<T
p:lena	<FdJB@
p:lens	;B[Jl1
p:leo	RL?Ee=
p:les	Y=1?T]
p:lesen	CJaQ3T
p:less	KL1B.m
p:lesson	ba&JBD
p:let	g=YdL+
p:lets	@Na[C>
p:lett	:KTL;[
p:letter	aW0QQH
p:letting	>K6LFo
p:lettre	<BM<3g
p:lettura	EI7AeD
p:letture	AL8L9r
p:letzte	C;a7,U
p:letzten	4GP<S]
p:leur	:DSJ]J
p:level	^AXF<E
p:levy	i51@0D
p:lezioni	h>CIS>
p:lf	FMDNMc
p:li	4G7@Ta
p:liability	ZNbLI:
p:liable	nL@JB4
p:libero	=>^AZJ
p:library	L?H:^M
p:libre	CK7T^O
p:libro	:a.AYO
p:licence	L3KSB[
p:license	MAbJDB
p:lid	=NKaCN
p:liebe	FOF5@c
p:lieber	a:b<N=
p:liegt	-3i72Q
p:lien	GHZL^?
p:lieu	;cC=[K
p:liever	)QRwB"
p:life	>7a@KP
p:lift	]QDM?S
p:light	0GVG9a
p:ligne	_@:;?X
p:ligt	6ISBaK
p:like	BaYNR@
p:limit	_?aD3K
p:limpieza	PaEGB@
p:lindenstraße	HMGM:g
p:lindqvist	7?JJ4o
p:line	D6*8Yf
p:linea	GQFG9a
p:linge	FI=LGh
p:linie	Y?4B;a
p:link	L?I[XF
p:lis	CK=Nj9
p:lisbon	IN?NCd
p:list	-=RRaO
p:lista	>GQAaM
p:listo	TY8]5G
p:litr	_EBJ?Q
p:little	U:R>=Y
p:live	LHQ>]M
p:living	FKVM<[
p:livré	?GYL9h
p:llega	RUTYX4
p:lleno	HHBNh8
p:lleva	>[aNF@
p:lm	:KENKm
p:ln	=J>M@h
p:loan	P0W?eA
p:local	0?.>.~
p:locale	HFDGEe
p:locataire	?@c[><
p:location	L;[RDM
p:lock	KWZ@TC
p:loculo	EDPF>_
p:lodge	8aWM>G
p:loft	JL=KJd
p:logement	OC<[=a
p:lohn	A>cFGD
p:loket	_HIJ<F
p:london	aM^M;=
p:long	:V]Aa>
p:look	G;i=EH
p:loonstrook	?J@MKk
p:loopt	3IYc2G
p:looptijd	;<dd/;
p:los	FK+?mQ
p:lost	QBWG7P
p:lot	g65F.R
p:lots	dI@M^8
p:love	H>bORA
p:lovelace	=ImJI7
p:lovely	3H_AVL
p:low	M=WG<R
p:lower	XG4HJU
p:lowie	AD>L@k
p:loyer	E_)U-X
p:lr	INBNDg
p:ltd	+e6E:f
p:luc	>ERIaJ
p:luce	LLcMK@
p:lucia	;L=F<h
p:lucky	=LAM?j
p:luego	=?=KNf
p:lugo	MLcMK>
p:lui	?DSS=Z
p:lun	FJ7K:f
p:lunch	BD4CaL
p:lund	A=KF6e
p:lundi	7GRAh=
p:lune	7@OCVa
p:là	U@PQUB
p:länger	FB9K?m
p:límite	C>[K<S
p:línea	(]P9aG
p:líquido	77DKHo
p:m	2cGOVP
p:ma	H?I:%u
p:maand	QEPF+_
p:maandag	LH>MYR
p:maar	]?U9TI
p:maat	9J@CRi
p:machen	>GMENa
p:machine	FEb@UH
p:macht	b@38DP
p:machtig	cd@G<2
p:madame	=AO;Nb
p:made	ZYC@XA
p:maes	]F_J<A
p:maestro	>G@M>l
p:mag	J>SX.X
p:mahnung	>UKB7_
p:mail	07WQWS
p:mailtje	@:<FS_
p:main	V?W=RG
p:maintenance	qC;T6:
p:maintenant	?GCKbK
p:mais	ZHNA=U
p:make	F>S4?d
p:maken	N:W=NS
p:making	SL;KVS
p:mal	VERI6V
p:male	?I8Y;n
p:malgré	LFHKEa
p:man	ZHTF-a
p:management	:I7L<s
p:manager	<O6L@n
p:manca	IC2:k@
p:mancano	oJ;;;6
p:mandat	h5TWa-
p:mando	g9XE2A
p:mano	S:><_P
p:manque	b<+9d:
p:mantenimiento	3QMABa
p:manutenzione	;T^G9L
p:many	0A5?iT
p:mar	UJ;LB[
p:march	h]FZ05
p:marché	DC6FUd
p:marcon	L4_D?R
p:mardi	H@H>Cd
p:margaret	R@cG7I
p:marisol	BFnC9B
p:mark	;EXI<a
p:marriage	WMFL>U
p:marsh	IL[KZ@
p:marta	[>CAHY
p:martedì	EHFLBg
p:martin	:HTEQV
p:masern	BKDMDi
p:match	TH<L7c
p:mate	?K;IS[
p:mateo	UIJG<Y
p:material	->AJBw
p:maternity	4HWFR]
p:math	5EBJfI
p:matin	GH@H>g
p:matricola	5D^B6Q
p:matrícula	H4O@0d
p:matter	RL:JaF
p:matur	.JSRaJ
p:maturity	1JX]DS
p:may	K<QEWO
p:mdm	IISM?[
p:me	[,AOMQ
p:meal	YMB]>G
p:mean	RL@KaA
p:med	[J>MBV
p:medical	4=@8Up
p:mee	-:I>cV
p:meer	=8oN4K
p:meet	F?*>x4
p:mehr	>4XfAF
p:mei	MKXGc7
p:meisterbetrieb	GMCNHb
p:meld	KL]I@L
p:melden	EJT@5i
p:member	BR<<gT
p:membership	aRF[<P
p:membresía	F6MY>^
p:memorial	JNDODh
p:mend	CKDIo5
p:meno	<FBBZR
p:mensen	[LDI@T
p:mensual	2]A9KY
p:mensualidad	RXTLa<
p:mensualité	Wg=ME,
p:mention	UI9G>_
p:menu	9]9F]I
p:menuiserie	JC@LIa
p:merci	MQ?8aN
p:mes	N[2bAJ
p:mese	5TZYBN
p:mesi	;I^R@N
p:messa	a?<MCV
p:message	>H-Iab
p:messe	>I=L<o
p:met	D;NX]I
p:meter	PY@?QP
p:method	M^V@V:
p:mettre	9G5BfO
p:meubl	SK^?O@
p:mevr	9EPLUX
p:mia	XL:LCX
p:mick	ENCMFa
p:midi	FGHJ<f
p:midnight	KD-EbO
p:miete	)^AAZL
p:mieter	9?UB>Y
p:mietvertrag	S=LF?Y
p:mietzeit	EH?N?i
p:mijn	7AY:VP
p:mijnheer	DJGMKe
p:mil	SV8E@T
p:mile	=@PGXO
p:mileage	9a=EC]
p:mill	L@,G^W
p:millbrook	=FFI>n
p:million	3FBKBr
p:min	i7X;FB
p:mind	?NN^DQ
p:mindestlaufzeit	?HGh;4
p:mini	EB7K<m
p:minimum	aOi=0?
p:minut	,D8[,~
p:minute	>JFL7p
p:mir	dDPAKA
p:mis	=JAaYG
p:misma	;Re<AE
p:mismo	1A?4,v
p:miss	5?+^;w
p:mit	;MPHEb
p:mitgli	EDFBHb
p:mitgliedschaft	CGS_<F
p:mittwoch	=Z>J:_
p:mix	LMUL@R
p:mm	?FOMKa
p:mme	'SZDaI
p:mn	JN;OMg
p:mo	0=FCS_
p:mobile	^cU@<>
p:mode	Uk1P1>
p:modelo	^E@G7[
p:modem	=L=JQe
p:moet	Q7YAaE
p:moeten	UB6=J_
p:mogen	9H<F9q
p:moin	0BC=/z
p:mois	"XbaS?
p:moitié	aI7F[F
p:mollet	?WHJF[
p:moment	^K^F<?
p:mon	G<&aMV
p:monate	CWiXE.
p:monaten	AHS<ZN
p:monatlich	E1RM7_
p:monatslinsen	?^RL@L
p:monday	8A/SSf
p:money	l9>Q6G
p:monitor	>WWWAL
p:monsieur	A5a<Aa
p:montant	QaA=8K
p:monte	@WHNMW
p:month	O9RZ1V
p:month's	]F9J9]
p:monto	eZ4?Q=
p:mooi	=FA[WK
p:moor	aCXI?D
p:mora	=F<@bQ
p:more	a5Yh/F
p:moroso	KL;G_L
p:moss	6EaJ@H
p:most	SJ?UNR
p:mostra	BN?JEg
p:mot	D=jDG=
p:motivo	aC68@Z
p:motor	6>d:;a
p:moulin	eH=M=I
p:move	P@YS/P
p:moved	Y?UIPG
p:movimiento	HLAIKc
p:moving	'7J]?n
p:mq	dCMML@
p:mr	*NOGcU
p:mrs	:[T@LU
p:ms	'KIBTf
p:much	XaX=D<
p:muebl	TEB@7_
p:mulhearne	QBfE8E
p:mum	:KXLeA
p:mump	BKDMDi
p:municipal	[SJD>P
p:museum	TId<[2
p:music	@LbVK=
p:muss	MWJ8TM
p:must	c;T5HG
p:mutual	5h@L>A
p:mutuelle	WU;GUQ
p:muy	>@*>Gu
p:mw	[D(C=Z
p:mwst	ATUF.[
p:my	U<9YOM
p:más	MLQ?d@
p:ménage	W@CLEW
p:même	;PNP_D
p:möbelhau	CNBKCa
p:möchten	5EpSD3
p:möglich	8Ab8FS
p:müssen	/Q_aDD
p:n	LbaA5H
p:n'a	R;C;JZ
p:n'avez	GXZ@DN
p:n'ont	>XJNFZ
p:n'y	DL<FQZ
p:na	.:K<aL
p:naam	A=FMHg
p:naar	RPG6f>
p:nach	^<@P:X
p:nachzahlung	l0<HAT
p:nacimiento	8A?LEs
p:nada	%b%VJY
p:nadia	?ZAE<a
p:nadie	EHBKAb
p:name	8?^@Ca
p:namur	H?aHCF
p:nata	JK>N6k
p:national	6IWH;a
p:nato	IK:M:m
p:natural	iE7Y97
p:nd	TQ6CaH
p:ne	FNS_8P
p:nearly	Q5vN/1
p:nee	M9ZCZJ
p:need	*@W<b[
p:needn't	3N?_3j
p:nehmen	;aD]>@
p:neighbour	FE1?Xb
p:nel	/SCi8Q
p:nella	5Y6>_Q
p:net	AHU7;c
p:nether	ELNM;i
p:neto	8AKNLl
p:netto	<%d>-_
p:network	?HVJ?S
p:neu	Q:SI,l
p:neue	_8,4WV
p:neuen	J_ZT5C
p:neuer	Oa2TXB
p:neuter	IMMM8f
p:never	eG_C16
p:new	PI5R>f
p:news	"PQC^W
p:newsletter	3I>LGq
p:next	AV5fi=
p:ngozi	<NaMJH
p:ni	BM.J3p
p:nicht	R5JoK;
p:niente	HG=^LT
p:nieuw	FJU9G]
p:nieuwe	&IJ=X_
p:night	J=I8WV
p:niks	>Z<a-W
p:nil	O;FD0e
p:ningún	A^RI?K
p:nino	GK[WT@
p:nivel	FN@OHg
p:no	6UZGQU
p:nobody	X[S[88
p:noch	X?T;LP
p:nodig	<AAA_U
p:nog	nLF&P;
p:noi	CS;a5^
p:nombre	?E]CDR
p:none	U>TGKK
p:nooit	BJ?ITZ
p:noon	?H5BTc
p:noor	PIXL>P
p:noord	TE9KEZ
p:noreen	VLiK>;
p:norma	FWYM:U
p:normal	9TZA9a
p:normally	GNIMEa
p:northern	>L;M^Y
p:nos	cA<F.Y
p:nosotro	:B^3KQ
p:not	IYaT>G
p:nota	?4V7Ec
p:notary	7K;HTm
p:note	KYN>cB
p:noth	#mAa9a
p:notic	>WHG3e
p:notice	ML9?Nd
p:notifica	@MaM9S
p:nous	.H_QLT
p:nouveau	37%9ad
p:nouvell	AF7RW^
p:nouvelle	@G9@Sa
p:nov	7B5E8t
p:november	g:c478
p:novembre	]GB61U
p:noviembre	o<EC:5
p:nowak	GI>H_T
p:noël	SF@JB]
p:nr	H<RHVS
p:nu	7XIX&a
p:nuestra	O:I;Ha
p:nuestro	cE8Y4G
p:nueva	5B4hW:
p:nuevo	G_7LHR
p:nuit	DY:K@c
p:nulla	6]JVMN
p:number	[<aE%J
p:numeri	QB:_6W
p:numero	-=@a8g
p:nummer	.].^)o
p:numéro	X[e[..
p:nun	U=I=YO
p:nuoto	AK<F>k
p:nuova	EEBDAf
p:nuovo	0SYITF
p:nur	6INDQ^
p:nursery	dMDI?J
p:nutzungsrecht	FLO;aV
p:nº	KA@CDg
p:né	PBXC<R
p:número	'YTCVU
p:o	S*Io1L
p:obermoser	R_QB[9
p:objet	J>PG<_
p:obra	9GW=g6
p:ochoa	FKaI@E
p:october	aYEF8G
p:oder	-@LdW=
p:off	J:.S=r
p:offen	Z)G4IT
p:offence	HF8IWX
p:offener	H<;=3i
p:offer	1GR?Kk
p:offert	?T0BYZ
p:offerta	IK<[I[
p:offerte	>EMASX
p:officer	FK<LVa
p:official	@GVNHa
p:oficina	+:CXaL
p:og	VG<IOX
p:oggetto	OOT<5X
p:ogni	CFYO]=
p:oh	<IVL=]
p:ohne	;0ZY>[
p:oil	M>IMDg
p:ok	aYELV8
p:okafor	?BPHXS
p:okonjo	=L^LGJ
p:okoro	@M[N<W
p:old	F4_<aG
p:oltre	;VY<^H
p:oluwaseun	=NbMEH
p:om	V*NDFa
p:oma	?H:EW[
p:omaggio	?YBMHT
p:omdat	HLeJX<
p:omschrijv	:C:LHq
p:onbeperkt	DHGC@e
p:once	Q@-F=i
p:onder	MVVY6H
p:onderhoud	?T<I>e
p:ones	.e<KEZ
p:online	[9#PSN
p:only	D8E=1o
p:ons	=[aP@K
p:ont	@?dHa9
p:ontvangen	D2M2-l
p:ontvangt	/;DGYo
p:onze	[6P;KM
p:ook	aY6TV@
p:opa	>KAGL_
p:opdracht	?P5W=g
p:open	Q8E>RX
p:operative	;_HNIL
p:operator	@HaADD
p:opnieuw	JC^@2]
p:oppure	kFbLM,
p:optician	8GNM_N
p:option	UI9X@a
p:opvang	a@CMAO
p:opzegg	;<281x
p:opzeggen	5[V6QJ
p:opzegtermijn	GD7IDl
p:opération	GKKNJa
p:or	DE3PPf
p:ora	a@=?LY
p:orchard	TFOL>P
p:order	Ji":JW
p:ordinaria	6bMHY?
p:ore	;NT6D_
p:oreste	BELJ;d
p:original	O??BOa
p:ort	<C:M@q
p:ortega	?GEMFi
p:osei	VC6E@_
p:other	R=)BHe
p:otherwise	7@IB4j
p:otoño	HHBNh8
p:otra	9@aPZ@
p:otro	1^G^BJ
p:ottobre	6@@KBo
p:ou	]R9aKG
p:ouder	V>M<t,
p:ouellet	HJFMDa
p:oui	;FPBYO
p:our	]SQD;K
p:ours	8ISJQY
p:out	AfKHEU
p:outage	FNENHd
p:outside	YX]E3D
p:outstand	O8&>V[
p:oven	5G;@/x
p:over	N?CVYJ
p:overdraft	YE]K>F
p:overdue	b64E4Q
p:overeenkomst	FFd>@K
p:overleaf	SK<b;@
p:overmaken	c9U>X6
p:overpaid	2Y7EZa
p:overzicht	8EZKET
p:owe	jKH=9D
p:owed	CC9D5n
p:owing	]15@QM
p:own	@DK<Aq
p:owner	gA@ALO
p:oyelaran	EN=N?l
p:p	%gVLRG
p:pa	5?nF<7
p:paar	>H?DV_
p:pacht	]Y9Y6@
p:paciente	B85G5u
p:pack	Y7WF/M
p:package	4bOOGX
p:padre	AKcF?I
p:paga	MZ45VQ
p:pagada	n8ADa.
p:pagado	9:SDjD
p:pagamento	a.NT'M
p:pagar	]V=:BH
p:pagare	fE%N6S
p:pagata	TQ.6.^
p:pagati	Va5B[4
p:pagato	P8BBSV
p:page	UG'TYR
p:pago	aaP1F8
p:pagopa	W6VK:C
p:pague	XC4AOT
p:paid	Q9P?D]
p:paie	DbIN@A
p:paiement	MS5BSR
p:paint	?NENFh
p:paket	0Y0PZa
p:pancak	@L@HBj
p:panda	ED=M>s
p:panel	8DkIA=
p:papadaki	DKFN?c
p:paper	a>2TYB
p:papier	9A2H=u
p:par	@HaSFO
p:para	eDN<TC
p:parcel	KB7HKa
p:parcela	KBP77g
p:parent	T:"K^P
p:pari	:A[?:_
p:park	1L[=bQ
p:parqu	PaIHG=
p:part	hCXAR7
p:parte	;JHb%b
p:parti	AHCNJe
p:partie	RX>F8W
p:partir	%TJUJY
p:partner	aWQNL?
p:party	H=5>[V
p:parvenir	>D?IaJ
p:pasa	,NNTaH
p:pasado	UH:Bf:
p:pasaremo	QEb<=G
p:paso	N;<BaX
p:pass	B)sI6<
p:passa	<Z<aF[
p:passage	PL?CQ[
p:passe	5;PH3n
p:passen	FHX>]H
p:passenger	;GNKh>
p:passport	M@f>?G
p:passt	[HKaL/
p:passé	XZE@LJ
p:past	JCH;N^
p:pat	CD;K_L
p:patente	<5gG:@
p:patient	H<,ERo
p:patient's	YD5L=V
p:patio	GKTL;]
p:patiënt	b;6H7S
p:patiëntenfactuur	HK=MFg
p:patrol	AETJ?a
p:patron	=F<K9n
p:pauline	<JVU:[
p:pavilion	HNGJaD
p:paws	Y;GNLP
p:pax	DMJN>l
p:pay	UO??D]
p:payable	O(7AX^
p:payant	2s=[:.
p:payer	X@'4WW
p:payez	=aEG6a
p:paying	V8S>YF
p:payment	idK<M-
p:paynow	5BVLXR
p:paypal	5>?W]]
p:payroll	:MCM^c
p:payé	5;N>Gi
p:payée	=JbOMI
p:paz	@IaK7O
p:paziente	aI>M?S
p:peak	BGdL>E
p:pec	GDW@>V
p:pedido	>D;HNc
p:pedimo	:?_B^C
p:pedrazzini	DHLMHa
p:peeter	FI@IEh
p:pena	8Y4gW6
p:penalty	MA0BMa
p:pendiente	dH1>+M
p:penhallow	@BYLIS
p:pension	0A.EH~
p:pensione	<<GKLi
p:people	aC;DZE
p:per	ZOI@IS
p:perché	^XZ3J0
p:perdu	aL>@PH
p:period	=D[FMY
p:periode	LS.U7X
p:periodo	@UdJIG
p:permesso	:CcHa:
p:permi	5BbA3N
p:permission	EMaMEF
p:permit	V8e<Q?
p:pero	]D7aT4
p:person	DAJ<*n
p:personal	BaBDYJ
p:personen	8W[D8R
p:personn	W<TKFJ
p:período	XT;:ZP
p:pesa	9JZL;Z
p:peso	RC;HC[
p:pet	[4D@E^
p:peter	?MHN<l
p:petit	QBa<FE
p:peux	_MAH_9
p:phon	II=LR_
p:photo	)A>:bW
p:photograph	>KEF[Y
p:pianist	bNIO>C
p:piano	cPFH"X
p:piave	FI@E]O
p:pick	J@5:YT
p:pin	<SBJ=j
p:pina	JZ[GT;
p:pintura	SF9>:f
p:piso	e7;GPH
p:pitch	IaRY=G
p:più	,7LaSP
p:pl	DNKOMa
p:plaat	?a8@5c
p:plac	GGOC;e
p:place	KGG=eJ
p:plan	Id]OJ8
p:plann	RK?K=i
p:plant	[CQD>M
p:plaque	=IOMDg
p:plate	EEpHN2
p:platz	D?a^I=
p:play	)@kFIF
p:plaza	8AXL_C
p:plazo	MH@XB[
p:pleas	<EUKXU
p:please	CaG<lB
p:pleasure	BL9MHf
p:pledg	a>=I:N
p:pln	[J>LBS
p:plot	XDC>OQ
p:plus	;aFLIW
p:pm	1U>=hO
p:pneu	FJ4LBm
p:po	eJVLD>
p:pohl	>DAKGe
p:poi	LQc8TA
p:point	K=X5CT
p:poli	AJZQ:I
p:police	CH^@9L
p:policy	ORcJA>
p:policyholder	MZ8JGb
p:polizia	JLEH>e
p:polizza	NTEf*M
p:poll	:NEF[M
p:ponant	KKBNHb
p:pont	_L?K;]
p:pool	@F>I,s
p:pop	HA6]1a
p:por	XNINa?
p:porque	[[LFT9
p:port	TaIC:K
p:portal	^?A=>X
p:portion	XD>I1U
p:porto	PMUL<Y
p:portrait	aJ@LSE
p:pos	7CgB+K
p:pose	a<4D:[
p:position	@L8Z@f
p:possible	2ZPB0_
p:post	::a=dJ
p:posta	KY?YAL
p:postale	WW;LBU
p:postfach	GLDNMd
p:postma	=HbJAC
p:posto	JRa?OD
p:potrà	EG6CbH
p:pottery	IKOLb>
p:pound	nE<II-
p:pounder	DM?NEb
p:pour	_F7TVK
p:pourrez	D<;FQe
p:poursuivre	@K;e6P
p:pp	<F8VWX
p:pr	KL?LXR
p:practis	LM^NZ=
p:prairie	=GbFDD
p:pratica	<CWE]E
p:pre	>J3J3v
p:preavviso	@GWCHZ
p:precio	=HLR]O
p:pregunta	@EGC8g
p:prei	=UYV5P
p:preise	AEFLJf
p:premi	ACGKCd
p:premie	IFWVZ=
p:premier	A?RFUZ
p:premio	TaJ>5Q
p:premis	CKkIB8
p:premium	eJXL<;
p:première	JaWF;L
p:preneur	>GaMBN
p:prepaid	5=fI;F
p:prepar	WJNb;;
p:pres	PK>LXO
p:prescription	8G]F2h
p:present	DS@PBe
p:presenta	>BVJQU
p:presentar	KHDMi7
p:presente	a?_;&G
p:president	?G>L;n
p:prestazione	9ADM>s
p:presupuesto	3BHBTj
p:preventivo	Y:6?KT
p:previou	5BFLIp
p:prezzo	/SSe(T
p:pric	WH5K@a
p:price	K/;Y1g
p:prij	6YTP0a
p:prima	CLYaLE
p:primary	7MALUh
p:prime	/RXLQ[
p:primer	aWTR;1
p:primera	YGHaZ5
p:primo	CB_>4P
p:principal	/AYHYX
p:print	DC@>]U
p:pris	N]aCM<
p:prise	;Fb>_>
p:private	aLHC;X
p:prix	GRIN2_
p:priya	R8HE?^
p:prize	NC:I:a
p:pro	B_K]<O
p:process	0I]KFS
p:prochain	:EGIId
p:prochaine	:JPV_@
p:product	;=U@3_
p:proef	;<nDH7
p:program	5E?C8r
p:programme	BKDL=l
p:promise	]ZcLD0
p:pronto	b@QX?<
p:proof	1IC<bM
p:property	iEVFL9
p:propietario	9FBMTe
p:proprietor	;NcLKG
p:prorroga	ATeFA?
p:prosegue	HQY_6P
p:prospetto	[<>K?J
p:prossima	<TdD=B
p:prossimo	;TI]UC
p:protection	M9b@=E
p:protokoll	IK[L>U
p:prova	KSSaZ1
p:provider	8^gG@7
p:provision	nD5G9L
p:provisional	_BQJd0
p:prueba	;NSXPK
p:prämie	RACT=Y
p:préavi	@^PC_C
p:préférez	=J>gI7
p:prélevé	-l6D7D
p:prélevée	6W8LTa
p:prélèvement	Ew+TV)
p:présent	6<ZEYQ
p:présente	T?UB8T
p:préstamo	ZS;Gd2
p:prévu	,H?cPa
p:prêt	>ZTJ=U
p:prórroga	=I1M6h
p:próxima	;THZa@
p:próximo	69aM1J
p:public	3DAB[]
p:puede	I,6Y"q
p:puerta	9D7?hD
p:puerto	_EAU5T
p:pugh	<GHOMk
p:pump	3DK^WK
p:pune	>NcJIL
p:puoi	Ua=Z<@
p:pupil	^L?M=M
p:purchas	NJfH6D
p:purchase	I>LD@^
p:pure	DD5AZX
p:purpose	;IIK<b
p:pvt	JL6OGl
p:px	EJEMJa
p:période	Aa6YGQ
p:póliza	K8FK1l
p:q	ZF<KCO
p:qr	O>QUDQ
p:quand	9DX?XO
p:quando	EEQ@5b
p:quartal	TEBJ@a
p:quarter	aKIQ+I
p:quarterly	]8cG8?
p:quatre	]?P>XB
p:quay	?HWI;Y
p:que	6Z^?EU
p:queda	c]"ROF
p:quedan	[5XAc9
p:quel	AG=ZVP
p:quello	2BbMc/
p:querido	<F4F:r
p:questa	EV7LJY
p:question	3@BBXZ
p:questo	>Y?ESV
p:qui	3[XPXF
p:quick	Xa_J8<
p:quien	QE4UZI
p:quindi	=;Le>U
p:quite	:J=KIj
p:quittance	DKINKc
p:quot	<K<=Zm
p:quota	G=c5,a
p:quote	bP67SD
p:qx	XL]Ma8
p:r	nSDB5B
p:ra	;C:JVa
p:rabi	5:NCiA
p:raccomandata	>EF?Sa
p:rack	MKELBa
p:radio	@LD[[I
p:rahul	CMINId
p:rail	;LBD>e
p:railcard	=IaK8C
p:rais	aLKLEB
p:raison	;CAG6n
p:ramiro	KJBNKa
p:rappel	O3X5ZH
p:rata	jG;;=@
p:rate	T<LP9Y
p:rather	RaOUY0
p:rating	ILaOKD
p:raus	DJLE=a
p:rawcliffe	RFaG>O
p:ray	7EEDXa
p:rd	^GDH=Q
p:re	aBaT5?
p:reach	aIJ?LI
p:read	8S.UQa
p:reader	1C:aSd
p:ready	aW:<j'
p:real	I:;H]X
p:reason	HE7DSb
p:rebate	UF<J[I
p:rec'd	YK[H<H
p:recall	1K3Eca
p:recargo	a>CIBN
p:recedere	AKD[<a
p:receipt	8>:EQl
p:receiv	D:TA;d
p:receive	EFXE?V
p:recepción	8>6@(w
p:reception	WI5BWP
p:rechnung	bF"O%R
p:rechnungsbetrag	jXBHB3
p:rechnungsdatum	UW1A8M
p:rechnungszeitraum	S?>HAV
p:recht	?F[@KW
p:recibido	ZU?Y@K
p:recibimo	>FgKBE
p:recibo	MC[>BV
p:reckon	N@INIa
p:recliner	FJGMHa
p:recommandé	JKPIAa
p:recommandée	CGU@?Y
p:reconduction	=E0n5T
p:reconduit	ONLh@:
p:record	7SO>Ib
p:recordamo	a9>XX<
p:recouvrement	GA>GGg
p:recovery	=H6K^]
p:recycl	]OaOJ:
p:red	WHaA2H
p:reden	68;J=t
p:redevance	<X]S_8
p:ref	?DAJ;q
p:reference	KAUH<Z
p:refund	491@Zn
p:refundable	gLAJ<K
p:refus	dJGL@B
p:refuse	e=JJa9
p:reg	6FaG2R
p:regard	eF;I=F
p:register	89I:^[
p:registration	Y6f:/B
p:registrato	>H[GAL
p:registro	A=OD;i
p:registry	LNIN@a
p:regret	VGCE<W
p:regular	a_=JW3
p:rehearsal	7I7F=s
p:reken	"1T4Tg
p:rekenen	H]KN^<
p:releas	6JZJ<Y
p:relevé	6X5GTZ
p:relief	<NHONg
p:remain	[8P<]?
p:remboursement	?>97Zg
p:remedio	<7@F4v
p:remember	H]JEa<
p:remercion	@KVLIY
p:remi	GHELCg
p:remind	bF@I[@
p:reminder	ZClF07
p:remittance	9IEOLk
p:removal	?I?NJf
p:remplacement	SH;B<f
p:rendu	?GRI:e
p:renew	REHp4F
p:renewal	[MCa8M
p:renouvelle	;=V]ME
p:renouvellement	?G.ZWc
p:renouvelé	VJTRU=
p:renovación	%a<sN+
p:renovado	cIB:a7
p:rent	z2EAB5
p:renta	SEDCGa
p:rental	JT_@R@
p:rente	@-PESa
p:renter	DJeLC?
p:renueva	;XWk4)
p:reopen	ANLNj8
p:repa	X:-DWQ
p:repair	^B8>SL
p:repart	>CSVRL
p:repayment	p6=G96
p:replac	?GeH[;
p:replacement	AI@I<j
p:reply	EB7>+o
p:report	=DODjB
p:reprise	aJ5_W5
p:republic	;JDMBk
p:request	Q<"RNk
p:requir	GI6JBi
p:reserv	iG7Hb.
p:resident	(>d@,T
p:residential	FJHJ;i
p:resignation	CN/KEq
p:responsibility	aNLNJD
p:rest	Z6G7ZF
p:resta	sF6M<B
p:restano	fYK>=@
p:restbetrag	a]C<A;
p:reste	W=e1P?
p:restent	]J<@9a
p:result	ZF=EVI
p:retail	eNNMF@
p:retainer	[IL];C
p:retard	CLJNJb
p:retention	aJBNBF
p:retir	=H@JaS
p:retiro	]I@E?[
p:retour	8A7@Ya
p:retraite	@>:L?n
p:retta	g5:Ha8
p:return	^S>2HQ
p:revenu	HMEODc
p:revenue	aK@GBN
p:review	Q;TKE[
p:revisado	DOJK?a
p:revisión	j9=G>L
p:reye	;J7EXa
p:reçu	cUKS-D
p:ribera	>C;KaH
p:riceve	?X@I;]
p:ricevimento	VHaJ7@
p:ricevuta	EK9]Ga
p:ricevuto	a<AA=Z
p:richiesta	QBaIWC
p:ricotta	Nf=L?7
p:rien	5]OJOP
p:riesgo	Y[;Ib4
p:rifacimento	BC?FYU
p:rifatto	CEa=KJ
p:right	K@XHCW
p:rilasciato	6BhD9G
p:rimborso	J<WG3]
p:ring	IDS^@L
p:rinnova	2_YPM<
p:rinnovo	)QFeFY
p:rise	I<^B[@
p:risulta	e:%;AP
p:river	@L7H<j
p:rivière	KMMOCa
p:rm	QF;KAf
p:road	:TFAU]
p:rod	CNaL?H
p:rodrigo	KEBNJa
p:rogamo	@CYENP
p:roll	)=5l+c
p:roma	2E:AbW
p:rond	:@ZX8Q
p:roof	h:?G<P
p:room	JHV:g7
p:rosa	VC9K=d
p:rosalind	IMaI?I
p:rose	;LDL^^
p:rota	8FHIVc
p:round	aZKE>B
p:route	@H3KQk
p:rowan	?LiLG9
p:roy	=HGIOb
p:rozeboom	Q<a;.N
p:rs	l3JR7?
p:rt	9IiD9E
p:ruben	AAaD?K
p:rue	C@LCLa
p:rueda	5DJLIm
p:rule	jDUWM)
p:runs	RdL5V8
p:rural	DJCNCi
p:russo	EEVH:U
p:règlement	2bL<TG
p:réception	;@a]:L
p:régler	i4B@AK
p:réglé	G6WADY
p:réglée	UA6B?]
p:régularisation	EJ@GGc
p:réponse	CJ7[YU
p:réseau	FDcK;P
p:résiliation	=>J@/i
p:résultat	=FSJBa
p:rôle	>K<EaO
p:röteln	BKDMDi
p:rückstand	oIBEC1
p:s	XGO6@Y
p:sa	7:%I.~
p:sabato	THPB^=
p:sache	?D^@EK
p:safety	8EXIYI
p:sagen	GJ:JaL
p:said	nST>%7
p:saint	_B5CNF
p:sainte	UH@I:_
p:saison	8A1_ZF
p:sala	a8a3]6
p:salari	Eh=C^1
p:salary	8]1HBa
p:saldare	JVlFY.
p:saldo	^:[GAC
p:sale	@;'XTh
p:salida	YH6<VL
p:salle	VD5S[P
p:salt	>>9Im2
p:saludo	JMBMId
p:salut	^FgJA4
p:salvo	FR^?<H
p:same	@RCDgI
p:samen	k58B:G
p:samt	ZH@G<Z
p:san	DCI=Oa
p:sander	TC9MFa
p:sandra	7G9@bN
p:sanitaria	>H;8iT
p:sans	OE4_UJ
p:santé	=^BU=R
p:sanz	D[;LEU
p:sanzione	_@2Fe:
p:sarà	WXX@FA
p:sat	D9K?N]
p:saturday	CA9CVi
p:sauf	Y8a6*U
p:save	KD/F1n
p:saver	<MULEa
p:saving	)D3F:~
p:say	)>RjAR
p:says	a<*@D]
p:sc	REBI7b
p:scad	_=CONH
p:scade	'TTda8
p:scadenza	Q&Da:X
p:scaduta	>;/@9v
p:scaduto	dKD=?F
p:scaffold	;MGN?i
p:scala	CE5F/v
p:scan	QI;BKV
p:schade	9CJX;V
p:schedul	<F;EXb
p:schedule	VRUH?I
p:scheme	iG7J3E
p:schicken	X9<]7P
p:schildersbedrijf	9HKNJi
p:scholarship	/@RLj>
p:schon	.@W7Z[
p:school	Q:>>Ta
p:schreiben	3S7CTb
p:schriftlich	BF5]5a
p:schriftwechsel	aKGNLD
p:schrijven	1gWI9A
p:schuldenaar	FLJMKa
p:schuldig	aD?H;I
p:schule	8=[>bB
p:scolaire	aG7@6[
p:scorso	=BB?Lb
p:scout	]LAJ^:
p:screen	:FCJ=h
p:se	D[Bd?I
p:sea	ALEIaG
p:season	NR^[#I
p:seat	P=k8Z6
p:sech	bDC;PL
p:second	UKF=a?
p:seconda	X@C>TM
p:secondo	AK=]9W
p:secretaría	;KcJ?E
p:section	XI)I5j
p:security	@a[D8T
p:sede	CI:L_H
p:see	QA:?Pa
p:segreteria	V<5=ZQ
p:seguimo	9IANR[
p:seguir	5WYNV<
p:segundo	d=VKK;
p:según	PX>Ea?
p:sehr	KMW6QP
p:sei	+QW5[O
p:sein	R9GNbB
p:seis	AFWB8b
p:seit	=9k6"Q
p:seizoen	BX3X^D
p:sekretariat	JK=NBi
p:selbst	T9X.-i
p:select	@J@M?l
p:self	_DAK>L
p:sell	<GJ?3d
p:semain	9FIBgD
p:semana	>@8Bo?
p:semester	Q=WUUF
p:semestrale	dJNIFE
p:semestre	IaW^Z,
p:sempre	OENbY8
p:send	>dGaJI
p:senior	VCLF>S
p:sensi	L@dB7@
p:sent	WSU:QD
p:separate	:NFNGj
p:serena	CX<D@a
p:serenazgo	PaIHG=
p:serial	:@aIAQ
p:serie	>B9IBr
p:seront	=TaEXE
p:serv	cD2EBT
p:serve	3>USa?
p:server	;EAJFl
p:servic	;FaHVJ
p:service	7NRAKa
p:servicio	2R8C.v
p:servizi	GN=JaN
p:servizio	RChX>;
p:servono	=F];WK
p:ses	<IC>Eh
p:session	eFZA1B
p:set	Ya"9HY
p:settimana	;T6CR[
p:settimane	AFTF7[
p:settl	A>VFDd
p:settle	aQ@EJK
p:settlement	WH=FBR
p:setzen	mHJHK1
p:seul	W=]0DS
p:seven	2ITKTV
p:severn	ENJONb
p:sevilla	[JaB?>
p:sewer	gL@LL:
p:sex	@IPL9a
p:sezione	]FA]6@
p:señora	:BNJ_O
p:shall	=Dq;E@
p:shar	N?>9Q^
p:share	]5F<LO
p:sharma	EMKNLa
p:she	3F7EcR
p:shed	1YaBBU
p:sheet	RF@E1i
p:shift	;J:NDn
p:ship	hD<LA=
p:shirt	TH:Vf6
p:shop	CS^>@Y
p:short	^C,ATL
p:should	R;D3q9
p:show	DA"=C}
p:shown	JG1D?d
p:shri	9DCLHk
p:shut	1H9Gaa
p:sia	[GOG=H
p:siamo	+U_R,a
p:sicher	aC3PRN
p:sicurezza	IK<LFh
p:side	6XJIIa
p:sido	NJC?^L
p:sie	A@?VEh
p:siempre	Z6TA;T
p:sig	'5IPYa
p:sign	BZTTb7
p:signature	d=.9@W
p:signor	*?ZBWc
p:signora	O?^B2a
p:signore	@JFMEd
p:sigu	0CUa^1
p:sigue	dUFM8K
p:siguient	@C<GTa
p:siguiente	NNG?8a
p:silver	S?4GaV
p:sim	0WeL6N
p:simply	<OELDd
p:since	h8gQ;1
p:sind	JOH@JZ
p:singapore	eD:K^:
p:single	O]>KaF
p:sink	fC1H6M
p:sint	Y=6B8T
p:siobhan	4I7NFu
p:sir	>ULFTZ
p:sister	G?5H8s
p:sit	<]Da>N
p:site	3UcYBI
p:sitt	TGX]/D
p:situation	6LIM=n
p:situazione	=BCLDj
p:six	PLIKcH
p:size	IGU?aB
p:sk	9EaJ7C
p:ski	aF]JB>
p:skiing	EMEM>d
p:skip	DaMSSA
p:skonto	eEELG>
p:sleep	5F[J<T
p:sleutel	^GYI:D
p:slip	]:RE5Q
p:slipp	_FUJ=D
p:small	LDN@OW
p:smart	5dLT>K
p:smith	BNEOJg
p:smt	:K3MAt
p:snow	VG7K:Y
p:so	JZ9YLS
p:socia	:>/<ac
p:social	R62KD]
p:sociale	]85@UL
p:society	aCDJ^<
p:socio	?41CJx
p:sofa	9a<IMd
p:software	?JDMBj
p:soin	3=HCcT
p:soit	aAO=CO
p:sol	<K=EbN
p:sola	6^CaKF
p:solange	?KXPYG
p:sold	0?VDYT
p:solde	CHV8LV
p:solicitud	=@8@Ya
p:sollecito	:6@LHk
p:soluzione	BDCBdM
p:solène	:ANJ;e
p:somebody	:LAHSX
p:someth	*G:<e^
p:somm	XH[?>O
p:somma	cI=@;M
p:somme	WX67:S
p:sommer	@CKCaM
p:son	_MG9RH
p:sono	aP7ELR
p:sons	5G8K^e
p:sonst	8?1=aP
p:sont	^BL:/f
p:soon	>ZXNRL
p:sooner	8LLcPE
p:sorry	LS-=Ei
p:sort	NB7ET[
p:sosta	DE?H@d
p:sotto	TA<C=a
p:souhaitez	6IYJ0d
p:soup	;JHJBj
p:source	99=LEo
p:sous	V@BEMW
p:souscrit	VFV59R
p:soy	N>ZB<W
p:spa	?DaLDR
p:space	VZ]NF:
p:special	O5<FVa
p:speed	6D?LYa
p:speeltuinver	=LLOMe
p:spend	.>/>gW
p:spent	DKcKTC
p:spesa	4G>DgH
p:spese	Fa<CAT
p:spett	aC=LEN
p:spielzeit	IIDa]:
p:split	n2<J=;
p:spread	fc5?^*
p:spring	aN7QWI
p:später	<a>I:Y
p:spätesten	g-RJNA
p:squad	fN<MH@
p:square	AK9ITc
p:sr	F:,<Iv
p:sra	B60O6{
p:srd	a7EDQG
p:ssa	.?dB;Y
p:st	WX8CPN
p:staan	YD3AQW
p:staat	h1[-E>
p:stadt	8VVJTM
p:staff	2eXJ?E
p:stage	SF?I?Z
p:stagione	XEIJ:^
p:stair	5IZJLV
p:stall	dLHLF;
p:stamp	MJCD3i
p:stand	d4:;a@
p:standard	6Q^9/Z
p:start	BJGP:e
p:stat	IMhMN:
p:stata	aLO?SC
p:state	NGLD@a
p:statement	]A"B=i
p:station	/ECGXa
p:stationnement	@:Y:GU
p:stato	NS?>XR
p:statt	8W-CUa
p:statu	T2Z>0S
p:stay	SBVNW@
p:steht	??5[gS
p:steigt	OR>Z>X
p:stellen	aG<8>V
p:stellplatz	5FcG@Q
p:stesse	@C<^MS
p:steuer	VeDF?3
p:still	uIJ:N-
p:stilzwijgend	DERZ<M
p:stopp	dFTY3F
p:stoppen	:ETg1D
p:stopt	5R3WI]
p:stor	L_UME@
p:storage	aXJD4N
p:store	RGaF5K
p:storm	IF@I?_
p:storno	<=cMLN
p:stornorechnung	=MNOOd
p:str	BK@K[a
p:straat	Ra:J)h
p:straight	1FCX>n
p:strand	ELdOF?
p:strata	f:EK@?
p:street	QBQ>GX
p:streichen	P]C@/V
p:strom	[C[:V<
p:stroom	CT>DXZ
p:student	gA=BPQ
p:studio	B2V5=_
p:stuk	BB;K]T
p:su	AP@VgF
p:sua	QEP2NT
p:sub	TSaH>>
p:sube	FLDiU7
p:subject	aGBG+j
p:submitt	XK;LVE
p:subs	ZJcFV8
p:subscriber	XXaB>9
p:subscription	jZ9n"5
p:subsidy	GNANEd
p:successful	5L@LW]
p:suit	?<7DXg
p:suite	fRD>RE
p:suivant	;?aDAX
p:sul	:U8@P^
p:sulla	7?:TSa
p:sum	T5D@ET
p:suma	iSIEG5
p:summary	<ICMEl
p:summe	aR9@;M
p:summer	b=_MO9
p:summon	UM@JTL
p:sun	?F6G[b
p:sunday	QA-CL_
p:suo	BOY=?a
p:super	<GBNMj
p:supper	JKFJ<b
p:supply	aDJG=P
p:support	VXTH=E
p:sur	JSG4=b
p:surcharge	P^=MID
p:sure	II?LXT
p:surf	=D8KAm
p:surgery	XH2G=h
p:survey	=H8>Mc
p:surveyor	QJ<L@]
p:sus	+BM;Qg
p:suscripción	QWL[=A
p:suspend	TK=KWL
p:suya	7C5>;r
p:svwz	7?AK7w
p:swap	4b=aa>
p:swept	VFeK?6
p:swim	@LSU=[
p:swimm	bF9K>E
p:swimmer	aNYLP;
p:swing	;GAM]Q
p:switch	/SFWJY
p:sycamore	@LZMDS
p:számla	n:-A-7
p:sé	<Rf:;F
p:séanc	aELADI
p:série	GLANJg
p:sérénité	<DW=Da
p:sì	?L_HU=
p:sí	CZaHV:
p:t	%IBDd]
p:ta	[AKX3Q
p:tab	aL9K>L
p:table	dB/9SI
p:tablet	@DAC]R
p:tacitamente	GA]H:S
p:tacite	FJ@aAG
p:tacitement	FJKc<B
p:tacito	@?9aBd
p:tag	43b8HU
p:tage	5X)EXV
p:tagen	;bZ>HI
p:take	TM#WNW
p:taken	4doFH;
p:taking	8F_H9O
p:talisman	;JDJ^U
p:talk	=J4KRn
p:también	=AVZGP
p:tamm	@LJLF]
p:tan	2C.I;|
p:tanvi	V=^I8D
p:tap	<K<AHf
p:tard	Q=&6Do
p:tardar	Y9V3VH
p:tarde	5<,6mF
p:targa	:@aD4R
p:tarif	4Ol?+F
p:tarifa	Oa9C]E
p:tariff	HFXT5Q
p:tarjeta	<?Ym2H
p:tarrant	HNQN;^
p:tasa	NXYI;I
p:tasker	<F^JaC
p:tassa	eD0_Z-
p:tax	e<;C7X
p:taxe	BZOQ9X
p:taxpayer	<JENKk
p:tb	5eEB=Q
p:tds	9JHNIj
p:tea	DI:M:n
p:teacher	9JSK[L
p:team	K==CbM
p:teatro	DJ?ObE
p:technique	FE8MGl
p:tegen	=F9BTY
p:teilen	GF?>=d
p:tejado	a46B.a
p:telefonata	9C9b2a
p:telephone	HbRCPB
p:television	DKCNJc
p:telken	BLHJ5f
p:tell	TCU>RJ
p:tempo	4?Y<7]
p:temporada	:Ea:bD
p:tenancy	LF_X@B
p:tenant	XB_FX<
p:tenga	<ELX?Z
p:tenzij	AE]@a@
p:ter	ZWSBX5
p:tercero	DFBLBe
p:teresa	;F@LW]
p:term	l=US5?
p:terme	aE<[>D
p:termijn	_WFH>?
p:termijnbedrag	[QLIG:
p:termijnen	[^<:T<
p:termin	a>E;a:
p:termina	PhRQ*>
p:terminant	C_9BBK
p:terminat	[Y<E:W
p:termine	*KK^^B
p:terrace	FJRI;]
p:terug	"YJ>Bp
p:terza	9GUDTS
p:tessera	.1d9c[
p:test	0;d2aH
p:tevoren	AFHCFg
p:th	]XO<l&
p:than	OM8[<a
p:thank	>SBICg
p:that	<XCDbU
p:that's	H;@R%q
p:their	4XaA_@
p:then	&P&PKn
p:there	8_D<Dd
p:there's	FmL:OA
p:these	X@]JJA
p:thing	#@FgHV
p:think	1I2@]h
p:third	V7VRTG
p:thirty	:]MHEQ
p:thoma	ED;KAl
p:thornbury	BMFM:k
p:those	WKXH6M
p:three	d;f99>
p:through	@_h:J=
p:thru	=LPL<[
p:thu	/B49iF
p:thui	6B31lS
p:thur	8H8GTm
p:thursday	dB>IUD
p:tick	^Q2[1P
p:ticket	>;_<LW
p:tidwell	eKTMC6
p:tien	1>cYa8
p:tienda	FG?M@i
p:tiene	DR.,fS
p:tienen	@K>DMf
p:tier	-r?F?;
p:tijd	?Ba@0V
p:tile	VI?IYJ
p:till	sH"@5V
p:time	DYJIfB
p:tin	T;JE1_
p:tipo	<IcLEE
p:title	0C.I,~
p:titular	2;YD7f
p:to	?TDF^X
p:toch	1@_g6:
p:todavía	U9]5VH
p:today	U7?AJ^
p:todo	B9KQNV
p:together	NEGB3c
p:togliamo	BHSG;Z
p:told	BTB9P_
p:tomador	?KeJ8D
p:tomato	DJPL8c
p:tommaso	9FBG]c
p:ton	G^BU-Z
p:too	>^2:bP
p:took	4F_J:R
p:top	88I<Vb
p:torneo	:LQDUS
p:tot	0EVa"g
p:totaal	kL.A>>
p:total	ej"BD>
p:totale	]a"9RD
p:touch	GIYJ>V
p:toujour	f?H?8O
p:tour	UE7Xh<
p:tout	KI^+>^
p:toute	4I<D6s
p:toward	IA8L6e
p:tower	HNJNHa
p:town	8F/KBz
p:trabajador	CM?NGj
p:trabajadora	CGVK;X
p:trabajo	YJI>AW
p:trad	GJZL@R
p:train	E>CFMa
p:tran	=KFM@k
p:transaction	6D2J5r
p:transfer	B5::Sf
p:transferencia	>3e4l6
p:transport	^EAD<R
p:trasporto	@E]KIS
p:travaux	T<6BSW
p:travel	)?m:RB
p:traveller	HLdNC=
p:treasurer	<HWF/f
p:treat	J@%F0o
p:treatment	CH@MFh
p:tree	PE@JCa
p:treinta	<a[VX0
p:trente	RAHE:]
p:tres	NW['k2
p:trial	ZTKYJ=
p:tried	oA@E9@
p:trim	jLHMH8
p:trimestre	fY"Z*D
p:trip	U9H8RV
p:troi	nAJ@R9
p:trotz	^>6@Ba
p:truck	HJkI8;
p:trust	[?RH^9
p:try	<Fa;2a
p:ttc	NUR=a@
p:tu	>HRc)V
p:tua	S=(_XU
p:tue	6JA<Pd
p:tuesday	RE3A^K
p:tuin	8[8eS6
p:tuition	bBLF?H
p:tun	VG2b4V
p:tuning	xFNOJ,
p:tuo	DR8cPR
p:turn	B=R;Ga
p:tussen	@a;KTL
p:tutti	_G;ARJ
p:tutto	RVL@6R
p:tv	P0PIZN
p:tva	aYPID8
p:twee	FVP5eC
p:tweede	dBa[S+
p:twelve	<?RICa
p:twenty	aJTE^2
p:twice	@aH<VW
p:two	MMe7<L
p:type	)5i@TA
p:tyre	WX9I<R
p:técnico	CJ=Fl=
p:téléphone	BFaYC<
p:término	?IIID_
p:ufficio	2_GEWJ
p:uhr	@5Q2iF
p:uit	GIAd7Z
p:uitbetaald	15DLa]
p:uiterlijk	[4M/aG
p:uiterste	2G<:eQ
p:uitker	9_JNDM
p:ulteriore	dESAM?
p:ultimo	dBOJFD
p:um	TQWUG@
p:un	90ASfX
p:una	ELU>YO
p:under	4;O?Lm
p:unidad	a;9MJX
p:union	aFaJ?=
p:unit	TWf;(B
p:university	@K_I]?
p:unles	FB:YWQ
p:unpaid	X<N9(X
p:uns	=9KFYa
p:unser	1BN59n
p:unsere	b?B;7Y
p:unserem	b1mDN&
p:unserer	5?9BFp
p:unter	:F8WKc
p:unterrichtsbeginn	GM@KBe
p:until	PMV9DS
p:unverändert	E^<F>T
p:up	WMXI@J
p:updat	+I6?fg
p:update	:IJIRZ
p:upkeep	_L?L=H
p:upper	MJZY6L
p:ups	KKdD]3
p:ur	ZJ9M^>
p:uren	IK9a:Y
p:ursina	AJ5G<l
p:us	PDRS0_
p:usage	R8SJ=U
p:usd	G?<U-_
p:use	E;:a8k
p:used	L8R;QU
p:user	BIEKHb
p:using	HM=YI_
p:uso	PCa:6M
p:ust	Ue3XJ7
p:usted	Q^%Ti4
p:usual	XK7GRX
p:usually	BNCLbI
p:usuario	4?j@8C
p:utensilerie	L4_D?R
p:utente	GHCL@i
p:uur	"Z93a^
p:uw	PC@FeM
p:v	P9D9?c
p:va	SdYIH5
p:vacacion	8HOYNO
p:vaccination	<ACAj9
p:vaccine	17VH*c
p:vacuna	;J]@d<
p:vak	LNCOJa
p:val	8H<AZS
p:valable	RSTC5O
p:vale	-=?CdT
p:valencia	FI8LGk
p:valeur	8JaHHW
p:valido	BKb>S:
p:valle	8CAa?_
p:valley	BAAOJk
p:vallé	HKFMJa
p:valor	Yg6D3;
p:valt	7[:a7S
p:valu	3K@L9u
p:value	>:UJ^Q
p:valuta	ACc=8K
p:van	SCK;OX
p:vanaf	'U-3Ol
p:vandamme	JIALFf
p:vanmechelen	FLJMKa
p:vanzelf	NS;XQN
p:varie	BBJ@cC
p:vasseur	CK;I=o
p:vast	9=VUCV
p:vaste	HK?JTY
p:vat	dK+CaK
p:ve	DJ@bV@
p:vece	IIi:[-
p:vecino	TC;@I_
p:veel	.aSHDa
p:veertien	>DV>d@
p:veg	AHXW:a
p:vehicle	N9dD0H
p:vehículo	a<O_=B
p:veicolo	:EXGAa
p:vence	q#1[TC
p:vencida	0JLOOp
p:vencimiento	j9G29K
p:vendredi	=E=BSb
p:venerdì	CL;FYW
p:veneto	L[>GGM
p:vengono	9[KMKU
p:vente	YK8KBa
p:verandert	@FZF6]
p:verano	;GE@aK
p:verbale	PB2H'u
p:verde	EDVY?P
p:verein	UI5S_A
p:vereinskonto	=_?J0c
p:verleng	?X]UL>
p:verlengd	M6N[X@
p:verlengen	=S9OQZ
p:verloopt	AG_B[>
p:verlängert	OTUW1E
p:verlängerung	O6H]/Y
p:versamento	9HLPZX
p:versare	q8H<.G
p:versata	:@_MHS
p:versato	9:dH;O
p:versement	aWG>4G
p:versichert	8HVA:X
p:versicherte	DH:KEn
p:version	CL9NHj
p:versé	9@[=RX
p:vertrag	@KP[0W
p:vertragsbeginn	CFbCAB
p:vertragsende	;KaYQ9
p:vertragskonto	JNCLGa
p:vervaldag	S:2OaN
p:vervaldatum	L50DaH
p:vervalt	6<:?Uf
p:verwacht	KKEL<g
p:very	';5EYa
p:verzeker	G?cRW7
p:verzekerd	=?gAO=
p:verzekerde	EJIKKb
p:verzoek	@E=H<m
p:vets	>GCJCb
p:vez	S6XL*]
p:vi	A?WW1[
p:via	"QG@a[
p:viaje	ID]W6L
p:vice	DMFNJd
p:vidal	GKMMk6
p:vidange	n6.LJ7
p:vielen	>DACdG
p:viene	4;aaFG
p:vient	>Z:Mc?
p:vier	RZ';6a
p:viern	=T]?U@
p:vieux	DF5IaY
p:view	@JMJ_J
p:vigencia	6NW;9R
p:vigente	L>aD6C
p:vigueur	:LP@i4
p:vijf	?[QK9P
p:village	WMEM>W
p:ville	JLPN?a
p:vin	:IhI>=
p:virement	X9T8DP
p:visa	2dK>IT
p:visit	K?aEBI
p:visita	;NfD)I
p:visite	BE;JWY
p:visitor	>HdL]5
p:vittorio	M4FJJY
p:vivienda	R;AJ?a
p:vo	>BBNYW
p:voici	@K]IYC
p:voir	I<@a<F
p:vol	>K:K5r
p:voldaan	E9]I2O
p:voldoen	e8_?.@
p:volgende	3j7OU=
p:volta	I_<L;R
p:volte	;K@J^Y
p:voluntario	a@FEHF
p:vom	PO?D;b
p:von	ZJ])6W
p:voor	J8AFaX
p:voorstel	c?HL_6
p:voortgezet	KIHKDc
p:vor	[>D5QQ
p:vorhanden	@L6=?l
p:vorher	/TT;aD
p:vorig	KL>EUP
p:vorst	FH@J@l
p:vorstand	[]P>=G
p:vos	"bm4@I
p:voted	C@[EC_
p:votre	=QZQUL
p:voucher	t7a?.,
p:vous	/9M[YZ
p:voyage	@LDKU[
p:vrij	.<Af_?
p:vrijdag	JLDLaD
p:vroeg	=DLADf
p:vroom	;E]K:T
p:vu	T=0EPb
p:vuelta	=F?E_R
p:vuole	HK@G^J
p:vystavení	eF@G>?
p:véhicule	%FY4Ha
p:vélo	WALN<S
p:w	08g;PE
p:waarvan	==OK8e
p:wage	=>+8Oy
p:wait	a;RUBD
p:walk	:E;EfH
p:wall	LNeLM<
p:war	9QX@GZ
p:ward	;FXH6^
p:warehouse	=KaI6Q
p:waren	PI5>:g
p:warm	8F_E^?
p:warrant	<I^J<N
p:warranty	=GbI;K
p:wartung	;@aL1_
p:was	GWB4Ta
p:wasn't	{JL@5%
p:wasser	WC+GOV
p:wat	@3S5(l
p:water	b9D:%b
p:wattle	JIaMZ=
p:way	PB3W-c
p:we	RPHGaD
p:we'd	SAj5L8
p:we'll	0P"aSg
p:we're	Q3;QJa
p:we've	M.[I2a
p:wear	9aJHZE
p:weather	BMHNAf
p:web	?JaCCQ
p:wed	KHC<R[
p:wedd	XD]HN?
p:wednesday	+IMNR]
p:week	<SaEPJ
p:weekend	ZE>CYF
p:weekly	R;JJOQ
p:weer	6X>Z=a
p:wegen	;A9^1k
p:wei	BK?LHg
p:weiter	OR:f;N
p:weitere	2@Z[)W
p:weiterhin	PDQZ@N
p:weken	/W_:d5
p:wel	:<R:US
p:welcome	2IK@Pa
p:well	0ZG?Fe
p:wenn	M7Y;RS
p:wensen	IK?H<h
p:went	KS4H.g
p:wer	-WjK>?
p:werden	0Y(<Ya
p:were	ZVGC'S
p:werkdagen	3EQD6i
p:werken	BReAa0
p:werkt	_Y<LDA
p:weten	2<2TIf
p:wharf	?IIKJa
p:what	Pa69>Z
p:what's	KKQJ2j
p:whatever	WK;^PB
p:when	M2KELY
p:whenever	FJ<LGf
p:whether	AHOJ3e
p:which	^8S:2U
p:while	=@EGLa
p:whitby	>I9MDo
p:whitcombe	=M_OKN
p:white	@CfG[6
p:who	+P?2i]
p:whole	;Q)XCk
p:whom	IOBBWc
p:why	8I8A/s
p:wie	?NM7ZT
p:wieder	M2[ITF
p:wien	FKGOGe
p:wij	KY=?aM
p:wijk	JFAMAb
p:wil	]CKP)a
p:will	1aEWeJ
p:willkommen	AJXJ_<
p:wilma	KODONa
p:wilt	(;SVEV
p:window	^BUC>E
p:windscreen	>K]L<Y
p:winifr	<KFMDi
p:winner	9LKNFi
p:winter	K>1Q*{
p:wird	NAVIb=
p:wish	;BSCIZ
p:wissen	JHHJEc
p:with	<ZNEdG
p:withdraw	@IMBUV
p:withdrawal	3E9HSh
p:withdrawn	(F=FTo
p:within	G?JBaO
p:without	X26OP[
p:wo	.?+AYZ
p:woche	HM=MNa
p:wochen	7_I0cG
p:woensdag	4@A?Pf
p:wohnbau	eGBMHC
p:wohnung	@I9EWd
p:wollen	B^<WDL
p:won	7E<HPi
p:word	,ITHs3
p:worden	S@WGe5
p:wordt	#N?]Eh
p:work	F26=ac
p:worker	;FTJ>b
p:worry	VL@J?W
p:worth	(YZKPX
p:would	=QaVS=
p:wout	;BVJXK
p:wouter	FG=KCk
p:writ	FHM;=b
p:write	WGOV3X
p:written	VJSW.S
p:wrong	CC9>aY
p:wrote	eH[B4?
p:wunsch	>I:IPc
p:wurde	FL-0-t
p:www	EIIJ?d
p:wäre	VJZ?=G
p:x	gKFE7I
p:ximena	DJAOIg
p:xx	BGUF;a
p:xxx	aIAIAF
p:y	L9XR3^
p:ya	OLJU_?
p:year	THvS?.
p:year's	n=V^Z"
p:yearly	a@UVZ2
p:yellow	CLAGOc
p:yes	P<HaEH
p:yet	b>aF7<
p:yildiz	GFGKCe
p:yilmaz	JLbL=I
p:you'd	HaZNSD
p:you'll	:R.S;r
p:you're	S/ePN@
p:you've	?ZjGJ?
p:yourself	9GTFaK
p:yr	V?WG9N
p:yusuf	MJfJB@
p:z	'DKGOo
p:za	W?ITLE
p:zaal	S<LDPQ
p:zahlbar	ZU2B;R
p:zahlen	_JE8WE
p:zahlt	:@PA[Y
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Z9RE
p:zat	[LEL8Y
p:zaterdag	5:N?_O
p:ze	#9a6O_
p:zeggen	SDG?[L
p:zeit	?aB=SV
p:zeitraum	9@aD<R
p:zelf	nU]2L.
p:zero	dKIH9B
p:zes	=VbF.V
p:zet	<a;W<R
p:zgraggen	aM>NKU
p:ziehen	?^YT/M
p:ziet	KM^J8b
p:zijn	G8JVPQ
p:zimmer	<KFNGm
p:zin	DN?i4J
p:zinssatz	=C]D@M
p:zit	2Ra7CF
p:zitten	IKEH:j
p:zo	7XCBXN
p:zoal	GFEDHf
p:zona	OFMJ6e
p:zonder	U7G8WX
p:zone	V9^C*K
p:zoo	[A_NI;
p:zorgverzekeraar	HKDC>a
p:zu	b'>USN
p:zur	O=MIQS
p:zurück	:TRAaS
p:zusammen	^Z1;6L
p:zustellung	:FUI;a
p:zusätzliche	CGINNa
p:zwar	3DVCG^
p:zweite	Q=XAb8
p:zwischen	=IaDZ>
p:zwolle	8CQDV]
p:zähler	<HVBaH
p:zählerstand	@IAJaR
p:zürich	<?NFZT
p:{x}	AIbB_K
p:¤	mX;K6P
p:ª	@RJHZU
p:º	GcE?SK
p:à	cJNFV;
p:ça	D;QUQP
p:è	j:N%WF
p:échue	d>6C=N
p:échéance	VYRS>@
p:école	FN@NCg
p:électricité	[U<KL9
p:électrique	^>aI=>
p:émise	:EJIFa
p:énergie	YGRV>J
p:érabl	8KWK@^
p:étage	NM@OMc
p:était	eE3C7P
p:été	PEL-VW
p:één	83[8aQ
p:êtes	.TP^+a
p:être	:BOEaH
p:última	F_BAe4
p:último	CWI9(h
p:účtu	ZC7G7M
p:über	N1^2RJ
p:übergeben	>JYKLW
p:überweisen	I+I42l
p:überwiesen	6C3<a_
p:částka	_FCH?E
p:क	fICJE;
p:ब	ZC>G?L
p:ल	ZC>G?L
p:⏎	KGS@Ug
s:! del	GN@NAg
s:! die	ELcJRA
s:! for	jGINH:
s:! il	DJCA<g
s:! it	PM3G:f
s:! je	GJaI[7
s:! last	QE,CWZ
s:! the	=LCN@h
s:! your	:H[LQP
s:! {x}	FM9NHj
s:! ¤	P>MIIV
s:! ⏎	Y@4?aG
s:# !	PC7GRW
s:# #	U@aMAQ
s:# %	@WbMLA
s:# .	]IaE5N
s:# :	cPJM_3
s:# ;	=GQG0g
s:# a	>NOO?d
s:# aan	)WDLZb
s:# ab	aD6?RV
s:# ablauf	GMiNJ7
s:# abonada	:CZMLY
s:# abonado	:HGKKh
s:# abonnement	DKNKLa
s:# abono	<EFOOf
s:# acconto	B?LMLc
s:# addebito	;[?IFO
s:# advance	=GKNLf
s:# after	a><HRH
s:# ahead	EF7[TU
s:# al	XUKY&E
s:# all	KGAI8b
s:# am	XO[A.@
s:# an	TaFF>M
s:# and	X5HFaE
s:# ante	M?:78g
s:# appel	aJCL?J
s:# are	dZ:H:B
s:# assessment	8KJODk
s:# at	iA/B7X
s:# au	L9b65T
s:# auf	VD0G>e
s:# auszahlung	5?<HFm
s:# auto	XWVFI@
s:# autopay	@cLLM?
s:# avant	RG6g8@
s:# ave	WHYI;I
s:# avviso	EaCLLC
s:# b	J71CcY
s:# back	ME<K5_
s:# balance	X?aMIC
s:# band	JNBNOc
s:# bank	[C@K;P
s:# bar	BIHNNa
s:# be	cYME0C
s:# before	W=CVWE
s:# bei	cFaEG2
s:# being	JJ[L@U
s:# besteld	DGGNHg
s:# bestellt	BJGM?k
s:# betaal	bJLIM=
s:# betaald	@;]IJY
s:# betaaldatum	4aDGJ]
s:# betalen	K=]IHR
s:# bezahlt	M68LEj
s:# bill	A=_IEP
s:# bis	FI@1_W
s:# bitte	gD6Z89
s:# bonifico	c:FE?F
s:# book	?M]LTB
s:# both	kIKOJ6
s:# bought	CJNNKa
s:# bring	mJEJJ3
s:# busines	FJ9KGf
s:# by	f/KM'N
s:# c	7AWH1a
s:# call	TLBCa<
s:# canone	9]@MIW
s:# card	A+GD<r
s:# cash	sGIIV+
s:# chacun	DfCID>
s:# charg	GFV@@Z
s:# charge	lI?JG7
s:# check	OK=L?a
s:# child	cKEBT7
s:# chiuso	KOGNFa
s:# claim	<TUKHS
s:# clas	DMIM=_
s:# clear	gJCMJ:
s:# clos	*C0HYo
s:# close	TG?JL^
s:# code	P@FZ>X
s:# collect	1d@L>Y
s:# come	U38C1a
s:# commenc	6FYIIP
s:# con	Q:aB:L
s:# contract	cJNF=E
s:# court	?@PH;d
s:# cover	@D[JII
s:# credit	5?fMIO
s:# cres	;F>OJn
s:# ct	:HINMk
s:# cuota	a?>JHN
s:# da	a]]>2*
s:# dagteken	CIAMFk
s:# dal	W8J>4Y
s:# dalla	7f4GCQ
s:# das	SV@HCW
s:# dat	Da8;]B
s:# data	^Q<G:K
s:# date	[R9GMP
s:# dated	2LJNIn
s:# datum	PH=B9k
s:# day	FGPK=_
s:# days	-_cB3N
s:# de	AS]9JN
s:# deadline	X??>UI
s:# deal	@JHIJa
s:# debit	Pg3E91
s:# del	U;YA"X
s:# delinquent	hIBLJ7
s:# deliver	@LLMBd
s:# delivery	aIKLMA
s:# deposit	KFFJ?a
s:# der	KXOY5Q
s:# des	XIYG8H
s:# di	H[Q@JN
s:# die	<U;FW]
s:# direct	@^IKHK
s:# dose	7AAK^O
s:# down	3HYNJ]
s:# dr	YF=K_A
s:# drie	a6MMIF
s:# du	:CEWGi
s:# due	aT/CJE
s:# día	VD5DNY
s:# e	:T=I@i
s:# each	Z:7J=V
s:# eerste	QVDM?O
s:# effective	;F6MLs
s:# einddatum	GKbMI>
s:# el	LJ=BBg
s:# emitida	DLJNLa
s:# ending	2=_HIL
s:# ends	GJqK@2
s:# entro	dB/4.P
s:# est	Za^KH8
s:# et	UD;ENV
s:# euro	>Q[B?L
s:# exp	AGoKD3
s:# expect	a?<K=H
s:# expir	B>_CDH
s:# expiry	=GXKHM
s:# f	VGVG<N
s:# facture	BHJNKc
s:# factuur	BJLNMb
s:# family	;JLNIf
s:# fecha	JX%=5a
s:# fee	PG3E:a
s:# filed	HMDOBd
s:# filing	JM=NMd
s:# final	lE]LJ*
s:# finish	fIaHD7
s:# fino	/Qi;8G
s:# first	TaED8C
s:# fixed	7I]MHQ
s:# for	V<E=cC
s:# fr	[G=GCQ
s:# free	aC8E2d
s:# from	G;AG=k
s:# ft	dBXI5;
s:# full	gG>IHB
s:# fällig	VSDE1L
s:# fälligkeit	a<>_?B
s:# für	/@2XQe
s:# gas	IN@OGe
s:# geldig	KLcKKA
s:# gelieve	bFLLE@
s:# go	Td3H6K
s:# goes	HB=MEd
s:# good	3=YICT
s:# graag	jKJL<:
s:# guarantee	HNeNM:
s:# gutschrift	HLBMJa
s:# gültig	IHfKI>
s:# h	:HLJ;e
s:# ha	bF8K=S
s:# half	LQ9C7^
s:# has	aHSJ7J
s:# hasta	HB:LGb
s:# have	LJ>K:j
s:# head	gA/FWF
s:# held	^F?LAF
s:# het	AaQ>?V
s:# i	HDLJAa
s:# if	aF;EQD
s:# il	HB8?Z_
s:# im	?FaEXL
s:# in	WHE<YL
s:# incasso	@EEJJa
s:# inicio	aL>KDN
s:# inkl	OXD<<Z
s:# installment	9CLMIi
s:# instalment	P2GKGZ
s:# interest	TD8LIU
s:# ip	BHINOa
s:# is	_;WF0G
s:# iss	?KUMCS
s:# issu	DI4NLu
s:# issue	>KFNLh
s:# ist	d=_D2<
s:# it	^;MT(R
s:# it's	hL:GDL
s:# iva	Gd=D:O
s:# je	7NKG_W
s:# jeweil	aZAJD8
s:# jusqu'au	[DfA51
s:# k	CKBMHc
s:# kindly	gGIJ8B
s:# kontostand	IJHNHa
s:# kun	GJEHa>
s:# kwh	;<qFI3
s:# kč	aFBI@D
s:# la	=[->"w
s:# laatste	SKhGD.
s:# lane	RFJI@[
s:# last	U=M?UL
s:# late	2?NNNn
s:# later	HH@>Aa
s:# laufzeit	IK/HGp
s:# le	O%"LMq
s:# leave	aJ;B7P
s:# left	9AbK[@
s:# lo	HIX=ZE
s:# location	=E=NMk
s:# maand	4PCR<c
s:# mahnung	69BKDm
s:# mes	4a4gY0
s:# mese	7>DaAf
s:# meter	HNLOHa
s:# minimum	LKlMM3
s:# mise	ILENKd
s:# mois	=[8IBa
s:# mon	?MEL[P
s:# money	gMGJ?=
s:# month	;TKa7]
s:# mr	?NJOLe
s:# mrs	IK>NLi
s:# must	aI5C5U
s:# n	[O?FAQ
s:# nd	:A@KGn
s:# need	aMFL?M
s:# net	O9@FAY
s:# netto	V;:C<Y
s:# new	v:@K@1
s:# next	CJOB%i
s:# nicht	e:<HIQ
s:# niet	aJ;GWC
s:# no	A;I52n
s:# non	dH@BCF
s:# not	SD?E6a
s:# notice	>J4G?r
s:# o	AI;YD_
s:# off	>["?/}
s:# offer	GKEMIa
s:# office	IKCLDc
s:# og	AF:HMd
s:# online	OLFJ=_
s:# op	:EOU0g
s:# open	]K8L@P
s:# or	OaM?a2
s:# order	LV>MBW
s:# our	cHHLGC
s:# out	eM.K@C
s:# over	UDOK?S
s:# p	F>_C9L
s:# pagabile	jBBAD8
s:# pagada	m8HML5
s:# pagado	AAGMJd
s:# pagamento	a_@IE5
s:# pagar	Y[CKH4
s:# pagato	0C@MKt
s:# pago	W^@KF6
s:# paid	I=KHB_
s:# par	5^FG>X
s:# park	FMCNDd
s:# part	a44EAL
s:# pass	=JVMEV
s:# past	jH=NG;
s:# pax	HOMOHa
s:# pay	r@4FA?
s:# payable	^3@GAM
s:# payment	FcBGAT
s:# payé	=FdMIC
s:# per	Q=UBHS
s:# period	/EkEGB
s:# periode	<J;EBn
s:# periodo	VG3KH]
s:# person	<HEL:p
s:# plan	3;RD<j
s:# plazo	S>BaFK
s:# policy	4I[IGQ
s:# por	_?AU9K
s:# pour	b=DIBF
s:# premium	;D;M:k
s:# price	AL=NJe
s:# prima	DAD>:i
s:# print	ENHOFe
s:# prossimo	=aGFV:
s:# quartal	?KGMIf
s:# quarter	q>CLI4
s:# que	??K?6m
s:# r	j.FF;@
s:# rata	gV?E5<
s:# rate	~1TGF"
s:# rd	dJ?NLL
s:# reach	FH:X5g
s:# read	BMCNJh
s:# receipt	:JDMaH
s:# receiv	SC@JCU
s:# rechnung	CIJNNf
s:# rechnungsdatum	DJHMLi
s:# registration	aB_LF:
s:# return	]ER=>T
s:# rise	9ETIBa
s:# road	8IaK<M
s:# row	UJ2LFf
s:# runs	?KLMIY
s:# s	P=EI6_
s:# saldo	8EEJKo
s:# sale	JJELLa
s:# salle	:MHO[Q
s:# sat	:FBIKc
s:# scad	QR8LMT
s:# scade	Xb<D;D
s:# scadenza	N9L8@]
s:# schedul	S-DMJa
s:# se	hUIT-7
s:# semestre	AB9CYa
s:# sent	BJMNDb
s:# sera	=cBJEK
s:# service	THEK@a
s:# settl	bJ=L>a
s:# settle	oHDKA3
s:# settlement	aBDMKC
s:# share	bJHNJC
s:# si	XXRSU.
s:# sin	8UVDAP
s:# since	WL?MAa
s:# sind	@J9E[V
s:# skonto	bCAGFF
s:# so	UEAF7Y
s:# sold	KM@OLe
s:# solde	5FYIEZ
s:# sont	3GEGTc
s:# special	c@:LaI
s:# st	1IMLFp
s:# stand	@IQNHa
s:# start	X@dG??
s:# street	RE/AaO
s:# su	35QJ6o
s:# sur	^C?FDV
s:# t	0@XB;c
s:# take	_M:M<O
s:# taken	Md;KBH
s:# targa	HMEMAi
s:# tarjeta	20fLI^
s:# tax	3T:MEl
s:# tb	=HEMNh
s:# te	IBCD7_
s:# term	P:^F9M
s:# terme	NM?MLc
s:# termijn	Y7HMJL
s:# termine	dE4:e6
s:# that	TIJEZ@
s:# the	ZR?PEM
s:# this	]WV8/F
s:# through	0ECNKs
s:# to	^?1JCa
s:# tot	RJWB4O
s:# total	Wi2B97
s:# trim	DKIMLa
s:# trimestre	KT7HDZ
s:# ttc	9K]A8[
s:# two	P@FMf@
s:# u	=@,hHU
s:# uhr	6H>H7v
s:# uiterlijk	bEB>V@
s:# uiterste	N:IGLX
s:# until	@FbG>G
s:# up	=KoJ?<
s:# us	SFDF<[
s:# use	9FSE5_
s:# uur	6^<F8Y
s:# v	BLBNFi
s:# valable	JLpJL2
s:# valid	6CMGBZ
s:# valuta	RH?IGU
s:# van	IU2E6h
s:# vanaf	JJ;K;l
s:# vence	a7:ACU
s:# vencimiento	bZ9H?-
s:# verlängert	GFAaJN
s:# versement	U=CJJR
s:# versé	@JKNLd
s:# vervaldata	aDFNLD
s:# vervaldatum	Ya<@A>
s:# vi	BC=LIl
s:# vigencia	a@EJKO
s:# virement	<JNPNe
s:# visa	:4;KBr
s:# volgende	c<FL:N
s:# vom	FMINMc
s:# von	CL=LFb
s:# voor	fA7J8D
s:# voucher	RKCK@]
s:# vous	;@5S]U
s:# vto	d@<MHA
s:# vóór	oHC>G3
s:# want	YGCL@Q
s:# was	LJ<MDa
s:# way	RI=MJa
s:# we	_]/<IE
s:# we'd	]KE?8S
s:# we'll	;a2EU]
s:# week	OP/D3[
s:# when	f;7H9L
s:# which	d:AI:L
s:# wij	@VAG?_
s:# will	6R]JYK
s:# wir	b_>E@5
s:# wird	,]cFCE
s:# with	9=fATY
s:# withdrawal	l]<HF*
s:# wordt	6hBIJB
s:# work	DIcLI@
s:# would	GMFLAa
s:# x	AZEC>V
s:# xx	MLGOGb
s:# y	:UgID>
s:# yard	HM9OMh
s:# year	aZKE:B
s:# you	Y;MMAO
s:# your	WODX8S
s:# zahlbar	e"9D@D
s:# zahlen	TF@KMU
s:# zeitraum	HMGNLb
s:# ziehen	[]JLL.
s:# zu	aBW>=?
s:# ¤	SMSH:R
s:# º	3?;K<v
s:# à	L(Q8SW
s:# è	a:>KBU
s:# échue	a;>LKH
s:# échéance	U'HGDa
s:# último	TIC@KY
s:# überweisung	LIDE=b
s:% #	OOUF?O
s:% .	9BeC>D
s:% a	P@UJBO
s:% for	PKDK=Y
s:% new	=DaLLG
s:% the	aKZM9F
s:% with	bMKMGB
s:% {x}	YG@EGa
s:% ¤	NaENME
s:. !	aGXFe(
s:. #	TDUC=X
s:. .	>HaH=P
s:. :	ZHQ<AP
s:. a	6SS[c6
s:. abonnement	AAB>Hf
s:. account	lI6E=K
s:. agreement	INeLL<
s:. all	YK@K?T
s:. am	"S-;^V
s:. amount	d3GMIB
s:. and	MCdGK<
s:. annual	BKaLLF
s:. ante	bE1]Q/
s:. are	PCT>*[
s:. art	EG1IaM
s:. as	HL9M_J
s:. at	OH5EXY
s:. auf	CL0UBj
s:. avoid	5L>^>l
s:. away	EMCMGd
s:. b	FG3HUX
s:. be	Z]/GY:
s:. bedrag	=WLLLX
s:. before	dB-JPF
s:. begin	7IYJ6[
s:. bill	EF>KHa
s:. bitte	@F04w)
s:. bitten	aJFHV9
s:. blijft	ZUaF<7
s:. book	<JN@RW
s:. born	LMANNd
s:. bring	_K9IIW
s:. buchen	1eEIID
s:. by	_9]EG=
s:. c	PG6>Rd
s:. call	[L:E;X
s:. can't	<HfHW1
s:. charg	AH?LMh
s:. charge	UW>IAO
s:. check	/X:KLb
s:. clos	3H+H4~
s:. collect	[Y>K_3
s:. come	REWK4U
s:. concierto	IIGKc@
s:. contract	JLfFH:
s:. could	XKCKX@
s:. cover	?KaKGH
s:. cuota	=UDMJ[
s:. current	IMpLH/
s:. da	5A[=ST
s:. dal	HGAJ?i
s:. das	O:a76P
s:. dat	bDB[?9
s:. date	^9NO"R
s:. dated	?JJNDj
s:. datum	7K_MGG
s:. day	g_KGA/
s:. de	W5H;bH
s:. debit	U_VK?7
s:. del	,Y]B7Q
s:. dem	F@8HDm
s:. den	Q>WARY
s:. deposit	PICKeC
s:. der	CR9<Md
s:. detail	JMKOIa
s:. di	;T<F9f
s:. die	>LW4<d
s:. do	gH,K8R
s:. dob	KIFMFe
s:. don't	P>IJCZ
s:. du	EbaJA9
s:. due	Z6;I"a
s:. durata	HKlDB6
s:. e	LL3B9m
s:. eerste	MVO?PM
s:. el	aCJI_>
s:. en	d;M2LI
s:. ends	=De<@B
s:. entro	SH;YR@
s:. er	hMJBJ9
s:. erste	PU0FB]
s:. est	8U@A9g
s:. este	aKFCZ>
s:. exam	YICK1Y
s:. expect	QM?J<a
s:. f	DLBMf=
s:. fait	=F9GS_
s:. fall	KIa^;C
s:. fecha	e=?D5K
s:. fee	bKFMIB
s:. fees	>G7F;q
s:. fibre	GKGNKe
s:. final	;G@NEk
s:. first	?SDFTZ
s:. for	I=?X<b
s:. free	ACWJ9W
s:. from	]=0J:U
s:. geboren	FHHLLd
s:. geld	R>@<Ca
s:. get	=GGF_X
s:. good	=M?KCh
s:. got	^NUMC?
s:. h	EMCKGf
s:. haben	<FJZ1a
s:. had	AF<FEm
s:. half	IKDM>h
s:. has	8KVGdE
s:. hasta	TI<aV@
s:. have	;8S_aJ
s:. he	LM?>YU
s:. heeft	=DaMFI
s:. het	h2=R7N
s:. hire	QNcOL=
s:. hold	_M;LVG
s:. huur	ZZ^HF3
s:. i	]>2E3V
s:. if	cD;SQB
s:. ihr	:EoG78
s:. ihre	6NYLFV
s:. il	^/^E?H
s:. importo	c7AKCB
s:. in	QcVRN:
s:. instalment	=9DJHj
s:. insurer	9HdMKD
s:. is	aTI>,O
s:. issu	JMJIIb
s:. ist	Y6L5XM
s:. it	Z>Y>Y6
s:. je	O8H8_K
s:. join	AL]I?V
s:. kan	]KTQ57
s:. keep	Q=aBKD
s:. kunt	VIS6KU
s:. können	SM>9WW
s:. kündigung	GKKW>W
s:. l'assemblea	HIGJg9
s:. la	-AaBI^
s:. landlord	XG=L;Z
s:. las	FG?JJ_
s:. last	a>UPL=
s:. le	b-EDQJ
s:. les	c=::/c
s:. let	NMSA[9
s:. letzte	AB?B^S
s:. letzter	WHRX?D
s:. like	aM?HPG
s:. link	CJ=K_Q
s:. lo	^@X<6L
s:. look	TJYK=N
s:. los	UR?F6]
s:. mail	GJ;GBi
s:. make	RCNA+Y
s:. maken	8JDEab
s:. maturity	4HfLFB
s:. may	JAP?7c
s:. me	[FZ:U;
s:. meet	5EHJN]
s:. mme	9F]LBR
s:. money	kLFI=8
s:. mot	LMbOM=
s:. must	RElJJ-
s:. my	aNVKE>
s:. müssen	7a26Yb
s:. need	aB%[?L
s:. new	(Z_J5T
s:. next	VIK@0_
s:. nicht	EK3XYE
s:. non	YC0XNK
s:. nos	<F9A5r
s:. not	VH*?[Q
s:. notice	7KAV<c
s:. nous	a5KSBK
s:. nuevo	FH<IFh
s:. nuovo	aK>K?H
s:. of	j]:D>A
s:. off	hF>H;=
s:. offer	LLCLBb
s:. office	7J<H3v
s:. old	GK.KJr
s:. on	/jO[IF
s:. one	g=lE0,
s:. ons	EF6;b[
s:. op	S6(]j9
s:. open	7D2HdJ
s:. or	TMaG77
s:. order	5a?J<P
s:. other	iMFNB9
s:. out	EA6J]W
s:. owe	aNFNB@
s:. payment	g>=A@A
s:. per	b?XO0@
s:. period	aEAJJL
s:. peux	fKDE?@
s:. policy	DHaKGE
s:. por	IB5=Ta
s:. pouvez	:KXVU3
s:. precio	9H=ACl
s:. preferisce	I?WYCF
s:. present	>AiGCA
s:. prezzo	FL4I@k
s:. prochain	@eGMZ9
s:. prossima	E[BL9a
s:. próxima	O^>EV@
s:. que	fV3SZ3
s:. r	=GUI@[
s:. rate	7CRIIe
s:. read	KLINh9
s:. receiv	2KINIm
s:. rechnung	@NNOHe
s:. recht	GIVI:b
s:. renew	a@D^H>
s:. runs	]HaF?;
s:. scadenza	T5WHIS
s:. scala	EM=M:j
s:. schrijven	WYHJJ9
s:. send	TE;EPV
s:. service	4GSK=^
s:. shall	BV@J>b
s:. share	U>ALCQ
s:. should	/I?ILl
s:. si	%?BWfF
s:. sie	QO"S]I
s:. sign	;G5G6w
s:. sind	S^XI8H
s:. start	TH6KXN
s:. still	WFM]5L
s:. stop	UCaJ[8
s:. studio	FKELIb
s:. su	T4n@0H
s:. sunday	RIAG:X
s:. suo	BLeBa0
s:. swap	WH?JUJ
s:. take	Ud4C[8
s:. tax	?OBNaO
s:. tell	GNJ8l@
s:. term	;FKC<c
s:. termine	aA5[@S
s:. that	UePA9F
s:. the	eNBVAG
s:. them	LNdK<<
s:. this	XVQ8KK
s:. time	P@W@^C
s:. tip	NLGOGa
s:. to	K9HUYK
s:. toward	/F>NXa
s:. transfer	aNIJAD
s:. tu	VMeF=+
s:. u	US9T[8
s:. un	SKAW=T
s:. unles	iLDEH<
s:. up	jJ@E5Q
s:. us	UELCc-
s:. uw	X@RR.Y
s:. valid	EJ:I^Y
s:. van	ZF7E4b
s:. vanaf	MI?MDh
s:. vi	bHBJ7I
s:. volgende	;UEHA]
s:. vom	WJVJ@M
s:. votre	3[YB[A
s:. vous	Z=SA]=
s:. was	;I]K?S
s:. water	CJ8LGk
s:. we	WT=MVE
s:. we'll	Fe9JVF
s:. we're	1G@K=r
s:. when	aJ=LAG
s:. who	SMaKF@
s:. wij	]EQK0P
s:. will	W:R>PQ
s:. wird	>XPIAT
s:. wit	UDaLLG
s:. would	MJFEaN
s:. würden	DHLKKa
s:. y	:?V>:]
s:. year	<FGH:c
s:. you	hA<MY@
s:. you'd	CNGcM=
s:. you're	mF:C8I
s:. you've	DMa>a9
s:. your	U?GIKW
s:. zahlen	:DXFBd
s:. zahlung	EHHMFa
s:. zaragoza	;ETM?[
s:. ziehen	UUJKJ:
s:. zijn	INEHBc
s:. zum	8I05_[
s:. {x}	=N[<FT
s:. ¤	ZI;5>U
s:. à	A8Sh7D
s:. última	?E9@9l
s:. último	8ZWV=E
s:. überweisen	Y5CE9V
s:. übrigen	>G>H[T
s:. ⏎	EJfB0T
s:: #	PTRF:T
s:: %	NAKF;[
s:: .	38d@3a
s:: :	6H>HIo
s:: a	VKGB;^
s:: ab	KKFNDa
s:: al	=JVA?a
s:: am	FEdHQ@
s:: and	-GcEQI
s:: b	=FRLAa
s:: bill	?L<LLn
s:: bis	=?hFT<
s:: clos	EOaOK@
s:: d	BKiK?:
s:: da	ALU<<Y
s:: date	S@@H4_
s:: days	U@RFVD
s:: de	JW)D%r
s:: del	,>HVZU
s:: der	d:8I_=
s:: di	@AMI_F
s:: dr	^@ZJK@
s:: días	<HcE<L
s:: e	aG/F+l
s:: en	KA6E)p
s:: eur	c[>C5;
s:: euro	[_XN)4
s:: example	>AaBCI
s:: f	]H=LCK
s:: first	m>BLI;
s:: for	>LCNXa
s:: h	DJgN;=
s:: hrs	>FTIaL
s:: il	]@1Y,W
s:: in	9N*]Ta
s:: is	UGAF9Z
s:: j	GM>NCi
s:: la	;<BEKd
s:: las	DJSJ=Z
s:: le	GNJ<eJ
s:: m	SA*b^B
s:: month	TDMB8X
s:: n	AE>N>k
s:: of	H=P<h;
s:: office	>NFL?g
s:: on	R7aASA
s:: op	?V0FR^
s:: order	:h^MB5
s:: p	==_a4@
s:: pay	eIAM@?
s:: payment	N=FJKX
s:: pays	_@IJDE
s:: plus	dKVB4A
s:: pm	6AXWON
s:: premium	=H?LLe
s:: president	DNFNIb
s:: prima	bVGM3L
s:: r	IW?JVJ
s:: rent	@KJNDi
s:: su	AE]J8W
s:: t	<FGB5a
s:: tax	_L9L;O
s:: the	^I<JOM
s:: to	?BaFGP
s:: todo	eKHACC
s:: tu	;BbLHO
s:: uhr	FK9L4r
s:: visit	<HWM<]
s:: vóór	gIHJ><
s:: will	WgDIAA
s:: y	9=VFWK
s:: year	GAmF@>
s:: you	DF>H5f
s:: your	HHcEYB
s:: {x}	kS]PG)
s:: ¤	_aGC@B
s:: à	CF=FOe
s:: ⏎	P=WHUI
s:; #	KHDN?^
s:; by	_LJN[=
s:; is	R_1IZG
s:; la	OOZF>P
s:; le	=LV@YL
s:? bitte	;N<YRB
s:? by	YHSXJ3
s:? dan	;L=ZY;
s:? de	9D7SRa
s:? el	=FY>RP
s:? free	HK@GXT
s:? het	7FIaS<
s:? it	/HN5[S
s:? kan	AMaAQ>
s:? le	NK5dP.
s:? moet	@NDS0a
s:? ons	8H6FfH
s:? sie	<KRVR<
s:? the	=K7_W8
s:? us	7L?]P@
s:? your	9JXCk1
s:a !	Z_GGR<
s:a #	MQ?K)c
s:a :	"<@LsG
s:a a	MI:C7i
s:a agreement	MM5LMm
s:a and	W?SOAK
s:a ante	]=:BUJ
s:a at	aI9I-a
s:a before	hD.[4S
s:a by	aCSXS*
s:a dal	FGaZ=B
s:a date	?KKI@_
s:a de	FLVGa;
s:a del	_3U@5H
s:a di	7@=A5o
s:a el	G93@3n
s:a en	j7IFY=
s:a entro	iFRO7=
s:a euro	4^>Ca@
s:a favore	M;:;0g
s:a fee	fIKCa;
s:a for	&GJ;bX
s:a from	AHQM4g
s:a il	NDaF>F
s:a in	B>;[N]
s:a la	FHDHaN
s:a le	:N2FaO
s:a línea	>E=YDb
s:a of	5<Y=pC
s:a off	_M@CZL
s:a on	3AX=G^
s:a payment	dLOOO;
s:a period	]JXb6+
s:a tardar	Z;1YII
s:a tarjeta	>a<IGK
s:a term	?Mm@F5
s:a until	7LOD<a
s:a up	;INKY[
s:a will	ZT;D4R
s:a with	VI<I[I
s:a year	4XlB<2
s:a {x}	R6pE40
s:a ¤	KaGE=R
s:a ⏎	0CHGX]
s:aan .	0FDA^e
s:ab .	CM<@Sa
s:ab {x}	6_IEg0
s:ab ¤	PH?HHa
s:ab ⏎	XDQ:-[
s:abbiamo la	GI6DHk
s:abc {x}	=EfKH=
s:abgabeart betrag	@I>MFm
s:abgebucht ⏎	4b?Fc9
s:abo bis	ILWYI@
s:abo zum	JNh;I>
s:abonnement #	aF1AGj
s:abonnement renouvelle	BK^WF<
s:abono cuenta	C@DMIg
s:abono ⏎	DJDNMa
s:about .	AK@B^Q
s:abrechnungszeitraum bis	EJBKKb
s:abschlag ¤	F8CNMb
s:academic #	XD>ILL
s:acconto il	CENONa
s:account #	TQ1J=b
s:account :	nA7HW9
s:account account	>LJNGf
s:account as	7?JOMl
s:account be	aaaI=/
s:account date	aKHNHA
s:account on	X]GML<
s:account or	aH@XCG
s:account r	ANMONa
s:account the	jN3H?=
s:account to	^K;GaE
s:account {x}	U03DQ_
s:account ¤	<;GKHi
s:account ⏎	SbJ@,J
s:ach ¤	7KOOPi
s:achebe ⏎	JNLO=g
s:acquedotto colle	QT>LEO
s:activity to	?MAMJd
s:add to	aHDM@F
s:addebito carta	>c?UCH
s:addebito conto	>QTIFV
s:addebito ⏎	8TS=@Z
s:added your	YH=K?O
s:addres #	[IKL>O
s:addres ⏎	EJBMEc
s:adeyemi {x}	KLFNHb
s:advice ⏎	8IMONi
s:af uw	EJ^^>9
s:after :	?M>NaP
s:after year	<K=KBi
s:again {x}	:LDM2v
s:again ⏎	<J=KaV
s:agenda ⏎	KJFKaC
s:agm {x}	=LAKZS
s:agre the	5CDNKo
s:agreement #	>F3C@s
s:agreement :	GM:LDk
s:agreement agreement	GMCMIf
s:agreement made	GL<LHf
s:agreement on	>K[MML
s:agreement sign	NH@NL[
s:agreement the	HNfLK<
s:agreement this	KMAMLa
s:agreement to	MOhNL9
s:agreement {x}	T=4GaK
s:agreement ⏎	VI6I^H
s:ahead the	PKZL;L
s:al .	aI5aMC
s:al :	TF6E;d
s:al del	9=cRV:
s:al e	;ZDJg8
s:al el	UZ=DEI
s:al jaar	JJDHAh
s:al op	;FBLIk
s:al tardi	I<;YYJ
s:al ¤	?E[IEO
s:al ⏎	C8NR"i
s:all .	^C,=Oa
s:all by	XK5J5U
s:all ⏎	8K:NCp
s:alla entro	SIVGT6
s:alle #	=KiG:H
s:alle monate	AG4G<m
s:alle vrij	HJAJ<l
s:alle ⏎	DK9HZO
s:already ⏎	=MaC9S
s:also zum	aJaSD5
s:alta {x}	8HaIFO
s:altri mesi	ERXF=S
s:alumno hugo	<EINKg
s:am #	N5OBGY
s:am .	*=J:Vb
s:am in	LL@LZM
s:am und	b@<TLF
s:am {x}	LX=AEZ
s:am ⏎	O1k6M:
s:amount #	TIGB5S
s:amount :	@R@I+f
s:amount be	5^@FBc
s:amount by	aEEJ@H
s:amount on	?4GMEg
s:amount pay	uAJOM,
s:amount ¤	a=TR/L
s:amount ⏎	k6FJD:
s:an .	V?Ga5I
s:an by	aHWSK7
s:an on	4ISEQU
s:an ¤	aM?ZF2
s:an ⏎	9BMERd
s:ancora al	=J^?UB
s:and #	WaKEO@
s:and .	2?R;Mb
s:and :	Nc?D1U
s:and a	;GQI;[
s:and again	BLINAi
s:and agreement	=L>MKj
s:and are	ZL^I5E
s:and at	JKbHa;
s:and back	EM;HgJ
s:and bathroom	gKOON:
s:and be	>R@E4o
s:and before	AKHE7e
s:and by	_FgG5/
s:and can	MKaE8F
s:and cover	IMCJLa
s:and due	hAUK9<
s:and for	9L=^Cf
s:and have	SN:J@Z
s:and in	:K_G^>
s:and is	]JYM>=
s:and it	KE'<w5
s:and last	YWeL>4
s:and later	hLX?>1
s:and must	aM@LP=
s:and new	AJ:NGn
s:and on	IKkCf0
s:and other	aJCL?O
s:and runs	JNcMI@
s:and the	KVDT3g
s:and to	HFgC;N
s:and until	PLvF4&
s:and up	ZJ<F=]
s:and us	=MIFaQ
s:and work	CLDKFd
s:and you	8aLWPM
s:and your	9@@^@e
s:and {x}	WBPI>P
s:and ¤	>YKQA[
s:and ⏎	Y7?BbG
s:anno #	JKdH@@
s:anno corso	JNfMK;
s:annual :	aD>JSK
s:annual meet	7G>J]P
s:annual statement	IL7LGi
s:annual ¤	RYSKA8
s:annual ⏎	CGGJEf
s:annuelle #	9dKILJ
s:annuo #	@d8JMT
s:another .	;>Xd6I
s:another by	hHJKL:
s:another on	[E@LIQ
s:ante que	dI=^E7
s:ante {x}	FQb9a;
s:anterior #	S?DNMV
s:anual ¤	7UiSD3
s:any .	LNXM]?
s:any after	2H^I;W
s:any by	SJ4;f9
s:any in	SK7DOV
s:any or	GIAI8f
s:any until	aMaW?;
s:any up	bL0SLS
s:appel fond	IMEOMb
s:appointment on	KMFFj7
s:approv #	3HBLEm
s:approv ⏎	W79JXS
s:approvato assemblea	gBINE;
s:apt ⏎	EK=NEe
s:are #	aGAF8R
s:are .	m>g:+5
s:are be	:M@GYb
s:are by	GL[J>T
s:are days	dLFNA@
s:are for	bD1HJM
s:are from	UJ6K[M
s:are in	aY7G9Q
s:are on	N=bYPB
s:are the	7ITIT[
s:are to	QATI5Y
s:are until	]F0:"h
s:are up	TMSIZ?
s:are with	8K<I:o
s:are your	NK[LV:
s:arrear #	eAGLI?
s:arriv {x}	5GPH8g
s:arrival ⏎	IG<9^Q
s:arrive échéance	<@[=:R
s:art #	1SIXXL
s:as .	4^>EXV
s:as :	jW:LD:
s:as as	;]jZ;.
s:as asked	_>9GBZ
s:as {x}	NL<NFg
s:ask a	GJ<EaL
s:ask the	aIEI4P
s:ask to	PLXGa/
s:asked by	CNIL@b
s:asked to	9J]FHa
s:asking to	<N@D@h
s:assessment #	bNEONB
s:assessment {x}	aJENFK
s:assessment ⏎	>LLL?i
s:at #	T;P["T
s:at %	cHPKEC
s:at .	E@93Pd
s:at :	WF[?N=
s:at addres	EKaCKG
s:at agm	?NJNKg
s:at am	[JNK1M
s:at branch	cL@MV:
s:at charge	>KFIYW
s:at corn	BNJOGc
s:at crown	INDOaC
s:at desk	EDHP1h
s:at end	YJSP4O
s:at first	ZJDN;N
s:at home	OMAMCd
s:at lane	VN<KN]
s:at latest	ZH?GTF
s:at of	ML]I^9
s:at office	<K^>YD
s:at on	CAPD"d
s:at post	^J;Ha>
s:at price	OJ8E=a
s:at request	>F@MHj
s:at street	=L<MYP
s:at time	4M=K<m
s:at ¤	fFDMD<
s:at ⏎	gELK0C
s:attiva {x}	>AT?>Y
s:au #	FF7fS8
s:au .	/NV?[J
s:au :	XA=FTM
s:au de	<fTFE@
s:au du	;D]HBM
s:au jusqu'au	@I=H;k
s:au le	TIaAS@
s:au tard	S?BSNP
s:au ⏎	,[6J-m
s:auf #	<WTFaC
s:auf konto	d26C@T
s:auf ¤	iADUL2
s:auf ⏎	:J?GAi
s:aura le	BaEJV@
s:aus ⏎	@FBAaa
s:ausgestellt :	GN:N>m
s:authority #	GMKONa
s:auto #	C?GIMe
s:auto ⏎	>Aa<?Q
s:autolettura dal	GH7IgA
s:automatically your	9;;LMn
s:automatically ⏎	YUIXC?
s:autopay for	=PVLHa
s:autopay on	>a@NFJ
s:aux du	SV^G<A
s:aux ⏎	JMKO@f
s:avant :	OaWW<:
s:avant {x}	CWKD3a
s:avant ⏎	]<^I<B
s:avez un	HEFJDc
s:avise del	=K@Kc>
s:avon le	<AFK=i
s:año termina	FSZ;EN
s:años ⏎	@@LGZK
s:b #	V5ZDTC
s:b .	DF?JcE
s:b validity	GJDKDa
s:b {x}	DKIMAa
s:b ¤	5;nK@C
s:b ⏎	R@UI6R
s:baby due	7HCMMc
s:back on	:][FDE
s:back the	3CZBaE
s:back us	7N@@aQ
s:back you	NGaC8N
s:back your	DUJA>b
s:back {x}	9IOJQ]
s:back ⏎	HC5IPa
s:baja el	EE5S=d
s:bakker vervaldatum	=LLOMe
s:balance #	I-aFMV
s:balance your	aGDMAJ
s:balance {x}	P?gMG>
s:balance ¤	V5VH9M
s:balance ⏎	@B4I?t
s:band ⏎	JNBNOc
s:bank .	YaVG[4
s:bank be	U:7F]F
s:bank by	D=;DY^
s:bank on	KS?HBX
s:bank or	k??J=E
s:bank the	7ZWNHO
s:bank your	aE?ICT
s:bank ⏎	4F[H<T
s:bar am	AHFMJd
s:based your	cK6NH]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOON:
s:bay ⏎	HNEOCf
s:baño #	@INOMb
s:be #	FcJJAF
s:be .	ICDD1i
s:be :	Q<7LBa
s:be after	IE[I9S
s:be and	9IoE3:
s:be around	TEaNMB
s:be as	hMTNE5
s:be at	aDXG&D
s:be automatically	A@6LIp
s:be back	UK9H_E
s:be before	C@U?[L
s:be by	I0W<SY
s:be for	Q2EZYN
s:be from	nMCDR:
s:be in	a*?>g;
s:be no	fKF<DE
s:be of	5FUINZ
s:be on	NXFF3X
s:be online	PJIL:c
s:be our	lH>W6:
s:be out	3^0LBf
s:be over	SI;L^O
s:be the	MA69aS
s:be through	cD7KFD
s:be to	Q]B5WG
s:be until	aEV5V;
s:be us	UG1a(T
s:be with	E:QVWO
s:be within	dN?MZ5
s:be you	-HPGDj
s:be your	/>HFKl
s:be ¤	F[?J^H
s:be ⏎	0WVLHb
s:bedrag #	@e8EDK
s:bedrag vóór	FGIJGa
s:bedrag ¤	Y;aMJ?
s:been .	3:c:.X
s:been at	_NSH>E
s:been by	QFHa7S
s:been for	MDeEQD
s:been on	bHHLAF
s:been since	AHaIAI
s:been to	7GAGXc
s:before .	H6;@;k
s:before and	@MXM[A
s:before close	OM?^S=
s:before ends	DObAGG
s:before on	PD@XNP
s:before whether	GMcKMA
s:before ⏎	LCVI>T
s:begin :	AK5KiC
s:begin {x}	=ITCUP
s:begin ⏎	LMkL>:
s:beginn #	BKlL:6
s:beginn {x}	YE:D6d
s:beginn ⏎	9>V6:R
s:behandlungen {x}	GJFONd
s:bei am	a>WI9F
s:bei bis	SE2RXK
s:being .	4KBE[_
s:beitrag #	P9@YIa
s:beitrag den	aKGNLD
s:beitragsnummer #	AMKOJd
s:beitragsrechnung kraftfahrtversicherung	eDDIDC
s:benefit #	8GGLFl
s:berth #	aE9MAN
s:beste ⏎	3+5CfW
s:bestellen bis	<H<:^S
s:betaald #	9FIK=i
s:betaalt twee	gIHJ><
s:betal op	ZV9IGG
s:betalen #	]F?ATH
s:betalen drie	aDFNLD
s:betalen eur	G8FLJ_
s:betalen {x}	T;JI5W
s:betalen ¤	[?FMLL
s:betalen ⏎	n>EM=>
s:betrag #	WC;G;P
s:betrag bis	T@C@BX
s:betrag erhalten	D?OKYS
s:betrag eur	]WLML6
s:betrag ihrem	?[NNML
s:betrag spätesten	bHHH@A
s:betrag ¤	;h?B;R
s:betrag ⏎	_-@JCJ
s:beträge ihrem	:jHJJ6
s:between and	GDBIId
s:bezahlt {x}	[ZRKF>
s:bezahlt ⏎	S63CcG
s:bien votre	BJ>JJh
s:bij .	A@EFaG
s:bill #	e9:HMC
s:bill :	MD+I?q
s:bill for	DNBOMd
s:bill is	aKNNLD
s:bill rs	aMHKHC
s:bill the	]X;KHC
s:bill your	g27IVF
s:bill {x}	Y6XG8N
s:bill ¤	eABIEF
s:bill ⏎	1F4CVp
s:binnen dagen	QF@JL^
s:birth {x}	HL;MDl
s:birth ⏎	JODOKb
s:bis #	[A;=/X
s:bis mit	bLQKBK
s:bis uhr	4F1FaM
s:bis {x}	M3XOWE
s:bis ⏎	MWNS6T
s:bitte sie	T<7/iH
s:bitte zum	TF9Vb5
s:bitte {x}	WG>Z:V
s:bitten ausgleich	YJKH@S
s:blijft tot	aFAF9Q
s:bloccato al	?R7F>i
s:boiler on	[?GMMK
s:boleta ⏎	i>8IB?
s:bolletta .	HKAOMi
s:bond #	;GUMaT
s:bond on	:G_FTF
s:bond ¤	BLJNFb
s:bonjour ⏎	GDaLWB
s:book #	7IXKJZ
s:book :	CMFOJe
s:book midnight	GNANCd
s:book on	LIRC8U
s:book the	]KBL5Y
s:book {x}	U@1KRV
s:book ⏎	ZD8Je=
s:born {x}	HM@N?l
s:born ⏎	?F6JZX
s:bought {x}	HOAMHb
s:bought ⏎	WDcG<>
s:box ⏎	CLGL=_
s:bring account	oMBKE2
s:bring on	;KFMaQ
s:bring to	aMBM9V
s:brut net	-BLLGt
s:buchen ab	7iHLK:
s:buchen am	XWCGJ3
s:bureau le	[JHI;Y
s:bus ⏎	:]WICI
s:buy get	NOBOMa
s:by #	TD5H:[
s:by .	5CY<Ke
s:by :	NF7X8Z
s:by ;	TKDN5a
s:by am	4HSGe@
s:by and	iE9EU>
s:by bank	FC<G7n
s:by before	QIDL<Y
s:by board	>M?M9j
s:by by	nMFJ@5
s:by company	DNJNNa
s:by debit	%aNH9X
s:by in	YIIM@N
s:by of	VH3GEY
s:by on	8aD<:o
s:by or	S>AEJW
s:by please	<HBMU^
s:by pm	XF0YZ>
s:by the	jNJK@6
s:by transfer	6ICMCl
s:by until	MMTE<V
s:by your	6HW?WU
s:by {x}	T>ADFZ
s:by ¤	z7@J@-
s:by ⏎	a1>=EY
s:c #	cK;E1K
s:c date	HOIOKa
s:c iv	DKIMLa
s:c period	JOCNOb
s:c your	JGRMd3
s:c ⏎	BD6L[Y
s:ca #	>ETB8a
s:cad :	CIKMNa
s:cada mese	>:TE=a
s:caduff .	LLCMMa
s:call .	BJFICd
s:call by	3LFOYW
s:came on	,HYKBe
s:can be	4IS@RT
s:can from	>ODNGj
s:can get	aJEH=N
s:can have	XNIHW9
s:can it	nCK6EB
s:can on	4ITAYR
s:can seen	DMGMBb
s:can the	KIUZ)T
s:can used	/F]E5X
s:can without	=K<aVZ
s:can you	3Ja^@G
s:can your	^E=L?S
s:can't it	HNH;ZU
s:cancel #	@KMZBV
s:cancele del	FM@_IF
s:cancell you	?M6=9s
s:canone ¤	BZ8IMa
s:capital ¤	X@HKBO
s:card #	HKXD:X
s:card .	b8a@>8
s:card :	:UgJI0
s:card be	aVOLJ6
s:card file	Ve9UC-
s:card on	cD9JGQ
s:card paid	>LKKEb
s:card the	Q9SE[I
s:card to	NHaK;T
s:card you	E=bE@N
s:card your	9FaKFI
s:card {x}	>MQX0Y
s:card ⏎	7I]LC]
s:cargo cuenta	T]ILK5
s:cargo saldo	BDCLLe
s:cargo tarjeta	7SZa=E
s:cari ⏎	DF<IbG
s:carol candlelight	CMBG<g
s:carrera k	aKCMJH
s:casa ⏎	JK?JIc
s:cash card	II>I<b
s:ce dica	<J3SZH
s:ce ⏎	CK7HAl
s:cerrada {x}	HMHOKa
s:certificate #	?K]H9M
s:certificate valid	MNaNJC
s:certificate your	GLkLF3
s:certify the	?JWMHZ
s:cette avant	gLFHG=
s:cette est	cFaJC9
s:cette pour	aNNMNB
s:chang term	EM@NJe
s:chang the	9J7JbM
s:change #	8HEM7m
s:charg #	Gj=^8,
s:charg .	?KNONc
s:charg :	.bAK?Z
s:charg the	.N=VGk
s:charg your	4WUHAS
s:charg {x}	ZC;LIU
s:charg ¤	Y:CMOQ
s:charg ⏎	d84GXI
s:charge #	WR;P?N
s:charge .	DF@ICd
s:charge automatically	bAKMKD
s:charge half	CKNNNb
s:charge pay	jMPPP8
s:charge the	eD=J^7
s:charge to	;CUTXE
s:charge {x}	JJBMIc
s:charge ¤	hU7@A>
s:charge ⏎	RHAF@a
s:che il	;_VG?F
s:check :	HFaK=E
s:check be	8IBEAk
s:check is	=D1Jaa
s:check on	9^9OHW
s:check out	VEVJ=L
s:check room	AFAM<h
s:check the	XMHK3Y
s:check {x}	cE1H9d
s:check ⏎	5CeJL5
s:cheque .	8L?G_N
s:cher ⏎	IJaL^>
s:chez le	:?]UFN
s:chf #	MNVD6U
s:chf each	bMOOO>
s:chf ⏎	mc<<%6
s:chiusa {x}	ANCNHe
s:chiuso {x}	HLDLEc
s:chiusura :	ELDMDd
s:christma lesson	KOIOHa
s:chèque #	A[CIaE
s:chère ⏎	JJVM?Z
s:ci .	ZJfE86
s:ci entro	3J;VQW
s:ci il	=IHO^J
s:ciao !	TMBJ<a
s:ciao ⏎	9B_B5N
s:cimitero alle	AK=JAh
s:claim #	6>PJ<_
s:claim the	9JEH?j
s:claim {x}	HCGOAd
s:claim ⏎	6IJN@m
s:clear by	tJ@G</
s:clear {x}	6L@OGn
s:cliente #	JMIONa
s:cliente la	LMaOKD
s:cliente ⏎	5JDFEn
s:clos #	SHMK4a
s:clos :	=M2H_P
s:clos book	wJ9L<)
s:clos for	UGBLa9
s:clos on	6GSNIX
s:clos the	aL>M>M
s:clos to	IODNIb
s:clos {x}	7J/JVw
s:close account	6BUi7G
s:close busines	VFQE@N
s:cm ⏎	MO=OJe
s:co #	SAaI=A
s:co ⏎	INHNKa
s:code #	0D:@Tk
s:code l	FOIONa
s:collect #	Q_AKJ>
s:collect by	=SDKaR
s:collect on	^TKMH=
s:com #	]K6L8P
s:come .	[K>U7U
s:come a	<JZKaC
s:come an	>ISJDU
s:come by	aCFJ9R
s:come for	dC??]<
s:come it	NKTKa@
s:come its	4DdG:H
s:come of	Ra;NJC
s:come on	N2MG3Z
s:come the	KDeA.L
s:come to	UL_L=G
s:come your	aa6E=G
s:come {x}	DG9HUa
s:come ¤	aIJL@H
s:comme :	DAGNIc
s:comme nous	>;LLIf
s:commenc {x}	DJqMI/
s:commencement ⏎	DKaCEB
s:committee on	WKAN?Q
s:como el	aL9e>2
s:como tarde	N:PY7M
s:compra {x}	5LlG;8
s:compte #	T;;DDa
s:compte le	JcMXN2
s:compte ⏎	DKENKd
s:con #	F89G:e
s:con .	9N6@Oa
s:con :	NHZ>:T
s:con de	>GSFAY
s:con días	@FOX6[
s:con el	/LVKF^
s:con es	CEPBh9
s:con il	>ZLGFT
s:concepto abono	BDCLLe
s:confirm the	=NKNEb
s:consegna :	HIDK=a
s:consumi {x}	FLJNJc
s:conto il	2TAA6]
s:conto ⏎	C@]MJV
s:contract #	5ATBCT
s:contract date	>I_GHD
s:contract on	KLH@I]
s:contract op	LIbOE@
s:contract the	SN=NNa
s:contract to	_MK@aA
s:contract your	8JhMJ>
s:contract {x}	>KC]FW
s:contract ¤	dB;[F=
s:contrat #	UA>@>j
s:contrat le	DI.HJs
s:contrat n	DK/KLt
s:contrat résilié	]JY@GC
s:contrato arrendamiento	JMaLJG
s:contrato el	aFD;<Z
s:contratto #	=_CW=G
s:contratto il	CBEB>d
s:contribution #	d[FNG5
s:contribution ¤	Q@>NKX
s:copia cortesia	BKEOLf
s:copy the	BNDNDa
s:copy your	<NRMcB
s:corso il	@C^GBL
s:corso {x}	;Ef>8G
s:cost #	V;FV8R
s:cost .	]@DL[@
s:cotisation #	gcILM)
s:cotisation ⏎	YH9MMa
s:could be	EL@NIe
s:could have	EMHK;b
s:council #	mHCMN8
s:council ⏎	aI@LHL
s:cour le	DGjD<A
s:course on	>M>MEi
s:court ⏎	>HKK>c
s:cover :	DGZF@M
s:cover out	BMCEXa
s:cover stop	>MFMN^
s:cover the	fKWGE9
s:cover to	8HZCZG
s:cover until	EN?LLb
s:cover your	:KZLHO
s:cover {x}	=JE]=^
s:credit #	K@<LGc
s:credit your	7EFMHl
s:credit ¤	?C]MKX
s:credito #	<BEGAg
s:crouch mrs	KLBOMb
s:crown on	JNCNaC
s:cs date	BMGNKd
s:cs ⏎	DLFMAg
s:cuenta #	.cBJHa
s:cuenta desde	HLAIKc
s:cuenta la	_YHKC<
s:cuota #	NcLPDB
s:cuota :	LU8KL[
s:cuota de	].@ZGP
s:cuota limpieza	PaIHG=
s:cuota ¤	4;WTJd
s:current :	@HVLMW
s:customer #	XY]MB=
s:customer .	^L?OKL
s:customer :	@L>LKl
s:cut on	BM>NKg
s:d #	AHJI9i
s:d b	CL-LFu
s:d pringle	LMBNNc
s:d ⏎	3DQI<b
s:d'ici {x}	BGUI6c
s:da #	WFN=*P
s:da .	SKaIa,
s:da a	OV:B^C
s:da entro	@2aE^C
s:da il	6a3Fj9
s:da per	d:B]U8
s:da ¤	T6=NEa
s:da ⏎	WCF37a
s:dal .	aLOe2?
s:dal al	E<SMYL
s:dal conto	AiGJE7
s:dal ⏎	)5a3QH
s:dalla .	>MYH]H
s:dan de	WAhR31
s:dan u	OI-[UN
s:dan uw	2CPQ*_
s:dan vóór	=NAIf:
s:dank ihre	SKBBe;
s:dann bis	8GR^GD
s:dans boîte	XJ?A_?
s:dare ⏎	IJHMJa
s:das #	ON.:8a
s:das .	7]:FUQ
s:das am	?^[E:F
s:das bis	UH0gK6
s:das endet	FIpLH0
s:das für	L_=D]=
s:das in	JLHK=f
s:das ist	4FQEPe
s:das von	0DEKCr
s:das wird	9B?G@o
s:dat ?	LOEe;K
s:dat op	RX<a<G
s:data descrizione	GEHKHd
s:data emissione	DBBMGe
s:data scadenza	3SiHH<
s:data {x}	J=PH^A
s:data ⏎	?FBM@j
s:date #	;9]G7X
s:date .	XI9LJO
s:date :	K;aA%S
s:date amount	<=GJAk
s:date birth	HL@MHp
s:date charg	ACNLMe
s:date commencement	EM2NJq
s:date date	S61E4V
s:date de	mB:^J/
s:date description	BMNNMb
s:date detail	>FINKk
s:date due	b<>G@C
s:date débit	HILNKa
s:date expiry	9GnIH6
s:date fine	hKCMA=
s:date garage	cBMOG@
s:date inspection	MODOMa
s:date issue	aD6FAW
s:date la	IMFOLa
s:date maturity	9LXLHQ
s:date on	?IEMFk
s:date opération	EDIKHe
s:date out	EJJNLc
s:date paid	gKDL;C
s:date payment	a58H@H
s:date prélèvement	+wHLL-
s:date registration	@M4NLq
s:date service	AK@NKq
s:date the	QJ<aZ>
s:date this	>GgBAA
s:date time	?MHN<m
s:date to	:M@NIk
s:date your	6F?I5t
s:date {x}	aSZ>3@
s:date ⏎	bQPEI?
s:dated .	UL<LDb
s:dated amount	3JMONn
s:dated of	KNCMMd
s:datum :	UD9E4V
s:datum ⏎	W@aD4H
s:day .	7I4E9s
s:day :	?L4KCp
s:day day	DJHL=k
s:day payment	GG@LAa
s:day the	b?D?*W
s:day us	8JVEJW
s:day {x}	7G;MS_
s:day ⏎	ECJB>d
s:days #	;K[NKT
s:days .	AHaa;G
s:days grace	cLGIH6
s:days pay	aJGLa2
s:days the	CLZL5V
s:days this	aJ?JCI
s:days your	JM@aZF
s:days {x}	aG/H8O
s:de #	WO<8[N
s:de %	XJ9LJa
s:de .	fQBEMG
s:de ?	/COAdK
s:de a	^8C40c
s:de al	AC>IHj
s:de avant	TH,SAV
s:de begint	DD=I^J
s:de compte	3qAIF2
s:de comunidad	aSFH;F
s:de con	7G;WCh
s:de contrat	[JCU=R
s:de cuenta	9a>GYH
s:de de	3NEF_Y
s:de del	^QQH7E
s:de des	JLHL:i
s:de die	Xa<H8J
s:de droit	>EeB@C
s:de du	>@2C8v
s:de el	*PZ=UL
s:de en	ICcY"K
s:de es	?JMV<X
s:de est	7AREaJ
s:de euro	=?CMFi
s:de facture	GHDNLe
s:de faire	cKMHFB
s:de h	DJAL?i
s:de hacerlo	DG^J@I
s:de in	0;>XeG
s:de is	4<FD_W
s:de jusqu'au	3=3Yk9
s:de komt	_C:IPI
s:de la	LMH=UX
s:de le	a4EFBU
s:de les	?FbGZ<
s:de ley	FG:DAl
s:de loopt	=YMB?S
s:de met	?C5Aad
s:de mois	=BjS:=
s:de n	7>LA3g
s:de niet	]F^R9=
s:de no	<IAAeB
s:de op	ZS<MTI
s:de part	SBJcY4
s:de por	7S7F=f
s:de pour	YIAZ=I
s:de que	,QI?9c
s:de s	<[YMHE
s:de se	-kE=VA
s:de van	BMH6Hd
s:de voor	LTF:UT
s:de votre	RL@EWS
s:de vóór	_?aPO-
s:de wordt	2[U=8S
s:de y	9N,EQi
s:de {x}	O&[C8P
s:de ¤	OQ<J>Z
s:de à	g:/C5Q
s:de émis	JNFOLa
s:de ⏎	)N4ERn
s:deal on	DKaMNE
s:dear of	=L[N>Z
s:dear the	=L>KEf
s:dear your	5UiKG;
s:dear ⏎	WF;HK]
s:debe ante	]@W;4M
s:debit #	;nELJ5
s:debit next	<eXa;3
s:debit the	XfAKG1
s:debit we	/ZMNK[
s:debit your	BgELF=
s:debit {x}	>G?LEe
s:debit ⏎	)maI;8
s:december ⏎	LFNI@[
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=A^HAW
s:deduct your	XjFNI2
s:dei ⏎	;I@H]O
s:del #	c4HF3V
s:del %	kJFMG9
s:del .	IMP9ZL
s:del :	R0d[<B
s:del al	^=J?ET
s:del ante	^BcB[0
s:del di	SJVM?S
s:del e	>L=G_K
s:del hasta	UIoB78
s:del il	TF[K5J
s:del trimestre	a:>F_<
s:del y	X@/?RZ
s:del è	AMVI<X
s:delen ⏎	mCHJ>5
s:delivery #	?JGNLe
s:della .	CDX?;a
s:della ⏎	<B@GQ_
s:dem am	Ob,G2S
s:den #	VCcE?<
s:den .	LH@E<g
s:den :	?JIK1n
s:den am	5Y9X4a
s:den bis	DBQ_b4
s:den für	Y@aEV:
s:den geht	GK@JHc
s:den ihrer	JM@ILd
s:den vom	aKGMKD
s:den {x}	Y?HMKQ
s:den ⏎	_@]LG;
s:dental ⏎	6RYHE^
s:deposit #	e?GIS?
s:deposit :	OJ4G:e
s:deposit the	_L@J@J
s:deposit your	R@JLCW
s:deposit {x}	<MDKaX
s:deposit ¤	X==I9S
s:der #	CJA9[X
s:der .	8US9+_
s:der :	>AaDaE
s:der am	RVB8b?
s:der auf	jF_HC3
s:der bis	]ADF"a
s:der für	NUH<9a
s:der ist	f@VAC>
s:der kommt	?B<GN_
s:der läuft	CFf?;J
s:der muss	QF@BYM
s:der nicht	_<FCFJ
s:der vom	7?KFXW
s:der von	VXR6BK
s:der wird	-dHLIC
s:der wurde	;HQB<a
s:der {x}	Z?EYa:
s:der ⏎	U@7XRW
s:dernier de	UBHS@W
s:dernier pour	D[:^S;
s:derrama #	Va7JCA
s:derrama el	jDJGG7
s:des #	V?0BD[
s:des .	BL[Ha>
s:des :	8>YIZK
s:des de	FHBH6i
s:des du	GGTL?W
s:des et	=I?I=n
s:des le	8J;UbH
s:des vallé	HKFMJa
s:des ⏎	0B7CcS
s:description ins	BNMONa
s:descrizione avere	GEHKHd
s:desde #	aJRG:O
s:desde {x}	G1X=HW
s:desde ⏎	=@c<?E
s:detail credit	EIJOKd
s:detail in	AGEM?n
s:detail ⏎	EL@MGh
s:devi #	DICNFf
s:devuelto recibo	JDJNMc
s:deze is	DJ7]>e
s:di #	OM)>]U
s:di .	-ODUFl
s:di :	<ZX<:W
s:di anni	LMeNJ<
s:di del	BF[L?M
s:di entro	bB2^:J
s:di euro	a.JA.T
s:di il	=Dd?7K
s:di in	GZ_U:>
s:di mesi	CEX;@a
s:di n	IG?OLi
s:di {x}	:<PH:g
s:di ¤	YR<C^9
s:di è	>B8]b@
s:di ⏎	07=AW_
s:dicembre #	a5-LKV
s:die #	>PK:1e
s:die .	CGaAa=
s:die :	a>BS8T
s:die am	?F18_Z
s:die beträge	@AIOId
s:die bis	kD/ZD6
s:die den	>]9JFT
s:die der	;GBL;o
s:die für	PY]9Q>
s:die gilt	:G]U9H
s:die haben	CJHJDa
s:die halbzeit	FLFKaB
s:die ist	T@iAK<
s:die op	8;?I<s
s:die rate	^]INH6
s:die sind	VK=IGW
s:die termine	FLFKaB
s:die von	?da>BM
s:die wird	aA2E=W
s:die zum	;J[ABS
s:die ¤	NdBEAE
s:diese bis	UL:>bD
s:difference #	[J@K?M
s:direct .	?T>J?a
s:direct :	?UKKGU
s:direct of	4NGMKi
s:direct on	6VDHWV
s:disdetta il	HJ;YE_
s:dit vóór	L@ADXV
s:dividend #	<MJNHa
s:divieto sosta	LMIN=f
s:do #	r;5G,1
s:do .	HR:FO^
s:do before	VL9=a3
s:do by	ZK=WN;
s:do have	6M>GDj
s:do want	HMad=;
s:do ⏎	GC;K<i
s:dob ⏎	>BNI7g
s:doc .	DMGOLb
s:document :	BL:H^W
s:doit parvenir	JH:YWK
s:domain invoice	gCNLO;
s:domicile ⏎	LK;L>j
s:domiciliër op	^G>FER
s:don't card	bAKMKD
s:don't it	9KaV6T
s:don't the	CK49gU
s:don't to	=D9e5f
s:done due	4E^GFJ
s:door #	PI@F9e
s:door ⏎	>XLG?X
s:dossier #	4JEJ@p
s:down the	fFLLa4
s:dr .	;JAM:p
s:dr ⏎	HNGNDc
s:draw on	:JAMXX
s:drie op	DC^H;P
s:drie ¤	h>DMJ;
s:drop your	>GaKDN
s:du #	J7'H:w
s:du .	FMC:Kc
s:du :	0YXU,Q
s:du au	GHSE3a
s:du de	QEOYZ@
s:du est	LK.a[F
s:du soit	jHRGC;
s:du {x}	FH>J6s
s:du ⏎	:,s8N9
s:dublin :	INFM6k
s:due #	cC7GMC
s:due .	O50GZQ
s:due :	_7ADi-
s:due amount	n3JLH8
s:due be	?G3J7q
s:due flat	cBMOG@
s:due of	.JCK@t
s:due paid	>NOOOb
s:due renewal	@>ZACO
s:due the	VAXGY?
s:due you	;>:J8o
s:due your	;=:KOh
s:due {x}	24?D^m
s:due ¤	/h;J2g
s:due ⏎	b1)ETH
s:dura el	AMa@=M
s:duración el	@<VIDU
s:durata #	;FpDE3
s:durata il	NMaLIC
s:débit ⏎	FIIM?j
s:début ⏎	DHgJ@:
s:délai paiement	ZBCI]9
s:délivré {x}	FKeLG=
s:día pago	bKKKN>
s:días .	?F:L=m
s:días el	>GUG<]
s:dû #	DGFBFb
s:dû ¤	r;=JK/
s:e #	^k#>5:
s:e .	T;DW,Y
s:e by	hMAJ[0
s:e il	6=UFXT
s:e {x}	VG;K;V
s:e ⏎	:9BHUY
s:each .	Z@RZ<E
s:each by	bMOOO>
s:each these	r=?NK3
s:each ⏎	aV?KDG
s:ee ee	=IAI?h
s:een .	S8U;RM
s:een met	^Ja>K<
s:een op	@EQa9W
s:een van	@GMSD_
s:een verlengd	JN@c@B
s:eerste :	*H>BTj
s:eerste {x}	CS_D?K
s:effective :	7GLHCa
s:effective ⏎	GHgCA<
s:ein .	<HT_8Q
s:ein jahr	UA>VDX
s:ein lastschriftmandat	EHLKLa
s:ein von	]=IFIU
s:ein wir	/@M=Fk
s:ein ⏎	AITI7a
s:eine ist	6@X87h
s:eine von	R<_?EU
s:einer von	:J[UE8
s:eingang kündigung	NN@ILb
s:el #	W^;D[>
s:el :	aJCJCE
s:el ;	IZ9TVD
s:el a	aV1L)Y
s:el ante	bA88AN
s:el cierra	0HPG7i
s:el con	6U6Ak<
s:el de	@5M14p
s:el del	YC3>Ja
s:el el	>kE2NI
s:el en	]SL=Z;
s:el es	a?RD]3
s:el hasta	aI,5YR
s:el no	]F<JON
s:el nos	H=aIBS
s:el para	XF.X6a
s:el por	CZ;>aF
s:el que	aC1=5a
s:el recibo	>cCDEC
s:el se	LaI9:O
s:el sr	aHLLL?
s:el vence	BIkJK5
s:el y	LXQ9EO
s:el {x}	W_NN1G
s:el ⏎	B8E1Od
s:emessa scaduta	>HKOOe
s:employee :	KNEOMa
s:en #	_?LD:I
s:en .	G9OGUQ
s:en :	=BVYcC
s:en a	MB17.v
s:en app	YG9d3F
s:en banco	3WBH^J
s:en calle	FM?J?h
s:en cuenta	[a4O"M
s:en de	;dLBYE
s:en del	7;/M<u
s:en el	-K=BJh
s:en fecha	RfBGA6
s:en fois	gL>G:@
s:en hasta	L9PXEN
s:en junta	;GCI^O
s:en jusqu'au	4Eg4QK
s:en la	[;;MZC
s:en le	@7<a(g
s:en o	MFTc5E
s:en op	6<UCVT
s:en pago	V]INI;
s:en tarjeta	XL:Z;O
s:en tot	LNhMK8
s:en tv	CBdI?B
s:en vece	[>DM?Q
s:en {x}	;;HZJ_
s:en ¤	/S;V^T
s:en ⏎	B>?<ZY
s:end :	<GVFIQ
s:end contract	KKXaF;
s:end its	GNaNOF
s:end the	VH;_<V
s:end {x}	7KlQC7
s:end ⏎	_EaD:9
s:endet am	aDND;M
s:ending #	>f?GKD
s:ending on	ZR5KGI
s:ending will	DaRNND
s:ending ⏎	PaWKB8
s:ends #	8KlI=:
s:ends the	Q6VJCQ
s:ends {x}	]A7Q@W
s:ends ⏎	Z:WV@E
s:enero #	YX>BFE
s:entidad .	<JLLGb
s:entre #	V:;JRU
s:entre {x}	:87IY^
s:entro #	dBJ[@;
s:entro giorni	QI:H4j
s:entro {x}	aJ%6IZ
s:er #	[VZJJ<
s:er bis	QK8N<a
s:er fällig	f8GMIB
s:er op	59^@ZK
s:erhalten ⏎	>LHLFd
s:ersten abschlag	KbMKG?
s:erteilen wir	DHLKKa
s:erteilt bitte	h=IKC<
s:es #	YGKZ@H
s:es .	:FY:J^
s:es am	DEY[?=
s:es hasta	ELa=@S
s:es zu	aNOPP@
s:es {x}	TC8D^M
s:escrito el	GJ:RaI
s:est #	bITMJ=
s:est .	==7:.v
s:est au	BI6JQa
s:est en	:]GNH^
s:est jusqu'au	19m2EI
s:est le	i7%BNH
s:est pour	LHkCBK
s:esta .	FD?JTY
s:estimada :	V@ZFY<
s:estimado :	5KIGHm
s:estimat ⏎	lFOOM7
s:estratto al	JGHLKa
s:está para	BJZ<@]
s:et #	WY9Ga3
s:et d'œuvre	ADnE83
s:et de	aVQL@B
s:et la	ZDEDa;
s:et ⏎	:HQLF_
s:eur .	_W<QX5
s:eur am	?@DMHj
s:eur by	gKDMED
s:eur due	aJMNC=
s:eur fällig	TWANH?
s:eur zahlbar	F?IJKa
s:eur échéance	aW6KK5
s:eur ⏎	eU4S49
s:euro .	M=.:Uc
s:euro a	cCKNJB
s:euro il	a9YJ@B
s:euro in	BbFMHC
s:euro la	YXHL<K
s:euro meno	6X9^ZF
s:euro ⏎	j*99>N
s:even of	;J[ZR3
s:every .	>L:a=_
s:example :	EC=?9n
s:example register	KNWM>X
s:exercis to	;H=KbN
s:exigible montant	eJLLN:
s:expedición ⏎	:CjI=8
s:expir .	aM>@RJ
s:expir the	8MjMK=
s:expir ⏎	BC]I>P
s:expiry :	@GaIFI
s:expiry next	WA>JDO
s:f #	99OG9k
s:f rozeboom	FKDMAi
s:factura #	'66IA~
s:factura ⏎	K<=J<d
s:facture #	a?;KHW
s:facture du	IILONa
s:facture le	HHLMHc
s:facture régularisation	HJFNKc
s:facture {x}	JB;JEk
s:facture échéance	o;6KJ7
s:facture ⏎	ZA;MKS
s:factuur #	R89KIa
s:factuur datum	BLCNIe
s:factuur ¤	cBKJNA
s:factuurdatum ⏎	ZG_GE?
s:factuurnr #	=M>OLi
s:faire virement	aNFIHC
s:faktura datum	'KGIDy
s:faktura ⏎	i>ELG9
s:fall be	hNVMJ4
s:fall on	]DTF:D
s:fall the	>N<OJn
s:familie #	?JaKHK
s:familie ⏎	9H5G0{
s:family ⏎	Y>?E,X
s:fase {x}	FLFNId
s:fattura #	Z;:ED[
s:fattura .	X>BNMU
s:fattura del	TE7LH[
s:fattura il	7GIKGo
s:fattura scadenza	n94GA7
s:fatura :	eB5E<@
s:fecha :	aC=I:O
s:fecha cargo	TM?FAR
s:fecha compra	;HaLCN
s:fecha emisión	eB2KCL
s:fecha la	=GALUb
s:fecha nacimiento	HLCMGf
s:fecha para	WK=PDN
s:fecha vencimiento	[4N=9M
s:fecha {x}	M9>Z;a
s:fecha ⏎	O[VE9B
s:fee #	AVSC0a
s:fee .	aE<JIL
s:fee be	aG>I[<
s:fee of	iFCMI9
s:fee the	>a<JFP
s:fee you	BEEF@g
s:fee ¤	P9YKFQ
s:fee ⏎	[:5C9U
s:fees #	[_DJE0
s:fees the	B_8D;O
s:ferien es	GK@JHc
s:fermé {x}	LL7NKj
s:festgesetzt ¤	tAJMK,
s:fibra #	7ZaLJH
s:file #	XZ@K8K
s:fill the	DNIMd=
s:fin :	8G2I=q
s:fin la	;BaB:Q
s:fin validité	HLgLL9
s:final for	fH@JY4
s:final is	a]ZOF0
s:final on	VA>NEW
s:final ⏎	BIGLDg
s:fine #	PC;G>V
s:fine .	WN<ML_
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	iLDNF9
s:finish friday	dJXHI;
s:finish {x}	_a3LGI
s:fino {x}	aU8M:V
s:first #	Ya8KG<
s:first :	d:WE4D
s:first at	MY:L3U
s:first certificate	ELaL=G
s:first due	I<NOJ[
s:first each	a;ENOR
s:first is	FF>M?f
s:first of	W:VI=O
s:first on	Z[FG6K
s:first to	NMJKBa
s:first {x}	aPN>+L
s:first ¤	a6ILIN
s:fit ¤	gKOON:
s:five .	QGhJB5
s:five days	FMBMIa
s:fix #	@HeFLA
s:fix up	dO?L@A
s:fixed #	=LgNK<
s:fixed ⏎	NM_Na;
s:flat #	AI2I?q
s:flat total	cBMOG@
s:flight #	FJDL:k
s:fois ¤	[YCLE@
s:follow ⏎	rAKNK2
s:for #	H1[WCQ
s:for .	K=N=ZQ
s:for :	ZMJV^6
s:for ?	CI<i7K
s:for and	cACDQD
s:for book	VJaKh6
s:for by	AU,9Dh
s:for callum	<H@MEk
s:for days	@GEH6h
s:for file	INKM>_
s:for first	PD8IYT
s:for fixed	JMkBG6
s:for flat	XJaKV9
s:for fridge	EKTJ_?
s:for from	FKPM@X
s:for full	J]7If3
s:for half	dGALA@
s:for house	;IRMGX
s:for in	cLDNc2
s:for is	i@MDR7
s:for late	VNbFC@
s:for month	?6aT-Y
s:for new	.DSB[P
s:for next	1^>[CY
s:for of	aHMK9C
s:for on	^QC>QJ
s:for payment	LCQL>Z
s:for period	9IMJB_
s:for price	AL3K@q
s:for quarter	^J<HCK
s:for review	KN<Ee3
s:for runs	bHCMBF
s:for school	WMmKE0
s:for season	;Ia]X6
s:for service	BM8MVZ
s:for so	:?=J=p
s:for spring	]CEKc7
s:for tax	:MD>Zg
s:for the	WI,JaO
s:for to	PB,DQb
s:for two	FFGN;b
s:for up	EGID:c
s:for us	KKGMDa
s:for week	aK^J9;
s:for who	2K?I;p
s:for winter	@M=NEh
s:for year	7IZ_HQ
s:for {x}	2A+GQg
s:for ¤	V?<B;W
s:for ⏎	X8.SKY
s:force to	EMhLC:
s:forfaitaire ¤	fLGKN=
s:form #	<K9KWm
s:form by	UI@YFM
s:form the	:LFFRW
s:forma pago	Ih=F?G
s:four :	>LDOLf
s:fr #	[Y%>XG
s:frai #	,@[F<a
s:frau .	9BPI5b
s:frau caduff	LLCMMa
s:frau ⏎	5Wa=1U
s:free charge	@FYDSL
s:free for	JMLOCe
s:free is	5YaW=B
s:free of	/YcDAD
s:free on	DIRM6X
s:free until	=Fa3[C
s:free with	6=JI:d
s:free ⏎	CK-JUg
s:fri mon	GIIM8k
s:friday .	9JCM@k
s:friday monday	AMFMEi
s:friday ⏎	gJEMLF
s:friend the	9AaLEM
s:from #	@M^@?P
s:from .	gBKH=G
s:from :	Z9aD5I
s:from account	aV=IF>
s:from am	7K?MEh
s:from and	EK]J?N
s:from bank	F_>QFG
s:from by	Q@PXRE
s:from card	aO2DDG
s:from no	WN:[U=
s:from on	m;*<1D
s:from pm	CK=MN_
s:from so	aCWMDB
s:from through	;KSIBW
s:from to	EBbDXD
s:from until	1HHETa
s:from up	_LgKE4
s:from {x}	:L=K3w
s:from ⏎	Z:l@D4
s:fue el	O=<E>h
s:full #	OLHL=[
s:full by	T<FLZV
s:full must	oNFIH6
s:full {x}	=JCMaR
s:full ⏎	8FdMCH
s:fund #	b@DLDC
s:fällig :	MXXA%I
s:fällig am	8;>K?s
s:fällig {x}	V5BJG[
s:fällig ⏎	:Z:E9a
s:fälligkeit {x}	U?=JBO
s:fälligkeiten ⏎	ehBMA'
s:für #	QcWQH<
s:für :	e9CK<G
s:für bis	La>EPT
s:für jahr	a<JAIH
s:für nächste	IH<FGk
s:für ¤	:YAU9]
s:g #	>GaKFM
s:gaat op	BZHC@V
s:galette rois	:HCIXY
s:garage #	b>=LEC
s:garage ⏎	cBMOG@
s:gas #	>aTF]=
s:gas check	IL9N_J
s:gas {x}	IM?NPV
s:gas ⏎	EH8JZT
s:gb #	aMUK@P
s:geachte ⏎	INHNIa
s:geb {x}	<AUI:_
s:geboren {x}	KMBN=f
s:geboren ⏎	IK<NLh
s:gebühr #	IG>LL_
s:gebühr ¤	a<IZDN
s:geen .	9K_A>X
s:geen op	]<;D0[
s:geht am	GK@JHc
s:gekündigt .	;F[M7O
s:geld bis	wH29:1
s:geldig m	BGQ=<S
s:geldig {x}	LKkKH8
s:gemeente ⏎	EJJL>b
s:gemeinde ⏎	:E<M=m
s:general on	CMIOFf
s:general ⏎	HKMM;g
s:gesamt #	N;HHEa
s:gesamtbetrag ¤	BFGNNc
s:gesloten {x}	KN?MDf
s:get #	JB<HAc
s:get by	VJ8I5a
s:get free	IN9NBh
s:get to	]K=@MI
s:gets on	fO;B4@
s:gewesene ist	@LKNI]
s:gezin omschrijv	=LLOMe
s:gift ¤	9VRNMU
s:gilt bis	CEmC?:
s:gilt {x}	BLg@D>
s:giorni ⏎	FKEMBb
s:give ¤	OL<HDa
s:given {x}	_M@KDQ
s:già .	j@<IL6
s:go on	U6MG+V
s:go the	eB7J9J
s:go to	7G;?Wr
s:go your	C[AJ?Y
s:godelieve ⏎	FKAMEh
s:goed te	HJBBCf
s:goes #	@KCOLf
s:goes by	DO=ME]
s:goes of	KdHMN7
s:goes on	O_Q>6F
s:goes the	VD:EAc
s:goes to	A:MC7j
s:goes your	8;=LIn
s:good #	>M7NGl
s:good .	;KKG:e
s:good are	WO>M9c
s:good to	@BZKCO
s:good {x}	EH_J2N
s:graag voor	WLKMX@
s:grant the	KMoNL1
s:grant to	5MiG:O
s:grant you	ANeJF=
s:grati el	@?BSYT
s:grati ⏎	FI<@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	f>KJJ<
s:gst #	6YBNLa
s:guarantee your	ELjNK6
s:guten frau	GLCKEb
s:guthaben #	7KHKLi
s:guthaben ¤	6=DKIk
s:gültig {x}	DHhN@;
s:h del	>N?K<f
s:h h	AL>NEm
s:h le	ELAMKd
s:h {x}	aLUN@B
s:h à	UJAN:^
s:h ⏎	CC?;Wa
s:ha .	YJD?c8
s:ha fino	fDWIC>
s:haben am	MCVA:X
s:haben sie	UEBA6Z
s:had #	VDYJ@I
s:haftpflichtversicherung der	0MLNMo
s:halbzeit die	FLFKaB
s:half #	VUBI^<
s:half .	QL8HaW
s:half charge	@BHNMg
s:half from	PI:MI^
s:half on	2HYJ=_
s:half the	aH?H3Q
s:half to	cGWHB=
s:half until	@M?L@d
s:half {x}	MUMI6Y
s:half ¤	aMKNI@
s:half ⏎	aK?FCS
s:hall {x}	[NFO?U
s:hand #	aJHLDH
s:hand on	UL@M<W
s:hand to	aM=JHM
s:hand ⏎	MONOCa
s:hanno fino	3L9G8m
s:harbour #	ANcAIE
s:has .	NIQG_@
s:has be	lDAaa"
s:has been	kLBKD4
s:has cancell	CM>JMh
s:has extend	GMeHG=
s:has reach	KKEG1_
s:has receiv	bMDa6?
s:has renew	HLCJKa
s:has to	@G8I=i
s:has us	NI=H>a
s:has you	hMDHO;
s:hasta #	f<mH=,
s:hasta {x}	M4L7VX
s:hasta ⏎	N<TARL
s:hausratversicherung beginn	JNaK<P
s:have #	^B17/^
s:have .	^ISG8N
s:have be	QLhWM,
s:have by	LD?OWW
s:have check	lLDI3@
s:have cheque	iNJK9A
s:have direct	tELKF2
s:have in	SK?REZ
s:have money	PM<?7^
s:have on	@DI?WW
s:have out	ZEcF5?
s:have pay	UM:HCU
s:have payable	ANOOLa
s:have receiv	>NMNJc
s:have the	a9j>/;
s:have this	PLALIa
s:have to	hLWJ<:
s:have you	8MAMCo
s:have your	;GE@@l
s:have ¤	JI9HaO
s:haven't by	RJRQ]1
s:health ⏎	IIJLFa
s:hear for	FNFKEd
s:hear you	*BSaYE
s:hebben op	>ADLBk
s:heer .	CHCMIi
s:heer ⏎	7@YE9[
s:hello !	HNEMaD
s:hello your	FLCLNb
s:hello ⏎	3ALHn;
s:hemo su	CC>LIg
s:her on	OH4J4g
s:here the	1K]L?i
s:here {x}	UMbNW:
s:hereby that	BKINMa
s:hereby to	AO[H:V
s:herr ⏎	5DY?1^
s:het #	@IXF<U
s:het .	ZLO?HM
s:het af	=fPLI<
s:het bedrag	OR@E?Z
s:het in	HZAa?<
s:het is	2ZMF9Z
s:het loopt	AEpY@0
s:het op	UR*QBV
s:het uiterlijk	TDZC.U
s:het van	QHV6YI
s:het vóór	NH5Gc:
s:het weten	EJVZK;
s:het wordt	<ZHS;[
s:het zelf	_JIM[;
s:het ⏎	EEEM@h
s:hi your	OH_I@E
s:hi ⏎	;>]CWH
s:hire #	YF>MDT
s:hire ¤	~AKLF"
s:his on	GG8IU]
s:ho #	GNcMJ@
s:hogar #	HC<NNj
s:hoja la	B?CJaK
s:hola !	D@ZJ=Q
s:hola :	8>?GU_
s:hold date	iNLON8
s:hold the	@LZM>R
s:hold until	UD(C^[
s:holiday :	ABRLAa
s:home is	AMHM=a
s:home on	9LF9d^
s:home your	>I<Ia]
s:house the	]FUN@B
s:house ⏎	VI=IPN
s:hrs cerrado	KKDMHa
s:höhe #	P@GLGX
s:i .	Z[]F<3
s:i it	XLGK>U
s:i that	NKaI<E
s:i the	PLAGCc
s:i to	=NJNIe
s:i you	.LXL?e
s:i your	RI?I;c
s:i ¤	28jF@R
s:i ⏎	0C^FRK
s:i'd it	oN=K<8
s:i'll the	=MFMEf
s:i'll you	YNRJ?L
s:ich um	hKIFO2
s:id #	3IKM<l
s:id de	@E>N?d
s:if #	WA9A>W
s:if after	]F@KGJ
s:if book	8LBG8p
s:if by	WC?Cc>
s:if can't	AND9j<
s:if could	sL?E5-
s:if do	KI7kIE
s:if don't	4GOdY4
s:if have	UHX;IO
s:if haven't	MFZaH@
s:if is	aEIBKE
s:if isn't	GIa>XF
s:if like	ZEQNa;
s:if money	iOEHD<
s:if order	?L7F8o
s:if rather	XNG_=@
s:if sign	FNIJ>b
s:if want	EL_^<>
s:if ¤	oMLLF1
s:ihn am	8cHLKC
s:ihr #	c;UH>F
s:ihr :	9D<GQa
s:ihr bis	YMMQO>
s:ihr endet	=DN=]N
s:ihr für	>KWJL^
s:ihr ist	<]dF[/
s:ihr vom	IN6MGm
s:ihr von	CLcLJD
s:ihr ⏎	AA7?YP
s:ihre #	NLdML=
s:ihre .	>J7=lH
s:ihre am	T?<K@X
s:ihre bis	ZCP8a?
s:ihre endet	FJUYT5
s:ihre für	n3=SB7
s:ihre ist	R=aEU:
s:ihre vom	:DIA<l
s:ihre wird	HDDIMb
s:ihrem ein	CeHJK9
s:ihren bis	>N8]_;
s:ihrer wird	0MLNMo
s:il #	c^LB;8
s:il .	FIG4^S
s:il abbonamento	E=W=8W
s:il chiude	AK=JAh
s:il con	REYF9P
s:il del	8DUBXQ
s:il di	N37CaU
s:il dura	MNeLN:
s:il entro	L@;ZVK
s:il il	2TIG@j
s:il in	TCWB<P
s:il la	[D=GNQ
s:il medico	HJOJ?Z
s:il non	aF:>DS
s:il numero	FF?K?j
s:il passa	?X?KZJ
s:il per	a?IVPC
s:il posto	EK]Jb7
s:il può	>INVUT
s:il resta	?J7E?l
s:il scade	ADrG>.
s:il si	6Ia=6a
s:il va	iLA>]0
s:il à	LHeJa4
s:il è	FCe;DL
s:il ⏎	>AQ8l?
s:im #	3F4CWb
s:im .	A6>QNc
s:im bis	OE7=SW
s:im ⏎	V9TV1M
s:imola ⏎	MLcMK>
s:importe #	QDSB;T
s:importe límite	F?aLJJ
s:importe ¤	Ld"EAM
s:importo #	aT0>4H
s:importo pagare	k@LON7
s:importo ¤	Fa:F?W
s:importo ⏎	_7@KBG
s:in !	?=V>[J
s:in #	6:X=OU
s:in :	nH?DJ>
s:in a	aLD[8@
s:in account	P?;JLW
s:in and	KGkSR5
s:in app	:GVf@>
s:in area	KLFMAc
s:in at	QGFC8a
s:in bank	?79H1v
s:in bite	p8LNL4
s:in book	TLBMb>
s:in by	mBGTE>
s:in charge	CKNNNb
s:in dal	25]B1Z
s:in delen	V(FI>X
s:in draw	=KFMIh
s:in e	WZD?Z9
s:in entro	>UD[_5
s:in envelopje	aLBH9P
s:in fino	:LVN3S
s:in from	:JZL@R
s:in go	mE?LA6
s:in hall	FMWM5^
s:in hand	ZKEXa2
s:in house	WNZE]9
s:in il	Xk">'M
s:in installment	cBHNNF
s:in instalment	@KOOPa
s:in is	AF^G>L
s:in keer	aa?I>/
s:in lump	Z:ELHU
s:in name	@LgL[7
s:in of	QISJ7a
s:in office	SI6MQR
s:in on	EM0MNc
s:in part	[N9LDM
s:in parti	R?EMEV
s:in payment	dDNOO>
s:in post	8JCKUc
s:in road	AL5KWa
s:in shop	ZGV@P>
s:in since	LN?NLb
s:in street	BM<MAl
s:in teilen	YA@C>P
s:in termijnen	8gEIY8
s:in the	k_2I3K
s:in until	2ET>AZ
s:in up	<MRJ@U
s:in von	X?AKES
s:in we	cLJIDC
s:in week	PDYI0S
s:in with	8JVGWT
s:in year	EN>NKf
s:in your	aTPIR<
s:in zweite	FLFKaB
s:in {x}	AJZ9UM
s:in ¤	bGJL<J
s:in ⏎	OX@:>a
s:inc ⏎	@LBMIh
s:incluido el	>bQDGG
s:ingangsdatum ⏎	C>nF@4
s:inicio {x}	8GKH=[
s:inicio ⏎	AGlHB6
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	DA;HZW
s:inscription #	;MOPPf
s:inspection :	BEuK&6
s:installment #	f<INMJ
s:installment ¤	cHEOOC
s:instalment #	eN>GG<
s:instalment be	0REMHi
s:instalment chf	bMOOO>
s:instalment date	a6MONF
s:instalment due	gGJNE;
s:instalment of	O8>JIX
s:instalment on	=MMNMe
s:instalment {x}	lHNOO5
s:instalment ⏎	DhFGFF
s:instead {x}	YK:KG]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:int #	Y6<IDR
s:interest #	aHaMJ:
s:interest to	9J8LIl
s:into account	+?ELai
s:into bank	?JKMGf
s:into on	8K=NEm
s:inv :	BLGLDj
s:inv ⏎	a>CK@K
s:invoice #	b88F=F
s:invoice .	EKELGn
s:invoice date	?MJNHg
s:invoice due	_?CJ:G
s:invoice of	ELMNNc
s:invoice {x}	[K8L?S
s:invoice ⏎	SBAI<R
s:ip server	BGHMNc
s:is !	UJ3B6j
s:is #	uF.A&@
s:is .	aT=7WM
s:is :	_8=I3Z
s:is ;	-_4@L_
s:is a	4Da=4^
s:is after	1H]LPa
s:is and	KX?H6a
s:is at	lDVH.0
s:is be	~D,H0-
s:is before	MJ2J9b
s:is by	b[G[M(
s:is due	dLJOK@
s:is for	S2aA=Q
s:is from	_>%F0d
s:is good	aHBG9T
s:is in	i@7N8P
s:is its	>JCL<j
s:is one	9KiLJ;
s:is op	[UW>-E
s:is paid	_K_LJ7
s:is so	gLaH62
s:is the	Z>4UTG
s:is through	KIoKD=
s:is thursday	BKYDc:
s:is till	QLOJ>S
s:is to	??ZM"d
s:is tot	4<a>7W
s:is up	D:yE97
s:is your	8D?JLc
s:is ¤	?d@KFP
s:is ⏎	4=T<4j
s:isn't by	iM2D6O
s:issu :	@GNH8a
s:issu {x}	]FZIK?
s:issu ⏎	cBLEQB
s:issue :	@KAMIe
s:issue expiry	WA>JDO
s:issue {x}	fITMF?
s:issue ⏎	FC__7A
s:ist am	Z37E[I
s:ist bis	:]qBK+
s:ist der	?FdA7J
s:ist uns	CMDHFa
s:ist zum	FNAEbH
s:ist {x}	?BY8:_
s:it #	R[^LI;
s:it .	RBQ;aL
s:it :	VZaJE0
s:it a	ZMaG9?
s:it and	VNWGY;
s:it any	SK[KY8
s:it at	QH8F[K
s:it be	O:aA>M
s:it before	hJaE64
s:it by	X;)GZM
s:it due	3IhL8L
s:it for	fF_F3:
s:it here	XNZF;=
s:it later	iL97[1
s:it me	iNFI8=
s:it not	<LcH8T
s:it on	AP]F(Q
s:it or	XMDD:P
s:it paid	iOWLJ6
s:it take	O@LEQY
s:it tell	DMEQY?
s:it the	V;'8T]
s:it to	WGa81H
s:it until	NHdG7K
s:it us	PI3UTJ
s:it we	]K>BX9
s:it you	dMDH@F
s:it your	R(KCQZ
s:it {x}	:BFCa^
s:it ¤	XX<L>Q
s:it ⏎	X>QE,U
s:it's on	4GeK=E
s:it's until	<LVJ=S
s:its on	OCQD7S
s:iv .	DKIMLa
s:iva ⏎	6EOLFc
s:jaar .	FCSR2Y
s:jaar en	EWRC:V
s:jahr .	7Z<b:O
s:jahr ⏎	II;X@[
s:jahresbeitrag #	IaFXG=
s:je .	V?5S4_
s:je :	,cMJAY
s:je bij	>=a=YB
s:je is	69=77v
s:je loopt	IIhLK8
s:je op	3e5Z:J
s:je van	@aRIDL
s:jeweil lastschrift	AcILL>
s:jeweil ¤	S_EMH:
s:john ⏎	BNEOJg
s:jury on	LOAOCh
s:jury ⏎	FM9GZR
s:jusqu'au ⏎	WAV@9Q
s:just the	HNKOaA
s:k ⏎	5?YL9Z
s:kan en	PJ*Zg&
s:kan m	=H8bTD
s:kan tot	GN<d6U
s:kaution #	cFGGFB
s:keer #	hTAIH4
s:keer op	2hBFHL
s:kenteken #	;9^K<N
s:kindly by	UMGE_9
s:kindly payment	aNNOKF
s:kindly the	TM9LPS
s:kindly this	[NJKV;
s:kindly us	DKZ>SX
s:konto #	iYEMM,
s:konto .	A^BJ?O
s:konto :	7[MNNT
s:kontoauszug #	BFGMIi
s:kost #	6GA^Aa
s:kraftfahrtversicherung rechnungszeitraum	fEFJF=
s:krijgt #	:GEDAi
s:krijgt ons	@EAG]Y
s:kristof ⏎	FLJMKa
s:ksh ⏎	YF7C8Y
s:kundennr #	=@IONf
s:kundennummer #	AGAJFg
s:kwh el	>@dIMB
s:kyle born	LJAMIc
s:können bis	/NK4aU
s:kündigen bis	AN;gA?
s:kündigung bis	DL@d@>
s:l #	ELEMJd
s:l'année #	g<WMJ>
s:l'eau coupée	JMDMBd
s:la #	Za6M2Y
s:la .	DK0IXY
s:la :	8:Fj0O
s:la a	Z@4Y/X
s:la abre	CKAM@h
s:la al	>_BK:Y
s:la ante	Z70N_?
s:la avant	MM6>VR
s:la con	^D3OFU
s:la de	]b4?YD
s:la del	9R1EeR
s:la della	?EXEUK
s:la des	SD?V9c
s:la di	qSQ9Q)
s:la disdetta	EH-@Ir
s:la du	X5MSNM
s:la el	PmM3M6
s:la en	+Da^(V
s:la entro	aH8kB2
s:la est	[WMC5P
s:la et	AJ;C_P
s:la extraordinaria	ELGNCc
s:la hasta	_DMZD;
s:la il	a3E</^
s:la in	GX^J>E
s:la la	<G]ASN
s:la le	Ga_6?I
s:la n	FJGNMa
s:la patente	KM@NJb
s:la per	=COO=b
s:la polizza	MLfNM;
s:la pour	a?P@V=
s:la que	'6VVAa
s:la rata	Y:1C<a
s:la renovación	EB3WHV
s:la resta	aCC]=E
s:la se	6;7NQh
s:la sera	;[BL9[
s:la será	EJPIBa
s:la te	UVP=ML
s:la termina	CGbLAH
s:la {x}	A>TEST
s:la à	N?HDbB
s:la è	1S+ZbH
s:la ⏎	B6?>Jj
s:laat ons	CIWaI8
s:laat weten	HM7[T<
s:laatste :	;FSR?T
s:laatste valt	;CZCBV
s:laatste {x}	6FLVe>
s:landlord safety	MMEMLa
s:lane ⏎	DJ;KUU
s:larch ⏎	=GOML^
s:las .	UCXF;P
s:las :	9GZ@SN
s:las de	d>GMEC
s:las del	?B6]YH
s:last #	JcEML<
s:last .	AJdY8F
s:last :	EAJ<+d
s:last by	XE:H5Y
s:last day	E?lB9?
s:last for	e9P>[4
s:last is	CJcFMF
s:last of	LZZ:*L
s:last receiv	<MGMLh
s:last to	C<2dl5
s:last was	<I8F<o
s:last with	TH_FZ:
s:last without	aNGMFB
s:last work	BM3K<r
s:last year	>I]L8U
s:last you	bI]K>6
s:last your	:GaJ<K
s:lastschrift {x}	AbILL?
s:lastschriftmandat .	[?IHGT
s:late of	gDIOL>
s:later #	OD<h?>
s:later the	fLGIC@
s:later {x}	EJCKLe
s:latest .	7GFK:m
s:laufzeit monate	=X]YC3
s:lawn ⏎	AG=H@h
s:le #	AFX^%[
s:le .	ZS:?MX
s:le :	Z?SFRF
s:le a	@C1B6v
s:le au	2GaGKU
s:le avant	RCYa3F
s:le d'ici	aD@D;S
s:le de	LYP:>T
s:le del	EI>Z;a
s:le des	[K@DZA
s:le di	aL>I@X
s:le du	/6GHPg
s:le el	E[VC4S
s:le est	EIR7?a
s:le et	NUT@XB
s:le ferme	MNCONa
s:le la	:PJc0_
s:le le	PW/Jc:
s:le pour	UEOFc8
s:le que	W@:?gC
s:le sera	;SHCNd
s:le vous	EKa^7H
s:le {x}	(Vk:C?
s:le à	EJ7FbJ
s:le ⏎	T0GZ3]
s:lease :	9HSKIW
s:lease is	>KaLJC
s:lease on	FKfER<
s:lease the	;LSLHV
s:lease up	>LZMIL
s:lease {x}	TE6^=W
s:lease ⏎	JN;JLf
s:leav account	kY?IJ(
s:leav bank	dICFa2
s:leav on	2CWDAd
s:leav {x}	>K?N9o
s:leave :	;G:Cab
s:leave bank	9iELM:
s:leave in	gH><9H
s:leave on	WETK8O
s:left #	:H^IZ0
s:left on	IMEMHc
s:left the	aM_L<7
s:left your	R[aMG7
s:left ⏎	7ChA'N
s:leistung netto	DJbFCB
s:les .	]?M<MN
s:les de	R<-PRT
s:les du	_B<I6S
s:les le	aCBF:a
s:les pour	FGA@XZ
s:lesson #	:KEMIj
s:lesson back	JOJN?f
s:lesson on	LMaZ:L
s:lesson {x}	6H>L<p
s:lesson ¤	Ea;D<N
s:let have	VH-8aE
s:let know	,IPX_5
s:letter reach	:G?aZD
s:letter {x}	_I>LII
s:letzte :	ISSA:V
s:letzter :	K>aR6D
s:levy #	gIIKH;
s:libellé crédit	HILNKa
s:licence #	@KdL;B
s:licence from	ON:NNg
s:licence the	9HEKAd
s:licence your	WN^MK>
s:liebe ⏎	:DP?0f
s:liegt .	7<M>;g
s:lieu #	>dDIHD
s:liever ?	6=RiB4
s:lift out	LOFOLa
s:lift ⏎	^F>@4R
s:lighthouse on	FO;NIk
s:limite paiement	nCFJL8
s:limpieza serenazgo	PaIHG=
s:line #	8BULA[
s:line ⏎	IMEMHd
s:linge #	IKHOKa
s:list ⏎	:F6J[j
s:llega el	MMdIH=
s:lo .	HOR_4M
s:lo a	aI<aP4
s:lo el	fC<A=G
s:lo en	1Q;U7a
s:lo entro	]?VDS<
s:lo hasta	AGL]>O
s:lo por	:_UHER
s:loan #	Y9/HZN
s:loan on	:HZMBS
s:loan paid	@MJNMb
s:lodg the	cD9JJC
s:loft ⏎	LM?LNa
s:look for	J??H2e
s:look it	LE:JOa
s:look the	CMCM9g
s:look to	PMFIaC
s:look your	9DIK2g
s:loonstrook #	?K?LKk
s:loopt en	XI]Q>?
s:loopt m	<HS8:U
s:loopt op	F2fGBG
s:loopt tot	B>>BEh
s:los #	>H?I=o
s:los .	h><;S>
s:los del	5A5FgK
s:los ⏎	9IEK8r
s:lot ⏎	VEAK7e
s:lr kxd	?LYM<S
s:lugo validità	MLcMK>
s:luis ⏎	INCOId
s:lun #	GK<L=c
s:läuft bis	EJDGHd
s:läuft zum	LOrFK/
s:läuft {x}	GJVSY;
s:límite pago	RA?FIU
s:línea #	@J]IIM
s:línea ⏎	AE=ESa
s:líquido percibir	DGHNKa
s:líquido ¤	>DJMMd
s:m #	<JAM@m
s:m et	9F>MFn
s:m on	TGeI:>
s:m ⏎	T4PIUN
s:maak bedrag	jFGJG9
s:maanden .	G@7A>k
s:madame vous	;M=GJl
s:madame ⏎	6>[DH]
s:made to	]MGN?H
s:mahnung #	<@GNLf
s:mail check	bI>H>K
s:maintenance the	ZOaKN>
s:make #	?MJLFd
s:maken bedrag	/AIKGq
s:malgré rappel	FKHNFa
s:mar .	cNKNG@
s:march to	9GGaSN
s:matricola #	DJ;KDj
s:may .	VMHF]6
s:may have	iLGHV9
s:me #	MF?LZQ
s:me by	PJ9SZ9
s:me it	MNBHc5
s:me {x}	>HEK=n
s:medical ⏎	NOHO8l
s:meet on	>LINNZ
s:melden sich	>MG<j8
s:member #	LG<IFh
s:member {x}	ENaJZ=
s:member ⏎	;LXKJY
s:membership #	nLFLMT
s:membership been	?KPHLX
s:membership on	TF5G@f
s:membership to	OOaNO@
s:mensa periodo	aDDNNC
s:merci nous	ZLAZM@
s:mese el	?:_I>V
s:mese ⏎	7E8d2[
s:mesi ⏎	HB?FNa
s:met .	:9PUTY
s:met jaar	GLKg<8
s:met ⏎	7D1D1|
s:meter #	VIEM@Z
s:mevrouw ⏎	AH;F7r
s:mi #	XLAM?W
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HZa
s:minimum #	VARE?P
s:minimum ¤	J6JID]
s:minorée ¤	gMGMO;
s:minut the	IOMOAd
s:mit frist	:J[UE8
s:mit ⏎	?G6J7r
s:mme ⏎	5?YJg@
s:mo #	CJBL=h
s:mo do	EKGMFa
s:mois #	Gc:CGM
s:mois décembre	FHCMBi
s:mois le	AKP4Ca
s:mois à	KLdVJ8
s:mois ⏎	;:&e9]
s:mon #	FOGNFe
s:monat wir	;UEH[V
s:monate bis	I[WXF6
s:money by	iNDJ<>
s:money on	EKFMDc
s:money the	fMXJ>1
s:money {x}	2KBMAn
s:monsieur votre	HDjI=A
s:montant #	YH4EET
s:montant de	/rJMM0
s:montant ¤	Aa;HGM
s:month #	P6KCDZ
s:month .	^<SC>E
s:month be	a;>MKQ
s:month first	,g?KIY
s:month last	e;@LMT
s:month on	NcIKGG
s:month the	*AXWQR
s:month to	=LbHLH
s:month your	6?X_EW
s:month {x}	aA_IJ9
s:month ⏎	[?(@2l
s:monthly #	_M<G<E
s:monthly fee	>IELMf
s:monthly of	UV]KD>
s:monthly ¤	QW6BGL
s:more on	jILON8
s:more ⏎	?IIa=b
s:morn ⏎	?H@K]J
s:mot out	KMfNL:
s:motor ⏎	>KTOIc
s:moved on	;G:MHl
s:movimiento la	HLAIKc
s:mr .	=8[E3[
s:mr mrs	<<GIFc
s:mr your	<IeMX>
s:mr ⏎	=GKEOa
s:mrs .	HdEE-K
s:mrs ⏎	5AXI?W
s:ms .	ACELAd
s:ms your	=ANH]Z
s:ms ⏎	GHIM3i
s:mump #	ELAMEh
s:muss bis	EK?W8^
s:muss zum	QN@YCQ
s:must back	aMQIL4
s:must in	uK6;S*
s:must left	8MkA3H
s:must lodg	AM[J^4
s:must out	=LVGBT
s:must paid	_K=LBI
s:must receiv	^J=AVB
s:must the	+BIZ[Z
s:must to	ULD?YN
s:must us	MG.JbL
s:must with	EG4[B_
s:must you	3LVE;l
s:mutuelle troi	HKFMJa
s:muy el	D>QZ6O
s:mwst #	AV]K<G
s:my by	nKB@Q-
s:my on	BMHNHc
s:más el	V;5WLM
s:médicaux #	>CaKHE
s:müssen bis	@Ij<8;
s:müssen tun	@a?EFU
s:n #	4DEG=w
s:n .	DF8L8q
s:n :	6LiF?;
s:n le	0kBKD<
s:n osei	XD>ILL
s:n ⏎	_9OD3Q
s:nach ferien	<H9G7p
s:nachzahlung ¤	i5=HBR
s:nacimiento ⏎	9BGMIn
s:named :	NN@NNb
s:nata {x}	JK>N6k
s:nato {x}	IK>M;k
s:nd #	b9IMIH
s:nd due	L=MNEX
s:nd on	gENOL@
s:nd ¤	5hJLIZ
s:ne pas	L:)CJn
s:ne plus	EBaSC?
s:need #	uFCC9-
s:need be	DIc?SE
s:need by	pKAE9:
s:need know	DK[b9?
s:need pay	:I<HCk
s:net #	"6aKFw
s:net days	eJHMH<
s:net payer	TO<LBQ
s:net ¤	/[KNLj
s:net ⏎	jARJ:9
s:netto #	16_EDY
s:netto op	>H^NJI
s:netto ⏎	S9GIDV
s:new #	Z[8G?T
s:new :	7e3GSQ
s:new apply	MKANLd
s:new by	S@]E7K
s:new from	]B=GSS
s:new in	6@]E?a
s:new is	V_7G7P
s:new ny	fCNOL;
s:new on	PJDF3a
s:new should	9IHM<l
s:new will	.16M>~
s:new ¤	i]LIG3
s:new ⏎	CH@J;q
s:next #	cO=HAJ
s:next .	4S@BbH
s:next date	X9[H>C
s:next due	8Eo;EA
s:next is	:44GTd
s:next of	4RYJRR
s:next on	PF;M7e
s:next payment	nR5HD7
s:next read	7;>G5t
s:next test	HE?Lj3
s:next to	UJ@JCY
s:next up	;G:KbM
s:next will	>d>MFH
s:next {x}	bG:^6H
s:next ¤	Y4C^:G
s:next ⏎	aL<LB[
s:nicht .	[RI8JM
s:nicht sie	@M;eGA
s:nicht verlängert	LNm3F=
s:nicht zum	SNBaJ@
s:nicht ⏎	[D2DQL
s:niet .	u2;8T6
s:niet ?	?ARR_9
s:niet op	^:8W>Q
s:night ¤	@JEMGf
s:no #	=FeDDV
s:no .	a1+>Ta
s:no :	e8,N6N
s:no a	EEbLX=
s:no after	8Kb[;D
s:no al	hJ?AT:
s:no cs	HMJMGa
s:no date	n8IMK7
s:no el	EB]:SM
s:no fee	<K@E:k
s:no feeling	8K>jV8
s:no for	C@<H@i
s:no from	CLAJBl
s:no hasta	8MFPH]
s:no in	;L6bLR
s:no la	[F4_WA
s:no need	=NI?ac
s:no on	IHHB1i
s:no que	6a:UJM
s:no tarde	aHDL[?
s:no than	X?F[QB
s:no will	;DEGFi
s:no ⏎	E=DAMc
s:noch .	oK?A<4
s:noch zum	?Ha@2W
s:noch {x}	FG=KBl
s:noch ¤	SE=DEU
s:nog #	kKDD<;
s:nog betaald	bKBKHE
s:nog betalen	L8NNNX
s:nog tot	;DZ6[G
s:nog ¤	bGCJAC
s:non pagata	aHODEA
s:non più	BAaF7T
s:non ⏎	l9B99B
s:normal date	?FDNMg
s:normally #	GOGNKa
s:nos du	LIFMLc
s:nos el	L8F>ZW
s:not .	KFUGb@
s:not :	TKaCF>
s:not after	/IYGET
s:not bill	EI@MDf
s:not by	;De3UM
s:not for	ZLcG=:
s:not it	4LEHEm
s:not on	ZF,C@e
s:not than	NEO7aL
s:not the	cH;Z6C
s:not to	DK.Z7n
s:not us	VL>^DP
s:not you	9JOo::
s:not ⏎	8:AJEs
s:nota credito	HILOMa
s:note #	BKENIi
s:note the	aJ:YE?
s:noth pay	4FDM?r
s:notice #	AI?HFk
s:notice .	DM>OIl
s:notice :	DI2S?l
s:notice the	7HOZ:Z
s:notice you	FLY8RT
s:notice {x}	HN@NLb
s:notice ⏎	O_8I3V
s:notre #	aLGMMD
s:notre du	SH@J=d
s:nous avant	UK:XV9
s:nous bien	TE@F9a
s:nous le	N?HT_<
s:nous parvenir	cHLGHB
s:nous plus	6L3gKF
s:nous pour	YFJN8U
s:nous remercion	[KEC[9
s:nous un	aMC^?7
s:nous votre	Eb@Aa4
s:november #	@GMNJd
s:novembre #	7=AMIp
s:now #	k<UB]-
s:now .	?KFK=h
s:now until	fMZG:6
s:now ¤	PQDI@W
s:nr #	'=aELa
s:number #	XCKG<U
s:number the	OHYJ]9
s:number {x}	PL[M<N
s:number ⏎	WELJ:U
s:nummer #	BKCMJd
s:nuovo {x}	:H4Z3j
s:nur bis	8GXZ6Q
s:nur {x}	KN@NLd
s:nur ¤	BI7G:k
s:nº #	>CCLGi
s:nächste :	[J*A,_
s:nächste fällig	32gJR5
s:nächste {x}	@9aXS@
s:né {x}	>KTMFV
s:o #	VJ6H>Z
s:o .	DHVB=V
s:o a	ONAe;;
s:o box	GJ>JIe
s:o transferencia	WH@FFU
s:obra el	BHaG6N
s:of #	ZRLD9R
s:of %	QJNJ:T
s:of .	WQE=JP
s:of account	Qf>JJ5
s:of and	L?4G[U
s:of are	bL0H=X
s:of as	LMANNa
s:of bank	X9XMFH
s:of bill	0LINKq
s:of by	SL@Ga?
s:of company	>MGKNb
s:of date	5A^F;M
s:of days	aBYMHA
s:of expir	8CaLEI
s:of is	aERK>@
s:of lease	EL<NNh
s:of minut	:H>MEm
s:of month	R[O@<I
s:of must	GM^<NS
s:of new	;J:IbH
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfHK6
s:of season	<NDTCa
s:of to	IEWK=W
s:of until	CLRL?T
s:of was	:BGNJl
s:of will	MA*LWg
s:of {x}	X=aD7G
s:of ¤	S28LK[
s:of ⏎	_Ma>;8
s:off #	AISL5]
s:off card	IR1B<^
s:off paid	=JILLd
s:off the	WG?a:K
s:off you	ZI:G6d
s:off {x}	-C-EXa
s:offen #	kAAF@B
s:offen ⏎	G3MF4a
s:offic clos	CNGNJb
s:office #	7LU_@I
s:office at	>OJNHg
s:office clos	DM?MEe
s:office friday	cLH?3]
s:office on	RL^L=H
s:office the	[J=G;U
s:office your	aFAIT=
s:office {x}	7HBKR]
s:oficina el	aK;G[?
s:og ⏎	CL@JPZ
s:ohne bis	_L8L=U
s:old #	HM6OMk
s:old .	ILgFDC
s:old :	>D2KCt
s:om te	>E>g<;
s:om uur	AE<KIc
s:om weten	HJHABc
s:omschrijv voldaan	=LLOMe
s:on !	Q^2A]A
s:on #	7QXTQU
s:on .	O<SMPP
s:on :	63FF:n
s:on ;	b</?TK
s:on about	AZAL<a
s:on account	T8eH>>
s:on after	%RDD9w
s:on and	QPUI-V
s:on at	=FTGMa
s:on back	_B?J>L
s:on before	[;B[EJ
s:on by	XG;JLU
s:on card	.1_^6]
s:on date	dFIOHB
s:on day	bD:H8I
s:on days	7M8MAn
s:on first	k58JX7
s:on for	[AZ]4B
s:on half	@XcJAC
s:on if	8LC^=a
s:on is	@ZLL>Y
s:on it	:HPKZK
s:on just	QR>FEP
s:on new	8hKJ<D
s:on or	BKGIKd
s:on register	8MaMWK
s:on roof	CL_Ma9
s:on so	dHaG1:
s:on statement	YIFN^:
s:on the	?XMRaM
s:on to	P<cIY7
s:on two	6IIMBg
s:on unles	ZLVX<;
s:on until	.E?8.o
s:on van	NL8LZP
s:on way	8ZCK:d
s:on will	RC]M?J
s:on with	4GaL@I
s:on year's	aI3Ei;
s:on you	PL9H_V
s:on your	X[_A:9
s:on {x}	;MFKJc
s:on ¤	dXZLG/
s:on ⏎	<eX8LE
s:one .	5HGJ>s
s:one :	_I@G=S
s:one and	E>GMdI
s:one by	rMIKL.
s:one on	@7^BAR
s:one out	8]@MIW
s:one the	C?QHZQ
s:one your	;KaM=T
s:one {x}	VBWK=U
s:one ⏎	IIKF=^
s:only #	-JPE>q
s:only the	]NeJB3
s:only up	=LlNI6
s:only {x}	DM<LCi
s:ons .	FTPJ>Z
s:ons op	HKaU;F
s:ons vóór	CM8YT<
s:ontvangt #	:JLLKf
s:onze op	5BSIBb
s:onze van	@JFMHk
s:op #	=<aK;P
s:op .	h1"1WN
s:op de	WS=L>R
s:op op	@<UE<^
s:op reken	[/H@]G
s:op salari	HnEE=3
s:op voor	TVaG=?
s:op {x}	M?7_QN
s:op ⏎	S=V.SI
s:open #	RE6CUV
s:open :	9D@I[N
s:open the	=N2MVa
s:open {x}	TJFIi7
s:open ¤	<B>NIj
s:open ⏎	W@LAZE
s:opzeggen tot	GK:h7N
s:opération crédit	EDIKHe
s:or #	AH;FaJ
s:or .	HH?FRc
s:or a	jLJGB;
s:or after	LS>HGT
s:or by	]4aMY'
s:or it	gMIAVA
s:or on	[JGC?V
s:or the	^J@9ET
s:or {x}	KBJ59f
s:or ⏎	[9;FUI
s:order #	^S;M?I
s:order :	3aDM@O
s:order the	>GGNYa
s:order your	AIaOCE
s:order {x}	B=EL9q
s:ordinaria el	aGFJf4
s:ordine spedito	XG@LAL
s:ore :	HKPX;P
s:ore del	>BfABF
s:ore ⏎	<FHE0l
s:original date	@KENCe
s:other #	P:AK@a
s:our #	R=?LNV
s:our .	HC[G4T
s:our :	,GEKDv
s:our account	nKNLK2
s:our at	AM<MEg
s:our by	RG[ZL:
s:our for	6K;M[T
s:our from	=JDL@k
s:our no	IN@?=b
s:our of	MK8IJf
s:our on	MEKI8a
s:our to	BLaLCB
s:our will	8IAKAl
s:our ⏎	AK7LaN
s:out #	,9GIjO
s:out .	KZDH:^
s:out balance	DIINKe
s:out date	ALoND2
s:out in	?DNOOe
s:out service	MO?OMc
s:out the	BV4@hM
s:out use	<F2IEm
s:out your	Rb,CBP
s:out {x}	^C5BMP
s:out ⏎	:A1JDw
s:outstand #	]J=M:L
s:over #	4DdIZ@
s:over ⏎	:EEL?k
s:overzicht bakker	=LLOMe
s:owe #	l@@GC=
s:owe service	@MXMFN
s:owe ¤	<BGLHi
s:owing #	^9FD[)
s:p #	SD8J8a
s:p .	@0Y^LI
s:p a	<CeD@D
s:p ⏎	VEQL<U
s:paga il	fHKMI=
s:pagabile al	kK:C?5
s:pagamento #	Q<EKFW
s:pagamento ⏎	[B5I;O
s:pagar #	X[;IE6
s:pagar del	Z?BJ8W
s:pagar el	X<6EVL
s:pagar ¤	aX:B>6
s:pagar ⏎	a@MOOE
s:pagare #	aV?6<I
s:pagare il	ZADH;Z
s:pagare ⏎	R39HA[
s:pagata #	<EEDCk
s:pagata ⏎	[DBG@U
s:pagato {x}	2L>FAl
s:page of	RA"H>f
s:page ⏎	@I>MYZ
s:pago #	c5HMIH
s:pago del	^:GMMG
s:pago hasta	rCDIC1
s:pago {x}	U@8GaQ
s:pago ¤	UWINJ=
s:paid #	C5GF5h
s:paid .	T=VD;Q
s:paid :	=IWIIT
s:paid advance	cO@H7O
s:paid balance	hENONB
s:paid by	XK:H:T
s:paid card	9:EI@n
s:paid full	@HhJAD
s:paid later	dNHJI>
s:paid on	eL3LOL
s:paid or	eNIILA
s:paid owe	BNNONa
s:paid paid	BENOOb
s:paid thank	ANKOKa
s:paid the	YG,FZI
s:paid to	<HlHG<
s:paid you	[F3GSP
s:paid your	0C=MEu
s:paid {x}	MBVC9W
s:paid ¤	cIJNBC
s:paid ⏎	Q7EISR
s:papier {x}	=C9MBp
s:par .	MD=Y+c
s:par au	2G[X6c
s:par avant	d<DS?@
s:par du	HILNNa
s:par le	L]S>8O
s:par ou	NF7dT9
s:para .	.ZXX=N
s:para :	7LA]cO
s:para ascensor	bIMJJ?
s:para el	YJYY2D
s:para la	[F.]<L
s:para tejado	aHLLL?
s:para {x}	=B5BV[
s:parent .	aABL[?
s:parent le	HJ[Ka<
s:park #	HD]I6S
s:park a	IODN>d
s:park ⏎	:IFN<l
s:parqu total	PaIHG=
s:part #	aECMGH
s:part date	cBMOG@
s:part labour	=LWHDO
s:part the	XE6K[E
s:part {x}	dFaLK7
s:part ¤	g?AKI>
s:part ⏎	a8BD;K
s:partir {x}	>WX=CP
s:parvenir le	WG:N@X
s:pas .	I@G;2j
s:pas :	ZW9KFM
s:pas le	[?-Y;W
s:pas ⏎	AEWB9[
s:pass to	?LXNC[
s:pass ⏎	;JPF<Z
s:passport on	FMKM@[
s:past .	<KEO=k
s:pat obermoser	FIFMGf
s:path due	5HBKn1
s:patient ⏎	CG?NKd
s:pay #	Z@BH:V
s:pay .	=^aLTK
s:pay :	9@6JZc
s:pay amount	cEBKEA
s:pay before	MNDK@Y
s:pay by	bFPHCH
s:pay first	LaKOM=
s:pay follow	pBKNL3
s:pay in	>@ILSb
s:pay later	lKJFI;
s:pay on	=BAJGg
s:pay premium	aMeOJ5
s:pay the	QFCI5W
s:pay to	bB@MMD
s:pay until	6MVKKg
s:pay your	6[@I;e
s:pay {x}	2]:H_^
s:pay ¤	YE>GXM
s:pay ⏎	;1VL?d
s:payable #	]7;JVL
s:payable plus	wMJEH+
s:payable two	aKLNJ8
s:payable you	ZFAL>N
s:payable {x}	;@[N@d
s:payer #	J?CHDa
s:payer eur	i?EAD:
s:payer le	a6=BYM
s:payer plus	bIJE?S
s:payer ¤	MO9B;W
s:payer ⏎	L;CNH[
s:payment #	Wg<F59
s:payment .	h@<>IF
s:payment :	<-9J?n
s:payment account	n6LMF9
s:payment be	<[<C@a
s:payment by	rB@JG/
s:payment date	a3DKBK
s:payment due	=aCMDZ
s:payment for	W7>JKV
s:payment on	-c]KJK
s:payment reach	BIF50g
s:payment to	O@DKAX
s:payment you	E@CIAb
s:payment your	@k]LI0
s:payment {x}	S73GL[
s:payment ¤	NP?EVP
s:payment ⏎	k67E8?
s:payé le	[FE@>U
s:penalty #	aHJLFH
s:penalty notice	IJIJIe
s:penalty ¤	jKFLK8
s:pendiente #	HC?NG[
s:pendiente el	[GFK?R
s:pendiente ¤	mAFBC9
s:pension #	"<GJL~
s:pension ⏎	CH:JaN
s:per #	>ZVDVD
s:per .	d=_?<B
s:per disdetta	FJ=eI>
s:per mesi	CCUN>V
s:per {x}	@cFKW;
s:per ¤	h;Sa@1
s:per ⏎	VQKH)Q
s:period #	;J_NJX
s:period :	@L6LKm
s:period on	_IF_K5
s:period to	T=]]?@
s:period {x}	LFZE7Q
s:period ⏎	@I^IYA
s:periode t	MO@LLc
s:periode {x}	[L.KH]
s:periode ⏎	U1;IFV
s:periodo #	YZ]KL:
s:periodo al	FKDNMc
s:periodo corso	G@TNER
s:periodo facturación	EN>NLe
s:periodo {x}	IGHR;Y
s:permanencia el	B;aKJ[
s:permit the	FNcMBC
s:permit to	NOiOM5
s:personal .	^L7LEY
s:pet ⏎	Z5AF?a
s:pièc main	ADnE83
s:più il	OB=Od=
s:place the	WLaKY9
s:place to	SKDBb>
s:plan #	XOVQ/F
s:plan .	DHj=@>
s:plan :	j/@ESE
s:plan by	??4@[c
s:plan on	Y1J;>Y
s:plan to	R=>[?c
s:plan your	JLbIL@
s:plan ¤	aYDLM@
s:plazo :	5Ci=3I
s:plazo el	mKAG?3
s:plazo ingreso	kJILM8
s:plazo pago	]IDL^=
s:please :	eIONO@
s:please and	>M[HB]
s:please as	pBKNL3
s:please before	JK[XO4
s:please by	fD@L;V
s:please in	ON?Li0
s:please it	MDD=c3
s:please or	aJHF9X
s:please that	XJ8FOQ
s:please the	0ZH@wJ
s:please this	YEMa0T
s:please us	wH3DE=
s:please within	6JfOM_
s:please your	KDaAf2
s:please ¤	dCHKBD
s:plot b	@K7LGo
s:plus #	VK:MLb
s:plus .	;RFE:g
s:plus le	O?ITLP
s:plus ⏎	HI8XDb
s:pm {x}	6J8ZaJ
s:pm ⏎	7D:KSa
s:point #	?I:B>m
s:poli #	?;MEH_
s:police #	EFDLMa
s:policy #	:@KGHa
s:policy .	5H[GJU
s:policy :	CIeRB?
s:policy date	@KaIDN
s:policy renew	KFAQCd
s:policy {x}	aIsKK(
s:policy ⏎	CH5JIp
s:polizza #	JH>[F]
s:polizza il	?FRK?Y
s:ponerse día	jE<C:?
s:por #	NPA@e9
s:por .	Y^N?FA
s:por ante	I;2Wh<
s:por año	BLR_T>
s:por años	KDcJFB
s:por banco	aa:?;<
s:por con	CZ8[@N
s:por de	U9J<0j
s:por del	AJ6J?s
s:por el	9YQ>8U
s:por en	TI@K>a
s:por mese	HEaFCG
s:por ¤	9D:j?J
s:por ⏎	LC[Y@I
s:portal we	bAKMKD
s:pos zeitraum	DJbFCB
s:post amount	JMKOIa
s:post you	?KZK8V
s:posto #	^?fK>:
s:pour #	JaJD2N
s:pour :	XDPT>I
s:pour an	7WNQ;X
s:pour ans	?IhAW0
s:pour le	MFaRF>
s:pour mois	=RQ[<N
s:pour votre	>?QUTP
s:pour {x}	QV<CaC
s:precio hasta	<DC<2j
s:precio ¤	8:ABEo
s:premie #	9CY_GM
s:premie ¤	;aDMHU
s:premio #	T?>BEa
s:premium #	SXYDA=
s:premium {x}	9G[N<a
s:premium ¤	^SFKL@
s:premium ⏎	a<>JCP
s:première :	?aVJB>
s:prend le	<FgFBA
s:president title	DNFNIb
s:prestation montant	CHLONa
s:presupuesto #	5G<KCn
s:preventivo approvato	gBINE;
s:previou #	@KOOOa
s:previou ¤	5CMMKl
s:price #	aPOT?A
s:price one	DM?MAf
s:price to	PG7G=a
s:price until	>IbKBD
s:prima #	D8CKKa
s:prima il	KLOM4i
s:prima ¤	JF<bB?
s:prima ⏎	KK>JCf
s:prime #	]R^UI6
s:primer de	AF:J<m
s:primo del	JMCNJd
s:print :	=LHN9o
s:prise :	@HbLCE
s:prochain :	TB.RaN
s:prochain de	B[CJ7V
s:prochaine :	a9?T=S
s:prochaine vers	IHLMHb
s:promoción del	KMANMb
s:property #	>MDNMi
s:property ⏎	nLHM?7
s:prossima :	d8@LQN
s:prossima cialde	KKFMCd
s:prossimo :	:BFKDh
s:prossimo {x}	@WPP@O
s:prot #	GHFOLc
s:prämie #	C<EMDd
s:prélevé votre	JcOOO?
s:prélèvement #	MkBIK"
s:prélèvement {x}	a8:]U>
s:próximo :	FPB7.f
s:puede en	[=ECKR
s:puede hasta	@I7bJQ
s:pump ⏎	EG7Maa
s:put on	hA5EO>
s:put right	Ya>G9M
s:période cour	LLaGIC
s:période du	IV2MLi
s:période {x}	JL:NLl
s:période ⏎	CHKOKc
s:póliza #	C@HJJc
s:quarterly ⏎	cHBLGG
s:que a	PS5P5]
s:que ante	8K@X_D
s:que avez	CE?H<h
s:que contrato	BL_Z>A
s:que el	PZXO.G
s:que en	LR6UaH
s:que la	KD;]BS
s:que nada	8h;EV>
s:quota #	D?]CA^
s:quote ⏎	gBFB>L
s:r #	lB<D1D
s:r .	aI?KCG
s:r adeyemi	4lHID6
s:r ⏎	TH4EKa
s:ra ⏎	CGAMGg
s:rabi :	;A-FhB
s:raccomandata r	DIBJCa
s:ran on	DM;NLg
s:rata #	j=AHE?
s:rata .	GjBMJ7
s:rata euro	G<KLK^
s:rata il	VDFK@V
s:rata importo	a1CF:D
s:rata scadenza	rBINO.
s:rata ¤	U?MOON
s:rate %	R?SIEN
s:rate from	:E@NMl
s:rate the	_KZNM;
s:rate your	0XhLH;
s:rate ¤	pF?LJ5
s:rate ⏎	>AJJ?g
s:raten je	hGKNI;
s:re #	2LBMIs
s:reach .	fG:GAD
s:reach by	RA@CSV
s:reach end	ENaMNE
s:reach no	TNA;SS
s:reach on	2IRGBh
s:reach secretary	?G@TaA
s:read #	a_HMG;
s:read :	@J?MaR
s:read {x}	OI8KeB
s:read ⏎	AD=G?i
s:receipt #	CLCNBm
s:receipt .	FMDNKc
s:receipt :	FLGNBh
s:receiv by	DNMLIa
s:receiv thank	bJQHAE
s:receiv you	aLKMMA
s:recepción por	MGB[<W
s:recevrez ¤	:DIHHh
s:rechnung #	<;:GFp
s:rechnung .	[G0]AJ
s:rechnung fällig	v35KE/
s:rechnung vom	9HHMJj
s:rechnung {x}	K;:J?b
s:rechnung ⏎	=JEMJi
s:rechnungsbetrag #	dCINM@
s:rechnungsdatum ⏎	Qa:E<K
s:rechnungszeitraum {x}	R><G?Y
s:recibo #	T7IJJa
s:ref #	:F>I=p
s:ref debit	EIJOKd
s:reference #	jG9J@;
s:refund #	FCBG<e
s:refund ¤	;IJMIf
s:register :	BLcL8H
s:register ⏎	MN:NKi
s:registration on	aL[JF;
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB?
s:reiseversicherung am	EEU?QQ
s:reken :	?EHMJf
s:reken ⏎	JMdNJ;
s:relevé compte	FEDLEc
s:relevé compteur	EE=A]R
s:relevé zélie	GMFNLb
s:remain #	UHaL=0
s:remain until	;NTLCW
s:remain ¤	JaBNM7
s:remedio ⏎	GD?J:l
s:remind that	VMdJD8
s:reminder {x}	6KKNIk
s:rendre le	@KGGg<
s:rendu le	=JFLJg
s:renew a	EODaEH
s:renew it	<I[EJN
s:renew on	G>WALW
s:renew your	B?]?HH
s:renew {x}	IE>fR9
s:renew ⏎	aQIOE=
s:renewal :	;aZTD>
s:renewal on	Fb:CKS
s:renewal policy	MN>KOd
s:renewal ¤	cGH[C3
s:renewal ⏎	j6^?D6
s:rent #	k20F:F
s:rent due	dJKOE<
s:rent for	fL?M?B
s:rent plot	FOCNMc
s:rent the	aE:I:K
s:rent we	BMKOLb
s:rent ⏎	:NINMi
s:renueva el	J9:GLi
s:requir pay	aLJPNC
s:resident #	FIdNB?
s:resident the	CK;LHi
s:rest #	W?JFEO
s:rest {x}	/H3I2~
s:resta fino	9J4^9a
s:reste jusqu'au	>J@]>V
s:restmüll {x}	?>=MCo
s:result be	AHBNAl
s:return #	eGIM>@
s:return by	9IGM_L
s:return slip	TJWXM-
s:return the	ZK8INO
s:return to	BJ@M>h
s:return you	8HCM8l
s:return ⏎	FM_L?C
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	GJaJAC
s:rinnovo :	D?[UBP
s:risulta .	dF9H@K
s:rm ⏎	SG;LCc
s:road ⏎	6]IHaE
s:rogamo abone	hJMLG;
s:roll for	AK@KMe
s:room ⏎	HF:LdA
s:rosa ⏎	LL>NBf
s:rs #	gG%DT@
s:rs .	]HEL@H
s:rs is	eMIMJ:
s:rs ⏎	Z?.^.L
s:rufen uns	@M>Eg;
s:runs on	[BmAK1
s:runs to	UG7KIg
s:runs {x}	d?*SI]
s:règlement le	cHEF^6
s:régler le	^B;CNK
s:régler troi	bFGNGB
s:résiliation le	>L?eG=
s:rôle exécutoire	ILGMBc
s:röteln :	ELAMEh
s:s #	gP?@[5
s:s .	P=EF5g
s:s date	BLCG>m
s:s {x}	AKnMG2
s:s ⏎	bP-7EN
s:sa #	=JDKEe
s:sa ⏎	KJ<MHf
s:safety ⏎	IJVL<]
s:said .	gEPKD8
s:saldo #	Q*+A?]
s:saldo .	@FKNKd
s:saldo il	aDHJX;
s:saldo {x}	3=uHF/
s:saldo ¤	L85HI]
s:sale :	@L=MCi
s:sale the	CK@NGd
s:sale {x}	=C3M>q
s:salt ⏎	=KALd=
s:samen #	i9:C@E
s:sans de	XIRSa4
s:sarà il	Q;8C;c
s:sarà in	.^KNIZ
s:sat #	>JGK7p
s:saving ⏎	?M:JFj
s:say by	0E24lQ
s:sc ⏎	<KPMIX
s:scade {x}	5T9GcM
s:scadenza #	cDaNN9
s:scadenza :	4UZW>L
s:scadenza ⏎	U%,?KY
s:scaduta importo	7EKOLm
s:scala ⏎	KL<J;j
s:scan on	3GFLR]
s:schedul date	M=@FYW
s:schedule payment	eBMMJ=
s:schedule period	KM4OOo
s:school by	aNII:Z
s:school ⏎	Z?MHMO
s:schrijven bedrag	^OMNM5
s:schuldenaar kristof	FLJMKa
s:se .	YBD=LR
s:se a	Ai>DY5
s:se ante	>=;B:j
s:se cada	@:SR=]
s:se de	8jUU@5
s:se el	OMP8:T
s:se en	MJ2PRY
s:se hasta	6IW9W[
s:se la	6aP_9:
s:se le	0Na9:S
s:se par	Ab>@DG
s:se por	U7HYKK
s:se renovado	cIB:a7
s:se sola	=Z8CGW
s:season #	AZc_>5
s:season on	6NBNAo
s:second #	pGELD2
s:second due	IIJK>^
s:second on	gCCJA>
s:second ¤	Y@HN^5
s:second ⏎	cHXK;<
s:seconda #	H@JML]
s:see by	^IBJ8M
s:see in	aNBM<K
s:see on	XH8L3V
s:see one	JMGNMb
s:seguro vencimiento	DJDNMa
s:sehr frau	=ZQCOM
s:sehr herr	8EOAP[
s:sein ⏎	>HSA@e
s:seit .	SKMB6a
s:seit ⏎	=E]A<O
s:send #	hIII5P
s:send a	8L<Zj3
s:send back	3JaCAS
s:send by	]F8GJH
s:send the	RL;Fh;
s:send to	[D=I5^
s:send your	ULRIZ?
s:send ¤	RFHL>U
s:sent your	=HCM=k
s:sepa erteilen	DHLKKa
s:sera .	_>MBIL
s:sera au	<VBF>d
s:sera de	@XfFF:
s:sera le	<hHF0N
s:sera pour	BR9D?i
s:sera sur	3c<AUF
s:sera à	?ABKBj
s:serenazgo s	PaIHG=
s:serial #	<ATJCY
s:seront le	4<WF>_
s:server #	BGHMNc
s:service .	=J=LbM
s:service :	/>U?.f
s:service for	hGBMI<
s:service on	6IpL=2
s:service s	7H^JBK
s:service {x}	7F^K8V
s:service ⏎	,?aE+S
s:session #	PKfE<6
s:session {x}	?KBM@l
s:set on	M;CK=c
s:settle before	MNCK@[
s:settle by	aK=DRD
s:sex ⏎	LNAOJa
s:shall credit	>FFMIe
s:shall on	3FVBDX
s:shall the	a>[H?B
s:share #	cJHNI?
s:share the	F[?J?]
s:should by	RF8H3]
s:should in	YHGG+W
s:should it	2LFLDn
s:should with	KK=HQW
s:show #	<L<L^O
s:show the	[ZKJ;H
s:show your	4E[L>X
s:shut #	aLFLAE
s:shut the	GN?N?d
s:shut {x}	IOAOEg
s:si abona	fLKEH<
s:si che	IKSD<a
s:si di	RHGP:Z
s:si el	0G>B5q
s:si entro	-H66@o
s:si está	WLA<b8
s:si il	+Nb)@T
s:si le	=J:HXW
s:si ne	]K<QS7
s:si réglez	iJIKL:
s:si {x}	aKCIe6
s:sich .	BJ:UOX
s:sich bis	:M;<jG
s:sich ein	INFaMH
s:sie #	BD7?.n
s:sie .	<E6E8q
s:sie am	<[W;JQ
s:sie aus	AHLMMa
s:sie bis	CA1S[X
s:sie bitte	UK97f6
s:sie das	PFJN?_
s:sie den	b<@aa+
s:sie die	YT=ZU;
s:sie drei	UE_@EI
s:sie ihn	bATFJ@
s:sie im	BGcO2?
s:sie kündigen	LNd>JB
s:sie nicht	5^/gIQ
s:sie uns	QJ?h0S
s:sie zu	h7ILH=
s:sie zum	ME?U]D
s:sie {x}	XIZK>G
s:sie ¤	nT@AF4
s:sie ⏎	aKBNJI
s:sign before	@N=JRZ
s:sign by	8H4TLf
s:sign return	DN^@CX
s:sign the	8a?J6f
s:sign {x}	UH=H@a
s:sign ⏎	aF8LaB
s:signor ⏎	/H@FQr
s:signora ⏎	[G?IBU
s:sin #	EMGNLc
s:sin .	Q8NX3X
s:since .	VFcGW4
s:since ⏎	>JPIBZ
s:sind zahlen	aNOPP@
s:sind ⏎	TWLB:T
s:sint ⏎	;@9G<q
s:skip #	DNCONc
s:slip ¤	lMHM:A
s:so #	b><H5T
s:so :	EFDI;i
s:so have	^MX>KB
s:so is	RK@L;^
s:so it	aKYEN3
s:so sie	QKPY7Q
s:so the	?V_Y8H
s:so will	4acMDA
s:so you	VIPEY?
s:socio ⏎	3@:AFv
s:soit ¤	dHCEDD
s:solde le	p<EHG1
s:solde ¤	T/VBCL
s:solo {x}	>K3J@o
s:somme #	LCFIJa
s:somme .	a8=K<K
s:somme le	^C=B=T
s:son le	2BVB0e
s:sono dal	LMBNHd
s:sort by	gNJKD:
s:sous jour	LLDLDb
s:spend #	7H;K^V
s:spring :	eMOON<
s:spring {x}	jKAML=
s:spring ¤	r@CL=2
s:spätesten {x}	?H@MTZ
s:sr almansa	aHLLL?
s:st #	e<INKJ
s:st due	pJOON/
s:st hospital	?ECMeA
s:st notic	FLJK@d
s:st on	]@ONCQ
s:st paid	<CHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e<8@3O
s:staat op	@[^FPA
s:stand on	RLdMK=
s:stand ¤	^<CMLG
s:stand ⏎	:L8GTn
s:start #	GMKL=[
s:start and	BNgNF=
s:start on	W<=IcB
s:start the	VAaNT>
s:start {x}	-[J=8a
s:start ⏎	=@UB@X
s:stata .	^CYE;D
s:stata il	CMDMCa
s:statement .	JMFMLa
s:statement :	EE8LEq
s:statement account	JH<LG]
s:statement be	CEANHg
s:statement due	ZE@J:K
s:statement for	>LCMId
s:statement the	>O>N_R
s:statement this	HM?NL^
s:statement to	LM@MFf
s:statement {x}	@F3JDp
s:stato il	EIIODd
s:statu #	d84GFF
s:statu ⏎	GN?NCd
s:stay until	7J8D<p
s:stellplatz geschlossen	KNgJF9
s:steuernummer #	DLGNMc
s:still .	aNBJGI
s:still after	aK9LFF
s:still on	eJDMI?
s:still the	Na?]V3
s:stop midnight	=MSKMS
s:stop tell	ANCg2[
s:stop the	8XXHDN
s:stornorechnung #	JMIJMa
s:str #	DK@K[a
s:street #	EJ>KGe
s:street {x}	IOAN>g
s:street ⏎	fI?J3D
s:student is	HMNG9Z
s:studio ⏎	aLGHFK
s:su #	4YOKGX
s:su .	7N<]UO
s:su :	DO>F?d
s:su ante	B;5HgI
s:su con	BK<BLb
s:su de	9Wc>/W
s:su del	=_EGBR
s:su el	cFA:IQ
s:su en	6gBIK@
s:su es	NXhDB7
s:su está	DN[H8_
s:su se	@@VICW
s:su ⏎	Y^>P3?
s:sua è	:EIC8e
s:subscription on	6cXaF3
s:such .	;H8J@m
s:suffit nous	DI:aU?
s:suit ⏎	DAGNIc
s:suite notre	KMHNJa
s:suite votre	JKILHa
s:sul conto	5WBG@_
s:sum #	S>>JEW
s:summe ¤	oQJLL-
s:summer {x}	mKKOK5
s:summer ⏎	hMKMB>
s:summon appear	COCN=i
s:suo :	7;CMFl
s:suo entro	B@HHQ]
s:suo il	CdRMB=
s:suo ¤	8<XE@a
s:supply fit	gKOON:
s:sur #	a:@IGQ
s:sur carte	=ZRG?S
s:sur compte	aF32RQ
s:sur ⏎	EM@DIe
s:számla :	n:-A-7
s:séanc #	aGANLC
s:séjour le	FHUCa>
s:séjour {x}	NM=ONd
s:série #	GLBNKe
s:t #	VCRL<T
s:t {x}	:=JX3a
s:t ⏎	>7UG_I
s:take #	Dk:CG=
s:take from	[,HLK_
s:take on	U:<I:c
s:take to	cIL@M>
s:taken of	a_@LD>
s:taken the	WB:LAT
s:taken your	Sh<ER;
s:tard {x}	aH;=;c
s:tard ⏎	CFCL?j
s:tardar {x}	PE9S-f
s:targa #	<@^F9T
s:tarif #	:R[9<L
s:tax #	P@>I?]
s:tax ended	>MEKIe
s:tax first	fLOPO:
s:tax for	?K3LAp
s:tax if	lNJMI3
s:tax payment	lFOOM7
s:tax to	7JZLGK
s:tax ¤	LB>MLX
s:tax ⏎	aCKI;P
s:tb #	?^WIJE
s:te #	G4@J8d
s:te .	E^@EUJ
s:te :	WL-bMD
s:te betaald	6IIKEk
s:te el	PP[<1P
s:te la	BF:@Ec
s:te op	vR?@F/
s:te que	gEXF=<
s:te tegen	Z?@I9Q
s:te ten	[G@?;S
s:te voor	HC;I:g
s:te vóór	KE]E=S
s:te ¤	bC:8=J
s:te ⏎	aAUE=C
s:teilen uns	?NUE[?
s:tejado .	aHLLL?
s:tel #	IJ@MFi
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9KFU=e
s:tempo a	[I7D>Y
s:tempo al	SB8?TS
s:ten days	3N7CGp
s:ten op	E:O[XE
s:tenancy on	IL8NJi
s:tenancy the	8K]MIG
s:tenancy {x}	KNBMJc
s:term #	z7NDG/
s:term :	0GJE:c
s:term date	T@CIGP
s:term due	uE;L86
s:term fees	G@?ID^
s:term for	VK_K?@
s:term from	@N^MMG
s:term month	=IREIT
s:term on	6JmK;A
s:term rs	aODNLC
s:term the	GJKDBa
s:term this	FLANNc
s:term to	HLTJ>P
s:term {x}	2EMD9n
s:term ¤	sIMOM,
s:term ⏎	_H[I9C
s:termijn betalen	g@MNM;
s:termijnen ¤	CjELE7
s:termina {x}	C]4;=Z
s:terminant #	B_@BDI
s:termine elterncafé	DKHLbB
s:termine pagamento	aC;H@L
s:terug ⏎	9G@CTh
s:teruggaaf m	0GMNNo
s:test on	DD4J^X
s:test {x}	DMcNEB
s:test ⏎	BF>ITa
s:than .	LJ@IGd
s:than month	SLXE>T
s:thank !	CIGMAg
s:thank choos	jFBON;
s:thank your	=KFN^U
s:thank ¤	pMMOO0
s:thank ⏎	LFGD9^
s:that #	lCHF;@
s:that by	aI0>_<
s:that can	:NLC-h
s:that due	IL<LAa
s:that have	WK6Y[A
s:that hold	TJWH6S
s:that is	UGda=0
s:that passport	MOrME.
s:that the	;GXHb?
s:that to	AHLX/a
s:that were	KOGOJa
s:that will	BLLNLb
s:that {x}	cI:I;R
s:the !	CI6EWV
s:the #	Z5X?CO
s:the .	Z,GOET
s:the :	Z8K@HO
s:the ;	ULO]5C
s:the ?	[K?G@Y
s:the about	6K8K^U
s:the above	YJTQ4O
s:the account	kF5CR8
s:the after	bZZ>N/
s:the amount	X:<C@[
s:the and	H;T8aH
s:the are	FCC9<h
s:the as	QL^I>M
s:the asking	.MFG?p
s:the at	nE??%J
s:the back	ACl>:E
s:the balance	NN@KHU
s:the before	fO3GQA
s:the begin	aL_L@?
s:the being	P>[H<M
s:the below	JE7[E^
s:the book	gJ7L?A
s:the branch	ENCN>i
s:the by	P>IJf<
s:the call	aKDBa<
s:the came	?LHNKf
s:the card	.VnC5A
s:the centre	7IJB5j
s:the certificate	GMbNGB
s:the clos	nGNHW0
s:the club	PL^M<M
s:the come	ZD^J>A
s:the company	]L7LFS
s:the contract	UIP:7W
s:the cost	tNDMB+
s:the course	>J:LaT
s:the date	IG9>Lh
s:the dated	MI6IF_
s:the days	gK2J?G
s:the debit	8XDGFW
s:the deposit	JIGNBa
s:the desk	XK7TZF
s:the due	@C7J4o
s:the ended	CL=MKb
s:the ending	TeYB>:
s:the family	JLbNKB
s:the fee	]W7A:I
s:the finish	2JmNI;
s:the flat	9L8N@m
s:the for	O@9KZW
s:the form	8J=Yd4
s:the fund	bL@J8L
s:the gate	<LEMDe
s:the gets	aI=HZ;
s:the give	aI9I;K
s:the go	DFXJ7a
s:the goes	VAKJ9T
s:the half	lKJM>7
s:the has	TC</"o
s:the held	DOMOCc
s:the holiday	JH>LEa
s:the home	KM=W:f
s:the house	UJ@KKW
s:the if	@I?ORa
s:the in	H=OUPR
s:the insurance	IJmNL3
s:the isn't	oMDG@5
s:the itself	XDMI>R
s:the know	?M?:eV
s:the last	=KDK@e
s:the latest	TL6JRS
s:the lease	;aPL@J
s:the leav	V==KFa
s:the lesson	RIaH5L
s:the letter	gHLMJ<
s:the licence	CMTM@T
s:the line	DKILAc
s:the list	1GDBdO
s:the man	[JCL5U
s:the meet	^HDL1M
s:the money	cHAL?E
s:the month	=IZKDS
s:the must	=EBP)r
s:the no	>IFH]Y
s:the not	ZL;G2S
s:the number	;J_GRE
s:the of	^JQM<J
s:the off	HLGLEa
s:the office	aFIRc,
s:the officer	BNQFi3
s:the op	VLBM>R
s:the open	:KAI:o
s:the or	jKLb..
s:the orchard	:KGKAk
s:the out	WJ8JSQ
s:the park	FNAFAc
s:the part	<G4B:m
s:the payment	FYaK5I
s:the period	WD@DC]
s:the person	@KRME^
s:the plan	=HfF<?
s:the please	VKJM:]
s:the pool	CMSK?X
s:the portal	RETUV?
s:the premium	FcHNM@
s:the price	ZYaF67
s:the r	^JAM<O
s:the rate	?daMGC
s:the rent	WH5LGQ
s:the report	2K[J]G
s:the road	H?>J]I
s:the runs	/GGG@d
s:the service	ZLTKZ=
s:the shall	BDHICd
s:the should	0KEFUc
s:the shown	BDNOLb
s:the shut	ZEWI<F
s:the side	7NBMBk
s:the slip	Y=WB[?
s:the so	LCN>VR
s:the st	nD@MJ7
s:the start	VIAM+a
s:the stay	FN?LFd
s:the stop	:E]DBP
s:the sum	YB=C@W
s:the tax	fH6MI?
s:the term	FDOQ6W
s:the th	Ua3H7O
s:the that	IC-?Rh
s:the the	b:9G6L
s:the three	aL;L;Z
s:the time	VaQH@A
s:the to	W9UK@M
s:the two	bJaLG5
s:the under	OIXa@:
s:the until	7>R;WU
s:the was	(IUJN^
s:the we	c[<Z9<
s:the which	_KBK=J
s:the will	<D1@8}
s:the with	T?U9a<
s:the year	S;ZUS>
s:the you	P>NC2a
s:the {x}	OKBJ=a
s:the ¤	ai5F86
s:the ⏎	[3F7ZJ
s:their to	GI<JTb
s:then #	Z:HMJU
s:then on	b;FOJI
s:then until	aJKNMP
s:then ⏎	BGHGAh
s:there be	?JCM=m
s:there no	NIII;a
s:there noth	>G=ODl
s:therefore on	aNWJL>
s:these :	r=?NK3
s:this .	jL'7VG
s:this :	PBJ>7^
s:this agreement	KN?NKe
s:this be	TWWJ?F
s:this by	H>M]RH
s:this cover	VD9AFh
s:this ends	LLbIM?
s:this expir	@ITLJS
s:this from	[aHOE>
s:this is	7BaDJV
s:this on	J@CGO^
s:this shall	:IWF?U
s:this since	EN@MLg
s:this the	_CVH5D
s:this to	CIEEHd
s:this what	1iGNLD
s:this will	;[YNJO
s:this with	PJVI<T
s:this you	ZKBDa@
s:this your	E[?LEQ
s:this ¤	S==KEa
s:this ⏎	UK:LEe
s:three .	Z?N?0T
s:three :	I1=IFb
s:three and	LG[F?N
s:three ⏎	iELO?@
s:through .	ZKVJ?F
s:through door	a;;C:Z
s:through {x}	eV9MC9
s:ticket #	<ING8f
s:ticket :	aD9L7P
s:ticket to	@KHCb?
s:tien el	>J]^?/
s:tiene el	ZF8Z8a
s:till .	aMENCL
s:time #	CJ6ISf
s:time to	aMATT>
s:time ⏎	RCRE1d
s:tip de	KKCLHb
s:to #	^YM=MC
s:to %	CI6NBo
s:to .	MbFIQK
s:to :	IIIX>Z
s:to a	F>9-nI
s:to about	KNFNIa
s:to account	/O<KBq
s:to again	7J9GcW
s:to am	?L?NBn
s:to are	aN>b5>
s:to as	ALGKbH
s:to back	aK;KZA
s:to bank	F6KGP^
s:to before	MG1OG^
s:to by	HT&MYS
s:to card	ER=]4_
s:to check	8@VOMe
s:to clear	iNJMF8
s:to clos	;MGM_N
s:to close	>IQHBV
s:to court	=L?Lk>
s:to effect	DMcLD@
s:to end	1F^F?N
s:to for	7[SDaD
s:to form	WLBK8Q
s:to free	@MVLIR
s:to from	RG@HI_
s:to given	aJ>H]1
s:to hand	LHBFaF
s:to here	dOFND=
s:to in	aL=^CI
s:to includ	YCP[M@
s:to it	c3"a4[
s:to lodg	VH>JWF
s:to no	GcD];A
s:to of	AM[L_>
s:to office	SNFH_9
s:to on	HFGDBb
s:to our	4K]ATJ
s:to out	4B]a5H
s:to paid	e@>D;G
s:to please	=M?a_?
s:to pm	>N]IXD
s:to public	BN>ODg
s:to r	6JXNF]
s:to return	9IILaY
s:to saving	7fBNJC
s:to settl	yJ:J7(
s:to so	8LbNVC
s:to tell	@NLa<_
s:to that	LI@a1[
s:to the	B;LZJ[
s:to this	hJ;I5I
s:to to	]^TL_2
s:to until	%Aa:j?
s:to up	.<aD^F
s:to visa	SX8JCO
s:to we	9K6Nba
s:to who	@NENWV
s:to with	dHLRF6
s:to without	aMDKY?
s:to you	"E8?O~
s:to your	c-YB7N
s:to {x}	/ER?:i
s:to ¤	YI=B2V
s:to ⏎	3V,adN
s:toll :	Da5GaA
s:toll ⏎	TA@NJ[
s:too ⏎	=]BEGR
s:took on	IK=NDi
s:top up	gBAMF>
s:tot .	8SY_@C
s:tot met	M9]XGD
s:tot ⏎	a=;J;W
s:totaal #	[D6DFR
s:total #	Te2@TC
s:total .	YZEK>D
s:total :	E:AM>j
s:total monday	e7JNIA
s:total pagar	aN;LI/
s:total pay	|>NON(
s:total ¤	WS"?MR
s:total ⏎	VYAF@?
s:totale #	I[0>9X
s:totale ¤	TV(D]H
s:totale ⏎	Pd<FAC
s:tour #	PKCL?c
s:tout ⏎	ILFN:j
s:tran post	JMKOIa
s:tratta lugo	MLcMK>
s:travel ⏎	9GMCaO
s:tre .	SB;H9]
s:tre prima	HGi>=9
s:tres :	OH@E^I
s:tres de	^S?IT;
s:tres igual	YZCNL7
s:tres ⏎	CL_F:M
s:trial on	a@LEDP
s:trim #	DKIMLa
s:trimestre le	PFJH?a
s:trip #	IA=A_V
s:trip :	BKdMH@
s:trip the	aFAI:a
s:troi .	T6?HYR
s:troi :	Z;9KFP
s:troi ⏎	PYCL@T
s:ttc #	GHYJb7
s:ttc ¤	WP4EAN
s:ttc ⏎	NV=KFR
s:tu .	:J2[WY
s:tu de	g@];;(
s:tu el	9i;J]9
s:tu grati	B@K_AO
s:tu termina	YKTNL8
s:turn on	BL8MHm
s:tussen en	:@5CdN
s:twee :	pBFI=2
s:twee termijnen	KcFJ?D
s:twelve month	=I[LLK
s:two #	LG7NFd
s:two .	Q8pI=7
s:two :	l>>KA:
s:two and	:FKHV[
s:two before	L_[;?8
s:two for	4JAI_O
s:two from	EJ>Md@
s:two of	S_=LGI
s:two ¤	W?^HLD
s:two ⏎	Q@]KBI
s:type .	7J>K<q
s:u #	p6TFY2
s:u .	XE9C5a
s:u :	<C:K6s
s:u ?	?K=2Un
s:u bedrag	^ILKY9
s:u dan	WS<GDP
s:u de	SWIY3K
s:u een	BG7a[B
s:u het	OV;F?a
s:u in	hIHJ><
s:u niet	5XFOVO
s:u nog	WC0U.f
s:u ons	aCV>6N
s:u op	Z55T@V
s:u tot	Z[<GPG
s:u van	@F;GWa
s:u vóór	?C5cDa
s:u ¤	:GIFDi
s:u ⏎	T=PJa@
s:uhr ⏎	;FOEUY
s:uiterlijk bedrag	c=HNLB
s:uiterste :	TB;Xb5
s:um bis	rEFBF3
s:um jahr	DL:fI>
s:um monate	CY3iA;
s:um uhr	=F9L:m
s:un .	(:VL]J
s:un a	[LJ[^4
s:un ante	ZJcL4:
s:un de	6B)c^L
s:una .	RGXZ2E
s:una de	?IR@YL
s:und #	ZaRGG@
s:und .	>I=I7n
s:und bis	Z@TT.Q
s:und sie	>Hf?G<
s:und ⏎	P=-:-s
s:under plan	HBAd>Q
s:under s	YG>JAW
s:une de	IKbKG@
s:unit #	S29IEZ
s:unit on	=J<M?m
s:unit ⏎	CYVK?O
s:unles #	iL@KH<
s:unles hear	2I<gT<
s:unles is	ZJ5cA7
s:unles receive	NH@P[K
s:unles tell	BLBh8G
s:uns .	@M5LCq
s:uns bis	<LRYKR
s:uns bitte	ENYZ5K
s:uns zum	>H:YE^
s:unsere vom	IL;KKi
s:until .	7XFAJa
s:until :	=McLHA
s:until and	GN=^[E
s:up #	IXR=,U
s:up .	H[=I:W
s:up date	aMUIC>
s:up due	7D9Jn3
s:up the	cD[E*G
s:up {x}	<=3E,z
s:up ¤	2/?L]i
s:up ⏎	_9dH2<
s:ursina geb	LLCMMa
s:us #	a5FD^C
s:us by	RHVYK6
s:us close	BKUd8C
s:us later	YM:VR>
s:us look	>NGKcC
s:us or	JM][:6
s:us that	CG:KDk
s:us the	cUVX7:
s:us this	gMYI9<
s:us you	HM:CdH
s:us your	^H>BLZ
s:us {x}	0F[:(p
s:us ⏎	XF=G?X
s:usd #	CIKMNa
s:use by	4FkE6C
s:use {x}	>H6JGm
s:used to	AOJJ@a
s:utiliser le	:M[?TA
s:uw #	W<H:2]
s:uw .	49VAUZ
s:uw :	KbaKV/
s:uw eindigt	aDVIE@
s:uw is	85Y?Na
s:uw moet	IDCTc3
s:uw op	I4;K[V
s:uw te	:H[@aE
s:uw uiterlijk	;LYJ-_
s:uw van	3<DD]a
s:uw verloopt	MLaEV=
s:uw verzeker	>?T9AY
s:uw voor	?KL]=T
s:uw vóór	3J3?^T
s:uw wordt	R@9R>d
s:uw ⏎	UH;K>a
s:v #	=L8J=m
s:v ⏎	FJ;M=m
s:va entro	UCIKg4
s:va in	aMG?]7
s:va {x}	<d:KBJ
s:vak nr	NOCOKa
s:valable {x}	UHaGa:
s:vale al	@Ge;2H
s:valeur débit	EDIKHe
s:valid :	>HaF?I
s:valid {x}	HHcI;D
s:valida al	[JeH>4
s:validity {x}	LNlNI3
s:valido al	:G^C;K
s:valido {x}	LNkMH7
s:value #	3CeJaD
s:valuta dare	GEHKHd
s:van .	SBMDaB
s:van en	IJ?KCh
s:van euro	ZBAC=a
s:van jaar	B@UO;Z
s:van reken	MbTI@@
s:van the	aHEK[@
s:van ¤	l38B?<
s:van ⏎	IAD<R_
s:vat #	ZS;MIW
s:vehicle #	=IJL9f
s:vehicle for	=KYKLL
s:vence {x}	VJINb<
s:vence ⏎	O>@DDa
s:vencimiento #	SD2MFZ
s:vencimiento {x}	BT[F<F
s:vencimiento ⏎	j&/<HM
s:venete c	DKIMLa
s:verlängert um	AK;gF?
s:versare il	KDGG?]
s:versement #	^"?HJI
s:versement le	HaBJGD
s:versement ¤	F:JKM_
s:verser le	fGIH><
s:vertrag bis	IM[?CJ
s:vervaldatum ⏎	Q;5FbB
s:verwachten op	aAIKf2
s:via #	.4A@_T
s:via ⏎	=JEUEf
s:vigencia del	EDaKJF
s:vigencia desde	_F6CG]
s:vigor el	:GdF:K
s:virement le	d@JIGB
s:viré votre	D5LNLl
s:visa #	1aGIDU
s:visa a	IGDLGb
s:visa this	MLbON<
s:visa ⏎	RF?MDd
s:visit #	EGRL@[
s:voldoen #	e?CABG
s:volgende :	a7CGRE
s:voluntario {x}	jJCLL7
s:vom #	A?GTLd
s:vom bis	P?V>+X
s:vom ist	WO;HC]
s:vom und	IMDLJd
s:vom ⏎	b/4>GL
s:von #	YPgJA3
s:von .	GI7IVb
s:von bis	LGPE1a
s:von eur	U3EJGf
s:von euro	N[>ACQ
s:von konto	T^CHB8
s:von monaten	DJn=I3
s:von tagen	QE=IYO
s:von wochen	;KNZAO
s:von ¤	P14O<j
s:von ⏎	BIJ@;b
s:voor #	,@KYS[
s:voor .	6AHYQZ
s:voor eerst	<fBGBF
s:voor jaar	FWZE4Q
s:voor ⏎	b98J2Y
s:vos seront	<IVHHU
s:vote the	<LBK[V
s:votre #	aC]CV>
s:votre .	]95OSL
s:votre :	SaE5d>
s:votre a	8<@@Al
s:votre au	?D1KRd
s:votre avant	RE8S^9
s:votre d'identité	JJRJ]<
s:votre de	GE[;CY
s:votre du	5d<GCL
s:votre en	IFX^9G
s:votre est	L/I1Rc
s:votre habitation	BMnGF/
s:votre le	QM>>9_
s:votre prendra	YI>EF]
s:votre se	<VUQDK
s:votre sera	OQ]=9G
s:votre ⏎	?PED?c
s:voucher amount	w:KNL)
s:voucher ¤	mMOPN5
s:vous #	+Y7=8q
s:vous de	[7.SIT
s:vous jusqu'au	lC/Ed"
s:vous la	mCFV8N
s:vous le	JE=SI[
s:vous nous	XMCCc3
s:vous versé	D@INJf
s:vous à	Y?5IfC
s:válido el	CMHD@a
s:vóór .	:B[BMU
s:vóór op	^DYG6D
s:vóór ⏎	b:3L9D
s:w f	KGaJ>F
s:want #	fK?F<A
s:want money	QMEK>X
s:want renew	RMfRC;
s:want stop	AMaY:Y
s:was #	5^OJ>]
s:was .	TCB<VO
s:was and	DNdMIC
s:was at	HOLOJa
s:was before	MO>NMa
s:was by	=@7GKn
s:was for	7KgKGH
s:was from	?HSNLZ
s:was in	6J@Faf
s:was on	OA[J;S
s:was out	HOAOMa
s:was to	RA.I<k
s:was {x}	QE@N<c
s:water #	N=KMJ_
s:water be	GJ>NKe
s:we #	_8UC5J
s:we after	aFUJDF
s:we ask	aK^K;2
s:we at	SIBL=a
s:we by	MS@HFT
s:we charge	mPFGI3
s:we clos	:L_KDK
s:we collect	LaDKIB
s:we de	>aGHAL
s:we for	c?LE)O
s:we from	9B,fNN
s:we have	KEFjBD
s:we hold	]^4CU@
s:we in	SI:CSV
s:we it	a;3HMX
s:we off	OCGF9b
s:we on	PX6YFP
s:we op	)R_BXA
s:we pay	0ILLak
s:we receive	]NFKZ;
s:we send	:KFNHk
s:we take	QO=]@L
s:we the	a5;WCM
s:we this	gIVKE;
s:we to	M<4M@j
s:we uw	FHNE?a
s:we written	DMHMKd
s:we you	,8dA?e
s:we your	T5.HXd
s:we'd grateful	fMLLE;
s:we'd to	<K9ZD_
s:we'll again	RCGJ:Y
s:we'll it	G8T;aN
s:we'll on	^=TId5
s:we'll the	NU5T+Z
s:we'll this	3aILGP
s:we'll to	XER>5]
s:we'll you	5I7LIs
s:we'll your	Ob5B1N
s:we'll ¤	Aj;GHC
s:we're for	:OMOKh
s:we're on	SNCJ:Z
s:we're our	:LULIX
s:we're the	aK;IET
s:we're to	^G?M^>
s:we've you	;L[G<a
s:we've your	D?(DBq
s:week #	d4AMIN
s:week .	X;]AZ3
s:week :	QL[KX?
s:week hour	;KOOOf
s:week it	GOaCHF
s:week on	aaNDh%
s:week the	HFbN?K
s:week you	OE3I8i
s:week {x}	:IbL+S
s:week ⏎	REBK=X
s:welcome ⏎	LN=NKe
s:wenn bis	OINZ=J
s:wenn nicht	@Hn@=3
s:went on	>@7KGm
s:were for	aN=MFW
s:were on	GF=KCc
s:were the	>K]LKJ
s:were until	aN?NFN
s:what left	d[@MG4
s:when spend	JNAONb
s:which #	9DcMHD
s:which be	aW7JPF
s:which due	<LIMCc
s:which had	DNJOLb
s:which have	@NONLa
s:which to	aL=MBO
s:wie am	6OOAgD
s:wieder .	<EY^8K
s:wij dit	AZGG@[
s:wij het	:K:ZT_
s:wij u	h9L?PB
s:wij uw	[@PV2K
s:wij ¤	BBMHHd
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	3DUG[T
s:will automatically	+fXBKG
s:will back	:JJODh
s:will be	R5SC;W
s:will between	IJCNDd
s:will by	4ZAK@c
s:will charg	#uFP>5
s:will clos	:FQLB]
s:will collect	=[AM@P
s:will credit	>BAOMh
s:will debit	eP0I@F
s:will for	T@bH:@
s:will from	Zd9E?;
s:will hand	7J?NIm
s:will held	;KHN^K
s:will in	B;QB3b
s:will it	RN+@Gc
s:will longer	;IcJED
s:will made	8IKONj
s:will mail	@J9C]P
s:will off	a:GI>N
s:will on	a5?@]M
s:will open	aKaLD;
s:will out	BMJJ9a
s:will paid	C@:MIg
s:will place	MNLOEa
s:will post	AL=NBg
s:will put	i>@LE=
s:will ready	@G=N]O
s:will releas	@F?NCh
s:will renew	GFDFHf
s:will sent	UBFM@X
s:will shut	;K8MFp
s:will taken	_a5K?:
s:will the	RMW@3Q
s:will this	@[GJ>W
s:will to	B8oEW5
s:will with	>HaMGO
s:will you	5=dF/a
s:will your	AaB>/a
s:will ¤	Db:WGK
s:wilt dat	LOEe;K
s:wilt dit	UKNLa?
s:wind on	>KaKCK
s:winter ashore	GKGOIb
s:winter is	[LVM?F
s:winter payment	1MGMEo
s:winter {x}	DM4KCp
s:wir :	R78B8_
s:wir ab	9dBH@D
s:wir am	2Y8[3W
s:wir bis	HA46Mb
s:wir dann	DHLKKa
s:wir die	:aaI=D
s:wir geld	]D;>HV
s:wir ihn	KaCHE>
s:wir ihnen	R?<DaQ
s:wir ihre	bD5FYT
s:wir sie	n?:D0>
s:wir um	NE@=]L
s:wir {x}	4JVE?[
s:wird .	BI<ICj
s:wird am	;b4BFT
s:wird beitrag	aKGNLD
s:wird bis	<D?F[W
s:wird dem	g]UB44
s:wird {x}	@Z@L:_
s:wit uw	MI@JJc
s:with #	Y:cJNA
s:with .	^F9EWE
s:with :	]L8NDT
s:with before	aK4CSJ
s:with by	]ALM?L
s:with card	e=G<5N
s:with check	fDaMI7
s:with employer	MN@OLc
s:with from	2@XEBV
s:with is	T:WHWH
s:with of	eMGOI<
s:with on	[C[XV5
s:with payment	ScGOM<
s:with wage	2<BK9q
s:with will	?IiJ^1
s:with {x}	kMWNF3
s:with ¤	;D?LJk
s:with ⏎	GL>J_I
s:within days	W@IEXF
s:within hour	?NIKYZ
s:within week	BNFN:d
s:within work	7NHM=j
s:without up	JKP>c7
s:wo #	DLIM2o
s:wochen .	DLEL:i
s:word due	,JAKt3
s:wordt op	:i9F:F
s:wordt voor	FIkXJ2
s:work #	T?=G>Y
s:work .	^A3JVN
s:work :	@LfM=A
s:work the	;LCJ?f
s:work to	NMJJ@X
s:work your	CK;OGi
s:world day	EK<LZT
s:worth #	=C]NJO
s:would been	:MMNKg
s:write us	>L@aPB
s:wrong us	@NGKe?
s:würden zu	DHLKKa
s:x #	b^WFK7
s:x ⏎	^9PDRA
s:xxx ⏎	LLGOGd
s:y #	aF]>9B
s:y .	6Y.aNO
s:y :	1YJQN[
s:y de	X=a9,L
s:y el	NYhE@1
s:y hasta	@MM?TW
s:y {x}	4BUKWV
s:y ⏎	9B_DHI
s:year .	=GkEX.
s:year and	Ea_II5
s:year it	=JbYF;
s:year n	XD>ILL
s:year on	RC^H4G
s:year the	1aZU6J
s:year to	9HRWPS
s:year up	?LTLJO
s:year we	8I]GGQ
s:year you	@Bac@8
s:year your	2XaU7I
s:year {x}	e;/?<Y
s:year ⏎	H@UQZI
s:yearly advance	CKNNNb
s:yearly of	VV;NLP
s:york #	fCNOL<
s:you #	%9_A+v
s:you .	Q5_3SG
s:you :	aAQEP=
s:you ;	1ITK:f
s:you a	6@FVMb
s:you after	7CIE>g
s:you ask	:OFJcI
s:you at	8K_K:_
s:you be	7<iCT>
s:you before	AE-MNa
s:you book	@NWN@T
s:you by	PW1NC[
s:you cancel	5JLHTX
s:you come	8KED_a
s:you do	=Y0CfP
s:you for	O<N?PU
s:you get	NL4J6j
s:you have	=?a4"h
s:you in	c@mC.6
s:you is	JNgLX1
s:you it	z>P4K#
s:you later	>KSXLV
s:you leave	CNLa6T
s:you make	_N8D[?
s:you me	fG5E4S
s:you more	JOOcG9
s:you no	<KaJ>[
s:you not	%FUa:j
s:you noth	/?LJCp
s:you on	^<<=HW
s:you our	aM@NDE
s:you out	9AQYaD
s:you owe	cMFMI>
s:you paid	WF>M>T
s:you pay	hQ6>3C
s:you requir	_HaCA8
s:you see	0AFMEp
s:you send	8K]C-h
s:you settle	XNFJ<U
s:you stay	>NgJCD
s:you still	=KMK7a
s:you tell	EM5Qc9
s:you that	aM[JG9
s:you the	n6MFU6
s:you through	cL<IAF
s:you to	VNgYA2
s:you two	8KZK<X
s:you until	VaDaP8
s:you up	aE=@?T
s:you us	LPGa>Q
s:you use	@HgJ8I
s:you we	?KeVR:
s:you will	<Y]LDC
s:you with	0D[>E[
s:you you	3JPIcI
s:you your	]BK7NM
s:you {x}	?BOJQX
s:you ¤	;35CLo
s:you ⏎	a4Da?@
s:you'd to	^GX[<D
s:you'll it	7LYMFe
s:you'll paid	0EDNLr
s:you'll the	0GPKAm
s:you'll ¤	=DEMNf
s:you're .	VG;AFZ
s:you're for	aLELJG
s:you're the	YM@Le9
s:you're to	%>K<]c
s:your !	8H<KfF
s:your #	W-dB/I
s:your .	S2];GN
s:your :	aY@AIH
s:your ?	?I=VZN
s:your account	JfIHMB
s:your again	g7=JBM
s:your agreement	g>_MN2
s:your aid	FM>NZa
s:your and	K_I<TN
s:your appointment	GL@MQX
s:your are	]FjI35
s:your as	FaVD=G
s:your at	d@W@d.
s:your back	aF-WOD
s:your balance	?J]ONH
s:your before	B?MSJV
s:your begin	HI9MZS
s:your bill	a>6J:U
s:your box	:DXX7R
s:your by	C6%GOr
s:your can	EK@K>f
s:your car	>HVLBa
s:your card	W?J=XN
s:your certificate	FF5D^b
s:your charge	C?AMIg
s:your check	T:QJ[A
s:your come	>EaKEK
s:your cover	S;NEOS
s:your credit	DIhMD8
s:your dated	-FJNKt
s:your day	0DCFKi
s:your debit	Aa=NHJ
s:your detail	4I6DdT
s:your direct	7hDNHB
s:your ends	R<t@:.
s:your finish	CFgMH;
s:your for	B1MM[T
s:your free	GLdJ>?
s:your from	QV@H[L
s:your goes	9=VCFT
s:your has	<9NO@h
s:your in	G1RCTV
s:your instalment	Cf?LE>
s:your is	K/V=MW
s:your laps	aKMCVG
s:your last	CN^K?J
s:your lease	>DVAbB
s:your licence	NKQU>R
s:your loan	IJWL>S
s:your matur	GIgME:
s:your membership	@E_HGK
s:your meter	?GKJQZ
s:your month	O8NM_E
s:your mrs	CEDMGc
s:your must	[H+[XL
s:your no	>GaESQ
s:your of	9Pd:1b
s:your order	X>6KbI
s:your park	BNoKD3
s:your pass	4F]FTK
s:your passport	HKGL=a
s:your pay	C;:MKf
s:your payment	FS<@5f
s:your pension	<H5MCq
s:your phone	AHBARb
s:your plan	Wf?UQ?
s:your policy	DK8Jah
s:your portal	bAKMKD
s:your premium	;;[MNT
s:your price	<LPMGV
s:your rate	8DYLKQ
s:your read	BM?CbF
s:your renew	I_R^98
s:your rent	^<DJDN
s:your return	IF@GeD
s:your says	9=_JAJ
s:your service	=K6NLr
s:your so	^KAG>R
s:your start	AJ0LFr
s:your statement	YB;LA]
s:your stop	CKcIJC
s:your subscription	RaQ>8N
s:your term	<KkNK9
s:your test	GLAI;k
s:your the	^VCC9O
s:your ticket	IJ^C;T
s:your to	A7f_0K
s:your trial	BZeLK7
s:your until	YGX_%>
s:your up	^HAa3T
s:your vaccination	GN=Ef?
s:your visa	_H^L=;
s:your visit	GMDNaG
s:your wage	D>?LFf
s:your was	EECHOb
s:your will	]C_5*D
s:your with	,[fGCJ
s:your within	6I?N>m
s:your year	_AbG?9
s:your {x}	7H9GQe
s:your ¤	XT7F4S
s:your ⏎	R3E?VR
s:zahlbar {x}	V>@H<a
s:zahlen #	Z3EJ=R
s:zahlen bis	^JYH<B
s:zahlen bitte	iNNJE<
s:zahlen so	AHLMMa
s:zahlen ¤	gKLKL;
s:zeit {x}	FSdLK;
s:zeitraum {x}	_H7JEN
s:zeitraum ⏎	:E_E>N
s:zelf uiterlijk	aMKJHG
s:zijn op	<EAa1e
s:zijn weer	HHGLaD
s:zo #	ILCN>j
s:zone ⏎	DFSH7U
s:zorg het	kDHBF4
s:zu #	]=?A>T
s:zu %	8K6AHm
s:zu .	UBT9)[
s:zu :	cKKMJ<
s:zu bis	Z?UGY:
s:zum .	6V[>-^
s:zum :	HM@aJL
s:zur :	KL]K@G
s:zur {x}	fEFJF=
s:zusätzliche #	BGHMNc
s:zweite .	FLFKaB
s:zwischen und	IL<KCl
s:{x} #	UOK>JT
s:{x} .	DNF9Fe
s:{x} :	=>Q>UV
s:{x} ;	<i<;^6
s:{x} a	b:HDTA
s:{x} ab	DB8A:o
s:{x} ablauf	:DFHE_
s:{x} account	GKAMFe
s:{x} after	3]WNH_
s:{x} again	AMEOKg
s:{x} al	UBaDV=
s:{x} and	^LIH9K
s:{x} annual	4ECK9r
s:{x} anyth	aOXNM?
s:{x} are	NIS99Z
s:{x} at	]MAN>P
s:{x} au	]CjD34
s:{x} aufnahme	MMBOLb
s:{x} b	AHfMA@
s:{x} balance	eGAM>D
s:{x} be	a=.J/S
s:{x} behandlung	JMDNLa
s:{x} bill	DK=LGj
s:{x} bis	<L7JhC
s:{x} by	3LCF<n
s:{x} c	:HiL>9
s:{x} caduca	FKiMH9
s:{x} can	hN>LH=
s:{x} canone	>?IMLi
s:{x} charge	CIGOIe
s:{x} class	JMHNEb
s:{x} clos	BL<N>l
s:{x} coche	DJDNMa
s:{x} collect	M;6IdL
s:{x} consumi	LMEOLa
s:{x} cover	?KHIJ^
s:{x} cuota	i4BNN=
s:{x} da	FV4F]N
s:{x} dal	GI9J;q
s:{x} das	7YTDWJ
s:{x} data	?6[K=[
s:{x} date	d=OT/B
s:{x} day	1H4IIs
s:{x} de	WO[Q+K
s:{x} del	?KKLEe
s:{x} deliver	FMCK?c
s:{x} den	<WOK;^
s:{x} deposit	PD>LHY
s:{x} der	4PZF9W
s:{x} dernier	8J_TN<
s:{x} die	2XDKNZ
s:{x} disdetta	FJ:SOZ
s:{x} du	IJ@OLh
s:{x} due	c6_C=9
s:{x} e	LA8F6h
s:{x} einddatum	CAjH>:
s:{x} einde	FIdIG@
s:{x} el	Ca9-"j
s:{x} en	H<L7Db
s:{x} end	8IiIJ=
s:{x} ende	4@BF:c
s:{x} ending	W=eNL>
s:{x} ends	:FWDTM
s:{x} expir	CH|KD%
s:{x} expiry	KLcNL;
s:{x} fecha	[;gH*8
s:{x} fin	P?N62Z
s:{x} final	aBGNKC
s:{x} fine	GFdI@>
s:{x} first	_6KBNJ
s:{x} for	>L>NHj
s:{x} fr	aAAJ;J
s:{x} free	EL@CdD
s:{x} friday	:J;K=t
s:{x} from	.e(J;]
s:{x} fällig	U2VF/N
s:{x} fälligkeitstag	S?>HAV
s:{x} garantía	BKeMD?
s:{x} geldig	KMjKI6
s:{x} gültig	ILnHE2
s:{x} h	7DPC's
s:{x} half	YJALa?
s:{x} hasta	3L_T7K
s:{x} have	eJ<H4I
s:{x} het	QANA4b
s:{x} home	DMFM?h
s:{x} i	.GaI<f
s:{x} if	2>M9c]
s:{x} ihre	9F<E[a
s:{x} il	&8b;O^
s:{x} in	GTI<VU
s:{x} instalment	oDNOO4
s:{x} invoice	;MLOMi
s:{x} is	LJ[M9N
s:{x} it	6CLZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HL;e@?
s:{x} l	KLBOMb
s:{x} la	>HH0Bi
s:{x} las	CGeA(O
s:{x} le	;bT:VH
s:{x} les	8IGKaO
s:{x} letzter	2VNW<R
s:{x} loopt	GIgII9
s:{x} m	RBA;2b
s:{x} member	VE6E8g
s:{x} mit	@HBJ<h
s:{x} new	Sa,K?W
s:{x} next	@LOBTP
s:{x} no	2XP:WT
s:{x} not	7L8M_X
s:{x} notice	HLBCJg
s:{x} nächste	9MFDd>
s:{x} of	?J^MEL
s:{x} on	UXAE5U
s:{x} op	^;.<YP
s:{x} open	<L>AAr
s:{x} our	:KHN?g
s:{x} out	9HaNKK
s:{x} ouvert	NNGNIa
s:{x} paid	_H2H=S
s:{x} part	8JlG?5
s:{x} pay	tDOHC.
s:{x} payment	XaALA@
s:{x} period	@F5LMo
s:{x} periode	NN>MNd
s:{x} please	TJS<NN
s:{x} pm	EH;L1p
s:{x} price	@KCOBh
s:{x} print	;J<JFn
s:{x} prochain	;=_BUC
s:{x} prossima	9=BL_N
s:{x} próxima	19SHcC
s:{x} próximo	-P1C5j
s:{x} période	KMFKKd
s:{x} rata	^:CONM
s:{x} receiv	8MHLCj
s:{x} reminder	@ILOOe
s:{x} renew	9;BXCa
s:{x} reopen	DMENDj
s:{x} rest	a@4H@U
s:{x} rinnovo	G?8XC^
s:{x} saldata	AE@LIg
s:{x} scade	-<uK17
s:{x} scadenza	aHP==<
s:{x} se	1[eF^0
s:{x} second	d=DI6M
s:{x} service	;IWH7X
s:{x} should	:J[I5^
s:{x} si	YDEeV+
s:{x} sign	@M_J8Z
s:{x} so	VV?I:S
s:{x} start	;J>a:L
s:{x} summer	_J>MCV
s:{x} t	@MBKLg
s:{x} te	h>8EFA
s:{x} term	DJ8L@i
s:{x} terme	IJhME9
s:{x} termine	O=fQ3:
s:{x} thank	UF@KMR
s:{x} that	7LaK>]
s:{x} the	aL;C7V
s:{x} then	d?FMa=
s:{x} there	<HIMFc
s:{x} through	CM?NFg
s:{x} ticket	@G:GAj
s:{x} to	56qPa/
s:{x} tuesday	,EJL5x
s:{x} u	5;2;Tl
s:{x} uhr	N7d;V;
s:{x} ultimo	ISSO9Q
s:{x} und	PA>EKc
s:{x} unles	L^DXD?
s:{x} uns	DMJOIa
s:{x} until	;GcHAE
s:{x} uur	HLaJ;N
s:{x} v	@J]KBK
s:{x} vacacion	@IfKG>
s:{x} valable	HMBHFa
s:{x} valid	?GpGA5
s:{x} valido	GNkIF5
s:{x} vencimiento	FJ]D-N
s:{x} vertragsende	HDq>E2
s:{x} vigencia	FNgLH<
s:{x} volgende	V>FLa>
s:{x} votre	>FXBWL
s:{x} we	a6YJ=G
s:{x} we'll	[1-DcF
s:{x} we're	QIBM?^
s:{x} wij	YJDH<U
s:{x} will	<IYNGV
s:{x} wir	g>PB9D
s:{x} wird	8FCJVf
s:{x} with	PI:K?]
s:{x} wordt	CL<a@R
s:{x} y	F=0@_V
s:{x} you	cBNSAF
s:{x} your	G:BFaV
s:{x} zahlbar	SaDFH@
s:{x} {x}	Pk"=@c
s:{x} à	UCg9/G
s:{x} échéance	H/VG?R
s:{x} último	JE:<:f
s:¤ !	:J@K8k
s:¤ .	hH<F*R
s:¤ :	ci8WB'
s:¤ acompte	?GOOOb
s:¤ af	:dUII;
s:¤ an	;]A9TT
s:¤ and	^J0IVG
s:¤ are	ZIVJ<I
s:¤ at	_G=LBJ
s:¤ au	@BFJLd
s:¤ auszahlung	?AANEe
s:¤ back	3FFJ:r
s:¤ before	eIAJIA
s:¤ beginn	]<LKa:
s:¤ bezahlt	CGFNNc
s:¤ bis	h@?/@H
s:¤ bitte	yJHA96
s:¤ cad	BHHMMc
s:¤ card	:=]GLV
s:¤ cash	1BZKA^
s:¤ charg	:FFKMc
s:¤ clear	CKGNIa
s:¤ come	J]1IHQ
s:¤ con	cA<KFK
s:¤ da	CHLFGa
s:¤ das	;WC9Db
s:¤ date	Ka9EIS
s:¤ de	6ZELKY
s:¤ del	L9Z;:Y
s:¤ deposit	SLIJ<T
s:¤ die	JJ;ACa
s:¤ due	KB7K<a
s:¤ each	_R=F8G
s:¤ el	NVO?UJ
s:¤ en	K_UBa3
s:¤ entro	BW:0#e
s:¤ er	f8GMIB
s:¤ est	9G;KLn
s:¤ excl	4[CJNS
s:¤ exigible	hWFKF2
s:¤ fecha	],9IDc
s:¤ for	X?'PGY
s:¤ from	W[5><H
s:¤ fällig	WS&F7M
s:¤ fälligkeit	Z/@JCO
s:¤ fälligkeiten	fGMNI=
s:¤ goes	OO9MJW
s:¤ has	]EAG6N
s:¤ hasta	>>]@JV
s:¤ if	fE?R/G
s:¤ il	S=<R:V
s:¤ in	W8.CaK
s:¤ incl	Ra?GGG
s:¤ is	_V6G7L
s:¤ iva	2Ze?EA
s:¤ la	KZ9O/Q
s:¤ last	CKGKKa
s:¤ le	JX]99L
s:¤ leav	Z]HKL:
s:¤ lieferung	aGGNJD
s:¤ m	MU2IEa
s:¤ merci	kJNLJ6
s:¤ mes	4YY@BP
s:¤ mois	>RGH?]
s:¤ must	eKI[=+
s:¤ más	2MP@Fk
s:¤ niet	aG@=HJ
s:¤ no	K[:Z@E
s:¤ noch	wG9A51
s:¤ nous	^R^:;9
s:¤ now	hBEOL;
s:¤ off	BA+HDs
s:¤ one	UE8MLT
s:¤ op	BQ3a7]
s:¤ open	iMGID7
s:¤ or	]LHH>P
s:¤ over	RBAH6[
s:¤ p	8ZOVEQ
s:¤ paga	EaAIc7
s:¤ pagato	AHKNNb
s:¤ paid	=;bIXR
s:¤ par	5NaDFS
s:¤ payable	P:]FFQ
s:¤ per	IYVE<M
s:¤ periodo	RB=IIU
s:¤ plazo	U@=??S
s:¤ please	mMMLE6
s:¤ plus	aT2;=M
s:¤ pp	EGGMCg
s:¤ prochain	<bCTBC
s:¤ prélevé	BdMNM>
s:¤ prélèvement	aBHKMN
s:¤ receiv	M?]JJK
s:¤ reduc	aNOOOA
s:¤ reward	<IeNN<
s:¤ scadenza	MZ"?FT
s:¤ se	NX:=IR
s:¤ seront	W;HMHT
s:¤ should	LHFL?]
s:¤ si	[JDaT5
s:¤ sie	aADL8N
s:¤ so	ZMGM?R
s:¤ taken	A2ENLl
s:¤ taux	6GfHGA
s:¤ te	IEIG@^
s:¤ that	/DIMFu
s:¤ the	E?HMGa
s:¤ this	ZL>I?Y
s:¤ through	_I<J@G
s:¤ to	lJK[*9
s:¤ troi	J7KLLa
s:¤ uiterlijk	pIKML/
s:¤ until	=D4MEm
s:¤ usd	cFJMLG
s:¤ vence	@aEMLQ
s:¤ vencimento	ZY<IK3
s:¤ vencimiento	RX7A3T
s:¤ versement	k>MNN9
s:¤ voldaan	:?dNGH
s:¤ votre	a.BJD_
s:¤ vous	lHEP>6
s:¤ vóór	;EIKEh
s:¤ want	UFHLb5
s:¤ was	RP6G<U
s:¤ when	aDEG^8
s:¤ which	?V@D9j
s:¤ will	?YFL@Y
s:¤ wir	LWBA@T
s:¤ wird	5fUH@D
s:¤ with	Gi8KCD
s:¤ within	QK8MCX
s:¤ wordt	i1GLJ@
s:¤ you	7ENL9j
s:¤ zahlbar	[9IHJK
s:¤ zum	b1ZC=?
s:¤ {x}	D@jZOI
s:¤ ¤	@U-DCf
s:¤ à	SW=:2Q
s:¤ échéanc	bFGNGB
s:¤ échéance	OKI@?R
s:¤ ⏎	V]BD1Z
s:ª :	aE>EX6
s:ª entro	cJKKCA
s:º #	EQDICd
s:º .	W=;LCW
s:º :	RE:JbE
s:º ⏎	RXQG_7
s:à #	T@'9Ma
s:à .	D=i:?J
s:à :	JUPD>X
s:à au	a<(aT4
s:à avant	<0tJBB
s:à charge	hY<FB4
s:à date	F@SZ@L
s:à de	F=1J@g
s:à du	2LD5[a
s:à en	_@CEa?
s:à h	S<G<US
s:à jour	bGMNKB
s:à jusqu'au	LGW>>V
s:à le	DRQXa?
s:à pour	a86OQI
s:à terme	HJkJI6
s:à ¤	CR^P9O
s:à à	nD?Fa,
s:à ⏎	YHRH@N
s:ça le	]HXIH>
s:è .	bF?>WA
s:è fino	2Hk9(K
s:è il	P:BB)h
s:è in	[C^BM?
s:è per	;XOAh9
s:échéance :	>9[HJL
s:échéance {x}	]M8DGP
s:échéance ⏎	X6Y@AG
s:établi {x}	EK/K_d
s:été .	aF<<e1
s:été le	>7.S@w
s:último de	a@UQC?
s:último para	KD=iB>
s:über #	=@ZLaE
s:über eur	@]JOLR
s:über ¤	R9^B<I
s:überweisen bis	AMGDBe
s:überweisen den	VFII@X
s:übrigen :	FLFKaB
s:částka #	_FCH?E
s:द क	ZC>G?L
s:न :	ZC>G?L
s:ल न	ZC>G?L
s:⏎ #	UULE=P
s:⏎ %	a;,C:R
s:⏎ .	ONO@0X
s:⏎ :	DDT?XW
s:⏎ ab	D<XG:T
s:⏎ abbuchung	>g?HF<
s:⏎ abonnement	XCT@EM
s:⏎ abono	DLdGCB
s:⏎ actual	=EOD=]
s:⏎ addebito	DfEJL:
s:⏎ after	a>TF??
s:⏎ agreement	.IBHCn
s:⏎ al	:1(W%y
s:⏎ alle	HHAL9g
s:⏎ am	EAI@"r
s:⏎ amount	a?HMJE
s:⏎ an	;C:F;m
s:⏎ and	H.^='^
s:⏎ annual	:FSJCc
s:⏎ annuelle	9WIHIZ
s:⏎ ante	dXf3N"
s:⏎ anterior	CKMOJa
s:⏎ anual	DF9KFk
s:⏎ application	=L?L9k
s:⏎ as	?CEKFi
s:⏎ at	RDPH9Y
s:⏎ au	;V)</m
s:⏎ auf	7BaECO
s:⏎ avant	NL6X8Y
s:⏎ avez	[IT:U=
s:⏎ avvisa	LLBKBd
s:⏎ away	9J;LEo
s:⏎ b	==uI41
s:⏎ back	AL>JaQ
s:⏎ balance	P:TLIS
s:⏎ bank	d_BMF2
s:⏎ be	IIE@7f
s:⏎ before	O>ca>8
s:⏎ begin	>GBK;o
s:⏎ begleichen	aLLMKE
s:⏎ bei	UD1=LX
s:⏎ beitrag	<XHKK^
s:⏎ betaald	;HGNMj
s:⏎ betaaldatum	u8JEJ-
s:⏎ betal	M6bJDI
s:⏎ betrag	JW@GCR
s:⏎ between	LMGOCa
s:⏎ bij	V>PFWD
s:⏎ bill	=^=KDR
s:⏎ bis	JTXV@G
s:⏎ bitte	aN@=QB
s:⏎ bitten	^IJG?N
s:⏎ bond	HLhOF9
s:⏎ book	YE2KcA
s:⏎ bought	=IHLJh
s:⏎ box	W?>A5^
s:⏎ branch	GLIMAb
s:⏎ break	HM@MFe
s:⏎ by	E+]81c
s:⏎ c	L>DIVa
s:⏎ camp	LNFMBf
s:⏎ can	O@7KZV
s:⏎ cancellation	=MCZd5
s:⏎ card	8aOE?L
s:⏎ carte	I<mKG5
s:⏎ change	=D;>cI
s:⏎ charg	i7JLL?
s:⏎ charge	;^,CD[
s:⏎ check	D>e@0S
s:⏎ chf	NH;LMY
s:⏎ chiediamo	lJJI<5
s:⏎ chiusa	LMJMEa
s:⏎ clas	FH;JaI
s:⏎ clear	HH@L@b
s:⏎ clos	(G-H[U
s:⏎ code	4I2L4z
s:⏎ collect	IcEK:C
s:⏎ collection	YWCKL?
s:⏎ come	9J@NBg
s:⏎ committee	VK@N<T
s:⏎ con	M5L=YT
s:⏎ confirm	:KJN=j
s:⏎ conto	GEDKIf
s:⏎ contract	@LPIFY
s:⏎ contrat	^=O<?Q
s:⏎ contratto	H@@GHf
s:⏎ contrôle	@JdDX0
s:⏎ corso	JLHH?a
s:⏎ course	@H?NAj
s:⏎ court	0H4IVf
s:⏎ cover	?GIKI_
s:⏎ cuota	Xa8KBB
s:⏎ d	=KSNKZ
s:⏎ d'effet	GI>MHi
s:⏎ da	I=4[aL
s:⏎ dag	59PY,W
s:⏎ dal	@>Z=(V
s:⏎ dankend	F?MNMa
s:⏎ das	1>PASj
s:⏎ data	EFAKBh
s:⏎ datum	_A@[1C
s:⏎ day	L6LQcD
s:⏎ de	M7GIS^
s:⏎ deadline	ED?MPX
s:⏎ debit	3_YI@H
s:⏎ del	;8VG&m
s:⏎ deliveri	CM?MCg
s:⏎ dem	?E8GBn
s:⏎ den	0:"CFv
s:⏎ deposit	H<CKD^
s:⏎ der	X8N:b>
s:⏎ des	,;(EcZ
s:⏎ di	VCE6bF
s:⏎ dicht	IN9J@i
s:⏎ die	?Eg>9F
s:⏎ diesen	;IB=Oc
s:⏎ disc	HKbMH@
s:⏎ dit	]F?JAL
s:⏎ do	aC6GZC
s:⏎ domain	JLcIG?
s:⏎ dose	8D9HGl
s:⏎ draw	FJEOCc
s:⏎ dt	NCIJ@X
s:⏎ du	?KAEJg
s:⏎ due	GAi@UH
s:⏎ día	d?8W9F
s:⏎ e	g1(@4I
s:⏎ earn	?LcMLA
s:⏎ eerste	@TULYH
s:⏎ effective	EL3LMn
s:⏎ el	J"E1^[
s:⏎ en	HGCGBe
s:⏎ end	0DE>Ef
s:⏎ ended	DK:NLg
s:⏎ ending	8;QKI^
s:⏎ ends	?B~EB%
s:⏎ entro	S8bXD,
s:⏎ er	bG?GFD
s:⏎ erhalten	<MMMMd
s:⏎ erste	PLIM;d
s:⏎ eseguito	CFAL<l
s:⏎ even	@ICKMa
s:⏎ expect	gF??V=
s:⏎ expir	>DNE@X
s:⏎ f	9MIOOi
s:⏎ factura	:ZAKEV
s:⏎ facturado	GJJNMa
s:⏎ fee	QG=L=a
s:⏎ finale	BH=JRU
s:⏎ fino	gEs3%"
s:⏎ first	>?7LBr
s:⏎ for	#7IAZo
s:⏎ force	HHaI?D
s:⏎ form	VLAHaB
s:⏎ fr	<AGLh;
s:⏎ frist	iC<AT8
s:⏎ fällig	10TJ[b
s:⏎ für	I=1[_C
s:⏎ garanzia	@JeHG;
s:⏎ giorno	WAWT5H
s:⏎ go	NK@NJZ
s:⏎ générale	AG?FZO
s:⏎ h	;M=KGn
s:⏎ haben	T=?D<d
s:⏎ had	9JJLHi
s:⏎ half	_8DI@I
s:⏎ hall	HMKM5n
s:⏎ has	aL4HAP
s:⏎ hasta	N7SU]:
s:⏎ have	_D@BHQ
s:⏎ hear	JNDLBe
s:⏎ held	=MBLGh
s:⏎ het	nGAG;2
s:⏎ ho	[GEKZ?
s:⏎ hold	ZJMKY8
s:⏎ holiday	;JEOMh
s:⏎ home	9JCLDo
s:⏎ hope	@LMMBe
s:⏎ hour	BMGNHh
s:⏎ i	OBaJC=
s:⏎ if	VD_<W5
s:⏎ ihre	<e?MC@
s:⏎ il	^Y(FIP
s:⏎ in	O.M7O^
s:⏎ informamo	KLaNHC
s:⏎ inspection	?@AFWX
s:⏎ invitiamo	cNIJK=
s:⏎ invoice	/<DKDz
s:⏎ is	T[+BSR
s:⏎ issu	?L@BCm
s:⏎ ist	DEPHf>
s:⏎ jahresrechnung	EMBMFa
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	[BaL:?
s:⏎ k	<K]LGK
s:⏎ kan	/D.iLL
s:⏎ kr	fMDLE;
s:⏎ la	aY09SM
s:⏎ last	WcAE8G
s:⏎ late	cJBNGC
s:⏎ later	wK9B6+
s:⏎ lavori	JKIL8h
s:⏎ le	M<ECSZ
s:⏎ lease	;AUB?X
s:⏎ leav	>HEITV
s:⏎ leave	Q=Z;U?
s:⏎ lecture	KKINe=
s:⏎ left	KN>NIg
s:⏎ les	EFHOCh
s:⏎ lesson	*@@Im>
s:⏎ let	aMEHU7
s:⏎ letzte	<]EJEX
s:⏎ licence	ELbKCF
s:⏎ lift	aG=I:L
s:⏎ ligne	JIGOHb
s:⏎ limite	I=^ZDF
s:⏎ lo	aQA@:K
s:⏎ look	aE;Ja9
s:⏎ límite	t>Z@G"
s:⏎ m	;B[?3]
s:⏎ made	DJBM?l
s:⏎ mail	NF892l
s:⏎ make	hNCLE<
s:⏎ may	KJG@i:
s:⏎ me	^MBFa>
s:⏎ meet	0F>IAm
s:⏎ mensualité	_[CJI4
s:⏎ mit	=VYGKL
s:⏎ mo	FKGMHe
s:⏎ monteur	JLILbA
s:⏎ month	EK:JIi
s:⏎ more	hHCM@J
s:⏎ mot	>CiJ>F
s:⏎ move	<J9Ja[
s:⏎ must	oD83n"
s:⏎ möglich	BE5]XK
s:⏎ n	S2OG?X
s:⏎ nach	;FUIb@
s:⏎ nd	W[AG=G
s:⏎ need	TBb1)X
s:⏎ neue	FDDH7n
s:⏎ neuen	CVaF>D
s:⏎ new	O9MK4b
s:⏎ next	Kf5Ga4
s:⏎ night	=H_Kl/
s:⏎ no	G<FBMf
s:⏎ non	HF.WPT
s:⏎ nos	JKIOJb
s:⏎ not	CI?E[a
s:⏎ notice	J@=7@m
s:⏎ nous	Q@DCRR
s:⏎ nr	BG0NHw
s:⏎ number	3M:NEy
s:⏎ nächste	F[FL7a
s:⏎ o	aG9=8a
s:⏎ obermoser	Dc>MH?
s:⏎ obra	BE<J6n
s:⏎ off	7E7Xaa
s:⏎ office	?LGLBg
s:⏎ ohne	QM:C?_
s:⏎ old	EJ;NFj
s:⏎ on	X.AARZ
s:⏎ one	YG4HUY
s:⏎ online	7DaIVU
s:⏎ ontvangen	bGFI>E
s:⏎ onze	aKHE?N
s:⏎ op	-"P3Fp
s:⏎ open	4H9J+~
s:⏎ or	WE:TUE
s:⏎ order	SN?MXK
s:⏎ ore	EHaIFF
s:⏎ our	cJ?JBE
s:⏎ out	I4OA3[
s:⏎ over	FJRHg8
s:⏎ overmaken	bCMNK@
s:⏎ pagamento	Q]EB?H
s:⏎ pagare	jKKGH=
s:⏎ pago	/1JILu
s:⏎ paid	EE8JGf
s:⏎ par	-Z8D@_
s:⏎ para	AK<a@Z
s:⏎ part	kG?KH6
s:⏎ partir	KIGMKd
s:⏎ pay	[ADJ?R
s:⏎ payer	S];=>H
s:⏎ payment	G4AHEf
s:⏎ pension	FJ?OKi
s:⏎ per	W03UUO
s:⏎ period	?JaFDS
s:⏎ periode	JLeDI=
s:⏎ plan	>BeH^8
s:⏎ policy	O@aFJD
s:⏎ por	J<R>RR
s:⏎ post	GMJN>f
s:⏎ pour	CIBEe8
s:⏎ prepar	;H>JIp
s:⏎ present	ILnNL2
s:⏎ previsto	:C2H>q
s:⏎ primo	CM@NGg
s:⏎ process	DGKOLc
s:⏎ prueba	GGaHGE
s:⏎ prévu	3d<JFE
s:⏎ próximo	]MdCW.
s:⏎ que	/F5ea?
s:⏎ rappel	IKGLDa
s:⏎ rata	MaAHCK
s:⏎ rate	P4NJIZ
s:⏎ reach	rHa;-4
s:⏎ read	aH=L3W
s:⏎ ready	?JHMZM
s:⏎ receiv	>GJLCj
s:⏎ rechnung	<ILOMi
s:⏎ recibido	?ILOOc
s:⏎ record	>KZMXE
s:⏎ registration	[E6J>a
s:⏎ reminder	:IFNGi
s:⏎ remit	cNKNKD
s:⏎ renew	>Ch<L<
s:⏎ renewal	]C?IMU
s:⏎ rent	aI?NIG
s:⏎ rental	>EJMJd
s:⏎ report	YK@NSH
s:⏎ request	HKB=Kd
s:⏎ rest	EGGNDa
s:⏎ return	1I>^Ec
s:⏎ review	DG;N;k
s:⏎ reçu	@JJMMf
s:⏎ ricevuto	IJDGIc
s:⏎ ricordiamo	FLILDa
s:⏎ room	=M8Mh?
s:⏎ runs	DFgHI>
s:⏎ régler	a>DGBN
s:⏎ saldo	P=FKGa
s:⏎ sale	HMEMJb
s:⏎ schedul	=j@HF:
s:⏎ school	BI_E[?
s:⏎ schrijven	9fMMN?
s:⏎ se	4@3C6t
s:⏎ second	aK?LEI
s:⏎ seguro	BI7IKl
s:⏎ seit	GEFHDc
s:⏎ sent	DLMMHa
s:⏎ sera	JUKM<a
s:⏎ service	4=]DFM
s:⏎ set	?KGNAi
s:⏎ shut	UJ<K8Y
s:⏎ si	3@9:Na
s:⏎ sign	BJRJaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?XA
s:⏎ somme	>AGDHg
s:⏎ splatnosti	dG@E;A
s:⏎ spätesten	eIDPD5
s:⏎ st	Sa@I@F
s:⏎ start	(H?INo
s:⏎ statement	?@;LAo
s:⏎ stay	]M=NGa
s:⏎ still	VM;LJU
s:⏎ stop	=JLa;Q
s:⏎ su	eUGF=B
s:⏎ sul	<HAH]M
s:⏎ sunday	0F8H_R
s:⏎ suo	<:MDaS
s:⏎ sur	:@VA5h
s:⏎ t	bCj--1
s:⏎ tag	;CAa6_
s:⏎ take	7W;KBb
s:⏎ taken	KB:MAe
s:⏎ tarif	KGANLe
s:⏎ tarjeta	F@kLJD
s:⏎ tax	9K@K6o
s:⏎ te	a<08*^
s:⏎ technicien	@G<GWU
s:⏎ term	[>EA<Y
s:⏎ termijn	b88CET
s:⏎ termin	QH=KUM
s:⏎ th	hEMON9
s:⏎ the	NAX9^D
s:⏎ this	^@Z7U:
s:⏎ through	/@lB>;
s:⏎ thru	>HdIA@
s:⏎ thursday	;J:GaH
s:⏎ till	9JSJ_G
s:⏎ time	RA7I0g
s:⏎ told	JNBLFe
s:⏎ tot	E?fDZ8
s:⏎ total	V9aIK>
s:⏎ tuesday	FJDMBf
s:⏎ tuo	;=]C:P
s:⏎ two	eKaMF4
s:⏎ u	a>E;AY
s:⏎ uiterlijk	aDBM@D
s:⏎ un	QAGA;a
s:⏎ und	5A3CVj
s:⏎ until	B@o;18
s:⏎ up	ZYH=Z?
s:⏎ us	A??^PK
s:⏎ used	GKCIFe
s:⏎ uw	JDCMIa
s:⏎ v	CE8K9r
s:⏎ valable	FI9H=j
s:⏎ valid	AIdH?B
s:⏎ van	@7WF<a
s:⏎ vencimiento	]N@H=O
s:⏎ versare	lJ>FD9
s:⏎ versato	=FMNMe
s:⏎ versement	UWZJ;B
s:⏎ verser	fHFG><
s:⏎ vertrag	JL<RKd
s:⏎ via	9aFGa@
s:⏎ visa	IGbNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	[B9HHM
s:⏎ vom	B>VGaG
s:⏎ von	a;?LK^
s:⏎ voor	I;;@ZU
s:⏎ votre	ZI]F[5
s:⏎ vous	b><P+a
s:⏎ válida	IMCMKa
s:⏎ vóór	DDZWW5
s:⏎ was	;J;M?t
s:⏎ wasser	FG@KIg
s:⏎ we	fBWEGC
s:⏎ week	TC'H_N
s:⏎ were	WM<MEW
s:⏎ will	3k>D+c
s:⏎ wir	aINHFB
s:⏎ wird	877E2v
s:⏎ with	_:KDVB
s:⏎ work	aFZL=F
s:⏎ wrote	DLIOMb
s:⏎ x	BLCNIh
s:⏎ y	85JBYZ
s:⏎ year	g@"?7k
s:⏎ yearly	84LFHj
s:⏎ yes	@I7C2q
s:⏎ you	:B#P_^
s:⏎ you're	DN=Jp1
s:⏎ your	IOO<c@
s:⏎ zahlen	kMLJB;
s:⏎ zum	FL=a@T
s:⏎ zur	<DcEY8
s:⏎ {x}	]Ja=<C
s:⏎ ¤	_A8FAU
s:⏎ ª	[7?K=X
s:⏎ º	]_:H=5
s:⏎ à	_L"]8X
s:⏎ über	JI=KIi
s:⏎ म	CLKMKa
t:! ! ⏎	[A7?bB
t:! ¤ #	P_?I9O
t:! ⏎ #	JA=KcC
t:! ⏎ il	FL=A=i
t:! ⏎ je	GJaI[7
t:! ⏎ your	:H[LQP
t:# ! ⏎	DL?N;m
t:# # #	S9CP=d
t:# # %	@WbMLA
t:# # .	KWS?VG
t:# # :	=FBL;o
t:# # al	GLALFf
t:# # band	JNBNOc
t:# # bill	=KJMM_
t:# # c	<EaJ9S
t:# # date	DNMOOa
t:# # datum	>MINJd
t:# # del	8G5MGw
t:# # du	?H>YHe
t:# # euro	?=]F@O
t:# # f	aIPG;G
t:# # kč	aFBI@D
t:# # m	W=NGBS
t:# # on	Vc/F;J
t:# # pax	HOMOHa
t:# # r	5GTKI_
t:# # t	5C8JBr
t:# # tb	=HEMNh
t:# # uhr	6H>H7v
t:# # uur	<aAG;R
t:# # van	=?ENDm
t:# # vom	FMLOMa
t:# # {x}	[[OC5B
t:# # ¤	R>IIJT
t:# # º	4B=K>s
t:# # ⏎	D=NDKd
t:# % #	Zb]EU/
t:# % .	,LbI>K
t:# % :	dJKNG@
t:# % auf	DM7IBh
t:# % by	fLKOL<
t:# % de	aH>E4R
t:# % jusqu'au	9LlKK4
t:# % off	7A,C3~
t:# % on	JGOG;Y
t:# % p	J>aB:H
t:# % penalty	?LBMHh
t:# % receiv	bOPOP?
t:# % skonto	bCAGFF
t:# % to	bNELAM
t:# % until	FGlML5
t:# % à	pILOO0
t:# % ⏎	F>_;/Q
t:# . bis	)@MFY^
t:# . could	=MGLVa
t:# . date	;FNG<i
t:# . de	Lb_@:<
t:# . due	g>?K5D
t:# . if	bLEHa-
t:# . it	[?NKFR
t:# . kindly	iNML@<
t:# . kun	GJEHa>
t:# . last	UKBI?Q
t:# . mahnung	=BCLDf
t:# . next	TAAH0^
t:# . og	AF:HMd
t:# . please	SI<Nd/
t:# . quartal	?KGMIf
t:# . rate	~15HH"
t:# . termine	BNEDo1
t:# . the	PX,ANS
t:# . we	fCAJ9L
t:# . you	GB4a;Z
t:# . your	3CRJ9d
t:# . {x}	W]PL>=
t:# . ⏎	W9G>QU
t:# : #	G<YVML
t:# : {x}	WP4gh(
t:# : ¤	eA7GBF
t:# : ⏎	RT8JEQ
t:# a #	GHc=a7
t:# a .	3FaK8L
t:# a head	jG6HZ<
t:# a iss	?KUMCS
t:# a m	<Bj@^3
t:# a month	7Naa3Q
t:# a rata	[ZCH;B
t:# a week	[U5F7M
t:# a year	<_UIFB
t:# a ⏎	>GRGYJ
t:# abc #	7B_IDI
t:# al mese	7>DaAf
t:# am .	=ZBMYS
t:# am to	AM[N^@
t:# am {x}	ZH9F=Z
t:# and #	HG8EV^
t:# and we'll	K87L_W
t:# ante del	mF7J1;
t:# approvato in	gBINE;
t:# arriv on	<KINKg
t:# at the	ZF>IaA
t:# b #	EL@L_K
t:# b .	UIkMF3
t:# b :	DEEFg:
t:# b exp	EKfMH<
t:# b ⏎	3<SH-n
t:# bill period	@MeLM=
t:# bis #	+D+=Tf
t:# by direct	BkKNL0
t:# by friday	oLKNN8
t:# by {x}	5VFFOh
t:# c #	/CYK6a
t:# c ⏎	9?7Gl>
t:# cad account	CIKMNa
t:# can be	OMeKH7
t:# cm ⏎	DHIM<i
t:# come off	Sa:IDL
t:# come out	^R=NM@
t:# date :	3J=MEv
t:# date of	ENEONd
t:# datum {x}	4I7LEq
t:# days so	aL=L@I
t:# days to	SE8K^P
t:# days ⏎	ZJML>R
t:# de #	a/@I?T
t:# de la	DD9D=p
t:# del {x}	I?[F5Q
t:# delinquent after	aFLOMA
t:# desde el	CKAJEg
t:# di ¤	@IKONb
t:# du {x}	BG5JEi
t:# due date	~I>M8#
t:# due {x}	RF6MH[
t:# e #	[C:LEP
t:# e semestre	aI?DZF
t:# e termijn	S@HMKQ
t:# e trimestre	PW8KES
t:# each .	mJDH=9
t:# each on	k4JNK:
t:# each payable	bMOOO>
t:# emessa il	KLIOMa
t:# entro il	S?:@TR
t:# er pago	IaOOP7
t:# er plazo	V@LMLQ
t:# er versement	K?KMNX
t:# eur .	LH=V>]
t:# eur bis	9VIKIe
t:# eur fällig	R:DNI[
t:# eur ⏎	qU"H%?
t:# euro .	cKO.3O
t:# euro è	d=SLEB
t:# euro ⏎	ijDH=&
t:# excl .	4[CJNS
t:# f #	@M?N=o
t:# fino al	aI9GAJ
t:# for #	I:0G6s
t:# for the	_I+S)V
t:# for your	Q8:JGa
t:# for ¤	2LJLLn
t:# from you	nI=>E8
t:# from your	kDU@>9
t:# from {x}	KHVJ<S
t:# gb ⏎	HD9JHi
t:# giorni dalla	:EELIi
t:# giorni di	YFMG;Z
t:# goes back	DJJOKa
t:# goes out	]L=NMH
t:# h #	IBABDg
t:# h .	AB8GaZ
t:# h ⏎	K?QJ&g
t:# has not	eOOOM<
t:# has to	^NIK@G
t:# hasta el	VK9ZAP
t:# if it	dOIMM@
t:# if we	iMLJG9
t:# if you	2I;A1w
t:# in #	m;EME<
t:# in drie	a6MMIF
t:# in the	EHGL?a
t:# is due	{21K3:
t:# is on	]H@M>O
t:# is paid	eM?MM@
t:# is to	aI>G6H
t:# issu {x}	IN=NMf
t:# iv trim	DKIMLa
t:# k #	;G8M=r
t:# k ⏎	SC5J@_
t:# kg ⏎	9AaK@H
t:# klp ⏎	JMaMMB
t:# kr .	JD@LCZ
t:# kr by	fMDLE;
t:# kr ⏎	}6#C0%
t:# ksh #	kB<LL7
t:# l #	EDFKIb
t:# l ⏎	DLDMKb
t:# last date	]K9Me.
t:# m #	aEZJ?=
t:# m .	HJBNEj
t:# m ⏎	7ATF5a
t:# mesi ⏎	67TH:Y
t:# mile ⏎	@H^M>K
t:# mo {x}	GKHNJb
t:# mois ⏎	8YcV;<
t:# monate bis	DYR>DP
t:# monate ⏎	5XaUB4
t:# month .	7HM[[B
t:# month :	@MHII]
t:# month commenc	6F[IIO
t:# month ending	@GYJJL
t:# month ⏎	-CXYAV
t:# more due	jILON8
t:# must be	_H:A6M
t:# must reach	VMI]91
t:# n .	_?6GFF
t:# nd half	ZUFK@G
t:# nd instalment	<CONNf
t:# nd part	Y?;GEN
t:# nd payment	BgNON5
t:# no later	aIB>BJ
t:# of #	fLFC3A
t:# of your	a>IJ;L
t:# of {x}	DL@OLf
t:# off a	AK:JFf
t:# off when	JNAONb
t:# on or	Sh:D^+
t:# on the	]1AK?W
t:# on your	1TaLC^
t:# on {x}	UcKDQ@
t:# op {x}	P=:GGZ
t:# p m	LX9bUC
t:# p per	:DaJIS
t:# paid in	2J_NJa
t:# paid {x}	lKXNL2
t:# pax s	DMJN>l
t:# payment of	u8KNL.
t:# per child	cKEBT7
t:# per maand	4PCR<c
t:# per person	>HFL:o
t:# periodo ¤	aDDNNC
t:# pl ⏎	DNKOMa
t:# pm .	M?9KAb
t:# pm ⏎	5CZGOM
t:# pound .	cHDMA<
t:# r #	2HILLm
t:# rd part	TH=JFU
t:# receiv on	<LOOMf
t:# reward expir	<IeNN<
t:# rue des	aMZME?
t:# s .	8EFKHj
t:# s ⏎	HMJOFa
t:# scad .	d<[NN6
t:# scadenza {x}	T=HMKS
t:# scaduta il	@EJONf
t:# server #	BGHMNc
t:# shall be	:UELGe
t:# should be	gJ=LR9
t:# st .	eHHK@?
t:# st of	jILON8
t:# st part	PA@KHT
t:# st payment	;iOOO9
t:# t #	3BaJaD
t:# t ⏎	9FML]Q
t:# tb #	BHENOd
t:# te betalen	mE_LL&
t:# teruggaaf aan	0GMNNo
t:# th and	^B:NTF
t:# th ave	cL]LH9
t:# th instalment	eDIML>
t:# th of	2eGNIM
t:# to #	2:"Be^
t:# to be	h23H3G
t:# to pay	mWKNJ/
t:# to the	oIDL<:
t:# to your	1T@cAY
t:# to ¤	0XaIGH
t:# tot #	?DOHTT
t:# total ¤	8JMNMj
t:# u .	=DWIXI
t:# uhr ⏎	Q;^AMF
t:# uiterlijk {x}	eJILG=
t:# up to	hL@KE:
t:# usd ¤	CIKMNa
t:# uur ⏎	:_2B*g
t:# van {x}	??ENDi
t:# vence el	e<LMK4
t:# vervallen op	AGaLJF
t:# vom {x}	ED>JAj
t:# von #	f=;MKE
t:# will be	L_SJ2H
t:# will go	JaFMLH
t:# will leave	1LFJNa
t:# with the	bWJNK:
t:# within #	eM:MEA
t:# word ⏎	,JAKt3
t:# x #	e1B<0T
t:# y el	X;>K>Y
t:# year .	>IZHFV
t:# zahlbar bis	sFLNN.
t:# zusätzliche ip	BHINOa
t:# {x} #	U3)G:a
t:# {x} .	K^8KVD
t:# {x} pagato	;MJOOg
t:# {x} t	MO>NOe
t:# {x} {x}	2%@E9z
t:# {x} ¤	AfaHI?
t:# {x} ⏎	GnbAI4
t:# ¤ #	PHON<V
t:# ¤ .	fE@R%P
t:# ¤ :	[V=J;A
t:# ¤ a	CPS?3a
t:# ¤ abonada	:CZMLY
t:# ¤ al	6VVO?P
t:# ¤ am	nQ<JJ(
t:# ¤ ante	TCE;;Y
t:# ¤ au	V?-:<a
t:# ¤ avant	YI@?FO
t:# ¤ bei	gIHOL:
t:# ¤ bis	aC[B>;
t:# ¤ chacun	DfCID>
t:# ¤ con	3CbILT
t:# ¤ est	SaLMKA
t:# ¤ fällig	]8@MKL
t:# ¤ für	=H;IIi
t:# ¤ hasta	YFCHa<
t:# ¤ in	h<IJD:
t:# ¤ ist	k@<H<A
t:# ¤ iva	LM?IKZ
t:# ¤ jeweil	aZAJD8
t:# ¤ jusqu'au	nJAMN4
t:# ¤ le	d36]8D
t:# ¤ par	<VGH>Z
t:# ¤ pour	W=FICQ
t:# ¤ que	C@BH@i
t:# ¤ se	SR@a;G
t:# ¤ sera	=cBJEK
t:# ¤ si	Ia:_a/
t:# ¤ tarjeta	33fMJZ
t:# ¤ ttc	9K]A8[
t:# ¤ vous	@BLNMd
t:# ¤ wird	:_CHHS
t:# ¤ zahlbar	BEKNNa
t:# ¤ zu	^F<?AH
t:# ¤ à	U;AEOR
t:# ¤ échéance	E?ANNb
t:# ¤ ⏎	TP+G8c
t:# ª rata	hIKKC:
t:# º b	N@1H4a
t:# à #	WD>K7W
t:# ⏎ abonnement	DKNKLa
t:# ⏎ acconto	B?LMLc
t:# ⏎ account	U^EMM>
t:# ⏎ addebito	@MILIZ
t:# ⏎ auszahlung	6@<HFl
t:# ⏎ balance	aAHNJG
t:# ⏎ besteld	DGGNHg
t:# ⏎ bestellt	BJGM?k
t:# ⏎ betaal	bJLIM=
t:# ⏎ betaaldatum	7]EHJY
t:# ⏎ betalen	9CKKJh
t:# ⏎ bill	@H7KKn
t:# ⏎ bitte	gNFB><
t:# ⏎ bonifico	c:FE?F
t:# ⏎ book	@M^MBG
t:# ⏎ bought	ILGONb
t:# ⏎ by	d@8C4C
t:# ⏎ canone	9W@MJ^
t:# ⏎ card	54RMNl
t:# ⏎ charg	7>DMMl
t:# ⏎ clear	eJDNJ;
t:# ⏎ clos	,D9L]a
t:# ⏎ da	cAa?5/
t:# ⏎ dagteken	CIAMFk
t:# ⏎ dal	HL;MJk
t:# ⏎ data	a24I;U
t:# ⏎ date	O>7GGc
t:# ⏎ datum	SI@B;f
t:# ⏎ de	IW/G5g
t:# ⏎ deadline	T@A?VJ
t:# ⏎ debit	SZDKE9
t:# ⏎ delinquent	fKCLL8
t:# ⏎ delivery	aIKLMA
t:# ⏎ deposit	@FILIg
t:# ⏎ der	]]HFK<
t:# ⏎ die	=IKOLf
t:# ⏎ direct	2QLMJZ
t:# ⏎ due	SY.AIO
t:# ⏎ día	<E;GO]
t:# ⏎ eerste	V5FN@X
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE=A=/
t:# ⏎ expir	<EKEFY
t:# ⏎ fecha	LX'=7X
t:# ⏎ fee	fNGKL<
t:# ⏎ final	hF^MK.
t:# ⏎ first	I^0H;O
t:# ⏎ from	FH;NLi
t:# ⏎ fällig	UTNE1G
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KLcKKA
t:# ⏎ gelieve	bFLLE@
t:# ⏎ good	:EVJHT
t:# ⏎ gültig	IIaKID
t:# ⏎ half	@BOOMd
t:# ⏎ if	EIHK@a
t:# ⏎ il	MAIC1a
t:# ⏎ in	NBWH2S
t:# ⏎ incasso	@EEJJa
t:# ⏎ inicio	aL>KDN
t:# ⏎ instalment	_?NOMG
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOMa
t:# ⏎ kindly	aHLL?F
t:# ⏎ kontostand	IJHNHa
t:# ⏎ la	PW7>6Y
t:# ⏎ last	T>OAZH
t:# ⏎ laufzeit	IK/HGp
t:# ⏎ le	B8RA?f
t:# ⏎ must	kMKG@:
t:# ⏎ net	7>EGCp
t:# ⏎ new	iEKNG9
t:# ⏎ next	?OTE3c
t:# ⏎ on	WD<I?Y
t:# ⏎ order	PBDMGa
t:# ⏎ pagabile	hCDBF:
t:# ⏎ pagamento	a_@IE5
t:# ⏎ pagar	J^MMM@
t:# ⏎ pago	cKALI?
t:# ⏎ paid	%A4KK~
t:# ⏎ pay	~C>GI'
t:# ⏎ payable	M0CEGZ
t:# ⏎ payment	JSCF@Z
t:# ⏎ period	6EZGIQ
t:# ⏎ periode	JM?KLe
t:# ⏎ periodo	WH-KH]
t:# ⏎ plan	>BNJJa
t:# ⏎ please	WFZU+N
t:# ⏎ price	BL>NKc
t:# ⏎ prima	IE;IBc
t:# ⏎ print	HOHOFc
t:# ⏎ prossimo	=aGFV:
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	ELHOKb
t:# ⏎ rechnung	CIJNNe
t:# ⏎ rechnungsdatum	FLLNLd
t:# ⏎ return	PIZ>HN
t:# ⏎ saldo	8EEJKn
t:# ⏎ sat	AJGL.r
t:# ⏎ scade	Qd7EAP
t:# ⏎ scadenza	G0N9Ad
t:# ⏎ se	k;BFC9
t:# ⏎ settle	eLGLH;
t:# ⏎ settlement	aBDMKC
t:# ⏎ solde	9GAKIb
t:# ⏎ su	=CTNN]
t:# ⏎ te	FFIH>_
t:# ⏎ term	WBaJ=G
t:# ⏎ termine	hF6A9M
t:# ⏎ to	S;NT3T
t:# ⏎ total	VnAGE(
t:# ⏎ u	?IKMJc
t:# ⏎ uiterste	T;IHLQ
t:# ⏎ use	;GVF7Y
t:# ⏎ valid	8CNGDX
t:# ⏎ van	HN=NMg
t:# ⏎ vence	[84BEX
t:# ⏎ vencimiento	Q_@I@9
t:# ⏎ vervaldata	aDFNLD
t:# ⏎ vervaldatum	[a=@A;
t:# ⏎ vigencia	bBALKM
t:# ⏎ virement	<JNPNe
t:# ⏎ we	]Q5>+S
t:# ⏎ we'd	TLG?:X
t:# ⏎ we'll	)iGH@Z
t:# ⏎ wij	ETGG@a
t:# ⏎ withdrawal	f]?HG0
t:# ⏎ wordt	6hBIJB
t:# ⏎ your	YI8HU]
t:# ⏎ zahlbar	_*>EBH
t:# ⏎ zeitraum	HMGNLb
t:# ⏎ {x}	Y%C?,Z
t:# ⏎ ¤	d:FJJG
t:# ⏎ échéance	J3NIG[
t:# ⏎ último	TIC@KY
t:# ⏎ überweisung	LIDE=b
t:% # #	FNDOFg
t:% # ¤	8aJONZ
t:% # ⏎	J_XGY6
t:% . ⏎	AI>YCe
t:% off ⏎	GLBNCe
t:% p .	<C_D@K
t:% receiv with	bOPOP?
t:. # #	"=aGAe
t:. # .	GaH>XC
t:. # :	VC:J:[
t:. # del	5a3JAZ
t:. # for	LD@I?^
t:. # h	EMCKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]F?N@M
t:. # shall	1XJMJk
t:. # toward	/F>NXa
t:. # up	fMFNH;
t:. # {x}	.^7KAl
t:. # ¤	eLP95B
t:. # ⏎	X;QL'Z
t:. . .	[CVMJ@
t:. : #	<JJMLh
t:. a .	:@^C?O
t:. ab dem	J@;JHj
t:. bitte überweisen	iCGH<>
t:. box #	GJ>JIe
t:. can you	^N_H:6
t:. cerrado el	JIDLBb
t:. chf #	K>;GBc
t:. could you	eK9ALA
t:. das geld	S?D=FY
t:. date amount	a7JNKF
t:. de eerste	YXR@3I
t:. de huur	[[TJI7
t:. de wit	UDaLLG
t:. die übrigen	FLFKaB
t:. el último	:a=X@L
t:. er ist	a7=D<X
t:. et mme	9F]LBR
t:. i'm away	EMCMGd
t:. if it	RM;EPR
t:. if this	SKV?KO
t:. if we	FHa[W=
t:. if you	GBHZaB
t:. if you'd	CNGcM=
t:. il suo	BLeBa0
t:. it is	JJXI7N
t:. it runs	CLiLL;
t:. it should	>MIMAd
t:. it was	BMbMEF
t:. it will	8BSICT
t:. it'll be	,d>KWF
t:. kun je	GJEHa>
t:. la próxima	=cGJ^1
t:. last day	fLXIE6
t:. m .	LL:M?i
t:. maak het	hFCGB;
t:. me li	aJDG[8
t:. merci de	cLCDL:
t:. next meet	=JLL3n
t:. no .	9KaMHE
t:. og link	CJ=K_Q
t:. og recht	HIGK:j
t:. opzeggen kan	ILVS>@
t:. p .	GH5JDr
t:. pay by	bIGHR-
t:. please pay	gJfKH(
t:. post detail	JMKOIa
t:. pringle born	LMBNNc
t:. r .	GKDNBc
t:. rata importo	hEMOO:
t:. rate #	v69JJ.
t:. s .	MO;NKg
t:. se non	dE6RR8
t:. se preferisce	I?WYCF
t:. si no	cHNTS&
t:. sie haben	/I5a7e
t:. sie können	SM>9WW
t:. sie müssen	@a?EFU
t:. t .	8B=LaM
t:. tell us	ELG1p9
t:. termine ⏎	DKHLbB
t:. the current	JNmMI2
t:. the first	*^CKC]
t:. the insurer	9HdMKD
t:. the last	GCbEZ?
t:. the new	5^dL=A
t:. the next	G[4I,c
t:. the other	iMFNB9
t:. the ¤	DXBL>]
t:. there is	_M;MJS
t:. to avoid	5L>^>l
t:. tu peux	fKDE?@
t:. u kunt	TKW7LP
t:. unles you	?MGXYG
t:. use it	AHaK;K
t:. vencimiento :	R<bI9F
t:. vous pouvez	:KXVU3
t:. we don't	bAKMKD
t:. we have	V;YCa6
t:. we hebben	ABIKDg
t:. we must	[M>a:<
t:. we need	IIDbR7
t:. we will	P6HEAg
t:. wir bitten	aJFHV9
t:. wir buchen	2bGJIG
t:. wir würden	DHLKKa
t:. wir zahlen	AHLMMa
t:. wir ziehen	UUJKJ:
t:. wir überweisen	1BMMIo
t:. would you	fOEM?:
t:. y el	@GAIfA
t:. you are	SLPC@U
t:. you have	NIUf=:
t:. you may	5L[A:f
t:. you must	2Kp0J7
t:. you need	XK9GKP
t:. you owe	aNFNB@
t:. you will	8FTLHa
t:. you'll have	4LVJ?i
t:. your is	;IeNDH
t:. your next	@@>IMe
t:. your policy	LOcNM:
t:. {x} #	;GaLND
t:. {x} ⏎	Mai=68
t:. ¤ #	uX9>94
t:. ⏎ #	YMVCW?
t:. ⏎ a	=HCK=m
t:. ⏎ am	+W'=V[
t:. ⏎ art	EG1IaM
t:. ⏎ bitte	AJ49r*
t:. ⏎ c	RHBK>]
t:. ⏎ call	EM>J?i
t:. ⏎ can	ROBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B7?Z^
t:. ⏎ dal	IGDJAf
t:. ⏎ das	S<6=9h
t:. ⏎ date	R>KS&^
t:. ⏎ dated	@JJNCi
t:. ⏎ de	NHa<QE
t:. ⏎ deposit	]MON>F
t:. ⏎ die	@N[97^
t:. ⏎ due	N>CL&h
t:. ⏎ el	K,TRXL
t:. ⏎ en	aGBE;V
t:. ⏎ exam	]KEN=K
t:. ⏎ fait	=F9GS_
t:. ⏎ fecha	]GGL>O
t:. ⏎ fibre	GKGNKe
t:. ⏎ first	O-:GXV
t:. ⏎ free	KLRK<U
t:. ⏎ from	9E?NJs
t:. ⏎ half	9LHNAl
t:. ⏎ he	LM?>YU
t:. ⏎ het	<:LC5k
t:. ⏎ i	Z?5H<S
t:. ⏎ if	eD@TR:
t:. ⏎ ihr	:EoG78
t:. ⏎ ihre	7NZDFV
t:. ⏎ il	V7WNJL
t:. ⏎ in	UG=J6_
t:. ⏎ je	JF_F=S
t:. ⏎ kindly	aOGIa6
t:. ⏎ l'assemblea	HIGJg9
t:. ⏎ la	2HL3Bn
t:. ⏎ las	FG?JJ_
t:. ⏎ last	8G3ZU^
t:. ⏎ le	V3G;RX
t:. ⏎ les	FE?E9k
t:. ⏎ letzter	WHRX?D
t:. ⏎ mail	GJ<GBi
t:. ⏎ new	=GHOBl
t:. ⏎ next	[8WD8P
t:. ⏎ no	=L?H:p
t:. ⏎ nos	=F9A6q
t:. ⏎ nous	QG@C8a
t:. ⏎ office	<L?I7r
t:. ⏎ on	Q?]?6L
t:. ⏎ op	;=3GkB
t:. ⏎ order	?IDMDj
t:. ⏎ pay	jC=JDB
t:. ⏎ payment	AKJNKa
t:. ⏎ periodo	KMFOLa
t:. ⏎ prochain	KLLOaA
t:. ⏎ se	M=2XYC
t:. ⏎ send	dNDIU0
t:. ⏎ si	%?BWfF
t:. ⏎ sie	VHAF@W
t:. ⏎ sign	AK=I8n
t:. ⏎ su	X9tH=(
t:. ⏎ tell	KNK=gB
t:. ⏎ the	iS6B;O
t:. ⏎ this	_FUK=D
t:. ⏎ tip	NLGOGa
t:. ⏎ to	IJ=af0
t:. ⏎ tu	WObF@-
t:. ⏎ unles	iLDEH<
t:. ⏎ uw	^DX>?C
t:. ⏎ van	JM<LGf
t:. ⏎ vanaf	NK?NGf
t:. ⏎ votre	3aaCSC
t:. ⏎ we	aY*=SB
t:. ⏎ we'll	Hf:KWC
t:. ⏎ we're	;ICM?j
t:. ⏎ wij	XFR@3U
t:. ⏎ wir	RP5DQS
t:. ⏎ you	WF"7X_
t:. ⏎ your	>IKHIb
t:. ⏎ {x}	6>SLA^
t:. ⏎ ¤	=0CH:p
t:. ⏎ à	^ITH8Q
t:. ⏎ übrigen	DIDM=g
t:: # #	>7=F-x
t:: # %	NAKF;[
t:: # .	R>f=FD
t:: # :	:IAIJj
t:: # a	;FXC1]
t:: # am	GHfIS<
t:: # days	U@UGV?
t:: # del	JMZXD@
t:: # días	AIiKI7
t:: # eur	d[?C5;
t:: # euro	[_XN)4
t:: # h	FLjN=8
t:: # hrs	>FTIaL
t:: # month	YEFF9Z
t:: # on	N=YG>L
t:: # p	CBNa9F
t:: # pm	6AXWON
t:: # to	RO?OM_
t:: # uhr	FK9L4r
t:: # year	7FkHC<
t:: # ¤	VYRA4J
t:: # ⏎	L-P7E^
t:: c #	=M<NHq
t:: chf #	QYTH@H
t:: dal {x}	aAUFd3
t:: de #	?E=N=h
t:: del {x}	gDdH91
t:: du {x}	:RqJ?3
t:: f #	FMHNbA
t:: fam .	>JjLE9
t:: from #	DBbNMB
t:: from {x}	MOgON9
t:: h .	@G:O?m
t:: hasta el	TF>b])
t:: invoice #	?MOOLb
t:: j .	ILCNMa
t:: m .	4>AFSa
t:: t .	FI;NBk
t:: we will	:jCMH;
t:: {x} #	O?VAJM
t:: {x} .	1?MRIc
t:: {x} a	_F@H?R
t:: {x} bis	6@bM9I
t:: {x} date	kJPL@9
t:: {x} t	JM2KDp
t:: {x} to	0HVH8T
t:: {x} {x}	@L"[Ds
t:: {x} ¤	T9<TaH
t:: {x} ⏎	a?EXFL
t:: ¤ #	XSKE9K
t:: ⏎ #	ca5G68
t:: ⏎ el	X6TBSI
t:: ⏎ en	XD?I3a
t:: ⏎ la	A@HIN]
t:: ⏎ le	1F:CCt
t:: ⏎ su	AE]J8W
t:: ⏎ vóór	gIHJ><
t:: ⏎ {x}	p_?C=.
t:: ⏎ ¤	lb8IE%
t:? dan moet	@NDS0a
t:? laat het	DKSWM<
t:a # :	IL@MGd
t:a # euro	4^>Ca@
t:a # zone	ENHOFe
t:a # {x}	V<jJ@0
t:a # ¤	1VOIAZ
t:a # ⏎	;@5F:s
t:a . {x}	CLfOJ<
t:a . ⏎	19]A5T
t:a c #	HD^K:M
t:a check by	gLABB9
t:a cheque for	7KMMBk
t:a copy of	>N>Mi;
t:a fine of	fODID>
t:a las #	=IJEN]
t:a m .	9BbA^;
t:a month .	BEWP;Z
t:a month ⏎	->[]GU
t:a más tardar	Z;1YII
t:a new one	ZG=TVD
t:a pagar #	YV?NJ?
t:a pagar en	iFNKN9
t:a pagar ¤	R]>LK1
t:a partir del	=FSD<a
t:a partire dal	HHH[?W
t:a percibir #	DGHNKa
t:a rata #	NaFL>B
t:a second payment	dLOOO;
t:a week ⏎	9H=J@l
t:a year .	;DGSJ^
t:a {x} #	Z;gKK)
t:a ¤ #	XH:C7Y
t:aan m .	0GMNNo
t:ab # ¤	PH?HHa
t:ab . ⏎	aN3F7[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	>DZ?8U
t:abc # {x}	=EfKH=
t:abgabeart zeitraum betrag	@I>MFm
t:abo läuft bis	ILWYI@
t:abonnement se renouvelle	BK^WF<
t:abono en cuenta	C@DMIg
t:abono saldo ⏎	DJDNMa
t:abrechnungszeitraum {x} bis	EJBKKb
t:abschlag # ¤	F8CNMb
t:academic year #	XD>ILL
t:account # #	<<>MMs
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~C?L@"
t:account ending #	@_;MCV
t:account for #	eLNOKA
t:account for the	Z=?MKU
t:account number :	?OLOLe
t:account on or	WH@YDM
t:account on {x}	K2GLKj
t:account statement ⏎	EI7LBr
t:account up to	cM@KCK
t:account ¤ #	aCLLCI
t:ach deposit ¤	7KOOPi
t:acquedotto del colle	QT>LEO
t:addebito in conto	>QTIFV
t:addebito {x} ⏎	AVU?@T
t:added to your	YH=K?O
t:addres : #	aI6M?V
t:after # year	<K=KBi
t:after {x} .	RJTI;[
t:again on {x}	BNINAh
t:agenda : ⏎	KJFKaC
t:agm on {x}	=LAKZS
t:agreement come to	MOhNL9
t:agreement is made	HL<LIf
t:agreement sign :	LNCNGa
t:agreement you sign	NH@NL[
t:agreement ⏎ this	KMAMLa
t:al più tardi	I<;YYJ
t:al vier jaar	KLGJEc
t:al {x} .	_<6MVK
t:al {x} :	CJDNLc
t:al {x} ¤	BFeMM>
t:al {x} ⏎	NFGH4a
t:alle ore #	JLmKH8
t:alle sech monate	DM:H>h
t:altri # mesi	ERXF=S
t:alumno : hugo	<EINKg
t:am . ⏎	@M;N[_
t:am : {x}	3=IH4e
t:am to #	@M@N^J
t:am {x} #	[>]F;>
t:am {x} .	*>G:Ya
t:am {x} und	e@@B9L
t:am {x} ⏎	T1k:?=
t:amende minorée #	gMGMO;
t:amount : ¤	J9ZWAO
t:amount due #	8JJN>i
t:amount due :	?SDK,e
t:amount due ¤	y7ILB0
t:amount rs #	ALEMJb
t:amount statu ⏎	W@IKIN
t:amount to pay	rDJOM.
t:amount will be	:WKNK^
t:amount ¤ #	UBTB<R
t:amount ⏎ #	]ZAJG<
t:an end on	8J]IEL
t:ancora fino al	=J^?UB
t:and come to	NOjNN7
t:and cost ¤	8MIWIf
t:and ends on	GLaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	[I_KI=
t:and no later	hLX?>1
t:and reopen on	CMDMbE
t:and send it	<NGLg?
t:and should be	TK7J9g
t:and the other	aJCL?O
t:and will be	5V2MDr
t:and {x} .	;A?CHg
t:and {x} ⏎	?K?L?i
t:and ¤ #	]aLI>9
t:anno in corso	JNfMK;
t:annual general meet	<I@KYQ
t:annual meet :	IMKN;f
t:annual statement ⏎	GIBNJe
t:annuelle : #	?[ZLMG
t:annuo ¤ #	@d8JMT
t:ante de que	dI=^E7
t:ante del {x}	FQb9a;
t:anterior ¤ #	S?EOOT
t:anual # ¤	7SgTD7
t:appel de fond	IMEOMb
t:appointment is on	KMFFj7
t:approv ¤ #	5HDMIk
t:approvato in assemblea	gBINE;
t:apt # ⏎	EK=NEe
t:are # days	cLGNBB
t:are due on	UGHN^4
t:are requir to	_HaCA8
t:are to be	:M@GYb
t:are up on	RMoNG.
t:are ¤ #	aHFG=N
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	<@[=:R
t:art . #	1SIXXL
t:as follow :	hYIMJ1
t:as you asked	_>9GBZ
t:ask for a	GJ<EaL
t:ask for the	cJHL<D
t:ask us to	>NGKcC
t:ask you to	XNaKI2
t:asked for by	CNIL@b
t:at # #	1JX_BL
t:at # %	cHPKEC
t:at # .	6I1=?w
t:at # :	WH]?R6
t:at # am	[JNK1M
t:at # on	6H<N:n
t:at any branch	eMENJ;
t:at midnight on	1J]HIK
t:at no charge	>KFIYW
t:at noon on	]IXH9D
t:at the agm	?NJNKg
t:at the corn	BNJOGc
t:at the desk	FEMQ3c
t:at the first	ZJDN;N
t:at the latest	eIBJ5G
t:at the office	ML?DYO
t:at your request	>F@MHj
t:at ¤ #	i>4T=C
t:attiva dal {x}	>AT?>Y
t:au lieu de	>dDIHD
t:au plus tard	S?BSNP
t:au {x} .	;UTHc>
t:au {x} ⏎	-[5J-m
t:auf # ¤	iADUL2
t:auf ihr konto	9CCKHh
t:auf unserem konto	t6@HF2
t:aura lieu le	BaEJV@
t:aus . ⏎	@FBAaa
t:ausgestellt am :	GN:N>m
t:autolettura : dal	GH7IgA
t:avant le {x}	CWKD3a
t:avere ⏎ {x}	IJHMJa
t:avise ante del	=K@Kc>
t:años . ⏎	@@LGZK
t:b # ⏎	<F9LEn
t:b : #	QGHL>T
t:b a #	IGDLGb
t:b ¤ #	jDJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	7HCMMc
t:back . ⏎	GL>KSZ
t:back on your	KC?K=_
t:back on {x}	ALFNDf
t:back to the	>IVJSO
t:back to us	7N@@aQ
t:back to you	5KAKAn
t:back to your	9GUMDa
t:bakker omschrijv vervaldatum	=LLOMe
t:balance # ⏎	EC.JEu
t:balance : ¤	[<TH9L
t:balance due ¤	O;JL@T
t:balance ¤ #	C.aFO]
t:bank account by	7BEL>n
t:bank on or	aFCLIM
t:bank will be	b<:Ib4
t:bar bezahlt am	ELGNJa
t:based on your	cK6NH]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9E
t:be added to	FY@NJV
t:be at the	:JANW]
t:be back on	FLEOAf
t:be charg on	@c?LKF
t:be charg to	HbTG@?
t:be clos for	@L4NFo
t:be collect on	;eAMIA
t:be credit to	aE@L>P
t:be debit on	RN6KEZ
t:be done by	MM4G[R
t:be finish by	9M.M;s
t:be grateful to	cOKMF=
t:be hand in	PMAFf2
t:be here by	ZNGN>U
t:be in by	QJ9E8^
t:be in our	iH>W7>
t:be in the	[H=GNM
t:be in your	7@OF1l
t:be lodg by	CJELg7
t:be out of	8GQJOa
t:be paid by	GGKJBa
t:be paid in	nKFNK2
t:be paid no	aNKJI@
t:be paid on	hF-JHE
t:be post to	<LZJ6X
t:be receiv by	fMDBP5
t:be shut on	BMEONd
t:be shut to	GNBOIb
t:be taken on	X^CMC?
t:be used until	GNmLD3
t:be with the	8K?B^T
t:be with us	aI3c-E
t:be with you	.H8HFs
t:bedrag van ¤	^/JMMP
t:bedrag ¤ #	2h<GIN
t:bedrag ⏎ #	d8EMHA
t:been payable by	ANOOLa
t:before it ends	DObAGG
t:before we close	OM?^S=
t:before {x} .	.ELJBn
t:before {x} whether	GMcKMA
t:before {x} ⏎	LCVI>T
t:begin : {x}	@KKI@a
t:begin on :	AK5KiC
t:begin on {x}	IM^GZ<
t:begin {x} ⏎	LMkL>:
t:beginn : {x}	6F=F=h
t:beginn {x} #	BKlL:6
t:beginn {x} ⏎	:@OI=W
t:behandlungen vom {x}	GJFONd
t:bei lieferung am	dIHOL=
t:bei zahlung bis	hNMNM3
t:beitrag für den	aKGNLD
t:beitrag von #	W;AYLS
t:beitragsnummer # #	AMKOJd
t:beitragsrechnung zur kraftfahrtversicherung	eDDIDC
t:beste klant ⏎	FCJLGd
t:beste ouder ⏎	?HBJq/
t:bestellen sie bis	<H<:^S
t:betaalt in twee	gIHJ><
t:betalen # eur	G8FLJ_
t:betalen : ¤	[?FMLL
t:betalen bedrag ⏎	g@MNM;
t:betalen in drie	aDFNLD
t:betalen voor {x}	8D=M=k
t:betrag # eur	]WLML6
t:betrag # ¤	4iGD=Z
t:betrag dankend erhalten	D?OKYS
t:betrag nicht bis	Y@DAEP
t:betrag statu ⏎	hELMM9
t:betrag wird am	3VLMMQ
t:beträge von ihrem	:jHJJ6
t:between # and	DKCOCg
t:between {x} and	<FJJT[
t:bill date :	UH3JBa
t:bill date {x}	bJ>LBE
t:bill no .	.KAML{
t:bill period :	DL9MLm
t:bill period {x}	a<bJH=
t:bill ¤ #	Q>HLaL
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4F1FaM
t:bis zum {x}	N:M;WN
t:bis {x} ⏎	9XOS@X
t:bitte bis zum	TF9Vb5
t:bitte bis {x}	WG>Z:V
t:bitte überweisen sie	s?EF6:
t:bitten um ausgleich	YJKH@S
t:bloccato fino al	?R7F>i
t:bolletta n .	HKAOMi
t:bond matur on	<H_FTE
t:book . ⏎	]KLM;G
t:book by midnight	GNANCd
t:book for {x}	]LFO[;
t:born : {x}	KNGNBc
t:born {x} ⏎	?F6JZX
t:bought {x} ⏎	<HcG>E
t:bring it on	;KFMaQ
t:brought forward #	AEKLGd
t:buchen ihn ab	;aIMKD
t:buchen wir am	[SDGJ4
t:by # am	4HSGe@
t:by # pm	XF0YZ>
t:by bank transfer	<JDMEf
t:by card on	IM=NOe
t:by card ¤	gHINJ@
t:by card ⏎	<IeNN<
t:by close of	]J5HGO
t:by direct debit	%aNH9X
t:by you on	oIFMD2
t:by your bank	CGFMJf
t:by {x} .	"GR<Ps
t:by {x} ;	TKDN5a
t:by {x} and	XF7GTM
t:by {x} please	<HBMU^
t:by {x} your	=I8BIp
t:by {x} {x}	^I<K@L
t:by {x} ¤	iJIMJ<
t:by {x} ⏎	6;L?Lg
t:by ¤ #	AGHOFe
t:c # #	ZB+KBQ
t:c # iv	DKIMLa
t:c # ⏎	FJ?MAj
t:c ⏎ period	JOCNOb
t:c ⏎ your	JGRMd3
t:cad account :	CIKMNa
t:caduff geb .	LLCMMa
t:call us by	:MGTa;
t:came in on	3J[LFZ
t:can be seen	DMGMBb
t:can be used	/F]E5X
t:can you get	bOGKDC
t:can't make it	YOC?X;
t:cancele ante del	FM@_IF
t:capital work ¤	X@HKBO
t:card automatically .	bAKMKD
t:card on file	Ve9UC-
t:card on {x}	>UNa6U
t:card will be	bW=LK:
t:card you paid	@L=LEg
t:card ¤ #	P<UG?U
t:card ⏎ your	<IeNN<
t:cargo a tarjeta	7SZa=E
t:cargo abono saldo	BDCLLe
t:cargo en cuenta	T]ILK5
t:carol by candlelight	CMBG<g
t:carrera # k	aKCMJH
t:cash or card	II>I<b
t:ce # ⏎	JL@NGg
t:ce lo dica	<J3SZH
t:certificate for your	IMaMJ?
t:certificate number #	MN?NMc
t:certify that the	?JWMHZ
t:cette somme avant	gLFHG=
t:cette somme pour	aNNMNB
t:chang our term	EM@NJe
t:charg to your	8WUHAR
t:charg ¤ #	Gk?_:'
t:charge # ¤	aKLLNC
t:charge . ⏎	<K9KEl
t:charge card automatically	bAKMKD
t:charge for the	eD=J^7
t:charge of #	YJ>FHW
t:charge of ¤	O>IMKZ
t:charge ⏎ half	CKNNNb
t:charge ⏎ pay	jMPPP8
t:check out room	AFAM<h
t:check will be	8IBEAk
t:check ¤ #	@JJNNa
t:cheque no .	ANHNKe
t:chez vous le	>AZCRN
t:chf # #	ZRYE9E
t:chf # each	bMOOO>
t:chf # ⏎	ld<=%6
t:christma . lesson	KOIOHa
t:chèque n #	:LOPOg
t:cimitero chiude alle	AK=JAh
t:cliente # #	JMIONa
t:cliente ⏎ la	LMaOKD
t:clos : #	CMJOBj
t:clos from {x}	GN>NDm
t:clos on {x}	?NDMa[
t:clos {x} to	IODNIb
t:close of busines	VFQE@N
t:cm # ⏎	MO=OJe
t:co # #	NAaI>B
t:code # l	FOIONa
t:collect it by	9IEM_Z
t:come in on	;K?NCk
t:come off the	8FiF@C
t:come off your	]a8E>D
t:come out of	Ra;NJC
t:come out on	a?HL?K
t:come to a	<J[K=O
t:come to an	>ISJDU
t:come to its	7HbG:J
t:comme suit :	DAGNIc
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DKaCEB
t:como muy tarde	N:PY7M
t:compte n #	HLGMLa
t:con # días	GJBaBP
t:concepto cargo abono	BDCLLe
t:confirm that the	=NKNEb
t:consegna cialde :	KKFMCd
t:conto entro il	5<CB6o
t:contract eindigt op	MLfVI5
t:contract end date	@JaHLA
t:contract price ¤	fC>FM?
t:contrat # #	IE;LAn
t:contrato de arrendamiento	JMaLJG
t:contratto scade il	NMcMLA
t:copia di cortesia	BKEOLf
t:corso dal {x}	JJeJI>
t:cost ¤ #	U=GX9R
t:could i have	fONNE:
t:council tax #	nHCMN7
t:council tax ⏎	eJLOO=
t:cover : from	KM4OOo
t:cover : {x}	LN>NLd
t:cover start :	JL7NJk
t:cover start {x}	MOdOO<
t:cover will stop	@NCNNa
t:credit to your	@FHNId
t:crouch {x} mrs	KLBOMb
t:crown court on	JNCNaC
t:cs # date	BMGNKd
t:cs # ⏎	DLFMAg
t:cuenta # #	;AELJn
t:cuenta de la	_YHKC<
t:cuenta ⏎ desde	HLAIKc
t:cuota # de	b5ELKI
t:cuota # ¤	0>WTJg
t:current month :	AHFMMe
t:customer # #	BLLOOe
t:customer name :	NOAONa
t:customer no .	^L?OKL
t:d # ⏎	;EHK@d
t:d . pringle	LMBNNc
t:d d .	=LHNLf
t:d o b	EM5LIm
t:d'ici le {x}	CJWL:]
t:da pagare #	S98ICY
t:da pagare entro	s=HIW,
t:da versare entro	EDIJBb
t:dal {x} .	FNRf4H
t:dal {x} al	G=TGLS
t:dal {x} ⏎	*6a4RN
t:dan moet uw	@NDT.a
t:dank für ihre	SKBBe;
t:dans la boîte	bNJIU;
t:dare avere ⏎	IJHMJa
t:das geld bis	HKHEaK
t:das geld ist	6HFJEk
t:das geld nicht	SDT<EU
t:das wasser wird	EHAKAh
t:dat niet ?	LOEe;K
t:data di emissione	DBBMGe
t:data di scadenza	3SiHH<
t:data valuta descrizione	GEHKHd
t:date : {x}	C@VD:Y
t:date amount ⏎	sbGLB%
t:date d'envoi :	KNGOGa
t:date de la	IMFOLa
t:date de prélèvement	+uJLM.
t:date description charg	ACNLMe
t:date detail out	EJJNLc
t:date due :	oMIMD1
t:date due date	VFAJ=O
t:date expiry date	WA>JDO
t:date flat garage	cBMOG@
t:date for payment	qFFMH1
t:date item amount	C@IL@c
t:date libellé débit	HILNKa
t:date limite de	iB;_K3
t:date next payment	WA>JDO
t:date of birth	HL@MHp
t:date of commencement	EM2NJq
t:date of expiry	9GnIH6
t:date of inspection	MODOMa
t:date of issue	aD6FAW
t:date of maturity	9LXLHQ
t:date of registration	@M4NLq
t:date of service	AK@NKq
t:date of this	5HaBBL
t:date ref detail	EIJOKd
t:date s :	:IZKCM
t:date valeur opération	EDIKHe
t:date without fine	aNHNHD
t:date {x} due	mMJNK3
t:date {x} {x}	YD>MIT
t:date {x} ⏎	J3KEPa
t:date ⏎ {x}	tDZKC&
t:dated as of	KNCMMd
t:dated due amount	3JMONn
t:dated {x} .	UL<LDb
t:datum splatnosti :	XIBG@M
t:datum vystavení :	hLEJA:
t:datum {x} ⏎	XI^E;A
t:day . ⏎	TJ:KOU
t:day for payment	HG@LA_
t:day new day	DJHL=k
t:day with us	9JWG6[
t:day work :	HM5KEm
t:day {x} ⏎	7HDH2g
t:days . ⏎	SIaIFB
t:days of grace	cLGIH6
t:de # %	XJ9LJa
t:de # a	XE7KCa
t:de # euro	=?CMFi
t:de # h	DJAL?i
t:de # mois	EEfBDC
t:de # ¤	YNAK>P
t:de # ⏎	YADL<U
t:de chf #	c?;GDC
t:de compte n	HLGMLa
t:de emisión :	GLKNIa
t:de facturación :	EN>NLe
t:de la comunidad	aSFH;F
t:de la cuenta	HLAIKc
t:de la facture	GHDNLe
t:de la ley	FG:DAl
t:de nacht van	LKGMDe
t:de no hacerlo	DG^J@I
t:de nota van	GNLNHa
t:de pago :	Zc<HCA
t:de paiement :	NU>GaF
t:de plein droit	>EeB@C
t:de un año	JLeGIA
t:de validité :	DKbJHB
t:de votre compte	4rCIG/
t:de votre part	KHNb[0
t:de week van	FJEL<d
t:de ¤ #	YNZ9-J
t:dear customer your	<GZOKM
t:dear member ⏎	@JZMLS
t:dear tenant ⏎	sKJNB.
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=A^HAW
t:deduct from your	XjFNI2
t:del # %	kJFMG9
t:del # al	3E)@Z]
t:del puerto ⏎	bJIVA:
t:del {x} .	GSN=PS
t:del {x} al	a?PB(P
t:del {x} e	DMCNJg
t:del {x} hasta	INiKI8
t:del {x} ⏎	K9I@G^
t:delen : ⏎	mCHJ>5
t:den betrag am	?ZIMIQ
t:den betrag bis	GIIFCd
t:den betrag von	JcKMM;
t:den eingang ihrer	JM@ILd
t:den ferien geht	GK@JHc
t:den zeitraum vom	aKGNLD
t:deposit ¤ #	m?DL?:
t:der betrag nicht	Q@EBEZ
t:der betrag wird	/aJMKL
t:dernier jour pour	D[:^S;
t:derrama # #	^a8MH1
t:derrama para el	jDJGG7
t:des tilleul ⏎	DKLLaD
t:des troi vallé	HKFMJa
t:des {x} et	FMJOIb
t:descrizione dare avere	GEHKHd
t:desde el {x}	S6^@LI
t:desde {x} ⏎	?BX<CS
t:detail debit credit	EIJOKd
t:detail out in	DIINKe
t:di # euro	].LB/R
t:di # mesi	DER;Aa
t:di # ¤	YW<D_0
t:di {x} #	<JBMi;
t:di ¤ #	aM4?1Y
t:die # ¤	NdBEAE
t:die beträge von	:jHJJ6
t:die zweite halbzeit	FLFKaB
t:die übrigen termine	FLFKaB
t:direct debit .	?T>J?a
t:direct debit :	?UKKGU
t:direct debit of	:PHNLb
t:direct debit on	7WKK>Y
t:dit bedrag vóór	FABEaV
t:dividend of #	=MLNHa
t:divieto di sosta	LMIN=f
t:do not have	6M>GDj
t:do not want	HOKe=F
t:do {x} ⏎	HLJNKa
t:dob {x} ⏎	>BNI7g
t:doc no .	DMGOLb
t:doit nous parvenir	SI:ZWD
t:domain renewal invoice	gCNLO;
t:don't charge card	bAKMKD
t:down . ⏎	<LMOMg
t:dr f .	CLKOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI>
t:drie keer ¤	h>DMJ;
t:du # au	AJ>JFj
t:du {x} .	JP/>Jc
t:du {x} au	@IUG6_
t:du {x} ⏎	91r:A=
t:dublin # :	INFM6k
t:due # ⏎	<IFK7g
t:due : #	SFBLa6
t:due : ¤	8U?L2k
t:due amount ⏎	S0CIFT
t:due by {x}	FLCNLa
t:due date :	^7)Db8
t:due date amount	x4KLI-
t:due date flat	cBMOG@
t:due date of	6LCK@n
t:due date {x}	";7GU~
t:due date ⏎	yE=LB'
t:due for renewal	@>ZACO
t:due in your	5EHN=n
t:due on :	iJAN@:
t:due on the	kILON7
t:due on {x}	^JIN^=
t:due to be	=M6M9p
t:due to you	1B>J<s
t:due {x} .	5E?NEn
t:due {x} :	kOOPO5
t:due {x} paid	>NOOOb
t:due {x} {x}	>IIMLd
t:due {x} ⏎	O?-HaR
t:due ¤ #	]GAJ=J
t:due ⏎ {x}	v?CKF*
t:dura hasta el	AMa@=M
t:duración . el	@<VIDU
t:durata . il	NMaLIC
t:débit crédit ⏎	FIIMId
t:délai de paiement	ZBCI]9
t:délivré le {x}	FKeLG=
t:día de pago	bKKKN>
t:dû # ¤	r;=JK/
t:e # #	aH@NHE
t:e f .	LHVL?Q
t:e termina il	KNaMID
t:each . ⏎	fOHLI:
t:each on these	fFKOL=
t:each payable by	bMOOO>
t:een jaar verlengd	JN@c@B
t:effective date :	9HOID]
t:effective {x} ⏎	GHgCA<
t:ein . ⏎	AIWL9a
t:ein sepa lastschriftmandat	EHLKLa
t:ein weiter jahr	UA>VDX
t:einer frist von	:J[UE8
t:eingang ihrer kündigung	NN@ILb
t:el # y	X;>K>Y
t:el banco el	CeAJFA
t:el importe ante	WLHD>P
t:el recibo de	IHCGBa
t:el tejado sr	aHLLL?
t:el {x} .	RR=G^F
t:el {x} ;	S]:9XI
t:el {x} el	;BGMGh
t:el {x} y	DaV<;M
t:el {x} ⏎	M8G2UX
t:emessa il scaduta	>HKOOe
t:en cour jusqu'au	MMrEH.
t:en la app	YG9d3F
t:en la calle	FM?J?h
t:en la cuenta	a^2;+H
t:en la junta	;GCI^O
t:en met {x}	<<6a:m
t:en recepción o	MGB[<W
t:en su cuenta	PVN?5R
t:en tres pago	[TMOK9
t:en troi fois	a2EJEI
t:en une fois	Y_FK>C
t:en vigor hasta	>JgIA>
t:end date :	?JVHIO
t:end of its	GNaNOF
t:end of the	WHB_=M
t:end on {x}	8LeRC>
t:ending # on	[S5KGG
t:ending # will	DaRNND
t:ending # ⏎	=bYMD>
t:ending in #	EbAHLH
t:ends on {x}	^A<QCN
t:ends {x} ⏎	a;?HEW
t:entidad colaboradora .	<JLLGb
t:entre el #	X;>K>Y
t:entre el {x}	DFDNEg
t:entre le {x}	@==IaQ
t:entro il {x}	P5+<Lb
t:er bijna op	@;_F>P
t:er ist fällig	f8GMIB
t:er pago #	IaOOP7
t:er versement #	K@LNOX
t:ersten neuen abschlag	KbMKG?
t:erteilen . wir	DHLKKa
t:erteilt . bitte	h=IKC<
t:es el {x}	XE@Ha?
t:es sind zu	aNOPP@
t:escrito hasta el	GJ:RaI
t:est garanti jusqu'au	HH>L@h
t:est valable jusqu'au	ELjIW3
t:estimat tax ⏎	lFOOM7
t:estratto conto al	JGHLKa
t:et main d'œuvre	ADnE83
t:eur # by	gKDMED
t:eur # ⏎	hR<C97
t:eur . ⏎	PT?YCI
t:eur fällig am	I@FNIa
t:eur ⏎ due	aJMNC=
t:eur ⏎ zahlbar	F?IJKa
t:eur ⏎ échéance	aW6KK5
t:euro # .	oD5C>9
t:euro # ⏎	y8-D=.
t:euro . ⏎	TCO=DU
t:exces ¤ #	9J[NOX
t:exigible le montant	eJLLN:
t:expedición {x} ⏎	:CjI=8
t:expiry date :	DHcJHA
t:expiry date next	WA>JDO
t:f # #	E?RH<^
t:f # ⏎	CM@OMh
t:f . rozeboom	FKDMAi
t:f . ⏎	_J?LJF
t:factura # #	CJLNLa
t:factura n #	?IGOMf
t:facture # #	ELINMc
t:facture de régularisation	HJFNKc
t:facture du {x}	XD<JFa
t:facture vers le	IHLMHb
t:facture ⏎ échéance	iB9NM9
t:factuur # #	N9:LJd
t:factuur # datum	BLCNIe
t:factuurdatum {x} ⏎	ZG_GE?
t:factuurnr . #	=M>OLi
t:faktura # ⏎	i>ELG9
t:faktura ⏎ datum	'KGIDy
t:fall due on	eE2I;E
t:fall to be	hNVMJ4
t:fase # {x}	FLFNId
t:fattura # #	AGGNLi
t:fattura # del	TF7MHZ
t:fattura n .	X>CNNT
t:fatura tarihi :	eB5E<@
t:fecha de cargo	XO@GAK
t:fecha de compra	;HaLCN
t:fecha de emisión	eB2KCL
t:fecha de nacimiento	HLCMGf
t:fecha de vencimiento	[4N=9M
t:fee for the	HaCNLE
t:fee letter of	aJLNMB
t:fee of #	aKFIHF
t:fee ¤ #	;YUH>X
t:fees ¤ #	SaGKG3
t:ferien geht es	GK@JHc
t:fermé du {x}	LL7NKj
t:festgesetzt # ¤	tAJMK,
t:fill in the	ENJMb>
t:fin de la	;BaB:Q
t:fin de validité	HLgLL9
t:final balance ¤	T<EMJY
t:final date for	cIAK[8
t:fine if paid	hMJON9
t:fine of rs	iLDNF9
t:fine ¤ #	9GLLIh
t:finish on {x}	aa5MKF
t:fino a {x}	SJJX?N
t:fino al {x}	VV6A@Y
t:first aid certificate	ELaL=G
t:first half ¤	V=NNKN
t:first installment ¤	dOPPO<
t:first of each	a;ENOR
t:first payment :	eENOM=
t:first payment due	K=NOMZ
t:first payment on	eEOPN>
t:first time on	O]=KIK
t:first ¤ #	V]@LH?
t:fit bathroom ¤	gKOON:
t:five work days	FMBMIa
t:flat # #	AM:NIk
t:flat garage total	cBMOG@
t:fois # ¤	[YCLE@
t:follow : ⏎	rAKNK2
t:for # #	dIbMI5
t:for # days	.HMJ?g
t:for # month	-:gM9X
t:for # on	CMENaE
t:for # year	6HAH@k
t:for # ⏎	:K3J?p
t:for : callum	<H@MEk
t:for a fixed	JMkBG6
t:for a new	8L_D8U
t:for a year	4^Y[U.
t:for another year	:C1j5_
t:for good on	bELJ=F
t:for it on	RaCMED
t:for jury service	KN>MWN
t:for one year	;KgKI=
t:for payment :	hGCM@>
t:for payment by	?MNOKc
t:for the first	PD8IYT
t:for the fridge	FMFLaB
t:for the new	=G?LaX
t:for the next	9^@aER
t:for the period	:JIJBb
t:for the price	AL3K@q
t:for the quarter	_J?HFH
t:for the spring	TJGMe7
t:for the winter	AM?NGe
t:for the year	V?BD3Z
t:for this month	PL?KJZ
t:for three year	8HgDBG
t:for twelve month	MMaLHD
t:for two year	9GpJ>6
t:for you ?	EL=i:C
t:for you on	6I<LaW
t:for you to	YI5LYM
t:for you until	aL^JV*
t:for your book	XJLMj8
t:for {x} and	bI@MM@
t:for {x} to	/H5MZa
t:for ¤ #	81"^Gq
t:forfaitaire # ¤	fLGKN=
t:forma de pago	Ih=F?G
t:fr # #	6;BJAq
t:fr . #	b_'>+C
t:frai de #	2J<JAs
t:frai médicaux #	>CaKHE
t:frau mag .	DH:LGj
t:frau ursina caduff	LLCMMa
t:free . ⏎	IM<MaS
t:free cancellation until	CG:3aP
t:free of charge	@FYDSL
t:fri {x} mon	GIIM8k
t:friday {x} .	9JCM@k
t:friday {x} monday	AMFMEi
t:friday {x} ⏎	fMFNMH
t:friend of the	9AaLEM
t:from # :	;?dF:M
t:from # am	7K?MEh
t:from # pm	CK=MN_
t:from # to	=H9KgB
t:from to ⏎	FIbMC@
t:from you by	cBQYW.
t:from you on	[D@JEK
t:from your account	W[>JHC
t:from your bank	H_@QFD
t:from your card	cC4EEL
t:from {x} #	IMkK;7
t:from {x} .	fEB>@N
t:from {x} and	EK[J?P
t:from {x} so	bMXMD;
t:from {x} to	KBeEBE
t:from {x} until	;HLFUT
t:from {x} up	BMhLI;
t:from {x} ⏎	a=[@FB
t:from ¤ #	"OJD4s
t:fund ¤ #	cAELDA
t:fällig am :	B6^I1S
t:fällig am {x}	^5EMHP
t:fällig werden :	Q]7G74
t:fälligkeiten : ⏎	ehBMA'
t:für # ¤	:YAU9]
t:für das jahr	a<ABII
t:g # #	>GaKFM
t:galette des rois	:HCIXY
t:garage total ⏎	cBMOG@
t:gas safety check	IL9N_J
t:geb . {x}	<AUI:_
t:geboren {x} ⏎	IK<NLh
t:gebühr # ¤	a<IZDN
t:geht es am	GK@JHc
t:gekündigt wird .	;F[M7O
t:geld nicht bis	aM=AKO
t:geldig t m	BGQ=<S
t:geldig van {x}	MNnLK3
t:gesamtbetrag # ¤	BFGNNc
t:gesloten op {x}	LNFNFa
t:get it to	[MDCS@
t:get one free	JN9NBg
t:gewesene folgebeitrag ist	@LKNI]
t:gezin bakker omschrijv	=LLOMe
t:gilt noch bis	HGcHFE
t:go out on	GD5M@g
t:goed om te	HJBBCf
t:goes back to	<IGMFe
t:goes off on	3i9KEC
t:goes out of	KdHMN7
t:goes out on	d9-LJG
t:good up to	>BZKCP
t:gst ¤ #	7YGOMZ
t:guarantee on your	ELjNK6
t:guten tag frau	GLCKEb
t:guthaben # ¤	9@IKJi
t:guthaben von #	7KHKLi
t:gültig bis :	EKiKK=
t:gültig vom {x}	GKjIC8
t:h # #	^LeLJ6
t:h # h	AL>NEm
t:h # ⏎	LF4AMa
t:h . ⏎	DIXGc9
t:ha tempo fino	gEHLDC
t:haben wir am	?D^EFQ
t:haftpflichtversicherung wird der	0MLNMo
t:halbzeit . die	FLFKaB
t:half of the	aI?H4T
t:half price until	HMFL@^
t:half price ⏎	@MBIKb
t:half year from	PK=ML[
t:half year to	_HYIC@
t:half yearly charge	@BHNMg
t:half yearly in	CKNNNb
t:hanno tempo fino	3L9G8m
t:has been cancell	CM>JMh
t:has been extend	GMeHG=
t:has been receiv	bMDa6?
t:has been renew	HLCJKa
t:has not been	kLCLD4
t:has to be	lDAaa"
t:hasta el {x}	C6<8Ya
t:hasta las #	<IoH>9
t:hasta {x} ⏎	N<TARL
t:hausratversicherung ⏎ beginn	JNaK<P
t:have been payable	ANOOLa
t:have it by	MF-SLa
t:have not receiv	>NMNJc
t:have the money	NNAC:^
t:have the ¤	pMIID4
t:have this by	jLIKV>
t:have to be	SM_XO2
t:have to pay	UM:HCU
t:have your check	oNGK71
t:hear from you	*BKaZI
t:hemo recibido su	FKHMKb
t:herr pohl ⏎	?GLMLa
t:het bedrag van	a0KNML
t:het ons weten	HK7aN<
t:hire charge ¤	~AKLF"
t:hire ¤ #	[H>MDR
t:ho # #	GNcMJ@
t:hogar # #	HDDNOe
t:hoja de la	JJJL;i
t:hold it until	TF4IPY
t:hold the date	iNLON8
t:hrs . cerrado	KKDMHa
t:höhe von #	P@GLGX
t:i # ¤	:=jFBD
t:i e .	V][IC5
t:ich bitte um	^MIHP?
t:id : #	GMEOKd
t:id : de	@E>N?d
t:if it is	aJMKBD
t:if it isn't	DKcA]>
t:if the money	iOEHD<
t:if this is	lLBDR2
t:if we don't	=IWRa:
t:if we have	eKHH;D
t:if we haven't	WKaB?;
t:if you book	8LBG8p
t:if you can't	AND9j<
t:if you do	IJ>fDS
t:if you don't	ALMf7B
t:if you have	:L[=PY
t:if you haven't	;I=aMN
t:if you order	?L7F8o
t:if you sign	FNIJ>b
t:if you want	EL_^<>
t:if you'd like	ZEQNa;
t:if you'd rather	XNG_=@
t:if ¤ #	WA9A>W
t:ihn ab am	;aIMKD
t:ihr abo läuft	ILWYI@
t:ihre anfrage vom	LNENGc
t:ihrem konto ein	CeHJK9
t:ihrer haftpflichtversicherung wird	0MLNMo
t:il certificato medico	HJOJ?Z
t:il cimitero chiude	AK=JAh
t:il contratto dura	MNeLN:
t:il contratto scade	NMcMLA
t:il contratto è	LLgAF=
t:il importo ⏎	:GLOMi
t:il scaduta il	>HKOOe
t:il suo abbonamento	FDcC=G
t:il {x} .	MMH9bJ
t:il {x} ⏎	LED7iD
t:im monat .	I<YIUO
t:im monat ⏎	C@^[;E
t:imola lugo ⏎	MLcMK>
t:importe # ¤	D^)GDZ
t:importe : #	TSYF=B
t:importe fecha límite	F?aLJJ
t:importo da pagare	k@LON7
t:importo ¤ #	Xa;ID>
t:importo ⏎ #	a/BF;J
t:in # payment	fDNOO<
t:in . ⏎	W]?L:F
t:in a #	ENFOCi
t:in advance charge	CKNNNb
t:in assemblea il	gBINE;
t:in by {x}	MH4IST
t:in conto il	IaKNH@
t:in corso dal	IIcII@
t:in de app	EMBb:O
t:in de week	FJEL<d
t:in die zweite	FLFKaB
t:in drie keer	YcDKD-
t:in een envelopje	aLBH9P
t:in force since	LN@OMa
t:in full by	cJ>IAI
t:in höhe von	X?AKES
t:in one go	mE?LA6
t:in our hand	WLIZ<F
t:in respect of	=NaONR
t:in the book	TLBMb>
t:in the draw	DNIOLa
t:in the hall	IMEN7m
t:in the office	RK@SUI
t:in the post	8JCKUc
t:in the shop	WJ5GVK
t:in the week	1F]K:U
t:in three instalment	@KOOPa
t:in tre parti	R?EMEV
t:in twee delen	X0GI>T
t:in two part	TA?MIV
t:in writ by	>K3[RW
t:in your account	%@=HTr
t:in your area	KLFMAc
t:in your bank	)89I2~
t:in your name	@LgL[7
t:in your road	DM=NaU
t:in your street	IOEOIa
t:in ¤ #	OBcME@
t:ingangsdatum {x} ⏎	C>nF@4
t:inicio : {x}	8GKH=[
t:inicio {x} ⏎	AGlHB6
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	;MOPPf
t:inspection due :	CFoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	f<INMJ
t:instalment # of	P8?JJW
t:instalment : {x}	lHNOO5
t:instalment are due	kHKNF:
t:instalment due date	a6MONF
t:instalment of chf	bMOOO>
t:instalment of ¤	E5HMMd
t:instalment will be	0REMHi
t:instalment ¤ #	?ZHLLZ
t:instalment ⏎ #	n=CIK5
t:instead of {x}	YK:KG]
t:int . #	Y6<IDR
t:into your account	-@ELac
t:inv # ⏎	a>CK@K
t:inv no :	BLGLDj
t:invoice # #	8MFNGo
t:invoice # due	3KMNEn
t:invoice # of	ELMNNc
t:invoice # ⏎	SAAI<R
t:invoice date :	aIGLJJ
t:invoice date {x}	dNHOG>
t:invoice no .	4LFMM{
t:invoice no :	3LJMCq
t:invoice number #	qMIML0
t:invoice ⏎ date	@MJNHf
t:invoice ⏎ due	~IEL?"
t:ip # server	BGHMNc
t:is book for	OB1JQY
t:is clos on	:K:N:p
t:is due by	CaQIa*
t:is due for	8CaI>L
t:is due on	V90KaJ
t:is due to	/HgI>N
t:is enclos .	cJ=NIX
t:is fixed for	FM=NaI
t:is for one	>LcLKA
t:is free for	:M:N7n
t:is gesloten op	LLINHb
t:is good for	@NoLD2
t:is good through	9MaOLO
t:is good until	=K]L^:
t:is held until	UJ5MFX
t:is made on	YL=MJT
t:is not a	:I<I8n
t:is now due	dLJOK@
t:is on its	>JCL<j
t:is on the	WK:NaF
t:is on thursday	BKYDc:
t:is on {x}	BJ>I@g
t:is over on	F8^HAL
t:is paid by	hL>LM>
t:is paid in	gMHNL9
t:is payable on	DLDMJa
t:is ready .	5bGMc<
t:is to be	~D,H0-
t:is up on	%>fD7J
t:is your until	=OnLF5
t:is ¤ #	gG(A)L
t:issu : {x}	]I>LSC
t:issu {x} ⏎	cBKEQC
t:issue date :	CLENIe
t:issue date expiry	WA>JDO
t:issue date {x}	aIUMFD
t:ist am {x}	2JX@Jc
t:ist bei uns	CMDHFa
t:ist bis zum	FNAEbH
t:ist fällig am	k6BLB=
t:ist vom {x}	HLBMFa
t:it . ⏎	CF4J2q
t:it back by	IK?CXT
t:it by {x}	=G>HNh
t:it can be	8MiI7E
t:it ends on	FIoQC1
t:it has to	WMID6V
t:it in the	[K@ENG
t:it in your	/KEK<q
t:it must be	LM:J[R
t:it no later	cL:8a6
t:it off by	N;GGXY
t:it on {x}	:L]K:_
t:it out by	RL?G<[
t:it reach us	nNHE;8
t:it runs out	EMeNN?
t:it should be	?NINDd
t:it stop on	8M]ILM
t:it to me	hNFJ:>
t:it to the	TK9J;g
t:it to us	SL>>b0
t:it to your	W@ANHQ
t:it up by	jM9J;@
t:it was due	6MGNEj
t:it will be	0@RI9^
t:its end on	EMlLL8
t:iv trim .	DKIMLa
t:jaar tot en	KLWG>R
t:jaar verlengd .	MNAb@C
t:jeweil # ¤	S_EMH:
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOJg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAV@9Q
t:k # ⏎	<F>N>n
t:k . ⏎	DLINGa
t:kan t m	=H8bTD
t:kan tot en	PJ*Zg&
t:keer ¤ #	hTAIH4
t:kindly let us	aMCHP:
t:kontoauszug # #	FKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fEFJF=
t:krijgt van ons	@EAG]Y
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	YF7C8Y
t:kundennr . #	=@IONf
t:kundennummer # #	BHBJFf
t:kyle renshaw born	LJAMIc
t:können sie bis	1NT5e4
t:kündigen sie bis	AN;gA?
t:l'eau sera coupée	LMKNDa
t:la cuenta de	g^:H>/
t:la cuenta del	h@BH;M
t:la cuenta ⏎	HLAIKc
t:la invitiamo a	aMGKID
t:la junta del	9EBIQ]
t:la junta extraordinaria	ELGNCc
t:la ley #	GF:DGk
t:la preghiamo di	dICD<J
t:la prova di	AWfIC7
t:la période du	GLLOLa
t:la période en	NMcLJ:
t:la somme de	IFKJMa
t:la sua patente	KM@NJb
t:la sua polizza	MLfNM;
t:laat het ons	CIWaI8
t:landlord gas safety	MMEMLa
t:las # :	9H_@IP
t:last date for	[GWKc+
t:last date without	aNGMFB
t:last day :	3JQB=[
t:last day for	Y<I?LM
t:last day of	)Fa<2R
t:last day to	@@.ao4
t:last day with	=MPI<a
t:last day work	HM5KEm
t:last service :	?LSJ>V
t:last time on	YLaKD>
t:lastschrift {x} {x}	AbILL?
t:lastschriftmandat erteilen .	DHLKKa
t:later than #	OD<h?>
t:later than {x}	EJCKLe
t:laufzeit # monate	=X]YC3
t:le : {x}	2Zc::E
t:le compte de	a@CH8U
t:le feste .	IMFNCb
t:le montant ⏎	eJLLN:
t:le rogamo que	dJFKG@
t:le {x} #	H]aLA8
t:le {x} le	RaLMF?
t:le {x} ⏎	M/Na9X
t:lease : {x}	IE9LEk
t:lease begin on	KMaMGD
t:lease expir on	NOaIa5
t:lease is up	?LRNJT
t:leav us on	8F?FDm
t:leav your account	kY?IJ(
t:leav your bank	dICFa2
t:leave your bank	9iELM:
t:left . ⏎	BFIM<a
t:left : #	<KZJ[1
t:left on your	T[RNI=
t:left us on	JMFNIa
t:leistung zeitraum netto	DJbFCB
t:let me have	LNIIa:
t:let me know	<N<HdG
t:let us have	kI8?R*
t:let us know	9JQZLL
t:letter of {x}	_I>LII
t:libellé débit crédit	HILNKa
t:lieu de #	>dDIHD
t:liever niet ?	8HTk,5
t:limite de paiement	nCFJL8
t:limpieza parqu serenazgo	PaIHG=
t:line . ⏎	JMGNMb
t:llega hasta el	MMdIH=
t:lodg with the	NF?LRY
t:look after your	CFPL@W
t:look at your	?J@N8n
t:look for it	QGDL<a
t:look forward to	PMFIaC
t:look out for	K?9I2f
t:loonstrook periode #	KOAMLc
t:loopt af op	F2fGBG
t:loopt t m	<HS8:U
t:loopt tot en	XI]Q>?
t:lr # kxd	?LYM<S
t:lugo ⏎ validità	MLcMK>
t:luis ortega ⏎	JNHOIa
t:läuft bis zum	LOrFK/
t:läuft noch bis	IM@LKe
t:límite de pago	RA?FIU
t:líquido # ¤	>DJMMd
t:líquido a percibir	DGHNKa
t:m # ⏎	LA=MCe
t:m . et	9F>MFn
t:m . on	TGeI:>
t:m . ⏎	>HOT^F
t:m {x} ⏎	F@Y?9T
t:maak het bedrag	iFHKG:
t:may use the	JOaLAI
t:me have it	FOJJd:
t:me know by	<N<HdG
t:melden sie sich	>MG<j8
t:member # #	IJ6KHm
t:member since {x}	JNaLJA
t:membership has been	?KPHLX
t:mensa # periodo	aDDNNC
t:merci de nous	ZLAZM@
t:mese . ⏎	7E8d2[
t:mesi . ⏎	IB?FN_
t:met een jaar	HM:g>>
t:met {x} .	B>@XZU
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	G6KID_
t:minorée # ¤	gMGMO;
t:minut of the	IOMOAd
t:mit einer frist	:J[UE8
t:mo {x} do	GKHNJb
t:mois . ⏎	<:'e;[
t:mois de décembre	FHCMBi
t:monat . wir	<GFH[^
t:money in by	aOKMDE
t:monsieur ⏎ votre	HDjI=A
t:montant # ¤	Aa;HGM
t:montant : #	FO8GGa
t:month . the	:ISa]6
t:month . ⏎	KB1B9n
t:month commenc {x}	BMjNN6
t:month ¤ #	j>@HGE
t:monthly service fee	>IELMf
t:more due on	jILON8
t:mot runs out	KMfNL:
t:movimiento de la	HLAIKc
t:mr b .	=H>LFg
t:mr t .	KILNCf
t:mrs a .	NM<NKf
t:mrs p .	MJHNKa
t:ms r .	ML?OMc
t:mump röteln #	ELAMEh
t:muss bis zum	UNBaE>
t:must be in	oL9?a+
t:must be lodg	AM[J^4
t:must be paid	_K=LBI
t:must be receiv	^J=AVB
t:must be with	EG4[B_
t:must have it	SJ<a9K
t:must have left	8MkA3H
t:must have your	TK>]Y3
t:must pay the	BNHMHa
t:must reach the	6DGaWH
t:must reach us	KG<?YW
t:must tell us	GN:T[?
t:mutuelle des troi	HKFMJa
t:muy tarde el	D>QZ6O
t:más tardar el	Z;7TNG
t:médicaux # #	>CaKHE
t:müssen nicht tun	@a?EFU
t:n # #	BCAF@l
t:n # ⏎	^;UF8L
t:n . #	CNPH?_
t:n . osei	XD>ILL
t:n º #	/4PGCd
t:nach den ferien	<H9G7p
t:nachzahlung # ¤	i5=HBR
t:nata il {x}	JK>N6k
t:nato il {x}	IK>M;k
t:nd payment on	gENOL@
t:need it by	lNBF:?
t:need to be	OJf?S*
t:need to know	DK[b9?
t:need to pay	IJ>ID^
t:net # days	eJHMH<
t:net # ⏎	kASJ;8
t:net pay #	-<_MFg
t:net à payer	TO<LBQ
t:netto # ⏎	5:JIEo
t:netto ¤ #	89EMMj
t:netto ⏎ #	DJbFCB
t:new balance ¤	nMOJI3
t:new day ⏎	GLIL=h
t:new york ny	fCNOL;
t:next bill date	[EdKG5
t:next check up	;G:KbM
t:next inspection due	=CgDB5
t:next meter read	DFJN:h
t:next payment due	TZ<IBJ
t:next scan is	3GFLR]
t:next schedul read	;@@GCk
t:nicht . ⏎	@K9IWY
t:nicht bis zum	SNBaJ@
t:nicht tun .	EaBWE@
t:niet betaald .	hKMKI9
t:night from ¤	ELKNJd
t:no # #	<GaL>L
t:no # ⏎	@DWI@Q
t:no . #	FDdCKN
t:no . :	=KGMKi
t:no : #	5J:J9{
t:no cs #	BMJNMc
t:no earlier than	:NbA5a
t:no hard feeling	8K>jV8
t:no later than	Z?E[T?
t:no más tarde	aHDL[?
t:noch # ¤	QF=EFV
t:noch bis zum	?Ha@2W
t:noch bis {x}	FG=KBl
t:nog niet betaald	bKBKHE
t:nog te betalen	L8NNNX
t:non oltre il	TDEW;S
t:noon on {x}	UNBY;X
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	GL<o3?
t:not have to	6M>GDj
t:not later than	OEQ8WL
t:not paid by	SM?LIS
t:not receiv it	>NMNJc
t:nota di credito	HILOMa
t:noth to pay	4FDM?r
t:notice . ⏎	Qa9J5Q
t:notice date :	JMHHJa
t:nous au plus	6L3gKF
t:nous avant le	8L8[U=
t:nous avon bien	CIIJAe
t:nous faire parvenir	cHLGHB
t:nous vous remercion	[KEC[9
t:now ¤ #	LB[Eb8
t:nr . #	'=aEL[
t:number # #	fGNHE@
t:number # ⏎	aFUK<E
t:number . ⏎	;MBNKj
t:number : #	PIGJ@X
t:number ending #	@LLNIc
t:nur # ¤	BI7G:k
t:nur noch bis	9G_?9T
t:nur vom {x}	KN@NLd
t:nº # #	>DHNNe
t:né le {x}	>KTMFV
t:o # #	YJ:JAU
t:o . box	GJ>JIe
t:o b .	EM5LIm
t:o por transferencia	WH@FFU
t:of # %	QJNJ:T
t:of # :	aH9LBN
t:of # is	VL9MIT
t:of # minut	:H>MEm
t:of # month	HMjLM<
t:of # on	9b;NMO
t:of # was	GCJONd
t:of # will	TB9MDa
t:of # ¤	_6BMNI
t:of # ⏎	p=FC/?
t:of birth :	JNDNIf
t:of birth {x}	JODOKb
t:of chf #	bMOOO>
t:of each month	;a=LHU
t:of eur #	dNMNGA
t:of expiry :	LNdON=
t:of expiry date	IIgMA9
t:of inspection :	MODOMa
t:of r #	]W>K@D
t:of rs #	JaMJ>Q
t:of rs .	TT;I^B
t:of service :	HObMJ?
t:of the month	bBFECJ
t:of the old	JNcN<F
t:of the season	<NDTCa
t:of your account	RfBKK2
t:of {x} and	WL<NIW
t:of {x} to	[LaON:
t:of ¤ #	VSJH=U
t:off if paid	=JILLd
t:off on {x}	>F@K<q
t:off when you	JNAONb
t:off your card	LW6D=Y
t:offen # ⏎	:@?LEh
t:offen . ⏎	iEYI<9
t:offic are clos	CNGNJb
t:office by friday	eOI?3Z
t:office no later	SN@W:S
t:office of the	=L>L>p
t:og link ⏎	DMAKaL
t:ohne abzug bis	aNLJKB
t:om # uur	AE<KIc
t:om te weten	HJHABc
t:omschrijv vervaldatum voldaan	=LLOMe
t:on . ⏎	W@@JB]
t:on : {x}	EJAH)k
t:on account #	a=OPPJ
t:on account for	eLNOKA
t:on account ¤	aENNHF
t:on file :	=BEMLc
t:on its way	4ZCL<c
t:on or about	AZAL<a
t:on or after	+TEE@s
t:on or before	a;LaGA
t:on or just	QR>FEP
t:on our account	bMMNM?
t:on sale until	LNDLEb
t:on the back	_B?J>L
t:on the day	RGBL?X
t:on the first	q6;JA9
t:on the last	/SOJFa
t:on the register	8MaMWK
t:on the van	OM?LZN
t:on these date	fFKOL=
t:on your account	?9gJAI
t:on your bill	U[EON>
t:on your card	12aE8b
t:on {x} .	J7QMVS
t:on {x} :	GGSL@Y
t:on {x} ;	L=2?U_
t:on {x} and	QPTI-W
t:on {x} at	@FSGOY
t:on {x} for	PK5a;Y
t:on {x} or	BKGIKd
t:on {x} so	[J]J3A
t:on {x} to	EAnNF6
t:on {x} will	RC]M?J
t:on {x} with	7IaLBF
t:on {x} {x}	RV9K>W
t:on {x} ¤	]G^MM5
t:on {x} ⏎	EV]8QB
t:on ⏎ #	-;NLCn
t:one line .	JMGNMb
t:ontvangt ¤ #	:JLLKf
t:op je salari	HnEE=3
t:op onze reken	_E=E>Q
t:op uw reken	9?UEQZ
t:op {x} .	h5'2aE
t:op {x} en	OXXPO?
t:op {x} {x}	XCBL;_
t:op {x} ⏎	W?V4[?
t:open balance #	:IIMFk
t:open balance ¤	:GJOOg
t:open ¤ #	aGEJ@E
t:opzeggen kan tot	GK:h7N
t:opération débit crédit	EDIKHe
t:or after {x}	HNXL:Z
t:or before {x}	OB1<4d
t:or just after	LS>HGT
t:order # #	HJHNGe
t:ore # :	HKPX;P
t:ore # del	>BfABF
t:ore # ⏎	<FHE0l
t:other ¤ #	g@INH?
t:our account by	gKFFC=
t:our hand by	RLK[=J
t:our record show	NMbLZ8
t:our ref :	CLINLa
t:our ¤ #	S=>MNV
t:out . ⏎	CL?LSb
t:out for the	WB<K;[
t:out in balance	DIINKe
t:out of date	DLoNI1
t:out of service	MO?OMc
t:out of the	3HJDo5
t:out of use	<F2IEm
t:out of your	Pf4GHC
t:out on {x}	aFDDY?
t:out paid in	BEOPOa
t:overzicht gezin bakker	=LLOMe
t:owe you ¤	5JHMIl
t:owe ¤ #	fBFHEB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	^9FD[)
t:p # #	?JCNMf
t:p . a	<C_D@K
t:p m .	T?6cYB
t:p o .	GJ>JIe
t:p s .	AFIN@h
t:paga entro il	fHKMI=
t:pagabile fino al	kK:C?5
t:pagar # ¤	aX:B>6
t:pagar ante del	TABK9a
t:pagar ¤ #	X[;IE6
t:pagare entro il	aIFI>L
t:pagare entro ⏎	k@LON7
t:pagare ¤ #	[8C>HT
t:page # of	RA"H>f
t:pago # ¤	IaOOP7
t:pago de ¤	d>KOJB
t:paid . ⏎	cL:KX<
t:paid by :	aOKON=
t:paid by card	;=FICl
t:paid by the	1NENJp
t:paid by {x}	^GWG@C
t:paid for by	JNDM>]
t:paid in advance	cO@H7O
t:paid in balance	BEOPOa
t:paid in full	@HhJAD
t:paid into your	>IJNNe
t:paid no later	aNKJI@
t:paid on or	eNIILA
t:paid out paid	BEOPOa
t:paid to you	0J8JDx
t:paid up to	=NmIH6
t:paid with thank	ANKOKa
t:paid you owe	BNNONa
t:paid ¤ #	&=RH9v
t:paid ⏎ #	P?ELHU
t:paid ⏎ balance	wNOPN*
t:par carte le	>H8I=k
t:par mois .	==.a5l
t:para el ascensor	bIMJJ?
t:para el tejado	aHLLL?
t:para el {x}	DF8FZQ
t:para evitar la	[L>aC9
t:parent portal .	bAKMKD
t:parqu serenazgo total	PaIHG=
t:part and labour	=LWHDO
t:part due date	cBMOG@
t:part eur #	aLDNIJ
t:part {x} ⏎	XA8GCP
t:parvenir avant le	UN<PPL
t:parvenir pour le	SHJN4a
t:pass on to	?LGOCh
t:pay # ⏎	/<_NFe
t:pay : ¤	sAOOG0
t:pay as follow	pBKNL3
t:pay at the	bMLM?E
t:pay by :	cEGM^5
t:pay by {x}	BHIKbL
t:pay no later	lKJFI;
t:pay on or	jHHLM=
t:pay period :	FMGOOa
t:pay period {x}	<G>MJo
t:pay the first	QaOOM8
t:pay this amount	iGBKE;
t:pay this by	dNLNM=
t:pay within #	>HdMGY
t:pay your premium	ZMfOJ5
t:pay ¤ #	fC>H<I
t:payable au plus	wMJEH+
t:payable by you	rJKNB/
t:payable by {x}	<I^N@_
t:payable in two	aKLNJ8
t:payable to you	/JCMEn
t:payable ¤ #	a9CM>T
t:payer # eur	i?EAD:
t:payer # ¤	MO9B;W
t:payer au plus	bIJE?S
t:payer pour le	T?FGaL
t:payment . ⏎	aHGNMF
t:payment : {x}	CHHNDa
t:payment : ¤	n?OON5
t:payment date :	4FMNNm
t:payment due :	E5AL@a
t:payment due date	O3DKBX
t:payment due {x}	uAILE4
t:payment due ¤	rJOPO.
t:payment is due	KbFNF7
t:payment must reach	BIF50g
t:payment of #	aHLOJC
t:payment on account	n6LMF9
t:payment on {x}	KCCMCa
t:payment to you	-BGKEv
t:payment will be	5aDMC_
t:payment ¤ #	Cd>F<M
t:penalty charge notice	KLJKKa
t:penalty of ¤	cLFLKB
t:penalty ¤ #	pHKNG4
t:pendiente # ¤	iAFJD<
t:pendiente desde el	[GFK?R
t:pension ¤ #	5>ILNm
t:per altri #	G[YF?D
t:per child .	KMKHaB
t:per la disdetta	FJ=eI>
t:per lastschrift {x}	AcILL>
t:per maand .	7KZTIX
t:period : {x}	=HaG@N
t:period from {x}	MOjNM7
t:period of #	DNaNJI
t:period {x} to	T>aFGD
t:period {x} {x}	X?7KLZ
t:periode {x} t	MO@LLc
t:periodo de facturación	EN>NLe
t:periodo facturado :	<ILNNf
t:periodo in corso	G@TNER
t:periodo voluntario :	aF8HHK
t:periodo {x} al	FKDNMc
t:pièc et main	ADnE83
t:più tardi il	QCBPa>
t:plan ¤ #	Ma>ZAB
t:plazo de ingreso	kJILM8
t:plazo de pago	]IDL^=
t:plazo hasta el	mKAG?3
t:please bring the	XMJMc4
t:please ignore the	9MEMBi
t:please let us	lNEM<?
t:please pay :	eIONO@
t:please pay as	pBKNL3
t:please pay by	eDKKW9
t:please pay the	m^NNI,
t:please pay within	6JfOM_
t:please pay your	gJdOH/
t:please return the	XOKIY>
t:please send us	cLJILI
t:plot # b	@K7LGo
t:plus tard .	KHDMFc
t:plus tard le	P@GULP
t:pm on {x}	;K<Z>e
t:policy effective date	DM2JLn
t:policy expir on	LOaOH@
t:policy hp #	KK=LMc
t:policy no .	9JFMKg
t:policy period :	LLaHFB
t:policy period {x}	XMrLM,
t:policy start date	IOaNHA
t:policy will be	UI:FKd
t:ponerse al día	jE<C:?
t:por # ¤	;H:j?@
t:por escrito hasta	IK<STP
t:por su banco	_P>B>F
t:por ¤ #	4X=DbF
t:portal . we	bAKMKD
t:pos leistung zeitraum	DJbFCB
t:post detail amount	JMKOIa
t:post to you	?KZK8V
t:pour # mois	?C4_C^
t:pour le {x}	X<>D^C
t:pour un an	9PRR>T
t:precio garantizado hasta	BLQA9X
t:premie ¤ #	9GY_FI
t:premio ¤ #	<8EKMm
t:premium of ¤	a9HNNK
t:premium ¤ #	SYZDB;
t:prend fin le	<FgFBA
t:present cover runs	LNdOO<
t:prestation période montant	CHLONa
t:preventivo # approvato	gBINE;
t:previou balance ¤	5BMMKl
t:price of #	CMCLAb
t:price of one	DM?MAf
t:price ¤ #	dQaUI3
t:prima . ⏎	KK>JCf
t:prima rata #	H:ILLa
t:prise d'effet :	@HbLCE
t:prochain prélèvement :	_IFJ@K
t:prochain versement :	9:CM;l
t:prochaine facture vers	IHLMHb
t:promoción válida del	KMANMb
t:property tax ⏎	nMJMI1
t:prossima consegna cialde	KKFMCd
t:prot . #	GHFOLc
t:prélevé sur votre	JcOOO?
t:période : du	JW>NLY
t:période du {x}	KL;OLk
t:période en cour	LLaGIC
t:période montant ⏎	CHLONa
t:póliza hogar #	FB:MNl
t:quarterly tax ⏎	jINNJ7
t:que vous avez	CE?H<h
t:quota ¤ #	9AZIIa
t:r # #	kC=C/E
t:r # ⏎	SL=F6a
t:r . adeyemi	4lHID6
t:r . ⏎	.B8JVZ
t:r l .	BJENKh
t:raccomandata a r	DIBJCa
t:rata # euro	G<KLK^
t:rata entro il	cJKKCA
t:rata fr .	KbINL;
t:rata scadenza importo	a1CF:D
t:rata scaduta il	@HIOKc
t:rata ¤ #	aHLIEG
t:rate # %	R?SIEN
t:rate # ¤	dIKLN>
t:rate of #	<JINHa
t:rate on your	8I^MJH
t:rate ¤ #	=;LKIf
t:raten zu je	hGKNI;
t:reach the secretary	?G@TaA
t:reach us .	gKAID=
t:reach us no	dNG>X8
t:reach us on	7JAGEp
t:reach you by	/H6B7v
t:read date ⏎	BFDHIc
t:receipt no .	INJOMa
t:receipt no :	HMGOEe
t:receiv it by	>NMNJc
t:recepción o por	MGB[<W
t:recevrez # ¤	:DIHHh
t:rechnung # #	3>?KHs
t:rechnung # vom	9HHMJj
t:rechnung nr .	aH4LGN
t:rechnung vom {x}	L;;J@a
t:rechnung ⏎ fällig	r37KF3
t:rechnungsdatum {x} ⏎	Qa:E<K
t:rechnungszeitraum : {x}	R><G?Y
t:recibo de #	Q;JKLa
t:ref detail debit	EIJOKd
t:refund ¤ #	GCGG=b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	GMFNLb
t:relevé de compte	FEDLEc
t:remain balance ¤	fOOPO<
t:remain ¤ #	VH]MA5
t:remind you that	RMeKH8
t:renew automatically on	G>WALW
t:renew for a	EODaEH
t:renew on {x}	NI9dS4
t:renewal date :	>]Z>G>
t:renewal invoice ⏎	gCNLO;
t:rent for the	gF;J:B
t:rent this plot	FOCNMc
t:rent ¤ #	eADHDA
t:requir to pay	aLJPNC
t:result will be	HIDOIe
t:return the slip	ZN_AE:
t:return this slip	ML9]S7
t:return to you	=IDM9h
t:rilasciato il {x}	GJaJAC
t:rm # ⏎	SG;LCc
t:roll over for	AKBLMc
t:room # ⏎	?E:KeB
t:rs # .	]HEL@H
t:rs # is	eMIMJ:
t:rs # ⏎	Z?.^.L
t:rs . #	gG%DT@
t:rufen sie uns	@M>Eg;
t:runs from {x}	bE9HQQ
t:runs out on	LFiAL?
t:runs {x} to	aI9NL_
t:régler avant le	aG<E:O
t:régler en troi	bFGNGB
t:résiliation avant le	CL@cH>
t:rôle rendu exécutoire	ILGMBc
t:röteln # :	ELAMEh
t:s # #	=M<LIi
t:s # ⏎	aT16FK
t:s : {x}	BKmMI2
t:s a .	?DPLD^
t:s r l	FKINNb
t:s ¤ #	X5KGUK
t:s ⏎ #	iXBD?)
t:s ⏎ date	HMJIBf
t:said no .	gEPKD8
t:saldo ¤ #	O/.CCa
t:saldo ⏎ {x}	DJDNMa
t:samen ¤ #	f9;EFH
t:say yes by	>I;CXX
t:sc # ⏎	<KPMIX
t:scadenza importo ⏎	[/CE:K
t:scadenza {x} ⏎	P61FVa
t:scaduta il importo	7EKOLm
t:scan is on	3GFLR]
t:schedul read date	=EBHHg
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	KM4OOo
t:school fees ⏎	gDOOO;
t:school office by	aOJJGC
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	aE_IG4
t:se ha renovado	cIB:a7
t:se renouvelle le	IKaGK=
t:se terminant par	B_@BDI
t:se termine le	5=f<>H
t:se tiendra le	HH@LI^
t:second half ¤	JHJN^:
t:second payment of	fNOPO;
t:second payment on	aEMNKB
t:seconda rata #	H@JML]
t:see it by	NJBJ;a
t:see the one	JMGNMb
t:see you on	3K?M6q
t:seguro coche vencimiento	DJDNMa
t:sehr geehrte frau	=ZQCOM
t:sehr geehrter herr	8EOAP[
t:seit # .	>KQD8d
t:seit {x} ⏎	CGcB@E
t:send it back	3JaCAS
t:send it to	VLEK;a
t:send us a	:M=[c:
t:send us the	SM>Hd<
t:sent to your	?JDN?h
t:sepa lastschriftmandat erteilen	DHLKKa
t:sera coupée le	JJJOGa
t:sera prélevée le	IiJNM6
t:serenazgo total s	PaIHG=
t:server # #	BGHMNc
t:service charge for	hGBMI<
t:service charge ⏎	CKNNNb
t:service date :	;I]E=L
t:service date s	7H^JBK
t:service from {x}	JN6OIo
t:service period :	LO:MKh
t:shall be credit	>FFMIe
t:shall commence on	DM;ILi
t:share ¤ #	cJHNI?
t:should arrive by	NHDJ=[
t:should be in	SIGI0]
t:should be with	KK=HQW
t:shut at #	aLFLAD
t:si avvisa che	LLBKBd
t:si conclude il	FGhJD8
t:si no está	WLA<b8
t:si vous le	BJ?M=b
t:si vous réglez	iJIKL:
t:sich um ein	INFaMH
t:sie # ¤	nT@AF4
t:sie bis zum	GF@VYK
t:sie bitte bis	<MVaKC
t:sie haben bis	aL=<=Z
t:sie haben zu	h7ILH=
t:sie müssen nicht	@a?EFU
t:sie so aus	AHLMMa
t:sie spätesten am	OG?BSX
t:sie uns bis	EM9Ke9
t:sie uns den	JMHBb?
t:sign and return	DN^@CX
t:sign on {x}	XJ@IGU
t:sign up by	>K>D5m
t:since {x} .	[JZHX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP@
t:slip with ¤	lMHM:A
t:so aus :	AHLMMa
t:so that it	aKFIR=
t:so ¤ #	f@EKDB
t:socio # ⏎	4@@BKr
t:soit # ¤	dHCEDD
t:solde # ¤	T/VBCL
t:somme avant le	gLFHG=
t:somme de #	IFKJMa
t:somme pour le	aNNMNB
t:son terme le	IKfJJ;
t:sort it by	gNJKD:
t:spend ¤ #	7H;K^V
t:spring term ¤	oCHM=3
t:spätesten am {x}	?H@MTZ
t:sr . almansa	aHLLL?
t:st half paid	<CHMFi
t:st half ¤	PaKNK.
t:st payment on	fEPPO@
t:start : {x}	9]J>@U
t:start again on	X=HM8S
t:start on {x}	?KYMMM
t:start {x} and	GObOGB
t:start {x} ⏎	>@[BBR
t:statement date :	GK@NHf
t:statement date due	[GAK=I
t:statement date {x}	DGEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	@I=MIl
t:statement period {x}	IO?MNi
t:statement will be	CEANHf
t:statement ⏎ this	HM?NL^
t:statu ⏎ #	e8DHFB
t:stellplatz vertrag geschlossen	KNgJF9
t:steuernummer # #	DLGNMc
t:stop at midnight	=MSKMS
t:str . #	DK@K[a
t:su cuenta de	5hDFAK
t:subscription renew on	:e=^I:
t:suffit de nous	DI:aU?
t:suit : ⏎	DAGNIc
t:suite à notre	KMHNJa
t:suite à votre	JKILHa
t:sul suo conto	5QBG@e
t:sum ¤ #	FBENIa
t:summe # ¤	oQJLL-
t:summon to appear	COCN=i
t:suo conto entro	<BHHBe
t:suo conto il	EeEND@
t:supply and fit	gKOON:
t:sur votre compte	FG?<Pb
t:számla kelte :	n:-A-7
t:séanc : #	aGANLC
t:séjour du {x}	NM=ONd
t:t # ⏎	2?HJaP
t:t m {x}	:=JX3a
t:take place on	4H@MAu
t:take ¤ #	Ek:CG<
t:taken from your	JeAMJG
t:taken off your	]YFFV;
t:tard . ⏎	KHDMFc
t:tard le {x}	aH;=;c
t:tardar el {x}	TE<V5^
t:tax code #	FOIONa
t:tax invoice #	7LMONk
t:tax invoice ⏎	,LGMAy
t:tax year ended	>MEKIe
t:tax year to	GM6NLk
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ2
t:tax ⏎ first	fLOPO:
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	lFOOM7
t:tb # #	BHENNd
t:te betalen #	H8FKI^
t:te betalen :	[>FMLM
t:te betalen op	nELKN2
t:te betalen voor	<I?LIj
t:te storten voor	dHBL=L
t:te voldoen ¤	l?ILD7
t:teilen sie uns	?NUE[?
t:tejado sr .	aHLLL?
t:tell the office	9KFU=e
t:tell us before	JNEDdA
t:tell us by	:I;lE<
t:tempo fino a	[I7D>Y
t:tempo fino al	SB8?TS
t:ten laatste op	E:LaYF
t:ten work days	6N=KJl
t:term # :	=NBOJi
t:term # month	=IREIT
t:term # {x}	CM4NKl
t:term : #	f@RG6C
t:term : due	sE=M88
t:term : ¤	qMNON.
t:term are #	gMIOK6
t:term begin :	FM6KFl
t:term begin on	ALANAi
t:term date {x}	EN?MKe
t:term of this	FLANNc
t:term {x} to	?MVMCP
t:term ¤ #	bADK9J
t:termijn uiterlijk betalen	g@MNM;
t:termijnen van ¤	CjELE7
t:terminant par #	B_@BDI
t:termine di pagamento	aC;H@L
t:termine ⏎ elterncafé	DKHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LCMNf
t:thank for choos	jFBON;
t:thank for the	@OMOMb
t:thank for your	=KFN^U
t:thank you !	CIHMAf
t:thank you ⏎	OICG<Y
t:that is by	SJ4CbA
t:that was due	[N@OKN
t:that we have	VNGJZ3
t:that you were	KOGOJa
t:that ¤ #	hEFJE?
t:the # st	nD@MJ7
t:the # th	Ua3H7O
t:the agreement is	AN>LKk
t:the agreement you	NH@NL[
t:the amount due	gOFON;
t:the annual meet	BNNO9l
t:the balance of	aHGNLE
t:the bank holiday	JH>LEa
t:the book for	?NIOh<
t:the card ending	3p?GK5
t:the card on	5W<ILT
t:the card you	9I1JAq
t:the close of	hKQI>:
t:the co op	VLBM>R
t:the date of	[LaLG?
t:the day .	HMFNDa
t:the day before	ha>K:7
t:the direct debit	8XDGFW
t:the due date	CLCK@d
t:the end of	aCT[8?
t:the first of	nN<KF8
t:the first on	GaMLCO
t:the first time	O]=KIK
t:the first ¤	^_DLI.
t:the full amount	iMILI8
t:the gate on	@LRMC]
t:the hall on	HMNO?a
t:the instalment of	X@FKJO
t:the keys on	@IeL8E
t:the last day	1JaUTA
t:the last on	^N?MFE
t:the last time	YLaKD>
t:the lease begin	KMaMGD
t:the lease term	9J]GJJ
t:the lift is	FNEONa
t:the lot .	]NJM<X
t:the money by	TMBD<Y
t:the money in	fOLMD;
t:the new amount	88JNMm
t:the new rate	<_FOKK
t:the next one	NZ@MBQ
t:the next ¤	YaCLJ5
t:the night of	]I=G:O
t:the office clos	gM?LA=
t:the one line	JMGNMb
t:the other half	jMLNB7
t:the other ¤	h@INI>
t:the payment of	)cFNB^
t:the period :	EM<NKi
t:the price of	<H-K@x
t:the remain ¤	gLNOB>
t:the reminder dated	@NOOJb
t:the road is	QK:MIc
t:the salt road	H?>J]I
t:the school office	fNFIF>
t:the season on	;LRBEX
t:the secretary by	=G>Re@
t:the term of	>MaMKD
t:the treasurer by	lNBL=7
t:the week of	0FaK=X
t:the year #	kGFMK8
t:the year ended	HNDNNa
t:the year ending	7GXKER
t:the year to	TK9K?b
t:the ¤ #	M@/A>f
t:then ¤ #	Z:HMJU
t:there is no	OJJJ;]
t:there is noth	>G=ODl
t:there will be	?JCM=m
t:these date :	fFKOL=
t:this contract ends	ONeIO=
t:this letter .	RMAHa?
t:this plot since	FOCNMc
t:this visa expir	MLbON<
t:this will be	<YXNII
t:this year .	hA7GEH
t:three installment of	hMMOO8
t:three part :	>CFNLe
t:three year .	9GZEFX
t:three year and	EHaLHC
t:thu # #	IOIOBe
t:ticket for the	QLaJ6N
t:tien hasta el	>J]^?/
t:tiene hasta el	]H;Z9M
t:time . ⏎	XJTF2]
t:time up to	aMBTU<
t:tip : de	KKCLHb
t:to # %	CI6NBo
t:to # :	:AmL7B
t:to # am	?L?NBn
t:to # clos	;MGM_N
t:to # pm	>N]IXD
t:to # ⏎	6;7GjA
t:to an end	7GaHAN
t:to and includ	YCP[M@
t:to be clear	iNJMF8
t:to be given	aJ>H]1
t:to be hand	LHBFaF
t:to be here	dOFND=
t:to be in	dK=Z@<
t:to be lodg	VH>JWF
t:to be on	bNBMS>
t:to be paid	kG>D<?
t:to be settl	wJ:K:*
t:to be with	aK3XT:
t:to do :	Ha?NKL
t:to end on	:JWHHQ
t:to have effect	DMcLD@
t:to have it	pMKK?/
t:to hold the	gMJOM;
t:to its end	GMlNM3
t:to keep the	XKUK?P
t:to keep your	e>PY7?
t:to make your	CJBMEf
t:to me by	VI@SBS
t:to pay .	gFHM>@
t:to pay :	z<@MA+
t:to pay by	;bGFAV
t:to pay in	ZaIMK8
t:to pay it	U;FLAa
t:to pay the	EH=I<b
t:to pay you	'MGNHy
t:to pay ¤	rN<F:3
t:to reach the	aNAIR=
t:to reach us	dH@:]1
t:to reach you	<JCM>j
t:to renew .	GMbKJD
t:to stop it	;OGgDC
t:to tell you	MOVN?^
t:to the card	1a/I?h
t:to the end	AKBJGb
t:to the office	WNHIY=
t:to the public	BN>ODg
t:to us by	bH.V^+
t:to you .	:LIMFe
t:to you :	";BI>~
t:to you by	,K=I4}
t:to you on	DCPC/f
t:to you up	>O_LIJ
t:to you ¤	9GJMLh
t:to your account	,P=LEn
t:to your bank	L:QL=[
t:to your card	EKO_:X
t:to your saving	=_DNKL
t:to your visa	SX8JCO
t:to {x} :	gK?LI;
t:to {x} ¤	aGJM@F
t:to {x} ⏎	QQ0B%f
t:to ¤ #	?YUCaM
t:top it up	gBAMF>
t:tot en met	M9]XGD
t:tot {x} .	=VSIKM
t:tot {x} ⏎	a?BL@S
t:totaal ¤ #	YD6DGT
t:total # #	L37FZW
t:total # ¤	cR(?8G
t:total # ⏎	c@ELEG
t:total : #	naEH=*
t:total : ¤	HbJK8?
t:total a pagar	aN;LI/
t:total amount due	>8HLHf
t:total chf #	RhFHH/
t:total due monday	e7JNIA
t:total s ⏎	PaIHG=
t:total to pay	zAOON*
t:total ¤ #	NX.D2Y
t:total ⏎ #	MjHK?3
t:totale # ¤	VS1E]A
t:totale # ⏎	Pd<FAC
t:totale ¤ #	HO4C?]
t:tran . post	JMKOIa
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HGi>=9
t:trim . #	DKIMLa
t:trip date :	BKdMH@
t:troi fois #	aZFLE<
t:troi fois .	N8LMMX
t:ttc # ¤	WP4EAN
t:ttc # ⏎	NV=KFR
t:tussen {x} en	DE?IdB
t:twee delen :	mCHJ>5
t:twee gelijke termijnen	KcFJ?D
t:twelve # month	=I[LLK
t:two halv :	rEJMI/
t:two month before	HMd<DE
t:two year .	?ImLH3
t:u betaalt in	gIHJ><
t:u dat niet	DIQd8P
t:u dit bedrag	aJML[;
t:u ¤ #	q7>FZ4
t:uhr . ⏎	>LVGaH
t:uiterlijk betalen bedrag	g@MNM;
t:uiterste betaaldatum :	SFF;c;
t:um # monate	DZ7dD?
t:um # uhr	=F9L:m
t:um ein jahr	GL@cKC
t:um überweisung bis	aJIJW=
t:und zwar bis	XCRW2P
t:under # s	YG>JAW
t:unit # ⏎	FZ8LHZ
t:unles it is	PK9dC;
t:unles we hear	2I<gT<
t:unles we receive	NH@P[K
t:unles you tell	BLBh8G
t:unles ¤ #	iL@KH<
t:uns bis zum	>H:YE^
t:uns eingegangen .	@M>NFj
t:unsere mahnung vom	JL<KKf
t:until {x} .	8XFAK_
t:until {x} and	GN=^[E
t:up by {x}	=LDL=k
t:up on {x}	;IOMH[
t:up to #	;Lf?=H
t:up to date	aMUIC>
t:up to {x}	^B.K:_
t:up to ¤	3BKN^X
t:ursina caduff geb	LLCMMa
t:us by {x}	2FW9*q
t:us have this	lMIJ:;
t:us no later	YM:VR>
t:us on or	JM][:6
t:us to look	>NGKcC
t:us ¤ #	c7DKJG
t:usd ¤ #	CIKMNa
t:utiliser avant le	:M[?TA
t:uw aanvullende verzeker	>?T9AY
t:uw reken .	VNWGU=
t:uw rijbewij is	OOcNK=
t:v # #	CM>K>g
t:v . ⏎	ILCNEe
t:vak # nr	NOCOKa
t:valable du {x}	KMdNL=
t:vale fino al	AGkB3?
t:valeur opération débit	EDIKHe
t:valid from {x}	KIcK@B
t:valid up to	HNiJK7
t:valida fino al	[JeH>4
t:validity : {x}	LNlNI3
t:valido dal {x}	LNkMH7
t:valido fino al	;J^F@K
t:value ¤ #	3CeJaD
t:valuta descrizione dare	GEHKHd
t:van uw reken	QaZJH<
t:van {x} ⏎	AKX=TH
t:van ¤ #	KIFM4_
t:vehicle tax for	=KYKLL
t:vence el {x}	VJINb<
t:vence {x} ⏎	CKADDd
t:vencimiento {x} ⏎	.97BLk
t:venete c c	DKIMLa
t:verlängert sich um	AK;gF?
t:versare entro il	KDGG?]
t:versement # ¤	F:JKM_
t:versement ⏎ #	V"BKKO
t:vertrag geschlossen bis	KNgJF9
t:vervaldatum voldaan ⏎	=LLOMe
t:verwachten wij op	bCLOG@
t:via roma #	=IWBg:
t:vigencia : del	EDaKJF
t:vigor hasta el	:GdF:J
t:viré sur votre	D5LNLl
t:visa b a	IGDLGb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	d?DABH
t:vom {x} bis	P?V>+X
t:vom {x} ist	WO;HC]
t:vom {x} ⏎	[/5>HT
t:von # eur	U3EJGf
t:von # euro	N[>ACQ
t:von # tagen	QE=IYO
t:von # ¤	P14O<j
t:von ihrem konto	T^CHB8
t:von {x} bis	@MWKFP
t:voor het eerst	<fBGBF
t:voor {x} ⏎	GA9K:j
t:voor ¤ #	,@KYS[
t:votre abonnement est	=?e9FP
t:votre abonnement se	@KbVE9
t:votre banque a	C=HMIh
t:votre carte d'identité	JJRJ]<
t:votre carte de	JFeMID
t:votre charge #	aJHJKB
t:votre compte :	.iB=_8
t:voucher due amount	w:KNL)
t:vous avez jusqu'au	]I5Ja-
t:vous recevrez #	;JJHIf
t:vous remercion de	[KEC[9
t:válido hasta el	CMHD@a
t:vóór of op	^DYG6D
t:vóór {x} .	:B[BMU
t:w e f	LHVL?Q
t:want to renew	RMfRC;
t:want to stop	AMaY:Y
t:was approv on	OOANMb
t:was cancell on	NO:LNh
t:was paid in	CNLONa
t:was servic on	<LjN?7
t:was taken on	IDHOKe
t:was ¤ #	@^8J@Y
t:water will be	GJ>NKe
t:water ¤ #	E>KMKf
t:we are clos	:L_KDK
t:we ask for	jGCL6B
t:we can hold	gI7D5Q
t:we close on	OM?^S=
t:we confirm that	ENEOMa
t:we don't charge	bAKMKD
t:we got your	;KIOIf
t:we have it	LJ6?ZZ
t:we have not	>NMNJc
t:we have written	DMHMKd
t:we have your	lJKI<D
t:we hear from	)F,fOO
t:we hebben uw	FHNE?a
t:we hope to	ZKHJ;O
t:we look at	INEOFc
t:we must have	PF,iJ9
t:we must receive	^NJRJ@
t:we need it	^LI[::
t:we need the	_ME[O5
t:we need to	QGOXN;
t:we need your	HG:Jn4
t:we owe you	3FENKo
t:we receiv your	<KNOMg
t:we set off	TDHG>a
t:we tried to	BINOOb
t:we will collect	NfELJ7
t:we will pay	4JMMNm
t:we will send	9KKNHi
t:we wrote on	DKKNNa
t:we'd be grateful	fMLLE;
t:we'll take ¤	Jf?KM5
t:we'll try again	TFHK?U
t:we're chang our	@M?MJh
t:week . the	?HKOKd
t:week . ⏎	XIBK=R
t:week of {x}	GNaOBC
t:wenn sie nicht	BIo:?9
t:went out on	JB<LIh
t:what is left	d[@MG4
t:when you spend	JNAONb
t:which must be	bMCKY7
t:which was due	GODNMb
t:which would have	@NONLa
t:wij hebben uw	EI=C9h
t:wij schrijven dit	;bNONC
t:will be added	TW;MDU
t:will be at	4GYLaL
t:will be charg	#uFP>5
t:will be clos	=FRLC[
t:will be collect	=[AM@P
t:will be credit	>BAOMh
t:will be debit	]S2JBL
t:will be hand	7J?NIm
t:will be held	;KHN^K
t:will be in	,?WG-i
t:will be made	8IKONj
t:will be mail	@J9C]P
t:will be off	?GLJ?c
t:will be on	'5CH[[
t:will be out	FJDOIa
t:will be paid	C@:MIg
t:will be post	AL=NBg
t:will be put	i>@LE=
t:will be ready	@G=N]O
t:will be releas	@F?NCh
t:will be renew	HH1IKp
t:will be sent	UBFM@X
t:will be shut	;K8MFp
t:will be taken	_a5K?:
t:will be with	DKJNId
t:will bring it	>LJM=j
t:will collect ¤	]VGNM:
t:will expire on	5D<KfQ
t:will go to	O??N@^
t:will leave your	=f>FJF
t:will no longer	;IcJED
t:will pay you	7KMONi
t:will reach you	:M=KIg
t:will renew automatically	G?XALU
t:will show on	;JEMAi
t:will stop at	@NCNNa
t:will take place	MNLOEa
t:will take ¤	,YILOa
t:wilt u dat	LOEe;K
t:wilt u dit	UKNLa?
t:wind up on	>KaKCK
t:winter storage ashore	GKGOIb
t:wir am {x}	4JVE?[
t:wir bitten um	JGA=^P
t:wir buchen den	_PMMN=
t:wir buchen ihn	3gHLKA
t:wir das geld	]D;>HV
t:wir ihnen :	FK=E=i
t:wir würden dann	DHLKKa
t:wir zahlen sie	AHLMMa
t:wir überweisen ihnen	;JNNKe
t:wird der beitrag	aKGNLD
t:wit ⏎ uw	MI@JJc
t:with a card	pF8>?3
t:with effect from	8BZDCS
t:with me by	eOFL@=
t:with the employer	MN@OLc
t:with us by	_G^X0#
t:with us on	SMeL@;
t:with you by	*H.E;|
t:with you on	>K:M_M
t:with ¤ #	Y<JK1]
t:within # days	]AJFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,JAKt3
t:work ¤ #	X@HKBO
t:world book day	EK<LZT
t:worth ¤ #	=C]NJO
t:would have been	:MMNKg
t:write to us	>L@aPB
t:wrong ask us	ANIMaH
t:würden dann zu	DHLKKa
t:x # #	;F@LGk
t:x # ⏎	a;EF:O
t:x ¤ #	<b]HDD
t:xxx xx ⏎	MLGOGb
t:y el {x}	4BUKWV
t:year # n	XD>ILL
t:year # ⏎	[DA<f:
t:year . it	>JgNI;
t:year . the	<?aI>W
t:year . your	>EVY?N
t:year . ⏎	*I6XHo
t:year unles you	DCAeBE
t:year {x} to	6L1LJx
t:yearly in advance	CKNNNb
t:york ny #	fCNOL;
t:you . ⏎	U9NRCQ
t:you any more	LOSc=B
t:you are requir	_HaCA8
t:you asked for	FMIOJa
t:you asked on	AK6KBo
t:you at the	,JTLY[
t:you book by	4NBHPd
t:you by {x}	8E2OeM
t:you can still	BLPK9Z
t:you chose to	=KFNKg
t:you do not	)K5dGj
t:you down for	@NOLWK
t:you for the	FGTL<a
t:you for your	UG?KYM
t:you have #	RKeJA4
t:you have a	6I2]Wa
t:you have not	KN]H@M
t:you have the	RDM=2Z
t:you have to	TJO9a1
t:you have until	]G>bT4
t:you let me	_OHGR@
t:you may use	JOaLAI
t:you moved out	GNANKa
t:you must have	7Lp=.>
t:you must tell	FN9R^>
t:you need to	haH?I4
t:you on {x}	DLaG3[
t:you order by	CNFK?e
t:you owe by	bOONIB
t:you owe us	eMILE?
t:you owe ¤	eAFIHB
t:you paid on	4NJNEj
t:you paid with	@L=LEg
t:you pay by	T]NNO7
t:you pay the	]KIG^7
t:you should see	8MINHf
t:you sign on	NH@NL[
t:you sign up	ENHI=c
t:you sort it	hLJL=7
t:you spend ¤	CLFMaE
t:you tell us	AY@cBE
t:you that the	UN=J=b
t:you through to	=MTICT
t:you to pay	PT@HBU
t:you told us	JNBLFe
t:you up to	_IVE?=
t:you want to	OLcb=;
t:you will be	T>aJED
t:you will have	5JWKDf
t:you wish to	UKhP:9
t:you ¤ #	/9/C8}
t:you'd like to	^GX[<D
t:you'll be paid	0EDNLr
t:you'll have the	8OULBb
t:your # month	@HkII8
t:your account :	<_GKIN
t:your account by	.EAFWh
t:your account on	aO3@BN
t:your bank account	0aVMRI
t:your bank as	;gNON;
t:your bank by	2E@J2v
t:your bank on	a[8IC9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	O;6C:_
t:your card on	YQDO;L
t:your card will	aWLLK7
t:your check account	7XHOMX
t:your contract ends	OOeFN=
t:your current account	Z@CMDX
t:your driv licence	OOfON:
t:your form of	GMGOJb
t:your free month	]@2RC_
t:your free trial	BZeLK7
t:your instalment are	kHKNF:
t:your instalment of	:JNOOf
t:your lease is	XMaOL>
t:your letter of	MM?NLe
t:your membership runs	OOiJN9
t:your new plan	=jDML6
t:your next bill	:?INHk
t:your parent portal	bAKMKD
t:your payment of	:?EELm
t:your plan renew	=MVZAG
t:your policy expir	OOaGZ@
t:your policy renew	<IQLNT
t:your policy runs	MOaOO?
t:your policy will	_H>AI[
t:your premium by	ZMfOJ5
t:your premium of	AILPOc
t:your salary on	5W?OL^
t:your saving account	[a?MK=
t:your state pension	HLFNGc
t:your student loan	JJTL?T
t:your subscription renew	7h9]H8
t:your tax return	3LDHdO
t:your visa ⏎	MLbON<
t:your wage on	i8?L<@
t:your yearly plan	9[F^BL
t:your ¤ #	W1WF5N
t:zahlbar bis {x}	V>@H<a
t:zahlen # ¤	gKLKL;
t:zahlen : #	aNOPP@
t:zahlen sie bis	^JYH<B
t:zahlen sie bitte	iNNJE<
t:zahlen sie so	AHLMMa
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@I>MFm
t:zeitraum netto ⏎	DJbFCB
t:zeitraum vom {x}	bLGNLA
t:zelf over uiterlijk	aMKJHG
t:zo {x} #	ILCN>j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNRN?Z
t:zorg dat het	kDHBF4
t:zu # %	8K6AHm
t:zu je #	[@FLGN
t:zu rechnung #	;HHMJg
t:zu zahlen #	nIE@E5
t:zu zahlen :	aNOPP@
t:zu zahlen bis	fKJML7
t:zum {x} .	7<a?-f
t:zur kraftfahrtversicherung {x}	fEFJF=
t:zusätzliche ip #	BGHMNc
t:zweite halbzeit .	FLFKaB
t:{x} ! ⏎	TB<GSR
t:{x} # #	<TF@bQ
t:{x} # :	?8W=ZK
t:{x} # am	5G:JYZ
t:{x} # b	DKcNI?
t:{x} # h	7DPC's
t:{x} # m	eH:M?C
t:{x} # pm	EH;L1p
t:{x} # to	IK:IOY
t:{x} # u	?JEL/s
t:{x} # uhr	N7d;V;
t:{x} # uur	HLaJ;N
t:{x} # ⏎	KNGA?e
t:{x} . #	Vc/J4@
t:{x} . de	?WcJD?
t:{x} . el	<[P=>R
t:{x} . first	c;9G/L
t:{x} . from	8g5L@H
t:{x} . if	"AQAck
t:{x} . il	FEhI:?
t:{x} . it	AHUO5U
t:{x} . la	2LSA1f
t:{x} . no	Aa?BAZ
t:{x} . on	JYXH>L
t:{x} . pay	pLHLH-
t:{x} . please	QLW>DZ
t:{x} . se	>bBOV=
t:{x} . si	WHQ_G4
t:{x} . to	[@;aGG
t:{x} . we	VFVD<M
t:{x} . we'll	4F9G[Z
t:{x} . you	^G9ZLU
t:{x} . your	S;<H3c
t:{x} . ⏎	;59>al
t:{x} : #	B+6@Za
t:{x} : paid	kOOPO5
t:{x} : ¤	N?*FAb
t:{x} ; the	fCTJ:=
t:{x} ; ⏎	6U:;2n
t:{x} a {x}	h?6KAB
t:{x} ach deposit	7KOOPi
t:{x} al {x}	Q<@M"f
t:{x} and ending	XHiNM3
t:{x} and ends	KNpNJ0
t:{x} and renew	KL?aIJ
t:{x} and reopen	DMENDj
t:{x} and should	=K:K:q
t:{x} and the	YC+I/a
t:{x} and then	bKHN]?
t:{x} and we	bGBI<E
t:{x} and your	?L2L]h
t:{x} and {x}	.>0??|
t:{x} and ¤	]E@NMK
t:{x} at #	6CT:S_
t:{x} at the	RIFL6]
t:{x} au {x}	NX2?VV
t:{x} bei uns	DMJOIa
t:{x} bis {x}	BV0J7e
t:{x} chf #	1=_FGM
t:{x} date :	AMAOJe
t:{x} date due	oMIMD1
t:{x} do {x}	HLJNKa
t:{x} due date	mMJNK3
t:{x} e il	AF;L@j
t:{x} et le	Tb5GR?
t:{x} for ¤	;NFaJL
t:{x} from #	ALHMDa
t:{x} hasta las	INiKI8
t:{x} mrs l	KLBOMb
t:{x} ore #	2C>>#|
t:{x} pagato il	;MJOOg
t:{x} r #	7DCNJo
t:{x} rechnungszeitraum :	^B@IBM
t:{x} rt #	EJINKa
t:{x} seguro coche	DJDNMa
t:{x} so the	5MKNBm
t:{x} t m	"EI<2j
t:{x} to #	FCrNN/
t:{x} to friday	EN>MIg
t:{x} to {x}	_4;DPT
t:{x} tot en	7HG?Nc
t:{x} tot {x}	aGBL<Q
t:{x} und am	YHBK:W
t:{x} up to	?MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UCEN@[
t:{x} y el	HW=J6_
t:{x} y la	YT?F?O
t:{x} {x} #	2W0I&q
t:{x} {x} .	6_LDBW
t:{x} {x} :	JM?N?k
t:{x} {x} and	VO:KAV
t:{x} {x} to	DN<MIj
t:{x} {x} y	L@7F]P
t:{x} {x} {x}	L|"=/2
t:{x} {x} ¤	E6<MIb
t:{x} {x} ⏎	-doX";
t:{x} ¤ #	NITEcE
t:{x} à #	YDSG6R
t:{x} ⏎ #	sZQC"0
t:{x} ⏎ ablauf	:DEIF_
t:{x} ⏎ account	GKAMFe
t:{x} ⏎ annual	4EDK;q
t:{x} ⏎ au	>ElI86
t:{x} ⏎ aufnahme	MMBOLb
t:{x} ⏎ balance	gIINF<
t:{x} ⏎ behandlung	JMDNLa
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKiMH9
t:{x} ⏎ canone	>?IMLi
t:{x} ⏎ collect	Q<:J]P
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ cuota	l5CNO8
t:{x} ⏎ data	?6[K=[
t:{x} ⏎ date	V?TV9H
t:{x} ⏎ del	KO@OLd
t:{x} ⏎ deposit	ZG@MHR
t:{x} ⏎ dernier	9JaOQ=
t:{x} ⏎ die	@D:D4q
t:{x} ⏎ disdetta	HK;W=_
t:{x} ⏎ due	V6aD?E
t:{x} ⏎ einddatum	CAjH>:
t:{x} ⏎ einde	FIdIG@
t:{x} ⏎ el	:F8>9o
t:{x} ⏎ ende	4@BF:c
t:{x} ⏎ ends	BHIG1^
t:{x} ⏎ expir	DH{KD&
t:{x} ⏎ expiry	KLcNL;
t:{x} ⏎ fecha	[;gH*8
t:{x} ⏎ fin	U@S?7N
t:{x} ⏎ final	aBGNKC
t:{x} ⏎ fine	;GhJA;
t:{x} ⏎ first	6BQIZM
t:{x} ⏎ for	AM?NHg
t:{x} ⏎ friday	AKIMAh
t:{x} ⏎ fällig	U2VF/N
t:{x} ⏎ fälligkeitstag	S?>HAV
t:{x} ⏎ garantía	BKeMD?
t:{x} ⏎ geldig	KMjKI6
t:{x} ⏎ gültig	ILnHE2
t:{x} ⏎ hasta	6MeA>F
t:{x} ⏎ if	IMS;VL
t:{x} ⏎ ihre	@KCKFd
t:{x} ⏎ instalment	oDNOO4
t:{x} ⏎ invoice	;MLOMi
t:{x} ⏎ kündigung	HL;e@?
t:{x} ⏎ la	U=MB6[
t:{x} ⏎ letzter	2VNW<R
t:{x} ⏎ loopt	GIeII<
t:{x} ⏎ new	Ua0KAO
t:{x} ⏎ next	=OQBWK
t:{x} ⏎ notice	HLBCJg
t:{x} ⏎ nächste	9MFDd>
t:{x} ⏎ ouvert	NNGNIa
t:{x} ⏎ paid	7K?HFn
t:{x} ⏎ pay	aJEMLH
t:{x} ⏎ payment	l6ILC<
t:{x} ⏎ period	@F5LMo
t:{x} ⏎ periode	NN>MNd
t:{x} ⏎ please	YNJI[=
t:{x} ⏎ prochain	;=_BUC
t:{x} ⏎ prossima	9=BL_N
t:{x} ⏎ próxima	7=TIh6
t:{x} ⏎ próximo	.R3D7g
t:{x} ⏎ période	KMFKKd
t:{x} ⏎ rata	^:CONM
t:{x} ⏎ receiv	8MMLFh
t:{x} ⏎ reminder	@ILOOe
t:{x} ⏎ scade	-<uK17
t:{x} ⏎ scadenza	aHP==<
t:{x} ⏎ second	Z>EJ7V
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINEc
t:{x} ⏎ summer	_J>MCV
t:{x} ⏎ term	EJ:MAh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	PFgR52
t:{x} ⏎ to	.DrK:4
t:{x} ⏎ tuesday	,EJL5x
t:{x} ⏎ u	EG;L:q
t:{x} ⏎ ultimo	ISSO9Q
t:{x} ⏎ vacacion	@IfKG>
t:{x} ⏎ valid	AHsHB1
t:{x} ⏎ valido	GNkIF5
t:{x} ⏎ vencimiento	FJ]D-N
t:{x} ⏎ vertragsende	HDq>E2
t:{x} ⏎ vigencia	FNgLH<
t:{x} ⏎ we	>CaH?R
t:{x} ⏎ you	VG6UOW
t:{x} ⏎ your	3G_K;P
t:{x} ⏎ zahlbar	SaDFH@
t:{x} ⏎ {x}	Gu(A)2
t:{x} ⏎ ¤	RW6FEK
t:{x} ⏎ à	aIh:64
t:{x} ⏎ échéance	H/VG?R
t:{x} ⏎ último	NEA?Ea
t:¤ # !	:J@K8k
t:¤ # #	E0^IIW
t:¤ # .	dJ<J'T
t:¤ # :	m[<XB,
t:¤ # af	:dUII;
t:¤ # and	^J0IVG
t:¤ # are	ZIVJ<I
t:¤ # at	_G=LBJ
t:¤ # back	4FFJ:q
t:¤ # before	eIAJIA
t:¤ # cad	BHHMMc
t:¤ # card	:=]GLV
t:¤ # cash	1BZKA^
t:¤ # charg	;GGKNb
t:¤ # clear	CKGNIa
t:¤ # come	J]1IHQ
t:¤ # deposit	SLIJ<T
t:¤ # due	KB7K<a
t:¤ # each	_R=F8G
t:¤ # entro	FEHI=a
t:¤ # excl	4[CJNS
t:¤ # for	X?'PGY
t:¤ # from	ZT5><M
t:¤ # goes	OO9MJW
t:¤ # has	]EAG6N
t:¤ # if	fE?R/G
t:¤ # in	X9/EcH
t:¤ # is	_V6G7L
t:¤ # iva	7]WCGG
t:¤ # last	DLGKKa
t:¤ # leav	Z]HKL:
t:¤ # m	MU2IEa
t:¤ # must	eKI[=+
t:¤ # niet	aG@=HJ
t:¤ # now	hBEOL;
t:¤ # off	BA+HDs
t:¤ # on	JaDDOO
t:¤ # one	UE8MLT
t:¤ # op	BQ3a7]
t:¤ # open	iMGID7
t:¤ # or	]LHH>P
t:¤ # over	RBAH6[
t:¤ # p	8ZOVEQ
t:¤ # paid	=;bIXR
t:¤ # payable	GAaLKV
t:¤ # per	NHW>>S
t:¤ # please	mMMLE6
t:¤ # plus	QX:MGR
t:¤ # pp	EGGMCg
t:¤ # receiv	M?]JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<IeNN<
t:¤ # se	;ZECVT
t:¤ # should	LHFL?]
t:¤ # so	ZMGM?R
t:¤ # that	/DIMFu
t:¤ # the	E?HMGa
t:¤ # this	ZL>I?Y
t:¤ # through	_I<J@G
t:¤ # to	lJK[*9
t:¤ # uiterlijk	pIKML/
t:¤ # until	=D4MEm
t:¤ # usd	cFJMLG
t:¤ # vence	aARNM8
t:¤ # voldaan	:?dNGH
t:¤ # vóór	;EIKEh
t:¤ # want	UFHLb5
t:¤ # was	RP6G<U
t:¤ # when	aDEG^8
t:¤ # which	?V@D9j
t:¤ # will	?YFL@Y
t:¤ # with	Gi8KCD
t:¤ # within	QK8MCX
t:¤ # wordt	i1GLJ@
t:¤ # you	8F=L:o
t:¤ # {x}	=GdD[T
t:¤ # ¤	@U-DCf
t:¤ # è	FCJNLa
t:¤ # ⏎	U[FB/a
t:¤ . das	CEE<Ff
t:¤ . er	f8GMIB
t:¤ . se	^OIPI:
t:¤ . si	YKF^F;
t:¤ . ⏎	aLDAJG
t:¤ abonada el	:CZMLY
t:¤ al mes	4YY@BP
t:¤ am {x}	r>DMM1
t:¤ ante del	TCE;;Y
t:¤ au plus	aJ@;BL
t:¤ avant le	YI@?FO
t:¤ bei lieferung	dIHOL=
t:¤ en troi	J7KLLa
t:¤ fällig am	dAJOMA
t:¤ hasta el	YFCHa<
t:¤ jeweil per	AcILL>
t:¤ le {x}	V@>^:J
t:¤ par mois	>RGH?]
t:¤ wird am	BdKNOA
t:¤ zahlbar bis	BEKNNa
t:¤ {x} ⏎	MN<LLV
t:¤ à payer	EJKGEa
t:¤ ⏎ #	g:NLNB
t:¤ ⏎ acompte	?GOOOb
t:¤ ⏎ auszahlung	?AANEe
t:¤ ⏎ bezahlt	DIGNNa
t:¤ ⏎ bitte	oLLEC;
t:¤ ⏎ da	bNNHMD
t:¤ ⏎ date	Ma:EIP
t:¤ ⏎ entro	Fa<1(a
t:¤ ⏎ exigible	fXGKG3
t:¤ ⏎ fecha	],9IDc
t:¤ ⏎ fällig	WS&F7M
t:¤ ⏎ fälligkeit	V0AJBR
t:¤ ⏎ fälligkeiten	fGMNI=
t:¤ ⏎ il	bJBB?P
t:¤ ⏎ la	>X@HBX
t:¤ ⏎ le	M@NLL]
t:¤ ⏎ payable	dKJEHD
t:¤ ⏎ periodo	RB=IIU
t:¤ ⏎ plazo	RA>?@U
t:¤ ⏎ prélèvement	aBHKMN
t:¤ ⏎ scadenza	L["?FT
t:¤ ⏎ se	>]GC<[
t:¤ ⏎ taux	6GfHGA
t:¤ ⏎ vencimiento	R[<B3N
t:¤ ⏎ versement	k>MNN9
t:¤ ⏎ votre	Z;DNKR
t:¤ ⏎ vous	cKHIAA
t:¤ ⏎ zahlbar	X:JIJN
t:¤ ⏎ à	OY?=9R
t:¤ ⏎ échéanc	bFGNGB
t:¤ ⏎ échéance	OKI@?R
t:ª rata entro	cJKKCA
t:º # #	?AIMKa
t:º b :	SF>KFR
t:º b ⏎	HMHNFd
t:à # h	S<G<US
t:à # ¤	CR^P9O
t:à compter du	:;MF<o
t:à envoyer avant	GJ;]OL
t:à expiration le	LLbMJ?
t:à partir du	9CP>M]
t:à payer #	TF4B7W
t:à payer au	g?HFBC
t:à payer avant	G;;BBf
t:à payer le	8bFIJP
t:à payer pour	T?GGDS
t:à rendre le	<G<Hk6
t:à régler avant	]G;E:Q
t:à son terme	HJkJI6
t:à votre charge	jADFC:
t:à échéance le	;?YFEP
t:è fissata per	KFIFi7
t:échéance {x} ⏎	?E=FIl
t:établi le {x}	EK/K_d
t:último día de	aD]FI7
t:último día para	KD=iB>
t:über # eur	@]JOLR
t:über # ¤	R9^B<I
t:überweisen sie #	aMIJND
t:überweisen sie den	aGIIAN
t:übrigen termine :	FLFKaB
t:द न क	ZC>G?L
t:न क :	ZC>G?L
t:ल द न	ZC>G?L
t:⏎ # #	Kg)E?L
t:⏎ # %	a;,C:R
t:⏎ # .	Ha.G/U
t:⏎ # a	ZVPFe2
t:⏎ # b	DIkNE6
t:⏎ # e	g11G<E
t:⏎ # er	^H?HGH
t:⏎ # kr	fMDLE;
t:⏎ # mo	GKHMId
t:⏎ # more	jILON8
t:⏎ # nd	W[AG=G
t:⏎ # of	cCANN?
t:⏎ # st	Sa@I@F
t:⏎ # th	hEMON9
t:⏎ # week	7I3L^S
t:⏎ # x	CMEOKe
t:⏎ # {x}	jT"C1A
t:⏎ # ¤	|"2DE6
t:⏎ # ª	a7?K>W
t:⏎ # º	]_;H=4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	@HpMF1
t:⏎ abrechnungszeitraum :	DM?MFj
t:⏎ acconto versato	BHMNMa
t:⏎ account #	ENMOOa
t:⏎ annual meet	BKGM3m
t:⏎ annulée le	DLCEJd
t:⏎ art .	AEADaN
t:⏎ at the	9MHNFl
t:⏎ attendiamo il	g@IJJ9
t:⏎ autopay schedul	>jAIG8
t:⏎ balance due	X=FL?M
t:⏎ balance of	CMFNKb
t:⏎ balance on	<CNOOi
t:⏎ balance ¤	nIMOM5
t:⏎ bei zahlung	fONON9
t:⏎ bescheid vom	KLJMHc
t:⏎ betrag dankend	F?MNMa
t:⏎ betreft :	HK<OIg
t:⏎ bill date	NE4IFc
t:⏎ bill period	EM,KJu
t:⏎ bitte zahlen	hNLJB=
t:⏎ bitte überweisen	kMLMJ:
t:⏎ book #	HMCOCj
t:⏎ book by	<LaI@N
t:⏎ book for	JOGOBf
t:⏎ caduca :	AHfLF<
t:⏎ can you	NOBCe8
t:⏎ cette somme	>AGDHg
t:⏎ chèque n	;MOPPf
t:⏎ clos :	=KDO?o
t:⏎ clos for	FNDO:k
t:⏎ commande du	KHFNKe
t:⏎ contract period	NObLN@
t:⏎ corso :	<F0M=q
t:⏎ could you	jNILB5
t:⏎ cover ends	OOaOO>
t:⏎ cover from	LL?MMc
t:⏎ cuota #	d)BMNC
t:⏎ da pagare	iKLHI>
t:⏎ da versare	lJ>FD9
t:⏎ dagteken :	HLENIe
t:⏎ dal {x}	EK1J:v
t:⏎ data :	7;>KVZ
t:⏎ data di	2OaICS
t:⏎ date :	"@"FQ~
t:⏎ date de	0CYLDm
t:⏎ date du	Da3KII
t:⏎ date due	cA;HZ+
t:⏎ date limite	I=^ZDF
t:⏎ date of	PI=JRY
t:⏎ dated :	;JCLBn
t:⏎ datum :	:J?K.~
t:⏎ datum splatnosti	dG@E;A
t:⏎ dd :	@MEN?j
t:⏎ decorrenza :	LLBNEf
t:⏎ del {x}	8M%L=~
t:⏎ delinquent after	hJ>LL6
t:⏎ delinquent if	eNKNL9
t:⏎ den betrag	WSLLL<
t:⏎ deposit of	dNMON=
t:⏎ deposit paid	>OOPPc
t:⏎ deposit receiv	9MOONj
t:⏎ deposit ¤	fFMM?=
t:⏎ der am	DNFNJb
t:⏎ derrama #	^a8MH1
t:⏎ die erste	QMLM=a
t:⏎ die rechnung	=IMOMe
t:⏎ direct debit	0SFLEZ
t:⏎ dob :	KMEOGb
t:⏎ doc no	@MKNNc
t:⏎ due :	_E"<q%
t:⏎ due by	M>BJ2^
t:⏎ due date	W5@FYK
t:⏎ due on	jIDLF8
t:⏎ durata :	ILNH>X
t:⏎ délivré le	ILENJc
t:⏎ día :	9?5@ZQ
t:⏎ effective :	EM<NFl
t:⏎ effective date	BL9MJn
t:⏎ el recibo	bJJLDH
t:⏎ elterncafé :	DKHLbB
t:⏎ en la	EFFL8m
t:⏎ ende :	:F.J;s
t:⏎ ends :	HA_I?D
t:⏎ ends on	CKZK5N
t:⏎ entro il	]?C;1Q
t:⏎ estratto conto	GEDKIf
t:⏎ exigible le	lWCID.
t:⏎ expiration :	CGiMC7
t:⏎ expire le	?EJG<[
t:⏎ factura #	?GLNKj
t:⏎ facture #	:GILIl
t:⏎ facture du	HFLNLf
t:⏎ facture n	GHKOOc
t:⏎ factuur #	=FJNMl
t:⏎ fait le	CHaL?O
t:⏎ fait à	GE7H5o
t:⏎ fase #	DJANFk
t:⏎ fattura #	@BHLIq
t:⏎ fecha :	0=>H<~
t:⏎ fecha de	AOR<UR
t:⏎ fecha límite	t>Z@G"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gOOOO:
t:⏎ fibre #	CJFMIf
t:⏎ fin de	/@oA?<
t:⏎ final balance	eHINK;
t:⏎ final payment	F=KON]
t:⏎ fino al	=N;]8V
t:⏎ first day	8C3J7q
t:⏎ first half	O;MMGW
t:⏎ first lesson	5CHKj=
t:⏎ first payment	X0IMJR
t:⏎ flat #	]G0J7Q
t:⏎ for the	BN9NKl
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5?
t:⏎ fällig am	aLVD46
t:⏎ fälligkeit {x}	eHKNM<
t:⏎ fälligkeiten :	aJMOIC
t:⏎ fälligkeitstag :	S?>HAV
t:⏎ für die	EJbLJC
t:⏎ geldig t	HMpGH.
t:⏎ geldig tot	LMnMI2
t:⏎ good through	@G]JIG
t:⏎ gültig ab	MK9NJj
t:⏎ half term	ANAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNGe
t:⏎ if paid	pLILH/
t:⏎ if the	fL?J?C
t:⏎ if we	dMa?L*
t:⏎ if you	/J7UXV
t:⏎ ihnen wird	NOGN?d
t:⏎ ihr vertrag	MM:MKg
t:⏎ ihre zahlung	;JOOMf
t:⏎ il corso	JLHH?a
t:⏎ il suo	<:MDaS
t:⏎ il tuo	;=]C:P
t:⏎ in data	KGFLDe
t:⏎ in de	LMEN<k
t:⏎ in force	HHaI?D
t:⏎ inicio :	IIFL8l
t:⏎ instalment #	R9KMLS
t:⏎ instalment :	fBOOO>
t:⏎ instead of	>M>MIi
t:⏎ inv #	?LLNNd
t:⏎ it was	JNBOIe
t:⏎ it'll be	?AELGg
t:⏎ kündbar bis	>E1o=6
t:⏎ laatste dag	;FWZ4H
t:⏎ las clas	FH;JaI
t:⏎ las obra	JJHLBb
t:⏎ last date	]E2Ia:
t:⏎ last day	H<YU^=
t:⏎ le informamo	KLaNHC
t:⏎ letzte frist	jDBEV.
t:⏎ letzter tag	=FGa<U
t:⏎ line rental	AF9NKm
t:⏎ maturity date	:IcICC
t:⏎ member #	II=MMc
t:⏎ merci de	]J@?U>
t:⏎ meter read	HNJNDf
t:⏎ mid term	KO<NJh
t:⏎ mit der	IMSLf8
t:⏎ n #	@maG?1
t:⏎ next service	<<_JLD
t:⏎ notice date	FKDEIg
t:⏎ notice of	IKCDLf
t:⏎ nous vous	[BEA2^
t:⏎ nächste abbuchung	EaDLH@
t:⏎ office clos	6KDI8s
t:⏎ office hour	BNLOKc
t:⏎ onze monteur	KLJLaB
t:⏎ op {x}	9C4JR^
t:⏎ ophalen kan	@LA=[S
t:⏎ opzeggen kan	HL<i>?
t:⏎ our record	ALaN[@
t:⏎ ouvert le	NNGNIa
t:⏎ page #	DLBOLg
t:⏎ paid by	6HKNNj
t:⏎ patient :	HMGNEf
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	~DKLL"
t:⏎ pay date	.FFMKr
t:⏎ pay period	ALAMMk
t:⏎ pay this	gNMOM<
t:⏎ pay ¤	mCJNM7
t:⏎ payable in	jNLMN7
t:⏎ payable on	tKLLN+
t:⏎ payable to	0IMMLq
t:⏎ payment date	:FNOOh
t:⏎ payment due	[DDI>M
t:⏎ payment must	{KKE@%
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FK@KHd
t:⏎ period of	;EOHHX
t:⏎ period {x}	<H"IK~
t:⏎ periode :	IM<MGh
t:⏎ periode {x}	IK+IIu
t:⏎ periodo :	=M0NFy
t:⏎ periodo facturado	GJKNMa
t:⏎ periodo in	KHcJK@
t:⏎ periodo voluntario	ZB9HHM
t:⏎ periodo {x}	@J.LIv
t:⏎ pick up	BG9KaL
t:⏎ plazo de	]K>KEP
t:⏎ please let	XMFHZ:
t:⏎ please remit	bNKNKE
t:⏎ please return	<NC_N<
t:⏎ policy effective	IN9MNg
t:⏎ premie ¤	?OJNO]
t:⏎ premium ¤	bEAMLE
t:⏎ prima rata	M?JMLW
t:⏎ promoción válida	JM@MLb
t:⏎ prot .	LLFOLa
t:⏎ ps :	CL;HBh
t:⏎ période :	KJ<NLi
t:⏎ période {x}	HM?NMf
t:⏎ quarter #	_G@MHJ
t:⏎ r #	a0OICF
t:⏎ rata #	_1ELLH
t:⏎ re :	?NIOJd
t:⏎ receiv by	=LOMJb
t:⏎ rechnung #	:IIMMn
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	@MGNKe
t:⏎ ref :	IM@NHg
t:⏎ relevé de	@K?LFj
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	@ILOOe
t:⏎ ren #	;BXHDQ
t:⏎ renew by	U9e.<>
t:⏎ renewal date	7^e4D5
t:⏎ reprise des	BLFLaD
t:⏎ return this	]I=<UL
t:⏎ scade il	Tf@A(D
t:⏎ scadenza :	Q:cB?@
t:⏎ se lo	6TKHE_
t:⏎ second half	bGFJFB
t:⏎ service charge	;HGMNi
t:⏎ service date	/EfB8E
t:⏎ service from	KM9OHj
t:⏎ service period	LNAONa
t:⏎ si avvisa	LLBKBd
t:⏎ si no	MH2HWV
t:⏎ sie haben	aMHFDJ
t:⏎ solde au	;CCLKk
t:⏎ start :	IJEM?m
t:⏎ start {x}	BLuKJ,
t:⏎ su tarjeta	HAeMLI
t:⏎ suite à	?CHJGk
t:⏎ summer term	YG>KHO
t:⏎ séjour du	NL?OMe
t:⏎ tax year	GL1MJp
t:⏎ tell us	IMIgA<
t:⏎ term #	FI@LHe
t:⏎ term :	WAQI;M
t:⏎ term date	JOENMa
t:⏎ termijn #	]a>JC3
t:⏎ termine di	bGWLJ7
t:⏎ termine per	^G9^C<
t:⏎ thank for	<GMNKf
t:⏎ thank you	9JFNIm
t:⏎ the balance	eNKOOD
t:⏎ the committee	VK@N<S
t:⏎ the court	;LENEl
t:⏎ the lift	IMFOJd
t:⏎ the new	II<NHi
t:⏎ the next	6hCL7J
t:⏎ the office	IOLOFb
t:⏎ the payment	<JNONg
t:⏎ this certificate	MOaNK?
t:⏎ this is	BNKOKa
t:⏎ this price	:ITMaA
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN:f
t:⏎ tip :	GLCL@e
t:⏎ to reach	gKHD7E
t:⏎ to stop	@NDcAC
t:⏎ total amount	sKNNM-
t:⏎ total due	Nc@ID<
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@KcMFB
t:⏎ uiterste betaaldatum	u8JEJ-
t:⏎ ultimo giorno	XD]VB1
t:⏎ unles we	^LBKa=
t:⏎ use by	>HDF5h
t:⏎ uw contract	MOcNM:
t:⏎ valable jusqu'au	>FW@BP
t:⏎ valid thru	LMbMJ@
t:⏎ valid till	EMJNaK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIB
t:⏎ valido fino	FMfHF9
t:⏎ van {x}	ALUJ;Q
t:⏎ vence :	@AfLDU
t:⏎ vencimiento :	QN3CgL
t:⏎ vertragsende :	CDY?BN
t:⏎ vervaldata :	aDFNLD
t:⏎ vigencia :	@DcJAD
t:⏎ vom {x}	GN4LFo
t:⏎ votre carte	I<kKH7
t:⏎ votre contrat	a>E=@X
t:⏎ votre ligne	JIGOHb
t:⏎ vous avez	[IT:U=
t:⏎ we are	HHCJ=i
t:⏎ we can	]I;H[C
t:⏎ we have	;KDLAo
t:⏎ we hope	@LMMBe
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	7MLN_J
t:⏎ we will	<j]DAC
t:⏎ we'll be	IMKO8j
t:⏎ we'll collect	R_MNH8
t:⏎ week of	GNKOMa
t:⏎ when :	RH;HUP
t:⏎ wir bitten	^IJG?N
t:⏎ wir überweisen	9LMNMh
t:⏎ withdrawal date	f]?HG0
t:⏎ you are	SK_I&U
t:⏎ you can	RH;OTU
t:⏎ you have	bIIEQB
t:⏎ you may	KLLAh7
t:⏎ you must	OL7Fi?
t:⏎ you paid	8MBONi
t:⏎ you told	JNBLFe
t:⏎ you were	aN>NNN
t:⏎ you will	;D=NHn
t:⏎ your bill	BMFOKf
t:⏎ your bond	HLhOF9
t:⏎ your card	RO]LJ@
t:⏎ your first	IB;NFg
t:⏎ your last	<e?JEM
t:⏎ your membership	AJEGLa
t:⏎ your next	/Z:Jj9
t:⏎ your present	MNhON9
t:⏎ your ¤	UEbML4
t:⏎ zahlbar bis	L_:=@Q
t:⏎ zeitraum :	AN<LFl
t:⏎ zeitraum {x}	?J9IIl
t:⏎ {x} #	T0dG<E
t:⏎ {x} seguro	DJDNMa
t:⏎ {x} to	3CEI7g
t:⏎ {x} {x}	uh0=)'
t:⏎ {x} ¤	[8BNLL
t:⏎ ¤ #	le?@8+
t:⏎ à payer	Q];=>I
t:⏎ à régler	a>DGBN
t:⏎ à verser	fHFG><
t:⏎ échéanc :	bFGNGB
t:⏎ échéance :	pBSE>"
t:⏎ échéance annuelle	?9JHJa
t:⏎ échéance du	E?RNMa
t:⏎ échéance {x}	y89NN'
t:⏎ édité le	JMINGa
t:⏎ établi le	CG=L]O
t:⏎ último día	gD>XE9
t:⏎ último pago	<FMMMd
t:⏎ जन म	CLKMKa
w:!	N?/2Po
w:%	X=S=,^
w:;	JLJHaL
w:?	~D-CG1
w:aa	7DEK?j
w:aan	S=JCLZ
w:aangetekend	DH3aDa
w:aangifte	8E9ETb
w:aankomst	@A8IeA
w:aanslag	OB;C;c
w:aanvraag	aIS?W;
w:aanvullende	>?T9AY
w:ab	F[=MHZ
w:abbiamo	7@4?9u
w:abbonamento	79OW4Z
w:abbuchen	8IHIKi
w:abbuchung	adA69'
w:abc	9EYJBQ
w:abende	7HAG6l
w:aber	U;bD0P
w:abgebucht	.u8BB7
w:abgegeben	FN4N:q
w:abgeholt	=C:M@s
w:abgelesen	<GCKGp
w:ablauf	I<ZF*P
w:able	JIW?6O
w:ablesung	@=7J8p
w:abo	RDmBU5
w:abona	oF8;7E
w:abonada	TD@IIZ
w:abonado	+=RL@q
w:abonar	bAO>;B
w:abonará	M6=A7c
w:abone	oHKGC2
w:abonnement	EDL]-[
w:abono	;1kJ2R
w:about	-DT<Zb
w:above	YBY?*P
w:abre	1CP@2h
w:abrechnung	=JALIl
w:abrechnungszeitraum	?I8HCq
w:abreise	<J?L7q
w:abri	:J@;j=
w:abril	GDcNHA
w:abroad	VJ=CaW
w:abschlag	EfCHDG
w:abschläge	GcKNN9
w:abschnitt	EK:EZY
w:abzug	lDAGD=
w:acaba	J8{6M"
w:accept	R;JYg-
w:accepté	EIHFAa
w:acces	KDm:08
w:accesso	MOBM7o
w:accident	IELE@^
w:accommodation	<A]EUP
w:acconto	;>KILj
w:accord	=FHCdL
w:account	cO;KFL
w:accreditata	5?BG?l
w:accreditato	8;=><s
w:accredito	=7?I9s
w:acct	E]@MGP
w:accè	B^;K_>
w:ach	0>ELHs
w:achat	MJAOJe
w:acheté	GKENJb
w:achetée	AE:NDq
w:achterberg	aN>LIZ
w:acompt	sLCJB*
w:acompte	O=GKH[
w:acqua	DM_?AY
w:acquitter	rE=?@1
w:acquittée	05IKJs
w:acros	aF5HAV
w:acta	TB?I6]
w:action	E^6AKX
w:active	>?^F?M
w:activity	@L;LGm
w:actual	7=V>7c
w:acuerdo	?IABaO
w:ad	]=S^:?
w:addebitata	>Z<J?S
w:addebiteremo	;bQUB9
w:addebito	2n:>8E
w:added	3M@C4p
w:additional	TDVF9Q
w:addres	*CZ:Ea
w:adeyemi	=h7EXB
w:adhérent	IKDLHb
w:adhésion	D@HQUU
w:adjust	BMANBh
w:adjustment	<<EGJj
w:admin	S>KKL[
w:administration	RC:GDb
w:admission	SG<@8j
w:admit	6CbG6M
w:admitt	II@K<k
w:adult	?E[H9R
w:advance	k<I?2B
w:af	QtZOQ"
w:affect	<H7LFp
w:afgeschreven	TV8@IN
w:afgesloten	aC/@PR
w:afgesproken	<@pHA/
w:afreken	EM>MGf
w:afschrijv	+w=A=6
w:afspraak	BJ>Bq/
w:after	TF_@<K
w:afternoon	>LDNaF
w:afterward	?DaA6V
w:ag	QH;KD[
w:again	EAI?Gf
w:against	aDPDMB
w:age	>I7I>l
w:agenc	CFAL:j
w:agence	QHa=8P
w:agency	]DbAR1
w:agent	@CR@Ja
w:aggiornamento	0Dg<CK
w:agm	MB4@R[
w:agre	_Ca@,G
w:agree	SL>HZL
w:agreement	9DbRDP
w:agua	U6K@,m
w:ah	=FO@VU
w:ahorro	CS=D8b
w:ahí	@XZIDF
w:ai	OXSC6S
w:aid	E7b?]B
w:aids	CKaKII
w:airline	@M>JDd
w:alarm	OED<^V
w:alegacion	BI?BiD
w:algemene	KBALIe
w:alicante	GG=MIh
w:all	LAE?Cd
w:alla	DT[;IO
w:alle	E>5:lO
w:alleen	/?TIPY
w:allegato	gF6>OC
w:allen	@LDJ?a
w:allergi	7NEHk8
w:allgemeinen	IL@GCc
w:allo	I=aIV<
w:allotment	SI[I@J
w:allow	H=YB*Y
w:allowance	8J@KBm
w:almacén	CHDNEc
w:almansa	aHLLL?
w:aloi	?AEGAj
w:along	PA8GN[
w:alquiler	aJFBCN
w:already	2A":D~
w:als	[RVUB?
w:alta	9A?JBl
w:alten	>AZ7Ba
w:alter	@IJMHe
w:altijd	8b:HAW
w:altri	SRU?/V
w:altro	O]iO<&
w:alway	]H=Y:N
w:ambulance	[H@MFW
w:amend	FL=MJh
w:amount	_@=E:W
w:an	Q;KEaQ
w:anche	K3DaDX
w:ancora	AJ]*HY
w:ander	DYDi@G
w:andere	]AV>TD
w:anderen	7e-;MX
w:andernfall	hFK[I2
w:andrea	iF8GA>
w:angebot	@F;?[Y
w:angekommen	;I;A7s
w:animal	KKFN>b
w:anmeldung	3E,9oF
w:anneli	1aKI;X
w:anni	84Z=JZ
w:annika	GMFN;k
w:anno	-HUbBL
w:announc	?L:NJj
w:annual	CW@JgG
w:annuale	OR=_7W
w:annuel	>UeJB;
w:annuelle	RJO9GV
w:annullato	CG5?;o
w:annulé	9<6T<m
w:annulée	9I<BEk
w:annuo	CN<MDc
w:année	+]e/PA
w:another	ATjYC9
w:anreise	:D;JcD
w:anruf	ELP^C;
w:ans	,?_:ZD
w:answer	6F,:@v
w:ante	b1JUc-
w:antelación	<CYK<U
w:anterior	1;AFAt
w:antigüedad	UH=>YM
w:antiviru	EMaKDI
w:antonio	FMNL<_
w:antrag	8F[0bC
w:anträge	AJ=EeA
w:antwort	2I5QXZ
w:anual	OM^H>G
w:anualidad	AUUM?L
w:anulada	7>20=w
w:any	G8OEgK
w:anybody	RMaK=D
w:anyone	]J9:aB
w:anyth	X6G8dD
w:anzahlung	X@?D6V
w:aperta	n=8B<;
w:aperti	DF@E;j
w:apertura	@J=HYZ
w:apk	18SC9a
w:app	S4^aN5
w:appareil	<LQHaF
w:appeal	?927pI
w:appear	PG4DPY
w:appel	_B;Y9D
w:appli	HBZC:V
w:applica	?MRCZK
w:applicable	AA?LLk
w:applicant	8MAKBi
w:application	KA=:T]
w:apply	)E_:UU
w:appointment	;AWAWN
w:approv	>95AJs
w:approval	?JbL?E
w:approvato	AJDM>m
w:apr	a@GE8G
w:apre	C>4Y.i
w:aprobó	?FBK:m
w:aprè	N/ja">
w:apt	;KQJ>a
w:aquí	SE;aRA
w:arbeiten	@KGL@i
w:arbeitsprei	JI>MGh
w:area	?JOM5i
w:aren't	>JIA=f
w:arequipa	?E>KDm
w:around	;JEC*p
w:arrangement	]ATH>H
w:arrear	<V5@:f
w:arrendamiento	EKmHF6
w:arriendo	@JeW?:
w:arriv	S>"@&z
w:arriva	B?d=1Z
w:arrival	Q7+Dj:
w:arrivata	RB;UBZ
w:arrivato	:GENAj
w:arrive	R6Z;2[
w:arrivera	=?WGD_
w:arrivo	ADBKaE
w:arrivé	8G<H=o
w:arrivée	@A6GaF
w:arrêter	>K6j;D
w:arrêté	DK;HEh
w:art	F:WKaF
w:asamblea	BD7IbG
w:ascensor	UAFE7[
w:asciende	GKKOIa
w:ash	;K?L?n
w:aside	ULQK4N
w:ask	L>PE]J
w:asked	KABH'f
w:asking	=J:;6n
w:asks	dH:Z?B
w:assegno	C9HLCd
w:assemblea	=JALP[
w:assembly	BI=KM_
w:assemblée	BH@EYM
w:assess	TD=I?Z
w:assessment	DC99bW
w:assicurazioni	GD:JIg
w:assistant	LN:OKi
w:assistenza	JLFL?b
w:assurance	F>XS<S
w:así	FaQJ6L
w:atelier	FKTJb?
w:atención	>BBKFj
w:atm	;DHLCn
w:attach	cJAGQO
w:attend	P=&<aX
w:attendiamo	g@IJJ9
w:attendu	kCEF[1
w:attention	=GWGUQ
w:attestation	9BRIB^
w:attiva	GI]<>U
w:attorney	XLdJD;
w:auch	6>T5/k
w:auction	AD.ILm
w:auf	U1aO,V
w:auffrischung	9A[JXD
w:aufhören	ELTa9?
w:aufnahme	MMBOLb
w:auftrag	>JQS8a
w:aug	GMINNb
w:aumento	=A5JUe
w:aunt	YM=MLW
w:auntie	6H=JaD
w:aura	@a>IPK
w:aus	(9oW-W
w:ausgabe	::OJ@_
w:ausgeführt	=E>MHl
w:ausgestellt	@GGI=p
w:ausgleich	aJHD;R
w:aushang	LFWE;S
w:aussi	C@JB]L
w:australia	@LNK>e
w:austritt	5F<k8O
w:auswei	@HdCX7
w:auszahlung	"12C7~
w:auszug	IJaEHH
w:author	=IAL2q
w:authority	TKgJK7
w:auto	EPGgCN
w:autolettura	<H7JgB
w:automatic	+f.A>Y
w:automatically	FLCd>S
w:automatico	>aTJ<K
w:automatische	:eBEW>
w:automática	>96]Bc
w:automático	5mDMH:
w:autopay	%qZA<4
w:autr	H@E=:e
w:autre	@JaDAF
w:autumn	I<Qa5T
w:aux	@SP7Aa
w:available	P=UA=T
w:avant	S1R[Y:
w:avanti	BJd?@D
w:ave	bKeLE3
w:avec	a86@k>
w:avenue	HNIN>i
w:avis	=7H_:[
w:avise	9IPPb5
w:aviso	;9Ad/a
w:avoid	OINbS=
w:avoir	7CG]HZ
w:avon	:?6EXb
w:avvisa	LLBKBd
w:avviso	GZ>;9Z
w:avíseno	6L9iO8
w:award	@@PENY
w:away	E8NFGa
w:año	NTGi/J
w:años	MKaD3L
w:b	H8c;UG
w:baby	C>*DBq
w:bachelor	?J>M>h
w:back	1=N<lU
w:badge	I:m;6C
w:bag	@FeAFE
w:bags	<M8L;o
w:bail	B?WO4T
w:baja	97Wm-D
w:balance	V@XF7T
w:balie	hFV2??
w:ballot	,H.EkL
w:banca	GBNF?f
w:bancaire	@FZHCW
w:banco	=aI5KQ
w:bancomat	9:FIGm
w:bancontact	7UTF@[
w:band	kC8H+J
w:bank	a[4>>T
w:banque	NH;GCb
w:bar	J?4>Qb
w:barca	:DdU7?
w:barcode	1L=M@r
w:bari	@D7I6r
w:barn	FJFI;a
w:base	2<QA3m
w:based	fG3MFZ
w:basic	?HXG]?
w:basta	cQOi)*
w:batch	:H=J<p
w:bath	8HZK;[
w:battery	<FdJZ=
w:bautizo	HH=M<o
w:bay	2]MUMO
w:bb	AMDNKd
w:be	aJVDKF
w:beach	BJTM@]
w:beantragen	ODS8GX
w:bear	XG/GPa
w:beat	?F<LAn
w:becom	^EUG?H
w:become	6GaETO
w:bedarf	ENbFIE
w:bedingungen	II>[D_
w:bedrag	aS/<-Y
w:bedroom	<N:OaK
w:bee	ML>Kd>
w:been	G@AHHj
w:before	T@UHOK
w:beforehand	bLYLG6
w:befristet	7CY;.V
w:began	O?/F>o
w:begin	::SMTU
w:beginn	=VSBXK
w:beginnen	]W@HV@
w:beginnt	CHFE<f
w:begint	>=CQdE
w:begleichen	wEY?E+
w:beglichen	^F7A@U
w:begonnen	A>Q[=U
w:begun	WANF>P
w:behandel	HGGNIc
w:behandlung	<J=LFo
w:behind	MAf@MC
w:bei	aKB@a;
w:beide	BK7DUb
w:being	]AZQ%G
w:beitrag	CS;E>c
w:beitragsrechnung	6>>F>n
w:bekannten	DHLKKa
w:bekommen	D@<>Sa
w:bel	6E5^Bc
w:belastung	4f:E=J
w:bell	]H:H8Q
w:bellinzona	SH<KD_
w:below	RX2XRG
w:belt	LA7AbK
w:ben	LE>G<h
w:benedizione	HK@L3p
w:benefit	H;fE6L
w:bent	&WQZ[>
w:bereit	:BKE>h
w:bericht	=B3;2u
w:berth	kCQa67
w:berücksichtigt	5I9>5p
w:bescheid	O@@YSJ
w:besprochen	B=aEZJ
w:best	0JAD=j
w:besteld	CD<L:p
w:bestell	ECEJDd
w:bestellen	9F7TUU
w:bestellt	IA7a7_
w:besten	eJDCQ?
w:bestätigen	@HZBNR
w:betaal	o=6N0?
w:betaald	g6P@'E
w:betaaldatum	JQ=>?W
w:betaalt	iaA8I3
w:betaaltermijn	hA:JIA
w:betal	Ma^;L<
w:betalen	^5ED9Q
w:beto	TLCD;^
w:betrag	Pg5ECG
w:betreff	>F?HAh
w:betrieb	EJVE;[
w:betriebsferien	FL=JDf
w:betrifft	EIDEBe
w:beträge	<bKNMH
w:between	BF/IZg
w:beurt	4><H^K
w:beyond	1GgE4E
w:bezahlen	jL;P3B
w:bezahlt	+3WO9q
w:bezwaar	.G99bV
w:biblioteca	DK>G@h
w:bici	F>FMUZ
w:bicycl	5L:Mj?
w:bicycle	:JGJZW
w:bien	j4+89X
w:big	9L:JNf
w:bij	HILaY<
w:bijdrage	]8;ZDG
w:bijna	CAgLB?
w:bike	;TXEaD
w:bilbao	:EAIAj
w:bill	aI?F>T
w:billet	;A<@XZ
w:binnen	a-DRKG
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC6KX[
w:birth	?MCMUf
w:birthday	=FSG,^
w:bis	K9JPYT
w:biscuit	CCXJ?]
w:biscuit's	CH8JAl
w:bisher	KJ9KJh
w:bisogno	ZX_I7:
w:bit	ZH]AW=
w:bitte	]<;Oa9
w:bitten	ZEA<]=
w:bizum	rA332B
w:black	>H;HZR
w:bleiben	.Ah4,^
w:bleibt	J<CPHa
w:bles	bY=JE>
w:blijft	aHY:%I
w:blijven	7DbO.O
w:bloccato	;QKDXS
w:block	<D_E[G
w:blood	6B@A]R
w:board	A>,C^a
w:body	LJ;GaO
w:boete	ACEJ?f
w:boiler	R8FALZ
w:bollettino	k=4D?@
w:bollino	;AaE:R
w:bollo	3:f@:^
w:bolzano	=D@MFg
w:bon	C;R2aN
w:bond	P4XE3T
w:bonifico	a%47/V
w:bonu	/CD@Yh
w:book	W=F>ZO
w:booking	>L9K]M
w:booster	/?JCp?
w:boot	9IVH_@
w:borgo	EHCK?e
w:born	DI@JFp
w:borrow	ZFU=<L
w:both	aDPAd5
w:bottl	=J=FOa
w:bottle	>MIMaY
w:bought	S4HDGa
w:bound	6N6aUP
w:bowl	NKVF:X
w:box	-PmYJC
w:boxe	-CWFYO
w:boîte	UR96H_
w:bpay	_@MH?K
w:branch	?@?DPm
w:bras	AHAJ7l
w:brauchen	KQK__1
w:break	?AG[gA
w:breakdown	2@iEG?
w:breakfast	PG3JN[
w:brest	IH9K>l
w:bridge	5DDG;h
w:brief	*>QVH_
w:briefje	8GSaT;
w:bring	f715]D
w:british	9DLGWb
w:broadband	:_ZF6P
w:broker	Y;9E_Q
w:brother	6LCK9m
w:brought	O@;GRZ
w:btw	:RIJ?a
w:buchen	_o:U?"
w:buchung	<A=K^P
w:budget	@JBNGo
w:build	X@MF8P
w:builder	JL.B9n
w:built	<J7J<p
w:bulb	PLBM@]
w:bulk	?aKNID
w:bulletin	R>9HHa
w:bureau	jG<C1Z
w:bureaux	EJ=VAa
w:burgo	CM:Q?a
w:burn	=JCM7q
w:burst	7I9IYZ
w:bus	N2RG:Z
w:buse	<G?E;l
w:busines	a@LB:I
w:busta	T[H>^;
w:but	RB5=8n
w:buy	2?I>6l
w:buyer	LA3E]T
w:büro	UFV<5Z
w:c	OET72^
w:c'est	aMFf)B
w:c'è	2EIa,b
w:ca	VDHI9Y
w:cabin	IJYJ@V
w:cabinet	K]SEV=
w:cachet	@JO^;I
w:cada	/M<[4e
w:cadeau	V?<B3i
w:caduca	,6m<P=
w:caducidad	;;c@AI
w:café	TE:AcF
w:caisse	8e3FUE
w:caja	Aa@6XK
w:cake	KF5G+m
w:calai	7JKOGk
w:caldaia	>IW;E^
w:caldera	DC=H9j
w:calendar	b@-?PJ
w:calendario	>E<K@l
w:calendrier	;GEJ?l
w:california	GNFN>g
w:call	]@FT?P
w:calle	AFPG4h
w:calçotada	AGAJo1
w:cambia	,P[NOP
w:cambiar	IMGNFd
w:cambio	;BBIaO
w:came	:?-H3~
w:camera	ELAN=i
w:camp	;@)@hI
w:can	Q?ILaL
w:can't	C=a5k;
w:canada	H>];6R
w:canal	=FCIaW
w:cancel	9N3q]8
w:cancela	IIVYB;
w:cancelado	IA26@l
w:cancelar	cHCGU6
w:cancelaremo	rIE9?/
w:cancell	M5EM7h
w:cancellation	L?(dPK
w:candidat	WN?J?T
w:candlelight	=H?E:k
w:cannot	WFr@01
w:canon	QH=IVZ
w:canone	Cc9@.W
w:cantidad	fB?I?H
w:cantine	YE8>2[
w:caparra	SVDF<O
w:capital	.T1CAf
w:caption	JbJ^I2
w:car	,Q_RbB
w:card	HRYM:R
w:cardinal	DJaMHQ
w:care	B?i9BK
w:caretaker	DJ:BaU
w:carga	3h3=4S
w:cargaremo	]dHLB2
w:cargará	TU?E?I
w:cargo	1gVOEF
w:carico	Ha=I:L
w:carnaval	HDHMAd
w:carnevale	DH9JN]
w:carol	5FWA>i
w:carri	<WBP[U
w:carry	BAidN3
w:cars	BJ5KaL
w:cart	XZ9B?V
w:carta	&r[<"E
w:carte	KIS@OW
w:cas	8IE3Qj
w:casa	,=M7nJ
w:case	K73c5^
w:casella	GHd?DC
w:cash	m7-<2N
w:cashback	9H@OKk
w:cashier	aJ<I7]
w:caso	1XJNaO
w:cassa	aBK=[:
w:castle	@K[J>O
w:cat	AKIMEa
w:causa	B?;>Wa
w:ceas	5CxC>+
w:cease	3@zI5)
w:cela	AHaAa<
w:cellar	9F9_=U
w:celle	AIaIFH
w:cemetery	HGEI@a
w:cena	>BH?XV
w:cent	:GP[6[
w:centrale	=:e=0N
w:centre	4FB<Rg
w:centro	8BNBM]
w:ceremony	=K@MVW
w:cerrada	6D;H<t
w:cerrado	9D7D8s
w:cerramo	aA8X7N
w:certifi	_N_ND:
w:certificado	9ESa6M
w:certificate	3Ab=JP
w:certificato	:F]H6U
w:certify	7I@K?p
w:ces	TD>HYJ
w:cessa	EFn=C3
w:cessera	HAfCA?
w:cesserà	<@ZB:P
w:chacun	Ce9B?M
w:chair	LC8GUT
w:chambre	CJ;KbG
w:chang	=NH0fU
w:change	0169zL
w:channel	Y@XECF
w:chantier	eH8HEU
w:chaque	2a;9Wa
w:charg	Bm9Z1M
w:charge	eOAW;F
w:charity	DI7Ie]
w:chat	6D>EVj
w:che	PdJFGI
w:check	LIL9MX
w:cheer	;GGKAj
w:cheese	J=7JPa
w:chequ	ba7?S1
w:cheque	eI99KI
w:chez	?8<PW]
w:chf	WTL86S
w:chi	04M[Ea
w:chiavi	>JQaQG
w:chicken	9JG?Ra
w:chiediamo	kHBEM1
w:child	W?GMNP
w:child's	RDTH?T
w:childcare	WMcMB<
w:children	?HRJ?]
w:chimney	;KD?@j
w:chinese	JN>MaG
w:chiude	<SfA0D
w:chiudiamo	GI<>2j
w:chiusa	5G5C4{
w:chiusi	IKCK@f
w:chiuso	DE6B6v
w:chiusura	VF6D5a
w:choir	YG[H8H
w:choose	&=a8i7
w:chp	DKIL@h
w:chrg	FKJNKa
w:christma	GT,?#m
w:church	PB8H5a
w:chèque	pF.5,G
w:ci	SG5MZP
w:cialde	GKeJ;A
w:ciclo	HLaJGE
w:cierra	J3_;-W
w:cimitero	BN:G3p
w:cinco	5=VA8Y
w:cinq	BLDA@e
w:cirugía	AG;LZR
w:cita	5<;CT[
w:citation	aMaFA>
w:citizen	VL@C^G
w:city	AC4J2v
w:civil	<F]IaC
w:claim	1NN8jU
w:claimant	DE@CT[
w:clas	>8V9OV
w:class	^H5H8]
w:classe	2B2DJm
w:clause	QGLL@U
w:clean	MABI6e
w:clear	l;;;9M
w:clearance	2GHH?e
w:clerk	_H5B,_
w:client	_?OW@F
w:client's	CO=NGe
w:clinic	(?9AdV
w:cliënte	;@ZE;U
w:clock	KL9J^M
w:clos	P=LBOZ
w:close	P5QgU<
w:cloud	;AhC5B
w:club	E7MTVR
w:club's	ALaMEI
w:clubhouse	MH<JeF
w:cm	=LBK;n
w:co	X6TBUD
w:coach	U=15QY
w:cobertura	B7h?,J
w:cobra	ZaSDA2
w:cobrado	6<:ICz
w:cobran	ZE=L=X
w:cobrar	NX9@aL
w:cobraremo	Xa9W=>
w:cobrará	4]MJ@S
w:cobro	Ud:A:>
w:coche	:?AEEn
w:code	=;KCdS
w:codice	?ATF@]
w:coffee	;G7J2u
w:cold	8MDJ<n
w:coli	;J:ITc
w:colin	DG;J2l
w:collect	Jv'AT:
w:collecte	=GBL2t
w:collection	RV@9BV
w:college	dEa<G9
w:collège	EMGGcB
w:colonia	8@RG9]
w:colour	9IXD5g
w:com	K>S;OS
w:come	UW[;JE
w:comedor	:D]KGS
w:comité	EILXi4
w:commande	ZEAX?O
w:comme	MdZTZ1
w:commenc	1AXF<X
w:commence	8H6GX^
w:commencement	BF:K9v
w:comment	1H1<uC
w:commission	3@@E?n
w:committee	KE-9Uc
w:communication	aF=C:U
w:communion	FKJN>i
w:community	6DAGWa
w:como	Z^Q]";
w:company	>a3>6k
w:compañía	CCDR7d
w:competition	?KAHYS
w:complaint	NH:I8f
w:complet	,@_G4]
w:complete	QH5<aK
w:completion	U@NG?R
w:compra	5@V@9b
w:compreso	XRVcE.
w:compri	6>WA[K
w:comprobante	<ECC]V
w:compt	kD;C;>
w:compte	Ia7QEJ
w:compter	L9:@Ya
w:compteur	EE?A]P
w:comune	1<G7Ml
w:comunica	RJZV;J
w:comunidad	STRF9R
w:con	VES6OP
w:concedida	5<eFDR
w:concepto	3CCKIq
w:concern	8M?JCn
w:concert	@A0CMe
w:concession	:K_JXC
w:concessione	9DmC1:
w:concierto	IIGKc@
w:conclud	:EvE>.
w:conclude	AEeFBA
w:concluye	>7dB=G
w:condicion	;HRUVL
w:condition	?>W>HY
w:condizioni	aU8TBV
w:condotta	FOIOAc
w:conexión	4C^KOW
w:confermiamo	ACRHe=
w:conferr	@J<M?k
w:confidential	CH:JCl
w:confidentiality	HMBKLb
w:confirm	JB4D][
w:confirmamo	ECPIaG
w:confirmation	<D?E<j
w:conforme	:>3EWf
w:conformément	EMBcGD
w:congé	(>pL.H
w:consegna	SB;EMV
w:consegnato	8FXK;b
w:consent	3Ja<d@
w:consignar	eMH?CL
w:consommation	GJGOMc
w:constaté	eBGKAD
w:consular	dLBJY4
w:consult	1DaJ?g
w:consultation	DA5H9p
w:consumer	<MJJ^R
w:consumi	>XAMD]
w:consumo	D>RMHb
w:contact	.GICTa
w:contant	;F=MAl
w:contanti	OA@KEY
w:contatore	WHE6bA
w:conteggio	b@0JBT
w:content	>>NFM]
w:contest	RN;<_^
w:conti	lE?D0C
w:continu	<ILX>[
w:continue	WDeWO'
w:continuou	>J6HGn
w:conto	?i"K7U
w:contract	<BjP7J
w:contractor	8M:A6k
w:contrario	/QSOQP
w:contrassegno	DJ^I7N
w:contrat	W:]I0M
w:contrato	I8aJJN
w:contratto	<NZP;Q
w:contre	4ZfCH8
w:contribute	?F>I]P
w:contributie	a;>VAQ
w:contribution	a@.C5Q
w:contributo	<YGMA[
w:control	9X<Ia_
w:controle	9C>EbQ
w:controllo	41)8eU
w:contrôle	A>d7QC
w:convenu	YG_F<G
w:convocatoria	CJCKe?
w:convocazione	;G;KSX
w:cook	AG=J_I
w:copertura	6QfLK=
w:copi	?G.@lS
w:copia	8DU8eH
w:copie	7GLOWU
w:copre	<Zq?>,
w:copy	0CGAW_
w:corn	IG?K2m
w:corner	YEDI=Y
w:cornwall	HOJOJa
w:corporation	^C5G<Q
w:correction	JJ<Dk8
w:corrente	>a_D9I
w:correo	AETe<A
w:corriente	9Da;RM
w:corso	JGe8"K
w:cortaremo	]K[II@
w:corte	IA>H:l
w:cortesia	UG>Ka?
w:cortile	;E<BaN
w:cosa	eaSCL-
w:cost	fF.@EP
w:costa	>WO>aE
w:costi	@E6[Bb
w:costo	3aRWGK
w:così	5B7SP_
w:cotisation	JZP>;V
w:cottage	gJJL@D
w:cough	cLULX:
w:could	fB#>@Z
w:council	3?M?@n
w:count	_=+?XJ
w:counter	j;K@T3
w:country	?LaHBM
w:county	NCKG3^
w:coupon	L@'EEu
w:coupure	OJBE;e
w:coupée	;G=L7t
w:cour	2<c<PO
w:courant	Z_EI@>
w:courier	1E9P5r
w:courrier	.9Ie:_
w:cours	?GJEXX
w:course	)>MD^Y
w:court	S;SAUM
w:couvert	MDd42I
w:couverture	?BkF8;
w:cover	JFiJ>A
w:coverage	E>k6M<
w:cr	<=LMIp
w:crack	QJaKEB
w:craft	aLQMEE
w:crane	CNDMCa
w:crat	<J4aYE
w:credit	>2bB>_
w:credito	;aZD8S
w:crew	QJLK@X
w:cros	[JFJ<P
w:cross	2H<H@u
w:crouch	JKDNIc
w:crown	+@QHeH
w:crédit	BDHKHg
w:crédito	=^7JaE
w:cs	<K5J?p
w:cualquier	RDWA[@
w:cubierta	;EeB9D
w:cubre	3Ki<7D
w:cuenta	Yn'3<D
w:cui	KFGJ?^
w:cuisine	BM;C=f
w:cumple	DCg@DB
w:cuota	Rk45/P
w:current	F<YBEU
w:currently	JK@MKd
w:curso	R<U>WE
w:customer	JKVA1Y
w:cut	m>"<SL
w:cutt	@JAN;g
w:cycle	<;;HGn
w:cylinder	XK@L;U
w:d	59Y?,b
w:d'accordo	CD>]0j
w:d'assurance	GBeIBC
w:d'auto	:J@;j=
w:d'eau	:EVFWP
w:d'effet	FH<LEm
w:d'envoi	>KDI?h
w:d'expiration	<FTJFS
w:d'hiver	@GMJ<a
w:d'ici	c-=XU;
w:d'identité	9HP>o*
w:d'inverno	=EJKdB
w:d'office	;MVaA?
w:d'une	>K6HWb
w:d'échéance	YZNHE?
w:d'être	AG@E^W
w:d'œuvre	IHdH@=
w:daar	8B@>aa
w:daarna	OR_0R@
w:daarom	YD[G>J
w:dafür	UG2UQM
w:dag	'SVPNP
w:dagen	R=c@<C
w:dagteken	BF?LCq
w:dai	1bN<W@
w:daily	2I2CTt
w:dak	DH?K[R
w:dal	HWCY@V
w:dall	CJAG;i
w:dalla	3a4TGY
w:dalle	D@MJLZ
w:damit	4QPDaU
w:damo	AEQ8YV
w:dan	d=aLV-
w:dana	BKCLCj
w:danach	Aa]]E.
w:dance	AF<H>k
w:dank	ADBHAl
w:danke	X<GIAX
w:dankend	8;GKJh
w:dann	ZSMYV8
w:dans	^6Ka8L
w:darauf	DKDf?E
w:dare	>@I=aN
w:darin	8J;=?m
w:dark	:?iAA;
w:das	OSVZ=E
w:dass	I?7XXT
w:dat	GVYa.N
w:data	AcG?:V
w:dated	JD?G>p
w:datum	D6OKYS
w:daté	=IONMe
w:dauer	4AZ@;W
w:dauert	CJfD?G
w:daughter	HF:I@g
w:daughter's	SK=MF_
w:davon	^C9]<D
w:days	aCP<PI
w:dazu	9Q8BdI
w:dd	XA<J=a
w:de	QMI@P[
w:dead	J>nG7<
w:deadline	P1%KjC
w:deal	6;T?3a
w:dear	TOL;>U
w:death	;K]JGK
w:debe	e8PX*@
w:deberá	bBVJV/
w:debit	K~8?7,
w:debito	l:8K==
w:debt	dE5A[9
w:dec	>IEN@k
w:december	:A@a?i
w:decide	AL7?8k
w:decir	>ANW6[
w:decision	,E;=Gp
w:declan	eFE?IO
w:declaración	MI;?:c
w:declaration	;CQDcK
w:declin	>?QONa
w:decorre	MLU@GP
w:decorrenza	7=bA0K
w:decreto	EKBNBd
w:deduct	Ll;JCB
w:deductible	6HOEDe
w:deduction	_63B1M
w:deed	HE;?Dc
w:deel	f@IML=
w:defendant	<I:E8l
w:degli	FE<KUR
w:degree	>J7F^^
w:dei	D[.5[N
w:dein	9AD=Q_
w:deine	8E@36q
w:deinen	9PN=<b
w:deje	KHU[R>
w:delay	9K7LVi
w:delet	9HZII]
w:delhi	DIHMHd
w:delinquent	g91E?G
w:deliver	BA;PU[
w:deliveri	?K;K@k
w:delivery	H;JA2i
w:della	<KFOEd
w:delle	A5KNcJ
w:dello	IJ[F;Z
w:delà	PCl>;5
w:dem	VSQC4R
w:demand	dE;G<I
w:demande	:RO9bG
w:demander	8J3^5a
w:demandé	2SVD?X
w:demeure	bDDGFL
w:denise	dG>@[A
w:denn	8EUf6G
w:dental	9Ca@)_
w:dentro	?HK9ZZ
w:dep	@@CN8l
w:depart	4JKJaH
w:department	QH4DQa
w:departure	9D9KOa
w:deposit	c:?C8W
w:depot	FK9JJh
w:depto	@HUICT
w:depui	IA.S/u
w:depósito	57gG@L
w:derecho	=BaF=L
w:dernier	Q3LX@S
w:dernière	KaVD3?
w:derrama	jd3F=)
w:derzeit	KEbFGI
w:des	N8:JU_
w:descontará	7e<G?J
w:description	CBFJIj
w:descuento	RNH?6Z
w:desde	5GJR<h
w:desea	9HaV3L
w:deshalb	RJh@88
w:desidera	8DcCGR
w:design	CMENEa
w:desk	a@]X<<
w:despué	;9Z]]=
w:dessou	5ZKQ<[
w:detail	@@XBYT
w:detalle	3[A@aH
w:deurwaarder	[F=E:T
w:deux	S;eE=I
w:deuxième	P]8G=Q
w:devant	BF8J>m
w:deve	VO^[:@
w:development	?M[KCP
w:devez	YE:a>C
w:devi	?D5I^a
w:device	D>cMOI
w:devolución	R?6C]J
w:devolver	4?9>o:
w:devolveremo	1BHG;q
w:devuelto	./?KA~
w:dex	ILCGIa
w:deze	Z:JLYF
w:dezember	?CC@_Z
w:di	VSG>UJ
w:diary	VM=H[N
w:dic	EKFOLc
w:dica	4EJ]OA
w:dice	9BTY6T
w:dicembre	Lb9B8H
w:dich	GDXEa<
w:dicht	?I-E1z
w:diciembre	GI2<T^
w:did	%F(@5~
w:didn't	8K9K@n
w:died	EKELBd
w:dienst	AGAL@n
w:dienstag	6>/>j?
w:dient	jK]C<5
w:dies	?9qXP,
w:diese	IaWMX:
w:diesem	:X@AU]
w:diesen	GFG7WY
w:dieser	]KXH]6
w:diesmal	MWUXE@
w:difference	]];G2A
w:dimanche	@HBL[Q
w:dimissioni	?ABYXO
w:dinero	g=S*F?
w:dinner	:;3ETf
w:dinsdag	CB3?jG
w:dir	:<[?C[
w:dire	RHXa;7
w:direct	"v<?QW
w:direction	8E/L6s
w:directly	FNJOJa
w:director	[L@HaA
w:dis	7I_c4:
w:disappear	.9WBYL
w:disattiva	<K:m:8
w:disc	DJgLF;
w:discharg	SG4G8k
w:discharge	WE.?ZM
w:disclosure	BJ>FFh
w:disconnect	0>XIFW
w:disconnection	kLAGFD
w:discount	Z=N>6P
w:disdetta	AKNe2J
w:disdetto	RKa@EN
w:dishwasher	?K?L@i
w:dispatch	;G@H=j
w:display	?LPL=a
w:disponibile	dAHE@H
w:disregard	#JBD?~
w:district	7E4@*w
w:dit	aNYPN4
w:dite	6K4J]d
w:ditta	>H7F5n
w:dividend	+JFLBq
w:divieto	LMIN=f
w:dni	7CV=ZO
w:do	YWQMS:
w:dob	:E3I;~
w:doc	:IINKj
w:doce	FCBd>K
w:doctor	1aFKQK
w:document	1B<CcW
w:documento	ADQ=H]
w:dodici	MCaJIF
w:doe	KA1fQ?
w:doen	M7=;^O
w:does	dF]@+@
w:doesn't	YHT?[B
w:doet	9AM_MN
w:dog	HIQH;^
w:doing	=N>NKl
w:doit	Y?EWCR
w:doivent	aBDC[@
w:dollar	a@FC*S
w:dolor	IMaNKD
w:dom	EGAJBd
w:domain	KT^;;J
w:domanda	9K^:e7
w:domenica	QH4:gA
w:domicile	85UB8m
w:domiciliado	5PDLI_
w:domiciliation	Sa:G@D
w:domicilio	7?<<iJ
w:domiciliër	)s/>6B
w:don't	L9DaLS
w:donation	/U=G8m
w:donc	VOKR;S
w:donderdag	W;8B_D
w:done	<:L=Li
w:donnerstag	GM:L;n
w:donné	=Eg5?M
w:dont	SBBI?^
w:door	KO:HM^
w:dort	?J?FYV
w:dos	aL7B>Z
w:dose	)4K?iN
w:dossier	@=O?Y[
w:double	+C/?a^
w:dove	:L9X;e
w:dover	7JKOGk
w:dovuto	MDE>]]
w:down	U6a;MF
w:download	@KbEZ5
w:dr	M8>?OZ
w:draft	gV2<S:
w:dran	^B5@RV
w:drauf	TKa@=M
w:draw	Z;JDCU
w:drawn	c<7K@L
w:drei	K;h8a9
w:drie	U<aB:M
w:drink	/GLC6l
w:driv	BEa?ZH
w:drive	BA]?AV
w:driver	XE<DSQ
w:driver's	HM?BS[
w:droit	N5SN0X
w:drop	_@CFUE
w:dropp	S?PI=S
w:dry	-BWBPW
w:dt	Y:6E4W
w:du	DMEHGh
w:dublin	DLHL.r
w:due	W=IC^F
w:dues	ZV/@%S
w:dura	;GbJ5N
w:duración	7JaADM
w:durante	FJ<K=k
w:durarán	FJ?JDf
w:durata	8?z9.3
w:durch	DC[]8D
w:durée	:;b74J
w:duty	SEA@:Z
w:dwarka	CIHMHf
w:dès	1LJ>aP
w:débit	@k3BPF
w:débito	6u7B>6
w:débité	6lA[@3
w:début	>M?F<g
w:débute	@LBaAZ
w:décembre	Q:6DgB
w:défaut	N>_]7;
w:délai	XHQR[:
w:délivrée	EF@LCg
w:départ	=DHHWU
w:dépense	JJFNLa
w:déplacé	EL:JAk
w:déposer	jDO;S8
w:déposé	:[5GRR
w:dépôt	D;9LXa
w:días	BEiF+J
w:dû	OW<ETI
w:dürfen	hEXCa)
w:each	g^4CK=
w:earlier	@DY=Ka
w:earliest	EF3CW^
w:early	(BEBQk
w:earn	(AeD8L
w:east	A:II8l
w:easter	<HP@Oa
w:eat	BK<FLe
w:eaux	KK>MEi
w:ebenso	GOGCLa
w:ecco	eBAMGG
w:edition	:DDLEi
w:ee	4D;B6q
w:eee	@H@I@g
w:een	-8JMeV
w:eens	=FACaR
w:eerst	;f?C8R
w:eerste	a^E:Y9
w:efectivo	WEOI@Q
w:efecto	66U<1c
w:effect	8@[@/X
w:effective	I=HC=b
w:effectuer	aBa=G.
w:eft	bB>I6I
w:eftpo	4@MNNn
w:egger	EJ=MJf
w:eigenanteil	a?CE=Q
w:eight	5F_BC[
w:ein	Ha@]@L
w:eindafreken	CF>MFh
w:einddatum	8;x@4-
w:einde	:@pVT%
w:eindigt	>NX95S
w:eine	U:<AN]
w:einem	GJT@IW
w:einen	[DNP9S
w:einer	a=^O?0
w:einfach	a[ZI5?
w:eingang	]=1YNB
w:eingegangen	<F4K2u
w:eingehende	BIKMMa
w:eingeht	cIFY?4
w:eingelangt	IMFSFa
w:eingezogen	Qa8EE:
w:einlösbar	7A[=RJ
w:einmal	SE;GBb
w:einschließlich	XAE_N8
w:einspruch	;N;>r,
w:eintritt	?B:D6s
w:einverstanden	SJAe>9
w:einzahlung	Y7@FCP
w:einzuzahlen	rE2A44
w:either	RCc?CI
w:election	6HPJ6a
w:electric	SH:K8l
w:electrical	EKQL>a
w:electricity	E;aAIQ
w:electronic	9JRO_O
w:elk	GKV>CZ
w:elke	NXb77D
w:ella	?Q_K?H
w:elle	RTfD%G
w:else	QGZ-HU
w:eltern	6HBD4m
w:elternabend	DIBJaD
w:elterncafé	DKHLbB
w:em	G8R@5a
w:email	/DV^XM
w:embassy	aKAH:L
w:emergency	8DFJDp
w:emessa	EEFK>l
w:emesso	ACCK@e
w:emi	Y]7I>F
w:emisión	8E>JAw
w:emissione	<>6J9q
w:emitida	?DDLFh
w:emitido	:C;K=p
w:empieza	_;RS_9
w:employee	>K=FFl
w:employer	%H=@?~
w:employment	>G[?;U
w:empti	_F9E[B
w:empty	BD]:CX
w:encaissé	5FKOMk
w:encargo	B=[JCN
w:enclos	=EKBcQ
w:encore	RA=[PM
w:end	P=Va.P
w:ende	>CZ:2R
w:ended	:A2>8{
w:endet	E5]XEB
w:ending	<cdE<C
w:endorsement	BJ;MAi
w:ends	.6uB5E
w:ene	cBACCB
w:energie	HIAJ?g
w:energy	]M=@5W
w:enero	Jc7</S
w:enfant	<J[He=
w:engineer	%=L;iN
w:enjoy	-AYA.m
w:enough	Ea:d7S
w:enrol	IL:BYW
w:enrollment	AG@F?j
w:ensuite	BaU@?S
w:entenderá	FJ6_Fa
w:entfällt	698AUk
w:entgelt	7D?GHn
w:entitl	)AkH;G
w:entlassung	LMBOKc
w:entra	;APF<[
w:entrada	8>0abC
w:entre	F,'@]Z
w:entrega	Z3*UcA
w:entregado	CGEN@j
w:entretien	9BM?dC
w:entri	_EKA_4
w:entrichten	kC5A:?
w:entro	b2A^Y5
w:entry	[@TADI
w:entré	KLIOIc
w:entrée	BB:I9m
w:envelop	JJ9K3g
w:envelope	iDV@O1
w:envelopje	aLBH9P
w:envoyé	=GAH:m
w:equal	dFDH^6
w:er	aI@SIN
w:era	(4/=0~
w:erfolgt	:O;C_Y
w:erhalten	47W95m
w:erinnerung	AFJDCb
w:erlischt	;Dk]=-
w:erneuern	HW;EG_
w:erneuert	GLCKMb
w:erop	aH[E;@
w:erreichbar	FMEHBg
w:erreur	JBGJIa
w:error	8E5Cdc
w:erst	2W;]<g
w:erste	Hg)?1X
w:ersten	^c:E<;
w:erstlaufzeit	EJR6EX
w:erstmal	9ae3E:
w:erteilt	WSBB@W
w:erwarten	b?AGY<
w:esa	2<]R;X
w:esce	CE=J<m
w:escrito	@>EVNV
w:ese	V;@HYU
w:eseguito	6;1CR]
w:espace	L?Le.E
w:espera	QFb=a/
w:espèc	bFE@<L
w:essensgeld	<bGIIG
w:est	ACL;Ta
w:esta	[NTJW=
w:establish	AJ;NEh
w:estacionar	@JEKDi
w:estado	:=9[;d
w:estar	a@F?WK
w:estará	=;CI?p
w:estate	UH>J:R
w:este	B<8ebB
w:estimat	3A<FTd
w:estimate	-G+CTv
w:estratto	ACQA@d
w:estudio	4@>G=q
w:está	=B^.G_
w:et	NaQA]>
w:etwa	4C:a6o
w:eur	qD">5K
w:euro	giGJ)=
w:evaluation	DLELFc
w:ever	FDJG4b
w:every	IWA;I[
w:everybody	:C_9/h
w:everyone	HF4D2n
w:everyth	NF8?5i
w:evitar	ZJ<^[4
w:ex	1G3D=t
w:exam	P?HAaJ
w:examen	9AY?SN
w:examin	@MGJHb
w:examination	^B5D^E
w:example	"7dd"e
w:except	JM9LRc
w:exception	SK@@XL
w:exces	e<CE>G
w:exchang	=G7JCo
w:exchange	4?5I9v
w:excl	8LKLKa
w:execut	?KJKCa
w:execution	@MANLj
w:exemption	;DlIF;
w:exercis	2K.H@y
w:exhibit	HJ:K@g
w:exhibition	VK1I;j
w:exigible	nN7D=4
w:exist	DIaMFN
w:exit	1AXRWJ
w:exp	(1t:.9
w:expect	V9965c
w:expedición	GK=KFi
w:expens	AILOMa
w:expir	58e@4Q
w:expiration	)6a;4N
w:expire	;2d?Y?
w:expiry	"=pB<D
w:export	DMENMa
w:exposition	AM9EAj
w:expres	;HAHDh
w:expédié	HK>LIf
w:extend	QEhF9>
w:extension	KG[@b;
w:extra	L4F?O^
w:extrait	?FXL?W
w:eye	HI3K]^
w:eén	ZBSW9G
w:f	O9K@QT
w:faccia	_BZ>[2
w:facciamo	AD7FSa
w:factura	VL%T]H
w:facturación	>J;G]W
w:facturado	EGIMKe
w:facture	FK<EQd
w:facturé	-EMS]X
w:facturée	MMDOLc
w:factuur	MGLG?_
w:factuurdatum	T>CG@[
w:fail	J?STTJ
w:fair	8;AFSl
w:faire	]Z%ZV6
w:faisant	ANR_A8
w:fait	"FM7Mj
w:fakturadatum	<G@JBm
w:fall	f6^Q+<
w:falta	=A5>8r
w:famiglia	2DU?]S
w:famili	NL>HLY
w:famill	hFCA?<
w:famille	ZAS?9W
w:family	D<YAJ]
w:far	4Hha9F
w:fare	ZZFOZ:
w:farm	@HFGNc
w:farmacia	:AHMJk
w:fase	DJ@MEm
w:fast	8>DHW_
w:fatta	aA6;OK
w:fatto	aMZR<A
w:fattura	Q_LN<E
w:fatture	PJ=J[L
w:fatura	,BEICt
w:fault	7MbJ?K
w:faut	aI^;:1
w:faute	DEI?]Y
w:favor	mCN3S)
w:favore	8977pL
w:favour	aFSL:N
w:feb	dJCKHC
w:febbraio	aY]WA7
w:febrero	Pa]F=:
w:februar	OiMD?5
w:februari	Wb7IDB
w:february	cE[G;;
w:fed	=LGNKg
w:fee	kX<K1E
w:feeling	;N6r65
w:fees	u;I@#?
w:fell	9E?JQg
w:femi	RJCK@a
w:fence	7D:E9m
w:fenna	ECaD>D
w:ferie	;KhE4B
w:ferien	9IVG9Z
w:ferme	aD7D;V
w:fermeture	BI<W>d
w:fermo	@DYB<T
w:fermé	FGKJ?c
w:fermée	HE7GQa
w:ferry	IH3B8o
w:fertig	:E9X@j
w:fest	a=H@TG
w:festa	EH:LN[
w:festivo	EB7C<m
w:fetch	=AXDaK
w:feuille	Y@:HZG
w:few	<JMI?d
w:fibra	7=dIDM
w:fibre	Q@7IAf
w:field	6EPFTT
w:fiesta	CHIC>g
w:fifty	7HZKEa
w:figur	=HFIWb
w:figura	lJCHA6
w:figure	]X;GBI
w:fijo	:@jA>@
w:fila	9]GU5X
w:file	TYK9RG
w:filed	/HSF]N
w:filiale	8G8X_I
w:filing	FG2Ii;
w:fill	E?SFn9
w:fin	N2UPQL
w:final	Z<S<HL
w:finale	=D7GM_
w:finaliza	BGeFFA
w:finally	CK>]AX
w:financial	=LTMKY
w:find	TBT6AU
w:findet	=G>EYR
w:fine	j9I7=F
w:finisce	ETt>3,
w:finish	78k<"T
w:finit	@>q:8?
w:fire	7FdF.P
w:firm	RFRI7S
w:firma	h7HQ>>
w:firmado	NCA:eC
w:firmato	8GKAcF
w:first	XW=>?W
w:fiscal	BL@NJh
w:fish	NF^=PL
w:fissata	@BGDcI
w:fit	aGcD@=
w:fitnes	EMBMHa
w:fitt	AA.D)z
w:fitter	GI8KY]
w:five	NF6SXS
w:fix	YBgA4:
w:fixed	:Pp>L<
w:flat	;@_:]H
w:flight	7FTIRV
w:flood	<KJLAc
w:floor	<A.E?r
w:flower	=L=K[^
w:flu	<L9JaT
w:fly	5@a>aF
w:flying	ZE;J<T
w:fob	;EdJBG
w:foi	ANR_A8
w:folgebeitrag	?L;MFj
w:follow	SS7>?_
w:foncière	ADLMLe
w:fond	a=6A8X
w:food	9;PEZ[
w:force	1CbB.P
w:forecast	TH;G:X
w:forfait	4@IJEm
w:forfeit	LFbH:B
w:forget	KCSG+^
w:form	5GQHcJ
w:forma	5aDW7Y
w:formation	<C@JBl
w:formule	=U[V2N
w:fornitura	[A;F@W
w:fort	?HaF:R
w:fortbildung	:CeG5E
w:fortnight	N]YJ@C
w:forward	<@5B_Z
w:foto	BD5FSf
w:found	d4AV*K
w:four	M:_HMJ
w:foyer	MH=>3l
w:fr	SX%IZK
w:fra	@GCK:i
w:fraccionado	c]NNN2
w:frai	H5[FaF
w:fram	9F^H<J
w:frame	]ItF;)
w:frau	?=0>Ui
w:free	4KT3Ee
w:frei	58WANW
w:freiburg	EJAMFd
w:freitag	RC7_SG
w:fresh	5DhK5G
w:fri	Y:LF[>
w:friday	W9RMMI
w:friend	+AlP0N
w:frist	R=XD@Q
w:front	cFON2M
w:frost	Y?NE9S
w:frostline	KNENHa
w:frozen	SJMH8W
w:frühesten	=aR=7N
w:ft	6BYJ9U
w:fue	3K3B<o
w:fuel	PEGG3a
w:full	R>YLRH
w:fully	-KLJ@^
w:fund	a1T:,P
w:funeral	KC7D0e
w:furgone	:_9>UM
w:further	RKn9A>
w:fv	<F[KFK
w:fx	AIJMJd
w:fällig	aZ]:E'
w:fälligkeit	ZGR<+K
w:fälligkeiten	t4CE54
w:fälligkeitstag	S?>HAV
w:fällt	AFeH<B
w:fünf	>I^HBQ
w:fürs	TIUHa?
w:g	1AMB5i
w:g'day	9K;KBj
w:ga	]L?BNG
w:gaan	8GC>Oe
w:gaat	_aDB;I
w:gal	=JFNFk
w:galette	HD@JI^
w:game	GD8H3k
w:gap	]Y1HYV
w:garag	5KaGe:
w:garage	X8OOIJ
w:garantie	29r;4?
w:garantiert	=H4A>l
w:garantito	>K]G9L
w:garantía	7>cD1M
w:garanzia	4;h?7G
w:garden	=9>=/q
w:garder	YFb7N7
w:gas	L-ABW_
w:gasto	R92;_T
w:gate	P=^="Y
w:gave	@CYD2Z
w:gb	=9i@,F
w:ge	TFNL5Z
w:geb	ADDJCp
w:geben	IFaaB1
w:geboren	GHCJFi
w:gebucht	9JEL>m
w:geburtstag	KHAL>g
w:gebühr	QP/M8a
w:gebühren	U9IGIP
w:gedaan	AAXJ6Y
w:gedekt	AJQ>8Y
w:geef	V738m4
w:gegenstandslo	BM@@@h
w:geht	IGnNB6
w:gekauft	AE:J@k
w:gekündigt	FCSO@T
w:geld	lQ<"8L
w:geldig	5CX<5W
w:geldt	+>Q8Qa
w:geleverd	aC@K@O
w:geliefert	<F;KAr
w:gelieve	TX_AU)
w:gelöscht	6I]G?S
w:gemaild	8C@MEm
w:gemeente	@A8@Rh
w:gemäß	IHbMHG
w:genannten	>ZPHDU
w:general	8GJJcI
w:generat	KJAF;i
w:gennaio	]R<G>I
w:gentile	BEOJBb
w:genügt	8I2cY@
w:geplaatst	==XB9a
w:gepland	FYEJ_@
w:geschlossen	0DZ@MS
w:geschorst	[@V<;K
w:geschrieben	=J?KFi
w:gesendet	HH>G=j
w:gesloten	9?>D%~
w:gesperrt	FF;F8m
w:gestione	FI8a>Y
w:get	J:;4Ub
w:getekend	>@[I;P
w:gets	sFZ;F1
w:gett	G?PG_F
w:gewesen	/84C:x
w:gewohnt	?fKKC@
w:gewoon	JaeBG7
w:gewähren	cMMNM:
w:gezin	KMaJ4L
w:geöffnet	BLCI?c
w:gibt	QF2?Ma
w:gift	:S&86w
w:gigoptix	ENCNLf
w:gilt	J:dR#L
w:ging	9=AK@m
w:giorni	IOZN-S
w:giorno	Y<TJIJ
w:giovedì	O>4OWP
w:girl	KKGN>a
w:giro	N:EMFZ
w:gita	NB0>TY
w:giulia	@J=HXZ
w:give	a7[[F;
w:given	R@RM7T
w:giving	0WQWRM
w:già	V2OA#b
w:glas	;GYE4R
w:gli	S>R9-V
w:gmbh	@LBNJg
w:goed	DAO97g
w:goede	DJA[<W
w:goes	Q_>@VI
w:going	X6NC5T
w:gold	6<SA4^
w:golf	aITWN=
w:gone	#=c8ZK
w:good	RBiC=>
w:goodbye	2GgJ=H
w:got	ES]9aI
w:graag	k?IFZ"
w:grab	SI4C2c
w:grace	uA-a4.
w:gracia	S69_:R
w:grade	>K4Eaa
w:grain	>H7F2t
w:grande	?C7IcJ
w:grant	<7b?)V
w:grateful	iKFI6@
w:grati	"73,N~
w:gratuit	AG5_VD
w:gratuita	1A14Uj
w:gratuite	3EL3YR
w:gratuito	7E3;cN
w:grazie	XC=X1Y
w:great	bL?L:H
w:green	+Cd8PK
w:gros	/E7I@t
w:grote	AEZ@HZ
w:ground	_[3?EG
w:group	/HCG;u
w:gru	C?<A9m
w:grund	?C?N@i
w:grundsteuer	e<=HBE
w:grupo	<B7WK[
w:gst	<UDY<^
w:guarante	4FjE8<
w:guarantee	3EbG?L
w:guest	@CX?TN
w:guichet	aIFTFG
w:guthaben	4BWD@b
w:gutschrift	R@:GBa
w:gwen	AI;>Yi
w:gym	>ZeIA?
w:générale	>D<CUT
w:gültig	9D[?5W
w:gültigkeit	FFiFA9
w:h	?7MBiG
w:ha	F0<K%~
w:haar	?>aFd:
w:habe	WC8E=Y
w:haben	B<E?7p
w:habitation	AIbECI
w:habrá	H?<G7o
w:había	?JYEIS
w:hace	J[H:6Z
w:hacerlo	:CQa5R
w:had	*P?SIo
w:haftpflichtversicherung	aKFMKD
w:haggi	FLHILc
w:hai	aIWECC
w:halen	:i;F^7
w:half	mF)CZF
w:hall	>?H<fO
w:halt	5@EEY[
w:halten	=EA9_O
w:halv	ZaQIC@
w:halve	;C^I:P
w:hamburg	GJ<L;n
w:hamper	7^@NDb
w:hand	Y:@WMO
w:handl	@IaNCE
w:hang	KI?EZR
w:hanno	-Ga@.^
w:happen	mU(;1K
w:happy	Yb1I3R
w:harbour	R6TT,X
w:hard	3I/q2R
w:harold	CKBKAg
w:has	IAL@Bg
w:hasn't	bF0U-R
w:hast	G]aHF?
w:hasta	T/TZJE
w:hat	@EK3<p
w:hate	[H_ML:
w:haus	@KTK]G
w:have	X>FQVK
w:having	YI3CaG
w:hay	>=VLbB
w:haya	^FGZ=C
w:hdfc	DLKNIb
w:he	N?<5dN
w:he's	bC0CVF
w:head	SAAD5b
w:health	)VC<hQ
w:hear	@>OM]P
w:heard	DEKC:b
w:heat	TCYC2I
w:heb	9@:FSb
w:hebt	/RM;XS
w:hecho	P@=F9d
w:hedge	7I9?Yc
w:heeft	V,RN'W
w:heer	CFTI@T
w:held	V=4COZ
w:hele	>C:CKh
w:helft	[GCF@N
w:helften	gCINF<
w:hello	LB^@7N
w:help	]<XD7D
w:hem	/;19__
w:hemo	UB>GbE
w:henrike	MMANLc
w:her	a:@IBV
w:here	V?X:@S
w:here's	RY@KBN
w:hereby	VG^CM@
w:herinner	3>OH9o
w:herr	8C@?_a
w:herrn	<BIFJe
w:heuer	W@a[9@
w:heur	>H=_SG
w:heure	CJbEg/
w:hi	XIN;LN
w:hier	^BJV-L
w:hierbij	aCSLAH
w:hiermit	ZHQ;cA
w:hierover	BCBJAg
w:high	DKTJ;a
w:hij	2O5?Pd
w:hill	7J=LDn
w:him	>@6>Ug
w:hip	=M?MCj
w:hire	PPa=:F
w:his	N>HSFW
w:history	1>7JZa
w:ho	E=eOT?
w:hoeft	:SM.Ff
w:hoekstra	<IJNLj
w:hof	<GV>:^
w:hogar	8DDIBj
w:hoja	;=7@^U
w:hola	BESF@W
w:hold	SJc0QB
w:holen	AZY=a8
w:holiday	X>IA-X
w:home	B?<?Yb
w:honing	HIEMBc
w:honour	LFaD;F
w:hope	IA0A3m
w:hora	.?c;c;
w:horario	8M7[9e
w:hospice	Y=<GaC
w:hospital	Z=aBLD
w:hospitalisation	LNCONb
w:host	=>dG7H
w:hot	8FRE=]
w:hotel	e7+CNK
w:houden	QUb;0F
w:houdt	U<g89M
w:hour	,FFNUi
w:house	P>T<cA
w:household	;MPL9a
w:how	UhGQ]4
w:hoy	DI?NHb
w:hp	KK=LMd
w:hr	:GIFaQ
w:hrs	A=XC[J
w:hs	8DYaa9
w:htm	ILCGIa
w:hugo	IJ?Q?_
w:huidige	DGg?:E
w:hull	CKBJCc
w:hulp	AL_I;L
w:hundr	)EKK;o
w:hurry	]ECF<V
w:hut	THNGd<
w:huur	IIPA3a
w:huurovereenkomst	GGRK@W
w:hygienist	9GZKVI
w:höhe	KZ<V=S
w:i	MOa>7V
w:i'd	nG?VJ2
w:i'll	[?#R"a
w:i'm	U>"E"p
w:i've	OCAW+_
w:iban	3O:B]Z
w:ice	<HIHCg
w:ich	fL7L9Q
w:id	):ZA^N
w:iets	@a8KBW
w:if	TGFMeB
w:ignore	7E/D2v
w:igual	ZYOf7,
w:ihn	S[W6KD
w:ihnen	CBCCOe
w:ihr	3@g9NT
w:ihrem	La<?KJ
w:ihren	N;VWOH
w:ihrer	K[YKS@
w:ii	_U.F6L
w:iii	oM@J=2
w:ik	c4H3a<
w:ill	>MHGXa
w:im	LBZ?SM
w:immer	_I^>:>
w:importe	Z//:TV
w:importo	Ki7B=C
w:impos	6H>K@l
w:inc	AHFKEj
w:incasso	@U5?OX
w:inception	YK8HE^
w:inclu	^EDa@G
w:include	=K<L?m
w:incluido	AZCC<Z
w:inclusive	SGWa4:
w:income	=COCdU
w:increase	AE?LIg
w:index	=@MK[Q
w:info	<A^G[?
w:informamo	G5_=XN
w:information	7[QA-S
w:infraction	IJAJBf
w:ingang	UF=C9b
w:ingangsdatum	FCDJBh
w:ingresar	uCA>90
w:ingresaremo	+?LEEw
w:ingrese	WFCJ?S
w:ingreso	L29B<d
w:inicia	A=[JBO
w:inicio	Q@9CSa
w:initial	XLaLL=
w:inizio	DF?G:o
w:inkl	@_UH>H
w:inleveren	6Da4f-
w:innerhalb	Y@QTBJ
w:inscription	4?N@cD
w:inspect	/CYC0a
w:inspection	*5^:LP
w:install	79:F@q
w:installation	8H6D2u
w:installment	J2YKE[
w:instalment	gS4G?E
w:instead	PN"JX^
w:instruct	kM?I@7
w:instruction	3HWj;>
w:insur	FDbB9F
w:insurance	?8i9=P
w:insurer	4dP:3[
w:interac	67FNMn
w:interdit	LOHOHa
w:interest	_BVB-K
w:international	JLXK4Y
w:internet	B9O8[V
w:intero	aHDaI;
w:interruption	GGaDGJ
w:interview	=G.DV_
w:into	C6LU<g
w:introductory	0EiJBC
w:inv	9GEJFq
w:invece	PANa0X
w:inventaire	KHBK?f
w:inventario	/A/BYd
w:inviare	>WHAj5
w:inviato	DERI8a
w:invierno	@N9I<k
w:invit	>LJLDb
w:invitation	4E6?Iu
w:invitiamo	hLHGF9
w:invoic	ZL=J?P
w:invoice	aB5I@]
w:inès	GLINLa
w:io	S>::KZ
w:ip	BHINLc
w:ipc	EE@EGe
w:iscritto	X:aLP7
w:iscrizioni	<I9BUY
w:isn't	T=aL/J
w:iss	>KUL@S
w:issu	2FOE4t
w:issue	MFDC>c
w:ist	I2]<]M
w:it	bEaFJ<
w:it'll	.iLBPQ
w:it's	INaAVB
w:item	3=GFeR
w:itemiz	GOJN@a
w:iterra	GNEMLd
w:its	KHa=)S
w:itself	[V8J2V
w:iv	c?CJ>C
w:iva	1pI63D
w:j	,ASG;o
w:j'ai	?ANI_I
w:ja	aZZ8)J
w:jaar	+G^T;S
w:jaarlijkse	>7WB=_
w:jaarnota	GI=KEf
w:jab	;EFEX[
w:jahr	RMS[2G
w:jahre	1=cQ/O
w:jahren	EIAJBf
w:jahresabo	D]fCF6
w:jahresbeitrag	Ob<SA:
w:jahreshauptversammlung	?B6BaO
w:jahresrechnung	EMBMFa
w:jan	OAEI>[
w:januar	Cb[C=E
w:januari	cRBHEH
w:january	J9>HI_
w:janvier	a_5E<J
w:je	WROI<Q
w:jetzt	=XZ65U
w:jeudi	SA8D[N
w:jeweil	IYPU2N
w:jij	KC3VS]
w:jo	8BOJ3g
w:joan	OI@KYO
w:job	-ERA;q
w:john	:MAMJl
w:join	CTE?(j
w:joint	c>N9P@
w:jonna	^KYMK@
w:joseph	@MCKVY
w:jour	P<JNWL
w:journey	?J]IHQ
w:jouw	XM>X?M
w:jr	>EAKCk
w:judg	BMDNDf
w:judge	VL=HAR
w:judgment	;LGJXc
w:juev	=A<D^S
w:jullie	;>c1SP
w:jun	iA7F;@
w:junior	]C8H<P
w:junta	C4GA_V
w:jury	<HUHaH
w:jusqu'au	E?RXEO
w:just	9RcSVC
w:justice	?GCE@e
w:juzgado	hC=CT6
w:jährlich	CS_=GF
w:k	=0[@,f
w:kaart	FBdVY.
w:kalender	=H>J;l
w:kamer	=HbH:H
w:kamp	GMALCg
w:kan	G8Aa^<
w:kann	4EM0^Y
w:kantoor	O?IIOW
w:kanzlei	;I7a=Z
w:karim	[M=NFX
w:karte	=PMMD[
w:kassa	[FNDS>
w:kasse	9C?IDk
w:kassel	BFAH;k
w:kassenzeichen	NAHI?X
w:katja	CJFNm4
w:kaufdatum	AI:MDn
w:kaution	Q?<DAY
w:keep	kIZ,F9
w:keer	^_5<CH
w:kehrung	?DCM:i
w:kein	Y:1a2W
w:keine	0>KRIa
w:kennzeichen	IM?NGe
w:kept	PF:@]U
w:kes	lD@NB6
w:kestrel	KK:JQa
w:kettle	PI2LaT
w:key	W5U9a;
w:keys	4>m6VF
w:kg	Q>5D9c
w:kick	[=?K?W
w:kids	B>@I2n
w:kilo	CKBMDf
w:kinderen	9EBHJj
w:kindly	RON7^F
w:kit	^D6@QR
w:kita	;SGJGa
w:kitchen	P?S9VI
w:kl	ZG;J7W
w:klaar	6Y/VJ]
w:klasse	.D7J^a
w:klassen	=I;?[V
w:klein	8=aJSL
w:kleine	EKeAl,
w:klick	1IUYOK
w:km	>><@Nc
w:knee	2FK^3]
w:knock	[CTG8K
w:know	:DQUd9
w:known	7EXJGT
w:kom	[A=>RI
w:komen	B:U+U^
w:kommt	=?=NaS
w:komt	X2B5h@
w:konto	aZ5B6J
w:kontoauszug	?FDLGl
w:kontonummer	ELINJa
w:kontostand	4B;J:v
w:kontrolle	7A5BdJ
w:kopie	?L?HWa
w:kort	OC48YY
w:kosten	SDYG9R
w:kostenlo	WH:YPI
w:kostet	ZG6@Hc
w:kowalchuk	>HaKHE
w:kr	q0.9(9
w:kraftfahrtversicherung	DJJLGf
w:krankenkasse	7fCL[;
w:kreeg	8K8C@n
w:krijgt	*U-5"~
w:krokusvakantie	NODNEd
w:ksh	hB7J1F
w:kuchenspenden	DKHLbB
w:kun	NFKCg4
w:kundennummer	@IFMEk
w:kunnen	-DaSZ<
w:kunt	G?KLI]
w:kw	;ALLMi
w:kwh	?7aF7Z
w:kx	?HEMDf
w:können	L<UVOB
w:kündbar	6<Nl0&
w:kündigen	Q?[d*2
w:kündigung	4CKq@:
w:kündigungsfrist	EH<gDA
w:kündigungstermin	AEQ_?;
w:kč	a65>/H
w:l'abbonamento	I^ST5D
w:l'accueil	JJT[9O
w:l'addebito	<UMG;Y
w:l'agence	BB9TaF
w:l'amende	RK@64a
w:l'anno	,W8cUL
w:l'année	a>SH0J
w:l'article	=JObG<
w:l'assemblea	EHDIaF
w:l'eau	EJ@D3p
w:l'envoi	>KBZGW
w:l'importo	YRB=<T
w:l'indice	CE;KDk
w:l'iscrizione	SI]OT;
w:l'ordre	PF_8a4
w:l'ufficio	UB[U7P
w:l'ultima	4[aC:A
w:l'échéance	Z>g=G8
w:l'état	IJ8GZa
w:l'étude	da:F4>
w:laat	-7VXVA
w:laatst	4@5a3d
w:laatste	HG[_8H
w:label	B@ILfA
w:labour	3D^D4S
w:ladi	aKeNC:
w:lads	[JWK<F
w:lady	UKTE>N
w:lake	@LCL?f
w:lamb	]I9K<R
w:lamp	7J:KWa
w:lampada	=C^Y:P
w:land	=>=@dQ
w:landlord	a=D=.S
w:lane	OEOF0^
w:lang	A>2]8i
w:lange	8LoJ=:
w:lantern	9I:A9m
w:laps	1<a<4U
w:lapse	0A]F?O
w:larkmobile	EB?JCp
w:las	9:HQaP
w:lastschrift	(l8?=J
w:late	dJ8?-T
w:later	c@PRX3
w:latest	eAGQBD
w:laufend	;EaGDI
w:laufende	@Eg61F
w:laufzeit	<?YJ9T
w:launch	=C6Jb[
w:lausanne	IKELGc
w:laut	8ERZ8b
w:lave	;IEB;f
w:lavori	3BUA)i
w:lavoro	:CWD3_
w:lawyer	SK8CWW
w:lbs	HLELDa
w:le	DINFMb
w:leaflet	JM:LIh
w:league	4IZI?_
w:leak	KGN@>a
w:learn	CL5I^O
w:lease	;EbSDF
w:leaseholder	_HEL^=
w:least	KES>FV
w:leav	RK:TGY
w:leave	O]>gT4
w:lector	BK<LFi
w:lectura	59<BFl
w:lecture	DKDIcC
w:leden	EJ5U9c
w:ledger	[I>KEK
w:leed	<I2GR]
w:left	=Fm>EE
w:legal	ZJ]K?A
w:lei	,JWLWN
w:leistung	6CWI?a
w:lemon	LNLOBb
w:lena	@?YG;c
w:lens	<GhE7L
w:lent	=M;L>n
w:les	TT#6X[
w:lessen	=IEL=k
w:lesson	87@Y^W
w:let	OB^Hd+
w:let's	iGACQ.
w:lets	NJkK@7
w:lett	8LJI]P
w:letter	B@<PJh
w:lettre	3ANv<.
w:lettura	4B5=aT
w:letzte	Lb&RQM
w:letzter	LCNa%M
w:leur	XD6@1g
w:level	<FYLTM
w:lever	;G8FRZ
w:levi	WKZLG@
w:levy	p?/F;@
w:ley	AC3BQh
w:li	P?<;QZ
w:liability	?JcFUA
w:liable	NM8KDa
w:libre	DC^H:Y
w:libro	:B8E[]
w:licence	I=mC0C
w:licens	9;K9Fb
w:license	=MaMMY
w:lid	?HQa>N
w:lidmaatschap	E?FX<^
w:lieber	DKLa=N
w:liefst	ZJ>;e4
w:lien	^AKF<K
w:lieu	ER:<P[
w:life	K@NAbF
w:lift	QTBB4a
w:light	LU1G9f
w:ligne	VQ1WNP
w:ligplaat	TKlKH0
w:ligt	4=0Z[R
w:like	[=NK^=
w:limit	W@LC4R
w:limite	W8[Y;?
w:limpieza	QE=?WT
w:lindqvist	JGhLB;
w:line	A<d5%V
w:linea	8BZG5U
w:linie	?ICJ<l
w:link	<=E7da
w:liquidación	FK@NFh
w:lisbon	A>CCi9
w:list	==UQLU
w:lista	V<aQ2@
w:liste	>LaSM:
w:listen	?L:][@
w:listino	:A=IAj
w:litr	6IDK2v
w:live	R?JA']
w:livraison	AKAJ7n
w:livré	BI>K?l
w:llamar	DI9LDb
w:llc	?JTKIS
w:llega	<CZD7]
w:llegada	IKGNaC
w:lo	=HeQEI
w:load	GO?BL_
w:loan	i<HBNB
w:locataire	>JALFf
w:location	a9eU@5
w:locazione	>E_JAJ
w:lock	:GkL^4
w:locker	?D_7OO
w:loculo	?GdC:H
w:lodg	?3DBcZ
w:log	IL>LZU
w:logement	:JAaDa
w:loi	GGBKFg
w:london	9@9Jp0
w:long	MTWUX;
w:longer	H@w-C:
w:look	;DL9W^
w:loopt	FHgD*F
w:looptijd	9Bh@1F
w:lopende	>CaF@F
w:lorry	TFPL9S
w:los	UQ;AMZ
w:lose	HJ]I9J
w:loss	WIHJ>S
w:lost	@:v7">
w:lot	XA*F@d
w:love	]G;CRO
w:lovely	;K<Lm@
w:low	6KHKTa
w:lower	GATB5Z
w:loyer	TO(@@e
w:lsv	7jBJH8
w:ltd	CI4MBq
w:luca	LFBE@d
w:ludlow	JL:LFg
w:lugano	:I5HM_
w:lui	^@a=R4
w:lump	M6;J>d
w:luna	FGbJGA
w:lunch	1?>HGt
w:lundi	>F9[2j
w:lune	;AEA_N
w:lunedì	SF;A<g
w:luz	<FaLFV
w:lyon	GJDMFf
w:là	dB@[a2
w:längsten	ZBW=6T
w:läuft	5<pM0?
w:lì	>AF?YZ
w:límite	X;RX<F
w:línea	b:FK-T
w:m	:>ZKXN
w:ma	G9DOTV
w:maak	sB6?H0
w:maakt	i?9E7J
w:maand	*Sr2/F
w:maandag	=B5ZL[
w:maanden	*Dq4<G
w:maar	NVO<HU
w:maart	;DUF:a
w:machine	4DL>Je
w:macht	cB:UX7
w:machtig	=:;8lB
w:madame	TA0Y_R
w:made	E?:<Ql
w:madrid	UC0C7k
w:maestra	RI8Bg4
w:mag	K=QA)d
w:mahnung	?DAKAh
w:mailbox	Z@aD>?
w:mailtje	BJQ[Q>
w:main	8@Pa-W
w:maintain	aCGOL@
w:maintenance	O?PDBW
w:mairie	_E:C6a
w:mais	;FQNB_
w:maison	9E;D:s
w:make	nLE2P<
w:maken	K;@=WY
w:mal	/cGX9K
w:male	CC;GDe
w:malgré	:GDLEl
w:man	TBO<JS
w:manage	aG>VZ>
w:management	U;2@IX
w:manager	6:@<Di
w:mancanza	5GdA:J
w:mandamo	5E;Y8i
w:mandat	5dO9HH
w:mandate	Pb>GNM
w:mano	9HaBc7
w:manque	YE=Ha>
w:mantenimiento	KHBJBd
w:manufacture	bOPOP?
w:manufacturer's	EM<LJg
w:manutenzione	DH=I*v
w:many	?LDCcJ
w:mar	SB8G9[
w:march	RCXJa?
w:marché	DK:J?l
w:mardi	R7/?dE
w:margaret	I=cEPG
w:marina	8FSM@Z
w:mark	IFIX4[
w:market	RDVG;Q
w:marri	8=2D5p
w:marriage	ENHOLb
w:mars	SBT@TK
w:mart	Q:<9ZO
w:martedì	W>T@a>
w:marzo	aPg=<;
w:mastercard	aI5CHD
w:mat	9CdC2Q
w:mate	a?V<CC
w:material	WF:B=X
w:maternity	<GPMJd
w:math	8BGG]N
w:matrícula	iAR37I
w:matter	iK9I<B
w:mattina	>A8EfA
w:mattres	7LLI9e
w:matur	K>dA4G
w:maturity	@;r<K1
w:maureen	WLXGQ?
w:max	8>>FWk
w:may	SB=ML^
w:mayor	5DRA_K
w:me	p:HP6E
w:meal	]MQ>YA
w:mean	iJd<N(
w:meant	QNZ??T
w:medical	.CC@ja
w:medien	:>=K^Y
w:mediodía	CFK]f2
w:mee	V6OHUF
w:meer	=2FaCZ
w:meet	N@2FVX
w:mehr	A?PX,c
w:mei	Aa[LJ=
w:meine	aHREA>
w:melden	3E=-hV
w:member	XP=NGU
w:membership	F@b_.G
w:membresía	>VOF?Q
w:men	BIAL>j
w:mend	8H^E:Q
w:meno	EPB^6X
w:mensa	Oa:DKI
w:mensual	6]ZB?E
w:mensualité	KW>B=Q
w:menu	0;3aJn
w:merci	d>=G]9
w:mercoledì	M>6QZM
w:mercredi	;CKGaO
w:meridian	^B_JI<
w:mese	"TaMGO
w:mesi	+FcKAO
w:message	5K9e8X
w:messe	@K9I1x
w:messr	;NXNKU
w:meter	G@>EPg
w:meterstand	CFDEUc
w:mettre	ZI9h4>
w:mevrouw	@FYa8C
w:mezzo	=KQRB^
w:mi	cD,TIK
w:mid	IO8NGl
w:midi	a=,^KD
w:midnight	UA[C4M
w:mietbeginn	T?4CBf
w:miete	[TM:0E
w:mietvertrag	EKiGA5
w:mijn	C=N]=^
w:mile	5>MI<c
w:milk	E;?CFi
w:mill	QCKF;a
w:min	J8TG;a
w:mindestlaufzeit	8Lb;;I
w:mine	:LDJcH
w:mini	BDCMKf
w:minimum	K@g@>H
w:minuit	GUiX:+
w:minut	0D=FDq
w:minute	<LBGQ[
w:mir	o?5NF/
w:mis	<HLDYU
w:mise	7D;EYh
w:misma	6^S@TJ
w:mismo	MBeM8:
w:miss	p:,BMC
w:misschien	<JDHDg
w:mit	BSR@[L
w:mitad	Z]<F;G
w:mitgli	AGeI<D
w:mitgliedschaft	MFQM>V
w:mittag	DLEe;B
w:mittwoch	Z@4Q_@
w:miércol	<B5Rh?
w:mlk	9MEM=m
w:mm	AL<HAj
w:mme	U;UT-P
w:mo	C:6YL[
w:mobile	Q9O>3[
w:mobilfunkvertrag	JNfPH<
w:mode	=_BIDV
w:modulo	7H9M_J
w:moet	W2>RQL
w:moeten	?XKPGV
w:mogen	SH3GXW
w:moi	UJ6Y;]
w:moin	=Fc9;R
w:mois	"^nE?A
w:mon	T:HT]C
w:monat	^PCU;J
w:monate	-Qg[7@
w:monaten	9GX9D_
w:monatlich	=N^?FN
w:monday	SE,BLc
w:money	w:CD0B
w:moneylink	?JNNOa
w:monitor	_G^G;?
w:montag	AH>ZG[
w:montanari	=GIMGi
w:montant	^j3649
w:monteur	;C<DgB
w:month	XWUYA=
w:month's	^;?85_
w:monthly	cCN;/K
w:montréal	EL>N@m
w:moor	JHIG>_
w:more	FHOD>a
w:morn	W:5APT
w:morning	[L@N@O
w:mortgage	U7a=,M
w:most	7GKEUa
w:mot	/?lVDA
w:motivo	KGCa:]
w:motor	-BVA8X
w:moulin	JMAMDe
w:move	.=WHRY
w:moved	=8>?Sj
w:mr	]:3<E^
w:mri	GJBN:m
w:mrs	F;>@Jj
w:ms	9;B?Eo
w:much	1EVCaT
w:mulhearne	AE=LFn
w:multa	DAU@WU
w:mum	YJ;>:X
w:museum	3FIDJe
w:music	KMO]S>
w:muss	W:R]R7
w:must	WB_IL@
w:mustermann	<>EIKj
w:mutuelle	Y<QIGN
w:muy	c3TY4:
w:my	c=;S6U
w:más	_I:TL@
w:máximo	Z:WaA4
w:même	dSaDa)
w:möchte	;IUTJP
w:möchten	FEMaL3
w:möglich	6=HR]Q
w:müssen	:YLWDS
w:n	T^NB?I
w:n'a	=J^GGQ
w:n'avez	Fk6X<>
w:n'est	a:];CE
w:na	B3[aQE
w:naam	dJVEX5
w:naar	[.<>TY
w:nach	KKN5@]
w:nacht	@@6D[X
w:nachzahlung	b:FLKK
w:nacimiento	KLIMKa
w:nada	EfU[)7
w:nadie	eFDK@G
w:name	@>b7fA
w:named	aGVG.O
w:namely	dMLNG?
w:namen	kF:><;
w:namur	DG;LEm
w:napoli	9B=J<l
w:nata	FFBIAh
w:national	VL<LEa
w:nationality	KNENLa
w:nato	FGFLAh
w:natural	AKgG:B
w:nature	BJFLHf
w:nd	SX4CWI
w:near	>K16ab
w:nearly	?I^MJM
w:needful	FNdND8
w:needn't	6K9G>n
w:neem	5D<GeG
w:neemt	<IJBMa
w:neft	<KHMFj
w:nehmen	@AAA[U
w:neige	;EgD=C
w:neighbour	:I;G9p
w:nel	]=OCPG
w:nella	<C:A^U
w:net	_N/@7J
w:nets	UH4J9X
w:netto	_L8>8K
w:neu	?QM>9a
w:neue	H5]?:]
w:neuen	=d^O=9
w:neuer	JaBJ;U
w:never	Z@;F;X
w:new	:WTA8a
w:news	XJPF9N
w:ni	6@YV2V
w:nicht	<FQ]EU
w:niemand	@KDMAg
w:niente	LCLb9O
w:niet	T<A_;X
w:nieuw	5N?A1n
w:nieuwe	AhBXT<
w:nieuwjaarsborrel	GG:Wf9
w:night	<<D>cS
w:niks	R9T51e
w:nil	)FTG;u
w:nine	>CCEOd
w:nitrom	KOGOEa
w:niño	9JLFZU
w:no	C?D]H_
w:noch	Y:W1PP
w:noche	9L>W<f
w:noi	8^BY;Z
w:noleggio	CVfFG:
w:nom	V?>BYQ
w:nome	aG:@UO
w:nominat	9EGMDk
w:nomination	0H49iE
w:non	J8Vp/G
w:none	=>_@6M
w:nonostante	@GEKEh
w:noon	?@KJaO
w:normal	B^^??N
w:normally	:L7H;k
w:northbound	;I@MCn
w:nos	#IaK7a
w:nosotro	'BUSL_
w:nostra	=?>BXW
w:nostri	HJUJ@X
w:not	N;UV>T
w:nota	2Y9E8h
w:notadatum	GLBOJg
w:notdienst	;GMHBa
w:note	GHCS8d
w:noth	-RL?Ap
w:notic	>G_K<V
w:notice	:BEqMN
w:notificato	CD>FR_
w:notre	I8Y=@^
w:notwithstand	GOFONb
w:nous	XGK[W:
w:nouveau	EZLD2[
w:nouvell	:>>[9c
w:nouvelle	>CN9Oa
w:nov	>I@NLm
w:november	7>;KEs
w:novembre	G;9BXf
w:noviembre	>BCJJh
w:now	a?IA3W
w:nr	2>]G8_
w:nu	O>RC;X
w:nuestra	]@3=UO
w:nuestro	9CiZA:
w:nueve	LNUW>V
w:nuevo	,8^0]L
w:nulla	7XTHVT
w:number	S9M;[M
w:numero	R7Z6KN
w:nummer	=GO:N]
w:numéro	4RhS5=
w:nun	BJ@><l
w:nuova	59g7.W
w:nuovo	LF6V0j
w:nur	>>M]<^
w:nurse	:KDA=l
w:nursery	^CbIA9
w:nutzungsrecht	FHcGHA
w:ny	dBMNLA
w:nº	FLHNLa
w:nächste	>CXEQQ
w:nächsten	W_K]@2
w:nächster	8W@YVI
w:nämlich	aKdEA/
w:née	IJELGg
w:o	lFCnC.
w:o'clock	WF=G9V
w:obermoser	Ma6A6M
w:objection	'G07~2
w:objet	SC<;;c
w:oblig	WMHH9U
w:obra	1CJ?Al
w:observ	FOIOHb
w:oct	AJHOKg
w:oder	gA)]M8
w:oduya	EN>J^a
w:off	IOUa8M
w:offen	h8;D6M
w:offence	>B/E;q
w:offer	;DA8Uk
w:offert	G?>9Ic
w:offerta	H^UH@H
w:offerte	;>7DXd
w:offic	CNFNIa
w:office	U>=Q[N
w:officer	0HHBcd
w:offre	C@:D9l
w:oficina	MC0OYX
w:og	HHELIa
w:oggetto	37NHVX
w:ogni	49;GEn
w:ohne	c=S<HL
w:oil	QC8JQY
w:ok	@@CIBh
w:old	8=M<Af
w:oltre	eAFR>C
w:om	<1<]o;
w:once	[NaR?<
w:ondank	?KJNMe
w:one	aESKJD
w:one's	0?U?L]
w:ones	AY7?Sa
w:online	]E1NZM
w:onlinebank	>KTPW>
w:only	?GZF_I
w:ons	F:LQMX
w:ont	AILE8g
w:ontslag	HM?^@O
w:ontvangen	G.F?Ij
w:onze	[7:'Fa
w:ook	(.aEAf
w:open	]?CCOS
w:operation	YB8GJX
w:opgehaald	8::C7s
w:opgemaakt	8>9H:s
w:ophalen	FK?;YW
w:opname	ILDNCc
w:opposer	CI8c>S
w:opt	5;2Ze<
w:optician	JNaMAK
w:option	QJ6UKZ
w:opvang	:@QHE]
w:opzegg	=ENf6H
w:opzeggen	9ARp&(
w:opzegt	@JZ^F?
w:opzegtermijn	IKcAD?
w:opération	IFKKIa
w:or	bAGbJ<
w:ora	CFUL=a
w:orario	CH;I5q
w:orchard	LI<J;e
w:order	PYB6FW
w:ordinaria	TU0Di<
w:ordinarie	j>GLL9
w:ordinary	3DML?d
w:ordine	AEDIEh
w:ore	%3GSx8
w:original	-BAFMp
w:originally	3>HLHm
w:ort	=<:??o
w:other	g;ZIB=
w:otherwise	YZV^C-
w:otra	V^NBV>
w:otro	LKZaN9
w:ottobre	<<BLGk
w:ou	kHY]I"
w:oud	II>IQa
w:oude	@FS<8e
w:ouder	9I@F^L
w:our	O?<B@t
w:ours	PHLC9Z
w:outage	GK;M<g
w:outside	XDG>LT
w:outstand	UB/FaM
w:ouvert	CGPF<^
w:ouverte	aB=LFI
w:ouverture	DB9J7m
w:over	LOX;ER
w:overdraft	5?aHCV
w:overdue	Q9:H6b
w:overeenkomst	ABfF>C
w:overgemaakt	Y;=G@U
w:overleaf	UM<FQU
w:overmaken	s?DE24
w:overpaid	TL=NEU
w:overpayment	A_?M;X
w:overtime	1E9Cad
w:overzicht	J7GLKj
w:owe	a?5D2T
w:owed	Z:6D3V
w:owing	Z<9GaE
w:own	CFEBLb
w:owner	]7N@QJ
w:p	;U8>^Z
w:pa	ELBLKd
w:pack	FCC@Sa
w:package	RAkN;7
w:paga	Rg;)Y>
w:pagabile	e?1N7E
w:pagada	+9TEAn
w:pagado	I3P@<a
w:pagamenti	QFbG5I
w:pagamento	N]082R
w:pagar	bTP,/A
w:pagare	rA>S14
w:pagará	YH9a>D
w:pagata	=;FA>o
w:pagato	G6N;2e
w:page	F:LEWY
w:paghi	bK=R6L
w:pago	PV6?9Z
w:pagopa	j@A?9A
w:pague	p>6=@=
w:paid	VBIF<d
w:paiement	QY;?>U
w:paint	EE2<a^
w:painter	7J6LSd
w:pair	8G9I>p
w:paket	?H[J<V
w:palestra	>T:@4l
w:pan	aM=I@a
w:pancak	JLDM=j
w:panel	KQKb(N
w:panne	FL>GBg
w:panto	EE?K6h
w:papel	aKFCZ>
w:paper	E=[3TK
w:papier	3SRD8b
w:par	;ZEa?T
w:para	[(AeV>
w:parade	=H8J<m
w:paragraph	?JUQ]L
w:paramaribo	XD7JXL
w:parcel	DD,DIj
w:parcela	OEHV:V
w:parent	Y@9FaJ
w:pari	OXLJ9N
w:park	EABDhP
w:parkeervergunn	J[kHG3
w:parkeren	AK@WBa
w:part	X?KN>R
w:parte	Gga>'?
w:partenza	8@;JfI
w:parti	HBNJ3b
w:partie	@G4C;o
w:partir	DEKT8b
w:partire	BHX@GX
w:partito	:JaHAV
w:partner	JK;J@c
w:party	MEO=KW
w:parvenir	^@?MVB
w:parvenu	/GELGq
w:parvenue	;GFZFZ
w:pasa	Qa09KS
w:pasado	[?KAZG
w:pasaremo	'nLP:@
w:paso	EEWT8a
w:pass	34vN&E
w:passa	VU/?^F
w:passage	@IBMBm
w:passano	HIUG5d
w:passe	Ia.BWN
w:passer	oF7?6E
w:passera	5>/CjI
w:passerà	A8KIbD
w:passez	cM;>^*
w:passport	H=@=cX
w:passé	CIU9D[
w:past	^=kB15
w:patente	DB_G7F
w:path	CI=MbL
w:patient	I@C@Ma
w:patio	;E9GTg
w:patiënt	IMGOJd
w:paul	>K@KEj
w:pay	qI5E?M
w:payable	aH;CBR
w:payer	[]HC,G
w:payez	hT59BA
w:paying	[=I6OO
w:payment	_W8A=T
w:paynow	UHGK>R
w:paypal	I:_MJO
w:paypoint	qGEMI2
w:payroll	6?>Bcb
w:pays	9[/B6g
w:payé	@UMH>_
w:payée	AEHMIk
w:paz	VD7a7Q
w:peal	ANJN=h
w:pec	<ENb;Q
w:pedido	GKCM;h
w:pedimo	fHD<^6
w:pedir	<E]K4V
w:penalty	]E7AWE
w:pencill	:I;JAk
w:pendient	C^aIF7
w:pendiente	aTGLJA
w:penny	aLXaG6
w:pensez	[AbCc)
w:pension	@O;<Vc
w:pensión	8AFMLl
w:people	/DTTVR
w:perché	PVFV*X
w:perdu	8C_Gb;
w:periode	<CVO>X
w:periodo	S4_E?R
w:permanecerá	AMBIBe
w:permanencia	6AmEA>
w:permanent	KL?K;i
w:permiso	9FfJY<
w:permission	0GhAU<
w:permit	HDbAHE
w:permitimo	MMDNJa
w:permitt	9EGH1p
w:pero	IDXa8G
w:perro	=LHL9e
w:person	J@6@^X
w:persona	;DOUOT
w:personal	5b<G<U
w:pervenire	aLCZ?=
w:período	_?=BCQ
w:peso	:?BJHk
w:pet	a7T;CP
w:petit	;AU<UU
w:petra	kICG?7
w:petrol	SI]L<H
w:peut	?EK^PD
w:peux	kH<B:B
w:phil	6MML]T
w:phone	Y5VUO@
w:photo	9>XAaE
w:photograph	2L7Dr?
w:piano	GZL<OQ
w:pick	)aNQXS
w:pide	;MZ@RR
w:pidió	<fBIGC
w:pie	dI@FW?
w:pieza	2J]ABV
w:pilat	JHHL@e
w:pileta	TE?C?a
w:pin	C<CFVa
w:pipe	9I;JZW
w:piscina	BH9E6p
w:pitch	GCaF=O
w:pizza	=A5AR_
w:pièc	.C_=c<
w:pièce	=M8>hG
w:più	K2Si<I
w:plaat	;a_=1K
w:plac	9?F;W[
w:place	VJa<QC
w:plan	TJaaI7
w:plann	:ZK:TT
w:plant	2G;S5n
w:plate	>@TD8a
w:platz	4YdOD@
w:play	8CaBMM
w:plaza	B3a:'c
w:plazo	W;VOJG
w:pleas	HMFNIe
w:pledg	SJAL=Z
w:pledge	i@6I;@
w:plein	F@Z?=P
w:plek	ZMkG?-
w:plot	L?OZ?R
w:pls	y;8:T"
w:plumber	IKDI<a
w:plus	[B[[C;
w:pm	;>@RdP
w:po	Z@YE8I
w:poder	8I6XdE
w:podremo	=GN:cG
w:podrá	3BZ6^F
w:point	"=@=Gs
w:poli	T8[65N
w:police	1BWCUT
w:policy	8DcRFL
w:polizza	X3RGCS
w:poll	9H:J5q
w:pool	-FW@HZ
w:pop	a[EBR=
w:por	B?U]7[
w:porcelain	FJJOHe
w:porque	>CHM^P
w:port	?GCI5k
w:porta	RGPBa?
w:portal	/?=NnI
w:porti	<L?Ch=
w:portion	_I;I<U
w:porto	b>7>8L
w:portugal	SM>MEZ
w:porté	;bBa?8
w:pos	I>AI=d
w:pose	Z==HYJ
w:possession	6HjC<A
w:possibile	@J6VXZ
w:possible	UV;[:L
w:post	;<;JXh
w:postal	8Y]AXC
w:postale	;D?DbN
w:poste	6AT]6M
w:poster	:D^C]F
w:postmark	hC5D4F
w:posto	Y6h;JC
w:posé	>CTLH_
w:pot	[D7H4X
w:potato	WJGK<W
w:pottery	EJJI=a
w:pound	XI:?/Z
w:pourriez	UKGJd4
w:pouvez	FDBX]@
w:power	?XgG/B
w:practice	ZBOJ4N
w:praktijk	IH^L[=
w:pranzo	DG@E>h
w:praxi	@N=H?k
w:pre	,aUE_E
w:precio	%-OI%q
w:preferisce	FXRW@@
w:prefiere	DJZZ^2
w:preghiamo	hHAT6C
w:prei	/G92"{
w:preisgarantie	9B]:3Q
w:preleveremo	FgBHE=
w:premie	XW=:;V
w:premier	WXJ<6L
w:premio	CU7?9e
w:premis	/Dp<6?
w:premium	aGN;BJ
w:première	5fJ>2T
w:prend	:QiB8@
w:prepaid	U:XIUH
w:prepar	;E5E>y
w:prepayment	^E7KE_
w:prescription	>Cc>:R
w:present	YMfA<;
w:presenta	@G@GFi
w:presentar	5FS5aN
w:presente	9<=SbS
w:president	9J:J>r
w:presidente	YI9I;]
w:presso	]D6SHN
w:pressure	7D@I:n
w:prestado	BE>E^I
w:presupuesto	=I7KBl
w:prevent	aJ5]6H
w:preventivo	=H=I@m
w:previa	FJBK?d
w:previou	=C,IDy
w:prevista	=FCIMd
w:previsto	0]6BX^
w:prezzo	)XQ/Q^
w:pric	,B.>)~
w:price	AQJ=Ab
w:prij	<RMB(m
w:prima	HZIK@Z
w:primary	ALAM>k
w:prime	Fb3FGQ
w:primer	3cN=4U
w:primera	gQ3BN>
w:primero	9[[D4O
w:primo	7QV=WL
w:principal	ZH.AWO
w:print	O<QH&^
w:printemp	7GGZTR
w:prion	iHADE9
w:prior	WJV>?M
w:pris	;GTC?a
w:prise	@?YG=W
w:private	9J[G9L
w:prix	I<BKJa
w:prize	NB5F1m
w:pro	h4MR4C
w:proceeding	_NaJC>
w:process	1@;K?q
w:prochain	B_T=SD
w:prochaine	bI1HBZ
w:produc	EFDNJd
w:product	.DiX5A
w:prof	>FBJaC
w:professional	^LbNH3
w:profilo	?L9i2C
w:program	XKVF>N
w:programada	E[9H1g
w:programmata	JLDM?e
w:promis	IEMA0a
w:promise	7HcE9Q
w:promo	?FHH8a
w:promoción	BG1IBp
w:promotion	EI9LIj
w:promptly	7KXLRV
w:pronto	<Y<H_W
w:proof	2IT?n7
w:property	Y;T@TG
w:prorroga	IIc>LM
w:prorrogable	>QdHM<
w:prorrogado	EN=_H[
w:prosegue	>TRa=M
w:prossima	DN1@XW
w:prossimo	Pa%8_<
w:prot	GHEOLe
w:protect	5IoC5<
w:protection	;5v>75
w:protokoll	CF@I[N
w:prova	6@a]9B
w:prove	<I=K_L
w:provision	gDI=6D
w:provvedere	_KB@=O
w:prueba	A9T>=[
w:préautorisé	6rCLL2
w:préavi	?FfV:;
w:précédent	EH>L@e
w:prélevé	4uASG*
w:prélevée	KkCGA7
w:prélèvement	ab%DC;
w:présence	??CH]R
w:présent	ZGBYW@
w:présente	<FaHAZ
w:prévenez	9KVRX:
w:prévu	MZ1FUJ
w:prévue	:=?@Kh
w:prêt	>DZFSI
w:prórroga	_@L5?N
w:próxima	O]C=b<
w:próximo	Cd6NQL
w:ps	?DZC:Y
w:pt	FH@a=L
w:pub	@N[L?V
w:public	aRPG8H
w:publicada	ELDL@f
w:publish	=C;C<j
w:publié	MMFNGa
w:pued	KCE[>T
w:puede	X3;Sa@
w:puis	C=ZT<P
w:pulizia	;?3BVc
w:pump	J@GCRY
w:pune	ELAMEg
w:puoi	;G4m8?
w:pupil	MM<J<a
w:purch	9KLNNd
w:purchas	SDHI?a
w:purchase	MNHB/a
w:pursuant	YG_NK>
w:put	WM0HTV
w:può	MA8KfF
w:páguese	r@59;3
w:póliza	S5Y9,Y
w:q	GDJH2e
w:qf	XK<LAR
w:qr	WF9HCa
w:qty	@IJOJc
w:qu'il	[IKSa:
w:qu'on	?HWS8W
w:quai	KMEL?d
w:quale	TI?EZK
w:qualify	aK7A>d
w:quando	fa7=Y.
w:quanto	TE;H=e
w:quarter	_8<A2S
w:quarterly	@>[CaI
w:quatre	WHM?;V
w:quay	6M@ICg
w:queda	8/R3/t
w:quedará	:@iE]9
w:quel	NHh6C?
w:quello	36d2ON
w:queré	>L_];5
w:quest'anno	8IRg69
w:questa	DKAV9[
w:question	/HP=Va
w:questionnaire	:J7Av,
w:questo	GVUA@P
w:questrade	CIKMMa
w:qui	FCNg%O
w:quid	kL=E2A
w:quien	-<4OLk
w:quiere	2DgWE0
w:quimper	KJBD@i
w:quince	EKAMHe
w:quindi	ZKX0.O
w:quoi	PGECcE
w:quot	JE@KBd
w:quota	f83V4L
w:quotation	7L6M?q
w:quote	_=1@4a
w:r	V]G@6L
w:ra	IJDKCc
w:rabi	-4O7iE
w:raccomandata	4HAaWQ
w:race	XE4J4X
w:raffle	3G6FZi
w:rahul	KONM?d
w:railcard	DEkI>7
w:rain	1C4G3w
w:rais	-D<FSr
w:ran	<J.JCr
w:rang	EOJNIc
w:rappel	-=QFR^
w:rata	aa*G1E
w:rate	TJSA>T
w:raten	aHFMW?
w:rather	X9Ye9B
w:rating	VL>KXI
w:ravalement	]DHN@M
w:ravi	OLAI5a
w:rawcliffe	UL;LGa
w:ray	@IXKCY
w:raymond	[>ZFHM
w:rc	=C^GYK
w:rd	^Q2B8N
w:re	S77AJ[
w:reach	K4aLHR
w:read	*<;?al
w:reader	8V[JVF
w:ready	CL&BY]
w:real	Y?:FSN
w:reason	7IVDh@
w:rebate	LE6G9a
w:rec'd	9ACIEl
w:recargo	W9V:9N
w:receipt	H@;AVa
w:receiv	A>9OKl
w:recepción	Y;GPa:
w:reception	XHGV:[
w:receso	:K:MHm
w:recevoir	5Ba=XZ
w:recevon	eH:MB6
w:recevrez	/BCE:s
w:rechnung	WGMF:Y
w:rechnungsdatum	G?BHDd
w:rechnungszeitraum	DJJLGf
w:rechtzeitig	AMa?Z?
w:recibido	5>OLGk
w:recibimo	OD:IYT
w:recibirá	0BWF7g
w:recibo	Oj(P>C
w:reckon	SFKG;U
w:recommandée	HHaZD:
w:recommend	:FaF5J
w:reconduction	3:Sf0I
w:reconduit	1UE^5W
w:reconfirm	<NaIRJ
w:record	E;PDI^
w:recordamo	RASY7L
w:recover	U]^IA:
w:recovery	_J?KDH
w:recuerdo	HI[F_<
w:red	(BZ=O_
w:redeem	DEQ=1a
w:redevance	UCMI@Y
w:redirection	LNcNN?
w:reduc	eHWIBB
w:reducción	pE:A97
w:ref	B@MG@d
w:referencia	aMaLK9
w:referr	=L]FWB
w:refresher	8D]C4X
w:refund	(=18R~
w:refus	a6eJ?8
w:refusée	W2X?:X
w:reg	TI;E2g
w:regalo	<Jk?4L
w:regel	ZE[;X:
w:register	:3F;lT
w:registrar	TF8EGb
w:registration	k5a?(:
w:registro	5CVMWM
w:registry	VH8D]F
w:rego	L=gC6F
w:regolamento	HJPE;c
w:regular	Xg9I0>
w:rehearsal	D@5EW[
w:rein	i>KJK7
w:reiseversicherung	EEU?BR
w:rejeté	:7BLKp
w:reken	Ta>6+S
w:relative	II:FJh
w:releas	C?'G3o
w:release	I@7F9e
w:relevé	462=Vk
w:relief	CLcL?C
w:remain	mGYK35
w:remainder	kD;N=?
w:remboursement	@BBJBj
w:remboursé	<B<@?n
w:remercion	[KEC[9
w:remettre	qE2;0F
w:remi	A@0Z;k
w:remind	TJmTC4
w:reminder	-BF?Hs
w:remise	0=9>Yg
w:remit	]G8F8N
w:remov	4BRCXV
w:remove	8ICAaX
w:ren	;BXHDQ
w:rendez	JH9BNY
w:rendre	S829w%
w:rendu	9ACH<r
w:renew	9Q]m;=
w:renewal	@Kbh,=
w:renouvellement	2[:hC?
w:renovación	&TSb@B
w:renovar	=IN>bD
w:rent	iB7@HK
w:renta	?H?A;k
w:rental	2oZDK<
w:rente	;EZJDT
w:renueva	/[M_9L
w:renvoyer	>K<>fB
w:renvoyez	.GWLaD
w:reopen	,G7G6{
w:repa	MA?KFc
w:repaid	WJ?J@V
w:repair	-BJ=+j
w:repay	dH=C:G
w:repayment	~0+=,3
w:repeat	BJaK>V
w:replac	.CRC1o
w:replace	XEOE7Y
w:replacement	cBER0J
w:reply	@@=FYZ
w:report	<?KBY]
w:reprend	7>ZB7a
w:reprennent	HYDL<Y
w:reprise	EF;CZS
w:request	J8/O[]
w:requir	R8f/O;
w:requirement	6N<MEo
w:reserve	>I8F6n
w:residence	@IaHAN
w:resident	1@VR5W
w:residential	IOCOLd
w:respect	?MZOMS
w:respinto	T5FLJf
w:respond	2I1D9q
w:rest	yCK:P+
w:resta	BR3q%Q
w:restano	Ua=ZA2
w:restaurant	>LZF8T
w:restbetrag	g_C=A0
w:reste	bLCZ<K
w:resterà	BL<DaG
w:restez	>KYABX
w:restmüll	@DFNHm
w:resto	w45C:=
w:result	N=JA:d
w:resume	UH>H=a
w:resumen	BCDLHd
w:retail	AIALDk
w:retest	FIMKc:
w:retir	BK7K>n
w:retirement	>FENJh
w:retiro	=HDZ@_
w:retour	>AJUK]
w:retrait	5m4G>N
w:return	:;?J[a
w:rev	6D9JYZ
w:revenue	^A:H;K
w:review	+4*:Wy
w:revis	:J=LIj
w:revisión	9@CAVY
w:reward	5CaKHQ
w:reye	TA=>UN
w:reçu	68NZCd
w:reçue	0B2^T]
w:rhône	HIFKHg
w:riceve	<KBH^R
w:riceviamo	PLBB@]
w:ricevuta	IX=H=_
w:ricevuto	DE9EAn
w:richiamo	aB;FUB
w:richiesta	GKCL=h
w:riconsegna	BK:GaN
w:ricordiamo	=EVF]H
w:ridgefield	IKjMJ5
w:ridotto	]G=I<W
w:riego	DIGL@b
w:rien	,edT*F
w:riesci	_K@G[=
w:riesgo	^IDJ>R
w:rifatto	PL6HWY
w:right	XPV2QC
w:rijbewij	NOiLG6
w:rilasciata	C@UH5^
w:rilasciato	EFKJ;j
w:rilevata	@HAL9r
w:rimborso	9G@Y=a
w:ring	f>)IDW
w:rinnova	:X]B4M
w:rinnovata	OLDa@U
w:rinnovo	7M#iTS
w:riparte	@YL[>L
w:riscontro	>J[GXB
w:rise	Y;9C=b
w:risposta	8N6Va9
w:risulta	JQLD>^
w:ritirato	=D;J^Y
w:ritiro	=HFHZQ
w:river	<KTLWN
w:rivièr	GK?LDd
w:road	F;VAFX
w:roam	;D=LHm
w:rogamo	~B3FF#
w:rois	@FGM@i
w:roll	2_9TS^
w:roma	:CUD7g
w:roman	:GBK9m
w:rond	Ra=6II
w:roof	BALBCc
w:room	=<Q:n@
w:rosario	;ECMGm
w:rosenmontag	>F7G]O
w:rota	4INGMa
w:round	S?2BT]
w:route	>E.[iP
w:rover	BMSM>a
w:row	R8PD3Z
w:roy	CNBFLd
w:royalty	YH@K?R
w:rozeboom	9BTI=_
w:rs	fP"O9P
w:rt	:FGLGi
w:rue	aH>HCT
w:rufen	=KTMWJ
w:rugby	?K@JaG
w:ruht	NJ;IGh
w:rule	=HPHbI
w:run	L2KBaM
w:rundfunkbeitrag	W>GNFT
w:règle	=M@HFg
w:règlement	nN]64/
w:réception	;B8]@a
w:régler	r><8D>
w:réglez	g>@8;F
w:réglée	*S?GDg
w:réouverture	EGCL9j
w:réparation	jDKJC=
w:réponse	4H.Np8
w:réservée	AFaCTI
w:résiliation	=PSd4<
w:résilier	<KOT8W
w:résiliez	7HXe<8
w:résilié	b7H,:[
w:résultat	=GcD9I
w:réunion	=I?IUV
w:révision	:>8DhN
w:rôle	ILJNJa
w:rückgabe	6?2<n@
w:rückzahlung	,D>JGu
w:s	MO_>LF
w:s'achève	FFsC@-
w:s'arrête	@Hc];9
w:s'il	hFAFM7
w:sa	>=M>YW
w:sabato	38U3dD
w:sabrina	=E8F[U
w:safe	Q?PJ7W
w:safety	@JgJB>
w:sagen	OJ8_R;
w:said	V@8A2f
w:sailing	FNKMKa
w:saint	>G=K9p
w:saison	5C8V4k
w:sala	@GVFWK
w:salari	@aDMJP
w:salary	5W*H>p
w:salda	Za;KE@
w:saldare	rDAC=2
w:saldata	DB=IEj
w:saldato	aDDGHG
w:saldo	O:EF;f
w:sale	5I(B2~
w:salida	5E4GPl
w:salle	2>1?]]
w:salt	;I=KbR
w:salvo	;PPn2?
w:salón	UB=HTO
w:same	Q]LI>P
w:samedi	HA9<eH
w:sampl	FL@LBf
w:sample	CI:KWa
w:samstag	SA12J_
w:samt	=L@X]F
w:san	FAC;UU
w:sans	T9Y?_@
w:santa	EK>K@k
w:santé	II4Kaf
w:sapere	4Jb9PP
w:sapin	@KCJUW
w:saranno	6a@=<R
w:sarà	RRQ1RM
w:sat	H:A:fE
w:saturday	YC5?aI
w:sauf	E?_c;8
w:sauna	JKAJ<f
w:save	/B.E7v
w:saver	5GhI@?
w:saving	@aED8Y
w:savoir	;M<iAF
w:saw	5HVJ?[
w:say	JaS^Z0
w:saying	5LGOIm
w:says	]4M9WG
w:scade	]LT:X.
w:scadenza	^TTH09
w:scadeva	6B;KBn
w:scaduta	E<AIHk
w:scadute	9FDNLi
w:scaduto	;G9HVb
w:scaffold	0E9G6s
w:scala	7A/G[U
w:scale	?G9J<r
w:scan	-A.?aX
w:schautag	CKEMHb
w:schedul	_e1@07
w:schedule	S2/@aM
w:scheme	1@S]0a
w:schicken	AGcBZ:
w:schilder	DI;Z6b
w:schließt	DDm;;5
w:schon	L=5<6p
w:school	=<WAgC
w:schreiben	^CGb7A
w:schriftelijk	FGaW:3
w:schriftlich	8CA^b+
w:schrijven	A~&K*.
w:schutz	CGgJI:
w:sconto	_BXI9D
w:scorso	=a0Xa5
w:scout	KFHI1f
w:scrap	UK<LGU
w:screen	4AVBaJ
w:scritta	JL_S<4
w:scritto	6E4E=o
w:scrutineer	8M7Km7
w:scuola	=GSU<a
w:sdd	<eFI:B
w:se	HaVJAF
w:seal	5E[IEO
w:search	>I:J<l
w:season	E1SY@X
w:seat	o63.a=
w:sec	AIKKAg
w:sech	8Da5=[
w:second	x6*B"I
w:seconda	VH3AMX
w:secondo	dI^FX0
w:secretary	PEHZW=
w:secretaría	YI;?6^
w:section	=DRDSS
w:security	?DfEKF
w:sede	8G2B]W
w:sedute	DMDOMe
w:see	c;RC5O
w:seed	GAP?=f
w:seen	RF0?Gf
w:seguir	+Fea3D
w:seguito	EKTV:U
w:segunda	dCABa8
w:segundo	]B;I>S
w:seguro	N0>G3f
w:según	7;VC;[
w:sehr	KI;JUT
w:sei	>>MT2c
w:sein	g65bV3
w:seis	49a[3R
w:seit	>@0A:}
w:seizoen	L=WaN:
w:selbst	VZ@0aJ
w:self	aI<GA^
w:sell	=CVS2Z
w:seller	CI<G:e
w:semain	^FGB6R
w:semana	4K:UQb
w:semester	LC6WWW
w:semesterferien	FNINEa
w:semestrale	XE<FXI
w:semestre	<[_TPC
w:sempre	O__H?4
w:sender	DI<GYX
w:sendung	=MHKaW
w:senior	[GYH7H
w:sent	=>)BFy
w:senza	a@WOK;
w:sepa	7X<C:Q
w:separate	?LXMEW
w:separately	BLEL@f
w:september	?IaETH
w:septembre	<^_JH?
w:ser	TBg;T5
w:sera	@_R?7Z
w:serv	)COaNS
w:servic	,@Y?F]
w:service	A4^BIW
w:servicio	A7X62_
w:servizio	YD3J4a
w:será	0UX8EY
w:ses	VG:HZK
w:session	L;OBSO
w:set	Y^;60U
w:settembre	9U]BCW
w:settimane	5;aEPM
w:settl	J<2?%q
w:settle	~=':":
w:settlement	o=0A4;
w:setzen	x><B?*
w:seul	?Qj@R4
w:seven	[BCJ8V
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O>^
w:sg	LO@OIc
w:sgd	^H:M<I
w:shar	M8-DdR
w:share	XMMC2R
w:sharma	HNLM>f
w:sharp	HL=L8m
w:she	SCaK@N
w:she'll	bLU>ED
w:shed	-B[G?c
w:sheet	BF6AaW
w:sheila	V>BKCR
w:shelf	4DFFgH
w:shift	MGRI8V
w:ship	Q83H>[
w:sho	GLJLDa
w:shoe	:FBJaT
w:shop	U8c75L
w:shopp	PJVG9R
w:short	'GDEZa
w:shot	=F4JWX
w:should	R?F4M]
w:shout	.HGV^M
w:show	FG7=Wf
w:shown	@;-:Vo
w:showroom	IN:OKi
w:shut	U=PB:V
w:si	O>PaSB
w:sia	e=>^<7
w:siamo	2>;?*|
w:sich	8ORIZS
w:sick	;L^NNY
w:side	HF.C0o
w:siempre	HeOJO@
w:siete	:LACY[
w:sig	7HBJCn
w:signature	08E;Vb
w:signé	8>W:PX
w:sigue	.>F]ZJ
w:siguiente	([Q>3X
w:silver	2GXF3W
w:sim	A=IA8l
w:simple	<JaTAE
w:simply	3fN[BI
w:since	-@RFJl
w:sind	I<IKH^
w:sing	=KBK?i
w:singapore	1?0IaR
w:sink	1DWLFV
w:sino	S@d@5=
w:sinon	@Z-YRO
w:sistema	5U_G<Z
w:sister	GI;HBh
w:sit	nW2A.P
w:site	XS_BH@
w:sits	UJ<JLV
w:situation	dL>EDF
w:sitzung	HEWE:a
w:six	>>J>hM
w:sixty	6E@NHn
w:size	TMDN@a
w:skip	HBFc9R
w:skonto	fEAGCD
w:sleutel	/;7=gM
w:slip	S?aVW-
w:slot	6FR3V_
w:sluiten	X5]DU8
w:small	NG/J:g
w:smart	:GCI[X
w:sms	NZ9ZQE
w:smt	KO<NMf
w:sneek	BD9L=o
w:snow	OJ7J6g
w:snowdrop	9LANAk
w:so	YGN@NL
w:social	M<.E[W
w:sociale	O8;V]P
w:society	ZJBJ@P
w:socio	?H>VP]
w:sofa	KE5IXX
w:soin	UC<J;c
w:soir	7CaOV8
w:soit	t<VEK'
w:sola	.aU@<N
w:sold	9E6ASp
w:solde	]BV>:G
w:soldé	bCAJ>E
w:solicitor	a?0D6T
w:solicitud	4DWLQQ
w:solita	LM[XM@
w:solito	?V]KGK
w:sollecito	1<5F4y
w:sollte	eCSY:1
w:solo	"BM)Um
w:solution	CK:ZD[
w:soluzione	fTKGE<
w:solène	@B9K>q
w:some	GG8AMm
w:somebody	CJM?_R
w:someone	:IX>XW
w:someth	1GYCJa
w:somit	>HcC@O
w:somm	AK===j
w:somma	a736=^
w:somme	aLD,GK
w:sommer	IN;NEi
w:son	^=].5K
w:sonntag	EF6UXP
w:sono	T]WO+B
w:sonst	GW5YNS
w:sont	L9:JiG
w:soon	9I>I=j
w:sooner	2JaASU
w:sorry	]?JA)U
w:sort	_EG@*W
w:sorteo	>HDI8i
w:sortie	MF9D_L
w:sospesa	U:H@8^
w:sosta	LMIN=f
w:sostituzione	GKEHbB
w:sotto	UC<A7Y
w:souhaitez	IMEaEF
w:soup	=G?LQZ
w:sous	aGJB<M
w:souscrit	IY@IH]
w:space	=LSKYO
w:spare	4DSFEa
w:speak	MLWJ@Q
w:special	>J1I]b
w:spedito	AICG>i
w:speed	HJ=H>h
w:spend	'Ck?HJ
w:spent	TAeE.>
w:sperren	XC?BEV
w:spese	VD?O]B
w:splatnosti	dG@E;A
w:split	nFAKU/
w:spogliatoio	IN@IFc
w:sponsor	7D;L[f
w:sport	GEW?aE
w:spot	QKYJ>O
w:spouse	GMGLHa
w:spread	a>>>RL
w:spring	UH<?8]
w:spätesten	V9Jb?H
w:square	PC5G9^
w:sr	QL7JAa
w:st	TK@EIU
w:staan	[X0=;S
w:staat	NJ:>R]
w:staff	H?6>Bk
w:stage	mG5H6>
w:stair	@K;LYX
w:stall	@JNH=^
w:stamp	U<S:BO
w:stand	XFOJ@Q
w:standard	=CZC6V
w:start	X98>Jd
w:stat	;N_K[A
w:stata	;>8LBt
w:state	9@OB7i
w:statement	3C1IO~
w:station	LD==Kg
w:stationnement	LGWI?R
w:stato	:<5@Ok
w:statt	3W,?R]
w:statu	.?dC3R
w:stay	LTd9=I
w:steed	BM@MLf
w:stefan	GLaM?J
w:stehen	9H:>>l
w:steht	9D<G:q
w:steigt	AF<LFi
w:stellen	3>8?dU
w:stellplatz	7Kl>J9
w:step	SF7E[M
w:sternsinger	CMKNHf
w:steuer	JMDOHc
w:sticker	4Ml@3D
w:stijgt	?B5I=p
w:stilzwijgend	C=i:AG
w:stitch	+=8FaQ
w:stock	2G/A;{
w:stocktak	XN;N=]
w:stood	9G;Ka^
w:stop	KDZjD9
w:stopp	/2M7ag
w:stoppen	:B:eKN
w:stopt	M5_a,@
w:stor	;IRK=c
w:storage	H<mAP8
w:store	F6Z;cE
w:storey	JM=NFe
w:storniert	5D:<Cq
w:storten	rE@>=/
w:straat	AH@G<f
w:straight	ND;GWa
w:straße	^8;E;Y
w:street	(D8DIs
w:streichen	BI;F@h
w:strike	8C6KEu
w:string	6HYGXI
w:strom	K?7@9g
w:stroom	e=JBAH
w:student	<9M@Ff
w:studiedag	=GAI7p
w:study	HNgME;
w:stuurden	HGBK?f
w:stuurt	8HaNUJ
w:su	=WY>XK
w:sua	@3VGE^
w:sube	ABDDFi
w:subject	KJLG<^
w:submit	>KACaN
w:submitt	FG7C[V
w:subs	hEUC5=
w:subscription	D_gJ-@
w:successivo	=_DYW>
w:such	CI+E>v
w:suffit	8FRaLE
w:suit	jEA=K=
w:suite	FN6a/e
w:suivant	6a6G=^
w:sul	GU,=MY
w:sulla	.jC16W
w:sum	vE"?(E
w:suministro	fE;C9I
w:summary	6C3JKs
w:summe	SN:CBS
w:summer	K@;BcT
w:summon	NK2GcK
w:sun	3?.DZY
w:sunday	YJ'O_K
w:suo	/MiFRD
w:supper	8G9IOm
w:suppli	@KiK<@
w:supplier	LK<F9a
w:supply	B@5A3y
w:support	D>bA3M
w:sur	D]=2NY
w:surcharge	cF5H:I
w:sure	oO=H1:
w:surgery	WG?C)c
w:surplu	SI<K@W
w:survey	@F3Ha^
w:surveyor	KM=NJe
w:sus	/?3UaY
w:suscripción	L=Da9P
w:suspend	aIAL@M
w:suspendu	LGP?;Y
w:suspensión	_D>F<Q
w:svp	aK2QU5
w:swap	C?PQaD
w:sweep	7Fd?<L
w:swept	4H=MDu
w:swim	DLVH>S
w:swimm	AJFI7d
w:switch	"2NfJU
w:system	SG8DWR
w:sábado	8@5C^T
w:séanc	MLCOMc
w:t	G9LSFZ
w:ta	NWY?[:
w:tab	]H=L9M
w:table	IG4AaT
w:tablet	6EaEaB
w:tacitamente	IJbL=E
w:tacite	IA[3EX
w:tacitement	J<ADGe
w:tacito	JEFGId
w:tag	BZEaa;
w:tage	4A]B3Z
w:tagliando	OF;?d6
w:take	YL>UGO
w:taken	GWH@MX
w:taking	o46AY;
w:tale	RGOF?V
w:talk	PD^D5S
w:taller	Z@EBJP
w:tan	>KFY7e
w:tank	SDaEd3
w:tante	FG?ETY
w:tanto	A[QJ=T
w:tap	_G9HKR
w:taquilla	8JcN@:
w:tard	Y=GZNE
w:tardar	e7+UP?
w:tarde	d/G]I;
w:tardi	T8/Ya@
w:tarif	HJJ75c
w:tarifa	?@OB>^
w:tariff	D?fG=A
w:tariffa	DKc8RG
w:tarihi	eB5F<@
w:tarjeta	MbI=9I
w:tarn	5H=MaL
w:tas	KNIOFb
w:tasa	]P?KIM
w:tasker	;GEGSh
w:tasso	:EiHG<
w:taufe	AJDN:l
w:taux	FAcHF?
w:tax	aFQ95P
w:taxe	A^@H@W
w:taxi	QF[I6N
w:tb	=GaIIa
w:te	RR/RHY
w:tea	O@2CQa
w:teacher	3GNDaQ
w:team	U7M>ZI
w:technician	7I9HXY
w:technicien	=AFC]M
w:tecnico	AA<EeC
w:tegen	n>K7I?
w:teil	j>9a86
w:teilbetrag	PIBF@P
w:teilen	U?RO_?
w:tel	ENBMJd
w:telefonata	?XVQ@I
w:telefono	IJBSEa
w:telefoontje	@I_^79
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	E[Z[C5
w:tell	"JBah;
w:telt	FC@B7l
w:teléfono	'@WXPF
w:temp	bAaE<>
w:tempo	ZCI9PM
w:temporada	1]VA0O
w:temporair	=KE@f?
w:temporary	2IcE6I
w:ten	W6MQLM
w:tenancy	=BaD=Q
w:tenant	G=IK]R
w:tenant's	<FaH>R
w:tendrá	PFH=WU
w:tenga	;AA;cR
w:tengo	UBf?3@
w:tenth	hB6E2G
w:tenzij	ZELd97
w:ter	;ETGXO
w:term	Q>hIDC
w:terme	;<rA95
w:termijn	c^P?3<
w:termin	j281ID
w:termina	AIfDFA
w:terminado	BHHLFc
w:terminal	VE?Dc=
w:terminan	AUbF@>
w:terminat	<Ap>5@
w:terminate	@DeV;E
w:termination	YLY>CG
w:termine	];hE?;
w:terrace	@G9KYT
w:terrier	=JIMJg
w:terug	+WDKlF
w:teruggaaf	0GMNNo
w:terza	iCFOH:
w:tessera	T?eA?=
w:test	(=CDYe
w:tetanu	AKZJ=a
w:text	"XSP]N
w:th	R?LDZO
w:than	[BONZ;
w:thandi	aJMLCC
w:thank	MA;H9i
w:that	TGbTK<
w:that's	jOSS?2
w:theatre	7BY@>V
w:their	O@.QU[
w:theke	lI>DG4
w:then	Z@fBI9
w:there'll	6MZH?a
w:there's	:K:SKi
w:therefore	^:PGCL
w:therm	AKCM=k
w:these	S5aIAB
w:they	7Wc@UB
w:they'll	1D_Ee6
w:they're	_BXD[9
w:thing	4aOB^D
w:think	0BLIv9
w:third	rB+DP3
w:this	SQR>GT
w:those	q;HGH;
w:thousand	1LPMFe
w:three	Y.B6OY
w:through	@@bE2V
w:throw	6H=K<r
w:thru	:6c>3M
w:thu	7C8CkF
w:thui	;H:DXS
w:thur	E=M@TS
w:thursday	Y::RaB
w:ti	N]I8VF
w:tick	ZG5Bg<
w:ticket	58R0dU
w:tie	5DWCYN
w:tiempo	eH3c*=
w:tien	EY]LJ;
w:tienda	QB?@ZQ
w:tiendra	FF>J>g
w:tienen	GK;HGg
w:tient	=L=C@j
w:tier	GaT?7L
w:tijd	L@[9a9
w:tijden	NODNEd
w:tijdvak	JN:NJj
w:til	6J_CPV
w:tile	8LZ?XP
w:tiling	N>8MF[
w:till	E=ZBOR
w:timetable	6F3B;u
w:tin	eG:IU>
w:tip	GDNG=a
w:tipo	HKGIAb
w:tisch	DK<XCc
w:title	IH4GZU
w:titre	CENE@_
w:tochter	KKcLJE
w:today	B?N@1g
w:todo	N^AQ'W
w:toe	>JVD<Z
w:toestel	GMDNKa
w:together	M__J6?
w:token	_KVME@
w:told	FD.O?q
w:toll	8YMBUX
w:tomorrow	TDAM@]
w:too	F^;BaJ
w:took	K?SG7X
w:tooth	@KONH[
w:top	XaF>&Q
w:tope	f74W5A
w:torna	7JP4cA
w:torneo	TG>G_B
w:tot	?<WMHZ
w:total	LRJ?;[
w:totale	IbCGGF
w:touch	.KJY2e
w:toujour	1ENIFk
w:tour	BD;E-r
w:tournoi	PB6E9h
w:tous	:DZHQN
w:tout	G8d6PH
w:toute	H:O<=c
w:toward	RRP>[C
w:town	IB5G9n
w:tra	DCRIc@
w:trabajo	<BYHBX
w:tractor	a@7I_C
w:trade	?G]B;S
w:trae	7@4=iL
w:traer	aHABZ9
w:traffico	NOFNKa
w:train	5@KP>i
w:tram	;KNJ;b
w:tran	YHUI?H
w:tranche	h@4C8C
w:transaction	@C9H7n
w:transfer	G>VE?_
w:transferencia	U+4:8]
w:transferr	9?CNKj
w:transport	TV@I=R
w:trascorso	SIM:9_
w:travaux	TE=J>[
w:travel	8Ad<WG
w:tre	R;W6aD
w:treasurer	l?FC,D
w:treat	@EA?Pc
w:treatment	.@MAaW
w:tree	3?:FTe
w:tregear	AEKMHa
w:tres	N/H>TY
w:treviso	EK;K8o
w:trial	NRPU6O
w:tribunal	=I>F:l
w:tried	:AJNIo
w:trim	BJILBf
w:trimestre	OKQ7KT
w:trip	F>_>:S
w:troi	<RYQ2_
w:trop	b;CODH
w:trotz	KMFMLa
w:truck	AHKD8e
w:trust	FAaE2N
w:truste	XL?LWD
w:try	i63E4J
w:ttc	@]=EIV
w:tu	Jih);9
w:tua	QXHB;S
w:tue	7D7G^P
w:tues	bC6EVE
w:tuesday	ECCMaP
w:tuition	nEAJ<=
w:tun	7^OPMP
w:tuo	3XV[GE
w:turkey	WGEK;a
w:turn	U?Hi&M
w:turnhalle	BM>HCj
w:turno	5:MC1m
w:tus	>8cFBM
w:tussen	/7':bZ
w:tutti	AAcA>I
w:tutto	_UP<OB
w:tv	UE?C7b
w:twee	iPK9F?
w:tweede	cW0?%T
w:twelve	+CZZ8T
w:twenty	MLWG9[
w:twice	GCaL<S
w:two	:HZG_M
w:type	7?:JDq
w:tyre	<JHJAa
w:técnico	=B=Fh=
w:téléphone	KWZAT?
w:término	9?sRL.
w:ue	?F^K@H
w:ufficio	5ES_SF
w:uhr	13<LpH
w:uit	<1]SER
w:uitbetaald	>G=HCi
w:uitbetal	268B>v
w:uiterlijk	a;=WW:
w:uiterste	c*7b5>
w:ultimo	^CIJ+P
w:um	L@=[RP
w:un	<CSV=a
w:una	MH<SE_
w:und	WCaM>P
w:under	TFWU>I
w:une	6a^7LP
w:unica	i?<G=L
w:unico	1=JLMq
w:uniform	NH?DHY
w:union	P;IIBZ
w:unit	F8f?>P
w:university	OBcK;D
w:unles	aKliJ"
w:uno	;Ha8KX
w:unpaid	aE.B8U
w:uns	FAG^a>
w:unser	K<W5Ia
w:unsere	1Q1EMo
w:unserem	mBT9?3
w:unserer	EIW7H]
w:unten	[ZZ@;;
w:unter	<GQa@?
w:unterricht	YA4?YK
w:unterrichtsvertrag	<Db=@N
w:unterschrieben	D]<HZH
w:untersuchung	:GCJ@o
w:until	A<aDD[
w:unus	;K]KRN
w:updat	5?^?;Z
w:update	F89AQc
w:upi	0PYE8a
w:upkeep	SE5F?V
w:upload	1J3BwA
w:upon	YFcE=>
w:upper	>D=K@n
w:upstair	>K9J4q
w:upto	c;YE6B
w:ur	HBm>CD
w:uren	CDhG>>
w:us	O>RaTE
w:usage	AM9MEn
w:usd	SUNC9P
w:use	HBg,ME
w:used	0<k<"a
w:user	EK=L:f
w:using	K9V<aM
w:uso	6Gg?BK
w:usted	W&FDI]
w:usual	_@RFUD
w:utc	BJFY;a
w:utiliser	:M[?TA
w:utrecht	FF;KCi
w:uur	(6FQt=
w:uw	7M[A_Q
w:v	G9QADb
w:va	U3MNZD
w:vacacion	1aSE/X
w:vacanc	[J;X7W
w:vacat	4KmG9B
w:vacate	DMXaE6
w:vaccin	7FUK_M
w:vaccination	2ALAdJ
w:vaccine	4=*@4y
w:vacuna	@H:LZV
w:val	FIDNCg
w:valable	1=[<IT
w:vale	%9bHPN
w:valentine's	>HBHAc
w:valeur	9^IJHJ
w:valid	6@VGB[
w:valida	VXa@6<
w:validez	@EgG??
w:validity	=?b?KD
w:validità	>Cf<AB
w:validité	>DfEA@
w:valido	MBaB;F
w:valley	8E4L@r
w:valor	7B?9fV
w:valt	D:j>4G
w:valuation	8G7I^S
w:value	-:8?]l
w:valuta	@_3>8Z
w:van	KWT>HR
w:vanaf	5ND9Wa
w:vanwege	IC:aB^
w:vanzelf	7^a7@D
w:variable	7IgJJ@
w:vast	K<WZ@N
w:vaste	FFR@?[
w:vat	:Wl:84
w:ve	9ITa7J
w:vece	c:?I@I
w:vecino	XH_:BG
w:vehicle	J>aCGF
w:vehículo	?E_LBH
w:vence	aI^;+6
w:vencida	6ABLZa
w:vencimento	TX6EHK
w:vencimiento	YQX9N8
w:venció	GD9KEi
w:vencía	>BENKi
w:vendredi	O;PXPJ
w:ventanilla	fE]9=4
w:vente	GL?L5p
w:verandert	EJ9><m
w:verano	<IPH3]
w:verbale	>KCFOc
w:verder	9gQF9?
w:vereinsheim	WB;WKK
w:vereinskonto	dJY=@6
w:verfällt	*=z<21
w:vergader	<ECJ:m
w:verifi	IN?NHd
w:verification	FNBN:o
w:verkauf	?IFMAe
w:verlengd	98SQ6]
w:verlengen	9BQaZ6
w:verliert	HGdHC>
w:verloopt	56aB4L
w:verlängern	>KIaT6
w:verlängert	6NPO2_
w:verlängerung	;AT^CJ
w:vermeld	fJHJH<
w:verrà	YiB9T2
w:vers	159EQk
w:versamento	V9<@@T
w:versammlung	AH<JGh
w:versare	j@:@;A
w:versata	&<DEH{
w:versato	T;:>6^
w:versement	U@T@2V
w:verser	~M49/%
w:versicherung	X?HLKV
w:versicherungsteuer	?LLOPb
w:version	:=?E;o
w:verslag	HJ=M?l
w:verso	SG>Hg7
w:verstuurd	BF2A:r
w:versé	MT2=6]
w:vertrag	H>RLCX
w:vertragsbeginn	FB5>Gp
w:vertragsende	=:c]95
w:vervaldag	b^,9-J
w:vervaldata	aDFNLD
w:vervaldatum	U[Q=9;
w:vervallen	.9UDYO
w:vervalt	L3rE69
w:vervangen	<>=GVa
w:verwacht	YA@LA[
w:verwachten	k<DGi&
w:verwendungszweck	mEAIK6
w:very	cA0Ba:
w:verzeker	R:NS9S
w:verzichten	TJ1f8Q
w:verzonden	5C7@:x
w:vet	CKU>XQ
w:veuillez	YEA>a4
w:vez	3aIA:Y
w:vi	ZU?PPG
w:viene	HNP.jB
w:vient	;DVBAV
w:vieren	<=3AdJ
w:viern	_C3[U;
w:view	AF=HIg
w:vigencia	]:c@8>
w:vigente	6E];SI
w:vigor	6AWF5a
w:vigore	BC3D7o
w:vigueur	TBHE9a
w:villa	AMCNHe
w:village	7I[J]B
w:vindt	=a9H;[
w:violation	DKDMIe
w:virement	H/778l
w:virer	cHILI?
w:viré	D5LNLl
w:visa	AaE<,b
w:visit	7<OBYa
w:visita	1?NTYQ
w:visite	H<T:OR
w:visitor	GLdMH?
w:vivienda	ZBSF>M
w:voce	?KW^6O
w:voi	3H5_I[
w:void	-<^4aR
w:voisin	6F9?5n
w:voldaan	70<@4w
w:voldoen	a@<C9I
w:volgende	aP<=JO
w:vollständig	VI<E>]
w:volstaat	<JZ^:7
w:volte	QDBK:X
w:voluntario	a<3DCN
w:vom	>GCEKm
w:von	GTL?>a
w:voor	BJ<IRa
w:voorjaarsvakantie	GK<K<i
w:voortgezet	IKaaG4
w:voorwaarden	GI=K?i
w:vor	JKPQ4]
w:vorau	RDW><P
w:voraussichtlich	8?YH9Y
w:vorauszahlungen	y:FFE(
w:vorbei	6DfCOD
w:vorher	MCo:T)
w:vorige	8UCFFa
w:vorliegen	EE2^NQ
w:vormittag	EOKNMa
w:vorstand	;@UTTJ
w:vos	NUW:OI
w:vostra	DJcE0L
w:vostro	8HbJ?Y
w:vote	=G6:pO
w:voted	LG<LBd
w:voting	aJ@J;Z
w:voucher	7E<Eae
w:vouloir	iLACA:
w:voyage	;AaFWC
w:vraag	=HK9hA
w:vragen	]@^K@A
w:vrij	BJ9DPg
w:vrijdag	V3U7d8
w:vto	k2XIA4
w:vuelta	9I5C[[
w:vuelve	B^>ICQ
w:vuol	XEJ<[G
w:vuole	LFMn@-
w:válida	8Dd@>G
w:válido	9FWO9U
w:véhicule	PLB?aH
w:vóór	U1ESd<
w:vôtre	>EbFVA
w:w	A;T>YS
w:wage	aM-DKN
w:wait	YBL8BR
w:walk	*AXE_V
w:wall	>FSJTZ
w:wallet	^;GA=X
w:want	g>4PQD
w:war	@M1>Gn
w:ward	9B8K:v
w:warden	BKbGBH
w:warehouse	@KFNEg
w:waren	>IBFDh
w:warm	QKAAg=
w:warn	CKVI@]
w:warranty	;?a?KG
w:wartung	8>[EPS
w:was	'A5E?~
w:wash	:HMJ@e
w:washington	4JjLJ9
w:wasn't	8MFNEo
w:wasser	Y65G:e
w:waste	O>VH;X
w:wat	FEN_9J
w:watch	-XS=4a
w:water	PJK?/b
w:wattle	DL:LAh
w:way	?^6AJe
w:wdl	EJJNKa
w:we'd	eBBQDG
w:we'll	Tk8IKF
w:we're	d7<?PO
w:we've	E2QDQa
w:weather	4GYI7a
w:web	>H6RY^
w:website	?@fBY=
w:wed	S;6>aG
w:wedd	;;7GOj
w:wednesday	J?*FZ[
w:weds	ZCCL_@
w:weekend	/E.=1~
w:weekly	2C]F=T
w:weer	>8YUVH
w:weg	J=_KRC
w:wegen	HDLA,l
w:weggooien	HIDKGa
w:weight	;IBI@i
w:weil	6Yca9:
w:weiter	8[aU3G
w:weitere	ZT5W7Q
w:weken	;=BABp
w:wel	B=^O*[
w:welcome	4B"Add
w:well	CWKE@^
w:wenn	]=Ua+9
w:went	,;/E3~
w:wer	;GTTVM
w:werd	A:SC5a
w:were	4J2O/~
w:werken	=H9F3q
w:werkstatt	9J=FQh
w:werkt	W@L96[
w:wertstellung	CBCJEg
w:wet	<F=I9m
w:weten	,?_SV<
w:wettelijke	<EgLEB
w:what	EjIAPG
w:what's	^=QGJD
w:whatever	9F]Ge6
w:whatsapp	VAEd].
w:when	uOV929
w:whenever	UM:I:a
w:where	1Gb=PR
w:whereof	=MCNBi
w:whether	MK,+sL
w:which	QRO@_D
w:whichever	5FWD4c
w:while	KGEF4j
w:white	;K?@]a
w:whitlock	@FCNLi
w:whole	ZB=O1[
w:whom	^MJX@B
w:whose	tK:I?.
w:why	;L@BUc
w:wi	FJ?LFe
w:wie	aSLZG<
w:wieder	G]?NIV
w:wien	BH5IZY
w:wife	VM>L=S
w:wij	VSQ=RJ
w:wil	X?^a,1
w:will	IY[D@Q
w:willen	YIX:V>
w:willkommen	DKHLbB
w:wim	IK;]8^
w:wind	3J]E;R
w:window	cBF@(R
w:windscreen	NEfK9A
w:wine	GOGN>d
w:winter	S?DALW
w:wiped	/AfH5J
w:wir	Kf:JRI
w:wird	EhH>2Q
w:wish	@HN_W=
w:with	UOQ<SL
w:withdraw	<7ODq7
w:withdrawal	Ua2@W<
w:withdrawn	G=^D5R
w:withhold	CMVK<_
w:within	EA(?Ya
w:without	XKD5h@
w:witnes	2K=LaY
w:wk	JMIMDb
w:wo	8D8=WZ
w:woche	]I<GAT
w:wochen	YCjO3.
w:woensdag	=GNXWF
w:wohnung	BISK;c
w:wollen	>LaYH?
w:won	?KFNEi
w:won't	@.Xc/W
w:woning	?>1K<t
w:wood	@NBF]P
w:word	?J>aXJ
w:worden	OVB>QN
w:work	'>X9Bi
w:workshop	VJ?K>a
w:world	@LCGUX
w:worth	I;XC5X
w:would	q>CFB@
w:wrist	@MTKXM
w:writ	/IDa^G
w:write	*DR_QL
w:written	@<P]WM
w:wrong	/J8EoQ
w:wrote	3FKJ;n
w:wurde	A:G@4p
w:wurden	>E<KEl
w:www	6M@NIo
w:wyke	HICL;m
w:während	:I>G<l
w:wäre	P<2C?i
w:würden	CGJKGd
w:x	@DK9Dj
w:xx	PRCI?W
w:y	DObMIG
w:ya	&TFU(e
w:yann	LLGNIa
w:yard	9H@KHh
w:year	HN]Q@N
w:yellow	3KUCj6
w:yes	DBU0QW
w:yet	eAMY7C
w:yo	P@WJ5R
w:york	bBDL6S
w:you'd	Y>VTJB
w:you'll	2;k7L[
w:you're	UeNPT9
w:your	MInDHD
w:yourself	^E9B]8
w:youssef	;CQ<YO
w:yr	aDj:L.
w:z	OELI<Z
w:za	B=6=]U
w:zaal	?B2Bw-
w:zahlbar	]T1;6K
w:zahlen	UO5C5Z
w:zahlschein	O@5C?g
w:zahlung	a;9<6U
w:zahlungseingang	L;CE@Z
w:zahlungsfrist	_?HKKF
w:zahlungsziel	b-:A:F
w:zaragoza	;B;K<p
w:zaterdag	V<56cB
w:zazzl	DJ>LEd
w:ze	5YVJb7
w:zeg	?H9l4J
w:zeggen	]?8f/@
w:zeit	XBLO/X
w:zeitraum	W?0GAc
w:zelf	[N<6c<
w:zero	a?Q=6I
w:zes	@@1B5t
w:zet	MH4e9S
w:zettel	8HW^1M
w:zgraggen	INaMFC
w:zich	>G9?Sc
w:ziehen	Mn8B9/
w:zij	<Gf[:5
w:zijn	a0,VXI
w:zimmer	>JFL[T
w:zinsen	9J<=9p
w:zit	::gVI?
w:zo	M:Q7NW
w:zoal	4flA8+
w:zona	@KDK:q
w:zondag	N=E_b7
w:zonder	/?j@FG
w:zone	ADbC0R
w:zorg	iBFA9B
w:zou	[I7GE[
w:zu	tG;K?@
w:zum	K7HTJ_
w:zur	11NPdG
w:zurück	(D1HnS
w:zurückgegeben	>>FMBl
w:zusammen	2WJLNV
w:zuschlag	@FMLV]
w:zusätzliche	CGHMMb
w:zwar	X?JYY>
w:zwei	g4KB'Q
w:zweite	TZ5XY>
w:zwischen	6A,=ZX
w:zwolle	SC=L?^
w:zähler	<GBLAn
w:zählerstand	DL;AeM
w:zürich	CI?IAl
w:zł	i12:,?
w:{x}	DE@HUu
w:¤	f[BG;R
w:ª	cK0@MG
w:º	SZI<W@
w:à	XGLUX?
w:änderung	;IHLJe
w:ça	pNX@9*
w:è	LAL,T]
w:échue	D9AIGj
w:échéance	RXW;7C
w:écrit	?IXbR4
w:écrivez	6HWUY1
w:édité	>?9HBm
w:élève	9G[F=d
w:émis	DKFNHi
w:émise	=HCMIn
w:énergie	<BBKGq
w:établi	BF=K[Q
w:établie	<C@FEi
w:était	/E9FAt
w:été	01/N9~
w:één	f>gI@/
w:êtes	5_h<^*
w:être	I<<[[N
w:última	+XFLN]
w:último	JK6]*_
w:über	.Hd=?W
w:übergabe	7D:J8r
w:überweisen	lD=7.M
w:überweist	cMKDFE
w:überweisung	C:5:0m
w:überwiesen	439HHw
w:übrigen	+7?8aa
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	ZC>G?L
w:म	CLKMKa
w:⏎	h3R39J`,
};
