// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.329, 0.522, 0.12, 0.031, 0.059, -0.037, 0.065, 1.058, 0.063, -0.204, 0.237, 0.086, 0.136, -0.043, 0.479,
    -0.016, -0.05, -0.047, -0.109, -0.162, -0.042, 0.033, -0.197, 0.195, -0.035, -0.054, 0.661, -0.191, -0.42,
    -0.129, -0.218, -0.097, -0.414, 0.264, -0.166, 0.055, 0.007, -0.17, 0.127, 0.062, 0.074, -0.284, -0.244,
    0.169, -0.476, 0.232, -0.24, 0.014, 0.088, 0.067, 0.214, -0.276, -0.326, 0.029, -0.156, 0.135, 0.459,
    0.102,
  ],
  [
    0.485, 0.166, 0.843, -0.117, -0.197, -0.1, 0.059, 0.238, -0.033, 0.241, 0.14, 0.502, -0.301, 0.174, 0.166,
    0.449, -0.095, -0.112, 0.034, 0.09, -0.062, 0.553, 0.196, -0.329, -0.014, 0.275, -0.082, 1.072, -0.212,
    -0.476, -0.335, -0.411, -0.245, 0.438, 0.178, -0.251, -0.094, 0.862, 0.014, 0.076, -0.239, 0.071, -0.01,
    -0.26, -0.066, 0.118, -0.227, -0.172, 0.025, 1.188, 0.666, 0.989, -0.24, -0.315, -0.666, 0.886, -0.835,
    -0.31,
  ],
  [
    0.411, -0.035, -0.098, 0.524, 0.021, -0.077, -0.018, -0.076, 0.228, 0.129, 0.018, -0.126, 0.252, 0.066,
    -0.045, -0.037, 0.605, 0.076, -0.213, 0.098, 0.137, -0.015, 0.403, -0.076, 0.095, -0.056, -0.152, -0.074,
    0.518, 0.115, -0.073, -0.104, 0.28, -0.413, 0.546, -0.148, 0.126, -0.098, 0.022, -0.068, 0.324, -0.042,
    -0.173, 0.481, 0.096, 0.559, -0.184, -0.085, -0.002, 0.972, -0.131, -0.073, 0.374, 0.084, -0.057, 0.022,
    0.099, -0.213,
  ],
  [
    0.677, 0.055, -0.337, -0.011, 0.652, 0.066, -0.033, 0.239, 0.154, 0.948, -0.448, 0.144, 0.042, 0.159,
    -0.242, -0.261, -0.208, 1.24, 0.236, -0.035, 0.114, -0.173, 0.494, 0.185, 0.032, 0.242, 0.122, -0.23,
    -0.031, 0.865, -0.063, -0.191, -1.165, 0.203, 0.262, 0.089, 0.09, 0.367, 0.011, -0.064, -0.281, 0.703,
    0.11, 0.179, -0.37, -0.082, -0.047, 0.846, -0.409, -0.144, 0.43, -0.063, 0.189, -0.579, 0.383, -0.143,
    -3.328, -0.493,
  ],
  [
    -0.068, 0.006, -0.083, -0.006, 0.117, 0.608, 0.028, -0.138, 0.06, 0.245, 0.057, -0.07, 0.112, 0.216,
    -0.22, -0.263, -0.091, -0.086, 0.376, -0.059, 0.032, 0.019, 0.143, -0.066, 0.184, -0.119, 0.076, -0.291,
    -0.336, -0.053, 0.553, 0.392, -0.208, -0.311, 0.181, -0.034, 0.229, -0.307, -0.231, -0.125, -0.158, -0.11,
    0.269, 0.224, 0.026, -0.102, 0.293, 0.228, -0.542, -0.339, -0.227, -0.084, -0.265, -0.067, 0.035, -0.162,
    0.2, -0.2,
  ],
  [
    -1.7, -0.084, 0.066, -0.017, 0.022, -0.034, 0.196, -0.152, -0.037, -0.031, 0.049, 0.028, 0.011, -0.033,
    -0.089, 0.083, -0.006, -0.109, -0.12, 0.289, -0.081, 0.108, -0.179, 0.216, -0.073, 0.476, -0.122, 0.028,
    0.076, -0.165, 0.008, 0.222, 0.19, 0.071, -0.418, 0.024, -0.238, 0.321, 0.087, -0.172, -0.141, 0.066,
    -0.102, 0.019, 0.063, -0.476, 0.063, -0.187, 0.238, -0.371, -0.172, -0.131, -0.051, -0.139, -0.12, 0.298,
    -0.693, -0.065,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05717,
  lines: `a:!	G/+2E~
a:#	MG7Fdd
a:%	I8[?3^
a:.	QFIGWa
a::	67KFVn
a:;	C>OSSU
a:?	~?,>I(
a:aan	M7R;WU
a:abbiamo	CJ>FGi
a:abbuchen	7IHIKi
a:aber	F>WG:h
a:abgeben	VHS;QL
a:abgebucht	3o>FE8
a:ablauf	HK4S:r
a:abo	^L=Gd7
a:abonado	8C[LA]
a:abonnement	N@1c:T
a:about	J>aA@Z
a:abzug	yJIKJ&
a:accept	bKNKGA
a:acces	eL6I@U
a:accè	CaFLW@
a:ach	5?MMNl
a:action	WB?DVQ
a:actual	HLJNCe
a:addebiteremo	F_TNG>
a:addebito	@ZKHAV
a:addres	<Gc@TJ
a:adjustment	?GKLLb
a:advance	ZDVB7I
a:af	Uk@QU+
a:affect	?LGNNc
a:afgeschreven	XG:@HT
a:afterward	BE]A6U
a:again	C?G?/l
a:agency	aEcA<3
a:agent	CJcLFJ
a:agre	W>KMIR
a:agree	cNGLFI
a:agreement	OFVC<Y
a:agua	AITE5[
a:ahead	0]II>a
a:al	R?BILa
a:all	@<H98o
a:alla	SC9APW
a:alle	D5)?oJ
a:alleen	9GEF@j
a:allow	IC*H:t
a:along	JH=J[R
a:already	-D,:I~
a:als	%MNaB]
a:also	H@]@OR
a:altri	Q<RK>U
a:altrimenti	QETVP@
a:altro	SEq;=+
a:alway	_H?L>O
a:am	?CQ>UZ
a:amende	@MKJGc
a:amount	]=>G;P
a:an	[0TDUG
a:anche	[>VUJB
a:ancora	SGA=<f
a:and	MMUG;a
a:ander	W;Nk::
a:andere	@IWA]E
a:angabe	QODE]?
a:anmeldung	AN@K[L
a:anni	:9@=4r
a:anno	8?[S1S
a:annual	4F7[ZO
a:annuale	RY9[?I
a:annullato	KK<FDe
a:annulé	>JD^DW
a:annulée	<KBIHe
a:année	=_X<:J
a:another	37mZE?
a:answer	@M>I<k
a:ante	fG_;>7
a:anterior	?E;IEl
a:any	I;S8YP
a:anyth	D=PEQb
a:app	W>^YE?
a:appear	ML@JH[
a:appli	@K9J=l
a:applica	@NUD[E
a:application	OLQHc:
a:apply	(Ch@CR
a:appointment	9MAFQj
a:approv	6?3H:u
a:aprobó	AHCL:k
a:aprè	W:]Q'J
a:aquí	UE<]SC
a:are	D7]GWL
a:arrive	WJ>L9Z
a:art	KKdLE?
a:as	VFO<PP
a:ascensor	BJENGd
a:ask	HCZC@Y
a:asked	@?]E<W
a:assessment	:KWMHa
a:así	:a@?>^
a:at	9>IT[T
a:atm	;EHMCm
a:auch	IGK@7d
a:auction	_H9KXC
a:auf	b2NG"X
a:aus	;8[W<V
a:authority	GLbMJB
a:auto	:GEFXb
a:automatisch	WC9>Pb
a:avant	Z?b>GB
a:avanti	CKpEA0
a:avec	C>=FeN
a:avez	LKGNLa
a:avoid	GNaX]7
a:away	:DMQSZ
a:años	SQP;7Y
a:b	L6?AUY
a:back	G3M/cN
a:bag	RKTI=U
a:baja	YBL/3]
a:balanc	dLONL=
a:balance	E5Y?;b
a:balie	gIA?6O
a:banca	=<XICa
a:band	bJAK/P
a:bank	[@9I+a
a:bar	LB>GVT
a:base	@L[IJN
a:batch	?I?L=o
a:be	S<TFTL
a:beantragen	ZFU9DN
a:because	@SaWJF
a:become	9LZIFQ
a:bedrag	WgEG:?
a:been	@>6C5{
a:beforehand	aM[LJ<
a:befristet	BLaI?Q
a:begin	B@ZYIG
a:beginn	<DEKeI
a:beglichen	cH9A?L
a:bei	M:%HaZ
a:beide	PL@IDa
a:beim	)EIXiA
a:being	cQ^A@3
a:beitrag	9VIIKa
a:bekannten	DGLKKa
a:bel	CFAJ?l
a:below	bKCF?E
a:ben	MECKCd
a:benedizione	FMGM<h
a:bent	>EaYHA
a:berücksichtigt	4J8?2s
a:bescheid	1IO_S5
a:betaald	cENI6C
a:betaalt	SFOA5_
a:betal	DBKKaM
a:betalen	WG8S6W
a:betrag	W<<ZWA
a:between	GG0HWa
a:bezahlt	7BZR9f
a:bien	OE:A5h
a:bij	@8"_]L
a:bill	6KVFV]
a:binnen	P8?VNO
a:birthday	BI_M>S
a:bis	PD.BPd
a:bisogno	FKcG>G
a:bitte	L83<Dc
a:bleibt	S?BVOO
a:bles	cY=KE>
a:blijven	?FaS9I
a:board	;LDM>l
a:bon	XFBA3f
a:bonu	9I8GGn
a:book	RAS@_C
a:borrow	OL8HF^
a:both	>IaGa=
a:bought	[K?JYM
a:box	=Wg9EN
a:boîte	YK;B;a
a:branch	CLWL<Z
a:brauchen	>Z?G^F
a:bring	U6F7eA
a:british	:DLGEj
a:broadband	FEaMKB
a:burst	>J?K_K
a:bus	M@_W0J
a:busines	aIELEB
a:but	>F%B5~
a:buy	DDYG<O
a:by	LUZC=T
a:büro	WGV<8V
a:c	)@MF"w
a:c'est	1B3_6h
a:c'è	9GPcPL
a:ca	>HAKEk
a:cachet	@JO^:J
a:cada	7Z5S?f
a:café	JKCHi9
a:cake	[KHJ7Q
a:calai	7JKOHk
a:call	J@48Ki
a:cambia	7Ha<UD
a:came	1H<M@v
a:can	FAERk@
a:can't	]CTH_7
a:cancel	PX8^[?
a:cancelaremo	jKH;B9
a:cancell	D=E62r
a:cannot	@JkFB=
a:car	3GOWn7
a:card	ZaOI;C
a:cargo	1bFC9b
a:carri	<EaYX9
a:carry	8FkQN=
a:carta	;bXL;A
a:casa	FJ@HcB
a:cash	P<1@/c
a:caso	<>OWd=
a:ce	[9E1TR
a:cent	EF>a4d
a:centre	4IDLO_
a:cette	MMF?^?
a:chang	<C_;RX
a:change	Q:'GaW
a:channel	@IaGID
a:chaque	GZFG@a
a:charg	C__Z3=
a:charge	XKVa*H
a:chat	@MJN=g
a:che	OdYI=B
a:check	QT<FQS
a:cheer	9HHKBk
a:chequ	fCBFX8
a:chez	WH8Z4Z
a:chf	1^U<CV
a:chi	<C1:]X
a:child	3J;Dag
a:chinese	KNAMLd
a:chiusa	AKKJGc
a:chiusi	JMFMDa
a:chp	DJHL?i
a:christma	@D?H9o
a:chèque	d78B?H
a:ci	TLBU5[
a:cinco	FI4JAm
a:city	<KBMBk
a:claim	0BmBUA
a:clas	8IBJQZ
a:classe	:GCF2p
a:clean	]M?NIP
a:clear	NF3IRa
a:client	bJXD7F
a:cliente	@a_@A=
a:clinic	9F5HWY
a:close	^E2D0c
a:club	ND=KmF
a:clubhouse	:LKM_G
a:coach	GF5;TW
a:cobrado	9@=JJr
a:cobraremo	XZ9X>A
a:code	?CQ@Ra
a:coffee	DKKM8i
a:collect	EfTF;J
a:collection	EVW<TT
a:com	JMANLb
a:come	JR[Dd:
a:coming	YDW>j.
a:comme	=YcJJ<
a:community	9JIMFg
a:como	[Ta3.=
a:company	=KBAPf
a:complete	=NBLLa
a:completion	8JYONR
a:compreso	Z:LeI3
a:compri	:@dI?L
a:compte	DaB;2[
a:comunidad	YKKK@X
a:con	PAM;aN
a:concern	:NEKGi
a:concert	NMBIBa
a:conexión	3C^KOY
a:consegna	ZHEK>O
a:consultation	DIJNKa
a:contact	4IF?Fj
a:continue	OKaEDB
a:conto	OS6B:^
a:contract	OCka67
a:contrario	=>_X[/
a:contrat	YCTN>E
a:contrato	?[;YZG
a:contratto	]EMJ=O
a:controle	=FEI:k
a:convocatoria	CJBKe@
a:correo	6KcW81
a:corriente	>I=JAm
a:cost	P=6B6e
a:costa	??P>aO
a:could	2J?J>u
a:council	AM?J^K
a:count	aH9E[>
a:counter	bLaMD:
a:county	<HNK>e
a:course	@JXNc<
a:court	VH2UOP
a:cover	VRKW2N
a:coverage	KMdA??
a:cr	<>LMIo
a:credit	)<X@>j
a:cros	aMCMGB
a:cross	7MAJEn
a:crown	>HFNDk
a:cuenta	aR2=,M
a:cuota	+S698s
a:current	/IOEAe
a:customer	@LKB:e
a:cut	YG0DVW
a:d	4E1D3x
a:da	BHp31[
a:daar	>BCGAi
a:daarna	U7Z1a:
a:dabei	;Ka=]:
a:dag	7CU?U^
a:dagen	8J:LGr
a:daily	7K=Jad
a:dal	e83YJH
a:dalla	>6AYVY
a:dalle	KB9EJ^
a:damit	?B9>]e
a:dan	p4R6P:
a:dana	EMJNCe
a:danach	??hYC)
a:dank	9EDJGl
a:danke	I<HIBg
a:dann	aTY<>G
a:dans	X<CU@X
a:das	ZM1^NH
a:dass	QFM]8K
a:dat	97SU'h
a:date	Q?NM;W
a:days	J8FBTa
a:de	bF;8WU
a:dead	WDhKJ7
a:deadline	AG;H=h
a:debit	+qYC8A
a:deductible	7ISED_
a:dei	>Y:EQY
a:del	cSF9)U
a:delet	;K^JKZ
a:deliver	ZJVE^9
a:delivery	SF>H9a
a:della	BB9CRd
a:dem	^D)P-X
a:denn	?L]U;R
a:deposit	=@VH7e
a:depot	DNJOFc
a:der	U7>[JW
a:dernier	gHJHF=
a:des	J??MVX
a:descuento	<I^ICR
a:desde	B7UEXO
a:desk	QFaE8I
a:despué	4=_Z^:
a:detail	BINJ=b
a:deuda	KJINHb
a:deurwaarder	aF?E<R
a:deux	3HY6;^
a:deuxième	AIDJDe
a:di	GBK7Aj
a:dicht	HM:MBj
a:did	>J3B?t
a:die	6SKcCV
a:dinner	ADANLf
a:dire	WIV]@;
a:direct	%vXDM6
a:discharg	BNNOHc
a:disdetta	XEa8AG
a:ditta	@M<F<h
a:do	JOHCcJ
a:dochter	RK?K[M
a:doctor	>NTMZK
a:does	UK_D=L
a:don't	V9FZJN
a:donc	0?I92s
a:done	>AKCMa
a:dont	SDAK@[
a:door	=BF=Xc
a:dopo	<2lZ6@
a:dos	C=H75n
a:dose	LHaEW@
a:dossier	^@YAP?
a:double	GMGKAb
a:dover	7JKOHk
a:down	=C^H:L
a:dr	_A7G?P
a:drei	>G]4b9
a:drie	?H]=@[
a:drink	?KEIAd
a:driv	HLaH;M
a:drive	OGZH9R
a:driver	fI=H:E
a:droit	I@/F;q
a:drop	NX9E;a
a:dry	/DHB@h
a:dublin	HMFL,t
a:due	O@EPG[
a:dues	QFCI?X
a:durch	=EX^:H
a:dus	?6<;6u
a:dwarka	DJIMId
a:dès	BI>I]I
a:défaut	@MB[J[
a:délai	RCTA_>
a:día	KQa:UF
a:días	?UaIIN
a:e	6A]M>a
a:each	nQ=F@A
a:early	0IYJUO
a:easter	TM;M9Y
a:een	;;IHaT
a:eerste	cECG]5
a:ein	XbBSO<
a:eine	-A>3ad
a:einer	ELaAII
a:einfach	fBaS@0
a:eingegangen	DH7L5m
a:eingeht	cIGX=4
a:eingetroffen	AL8a2h
a:eingezogen	UZ:EF?
a:einzureichen	;N;Gj7
a:einzuzahlen	bK@I>D
a:either	SDLC>]
a:el	Z?^:=S
a:electricity	CMDMJc
a:elke	PZf8U.
a:elle	1=^PQK
a:else	]IR-NM
a:emergency	:D>MGr
a:emi	BMKNJb
a:employee	GLCGHc
a:empty	?MeJDM
a:en	Q:ZFOR
a:enclos	<GUJJS
a:encore	XH9BEW
a:end	DEac4E
a:ende	CXdAD?
a:endet	XIQC8W
a:ending	4i?CEO
a:ends	+DUPFY
a:energy	V?GKKY
a:engineer	;IS>YV
a:enjoy	DJ<I@f
a:ensuite	AHaB@K
a:enter	bLAJCF
a:entfällt	5:>EWi
a:entra	?HNJA[
a:entrada	EI@GcC
a:entre	3:.AdJ
a:entrichten	WG<F?S
a:entro	aIBE4_
a:entry	fH9F9H
a:envelope	PH[DY>
a:er	?SLVFV
a:era	;D<E<n
a:erhalten	O@W<8V
a:erreichbar	GMEHBf
a:error	9I:LEp
a:es	;KcGGN
a:ese	LAG7]S
a:est	87",av
a:estimat	MOBOHb
a:está	4?9G?p
a:eur	^-2;JT
a:euro	aXYS0B
a:even	BD:QfK
a:ever	KE<H4e
a:every	Da?EXO
a:everybody	2F[=7j
a:everyone	6JEK@p
a:exam	PK_J>F
a:example	"D9^4x
a:except	JN:MUc
a:exception	oLAH]+
a:expir	=JgH<C
a:expiry	?LJKK_
a:extend	>LiSD;
a:extra	UGAF9c
a:f	GBEBAg
a:fa	TDKGc<
a:factura	d71a-D
a:facturé	;ITT_8
a:factuur	?FDL>l
a:fail	ZCIUV;
a:faire	>I97aX
a:fait	:WALGa
a:fall	QDa@;G
a:fancy	4K]J@R
a:fare	bZ0Ea9
a:faute	QK=HaD
a:fecha	<GaS?J
a:fee	TTSX1L
a:fees	0HVJ<a
a:festivo	EC7C<m
a:file	p9RA1>
a:fin	5VG?XP
a:final	2BcE;Q
a:finale	ILKMHa
a:find	cFEDDG
a:fine	aB@A8O
a:finish	4F5J;x
a:fino	EI>DGl
a:fire	DJ@J?h
a:first	BOP:IZ
a:fish	=J;Fa^
a:five	2Y;[Fa
a:fixed	TJ@KEW
a:flat	JJ>Kf>
a:fly	KJ]Ja@
a:fois	CHQJDc
a:folgebeitrag	EN@NIf
a:follow	R@PB2Z
a:food	W@NH^C
a:for	HBCLMa
a:force	EN<N@g
a:forget	aKGM@L
a:form	.CP;eM
a:fort	HHbGAG
a:forward	8G?JBo
a:found	XHOA2T
a:four	(ESR^P
a:foyer	BIAL7j
a:fr	FB3U5n
a:frai	Z@aE^7
a:frau	LG5AMc
a:free	"<K=Op
a:frei	::UBRT
a:fresh	CMaMCC
a:friend	7IZW?T
a:frist	GLaDCF
a:from	R9_<8X
a:full	LPZHc<
a:fully	;MCNKb
a:further	X@n=:=
a:fysiotherapie	EIILMb
a:fällig	s0T<V*
a:für	:+[QMU
a:g	R?/@8f
a:gaat	m*J>HH
a:gal	INJOEc
a:galette	LHAI<c
a:garanti	]HCS;N
a:gas	M:=E5b
a:gate	KFWB2X
a:gave	EJ:ONi
a:gb	<FUC:W
a:gebucht	9KGLCk
a:gebunden	;EC>N_
a:geen	[TI-0U
a:gegenstandslo	EMFHCd
a:geht	I?kN^%
a:gekündigt	GCVS?N
a:geld	oD?=E5
a:genehmigt	:E>JGj
a:general	FLANEg
a:genügt	FJ6hM6
a:gepland	LKKMb@
a:geschlossen	6G0ESb
a:gesloten	<A;G1t
a:gesperrt	NHCI@a
a:get	<?5;Tf
a:geven	ID?GWX
a:gewoon	7<fEIH
a:gezahlt	_M9JIP
a:geöffnet	BLCJ?d
a:gift	4H?A:q
a:gilt	@D6d<_
a:giorno	I7OG<d
a:giro	aKMNJC
a:give	;=gK;W
a:given	3HeFPL
a:già	VG^G:D
a:gli	VG<?C^
a:go	ATCOJa
a:goes	SLHEk7
a:gold	=C[G=P
a:gone	8GU@dH
a:good	DEe?FF
a:got	IB9IUZ
a:gracia	W8>FAV
a:grade	<L<GaW
a:grati	5E7A[a
a:grazie	YXBA8P
a:group	HM8MFl
a:grupo	>C?X1a
a:gültig	=MbDAK
a:gültigkeit	HGeHD=
a:h	,6FJkI
a:ha	1<+C-~
a:haben	0LP7&t
a:habrá	JK>I:l
a:half	RC5=Qa
a:hall	?@0BlE
a:hand	]DJ?2N
a:happen	_=3B6W
a:hard	DL@f;O
a:has	J=;:Oi
a:hasta	BDF:7l
a:hat	WD.AO]
a:hate	[F_ML9
a:have	kAAHPA
a:having	TM=ME^
a:hay	.@RO]J
a:hc	>OHOKg
a:he	5JPIDa
a:he'll	IJ@LUW
a:he's	ON@G^L
a:hear	9Ig?<Q
a:heard	@ITNJZ
a:heat	INHMJa
a:hebben	P6C]@X
a:hebt	9A]ETO
a:heeft	^<IT1N
a:hele	BKEM8i
a:hem	?J;AeB
a:hemo	]IDJh/
a:her	dILFS=
a:here	HFIB5e
a:herr	5IAGBl
a:herrn	?LDKKd
a:het	9FJXVP
a:heur	@I>_VC
a:him	8K?LaY
a:hire	7KJI<h
a:his	cJ4W:O
a:ho	:D_TT<
a:hoeft	V@V8>W
a:hold	GE*9Nd
a:holiday	VFID=S
a:home	U@E?VR
a:hope	ED7D?i
a:hora	3BU@dB
a:hospital	?MDNaG
a:hour	0GTVaH
a:house	CHFGeH
a:how	aD7BY@
a:hrs	SA,ERY
a:hs	8DS]a<
a:höhe	5SGZC[
a:i	a:]G@C
a:i'll	dD-W/S
a:i'm	dB9S7I
a:i've	SM9[AW
a:ich	WB1R@_
a:id	9KYL7a
a:if	cDJ>QH
a:ignore	_K9H@J
a:igual	=b9iE/
a:ihn	8IQ1S]
a:ihnen	MUUP%T
a:ihr	;<E8Ud
a:ihre	e<R@9G
a:ihrem	GY7AIV
a:ihren	Q@ELDX
a:ihrer	LZ[Q8C
a:ik	eEa?G6
a:il	]/NQQL
a:immer	XJcFA=
a:importe	b9CI@J
a:inc	EJGMMd
a:incasso	FW=CVX
a:inclu	_EF]<G
a:includ	LBaG=O
a:inclusive	QGY_3:
a:ingreso	L>GKH]
a:inkl	?_UH?I
a:instead	W91>QY
a:insur	CJiKJ:
a:insurance	N8RA>W
a:intende	LMbYH6
a:interest	ODdD8I
a:internet	6=FMAp
a:into	JG^UQ@
a:is	H?JNBe
a:isn't	6J_I<]
a:issu	DGhTH>
a:issue	bZCDHA
a:ist	>6DOY[
a:it	:HYGaO
a:it'll	>I@IRe
a:it's	X?H@YM
a:its	aEXL1I
a:iva	U]=FGD
a:j	2HDLDq
a:ja	Ka9D9Q
a:jaar	4NL^9W
a:jahr	1>Rc<L
a:jahre	CFCG=h
a:jan	@NKNKe
a:je	XD3aBV
a:jeudi	LOMN<f
a:jeweil	ALZB4b
a:job	6LWCAj
a:join	<J1IAt
a:jusqu'au	GW@A<_
a:just	OBRB5U
a:k	8E7D:q
a:kan	<DS@4k
a:kann	DEV@OW
a:kanzlei	AMEcEF
a:karte	FW;XRL
a:katja	DIFNm4
a:keep	Y=R95U
a:kein	T>5^:S
a:keine	0>NTDa
a:key	9?RJ_I
a:keys	4KaJ<a
a:kg	CJEJBf
a:kinderen	BKCHIc
a:kindly	IICC7c
a:kitchen	GL?HBc
a:klaar	GJF]<T
a:km	1=CAQ]
a:knee	EMENGa
a:komen	0CZ.^V
a:kommt	:ERX@W
a:konto	WX???P
a:kort	ZH<BCW
a:kostenlo	:J?[1_
a:kostet	HI9LIh
a:kr	e.39,C
a:krijgt	4C6B1v
a:kunnen	>IXWX4
a:kunt	7EW<3d
a:kwh	0<MJ@o
a:kündigen	[DCf86
a:kündigung	>EaUX/
a:kündigungsfrist	LL^>IV
a:kč	a55>/J
a:l	9GXI;X
a:l'anno	6YQaP9
a:la	THURV@
a:laatste	4WeW9:
a:label	<MXRa1
a:land	9ICMHk
a:landlord	eGVKC:
a:lane	ENIOHc
a:lang	?I;a8Z
a:las	F2OW^C
a:last	PK-RLc
a:lastschrift	1l@CE?
a:late	_A9FLL
a:later	TaXWS9
a:lease	K@P]CJ
a:leav	QA?d4O
a:leave	ZA3hKA
a:left	%CgCNQ
a:lei	>WZVT?
a:les	SN4=hD
a:lesson	5L=V?n
a:let	TJQCaA
a:letter	TDB?3_
a:lettre	DKPa?F
a:letzte	A[C_F<
a:level	BJ@N[P
a:library	cIBG9Q
a:libro	=B<H<n
a:licence	aH[@<>
a:lieu	GKAAGf
a:life	7CGJBj
a:lift	?JFEJg
a:light	;[<I@^
a:ligne	^JB]<=
a:like	C@EJV]
a:limit	aKVMF@
a:lindqvist	CIkLD8
a:line	aHaC5?
a:link	+FH9al
a:lisbon	4>6Dk:
a:list	VBbT"H
a:lista	8BdSU>
a:litr	EJKMCg
a:little	]L?M;Q
a:live	XE6I7X
a:lo	@.gE[C
a:loan	<LEMIj
a:local	^GRK@I
a:location	VJ?KFR
a:lock	XXcU:/
a:london	9@9Jp0
a:longer	9Cp1DG
a:look	RGWF2O
a:loopt	IEaW>A
a:looptijd	IJJJ@]
a:los	<WMM=[
a:lose	JJiH:5
a:lost	HEt?.2
a:lot	2I:MHt
a:love	ZJ@KEU
a:lovely	>L>M]W
a:ltd	EKMMGa
a:lunch	5?GM<p
a:là	UBMSd9
a:läuft	?IOYCQ
a:m	6BHDXa
a:ma	7D_D9X
a:maand	8Ll69D
a:maanden	;?[8Fb
a:maar	BF@I6o
a:made	^E><7V
a:mag	9G7:Cl
a:mail	1^@i>K
a:mailbox	^L>JBQ
a:main	KMDMBe
a:maintenance	@K[JJJ
a:make	eMTDU7
a:maken	lHJK@8
a:mal	:aFHFO
a:man	aK5E4a
a:many	ALCCeE
a:mar	AMKNKc
a:march	_GXLA>
a:mat	ADWE?Y
a:match	aNRL[6
a:mate	XBQ?NE
a:matter	lK:J@<
a:mattina	@G<Gg>
a:may	VC>3;f
a:me	c<G@6L
a:mean	bJ@JAH
a:mediodía	CHTCi4
a:mee	T5Q:XF
a:meer	23QU1d
a:meet	FOKMbA
a:mehr	HAOR2a
a:melden	KID9U[
a:member	MHSB;U
a:membership	_?5d=G
a:menu	@K:_<W
a:merci	I?XHWR
a:mes	7TMRBU
a:mese	,XQOHT
a:mesi	9<HT/h
a:messe	JMDN8l
a:met	FDS,Qa
a:meter	MH@LBh
a:mi	e>H5PD
a:midi	e=26TH
a:midnight	QFNI;X
a:miete	9<WIHe
a:mijn	G@TXGQ
a:mile	>HNK@c
a:min	G9?H;k
a:minuit	K?kW;)
a:minut	@KOI.n
a:mir	ZGQ@TA
a:miss	aD@KPK
a:mit	R:>APc
a:mittag	CKDe;B
a:mme	YF@XNC
a:mobile	TFPC@S
a:moet	3HZ>Ca
a:moeten	KMHMFc
a:mois	:PgCHC
a:mon	SJ_^'F
a:monat	U<FY?P
a:monate	9KWBB]
a:monatlich	EYfMM7
a:monday	5K@IDl
a:montant	gY@C>;
a:month	[LEbHD
a:month's	aJ:HHW
a:more	X:P;ES
a:morn	E>6DT[
a:mortgage	SCaK?E
a:move	.EWS,Z
a:moved	YNMK5[
a:mr	1AJH.u
a:mrs	ML^K@H
a:ms	8C=B9n
a:muss	OAa8a9
a:must	[EY@T@
a:muy	hA?DF=
a:my	aF9D/[
a:más	a<A8;Z
a:même	ZEYMc3
a:möglich	5GYIXK
a:müssen	EGGf8J
a:n	Z5=@<U
a:n'a	<J^GGR
a:n'avez	YP<KFN
a:n'est	7FQCQ]
a:na	5@77bU
a:naam	VKJLaA
a:naar	a9?4OX
a:nach	;8E:Lo
a:nacht	BC:E_P
a:nada	YHCc:=
a:name	3IpD,P
a:named	RIUL;P
a:ne	T5UGMM
a:need	E6O8[X
a:neft	DMKNJa
a:nella	FJAHf=
a:netto	fXEJJ3
a:neue	2<PP2b
a:new	NKMV.Z
a:next	B:bEZE
a:ni	>DPX;X
a:nicht	;DYZHN
a:niente	SGSZ;P
a:niet	R?HR;[
a:nieuw	??CH:h
a:nieuwe	Y^Z5V5
a:night	*CLCXZ
a:niks	XA_C<Q
a:nil	)G=H<y
a:nine	:UNHSR
a:no	K2TUAX
a:noch	^>(>aI
a:nog	[=OY/H
a:noi	8YS?VQ
a:non	@2T_CT
a:none	DBc@7E
a:noon	"AG=b_
a:normal	KO^GY>
a:nos	9@]=4Y
a:nostro	KE<B:e
a:not	V>KO=U
a:noth	-1YBHh
a:notice	gCQ=[;
a:nous	a0LSX?
a:nouveau	?EX>BZ
a:november	LK@LMb
a:now	W<?E2a
a:nr	GMHNCd
a:nulla	6[WMaI
a:number	W>b@)J
a:nummer	HM_=DJ
a:nuovo	BGQJ:^
a:nur	,I,:At
a:nächste	3BRV;U
a:o	kTFU?3
a:o'clock	WE=G9V
a:oct	ELLOKa
a:oder	eC/UGA
a:off	FLZN5R
a:offen	f8>E6O
a:offer	NHN:US
a:office	[;QE=R
a:ogni	DJ:M6j
a:ohne	a@T-GQ
a:old	*?]AOO
a:om	I7:Xw-
a:on	fSQP9A
a:once	NGR[:O
a:onder	aMJLK@
a:one	?;S;VZ
a:ones	=Z;?Va
a:online	RR?TWK
a:ons	6?7VWW
a:ont	HLBLBd
a:ontvangen	-2R>;m
a:onze	b>7:ML
a:ook	;<L<Na
a:op	Q:/P=l
a:open	d7:LBK
a:option	7L>WBj
a:or	fBXT["
a:order	LDK5gE
a:ore	+2%Iz;
a:original	<MMKHa
a:ort	@>ELEi
a:other	cGaTE5
a:otherwise	W@V[H8
a:otra	QYU@UD
a:otro	>RTdW4
a:ou	bFaa+3
a:our	CAZ@3]
a:out	]?9FbK
a:outside	^J9CV@
a:outstand	3H>JIl
a:ouverte	cD>MGC
a:over	6JN6Ji
a:overdraft	HLDNKa
a:overleaf	QNAK?_
a:overmaken	pIDB0:
a:owe	EGKFDa
a:owner	?H[H;T
a:p	8A'AZb
a:pack	<K=JCl
a:paga	4F0>Sn
a:pagado	Q?aFBN
a:pagamenti	BZbK?A
a:pagar	iKB?><
a:pagare	jCBC<;
a:pagata	(CJKJx
a:pagato	M@ZEBM
a:page	T?7F4a
a:pago	A8KEAf
a:pagopa	pHCFG0
a:paid	HB.KOf
a:pancak	LNIN;h
a:paper	iCID/K
a:par	1PKU?f
a:para	X9I=IY
a:parent	EI;Fl<
a:pari	CIQL@]
a:parish	;KGMYQ
a:park	FH6Em;
a:part	&CaPYJ
a:parte	aE[JH5
a:pas	X3[FRE
a:pasa	aJFD0a
a:pasaremo	7OER?a
a:pass	O]HV8O
a:passano	GHUF4e
a:passe	V8[HAI
a:passport	GG@G:g
a:passé	WGSCW@
a:past	EIOJ=^
a:patio	DF>I;j
a:pay	k;,SIE
a:payer	XUA=9a
a:paying	9NGISg
a:payment	a/TCW@
a:payroll	ILINaF
a:payé	8IIMIk
a:paz	WF:]:L
a:pee	?KCLe<
a:penalty	_K=JAJ
a:pendiente	aAKNMA
a:penny	bNC]F>
a:pension	:J>@_[
a:people	JLBYa?
a:per	7OEGHh
a:perché	aDKZ2L
a:period	RHED>a
a:periodo	a<TSGF
a:permitt	IKNK>a
a:pet	aBXJJ>
a:petrol	]J^MC?
a:phone	K:aXI9
a:photo	MF^J<K
a:piano	CM@G_O
a:pick	9LaY9A
a:pin	VJ@LJa
a:pipe	>I>K^N
a:pièce	>M:?eL
a:più	SB1]3X
a:plac	ILaH[@
a:place	eF9BUJ
a:plann	<G?LeI
a:play	=HfGa:
a:plaza	T>4A/m
a:plazo	P5aD6O
a:please	c>G9a:
a:plot	EHCL?g
a:pls	t??=V+
a:plus	f<HW;D
a:pm	1>>Naa
a:podremo	=GN:cG
a:poi	U9XULB
a:point	=LQHDb
a:policy	AGa[]9
a:polizza	VI=P@^
a:pop	[^GK@C
a:por	I0SO0g
a:porque	BKPOb;
a:port	DL@L=i
a:porta	>IVEo.
a:portal	AI8J]R
a:post	C?JMT[
a:poste	BNUZ@=
a:posto	CJ>JVT
a:pour	JQ0XPZ
a:pranzo	DG@F?i
a:prei	AIOB?^
a:premium	J9FBTb
a:present	[?EG>S
a:presso	]E9ATH
a:prezzo	>YF>VV
a:pric	DJ5FAj
a:price	2U[AKQ
a:prij	SJV77^
a:prima	^AP6CM
a:prime	JKFNNa
a:print	9FaR/U
a:prix	:IJRQU
a:prize	aI?K?O
a:pro	EKB[;a
a:prochain	_?2L<f
a:property	XDcJA@
a:prorroga	MNeIN>
a:prosegue	BHd]?:
a:protection	@>8BCp
a:provid	5FUITS
a:préavi	IIcBDD
a:prélèvement	>_9EHS
a:présente	EKFLLd
a:prórroga	AYbFEA
a:pt	IIAb?H
a:public	hGWJA5
a:puis	IEWB?V
a:pump	6L9ICl
a:purch	@KMOOb
a:purchase	/ZFKBc
a:put	UTS7LJ
a:può	XKL<4[
a:póliza	aDRHBJ
a:quai	JMEL>d
a:quarter	=NQMBc
a:que	XDK/XS
a:queda	T@M:D_
a:quel	NKj6F8
a:quello	HIg??@
a:questrade	DIKMMa
a:qui	T@5S7Z
a:quien	?K>F:l
a:quindi	7DLAAe
a:quoi	UHJDc9
a:quot	dNMMFG
a:quote	DK@MEf
a:r	J^XA8G
a:rain	BJ?K;h
a:rata	SR:UAN
a:rate	Z>aE<K
a:rather	aGYQ5H
a:re	S?NJCU
a:reach	.IlG6N
a:read	KI=EKf
a:ready	bIAODG
a:reason	FLMHaE
a:recargo	W;:A>T
a:receipt	GE3FaN
a:receiv	&A?IA~
a:receive	9G^DAL
a:reception	GKMJ;a
a:rechnen	ZEACR;
a:rechnung	aL^D<B
a:recibo	?T8TBX
a:reconduit	?GU_?F
a:record	FI?JBi
a:refund	>GK:^X
a:reg	ZLDG>U
a:register	HBZ@UK
a:rehearsal	=DFL>j
a:rejeté	B9HMKi
a:reken	J[A=<U
a:releas	[J9JBX
a:release	aH?FBP
a:remain	g>:[9?
a:remov	EN_I?F
a:renew	*N_aNC
a:renewal	QUPg48
a:rental	LHCMMa
a:renueva	:FXT=R
a:reopen	6NLMEn
a:repair	>LKHBa
a:replace	;LROLb
a:report	PH^F3P
a:request	AG8KFm
a:requir	;F<IcJ
a:requirement	:OANIi
a:rest	oX7?c"
a:resta	>[:g7<
a:reste	CX<D>b
a:result	^CQD3K
a:retail	HMJNIa
a:retour	>LMM_N
a:return	F;M=Cc
a:review	XKGM@R
a:reçu	9FSIQ]
a:rien	9WgX5B
a:right	QC^:MD
a:ring	LE<;+t
a:rinnovata	CM;cBX
a:rinnovo	LKADHc
a:risulta	KFAKIe
a:road	IIKK:c
a:room	5B7DjE
a:rosenmontag	FJ>Kg?
a:route	CG7aj3
a:rs	gB1C5I
a:rt	FKJNKa
a:run	GKBLi;
a:runs	@Ka:c<
a:régler	jMIJ<:
a:réglée	/DBLHt
a:résiliation	IZU@HK
a:résilié	_FO;FN
a:s	J[WD-Q
a:s'il	aJBHN@
a:sa	RG8B7h
a:said	0@7F4~
a:saint	AJCM<h
a:salary	5C?IYe
a:saldo	EN:SA_
a:sale	OFLI,a
a:salida	>IJGaD
a:salle	6?5DgH
a:salvo	?FaP=J
a:same	BXUC>W
a:san	9E:GEe
a:sans	E<?<Td
a:saranno	>HB>@h
a:sarà	b8W;T=
a:sat	=LAF5k
a:saturday	;L:JYZ
a:sauf	EHc:GE
a:save	9G8G;j
a:says	WJ<HB_
a:scadenza	LMDIHa
a:schautag	CLEMIa
a:scheme	HNFaB?
a:schon	:F@D;n
a:school	HBG?t4
a:schreiben	^G[NG9
a:schriftlich	<G1[e,
a:schrijven	,r5Y4;
a:sdd	AcIJ;B
a:se	EHZ@LV
a:season	;L9YDh
a:seat	XE46aG
a:sec	EKIMIa
a:sech	BHL;Ba
a:second	A?=E=i
a:seconda	OX?JGW
a:security	KOeJY8
a:segunda	[IFI^=
a:sei	JLYG]@
a:sein	Z;:a]4
a:seis	9=PZ>X
a:selbst	@Z?>cK
a:sell	aN]IH6
a:semana	C?<AUc
a:sempre	DWaI@B
a:sender	II=HYS
a:sent	FF5AUb
a:senza	VCWR.M
a:sera	dP^KD0
a:seront	J;L_AR
a:serv	AJ[La9
a:servic	>HaJHO
a:service	9AeAOK
a:set	XIMA?[
a:settimane	=AUGTQ
a:settl	1C@J<p
a:seul	@IaBHO
a:sgd	]I:M>J
a:shall	ZE]5X4
a:sharp	IL=L9l
a:she	cHVB5B
a:sho	ELJLDa
a:shop	]EdHV.
a:short	8K9I[_
a:should	GDPF@^
a:shout	;LTK<a
a:show	3A2=Qs
a:shown	RI;KC]
a:shut	IG[K8K
a:si	F8MVJW
a:siamo	AD?F7n
a:sich	BCWL<X
a:side	ZK;I<V
a:sie	6OW[DM
a:sig	@KIOLe
a:sign	NFV=QM
a:signature	AC5D_^
a:siguiente	42];=^
a:silver	:KXH;Q
a:sin	<4I)Xb
a:since	O=ZFNK
a:sind	6CVWIW
a:sinon	NB6ZQL
a:sister	CI:ICj
a:sit	fGAJBH
a:site	6YTEUN
a:six	:H^JPU
a:skonto	fIBJEB
a:slip	^HPE<O
a:slot	JKa6@X
a:sluiten	[B=Fa=
a:small	NJ?KDa
a:sms	ZI>A[E
a:sneek	AEANEl
a:so	HI;;_]
a:sofa	ML?JaL
a:soir	9CaPW6
a:sola	EJjKI9
a:sold	TLIFc6
a:solicitor	lKFMJ4
a:solo	);Z5Ke
a:some	>K>IEg
a:somebody	RLT?e0
a:someone	NKA?_L
a:somme	^VC<a;
a:son	<G4<_g
a:sono	XCXU6A
a:sonst	=C7[ZQ
a:sont	PF6V_G
a:soon	;J?I?h
a:sorry	JH:H>f
a:sort	UGPG5T
a:sospesa	]ADE>R
a:space	>MHM]V
a:spese	fG@E@D
a:sport	?J]Ef8
a:spring	2VED:e
a:spätesten	NOaGN@
a:st	^HBJ9N
a:staan	P@EEG[
a:staat	eA09a;
a:staff	=L=L?o
a:stamp	SJ;HSW
a:stand	i;SU,=
a:standard	?FaF:L
a:start	XDJC"]
a:stat	?NaK[?
a:state	8M=KEj
a:statement	EH9IDj
a:station	_KPE8O
a:statt	;<6AEo
a:statu	<EUH9Z
a:stay	LPf5S=
a:stehen	BLDLEb
a:steht	=GDJCi
a:stilzwijgend	CHnFE1
a:stock	;K?E?m
a:stopp	9?EBa_
a:stopt	YE:c?@
a:storage	YETL?I
a:store	V>ZC^@
a:storniert	=KJLFf
a:straight	JK7IKk
a:straße	;C;F<n
a:street	<J5I=o
a:strom	WC@CAV
a:stroom	f=LCBE
a:student	PG=K?g
a:studiedag	EKEJ8j
a:studio	>H9J=m
a:su	+Q?DhT
a:sua	;?0CZ^
a:subject	>K5KBn
a:subscription	GaaCG?
a:suit	lDAA8=
a:suite	BYD[=S
a:suivant	@VBLCa
a:sul	P@4CKa
a:sulla	DaHB1T
a:sum	l82G=>
a:suministro	eIBEAB
a:sun	AM@L=l
a:sunday	LIAK:a
a:supply	UGFE@[
a:sur	A_83RW
a:sure	aPJNDC
a:t	Q>-D3g
a:tag	aC=Y6F
a:tage	;G<H<s
a:tagen	;DCKFh
a:taken	G/6KWc
a:tap	]LFM=U
a:tard	a<L^>;
a:tarde	e=;?6M
a:tarjeta	Ph1<QA
a:tax	GOH@=a
a:te	JR7[UK
a:tea	XG:H:[
a:team	9HGK@g
a:tell	9EGaOX
a:teléfono	;HaQ6L
a:ten	UA=DVQ
a:tenancy	1L=JGo
a:tendrá	:HAGXa
a:tenzij	aHT?AG
a:termina	@d.GKJ
a:terminant	GS?LJV
a:termine	QBZ89P
a:terug	2EYVXV
a:text	;GWGFZ
a:th	b8JK>K
a:thank	OAFF<_
a:that	TEbRT7
a:that's	b>HWFD
a:the	cBMLKM
a:their	aFOV+K
a:theke	kH?DG4
a:them	LCQ4G^
a:then	]Ek?H1
a:there's	?>4XWa
a:thereafter	M]^KE>
a:they're	5JVHC]
a:third	?LBNJh
a:this	J2OH0b
a:three	0<J8Ua
a:through	3a"E8z
a:thru	HJ:LFk
a:thursday	SLEJ0g
a:ti	BX<B=^
a:ticket	FBH;Pg
a:tiene	B?K@VY
a:tijd	XFaDM;
a:till	%EJXkC
a:time	OD^?LL
a:to	MC@MRa
a:today	:E<MAm
a:todo	-dH[;G
a:together	>dFMDN
a:told	SG9B:^
a:ton	UFUY>C
a:too	?MEGVa
a:top	a6YF9N
a:tot	<B%WDn
a:total	J<FD:]
a:toujour	<JDLKi
a:tout	C?O>Ad
a:trae	=D?Gh?
a:train	=F;@Th
a:transfer	@IIKCg
a:travel	>M5KaM
a:tre	7AI=W[
a:troi	8NTA?h
a:tu	AgS78G
a:tua	8AQHEf
a:turn	3O:a8e
a:tussen	<A5CXU
a:tutto	SXX?UA
a:twee	S@M=PT
a:tweede	aYAH8N
a:twelve	<IM^@V
a:two	(<H;Y]
a:type	KNGOKa
a:u	;,[BIf
a:uhr	22EMqB
a:uiterlijk	YG[E5R
a:um	5?AHRa
a:un	"EX@>i
a:una	E4>=Og
a:unas	JIILFa
a:und	ZCaI>L
a:under	TE]@3M
a:une	HWN4Ea
a:unles	aF{4F#
a:unpaid	LT@KGV
a:uns	G<.SaY
a:unser	bJ@F@R
a:unserem	iCT>A8
a:unserer	=N@D[]
a:unten	_ZHF?<
a:unterricht	DLAF:j
a:untersuchung	AGMMKc
a:until	[E-SQ[
a:up	]9A:JY
a:upi	+R]H?Y
a:upstair	FLHK7g
a:us	IVZN<N
a:use	NU.GUc
a:used	BI^F5U
a:using	S>2FfI
a:usted	4?XB9_
a:utc	DKIL<_
a:uur	%50CxF
a:uw	JSA9]R
a:v	<BAI3v
a:va	[=N8CQ
a:valable	II;LHi
a:vale	=@P[.b
a:valid	=JGIFa
a:valt	UBdG<7
a:van	eYICBE
a:vanaf	TC?CNW
a:vanzelf	CclII-
a:variable	8HdJJC
a:vast	WGDY,a
a:vat	+6q@A3
a:vehicle	aHNG=Q
a:vereinsheim	XB?DMM
a:vereinskonto	lK??B;
a:vergo	EIILMb
a:verkauf	@HFMDd
a:verlengd	<?WR9T
a:verlengen	BJ_Ea;
a:verlängern	BLK]S7
a:verlängert	ACQP>Z
a:verlängerung	@IaY7?
a:vermeld	dKHKJ>
a:verrà	iALAW2
a:versement	LA:>r=
a:verser	gZGF0G
a:verso	RF=Hg8
a:vertrag	WH6aAY
a:very	aI?I<S
a:vez	=a;H?Z
a:viene	BM?EaK
a:vier	=DLF^Q
a:vieren	>?5ChB
a:view	KG@L?^
a:virement	P9;B>a
a:visa	*_.F7c
a:visit	5KZJWL
a:voi	5L:aPP
a:void	KG,=>o
a:voldaan	G=EC9e
a:vollständig	7JCH@o
a:vom	M^@FLF
a:von	Na@>HP
a:voor	@NL'Ge
a:vor	"OMZK]
a:vorbei	5DfDND
a:vorher	6Fk3Z3
a:vorliegen	FF3]OS
a:vormittag	BNKOMa
a:vos	a:FHDN
a:votre	^V"PYF
a:vous	cWa7I:
a:w	AITF;^
a:wait	bJUC4A
a:walk	4FUJcN
a:wall	CFDL@f
a:want	RE/ZG^
a:war	4S9G8o
a:warden	AKcGAE
a:warm	CLCCh=
a:was	<>FB3v
a:wasn't	@NGOJf
a:water	:CNE.o
a:way	VL9L<a
a:wdl	EKKNLa
a:we'd	VESI:P
a:we'll	Q^R=LH
a:we're	Y@6I<W
a:we've	4DKDVb
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	?TNI*a
a:weekly	9IVILU
a:weer	<7aT5a
a:weg	S@b@)R
a:wegen	SK<E3h
a:weggooien	GIDKFb
a:weil	@aTa@9
a:weiter	7BaV6L
a:weitere	WS?O:S
a:weken	AB@EKl
a:wel	BBBKAj
a:welcome	AE/Fb]
a:well	QH9I8e
a:wenn	@HXKAX
a:went	@HBNEk
a:wer	2HN;k@
a:werden	/4NDaV
a:were	9G4H=x
a:werken	EGBM8m
a:werkstatt	@M?HYa
a:weten	:IVD^I
a:what	0Bf>FX
a:whatever	<GaK_7
a:when	a:h?+?
a:where	>M]@]B
a:whether	KI-+sF
a:whichever	6GTD4d
a:while	=J<J@r
a:white	<KC@^a
a:who	nH/EL>
a:whole	eF>HCE
a:wieder	Q]KQ%Q
a:wij	MSH5VT
a:wil	YHb?>>
a:will	WIaFGB
a:wilt	EK>aJR
a:wim	KNB]=U
a:window	mN:F4F
a:wir	FG5[SV
a:wird	J6THBX
a:wish	2JKTQV
a:with	4PO;Ya
a:withdrawal	1AILAs
a:withdrawn	aJMKEG
a:within	6K1JQt
a:without	QYV5a>
a:wochen	>HiB;I
a:won't	C:Qj?G
a:worden	9AMGDe
a:wordt	R+^YU<
a:work	*HV?S^
a:worth	9ELL=k
a:would	pENG@7
a:wrist	EN>M^P
a:write	/Ea65b
a:x	DA::Ir
a:y	FKeNAH
a:ya	1XGa.Z
a:year	E9aY9N
a:year's	UKUZ@A
a:yearly	;aBAe<
a:yet	iIKK>=
a:you'd	PET<WK
a:you'll	>>kA]<
a:you're	C[<_FU
a:you've	Z@G:BT
a:your	OOPJ@U
a:zaal	CI?Dp2
a:zahnreinigung	ELKNMa
a:ze	:HU9WK
a:zeggen	eI>XC@
a:zeit	SF/T2d
a:zelf	5Z<FIf
a:zijn	W7<RMQ
a:zit	EDWa:D
a:zonder	:EhEEA
a:zu	[R7HTK
a:zum	OC-Z+l
a:zur	FD6ZXJ
a:zurück	+F4KkR
a:zurückgegeben	BAJNGg
a:zusammen	:EMNOa
a:zwei	M?M49a
a:zweite	CM?[f9
a:zwischen	6B3@^M
a:zł	d25;-D
a:{x}	FG"KV~
a:¤	[PGH9a
a:º	5=dDMG
a:ça	aFYH@9
a:è	>G@1<}
a:échéance	>AGNJg
a:été	7:LFDl
a:être	MDMa1F
a:über	9KSEKa
a:überweisen	l[BA<0
a:überwiesen	@<CKKi
a:übrigen	<@7DRa
a:⏎	f3S39J
aa:! !	3A9IOm
aa:# #	OF9FF_
aa:# %	L6]@.W
aa:# .	4I2VmN
aa:# :	"<OIoT
aa:# ;	WF>LZE
aa:# a	<;S=fH
aa:# ab	9fDJ[;
aa:# af	?fBBF>
aa:# al	HZ9Jg8
aa:# alle	ME;HOW
aa:# am	)=S@aS
aa:# and	M@-Y[K
aa:# anni	>>ID<j
aa:# at	8K>IaO
aa:# b	NI5J6g
aa:# betaald	4MKONm
aa:# bezahlt	6JKMMj
aa:# bis	bB7=WE
aa:# by	[c:FY2
aa:# c	8EPK@]
aa:# cr	<>MNIn
aa:# days	O9BC2k
aa:# de	T^4U8R
aa:# dr	VJHL=X
aa:# due	OLFL;]
aa:# dwarka	EKJMKa
aa:# e	EE4Y^H
aa:# each	l@aKB+
aa:# en	7A8BZT
aa:# eur	]33<?V
aa:# euro	aZJ0AF
aa:# f	:FVHRQ
aa:# for	f<.Af5
aa:# from	aH4@8[
aa:# gal	INJOEc
aa:# gb	<FUC:W
aa:# goes	=cEFU@
aa:# h	&6DKqE
aa:# heur	@I>_VC
aa:# hora	<J^FUB
aa:# hour	=LT]BJ
aa:# hrs	DA,FSa
aa:# hs	9EV]^7
aa:# in	a9+Bh5
aa:# is	EC6EOh
aa:# katja	DIFNm4
aa:# kg	EKEJFb
aa:# km	8BKESV
aa:# kr	X88A9P
aa:# kwh	9I-LA~
aa:# kč	a55>/J
aa:# l	?I?LFk
aa:# litr	EJKMCg
aa:# m	@GEL6m
aa:# maanden	GGDJAd
aa:# min	9JBL?o
aa:# monate	ECQ>SZ
aa:# month	QBAQ:a
aa:# more	fFCNJ@
aa:# no	EOLMf>
aa:# noon	JNTN;X
aa:# of	U@8H:a
aa:# off	MH=JCc
aa:# on	]P0LEK
aa:# open	pDGI@3
aa:# or	<KZYCZ
aa:# p	9E0EaP
aa:# pagata	.GLLKr
aa:# paid	.GKLJu
aa:# payable	aIJMDD
aa:# per	M5[>aG
aa:# plus	]W=GL@
aa:# pm	2=?N]Y
aa:# receiv	2FLMIo
aa:# service	>KZNKL
aa:# sho	ELJLDa
aa:# tage	<J=I>p
aa:# te	=HGIEk
aa:# till	0I6JgL
aa:# to	5U%LEm
aa:# tot	>D?QDb
aa:# total	AKNNNd
aa:# u	H:"ShA
aa:# uhr	53FNkE
aa:# und	6B3@^M
aa:# utc	DKIL<_
aa:# uur	"53ErI
aa:# van	:2EL@v
aa:# vat	06wAC)
aa:# view	>JNNNa
aa:# will	^>0W[E
aa:# with	5I6LZY
aa:# x	BHGNAh
aa:# y	HH:H^G
aa:# year	:CZ;2T
aa:# you	9JVLIZ
aa:# zł	d25;-D
aa:# {x}	NV7F:T
aa:# ¤	[K?E6Z
aa:# ⏎	aR6C5R
aa:% #	/D?NJr
aa:% .	KAYE?N
aa:% de	aE?IAN
aa:% skonto	gIBJEA
aa:. #	YN>@EU
aa:. after	]MaLE8
aa:. ask	8JLJ:e
aa:. if	DMUL;[
aa:. m	GJ6JaK
aa:. no	O>OA4_
aa:. please	>JaJZG
aa:. thank	dEDNLD
aa:. this	fGCLJ=
aa:. you	L@E<+f
aa:. your	G>NC8a
aa:. {x}	BLAOBk
aa:. ¤	^;AO2Q
aa:: #	>8KGaZ
aa:: de	KOCN<j
aa:: no	VL?F:U
aa:: une	?I5B:n
aa:: {x}	XZ9CZD
aa:: ¤	abOO-7
aa:; #	QKSL8R
aa:; after	HKOVY7
aa:; de	BB6d<X
aa:; from	LLFG<^
aa:; if	KZ[A7R
aa:; in	9?SUXK
aa:; no	<E7C>p
aa:; otherwise	XLS]77
aa:; si	RIXb<4
aa:; we	VJ1@Mc
aa:; we'll	4LUK;c
aa:; your	MG?HEY
aa:a #	;7+CcU
aa:a day	bMRI_1
aa:a free	>K>@@j
aa:a further	RHjLO4
aa:a la	XHSZV4
aa:a las	O4X_U;
aa:a m	:HbGMG
aa:a month	bCJURB
aa:a new	CDlC4@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	YJ]UD7
aa:a {x}	"=(F<~
aa:a ¤	DY=UB[
aa:a été	A<>HHo
aa:aan de	iH?A.T
aa:ab #	A;2<>m
aa:ab .	VI_Ra.
aa:ab und	@a?IJX
aa:abgebucht .	8mFMG5
aa:ablauf {x}	LMDJ=h
aa:about #	FL<M[N
aa:account #	aINNJC
aa:account .	?H[IaH
aa:account is	<aFLIP
aa:ach deposit	:HMNOe
aa:af .	]RN9HH
aa:af van	9aIIKE
aa:afgeschreven .	a2HMIK
aa:after #	KG8FGa
aa:after that	MFYWP@
aa:after which	LIYA3U
aa:again .	2G2I;w
aa:again on	GLNOKa
aa:agre .	Y?BNMP
aa:ahead .	9=VKGh
aa:ahead of	DOKOKb
aa:al {x}	+D#I2~
aa:all day	@N;MDj
aa:alle #	+99>~*
aa:alle ore	BJ0CEj
aa:allow .	GM@ODc
aa:altri #	ZI]UF<
aa:altrimenti il	KLAFd8
aa:alway .	fHDM?@
aa:am #	YH<JTM
aa:am .	,E+HcN
aa:am at	KODOKc
aa:am to	IL>M/w
aa:am {x}	^ZO<)M
aa:amount ¤	<GNNOe
aa:an .	3B/XaZ
aa:an dem	UKB^E?
aa:an den	<K=DbM
aa:an der	jG8?I6
aa:and #	MC2GYS
aa:and a	2GPHPY
aa:and again	DIENGc
aa:and are	>KWMDb
aa:and between	KNCMMa
aa:and bring	_IaLS1
aa:and come	DK@NJe
aa:and ending	IM9ONh
aa:and ends	LN7NIl
aa:and get	0G8E:t
aa:and i'll	bG-X5I
aa:and no	SIk]>1
aa:and not	^NaID1
aa:and noth	UH]D;C
aa:and open	DOJOOa
aa:and our	6K:MEq
aa:and pay	EJCT6e
aa:and renew	@aXCMJ
aa:and reopen	?NLNFf
aa:and so	dcWMD.
aa:and that	DLKKHa
aa:and the	Z8a@"M
aa:and then	FWdF[4
aa:and there's	OK8[aC
aa:and we	K@OW+]
aa:and we'll	M-+MOi
aa:and we've	>L<NGk
aa:and will	.GWE8b
aa:and you'll	9HZ?aG
aa:and your	aIT0<M
aa:and {x}	TP5J/j
aa:and ¤	bV8KLC
aa:anno .	FBIG>a
aa:another year	AMcTT6
aa:any time	9L>MZU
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
aa:as you	?=/;Kx
aa:así que	<B>KCo
aa:at #	-=WGgB
aa:at noon	8J7F_[
aa:at the	Q@RERM
aa:at ¤	.;MWE_
aa:atm wdl	EKKNLa
aa:au plus	a<M]A8
aa:au soir	9CaPW4
aa:au {x}	GG"K<~
aa:auf #	HKCNKe
aa:auf das	dH7>8S
aa:auf dem	i>25>E
aa:auf ihr	4@BJIn
aa:auf ihrem	.FFGFq
aa:auf unserem	mEC@D4
aa:aus .	F:X9EX
aa:aus dem	HKFNIe
aa:aus und	LKfJK<
aa:avant le	kHaJ/8
aa:avoid a	UI?DFU
aa:away .	>GXCMZ
aa:año .	FFgZM3
aa:b .	a<:ERD
aa:back .	/A9<ed
aa:back on	cF=C9J
aa:back to	YBHBf9
aa:balanc payment	dLONL=
aa:balance #	6IELJk
aa:balance ¤	2BELNo
aa:bank transfer	ELNMFa
aa:be cancell	qLE@I3
aa:be charg	/fPV=:
aa:be cut	aNKNL=
aa:be offer	LM_=S=
aa:be paid	@KCJaR
aa:be renew	BMA_;Y
aa:be sold	[N;K_6
aa:be taken	P6:OXX
aa:be the	RLWaF5
aa:be ¤	6?BMMp
aa:beantragen .	:IR?Ha
aa:because of	5H5I@u
aa:because the	XDiCP2
aa:because you	<FKHKg
aa:bedarf .	INhJM;
aa:before then	YIaK>A
aa:before you	PJ]Ia5
aa:before {x}	TN>NFa
aa:beglichen .	9KDHGk
aa:bei der	RH<Qe+
aa:bei uns	UC4ZPJ
aa:beitrag von	DGLKKa
aa:bent u	CJhAB;
aa:berücksichtigt .	5J:B5q
aa:betaald .	fNBCL=
aa:between #	MB-F]N
aa:bezahlt .	:IeJBR
aa:bij ons	BD7NOa
aa:bij u	CI@IDf
aa:bill ¤	:DLGEj
aa:binnen is	^GHaV1
aa:binnen zijn	ME>RLS
aa:bis #	bC6=^?
aa:bis zum	GMBMJf
aa:bis {x}	IE7DJp
aa:bisogno di	GK_H>K
aa:bleibt die	GFEKFa
aa:book .	RE;KAW
aa:both days	FNeL^5
aa:bring a	=IJ@i7
aa:bring it	VK?MXH
aa:bring the	^I=KPA
aa:bring your	QC>H>[
aa:british gas	:DLGEj
aa:brought forward	ALLMKa
aa:busines check	?MNOO]
aa:but your	>L@NJh
aa:by a	?MEKWW
aa:by and	KM@MLc
aa:by bank	?MOOId
aa:by direct	4eaJI8
aa:by phone	QJYQ;M
aa:by the	(IEG5w
aa:by then	uJMLC(
aa:by your	<FEMLk
aa:by {x}	TAMG%b
aa:c #	@KHNJf
aa:c .	:HINAe
aa:can be	7KOE[V
aa:can have	GOFAbP
aa:can you	4IGLaT
aa:can't come	CM6Cag
aa:cancel .	CH>bQG
aa:cancell .	aH>;9Y
aa:card .	7FUOa@
aa:card on	XMaMN;
aa:card payment	<<FGGg
aa:card will	EaTHF@
aa:carri forward	EJKLKa
aa:carry on	BJYTV>
aa:cash or	hMKLB=
aa:cash to	WI<GBN
aa:caso contrario	H@VUY>
aa:chang .	MI==_U
aa:charge .	a@?c;5
aa:charge your	V;AVHQ
aa:check #	6GIMFo
aa:check ¤	>MNNN_
aa:cheque #	=LIMJf
aa:chf #	2_O?EW
aa:child .	6NHMac
aa:chinese new	KNAMLd
aa:clinic #	?G@JXO
aa:clos .	TH]Fa4
aa:collect ¤	acJNI4
aa:come .	RN>BWT
aa:come and	>KdK6M
aa:come first	;KRLQV
aa:come off	]SUIH8
aa:come to	'E_J<V
aa:comme vous	@XaLKD
aa:como muy	hA?DF=
aa:con #	LX^I7F
aa:con la	;FaJT>
aa:con un	FEGT=]
aa:cost ¤	9C<LFt
aa:costa #	EAYG>Y
aa:credit #	<DELJi
aa:cuenta de	aEII@G
aa:cut off	YM>NL[
aa:d #	AKDLFc
aa:dag .	9HABa]
aa:dal {x}	YJ7HWR
aa:dalle #	LC:EKa
aa:das konto	YNIH@S
aa:date .	UK:JFU
aa:date :	EMBNIf
aa:date due	BOOONa
aa:day .	UCJ<0]
aa:day of	5^TKCR
aa:days .	ZK@KBP
aa:de #	+a7L_W
aa:de baja	aFG:9T
aa:de balie	fJA@6P
aa:de bus	TEZY2I
aa:de la	[2KREP
aa:de laatste	=[aHA9
aa:de quoi	RNCHa8
aa:de siempre	[EBXa4
aa:de su	BL?DY[
aa:de visa	DEBMBh
aa:debit .	JHbMJB
aa:del {x}	QK3HAm
aa:dem konto	e?;:CF
aa:dem sie	?KC_FO
aa:dem uns	DGLKKa
aa:den betrag	aALFDJ
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_F<
aa:der theke	lI@D2:
aa:di #	IA=MHh
aa:did not	FN<GFi
aa:direct debit	.k[F>9
aa:do not	Q]=FYJ
aa:do noth	;K7K:m
aa:do {x}	JKNNEc
aa:does not	;OeNNP
aa:door .	;EG9fQ
aa:door open	?NENGd
aa:dr .	>KFM=i
aa:drei monate	KMe>KB
aa:dublin #	HMGL,t
aa:due :	BOOONa
aa:due date	TH@HCU
aa:due {x}	QK?K9^
aa:dès #	CI>JaE
aa:e il	<AUG9b
aa:e non	:CTW9Q
aa:e si	FEH@5g
aa:each month	hSINN0
aa:een jaar	<7D^1a
aa:een nieuw	JIGL@a
aa:effective date	KL8MNj
aa:ein .	Me0:a5
aa:einer kündigung	INhJM;
aa:eingegangen .	/I>I>t
aa:eingeht .	cIGX=4
aa:eingezogen .	WV;EFC
aa:einzureichen .	<O?Hh9
aa:el suministro	cKDHEA
aa:el {x}	aM@QHK
aa:else can	JOGAcK
aa:en #	XQ8@MN
aa:en daarna	EGhIKA
aa:en dan	YLcA4B
aa:en de	WIAC@W
aa:en een	JNENDg
aa:en el	-=[EVT
aa:en la	RU*8cG
aa:en ligne	^KC]>:
aa:en met	HJ3K>r
aa:en su	6V?B_W
aa:en wordt	BCj<:B
aa:en {x}	[O<B#c
aa:en ¤	iGKDM@
aa:end of	HKfZ?4
aa:ends .	4HPT>W
aa:ends on	LM7MIk
aa:entre las	HH:H^G
aa:erhalten .	KK>@Kf
aa:erhalten sie	KNbNJ?
aa:es einer	INhJM;
aa:est à	TK>B6a
aa:et #	?CCIRW
aa:et la	ADaHAS
aa:et le	SaGFU>
aa:et on	SMJa:A
aa:eur #	S6?A[O
aa:eur fällig	hGMMD5
aa:euro #	EJINId
aa:euro .	ZYS>8D
aa:even if	UN?La=
aa:f #	NK<K8j
aa:fail which	SIWWY"
aa:fall away	3IaKER
aa:faute de	RNCHa8
aa:fee #	dE:HG?
aa:fee .	@MIJ?c
aa:fee is	GM@UJ]
aa:festivo .	HE>GBe
aa:fin de	8YPBWI
aa:follow .	aK?KEO
aa:for #	aHVSa5
aa:for a	?EcIIS
aa:for another	;BST8Y
aa:for chinese	KNAMLd
aa:for christma	NL;MFd
aa:for good	>IPKFX
aa:for the	P2NaPN
aa:for you	MG[aW2
aa:for your	OY8D5a
aa:for {x}	DNJOaH
aa:for ¤	]U#Ra4
aa:forward #	;FIJHi
aa:fr .	NC=K@i
aa:free .	7H6@^Y
aa:friday {x}	JLIMEd
aa:from #	&D-H[^
aa:from the	F1fF=P
aa:from then	IKPG=V
aa:from your	7?MEDa
aa:from ¤	;D5IEp
aa:fällig .	z8]G2"
aa:für #	JA7QKe
aa:garanti seront	eNFSD:
aa:gas bill	:DLGEj
aa:gebunden .	;EC>N_
aa:geht es	BKd=Q8
aa:genehmigt .	<G@JIh
aa:geschlossen .	<J7H5q
aa:get a	6KAHWa
aa:get the	4J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8FR>4j
aa:go ahead	9^?JBR
aa:go on	9JS[OK
aa:go to	[LPJ[=
aa:goes back	RBHDc>
aa:goes to	jFJC['
aa:goes up	9FINKm
aa:gone .	<K>BiQ
aa:gültigkeit .	HGeHD=
aa:h #	"5:SNi
aa:h .	QBSQa8
aa:h salle	GLFLh:
aa:h à	DI@I?g
aa:haben wir	56.<5}
aa:half term	@GBL?k
aa:hall .	/E:K[W
aa:has been	+=IH3|
aa:has to	fLdJ>1
aa:hasta el	HI2AIn
aa:hasta las	MO:NLi
aa:hasta {x}	9IDMIm
aa:have a	ZNJJ?P
aa:have been	ZI*DG]
aa:have the	CF?@b_
aa:have to	UDE7dB
aa:have your	dH=?QA
aa:hc #	>OHOKg
aa:hebben wij	7KHNJk
aa:heur .	AJAaX>
aa:holiday .	TK=ILS
aa:home .	eH8GQA
aa:home loan	BMKNJb
aa:hour of	EOX^C=
aa:how many	ALCCeE
aa:höhe von	9?JMGj
aa:if that	[L?G?P
aa:if the	LH1I7m
aa:if you	_OIMd/
aa:if you're	WH:GMQ
aa:ihr konto	4@AJIo
aa:ihrem konto	RW@D=J
aa:il contratto	[GSL>K
aa:il nostro	CICF<j
aa:il {x}	a8T]%M
aa:im büro	WGV<8V
aa:im monat	DE8LLl
aa:importe :	]<GLHN
aa:in .	CCP@cL
aa:in a	ZF5ILR
aa:in by	TL=MUL
aa:in caso	H@VUY>
aa:in de	R<Q3ZI
aa:in den	^E>U:Q
aa:in der	-C3aTV
aa:in höhe	9?JMGj
aa:in our	aENKBE
aa:in the	,AKNZ]
aa:in uw	<GTG:a
aa:in via	CMBG6j
aa:in your	[F)N1a
aa:inc .	EJIMMb
aa:inclu .	YFI]<I
aa:inclusive .	ZHLa:@
aa:instead of	dC>NKC
aa:insurance #	_>YGG>
aa:insurance payment	9DIMMj
aa:internet transfer	?MNOO]
aa:is added	?LHLKd
aa:is cancell	GLNE;g
aa:is enclos	FL?NKf
aa:is er	=a:=Ab
aa:is for	YI=L@Z
aa:is good	HN9JEi
aa:is het	]B>E3S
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
aa:is your	_HKX<D
aa:is ¤	cF;KAC
aa:ist .	_G:?SI
aa:ist damit	;HENJj
aa:ist der	=J;]@X
aa:ist die	]CbE<9
aa:ist nicht	7=HB]a
aa:it .	M88S?g
aa:it back	0BPI[a
aa:it for	7INKGf
aa:it goes	6B6As;
aa:it in	GL;JVZ
aa:it is	9HmHX6
aa:it on	Qb@MFA
aa:it to	U]:BY>
aa:it up	=KYMEP
aa:it was	?LRKDU
aa:j .	7LKNMg
aa:je #	;KDJ6o
aa:je reken	1aBHI[
aa:k .	5LAIFm
aa:keep the	XLYJa9
aa:keep your	ZKLG>T
aa:konto .	QN6K9a
aa:konto ab	gAKMM=
aa:konto de	4jNNI?
aa:kr #	c<CB7@
aa:kr .	SF@JAQ
aa:kunt u	:G]??Y
aa:kwh #	<HJNKj
aa:können sie	DJY@?U
aa:kündigen .	CKP_F@
aa:kündigen wir	jLD<L8
aa:kündigung bedarf	INhJM;
aa:l #	LOJNCb
aa:la cuenta	Ra8D6R
aa:la polizza	XK@QCW
aa:la póliza	bLDJFK
aa:la salle	@BCJHa
aa:las #	C7Q^^;
aa:last .	XJ?IGY
aa:last day	SEW]S;
aa:last one	GLUH?[
aa:late fee	@CCHFf
aa:latest .	WF-X?W
aa:le #	=95Gq7
aa:le compte	La??7Q
aa:le {x}	X^3B'W
aa:les parent	FNGM;k
aa:lo que	<GWDb@
aa:loan emi	BMKNJb
aa:look at	FIDI6h
aa:m #	7D@H1y
aa:m .	%CaDPV
aa:m {x}	YE7G>V
aa:maken .	kHJK@9
aa:may be	eLaI>*
aa:mediodía .	CHTCi4
aa:mee .	GLCMAe
aa:mese .	BYa@5F
aa:met #	G?NMB_
aa:met een	?C]5F[
aa:met {x}	HJ3K>q
aa:midi .	aC78YE
aa:midnight on	ON<LFd
aa:min #	=JKLCj
aa:minuit .	AKeX?.
aa:mit .	ZMXO@E
aa:mit der	8<AXTb
aa:monday {x}	5MLLJm
aa:money in	1MAIYa
aa:month #	cGJNMB
aa:month .	L;.HIv
aa:month to	GMFb>D
aa:month unles	NOfJN=
aa:morn .	6K<KbH
aa:must be	AI]K9P
aa:muy tarde	hA?DF=
aa:möglich .	7JKN[O
aa:n #	hD+IBA
aa:n .	YH9K=Q
aa:n page	.JGMIt
aa:naar de	OE<CYN
aa:nach .	ILEEa<
aa:need .	6C9FVl
aa:need do	;K7K:m
aa:need to	N<eC^<
aa:net pay	1KJNMo
aa:new one	<GYP>P
aa:new year	KN<MLg
aa:next one	?M]MJJ
aa:nicht .	CGF=Ia
aa:nicht mehr	7DY>Be
aa:niet .	=BPACb
aa:niet betaald	YN@KMM
aa:niet meer	:=SZ:X
aa:no .	ICMF@a
aa:no hay	BH<Y9h
aa:no longer	"Dm8ER
aa:no need	^?BHYF
aa:no se	K?d5RB
aa:no te	>:HQ?a
aa:noch offen	AMKOLd
aa:non ci	6I6aEe
aa:non risulta	ELENNa
aa:non si	JLbVE@
aa:noon .	0IaIWK
aa:normal .	@V:MAa
aa:not a	iMVG@4
aa:not be	,E:Dbd
aa:not take	XN<L>c
aa:noth .	4J<X<o
aa:noth to	5CCNjA
aa:now .	6C>MKn
aa:nr .	GMHNCd
aa:number .	^LKK@R
aa:number of	<O:LIk
aa:o por	PL[Y:/
aa:of #	d=FE7L
aa:of it	NM8YHZ
aa:of rs	aOMOG@
aa:of the	PO?RaD
aa:of this	>MDNJg
aa:of your	<ARa3X
aa:of {x}	gF2NJI
aa:of ¤	Z]SF3F
aa:off .	?;_E>b
aa:off the	ODJZ;O
aa:off your	9aYCT<
aa:offen .	?LIOIh
aa:offer to	^MW@U8
aa:ohne abzug	pJJLK/
aa:om #	+<-Pw3
aa:on #	>Gh[/F
aa:on .	JE=fHJ
aa:on account	hGDMG<
aa:on file	;LaMIN
aa:on for	=A_]LH
aa:on it	;KJMCk
aa:on our	MH<LFd
aa:on the	VX2<EX
aa:on us	8H8A?o
aa:on we	@jKNK6
aa:on your	5T=;Ij
aa:on {x}	UA"aBb
aa:onder vermeld	bMJLK?
aa:one .	BL1ETl
aa:online .	XD>EBR
aa:ontvangen .	/:UD<j
aa:onze reken	jBECE<
aa:op .	UBVG=U
aa:op de	I:W?QS
aa:op het	ELEL<g
aa:op onze	nADBD7
aa:op uw	%->DA~
aa:op {x}	SR@I7a
aa:open .	CA>J8j
aa:open again	6N>NIk
aa:or by	@LLCZV
aa:or in	aN][97
aa:or it	=GJC_T
aa:or ring	bMGJHI
aa:or the	LTLUb<
aa:or we	[J9Db+
aa:or we'll	bNLM>C
aa:or your	UBPaQ7
aa:or {x}	7JGE9t
aa:ore #	,1)J~5
aa:otherwise we'll	NI]UE?
aa:our client	cN[H=;
aa:our last	PHDH?X
aa:our standard	@K5LNp
aa:out of	@LNNEa
aa:over .	8Ja=aN
aa:over te	c[JI?5
aa:over to	;MMNJ_
aa:overmaken ?	hKHD8A
aa:p .	5E0ATd
aa:p m	;I?IbH
aa:pagato il	4LgMKB
aa:page #	Y?9F:Y
aa:paid .	aLBK>L
aa:paid by	CIdNIG
aa:paid for	QM9HC[
aa:paid in	BLENId
aa:paid {x}	9NOONg
aa:paid ¤	dIKL@C
aa:par #	9^CIDM
aa:par carte	X5GFE]
aa:par la	FR>GH^
aa:par le	@B<H<k
aa:par virement	9CGIFi
aa:part of	:L=EbL
aa:pas de	PI_I7H
aa:pay #	6IBKCo
aa:pay the	wJ:<5.
aa:pay ¤	UK>YAM
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	5EJKEq
aa:payment .	aC?M]?
aa:payment by	GGdON>
aa:payment on	iHMNI:
aa:per l'anno	BMQY<R
aa:per lastschrift	9hDHH<
aa:per maand	<7[GEU
aa:per un	>ISCI[
aa:perché il	eM:A@G
aa:permitt .	@LCLBd
aa:plac go	YNJL<Z
aa:please .	aD.ARG
aa:please don't	ULUL>N
aa:plus tard	a=:aB;
aa:pm #	<@FKYW
aa:pm .	LF+[PU
aa:pm and	BO[K^>
aa:poi si	DKaD?M
aa:poi va	DLmIC3
aa:policy will	^LB^>=
aa:por #	;7]DIU
aa:por la	?GKF<g
aa:pour douze	KV>IC_
aa:pour le	UK@EXL
aa:pour nous	JL=Z]:
aa:pour un	CUM_;E
aa:purch #	@KMOOb
aa:póliza .	cEZJD5
aa:que se	XJG@aC
aa:r #	Na4EMF
aa:rata #	S?DFER
aa:rate .	VLaNL8
aa:reach us	@NLNGe
aa:receiv thank	=OOOOd
aa:rechnen ?	ZEACR;
aa:reken .	+cCGE_
aa:renew automatically	DNa_C=
aa:renew for	<MbaE=
aa:renew it	BJB<[b
aa:renew your	8^=:hB
aa:renouvelle sauf	JNgIJ4
aa:rent #	EMLMJa
aa:rent :	?NjNM8
aa:rent ¤	/=E>_f
aa:reopen on	?NMNFf
aa:report {x}	KKKNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	NMaMM@
aa:roll on	>KI_@W
aa:roll over	DN_A]:
aa:room #	?F:Fn6
aa:rs #	5I:KJp
aa:rs .	pH>G86
aa:rt #	FKJNKa
aa:s .	[E9I4Y
aa:same as	IBcNID
aa:sauf si	JKb?L>
aa:schrijven we	2g6Z6G
aa:se aprobó	AHCL;j
aa:se le	];YBQ@
aa:se prorroga	MNeIN>
aa:se renueva	;GQWAV
aa:se terminant	GS?LJV
aa:sein .	XC,bW<
aa:send it	2IALTk
aa:send you	B_?S:T
aa:senza bisogno	ILaIJC
aa:sera résilié	cI@AJI
aa:service code	>KZNKL
aa:shall be	JMZEY;
aa:should be	6L>M=l
aa:si intende	LMbYH6
aa:si no	/FZd6C
aa:si vous	9J^Ba<
aa:sich nicht	LLdEHC
aa:sich um	LNY?LN
aa:sie die	NN>LJd
aa:siempre .	>T7U]K
aa:sig purch	@KMOOb
aa:sign .	FMKM=a
aa:sind wir	GKENHf
aa:six month	?NaK]J
aa:sluiten we	;FCL^K
aa:small busines	?MNOO]
aa:so don't	ZG>L;M
aa:so on	P_MOL?
aa:so please	aB_I/=
aa:so that	ZY5@c,
aa:so the	.H<F]m
aa:so there's	:B<NHp
aa:so we	JL>MUZ
aa:so you	VL=K@a
aa:so you're	:H<MHk
aa:soir .	9CaPW4
aa:someone else	WOF@^H
aa:staff train	GNHOGb
aa:start of	2M<OOo
aa:statt .	@IAG%{
aa:stilzwijgend verlengd	ILcJJ=
aa:stop .	>Mi=X0
aa:struck off	@JUJJ^
aa:su cuenta	7VHHBd
aa:subject to	>K5KBn
aa:sun #	FNBMDd
aa:supply will	bMFLFB
aa:sur le	H_=?6W
aa:sur votre	C[?GAT
aa:t #	YF@KDQ
aa:t m	YE7G>V
aa:take it	NM<:aT
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cD;_L/
aa:tarde .	eCDD7I
aa:tax #	7E>MEn
aa:te maken	lHJK@8
aa:tell us	4HL^UI
aa:terug .	@I^LGU
aa:thank .	5KJMLk
aa:thank you	I@NGA[
aa:that .	YFS[:G
aa:that day	OB@IE[
aa:that is	9IXIBb
aa:that we	SL@Bc4
aa:that you	;GVZ>U
aa:the #	oD9J;8
aa:the account	L:WIVR
aa:the addres	@MDOLe
aa:the app	CJaJEB
aa:the balance	YFb>95
aa:the bank	DJ?KV^
aa:the book	bL<G<L
aa:the card	U^aGG2
aa:the clubhouse	<NMNe?
aa:the day	dF2A9[
aa:the desk	2KcJEH
aa:the door	]J0E5]
aa:the end	HKdZ?6
aa:the fee	aBYHK@
aa:the first	fM<IY;
aa:the full	IHaLGH
aa:the hall	>LHN.v
aa:the house	>KFJ6e
aa:the last	PUH]4I
aa:the library	^IBG<U
aa:the list	PKJE8a
aa:the matter	mLBKA6
aa:the money	>IN:gN
aa:the monthly	?G?NLj
aa:the morn	>LIMUQ
aa:the new	AEFLBh
aa:the next	;=aQJL
aa:the old	:G[K>M
aa:the other	bL?K=C
aa:the phone	:DiCJ5
aa:the premium	]K6DaY
aa:the price	;HJFaW
aa:the rest	b^;LW4
aa:the same	SaQGR<
aa:the wait	XMaJA:
aa:the whole	dF>HBE
aa:the {x}	EM<NGj
aa:the ¤	_A:S:J
aa:then .	nD?F6@
aa:then it	ALZKb,
aa:then on	UOJG=T
aa:then the	0ChH;F
aa:then you	_JaLE6
aa:there is	PR8SO]
aa:there's no	OKS[8S
aa:there's noth	=DFOcF
aa:this time	GJ9DBg
aa:three month	<KFH;h
aa:through {x}	;V,HAn
aa:thru {x}	HJ:LFk
aa:till #	6J7Jh@
aa:till {x}	:NaMIS
aa:time .	aG5K_F
aa:time :	;K=K1w
aa:time for	ML?LA^
aa:to #	8F"F5~
aa:to a	aDaD<B
aa:to another	;O<QaF
aa:to avoid	FO]X^8
aa:to be	aFBCXD
aa:to cancel	6I9cQW
aa:to do	Z>4IYL
aa:to go	PMeJE8
aa:to have	LI_G?P
aa:to keep	hIkF<'
aa:to other	gL?LX6
aa:to our	FKMJ>_
aa:to pay	mA9:W9
aa:to renew	KN?2nA
aa:to show	;LJK>f
aa:to stay	[LWFU>
aa:to take	SN@[?Z
aa:to the	[Za9P2
aa:to you	YE7=+f
aa:to your	-NAG=p
aa:to {x}	.H*I@~
aa:to ¤	8>LI9n
aa:tot #	@F<QVN
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F4JBa
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	:LNNIf
aa:tussen #	<B<CQ[
aa:two year	?NSJHX
aa:u #	.D7[<m
aa:u .	P>3;[N
aa:u de	7HRFRY
aa:u een	MMaKBD
aa:uhr .	)<FSh@
aa:uhr im	_F=FNJ
aa:um #	3>>CYW
aa:un #	<IFKEe
aa:un an	D<AY9]
aa:un anno	FDNE>[
aa:und #	NB4A^I
aa:und am	YZRG9J
aa:und geht	EIhJI7
aa:und verlängert	IJc:FG
aa:und {x}	UE>IQW
aa:under the	BKME;c
aa:unit #	aF8J4L
aa:unles terminat	NOjLO9
aa:unles you	'Uy?;1
aa:unpaid .	/EGNKt
aa:uns bekannten	FIMLMa
aa:unserem konto	fFKDJ=
aa:untersuchung #	AGMMKc
aa:until {x}	UG%XTZ
aa:up .	HHNJ@[
aa:up by	EN@NKe
aa:up to	;FOKE_
aa:upi #	1HBLBu
aa:us .	?^9WOV
aa:use the	PG;LaU
aa:usual .	WY>LIF
aa:uur .	0;2QVX
aa:uw reken	HU?HCX
aa:va avanti	DLmIC3
aa:valt de	ZFaI?8
aa:van #	QC89]N
aa:van de	ZY4U2Q
aa:van je	4W>YHT
aa:van uw	Z_LEV2
aa:van ¤	LaDL=M
aa:verlengd .	?@OL=[
aa:vermeld van	bMJLK?
aa:versement #	aFGIGE
aa:via de	aL=7d8
aa:via mijn	LM]R9?
aa:visa b	GEAMAh
aa:visit ¤	>NLNIg
aa:von #	R;39Ad
aa:von dem	<GKJKf
aa:von ihnen	YaLZ=,
aa:von ihrem	_YFJD.
aa:von selbst	CZ@>^Q
aa:voor de	YD7J7]
aa:voor {x}	KNMNCa
aa:vor .	=H@BX^
aa:vorliegen .	HG8LPa
aa:vos garanti	aJCS@L
aa:votre compte	:UBIFa
aa:votre contrat	_H8SGJ
aa:vous avez	LKGNLa
aa:vous le	bE_>>8
aa:vous n'avez	YP<KFN
aa:want to	YM<MST
aa:was ¤	>HIOLi
aa:we are	HHZCb=
aa:we can	MIVFZ=
aa:we can't	WHQ9d.
aa:we have	A>9I_g
aa:we het	:=W][=
aa:we know	EK?KcA
aa:we may	PM;K@f
aa:we need	jKHCF9
aa:we niet	;B<X=d
aa:we shall	VGW=LL
aa:we will	]7Q8JN
aa:we won't	@K@aD[
aa:we ¤	=H@DHb
aa:we'll charge	1a6FIT
aa:we'll give	9A6C5r
aa:we'll have	gK@EP9
aa:we'll send	LJ?NF[
aa:we'll take	5BaNa5
aa:weather permitt	?KBLAf
aa:week .	;JKMEe
aa:weg .	EBZL6S
aa:werden .	-:>DUh
aa:werken wij	HKDN9i
aa:when the	fGSO/B
aa:when you	YJJM=Q
aa:when your	HHeMM<
aa:whether you	KN@8jB
aa:which is	YM]U;:
aa:which mean	6MBKCk
aa:which the	VLbT51
aa:which we	FJ:GP^
aa:wij de	sD8E8:
aa:wij uw	GM@KaC
aa:will accept	gLOON<
aa:will come	NU3LDc
aa:will go	WaENJ@
aa:will no	JLhJG:
aa:will not	J8O>XQ
aa:will renew	ENOaCB
aa:will stop	EL_<RG
aa:will then	=KeNEC
aa:wir #	L?=]BW
aa:wir den	UF?>]I
aa:wir die	;[=QAX
aa:wir ihren	fLIOJ8
aa:wird .	@G:a[D
aa:wird der	NE^G7H
aa:wish to	;LNVUC
aa:with a	7aHHRR
aa:with dr	IL@NSW
aa:with it	YIcLC8
aa:with no	HO>MKe
aa:with thank	6JHLJi
aa:with us	NHA[5^
aa:with you	@N]I@M
aa:with your	AFaHaN
aa:without a	8F@CRc
aa:won't be	@=ITCa
aa:wordt de	_C7Ba;
aa:wordt het	69U_PD
aa:wordt stilzwijgend	NLdMM=
aa:work .	OKGH;a
aa:worth ¤	>JONCb
aa:would be	hJ;J;?
aa:write to	:JS;9e
aa:x #	AIGMDi
aa:x ¤	GNGOLb
aa:y despué	VET]<>
aa:y el	9[[G7Q
aa:y la	OUTH:O
aa:y las	HJ<IVO
aa:y le	;?O@VX
aa:y no	+@]d&B
aa:y que	9J/?Wf
aa:y se	R=P88[
aa:y {x}	bC:IFM
aa:year #	;KYGaD
aa:year .	PBA;J_
aa:you !	<MHOIg
aa:you .	p8?7B>
aa:you a	PLDD9a
aa:you are	OGT^a8
aa:you asked	8@8HKr
aa:you can	NF;_aA
aa:you can't	CL^XQ9
aa:you do	WJ>LGR
aa:you don't	=AU^EP
aa:you for	ZVa:0A
aa:you get	4M5JgL
aa:you may	6M^D9S
aa:you must	UMiKC6
aa:you need	LIHG8c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	IK:JDa
aa:you pay	_=2?BW
aa:you the	,_7S8e
aa:you to	aGhB=0
aa:you want	TLCBb;
aa:you were	;G6IAt
aa:you will	8IkEB<
aa:you wish	<KCVVU
aa:you won't	UL5b?J
aa:you would	3KVQDR
aa:you ¤	.HHLHu
aa:you'd like	6KPAe@
aa:you'll be	0I^>d=
aa:your #	:MWN?a
aa:your .	WK1H@R
aa:your account	)[FN<c
aa:your bank	'3;IC}
aa:your bill	<K[OLM
aa:your card	Qg"TPH
aa:your contract	RLaa=4
aa:your first	8a2A8l
aa:your licence	_M^KI8
aa:your money	?MURXC
aa:your new	Ca2IJe
aa:your next	?K5KXa
aa:your old	7F^G=N
aa:your payment	AFcONJ
aa:your plan	aB;>AW
aa:your policy	]L?XU=
aa:your supply	dLDKEB
aa:zijn .	Q@3S^A
aa:zijn wij	DI>K1n
aa:zu .	?I:G9n
aa:zu entrichten	ZJ?IDM
aa:zu zahlen	;^LLLW
aa:zu überweisen	a]JLK9
aa:zurück .	1H86nN
aa:zwischen #	6B3@^M
aa:{x} #	6>&SxI
aa:{x} .	oU,QAO
aa:{x} ;	QDOV8V
aa:{x} ?	uH<@L(
aa:{x} a	R?<Wo+
aa:{x} alle	BIDJbB
aa:{x} and	aP=N7M
aa:{x} as	AOcKP@
aa:{x} at	GK<M]L
aa:{x} chf	IFKNJb
aa:{x} con	ILKM6n
aa:{x} de	DHFLh<
aa:{x} e	=LILEf
aa:{x} en	f<Y:C?
aa:{x} for	4KIL]Z
aa:{x} is	>LINGh
aa:{x} la	WH=IAa
aa:{x} le	J9]]JB
aa:{x} nur	IOMO@d
aa:{x} om	FLGHg;
aa:{x} or	eNMM;J
aa:{x} ore	GFHGe=
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<MKOIi
aa:{x} to	COKN=l
aa:{x} total	BL"NK}
aa:{x} und	dE@JSC
aa:{x} we	LM?ONf
aa:{x} y	^C4U>O
aa:{x} {x}	ad0@#G
aa:{x} ¤	";IJG~
aa:{x} à	aI6Fs+
aa:{x} è	_L>A?R
aa:{x} ⏎	0LEMBs
aa:¤ #	PSAA=f
aa:¤ .	XWI7QK
aa:¤ am	aMNOMC
aa:¤ bezahlt	=KNOOc
aa:¤ im	BD9KJl
aa:¤ offen	h<LMM;
aa:¤ payé	9LNOOg
aa:¤ {x}	IAaJFG
aa:à #	1;KS_N
aa:à la	:@6HGn
aa:à minuit	;BoQ@.
aa:à votre	a8@a9?
aa:über #	JNaL>A
aa:überweisen .	haDF?2
aa:überwiesen .	B=DLLg
aa:⏎ #	lDUB)=
aa:⏎ ¤	qT;I@*
b0:!	6GSH4i
b0:#	^S<B6a
b0:.	UXR@)S
b0:a	Q7LK"b
b0:ab	/)C>;~
b0:abbuchung	ZU=GE8
b0:abgeholt	FH@MEk
b0:ablauf	6AaC:J
b0:abono	6BFJLm
b0:about	?NVH"a
b0:account	H21FAp
b0:actual	GI:LIl
b0:addebito	FfHKJ9
b0:added	9G@LEl
b0:admitt	HLBNId
b0:after	P?_9>O
b0:again	XGEL7Y
b0:agm	<H@FBe
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	MQQD;Z
b0:amount	Y2FGER
b0:and	<K#GC}
b0:anterior	BKMNJa
b0:approv	7CAMEm
b0:arequipa	AF@LFj
b0:around	07KD.q
b0:arriv	8HDL;p
b0:arrival	;?8GcC
b0:arrive	CF=L?i
b0:as	>LlLE5
b0:at	:=6D<t
b0:au	C<XB>_
b0:ausgestellt	IJCMJf
b0:autumn	>JNMMd
b0:avant	KD?Y<Y
b0:award	EI5H>j
b0:b	6BDJ4i
b0:back	/:0CAz
b0:balance	*<CIG~
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	L:OMN[
b0:before	;9c?[Q
b0:began	9GBIIh
b0:begin	1B0E"~
b0:beginn	R:1D"p
b0:behandel	AFJNKe
b0:being	FC[J?O
b0:bellinzona	AH>MEl
b0:bestellt	BIFLHh
b0:betaaldatum	OP9@BQ
b0:betrag	H_EHG6
b0:between	;H9K>x
b0:beyond	?MeID>
b0:bezahlt	DJ1KGl
b0:bill	XC?JIP
b0:bis	O9TG[I
b0:biscuit	FHKMGc
b0:bonifico	hBKMK:
b0:book	ZC3J7^
b0:born	EHCIFi
b0:bought	7C5IA{
b0:busines	iMDKI<
b0:by	_>BJhB
b0:c	IL@NJb
b0:caducidad	BElKI0
b0:call	YF:E@X
b0:camp	GKDI<j
b0:card	,FBKKs
b0:cash	4JLNLl
b0:charg	LR7GGT
b0:charge	GH=HGd
b0:check	+A4I[N
b0:chf	e5CJ5Q
b0:clos	R6S;ON
b0:close	SE=Cd>
b0:collect	8XDL;f
b0:collection	aT=JGA
b0:commenc	CG*HBu
b0:commencement	MLGM;i
b0:complet	HH6NFm
b0:confirmation	;D?E<j
b0:corso	=HKKLa
b0:credit	[C?F:O
b0:crédit	FDKKHd
b0:cuenta	<XBMI^
b0:d'essai	EHIMKa
b0:da	DXFG6a
b0:dag	L?Q74^
b0:dagteken	DHEMHh
b0:dal	:53?)~
b0:dall	EJEH=f
b0:data	-V7H6f
b0:date	aLKA9P
b0:dated	LB9D=m
b0:datum	O?9=gC
b0:day	R=N16a
b0:days	hF:LB>
b0:de	HV28,q
b0:deadline	]85,QO
b0:debit	Sc<F/'
b0:decorrenza	BB0D7t
b0:del	8H:KRj
b0:deliver	BIBI1v
b0:delivery	9L;K4n
b0:dem	J,N6Ta
b0:den	S+HLPQ
b0:deposit	L=CKCY
b0:depósito	;AhJE=
b0:der	S:Ab>M
b0:des	WF@G>]
b0:desde	9E>JGt
b0:di	N5,Ak=
b0:died	FKHLEa
b0:dienstag	:@9Bj;
b0:dinsdag	JH;Bn8
b0:discharg	CLBNGi
b0:do	^,J.@O
b0:dob	DF;K?s
b0:donderdag	W<8BaC
b0:done	7B-F8w
b0:du	-U.F7~
b0:due	SN4=fD
b0:dû	4_DIFL
b0:e	>B_IaD
b0:efecto	;D?K>l
b0:effective	,="B7~
b0:einddatum	CCqF=0
b0:einschließlich	RIF_O9
b0:eintritt	AG?MFl
b0:el	JONACb
b0:emessa	KMLMCc
b0:emisión	<D:JDv
b0:emissione	DC<L>k
b0:emitida	ADDLEf
b0:en	KX.=TX
b0:end	2?F7?j
b0:ende	BHvLG)
b0:ended	.E(HH~
b0:ending	V,a:6G
b0:ends	2<i7AG
b0:entregado	IIINFc
b0:entro	S-OaX1
b0:er	U@3W.Y
b0:erhalten	9FKLJh
b0:et	I@<KS[
b0:eur	p8II@3
b0:euro	V"7F;e
b0:even	DKJL;g
b0:exp	39p?5;
b0:expect	c@?L@E
b0:expedición	JLFNHd
b0:expir	*1T<5]
b0:expire	H;iE77
b0:expiry	3AaEDJ
b0:facture	EANOMe
b0:factuurdatum	1@DHBu
b0:fakturadatum	;G@JBm
b0:fattura	8a?JJP
b0:fecha	MW%<cB
b0:fin	/FWEGO
b0:fine	oJ8IC7
b0:finish	2:^C5Q
b0:fitt	BJ?MFl
b0:follow	VeINN7
b0:for	LY"=Ka
b0:fr	=36>dG
b0:freitag	RD6_UC
b0:fri	Y8+Ha>
b0:friday	T=[QT@
b0:frist	OB8<9]
b0:from	6F1E9~
b0:full	2KKNLo
b0:fund	ILCMJc
b0:fällig	@aB?HY
b0:fälligkeit	BaS>"U
b0:fälligkeiten	t2BC32
b0:garantie	IFgJL9
b0:gebühren	W7JGJO
b0:geplaatst	EKDNFe
b0:giorno	8>O;ST
b0:giovedì	P>9P_C
b0:given	8H8G7t
b0:grant	>G+H?x
b0:gültig	KI.LIr
b0:hall	<KKNTY
b0:hasta	N2aY"H
b0:held	GNMNFa
b0:home	JF=L4d
b0:importe	W>DHGS
b0:importo	]cHFG-
b0:in	_A0H%^
b0:ingang	KJJNFb
b0:ingangsdatum	EB9JCo
b0:inicio	AG@J:p
b0:inspect	BI5HBl
b0:install	=<BICh
b0:instalment	cDBECB
b0:insurance	DE*LCr
b0:invoice	G@KLEh
b0:is	VD=O8^
b0:issu	3D3GB~
b0:issue	aFQHFC
b0:it	a<H50U
b0:itself	VY>BHM
b0:jeudi	?GAH]M
b0:join	KMHNGc
b0:juev	AEBKfE
b0:jusqu'au	I/SWDT
b0:k	=KXLGO
b0:kaufdatum	JLDNIe
b0:kontostand	CCDK>j
b0:kč	cDAI?A
b0:l	J=MFVS
b0:laatste	iIJED6
b0:laps	EIqJD1
b0:larkmobile	EA?IAr
b0:latest	cG<D>E
b0:le	MGIEDd
b0:leav	:CFJ;m
b0:left	LN6O>m
b0:lesson	=A@GTa
b0:limite	WI@?KM
b0:lundi	BJA]8_
b0:lune	CBICcE
b0:lunedì	EE;AYO
b0:lì	GICNIf
b0:m	N6YNYB
b0:ma	DD<=]P
b0:maandag	@E9ZQU
b0:made	;IDK8r
b0:mahnung	aCFL>M
b0:mail	5A.7={
b0:mardi	2<0AiC
b0:mart	F=3?aM
b0:martedì	V>T@Z@
b0:meet	QDAI"o
b0:mercoledì	P?9T[I
b0:mercredi	@FOIhA
b0:mi	E@;4XU
b0:midnight	YG=G<W
b0:mit	4<a@3T
b0:mittwoch	Y@6R_?
b0:miércol	=C:Tj;
b0:mon	L=.;j>
b0:monday	YI=GLR
b0:montanari	<GIMHh
b0:montant	a3HK>R
b0:month	>KLIC]
b0:mulhearne	BHLMLb
b0:mutuelle	IJGNLa
b0:notice	Q=2,Al
b0:of	1YFG2y
b0:off	a9W;-M
b0:office	>GAG?n
b0:on	PNRB?d
b0:one	HC>L?b
b0:ontvangen	8<DJBq
b0:op	FYT?3a
b0:open	0DED'z
b0:or	(B*AU}
b0:order	:@FMHi
b0:out	GEQ;"Z
b0:over	6HJI>b
b0:owe	8LKNNk
b0:pagamento	aYHKJ;
b0:pago	g.EGDC
b0:paid	;A1HFp
b0:paiement	P@HHHU
b0:park	@E/H^O
b0:part	U8aA:G
b0:pasado	AB=MIj
b0:pass	9E+I=x
b0:past	YFcJF6
b0:pay	R;@FIT
b0:payable	]&:C?L
b0:payment	JJ8A>a
b0:per	&P[-;n
b0:period	JH&GI~
b0:periode	aF?FFH
b0:periodo	DFCIGh
b0:plac	CFILHd
b0:place	BK>K>h
b0:plan	>FaHLG
b0:plazo	NE=ACa
b0:pm	IF^?@R
b0:post	=JGICe
b0:prepar	=G@JEo
b0:print	3C2A<z
b0:process	IJKNKa
b0:próximo	QSa[=1
b0:purchas	DH<LEj
b0:quartal	[a?>;/
b0:rate	aT>EE;
b0:read	6>[J&[
b0:receipt	FMJM6m
b0:receiv	0<EIA~
b0:rechnungsdatum	,=EIDw
b0:recibo	Xf<JL7
b0:reg	GNLNDd
b0:register	6D=J%y
b0:registration	?K=NKk
b0:repayment	r>>G9/
b0:report	HKANCj
b0:request	JJID=d
b0:return	GJ9KN[
b0:review	CFFN7m
b0:rond	H_2<:X
b0:rosenmontag	DKDL2o
b0:runs	4b9MJS
b0:sa	GH>KZM
b0:sabato	99K:j=
b0:saldo	-=EHGy
b0:sale	HJKLHa
b0:salida	?J8L_H
b0:samedi	NCH@i;
b0:samstag	V@23SV
b0:sat	P9"<fD
b0:saturday	]D=?a>
b0:say	jHFB79
b0:says	0=jG=E
b0:scade	><MJ:[
b0:scadenza	gPH.89
b0:schedul	7j?HF<
b0:schedule	g=NL??
b0:school	;F)C.~
b0:seit	A>8ACq
b0:sent	CDIKAf
b0:servic	EH:HAj
b0:service	?FXHXC
b0:session	aLJN6W
b0:shop	<GaLKH
b0:sign	8F9E6n
b0:since	6E"H?~
b0:sind	/?+A,~
b0:so	oB+S*R
b0:spätesten	Z>WIFC
b0:stand	??(B8z
b0:start	@>"?C~
b0:statement	A@DK@o
b0:summe	R.IFDX
b0:sun	9>3E]R
b0:sunday	a97Tc<
b0:sur	=^TJ:N
b0:swept	FLGMHe
b0:sábado	AF<HbH
b0:taken	889J=w
b0:tard	hMLIF;
b0:tarjeta	5HFNKe
b0:tegen	m,K9Q<
b0:term	X@VB@K
b0:termijn	g:PEFD
b0:termijnen	cCJKI@
b0:terminat	GHi9B<
b0:termine	KEa83O
b0:test	GJ-E2w
b0:that's	q@IC2/
b0:this	.E1E6z
b0:through	"0jH/O
b0:thru	18g>8I
b0:thu	;DEE_J
b0:thur	A<N@WS
b0:thursday	a;7Vk1
b0:ticket	4>)Cl?
b0:til	9K[KFZ
b0:till	V=V8-V
b0:time	TH7J6a
b0:to	"?}?9M
b0:today	CK@NLf
b0:toll	@KHNJf
b0:tot	?3I=Ig
b0:transferencia	=9@HGh
b0:trip	<D5IBp
b0:tue	9D7GeG
b0:tues	_C7EXF
b0:tuesday	C9;RgL
b0:tussen	GHGH0p
b0:uiterlijk	d4=VP<
b0:und	CD6IQk
b0:until	<=g@DR
b0:up	U6]ALB
b0:upto	a=SF8H
b0:us	MB>>;a
b0:utrecht	GF<KCh
b0:valid	DI/JDr
b0:valuta	J]9HAN
b0:van	+H"CF~
b0:vanaf	,QL=+l
b0:vence	W[6@AL
b0:vencimento	ZY<JJ2
b0:vencimiento	aWR:(;
b0:vendredi	O<QXML
b0:versement	b9BG?G
b0:vertragsbeginn	HE1EIm
b0:vertragsende	G@_^C+
b0:vervaldag	dT.>=J
b0:vervaldatum	C[O=;P
b0:vervalt	T;YHDI
b0:verzonden	>GCMEl
b0:viern	aD6][-
b0:visit	4E9GNa
b0:visita	FI<K2o
b0:voldaan	=DLNMe
b0:vom	:B*HL~
b0:von	HL=NIe
b0:voor	f@5Le5
b0:voraussichtlich	EE@MDh
b0:vorauszahlungen	r8GGI/
b0:vr	AAG>N^
b0:vrijdag	T3WA_<
b0:vóór	L2?OgF
b0:was	:MEL?q
b0:wed	T:.>aL
b0:wednesday	V?2JcI
b0:when	.@^I@^
b0:wo	@E9AWT
b0:woensdag	>HPPaE
b0:y	SA:IFa
b0:year	LB]E9N
b0:you	M2.?,f
b0:your	RB;J<]
b0:za	UC:>aD
b0:zahlungsziel	k5;BB8
b0:zaragoza	BF@MFf
b0:zaterdag	S<89k:
b0:zeitraum	DHLKIi
b0:zo	L@7ESU
b0:zondag	7AGbi2
b0:zum	LB]=FW
b0:{x}	WHrLP+
b0:¤	US)FDL
b0:º	__=J>.
b0:échéance	=^Q;6V
b0:énergie	GIFKFi
b1:#	ZO?ENV
b1:%	>?nFCB
b1::	:PE<dS
b1:;	5@U8Oa
b1:a	A(IFCh
b1:abbuchung	Nh8E?1
b1:ablauf	XATE9K
b1:abonnement	8I9h=T
b1:abono	DDILLd
b1:abrechnung	GLGNMa
b1:abzug	dHHJI<
b1:acaba	R9s<1.
b1:accept	NB?>h7
b1:acces	FH[@EI
b1:account	T]IM0O
b1:acheté	JLGOLa
b1:active	?@^G?L
b1:actual	EH8DEn
b1:addebitata	BQ@MD[
b1:addebito	>N?HFX
b1:added	<CANGe
b1:af	-bZ<S>
b1:agm	SG<F3^
b1:agreement	:GB<Y^
b1:ahead	dKGMCE
b1:al	3?5E9{
b1:all	9[8G3e
b1:allow	9K9LFl
b1:also	^QO]91
b1:alta	>DGLHc
b1:am	X#NUaF
b1:amount	a:FIGL
b1:an	;>BB7l
b1:and	N7UOKN
b1:annual	DKFM<h
b1:annuelle	F;XE<T
b1:annulée	DLCEId
b1:ante	b4DRc1
b1:app	GJ?HT]
b1:appeal	7LAFNa
b1:appear	;MEL8m
b1:appli	BFbHNI
b1:application	6K?I[R
b1:apply	8I9I8s
b1:appointment	9=5H]U
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	::lP29
b1:are	aIOKW4
b1:arrear	GCFH<_
b1:arriv	ND4A9h
b1:arrive	J=B=Jd
b1:arrêté	FJ:JDk
b1:as	"NCHCz
b1:asked	hI9KGI
b1:assessment	HF9JGb
b1:at	DC+E,v
b1:auction	;LAMAm
b1:auf	9AaD4R
b1:aus	-<gGIV
b1:ausgeführt	>GINLe
b1:ausgleich	]^EC;9
b1:australia	BMOK?c
b1:auszahlung	7HJMKj
b1:automatically	X9N:GR
b1:autopay	;kAHG8
b1:autumn	@IFKLb
b1:available	7ASA@a
b1:avant	[-ET];
b1:avez	]G3G])
b1:avviso	=@:EGm
b1:away	I2UD:Z
b1:b	/BaG,N
b1:back	O>QIWH
b1:bail	IJaLLB
b1:balance	PJ9H9a
b1:banco	O^<F;I
b1:bank	Ya0DFF
b1:bar	:KELaU
b1:be	ZXL@ME
b1:bedingungen	KK:HHh
b1:bedrag	SG@E=[
b1:before	LD3YQX
b1:befristet	;ET>5W
b1:began	BH/JBv
b1:begin	3C(HL|
b1:beginn	<DAIXQ
b1:beginnt	IK6MHm
b1:begleichen	jJNNM7
b1:beitrag	4^EMBY
b1:below	W^MLU5
b1:bescheid	DH?H>n
b1:betaald	OA4E<b
b1:betaaldatum	K=HGD_
b1:betal	QT=EAP
b1:betalen	T=@B9T
b1:bezahlt	9IaLKV
b1:bill	MIRD9Y
b1:bis	O8McKI
b1:biscuit	@GJMMd
b1:bitte	RBUIa'
b1:bleibt	>J9H;k
b1:blood	EIGL@c
b1:board	=K@LaT
b1:boiler	>K5KPa
b1:bon	;D_J;P
b1:bonifico	JCBLJa
b1:book	<>MA<i
b1:booster	8>;H^]
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF:NLl
b1:brest	KKCMGb
b1:brief	KGCHEf
b1:by	XS5R@R
b1:c	-TNK9a
b1:caduca	16mC4A
b1:call	8DQZ3f
b1:came	?MGOKd
b1:canada	LGi;=3
b1:cancel	8F1e_.
b1:cancell	6B>d<Z
b1:cancellation	;D8UWP
b1:canone	@BIMKi
b1:card	Z=HK1Z
b1:cargo	RV@JCH
b1:carta	Ci[BE4
b1:carte	9g<FGE
b1:cease	ACaLEC
b1:centre	9KYFOP
b1:cesserà	@E]G>K
b1:chang	WHOJ:N
b1:change	9CWGVL
b1:charg	Oa3;=O
b1:charge	H)PC5i
b1:check	g6RA'M
b1:chiuso	DJCJCe
b1:choose	CJ@GaE
b1:christma	OG;C>a
b1:chèque	?=LMKg
b1:cierra	Q8d@8E
b1:cita	<AEI^N
b1:claim	8^9HbH
b1:clas	5CaGTG
b1:class	=K?K?p
b1:clear	iH=H6K
b1:client	^E=R<G
b1:clinic	9HXIYI
b1:clos	G8hB@K
b1:close	HEWaa6
b1:club	U@^53Q
b1:clubhouse	UKEMaC
b1:coach	NGIG<_
b1:code	AJ9L@l
b1:collect	@_/CPT
b1:come	^K"8PQ
b1:coming	c<9I8I
b1:commande	JFHMHg
b1:commenc	BJ-MIu
b1:commence	FI2I[Y
b1:complet	5GmI;A
b1:complete	;LZL>U
b1:compra	EH=NDm
b1:compte	SR?A<N
b1:compter	887H=z
b1:con	"G,EKx
b1:concert	[L@M7U
b1:conclud	>JmKC7
b1:conclude	BElGB7
b1:concluye	E>fHA>
b1:constaté	@NKNBf
b1:consumi	HKEOLc
b1:conto	;hCGAD
b1:contract	9CVW8Q
b1:contrat	@Aa:DI
b1:contrato	DCAIGd
b1:controllo	:>ABfH
b1:copi	]IBE^6
b1:correct	<IHMHd
b1:corso	EGXH>T
b1:cosa	^cEEE-
b1:council	BK1LDl
b1:coupon	^E3GD_
b1:cour	7GNBKc
b1:courrier	HGHLKc
b1:court	W@S;RH
b1:coverage	=G<EPj
b1:credit	HC8J8o
b1:cross	EKKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJDS
b1:current	CLmLA5
b1:curso	FJII?a
b1:cut	dLFLEA
b1:d	>E[KGK
b1:d'effet	JKANIf
b1:d'ici	f*?XT9
b1:da	7D5DGn
b1:dagteken	CJDMFj
b1:dal	KF:HCk
b1:dan	5FUQd+
b1:dance	EJCKFh
b1:das	AI;CAi
b1:dat	W=Ka5D
b1:data	^T.BMJ
b1:dated	MHTJ?W
b1:datum	G58@Qc
b1:day	TYGQ2X
b1:days	2:N>0u
b1:dd	?K?M?m
b1:de	]ANB9O
b1:deadline	JA6Kg:
b1:deal	;D_IDJ
b1:debit	HZ3@PN
b1:decision	;KCIV]
b1:declaration	AF3HVk
b1:decorrenza	LKANEg
b1:del	Q.KNJT
b1:delinquent	k>2HE?
b1:deliver	MG;I]J
b1:delivery	1C?IGk
b1:demand	aJEIEF
b1:deposit	;W8GY^
b1:depui	/A2E7~
b1:der	J/X?YI
b1:dernier	:E5;Bq
b1:des	jBBF0@
b1:desde	8G"C?~
b1:detail	1GiId4
b1:di	XFKZ"]
b1:dicht	HLCLCc
b1:die	2[QYa@
b1:dies	UCiI:8
b1:disappear	:@]I]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV>M
b1:do	a=cH32
b1:dob	>HDKDn
b1:done	5CXFaP
b1:door	O]D;.P
b1:dose	;ICKXS
b1:down	%ADG6u
b1:draw	:G@NBn
b1:drie	cCJKI@
b1:dt	a>8J<Q
b1:du	MMl>L6
b1:due	^8PCNF
b1:dus	SGZVZ5
b1:dès	:>VC;_
b1:débit	DY;FDX
b1:décompte	IJGNKc
b1:délai	SK8;CY
b1:délivré	GJ8MHm
b1:día	8@3W]J
b1:dû	U6GL@S
b1:e	tK(F7<
b1:early	@LBNLc
b1:eerste	AaKK;L
b1:efecto	<CG?=d
b1:effect	/CdD>L
b1:effective	aI3KCN
b1:ein	V^EFW6
b1:einddatum	@?]GAH
b1:einde	GIeGD>
b1:eindigt	Q;TC@P
b1:einlösbar	8Da>SC
b1:el	UJDae7
b1:emessa	GFHMGc
b1:emesso	@CCLAe
b1:emisión	AH:LCr
b1:empieza	@D>I^N
b1:employment	FJCKHd
b1:en	HBW?FW
b1:encaissé	7HLONj
b1:end	JEY?BP
b1:ende	KF(IBv
b1:ended	4E:C>m
b1:endet	1<_M9J
b1:ends	)<eN3J
b1:entre	@FEJ1t
b1:entrega	AE<ICh
b1:entrichten	jIGLH5
b1:entro	a1@T_<
b1:entry	6JZJ<P
b1:envelope	fLILS5
b1:er	a.7K1V
b1:erfolgt	;XJKJa
b1:erlischt	@Bea@0
b1:erstellt	BJAMCg
b1:erstmal	Eh@LL9
b1:est	aFTLa5
b1:estimat	JMDK>_
b1:et	OW4Eb>
b1:eur	_V8E?H
b1:euro	MX9EBV
b1:even	^J:<^B
b1:exam	4E@HcJ
b1:examination	8I9KaV
b1:exchange	DNLNFb
b1:exigible	mL8E=6
b1:exp	7>eD>C
b1:expect	eGBK8B
b1:expir	A@_D:M
b1:expiration	5?pI=8
b1:expire	*9UC_J
b1:expiry	8@aC>I
b1:factura	W:CI>S
b1:facture	C>KMIn
b1:factuur	7>HMFr
b1:fait	EI>L@j
b1:faktor	CIMMLa
b1:fall	a9.C7K
b1:fattura	AAFLGm
b1:fecha	MG2]+^
b1:fee	O><@5^
b1:fees	nA9GB6
b1:ferme	MJHKCc
b1:fermé	KKCMEg
b1:fermée	CH@K>k
b1:fest	a>UG=A
b1:file	3SFKEa
b1:filed	<J7IdL
b1:fill	/A?L>s
b1:fin	H@QL:T
b1:final	a;bF<8
b1:finaliza	JJhLM6
b1:fine	WBaB9>
b1:finisce	>4qB56
b1:finish	">q@/H
b1:finit	F@kEB5
b1:fino	Q6VULG
b1:first	Oc"=ML
b1:fitt	QC9I9a
b1:fixed	6EGH7h
b1:flat	:LTJaB
b1:fly	CHTE7[
b1:follow	HR5G2a
b1:for	S7M<ZJ
b1:force	9D[F>S
b1:form	T?/PPR
b1:forward	AFKLEe
b1:frai	:J0SaB
b1:free	Y?8DI_
b1:from	J9(C2u
b1:frühesten	Cf>EEO
b1:full	X>5HVO
b1:fund	AHZC5a
b1:fällig	XXJ@P8
b1:fälligkeit	b+QC0M
b1:fälligkeiten	bHKMLC
b1:fälligkeitstag	S??H@U
b1:für	<E?GbD
b1:gaat	Kh2D@H
b1:gate	8COMEf
b1:gave	?MIJIg
b1:geb	BE1KC|
b1:geboren	HIGLHd
b1:geht	8:nO9@
b1:gekauft	CFFNHb
b1:geld	aT:A:P
b1:geldig	ACXE?T
b1:geldt	>IVH[@
b1:geliefert	AHCMGi
b1:geschlossen	AIkE78
b1:gesloten	JIDMCg
b1:gilt	7ET85^
b1:ging	<?AKCk
b1:given	_I9B8Q
b1:go	e9EC3S
b1:going	XK_MB>
b1:gone	8FPJ=_
b1:good	>9^>BQ
b1:graag	aB>@]0
b1:grace	dIFDL9
b1:gültig	AFNB9_
b1:h	FG]I1R
b1:haben	ZK=>>[
b1:had	>L>ETi
b1:half	[U;D2M
b1:hall	CG>IFe
b1:hand	NA@]FY
b1:harbour	@G;E=p
b1:has	)L->]]
b1:hasta	W.OU[A
b1:hat	@G=H<l
b1:have	kC6_K7
b1:hear	HK?GT[
b1:held	a@+H0S
b1:here	lH?CDF
b1:herinner	CGGMFe
b1:het	b3BTP@
b1:him	JLFJ?[
b1:hire	:LVLD^
b1:hold	>FbC2K
b1:home	RG3I[L
b1:honour	[KVJ==
b1:hour	LJIK?b
b1:hut	BMLNaB
b1:ich	H=TD<a
b1:ideal	DDMONa
b1:ihnen	HAM?aP
b1:il	_@8E+m
b1:in	AG"DZj
b1:incasso	?QBKGY
b1:includ	aHU^C9
b1:inicio	JJGL9k
b1:inizio	GI;K@l
b1:inspection	CJ5MeS
b1:instalment	SQ8FGR
b1:insurance	;FKFH_
b1:invoice	FA>GEg
b1:is	N7>K]P
b1:issu	AI2JA{
b1:issue	,FUJFa
b1:ist	R2?D[T
b1:it	UBN@OQ
b1:item	YILL=Y
b1:itself	NV>IAT
b1:jaar	BF@JHf
b1:january	BCPMEa
b1:je	A>:BVe
b1:join	>KAICk
b1:journey	?JaK<X
b1:judgment	DLLOMa
b1:junta	/>?HFn
b1:jusqu'au	>G]cJ,
b1:just	PR3FEX
b1:kan	U@<PNS
b1:keer	MSIL9a
b1:keys	?GdLO@
b1:kitchen	[I6EXR
b1:klaar	;]:>7a
b1:know	/GRQa1
b1:kommt	8M6ERY
b1:komt	[84CKU
b1:konto	jC8>;D
b1:kontostand	FLLOJa
b1:kr	[H:JAJ
b1:ksh	mB>ML3
b1:kündbar	=>Le=1
b1:kündigung	?H6b<T
b1:kündigungstermin	GK>aJD
b1:l	AH7KGm
b1:la	-(FNNe
b1:laatst	6E?]6]
b1:laatste	R3EUQM
b1:lady	SL;KEX
b1:laps	1BND?^
b1:lapse	5HOIFZ
b1:last	QH@1Ab
b1:late	B>AKAi
b1:later	VATLV@
b1:latest	RJT<VA
b1:laufzeit	DH_5=P
b1:lausanne	IKFLHb
b1:le	G4AWs8
b1:lease	0@O<ZQ
b1:leav	.>2EPh
b1:leave	4=BZ5g
b1:lectura	GIJNHb
b1:left	FGaI=L
b1:les	=@^HJL
b1:lesson	R?WGb;
b1:letter	:E;AQg
b1:letzter	R6P>6W
b1:lieu	?b:F?U
b1:line	@KdHBB
b1:list	:FW;Ea
b1:live	BK=KEf
b1:livré	IJEMCd
b1:loan	QH;G8a
b1:lock	4:W@d=
b1:lodg	KC;M^O
b1:loi	HHCLDf
b1:loopt	9=UA<V
b1:lost	>HcJIF
b1:lot	XLLM@S
b1:lyon	GJDNHf
b1:läuft	?7Y9:S
b1:m	V=V]/C
b1:maanden	HLfNL9
b1:made	;D1EWi
b1:mahnung	BJEMFd
b1:mail	1?)K<w
b1:make	EJAMDd
b1:matur	;FlKC8
b1:maturity	/CkF?=
b1:me	NH3FCc
b1:meet	VB>G,b
b1:member	E>a@8Q
b1:met	>;Rh:S
b1:meter	?EWJGU
b1:mich	XKDE9S
b1:midnight	MFbF;D
b1:minut	CLDNHg
b1:mit	B8XLG]
b1:moet	gEGY35
b1:monate	EIY@GN
b1:monaten	IMfFM>
b1:money	fDH8.K
b1:montant	AlEEE1
b1:month	G=D74n
b1:monthly	aFLOOD
b1:more	7H]ESY
b1:motor	GGMK?W
b1:move	WG[I7I
b1:moved	9I?J]Y
b1:mr	nBEIB6
b1:mrs	BBHMEc
b1:muss	PE82aM
b1:must	[L8=AU
b1:möglich	7B4]aV
b1:n	fk'D=.
b1:nac	DJANFf
b1:name	6HVFG]
b1:namur	FIBNHf
b1:nata	FGBJCg
b1:nato	HIGLCd
b1:nd	IU=JHW
b1:need	L:^/LK
b1:netto	gFILL@
b1:new	;U_LEP
b1:next	h;>9UD
b1:nicht	oD7H;=
b1:niet	aC0ZHO
b1:night	6E:IaO
b1:no	0HMa-]
b1:noch	-ET6L[
b1:nog	RH:9(q
b1:non	bMEVF=
b1:noon	PEaOW=
b1:not	eI/A8^
b1:nota	IJMOMa
b1:noth	=LELCh
b1:notice	.CQVPQ
b1:notificato	GGEIDf
b1:now	OC=K<]
b1:numero	AEfG9C
b1:nuovo	]F;D<Q
b1:nur	8DT7PW
b1:nächste	8V)?hH
b1:né	JIFJHc
b1:née	JIGLHe
b1:obermoser	;a=F=I
b1:obra	ILCMFb
b1:of	]FA@9Z
b1:off	RXa49>
b1:offer	KK>EFc
b1:office	IC6]XS
b1:on	RG7Gr@
b1:one	DJQA3e
b1:online	UB7Tb=
b1:only	7GYG8Z
b1:ontvangen	XW?@<I
b1:op	A7;Xz5
b1:open	aB=BEP
b1:opgemaakt	DEFNIf
b1:order	ALR@8a
b1:original	?F<LIi
b1:our	FMKNLa
b1:out	E3c@LP
b1:ouvert	KLCIDc
b1:over	S.b?)M
b1:owe	bOOOJB
b1:pagabile	RBB?CY
b1:pagamento	@0HGFl
b1:pagar	BEEJJa
b1:pagata	5G=IJn
b1:pagato	RB;DC^
b1:pago	;#<B?s
b1:paid	aBQG>L
b1:paiement	c8CDCG
b1:panne	GMBHBb
b1:paper	?J?I:k
b1:para	Z81L=a
b1:parent	]LGL7P
b1:park	CK;M?l
b1:part	^7F<5R
b1:parte	8M6HAl
b1:partir	7DK@:k
b1:partire	KH3GIq
b1:party	XJ=J6Z
b1:pas	EGDIAg
b1:passage	CJGNJh
b1:passport	GK3LVh
b1:passé	<BXIAY
b1:patient	IJZL<P
b1:pay	PbEF;R
b1:payable	^I;DBJ
b1:payer	8a]?EU
b1:payment	gT;C7A
b1:payé	DB@NIm
b1:pension	5eAL=H
b1:per	vE)VR/
b1:period	2;DBBq
b1:periode	4C]SCK
b1:periodo	AGEIEh
b1:phone	7H@V5n
b1:più	BFEP:^
b1:plaat	E]=KEO
b1:place	5GKK5k
b1:plan	SbRD[7
b1:plann	Gb<=PH
b1:play	8IUH;[
b1:please	XHFaH3
b1:plus	hMLIF;
b1:point	>LULYI
b1:policy	8C/DFv
b1:portal	5EUULR
b1:possible	PDA^P@
b1:post	P@4E,e
b1:pour	u+'MZ/
b1:preisgarantie	EJU>;V
b1:premium	4YQFB]
b1:prepar	BLBMGg
b1:present	R>8KDa
b1:previou	LMEMGa
b1:pric	?MEL>g
b1:price	(ZKG1a
b1:print	aI2H1[
b1:prossima	5D@FUa
b1:prossimo	Aa>CGF
b1:prélevé	:jILL7
b1:prélevée	>cHLLD
b1:prélèvement	ZL8=4U
b1:prévue	@H5C;p
b1:próximo	9:9FUc
b1:public	ENFOHc
b1:purchase	:C:KJl
b1:période	IJAMKi
b1:quarter	V;:E@[
b1:que	@=OH;h
b1:quote	e=BE=C
b1:r	#@UH=h
b1:rata	SG@IJU
b1:rate	a:aG;<
b1:read	2E.;Tq
b1:ready	QD8F:b
b1:receipt	<J>HKa
b1:receiv	ZA:TTG
b1:rechnungsdatum	AJGLHg
b1:recibo	>lEIC5
b1:reconduction	>G7iEB
b1:record	5C8G;n
b1:redeem	EEM>7a
b1:refund	AKIMFc
b1:register	8G2Gc]
b1:registration	=DLF7^
b1:registrato	HH;LFk
b1:reken	_M7C5R
b1:relevé	H?HNFd
b1:reminder	BJHKCg
b1:remit	cMLMKA
b1:rendre	<E;Hk6
b1:renew	KaT",W
b1:renewal	.JaP7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU9H
b1:rent	a0OG/O
b1:reopen	>K?L?o
b1:repair	9HbK<J
b1:replac	CNcL@B
b1:reply	;DMKFa
b1:report	?K7M?p
b1:reprend	=A@K@k
b1:request	TJ>JYM
b1:requir	P@h?7=
b1:rest	Y@HE0X
b1:retir	DL9NDj
b1:return	7C5;YZ
b1:review	6B=Gab
b1:reward	;IdMJA
b1:reçu	NC?IG]
b1:rhône	GIFKFi
b1:rilasciata	LK9NFj
b1:rilasciato	II=LAk
b1:ring	;KBV7g
b1:road	:HQF7f
b1:roof	>IENCg
b1:room	8D6LLl
b1:run	QI:MH[
b1:runs	+>U=4^
b1:régler	T?ILJQ
b1:réglée	?6KKHi
b1:résilié	CIEEKa
b1:s	8G;FWo
b1:s'achève	EErCA-
b1:s'arrête	HHbID@
b1:salary	QO=NIS
b1:saldo	C;;EBk
b1:sale	6>7H9z
b1:saving	?<;MHk
b1:scade	ZQZ:["
b1:scadenza	SET9:L
b1:scadenze	o5:FE3
b1:scaduta	4?CMKq
b1:scaduto	>H=L@k
b1:scan	>I<GIa
b1:schedul	ZK=E7N
b1:school	2K][LF
b1:season	8EO<ZP
b1:second	^GEG<K
b1:secretary	JLBRc6
b1:see	3IAK?o
b1:seen	?J=J;k
b1:seit	JL>NHh
b1:semestre	@DaGGM
b1:send	RI@I1_
b1:sent	;DAI1w
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	8VMBCa
b1:session	J=;B^I
b1:set	[B;DMO
b1:settl	qD<E57
b1:settle	YKGG?R
b1:settlement	aCHLHB
b1:ship	H9<KCc
b1:shop	CGW=FX
b1:show	HMGOHa
b1:shut	J@IERX
b1:si	MIFEeB
b1:sign	UE3F[M
b1:signé	EC7J=r
b1:sind	<HXBaG
b1:sino	UAeB8;
b1:site	dIALCB
b1:slip	7Lga?4
b1:slot	:J>HLc
b1:so	X6EDaA
b1:soit	gCZ>2.
b1:sola	<]9GIV
b1:sold	>K?G=i
b1:solde	8?AKHp
b1:somit	MCeFDC
b1:sonntag	KI>YQO
b1:souscrit	LJ>KJf
b1:spent	ZBiI:.
b1:splatnosti	YHCG@L
b1:spring	=JJMMd
b1:spätesten	W9%eBK
b1:st	M9DLG[
b1:staat	60CD@t
b1:start	DR%FFv
b1:stay	:IjE7?
b1:stop	;;m@/E
b1:stopt	KGhAF9
b1:store	=L:KdI
b1:storten	nFLK?2
b1:street	DK<K9n
b1:subscription	:Q6UHa
b1:summer	?IFLHe
b1:supper	?ICLAf
b1:sweep	AHdLC?
b1:séanc	EHIMKa
b1:t	O7MOZJ
b1:take	b@7D3P
b1:taken	OXP;VD
b1:tard	P>IVRI
b1:tardar	U;7YRD
b1:tarde	O;NaM?
b1:tardi	OB<ba7
b1:tarihi	dA7F;C
b1:tarjeta	UE7@Ea
b1:tax	LQYG=L
b1:teacher	BM7HYU
b1:ten	gIJEC:
b1:tenant	>KZK:V
b1:term	:?[A7Z
b1:terme	=>jE<=
b1:termijn	j5SMJ5
b1:termin	U;8BIT
b1:termina	K4k;7@
b1:terminat	;FaO7J
b1:terminate	DHiAI;
b1:termine	H=h54E
b1:terug	7??BkB
b1:test	2BKPQa
b1:than	SM=aIJ
b1:thank	?NNOOb
b1:that	C;Q@WU
b1:the	KW>>"j
b1:them	/@X<bI
b1:there	>BKF3i
b1:this	dS0A?H
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	=HcGBH
b1:till	NK8GWT
b1:time	aXAW%E
b1:to	K6>NBg
b1:tot	6BjBL<
b1:total	0fHMM]
b1:train	:H[J<O
b1:transfer	PA@KCY
b1:transferencia	kCBKM7
b1:travel	YIQI:O
b1:treasurer	nNCL;6
b1:treatment	:EOK[L
b1:trip	=J.J:w
b1:tuesday	ILJMEb
b1:tweede	UV@G;T
b1:término	HIkLE6
b1:u	9=aQCV
b1:uhr	EKPK@X
b1:uiterlijk	R0COaC
b1:uiterste	e6?7;C
b1:und	I9AACl
b1:unit	5HcF;Q
b1:unpaid	^C;HDJ
b1:uns	X9@P^;
b1:until	C=URIP
b1:up	K2YALQ
b1:us	]>9VVE
b1:use	'DY@:_
b1:used	9GkE8A
b1:uw	@1BKIs
b1:v	9E4J0|
b1:va	ZBU?0T
b1:valable	6@K;+d
b1:valid	G?SB;Z
b1:validity	BFFG?a
b1:validité	BHfHF=
b1:valt	:@_BAS
b1:value	1@=FdQ
b1:van	aBQEZ:
b1:vanaf	JIBH7q
b1:vence	_#c@59
b1:vencimiento	V<G>aI
b1:venció	FC8KEj
b1:verfällt	:?oIA3
b1:verliert	IHhKF6
b1:verloopt	<;fE;F
b1:vers	959GTd
b1:versammlung	HJAN:h
b1:versato	BHMOJb
b1:versement	LS9I6V
b1:versé	7>GLFq
b1:vertrag	4Cl94K
b1:vertragsende	CEY?AN
b1:vervaldag	_0?G<Q
b1:vervaldatum	mJWGG%
b1:vervallen	2?XE=R
b1:vervalt	R@_GDG
b1:vigencia	@GQIEX
b1:vigore	KKFNHc
b1:visa	TY?FBR
b1:visit	[D?HJS
b1:visite	DG9M=m
b1:void	0BnH:>
b1:voldoen	L>MLJX
b1:volgende	BR?J/i
b1:voluntario	'IGLKx
b1:voor	XHAH]?
b1:vor	FIW<:_
b1:voraussichtlich	=GBKFh
b1:vos	X-8G7Q
b1:vous	J3YVSJ
b1:vto	f5?KI>
b1:válida	AHhJJ9
b1:vóór	[I?Q7J
b1:wage	V[6J9J
b1:want	aI5AKP
b1:war	[FBI9U
b1:ward	@GBNCh
b1:warranty	EHiJH9
b1:was	-A=J=~
b1:way	KH@L;e
b1:we	2k9;:T
b1:week	HB7?=r
b1:werden	Na3F2F
b1:wet	DI@J@f
b1:weten	CHMUR<
b1:when	^g?K;7
b1:which	WK<<dN
b1:wie	a?UU<A
b1:wieder	?JGI[M
b1:wij	SK@GGW
b1:will	TDXG7L
b1:window	XI8I<U
b1:winter	CMEMHa
b1:wird	J]O;.J
b1:with	H;)>W_
b1:withdrawal	Se>H>9
b1:withdrawn	YI^NI?
b1:without	bLDK?G
b1:wordt	[G.>3d
b1:work	4CM>Oa
b1:writ	CK9[a4
b1:written	]A=FIO
b1:wurde	:?1E?w
b1:y	JE%DOh
b1:year	N:2:?q
b1:yes	9H39Ua
b1:you	a<2K<a
b1:your	Z4U?a?
b1:yourself	gJHJ@C
b1:zahlbar	JX8>=X
b1:zahlung	aDEIEC
b1:zahlungsziel	K?FKHY
b1:zeggen	FF?g>8
b1:zeitraum	=G=JHo
b1:zijn	Y?5KZC
b1:zimmer	AIINGe
b1:zone	ENKOKb
b1:zu	VB;C7a
b1:zur	CD]J7a
b1:zwar	XZXX@0
b1:{x}	SJRD8_
b1:¤	bESECE
b1:º	@=CLFk
b1:à	5<2>Zd
b1:è	O;aDp"
b1:échue	E;CIIg
b1:échéance	j4G?;H
b1:édité	>>:HCm
b1:émis	DJFNIi
b1:émise	=HHMIj
b1:établi	HIKMBd
b1:último	EV:?Bb
b1:überwiesen	<GFNNf
b2:#	Q>UDH]
b2:%	,>h<:R
b2:.	HV>BF_
b2::	/5[KVZ
b2:;	O=/]aO
b2:a	F:fIaA
b2:ab	;FUIFW
b2:abo	IIe8DO
b2:abono	8=ZE?Y
b2:abrechnungszeitraum	DMAKHd
b2:abrichthobelmaschine	bGLLK?
b2:abschlag	7dJNLO
b2:accept	PK>IaI
b2:acconto	CDNONa
b2:account	FaNE:P
b2:actual	AJgFA?
b2:addebito	DiFML7
b2:after	hD,F7H
b2:again	7BGJ^T
b2:against	WF]J@B
b2:agre	8FRC?d
b2:agreement	>JbEFD
b2:al	BS=FPa
b2:all	SGGD/a
b2:alla	G:aCEH
b2:allgemeinen	JLAJJa
b2:also	iIQR=8
b2:am	:<LGjF
b2:amount	a:EI@M
b2:an	M:V?PR
b2:and	USvO<-
b2:annual	5C/ATe
b2:ante	_<EHHN
b2:any	@BRQZL
b2:app	LH:X]5
b2:are	^:B8AY
b2:as	<aTF;O
b2:asked	JK?G;_
b2:at	O>RDFT
b2:au	YER>/X
b2:aura	EaHL1R
b2:auto	R_HcA3
b2:avant	JHZ^N4
b2:avis	><DEEn
b2:avise	=L@Jd>
b2:b	a=;ALY
b2:back	3F2EOm
b2:baja	@K8X<a
b2:balance	IT<KDX
b2:bank	Va6Aa>
b2:bar	;IIMDh
b2:be	CKX=Ja
b2:bedrag	ZL@ECO
b2:been	ZD<W,W
b2:before	JB:J@a
b2:begin	aLEMk1
b2:bei	^6KHSE
b2:betal	Vd5FB8
b2:betalen	aB:A9G
b2:betrag	eM@A9H
b2:between	9FJJUZ
b2:bij	^GT?,X
b2:bill	C<9ICt
b2:bis	>F@S/m
b2:bitte	^D1aI3
b2:bizum	kKC?97
b2:blijft	^I2I=Q
b2:bloccato	>F7F>p
b2:blood	GK@FcA
b2:boiler	X>OGKO
b2:bond	XJfMB7
b2:bonifico	L:FD?]
b2:box	^:WI@E
b2:brought	=DIK[U
b2:buchen	UeBDC)
b2:by	GaV9.[
b2:c	3aaJEI
b2:calendar	bI<K>F
b2:calendario	XdMKM.
b2:call	MB6BXU
b2:came	SH?J>Z
b2:camp	DLCL@j
b2:can	9E0=gR
b2:car	AIcM=B
b2:card	KHU:VQ
b2:cargo	?^KLML
b2:carri	?KQK>V
b2:case	4G7A[f
b2:cash	RIII<[
b2:ce	Ec=D:M
b2:certificate	HGOJ>V
b2:change	=I<JX[
b2:charg	WN;LHO
b2:charge	]NL=]=
b2:che	7_QGYB
b2:check	3SdEY=
b2:chez	>?YTHR
b2:chf	dG9MMB
b2:chiuso	GNFHEc
b2:chèque	YEGI@R
b2:claim	:GFC<h
b2:clas	4C^CRE
b2:clear	tIAF;0
b2:clinic	JL>K:h
b2:clos	FB?H*o
b2:close	eL@Z@<
b2:club	LKJG@a
b2:code	XJXJ6K
b2:collect	fN9GEA
b2:collection	:=ZKGa
b2:come	CMQB%a
b2:commenc	@K]NNI
b2:committee	^JEK<K
b2:como	bI8d?.
b2:compte	Ih>VH=
b2:con	IT^P=G
b2:conto	IX?@4T
b2:contract	AH^7DN
b2:contrat	CKDEGf
b2:contrato	YF?<XZ
b2:contratto	DEHU>a
b2:corso	ZARA;K
b2:counter	lDDHC9
b2:cour	8CQCC_
b2:course	<G8K=s
b2:court	GG=J[U
b2:cover	8DSC9V
b2:crown	FK?Kc@
b2:cuenta	GO<C8d
b2:current	@:DDYc
b2:cut	eL>KDK
b2:d	CHHMKd
b2:d'hiver	@GUH9X
b2:da	BUSPi0
b2:dal	L;XN^A
b2:dan	CI8PaF
b2:das	iS7]09
b2:dat	VO=PJP
b2:data	*dSF>L
b2:date	I?WEQS
b2:datum	V80?([
b2:day	M=ARQU
b2:days	lBZ>6/
b2:dear	c?EECE
b2:debit	^O8HBT
b2:deduction	mAFKC6
b2:deel	ae:J<,
b2:del	aBaI>=
b2:delivery	<AXF_?
b2:dem	Ve)DW=
b2:den	.UUX8Y
b2:deposit	]?JFRF
b2:dernière	=YXIAG
b2:derzeit	KEdGHF
b2:des	OE@BTS
b2:description	T=JFDR
b2:devi	HJ>MGe
b2:di	=BkL"W
b2:dica	9IPGXR
b2:die	K:1OOc
b2:direct	%R8AVc
b2:discount	9HfIFD
b2:dit	]BS?/U
b2:do	TA4HTU
b2:doen	;XCC1c
b2:door	9C3[4h
b2:dos	dEHL[8
b2:dossier	FL?NFe
b2:down	;K>JWT
b2:dr	LE@JOV
b2:draw	=JBL;h
b2:du	E>ZFQQ
b2:due	P/DCdF
b2:dura	DMa@?J
b2:délai	TBS^7D
b2:día	aD>CHO
b2:días	:ERC?a
b2:dürfen	TE=@^8
b2:e	L;];>S
b2:each	KF;HGZ
b2:een	AEME=f
b2:eerste	=USHYR
b2:effective	?GcFGD
b2:el	Zo<69I
b2:electricity	=G<FZe
b2:en	D9FTFa
b2:enclos	LOMN@b
b2:end	S?Y7@H
b2:ende	UDeF>;
b2:endet	[DG_?A
b2:ending	aFJKJJ
b2:ends	BL@J4g
b2:enter	BMCIEc
b2:er	aQ0:JQ
b2:era	8DGKHj
b2:es	NHCPj>
b2:escrito	IK<RUP
b2:est	X2a17U
b2:estratto	JHHLKb
b2:et	A@OH6]
b2:eur	V@CKBU
b2:euro	U0@E2^
b2:even	BNBK6i
b2:every	?I;KeK
b2:exchange	CMJOFc
b2:expect	8LSJ?a
b2:expir	<GyJG&
b2:expiration	@FVIDO
b2:extra	]A@JYC
b2:f	@?LHW]
b2:facture	K<IIJ]
b2:factuur	ZF?KJL
b2:fall	XCMB8O
b2:fase	HLFOKa
b2:fattura	@BHLHt
b2:fecha	G7]N,Y
b2:fee	P=?HSQ
b2:fell	8MDLCg
b2:fin	_???9Y
b2:final	g41H:J
b2:finish	[HVD;L
b2:fino	MIAW6[
b2:fissata	@DGF^P
b2:fixed	ZHaJa/
b2:force	@LZI>L
b2:form	mLF[O)
b2:four	>LXBAa
b2:fr	5gLOJC
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	VJ9@9Z
b2:from	OBYQY@
b2:fue	?=?KBl
b2:fund	cIJL<?
b2:fällig	YKhB&1
b2:für	<H=B:p
b2:gaat	F34DAs
b2:geb	HLEOLd
b2:geht	GJK_<K
b2:geld	bA<7a8
b2:geldig	DJI?<[
b2:general	@MHNUY
b2:gesendet	GG>G=j
b2:get	ZASF0R
b2:gets	aO8AU@
b2:gibt	BJCHPd
b2:gilt	AF]@AO
b2:give	lI7H8@
b2:given	FM=[>_
b2:go	Y7TE/O
b2:goes	H^W>2K
b2:good	UDgH7<
b2:got	PI>I<a
b2:graag	_JHHP>
b2:grati	5<N9Xa
b2:gratuita	=I1;bZ
b2:grundsteuer	f;=IBE
b2:h	aGNJ>H
b2:haben	7?59Ye
b2:had	AaGA9T
b2:half	PU;FaF
b2:hall	>G;G]Q
b2:hand	KK=KaQ
b2:has	eM[D=<
b2:hasta	YHLg>@
b2:hat	CESM>c
b2:haven't	RJRQ]1
b2:health	GNFKaU
b2:hear	AK@H;m
b2:hebben	EEGNKb
b2:held	]JIN?F
b2:her	SEGI/a
b2:het	aA=JQL
b2:hire	4CWIGN
b2:his	W].BKT
b2:hold	]A0@YT
b2:home	BI9CTd
b2:hour	@NANBf
b2:huur	E?>JGh
b2:hygienist	?IBMK]
b2:i	P]/G@P
b2:ich	UFCD9W
b2:if	Z?8B_D
b2:ihn	_NaD<7
b2:ihnen	=CHBCi
b2:ihr	PG+H<e
b2:ihre	L4@2[a
b2:ihrem	cP;GN@
b2:ihren	>IUCWQ
b2:ihrer	GC:BWV
b2:il	LI8SYM
b2:im	aD8?TM
b2:importe	[LID=M
b2:ingreso	OIHIa3
b2:inspection	?B_I%X
b2:instalment	BIILJd
b2:insurance	=HE<Ii
b2:int	S?EGER
b2:interest	4D:MIp
b2:into	6I:MBq
b2:invoice	QG<KF]
b2:isn't	cLKB7K
b2:issu	MN3OKo
b2:issue	5G3JAy
b2:ist	G>^9f:
b2:it	^HWP>B
b2:it's	MAjB1=
b2:its	PAP?CR
b2:jaar	KGf?A?
b2:je	:f/=YF
b2:joint	<JTAaM
b2:junta	;EBKWa
b2:kan	7ETLVK
b2:keep	SB9BL^
b2:kindly	SMGEa9
b2:kitchen	OI6FUa
b2:km	@KFLCh
b2:know	RKFNa@
b2:komt	@JJLbB
b2:konto	2[IMMY
b2:kundennummer	GMKNJa
b2:kündigen	BM:fAC
b2:kündigung	BIOa<E
b2:la	Yc>>BN
b2:laat	CIWMY8
b2:laatste	0?bW)K
b2:landlord	_L;H;O
b2:last	A6a7"_
b2:late	=CCKCk
b2:later	SM=aIJ
b2:le	ROWSN@
b2:lease	TCEG>^
b2:leav	L8^?aE
b2:leave	O>TH/Y
b2:left	8C0KGn
b2:leistung	?GKLHe
b2:les	;9/:Vb
b2:lesson	NJ>J5Y
b2:letzte	GZ;A6]
b2:letzter	Q@dT:9
b2:lieu	I=ILgM
b2:lift	aJTN@@
b2:limite	mLONO5
b2:line	@H5JCl
b2:list	?KCHVX
b2:llegarno	LFXAV;
b2:lo	MT5?<a
b2:loan	6GUL@Y
b2:loopt	7.T76]
b2:los	OFENFa
b2:läuft	?YV?AK
b2:límite	qGHLK0
b2:m	:RA<Pc
b2:made	MNDNDb
b2:mail	5FmG^*
b2:make	cICM5S
b2:mandat	9hYA>9
b2:me	kG4RQ'
b2:meet	1JELiA
b2:member	@C?IDi
b2:membership	<EY@ET
b2:mensualité	6RJIFZ
b2:met	WF<GBZ
b2:meter	AG<EDl
b2:minimum	^J^LL:
b2:mir	b@5SM;
b2:mit	[6NE4V
b2:mme	4<;IEp
b2:mois	RSQ5?X
b2:money	rJ<FC4
b2:montant	U]JIG=
b2:month	TVA:ZJ
b2:monthly	aI<F=G
b2:mot	<IKWQN
b2:move	AGNI2d
b2:moved	7FTEZT
b2:mr	OE/FWV
b2:mrs	@H6GRa
b2:muss	VK;^?I
b2:muy	DASa9J
b2:my	dG;>MK
b2:más	U:4YWB
b2:müssen	?HWN:X
b2:n	548KE~
b2:nach	aG<JYC
b2:nada	9cRS@?
b2:name	]KQMa7
b2:nd	m2DKD<
b2:need	UJ5@VR
b2:net	mDDIA7
b2:netto	aGDHCC
b2:neuer	FPIM>c
b2:new	?cTB+M
b2:next	ODa=S=
b2:nicht	JV*_8S
b2:niet	X83S>Z
b2:no	J@NUJS
b2:noch	5Kf?.M
b2:nog	@F4QaO
b2:noi	QX?a6S
b2:non	WA@X>P
b2:nos	=@4E<t
b2:not	>?Y-SY
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	RD@I?c
b2:nous	HFN[O8
b2:now	_FUAN@
b2:nr	U@8KGU
b2:number	aLGN3R
b2:nur	YJI]0K
b2:nächste	JFY?%a
b2:nächster	1BJJbM
b2:o	WFKP=M
b2:obra	CHaG6P
b2:off	Q9E[UM
b2:offer	EG=K>j
b2:office	LF5<R_
b2:ohne	TF8N?]
b2:old	PFKG<a
b2:on	RJ8RL[
b2:one	aOTAIC
b2:only	7JREVR
b2:ons	9I2[XC
b2:onze	^A9E:X
b2:op	8NL@Je
b2:opzeggen	DK=h=?
b2:or	UMY9XA
b2:order	/^GIJT
b2:ordinaria	[FDJk0
b2:ore	;AgA@F
b2:original	?KEMEe
b2:other	LF>E3f
b2:our	S@SKHQ
b2:out	X66?+b
b2:ouvert	MMDMFa
b2:owe	OF>LC[
b2:own	>LHHPZ
b2:p	9FJIf?
b2:paga	{=DF@,
b2:pagabile	kK;C>5
b2:pagamento	:]?DB^
b2:pagar	^]EDC-
b2:pagare	gJHHC?
b2:pagata	aL>GBH
b2:page	=KENNe
b2:pago	=]LKJa
b2:paid	aDUB?F
b2:paie	@aONMD
b2:par	G^5R@O
b2:para	GF7YbF
b2:parish	UKGI@W
b2:park	8J?FEm
b2:parvenir	[IAQ>P
b2:pas	Z@/T9[
b2:pass	BKdGCD
b2:passport	=JLI_O
b2:past	_I;KFS
b2:pay	N;AF<a
b2:payable	BbIKKL
b2:payer	[7>B,S
b2:payment	LS7F>Y
b2:pension	QA=L>_
b2:per	Q[OK:J
b2:period	FDK^=T
b2:periodo	6@CHEu
b2:permanencia	BJgJJ=
b2:pick	:I8G^W
b2:più	OA9aa9
b2:place	6JSGWO
b2:plan	68H8Ua
b2:plazo	l92@8O
b2:please	^FTR7U
b2:plus	OBaUO?
b2:pm	FJ;]XD
b2:poli	O=@IEe
b2:policy	7?PC@a
b2:polizza	?GRK?Y
b2:poll	@LFL<g
b2:por	HW4A?_
b2:post	IH;JOa
b2:pour	TGMQd/
b2:pouvez	ZKZFR3
b2:prei	CI9G>i
b2:premium	VCgLK:
b2:prend	=EfGCA
b2:present	EHdJIA
b2:previou	ELELMa
b2:previsto	?aIKKO
b2:pric	FL6IFk
b2:price	B4QF6a
b2:prima	>GPGN^
b2:print	@KAM[P
b2:prochain	Sa5;_8
b2:prochaine	bLA@BM
b2:prossima	d9EL<U
b2:prossimo	:7GJAl
b2:prélèvement	4oDIH4
b2:próxima	L(RB^I
b2:próximo	HU.A9b
b2:période	HI@KKg
b2:r	S.1H8Y
b2:rabi	9=ACaK
b2:ran	DM;NKg
b2:rata	W9BD@U
b2:rate	>?CIGf
b2:rd	NB<LH]
b2:reach	fB?HLE
b2:read	FLBL>h
b2:receipt	>KGLM^
b2:receiv	'GHIB~
b2:recibo	3<HHFl
b2:record	@KBMGc
b2:register	]>]M8E
b2:registration	_LhJI0
b2:reiseversicherung	FEV@CQ
b2:reken	^W@C=B
b2:relevé	FELMBb
b2:remain	KBh<N6
b2:rendez	7BIJW[
b2:rendre	ALGGg<
b2:rendu	=FHLKh
b2:renew	53XR@Z
b2:renewal	IVSL9L
b2:rent	eB8KT?
b2:renueva	J97FLk
b2:report	GM@LJ]
b2:resident	EK_V??
b2:resta	;KEEFh
b2:reste	7H@aXG
b2:return	4HVFZM
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J5l
b2:round	FI@KK_
b2:rs	d@DI=C
b2:run	)BbGXM
b2:runs	X?TD@N
b2:règlement	fIIGE>
b2:régler	cEBD4J
b2:résiliation	8B9k<B
b2:s	2CoF65
b2:saldare	eMJJB?
b2:saldo	d?EII@
b2:sale	BB1EXe
b2:sans	aE1Qa4
b2:sarà	S96BSZ
b2:saving	O_=MGK
b2:say	-C/Zk@
b2:says	XFDJ<U
b2:scadenza	=Tm<B7
b2:school	[E6E7]
b2:schrijven	JaDF<J
b2:se	AK]<.Z
b2:season	4JSI<h
b2:second	PC?H3a
b2:see	SH9K8X
b2:seguro	BHFMLa
b2:semestre	5BTLFf
b2:send	]D0C>[
b2:sera	<iGA0M
b2:seront	4B[HXN
b2:service	<;cB)V
b2:session	AK?NAn
b2:set	D:CJDg
b2:settle	oK:C;5
b2:settlement	iJDJA8
b2:shop	YI=L<a
b2:should	NC6G0b
b2:show	BKBOEg
b2:shut	4JaK>H
b2:si	KHX"IV
b2:sich	CL<AgC
b2:sie	X?G@aF
b2:sign	0F-RLk
b2:signé	ALb<^1
b2:sin	cDRDAD
b2:sind	^J?C;R
b2:slip	ENTEa;
b2:so	LA<G7e
b2:solde	d:BGEH
b2:somme	aFGDAH
b2:son	6ChDEK
b2:sono	HIBHHb
b2:sort	gNEKD=
b2:spend	8KaCKP
b2:spring	eI?JCN
b2:st	f6XI^3
b2:staat	aeCJ25
b2:stand	FI]J=T
b2:start	RBcFb6
b2:stata	F@FNGg
b2:statement	6KELGw
b2:station	?L?FZW
b2:stato	C@EJAg
b2:stay	8HEF<f
b2:still	nB@HB;
b2:stop	<EUc=C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANFe
b2:studio	DDKSGb
b2:su	]S=@.P
b2:subscription	>d]AI4
b2:such	TJ8HA_
b2:summer	eI5Fb:
b2:sunday	TKEL;a
b2:suo	CdYJ?=
b2:t	2@R^.T
b2:tagen	FI<IFb
b2:take	i96B9N
b2:taken	Jg4LAM
b2:taller	/G@KR_
b2:tard	_MCE]4
b2:tardar	cKHX<;
b2:tarif	CE=LBf
b2:tarjeta	<cHEAK
b2:tax	RBRF>R
b2:te	YNSa>C
b2:teil	k=<C>9
b2:teilen	N=BGJZ
b2:tell	7H5_a(
b2:tempo	[G6>TM
b2:ten	W;HRa>
b2:tenancy	HL8NLj
b2:term	F>[>JP
b2:termijn	aa5E=G
b2:termin	iA2EL>
b2:termine	cI8Qa0
b2:terminplan	:HIKHh
b2:test	7ATF[D
b2:text	=J7UQW
b2:than	QK<>a@
b2:that	KDJaf5
b2:their	KI<AV[
b2:them	RJTI<Q
b2:then	]F?KYR
b2:these	_@aNM4
b2:they	@JcK;G
b2:this	V4IVRL
b2:thursday	6I6J1t
b2:ticket	EMRN:X
b2:tiene	cI:Z=O
b2:till	QFZF4F
b2:time	^H?AGN
b2:top	@[aG>I
b2:total	A%;CBl
b2:transfer	IJaNKI
b2:trial	BHFGJa
b2:trim	EKKNGa
b2:trimestre	JF>GaI
b2:trip	FL3MEn
b2:troi	C6DJHf
b2:tu	7g;JYC
b2:turn	6M;G;p
b2:tussen	=?>IcJ
b2:two	:=c:[G
b2:u	]3&b5S
b2:uiterste	F==_FX
b2:ultimo	b<.;3Z
b2:um	pIJE=2
b2:un	^G;8;a
b2:und	MSRT1S
b2:une	@aPKCM
b2:unit	M?0HXY
b2:uns	0BS[NV
b2:unser	IHIJFa
b2:until	1GNI4]
b2:up	WAS?-Q
b2:us	.CSXAm
b2:use	0EsC/;
b2:used	>FXMLX
b2:uw	"VJGV[
b2:va	NEa:KF
b2:valable	IKmIE3
b2:vale	=JbC/J
b2:valid	=FTCWM
b2:valida	XJYH?D
b2:validity	@HqH@1
b2:valido	;HUC=U
b2:van	"0aB#_
b2:vencimiento	6.iHBJ
b2:verrà	?c=FU>
b2:versement	=9CIBk
b2:verser	gHIJ==
b2:vertrag	@GPVUK
b2:vervaldag	0bQMFN
b2:verwachten	aDKLZ6
b2:via	:RCI>b
b2:vigencia	?DNFBa
b2:vigor	>JgIA>
b2:virement	]=HDCJ
b2:visit	>GMJbI
b2:visita	@ERG7d
b2:volgende	aO=DQB
b2:vom	9JYD8W
b2:votre	4eIO.P
b2:vous	b;'?i/
b2:válida	@KXC@R
b2:válido	CMHD?a
b2:vóór	[DYH7G
b2:want	SG@?[J
b2:was	EA9JHo
b2:wasser	II@LHd
b2:water	SIQJ@Y
b2:we'll	d6UI8H
b2:week	_<OEa;
b2:wenn	FENY:U
b2:went	>A9LIk
b2:were	LF7I>c
b2:when	WKEN@X
b2:which	[W.HYO
b2:who	7L>KRd
b2:wie	LGF9UW
b2:wij	8>?>gR
b2:will	JKH?aR
b2:wind	>JaKBL
b2:winter	FMINGa
b2:wird	7[,?Q_
b2:with	=<T=Ge
b2:withdrawal	W>>EaC
b2:without	aIC=RJ
b2:wordt	9a?HSH
b2:work	=HFHaO
b2:written	;M<^WH
b2:x	CMIOLc
b2:y	FXcZO3
b2:year	>AaC<M
b2:yearly	@EANIj
b2:you	X?EWON
b2:you're	:F<EUf
b2:your	UU:B<a
b2:zahlen	]F?G@N
b2:zahlung	HECC@b
b2:zahlungsplan	hFMML9
b2:zeitraum	AMBMJe
b2:zijn	KE=]6Z
b2:zone	?J?LEe
b2:zu	aDWGB@
b2:zum	]D2gV<
b2:zwar	aG6L@R
b2:zählerstand	CK?AcN
b2:{x}	VX@<PM
b2:¤	TD9C?h
b2:à	7OPNN[
b2:ça	_HUFF?
b2:è	09%@Uo
b2:échéance	h/_FD8
b2:était	5H=KFn
b2:été	@95TCo
b2:última	?CS;6a
b2:über	@HaJCD
b2:überweisung	WLHH>U
b:!	MYA=_F
b:#	aOOECV
b:%	TDd>-J
b:;	X[>7aA
b:?	/X2XUa
b:aa	9EIMDd
b:aan	TD<RNT
b:aangifte	LB6CS[
b:aankomst	>A8IeA
b:aanslag	KB=B7b
b:aanvraag	^FT?MA
b:aanvullende	==S:BY
b:ab	BTAB@e
b:abbiamo	>D>F?k
b:abbonamento	?7T85Z
b:abbuchung	a^B;:&
b:abc	<EZJFN
b:abende	6IAG6l
b:abgebucht	?dCHKF
b:abgeholt	BG=MDn
b:abgelesen	;EDLHo
b:abgeschlossen	@JWJ?T
b:ablauf	L;^>1H
b:able	UL]D9E
b:ablesung	><9HEo
b:abo	<DtB4C
b:abona	pH::9D
b:abonado	:E=LKl
b:abonar	eC:@>F
b:abonará	I4>@5g
b:abone	bFHA:K
b:abonnement	G>RP1]
b:abono	22r<6S
b:about	2HI=da
b:above	_B[?-H
b:abre	4DRD8b
b:abrechnung	8HALGo
b:abrechnungszeitraum	>I8ICq
b:abri	;LA=k8
b:abrichthobelmaschine	bGLLK?
b:abroad	VI=CaW
b:abschnitt	BK<E]T
b:acaba	P9x;/(
b:accept	O8Oac/
b:acces	5Eq;55
b:accesso	MOEM6n
b:accident	4F?FCn
b:acconto	:;LILk
b:accord	?FAFcO
b:account	]T:J=S
b:accreditata	6?CGAk
b:accreditato	9>?B=q
b:accredito	=6@I9s
b:acct	E^@NIN
b:ach	5GFNHp
b:acheté	GJENJc
b:acompt	vJBJD(
b:acompte	K=GJI]
b:acquitter	nHFEB5
b:acros	gI;JD@
b:action	9_=J8Z
b:active	??_F?K
b:activity	@L;LHl
b:actual	6;V<9b
b:acuerdo	<JDCaW
b:ad	FD9b?W
b:add	]F=LTF
b:addebitata	@Z;JAS
b:addebito	*n1?9C
b:added	3P3H7p
b:addres	3CMABi
b:adeyemi	>h:E]<
b:adhérent	IKDMHb
b:adhésion	D@FMUZ
b:adjust	HNFNBb
b:admission	SG:A8f
b:admit	6CcH6M
b:admitt	II@K>j
b:adult	DF_I<J
b:advance	]?7I?P
b:af	AheEM(
b:afgegeven	CC8H@k
b:afgesloten	aE1BZE
b:afreken	CM>MGg
b:afschrijv	0x>D@.
b:afspraak	CF?Bq/
b:after	W@]8;N
b:again	N=HAOa
b:against	TEXI?K
b:age	?I9H?j
b:agenc	CFAK<i
b:agent	FEABMc
b:agm	LC4A-i
b:agre	VKa@3H
b:agreement	7F^UCQ
b:agua	Z84H=n
b:ah	=FI@UZ
b:ahead	fB1DHL
b:ahorro	0W@F@f
b:aid	/>a@]J
b:airline	@M@JDd
b:airport	?J:MAi
b:alarm	?JI=T]
b:algemene	JB@JFg
b:alla	;Wa>LK
b:alle	>>L9Bd
b:alleen	=G]QIC
b:allegato	cG7@OE
b:allen	?NDJA_
b:allgemeinen	IL?GDe
b:allo	7?^K^@
b:allotment	SI[I?K
b:allow	NAXE1O
b:allowance	;KEKNh
b:almacén	BFDNAf
b:almansa	bGLLL?
b:aloi	?AEGAj
b:along	UEEK7a
b:already	?I=OKi
b:als	nRUMF/
b:also	QJSPZ<
b:alta	9==I=o
b:alter	CIKNJa
b:altri	RZZC7H
b:amend	IL>NIf
b:amende	nLGJM5
b:amount	dI8E;N
b:an	DF<EYb
b:anche	4@BZKa
b:ancora	D<a0OL
b:and	RK[C^?
b:ander	/TESOZ
b:anderen	<g6C>P
b:anfrage	MNENHb
b:angebot	;F<AU^
b:animal	GGJLDa
b:anmeldung	7G1<lI
b:anneli	9B>J;s
b:anni	DGiJ[5
b:anno	6PSaPC
b:annual	H9E;dO
b:annuale	D:MW>W
b:annuel	>SeJB<
b:annuelle	RMO:FS
b:annulée	DLCEId
b:année	7<X?XP
b:another	S9^PN@
b:anreise	8@8HeB
b:ans	,=a<VE
b:answer	;E3:Fk
b:ante	a1GWd,
b:anterior	8ALJEi
b:antigüedad	=H>DaX
b:antiviru	FMaKCI
b:antrag	LE[6YH
b:anträge	AK@FcE
b:anual	EKh9O>
b:anulada	?B56?q
b:any	P:CLbK
b:anyone	NL@?dI
b:anyth	eQK;^1
b:anzahlung	J<@E6a
b:apertura	@J=HYY
b:apk	88aE<K
b:app	M?H_Y8
b:appeal	A;37pC
b:appear	DK9KRZ
b:appel	aB>W>C
b:appli	NCYF?P
b:applicable	IG?NLf
b:applicant	8MALBi
b:application	OD)<Pe
b:apply	>G,A_a
b:appointment	0;TFYQ
b:apporter	AJCIg;
b:approv	H<ICR]
b:approval	?JbL>E
b:approvato	DJFNAg
b:apr	d?JE8C
b:apre	GA;<9n
b:aprè	>4h[/=
b:apt	=O>NJl
b:arbeiten	BKGLAh
b:arbeitsverhältni	HNcMH?
b:are	^<MHPI
b:area	LLHOGa
b:arequipa	?E>KDm
b:around	?7GC+r
b:arrangement	ZEWI<K
b:arrear	885@<r
b:arrendamiento	LNgNM9
b:arriendo	DLiJH@
b:arriv	PA,A*v
b:arriva	A@a=3Z
b:arrival	1:,Dk>
b:arrive	O6a;6X
b:arrivera	?@XHC^
b:arrivo	@@=Hh;
b:arrivée	@@6GaH
b:arrêter	AL;j9=
b:arrêté	FJ:JDk
b:art	==F<]Z
b:as	LPbC=M
b:ascensor	XBJE:V
b:asistencia	@MKLaB
b:ask	P@J7dB
b:asked	R=;L,a
b:asking	>K>@:k
b:asks	^G;YBF
b:assemblée	BI@GZL
b:assess	6D>KDo
b:assessment	MD+9bS
b:assistenza	KKFL@a
b:association	:JDKaS
b:assurance	A?FV<a
b:at	^BF@TQ
b:atelier	EKSJb?
b:atención	<ACKFl
b:attend	D=)>aZ
b:attendiamo	g@IJK8
b:attendu	pBCDZ-
b:attestation	;=NHC_
b:attiva	<E[9<_
b:attorney	MMcLJ@
b:auch	;Fa>=]
b:auction	2I;L:w
b:auf	J9aPBK
b:aufhören	FMMa<C
b:aufnahme	LMAOLc
b:auftrag	ZAO99a
b:aunt	ZN;NLX
b:aura	4^=GLU
b:aus	#RdM4[
b:ausgabe	9:OJ@_
b:ausgeführt	=E?MGl
b:ausgestellt	?EGI<r
b:ausgleich	_]C@8;
b:aussi	JB[G=]
b:australia	BMOK?c
b:austritt	9CDe8S
b:auswei	=HjGM9
b:auszahlung	"02C9~
b:auszug	JJAIHe
b:author	HKBM7m
b:authority	YM^LO=
b:auto	RUOi76
b:autolettura	=H7Jh@
b:automatic	2g5DAN
b:automatically	AP@SDa
b:automatico	A]9RAO
b:automática	A92VFi
b:automático	6mHMF6
b:autopay	*rHE>8
b:autorización	<MLGeC
b:autumn	I=T]5R
b:aux	7VT8=]
b:available	Q<Q@=V
b:avant	X1M]X:
b:avec	l<H4Z9
b:avenue	IMJOBf
b:avere	[@EFPJ
b:avez	T:GLTM
b:avis	489^<d
b:avise	9K>Pc9
b:aviso	C:&g1a
b:avoid	PC8c5R
b:avoir	RA>]BN
b:avon	?A;F:r
b:avvisa	MKCKCc
b:avviso	3[2AA]
b:avíseno	8L;gQ9
b:award	G@ME,_
b:away	E3S<<b
b:año	RFMc4C
b:años	EEgFCA
b:b	D1b<MJ
b:baby	>@/FEq
b:back	4HL=hT
b:badge	7;n>=D
b:bag	5HeES?
b:bail	/?XN9U
b:baja	#:Wu";
b:balance	RDWH9W
b:ballot	*I0FiK
b:bancaire	WLZG?O
b:banco	JaC?RD
b:bancomat	CJJNLb
b:bancontact	;W?IAa
b:bank	P^-<IV
b:banque	KM:FCa
b:bar	SE/BJa
b:barca	;EcV8=
b:barcode	1L=N@r
b:bari	DF?K=k
b:barn	?LHMCa
b:based	cK6NH]
b:basta	d4Pl*+
b:bath	>K]L?T
b:bay	<H@VZV
b:beach	CJUM@a
b:bear	^J:L[C
b:beat	>F=LCn
b:beca	2@DFeQ
b:because	W>XF:J
b:becom	aHOMJK
b:bedingungen	HH?ZBa
b:bedrag	]J6?:X
b:bee	NL>Je=
b:before	U<OJQM
b:befristet	6CY<2S
b:began	3C0F?z
b:begin	??KDTY
b:beginnen	^UGIW>
b:beginnt	AGJF9b
b:begint	C@>FeC
b:begleichen	l@CA8E
b:begun	XHZI?E
b:behandel	@EHMHh
b:behandlung	:J=LEq
b:behind	KBa@TJ
b:bei	[UW@V8
b:beim	PZ9ADW
b:being	O4MV)Z
b:beitrag	OO9F:a
b:beitragsrechnung	7>?F?m
b:bekommen	IC?@WX
b:bel	=L9bFO
b:belastung	8m>G@5
b:bell	]H:H8Q
b:bellinzona	SH=LC^
b:below	FY7aSJ
b:benefit	N:cF9K
b:bent	3^A:WP
b:bereit	:AKD>h
b:berth	mDFW@<
b:bescheid	WB.:aW
b:besprochen	D<aEXI
b:besteld	CC<L:p
b:bestell	FBEJCd
b:bestellen	<F:7YY
b:bestellt	JB:H;e
b:bestellung	JMJOJa
b:bestätigen	@E[CMP
b:betaal	~E?=3&
b:betaald	R7Q6.[
b:betaaldatum	PL9=>T
b:betaalt	hd5@5/
b:betaaltermijn	_97EEL
b:betal	T_Z:%?
b:betalen	[5M;>N
b:betrag	Ng::4O
b:betreff	>EAIAg
b:betriebsferien	FL=JDf
b:betriebskostenabrechnung	HJEMGf
b:between	>F9INo
b:beurt	5;=HaM
b:beyond	7G_F5M
b:bezahlt	06RF@k
b:bezwaar	/I97_V
b:biblioteca	BK>F?i
b:bicycle	:JHJZW
b:bien	i84@2I
b:bijdrage	d:BFFF
b:bike	C@ZFb@
b:bill	dG=H6U
b:bin	7BTHQR
b:binnen	g1O5S:
b:bins	<@3J?r
b:birch	BMHONc
b:bird	3D6KZj
b:birth	JMFNKi
b:birthday	NKOK>W
b:bis	O7RRVK
b:biscuit	EAWJ@]
b:biscuit's	:I9KBm
b:bisher	KL:KKg
b:bit	c;aMG8
b:bitte	]A@Qf*
b:bitten	[DB>a=
b:bizum	rI@871
b:bleiben	7D^?0]
b:bleibt	7HI@De
b:blijft	VMZR,F
b:bloccato	=RLEGX
b:block	*DaGUL
b:blood	9C4B_R
b:board	F<.BdV
b:body	DJ:G]S
b:boete	@FFLCf
b:boiler	D8KBFa
b:bolletta	KOCLFa
b:bollettino	j=7FD?
b:bollo	4:e?:^
b:bolzano	<D@MGf
b:bon	1?T6m=
b:bond	H5[H:T
b:bonifico	a%36,U
b:bonu	8DQB[T
b:book	U=A>Ka
b:booking	@L?LVT
b:booster	.;2CoJ
b:borgo	FIEKCc
b:born	CI?JEp
b:borrow	[Ga@@?
b:both	tE@EN4
b:bottl	=K=HUa
b:bought	K=:F9h
b:bourse	6GJKIj
b:bowl	NKVE:X
b:box	?>]YFQ
b:boxe	2B>H]W
b:boîte	VV0@TV
b:branch	EA+DWh
b:brauchen	Q=Q_V0
b:break	FBPSk7
b:breakdown	6F[JKO
b:breakfast	UJ8LNT
b:bremen	DMGNEc
b:brest	IJAMDe
b:bridge	8DHI<d
b:brief	1?NMOc
b:bring	p;":DM
b:broadband	AaLH7Y
b:broker	[;<EbA
b:brought	QB=IXT
b:buchen	_lBCC"
b:budget	>JBNFq
b:build	TAPF:Q
b:builder	LL/D<l
b:bulletin	P>9HI]
b:bureau	eG@F8N
b:bureaux	FJ>U@b
b:burgo	FM>=Ei
b:burn	ILIN>f
b:bursary	ELFLBb
b:burst	BKCM>j
b:bus	I6E:Ic
b:buse	CJHJ?a
b:busines	VAQA:P
b:but	dDK1IL
b:buy	3G/B>v
b:buyer	YD7JaF
b:by	[D?JaL
b:c	MJR7CW
b:c'est	iSa^2(
b:c'è	:I=C:j
b:cabin	@L^MJV
b:cabinet	L]SFV<
b:caduca	16qA4>
b:caducidad	;;d@AH
b:café	VI@G?X
b:caisse	Qc5ES?
b:caja	Hb3=4S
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
b:camera	EK@M:k
b:camp	0@-BhH
b:can	P=GJRV
b:can't	7<e-aL
b:canada	I>^;6Q
b:cancel	/?AhY=
b:cancela	JIU[B;
b:cancelación	B>a8g0
b:cancelado	UB27@f
b:cancelar	_HATK5
b:cancell	H;PS?Z
b:cancellation	I@/dPJ
b:cannot	aK]I6@
b:canone	Hd.A1R
b:cantidad	aBFKCN
b:cantine	ZE:>:X
b:caparra	RUEG;O
b:capital	1P9HFf
b:car	89aKHS
b:care	ECd<MK
b:carga	6j:G<D
b:cargará	WR@E?H
b:cargo	Ca;SNE
b:carnaval	JJINDd
b:carnevale	EI:JRX
b:carol	AKEE=f
b:carpet	>N9KTa
b:carri	EO;7Wc
b:carry	PDJg2H
b:cars	CK5JaJ
b:carta	"ma:"H
b:carte	NHT.MV
b:cas	ELV;aP
b:casa	1DE;iR
b:case	I7=eBT
b:cash	m:<@=A
b:cashier	]K>L8Y
b:caso	@ZM98[
b:cassa	aBN>^9
b:castle	CLaJ?L
b:causa	BAEF;l
b:ceas	<CuF?-
b:cease	4@yI9)
b:celle	=EaIAK
b:cemetery	FGFIBa
b:cent	?N[NFU
b:central	=JYV[=
b:centrale	ACaB5P
b:centre	FID=Qa
b:centro	8AOBN[
b:ceremony	>J@MUW
b:cerrada	>I>J>n
b:cerrado	9D8D8r
b:cerramo	_G>MBL
b:certificado	4FTXWH
b:certificat	?HMF]P
b:certificate	+A_=GU
b:certificato	7E[EJS
b:certify	<IULG^
b:cesserà	>AYD;P
b:cette	QDQ_/P
b:chacun	CfDID=
b:chair	OC8HST
b:chang	@;<6e^
b:change	"7G/xB
b:chaque	6a4?[U
b:charg	Mc"T7U
b:charge	eS8DHH
b:chat	=DAE[]
b:che	E^@LJT
b:check	LEO:OT
b:chequ	Oc?FDB
b:cheque	iJ/9CJ
b:chez	,9IFaU
b:chf	f*<<3R
b:chi	6;ITEd
b:chiediamo	kGBEL1
b:child	^A9QOH
b:childcare	ENdMBA
b:children	EKML@]
b:chimney	:LE?@j
b:chiude	>?jC<=
b:chiusa	7J6G8v
b:chiuso	<H9D9u
b:chiusura	@F8J;q
b:choir	KG]H:S
b:choose	*BQ9n:
b:christma	NX.A)_
b:church	PC;I>[
b:chèque	jP=:.H
b:ci	CJ6KcN
b:ciclo	HLaJGE
b:cierra	L3a<.S
b:cinco	9?dE=F
b:cita	7>=DUX
b:city	OE7L8h
b:civil	BK_L>G
b:claim	9J":_h
b:clas	88Y:LV
b:class	_I6I9X
b:classe	?I?L[T
b:clean	EBEJ5h
b:clear	r;=:<B
b:clearance	9HJH@a
b:clerk	ZI?D/_
b:client	]@(^0N
b:cliente	]=>UJI
b:clinic	0EDEaR
b:clock	JL9I^M
b:clos	X;NACY
b:close	H5Wi[6
b:cloud	;AiC4B
b:club	?9aU6Y
b:clubhouse	TJ=L_I
b:co	Q<VDVE
b:coach	R@4AN[
b:cobertura	I:oA:=
b:cobro	S^>B;C
b:coche	;BCMJi
b:code	7;IGaS
b:codice	@DOHCa
b:colette	:kFKW4
b:colin	DG:I2l
b:collect	Np"@Y9
b:collecte	>GCL5q
b:collection	[T7C2P
b:college	^F^K;>
b:colonia	9@4I:u
b:com	N<X9OM
b:come	VXR;AL
b:coming	KTAB>[
b:comme	>aCCYV
b:commenc	0BWF=Y
b:commence	9H6GX_
b:commencement	EF?L9r
b:comment	0H0:wC
b:commission	:C@HBj
b:committee	QF69WS
b:communication	[ICH?S
b:community	8IFI[U
b:como	UV<d(G
b:company	@_7E3b
b:complaint	MG:I8g
b:complet	.?aH5Z
b:complete	QIH<aD
b:completion	XC6G?U
b:compra	6?VA8b
b:compt	lC<F>9
b:compte	W](U@D
b:compter	L7DD:n
b:compteur	EF?A^O
b:comune	5<1;Pn
b:comunica	FMM]?S
b:comunichi	EG[FV;
b:comunidad	XUUJ?F
b:con	a<QJGI
b:concedida	9@LKEg
b:concepto	:DHKJl
b:concert	@@4EBk
b:concessione	9EnC38
b:concierto	HIHKc@
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D=lFA6
b:condicion	>Ja?XC
b:condition	C@X>KU
b:condizioni	ZY8FIX
b:condomino	T@FGFQ
b:confermiamo	KDaJ^;
b:conferr	@I<M>k
b:confidential	CG:JBk
b:confirm	AD&Daa
b:confirmamo	FEVIaC
b:confirmation	;D?E<j
b:conforme	?K=@aO
b:conguaglio	GJINKc
b:congé	)AlL/L
b:consegna	BG@HM]
b:consegnato	9EXK8b
b:conseil	IIKM5m
b:consent	7K[@cE
b:consommation	HKGOMd
b:constaté	aCIK@L
b:consultation	IE6I:j
b:consumi	?HBNHm
b:consumo	C<PMHe
b:contact	DKYP]@
b:contant	:ECNEm
b:contatore	9ID>^R
b:conteggio	VE6LDe
b:content	2DMHSa
b:contest	^O>JCa
b:continue	YCYNW3
b:conto	.j,3HS
b:contract	9BaF>T
b:contractor	8M;B6j
b:contrario	CZMD9V
b:contrat	K4X@4Y
b:contrato	N7aG?L
b:contratto	/RaKDO
b:contre	;[hC95
b:contribution	a@/D6U
b:contributo	@FIMEf
b:controllo	A56<]R
b:contrôle	2=i7P@
b:copertura	S;_N'H
b:copi	EH0BjL
b:copia	@G@JZa
b:copie	3DHBdR
b:copper	^KVKa3
b:copy	2CKAYZ
b:corn	>MINDg
b:corner	ZFQJ@K
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J=FlB
b:corrente	C]bE:B
b:correo	PI5fCP
b:corso	S4c7"H
b:corte	HA=H:o
b:cosa	acXAU(
b:cost	bJ,DOK
b:costo	?YYE;O
b:cotisation	Ka4C4[
b:could	oA%=CL
b:council	2?L@,w
b:count	]=2BMQ
b:counter	a;C@U@
b:country	DMcIC?
b:county	WEIJ;Y
b:coupon	V@'FDp
b:coupure	XEAD:^
b:coupée	<H>L?o
b:cour	Z<a>KD
b:courier	5D=I9o
b:courrier	3>Bg;]
b:cours	7HQHYS
b:course	/@BEPk
b:court	K:W;WP
b:couverture	@AjF5;
b:cover	H>dB?L
b:coverage	:>f=R@
b:crat	=J3aYD
b:credit	K3UEAa
b:credito	H_EF=T
b:cros	;LTLDY
b:cross	AIELBh
b:crouch	JKDNIc
b:crown	.BVHaD
b:crédit	EDKKHe
b:crédito	=^8JaD
b:cs	BLDLIg
b:cubierta	:FfB:B
b:cubre	9>uA9/
b:cuenta	Oo&7GE
b:cumple	IGhDI>
b:cuota	dbFA99
b:current	D;bCLJ
b:curso	-@aCWH
b:customer	JRaJ@G
b:cut	j>*@NJ
b:cycle	=E;IGj
b:d	9:[B2[
b:d'assurance	9>cD]C
b:d'auto	;LA=k8
b:d'effet	GH;LFl
b:d'envoi	<IDJ?i
b:d'essai	EHIMKa
b:d'expiration	=DWIEO
b:d'hiver	=FUG8Z
b:d'ici	f*>WR;
b:d'identité	8FZDj,
b:d'inverno	<EKKeA
b:d'un	T>?TWQ
b:d'échéance	W[PID=
b:da	OJKDaC
b:daarom	YF[H>K
b:dafür	SF3VQN
b:dag	?TYTIH
b:dagen	aAaD?;
b:dagteken	AF@LDr
b:dai	6c4B[?
b:dal	<[DRB[
b:dall	CJ@G;j
b:dalla	9f-B5V
b:dalle	@EUPDT
b:dan	/6V_RG
b:danach	?aQX9F
b:dance	BGBICf
b:dankend	F@ILL^
b:dann	QM:ba6
b:dans	Y5TZ:I
b:darauf	EKEcAJ
b:darin	8K>DAk
b:das	KO^R5N
b:dass	DE5A_S
b:dat	G^Sa6H
b:data	EcA@8Y
b:dated	IEAG?o
b:datum	F?6JZZ
b:daté	=JONMe
b:dauert	AJfD=I
b:daughter	OF:KAc
b:day	P@DCVW
b:days	bEQ<@F
b:dazu	DF@HfC
b:dd	Y@<J<a
b:dead	0GcL:I
b:deadline	U3)Jj;
b:deal	9:V@5^
b:dear	QLT=DQ
b:debe	R9MVUA
b:deberá	gECT<7
b:debit	Y{+>:,
b:debito	]>;LCN
b:debt	cH:IDG
b:dec	@JGNBh
b:december	;?CLGm
b:decide	@L7?8l
b:decir	@IRX7V
b:decision	.I<?Nk
b:declan	UGE?JY
b:declaration	;DRDcL
b:decorrenza	7=bA2K
b:deduct	Oe=KDF
b:deductible	BLDNMd
b:deduction	d72B1H
b:deed	3F@@Fk
b:deel	Yd:H;1
b:degree	>I7E_a
b:dei	Ka*:WK
b:dein	=HRA8b
b:deine	=CD7@j
b:deinen	<Q<CDd
b:del	A?QHT]
b:delen	JFFOKa
b:delinquent	j=1FAA
b:deliver	9A1CTa
b:deliveri	?K;K?k
b:delivery	C8M@RW
b:della	ARPW;Z
b:delle	B89AfN
b:dello	ZKaH<K
b:dem	KZN4AW
b:demand	]E;G;Q
b:demande	EE7@Ra
b:den	JPa;YE
b:dental	9GZC/_
b:depart	;J;LaF
b:department	7a3EQP
b:departure	;C:KO_
b:deposit	a@7C>W
b:deposito	GIILCa
b:depot	MM=KO_
b:depui	J@,S.u
b:depósito	18eF;S
b:derecho	BD[J@N
b:dernier	>4OY?[
b:dernière	ORVE4M
b:derrama	ka4G?*
b:derzeit	KEgEGD
b:des	P4;IaX
b:description	N>HHFa
b:descuento	XPBC:X
b:desde	BHBR7l
b:desea	FN?W?U
b:deshalb	ZKaA9>
b:desidera	;JaJMM
b:desk	aBPYL>
b:detail	B>[D^J
b:detalle	4[A?aG
b:deux	Q6fRB@
b:deuxième	P^=JAH
b:deve	]QT^8@
b:development	>LaKCR
b:devez	aG?a;6
b:devi	=B0I]b
b:devic	=BP[AO
b:devolución	MA:EZM
b:devolver	8E;Aq6
b:devolveremo	/BHD>r
b:devuelto	00BLF~
b:deze	[<DQVJ
b:dica	3EJ^N@
b:dicembre	J]=D=M
b:dicht	AI4E3t
b:diciembre	IK9A8a
b:did	)I3I?}
b:died	EKFLDc
b:dienst	EIEMCi
b:dienstag	8>7@i>
b:dient	jLIDB:
b:dies	@9lWL:
b:diese	Y@PLX?
b:diesen	>Y;9YX
b:diesmal	;YD[HG
b:difference	X]@I6D
b:dimanche	@HBLYS
b:dinero	^AB=5S
b:dinner	BB;FUY
b:dinsdag	HD8Aj@
b:dir	4J@K?m
b:direct	"d)?Lc
b:director	aLGI_=
b:dis	:J[d68
b:disappear	7;aI[=
b:disc	FJbMG?
b:discharg	YG4F9c
b:discharge	WE2HDW
b:disclosure	CK@JHg
b:disconnect	.?cKHM
b:discount	]=I>6Q
b:disdetta	5@Es3A
b:dishwasher	?K?L@i
b:disponibile	MGKFLe
b:disregard	0LIKEq
b:district	<G9B-r
b:dit	hVUP?3
b:dite	3J2ZPa
b:dividend	*JFLBq
b:divieto	LMIN>e
b:do	cSSSN5
b:dob	:D2I;~
b:doc	>MINLg
b:document	4D?F^V
b:documento	1DP>Ja
b:doe	AA2gZ;
b:doen	UQ5>aH
b:does	bGHMBH
b:doet	/EEbIQ
b:doivent	aCEDa=
b:dollar	^A?C*W
b:dolor	IMaNKD
b:dom	EHBKDc
b:domain	2Bi7;K
b:domiciliation	R]:IAG
b:domicilio	8@<=iK
b:domiciliër	.k6A8F
b:don	YE>JDX
b:don't	2=JaN^
b:donation	2C?I9q
b:donderdag	W<8BaC
b:done	4;M?Nh
b:door	MP:PF[
b:dopo	^;0BaG
b:dort	?KCG[R
b:dos	kS.;ID
b:dose	'60DeX
b:dossier	.H=I;x
b:double	-E2AbY
b:down	U9X=NI
b:dr	>=:DPd
b:draft	]]5CTB
b:draw	P9EGJ^
b:drawn	g<9LBE
b:drei	N?aLYD
b:drie	f9URA=
b:driv	/HRC_Q
b:drive	6DXBIV
b:driver	@JBIZ[
b:driver's	IM@BS[
b:droit	8=bS7H
b:drop	c.I3[?
b:dt	a:5E4S
b:du	?ODIDm
b:due	X>IBaC
b:dues	QY8D-R
b:dura	@Kl=;B
b:duración	BCaEEJ
b:durante	KJGMEb
b:durata	9Az9-1
b:durée	A@]D;M
b:dus	]aSNZ/
b:duty	ZF=B?T
b:duurt	KKQH@V
b:dès	G<SC0c
b:débit	@h4BOI
b:débito	8v8BA1
b:débité	Dn@FG1
b:début	=M>F<h
b:décembre	X@8Hf<
b:déclaration	9LFKcN
b:décompte	HJFMKd
b:défaut	[EGX?N
b:délai	Z0TWKC
b:délivrée	DE>K@i
b:départ	?E.I]V
b:dépense	IJGNLa
b:déposer	WD37a@
b:déposé	6[6DQT
b:dépôt	>W5I?^
b:día	aDE_R;
b:días	H<aP4I
b:dû	PV;ETI
b:dürfen	]A=@^.
b:e	]BX:KD
b:each	Ve*BVC
b:earlier	8L_@OT
b:earliest	EE4CW]
b:early	2C9CEx
b:earn	/CaE9T
b:east	ZNHN=T
b:easter	)IVAY^
b:eat	CK=J:g
b:ecco	HEBNHh
b:edition	=EGMDl
b:ee	8IBB7m
b:een	9@NXXQ
b:eerst	8c?D:V
b:eerste	O]I<OH
b:efectivo	QGQI@W
b:efecto	Z2V;.P
b:effect	<Aa@2R
b:effective	L=GB9b
b:effectuer	JJi<?0
b:eft	XE>J6V
b:egger	DI>MJf
b:eigenanteil	f=AF<C
b:eight	BHKF;k
b:ein	<UHc9P
b:eindafreken	BE>MFh
b:einddatum	89v@7/
b:einde	;AwP;*
b:eindigt	H1[=7O
b:eine	a>IB@Q
b:einen	bIOQ7I
b:einer	a?XTB/
b:eingang	X=7SNO
b:einkommensteuer	m9>G?7
b:einlösbar	7B[=PM
b:einschließlich	XAE_O8
b:eintritt	AG?MFl
b:einverstanden	WKJ^E?
b:einzahlung	a8@GCL
b:election	6HPJ7_
b:electric	YIJL<a
b:electrical	EJPL>]
b:electricity	/?aBKO
b:eleven	EJCLIa
b:elle	ZROA+S
b:elterncafé	DLHLbB
b:em	/>WC>a
b:email	5DPaRJ
b:embassy	VKBI;[
b:emessa	DEFK>k
b:emesso	@CCLAe
b:emisión	3@VG;[
b:emissione	9=AI7k
b:emitida	?DDLEi
b:emitido	:B;K<q
b:empieza	@D:I^O
b:employee	FNKNLa
b:employer	'H9@?|
b:empti	]E;D[D
b:empty	JFP<DZ
b:encaissé	7HLONj
b:encargo	B=[JCM
b:enclos	=I.CgP
b:end	Q?SW4S
b:ende	N6Q?3V
b:ended	4A8>8x
b:endet	B3[YKC
b:ending	GMjH;E
b:ends	24uA2C
b:energy	b<B?6O
b:enero	FgBE<G
b:engineer	*>8EgR
b:enjoy	0EaD2b
b:enrol	JM9AYV
b:enter	9HNFSZ
b:entgelt	@FBHIf
b:entitl	.D^JBT
b:entrada	M>0]d<
b:entre	N-/CLg
b:entrega	W3+T^F
b:entregado	CGDN>k
b:entreguen	iLHFX2
b:entretien	:@I@eG
b:entri	bIFCa,
b:entrichten	pG@HB0
b:entro	d2A^]1
b:entry	T@^BIE
b:entré	JLIOIc
b:entrée	CD<LFd
b:envelop	SJ:K8_
b:envelope	pE=E<<
b:envelopje	aLAH:O
b:envoyé	?GBI;l
b:er	YL?EKR
b:era	.97D9{
b:erfolgt	6O>GEi
b:erhalten	%9SEBr
b:erklärung	1A;Ho:
b:erledigt	GKKMEb
b:erlischt	:Ala<,
b:erst	:XIMMZ
b:erste	I_*A2b
b:erstellt	@I?M@j
b:ersten	aaDE;9
b:erstlaufzeit	FLT:FS
b:erstmal	;fd3D6
b:erwarten	r@@GY)
b:es	T@LXVF
b:esce	BE=J<n
b:escrito	DF5aSO
b:ese	ZDBW>Q
b:eseguito	6;1CQ]
b:espace	<>Na;J
b:espèc	cEEE;G
b:essensgeld	>_IJKJ
b:est	T?N<QS
b:esta	WQT:PF
b:estar	]B3@WK
b:estará	=;CIAo
b:estate	LJAJ;[
b:este	BA9XaM
b:estimat	5@CFOb
b:estimate	/G.G<{
b:estratto	@AMC>g
b:está	GJd.NN
b:et	GaN.j=
b:eu	EJMLCa
b:eur	pR%A/C
b:euro	kc-@-E
b:even	VRSW=J
b:every	R7;;N]
b:everybody	KJXF;Y
b:everyone	RI7F8e
b:everyth	SJ:D8e
b:evitar	ZL>aC:
b:ex	1G7D=r
b:exam	I?/BaN
b:examen	9D;CWW
b:examination	OB.GbR
b:example	.;ea0C
b:exces	gB;HAD
b:exchang	>F6JAo
b:exchange	5A7I:t
b:execut	FL@KFd
b:exemption	<DhLF?
b:exercis	5K3IAt
b:exhibit	@L>LFf
b:exhibition	<L1I>s
b:exigible	nK6D<6
b:exp	)1u:/8
b:expect	R9;60e
b:expedición	GK=KFi
b:expir	88b@7R
b:expiration	+5aA6N
b:expire	;2e?Y>
b:expiry	"<oB;D
b:export	DMENMa
b:exposition	HN;JEe
b:extend	YDX5@J
b:extra	H4NDYY
b:extracto	AJBLBh
b:extrait	CHAM?n
b:eye	BI2MVd
b:eén	YBTW9H
b:f	P9QB[I
b:fa	]U=D4M
b:facciamo	GH>I@g
b:factura	GN3;eQ
b:facturación	BL<G]S
b:facturado	EHGNKh
b:facturation	LKBMLa
b:facture	CK@EKh
b:facturée	MMEOKc
b:factuurdatum	Q;AF?a
b:fahren	GO<MQf
b:fahrzeug	=DML=b
b:fail	1EUHDo
b:fair	IF4KV^
b:faire	S[0aO/
b:fait	/:N;Lf
b:faktor	CIMMLa
b:fakturadatum	;G@JBm
b:fall	d7OW8>
b:famiglia	6D:F]^
b:famille	^ER@=R
b:family	F@UH:a
b:far	9IiG=H
b:farm	@GFEMd
b:faro	GI=K@h
b:fase	DJ@MFl
b:fast	8>9KY^
b:fatto	]NZR<A
b:fattura	DaLF@N
b:fatture	MK=HbB
b:fatura	.AEICs
b:faut	gLAHD:
b:favor	fJ=>P4
b:favore	;=A<]_
b:februar	OhBFB5
b:februari	fa=KG2
b:february	cE]H<;
b:fed	>LGNKg
b:fee	gR4?;K
b:fees	|9@@)5
b:fell	;EFJ>i
b:fence	6B:E8n
b:fenna	DDaD@C
b:ferien	;IXI;U
b:ferme	[F;HAY
b:fermeture	CH=WDb
b:fermé	EGKJ>d
b:fermée	AF=K<q
b:ferrero	T@FGFQ
b:ferry	VJ8B9f
b:fertig	AH?NEh
b:fest	a>^F7<
b:fetch	ECXEf>
b:feuille	Z@:IXI
b:fibra	7=dICM
b:fibre	R?9JAd
b:field	5CPFSU
b:fiesta	GMBNEh
b:fifty	CMfONC
b:file	2aE:_R
b:filed	7IIH^Q
b:filiale	@J=HcE
b:filing	FF2Hi;
b:fill	J?8IaM
b:fin	P/XSHE
b:final	hAO=BC
b:finale	?E9HPZ
b:finaliza	CHmGH4
b:financial	=LSLKY
b:find	@Ga:Ea
b:fine	l;I:E@
b:finisce	:Qu?3-
b:finish	;7p<"M
b:finit	?>t?<-
b:fino	P8RUJK
b:fire	;IhJ5C
b:firm	RFJI6V
b:firma	b:LSAC
b:firmada	SLEGb7
b:firmado	PC@;dC
b:firmata	6L@cW2
b:firmato	7DHA]Q
b:first	YW5?>W
b:fiscal	AI?MIk
b:fish	UJe@KA
b:fissata	?BFCeG
b:fit	WKaG:C
b:fitnes	FNCMHa
b:fitt	M?1E2o
b:fitter	PI;K@b
b:five	]G@A[A
b:fix	]EjB61
b:fixed	8Po=I=
b:flat	<@P;aV
b:flight	;G3J0~
b:floor	:I2K;r
b:flower	?L>LeU
b:flu	<M9IaT
b:flue	AKHOJg
b:fly	4AU?ZR
b:flying	ZD;J;S
b:fois	FcMDTH
b:follow	Oa%>IS
b:fond	X;@E<Z
b:food	4CHINl
b:force	3CeB2L
b:forderung	?IKOMc
b:forfait	5BSKEf
b:forfaitaire	cNIMO@
b:forget	2G[K6e
b:form	@IGN]J
b:forma	;aDG>Y
b:formule	B>OX5Y
b:fortnight	Y^9KGD
b:forward	KC<CbI
b:foto	@B5FPh
b:found	]A3[;J
b:four	T>W>;T
b:fr	S]'>aB
b:fra	@F?J:k
b:fraccionado	c^MNN1
b:fram	9E^H<J
b:frame	AJtG>.
b:frau	9>?CUb
b:free	5>Y4Ca
b:freiburg	EIBMEd
b:freitag	XC<^T@
b:fri	W9*H^D
b:friday	U9XNNF
b:friend	7EfE6N
b:frist	W;DHBU
b:frost	a@8J:V
b:frühesten	<dN?;T
b:fue	98;E@r
b:fuel	KIOL?X
b:full	c<KQ@L
b:fund	X9V82S
b:funeral	BE?G6j
b:further	Q;QALR
b:fv	<FaKGJ
b:fällig	Z[a=A3
b:fälligkeit	YJM:BJ
b:fälligkeiten	z1AD3.
b:fälligkeitstag	S??H@U
b:février	^[UKR0
b:fête	YKMM@a
b:fünf	EKaJEE
b:für	QE@RNU
b:g	7B[F=X
b:gaat	7kA9(O
b:garag	<KLJg<
b:garage	X8TO?I
b:garanti	3Qa3QO
b:garantie	3Kn<3?
b:garantito	@KXG8R
b:garantía	9CgE3F
b:garanzia	5<h?:G
b:garden	6=@=/p
b:gas	7AIDbQ
b:gasto	T?8@[O
b:gate	F>]C&Z
b:gave	CE^C2T
b:gb	F<kI9<
b:geb	@CCJCr
b:geben	HFaXN2
b:geboren	EFCHEg
b:gebrauchte	bGLLK?
b:gebt	aG=:[9
b:geburtstag	JI?KAh
b:gebühr	UQ3D?T
b:gebühren	W7IGIO
b:gedaan	CAXK8X
b:geef	=86:o9
b:geen	Y7YEXC
b:geht	RJhO%?
b:gekauft	AE9J>l
b:geld	eQ4%;R
b:geldig	<CT>6Y
b:geldt	1BL:UW
b:geleverd	YD@K?T
b:geliefert	<F;KBp
b:gelieve	[CHBX1
b:gemeente	L@;G0k
b:general	:IILg?
b:generat	AJDF>i
b:gennaio	aS<G?I
b:gentile	DGOKBa
b:geplaatst	DE=DAm
b:geschlossen	;GgB2@
b:geschrieben	?JBMIf
b:gesendet	GG>G=j
b:gesloten	EGFH6o
b:gesperrt	BLBKAh
b:gestione	LI9a@V
b:get	W8I2KU
b:gets	sGP;I4
b:gett	<A=M^Q
b:gewesen	7;@LFl
b:gewohnt	;lKLJ7
b:gezahlt	8GVGFa
b:gibt	SF3AUX
b:gift	B[.?-e
b:gilt	L;jE'F
b:ging	;>@J@m
b:giorni	U5O61W
b:giovedì	P>9P_C
b:giro	I?HNJ]
b:gita	4E4A^]
b:giulia	@J>HZY
b:give	a?J[R7
b:given	]@>S"Y
b:giving	8GWY5V
b:già	N44C.k
b:gmbh	9F=IEm
b:go	P^O<6R
b:goed	DCR;9c
b:goes	He><"a
b:going	R:MG:X
b:gold	@AGF>d
b:gone	(@e>0Q
b:good	H;cFAH
b:goodbye	3HbL@M
b:got	L9];YH
b:graag	j>J4W%
b:grace	sD/a6.
b:grand	CKIO?f
b:grande	@F?MXS
b:grant	:6a>*X
b:grateful	mMIK?3
b:grati	'99,Qx
b:gratuit	BI8aY;
b:gratuita	3A35Wf
b:gratuite	4HN4QX
b:grave	fN[ON8
b:green	3HSE_J
b:gribouille	@EHK^W
b:gros	/E5J@u
b:ground	a]6H8H
b:group	7IKH=d
b:grundsteuer	e;=IAG
b:gst	5S8Y;g
b:guarante	4EiE8<
b:guarantee	;EcHAF
b:guest	5IRD7a
b:guthaben	5CYFD_
b:gutschrift	7@>JDp
b:gym	5ZhJE?
b:général	IFCLDg
b:générale	NC<DUR
b:gültig	@EVA8Y
b:h	[>a2=K
b:ha	S5NL6a
b:habe	WF;F?U
b:haben	J3IGCb
b:habitation	BJiEB?
b:hacerlo	JFaY<D
b:had	*T/MGx
b:haftpflichtversicherung	.LKNLq
b:hai	eI9IDM
b:half	rL0EQ>
b:halte	AMHI9h
b:hamburg	GJ?L=l
b:hammer	=H>NEm
b:hamper	6^?NDb
b:hand	O;COXS
b:hanno	.K[A2^
b:happen	i[6C@:
b:harbour	P5VT/W
b:hard	;L9d>V
b:harold	CJCKBe
b:hasn't	jG4V0D
b:hasta	U.XYM@
b:hat	&CV42s
b:have	P@MQ[G
b:haven't	E@c[J<
b:having	TJ=CaE
b:hay	FHUQd/
b:he	Y?#6cF
b:he'll	KIaI4S
b:he's	eB?IQC
b:head	TEBD7_
b:health	+XC=jM
b:hear	H=:SZS
b:heard	SIUD=P
b:heat	UB[C3F
b:hebben	AOY3MZ
b:hebt	@>5AXa
b:hecho	8ECJBl
b:hedge	8J9?Yd
b:heeft	05Q=8j
b:heer	BDSI?V
b:held	[<%DA_
b:hello	,DaD>Q
b:help	f>FE;E
b:hem	39Q:Sa
b:hemo	CHDK>i
b:her	Q:28Fl
b:here	YAZ>IH
b:hereby	GIbD:J
b:herinner	@?DK>l
b:herr	OG>EcC
b:heuer	[@aE<C
b:hey	?LOI^H
b:hi	U4SBRM
b:hier	WG7^7S
b:hierbij	eC@IDR
b:hiermit	aHR=QL
b:hierover	BBCKBf
b:high	MMGL?b
b:hij	;P<EDe
b:hill	7I=LCn
b:him	DA=>U]
b:hire	U8e@3A
b:his	FXI6SR
b:history	3=>J[a
b:hoeft	6YA;Oa
b:hoekstra	<HJNKj
b:hof	CIY?=W
b:hogar	9EILLd
b:hoja	B=6@jK
b:hold	OIh6S<
b:holiday	S@QD0T
b:home	<?>DXf
b:honour	LFaD:F
b:hope	QJ:I6_
b:hospice	HF?IaH
b:hospital	^@bD/A
b:hospitalisation	MMDOMc
b:host	=?_H8M
b:hot	@GUE?V
b:hotel	^7-ESN
b:hour	1G4DOw
b:house	QAa@4I
b:how	;aRLYF
b:hp	JK=LMc
b:hrs	8D_IaE
b:huidige	CFf?:G
b:hurry	TDEF>]
b:huur	YMJB7V
b:huurovereenkomst	<HUK]N
b:hygienist	JH=LUQ
b:höhe	TX@IFO
b:i	HEN@Ad
b:i'd	xJ7GL(
b:i'll	RB1A.a
b:i'm	+E.C3~
b:i've	UG@I7]
b:ice	<JNIDc
b:ich	h57J:Q
b:id	4;XBcI
b:ideal	BCKLDg
b:iets	@a:KET
b:if	X>CGdF
b:ignore	"F;G6~
b:igual	a7]Y=0
b:ihn	]aVF@0
b:ihnen	:/><_f
b:ihr	==j9DP
b:ihrem	UaHFH>
b:ihrer	&aC@US
b:ii	^U0F5K
b:iii	jQDKB5
b:ik	@6,8gM
b:im	CCX?UU
b:importe	^<8>1W
b:importo	Bj7C>H
b:incasso	ET<E<V
b:inception	VK7HDa
b:includ	L6QZLM
b:income	@EKFfQ
b:increase	5E@LKq
b:info	=B_G[?
b:inform	>NIET^
b:informamo	DHZI@P
b:information	>[XC5H
b:infraction	<KCM?o
b:ingang	>FBG?m
b:ingangsdatum	EBEJCj
b:ingresar	mEFD?9
b:ingresaremo	)?MDGy
b:ingreso	K8:BZS
b:inicia	B=[ICN
b:inicio	R?8CS[
b:initial	ZMiNN1
b:inizio	DF=G:p
b:inleveren	6Cc3f+
b:innerhalb	Z>=WCO
b:inscription	3@TCd@
b:inspección	=IXI?a
b:inspect	0CYC1a
b:inspection	+6^<DU
b:install	785G@s
b:installment	I2ILHa
b:instalment	cU5F@F
b:instead	DD/Tad
b:instruction	6H7k;D
b:insur	BDP=:[
b:insurance	#?j:CS
b:insurer	6aG<8^
b:int	S?DGER
b:interac	78JNNm
b:interest	Z4FC3X
b:internet	JCO6QU
b:interview	=G.DV_
b:into	G7;SGh
b:introductory	6EiJDA
b:inv	8GEJGq
b:invece	SCR_6Q
b:inventario	6F5G_Y
b:invierno	AN9I;k
b:invit	DM>MHa
b:invitation	;I8ATm
b:invitiamo	iLHGE9
b:invoic	WL<ISK
b:invoice	WA8IC]
b:io	LD8>1h
b:ip	BGINOa
b:iscritto	@FbP3H
b:iscrizioni	?J<CVW
b:isn't	]AaN6C
b:iss	>JTLAT
b:issu	'FGB3~
b:issue	C@FF5k
b:ist	O7b2^C
b:it	d@]EK>
b:it'll	7cRDNL
b:it's	TNeCS4
b:item	7;JEhH
b:its	>J[=4Y
b:itself	W^8D3R
b:iva	*ja@=7
b:j	>G]KBR
b:j'ai	=?MIQa
b:ja	OZX<6R
b:jaar	4DeLFH
b:jaarlijkse	<5XB<a
b:jaarnota	GI=KCg
b:jab	<GBEYa
b:jahr	^EFT:J
b:jahre	:DkA:@
b:jahresbeitrag	Mb?SB<
b:jahreshauptversammlung	>B5BbO
b:jan	SCHJ?U
b:januar	JaZC>I
b:januari	R^>BAE
b:january	JT?HMX
b:janvier	Ma9G?M
b:je	HSW=>X
b:jetzt	HYN87W
b:jeudi	X?8FWM
b:jo	?FPK=^
b:job	<GXKBa
b:john	:MBNIl
b:join	HCB?,o
b:joint	SBQ>YH
b:jour	C8SOWJ
b:journey	;I]HGT
b:judg	BLCNDf
b:judge	WK=HAR
b:judgment	<KKOJh
b:juev	AEAJeG
b:jullie	=AV8YS
b:jun	kC9G@;
b:junior	_D9I9L
b:junta	:70Bb[
b:jury	?GVIYN
b:jusqu'au	F;S[GO
b:k	U9YE1P
b:kaart	CBdYO1
b:kan	E;=da9
b:kann	9IN3aV
b:kantoor	[BMK0X
b:karte	4FR::d
b:kassa	[FPDT;
b:kassel	IIBKGa
b:kater	E@AJBc
b:kaufdatum	@I9MCo
b:kaution	OS<DBW
b:keep	aXY2P;
b:keer	^Z7A4Q
b:kennzeichen	HM?NFe
b:kept	NG;GVV
b:kerbrat	FEHMAh
b:kerstbomen	GK=I9l
b:kes	bDBODB
b:kestrel	BK:KRd
b:key	S=[;a9
b:keys	D@j9O<
b:kg	S@9H>Z
b:kick	[=?J>W
b:kids	G@AK;f
b:kind	bHSV3E
b:kinderopvang	JV?JFU
b:kindly	^CN:W@
b:kit	QE8DT[
b:kitchen	U@W<a?
b:kl	[G;J<R
b:klaar	9a3=L]
b:klasse	/D8J^^
b:klein	:?aJTJ
b:km	7G5I=z
b:knock	cBBK@H
b:know	8EVXc.
b:kom	ZB>?PL
b:kommt	FB&=eP
b:komt	S5E:_K
b:konto	aV4Q8B
b:kontoauszug	AFDLHi
b:kontostand	>ABJ<p
b:kontrolle	=F:F^L
b:kopie	?LGJEd
b:kort	JR?A]M
b:kr	aG8J=E
b:kraftfahrtversicherung	CJJLGf
b:krijgt	A:9=1t
b:ksh	fA8J1G
b:kun	JG;Fi3
b:kundennummer	AIHMIi
b:kunnen	?J=DOc
b:kw	:@LLMj
b:kwartaal	=CPb5R
b:kwh	.6oEFH
b:kx	?JGNIc
b:kündbar	7:Bp4*
b:kündigen	FBbX0>
b:kündigung	8DFm)E
b:kündigungstermin	AFQa=;
b:kč	cDAI?A
b:l	G8BEOd
b:l'abbonamento	4[XM:M
b:l'addebito	@X@H@V
b:l'agence	BC9U_H
b:l'anno	;SL7YQ
b:l'année	Y?UI4L
b:l'assemblea	GIFIg:
b:l'assemblée	>FBIRY
b:l'attestation	8JD@jA
b:l'eau	EKAD:i
b:l'importo	VTE@<S
b:l'ordre	7L_8_<
b:l'ultima	5ZaC;B
b:l'échéance	QWe=B6
b:l'étude	kA>G3B
b:laat	2;OXYB
b:laatst	6E?]6]
b:laatste	M>U^=I
b:label	ME1BeC
b:labour	:FaD7M
b:lads	PMZM@L
b:lady	XL;KCT
b:lamb	]G8K;S
b:lamp	=K<LZZ
b:land	J@,AdH
b:landlord	Y@7=1b
b:lane	OEIG3a
b:lang	I@<@=l
b:laps	3=c=7M
b:lapse	2F^G@L
b:laptop	gHQLH9
b:larkmobile	EA?IAr
b:las	/7ENZ]
b:lastschrift	8WBGCX
b:late	[E@>"Z
b:later	c7MPW9
b:latest	iBDNF=
b:laufend	:D_HDJ
b:laufende	?Eg62F
b:laufzeit	:@ZI6T
b:launch	=C6Iba
b:lausanne	IJELGc
b:laut	;D[E<a
b:lavori	6E6C0z
b:lavoro	<F<E6n
b:law	YGJI@Q
b:lbs	HLELCa
b:leaflet	JM;LHg
b:league	@JDKAd
b:leak	;HUGE^
b:lease	<HaJFH
b:least	CFW>KV
b:leav	LN6/Lc
b:leave	AWGWa@
b:lector	CK=LEj
b:lectura	78<DGn
b:lecture	AKCHcD
b:ledger	[I?KFK
b:leed	BJ:L]P
b:left	FKd?CH
b:lei	67EB]X
b:leistung	<DJKDj
b:leistungsdatum	>ECK@h
b:lena	G@[H;^
b:lens	HGZI?W
b:lent	@M=MBk
b:les	Na(8Ba
b:lesgeld	_YGAH;
b:less	OI<HWT
b:lessen	9KHNBi
b:lesson	=4HVdO
b:let	LAYKh)
b:let's	nHBC56
b:lets	:KnLB6
b:letter	A@GTSY
b:lettre	6CLqJ/
b:lettura	4D6AgK
b:letzte	O_)3SR
b:letzter	KBNa#L
b:level	AHaN>Q
b:lever	6F7CWU
b:levy	iA5H@C
b:ley	BD4C;t
b:li	P@?<SV
b:library	5DOFS_
b:libro	jKDH^,
b:licence	?DjH/I
b:licens	;GQ?JX
b:license	MNaNMC
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:lieferung	L?RFJV
b:liefst	YJ><h0
b:liegt	LFQW-W
b:lieu	=R5DQY
b:life	RIaEZ2
b:lift	TUAD/Y
b:ligne	V71:SX
b:ligt	5?4>Si
b:like	rAGA^,
b:limit	R?CE6Z
b:limite	V8XZ<D
b:line	'<a:2Y
b:linea	9C[H:P
b:liquidación	JO@NLe
b:list	">APa_
b:listino	@B@KEf
b:litr	MGAJ5a
b:little	5DWGP[
b:live	MEWE5U
b:livraison	GLDL8k
b:livré	GIAK>j
b:llega	>B[E8[
b:llegada	GIFNaC
b:llegarno	KETYQ7
b:load	HP?C0e
b:loan	h>BBOD
b:local	>=?JX[
b:locataire	TH1H:k
b:location	a8kWD.
b:locazione	CGbKCC
b:lock	"3d:dB
b:locker	.Fj9PL
b:loculo	GI^J=L
b:lodg	@3EBcY
b:lodge	RE3DaM
b:log	CNA>aV
b:logement	3LC_]W
b:loi	FFBLDh
b:longer	JDf=L@
b:look	;8;9^b
b:loonstrook	JNGMNa
b:loopt	GGe0.J
b:looptijd	8@m@5=
b:lopende	;CaE?F
b:lorry	UFPM9R
b:los	XL6G[N
b:loss	:JJMEi
b:lost	LBa?3J
b:lot	i@4HF@
b:low	:KGLYW
b:lower	9GXI=S
b:loyer	WZ)@;R
b:lsv	9iDKI8
b:ltd	MM9OFi
b:lump	V6<KGa
b:luna	FHbIGA
b:lunch	ALGMCd
b:lundi	>F9[1k
b:lune	CBICcE
b:lunedì	EE;AYO
b:lyon	GJDNHf
b:längsten	[CW>6U
b:läuft	4Jr00>
b:lì	GICNIf
b:límite	^;RX5B
b:línea	[<LP8P
b:m	H8^PME
b:ma	P=)TXN
b:maak	v<9>M)
b:maakt	dH=G9M
b:maand	9aUKBN
b:maandag	@E9ZQU
b:maanden	1FmC7D
b:maar	OHY@PO
b:machine	@FEGFd
b:madame	8G2ZbU
b:made	=?;ASm
b:maestra	QI9Bg4
b:mag	VA_V5G
b:mahnung	SA>J:a
b:mail	I8QSHU
b:main	=@Rb1L
b:maintenance	WB<JES
b:mairie	^E;D6b
b:maison	8HDH;n
b:make	i:C4OE
b:maken	6??<Pl
b:mal	8X:[AQ
b:malgré	?GFMDj
b:man	MBN>PS
b:management	PB5CKY
b:manager	?;A=Ee
b:mandat	3jO:K@
b:mandate	-UBJQ^
b:mano	<MeGY;
b:manufacturer's	GM>MLe
b:manutenzione	EI?I+t
b:mar	U>8G:Z
b:march	8JRMaO
b:marché	EL;J?j
b:marco	T?EGEQ
b:mardi	T8.@g@
b:margaret	Y>eF9E
b:mark	=FKY<Z
b:market	XGWJ=I
b:mart	C<1?[T
b:marta	_HJF<N
b:martedì	V>T@Z@
b:marzo	a:WIE?
b:match	7D8HSb
b:maternity	<GPMKc
b:math	9CGJ_I
b:matrícula	iEF<@J
b:matur	N=f@3C
b:maturity	A:s=34
b:me	l;AW?A
b:mean	eL_BV%
b:medical	5DC@jT
b:medico	AGGGbI
b:medien	:=>K]Z
b:mee	XGM:PN
b:meer	:H-[SO
b:meet	L?2FO^
b:mehr	?IVWAY
b:melden	;I74kK
b:member	^SA;NO
b:membership	3;eO4O
b:mend	<KUI<]
b:meno	,R2a8g
b:mensa	Oa<H;H
b:mensual	9XSECT
b:mensualité	RW;B9O
b:menu	4;:GLp
b:merci	kC.J]%
b:mercoledì	I?5QYQ
b:mercredi	:CKHeK
b:mes	TWGcR3
b:mese	/I^?OP
b:mesi	4PjM)D
b:messe	@MBJAj
b:meter	4AFDWa
b:meterstand	7?:BfI
b:mettre	aL:h86
b:mi	W.%^GS
b:mich	XKDE9S
b:mid	IO8NHl
b:midnight	SA]C6K
b:mietbeginn	WD3JFe
b:miete	_a9<2:
b:mietvertrag	BJlG?3
b:mietzeit	;KWI>Q
b:mijn	>J9Z5f
b:mile	;DMMFa
b:mindestlaufzeit	8<a<;O
b:mine	?MGLf@
b:mini	ADCMKf
b:minimum	K@i@?D
b:minorée	fNLMN<
b:minut	6H7KWb
b:minute	<LBHS[
b:mir	q<+ME6
b:mise	:D>H?r
b:miss	p<2<GD
b:mit	=aVEWB
b:mitad	a^CIB9
b:mitgliedschaft	:ISM?X
b:mittwoch	Y@5R^B
b:miércol	=C:Tj;
b:mme	>iT:/B
b:mo	3:8[Na
b:mobile	H=QF9^
b:mobilfunkvertrag	INfPH;
b:mode	7_BIFa
b:modulo	7I<O^G
b:moet	a3)TY=
b:moeten	M9MSGV
b:moi	aG;Y8N
b:moin	=G_:8X
b:mois	*ffMD;
b:mon	S94LhF
b:monat	[SJ:EN
b:monate	9=_c9=
b:monaten	HLdDL>
b:monday	aG.EGY
b:money	~701">
b:monitor	<H_JCH
b:montag	HI@IQT
b:montanari	<FIMHi
b:montant	Ue98G?
b:monteur	=D>Dh>
b:month's	Y;L;6_
b:monthly	eL>:4I
b:moor	JICG?c
b:more	8SPODa
b:mortgage	S:S?2S
b:mot	/>lXBA
b:motor	-BZA9Z
b:move	8;M>YW
b:moved	);;@Zm
b:movimiento	:CJLKj
b:mr	_=0=RT
b:mrs	K;<?:l
b:ms	M@OGQT
b:mulhearne	@D<LEo
b:mum	@KCEKa
b:museum	7GGDSa
b:music	MOS^;E
b:muss	X@0e@M
b:mutuelle	Y;VJGL
b:muy	N;Q[9I
b:my	]<:XFT
b:más	YN3^M:
b:médical	@K<CdP
b:même	aWEBQ6
b:möchten	GEXaC2
b:möglich	4B1aR[
b:müssen	<[N@LY
b:n	J^TC3M
b:n'est	b?_C6=
b:na	L:[[-I
b:naar	Q8?X3_
b:nac	DJANFf
b:nach	V/H8QR
b:nacht	LJGMCf
b:nachzahlung	t6;G,A
b:nacimiento	KLIMKa
b:nada	0fYO5?
b:name	:=L<mG
b:named	iMJL<;
b:namely	fMLNI=
b:namur	DG<MDk
b:nant	JNGO>i
b:nata	FGAI@j
b:national	BL?NGf
b:nato	GHFLBf
b:nature	CJFLHe
b:nd	RY7FEM
b:ne	HERL@]
b:near	BM59a_
b:nearly	<I_MKN
b:need	UGKVU?
b:neemt	>IJBNa
b:neft	BMLNJa
b:neighbour	<K<F=m
b:nel	TCXG<O
b:nella	@HEG=k
b:net	e73@8E
b:nets	UH4J9W
b:netto	Q2<A:]
b:neu	DUWF?P
b:neue	VTO7BS
b:neuen	C_aO<8
b:neuer	MXEJ;a
b:new	5ZH>Ec
b:ni	AJ]C<T
b:niet	OC:a8[
b:nieuwe	']@[RL
b:nieuwjaarsborrel	FE=?]L
b:night	J=AAfI
b:niks	<7=:5p
b:nine	AD9I@i
b:no	<A?aOb
b:noch	Q@c2?N
b:noi	H[2]-Y
b:noleggio	CXbGH=
b:nominat	=FINJf
b:nomination	5J9=cK
b:non	W9Rk4:
b:none	=H<MGh
b:nonostante	?IFKEf
b:nord	MMGNKa
b:normal	FaPE0Z
b:normally	:L7H;l
b:nos	.GUM?b
b:nosotro	2EMK2i
b:nostro	ZM=[U>
b:not	L;UIIT
b:nota	CT=D:c
b:note	P5:U:c
b:noth	AJ=@%o
b:notic	=G_K=U
b:notice	:<6tFY
b:notificato	CD>FUa
b:notre	a9U>AP
b:nous	UM<]UB
b:nouveau	QT4N5Y
b:nouvell	;;=d7S
b:nov	DKCNNg
b:november	7ADNHl
b:novembre	5<?FZl
b:now	[7R>?N
b:nr	A;aH@Y
b:nuestra	KB;@7g
b:nuestro	9BiY@;
b:nueva	MSK>VT
b:nuevo	9=,<fS
b:nulla	JNB;9a
b:number	W7B9fE
b:numero	29^?+Y
b:nummer	>G3GSc
b:numéro	5;jJ5A
b:nuova	9;U@0f
b:nuovo	OL3Z7c
b:nur	E?Kc:V
b:nurse	;LHACe
b:ny	gBNOL;
b:nächste	H@Y3RO
b:nächster	CR=WSP
b:né	HH>ZF[
b:née	IHFLGg
b:número	S]PGX9
b:o	a:;o=E
b:obermoser	Ja7A7M
b:objection	-H6:{0
b:obra	4CLAHd
b:oder	]L?aU7
b:off	KSOb8L
b:offence	'C2E:|
b:offer	1C2@Sq
b:offert	HDA<7f
b:offerta	=_WIDG
b:offerte	:>5E>r
b:offic	?MENHe
b:office	QA8S[Q
b:officer	8HKFaS
b:offre	DB=E=g
b:oficina	JE9:/o
b:og	IIDLHa
b:oggetto	?ELJZM
b:ogni	8=QB:h
b:ohne	aBOMNA
b:oil	PC?KVU
b:ok	CC<LEk
b:old	1KA>6r
b:oltre	aDGS@F
b:om	%2IaMT
b:once	_Bf?J4
b:one	lDMN?C
b:one's	1?aB6_
b:online	Z84H^L
b:only	=?]LQM
b:ons	F7GOM]
b:ont	GJRF>^
b:ontvangen	TM6ATQ
b:onze	R:72Ee
b:ook	:4UM1m
b:operation	KK>JN_
b:opgehaald	9:;D8q
b:opgemaakt	8;9H9t
b:opgezegd	4GMW]G
b:ophalen	GK?:ZU
b:opname	ILDNCd
b:opposer	CI8c>T
b:opt	4;2Ye<
b:optician	JNaM@K
b:option	JN<KWZ
b:opvang	:@QGA]
b:opzegg	AG6a7T
b:opzeggen	:EKp&.
b:or	YF?_8R
b:orario	CJ=I7p
b:orchard	LI=J@c
b:order	J[BA/b
b:ordinaria	L@<Fp:
b:ordinarie	j>GLL9
b:ordinary	7E7M@t
b:ordine	AFDJEh
b:ore	4>a[1J
b:original	5C5ISn
b:other	a9S=GL
b:otherwise	YaSW8:
b:ottobre	<<EMHi
b:ou	^@SVV"
b:oud	IJ?KCg
b:our	N@*C@{
b:out	<QLDKa
b:outage	GK;M<h
b:outside	4FOF/d
b:outstand	iB0HIB
b:ouvert	CGPF<^
b:ouverture	FB@LEc
b:overdraft	7?fHEQ
b:overdue	W><I9]
b:overeenkomst	CChHE>
b:overmaken	fBKLG<
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	fA2F4L
b:owed	Z:8D4Q
b:owing	[@FKFL
b:own	:I<FKi
b:owner	b=/BUJ
b:p	?;NAVY
b:package	T@mE?2
b:paga	ahC3Y+
b:pagabile	f?677F
b:pagada	8@UF@_
b:pagado	G;?F?g
b:pagamenti	SJXJ>K
b:pagamento	Oa294P
b:pagar	aT;:8B
b:pagare	jEEX9:
b:pagata	T>JA=Y
b:pagato	E;0>4r
b:page	E??GaR
b:paghi	^G?;=S
b:pago	TR6AQP
b:pague	o?4;>@
b:paid	XBRE>[
b:paiement	YZ1?>N
b:paint	RG:L>^
b:painter	;J7M9n
b:pair	?KGMJd
b:paket	CH]L?L
b:palestra	BA>C>i
b:panel	2@Hd3U
b:panne	EL>GAg
b:panto	FE?K4h
b:papel	]KFDX@
b:paper	2Aa9US
b:papier	3SNE9d
b:par	P];aEA
b:para	Y(,lW>
b:parcel	FE-EJl
b:parcela	TFI^>H
b:parent	S??J?a
b:parish	WHIG3a
b:park	H@EHUZ
b:parkeren	=JZQ<U
b:part	c<NP3K
b:parte	4eTA+M
b:partenza	6?:KdJ
b:parti	NBOH9Z
b:partie	YD6B9c
b:partir	BCRW(_
b:partire	JHKFIa
b:party	9G7@Qf
b:parvenir	]ADRP?
b:pas	TL;LJZ
b:pasa	5M8D[Q
b:pasado	a@6HZK
b:pasaremo	4rFLG0
b:pass	75wG,B
b:passa	VW3@c>
b:passage	AGCLBm
b:passe	Hc4C[@
b:passer	dLBC:M
b:passera	5?5DkD
b:passport	)?C@iW
b:passé	/<R@,h
b:past	_@hD<1
b:patente	CB_G9E
b:patiënt	IMGOJd
b:pay	fL=D6V
b:payable	^K2C<R
b:payez	i>79DC
b:paying	_>:9TJ
b:payment	[a2@4Y
b:paynow	XIJL>M
b:paypoint	fIINJ>
b:payroll	7=ACXm
b:pays	>[1D3b
b:payé	BLOH@_
b:payée	TB:MKU
b:pec	EGIaAR
b:pedido	EKCM;h
b:pedimo	jIDA_-
b:pedir	>F_L7P
b:penalty	eG=D@G
b:pencill	:I?JDh
b:pension	Ea@FKV
b:pensión	;EHNNh
b:people	0FVFEb
b:pequeña	DMaL@F
b:perdu	9E^Gb:
b:periode	S@OM=R
b:periodo	H=aE@Y
b:permanecerá	BNBJCd
b:permanencia	9FsGG-
b:permiso	>HiKC?
b:permission	8HOEQY
b:permit	RFlAL4
b:permitt	6HHK8m
b:person	FA;D]a
b:persona	QHOa?I
b:personal	>@BKEh
b:pervenire	ZMB[?>
b:período	_@<GFO
b:peso	:>BJHj
b:pet	@?R=F[
b:petit	?BW;TR
b:petra	jJEI>7
b:peux	jJBD@;
b:phone	P?DOSS
b:photo	@E6CeK
b:photograph	3L:DnC
b:piano	SVPB/M
b:pick	3W?>^Z
b:pidió	;fBHGB
b:pie	bKAGY=
b:pieza	7;iGDI
b:pileta	=EAHCj
b:pin	E>QIUU
b:piscina	FI?I?i
b:pitch	ZEbG<?
b:pizza	AI@LbK
b:pièc	2CaA^<
b:più	C7RaPK
b:plaat	=[a=4G
b:plac	;?9<Pd
b:place	JLd=ND
b:plan	HDaaP6
b:plann	Aa8=JZ
b:plant	5J=A8o
b:plate	6BUF>]
b:platz	<aVVM9
b:play	KIUH9V
b:plaza	0>[A8a
b:plazo	]&RUIB
b:pledge	l?9KC8
b:plein	JCfA@B
b:plek	BNnIB1
b:pls	gHAHM4
b:plumber	IKDI<a
b:plus	NFbYL<
b:pm	M@KXXH
b:podrá	ID;<]T
b:poi	A^:ZCK
b:point	%=;@Lp
b:poli	I7a;9O
b:police	:DaEYG
b:policy	;DcD?Q
b:polizza	W:PBKQ
b:poll	9H:J6q
b:pool	1EU?.b
b:port	FHFK>c
b:portal	9@EReH
b:portfolio	@AGCS_
b:portion	cL=KAO
b:porto	e>9C>F
b:pos	9ECKAl
b:pose	Y;?H?Y
b:possession	9HfH>C
b:possible	YB:cM:
b:post	A=F8Se
b:postal	BZaKRA
b:postma	>G@LHh
b:postmark	jB5C3G
b:posto	_;jF58
b:posé	>BCLIg
b:pot	OFBJ;c
b:potato	WJGK=V
b:pottery	EJKI=a
b:pound	bJ=?5L
b:pour	^?NaS5
b:power	GBaH.M
b:practice	[CWL9G
b:praxi	@O?I?h
b:pre	,aUE^F
b:precio	%2MF*q
b:preferisce	H?T]@C
b:preghiamo	hHAC7I
b:prei	3R/:%{
b:preisgarantie	7B_80Q
b:premie	PW4CBU
b:premier	SW6<8R
b:premio	HF6?Ag
b:premis	1Dl?8B
b:premium	jJT=:<
b:première	8fLE9J
b:prend	;BhD:D
b:prepaid	P<QJVO
b:prepar	1D7H@~
b:prescription	AGd@@M
b:present	MMnC89
b:presentar	2I7>mJ
b:presente	7;7TaY
b:president	?K@LBi
b:pressure	?G:LBk
b:prestado	BD>E_I
b:presupuesto	<H7K?m
b:preventivo	=H>JBk
b:previa	HJDKBc
b:previou	4E-HB}
b:prevista	;FCJRa
b:previsto	0]5CY^
b:prezzo	3RS9*h
b:pric	0F9C-u
b:price	IT:??g
b:prij	1U@P5h
b:prima	>RDR8h
b:primary	ALAMGg
b:prime	H^:GIS
b:primer	EYQ>3[
b:primera	aT9@a5
b:primero	9[[D5Q
b:primo	:R[E4R
b:principal	WI3G_J
b:print	T>B=2b
b:printemp	>H;@Y_
b:prior	aKT>AG
b:pris	=HVEEZ
b:private	FJAGBe
b:prix	2=A>]Y
b:prize	5I:I8q
b:pro	k7D=>B
b:process	5A;K@n
b:prochain	@aX;QD
b:prochaine	aQ7IDY
b:procè	G@XMCR
b:produc	EEDNJd
b:product	2EkY7;
b:program	EOXG@U
b:programmata	KLEN@c
b:promis	MF5A2a
b:promise	:HeD;G
b:promo	@FHH:a
b:promoción	CI2JBo
b:promotion	EI9LIj
b:pronto	;Y=I^Y
b:proof	5I1?q=
b:property	a@3HVY
b:prossima	EN2@ZU
b:prossimo	Sa(9b6
b:prot	HIFOKc
b:protect	7IoD5;
b:protection	=<vZ;(
b:protokoll	FICK?g
b:prova	@AbF<E
b:provid	cMJMFA
b:provvedere	aKA?=O
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4uBSG+
b:prélevée	0jCKDB
b:prélèvement	aa*FC<
b:présent	bI=TY;
b:prévenez	<LAUY>
b:prévu	MZ2EWG
b:prévue	>C?BPd
b:prêt	<CZFTI
b:próxima	OWD<c>
b:próximo	F^6NSN
b:ps	@EZD;X
b:public	4X:M?l
b:publish	=B;C<k
b:pued	TET7FV
b:puede	Y:%]V;
b:pulizia	<A8DQd
b:pune	ELAMDh
b:purch	<LNOOe
b:purchase	B;QD:g
b:put	]I&MMS
b:può	HB0Lo9
b:páguese	r?6::3
b:póliza	C:Z:8W
b:q	KF9L6e
b:quando	ca:?Z/
b:quartal	X[=>;9
b:quarter	_6@A9P
b:quarterly	B@^HHS
b:quay	:NBJEc
b:queda	"7V>2w
b:quedará	<CgG?@
b:quello	69Z;SR
b:questa	DKAV9[
b:question	5KVAUU
b:questionnaire	2J5@w0
b:qui	EIUb0K
b:quien	3?>UHg
b:quiere	9FYYK3
b:quimper	LJCDDg
b:quindi	aPa>9:
b:quittung	CKMMFa
b:quot	7E@MGl
b:quota	d:;Z9E
b:quotation	5I4M?s
b:quote	a=0B:^
b:r	[M:B@S
b:ra	IKEKEc
b:rabi	06T<eD
b:raccomandata	8J7cYH
b:race	WE4J3X
b:railcard	DEkJ>7
b:rain	6D9G:p
b:rais	0D@GXl
b:ran	AK2KCo
b:rappel	/>2HVi
b:rata	__/>3G
b:rate	YQM@>O
b:raten	aKLNX>
b:rather	S@;aMA
b:rating	YL>MGO
b:rawcliffe	VM=LG_
b:rc	<CZGZN
b:rd	aR3C<J
b:re	M>4BN]
b:reach	P9UNLP
b:read	4;>@d_
b:reader	FWaL@A
b:ready	9O-BQc
b:real	Z?=G[E
b:rebate	JC4D6e
b:rec'd	L>C@A^
b:receipt	LB4DIc
b:receiv	Q>9QNZ
b:recepción	Y?GQa5
b:reception	eLEYB>
b:recevon	dI=OE8
b:recevrez	/ADE<r
b:rechnung	JFAHBi
b:rechnungsabschlus	FFDFDd
b:rechnungsdatum	F;@FAe
b:rechnungszeitraum	ELJMJb
b:recibido	8EELGl
b:recibimo	PE;IYS
b:recibirá	5EHH<n
b:recibo	Tr-90:
b:reckon	LEMG;Z
b:recommandée	HH[UT=
b:recommend	;FaF5J
b:reconduction	8<1g9U
b:reconduit	;L?O;f
b:reconfirm	7N_H[?
b:record	F@QEE[
b:red	:H_Jc;
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	mEADA8
b:ref	1CQHBd
b:reference	WD6JLS
b:referencia	]MaLJ9
b:refresher	9DaD7W
b:refund	*?0EJ~
b:refusée	X3=JGa
b:reg	=KCL9s
b:regalo	HLhHD:
b:regel	dFN=X;
b:register	@4A?mT
b:registrar	UH=GHY
b:registration	^<]@0D
b:registry	LJ<HXT
b:rego	L=hC6F
b:regolamento	IKSF?]
b:rehearsal	OF7EaO
b:reichen	7K=@l7
b:reicht	VJVTC;
b:reiseversicherung	FEV@CQ
b:rejeté	>DGNMh
b:reken	aN;:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	754=Ul
b:relief	JLeNC?
b:remain	^WW;==
b:remboursé	>E?A@k
b:remercion	aKECZ8
b:remettre	tE;<@1
b:remi	CB:B<t
b:remind	ULcVK3
b:reminder	+B7JMu
b:remise	9FFBcK
b:remit	^G8F9M
b:remov	8A?G^W
b:ren	:BYGEP
b:rendez	FA=BFc
b:rendre	U92:w#
b:rendu	6>CH=t
b:renew	PTTa2@
b:renewal	=Jc_"D
b:renouvellement	7Q8cFL
b:renovación	%TSb?B
b:rent	g=-;;U
b:renta	@HAB9k
b:rental	:i]EL;
b:rente	6[aG@I
b:renueva	=TCRHY
b:renvoyer	6I<?kA
b:renvoyez	.HXDaI
b:reopen	8H7G:r
b:repa	BIENMh
b:repair	&CH@/k
b:repay	dG=C9H
b:repayment	|2->/3
b:repeat	CJaJ>V
b:replac	2DMD4r
b:replace	aIPF8N
b:replacement	]F?R0Q
b:reply	)B=FZa
b:report	C?DDUa
b:reprend	5?ZA6]
b:reprennent	BXEK=a
b:reprise	@G?C[R
b:request	V:2R[O
b:requir	T;p1,:
b:reserv	<MMKPY
b:residence	@HaHBN
b:resident	3@XR5U
b:respect	=NaONR
b:rest	i4QB"C
b:resta	L=-a/b
b:restaurant	@MCGDb
b:reste	ePH]:F
b:resterà	EM=DaD
b:restmüll	;<ENHq
b:resto	x7AFA0
b:restzahlung	T48J<Z
b:result	2BLF0o
b:resumen	DCDLId
b:retail	DKENId
b:retir	BJ6J=o
b:retirement	=FENIh
b:retiro	>H8[Ac
b:retour	?>8XLa
b:retrait	6m5H>M
b:return	=;>Naa
b:rev	:EAK>m
b:revenu	3A@DjN
b:revenue	TA<H=X
b:review	"4#;Y|
b:revisión	;A4@R_
b:reward	3CaKHS
b:reye	SA=>UP
b:reçu	<5M]6b
b:reçue	BA3^8d
b:rhône	GIFKFi
b:ricevuta	=X>I>a
b:ricevuto	CE8E@n
b:richiamo	aC>KXD
b:ricordiamo	AIGK<h
b:rien	<aWO3O
b:right	TUG;UO
b:rijbewij	NOkLH4
b:rilasciata	CAVH6]
b:rilasciato	DDIJ9m
b:rimborso	<GHG>g
b:ring	bA*NVC
b:rinnova	?_OF?O
b:rinnovo	8O"gWP
b:rise	D<;EEm
b:risposta	8N6Wa9
b:risulta	LUJE@Z
b:river	<LTLVO
b:rivièr	FKBLHa
b:rk	s6?H>.
b:road	B@V@JT
b:roam	;C=KHm
b:rogamo	|D?7J*
b:roll	6?/BXf
b:roma	DJWI?a
b:rond	Pc0:3N
b:roof	4AOAGe
b:room	G;S<aK
b:rosario	;DDMGl
b:rosenmontag	DKDL2o
b:rota	5IFGSa
b:round	Q@.DPa
b:row	WHTG7J
b:royalty	ZH@K@Q
b:rozeboom	;CUI=]
b:rs	XP/CET
b:rt	:FHLGh
b:rue	aI?HBR
b:rufen	>KVNX?
b:run	N2MBPW
b:rundfunkbeitrag	8YINBc
b:runn	:LSLGa
b:runs	HKVE6W
b:règlement	kM875?
b:régler	h?=;EF
b:réglez	h<C6=E
b:réglé	@XZCAP
b:réglée	=WJIGR
b:réouverture	CGBL9k
b:réservée	EGaE=P
b:résiliation	=>Qj1:
b:résilier	>JKS8Y
b:résiliez	:K@i=>
b:résilié	R;I7>c
b:résultat	=GcD:J
b:révision	<?;GaV
b:rôle	ILKNJa
b:rückgabe	5?2<o?
b:rücksendung	9H:A^V
b:rückzahlung	'B=GEx
b:s	T.b>a:
b:s'achève	EErCA-
b:s'arrête	DFgFC;
b:sa	3>WEaJ
b:sabato	57B7k@
b:safe	U@[K<I
b:safety	@JgJA=
b:sagen	1H=dP?
b:sagt	6MBbOB
b:said	cE:FLD
b:sail	CBXH8R
b:sailing	ENJMJa
b:saint	IJFMGc
b:saison	:CMC8_
b:sala	AHYH;T
b:salari	>^AMIO
b:salary	@Y+JAc
b:saldare	rDBD;2
b:saldata	HB=IEg
b:saldo	Q.M>8d
b:sale	4L"C@~
b:salida	1C,HYY
b:salle	>K<E<n
b:salt	:H=JcR
b:salvo	BG5n;7
b:same	VY.>OX
b:samedi	IA<=fE
b:sampl	FMAMCe
b:sample	DI;LY^
b:samstag	U@13YQ
b:san	PI=FTT
b:sans	[5[J_1
b:santa	HMCNKd
b:santé	FI5K[g
b:sapere	5Ka8b5
b:sapin	@KCHUW
b:sarà	=[I<IW
b:sat	J9=<hC
b:saturday	aB;?a@
b:sauf	JBTj;1
b:save	:H?LEk
b:saver	8GiIB;
b:saving	BbBD9Y
b:saw	7G2KAv
b:say	NaJa[/
b:says	[3V<VA
b:scade	aMX:Y(
b:scadenza	bQWG04
b:scadenze	o5:FE3
b:scadeva	7B:KBn
b:scaduta	=>BLIp
b:scadute	9EDNLi
b:scaduto	<H;IY^
b:scaffold	6E9G7q
b:scala	9C2HdI
b:scale	EJ=LAj
b:scan	0A/?aW
b:schedul	Te3A/A
b:schedule	a3:Ff=
b:scheme	4CQC4l
b:schicken	BKYFa?
b:schilder	HJBE:f
b:schließt	BDl=<6
b:schon	TX:D>V
b:school	@<aFIR
b:schreiben	FL5c;Z
b:schrijven	Lo/569
b:schutz	BGhJH9
b:sconto	aCYJ8C
b:scout	QKLL=Z
b:screen	3EQDaO
b:scritto	5F8FDi
b:scuola	AIVT>W
b:sea	DM?aYB
b:seal	5DZHFO
b:search	@J:K<k
b:season	D6XXDS
b:seat	nG8?Q=
b:sech	AJeAFE
b:second	~:.D%;
b:seconda	[43EUP
b:secondo	dI^G>5
b:secretary	QFJ[[9
b:secretaría	=L=ER_
b:secrétariat	WI@E[?
b:security	CBTH=Y
b:sede	CH<IfA
b:sedute	@MBOLh
b:see	g:RD4G
b:seed	PC@G=a
b:seen	LF7B3m
b:segreteria	PD9SPV
b:seguir	9Ib]99
b:seguro	F04K8o
b:sei	>==^8b
b:seis	CGbS;C
b:seit	?@0?8|
b:seizoen	SB_Y87
b:selbst	cXU:H;
b:self	_M>JCZ
b:sell	5GLU6_
b:seller	CH<G9e
b:semana	;>1Y3m
b:semester	PC6XXT
b:semestral	aF;EIY
b:semestrale	WE<FWI
b:semestre	<Rb8RR
b:senior	[GZH8G
b:sent	@<5FBu
b:senza	_GYMY.
b:sepa	4[=C;P
b:sera	"bI39n
b:seront	LOI;TS
b:serv	1E.b/n
b:servic	4BSAI]
b:service	G2]CKQ
b:servicio	39W86_
b:servizio	DE8M<f
b:será	/ZW9EU
b:session	O;FBVP
b:set	b.1;7a
b:settl	T?5@'e
b:settle	~B+:"0
b:settlement	q=7B95
b:setzen	t=>D@.
b:seul	GVbHC<
b:seven	_CFK<N
b:shall	DQZ5<Y
b:shar	9@/EXk
b:share	SQSD9R
b:she	*JTPEb
b:shed	0AeHDW
b:sheet	@F9BcR
b:shift	QHXJ9O
b:ship	Y82G9U
b:shipp	FKCM@h
b:shop	Q9[73U
b:short	;MNKEa
b:shot	>F5KWV
b:should	M>?3Oa
b:shout	8I8Wb@
b:shown	:=7<Zh
b:shut	T>KC@Y
b:si	Z7JWY@
b:siamo	=IGE8h
b:sich	/MRJ[T
b:side	1J6H8w
b:sie	]D;QZC
b:siempre	9laF?1
b:sig	:HDKEn
b:sign	C<FJT]
b:signature	/?TBCa
b:signé	9>V:PZ
b:signée	@JCBg=
b:sigue	5DFU_H
b:siguiente	6i0J>V
b:sim	D=IA<h
b:since	)E<GLz
b:sind	M<<AGg
b:sing	@KBKAg
b:singapore	3@9K_M
b:sino	UAeB8;
b:sit	a]:F7a
b:site	aDVFMB
b:situation	bK@FBK
b:sitzung	<DYI;]
b:six	I=>5kJ
b:skip	H?Gb>R
b:sleutel	6C<Bn;
b:slip	LAcXa"
b:slot	/G5E^_
b:small	9J4M?r
b:sms	<GC]=U
b:snow	PI:J9c
b:so	eDaG@=
b:social	3@3GZa
b:sociale	;=BXdE
b:socio	D;16]f
b:sofa	MG>NDg
b:sofern	RI?cBF
b:soin	WFBL?[
b:soit	w=WGN"
b:sola	4e4BCP
b:sold	0E1D-~
b:solde	UDZ?8L
b:soldé	gFIMI;
b:solicitor	.A8F:u
b:solicitud	.CUJ_J
b:sollecito	2A6G4w
b:solo	4JS6aP
b:soluzione	fT?IEA
b:solène	IHKMDc
b:some	QJ=KJa
b:someth	7K]FIW
b:somit	MCeFDC
b:somm	@K>?<i
b:somma	W<=99a
b:somme	]G45,W
b:sommer	IN:NDi
b:son	g?a4"@
b:sonntag	FG:XXM
b:sono	TXP<0R
b:sonst	aZ9@AN
b:sont	R5;9aQ
b:sorry	XB8F7U
b:sort	aI8C6V
b:sortie	8I=G]Z
b:sosta	LMIN>e
b:sous	YGLE<X
b:souscrit	LJ>KJf
b:special	9J1JZe
b:specificatie	9BIF@k
b:spedito	AGCG>j
b:speed	KL:KEd
b:spend	)Ch?GN
b:spent	VBiF/5
b:spese	9K;SaF
b:splatnosti	eEAE;@
b:split	fGCL[3
b:sport	IHHF;a
b:spot	NM[K@O
b:spread	i>B?SB
b:spring	S<8B?_
b:spätesten	Z8@c>I
b:square	LK<H;_
b:staan	aa8FAH
b:staat	AMNE%j
b:staff	1A=?In
b:stage	iJAKC=
b:stairwell	=KONE^
b:stall	4KNID_
b:stamp	a>aB8;
b:stand	SIN9BW
b:start	R:<@Nd
b:stata	C?:MDn
b:state	NAYG?Q
b:statement	*D5JK~
b:station	3G:CUj
b:stationnement	BFWI;W
b:stato	;=7DUf
b:statt	<aAIZH
b:statu	5EcFBP
b:stay	HOX91Y
b:stefan	FKaM?K
b:steigt	AEBMHd
b:stellen	=H@AfC
b:stellplatz	7Km>H8
b:step	UF:G^C
b:sternsinger	GNMOKa
b:sticker	97eF:I
b:stijgt	AD6I>n
b:stitch	+>8F[R
b:stop	I<Zl<?
b:stopp	-:S?=b
b:stoppen	BDGh>@
b:stopt	78fS6B
b:storage	<AjBW<
b:storey	JM=NFe
b:storniert	<G==Ji
b:stort	eW;J<:
b:storten	oCA>6?
b:street	,DDFNh
b:strike	8D6KEu
b:string	9IVHaF
b:strom	:J>KBj
b:student	<9]A-a
b:study	INeME=
b:stuur	JE6Zl(
b:su	DV[<LP
b:sua	L:a65]
b:sube	ABDCEi
b:submit	>KACaL
b:submitt	JH9DaO
b:subs	eDUC5A
b:subscription	IahL.=
b:such	TJ8HA_
b:suffit	@J8eP>
b:suite	5=5W;p
b:suivant	6^>IBW
b:suivante	DW5JZU
b:sul	C[8AUL
b:sulla	1_=5Ab
b:sum	mO?A2A
b:summary	8C4JKr
b:summe	TO>DCO
b:summer	O?1E_V
b:summon	<M8JeL
b:sun	9>3E]R
b:sunday	a7+PcG
b:suo	3Sn>U;
b:supper	9G9INl
b:supplier	KJ<G9a
b:supply	1D1H9z
b:support	?AfI;B
b:sur	H[D5MU
b:surcharge	cG9I:G
b:sure	kJAH5>
b:surgery	XI9G0a
b:survey	CH<IaQ
b:sus	:B6YdF
b:suscripción	89Ta<L
b:suspendu	<JRHHX
b:swap	TH8Jc@
b:sweep	7Fd?<L
b:swept	9H<LAt
b:swim	CMRI>X
b:swimm	AKGI6c
b:switch	"0MhLU
b:system	@HBKZa
b:sábado	?@:FaL
b:séanc	DHBMKd
b:séjour	CAQJdB
b:ta	Ia_CU5
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B^P
b:tablet	@GbK_7
b:tag	"^MZb:
b:tage	<GeK<@
b:tagen	LH9FCa
b:tagliando	OF;?d7
b:take	dL@GHI
b:taken	JcK=AP
b:taking	[;5GaH
b:talk	1DME9n
b:taller	[@5BIS
b:tank	VBbFM;
b:tap	XI<JTL
b:tard	U>DTUG
b:tardar	[<6ZM@
b:tarde	V5J_V8
b:tardi	J<8_XE
b:tarif	MN@=4e
b:tarifa	AABEBe
b:tariff	;?gH=C
b:tarihi	dB7F<C
b:tarjeta	PVTE%O
b:tarn	=IBMaF
b:tas	LNIOEb
b:tasa	_C?KDP
b:tasker	<GFGWe
b:tasso	7FjFE<
b:taux	;FdGDF
b:tax	XBX::O
b:taxe	MWBH@W
b:taxi	RF[I5N
b:tb	=GaII[
b:te	[H)GG]
b:tea	HF<H[T
b:teacher	6ISDSV
b:team	LBT>^F
b:technician	<I:IQ^
b:technicien	=B5E^O
b:tecnico	BC=Gh>
b:tegen	l;K7L?
b:teil	k<9a76
b:teilen	U>ROaC
b:telefonata	?XWP@H
b:telefoontje	AJa_95
b:telephone	JC9C>a
b:tell	"L8^i:
b:teléfono	0EJZXG
b:tempo	aC@9OO
b:temporada	8ELF3b
b:temporary	3IbE5J
b:ten	Q9OTHR
b:tenancy	7AaDAQ
b:tenant	3<>7e_
b:tenant's	=F]I@O
b:tenga	;C3?fR
b:tengo	AHhB>>
b:tenth	jB8F9B
b:tenzij	RJ2l?3
b:term	T>c?3L
b:terme	7;mB9<
b:termijn	fTF>8>
b:termijnen	aWEFW5
b:termin	m2;8EA
b:termina	G(i8ID
b:terminan	@UbF@=
b:terminat	3Bs@2;
b:terminate	<EjW<<
b:termine	^.eMD8
b:terminplan	:HIKHh
b:terrace	AG>LYR
b:terrier	?JLNMb
b:terug	CT15iB
b:teruggaaf	1GMNNo
b:terza	j@ENJ<
b:tessera	;CgCB@
b:test	&<BEUh
b:tetanu	AK[J=a
b:text	+DMZ]G
b:thank	R>:C9a
b:that's	fO^J>0
b:their	HC*FaZ
b:them	N7VQRF
b:then	N+ITRX
b:there	A=K=Aj
b:there's	GA;J=f
b:therefore	a;SGCF
b:these	a9aI@9
b:they	@:i>JB
b:they'll	8FLKo/
b:they're	eGUI^2
b:thing	7[NEe>
b:think	;L;>r>
b:third	mD0ER6
b:thirty	]EaI:=
b:those	c:P7>G
b:three	d1K=-O
b:through	K,nF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	9C8C]V
b:thur	E<M@US
b:thursday	X9;Sf>
b:ti	QTB?[G
b:tick	ZH8D]I
b:ticket	.:V3eL
b:tiempo	fJ8d-+
b:tien	2^aR/B
b:tiendra	EG=J<i
b:tient	>L=B@i
b:tier	Fb<G=O
b:tijdvak	GN9NHl
b:til	8JaKBT
b:tiling	N>9NLY
b:till	K;[64Y
b:time	iP8JBI
b:timetable	9H3A=r
b:tip	AHPI=Z
b:tipo	9HkGC8
b:title	;I9I1y
b:titre	BENF@_
b:today	MDSB7Z
b:todo	Z>48.a
b:together	YQaL;8
b:told	8G3UMp
b:toll	;ZPDVO
b:tom	>INK:_
b:ton	%T77Ul
b:too	M@;GaM
b:took	3D[J:b
b:top	PaC@0P
b:tope	f74X6A
b:tot	@9]HLS
b:total	OTT?=N
b:totale	HbDHFG
b:tour	)D,EQo
b:tous	?DaHSH
b:tout	D@i<U=
b:toute	I?G>@d
b:toward	-YW?eG
b:town	MC8IEa
b:tra	HIBLEd
b:trabajo	;@YHAZ
b:trade	@H]A<R
b:traer	WF;@c8
b:train	:BYA,_
b:tram	=KNK@^
b:tran	<IBMGh
b:tranche	h?5C7D
b:transaction	EC:H8i
b:transfer	I<YECY
b:transferencia	P,6;9a
b:transferr	9?DNLj
b:travaux	QD<J<_
b:travel	<Ag=JK
b:tre	U=g?P=
b:treasurer	a>HC/P
b:treat	/ILD?i
b:treatment	E@LAaO
b:tree	6?;HV_
b:tregear	ACKMIa
b:tres	P6D;]N
b:trial	U>R@8R
b:tried	;>LNJo
b:trim	EKKNGa
b:trimestre	KKG:QX
b:trip	2<aA@Y
b:troi	PORB?U
b:trotz	KNGMMa
b:truck	8J9I@k
b:trust	HIbL>H
b:truste	aMFM=O
b:try	b86G:P
b:ttc	9];EIZ
b:tu	L[d0AC
b:tue	8D7G_N
b:tues	bD6EWD
b:tuesday	F2DNaQ
b:tuition	pEFJ?6
b:tun	8_OPMN
b:tuned	4E?LCr
b:tuo	5X[UHB
b:turn	V6Rc.G
b:turno	7<MA2k
b:tussen	7;2>Z^
b:tv	[I<H<^
b:twee	iRJE:9
b:tweede	WO;C0a
b:twelve	=E_PCM
b:twice	8FGNIk
b:two	BPV@aK
b:tx	XL=NJS
b:type	7><JGo
b:tyre	=KJKB_
b:técnico	=C>Gh=
b:término	;A|;5)
b:u	W?LPUH
b:ue	?F_J=H
b:ufficio	6HVaT@
b:uhr	4AG>T_
b:uit	(0ZaLJ
b:uitbetaald	@G@JGh
b:uitbetal	237<7w
b:uiterlijk	b0:YX<
b:uiterste	d+6a5>
b:ultimo	aIJK+K
b:um	YC8fQ7
b:un	Y<>bDI
b:una	RNIfAD
b:under	XKRY+I
b:une	7UOJPW
b:unica	h?<H=O
b:uniform	NF?DGZ
b:union	G<QJG^
b:unit	<8b?IR
b:university	;FaK=K
b:unles	hI6zI"
b:unpaid	b21A5S
b:uns	IHTaa/
b:unser	7>R8Ma
b:unsere	7C4FNo
b:unserer	JGZ<8a
b:unterricht	aC<F^?
b:unterrichtsvertrag	=Ce=<L
b:untersuchung	BMHLEf
b:until	==dBBV
b:updat	7EXC@]
b:update	I8*BRa
b:upi	GJBKDa
b:upload	1I2BwB
b:upon	aLZMI?
b:upper	DH@LAi
b:upto	d;YE7A
b:ur	GBmB;D
b:uren	DGgKD<
b:us	K;J]^B
b:usage	FNAMHf
b:usd	V?SE<Q
b:use	=7o*KE
b:used	">j>)^
b:using	9AbA<S
b:uso	7I]DEX
b:usted	j*:BGW
b:usual	d:?MFN
b:utiliser	:M[?RC
b:utrecht	GF<KCh
b:uur	MEi][%
b:uw	%M_H]P
b:v	B=QAUT
b:va	N8YQa:
b:vacacion	5CSE2c
b:vacanc	aJ<Y6V
b:vaccin	8FVK_M
b:vaccination	2ATBi?
b:val	EIDNCg
b:valable	6=Z:FU
b:vale	(?a0WJ
b:valeur	7]?GHO
b:valid	:@TAD]
b:valida	RXa@6>
b:valide	CILD@[
b:validez	<EkE>=
b:validity	<?b?KD
b:validità	>Cj<>>
b:validité	?DdEAA
b:valido	MDaB;F
b:valt	:@^C?S
b:valuation	8F7H_R
b:value	1;IB^a
b:valuta	>a5>8X
b:van	=PV>NY
b:vanaf	+OG;Cm
b:vast	:A^SXF
b:vat	Oa8IEP
b:vece	T>FMGV
b:vehicle	9>fGLE
b:vence	aLT:29
b:vencida	6ABNIj
b:vencimento	TX4DEM
b:vencimiento	XQY9N8
b:venció	FC8KEj
b:vencía	=BENKj
b:vendredi	O<QXML
b:ventanilla	gEa8=3
b:vente	KLGL@e
b:verbale	>KDFMd
b:verfällt	3=uH>-
b:vergader	?CCK:o
b:verlengd	C?DQEd
b:verlengen	?A:fQ@
b:verliert	IHhKF6
b:verloopt	66gA6H
b:verlängert	6SLL2^
b:verlängerung	BE6RQ^
b:verrà	0kA?LD
b:vers	968GTe
b:versa	fLMGI?
b:versamento	X6<A=S
b:versammlung	CJ?LHg
b:versare	g@;A<D
b:versato	T;=?6]
b:versement	a=C@-T
b:verser	z26=M'
b:versicherungsbeginn	DFFI;d
b:versicherungsteuer	>KKOOd
b:version	D>JE=c
b:versé	8U4?9e
b:versée	46:??s
b:vertrag	C;XIDS
b:vertragsbeginn	FB3?Gr
b:vertragsende	=:c^95
b:vervaldag	a].9.K
b:vervaldata	aDFNKD
b:vervaldatum	UYM:5E
b:vervallen	.<WD3U
b:vervalt	X.kA69
b:vervangen	>?ZGAY
b:verwacht	XA@LB[
b:verwachten	o9EG^(
b:very	[E9Hc4
b:verzeker	S7LN>V
b:verzoeken	jKKFB7
b:verzonden	;C;J;v
b:veuillez	QHB@]5
b:vi	c>1B.]
b:via	?S=TMZ
b:viene	PSP3_H
b:vient	?F[GEO
b:vier	MIRaE:
b:viern	aC5aZ1
b:view	=LEITa
b:vigencia	^9[@:E
b:vigente	<GdA;D
b:vigor	5@WE2^
b:vigore	CG<F<i
b:vigueur	PFQH=X
b:village	5I[J_A
b:vindt	?a<JEU
b:virement	D3@:=k
b:virer	mDFJE4
b:viré	93JLJt
b:visa	MRB<0b
b:visit	=;KBT_
b:visita	Q>G@YP
b:visite	5BT<MW
b:visitor	HLdMH?
b:vivienda	=FUHCV
b:void	+?g=e@
b:voldaan	37AHCr
b:voldoen	c7;C<G
b:volgende	YT2>FP
b:voluntario	a;2DCP
b:volunteer	=NIM[W
b:vom	:BEFJs
b:von	ILVE8Y
b:voor	NC9VSV
b:voorwaarden	FI<I>j
b:vor	Z=K@-a
b:vorau	SFBF@S
b:voraussichtlich	7>YH:Y
b:vorauszahlungen	y8FFD(
b:vorige	=;BFCf
b:vorstand	DG?G]Q
b:vos	LUY4VH
b:vostro	8HbJ@X
b:vote	&H7=qW
b:votre	9V[FLO
b:voucher	?F6F_d
b:vouloir	aMEHHE
b:vous	=@4RSh
b:voyage	S?_F5C
b:vr	AAG>N^
b:vraag	KGB9h>
b:vrij	AL9C5l
b:vrijdag	S4U>b<
b:vto	j3YIB5
b:vuelta	:I7D[Y
b:vuelve	F@?LEe
b:vuole	XHSj0/
b:válida	8De@=E
b:válido	@La=;L
b:véhicule	QK@>WS
b:vóór	V2GSb<
b:vôtre	BKhH>A
b:w	C=RDaH
b:wage	RS1DUO
b:wait	RF:AF^
b:walk	6GWH8_
b:wallet	^:GA=X
b:want	d9?E[<
b:war	O@7AOa
b:ward	=E9L>p
b:warehouse	CKGNFd
b:warranty	1@dB/G
b:wartung	9C]JRJ
b:was	"B,FG~
b:wash	>GTK:c
b:wasser	Y57G<c
b:waste	K?FIAb
b:watch	.WQ=4]
b:water	PNOB>Y
b:wattle	GL:LBg
b:way	9_3:S^
b:we	TX8R4a
b:we'd	[F3RLM
b:we'll	Sb2;NP
b:we're	T;E@ST
b:we've	B6ZIPS
b:web	7H?P[a
b:website	A?eGO@
b:wed	S:->_I
b:wedd	LB6GOa
b:wednesday	O>.H]S
b:weekend	1C1=4z
b:weer	CAMOf:
b:weg	=JPS]G
b:wegen	>GAJ>q
b:weight	>KELBg
b:weiter	DaFV>I
b:weken	@FBI7k
b:wel	FFbP0K
b:welcome	8I.G[^
b:well	;ZWGKP
b:wenn	hKJa-+
b:went	5>0J>x
b:werden	M]*:(W
b:were	;E9H5x
b:wertstellung	G>?E@a
b:wet	?F?I9l
b:weten	9EUYP?
b:wettelijke	<CeLED
b:what	Ul&FY9
b:what's	eA?IM@
b:when	|M-<@;
b:where	7H]H8Y
b:while	8LRIAZ
b:whitlock	?EDNLi
b:whole	IFLT6a
b:whom	XMHX@K
b:whose	qKDJB/
b:wi	GI?LGe
b:wie	^RMZG;
b:wieder	5D3D]T
b:wien	@H6IaW
b:wil	WG5b4G
b:will	>[V>:_
b:wilt	ME9;h9
b:wind	8IaF?K
b:window	NBSE6X
b:windscreen	SHgL@9
b:winter	T?<CPW
b:wiped	6BbL@G
b:wir	LiGCPC
b:wird	Ir<?1G
b:wish	VKZaL0
b:with	^KT>NB
b:withdraw	A70Er?
b:withdrawal	^a2?Z0
b:withdrawn	9?ZH;[
b:withhold	FbUK<K
b:within	H@3?Oa
b:without	X:3;gL
b:witnes	>L@MFi
b:wo	8D7;WZ
b:woche	cH=DAI
b:wochen	aF_W=(
b:woensdag	>HPPaE
b:wohnung	@JVLFU
b:won	>JGNFi
b:won't	H5Q7)c
b:woning	A?:M8r
b:worden	aW<@U>
b:wordt	Qb+NAT
b:work	1>a;@a
b:workshop	:J?K>j
b:world	DL@H;g
b:worth	Z@JJBO
b:would	g=>DFJ
b:writ	3JBae4
b:write	(H5f^7
b:written	G<B_JU
b:wrong	0L:FoM
b:wrote	6H:LCu
b:wurde	0=H@6s
b:wyke	JIELHe
b:wäre	Q>2C>h
b:würden	DHLKLa
b:x	H?TH9[
b:ya	598R>q
b:yann	HLFMHa
b:yard	JJ5LOa
b:year	MLYN<M
b:yearly	INLQ9X
b:yellow	MI]CU?
b:yes	6FL0U[
b:yet	^DMU=C
b:yoga	BKXK;V
b:york	gBNOL;
b:you	N@aFIT
b:you'd	_A3UKG
b:you'll	1:[7/q
b:you're	]QX,a7
b:you've	VQ@GbB
b:your	EHkDKK
b:yourself	aE:C^:
b:yr	LJjBM4
b:za	A=6=^T
b:zaal	IG>Kg=
b:zahlbar	aU2;6L
b:zahlen	a=8>4Z
b:zahlung	U::;3]
b:zahlungseingang	F=DG@a
b:zahlungsfrist	_=FKIF
b:zahlungsplan	hFMML9
b:zahlungsziel	c,5?9E
b:zaragoza	?E<K<n
b:zaterdag	S<89k:
b:ze	?[]Pa,
b:zeg	?H?e7P
b:zeggen	RC9d7C
b:zeit	RGWF=O
b:zeitraum	U=0GAe
b:zelf	f6F=j(
b:zero	[IaLB?
b:zes	?AEG9h
b:zet	@L>iJ7
b:zettel	6HP^OG
b:zgraggen	GNaMDD
b:ziehen	Lm?D:-
b:zijn	O5'S^M
b:zimmer	AIINGe
b:zinsen	7J=?<o
b:zit	?Ae5RE
b:zo	<=B<TZ
b:zoal	8adI@/
b:zona	AKHLBj
b:zondag	7AGbi2
b:zone	BEeC1O
b:zorg	gBGB:D
b:zou	[J9GEY
b:zu	o::D/P
b:zum	O?NPLT
b:zur	43P<eH
b:zusätzliche	BGINOa
b:zwar	YTKY4G
b:zwei	j:J?2F
b:zwischen	DK8F;q
b:zwolle	<D>MAl
b:zähler	DIDMBh
b:zählerstand	;K9<mJ
b:{x}	LDgDQM
b:¤	g^=F;R
b:ª	^44CPR
b:º	V[.BZB
b:à	UEYSa6
b:ça	cTZCB5
b:è	NEU:bB
b:échue	J7?GEa
b:échéance	SVS;7H
b:écrit	AL<dR;
b:écrivez	7HXVX1
b:édité	>>:HCm
b:élève	:FaF<c
b:émis	DJENIj
b:émise	<FBMFp
b:énergie	GFCKEl
b:établi	BF>KZR
b:était	0G;FBs
b:été	30-R<~
b:één	aE_ME:
b:êtes	>Wh>a(
b:être	CA:JgM
b:última	-YG2N^
b:último	MF9_-[
b:über	5I]>4Z
b:übergabe	7C:J8r
b:überweisen	a9@;2a
b:überweist	cMKDFE
b:überweisung	C<:<2k
b:überwiesen	6<AKKn
b:übrigen	5>F>^U
b:जन	BLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>G?L
b:म	BLKMKa
bb:# #	FQMKAa
bb:# %	==l=/S
bb:# .	NeD?GH
bb:# :	ZXoU@*
bb:# a	WP_<S9
bb:# abc	<EZJFN
bb:# actual	HMKOKa
bb:# al	J9"<iK
bb:# am	N6bAY=
bb:# and	XK>EFW
bb:# ante	qF:H28
bb:# are	OJhKA:
bb:# arrêté	JMCLLa
bb:# au	<B6IaN
bb:# avant	XG8hC4
bb:# b	%?gBZ>
bb:# back	<D<B2p
bb:# becom	eMNOM<
bb:# before	^E)=XL
bb:# bill	7JaKLN
bb:# bis	-H1>Sv
bb:# by	{K2K7:
bb:# c	/ETJ=Y
bb:# cad	DIKMNa
bb:# can	NNfKH6
bb:# card	:=THK^
bb:# cash	>FLNNd
bb:# charg	.FDKMj
bb:# come	W]7KKC
bb:# con	X:5LFa
bb:# credit	:IGNLj
bb:# d	CHIKMb
bb:# dal	BKIONc
bb:# das	HKgHJ=
bb:# date	AE6I?s
bb:# dated	8MMNMj
bb:# datum	CV=J:d
bb:# days	a;YHR;
bb:# de	DaAB;Y
bb:# del	.RYUCW
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	9E?[cC
bb:# die	>JCL^T
bb:# dollar	hJ1F0O
bb:# du	KECMKj
bb:# due	a;>HWG
bb:# días	8CnXB2
bb:# e	d+/FPJ
bb:# each	QYEH@M
bb:# ein	:cMNNG
bb:# el	>lQI7J
bb:# en	<:D5(w
bb:# endet	HL>LJd
bb:# ends	BMiKL9
bb:# entro	YA<@]E
bb:# er	aJ=FAE
bb:# et	?ELKRZ
bb:# eur	qU%A1=
bb:# euro	[[.3.X
bb:# expir	;FbKHG
bb:# f	[HQI<J
bb:# fall	U@XIJH
bb:# fecha	5W@K;h
bb:# fino	[L=IDP
bb:# first	9HHLKb
bb:# for	W7NB2Y
bb:# from	Z[I=;C
bb:# fällig	]D^NC@
bb:# giorni	S7ZA5M
bb:# goes	HZ1JE[
bb:# h	V?^F"P
bb:# has	aI5H8Q
bb:# hasta	UJ9Z@Q
bb:# hebben	FEGOMa
bb:# hrs	8D_IaE
bb:# if	^G@R/P
bb:# il	2aMHXH
bb:# in	D[3HTU
bb:# is	zHGE33
bb:# issu	7LQMFg
bb:# ist	:LTLc?
bb:# jahre	>IaHCH
bb:# kg	T@9H?Y
bb:# km	;JBKBn
bb:# kr	[H:JAJ
bb:# ksh	kB=LL7
bb:# kwh	=I=MJj
bb:# kč	cDAI?A
bb:# l	NF;J:d
bb:# last	RG0GdD
bb:# le	P;OJAY
bb:# leav	W][DH1
bb:# left	KEaL>B
bb:# lessen	9KHNBi
bb:# litr	<LINDh
bb:# maanden	>LkHB<
bb:# mese	:3rDG5
bb:# mesi	A>PK@a
bb:# minut	DMENIc
bb:# mo	AGBLHg
bb:# mois	:9a<YL
bb:# monate	>E^[C>
bb:# month	?+c>9U
bb:# must	ZH:W,Q
bb:# nd	Q[>G;N
bb:# ne	aIVTG7
bb:# need	fKMNI@
bb:# niet	]KE?LF
bb:# no	]E=<@X
bb:# of	LRSE8S
bb:# off	XB5G@[
bb:# on	]kCDF;
bb:# ontvangen	8GMNLj
bb:# op	FY7?FX
bb:# order	<ICOHk
bb:# p	GB^F=P
bb:# paid	AB3KFj
bb:# parte	;_AMGN
bb:# payable	J<=GCa
bb:# payment	n9MNK9
bb:# per	K1SIAZ
bb:# periodo	WF<NKR
bb:# pm	P@NYZC
bb:# q	BMGOLd
bb:# r	>HSMLW
bb:# reach	@DUICd
bb:# receiv	-FIMJu
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	T@1DWS
bb:# sat	TH@N<X
bb:# scad	d<aNN5
bb:# scade	M;FNa8
bb:# scadenza	h+KLMC
bb:# scaduta	BGKONc
bb:# se	CaCH9V
bb:# shall	BCDIIe
bb:# should	?G<LU_
bb:# so	N_SF7D
bb:# st	WS9H]A
bb:# staat	>GZKF^
bb:# stand	QM9OE_
bb:# start	aJaNH<
bb:# tage	<GeK<@
bb:# tagen	OI9FE]
bb:# taken	29]NK^
bb:# te	aWFFA>
bb:# th	KT)HH_
bb:# that	-DHMFv
bb:# the	W;NKaF
bb:# this	<JAMHh
bb:# through	aH6J@J
bb:# till	:G;MGj
bb:# to	rD"BCH
bb:# tot	CM:Z_H
bb:# uhr	9EKD)m
bb:# uiterlijk	^;GF@J
bb:# until	@F2MBn
bb:# up	iL@KE:
bb:# uur	9Hd^X/
bb:# van	EKJOLe
bb:# vence	a<MMK@
bb:# vervallen	=FfKH@
bb:# vom	ALFNIl
bb:# voor	dQ?I<B
bb:# vóór	7FJLGk
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	HV;KAa
bb:# will	PSFF=U
bb:# wird	2ZREEL
bb:# with	QgMI:?
bb:# within	@MBMDd
bb:# wordt	r4HMI.
bb:# x	<DVKEW
bb:# y	UWKE>N
bb:# year	"=a>/U
bb:# your	ALhNM?
bb:# yr	65nI57
bb:# zahlbar	sFLNN,
bb:# {x}	cAXC/@
bb:# ¤	cT??3S
bb:# ª	Y6>HSQ
bb:# º	Z]/Da6
bb:# à	L@dC3F
bb:# è	FCJNKb
bb:# über	BFJMMc
bb:% #	@[1NKa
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
bb:. {x}	:DWI9Z
bb:. ¤	]a9IE?
bb:: #	YMQH8O
bb:: a	ZH;MHM
bb:: am	FKFJ;h
bb:: avant	UJ6FcB
bb:: between	HKGObD
bb:: bis	RJGA3b
bb:: biscuit	BGIMGf
bb:: bonifico	a9ALDH
bb:: dal	Z;MDd<
bb:: das	9Fj7Y<
bb:: de	LY9@EZ
bb:: del	V>WG7L
bb:: der	=?G@7g
bb:: desde	_H2JDT
bb:: die	XE^<V=
bb:: du	ACdJ7F
bb:: due	tC>NW'
bb:: el	1lCC:E
bb:: ferrero	T@FGFQ
bb:: from	?HaKDG
bb:: hand	TLKNa<
bb:: hasta	P@T[R=
bb:: il	<GaFm1
bb:: in	S?[H6M
bb:: invoice	4MMOJm
bb:: it	COgNH9
bb:: la	TaZG6;
bb:: last	7HPIEf
bb:: le	FiSIX2
bb:: mr	HMGN?c
bb:: no	FJ6?2l
bb:: on	9E<NHq
bb:: r	kGJOJ6
bb:: samstag	;E;@Bh
bb:: saturday	R?8IOY
bb:: su	HKdNJ@
bb:: the	K]@B.W
bb:: thursday	>LAKVR
bb:: tuesday	aIEMMA
bb:: vendredi	ALAaJL
bb:: votre	4?W]?Y
bb:: we	DUJG:_
bb:: you	kBZ<+6
bb:: your	cRdDH+
bb:: {x}	H@fFII
bb:: ¤	qE/F;A
bb:: à	MG4QdB
bb:; #	aGZM>8
bb:; el	8a6:4Y
bb:; the	[:_D4G
bb:; we	Q?8a<T
bb:; your	AJ=MaT
bb:a #	P@g?L>
bb:a .	ICOK?Y
bb:a c	b?@MFE
bb:a card	tC?<5>
bb:a check	lG77+N
bb:a cheque	jGBF2E
bb:a copy	;MVJi5
bb:a cuenta	9EOOOg
bb:a fine	VNCJ[?
bb:a head	fJ=JGF
bb:a m	:HaF:K
bb:a member	SL^H>E
bb:a más	[<6ZM@
bb:a new	G8]>4U
bb:a pagar	r9CCB5
bb:a partir	?ERG@a
bb:a partire	JHKFIa
bb:a payment	q=GKE4
bb:a rata	_YCI;?
bb:a su	7eWFAA
bb:a tu	C_7J_M
bb:a week	bDILHB
bb:a year	:_SYG;
bb:a {x}	_ECX:I
bb:a ¤	[9EJLR
bb:a été	B74CAx
bb:aan :	XKBJ6a
bb:aan de	V><GH^
bb:aan m	1GMNNo
bb:aanvullende verzeker	==S:BY
bb:ab :	3m^H>3
bb:ab am	aHNMN8
bb:ab dem	80-B;~
bb:ab {x}	Z?9HYX
bb:abbuchung :	Qa?GB7
bb:abc #	<EZJFN
bb:ablauf :	AHqME0
bb:ablauf des	[FHF?Q
bb:able to	UL]D9E
bb:abo bis	LOi7JF
bb:abo läuft	MNgGM;
bb:abonnement est	?@]:GZ
bb:abonnement se	FIQ@KX
bb:abono en	BADNIh
bb:about our	BL?GcC
bb:about the	5KDK]Y
bb:abre el	7DWIAV
bb:abrechnungszeitraum :	DL?MEi
bb:abrechnungszeitraum {x}	FMAKLc
bb:abrichthobelmaschine eur	bGLLK?
bb:abzug bis	aNLKKB
bb:acaba el	Q9s<1-
bb:accept it	SN;Ih8
bb:accept until	WI;Ed0
bb:acconto versato	@IMNMb
bb:account #	99KMMn
bb:account :	-98IXn
bb:account and	;iCMK?
bb:account are	6<JKaX
bb:account before	QHA]8W
bb:account by	TQRN"Y
bb:account ending	GQ?MLa
bb:account for	O=:I?e
bb:account no	?NJUL_
bb:account number	cKJOH?
bb:account on	YX.N@K
bb:account to	bA>IDG
bb:account up	cM@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:addebitata il	BQ@MD[
bb:addebito il	BkFNN5
bb:addebito in	@QFLJV
bb:added to	EX?NIX
bb:advance charge	DKNNNa
bb:af op	0Xk;.>
bb:after the	KD?HYV
bb:again by	=HBLTb
bb:again from	IMHM?g
bb:again on	YEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM@KLh
bb:agreement is	ELHJHa
bb:agreement sign	@K>KGd
bb:agreement you	5LYLFW
bb:ahead of	]IAM@K
bb:aid certificate	KN@O[V
bb:al cobro	7hKLJ;
bb:al più	J<9[YI
bb:al {x}	<D4=:w
bb:alla maestra	RK>C]9
bb:alle #	=M8K9o
bb:alle ore	LMnLJ3
bb:allow until	9K:LFk
bb:als u	ML[a92
bb:also bis	VJcQ:2
bb:am :	B;kI(F
bb:am mittwoch	>G?DJc
bb:am samstag	aKGKc2
bb:am {x}	cI/?[I
bb:amount due	V9DIAS
bb:amount on	dGHMM>
bb:amount will	9aMOKa
bb:an der	EJIKCc
bb:an dies	>JFEZQ
bb:an end	;JZICN
bb:ancora fino	<J]?TD
bb:and #	8E7MAr
bb:and a	7H6HNk
bb:and come	[GbL?D
bb:and content	DJ7LIm
bb:and ending	BNjNM7
bb:and ends	HMaNKB
bb:and is	p<OJa)
bb:and it	[JDH5X
bb:and let	6OKKkA
bb:and no	hLX?>0
bb:and on	eCQKF;
bb:and pay	dC<K=E
bb:and reopen	DMENDj
bb:and return	AMY@MS
bb:and runs	KMnMJ3
bb:and send	AK=Js-
bb:and should	MJ:K7h
bb:and the	Z4aA]7
bb:and then	dKJOMF
bb:and two	8H7JTf
bb:and we'll	S99MaL
bb:and will	);Y>9f
bb:and you	ULQH8O
bb:and ¤	aWTKJ6
bb:annual meet	:JFK&y
bb:annulée le	DLCEId
bb:another #	>ITG9a
bb:another year	AL8^C[
bb:ante de	WZNe:-
bb:ante del	^"FQf3
bb:any branch	]I9JX@
bb:any day	RI7I3g
bb:any time	YG7^GM
bb:anyone who	MMGL?^
bb:anzahlung #	NMKI?Y
bb:appear on	;LGL;k
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL?NGh
bb:apply to	;M@MCl
bb:appointment :	??BMUW
bb:appointment is	MNGOg7
bb:appointment on	JN@NRW
bb:apr jun	mGFID4
bb:aprè le	::lP29
bb:are #	gMFNH@
bb:are back	BNLOGc
bb:are clos	;M=LHn
bb:are due	ZB4JaB
bb:are in	=LKL2k
bb:are on	1LRI]J
bb:are open	?M?KaG
bb:are those	HJ@MH^
bb:are to	?L?JU]
bb:are up	PLmNF.
bb:arriv by	TJ@CGV
bb:arriv on	3G<MJu
bb:arrive by	ND(<N_
bb:arrive à	=AbFDF
bb:arrêté au	FJ:JDk
bb:art .	=DTC_H
bb:as a	EHsHY+
bb:as at	8C4KEx
bb:as follow	-fFNKM
bb:as from	<<]JJK
bb:as of	,>>JH~
bb:as on	BI8NGm
bb:as you	RH[C:K
bb:ask for	NF9DaM
bb:ask us	BOKLaA
bb:asked for	R@4E5]
bb:asked you	:MKNKh
bb:asking for	DMJHBa
bb:at #	TAkCU4
bb:at :	HMHOCc
bb:at any	bE0Ca8
bb:at least	>GWELX
bb:at mine	?MGLf@
bb:at noon	^IUH5D
bb:at our	4KZFQ[
bb:at the	jQD<V8
bb:at your	N>FFF_
bb:attendiamo il	g@IJK8
bb:au plus	T?ETVG
bb:au secrétariat	WI@E[?
bb:auction on	>MGODg
bb:auf dem	U;3F;_
bb:auf den	=BgS6?
bb:auf ihr	1C<CIo
bb:aura lieu	BaAIPG
bb:aus :	8CBJLl
bb:aus den	MJ6JJk
bb:ausgeführt am	>GFNKg
bb:australia day	CMEK?h
bb:auszug aus	ML=KKd
bb:autolettura :	=H7Jh@
bb:automatically on	Z9O:IQ
bb:autopay schedul	7m@GF7
bb:autumn term	VK_LI@
bb:avant le	W-GV^;
bb:avec le	eHaH8F
bb:avez jusqu'au	]G2F_(
bb:avis de	B>KLKf
bb:avise ante	=L@Jd>
bb:aviso de	A?7W>a
bb:avviso del	EKFKKe
bb:away from	A@AMGl
bb:away on	R?bIE@
bb:b #	J@ZFf1
bb:b .	MGdJ@?
bb:b f	9DDMIj
bb:baby is	7HCM3o
bb:back at	5IcEVA
bb:back by	<D(LaZ
bb:back for	NKaJ8H
bb:back from	Mf<KT:
bb:back in	ZHPGa:
bb:back on	b8QCJC
bb:back the	DL6CeH
bb:back to	:B@=bW
bb:back with	VK9L[E
bb:baja hasta	HM=X>W
bb:balance #	H8XJEU
bb:balance as	AEFOOe
bb:balance at	>KHMKe
bb:balance by	b<KMJM
bb:balance due	b4AJ;D
bb:balance is	EaLONA
bb:balance on	(VAMJe
bb:balance ¤	e=JNLB
bb:banco el	Ta:D9C
bb:bank account	6aOKQQ
bb:bank as	;fNON<
bb:bank holiday	]B=LEL
bb:bank on	bX7JB;
bb:bank will	t7;MJ/
bb:bar erhalten	=LLNKe
bb:basta una	C?ZY@B
bb:be able	UL]D9E
bb:be added	DV<MD^
bb:be at	@EPK[R
bb:be back	JF,GSc
bb:be bill	nK=NN/
bb:be cancell	;IeIM@
bb:be charg	Xt"FE1
bb:be clear	mLCJC3
bb:be clos	5ECKEi
bb:be collect	-R;J6e
bb:be credit	Q=;LD^
bb:be debit	[Y;LG?
bb:be draft	9ZMOOW
bb:be finish	9KDM=f
bb:be given	fNHMD;
bb:be grateful	gMKLE9
bb:be hand	;F;EgU
bb:be held	:KHN]L
bb:be here	^LAM=R
bb:be in	R5LO9]
bb:be left	]G5MBX
bb:be lodg	]B4Gc1
bb:be made	SD?CNT
bb:be mail	9J:B=r
bb:be off	5DTD7f
bb:be on	909ElK
bb:be out	5FaHHS
bb:be paid	lE"I>K
bb:be post	DL>NEg
bb:be put	O?aGa@
bb:be ready	@F=N]O
bb:be receiv	dJ;AO>
bb:be releas	AFFOId
bb:be renew	UAY>?K
bb:be replac	@NaJ<Q
bb:be return	:LEJaP
bb:be seen	XMFL>[
bb:be settl	fK4H7G
bb:be shut	@L;NJl
bb:be spent	4JkJ8?
bb:be taken	Jm+DZA
bb:be test	LN@NHc
bb:be there	WIEJ=X
bb:be used	1EgC2J
bb:be with	JB"ZLa
bb:because you	?F8MCn
bb:bedingungen stand	LK;HKf
bb:bedrag staat	B;LLKd
bb:bedrag van	a1KNLK
bb:bedrag voor	YWHLJ=
bb:been on	KN<NHg
bb:been paid	JNYJ_:
bb:been receiv	jOKaB/
bb:before i	eLLLI:
bb:before it	7LFa>e
bb:before midnight	?JNKDa
bb:before the	oDBW"B
bb:before we	]E=aM?
bb:before you	rH/I6:
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	:EX>4S
bb:began on	AH5JCq
bb:begin :	GJEK=d
bb:begin on	4DIHhC
bb:beginn {x}	GNbNH>
bb:begint op	EAAH2p
bb:begleichen sie	mJGB;9
bb:bei uns	aBaOK.
bb:bei zahlung	iNGFC7
bb:beitrag #	;PGLJd
bb:beitrag für	I@FMIa
bb:beitrag von	]>JMJL
bb:beitragsrechnung zur	DJLLHd
bb:bescheid vom	IJGKHa
bb:bestellen sie	<G=:^R
bb:betaal uiterlijk	hLMFB:
bb:betaald op	OD;KJZ
bb:betaalt u	ZWIJ;J
bb:betalen op	gAIIK<
bb:betalen voor	CBHHBb
bb:betalen vóór	[FAC4L
bb:betrag am	;]GLJO
bb:betrag nicht	dFHBEB
bb:betrag von	6gMMNN
bb:betrag wird	0YJMLO
bb:betriebskostenabrechnung {x}	ILENJc
bb:between {x}	<GKKXU
bb:bezahlt am	:IINNi
bb:bij de	ROZ7a8
bb:bij ons	TLNQ5a
bb:bill :	SW?MFL
bb:bill by	_LDI8I
bb:bill date	>@XGCa
bb:bill for	LNBMKb
bb:bill no	@MMNNe
bb:bill period	1DFHHj
bb:bill to	mK<KF5
bb:bis #	1F.?1|
bb:bis :	Y/_[#A
bb:bis einschließlich	RIF_O9
bb:bis freitag	_LDa7A
bb:bis zum	R?ISWK
bb:bis {x}	D?(a4l
bb:bitte begleichen	aNMMGH
bb:bitte bis	TANVX'
bb:bitte zahlen	pMLG=5
bb:bitte zum	gLKKB;
bb:bitte überweisen	pLHF=6
bb:bitten um	RIC?_8
bb:bloccato fino	>F7F>p
bb:blood test	GM?Lc=
bb:board meet	IMKN6j
bb:boiler man	>N?NSU
bb:bon #	?G8NCp
bb:bond matur	?H_I>G
bb:bonifico entro	OKID?W
bb:book #	FMBO?n
bb:book :	CL<N9l
bb:book before	1L@J4r
bb:book by	#If@6a
bb:book for	MC.JaN
bb:book on	pI5L65
bb:bought on	DFDOOc
bb:bourse en	6GJKIj
bb:box #	1=a?:T
bb:breakdown cover	9GLLLa
bb:brest le	KKCMGb
bb:bring a	IJBG;e
bb:bring it	UH@JKT
bb:bring this	FL:JDi
bb:brought forward	AFKLEe
bb:buchen den	aLMNN=
bb:buchen ihn	9cNMNC
bb:buchen wir	XaAFF(
bb:bus pass	CLhMJ9
bb:busines on	^FRH@D
bb:but only	BMcHV?
bb:by #	GA[]a5
bb:by :	]<HR8R
bb:by bank	@JDLDe
bb:by card	;=CKIk
bb:by close	^I5GEO
bb:by direct	.aEI;Q
bb:by fri	YK@WO>
bb:by itself	5b6KFT
bb:by our	cM>I@F
bb:by paying	rKEF>/
bb:by sat	pMIH:1
bb:by the	W8VO=N
bb:by us	7@XD9c
bb:by you	zC3E.1
bb:by your	0DHNFr
bb:by {x}	RD"O?e
bb:c #	TFbD1B
bb:c c	@^JNLI
bb:cad account	DIKMNa
bb:caduca :	@GgLG<
bb:caduca el	68fD6G
bb:calendar year	_KCL>G
bb:calendario de	UbFJH6
bb:calendrier des	=HFKBi
bb:call for	cZ]C=7
bb:call on	RB4DT]
bb:call us	JFTUa.
bb:came on	BMHOKb
bb:can ask	;N@GaN
bb:can be	>=Z:=a
bb:can do	1I8@Nc
bb:can hold	gG6C3R
bb:can still	>IWIMO
bb:can you	XLZ;S,
bb:can't be	7HuL:-
bb:cancel by	:G7da0
bb:cancel your	?HFGK_
bb:cancell on	9GFALh
bb:cancellation until	DG;3[Q
bb:car park	CH@K5m
bb:card #	YE.KJ_
bb:card again	e59KIQ
bb:card and	;KBLaQ
bb:card by	X+"U;a
bb:card in	07HHaa
bb:card on	fJ+@EK
bb:card payment	Ga@KHD
bb:card valid	KJjMK8
bb:card you	9DQK]M
bb:cargo a	;V=BHV
bb:cargo en	QaHKK4
bb:carri on	YAE@5Y
bb:carta il	Eg9GHA
bb:carte de	BCdI<T
bb:carte le	9h=FGD
bb:cash or	nJJLG4
bb:ce lo	ZAKJV<
bb:ce montant	ZVG@=G
bb:cease on	ACaLEC
bb:cease to	<ItL>+
bb:cerrada el	KKKNGa
bb:cerrado el	JICLBb
bb:certificat médical	CK>IaR
bb:certificate is	GM]K:H
bb:cesserà il	@BUE<T
bb:cette somme	aQ??:L
bb:chang on	YIYLD@
bb:change on	>JFL;l
bb:change your	6EaBc/
bb:charg credit	bHJIED
bb:charg for	;JGLLg
bb:charg from	?AFKMk
bb:charg on	Rf8BF6
bb:charg to	Ea2HJM
bb:charg {x}	=FTIKV
bb:charge :	]I7E?S
bb:charge for	aC9JAN
bb:charge of	8::CBq
bb:charge {x}	7@>LKp
bb:charge ¤	KaGGKF
bb:che il	EF=L?i
bb:che la	A@5Jm8
bb:check account	7WHOMX
bb:check by	rK>@9,
bb:check date	4H>N:v
bb:check in	TG2LaB
bb:check on	cF9MFE
bb:check out	-?LKWZ
bb:check up	8I9LPg
bb:check will	8HBE@k
bb:chez vous	<?F<WY
bb:chf #	]4?<?S
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKFc
bb:choose by	BJ@GaI
bb:chèque n	:JOPOh
bb:chèque à	iMHD=>
bb:cierra el	Q8d@8E
bb:cierra por	AF9H:q
bb:claim of	EFIOKa
bb:clas :	7F2IYT
bb:class begin	LNLNEa
bb:class start	BMFNIe
bb:classe de	BJBOMe
bb:clear by	{J<E5,
bb:clear it	TOCMX<
bb:clear on	:JFNFl
bb:clos :	6E=N;p
bb:clos balance	ADFLJg
bb:clos date	gDWE<9
bb:clos for	JI-G.v
bb:clos from	=N=MGt
bb:clos on	/8rDGC
bb:clos to	XM+K;g
bb:clos {x}	AM/L=y
bb:close of	]EXB7D
bb:close on	;EYXa<
bb:coach leav	=JFK[Q
bb:cobro en	8jJMJ8
bb:collect :	==CL4s
bb:collect by	@MDK_K
bb:collect from	C6>LBk
bb:collect it	GAGMaV
bb:collect on	Bl>K9B
bb:collect the	aa?JV9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	JeBLLB
bb:come and	3ITKBf
bb:come back	VIOL7R
bb:come by	aH>=.[
bb:come down	ZJ6LER
bb:come in	aG9[5G
bb:come off	Hao?75
bb:come on	"8,E]^
bb:come out	UP5J<S
bb:come to	ADaFQF
bb:coming up	i@YK=9
bb:commande du	JFFMHi
bb:commenc on	:IPLDW
bb:commenc {x}	DMjNN6
bb:commence on	;L8HIo
bb:como muy	N;Q[9I
bb:compra :	HJAOGh
bb:compte :	7eGLBD
bb:compte de	a;@G<M
bb:compte le	YM@CBP
bb:compter du	58EF:w
bb:con #	XX4X@T
bb:con efecto	CC6GGl
bb:con fecha	8D4^6j
bb:con la	J@TR-i
bb:con scadenza	?JRMJZ
bb:con tarjeta	W><F@a
bb:con valuta	;RFML]
bb:concepto importe	CKLMLa
bb:concert is	=LIMVS
bb:conclud on	>JmKC7
bb:conclude il	GGhJD8
bb:concluye el	E>fHA>
bb:condition général	IFCLDg
bb:condomino :	T@FGFQ
bb:confirm that	=MBLDf
bb:confirm your	;L<NHe
bb:conseil de	KOLN7h
bb:constaté le	@NKNBf
bb:conto al	JHHLKb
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
bb:cosa importo	ZdIFG/
bb:could start	?JMOFd
bb:could you	lL=B=?
bb:council on	EL@OLa
bb:coupure d'eau	HMJL<d
bb:coupée le	IJHNFd
bb:cour :	>H]K[E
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
bb:cover will	>LUIIQ
bb:cover you	CMAIEb
bb:cover {x}	?HELJ_
bb:credit card	VG:IJW
bb:credit on	8FANJm
bb:credit to	WC9K9[
bb:crown court	DN:NaL
bb:cs #	CMHMJc
bb:cuenta :	OaHKJ4
bb:cuenta ante	O?KJ?a
bb:cuenta de	>qDFA<
bb:cuenta del	l@EK@6
bb:cumple el	KHjGL7
bb:cuota #	iB?JE=
bb:current account	H=JMKa
bb:current month	AHFMMe
bb:curso :	EHPI>Z
bb:cut off	oG=H?6
bb:d #	;A_HHJ
bb:d .	;KNNIa
bb:d d	<MJOMg
bb:d o	DM5LJm
bb:d'effet :	JKANIf
bb:d'ici au	f3MON:
bb:d'ici le	X60ZUE
bb:da lei	B88DaW
bb:da pagare	kHJGE;
bb:da versare	TE=EAU
bb:da {x}	>F:F5q
bb:dagteken :	CJDMFj
bb:dal {x}	P=]9UE
bb:dalle ore	CFFGIb
bb:dan moet	=L>Z-Y
bb:dan op	IIaYE;
bb:dan uiterlijk	:L8W[6
bb:dan vóór	CL:ZW?
bb:dance school	HKCLGe
bb:dankend erhalten	F@IML]
bb:dann zu	DHLKLa
bb:dans votre	89@]<g
bb:das geld	dV.*TB
bb:das jahr	b<BCIH
bb:das nicht	BHS_K=
bb:dat het	aDD=BK
bb:dat kan	S@QVLB
bb:dat op	aA9Z@C
bb:dat uiterlijk	4KAaBQ
bb:data :	W48HSQ
bb:data de	GCGNKg
bb:data di	)OaE>[
bb:date amount	W4IIHN
bb:date and	JNKOBd
bb:date by	lN<LE6
bb:date d'envoi	HMHNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	WaPID<
bb:date de	*X[JAa
bb:date des	FGDLHg
bb:date description	R=HHFV
bb:date detail	?HIMKh
bb:date du	R[LA9K
bb:date due	^;5DRB
bb:date for	q@SHa"
bb:date gros	6JMNMk
bb:date is	0BLa5Z
bb:date issu	KMGNMa
bb:date item	>JLMId
bb:date limite	Y8XU=B
bb:date of	:ETHHb
bb:date on	RDZG=J
bb:date s	7H^JBK
bb:date transaction	?HMMHe
bb:date tuition	aKONLB
bb:date valeur	BDKLJd
bb:date with	lJDME5
bb:date without	bNGMFB
bb:date {x}	g;ZH>9
bb:dated :	<JCLBo
bb:dated as	KMCMMd
bb:datum :	;Q4I&~
bb:datum bedrag	0?ONNp
bb:datum der	>L@J@m
bb:datum splatnosti	eEAE;@
bb:daté du	=JONMe
bb:day :	"CK?%r
bb:day before	_a9E:J
bb:day for	a>M>^9
bb:day is	NFaCNE
bb:day of	/<Y:/[
bb:day on	/MR_UF
bb:day to	TA/]l"
bb:day with	:JXG5[
bb:days :	f@1L=J
bb:days after	BJAB<f
bb:days ahead	cJELAF
bb:days and	9H^NWH
bb:days before	BaRV:M
bb:days of	AFJG3g
bb:days so	aM8L>O
bb:days that	GKaCRG
bb:dd :	TFEM?a
bb:de #	V9^<-T
bb:de :	c;HKIC
bb:de app	CMBa8_
bb:de baja	5Da]0A
bb:de cargo	XNQF>I
bb:de compra	IJENJd
bb:de compte	HFHLCb
bb:de eerste	RcD@FC
bb:de emisión	>HELDn
bb:de facturación	BL<G]S
bb:de février	O]VL:?
bb:de garantie	D^gKJ0
bb:de ingreso	JFGJd>
bb:de invierno	AN9I;k
bb:de la	R:B>>i
bb:de laatste	DSdC=D
bb:de location	FLkML7
bb:de nacht	LJGMCf
bb:de nota	>]HL?N
bb:de nous	aHTZ<7
bb:de pago	]=:C?P
bb:de paiement	eX@C@;
bb:de periode	COBNKd
bb:de premie	ZW=CBK
bb:de printemp	EHADAk
bb:de que	[E7a6Q
bb:de règlement	DGHFJa
bb:de su	9lBR4E
bb:de tu	;_aKB@
bb:de validité	CJfIH=
bb:de vencimiento	R4ZJ@M
bb:de verser	eHBIF=
bb:de votre	PoG]U"
bb:de week	GJEL<d
bb:de ¤	gEUC4A
bb:deadline :	UA;La4
bb:deal on	=K?NLe
bb:dear mr	rAIHB/
bb:debe llegarno	MEX@V:
bb:debit :	5[IK@S
bb:debit credit	DGLMIa
bb:debit on	XX9H:E
bb:debit order	Lj<LE3
bb:debit your	^]MMN4
bb:decorrenza :	LK?NEi
bb:deduct from	XjFNH2
bb:deduction date	oDGLE1
bb:deel #	Oi;I<4
bb:del #	PCH<f?
bb:del periodo	>KdIGB
bb:del {x}	K:eGEF
bb:delinquent after	k>2HE?
bb:delinquent if	hMJLK6
bb:deliver by	<LEKaG
bb:deliver on	GNIOf<
bb:delivery on	EM@L@e
bb:den betrag	^^EA9=
bb:den ferien	@I?K?h
bb:den vertrag	;G;SZa
bb:deposit by	HF?G]N
bb:deposit date	6FENIn
bb:deposit of	_GAL9K
bb:deposit on	5^BOHS
bb:deposit paid	=NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	b@LL?C
bb:depui le	,A1E6~
bb:der am	;IEMHi
bb:der beitrag	pCFLG3
bb:der betrag	[Z?AAD
bb:der vertrag	GD_:AN
bb:dernier délai	DK>a=R
bb:dernier jour	LCJV1W
bb:derrama #	ca6LF/
bb:derrama para	bIMJJ>
bb:derzeit bis	MOkHK5
bb:des prochain	BA?L?n
bb:des {x}	BLINGf
bb:description charg	S>IHET
bb:description charge	BILONe
bb:desde el	JNJM9_
bb:desde las	KM(MH|
bb:detail amount	CKNNMa
bb:detail out	CJIMJe
bb:di #	BU@84j
bb:di emissione	DBAMHf
bb:di gennaio	8XCJB[
bb:di pagamento	dBFKHB
bb:di scadenza	.biKL2
bb:di sosta	MNLN>d
bb:di via	JGXL>Y
bb:di ¤	LE?K;g
bb:die #	a_V=7=
bb:die erste	NY:G8[
bb:die karte	DKbH?F
bb:die miete	]HQG@F
bb:die neue	>[@H>[
bb:die nächste	;V]LX>
bb:die rechnung	eIFFD>
bb:die zeit	FLdLJ@
bb:die übrigen	FLFKaC
bb:dies angebot	>JFEZQ
bb:dies on	UCiI:8
bb:direct debit	"c4@K^
bb:dis le	<LTf7:
bb:disappear on	:@]I]>
bb:disdetta del	MMZ9HX
bb:disdetta entro	ELAd?C
bb:disregard the	@NKOJb
bb:divieto di	MNLN>d
bb:do it	:K9R_P
bb:do not	6K;dHY
bb:do so	bK[HU)
bb:dob :	<I:K@q
bb:dob {x}	ILKNMa
bb:doc no	?MKNMd
bb:documento di	IHFNCb
bb:doen we	1XDE[I
bb:doit nous	]G:Z8L
bb:doit être	MI4R]M
bb:done by	AM4EbS
bb:done on	2EfJ<F
bb:door by	^L<K:Q
bb:door on	EG@MJg
bb:door open	DOKOJc
bb:down for	aGFGW=
bb:down on	4DZKG]
bb:draft on	9[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drei monaten	KMaGMF
bb:drie termijnen	cCJKI@
bb:drop in	PLHL.m
bb:drop it	bI5EU=
bb:drop off	Q>bB8K
bb:dt .	a>8J=P
bb:du #	O;6I_K
bb:du lundi	GIAH<l
bb:du {x}	EC^G9V
bb:due :	S?e:_)
bb:due after	gH<MLG
bb:due amount	r@MML1
bb:due around	=J:L8k
bb:due back	8C8Hk<
bb:due before	GIbG,P
bb:due by	JVaCCN
bb:due date	l;8FGA
bb:due dt	a?CH8F
bb:due for	?8c>=O
bb:due in	999ELl
bb:due on	a2#GTV
bb:due to	";YCBr
bb:due {x}	179HZl
bb:due ¤	gLMON;
bb:dura hasta	AMa@<M
bb:durata :	FKUG;R
bb:dès le	:>VC;_
bb:débit crédit	FDKKHd
bb:débité le	>eHML?
bb:début de	GW:MAb
bb:délivrée le	IGCMGa
bb:déposé le	:]?F]B
bb:dépôt :	E<=LGm
bb:día :	1<O=ZN
bb:día de	^9V@/O
bb:día para	VG@eJ2
bb:dû le	U6GL@S
bb:e #	jC>G/I
bb:e .	T^XGB;
bb:e f	MIVL@P
bb:e il	HF<L?g
bb:e la	=79IXb
bb:e mail	8CSRTX
bb:e termina	JNcLJB
bb:e va	NMCIc<
bb:each month	4g=IHQ
bb:each on	c7MOMB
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
bb:ein :	9bLMZ@
bb:einde van	BGn>I6
bb:eindigt op	R=^C@D
bb:eine monat	dJFKK@
bb:einer frist	AJl5H;
bb:eingang ihrer	IMLIKb
bb:einlösbar bis	7B_=PI
bb:einzahlung bis	cMMLJ>
bb:el #	j<@KE@
bb:el ascensor	bHIJHB
bb:el banco	>g@IE?
bb:el contrato	8Ba;7K
bb:el día	RSYW5C
bb:el importe	UaHD=J
bb:el ingreso	qJJL55
bb:el mart	TF7BSY
bb:el pasado	AB=MIj
bb:el primer	>a=GER
bb:el próximo	@cWVM2
bb:el recibo	IaAD9P
bb:el seguro	7ESJHa
bb:el taller	OJAI;a
bb:el viern	aF7^W.
bb:el {x}	PZI7aD
bb:elle sera	IbELIA
bb:email of	HNCNNb
bb:emessa il	GFHMGc
bb:emesso il	@CCLAe
bb:emisión :	AH:LCr
bb:empieza el	@D>I^N
bb:en #	-DK>Rn
bb:en congé	AK2?;l
bb:en cour	=Ah;7G
bb:en cuenta	L]:G^=
bb:en curso	EGcICB
bb:en dat	8ARCFa
bb:en de	MDAF>c
bb:en dos	aYCH6E
bb:en eindigt	MLpNK0
bb:en el	P;GOXM
bb:en is	IIFNAc
bb:en la	PQ"]d?
bb:en ligne	[@=D_>
bb:en met	PE_VG@
bb:en op	=AZI[C
bb:en recepción	CC6Xc>
bb:en service	MNDMFc
bb:en su	VK<ALV
bb:en troi	Z6FHGO
bb:en tu	Wf;D=6
bb:en vigor	5@WE2^
bb:en vigueur	?HRJ>_
bb:encaissé le	7HLONj
bb:end :	4K?GJf
bb:end date	:FeCF@
bb:end of	g=]V;0
bb:end {x}	?M=JMe
bb:ende :	9F.J<s
bb:ended on	:F.FBt
bb:endet am	0;U^8H
bb:endet mit	CCZF].
bb:ends :	B<VC<O
bb:ends at	>MaK@I
bb:ends on	'BhQ1G
bb:entgelt für	HIEHJd
bb:entitl to	8K8LHn
bb:entre el	Z7:K<_
bb:entre le	879FU^
bb:entreguen #	lMMJE6
bb:entro :	?IeLL3
bb:entro il	](:Sc@
bb:entro {x}	ZW+UDR
bb:envelope by	eLIKN8
bb:er ist	VD@F@]
bb:er op	eB?A?G
bb:erlischt am	:Ala<,
bb:erstmal am	Eh@LL9
bb:es am	SC<I8h
bb:es el	^EFO]<
bb:escrito hasta	IK<RUP
bb:est en	=JFD;g
bb:est fermé	KNDNJa
bb:est garanti	GI@K>f
bb:est valable	DMyI?)
bb:est à	V;C=o-
bb:estará en	><8KBr
bb:estimat delivery	BGCK9i
bb:estratto conto	FDDKHi
bb:et le	Z[LDV;
bb:eur #	aCHJCH
bb:eur bis	OGAG@Y
bb:eur fällig	a@HOJL
bb:euro è	d>CLFF
bb:exam :	GMFNaA
bb:exigible le	oO:F>2
bb:exp .	=AHGD^
bb:expect it	BMEH=c
bb:expect the	OLCH>Y
bb:expect to	,I7F0y
bb:expir :	UBbD;>
bb:expir at	:NcNNE
bb:expir on	,AcF>L
bb:expiration :	;CpJ@1
bb:expiration date	6AMFBZ
bb:expiration le	MKaNJA
bb:expire le	;=^E.L
bb:expire on	0DBJfP
bb:expiry :	@HOHBW
bb:expiry date	,@lE@B
bb:expiry of	GLnMM1
bb:f #	OB@LCY
bb:f .	KG_JZ=
bb:factura #	1?GLHr
bb:factura del	>GDFaG
bb:facturación :	EN>NKe
bb:facture #	7EHLHq
bb:facture du	E?KMJl
bb:facture n	DFHOMh
bb:factuur #	J=BKId
bb:factuur van	Y9EIFP
bb:faire parvenir	]DG>W6
bb:fait le	BG[K=Q
bb:fait à	DA0G4t
bb:fall due	k@IC2=
bb:fall on	^?+F=L
bb:fase #	DK@NFk
bb:fattura #	?@FLHv
bb:fattura del	>DaKDM
bb:fattura n	IHKONc
bb:fecha :	&R8E5y
bb:fecha concepto	EELLLd
bb:fecha de	AKQ<MZ
bb:fecha del	DMAHBk
bb:fecha límite	a=TY:<
bb:fecha tope	f74X6A
bb:fee for	?MBMGe
bb:fee letter	AMNONb
bb:fee period	=HELMg
bb:fees for	cKEML@
bb:fell due	@F<K@g
bb:ferme du	MNAOMb
bb:fermé du	LL:MIj
bb:fermé le	JKDKEe
bb:fermée le	GHHMCc
bb:ferrero marco	T@FGFQ
bb:fibre #	BJPMIa
bb:file :	<AIMLa
bb:fill in	BNHMd>
bb:fin de	M5v:91
bb:fin du	]@VFDG
bb:fin le	I@Q4<W
bb:final balance	Y^GNJ4
bb:final bill	4KKLHl
bb:final date	uGAME-
bb:final day	HFWI9R
bb:final instalment	KC@MKa
bb:finaliza el	CHmGH4
bb:fine if	mMILG5
bb:fine of	iJCL?=
bb:finisce il	@8iE<>
bb:finish by	5G'G2z
bb:finish on	>=uB>7
bb:finit le	EDlAA5
bb:fino a	QFNa.M
bb:fino al	P5SRML
bb:first aid	:DZK:P
bb:first day	E>%FNi
bb:first half	P<LMEV
bb:first instalment	R]NNN8
bb:first lesson	?<>FkC
bb:first of	hMALHD
bb:first on	Ja7J>N
bb:first one	e[@M==
bb:first payment	Q*?JCa
bb:first quarter	T=HLKR
bb:first time	NZ<KIO
bb:fissata per	?BFCeG
bb:fixed for	AL2MaV
bb:fixed rate	8DeMKG
bb:fixed until	@LRKGU
bb:flat #	NHQK;W
bb:flat on	5K?KeE
bb:flight from	KNFOMa
bb:fois .	K9MMNZ
bb:fois le	?gUJB9
bb:follow :	T]CK@I
bb:follow by	9F?I9k
bb:for #	?6WYHW
bb:for :	*?THgI
bb:for a	7aKOYO
bb:for all	;^[Ka5
bb:for another	:LZI:S
bb:for anyone	>NEM=f
bb:for by	KM9J:b
bb:for free	<FgLW4
bb:for good	bEMJBA
bb:for it	eY&>%M
bb:for jury	MOEOaA
bb:for new	?B4LGo
bb:for one	;KOLHW
bb:for our	;L]L>V
bb:for payment	b>@J?D
bb:for renewal	>?a>CN
bb:for service	6LiM:;
bb:for the	^K6DE[
bb:for three	EObLGB
bb:for two	8ETYCP
bb:for which	]LZ]H4
bb:for year	3L:KLr
bb:for you	M=]Fn0
bb:for your	b7VEDE
bb:for {x}	WC.JQT
bb:for ¤	M>7P7a
bb:force since	LN?OMb
bb:force until	EKPI@W
bb:form #	UK@I4T
bb:form back	BNKZa1
bb:form by	XF<SKM
bb:form of	CGFNDh
bb:form to	?NKGRT
bb:forward to	RMFJaA
bb:four week	UGK@TM
bb:fr #	FGJNIb
bb:fr .	Xa8K7@
bb:frai de	7JLNGk
bb:free cancellation	DG:2ZV
bb:free entry	6ERJ?Z
bb:free for	@K3N5v
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ7A@a
bb:frist von	AJl5H;
bb:from #	'@7Ga[
bb:from :	FM9NJl
bb:from monday	<JAKJg
bb:from sunday	>JLLIh
bb:from the	>NK@kE
bb:from us	NFM90a
bb:from you	s2MZT"
bb:from your	hb@@51
bb:from {x}	DDoE@?
bb:from ¤	CKMOMc
bb:full amount	oLFKH2
bb:full by	_J?IAM
bb:fund by	TMAF7Z
bb:further to	<D;KGn
bb:fv #	<FaKGJ
bb:fällig :	QCaHV,
bb:fällig am	s5OCN1
bb:fällig betrag	%zMNN8
bb:fällig gewesen	7;@LFl
bb:fällig werden	Q]7G83
bb:fällig zum	H<CKI^
bb:fälligkeit :	cJaJ=/
bb:fälligkeit betrag	x"JKG7
bb:fälligkeit der	T;8Fa5
bb:fälligkeit grundsteuer	f>KJI<
bb:fälligkeit {x}	eHKOK<
bb:fälligkeiten :	hFKMI;
bb:fälligkeitstag :	S??H@U
bb:février :	Ua:N;C
bb:für #	S>R][=
bb:für das	SJPa;?
bb:für den	#XNGPa
bb:für die	6@RH1m
bb:für ihre	]M]HG>
bb:g #	;E]KIN
bb:gaat in	H96EDo
bb:gaat op	:e4GCP
bb:galette des	HILN4m
bb:gas used	KO<ONf
bb:gate on	BLANFg
bb:gave on	INEKDg
bb:geb .	@DDJCq
bb:geben sie	GITYQ8
bb:geboren am	KNJMJa
bb:gebrauchte abrichthobelmaschine	bGLLK?
bb:geht am	;=dEJM
bb:geht bis	HHXa0B
bb:gekauft am	AF<L?j
bb:geld bis	ILIEaI
bb:geld ist	6GEJFk
bb:geld nicht	VF:@Fa
bb:geldig t	DKJ?>Z
bb:geldig tot	@FZD=P
bb:geldt tot	5GJ?YR
bb:geliefert am	CIHNMd
bb:general meet	>LEMTV
bb:gesendet :	GG>G=j
bb:gesloten op	GHAK;m
bb:get it	OK6?YV
bb:get the	aJ^L8A
bb:get your	FJ9CgE
bb:get ¤	jNNME8
bb:gibt es	9G9DOe
bb:gift card	3@;JBq
bb:gift of	@ZTOMI
bb:gilt bis	8Ia65U
bb:gilt noch	JNkKH5
bb:give us	=MB[^8
bb:give you	hJMA7G
bb:go back	0J;M=v
bb:go on	O^JE7K
bb:go out	EWNL>W
bb:go to	N=4@Jd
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
bb:good till	@MBMGd
bb:good to	9GPK>Z
bb:good until	)FTEQQ
bb:good up	AHaMGF
bb:got it	TK<D9[
bb:got your	1HGNHp
bb:graag uiterlijk	dMJGAB
bb:graag voor	aGGIL;
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHDNH@
bb:guarantee on	DKkMK7
bb:gültig ab	KI2KHp
bb:gültig bis	@Ia?8I
bb:h #	XGWJ4L
bb:h del	ANaMHC
bb:haben bis	[L=>>Z
bb:haben sie	8E?J@m
bb:haben wir	[<V<PK
bb:haben zu	_JMNI@
bb:had your	[I<IBQ
bb:half on	aaFNE=
bb:half price	7K<K;k
bb:half term	SJ4F3c
bb:half year	]DPG?G
bb:half yearly	:AILGo
bb:half ¤	ZYJLG=
bb:hall on	7LDNXY
bb:hand by	MKXaR5
bb:hand in	CJZBm/
bb:hand it	AJ=I9l
bb:hand on	^MAL>M
bb:hand out	RG6DCa
bb:hand over	TG=J?]
bb:hanno tempo	3L:G:m
bb:has been	aF=TSL
bb:has not	PLAD4[
bb:has to	]BQS?H
bb:has until	)L->]]
bb:hasta :	VHa5.J
bb:hasta el	O.KZ[E
bb:hasta las	;Jo>7B
bb:hat am	CI?LEi
bb:have a	AM=YZJ
bb:have been	>JUB>a
bb:have it	JF3SL_
bb:have not	BK[F<a
bb:have paid	>MDMLf
bb:have the	JBK/Ca
bb:have this	qMKJ4:
bb:have to	UCT3d7
bb:have until	kD2aM:
bb:have written	GNJMLa
bb:have your	aBR[J=
bb:hay que	FHUQd/
bb:he has	<NIN?i
bb:health form	DMIIf6
bb:hear from	F@I^QD
bb:hear on	LLCM@_
bb:hebben uw	IDBFAh
bb:held on	9LGN5v
bb:held until	f?*F6K
bb:hemo recibido	HIGMJa
bb:here by	uK9D07
bb:here on	EK=NbI
bb:het bedrag	aN:>:J
bb:het contract	@HUL@S
bb:het eerst	9dBFAN
bb:het nieuwe	=e@]<9
bb:het ons	=I_SJ7
bb:het uiterlijk	B@@_Y:
bb:hij is	BJFH?g
bb:him by	;HEDRb
bb:history :	?I>MaI
bb:hogar #	=ICMNi
bb:hold for	8KhJ>E
bb:hold it	]F8IKS
bb:hold on	@JXG>X
bb:hold the	fNKOM<
bb:hold until	7I_E5N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKAI:U
bb:hp #	JK=LMc
bb:hygienist visit	CJBMj5
bb:höhe von	a@DNKF
bb:i #	I=gE;;
bb:i e	V^aID3
bb:i have	jLJI<B
bb:i lavori	CKBGJd
bb:i will	[F6LFN
bb:i'm away	CMALFd
bb:if it	NJBQ9a
bb:if it's	eLHSF;
bb:if not	>GX5^L
bb:if paid	_E<GCJ
bb:if this	]HS>IG
bb:if we	bDZ,a;
bb:if you	1?=GCw
bb:if you'd	[J@Jd1
bb:if your	6MB[A_
bb:if ¤	W@:A>X
bb:ignore the	7KDKCk
bb:ihn bis	aKCCW9
bb:ihnen bis	SH?>1^
bb:ihnen das	>K>QaK
bb:ihnen wird	MNFN?d
bb:ihr abo	KMo:G8
bb:ihr konto	7EELLg
bb:ihr schutz	BGhJH9
bb:ihr vertrag	<H8>En
bb:ihre kündigung	AJ7a=[
bb:ihre letzte	<HFI?h
bb:ihrem konto	Q[FJI@
bb:ihren zählerstand	=NBCgJ
bb:il bonifico	KI==<a
bb:il contratto	>]^8AD
bb:il corso	CHFF:f
bb:il est	JIQD;Y
bb:il giorno	WZAI.b
bb:il pagamento	cCFB>F
bb:il primo	EFaI?M
bb:il prossimo	dV8G5D
bb:il rinnovo	?J?l86
bb:il saldo	iA9DC;
bb:il se	G]aGF4
bb:il suo	O:d;R?
bb:il tecnico	EDBJcA
bb:il tuo	CGeMDA
bb:il vous	>BA[=a
bb:il {x}	a:M@=P
bb:im vorau	SFBF@S
bb:immer zum	e?>IJD
bb:importe ante	[LID=M
bb:in #	caH>R=
bb:in :	CKIN7j
bb:in a	dKCI3U
bb:in advance	_E@KEI
bb:in and	VNDLY@
bb:in any	DK:FGe
bb:in at	XH>H]A
bb:in balance	@IJMKh
bb:in before	aMJLZ;
bb:in by	pD%OU3
bb:in conto	<WIKAQ
bb:in corso	T:r<:-
bb:in data	5[<J>X
bb:in de	-H(JZ^
bb:in der	/C[LJZ
bb:in dienst	GJFNDg
bb:in drie	cCJKI@
bb:in een	aLAH:O
bb:in effect	GNIK@a
bb:in for	YH9K@[
bb:in force	3CcA2O
bb:in full	T@5F<a
bb:in my	VNZ[M2
bb:in on	W;1F(a
bb:in one	mF?LC6
bb:in our	^F;]-J
bb:in segreteria	aMHBa;
bb:in studio	A>JRa;
bb:in the	R@1BkH
bb:in three	88BKKq
bb:in twee	bGMOL@
bb:in vigore	DKAH>e
bb:in writ	9K3]h'
bb:in your	"?RNSk
bb:incasso van	D4KNMm
bb:includ in	H9<MKa
bb:ingreso ante	JKKKa8
bb:inicia el	B=[ICN
bb:inicio :	JJGL9k
bb:inspection :	LNDOJc
bb:inspection due	;BjCA0
bb:installment due	6DNNIk
bb:installment of	eHEOOA
bb:installment ¤	jKLOM8
bb:instalment :	n7MNN7
bb:instalment are	kGJNF:
bb:instalment of	Y;DJJP
bb:instalment will	1aDLIW
bb:instead of	JE4I=l
bb:insurance is	@JXK[F
bb:insurance you	HMfOM<
bb:int .	S?EGER
bb:interest paid	=NAOMi
bb:interest rate	4DNNMc
bb:into a	aFPHH@
bb:into the	ZG8JBS
bb:into your	(7@JC~
bb:inv #	<JJNLi
bb:invitiamo a	dNIJJ>
bb:invoice #	8EIKFs
bb:invoice date	HHAJId
bb:invoice of	BMNNNa
bb:is asked	uKCKG*
bb:is being	3IEH?e
bb:is book	(DAJV_
bb:is by	TJ3Cc>
bb:is charg	5h<MG@
bb:is clos	)J&I3~
bb:is coming	@HXMST
bb:is dated	8JaIGR
bb:is due	aLOCR@
bb:is effective	<KDOHh
bb:is er	CJBI@c
bb:is fixed	FN<NaH
bb:is free	=H;L8m
bb:is gesloten	KL?MDi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	bF0K8J
bb:is in	:BPU6a
bb:is left	aZUMF0
bb:is made	WL9LHa
bb:is need	WG-HZZ
bb:is no	8KKIB^
bb:is not	<EWB@[
bb:is now	_I@JYG
bb:is on	#O+?lT
bb:is only	<KaG7K
bb:is op	5%6;iZ
bb:is open	NJ3J[W
bb:is over	"[eE8I
bb:is paid	kIVIE7
bb:is payable	f?9LDE
bb:is plann	W?CL@W
bb:is receiv	JJ=HI^
bb:is register	LOjME8
bb:is requir	9JUJC^
bb:is shut	;N3M@q
bb:is still	NL=NKZ
bb:is taken	_W@ND=
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNQa95
bb:is up	">oC1D
bb:is valid	4IVHAT
bb:is want	cLINJ?
bb:is your	GCqF1@
bb:is ¤	SS=LEP
bb:issu :	FLAMHh
bb:issu by	?J[H:Q
bb:issu on	JL3NKr
bb:issu {x}	ELDKHa
bb:issue :	8KJMIl
bb:issue date	)DGKBx
bb:issue of	@GQJHT
bb:ist ab	GH;K7p
bb:ist am	X6"9[U
bb:ist bis	PFM8k5
bb:ist der	V?;[DU
bb:ist die	dH?M@B
bb:ist fällig	Z=]M<8
bb:ist mit	JCb@<H
bb:ist vom	LOBN>j
bb:it :	XNbLD1
bb:it again	5_ANOS
bb:it arriv	dNFIJ6
bb:it at	bJ]K8=
bb:it back	HF[<LP
bb:it before	SAL6CZ
bb:it by	T><HVS
bb:it can	8NkH8?
bb:it come	AJeNJ@
bb:it ends	=Hw9B+
bb:it from	X75E:a
bb:it has	OJaC/M
bb:it in	b@LY>B
bb:it is	Z>d]F/
bb:it must	DL7CeP
bb:it no	aL:8[8
bb:it off	eBZCV-
bb:it open	>NVNEW
bb:it out	TB.CMY
bb:it reach	mMHD99
bb:it runs	?JnFJ4
bb:it should	OLDK9a
bb:it so	aOJJW8
bb:it stop	8MaCLJ
bb:it to	a=L9MH
bb:it until	QC@AhA
bb:it up	lIGS?9
bb:it was	7]FL?^
bb:it will	+=NF5d
bb:it'll be	%Y8HT[
bb:item amount	@MNNMb
bb:its door	;J=K?o
bb:its end	EMlLL7
bb:jaar en	JLmKH3
bb:jaar tot	IMaH?K
bb:je dat	aK>G>[
bb:je op	A@EKCh
bb:jour pour	NJ<_R<
bb:junta del	5DAIOa
bb:junta extraordinaria	CLGNLa
bb:junta ordinaria	JGHKn1
bb:jury service	?KaM]>
bb:jusqu'au :	AHa_<-
bb:jusqu'au {x}	HM5X^L
bb:just after	MS?IJR
bb:k #	]CIJ>M
bb:kan t	=G:cOI
bb:kan tot	VC"[b;
bb:kan weer	LLBX@a
bb:keep it	I@ZHb2
bb:keep the	aIRJ:O
bb:keep your	tG6K9/
bb:keer ¤	aZGIK7
bb:keys on	@IeL9E
bb:kindly pay	dNNOL>
bb:klasse #	;H<L_Q
bb:km h	HLFNHe
bb:know by	.GRT_1
bb:kommt am	5L5BWW
bb:komt op	a@:Ja=
bb:konto ab	>bNNOC
bb:konto de	:cMNNG
bb:kr by	gMDLE:
bb:ksh #	hA<K9@
bb:kun je	JG;Fi3
bb:kundennummer #	AIHMIi
bb:kunt u	;L,7Y]
bb:können sie	WJXLP(
bb:kündbar bis	:C)u:2
bb:kündigen sie	9M5o7=
bb:kündigung bis	CLBf=>
bb:kündigung muss	CN9i;=
bb:kündigung vom	NND>Ki
bb:kündigungstermin :	CJ;e@@
bb:l #	HG:MKn
bb:l'assemblée générale	?FCJTU
bb:la app	XG8cK0
bb:la baja	AI:aAU
bb:la casa	KJGMi7
bb:la comunidad	R[KK@O
bb:la cotisation	8bFMKL
bb:la cuenta	_c@E2>
bb:la cuota	a_=G=>
bb:la date	T<UA=N
bb:la disdetta	BI;jE;
bb:la facciamo	HICKBc
bb:la factura	=EHLKk
bb:la facture	AHELKh
bb:la garanzia	@AVGCW
bb:la junta	/=5G^X
bb:la ley	FF9D@o
bb:la loi	JLINLa
bb:la mairie	^JHH9]
bb:la mitad	a^DIB7
bb:la piscina	HJEKBc
bb:la polizza	K?MF;a
bb:la preghiamo	hIHE=:
bb:la primera	cU?KA:
bb:la prossima	8]AFYK
bb:la prova	BDWI@Q
bb:la próxima	9]?FOL
bb:la période	EIdIHC
bb:la renovación	6=Uc7;
bb:la revisión	CH>FJa
bb:la scala	@EALWU
bb:la semana	IH@K?h
bb:la solicitud	AKWF6Y
bb:la somma	[CC@4X
bb:la sua	1EZ<KW
bb:la visita	gKZH=:
bb:la última	>HY@[C
bb:laat het	AKXWK9
bb:laatste dag	2DdX2@
bb:laatste op	D:N][B
bb:lady day	SL;KEX
bb:lang op	=HECKb
bb:laps on	1CKEAa
bb:lapse on	5HOIFZ
bb:las #	6Hi>2J
bb:las clas	CG9HWT
bb:las obra	GF@I:j
bb:last date	lBDFi"
bb:last day	H;WM[F
bb:last done	FK>KBe
bb:last instalment	4@FKHm
bb:last on	]N?NEF
bb:last one	L9aGBP
bb:last payment	>@DKEg
bb:last service	@NBJEc
bb:last until	4HmF:A
bb:late fee	:GJNKh
bb:later than	]BIPX=
bb:latest by	ZLT=U-
bb:laufzeit bis	EIg5=F
bb:le #	S]TZP7
bb:le :	M?^Q3N
bb:le avant	VL9aP6
bb:le bail	HJcHF@
bb:le certificat	FNPJa=
bb:le contrat	AJi<CB
bb:le informamo	KL;LEh
bb:le mardi	?E=HgD
bb:le montant	YVE>X9
bb:le premier	:JEFDe
bb:le prochain	@cFMGG
bb:le vendredi	QC1GVY
bb:le verrà	:[EGAX
bb:le virement	9@HHGl
bb:le {x}	aKIPi-
bb:lease expir	OOjON6
bb:lease is	1aIKGP
bb:lease on	;LFG^T
bb:lease term	>KSJLT
bb:leav the	)TX9;_
bb:leav us	8F?EEl
bb:leav your	tU4CF(
bb:leave begin	IJELEd
bb:leave it	pD=C33
bb:leave your	Gc<AHD
bb:left #	CMgNI9
bb:left the	9JhC6J
bb:left us	JNGNJa
bb:leistung faktor	CIMMLa
bb:lesgeld in	cCJKI@
bb:lesson on	aLDKBF
bb:let me	DM;El6
bb:let the	NJZ:b9
bb:let us	^IRWK+
bb:let you	5JaA1Y
bb:letter of	;HBJDo
bb:letzte frist	sB>DT%
bb:letzter tag	2CB^5[
bb:ley #	CD5CCq
bb:licence is	KOfNM;
bb:licence was	NM@NN_
bb:lieu le	>b8EXD
bb:lift out	HJ9NHk
bb:like to	cI=WW:
bb:limite de	[?I^EB
bb:line rental	>DLLH_
bb:list for	9K;EO_
bb:livré le	IJDMBe
bb:llega hasta	MNdIH=
bb:llegarno ante	LFXAV;
bb:lo dica	5FLZPB
bb:lock in	9H_N@R
bb:lodg by	GJBKh4
bb:lodg with	FE=JNb
bb:loi du	HHCLDf
bb:longer be	@LVMIO
bb:look after	_L_LC<
bb:look again	=LKL[S
bb:look at	*H8EXo
bb:look for	MFCK9a
bb:look forward	RMFJb@
bb:look out	IF:I5e
bb:loonstrook periode	JNGMNa
bb:loopt af	F/gGCE
bb:loopt t	;FU99S
bb:loopt tot	SGZ=;K
bb:los #	b:]96N
bb:los días	_F8IJR
bb:lot #	4I?MIq
bb:lyon le	GJDNHf
bb:läuft am	D9a@?M
bb:läuft bis	BGC;@g
bb:läuft noch	JN@MMc
bb:m #	W@YHBE
bb:m .	K6X@7X
bb:maak het	oECG<4
bb:made by	EJJNcH
bb:made on	NEPL@V
bb:mail by	8J<=Cj
bb:mail date	GJ:HFi
bb:mail it	aMCAJI
bb:mail to	IOBMEf
bb:mail you	6JFLCl
bb:make payment	eMLOM=
bb:make sure	dKJLF>
bb:make your	7J9EfX
bb:malgré nos	HLLOLa
bb:marco int	T@FGFQ
bb:matur on	5DfG;B
bb:maturity date	.BkD><
bb:may use	JOaMAH
bb:me before	[NC^=?
bb:me by	kJ8GGA
bb:me have	JOJJa9
bb:me know	<N<GeG
bb:me la	[H_G?4
bb:me li	aJEE[4
bb:me lo	lDSR6/
bb:meet :	;IDJHa
bb:meet is	<KHLbD
bb:meet on	VF<JVM
bb:melden sie	>LE;l5
bb:member #	DG;LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@MI
bb:membership year	GMlIK4
bb:mensualité :	kY?G?.
bb:merci de	fG3SV'
bb:mese y	GDfHI>
bb:mesi prima	@JYY88
bb:met de	:A8H_X
bb:meter read	9B@FOd
bb:mi #	PLGL9^
bb:mid term	IO8NHl
bb:midnight on	NF_F=F
bb:minimum term	2GhHG?
bb:minut of	ELJNAi
bb:mir bis	jH7N4A
bb:mir bitte	@NFBcE
bb:mise en	;HAJBm
bb:mit #	T]?JBN
bb:mit ablauf	@JCIDc
bb:mit dem	'lNH<G
bb:mit der	iNKDg,
bb:mit einer	AJl5H;
bb:mo {x}	BKDK@d
bb:moet uiterlijk	[LJ:^9
bb:moet uw	ANDT/[
bb:mois avant	FHk4E;
bb:monate bis	GKT@GR
bb:monaten zum	JMaFMH
bb:money by	eJ6;3O
bb:money in	nMIJ=/
bb:money is	_JCM@J
bb:money on	eD>M;B
bb:month :	3FDHHk
bb:month and	GLlLL4
bb:month before	PLRX?=
bb:month commenc	8GNIJZ
bb:month ending	?EXIHM
bb:month of	?KWGHU
bb:month start	_]FNH9
bb:month to	<JPJJW
bb:month until	;>LKBd
bb:mot due	;GmH49
bb:mot runs	LMgNL9
bb:motor insurance	JJ9DCg
bb:move in	ZG@M=S
bb:move to	SK8I-g
bb:moved out	CMRG?Y
bb:moved to	>@:FaX
bb:muss bis	WI9Ua-
bb:muss uns	DNBW:a
bb:must be	^BVA^0
bb:must end	=L8FJi
bb:must have	HFf^?.
bb:must reach	CF*[RY
bb:must receive	eNJRI9
bb:must tell	AM8RSW
bb:muy tarde	N;Q[9I
bb:más tardar	[<6ZM@
bb:más tarde	aGCKa?
bb:möglich bis	7D4]aT
bb:müssen sie	THdB<9
bb:n #	Ka?B7Q
bb:n .	7WULIT
bb:n a	dE;JFB
bb:n º	ABAKJg
bb:n'est pas	jBCID7
bb:nach dem	X<NJ@N
bb:nach den	@I?K?h
bb:nacht van	LJGMCf
bb:name :	@K>N>m
bb:namur le	IJBNHc
bb:nata il	FGBJCg
bb:nato il	GHFLBf
bb:nd half	aXKNG4
bb:nd payment	IaOOO8
bb:need before	BJSC8a
bb:need by	M=Z0]&
bb:need it	dK:W/K
bb:need not	,M=MGt
bb:need the	dIZc.-
bb:need your	HF:Jn4
bb:net #	aCAIDC
bb:new amount	>:KNNi
bb:new one	ZC6HVS
bb:new plan	<jDML5
bb:new price	SaaL;/
bb:new rate	3R8NLj
bb:new tariff	IF>NKa
bb:new year	DH-K]R
bb:next bill	O-^H>J
bb:next check	*>nE%V
bb:next inspection	59b>KE
bb:next instalment	_[@LE8
bb:next meet	2GDJGc
bb:next meter	DGJN9i
bb:next on	aYDND9
bb:next payment	AH:FBg
bb:next read	JI=N[N
bb:next schedul	=?FM=n
bb:next service	79VGWH
bb:next statement	?:GM>k
bb:nicht bis	mA.V@9
bb:nicht kündigen	CJfE@<
bb:nicht tun	?aU<BS
bb:niet betaald	fIYCF7
bb:niet dan	;AJG@e
bb:niet op	DH@G@g
bb:niet vóór	]I6[K@
bb:night of	=M;K:l
bb:no .	3CI?[c
bb:no :	CMF^;U
bb:no desea	FN?W?U
bb:no good	9MQYSL
bb:no later	ZBGTW?
bb:no lesson	9MFKBi
bb:no lo	MKU_>?
bb:no longer	:IeIEE
bb:no más	aGCKa?
bb:no paga	jNKBK9
bb:no school	BM?G6n
bb:no se	I>>?cS
bb:noch bis	&Eb2@W
bb:nog tot	LERO9[
bb:non oltre	cGHS@B
bb:noon on	_D[TS1
bb:nos bureaux	ILCIBe
bb:not after	hKEHL2
bb:not be	1EaA3[
bb:not later	RFQ8SM
bb:not paid	uM5HF1
bb:not reach	YMED7O
bb:not want	IOLc@G
bb:nota #	M=MNNX
bb:noth is	CE5L>k
bb:noth to	6IHMKm
bb:notice :	>DY<c?
bb:notice by	CNEf<@
bb:notice date	CKDCGk
bb:notice issu	ELJDGe
bb:notice of	FJACKi
bb:notice to	9KRf:H
bb:notificato il	GGEIDf
bb:notre technicien	DL?KVU
bb:nous au	6M6jJ;
bb:nous avant	7L8[U<
bb:nous faire	gGKF>C
bb:nous le	AHaXL7
bb:nous ne	aK=OAC
bb:nous parvenir	TH;ZNF
bb:nous vous	O[8>3_
bb:now due	aIHNED
bb:nr .	E=bIAP
bb:number #	aKOL:I
bb:number :	+J8M?y
bb:number by	TJ=Ca?
bb:number on	KI?LRY
bb:numero del	DGSH>Z
bb:nur bis	7GE8Pa
bb:nur noch	9Lc?<N
bb:nur vom	LOBNLb
bb:ny #	gBNOL;
bb:nächste abbuchung	@aSIG9
bb:nächster termin	1CIJbN
bb:né le	IIEJGe
bb:née le	IHFLGg
bb:o b	EM6LJl
bb:o por	JGTYX+
bb:of #	RWDB@S
bb:of account	DHCIJh
bb:of assessment	HMGMLa
bb:of birth	KMINLc
bb:of busines	VEQE?N
bb:of charge	<BXEVM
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
bb:of payment	Z8HKHK
bb:of r	N[@LFN
bb:of registration	BM;NMm
bb:of rs	O]?LBN
bb:of service	>JPLGY
bb:of term	[JaIM:
bb:of the	<<^O[M
bb:of these	O9cMK:
bb:of this	B>PD<a
bb:of which	EImOJ2
bb:of work	HM6OJl
bb:of your	aYHHX9
bb:of {x}	YE@J;Z
bb:off for	aJ=KFO
bb:off from	CL8LGl
bb:off if	?JFJCd
bb:off on	LZc7,@
bb:off the	*CdWaD
bb:off to	IJ>E:c
bb:off your	jfDC?,
bb:offer ends	NM@NL_
bb:offic are	BNGNJb
bb:office :	TJEM<^
bb:office by	BIU^a/
bb:office clos	[H4D+Z
bb:office hour	AMLOJd
bb:office is	YN1G:^
bb:office no	SN?W:S
bb:office on	6HDNBp
bb:office until	]M[H1K
bb:oggetto :	FJJL=b
bb:ohne abzug	jGGIG8
bb:om op	:BWf;5
bb:on #	;KFNBj
bb:on :	(5ECRa
bb:on account	i6HMM>
bb:on all	EK7L?l
bb:on file	HZMG?P
bb:on friday	VHlH;9
bb:on from	DLDNLg
bb:on it	ZKaJ3K
bb:on monday	JY2EQX
bb:on our	TF[H;H
bb:on sale	AJ9J>o
bb:on sat	HJ;LdB
bb:on saturday	JSUHn2
bb:on sunday	aD=J[D
bb:on the	QBa<TG
bb:on this	5JdIW@
bb:on thur	:JCK9q
bb:on thursday	VERDj2
bb:on to	;ENCVX
bb:on tuesday	X=4DaA
bb:on until	8JMJ@^
bb:on wednesday	JA7Fs?
bb:on your	<[e@RA
bb:on {x}	PD7OUa
bb:one by	_KED>Q
bb:one go	jF?LB:
bb:one on	Q]9MHL
bb:one with	bE?L_7
bb:one year	=KMIDZ
bb:online before	bMHKX:
bb:online by	[H>@XB
bb:online from	@KIM>i
bb:only until	ALbG?K
bb:ons kantoor	IH?H?g
bb:ons uiterlijk	;LZ>_>
bb:ons voor	>IHVc8
bb:ontvangen op	^W>?8C
bb:ontvangen wij	;LELh9
bb:onze monteur	JKILd@
bb:onze reken	hJJH?8
bb:op :	9PI@cC
bb:op de	Y[XEK>
bb:op donderdag	CFEIfB
bb:op het	5C2<3u
bb:op maandag	@E9ZQU
bb:op onze	oBBC:9
bb:op uw	7ZNE6X
bb:op vrijdag	V7^EPA
bb:op vóór	CMDaU=
bb:op zaterdag	9CDHZQ
bb:open again	EOKOFf
bb:open balance	4IJMLs
bb:open for	0MPL8k
bb:open from	YL9HbB
bb:open on	.J1J%~
bb:open to	eK6MEI
bb:open until	XLOGa@
bb:open {x}	<N=N^N
bb:opgemaakt op	DEFNIf
bb:opzeggen kan	DIPb07
bb:or about	AYAL<c
bb:or after	*T*FDy
bb:or before	c=NaM4
bb:or by	ZMHI:R
bb:or in	nNMMI2
bb:or just	QR?HHN
bb:or transfer	pIKKG5
bb:order :	P<YMJM
bb:order before	4G9E<o
bb:order by	2CLEJh
bb:order date	:aFMHF
bb:order of	ALKNIg
bb:order plac	?GBLVU
bb:order until	BJbK9C
bb:ore #	5>b[3H
bb:other amount	aKONLB
bb:other half	kLMMB7
bb:other ¤	a@LOKG
bb:ou virement	dKMLL=
bb:our account	kHCEB:
bb:our client	eJ@GCA
bb:our hand	VLJ[<G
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
bb:outstand :	iJ@K><
bb:ouvert le	LMDLCc
bb:over #	-DRFeN
bb:over de	HEBNKe
bb:over on	+4_E8Y
bb:over the	NKEJ<a
bb:over to	XMCM@Q
bb:over vóór	WG?G>V
bb:overzicht van	I5GMLk
bb:owe by	bOOOJB
bb:owe ¤	<GNNNf
bb:p #	:D9LaR
bb:paga ante	FCLKd<
bb:paga entro	eIKMI>
bb:paga hasta	aMIKLF
bb:pagabile entro	RBB?CY
bb:pagabile fino	kK;C>5
bb:pagamento :	Ua@HE;
bb:pagar ante	V[DIG<
bb:pagar en	lGLFA6
bb:pagare entro	fGFGBF
bb:pagata il	@HINLe
bb:pagato il	9C?MKo
bb:pagato in	HIFMHa
bb:page #	+F9LKz
bb:pago :	XI;C;Q
bb:pago de	i=KNI=
bb:paid at	iNENF;
bb:paid by	MD/IAe
bb:paid for	WK^G=@
bb:paid in	YK>LIO
bb:paid no	bNKJH@
bb:paid not	aODONA
bb:paid on	aD)GBS
bb:paid out	8L8NJp
bb:paid plan	YH8GKU
bb:paid to	<G[IDP
bb:paid until	fMZJJ,
bb:paid up	VMxCA%
bb:paid with	1E>MIt
bb:paid within	oMFNC3
bb:paid you	LJ8@Aj
bb:paid ¤	9KCOLl
bb:paiement :	WU9GBL
bb:papier :	FE>M@j
bb:par carte	b9FE?Y
bb:par chèque	D=KKKf
bb:par la	@hEKF<
bb:par mois	@b8HDO
bb:par virement	CEGBJa
bb:para el	h1%GQF
bb:parent even	/I?G)~
bb:parish hall	RNKN;a
bb:part and	>KUMEQ
bb:part eur	hNNOJ8
bb:part of	S>UI>O
bb:part until	kFbHE-
bb:parte il	7OTG>a
bb:partir de	FI>MId
bb:partir du	6KGA=e
bb:partire dal	JHKFIa
bb:party on	aLEMCG
bb:parvenir pour	RJKO7Y
bb:pas de	MI9Q=b
bb:pass is	GMeLJ=
bb:pass on	BKBONh
bb:passport expir	JM4LAm
bb:passé le	9AVH8a
bb:past due	iJ@MK>
bb:patient :	<GAK[V
bb:patiënt :	IMGOJd
bb:pay :	rGCML1
bb:pay at	oKLL?6
bb:pay before	VC=B=R
bb:pay by	nXDD87
bb:pay date	(9@JJ|
bb:pay in	lEFLF7
bb:pay it	C@EI=g
bb:pay me	eNOOO;
bb:pay no	nNKEJ6
bb:pay noth	1MENLp
bb:pay of	=lHOM?
bb:pay online	wKJJ@*
bb:pay period	@K?LMm
bb:pay the	]A>G<M
bb:pay until	4JaMGc
bb:pay within	BIJNHa
bb:pay without	fMDJG;
bb:pay you	"IJMH~
bb:pay your	k@>K?;
bb:pay ¤	~@HLL(
bb:payable by	F]?E@Y
bb:payable en	fMOOO:
bb:payable jusqu'au	fCEHM<
bb:payable on	f:>HGC
bb:payable to	%B@H=z
bb:payer au	cAFB@E
bb:payer avant	J@<B+_
bb:payer pour	W;HJCQ
bb:paying the	YH>J=M
bb:payment #	o/HMG8
bb:payment :	X^:F?D
bb:payment by	hQGF??
bb:payment date	L0BHGZ
bb:payment due	VF>F7T
bb:payment is	5a6JAi
bb:payment must	LHB2&b
bb:payment of	0_?FBj
bb:payment on	N^7AHL
bb:payment plan	[D7AEN
bb:payment receiv	0GNMNs
bb:payment to	?BFICh
bb:payment will	@TWMIW
bb:payment ¤	HiINN:
bb:paypal on	P6HOM]
bb:pension on	6eENGA
bb:per il	~W=R(,
bb:per la	9<4aaE
bb:per non	:L@h:A
bb:per person	EMNOEe
bb:period :	5GLF>d
bb:period cover	CMGMIa
bb:period end	:M;LNg
bb:period ending	L9KEHa
bb:period of	ZEaEH>
bb:period {x}	2GbEHL
bb:periode #	HNBNNe
bb:periode :	?J9YEa
bb:periode {x}	:F"EE~
bb:periodo :	8IHKBg
bb:periodo de	?LVMGR
bb:periodo facturado	GKHONc
bb:periodo voluntario	XA7HGR
bb:periodo {x}	<F&IG~
bb:permit for	HNaMID
bb:período voluntario	dD>IIC
bb:phone by	LMDW6b
bb:photo of	;N?Km4
bb:piano lesson	WD>J=R
bb:piano payable	fMOOO:
bb:piano troi	EHIMKa
bb:pick up	6[(DcU
bb:più tardi	J<8_XE
bb:plac on	?LDM<m
bb:place at	DNFNAc
bb:place de	?DgG<J
bb:place on	5I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE3ZZ1
bb:plan renew	::@bA_
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Eb9B'T
bb:plazo #	J;DJA^
bb:plazo de	pA9G>?
bb:please bring	dNDHE:
bb:please by	HMHbJ5
bb:please do	bN?IG>
bb:please let	UM?VO>
bb:please make	aNILDE
bb:please pay	bGLKFH
bb:please remit	bNKNLE
bb:please return	MNC_Q3
bb:please send	]HCH=a
bb:please settle	fNIL@F
bb:please tell	EMM<h:
bb:pls pay	aMKNM<
bb:plus tard	U?GTVE
bb:po box	=BUHEV
bb:policy effective	GM4JLl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	DFlDE:
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VE:ELh
bb:polizza scade	AJgND?
bb:poll day	ALFK=e
bb:pool is	NOCOJa
bb:por el	:eBHZ=
bb:por escrito	EI:ZTL
bb:por la	=F@YAc
bb:por obra	IM?LGg
bb:por ¤	?ZJMKQ
bb:portal by	7HVUWE
bb:possible jusqu'au	:DEaV=
bb:post by	LK=G;a
bb:post on	FKDMHf
bb:post to	CLFNCb
bb:pour la	Z?YC8U
bb:pour le	r,%:d-
bb:pour les	7K@EQa
bb:pour toute	2H5:Fj
bb:pouvez résilier	JKQa>:
bb:preghiamo di	hHAC7I
bb:preisgarantie bis	CIa>6J
bb:premie ¤	@PKNOa
bb:premis on	7Jj?=@
bb:premium of	[^@LF:
bb:premium ¤	aB?LJN
bb:prend fin	=EiFB>
bb:prepar :	HNGNIa
bb:present cover	LNeOO;
bb:presentar el	8LELo6
bb:presente contrato	LM9JNh
bb:previou balance	:GNNOg
bb:price held	;KCNFi
bb:price is	aZ,K[E
bb:price until	5GQJ:a
bb:price ¤	7XENNV
bb:prima del	MFNK.c
bb:prima rata	N@KMLV
bb:print on	cLJND@
bb:prise d'effet	KJ@NId
bb:prochain contrôle	:KjCG7
bb:prochain prélèvement	_UFLB4
bb:prochain relevé	E>FJ6h
bb:prochain versement	2Y>K7[
bb:promoción válida	JM>MLc
bb:proof of	:L7@p2
bb:prot .	HIFOKc
bb:prova di	BFgKF;
bb:provvedere entro	]LAA=R
bb:prélevé le	:jILL7
bb:prélevé sur	IaNON@
bb:prélevée le	>cHLLD
bb:prélèvement :	^EHJ<V
bb:prélèvement de	gFFKL3
bb:prélèvement du	?3KLCm
bb:prélèvement le	TW=BFH
bb:prévenez nous	>NCO[A
bb:próximo cobro	^OCG>E
bb:próximo recibo	ClDHG3
bb:période :	II8NLm
bb:période du	GL8NMq
bb:période facturée	MMEOKc
bb:période {x}	GKANMf
bb:q #	;JENBi
bb:quarter due	jINNJ6
bb:que el	;A[?LS
bb:que la	a?UDSB
bb:que le	:==Y=g
bb:que lo	RFHgC>
bb:que nos	;I@ab:
bb:que se	4:_><e
bb:que vous	TC9G:a
bb:r #	[XBB0L
bb:rabi #	;>UF_B
bb:rata #	NO:F;X
bb:rata :	cPDNM7
bb:rata entro	cKKKBA
bb:rata fr	JcINL:
bb:rata ¤	jNOOM7
bb:rate #	i3JKK?
bb:rate of	;IPNL^
bb:rate on	2OgLJA
bb:re :	7LCLDo
bb:reach the	LHO_S<
bb:reach us	]C3BXH
bb:reach you	&J/>/~
bb:reach your	59ELBr
bb:read :	aFJN@L
bb:read by	CMC<k6
bb:read date	DMHOKc
bb:read on	<KANXY
bb:receipt #	HMLOFd
bb:receipt for	:JIMNj
bb:receiv :	>IMMHj
bb:receiv by	bH;Ub,
bb:receiv it	BNKI?b
bb:receiv on	6KD]H]
bb:receiv with	5MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	]J?>Z:
bb:recepción o	[LD[H?
bb:rechnung #	;NJMLi
bb:rechnung begleichen	KGGI>b
bb:rechnung nr	HNGOOb
bb:rechnung vom	JKLNLa
bb:rechnungsdatum :	AJGLHg
bb:rechnungszeitraum :	ELJMJb
bb:recibido su	FJGMKb
bb:recibimo su	AF@WIc
bb:recibo de	D4FJCn
bb:record date	;LENHk
bb:ref :	>G=JDl
bb:refund to	<MCMKh
bb:refusée le	FCFKIb
bb:register on	IM>N<l
bb:register your	@HGHdB
bb:registration :	NNEMAa
bb:registration expir	@IRKNQ
bb:registrato il	GFCLDg
bb:reichen sie	7K=@l7
bb:reken op	aS<LEI
bb:releas on	GJ>MH^
bb:relevé de	9@7?Om
bb:relevé du	M>HNIa
bb:remain balance	gNJON9
bb:remettre au	hMFD<?
bb:reminder :	@IKOJd
bb:remit by	cMLMKA
bb:ren #	:BYGEP
bb:rendez vous	4AEGGd
bb:rendre le	5E:Fn5
bb:renew automatically	@<IVGa
bb:renew by	PLi'1B
bb:renew for	KN>XIa
bb:renew on	NV1/;c
bb:renew your	=GTL=]
bb:renewal date	5]c3A9
bb:renewal on	;CPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW=@
bb:renovación automática	D>1ZIf
bb:rent account	GBALHc
bb:rent due	FCIN?_
bb:rent is	d_8G9=
bb:reopen on	?K@L@m
bb:replac the	DJ>LHg
bb:reply by	;DMKFa
bb:reply to	=M9>Df
bb:report on	BMEO:n
bb:reprend le	<@MK?h
bb:reprise des	7KFL^N
bb:request to	aM>WFC
bb:requir by	TFdD;0
bb:requir to	FJ]86T
bb:rest by	PNEM@[
bb:reste #	[GaFG8
bb:restmüll #	BGMOLe
bb:retir on	DL9NDi
bb:return by	CNHMcB
bb:return for	<K;JWa
bb:return submitt	LMLM<f
bb:return the	8Ma>PT
bb:return this	[F3eAJ
bb:return to	7M@BhO
bb:reward expir	<JfNN<
bb:reçu le	.BaEDa
bb:rhône énergie	GIFKFi
bb:riceverà sul	DBLJFa
bb:ricordiamo che	GKDNFd
bb:right to	7KBG]Q
bb:rijbewij is	OOeNL:
bb:rilasciata il	JK=NJi
bb:rilasciato il	II=LAk
bb:ring us	6NF8o6
bb:road is	=KFK?c
bb:road tax	IJhK>;
bb:roll over	=H1JHr
bb:room #	+E:CcZ
bb:round on	DH>HVW
bb:rs #	KO=D0_
bb:rs .	v>7IT-
bb:rt #	:FHLGh
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	^JiL;-
bb:runs from	BF7LGp
bb:runs out	N@~DB*
bb:runs to	.>CB8f
bb:runs until	@IQ>5Y
bb:runs {x}	DL:MJh
bb:règlement au	rIDCC-
bb:régler avant	kJCE>B
bb:réglé le	CHENKh
bb:réglé par	@VIMMR
bb:réglée le	?6KKHi
bb:résiliation avant	DL@bH?
bb:s :	:HZKCM
bb:s ¤	p>3GC7
bb:s'achève le	EErCA-
bb:s'arrête le	HHbID@
bb:sa #	EOINIa
bb:sagen sie	4K=aQA
bb:salary on	RO=NJR
bb:saldare entro	dMJHGA
bb:sale el	E9:HXZ
bb:sale of	GNBOMa
bb:sale until	LNCLEb
bb:salt road	GNJNGe
bb:salvo que	DK=h?=
bb:sans frai	7J5Oe?
bb:sans règlement	fIFGA>
bb:sarà accreditato	/FKMGq
bb:sat {x}	?K=M[M
bb:saving account	Z[>MJ@
bb:saving on	CCGMDf
bb:say yes	;H79_U
bb:scade il	LX];^"
bb:scadenza :	^/^B>8
bb:scadenza il	UYVJE=
bb:scaduta il	3>BMIs
bb:scadute il	9EDNLi
bb:scaduto il	>H=L@k
bb:schedul for	OPAI=V
bb:schedul read	>DINFg
bb:schedule of	eBKMJ>
bb:school office	hOHJG7
bb:schriftlich bis	GN>aR;
bb:schrijven we	;d49:Q
bb:se abonará	J6A@7e
bb:se acaba	]E^FF3
bb:se entrega	a>@Hc2
bb:se ha	<I=IEg
bb:se il	l?7>A>
bb:se la	97>_WL
bb:se le	Qk6>6?
bb:se lo	5<AECp
bb:se non	f?OUL%
bb:se paga	p@JHC5
bb:se renouvelle	JKb?L>
bb:se renueva	BO4DJd
bb:se termine	2?e<>I
bb:se tiendra	EG=J<i
bb:season #	CMAMDf
bb:season on	8LHABb
bb:season ticket	GLcF8I
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	G>JLK_
bb:secretary by	KNDS_8
bb:see it	NK?LC]
bb:see you	DJML-h
bb:seit dem	IL>MEi
bb:send a	NL]E[0
bb:send back	?NGLl7
bb:send by	NJ@I3b
bb:send it	[BS:4^
bb:send the	bLILY3
bb:send us	MH6Vb8
bb:send your	9EFI?l
bb:sent :	LKHI4i
bb:sera coupée	@KDNDh
bb:sera fermée	LIHNJa
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeEFA
bb:server #	BGINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	,DfB6G
bb:service due	<C^JOE
bb:service from	JM7NHm
bb:service on	KJKK8a
bb:service period	IM9MKj
bb:será el	7ULBB_
bb:session #	8?<Gf?
bb:session :	EJEL0j
bb:session {x}	ZJ<N?X
bb:set for	_G@ITD
bb:set up	a=9D7X
bb:settl at	[L?M?M
bb:settl by	aFAE9J
bb:settle by	bJAF=H
bb:settle it	fNGD?@
bb:settle up	gNALA@
bb:settlement date	f@BJG=
bb:shall be	9YSC8]
bb:shall commence	DM<ILi
bb:shop by	VHcCK(
bb:should arrive	KG>J<a
bb:should be	VDD>FV
bb:should have	4KBK9q
bb:should reach	+L:;aa
bb:show on	K[@L?T
bb:shown are	:H;LGh
bb:shut to	GNBOJb
bb:si conclude	FFmGC3
bb:si no	h?=TU9
bb:si vous	SF5a8Q
bb:si è	@J:GZ]
bb:sie #	jLJIN9
bb:sie am	TR.=Ga
bb:sie bis	;=JbTH
bb:sie bitte	IHQ]P2
bb:sie den	]B1Vb1
bb:sie die	RH7]KK
bb:sie haben	SE2R1]
bb:sie ihn	bHY;K2
bb:sie in	dH??;J
bb:sie können	TN4MXW
bb:sie mir	dNDTC;
bb:sie sich	0Z85aT
bb:sie sie	ZM>WZ8
bb:sie so	AFLMNb
bb:sie uns	BATLc5
bb:sig ra	IKEKEc
bb:sign before	DN?JQZ
bb:sign by	:KCGRa
bb:sign for	CHLL:e
bb:sign on	UI9JA[
bb:sign up	7HMA1l
bb:signé le	ECHJ=f
bb:since {x}	KOaNN@
bb:sind bis	SI;?_F
bb:sino al	UAeB8;
bb:six month	8F:CfH
bb:slip by	9M<a[5
bb:so aus	AFLMNb
bb:so by	CI3OcL
bb:so on	JXaLB<
bb:so the	LGJC<Z
bb:so we	]I]II9
bb:so you	WKUJ=K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWB54
bb:soit le	aFYHG=
bb:solde au	6?AKHp
bb:solicitud de	:I@HdD
bb:somme avant	gMHGF8
bb:somme pour	bMMLKA
bb:son terme	GJjJI6
bb:son échéance	VEaFKC
bb:sont à	WHB@ZE
bb:sort it	gLDH=D
bb:souscrit le	LJ>KJf
bb:spedito il	AGGJ>h
bb:spend it	4JbAHL
bb:spend ¤	=KDNCg
bb:splatnosti :	YHCG@L
bb:spring term	aI<KKN
bb:spätesten am	Y9-gQ<
bb:st of	jHLON9
bb:st payment	L[POP?
bb:staat het	bIFIFD
bb:staat op	89ZJFd
bb:staat uiterlijk	<@JDFh
bb:staff train	@OKOIc
bb:stand order	P^=HWB
bb:start :	CH?K<l
bb:start again	V9>K3Z
bb:start date	8JLKAc
bb:start of	dI-KHM
bb:start on	JX<J3c
bb:start {x}	LKtK?.
bb:statement clos	EKCMMd
bb:statement date	*HHKB~
bb:statement for	@M;NLi
bb:statement period	JN?MNi
bb:statement will	CEANIf
bb:statement {x}	HMEMHg
bb:stay up	CN4NDn
bb:still be	8JV;OP
bb:still unpaid	oJELH1
bb:stop it	aNA_<>
bb:stop on	L<h"2C
bb:stop work	>Dc<BF
bb:stopt op	KGhAF9
bb:stopt uw	;BJXCX
bb:street on	IKINEa
bb:su abono	GLoGC2
bb:su contrato	R?RG;X
bb:su cuenta	Kd@@6I
bb:su pago	;?KMKk
bb:su póliza	8DGCDd
bb:su seguro	FD@HMc
bb:su tarjeta	THcD>L
bb:subscription renew	Ch<EL:
bb:suite à	<?BIAq
bb:sul conto	PVFE;T
bb:sul suo	<DGHBg
bb:sulla carta	8f884[
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN>i
bb:suo abbonamento	IGfB?A
bb:suo conto	7_CG=O
bb:sur le	L=VAXJ
bb:sur les	@@LOLe
bb:sur votre	AY-REU
bb:swept on	>LDOLf
bb:switch off	??MaEI
bb:séanc d'essai	EHIMKa
bb:séjour du	JH7MbH
bb:t m	K6NXWI
bb:table for	AMBMdD
bb:take it	VC?Di5
bb:take place	.G<L4|
bb:take the	O:<J6k
bb:take this	S-]LES
bb:take ¤	<oDJN5
bb:taken by	,4d=PV
bb:taken from	:f@NKR
bb:taken on	a[-E1B
bb:taken out	@^:OMU
bb:tard le	S?HVUF
bb:tardar el	Z<7TOF
bb:tarde el	L<Pb6B
bb:tardi il	QCBPb>
bb:tarihi :	dA7F;C
bb:tarjeta el	VI<HFZ
bb:taux #	?LhKM5
bb:tax #	3J5MEu
bb:tax for	<KXMLO
bb:tax invoice	BLKLIj
bb:tax on	GXaL@A
bb:tax return	<NBM[Q
bb:tax year	4H"JI~
bb:tb #	CHGKMc
bb:te betalen	T=DDFS
bb:te lo	5?4=Ar
bb:te storten	oEKI>0
bb:te voldoen	U9@GFT
bb:te zeggen	;F?g?=
bb:teilen aus	1DDKMq
bb:teilen sie	=NVJV@
bb:tell the	6I<VK]
bb:tell us	6H-iZ"
bb:tell you	<NGJHh
bb:tempo fino	]D-;QP
bb:ten laatste	f8IXT2
bb:tenancy is	FMmNL3
bb:tenancy start	FNEOLc
bb:term #	R>=GEg
bb:term :	N?SBPP
bb:term begin	BL>N@r
bb:term ends	>HPD?U
bb:term is	;KbIDG
bb:term of	9K@JHe
bb:term on	5JkMK?
bb:term start	EOEN>k
bb:term {x}	9JZKDL
bb:terme :	AA[J@J
bb:terme le	HJgJI9
bb:termijn #	b^:HA0
bb:termijn ¤	@HLNLa
bb:termin :	N=8G:a
bb:termin ist	WJ=JWF
bb:termina el	R4g?<>
bb:termina il	=BW?>U
bb:terminat on	=G_=9N
bb:terminate on	DHiAI;
bb:termine :	[HW@W0
bb:termine le	2?e<>I
bb:termine per	^G9^D;
bb:terminplan auftrag	:HIKHh
bb:test :	DN;GV^
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	=L6K8t
bb:th and	]B;NUF
bb:th instalment	fDLNN:
bb:than #	DJ8aVS
bb:thank for	4GJKAo
bb:that fell	=NGMDc
bb:that is	]B>Y[<
bb:that it	eK]DH-
bb:that make	HEWG8T
bb:that the	2I:FYf
bb:that was	QBDI@X
bb:that you	bGVU;=
bb:that your	9GjE8B
bb:the #	]O=B-R
bb:the account	h;?a97
bb:the agm	PJ<G7^
bb:the agreement	3I^a7K
bb:the amount	dNNON=
bb:the annual	7LULaE
bb:the assessment	aNJNJE
bb:the bank	X70<NW
bb:the board	3I>HZc
bb:the boiler	;G4J@m
bb:the book	aDYIg-
bb:the budget	CLKOKe
bb:the car	QFdH:=
bb:the card	"eI?GY
bb:the cash	CK9K6m
bb:the charge	HNFNJa
bb:the clerk	aLEF6[
bb:the clubhouse	TJ=L_I
bb:the committee	NG9HUT
bb:the concert	UI>IIU
bb:the contract	UNT@KM
bb:the corn	ANLNFd
bb:the council	AERD5b
bb:the county	]G>MBY
bb:the course	>KULI_
bb:the court	dA-HFI
bb:the current	?LWH]C
bb:the date	cD3D6J
bb:the day	dc=aE2
bb:the desk	FESZ>U
bb:the difference	M^@J;M
bb:the door	;@ELIk
bb:the draw	<LENEl
bb:the enclos	@MCJRU
bb:the end	aE[X?8
bb:the fee	SC@KTR
bb:the final	2aRMBV
bb:the first	Q_@EKK
bb:the flat	,ISHOV
bb:the follow	RFHN_:
bb:the form	bKBD@Q
bb:the free	@CcM=G
bb:the full	^HDJ:N
bb:the gate	5KWI8_
bb:the green	6K<GVb
bb:the half	/LaKJa
bb:the hall	3K=L1t
bb:the hear	]J5@FR
bb:the holiday	^IZH8B
bb:the house	[HMF?K
bb:the hut	YK=L]C
bb:the instalment	_>DIFH
bb:the insurer	6GWHF^
bb:the issue	?GQIHT
bb:the key	_LML>E
bb:the landlord	YM>ICX
bb:the last	SVd<"E
bb:the late	<MLNIe
bb:the latest	iIAa68
bb:the lease	;KVF[J
bb:the library	[LSL.X
bb:the licence	CNiMH:
bb:the lift	?KKNGd
bb:the lock	=KPK^H
bb:the lot	^MGL=K
bb:the mail	3J^<1_
bb:the money	~=A6"3
bb:the month	nADE>B
bb:the museum	?JGG^X
bb:the new	2Ua>GR
bb:the next	Ia"W-j
bb:the night	;KVJ6Y
bb:the notice	_J>;TF
bb:the office	TF-YXB
bb:the old	GVLH6Y
bb:the one	"U_G5c
bb:the open	bM5MQJ
bb:the other	eCBCUA
bb:the parish	eMXLB9
bb:the parti	IKUJ>V
bb:the payment	<aCMAX
bb:the plan	<?aQ?L
bb:the policy	<LZWEL
bb:the pool	;JbD:J
bb:the portal	DL6IfF
bb:the post	6IEKNh
bb:the premis	8Kj@;?
bb:the present	?ClGM8
bb:the price	AMHOMa
bb:the public	<J>NBk
bb:the register	_NaL<;
bb:the remain	dLJNE?
bb:the rest	bG:K4L
bb:the room	aE_D89
bb:the same	d[>G5B
bb:the school	aKLAMG
bb:the season	,KER<g
bb:the second	lKGLA6
bb:the secretary	RMBX^6
bb:the shar	RM>HaA
bb:the shed	8B[KUX
bb:the shop	OI,HU]
bb:the sign	:KAaIL
bb:the slip	7MZ@XL
bb:the statement	@NaONH
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LhNL?
bb:the term	VIhJE:
bb:the time	XKdCY6
bb:the treasurer	ZL@K8V
bb:the two	:H:N>n
bb:the unit	BLeI>:
bb:the water	;MGM@f
bb:the wedd	XK>K:T
bb:the week	XE6X3R
bb:the whole	^NYLE<
bb:the work	AMBM=h
bb:the year	[?HD4S
bb:the ¤	JH?F1c
bb:them by	AI[Ca?
bb:them to	jKAM4Q
bb:there by	NN4I7d
bb:there is	9JNLFe
bb:this bill	TI<K>_
bb:this by	zb?FE"
bb:this card	4G;_^I
bb:this certificate	MOdNJ;
bb:this estimate	4I8G@p
bb:this form	:KDF:k
bb:this is	gKALF?
bb:this letter	=D[F?Y
bb:this month	KC:HF_
bb:this must	mKAID7
bb:this notice	AK9IEl
bb:this one	aLfV@2
bb:this price	&BJC[X
bb:this slip	YIVaL5
bb:this sum	dKCNAE
bb:this time	]HDI@I
bb:this to	IIEMEa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7SVMER
bb:this year	fK9LGM
bb:three days	UM>MBR
bb:three installment	iMMOO6
bb:three year	EOgLG;
bb:through :	7GgE>@
bb:through on	LB1LEa
bb:through the	VKXY7N
bb:through to	=MYGAP
bb:through your	S><F[T
bb:ticket #	:ISJ/e
bb:ticket is	?MFN>b
bb:tiendra le	FH?LDb
bb:tiene hasta	fL@[@2
bb:tiene que	ZE<APO
bb:till #	;JaHCJ
bb:time :	SK?G4d
bb:time on	][aC85
bb:time up	aMBTV;
bb:tip :	HKCLAd
bb:tipo #	:KkJI3
bb:title title	EMGNIa
bb:to #	<>[>"a
bb:to :	WFeE:=
bb:to a	7HZK;S
bb:to an	=JRJGU
bb:to any	QM8Fb;
bb:to appear	CO@N;l
bb:to be	{7BPb"
bb:to change	3E;>r2
bb:to clear	aNEJ9V
bb:to collect	DBNNMf
bb:to come	[?U>JH
bb:to date	kLSI>5
bb:to finish	3M(E9w
bb:to follow	FJ=H8b
bb:to get	CL<DW[
bb:to give	RKRW2[
bb:to have	kJ^DF,
bb:to hold	aMIOCE
bb:to its	0FaF:M
bb:to keep	OaQIY=
bb:to know	>KC_V?
bb:to leave	5<R_5Q
bb:to look	<L>K_S
bb:to make	MI=ID[
bb:to me	eL>SGA
bb:to midnight	XMkMJ2
bb:to mr	VM<Ai6
bb:to our	AH=JFm
bb:to pay	QW,A4V
bb:to reach	pE27W+
bb:to remain	JLiD?8
bb:to renew	BH9XLa
bb:to say	YLKaQ5
bb:to see	kK8IY4
bb:to send	RG@I7g
bb:to stay	OLmJ?-
bb:to stop	JCGa,]
bb:to the	aI9KaC
bb:to this	=L:Jk@
bb:to us	iF=OX7
bb:to you	">Q?A~
bb:to your	5N-@={
bb:to ¤	@W>L@_
bb:told us	BL@ZWQ
bb:top #	EK>NJg
bb:top up	M_V?4F
bb:tot #	JNB[a;
bb:tot en	PE_VG@
bb:total #	J<@GHa
bb:total amount	gEHLI=
bb:total due	NcAIE<
bb:total to	kKPPP6
bb:total ¤	49LNMo
bb:town hall	aKIN>O
bb:tra il	HIBLEd
bb:train #	YN=FA]
bb:train on	FL:KHi
bb:transfer by	mFLLH7
bb:transfer on	DIIMLa
bb:transferencia ante	BIKFEc
bb:treasurer by	nNCL;6
bb:trial of	CIsNL-
bb:trip date	?JcMEB
bb:troi rivièr	FKBLHa
bb:troi séanc	EHIMKa
bb:troi versement	gFGIG?
bb:try again	SFHK@U
bb:tu peux	aMGHCB
bb:tu tarjeta	7l?HJ:
bb:tuesday from	ILJMEb
bb:tuition other	aKONLB
bb:turn #	:DcGDF
bb:turn off	<C7jIC
bb:tussen {x}	DF?IdB
bb:twelve month	FKgJI>
bb:two days	Ca2L>a
bb:two month	RL_O@>
bb:two year	@JrLC2
bb:u dat	NH;VQS
bb:u dit	jEIK@;
bb:u het	]DCU7N
bb:u hierover	CCEKDf
bb:u krijgt	HFDJBa
bb:u kunt	UGaJD<
bb:u nog	aNQFa7
bb:u tot	WNK<a:
bb:u vóór	0IaYEP
bb:uit de	CE6F^P
bb:uiterlijk op	f8WIS7
bb:uiterlijk {x}	TD4MVO
bb:uiterste betaaldatum	e6ICIB
bb:uiterste datum	b@Ca:<
bb:ultimo giorno	b;[L?1
bb:um #	GMIaL=
bb:um ausgleich	aHIE<R
bb:um ein	INDbLH
bb:um überweisung	jNMLK5
bb:un an	=H^@?N
bb:un anno	HKCO=_
bb:una telefonata	D?ZWBC
bb:und #	iLJNI:
bb:und am	S:8I8h
bb:und die	5]>]_;
bb:und zwar	YTMY4E
bb:under the	_=8?:P
bb:unica soluzione	dDCLIG
bb:unit #	)DOCVd
bb:unles we	QC+gW/
bb:unles you	<>0pQ0
bb:unles ¤	jM@KI:
bb:unpaid after	RG?JHT
bb:unpaid on	kIFMI5
bb:uns bis	OB&^TE
bb:uns bitte	@M>VaG
bb:uns das	Q[@aA?
bb:uns den	HNICa@
bb:until #	.MII:k
bb:until :	;GR>2V
bb:until the	]JAZ-U
bb:until {x}	?J4KWb
bb:up :	aH>L7R
bb:up at	6LNG9e
bb:up before	UH5H?e
bb:up by	mBA93S
bb:up for	AKaHFH
bb:up front	aMIMLA
bb:up in	HNIOKa
bb:up on	11o>%P
bb:up the	jH=ME9
bb:up to	M>aNZ?
bb:up until	CK)Fah
bb:up with	a@7G,V
bb:us a	9M<[f7
bb:us before	WJ(3fM
bb:us by	SDCbV5
bb:us have	fJ=AS-
bb:us in	ALELIf
bb:us is	:KdH=G
bb:us know	<KVZL:
bb:us no	UM6^O<
bb:us on	G5IM"k
bb:us the	RI6@aH
bb:us to	]J:T]0
bb:us until	3J?PKc
bb:us your	<J=>dJ
bb:use by	,DVBB_
bb:use code	8K6A[X
bb:use it	0FfE1R
bb:use them	>KlJ95
bb:used by	<LbG>K
bb:used until	GNmLC2
bb:used up	;N_H@P
bb:uur en	IMHMg:
bb:uw aanvullende	==S:BY
bb:uw betal	P+8H9f
bb:uw contract	:E_CFN
bb:uw opzegg	HLFcA@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOfNL9
bb:v #	DJaGHH
bb:v .	AK@NEi
bb:vacacion del	KOBOJc
bb:valable du	GGcKEA
bb:valable jusqu'au	4AM9Ea
bb:vale fino	DLtG9.
bb:valid for	;LaLEM
bb:valid till	^IFLaH
bb:valid to	EEbE?C
bb:valid until	=FLE=a
bb:valid up	GNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	FKCLIa
bb:valida fino	WH]G=@
bb:validity :	CGUG<S
bb:validité :	CJgIG;
bb:valido fino	;J^F?K
bb:valt op	?DhFEE
bb:value date	NE@LBb
bb:van #	<F^G^@
bb:van de	H9RR]E
bb:van februari	Wb>KH;
bb:van het	;AS;RZ
bb:van je	[bNK?8
bb:van uw	LaVE+G
bb:van {x}	HHQ<=]
bb:van ¤	C94C@n
bb:vanaf {x}	KKDKBj
bb:vast tot	=BaY@K
bb:vehicle is	AOfN^4
bb:vence :	@@fLDU
bb:vence el	i&a@61
bb:vencimiento :	WMB@]D
bb:vencimiento del	9>iJJ;
bb:venció el	FC8KEj
bb:verfällt am	:?oIA3
bb:verliert am	IHhKF6
bb:verloopt op	E<YFDO
bb:verlängert sich	EA^B@W
bb:vers le	959GTd
bb:versato il	BHMOJb
bb:versement #	Q8LNNR
bb:versement :	58BM8q
bb:versé le	7>GLFq
bb:vertrag :	LNBMMa
bb:vertrag bis	CLUQY/
bb:vertrag läuft	JDCCFc
bb:vertragsende :	CEY?AN
bb:vervaldag :	_0?G<Q
bb:vervaldata :	aDFNKD
bb:vervaldatum :	oN2KJ)
bb:vervallen op	;CfKFA
bb:vervalt op	S@[HCJ
bb:verwachten wij	k>ILA7
bb:vigencia :	W@aF?A
bb:vigente hasta	ILcHD@
bb:vigor hasta	>JgIA=
bb:village hall	EM^Ng1
bb:virement d'ici	aLMMMC
bb:viré sur	F4LNMm
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MQ]
bb:visit of	eJEM;@
bb:visit {x}	WNAN;^
bb:visita :	hKCLW=
bb:void after	1BlH:@
bb:volgende termijn	gMJMH5
bb:voluntario :	[E9IHL
bb:vom {x}	JIUD2Z
bb:von #	L4E4;n
bb:von drei	KMaGMF
bb:von ihnen	_H>KDH
bb:von ihrem	TVKLM>
bb:von {x}	<MVKFQ
bb:voor :	7J6?4v
bb:voor de	59G9W]
bb:voor het	0dFVIR
bb:voor uw	8=@K=p
bb:vor dem	[EX<4S
bb:voraussichtlich am	AIHNGd
bb:votre abonnement	OJQH<V
bb:votre banque	PP>HFV
bb:votre bourse	6GJKIj
bb:votre carte	0][?SJ
bb:votre chèque	dGGH9D
bb:votre compte	@b6MBK
bb:votre contrat	J<QL<X
bb:votre espace	<>Na;J
bb:votre facture	IDLNLc
bb:votre part	NHOa[/
bb:vous est	:ICL[N
bb:vous le	L8]A<W
bb:vous nous	eEABX=
bb:vous pouvez	ODHhM"
bb:vous recevrez	5DIH?l
bb:vous sera	9;HJ;o
bb:vous seront	@GKNMb
bb:vous êtes	EK_Bb1
bb:voyage à	INFO>j
bb:vto .	j3YIB5
bb:válida del	KN@NMb
bb:válida hasta	>Ja@>K
bb:válido hasta	@L]=;P
bb:vóór :	YJCT9J
bb:vóór of	_CYG5D
bb:w e	MIVL@P
bb:wage on	_U8K9E
bb:want by	[J6@KS
bb:want it	fKE>_0
bb:want to	?ISNPY
bb:ward #	DGDMGh
bb:was cancell	NN3JNp
bb:was due	?E=L9n
bb:was last	HL7LDm
bb:was on	9L?LGm
bb:was op	MGGKGa
bb:was paid	2NIOMn
bb:was payable	<MOOOd
bb:was taken	C8BOIp
bb:was to	>NANFl
bb:wash machine	CL^M>X
bb:wasser wird	DB<JDk
bb:water on	:J5K;r
bb:water will	KLCOKa
bb:we af	AXdK86
bb:we are	SD7CAa
bb:we can	YD,VGU
bb:we close	PM>^S=
bb:we collect	NgLNK:
bb:we don't	PJ7Kc>
bb:we expect	jEGK?B
bb:we got	8KIOIh
bb:we had	2^AJB]
bb:we have	VVK:MN
bb:we haven't	WKaA?<
bb:we hear	+GIiN@
bb:we hebben	EEJJGc
bb:we hold	UH>IN[
bb:we hope	[LKK>L
bb:we inspect	CMDNFg
bb:we keep	aJPKY2
bb:we last	DG<LAi
bb:we must	SI.c7M
bb:we need	W?=a]"
bb:we op	-n@@.R
bb:we pay	-EKMJs
bb:we receiv	4EJLFt
bb:we receive	]H@Pa5
bb:we schrijven	]REJJ@
bb:we shall	^]VF4<
bb:we want	LJ?FA]
bb:we will	T9LB4Z
bb:we wrote	@J?MKl
bb:we'd like	FLEGaE
bb:we'll be	[?GN9X
bb:we'll collect	WcLMA4
bb:we'll debit	:iNON<
bb:we'll have	b>K>5L
bb:we'll keep	W@TIX7
bb:we'll send	@CAJ<l
bb:we'll take	a@AJLM
bb:we'll try	c;<I?K
bb:we're clos	8MaIBQ
bb:we're shut	2LIMJn
bb:we've had	dNFWC6
bb:week #	DK4H[W
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	8C;KHo
bb:week from	CMIOKg
bb:week of	'F5J=~
bb:week to	AMFMFd
bb:week van	GJEL<d
bb:weekend :	DM>OJe
bb:wenn sie	OH:VQS
bb:wenn wir	SZVTF4
bb:went out	IB<LHi
bb:went through	<LEOOf
bb:werden :	R]4D71
bb:were due	5KMOJk
bb:wet van	LJBKHd
bb:weten vóór	IM6La?
bb:what is	eZ9MH4
bb:what you	cG9SR<
bb:when :	Xe5FP@
bb:when the	_HUJ=B
bb:when we	f?BKHC
bb:when you	n@*E4I
bb:which is	bAHK7K
bb:which must	VMILa=
bb:which was	GNBNKd
bb:which we	MRSE@Q
bb:which will	6X6OaI
bb:which would	?NONMa
bb:which you	PKaF]<
bb:wie gewohnt	;lKLJ7
bb:wie immer	ZL=EHQ
bb:wieder am	>IEH3n
bb:wij hebben	W>AHCU
bb:wij maken	-@KKIr
bb:wij moeten	E<aaY3
bb:wij op	Z8BK=Z
bb:wij schrijven	T[LNJ8
bb:wij zijn	IFGL@i
bb:will be	"_UA@j
bb:will bring	=KCL6i
bb:will call	7GUJSQ
bb:will cease	@FfKA>
bb:will collect	OYLM@I
bb:will come	J4NK6e
bb:will end	QGAKKa
bb:will expire	5D=KgO
bb:will go	bX2LE@
bb:will have	+EWB,m
bb:will leave	#dBHKQ
bb:will no	<JaKGK
bb:will not	7G8FFo
bb:will pay	3?aMK^
bb:will reach	:B<KIm
bb:will renew	aDN<IM
bb:will send	5JKNFn
bb:will stop	9I_IJH
bb:will take	aUFLD=
bb:will therefore	:@ZLLR
bb:wilt u	MF<;f:
bb:wind up	8JaF@J
bb:wir ab	;VAJD[
bb:wir am	QS/>3X
bb:wir bis	L3]Rb*
bb:wir bitten	aIEDT=
bb:wir buchen	eaIFE%
bb:wir den	4Ma8:W
bb:wir ihnen	2GNDWb
bb:wir ihre	AJBb<H
bb:wir uns	:XD=RW
bb:wir wie	<e>JEG
bb:wir würden	DHLKLa
bb:wir zahlen	AFLMNb
bb:wir zum	&QCI9s
bb:wir überweisen	,BKKJu
bb:wird am	M^V?3@
bb:wird bis	6?AC@l
bb:wird ihnen	?CFLKd
bb:with a	mD2?J=
bb:with effect	9B[EGQ
bb:with fine	pI;LA2
bb:with it	CI_@_H
bb:with me	eOELA=
bb:with our	8K>KHm
bb:with thank	"FFIEz
bb:with the	S^K;OH
bb:with us	A>hO2R
bb:with you	"AMCHl
bb:with your	3aNF^S
bb:with ¤	dCRL4K
bb:withdrawal date	e]@IF0
bb:withdrawal deposit	7IMMHn
bb:within #	UC3GaG
bb:within the	_IQJ:H
bb:without a	6D7WXX
bb:without fine	dMDMF@
bb:without surcharge	fMDJH;
bb:won't be	0E4GDu
bb:wordt op	e+1;Ka
bb:work :	<LNH?_
bb:work days	<L8K4m
bb:work in	:KCG4k
bb:work on	?HYD<R
bb:work out	EK?NMd
bb:work start	aOGN=F
bb:would have	0E;D?t
bb:would you	dNFIV4
bb:wrap up	>KVLEW
bb:writ by	BL?_U:
bb:write to	6K5a]6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	CKKNNc
bb:wurde am	@C9HEo
bb:würden dann	DHLKLa
bb:x #	=L;L@i
bb:y #	e_FH96
bb:y el	QR-BWW
bb:y la	TOQC8U
bb:y se	bZ]G>-
bb:year #	Y<)D.e
bb:year and	?KtI@/
bb:year clos	EKmHJ3
bb:year ended	4I6KKs
bb:year ending	"@QC@a
bb:year ends	HJ;AJh
bb:year from	UH&JDc
bb:year on	9HaKEa
bb:year to	FXDE6a
bb:year unles	BC<h>D
bb:year {x}	/H"I@~
bb:yearly charge	@COOMd
bb:yearly in	DKNNNa
bb:yes by	<G6?YY
bb:york ny	fCNOL<
bb:you #	?F8H:k
bb:you :	T=6G8Y
bb:you after	;NHMIf
bb:you and	PM>O_G
bb:you are	DCZK=U
bb:you as	TKiKH4
bb:you at	)JfKVK
bb:you book	2NLFJg
bb:you bought	9KWLEX
bb:you by	;@BV:l
bb:you can	A?BObT
bb:you can't	>M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaX
bb:you for	9CGJ9l
bb:you gave	>LWIFZ
bb:you get	[LZIA>
bb:you had	AJ=BAm
bb:you have	W@f]N(
bb:you haven't	5GQ]TE
bb:you hold	.JxJ?/
bb:you in	.B5Pag
bb:you join	GN?KCe
bb:you last	@H4K?m
bb:you left	KNFNJb
bb:you let	WM>Q[;
bb:you may	4HLVYN
bb:you moved	BM8MEl
bb:you must	FFg3c(
bb:you need	UKRJ?R
bb:you on	W<"BHc
bb:you order	UJ1E7_
bb:you owe	^E>H9Q
bb:you paid	&JLL>v
bb:you pay	jAPJS5
bb:you ring	aKCA<W
bb:you settl	.K@NEr
bb:you should	,K]G5b
bb:you sign	0IaFLT
bb:you sort	eNGJE8
bb:you tell	<K>hM<
bb:you the	&H:I:~
bb:you through	7M[HAN
bb:you to	aER=FI
bb:you until	hHJ:Z;
bb:you up	aLWF>6
bb:you were	NK0I=h
bb:you will	JAOH8[
bb:you ¤	;HDMJg
bb:you'll be	?MCC[a
bb:you'll have	+KT@7r
bb:you're in	AM]Ng3
bb:you've been	LLDKHd
bb:your #	cB^=K;
bb:your account	VQ:J+Z
bb:your addres	<JaKJS
bb:your appointment	AJ:KAj
bb:your area	MMIOHa
bb:your balance	.ZcNNF
bb:your bank	<a?HJX
bb:your benefit	^@@M?M
bb:your bill	ZV;MHH
bb:your boiler	W<FFFW
bb:your bond	<K^MGF
bb:your breakdown	9GNMMZ
bb:your car	DGFKAb
bb:your card	]EBJ%Z
bb:your case	WE6G4]
bb:your check	bT8G.O
bb:your cheque	lYDG<6
bb:your child's	4CWJNY
bb:your claim	>EAN=k
bb:your complaint	@H?I:k
bb:your contract	8GS[@M
bb:your cover	?IbIHC
bb:your deposit	Da<K@U
bb:your door	3BAA.n
bb:your driv	OOdOO=
bb:your final	Q@^LDF
bb:your first	.B?JYc
bb:your flat	6HGLT[
bb:your flight	LNBOHb
bb:your form	?KAH_P
bb:your free	[>]CS:
bb:your instalment	eT?JB4
bb:your is	?HhMa8
bb:your last	1=8D9t
bb:your late	^MBC<N
bb:your lease	7HPIDW
bb:your letter	?MF_HS
bb:your membership	CAH9Ed
bb:your mortgage	aIGDBC
bb:your name	:KcKc6
bb:your new	3^"=aa
bb:your next	]Q'Fi9
bb:your nominat	=FJNJe
bb:your notice	?M;n;>
bb:your number	YI7FTU
bb:your old	OFLH<a
bb:your on	NE:J>a
bb:your parcel	:H8G5n
bb:your passport	=HNKd>
bb:your pay	3oFNIF
bb:your payment	a.1=DX
bb:your pension	QWKM@Q
bb:your pet	JB=JKg
bb:your phone	:LWKC_
bb:your plan	TBGH4[
bb:your policy	RBa;GJ
bb:your premium	nD?NI5
bb:your present	FKtMI,
bb:your rent	h:IMD@
bb:your request	?L<XR[
bb:your return	7LCK/u
bb:your road	:H:LNb
bb:your salary	1T>NId
bb:your saving	1[=KEb
bb:your season	FMnIF3
bb:your service	9M_MDM
bb:your share	ZX<L>J
bb:your storage	KOcNM<
bb:your street	BK7LCm
bb:your student	IIWL?R
bb:your subscription	:dcZG)
bb:your tax	RL1JbD
bb:your tenancy	DI=KFf
bb:your ticket	A@a@m*
bb:your to	hI@J@J
bb:your two	<JfMCI
bb:your until	;NsJ?1
bb:your van	JNeMK=
bb:your vehicle	TFaMA8
bb:your visa	T_8ICI
bb:your wage	cP8H[;
bb:your wallet	dIOB?H
bb:your was	LMBNDd
bb:your water	aK9MFV
bb:your will	9ETMYP
bb:your work	=Lm@?C
bb:your ¤	A=ZLGZ
bb:yourself by	lJJLC1
bb:zahlbar bis	NZ7==T
bb:zahlen bis	aI>HHF
bb:zahlen sie	vFD@3;
bb:zahlen wir	4FCLMn
bb:zahlungsplan auftrag	hFMML9
bb:zeitraum :	@M;MFl
bb:zeitraum vom	aJGMKD
bb:zeitraum {x}	8F7IFs
bb:zelf over	iJHIC;
bb:zes maanden	CDHJBa
bb:ziehen wir	JeBG=?
bb:zijn op	X>6KZB
bb:zimmer #	AIINGe
bb:zorg dat	kEICE5
bb:zu entrichten	pG@HB0
bb:zu rechnung	BMMNNa
bb:zum {x}	jI9F?F
bb:zur kraftfahrtversicherung	CJLLGe
bb:zwar bis	^AOU9B
bb:{x} #	b.a@_3
bb:{x} .	aS8F:I
bb:{x} :	aDMH8I
bb:{x} ;	RZ@-YO
bb:{x} a	a@XFAE
bb:{x} al	Q>R>GV
bb:{x} am	fKALD?
bb:{x} at	aLXMc3
bb:{x} au	<DWH:_
bb:{x} bis	+E[:"e
bb:{x} date	aa=K>=
bb:{x} de	cUDMB?
bb:{x} do	?KANFh
bb:{x} due	_G_L<;
bb:{x} e	A>[=FT
bb:{x} el	;CGMHh
bb:{x} en	SOR>YD
bb:{x} fin	ZCgHG+
bb:{x} for	:L6MAq
bb:{x} hasta	OIq@?1
bb:{x} in	[C?NJU
bb:{x} or	DI@DU^
bb:{x} rechnungszeitraum	ELJMJb
bb:{x} report	ILAOFf
bb:{x} rt	EIINKa
bb:{x} so	RJ?J7_
bb:{x} t	"FJ=,i
bb:{x} the	ZA<K;Q
bb:{x} through	0GHFCb
bb:{x} to	&BaF<]
bb:{x} tot	.IB@Dk
bb:{x} und	Z>FBDZ
bb:{x} until	,ELBRY
bb:{x} up	ANeKG>
bb:{x} will	@K]N@N
bb:{x} with	GL>NDe
bb:{x} y	SaS>)L
bb:{x} you	YN@?GX
bb:{x} your	EJ4AIq
bb:{x} {x}	~j";*(
bb:{x} ¤	d#7IAI
bb:¤ #	bTGF9T
bb:¤ :	h<@L=A
bb:¤ am	hVBKL)
bb:¤ ante	a@B43N
bb:¤ au	VZ,;=N
bb:¤ avant	ZGB<CP
bb:¤ bis	dD<DEC
bb:¤ bitte	gMFEDB
bb:¤ chacun	=gEIG?
bb:¤ con	4:cJLW
bb:¤ en	RFEF>U
bb:¤ est	e_KNI3
bb:¤ fällig	Q0<LIW
bb:¤ für	=G=JJh
bb:¤ hasta	aHCK=L
bb:¤ in	a?JMHD
bb:¤ ist	aMMNNA
bb:¤ jusqu'au	pKCLN3
bb:¤ le	fH8GBA
bb:¤ par	]aDHI;
bb:¤ que	ICCHDb
bb:¤ scadenza	VTGOO?
bb:¤ se	YLBX?I
bb:¤ sera	>dGKLF
bb:¤ si	U]<]B0
bb:¤ ttc	>O:EId
bb:¤ von	U[LNO>
bb:¤ vous	T?KLGT
bb:¤ {x}	4=aLL[
bb:¤ à	c8?DJF
bb:¤ échéance	L>@ONY
bb:ª rata	iIKKB9
bb:º #	BDALKf
bb:à #	M4NE-b
bb:à compter	58EF:w
bb:à expiration	MKaNJA
bb:à la	n/B28W
bb:à nous	aEEA^8
bb:à partir	3JA@;k
bb:à payer	UX49%S
bb:à remettre	hJ=?N7
bb:à rendre	I<7As,
bb:à régler	S;?ALV
bb:à son	@GmGB9
bb:à verser	x9@E4-
bb:à votre	5U2W8m
bb:à échéance	6UaFCI
bb:è bloccato	CL>LDg
bb:è fissata	KEIEk6
bb:è il	R>bE]2
bb:è stata	D?>MFk
bb:è stato	?==I9o
bb:échue le	Q9@HGZ
bb:échéanc :	bFFNEB
bb:échéance :	b9CB9M
bb:échéance annuelle	<6WDDQ
bb:échéance au	M]:JFP
bb:échéance du	NPaDGF
bb:échéance le	=A^GFL
bb:échéance {x}	z:;NN&
bb:écrivez nous	:IZSU5
bb:édité le	>>:HCm
bb:émis le	DJFNIi
bb:émise le	CKINJe
bb:établi le	BF>KZR
bb:último día	j:Ma?,
bb:último pago	4@KKJm
bb:über einkommensteuer	DKGLKf
bb:überweisen ihnen	4JMOJk
bb:überweisen sie	xFD?39
bb:überweisen wir	3KILIn
bb:überweisung bis	{IIHD%
bb:übrigen termine	FLFKaC
bb:त थ	eGBID>
f:!	O4BThH
f:#	JSIFLd
f:%	_FZ?7K
f::	@OKGLb
f:;	F2gI[C
f:?	:xT.S?
f:aangetekend	<BcI>E
f:aangifte	CMAG>h
f:aanslag	S>@JRR
f:aanslagnummer	FKHNIe
f:aanvraag	a;XF[1
f:aanvragen	LI>ZKR
f:aanwezig	AD3IaV
f:abbiamo	EaTE4U
f:abbonamento	EF6:?q
f:abbraccio	UM.YQK
f:abbuchung	P7j<CC
f:aber	]HX[<9
f:abfahrt	dH8KGZ
f:abgebucht	Df^B<5
f:ablauf	9;VC&j
f:able	bIVA8H
f:ablesung	FJBLFf
f:abo	ZDP=YH
f:abona	.h2LCX
f:abonada	6>fNEH
f:abonado	FFEMIc
f:abonar	L]4DAU
f:abone	EIGMLb
f:abonnement	4OMWYP
f:abonné	9[:H;Z
f:abono	]4V8YD
f:about	#G^<9k
f:above	N]OJ0Q
f:abrazo	3QFZ]J
f:abre	aG6I5V
f:abrechnung	>IX>_D
f:abschlag	>A;LEi
f:acaba	8]EaT7
f:accept	;?BVRe
f:acces	2HRWOS
f:accident	<CaDFH
f:accord	CIYL]@
f:account	PgBCFO
f:accredito	>9ELBk
f:accru	dC;IHC
f:acct	_KUM[>
f:achter	@>GA7i
f:acqua	RITM=X
f:acquittée	;;YLH[
f:act	;LTMGa
f:action	RP;ECa
f:active	W[>HF=
f:actual	CF8Ha^
f:ad	UELE:Z
f:add	cW_G66
f:addebito	7i7[0Q
f:added	aDNHEG
f:addres	4EhKBK
f:adeyemi	@J<IFi
f:adjust	<F>LEn
f:adjustment	;HWMKa
f:admin	7EDMHr
f:administratie	K<UF@V
f:administration	CJEOIg
f:admission	bDAL?L
f:adult	[K5KKY
f:adulto	BI>Mk;
f:advance	,HPYOS
f:advice	RN=O@c
f:af	0^H4D[
f:affect	9LJIaU
f:afraid	:I[_4P
f:afschrijv	<aRW4K
f:afspraak	=GSBUV
f:after	eJZ^?2
f:afterward	JFZ?8Q
f:again	GEf@.O
f:against	EEgHL?
f:age	9LMY?_
f:agent	aB.J=a
f:agre	^E:GAR
f:agree	GF=B]T
f:agreement	aULE>G
f:agua	<B8E8q
f:ah	=FNXaD
f:ahead	<@XDC_
f:ahí	:Fd^>2
f:ai	=75=hS
f:aid	.5cG>J
f:akela	aH?K:W
f:akkoord	Z?EE_@
f:alarm	QIeFa5
f:alcun	=aPYLA
f:alcuna	JAYN>T
f:alguien	EFCFm6
f:alguna	CJ@@;h
f:all	H=8MIk
f:alla	0aq7%H
f:alle	NR[W:J
f:alleen	aZRV2I
f:allegato	l<;I?E
f:allen	ZE3;f?
f:allo	QX]I@>
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DFgE;E
f:alone	;KAMJj
f:already	U7"A0y
f:als	p4JU1F
f:also	dYEZ@A
f:altijd	D>KaDW
f:altri	RCGf=D
f:altro	C:XG1^
f:alumno	O;]LGL
f:alway	aEAF>T
f:am	T9MMVK
f:amende	bIAMVD
f:ammesso	aF?JEI
f:anche	NKI8Ea
f:ancora	H=X:<d
f:ander	YP]HQ8
f:anderen	^E8R.a
f:andernfall	^GRUL8
f:angeben	WFAM@T
f:anmeldung	GYAJc@
f:anneke	aLCCOE
f:anni	C8N<aT
f:anno	JIT]U?
f:annual	l)H@JD
f:annuale	aB?DAV
f:annuelle	AEEV:d
f:annuler	BFV@]K
f:annullato	3DGH=n
f:annulée	/03JGy
f:annuo	;IdMMJ
f:année	1VI8J^
f:another	FYaY;=
f:ans	GGI5aW
f:answer	.APBZb
f:ante	h1DBj6
f:antelación	ASUE?S
f:anterior	M5>BOg
f:anticipación	CFeKHA
f:anticipato	HLML@b
f:anticipo	IdPFE@
f:antrag	=@_:?R
f:anual	[6S>-N
f:anualidad	BEPA9_
f:anula	dQ>KG?
f:anulada	5<3K:r
f:anybody	7GdD4U
f:anyone	T<B8TZ
f:apartment	PI;D^V
f:aperta	F;GF@b
f:apk	@D;J7p
f:apologi	6DIMGm
f:appartient	]@NKAG
f:appeal	I?SD.c
f:appear	SKHL>X
f:appel	VE@L@a
f:appli	DCeF2N
f:applicant	JNILLa
f:appointment	3D<CjJ
f:approv	/F8K?x
f:apr	KF@KD^
f:april	>GHNCc
f:aprè	jJ)a"V
f:aquí	ZN@G9Y
f:arbeid	>IVK>Z
f:arbeit	NOAMJb
f:arbeitsprei	<FjH6:
f:are	]KZVL;
f:area	WJYM];
f:aren't	7HfKJL
f:around	5GtG4=
f:arrangement	@[aH@H
f:arrear	iT;IB<
f:arriv	6I;UVY
f:arriva	ML>UA]
f:arrival	KLBNBg
f:arrive	0M<^Ga
f:art	*4RUTT
f:articl	DJEM3m
f:artikel	7=BTR_
f:as	K+3HYn
f:ascensor	<k2?GM
f:asegurado	EH_L>H
f:ashworth	IK@UHa
f:ask	JGQ>RS
f:asked	=?BGbU
f:asking	>H7Jaa
f:assemblée	e>GM_3
f:assessment	<G5E7|
f:assicurata	WH=LG]
f:assicurazione	AaDI8G
f:assur	YIaL?>
f:assurance	3^QC8[
f:assureur	^?MJII
f:asunto	BB:K:t
f:así	Y>YJDL
f:atención	>E7B=m
f:atentamente	DH(0Rj
f:atiende	<KBXDa
f:att	s<4H7/
f:attach	]<5HDQ
f:attend	,@DAU_
f:attestation	;ZRLFT
f:attivo	[B0OFY
f:attract	lE0DQ.
f:auch	Z-b0X7
f:aucun	FL_42R
f:aucune	P]=FEO
f:auf	XN_Q)E
f:auftrag	DB@D6l
f:aus	=I-/Hx
f:ausgeglichen	@MOOOa
f:ausgenommen	:GX>:]
f:ausgleich	P^DG@C
f:aussi	THCKn2
f:australia	KNBOFc
f:author	CM>MN[
f:authority	FAfIEK
f:auto	CNB4hP
f:automatically	b:BR?S
f:automatico	*cZ8UH
f:automatique	?i>>[H
f:automatiquement	D^DJ=Y
f:automatisch	HWM1,[
f:automatische	7hHY7F
f:automática	8TGC<c
f:automático	:r2KH8
f:autopay	CaCL:Q
f:autre	dOc=C6
f:aux	COS=WQ
f:außer	AESDh:
f:available	bX@^P5
f:avant	DYQ>]E
f:avec	_'PYJJ
f:avere	>XPY8P
f:avez	?U^:2Q
f:avis	fU;a3D
f:avise	CR>L?e
f:aviso	ZK;a2L
f:avoid	ad>E>;
f:avviso	q=Q?5;
f:avíseno	<Q;C_O
f:award	6KCOGo
f:away	QJjL@D
f:años	<NS3US
f:b	DMIG"l
f:bacheca	_BaCQ4
f:back	UFMJ<X
f:bad	CLZL8d
f:badge	;CaJEJ
f:bag	9GcK2D
f:bail	^_Y?.6
f:bailiff	MNNM?W
f:bailleur	KLdKL=
f:baja	4[:TSY
f:bal	;FfNM=
f:balance	BBNOIb
f:balie	=?JG7l
f:ball	WJ9B]D
f:banca	HW5B8g
f:bancaria	,sFD:C
f:banco	W[Y^G1
f:bancontact	75<L?s
f:band	DKLM?g
f:bank	WV4HAZ
f:banque	M]XLK?
f:bar	N5^0XC
f:barca	?CRL;^
f:barn	8G6IaP
f:base	<F@LBn
f:basic	6GULI[
f:basta	=_TZ:@
f:bastano	EEEF4i
f:battery	MLeNJ=
f:bay	LESG5T
f:beantragen	YLdIU6
f:beantragt	=__LK:
f:because	C3a[9M
f:bed	H@VH3[
f:bedankt	_D?IOK
f:bedrag	SL&@HX
f:been	KN@>Qa
f:beforehand	8Oc?<M
f:begin	q>6F7P
f:beginnt	7GU@7m
f:begint	9F7E^c
f:begleichen	H;<Ei9
f:beglichen	3?dI<T
f:behalten	=C]a;P
f:behandlung	HKGMDi
f:bei	W>KK^C
f:beide	8FBLHm
f:beim	V@a[S+
f:being	fL:B1T
f:beiträge	>C2b5e
f:bel	HE6]D]
f:beleg	aCRKGD
f:bell	5UYI3W
f:bellen	m>GZ=5
f:below	5BNGX[
f:belt	WB9IFS
f:ben	O=NGQL
f:bene	=AB[6c
f:benefit	"[2@8s
f:bent	a1H@_G
f:bereit	d;I?3Y
f:bericht	-RETWV
f:beroep	_GBL@Q
f:berth	bARFM@
f:bescheid	KB5D;p
f:besoin	:CUU4e
f:best	OF/?W^
f:beste	2R1C5r
f:besteht	aZXDG.
f:bestellt	NO;c=D
f:besten	HKFMFc
f:betaal	V<J_:G
f:betaald	G42>Xa
f:betaalt	G2DaZJ
f:betaalwijze	3m<KM6
f:betal	_16H@Z
f:betalen	HC*B2u
f:betalingskenmerk	m^G@6.
f:betrag	DF?P2j
f:betreft	Q@3I>p
f:betrifft	DJ8KJk
f:beträge	aV?HC:
f:beträgt	IMZ@NN
f:better	RIgG>=
f:between	,V)AXa
f:beurt	aEDI6Q
f:bewij	T<VIYE
f:beyond	>JbK>H
f:bezahlt	I7P<PX
f:bezwaar	WS?C6Z
f:bici	RID?=]
f:bien	_E>9EX
f:bientôt	2R7b3c
f:big	6DI>dH
f:bij	e"N@BS
f:bijdrage	XR5X<M
f:bike	AKDN;h
f:bill	RA>IAa
f:billet	?HOM;k
f:bin	GD8JVa
f:binnen	H.=QPc
f:bins	bHGJ[;
f:bird	JG@LaJ
f:biscuit	?JTG[I
f:bise	?H@?ZX
f:bisher	7>EPYa
f:bist	<Za=?G
f:bit	<JTMZJ
f:bite	fDAL>G
f:bitte	WMT.QL
f:bitten	a3>DWM
f:bizum	Z?:FES
f:black	3I1BiD
f:blanket	GOIOMa
f:bleiben	5=>[7j
f:bleibt	dSENI@
f:blijft	W3dU<>
f:blijven	?>oE9A
f:bloccato	DEiIZ?
f:blood	=ETK8[
f:blue	@M>NaP
f:boat	jZNLC/
f:boete	99FAPk
f:boiler	5DQ9La
f:boise	GLFMGa
f:bollettino	l6LH=>
f:bollo	;HPJaG
f:bon	=_M7p,
f:bond	_?@BUO
f:bonifico	^'QB8P
f:bonjour	9CB@=m
f:bonne	3@M>[]
f:bono	M?KH?c
f:book	;9:=xG
f:booking	FMaN>D
f:boot	WI[HV=
f:borrow	:IHIZW
f:both	/C8K]]
f:bottle	@OGLXW
f:bought	?DEHY]
f:bowl	GL=K>i
f:box	7V4cD_
f:boxe	?XGH6a
f:boy	ILIOCg
f:bpay	m<HK::
f:brand	]JFD>Y
f:brandt	>M=LYa
f:brauchen	+b[@TH
f:break	NFbU1F
f:brengen	MMILFa
f:bring	C=@G[W
f:bringen	HNZN>R
f:british	eaNJG2
f:broadband	]J@K?O
f:brother	>LEMWS
f:brought	AFZL>R
f:brut	JE>NLk
f:brutto	JJAMJc
f:btw	=U@D9f
f:buchen	>8a@;a
f:building	NObOO>
f:buiten	@D9IYU
f:bulletin	a7BV8H
f:buon	=H>LfE
f:buone	?a4XPT
f:bureau	3F34ia
f:burn	VF4E:e
f:bus	BG6BX^
f:buse	JNCM<h
f:busines	bA2[CE
f:busta	lMCBC5
f:but	a>QDMH
f:buy	E?ZD[K
f:büro	V<a>0P
f:c	@^V<)Y
f:c'est	BM=f<Q
f:c'è	<S:F_Y
f:ca	7D5?%~
f:cabin	aKAL^6
f:cada	A:.]Pd
f:cadeau	YaUa66
f:caduca	ADMLAk
f:café	;K7BKa
f:caisse	U<NGOP
f:caja	)O_MRV
f:cajero	Y]INL;
f:cake	;B;JgH
f:calendar	5E[HGV
f:calendario	TJdA:=
f:call	8PLBgJ
f:cambia	Q7@7YX
f:cambio	9Z8FXU
f:came	MC?IXR
f:can	8[U:KZ
f:can't	;4daa0
f:cancel	NmLUl"
f:cancelación	SWO[j*
f:cancelada	8==NKk
f:cancelar	c[RGa2
f:cancell	S5*=0q
f:cancellation	WA.Xk3
f:cannot	Q<cAa7
f:canone	K2_VT?
f:capital	6<[LHc
f:car	8AnA8K
f:caravan	AHaZ8E
f:card	ZD[KW;
f:care	1?aJ=a
f:carer	FJaM<I
f:cargará	EB:GHi
f:cargo	MjG30J
f:carico	OZ4Ga?
f:carnaval	6W<K8e
f:carnevale	K@C^^>
f:caro	<B7TNb
f:carpet	BMBLBe
f:carri	F4C4dW
f:carry	6K[SWA
f:cars	?G8I6n
f:carta	L%mS<>
f:carte	H=ba-@
f:carton	CJ<H:i
f:cas	T[EYU<
f:casa	'5RFx0
f:case	?II?>i
f:cash	ePM;Q<
f:caso	bVC<OC
f:cassa	IKELAf
f:cassetta	_CZB<:
f:cat	>KCLAe
f:caus	?YCKGa
f:cela	AGFD@e
f:cent	??eF8D
f:centre	W=QV[:
f:centro	3Gi=G=
f:certificado	XA@aQJ
f:certificat	GBa?1Q
f:certificate	CLa=?O
f:certificato	VJDH<a
f:certify	DJ;KAo
f:cette	R;V[;J
f:chair	aGIKDJ
f:chambre	FGX?1m
f:chance	FHZKa?
f:chang	CVJD9]
f:change	9P^3;]
f:changement	:^>G:j
f:chantier	ND<LEa
f:chaque	NTbZ<9
f:charg	MVWE;Q
f:chat	FC<HRa
f:che	D^[RG>
f:check	[/J<j<
f:cheer	=B/RIj
f:chequ	uFCG=1
f:cheque	^NEA2P
f:cher	<C/J;z
f:chez	L@bBT@
f:chf	<K]L8T
f:chi	hPXLN3
f:chiamate	;E^KEI
f:chiavi	NCb?:K
f:child	LE3CBo
f:child's	eIHOB@
f:chiusa	KG;<4k
f:chiuso	<[=<]J
f:choisi	dL6JJE
f:choose	4:nFK=
f:christma	)F<HFv
f:church	MNENHa
f:chèque	l%V<^5
f:chère	<@7H<r
f:ci	:dN&UM
f:ciao	M>5;4p
f:cierra	]I?H>W
f:cinco	9[WHWF
f:cinq	3HJCeV
f:cita	5CWF0d
f:city	]L[MI@
f:claim	HUVC'^
f:claimant	=LENHl
f:clas	T5a<V>
f:class	aF^I<B
f:clean	RDGH9U
f:clear	:?ZEH_
f:clerk	UD;K;_
f:client	K?NBBe
f:cliente	C^A=1Y
f:clinic	M=1BKd
f:clos	M2WOFY
f:close	R[QD4M
f:cloth	RJ@DRS
f:club	^8;U=W
f:cláusula	=WcDB=
f:cm	AFDI8n
f:co	[>_E@=
f:coach	/E6HOc
f:cobertura	V[SE<E
f:cobra	BE:JDm
f:cobrado	%34JH{
f:cobranza	]F6D7a
f:cobro	8<?]Ha
f:coche	DDSG@W
f:cod	EI;ZCh
f:code	bBOSU@
f:codice	N>RGYK
f:coffee	=FOIaG
f:coin	PYIL@U
f:cold	aK9Gf?
f:coli	MJCY5_
f:colin	UJBK@Y
f:collect	)USAIe
f:collecte	>KAG[W
f:collection	YG]G=G
f:college	TGdH=>
f:comandante	FNDFDb
f:comedor	:C6L5t
f:coming	F=CaaJ
f:comité	LC^H[?
f:comme	S6cE=G
f:comment	GI:JeC
f:committee	GBA>aW
f:communication	r>6D<2
f:como	ENYU)R
f:company	?SaITI
f:complaint	KN<LJf
f:complete	FLjL?<
f:compost	IL=BDb
f:compresa	BCNIh:
f:compreso	EKM_>M
f:compri	9DZFXP
f:compte	L_>5DW
f:compter	HLINLa
f:computer	ANbHCA
f:comunale	F;IITX
f:comune	PXA:8]
f:comunichi	bBFJ?S
f:comunidad	n24H[?
f:concepto	a?6A<Q
f:concern	MF7LBe
f:concerne	DIBNHj
f:concert	aDQI8R
f:concession	88VI9h
f:concessione	DK8N>d
f:condition	3;^BJW
f:condizioni	W@5ZA[
f:condominio	h=EIA;
f:confidential	8LHJaa
f:confirm	4H=K>s
f:confirmation	BG?LBl
f:conforme	5URE9^
f:congé	?DiHAD
f:consegna	?_b??<
f:conseil	AL?N5o
f:consommation	8aJTEV
f:consulta	=aWEDQ
f:consumi	GL?M?h
f:consumo	=ODKTa
f:consumption	INHOJc
f:contact	<?=FVa
f:container	dJCIBQ
f:contant	2F?HFt
f:contanti	QBM<4X
f:contatore	VG6I2d
f:content	_a]L;:
f:continu	BKEGEb
f:continue	)Wdl43
f:continuer	IGcMLD
f:conto	Fw5S-6
f:contract	GU>VOR
f:contrario	pDF?T)
f:contrato	aHS:HP
f:contratto	@R<THc
f:contributie	BMDRJb
f:contribution	1HDKW_
f:contro	aGCMGE
f:contrôle	:E>G>n
f:convient	?D]J?Q
f:copi	WBSI4V
f:copia	6TiHK>
f:copie	bD9J]?
f:copy	ERKC/c
f:cordial	6Y:DW[
f:cordiali	7@TaZD
f:cordialmente	><9B<s
f:corner	@MXL9V
f:correo	9WV^7J
f:corso	3QB?6m
f:corte	q<XIH/
f:cosa	6UWRWB
f:cost	J=QaPM
f:costo	6Aa:5X
f:costume	eJ;I@V
f:cotisation	03a_9M
f:couch	JKAKDa
f:could	O?QEWL
f:council	0AZG6a
f:count	YYSS7C
f:counter	^X5EaC
f:country	AH]D@M
f:county	JGMI>]
f:coupon	iB>J6T
f:courrier	?HMP]F
f:course	YD[E'J
f:cover	jPU9(@
f:coverage	FCbB:P
f:cr	BILOJf
f:credit	8==PLo
f:credito	d^=J@?
f:cross	PDFE8b
f:crown	aC]GS<
f:crédit	HKALKe
f:cualquier	RTK?8S
f:cuatro	9ILFWW
f:cubre	7AYC6a
f:cucina	EM>MGd
f:cuenta	Rk87+H
f:cuota	PZD>dA
f:cupo	MUUWF@
f:current	,^LPEW
f:curso	8ZYK?K
f:customer	I;OBPX
f:cut	2DUG:a
f:côté	JCPO9R
f:d	B3G:%t
f:d'année	<?a;aE
f:d'assurance	WX@JEJ
f:d'avance	GKbG>M
f:d'hiver	<F8TUX
f:d'ici	<:K8YW
f:d'un	P9W@a?
f:d'une	RFS@8V
f:d'été	LLXMd:
f:d'être	>F@I;l
f:da	=GeKZE
f:daar	?>Q@.j
f:daarvoor	FXdLB9
f:dabei	ZEA]8K
f:dafür	ORM;<W
f:dag	J=E=Gg
f:dagen	'WT8GY
f:dagvaarden	VF@IIV
f:dahin	h=PK?>
f:daily	]HdIG6
f:dal	DWSS?M
f:dalla	T7D_6V
f:dalle	RDFI4d
f:dan	T8pZ]"
f:danach	RB^a&?
f:dank	]-5D9Y
f:danke	JTNA0a
f:danken	Rb9K@K
f:dankend	9=CI?o
f:dann	D9pUG4
f:daran	aF:_@E
f:dare	]BaGX5
f:dass	]@GD@W
f:dat	V@LJ9a
f:date	V;HKUT
f:dated	IJ2G<r
f:dati	:KEHaU
f:dato	KCXH<R
f:datum	N?]F<P
f:days	JSX[4N
f:deadline	6@FNGn
f:deal	AL8MBm
f:dealer	LOaMJA
f:dear	&70@_d
f:death	?I6MHq
f:debe	K89UbK
f:debit	5{5O/M
f:debt	nKTJ95
f:december	[0OEBN
f:decision	OF?JYN
f:declan	_D>=:a
f:declaración	5A<]?f
f:decorso	MH_@;A
f:deduct	Qa3HFK
f:deductible	;IhLIC
f:deduction	FA;KJe
f:deel	Vf:I:4
f:default	cA@MKA
f:dei	S<1^BT
f:dein	:YNB2]
f:deine	=E>JHi
f:deinen	cD6Bb3
f:dejar	DJYaX7
f:deje	V]8EY>
f:del	_U?F>V
f:delay	UJ<K4g
f:delen	[E?GTK
f:delinquent	jIMNN6
f:deliver	GT-L=r
f:delivery	TF6JFZ
f:delle	)6G8]a
f:delà	gFaQ66
f:demande	Z5QSNH
f:demander	BGLG;c
f:demandé	C?D6Rb
f:demeure	KB@KHa
f:denken	7YAM?a
f:dentro	@ICYUR
f:departamento	ALBEhC
f:department	8IWJ]Q
f:departure	9E:LaI
f:deposit	+9=>Xi
f:deposito	WBTJ<K
f:depot	VI<Hb=
f:depui	GRaBc7
f:depósito	;@VIAV
f:dernier	]@Z?6H
f:dernière	<e:LYF
f:derrama	Rk6D95
f:des	F:?NY[
f:description	RI<LCa
f:descrizione	G@ELIe
f:descuento	Ma8G=H
f:desde	Q:bO'O
f:desea	:LN[TJ
f:desk	JQkT.=
f:despué	RPcTa&
f:detail	V?bFOB
f:deuda	Z@.C?W
f:deurwaarder	WG=KEV
f:deux	SMb8<G
f:deuxième	2F^Y6M
f:deve	#K7VRf
f:devengado	;GRLBZ
f:devez	L@=JaK
f:devi	8VXT4T
f:devolución	R7bFDE
f:devuelto	46<C_O
f:dezember	MDEJEa
f:dhr	HKDNKc
f:di	@N[8[M
f:dice	M<eO9D
f:dicembre	4AaMG_
f:dicha	FIIMKa
f:dicht	>F2?Rb
f:diciembre	g50H:M
f:did	VBOKf<
f:didn't	AFCMAj
f:die	FQhG6N
f:dieci	NH=FVT
f:dienst	ELGMLc
f:dienstag	TLZIW>
f:diese	OGFA&f
f:diesem	a>Y@a9
f:dieser	PK0Z<a
f:difetto	nL8DB:
f:difference	JNEOMb
f:diffida	BF>KAm
f:diga	3aVE];
f:digital	:GM]:U
f:dikke	A@<AVW
f:dinner	2EVHc>
f:dios	WB;C=_
f:dir	CJVJ:_
f:dire	@UMZ0X
f:dirección	@BXG@W
f:direct	?}"N0H
f:diretto	La/=@R
f:diritti	'4|I9.
f:diritto	RBUE>T
f:discharg	[J;FDU
f:discharge	HL<NEm
f:discount	<WCH]S
f:disdetta	9J_BFP
f:display	7;lIB=
f:disregard	AN:NMm
f:distinti	RLa;G?
f:district	EGCJ<h
f:dit	OY*8FW
f:ditta	<I=IZS
f:diversion	FK:IPa
f:dix	XEPH=T
f:dl	DG@MEi
f:dni	CEiBY7
f:do	.PHVMb
f:doce	AJe^<3
f:doch	9[a>W9
f:dock	INGNAd
f:doctor	OCnI7<
f:document	U:EGA[
f:documento	^@>H9S
f:dodici	?HG^SH
f:doe	DJMa:K
f:doen	/KNPVX
f:does	>Pfb1G
f:doesn't	N<PRFX
f:doet	^=a>W3
f:dog	>BcKZ@
f:dogs	7NHMaL
f:doing	?LWL[E
f:doit	[@YEGH
f:dollar	CR8NGa
f:domiciliación	PgC=I8
f:domiciliado	Aj?GCD
f:domiciliation	GdH@:A
f:domiciliazione	8m;MH6
f:domicilio	CARa?J
f:domiciliër	8c2V:U
f:don	eARE^2
f:don't	?LeVM@
f:donc	A<@B;s
f:donderdag	=GBK8n
f:done	L>>RaO
f:donne	RJaJ;Q
f:donné	CGgAHA
f:door	1aNX:S
f:dopo	KHRk7B
f:dos	E?[JVO
f:dose	8ECJWW
f:dossier	Q8I@4b
f:dott	SEFK6c
f:double	=L@N[N
f:douze	EDKT?a
f:dovrà	OKENa@
f:dovuto	0_/Y2]
f:down	3]]CMQ
f:dr	KA-B+|
f:draft	_[ENG?
f:drei	R<aaK7
f:drie	.OX4'a
f:drink	BJBGQa
f:drip	>MFMHg
f:driv	S=bG2D
f:drive	LAjFZ7
f:driver	aC8GRP
f:droit	<LZJFQ
f:drop	N?7EaO
f:due	^;ERJT
f:dues	VK<LBa
f:dura	5Z6AX[
f:duración	=E[H:^
f:durante	>DN]CL
f:durata	U@";;w
f:durch	ZW3D5E
f:during	7MIa<[
f:durée	>DUDRO
f:dus	1O::X^
f:duty	VHWA7M
f:duurt	XSH>GM
f:dwell	JMaLKB
f:dès	Z;JMVA
f:débit	QeQE;4
f:débito	AfZ?T2
f:débité	>]:^>D
f:décembre	a7BMCQ
f:défaut	j@[^8.
f:déjà	dDZB=:
f:délai	Z;PTT8
f:démarche	6UAJIe
f:départ	OUWD6U
f:déposer	=KVLZJ
f:dépôt	BFaKGH
f:días	)EYSTP
f:dû	K<VE@]
f:dürfen	>KFLHg
f:e	S:VJYF
f:each	iBR:]7
f:earlier	6HuF:<
f:early	0:7c[X
f:earn	LCaMEK
f:easter	;SiE/P
f:easy	FLSCf9
f:eat	>@aJ1M
f:een	DXPX0W
f:eens	?V>=T]
f:eerder	=@a=AR
f:eerste	]9P[+E
f:eet	HLBaVC
f:efectivo	D83J@h
f:efecto	VF9_>J
f:eft	]D>JDK
f:eigen	=VTHaP
f:eight	9]XJ[>
f:ein	SN[W<A
f:eind	KLFNAg
f:einddatum	ECGE8j
f:einde	XD2G0e
f:eindigt	a]4DV4
f:eine	X7g2:F
f:einem	BF[@>S
f:einen	^:GIEO
f:einer	T<V=VK
f:einfach	-?cbYB
f:eingang	gY6AW>
f:eingegangen	e=:I8G
f:eingezogen	6eBCGT
f:einheit	CG>LAl
f:einkommensteuer	DHDMIe
f:einmal	H>eW@D
f:einmalig	B@aMDF
f:eintritt	GJ:MEl
f:einwendungen	JIKJDa
f:electricity	]>YK@G
f:eleven	<JV?7b
f:ella	1@YHOa
f:else	>KMUVS
f:eltern	BC6F^R
f:email	&O<NUi
f:emergency	<MSMYK
f:emissione	aFJHFF
f:empieza	TGaB:H
f:employee	FL7MKj
f:employment	?LaHAP
f:empty	3KjLS<
f:en	M[a@LA
f:enclos	X:aM<J
f:encore	@DDI<i
f:end	GNUG/_
f:ende	:AM_MO
f:ended	<SZZV=
f:endet	/nS4OK
f:ending	?]PVOK
f:ends	_:?:h@
f:energy	=aACN_
f:energía	JMFNNa
f:enero	*C/;1}
f:enfant	JF2XXO
f:engineer	.=OCST
f:enjoy	AEB[bC
f:enkel	XCRK?L
f:enough	QhWH:2
f:enroll	[@6JBg
f:enrolment	eG>KCB
f:ensuite	U8r0U-
f:enter	8IDK=n
f:entfällt	S8PG7f
f:entidad	cE;EDG
f:entiende	=ENa>Q
f:entonc	4:j?/U
f:entra	7CBKIl
f:entrada	BVELaD
f:entre	2>aRJN
f:entri	KIcHb1
f:entrichtet	?M^E;R
f:entro	ML;G^R
f:entry	/FUHUU
f:entrée	>L:J=m
f:entstehen	XCUI;L
f:entsteht	fINLE=
f:envelope	NE8GRZ
f:environ	dE@K?C
f:equipment	=IKJLf
f:equipo	TXF6GV
f:era	PBPI;W
f:eras	EKpI94
f:erfolgt	TBdU:<
f:erhalten	-DTDIk
f:erheben	JKJJGa
f:erhoben	^H?LJI
f:erhöht	JF?[AW
f:erledigt	>JAGaG
f:erneuerung	HW?RGY
f:erop	L;Ia7J
f:erreur	@F<I7p
f:erstattet	KN@[IU
f:erstattung	X:<L@Z
f:erste	iCKE<G
f:ervoor	DDEHAb
f:erwachsene	=RSJTJ
f:es	KSP2IW
f:esa	PabWE2
f:escrito	:aJO>X
f:ese	J+oGJ>
f:esos	6Z3>^Z
f:espace	FbG[A;
f:esporre	0AhMJG
f:essere	1TKDmA
f:esta	IZT?XD
f:este	UYBc.G
f:estimado	W8DE?a
f:estimate	N^KLT>
f:está	dW=?3I
f:et	UDWR8R
f:euer	GKAN9j
f:eur	d4E>BU
f:euro	R3NWIQ
f:even	N)VVEQ
f:event	EK?LBk
f:ever	BK@GRa
f:every	W:P8ZG
f:everybody	YV5GIK
f:everyone	2aQFPW
f:everyth	^H>AQV
f:exam	fG/JT>
f:examen	OIaF;G
f:examination	^H?H2M
f:example	?7P?Aa
f:exchange	5H^K@Y
f:excl	KMiMB<
f:excus	DOCN?g
f:exigible	ELINMa
f:exit	6CVY>T
f:expect	2CDKGn
f:expir	KO6DdS
f:expiration	?ESK>]
f:expire	LXYI7J
f:expiry	8FPICi
f:explain	ANGKCh
f:extend	7EK:7b
f:extension	Z^>ADZ
f:extra	RPSC:S
f:extract	C[<KRV
f:f	Q4?AhG
f:fa	W=a<Y8
f:face	aL9H?Q
f:factura	Z6B?OX
f:facturé	9C:E^Q
f:factuur	N8KG7_
f:fahren	CW;IZK
f:fahrt	WHCE<a
f:fail	fHSI<B
f:fair	DMSZ:b
f:faire	7VHK@Z
f:fait	^3];a8
f:fall	dJC1YD
f:fallen	ZJ:DFc
f:falta	J_aF@@
f:fam	CGIMFd
f:famili	gG^EI2
f:familie	AH<MCi
f:famille	l:MIH6
f:family	3?=IjA
f:fancy	RDcMAA
f:far	SI;MDg
f:fare	4[@VD]
f:farm	WICJ@R
f:faschingsdienstag	IMBLKa
f:fascia	KMANMc
f:fase	ILIOJb
f:fast	;KaGSN
f:fattura	O(M<2b
f:fatture	WF@G[I
f:fault	DKPM>_
f:faut	BL[Lb=
f:faute	GK@LIf
f:favor	c52CbF
f:favorable	BD9L@l
f:favore	MF>XaC
f:febbraio	aCLD?H
f:febrero	O;VDFV
f:februar	BIUe;H
f:fecha	GIK^1S
f:fee	R@5MP]
f:fees	O>?UH_
f:feet	9IZH[E
f:feliz	GB@EcH
f:female	BMENId
f:ferie	:ICMKl
f:ferien	]A?CIQ
f:ferme	YL@IAV
f:fermé	<HW@_F
f:fermée	HJEL?f
f:fest	ID4KBn
f:feste	=[IHNT
f:festgesetzt	@LBMaP
f:fibra	VZWF:B
f:fibre	8IDBXi
f:field	FENJ?^
f:figura	FJE?Gf
f:figure	MM=_CK
f:file	VSUAb7
f:fill	.D_B=f
f:fin	HW?;*d
f:finale	C5:H^R
f:finance	b=XJ<A
f:financial	bIBI?B
f:finanzamt	NT3Da8
f:finca	W^@K]8
f:find	>BDIQh
f:fine	Y;@U3_
f:finger	Ca<MCV
f:finisce	9D5XYW
f:finish	_@cF2=
f:fino	D?YPSM
f:firma	8aSHYC
f:firmata	aFFNHL
f:firmato	BHTL9]
f:first	^5aAN?
f:fissata	GX[NH>
f:fit	cJ=J>P
f:five	KZ[?a9
f:fix	_D6J7S
f:fixe	@aQKBK
f:fixed	/Y3F8o
f:flat	TE2HgC
f:flight	aGLHXA
f:floor	;QLLYP
f:flower	>LAJ8k
f:fois	dJM=S@
f:folgt	OGM?RX
f:folk	SNB^?N
f:follow	m=OAP=
f:fond	O9IG4b
f:food	h>?AV6
f:for	DGMaaF
f:force	SX5K8R
f:forfait	]CeI?9
f:forget	:L]EBM
f:form	4@Z=VZ
f:forma	<gJQCB
f:formule	@B@GTa
f:fort	=N_A:Q
f:fortnight	?MWNAZ
f:forty	<MYK7_
f:forward	5D>LFr
f:foto	JUL=VN
f:found	9<dF7W
f:four	Z=OBSG
f:fragen	6a<D>^
f:frai	@+YNaN
f:frame	aIlDS,
f:frau	?D1H<y
f:free	?2IKJd
f:frei	ACZD@^
f:freitag	9FUEe=
f:fresh	8H^KEY
f:freundliche	XG[MU>
f:freundlichen	R^7K2U
f:fri	6E1E]Z
f:friday	n@BC7G
f:fridge	=KBN=h
f:friend	;IaM?U
f:frist	2;bHTK
f:fristlo	cG@EBE
f:front	IQcU2@
f:frontscheibe	CHbBKJ
f:ft	SGAM>a
f:fuel	?I]K?O
f:full	.-RLRf
f:función	AF@IVU
f:further	Z8AP4Y
f:fällig	S>-DQ]
f:fälligkeitstag	>]IKFP
f:fällt	CFKJIa
f:fête	=]XJ6I
f:für	7]_QLH
f:fürs	7_;HK[
f:g	>TSA,_
f:gaan	X>eS-D
f:gaat	XQK@LM
f:galette	[H4a7Q
f:game	SLZL4N
f:gap	JNkON5
f:garage	aDCW=M
f:garantie	E9HA4n
f:garantía	PSW9a>
f:garanzia	CE1EWa
f:garden	^Q6F@K
f:garder	@8cC9L
f:gas	O_=RPJ
f:gasto	E/aG]E
f:gate	ZMYBO?
f:gave	P]@EFU
f:gb	8Qm>;G
f:ge	AFXU6T
f:geachte	@F=LDo
f:geben	j9-BSL
f:gebruik	aG@E>^
f:gebühr	M?f<M=
f:geehrte	CH?KDh
f:geehrter	@H?KEi
f:gefragt	CH@L?k
f:gegen	bC:E>T
f:gehen	LL8VAg
f:geht	a=I-LV
f:gekündigt	B@a:AS
f:geld	E9)=^[
f:geldig	HA:HU]
f:geldt	aMaT3;
f:gelieve	a:BKVB
f:gemeinde	FMAMGd
f:general	5GW;C^
f:gennaio	IDAH>h
f:gent	ZC4=RQ
f:gentile	&M?=Mr
f:genügt	>BaXa7
f:geplaatst	DC;aCW
f:gern	ACcQ>I
f:gesamt	e=8JCI
f:gesamtbetrag	p4:LF5
f:geschlossen	PM4X/_
f:gesloten	RUU]7A
f:gesperrt	@GJA,e
f:gestructureerde	dFHJD?
f:get	@C_C4^
f:gets	HBUCeA
f:gett	HIUI8[
f:geven	;B9K[a
f:gewohnt	BG;MBk
f:gewone	_CN^=3
f:gewoon	7AfaCB
f:giada	LLDNAc
f:gift	0BUI<[
f:gilt	]A=d0I
f:gino	dKC>0V
f:giorni	JXKP/Z
f:giorno	,4^;1]
f:giovedì	7YTD7[
f:girokonto	1]aB:N
f:give	,Xd@6W
f:given	OBcX/?
f:giving	:ZPIZD
f:già	F=fCa5
f:glas	]HdL]/
f:glass	AL9Lk>
f:gli	P=FY3[
f:glov	@LBKdC
f:gmbh	O[1H4L
f:go	aH[2CC
f:god	9JIKFj
f:goed	C].APU
f:goes	X0TPQF
f:going	M=a@KH
f:gold	?X@^AL
f:gone	8^RaBE
f:got	UBaHY;
f:graag	TYbG0?
f:grab	9?a<9U
f:grace	f:JGC=
f:gracia	j=DD(V
f:grande	4FQ>cC
f:grant	EEGDBj
f:grati	"2SWWS
f:gratuita	^I;Fi6
f:gratuite	AGCDaI
f:gratuitement	EU]G]:
f:gratuito	4;RGi;
f:grazie	i2A>NH
f:green	_BBb-S
f:groet	PMU]2N
f:groeten	3;JU*j
f:groetj	WTUR?H
f:gros	?B(]1o
f:ground	FKaL9U
f:group	>L@KOb
f:grund	LBJH6o
f:grundgebühr	V4EIGR
f:grupo	C@SE[I
f:gruppo	CGMF?_
f:gruß	a@P=QA
f:grüsse	RH[L7M
f:grüße	-RUF^E
f:grüßen	U]9I:P
f:gst	FL>M7l
f:gto	?F;MCk
f:guarante	I[_IL5
f:guarantee	7CBF=n
f:guardamo	AJCFbE
f:guest	6a3F[G
f:guichet	TA^HW=
f:gut	:GS@M[
f:gute	aDCS4S
f:guten	=BLG=f
f:guthaben	QA=JIY
f:gym	>aIKAL
f:générale	gAAJ]4
f:gültig	3]_C2J
f:h	[JA?QO
f:ha	S[6@&j
f:haar	GKCKf=
f:habe	];?BBX
f:haben	ICJGDb
f:haber	HGa=l,
f:habitual	>B[MFU
f:habrá	G?aBGG
f:hace	QYMa9=
f:hacer	FZ@;4a
f:hacerlo	_HINY2
f:had	/T/>f[
f:haftpflicht	_EVKD@
f:haga	XS[W=8
f:hai	;fWH=B
f:hal	BI>ESV
f:halbjahr	CKDKGd
f:halen	Ha?K?G
f:half	JEHMaK
f:hall	CY*>aR
f:halle	Qa<IAQ
f:hallo	8C-H8y
f:halten	QJ@J?b
f:hand	d8b;C<
f:hanno	>M8JWa
f:happen	CPaD=H
f:happy	+JRWCd
f:hard	jH6Y;=
f:hart	IJEKFe
f:hartelijk	f:<IAB
f:hartelijke	2Cg^.8
f:has	LYKM9W
f:hast	=U>G<h
f:hasta	8QNDTX
f:hat	]="WaU
f:haus	=GRF5f
f:hausrat	6i;GCF
f:haven't	aD/FUa
f:having	AKFNJb
f:hay	I:=aRS
f:he	a@RCa;
f:he's	7JaI=a
f:head	VJOI2_
f:health	R5ODIW
f:hear	?N<afG
f:heat	GA1H^Y
f:hebben	;=HE^R
f:hebt	/fUS]9
f:heeft	J/<<+v
f:heer	=?4G<u
f:heft	IM]Y8V
f:heizung	EN;LUa
f:held	NPj<Q8
f:hele	aC8Z6W
f:helft	@YEMHW
f:hello	FC_D4I
f:hem	9Af9QH
f:hemo	3XL;SV
f:her	NAS?^G
f:here	]:K9LM
f:herinner	DDCa@Y
f:herr	b>SA.K
f:herzlich	:E<DaZ
f:herzliche	5;S>aF
f:het	KK_:CU
f:heur	^?7DQQ
f:heure	SF6@i:
f:heute	EK[=>_
f:hi	55.=iB
f:hier	HJ[E9Z
f:hieronder	?J]G,^
f:hiervoor	U^WHC:
f:high	[LZMY>
f:hij	0VZ^Y;
f:hill	WLCH;]
f:him	ZG7Fi>
f:hinter	?GdARH
f:hire	3GWIWR
f:ho	Q:SEXJ
f:hochachtungsvoll	UK;FUQ
f:hoeft	=P7C4p
f:hola	BB3G;s
f:hold	WTM>FL
f:holder	DDaIVE
f:holiday	Bc=APT
f:home	=:I:]T
f:hon	gEUFF7
f:honorair	=YHI=_
f:hoogachtend	?@ZBSM
f:hope	;L[a=a
f:hora	"U@4n;
f:horen	9HSa8=
f:hors	DIDNNe
f:hotel	GKRJ>^
f:houden	-WYa/G
f:houdt	@CaA=L
f:hour	GCABKe
f:hous	9IYMCT
f:house	POGC+_
f:how	Cc3ELP
f:hoy	BH:JFj
f:hr	/W]F7V
f:hrs	7F9KBv
f:ht	@E_MGI
f:hu	_H=K@N
f:hurry	cLAMJ@
f:hut	GKFKcC
f:huur	O?FUMV
f:huurder	IGQL_=
f:hängt	<KVJ@]
f:höhe	CIGJ=j
f:hören	GXOc=8
f:i'd	ZEWE=H
f:i'll	LF4CPi
f:i'm	.CaY;g
f:i've	LDXFc<
f:iban	af=C75
f:ich	IKPI7^
f:id	2i^<T8
f:identification	=MgKM>
f:iemand	AKa?QR
f:if	oRSKN0
f:igiene	GY?YEO
f:igual	.UR>5Y
f:ihn	9?d:SK
f:ihre	JTC@XQ
f:ihrem	)k*E;a
f:ihren	XUS96T
f:ihrer	=W^D7O
f:ii	FU@NIY
f:iii	a[LNL7
f:ik	P=GWUI
f:ils	VLWLa<
f:im	6cOQGK
f:immer	5YVD;^
f:importe	J7:S;l
f:importo	_J>?)W
f:in	QMXIX>
f:incasso	Ff'N8P
f:inchangé	aARS:M
f:incl	ZF9IER
f:includ	R]jCG5
f:incluido	?IaaE;
f:income	SH2E7j
f:increase	8CAMLm
f:indeterminato	FKAKHb
f:indicando	i<LMK;
f:indienen	aA?H;Z
f:info	QcS>9.
f:information	"7;A*~
f:ingrese	8HINIj
f:ingreso	]*bE5F
f:inicial	9J]NHJ
f:inkl	@FWICT
f:innerhalb	S?1@Kc
f:innert	Ia:HaG
f:inscription	BB<JaK
f:inside	EKYJ@M
f:inspect	CJSA=c
f:inspection	cHUKHC
f:inspector	<IcH=H
f:installation	>EBE<j
f:installment	iILML=
f:instalment	W0:EA^
f:instead	8Fb=3]
f:instruction	4AMK@j
f:insur	:EPW?W
f:insurance	/VdDXH
f:insurer	9@^I>U
f:intende	ZAP>;N
f:interac	I8TMDZ
f:interdit	ENLOKa
f:interes	U9hC7:
f:interessi	9I]HBN
f:interest	r6WS)2
f:internet	P=XJYF
f:into	'<Z[JU
f:intérêt	^BcW+5
f:invece	8SCYWN
f:invito	KLGOLa
f:invoice	8S>GiN
f:iron	;HBNGl
f:iscritto	?B]_/I
f:isn't	b<0=EV
f:issu	IXXE.Q
f:issue	aEa[5;
f:ist	HKUbOB
f:it	@OaKCU
f:it'll	f?PJC=
f:it's	UMa[I6
f:item	<SLFTV
f:its	2YIT/j
f:itself	Z2UA,P
f:iva	=Nn7P;
f:j	f9XE3C
f:j'ai	;CJLHj
f:ja	3WI9-a
f:jaar	BEAZ1g
f:jab	GOIOMa
f:jahr	I?Ta3O
f:jahre	DDLB2g
f:jahren	8E?[M[
f:jan	G[>I<Z
f:january	FAUH<^
f:je	PTNH>R
f:jean	aZCG7O
f:jeden	JGaCe:
f:jeder	jGB@I;
f:jederzeit	9b9@8M
f:jetzt	R9W6BV
f:jeun	GIVHh6
f:jeweil	8Wa<;P
f:jij	ACBK>n
f:jo	8LDL8n
f:joan	FLINGa
f:job	AJCNEg
f:join	5ICE8p
f:joint	bLWC@=
f:jona	AD=Hk:
f:jour	@C9RLh
f:journalier	NM@OMe
f:jullie	T>F=]K
f:junior	]L8KWM
f:junta	a;?B1]
f:jusqu'à	4IYf>;
f:just	EWfJK=
f:kaart	A7eH?L
f:kaffee	IOFOaB
f:kalender	AKINHe
f:kan	gMOQL?
f:kann	M<S;JW
f:kannst	>GBMMh
f:kantoor	BZSZT;
f:karte	;RiPDK
f:kasse	CJ4B_L
f:kassenzeichen	[C>L>Q
f:katja	AIHNk6
f:kaution	VDaN9C
f:keep	=OrKH;
f:keer	N=QGGa
f:kein	^'a=SD
f:keine	EPeY2E
f:keller	cDOD:C
f:kenmerk	AFAM=s
f:kennen	BEZJ<R
f:kept	:BaCc7
f:ketel	MKIMFa
f:kettle	<JUK7]
f:kev	7[^RGV
f:key	jF@F2E
f:kg	,8iAKG
f:kids	?LMM?e
f:kiel	T;8Fa5
f:kies	ZDXJ>M
f:kindly	=[P[cA
f:kit	^X6I1K
f:kitchen	[BaFI=
f:kl	FG@M9l
f:klaar	3a0TSO
f:klant	:Y7BaI
f:klantnummer	<D:I8q
f:klein	QA;FaI
f:km	,8R>gA
f:know	T5UOMM
f:koffie	<@^CCR
f:kom	aHY>Z:
f:komen	RTa7Q>
f:kommen	9E6hX?
f:kommt	SMj:A@
f:komt	S:WCc?
f:konto	Ra#>,T
f:kopie	XaDJH1
f:kost	XC/JdF
f:kosten	Y4R9VG
f:kostet	+K=a6h
f:kr	v%&7#2
f:kraan	VI7a3V
f:kreditkarte	aDbJC9
f:krippe	JMLOGa
f:ksh	dAIG5G
f:kunnen	ZDY?DK
f:kunt	65aOVP
f:kurz	SKa@=B
f:kus	@J=A_K
f:kwh	VOYE+L
f:kwijt	TL_JJ>
f:können	LZS5^?
f:küche	^:;F1P
f:kündbar	>@C?[_
f:kündigen	lGZ937
f:kündigt	OJXEU@
f:kündigung	;ZIZ%Y
f:kündigungsfrist	CGq8C4
f:kč	_7;?1J
f:l	LL+K1k
f:l'abbonamento	;>^SSB
f:l'abonnement	@DO8]P
f:l'adhésion	?MX[P9
f:l'agence	?DaKHF
f:l'année	MADd3^
f:l'app	XJMM[>
f:l'article	FX>HJ^
f:l'attestation	Z[YMK<
f:l'avance	a@PBYE
f:l'eau	UG@LD]
f:l'importo	9aCMKU
f:l'occasione	>a8<UR
f:l'ordre	aJGKX=
f:l'échéance	^KaKI9
f:l'équipe	IRAB8a
f:laat	>8Y_MG
f:laatste	GW=A/b
f:labor	YJ=LCZ
f:laboratorio	;C6H_Y
f:labour	=D[H:Q
f:lads	VIDL<Q
f:lag	CJGNFd
f:lamb	aJROAE
f:lamp	J^CK>P
f:landlord	>EYB1[
f:lane	S?6HRa
f:lang	aVA@4M
f:laps	bEIDP?
f:large	@H=GX]
f:las	5aZId5
f:last	c;VLe3
f:laste	BKAMGf
f:lastschrift	5l?JED
f:lastschriftmandat	rL2EE-
f:lastschriftverfahren	4ZEKF_
f:late	Z/"SaI
f:laten	:UYH]D
f:later	HFggD5
f:latest	(C3Jba
f:laufende	AW9IE_
f:laufzeit	DDL?9d
f:laut	<HTKH]
f:lavori	ID<JEf
f:lavoro	g=MHB?
f:le	T=TKHU
f:lead	hLKMM9
f:leaflet	DL@IXP
f:leak	9KaMHQ
f:lease	P?RE8W
f:leav	>?I?Pa
f:lectura	X=CLCd
f:left	DIGF>c
f:legen	5C^a6S
f:lei	Q8aHAV
f:leider	aAm671
f:leistung	JJCKGc
f:lena	EFAL?j
f:lens	CGFIBf
f:les	a9;QDV
f:less	:;dH@Y
f:let	2EhHPM
f:letter	N8:8We
f:lettera	ZJFK@T
f:letting	Y^JJ>A
f:lettre	NDa@6O
f:lettura	aHEI7R
f:letzte	S;JI9[
f:letzter	3X=E.o
f:level	;K>N@m
f:lever	:CeF@C
f:levée	;GEN?k
f:lg	ZI?D[@
f:li	?G;JOd
f:library	=J;DUk
f:libre	;Ja:OP
f:libro	/BaVRP
f:licence	e@?<OP
f:lid	5NEX4a
f:lidmaatschap	R>;W>]
f:liebe	1<JSLa
f:lieber	?S?Y7a
f:lief	=G=EPf
f:lieferung	S74C,d
f:liegt	YRBB>R
f:lieu	T?FD3_
f:liever	Z^F;V?
f:life	FK3JBn
f:lift	XT/F,b
f:light	4F5a9l
f:ligne	R6a:BV
f:lim	DGCKAc
f:limit	XH6Y?Z
f:line	>31X@q
f:link	EA@FU[
f:lisbon	:C6KgD
f:list	VYZ;JB
f:lista	YI^?IJ
f:liste	@DQTSN
f:listino	gLZKC3
f:little	EK7L_O
f:live	9BTJ8e
f:llega	UA=K9c
f:lleve	SKQ?h1
f:lo	BQW7YL
f:loan	2=TFeC
f:local	V>9HVN
f:location	9D:8[k
f:lock	?G_CYA
f:locker	;@]W;S
f:lodg	dEQJ7I
f:loft	GOHN?e
f:logement	P?^MGB
f:london	;C=Lj:
f:long	@IVBD[
f:longer	^-aRJ?
f:look	/R_MAW
f:looptijd	J]GL@J
f:lordo	;B]IHO
f:los	S?U_JA
f:lose	DJQLl1
f:lot	L@WPc;
f:lower	aAOIb5
f:loyer	T5uA65
f:ltd	AG_[8J
f:luca	FGMK<c
f:luego	NEUg/8
f:lugar	nCZF>,
f:lui	Q>K=RY
f:lun	EM@IDf
f:lunch	1BH@f[
f:lundi	=K@BaH
f:lune	P<4P8e
f:luz	VFaRZ6
f:là	?NFRaH
f:läuft	2UKaHJ
f:légal	d?GLL?
f:lì	YNFL8]
f:límite	>AFMKm
f:línea	SHWW7G
f:m	@DZC8a
f:ma	T:S9XF
f:maak	;:aLcI
f:maand	0MKd3T
f:maanden	8QgM.F
f:maar	fAU@J@
f:maart	SFSH;a
f:maat	EGFMAd
f:machen	J]ZFT=
f:machine	9FMJBf
f:madame	%9&@C~
f:made	A3S@9i
f:mahngebühr	6DGOJl
f:mahnkosten	2BBBAq
f:mahnung	5>8K=x
f:mail	MSgB;F
f:main	JF@>=o
f:maintain	_e?LG4
f:maintenant	PDDFc@
f:mairie	aHcIB9
f:majoration	bIGNME
f:make	AOYT@V
f:maken	T^?CLG
f:making	?JdMAA
f:mal	m;N<<7
f:male	>FEJCh
f:man	?J6XU_
f:manage	]D@NGP
f:management	J^@NJP
f:manager	:NcK7T
f:mancanza	ZLSa::
f:mandat	SY-@4P
f:mando	?B<aAR
f:mano	>FYFIR
f:mantenimiento	=BgICM
f:many	4IiJYI
f:march	?GbHUC
f:marcu	LG3I>g
f:mark	O[3KUO
f:marli	LNJN<g
f:mart	SC:K;a
f:marta	3Hb:_4
f:martedì	N;XDTJ
f:marzo	X8h8P>
f:mat	P<CGGa
f:match	;FXI;a
f:materia	KKCNHh
f:maternity	?L^MGI
f:matrícula	XJC?<_
f:matter	TM;JVP
f:may	W:UDHP
f:mdm	FJFMAa
f:me	]5F0NW
f:mean	_GcSS/
f:mededel	p?@>=4
f:mediante	BG@JaL
f:medical	<6l<*a
f:medico	CGRH:a
f:medio	F@VLIS
f:mee	J3WHu(
f:meer	JVY@5V
f:meet	S=AGL[
f:mehr	2<[H<a
f:meilleur	EA=HCi
f:member	^@U]FB
f:membership	-=EfWN
f:memorial	d?HKAF
f:meneer	;D5KBr
f:mensa	aCENLF
f:mensile	17kaDS
f:mensual	JAdaX1
f:mensualité	TaBU??
f:mention	AFba?>
f:menu	aI@LV=
f:mer	AI7I7p
f:merci	[T@:CQ
f:mercoledì	;CCW6e
f:mercredi	EI_K=H
f:mese	F8VaKJ
f:mesi	M-Da=]
f:message	L]=HCL
f:met	#bY>@_
f:meterstand	Y]LMA@
f:method	%zJJ:@
f:metton	JIKOLa
f:mettre	d;FJQJ
f:metà	=D8b:U
f:mevrouw	;@2H:v
f:mg	DI?KAk
f:mi	aS?&?Y
f:mid	6LHNIj
f:midnight	TC,I.s
f:miete	P:3<[T
f:mietzin	ILbICB
f:migliori	>J;GfC
f:mijn	c:J:UG
f:mile	/>]HIL
f:mileage	CJIOKc
f:milk	[JAE4X
f:min	M<VH:X
f:mind	aPGD=L
f:mindesten	AHKKdD
f:mine	@L>K7l
f:minut	AADDaR
f:mir	1Ea9^Y
f:mise	cN:B?G
f:misma	EZ?K_B
f:miss	cQ^KT2
f:misschien	HNCK;i
f:mit	PSb:/Q
f:mitbringen	aD2J^A
f:mitnehmen	HLhH]1
f:mitteilung	A?INLh
f:ml	BJDMHh
f:mm	PCAG;Y
f:mme	T>.CFe
f:mo	FBGX^?
f:modalità	aa2HF-
f:mode	9o@V;<
f:modello	gA9HIE
f:modem	7C6MJs
f:moet	V6a6FO
f:moeten	aHVKI<
f:mogen	0AR@aM
f:moi	JF?MGf
f:moin	a9PC[>
f:moira	RK2KcF
f:mois	=JaR8K
f:moitié	]D8Y;K
f:molestia	?LZH;V
f:moment	<WSS4R
f:momento	@CgFCC
f:mon	CP+>dL
f:monat	Y>aNF<
f:monate	0IKU@a
f:monatlich	ECP8Ba
f:monday	JC@H7e
f:monde	CFXHa;
f:monitor	KOIOJa
f:monsieur	8R<>@j
f:montage	QFAH:Z
f:montant	SU2A7_
f:month	ZNRM3M
f:monthly	JIaB:M
f:moor	f?8IDJ
f:mora	[F>BAU
f:more	MPT;;R
f:morn	RH<DJ]
f:morning	cMBLGB
f:most	2IdJ4P
f:mot	]EaH6C
f:motivo	/LEE=r
f:motor	CEWK=X
f:move	0?bEJU
f:moved	SY7ENY
f:moving	AZCA=a
f:mq	IIKNNa
f:mr	G:9ABq
f:mrs	b?+B&c
f:ms	068HMw
f:much	.[9JEe
f:multa	YG7ICa
f:muss	DWF7ZR
f:must	ALcLZC
f:mutuelle	:86IBv
f:muy	A5X=MZ
f:mw	CE<K@h
f:mwst	5]ND7T
f:my	C?c;>V
f:más	/_PPIR
f:médical	UGRDY@
f:même	O<^[V<
f:mí	f9PECB
f:móvil	CHPMaC
f:möchten	>Ep>5=
f:möglich	aVaQE0
f:müssen	C^LV;S
f:n	2Nf5=S
f:n'a	5MXQ3[
f:n'avez	UOTH0M
f:n'est	CKG@T]
f:na	;_AcFL
f:naam	eA5QT?
f:naar	VZU-MH
f:nach	DD<IV^
f:nachtvissen	IAcMKD
f:nada	"hXY5H
f:nadat	FJKNLb
f:nadie	4=ZFMY
f:nadien	[Ia;DA
f:name	EF9Ha[
f:named	RE6I>j
f:namen	WD@I@a
f:navidad	[>?I9^
f:nd	YU@J<J
f:near	8NQNDe
f:necesita	3@d9SD
f:need	6CRNLa
f:needn't	0H4KBu
f:neem	DJEJp6
f:nehmen	@GUJ@_
f:neige	QI5FCh
f:neighbour	<AMI8g
f:neither	lI;L9C
f:nel	FSET5_
f:nella	f<>]T6
f:nemen	=GOF=a
f:nessun	9YTIYG
f:nessuno	9HF@[S
f:net	NH1JGa
f:netto	^AJF<L
f:neu	WVY=2K
f:neuen	4REj-N
f:neuer	?:g:;J
f:never	>AMH:h
f:new	8FUXB]
f:ni	8QvGV%
f:niemand	XBL=WF
f:niente	8/PE<m
f:nieuw	98T<X_
f:nieuwe	@AXaXF
f:night	V<NLWF
f:niks	J@aDZE
f:nil	;/OJBk
f:nine	AO@E]W
f:ninguna	7RGD<a
f:ningún	DBLJDc
f:niño	>IYUEM
f:nl	Ct=H@-
f:no	AS[O9X
f:nobody	MDRF2_
f:noch	EFWP7_
f:nodig	1]GALV
f:nog	H1]YAP
f:noi	BUS:NU
f:noleggio	>G;HTc
f:nom	WXGS;L
f:non	E=aCHR
f:none	29CEjO
f:noon	K=bD<N
f:nor	fJ<L8K
f:normal	MOJF<]
f:normalidad	KMCMHd
f:normally	@JEF_P
f:nos	Q+VWJN
f:nostro	[IXE8O
f:nota	45.D,~
f:note	UWCX0N
f:notfälle	MOJOGa
f:noth	"BRVEm
f:notifica	P:>[?^
f:notre	5_NFWH
f:nous	LFS>PT
f:nouveau	I?kM2;
f:nouvell	8[?gKG
f:nouvelle	=<fQAD
f:november	]CVD:I
f:novembre	/9YH]a
f:now	=K_A@W
f:nr	X:#CJa
f:nu	T8?C<a
f:nuestra	CCLV>X
f:nuestro	aZ3D3W
f:nueva	E6GPXX
f:nuevo	EN>1T_
f:nuit	?G>J]J
f:nulla	&TSN.p
f:number	_BZ@Y9
f:numero	8<I>aS
f:numéro	IAa[Q>
f:nuova	@L]J_?
f:nuovo	<CL@.j
f:nur	THFR7Z
f:nächste	F6AW,f
f:nächsten	<DaD>K
f:nötig	<@]<DT
f:o	cGGBDN
f:ob	>K]JRK
f:obermoser	=b4LGF
f:objection	cO]MN8
f:objet	6?7J8~
f:obligatoire	;Ch<e-
f:obra	K@YCSK
f:occorre	:aRV7G
f:oder	baT[P(
f:off	KFei'>
f:offen	Z;P?4T
f:offence	3HUJ[O
f:offener	>GJLKf
f:offer	SCB@aL
f:offerte	EM?L8m
f:office	GNS>MW
f:officer	@K;YSW
f:oficina	GHMQ.b
f:og	IHGNFb
f:oggetto	<@2I7~
f:ogni	IPaJQ?
f:ohne	a.TS3P
f:ok	aW5I:I
f:oktober	DMbUI@
f:old	Y=d=BD
f:om	H8K6_L
f:omschrijv	aE<I;D
f:once	b+Mba,
f:onderhoud	QT<K>T
f:onderwerp	GGALBg
f:ones	7HlJ>F
f:online	S1s>V6
f:only	j.1IaF
f:ons	dRLCM@
f:ontvangen	@/OAfN
f:ontvangt	XB8JEa
f:onze	/?P_QO
f:ook	a/kD#H
f:op	BJX5VU
f:open	N4@DXa
f:openstaand	28>J^V
f:opgehaald	>G<J<n
f:opnieuw	?[C=?[
f:opvang	gLFH?9
f:opzegg	D@PIFa
f:opzeggen	JbVN1>
f:opzegt	>@FX?_
f:opzegtermijn	6Tq856
f:or	k?S<T;
f:orario	J8Y9a=
f:order	Ek:J[A
f:ordinaria	4[:F>j
f:ordinary	TG=LAW
f:ordine	]9>PCX
f:ordre	Q[9JNJ
f:ore	KRFL+e
f:original	eA:J>G
f:other	V:IYGR
f:otherwise	mEfZI"
f:otra	NUiN1;
f:otro	AFNf?J
f:ou	uAHUG-
f:oude	U?7?h?
f:oui	6^>J]G
f:our	>AYMFa
f:outside	UE1H<e
f:outstand	5Q;J?q
f:ouvert	8J6=?l
f:ouverte	>LXNFX
f:ouverture	?D8LcV
f:over	FTZTQ>
f:overleaf	N9QG9a
f:overmaken	?PKOJa
f:owe	L95Y;n
f:owed	C5FBQe
f:owing	*4IHA}
f:own	4T_XNF
f:owner	I@RD@W
f:p	N-]<BN
f:paar	QE>HEe
f:pack	JF@DUa
f:padre	4@7M=t
f:paga	RZ=;ZC
f:pagada	?8UH@]
f:pagado	->hD?[
f:pagamenti	WCaF[2
f:pagamento	?iN;HF
f:pagar	QA%DWd
f:pagare	L82FRj
f:pagarle	<W3I>d
f:pagará	ABaNFJ
f:pagata	,FALAx
f:pagate	bIELXF
f:page	Y>QFKL
f:paghi	^9?H>^
f:pago	Sn;4-@
f:pagopa	p>9ME<
f:pague	aYAHCB
f:paid	LBCECe
f:paiement	sO3<N%
f:pancak	<G?J.s
f:panel	9XNIGV
f:papel	KB]E^<
f:paper	I6Y?RR
f:papier	4?BF=n
f:par	U/PROQ
f:para	HUaMEF
f:paragraph	8N>PNp
f:parc	K]:J8V
f:parcela	G_a7BJ
f:parent	1>CDZ^
f:park	(GPMKe
f:part	Y4RILM
f:parte	&e]XOD
f:particular	EC?@YY
f:partir	]?bIM:
f:partner	DGTFaE
f:party	gKPIa.
f:parvenir	c>TES=
f:pas	R7L<VV
f:pasa	^<M:c<
f:pasada	YEXWE=
f:pasar	a<4?QR
f:pasaremo	7XYIFL
f:paso	6E;KbO
f:pass	:CGBMh
f:passa	Z@aJ>=
f:passer	>QADDb
f:passez	@CSGAa
f:passport	a8[CV>
f:passt	=S>Fg@
f:passé	Q;YXO;
f:past	9aaAZ7
f:patience	:LXF;_
f:patient	,q/>NE
f:patiënt	8b>K=J
f:payable	UUVG9I
f:payer	<RR;XU
f:payez	RA<I;e
f:paying	PXCC7W
f:payment	JU>IPZ
f:paypoint	j>INJ7
f:payroll	.W5IUp
f:pays	'_N_8I
f:payé	F8UG:a
f:pedir	6GMH8g
f:penalty	CA=TCg
f:pendant	QB4@0r
f:pendiente	K08<Bm
f:penney	3LHNNx
f:penningmeester	mI@AT0
f:pensez	:FQY:Y
f:pension	Ha/IUQ
f:pensioner	XK>M:b
f:people	A?RMP]
f:per	P;V_FJ
f:period	]P^^,=
f:periode	C?LFEa
f:periodo	J_9<@]
f:permanent	M]?N<L
f:permission	cMAN9Q
f:permit	HDH>X]
f:person	M8EEKa
f:persona	;I>K[P
f:personal	KGb>*I
f:personen	DJ8M_P
f:pervenire	?IBLJi
f:período	2ETZ9a
f:pete	0_AJ=i
f:petersen	FM=LJg
f:petit	<F9F9q
f:photo	a/h@Z/
f:piano	R=M5UN
f:piazza	>L=F;j
f:pick	2BJa9a
f:pickup	:IKIYS
f:pide	@B?JXT
f:pierde	6SXX:R
f:pin	5BRH<f
f:piscina	a@MD:R
f:piso	h:;G_?
f:pièc	XCJ;XO
f:più	NaK/7]
f:plaat	WERJb;
f:plac	Q<^Bq)
f:placa	;SM@ZL
f:place	>Om0JL
f:plakken	EKeW@;
f:plan	URXBU?
f:plann	FGCHEm
f:planung	FLFKaC
f:platz	PTY<RD
f:play	NFQK@X
f:plaza	c;E;WJ
f:plazo	M7QBNX
f:plein	WI_NL@
f:plenty	@MBN>k
f:plot	]F:TZ>
f:pls	o;7K;C
f:plus	5MdP8Q
f:pm	,DBGY^
f:po	<LGN]Q
f:podrá	iGW=56
f:poi	NOgEH>
f:point	QCjHG<
f:poli	D6VZ8Q
f:policy	c0F;GR
f:polizza	RI;=P^
f:pool	l>;I7H
f:pop	9IpJA9
f:popcorn	?IYI>V
f:porque	:ULECX
f:port	@JWE=]
f:portal	WDQD^@
f:portare	FHAJeB
f:porte	8AAJYa
f:porti	BHKKaE
f:porto	<K7DZX
f:pos	X21@5W
f:posizione	FC?MCj
f:possibilité	>aaJKD
f:possible	XFXH_.
f:posso	cKBJDE
f:post	J5TCC^
f:poste	]STJG@
f:posto	O=AP[R
f:posé	aS:Ha9
f:pot	7JGNLj
f:pound	GJJK8h
f:pourrez	IMaGFA
f:poursuit	JM@LNc
f:pouvez	5MN=j@
f:pp	=JHFXW
f:preavviso	8Ba?4X
f:precedenti	PJ>Jh8
f:precio	3_a93S
f:prefer	cGAMKI
f:prega	[B;T8U
f:preghiamo	=J[KLU
f:prei	:@nFS5
f:premie	QAkS%;
f:premier	TI>VDX
f:premio	T9pK)4
f:premium	K<a@;G
f:première	ZW:Y?H
f:prend	^DAH>T
f:prendre	?CTI[H
f:prepar	^MGH>X
f:prepayment	ZL<K:_
f:present	V?@EF[
f:presente	CK4:Lp
f:presidente	:@_=V@
f:pressure	ACTL<Y
f:presto	VLZA7M
f:presupuesto	@<?KYb
f:prevail	:JaMMR
f:preventivo	?K@J8n
f:previa	@CTI7a
f:previou	aDDJCL
f:previsto	<@_GXI
f:prezzo	4Ah](>
f:pric	4=U<Ja
f:price	PaD>ZJ
f:prij	.5YZLJ
f:prima	?+a;<Y
f:prime	H5[@aE
f:primer	Q9^E>N
f:primero	=WY?SH
f:principal	V?OT6Q
f:print	*=;aZ^
f:printemp	=EgACH
f:pris	JIEKJd
f:prise	X97JCV
f:private	?G<DZd
f:prix	J?d]&F
f:prize	VL<Mi9
f:pro	:EHETX
f:procederá	a@BDER
f:procedimiento	aA]JC<
f:prochain	AMMf+M
f:prochaine	d@I=BR
f:product	;F@KAm
f:profilo	EIR[9K
f:program	=BfEHC
f:promi	UK>];W
f:promise	0B8A@t
f:proof	PHQE1^
f:proper	L=;L8j
f:propriétaire	?ICFcH
f:prorroga	B?a@?J
f:prosegue	CF;a<a
f:prossima	<OJML[
f:prossimo	TAV88T
f:protea	@]ENGJ
f:protection	6CPLBd
f:provider	AJ0FEq
f:provision	_C3@1[
f:prämie	<EjF:<
f:préavi	?BoVC0
f:préférez	^M@DFJ
f:prélevée	D?VWHW
f:prélèvement	?j7LHJ
f:présence	AHEMaI
f:présent	BB@L[N
f:présente	3GDEfN
f:présenter	HLbJC@
f:prévenez	@S4Jo5
f:prêt	>hBMA@
f:prórroga	<B]@?T
f:próxima	r:;G=7
f:próximo	L)NW7]
f:public	V@^9?J
f:pued	YOUGH>
f:puede	SETGj8
f:puesto	1I^;WH
f:pulizia	WKXY[:
f:pump	8G2H?t
f:puoi	YY;EBK
f:pupil	HHDLEa
f:purchas	=I:MIl
f:purchase	<a4H?f
f:purtroppo	ZKPI[:
f:put	A>ZRXF
f:può	hON;T6
f:périod	?>LGId
f:période	3]T]8C
f:póliza	F4PC8a
f:pünktlich	c6@JAD
f:qr	p14D6?
f:qty	YF9K=a
f:qté	SC?LFU
f:qualora	FGcK>F
f:quand	=JFEV]
f:quando	;H?@Ii
f:quarter	_9<X/S
f:quatre	a?a?5E
f:quay	GOGN>e
f:que	IXV4VJ
f:queda	<MGj*V
f:quedamo	@HNEZP
f:quedará	V<RAZD
f:quel	CGLF?a
f:quella	fLMWN.
f:quello	DH3DYZ
f:queri	k_9N=4
f:questa	Z97Z4d
f:question	9aRPh?
f:questionnaire	jM@N+X
f:qui	^JXM?G
f:quien	eFJWg'
f:quier	Cc<KMI
f:quiere	A>ZI8Z
f:quiet	eGGD9O
f:quince	IIFJGa
f:quindi	>ASa6U
f:quinze	CGAAAg
f:quota	'9=JXd
f:quote	6>2FjA
f:qué	=C4<Ze
f:ra	VC@J?X
f:rabi	JCKGaC
f:raccomandata	CA_W9H
f:rag	MH?ICZ
f:rail	JM?ONe
f:rain	CMA^:X
f:rappel	J>PCUV
f:rappelon	aHbKa1
f:raten	aT=FG>
f:rather	BaC@RW
f:ray	FJKOIc
f:re	A?3D;v
f:reach	.=UZ@]
f:read	UMDQcA
f:ready	N?IRZM
f:real	=I>I/u
f:rear	GDcKGJ
f:reason	NDFG1k
f:recargo	eG8:CI
f:recedere	B@aF>W
f:receipt	F;PDLa
f:receiv	=<;ESl
f:receive	@DLK=f
f:recepción	O=?a^G
f:recesso	BZEG?W
f:recevoir	DA>JEk
f:rechnung	ANB6eN
f:rechnungsbetrag	DF7NHc
f:rechtzeitig	Z:_J==
f:recibido	68WB6l
f:recibo	mSV7B3
f:recital	@MEMDh
f:recommandée	EEZD:Q
f:recommend	=KCMJj
f:reconduction	,fP9;P
f:reconduit	?=LX=Y
f:reconduite	CK[[8Q
f:reconexión	aLGFCI
f:record	L<LTaL
f:recordamo	?b_NF6
f:recouvrement	f[JB@8
f:recuerde	^XEJ<E
f:red	<LZ^@I
f:redevance	5>GQ<e
f:reducción	=JHNJg
f:reed	6KELKj
f:ref	R:2C3c
f:reference	m;NG3?
f:referencia	SA9I8d
f:referr	hGDLI@
f:refresher	FKkLA7
f:refund	@AUaLN
f:register	2D?F2~
f:registration	VFaFM7
f:regular	6^[KKJ
f:rehearsal	ZF@J,c
f:reichen	YGGK]7
f:rejeté	EBJNMb
f:reken	Ne@:4P
f:rekenen	KB;RbD
f:rekent	B;gB1A
f:releas	:GTE<X
f:release	ZL:MCN
f:relevé	=]=JKW
f:remain	Q>1baB
f:remboursement	MVSL@P
f:remboursé	8DNS?c
f:remettre	cICLh1
f:reminder	:HVI?f
f:remise	RZBH@N
f:remit	T[<MHK
f:remplacement	GJBL<k
f:rendez	VD^Bg%
f:renew	?AYJ[H
f:renewal	:aTPIE
f:renouveler	DDfLCA
f:renouvelle	=YFFUU
f:renouvellement	8<:Z<h
f:renouvelé	?KLXZI
f:renovación	4QKI?a
f:rent	F@aOGL
f:renta	5?O[<d
f:rental	@L8L]Z
f:rente	8<jI<A
f:renueva	:aa>?9
f:renvoyez	FIhMF=
f:reopen	<NJLOe
f:repa	GMFOLe
f:repair	GC=J8k
f:repart	;[aYV3
f:reparti	6ZKf=7
f:repartira	ENSHa<
f:repay	;LCLGg
f:repayment	THUL^;
f:replac	Ca_DK=
f:replacement	4FQI2l
f:reply	B_I[8a
f:reprend	YJ?IAb
f:request	9SBAXf
f:requir	6NYD^V
f:reserve	@LKOJg
f:resident	?GEES_
f:residuo	<UYLIN
f:responsabile	LKEM:k
f:rest	f%G@YB
f:resta	RQ>W8X
f:restano	AEHNHe
f:restant	?EDR]T
f:reste	2NTNBa
f:rester	=WK^=I
f:restmüll	EJ?NHi
f:resto	m>]JB0
f:restzahlung	7GMNOj
f:result	<F7DbU
f:retail	9M:H@m
f:retard	b<ELFH
f:retira	BJaV]2
f:retirement	FJFNLb
f:retour	42+I7w
f:retro	_??GBL
f:return	FN4BPf
f:revenu	<EEJBk
f:reverse	aHaK==
f:review	r0^C/2
f:reçu	GE5H:e
f:rice	=IFK5n
f:ricevuta	_=]D+C
f:ricevuto	E??J@a
f:richiesta	AA?IPd
f:ridotto	EH>K9m
f:riduzione	CM;KeA
f:rien	:SfI;O
f:right	a;CDLU
f:rijdt	IHcLJ?
f:rimborso	>G9LCn
f:ring	NXP>NM
f:rinnova	2>gD>S
f:rinnovo	IHd3,I
f:riparte	EFU??X
f:risico	>UKHB^
f:risposta	@DBB[X
f:risulta	>JFNEi
f:rita	NDBF:]
f:road	KBPF=[
f:rogamo	_4ENd<
f:roll	<Yg[.:
f:roma	186E_M
f:ron	=ICL=h
f:rond	1WZHbI
f:roof	QC4HM_
f:room	O:QDWJ
f:rope	FN=MHj
f:rosa	AI;]Ac
f:rosenmontag	SLGZ9T
f:rota	AK4DPk
f:round	TBaQ&D
f:route	4A_Q=V
f:router	1;cKGZ
f:row	:H@FTS
f:rt	@FGONg
f:rue	?K7a=[
f:rule	9:ZZ@]
f:run	N?RGIV
f:rund	4CYN2a
f:règlement	IlIC6@
f:réception	]>8AA_
f:réf	MBXE;S
f:régler	Q;7GAa
f:réglé	Y)jFC;
f:réglée	1B[KEZ
f:réponse	O@BSUN
f:résiliation	R9S6?Y
f:résilier	J>XEGM
f:résilié	bFNC;?
f:résultat	??6DUd
f:rückseite	aPTIG<
f:s	O4QJKV
f:s'arrête	ADYNZ;
f:sa	UZ8AXB
f:sabato	4A1aaJ
f:safe	;QPI:d
f:safety	WKbL9C
f:sagen	;GSV_;
f:said	a>Q=AJ
f:saison	3Da^2N
f:sala	@JWQ]B
f:salaire	]L@MHU
f:salario	CNHMIa
f:salary	;GSK[R
f:saldata	794MJm
f:saldo	NK>AE]
f:sale	=E[4Bg
f:salle	Z=3C^G
f:saludo	XQ&,P_
f:saluto	:=;]MX
f:salvo	4:W<KV
f:samedi	AGDLaH
f:samen	9?<GZ[
f:samstag	ZY0ZMF
f:samuel	JK?MaR
f:san	9G4J5u
f:sanitaria	EB^Fh1
f:sans	YAXSf/
f:sanzione	^H?KFL
f:sarà	=a[QMC
f:sat	"<D^Md
f:saturday	4UU[1P
f:sauf	79bA6R
f:save	J<QJ<a
f:saving	5EFJa[
f:say	%Sb_<I
f:says	X<VF9N
f:scade	C82JgN
f:scadenza	PJ>@3c
f:scaduta	DIHNHd
f:scan	LMCLaN
f:schade	SFZ?=K
f:schalter	<DSF9a
f:schedul	?@DLEj
f:schedule	HMYT?Q
f:schlüssel	BHlG_.
f:schon	[Z.]W6
f:school	_9]<T=
f:schreiben	dFDO=I
f:schriftelijk	HC0D>r
f:schrijven	Gad:5<
f:schätzen	9N;Al>
f:sconto	^9?J2U
f:scritto	kDEJ=>
f:scuola	_EQH4I
f:scusiamo	9HQK;j
f:sdd	7bQIHL
f:se	[WaA<C
f:sea	C@IJ[P
f:season	-HZRRP
f:seat	Y?aZT:
f:sech	7AYULN
f:second	g0=DTK
f:seconda	P@?IA[
f:secret	=>[LD]
f:secretary	_DPD@L
f:secretaría	^TNB6I
f:secrétariat	aLHK>V
f:section	bG>FKL
f:security	'YjC1<
f:sede	=DNH5i
f:sedute	AIDNHh
f:see	3MUIK[
f:seed	;[ULCQ
f:seen	7H@HnD
f:segreteria	@@hBJU
f:seguir	_^Q76=
f:segundo	P=ZA5W
f:seguro	?_I@>V
f:según	8B8EZf
f:sehr	>F:J@s
f:sei	CQV<^D
f:sein	aWb8Y1
f:seis	.RUV]C
f:seit	9?=><u
f:seizoen	ZCMA@[
f:selbst	HO>YaL
f:semaine	=L4eO@
f:semana	7<K@La
f:semestre	7CJGiG
f:sempre	<<PC[N
f:send	S[A<HV
f:senden	]M]LA?
f:senior	VFZG7T
f:sent	]WEZ+R
f:senza	OReBZ3
f:sepa	>{.A48
f:separate	BHUL?[
f:separately	;Z^MGE
f:sept	:L>BaU
f:ser	8:dYYD
f:sera	dIDHPJ
f:seront	aLI78T
f:serv	LJdHDD
f:serve	/YD<aM
f:service	^XJH:L
f:servicio	QG?a:U
f:servizio	9QcI_7
f:será	X>RCX?
f:session	3DDKNa
f:set	T.NGFa
f:settimane	;BLHVW
f:settl	XB-H;]
f:settle	RGQJ8W
f:settlement	YB=JCQ
f:seul	]:^B:C
f:seule	VG<^@N
f:señor	2A(I;~
f:señora	VDGX3b
f:sgd	DI?NDd
f:shall	S@[_T5
f:shar	6=@H9u
f:share	WC3H@Z
f:she	9GUHcK
f:shed	AHeH;N
f:sheet	ZGBJ@Z
f:shop	]3aB6F
f:shopp	:AaIDa
f:short	DE;COa
f:shot	NEaKAC
f:should	0<UC>h
f:shout	FFCKaR
f:show	H6]@-[
f:shut	LZSF0R
f:si	<U][AG
f:sich	IH[D?Q
f:sichtbar	FLdBJB
f:side	=RRI_E
f:sie	UQN?BR
f:siempre	"7_8OW
f:sig	N>3F4h
f:sight	JN?NYM
f:sign	4@U@gN
f:signature	>?G<hI
f:signor	>A/H3w
f:signora	;B9JAn
f:signé	SD_H>E
f:sigue	,:F31u
f:siguiente	PKaY.@
f:sim	Z?OJDQ
f:simon	V@XN@T
f:sin	U<[NIJ
f:since	KRR?MP
f:sincerely	4aBQXL
f:sind	H;ISMY
f:singapore	5AGJbC
f:single	6Df=BR
f:siniestro	DFaGDF
f:sinon	a?GX4R
f:sir	BHQJ@Z
f:sister	9I[IUQ
f:sitt	YcFNB:
f:six	3NZWNK
f:size	=G[YBM
f:skip	k;<I;@
f:sleev	@O=LWP
f:sleutel	ZFPJg4
f:slip	iFM[+B
f:slot	=F>I[X
f:small	CK>N8m
f:smc	KLBMIa
f:sms	VA7Z1f
f:smt	EN>ONg
f:snow	;>:LVc
f:so	GMS@C[
f:social	RC8E]P
f:sociale	>BSE/g
f:society	7E]GVM
f:socio	<;OP6d
f:sofern	BGdB[,
f:soin	VFP;[H
f:soir	DJGNMb
f:soit	YGAF;]
f:sola	>T.:6p
f:sold	?JaK[B
f:solde	463GUx
f:solicitor	dMRJK:
f:solicitud	_Hd>G3
f:solidarity	;G<FW_
f:solito	<GRJC]
f:sollecito	>HCNHn
f:sollten	=IBGdH
f:solo	;VXMOK
f:some	QAaJIG
f:somebody	P@UP[>
f:someone	=WT=WL
f:someth	1Ca?AY
f:somewhere	9X@ME]
f:somm	SVVM>F
f:somma	?E?LAl
f:sommer	BH_H>I
f:son	46aAaH
f:sonntag	@J<K@k
f:sono	e3L]B<
f:sonst	>=S^a?
f:sont	aXP[9?
f:soon	?AbO6X
f:sooner	UZQJ:J
f:sorgen	VW_I@C
f:sorry	6KOS>i
f:sort	h=PB*D
f:sostituzione	7FIH]R
f:souhaitez	ADDDQa
f:soup	>GAL7o
f:sous	ZWd?6:
f:spare	DJ6MbY
f:special	CM=M=i
f:spend	7IKKRd
f:spesa	GL:NIj
f:spese	6<+FWf
f:spielzeit	EG@JdF
f:sport	@JNGN^
f:spring	WC-GZL
f:später	?INa7V
f:spätesten	.>GBVa
f:sq	[J?MEZ
f:sr	O=HB7b
f:sra	-MMF4i
f:st	q5?C0K
f:staat	VY+4VL
f:staff	8JLJ=i
f:stage	@KBMdD
f:stair	CK<M3q
f:stall	MW8Dp-
f:stamp	bFa@0=
f:stand	CcA?PQ
f:standard	EIlI>>
f:start	B9KWO[
f:stata	5HCI[_
f:state	7FYD]O
f:statement	?^CLGW
f:station	KIYK8U
f:stato	^H:FYH
f:statt	BJ?@4i
f:statu	'67F5~
f:stay	"BaG3f
f:std	<K>NIl
f:steed	INeGI@
f:steht	VDR?g1
f:steigt	ADR<ZQ
f:stellen	K?WB]G
f:stempel	RFfH=<
f:steuer	AM9LGg
f:sticker	PXIE@W
f:still	X8l<B<
f:stilzwijgend	9UXACK
f:stitch	jIFK9<
f:stop	TbTQ)B
f:stopp	BH6GCp
f:stopt	QC]D=N
f:stor	8DHHBl
f:storage	KMCNFa
f:store	1[4G[c
f:storniert	=BaI2W
f:strand	:I@L_P
f:street	7D0D=w
f:strip	SLGN?X
f:strom	aDcH1=
f:strookje	:KEMNW
f:stroom	]@2>6k
f:struggl	dMFNJE
f:studio	F^4F;a
f:sturen	;@aGEX
f:stuur	aFZNHD
f:su	8eM>RM
f:sua	Ce17KX
f:subs	KNJM>c
f:subscription	n=*dF8
f:succede	@DeE@B
f:sufficient	Zi8LG1
f:suit	K>SGUQ
f:suite	NHQ@?V
f:suivant	M?ZV;M
f:suivante	?W_W>=
f:sul	CpG4,B
f:sulla	>GKR6a
f:sum	o>aF;0
f:summe	C<:GFn
f:summer	]AYQ4G
f:summon	TO:N>^
f:sun	6@6CT]
f:sunday	[^HB[8
f:suo	4Z'Q)x
f:supplier	JBNICa
f:supply	[K;G=]
f:support	HI@aCG
f:sur	'hOKUQ
f:sure	WSAM];
f:surgery	9FYKQP
f:survey	JKCOAd
f:sus	QA[O9M
f:suspend	]]BND>
f:suspendue	eIFFHB
f:suya	AL:a=V
f:swap	2<GH6w
f:swimm	LMAH>g
f:switch	9]S]6C
f:sábado	<H6W;i
f:sé	aK@LAW
f:séance	aD?K>R
f:sì	;OhF6J
f:sí	2CXA:X
f:t	JPHI0b
f:t'embrasse	LMENGb
f:table	2G9B_V
f:tablet	AJBNaC
f:tacite	5^;?@c
f:tacitement	E?MCCa
f:tacito	7FTBBV
f:tag	49U5lB
f:tage	2RRGIb
f:tagen	G[5>Oa
f:tags	8_GLd7
f:taille	ZG:MBV
f:take	QH]bI<
f:taken	R>CVH[
f:taking	7L[Za;
f:talk	9FW?/[
f:taller	[E[V0H
f:también	>V@@^M
f:tan	Da;MGT
f:tank	NITJ6X
f:tanker	>J:K<k
f:tap	TG5GC_
f:taquilla	CL]>GP
f:tard	K;CNR^
f:tardar	/f2C?Q
f:tarde	P;VTWC
f:tardi	EZ9GaG
f:tarief	:JbE<N
f:tarif	6<aOFO
f:tarifa	?@3L@g
f:tariff	JKnMa+
f:tasa	8Cd^B5
f:tassa	EG?M=j
f:tasso	;H:[2j
f:taux	YZ;KEF
f:tax	H6K<U_
f:taxe	KAKUc6
f:taxpayer	FMJKJa
f:te	<XHa-[
f:tea	cD>ARJ
f:teacher	HH4JaM
f:team	U:37Dk
f:tear	+HAI>z
f:tegen	P>@9aV
f:teil	d;6F8G
f:teilbetrag	X5<H?O
f:telefon	JI>BbG
f:telefoon	ENFM1a
f:telephone	NGME5a
f:telken	9YHA7^
f:tell	']UFDY
f:teléfono	QCfXC4
f:temp	9WUKAR
f:tempo	L><FYW
f:temporada	<G6dWD
f:ten	aQN7IJ
f:tenancy	:K;VUa
f:tenant	ACNH9_
f:tenemo	@H]]R4
f:tener	Va>Kj-
f:tenga	NNaB?M
f:ter	+eDCUP
f:term	CX3IYa
f:terme	<>UD5X
f:termijn	XP2X7X
f:termijnbedrag	=KAMHi
f:termin	Y;DASQ
f:termina	KQT=f<
f:terminal	LJ=MBi
f:termine	Ma]9M:
f:terug	@XM0k:
f:tessera	AAZBh4
f:test	TGeEZ5
f:tevoren	EURD<T
f:tevreden	>H<DbM
f:text	485FYo
f:th	KCIT=a
f:thank	U9;IUS
f:that	JCk_N2
f:that's	ZDF:HU
f:their	VSVCY@
f:them	RPrS@-
f:then	lEra7"
f:there	;L?IVb
f:there'll	@J>MEj
f:there's	CGbPNE
f:thereafter	mFT@<+
f:therefore	@J7I@t
f:these	6YU>Pa
f:they	VKKe"M
f:they'll	RN]H=F
f:they're	IIS?WG
f:thing	;[4XYT
f:think	E4JBfK
f:this	:@LPFh
f:those	a[LF,D
f:three	a:?@9a
f:thru	aLCNGI
f:thu	AF8Ij>
f:thui	8@LHeA
f:thursday	WBYC>P
f:ti	.LMU#g
f:ticket	-<R9]U
f:tien	_XY;:B
f:tiendra	aF@K7O
f:tiene	@fF:XF
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5O>D[
f:till	FRHM"e
f:time	AO@Rp@
f:timetable	JNCNIb
f:tin	dLaH99
f:tip	P93c5Z
f:title	[H;MCQ
f:titre	P<2;9h
f:titulaire	>GeJ<Q
f:titular	;=:C=q
f:toch	4XJ94a
f:today	1YMBNW
f:todo	R?*QSZ
f:together	X[2H:a
f:toi	<HHKFd
f:told	AGIIEa
f:toll	BN<MAp
f:tom	6?_I3U
f:ton	F?WD<[
f:too	fWa])5
f:tool	=KaIGM
f:top	TQ?F?d
f:tope	FAaICH
f:torna	:GbY5C
f:torneo	>KDK8l
f:tot	;Z?aBX
f:totaal	"52Gbb
f:totale	Y"A<:Y
f:touch	BJ;MCi
f:toujour	EJUL@a
f:tour	>HPIh:
f:tous	AI:C7q
f:tout	0BgPBO
f:toute	a?U@5T
f:towel	XL9KBa
f:town	XERJ7V
f:traer	a=9Io0
f:traiga	UBFIaF
f:train	I=d@;K
f:transfer	W)/@%h
f:transferable	KLfNJ<
f:transferencia	v81BA=
f:transport	;EaJ8H
f:travaux	[C7F:X
f:travel	2DeGFI
f:tre	HB=AWa
f:treasurer	IF3EdH
f:treat	eG5D+a
f:treatment	INaNNA
f:tree	<F@J1y
f:treppenhau	?J=KEh
f:tres	YQ&5O^
f:trial	IM;LYR
f:trimestre	J7R7MZ
f:trip	YHbI9A
f:troi	[7S;XD
f:trop	EL<ZCa
f:truck	PKCK<_
f:try	RM+@@h
f:très	7TTW5Z
f:trésor	eEAIGA
f:trésorier	7A>JBo
f:trésorière	YJ@I@_
f:ttc	f6J=BJ
f:tu	?=YA5c
f:tua	BBEDLb
f:tues	KOGOHa
f:tuesday	S;.E6i
f:tuition	8KJNJj
f:tun	G^??Ba
f:tunde	gJFJZ3
f:tuo	<FKXFV
f:turno	6E2a2c
f:tussen	TATA1_
f:tutte	AJ@MUW
f:tutti	-E;aSa
f:tutto	6SVAOT
f:tv	OJ>J3l
f:twee	HPV?^E
f:tweede	c3?M>I
f:twelve	7HaFa9
f:twice	.HAK_h
f:two	,Ac@XQ
f:type	DGgLJ>
f:tyre	7IHK?e
f:técnico	:J^aV?
f:título	9CCKaC
f:uhr	JKS;bC
f:uit	9RaP"W
f:uiterlijk	4OZC0c
f:ultimo	HB2A>r
f:um	N@]AMK
f:un	DTaRW=
f:unas	IFBLaO
f:unbefristet	FD^;AO
f:unbestimmte	>NKb>H
f:und	L=KJ:e
f:under	TPEB,b
f:une	R@d>TA
f:unhappy	Z>CFCY
f:unica	LG]@_=
f:unique	:MYAZH
f:unit	B=]TBO
f:unles	=>mJM;
f:uno	NWTFX@
f:unpaid	pR@G:5
f:uns	["I-?b
f:unser	i7*3TO
f:unsere	YG3XSF
f:unter	TD=I;d
f:unterlagen	aK>I[D
f:unterricht	UGG[/W
f:unterschrieben	aG:KG]
f:unverändert	WD7E<U
f:updat	3_ZMJQ
f:update	eDPIA;
f:upload	LKSNa7
f:ups	;J?LbH
f:upto	QM@ONa
f:uren	<FKIWZ
f:us	4a_ILI
f:usa	CHjJQ7
f:use	c[1@RK
f:used	19<S8x
f:ust	:AUH?a
f:usted	KZG5WL
f:usual	TDTJ=S
f:uur	D+=5hK
f:uw	iLCE<L
f:v	R5VBZE
f:va	BcXIR>
f:vacacion	?_7D6Y
f:vacanc	?V@MA_
f:vaccination	AHZLn1
f:vacuna	ZJDM9_
f:valable	CFNJAg
f:vale	::VNcF
f:valid	R>@?Eb
f:valida	@DUGTQ
f:validità	>ICIaS
f:valido	4B2BTl
f:valley	BI>LGe
f:valor	?9ZH9X
f:valt	G<EDX]
f:valu	aNEL;V
f:value	Z@ZE7C
f:valuta	HJINKa
f:valve	OE4F>a
f:vamo	D@VJDS
f:van	9KPHDa
f:vanaf	7JKc6^
f:vanno	PAaHDG
f:vans	CN<[<a
f:vanwege	I[<T>S
f:vanzelf	N6b;<O
f:variable	AJmKB6
f:vas	>[aF?G
f:vast	4V_XW3
f:vaste	VAUY8I
f:vat	,6aB?N
f:vecchio	BK:CXZ
f:vece	B=GG?f
f:veel	7@3XZ[
f:vehicl	=NaNHH
f:vehicle	4[kA;<
f:vehículo	TPaB<H
f:ven	CH=L>k
f:vence	AAXK:W
f:vencimiento	h<MC/F
f:vendredi	=JAHcB
f:venerdì	:CTVTN
f:venez	HJHLaD
f:venir	NF<F]L
f:verbale	SYBI>Q
f:verband	BCaE@C
f:verbrauch	:H7Q?t
f:verbruik	9A9J>t
f:verbruikt	JL<JGg
f:verde	T@:@^L
f:verder	MZRD:L
f:verfällt	==INOg
f:vergo	<@SLJd
f:vergunn	BGhJI<
f:verleng	><J?;a
f:verlengd	KM];RH
f:verlengen	8Am?S8
f:verlof	<GaNFE
f:verloopt	AGCN?j
f:verlängern	@DfD^*
f:verlängert	@JUQ4V
f:verlängerung	4>Q_4V
f:vermeld	g@JLK9
f:vero	NZ]@:E
f:vers	[MXD=C
f:versamento	vd?C9%
f:versare	5BAL?q
f:versata	DH^M:R
f:versato	VJ4?]L
f:verschuldigd	@C@LIk
f:versement	i/2R>A
f:verser	IB7E8j
f:versicherung	^WHLA@
f:version	UB@F?b
f:verstreicht	jJCGF7
f:versé	09aR?N
f:vertrag	S?QU0S
f:vertragsende	?T9E:i
f:vervaldag	8=WLBi
f:vervaldatum	HJGMEc
f:vervallen	5BYF;e
f:vervalt	/>VE;h
f:verwacht	AF@I_K
f:verwachten	AMMOMb
f:verwarnungsgeld	IMJOEc
f:very	<EdUEO
f:verzeker	O@7a^H
f:verzekeraar	>BYIFY
f:verzekerd	^L?T<S
f:vet	DDaKIG
f:veuillez	M<TJMT
f:veux	?D7E>o
f:vez	XEmKE(
f:vi	9H5A;r
f:via	aI??WD
f:vidange	JNKOKa
f:viel	8E:F:p
f:vielen	F;CGFh
f:viene	;I5Y<j
f:vier	8Fb;:O
f:vieren	GI3a6Y
f:vigencia	DIHMDd
f:vigente	]U2XLF
f:vindt	CKAKBd
f:virement	g><@LG
f:visa	LL^O1I
f:visible	@JZNFS
f:visit	87XDS[
f:visita	MLO;6a
f:visite	@aXVBD
f:visitor	8DYLBN
f:vite	>UW>8[
f:voce	QFWK?T
f:void	8UaH<a
f:voir	AKTZ=R
f:voldaan	"UhFbQ
f:voldoen	59IMLs
f:volgt	[IYLW?
f:volta	aR7G6Y
f:vom	7W+YPa
f:von	@_AGTT
f:voor	OI^M>S
f:vooraf	]@ZKBD
f:voortgezet	KLgKJ<
f:voorwaarden	BE?Y;c
f:vor	PR]:HE
f:voraussichtlich	=NEM:l
f:vorauszahlungen	CY>KCa
f:vorher	O<hMa5
f:vorliegen	MJDJIa
f:vormerken	SG^D:E
f:vorstand	XJL>NP
f:vos	?_RH8W
f:vote	[JGM_9
f:votre	4jK0aQ
f:voucher	lEVLH4
f:voulez	F7aEAO
f:vous	EOgJU:
f:vragen	[J=J<Q
f:vriendelijke	AaAU:Y
f:vto	V@7IFX
f:vuelta	<E>^?a
f:vuole	:f^Ba&
f:véhicule	9Z7CcE
f:vóór	>K:4Uc
f:w	PFSA2a
f:waarde	HA9B][
f:wage	]G;C<T
f:wait	U:aD+N
f:waiv	JG=G?f
f:walk	6AUD^K
f:wall	^B7HCO
f:want	>Ua;7X
f:warden	HLiMK7
f:warm	WI/aj1
f:warrant	gK;KEB
f:was	"MKA9~
f:wash	=JCK9o
f:wasser	AGbIe3
f:water	FC9IFp
f:way	NSXG6R
f:we'd	:@U>P_
f:we'll	DHD[:f
f:we're	QS??BY
f:we've	G=4AdX
f:web	YWTXB=
f:website	n8U9C<
f:wed	AC:K7t
f:wednesday	?MFNOa
f:week	9?VLNZ
f:weekday	Ta?M?L
f:weekend	S>X>4X
f:weekly	DL<McD
f:weg	CLl31G
f:wegen	?GO]=V
f:weil	>EUEaH
f:weiter	-2cd>:
f:weitere	lG+U8_
f:weiteren	gQ@?G9
f:weken	_AdA6C
f:wel	T>=QEZ
f:welcome	<VSE3c
f:weld	RMFO=W
f:well	C2CCRi
f:wenn	M?TFPQ
f:went	3J<[@p
f:wer	e6DJj1
f:werden	QT@5F[
f:were	CB?EU^
f:werkdagen	aF_E:=
f:werkstatt	gD[D?0
f:wet	VISF<S
f:weten	6OZ9PO
f:wettelijke	HMENMa
f:what's	[a=D>J
f:whatever	LEl>8A
f:whatsapp	b>SG<C
f:when	T7CEWT
f:whenever	<M=ACl
f:where	/?HX6d
f:whether	MHUKb>
f:which	9OhTIC
f:while	G@d@DH
f:whitby	EMFOHd
f:white	6KBBfH
f:who	_?LW(T
f:whole	UE?dJH
f:whom	AG;MDi
f:whose	KG@K_K
f:why	7[SG:O
f:widerspruch	e@;??E
f:wie	,UBW^R
f:wieder	B9cOPC
f:wij	HaBH<W
f:wil	a7]@6@
f:will	cCP?HN
f:willen	>?:HDm
f:wilt	P2RRPO
f:window	3><F4x
f:windscreen	EJcLG@
f:winter	UGHS7W
f:wir	RIcPY4
f:wird	,]G?[X
f:wish	P<MXWI
f:withdraw	Z?RHFM
f:withdrawal	<IM[]I
f:withdrawn	<MJMLh
f:within	B>XNC[
f:without	ZJf6[0
f:wo	DJ=H_I
f:wochen	:5WOCY
f:wollen	QCVJ=S
f:won't	DHX3BW
f:worden	:;]?ZJ
f:wordt	HFRK@Y
f:work	*MQJXb
f:world	JL7MBl
f:worldwide	<LXMEO
f:worth	?IXI8Y
f:would	UKb>V<
f:writ	0[TDKS
f:write	aF=CRO
f:written	6GNHZ[
f:wrong	D?DF7i
f:wunsch	9IIF9c
f:wurde	R@T;2U
f:während	EJ@LYR
f:x	P<6DPa
f:xxx	]E@J[B
f:xxxx	Y>DKFR
f:y	RE@QSQ
f:ya	dR7a9G
f:yard	aD8WTC
f:year	3LH_C_
f:year's	Y3e@<E
f:yearly	HLAMGf
f:yes	L9T?aF
f:yet	CHKJAa
f:yo	<@DFaM
f:you	<IRFLf
f:you'd	(UgM[?
f:you'll	)6hSZF
f:you're	]AHb5J
f:you've	4;RT0c
f:your	@KJN_Q
f:yourself	Q:>KWV
f:zaal	AE5[ZH
f:zahlbar	U<WG8S
f:zahlen	OMB=MY
f:zahlschein	b7?G>T
f:zahlt	[L@?d:
f:zahlung	T6Q@/X
f:zahlungsart	HaGLB8
f:ze	FBZ>IO
f:zeg	@COCC_
f:zeggen	FEdKKC
f:zegt	Ca?KCW
f:zeit	-FIaaP
f:zelf	QUH;KP
f:zes	W?AZ,[
f:zet	^B7?YG
f:zetten	ZGH]:C
f:zich	FEbKHK
f:ziehen	NhSAC1
f:ziekenfond	8B8J9t
f:zijn	4KNUeC
f:zin	DeVLB:
f:zinsen	3?ha;D
f:zit	P?Db[4
f:zo	EE[<9^
f:zoal	J;9OCg
f:zoekt	OJLM8g
f:zolang	EEHNGd
f:zondag	TGbHa8
f:zonder	W@]MX7
f:zone	7AiIR=
f:zorgt	cRVKN-
f:zu	W^GDO@
f:zugang	CG>KWQ
f:zum	LNNZZ@
f:zur	8PCGW]
f:zurück	[A.H8_
f:zusätzlich	?MA^BY
f:zutritt	8aDIHa
f:zwei	/>RBVZ
f:zweite	JHNI>^
f:zwischen	AaFI>Y
f:zwolle	7DJG@c
f:zählerstand	aNOPPA
f:zł	^8@B6H
f:{x}	IMCFIp
f:¤	SMNEDa
f:ª	MUUD:K
f:º	TY5?%W
f:ändert	WC6X[=
f:ça	8SK_+U
f:è	@IKOH^
f:écrit	KDOG@[
f:électricité	MLDONb
f:étant	nFRH=6
f:été	G=PBMX
f:één	YMVA:L
f:êtes	9NWa=F
f:última	PA;DZP
f:último	^1aE>D
f:über	BU3SEh
f:übertragbar	=@h<@=
f:überweisen	]U8?SC
f:überweisung	t"=C7@
f:überwiesen	[K9HDY
f:übrigen	KYQ^b/
ff:! !	OB_;a;
ff:# !	4ATE<j
ff:# #	g[3ACM
ff:# %	_FZ?7K
ff:# .	ORN@KS
ff:# :	JG1@t=
ff:# ;	aLLOIB
ff:# a	?8FWIf
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O<_JND
ff:# am	a?"Zi?
ff:# an	gB;EIM
ff:# and	GP=BgK
ff:# anni	V>5NaW
ff:# ans	bVEFV<
ff:# ante	nKCM;7
ff:# appli	jMCNF>
ff:# auto	FD6LbE
ff:# años	2=O=Qa
ff:# b	U=XI@R
ff:# bar	9DUMj4
ff:# betaald	<KRNZM
ff:# bezahlt	=KSMLY
ff:# bis	BOcYJ;
ff:# by	O@FLM[
ff:# c	Q7]C2L
ff:# cash	EK:NcE
ff:# cent	EAgH>>
ff:# charg	GGbMIA
ff:# clos	eI<LCM
ff:# cm	BFEI8m
ff:# come	CH4h:N
ff:# con	WI:KDU
ff:# cr	DKMOKc
ff:# d	aM@JAO
ff:# da	:MNONg
ff:# dagen	2UY>AR
ff:# day	?JAM:l
ff:# days	(Sg^3Q
ff:# de	TY[a79
ff:# del	VO@F;]
ff:# deposit	0G4LT_
ff:# di	<F?L]M
ff:# do	q;6KJ/
ff:# du	A[7_?T
ff:# due	eHaL>:
ff:# días	1*^P]I
ff:# e	]*G;JQ
ff:# each	aAEN9K
ff:# en	a@F?4U
ff:# entro	cDIMAL
ff:# er	KTaI<H
ff:# eur	[4I=<Z
ff:# euro	V=MQOM
ff:# f	XF<IaF
ff:# fee	bHSLC?
ff:# first	CH?MS^
ff:# for	A7MYb?
ff:# from	FC=J?l
ff:# ft	ALKODh
ff:# gb	:So><B
ff:# giorni	M[]U:@
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IXd
ff:# heur	aA<IXE
ff:# hora	5[<E+c
ff:# hour	a@VIS<
ff:# hrs	7F9KBv
ff:# if	RI1J;j
ff:# il	;KA[:a
ff:# im	IKAaIH
ff:# in	&=Ta&]
ff:# instead	ENj?D:
ff:# is	d6NEf:
ff:# iva	>@XF[G
ff:# jaar	B=.9Lw
ff:# jahr	HKBaFI
ff:# jahre	LIFG8g
ff:# jour	.UMRTT
ff:# k	>E7K>r
ff:# katja	AIHNk6
ff:# kg	-9dBLM
ff:# kl	KIDMGa
ff:# km	.8LAhB
ff:# kr	n/';(;
ff:# ksh	fF?MI?
ff:# kwh	FU"I:}
ff:# kč	_7;?1J
ff:# l	R@EI7a
ff:# le	:BOI>f
ff:# left	7I9CBr
ff:# m	O;aC"[
ff:# maanden	:>WB8T
ff:# mese	T2YR'F
ff:# mesi	=4Bb)g
ff:# meter	JKENGc
ff:# mg	HJBLCh
ff:# mile	8DQKKV
ff:# min	=KDK=o
ff:# minut	;G:LYS
ff:# ml	BJDMHh
ff:# mm	PEBH@W
ff:# mois	68DY:_
ff:# monate	3LJW6a
ff:# month	-[L6O]
ff:# more	e>fLD3
ff:# must	eI?Z:D
ff:# nd	YU@J<J
ff:# night	@D5AWa
ff:# no	=;UF>W
ff:# noch	DJ@L=p
ff:# nr	CK<LWT
ff:# of	f?HG8K
ff:# oltre	YK?JRN
ff:# on	cQKTT:
ff:# open	SH<LaJ
ff:# or	5>IH1k
ff:# ore	FD[@HP
ff:# over	;KAIHk
ff:# p	?9ZCLN
ff:# paar	GIGNHa
ff:# paid	-GfKTL
ff:# parte	?Z?MCW
ff:# payment	bDAJKJ
ff:# people	LOMOBa
ff:# per	D>gT/D
ff:# plus	9IgABH
ff:# pm	,DBGZ]
ff:# r	5BUJ@[
ff:# rate	?JFNKg
ff:# receiv	<FEK][
ff:# ref	eH?IE@
ff:# se	^E;MIJ
ff:# si	@UA[XD
ff:# so	UJZK;F
ff:# st	k7JIF@
ff:# std	<K>NIl
ff:# steht	FLFKaC
ff:# t	?E9KAq
ff:# tage	2SLG4l
ff:# tagen	G[6>O[
ff:# tax	ENBOBi
ff:# te	7a:KFa
ff:# th	KCIT=a
ff:# the	UJeKZ.
ff:# this	<KMKUc
ff:# to	XTM=CO
ff:# tot	aU=E1P
ff:# total	;H@L=u
ff:# u	/?Q@VU
ff:# uhr	LKU<d>
ff:# uur	E*?5iI
ff:# van	>B7Z:h
ff:# vat	7AjHH7
ff:# visit	<F_MIK
ff:# vom	GIGAJh
ff:# voor	hJaMK1
ff:# week	8IXKUQ
ff:# weken	^N]NN:
ff:# which	5aFa7T
ff:# will	.YLIMT
ff:# with	6]QK7a
ff:# wochen	ELpCA2
ff:# work	;COGW]
ff:# x	N>GGE^
ff:# xx	_HLNI>
ff:# xxx	<KGOIl
ff:# y	3<^ZAM
ff:# year	@LR=QV
ff:# zahlbar	TH=MBd
ff:# zł	^8@B6H
ff:# {x}	_m[CO(
ff:# ¤	VTIC?X
ff:# ª	NVSE<J
ff:# º	SZ<A.P
ff:# à	;I>HSa
ff:% #	%MEB5r
ff:% .	DMf>:M
ff:% :	;C>NJk
ff:% and	XKbMI9
ff:% by	dMLON=
ff:% fino	EJEK=i
ff:% of	eFWLA;
ff:% off	q?CJ69
ff:% p	cB8KDJ
ff:% per	bKDHJD
ff:% ¤	:J4MKt
ff:% à	aG1MJY
ff:. #	P;UI8[
ff:. bis	TMGM?Z
ff:. de	BD6HBq
ff:. gracia	c@>FAN
ff:. if	=BNJFY
ff:. m	CL=N=k
ff:. no	7E8I<q
ff:. og	IHGNFb
ff:. please	EOFPNb
ff:. rate	iP@JH0
ff:. the	9JWKC]
ff:. van	AL?MGk
ff:. you	IN?NLf
ff:. ¤	G@a[,K
ff:: #	DMUFaD
ff:: .	KMaM;I
ff:: a	PF<G]W
ff:: dal	BA@L>k
ff:: de	X=%a*_
ff:: die	>X8FaS
ff:: dr	CI;M=o
ff:: du	?E_LDH
ff:: el	Gb@U2P
ff:: hasta	9:@_:a
ff:: il	_Y;A;?
ff:: ja	BFSK>P
ff:: la	N5]B5S
ff:: le	:aU]@8
ff:: m	GH@KAg
ff:: mise	HLIOMa
ff:: mme	EMINJc
ff:: mrs	BKHNIf
ff:: n	GHfGH>
ff:: nil	2BKNMq
ff:: no	Y8jH>>
ff:: non	==aDb:
ff:: none	=E>MFl
ff:: nous	IGaA;H
ff:: on	ID<CCm
ff:: oui	8_AK^B
ff:: paid	cHBL;J
ff:: please	6LC?Ua
ff:: r	=TFF>^
ff:: remplacement	MNINAb
ff:: rosa	HI=NJf
ff:: rose	3LHNNx
ff:: rs	>J]KGQ
ff:: s	VI=C?^
ff:: se	?U^K@H
ff:: t	SbFN?@
ff:: the	^BSF5D
ff:: uw	6?WUCZ
ff:: votre	CH<LWa
ff:: wenn	BKaWCB
ff:: yes	bGRJHK
ff:: you	SB9K_F
ff:: your	HJ=MUY
ff:: {x}	UQ,GK^
ff:: ¤	VUhCM4
ff:: à	a8RGFE
ff:; de	8=LF3n
ff:; it	?KSLIa
ff:; la	ICQ=RU
ff:; the	bM:M^N
ff:a #	KR]Q#Q
ff:a .	[3[B7H
ff:a :	CI>K7o
ff:a bill	<=_I:Z
ff:a c	8D?LHj
ff:a carico	A=BL@m
ff:a check	7AUHk4
ff:a copy	QWNG8R
ff:a day	,?OCYR
ff:a fee	RM_O]9
ff:a free	NL6I7i
ff:a further	@MeZD;
ff:a head	;LEL=l
ff:a kettle	ALWL9W
ff:a la	V3eGL>
ff:a las	4c[A^6
ff:a late	dJHNHA
ff:a look	@KjH;?
ff:a los	SF8a>S
ff:a m	CHbKZ>
ff:a member	]IL[1Q
ff:a metà	=D8b>S
ff:a month	NDYV1M
ff:a más	.j0A>N
ff:a mí	g;9HDJ
ff:a new	,7sHD@
ff:a nuestro	cSGKB=
ff:a pagar	5@GL_Z
ff:a partir	_2eSU0
ff:a payment	HX6MZQ
ff:a penalty	dKL[:3
ff:a prepayment	ZL<K:_
ff:a quarter	F@Q@F]
ff:a questa	EH>L8l
ff:a quiet	kJDKB7
ff:a second	eI?NHY
ff:a ser	GLkFB7
ff:a short	?MNJSW
ff:a su	4BV9M_
ff:a sunday	Xb?KD6
ff:a suo	ZX8F>B
ff:a table	>JDJaB
ff:a tempo	FKAKHb
ff:a thing	==PJFd
ff:a tu	[LXB?C
ff:a un	9EHDLf
ff:a versare	DJDMFb
ff:a very	@K=Z?a
ff:a wait	4JdHAN
ff:a warrant	gK;KEB
ff:a week	2C<H;v
ff:a year	4BDb1_
ff:a {x}	7=:G<t
ff:a ¤	[SOZT<
ff:a été	PD0HWZ
ff:aan de	QH.>gG
ff:aan vast	7HHY]@
ff:aanslagnummer #	FKHNIe
ff:ab .	J:HaaP
ff:ab dem	NIaMG@
ff:ab {x}	W=S<BU
ff:abgebucht .	2i8FDF
ff:ablauf :	DGFM<k
ff:ablauf {x}	FIDL0u
ff:able to	bIVA8H
ff:ablesung der	FJBLFf
ff:abone dicha	GJIMLa
ff:abonnement #	IEELJh
ff:abono saldo	FLAILd
ff:about it	OY@LDR
ff:about the	0M=EGx
ff:about your	?VEHPZ
ff:about {x}	;J7L<s
ff:about ¤	CImLL5
ff:abre el	fJALF@
ff:account #	aWEHD>
ff:account .	6aRF?[
ff:account by	;^FOBS
ff:account ending	JZDJ@O
ff:account for	hCMNM:
ff:account is	0B5L?|
ff:account no	@LJONe
ff:account on	4]LI;a
ff:achter de	DBKB=b
ff:addebito diretto	La/=@R
ff:addebito in	?[aDCP
ff:addebito sdd	?ZTJIM
ff:added .	aOKNMB
ff:af .	Cak:9=
ff:af op	<;5CKi
ff:after #	D]4<D_
ff:after .	fBLHT:
ff:after due	gNNNL:
ff:after easter	OZdJC3
ff:after that	W>acQ(
ff:after the	TG@]7V
ff:after {x}	Y>EA1]
ff:afterward .	QM=L@b
ff:again .	W@aE-M
ff:again before	=_eNF4
ff:again by	5?DMIn
ff:agréer monsieur	ULZDX@
ff:ah y	@JQS]@
ff:ahead .	;EUI;f
ff:al banco	6aY[86
ff:al día	2BI?_M
ff:al mes	FLdYD5
ff:al mese	0QHSRT
ff:al {x}	:SKQPW
ff:all .	aLWAZ;
ff:all at	aH<D8O
ff:all day	DLGK:j
ff:all of	^I<J6X
ff:all paid	<MAMAi
ff:all the	WH2X4Z
ff:alla scadenza	?]aMG?
ff:alle #	A7NDIa
ff:allo sportello	RZaKG8
ff:allzeit gute	EKI@>f
ff:already paid	jIGNI>
ff:als u	W@RB4^
ff:also bis	CIGL=m
ff:altri #	BIAaJM
ff:altro .	CC@HCe
ff:altro anno	HIXW@I
ff:alway .	MMWI@Q
ff:am #	DY<LAb
ff:am .	OI<]ZB
ff:am :	FMGM?l
ff:am on	CEGNFf
ff:am {x}	]8]INA
ff:amende forfaitaire	aMINGH
ff:amount :	@DMKE^
ff:amount due	a>LESI
ff:amount paid	eKYOM<
ff:amount ¤	8X*H1m
ff:an #	DHEF:j
ff:an .	XIV[R>
ff:an account	ZBaKG=
ff:an den	CK;KVS
ff:an der	:?_Fa<
ff:an die	b@UP4A
ff:an extra	<H[MER
ff:an hour	;K8J8s
ff:an offence	?MYLa=
ff:anche a	RFOH@X
ff:and #	Y?3Cj9
ff:and a	^EOTQ=
ff:and all	aK8MIa
ff:and bring	:K^L9V
ff:and cost	aO<FQI
ff:and get	?JBL@g
ff:and go	FM@FY_
ff:and have	_MXI8G
ff:and i	KOF_Z;
ff:and i'll	QK=LH]
ff:and includ	NV7J9a
ff:and is	UH5IWW
ff:and it	?HZE2a
ff:and it's	PGba>3
ff:and jab	GOIOMa
ff:and let	CMeODB
ff:and may	aFL_C9
ff:and noth	:J7JFr
ff:and pay	<FWJ=^
ff:and return	RB5I7_
ff:and send	OGbNEF
ff:and the	[<IHDW
ff:and then	F]?E]G
ff:and there's	AH>a<^
ff:and we	^MDAf@
ff:and we'll	XMLX0P
ff:and will	0WRF3f
ff:and you	UP^5+S
ff:and you'd	>MTVAM
ff:and you'll	@HRDXK
ff:and your	B?]F[C
ff:and {x}	MT1H:i
ff:and ¤	bL9d?;
ff:anni .	9HaASK
ff:anno .	8DWQXE
ff:annual #	uCNON,
ff:année .	GCaGCH
ff:another year	:NSR;T
ff:another ¤	iNOOO7
ff:ans .	=E:IOd
ff:ante .	=Ad>WD
ff:ante de	a2CBYI
ff:ante del	b;6L_H
ff:anterior ¤	AJHONf
ff:antrag auf	KKbMFB
ff:any more	GK8LIl
ff:any time	H^@ULP
ff:anyth .	4A1I?|
ff:app .	=SJFYQ
ff:app or	5ATLJk
ff:appli .	GNDMEa
ff:appli for	BN>OGg
ff:apply .	9L8_U[
ff:apply for	LH>F6g
ff:aprè .	KCGMKf
ff:aprè on	aI=D?P
ff:are .	]D8E;g
ff:are clos	QMbBW7
ff:are free	4HQG4e
ff:are no	9GJIFk
ff:are not	_aL@M>
ff:are request	SYSMZ>
ff:are requir	BKDMJg
ff:are still	7HUKDc
ff:are to	?MBNaG
ff:around {x}	4JYLB_
ff:arriv {x}	BLCMAj
ff:art .	*3KVTZ
ff:article #	GKHMIb
ff:artikel #	?>DUWX
ff:as a	0F4ZUa
ff:as agre	BN>OOg
ff:as before	IN0MJp
ff:as it	>M@L_T
ff:as reference	hIHNG;
ff:as the	_AMV:H
ff:as usual	SH<LA]
ff:as we	BOdMBC
ff:as well	N?>J8k
ff:as you	TB8CMh
ff:ask for	R<<BYQ
ff:ask us	>[;LEZ
ff:asked for	FG:KaW
ff:asunto :	BB:K:t
ff:así que	Z@]JFF
ff:at #	PL;MgA
ff:at a	NAQG@Z
ff:at home	CI8KWW
ff:at no	YMXK@G
ff:at noon	=LcN@I
ff:at once	PA2DYY
ff:at your	^=RC1L
ff:at {x}	[K=LEO
ff:at ¤	X@4ARc
ff:attach .	_>>MIH
ff:au delà	gFaQ66
ff:au guichet	WBaLG?
ff:au lieu	CMPJ?]
ff:au moin	KKaKb6
ff:au même	GLRZ;T
ff:au plus	M;F<Jd
ff:au {x}	D]E>4a
ff:aucune démarche	6UAJIe
ff:auf #	<gXCT<
ff:auf das	^>GNJL
ff:auf dem	W@YHHI
ff:auf den	BCKC4f
ff:auf der	WR]IB?
ff:auf ihr	:E^NHT
ff:auf unbestimmte	>NKb>H
ff:auf unser	h?CKA@
ff:auf verlängerung	MOaNIB
ff:aura lieu	[DXJ<H
ff:aus .	@5G<4k
ff:aus dem	CKLOKc
ff:aus der	L?:F@a
ff:australia day	KNBOFc
ff:auto renew	=CaF<M
ff:automatically .	]=cII9
ff:automatico .	=_]I]6
ff:automatique #	JJ1KKp
ff:automatische incasso	>m8HDA
ff:autopay is	CYGN@W
ff:autre avis	jHDCH8
ff:aux même	HMGFCa
ff:avant le	MY0AaN
ff:avec le	d9_HW6
ff:avec nos	<G<F[a
ff:avec un	@MVZFI
ff:avez choisi	SO:LLP
ff:año .	>A<g3R
ff:años .	4AV8[N
ff:b #	GaHE9W
ff:b .	B2YQ-[
ff:back .	X?bZ1=
ff:back by	_Ya>3F
ff:back for	DMZD4c
ff:back from	;LTK9_
ff:back in	FKYM;V
ff:back on	WILG6T
ff:back the	CNaN>L
ff:back to	F>7CPh
ff:back with	WJ[J=I
ff:back ¤	JN>NMe
ff:balance #	I?HKG_
ff:balance :	9E5NNq
ff:balance is	VG@JFa
ff:balance nil	8DHNFh
ff:balance of	iG>MDA
ff:balance on	5FGJaM
ff:balance to	7^LOKN
ff:balance ¤	J=4KBh
ff:banco .	_JVDY:
ff:banco el	=;EKKm
ff:bank .	eHVH;=
ff:bank account	MV:LB^
ff:bank by	EMLOMa
ff:bank holiday	B]EMa<
ff:bank transfer	Z:KKFO
ff:bar erhalten	2G?MEr
ff:base #	@J:MEp
ff:basic #	:JHNNf
ff:be #	i9;J@G
ff:be able	aIOA9P
ff:be at	ZL?LAZ
ff:be back	LKVH0_
ff:be carri	ELXKZ;
ff:be collect	DWSM7X
ff:be credit	7L>OCr
ff:be given	7McJBL
ff:be held	^L=M;N
ff:be in	IE3USY
ff:be issu	Oa<NEG
ff:be lodg	^JUL@J
ff:be made	1<aLFe
ff:be off	@N@Z9d
ff:be offer	WNbMA=
ff:be on	6INHaJ
ff:be paid	b>OIc7
ff:be put	aLSMX@
ff:be refund	BK<a;a
ff:be renew	AT^A^;
ff:be seen	;KMJaI
ff:be sent	[aCM;J
ff:be taken	aGMIJF
ff:be there	BG;K[N
ff:be used	BJ>NFk
ff:be with	)C=M5~
ff:beantragen sie	IMaLY?
ff:beantragt werden	=__LK:
ff:because of	BECMEg
ff:because the	<Lb^H>
ff:because you	=;[FHP
ff:bedrag :	2L7IZS
ff:bedrag ¤	S;@D6Y
ff:been paid	YM6MG]
ff:before .	U>BH9a
ff:before departure	:E>M^L
ff:before that	PHzJ>#
ff:before then	UBZ@2M
ff:before we	@BRK8d
ff:before you	OH:EOZ
ff:before {x}	CW4D<k
ff:begin on	JMQK>V
ff:begin {x}	q@4IFI
ff:begleichen sie	9HIN1q
ff:beglichen .	8HDMKl
ff:behind .	]aFMJ?
ff:behind the	NH<HYQ
ff:bei der	V?7=ZX
ff:bei uns	F<M<9e
ff:beitrag #	_ARB4K
ff:bellen .	i?QJK;
ff:benefit ¤	AK=NKk
ff:bent u	b:KE^;
ff:besoin de	BFVW;]
ff:beste meneer	<F?LEl
ff:besten dank	=KHNIf
ff:betaal je	6FN_<J
ff:betaald .	WJ7CYM
ff:betaalt u	F7:?_[
ff:betaalwijze automatische	7iBMN<
ff:betalen .	S@<FAi
ff:betalen :	a?>MKP
ff:betalen ¤	@DJNEl
ff:betrag #	E;BIFc
ff:betrag :	@HBM?h
ff:betrag eur	rAJMI/
ff:betrag von	@]CNLP
ff:betreft :	@A5J?y
ff:between #	5F7HfD
ff:between {x}	<]ELEY
ff:bezahlt .	FGVI@R
ff:bezahlt {x}	>G[LE]
ff:bezwaar maken	f>GJAL
ff:bien à	M@-=Ta
ff:bij .	gL;A<E
ff:bij de	a7T6e9
ff:bij ons	a:6H<Z
ff:bij u	AD8J=m
ff:bill .	X28FIX
ff:bill for	HNFNKc
ff:bill to	8a>I@Y
ff:bill will	8M]ONT
ff:bill ¤	eZ8HF<
ff:binnen #	F@XFMR
ff:binnen de	EJ>MaG
ff:bins will	eL=NDE
ff:bis #	@NUXZA
ff:bis :	AD3HDn
ff:bis dahin	h=PK?>
ff:bis spätesten	NNEOJb
ff:bis zum	JJ5]"g
ff:bis {x}	HIF8^V
ff:bitte bis	P58DWZ
ff:bitte denken	;MGO@i
ff:bitte die	EY:I[L
ff:bitte nicht	7i4H=O
ff:bitte zahlen	b68K6M
ff:bitte überweisen	i=7GY=
ff:bitten um	b3DDDU
ff:blanket and	GOIOMa
ff:bleibt bis	EFYI@O
ff:bleibt die	V_JJK<
ff:blijft het	PI;UOW
ff:bloccato fino	FGkJ[:
ff:bollettino allegato	e@EJCG
ff:bon pour	XI[Ja8
ff:bonne année	;AOBXY
ff:book .	>G>JaQ
ff:book before	@M9L^a
ff:book by	DJFN:r
ff:both time	=GFNHk
ff:bought {x}	EKCNIh
ff:box #	1B2HB~
ff:brauchen nicht	4hVKF=
ff:bring a	gZ.Y;K
ff:bring glov	HMJLd?
ff:bring it	8JVLA_
ff:bring the	<CB>Nh
ff:bring this	D>ICZM
ff:bring your	G8_FSL
ff:bringen sie	HNZN>R
ff:british gas	faOJH0
ff:brut #	LLBOMd
ff:brutto #	KKDMLa
ff:buchen wir	5=SAGf
ff:buiten .	@D:IVW
ff:bulletin qr	h@?JH<
ff:buon anno	FJBDcG
ff:bus .	?MEFbF
ff:but the	>JWNa<
ff:by #	9A6IiT
ff:by a	MLe?Y9
ff:by card	d6AHEQ
ff:by cheque	bFWLD@
ff:by direct	O,7JHp
ff:by email	=LLOKd
ff:by friday	eM_NF5
ff:by giving	JNdML>
ff:by itself	:9SE=X
ff:by our	=JZNI_
ff:by phone	W;TG8S
ff:by post	fLEMCA
ff:by the	8QXEK]
ff:by then	uBb?>"
ff:by you	ZABN;a
ff:by your	6iAMCB
ff:by {x}	LO8FOc
ff:c #	:aVC1L
ff:c .	8aQA4R
ff:c c	Ld;DGI
ff:c ¤	GN@OIe
ff:caduca :	EKCNBk
ff:call .	HEYL;T
ff:call to	TB,K]O
ff:call us	^WTES<
ff:can be	/ad9RK
ff:can do	DFaIAO
ff:can keep	9IAOLh
ff:can pay	lCCN<?
ff:can renew	=KJNh3
ff:can take	YWCC:a
ff:can you	R>=M7]
ff:can't be	2EXYa5
ff:can't come	:G9Kj=
ff:can't do	UE[J;R
ff:can't keep	[D6JG[
ff:can't make	?I8MKd
ff:can't manage	^E@NHN
ff:can't renew	NKeIM>
ff:cancel .	?gQTS0
ff:cancel by	@_DFe8
ff:cancel with	NK@JMa
ff:cancel your	JNVN^?
ff:cancell .	jG2AJA
ff:cancell on	9?FNLi
ff:cannot be	BJ_KX?
ff:canone #	@CWUCP
ff:card .	b6M?<O
ff:card :	dWDHC6
ff:card and	K@^E7M
ff:card ending	D:N[ZH
ff:card on	46XF7k
ff:card or	d>aJ:8
ff:card you	=]9E;k
ff:cargará en	=E>HKk
ff:cargo a	9ZTBEX
ff:cargo abono	FLAILd
ff:carnevale :	UJJKb;
ff:carri forward	9EMMKi
ff:carri on	_;D5G]
ff:carri over	;GOJXU
ff:carry on	E@UZ<N
ff:carta .	BCDX?a
ff:carte .	>SaIFE
ff:carte le	EGM^<P
ff:cas de	ZNL?1X
ff:case .	MM?NLc
ff:cash .	bGC;QI
ff:cash in	TXYKG?
ff:cash or	^>:JON
ff:caso di	XZCDY=
ff:ce délai	QAQVY5
ff:ce jour	AHB[?a
ff:ce montant	=VCMHX
ff:cent .	?JQLB_
ff:certificate is	<JQJXQ
ff:certify that	DJ;KAo
ff:cette date	LBV]4E
ff:chang .	DJaKIG
ff:change the	6LMOGi
ff:chaque mois	BYT_G:
ff:charg #	[K>MCO
ff:charg .	F@KI@b
ff:charg on	FGANLd
ff:charg {x}	IKeNN<
ff:charg ¤	OHFKAa
ff:charge #	0_J=1V
ff:charge .	E5O@]R
ff:charge and	bDSa>>
ff:charge for	MG?LHg
ff:charge of	^ICK<S
ff:charge rise	fMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	28KR8c
ff:che il	;GDBeL
ff:che si	EKQL3f
ff:check #	5EIKHl
ff:check .	eECH<K
ff:check in	BI>Lf;
ff:check up	IG=K_E
ff:chequ to	pGKMC1
ff:chez vous	MI<X@_
ff:chf #	4K]M8X
ff:chi non	a]aD<*
ff:choisi le	fL7JJA
ff:choose a	LMgMM8
ff:chèque à	iGDHa0
ff:chère cliente	GGDLHb
ff:chère madame	FKINLb
ff:ci joint	@FdLJR
ff:ci scusiamo	9HQK;j
ff:clas :	cG<L@E
ff:clear .	gK?L>J
ff:clear fund	;J9MUg
ff:client #	GKCIJe
ff:client :	?LKNKf
ff:client account	aLBHCD
ff:cliente #	=b8KEK
ff:cliente :	9;ZGCW
ff:clos #	;HBM8n
ff:clos .	BKBMJg
ff:clos balance	GMBMIf
ff:clos for	OH9J7^
ff:clos on	QGBJh8
ff:clos {x}	o3ZFM2
ff:co #	9CcMJB
ff:code #	eH@KA@
ff:code de	@aKTFK
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>IAFJg
ff:come back	:HWFYF
ff:come da	cCUJ==
ff:come in	aNOMi0
ff:come off	NHOg;?
ff:come on	<LTK9e
ff:come out	II3J<o
ff:come prima	?E896m
ff:come sempre	D?8G<n
ff:come to	VY@I6U
ff:como muy	@AdEHJ
ff:compri .	<KaIc;
ff:compte .	;QCI;c
ff:compter du	BMJNLb
ff:con #	SIZS5G
ff:con bonifico	cCINK?
ff:con cargo	4fRHIP
ff:con el	I5iODF
ff:con este	gBGKJ;
ff:con i	RE9Fe@
ff:con il	W5CEYU
ff:con la	P[XJS<
ff:con las	JJDLcC
ff:con los	aING<K
ff:con normalidad	KMCMHd
ff:con nosotro	WJ2aJW
ff:con tarjeta	EK&D8m
ff:con un	6Ba?TH
ff:concepto cargo	FLAILd
ff:concerne :	IJENLd
ff:confirm that	FL@LJb
ff:conformément à	[a>EJO
ff:consommation #	?IHNKh
ff:consumo #	IL?NJc
ff:consumption #	INHOJc
ff:copy of	;aOLCQ
ff:cordiali saluti	7@TaZD
ff:corte a	pFKML1
ff:cosa succede	@DeE@B
ff:cost .	D<[LFd
ff:cost noth	5I6_RV
ff:cost you	YUNZE:
ff:cost ¤	JL-Paa
ff:could you	aE?M>M
ff:count .	LLZV<C
ff:coupon à	LNDO<i
ff:cover ends	aLEOKL
ff:cover the	_@<KGQ
ff:credit on	8N=MCj
ff:credit to	9L?ODp
ff:cross with	TIBE@Y
ff:cuenta de	aF3I=T
ff:cuota #	o)6=Y=
ff:cuota de	TAZC9P
ff:d #	HL?M@k
ff:d .	OE3I6d
ff:d'ici au	<HaMYA
ff:d'ici le	7C3HT]
ff:d'ici là	:IM=YP
ff:d'un an	?AZIDV
ff:da .	^LBIW@
ff:da noi	?TYD;T
ff:da pagare	J>8JY[
ff:da sola	6ZAGH]
ff:da solo	@Bc]3@
ff:da un	_GYNM>
ff:daarna gaat	XEa6T/
ff:damit ist	AHKOLa
ff:dan ?	@;lG<5
ff:dan de	CD6J?n
ff:dan niet	<B^Ed2
ff:dan zetten	[KK^=7
ff:danach ist	9CU]@G
ff:danach wird	[KaHF7
ff:dank !	n3:HA;
ff:dank .	>MMONb
ff:dank für	AILKEd
ff:dankend erhalten	<=FJAj
ff:dann #	WEZ<BL
ff:dans la	XBaHZ2
ff:dans le	TM>IAd
ff:dans les	5JDLFn
ff:dans votre	8WTCWQ
ff:das geld	KC8CWX
ff:das nicht	T@6D^R
ff:dat is	D?GNLh
ff:dat je	E@ZF[M
ff:dat kan	OI;L-d
ff:dat niet	_CB=ZR
ff:dat u	_=OQOE
ff:data di	P@@II]
ff:date .	PDaB]8
ff:date :	NA?E_M
ff:date de	^?9@?[
ff:date for	6KCKWW
ff:date of	MI@I7g
ff:date payable	DKNNNa
ff:date with	aOLOKA
ff:date {x}	49:HSv
ff:dated {x}	KJ4IAn
ff:day .	GZGa^:
ff:day :	VKFG@Z
ff:day after	GJjI@C
ff:day and	GAWH4Y
ff:day before	IMFODd
ff:day for	RHPI:a
ff:day is	DLANEg
ff:day of	BEHK<c
ff:day weekend	d?HKAF
ff:day {x}	;DOH4c
ff:days .	:]U_RD
ff:days after	WJFY@S
ff:days and	8BTIVU
ff:days before	@?HK:e
ff:days beforehand	JSdCL>
ff:days notice	<Vf[?:
ff:days of	PBSaJF
ff:days so	^K9HSZ
ff:days ¤	ZD2M;d
ff:de #	Ca?WOO
ff:de ahí	?K_ZB8
ff:de anticipación	CFeKHA
ff:de app	c=_H(H
ff:de baja	FU7H4e
ff:de balie	??CJCk
ff:de clas	^B:HBM
ff:de cobranza	]F6D7a
ff:de cuenta	iGEFB9
ff:de dag	JLBNFc
ff:de deurwaarder	WG=KEV
ff:de deux	>GOL@g
ff:de devolución	H9_LGM
ff:de diciembre	aB9MHN
ff:de eerste	c=TW8:
ff:de enero	3E4@Cs
ff:de ese	MBVU:M
ff:de factuur	S@HJ=W
ff:de garantía	[]9EUE
ff:de huur	FGOHBa
ff:de la	P:OSOR
ff:de lo	bE7=a8
ff:de los	?D]@]<
ff:de navidad	^?FLEP
ff:de ne	9b<JFR
ff:de nieuwe	AESd]4
ff:de no	aDI?b/
ff:de nota	HECLEg
ff:de nous	U[ED7V
ff:de nuevo	bCSB7I
ff:de pago	]aA>8>
ff:de plus	BG?PEc
ff:de premie	CX3P;e
ff:de printemp	?FcIU?
ff:de prélèvement	NP<IIa
ff:de retard	b<GMIF
ff:de règlement	FbAMJ:
ff:de résiliation	EGhIL>
ff:de siempre	4BXFBZ
ff:de su	NWaD;E
ff:de séjour	aMINKF
ff:de un	HV@KJa
ff:de usted	HHLEi9
ff:de vencimiento	DLEMLf
ff:de verser	?IGMBj
ff:de votre	>XYGFO
ff:de vous	4aVUa0
ff:de {x}	<9AWCh
ff:de ¤	S<lA@7
ff:dear mr	/<GD7l
ff:dear mrs	@H9JBo
ff:dear parent	BKALCk
ff:dear sir	BHQJ@Z
ff:debe haber	KMHNm1
ff:debit .	N?GMFc
ff:debit on	UWcLE<
ff:debit so	Q9BLIa
ff:declaración de	5A<]?f
ff:del #	bPUM7<
ff:del ascensor	4gCE=E
ff:del condominio	h=EIA;
ff:del {x}	RFA=Ja
ff:delinquent after	oKMNO4
ff:delivery to	aOPOP?
ff:della presente	?KCMFg
ff:dem {x}	FCZK@P
ff:demeure de	AHJNLd
ff:den antrag	LMcMH?
ff:den betrag	AGM[=b
ff:den vertrag	gL@FF>
ff:den {x}	9EaGCO
ff:denken sie	8_FO@P
ff:department of	<KWJ]L
ff:departure .	:E>M^L
ff:deposit of	7H:LfE
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	SZ=I@T
ff:der beitrag	Q[-9ZO
ff:der rückseite	[SSKI@
ff:der unterricht	DIMa6X
ff:der vertrag	3CWZ8N
ff:der vorstand	TL@KXF
ff:dernier jour	EC=E=j
ff:dernier paiement	iMKLK8
ff:derrama del	4gCE=E
ff:desde el	]EBS2P
ff:despué de	C[T[D@
ff:deux ans	GHCKEe
ff:deux mois	FZj=6;
ff:deve fare	:SDTJa
ff:devengado #	;GRLBZ
ff:devolución #	H:_LGL
ff:deze brief	OXN=PN
ff:deze factuur	HGLOMa
ff:dhr .	HKDNKc
ff:di #	O7[<TG
ff:di non	<H;aYR
ff:di pagamento	OW=MIL
ff:di preavviso	AGoB:>
ff:di un	GLZ>AU
ff:di una	aGaLI8
ff:di via	MCMF-c
ff:di {x}	7?=CVT
ff:di ¤	7DFB]P
ff:dice nada	?BhU>A
ff:dicha cantidad	FIIMKa
ff:did you	EIZN_@
ff:die #	6Y<OaL
ff:die beträge	aV?HC:
ff:die dag	WGaAU<
ff:die erste	DJME<a
ff:die gebühr	TEf>=<
ff:die krippe	JMLOGa
ff:die lieferung	N;>F6a
ff:die miete	@A@EGi
ff:die neue	UL^SB4
ff:die planung	FLFKaC
ff:die rechnung	HQLD:a
ff:diese rechnung	4XDI0j
ff:diesem tag	CFQAcC
ff:diez días	IKaMHF
ff:dikke kus	BK@EZN
ff:direct debit	=z(Q4I
ff:direct deposit	AGEMKf
ff:discount ¤	@G>MNh
ff:disdetta :	JHpFL2
ff:disdetta entro	BOC=:d
ff:distinti saluti	RLa;G?
ff:dit bedrag	=_GMLH
ff:dit jaar	DU?DBa
ff:dix ans	QF=J>^
ff:dl #	DG@MEi
ff:do #	PISZ:R
ff:do .	_2FECX
ff:do a	=>QKJa
ff:do anyth	4OCF>g
ff:do it	RBcH5F
ff:do not	*WA<Tk
ff:do noth	:FaY=K
ff:do the	YHR]:<
ff:do {x}	6:5]H[
ff:dodici mesi	?HG^SH
ff:doen .	;38GIu
ff:doen ?	FGGMFc
ff:does not	+Ta]4W
ff:doet u	UEVAZ>
ff:domiciliación bancaria	1hMHLB
ff:domiciliado en	9hOMK2
ff:don't have	-aKAPZ
ff:don't hear	OLDaAV
ff:don't need	8?AI:m
ff:don't want	^F3I]F
ff:donc pas	@GHNNd
ff:donderdag {x}	=GBK8n
ff:done !	;MCIRa
ff:done .	[K5D^M
ff:door .	P6.YIe
ff:dopo la	gI@Ga5
ff:dos mese	;DLVZM
ff:dossier #	<C>MJk
ff:douze mois	EDKU?[
ff:down .	;McMCI
ff:dr .	3EAG4y
ff:drei monate	HGb>CI
ff:drie maanden	3Vb81L
ff:driver will	ANBOHf
ff:du code	E];THX
ff:du jour	KM?LbG
ff:du parc	M^:J?Q
ff:du {x}	T@NN5Z
ff:due .	VG7j?;
ff:due :	BELIAi
ff:due by	4JINKp
ff:due date	>@SI]O
ff:due for	=K=MAo
ff:due giorni	CM6F5r
ff:due mesi	_B^?7=
ff:due {x}	a:9FUI
ff:due ¤	a<QGRD
ff:duración #	KLFNJd
ff:during the	<NN[AV
ff:dus niet	9WDJFa
ff:dès le	VEGPZ?
ff:débit crédit	HKALKe
ff:défaut de	_I_JK<
ff:délai de	=GUK=a
ff:délai il	@N=Ee?
ff:démarche à	6UAJIe
ff:día .	VRVZ3J
ff:día de	<A6H?r
ff:días .	==^X=L
ff:días ante	?=Y>a@
ff:días de	WFV>[D
ff:e #	_AQG?G
ff:e .	<BYL@^
ff:e ci	FMYM8Q
ff:e il	SOZ:4N
ff:e la	ZI>F^B
ff:e mail	>XTG3a
ff:e non	@?TZQL
ff:e poi	QVAI]@
ff:e se	UK7E]H
ff:e si	^I8DES
ff:e transfer	BICM:f
ff:e {x}	@GINIc
ff:each .	<MKOWP
ff:each month	o>I<AN
ff:each time	R@_J4S
ff:een jaar	Q@R],M
ff:een paar	HLCIIb
ff:eens met	A[F@XP
ff:eigen risico	>VNIGZ
ff:ein .	PeJ=1J
ff:ein jahr	<CKP4_
ff:ein neuer	@@a;FO
ff:ein sepa	HV=KEU
ff:ein weiter	?BZYAB
ff:eind maart	LNGOCd
ff:einddatum {x}	IJCK@i
ff:eindigt op	aX=J_0
ff:eine monat	fC<G>J
ff:eine verlängerung	@KaDKR
ff:einem monat	DHaAGJ
ff:einen neuen	FGiG>E
ff:eingezogen .	6eBCGT
ff:el #	TPePY/
ff:el ascensor	R^;J<V
ff:el banco	bOTB<=
ff:el contrato	ZLO<NO
ff:el día	[O7H;Y
ff:el equipo	AHU<8a
ff:el nuevo	:GGKXU
ff:el pago	T<NBAY
ff:el primer	^@PKFH
ff:el próximo	9D^IBT
ff:el recibo	_1I<PI
ff:elle est	0ELYXY
ff:emissione {x}	aFJHFF
ff:en #	2hE9WH
ff:en cas	W[G=Z?
ff:en casa	>D<Ho1
ff:en charge	Y97LHS
ff:en cour	7WJaV<
ff:en cualquier	Y=dKFD
ff:en cuenta	4aNHIV
ff:en dan	K4cD3L
ff:en de	S:gF1?
ff:en demeure	KB@KHa
ff:en dos	Y8CKGY
ff:en el	U"DOYM
ff:en la	HDP99g
ff:en las	9TDKD_
ff:en ligne	J=eF9L
ff:en met	Qa2B6Y
ff:en ordre	QI@K;[
ff:en place	K]8GSG
ff:en recepción	UEB]a;
ff:en secretaría	X[TK;B
ff:en su	)aPY6Q
ff:en tres	WB<?PX
ff:en un	U>N@d@
ff:en une	UFaMKA
ff:en {x}	JHQMaC
ff:enclos .	PI]Q>F
ff:end of	M;ON5a
ff:ended {x}	IMINLa
ff:endet auf	:jDID>
ff:endet mit	>c;HGP
ff:ends :	KNJOAf
ff:ends on	^D0De?
ff:ends {x}	:BND?a
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMIQ
ff:entonc no	8@XA2j
ff:entro #	RRNa;J
ff:entro e	:GUJ]E
ff:entro il	VJ6;fM
ff:entro {x}	5OL>Pa
ff:entrée libre	HN;J=h
ff:er een	MH?_;U
ff:er nicht	ED[=PN
ff:er verlängert	JHaFIH
ff:erhalten .	9E>G>o
ff:erhalten am	WIfNH9
ff:erhalten sie	?S?KaO
ff:erheben .	JKJJGa
ff:es #	RaTJC8
ff:es de	9XiH;8
ff:es el	4ZQ>7a
ff:es ist	E@AJJe
ff:es liegt	[ZDMH6
ff:es nicht	:C:@7n
ff:es wird	JJCLj9
ff:esa fecha	PWbWF:
ff:escrito hasta	BU9JGe
ff:ese día	F5jOCD
ff:est due	aH:fB3
ff:est en	.a6a2a
ff:est reconduit	CAc^@4
ff:est à	a29;WQ
ff:este documento	jMQMM4
ff:estimado sr	ILANNb
ff:et de	?JTKE_
ff:et la	ZCQ;@U
ff:et le	aAgE<:
ff:et les	jKLB:J
ff:et on	<U9^ET
ff:et rien	>CN;;f
ff:et signature	KMaM^8
ff:et votre	7<LIEm
ff:et vous	DX?[a9
ff:et à	[;6_FL
ff:eur #	l?9HUB
ff:eur bis	aKFKBE
ff:euro #	V3^D2M
ff:euro .	I;5aYO
ff:euro al	@EHNTZ
ff:even if	<MGV5k
ff:excl .	KMiMB<
ff:exigible le	ELINMa
ff:exit fee	?GaJJI
ff:expir :	HJ@JHj
ff:expir on	[J8KUa
ff:expir {x}	:T,IfJ
ff:expiration date	ENENHi
ff:expiry date	?GCLEk
ff:expiry {x}	?JMKIa
ff:extend by	CML?Da
ff:extend it	HNaLGB
ff:extension #	WaSMI;
ff:f #	Y<JJ@S
ff:f .	SI8IK[
ff:facture du	?EGMHj
ff:factuur #	JGDKDc
ff:faire .	:R9U?a
ff:fait à	EKdLFA
ff:fall away	4JcLIe
ff:fall due	cJ?GFF
ff:fam .	CGIMFd
ff:famili who	eJZL<8
ff:fare nulla	@Z@X9X
ff:fase #	ILIOJb
ff:faute de	GK@LIf
ff:favor :	[>DMBS
ff:fecha concepto	EL@IJf
ff:fecha de	J=HC>a
ff:fecha límite	ACFMLh
ff:fee #	>HLLEd
ff:fee .	J]-aKa
ff:fee :	GL:Lh?
ff:fee is	bK,U7X
ff:fee of	i@II[:
ff:fee rs	_MOM^<
ff:fee ¤	)@aD-a
ff:fees .	XH=M_:
ff:fermé le	ENDFdA
ff:festgesetzt werden	@LBMaP
ff:fibre #	?JHNLj
ff:file .	aJOMa>
ff:fill a	AK:MCl
ff:fill in	>HLK1i
ff:fin de	@EIDDk
ff:fin le	^I@JES
ff:fin {x}	KMGNKa
ff:final #	@F>L_N
ff:final notice	BE7L@o
ff:finanzamt kiel	T;8Fa5
ff:fine .	=IK[:e
ff:fine of	^GPL@I
ff:fine ¤	:K?MCp
ff:finish {x}	?I_JAI
ff:fino a	M?RF:_
ff:first .	ZG=LYG
ff:first day	9JOJaJ
ff:first of	bD]LC6
ff:first on	aDQMGH
ff:first one	eL^NH6
ff:first payment	>KdOHC
ff:first ¤	GMYA@W
ff:fissata per	GX[NH>
ff:five minut	GNOLd;
ff:five year	=JXJ@U
ff:fixed rate	9D?JGr
ff:flat #	VG=IaD
ff:fois le	gSCKF9
ff:for .	dK3LCU
ff:for :	9MYNFP
ff:for a	D7WgS>
ff:for another	5IO^FM
ff:for being	aHLNAG
ff:for free	BL@MCf
ff:for information	7I[KCU
ff:for it	/HHIQb
ff:for more	@K;HXY
ff:for one	?IIIRa
ff:for payment	3LLNJn
ff:for renewal	BK?LAh
ff:for that	MIYH:N
ff:for the	@XS]g5
ff:for this	cDCKET
ff:for those	ALGNCg
ff:for three	FM9LEm
ff:for two	DFhJR;
ff:for up	EZCL@a
ff:for which	aL_LB;
ff:for you	ZZA=UM
ff:for your	V@E??]
ff:for {x}	>D9JYa
ff:for ¤	O?oC8=
ff:forfait journalier	NM@OMe
ff:form back	gNJN>@
ff:form by	9MQJKa
ff:form to	QLAOEb
ff:form you	1MCNFq
ff:forma de	=hMFI9
ff:fr #	^W<MIM
ff:fr .	SYRV"M
ff:fr {x}	,5U5f?
ff:frai de	;@SHWX
ff:free entry	@KYM@V
ff:free for	<J8^Ic
ff:free of	J?R[PN
ff:fresh water	GMBNIh
ff:freundliche grüsse	YH]N:E
ff:freundlichen grüßen	T^>L>M
ff:fri {x}	?F:GWX
ff:friday {x}	hG[H<:
ff:frist von	?EOBSW
ff:from #	8I[H4T
ff:from :	GM>NIg
ff:from mr	FMENJa
ff:from the	a8QCa>
ff:from then	AFLj4E
ff:from you	P@FaXL
ff:from your	9>QB7d
ff:from {x}	NSN:OQ
ff:from ¤	)BTGYT
ff:front desk	IXdX83
ff:full amount	bICMY>
ff:full year	SJ?R>[
ff:fund .	UBLH_8
ff:fund hour	8KCNKh
ff:fund ¤	4L>NLp
ff:further #	MNfLN=
ff:fällig .	]H<CaE
ff:fällig am	aG7LGP
ff:fällig {x}	7BGLHn
ff:fälligkeitstag :	DJMLHc
ff:für #	4>_JZN
ff:für das	;GQG<f
ff:für die	3Ra5/W
ff:für ein	CILB@_
ff:für ihre	D7CHJe
ff:g .	S]UF<J
ff:gaat het	ZHIPZ1
ff:gaat niet	G23@At
ff:garantía .	U];IY?
ff:gas #	IHHLGb
ff:gas bill	faOJH0
ff:gasto de	H9_LGM
ff:gate code	aIGNKB
ff:gate on	NO@NI]
ff:gb #	GCDMKj
ff:geachte heer	EJBNIe
ff:geachte mevrouw	HLHNKc
ff:geben sie	a?8JRX
ff:geben wir	gD:G=K
ff:gebühr #	;EaFTE
ff:geehrte frau	DH@LDh
ff:geehrter herr	AH@KEi
ff:geen zin	DeVLB:
ff:geht es	BEL>Ca
ff:gekündigt wird	HBP?DZ
ff:geld nicht	TH?HHU
ff:geldig tot	BEKLGc
ff:gentile cliente	>Z>MKS
ff:gentile signora	BD;KEi
ff:gesamt #	n>9KE<
ff:gesamtbetrag #	p4:LF5
ff:geschlossen .	^RCa@:
ff:gestructureerde mededel	dFHJD?
ff:get a	^EZK=F
ff:get in	JN?OLe
ff:get it	LJW<NP
ff:get on	=FLNJg
ff:gibt es	;IODLZ
ff:gilt als	fJcLL4
ff:giorni .	NRMV:T
ff:giorni dalla	S:9Y@_
ff:giorni di	RcaF@1
ff:giorni prima	EGfFBD
ff:giorno .	2@eLKK
ff:give it	8]_H=F
ff:give us	EKkKB<
ff:give you	GM;NFh
ff:given .	:KSLE[
ff:given {x}	INANIe
ff:go .	;DYHA]
ff:go ahead	;LCNJf
ff:go back	UGGI<X
ff:go on	W>ZA6K
ff:go out	U>2IdE
ff:go to	aIEI6V
ff:go up	/^ELaO
ff:goes back	VLQM^?
ff:goes on	O?Y_'C
ff:goes to	[>Z.PE
ff:goes up	CAIIEj
ff:good until	QY^J@:
ff:grace .	_KHLN:
ff:gracia !	f3.B<T
ff:gracia por	Q?VMEU
ff:grazie !	h66EBI
ff:gute fahrt	aIEE<Y
ff:guten tag	=DOK>c
ff:gültig bis	>=bD2K
ff:h #	N2*?S_
ff:h .	daUI['
ff:h et	DL5XWO
ff:h à	XC;JZI
ff:habe ich	b=?EDS
ff:haben sie	;LW<]F
ff:haben wir	NC*Y3l
ff:hace falta	8[^HBE
ff:hacer nada	6eGC<T
ff:had enough	?XQMIQ
ff:had from	>M9N_L
ff:half of	KI@N_J
ff:half term	@BPHZO
ff:hand in	TMFN=[
ff:hand over	kLBH;8
ff:hartelijk dank	f:<IDA
ff:hartelijke groet	;GbX4E
ff:has a	2F7HAt
ff:has been	DTDDIb
ff:hast du	=U>G<h
ff:hasta :	?O8MCj
ff:hasta el	@_@4[P
ff:hasta entonc	CDeG<E
ff:hasta las	JG0M[Y
ff:hasta {x}	M77a7_
ff:have a	J>VD1_
ff:have been	YH3DaG
ff:have it	:AcIXB
ff:have no	LKdMM>
ff:have not	jNOPO7
ff:have noth	6I[MHd
ff:have the	V=cEPA
ff:have to	=_OHSN
ff:have until	9g5FIE
ff:have your	W=[I_;
ff:have ¤	@EAOKg
ff:he's coming	FMDMDb
ff:health form	PM?N8Y
ff:hear from	FCF]b>
ff:hear noth	YBBVa4
ff:hebben wij	FE;K]O
ff:hebt u	9_kGD2
ff:held #	>HbNKF
ff:help .	RLdL@B
ff:here by	CMGGaD
ff:herzliche grüße	5;S>aF
ff:het bedrag	75FL?u
ff:het betalingskenmerk	__HA;:
ff:het contract	aH]C^/
ff:het niet	ZXaB-?
ff:het nieuwe	DE9IU_
ff:heur #	]J>NLK
ff:heure .	<K9DfC
ff:him a	]L5H=S
ff:hoeft niet	%KCK/r
ff:hoeft ons	aCFKKJ
ff:hoeft zelf	;cJNJ@
ff:hold the	aG@NHF
ff:holiday the	8bLMII
ff:home .	KF>NFd
ff:home and	INSMg3
ff:home {x}	[LGM>T
ff:hon .	gEUFF7
ff:hora :	:?6BaH
ff:hora del	LK9OJl
ff:houden .	8ZTe81
ff:hour #	UD5LGc
ff:hour .	>MYN>^
ff:house .	RIaK>J
ff:how you	:_LNJL
ff:how your	5_AHRJ
ff:hrs #	CLIOOb
ff:hrs ¤	AJ<LIi
ff:i #	<CUEDV
ff:i .	[@QI9U
ff:i migliori	>J;GfC
ff:i shall	[NL>a:
ff:i'm afraid	:I[_4P
ff:id .	[GYFV?
ff:if it	J8K<WY
ff:if it's	[UU?6J
ff:if not	]HGK@R
ff:if paid	pDZMH%
ff:if that	Na4HMQ
ff:if the	jBMDK<
ff:if this	lH6H5C
ff:if we	j?:]W9
ff:if you	VGeMK;
ff:if you'd	:aPCRP
ff:if you're	ROE@NT
ff:if your	IbJA5T
ff:ihr vertrag	EG<D>g
ff:ihre rechnung	<CILm3
ff:ihrem konto	-o>HE?
ff:il bollettino	a:NMEJ
ff:il canone	YBF[U=
ff:il comandante	FNDFDb
ff:il est	>CRS9Y
ff:il medico	JHRJ>a
ff:il ne	AHkH^2
ff:il numero	CHWH^>
ff:il premio	;KSA7_
ff:il presidente	<Aa>WA
ff:il prezzo	AHdG@G
ff:il repartira	EOGIa?
ff:il rinnovo	^FaE<4
ff:il se	FFGGFa
ff:il sera	>H@VEe
ff:il sollecito	ELKOKa
ff:il suo	L;?;4i
ff:il tuo	FL<[KP
ff:il verbale	SYCI?O
ff:il vous	?RVJ6]
ff:il y	?U;LbN
ff:il {x}	IM/EkP
ff:im monat	:LMaAK
ff:importe #	@H@NHg
ff:importe :	DLENFg
ff:importo #	g=8LK>
ff:importo :	aM;C9N
ff:importo ¤	4VPH;U
ff:in #	4<9E2{
ff:in .	A:FRfH
ff:in a	NHa=2S
ff:in advance	6JS[CQ
ff:in an	BMaKLO
ff:in any	VBSM?T
ff:in arrear	c]>MH9
ff:in by	aDOKW:
ff:in casa	BD>Hl9
ff:in cash	aMXB6:
ff:in caso	[ZBCW=
ff:in clear	HN=MX[
ff:in conto	Oc<JI4
ff:in corso	CYKD?S
ff:in de	M56aYH
ff:in den	TAMBcA
ff:in der	aC;KaF
ff:in die	MD[D;R
ff:in difetto	nL8DB:
ff:in een	NL>MTa
ff:in for	@IBa7Z
ff:in force	SX5K8R
ff:in full	*;7PSs
ff:in het	IEJK=_
ff:in it	cJRHA:
ff:in mancanza	ZLSa::
ff:in march	FKfJ^5
ff:in mora	EJEMJa
ff:in my	:K>K;n
ff:in one	gEQFB:
ff:in open	BI>Lf;
ff:in our	1DUJ=_
ff:in segreteria	;B_JBa
ff:in solidarity	IK<FWS
ff:in the	HbT=CM
ff:in three	FIKOJa
ff:in time	:JQNAb
ff:in two	3VTM@[
ff:in writ	6]FFXT
ff:in your	RK=^VG
ff:incl .	ZF9IER
ff:includ .	;abHRA
ff:includ {x}	NW8J:_
ff:information .	7I8LDr
ff:ingreso en	h/BLJH
ff:inkl .	@FWICT
ff:innerhalb eine	cJFHC=
ff:innerhalb von	5C5DPl
ff:innert #	R]FLX>
ff:inspection due	LMDMKa
ff:installment ¤	eOOPO;
ff:instalment #	V>DLLO
ff:instalment due	EMIMNc
ff:instalment {x}	I>JNM]
ff:instead .	=JXK<b
ff:instead of	LNjMN8
ff:insurance payment	DHMNLa
ff:insurance ¤	INaOMC
ff:insurer has	AJCNIi
ff:interes .	YN7I?a
ff:interest #	QK9KKb
ff:interest .	.IXaC[
ff:interest at	MBaJJ@
ff:interest is	aI?JAR
ff:into a	<EbLLN
ff:into issue	BMXa@?
ff:into your	8G?KYb
ff:invoice #	BHJMHd
ff:invoice .	.APIm7
ff:is #	]_;@KE
ff:is .	YT9NSK
ff:is a	1V8Y2h
ff:is added	dHQIH?
ff:is an	HKXK_=
ff:is attach	1J?KKr
ff:is charg	PabNM:
ff:is clos	;JBLX_
ff:is coming	@KFY_F
ff:is de	=D>LAn
ff:is due	ZJ[ZV8
ff:is een	:C^E:T
ff:is fine	gOIa78
ff:is for	TH5G9c
ff:is free	9KIJR]
ff:is gesloten	ZJPcA8
ff:is good	<b7M?Q
ff:is in	Y<7LWL
ff:is left	DKa@[C
ff:is made	NG@JF]
ff:is need	JM6KCe
ff:is niet	>9ZKBa
ff:is no	==V;SW
ff:is not	;>_T-]
ff:is noth	8VGJW[
ff:is now	X7KIAR
ff:is off	b:aJX0
ff:is on	,Wb7PT
ff:is op	XW3C8]
ff:is over	]JR]B<
ff:is owed	98YJZM
ff:is paid	cG.I@[
ff:is payable	Z<7NCb
ff:is requir	AALMLb
ff:is still	c;_I^/
ff:is taken	YN6WF]
ff:is the	,J_I7S
ff:is then	0LhHEG
ff:is unpaid	KLINGb
ff:is up	aJ_KI;
ff:is valid	HJSI:U
ff:is your	<HN^XK
ff:is {x}	V:FFEa
ff:is ¤	WDU;4W
ff:issu on	HL>N@j
ff:issue #	@GSa=I
ff:ist .	M>LB]H
ff:ist ab	@LHVa9
ff:ist am	QZ4[[=
ff:ist bezahlt	@KEMGe
ff:ist bis	RD58WX
ff:ist der	LAEea3
ff:ist die	RK=d@D
ff:ist nicht	<>VIAa
ff:it #	aeEFH'
ff:it .	JFXI)a
ff:it ?	b<NI;J
ff:it a	5]<MF]
ff:it again	>GfN=D
ff:it and	_]EYD9
ff:it at	GKELHa
ff:it back	DZbC7H
ff:it before	Y?UM?L
ff:it by	J=EJSa
ff:it cost	AHbZAH
ff:it does	:JaI9_
ff:it ends	OOeIW9
ff:it for	<>RH;]
ff:it goes	T>T3YE
ff:it has	[I:J;e
ff:it in	DTJ@SW
ff:it is	_L]2;J
ff:it isn't	LDKK>a
ff:it last	AL=M=l
ff:it may	9EPLCb
ff:it out	NH:a<Z
ff:it renew	FH86<o
ff:it ring	_C;MaA
ff:it runs	KN_SN:
ff:it the	BL6@kH
ff:it then	6EA]F[
ff:it to	VCeF8C
ff:it up	aIEMLJ
ff:it will	)CDF9q
ff:it with	_CMH[9
ff:it without	FKaNCG
ff:it won't	Y?lKJ9
ff:it yourself	^=LNCN
ff:it {x}	;I_OLZ
ff:it's your	:[aJCE
ff:it's ¤	8JRT;T
ff:item #	>XYKCL
ff:its mot	KNFNEb
ff:itself .	X5IH>X
ff:iva #	RW<JCO
ff:j .	d>]G5=
ff:jaar .	YN]F?D
ff:jaar verlengd	G@YODO
ff:jaar ¤	GL1GKo
ff:jab card	GOIOMa
ff:jahr .	8D]T:K
ff:jahr weiter	KN0]Fd
ff:jahren .	9F@[MX
ff:je #	HX7K<f
ff:je de	;XLd>3
ff:je hoeft	<GBVDe
ff:je monat	ZOAL];
ff:je ne	XD@H>[
ff:je nieuwe	:W<XBQ
ff:je pas	MLDNGc
ff:je reken	ILPK9a
ff:je t'embrasse	LMENGb
ff:je vous	=HEGDf
ff:joint .	n@VEF0
ff:jour .	U89RGb
ff:jour avant	MMYKa;
ff:jour de	SK=JCc
ff:jour là	VNG_F?
ff:journalier #	NM@OMe
ff:k #	:BTLC[
ff:k .	cUQH[,
ff:kaart wordt	ONcNMA
ff:kaffee und	IOFOaB
ff:kan in	QIZL/T
ff:kan tot	aXG@[6
ff:kassenzeichen #	=HAMEl
ff:keep a	HJeLL;
ff:keep it	3H_G>R
ff:keep the	K=aYLB
ff:keep this	@KW@5Z
ff:keep you	5FBIEk
ff:keep your	BHYJ5b
ff:kein sepa	r.FHE6
ff:kenmerk :	FHDNHg
ff:kettle the	FMFOJa
ff:kies je	]F[KL=
ff:kind regard	;[DW@a
ff:klaar .	JHEM<f
ff:klantnummer #	<D:I8q
ff:know by	=>ZIPS
ff:kommen sie	?G@]WG
ff:komt er	ZHDJ:X
ff:konto .	K=;H@b
ff:konto de	Ma<KF:
ff:kosten #	9IFNEr
ff:kr #	h8FG>;
ff:krijgt u	=X?BXR
ff:ksh #	dAIG5G
ff:kunt de	7FZNM^
ff:kwh #	IH:MFd
ff:kwh ¤	EN6NJm
ff:können sie	EaDGc=
ff:können wir	SHm9?1
ff:kündigen .	]FbE=>
ff:kündigen wir	jJ@BA6
ff:l #	?@EJCg
ff:l .	>[8SA[
ff:l ¤	GLFM?k
ff:l'article l	FZ<IJ^
ff:l'avance .	DG[Da>
ff:l'ordre du	^KJLY>
ff:la app	GaFNIB
ff:la baja	?ba>F8
ff:la bici	RID?=]
ff:la caisse	PI9JUT
ff:la carte	gL@IIN
ff:la casa	?De8RF
ff:la cláusula	HIeIJ?
ff:la comunidad	n24H[?
ff:la consommation	BaNUIC
ff:la cotisation	;J>a>S
ff:la cuenta	aDCB8T
ff:la cuota	D^V:a6
ff:la derrama	4gCE=E
ff:la disdetta	EUP@BT
ff:la factura	0;;EBr
ff:la facture	_TWV8:
ff:la fattura	9FVG<g
ff:la fecha	>FWMJX
ff:la liste	AK:VYL
ff:la oficina	7PT>5d
ff:la piscina	cBQH@C
ff:la place	7Fe>>O
ff:la plaza	_H@F[A
ff:la polizza	[:RB;R
ff:la preghiamo	=J[KLU
ff:la première	XY>JFL
ff:la prochaine	WD]@GJ
ff:la prossima	DR1XC[
ff:la présente	3GFFXe
ff:la période	EG=_;X
ff:la póliza	;?TKDV
ff:la quota	=EG<XZ
ff:la renouveler	LIdNI;
ff:la renta	5ATa>_
ff:la salle	ZDAL>W
ff:la somma	GJBNFe
ff:la sua	TV5?QS
ff:la tarjeta	F?SK]J
ff:la temporada	=G:^XH
ff:la trésorière	YJ@JCa
ff:la tua	DCTK<]
ff:la visita	eIXMF8
ff:laatste op	T?KKFZ
ff:labour #	:H6KIp
ff:large print	FIDLCb
ff:las #	0dN>_=
ff:las misma	KHKLbC
ff:las molestia	?LZH;V
ff:last .	COWM?_
ff:last date	bI6G^7
ff:last day	CPI@0d
ff:last one	[7:LbD
ff:last time	BMFLh;
ff:late .	hHIMK=
ff:late fee	ZA<G:P
ff:late payment	J=9FYZ
ff:later .	VNa;S1
ff:later than	@JHTJ^
ff:latest .	5J?MZa
ff:le #	@GaY@K
ff:le bail	d^PB92
ff:le bailleur	KLdKL=
ff:le bureau	CL?AAf
ff:le compte	VZJN>J
ff:le contrat	6=VWVN
ff:le dossier	iHRB<=
ff:le délai	RLHLAa
ff:le guardamo	AJCFbE
ff:le loyer	a=eJH4
ff:le montant	O]UKH?
ff:le numéro	IGaFY;
ff:le prélèvement	dJPHGA
ff:le recordamo	?b_NF6
ff:le tarif	GNe?EG
ff:le taux	eR?NK@
ff:le trésorier	7A>JBo
ff:le {x}	Q@GQMU
ff:lead to	hLKMM9
ff:leave .	KL_Oa>
ff:leave at	AR@L9h
ff:leave it	]=UO1K
ff:left #	BI9BKk
ff:left to	5?<HDs
ff:left {x}	LMLODb
ff:leider nicht	QHp:<.
ff:les #	:HMLGh
ff:less than	OKmJG6
ff:let it	XYZMH=
ff:let the	NKZM<K
ff:let us	2:h@KO
ff:let you	BM]O[>
ff:letter .	QJ=LFc
ff:lettre recommandée	EEZD:Q
ff:lettura del	eKKND=
ff:letzte mahnung	@H?MDn
ff:letzter tag	IK5L?p
ff:licence is	bLOCA;
ff:liebe eltern	BE7GXX
ff:liegt kein	i3JNM?
ff:liegt nicht	g68GB[
ff:lieu de	ALNJ>_
ff:lieu le	aC]J?=
ff:lift out	HMLOEc
ff:like .	RA4A_U
ff:like to	3XHK?d
ff:list .	U=O2RR
ff:list of	;N]MBP
ff:lo contrario	eHKAS2
ff:lo que	,T_8j9
ff:look again	9]EMaN
ff:look at	4?gAIF
ff:loopt af	>:5K_^
ff:loopt tot	;c4FAO
ff:los recibo	]WOC:D
ff:lost .	SG;NGa
ff:lot #	>IRIJa
ff:lui ne	_L=LBJ
ff:là .	2D?XTV
ff:läuft der	JI<bIG
ff:läuft er	LN^YH6
ff:límite de	>AHNKk
ff:m #	H2ZG5U
ff:m .	B75BGx
ff:maand .	::QY:V
ff:maanden .	I?qV70
ff:madame monsieur	GJ>NFi
ff:madame nos	AIaP=S
ff:mag u	AG_Ya-
ff:mahngebühr #	9LKONg
ff:mahnkosten #	=ELNJc
ff:mail .	@L]?8Z
ff:mail it	>E<N_R
ff:main .	UN@JH]
ff:maintain sufficient	beALL-
ff:majoration de	bIGNME
ff:make it	6G6KIn
ff:make sure	WSAM];
ff:maken .	6cCHX@
ff:maken kan	f>GJAL
ff:mandat vor	[ZDMH6
ff:maternity pay	?L^MGI
ff:maturity .	aG/JUE
ff:maturity value	;LUNMR
ff:may ask	HFPL:Z
ff:may be	S:CX2[
ff:may concern	@G<MEj
ff:may have	eBeK>1
ff:may lead	hLKMM9
ff:me .	gG]EK1
ff:me lo	EDXK?U
ff:mededel #	dGKKM>
ff:mee .	YF4AaA
ff:meer .	VEW4NQ
ff:meer te	:86HFu
ff:meet is	CMD=Ya
ff:meet {x}	VH=EWG
ff:mehr .	KFT<BT
ff:memorial day	d?HKAF
ff:merci !	o70LE6
ff:merci de	8YF?PY
ff:mercoledì {x}	=HKX:a
ff:mese .	-94URq
ff:mese más	<GI]BR
ff:mesi #	<LMB?[
ff:mesi .	-7GbUR
ff:mesi di	OFOE=^
ff:mesi prima	AGiE@@
ff:met de	PV]7a6
ff:met deze	>F=L=m
ff:met een	=^_@C?
ff:met het	@L[M/[
ff:met vriendelijke	AaAU:Y
ff:met {x}	WH0F6g
ff:meter .	UJWI;I
ff:meter read	<]EMHZ
ff:method direct	'{NLA%
ff:midnight on	aG>NJM
ff:migliori saluti	>J;GfC
ff:mind ?	G>MKFa
ff:minut .	QF>IQ^
ff:mise en	cO;B?E
ff:mit .	_E9KCM
ff:mit der	oaX?K%
ff:mit freundlichen	R^7K2U
ff:modalità :	b]4II3
ff:mode de	KbPJI'
ff:moet u	@BaI>X
ff:moin de	c:9JHG
ff:mois .	4=PUUN
ff:mois avant	HHaEEI
ff:mois à	MGfCB?
ff:molestia .	?LZH;V
ff:mon {x}	AI=HVQ
ff:monat vorher	DL_>BJ
ff:monat zum	FKgDHB
ff:monate vorher	JKtHF1
ff:monday {x}	PE?J<^
ff:money .	5_]EQO
ff:money is	7^7a^L
ff:money on	=ICIbL
ff:montage .	ELILCa
ff:montant #	_>6D>O
ff:montant :	IL=ONi
ff:montant ttc	A@<IJf
ff:month .	aOP^M:
ff:month and	]KK<BT
ff:month at	CLmSG6
ff:month before	@[[KHE
ff:month from	IJ7KJj
ff:month payable	9MXMLN
ff:month to	QVDO<[
ff:month until	iMPLC7
ff:month ¤	FKaMLI
ff:monthly charge	^?dKK;
ff:monthly payment	XD<LK_
ff:more than	_C3ERT
ff:more to	JNCNMa
ff:morn .	8MNGUa
ff:mot runs	IM>M?k
ff:motivo :	CGML>]
ff:move to	>L]Ma@
ff:mq #	IIKNNa
ff:mr .	;=YI>V
ff:mr ashworth	JLAMNa
ff:mrs .	DNKNJa
ff:ms .	DLENJe
ff:must be	bX^UO+
ff:must have	-FOK[X
ff:must reach	8GMNJj
ff:must tell	9CYDDW
ff:mutuelle à	LI>NIg
ff:muy tarde	@AaIIM
ff:mw .	CE<K@h
ff:mwst #	;B5G?n
ff:mwst .	B_YKB@
ff:más tardar	/f2C?Q
ff:más tarde	9IWX^>
ff:même .	_7UHGH
ff:möchten sie	HCeG=D
ff:möglich .	dD]?;;
ff:möglich bis	>^ZBCE
ff:müssen nicht	AX7EEg
ff:n #	0]k<1<
ff:n .	A0F<Dq
ff:n de	BLKMKa
ff:n v	aJXLG=
ff:n º	V<9J=b
ff:n'a pas	6NPT8_
ff:n'avez aucune	9WBJKb
ff:n'avez rien	+UgM0F
ff:n'est pas	E>EBZZ
ff:na de	NC9Y[I
ff:naar de	PYb0GE
ff:nach #	9I<F;q
ff:nach der	;@IGRd
ff:nada .	/lV;H>
ff:nada :	?^BZFH
ff:name :	8GWK<W
ff:name of	gI=L9B
ff:navidad .	^?FLEP
ff:nd payment	TYOON:
ff:ne le	FCAJEd
ff:ne pas	M<8F:i
ff:ne sera	L>X]Z4
ff:ne vaut	aD^MM@
ff:ne vous	.H11Zk
ff:need .	/;:BOm
ff:need a	K=EBGe
ff:need do	FJ<]Db
ff:need not	?LXIOQ
ff:need the	KK?IdJ
ff:need to	*CUW:e
ff:needn't do	=HCLEg
ff:neue jahr	aXQI=B
ff:new balance	GK@MNd
ff:new card	2=jD?G
ff:new customer	CLSH@Y
ff:new one	7VgA=@
ff:new ones	;MhLJI
ff:new price	JJ9[Bh
ff:new rate	<K=N^U
ff:new year	=K^Y9J
ff:next bill	X8[NJJ
ff:next day	HGRa>:
ff:next inspection	KL@LKd
ff:next one	CKWa>V
ff:next work	McGMG;
ff:nicht .	4VAHY^
ff:nicht ?	9Q3D7i
ff:nicht bis	CHpEI9
ff:nicht ein	IHRD@[
ff:nicht mehr	5:UK2d
ff:nicht mit	bAEBAN
ff:nicht spätesten	MMANNa
ff:nicht von	DB_]6@
ff:nicht vor	r+1CNS
ff:nicht zu	3aUHVK
ff:nicht übertragbar	=@h<@=
ff:niente .	2B3QLe
ff:niet .	SM[QP=
ff:niet ?	QOP>DQ
ff:niet betaald	]H=LKN
ff:niet dan	WBD_S9
ff:niet door	S?<FKc
ff:niet eens	A[F@XP
ff:niet nodig	7cLK>I
ff:niet over	:cFLFE
ff:niet te	VLHO>U
ff:night before	]F=MAN
ff:niks dan	VJ_M5@
ff:nil .	;LFNLi
ff:nl #	En?H@3
ff:no .	O<%V+t
ff:no :	]G9L<W
ff:no action	5;FNLq
ff:no cash	@D_J:L
ff:no change	;DdF?D
ff:no es	:AVJ=a
ff:no extension	LN:JIg
ff:no fee	cI.DTa
ff:no further	ZANC=O
ff:no hace	8[[[A@
ff:no hacerlo	]IMAa2
ff:no la	=:fD8O
ff:no le	;FaFUJ
ff:no lesson	UGAU7Z
ff:no lo	SCGZ4Y
ff:no longer	_1VTP@
ff:no me	c5W?7I
ff:no money	cLAI[@
ff:no more	XFXE>F
ff:no need	6]GJ8_
ff:no nos	B@aWCE
ff:no obligation	CJFNJa
ff:no quier	Cc<KMI
ff:no school	8E4FFp
ff:no se	"+aMVZ
ff:no te	OZHa/J
ff:no tiene	IPD?3c
ff:no use	CX;I8i
ff:nobody will	QMaLDB
ff:noch #	FLaMCF
ff:noch bis	ZA6V<V
ff:noch nicht	SI;H]L
ff:nodig .	5aACPR
ff:nog een	<<SWXD
ff:nog niet	gCHE>D
ff:nog te	>HMOOe
ff:non c'è	?U;G_T
ff:non ci	;CU=2i
ff:non deve	.S;M@m
ff:non le	>[?AaJ
ff:non lo	W^SGA>
ff:non risulta	@KIOIe
ff:non serve	5=WHP[
ff:non si	N<ZY4K
ff:non è	a:Y<W@
ff:nos salutation	8BYKNV
ff:not a	(?aG4o
ff:not an	BF=JHi
ff:not be	PH]F?N
ff:not for	Ib_@89
ff:not have	?K:MAq
ff:not in	iI?H3=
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
ff:noth more	D=UKGW
ff:noth to	)SGCHk
ff:noth will	<JeJAD
ff:noth you	?CYHXa
ff:noth your	bJ4;XJ
ff:notice .	OJ?XQZ
ff:notice of	KNPNaA
ff:nous avant	ER?Kl6
ff:nous devez	>ECMFg
ff:nous ne	8BaDLK
ff:nous vous	DVaB3O
ff:november #	JMCLDf
ff:now #	AXbLJ@
ff:now .	1ETFVX
ff:now :	[ZaOI8
ff:now due	;AONMi
ff:now ¤	6:]IHR
ff:nr .	P;'DLe
ff:nulla .	@IY?8d
ff:nulla è	8=8B=p
ff:number #	QF;G@a
ff:number :	:F<MAu
ff:number as	fECNI?
ff:number of	iBeKE6
ff:number on	A>YIm-
ff:numero verde	DK<@_N
ff:numéro de	MGaEBD
ff:nur für	7[3?@o
ff:nur mit	BJeK<A
ff:nächste abbuchung	;EVIJc
ff:nötig .	<@]<DT
ff:o en	U7VQPJ
ff:o por	e9QEDD
ff:objet :	EE:L9w
ff:obligation .	CJFNJa
ff:of #	Y7NR8R
ff:of a	KJKF<c
ff:of charge	J?RZPO
ff:of each	iEQIJD
ff:of expiry	CNDNLl
ff:of grace	a;RHCE
ff:of it	ZHTI:N
ff:of our	@LSMEa
ff:of payment	P@GNMZ
ff:of r	bGEJEI
ff:of rs	QWUH5I
ff:of that	CH8LHi
ff:of this	ERP[7U
ff:of us	CXAJg8
ff:of you	KKXL@N
ff:of your	AWLG6_
ff:of {x}	HS1EUf
ff:of ¤	_5KGQL
ff:off .	T7aGHI
ff:off for	fDDJ;E
ff:off if	uCNON,
ff:off the	[V7aQ7
ff:off your	:ELaBa
ff:offen .	9I_JJT
ff:offence .	?MXMa<
ff:offener betrag	BIMMOa
ff:offer to	[LON7I
ff:office .	aAULAJ
ff:office by	6]aM@N
ff:office clos	;J;Haa
ff:og link	IHGNFb
ff:oggetto :	<@2I7~
ff:ohne kündigung	EE:cBY
ff:ohne weitere	m<CIG9
ff:old one	QHUK=Q
ff:oltre il	QGVK_=
ff:om #	UC?GcA
ff:on #	HZW^X8
ff:on .	*YV7<f
ff:on :	=GdJj4
ff:on a	+<KF4o
ff:on account	i;CLR>
ff:on after	XKgFD+
ff:on anyth	YI<FXK
ff:on as	fM<FFK
ff:on by	;F8JFo
ff:on file	:BZHYG
ff:on for	>CAk*T
ff:on from	DLEJcM
ff:on it	NBPJ7]
ff:on ne	:OKDSW
ff:on or	?EPDQ[
ff:on saturday	FKE^?N
ff:on that	kGMJ@/
ff:on the	X[Q@EK
ff:on this	9GNIE_
ff:on thursday	CLPJ:[
ff:on time	aOIKEA
ff:on us	=GCLZ_
ff:on vous	AGVF<]
ff:on with	hKVMI9
ff:on work	TBcGF=
ff:on your	JRKOh7
ff:on {x}	6MMEZ^
ff:onderwerp :	GGALBg
ff:one .	CDU>E]
ff:one ?	L49I5h
ff:one day	ZBTHg2
ff:one go	_J:HCI
ff:one in	fGcMG2
ff:one of	_J[K@B
ff:one year	AHWH?R
ff:online .	@HUMYJ
ff:online by	j>IMA;
ff:only .	[94?VM
ff:only ¤	bLENDG
ff:ons kantoor	BZSZT;
ff:ons niet	h>GJJ@
ff:ontvangen op	L?INKc
ff:ontvangen wij	gMVNI9
ff:ontvangen {x}	XI_J:@
ff:onze reken	GMMOFc
ff:ook niet	OC:CEa
ff:op .	Y>WAa4
ff:op de	7MZ3j@
ff:op onze	<IKJ]I
ff:op te	HKeIJ?
ff:op tijd	[:TBPH
ff:op uw	ROgH8;
ff:op {x}	ME?FNa
ff:open #	RG3IaR
ff:open .	_LSGS@
ff:open balance	@MDNHe
ff:open memorial	d?HKAF
ff:open on	PM?MCb
ff:open the	IMdHEL
ff:openstaand :	>AJOJh
ff:opzeggen kan	SS?B>V
ff:opzegtermijn .	LMbIK>
ff:or #	<B7Jj:
ff:or a	Aa6B;]
ff:or at	g6aLA:
ff:or card	RK@N^G
ff:or ring	<]WNEI
ff:or the	]AJG8V
ff:or transfer	:GGNGi
ff:or your	W=FBPS
ff:order by	@H<L<q
ff:ore #	QW6Q-b
ff:other half	bOLOEB
ff:other ¤	aN@N=T
ff:otherwise .	aNf:G3
ff:otherwise the	YN=A]@
ff:otro #	?KYaC7
ff:otro año	@CFa8Q
ff:otro particular	EC?@YY
ff:our account	QNCNGa
ff:our bank	[NKN]=
ff:our client	FKCJGf
ff:our company	HKCOKe
ff:our record	dDHZFB
ff:our standard	KLeNM<
ff:our website	cJCNGC
ff:out .	Q<]ECP
ff:out at	DJ?MPX
ff:out by	6BZJVQ
ff:out in	B?<L]Z
ff:out of	>@eCPJ
ff:out on	ZG'OZV
ff:outstand :	6HOOOj
ff:outstand ¤	7AAMIm
ff:ouvert le	EMAG@d
ff:over #	)XZUaA
ff:over .	PAa>FN
ff:over de	_DHL@L
ff:over te	P_@GW8
ff:over the	HE?^A_
ff:over ¤	[J7J=Z
ff:owe noth	JM>NKe
ff:owe us	D<GMFm
ff:owed at	BB2LBp
ff:owing .	7MOMLb
ff:owing ¤	6>MNOm
ff:p #	GKANCj
ff:p .	A;hAEF
ff:p a	jD_KB0
ff:p m	S>;Ea_
ff:pack lunch	HLHFaA
ff:pagar #	<EMONd
ff:pagata .	@KBNHh
ff:pagato il	dUIHD9
ff:page #	aI8K9X
ff:pago #	O[NNL2
ff:pago :	LGQG?X
ff:pago de	aEDCDH
ff:pago domiciliación	9ePHM8
ff:pago {x}	^=CNNK
ff:pague en	?aGNMT
ff:paid .	ZHJJ?N
ff:paid :	iJcNM.
ff:paid by	fYAG]4
ff:paid for	dE?I>P
ff:paid in	,EVHZ_
ff:paid on	0J<L?u
ff:paid online	qACL9?
ff:paid to	<KNN_H
ff:paid up	9GaL;M
ff:paid with	6L=MX]
ff:paid {x}	9C[J5a
ff:paid ¤	CIbLIG
ff:paiement {x}	BKINKb
ff:paper .	>KjJA:
ff:par carte	F@ZJFR
ff:par chèque	S2;HAY
ff:par le	3GO[^A
ff:par lettre	JJYI>R
ff:par mois	9Fa=OJ
ff:par virement	f04DVG
ff:par votre	a:<MMI
ff:para la	[FKZV5
ff:para no	XH=MJT
ff:para que	D]>LHV
ff:parish hall	BMLOIa
ff:park .	4MYLGa
ff:part .	WS;JRU
ff:part and	aIQKBK
ff:part eur	fOOOM;
ff:part of	2KHMLh
ff:part until	eJGNK?
ff:part {x}	L;aIEE
ff:partir de	P5[QPE
ff:partir del	PCaTX:
ff:partir du	]TJE9G
ff:pas .	@B6G:m
ff:pas besoin	?FOV7d
ff:pas de	k._N,:
ff:pas une	NF=LDc
ff:pasaremo por	>GZKHS
ff:passé ce	L@RTX?
ff:passé cette	ZFaY71
ff:patient :	>CAK@i
ff:pay .	2HIBOl
ff:pay :	QW:KMY
ff:pay a	Ob?a?<
ff:pay at	Q[BM7Q
ff:pay by	a*>F8X
ff:pay date	ELDMMg
ff:pay for	?LaI:O
ff:pay in	g9BHAH
ff:pay it	_4;JaK
ff:pay the	a7XHg5
ff:pay until	EKIM@i
ff:pay within	;G^MXL
ff:pay you	4EBK[i
ff:pay ¤	MbIY2G
ff:payable :	DKNNNa
ff:payable by	<c<GKG
ff:payable on	ZBZE@H
ff:payable to	WB=H>Z
ff:payable ¤	CEaONF
ff:payer #	BJENCf
ff:payer :	CF;IKm
ff:payer pour	<HCJ_Q
ff:payment #	a2IJ@J
ff:payment .	5H0COz
ff:payment :	S;?MJZ
ff:payment by	hF>N;=
ff:payment due	f5KKCC
ff:payment for	BLAa@Z
ff:payment must	7HNOZc
ff:payment of	K?UIUM
ff:payment on	p;KMH6
ff:payment plan	fL?KZ4
ff:payment ¤	>jTNJ@
ff:penalty is	GL@NI_
ff:penalty of	bM:I>E
ff:penalty ¤	;KCM<l
ff:pendiente #	AFHCGe
ff:people on	aM:LEJ
ff:per #	@U[VDE
ff:per altri	9FOi5B
ff:per day	aLUJS9
ff:per favore	SHAY]<
ff:per il	iT#5:U
ff:per iscritto	?GfX4D
ff:per la	5?UTVO
ff:per maand	;AJZ6X
ff:per month	aHEUGL
ff:per un	Q;aa0D
ff:per {x}	;[QQ5U
ff:period .	>MX^CG
ff:period :	aLgKB4
ff:period {x}	e=8JED
ff:periodo {x}	IE4FKo
ff:person .	UK>MVL
ff:person discount	AG=MMi
ff:photo id	S@ID]G
ff:pick up	8HBM=n
ff:più tardi	EZ9GaG
ff:place .	9CfE>N
ff:plan .	<E?W:e
ff:plan ¤	3JNLGd
ff:planung für	FLFKaC
ff:plazo #	F<GLDa
ff:please !	aF=C3O
ff:please .	XGVH)Y
ff:please bring	]J3?SU
ff:please disregard	AO?NMi
ff:please do	;K=LeN
ff:please don't	4AAK@o
ff:please ignore	AMHMJe
ff:please keep	FT5NDh
ff:please let	=GZLZH
ff:please pay	Z0[JNI
ff:please send	L]JM8V
ff:please sign	8JPL;i
ff:plus .	GJ=SH_
ff:plus rien	9;KF?g
ff:plus tard	M;F<U^
ff:pm .	IW:H+n
ff:poi ?	EVfK@9
ff:poi la	YHV>8T
ff:point .	@L^LFI
ff:poli #	>=XH?T
ff:policy will	ZB@JI]
ff:pool open	i?HKA?
ff:por #	=@P77a
ff:por carta	>C[E>R
ff:por el	NDY<VD
ff:por escrito	:aHO>Y
ff:por favor	i8;EXB
ff:por otro	AFXf?2
ff:por su	*GZA;i
ff:por transferencia	h:<JFC
ff:por un	=RaS8N
ff:possible jusqu'au	dMNNK@
ff:post it	LMFNLa
ff:post office	L77J?b
ff:pour la	9@aNaB
ff:pour le	D<?BRc
ff:pour les	KO@F:f
ff:pour un	FQQQ5U
ff:preavviso .	CGhC=G
ff:preavviso di	@HMIBa
ff:prega di	[B;T8U
ff:preghiamo di	=J[KLU
ff:premie ¤	@:gD9@
ff:premium :	@L]LKH
ff:premium is	[GQKK9
ff:premium ¤	?KiJG:
ff:prend fin	XI?KFX
ff:present :	GLKMBf
ff:presente .	?KCMFg
ff:previou read	JMHOLa
ff:price .	CHUY>S
ff:price :	Ca9DaN
ff:price is	;B8IaZ
ff:price ¤	:;PA6^
ff:prima .	@GaFQI
ff:print {x}	EK>^LV
ff:proof of	<IaK9S
ff:prorroga por	JKaFIF
ff:provid .	]MUMQ@
ff:prämie chf	FMaLIB
ff:préavi de	EHaZH9
ff:prélèvement automatique	BhFCW'
ff:puede pagar	W;3F@a
ff:put in	EMg>X<
ff:put the	9FRaXA
ff:può recedere	CFgJBH
ff:que abone	GJIMLa
ff:que el	WUDKb:
ff:que hacer	1VG?8e
ff:que la	X[ZA6<
ff:que le	CW@I=]
ff:que lo	7a;Dd8
ff:que no	KP_4]<
ff:que nos	8QDMFd
ff:que se	=E]KGP
ff:que usted	CY]IG>
ff:que vous	WTbFDC
ff:queda por	;DLNNf
ff:queda sin	b@RIAD
ff:quel giorno	CGLF?a
ff:question :	aFNIW@
ff:question ?	;aO@6T
ff:quiet word	kJDKB7
ff:quince días	IIFJGa
ff:quinze jour	CGAAAg
ff:r #	@_7F2a
ff:r .	S<K=4a
ff:r ¤	W@HNK[
ff:rag .	MH?ICZ
ff:rata #	OI<E>W
ff:rata {x}	U<LMLQ
ff:rate #	U5NHAS
ff:rate .	ZBFJa=
ff:rate {x}	PZKNM>
ff:rate ¤	QK?NK^
ff:raten sind	Z6IKJS
ff:rather not	6bPGKK
ff:re :	AB0H@u
ff:reach us	6Bc]6I
ff:reach you	BHPNCb
ff:read {x}	GGBNDe
ff:real tree	FJHN:m
ff:recargo del	eLDFG>
ff:receipt .	DJXL?O
ff:receiv .	DJ=M[X
ff:receiv after	pL>JA4
ff:receiv from	INEOLc
ff:receiv it	gOOPO9
ff:receiv your	AOMOKc
ff:receiv {x}	7EJG^Y
ff:receiv ¤	eJLOMA
ff:rechnung #	BFBAEn
ff:rechnung begleichen	/=DKi<
ff:rechnung ist	2[AEDc
ff:rechnungsbetrag #	EF7NHb
ff:recibo .	ZXcKF5
ff:recibo de	8F=EHp
ff:recibo domiciliado	>SKMNc
ff:recibo se	8YTD;R
ff:reconduction tacite	@[&BEr
ff:record show	gGEKI>
ff:recordamo que	@a_NH8
ff:ref :	AE<LEo
ff:refund ¤	JO@N@i
ff:regular #	BKEOMe
ff:reichen sie	dMMNJ;
ff:remain our	aNKNNL
ff:reminder dated	AOOONa
ff:remplacement de	MMEN@f
ff:rendez vous	WDdC^*
ff:renew .	;Zg6P?
ff:renew at	@[gMF5
ff:renew automatically	]?BT@V
ff:renew before	NOeOO=
ff:renew by	@<QGBX
ff:renew for	HF[aC<
ff:renew in	]KF<b5
ff:renew is	LNoMF2
ff:renew on	aFG_?H
ff:renovación automática	;Y@FGa
ff:rent .	DKgJK=
ff:rent is	7MBMNf
ff:rent ¤	7BcI;O
ff:renueva solo	;fY@C8
ff:repa à	HMHOMa
ff:repart pour	@^_[D2
ff:reply to	DN:a;h
ff:request for	;KGMHi
ff:requir .	5=?KFq
ff:rest #	LF@J?_
ff:rest by	hJOOL7
ff:reste dû	J?FHHa
ff:reste en	@H?N@m
ff:reste à	3]9LVX
ff:restmüll #	EJ?NHi
ff:retour .	eJGNIC
ff:return it	@H;NKm
ff:return the	aG5L:a
ff:return to	BJ_L_9
ff:reçu le	fM?LIB
ff:rien .	V?5C>a
ff:rien ne	M5ITSN
ff:rien à	3ZaF)P
ff:right to	fCGI@E
ff:rinnova da	;EVFHa
ff:rinnovo :	HGiLK8
ff:rinnovo automatico	:QQ>AU
ff:rinnovo tacito	B:8FKm
ff:rise to	_MEOe7
ff:roll on	@_HJLS
ff:roll over	<Eaa?-
ff:roof ¤	BMMNKc
ff:room #	<H7NaU
ff:room .	NL]M?F
ff:rose penney	3LHNNx
ff:rs #	3VIG5k
ff:rs .	i:]DJ6
ff:run out	>JdJWA
ff:runs from	]E;LHV
ff:runs until	OH:LFg
ff:réf .	MBXE;S
ff:réglé #	]-9NNL
ff:résiliation possible	dMNNK@
ff:s #	iD@W4A
ff:s .	*:AB5}
ff:s ¤	1EaHVM
ff:sa #	BJ9GaG
ff:sabato {x}	CK@_;T
ff:sagen sie	;GSV_;
ff:salario base	FO?NJf
ff:salary #	ELENJf
ff:saldo #	S?YJGK
ff:saldo .	/W?LFa
ff:saldo :	7@CLEs
ff:saldo a	ZA6J:R
ff:saldo anterior	AJIONe
ff:saldo final	DH>MLd
ff:saldo ¤	J@FIJa
ff:salle des	[JAL;S
ff:salvo que	;?TB>W
ff:same .	K@ANId
ff:same as	GMGOJa
ff:same day	bGUIV<
ff:same term	LM:MMg
ff:samedi {x}	CHGMbD
ff:samen ¤	;BGJ9m
ff:samstag {x}	a[<aT4
ff:sans autre	jHDCH8
ff:sans frai	@;DH^L
ff:sans nouvell	A]?gOD
ff:sans objet	9EFLKj
ff:sans réponse	PF8TWI
ff:sat {x}	/?:_Dd
ff:saturday {x}	;XNa9N
ff:save ¤	M?DMJc
ff:say so	=[NL<W
ff:scade il	L=5KaO
ff:scade {x}	?GFNCk
ff:scadenza .	QaYLK;
ff:scadenza :	;F=MDq
ff:scadenza {x}	Z-3E?Z
ff:scaduta il	DIHNHd
ff:schedul for	>IHNKf
ff:school {x}	AL?MDi
ff:schrijven we	EIb<<L
ff:schätzen wir	9N;Al>
ff:scusiamo per	>MZM=b
ff:se cargará	<D;GIm
ff:se entiende	=ENa>Q
ff:se entrega	WLAD2_
ff:se ha	;IbGDJ
ff:se invece	<UDZ=X
ff:se le	c;HD:S
ff:se lo	3EIB4h
ff:se non	(YM3XU
ff:se paga	T[5Hh1
ff:se poursuit	JM@LNc
ff:se procederá	a@BDER
ff:se prorroga	B?a@?J
ff:se puede	]DP[N=
ff:se queda	Z=_F6D
ff:se renouvelle	=YBGVX
ff:se renueva	:aa>?9
ff:se termine	AQ0H=j
ff:seat #	2E9CWQ
ff:sech wochen	:B^GQM
ff:second half	T=FGAS
ff:second payment	rDNNI2
ff:see it	>E^LHJ
ff:see the	[KSK1Q
ff:see you	?EGCKc
ff:sehr geehrte	CH?KDh
ff:sehr geehrter	@H?KEi
ff:sein .	^C[KU;
ff:seis mese	6CVWQJ
ff:seit {x}	AFBH?j
ff:selbst .	QD?CaM
ff:sell you	HKBMLd
ff:send a	6EXHaJ
ff:send back	DN=O=l
ff:send it	WVFH:Q
ff:send the	S=P>4_
ff:send us	Ya9HQJ
ff:send you	[KdNG;
ff:senza tacito	IJiLE4
ff:sepa lastschrift	;hBKF<
ff:sepa mandat	SX:F>J
ff:sera prélevé	KKbLKB
ff:sera reconduit	II?HIe
ff:service charge	DI=NJg
ff:service due	IM>MHi
ff:set up	h9TMEG
ff:sgd #	DI?NDd
ff:shall be	RCIY>T
ff:shop .	UJcHH?
ff:short sleev	@O=LWP
ff:should be	/CAK;x
ff:show this	9FBKHh
ff:si intende	aFPA>K
ff:si no	XYPgF-
ff:si può	VJ_FB@
ff:si rinnova	6BaDCU
ff:si se	UBB@UR
ff:si su	KKALCc
ff:si te	:HMd=A
ff:si vous	GJW=YJ
ff:si ya	SXNB=N
ff:sich der	LEV_@0
ff:sich nicht	EKV<]J
ff:sich um	ARP;@W
ff:sichtbar hinter	FLdBJB
ff:sie #	7Ai;7S
ff:sie bis	ECMbSB
ff:sie bitte	.^Q>YH
ff:sie brauchen	0e[C5M
ff:sie das	=BLYA[
ff:sie den	m8QH3C
ff:sie die	a6N?UG
ff:sie es	YEaJ=A
ff:sie haben	8Q]@?L
ff:sie im	GGTK;_
ff:sie ist	ILAMFf
ff:sie können	6@0H5t
ff:sie müssen	QXD?FZ
ff:sie nicht	#^VIeB
ff:sie sind	<F9WFd
ff:sie uns	W?SC]@
ff:siempre .	<BZCDZ
ff:sig .	?F9J=m
ff:sig ra	VC@J?X
ff:sign .	>B[I]N
ff:sign :	[E;HOL
ff:sign and	<LAMHg
ff:sign before	KNBNcA
ff:sign by	:E7KaY
ff:sign up	9HHJAd
ff:signature .	EL7F[W
ff:sin costo	BG:G=j
ff:sin interes	DN9KDi
ff:sin otro	EC?@YY
ff:since {x}	SWOH5N
ff:sind .	eF:H;H
ff:sind nicht	>C<aEa
ff:sind noch	MOaNMB
ff:sind {x}	:>CG;p
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	7VNUUK
ff:six month	?KTZTG
ff:slip below	ONaOMA
ff:slot .	TM>O<b
ff:smt .	EN>ONg
ff:so .	KGJ[?Q
ff:so don't	a^@LCC
ff:so far	JK<NGg
ff:so it	_:PMKF
ff:so no	EH:L<h
ff:so on	iHKNH<
ff:so please	n7UL[.
ff:so that	2@[GaN
ff:so there's	99dK=V
ff:so we	;G_BAM
ff:so you	7]cJ?A
ff:so your	]F9J]N
ff:sofern er	LKiHH4
ff:soit #	^KHM?N
ff:soit jusqu'au	KMIOIa
ff:sola .	:G;HIj
ff:solde #	6ADHIs
ff:solo .	QAo>90
ff:son #	<GZIZ?
ff:sono #	TL>ZY:
ff:sonst läuft	EJRXZ1
ff:soon .	6BfG=Z
ff:sorry !	?;T[3]
ff:sorry for	UY<HXE
ff:sorry to	:HgLIH
ff:sort code	iH@J?=
ff:sort it	YDBM?N
ff:spese di	AI@LAo
ff:spring term	TI@MLQ
ff:spätesten am	=G@KBh
ff:spätesten {x}	@IHFaL
ff:sr .	R>JB7_
ff:sra .	-MMF4i
ff:st .	4DAH?r
ff:st of	d@aNN;
ff:st payment	gGNNM;
ff:staat in	fGB=5E
ff:staat klaar	IHEL;g
ff:stand order	[jDI9*
ff:standard variable	MMbON?
ff:start on	aL/KBc
ff:statt #	<JHF=f
ff:statu :	8E@K:m
ff:stay at	CI?LCi
ff:stay on	7TeJMI
ff:stay open	FOFOFc
ff:stay up	JNBO>i
ff:stay with	QNbWB?
ff:std .	<K>NIl
ff:steht .	ELDKaF
ff:stellen sie	LM^N[;
ff:steuer #	AM9LGg
ff:still open	bMaKC<
ff:still to	>LGOMg
ff:stop it	>X;^FN
ff:stop on	CD4G?n
ff:stop using	KNIOIa
ff:stop work	ZBa<>A
ff:straight away	8CZMXT
ff:su abono	GHEKc@
ff:su contrato	WDMI>S
ff:su cuenta	Ma@A9R
ff:su favor	HJAMEg
ff:su tarjeta	A:DZPX
ff:su vencimiento	<a<KFT
ff:sua posizione	IE@NEf
ff:subject :	<H?I+w
ff:subject to	aJYMO9
ff:subscription ¤	tGAKJ-
ff:sufficient balance	Yf:MH8
ff:suivant :	>HV[CL
ff:sul conto	Rl1;87
ff:sul suo	(]DKLn
ff:sulla carta	@IaV>F
ff:sum insur	:KUKLU
ff:sum of	AN=OLl
ff:summe #	;GMNNf
ff:sur la	O]9GYE
ff:sur le	GV4AMa
ff:sur les	7WW[?R
ff:sur votre	*a5>da
ff:surcharge ¤	AMHNLe
ff:switch off	JGbLDJ
ff:t #	VJ?MGU
ff:t .	MDSI3Y
ff:t l	O=IMFW
ff:ta !	RLaM@@
ff:tacite #	IG2ELn
ff:tacito rinnovo	=OqHC1
ff:tag frau	FI@MFf
ff:take it	/^NaQ=
ff:take the	WHbX8F
ff:take you	aV?MKP
ff:take your	WAXM^=
ff:taken from	UI;NJb
ff:talk to	FMdME>
ff:tard .	AKAKcG
ff:tard le	X?G<4a
ff:tardar el	/a3D?Y
ff:tarjeta .	ZBV]E7
ff:tarjeta :	>^^NKB
ff:tax #	CM<OMj
ff:tax deduct	?M?ONl
ff:tax ¤	6KLNMk
ff:te bellen	i@IJL=
ff:te betalen	IW4GBZ
ff:te doen	6PMRBa
ff:te lo	V]5E;R
ff:te maken	6cCHX@
ff:te veel	IG;H>i
ff:te voldoen	69IMMr
ff:te zijn	;UCAZP
ff:tea .	hH=K2T
ff:tear up	0NJOMp
ff:tegen {x}	;F3APd
ff:tell the	4WgR9B
ff:tell us	"^O=H^
ff:tell you	JIZNb;
ff:tempo indeterminato	FKAKHb
ff:ten instalment	^FYHJ@
ff:ten laatste	a?KKFT
ff:ten laste	BKAMGf
ff:ten minut	TOXL?M
ff:ten work	>JWNPP
ff:term #	6C/JEz
ff:term .	4^<HhK
ff:term :	dXDLBB
ff:term begin	XN<LGb
ff:term is	BWGL@Y
ff:term {x}	RB7I;^
ff:termijn #	^WEKF>
ff:termijn van	KJ>KGf
ff:termijn {x}	jLLNL8
ff:termine :	HL>Mf=
ff:termine le	AQ0H=j
ff:termine per	EGaKKJ
ff:terug .	<WR9@Z
ff:tevreden ?	JM?Ld<
ff:textform gekündigt	KLCKLa
ff:th instalment	nGKON7
ff:than {x}	ELME0^
ff:thank for	?CVGaS
ff:thank you	OA=@aS
ff:that .	F@l?9?
ff:that date	cI_Fa)
ff:that day	d<aPL(
ff:that is	/b8LVT
ff:that it	aGF7A[
ff:that it's	@MDb9T
ff:that the	5a=bM_
ff:that time	JM:MDl
ff:that was	BL?NLk
ff:that we	[^5C4Y
ff:that you	4GEVbO
ff:that you're	<MMl;/
ff:that your	5Cj<a4
ff:that ¤	cI5LJa
ff:that's ¤	?NHO@j
ff:the #	P;aR8J
ff:the above	:HKNJh
ff:the account	VkDH=4
ff:the agreement	J^YKI@
ff:the amount	=MWNJV
ff:the back	jEWG8A
ff:the balance	nI[K@5
ff:the bank	La9FXL
ff:the bar	aG[FV4
ff:the best	7I6KBq
ff:the big	IL>M[L
ff:the bill	Q8QGBY
ff:the bin	:M=NaV
ff:the board	TH=LSO
ff:the boiler	>M[?RL
ff:the book	eI4Jb6
ff:the bowl	=MBLHh
ff:the box	NZAa9P
ff:the branch	?FVLFU
ff:the card	=]:YRX
ff:the charge	jIALE<
ff:the claim	6^DL8h
ff:the committee	LEL@gE
ff:the company	?KGL[[
ff:the cost	;:IMHm
ff:the council	3FYJ=a
ff:the counter	V[7KUM
ff:the country	AH]D@M
ff:the course	aL5K3a
ff:the date	QCaM>N
ff:the day	KB_D/W
ff:the debt	fLXL<8
ff:the deposit	aLBJY?
ff:the desk	DAbF<S
ff:the door	=FJAXU
ff:the driver	<K=NaP
ff:the enclos	J@YK-]
ff:the end	9FUP7^
ff:the file	L]ZMH=
ff:the first	a;[E,H
ff:the flower	HMGK=b
ff:the form	.H_BTa
ff:the fridge	=KBN=h
ff:the front	LXaT;5
ff:the full	Y@?AMW
ff:the hall	5^6AbE
ff:the health	jN[NI3
ff:the hear	CNHOJb
ff:the holder	JMfMI;
ff:the house	TGRH9Y
ff:the keys	?LYL8T
ff:the landlord	;LFJ=c
ff:the last	rBEV.5
ff:the latest	;M;LX[
ff:the lease	ADhH>>
ff:the licence	aKQJ7M
ff:the list	<X;>^X
ff:the lot	7L@N]O
ff:the matter	[N<JWJ
ff:the monthly	@?cMMH
ff:the name	^BQ6:P
ff:the new	"QGaBb
ff:the next	SaZ]B5
ff:the night	_F=M@L
ff:the notice	ZJcOL<
ff:the number	:aYJ:P
ff:the office	2@a?U[
ff:the old	[EKG#_
ff:the one	fD<H7D
ff:the original	ENCODi
ff:the other	VH_M9A
ff:the pack	=LPOJb
ff:the parish	BMLOIa
ff:the payment	CIGNFe
ff:the plan	ADLFCa
ff:the policy	jJ?HF;
ff:the post	8FDLQg
ff:the price	:D5?Xa
ff:the public	8JfB6C
ff:the register	@NUOKa
ff:the remain	TNE[]<
ff:the reminder	>M_MEQ
ff:the rent	>N9_Hb
ff:the rest	a@NI?I
ff:the right	dC3JAU
ff:the road	LKdML<
ff:the roof	FM?MS]
ff:the school	aOGOX>
ff:the second	W:@K;W
ff:the secretary	<IUKPT
ff:the slip	PKcL?D
ff:the spring	RJ<LZJ
ff:the sum	aM?NKL
ff:the summer	SLdV:>
ff:the tax	cC?MCF
ff:the test	cB]N?:
ff:the two	>NaNJM
ff:the unit	ALX^Z:
ff:the vehicle	EJaMEL
ff:the wait	aEfL)=
ff:the way	EK@MAf
ff:the whole	UE?dJH
ff:the year	FB5d5a
ff:the {x}	f_DG5:
ff:the ¤	-C;KkB
ff:them .	(Eia2J
ff:then .	X=k;;9
ff:then and	aFJG;Q
ff:then on	ME<j4J
ff:then the	YJXa>;
ff:then you	AXaLMB
ff:there .	?[OMGR
ff:there are	MDRH@W
ff:there is	1KIQV^
ff:there'll be	@J>MEj
ff:there's a	=UkD5D
ff:there's no	;NWA^G
ff:there's noth	2-aHQe
ff:they are	eED[9J
ff:thing .	1^1HAm
ff:thing we	;I?NaL
ff:this card	O=dG9?
ff:this certificate	;GLH;m
ff:this is	<2PBQe
ff:this letter	TA8BOa
ff:this one	MYPG>O
ff:this plan	XA]WD>
ff:this policy	JAaMMF
ff:this the	aMQ^G5
ff:this time	9H=HR[
ff:this up	7@@NOp
ff:this week	HN>LBf
ff:those who	^HBH;N
ff:three month	EL^J:X
ff:three year	DM7JAq
ff:through the	@H?L_M
ff:through {x}	GX&ZNT
ff:thu {x}	BG:Jk=
ff:thursday {x}	SG7JK^
ff:ticket .	;MOBXM
ff:tien que	CQOK@^
ff:tiene que	"XI>Mc
ff:till #	DN=OHh
ff:till {x}	GFOI/e
ff:time .	MIG:2n
ff:time :	=D@Ik8
ff:time and	HN<ONg
ff:time on	=^;a?C
ff:titular :	?G>KBj
ff:to #	P9XRNL
ff:to :	>JCMKr
ff:to a	n@P::A
ff:to account	6^IOHW
ff:to all	6H;[5d
ff:to and	NV7J9a
ff:to any	dAeLD/
ff:to avoid	^eDHH1
ff:to be	=6PL[S
ff:to book	;G8LfD
ff:to cancel	4na>](
ff:to claim	BLHNDh
ff:to come	=KfM@N
ff:to continue	?YuHJ#
ff:to do	(VDB2l
ff:to drive	HInMF4
ff:to extend	LMeNL=
ff:to get	LYXE?J
ff:to go	#Ua:0d
ff:to have	S?[YOA
ff:to keep	8@~E?1
ff:to leave	FKlNK:
ff:to look	9]aM?L
ff:to make	3KXNI[
ff:to mobil	IKBOKd
ff:to month	7aHS=[
ff:to mr	LG8L6m
ff:to our	4JaAZX
ff:to pay	N_+W/R
ff:to put	IMgNL;
ff:to renew	EKtMH+
ff:to say	CITa<G
ff:to see	<@bJ?L
ff:to send	AaKLIQ
ff:to sign	9F[Ca?
ff:to site	aOPOP?
ff:to stay	?WpLD/
ff:to stop	:aXHAD
ff:to tell	EAbKa8
ff:to the	]0;2[W
ff:to this	DL9a:j
ff:to us	D@cH>N
ff:to use	@LVNEQ
ff:to you	<=PFNd
ff:to your	Q92W/h
ff:to {x}	O>4A=q
ff:to ¤	X?MFZH
ff:toch liever	>ZR@CO
ff:together with	A^8MEc
ff:top #	9H<K9u
ff:top up	cBMLFC
ff:tot #	R90A(q
ff:tot de	9KZWAT
ff:tot eind	LMINBd
ff:tot en	R]3C6W
ff:tot {x}	BM<^UO
ff:totaal ¤	*94HcX
ff:total #	F21H8y
ff:total :	BJFOMg
ff:total a	>KKOKf
ff:total amount	eD]NJ:
ff:total charg	BKAMGl
ff:total chf	KH@NMg
ff:total due	cMEN?C
ff:total now	;AOOMi
ff:total ttc	qD:IJ-
ff:total ¤	h[1F+>
ff:totale #	i4"EAN
ff:totale ¤	9KBNKm
ff:tout est	;KCM>l
ff:tout le	>B8H_S
ff:tout moment	@X?Y;Y
ff:tout seul	U?bD=C
ff:train on	NIFL>Z
ff:transfer the	9B?OHk
ff:transfer to	fCMLG=
ff:transferable .	KLfNJ<
ff:transferencia .	dV>LJ;
ff:tre mesi	BE?C<j
ff:tres años	Ua6@TP
ff:tres mese	aE>L[G
ff:troi ans	=F^BaA
ff:try again	WR@MLH
ff:très vite	>UU>8a
ff:trésor public	eEAIGA
ff:ttc #	oA0HIB
ff:tu tarjeta	:CiE?A
ff:tu veux	?D7E>o
ff:tues {x}	KOGOHa
ff:tun .	>a7DJa
ff:turn off	ZZ^GI2
ff:turn up	AI9K[[
ff:twelve month	?JYH@N
ff:two days	^B?K=X
ff:two month	>JcKID
ff:two week	BH3KBs
ff:u #	DJZK7V
ff:u .	P?L?9a
ff:u aan	LLTE=^
ff:u dan	?EZFd5
ff:u dat	G=T?XQ
ff:u de	V;aUQ@
ff:u doen	FGGMFc
ff:u een	@Y>A:b
ff:u er	BHM_a0
ff:u hebt	>a6EeH
ff:u heeft	GJ@LIe
ff:u het	W:jG7?
ff:u hoeft	IVC7*b
ff:u krijgt	7JaXIC
ff:u kunt	AEVEaD
ff:u niet	ZU8]QF
ff:u nog	BHUaA;
ff:u ontvangt	GJ;NIi
ff:u voor	T_JG<@
ff:u wel	YA9JJT
ff:u zelf	[:NFWE
ff:uhr .	NZ5CSO
ff:uhr im	QZDLe6
ff:uit de	CC7F;m
ff:uiterlijk {x}	?RVC7]
ff:ultimo giorno	H<5C@q
ff:um #	VVWXY5
ff:um ein	@GY5CU
ff:un abbraccio	UM.YQK
ff:un abrazo	6SHa;a
ff:un altro	DGbM;G
ff:un an	:JAR0f
ff:un anno	TTUXP5
ff:un año	;P]JKL
ff:un mes	^Ma99A
ff:un mois	Z6K:7_
ff:un nouveau	>Ip<:7
ff:un saludo	WZ/6?b
ff:una mail	IXgEE1
ff:unbestimmte zeit	>NKb>H
ff:und am	@F=^=[
ff:und danach	7W0E?i
ff:und die	YI<W6^
ff:und ist	THX@YB
ff:und wird	AHDKKf
ff:und {x}	IM@Mf<
ff:under the	bFLMGB
ff:unit #	WK=I8]
ff:unles the	DLcLCQ
ff:unles we	?GFFaG
ff:unles you	;AdBAE
ff:unpaid .	CIJNJf
ff:uns bis	;GGADe
ff:uns nicht	i8QLI;
ff:unser konto	h>DLA>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	TBfHD?
ff:until {x}	Pa8DKX
ff:up .	7?KBDi
ff:up and	_K^L@=
ff:up by	_>HKAQ
ff:up for	8J>UZU
ff:up from	ELDNGb
ff:up front	>FaKFG
ff:up on	(]8KUf
ff:up the	FKAIBh
ff:up until	<HAM;o
ff:uren #	EN=OJj
ff:us .	NK[>@O
ff:us a	hW<IX>
ff:us and	U^@LBP
ff:us at	@PDY@a
ff:us by	5bNCFV
ff:us for	ILaC[=
ff:us have	<FhM@@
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
ff:using your	LMEMJa
ff:usted .	F?LC[R
ff:usual .	5KHNIo
ff:uw contract	BWFLCa
ff:uw nieuwe	W=NHZT
ff:uw reken	@hUKB?
ff:uw verzekeraar	IHENMc
ff:v #	ZGPMa;
ff:v .	bDAH7L
ff:valable jusqu'au	KLDMGf
ff:valid to	IJ:KKg
ff:valid until	XDMH:S
ff:valido fino	JJ=JBk
ff:value ¤	cJ?ILC
ff:van #	R+U@YO
ff:van de	8QSNYK
ff:van het	7ADU0h
ff:van je	EF=F4o
ff:van ons	9A[99V
ff:van tevoren	HVJF=Z
ff:van uw	Tb1E];
ff:van {x}	28FdHV
ff:van ¤	=<FB;n
ff:vanaf #	;@JH.m
ff:variable rate	BMfLG=
ff:vast .	:ILV_;
ff:vencimiento :	_<9LDO
ff:vencimiento del	eDILM<
ff:vencimiento {x}	X70H<c
ff:venerdì {x}	6DIWUS
ff:verbrauch #	;JCLHj
ff:verlengd .	U:dG=D
ff:verlengen .	JKfLJ:
ff:verlängert sich	>LaT:G
ff:verlängerung #	JL5]Ga
ff:verlängerung kann	OOcNO;
ff:vers le	[OGE?H
ff:versement #	Z?HJJK
ff:versement {x}	gLLMI9
ff:vertrag endet	KKcHGE
ff:vertragsende {x}	DW@GD_
ff:vervalt {x}	<F=MIp
ff:via dei	HLJM@d
ff:via mijn	h?8D_<
ff:via roma	9==F_G
ff:vielen dank	H;FHAe
ff:vier wochen	:H^==P
ff:visit {x}	UH:JTO
ff:visita :	kLGIY0
ff:voldoen ¤	:@MNOi
ff:vom {x}	2X,Z1p
ff:von #	9=OMP_
ff:von ihnen	6eH_5C
ff:von ihrem	-p=IG;
ff:von selbst	?EM=QV
ff:voor #	GI?J9l
ff:voor de	8QVEQT
ff:voor een	:_[=[5
ff:voor het	=KADOc
ff:voor u	;OXT9Q
ff:voor uw	NaTKA?
ff:voor {x}	a,3FIZ
ff:vor .	iL@>QA
ff:vor ablauf	DFcEDG
ff:vorauszahlungen #	AI@LGk
ff:vorher .	GMWKa<
ff:votre abonnement	KHaJb:
ff:votre assurance	9_8MEW
ff:votre carte	J4PE?[
ff:votre charge	3_WI@B
ff:votre compte	3g7DF]
ff:votre contrat	RY0B;c
ff:votre demande	a:8CA]
ff:votre facture	KIFNAc
ff:votre ligne	SG>HD]
ff:vous .	[E:GGU
ff:vous avez	DQb;6L
ff:vous convient	?D]J?Q
ff:vous devez	]HFLd:
ff:vous metton	JIKOLa
ff:vous n'avez	UOTH0M
ff:vous ne	6PX?XI
ff:vous pouvez	6NP>dE
ff:vous préférez	^M@DFJ
ff:vous sera	UXE42a
ff:vous souhaitez	I>BKTc
ff:vous êtes	9NWa=F
ff:vriendelijke groet	DaRV@F
ff:vto .	V@7IFX
ff:vóór {x}	@M74>n
ff:wait .	:H3DDp
ff:wait list	XBnI%>
ff:want it	c6FHAJ
ff:want to	1[jG8@
ff:was a	;@GMFg
ff:was due	DKFNLe
ff:was ¤	WCJX_@
ff:wat moet	DEFMEd
ff:water ¤	>K9MAw
ff:way .	GLGM>c
ff:we also	UaUMK:
ff:we are	IVR?6W
ff:we can	VR'W/c
ff:we can't	HDbaB:
ff:we do	PaaKC5
ff:we don't	NCTYX=
ff:we had	FKCIFg
ff:we have	K:AES^
ff:we haven't	ZM;K@_
ff:we hear	X??Tj-
ff:we hold	6EXLFc
ff:we hope	;MT]=_
ff:we may	_Hi?78
ff:we must	8IYMF]
ff:we need	4VTFXK
ff:we niet	N@KWB]
ff:we pay	<E>JdH
ff:we shall	RKSa@@
ff:we still	aN?NM^
ff:we will	^U3D3k
ff:we won't	H=Q@?Z
ff:we would	aKILFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kd=:J
ff:we'll send	5CEFCi
ff:we'll take	TDSj4:
ff:website .	fBBIW>
ff:wed {x}	BD<L8q
ff:week .	EGRG5a
ff:week before	TI^H9J
ff:week notice	GJ:J_U
ff:weekend .	c?DK@L
ff:weer een	aJW^<:
ff:weiter .	GB;f<S
ff:weiter jahr	?BZYAB
ff:weiter und	?LaD@L
ff:well .	N@TK@^
ff:well done	8KAGaO
ff:wenn sie	@MUF]E
ff:werden #	FLLOIa
ff:werden .	MS8BR[
ff:werden sie	[60?;Y
ff:what you	:S<Y[V
ff:what you'd	IGFKEa
ff:whatever is	EOhBB;
ff:when it	RIAM;c
ff:when you	?=8GcS
ff:which is	?MWGBa
ff:who has	OL>aD^
ff:whole of	>ND^DW
ff:wie gewohnt	BG;MBk
ff:wij de	WFI[Q9
ff:wij een	GKAMFi
ff:wij niet	OHP]9C
ff:wil je	:=ZEFV
ff:will be	UFL=VL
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
ff:will still	^MaH<@
ff:wilt u	S4GFTZ
ff:wir .	?H<@Sa
ff:wir am	;J[@XL
ff:wir auf	PFaHX<
ff:wir bitten	b3ADCX
ff:wir das	UJfE<7
ff:wir den	W;NQ5O
ff:wir die	dITHY-
ff:wir ihnen	@XaVA>
ff:wir nicht	@VLa6O
ff:wird .	T@P=>Y
ff:wird am	CGDKCh
ff:wird der	<DMHaR
ff:wird nicht	>C];AT
ff:wish to	EEgI:J
ff:with any	EK5IAm
ff:with fine	bNDNGB
ff:with it	DN^]L<
ff:with kind	LJIK?]
ff:with me	ZLWK>I
ff:with our	;LFMHj
ff:with thank	S:DJ4Z
ff:with the	D;GAVa
ff:with this	aEECa?
ff:with two	FM_I@M
ff:with us	?S?T5i
ff:with you	7EVMFe
ff:with your	CKV@@X
ff:within #	7>>TBr
ff:without any	JN<NLf
ff:without further	bKWLF:
ff:without it	EJVJd0
ff:wo {x}	HK>I3p
ff:wochen .	=JNAXS
ff:wochen frist	LOaHEE
ff:won't be	]CO9?U
ff:won't open	DNjGI6
ff:work .	-DFF8n
ff:work day	9cRMIC
ff:work days	?KRCVS
ff:would be	@MWIIU
ff:would have	hJXMF:
ff:write to	_F_JD>
ff:written notice	?IJHZY
ff:während der	FJDM?h
ff:x #	T@1G>f
ff:x ray	FJKOIc
ff:x ¤	*C4L_V
ff:xxxx #	Y>DKFR
ff:y #	OH>JRY
ff:y a	CMK>T[
ff:y el	D9[='d
ff:y le	CF<CKb
ff:y los	X@XG>J
ff:y no	U72bGV
ff:y se	X:BD8d
ff:y si	>S)e[;
ff:y {x}	_J@Z=A
ff:ya no	U[JL;K
ff:year #	CK?GAj
ff:year .	A[Wa(E
ff:year :	F>GFaN
ff:year and	RA:Z;c
ff:year fixed	JHCKJe
ff:year old	JKcH]6
ff:year on	AKCFGe
ff:year to	;FiSZ3
ff:year ¤	RHBK@c
ff:you !	dDDKMA
ff:you .	=F[@DY
ff:you ?	^^aA71
ff:you about	JNbOKE
ff:you agree	GG=B^S
ff:you and	<J0J?w
ff:you are	>aPW1U
ff:you asked	CI8MBo
ff:you at	BL3NMq
ff:you book	?CJNIh
ff:you by	R@KC[M
ff:you can	?aK;^J
ff:you can't	V8OCQM
ff:you come	CL6LSa
ff:you don't	4M^YBR
ff:you fancy	?M^NBH
ff:you for	BL@>W]
ff:you get	8G>HTn
ff:you go	5>EK@i
ff:you had	5X8L^M
ff:you have	Ea7=Ib
ff:you haven't	[FBM]?
ff:you in	F?ECVZ
ff:you like	HU7<;e
ff:you must	M>HE9d
ff:you need	3;TQS_
ff:you needn't	0H4KBu
ff:you now	BMDOHh
ff:you on	0KGFUb
ff:you owe	D9:[>n
ff:you paid	^D^FW3
ff:you pay	8SYYZA
ff:you say	INeDY;
ff:you should	?IaH<Q
ff:you sign	0H]K;X
ff:you so	^D[OM?
ff:you tell	D@HKCa
ff:you think	G?JHYU
ff:you used	:J8JCp
ff:you wait	<GWLDV
ff:you want	R:7E4q
ff:you will	PF]H9H
ff:you wish	JMTM>Z
ff:you won't	VUS==Q
ff:you would	=WWLLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH<[
ff:you'd have	5HiUV-
ff:you'd like	<UaKBE
ff:you'd rather	3PHF]X
ff:you'll be	?ECPcC
ff:you'll get	<LXMGU
ff:you'll need	JOgNW4
ff:you're a	ENUM>Y
ff:you're in	HOEaCE
ff:you're on	T>]I:O
ff:you've done	JN>MIf
ff:you've had	>KaCIQ
ff:you've paid	]L8MBa
ff:your #	]KMJ:T
ff:your .	LW<J:X
ff:your account	JHZD6V
ff:your badge	IMkNJ6
ff:your balance	=D^MJK
ff:your bank	&aIJ?h
ff:your bill	KHDM_@
ff:your car	<LZHUR
ff:your card	YAK8PN
ff:your check	eFTJ=<
ff:your child's	eIHOB@
ff:your contract	CI>KT]
ff:your cover	hGkA>+
ff:your deposit	ENVM6b
ff:your doctor	GJcMAJ
ff:your employer	a]TIJ9
ff:your file	GJ5JIn
ff:your first	JI8K]M
ff:your health	XB?K=[
ff:your id	JLeL?A
ff:your last	CLM[<U
ff:your licence	fH8AZ7
ff:your membership	5CK_6[
ff:your mind	Z;LIDR
ff:your money	6FYI=c
ff:your name	<H>GhD
ff:your new	ST9NA_
ff:your number	YEPJ>U
ff:your old	EMrI>.
ff:your passport	>GVJ]F
ff:your payment	F;MK=d
ff:your pension	MKHOIa
ff:your plan	8YPWRK
ff:your policy	e<=BQ[
ff:your receipt	DKLJ;^
ff:your record	>IFM[S
ff:your salary	FLOMa=
ff:your saving	;LJNS^
ff:your share	?G@NMl
ff:your sincerely	DaHTX?
ff:your stand	YkEK:+
ff:your subscription	SJ@NLW
ff:your tenancy	@M<WVZ
ff:your ticket	BH3E_O
ff:your to	WK?LKX
ff:your visa	<DbUEA
ff:your ¤	WI9M[G
ff:zahlbar bis	X@YH?J
ff:zahlen #	O<EH=_
ff:zahlen sie	W.ODNR
ff:zelf een	DKVJ<W
ff:zelf niet	;cJNJ@
ff:zelf over	T5IJaS
ff:zes maanden	PDJ^6P
ff:zes weken	]GAI@X
ff:ziekenfond #	BKAMGf
ff:zijn .	K?6C]P
ff:zorgt u	cRVKN-
ff:zu #	HHRB?a
ff:zu .	dFPF7B
ff:zu den	RY=e>9
ff:zu erheben	JKJJGa
ff:zu zahlen	?X6BPZ
ff:zu überweisen	NcFLH9
ff:zum ende	>KX[<G
ff:zum {x}	IC1PY]
ff:zurück .	YF6K>[
ff:zwei monate	BKaIWB
ff:zwei wochen	9C3H>r
ff:{x} !	1FfPQG
ff:{x} #	t]/F;:
ff:{x} .	WL0EgS
ff:{x} :	]U2YEJ
ff:{x} ;	IT=6mD
ff:{x} ?	A36H[b
ff:{x} a	'eY<ML
ff:{x} al	7V"P2u
ff:{x} all	DL_F7O
ff:{x} an	8BJSZL
ff:{x} and	<TQBJ]
ff:{x} aprè	_E;I?R
ff:{x} are	6L:NEt
ff:{x} as	4MbI<N
ff:{x} at	U?)ECr
ff:{x} au	JWO>FS
ff:{x} auf	09<JCx
ff:{x} balance	HN?NMf
ff:{x} bij	XFQG:Z
ff:{x} bis	.PQaRE
ff:{x} bleibt	V_JJK<
ff:{x} bring	fICI=H
ff:{x} british	faOJH0
ff:{x} but	DMKOFb
ff:{x} card	GIKNIc
ff:{x} cash	?GKNFh
ff:{x} chf	<9U[BM
ff:{x} con	K;EEP]
ff:{x} de	IE5]aP
ff:{x} e	_B(4O]
ff:{x} een	aL[XI=
ff:{x} en	[*N?YN
ff:{x} et	Dd4ZDL
ff:{x} for	5ZaA_=
ff:{x} free	8DcHV>
ff:{x} from	?JWN<h
ff:{x} fällig	=OFDaO
ff:{x} gekündigt	MIbILC
ff:{x} geschlossen	aLF[?B
ff:{x} has	ENKMMb
ff:{x} home	<FF@cB
ff:{x} if	<XKDaO
ff:{x} il	>?Z^CC
ff:{x} im	3R3LNf
ff:{x} in	JOD@N[
ff:{x} insurance	;GKMIh
ff:{x} is	-FGDWd
ff:{x} ist	;ZEJ>a
ff:{x} it	@LbLHM
ff:{x} je	aK>I=X
ff:{x} la	HSbX@>
ff:{x} late	6EHKEl
ff:{x} le	MA]I?R
ff:{x} mit	GLWN>Y
ff:{x} mon	IYJL<Z
ff:{x} möglich	XLBA?Q
ff:{x} no	/>6H0~
ff:{x} nur	>F5a5S
ff:{x} o	AI6MEl
ff:{x} ohne	gE;MKT
ff:{x} om	ZD>I<^
ff:{x} on	BChLW<
ff:{x} op	@J>L>i
ff:{x} or	@?%FLo
ff:{x} ore	ZSOS1G
ff:{x} paid	>NKOMf
ff:{x} para	bDHNHE
ff:{x} payment	.HJMIv
ff:{x} please	NF>K0g
ff:{x} por	F59G>g
ff:{x} pour	aF8J<R
ff:{x} r	/bAL:N
ff:{x} rent	;EKLJj
ff:{x} report	MNKOAc
ff:{x} rest	[JCJa<
ff:{x} salary	ELNNLa
ff:{x} saldo	OT=JHS
ff:{x} sans	^IY?>I
ff:{x} se	Y=PG?Q
ff:{x} si	=BhJ>B
ff:{x} sin	DE@IAe
ff:{x} so	"QVFS^
ff:{x} sonst	DM>IGf
ff:{x} t	O>DY:[
ff:{x} thank	MMFN;f
ff:{x} the	]D7GVL
ff:{x} through	IU=I<a
ff:{x} to	]]3?/W
ff:{x} tot	EH4a<a
ff:{x} u	U>VKAU
ff:{x} um	aXAJd0
ff:{x} und	I@(TS_
ff:{x} unterschrieben	^J?NMU
ff:{x} until	?KAMXV
ff:{x} van	CLGJ6l
ff:{x} von	9EM[^7
ff:{x} was	SF?KaB
ff:{x} we	[H9LI[
ff:{x} we'll	=I]KGL
ff:{x} weer	WJ:WQL
ff:{x} whether	SITM:S
ff:{x} wieder	>JH<aN
ff:{x} will	_FAI?M
ff:{x} with	mE6J>E
ff:{x} without	JNCNIa
ff:{x} y	KMCO;a
ff:{x} you	NTjMI5
ff:{x} your	MKBLDe
ff:{x} {x}	"LnK"a
ff:{x} ¤	~V5GI)
ff:{x} à	hU<CW9
ff:{x} è	5eCKDI
ff:¤ .	=^e(PG
ff:¤ a	e96JBW
ff:¤ al	?FH_;Q
ff:¤ am	gGFN[5
ff:¤ ante	eCEMGC
ff:¤ au	dLNI>O
ff:¤ en	<aRMGK
ff:¤ fällig	gIMOO:
ff:¤ im	?L]MDG
ff:¤ ist	aLOOOD
ff:¤ iva	?BcH?H
ff:¤ jusqu'au	aNLOLC
ff:¤ le	S>YKHP
ff:¤ offen	[DbNN>
ff:¤ par	5D_YKA
ff:¤ per	j<K[7/
ff:¤ por	;_@Ea?
ff:¤ pour	hLIOKB
ff:¤ que	9A>MFm
ff:¤ réglé	=LfMH>
ff:¤ se	Z@2H_G
ff:¤ sera	MEaG?C
ff:¤ ttc	<GhCI@
ff:¤ wird	KJHNGd
ff:¤ {x}	Va[HE6
ff:ª .	?WZIDD
ff:ª rata	UV@ICJ
ff:º {x}	Z^DLB3
ff:à #	P@A>ZU
ff:à ce	C@;CGh
ff:à charge	MJBNJe
ff:à compter	HLINLa
ff:à défaut	kA^Y81
ff:à faire	4VLO6a
ff:à l'agence	?DaKHF
ff:à l'article	Ha?ILY
ff:à l'avance	a@PBYE
ff:à l'ordre	aJGKX=
ff:à la	U;V01b
ff:à partir	aSFC9J
ff:à payer	2VU<aT
ff:à présenter	IMaLEA
ff:à rendre	=JSIQT
ff:à régler	W>;HDY
ff:à sa	[F=KFP
ff:à tout	@X?Y;Y
ff:à très	7TTW5Z
ff:à vous	E>(8Np
ff:à ¤	HN@MLe
ff:è a	a8Ka<A
ff:è ammesso	aF?JEI
ff:è automatico	?JeNGQ
ff:è di	>Ig74T
ff:è dovuto	5=4Z5o
ff:è fissata	GX[NH>
ff:è in	L];K[@
ff:è stata	5HCI[_
ff:è stato	_H;FZE
ff:échéance :	<[EMCV
ff:échéance {x}	ZCAM?R
ff:último día	?EBLDg
ff:übertragbar .	BBb?BD
ff:überweisen sie	q7JEW3
first	NZ"U1_
ka:after	E;qPO:
ka:already	FKFC<k
ka:amount	gC5A@X
ka:apply	@8a<TK
ka:before	KCk3IM
ka:bill	O:GXPS
ka:born	=EPJ@f
ka:by	DI@FGn
ka:cancel	S?RZ?N
ka:closed	f32ECY
ka:confirm	VELF:Y
ka:contract	UF[[-H
ka:cut	p8-.[G
ka:dated	P=bK,R
ka:day	M>VMGU
ka:debit	HsNF9C
ka:deliver	c:R3:Q
ka:discount	Z=W=*U
ka:dunning	u>E1?B
ka:ends	<LRERX
ka:form	G7D:fO
ka:free	"8ECLu
ka:goeson	%Jh]@K
ka:guarantee	P8V>(W
ka:if	M@X@LW
ka:instalment	SN^H9K
ka:insurance	KI[P1T
ka:itself	?aTFNI
ka:leave	P/Ds>J
ka:money	ZOJH;Z
ka:month	ASoM0F
ka:must	K5g>SI
ka:new	CEgKBL
ka:not	I8]XAY
ka:notice	^Nd4T7
ka:offer	JET:RR
ka:owed	^NCF@R
ka:paid	C;AG;v
ka:pay	g;=>=]
ka:period	R5RWIM
ka:permit	;UQH7_
ka:please	]@B>YJ
ka:premium	AOBQ,k
ka:price	?IT>D_
ka:received	,0ZA@u
ka:refund	3HRSEc
ka:renew	%DigJ<
ka:rent	E<NLGa
ka:send	<F@NUb
ka:starts	W6LWCP
ka:subscri	]GSf:>
ka:tell	6FZ[EV
ka:thanks	LA@@4k
ka:trial	4?b_T8
ka:unless	O>]XR8
ka:valid	87]5)a
ka:visit	8=TBHd
ka:want	O>L_FJ
ka:week	2ET8Bl
ka:within	L7<[HZ
ka:year	KJU^>N
kaa:after goeson	INW]A>
kaa:after if	[CU>KE
kaa:after lateby	MI^7RI
kaa:after money	PCZHa@
kaa:after month	=EaI[E
kaa:after not	VMhc:,
kaa:after renew	GKaO<E
kaa:after we	SS*AgL
kaa:after year	BL@W>d
kaa:after you	BOSP;U
kaa:already day	@Y]KFC
kaa:already if	Ka;I?a
kaa:already month	7B^a2B
kaa:already year	IWbCL=
kaa:already you	DaED4_
kaa:amount money	GIRF?]
kaa:amount owed	dKSNL;
kaa:amount you	R5AGRY
kaa:apply you	XEV>JL
kaa:before if	WJYF?J
kaa:before money	6BW9YV
kaa:before month	9Hd9;K
kaa:before new	[KHWT>
kaa:before not	@H]GFM
kaa:before tell	7LX<>a
kaa:before we	aGF]8@
kaa:before year	?XG@4^
kaa:bill amount	IMENKa
kaa:bill money	1Ub<]R
kaa:bill not	<NDJJg
kaa:bill you	@>"ZiR
kaa:by closed	HLLMBa
kaa:by day	@LOJFa
kaa:by from	?LZQ6]
kaa:by lateby	BMBACk
kaa:by money	lH@L;@
kaa:by new	_M4KAT
kaa:by not	LKZT?L
kaa:by owed	JnZF64
kaa:by pay	5JILCn
kaa:by please	5NFN?n
kaa:by tell	HN_BW@
kaa:by we	QH=J:c
kaa:by year	ENZM@T
kaa:by you	P@VQTF
kaa:can by	0Z18Wj
kaa:can cancel	6J=[YU
kaa:can debit	^MZK@@
kaa:can leave	]M>e=9
kaa:can not	SHaU>C
kaa:can pay	:N^MCN
kaa:can send	fMLJ:O
kaa:can we	?I0QeD
kaa:can you	7A[3?g
kaa:cancel before	>^THKL
kaa:cancel by	EJT>JZ
kaa:cancel contract	BJ<GKk
kaa:cancel day	?GoG_1
kaa:cancel lateby	FJh:J7
kaa:cancel month	FEN:HZ
kaa:cancel not	=@RZa=
kaa:cancel notice	ZZSEF@
kaa:cancel we	gFW<L5
kaa:cancel you	_?(AEd
kaa:closed we	_@5AUG
kaa:contract cancel	ZH9EIU
kaa:contract goeson	BJUa?H
kaa:contract if	LM>aIM
kaa:contract month	?CTK;e
kaa:contract renew	N[:b@=
kaa:cut we	eKJJI>
kaa:cut you	OHVF;S
kaa:day before	+9V:Kb
kaa:day from	?MBMDk
kaa:day money	>JFLKg
kaa:day not	<NN_]>
kaa:day pay	aA_GG@
kaa:day year	EKX_E:
kaa:day you	-9o9S@
kaa:debit money	[h8R7;
kaa:debit not	2Ug2^6
kaa:debit pay	Q:BFE[
kaa:debit you	XkOD43
kaa:discount you	WI6IAa
kaa:dunning you	^I@GQH
kaa:ends dated	8JFJFi
kaa:ends if	UM=E@_
kaa:ends not	AI@W[O
kaa:ends you	DQiT=?
kaa:from already	T[ML@L
kaa:from by	IL=NDj
kaa:from money	PA+G;m
kaa:from we	AHbLX<
kaa:from you	kVWP=6
kaa:goeson after	FOcFU=
kaa:goeson before	SZe>>2
kaa:goeson closed	>NEMBh
kaa:goeson money	@M^[G@
kaa:goeson month	?RJLBa
kaa:goeson new	>NjLB>
kaa:goeson not	GElACA
kaa:goeson year	AFRf>=
kaa:goeson you	J;[aY;
kaa:if already	nC8FY3
kaa:if apply	?MKBYU
kaa:if cancel	[K[LF<
kaa:if money	Ga;KFT
kaa:if not	NBXW7P
kaa:if paid	fMBKD:
kaa:if pay	=DH=YU
kaa:if renew	4@aR8O
kaa:if tell	9ABAXa
kaa:if visit	JMSM:a
kaa:if want	SJfI<@
kaa:if we	+EhP3J
kaa:if you	S?aCTB
kaa:insurance by	8MA]J]
kaa:insurance cancel	qKC8H6
kaa:insurance ends	LMT@]L
kaa:insurance leave	]I[;D>
kaa:insurance money	@N@N][
kaa:insurance pay	9DIMMj
kaa:insurance premium	=M[NJX
kaa:insurance renew	4M;q7>
kaa:insurance you	IYYA:J
kaa:itself not	_LTMK>
kaa:itself renew	CG]V?H
kaa:itself year	B@gBCL
kaa:itself you	<f9HGP
kaa:lateby day	Q7PcLA
kaa:lateby money	8^YIBG
kaa:lateby month	9Aa>GS
kaa:lateby tell	OIYD>S
kaa:lateby trial	DBeH@=
kaa:lateby year	QH>BPa
kaa:lateby you	[EFaQ5
kaa:leave you	W<QNDO
kaa:money already	8Vba?3
kaa:money before	^aKH>:
kaa:money by	jbWEZ%
kaa:money closed	nFEIE5
kaa:money day	^J>MEH
kaa:money debit	aJF?DC
kaa:money from	ZeW>;7
kaa:money if	kL>IW4
kaa:money month	?5hUAL
kaa:money new	i<a]@*
kaa:money not	F<UPKX
kaa:money owed	WO>CXI
kaa:money paid	"AFKI~
kaa:money pay	[BOK<M
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>KZNKL
kaa:money tell	_]GA8?
kaa:money thanks	<MMONd
kaa:money we	T=aJ>L
kaa:money week	0W2FT]
kaa:money year	TQ_V/:
kaa:money you	ZcHR,>
kaa:month after	]Vc>=7
kaa:month before	-:l0CN
kaa:month by	XHZ;CL
kaa:month ends	dI5NGC
kaa:month if	BLjBD9
kaa:month money	0ESa4S
kaa:month premium	?EGMNh
kaa:month price	@L^T>G
kaa:month rent	ZK[JK?
kaa:month we	@KFC?f
kaa:month you	<OjCF8
kaa:must by	EJaK8L
kaa:must new	HNpLJ0
kaa:must not	DKBE7k
kaa:must paid	cN7^A9
kaa:must pay	aLZHA<
kaa:must tell	aF_>@;
kaa:must we	ZEE;DV
kaa:must you	,CSCZU
kaa:new bill	GMMFaE
kaa:new day	6KCLAg
kaa:new debit	=X[HGG
kaa:new lateby	[K=M^?
kaa:new not	?K^GHI
kaa:new premium	7GIMLa
kaa:new starts	>L9IHk
kaa:new subscri	@KK[FT
kaa:new year	XCPg99
kaa:new you	7Ha3[J
kaa:not after	JJ<CXa
kaa:not already	JNbLCF
kaa:not apply	OA8@9f
kaa:not before	DFiY4?
kaa:not bill	:GPQ[N
kaa:not can	KKRaED
kaa:not contract	JL;aEJ
kaa:not day	dIXC7:
kaa:not debit	0AeZ3I
kaa:not dunning	KH6?Aa
kaa:not ends	XMUH]9
kaa:not from	@LJe:A
kaa:not goeson	M?uD/=
kaa:not if	L<bSHB
kaa:not insurance	@IwAD+
kaa:not itself	8HaESQ
kaa:not lateby	HLa@GE
kaa:not money	SCAa<P
kaa:not must	E899b^
kaa:not new	HGdVO7
kaa:not notice	PM?IDa
kaa:not owed	JG;GR]
kaa:not paid	y>/B54
kaa:not pay	:L:SLf
kaa:not premium	rLEEJ1
kaa:not price	VKaBCD
kaa:not received	1GbCJM
kaa:not refund	?YU_<A
kaa:not renew	)OkGi)
kaa:not send	?>4aPa
kaa:not tell	XWa[/:
kaa:not valid	OMdGE=
kaa:not visit	JKaC4N
kaa:not want	LDOa>I
kaa:not we	hS?S>F
kaa:not you	@<E]ZS
kaa:notice month	IKe<EB
kaa:owed by	QMHG<a
kaa:owed dated	YF9E4S
kaa:owed day	3L[K_G
kaa:owed money	O?DJBZ
kaa:owed not	[LUJ8I
kaa:owed we	CIKLFc
kaa:owed year	CF@Y<a
kaa:owed you	KCAK<g
kaa:paid before	UL9JDZ
kaa:paid by	YDVG4L
kaa:paid money	gHFK@B
kaa:paid thanks	ANLNNa
kaa:paid you	@H>I^T
kaa:pay amount	dLHH;D
kaa:pay before	RGZI@J
kaa:pay by	O>QG;Z
kaa:pay can	=JFDW^
kaa:pay debit	YN=IJP
kaa:pay from	LL>NG]
kaa:pay money	[APN4O
kaa:pay not	HHS=J[
kaa:pay received	EELNMc
kaa:pay we	VGHT:R
kaa:pay within	8L@KEp
kaa:pay you	O@?HWV
kaa:period month	?LRKGW
kaa:permit debit	C>DMIf
kaa:please by	^NVN:Q
kaa:please leave	GJEBhD
kaa:please pay	jNCK?:
kaa:please tell	0INDWg
kaa:please we	MJ?GAd
kaa:please you	JEbXP;
kaa:premium money	"8WGDv
kaa:premium not	ZG=EBV
kaa:premium pay	9HELNd
kaa:premium period	EMGOOa
kaa:premium we	;GIJKh
kaa:price money	#9dWNK
kaa:received thanks	<MNOOe
kaa:refund money	GICKKd
kaa:renew by	BLdKJ@
kaa:renew if	MOhFN:
kaa:renew itself	A@MW@X
kaa:renew money	=L[eC8
kaa:renew month	@JgY@9
kaa:renew we	>H]aB8
kaa:renew year	@PJG@b
kaa:renew you	-RLXd>
kaa:rent by	aMDJKD
kaa:rent money	@S]:[N
kaa:rent month	FL@b;L
kaa:send before	XMHL9Y
kaa:send by	PETKg9
kaa:send we	SC[@>S
kaa:send you	F[%]JY
kaa:subscri cancel	kHG<G9
kaa:subscri goeson	;EA_?S
kaa:subscri money	O:YP;N
kaa:subscri year	aLDb,D
kaa:subscri you	4]:aJV
kaa:tell by	FFSK:f
kaa:tell cancel	?KGl;8
kaa:tell day	DLbADN
kaa:tell month	9Dh0=E
kaa:tell not	TK<c:I
kaa:tell we	@>Y_IB
kaa:tell you	N;HM:a
kaa:unless can	QNX5a;
kaa:unless cancel	VFa8DL
kaa:unless goeson	UHPf41
kaa:unless if	GJj>C4
kaa:unless money	BIDaY6
kaa:unless renew	GKLa;G
kaa:unless we	SEWRP>
kaa:unless you	J@UMB[
kaa:valid by	?FDKIe
kaa:visit money	RL?MHa
kaa:visit new	CLaL;L
kaa:visit premium	:MHCWb
kaa:visit you	6HBL:q
kaa:want leave	ILX^B?
kaa:want renew	BM8HgA
kaa:want we	XLV>9R
kaa:want you	MHRH]@
kaa:we after	9XXJ?O
kaa:we amount	>];]<S
kaa:we before	S@X7+W
kaa:we by	)I_a8Y
kaa:we can	RD<5^T
kaa:we cancel	]J>I_2
kaa:we closed	XI;H3_
kaa:we day	aL?KEN
kaa:we debit	UX,M=X
kaa:we discount	aNBGCI
kaa:we dunning	p=8BR7
kaa:we ends	YJ>I?U
kaa:we form	=J]CLW
kaa:we from	OHaAY@
kaa:we goeson	FJiA]/
kaa:we lateby	V[8E9M
kaa:we leave	aIOaI6
kaa:we money	SiHZ":
kaa:we month	EZeK>7
kaa:we must	^E?V2U
kaa:we new	KXK<KU
kaa:we not	R1XYQA
kaa:we offer	SNZJZ:
kaa:we owed	K?JF?a
kaa:we pay	XCQ8aC
kaa:we premium	_J5I;a
kaa:we renew	G?:MFk
kaa:we starts	N?nI@4
kaa:we subscri	dHXFC9
kaa:we tell	@AVKEa
kaa:we thanks	ALJMKa
kaa:we want	XLVU7E
kaa:we week	INi@E9
kaa:we within	TF<NNO
kaa:we year	ACcCOH
kaa:week before	BKlK::
kaa:within day	2GYID[
kaa:within week	;LRII^
kaa:within you	HH8cLG
kaa:year after	7EMPOX
kaa:year ends	^J[KH>
kaa:year guarantee	HL<MKb
kaa:year if	@JYTCK
kaa:year money	,7Ul5E
kaa:year not	Qa_:?B
kaa:year premium	5H9g8U
kaa:year price	ZJI?FW
kaa:year renew	EMB;;f
kaa:year subscri	XaD=9J
kaa:year unless	MHTO<P
kaa:year we	>KP<_U
kaa:year you	.<bUBL
kaa:you after	[F<D@a
kaa:you already	>TL62c
kaa:you amount	QM.E]U
kaa:you bill	RFRfBD
kaa:you by	3BEWVY
kaa:you cancel	YPYC5I
kaa:you closed	WEdB[6
kaa:you contract	]=Q[F>
kaa:you cut	lB6?V7
kaa:you day	a?KB6Z
kaa:you debit	JkCPW9
kaa:you deliver	BIXK?Z
kaa:you ends	9ZPWVD
kaa:you form	OCa>[8
kaa:you free	8DZLKP
kaa:you from	aGL?3Q
kaa:you goeson	+[X6aO
kaa:you guarantee	eBSK8C
kaa:you if	&=dEYM
kaa:you instalment	4EYDRW
kaa:you insurance	d;<Z;V
kaa:you itself	MM<LLg
kaa:you lateby	O;P;UO
kaa:you leave	@CVhC=
kaa:you money	;GWD6h
kaa:you month	%aMP>T
kaa:you must	IGrB9A
kaa:you new	@SECIh
kaa:you not	AJhZ/E
kaa:you notice	aLaJ[0
kaa:you owed	?ZES7a
kaa:you pay	[QX>:J
kaa:you permit	TXZC@C
kaa:you premium	2QYR:T
kaa:you price	@<Y7RU
kaa:you received	f:G8SD
kaa:you refund	BD@D>l
kaa:you renew	S?]KZ8
kaa:you subscri	aGGVVA
kaa:you tell	3RiQ7M
kaa:you unless	=FiC8I
kaa:you visit	J?WEUL
kaa:you we	7F[WEU
kaa:you week	LH^C=L
kaa:you within	HC=Z>_
kaa:you year	:aQ_&N
kb:after	PL^D5N
kb:amount	g_C@3R
kb:apply	A2A:ac
kb:before	Y<HQZG
kb:bill	SY-JAh
kb:born	=F8K>~
kb:by	T>TOZJ
kb:can	T<Aah=
kb:cancel	"+A~I+
kb:closed	;?D@=~
kb:confirm	:67,mY
kb:contract	1;tL4T
kb:cut	G1<B+{
kb:dated	LIIENb
kb:debit	M~@@81
kb:deliver	>,<:ad
kb:discount	JR23Kj
kb:dunning	SFH7G[
kb:ends	RDvD;=
kb:form	8AIEpJ
kb:free	8JG3cW
kb:from	DQDHGh
kb:goeson	9TcVAA
kb:guarantee	.7~0'7
kb:if	XSK_S6
kb:instalment	g]8C6P
kb:insurance	5Dt@4V
kb:itself	Am5V>R
kb:lateby	[=R]O>
kb:leave	=If}81
kb:money	ib;F;L
kb:month	JWhO8<
kb:must	fDQ[I3
kb:new	=eI@UN
kb:not	R=KjCK
kb:notice	3<4}FX
kb:offer	"E"2?~
kb:owed	cS>?NF
kb:paid	T:KB5n
kb:pay	~S5>2T
kb:period	LCXJ>^
kb:permit	,:{BIC
kb:please	tBECi#
kb:premium	qa(7.R
kb:price	JDG(Kj
kb:received	>?;KJv
kb:refund	(-N8L~
kb:renew	/UV|%B
kb:rent	UFp==;
kb:send	#F2Bya
kb:starts	?=E>Th
kb:subscri	?Ge_;D
kb:tell	0AFsUN
kb:thanks	]=/L?X
kb:trial	)8U;If
kb:unless	@a>~#.
kb:valid	1?y=6K
kb:visit	C7D9]d
kb:want	J>^rG,
kb:we	SP@MJZ
kb:within	[6DMHP
kb:year	@JfRV=
kb:you	HJdFOP
kbb:after dated	9Z8MBd
kbb:after lateby	PCa=5Q
kbb:after owed	Z@aJFD
kbb:after renew	QaAXJ>
kbb:after tell	QIT[7P
kbb:after we	GaXXS3
kbb:after year	:]=KHc
kbb:after you	N^S:7M
kbb:already by	6?KVYT
kbb:already from	F[9LHT
kbb:already if	?]AKf5
kbb:already month	<cXAHA
kbb:already not	:>5F[_
kbb:already paid	0E:IGs
kbb:already you	Qa'SFZ
kbb:amount already	=LEMDk
kbb:amount before	ZKZ;1F
kbb:amount by	m923&P
kbb:amount debit	LeHF?A
kbb:amount ends	3Z[LKM
kbb:amount from	[aYLB6
kbb:amount instalment	;AELKi
kbb:amount lateby	U=L99X
kbb:amount must	pAA>>7
kbb:amount not	j5/95K
kbb:amount owed	a[-A-I
kbb:amount paid	iG?KC<
kbb:amount pay	X:oF:6
kbb:amount please	iJMLF9
kbb:amount received	=@KLKb
kbb:amount we	[LPD8L
kbb:amount within	aMMLMC
kbb:amount you	7_J90e
kbb:apply before	SG:AUP
kbb:apply form	aNPL<L
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;XF
kbb:apply tell	UMY7]@
kbb:apply we	5K[?NX
kbb:apply you	Z=/XP]
kbb:before amount	aaKNL7
kbb:before by	aIQ>7M
kbb:before can	ML8>O]
kbb:before debit	>^ELHL
kbb:before ends	VAGV8V
kbb:before if	[GT7HR
kbb:before instalment	M5GLK[
kbb:before money	B^1_8O
kbb:before month	^A]HD@
kbb:before new	XUEd5I
kbb:before not	:WY:8X
kbb:before owed	cLHNI@
kbb:before we	VY1WME
kbb:before year	UCT;[>
kbb:before you	oBJUM-
kbb:bill amount	_[HNM=
kbb:bill by	QB2TZN
kbb:bill cancel	AJBHKi
kbb:bill dated	>PLIEf
kbb:bill debit	JfCFB>
kbb:bill discount	^M;HDS
kbb:bill ends	U0)D<b
kbb:bill from	LH?MJa
kbb:bill if	d[AC?2
kbb:bill lateby	LGE?UV
kbb:bill money	aJ5B?O
kbb:bill not	b:3DAQ
kbb:bill owed	K<?H4c
kbb:bill pay	Ga>?5W
kbb:bill received	CMKMHg
kbb:bill we	Ya;@NA
kbb:bill year	P7:e[I
kbb:bill you	XW3]CJ
kbb:born by	FN>aHU
kbb:born dated	HKCMJe
kbb:by after	HK1FaT
kbb:by already	O@QQML
kbb:by amount	e/KHGD
kbb:by before	SK@Eg.
kbb:by contract	]O=NLV
kbb:by dated	_JgKB2
kbb:by day	JF5=Qd
kbb:by debit	:<@HGn
kbb:by ends	HCNa0P
kbb:by from	6HZJ7Y
kbb:by if	BK9TDc
kbb:by itself	Gb6KDN
kbb:by owed	*dPG;N
kbb:by pay	ZA1@2[
kbb:by permit	=MdK;I
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	cL9ISH
kbb:by tell	UK9NUI
kbb:by we	=<E;Ph
kbb:by year	[L]B@>
kbb:by you	gNG5U=
kbb:can after	9GYJ=V
kbb:can before	UGXWF>
kbb:can bill	AGAKCe
kbb:can by	K=NTj5
kbb:can cancel	%E>[l"
kbb:can ends	5J8lOP
kbb:can from	N:RVLO
kbb:can lateby	9IhAFD
kbb:can leave	aI:d(K
kbb:can money	7CWHUb
kbb:can not	EC<AMf
kbb:can paid	xK1LA,
kbb:can pay	~E/<7'
kbb:can please	5M?FcO
kbb:can price	7G89r4
kbb:can send	+HX?d=
kbb:can tell	SIPH]8
kbb:can trial	EM7K@j
kbb:can visit	9NTJ=e
kbb:can we	hBWI6M
kbb:can you	o;VSC+
kbb:cancel before	*B<k+P
kbb:cancel by	"@"}b+
kbb:cancel can	5BLjQ%
kbb:cancel contract	LGj7?@
kbb:cancel day	=LIUH[
kbb:cancel ends	6?.[g7
kbb:cancel free	=H6Er)
kbb:cancel from	HIRg@8
kbb:cancel if	fJ5O>D
kbb:cancel lateby	OF4n72
kbb:cancel money	:NNKHf
kbb:cancel month	FV_8CL
kbb:cancel must	8L2p3H
kbb:cancel not	-<3TqC
kbb:cancel received	CF;a9X
kbb:cancel renew	JOfAD=
kbb:cancel tell	@ILv*7
kbb:cancel we	YNV]0;
kbb:cancel you	d8Ga2E
kbb:closed after	YKgLI4
kbb:closed already	aJ7HDS
kbb:closed amount	2HIMLu
kbb:closed by	RBA1O_
kbb:closed day	NC7EPX
kbb:closed from	PG*FVa
kbb:closed we	99aJ5N
kbb:closed you	ZFMJ<S
kbb:confirm by	7M5CbX
kbb:confirm we	ILFHPa
kbb:confirm you	H:H?aL
kbb:contract before	HMg[I5
kbb:contract by	%EGaTU
kbb:contract can	;JHW>a
kbb:contract cancel	RDT8?T
kbb:contract closed	BLkFA9
kbb:contract ends	;?[>?V
kbb:contract form	UCBD7^
kbb:contract from	HLbMN@
kbb:contract goeson	EDP9DY
kbb:contract if	b@k8?8
kbb:contract lateby	=NaJEK
kbb:contract leave	IFT@FR
kbb:contract money	JX=cP7
kbb:contract month	7BdNDG
kbb:contract not	=JRVBR
kbb:contract pay	dKA:GJ
kbb:contract period	LMiLM9
kbb:contract price	CHEMNb
kbb:contract renew	<GHODa
kbb:contract rent	9EiS=G
kbb:contract starts	GA/BAx
kbb:contract we	5MP[YQ
kbb:contract year	EFuBB2
kbb:contract you	J?mE8=
kbb:cut by	SFQ=7W
kbb:cut money	[H?M?M
kbb:cut we	5D>EEq
kbb:cut you	_7)@:a
kbb:dated amount	;WFF>g
kbb:dated apply	ANHNLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE9@
kbb:dated cancel	?I:;<p
kbb:dated cut	9DaMLS
kbb:dated ends	<QoC==
kbb:dated insurance	FKDLKc
kbb:dated lateby	a6PZT<
kbb:dated new	-8hF=M
kbb:dated notice	XI>ECR
kbb:dated owed	a95CNE
kbb:dated paid	HIKMBd
kbb:dated pay	LO>G?X
kbb:dated premium	VEDJ:T
kbb:dated received	@HLMHg
kbb:dated refund	XD>Gf=
kbb:dated send	EIFNEf
kbb:dated starts	JLBNKe
kbb:dated tell	8GWKEW
kbb:dated trial	KNGNIa
kbb:dated we	aG5_CB
kbb:day before	VaRH/N
kbb:day by	XBZOJ@
kbb:day cancel	?G7l8:
kbb:day ends	'@_B@P
kbb:day from	5E1FWa
kbb:day if	;BOA<]
kbb:day lateby	bKXDC?
kbb:day not	3G7ga=
kbb:day pay	d=>7:E
kbb:day we	+DN9_T
kbb:day you	7;L^aE
kbb:debit before	U]/<IN
kbb:debit by	I%KOWU
kbb:debit dated	Ya]E>4
kbb:debit ends	RIk?:9
kbb:debit from	4UQHB[
kbb:debit if	5V?X5a
kbb:debit insurance	C?FLIf
kbb:debit lateby	^W<E>J
kbb:debit leave	78mG@=
kbb:debit money	Ui'b=,
kbb:debit must	DGaH<R
kbb:debit new	;p5IB6
kbb:debit not	90MN^Z
kbb:debit paid	]M^ML:
kbb:debit pay	aa6<3G
kbb:debit period	EI;KLg
kbb:debit please	gMMLJ>
kbb:debit send	C>DIaa
kbb:debit valid	BCiEA>
kbb:debit we	EeWX5I
kbb:debit year	cT>[A:
kbb:debit you	MgK5Q;
kbb:deliver by	7AH;Ob
kbb:deliver dated	WCaIi)
kbb:deliver money	uIIY7)
kbb:deliver owed	;FKN>j
kbb:deliver you	^D0VVF
kbb:discount by	I=;C@_
kbb:discount money	AERJ;d
kbb:discount you	'h@GTT
kbb:dunning by	VC[6JG
kbb:dunning money	bEBNHC
kbb:dunning tell	3JXHXU
kbb:dunning you	UU@LFT
kbb:ends amount	s1?IG7
kbb:ends bill	2a3LKR
kbb:ends by	-FTQUW
kbb:ends contract	27]c>:
kbb:ends dated	"=mA:E
kbb:ends day	MD_a>>
kbb:ends from	4DVKCV
kbb:ends if	QDUW5L
kbb:ends instalment	S_3CBD
kbb:ends insurance	LMnNM1
kbb:ends lateby	gJXJH/
kbb:ends money	N8GNH^
kbb:ends month	ZH=?d?
kbb:ends new	M^8Z[1
kbb:ends not	W97?>g
kbb:ends paid	CMKONa
kbb:ends pay	Wk9LH<
kbb:ends period	bCHAF@
kbb:ends tell	<A>aTM
kbb:ends valid	@HKIHY
kbb:ends we	9:P]6b
kbb:ends year	4RVZ;H
kbb:form before	,FU3aO
kbb:form by	5?)VmG
kbb:form dated	EJ?LEe
kbb:form ends	aHFJFQ
kbb:form from	5FVDOa
kbb:form if	9ZeE^1
kbb:form money	yVNE#(
kbb:form month	HGhHD<
kbb:form must	8M9dU4
kbb:form not	PKF<WW
kbb:form owed	[KEKb3
kbb:form pay	=A<LZb
kbb:form permit	<LNH2_
kbb:form send	=^a<UA
kbb:form we	LH_Y9K
kbb:form year	BE]H?N
kbb:form you	":s/j*
kbb:free by	A;@RhE
kbb:free cancel	<C/)eT
kbb:free deliver	JN:NDg
kbb:free ends	EKCKFa
kbb:free if	9L;CN^
kbb:free month	hO?D@A
kbb:free you	SOh?)=
kbb:from already	'<SO]L
kbb:from by	D@QXKO
kbb:from ends	:J_IIK
kbb:from if	OY^KW5
kbb:from lateby	:L^KY=
kbb:from money	+bLH<a
kbb:from month	eLZNG6
kbb:from not	8cLaY3
kbb:from we	];Y5MF
kbb:from you	l^=SP-
kbb:goeson by	Q4Y3:X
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
kbb:goeson you	>CXfa%
kbb:guarantee by	(;j-8L
kbb:guarantee goeson	LDfLK:
kbb:guarantee year	=HOJAX
kbb:guarantee you	=JlOL8
kbb:if already	UZ0L3Z
kbb:if amount	qJ=GA1
kbb:if apply	>F8H<l
kbb:if before	W=2=Ia
kbb:if by	a8"WTN
kbb:if can	Z@Q^T4
kbb:if cancel	SHWb6A
kbb:if cut	EMELHe
kbb:if day	@IQHEa
kbb:if debit	Kf9?8@
kbb:if deliver	e;9Ed0
kbb:if discount	<k<MH=
kbb:if ends	5IaH_=
kbb:if form	2?dPID
kbb:if from	6gIE>H
kbb:if lateby	;Oc;>G
kbb:if leave	FJMY@Z
kbb:if money	s_36-1
kbb:if not	J:ThX3
kbb:if owed	_@,X5S
kbb:if paid	hE9E<C
kbb:if pay	Q,B<aS
kbb:if received	hI@WV2
kbb:if renew	,YJO+^
kbb:if send	8HEa=e
kbb:if starts	9=ZH>R
kbb:if tell	6A<SaV
kbb:if visit	8J;KeK
kbb:if want	>NsJM(
kbb:if we	kGVRG1
kbb:if year	1DVc6I
kbb:if you	1^DaZF
kbb:instalment before	_J8H9P
kbb:instalment bill	@eDNM=
kbb:instalment by	T]W?L>
kbb:instalment ends	aS@JAF
kbb:instalment if	aR8C=N
kbb:instalment lateby	4ZMGGa
kbb:instalment money	w18KHB
kbb:instalment new	aIDOJF
kbb:instalment not	P=QA<[
kbb:instalment owed	>N?H8e
kbb:instalment premium	AMNONb
kbb:instalment received	;KJNLh
kbb:instalment year	:NEOOc
kbb:instalment you	OIcD>D
kbb:insurance by	IVj7T6
kbb:insurance cancel	aEeS;2
kbb:insurance dated	6E@HCm
kbb:insurance debit	@H[LFT
kbb:insurance ends	<@vB<8
kbb:insurance from	K>aD;J
kbb:insurance goeson	8eZML<
kbb:insurance if	i<8K<[
kbb:insurance leave	2AV9;Y
kbb:insurance money	L=^aHE
kbb:insurance must	3L>>9o
kbb:insurance not	^DS<Z>
kbb:insurance paid	XK9HBT
kbb:insurance pay	DGELHa
kbb:insurance period	CEiDE?
kbb:insurance permit	JN9OMh
kbb:insurance renew	96<T9o
kbb:insurance starts	=G<F;m
kbb:insurance tell	<IcK<G
kbb:insurance we	CHQ@I[
kbb:insurance year	mQP@=9
kbb:insurance you	8CeQKA
kbb:itself by	eJXD<9
kbb:itself debit	DfIKB:
kbb:itself from	1^BGXV
kbb:itself lateby	>LA=k7
kbb:itself renew	&NBg8U
kbb:itself we	?X@BBT
kbb:itself you	888S=o
kbb:lateby bill	7PWADZ
kbb:lateby by	^PZA<C
kbb:lateby cancel	5@,s;7
kbb:lateby dated	i>TDf"
kbb:lateby day	L/^cT9
kbb:lateby debit	8J==V]
kbb:lateby deliver	>KUD@Y
kbb:lateby from	?LBG@k
kbb:lateby instalment	AY?JCa
kbb:lateby money	acUGI%
kbb:lateby month	*aaP2P
kbb:lateby owed	,m298V
kbb:lateby pay	W1,<RX
kbb:lateby premium	Vf6IC:
kbb:lateby received	DLCJBe
kbb:lateby send	iE=Z=D
kbb:lateby tell	]K=XK@
kbb:lateby valid	LJmIH1
kbb:lateby visit	6C_>HO
kbb:lateby we	1UCSaP
kbb:lateby week	OEMYW?
kbb:lateby you	@BaWAL
kbb:leave after	;FRBEX
kbb:leave before	6J@dX6
kbb:leave by	@RU[CJ
kbb:leave can	UJ7bV4
kbb:leave closed	>LnHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9g;A
kbb:leave not	<GVJYL
kbb:leave starts	=H[KBQ
kbb:leave tell	9JBv(<
kbb:leave we	E8*dMX
kbb:leave you	ef8a)5
kbb:money after	[gBMF3
kbb:money already	NjQG>6
kbb:money apply	f<HNMB
kbb:money before	]P>:FK
kbb:money bill	fN?JI<
kbb:money by	hCJB7L
kbb:money can	qBO>U*
kbb:money closed	ZOMO_:
kbb:money dated	XU9KIR
kbb:money debit	1a;O3[
kbb:money deliver	eGFKF@
kbb:money dunning	QLGN?a
kbb:money ends	i[LHD-
kbb:money form	_??K6X
kbb:money from	]Y%N@F
kbb:money if	Mf*]S;
kbb:money instalment	LdOECA
kbb:money itself	5gHMGJ
kbb:money lateby	[>831U
kbb:money month	FfMD:J
kbb:money must	~C;K%/
kbb:money new	M5:aCR
kbb:money not	s8)'0F
kbb:money owed	a3=JQP
kbb:money paid	5GWHAg
kbb:money pay	GM?GT_
kbb:money please	oH?@,F
kbb:money price	GBBM@b
kbb:money received	Q7:D:_
kbb:money refund	J>^Ed;
kbb:money send	MBVG0a
kbb:money starts	j6LNL:
kbb:money subscri	d[?LK6
kbb:money tell	Q^7D>S
kbb:money unless	UKFfD3
kbb:money want	fAEK?C
kbb:money we	WYK?=K
kbb:money week	_W7XH@
kbb:money within	QE=K?V
kbb:money year	=gR@;M
kbb:money you	U_.I&Y
kbb:month amount	V?AJJR
kbb:month before	.KhVF-
kbb:month by	J>dN2J
kbb:month debit	Na:CIJ
kbb:month ends	P1]>;K
kbb:month free	@KGMBb
kbb:month from	;a<>3e
kbb:month if	T9MWVD
kbb:month instalment	DIKMNa
kbb:month lateby	R3f>Z:
kbb:month leave	[8oII/
kbb:month money	TY.J?M
kbb:month new	NREE9V
kbb:month not	2W]D]<
kbb:month notice	8HRW[F
kbb:month owed	4;?L]d
kbb:month pay	?F=I<h
kbb:month premium	L[;IHR
kbb:month rent	a]BMA0
kbb:month starts	YWJB:L
kbb:month tell	]]1V>J
kbb:month unless	BH6m<;
kbb:month we	aba;.0
kbb:month you	HN]aP5
kbb:must apply	6MXDYN
kbb:must before	a=Z'N?
kbb:must by	H:QcW9
kbb:must cancel	UHNVP;
kbb:must deliver	CKAG:i
kbb:must dunning	OL<GbG
kbb:must ends	.FDV8j
kbb:must form	+KYaV/
kbb:must from	ILPV5T
kbb:must lateby	VU2Q[7
kbb:must money	~B;;7%
kbb:must month	@N6d:X
kbb:must not	%eH+Om
kbb:must paid	nI:KC9
kbb:must pay	[=8:RL
kbb:must please	JNeE3I
kbb:must received	_E7EWA
kbb:must refund	rJ4C29
kbb:must send	WK7AJU
kbb:must tell	/FFaMP
kbb:must you	R7VHQM
kbb:new amount	0[BIFa
kbb:new apply	<G?JDj
kbb:new before	A<YOIQ
kbb:new bill	WaYA3@
kbb:new by	A5_/OQ
kbb:new can	.Bc8A[
kbb:new closed	GJ?N?i
kbb:new day	[W2D4P
kbb:new debit	>v1IS/
kbb:new deliver	:JQI4j
kbb:new ends	JGS90T
kbb:new from	E<7HMk
kbb:new if	HSY;+]
kbb:new instalment	hZ%D:=
kbb:new lateby	S4b1S>
kbb:new money	Nd1]6>
kbb:new month	a=TJCB
kbb:new must	=Fd=L?
kbb:new owed	/QY;]E
kbb:new pay	^>*@IT
kbb:new period	d?4a7E
kbb:new permit	:;cET:
kbb:new premium	RmAKF.
kbb:new price	@[IC1Y
kbb:new rent	Ha=B3W
kbb:new starts	=EcI9L
kbb:new subscri	7iEY?>
kbb:new trial	9@jCN2
kbb:new visit	)+UAWZ
kbb:new we	?P7F8o
kbb:new week	aFCHEH
kbb:new year	2N8fRN
kbb:not after	O@aO.I
kbb:not already	YJ4aVE
kbb:not amount	W]>EBH
kbb:not apply	8W=NNd
kbb:not before	P=LSIO
kbb:not bill	VW9XBK
kbb:not by	b:G^J9
kbb:not can	AF8?ba
kbb:not cancel	:9oJ*K
kbb:not closed	6GfF8G
kbb:not cut	d?L;>M
kbb:not day	4GG?Ii
kbb:not debit	H<FUUZ
kbb:not deliver	SNF]<O
kbb:not dunning	aM<LFW
kbb:not ends	Y:Y=PF
kbb:not form	7]V[^1
kbb:not from	EUH5Aa
kbb:not goeson	KORpA)
kbb:not if	<8KU]Z
kbb:not insurance	jHTHB5
kbb:not itself	S;FEJa
kbb:not lateby	P=Ed7K
kbb:not money	8h9M9a
kbb:not must	"U<IUs
kbb:not new	.Cca@=
kbb:not paid	~=W---
kbb:not pay	X@JC<S
kbb:not please	SK=Y>R
kbb:not premium	PI;CA^
kbb:not price	[J6D]F
kbb:not received	]CC@GR
kbb:not renew	%Fad*A
kbb:not send	=J8@Y^
kbb:not subscri	eS;^E9
kbb:not tell	"APcf0
kbb:not valid	8IaG@M
kbb:not visit	0J:GJn
kbb:not want	"T"~"X
kbb:not we	^VOOZ/
kbb:not week	;[UFWE
kbb:not year	4:5=cc
kbb:not you	,SOj]B
kbb:notice by	;J7u13
kbb:notice dated	BKBAFn
kbb:notice must	+MLae0
kbb:notice rent	1MXHKc
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	0C26Ui
kbb:offer ends	;>8E>m
kbb:offer valid	8E"@<}
kbb:offer we	>JFEZQ
kbb:offer you	EMHL;^
kbb:owed after	NHBF@[
kbb:owed amount	_Z5A;.
kbb:owed before	EBaB+W
kbb:owed by	eMUAC?
kbb:owed dated	iL6FEB
kbb:owed day	a<cLC1
kbb:owed debit	YI_NI;
kbb:owed ends	GbTE9G
kbb:owed from	Y6@H6Z
kbb:owed if	UEMC4Z
kbb:owed instalment	Y^?KC>
kbb:owed lateby	=>@KDj
kbb:owed leave	:NHEBa
kbb:owed money	XF=@LU
kbb:owed new	]gFOL0
kbb:owed not	@FW?Ca
kbb:owed paid	<NIONg
kbb:owed pay	cN@G>E
kbb:owed received	A>DNLj
kbb:owed refund	5EGK>n
kbb:owed renew	?>a@@H
kbb:owed we	[fKRV3
kbb:paid after	ZJ:HFR
kbb:paid before	oG:?7;
kbb:paid by	eKO@0J
kbb:paid debit	1M?JCa
kbb:paid ends	3K8MJt
kbb:paid lateby	MK=BZN
kbb:paid money	A@;MEh
kbb:paid not	cIOGV6
kbb:paid owed	4BHLCn
kbb:paid pay	D>KMLa
kbb:paid thanks	=NLONc
kbb:paid we	DEAJ;f
kbb:paid within	yMAM@(
kbb:paid you	HUI=4a
kbb:pay after	?DZNJZ
kbb:pay already	faBF>1
kbb:pay amount	bEAA9L
kbb:pay before	g>181T
kbb:pay bill	WGB>4Y
kbb:pay by	uP:?2G
kbb:pay can	^LX=E=
kbb:pay dated	DK:DBa
kbb:pay day	o8>F;:
kbb:pay debit	7t>D>9
kbb:pay ends	G,MG>a
kbb:pay form	uFTHT%
kbb:pay from	WR5JAO
kbb:pay goeson	gaPHF'
kbb:pay if	mHW868
kbb:pay instalment	~IJML"
kbb:pay insurance	):dKQS
kbb:pay lateby	a=->HM
kbb:pay leave	LUdKH;
kbb:pay money	PO@B@a
kbb:pay month	B?GLKc
kbb:pay must	e:5,OD
kbb:pay new	=NHF]V
kbb:pay not	_<I(<P
kbb:pay owed	TT7F3R
kbb:pay period	BI=KLm
kbb:pay please	uJ@:1<
kbb:pay premium	I:BCF]
kbb:pay received	G?IHHb
kbb:pay refund	@NNONa
kbb:pay rent	jI8FB@
kbb:pay starts	Hf7MQB
kbb:pay subscri	aI0_9>
kbb:pay tell	cKC5[E
kbb:pay we	m@/3=H
kbb:pay year	W>:<7[
kbb:pay you	Wa":+d
kbb:period already	bG/KFG
kbb:period bill	>H7LFu
kbb:period by	V>XH4M
kbb:period if	TZ[T68
kbb:period insurance	;CgGCA
kbb:period money	N7>DGZ
kbb:period month	<E^GaB
kbb:period owed	U=GLGS
kbb:period pay	M=AJJ[
kbb:period starts	;C9A@w
kbb:period we	DJKLBb
kbb:permit before	>M1Xa>
kbb:permit by	@Ba>d9
kbb:permit cancel	INbJIC
kbb:permit dated	CK:K@l
kbb:permit ends	3BVP,W
kbb:permit insurance	EKaLGC
kbb:permit must	NIb=M=
kbb:permit not	HJb<Y:
kbb:permit owed	5EmF,N
kbb:permit premium	_G5GEK
kbb:permit valid	HIiI==
kbb:permit year	9IYZ=K
kbb:permit you	9Ar>>:
kbb:please amount	kKILA6
kbb:please before	OBSJX?
kbb:please bill	AV<D=g
kbb:please by	V@DTc)
kbb:please form	>H;@l>
kbb:please lateby	eJT>6C
kbb:please money	pD?H98
kbb:please not	4B_XGW
kbb:please pay	~GGH6,
kbb:please send	dF0Pb,
kbb:please tell	8RG5^W
kbb:please visit	ELYG9[
kbb:please we	^DJSH?
kbb:please within	aHC?7R
kbb:please you	T6D+p9
kbb:premium before	UF=>:Y
kbb:premium by	[;80<]
kbb:premium debit	@_AGFG
kbb:premium ends	=[<NKY
kbb:premium from	J9?C@m
kbb:premium if	@g;H@S
kbb:premium insurance	AY?LI[
kbb:premium lateby	aC>?>Q
kbb:premium money	V^/DBP
kbb:premium month	fB@HI>
kbb:premium must	jJ=F5?
kbb:premium new	Zb7[9@
kbb:premium not	gG98:I
kbb:premium owed	P0BD/b
kbb:premium paid	hA6IBH
kbb:premium pay	Q^?HCK
kbb:premium period	WTOD>K
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONb
kbb:premium we	Ea@G?V
kbb:premium year	aVH<W9
kbb:premium you	WTMH?I
kbb:price apply	JDCNIc
kbb:price by	;4J0W_
kbb:price from	D@:aA^
kbb:price guarantee	=FU<SP
kbb:price if	W=)5YS
kbb:price money	AVY;-X
kbb:price new	=HHL@g
kbb:price owed	h;;M8C
kbb:price paid	eOKND;
kbb:price valid	HL6MDl
kbb:price you	L;R?5a
kbb:received after	RB<IFS
kbb:received amount	Q?D?@[
kbb:received before	UB+a.N
kbb:received by	d@>UU:
kbb:received ends	7aKKHU
kbb:received from	+a^HaB
kbb:received lateby	OL;aDJ
kbb:received money	;?@DDn
kbb:received not	XE<J*[
kbb:received owed	@L<LFk
kbb:received paid	8NCNLm
kbb:received please	mGFIU.
kbb:received premium	*?KKJv
kbb:received send	<GFHOa
kbb:received thanks	fKJMK=
kbb:received visit	@MIMKe
kbb:received we	ND.]f-
kbb:received you	J49K<n
kbb:refund amount	RADG?W
kbb:refund bill	8NQMBa
kbb:refund by	QH3;ZP
kbb:refund debit	UF6IIY
kbb:refund money	:5TDCf
kbb:refund received	5?aFHO
kbb:refund we	aHCG:I
kbb:refund you	93@U8p
kbb:renew before	)ZaXB?
kbb:renew by	B@Oc<O
kbb:renew contract	AHOJDa
kbb:renew dated	4aa1?>
kbb:renew ends	a<LDIK
kbb:renew from	TBR]8F
kbb:renew if	ZaN<GJ
kbb:renew itself	1JET3i
kbb:renew money	JXCdF6
kbb:renew month	P>Kj;?
kbb:renew not	N?8l3I
kbb:renew tell	GJ;k4W
kbb:renew unless	AIUaE5
kbb:renew we	X@@^Z9
kbb:renew year	4f3r6=
kbb:renew you	;JZcR:
kbb:rent before	UA_92L
kbb:rent by	B<^-UH
kbb:rent cancel	IKiHH:
kbb:rent ends	I4YD;R
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7L
kbb:rent lateby	iLXAE3
kbb:rent leave	UIbBAB
kbb:rent money	]]<I@A
kbb:rent month	6B]@ZF
kbb:rent must	JM>AAb
kbb:rent not	ZE<a6G
kbb:rent owed	_S1HNF
kbb:rent pay	f=9J<D
kbb:rent period	^LYML>
kbb:rent received	EJ@H]W
kbb:rent starts	IHDF@f
kbb:rent we	<Z1KAl
kbb:rent year	)VcWBF
kbb:rent you	Z1lU05
kbb:send before	>?JI_L
kbb:send bill	?XCJa?
kbb:send by	G?1Bs@
kbb:send debit	5_9_?L
kbb:send ends	AH@J@g
kbb:send form	4DaH^?
kbb:send lateby	DF>USU
kbb:send money	JM:?"g
kbb:send owed	/9>Kaf
kbb:send pay	PBJF5[
kbb:send we	O=WMf/
kbb:send year	PM:FK]
kbb:send you	BF*7a^
kbb:starts amount	?JNOOb
kbb:starts by	KBgE1G
kbb:starts dated	@GHK@e
kbb:starts ends	SElD@3
kbb:starts from	7Gg=:A
kbb:starts month	XWSL>J
kbb:starts you	1CPT7^
kbb:subscri before	3GB9Ub
kbb:subscri cancel	5=X_8O
kbb:subscri dated	?J7FIm
kbb:subscri ends	[>_DBA
kbb:subscri goeson	Y<QX=K
kbb:subscri if	H:FVAa
kbb:subscri lateby	/FEm8Q
kbb:subscri leave	0<NRPW
kbb:subscri money	fiRWA%
kbb:subscri month	K9aYA?
kbb:subscri not	]>Dg-@
kbb:subscri owed	J_GI;O
kbb:subscri paid	aDhGJ2
kbb:subscri renew	'VDaPV
kbb:subscri valid	DIgBH>
kbb:subscri want	SL6aAP
kbb:subscri we	SH6=Ka
kbb:subscri year	7J[FXG
kbb:subscri you	O:TMWF
kbb:tell already	>@HI4h
kbb:tell amount	JFL?I[
kbb:tell before	>=BWYM
kbb:tell by	"?IgZF
kbb:tell can	YN<?c:
kbb:tell cancel	CKOXR:
kbb:tell contract	;K<H@o
kbb:tell dated	<=7E=w
kbb:tell ends	ga=A9?
kbb:tell form	LMV@ZA
kbb:tell from	L<HXe9
kbb:tell if	<?5W0p
kbb:tell insurance	JOdFN?
kbb:tell lateby	(CUhG=
kbb:tell must	(H,zJ<
kbb:tell not	&BFoCR
kbb:tell notice	=N:h8F
kbb:tell pay	hBF[C9
kbb:tell permit	?I1XFk
kbb:tell send	RCZ>4Y
kbb:tell we	+HHkd,
kbb:tell you	E:PLMZ
kbb:thanks money	bMOOO?
kbb:thanks you	aB4ENR
kbb:trial by	:FaRFJ
kbb:trial from	KM9LCg
kbb:trial owed	AEZIZ3
kbb:trial premium	CElKI3
kbb:unless cancel	IUGaE<
kbb:unless if	HL>aHG
kbb:unless tell	BHFh;<
kbb:unless we	Ga7^MD
kbb:unless you	SB1n8:
kbb:valid by	6Cf<:P
kbb:valid day	@GcADB
kbb:valid from	QA]E<L
kbb:valid month	CHaLAK
kbb:valid year	FNiLH7
kbb:valid you	a;eD99
kbb:visit before	NJY;?S
kbb:visit by	UBQ9TJ
kbb:visit from	GLLL>e
kbb:visit if	OH>BYN
kbb:visit lateby	>MNB]H
kbb:visit money	aD?J6I
kbb:visit pay	gJFFA?
kbb:visit premium	cIAGAJ
kbb:visit we	6JZGCg
kbb:visit you	TK,?Ka
kbb:want by	R?CDj5
kbb:want goeson	4TbO4I
kbb:want if	PJ<Vj.
kbb:want leave	+RBv<;
kbb:want money	eEFF<G
kbb:want must	2MjFJ:
kbb:want not	+WAp/S
kbb:want pay	rK@B=3
kbb:want please	PKARh5
kbb:want renew	NMLg7E
kbb:want tell	.HX]LE
kbb:want we	YAKc(G
kbb:want you	I=c]P"
kbb:we after	c=CA+V
kbb:we already	SW9G;W
kbb:we amount	]X/8.S
kbb:we apply	NK=GFa
kbb:we before	Z?,RaD
kbb:we bill	TY=IAO
kbb:we by	ND;ZSP
kbb:we can	OASaP>
kbb:we cancel	n3Z,7E
kbb:we closed	VJ7HNY
kbb:we confirm	SC[G7N
kbb:we contract	5@eB:K
kbb:we cut	K@5IDe
kbb:we dated	TI?L?[
kbb:we day	UXWU6A
kbb:we debit	_dEHC+
kbb:we deliver	DHCabG
kbb:we ends	g3G8.R
kbb:we form	%EUEgF
kbb:we free	CKaM=J
kbb:we from	Pa)?0Z
kbb:we goeson	Da[PY0
kbb:we guarantee	EMVI=R
kbb:we if	YfC63N
kbb:we instalment	VQaKF<
kbb:we insurance	0H3Ff_
kbb:we leave	a2>+2c
kbb:we money	LaED8L
kbb:we month	B;a7.b
kbb:we must	cG>nN'
kbb:we new	dQ;O>G
kbb:we not	;+_MTW
kbb:we notice	8M[b=M
kbb:we offer	MNCOJb
kbb:we paid	RIBIaA
kbb:we pay	"*@>A~
kbb:we permit	?KHJQ[
kbb:we please	g?EPa"
kbb:we price	ED:JZV
kbb:we refund	*7Y[>[
kbb:we renew	PWEk4A
kbb:we rent	.FQBYU
kbb:we send	(<D3Nx
kbb:we starts	K93H[X
kbb:we subscri	,CWU[H
kbb:we tell	*ERa?_
kbb:we valid	=[K@]L
kbb:we visit	k>MDEA
kbb:we want	VILC8T
kbb:we week	YI=J>X
kbb:we within	kLFH;C
kbb:we year	Y7[A1M
kbb:week already	DJ?NEj
kbb:week before	^Ih727
kbb:week by	QG<APa
kbb:week from	JJDLEh
kbb:week money	?LG]XE
kbb:week paid	6@FLJm
kbb:week starts	9EQGUS
kbb:week you	daPC6=
kbb:within before	SLC=QS
kbb:within by	LH?FZN
kbb:within day	??ZC=Y
kbb:within we	bK=MJK
kbb:within week	YL?G6T
kbb:year already	ANgIDB
kbb:year before	9:+OdS
kbb:year by	R5]>QE
kbb:year debit	PbDMFA
kbb:year ends	F<mD?B
kbb:year from	W9TBTN
kbb:year guarantee	;DrFT/
kbb:year if	,GUi-X
kbb:year instalment	SI=KFa
kbb:year lateby	;MdH]9
kbb:year leave	7AITXS
kbb:year money	gjCLM%
kbb:year new	SDVHc1
kbb:year not	8J[d@=
kbb:year offer	>JFEZQ
kbb:year owed	^AUFT;
kbb:year paid	IMcMJC
kbb:year premium	XO;GCS
kbb:year price	Z^[IF7
kbb:year renew	BCcMDG
kbb:year rent	6]?F>Y
kbb:year subscri	YWOSc0
kbb:year tell	DH-SV[
kbb:year unless	IL8dGB
kbb:year we	aY3@SL
kbb:year you	4[_c=B
kbb:you after	JAcN2P
kbb:you already	@[5MXV
kbb:you amount	eNe=87
kbb:you apply	<?M<^W
kbb:you bill	eF;MKI
kbb:you born	LMZK=O
kbb:you by	J<SO^I
kbb:you can	A>@eWP
kbb:you cancel	9?>r=L
kbb:you closed	V?HO/W
kbb:you confirm	<BLHEb
kbb:you contract	T;aQ,I
kbb:you cut	K6P?NW
kbb:you day	AZG6XS
kbb:you debit	DbYM?H
kbb:you deliver	0:]5TQ
kbb:you discount	N;cF6O
kbb:you ends	S=n?F6
kbb:you form	<aa=TF
kbb:you free	UMj/E9
kbb:you from	ZZ:JAU
kbb:you goeson	;Dn89E
kbb:you guarantee	-M^:1U
kbb:you if	ALS:8b
kbb:you instalment	U[Z?8C
kbb:you insurance	P;dH,M
kbb:you itself	<VDP]O
kbb:you lateby	YR[ML>
kbb:you leave	EGhV:A
kbb:you money	=Q:>>s
kbb:you month	=M]JOM
kbb:you must	KaQMf/
kbb:you new	Ld(>i=
kbb:you not	*WT_KP
kbb:you notice	0H>m]7
kbb:you offer	6YIB<Y
kbb:you owed	PGK@C]
kbb:you paid	1OEG0v
kbb:you pay	iTK?-F
kbb:you period	>9nYG@
kbb:you permit	1LlIR@
kbb:you please	N@KUZ?
kbb:you premium	leBF'=
kbb:you price	a:g7+>
kbb:you refund	9:H6)y
kbb:you renew	?DHf>T
kbb:you rent	f*Z>4K
kbb:you send	?9%I^e
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	FJJ_a>
kbb:you trial	S8dN*B
kbb:you valid	9FdMQ?
kbb:you visit	]G78YL
kbb:you want	JDagU"
kbb:you we	EFfJRB
kbb:you week	b7a=G?
kbb:you within	;CTA2j
kbb:you year	OEgIQ:
kf:after	^Ici:+
kf:amount	PF<GDi
kf:apply	D;bGPL
kf:before	GJh?KL
kf:bill	SG3EVY
kf:born	@6ZA9[
kf:can	VNX<a:
kf:cancel	+YTElG
kf:closed	GB0K@t
kf:confirm	7CMW"k
kf:contract	IU?M5c
kf:cut	s7>9,W
kf:dated	P;JTLX
kf:day	<DaHOV
kf:debit	4~PR?3
kf:deliver	QL@9WU
kf:discount	Ta@>SJ
kf:dunning	~B<01D
kf:ends	KIDHOa
kf:free	I,KDpF
kf:goeson	4f[a@?
kf:guarantee	KJa?RJ
kf:if	^UaKP4
kf:insurance	Rd^@/C
kf:itself	6jJAQQ
kf:lateby	NFT@VO
kf:leave	LaJGML
kf:money	SMNEDa
kf:month	M@b[5I
kf:must	<FTI_S
kf:new	H=Ta;X
kf:not	IOgOBG
kf:notice	7LsIC@
kf:offer	A:BMRa
kf:owed	NM)JKm
kf:paid	3/aAAo
kf:pay	Zl6CKI
kf:permit	S8m=L?
kf:please	[DJ;]I
kf:premium	LFcPV;
kf:received	:2I>Un
kf:refund	83QRRa
kf:renew	+PoJ=I
kf:send	SV>AF[
kf:starts	a@DEET
kf:subscri	UACfQH
kf:tell	9ISKT[
kf:thanks	g@0AHS
kf:trial	MDY?aE
kf:unless	L4^_J@
kf:valid	;FDK8m
kf:visit	CIR>QZ
kf:want	IZdC=D
kf:week	4BaOEW
kf:year	>FKaJZ
kf:you	=YTHPX
kk: {D} 	CCM;Pn
kk: {D} after	59M72o
kk: {D} already	W>:DE[
kk: {D} amount	-EEIEs
kk: {D} before	N:(?WY
kk: {D} by	X??@]J
kk: {D} by you	9MIMDl
kk: {D} can	JN>MHb
kk: {D} closed	O7+>Na
kk: {D} day	>=D?)p
kk: {D} debit	Y5@GAT
kk: {D} debit money	Cc?HIC
kk: {D} deliver	AJLMJc
kk: {D} ends	ADTE7a
kk: {D} form	EHHK9g
kk: {D} from	P3%5Ah
kk: {D} from you	<D]E>L
kk: {D} goeson	R@4A6f
kk: {D} if	Q?,6Od
kk: {D} if not	<J9Y8f
kk: {D} if you	]CK<QF
kk: {D} instalment	Y<CEBP
kk: {D} insurance	6=IC>c
kk: {D} lateby	W;,O*a
kk: {D} lateby day	<JLfD9
kk: {D} lateby trial	DBeH@=
kk: {D} money	k>O@4F
kk: {D} money closed	hFKKF:
kk: {D} money from	:IJNBj
kk: {D} money not	9KJLJj
kk: {D} money owed	j<GLK8
kk: {D} money paid	"CJLL~
kk: {D} money pay	aGJNHD
kk: {D} money we	=LFOJi
kk: {D} money you	=cAFFF
kk: {D} month	Y?0GBZ
kk: {D} new	@F4I3x
kk: {D} not	P;"07y
kk: {D} not if	;K6AY[
kk: {D} not you	9:7^5[
kk: {D} paid	"<?HB~
kk: {D} pay	a;7D9J
kk: {D} pay within	DOINJa
kk: {D} period	WJCF?^
kk: {D} permit	744>7q
kk: {D} please	U<>D@W
kk: {D} premium	(?aD9a
kk: {D} received	4<=CAm
kk: {D} send	@=7@)|
kk: {D} starts	<KOI>]
kk: {D} tell	EHAF?n
kk: {D} thanks you	3H=KHt
kk: {D} valid	CD8C=g
kk: {D} visit	<G;HOa
kk: {D} we	"-@<:{
kk: {D} we before	MD7K7b
kk: {D} we money	da5:78
kk: {D} we not	=H]F=L
kk: {D} we you	/=*HQl
kk: {D} year	U>R;KN
kk: {D} you	U%"*bX
kk: {D} you before	QJZL9L
kk: {D} you can	=O8]^I
kk: {D} you from	EK?KCk
kk: {D} you money	YZ>KCF
kk: {D} you not	FIRG?]
kk: {D} you pay	SLGL:a
kk: {D} you received	HMCI=i
kk: {D} you subscri	ED6FeG
kk: {D} you we	=B3BTa
kk:after you {D} 	@JHMIa
kk:after {D} 	^-H9KO
kk:already by {D} 	8@?Ba^
kk:already {D} 	6*G<8q
kk:already {D} money	5DAMFq
kk:amount before {D} 	PP]=6J
kk:amount by {D} 	h<9=.K
kk:amount lateby {D} you	>GMJJd
kk:amount money {D} 	d=4JGF
kk:amount money {D} money	<2KLMk
kk:amount owed {D} 	TY9I2K
kk:amount we {D} 	FEJNIa
kk:amount {D} 	J=1A9i
kk:amount {D} money	'8@JK~
kk:amount {D} you	6SJNNa
kk:apply from {D} 	IGBMGe
kk:apply {D} 	9H9H6w
kk:before by {D} 	XJU@<Q
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	MGB<Ec
kk:before not {D} 	?O^GFU
kk:before we {D} 	W]4:]:
kk:before you {D} 	aTGF1G
kk:before {D} 	=%]]^8
kk:before {D} money	B:B@Hd
kk:before {D} we	aK?H=Z
kk:bill by {D} 	aD6VTF
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	0NMNOp
kk:bill ends {D} 	^50H>R
kk:bill from {D} 	JIDOMg
kk:bill money {D} 	W>HNMO
kk:bill owed {D} 	S?BI6V
kk:bill period {D} 	9JIG]S
kk:bill you {D} 	?R?JNa
kk:bill you {D} money	GHNONa
kk:bill {D} 	@;AGJu
kk:bill {D} money	(cKJJM
kk:born dated {D} 	JMENLa
kk:born {D} 	CD<HA~
kk:by already {D} 	H3LLUU
kk:by already {D} if renew	LLqFK/
kk:by before {D} 	YMDJb3
kk:by dated {D} 	eM_MI4
kk:by debit {D} 	BGFNNb
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	TJAI=^
kk:by from {D} 	9H_LEJ
kk:by itself {D} 	Ja>CIL
kk:by lateby {D} 	SE^=,W
kk:by owed {D} 	8_KL>K
kk:by owed {D} money	EjMMJ.
kk:by we {D} 	R?YG>P
kk:by you {D} 	eK2E.K
kk:by {D} 	?0X,Gk
kk:by {D} after	DMgIA=
kk:by {D} by	aM@LGP
kk:by {D} closed	BM7HAj
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AO7
kk:by {D} money	V7-=7X
kk:by {D} not	WH[RI:
kk:by {D} pay	XL=@?T
kk:by {D} please	=G;EnC
kk:by {D} we	IB';Fj
kk:by {D} you	L=3a;^
kk:by {D} you can	NKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	SK?WSH
kk:can by {D} 	B=Ma]C
kk:can from {D} 	KEMA)g
kk:can pay {D} 	iM?HI9
kk:can you {D} 	UEG]6I
kk:can {D} 	3=19<u
kk:cancel before {D} 	9FNX6T
kk:cancel by {D} 	#@*ua1
kk:cancel by {D} you insurance	CNDdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLbJM?
kk:cancel lateby {D} 	MH6f98
kk:cancel you {D} 	F?6:Bm
kk:cancel {D} 	"%SK"j
kk:closed already {D} 	aJ9JGO
kk:closed amount {D} 	@LLNMf
kk:closed amount {D} money	@MMOOd
kk:closed by {D} 	UAM5MS
kk:closed day {D} 	SD9GSP
kk:closed from {D} 	GI:JBl
kk:closed you {D} 	aFKK>P
kk:closed {D} 	%;9ALw
kk:closed {D} by	KMJN;j
kk:confirm you {D} 	@A>IcC
kk:contract by {D} 	1HLP*d
kk:contract dated {D} 	LMAMLc
kk:contract ends {D} 	#AT?Ca
kk:contract form {D} 	VF.G9d
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	43V.8_
kk:contract {D} renew year	ONcJO?
kk:cut by {D} 	;FT?>Y
kk:cut from {D} 	BJ@LIk
kk:cut you {D} 	^>;FBN
kk:cut {D} 	.</C*~
kk:dated amount {D} 	*6HG:|
kk:dated bill {D} 	6BIMKu
kk:dated born {D} 	IJEMKl
kk:dated by {D} 	RLqIA+
kk:dated cut {D} 	?EHNMh
kk:dated debit {D} 	MQ?IDS
kk:dated ends {D} 	SEkB;3
kk:dated lateby {D} 	a8XM6A
kk:dated new {D} 	?=bK@E
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s<5ES%
kk:dated pay {D} 	TS@H?M
kk:dated premium {D} 	VFDJ:S
kk:dated received {D} 	@HLMHg
kk:dated refund {D} 	1G?JgB
kk:dated send {D} 	EIFNEf
kk:dated starts {D} 	JLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KNGNIa
kk:dated you {D} 	/X/a=V
kk:dated {D} 	3E.BR|
kk:dated {D} amount	CIKLJa
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@MHMGh
kk:dated {D} pay	3MIMJp
kk:day after {D} 	8CZICT
kk:day before {D} 	HbUT8G
kk:day cancel {D} 	?G7l8:
kk:day ends {D} 	8BTBBT
kk:day from {D} 	?H<G8q
kk:day lateby {D} 	eMLGI=
kk:day pay {D} 	o>C@B7
kk:day you {D} 	@>8_SN
kk:day {D} 	"6()cd
kk:debit before {D} 	WW2>KO
kk:debit by {D} 	Q)HYNR
kk:debit ends {D} 	3MkF=?
kk:debit from {D} 	A=;LHm
kk:debit insurance {D} 	F@AMJf
kk:debit money {D} 	Ii7EE5
kk:debit new {D} 	AkGJF5
kk:debit not {D} 	L6AD9i
kk:debit pay {D} 	Ge@LK9
kk:debit year {D} money	gHBMI=
kk:debit you {D} 	X_,ANC
kk:debit {D} 	Xb>5(A
kk:deliver by {D} 	6B8?W^
kk:deliver you {D} 	GMF]>W
kk:deliver {D} 	"5E>Ko
kk:deliver {D} money	W?FI@R
kk:discount by {D} 	J?>EB]
kk:discount from {D} 	ILLOMa
kk:discount {D} 	AC>EX^
kk:dunning by {D} 	ZDL>PM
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
kk:ends valid {D} 	@HKIHY
kk:ends year {D} 	6TM>BV
kk:ends you {D} 	fNT20>
kk:ends {D} 	OGd59G
kk:ends {D} money	l*)IBB
kk:form before {D} 	1GL6bQ
kk:form by {D} 	;@*AdT
kk:form by {D} if you	VL<^=L
kk:form by {D} please	COLKj1
kk:form you {D} 	6GaFVB
kk:form {D} 	>0)7Mp
kk:free by {D} 	)@GS[P
kk:free ends {D} 	HMBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOW[O
kk:from money {D} 	=EKN?k
kk:from you {D} 	aj7@1>
kk:from you {D} money	^aHNK:
kk:from you {D} you	a@CLDI
kk:from {D} 	H9)ESw
kk:from {D} already	LJFM>o
kk:from {D} if	IGFKBc
kk:from {D} money	Z5CFHN
kk:from {D} new	MH;LJf
kk:from {D} we	BHFLDe
kk:from {D} we money	]e@II2
kk:from {D} you	D8>A3z
kk:from {D} you pay	7H;KLp
kk:from {D} you we	IG/H6|
kk:goeson by {D} 	U8M5C[
kk:goeson closed {D} 	ENHNKc
kk:goeson from {D} 	K@kKG6
kk:goeson {D} 	)%=NPl
kk:guarantee by {D} 	-:e1?P
kk:guarantee you {D} 	D?ZIDN
kk:guarantee {D} 	5=Y?3O
kk:if already {D} 	bZ;I;=
kk:if before {D} 	N@7?O^
kk:if by {D} 	J:"=^V
kk:if debit {D} 	@jEJF6
kk:if lateby {D} 	7EdF@E
kk:if not {D} 	KFP68a
kk:if pay {D} 	O<BIG]
kk:if renew {D} 	:WA>>]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	CBGI8l
kk:if you {D} 	7aD35h
kk:if {D} 	K"+SX_
kk:instalment before {D} 	aJ9H9O
kk:instalment by {D} 	X@]AO9
kk:instalment ends {D} 	nVCJC1
kk:instalment money {D} 	i+BLLC
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	FWAH=W
kk:instalment owed {D} money	kGJNF:
kk:instalment paid {D} 	7HKNNj
kk:instalment pay {D} 	:aKOMV
kk:instalment received {D} 	?MMNMb
kk:instalment you {D} 	9:TKE[
kk:instalment {D} 	Eg"?6[
kk:instalment {D} money	dEFGH?
kk:insurance by {D} 	UEcCE@
kk:insurance cancel {D} 	KLfFK:
kk:insurance dated {D} 	7EGKFe
kk:insurance ends {D} 	6BrAA:
kk:insurance from {D} paid by	KJbNM@
kk:insurance from {D} we you	FEaOND
kk:insurance leave {D} 	;DW==T
kk:insurance period {D} 	GIaDEC
kk:insurance renew {D} 	?;THJU
kk:insurance starts {D} 	EI2J>p
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	EKdJ=@
kk:insurance {D} 	J+]9"U
kk:itself by {D} 	aLFICG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	D?7aEd
kk:itself {D} 	X8DG@V
kk:lateby by {D} 	UAQ8>T
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	SBQEi1
kk:lateby day {D} 	O3dI9C
kk:lateby from {D} 	?LBG@k
kk:lateby money {D} 	KcHJL2
kk:lateby month {D} cancel	IMbFLF
kk:lateby pay {D} 	g13;8G
kk:lateby pay {D} money	-AJJLt
kk:lateby visit {D} 	2CZ>JT
kk:lateby we {D} 	CL@HAf
kk:lateby you {D} 	;A^@XA
kk:lateby {D} 	N"%;Sk
kk:lateby {D} you	JHEP>[
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<9A?g
kk:leave you {D} 	bWS:<2
kk:leave {D} 	"8,ZXc
kk:leave {D} money	?FKLCh
kk:money after {D} 	:eGNMS
kk:money before {D} 	[3M;/Q
kk:money before {D} you send	LLJL?[
kk:money by {D} 	_HMC-Q
kk:money by {D} money by	gKNOM:
kk:money by {D} please	hMNOA:
kk:money by {D} you	m=[JI,
kk:money by {D} you insurance	jLI@L9
kk:money can {D} 	[CS@Z<
kk:money dated {D} 	aKLOMA
kk:money debit {D} 	;aQDGO
kk:money ends {D} 	nGTHE+
kk:money ends {D} not paid	BMDNNa
kk:money from {D} 	XD8LKT
kk:money if {D} 	2IAHHm
kk:money lateby {D} 	[B<74S
kk:money month {D} 	1aDJMV
kk:money not {D} 	UE<>@X
kk:money owed {D} 	r1AK>?
kk:money paid {D} 	";VKLx
kk:money received {D} 	1@?KIw
kk:money starts {D} 	b:JONB
kk:money we {D} 	aM@LE@
kk:money you {D} 	bC5C.T
kk:money {D} 	SKUB9N
kk:money {D} money	6%CIKs
kk:month before {D} 	=InG74
kk:month by {D} 	/7aR:S
kk:month debit {D} 	[_>EJ5
kk:month ends {D} 	U9Q@BQ
kk:month lateby {D} 	^7V?[2
kk:month leave {D} 	GFaLKD
kk:month money {D} 	06IMNr
kk:month new {D} 	RI5H;^
kk:month starts {D} 	[YFH?I
kk:month {D} 	Z)=8Ea
kk:month {D} money	>C7BLk
kk:must before {D} 	AD]5WI
kk:must by {D} 	E9_aQ:
kk:must ends {D} 	;K6DIk
kk:must lateby {D} 	WE?P^/
kk:must not {D} 	DKZ6ZL
kk:must pay {D} 	GFIId9
kk:must we {D} 	a;6Z-L
kk:must {D} 	o99=56
kk:new amount {D} 	2XCKHb
kk:new before {D} 	H@V=MR
kk:new bill {D} 	1R9G=b
kk:new by {D} 	N:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:7E4S
kk:new debit {D} 	.w3D57
kk:new deliver {D} 	<J9K8r
kk:new ends {D} 	>IL:1^
kk:new from {D} 	H?:I=u
kk:new instalment {D} 	m96HAI
kk:new lateby {D} 	Q7^1SC
kk:new money {D} 	@iFLL6
kk:new owed {D} 	8FR?h?
kk:new pay {D} 	A?=BEi
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9V8:a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGCLCm
kk:new visit {D} 	.44DSa
kk:new you {D} 	D==BRa
kk:new {D} 	26#9[m
kk:new {D} money	q6:I:3
kk:not after {D} 	R@W=8K
kk:not before {D} 	:?X.Ib
kk:not by {D} 	C;7aVS
kk:not cancel {D} 	@EQa@G
kk:not closed {D} 	?IdM>E
kk:not ends {D} 	V>SDAM
kk:not owed {D} 	aE;J?M
kk:not paid {D} 	LG,ECa
kk:not pay {D} 	a:AG>G
kk:not renew {D} 	8EW]CC
kk:not visit {D} 	<L@KT]
kk:not you {D} 	%:O9Ta
kk:not {D} 	J4+@'~
kk:notice dated {D} 	CKCBGl
kk:notice {D} 	T?<3:a
kk:offer by {D} 	;F6@4n
kk:offer ends {D} 	<?-GAv
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	y7?EA0
kk:owed amount {D} money	<lHKK%
kk:owed before {D} 	<CbF2Y
kk:owed by {D} 	STI<ON
kk:owed by {D} money	S<CJAT
kk:owed dated {D} 	dO6EEE
kk:owed dated {D} paid money	xNPOL(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V6HNJc
kk:owed money {D} amount money	3GNOOm
kk:owed not {D} 	HH]@7X
kk:owed paid {D} 	:NKONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@@H
kk:owed you {D} 	7]GIUV
kk:owed {D} 	SOC4f:
kk:owed {D} money	;"3C)q
kk:owed {D} money month	V:KONW
kk:paid before {D} 	eJ>CA@
kk:paid by {D} 	aE[C4D
kk:paid debit {D} 	;NCJHZ
kk:paid money {D} 	2BANMs
kk:paid not {D} 	aMHIW8
kk:paid owed {D} 	4BHLCn
kk:paid pay {D} 	8?MONk
kk:paid subscri {D} money	,I=JLw
kk:paid you {D} 	;Z6KG[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'@JMM{
kk:pay already {D} 	oLGOM1
kk:pay amount {D} 	K@FJFZ
kk:pay before {D} 	n>09>E
kk:pay before {D} money	wMNLK)
kk:pay before {D} you	KHDJ>a
kk:pay by {D} 	kJ:?3M
kk:pay by {D} discount	sKMNM,
kk:pay by {D} you	DI=G@a
kk:pay dated {D} 	KN<GEX
kk:pay dated {D} pay	,KNNMs
kk:pay day {D} 	e;AHEB
kk:pay debit {D} 	BkHMM2
kk:pay ends {D} 	e8TIE<
kk:pay from {D} 	S<=MHU
kk:pay lateby {D} 	g?8.PA
kk:pay money {D} 	V]=CDC
kk:pay money {D} money	d@NOO?
kk:pay not {D} 	cCZ61;
kk:pay owed {D} 	aH3E/N
kk:pay owed {D} money	x=NLL+
kk:pay period {D} 	AL?LMl
kk:pay received {D} money	3EONOp
kk:pay we {D} 	Y9GHDO
kk:pay within {D} 	;IJNJf
kk:pay you {D} 	FU=E7^
kk:pay you {D} money	@<JLKh
kk:pay {D} 	YN/9'Y
kk:pay {D} money	O"EFFa
kk:period already {D} 	gI1LGA
kk:period bill {D} 	FJGNKd
kk:period by {D} 	VGOL6Q
kk:period ends {D} 	YD_HD;
kk:period from {D} 	BJaLKF
kk:period money {D} 	V>GNNP
kk:period owed {D} money	jINNJ6
kk:period pay {D} already	,JOOMt
kk:period starts {D} 	@C>B@q
kk:period you {D} 	GI@MLi
kk:period {D} 	EN'C<~
kk:period {D} already	:KMNLj
kk:period {D} by	KMJNIc
kk:period {D} money	K;FIK[
kk:permit by {D} 	'CfBd1
kk:permit ends {D} 	@EbG7G
kk:permit valid {D} 	EJdKF?
kk:permit you {D} 	3EdC7J
kk:permit {D} 	,.e5>K
kk:please before {D} 	]DX:U"
kk:please by {D} 	Q>CRa3
kk:please by {D} from	3NGYXI
kk:please lateby {D} 	hLKEC=
kk:please pay {D} 	fMLML<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DHX
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	L<@3Bf
kk:premium from {D} 	KHGIDd
kk:premium money {D} 	E.BJLd
kk:premium owed {D} 	O9CL8]
kk:premium paid {D} 	<H;LJm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	CJENLc
kk:premium tell {D} 	AMNONb
kk:premium {D} 	:<D<Io
kk:premium {D} money	u0GGH/
kk:price by {D} 	53P1[Z
kk:price from {D} 	FBALDm
kk:price money {D} 	/3AMIt
kk:price {D} 	J3LC,b
kk:received after {D} 	CG?KJa
kk:received before {D} 	KD7a3X
kk:received by {D} 	jCKYR+
kk:received by {D} money	CLIGCc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?8V
kk:received {D} 	H:6A1q
kk:received {D} money	/:MKKv
kk:refund amount {D} 	9KKLDh
kk:refund by {D} 	SH8@MV
kk:refund money {D} 	N=:MMY
kk:refund you {D} 	T99JF^
kk:refund {D} 	1C:G=z
kk:refund {D} money	4GJMHp
kk:renew by {D} 	F7OXBR
kk:renew dated {D} 	4aa1?>
kk:renew itself {D} 	E226@v
kk:renew itself {D} money	G8Z=JZ
kk:renew you {D} 	C<a@YD
kk:renew {D} 	:ZS/6W
kk:rent by {D} 	F<S0XP
kk:rent ends {D} 	6BJF?_
kk:rent money {D} 	FZ?NKT
kk:rent owed {D} 	]X=KY,
kk:rent {D} 	"T_9%Q
kk:rent {D} money	N@2LG]
kk:send by {D} 	[>"7cF
kk:send pay {D} 	JFKI:_
kk:send you {D} 	BB@K7n
kk:send {D} 	)+'>Xa
kk:send {D} money	9jIKF:
kk:starts by {D} 	MGhE1D
kk:starts dated {D} 	;G6LFs
kk:starts ends {D} 	7ElGB9
kk:starts from {D} 	9JaMDO
kk:starts {D} 	(;.A[l
kk:starts {D} ends	HHCH7g
kk:starts {D} week	JIHLFa
kk:subscri before {D} 	7H0@Xe
kk:subscri by {D} 	Q9XJQH
kk:subscri ends {D} 	2Be?BG
kk:subscri from {D} 	JKANLd
kk:subscri renew {D} 	I8@@?h
kk:subscri you {D} 	ZE@DCV
kk:subscri {D} 	"&?B"}
kk:subscri {D} money	8H4JLt
kk:tell already {D} 	?A@68o
kk:tell before {D} 	I=GCS^
kk:tell by {D} 	%8E^aG
kk:tell by {D} if you	=N17t;
kk:tell by {D} money	bLKJCM
kk:tell by {D} we not	IO=g;L
kk:tell dated {D} 	>??IAp
kk:tell lateby {D} 	3GVZO@
kk:tell not {D} 	5G-dQT
kk:tell pay {D} money	rHOMO.
kk:tell we {D} 	V>8@ZQ
kk:tell you {D} 	TK@F9b
kk:tell {D} 	U7J&"l
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKFK@^
kk:trial by {D} 	?FXT2S
kk:trial ends {D} 	DFaKBG
kk:trial owed {D} 	AEZIZ2
kk:trial premium {D} 	EFgLJ:
kk:trial {D} 	<BBEO^
kk:trial {D} money	EHIMKa
kk:valid by {D} 	=Ce=9M
kk:valid by {D} if renew	NOiHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NL8MNl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	_<^G==
kk:valid {D} 	07g:)J
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ(KGy
kk:visit before {D} 	6L_?5Z
kk:visit by {D} 	RCSA_@
kk:visit from {D} 	KNBNCh
kk:visit money {D} 	XGJN@P
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	@>5ES[
kk:visit {D} 	2:7?Nk
kk:visit {D} money	9HMMGi
kk:visit {D} you	?E>EEb
kk:want by {D} 	bC39^5
kk:want {D} 	W?3:/a
kk:we after {D} 	eG9J:F
kk:we amount {D} you	[SMOL:
kk:we before {D} 	aA9Pc6
kk:we bill {D} 	=DJMJk
kk:we by {D} 	a<>XNF
kk:we by {D} bill money	;NLGEg
kk:we by {D} please	cNOMFA
kk:we by {D} we can	aNLMP?
kk:we by {D} we not	XOB^3Z
kk:we by {D} you	:K6Bda
kk:we closed {D} 	?LFMBm
kk:we contract {D} 	@KNGHZ
kk:we ends {D} 	+EHE@g
kk:we from {D} 	1h5F=R
kk:we lateby {D} 	]TRM"H
kk:we leave {D} 	;G8GFl
kk:we money {D} 	6UbKET
kk:we must {D} 	HK^K;L
kk:we new {D} 	i9<J=I
kk:we not {D} 	J<SK7a
kk:we owed {D} premium we	DHLKLa
kk:we pay {D} 	CBCL@d
kk:we received {D} 	<GHMHm
kk:we tell {D} 	HC6e<O
kk:we visit {D} 	CLIK3k
kk:we year {D} 	?JAN=m
kk:we you {D} 	MaM9UD
kk:we you {D} money	2^HKF_
kk:we you {D} you	7VCGRR
kk:we {D} 	_C"B-k
kk:we {D} before	BGBIbD
kk:we {D} by	[GEA4^
kk:we {D} closed	CFJL=c
kk:we {D} from	CEAJ6n
kk:we {D} lateby	L_NMK?
kk:we {D} not	KF1G>f
kk:we {D} you	aG2?]>
kk:we {D} you not	>KFJBj
kk:week by {D} 	PH=ATZ
kk:week from {D} 	HKEMFg
kk:week starts {D} 	<GRIVN
kk:week {D} money	CMFOKd
kk:within you {D} 	cB;G>Q
kk:year before {D} 	C=0SaN
kk:year by {D} 	W6X,TD
kk:year debit {D} money	@COOMd
kk:year ends {D} 	/CbF>Q
kk:year from {D} 	4IGKEh
kk:year owed {D} 	bE@KX5
kk:year you {D} 	L:YKIR
kk:year {D} 	M*73Rj
kk:year {D} money	0BaKGP
kk:year {D} year	EJ8G?i
kk:you after {D} 	WC^E:O
kk:you already {D} 	8DIEdG
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9CLL/h
kk:you before {D} 	G*PIOV
kk:you before {D} pay	XKED:V
kk:you before {D} we	=MGKf?
kk:you bill {D} 	<DEKGt
kk:you by {D} 	A9_HKW
kk:you by {D} after	3Kb>SN
kk:you by {D} apply	@Ih@G8
kk:you by {D} lateby	BO?@4i
kk:you by {D} money	XJS;W>
kk:you by {D} not	(I1JMo
kk:you by {D} pay	kK773M
kk:you by {D} pay amount	cNKJ>B
kk:you by {D} please	SM=Ia6
kk:you by {D} send	8K;>a[
kk:you by {D} we	^JaBU1
kk:you by {D} we not	=NSaa6
kk:you by {D} we you	,F8OZ_
kk:you by {D} you	PGSN@U
kk:you can {D} 	7@>IJm
kk:you contract {D} 	/@hT;C
kk:you cut {D} 	9FEMDb
kk:you dated {D} 	IN4Z;Z
kk:you day {D} 	@MSDOX
kk:you debit {D} 	^UK:7F
kk:you deliver {D} 	GCcI6U
kk:you ends {D} 	HHj?D=
kk:you form {D} 	VVKE:R
kk:you from {D} 	[R:F6[
kk:you from {D} money	<aMMNH
kk:you from {D} you	JK=NHh
kk:you goeson {D} 	A5aA4V
kk:you if {D} 	1:^EMT
kk:you instalment {D} 	DTlEE8
kk:you instalment {D} money	aVFLK1
kk:you insurance {D} 	@SUB?T
kk:you lateby {D} 	K58OGf
kk:you leave {D} 	aAUF>E
kk:you money {D} 	gPIF8=
kk:you money {D} money	W/JLMO
kk:you must {D} 	<I>Eh?
kk:you new {D} 	VQ0AWJ
kk:you not {D} 	I;U8US
kk:you owed {D} 	N<JJ+b
kk:you paid {D} 	BI@MIg
kk:you pay {D} 	PT;B7V
kk:you pay {D} money	]9KMKK
kk:you period {D} 	TGiDE9
kk:you permit {D} 	X_jG9+
kk:you please {D} 	NJFJ>Y
kk:you received {D} 	VZWG^2
kk:you refund {D} 	=JDF;l
kk:you renew {D} 	=A2[P]
kk:you rent {D} 	Y5QH;P
kk:you send {D} 	89DGQe
kk:you starts {D} 	>R0E[P
kk:you subscri {D} 	S8g;7@
kk:you tell {D} 	2a%R<]
kk:you visit {D} 	LE-GVU
kk:you we {D} 	U1O85[
kk:you week {D} 	YDXJ=G
kk:you year {D} 	+:MA?f
kk:you {D} 	5LC;Pk
kk:you {D} already	EI>H8l
kk:you {D} by	KK=OUZ
kk:you {D} from	EF8Gt0
kk:you {D} if you	<GQI9a
kk:you {D} money	7"2Abi
kk:you {D} not	EJcF>?
kk:you {D} not you	<GXD<V
kk:you {D} please	;G@J_N
kk:you {D} we	6=;C][
kk:you {D} you	G8:@@r
km:	JEN@Lv
km:after	94aWWD
km:after money	QF>JbF
km:after not	VMec:.
km:after we	=W=9^U
km:after year	EM<W?f
km:after you	LBYR=L
km:already	7CAGGu
km:already not	=DPSTT
km:already paid	.LaIFg
km:already you	S_WH;A
km:amount	e::?FU
km:amount money	PMUF?N
km:amount pay	hNLGH8
km:amount you	@?HL[X
km:apply	+?]FMX
km:before	M"'Aac
km:before money	8D=B]^
km:before you	^9YZP4
km:bill	PE;5Jb
km:bill money	:DLHEj
km:bill you	WM@Ig5
km:born	FIFLEd
km:by	AD5BQr
km:by closed	HLLMBa
km:by pay	7JJMCl
km:by we	LI=J<d
km:by you	2FUX>Y
km:can	<9NGOa
km:can not	RKbC>A
km:can we	6J7UbF
km:can you	9CH;Sb
km:cancel	52P_0g
km:cancel not	BD][;C
km:cancel you	PE4J:d
km:cancel you insurance	aLF@IJ
km:closed	Q0"9Gn
km:closed we	OD7CWP
km:confirm	YFBM>S
km:contract	F?OQ4_
km:cut	Q9P9;_
km:dated	V<^K,N
km:day	GMI<N]
km:day you	HDdIX:
km:debit	5y6D2Q
km:debit money	2e,WBH
km:debit pay	G;IFGa
km:debit you	VaW=<<
km:deliver	R@)=,o
km:discount	N=W?-Y
km:dunning	J:N9VT
km:dunning you	TJ@KRP
km:ends	'<M?Gt
km:ends dated	FM2MIo
km:ends not	DK5ZZM
km:ends you	;;p7.E
km:form	E;=7_W
km:free	&=7J+~
km:from	H9RGTU
km:from already	T[ML@L
km:from by	KNDOEe
km:from money	XF<KGZ
km:from we	BHdLZ8
km:goeson	85NPUa
km:goeson month	AJ@DIf
km:goeson year	JLiYE.
km:goeson you	;;XM[F
km:guarantee	AG5B:l
km:if not	S@Ob@D
km:if not you	<KWYPE
km:if renew	6AZF<T
km:if renew itself	LJjIK7
km:if renew year	GFA;Hf
km:if tell	>KIGZO
km:if we	/EeS6I
km:if you not	dTQ_L'
km:if you owed	ZLBJ5O
km:if you want	VJYDX/
km:instalment	YNAB7Q
km:insurance	DK[K,U
km:insurance pay	9DIMMj
km:insurance premium	=M[NJX
km:insurance you	?IVLCT
km:itself	N_G1SM
km:itself renew	FIcFIC
km:lateby	^>Ca>F
km:lateby day	T8PeN;
km:lateby trial	DBeH@=
km:lateby you	MISe>4
km:leave	>1Bb4f
km:money	aKAB;]
km:money amount pay	DKNNNa
km:money before	MI@NGZ
km:money by	dFLLKB
km:money closed	oFEIF3
km:money debit	^92AGR
km:money from	4aGLAV
km:money month	J'YCDZ
km:money not	FE?B[Y
km:money paid	"BHKK~
km:money pay	dAFL<C
km:money pay by	@OOPKd
km:money received	1FKNMo
km:money we	IDAMDa
km:money week	7>5JWb
km:money year	T<dW48
km:money you	a]CC:F
km:money you debit	Ya6D@G
km:money you pay	@MMOIb
km:month	gVI.IL
km:month after	bP]K@5
km:month premium	DJHNNd
km:must	/:c0[P
km:must pay	aM]IG<
km:new	BKI5@j
km:not	N/HUAe
km:not apply	TC@E>Z
km:not before	1KfZ8C
km:not bill	:KJTYN
km:not by	aN?MKI
km:not cancel	PCaQV5
km:not cut	TMIEa>
km:not day	bNUI@:
km:not debit	4ASW3^
km:not dunning	RH6@Ba
km:not ends	ZMXJY;
km:not goeson	:Bi@=Q
km:not itself	>LaLJU
km:not money	TG4]<Q
km:not must	[94AeJ
km:not new	RH]F=E
km:not paid	~=3DB(
km:not pay	B=,4Co
km:not premium	lMLGM=
km:not received	5I4FLm
km:not renew	9Fc9d6
km:not tell	>aGd7K
km:not valid	FMeJH>
km:not visit	ALaH7K
km:not want	FHN@A]
km:not we	_W2XER
km:not year	^N@GSO
km:not you	I*5a]P
km:notice	OFh;A?
km:notice month	JKc=GD
km:owed	h1<;@X
km:owed we	ELBMGi
km:paid	16T@8z
km:paid before	UL9JDZ
km:paid by	JIaNKG
km:paid by owed	KJbNM@
km:paid money	fJKMBA
km:paid you	BK?J_N
km:pay	h9,91b
km:pay amount	aNKI>G
km:pay debit	aAAIKJ
km:pay from	7M?OKn
km:pay from money	ENEPPb
km:pay money	[D;@5Q
km:pay not	;LDC[^
km:pay received	FELNMb
km:pay within	ANINJb
km:pay you	UD%RRY
km:period	c<EB3R
km:permit	)MIRBf
km:please	gBB:^=
km:please leave	GJEBhD
km:please we	PJ?GAb
km:please you	IFaIU?
km:premium	FAR>.b
km:premium money	(;WJKo
km:premium we	DGLKKa
km:premium we debit	DGLKKa
km:price	;9"8D{
km:price money	5GALAr
km:price you	RK;GHc
km:received	"/YJ,~
km:received thanks	=MNOOc
km:received you	=LaLEM
km:refund	KCL9G[
km:renew	6Im[2@
km:renew by	KNcNO>
km:renew itself year	LOfGO<
km:renew year	CFePCC
km:renew you	8]aTF@
km:rent	0-PM0w
km:rent money	E:c?<Z
km:send	1N>Baa
km:send you	=^4;Q^
km:starts	C?Y>0a
km:subscri	P3]Q*O
km:tell	-?2aRk
km:tell we	LEEbII
km:tell you	U?UJPG
km:thanks	KFB>/j
km:thanks you	7RMEBd
km:thanks you money	BMOPPa
km:unless	R=P_R7
km:unless can	JOGAcK
km:unless goeson	XJ;c9<
km:unless if	GKi?C6
km:unless if you	JKb?L>
km:unless renew	PNK_G<
km:unless you	9HTVH^
km:valid	-:V8/g
km:valid by	GGALIf
km:visit	2=<<Et
km:visit money	GMKNIb
km:want	S@DLAa
km:we	OS;;Ob
km:we before	NAV90a
km:we by	1LYL?d
km:we can	HG?9bT
km:we can you	>N]MCZ
km:we cancel	UKB>b8
km:we cancel you	WLDC[<
km:we closed	YL?I:W
km:we debit	Y].ABG
km:we debit money	WX;HHL
km:we discount	aOGHDA
km:we dunning	c??DWB
km:we form	2LYEOa
km:we if	FLQKAa
km:we lateby	Ma=F<S
km:we leave	aIAaI9
km:we money	Vl&U";
km:we money you	^D7@FQ
km:we must	YGM<:V
km:we must you	7LHFDj
km:we new	UaI>=T
km:we not	H;VaLJ
km:we not you	VH_[M3
km:we offer	SNZJZ:
km:we owed	W@?IAY
km:we pay	[E8?WL
km:we received	JFMH<_
km:we renew	G?7MFn
km:we send	TER:QM
km:we tell	:DH<Fi
km:we tell you	HHC@5k
km:we year	FDa=6O
km:we you	>OQJVR
km:we you pay	FEaOND
km:week	>:?N#w
km:within	M7<OQ]
km:year	B09>_g
km:year money	8AZc:I
km:year premium	:I?^@]
km:year renew	HEA@<f
km:you	BGKGJg
km:you after	LGAIDd
km:you already	3EDCCk
km:you apply	3FG?dR
km:you bill	aWdBN2
km:you by	9FP[e@
km:you can	NDSaS;
km:you can not	GMUJ>X
km:you cancel	[D]=7O
km:you contract	L>U_KA
km:you cut	dH>J_5
km:you debit	WgX.Q2
km:you deliver	CLYK@X
km:you discount	^MaLH@
km:you ends	@[EY[A
km:you form	XIaCV5
km:you free	<FQ[;R
km:you from	^IRB7I
km:you goeson	9YTKBY
km:you if	7DV?aO
km:you insurance	ZDB[1T
km:you insurance cancel	mKE=I7
km:you insurance renew	<MAj:@
km:you lateby	SG?G9a
km:you leave	JGjOP4
km:you money	DQYP@S
km:you month	,D>UDk
km:you must	RFaD?I
km:you new	<WH;Qb
km:you not	0IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IBw
km:you not pay	XIJdC=
km:you not you	8@O9?i
km:you owed	6^;LF]
km:you owed money	9KLOMh
km:you paid	QGM@SO
km:you pay	XODC%X
km:you pay money	SJ=ZDN
km:you permit	bIFKHD
km:you price	A=a;<Y
km:you received	EATB=d
km:you refund	FGGGGa
km:you renew	KMM?aO
km:you rent	M>0aVP
km:you send	UVFI2S
km:you subscri	V5APcL
km:you tell	>HaO<^
km:you want	MD5JWb
km:you want renew	NOF<cJ
km:you we	C4>WNd
km:you within	VE@KI]
km:you year	&ZSV/Z
kn:	H@C;G~
kn:after	V8^<DK
kn:after you	Z=?D;Z
kn:already	I;OFI_
kn:already by	7@;Z[T
kn:already from	ML>MLf
kn:already paid	>KBNMi
kn:amount	MY<C<c
kn:amount already	=LEMDk
kn:amount before	ZKZ;1F
kn:amount by	l;58)J
kn:amount debit	9cMNNO
kn:amount debit you	5aMNKH
kn:amount from	=b]MK;
kn:amount lateby	T>A=;[
kn:amount money	U.:IH[
kn:amount money by	mKLOM3
kn:amount money owed	aIMNMG
kn:amount not by	iIGDG7
kn:amount owed	[a6E0?
kn:amount owed by	R8CJ?V
kn:amount paid by	kMALD4
kn:amount pay	>AcJLT
kn:amount pay before	dONNK=
kn:amount pay by	rHGNM2
kn:amount pay money	kKPPP5
kn:amount we by	pEMKC2
kn:amount you	GaEHFE
kn:apply	@9=B"~
kn:apply before	SI<BWL
kn:apply from	HF;LFl
kn:before	N4OOcF
kn:before by	aIQ>7M
kn:before debit	>^ELHL
kn:before ends	aGA;DZ
kn:before lateby	KH;MVQ
kn:before money before	fGLMH>
kn:before not	?O^GFU
kn:before we	[[1YU1
kn:before year	CHbB<L
kn:before you	cK=BJG
kn:bill	4Q9GB}
kn:bill by	WB4T[G
kn:bill dated	@EOIFf
kn:bill ends	Z3-G=X
kn:bill from	JIDOMg
kn:bill money	Z0ELLP
kn:bill money ends	TO:LLP
kn:bill money owed	8GLNKk
kn:bill owed	I<@G4a
kn:bill pay	TeDEE@
kn:bill period	5DKFaV
kn:bill we	O]HM>I
kn:bill you	MT>JLX
kn:born	EF>JB~
kn:born dated	JMENLa
kn:by	W<UPZG
kn:by after	HK1FaT
kn:by already	P5SRML
kn:by amount	c/LGGE
kn:by before	SK@Eg.
kn:by dated	oL_MH,
kn:by day	>L=Ja]
kn:by debit	2AEMLp
kn:by ends	TJJE<X
kn:by from	8HaK:P
kn:by itself	Ic;BHJ
kn:by money by	eKHNJ?
kn:by owed	7hJK<B
kn:by we	M>]G>T
kn:by we by	>LTC7]
kn:by you	aI2E.Q
kn:can	32;JLq
kn:can after	9GYJ=V
kn:can before	SK?WSH
kn:can by	H=MRf=
kn:can cancel by	9LDXS@
kn:can from	HAH@"t
kn:can lateby month	JMdCLA
kn:can pay	nK<GH3
kn:can pay by	aKBHBJ
kn:can trial from	KM<MEd
kn:can we	MH@D4h
kn:can we by	xKGD6(
kn:can you	WCEa2M
kn:can you by	cG[IH2
kn:cancel	""[q"V
kn:cancel before	0BBh-M
kn:cancel by	"@"}a-
kn:cancel can	JLCaCB
kn:cancel can by	:DJlB4
kn:cancel contract	AI^@CN
kn:cancel free by	?I6Gn0
kn:cancel from	MKaJMB
kn:cancel lateby	QF4h85
kn:cancel month before	JLe;DE
kn:cancel not before	<M7QTU
kn:cancel not by	EK2Qb5
kn:cancel tell by	KLAk9;
kn:cancel we	8CiKB;
kn:cancel you	B=J7>h
kn:cancel you by	PL0dQ:
kn:closed	">HBB~
kn:closed after	ZKbMI8
kn:closed already	aJ9JFP
kn:closed amount	4HJMLt
kn:closed by	ZBI5TQ
kn:closed by already	,K3=3{
kn:closed day	NC7EPX
kn:closed from	BI;J?p
kn:closed from already	HK3J6t
kn:closed you	[FIK=T
kn:confirm	RB4CPY
kn:confirm you	@A<Hk9
kn:contract	,A_B7a
kn:contract by	)EHVZT
kn:contract cancel	?Ia?IM
kn:contract dated	DKIGIc
kn:contract ends	AAZ<AR
kn:contract form	UE2E9f
kn:contract goeson by	EHR9DW
kn:contract rent ends	JLgNL9
kn:contract starts	KH&EG{
kn:contract year ends	KMtLL+
kn:cut	A2J>3o
kn:cut by	DFQ=7]
kn:cut you	Z;9E@U
kn:dated	OEBELf
kn:dated amount	>XEE>b
kn:dated amount owed	?JONKd
kn:dated bill	08ILI}
kn:dated born	IJEMKl
kn:dated by	]LYE:C
kn:dated cut	9DaMLS
kn:dated debit	WQ<G@J
kn:dated ends	TOkB;/
kn:dated ends amount	DJJNKc
kn:dated insurance	JLBLKb
kn:dated lateby	c8XL2:
kn:dated lateby pay	_==DCI
kn:dated new	?=bK@E
kn:dated not	eMEMC@
kn:dated notice	XI>ECR
kn:dated owed	l;4DR1
kn:dated owed dated	XIGK?M
kn:dated pay	KQ?G@W
kn:dated premium	VEDJ:T
kn:dated received	@HLMHg
kn:dated refund	aE?Gf9
kn:dated send	EIFNEf
kn:dated starts	JLCNKd
kn:dated tell	BJ>IHh
kn:dated trial	KNGNIa
kn:dated you	ETRZ1O
kn:day	P2Q?RU
kn:day before	WaRT3D
kn:day by	[CWPM=
kn:day cancel	?G7l8:
kn:day ends	.ASAAZ
kn:day from	?H<G8q
kn:day lateby	cMZEF8
kn:day pay	e=A=AC
kn:day we	7HU@2b
kn:day you	:=<^YR
kn:debit	E~/79B
kn:debit before	PV1>KW
kn:debit bill	6XHHAY
kn:debit by	K&KOWT
kn:debit dated	T_YJE:
kn:debit ends	KHoF>7
kn:debit from	229IFw
kn:debit insurance	F@AMJf
kn:debit leave	8;hH@B
kn:debit money	?i2@DB
kn:debit new	@nFJC1
kn:debit not	L6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	>c@KKF
kn:debit pay by	oGILI6
kn:debit period	EI<KMe
kn:debit valid by	DFbFCD
kn:debit year	_X>KGC
kn:debit you	Ua&>VA
kn:deliver	-.><C{
kn:deliver by	7AH;Ob
kn:deliver owed	;FKN>j
kn:deliver you	AJ=a_A
kn:discount	0N8BKl
kn:discount by	F>=DAa
kn:discount from	ILLOMa
kn:dunning	IB9>>l
kn:dunning by	WC]9LB
kn:dunning tell	:L[MIO
kn:ends	P>r:5K
kn:ends amount	r0@JH7
kn:ends by	0;SMWY
kn:ends contract	98Z]D<
kn:ends dated	->p@<;
kn:ends day	OFaa?9
kn:ends from	5EaKFO
kn:ends instalment	^_5GG8
kn:ends insurance	LMlNN4
kn:ends period	bBLAF8
kn:ends valid	@HKIHY
kn:ends year	6SX>CL
kn:ends you	aHW2.E
kn:ends you contract	=G]IKJ
kn:form	R:52Ig
kn:form before	,FW3aM
kn:form by	8?+WkF
kn:form dated	EJ?LEe
kn:form ends	aHFJFQ
kn:form money by	oJCI0;
kn:form must by	;M=^[9
kn:form send by	:MFIUU
kn:form you	6GcEU@
kn:free	%0Y<aC
kn:free by	H>DWYJ
kn:free by already	5IK9e>
kn:free cancel by	@F9.dK
kn:free ends	HMBKJa
kn:free you by	aIL@2M
kn:from	4I>D6~
kn:from already	(=VF_J
kn:from by	<@SYLP
kn:from ends	:J_IIK
kn:from money	8VIN@d
kn:from we	e>B?:K
kn:from you	bi<@,=
kn:from you by	_@[XT+
kn:from you debit	f>6JIK
kn:from you not	LM8UUN
kn:goeson	,ORDHW
kn:goeson by	T<Y%;W
kn:goeson closed	ENHNKc
kn:goeson ends	@BOFCW
kn:goeson from	C=jJF9
kn:guarantee	)Mg5-D
kn:guarantee by	,:l0>G
kn:guarantee by already	<JN@7a
kn:guarantee you	@@ZCAQ
kn:if	U=M=GX
kn:if already	]W3B6U
kn:if before	N=4=Ma
kn:if by	[9"SVM
kn:if debit	4eCHDF
kn:if debit you	NaIKJ0
kn:if lateby	>?d<>H
kn:if not	NA[C(]
kn:if not by	=COaVK
kn:if not paid	oCCBG1
kn:if paid before	kMKJG4
kn:if pay	O<BIF]
kn:if pay by	mIIKF9
kn:if renew	6MH1=e
kn:if tell by	=H63Vb
kn:if we	RAEH7]
kn:if we by	oAKQB8
kn:if you	4^@3<f
kn:if you before	5JP:1l
kn:if you by	&B"aaa
kn:if you dated	eZGIB5
kn:instalment	^a6>8I
kn:instalment before	_J8H9P
kn:instalment by	W@ZAO?
kn:instalment ends	aT@IAE
kn:instalment from	=@GLLe
kn:instalment money	^*BKLP
kn:instalment money by	uLNOL+
kn:instalment money month	DIKMNa
kn:instalment money owed	b=INMD
kn:instalment owed	EO@H8]
kn:instalment premium tell	AMNONb
kn:instalment received	<KLNMf
kn:instalment you	38UJE^
kn:instalment you money	aKMOOA
kn:insurance	6P^;'a
kn:insurance by	JBo?L8
kn:insurance cancel	6I_UGD
kn:insurance dated	7E@HCl
kn:insurance ends	CBdB>I
kn:insurance ends by	FLqLH/
kn:insurance from	=>ZIEP
kn:insurance leave	5DV<=V
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	GIhEE<
kn:insurance period from	INcNM?
kn:insurance renew	16=BIn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G(F<y
kn:insurance year	eFOEF=
kn:insurance you	AJhH==
kn:insurance you ends	DLoNL4
kn:itself	Ia8#+^
kn:itself by	^KYE=?
kn:itself lateby	>LA=k7
kn:itself renew	D80]Af
kn:lateby	_0=WNQ
kn:lateby by	]>^E>A
kn:lateby cancel	=C0p=3
kn:lateby dated	SBQEi1
kn:lateby dated not	eMEMC@
kn:lateby dated pay	nJJNK4
kn:lateby day	M3bM5H
kn:lateby day cancel	?G7l8:
kn:lateby day pay	e=A=AC
kn:lateby day we	9JXA6a
kn:lateby day you	1A9_]F
kn:lateby debit	9K==>d
kn:lateby from	?LBG@k
kn:lateby money	KcHJL2
kn:lateby month	8D[T>X
kn:lateby pay	V15;:Y
kn:lateby pay by	]J:IGI
kn:lateby visit	2CZ>JT
kn:lateby we	=H?G@k
kn:lateby you	0;[:SP
kn:lateby you cancel	GJ?cK@
kn:leave	)%uH>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	DI6GEp
kn:leave starts	IJELEd
kn:leave we	E;5>;n
kn:leave you	gaL46*
kn:money	KXDC>_
kn:money after	BiENMC
kn:money already	WY4I@G
kn:money before	a2J:)Q
kn:money by	rCNB,B
kn:money by already	VG=GJQ
kn:money by lateby	>NMLNc
kn:money can	[CS@Z<
kn:money dated	W=LNKO
kn:money debit	8[PCFS
kn:money debit you	JaNNN>
kn:money ends	lAPHE6
kn:money ends you	IgCOM:
kn:money from	ML2GGa
kn:money from you	LN@KLV
kn:money if	;H?GEi
kn:money if by	eKONG@
kn:money lateby	]?;41R
kn:money leave you	/]FLNS
kn:money month	1aDJMV
kn:money month by	K99KKe
kn:money month lateby	^4@MMO
kn:money month starts	]]JNO9
kn:money must by	aHCX5E
kn:money not	QC<=?]
kn:money not by	oJB7C:
kn:money owed	X/AK=Z
kn:money owed by	cCBKAE
kn:money owed from	W>LOOU
kn:money paid	.;UKLl
kn:money paid by	@K@MMc
kn:money pay	SGDG<S
kn:money pay before	UHEFa@
kn:money pay by	C;EJCd
kn:money pay you	7INOOi
kn:money please by	vJFA1:
kn:money received	0??KIx
kn:money starts	m:FNN7
kn:money want by	bMNOGD
kn:money we	aU9HC@
kn:money we by	Y@O@NJ
kn:money you	h<1C/R
kn:money you before	bFGG:H
kn:money you by	,3G?(~
kn:money you debit	0e.AHV
kn:money you from	=[MNLR
kn:money you pay	?aHMNT
kn:money you tell	3]IKL[
kn:month	OHN=<Y
kn:month before	7IrF61
kn:month by	D5_P4O
kn:month debit	Zb=EJ4
kn:month ends	S9Z?@J
kn:month from	LJ:CAn
kn:month if lateby	LMcML=
kn:month lateby	V3X?ZE
kn:month leave	GFaLKD
kn:month money	0EBKMp
kn:month new	RI5H;^
kn:month pay	J>DJE^
kn:month starts	XWEB;P
kn:must	k+LF9I
kn:must before	DC]-SL
kn:must by	K:U^Y2
kn:must ends	6I4>Dp
kn:must lateby	a:9T^%
kn:must money by	pKEIE4
kn:must not	4aT1VX
kn:must paid by	VK@MEO
kn:must paid not	dOLLI@
kn:must pay	RCGHc.
kn:must received by	UMFD^7
kn:must tell by	:KOXMN
kn:must we	T6.Y)a
kn:must we by	TDZKW>
kn:must we lateby	]MB]=<
kn:must we not	^OBYF7
kn:must you by	DGSW+[
kn:must you lateby	AMDK0d
kn:new	?E"7_d
kn:new amount	2XCKHb
kn:new before	C>Z7JT
kn:new bill	0T7G=a
kn:new bill dated	ZBcIE7
kn:new by	A4a/PO
kn:new closed	HJ@N?g
kn:new day	[W2D4P
kn:new debit	Po/B5.
kn:new debit money	<kAJM8
kn:new deliver	<J9K8r
kn:new ends	JHI90[
kn:new from	F>9H3}
kn:new if by	SL:I>a
kn:new instalment	gL6GBB
kn:new lateby	Q7^1SC
kn:new money	@iFLL6
kn:new owed	5LP?fA
kn:new pay	[8;@AU
kn:new pay money	c0FMDI
kn:new price	Cb<LII
kn:new renew	;EJ.2k
kn:new rent	=[7K>]
kn:new starts	DG:KBt
kn:new visit	.42CUa
kn:new you	:;5aTP
kn:new you by	bM;GCE
kn:not	I6EF;s
kn:not after	P@Y<6J
kn:not before	Q=MSJM
kn:not by	_<BaE<
kn:not by already	XMRPS=
kn:not cancel	:DXc@=
kn:not cancel by	>JCiB9
kn:not closed	?IdM>E
kn:not dated	]I=GBL
kn:not debit	:CV@^G
kn:not ends	[>QDAJ
kn:not from	9ZX?6O
kn:not from you	JLCO>l
kn:not lateby	MG;g;C
kn:not owed	aD9J>T
kn:not paid	Y?I=>Q
kn:not paid by	rL-C@>
kn:not pay	n6:C;9
kn:not pay before	5H9AAq
kn:not pay by	RIX9<P
kn:not received by	XKHA:[
kn:not renew	8EW]CC
kn:not visit	<L@KT]
kn:not we	XXUDB@
kn:not we by	JJ6Se?
kn:not you	@2;/Uh
kn:not you by	IK+]ZD
kn:notice	S9B1O^
kn:notice by	;J7u13
kn:notice dated	BKCAFm
kn:offer	49>C:u
kn:offer by	0C37Uh
kn:offer ends	;>:E>l
kn:offer valid by	DI,BBp
kn:offer we by	>JFEZQ
kn:owed	TP<<^K
kn:owed after	NHBF@[
kn:owed amount	Y[;C@1
kn:owed amount by	cONNN?
kn:owed before	9BaC0]
kn:owed by	aPXDBA
kn:owed dated	dN5EFE
kn:owed dated amount	~FMMJ"
kn:owed ends	GcTE:F
kn:owed from	J2BMFo
kn:owed lateby	>>DKGg
kn:owed money by	oMMOL3
kn:owed money owed	L=CNEb
kn:owed not	HH]@7X
kn:owed paid	:NKONh
kn:owed refund	=ILMHe
kn:owed renew	?>a@@H
kn:owed we	=X_La;
kn:owed we by	]MH[H9
kn:owed you by	9HCM;l
kn:paid	2.QE?{
kn:paid after	ZJ:HFR
kn:paid before	kG<@=<
kn:paid by	hCT?-F
kn:paid by debit	5BEMMm
kn:paid debit	7NBJGa
kn:paid money	+B@NLy
kn:paid not	aMHIW8
kn:paid owed	4BHLCn
kn:paid pay	5>MNNn
kn:paid subscri	YH8GKU
kn:paid thanks	?NLONa
kn:paid you	5Y1JCa
kn:paid you by	;K[KB[
kn:paid you owed	@NNONb
kn:pay	eM.>2[
kn:pay already	^]CLD5
kn:pay amount	W;FHFP
kn:pay before	b>082X
kn:pay by	qF=@1N
kn:pay by already	_G0E>O
kn:pay by dated	kOOON5
kn:pay dated	CL=FDa
kn:pay day	e;AHDB
kn:pay debit	@nGLL/
kn:pay ends	b8SIE?
kn:pay from	J<<LDa
kn:pay instalment money	qJMOO0
kn:pay lateby	d?7?IF
kn:pay money	SX@EFL
kn:pay money before	R@E?FX
kn:pay money by	caFHK6
kn:pay money lateby	7JK@Il
kn:pay money owed	iIOPN;
kn:pay must by	tB@C:-
kn:pay must we	gFLFJ8
kn:pay not	aBY30D
kn:pay not by	_J@ACM
kn:pay owed	_J6F2J
kn:pay owed by	CbGJ>U
kn:pay owed dated	P0HLEW
kn:pay period	?K>LMn
kn:pay please by	pMB:5B
kn:pay received	D@KJJc
kn:pay starts	6_GO<U
kn:pay we	e5@G@D
kn:pay we by	pEB<(@
kn:pay within	;IJNJf
kn:pay you	LL;B5a
kn:pay you before	eG:?FI
kn:pay you by	^?/6"b
kn:pay you lateby	aLLKFH
kn:pay you money	g=JLL=
kn:pay you not	LM@HD^
kn:pay you please	gLKKB;
kn:period	DJIL>g
kn:period already	bG/KFG
kn:period bill	FJGNKd
kn:period by	X?QI5P
kn:period ends	SDaGCA
kn:period from	6I_KJK
kn:period if	D@bFED
kn:period insurance from	BBkLJ9
kn:period money	H8BMM^
kn:period owed	Q=IMHV
kn:period pay	:=GKKm
kn:period pay already	kLHON4
kn:period starts	;C;A@v
kn:period you	DI@MKk
kn:permit	1BaBGW
kn:permit by	.Ba?h;
kn:permit dated	HL<OJg
kn:permit ends	6BTE2Y
kn:permit ends dated	MNdMN=
kn:permit must before	@NbGZ3
kn:permit owed by	7HqG/6
kn:permit valid	EJfKF=
kn:permit valid by	FLmKB7
kn:permit you	1ChB3F
kn:permit you by	EN^J?I
kn:please	S9,;bH
kn:please before	XBPKZ.
kn:please by	S@ETd(
kn:please lateby	gJA@:I
kn:please money by	pKCMD2
kn:please not	AN]DT7
kn:please pay	oGMML5
kn:please pay before	vKHKA,
kn:please pay by	|ILKF.
kn:please pay you	eHMNB=
kn:please send by	PMDKe-
kn:please tell by	QI4<K]
kn:please we by	YKa;B%
kn:please you	W66>GV
kn:please you before	^M;Ia0
kn:please you by	aJ(7_9
kn:please you lateby	jCHC>:
kn:premium	^M:76U
kn:premium bill	=JIMIh
kn:premium by	W;80=a
kn:premium debit	@_AGFG
kn:premium ends	BF<NLh
kn:premium from	E>DHDm
kn:premium money	N"<FId
kn:premium money debit	8MBKM_
kn:premium money ends	k;9NN?
kn:premium money owed	tBFNM+
kn:premium money paid	/DGNOr
kn:premium money pay	C>NNNa
kn:premium money received	BKKOOc
kn:premium owed	L69H4b
kn:premium paid	9H;LKo
kn:premium paid by	kOFMF6
kn:premium pay by	{FGMH%
kn:premium period by	bLGNLA
kn:premium received	CJENLc
kn:premium tell	AMNONb
kn:premium you	_W=KB@
kn:price	=MK23g
kn:price by	04N1Y_
kn:price by already	HL7I@i
kn:price from	FBALDm
kn:price guarantee by	DHX>XI
kn:price money	.3ALIv
kn:price money by	8?eIIG
kn:price owed	a=DNBH
kn:price you	XD=KBS
kn:received	(AE=?~
kn:received after	RB<IFS
kn:received amount	IAJGHa
kn:received before	YC-a0H
kn:received by	f@@VK>
kn:received money	6EMONl
kn:received not	aHF?8V
kn:received thanks	4NNNKm
kn:received we	:J@C^T
kn:received you	>FPKYN
kn:received you by	lD?>2?
kn:received you money	4EJOMm
kn:received you pay	8DINKk
kn:received you tell	LJ>HEh
kn:refund	7;-BTp
kn:refund amount	9JKLDi
kn:refund by	QH3;ZP
kn:refund money	K:[LLP
kn:refund you	N97JFe
kn:renew	7RHE%l
kn:renew before	-EcVC?
kn:renew by	E4Nf@I
kn:renew by already	DNFK=b
kn:renew dated	4aa1?>
kn:renew from	JD(EDz
kn:renew from by	GM][G8
kn:renew itself	A'9,>z
kn:renew you	>9X7]G
kn:rent	:IX56]
kn:rent before	ZF[B6J
kn:rent by	C<a.UJ
kn:rent ends	3AME>^
kn:rent from	9FCMIn
kn:rent leave	BIbHBG
kn:rent money	EZ>MKT
kn:rent month starts	8HQLKW
kn:rent owed	_U6JR=
kn:rent starts	AH?GBk
kn:rent starts dated	FNBOLe
kn:rent year from	=N9NLo
kn:rent you	e9MHDC
kn:send	3N&1Wi
kn:send before	>?JI_L
kn:send by	T>4Dn:
kn:send form by	+I7WIa
kn:send money by	P@AG'[
kn:send owed	7<@L]Y
kn:send pay	HFJH8b
kn:send we before	LE:Tc1
kn:send we by	UL:Va(
kn:send you	=B>J2s
kn:send you by	<FF=n?
kn:starts	:?"@Y|
kn:starts by	KBgE1G
kn:starts dated	7FNKAd
kn:starts ends	5EpFA6
kn:starts from	8HaF>L
kn:starts you	CI7MAo
kn:subscri	(FUCBc
kn:subscri before	7H0@Xe
kn:subscri by	J5YQNH
kn:subscri cancel	GJaDKE
kn:subscri dated	?K7FJm
kn:subscri ends	I>f9@E
kn:subscri ends by	OOaJOC
kn:subscri from	JI<MKi
kn:subscri if renew	F;^<HN
kn:subscri not	=KS_?E
kn:subscri renew	?X67<a
kn:subscri year	<DaDAN
kn:subscri year ends	MMgMM<
kn:subscri you	YE?CBW
kn:tell	HOM9-j
kn:tell already	?A>J5k
kn:tell before	D=GSRT
kn:tell before we	?MC_U>
kn:tell by	&:CdaJ
kn:tell dated	>??HAq
kn:tell ends	]HZJG:
kn:tell from	DI[J@N
kn:tell lateby	+GSeJ;
kn:tell not	.GOfHM
kn:tell pay	rHOMO.
kn:tell we	V>8@ZQ
kn:tell we before	2K5Pl/
kn:tell we by	"EKpP>
kn:tell we lateby	3KVU[5
kn:tell you	Y>KA9Y
kn:tell you after	;N?JHl
kn:tell you before	;K[6h/
kn:tell you by	5H-XYX
kn:thanks	JD?A<e
kn:thanks you	OKFK@b
kn:thanks you money	sFLOO-
kn:trial	*;9?Ss
kn:trial by	;FVRHP
kn:trial from	KM<MEd
kn:trial owed	AEZIZ3
kn:trial premium	EFgLJ:
kn:unless	9@4a<d
kn:valid	&8c8,X
kn:valid by	:Ch<4N
kn:valid by already	CBQ8,^
kn:valid from	EC@JFk
kn:valid from already	HJlG<8
kn:valid from by	]LbID9
kn:valid you	_<^G==
kn:visit	25,<[r
kn:visit before	4K]<BW
kn:visit by	VCU;VD
kn:visit from	IM>M?m
kn:visit money	XGJN@P
kn:visit we	:KBKHg
kn:visit year	FJ<IN]
kn:visit you	K:;CRZ
kn:want	Z6(3/a
kn:want before	:K.HVa
kn:want by	T?DHf7
kn:want please by	9OC@iB
kn:want tell by	8JTUPQ
kn:want you	LC[4Z?
kn:want you before	ZKC@X8
kn:we	ZU1<;h
kn:we after	dDFG3L
kn:we amount	U_GEB;
kn:we amount lateby	DHLKFa
kn:we before	Q?8Nh@
kn:we bill	7DHLIs
kn:we by	R>;aXJ
kn:we by owed	FdMMC;
kn:we can by	mJDUF:
kn:we closed	=JCK;s
kn:we contract	@KNGHZ
kn:we debit	]a>EI<
kn:we ends	)DED?j
kn:we from	)f-E9c
kn:we from you	fRHLI9
kn:we lateby	QPQZS9
kn:we leave	:FDFBg
kn:we money	7b^?CM
kn:we money by	vD=GA1
kn:we money you	0=LMMk
kn:we must	HK^K;L
kn:we must by	gI6TL+
kn:we new	d8:I8R
kn:we not	J<PG@b
kn:we not by	NN^PC;
kn:we owed	AEDJ?p
kn:we owed you	^]KLL6
kn:we pay	:7@J>o
kn:we pay before	dNOLK<
kn:we pay by	QFBE@X
kn:we pay you	5>JMKn
kn:we please by	IIQXQ>
kn:we received	1]DJDS
kn:we rent	8H[LCP
kn:we send by	:HCHCk
kn:we starts	=FDKaS
kn:we tell	L>KUDZ
kn:we tell before	CIVWP<
kn:we tell by	8FWOPS
kn:we tell lateby	GMT]:@
kn:we tell you	CMALIe
kn:we visit	c>@FLI
kn:we want by	LJ?FA]
kn:we year	a;_J7F
kn:we you	=bC<[O
kn:we you before	2I+]ZT
kn:we you by	_;X'o#
kn:we you debit	b;:MJH
kn:we you from	JLBNGj
kn:we you lateby	=F<a?W
kn:we you pay	K8FLDc
kn:we you tell	JG;GGi
kn:week	V8G8OT
kn:week before	_Lg995
kn:week by	OH=AS[
kn:week from	BJDLEn
kn:week starts	;FQGUP
kn:within	R1?QTR
kn:within before	SLC=QS
kn:within by	LH@FZN
kn:within week by	WM?G6V
kn:within you	a@IE<P
kn:year	B=Q2?k
kn:year before	=<+PbR
kn:year before debit	DKNNNa
kn:year by	W5XCMF
kn:year by already	JNME=Y
kn:year debit	9_JNIQ
kn:year ends	>CiF?H
kn:year from	TD<IB_
kn:year from already	INhKA:
kn:year from you	DE4KEm
kn:year goeson by	LNlLL3
kn:year money	dM6KGA
kn:year owed	aB9GU@
kn:year we	7_:HBX
kn:year we by	_G=6WM
kn:year you	I8WGaI
kn:year you by	EIVQ,^
kn:you	IQG<Qd
kn:you after	NBcB9M
kn:you already	5?EC_Q
kn:you amount	+YALGg
kn:you amount before	cLKMK?
kn:you amount lateby	fMLLH;
kn:you apply	5APJ(h
kn:you apply by	KL]C[?
kn:you before	I-FDaP
kn:you bill	IS@KFa
kn:you bill by	RJ;Za<
kn:you bill you	W8GKXP
kn:you by	J;TQXM
kn:you by already	-FhP^%
kn:you by lateby	:OESg=
kn:you can	7@>IJm
kn:you can by	9Dk"FM
kn:you can from	ALEK5r
kn:you can pay	kL<IJ6
kn:you cancel	3B6X9j
kn:you cancel by	?I6aJV
kn:you closed	SFRU>L
kn:you contract	,;dN8J
kn:you contract by	;J'h7k
kn:you contract starts	LJ,HKu
kn:you cut	*?IHV^
kn:you dated	QK-Y-a
kn:you dated you	Z?YF@E
kn:you day	>MPCNa
kn:you debit before	/Z6GV_
kn:you debit by	O69=Kc
kn:you debit ends	D9VIAV
kn:you deliver	FBbH3X
kn:you ends	FCk>H=
kn:you ends by	aKLDEI
kn:you form by	2I??Dh
kn:you free	@KaFX;
kn:you from	P[7B4_
kn:you from by	;G.YeO
kn:you goeson	?0a=0T
kn:you goeson by	4JdB.J
kn:you guarantee	>ZVCEJ
kn:you guarantee by	GMDKFa
kn:you if	(7^BD]
kn:you if by	1ITFPe
kn:you if you	;BAIdS
kn:you instalment	IUe>?B
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV??Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	:J^KKJ
kn:you insurance ends	NFjCB:
kn:you insurance leave	EEUA@T
kn:you insurance renew	8>BEJf
kn:you lateby	I7BV=b
kn:you lateby by	oBh?5%
kn:you lateby day	P@m?;2
kn:you leave	V>d:4>
kn:you money	hTDE:<
kn:you money before	aJ]LD5
kn:you money by	4>UB>n
kn:you money ends	R<aLK<
kn:you money from	>@@OMk
kn:you money owed	=LINLe
kn:you money pay	9ILLMj
kn:you must	<I>Eh?
kn:you must by	DIY4c3
kn:you must not	<bZC@@
kn:you new	PX+@[F
kn:you new bill	<AJOJh
kn:you new by	<INJaO
kn:you new debit	EgLMG6
kn:you new owed	;a?OVE
kn:you new visit	LMJOf9
kn:you not	F9T?]O
kn:you not before	IIaZ1D
kn:you not you	?AXA;T
kn:you owed	GINH'g
kn:you owed by	WDIEh%
kn:you owed money	1CLNNp
kn:you paid	3F9LHw
kn:you paid by	6BbK?]
kn:you paid money	=NMPOd
kn:you pay	SU3A8U
kn:you pay before	MB8?7^
kn:you pay by	q=eB3)
kn:you pay lateby	OGC=<Z
kn:you pay money	@.?MLk
kn:you period	EDba68
kn:you permit	NYGT2V
kn:you permit by	ADdEd)
kn:you permit ends	FIkKE9
kn:you please	NJFJ>Y
kn:you please by	NHJOZ6
kn:you premium	]8?GEN
kn:you premium by	bHBB<L
kn:you premium money	G>DLJa
kn:you premium period	VZ^MK:
kn:you price	@I^FHH
kn:you price by	^LGL5P
kn:you received	SYVF^5
kn:you received by	KI6=O^
kn:you refund	<JBF;m
kn:you renew	79ISL^
kn:you renew by	>JQR7Y
kn:you rent	a-MCQN
kn:you rent by	SG^F4G
kn:you rent ends	=HRKHT
kn:you send	75:ANm
kn:you send by	ZK5Da>
kn:you send owed	8=EMXa
kn:you starts	;R,EZS
kn:you subscri	L3a33Q
kn:you subscri renew	Db4AIP
kn:you tell	#a?MT[
kn:you tell before	LM>Je5
kn:you tell by	D?=aVG
kn:you trial by	HIHX>Y
kn:you trial ends	DGhKF<
kn:you valid by	DJaC6J
kn:you visit	I:"C^T
kn:you visit by	?KaFHW
kn:you visit you	aHDKPE
kn:you we	K+M3,j
kn:you we by	>DR6XU
kn:you we from	KEANDi
kn:you we tell	MNGJJa
kn:you we you	;A4JU_
kn:you week	WCMF3Q
kn:you year	K4W@9Z
kn:you year by	;LTI>]
kn:you year ends	FGsJA0
kp:after	ECV>YN
kp:amount	ab:?FN
kp:apply	U?)D]]
kp:before	ZGQ<VI
kp:bill	tG,B6Z
kp:born	"5UAY]
kp:can	a7H;UR
kp:cancel	%TG>:t
kp:closed	K3=;Yb
kp:confirm	82>>At
kp:cut	^S56G^
kp:dated	fCI@JI
kp:day	@@V8aW
kp:debit	TzKY>0
kp:deliver	V?K>PM
kp:discount	K.CIKd
kp:dunning	Y>LDLL
kp:form	7SCGiM
kp:free	3G/^Qh
kp:from	;JbKTJ
kp:goeson	2dIwF<
kp:guarantee	;L{3=8
kp:instalment	peICE,
kp:insurance	:TqL7F
kp:itself	7t4x99
kp:lateby	NIR?TN
kp:leave	3UVxE?
kp:money	jZ;K:O
kp:month	<Wa_DE
kp:must	KGS9ZP
kp:new	/a9aaN
kp:offer	%GJ@A|
kp:owed	nY4<LF
kp:paid	I=U6XT
kp:pay	sZ57TB
kp:period	XaMPC?
kp:permit	6CwGL;
kp:please	FW@BaN
kp:premium	lj=M5;
kp:price	DXNb?O
kp:received	G<MI<k
kp:refund	%1H1F~
kp:renew	/HK~2=
kp:rent	LKdIKD
kp:starts	7?qKR7
kp:subscri	KWIjP9
kp:tell	:JEI][
kp:thanks	?J@<Va
kp:trial	5KfcU5
kp:unless	H3b7SN
kp:valid	+?~G7/
kp:visit	F5V>mA
kp:want	2IUnDH
kp:week	6YQ8aN
kp:within	2BZ<]W
kp:year	6Zba@F
last	FEh<@g
n:!	MCLF2a
n:%	27w>=I
n:.	LVUA9V
n:;	KM:IN^
n:?	A[>Y;M
n:a	T4SI@a
n:aan	a9376b
n:aangifte	<EGMCh
n:aankomst	>A8IeA
n:aanvraag	^HU@P=
n:ab	;LDD@k
n:abbuchung	Wh/?:&
n:abc	<EZJFN
n:abgeholt	BG=MDn
n:abgelesen	;EDLHo
n:ablauf	L;^>1H
n:ablesung	B=:K9m
n:abo	EIg1<V
n:abonado	<FFMLg
n:abonnement	I=DW6d
n:abono	-3TB>r
n:about	5MNGPa
n:above	XM<LCc
n:abre	:F5D:q
n:abrechnung	8IBLGn
n:abrechnungszeitraum	>I8ICq
n:abrichthobelmaschine	bGLLK?
n:abschlag	IaFIDK
n:abschnitt	6L=F^Y
n:abzug	gHGIG:
n:acaba	Q9s<1-
n:accept	W>3Vi/
n:acces	>Gh<<;
n:accident	=FDKFg
n:acconto	2<LILq
n:account	L[9K=[
n:accreditata	6@EGAj
n:accredito	A;BMAm
n:acheté	JLGOLa
n:acompte	=DMNLf
n:acros	fI;JEB
n:active	??_F?K
n:activity	DL@LJf
n:actual	;CW@;a
n:ad	GH=[?_
n:addebitata	AT?LCW
n:addebito	4l5B@?
n:added	/>9IAp
n:addres	=I0IDn
n:adeyemi	3i>F^5
n:admission	8I>D:m
n:admit	9CaJ:P
n:admitt	CJ>MDm
n:adult	DF_I<J
n:advance	Q@?JEY
n:af	'eh9P/
n:afgegeven	CC8H@k
n:afgesloten	XG4EB^
n:afschrijv	<jGJG:
n:after	T=a9AO
n:again	P>EATX
n:against	UF]J@E
n:agent	MG:CS^
n:agm	LC4A-i
n:agre	LCWA;U
n:agreement	CFF=Pb
n:agua	=GBKFl
n:ahead	bC9HTF
n:ahorro	4XCLD^
n:aid	9C[FUG
n:airport	ELCNJa
n:al	I>SGOW
n:all	aUM;@I
n:alla	I8fFHA
n:alle	<DZESL
n:allgemeinen	IL?GDe
n:allow	NBSF8R
n:almansa	bGLLL?
n:als	aFYT57
n:also	kNN[<(
n:alta	:>>J>n
n:alter	CIKNJa
n:amount	c-AGAO
n:an	KDI?L_
n:ancora	>KcBT>
n:angebot	FL?HEb
n:anmeldung	8G2=iL
n:anno	=B:@Wd
n:annual	J?3<Sa
n:annuale	FB@JKc
n:annuelle	;5VA:W
n:annulée	DLCEId
n:another	M>M=3_
n:anreise	8@8HeB
n:ans	<KdF;H
n:answer	/K>2<q
n:ante	e2DQb0
n:anterior	<EBJFj
n:antrag	@I:GZX
n:anual	2:eA8G
n:any	Y9NHLK
n:anyone	?NGM@d
n:anzahlung	M=FK@Z
n:apertura	@J>HYX
n:app	FB,W_A
n:appeal	-J<>Ya
n:appear	9LDK7p
n:appli	>EaHGS
n:application	0H3BXa
n:apply	8I7I8u
n:appointment	3;KF_N
n:approv	2AQDU]
n:approvato	DJGNAf
n:apr	aAQE9C
n:apre	GA;<9n
n:aprè	::lP29
n:are	i5H:CN
n:area	LLHOGa
n:arequipa	AF@LFj
n:around	77ID-r
n:arrear	EBDH;a
n:arriv	KA1A.t
n:arriva	SCaF=I
n:arrival	3;0DfB
n:arrive	B7T<A_
n:arrivo	@B?IcC
n:arrivée	@@6GaH
n:arrêté	FJ:JDk
n:as	+TTDDd
n:ascensor	aGGIEE
n:asked	QF3E6a
n:assessment	DE4HSa
n:assurance	CE>FCg
n:at	I=@ABp
n:attend	TJDH9a
n:attendu	lFGJJ6
n:attestation	@ISMIU
n:attiva	JKbJCG
n:au	H?XJIW
n:auction	3J>L>t
n:auf	A2e97P
n:aufnahme	LMAOLc
n:auftrag	[A:HBT
n:aus	-<_FG]
n:ausgabe	<;7KCq
n:ausgeführt	=E?MGl
n:ausgestellt	?EII=p
n:ausgleich	_^DB:8
n:australia	BMOK?c
n:austritt	BFK^;O
n:auszahlung	)9<G<z
n:auto	LaDb?<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	7m@GF7
n:aux	CQUE@R
n:available	6AUA>^
n:avant	Y-K]Y:
n:avec	>D]E:X
n:avenue	JMKOBd
n:avez	aEHD[-
n:avis	=9BABq
n:avise	=L@Jd>
n:aviso	EI?QEc
n:avoir	=JIMKg
n:avviso	9;6AAq
n:award	YAKE2S
n:away	O1L<D]
n:año	[HZ9FF
n:b	B1^?FS
n:baby	ED9H0m
n:back	C;@>]Y
n:baja	1A[d-C
n:balance	OHIH<^
n:bancaire	XO@H@Y
n:banco	Ma6AUA
n:bancomat	CJJNLb
n:bancontact	;W?IAa
n:bank	Oi(BHM
n:bar	-E=ISl
n:bath	>K]L?T
n:be	GTZ=EW
n:bedingungen	KJ:GFi
n:bedrag	aM7B;U
n:before	B9UCWW
n:befristet	:EW=3T
n:began	3C+F@}
n:begin	<@"DUh
n:beginn	I7.COa
n:beginnt	CG4F;t
n:begint	C@>FeC
n:begleichen	f@CD9K
n:behandel	@EHMHh
n:behandlung	:I>LFo
n:bei	a?RCU<
n:beim	Q[?E8]
n:being	I<[A7U
n:beitrag	2aAH<a
n:beitragsrechnung	>?DHFc
n:bellinzona	SH=LC^
n:benefit	O?[IDK
n:bereit	=BKE?f
n:bescheid	OF>G=k
n:besteld	CDCNDm
n:bestell	FBEJCd
n:bestellen	<F:7YY
n:bestellt	JB:H;e
n:betaal	uGI@<.
n:betaald	R<L?7X
n:betaaldatum	PL9=>T
n:betaaltermijn	W9>FFO
n:betal	Xc';/A
n:betalen	T94<1Y
n:betrag	Za=<6A
n:betriebsferien	FL=JDf
n:betriebskostenabrechnung	IKFNHd
n:between	6F?JHr
n:beurt	5;=I[O
n:beyond	?MeID>
n:bezahlt	35FGBv
n:bezwaar	7LB?VX
n:bien	]=;G?P
n:bijdrage	e>BGEB
n:bike	WE>J;Z
n:bill	M=JF<f
n:bin	@EHL^H
n:binnen	Y;;@]C
n:birth	JMHNKe
n:bis	Q8SSWG
n:biscuit	9AIJCo
n:bisher	KL:KKg
n:bitte	eBISX"
n:bizum	kKC?97
n:bleibt	8IJB5j
n:blijft	W@%@7e
n:bloccato	>F7F>p
n:block	BM:L_O
n:blood	=C;BXT
n:board	9@3E__
n:boat	GNENHe
n:boiler	N<PEJU
n:bon	;D_J;Q
n:bond	DA[F9R
n:bonifico	S+:>7a
n:book	:=X?Ea
n:booster	3<5GcZ
n:born	DIBJEn
n:both	^J=IPQ
n:bought	9=6F;}
n:bourse	6GJKIj
n:box	C2P>Be
n:boxe	;D@I^Q
n:boîte	MC:EZX
n:branch	LF6EaS
n:brandt	IMJNFc
n:break	OGI>eE
n:brest	KKCMGb
n:brief	BB5OT_
n:bring	QC<BD[
n:brought	<DIK[V
n:buchen	RkACB%
n:budget	CLHOKe
n:build	?K=LGh
n:bulletin	UA>J5b
n:bureau	aIGH>V
n:burgo	FM>=Ei
n:busines	ZCRB:L
n:but	aKaC9>
n:by	aDAJaG
n:c	ERI<Q[
n:caduca	16qA4>
n:caducidad	=<mAD:
n:caja	FZ4@7]
n:calendar	aG8K[=
n:calendario	VdHID3
n:call	M5EPPV
n:calle	GHFKAf
n:came	MD7I<g
n:camp	1B6BhB
n:can	L=17]a
n:can't	9HkK9F
n:canada	I>];6R
n:cancel	1A"qSG
n:cancelado	UB27@f
n:cancelar	XICUN8
n:cancell	+7FZIe
n:cancellation	9D6VVT
n:canone	R^5E6N
n:car	C=ZB9X
n:care	CD^E4T
n:carga	;a=ICP
n:cargo	H]1V:H
n:carnaval	KJINEd
n:carnevale	EI>JRW
n:carol	CMFF>d
n:carri	5<KC6_
n:carta	=m_=9/
n:carte	QZ-<Pa
n:casa	5J>@_a
n:case	NBGeLG
n:cash	YA9DON
n:cashier	CLDL;k
n:ce	Fa^8H?
n:ceas	@DnHB4
n:cease	>AhK@<
n:centrale	ACaB5P
n:centre	8KXFMU
n:centro	EG>IaR
n:ceremony	>J@MUW
n:cerrada	DLDKBe
n:cerrado	>F=I=l
n:certificado	:LKaa8
n:certificate	?AJ@Ua
n:certificato	<J]Ja7
n:cesserà	@E]G>K
n:chang	Q@DH.b
n:change	+;X=VS
n:chaque	?;8AQk
n:charg	Nc"<;O
n:charge	CJB6Li
n:chat	=DAE[]
n:che	*XR<RP
n:check	^Da<KA
n:chez	;>WRTM
n:chf	k0.E4H
n:chi	VJ=E5a
n:child	VD@KZH
n:chiusa	?K;H;o
n:chiuso	?H;E<q
n:chiusura	GKEMHa
n:choose	<IZDa7
n:christma	FB5B1j
n:chèque	O7EH>c
n:ci	S?JNYE
n:cierra	O5b>6J
n:cita	;@@HaQ
n:civil	DK_L>F
n:claim	LY8@RU
n:clas	09]:TI
n:class	=J?K?q
n:classe	KNLN9g
n:clean	:BJK7k
n:clear	c=-@:T
n:clerk	]LGL?K
n:client	[A5[8J
n:cliente	[DE[8K
n:clinic	3DEE[U
n:clos	W9U@GR
n:close	A7Uha5
n:cloud	AGXD>T
n:club	N>WILQ
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	JB9CT[
n:cobro	[LDF=J
n:code	G@R7PS
n:collect	ad">HD
n:collecte	AHFM?i
n:collection	]NJE?F
n:com	c@V;2H
n:come	OIJ3=]
n:coming	U9/D,^
n:commenc	5C4F?w
n:commence	CH1IX]
n:commencement	EF?L9r
n:commission	@I@ICd
n:committee	XH;J5Y
n:como	Y?Fh1=
n:company	8aTKCG
n:complaint	@H?I:k
n:complet	0AcH7P
n:complete	9KXHPS
n:completion	XC8IAS
n:compra	6?XA8_
n:compte	Q^1a7<
n:compter	L74E:s
n:compteur	EF?AVa
n:comune	?C6H2o
n:concedida	9ABKEj
n:concepto	ADJKKg
n:concert	JD8HMa
n:conclud	9ErE>2
n:conclude	BElGB7
n:concluye	E>fHA>
n:confirm	NI7HcH
n:confirmation	;D?E<j
n:congé	BM8?<j
n:conseil	KOLN7h
n:consommation	HKGOMd
n:constaté	@NKNBf
n:consumi	?HBNHm
n:consumo	C>BNJl
n:contatore	:MHAYZ
n:conto	<g2</P
n:contract	+ASE8b
n:contrat	/=a4>P
n:contrato	Q:>PMb
n:contratto	9:RM;Z
n:contribution	NH8G<a
n:controllo	D7<@iA
n:contrôle	=AQJYT
n:copertura	?Gh??>
n:copi	[I8EWJ
n:copy	7GQHCf
n:correct	<IHMHd
n:corso	N7e<,E
n:corte	MC@H<i
n:cosa	^cEEE-
n:cost	FH:HYX
n:cottage	AK<MIk
n:council	AEPG;a
n:count	=B8DSe
n:counter	V;LCQN
n:county	KM?M@e
n:coupon	SC4?0p
n:coupure	NJBE;e
n:cour	[=I<=Y
n:courrier	EEGKIf
n:cours	?LFLZS
n:course	6C?I3t
n:court	O<L;RS
n:couverture	CE_I:F
n:cover	G?WA;Y
n:coverage	4ARBCY
n:credit	M9UC0a
n:cros	AMHMKd
n:cross	CKIMFc
n:crouch	JKDNIc
n:crown	4D9JfC
n:crédit	FDKKHd
n:cs	CMDMIf
n:cubierta	:FfB:B
n:cuenta	Lb/@3T
n:cumple	IGhDI>
n:cuota	JI<F@a
n:current	K;VCPP
n:curso	<DeF6G
n:customer	GJ:MIj
n:cut	jG8G7J
n:cycle	=E;IGj
n:d	.?VC9]
n:d'effet	GH;LFl
n:d'envoi	<IDJ?i
n:d'essai	EHIMKa
n:d'expiration	?F[KJI
n:d'hiver	>FWG9X
n:d'ici	g*?WT8
n:d'inverno	<EKKeA
n:d'un	Z?>GaO
n:d'échéance	WaPID<
n:da	8NQOdC
n:dag	B7^)OR
n:dagteken	>F@LDs
n:dal	=TBFEc
n:dall	CJ@G;j
n:dalla	8UAHIa
n:dalle	AEDFFg
n:dan	=PBNf=
n:dance	BGBICf
n:dankend	F@ILL^
n:dann	URFVU?
n:dans	VCIY8R
n:dass	PM;GDc
n:dat	VJ9[KL
n:data	Ia>@:W
n:dated	PD<F>k
n:datum	F08:]a
n:dauert	AJfD=I
n:day	UEKE6[
n:days	W7X66Q
n:dd	TG>M?b
n:deadline	R3+Kl;
n:deal	2@bEBO
n:dear	c?EECE
n:debe	TAU:KO
n:debit	Uc%=>F
n:decision	3I>AMj
n:declan	@H=?M_
n:declaration	=DTE]O
n:decorrenza	7=bA2K
n:deduction	v9:F70
n:deel	Zd:I<0
n:deine	JM==Hk
n:delinquent	h;1GBE
n:deliver	AC3D_Q
n:deliveri	AL?LAg
n:delivery	L7M?TP
n:della	7>QD<b
n:dem	UVS1EO
n:demand	VF?H?V
n:den	@ISJWQ
n:depart	>K<LXQ
n:departure	@C;KOa
n:deposit	RI6CQY
n:deposito	GIILCa
n:depot	TM<KO[
n:depui	LA0B1t
n:depósito	18eF;S
n:dernier	48GZ(h
n:dernière	=WbH>=
n:derrama	e_6IE.
n:derzeit	KEgEGD
n:des	S7>DHa
n:description	R;HGEV
n:desde	8M.?=~
n:detail	(B_EcI
n:deuxième	MDDMCc
n:devi	EI=KPe
n:devuelto	<JJNJi
n:deze	bGS@R9
n:di	KH?R^L
n:dica	8HOMWJ
n:dicht	DJ:G5o
n:did	.K7JDw
n:die	AC5KPi
n:died	EKFLDc
n:dienst	EIEMCi
n:dienstag	8?8@i=
n:dies	F;nZ:5
n:diese	NCTO_?
n:diesmal	;YD[HG
n:dinner	GG=FWR
n:dinsdag	IF:Bn:
n:direct	.X4@U]
n:disappear	9>aIaA
n:discharg	_G4F:a
n:discharge	YG5I3Y
n:disconnect	5FgMJA
n:disdetta	;@Bk=I
n:district	5HAE5o
n:dit	fGX7C=
n:do	i%N7M;
n:dob	=D8J=~
n:document	@J@KV]
n:documento	=K=DaT
n:doe	LB<d[5
n:doen	BS?AJZ
n:dom	EHBKDc
n:domain	5BX:Ca
n:domiciliër	3c7B9N
n:donc	;FM_PD
n:donderdag	W<8BaC
n:done	A=I@S_
n:door	AV#NGh
n:dopo	U=1BaN
n:dort	?KEGaQ
n:dos	bR?HW<
n:dose	'60DeX
n:dossier	EL>NFf
n:down	==YAKV
n:dr	G@7H[S
n:draft	WW7C>R
n:draw	+C:H2~
n:drei	MCGABa
n:drie	a@FIEK
n:driv	2I8EcT
n:drive	3E[DMN
n:droit	>EYB;U
n:drop	Q:>@cG
n:dropp	<K;MFq
n:dt	a:5E4S
n:du	9RHEJl
n:due	W?D@_G
n:dues	=^AK@R
n:dura	BMe?<H
n:durata	LKfLE>
n:dès	:>VC;_
n:débit	Cd8EAM
n:débité	;kCIJ7
n:début	@@>F?i
n:décompte	IJGNKc
n:délai	a9GY0D
n:délivré	DI3LEr
n:délivrée	HGBMFc
n:départ	@G2J]R
n:dépôt	BY8J@Y
n:día	aH5VX?
n:días	O>a@<H
n:dû	FY>F9R
n:dürfen	TE=@^8
n:e	c>YCD>
n:each	Ya3D<J
n:early	FG1JBo
n:earn	:I_IBI
n:easter	:KBJV^
n:edition	=EHMEl
n:ee	:JEG<h
n:een	8@C?7r
n:eerst	;XJGA^
n:efecto	]9>=0W
n:effect	.B^B3V
n:effective	M=IB8a
n:eft	DICJAd
n:ein	O^SXN0
n:eindafreken	BE>MFh
n:einddatum	89v@7/
n:einde	DFoBB4
n:eindigt	H1Z=7P
n:eine	ZGU>;L
n:einen	_@aC;G
n:eingang	S>9TOQ
n:einkommensteuer	m9>G?7
n:einlösbar	7D]>SG
n:einschließlich	XAE_O8
n:eintritt	AG?MFl
n:einzahlung	R:FHFU
n:electric	[JGM@S
n:electricity	1?ZCOU
n:elle	YNgIF7
n:em	5>XECY
n:email	>H:XP]
n:emergency	DMFLHe
n:emessa	DEFK>k
n:emesso	@CCLAe
n:emisión	3@VG;[
n:emissione	<?UJ=^
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	@D>I^N
n:employer	CMEOMd
n:employment	EJDKDf
n:empty	DG*@Ne
n:en	L;MJQ[
n:encaissé	7HLONj
n:enclos	@MIKJ]
n:end	E?TF=Y
n:ende	L6N?3Y
n:ended	%@1B=|
n:endet	C6bY(@
n:ending	QHh=;B
n:ends	)<qC4G
n:energie	KKELJa
n:engineer	5A<J[U
n:enter	DHQF>]
n:entrada	TA;F_D
n:entre	@FEJ1t
n:entrega	;B6GO^
n:entregado	CGDN>k
n:entretien	@CTEaE
n:entrichten	mGEID2
n:entro	c-@aa1
n:entry	ZGQF8N
n:entré	KLIOJa
n:envelope	dGFIM?
n:envoyé	DIBJ;j
n:er	^=0N.Y
n:era	2>;J=t
n:erfolgt	9WCJHc
n:erhalten	-9CHDt
n:erinnerung	CFGHFa
n:erklärung	1A;Ho:
n:erlischt	:Ala<,
n:erstellt	@I?M@j
n:erstmal	=bd3E9
n:erwarten	kBAJZ0
n:es	OA@WXO
n:esce	BE=J<n
n:escrito	HH7QTV
n:eseguito	:;4IaQ
n:est	[-W.>W
n:estar	aE7D;Q
n:estimat	:AFGGe
n:estimate	1H8G>s
n:estratto	GDEJHd
n:está	ZGUF?P
n:et	OIG@US
n:eu	FJ<MDh
n:eur	eS3C4H
n:euro	U?(="k
n:even	VA08J_
n:event	RJ=K[J
n:every	DA4E^Y
n:everyth	7L?G?j
n:ex	ELGGHa
n:exam	,A5EaX
n:examen	9D<CXU
n:examination	0D6Ja^
n:example	>@iN7?
n:exchang	@G<JCi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	lL8E=7
n:exp	)1p:/>
n:expect	_9HE)R
n:expedición	ILENGf
n:expir	-8g@6O
n:expiration	-6gB7E
n:expire	;2g?Z;
n:expiry	,=mB=B
n:extend	>Kd=GF
n:extra	K;9HVZ
n:eye	BI;MVY
n:f	D:LEVZ
n:fa	aIFK@E
n:factura	R0<BQY
n:facturado	EHGNKh
n:facture	DQDIFc
n:factuur	M:>IDa
n:factuurdatum	Q;AF?a
n:fair	;KIMYR
n:faire	eHFOC>
n:fait	>>(D.}
n:faktor	CIMMLa
n:fakturadatum	;G@JBm
n:fall	c7@<.K
n:famiglia	:EFLEk
n:family	:FHLFj
n:far	>JfIBJ
n:fare	8GOC^a
n:farm	9HIFBk
n:faro	IJCLAc
n:fase	FKFNIe
n:fattura	*U6F@n
n:fatura	/FEICq
n:february	eGPI?<
n:fee	Z10=>U
n:fees	p:1D;8
n:fell	EJAKBa
n:fenna	DDaD@C
n:ferme	[F;HAY
n:fermeture	LMFOGc
n:fermé	HI5JBt
n:fermée	BF>K=o
n:fest	a>aG<;
n:fetch	GDYFaB
n:fibre	DLLNKb
n:field	@IKK^K
n:file	LT;<ST
n:filed	9J1HaX
n:fill	R?;L;]
n:fin	T3UA.N
n:final	[IQ;+K
n:finale	?E9HPZ
n:finaliza	CHmGH4
n:financial	?LSLFY
n:fine	]:T=DF
n:finisce	:Rs@4/
n:finish	':p<"Q
n:finit	?>t?<-
n:fino	R6TWJG
n:fire	?J_K7K
n:firma	f?PC.B
n:firmado	9F?=bO
n:firmato	9D>BaT
n:first	XX7?MM
n:fissata	?BFCeG
n:fitt	G@3G4p
n:five	WIKD>R
n:fix	YL^D9?
n:fixed	>?UCPT
n:flat	;DSFRU
n:flight	=J:M;t
n:flue	AKHOJg
n:fly	4AU?ZR
n:flying	YD;J<T
n:follow	O_1F/T
n:food	:GBL@k
n:force	4CaC3P
n:form	P>&T]G
n:formule	D?AY9b
n:forward	7ECHYe
n:four	@FU@-i
n:fr	B[3>bC
n:fra	BICK@e
n:frai	1CONcH
n:fram	>FaKAD
n:frame	DLmG?6
n:frau	?G;K7s
n:free	<3N2Gc
n:freitag	XC4^TB
n:fri	W8*H^C
n:friday	U;aPQA
n:frist	]<)2)[
n:from	?SDEFi
n:front	VI=HXH
n:frost	a@8J:V
n:frühesten	?d=EEV
n:fue	=;;E@o
n:full	Q=MCUQ
n:fund	SBR@*Z
n:funeral	<HBJ;l
n:further	YG9LKR
n:fällig	W]Z=B6
n:fälligkeit	YJM:BJ
n:fälligkeiten	y1AC3/
n:fälligkeitstag	S??H@U
n:fête	YKMM@a
n:für	^,"T[K
n:g	7G0KCt
n:gaat	Bh":2a
n:garage	b<YDN=
n:garanti	:@Y6TP
n:garantie	?T[A=I
n:garanzia	;GrE>-
n:garden	6II@5e
n:gas	KB<FWX
n:gate	EAVH4_
n:gave	RJ?F@X
n:geb	AD0KC~
n:geboren	FFDHFe
n:gebrauchte	bGLLK?
n:gebühren	W7JGJO
n:geen	]8EGAQ
n:geht	<7lW-?
n:gekauft	AE?KEg
n:geld	fI"+?R
n:geldig	<CM>6a
n:geldt	6FH?WV
n:geliefert	<F;KBp
n:gemeente	@G=K9k
n:general	@MHNUY
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=DAm
n:geschlossen	;GfB2B
n:geschrieben	AKDMIc
n:gesendet	GG>G=j
n:gesloten	GG=I:q
n:gestione	GL?LDe
n:get	J=];NM
n:gets	eNG?Q=
n:gewesen	7;@LFl
n:gibt	<I?FLj
n:gift	RF=H?X
n:gilt	O=e-*O
n:ging	<?AKCk
n:giorni	N8WE9Q
n:giovedì	P>9P_C
n:give	aE@P1N
n:given	WC)U%f
n:già	2=?F4u
n:gmbh	DHFJHa
n:go	i.K=#S
n:goes	Y[Y<-B
n:gold	IG@IAd
n:gone	+AaB4Z
n:good	A8b>=M
n:got	SE3EPY
n:graag	dA:=[)
n:grace	lE=a>-
n:grant	OBBC9c
n:grati	2;>0aj
n:gratuita	=I1;fT
n:green	8JKFXS
n:gros	6IAMJi
n:grundsteuer	e;=IAG
n:gst	9CDCDj
n:guarante	:FjF=:
n:guest	DMCH>g
n:guthaben	AGGIKc
n:gutschrift	@JHMGc
n:gym	=[iKF:
n:générale	:E>FYN
n:gültig	@DVB:Y
n:h	RB^F'R
n:ha	aD_H<9
n:haben	T6-2T_
n:had	D[4KB^
n:half	aR)BVI
n:hall	3AODQa
n:halte	AMHI9h
n:halv	Y=LMKN
n:hamburg	GJ?L=l
n:hammer	DI?NFh
n:hand	M@:ZQX
n:happen	g[:D@:
n:harbour	:@KZ7b
n:hasn't	UH?[6T
n:hasta	W.S[O@
n:hat	8?QF0m
n:have	eBTND<
n:haven't	UHQNT@
n:head	KJ@KI_
n:health	4a=CjH
n:hear	O?.S[N
n:heard	bI>KAW
n:hebben	8=<AYf
n:hebt	@>5ARa
n:hecho	=EDKEg
n:heeft	@DIHCc
n:held	c=(F#U
n:hem	5B:BaZ
n:her	S>4<WY
n:here	WE[@FL
n:herinner	8?DL>o
n:herr	?LDLXV
n:het	dGJBOE
n:heuer	aA]E>@
n:hij	DHFG8j
n:him	>E;CW^
n:hire	L>aA5K
n:his	V[+>UQ
n:history	6>FK;m
n:hoekstra	GJKNNa
n:hof	CI[?>U
n:hold	X:S9JM
n:holiday	N>RE5Y
n:home	C@;>Xa
n:honour	XIVJ=E
n:hot	@GWE@S
n:hotel	B@:GVX
n:hour	DI:HKl
n:house	WERE:N
n:hp	JL?MNb
n:hrs	=FRI]N
n:huidige	JIaJIC
n:hut	@LXMa@
n:huur	89=F=p
n:hygienist	>H>LUR
n:i	BQYB4X
n:i'm	4JAJ@q
n:ice	?LSI8a
n:ich	X8L;:]
n:id	8=_Ce>
n:ideal	BCKLDg
n:if	M=B6aV
n:ignore	4JCKGk
n:ihn	aUT8E9
n:ihnen	?;D8Rd
n:ihr	I6QEF_
n:ihre	6MRLQY
n:ihrem	a[>GN<
n:ihren	3F[XX?
n:ihrer	FB9BYS
n:ii	_;6J:N
n:ik	LFCFf8
n:im	GRF:_R
n:importe	a=@A:T
n:importo	Ib;DCI
n:in	D@<EXe
n:incasso	6S>GDZ
n:includ	WBS[M@
n:income	6GEGaa
n:increase	8FKMLk
n:ingang	>FBG?m
n:ingangsdatum	EB:JBp
n:ingreso	M=<C^J
n:inicio	2?@ETa
n:inizio	DF4G:u
n:inleveren	9F^5c0
n:inspect	7D[D5W
n:inspection	5;JBSZ
n:install	79;H@o
n:instalment	eC5C@J
n:instead	DNHNId
n:insur	=GLE<a
n:insurance	0>K8=i
n:int	S?EGER
n:interest	M9TFAV
n:internet	CIXI>[
n:interview	@J6HaK
n:into	1:OI<k
n:intérêt	6TKKIZ
n:inv	:GFLIm
n:inventario	EK>IXR
n:invierno	AN9I;k
n:invoice	MA;IDf
n:isn't	RJR8@T
n:issu	0G9I@~
n:issue	NCQF8Z
n:ist	L3X7eD
n:it	a@JEFP
n:it's	^9i=;8
n:its	O<W?EL
n:itself	RZ3?:U
n:iva	<c]KI7
n:jaar	=9a2.U
n:jaarnota	GI=KCg
n:jab	>G<GZ_
n:jahr	QSN:AP
n:jahre	?I]H@M
n:jahreshauptversammlung	?D7B^S
n:jan	RG<LFV
n:januar	bDALLG
n:january	LWDJ=V
n:je	JX2EZS
n:jetzt	:YO:7X
n:jeudi	?GAH]M
n:join	1H4D8}
n:joint	PGR?ZH
n:jour	M<TQRG
n:journey	>I]I7X
n:judg	BLCNDf
n:judgment	DLLOMa
n:juev	AEAJeG
n:jullie	HG:HQ^
n:jun	gE<FA=
n:junta	>:9DbV
n:jusqu'au	H/UaCQ
n:just	OR0LUU
n:k	V=XG?J
n:kan	P=7RbC
n:kann	AK?7_[
n:karte	:37GDw
n:kassa	[FPDT;
n:kassel	JJDLHb
n:kaufdatum	@I9MCo
n:keep	Q3@<J^
n:keer	XO?D6a
n:key	aC^AI7
n:keys	?GdLO@
n:kg	3@;I@r
n:kids	JLBL>a
n:kind	aL=I9^
n:kindly	_KF@a2
n:kitchen	WAW?UC
n:klaar	;]:>7a
n:klasse	=I?LAm
n:km	:JAJ?p
n:know	0FWXa%
n:kom	^FCDV<
n:kommt	.J-@Z[
n:komt	W62AXP
n:konto	^O6S9F
n:kontoauszug	DJHMJc
n:kontostand	>ABJ<p
n:kr	[H:JAJ
n:krijgt	;A>?6q
n:ksh	iA<K:?
n:kundennummer	ELINJd
n:kunt	:H_3GW
n:kwh	5=lGHB
n:können	?KHD[S
n:kündbar	7:Bp4*
n:kündigen	=J3g?S
n:kündigung	9DGm3A
n:kündigungstermin	DFTZF=
n:kč	cDAI?A
n:l	C:@ERb
n:l'abbonamento	@BVSGP
n:l'agence	AC?XZG
n:l'année	[B@>6V
n:l'assemblea	JMKMaA
n:l'échéance	SY_AG9
n:l'étude	gBJK9?
n:la	YS9JIU
n:laat	:FYPa*
n:laatst	6E?]6]
n:laatste	P*XW@K
n:labour	?GmG9>
n:lady	SL;KEX
n:land	RE6E^H
n:landlord	_D<C:S
n:lane	@FMIB^
n:laps	/@bB:L
n:lapse	2F^G@L
n:larkmobile	EA?IAr
n:las	F=L9Ga
n:last	H<P;4h
n:lastschrift	:XDHDU
n:late	N6JC-^
n:latest	iBG2K?
n:laufende	@Ha6:J
n:laufzeit	;Aa/6U
n:lausanne	IJELGc
n:laut	>IFLGd
n:lavori	DLBGJc
n:lavoro	BHDL?i
n:league	<JDKBg
n:lease	=6L8Pa
n:least	aGKF<Q
n:leav	LLD2QY
n:leave	@<GS"q
n:lectura	=CBL6r
n:left	+;aF'_
n:leistung	<DJKDj
n:leistungsdatum	5ECK@l
n:lena	G@aH@X
n:les	FR@-QZ
n:lesgeld	_YGAH;
n:lessen	9KHNBi
n:lesson	D6T=[P
n:let	HISOZ1
n:letter	S>3<G[
n:lettura	@G>IQX
n:letzte	GX15%g
n:letzter	O-[E(O
n:lever	;G8GL_
n:ley	CD5CCq
n:li	LGB?[S
n:library	OFUI]?
n:licence	EGbEAJ
n:licens	<HS@JV
n:lieferung	N?RFJU
n:liefst	PKE@j2
n:liegt	9HTZ1T
n:lieu	<Q8EWS
n:lift	IATE2_
n:ligne	@F<@RZ
n:ligt	=D>E;l
n:like	eJ^GU+
n:limit	aC4H:S
n:limite	]9UP?B
n:line	,?S=@a
n:liquidación	JO@NLe
n:list	3AJ8Lb
n:little	=HIL@h
n:live	AK7JBl
n:livré	GIAK>j
n:llega	?FUE;a
n:llegada	GIFNaC
n:llegarno	LFXAV;
n:loan	V9CCVS
n:local	@?=MaS
n:location	CKeJG>
n:lock	,5d<i4
n:lodg	=>3JXf
n:lodge	WG9HUV
n:loi	HHCLDf
n:look	PC3AVW
n:loopt	J-X41Z
n:looptijd	=DfB:C
n:los	U9?=Ia
n:loss	@NHMFe
n:lost	;FaHEK
n:lot	ZH;J;Z
n:low	BK=NCf
n:lundi	@I;a5f
n:lune	CBICcE
n:lunedì	EE;AYO
n:lyon	GJDNHf
n:längsten	[CW>6U
n:läuft	8Kb56K
n:lì	GICNIf
n:límite	X;UV<H
n:m	I;^RQ@
n:ma	S?-L]D
n:maak	h@?>T4
n:maandag	@E9ZQU
n:maanden	:2WE?a
n:made	5A-?Rz
n:maestra	RK>C]9
n:mahnung	T@>I:[
n:mail	"9Z=Jf
n:main	@A_[<>
n:mairie	^JHH9]
n:make	a>OABJ
n:maken	?BFE9m
n:mal	9X;[CO
n:man	PI4EHZ
n:management	RC9DNU
n:manager	A<4=Fl
n:mandat	9fX@;<
n:manutenzione	GKCL/n
n:mar	N?<I@^
n:marco	T@FGFQ
n:mardi	2=0AiD
n:mart	E<2?aR
n:martedì	V>T@Z@
n:match	2E:JUa
n:matur	S=gB6=
n:maturity	B<s=23
n:may	FI]E:V
n:me	[@2RMP
n:mean	[@=Ga9
n:medical	?GEHLa
n:medico	EJCKh:
n:medien	:=>K]Z
n:meet	O@7FBe
n:member	FXI8JW
n:membership	2=a7?V
n:meno	::=A@p
n:mensualité	EV>D@U
n:menu	=I6K7u
n:mercoledì	P?9T[I
n:mercredi	:CKHeK
n:mese	<GNC9a
n:mesi	A:]6;[
n:met	N<XS@Q
n:meter	:BMEBe
n:meterstand	7?:BfI
n:mi	==44X]
n:mich	XKDE9S
n:mid	JO=OIg
n:midnight	TD]D6J
n:mietbeginn	WD3JFe
n:miete	Xh;B69
n:mietzeit	;KWI>Q
n:mindestlaufzeit	8<a<;O
n:mine	?MGLf@
n:minimum	KDeIGF
n:minut	=I?LBp
n:mir	l>-PD;
n:mise	;HBJCm
n:miss	UB2DOW
n:mit	:eU8TB
n:mitgliedschaft	KKa>GP
n:mittwoch	Y@5R^B
n:miércol	=C:Tj;
n:mme	E0ZF<R
n:mo	:A:aQS
n:mobile	?MZMKU
n:moet	^66Oc-
n:moeten	D<8ZQT
n:mois	@VU/UP
n:mon	U:,7lD
n:monat	bZQDJ7
n:monate	>AbZ@>
n:monaten	HLdDL>
n:monday	aH6FIU
n:money	r@=6-D
n:monitor	BImKD8
n:montag	HI@IQT
n:montanari	<FIMHi
n:montant	Sh@@87
n:month	LWD>FZ
n:monthly	bD4D9O
n:moor	SK=KB^
n:more	5G]CI_
n:morn	YH?LBN
n:mortgage	.J[HBY
n:mot	2BjYD>
n:motor	GFOC@Y
n:move	H>QCMU
n:moved	,BFC_^
n:movimiento	:CJLKj
n:mr	b<)BMH
n:mrs	:?2EMo
n:mulhearne	@D<LEo
n:mum	@KCEKa
n:muss	TA,aPH
n:must	VAW?OJ
n:mutuelle	F>DMLi
n:muy	N;Q[9I
n:my	d?0=@a
n:más	]:9YR;
n:möglich	4B1aR[
n:müssen	E_a:R>
n:n	Sf<E=E
n:na	==Za/N
n:naar	V@3Z5W
n:nac	DJANFf
n:nach	Y8;?VQ
n:nachzahlung	lB@J/E
n:nacimiento	KLIMKa
n:nada	7bKR>K
n:name	??L@gF
n:namely	fMLNI=
n:namur	DG<MDk
n:nant	JNGO>i
n:nata	FGAI@j
n:nato	HHGLBe
n:nd	R]6F=J
n:need	X3R?CT
n:neemt	@L<E3p
n:nella	FKHM>f
n:net	k73A8>
n:netto	Q3>A<a
n:neue	UA?JMW
n:neuen	:a[EQ<
n:neuer	CZEJ;^
n:new	:aM?6Z
n:next	a3c9NB
n:nicht	gS"].E
n:niet	T3#ZCa
n:nieuwe	8EK[4]
n:nieuwjaarsborrel	GG>@^K
n:night	I?PAcD
n:nine	=K?JBh
n:niño	BL;IaR
n:no	H@FV>d
n:noch	6Cf2=T
n:nog	D:BXD^
n:noi	NU:Q2a
n:non	_<QY4=
n:normal	T[5J:Q
n:nos	4>.S3w
n:not	K:P/I^
n:nota	UY?G@L
n:note	>ECIaV
n:noth	P=.E/e
n:notic	=HBLAg
n:notice	0<-p9e
n:notificato	CE@HCj
n:notre	a>WD9I
n:nous	W:7b<U
n:nouveau	P[@IBN
n:november	9BLOMh
n:now	_:N?EM
n:nr	M?*JDd
n:nuestra	aFIMGJ
n:nuevo	AE=Ag@
n:number	OA.;eM
n:numero	5;a?,Y
n:nummer	EK:KHe
n:numéro	=<VB9W
n:nuova	?@YH:Y
n:nuovo	T>+5Hd
n:nächste	;MJ7XS
n:né	IIEJGe
n:née	JIGLHe
n:o	Z@<UMW
n:obermoser	9a9E;L
n:obra	:FTE1a
n:of	CKLDCi
n:off	ON_T9E
n:offence	-G9F@t
n:offer	5D0@Xk
n:offic	?MENHe
n:office	E@?OX[
n:officer	:IRHcI
n:offre	IJAIDa
n:ohne	]E2CVR
n:old	HB@D9j
n:oltre	cGHS@B
n:om	BFYF;W
n:once	5GhJRB
n:one	UHQ80a
n:one's	3?LF6l
n:online	Y?/LbD
n:only	"AZUJY
n:ons	9?NSSS
n:ontvangen	PO9;MU
n:onze	a<KB9Q
n:ook	:;P;@j
n:opgehaald	A<<D=l
n:opgemaakt	8;9H9t
n:opname	ILDNCd
n:opt	;>8IcN
n:opzegg	ELAf@>
n:opzeggen	<ERg.2
n:orchard	LI=J@c
n:order	>XI@5b
n:ordinaria	WA<Fp2
n:ordinarie	l@KLM5
n:ordine	KKILHb
n:ore	6?aW9K
n:original	9C7J@q
n:other	VD0DFZ
n:our	V?NOLO
n:out	CDU;7b
n:outstand	qE9I:5
n:ouvert	GI=F=l
n:over	Q.a="U
n:overzicht	J6IMLk
n:owe	VF=J?Y
n:owing	N@KLLY
n:own	=K@HO^
n:owner	LA=J7h
n:p	?=QCdG
n:pack	6HCHT]
n:package	XEgHD6
n:paga	z^@E='
n:pagabile	f?677F
n:pagada	8@UF@_
n:pagado	J=?E?d
n:pagamento	Ea7><U
n:pagar	SX;>@M
n:pagare	dHFZ=:
n:pagata	VD4C@Z
n:pagato	O>7C<d
n:page	?@EJbT
n:pago	SJ7A7Z
n:pague	dBCIGE
n:paid	aCQE?W
n:paie	?_LNMF
n:paiement	]W>@@G
n:panel	8@Af8U
n:panne	ELAHCd
n:paper	:G7H2w
n:papier	>A9K<s
n:par	PZ"a,N
n:para	a5MSPC
n:parish	PJFI5d
n:park	/B<BWb
n:part	d.UQF@
n:parte	9_QC3T
n:partenza	6?:KdJ
n:parti	OARI;W
n:partir	/FFV-l
n:partire	KH3GIq
n:party	?H:A/l
n:parvenir	_D@T=M
n:pas	W;'@*o
n:pasa	=P?EWO
n:pasado	]@:KCS
n:pass	2@U>3^
n:passage	AGCLBm
n:passport	6BDDU]
n:passé	7?KD4i
n:past	aAaE@;
n:patient	;AREVQ
n:pay	dT>F=M
n:payable	[O8D@N
n:payer	OYQ3'R
n:paying	ZEJ=SK
n:payment	^Q,C:U
n:paypoint	fIINJ>
n:payroll	8>BCYl
n:pays	Ha9I8Q
n:payé	O=;IBa
n:pedido	EKCM;h
n:penalty	cF:E=E
n:pension	J^FG1T
n:people	5MII;k
n:per	XN=K:[
n:period	IBIQCd
n:periode	T?SN>N
n:periodo	,@TFCq
n:permanencia	=IlII8
n:person	CD<KJn
n:personal	EICLFb
n:período	WB=HGa
n:peso	=AHLJe
n:pet	D@9@Jn
n:petra	jJEI>7
n:phone	EF6GAo
n:photo	MI9IQW
n:piano	N:8H9_
n:pick	:9-CdX
n:pin	FA<K>g
n:pitch	=ITJ@X
n:pièc	8G]Fd2
n:più	I;5_WH
n:plac	)A8E_[
n:place	LAGC:e
n:plann	A]9<NW
n:play	8IUH;[
n:plaza	?EBJCi
n:plazo	W*O.PN
n:please	[BKZ@N
n:plot	FJdI?C
n:pls	kKFJ>4
n:plus	SAbRQ:
n:pm	P@PYZA
n:point	5CLGaT
n:poli	L9[C?O
n:policy	=>SA@_
n:polizza	J>PF;Z
n:poll	=JAJ9i
n:pool	@IVF;Y
n:por	IPM@YQ
n:port	FHFK>c
n:portal	:@HSgA
n:porto	YB?D@T
n:possible	MB=cM@
n:post	K<,ACk
n:postma	>G@LHh
n:postmark	hB7D7H
n:posé	>BCLIg
n:pour	r+"R[8
n:pouvez	ZIXPO1
n:practical	HK[L;M
n:praxi	@O?I?h
n:pre	7d@Ja=
n:precio	<D9<6q
n:prei	;F4@6q
n:preisgarantie	7B_81P
n:premie	;P=MKc
n:premier	<_GJBM
n:premis	4Hl?<?
n:premium	LP[B?O
n:prend	=DiD>@
n:prepar	7E9H@x
n:present	FSXB<M
n:preventivo	AJ@JDg
n:previou	8E8IDu
n:prevista	>FDJR_
n:previsto	3_3EGg
n:pric	9I7E3s
n:price	NP@@Ba
n:prij	>J;>>l
n:prima	JKEFCb
n:primo	=XVF7T
n:print	N?E>8a
n:printemp	>H;@Y_
n:prior	?MU?Ba
n:pris	HK@GKd
n:prise	IH@NHg
n:private	GK;HBi
n:prix	;F=CbQ
n:pro	ZAYA?C
n:process	@B<LDg
n:prochain	HY'9gA
n:prochaine	aF=>D^
n:produc	EEDNJd
n:programmata	KLEN@c
n:promotion	GI?LLd
n:property	ZA7IZW
n:prossima	PJ;CI[
n:prossimo	-Y1;fA
n:prot	HJGOLa
n:protect	9JlD7>
n:protection	C>m[?-
n:prueba	C:H@>d
n:prämie	BGDMLd
n:prélevé	:jILL7
n:prélevée	>cHLLD
n:prélèvement	S^4I2E
n:prévenez	@MDYQC
n:prévu	OZ:G=J
n:prévue	?D3CRj
n:próxima	TQK>UE
n:próximo	BQ:Q=b
n:public	<MBNFj
n:publish	DB>MHd
n:puede	IE5l=D
n:pulizia	<A=ES_
n:pump	XC9IYK
n:pune	ELDMDf
n:purchas	4DLJAh
n:purchase	3CPHBi
n:put	fGNC4M
n:può	@KUO]7
n:páguese	r?6::3
n:période	DG8IHy
n:q	DKFN?h
n:quartal	[a?>;/
n:quarter	V40D>a
n:que	R<OLFX
n:quello	@B9?Za
n:questionnaire	<J<Dn6
n:qui	YTa6@C
n:quittung	CKNMFa
n:quote	b=1B:a
n:r	M<?D0e
n:rabi	06N@eB
n:railcard	IGiK@8
n:rais	5HGKGo
n:ran	AK2KCo
n:rappel	8A7H5v
n:rata	aT6@5L
n:rate	_BQB9J
n:rating	YL>MGO
n:rd	YS6D?O
n:re	OA@H[N
n:reach	T;SPBQ
n:read	*>E?Th
n:ready	H95D/n
n:rec'd	L>C@A^
n:receipt	1F:EDo
n:receiv	?=>SGm
n:receive	PDW:PN
n:reception	^MFYH?
n:rechnung	IEEKEf
n:rechnungsabschlus	FFDFDd
n:rechnungsdatum	G;AFAc
n:rechnungszeitraum	ELJMJb
n:recibido	=IHMIf
n:recibo	Kr0>;<
n:reconduction	=@2dBP
n:record	M?ED/b
n:redeem	EEL>4b
n:reference	LE:LQ]
n:refresher	9DaD7W
n:refund	*A>GTl
n:reg	DMIM;m
n:register	A63@iZ
n:registration	O@^A3J
n:registrato	HH;LFk
n:rehearsal	8G?FaK
n:reiseversicherung	FEV@CQ
n:reken	dS0</L
n:releas	NG:MFZ
n:relevé	<5;?Mp
n:remain	S@d;H<
n:remi	CF?H=o
n:reminder	.F?J=x
n:remit	fH>I>E
n:ren	:BYGEP
n:rendez	6AGJdL
n:rendre	N<7@r,
n:rendu	7?CIBq
n:renew	PTKE&Z
n:renewal	/O]U,M
n:renouvelle	JKb?L>
n:renovación	0WZU/C
n:rent	aK4=OM
n:rente	8aPHBO
n:renueva	BO4DJd
n:reopen	=H8H<o
n:repa	FKJOMc
n:repair	/EVD4]
n:repayment	m:6B5<
n:replac	7GVH8g
n:reply	0CEELd
n:report	L@>H9o
n:reprend	=A@K@k
n:reprise	7IDK^O
n:request	EE5HaO
n:requir	U>i?67
n:resident	@EHT<a
n:rest	]7SC.K
n:resta	PC.Z3]
n:reste	DF8cQN
n:restmüll	CGHNIh
n:result	@I;H<m
n:resumen	DCDLId
n:retir	DK8NAm
n:retirement	AHHNLc
n:retour	A>9GPa
n:return	"@7Ya[
n:rev	:EAK>m
n:revenue	IK@I>a
n:review	*:.@]s
n:revisión	AC?HEd
n:reward	:FaLII
n:reçu	H>VS?U
n:reçue	:D:[;f
n:rhône	GIFKFi
n:ricevuta	HECKHc
n:ricevuto	EH?LCg
n:richiamo	BHEMDf
n:right	TH1E[S
n:rilasciata	HG/K=s
n:rilasciato	GG:K?p
n:rimborso	<GHG>g
n:ring	KD4BXU
n:rinnovo	=31b6d
n:road	>C_B?M
n:roll	@H8HaT
n:rond	Q^1;5T
n:roof	3FEIT[
n:room	L:-<bS
n:rosenmontag	DKDL2o
n:rota	8K9INf
n:round	ZC:FMP
n:row	;JXKFR
n:rozeboom	BGBMGk
n:rs	P77F4^
n:run	N8LDQU
n:rundfunkbeitrag	=ZLNCa
n:runs	AKUA8a
n:règlement	U=@?@T
n:régler	c<@C3K
n:réglez	TKJB>X
n:réglé	B.@FDu
n:réglée	=WJIGR
n:réouverture	DHFL;h
n:résiliation	4?1s89
n:résilier	>JKS8Y
n:résilié	BICDHd
n:rückgabe	5?3<o<
n:s	/?fAPG
n:s'achève	EErCA-
n:s'arrête	HHbID@
n:sa	8BRHTV
n:sabato	88H:m:
n:sail	KCaH:J
n:saison	@HAICe
n:salary	KN9MDa
n:saldare	kECH@9
n:saldata	>C?LIj
n:saldo	S0L@:_
n:sale	2O&DFy
n:salida	5E0I[U
n:same	U[4EWG
n:samedi	NCF@h<
n:sampl	FMAMCe
n:sample	LJIMCc
n:samstag	U@13YQ
n:sans	Z?IM_8
n:sarà	L65BX]
n:sat	O9"=fF
n:saturday	aC9?c=
n:saving	Db4JAZ
n:saw	>G3KBq
n:say	Y=-a]3
n:says	B8aA,Y
n:scade	aMV:Y*
n:scadenza	cMTH27
n:scadenze	o5:FE3
n:scadeva	7B:KBn
n:scaduta	4?CMKq
n:scaduto	>H=L@k
n:scala	:C4IeG
n:scale	FKEMDe
n:scan	;E;F[O
n:schedul	Ue3@.?
n:schedule	f6CHb/
n:scheme	>EZIDW
n:schließt	BDl=<6
n:school	L>IP9a
n:schreiben	IL8]?^
n:schrijven	Qd>D;<
n:screen	:JYLe<
n:scritto	8G;;Gf
n:se	;BW*Jb
n:seal	?G^JMD
n:season	%AN9R_
n:second	m:9A)G
n:seconda	O>IM^L
n:secretary	CI6Vc<
n:secretaría	=L>ER_
n:security	EGSJ=Z
n:see	KB?EL]
n:seen	HG8C3m
n:segreteria	SD<TSP
n:seguro	>?8A@n
n:seit	A?2BAx
n:semana	GK;I>l
n:semester	KE=MEc
n:semestre	1:dC?X
n:send	a<S72Y
n:sent	5><G3~
n:senza	cL<QW4
n:sera	/fI=LN
n:seront	9=YCTU
n:serv	9G9D9r
n:servic	6FDBIj
n:service	/=WAHd
n:servicio	AA8H?n
n:será	6TM=Aa
n:session	P;1BWQ
n:set	_32=CW
n:settl	YB-D1a
n:settle	wE4>/9
n:settlement	o??G=4
n:shall	M:aB=O
n:shar	8K@KaR
n:shed	8AZKUY
n:sheet	1HDKSn
n:shift	QHXJ9O
n:ship	Y82G9V
n:shop	I:Y;;T
n:shot	>F5KWV
n:should	;?J>,u
n:shout	;K<Yd5
n:show	QC<I1f
n:shut	B>TBHZ
n:si	X?EOLQ
n:sich	8EH6nP
n:side	6L8K>p
n:sie	W=@SWH
n:sign	;<7JEp
n:signature	7@aDCR
n:signé	:?S:Q]
n:sim	UG:DCh
n:sin	W0RNKN
n:since	7F"H?~
n:sind	?;<6Gq
n:singapore	7E>LaH
n:sino	UAeB8;
n:site	bFVI7E
n:six	aB2?fC
n:slip	;CjWG7
n:slot	8I=GUa
n:sms	?GC^>R
n:so	l48PCG
n:socio	QI@IAc
n:sofa	CIHOJe
n:soit	eAW>S*
n:sola	8]5CFY
n:sold	7H6F0{
n:solde	Y3;EBX
n:solicitor	9B>IBj
n:sollecito	?C?L<l
n:solo	?CI;>g
n:some	SL=KJ^
n:somit	MCeFDC
n:somme	]3B@@N
n:son	c5V;&H
n:sonntag	FG:XXM
n:sono	AHaC=O
n:sort	_K>D:Q
n:souscrit	LJ>KJf
n:specificatie	9BIF@k
n:spedito	BHJJ@f
n:spend	2GgACG
n:spent	XBnG5+
n:spese	<L=UYQ
n:splatnosti	eEAE;@
n:sportello	FG[<WC
n:spring	W>;F>V
n:spätesten	[8@c>G
n:staat	FR081g
n:staff	4I;FNi
n:stamp	fH7G?@
n:stand	E6F;6k
n:standard	EHGIIa
n:start	UD;BNa
n:stata	E@DMFh
n:statement	9DBJEv
n:station	5GHDV_
n:stationnement	BFXI=V
n:stato	?>BI;l
n:statu	9GPHCg
n:stay	(CU>'d
n:stefan	FKaM?K
n:steigt	AEBMHd
n:stellplatz	<KfID>
n:step	NG?H_K
n:still	c9;TQE
n:stop	E8ma%:
n:stopt	F>p3@6
n:stor	BJAMDi
n:storage	@FAEPi
n:storten	qDC?;1
n:street	/E,FRi
n:strom	;L@LCh
n:student	4D4J=u
n:studio	>:LS<_
n:stuur	>JJ?h<
n:su	TPA8QU
n:sua	@GICW[
n:submitt	RH=HUQ
n:subs	]HXH=C
n:subscription	PaML6J
n:such	TJ8HA_
n:suivant	6^>IBW
n:sul	SYFE;P
n:sulla	EdVGG8
n:sum	jG@JD?
n:summary	;GBLMg
n:summe	QO?ECR
n:summer	P>.=]U
n:summon	DNCLcJ
n:sun	9>3E]R
n:sunday	a7.QeD
n:suo	FaYA0I
n:supper	9HAIOh
n:supply	@EAJJj
n:sur	XaI?C<
n:surcharge	gMCJG;
n:surgery	]K?H<S
n:suspendu	@L[LIM
n:sweep	AHdLC?
n:swept	AKGMHi
n:switch	39ZX=Q
n:sábado	?@:FaL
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
n:tarde	X5LaL<
n:tardi	J<8_XE
n:tarif	=?VD=^
n:tariff	?DaJ@G
n:tarihi	dB7F<C
n:tarjeta	BN4:;h
n:tasker	FIIMHb
n:taux	>IfJH=
n:tax	TISD7O
n:tb	CLaJIQ
n:teacher	@L2HW^
n:team	9HPHbD
n:technician	@J<J3q
n:tegen	n,J8P<
n:teil	k=<C>9
n:teilbetrag	R5HKDS
n:teilen	M=@TGX
n:telefoontje	AJa_95
n:telephone	9E=D@k
n:tell	4GFaa"
n:tempo	]D+:QQ
n:ten	X7OWQA
n:tenancy	;C;FAm
n:tenant	4ASEM^
n:tenzij	SK=eC6
n:term	:=Y=8b
n:terme	:<mB9;
n:termijn	fP=?:B
n:termijnen	h<HIF=
n:termin	j3";LB
n:termina	J3s:18
n:terminat	6At@37
n:terminate	@GnX=5
n:termine	Z8hBD:
n:terminplan	:HIKHh
n:terrace	AG>LYR
n:terug	=769kE
n:test	*=DIUe
n:text	9I6RWR
n:th	T<9K3a
n:thank	IDCB<g
n:that	SJQT_:
n:that's	r;U>-*
n:their	EF37;p
n:them	;>Y8aF
n:there	<BWF2c
n:these	V=dML0
n:they	*<fF0K
n:they're	_JaK;?
n:third	PKHL>W
n:this	V?FJCY
n:those	M?CCLa
n:three	c5QF6F
n:through	>/oB"M
n:thru	27i>7G
n:thu	9C6D]W
n:thur	G<N@VP
n:thursday	X9)SfB
n:ti	SYR;W9
n:ticket	*<U<fE
n:tiendra	FH?LDb
n:tiene	_D>YLO
n:til	8JaKBT
n:tiling	N>9NLY
n:till	N:Y55W
n:time	cS8N7N
n:timetable	:I4A>q
n:title	GL@J6o
n:to	I@dCRN
n:today	9IPLJe
n:told	CL@ZWO
n:toll	MICNIb
n:ton	4aEIOU
n:took	?I9K=m
n:top	IXOC3X
n:tope	h8?]72
n:tot	A9ZIHW
n:total	IXX@?N
n:tout	;DdF=H
n:toute	7GQ:N]
n:town	VGDK7X
n:trade	HK@MKd
n:train	;FXH9V
n:transaction	QE=I9a
n:transfer	K:TE8[
n:transferencia	K/6<<b
n:transport	<WBJFZ
n:travaux	CF?LAi
n:travel	PE^@.P
n:treasurer	b@1E2W
n:treatment	5CNJ[T
n:trial	9CIC=c
n:trim	EKKNGa
n:trimestre	S5<AUU
n:trip	,;OC-f
n:troi	U5DGEY
n:truste	:NIN?m
n:try	b;:H>M
n:tu	Kh>DXB
n:tue	9D7GeG
n:tues	bC7EXC
n:tuesday	M51OaN
n:tuition	aKONLB
n:turn	;FJ@7m
n:tussen	9<:CX[
n:tweede	ZP>D5W
n:two	W;Y:TG
n:tx	XL=NJS
n:término	<By<;*
n:u	a.IXHJ
n:uhr	;ELE*k
n:uit	<DXSRF
n:uitbetal	8;:?8p
n:uiterlijk	c0:YX;
n:uiterste	e,8Z7A
n:ultimo	[LAG-V
n:um	lFFD;B
n:un	U8CC9d
n:una	^FKX6E
n:under	3AJX9f
n:unica	j@AKG=
n:unit	C:bAGI
n:unles	aI@a;>
n:unpaid	^80E;P
n:uns	AIJbRC
n:unser	=BU<6h
n:unsere	EJKMBc
n:unserer	GJCLCd
n:unterricht	^FAHW@
n:untersuchung	BMHLEf
n:until	8=gABU
n:updat	7EYDBa
n:update	d@3D8^
n:upper	DH@LAi
n:upto	_<ZE7B
n:us	F;C^QV
n:usage	FNBNHe
n:use	<<k0GI
n:used	.?hA4U
n:using	9BcA<Q
n:usted	e9<B5Y
n:usual	^;@MHW
n:utrecht	GF<KCh
n:uur	?KgaT,
n:uw	&HLJMc
n:v	1A'E^a
n:va	V:XD[9
n:vacacion	BK>I<i
n:vaccination	3BEDeN
n:valable	4>Y;*Y
n:vale	/Ej?Q=
n:valeur	9^JKHJ
n:valid	A@TBC[
n:valida	VFjE95
n:valide	CILD@[
n:validez	EIoIC3
n:validity	6>a@3M
n:validità	@Di>E>
n:validité	?EbEAC
n:valido	:FaB;J
n:valt	:@_BAS
n:valuation	;F:JYT
n:value	0@7FcU
n:valuta	?_5>9Y
n:van	6NOBFd
n:vanaf	,PJ<"s
n:vast	<AZTYF
n:vat	9]@KKP
n:vehicle	@C^K=W
n:vence	aLT:29
n:vencimento	TX4DEM
n:vencimiento	ZMS9O=
n:venció	FC8KEj
n:vencía	=BENKj
n:vendredi	O<QXML
n:verfällt	3=uH>-
n:verlengd	LA8>Hl
n:verliert	IHhKF6
n:verloopt	66gA6H
n:verlängert	@C;6:l
n:verrà	5aGAOM
n:vers	968GTe
n:versamento	<=CJKg
n:versammlung	HJAN9i
n:versato	K<DF;a
n:versement	T>2C.a
n:verser	q9@D:6
n:versicherungsbeginn	DFBI;g
n:versé	G=<JAl
n:vertrag	0@VAKW
n:vertragsbeginn	FB/CGt
n:vertragsende	=:c^95
n:vervaldag	a].9.K
n:vervaldatum	UYM:5E
n:vervallen	.<WD3U
n:vervalt	[0^A8B
n:verwachten	h?GGa-
n:verzeker	=:J<Db
n:verzonden	<D>L;t
n:via	CV3@K^
n:viern	aD6][-
n:vigencia	5?KB<c
n:vigente	@HfCA?
n:vigor	5@WE2^
n:vigore	DKAH>e
n:village	;K;KcF
n:virement	U;GDCT
n:visa	BWDB>_
n:visit	J9CCSZ
n:visita	7@BAFk
n:visite	=E0EKf
n:void	/AnH:?
n:voldaan	07AIDu
n:voldoen	a8<E?I
n:volgende	YO3>FU
n:voluntario	U>8EDa
n:vom	3B?GF|
n:von	a-[32W
n:voor	Z<6FcG
n:vor	KAQB5b
n:voraussichtlich	9?9I>s
n:vorauszahlungen	y7FFD(
n:vos	W,BD3V
n:votre	5g6SKR
n:voucher	;JNK^N
n:vous	V%GEYM
n:voyage	=B_H=J
n:vr	AAG>N^
n:vrij	AL9C5l
n:vrijdag	T3WA_<
n:vto	f5?KI>
n:vuelve	F@?LEe
n:válida	8Df@=D
n:válido	@La=;L
n:vóór	R1HPaA
n:wage	JY5H7W
n:wait	aL1HOG
n:walk	;H6I:r
n:want	b94+QI
n:war	VC7F1b
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@DZF;K
n:wartung	9C]JRJ
n:was	1B/JA~
n:wash	>GXL:a
n:wasser	Z58H=a
n:watch	>FU=8X
n:water	DE6F7s
n:way	GB=K9l
n:we	Lf@BPF
n:we're	EDYE7Z
n:website	>B_LUD
n:wed	S:->_I
n:wedd	TD6JVO
n:wednesday	U?/IaL
n:week	I<@=Qb
n:weekend	>K8KCl
n:wel	TLZX97
n:well	7]^J<M
n:wenn	RWEa6D
n:went	6?1JEu
n:werden	L]0?.Q
n:were	ED5I=j
n:wertstellung	G>?E@a
n:wet	DI@J@f
n:weten	@HTXO9
n:what	[?AC_C
n:when	bZBADB
n:which	^K:6bH
n:who	DH4QUa
n:wie	W?IMUK
n:wieder	6D8FaO
n:wien	EICM=i
n:wij	@N1JgM
n:wil	DI;_>T
n:will	HHT@@a
n:wind	8IaF?K
n:window	RE<H;[
n:winter	5F4G2y
n:wird	8^A6;a
n:with	FVQ<HX
n:withdrawal	Vb4?[5
n:within	CA;I3g
n:without	_D;0]L
n:wo	9D7;WY
n:woche	eH>EAE
n:wochen	RLf8@6
n:woensdag	>HPPaE
n:won't	7BNFBh
n:worden	UW=AUJ
n:wordt	OU'6=g
n:work	1BT>[R
n:workshop	KL?LIc
n:world	DL@H;g
n:would	;?4@.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	2J:gU3
n:written	Q<'WQ[
n:wrote	BKKNLc
n:wurde	9>+E;|
n:wäre	B?4IBo
n:x	>D>MHq
n:year	F;N=6j
n:year's	BSaL:E
n:yearly	;:IGEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FbH3r
n:you're	a=@:HW
n:you've	ZKWIY;
n:your	QVB@MX
n:yourself	gJHJ@C
n:yr	/TeE0C
n:z	PF:JBZ
n:za	F@:=aN
n:zaal	IGBKg;
n:zahlbar	TW8=<P
n:zahlen	iD<D=C
n:zahlung	N:=>9a
n:zahlungsfrist	_=FKIF
n:zahlungsplan	hFMML9
n:zahlungsziel	c,5?9E
n:zaragoza	?E<K<n
n:zaterdag	S<89k:
n:ze	CDa=Y:
n:zeggen	CE?g<<
n:zeit	9KZI@O
n:zeitraum	4D4GB~
n:zelf	R?SBe3
n:ziehen	U]DG<:
n:zijn	R9*UNY
n:zimmer	AIINGe
n:zinsen	>L@H>g
n:zo	D?FARW
n:zondag	7AGbi2
n:zone	5HHJ=i
n:zu	d9KA3J
n:zur	=8Z>VJ
n:zurück	aCIM<L
n:zwar	]TBY5H
n:zwei	aGTJK=
n:zwischen	JNEIHd
n:zähler	HIFMCe
n:zählerstand	AK9?hL
n:{x}	PDiECN
n:¤	fHAC>U
n:ª	Y8=J:Z
n:º	a]2F4<
n:à	BJfNV=
n:ça	aHTED>
n:è	AGT0fF
n:échue	<9BIGp
n:échéance	VQT<7H
n:édité	>>:HCm
n:émis	DJFNIi
n:émise	<FBMFp
n:énergie	GHDKEk
n:établi	HIKMBd
n:était	5H=KFn
n:été	@95TCo
n:être	8FCXTU
n:última	:@K90j
n:último	BQ29;j
n:über	>BdG>A
n:übergabe	8D=K<o
n:überweisen	S9BC?Z
n:überweisung	G>>=4f
n:überwiesen	6<AKKn
n:übrigen	9?SD[M
n:त	eGBID>
n:थ	eGBID>
p:!	68H5Yn
p:%	KMZ:?V
p:;	MU<8ZR
p:?	"8B~[9
p:a	?PNPTT
p:aalst	?HZI9L
p:aangetekend	FFc>9N
p:aangifte	T;GBaG
p:aankoop	>HeC_2
p:aanman	<B@M[X
p:aanslagbiljet	BLGMIi
p:ab	9UJSaD
p:abbiamo	[@6>Dd
p:abbonamento	"LoYJ6
p:abbuchen	cBILAM
p:abbuchung	47<TbD
p:aber	a?O9WG
p:abgabeart	@G=MEm
p:abgebucht	6aLA_>
p:abgeholt	HDZI@T
p:abgelesen	>J>HU_
p:abgerechnet	_K8C-W
p:abgeschlossen	*:9a>u
p:ablauf	<@JQKY
p:able	K[@M_>
p:abo	8:;VaM
p:abonado	SCjD5:
p:abonar	m:CI?7
p:abone	[=4ENW
p:abonnement	L]8r'H
p:abono	1ZPB]J
p:about	'FV@oF
p:abrechnung	[ADMEa
p:abroad	2MaK^U
p:abschlag	S[8E=I
p:abschläge	W[@IDD
p:academic	[D;G@J
p:acc	EhHM><
p:accept	T:9="n
p:accepté	aGJFa9
p:acces	>K@MaR
p:acceso	>DcE@M
p:accident	;C?F9r
p:accolta	SA@KAX
p:acconto	[EDE[;
p:accord	aNZLK=
p:account	WJ>HMT
p:achebe	GK;LWW
p:acht	1AQAGe
p:achter	UY?J0U
p:achterstand	e<MJ>J
p:acorn	bH>L?K
p:acqua	i;2FO@
p:act	RLDK@a
p:acta	@DCL;k
p:acte	?BaG>S
p:action	?T:W8e
p:activa	H^=NNX
p:actual	Zf5<BO
p:ad	JBbC?E
p:ada	;InKI8
p:add	aI=KSN
p:adda	DLOK_>
p:addebiteremo	DGGZb8
p:addebito	CQDO+e
p:added	W:9aQK
p:additional	aTGMJ?
p:addres	<>U>Jc
p:adeyemi	@PHJaS
p:adjust	<E9JWe
p:admin	c=HLCG
p:administration	CELMJa
p:admission	PH3I'l
p:adre	6F?K^I
p:adult	Q>e>0B
p:advance	e@A?<P
p:advice	0FAMHv
p:aert	;F<LCm
p:af	Kg]V16
p:affect	:Z@KPc
p:afgegeven	AVeH6A
p:afschrijv	0;Kp0:
p:afvalkalender	7F6J9s
p:afvalstoffenheff	AKGNMc
p:ag	JD9H9a
p:again	a2CLaD
p:against	GEZH5Q
p:age	?F4ILl
p:agence	=E>G<l
p:agency	YB^DO;
p:agenda	;D6G[T
p:agent	5FiATI
p:agm	]I2DMM
p:agre	W6VEFN
p:agreement	E0PJaL
p:agriturismo	FG>Kg;
p:ahead	);@TpL
p:ahorro	6^XH?T
p:ahoy	CNQK9b
p:ahí	[?<T7a
p:ai	;;c6EV
p:aid	BDbHi.
p:air	VNYM=H
p:aire	KKFNa@
p:aktenzeichen	7JLNAn
p:al	ANPQ3a
p:alarm	->a=ZD
p:alder	JNWM?V
p:all	CN7@]a
p:alla	XXE<:Y
p:alle	HE;Y?f
p:alleen	9?_?g1
p:allegato	fCXG7<
p:allemaal	^J?L<N
p:allen	Y>OH1[
p:aller	;<5e7N
p:allow	Z=VWX;
p:allowance	:aaKO>
p:almeno	C@Z;7^
p:almost	13ZK<k
p:along	6IXIOU
p:alquiler	;[NIGR
p:already	:CXP%n
p:als	NSM1YK
p:also	=TQ1aL
p:alta	5Bf>7Q
p:alte	WW5>_A
p:alto	;L:D5p
p:altogether	EcGLFI
p:altri	<Y/Y6R
p:altro	,MEn7M
p:alumna	dB7FYF
p:alumno	0;LJ=o
p:am	?JX6^M
p:amende	<DDJIf
p:amount	DLKFGa
p:amparo	CEPMEa
p:amrani	BI>[Dd
p:amt	Y<]B:G
p:an	,ZPT4h
p:anbei	8XRH9]
p:anche	*INVOS
p:ancora	mQXH>4
p:andere	RW-h0F
p:anderen	;I>HTX
p:angepasst	ALNNMa
p:angestellt	BN?LWR
p:anil	KNJOCc
p:animal	DLSG:_
p:anke	6AYANa
p:anne	=H@H^O
p:anneli	c9cAQ9
p:anni	.3QGLa
p:annika	:ZPGb?
p:anniversary	CIqG76
p:anno	3R]eH>
p:annual	S[SM?I
p:annuale	9CWJ4a
p:annuel	P0c[E<
p:annuelle	LeI89G
p:annulée	<HFLHh
p:annuo	@]<IHa
p:année	,a8SNY
p:another	DXBg4Q
p:anreise	DJ=>jH
p:ans	2Na5d=
p:answer	VI5EOZ
p:anterior	HQFJ:^
p:antigüedad	JM=NJh
p:antrag	6Ba@SS
p:antwort	:H[DdB
p:anual	T;Hb.M
p:anulada	+G<H>t
p:any	"VESUf
p:anyone	9JTE4b
p:anyth	(jOUe9
p:anzahlung	aC>J>P
p:apartment	NM_MZ=
p:apk	@APF<c
p:app	XLHc,F
p:appareil	<AJHF]
p:appartement	7G9KLj
p:appeal	ME=F0b
p:appear	SJ9IVZ
p:appli	SC7^'c
p:applianc	SLAN<e
p:applicable	T^>MGH
p:applicant	6GJEU]
p:application	]M?DTJ
p:apply	3FTHDh
p:appointment	NF9=3m
p:approach	IM@MGj
p:approv	9A5CTl
p:approvato	a?=J2T
p:apr	XH6HA[
p:apre	;G@Le@
p:april	E^[=5P
p:aprobó	e?IL>B
p:aprè	C:SLNX
p:apt	@JLLC_
p:aquí	M>6Ai<
p:arbeitsprei	I>P<=Y
p:are	P:QH]H
p:area	CFLJBb
p:aren't	ILaCHQ
p:arequipa	BG?MBk
p:armando	JK6LBm
p:around	9G?HeJ
p:arrear	h;/D5I
p:arriv	0aC?Ec
p:arrival	@?76iH
p:arrivato	^DVE?J
p:arrive	W7QW"X
p:arrivé	?Y@G_H
p:arrivée	@EX=aF
p:art	ORBaX>
p:article	JHRF;a
p:artikel	=FdIYB
p:as	LR7BNb
p:ascensor	PY:F>V
p:ash	DNLNFb
p:ashgrove	HNGOKa
p:asistencia	F@9K?d
p:ask	]DWCZ8
p:asked	X=FLVL
p:asks	?NRa7M
p:assess	_BYK9?
p:assessment	j>-DXG
p:assicurazione	XCXD^7
p:assicurazioni	?b:Gd;
p:assistance	8MXBM]
p:assur	8E[JJO
p:assurance	aDEPJM
p:assuré	>RbIQ@
p:así	"aTV8c
p:at	MCJGdJ
p:atelier	7F=CLd
p:atención	CFGJ@g
p:atla	=B<Kaa
p:attach	9LCJc[
p:attend	/G'9nP
p:attestation	<GPA>a
p:attiva	_6B[3O
p:attivo	MVbCG@
p:au	:NGG^X
p:aubin	HLBIb:
p:auch	I[NZ%S
p:auction	H]:C/a
p:aucun	ZPh:W,
p:aucune	7[9RKa
p:auf	[IS?;T
p:aufenthaltserlaubni	<JbHV<
p:auftrag	bCCL=P
p:aufzug	oH<IW2
p:aunt	[@aX6=
p:auparavant	MMgGE9
p:auprè	@JHN^M
p:aura	]MSD^;
p:aus	OPQG0a
p:ausgeglichen	aJ?B:Z
p:ausgestellt	<BmE7=
p:aussi	Q>N@UP
p:auswei	@GS>VT
p:auszahlung	'8bG=W
p:authoriz	CI7LEl
p:auto	Ua9e;@
p:autodraft	d?HKAF
p:automatic	0qESA8
p:automatically	VTAd1J
p:automatico	HU_W4<
p:automatique	OS<W[L
p:automatisch	6],eLQ
p:automatische	8e:OIJ
p:automática	2Z3k2K
p:autopay	4i6JAO
p:autr	RI>JaN
p:autumn	G@PJ?_
p:aux	0<PB9j
p:außer	HL=MCk
p:av	3@cI7S
p:available	[EVK;J
p:ave	]G8K9V
p:avec	"=_W6]
p:avere	FGDJEe
p:avez	YV&_YB
p:avis	NG9V9h
p:aviso	NQF=NZ
p:avoid	5HGMa]
p:avoir	CEFLHj
p:avon	3<L8[f
p:avviso	h.F=)S
p:award	"6aAJg
p:away	P:=3Ig
p:aydın	Z@INLN
p:ayuda	16<EUg
p:az	aFVH7F
p:año	"[JiAM
p:años	&-V6WZ
p:aún	HGBNh8
p:b	;ITDdK
p:baby	:KfIV;
p:back	CY>PQW
p:bad	FC_G5[
p:badge	EWq?18
p:bags	:YM?>_
p:bail	89qL95
p:baja	RGUFc?
p:bajo	0>4^8a
p:bakker	YF@N?M
p:bal	g>>K?C
p:balanc	RACNCd
p:balance	K0QH,h
p:balcony	;ICM]Q
p:bald	@SeQ;<
p:balie	HE_GbC
p:ballot	<J@K[N
p:banca	b=<_6F
p:bancaria	_W;A6O
p:banco	kaQ<"6
p:band	TI:K9_
p:bank	JW;ISV
p:banque	^4;CNZ
p:bar	LCI6UV
p:barca	aFaF8F
p:barn	LEeHI?
p:base	P>XAa?
p:basi	;GaDCU
p:basic	9[6JGf
p:basso	?J;FGk
p:basta	EK?H@h
p:batch	GK5I>g
p:bath	HMGO>e
p:bathroom	aKMMV9
p:baumbach	aJGMKD
p:baustelle	=KZFZF
p:bay	PI6L8m
p:baño	<DFNGi
p:be	?KE:aV
p:beach	INEMEc
p:beagle	HBYK?N
p:bean	AI3JUe
p:beat	CJ;LHk
p:beatrix	JM?Hg>
p:because	>UXDVR
p:becom	aJ>H?S
p:bedankt	^>TEOE
p:bedrag	3hN6ST
p:been	HBg7LJ
p:before	cAD7LK
p:beforehand	;KGaUF
p:begin	^2SMME
p:beginn	?7T2KT
p:begint	AI9bPH
p:begleichen	VD[J_:
p:beglichen	?HVKC]
p:begun	<KNJ@[
p:behalten	>Jp2M0
p:behind	fBH>MC
p:bei	T=[6KQ
p:beim	Y:V:NI
p:being	@BS9YV
p:beitrag	Y]7]F<
p:beitragsnummer	;JKOGh
p:beitragsrechnung	]>7B?T
p:beiträge	NaLNN>
p:bel	<@MBWR
p:belastingen	HICLFa
p:beleg	77EJ>p
p:bell	HLHJ3d
p:bellen	FHOK@a
p:below	W>CBFY
p:ben	^S:FAK
p:bene	@HWA8X
p:beneficiary	AM8NKm
p:benefit	C94CGw
p:bent	aO".kE
p:berechnen	l;9E^4
p:bereit	6H5@8t
p:berth	SC0W5o
p:bescheid	c^1@14
p:besoin	dD<B5W
p:best	aICK?O
p:beste	;PG@VX
p:besteht	=?aV6Z
p:besteld	OI=I8k
p:bestellt	a@3ITH
p:bestätigen	?ICE@h
p:betaald	a=^IX;
p:betaaldatum	2EV<]M
p:betaalt	fa:='?
p:betal	C[XCbF
p:betalen	e4+1=^
p:betrag	FK<8_W
p:betreft	MD5B:n
p:betreibung	@FjJU4
p:betrieb	iA<IK=
p:betriebskosten	ENALFf
p:betriebskostenabrechnung	=IFKIh
p:beträge	@_DKGN
p:beträgt	f[A<5>
p:better	@JSF=c
p:between	;VA7Le
p:beur	=7ILIj
p:beurt	9R@He@
p:bewoner	=C;JS[
p:bezahlen	e@BKV>
p:bezahlt	AK.=]^
p:bezoek	ZJX?TA
p:biblioteca	?D=JEk
p:bibliotheek	FD;I:h
p:bic	CEINKc
p:bicycle	;_ZL?E
p:bien	G4P=P]
p:bij	GVC0jC
p:bijdrage	Ik5@RG
p:bijna	F<U9g@
p:bike	LFcBa8
p:bill	jV-I?H
p:bin	5WAK<h
p:binnen	6LW5Ac
p:bins	LJ;K:f
p:birch	EAENGf
p:bird	9HAGcF
p:birth	7HPJ[Q
p:birthday	;IPIZH
p:bis	IQ?NLZ
p:biscuit	H:B?][
p:bisher	]]59QJ
p:bist	DH^H_5
p:bit	MaSH4O
p:bite	p4JNK6
p:bitte	TG7@L]
p:bitten	3V?];e
p:bl	CJMOKb
p:bleibt	IE=X+f
p:blijft	EKWY0L
p:blijven	4K[U0Z
p:block	PD@ITY
p:blood	*?=F[^
p:blue	ODmJ6:
p:board	hN"FEL
p:boat	DIULbB
p:bodega	@G>a<_
p:body	@LKRIe
p:boek	aA:KYG
p:boete	RH6>bM
p:boiler	E=aDg5
p:bois	?[LMIR
p:boleta	Z41=O^
p:bolletta	5d+@;j
p:bollettino	i=M^1<
p:bollino	@=RJ]G
p:bon	aDHB5T
p:bond	O8BMT]
p:bonifico	^5V>BA
p:bonjour	S,QMUN
p:bonne	BG7D5s
p:bono	0Ac>DG
p:bonu	2A?EXm
p:book	NH1;_V
p:boot	=MCNBm
p:booth	YNDM>V
p:borgo	CIOJ9e
p:born	<E9ITa
p:borrow	fL@L:B
p:borrower	SJ>M]B
p:bosco	4<nL:>
p:bote	?@h?:B
p:both	]c=IK=
p:bought	O:v;+0
p:bovengenoemde	GFEJJa
p:bowl	RGVHb9
p:box	DPJdGP
p:boxe	;HUE<a
p:boy	aHDL]:
p:boîte	8W_>SI
p:bramble	LF^@Y8
p:branch	)BPcTU
p:brandstetter	kJ>D:7
p:brandt	BBRG4e
p:brauchen	0EMeOK
p:bravo	=?^KAX
p:break	h?DX.>
p:breakdown	6aCMK_
p:breakfast	?I>WUZ
p:brest	LLCLGb
p:bridge	g?7KC?
p:brief	29O9ZW
p:bring	8UF@lD
p:broadband	@>BR_S
p:broken	S?@L9a
p:brother	gC>H7H
p:brought	RCRE5V
p:bruno	bMFLGE
p:brut	(>eJdF
p:bruto	66dLCJ
p:brutto	b?DICG
p:buchen	DaaM>A
p:buchung	CD?J_G
p:budget	V]7Ja<
p:bueno	:D[J^E
p:build	@DbKEH
p:buiten	EA_K=Q
p:bulletin	UB^9KF
p:bundle	BN^Ma3
p:burial	iEOK>4
p:burn	9GaL4Z
p:bursary	%CUG<x
p:bus	RTWa*J
p:but	w9=JK6
p:buy	;B%ARx
p:buyer	.a>J<k
p:bv	=I9MGo
p:c	2IVHRU
p:c'est	XKT?0_
p:ca	<AU@Da
p:cabin	^MAK>P
p:cabinet	E@>H?h
p:cable	GK:J@i
p:cada	L;OB<a
p:cadeau	P8YAJR
p:caduca	=K_6>X
p:caduff	JM?LLb
p:caffè	[KWBW<
p:caisse	7]8H;Y
p:caja	'aIPQX
p:cake	HIAHBe
p:caldaia	/Xa55Z
p:caldera	8KSCFZ
p:calendar	6^CZ<X
p:calendario	;[<Ac@
p:call	VZbSE7
p:calle	.7W:'m
p:callum	4ISH^M
p:cambio	b?9EZ<
p:came	F5f?=P
p:camera	:G<C6q
p:camp	j>LB_4
p:campo	^E?FZC
p:can	RQZN6Q
p:can't	I>P9ZR
p:canada	>KaL@M
p:cancel	:aTf=A
p:cancell	@D3P*v
p:cancellation	:]a]<B
p:canone	Uma<%3
p:cantidad	Q8Z85Y
p:cantine	gLIMGA
p:cap	?J@M_N
p:capital	AnTR+9
p:cara	DL>LUZ
p:caravan	XMLM?Y
p:card	L;lY9C
p:care	XC@AXS
p:carer	?LbLa9
p:carga	7BHe6S
p:cargo	6hNt":
p:cari	@B:H^O
p:carico	fM@C6V
p:carnaval	:J_M?P
p:caro	GL?URX
p:carol	AG4Eaf
p:carpet	?L<ITd
p:carri	+aMTb6
p:carrowbeg	?HPKUS
p:carry	]8YTT:
p:carta	4P[ERR
p:carte	NOt8C3
p:cas	?DZI@U
p:casa	>9JW_G
p:case	34BM*~
p:casella	?DSMEd
p:cash	X;B=<a
p:cashier	=K@I1r
p:caso	UZ,9OT
p:cassa	0>7F>x
p:castle	HLBNGe
p:caught	TM^L@D
p:cave	=K<E@l
p:cd	@><GZU
p:ce	>GXODU
p:cedolino	;EDNFm
p:cello	7JYMaB
p:cena	[G=FUE
p:cent	PVbT/D
p:center	JN>LIh
p:central	P_VG7F
p:centre	E@QZVJ
p:centro	7>L?RX
p:certifi	^K;M@a
p:certificado	K<]FXG
p:certificat	e>M?'W
p:certificate	"C[>Mb
p:certify	GKBNEf
p:cette	"d.UWL
p:cfa	aKBI@M
p:chair	I;@L7e
p:chambre	Z<X>EL
p:chang	GQ.qKN
p:change	E5^5=Y
p:chapel	ANGOEc
p:chaque	>DMULY
p:charg	HaNKDI
p:charge	tG1IDG
p:chat	HLV[@J
p:che	@VSQMK
p:check	KQR8UL
p:chemin	KLGLAg
p:chequ	>KJLJ_
p:cheque	gd58Q-
p:cher	_=^JCD
p:chez	1QOOQS
p:chf	dgGQ26
p:chi	UM_2a8
p:chiara	CMWLa@
p:chiedere	SEXCc5
p:chien	9=aAZD
p:chiesto	?KG@<e
p:child	eB?:d4
p:children	7IDHZ[
p:chimney	KHhLB8
p:chip	=AbJ;G
p:chiusa	:MGI9e
p:chiuso	6KCAZQ
p:chiusura	EI<K3r
p:choir	hGHNH;
p:choos	PfQKI@
p:choose	7H?4e]
p:chose	YUGL<J
p:chosen	5hBJ:W
p:christma	aAEEGP
p:church	fFLA+J
p:chèqu	tHLON,
p:chèque	O7D4Ia
p:chère	PBaUQ?
p:ci	7CSbJP
p:ciao	*/c/XK
p:ciclo	HWSMa>
p:cierre	@:dH:C
p:cimitero	@LAH:k
p:cine	<I7[:a
p:cinq	IBUB;]
p:circolazione	E?JLAe
p:circular	NL;LaK
p:circulation	BK2M@u
p:cita	3;K=fE
p:citation	aHDH@M
p:city	HI8JAg
p:ck	ALMONc
p:claim	"OJ=_x
p:claimant	OH9IQY
p:clarinette	ZFCL=O
p:clas	@7a;c<
p:clase	QB;JCf
p:classe	5?1GQ]
p:classic	9ZST<R
p:clause	IOW[?N
p:clean	:X/BPf
p:cleaner	AaJLUD
p:clear	fKH:FA
p:clearance	aKOL>G
p:clerk	<NCLbM
p:client	WCH7B[
p:cliente	BXL;Da
p:clienti	A?THOR
p:clinic	1A7BgG
p:clinique	VKBK<a
p:clos	:;IOXa
p:close	bNOB'M
p:club	]:6J^M
p:clínica	AGBNJk
p:cm	8D6HQl
p:cn	ENMONa
p:co	FKaF)Z
p:coach	K9RCg?
p:coast	DLENIg
p:coat	HI9K6q
p:cobertura	_TZ82@
p:cobra	QH=Z=Z
p:cobranza	]8@K=P
p:cobro	a8@OR@
p:coche	ZD1M;Y
p:code	8I5U8w
p:codice	]K<H>U
p:coffee	<G8J,x
p:col	@LNEA_
p:colaboradora	;IKKFc
p:cold	]J<Oa=
p:cole	=T>L@g
p:colegio	gJMLF9
p:coli	:J5=Wa
p:collect	AbEXAS
p:collection	_M3@FC
p:college	=H[D4Z
p:collège	ML@JbA
p:com	]B1GZF
p:come	dU"UOM
p:comedor	X+4A9_
p:comincia	=LU@a=
p:coming	=Y^R@O
p:commande	LG6H=c
p:comme	96?XJl
p:commenc	:M]ISM
p:commencement	8HaCCE
p:comment	7ET=bM
p:commission	8CQHV_
p:committee	XH<JaL
p:common	3fbKF9
p:communication	JM<NJh
p:community	HNAN@e
p:como	PZGT]=
p:company	2AU?Me
p:compensation	1@:LBv
p:complaint	7MAMCm
p:complet	,AfC:Z
p:complete	GDaG<I
p:completion	aaaJ>7
p:completo	<IANGl
p:complémentaire	,aVLKf
p:compra	+@X@NT
p:compresa	SWYFT;
p:compreso	Va;=HL
p:compri	[G+OSV
p:compte	BCVQ<a
p:compter	<ATW[F
p:comptoir	EFDCm8
p:comune	a3EBNR
p:comunicamo	2IKLFk
p:comunidad	W8F=dD
p:con	CK<U_O
p:concepto	U35HA^
p:concern	7N9M9q
p:concerne	AGcNH@
p:concert	HIY9EV
p:concession	bHTCG>
p:condicion	^RAC;T
p:condition	@DZH6Y
p:condizioni	AA;aLX
p:condominio	aE<H3Z
p:conduttore	EHYJ=S
p:conero	j?0J<@
p:confidentiality	JN?NHd
p:confirm	#8ZCIe
p:confirmation	?I5JZY
p:congratulation	5I@JMo
p:congé	FS[G@E
p:conseil	KMINAa
p:consent	HJ_F?R
p:consideración	BDaF7P
p:consommation	DLFhF3
p:consulta	;DNDk3
p:consumo	_G3FEO
p:contact	M@QCi6
p:contant	dJ?H3I
p:continu	JW>HDZ
p:continue	9N=XRa
p:continuent	<gGK4D
p:conto	,X1;Yj
p:contract	a2PX;I
p:contraente	aHOW@B
p:contrario	LHKHj5
p:contrassegno	:WOXA]
p:contrat	<HHbDY
p:contrato	D3MWLY
p:contratto	M[HS7T
p:contre	a_RCA;
p:contributie	dIK=9L
p:contribution	SeFM+K
p:controllo	?:_=c;
p:contrôle	=A]C._
p:cook	KO>NFf
p:coopérative	aJ=@;T
p:copertura	@GUL?Y
p:copi	jHa>O2
p:copia	iB3E:G
p:copie	-^?JFe
p:copier	KMjML6
p:copper	CL_D>W
p:copre	>WC@>a
p:copropriété	aA5JaR
p:copy	CEMF,j
p:cordial	KMDMId
p:corn	aI7E2Y
p:corner	MY3I9a
p:corona	a<IKg5
p:corporation	EL@NMe
p:corre	@B9G:j
p:correo	2VRSQL
p:corresponde	JUHDe3
p:corriente	[_>B_5
p:corso	(SKKMb
p:corte	aD:G@P
p:cosa	0^V<]C
p:cost	uY-V<6
p:costo	Z>PZU>
p:costume	rFFI@0
p:cotisation	vY1@E9
p:could	a;LL3M
p:couldn't	gBNHH<
p:council	aNFS;K
p:count	IG/EaO
p:counter	f?9Z?>
p:country	;MCASe
p:county	IC4FaQ
p:coupon	a@&W6k
p:coupée	YB?ESJ
p:cour	VPbVK8
p:courrier	GDk;T7
p:course	[7=>ZF
p:court	ZD>N?X
p:cover	MXaP0H
p:coverage	KAmE<6
p:coût	R@aFCG
p:coûte	Wa9Ga5
p:cpr	8=m@7<
p:cr	%6:I2~
p:crat	6cELa?
p:credit	TDLE"]
p:crediti	@JDJQZ
p:creditnota	HMJOHd
p:credito	*8Q@6u
p:creek	>JAM]N
p:cres	<GFOKl
p:crew	9^@NDT
p:cros	:DNJP]
p:cross	S@4JOa
p:crown	^?QFNA
p:cs	>JDM?m
p:ct	:BDOHi
p:cualquier	VCBJ?S
p:cuatro	JD>BR[
p:cucina	:EF=Wa
p:cuesta	bJaIX/
p:cumple	IYYKF?
p:cuota	ja8]D.
p:current	ANKAIa
p:currently	@FaHXE
p:curso	KEZI<W
p:curti	EMANLb
p:custom	II@H=b
p:customer	a=3DF_
p:cut	_?;E.d
p:cycle	<RXMEX
p:código	^A88aC
p:cómo	V?Z>=Q
p:cœur	HH>M?k
p:d	C1]?@Z
p:d'acier	?WGJFZ
p:d'eau	DG9K9n
p:d'effet	AGd?EI
p:d'habitation	a>>LEL
p:d'hiver	XJ8aSF
p:d'ici	;BG>Ef
p:d'identità	:>iGS?
p:d'octobre	CELLJb
p:d'un	H2G9V^
p:d'une	EFC?Ki
p:d'échéance	?F=KIh
p:d'être	<gES1B
p:da	HY:WaC
p:daan	a>GJ9O
p:daar	9[A_4U
p:daarna	4LLPaP
p:dabei	^WZ?T5
p:dafür	CH3c;c
p:dag	D>BLfD
p:dagen	%+V6aY
p:dagteken	?LYKBR
p:dal	Q:aJHF
p:dalla	W:I;Da
p:damit	ZbKZ9?
p:dan	F=6JMh
p:danach	IMY9DY
p:dance	cL?KX?
p:daniel	DaTK4P
p:dank	5LJ?aP
p:danke	N=MB1g
p:dann	Va>Y+N
p:dans	H>NMZO
p:dass	53KJU^
p:dat	FaYQ[5
p:data	',QARx
p:date	eNECMC
p:dated	6CBF9y
p:dati	9a;LGZ
p:datum	g+<=MC
p:daughter	XIRL8Y
p:davide	8E]GCN
p:day	[@2CO_
p:days	N0YMOM
p:dazu	@LOKS^
p:de	HPN@VU
p:deadline	7G=MHo
p:dear	7HFFWh
p:death	EGEMKb
p:debe	p587(P
p:deberá	CE^aa0
p:debit	"~GIH3
p:debt	gA<AS:
p:dec	K;=E:]
p:december	_i79'I
p:decid	FLJL>a
p:declin	eHBC:O
p:decorrenza	0:sAQ9
p:deduct	HV7J?^
p:defunto	^DIH@I
p:dei	>759pC
p:dein	2X1Y<d
p:deine	=_KA5b
p:deinen	aBDLGL
p:dejarlo	8C.m>9
p:dekk	@HbB=P
p:del	]<I7WR
p:delay	<JAL=m
p:delen	PH=CUP
p:delight	9KFIHf
p:delinquent	DHHM@f
p:deliver	B<H:Bf
p:delivery	M=3?N_
p:della	U9NB;^
p:delle	Q,/;a_
p:dello	M=<C>c
p:delphine	DJ[K>L
p:dem	PYN9FS
p:demand	pE>LC5
p:demande	<>GC3j
p:demandé	?CYARP
p:demeure	gHZ?B<
p:denise	BI9MX_
p:dent	:aIOMT
p:dental	aDQF4N
p:dentro	T@9A3f
p:deposit	i5G@EH
p:depot	MK9JVY
p:depui	X;K5JZ
p:depósito	5>9I?p
p:der	=>BLZY
p:derecho	8<=LAl
p:dermot	AKFNg=
p:dernier	aPZS'>
p:dernière	9_nF<5
p:derrama	[W0B'M
p:derung	HLGOHd
p:des	H4E<cW
p:description	%=DLF{
p:descuento	jDFI;;
p:desde	VDQD*]
p:deshalb	V7;HaK
p:deshkar	YM@MCR
p:desk	L:MY^G
p:despué	:WQCXK
p:dessu	XIC<YM
p:destino	:FbJ5Q
p:detail	+BIFNl
p:dettaglio	DHBOLg
p:deuda	XA=C>U
p:deux	J2R?ZS
p:deuxième	hI3;9V
p:devant	@_NNAJ
p:deve	2E_=3a
p:development	ZMCH>Q
p:devez	^I8D>[
p:devi	MB:CZS
p:devolución	.37F/z
p:devolver	?C?^7^
p:devuelto	T>A@?a
p:deze	e62;[F
p:dezember	Z^2B2K
p:dhr	V>UF>L
p:diallo	CG6MBr
p:dice	^O3>=R
p:dicembre	j26>1L
p:dich	LSP[=G
p:dichiarazione	>KNH_G
p:dicht	CL8MDl
p:diciembre	jMI0/H
p:did	ZDSE>M
p:die	GSK:aQ
p:dieci	9[>QXL
p:dienst	?BTG>Z
p:dienstag	8G2Ci@
p:dies	8I;G;m
p:diese	2E4Eba
p:dieser	IKOP@Y
p:diez	Y?1B5d
p:difference	Le=IAC
p:different	6G=Ue:
p:diffida	]J=IDR
p:digital	YHIL>]
p:dinero	XC;a/^
p:dinner	7?^:3h
p:dir	S4[@QH
p:dire	8X]V<F
p:direct	2oDLDM
p:directly	6LHNBl
p:director	,C;IZq
p:diritto	QCH<h7
p:discharg	e?EOLG
p:disclosure	DLBLHf
p:discount	;CaMHS
p:discretionary	WD@OMR
p:disfrutar	HGBNh8
p:disponible	RGHE:]
p:distribution	:KNNLb
p:district	FH?GZU
p:dit	QO)NNZ
p:dite	;I8mV0
p:dividend	";=J]y
p:division	CMJONb
p:dix	=WSFUL
p:dlamini	HKBNDg
p:do	FN<OXY
p:dob	<B_G2R
p:doc	OF@KCX
p:doce	BGX?B_
p:dock	>K:D]S
p:doctor	QF4CVV
p:document	H=_CRH
p:documento	O>Z=ZA
p:doe	>PIHPW
p:doen	(a%[Fa
p:does	U[P3IR
p:doesn't	iB=Da.
p:doet	]EaAW:
p:dog	[SX:1J
p:doing	1K6Xaa
p:doit	TD2EUV
p:dollar	C>aD2R
p:dom	DJ=K<n
p:domain	V3[41L
p:domicile	>F4DfU
p:domiciliación	TbM=6E
p:domiciliër	_U9[?=
p:dominio	7>P^@F
p:don	Z4@8R^
p:don't	][M[2J
p:donc	CPW4NX
p:donderdag	=D@C;m
p:done	SLS2QI
p:door	MR5TVP
p:dopo	<<EBaa
p:dos	>CQ3R[
p:dose	,9/FOt
p:dossier	I-7=Vd
p:dott	.:cB;a
p:double	MEV=aC
p:douze	6=aP6U
p:dove	<^QKBJ
p:dovuto	e>BH;S
p:down	W6BQ%^
p:dozen	AL9LIk
p:dr	43M<[a
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	D@7F0n
p:drei	V/UCa?
p:drie	ZNaB5H
p:drive	7GCEgI
p:driver	I@aGMP
p:droit	CAe]1@
p:drop	ZA3F:[
p:dropp	BE9LZd
p:drying	FJFNIc
p:ds	JLFNAe
p:du	<S[@aG
p:dublin	ENGM7k
p:dues	V?;EVL
p:duración	-IqL48
p:durata	.;XH5X
p:durch	6C=YcS
p:during	XYRJ9L
p:durée	7;lMR9
p:dus	QWT16a
p:duty	eA>G3E
p:dwayne	CJhMF:
p:dès	8ADCkD
p:débit	MF=JUV
p:débiteur	0CENJq
p:début	2DaIMG
p:décembre	a.5@PO
p:décompte	=?7FY_
p:déjà	K=K?Ca
p:délai	@H0ATd
p:délivrée	:LvJH,
p:démarche	@VBG9c
p:déménagez	=K9^;Y
p:départ	<KZ?[?
p:dépôt	OA@D3g
p:día	:Y8E&u
p:días	b4[9ID
p:dû	l=0>5M
p:e	MUW=QH
p:each	]>VY@F
p:early	VBUF/S
p:earn	5>_EYF
p:earning	<IDNGj
p:east	7I:LNr
p:easter	5G;GNo
p:easy	LH0IZP
p:eat	9M[L<Z
p:eb	EMPM=Y
p:edie	HOHOHc
p:edificio	D@GF]O
p:een	0GMTXW
p:eens	4I94iN
p:eerder	DISJ6d
p:eerste	R(K/"h
p:efecto	JZ~F/#
p:effect	8CJH=n
p:effective	@5n9.F
p:effetto	GGgLM9
p:eggs	EJCK<d
p:egregio	>JNHYV
p:eigen	Dg.EYL
p:eigenaar	1IoKH5
p:eigenanteil	o>[GD/
p:eight	[GXJ:H
p:einddatum	;:6a>b
p:einde	=]5DaD
p:eindigt	?>]P8Q
p:eine	E@V0Db
p:einem	B?PL?c
p:einen	'Xi1Y<
p:einer	:F(<cR
p:einfach	aO=S;L
p:eingang	P;TB=T
p:eingegangen	]C?B6[
p:einladung	HLYHb>
p:einmal	WSWY8C
p:einschließlich	;Z<=]M
p:einstellgebühr	[a?>;/
p:eintritt	CN?MGd
p:einwendungen	GGDJDc
p:einzuzahlen	@JZGZC
p:ejercicio	K=hI<=
p:election	ID?Jg<
p:electric	,FVIFm
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FKb
p:elektro	iAZJ@6
p:eleven	9FdETI
p:eligible	6LLMGk
p:elke	CHh;?H
p:ella	AJYM]@
p:elle	7<dJMD
p:elm	WK;N=^
p:else	LCR>ZP
p:eltern	ZBM5FU
p:elternabend	<E=Fd@
p:email	.CDG]a
p:emergency	UJ:M?e
p:emessa	2CUK@a
p:emil	^=^@7C
p:emisión	eECJ<C
p:emitida	U=9FAd
p:employ	WK7MPX
p:employee	4F#J@~
p:employer	.;R?cY
p:employment	,D:BZr
p:empresa	@DAKWW
p:empty	YJ8C?c
p:en	=NEKaW
p:encargo	^C?J<Q
p:enclos	]7&BQa
p:encore	i7S>X6
p:end	OMaK?E
p:ende	0H7Y_S
p:ended	:JPFS_
p:endet	8DTROL
p:ending	,uS>U@
p:ends	R.RTPK
p:energia	iB3G]4
p:energie	GHDMHa
p:energy	6RbC4W
p:enero	RfV,Q7
p:enfance	HMIJd0
p:enfant	F@NI:f
p:engineer	La4IVE
p:enjoy	=^=HJ^
p:enough	:I0lV;
p:enroll	c?FK@J
p:ensuite	BH5a=Q
p:enter	VDZ?DJ
p:entonc	GC>DT]
p:entrada	[GbKW0
p:entre	?9A9Gn
p:entretien	Ra7Fa9
p:entri	XK<aR5
p:entrichten	aG;>[D
p:entré	JDbEW;
p:entrée	7JcE6L
p:equipment	4aa8bB
p:equipo	@DCL>j
p:er	Z6ALYQ
p:era	S<@<)p
p:ergibt	T:AFEa
p:erhalten	B5JL?d
p:erheben	7D8DRi
p:erinnerung	G4(X/t
p:erneuert	?LWY6N
p:erreur	TLR=/T
p:erst	aD>I9Q
p:erstattung	7IDJGi
p:erste	^NRB/S
p:ersten	aU[B/J
p:erteilen	DGLKKa
p:erteilt	hNaF;3
p:es	6DMBAk
p:esa	>iCKH;
p:escrito	@CU@h8
p:esito	V=e@8@
p:eso	<@UIBb
p:espera	]C4?l.
p:esposito	UJCM<a
p:essensgeld	bPDLL@
p:essere	DL8I3n
p:esta	-a]>JJ
p:estado	COeBDP
p:estimada	:AZAaN
p:estimado	4:aB1f
p:estimat	n@4I]3
p:estimate	RD3FQa
p:estratto	@GKKCe
p:está	RWVQ%P
p:están	5B;?Wi
p:et	D;dS>J
p:etwa	WE:1XK
p:eu	[B9B:Z
p:euch	IHSW?T
p:euer	dI_I>6
p:eur	pa"BF=
p:euro	{a/M@8
p:europa	DJfEFD
p:even	S=U3OP
p:event	6LELCd
p:ever	FKDW>a
p:every	0;6Ya_
p:everybody	6I@M_T
p:everyone	0GW_<W
p:everyth	KD@HN^
p:examen	dEWK]/
p:examination	oF4J0?
p:example	+EYR%W
p:exces	J=ZJ;V
p:exchange	YL;KRI
p:exemption	>LaMWC
p:exigible	i97DSC
p:exp	>HZL=M
p:expect	5H>Aw+
p:expedición	3>lG87
p:expediente	>a@LDE
p:expens	,f<JDU
p:expensa	g<>KFB
p:expir	Z4i=<=
p:expire	-Y^XX8
p:expiry	P4kC.8
p:extend	"=kU&O
p:extension	eB9DU@
p:extra	]N:<0X
p:extract	FMeMJD
p:eyes	7[;HRX
p:f	TI[::O
p:fa	5SORTM
p:face	<JmMK4
p:factur	WJ8NDR
p:factura	WQ1=(d
p:facture	nN8D5E
p:facturé	VF=HGX
p:factuur	V@Z@<O
p:factuurdatum	d<QC9A
p:fahrzeug	>CYI<Q
p:fail	PKVIc8
p:fair	>M<_IW
p:fais	PBJ@aD
p:fait	7;PLTT
p:faktura	Q75B3[
p:falegnameria	cGU?EC
p:fall	a5@?IR
p:fallen	EPUL>Z
p:falta	eH5;QG
p:faltan	aGBAUB
p:fam	0BgA7D
p:famiglia	9WD?2j
p:famili	aG-HSO
p:familia	WWSI5M
p:familiar	ZFaKH?
p:familie	_8QR"O
p:famille	5GMPB]
p:family	V0Y9^?
p:far	aJHD8Q
p:fare	C9RKSW
p:farm	MCaJ3H
p:farmacia	CJAL@g
p:faro	CGBNEj
p:fase	>J8L@n
p:fast	NUU?EQ
p:fattura	a&56@a
p:fatture	6G8KCr
p:faveur	BL;>:e
p:favor	N46A2m
p:favore	_98?2O
p:fd	?NZNLL
p:feb	XZ;H=I
p:febbraio	R:2aEW
p:febrero	ZZPO><
p:februar	ZWFP:K
p:februari	LS2cLH
p:february	68?_>o
p:fecha	aESB=G
p:federal	aFCMJD
p:fee	dZOFC=
p:feeling	:IC]b<
p:fees	f^6>%F
p:feet	@K@Lf>
p:fehlen	O?=CZV
p:fehlt	lF<D;=
p:fell	XH:KLS
p:fellside	BDNN?f
p:femi	@JGN5m
p:fence	U@XG9K
p:fenland	C>FM>l
p:fenna	K:cANG
p:ferien	EMDI;h
p:ferme	IS>MYK
p:fermeture	BF9E:l
p:fermo	>W>CNU
p:fermé	MN@OcB
p:ferrand	@HBC<g
p:ferrante	JM@N?m
p:ferrari	>JEMCi
p:ferreira	GJLI=_
p:ferri	l:AI?7
p:ferry	TJ_JB>
p:fest	L<YG>U
p:feste	?KJG;h
p:festgesetzt	s<;K;;
p:fetch	Xa>LY;
p:few	19BERi
p:fiat	FFBN?m
p:fibra	JY?Z9T
p:fibre	NFJGAa
p:fiche	CIEMDd
p:field	RE6?[L
p:fiesta	@K@FEg
p:fila	23X7%l
p:file	QVCT;T
p:filed	;KDD^a
p:filing	XL9MKb
p:fill	Le0V,W
p:film	Kc[F;>
p:fin	K4XNVF
p:final	7YC@Nb
p:finale	BKSL:Y
p:finance	e>BL=@
p:finanzamt	.C5;jV
p:finca	<N8J]^
p:finch	4^HK<]
p:find	[II@=V
p:findet	4D-@Kk
p:fine	^>3MaE
p:finger	PaXZF9
p:finish	I]R?IN
p:fino	4WRM=]
p:finocchi	DY7L>W
p:fire	'9^AWK
p:firma	5W]Z@P
p:first	]O8>DY
p:fiscale	TA=KDa
p:fish	VGTG8U
p:fisioterapia	4@7@Sc
p:fitnes	=KfD>I
p:fitt	1BP<=l
p:five	_=aA%B
p:fix	1Df:BG
p:fixe	DHOZ<a
p:fixed	U9rLJ)
p:flat	_HY3R?
p:fleur	ELAEMb
p:flexible	7J3GeH
p:flight	MD5EHf
p:flood	@AMG6l
p:floor	;AGJIj
p:flower	NMFGaB
p:flown	aGcK=9
p:flue	YK;NGV
p:foglio	CHJFCd
p:fois	n./@[B
p:follow	a1FNEY
p:foncière	pCKNI1
p:fond	cJ6@]B
p:fondo	I_:FZE
p:food	8BZF_D
p:for	WP<PMQ
p:forfait	GT]c/<
p:form	CT:Oq8
p:forma	CkID<A
p:formula	>A5TGh
p:formulario	<IU>VT
p:formule	.cX30Y
p:fort	aE7]>O
p:fortnight	aHaIW1
p:forward	I^EJ]=
p:found	AEaJ7P
p:four	V<ZBGL
p:fr	RN6QdE
p:frai	g0RP0H
p:frau	;MU=L]
p:free	?K0ABu
p:freeze	P:?E;d
p:freezer	BJDM=f
p:frei	IY@MIa
p:freitag	7J>IW[
p:fri	?@/@bK
p:friday	FP?BQ^
p:fridge	0EPG_I
p:friend	S:SC'X
p:from	>MUHNX
p:frozen	]NJJ=J
p:ft	a@THO:
p:fue	UJaWE?
p:fuel	OZ<LCX
p:full	M6eOO?
p:fully	2JD?Zo
p:fumi	<=aDg7
p:fund	aSNE=D
p:funeral	cLLI@?
p:fuori	=GNI8d
p:furniture	AFDMHg
p:further	2DLSYZ
p:fx	DI9NAn
p:fz	@HYKHQ
p:fähre	?L?I=i
p:fällig	K87>UW
p:fälligkeit	N;8b9N
p:fälligkeiten	ehBL@'
p:fällt	ILAMGd
p:février	Ga>Di2
p:fête	B@V?VK
p:fünf	=D]D8X
p:fürs	3EXBSa
p:g	JUQ@(W
p:g'day	>JBKXZ
p:gaan	[26aMM
p:gaat	UZNZG?
p:galette	8;<EKh
p:ganz	>FVEZE
p:ganze	>CSW:X
p:gar	?I5]<a
p:garage	aMEK4Q
p:garanti	?X]HX>
p:garantie	>;q4/J
p:garantía	?>XDCS
p:garanzia	7D*BRe
p:garde	EGSF>^
p:garden	BSD>aW
p:gare	Na9M5P
p:gasto	a?GD?O
p:gate	DP_=YB
p:gb	AQU3?a
p:ge	?FbE*_
p:geachte	T3N?EY
p:geb	<BPI9a
p:geben	=WQa3Q
p:gebi	KN_N<F
p:geboren	9FSJ7c
p:gebühr	T2XMTQ
p:gedaan	EM6J9o
p:gedacht	AI?H>j
p:geehrte	BRPD8]
p:geel	EJAI5m
p:geen	E6D_MU
p:gegen	:H;AZa
p:geht	5a'[j6
p:gekauft	?DhIA:
p:gekocht	JGbKCA
p:gekregen	NfM>a7
p:gekündigt	3@cM0H
p:geld	2:CXQ[
p:geldt	]?QJ>T
p:geleverd	7>XIYY
p:gelijke	LaAE;I
p:gemachtigd	9iGNI8
p:gemeente	FASC,g
p:gemeentelijke	FJGNJd
p:gemeinde	5D8JcH
p:gender	GJJN>g
p:general	:BCFaK
p:genitori	B;/GcG
p:gennaio	W_SFK<
p:gentile	9GZ8Fc
p:genügt	GFZE7X
p:geprüft	D8UE^>
p:geraghty	ILFNMd
p:gerlinde	7cJK;D
p:gerät	DLFJ?d
p:gesamt	QO9>+[
p:geschlossen	?B>X_G
p:geschrieben	JHaC@E
p:gesine	[VKW,K
p:gesloten	CIaF<X
p:gesperrt	><?J4o
p:gestorneerd	=;>KDn
p:get	/3KO"v
p:gets	bD1DSH
p:gett	5C^GJR
p:geven	;EUXc4
p:geweest	CKYa?E
p:gewesen	7BaIBa
p:gewohnt	:GF<Fb
p:gewoon	@Z2_UE
p:gezahlt	I9BENa
p:gezin	3?I>Xb
p:gh	?HYMBZ
p:gialla	@J=a7W
p:gibt	+AZ19m
p:gift	+9gU1L
p:gilt	.XOPaK
p:gimnasio	?UNICS
p:ging	>J??;l
p:giorni	31W1TW
p:giorno	]:XX1E
p:giovedì	B@a@OS
p:giro	^EDLa=
p:giulia	?>EJ]J
p:give	X>KOAQ
p:given	X7V:W=
p:giving	"b:ARd
p:già	_M49d;
p:glas	?GaM:H
p:glass	GM:GHb
p:gli	;;K5Eh
p:gm	KLIOIb
p:gmbh	9C2H:{
p:go	^L4TLO
p:godelieve	aF4D_?
p:goed	4La?9^
p:goedgekeurd	EKhJ>=
p:goes	J^;MXF
p:goff	LIFM:b
p:going	);bZ*V
p:gold	<a+Z<b
p:gone	MV.W'd
p:good	CEd;HM
p:goodbye	;L9MBm
p:got	8ADOY]
p:gouden	GMFNAc
p:gov	=JBI:h
p:govern	>LGNIi
p:grab	=Jj?9@
p:grace	RKY[;:
p:gracia	U0a1OJ
p:grado	FL?NFh
p:granada	YLIKY<
p:grand	AG7Y9e
p:grant	9?NE1k
p:grati	<W0BY]
p:gratuit	5>RjV7
p:gratuita	+B0a]K
p:grazie	e7<@[A
p:green	<<jB;D
p:groene	>F<J7m
p:groep	MI>LRX
p:gros	:AbK:V
p:ground	XF9HQN
p:group	Y@8LWL
p:grove	SH<N7d
p:grundschule	EK9J[R
p:grundsteuer	S^GKK2
p:grupo	6B9H3v
p:grüezi	IMdMJ?
p:gsm	AKHMLd
p:gst	]T?G4W
p:guarante	<GdLW<
p:guarantee	@J^IZB
p:guest	4F6JiA
p:gunsten	V0/B<X
p:guten	5QJG:c
p:guthaben	"O^;[g
p:gutschein	+CY4^A
p:gutter	@=:IXa
p:gv	LMmML/
p:gwen	+@PIT]
p:générale	>K=CaR
p:gérard	LMbNL@
p:gîte	bHIMm/
p:gültig	G;iZ27
p:h	CBM4Lc
p:ha	CO82Li
p:haar	3@SZMQ
p:hab	XI^A;B
p:haben	YKDD"a
p:habitant	LNSN>[
p:habitation	=EQT@T
p:hace	:P7K7h
p:hacer	3D3XUX
p:had	kIaT<.
p:haga	6BQLI_
p:haggi	<KDGJg
p:hai	;YGc/F
p:hal	FK=M<l
p:halbjahr	9G[Pb8
p:halbzeit	FLFKaC
p:hale	_J>M<P
p:half	v93B9M
p:hall	J?QMeB
p:hallo	f3Y0<D
p:halv	oVAL>*
p:hand	WA;QB]
p:handl	R;BME_
p:hang	aGb>:@
p:hannah	KK:NGh
p:happen	dW25VK
p:happy	YHad3;
p:harbour	n=RVE@
p:hard	L>7[NU
p:harold	5E[NKg
p:hart	?NVMJV
p:has	QDR7E[
p:hasn't	]HbB36
p:hast	>^WDa6
p:hasta	R5Y-OQ
p:hat	1ZP.Pb
p:hatchback	@J]L<P
p:haus	R=8Ck9
p:hausrat	ZZ7EFE
p:hausratversicherung	JNaK<Q
p:hausverwaltung	9X<I:g
p:have	7SSAdM
p:haven	_JTIa2
p:haven't	=<k8a5
p:having	8ISK8c
p:hay	gBT9W6
p:hb	8ANFAa
p:he	MH3<bK
p:he's	PMYF[?
p:head	iPPFO.
p:health	2@^E^H
p:hear	4?<dSZ
p:heard	aGbDP2
p:heat	B?dWBG
p:heb	d@[Gb&
p:hebt	O5OBUS
p:hecke	aIEHKD
p:hedge	MHWM?S
p:heeft	;j76VP
p:heer	*:MB.s
p:heizung	RF=KCa
p:heizöl	S<DMIT
p:hello	7Nn?e4
p:help	->Y?Jg
p:hem	NFV?OT
p:hemo	3OFM0f
p:her	bEML<K
p:here	B<FJP^
p:here's	;VR@bE
p:hereby	QMEMcD
p:herinner	UD;L@b
p:heron	CLTNDa
p:herr	ECd>OK
p:herrn	6GUH,h
p:het	OY;ZIP
p:heuer	=HaCEM
p:heur	G9DD8h
p:heute	[a8A<G
p:hey	X@S<NH
p:hh	MNcOO?
p:hi	B;VBeM
p:hier	6@Xa/G
p:hierbij	aAaB;?
p:hiermit	MDZA=M
p:high	P]:IZC
p:hij	3YaYU3
p:hill	BKFJDf
p:him	YI6D0a
p:hire	r7NHN8
p:his	_D0<1^
p:hiver	EJJJ8c
p:hiya	EFbI8P
p:hm	<IWM@U
p:ho	^MR=/T
p:hoa	iJGLU4
p:hobb	KNFOMa
p:hockey	@OKNVO
p:hoeft	.][Q%U
p:hoekstra	:AaE;S
p:hof	=G:KBl
p:hogar	U/:B@s
p:hoi	V4a:%S
p:hoja	BG;K<q
p:hola	;3[6XS
p:hold	b4B7IS
p:holder	7C]A3P
p:holiday	M;E@ZT
p:home	N=</bX
p:honda	HM7NMk
p:hope	8;fE8O
p:hora	7GaCTI
p:horario	HJRM@a
p:host	8a^IE>
p:hot	NF6F3a
p:hotel	(8,Cv7
p:houden	+i^9GF
p:hour	3UPAQd
p:hous	O[,HEW
p:house	[KF?TG
p:household	M;3HWb
p:how	=Z^DQG
p:hr	/F5I:{
p:hrs	EXQJ=T
p:hst	7[NNJW
p:ht	8XCLaI
p:hugo	5<:ZVa
p:huisartsenpraktijk	HJFNFe
p:husband's	>KIOJg
p:hut	[=5<aA
p:huur	;G;:Tn
p:huurcontract	>EDJ;k
p:huurder	>EEBcQ
p:huurt	:@mDS6
p:huésp	AJGNEi
p:hx	@LaLi4
p:hábil	E>=DWa
p:höhe	PU2>^K
p:i'd	eF7XF>
p:i'll	_ELa/C
p:i've	^FaHa)
p:iban	c66HZD
p:ibarlucea	U:IE;Y
p:ice	SK?I6a
p:ich	[M_MQ5
p:ici	BE:G>k
p:id	-8a<ZL
p:idea	=L<lR1
p:ideal	<FEEFj
p:identity	_LZLF;
p:if	a6*jGK
p:ignore	;TFN?^
p:igual	OV4T2[
p:ihn	[a5?)a
p:ihnen	W3hP-A
p:ihr	4ZJX]G
p:ihrem	2Yc?PN
p:ihren	>Fc4XM
p:ihrer	AJCX>a
p:iii	=HYKA]
p:ik	a;48g1
p:immer	QT6>[J
p:imola	LLcMK>
p:impaga	hIZ:96
p:impayé	kAaJG4
p:impayée	YI9<BW
p:important	7E?NHo
p:importe	:]M@YZ
p:importo	a9A9@N
p:impuesto	EVCE9_
p:impôt	I8VKB^
p:in	RL@ITU
p:inc	>K4JAu
p:incasso	^^CNE:
p:incl	Ya5A<M
p:inclu	UF=DAb
p:includ	Y[[BR8
p:incluido	:XVXBK
p:income	5A4CDn
p:index	2<aFPJ
p:indicando	4A^DUJ
p:inform	fLXOA8
p:información	CJ@[=]
p:information	5?^A.T
p:ingang	HHcIHA
p:ingangsdatum	B?qE?1
p:ingreso	9AAGZ_
p:ingrid	GK[K]?
p:inh	=@>J^T
p:inicio	T4d:7=
p:initial	XGfJG<
p:inizio	0GUHVL
p:inkl	[e+N'F
p:ins	7U][KA
p:inscripción	RBaBZ3
p:inscription	;JKMYW
p:insieme	8JZ<bB
p:inspect	=>WFKP
p:inspection	<YPGLQ
p:install	1<eG;M
p:installment	f<WH:B
p:instalment	ifIK1)
p:instead	1B_JSN
p:institution	,AkA?a
p:instruct	FJ;IIi
p:instruction	CQBH3f
p:instrument	<KBMaJ
p:insur	3A]GAT
p:insurance	H8f?>J
p:insurer	_D?D[O
p:int	N66H@_
p:interac	_FIMa8
p:interes	UKaH@>
p:interessi	<CIK8r
p:interest	L7FB?c
p:internet	89SJ=l
p:interruption	^NJL@J
p:into	W;DfR9
p:intérêt	0k9J[;
p:inv	P;=J3^
p:investment	;E7LHm
p:invierno	:H8E5m
p:invit	=M_LWE
p:invitiamo	aCoD50
p:invoice	i;;F3P
p:inès	V^OHB<
p:io	aJHA4]
p:ip	BHGNLc
p:iqbal	HL;OKl
p:iron	a@CM>P
p:is	ZHN>JS
p:iscritto	:Aa:KI
p:island	8G@LGm
p:isn't	NBHBg@
p:issu	_7QENE
p:issue	aHac)6
p:ist	bKSHN=
p:it	aDJRR?
p:it'll	8KZDNN
p:it's	UUd4o"
p:item	S-O@UL
p:itemiz	5KIN@n
p:its	KMA=OZ
p:itself	U<1_CO
p:iva	<X0OR^
p:j	(7[D/d
p:j'ai	KHD;7f
p:ja	-aCO^<
p:jaar	-HIUFa
p:jaarafreken	HK=KFl
p:jacaranda	AE>BP]
p:jahr	JSW_3J
p:jahre	D4PFSW
p:jahren	<RfB<E
p:jahresabrechnung	FK>JaS
p:jahresbeitrag	[K@R8J
p:jan	f?4GAH
p:januar	VX5A7W
p:januari	RXTB,W
p:january	Jk'A"O
p:janvier	Zd=8*G
p:je	O_I?GQ
p:jeden	>LAaYM
p:jens	O4[EPQ
p:jess	DCMPOd
p:jetzt	KG8Ej;
p:jeweil	UaLJK>
p:jo	U]YGY4
p:job	2;7H5{
p:john	:L?MEq
p:join	)C==Uh
p:joint	W?i3U0
p:jona	XB<EBa
p:jone	:H^NLU
p:jonte	_KDL^;
p:joseph	ALCOHd
p:jour	0GYHRa
p:journey	RF:ME]
p:jouw	@99;>q
p:joven	IKTW[?
p:julie	MF7MMk
p:julián	?I<MGk
p:jullie	,GV9bK
p:june	FB=G9o
p:juni	FIVB;]
p:junior	iI4G_:
p:junta	a5P9TB
p:juror	AM?NVV
p:jury	<J2Ea]
p:jusqu'à	7D7@Xe
p:just	7^ZUKJ
p:jährlich	=_]PD:
p:k	VNT;GO
p:ka	AJ5MDq
p:kaart	4MH4^Q
p:kaartje	>F1[1_
p:kan	c+E&TR
p:kann	bHOD<E
p:kantoor	BF6GSd
p:karim	FJ>I>j
p:karte	2Fj9S=
p:kasse	dKKNJI
p:kassel	9?<Fa[
p:kassenwart	OD?GM^
p:kaufdatum	=DmC=5
p:kaution	_<=Kc<
p:kd	9=PF>^
p:keep	H[]TO<
p:keer	l][A>&
p:kein	nLU8O,
p:keine	=8M_&a
p:keinen	fX[A3;
p:kennel	8KMGCb
p:kenneth	JNHODa
p:kennzeichen	ZYCD6M
p:kenteken	W8^=+G
p:kept	WN^WD>
p:kerbrat	FTaH>P
p:kettle	;^FNAV
p:kevin	DHdICF
p:keys	K]ZF4R
p:kg	?7Z?QU
p:kia	F?@FW[
p:kids	FG1GWc
p:kiezen	i0Be:6
p:kilo	NMcOLB
p:kind	5?NYJ_
p:kinderen	KFAK@h
p:kindervreugd	<LLOMe
p:kindly	AaLECQ
p:kit	8FRHeF
p:kitchen	=A^=*U
p:kl	3EZG;U
p:klaar	Z42XDV
p:klant	YU3A[H
p:klantnummer	aH=J?X
p:klasse	KLDL5h
p:kleine	>GaIXG
p:klp	HMaMMB
p:km	KNR;h8
p:knee	@NAOJe
p:knock	AMJAZc
p:know	8IOQMZ
p:kom	VCFB1g
p:komen	49[7?]
p:kommt	'QYDK]
p:komt	CYV9CS
p:konto	HI[/MS
p:kontoauszug	AMCNIh
p:kopie	U9EKJS
p:kort	;?iCZ/
p:kost	KW<a5N
p:kosten	?7Y>RY
p:kostet	Ua(g_(
p:koud	EJ?I8k
p:kowalchuk	PAaJCE
p:kowalczyk	CK^L=K
p:kr	|0T>'#
p:kraftfahrtversicherung	aCCKEF
p:krankenkasse	El4>6@
p:krankheit	FIVJ=W
p:krant	IZc@?8
p:krijg	PB0GX[
p:krijgt	")=5N~
p:kristof	FLJMKa
p:kropp	OJ^L>F
p:ks	?^XMEC
p:ksh	t;0@"H
p:kt	IMGOCe
p:kundennr	?AJONd
p:kundennummer	EA>IAh
p:kunstpa	DS=DFa
p:kunt	o<20GL
p:kurs	FHELkC
p:kurz	5DfP6H
p:kw	6FWK;a
p:kwam	bEFF<Q
p:kwartaal	3rGBX,
p:kwijtscheld	8GGNCn
p:kx	VHeBY7
p:können	MBaH@T
p:kündigen	bEWF6K
p:kündigung	)ND?Rb
p:l	;,VJ:l
p:l'abbonamento	EAE@4h
p:l'abonnement	LTO]H=
p:l'addebito	VT@CSI
p:l'année	a8=MOM
p:l'avance	@HWDTO
p:l'hiver	LN@MHc
p:l'importo	8HYF>_
p:l'ordre	]HA=NJ
p:l'échéance	;If>LB
p:laat	;<-aRZ
p:laatste	.7SS^L
p:labor	8FCKEl
p:laboratoire	=<GMDi
p:laboratorio	PI^K@E
p:labour	4IbKFT
p:lac	JI_La<
p:ladi	aJDFO>
p:laid	fIZL:7
p:lamb	BNEKJa
p:lambrecht	=A?M>q
p:lamp	=A4KXb
p:landkrei	VI8LGS
p:landlord	GDaTGH
p:lane	aA0AQR
p:lang	*U^>&X
p:lantern	8H=I5t
p:laptop	ICHJ?_
p:larch	=FQLDZ
p:las	CSE'aT
p:lassen	:I9Y8j
p:last	LHU=OQ
p:lastschrift	5hER0K
p:late	VF/;SU
p:later	AO5XFd
p:latest	3@4EJw
p:laufzeit	,UfX13
p:laut	a<:Kh5
p:lave	HK?MId
p:lavori	7F>EHk
p:lavoro	2E>EaS
p:law	?EDYaN
p:lawn	IE;F6h
p:ld	<J>OFj
p:learn	GK>J>j
p:lease	%4aTMV
p:least	>F:a[P
p:leave	3MGUaO
p:leclerc	RHeJH?
p:lectura	^D7L<O
p:lee	DNLNKa
p:leed	9I5KcQ
p:leest	DAnF?1
p:left	8S~5?2
p:legal	9D]EYP
p:legale	IJ<WH_
p:lei	[<?L6_
p:leider	Z=7CdA
p:leistung	CJcFCB
p:lemoine	NOCOLa
p:lemon	9MBa=U
p:lena	<EdJ=@
p:lens	;@[Jl3
p:leo	PL?Ef>
p:les	VK0?XV
p:lesen	BIcP5Q
p:less	LK/B,o
p:lessee	:NSON]
p:lesson	cY'JCE
p:let	fJWdJ*
p:lets	?Ma[C?
p:lett	8JTL;[
p:letter	aW0QTI
p:lettera	JIZ>XF
p:letting	<J6LCq
p:lettre	9BL:/m
p:lettura	DI8AdE
p:letture	AK7L8r
p:letzte	A;b7*U
p:letzten	5EP;Oa
p:leur	:FUI[M
p:level	^AYF;D
p:levy	h41@0E
p:lezioni	h=BHQA
p:lf	CLDNMe
p:li	3F7@U[
p:liability	YNbKI:
p:liable	nL@KB4
p:libero	<>_AZI
p:library	L?J;_K
p:libre	CK7S_O
p:libro	Ga-AWJ
p:licence	H3LSB^
p:licens	@K]JXC
p:license	M?cJDB
p:lid	8MMa<R
p:lidmaatschap	LJ@aBa
p:liebe	RMB2NU
p:lieber	b7c=N;
p:lieferschein	HMKOJa
p:lieferung	aJAG8X
p:liegt	32i73P
p:lien	HHZL^?
p:lieu	;bW>VD
p:liever	'QJx@+
p:life	?7a?JP
p:light	0FWG9a
p:ligne	^?<;@X
p:ligt	8ISB^L
p:like	CaYNRA
p:limit	_?cD2J
p:limpieza	PaAG@B
p:lindenhof	*GHNKv
p:lindenstraße	INHM<f
p:lindqvist	6>JJ4o
p:line	B4*7Yh
p:linea	GQEF8^
p:linge	EH=LGh
p:linie	Z>6A:_
p:link	J>J[YF
p:lis	BK=Nj8
p:lisa	aGIMSB
p:lisbon	IN>N@e
p:list	.<RRaO
p:lista	=GQAbL
p:listo	RZ9^4E
p:litr	cEBJ:P
p:little	T8S>=Z
p:littoral	GJCGAd
p:live	LHQ>^L
p:living	FKUM>a
p:livré	>G[L8i
p:llega	SVSZX3
p:lleno	HGBNh8
p:lleva	=[aNF@
p:lm	:IANIq
p:ln	=J>M=i
p:loan	P/W?eA
p:local	0>/>0}
p:locale	IFDGFd
p:locataire	<;e[9;
p:location	U2QRCQ
p:lock	KVZ@TD
p:loculo	EDQF?^
p:lodge	7aWM>G
p:loft	JL=KKc
p:logement	OD<[<a
p:lohn	A=dGGD
p:loket	_IKK=F
p:london	aM^M<=
p:long	9U]Aa>
p:look	L8g;BI
p:loonstrook	XE=JBW
p:loopt	.Gaf,?
p:looptijd	<;de0;
p:los	FK-?nP
p:lost	PAWG7Q
p:lot	g46F.Q
p:lots	dH?M^8
p:love	H=bORA
p:lovelace	;InKI8
p:lovely	2H_@WL
p:low	L<WG;S
p:lowe	@JHMKa
p:lower	YG3GIT
p:lowie	>C>LAm
p:loyer	>[,RM[
p:lr	INBNDf
p:ltd	(e6D9h
p:luc	7DTH]K
p:luca	B@cJ@K
p:luce	LLcMK@
p:lucia	:L=F=h
p:lucie	aLCLAH
p:lucky	>LAMAi
p:luego	=?>JOe
p:lugo	LLcMK>
p:lui	?ATS=[
p:luis	CLOE<e
p:lun	GJ8L=e
p:lunch	BC4CaL
p:lund	A<KF7e
p:lundi	7GWAg;
p:lune	7@OCVa
p:luz	@D^JAO
p:là	eNNOP7
p:länger	ID;KAk
p:límite	C?[J:T
p:línea	)aP9]J
p:líquido	86CKHp
p:m	/aHORU
p:ma	G=K:#u
p:maand	PRUA+R
p:maandag	LF>MYR
p:maar	d>U9TF
p:maat	:J@BQh
p:machen	>FODL_
p:machine	FEb?VH
p:macht	^A4:ES
p:machtig	[g?F3;
p:madame	D?O<La
p:made	W^B@VB
p:maes	^DaJ=@
p:maestro	=G@L>m
p:mag	L=SY/W
p:mahnung	PPGB6X
p:mail	.8XQVS
p:mailtje	A9:DU_
p:main	U@W=RH
p:maintenance	rB:T7:
p:maintenant	?FCKbK
p:mairie	@KEIbO
p:mais	[HNA<V
p:make	F=W4>b
p:maken	C3X=Pa
p:making	SL;JWQ
p:mal	VDSI6U
p:male	@H8Y;o
p:malgré	IGILFa
p:man	WHTE,c
p:management	;J8L;s
p:manager	;N5LAp
p:manca	CB06q:
p:mancano	nJ;<<6
p:mandat	i4SW[-
p:mando	f9YE3A
p:mano	R:><aP
p:manque	^4+8_F
p:mantenimiento	1QKABb
p:manutenzione	;UaF9J
p:many	0A5@iT
p:maple	AMaGEF
p:mar	UK<LBZ
p:march	j]?Z/7
p:marché	BD8HSe
p:marcon	K4_D?S
p:mardi	J@N?<c
p:margaret	P@bG4K
p:marine	@NZINS
p:marisol	BFnD;A
p:mark	:DXI<c
p:marriage	XLFK>U
p:marsh	HL[K[@
p:marta	[>CAHX
p:martedì	FIFLBf
p:martin	6@RELa
p:mary	8IGO?j
p:masern	BJDMDi
p:match	cH;J-a
p:mate	?K;ITZ
p:mateo	UHJG:Z
p:material	.=AJBw
p:maternity	4HVGS]
p:math	5DBKfJ
p:matin	HHAI>e
p:matricola	6D_B4Q
p:matrícula	D1S>"g
p:matter	QL8JaH
p:matur	/KRPaL
p:maturity	1JX]DT
p:may	J<QEWQ
p:mayor	?H8GXY
p:mdm	IISM>[
p:me	a+BNNQ
p:meal	L_@]==
p:mean	TL=KaB
p:med	[J>LBX
p:medical	2>@8Uq
p:mee	):H<aa
p:meer	O:mO6B
p:meet	F<)>w6
p:mehr	>5Zf?E
p:mei	KLYFc8
p:meisterbetrieb	GLBNHb
p:meld	JK^I?L
p:melden	DIU?5i
p:member	XO9:eK
p:membership	VSEb8M
p:membr	dMNNK@
p:membresía	F6LZ@a
p:memorial	JNCODg
p:mend	;HBHl;
p:meno	;FABaQ
p:mensen	aLEJ@S
p:mensual	0^A9J[
p:mensualidad	SXTL[<
p:mensualité	Yf;NB+
p:mention	TJ9G>a
p:menu	:a9GYN
p:menuiserie	IBAMIa
p:mer	<I?KBk
p:merci	FQ<O_L
p:mes	PY2aCJ
p:mese	2SaYEL
p:mesi	9I_RBM
p:messa	a?<MDU
p:message	;F+I[e
p:messe	=J>L=n
p:met	SPGYW=
p:meter	SWA>OP
p:method	L_W@U:
p:mettre	9F6CeQ
p:meubl	PK_@O?
p:mevr	:EYKSQ
p:mevrouw	IGE?Kb
p:mi	GE@ROV
p:mia	XK:LDY
p:mick	ENCMFa
p:midi	DGPI=_
p:midnight	KD.DcM
p:miete	*_CAYK
p:mieter	9AUBVQ
p:mietprei	bEMNN@
p:mietvertrag	O:FD<a
p:mietzeit	FI=N?j
p:mijn	6AY;WO
p:mijnheer	DJGMKd
p:mil	[T7E>M
p:mile	<@QGYO
p:mileage	9a>ECa
p:milk	ZC@G;Q
p:mill	K?,H]W
p:millbrook	<EFJ>n
p:million	3GBIDq
p:min	l7X9@@
p:mind	>NN_DQ
p:mindestlaufzeit	?HGh<5
p:mini	EC7L;m
p:minimum	]Mj=1>
p:minut	.B5Y*~
p:minute	>JFL5q
p:mir	k@M=E?
p:mis	=KAaZF
p:misma	<Pf<AE
p:mismo	0A@4-v
p:miss	>>)]9u
p:mit	8LSIAd
p:mitgli	DCDBHd
p:mitgliedschaft	AFO^9M
p:mittwoch	>Y<I:a
p:mix	LMUL@R
p:mm	<FOMHd
p:mme	&OVD^P
p:mn	HN;OMg
p:mo	/<DBSb
p:mobile	]bRU9<
p:mode	al*N-5
p:modelo	_E@G8Y
p:modem	<L>JQe
p:moet	WVX?X<
p:moeten	UA6<J_
p:mogen	9G=G:p
p:moin	/AD<-|
p:mois	"V^aRB
p:moitié	]I7FZF
p:mollet	?WGJFZ
p:moment	^K^F<?
p:mon	F;(aLW
p:monate	@Wg]E-
p:monaten	@GS<YO
p:monatlich	M0RL8a
p:monatslinsen	?^QLBM
p:monday	3AMSR_
p:money	n9>Q3G
p:monitor	>VWVAM
p:monsieur	J4a<;[
p:montant	OZ<=PK
p:monte	?WHNMY
p:month	Q7Qa1V
p:month's	]G9J9^
p:monto	fY5?R<
p:mooi	>EB[YK
p:moor	O^TE;F
p:mora	=F<@cP
p:more	a4Yh.F
p:morin	aMLNJ@
p:moroso	JK:H_K
p:mortgage	@JPJXW
p:morvan	EF@LAf
p:moss	2EaI>I
p:most	TJ>VLR
p:mostra	BN@JDg
p:mot	C<jAF<
p:mother	GMAO@j
p:motivo	aC78@Y
p:motor	5>c::a
p:moulin	hF3H3O
p:move	M@VR,U
p:movimiento	FLAILd
p:moving	'8J]>p
p:mq	dCKML@
p:mr	)SOGeR
p:mrs	:ZU@KU
p:ms	+JJATh
p:much	ZaX=C;
p:muebl	TBC@7a
p:mulhearne	PBgD8E
p:mum	:KXMfA
p:mump	BJDMDi
p:municipal	[SGA6T
p:museo	PJ:G<e
p:museum	aGd;X0
p:music	?LbVL=
p:muss	OVK7RN
p:must	b:T5HH
p:mutual	4g>K=C
p:mutuelle	YW<HUM
p:muy	=@*>Ht
p:mw	ZD(C<X
p:mwst	JTSE+[
p:my	T;9ZPM
p:más	MMQ?d?
p:märz	=VPX9V
p:ménage	X?CLAV
p:même	<OPP^D
p:möbelhau	BMAJBa
p:möchten	3EqTC4
p:möglich	7@a9FS
p:müssen	,O_aJC
p:n	JaaA5I
p:n'a	a:B9ET
p:n'avez	CW[?@R
p:n'est	VL[DY<
p:n'ont	<XJNFa
p:n'y	BM<ERZ
p:na	.;Q6aJ
p:naam	?;CI>l
p:naar	OMJ8g@
p:nac	@ESK?V
p:nach	^:AP<W
p:nachzahlung	p/<D=P
p:nacimiento	5<WKB^
p:nada	%b%VGZ
p:nadia	>[?F<a
p:nadie	EHAJ@c
p:name	8>^@Ab
p:namur	M<aHBH
p:nandakumar	bCEKHA
p:nata	HH;M3n
p:national	7HVH:]
p:nato	IK9M:m
p:natural	iE6Y:8
p:nd	TQ6CaH
p:ne	DMO_9V
p:nearly	R4uN/1
p:nee	_0WB[:
p:need	)OV=aZ
p:needn't	4N?_4i
p:neem	>ICPAa
p:nehmen	;aD]>@
p:neighbour	GE1@Ya
p:nel	/SDi7P
p:nella	6Z5>_R
p:net	;MT7Af
p:nether	DLNM;i
p:neto	8AKNJl
p:netto	3"i>,b
p:network	@GVI?S
p:neu	N8SH,n
p:neue	^5-3UX
p:neuen	K_[T4C
p:neuer	Xa+OS;
p:neuter	IMMN8f
p:never	k=^<-0
p:new	PG5U=f
p:news	"NPD^X
p:newsletter	2I=LGr
p:next	BY4ej:
p:ngozi	;NaMJI
p:ni	BM.I4s
p:nicht	U6JoI<
p:niente	HF?^MS
p:nieuw	GFV9J[
p:nieuwe	%GJ<Wb
p:nieuwsbrief	KNJOaE
p:night	J<J7UW
p:niks	=Z<a/W
p:nil	I;CB,m
p:nine	NKaIQA
p:ninety	TM?]>N
p:ningún	A_RI=K
p:nino	FKaWR@
p:nivel	FN@OHg
p:no	4U[GSU
p:nobody	X[S[88
p:noch	S>S=TO
p:nodig	9@B?bT
p:nog	lJE&N?
p:noi	CT<_6]
p:nombre	2CZ=8g
p:none	M?TGKP
p:nooit	AK>IWY
p:noon	>H5BSd
p:noor	KHYK>T
p:noord	gB:JDE
p:noreen	VKiK><
p:norma	FWZM9V
p:normal	:TZ@8a
p:normally	GNINEa
p:norte	GLFMLa
p:northern	>L;M]Z
p:nos	d?8E,Z
p:nosotro	6>a3JV
p:nostro	aJ;;5X
p:nota	J4U7D[
p:notary	7K;HSn
p:note	LWN>bC
p:noth	"kAa>a
p:notic	>WGG6d
p:notice	LK8>Qe
p:notifica	@MaL8S
p:nous	8E_RLQ
p:nouveau	48&9_d
p:nouvell	CF8ST_
p:nouvelle	>E9AQc
p:nov	7B5E9u
p:november	n9b4*7
p:novembre	]FB7/V
p:noviembre	m9EC8<
p:nowak	GI>I_T
p:nr	F=RFTW
p:nu	BXIV"[
p:nuestra	P:J<H^
p:nuestro	dE8Y5E
p:nueva	4B5hW;
p:nuevo	G^7JHS
p:nuit	DVCJ@a
p:nulla	4]JTIR
p:number	V:bE%M
p:numeri	OB:^7W
p:numero	+<@a8h
p:nummer	-a.^)q
p:numéro	VaeZ-/
p:nun	U=L=WO
p:nuoto	?J<F>l
p:nuova	EDCDCf
p:nuovo	0SWJUH
p:nur	1HQEN_
p:nursery	cMDI?J
p:nutzungsrecht	EMQ;aT
p:nº	IAADDi
p:nächste	KRXaA9
p:né	QAXC;S
p:número	'YTBVV
p:o	S*Jo)P
p:obermoser	Q^QCY;
p:objet	G>PG;a
p:obra	:GX=g6
p:ochoa	DKbI@E
p:october	_YEG9H
p:oder	.@LeT>
p:odile	aH@LBS
p:off	K9.R=r
p:offen	Y*H4IT
p:offence	EG9IWY
p:offener	A;::Mk
p:offer	0GQ@Jm
p:offert	?S0BZZ
p:offerta	JK=[HZ
p:offerte	;ENARY
p:officer	FJ<LVa
p:official	?FVNG^
p:oficina	,;AYaO
p:og	RG=IOZ
p:oggetto	ROU<5V
p:ogni	CFXO^=
p:oh	=HVL<]
p:ohne	</TY<a
p:oil	L>IM?h
p:ok	aZELV7
p:okafor	?BOGVU
p:okonjo	>L]LHJ
p:okoro	@MZM<X
p:old	E3^<]H
p:oltre	:VZ<aG
p:oluwaseun	=ObMEH
p:om	T'PED_
p:oma	>G;FU]
p:omaggio	?YBMIT
p:omdat	HMeKW<
p:omschrijv	8D8LHr
p:onbeperkt	EHFGEb
p:once	P?-E=j
p:onder	JVVZ6H
p:onderhoud	@U;I?e
p:one	@CXMUQ
p:ones	.c;KD]
p:online	Y8"JYK
p:only	D7D<1o
p:ons	D__NI@
p:ont	??cHa:
p:ontvangen	F/L0%o
p:ontvangt	/;EHYo
p:onze	]5P;MK
p:ook	^Y6TUC
p:opa	>JBGL_
p:opdracht	>P6W?f
p:open	Q7F>QY
p:operative	;_INJK
p:operator	?HaBDD
p:opnieuw	A@bK*U
p:oppure	kFbLM,
p:optician	8HOM_N
p:option	UJ8XAa
p:opvang	m8>I;=
p:opzegg	9W.42r
p:opzeggen	2ZU5PO
p:opzegtermijn	FC7IDl
p:opération	GLKNJa
p:or	CD3PPg
p:ora	aA=@QV
p:orari	?MAHL]
p:orario	HLCNCi
p:orchard	TFOL>O
p:order	Di";J]
p:ordinaria	4aNHY?
p:ordre	SLEG]<
p:ore	:KS7?c
p:oreste	AEKJ;d
p:original	M@>BO^
p:ornella	HMCM?e
p:ort	:A7CXf
p:ortega	?FEMGh
p:osei	VC6E?_
p:other	Q=?AI^
p:otherwise	5@HB4j
p:otoño	HGBNh8
p:otra	9@aP[>
p:otro	0^I_BI
p:ottobre	7?AKBn
p:ou	aP9_NC
p:ouder	S=N:s/
p:ouellet	HIEMDb
p:oui	9FPBYP
p:our	^PRC:M
p:ours	7JRJRZ
p:out	DhJFGR
p:outage	ENDNFe
p:outside	YV]D3E
p:outstand	P4&>U[
p:ouverture	L=4HY[
p:oven	5F<A.y
p:over	M:CUYM
p:overdraft	ZD]K>E
p:overdue	d75E3O
p:overeenkomst	FEf>AI
p:overleaf	SK=c:?
p:overmaken	k0U<S4
p:overpaid	2W7EZa
p:overstay	UN>NF[
p:owe	iKH=9E
p:owed	EC9D5m
p:owing	a06@OL
p:own	@CK;Aq
p:owner	d@BAIQ
p:oyelaran	CN=N@l
p:p	:dSKTE
p:pa	6?nF<7
p:paar	?I?CV^
p:pacht	^W:Y6A
p:paciente	?67G5v
p:pack	Y6WE/L
p:package	5bPPEW
p:padre	BKdF@G
p:paga	JZ56VR
p:pagada	m9ADa/
p:pagado	45RAjI
p:pagamento	].OT%R
p:pagar	ZV<8SC
p:pagare	iK"M:M
p:pagata	VQ.6-]
p:pagati	Va5C[5
p:pagato	P7?;ZR
p:page	UF'TXT
p:pago	bbR1C6
p:pagopa	X6TK:B
p:pague	WD3@NU
p:paid	Q7O@B_
p:paie	QaBH8I
p:paiement	L[3@PX
p:paint	>MFNEj
p:paket	/Y/QZc
p:pakket	JGO=^L
p:pancak	AMAGDi
p:panda	DD=M<s
p:pane	OJ>L@X
p:panel	6DkIA=
p:papadaki	DKFN@b
p:paper	T:3SZI
p:papier	;A2H;u
p:para	dDO<MI
p:parcel	KA8HIa
p:parcela	KCO78g
p:parent	Z:%IaN
p:pari	;B[@:^
p:park	3UY=aP
p:parqu	PaJHD=
p:part	h@Y>R6
p:parte	DJHa%a
p:parti	AGCNJe
p:partie	PW>F8[
p:partir	#TF^GZ
p:partner	aVPNL@
p:party	F<M=ZQ
p:parvenir	<D>HaI
p:pasa	+NMTaI
p:pasado	UH:Bg9
p:pasaremo	REc=<F
p:paso	N<<B[X
p:pass	B(rI6=
p:passa	<Z=[HY
p:passage	SL@DM]
p:passe	39NQ.n
p:passen	DHY>^F
p:passenger	=GNKh>
p:passport	Z?d==C
p:passt	ZHKaM.
p:passé	WYF?MJ
p:past	IBG:O_
p:pat	BC;K_L
p:patente	<5fG:@
p:path	4J?Km5
p:patient	N:*DZd
p:patient's	ZC5K<U
p:patio	FLQL;_
p:patiënt	h>7H8H
p:patiëntenfactuur	HK=NEg
p:patrol	@DTJ>a
p:patron	<D<J:o
p:pauline	:HZT7W
p:pavilion	GNFJaD
p:paws	X=GNLQ
p:pax	CLJN<m
p:pay	VI@?B_
p:payabl	@NHOFj
p:payable	M'9BVa
p:payant	1t=[8.
p:payee	"HAMK}
p:payer	R>"JZY
p:payez	>[EF7^
p:paying	V7S>XG
p:payment	heL<L-
p:paynow	4BVLXQ
p:paypal	G>>UXS
p:payroll	9LCM^c
p:payé	6:O?Fj
p:payée	>JbOLF
p:paz	?J_K7O
p:paziente	[I>M@T
p:peak	BHdL>E
p:pec	FBW?;Y
p:pedido	>D<HLd
p:pedimo	:?aB]A
p:pedrazzini	@GKLGd
p:peeter	EI@IEh
p:pena	9X4gV7
p:penalty	N@0BLa
p:pendiente	hG1>(J
p:penhallow	>BYKIT
p:pension	2</DE~
p:pensione	;9BGGn
p:people	a@<D[D
p:perché	_XY3K.
p:perdu	ca<=O:
p:period	<CZFPZ
p:periode	QS-T4S
p:periodo	DUeJJD
p:permanencia	@UVIGO
p:permesso	9CeHa9
p:permi	6Aa@3P
p:permission	FMaMFD
p:permit	[8a;QA
p:pero	aD7aV4
p:perrin	ZG7OLd
p:perrot	LMCNEc
p:person	C@K<)o
p:personal	BaCDYJ
p:personen	6WZC6T
p:personn	V;UKBL
p:período	XT;:ZQ
p:pesa	9IZL;Z
p:peso	ZB:GBR
p:pet	Y5D?F^
p:peter	?LHN<m
p:petersen	:FWFZI
p:petit	OBa9HF
p:peut	<EMGVU
p:peux	aMAH^9
p:phon	JJ>LR^
p:photo	%Y67aW
p:photograph	=KEF[Z
p:pianist	bNIN?B
p:piano	cOHH#V
p:piave	EJ@E]Q
p:piccola	>Q=F>h
p:pick	B>39YY
p:pin	EP=AR_
p:pina	JZaHS;
p:pintura	TF9>;e
p:pirouet	RM@OF_
p:piso	d7:GRI
p:pitch	JaQY>F
p:più	'6LaOU
p:pl	CNLOMb
p:plaat	D_8=5d
p:plac	LGOC;c
p:place	LUE=dF
p:plan	GbaMJ<
p:plann	aH>J>_
p:plant	[CQC;O
p:plaque	=HMMCh
p:plate	EEpHN2
p:platz	C>]^J;
p:play	6@jEGE
p:plaza	4@YL^E
p:plazo	MG@XAa
p:pleas	:DTKXX
p:please	B[H<lB
p:pleasure	BK:MGf
p:pledg	a==I:N
p:pln	YI>LBU
p:plot	WBF>KS
p:plumb	BNNOOa
p:plumber	SL9EUZ
p:plus	:aDVCX
p:pm	2UG=gL
p:pneu	FI4LAm
p:po	cGVLAB
p:pohl	@FCKGc
p:poi	MSc8T@
p:point	K<W5>V
p:poli	=JZQ9J
p:police	?Ga?8J
p:policy	OQcJ?A
p:policyholder	KY6JFf
p:polizia	JMEH>d
p:polizza	aS=g+I
p:poll	;NEFYN
p:ponant	KKBNHc
p:pont	^L?K;a
p:pool	AF>I.r
p:pop	HB6]1^
p:por	YQIMY@
p:porque	X[EES@
p:port	Q_PD:I
p:portal	^?>==Z
p:porte	M70IVa
p:portion	WD=I1V
p:porto	PMVL=X
p:portrait	aK@LTE
p:pos	7BhB+J
p:pose	a;4D;Z
p:position	AL8[@f
p:possible	3[PB1^
p:post	99a=dK
p:posta	KZ?XCK
p:postale	UX;LAU
p:poste	MW?DVO
p:postfach	FKDNMd
p:postma	;HcJBC
p:posto	JRa?PC
p:potrà	EH5CbH
p:pottery	GKPLb?
p:pound	mE<HH-
p:pounder	DM>NEc
p:pour	UL4TWO
p:pourrez	C<;FRe
p:poursuivre	?K;e6P
p:pp	<E8VWX
p:pr	aK5IWG
p:practis	KN^NZ=
p:prairie	:FbFCF
p:pratica	<BWE]F
p:pre	<J3I3w
p:preavviso	?EWDJY
p:precio	=DMQ]Q
p:pregunta	@EGB8h
p:prei	>U[U4Q
p:preise	ACGLKg
p:premi	BCIKDc
p:premie	NPVSS?
p:premier	A<RFWZ
p:premio	LZH;3Z
p:premis	DKkIC8
p:premium	eGYL:<
p:première	J]WF<L
p:preneur	@FaMBN
p:prepaid	6>fI8J
p:prepar	THJa4F
p:pres	PK>LYO
p:prescription	7F^F0j
p:present	CQ?OAh
p:presenta	=BVKRT
p:presentar	JGELi7
p:presente	]?_;%H
p:president	=G>L;o
p:prestation	@F@F^X
p:prestazione	8?DM?s
p:presupuesto	3BFATk
p:preventivo	d34?JN
p:previou	6AFLHp
p:prezzo	1QSe(S
p:pric	VG2K?c
p:price	L,>X0g
p:prij	5WaN0S
p:prima	FLZaLC
p:primary	7LALTi
p:primavera	9H[a<I
p:prime	5WXKQU
p:primer	hWSQ:-
p:primera	YGGaZ5
p:primo	B@a>3P
p:principal	/BaHYP
p:print	EBA>]T
p:pris	N]aCL<
p:prise	ED_;UK
p:private	aMJC<U
p:prix	HOBJ1g
p:priya	Q7IE>_
p:prize	NC:J:a
p:pro	>^K];S
p:process	0I]KES
p:prochain	:EIGJc
p:prochaine	:JRWa=
p:procè	JL@M[M
p:product	;<V@3_
p:proef	8:s=D5
p:program	5F?C7r
p:programme	;G?H8o
p:promemoria	[ZIG@E
p:promise	]ZcLD0
p:pronto	bARX?<
p:proof	1HC<bN
p:property	iDVFJ9
p:propietario	9GAMTe
p:proprietor	=NdKKF
p:prorroga	ASdFBA
p:prosegue	IRX^7P
p:prospetto	Z<>K?K
p:prossima	<TdD=B
p:prossimo	;UJ]TC
p:protection	L7b@=F
p:protokoll	HIZK>W
p:prova	ISSa[1
p:provider	8]hG@7
p:provision	lD5F8P
p:provisional	_CPJe0
p:prueba	<OSYMK
p:prämie	PAAQ=a
p:préavi	?^RCaD
p:préférez	<I?gK6
p:prélevé	+m7C7F
p:prélevée	6W7LTa
p:prélèvement	Kz)TK%
p:présent	64aEXP
p:présente	O@UB9X
p:préstamo	ZR;Gd2
p:prévu	.I@cKc
p:prêt	?ZTJ>U
p:prórroga	=I2K9h
p:próxima	3SARUO
p:próximo	69aM2I
p:public	2EAB[]
p:puede	I-6Y"r
p:puerta	9B7@gF
p:puerto	RDSV6V
p:pugh	<GFOLl
p:pump	2CJ^WM
p:pune	=NcJIM
p:puoi	Ua=[<>
p:pupil	^L>M=L
p:purchas	NJfH6E
p:purchase	H>MD@^
p:pure	CC5A[X
p:purpose	;IIL=c
p:pvt	KL6OHl
p:px	DJGMJa
p:période	U^5WEJ
p:póliza	Q6FL4j
p:q	YE<J?Q
p:qr	P=RUEQ
p:quand	:DZ?WO
p:quando	EEP?6a
p:quartal	KU?I>^
p:quarter	cWDO*D
p:quarterly	]7cG9?
p:quartier	IMGMBd
p:quatre	m8N=V6
p:quay	=HWH;Z
p:quayside	PLCNFa
p:que	@Xa?IO
p:queda	d^"POD
p:quedan	[4XBc8
p:quel	AG=ZXM
p:quello	2CbNc.
p:querida	VI<J8a
p:querido	:F4F;r
p:questa	ER7LN[
p:question	5@BB]T
p:questo	>X?FOY
p:qui	/YYMVL
p:quick	Ya_J7<
p:quien	RE5UXK
p:quindi	=;Md@S
p:quite	:K=KIi
p:quittance	DKIOLb
p:quot	;K<=[m
p:quota	S=^4(W
p:quotation	?H9NLn
p:quote	_K32TH
p:qué	?IV^DC
p:qx	XK]Ma9
p:r	oREA=@
p:ra	;C:JVa
p:rabi	59NCj@
p:raccomandata	>DH>Pa
p:rack	JKEL@d
p:radio	@KGZZI
p:rahul	BLINId
p:rail	<LCC>d
p:railcard	=IaK8C
p:rain	IKAK@c
p:rais	aLKLFB
p:raison	;CAH7o
p:ramiro	KKBNKa
p:rappel	S/W4WK
p:rata	fG;;EC
p:rate	Y7JO9W
p:raten	[@BKQO
p:ratenplan	r+CHE5
p:rather	TZPTY0
p:rating	HKaNKF
p:raus	CJME=a
p:rawcliffe	OFaF=Q
p:ray	7DEDXa
p:rc	VFYI@H
p:rd	]FEH>R
p:re	aC[T3?
p:reach	^GI?KK
p:read	;Q/TOb
p:reader	1C:aSe
p:ready	[a8<h%
p:real	I;;I^W
p:reason	GD6CSc
p:rebate	UD<J[J
p:rec'd	YK[H<G
p:recall	2K4Fca
p:recargo	]>CH?N
p:recedere	ALDa>_
p:receipt	7>:FPl
p:receiv	E9UA:c
p:receive	DEXE>W
p:recepción	8@6@%{
p:reception	WI5B[L
p:rechnung	bE"O%R
p:rechnungsbetrag	iYCHC4
p:rechnungsdatum	UX1A8L
p:rechnungszeitraum	S??H@U
p:recht	?Ha@HY
p:recibido	ZSAX@L
p:recibimo	=EgKBF
p:recibo	HBX>WS
p:reckon	N@INI[
p:recliner	FIHMHa
p:recommandé	IKQIAa
p:recommandée	DFU@@Y
p:reconduction	=D/m6V
p:reconduit	NMLiA9
p:record	5QP>Fd
p:recordamo	b9>WV<
p:recouvrement	GA<GEi
p:recovery	<G6K^a
p:recycl	]OaOJ9
p:red	XH_A3H
p:reden	::<J=r
p:redevance	<X]R_9
p:reed	hIEJ>C
p:ref	MB@I5m
p:reference	J@UG;a
p:refund	570@[m
p:refundable	mLAJ=E
p:refus	eJHL@A
p:refuse	e=JJ]9
p:reg	5EaG2R
p:regard	fF:H=E
p:regel	[OHJ@I
p:register	<6J:]Z
p:registration	Y5f;/C
p:registrato	?H[GBK
p:registro	<<ND9l
p:registry	KMIN@a
p:regret	VFCE;V
p:regular	Xd<JV0
p:rehearsal	8I7F?r
p:reitverein	[a?>;/
p:reken	00T4Pi
p:rekenen	H]KN^<
p:releas	7JZJ<Y
p:relevé	0U2FSb
p:relief	8MGONj
p:remain	[8P;a@
p:remboursement	C>97Ze
p:remboursé	=?JNKh
p:remedio	97?F3x
p:remember	G]JEb:
p:remettre	A?JM>i
p:remi	DHDLCh
p:remind	bE?I[@
p:reminder	^BiE';
p:remittance	8IEOLk
p:removal	AH@NKd
p:remplacement	QH;B<f
p:rendu	DFSH8e
p:renew	PDHq5F
p:renewal	]LDa8M
p:renouvelle	<=VaME
p:renouvellement	=D,bS^
p:renouvelé	TJVQU>
p:renovación	#Z8qHA
p:renovado	bJB9a8
p:rent	zADA>5
p:renta	aFDCGP
p:rental	HSd?Q<
p:rente	D*QCR_
p:renter	DIeLC?
p:renueva	<YXj6(
p:reopen	ANLNj9
p:repa	P:7CWT
p:repaid	^@EMHH
p:repair	^@7>QN
p:repart	>CTUSL
p:repayment	p6=G96
p:replac	?GeHa:
p:replacement	?H@I;l
p:reply	EA7>,o
p:report	<CODhE
p:reprise	ZJ8_X5
p:republic	;KDMBk
p:request	R<"RNj
p:requir	GI6JBi
p:reserv	iG7Hb-
p:resident	(>f@,T
p:residential	GJIJ;g
p:resignation	@M.KFr
p:respondent	JJAN@a
p:responsibility	bNLMID
p:rest	a0H7YB
p:resta	sF6M<D
p:restano	gYH=;A
p:restbetrag	cYC=C:
p:reste	a8bLI>
p:restent	aJ<@9b
p:result	YD?EVI
p:retail	gMQLC>
p:retainer	[JL]<C
p:retard	CLJNJb
p:retention	aK@NCF
p:retir	=G@JaS
p:retiro	[IAE?]
p:retour	8?8@Ya
p:retraite	@;9J>q
p:retta	h5:H]7
p:return	ZQ>1QQ
p:revenu	AKFNEg
p:revenue	aK@GAN
p:review	P;SJE^
p:revisado	=HIJ>f
p:revisión	j9<G>L
p:reye	<J8FWa
p:reçu	cULR-D
p:ribera	8N<J_I
p:riceve	@XAI<a
p:ricevimento	WHaI8?
p:ricevuta	GK9]Da
p:ricevuto	Z=BA?[
p:ricotta	Mf=L@6
p:rien	3]JHOU
p:riesgo	Wa=Ja5
p:rifacimento	BC?FXW
p:rifatto	CFa=LI
p:right	J?WGBX
p:rilasciato	9DfE9G
p:rimborso	H=WG3_
p:ring	IDS^?M
p:rinnova	1_YQM<
p:rinnovo	&QDdE]
p:rise	I=]B[B
p:risulta	e9#;;S
p:river	>L7H<k
p:rivière	KMMOEa
p:rm	_?)H<V
p:road	;SGATa
p:rod	BMcL?E
p:rodrigo	JC@NIc
p:rogamo	>CYDMQ
p:roll	)=2o+a
p:roma	1D8AbW
p:rond	:=XX6T
p:roof	e9>E9W
p:room	IFV:g9
p:rosa	TN;JA_
p:rosalind	HMaI>I
p:rosario	RB:GYN
p:rose	;LEL]^
p:rota	8FLIVa
p:round	aYKE?A
p:route	?F2IUi
p:rowan	?KiLG:
p:roy	<GGIPc
p:rozeboom	S<Z:0N
p:rs	m4KQ8>
p:rt	9IiD:E
p:ruben	AA]D?K
p:rue	J>H@Fe
p:rueda	4BIKHn
p:ruiz	aHZKFA
p:rule	lDTWN*
p:run	XaI@EM
p:runs	QcKHR;
p:rural	EKDNCh
p:russo	DEUH8W
p:règlement	R_L;R?
p:réception	<@^]:K
p:régler	d3@=TG
p:réglé	E5W@C[
p:réglée	RB6C=a
p:régularisation	EJ@HGc
p:réponse	AJ7ZZT
p:réseau	GDcK;P
p:résidence	P[DFW?
p:résiliation	>>I?0i
p:résultat	?@RJAa
p:rôle	?J=E_P
p:röteln	BJDMDi
p:rückstand	pIBFB0
p:s	UGP6@a
p:s'élève	VaGH@F
p:sa	5:%I.~
p:sabato	UHRB^<
p:sache	;D^>CO
p:safe	;I>KBh
p:safety	4EYHTM
p:sagen	EJ:J_J
p:sagt	aF5G5S
p:said	mST?%7
p:saint	S@2@aH
p:sainte	UH@J;_
p:saison	5?)cUN
p:sala	^7a3^3
p:salari	Ii<C^0
p:salary	3d1HAV
p:saldare	PUlEW-
p:saldo	[DaE=?
p:sale	?;'XTh
p:salida	YI6<VK
p:salle	VB2QQX
p:salt	<<6Io1
p:saludo	KMDMId
p:salut	bagF;,
p:salvo	EQ_><I
p:same	ARADgJ
p:samedi	FF9N9n
p:samen	j53=3Q
p:samt	YI@G<[
p:san	DCI<Ma
p:sander	SC9MFa
p:sandra	7F9?gG
p:sanitaria	=H;7jU
p:sans	ND3^TQ
p:santé	;^BV>R
p:sanz	C[:MEW
p:sanzione	b@3Gd:
p:sapere	aH@EKH
p:sarà	VYY@EA
p:sat	E8L?Oa
p:saturday	M<:BTd
p:sauf	W8^6(U
p:save	KD/E1n
p:saved	UHMJ@U
p:saver	8KSKDh
p:saving	(C3F9~
p:say	'=SjAR
p:says	[;*?Fa
p:sc	RCCI5b
p:scad	a=COND
p:scade	&TTd^6
p:scadenza	M%EaCX
p:scaduta	;;/A9x
p:scaduto	dKH=>D
p:scaffold	4LCMV]
p:scala	CD5F0u
p:scan	QI<BJV
p:schade	;@LX<U
p:schedul	;F;FYa
p:schedule	USUH>I
p:scheme	hG7J2G
p:schicken	V9<]7Q
p:schildersbedrijf	7EKMJl
p:scholarship	0ARKj>
p:schon	,?X8Z[
p:school	Q8=?Ta
p:schreiben	3S8CTa
p:schriftlich	CF6^5a
p:schriftwechsel	aJGMKD
p:schrijven	5lUG5<
p:schuldenaar	FLJMKa
p:schuldig	bC?H;J
p:schule	:=a=b@
p:scolaire	SE7@6d
p:scolarité	aMLNJ@
p:scorso	=BB?Lb
p:scout	aLAJ^:
p:screen	9GCJ;h
p:se	BYCc@L
p:sea	?LDIaH
p:season	NQ_["I
p:seat	O;k8Z7
p:sech	_AA:PQ
p:second	RJF<aC
p:seconda	[?C>TJ
p:secondo	CK=_8W
p:secretaría	;KdK=E
p:section	WI*I4k
p:security	?a[D7U
p:sede	BI;LaG
p:see	QA:<N]
p:segreteria	U<6>aO
p:seguimo	8IBOSZ
p:seguir	6XYNS=
p:segundo	g:TJG:
p:según	QW?E]=
p:sehr	HLT7PU
p:sei	+PW6[O
p:sein	Q8GNaC
p:seis	AFWA8b
p:seit	;9l5"P
p:seizoen	CV4X^D
p:sekretariat	JK>NCh
p:selbst	T9Y/-k
p:select	?KAN@l
p:self	^C@J=O
p:sell	;GK>3c
p:semain	9FIBiC
p:semana	>A7Bp=
p:semester	P<XUTF
p:semestral	;FREe?
p:semestrale	bJNIFF
p:semestre	F]W_Z+
p:sempre	NDMaZ;
p:send	<bHaJK
p:senior	VCMF?R
p:sensi	K@dB7@
p:sent	VRV:RC
p:separate	:NENFj
p:sera	I[@VYD
p:serena	BX=D@a
p:serenazgo	PaJHD=
p:serial	;?aJAQ
p:serie	?A9IBr
p:seront	=T]EXE
p:serv	cB1ECT
p:serve	3=TSaA
p:server	;D@JEm
p:servic	=FRHUU
p:service	4LRAQ_
p:servicio	5R;D1t
p:servizi	GN<JaN
p:servizio	PDiX?;
p:servono	<F^;WL
p:ses	<JE>@j
p:session	^BX@1I
p:set	aW"5EW
p:settimana	;O7CP]
p:settimane	?DQE3b
p:settl	B=VECd
p:settle	aO@DIF
p:settlement	UG;F@V
p:setzen	nGKHK0
p:seul	X=a0EQ
p:seven	1ITKTU
p:severn	CNKONd
p:sevilla	aIa@>?
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	^F@]5?
p:señora	:CMJ_P
p:shall	HDq:D;
p:shar	O>>9P]
p:share	[3E<GS
p:sharma	EMKNKa
p:she	4G8EbQ
p:shed	-XaCDU
p:sheet	RE?E0i
p:shift	<K;NFl
p:ship	gC<L@>
p:shirt	TG:Uf6
p:shop	GM^=BX
p:short	^C,AVJ
p:should	R;D4p;
p:show	DA"<B~
p:shown	KE1D?d
p:shri	9DCLIk
p:shut	1H9Haa
p:sia	aEOF=A
p:siamo	,U_S,]
p:sicher	aE5POO
p:sicurezza	IL<LFh
p:side	6YJII_
p:sido	OJC?]L
p:sie	A>BUCj
p:siempre	[5SA;T
p:sig	&6KPYa
p:sign	AYUTc6
p:signature	c<08?a
p:signor	*?ZBRg
p:signora	O@]B2]
p:signore	@KFMEd
p:sigu	0CUa]0
p:sigue	hTEJ8H
p:siguient	?C>FU_
p:siguiente	NOF?:a
p:silver	R?4GaW
p:sim	.WaX3N
p:simply	<PEKCd
p:since	g5fP@3
p:sind	LNE>F^
p:singapore	fD9K^9
p:single	M]?KaF
p:sinistre	TA;FHT
p:sink	eA0E4U
p:sinon	?CGaNO
p:sint	Y:6C8T
p:siobhan	0H4NEx
p:sir	?UMFUX
p:sister	F@5I:s
p:sit	>aEa>O
p:site	2TdYDH
p:sitt	TGX]0D
p:situación	AEKO@g
p:situation	3E>I=v
p:situazione	?ACLCk
p:six	PKIJbJ
p:size	JGV@a@
p:sk	:DaI6C
p:ski	SDaF<J
p:skiing	FMEL>e
p:skikur	kJ@D:6
p:skilager	ANLAcI
p:skip	DaNQSA
p:skonto	eFDKDA
p:sleep	6G[J=S
p:sleutel	]GYJ9E
p:slip	X@SE5T
p:slipp	_GTJ=E
p:small	KBO@NX
p:smart	6bMT?K
p:smith	>NEOIi
p:smt	;K4MAt
p:sneek	DNbOGB
p:snow	VH8K;Y
p:so	I[9YOR
p:socia	8>/<ae
p:social	Q63KA^
p:sociale	]75@TN
p:society	aCBJ^<
p:socio	S2/@El
p:sofa	9a=INd
p:software	>JGLCh
p:soin	4<IDcS
p:soit	a[P==D
p:sol	=L=EbL
p:sola	6^DaLE
p:solange	>KXQYG
p:sold	/?VDZU
p:solde	EIW9HW
p:solicitud	=@8@Xa
p:sollecito	73>LCo
p:soluzione	BEBCdM
p:solène	8@OI;f
p:somebody	:LAHSX
p:someth	+G;=e^
p:somm	WF[??P
p:somma	gH;?;I
p:somme	^V669O
p:sommer	>CLCaM
p:son	]MG8PK
p:sono	da6CKG
p:sons	4H8K]f
p:sonst	9@1=aO
p:sont	W?IC9d
p:soon	=ZXNRM
p:sooner	8LMcOD
p:sorry	IR+<Ek
p:sort	NB7ETa
p:sotto	TA<C>a
p:souhaitez	6IYJ/d
p:soup	<JHI@k
p:source	37:KBu
p:sous	U?BEOW
p:souscrit	WEU59T
p:soy	N=ZB;X
p:spa	d:CEA<
p:space	S[]NE:
p:special	O5<FVa
p:speed	7B?LZa
p:speeltuinver	<LLOMe
p:spend	/>/>gX
p:spent	EKcKTC
p:spesa	3F>DhH
p:spese	EZ<DBV
p:spett	aD<LEM
p:spielzeit	IFDb]:
p:split	p/;J<:
p:spot	@C<Km6
p:spread	ed5?]*
p:spring	bN7PRK
p:später	;]=I:Y
p:spätesten	h,SIQ?
p:squad	fN<MG@
p:square	AK9ISc
p:sr	E:,<Iw
p:sra	C6,P4}
p:srd	b7RCK>
p:ssa	/;cB;Z
p:st	Za5BMJ
p:staan	XC5@RW
p:staat	g/[.CA
p:staff	1cWI=I
p:stage	TE?J?Y
p:stagione	XEIJ:^
p:stair	4IYJLV
p:stall	dLILE;
p:stamp	NICD3i
p:stand	c3;<^B
p:standard	6P]9.[
p:start	@IIP:e
p:stat	JMgMM:
p:stata	aKO>SC
p:state	MGMD?a
p:statement	]@"B=i
p:station	0EBGW]
p:stationnement	N:S8EX
p:stato	MR?AQV
p:statt	Ma)AUW
p:statu	T2Z>0S
p:stay	QAWNX@
p:steht	C?5[fQ
p:steigt	ON>Z>Z
p:stellen	aEQ7?M
p:stellplatz	4FdG?R
p:stesse	AC;]NS
p:steuer	^cDG?0
p:steueramt	@HDMHh
p:still	uHK:N-
p:stilzwijgend	DDQ[=L
p:stopp	dFTZ4F
p:stoppen	;DSg0E
p:stopt	4POTFZ
p:stor	L_TNE@
p:storage	abIA3I
p:store	QFaF2O
p:storm	JF@H>^
p:storno	;=cMLO
p:stornorechnung	>NNOOd
p:str	JJ>IXa
p:straat	Qa:J*g
p:strada	SE@HGZ
p:straight	2FCW=n
p:strand	DKcOE?
p:strata	f:DKA@
p:street	UBP>HU
p:streichen	TaED/S
p:strom	[CX<U>
p:stroom	BT>DW[
p:student	gA>BPP
p:studio	CNT5;a
p:stuk	A=<KaW
p:su	>O>UbN
p:sua	OCO0US
p:sub	URaH?=
p:sube	FLEhU8
p:subito	GL>ZB_
p:subject	aGBG+k
p:submitt	XK;LUE
p:subs	UIcET<
p:subscriber	XWaB?9
p:subscription	ma7o",
p:subsidy	GNANEd
p:successful	5LALUa
p:suit	>;HDUe
p:suite	eQF>PF
p:suivant	8=]DAZ
p:sul	5U8?Mc
p:sulla	7=9STa
p:sum	V5O@DO
p:suma	hRIFG6
p:summary	:HBMEn
p:summe	_O8?7N
p:summer	d<_MO8
p:summon	VM@JUL
p:sun	?F6GZc
p:sunday	QA,CL_
p:suo	?OZ==c
p:super	<GDNMi
p:supper	KKFJ<a
p:supply	aCJG=Q
p:support	VXUH>E
p:sur	EVE2Db
p:surcharge	P^=MID
p:sure	JH>LXT
p:surf	=E8KAn
p:surgery	WH1G=i
p:survey	=H8>Nc
p:surveyor	QJ<LA^
p:sus	+BM;Qh
p:suscripción	PVLa=B
p:suspend	VK=JVK
p:suya	6D6=:r
p:sven	<LaMKQ
p:svwz	8DAL5v
p:swap	4b=aa=
p:swept	TFaK>>
p:swim	@KTU<a
p:swimm	cF9L?E
p:swimmer	aNYLP<
p:swing	;E@M]P
p:switch	0RFVLY
p:sycamore	@LZMCS
p:syndic	RE6KWa
p:számla	o9-A-6
p:sé	;Sf:;F
p:séanc	bFNAEE
p:série	FKANJi
p:sérénité	:BW=Da
p:sì	?K_HV=
p:sí	CYaGV;
p:t	"GCDaa
p:ta	a5E])T
p:tab	aL:K?M
p:table	cA/9TJ
p:tablet	@DAC]R
p:tacitamente	F@]H8U
p:tacite	EI?aAI
p:tacitement	EJKe:B
p:tacito	A>9aCc
p:tag	-Ab6HW
p:tage	CV'CWW
p:tagen	;c[=HH
p:take	OU"ULX
p:taken	6coGH9
p:taking	7FaH:N
p:talisman	<JCJ_U
p:talk	=J4KSn
p:taller	<H;GXa
p:también	=AWZGN
p:tamm	@LJMFa
p:tan	2E.I;|
p:tandartspraktijk	FMKOMa
p:tanvi	X<^I8D
p:tap	;K<AHf
p:tard	D='6Dt
p:tardar	X9V3UH
p:tarde	5<,5mF
p:targa	V@UB4L
p:tarif	3Lm>+H
p:tarifa	NZ3ZZD
p:tariff	IEWU5R
p:tarjeta	;HYm/I
p:tarrant	GMNN<a
p:tasa	PYXH9K
p:tasker	<EaI_D
p:tassa	fC/aX-
p:tax	c:;C6[
p:taxe	N^MN5J
p:taxpayer	:HDNKm
p:tb	4dHB<O
p:tds	9KHNIk
p:tea	DJ;M:n
p:teacher	8JTK[L
p:team	I==BbO
p:teatro	CI>NaG
p:technique	FE8MFl
p:tegen	>F:CRZ
p:teilen	AD<=<j
p:tejado	Z57B/a
p:telefonata	9C8c2a
p:telefonisch	OK>G>e
p:telephone	HbRCOB
p:television	CKCNIc
p:telken	BJHI5g
p:tell	UBZ>RE
p:tempo	6>X<9a
p:temporada	:Ea:bD
p:tenancy	LF_X>D
p:tenant	ZAaFV;
p:tenga	;EJX>a
p:tenzij	?Da?]@
p:ter	ZVSCV7
p:tercero	CFALCe
p:teresa	-7eJPU
p:term	j>WR6A
p:terme	]E<[@C
p:termijn	cSDH>;
p:termijnbedrag	W^GIG8
p:termijnen	Y^=;T>
p:termin	U=F8f;
p:termina	OhPY(<
p:terminant	B^8ABM
p:terminat	[W<D:X
p:termine	)IM^^A
p:terrace	FJWI:Z
p:terug	"[I<:z
p:terza	0ETA_R
p:tessera	-1d8ca
p:test	0:d2aG
p:tevoren	<[==?a
p:th	]XP;n%
p:than	OJB[;Y
p:thank	@TAIBf
p:that	=WCI^U
p:that's	G:?Q0q
p:their	4XaA_?
p:then	%N%PQm
p:there	7_C<Ed
p:there's	EmM:T>
p:thereafter	=MAMJe
p:therefore	TKR@RC
p:these	X?^JJA
p:they	?aQBNR
p:thing	"@EgJV
p:think	.H1@_j
p:third	V7VSSH
p:thirty	:]LGEQ
p:thoma	EB;K?m
p:thornbury	?MFM:l
p:those	WLXH4M
p:three	f;f96?
p:through	@ai:J=
p:thru	=LPL=Z
p:thu	/A48gI
p:thui	3B21nS
p:thur	8H7GTm
p:thursday	eA>ITD
p:tick	^R2[1O
p:ticket	=9_;QT
p:tidwell	fKSMB6
p:tien	0>cY]7
p:tienda	GH@MCg
p:tiene	FQ.,dT
p:tienen	?K>CMg
p:tier	,s?E>;
p:tijd	W>c=+K
p:tile	WJ?IYI
p:till	sD"@5V
p:tilleul	SEGIaE
p:time	EXKJeB
p:tin	T;IE1a
p:tipo	<F_KCK
p:title	/B.I,~
p:titolare	IH]J@F
p:titulaire	FHaJOD
p:titular	3:YE8g
p:tn	LMaMKC
p:tobia	=G^EBT
p:toch	0@[i4>
p:todavía	X:]6VD
p:today	U7?AJ^
p:todo	>9JPZR
p:together	NCHB5b
p:togliamo	CHTG;Z
p:told	BSC9P_
p:toll	[@BGCS
p:tomador	_FhI85
p:tomato	DJPL8d
p:tommaso	8FAF^c
p:ton	RcAT)N
p:too	>[1:aU
p:took	4F_J:S
p:top	;9J=Re
p:torneo	:LQETS
p:tot	7BXa"b
p:totaal	jU+B=:
p:total	eh"AEA
p:totale	Zc"6VC
p:touch	GIYJ>V
p:toujour	e@F?9Q
p:tour	XD7Wg;
p:tous	>D9M;r
p:tout	JH]+=_
p:toute	3H>D7s
p:toward	IB8L5f
p:tower	GNJNHa
p:town	7F/KB{
p:trabajador	?LILEd
p:trabajadora	CGRK:a
p:trabajo	VIP<@W
p:train	D=CEKd
p:tran	=KFM>l
p:transaction	5D2K5s
p:transfer	A5;:Rf
p:transferencia	?3f2l5
p:transport	aC@C;W
p:trasporto	@D]KHU
p:travaux	S;6BVV
p:travel	'?m;QC
p:traveller	HLeMD=
p:treasurer	BFVF+e
p:treat	I@%F0p
p:treatment	AH@MQe
p:tree	QE@JDZ
p:treinta	=]aVX0
p:trente	UBIF9[
p:tres	MWa(m0
p:trial	ZXKYJ;
p:tributi	HFLOOa
p:tried	nBAE8B
p:trim	iLHMG8
p:trimestre	eW%[+E
p:trip	V7I8QV
p:troi	g?S@S;
p:trop	X>B<J[
p:trotz	^?7@Ca
p:truck	HKkI8;
p:trust	Z?QHb6
p:try	=Fa;1a
p:ttc	HSU7d>
p:tu	GNRb(P
p:tua	R=)_XU
p:tue	6JA<Od
p:tuesday	OC1?aR
p:tuin	8Y8eT6
p:tuition	cAMF?G
p:tun	WF2b5U
p:tuning	wENOJ,
p:tuo	HR7dNO
p:turn	A<R;Ga
p:tussen	@a:JQM
p:tutti	aG9?WH
p:tutto	SWLA6R
p:tv	S.PHZM
p:tva	aXPIE:
p:twee	C_M4dC
p:tweede	dAcaQ*
p:twelve	<?RJB[
p:twenty	aJUE^2
p:twice	?aH<VW
p:two	MOe8;L
p:tx	cMILL?
p:type	)4i?TA
p:tyre	WY9I;Q
p:técnico	CJ=En<
p:téléphone	AGbYB<
p:término	?IIJD_
p:ufficio	2^HEVK
p:uhr	>4T3kB
p:uit	DG:aCZ
p:uitbetaald	23AJa^
p:uiterlijk	a2N/]G
p:uiterste	3F<:fP
p:uitker	:aFKCM
p:ulteriore	dESAKA
p:ultimo	dAPJGE
p:um	QQWVG?
p:umlage	pHINL/
p:un	79ARdX
p:una	DNV>YN
p:under	3:P@Jn
p:unidad	a;9MJW
p:union	aDaK?=
p:unit	TUf;)D
p:university	?J_I^?
p:unles	F@:YWR
p:unpaid	W>O9'Y
p:uns	<4JEYa
p:unser	2BO67m
p:unsere	]=A<6^
p:unserem	c2nEM%
p:unseren	n7=F?:
p:unserer	6A:CDp
p:unter	:E7WKc
p:unterrichtsbeginn	GM@KBe
p:until	PMX9CR
p:unverändert	E^9F>V
p:updat	+I5?ff
p:update	:IJIQa
p:upkeep	aL@L<G
p:upon	aNHOLE
p:upper	LIZY7M
p:ups	LKdC]3
p:ur	ZJ:M^>
p:uren	IK:a:Y
p:ursina	?K5H;l
p:us	QCRR0_
p:usage	R8UJ=U
p:usd	H>=T._
p:use	C<:a9k
p:used	M7S;QT
p:user	AHDLHc
p:using	GM<YIa
p:uso	SEd96F
p:ust	Sh4XH5
p:usted	Q]&Ti3
p:usual	YJ5FQZ
p:usually	CNBLbH
p:usuario	5?j@9C
p:utensilerie	K4_D?S
p:utente	GHDLAh
p:utenza	VJFK@]
p:uur	"Z41cX
p:v	Q6B9=f
p:va	SeZJH4
p:vacacion	9HPYMN
p:vaccination	<ACAj8
p:vaccine	16VH)d
p:vacuna	;J]@d<
p:vak	KNDOJa
p:val	9H<BYU
p:valable	QQTB5Q
p:vale	+=@B_Z
p:valencia	AG8LBn
p:valeur	8JaIGW
p:valid	LB@B[Z
p:valido	BKc>R:
p:valle	8BBa?^
p:valley	A@@NIn
p:vallé	IKENJb
p:valor	Zf7D2;
p:valore	EH=IBh
p:valt	8Z9a6U
p:valu	2J@L;u
p:value	>9VJ^P
p:valuta	ACd<8J
p:van	W?J:MZ
p:vanaf	%R,3Vh
p:vandamme	HHBKFf
p:vanmechelen	FLJMKa
p:varie	AEJ>f?
p:vasseur	BJ<I<p
p:vast	7<UUCX
p:vaste	HJ@JUX
p:vat	dI+CaM
p:ve	EJ?dV?
p:vece	@Ci9X=
p:vecino	PC9@Gg
p:veel	;dPB6Z
p:veertien	>AX>e>
p:veg	BIXW:a
p:vehicle	M9bC.K
p:vehículo	W8L^5O
p:veicolo	;FWGCa
p:vence	k#/YaA
p:vencida	1JLOOp
p:vencimiento	j9E2;K
p:vendredi	?F=CRa
p:venerdì	BL;FYW
p:veneto	Ka>GHM
p:vengono	;aSNLM
p:vente	YI7K@b
p:verandert	>D[E7]
p:verano	;GFAaJ
p:verbal	JL@M[M
p:verbale	NC2H(v
p:verde	DDVZ>Q
p:verein	TI2R_C
p:vereinbart	lU@;.I
p:vereinskonto	=a@J1a
p:verleng	=W^VJ>
p:verlengd	K5MaV@
p:verlengen	<Q8PSY
p:verloopt	@Fc@Y<
p:verlängert	PUTV1F
p:verlängerung	N4L_-V
p:vermieter	KJF>H^
p:versamento	9HKPZY
p:versare	p7J<-H
p:versata	:@_MIT
p:versato	8:dI;O
p:verschuldigd	XARI<Q
p:versement	aWH>1H
p:versichert	5FVA8Z
p:versicherte	CH9KDo
p:version	AK9NGk
p:versé	4?[>O_
p:versée	B=JLDd
p:vertrag	@KPZ.Y
p:vertragsbeginn	AFeB=@
p:vertragsende	;KaYR:
p:vervaldag	R:0KOX
p:vervaldatum	Y,+@^C
p:vervalt	694>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	VD;A9Y
p:verwerkt	DH;IGe
p:very	'96DZa
p:verzeker	E>dQX6
p:verzekerd	<<g@P=
p:verzekerde	@HIJJc
p:verzoek	?C=H:n
p:vets	<FBIBf
p:vez	Q6VW([
p:vi	B?XW3X
p:via	"PE@aa
p:vice	BMFNIe
p:vidal	CJHMk7
p:vidange	n7/LJ8
p:vielen	;SADbG
p:viene	N9^_BC
p:vient	?[;Mb?
p:vier	RZ';7a
p:viern	=S]>TA
p:vieux	DD2I][
p:view	=INI_J
p:vigencia	5OW:9R
p:vigente	I>bD6C
p:vigueur	=LUBg5
p:vijf	<aQK:O
p:village	WMEM?W
p:vin	;IiIA;
p:virement	h0O7DE
p:visa	/fL>IT
p:visit	R>aDHD
p:visita	;Nda<C
p:visite	PV7EYN
p:visitor	=GcKa6
p:visser	a?9KGS
p:vittorio	L3BJFa
p:vivienda	Q:BK@a
p:vo	>BBNYW
p:voici	<GVHRS
p:voir	E<?a;G
p:vol	?K;K6q
p:voldaan	<1[H1Z
p:voldoen	g6_@->
p:volgende	4k:PR<
p:volta	J_=L<P
p:volte	:K?J^[
p:voluntario	a?FDHF
p:vom	FUAC7h
p:von	aI]42V
p:voor	J5CIZX
p:voordeel	Q65>3c
p:voorstel	e?IM]6
p:voortgezet	LHHKEb
p:vor	_>C2XL
p:vorhanden	BL6=@l
p:vorher	.TS;bC
p:vorig	LL?FTP
p:vorst	EG@IAk
p:vorstand	[aQ=>H
p:vos	"bm2CJ
p:voted	B@[ECa
p:voucher	s8b?.-
p:vous	86M]VZ
p:voyage	7H>H_V
p:vrij	.:@f_@
p:vrijdag	ILDKbD
p:vroeg	=CNAEf
p:vroom	:D_K:T
p:vu	T>1EKf
p:vuelta	9C>EaT
p:vuole	HK?FaG
p:vystavení	eF@F>>
p:véhicule	%EY4Ed
p:vélo	UCLO<U
p:w	08e?MH
p:waarde	>DEG]U
p:waarvan	><MK9e
p:wage	><)8Oy
p:wait	a;QU>F
p:walk	:D:DeI
p:wall	LNeLM<
p:war	5PX@E]
p:ward	;FWH5^
p:warehouse	=L]I6Q
p:waren	cE3<)c
p:warm	8F_E]?
p:warrant	9H^J;P
p:warranty	<EcI;K
p:wartung	;?dK2M
p:was	FTD4Q^
p:wasn't	{JK@4%
p:wasser	XC+GOU
p:wat	>3Q1#p
p:watch	ELaNFK
p:water	_8E:-c
p:wattle	JHaMZ=
p:way	OA3W-d
p:we	OTJGaD
p:we'd	S@j6K8
p:we'll	1N"aSh
p:we're	Q2<QLa
p:we've	L-aI5]
p:wear	:aJHZE
p:weather	=MHN?i
p:web	?JaCCQ
p:website	ILJJFc
p:wed	MHC<Pa
p:wedd	YD]HQ=
p:wednesday	*ILOQ^
p:week	<SaEUH
p:weekend	YE@DZE
p:weekly	R:IJNQ
p:weer	JU:X;^
p:weg	0UJI[Z
p:wegen	:B9^2l
p:wei	AJ?KHh
p:weiter	PP:f>N
p:weitere	2AZ[)W
p:weiterhin	PERZ@N
p:weken	/X^:d7
p:wel	8:Q:TU
p:welcome	1HT@MX
p:well	/ZH>Ff
p:wenn	L8Y;SR
p:wensen	IK?H=g
p:went	KR3H.h
p:wer	VUiI56
p:werden	:X(:Xa
p:were	YSFC6S
p:werkdagen	4CRC7i
p:werken	AQcBa1
p:werkt	]Z=LGA
p:weten	1;1TJg
p:wharf	?IHKJa
p:what	NZ@8BX
p:what's	JJRJ1j
p:whatever	WK;_PB
p:when	M1LFMX
p:whenever	FI<KFg
p:whether	=HNIBd
p:which	_7R:0V
p:while	<@DGJa
p:whitby	?I9MEo
p:white	@CfG[6
p:who	+O?1i]
p:whole	:P@XBe
p:whom	INABVd
p:why	7I8A.s
p:wie	HMO6WS
p:wiebe	EMCNKe
p:wieder	K0ZHTH
p:wien	HKHOHd
p:wij	LZ;<]N
p:wijk	IEAM?c
p:wil	YDKQ*[
p:will	1ZEWgI
p:willkommen	AJWJa;
p:willow	eIQJD8
p:wilma	KOCONa
p:wilt	);TTGU
p:window	^AUC<F
p:windscreen	;K]L<[
p:winifr	<KEMEh
p:winner	9KKNFj
p:winter	KA1P){
p:wird	MAVHd=
p:wish	:ASBJY
p:wissen	JGHJCc
p:with	;WNFdH
p:withdraw	@INBVU
p:withdrawal	2D9HQj
p:withdrawn	'G=FTp
p:within	H@LBaM
p:without	X06OQZ
p:wo	->*AYZ
p:woche	IM=LNa
p:wochen	7]I/bK
p:woensdag	5ABA0n
p:wohnbau	eGBMHD
p:wohnung	?H9EXd
p:wollen	@^<WCM
p:wolter	ca;?aA
p:won	6E<GPj
p:wonen	aHe@Y)
p:word	,GTHs4
p:worden	Q@WIg3
p:wordt	%JFcBc
p:work	E17>aa
p:worker	<ETJ?a
p:worry	VM@K?U
p:worth	(ZZKPX
p:would	;PaUT>
p:wout	8CVJZJ
p:wouter	EF=KDk
p:woz	8BCIXb
p:writ	CHI<=e
p:write	[HOT3R
p:written	VISW-U
p:wrong	CC:?_Y
p:wrote	gH[B4=
p:wunsch	=G9HKh
p:wurde	;K.1.{
p:www	EIJJ?d
p:wäre	UK[@>E
p:x	dPID5J
p:ximena	CIBOIf
p:xx	@EUE9b
p:xxx	aG@I>G
p:y	K7XQ3_
p:ya	QLJV_=
p:yann	YUXLH@
p:year	UItT?-
p:year's	o<V]Z"
p:yearly	Y>WZV0
p:yellow	@LBGPc
p:yes	R<H_CI
p:yet	Q=a@W:
p:yildiz	GIGLAg
p:yilmaz	JLcM=H
p:you'd	EaZNRG
p:you'll	9Q.S;s
p:you're	R/fPO@
p:you've	>XjHL@
p:yourself	:FTF_M
p:yr	U@WG:N
p:yusuf	IJeJBD
p:z	'ELGPp
p:za	V?ISLE
p:zaal	O9PDOS
p:zahlbar	]T1B8P
p:zahlt	=>PBWZ
p:zahlung	G@AAaX
p:zahlungsplan	kJ@D:6
p:zahlungsziel	^;6Jd;
p:zanchetta	[>Y9NH
p:zat	ZLDM:a
p:zaterdag	69N>cJ
p:ze	#8c6Ma
p:zeggen	RBB?ZO
p:zeit	?[E=SU
p:zeitraum	8?aC<S
p:zelf	mSa2D5
p:zero	eLHH9A
p:zes	<VaF.X
p:zet	;a=X<P
p:zgraggen	]M>NKU
p:ziehen	B^YU.K
p:ziet	<E[J6j
p:zimmer	<JEMBp
p:zin	AN@g5I
p:zinssatz	<@VD@U
p:zit	1Ob8DG
p:zitten	JLFH;j
p:zo	6WTBXI
p:zoal	FDEDHf
p:zona	KFNK7f
p:zonder	R6H8YY
p:zone	T8aC)N
p:zoo	[?_NH:
p:zorgverzekeraar	FKFD?b
p:zu	^,:VVO
p:zum	8REKcK
p:zur	=6MGPd
p:zurück	4ROA[]
p:zusammen	oX&3<;
p:zustellung	;EUJ:_
p:zusätzliche	CGINNb
p:zwar	9EWBEa
p:zweite	S=XBa8
p:zwischen	:GdC^7
p:zwolle	7BQDW]
p:zähler	:HWBaI
p:zürich	=?QGXV
p:{x}	?HcB_L
p:¤	lY<K8O
p:ª	@QJH[U
p:º	EcE?TK
p:à	cFQFY;
p:ça	C<OSUO
p:è	g9M'SK
p:échue	b?7D;P
p:échéance	aXSR=<
p:école	FN@NBf
p:électricité	XX<JK8
p:électrique	]@aJ?=
p:émise	<FJJFa
p:énergie	XGRU>L
p:érabl	8KXK?^
p:étage	MM?OLd
p:était	bE3C8S
p:été	PCV-QU
p:één	9QY6ST
p:êtes	-RMa*f
p:être	K>LFaH
p:última	FaBAe5
p:último	CVI9(i
p:účtu	ZB8G8M
p:über	Q/Y0WH
p:übergeben	=JYKLX
p:überweisen	D*J/Ck
p:überweisung	b6UGF>
p:überwiesen	6B2<]^
p:částka	aFDH@D
p:क	fHCJE;
p:ब	[C>G?L
p:ल	[C>G?L
p:⏎	LGS@Uf
s:! del	GN@NBf
s:! die	CLcJPB
s:! for	jHINI9
s:! il	DKBB<h
s:! it	PM3G:f
s:! je	FIbI[8
s:! last	RF,CWY
s:! the	=KDNAh
s:! your	9H[LPQ
s:! {x}	DM9NHk
s:! ¤	Q>MIJU
s:! ⏎	ZA5?aG
s:# !	PC7GRW
s:# %	?WaMLD
s:# .	]G]E6N
s:# :	_SHM^6
s:# ;	<HPF0g
s:# a	ANLN=d
s:# aan	)UDLZc
s:# ab	Z?1WOW
s:# ablauf	FJoLJ1
s:# abonada	:CZMMZ
s:# abonado	>HIONe
s:# abonnement	DKLKLa
s:# abono	<EGOOf
s:# acconto	B=MMLc
s:# account	IV@IEV
s:# addebito	;[>IFN
s:# advance	=GKNLf
s:# after	_>=HRI
s:# ahead	EF7[UU
s:# al	STLY&I
s:# all	KDBI8c
s:# am	^LaA-<
s:# an	OZBa6H
s:# and	X4IEbE
s:# ante	W=7Z'Y
s:# appel	aGBLBF
s:# are	dZ:H;B
s:# assessment	8JJODj
s:# at	hB0B7Y
s:# au	HSa60Q
s:# auf	_C0E<a
s:# ausgestellt	KLHNLa
s:# auszahlung	5=<HFn
s:# autopay	@cLLM?
s:# avant	Z=0k2:
s:# ave	XGYJ;H
s:# avviso	BaCLLE
s:# b	K62CbY
s:# back	NE=K6]
s:# balance	[?aMIA
s:# band	JNBNOc
s:# bank	aCAK:N
s:# bar	CHINNa
s:# be	cXMD/C
s:# before	V=CUWG
s:# bei	aHbFG3
s:# besteld	EFGNGh
s:# bestellt	BJFL@k
s:# betaal	cILIL=
s:# betaald	>:aIJa
s:# betaaldatum	+[EGJf
s:# betaaltermijn	R<?GIS
s:# betalen	J;[FXR
s:# bezahlt	O68LEg
s:# bill	B=_IEO
s:# bis	JIK5ZP
s:# bitte	iD7X7:
s:# bonifico	b9FF?F
s:# book	?M]LSB
s:# both	kIKOI6
s:# bought	CINNKa
s:# bring	lJEKI3
s:# busines	GJ9LFf
s:# by	i-KL(L
s:# c	8ASH1_
s:# call	TLBA_=
s:# canone	:^@MIW
s:# card	A*HE<r
s:# cash	rGIJW,
s:# certificate	EK?JAg
s:# chacun	AmCIC5
s:# charg	JDV@<Y
s:# charge	lG?KF9
s:# check	LI5KeC
s:# chf	@YUQFS
s:# child	cKEBU7
s:# choose	>IA?j7
s:# claim	<TTKHS
s:# clas	DNHM=a
s:# clear	gICMI:
s:# clos	)C0HYp
s:# close	TF?JL^
s:# code	PAFZ?Y
s:# collect	2cAL<Z
s:# come	U1:D1a
s:# commenc	5GXIIQ
s:# con	R9aC:K
s:# contract	cING<E
s:# court	?@NI;f
s:# cover	=D[JII
s:# credit	5>eLCP
s:# cres	;F>OJn
s:# ct	;HJNMj
s:# cuota	a=>JEO
s:# da	a]]?2*
s:# dagteken	DICMFk
s:# dal	U6I>5]
s:# dalla	7f4GDQ
s:# dat	B^:=[E
s:# data	]Q;H<N
s:# date	aY8GIM
s:# dated	4LJNIm
s:# datum	XD:B5^
s:# day	FGQK=^
s:# days	+_cB2S
s:# de	FSa9FR
s:# deadline	Z>??RH
s:# deal	AJHIJa
s:# debit	Qg3D3/
s:# del	T=[A#X
s:# delinquent	hIBLJ6
s:# deliver	>ILL[L
s:# delivery	X?:Hm1
s:# deposit	IBFJ@c
s:# der	KWOY5R
s:# des	aDYG7E
s:# desde	A?TML[
s:# die	LS6FUR
s:# direct	@^IKGK
s:# dose	7AAK^O
s:# down	3IYNK]
s:# dr	[E>M_A
s:# drie	Z-KMJP
s:# du	AABUDh
s:# due	aV0CHD
s:# día	WC5DKa
s:# e	8T<IAi
s:# each	Z:6I=V
s:# eerste	PRFM@S
s:# effective	;F6MKs
s:# eiche	9CDLm4
s:# ein	>^PONL
s:# einddatum	GKcLI<
s:# einkommensteuer	HMJMLb
s:# el	HI=C@k
s:# emitida	CJHNLc
s:# ending	2<_IIK
s:# ends	GIpK@3
s:# entro	cB14.P
s:# est	abaKB5
s:# et	TC;DMV
s:# euro	VMQ?;J
s:# exp	AFoKD3
s:# expect	^?<L?J
s:# expir	A>aCDH
s:# expiry	<FYKHL
s:# f	SFUG<R
s:# facture	CHKNKb
s:# factuur	OE@LJX
s:# family	;IINAi
s:# fecha	KV&>1]
s:# fee	PE2E;]
s:# filed	HNEOCc
s:# filing	KM=NMc
s:# final	lE^LJ*
s:# finish	gI_GC7
s:# fino	/Qg;7J
s:# first	Ua8F6D
s:# fixed	7I[MFT
s:# for	U;E=bE
s:# fr	ZG>GBR
s:# frau	GLGNGc
s:# free	aB9E1e
s:# from	G8CG<k
s:# ft	dBXI5:
s:# full	fE>IGC
s:# fällig	ORHE1T
s:# fälligkeit	Y;@_>E
s:# für	0?3XOg
s:# gas	HN@NFe
s:# geldig	KJbKJB
s:# gelieve	aGMMGB
s:# go	Td3H6K
s:# goes	=Z;LD_
s:# good	3=XIBV
s:# graag	kIIK8;
s:# guarantee	HNfNM9
s:# gutschrift	?K@LJe
s:# gültig	HHgJI=
s:# h	5FJHHg
s:# ha	bH>K=O
s:# half	IP8C7a
s:# has	[GSJ6L
s:# hasta	H?FMF^
s:# have	MJ?K:j
s:# head	gA/FVH
s:# held	_F?LAE
s:# het	9cQ=?Y
s:# holiday	CNfOI:
s:# i	HDMJAa
s:# if	bG:EOE
s:# il	IC8@_[
s:# in	VED<XO
s:# incasso	?EFJJa
s:# inicio	aK>JBO
s:# inkl	OXE==Y
s:# installment	8CLMHj
s:# instalment	M0HKH]
s:# interest	UC8LHU
s:# ip	BGINOb
s:# is	a:VF1E
s:# iss	@KTMCT
s:# issu	DI4NLu
s:# issue	?JENKg
s:# ist	b<aX.<
s:# it	^:MT&T
s:# it's	gK:GDM
s:# iva	Ed=D:P
s:# je	1NJG_a
s:# jeweil	aZBJE9
s:# jusqu'au	TBY?4J
s:# k	;IGKDa
s:# kindly	hHIJ7A
s:# kontostand	GHINHb
s:# kun	FKEIa>
s:# kwh	:;qEH4
s:# kč	_ECI@E
s:# la	<[->"x
s:# laatste	TKhHD-
s:# lane	SDII>Z
s:# last	S<O@TM
s:# late	1?NNNo
s:# later	JH@>Aa
s:# laufzeit	GK.HFq
s:# le	OB"JKo
s:# leave	aH;B6Q
s:# lectura	HKJOKa
s:# left	9@bKZ?
s:# lo	JIX=ZD
s:# location	>E<NMk
s:# maak	hCCJB<
s:# maand	DV?P;Z
s:# mahnung	39?K@q
s:# mes	5]5fX0
s:# mese	7<DaAg
s:# meter	INLOFa
s:# minimum	LLkMN4
s:# mise	GLENKe
s:# mois	IZ8HAa
s:# mon	?MFLZQ
s:# money	gLFJ?=
s:# month	;UKa4]
s:# mr	?NJOLf
s:# mrs	JK@NKg
s:# must	aI6C5U
s:# n	_P?FAL
s:# nd	:A@KFn
s:# need	aMGL?M
s:# net	N8AFBZ
s:# netto	U;9D<Z
s:# new	u8@J@2
s:# next	BGNB"l
s:# nicht	e;<GIQ
s:# niet	fJ:EU=
s:# no	A;J5.n
s:# non	dH@BCF
s:# not	QCAF7]
s:# notice	<J4G?s
s:# o	@H:YBa
s:# off	?[">0}
s:# offer	GJEMGa
s:# og	BE:HMd
s:# one	H?[JFP
s:# online	MLFJ<a
s:# ontvangen	WZGWC?
s:# op	CAMY-c
s:# open	[K9L@T
s:# or	MbN?a2
s:# order	JV?LAX
s:# our	cHHLGC
s:# out	fK.K=E
s:# over	TDSK@R
s:# p	?;cB8K
s:# pagabile	kAB@C7
s:# pagada	m9HML6
s:# pagado	>@EI[Z
s:# pagamento	[a?IE5
s:# pagar	Y[BKG5
s:# pagato	,C=B]b
s:# page	bNGNKB
s:# pago	U^@KE9
s:# pague	bKMMM?
s:# paid	I<LHA_
s:# par	M^@P9O
s:# park	FLCNCc
s:# part	a33E@K
s:# pass	>IWMDU
s:# past	jH=NG:
s:# pax	GNMOFb
s:# pay	p?5E?@
s:# payable	aF@FAL
s:# payment	CdBG?W
s:# payé	9:dLIO
s:# per	K?UBHW
s:# period	/DfEFG
s:# periode	9G;DAq
s:# periodo	UG5LH_
s:# person	<HFL<o
s:# plan	4:PD;k
s:# plazo	S>B]EJ
s:# plus	7XFWG]
s:# policy	4H[IFP
s:# por	a<>S6L
s:# pour	Z?CD@O
s:# premium	;C;M9l
s:# price	AK<NIe
s:# prima	G@E=8h
s:# print	ENIOEf
s:# prossimo	>aGGU:
s:# quartal	V^9=88
s:# quarter	rV>JF*
s:# que	D;J>5m
s:# r	k.IF:?
s:# rata	iU=F5<
s:# rate	qTXIF"
s:# rd	cI?NLN
s:# reach	EI:X5f
s:# read	BMCNIh
s:# receipt	:JEMaH
s:# receiv	SB?JCU
s:# rechnungsdatum	DJIMKi
s:# registration	bBaMK6
s:# return	VBR<MP
s:# rise	9EUIBa
s:# road	8HaK;N
s:# row	UI0LEg
s:# runs	?KLMJY
s:# réglé	>YWLLH
s:# s	O=FI6_
s:# saldo	IDCF@h
s:# sale	IJELKb
s:# salle	;MHO[R
s:# sat	9FBIKc
s:# saturday	aUFN@B
s:# scad	QS6LMT
s:# scade	Zb9E<G
s:# scadenza	H<N9S_
s:# schedul	S-EMJ]
s:# se	jXIS-3
s:# semestre	>@:DXe
s:# sent	BGMNDc
s:# sera	=cCJEK
s:# service	PGEK>b
s:# settl	XJ=L>g
s:# settle	rHDJ?0
s:# settlement	_>@KHE
s:# share	aJHNJC
s:# si	UXQST0
s:# sin	8VVEAP
s:# since	VL>MAb
s:# sind	@J9FaT
s:# skip	DLaY>M
s:# skonto	dB>FBF
s:# so	UEAF7Y
s:# sold	KMAOLd
s:# solde	5GYHDa
s:# sont	6GEFTc
s:# special	c@:MaI
s:# st	0IMLFq
s:# stand	?HQNHb
s:# start	X@cG>@
s:# stationnement	RL?JMS
s:# street	PE/BbO
s:# su	46PJ6o
s:# sur	aBAJBU
s:# t	D<U?^J
s:# take	_M:M;P
s:# taken	Lc<KAJ
s:# targa	GMENAi
s:# tarjeta	2/fLJ]
s:# tasso	@MjKK4
s:# tax	3U8MEl
s:# tb	=GCMNi
s:# te	GADE:a
s:# term	Q9^F6M
s:# termijn	[9FLHI
s:# termin	_I<La:
s:# termine	eE3:e5
s:# that	SHJEa?
s:# the	[R@P@P
s:# this	]^S8/D
s:# through	0DBNJs
s:# to	^?2JA]
s:# tot	RI^F9E
s:# total	Wi3B:8
s:# trim	CKJNLa
s:# trimestre	EQ:HD_
s:# ttc	4Gf:4N
s:# two	P=FMfA
s:# u	:>+hFZ
s:# uhr	5H=G5w
s:# uiterlijk	Y?@:SK
s:# uiterste	P9DDIW
s:# until	AEbG=G
s:# up	=KoJ><
s:# us	QECF=]
s:# use	9GTE5^
s:# uur	6_?E7Y
s:# v	?JBMDk
s:# valable	HKgJK<
s:# valid	6CMGAZ
s:# valuta	PF=HFY
s:# van	KO3E4h
s:# vanaf	IJ;K<l
s:# vence	^5:ACS
s:# vencimiento	cZ:H>,
s:# verlängert	GFBaJN
s:# versement	a>?ICF
s:# versé	<ILNLh
s:# vervaldata	aDFNKD
s:# vervaldatum	_VBA@:
s:# vi	AA>LHm
s:# vigencia	a?EJJP
s:# virement	=JNPOd
s:# visa	:5<KBr
s:# voldaan	I=LNM]
s:# volgende	b9GM9Q
s:# vom	FMIOMb
s:# von	IY=KFX
s:# voor	l>4H1@
s:# voucher	RKDK@a
s:# vous	Q=7NaN
s:# vto	d@=MH@
s:# vóór	fHC>E>
s:# want	[GCL?P
s:# was	LJ<MD_
s:# water	7F=LHo
s:# way	QI<MJa
s:# we	aa/<FE
s:# we'd	^KF?7S
s:# we'll	>W2FT_
s:# week	OP/B1a
s:# were	FKKOOa
s:# when	g;6H9K
s:# which	e;AI:K
s:# wij	BQDH@a
s:# will	6Q^IYL
s:# wilt	bNNHEK
s:# wir	e_=E@3
s:# wird	6abFDE
s:# with	9<gAUX
s:# withdrawal	la=HE*
s:# wordt	7dCJIF
s:# work	EIdLI@
s:# would	GMFLBa
s:# x	DWDE=Y
s:# xx	LKEOEf
s:# y	FSgHB9
s:# yard	GL8OKi
s:# year	_XFX6@
s:# you	X;LLAP
s:# your	XOEX8R
s:# zahlbar	a"9C@J
s:# zahlen	UG@LLS
s:# zahlung	FJDFbQ
s:# zeitraum	GLHNLb
s:# ziehen	Y_JMM0
s:# zu	_=V<:C
s:# zum	=NPKbA
s:# ¤	QPUF?Q
s:# º	4A<K>v
s:# à	T)P9OS
s:# è	a;@KCT
s:# échue	^:=JHJ
s:# échéance	V&EE@Z
s:# último	THC@KY
s:# überweisung	GGDD=f
s:% #	MORF?S
s:% .	2?gC=E
s:% a	P@VIBN
s:% bis	MD?GC[
s:% el	;KP>>]
s:% for	QKCJ<Y
s:% new	=EaKLF
s:% the	aJYM9G
s:% with	aMKMHB
s:% {x}	ZG@DFa
s:. !	[FVEj&
s:. %	OX]J9C
s:. .	;HaH;U
s:. :	SJS<AS
s:. a	3STae5
s:. abonnement	B@B>Hf
s:. account	mI6E<J
s:. agreement	INeMK<
s:. all	YK@K?S
s:. am	"S,;^W
s:. amount	e4GMI@
s:. and	MCeGJ<
s:. annual	BKaLMF
s:. ante	aE1]P.
s:. are	PCT>)[
s:. art	EH0HaN
s:. as	HL9M_J
s:. at	QH5EVY
s:. auf	AL1VCi
s:. avoid	6L>^>l
s:. away	EMCMGd
s:. b	TG3EUM
s:. be	[a.FY;
s:. before	dB,HQF
s:. begin	:JaK9V
s:. betalen	9LMMIh
s:. bill	DE>JGb
s:. bitte	AG24w(
s:. bitten	^KGHX9
s:. blijft	aVaF=4
s:. bolletta	ILJNMa
s:. book	:JO@QX
s:. born	LMCNNc
s:. bring	_K9IJW
s:. buchen	2cEIIE
s:. by	_8]DH=
s:. c	OF7>Sd
s:. call	aL9D;W
s:. can't	;HgHW1
s:. charg	@H?LMi
s:. charge	[V;E<I
s:. check	/X:KLb
s:. clos	1F,F2~
s:. collect	Wc=J_.
s:. come	REXK5T
s:. concert	@KDKNX
s:. concierto	HIHKc@
s:. contract	JLfGI:
s:. could	XKCKX?
s:. cover	@JdKGF
s:. current	HMpLH/
s:. da	5A[=UT
s:. dal	HFAI?i
s:. das	Q9a78M
s:. dat	bCCa>8
s:. date	_4PQ"R
s:. dated	?IJNCk
s:. datum	4KaMGG
s:. day	g_KGA/
s:. de	Y@N:^E
s:. debit	V^WK?6
s:. del	+Z^C8Q
s:. dem	F?9FBm
s:. den	F?W;]Y
s:. deposit	PHCKfC
s:. der	RQ9;K^
s:. detail	JMKOIa
s:. di	<V<G9c
s:. die	=NW4;d
s:. dit	fCDH<A
s:. do	hH,J9Q
s:. dob	JIFMFg
s:. don't	P=HIB[
s:. du	;b[H>>
s:. due	a6<I"a
s:. durata	IJlDB6
s:. e	LM3B9m
s:. eerste	KUQ@PN
s:. el	fADH[A
s:. en	e<N2MF
s:. ends	>Dd<@C
s:. entro	PH;ZS>
s:. er	iLIBJ8
s:. erste	OT0EB^
s:. est	AV@?7e
s:. este	]KFCX@
s:. exam	YHCK1Y
s:. expect	OM?J<]
s:. f	DLBMf=
s:. fait	<D4FRb
s:. fecha	e>@E3L
s:. fee	aKFLIC
s:. fees	@H8F;s
s:. fibre	GKGMKe
s:. final	:GGOFi
s:. first	@PEET[
s:. for	H>?X=c
s:. free	ACVJ9W
s:. from	a;/J9V
s:. geboren	FHHLLd
s:. geld	R>@=D[
s:. good	=M?KBg
s:. got	_NUMC>
s:. h	DMDKGf
s:. haben	:FK[2_
s:. had	?E=FDn
s:. half	HJDM=j
s:. has	7JVHeE
s:. hasta	[J<aS8
s:. have	;8S_aK
s:. he	KM?>YU
s:. het	f/ELMB
s:. hire	PNcOL>
s:. hold	aL;KVF
s:. huur	XZ^HF4
s:. i	^>2E3T
s:. if	eC;SQ@
s:. ihr	8EoF7:
s:. ihre	8OZLGS
s:. il	a0]D@G
s:. importo	c6AKDB
s:. in	PcXRN9
s:. instalment	>7DJHk
s:. insurer	8GdMKD
s:. is	bRI>8N
s:. issu	IMIHGd
s:. ist	X5K4XN
s:. it	[>Y>Y6
s:. je	H5N6_P
s:. join	AL]H?V
s:. keep	L;]AHN
s:. kunnen	DLBH:h
s:. kunt	RHa/BP
s:. können	SL=9XW
s:. kündigung	AJJa9P
s:. l'assemblea	GIGJh8
s:. la	7A_@NZ
s:. landlord	XF=L<Z
s:. las	:F=E^Q
s:. last	a>VPL=
s:. le	_.EAPM
s:. les	LW:8-a
s:. let	OLSAZ9
s:. letzte	DB?B^R
s:. letzter	WHRW?D
s:. like	[K>EUE
s:. link	CI>J^S
s:. lo	]@X:6N
s:. look	UJYK=N
s:. los	TR?E7_
s:. mail	GI;GAj
s:. make	TBM@,Y
s:. maken	9KDE__
s:. man	IM>NSS
s:. maturity	3HfLFC
s:. may	KAQ@8c
s:. me	]FZ:U9
s:. meet	5GGLQ[
s:. mme	9?ZK?W
s:. money	kLFI>7
s:. mot	LNbOM=
s:. must	KEkIR,
s:. my	bNVKD>
s:. müssen	8]26Wc
s:. need	aB%[?K
s:. neue	aG8I@W
s:. new	)Y_J6U
s:. next	UGL@0a
s:. nicht	FK3XYF
s:. non	ZC/XNJ
s:. nos	>F9B6q
s:. not	SH*?aS
s:. nota	?IKMGf
s:. notice	7KBW=c
s:. nous	aQGS?G
s:. nuevo	GH>JGh
s:. nuovo	aK>K>H
s:. of	l^8E=>
s:. off	g?7D8G
s:. offer	LMCLBb
s:. office	7J=H4t
s:. old	GK.KKr
s:. on	*rNZIA
s:. one	f=lE/,
s:. ons	FF6;a^
s:. op	S5)[j9
s:. open	6F2HeI
s:. or	TMaG77
s:. order	5a?J=P
s:. other	bI?I=F
s:. out	F@5JaX
s:. partir	JCaLHC
s:. pay	[AaI@F
s:. payment	c?=B@E
s:. per	_BXN0C
s:. period	aCAJIL
s:. periodo	FEaHHD
s:. peux	fKDEA>
s:. policy	CHaKGF
s:. por	GC7=V_
s:. pouvez	8IVVU2
s:. precio	8H=?@m
s:. preferisce	I?WYCF
s:. present	>AiGDA
s:. prezzo	EL5I@k
s:. pric	MMWL?O
s:. prochain	>eGM[9
s:. prossima	E[BL9[
s:. próxima	P_?EV>
s:. próximo	AgHHH6
s:. que	fW4TY2
s:. quota	eKLIHC
s:. r	=GVI?Z
s:. rate	7DSJId
s:. read	LLIOh8
s:. receiv	3KINJl
s:. rechnung	@NOOJe
s:. recht	HJVJ:a
s:. renew	a@D^G>
s:. runs	aGaE?<
s:. résiliation	>J:[<[
s:. scadenza	U4WHHR
s:. scala	EL>M9j
s:. schrijven	S]GJG8
s:. se	EUK^K@
s:. send	VC:DKX
s:. service	4HSK=^
s:. servicio	JG@NMa
s:. shall	AW@J>b
s:. share	V>ALCQ
s:. should	?H>HEi
s:. si	0>@[fB
s:. sie	VK"UZG
s:. sign	;G5G5w
s:. sind	a^YI9@
s:. start	TG5JXN
s:. stay	KK8DEe
s:. still	WGM]6L
s:. stop	RBV]W4
s:. studio	DJDMHd
s:. su	V4o@0G
s:. sunday	TIAG9W
s:. suo	BLgCa0
s:. swap	XH?KVG
s:. take	Te4C[8
s:. tax	?OANaP
s:. tell	GNJ7l@
s:. term	BFAE>h
s:. termine	[@5[AS
s:. that	VeOA:G
s:. the	dMBVBG
s:. them	LNdK<<
s:. this	YVQ8JK
s:. time	P@W@_B
s:. tip	MLFOFb
s:. to	L9JTYI
s:. toward	.F>NYa
s:. transfer	aNJJBD
s:. tu	WMdE>*
s:. u	VT;Ta7
s:. un	TJCU=U
s:. unles	kLCEG:
s:. up	kJAD5Q
s:. us	RDLBh*
s:. uw	Y<RR/Y
s:. valid	EJ4J^b
s:. van	YG8G5c
s:. vanaf	NI?MEh
s:. vi	cGBJ8G
s:. volgende	UZ?EBJ
s:. vom	UJWK@M
s:. votre	/ZWA[C
s:. vous	W;R?aB
s:. was	:H]K=U
s:. water	CJ6MFm
s:. we	VZ=MUD
s:. we'll	Fd:KUH
s:. we're	0G@L>r
s:. when	bI<LBG
s:. who	RLaLF@
s:. wij	^^PJ-C
s:. will	T7S>NS
s:. wit	UDaLLG
s:. would	NKFEaM
s:. würden	DGLKKa
s:. y	7?S:5c
s:. year	=GOH;a
s:. you	gA;OXB
s:. you'd	BNFaO=
s:. you're	nF9C8F
s:. you've	DM_>a:
s:. your	U=HIHY
s:. zahlen	9BYFBe
s:. zahlung	CIHMFc
s:. zaragoza	>FSMA[
s:. ziehen	UVJKH:
s:. zijn	JNFJDa
s:. zum	6I.5_a
s:. {x}	ENZ>FP
s:. ¤	^O969S
s:. à	?8Sh7F
s:. última	>E8@;m
s:. último	8ZXW>C
s:. überweisen	X6EE9X
s:. übrigen	>F>I[T
s:. ⏎	JGcB2U
s:: #	Q[QE=S
s:: %	N@RE:T
s:: .	?<c@1a
s:: :	4G7IGt
s:: a	YJE@5_
s:: ab	KKFNDa
s:: al	=JUA9_
s:: am	GDdHOA
s:: and	.HcEQH
s:: avant	ZI?Hb2
s:: b	<DSL@a
s:: be	CJ5FkC
s:: bill	?L<LLo
s:: bis	4?g>c8
s:: clos	DOaOJ@
s:: d	CLiK?:
s:: da	ALV<<Y
s:: date	R>?G1a
s:: days	S?SFVF
s:: de	FV*D"u
s:: del	*?GVYX
s:: der	e;8H^=
s:: dr	^@YKKA
s:: días	;HcF;M
s:: e	aF0G*l
s:: en	JB6F)q
s:: eur	_V5?KF
s:: euro	[aXM+3
s:: example	=BaBCJ
s:: f	]G;LCK
s:: first	m<BLH<
s:: for	>LCNY[
s:: h	DJhN;<
s:: hrs	>FTIaM
s:: il	]@3Y-V
s:: in	7N)]^S
s:: is	UFCE9Y
s:: j	GL>NCj
s:: la	:;BEHe
s:: las	CKXK?S
s:: le	TIG:aH
s:: m	T@)b^B
s:: marco	T@FGFQ
s:: monate	>?Ea?Z
s:: month	XCIC8Y
s:: n	AD=M?k
s:: of	I=Q;h<
s:: office	;MFK>j
s:: on	P6aBRB
s:: op	?U1FNa
s:: order	:h_MA4
s:: p	;<^a3A
s:: pay	fJAM?>
s:: payment	N=FKKX
s:: pays	_?IJCE
s:: plus	eJWB2A
s:: pm	5?WVNP
s:: premium	>H?LLe
s:: president	DMFNHb
s:: prima	aVHM3L
s:: r	HW?IVJ
s:: rent	@JINCi
s:: rochat	BI=MFl
s:: su	@@dG8L
s:: t	;EGB3a
s:: tax	_L8L<N
s:: the	]I;ION
s:: to	?BaFEQ
s:: todo	eLFADB
s:: tu	<C^LHS
s:: uhr	EJ8K4s
s:: until	?LZHZB
s:: visit	;HWM<^
s:: vóór	lHII>7
s:: will	WhDJAC
s:: y	9>VFWJ
s:: year	E@mF??
s:: you	DE>H5f
s:: your	HGdFYA
s:: {x}	kRaOE)
s:: ¤	caEF6>
s:: à	CA<FMh
s:: ⏎	N?XGTJ
s:; #	KGDN?^
s:; by	^LJNZ=
s:; is	Q_1IZG
s:; la	POZE?P
s:; le	;KV?XN
s:? bitte	:N;ZOD
s:? by	XHR_E.
s:? dan	>K?[U<
s:? de	7C6RPd
s:? el	=GX>QQ
s:? free	IK@HVX
s:? het	6FJZT>
s:? it	,HN5aT
s:? kan	=LU?QW
s:? le	OJ4kB+
s:? moet	ANDS0[
s:? ons	8I7CfJ
s:? sie	<KTVP<
s:? the	>K7_W7
s:? us	5K?]U9
s:? your	8JXCk0
s:a !	Y_GGR<
s:a #	NQ@K'b
s:a .	P@PHSO
s:a :	/<@KvC
s:a a	MJ;C8h
s:a agreement	MM:MNi
s:a and	W?TO@J
s:a ante	b<:@TF
s:a at	aI9I.a
s:a before	hD.[5R
s:a by	]CSYR)
s:a dal	FGaZ=B
s:a date	?KKI?a
s:a del	_2S?5I
s:a di	8A=@4o
s:a el	F93@3o
s:a en	i8IHY>
s:a entro	oEPM29
s:a euro	3_=Da@
s:a favore	L;;<1h
s:a fee	gHKC[:
s:a for	&FJ;aX
s:a from	CFRM5e
s:a il	OEaF<E
s:a in	F;<[O[
s:a la	FICHaN
s:a le	7N2FaO
s:a línea	>D=YDa
s:a of	5<Z=oD
s:a off	aM@CZL
s:a on	4AY=E]
s:a period	^IXb6+
s:a tardar	Z<1ZIH
s:a tarjeta	>b;IGI
s:a term	?Mm@F4
s:a until	7LOE=a
s:a up	<INKXZ
s:a will	aR;D8P
s:a with	VI<H[I
s:a year	3YmB<2
s:a you	=KaCSI
s:a {x}	P5tE5,
s:a ¤	LaHD<R
s:a ⏎	-BFOY^
s:aan .	0FDA_d
s:aan uitbetaald	A=MNNc
s:aanslag #	IKHOKa
s:ab .	BM=?R]
s:ab {x}	6_HDg/
s:ab ¤	H@>FFb
s:ab ⏎	WCR8,[
s:abbiamo la	HI6DIk
s:abc {x}	=EfKH>
s:abgabeart betrag	@G=MEm
s:abgebucht ⏎	5b?Hb9
s:abgeschlossen #	+;LMNv
s:abo bis	ILYWI@
s:abo zum	JNh;J=
s:abonado #	?J^LJJ
s:abonnement #	[F0AGk
s:abonnement renouvelle	CL_UG>
s:abonnement ⏎	JL@[GW
s:abonné #	KN@NNd
s:abono cuenta	BADNIh
s:about .	AL?B_P
s:abrechnungszeitraum bis	EKBLJc
s:abrichthobelmaschine #	bGLLK?
s:abschlag #	_P>JFC
s:abschlag ¤	K7EMM]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RN1K>e
s:account :	n@7GV:
s:account account	>LINGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDA
s:account on	Z]HML;
s:account r	ANNONa
s:account the	jN2H??
s:account to	^J;GaF
s:account {x}	T13DPa
s:account ¤	>9GKGi
s:account ⏎	RaJ@+L
s:ach ¤	7JOOPi
s:achebe ⏎	IMKO=h
s:acquedotto colle	OU?LDR
s:activity to	@MAMJd
s:add to	bGDM?F
s:addebito carta	>c?UDH
s:addebito conto	;QVIFV
s:addebito ⏎	9TS=@Y
s:added your	ZG=K>O
s:addres #	[HKL>P
s:addres ⏎	EJBMCc
s:adeyemi {x}	LMGNHa
s:advice ⏎	7IMOMj
s:af uw	EI]^?:
s:after .	P@JU@[
s:after :	?M>N]P
s:after year	<K>KCi
s:again {x}	8LEM2v
s:again ⏎	;J=K]V
s:agenda ⏎	JJFKbB
s:agm {x}	<LAJYU
s:agre the	5CDNKp
s:agreement #	=D@B>j
s:agreement :	FL:LCk
s:agreement agreement	GMCMJf
s:agreement dated	JMFLLa
s:agreement made	HL<LHg
s:agreement on	<JZLMN
s:agreement sign	NI@NLa
s:agreement the	INhMJ;
s:agreement this	LM@MLa
s:agreement to	MOhNM9
s:agreement {x}	T=4GaK
s:agreement ⏎	VI5I^H
s:ahead the	PKZL:L
s:aire water	KKINLa
s:al .	aD5[KD
s:al :	TF7F:e
s:al del	9=cSW:
s:al e	;[DIh7
s:al el	UY>DFK
s:al en	9eKMHB
s:al jaar	JJDHBg
s:al op	;FCLKj
s:al tardi	J<:[YH
s:al ⏎	56QS"m
s:all .	_B,<O[
s:all by	cK6I6K
s:all ⏎	8K:NBp
s:alla entro	RIWGT6
s:alle #	<KhH:I
s:alle .	[D;Aa;
s:alle monate	@H4G<n
s:alle vrij	HIAJ;m
s:alle ⏎	DK;HaL
s:already ⏎	>MaD8S
s:also zum	aIaSC5
s:alta {x}	9JaIFN
s:altri mesi	ERXF=S
s:alumno hugo	<DINJg
s:am #	L2OAD]
s:am .	<JK:U]
s:am dem	VMFJh7
s:am und	c?LTKB
s:am {x}	NW?ADX
s:am ⏎	J3k6M<
s:amount #	TIHB5S
s:amount :	AN@I&h
s:amount be	4eAFB]
s:amount by	aEEKAH
s:amount on	?4GMEf
s:amount paid	:MLOLh
s:amount pay	vAKOM*
s:amount ¤	Z:TRGM
s:amount ⏎	j5FJD<
s:an .	V>Ga4I
s:an angebot	>JFEZQ
s:an by	_IWRL7
s:an eigentümer	<MLOMe
s:an on	5JRERU
s:an ¤	bL?ZF2
s:an ⏎	9CLDQd
s:ancora al	<J]?TD
s:and #	XaLEP?
s:and .	9?L;Kd
s:and :	HbAD1a
s:and a	;HRI<[
s:and again	ALINAi
s:and agreement	:K>MJl
s:and are	[LaI4F
s:and at	KKaG[=
s:and back	EM;HfK
s:and bathroom	gKOOM:
s:and be	>Q@E3p
s:and before	BJJE5d
s:and by	_EgG5/
s:and can	MKaE:E
s:and due	hBVK9=
s:and for	WL3]B[
s:and have	SN:JAZ
s:and in	:LaGa?
s:and is	^JYM><
s:and it	MD%<{.
s:and last	XWfL=4
s:and later	hLX?>0
s:and must	aMALP=
s:and new	AJ:NGn
s:and on	ILkCg.
s:and other	aJCM?N
s:and runs	JNcMI@
s:and the	JVCT3g
s:and to	GEgC:O
s:and until	PLwF4&
s:and up	ZJ<F<]
s:and us	;MIEeP
s:and work	BLDKFd
s:and you	8aMWPL
s:and your	:@@_?d
s:and {x}	WBPJ=O
s:and ¤	>YNQBZ
s:and ⏎	Y7@BcG
s:anno #	JKcI>A
s:anno corso	GNgMK;
s:annual :	aC?JSJ
s:annual meet	7G>I^O
s:annual statement	HL7LGi
s:annual ¤	TYSK>8
s:annual ⏎	CGHIEf
s:annuelle #	AcMH@K
s:annuo #	?d8IMU
s:another .	;>Xd5I
s:another by	lHDJJ7
s:ante que	dI=^D7
s:ante {x}	JM_YW:
s:anterior #	Q?BNMX
s:anual ¤	5ViRD4
s:any .	LNYMa@
s:any after	2H_I;V
s:any by	TJ4;f9
s:any in	SK6DOW
s:any or	IIBJ9e
s:any until	ZM]X><
s:any up	bL0SLR
s:anzahlung sie	?LJLJb
s:appel fond	JMEOMb
s:appointment on	KMFEk6
s:approv #	4GBLEm
s:approv ⏎	W6:JYS
s:approvato assemblea	hBJNE:
s:apt ⏎	FK=NEe
s:are #	YE=E6V
s:are .	l?h;(8
s:are be	;M@GYb
s:are by	FL]J>S
s:are days	dLFNA@
s:are for	cD8HFL
s:are from	UJ5J[M
s:are in	aY7H8Q
s:are on	M=cYPB
s:are out	NIWK@K
s:are the	6HTISa
s:are to	QBUI6Y
s:are until	]F1:"i
s:are up	TNSH[>
s:are with	7K>J9o
s:are your	NK[LV;
s:arrear #	f@GLI>
s:arriv {x}	.EMD4o
s:arrival ⏎	IG<9^Q
s:arrive échéance	;Ba>;Q
s:art #	3RJYWJ
s:as .	5a=EYV
s:as :	kV:LE9
s:as as	;^kX;.
s:as asked	_>9HCZ
s:as {x}	OL<NEg
s:ask a	FJ<EaL
s:ask the	aIDI4P
s:ask to	OLYG]/
s:asked by	BNJL@d
s:asked to	8K]FH]
s:asking to	<N@EAg
s:assessment #	bMEONA
s:assessment payable	aMNOP@
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;N["W
s:at %	dHOKED
s:at .	D@92Sc
s:at :	XE[?M=
s:at addres	EKaCLG
s:at agm	=NJNKh
s:at am	[JOK0M
s:at branch	bK?MW:
s:at charge	?KFIYW
s:at corn	CNJOFb
s:at crown	JNDOaC
s:at desk	EDHP0h
s:at end	ZITP5M
s:at first	[JDN:N
s:at home	OMAMDc
s:at lane	UM=LN^
s:at latest	[H?HTF
s:at of	ML]I^9
s:at office	<J_>XE
s:at on	DAOD"c
s:at post	^K;Ia>
s:at price	OJ7E<a
s:at request	?G?MHj
s:at street	=L;LYQ
s:at time	4N=K<m
s:at ¤	fEDMD<
s:at ⏎	fEKK0D
s:attiva {x}	?AU?=X
s:au #	GC5ePH
s:au .	/NX?YK
s:au :	a<6CSN
s:au avant	THW=[9
s:au de	9fQBU?
s:au du	;D]HBO
s:au jusqu'au	RG:C8g
s:au tard	T?BSOP
s:au ⏎	>[5G,i
s:auf #	<WTFaC
s:auf konto	Z/5D@]
s:auf ¤	iBDTL3
s:auf ⏎	9J?G@i
s:aufzug rate	pHINL/
s:aura le	CbEJW>
s:ausgestellt :	GN9N>m
s:auto #	?>D^Ba
s:auto ⏎	>@]<?P
s:autolettura dal	HH7Ih@
s:automatically your	9<;LMn
s:automatically ⏎	ZUIXC>
s:autopay for	=OVKH]
s:autopay on	?a@NFJ
s:aux du	RU^H=A
s:aux ⏎	JMKOAe
s:av ⏎	>FeMK>
s:avant :	OaXU<:
s:avant {x}	3TDV]V
s:avant ⏎	a<_E;C
s:avez un	GEFJEc
s:avis contravention	=NKMEi
s:avise del	=L@Jd>
s:avon le	=@FL>h
s:award ¤	=DDMaQ
s:año termina	FSZ;EM
s:años ⏎	@@MG[J
s:b #	V4[ETC
s:b .	A_=Hc=
s:b validity	GJDKDa
s:b ¤	59oKAC
s:b ⏎	H=TG4]
s:baby due	6HBMMc
s:back on	;aaFEF
s:back the	1CYBbD
s:back us	8N@@[R
s:back you	NFbC9M
s:back your	B]HA;a
s:back {x}	9HOJQ]
s:back ¤	>Z]M<O
s:back ⏎	GC5IPa
s:baja el	FE5Q=e
s:bakker vervaldatum	<LLOMe
s:balance #	H,dFKV
s:balance your	bFDMAI
s:balance {x}	Q@aNIE
s:balance ¤	W2VH7M
s:balance ⏎	BC2I>t
s:band ⏎	JNBNOc
s:bank .	ZaWG[3
s:bank be	U;7F]F
s:bank by	EH;DXa
s:bank no	gFIMF:
s:bank on	KT?HBX
s:bank or	k>?J>D
s:bank the	6[WNGO
s:bank your	aD>IAU
s:bank ⏎	4F[H=S
s:bar am	BHGNKc
s:based your	cK6NH]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOOM:
s:bay ⏎	HMEODe
s:baño #	@INOMb
s:be #	FcHKBH
s:be .	JEED0h
s:be :	R:7LAa
s:be after	IE[I9R
s:be and	PHiD15
s:be around	UCaNMB
s:be as	]dRMD-
s:be at	aCXF&D
s:be automatically	A@6LIp
s:be back	UK9HaE
s:be before	C?U?ZM
s:be by	I1W<SZ
s:be for	Q2EZYO
s:be from	lPDCR9
s:be if	bIFSF9
s:be in	a)?>f<
s:be no	gKF=CE
s:be of	5FUINZ
s:be on	OVFE2Y
s:be online	PJIL;d
s:be our	lF?W6=
s:be out	3]1LCh
s:be over	RI;L^O
s:be the	O?79_R
s:be through	cC7KDD
s:be to	Q^B5XG
s:be until	aDW5V:
s:be us	PF-_AR
s:be with	F9QVWN
s:be within	eN>MY4
s:be you	-HPGDk
s:be your	.9HFGn
s:be ¤	F[@K^H
s:be ⏎	/VVLHc
s:bedrag #	?d9FBN
s:bedrag ¤	Z8aMI?
s:been .	89c:,W
s:been at	_NSH=E
s:been by	QEHa8S
s:been for	NDeDPD
s:been on	bGHKAE
s:been since	@HaHAI
s:been the	dNBM?J
s:been to	7G@GXd
s:before .	D79>Jj
s:before and	@MYMa@
s:before close	PM>^S=
s:before ends	CObAGG
s:before on	PD@XOO
s:before whether	GMcKMA
s:before ⏎	KCVI=U
s:begin :	AK5KiB
s:begin {x}	?ISCTQ
s:begin ⏎	LMjL>:
s:beginn #	CLkL;7
s:beginn {x}	XE:D6d
s:beginn ⏎	9>V59S
s:behandlungen {x}	GLEONc
s:bei am	Y?YH:G
s:bei bis	RF1SYK
s:being .	5JCE[_
s:beitrag #	Z7>XFR
s:beitrag den	aJGMKD
s:beitragsnummer #	;JKOGh
s:beitragsrechnung kraftfahrtversicherung	fCDICB
s:benefit #	7GHLHl
s:berth #	aE>L@L
s:bescheid #	GMIMKe
s:bescheid einkommensteuer	ALHNJe
s:bescheid {x}	aY5D:5
s:beste ⏎	+G5AdV
s:bestellen bis	<G=:^R
s:betaald #	8EJK<j
s:betaald ideal	AIKN:k
s:betaalt twee	iCIJ?<
s:betal op	WV:JGI
s:betalen #	bE>ARC
s:betalen :	FH:H7h
s:betalen drie	aDFNKD
s:betalen eur	G8GLE_
s:betalen {x}	M:JGPX
s:betalen ¤	_;DI[;
s:betalen ⏎	^29H;U
s:betrag #	XC<H9P
s:betrag bis	^;B>8R
s:betrag eur	^VLNJ4
s:betrag ihrem	:VMNM]
s:betrag spätesten	cHGF?A
s:betrag wir	SXLMK;
s:betrag ¤	7g@E;Z
s:betrag ⏎	a-AKBI
s:beträge ihrem	CfIKK8
s:between and	GDBIId
s:bezahlen #	mBGNL5
s:bezahlt {x}	_ZSKE;
s:bezahlt ⏎	S63CcI
s:bezwaar kan	9N@=]N
s:bien votre	DJ>IGh
s:bij .	B?EEaH
s:bijdrage #	S9AJKX
s:bijdrage ¤	SYLL^8
s:bill #	dA<IKD
s:bill .	aJBLAK
s:bill :	NC+I>p
s:bill for	DNBOLf
s:bill is	bKNNLD
s:bill on	9MII]S
s:bill ready	>aHN@T
s:bill rs	aMHKHC
s:bill the	_V7JFC
s:bill your	g36IWE
s:bill {x}	Z6XG9N
s:bill ¤	d@BICG
s:bill ⏎	1F4CUp
s:binnen dagen	QE=JJa
s:birth {x}	HM:MCm
s:birth ⏎	JODOKc
s:bis #	aA9=-Z
s:bis mit	aLSK@M
s:bis uhr	4G1FaM
s:bis {x}	B3YWWH
s:bite ⏎	e<KOMC
s:bitte sie	T=91fK
s:bitte zum	QD9Wc5
s:bitte {x}	YI>Z9U
s:bitten ausgleich	ZHJI@S
s:blijft tot	aFAE9R
s:bloccato al	>R6F>i
s:boiler on	[>HMMK
s:boleta ⏎	i?9IB?
s:bolletta .	HKBOMi
s:bond #	:GUMaU
s:bond on	:G_FSG
s:bond ¤	BMJNDb
s:bonjour ⏎	DCaLWC
s:book #	7HXKaI
s:book :	AMFOIg
s:book midnight	GMBNCd
s:book on	MISC7T
s:book the	]KBK4Z
s:book {x}	OH1KRZ
s:book ⏎	YC8Je>
s:born {x}	HM?M?l
s:born ⏎	?F5JYX
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<>
s:bourse troi	6GJKIj
s:box ⏎	CKFL<a
s:brandstetter bis	kJ@D:6
s:bring account	oMBKD3
s:bring on	7JBMbK
s:bring to	bMBM9T
s:brut net	-CMLGt
s:buchen ab	7iILL;
s:buchen am	WWCGI3
s:bulletin paie	HMGOKb
s:bureau le	aJGH9Y
s:bus ⏎	9YaHAF
s:buy get	NOBOLa
s:by #	UD5H:[
s:by .	6CY<Le
s:by :	MF8X7[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	kD8EU=
s:by bank	FB<G7m
s:by before	QIDL:Y
s:by board	=M?M9k
s:by by	oMGJ@4
s:by company	CNJNNa
s:by debit	#bNH:V
s:by of	VH2GDZ
s:by on	8[D<8p
s:by or	S>AEJW
s:by please	<HAMU^
s:by pm	WF/ZZ=
s:by the	iNJKA8
s:by transfer	7ICMDk
s:by until	MLUE<V
s:by your	7HW?WV
s:by {x}	U?ADEZ
s:by ¤	~6@K?(
s:by ⏎	X2?=Da
s:c #	cJ<F1J
s:c date	HOIOKa
s:c iv	CKJNLa
s:c period	JOCNOb
s:c your	KHRNd3
s:c ⏎	AC6LZ[
s:ca #	;ETB7a
s:cad :	DIKMNa
s:cada mese	=:TE>a
s:caduff .	LMCMMa
s:call #	SK[L@F
s:call .	AJEIDd
s:call by	9KFK[U
s:came on	-HXKAe
s:can be	3IS?RT
s:can collect	SFHM<^
s:can from	=OCNGk
s:can get	bJEI=M
s:can have	WNIIX9
s:can it	nCL6DC
s:can on	3ISBYR
s:can seen	DMGMBb
s:can the	LIT[)T
s:can used	-FaE6Y
s:can without	=L<aVZ
s:can you	3Ja^@G
s:can your	^E=K>T
s:can't it	HNH;ZV
s:cancel #	?JMZBX
s:cancell you	=M5=9u
s:canone ¤	BZ8IMa
s:capital ¤	X>IKBQ
s:card #	GKXD8Y
s:card .	b8b@>8
s:card :	;TgJH0
s:card be	aVOLI7
s:card file	Vf9VB,
s:card on	dC8JGQ
s:card paid	?LLLFa
s:card the	R8SD[I
s:card to	NHaK;U
s:card you	D>bE@N
s:card your	:FaKGI
s:card {x}	?MQX0Y
s:card ⏎	EGYJ>Y
s:cargo cuenta	QaHKK4
s:cargo saldo	BC>KKi
s:cargo tarjeta	8R[]>E
s:cari ⏎	DG<IaG
s:carol candlelight	BLAE<g
s:carte le	[JG:XK
s:carte stationnement	LMkLK3
s:casa ⏎	II?JFe
s:cash card	JI>I;b
s:cash no	FNKOLa
s:ce dica	<J3SZG
s:ce ⏎	CK7GAl
s:cerrada {x}	IMHOKa
s:certificate #	>K^H8L
s:certificate valid	MNaNJB
s:certificate your	GLlLG3
s:certify the	?IWMG[
s:cette avant	gLEHA>
s:cette est	cFcJB4
s:cette pour	bMMLKA
s:chang term	EMANKf
s:chang the	9I7JaN
s:change #	7HEM4o
s:charg #	Jj=^71
s:charg .	>KNONd
s:charg :	.bAK?Z
s:charg the	-O=VHl
s:charg your	4VUHAT
s:charg {x}	Sa:JFB
s:charg ¤	]9GMOM
s:charg ⏎	c73FWM
s:charge #	XQ;O@N
s:charge .	BG@IDe
s:charge automatically	cAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP8
s:charge the	dD=J^8
s:charge to	;CUTXD
s:charge {x}	LKCNJa
s:charge ¤	fS7@AA
s:charge ⏎	NC=E<h
s:che il	;aUGAE
s:check :	GFaK6G
s:check be	8HBE@k
s:check is	=E1J[a
s:check on	8]9NEZ
s:check out	VEVJ=K
s:check room	AFAM:h
s:check the	XMHJ3Y
s:check {x}	cD0H8e
s:check ⏎	5BeJL5
s:cheque .	8M?G_N
s:cher ⏎	TJ^LX>
s:chez le	;>_SBP
s:chf #	NNWE7U
s:chf each	cMOOO>
s:chf ⏎	ie=;%8
s:chiusa {x}	ANDNHe
s:chiuso {x}	GLELFc
s:chiusura :	FKDMEc
s:christma lesson	LOIOHa
s:chèque #	A[BIbC
s:chèque le	YEGI@R
s:chère ⏎	IISL?_
s:ci .	XKeF:6
s:ci entro	4J;VPX
s:ci il	<HHO]J
s:ci la	BNIDh5
s:ciao !	SNAJ<a
s:ciao tutti	DNGJg9
s:ciao ⏎	7=g@4F
s:cimitero alle	DL?KCf
s:ck ⏎	ALMONc
s:claim #	6<PJ<_
s:claim the	8IEH>j
s:claim {x}	ICEOAd
s:claim ⏎	5HJN?n
s:clas reanudan	FH>LUX
s:clear by	uJ@G;/
s:clear {x}	6K@NFn
s:cliente #	JMIOMa
s:cliente la	LMaOKD
s:cliente ⏎	4JEGFo
s:clos #	NI/K4h
s:clos :	8L3G_T
s:clos book	wK9L<)
s:clos for	SHCMa8
s:clos on	6GSNIY
s:clos the	aL=L>M
s:clos to	IODOIb
s:clos {x}	6IJJUg
s:close account	6AVi8F
s:close busines	VEQE?N
s:cm ⏎	MN=OHe
s:co #	V@aI>@
s:co ⏎	IMINKa
s:code #	/E;@Tk
s:code l	ENIONa
s:codice #	^L@IAM
s:collect #	Oa@KJ;
s:collect by	;PEL]U
s:collect on	^TKMH<
s:collect the	?aKOCP
s:collecte sapin	INLN>d
s:com #	]K7L8P
s:come .	[J=U8U
s:come a	<JZKaD
s:come an	>IRJEU
s:come by	aBFJ9S
s:come for	dBE?a;
s:come it	OKUKa?
s:come its	4CdG;H
s:come of	R[;NJC
s:come on	L1MG2[
s:come the	LDeA/L
s:come to	ULaL=H
s:come your	Zb4E<B
s:come {x}	CF9HUa
s:come ¤	_GHL?H
s:comme :	CBHNIc
s:comme nous	?:LMLe
s:commenc {x}	DKsMH-
s:commencement ⏎	ELaCFB
s:committee on	WKAN?Q
s:communication #	aIIH@M
s:como el	]L9e>2
s:como tarde	N:PZ7M
s:compra {x}	6LlG;8
s:compte #	S;<DEa
s:compte l'élève	BJJMFd
s:compte la	a?CICH
s:compte le	MgJUG:
s:compte ⏎	?KFNJe
s:compter {x}	GKaJGE
s:con #	R66E3b
s:con .	9N6ANb
s:con :	OHZ?:R
s:con de	=FSE@Z
s:con del	MJaL:I
s:con días	?FPW5a
s:con el	0KVKG_
s:con es	BFPBi7
s:con il	>[KHFT
s:concepto abono	BC>KKi
s:condomino ferrero	T@FGFQ
s:consegna :	HIDK<a
s:consumi {x}	CKINJd
s:conto il	4TAB5]
s:conto {x}	IGENCe
s:contract #	6ASCCU
s:contract date	<I_GHE
s:contract on	JLF@H_
s:contract op	EGgME<
s:contract the	SN>NM_
s:contract to	_MK@aA
s:contract your	8JhMJ?
s:contract {x}	>JC]GW
s:contract ¤	cA;[E>
s:contrat #	P@:?=p
s:contrat le	EH.IJt
s:contrat n	EK0KLs
s:contrat résilié	]JZ@FA
s:contrato arrendamiento	JMaLJF
s:contrato el	]ED;=Z
s:contratto #	<_CW>G
s:contratto il	DBEC?d
s:contribution #	e[FNF4
s:contribution ¤	O@>NJZ
s:coopérative ⏎	iMHB>8
s:copia cortesia	CKFOLe
s:copy the	ANCMDa
s:copy your	<NRMcA
s:corso al	aNDQJI
s:corso il	:D^GBM
s:corso {x}	9Dg>7G
s:cost #	UQDU8O
s:cost .	^>DLa@
s:cotisation #	laDKH&
s:cotisation :	gFKMB?
s:cotisation ⏎	[H:NN_
s:could be	DL@NHe
s:could have	EMHK;c
s:council #	nHCMN8
s:council ⏎	aJ@LHM
s:cour le	<FjC:D
s:cour troi	tKKLL*
s:course on	?M>MDj
s:court ⏎	=HJK;e
s:cover :	CGYF@N
s:cover out	CKCEXa
s:cover stop	>MGMN^
s:cover the	fKWGC8
s:cover to	6HaCZE
s:cover until	GN@MKb
s:cover your	:KZKGN
s:cover {x}	>JGa=]
s:credit #	K@<KGc
s:credit you	>JEMBg
s:credit your	5DFMHn
s:credito #	<BEGBg
s:crouch mrs	KLBOMb
s:crown on	INCNaC
s:crédit {x}	ILKNJa
s:cs date	ALFNKe
s:cs ⏎	CKFM@h
s:cualquier colaboradora	JCHHEa
s:cuenta #	.cCJI_
s:cuenta ahorro	ADDHEg
s:cuenta del	O?KJ?a
s:cuenta desde	FLAILd
s:cuenta la	_ZHJC;
s:cuota #	SfKO@=
s:cuota :	LT8KKa
s:cuota de	d,?YDJ
s:cuota limpieza	PaJHD=
s:cuota {x}	_@HNKN
s:cuota ¤	77VTDd
s:current statement	EJFNDg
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
s:da #	XEN=&P
s:da .	QIaHU>
s:da a	aU3>X>
s:da entro	B3_E]B
s:da il	6[GCj4
s:da per	e;B]U8
s:da ¤	IO;ME[
s:da ⏎	a?F35X
s:daan ⏎	bBHLGA
s:dag ⏎	@JTBZI
s:dal .	]MPd3>
s:dal al	E;SMYL
s:dal conto	CjGKF6
s:dal ⏎	*5a3QG
s:dalla .	=MXG_H
s:dan de	YAhQ51
s:dan u	QI.aUK
s:dan uw	2APR*_
s:dan vóór	<NAPb:
s:dank ihre	SKBCe<
s:dann bis	5HR^EG
s:dans boîte	[J@C^@
s:das #	QO.75Z
s:das .	4]:FUS
s:das am	A_aE;C
s:das bis	PF-gIE
s:das endet	FIrKI.
s:das für	Ma?C[>
s:das in	ILHK=e
s:das ist	7EQFRb
s:das von	1CEKCq
s:das wird	8B@GAo
s:dat ?	MOEe=K
s:dat op	QW>a<G
s:dat tot	aJGRO3
s:dat we	BbGFKF
s:data descrizione	FEHKHd
s:data emissione	DBAMHf
s:data scadenza	1RiHI?
s:data {x}	L=NI^B
s:data ⏎	>D@L@k
s:date #	;7]H7X
s:date :	L8^@#U
s:date amount	9=FJ@m
s:date birth	HL@MHq
s:date charg	S=JGFS
s:date commencement	EM1NJq
s:date date	R60E5W
s:date de	[?5^FG
s:date description	;LMMLi
s:date detail	=FHNKk
s:date due	c<<G>B
s:date débit	DGKMIe
s:date expiry	:FlIH8
s:date fine	hKCMA=
s:date garage	c@MOHA
s:date issue	aD5FAX
s:date la	HMFOLa
s:date maturity	:LXLHP
s:date on	>IFMEl
s:date opération	EEIKGe
s:date other	aKONLB
s:date out	DJJNKc
s:date paid	gKCL;C
s:date payment	d69HAE
s:date prélèvement	)xHLK,
s:date qté	;@JL;l
s:date registration	@M5NLq
s:date service	@K?NKs
s:date the	UF9_WB
s:date this	=FgA?C
s:date time	>LHN;n
s:date to	:L@NHl
s:date your	4F>I4u
s:date {x}	aS[?2?
s:date ⏎	aQPEI@
s:dated .	VL;LDb
s:dated amount	3JMONn
s:dated of	KMCMMd
s:datum :	UA;E4U
s:datum ⏎	S=YD1M
s:day .	7H4E9s
s:day :	=L4KCr
s:day day	EJIK;l
s:day payment	GF>K>a
s:day the	b>C?)W
s:day us	8IWEIW
s:day {x}	7G;LRa
s:day ⏎	FBKA>d
s:days #	:KaNKT
s:days .	AGaa:G
s:days grace	cLGIH7
s:days pay	[KHL]1
s:days the	CKZJ3V
s:days this	_J?JEK
s:days your	KM@aYF
s:days {x}	aF.H8P
s:de #	ZR<9YL
s:de %	NJ3JGa
s:de .	hR@KHH
s:de ?	5DPE[Q
s:de a	a8A4*e
s:de al	DE@IIh
s:de ante	EF;E^R
s:de au	<B[[:F
s:de avant	SI.R<Y
s:de begint	BD=J^K
s:de carte	9aBJc8
s:de compte	3rAJG2
s:de comunidad	aUFH;E
s:de con	>F:WAe
s:de contrat	XAIR>U
s:de cuenta	9_<HXM
s:de date	aAGKGF
s:de de	+JDEf[
s:de del	aOQH5I
s:de des	ILHL:i
s:de die	X[;I6L
s:de droit	=FgB@A
s:de du	I;:A/n
s:de días	=EbL;H
s:de el	)PZ:SN
s:de en	JAcY"J
s:de es	=IMUMS
s:de est	7BSFZQ
s:de et	M]6K=L
s:de euro	=?DMFi
s:de facture	BHDNLf
s:de faire	RIJB[<
s:de h	GKBL?g
s:de hacerlo	BG^I@J
s:de in	/:=XdI
s:de is	2<ABfT
s:de jusqu'au	4>4Xn7
s:de komt	_C:IPH
s:de la	KMJ=TW
s:de le	aMAEBQ
s:de les	?DbGZ>
s:de ley	FF:DAm
s:de loopt	=YMB?S
s:de met	?D5Aad
s:de mois	:YkS:6
s:de morin	aMLNJ@
s:de n	6>MA2g
s:de niet	]F^R7=
s:de no	;IA@f@
s:de op	ZQ=MRK
s:de part	TCLbZ3
s:de payable	fMOOO:
s:de personn	Y@CMCR
s:de por	7T7G>e
s:de pour	YIBZ=J
s:de que	.QI?8c
s:de s	=[YMIE
s:de saison	BH8G<n
s:de se	*iA;f;
s:de tegen	P>>K[M
s:de troi	EHIMKa
s:de van	>QG7P_
s:de voor	KTF8SW
s:de votre	SL@EWR
s:de vóór	^AaOP,
s:de wordt	6YX>=R
s:de y	8N,ESh
s:de {x}	K'aC8S
s:de ¤	PO;H;a
s:de à	V4-?aL
s:de émis	JNGOLa
s:de ⏎	:M0CXf
s:dear and	@BDH[U
s:dear of	<L[N=[
s:dear the	=M=JEf
s:dear your	5TiKF;
s:dear ⏎	WE9HL]
s:debe ante	TAU:KO
s:debit #	:oDLJ4
s:debit next	=dY_:3
s:debit the	XgALG0
s:debit we	:YML?Z
s:debit your	BgEJG=
s:debit {x}	>H?LEe
s:debit ⏎	)oaI;7
s:december ⏎	KHMJ@a
s:decorrenza {x}	9IiIE>
s:decorrenza ⏎	=B]HBW
s:deduct your	XjFNH2
s:dei #	GL@N@l
s:dei ⏎	<IAH[Q
s:del #	_3JF2a
s:del %	lICLI9
s:del :	Q2c[:F
s:del al	a=J?DR
s:del ante	aCcB[0
s:del di	RKUM@U
s:del e	=L>G^N
s:del entro	?NDKj4
s:del hasta	XGpB74
s:del il	TF[J6I
s:del trimestre	a:?F_=
s:del y	WA0?S[
s:del {x}	?@PF?a
s:del è	@MRH:]
s:del ⏎	N@ICMX
s:delen :	CANOOa
s:delen je	A=MNNc
s:delen ⏎	p8IJ?5
s:deliver to	HLHN>a
s:delivery #	YA@K?O
s:della .	CDY@:a
s:della ⏎	=B@GP_
s:dem am	Mf,G2N
s:den #	UCcE=<
s:den .	LH@E<g
s:den :	>IJJ1m
s:den am	0a7W3a
s:den bis	E=O]a=
s:den bitte	AL:<iB
s:den für	W@]EV;
s:den geht	ILAJIc
s:den ihrer	JM@ILd
s:den vom	aJGMJE
s:den {x}	X@IMLQ
s:den ⏎	_@]LE<
s:dental ⏎	5RYHE_
s:deposit #	e=GIT>
s:deposit :	NH4G;e
s:deposit your	S<JLCX
s:deposit {x}	=MDKaX
s:deposit ¤	Z:>I:Q
s:der #	KJ<8_S
s:der .	4TT9+_
s:der :	L4O<c=
s:der ab	MKEM@g
s:der am	SVB8b>
s:der auf	iH_HB4
s:der bis	ZBDG"c
s:der für	QPO<8W
s:der hat	<J@GAg
s:der ist	g>WB@>
s:der kommt	?C:GO_
s:der läuft	CDi>;F
s:der nicht	^>ICFG
s:der vom	8AOGWU
s:der von	_VQ7AE
s:der wird	,f@YH>
s:der wurde	<GUC?]
s:der {x}	[@EYb9
s:der ⏎	V>6WPY
s:dernier pour	F[;_P;
s:derrama #	Ua7JCB
s:derrama el	kCJGH6
s:des #	H?1BCd
s:des .	?L_Ia>
s:des :	0>XIXQ
s:des de	FGBH5i
s:des du	IHQL@Y
s:des et	;I@H<o
s:des le	7J<UaJ
s:des vallé	IKENJb
s:des ⏎	.A4@gR
s:description ins	@NMONb
s:descrizione avere	FEHKHd
s:desde #	aJTH:M
s:desde {x}	H1_<ES
s:desde ⏎	>@d;@E
s:detail credit	BGINKg
s:detail in	@GEM@m
s:detail ⏎	EL@MGh
s:devi #	@F8LDl
s:devuelto recibo	JCINMd
s:deze is	AI5]>g
s:di #	OM*>[X
s:di .	,JCTHm
s:di :	=YW<;W
s:di anni	LMeNJ<
s:di anno	DJUK^?
s:di del	>FaK?K
s:di entro	aC2_:K
s:di euro	a/KA/T
s:di il	=Dd?8K
s:di in	EZ_U;>
s:di mesi	DEX;@[
s:di n	HF?OLk
s:di {x}	;=NH;g
s:di ¤	ZS<D^7
s:di è	?B8]c?
s:di ⏎	07<AVa
s:dicembre #	a5,LKX
s:die #	DOH8H_
s:die .	BDQ@_G
s:die :	]?BR8S
s:die am	=I18_X
s:die beträge	CCJOJb
s:die bis	pB-[D2
s:die den	>]:IET
s:die der	;HCL7p
s:die des	@E]I]E
s:die für	RX_8O=
s:die gilt	6G^U9H
s:die halbzeit	FLFKaC
s:die hat	@CBLCi
s:die ist	Q?fAP<
s:die op	69>I9v
s:die sind	TJ>JGZ
s:die termine	FLFKaC
s:die von	F_[?BL
s:die wird	f@1B<T
s:die zum	:I[B?U
s:die ¤	[d<B:A
s:diese bis	RL9>bF
s:difference #	aBAJ>O
s:direct .	>W>K?a
s:direct :	?VKKGT
s:direct of	4LGMKi
s:direct on	4WDHVV
s:disdetta il	HJ;YF_
s:dit voor	cNCGA=
s:dit vóór	I@AEZW
s:dividend #	<LJMGa
s:divieto sosta	LMIN>e
s:do #	r<7G,0
s:do .	HO:FO_
s:do before	VL9<b3
s:do by	ZK<WN;
s:do have	6L>GDj
s:do want	HMae<;
s:do ⏎	GC:J;i
s:dob ⏎	=BNH6h
s:doc .	DMGOKb
s:document :	AL:H^X
s:doit parvenir	OH;ZRJ
s:domain invoice	hCNLO:
s:domicile ⏎	MJ;L>k
s:domiciliër op	^E?GGT
s:don't card	cAKMKC
s:don't it	7KaU6U
s:don't the	BK37hV
s:don't to	=A9e5g
s:done due	4E]FFK
s:door #	OI@F8e
s:door ⏎	?XNG=W
s:dossier #	4JFK?p
s:down the	fFKLa4
s:dr .	;I@M:p
s:dr ⏎	@LNI]G
s:draw on	9KAMYX
s:drie aan	L4LNNa
s:drie ¤	h>DMI<
s:drop your	?FaKDM
s:du #	R1#B7m
s:du .	BKJ:Ff
s:du :	;UZT-Q
s:du est	LL/aZF
s:du soit	mGQFC:
s:du {x}	EG>J3u
s:du ⏎	8-t:N9
s:dublin :	IMFM4m
s:due #	dA7GQA
s:due .	O50GZQ
s:due :	a4BDg.
s:due amount	o4JLH8
s:due be	?E3J7q
s:due flat	c@MOHA
s:due of	-JCK@u
s:due paid	=MOONd
s:due renewal	@?ZACO
s:due the	V@XGY?
s:due tuition	aKONLB
s:due you	:>8I5p
s:due your	<<:KOg
s:due {x}	15?D]n
s:due ¤	0f;J1h
s:due ⏎	d0)ESF
s:dura el	AMa@<M
s:duración el	A=VIDT
s:durata #	:EpDE3
s:débit ⏎	BHHM@k
s:début ⏎	DHhJA:
s:décembre #	^HIM7S
s:délai paiement	T?BGaF
s:délivré {x}	FKeLG>
s:día pago	cJKKM=
s:días .	?G;M>l
s:días el	=GUG;^
s:dû #	GGFAEa
s:dû ¤	r<>JK.
s:dürfen bis	TE=@^8
s:e #	[k%>5<
s:e .	T;CX-Z
s:e :	TH?EUV
s:e by	gMAJZ0
s:e il	6<TEYT
s:e {x}	aE9I9K
s:e ¤	?WCMGa
s:e ⏎	68=GaS
s:each .	X@R[;G
s:each by	cMOOO>
s:each these	r=?NK3
s:each ⏎	[W?KCI
s:ee ee	9H@I>i
s:een .	R8V<RM
s:een met	_Ia>G=
s:een op	?EQ]:U
s:een van	L=IROV
s:een verlengd	KNAb@C
s:eens de	:K=<i<
s:eerste :	+G@DUi
s:eerste {x}	AS_D@L
s:effective :	7HMHCa
s:effective ⏎	GIgCA<
s:ein .	?HSa8Q
s:ein jahr	Q@>aBV
s:ein lastschriftmandat	DHLKLa
s:ein von	]<IFJW
s:ein wir	/@L<Dl
s:ein ⏎	AISI7b
s:eine ist	8@X88h
s:eine von	Q=^>DV
s:einer von	:I[UF9
s:eingang kündigung	NN@ILb
s:einstellgebühr .	[a?>;/
s:el #	W^;D[?
s:el :	kHCI<;
s:el ;	KZ8UVC
s:el a	aV2L)Y
s:el ante	g@87<N
s:el cierra	2IRG7f
s:el con	5U6@l:
s:el de	63O2Ip
s:el del	YD3?J_
s:el el	>kG1OH
s:el en	USK9WI
s:el es	a@RD]3
s:el hasta	aH?3VM
s:el no	]G<JOM
s:el nos	H<aIBS
s:el para	YF/X5]
s:el por	AZ<?]F
s:el que	aB1<6[
s:el recibo	@aDEFF
s:el se	JaJ97Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	LXO:BQ
s:el {x}	W_MN3G
s:el ⏎	?7J2Me
s:emessa scaduta	=HKOOg
s:emisión ⏎	gF5LIA
s:emitida ⏎	^K>GDO
s:employee :	JNEOMa
s:employment ⏎	@KdLDH
s:en #	[>LD8M
s:en .	B8UETQ
s:en :	=FYYcC
s:en a	MB27/u
s:en ante	FFRUa>
s:en app	ZG9d2E
s:en banco	4SCH_M
s:en calle	FM?K?g
s:en cuenta	[]5O"M
s:en de	:dNCXF
s:en del	7<0M=t
s:en du	[H@NHO
s:en el	*K>CIi
s:en entidad	JCHHEa
s:en faveur	B;<E<h
s:en fecha	RgCGA5
s:en fois	jG?F6@
s:en hasta	K;OXAP
s:en junta	;GCJ^N
s:en jusqu'au	0Ea4RN
s:en la	Y;<OZE
s:en le	?7=]+f
s:en o	OGSb4D
s:en op	2;UCUW
s:en pago	V]ING:
s:en tarjeta	XM:Z=M
s:en tot	LNhML9
s:en tv	BAdI=C
s:en vece	Z>EMAR
s:en versement	Y@BHEO
s:en {x}	M9GZGZ
s:en ¤	.V<V]U
s:en ⏎	>=;<[]
s:enclos and	=OFJj8
s:end :	<GVFHQ
s:end contract	KKXaE;
s:end its	FNaNOE
s:end the	VH;_<W
s:end {x}	7KlRC7
s:end ⏎	_EbC<6
s:endet am	[CQD:K
s:ending #	>f>GLD
s:ending on	aQ4KFI
s:ending will	CaRNND
s:ending ⏎	QaWKB7
s:ends #	9KjJ><
s:ends the	Q6VJCR
s:ends {x}	]@8Q@W
s:ends ⏎	Z:WW@F
s:enero #	_W>CC@
s:entidad .	;IKKFc
s:entrada ⏎	@KaKTA
s:entre #	W9;JRT
s:entre {x}	877JXa
s:entreguen ¤	lMMJE6
s:entro #	dCK[A;
s:entro giorni	PI:H4i
s:entro {x}	aJ%5MY
s:er bis	QK8N=a
s:er fällig	e8HMIC
s:er op	;9_CTN
s:er {x}	^H9CPQ
s:erhalten in	?LJLJb
s:erhalten ⏎	?MJLGc
s:ersten abschlag	LbMKG?
s:erteilen wir	DGLKKa
s:erteilt bitte	g<JKD=
s:es #	bGLZA?
s:es .	8FX8U[
s:es am	EDX[>>
s:es bis	>DFVPY
s:es hasta	FL[=>T
s:es zu	aNOPP@
s:es {x}	PB0:WZ
s:escrito el	FJ;R]H
s:est #	bHTMI=
s:est .	9N5:1v
s:est au	@J6KLh
s:est depui	FJ>MJe
s:est en	2aGNGg
s:est jusqu'au	/8o1BJ
s:est le	h5%BNI
s:est pour	IHlCBN
s:esta .	ED?JVW
s:estimada :	V;cCZ5
s:estimado :	CJHGFa
s:estimat ⏎	lEOOM7
s:estratto al	IGHLJc
s:está para	AJ[<EX
s:et #	Ta:H[1
s:et :	[ZRLF7
s:et d'œuvre	ADnD83
s:et de	cRPK=>
s:et la	YEGEa>
s:et ⏎	:GQLF_
s:eur .	WO8PWI
s:eur am	@@EMHi
s:eur bis	QHAEaH
s:eur by	iKDMDC
s:eur due	dIMO:=
s:eur nächster	4DLL:l
s:eur zahlbar	H@IKH[
s:eur échéance	[Y6KI5
s:eur ⏎	dV6S19
s:euro .	I>.;Vd
s:euro a	dDLNJA
s:euro bis	NH9JCa
s:euro il	Z9ZK@C
s:euro in	AbEMIC
s:euro la	YXGL>J
s:euro meno	5X:^aD
s:euro ⏎	i*89?P
s:even of	;J[YR3
s:every .	=L:[=a
s:example :	EA>@:n
s:example register	KMZM<V
s:exercis to	;G=KbO
s:exigible montant	dJLMM<
s:expedición ⏎	;CjI=7
s:expir .	aM=@SI
s:expir the	8MjML<
s:expir ⏎	AC^I>Q
s:expiration :	@FMIDW
s:expiry :	>EXIDN
s:expiry next	VA>JDP
s:f #	88OH9m
s:f rozeboom	GLDNBi
s:f {x}	_K@M[>
s:f ⏎	]>OEAJ
s:factura #	(47IA~
s:factura ⏎	K<<J;d
s:facture #	RJ=KG]
s:facture du	HHLONc
s:facture le	IGLMId
s:facture régularisation	IIFNKc
s:facture {x}	DA9JEp
s:facture échéance	m>7LJ9
s:facture ⏎	_B;LIP
s:factuur #	M7:JGe
s:factuur datum	@KDMIf
s:factuurdatum ⏎	T?SGBO
s:factuurnr #	<MAOLh
s:factuurnummer #	BJKMMa
s:faire virement	bNFIEA
s:faktura datum	'JHJDy
s:faktura ⏎	i?ELG:
s:fall be	iNVMH4
s:fall on	^DUF9D
s:fall the	?N<OIn
s:familie #	=K]LFK
s:familie ⏎	cD->*W
s:family ⏎	Y<=E([
s:fase {x}	GLFNJc
s:fattura #	[:;DDZ
s:fattura .	X?CNMU
s:fattura del	ME8LGa
s:fattura il	7FIKGp
s:fattura scadenza	m95H?9
s:fatura :	dA7F;C
s:fecha :	aB<H9M
s:fecha cargo	TKFD>U
s:fecha compra	=HaLDM
s:fecha emisión	bA2JAQ
s:fecha la	:H@LY[
s:fecha nacimiento	ILCNHf
s:fecha para	XL>P?N
s:fecha vencimiento	^3M=9L
s:fecha {x}	M9=Z<a
s:fecha ⏎	Q[UF:A
s:fee #	AUTC/]
s:fee .	aE<JIM
s:fee be	]F>I[;
s:fee of	iFBMI:
s:fee the	=a<JFP
s:fee you	CBFE@g
s:fee ⏎	[95D9V
s:fees #	[_DJE1
s:fees the	B_:D<N
s:ferien es	ILAJIc
s:fermé {x}	LL8NJi
s:ferrero int	T@FGFQ
s:festgesetzt ¤	sAKNI-
s:fibra #	7ZaLJH
s:file #	YZ@K8K
s:filed the	ZNIM@W
s:fill the	CNIMd<
s:fin :	9H1I>q
s:fin la	;B[C=O
s:fin validité	HLhLL8
s:final for	gH@JY3
s:final is	]]ZOE/
s:final on	UA=NDX
s:final ⏎	BIGLEf
s:finanzamt ⏎	7H==gH
s:fine #	PB;G<V
s:fine .	WN<ML_
s:fine ;	aOKOJF
s:fine paid	hMKON9
s:fine rs	hLDNE:
s:finish friday	eIXHH:
s:finish {x}	_a3LGI
s:fino {x}	SV:M;[
s:first #	Ya8KG=
s:first :	f:KG4G
s:first at	LY:L4V
s:first certificate	ELaL=G
s:first due	I<NOJa
s:first each	a;ENOR
s:first is	FF>M>f
s:first of	X:VI=N
s:first on	Z[FF6K
s:first to	LMJKBa
s:first {x}	ZPM=<M
s:first ¤	^7ILIK
s:fit ¤	gKOOM:
s:five .	RDiIB5
s:five days	GMAMFc
s:fix #	AHeFKA
s:fix up	eO?L?@
s:fixed #	=LgNK<
s:fixed ⏎	LM_Na:
s:flat #	BH2I?q
s:flat total	c@MOHA
s:flight #	FIDL9l
s:fois ⏎	e8EICC
s:follow ⏎	sAINK2
s:for #	I1]WCO
s:for .	F;L;[V
s:for :	XVIUa5
s:for ?	CI<i7J
s:for and	b@CCQE
s:for book	UI]Kh7
s:for by	@T,7Cj
s:for callum	<G@LCl
s:for days	AGEG6g
s:for file	INKM>a
s:for first	PD8I[R
s:for fixed	JMkBG7
s:for flat	YHaKW8
s:for fridge	EKTJa>
s:for from	DJPL=Y
s:for full	I]7Hf2
s:for half	dF@L@@
s:for house	:HRMFX
s:for in	dLCMd2
s:for is	i@MDS7
s:for late	VNbFC@
s:for month	>5bR,Z
s:for moor	7KEKGi
s:for new	-ERB[Q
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
s:for spring	dDDI]6
s:for tax	:MC>Zh
s:for the	WI-JaO
s:for to	PB-DQa
s:for two	FEHN:b
s:for up	BGID9d
s:for us	bIDMDH
s:for week	aJ^I8=
s:for who	2K?I9p
s:for winter	@M=NEh
s:for year	>GXaGN
s:for {x}	>@*GOf
s:for ¤	W<;B<V
s:for ⏎	X7,SI]
s:force to	EMgLD:
s:forfaitaire ¤	jLHJM:
s:form #	<K9KXm
s:form by	UI@YFM
s:forma pago	Li:F=F
s:four :	>LDOKg
s:fr #	ZZ%>WG
s:fr tn	LMaMKC
s:frai #	*<[E:^
s:frau .	:ARI4^
s:frau caduff	LMCMMa
s:frau ⏎	5Va>0W
s:free charge	@FYEQM
s:free for	KMLOCd
s:free is	5Y]W=B
s:free of	/YcDAD
s:free on	BIRM4X
s:free until	=Ga3ZC
s:free with	7=JI:d
s:free you	^M>I=K
s:free ⏎	BK,JTh
s:fri mon	GIIM6l
s:friday .	:JCMAk
s:friday monday	@MFMEj
s:friday ⏎	hKEMLD
s:friend the	:A[LEM
s:frist drei	KMaGMF
s:from #	@M^>=Q
s:from .	gAKJ<G
s:from :	Z7aDJE
s:from account	aW=IF=
s:from am	7J=MEi
s:from and	EJ^J>Q
s:from bank	F_?QFH
s:from by	P?OXRE
s:from card	aM2DDG
s:from no	VN;YU>
s:from on	l8*<1G
s:from pm	CK=MLa
s:from so	aBWMDC
s:from through	<KSIBW
s:from to	DAaDXE
s:from until	1HGDT]
s:from up	^KgKD4
s:from {x}	:L=J2w
s:from ⏎	Z8m?C4
s:fue el	N==E?h
s:full #	OLHL=[
s:full by	U<FL[V
s:full must	oNFIH5
s:full {x}	=KDMaO
s:full ⏎	8EdLCI
s:fund #	b@DLCB
s:fällig :	LXXB&I
s:fällig am	9<AK>r
s:fällig {x}	Y4CJGX
s:fällig ⏎	GT;D=^
s:fälligkeit {x}	U?=JAO
s:fälligkeiten ⏎	eiBM@&
s:février #	W]EOK5
s:für #	OaYRE?
s:für :	d9DL=I
s:für bis	@a=EYR
s:für jahr	b<J@IG
s:für nächste	FG<FGl
s:für ¤	9ZAV:]
s:für über	HMJMLb
s:g #	8]aKEC
s:gaat op	AYCB?a
s:galette rois	;IDHU[
s:garage #	b;YJA>
s:garage ⏎	c@MOHA
s:gas #	;^UFa<
s:gas check	FM:NaO
s:gas {x}	HM>NRT
s:gas ⏎	BH:JVZ
s:gb #	aMVK@O
s:geachte ⏎	GNINJb
s:geb {x}	;AUI8a
s:geboren {x}	JMAM=g
s:geboren ⏎	IK<OMh
s:gebrauchte eur	bGLLK?
s:gebühr #	NG?LKZ
s:gebühr ¤	a<I[CN
s:geen .	:K_A>X
s:geen op	a;;D2[
s:geht am	ILAJIc
s:geht bis	BMYE>U
s:gekündigt .	:FYN8Q
s:geld bis	vI3;<1
s:geldig m	BGP=9T
s:geldig {x}	KJhIG=
s:gemeente ⏎	ZHHL=Y
s:gemeinde ⏎	;E>M=m
s:general on	AMINEh
s:general ⏎	HJMM;g
s:gesamt #	P<HJE[
s:gesamt eur	N?IF4c
s:gesloten {x}	GM<I<m
s:get #	IB<HBc
s:get by	TJ8H4b
s:get free	IN9NBh
s:get to	cK<@EH
s:gets on	fO;B4?
s:gewesene ist	?MKNH]
s:gezin omschrijv	<LLOMe
s:gift ¤	9VRNMU
s:gilt bis	CEnB=9
s:gilt {x}	CLh@C>
s:giorni ⏎	DK@L@f
s:give your	?MBDi7
s:give ¤	PK<HC[
s:given ⏎	P>THMM
s:già .	j?<IK6
s:gmbh ⏎	AKJNLd
s:go in	<K?LaJ
s:go on	V6NG+U
s:go the	fD8K:H
s:go to	6H;?Xr
s:go your	C[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	AJCOLf
s:goes by	FN;ME^
s:goes of	GgHMN5
s:goes on	O^Q?5F
s:goes the	UD:D@d
s:goes to	@8MC8k
s:goes your	7:<LIp
s:good #	>M7NFl
s:good .	:LKG:e
s:good are	VO?M9d
s:good to	@C[KDN
s:good {x}	FJ_J5L
s:graag voor	VMLMX@
s:grant the	KMoNK1
s:grant to	4MiG:Q
s:grant you	ANeJG=
s:grati el	@@BRZT
s:grati ⏎	GI<?]Y
s:green ⏎	KCbI1J
s:grundsteuer summe	f>KJI<
s:gst #	3WBNLd
s:guarantee your	ELjNK6
s:guten frau	GKCKFb
s:guthaben #	6KHKLk
s:guthaben ¤	1<cEB^
s:gültig {x}	DGhM?=
s:h del	?O?K=e
s:h du	NODOMa
s:h h	BL>NDm
s:h le	GLCMKb
s:h {x}	_KZMN>
s:h à	UKAN;^
s:h ⏎	DCB;Ua
s:ha .	XKD>e5
s:ha fino	dDXIC@
s:haben am	MCV::]
s:haben sie	YFCB8V
s:had #	VDZJ@I
s:haftpflichtversicherung der	.LLNLp
s:halbzeit die	FLFKaC
s:half .	SL8HaV
s:half charge	?CGNMg
s:half from	MH:LIa
s:half on	1GXJ;a
s:half the	_G?H4Q
s:half to	dFWHC<
s:half until	AM?L>d
s:half {x}	LUMI6Z
s:half ¤	aMKNI?
s:half ⏎	[K@FES
s:hall {x}	[NFO>V
s:hallo ⏎	d?<5CH
s:hand #	aJHKCI
s:hand on	VL?M:X
s:hand to	aM=JIM
s:hand ⏎	MOMODa
s:hanno fino	3L:G:m
s:harbour #	ANcAIE
s:has .	SING^?
s:has be	lDAa_"
s:has been	aK=E]2
s:has cancell	CM?KMh
s:has extend	HMeHH=
s:has reach	MKDF0^
s:has receiv	bLD[6@
s:has renew	ILCJKa
s:has to	?F8I=i
s:has us	NH=G>a
s:has you	hMEHO;
s:hasta #	d9m>29
s:hasta {x}	L4L7WW
s:hasta ⏎	M<UAQK
s:hausratversicherung beginn	JNaK<Q
s:hausverwaltung ⏎	HLIMDc
s:have #	^B17.]
s:have .	_IRG9O
s:have back	DK?FQb
s:have be	PLhWN+
s:have by	MD>OWU
s:have check	lLDJ3?
s:have cheque	iNJK9@
s:have direct	sFMKG3
s:have in	TK?RFY
s:have money	QL<?8^
s:have on	?DI@WW
s:have out	ZEdF5>
s:have pay	UM9GBU
s:have payable	ANONLa
s:have payment	TI@>C^
s:have receiv	>NMMJd
s:have the	]9j>/:
s:have this	PLAMIa
s:have to	hLXJ<:
s:have you	8MAMCo
s:have your	=GDAAk
s:have ¤	JI7H]N
s:haven't by	RJRQ]1
s:health by	GOLOb@
s:health ⏎	HHILEa
s:hear for	ENGKEe
s:hear you	*ARaXE
s:hebben op	>@DLDk
s:heer .	CHCNIh
s:heer ⏎	7@ZE9Z
s:hello !	HNEMaE
s:hello your	ELBKNc
s:hello ⏎	2@KHp;
s:hemo su	DC>LIg
s:her on	OH3J3h
s:here the	1J]L?i
s:here {x}	UMbMX9
s:hereby that	BJHNMb
s:hereby to	AO[H:U
s:herr ⏎	7D[@2Z
s:het #	AIXD=U
s:het .	[JN@JM
s:het :	pFYD@5
s:het af	GdOKH>
s:het bedrag	PQ@E@Y
s:het dat	2I^7?a
s:het eindigt	FLaMM>
s:het in	IZ@a@<
s:het is	0ZKF8]
s:het loopt	@FqY?1
s:het op	LT+PBa
s:het tot	aK8Z5P
s:het uiterlijk	VEZD/R
s:het van	VFU4VH
s:het voor	e?ACL@
s:het vóór	PI6Ec;
s:het weten	DJWZL;
s:het wordt	7aHS:W
s:het zelf	^KHMa;
s:het ⏎	EDEMAh
s:hi your	QH_I?D
s:hi ⏎	C>]CVM
s:hire #	ZF>MCT
s:hire ¤	~;KLF"
s:his on	D_7HTS
s:hofer lambach	=IIJHc
s:hogar #	F><MNm
s:hoja la	B@DKaJ
s:hola !	C?ZJ;R
s:hola :	6>EGT^
s:hold date	iMLON7
s:hold the	AMZM?R
s:hold until	VE(C]Z
s:holiday :	?BQLAb
s:home is	@MHM<b
s:home on	7LE9ca
s:home your	=I<I[^
s:home ⏎	AHBFaO
s:house ⏎	VI>IQM
s:höhe #	S;9FAZ
s:i .	X[]F=4
s:i it	YMGK>T
s:i sono	JMDIJa
s:i that	OLaI=D
s:i the	PLAGBb
s:i to	<NINIf
s:i you	-LXL?d
s:i your	TI?I:c
s:i ¤	38jFAQ
s:i ⏎	0C^ERL
s:i'd it	pN<K;8
s:i'll the	:MBMDi
s:i'll you	ZMRK?J
s:ich bis	=MGH<h
s:ich ihnen	eJ?ID@
s:ich um	gMJGR3
s:id #	4HKM<k
s:id de	@E>N?d
s:if #	W@:A>X
s:if after	_G@KGI
s:if book	8LBH8p
s:if by	WC?Dc>
s:if can't	AND:j=
s:if could	tL>E3-
s:if do	KI7lID
s:if don't	4FNcZ4
s:if have	UHX;JN
s:if haven't	MEZaH@
s:if is	aEICIE
s:if isn't	HHa>WG
s:if like	XEQM];
s:if money	jNDGC;
s:if order	?M7F9o
s:if rather	YNG_=@
s:if sign	FNJJ>b
s:if want	FLa]<=
s:if ¤	pNLMG0
s:ihn am	:bILKD
s:ihr #	Z5TF=Q
s:ihr :	7C:FNe
s:ihr abschlag	^Q@LH=
s:ihr endet	;BO=]N
s:ihr für	?JVJL^
s:ihr ist	5daE[+
s:ihr vom	IM7LEm
s:ihr von	BLcLKF
s:ihr ⏎	??7?VS
s:ihre #	d?dLK4
s:ihre .	<I7>lJ
s:ihre :	H[?J[D
s:ihre am	W@;KAU
s:ihre bis	WDP7bA
s:ihre endet	FJVXU4
s:ihre erhalten	>LBLIf
s:ihre für	n3>SD7
s:ihre ist	P;[BLJ
s:ihre vom	:EJC=k
s:ihre wird	IDCINa
s:ihre zum	5EV=_T
s:ihre ⏎	KLLT?_
s:ihrem ab	>bNNOC
s:ihrem de	:cMNNG
s:ihrem ein	EeHJK9
s:ihren bis	>N9^]<
s:ihrer wird	.LLNLp
s:il #	c^K@9:
s:il .	GIG5aS
s:il abbonamento	E:Z;6T
s:il chiude	DL?KCf
s:il con	PFZF8Q
s:il del	8ERBVT
s:il della	FHCM@h
s:il di	P,6CaU
s:il dura	MNdLN;
s:il entro	G=8YUQ
s:il il	1THG@i
s:il in	SCXB;Q
s:il la	YE>GLU
s:il non	aG<>DR
s:il numero	EG?K>k
s:il passa	?Y@J^D
s:il per	]?IVOC
s:il posto	EK^Jb5
s:il può	=IMVVR
s:il resta	>J6E?m
s:il scade	BDrG>.
s:il si	6Ja=7a
s:il va	hLA?]/
s:il à	VGdHX3
s:il è	FBe:CM
s:il ⏎	>BP8m?
s:im #	2F5DVe
s:im .	=5>RPd
s:im bis	OF7<SW
s:im ⏎	WHUV0J
s:imola ⏎	LLcMK>
s:importe #	OCSB:X
s:importe :	]UCKC@
s:importe límite	G@aLJI
s:importe ¤	Kd"E8O
s:importo #	XV0?3L
s:importo pagare	s?LMD/
s:importo ¤	ST:G@N
s:importo ⏎	_6?KCH
s:in !	A=V>[I
s:in #	77X=NW
s:in :	pG@DK<
s:in a	aLD[8A
s:in account	O<;JKY
s:in and	JGkSQ7
s:in app	8HVgA?
s:in area	KLGKAc
s:in at	QGEC8a
s:in bank	@39G1w
s:in bite	q4LNL4
s:in book	SLCMb>
s:in by	lAGVC?
s:in charge	DKNNNa
s:in dal	/6]B2[
s:in delen	PHDG>T
s:in draw	=KFMIi
s:in e	VZF@Z:
s:in entro	;UD[a6
s:in envelope	iKGKN6
s:in envelopje	aLAH:O
s:in fino	YKMM2O
s:in from	9J[K?Q
s:in go	nF?LA6
s:in hall	FNWM6^
s:in hand	YKEY]1
s:in house	WNZE]9
s:in il	Xk%>(K
s:in installment	cBHNNG
s:in instalment	@KOOPa
s:in is	;F^G?O
s:in keer	ba?J?-
s:in lump	Z:ELGU
s:in name	@LgLZ8
s:in of	QISJ7a
s:in office	SI6NRQ
s:in on	DN0MNd
s:in part	[M9LDM
s:in parti	Q?FNGW
s:in payment	dBNOO?
s:in post	8JCKTd
s:in road	AL5KXa
s:in shop	ZGV@P>
s:in since	LN?NLb
s:in street	AM<M@m
s:in teilen	Y@@D>P
s:in termijnen	XaCFU6
s:in the	j^2I2L
s:in until	1ET;FY
s:in up	<MRJ@V
s:in von	W?AKFU
s:in we	cMJIEB
s:in week	ODXI1U
s:in with	6JVGXU
s:in year	DN=NKg
s:in your	aTPIR<
s:in zurück	?LJLJb
s:in zweite	FLFKaC
s:in {x}	AIX9aJ
s:in ¤	bGKL<J
s:in ⏎	PWA:=_
s:inc ⏎	@LAMIi
s:incluido el	=aRCGH
s:ingang ⏎	JIaLJC
s:ingangsdatum ⏎	B?pE?2
s:ingreso del	JKKKa8
s:inicio {x}	:GKH=[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	1GMNNo
s:innerhalb #	BA;HZV
s:inscription #	;KOPPf
s:inspection :	ADuK%6
s:installment #	g<INMI
s:installment ¤	cHEOOD
s:instalment #	fM>GG;
s:instalment be	+_CLH_
s:instalment chf	cMOOO>
s:instalment date	a8MONF
s:instalment due	hGINE;
s:instalment of	O7>JIY
s:instalment on	<MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	ChEFFF
s:instead {x}	ZK:KF]
s:insurance #	IJEOOa
s:insurance your	LNlNK3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V3;E@S
s:interest #	aGaMJ:
s:interest to	8J9KIm
s:interest ⏎	CLALIg
s:into account	+>ELah
s:into bank	>JKMFf
s:into new	EE5_9d
s:into on	8K?NFl
s:inv :	BKFLCk
s:inv ⏎	[<CK?L
s:invoice #	e69F;D
s:invoice .	HLFLGk
s:invoice due	_>DK;H
s:invoice {x}	[J7L?S
s:invoice ⏎	QABI<T
s:ip server	BGHNNc
s:is !	TJ4C6k
s:is #	xC*A%@
s:is .	_R=6ZI
s:is :	UW;H,V
s:is ;	-_4@La
s:is a	4Db=4]
s:is after	1I]LQa
s:is and	HX>F5c
s:is as	ZB^LD@
s:is at	kEWI00
s:is back	SEOIaA
s:is be	~D,H0,
s:is before	NJ2J8b
s:is by	fZG[N#
s:is due	dLJOL@
s:is for	S2]@<Q
s:is from	_=%E1d
s:is good	aHBG8T
s:is in	j?7N7O
s:is its	=ICL=j
s:is one	9KiLJ:
s:is op	]US>0G
s:is paid	_L_LJ7
s:is so	hKaH52
s:is the	Z<3UUH
s:is through	JIoKC=
s:is thursday	CLYDd:
s:is till	QLPJ>S
s:is to	?@SM"g
s:is tot	1;a>6X
s:is up	E;yE87
s:is voor	EIjKH8
s:is your	8C@JMb
s:is ¤	?e?KFN
s:is ⏎	2<U=3j
s:isn't by	hM1D6O
s:issu :	>GOH8a
s:issu {x}	^DYIK>
s:issu ⏎	cBLEQB
s:issue :	@K@NFf
s:issue expiry	VA>JDP
s:issue {x}	fHTMG?
s:issue ⏎	DC__6B
s:ist .	9JSLOd
s:ist am	U28EaK
s:ist bis	8ar?P(
s:ist der	?FeA7J
s:ist die	eGXAM3
s:ist uns	CMDGEb
s:ist zum	TK;Xa8
s:ist {x}	?BY77a
s:it #	R[^LI:
s:it .	RCQ;[L
s:it :	XX]JE0
s:it a	[MaG:>
s:it and	VNXGX;
s:it any	RK[KY8
s:it at	SI8FYK
s:it be	G9a=ML
s:it before	gJaE74
s:it by	Y:)FVQ
s:it due	4IiL5K
s:it for	fF_E39
s:it here	XNZF<=
s:it later	hK97Z/
s:it me	iNFJ8>
s:it not	7K_HMV
s:it on	@O]E'S
s:it or	ZMDE;N
s:it paid	jNWLJ6
s:it take	P@LFSX
s:it tell	DMEPY@
s:it the	Z9&7SY
s:it to	aGa7-F
s:it until	OGdG6J
s:it us	SI4TTJ
s:it we	^K=BW:
s:it your	T&JCUX
s:it {x}	9BFC[_
s:it ¤	WX<L>Q
s:it ⏎	W?SE,T
s:it's on	4GeJ<E
s:it's until	;LVJ=S
s:its .	@MYKGV
s:its on	PCQD6R
s:iv .	CKJNLa
s:iva ⏎	6EPLEc
s:jaar .	FATQ3Z
s:jaar en	DWRD;U
s:jahr .	8[;a;O
s:jahr ⏎	GI:XA]
s:jahresbeitrag #	HaGWH>
s:januari ⏎	ILKL3n
s:je .	V@4S4a
s:je :	.dMIAS
s:je bij	><a<XC
s:je is	57@65w
s:je les	gG:BY;
s:je loopt	GBlLI5
s:je op	1d4[9L
s:je van	@XSIDN
s:jeweil lastschrift	AcIKL>
s:jeweil ¤	QcFLJ9
s:john ⏎	>NEOIi
s:juror ⏎	CM@O[T
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAW?7Q
s:just the	HOKOaA
s:k ⏎	6>YL7a
s:kan en	MJ)[i"
s:kan m	=G:cOI
s:kan tot	=M1]LT
s:kaution #	dEIHHA
s:keer #	iTAIG4
s:keer op	1iBGGK
s:kenteken #	Y9aI7C
s:kindly by	ULGE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MOT
s:kindly this	[NJKV;
s:kindly us	DJZ>RY
s:kl ⏎	=KaKFK
s:konto #	gZDNL-
s:konto .	<_=I=V
s:konto :	4_MMOR
s:konto ⏎	4CIN^W
s:kontoauszug #	BFHMIg
s:kopie die	aFFLIH
s:kost #	GV>a@R
s:kraftfahrtversicherung rechnungszeitraum	gDFJE=
s:krijgt #	8DEFBk
s:krijgt ons	?EAHaY
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	=AJONe
s:kundennummer #	AHBJFf
s:kwh el	>@dIMB
s:kyle born	LJ@MId
s:können bis	@KM1aT
s:kündigen bis	AM:g@?
s:kündigung bis	DKAcAA
s:l #	DKEMEf
s:l'année #	h=YMJ=
s:l'eau coupée	JMEMBd
s:l'ordre jour	:NA=k:
s:l'élève adèle	BJJMFd
s:la #	WY7L0]
s:la .	EK2JU[
s:la :	]4Di+@
s:la a	U@/WKU
s:la abre	DKBM@g
s:la al	@aCK:a
s:la ante	Z70N_>
s:la avant	KM6>VQ
s:la con	^D3PEU
s:la de	Xh4=aA
s:la del	>PAEbP
s:la della	?EXESM
s:la des	TE@U7d
s:la di	sSR9N'
s:la disdetta	EH-@Ir
s:la du	]2LSDM
s:la e	RD@ML]
s:la el	MmN3L8
s:la en	.Eb_)S
s:la entro	XG8jN-
s:la est	JWLF:a
s:la et	AI;C_O
s:la extraordinaria	ELGNDc
s:la firmada	SLEGb7
s:la firmata	0LDCn5
s:la il	a3E<0a
s:la in	JYcJ>>
s:la la	:G]@SP
s:la le	Ta_4=G
s:la n	EKGOMa
s:la patente	JM>NJd
s:la per	9ALMR]
s:la polizza	MLfNM;
s:la pour	]>R@V@
s:la que	&8WV@b
s:la rata	Z:2C;[
s:la renovación	FB3XHU
s:la resta	aBD]=E
s:la se	5<8NPh
s:la sera	;ZAI6a
s:la será	EIOIBa
s:la te	UVQ>LK
s:la termina	DGbLAH
s:la vous	JKaK:T
s:la {x}	C@VFVO
s:la à	M@JEaE
s:la è	1R+ZbH
s:la ⏎	AO9>Ih
s:laat ons	BJWaI7
s:laat weten	HM9XV=
s:laatste :	;FSS@T
s:laatste valt	;BYCAW
s:laatste {x}	8GMVe=
s:landkrei ⏎	XK?NIN
s:landlord safety	MMENMb
s:lane ⏎	=J:KTY
s:larch ⏎	<GPMK^
s:las .	P@P;2_
s:las :	8G[@RN
s:las de	a<CGc8
s:las del	?B7]XH
s:las h	@L_LCH
s:las se	FI<KUY
s:last #	JcELL;
s:last .	AIdZ8E
s:last :	GAK<*c
s:last by	XF;H6X
s:last day	E>kB8A
s:last for	c8P=[6
s:last is	AKbFOE
s:last of	MZZ:*K
s:last receiv	<MGMLh
s:last to	E=2dm3
s:last was	<I7F>n
s:last with	VGaFZ9
s:last without	bNGMFB
s:last work	BM3K<r
s:last year	?I^L8T
s:last you	bI^K?6
s:last your	;GaJ;K
s:lastschrift {x}	AbIKM@
s:lastschriftmandat .	Z>IIGV
s:late of	hDIOL<
s:later #	NC;h@>
s:later the	fLGJB?
s:later {x}	EJBKKe
s:latest .	7GFK:m
s:laufzeit monate	=X]XC3
s:laufzeit {x}	KK<XJZ
s:lawn ⏎	KE;G7e
s:le #	<FTc#^
s:le .	VT:CMY
s:le :	Z=SFSE
s:le a	AC1C4v
s:le au	5GaDH_
s:le avant	QCZ[3I
s:le d'ici	aFCF<Q
s:le de	L_P8=Q
s:le del	EI>Z;b
s:le des	[KADZ@
s:le di	ZL?I?Y
s:le du	82KEPe
s:le el	E[WC5S
s:le en	Y[[VA7
s:le est	PIR6;a
s:le et	QUS@YA
s:le ferme	MNAOMb
s:le la	.NHbF_
s:le le	KV+YY@
s:le médical	CNMDe8
s:le que	V?;?fD
s:le sera	;SJCNc
s:le vous	>J[^4U
s:le {x}	(Vk9D>
s:le à	TH5EbA
s:le ⏎	U0IY/a
s:lease :	8GTKIW
s:lease is	>KbLJC
s:lease on	GKfES<
s:lease the	;LTLHU
s:lease up	>LZMHL
s:lease {x}	SE6^<X
s:lease ⏎	JN<KLf
s:leav account	g[>HJ&
s:leav bank	dHCF]1
s:leav on	2BXDBc
s:leav {x}	>J>N8p
s:leave :	<G:Cab
s:leave bank	9jELM7
s:leave in	gI><8G
s:leave on	VDTJ8P
s:ledger #	@GGKGd
s:left #	:G^HZ/
s:left on	IMEMHd
s:left the	aM_M<7
s:left your	SZaMG6
s:left ⏎	6AhA&N
s:leistung netto	CJcFCB
s:lemoine le	NNEONa
s:les .	]@M<LO
s:les de	LR/OST
s:les du	_B<I4U
s:les le	YCBF;c
s:les pour	FFA>YZ
s:les ¤	[[A?@D
s:lesgeld drie	cCJKI@
s:lesson #	9IEMIk
s:lesson back	JOKN@e
s:lesson on	LMaZ:L
s:lesson {x}	7H?L;p
s:lesson ¤	H^<D=Q
s:let have	VG-8aC
s:let know	,HQX_6
s:letter reach	:F>aZE
s:letter {x}	^I@MJI
s:lettura contatore	GN?Fe<
s:letzte :	HQTB7X
s:letzter :	M>aQ5C
s:levy #	gIIKG;
s:libellé crédit	DGKMIe
s:libro #	MH9H:]
s:licence #	@KdL;B
s:licence from	ON:NNg
s:licence the	9IEKAd
s:licence valid	OOaON?
s:licence your	VN_MK>
s:liebe ⏎	6AQ?.h
s:liegt .	6;M>=g
s:lieu #	>dDIGE
s:liever ?	7?Qk?0
s:lift out	LOFPKa
s:lift ⏎	^E>@5S
s:lighthouse on	GO;NIj
s:ligne #	eIKNM=
s:limite paiement	dA;GIC
s:limpieza serenazgo	PaJHD=
s:line #	9BUKAZ
s:line ⏎	IMEMHd
s:linge #	IJHOKa
s:list ⏎	:F6J[j
s:llega el	MNdIH=
s:llegarno del	LFXAV;
s:lo .	IQR_3L
s:lo a	aJ=aP3
s:lo el	eD=A?I
s:lo en	1P<V7a
s:lo entro	]?VDU<
s:lo hasta	AGL^>O
s:lo por	;^VIGR
s:loan #	W8/HZO
s:loan on	:HYMBT
s:loan paid	@MJNMb
s:lodg the	bD9KID
s:loft ⏎	LM?LNa
s:look for	J?@H2e
s:look it	KE:IN]
s:look the	AMCM9h
s:look to	RMFJaA
s:look your	9DIK2g
s:loonstrook #	CL?LJh
s:loopt en	WJaR??
s:loopt m	;FU87T
s:loopt op	F0fGCH
s:loopt tot	A@>CFg
s:los #	>G<I<s
s:los .	g><;R>
s:los del	4B5FgL
s:los ¤	_DK@=M
s:los ⏎	;IFK;p
s:lot ⏎	UDBK7f
s:lr kxd	?LXM=T
s:lucie ⏎	aMLNJ@
s:lugo validità	LLcMK>
s:luis ⏎	JNEOJb
s:lun #	HK=L@a
s:läuft bis	DICHHe
s:läuft zum	KNrDK1
s:läuft {x}	HKWQZ<
s:límite pago	XA=FBQ
s:línea ⏎	BE=ESa
s:líquido ¤	>DJMMe
s:m #	:G;L;s
s:m et	:?;KBq
s:m on	THdI:?
s:m ⏎	X4QIUJ
s:maak bedrag	kGHKG:
s:maanden .	G?8A?k
s:madame vous	<M=GJk
s:madame ⏎	1=[DH_
s:made to	]MGN@H
s:mahnung #	=@HNMe
s:mail check	bI>G=K
s:maintenance the	YOaLN?
s:maintenance ⏎	_DTLK@
s:make #	?MJLGd
s:maken bedrag	1BKKIo
s:malgré rappel	EKIOGa
s:mar .	cNKNG@
s:march to	8GG]SO
s:marco .	T@FGFQ
s:maschinen gmbh	=IIJHc
s:matricola #	EI:JAk
s:may .	WMHF[5
s:may have	iLHIV9
s:me #	RE>LYN
s:me by	PJ9S[:
s:me it	NNCIc4
s:me {x}	?IEK=n
s:medical ⏎	MOHO8l
s:meet on	>KIMM[
s:melden sich	?NG=j8
s:member #	IG:IEk
s:member {x}	DNaJZ>
s:member ⏎	:LWKJ[
s:membership #	kLFLMW
s:membership been	>KPHLX
s:membership on	UE4H?f
s:membership to	OOaNO@
s:mensa periodo	aDCNNC
s:mensualité #	eTHKC;
s:merci nous	JJ@W];
s:mese el	=9_I?W
s:mese ⏎	8E9d3Z
s:mesi ⏎	HB?FOa
s:met .	U8OUNR
s:met jaar	GLKf=:
s:met van	UHSF?T
s:met ⏎	5C3C1{
s:meter #	WGEM>Z
s:meter by	GNHGb>
s:mevrouw ⏎	?G<F9r
s:mi #	WLAM=Z
s:mietprei ¤	bEMNN@
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HYa
s:minimum #	TARE?Q
s:minimum due	VA@EDR
s:minimum ¤	J1KIC]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	^B:PPB
s:miss .	XI8H:a
s:mit des	@JCIDc
s:mit frist	:I[UF9
s:mit ⏎	>FNJ6d
s:mme ⏎	4=ZJgA
s:mo #	AH>L=k
s:mo do	EKGMFa
s:mode règlement	Va7JCE
s:mois #	Ea:DGO
s:mois décembre	DGCMBj
s:mois le	JIQ3Da
s:mois à	KLdUK9
s:mois ⏎	=:(d;^
s:mon #	FOFNGe
s:monat wir	:TEHaW
s:monate bis	I[VXE5
s:money by	jNDJ<>
s:money on	DJFMDc
s:money the	fLXJ>1
s:money {x}	2KBMAn
s:monsieur votre	GCjI>@
s:montant #	VH6DAV
s:montant :	DPCKdG
s:montant de	-sJML/
s:montant ¤	La6HFG
s:month #	O5ICCa
s:month .	_;TC>D
s:month be	a;>LKP
s:month first	,g@KHY
s:month last	f;@LMT
s:month on	ObKKHG
s:month the	*AXWRR
s:month your	7?]_CU
s:month {x}	aB_QG7
s:month ⏎	[?'?8l
s:monthly #	_L<G=E
s:monthly fee	=HELMg
s:monthly of	T[]KC<
s:monthly ¤	QW6BFM
s:moor on	7KEKGi
s:more on	jHLON9
s:more ⏎	>IIa<b
s:morin #	aMLNJ@
s:morn ⏎	@H@LaK
s:mot le	AKIWY4
s:mot out	LMfNL:
s:motor ⏎	=KTOId
s:moved on	:G4MHq
s:movimiento la	FLAILd
s:mr .	:7[EOU
s:mr mrs	:;GIFd
s:mr we	EMKOJc
s:mr your	<IeMX>
s:mr ⏎	;FLDMc
s:mrs .	HdFE-K
s:mrs ⏎	3AVI=Z
s:ms .	GBEK@b
s:ms your	=BNH^Y
s:ms ⏎	GHIM2i
s:mump #	EKAMEh
s:muss bis	CK?W7_
s:muss zum	PN@YBR
s:must back	aMRIM7
s:must in	vI6;R)
s:must left	9MkA3G
s:must lodg	AM[J^4
s:must out	>LWFBT
s:must paid	aK>LAH
s:must receiv	^J=BUB
s:must the	+BIZZZ
s:must to	ULD@YN
s:must us	KG.KaN
s:must with	AF1YQ^
s:must you	2LWE<l
s:must your	DE?aK]
s:mutuelle troi	IKENJb
s:muy el	D?QZ6O
s:mwst #	@W]K=G
s:my by	nKC@P,
s:my on	BLHNHc
s:más el	U<4WLM
s:médicaux #	<@bKFE
s:ménage #	Y@CMCR
s:müssen bis	@Hj<8:
s:müssen tun	?a>EFU
s:n #	4CDH>z
s:n .	EG8L9p
s:n :	5KjE?<
s:n le	1lCKD:
s:n osei	XD>ILL
s:n ⏎	Y5UD1T
s:nach ferien	=H:G8p
s:nachzahlung #	n9HLH5
s:nachzahlung ¤	j4>E?Q
s:nacimiento ⏎	6=ZLFZ
s:named :	NN@NNa
s:nandakumar payment	bCEKHA
s:nata {x}	IK>N6k
s:nato {x}	HJ=M;k
s:nd #	c8IMIH
s:nd due	M=MNEW
s:nd on	hDNOK?
s:nd ¤	5hJLIY
s:ne pas	T8(?Ik
s:ne plus	CBaSCA
s:need #	tGCB9-
s:need be	DIc?RF
s:need by	pKAF::
s:need know	CJ[b:@
s:need pay	8I=HCm
s:net #	"3aJFw
s:net days	eJIMH;
s:net payer	QK9J@U
s:net ¤	0[KNLi
s:net ⏎	j@RJ:9
s:netto #	.7_EC[
s:netto ⏎	R=KIEU
s:neuer #	S[CZ<>
s:new #	Z[8F?S
s:new :	6e2FSQ
s:new apply	NKBNLc
s:new by	SA]D8I
s:new from	^B=GQR
s:new in	6?]E?a
s:new is	Va7G7P
s:new ny	gBNOL;
s:new on	MH=W3b
s:new should	9IGM;l
s:new will	1?6L?{
s:new ¤	h]LIF4
s:new ⏎	BH?J9s
s:next #	cN=HAK
s:next .	2S@@dG
s:next date	W8[H=D
s:next due	8Do:E@
s:next is	:44GSe
s:next of	/]XHUG
s:next on	RF;M7b
s:next payment	mR4ID8
s:next read	4;>G4w
s:next test	HF?Lj4
s:next to	UJ@JDY
s:next up	;F;KbM
s:next will	?c>MFH
s:next {x}	bF;^5J
s:next ¤	W5D^:I
s:next ⏎	aL<LC[
s:nicht .	[SK8LK
s:nicht sie	BK=dEA
s:nicht verlängert	KNm3G<
s:nicht zum	RNA]J@
s:nicht ⏎	[D3CNL
s:niet .	w2;9S6
s:niet ?	>?TR_:
s:niet met	:K=<i<
s:niet op	]:9W?Q
s:niet ⏎	VG>F[A
s:night ¤	@IFMGf
s:no #	=EeCCW
s:no .	]2,>W]
s:no :	d8,O5N
s:no a	AEbMX>
s:no after	7Kb[;D
s:no al	hK@AU8
s:no be	@LVMIO
s:no cs	GLJMFa
s:no date	n9IMK7
s:no de	?M=>Y[
s:no el	FB]:SM
s:no fee	:J?E:l
s:no feeling	8J>jV7
s:no for	CA<HAh
s:no from	CLAJBl
s:no hasta	@MBPIa
s:no in	;L6bMR
s:no la	XF3_WD
s:no need	=NH?ad
s:no on	JHGA1i
s:no que	6a:VIN
s:no tarde	aGCKa?
s:no than	X?F[QB
s:no will	;BEFFi
s:no ⏎	D=DAKd
s:noch .	oK@A?4
s:noch zahlen	aOKGJF
s:noch zum	=Ga?2V
s:noch {x}	EG<K?m
s:noch ¤	TC=D?V
s:nog #	jGDD:>
s:nog betaald	dLBKHB
s:nog betalen	M:BLKX
s:nog en	>LdY4C
s:nog tot	8DX7]F
s:nog ¤	gF@D9A
s:non pagata	aHODEA
s:non più	;@]F5W
s:non ⏎	m9A:;?
s:normal date	?CDNLh
s:normally #	GOGNKa
s:nos des	FLJMHa
s:nos du	KIFNJd
s:nos el	O7G=YV
s:not .	AEPGbC
s:not :	SKaDF>
s:not after	/IXHET
s:not bill	EI@MCf
s:not by	9De3UN
s:not for	YLdG=:
s:not it	3LEHEn
s:not on	ZF,C?e
s:not paid	COCOMa
s:not than	NEN7ZN
s:not the	aB5X4R
s:not to	DK.[7m
s:not us	UL>^EP
s:not you	7JOp98
s:not ⏎	7:AJEr
s:nota #	M?INMY
s:nota credito	FILOLa
s:note #	@J@MGp
s:note the	aJ:ZF?
s:noth pay	4GDM>r
s:notice #	@I?HDk
s:notice .	DL>OIl
s:notice :	CI3S>m
s:notice the	6IOZ:[
s:notice you	ELZ9RS
s:notice {x}	HN@NLa
s:notice ⏎	P_9I3U
s:notre #	aLIMLD
s:notre du	RHBK?d
s:nous au	HM>P]@
s:nous avant	TK:ZS<
s:nous bien	QE?F8a
s:nous d'ici	bIG^B2
s:nous le	R>IU^;
s:nous parvenir	SFHAa<
s:nous plus	6L5gIF
s:nous pour	XFJN6V
s:nous remercion	aKECZ8
s:nous un	bMC^>5
s:nous votre	Da@Aa4
s:november #	?GMNJe
s:novembre #	4=AMIr
s:now #	k:UB^-
s:now .	?KFK<h
s:now until	gMYG:5
s:now ¤	OQDI@X
s:nr #	3=aDK]
s:nr betrag	QEIN@R
s:number #	XCLG:T
s:number the	NGZJ^8
s:number {x}	PL[M;M
s:number ⏎	WCNJ;T
s:nummer #	AJBMJe
s:nuovo {x}	:I4Z3j
s:nur bis	6GZZ7P
s:nur {x}	KN@NLd
s:nur ¤	AI7G;k
s:nº #	>CDLGi
s:nächste :	^LM6&X
s:nächste fällig	22hJS4
s:nächste {x}	@9aWTA
s:nächster :	0?GIBl
s:né {x}	@KTMGT
s:o #	WI6I>Z
s:o .	BHVC?V
s:o a	ONAe:;
s:o box	GJ>JIe
s:o transferencia	WH@EFV
s:obermoser geb	HOIOKa
s:obra el	CHaG6P
s:of #	[SLE8R
s:of %	PIRJ9Q
s:of .	VQF=JP
s:of account	Vj:CB+
s:of and	L?6GaT
s:of are	bM0H=Y
s:of as	LMANNa
s:of bank	X:WMFH
s:of bill	0LINKq
s:of by	UM@Ha>
s:of company	?MHLLc
s:of date	5@]E9N
s:of days	aBXMI@
s:of expir	8D]LEG
s:of is	aESJ>@
s:of lease	EL;NNg
s:of minut	9G>MEm
s:of month	S[LA<J
s:of must	GM^;NS
s:of new	:I;HbH
s:of notice	?M@I[S
s:of old	JNcN<F
s:of on	O[aG*A
s:of premium	GZfIK6
s:of season	;MDTCa
s:of to	IEWK=W
s:of until	DKRL?U
s:of was	:AHNJl
s:of will	M?*LXg
s:of {x}	V;]D6H
s:of ¤	P29LK]
s:of ⏎	c6a>::
s:off #	BHSL6]
s:off card	IQ0A<_
s:off paid	<JILLd
s:off the	WH?a:K
s:off you	ZI:G7e
s:off {x}	.C.EYa
s:offen #	g@@D;H
s:offen ⏎	G3PF4a
s:offic clos	BNGNJb
s:office #	7KVa?J
s:office at	<OJNHh
s:office clos	CN>MEf
s:office friday	bLH?3^
s:office on	QK^L<I
s:office the	aJ<G;U
s:office your	aFAIU>
s:office {x}	6IBKSa
s:oficina el	]K;FZ>
s:og ⏎	BJ@JPa
s:ohne bis	aL8L=T
s:old #	GM5ONk
s:old .	HLgFDD
s:old :	>D2KCt
s:om te	<D>g=<
s:om uur	?B>KGd
s:om weten	HIIACc
s:omschrijv voldaan	<LLOMe
s:on !	Q^2A]@
s:on #	7PV]OR
s:on .	N;SNPQ
s:on :	63IF;k
s:on ;	b</?TL
s:on about	AYAL<c
s:on account	S8eH=?
s:on after	%RCD9x
s:on and	PQTI.W
s:on at	=FTFLa
s:on back	]C?J>O
s:on before	[;BZEJ
s:on by	XE9ESR
s:on card	-1_^L[
s:on date	dEIOGB
s:on day	cD;H9H
s:on days	7M8MAn
s:on first	k47Ia6
s:on for	[AZ]5B
s:on half	@XcJ@D
s:on if	8LD^;]
s:on is	?[KL>Y
s:on it	9IRKZJ
s:on just	PR<FCR
s:on last	ERSH=T
s:on new	8iKJ<D
s:on of	WTUK@E
s:on or	BKGIKe
s:on register	7M]MWK
s:on roof	BK^M]9
s:on so	dGaH0:
s:on statement	YIEN^:
s:on the	>WMRaN
s:on to	P;cIZ7
s:on two	6IILAg
s:on unles	[LVX;:
s:on until	0E?8.n
s:on van	OL8L[N
s:on way	7ZBK;d
s:on will	RC]M>J
s:on with	3HaL@I
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	Y[aA;9
s:on {x}	:MGJFg
s:on ¤	fXZLG.
s:on ⏎	=^a9LJ
s:one .	4HGI>s
s:one :	_J@G=S
s:one and	C=DMhE
s:one by	rMIKK.
s:one on	A8_ABP
s:one out	8^@MIV
s:one the	A>SH[R
s:one you	WMbJ@5
s:one your	;JaM<T
s:one {x}	T@Q[:S
s:one ⏎	IIKE=^
s:only #	-JME>r
s:only the	]OeJB3
s:only up	=KmNI6
s:only {x}	CM<LCj
s:ons .	GSPJ>Z
s:ons :	p<HNG1
s:ons in	LL@ISZ
s:ons op	HKbU;I
s:ons vóór	CN9XT=
s:ontvangen #	:DEHKg
s:ontvangen graag	NIHIa9
s:ontvangt #	:ILLKf
s:onze op	3ASIBe
s:onze van	FIEMFc
s:op #	==bL:P
s:op .	g0"2WQ
s:op de	XS>L?Q
s:op op	?;VE<^
s:op reken	^)H?TK
s:op salari	HmGF<4
s:op voor	RWaG<@
s:op {x}	J?7_QO
s:op ⏎	[BT-OB
s:open #	PE6CVX
s:open :	8F@I[N
s:open the	=N2MVa
s:open {x}	UJFIi6
s:open ¤	;@>NIl
s:open ⏎	XBN@YC
s:opvang visser	bBHLGA
s:opzeggen tot	GK;g8O
s:opération crédit	EEIKGe
s:or #	@H;GaJ
s:or .	HH?FQe
s:or a	jLIGB:
s:or after	LR<GDU
s:or by	a4]MY'
s:or it	gMIAUA
s:or on	aIGC?V
s:or the	]J@9FT
s:or {x}	KCJ57f
s:or ⏎	[9;FVH
s:order #	^S<M>I
s:order :	3aEM>Q
s:order the	=GGNZa
s:order to	EH=LbG
s:order your	AHaODD
s:order {x}	A=EL9r
s:ordinaria el	aFEJf3
s:ordine spedito	YGAL@K
s:ore :	GJPX:Q
s:ore del	=AgBBF
s:ore ⏎	<FIE1k
s:original date	AKENCd
s:other #	Q:@K?a
s:other due	aKONLB
s:our #	R=?LNW
s:our .	FCaG2U
s:our :	-FEKDv
s:our account	pJNKJ1
s:our at	AM<MEg
s:our by	QG[[L:
s:our for	5K<M[U
s:our from	<JEL>l
s:our no	IN??=b
s:our of	LK;IJf
s:our on	KEKJ9^
s:our to	@LaLDB
s:our will	9HAKAl
s:our ⏎	AK7LaM
s:out #	,8HIiO
s:out .	KZEH:^
s:out balance	CJIMJe
s:out date	>JoMB3
s:out in	?ENOOe
s:out service	MO?OMc
s:out the	AV3?hN
s:out use	<H1IDm
s:out your	Qd,C@P
s:out {x}	]C5BMQ
s:out ⏎	;A2JFw
s:outstand #	iF6I2F
s:over #	1CeJZB
s:over ⏎	0<DK?t
s:overmaken ⏎	h7DLW:
s:overzicht bakker	<LLOMe
s:overzicht uw	W5DLKW
s:owe #	l@AGB=
s:owe service	@MXMFN
s:owe ¤	>BGKCj
s:owing #	a8EDY%
s:p #	RC9J:a
s:p .	?-Y^KK
s:p a	5@hD?C
s:p nandakumar	bCEKHA
s:p ⏎	TFPL:Z
s:paga del	FCLKd<
s:paga el	dIGGD@
s:paga il	eJKMI?
s:pagabile al	kK;C>5
s:pagado #	OCIN=a
s:pagamento #	Q=EKFV
s:pagamento ⏎	aC6I<N
s:pagar #	W[<IC6
s:pagar del	^>AH8R
s:pagar el	Z=8EVK
s:pagar ¤	aX;B=6
s:pagar ⏎	a=MONE
s:pagare #	Ta<6;I
s:pagare il	[ADH:Z
s:pagare ¤	wBCI?+
s:pagare ⏎	O37HB]
s:pagata #	8EDDAn
s:pagata ⏎	ZDBF@V
s:pagato {x}	1L>G@l
s:page of	RB"H>f
s:page ⏎	@I?MZZ
s:pago #	b6IMIH
s:pago ante	jLKMG8
s:pago del	Z9GMKL
s:pago domiciliación	6jDME;
s:pago hasta	rDEIA1
s:pago {x}	C?5DiJ
s:pago ¤	SXJNH?
s:paid #	D5GF4h
s:paid .	T=UC:Q
s:paid :	=HXHIS
s:paid advance	cOAH6P
s:paid balance	hENONA
s:paid by	_J3G9S
s:paid card	99EI@n
s:paid full	AGhJAC
s:paid later	eNHJG>
s:paid on	fM3LNL
s:paid or	fNIIL@
s:paid owe	@NNONa
s:paid paid	BFNOOb
s:paid thank	?NKOLb
s:paid the	YH-FYI
s:paid to	<GlIG;
s:paid you	[F3HQQ
s:paid your	0B=MDu
s:paid {x}	LBVC8X
s:paid ¤	cHJNCD
s:paid ⏎	Q7DHRT
s:paie du	@aLNND
s:paper {x}	<KAL[T
s:papier {x}	>C9MAo
s:par .	LD=]*c
s:par au	2G[Y4c
s:par avant	c=DT>B
s:par du	GILNMb
s:par le	I^S?8P
s:par ou	MG6eU8
s:para .	0XYY>L
s:para :	7MB^cL
s:para ascensor	bIMJJ>
s:para el	YIYY2D
s:para la	ZF.]:M
s:para tejado	bGLLL?
s:para {x}	8@3BRa
s:parent .	aABL[=
s:parent :	>J=J9l
s:park #	E?YG2[
s:park a	JODN>d
s:park ⏎	9JFN;m
s:parqu total	PaJHD=
s:part #	aD>CTA
s:part date	c@MOHA
s:part labour	=LXHDO
s:part the	XE6KaD
s:part {x}	dGaLK6
s:part ¤	g?AKH?
s:part ⏎	]8BE;J
s:partir {x}	<WX;CR
s:parvenir le	ZG<O7V
s:pas .	I@H;2i
s:pas :	YW9LGN
s:pas le	Y?-Y9Z
s:pas ⏎	@EXB;Z
s:pass to	?KXNCa
s:pass ⏎	9JOF;Z
s:passport on	GLKM@[
s:passport ⏎	aK]K=9
s:past .	<JEO=l
s:pat obermoser	DIFMGg
s:path due	7HDKm2
s:patient ⏎	CI?NKd
s:pax ⏎	INLOHa
s:pay #	Z?CH:V
s:pay .	<^aLUL
s:pay :	9A6JZb
s:pay amount	dEBKD@
s:pay before	MNDK?X
s:pay by	bGPHCG
s:pay first	KaKOM=
s:pay follow	rAJNL2
s:pay in	>@ILSb
s:pay later	mLJEI:
s:pay on	=BAJGg
s:pay premium	[MeOJ5
s:pay the	UECH4S
s:pay to	cB@MLD
s:pay until	6MVKKg
s:pay your	6a@I;d
s:pay {x}	8C;Iac
s:pay ¤	YD>GWM
s:pay ⏎	6/UI8l
s:payable #	^7<JUM
s:payable :	CDGIBb
s:payable deux	sOLLL-
s:payable plus	uLHFG.
s:payable troi	|HLNM#
s:payable two	bJLNJ7
s:payable you	[BBK>M
s:payable {x}	:A[MJc
s:payer #	HAEHAb
s:payer eur	k?F??9
s:payer le	X2:@aH
s:payer plus	XGFB9V
s:payer ¤	OK8B:W
s:payer ⏎	O9;KDZ
s:payment #	Vg>F5:
s:payment .	hA<>KF
s:payment :	M&7H9^
s:payment account	p5LME7
s:payment be	>[<C@a
s:payment by	S=?JES
s:payment date	]/DKBK
s:payment due	;aBMC]
s:payment for	Y8?KKS
s:payment on	-d]KJK
s:payment reach	IFE5,b
s:payment to	O@DLAX
s:payment you	E=BI@c
s:payment your	Ci]LI0
s:payment {x}	Q63GM[
s:payment ¤	NO?EUQ
s:payment ⏎	n57E5>
s:payé le	aEF@=T
s:penalty #	cDIKEE
s:penalty notice	GJIKHf
s:penalty ¤	kKGLK8
s:pendiente #	HC>MDa
s:pendiente el	aGGK>Q
s:pendiente ¤	p=DCB7
s:pension #	%8DHK~
s:pension ⏎	DI;KaN
s:per #	=ZVDVD
s:per .	dH^>9?
s:per disdetta	EJ=eJ=
s:per mesi	CCVN?T
s:per {x}	@bFKW;
s:per ¤	h:Sa@2
s:per ⏎	XRKF+P
s:period #	:JaNKX
s:period :	?L7LLl
s:period on	_IF_K5
s:period to	S=a]?B
s:period {x}	IE[E8Q
s:periode t	FN9KKl
s:periode {x}	XJ-KGb
s:periode ⏎	U29HDV
s:periodo #	XZ]KK:
s:periodo al	GLENNa
s:periodo corso	C>UNEQ
s:periodo facturación	EN>NKe
s:periodo {x}	FGFR;a
s:permanencia el	C;[LK[
s:permit the	^MVL?>
s:permit to	NOjOM4
s:personal .	]L8LFY
s:pet ⏎	Y7BF?a
s:piano en	fMOOO:
s:piano séanc	EHIMKa
s:pièc main	ADnD83
s:più il	OC>Oe<
s:place the	VLbLY9
s:place to	QKDBc>
s:plan #	WMVQ-H
s:plan .	DHk>@>
s:plan :	i/AESG
s:plan by	@@4@[c
s:plan on	Y0I;>Y
s:plan to	R?>[?c
s:plan your	JLbJM?
s:plazo :	4Ci>4H
s:plazo el	mKAG?3
s:plazo ingreso	lIHKI7
s:plazo pago	YIDL^@
s:please :	eIONO@
s:please and	?M[HA]
s:please as	rAJNL2
s:please before	IL[XP3
s:please by	fDAL;W
s:please in	NN@Lh1
s:please it	PDC=b.
s:please or	aJHF9W
s:please that	ZJ:GJQ
s:please the	.ZHAzJ
s:please this	[EMa1S
s:please us	zG4D?A
s:please within	6JgOL_
s:please your	JDaAg2
s:please ¤	gCHJ;D
s:plot b	?K6LHp
s:plus #	ZU6IGS
s:plus .	;QFD;g
s:plus le	P?HTMO
s:plus ⏎	HH8WBe
s:pm {x}	4I8ZaJ
s:pm ⏎	9D9KTa
s:point #	?H:A=n
s:poli #	>;MFH_
s:police #	@CLJL[
s:policy #	:@GHHc
s:policy .	6H[GJT
s:policy :	CHfR@>
s:policy date	@KaICN
s:policy renew	KGAQDd
s:policy {x}	_IsKK(
s:policy ⏎	BG6IIp
s:polizza #	aH4ZEN
s:polizza il	?GRK?Y
s:ponerse día	kE=C:>
s:por #	MQA@e9
s:por .	X^O?GA
s:por a	bKCRCC
s:por ante	J<3Wg;
s:por año	BLPaR>
s:por años	JDbJEC
s:por banco	]a9@:<
s:por con	AX5a<T
s:por de	V8J</k
s:por del	?J6J?s
s:por el	JXP;3U
s:por en	QI@L@a
s:por mese	GDaFCF
s:por ¤	8D:j@J
s:por ⏎	KD[Y>J
s:portal we	cAKMKC
s:pos zeitraum	CJcFCB
s:post amount	JMKOIa
s:post you	>LZJ7W
s:posto #	_@fK?:
s:pour #	EaJD3P
s:pour :	UDQT@K
s:pour an	8WOQ<W
s:pour ans	?JjAV0
s:pour le	KGaRE=
s:pour mois	=QO[=P
s:pour période	FMLONa
s:pour votre	??PURR
s:pour {x}	IW<BYL
s:pouvez jusqu'au	ZKZFR3
s:precio hasta	;CC<1j
s:precio ¤	8:BBDp
s:premie #	9EY_EM
s:premie ¤	;[FNIV
s:premio #	V>@BEZ
s:premium #	SXZD?>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	VZEKK@
s:premium ⏎	[<>IBQ
s:première :	>aUJB>
s:prend le	=EgGB@
s:present ends	LLkLL2
s:president title	DMFNHb
s:prestation montant	BGKONb
s:presupuesto #	5F;JCo
s:preventivo approvato	hBJNE:
s:previou #	@LOONa
s:previou ¤	6CMMKl
s:price #	aPOS>B
s:price one	EM?MAe
s:price to	OG7G>a
s:price until	?IbLAD
s:prima #	C8CLKa
s:prima il	LLOM4i
s:prima ¤	N?=bBC
s:prima ⏎	KK=JBg
s:prime #	ZY]SH/
s:primer #	jLKMG8
s:primer de	?E;J<m
s:primo del	GLCNIe
s:print :	<LHM8p
s:prise :	AHcMDC
s:prochain :	TB.QbL
s:prochain de	AaBK7U
s:prochaine :	a7?T>U
s:prochaine vers	IGLMIc
s:promoción del	KN@NMb
s:property #	9LCMMl
s:property ⏎	nLIM?7
s:prossima :	d9@LRM
s:prossima cialde	KKFMBd
s:prossimo :	:>GKCi
s:prossimo {x}	@WPP@O
s:prot #	HJGOKb
s:prämie #	B<FMCe
s:prélevé votre	JcOOO?
s:prélèvement #	LjBJJ"
s:prélèvement {x}	[8:^R?
s:próximo :	FLB7/g
s:puede en	^>EAKO
s:puede hasta	9I6l>L
s:pump ⏎	DG6M[]
s:put on	gB5EP>
s:put right	X[>F6P
s:période cour	IJaFHF
s:période du	GU0MKl
s:période {x}	_H0IH_
s:période ⏎	BGKNKd
s:póliza #	B;GJIe
s:quarterly ⏎	bGALGH
s:que a	PR5P4^
s:que ante	7KAY^F
s:que avez	AF@J=h
s:que contrato	CL_Z>A
s:que en	LS6V_H
s:que la	OC;]AP
s:que nada	:h<FW?
s:quota #	K>[A<_
s:quota ¤	K9@GDa
s:quotation #	=GFNKi
s:quote ⏎	hCGB=L
s:r #	lB>D/D
s:r .	bI>KBF
s:r adeyemi	4lHID6
s:r ⏎	TH6EIa
s:ra ⏎	BFAMFg
s:rabi :	;?-FgC
s:ran on	DM;NKg
s:rata #	l;AIC=
s:rata .	FjCMK7
s:rata euro	F=KMK_
s:rata il	UEGK@W
s:rata importo	c/CF8C
s:rata scadenza	e>IMN@
s:rata ¤	V>MOOM
s:rate %	S>SIEN
s:rate .	Z>AKGN
s:rate from	9E@NMm
s:rate the	^I[NM;
s:rate your	1WhLG<
s:rate {x}	g>@ON?
s:rate ¤	oEAMJ4
s:rate ⏎	>AFJ?h
s:raten je	gGKNJ<
s:ratenplan #	~5CIE"
s:ratenplan ⏎	+;LMNv
s:re #	/LBMHu
s:re :	hNGJ;<
s:reach .	iE9G@A
s:reach by	PB@DQX
s:reach end	ENaMND
s:reach no	SMA;TS
s:reach on	0HSGBi
s:reach secretary	=G?UbB
s:read #	a^HMG<
s:read :	AK>NaQ
s:read {x}	PH8KeB
s:read ⏎	AD<G>j
s:receipt #	CLCNBm
s:receipt .	EMDNKc
s:receipt :	EKGN@k
s:receiv by	CNMLIa
s:receiv thank	aJRH@E
s:receiv you	bLLMNA
s:recepción por	PHBZ;V
s:recevrez ¤	;CIHGh
s:rechnung #	;=<GFr
s:rechnung .	TE1]BO
s:rechnung fällig	t48LF0
s:rechnung vom	;FINKh
s:rechnung {x}	Q:<I@_
s:rechnungsbetrag #	dBJNMA
s:rechnungsdatum ⏎	Ra;E<I
s:rechnungszeitraum {x}	R>=G?Y
s:recibo #	S5IJJb
s:recibo enero	W^MNI>
s:recibo salario	IMGOMa
s:reducción #	hJDHH>
s:ref #	MF>H7j
s:ref debit	DIJOKd
s:reference #	jG9J@<
s:refund #	F@BG<d
s:refund ¤	;IJMHf
s:reg #	@L^MFH
s:register :	AKcL7H
s:register ⏎	MN:NKi
s:registration on	aM]KJ7
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB>
s:reiseversicherung am	EEV?RP
s:reitverein #	[a?>;/
s:reken :	AEKNKd
s:reken {x}	VL<Nf<
s:reken ⏎	IMdNK;
s:relevé compte	EEFLCe
s:relevé compteur	EE=A^Q
s:relevé zélie	GMFNLa
s:remain #	UGaL>0
s:remain .	^J=EX@
s:remain until	;NTLCW
s:remain ¤	NaBNL5
s:remedio ⏎	GD?J:l
s:remind that	WLdJD7
s:reminder {x}	6KJNJk
s:rendez :	BBGLaJ
s:rendre le	ALGGg<
s:rendu le	<IFLJh
s:renew a	EODaDH
s:renew it	;IZDJO
s:renew on	E<QXIP
s:renew your	B?]?IH
s:renew {x}	JF>fS7
s:renew ⏎	aQIOF<
s:renewal :	:[ZTB>
s:renewal on	Eb:CKR
s:renewal policy	MN>KOd
s:renewal ¤	eEH[A2
s:renewal ⏎	j7^?D6
s:rent #	k00F9F
s:rent due	dJKOD=
s:rent for	fL>M>C
s:rent plot	FNCNLc
s:rent the	aE:I9M
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^WMKF
s:rente #	79?LGn
s:renueva el	J97FLk
s:replacement ¤	aNKNJB
s:report :	DK@M]G
s:requir pay	aLKPOC
s:resident #	EIdNB@
s:resident the	DK<LIi
s:rest #	Z>LFBL
s:rest {x}	.I4I2}
s:resta fino	:H5]8a
s:reste jusqu'au	7GA[VQ
s:reste payer	JF>GJ]
s:reste ¤	_GFa=8
s:restmüll {x}	;9<MAr
s:result be	AIBNBk
s:return #	dGIM>A
s:return :	K<BLAa
s:return by	;IHM^M
s:return slip	TJWXL.
s:return the	ZK8HNO
s:return to	BI@M>h
s:return you	9HCM9k
s:return ⏎	FM_L?C
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJbJBB
s:rinnovo :	D@[TCP
s:risulta .	cF9I@L
s:rm ⏎	a?2J=N
s:road ⏎	6]JHaD
s:rogamo abone	jJMLF8
s:roll .	<GNAH^
s:roll for	?JAJMe
s:room ⏎	HD8LdC
s:rosa ⏎	J=?MGh
s:rs #	fH%DU?
s:rs .	_GDL?F
s:rs is	eMIMI:
s:rs ⏎	a>/].L
s:rue tanneur	BKXL@[
s:rufen uns	@M?Df<
s:runs on	aBmAJ1
s:runs to	TG;KIc
s:runs {x}	e?*QKa
s:règlement le	eIGG]5
s:règlement plus	pMGEF/
s:régler le	ZB;CJP
s:régler troi	bFFNEB
s:résiliation le	?L?eH>
s:rôle exécutoire	HKGMBd
s:röteln :	EKAMEh
s:s #	fP@@[6
s:s .	M<DF4k
s:s date	BLCH>m
s:s {x}	AKnMG1
s:s ⏎	bQ-6CN
s:sa #	<KDJCe
s:sa ⏎	KJ;MHf
s:safety ⏎	HKWL=a
s:said .	eFPLE:
s:saison ⏎	DI;K7n
s:saldo #	O*G@=[
s:saldo .	@FKNJd
s:saldo il	bDHJX:
s:saldo {x}	4>qHF4
s:saldo ¤	F5ZEFV
s:saldo ⏎	WH[JG?
s:sale :	AK>MCi
s:sale the	DLANGc
s:sale {x}	;C3L=t
s:salt ⏎	>KBLc>
s:samen #	i9<DAC
s:sans de	YHO[[.
s:sapere il	?MAHcB
s:sarà il	S;7C=a
s:sarà in	0]KNJY
s:sat #	>JFK7p
s:saturday #	dBAK;S
s:sauf vous	HL>aHG
s:saving ⏎	?L:JDk
s:say by	0D24lR
s:sc ⏎	<JQMGX
s:scade {x}	4T9GeL
s:scadenza #	eCaNN7
s:scadenza :	=SZX?J
s:scadenza ⏎	O",>Sa
s:scaduta importo	5EJOLo
s:scala ⏎	KL=J<j
s:scan on	3FFLQ]
s:schedul date	L<@FYW
s:schedule payment	eBMMJ=
s:schedule period	KM5ONn
s:school by	aNJI:Z
s:school ⏎	Z>KIMP
s:schrijven af	DcKNK<
s:schrijven bedrag	^MMNM7
s:schuldenaar kristof	FLJMKa
s:scolarité lucie	aMLNJ@
s:se .	XDA>MT
s:se a	?i?DZ5
s:se ante	E8;@:h
s:se cada	?;TQ>]
s:se de	7kPa>6
s:se el	QMM47W
s:se en	QF1NWW
s:se hasta	.FQ7eO
s:se la	5aQ_99
s:se le	-Lc87S
s:se par	@a=?BI
s:se por	T7GYLL
s:se renovado	bJB9a8
s:se sola	=[6CGX
s:season #	AZc_>5
s:season on	6NBNBo
s:second #	oGGLE2
s:second due	GIJK=_
s:second on	fCDIA?
s:second ¤	P?GM]I
s:second ⏎	bGWJ:?
s:seconda #	F@JMM^
s:seconda ¤	eBKIDB
s:see by	_I@I8M
s:see in	_NBL<M
s:see on	XH8L3V
s:see one	JMGNMb
s:sehr frau	<YRCMN
s:sehr herr	9GQAQX
s:sein ⏎	AHTAAc
s:seit .	RKMB6a
s:seit ⏎	;E]A=O
s:semestral #	aETKKE
s:send #	mFII0N
s:send a	8L<Zj3
s:send back	EIaCAP
s:send by	]F8GJH
s:send the	MK;Em7
s:send to	[B=I6_
s:send ¤	REHL@U
s:sent your	=HCM=k
s:senza .	HMIL@b
s:sepa erteilen	DGLKKa
s:sera .	a<OCIK
s:sera au	;VCF?c
s:sera de	>XeFG;
s:sera le	<hJF1L
s:sera pour	<N:B=n
s:sera sur	4d:?PH
s:sera à	=AAKBk
s:serenazgo s	PaJHD=
s:serial #	<ASJBY
s:seront le	2;XE>a
s:server #	BGHNNc
s:service #	[EMK@N
s:service .	>K>LbL
s:service :	.=U?-f
s:service for	gHBMI=
s:service on	7IqL;2
s:service s	7H^JBK
s:service {x}	8F^L7T
s:service ⏎	+?bE+S
s:session #	KHfD<G
s:session {x}	@KBM@k
s:set on	M;DJ>c
s:settle #	eIHMM<
s:settle before	MNCK@[
s:settle by	aJ=CRE
s:sex ⏎	LNAOJa
s:shall credit	<FFMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	cJHNH?
s:share the	O[@K@S
s:share ¤	M@HL;a
s:should by	QF8H3^
s:should here	WL@AHX
s:should in	XHGH+X
s:should it	1LELCn
s:should to	NM=?aW
s:should with	QK<HNV
s:show #	>K<L_N
s:show the	aZKJ:H
s:show your	3D[L>Z
s:shut #	aLFLAE
s:shut the	GM?N>e
s:shut {x}	HO@OEg
s:si abona	eMLCI>
s:si che	HJSD;a
s:si da	HHSO8Y
s:si desea	FN?W?U
s:si di	SHGQ:Z
s:si el	.G>A5r
s:si entro	2F35Ek
s:si está	XL@;c7
s:si il	(N^)=Z
s:si le	=K:IYW
s:si lo	RMaQ?=
s:si ne	aK<QS5
s:si paga	lLH@H7
s:si réglez	kKJJK8
s:si {x}	]KCIe5
s:sich .	DK:ULY
s:sich bis	:M==jH
s:sich ein	JNEaMI
s:sie #	<E9@0q
s:sie .	<E6F8q
s:sie am	:[V;KR
s:sie aus	AFLMNb
s:sie betrag	gHHE>N
s:sie bis	H@-TaU
s:sie bitte	OI9Hd6
s:sie das	MGLN?a
s:sie den	]8?]_0
s:sie die	VT=[T>
s:sie drei	UE_@FI
s:sie ihn	b@VFJ@
s:sie im	BHdO2>
s:sie kündigen	LNe>KC
s:sie nicht	4^.iER
s:sie teilen	?LJLJb
s:sie uns	OJ?h1R
s:sie zu	i5IMH=
s:sie {x}	XJZK>F
s:sie ¤	oT@AF4
s:sie ⏎	jB?MJ?
s:sign before	AN>JRZ
s:sign by	6G3TMf
s:sign return	EN^@BY
s:sign the	8a?J6g
s:sign {x}	UI=H?]
s:sign ⏎	aG7LaA
s:signor ⏎	.HBFQs
s:signora ⏎	ZG?IAU
s:sin #	=KAJGh
s:sin .	R9NX4V
s:since .	VEcGV4
s:since ⏎	>JPIB[
s:sind zahlen	aNOPP@
s:sind ⏎	VXLB;Q
s:sint ⏎	:>9G<r
s:skikur brandstetter	kJ@D:6
s:slip ¤	kMHM;B
s:so #	c>;G3U
s:so :	DEEJ:l
s:so have	^NW?IB
s:so is	RL?L<_
s:so it	aJZFM3
s:so sie	PKQX8R
s:so the	?W_Z8I
s:so will	4acMC@
s:so you	UIQEY@
s:socio ⏎	J>9?Dg
s:soit ¤	c_@E@9
s:solde #	ADgKKF
s:solde le	p>IKH0
s:solde ¤	X0FDCT
s:solo {x}	?L4J?p
s:somme .	[8>K>K
s:somme le	_B=B8V
s:son le	2BUA/f
s:son ¤	fGDJI<
s:sono dal	LMBNGd
s:sono euro	jJ@E9;
s:sort by	fNJKD;
s:sous jour	LLDLDc
s:spend #	7H;K_U
s:spring :	eMOOM=
s:spring {x}	jLBMM=
s:spring ¤	k>BL<;
s:spätesten {x}	?H@LTZ
s:sr almansa	bGLLL?
s:st #	fXEKH8
s:st due	pJOON0
s:st hospital	?ECMf@
s:st notic	DJFK?e
s:st on	^?ONDP
s:st paid	>DHMFh
s:st scout	LNFMBf
s:st ¤	TkFKJ%
s:staat .	e;7?2S
s:staat op	@[^GQ@
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	9L7GSo
s:start #	HMKL=[
s:start and	BNhMF=
s:start on	V;;HaE
s:start the	UBaNT?
s:start {x}	+[K=7a
s:start ⏎	;AVBAX
s:stata .	_BYE;C
s:stata il	CMDMDa
s:statement .	JMFMLa
s:statement :	FD7LEq
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement date	GOKOMa
s:statement due	ZF@K;K
s:statement for	=LBMHe
s:statement the	>O>N_Q
s:statement this	GM?NL^
s:statement to	LM@MFf
s:statement {x}	>E2IDr
s:stato il	DJIODe
s:statu #	f85GFE
s:statu ⏎	GN?NCe
s:stay until	8K9E<o
s:stellplatz geschlossen	JNgJF:
s:steuernummer #	CLGNKd
s:still .	aNBJFJ
s:still after	aK8LFG
s:still on	dJDMI@
s:still the	La?]V3
s:stop midnight	=MSJMR
s:stop tell	BNCg1a
s:stop the	8W[GDM
s:str #	BK@JZ^
s:street #	DJ>KHf
s:street {x}	IOAN>g
s:street ⏎	eI?J2E
s:student is	GMOG9Y
s:studio ⏎	aKEHEL
s:su #	4WOKFY
s:su .	4N=]UO
s:su :	EK=F>f
s:su ante	:54HeR
s:su con	BK<BLb
s:su de	9WbA1X
s:su del	=^FGBS
s:su el	dH@9JO
s:su en	5gBIN>
s:su es	NYiDC7
s:su está	EN[H8_
s:su se	?<WIDT
s:su vence	CJaNMF
s:su ⏎	Z^=P3>
s:sua è	:EJC7e
s:subscription on	5dXaF3
s:such .	:H8JAm
s:suffit nous	GK<aS@
s:suit ⏎	CBHNIc
s:suite notre	JLHNIa
s:suite votre	IJILFc
s:sul conto	6XCH@]
s:sum #	S=>IDX
s:summe ¤	mIGJH=
s:summer {x}	mLKOK5
s:summer ⏎	jNKMB;
s:summon appear	COCN>i
s:suo :	69CMEm
s:suo di	=DWMEb
s:suo il	DdSMC<
s:suo ¤	8<XFAa
s:supply fit	gKOON:
s:sur #	_7@KDV
s:sur carte	3TSB9]
s:sur compte	eJ20EN
s:sur ⏎	EL@DIe
s:swept ⏎	@H_MDD
s:számla :	o9-A-6
s:séanc #	cHBOLA
s:séjour le	EGVBa@
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERL8X
s:t {x}	;<KX3a
s:t ⏎	:5UG^L
s:take #	Ek9CG<
s:take from	]*HLKa
s:take on	U:;H:d
s:take to	dIL@N<
s:taken of	a^@LC?
s:taken the	VA:LAU
s:taken your	Tf<ER=
s:tard {x}	QI>><m
s:tard ⏎	GFDL@i
s:tardar {x}	QE:S-d
s:targa #	:@^F9U
s:tarif #	7OZ8<O
s:tasso %	BLfLK9
s:taux #	9FkMK7
s:taux %	?KgKL7
s:tax #	O??I@^
s:tax ended	>NELIe
s:tax first	gMPPO9
s:tax for	>K2L@q
s:tax if	lNJMI3
s:tax payment	lEOOM7
s:tax the	SKWL@H
s:tax to	6IYLFM
s:tax ¤	NC?MLV
s:tax ⏎	]CLI;O
s:taxe #	qAGMF2
s:tb #	@^VGJF
s:te #	H1:H2e
s:te .	A]<EWL
s:te :	PI,aJN
s:te betaald	5JJKGk
s:te door	]>ELBI
s:te el	NPa;2P
s:te la	AF:@Fc
s:te op	sY==H.
s:te que	gFXF><
s:te tegen	Z?BJ9Q
s:te ten	[H@>;T
s:te voor	K=8ET^
s:te vóór	FE^G@V
s:te ¤	gA98<F
s:te ⏎	a?TE7D
s:teilen uns	>NVFY@
s:teilen ⏎	?LJLJb
s:tejado .	bGLLL?
s:tel #	GJAMBk
s:tell before	JNEDdB
s:tell by	3G3b]*
s:tell office	9KFT=e
s:tempo a	ZI7E=Z
s:tempo al	U@8?TR
s:ten days	3M6CGp
s:ten op	C9OaZD
s:tenancy on	JM9NKi
s:tenancy the	6K]MIH
s:tenancy {x}	KNBMJc
s:term #	y5OCG/
s:term :	0FOD9_
s:term due	vD<L75
s:term fees	GA?ID^
s:term for	VK_J@?
s:term from	>M^LLG
s:term month	>HSEIS
s:term on	7JmK<A
s:term rs	aODNKD
s:term the	FIHDAb
s:term this	FLANOb
s:term to	EKRI=V
s:term {x}	2ELE9o
s:term ¤	rINOM-
s:term ⏎	aFYH8C
s:termijn :	bAQLG?
s:termijn betalen	iAMNM9
s:termijnen ¤	;iFLG<
s:termina {x}	C^4;=Z
s:terminant #	A_?ABJ
s:termine elterncafé	DLHLbB
s:termine pagamento	bD;H@L
s:terminplan #	:HIKHh
s:terug het	TEGH@V
s:terug ⏎	:GAEVf
s:teruggaaf m	1GMNNo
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
s:that #	kAHG<A
s:that by	aI0>^=
s:that can	:NLC.h
s:that due	JL<LBa
s:that have	XK5Y[A
s:that hold	QJWH7R
s:that is	UGea=0
s:that passport	LOrMC-
s:that the	<FYH_?
s:that to	@HLX0b
s:that were	KOHOIa
s:that will	BKLNMb
s:that {x}	cH9I:S
s:the !	CI7EYT
s:the #	[3X>CN
s:the .	a0FOBU
s:the :	X6M@GQ
s:the ;	ULO^5B
s:the ?	[K?G?Y
s:the about	4K7J_V
s:the above	YJTQ4O
s:the account	kE6CR8
s:the after	cZ[>O.
s:the amount	ZE;C?Y
s:the and	G;W7aG
s:the are	GCC9>h
s:the arriv	5GYFE_
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nF??%I
s:the back	GBl>7D
s:the balance	ON>JHT
s:the before	fO3GPA
s:the begin	[L^MA?
s:the being	P>aH<N
s:the below	RE6[?[
s:the book	hJ7L>@
s:the branch	DNCN=j
s:the by	P=IJf=
s:the call	aKDB]=
s:the came	@LHNKf
s:the card	-VnC5A
s:the centre	7IKB4j
s:the certificate	HMcNG@
s:the clos	nGNHW1
s:the club	PL^M<M
s:the come	aD^J<@
s:the company	]L9MER
s:the contract	UIP:7W
s:the copi	=OKN_S
s:the cost	uMDMB+
s:the course	>K:L^S
s:the date	IE9>Lh
s:the dated	MJ:IF^
s:the days	gK3I>F
s:the debit	8WDGGV
s:the deposit	IHGNAa
s:the desk	SK4SaC
s:the due	?B7J4p
s:the ended	BL=MKc
s:the ending	TfXB=;
s:the family	JLbNKC
s:the fee	^V7A:H
s:the finish	2JmNI<
s:the flat	9L8NAl
s:the for	N@:JZX
s:the form	EG<Y_D
s:the fund	aLAJ9N
s:the gate	<LFMEd
s:the gets	aH=H[;
s:the give	aI8I;L
s:the go	CFXJ4c
s:the goes	V@JI:T
s:the half	lKJM>7
s:the has	TB</"o
s:the have	7J=GRj
s:the held	COMODc
s:the holiday	JG=LEa
s:the home	IM=X:g
s:the house	UJ@KKW
s:the if	@I?PRa
s:the in	G;PVOS
s:the insurance	JJnNK3
s:the isn't	pMDG?4
s:the itself	YCMI>Q
s:the know	?M?:eU
s:the last	=KDK@e
s:the latest	TK7JRT
s:the lease	;aPL@I
s:the leav	X:=JDa
s:the lesson	RIaH5L
s:the letter	gHLMJ<
s:the licence	BMTM?T
s:the line	DKILAc
s:the list	0HEAbR
s:the man	aJDL5S
s:the meet	^HDK1M
s:the money	bHBL?F
s:the month	;IZJDS
s:the must	CD;P'q
s:the no	=JFH]Z
s:the not	YL<G1T
s:the number	9I_GRG
s:the of	]JQM<K
s:the off	ILGLEa
s:the office	aEJRb+
s:the officer	ANRGj3
s:the op	VKBM>S
s:the open	;KAI:o
s:the or	jKLb..
s:the orchard	:KGK@k
s:the out	WJ8JSQ
s:the park	GNAG@c
s:the part	=G4B;l
s:the payment	GYaK6H
s:the period	VD@CC^
s:the plan	<HfF<@
s:the please	WJJM9^
s:the pool	CMSK@X
s:the portal	SEUUU>
s:the premium	FcHNNA
s:the price	ZYaF67
s:the questionnaire	FOHMe<
s:the r	^JAM;P
s:the rate	?d^MGB
s:the rent	XG5LFP
s:the report	3KaJaF
s:the road	I>>J]H
s:the runs	.FGG@d
s:the service	ZKSKX?
s:the shall	AEHICd
s:the should	/KGFVb
s:the shown	BDNOMb
s:the shut	ZEVI=F
s:the side	8OBMCj
s:the so	MCN>TS
s:the st	mC?MJ7
s:the stand	hDAKB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	;EaACP
s:the sum	YB<C?W
s:the tax	fH6MI?
s:the term	ECNQ6X
s:the th	V[3H7O
s:the that	IB->Pi
s:the the	b:8G6L
s:the three	[L;L;[
s:the time	WaPH@@
s:the to	W9UK@M
s:the two	cJaLG5
s:the under	NIYa?;
s:the until	9>Q;VU
s:the was	'IVHM_
s:the we	b[<Z9<
s:the which	_KBL=J
s:the will	<B1@:}
s:the with	T?Q9a>
s:the year	S;YUT?
s:the you	O?ND2]
s:the {x}	OJCI=a
s:the ¤	bh6F86
s:the ⏎	Z3E7YM
s:their to	GJ<JRc
s:then #	[:HMJU
s:then on	c;EOJH
s:then until	bJKNLO
s:then ⏎	CHHG@h
s:there be	>JBM=m
s:there no	MIHI;a
s:there noth	>H>OEk
s:therefore on	aNWJL=
s:these :	r=?NK3
s:this .	hL'6TK
s:this :	QAK>6^
s:this agreement	LN?NKd
s:this be	UTWJ>F
s:this by	I>M]RG
s:this cover	VE:AFg
s:this direct	AiNMH:
s:this ends	LLaIMA
s:this expir	@HTLJS
s:this from	]]HOE@
s:this is	:?YDHY
s:this on	K@CGM_
s:this shall	:HYG>S
s:this since	EN@MKg
s:this the	^AWH6D
s:this to	DIFEHd
s:this until	PFO@UJ
s:this what	0iGNLE
s:this will	;[YNJN
s:this with	PJWI<T
s:this you	ZKBDa@
s:this your	@^>LCP
s:this ¤	S;=KDc
s:this ⏎	VK:LEe
s:three .	Z>N?0T
s:three :	J0=IFb
s:three and	MH[F>N
s:three ⏎	jCKN@?
s:through .	YKUJ>H
s:through door	a<;D:Z
s:through {x}	fW9MC8
s:ticket #	;ING7g
s:ticket :	aD8L4Q
s:ticket to	?LHCb=
s:tien el	=K]^?.
s:tiene el	aG8Z7Z
s:till .	aMENBL
s:time #	BJ6IRg
s:time to	aMATT>
s:time ⏎	RCRE1c
s:tip de	JJBLGb
s:tipo %	:KkJI3
s:tn valido	LMaMKC
s:to #	YYB=LN
s:to %	AH4NCp
s:to .	LaGHMN
s:to a	G>9,nH
s:to about	KNGMHb
s:to account	.M;KAs
s:to again	7I9GcW
s:to am	@L?NDm
s:to are	aN=b6>
s:to as	@LGKdF
s:to back	]K<K[?
s:to bank	E6KGQ^
s:to before	NG0NI]
s:to by	JT'MVT
s:to card	CS=]4_
s:to check	9<TOMg
s:to clear	jMJME7
s:to clos	;MFM_O
s:to close	=IQGBV
s:to court	>L?Lk=
s:to effect	EMcLD?
s:to end	0F^F?O
s:to for	6[RAeA
s:to form	WLCJ8Q
s:to from	]F<GHW
s:to given	aJ=G]0
s:to hand	LHBGaF
s:to here	dOFND=
s:to in	aL>^CI
s:to it	e2"_3Z
s:to lodg	WH?JWE
s:to no	HcD];@
s:to not	BD1E>q
s:to of	@M[L_>
s:to office	RNFHa8
s:to on	JFHDBa
s:to our	4J]ATK
s:to out	3B^a5H
s:to paid	e@<D9H
s:to please	<M>Zc<
s:to pm	>N]IXD
s:to public	BN>NDg
s:to r	6JWNE^
s:to return	:IIL_W
s:to saving	6fBNJC
s:to settl	zJ9I7'
s:to so	8LbMVB
s:to tell	@OMb;_
s:to that	LH@a2[
s:to the	A;M[J[
s:to this	hC;I5J
s:to to	]^TK_3
s:to until	%B]:k>
s:to up	.=aD]G
s:to us	bCBNIG
s:to visa	SY6JDO
s:to we	8K6Nba
s:to with	eGLRD7
s:to without	[MDKY?
s:to you	"E8?N~
s:to your	d-YB7M
s:to {x}	.ER?:j
s:to ¤	^O=B0N
s:to ⏎	5U,adL
s:today #	FHLMLa
s:toll :	Fa6H[@
s:toll ⏎	SA?NJ]
s:too ⏎	=]AEGR
s:took on	IK=NDh
s:top up	gBANG>
s:tot .	7RY_BC
s:tot met	P9]WED
s:tot ⏎	[=7I;[
s:totaal #	XP3DBO
s:total #	Rd0AWD
s:total .	XZAK>H
s:total :	D:BM=j
s:total monday	d7JNIB
s:total pagar	aO=LG.
s:total pay	|>OON(
s:total ¤	XR">IR
s:total ⏎	VY?F??
s:totale #	HZ0?7Z
s:totale ¤	TY'D[G
s:totale ⏎	Od<G?D
s:tour #	QKCL:e
s:tout ⏎	HLDN:k
s:tran post	JMKOIa
s:transferencia del	BIKFEc
s:transferencia el	^JBJa@
s:tratta lugo	LLcMK>
s:travel ⏎	4GMCaP
s:tre .	SB<I9^
s:tre prima	HGj==9
s:tres :	MI@E^K
s:tres de	^R?IS;
s:tres igual	ZZANK6
s:tres ⏎	CL_F9N
s:trial on	]@LEDO
s:tried collect	DCOOOd
s:trim #	CKJNLa
s:trimestre ⏎	e>MML>
s:trip #	H@=B_W
s:trip :	AKdMF?
s:trip the	]EAI9]
s:troi .	Q7@IYU
s:troi :	T:8KFX
s:troi d'essai	EHIMKa
s:troi ⏎	?WXK<X
s:ttc #	CGJGeF
s:ttc ¤	VN0D[G
s:ttc ⏎	LS=KBU
s:tu .	:I2[VZ
s:tu de	h@a<;'
s:tu el	;g:J^:
s:tu grati	CAK_?P
s:tu termina	ZIVNL4
s:tuition amount	aKONLB
s:turn on	=K7MIo
s:tussen en	:?6CdN
s:twee :	v5FI?0
s:twee aan	A=MNNc
s:twee termijnen	GcGJ@G
s:twelve month	?JZLML
s:two #	LE6NFd
s:two .	Q7pH=7
s:two :	m<?KA:
s:two and	:GKHV[
s:two before	La[<?8
s:two for	4KBI_N
s:two from	EJ?Md@
s:two of	Qa<LGI
s:two swept	DLGOJd
s:two ¤	W?^HLD
s:two ⏎	P?]KBI
s:type .	7J?L<q
s:u #	q5UGZ2
s:u .	WE;B6a
s:u :	1;9J5|
s:u ?	@K=0Wn
s:u bedrag	_HLKX:
s:u dan	VT<GEQ
s:u de	QUWX/H
s:u een	;[5aZ=
s:u het	NW;FA[
s:u in	jCHJ?;
s:u niet	6XHOVO
s:u nog	VC-U0g
s:u ons	_CV=7O
s:u op	[24T@U
s:u tot	[[:HPF
s:u van	?F=HVa
s:u vóór	CD5cE[
s:u ¤	<FJGFg
s:u ⏎	U>RJa>
s:uhr ⏎	;DMEUa
s:uitbetaald ⏎	34JLMp
s:uiterlijk bedrag	e?INL@
s:uiterste :	VB;Wb2
s:uitje ¤	_I_MF5
s:um bis	jEFCI=
s:um jahr	DK:fI?
s:um monate	CZ4iA:
s:um uhr	<D8L:m
s:umlage ⏎	pHINL/
s:un .	'8UL^J
s:un a	[LIZ^3
s:un ante	aJdL3:
s:un de	1@,b[Q
s:una .	SHXZ1D
s:una de	>HQ@ZK
s:und #	[aRGF?
s:und .	=I;H6q
s:und am	;aWLMJ
s:und bis	_<RS.O
s:und sie	>Gf?H<
s:und ⏎	M<+9Hk
s:under plan	IB@d>P
s:under s	YF>I@W
s:une de	IJcKG@
s:unit #	T19IEZ
s:unit on	=J<N?n
s:unit ⏎	DYWK>N
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@7
s:unles receive	MH?PaL
s:unles tell	BLCh7G
s:uns .	OL4IBn
s:uns bis	8KQaQQ
s:uns bitte	ENZZ5K
s:uns zum	?H9ZE^
s:unsere vom	HK;JKi
s:until .	6XGAIb
s:until :	=McLFA
s:until and	GN=^ZF
s:up #	FWQ=,X
s:up .	I[>I9X
s:up date	_MUJB?
s:up due	7C9Ko3
s:up the	cD[E*G
s:up {x}	;=3E-{
s:up ¤	41?L]h
s:up ⏎	a8dH2;
s:ursina geb	LMCMMa
s:us #	c4FC[D
s:us by	QHVYK6
s:us close	AJUe9D
s:us later	YM:VR>
s:us look	=NGKdC
s:us or	IM^[:6
s:us that	CG:KDk
s:us the	cUVX7:
s:us this	gLZI8<
s:us you	IM:CeG
s:us your	_H=AKa
s:us {x}	0F[;'q
s:us ¤	gBKLL:
s:us ⏎	XE=G?X
s:usd #	DIKMNa
s:use by	4GkE6C
s:use {x}	=I6JFm
s:used to	@OJJ@b
s:utiliser le	:M[?RC
s:uur het	HFWK>V
s:uw #	TAK;3^
s:uw .	-6U?Wa
s:uw :	9e_JTE
s:uw is	F2Y?L^
s:uw loopt	EEg@>A
s:uw moet	HA@Tf.
s:uw op	GR5JXR
s:uw te	:HaA]B
s:uw uiterlijk	PHYK+Z
s:uw van	/YACaR
s:uw verloopt	MKaDW=
s:uw verzeker	==S:BY
s:uw voor	7IKaVT
s:uw vóór	1G1>Y[
s:uw wordt	Q;8R<g
s:uw ⏎	eC8H3I
s:v #	=K8J<n
s:v ⏎	CH;L=n
s:va entro	RDLJi3
s:va in	aMG@]7
s:va {x}	<d:KCJ
s:vak nr	LOCOKa
s:valable {x}	VH^G_8
s:vale al	@Gf;3G
s:valeur débit	EEIKGe
s:valid :	?H]F?H
s:valid {x}	HHcI;D
s:valida al	WHeG=9
s:validity {x}	LNlNJ3
s:valido al	:G_C;J
s:valido {x}	LNkMI7
s:value #	3BeJaD
s:valuta dare	FEHKHd
s:van .	UBKDaB
s:van en	HK>KGh
s:van euro	ZAAD<b
s:van jaar	A@SN;]
s:van op	aGdM88
s:van reken	UaPI>A
s:van the	aHFK[@
s:van ¤	fL8C<?
s:van ⏎	BBC>Ta
s:vat #	YP8LI]
s:vehicle #	=IKL9f
s:vehicle for	=KYKLM
s:vence {x}	VKINb<
s:vence ⏎	N?ADC]
s:vencimiento {x}	CT[F<F
s:vencimiento ⏎	j&.<IN
s:venete c	CKJNLa
s:verlängert um	AK;gF?
s:verrà il	?c=FU>
s:versare il	KDGG?]
s:versement #	c">GGC
s:versement le	Sa=GAB
s:versement ¤	<9KKMg
s:versement ⏎	ACFMJb
s:verser le	iACEU0
s:vertrag bis	HLZ>DL
s:vertragsbeginn ⏎	DG_E?E
s:vervaldatum ⏎	N54EaE
s:verwachten op	e=HKe/
s:via #	/3@@_T
s:via ⏎	=JEUGf
s:vigencia desde	aF6CG]
s:vigor el	;GdG;H
s:virement le	a@JHDJ
s:viré votre	F4LNMm
s:visa #	2aHICT
s:visa a	IGELGb
s:visa this	MLbON<
s:visa ⏎	PF?MDe
s:visit #	EGRL@a
s:visser termijn	bBHLGA
s:voldoen #	g>EBCD
s:volgende :	aP>ET>
s:voluntario {x}	iICLL8
s:vom #	:AFSJh
s:vom .	HFMK?Z
s:vom bis	O@V>*Y
s:vom ist	VO<GB]
s:vom und	JMDLKc
s:vom ⏎	]P4=BK
s:von #	VOgJB4
s:von .	EH8IVb
s:von bis	TEOD/X
s:von eur	V3DIDc
s:von euro	VZ=ABL
s:von konto	R^FIF8
s:von monaten	EJk=I6
s:von tagen	QE=HZN
s:von wochen	8FKXAX
s:von ¤	L61L;o
s:von ⏎	?IK?;c
s:voor #	*<LYT]
s:voor .	N>VXLL
s:voor eerst	9dBFAN
s:voor jaar	DX[D5P
s:voor ¤	OI>J9b
s:voor ⏎	P36EWa
s:vor ⏎	SH;M=a
s:vos seront	;HUHHU
s:vote the	<LBK[U
s:votre #	[C_DV=
s:votre .	]85PTL
s:votre :	NaJ6eB
s:votre a	8<@AAk
s:votre au	A>,KSf
s:votre avant	PD9S_8
s:votre d'identité	KKRJ]<
s:votre de	=M[;@^
s:votre doit	PL<i<:
s:votre du	Ah9Ca>
s:votre en	6CVa9]
s:votre est	M.G1Oe
s:votre foncière	k=KMJ:
s:votre habitation	BMpFE-
s:votre le	OO??9]
s:votre part	YIC@W@
s:votre prendra	XI=FG^
s:votre se	<WVOEJ
s:votre sera	OQ_=9E
s:votre à	aD^C@B
s:votre ⏎	>NCD=f
s:voucher amount	w;LNL)
s:voucher ¤	nMOPN4
s:vous #	*X687t
s:vous avant	bI<X4V
s:vous de	a7-RGT
s:vous jusqu'au	jC-Ab"
s:vous la	mDFV9N
s:vous le	HE:WG[
s:vous nous	XMDCc4
s:vous résilier	JKQa>:
s:vous versé	A?HMIg
s:vous à	[?4HdD
s:válido el	CMHD?a
s:vóór .	9@[BF[
s:vóór op	_CYG5D
s:vóór ⏎	_:2K6H
s:w f	KHaK>E
s:want #	fK?F;B
s:want by	LMFL_<
s:want money	QKDK<Y
s:want renew	QMfRC;
s:want stop	BM]X:Z
s:was #	4]PI>a
s:was .	UBA<UP
s:was and	DNdMHC
s:was at	FOLOJa
s:was before	MO>NMa
s:was by	=@7GJo
s:was for	7KgJGI
s:was from	?ISNL[
s:was in	6J@Faf
s:was on	N@aJ9T
s:was out	IOAOMa
s:was to	S@.I;k
s:was {x}	SF?N=a
s:water #	O>LNJ^
s:water be	GJ<NJg
s:water your	IMHOMb
s:we #	[8VC4N
s:we after	aFUJDF
s:we ask	aK^J:1
s:we at	THBL>[
s:we by	NS@HES
s:we charge	mPFGI3
s:we clos	;L_LCK
s:we collect	NaDKI@
s:we de	?_HHAN
s:we for	d>LE)N
s:we from	9B+fLN
s:we have	KCEiAF
s:we het	[HS=>P
s:we hold	^[4CTC
s:we in	TI;BSV
s:we it	Z93HLa
s:we off	OBGF:b
s:we on	GV5XD[
s:we op	)P_BYB
s:we pay	/HLL]l
s:we put	-D=ICu
s:we receive	^NEKZ9
s:we send	9JFNHl
s:we take	RM=]@M
s:we that	D]WK@I
s:we the	]3;WCM
s:we this	fHVKE;
s:we to	M94M?l
s:we uw	EHNE@a
s:we written	DMHMLc
s:we you	-7dA>f
s:we your	U4-HWd
s:we'd grateful	fMLLD;
s:we'd to	<K:ZCa
s:we'll again	QCGJ;Z
s:we'll it	F1T;aN
s:we'll on	a;UIe3
s:we'll the	NT5T*Z
s:we'll this	4aIMGT
s:we'll to	XFS>5]
s:we'll you	3I7LIt
s:we'll your	Ra4C0O
s:we'll ¤	=p9DF=
s:we're for	;OMOLh
s:we're on	SNCJ:Z
s:we're our	:LULIX
s:we're the	aK;IES
s:we're to	]G>M]?
s:we've you	;K[F:]
s:we've your	C=)DBr
s:week #	e4AMIL
s:week .	X:^AZ3
s:week :	RL[KX>
s:week hour	;KOOOe
s:week it	GOaCHF
s:week on	aaNCi%
s:week the	HFbN?J
s:week you	PD3I7j
s:week {x}	:IbL*S
s:week ⏎	RFBK=X
s:welcome ⏎	LN=OKe
s:wenn bis	OGOZ=J
s:wenn nicht	?Hm@?3
s:went on	=@7KGm
s:were for	aN<LEW
s:were on	FF=KCc
s:were the	>J]LKJ
s:were until	aN?NFM
s:what left	eZ?MG4
s:when spend	JNANNb
s:which #	9EdMHC
s:which be	_V7JPG
s:which due	=LJMDb
s:which had	DNJOLb
s:which have	?NONMa
s:which to	aK=MCO
s:wie am	6OOAfE
s:wieder .	:DV];N
s:wij de	a;TA6B
s:wij dit	Gg@G6F
s:wij het	<J9ZU^
s:wij op	O@GHZR
s:wij u	g8L?PD
s:wij uw	Y2LU2V
s:wij ¤	=AMGIg
s:will a	<H?NEm
s:will added	TW;MDU
s:will at	2DUFYU
s:will automatically	*gXALG
s:will back	9JIODh
s:will be	R5TC<W
s:will between	IKCNGc
s:will by	4Z@K@b
s:will charg	#vFP=6
s:will clos	7FQL@_
s:will collect	<ZAL@Q
s:will credit	<BAOLi
s:will debit	fO0I@F
s:will draft	9ZMOOW
s:will for	U?bG;@
s:will from	Zd9D?;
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
s:will out	ALKJ8a
s:will paid	C?:MIh
s:will place	LNLODb
s:will post	AL=MBg
s:will put	h=@LD=
s:will ready	@F=N]O
s:will releas	?F?NCi
s:will renew	FEDFHg
s:will shut	<K8MGp
s:will taken	af4K?6
s:will the	QKX?3Q
s:will this	@[GJ>V
s:will to	B7oEX5
s:will with	?HaMGO
s:will you	6<dF/a
s:will your	B[A>/_
s:will ¤	Da:XGN
s:wilt dat	VNEc<I
s:wilt dit	YJNLY?
s:wind on	>JaKBL
s:winter is	ZKUM?G
s:winter payment	1LHMFo
s:winter {x}	DM3KCq
s:wir :	V67A8]
s:wir ab	;dBGAD
s:wir am	/^8[2R
s:wir bis	IA3<Jc
s:wir dann	DGLKKa
s:wir den	XVTES@
s:wir die	DXaI=H
s:wir geld	[C;?HW
s:wir ihn	IbDHF=
s:wir ihnen	N?;DaU
s:wir ihre	bE6FZS
s:wir noch	RFAGd0
s:wir sie	l?<E2@
s:wir um	RDA>aJ
s:wir zum	CI[A<[
s:wir {x}	4JWF>a
s:wird .	CI=JDi
s:wird am	8d5BGR
s:wird beitrag	aJGMKD
s:wird bis	9C>EZZ
s:wird dem	g[UB45
s:wird mit	Pg?II@
s:wird {x}	?ZBL:^
s:wit uw	LHBJJb
s:with #	]:cIM@
s:with .	^F:EXE
s:with :	^L8NCT
s:with before	aK4CSK
s:with card	f>G<4M
s:with check	dE[MJ9
s:with employer	MO@OMc
s:with from	3?WECX
s:with is	T9WHVH
s:with of	dMGOI=
s:with on	aC[XW4
s:with payment	RdGOM;
s:with wage	2:CJ9q
s:with will	?IjJ^1
s:with {x}	kMXNE2
s:with ¤	;D@LJk
s:with ⏎	HL?K^K
s:within days	W@JEWF
s:within hour	?NIKYZ
s:within week	CNFN9d
s:within work	8NHM<j
s:without up	JKP>c6
s:wo #	DLIM3o
s:wochen .	FLEL;i
s:word due	,IAKt3
s:wordt op	;g:F9I
s:wordt twee	45KMMn
s:wordt voor	FJkWK2
s:wordt {x}	U<AX9a
s:work #	T>=F=Z
s:work .	^A3JVO
s:work :	@LeM<B
s:work the	<LDI@e
s:work your	CK;OGi
s:work ⏎	[H@M^L
s:world day	EK<LZT
s:worth #	=C]NLN
s:would been	9MMNKh
s:write us	<L@aQC
s:wrong us	@NGKe?
s:würden zu	DGLKKa
s:x #	]YWFK>
s:x ¤	_aALK?
s:x ⏎	]:PDSB
s:xxx ⏎	KJDNEh
s:y #	ZG^>:C
s:y .	5Z.aOO
s:y :	0YKQO[
s:y de	X=a9+N
s:y del	<JWH>_
s:y el	NZhE>1
s:y hasta	8LG;_L
s:y {x}	4CTKWU
s:y ⏎	8B_DHI
s:year .	=FkEX.
s:year and	D]aHI4
s:year it	=JcYF:
s:year n	XD>ILL
s:year on	RC]H4H
s:year the	0aYU7K
s:year to	9HQWPT
s:year up	>LSLJP
s:year we	8HZU?O
s:year you	?C]c@8
s:year your	3YaU8I
s:year {x}	d84?;T
s:year ⏎	F>UPZK
s:yearly advance	DKNNNa
s:yearly of	WV;NLP
s:york #	fBNOL<
s:you #	&8_B,w
s:you .	R4_2SF
s:you :	bAQEN>
s:you ;	2JTK;e
s:you a	5?FUOb
s:you after	8CJE>f
s:you ask	:OFIdH
s:you at	6J_K8a
s:you be	8;iBU>
s:you before	CF-NO_
s:you book	ANVN>V
s:you by	O[1ODY
s:you cancel	4ILITX
s:you come	8KED_a
s:you do	=W0CfQ
s:you for	N<O>PV
s:you get	MK3J5k
s:you have	>>a4"h
s:you her	^HBK[@
s:you in	b@nC/6
s:you is	JNgLX1
s:you it	|?P5J"
s:you later	>KTWMV
s:you leave	CNMa7S
s:you make	_N8D[@
s:you me	fF5E3S
s:you more	JNOcG9
s:you no	;JaJ=a
s:you not	#EUa;k
s:you noth	/?LJBp
s:you on	^;<=HW
s:you our	aM@MEF
s:you out	8AOYaG
s:you owe	cMFMJ>
s:you paid	VD>M>U
s:you pay	iR6>1B
s:you requir	aHbCA7
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNFI<U
s:you stay	=NhJBD
s:you still	=KNK7a
s:you tell	EM4Qb8
s:you that	aMaJF9
s:you the	n5LEY4
s:you through	cL=IAE
s:you to	UNhXB2
s:you two	8IYJ<Y
s:you until	WaEaP7
s:you up	aD>A?U
s:you us	NOGa<Q
s:you use	AHgK8I
s:you we	?KeVS:
s:you will	=Y^LDC
s:you with	:Ea?EW
s:you you	3JPIbH
s:you your	aBK7LN
s:you {x}	?BOIPY
s:you ¤	;36DLo
s:you ⏎	_4Da=A
s:you'll it	5LYMEf
s:you'll paid	/DENLr
s:you'll the	0FQKAm
s:you'll ¤	=DEMMg
s:you're .	VF;@E[
s:you're for	aLDKJG
s:you're the	YL?Lf8
s:you're to	%?K<^c
s:your !	7H;KfG
s:your #	X-cC0I
s:your .	P/]<GQ
s:your :	[a>AUE
s:your ?	?I>UZK
s:your account	JfIGMB
s:your again	h5<JAL
s:your agreement	h=_MN2
s:your aid	GL?NZa
s:your and	L_I<PO
s:your are	^EkI35
s:your as	GaWD<G
s:your at	e?W@c-
s:your back	]E,XND
s:your balance	?I]ONH
s:your before	C>NSJV
s:your begin	HI9MYT
s:your bill	ZW4J4O
s:your box	:EWX7S
s:your by	D>%EOo
s:your can	EK@K>g
s:your car	>HWLC[
s:your card	X<J=YN
s:your certificate	FF5D_a
s:your charge	E=AMIg
s:your check	R:QJZC
s:your come	>E_KFK
s:your cover	R;NEOS
s:your credit	DIhMD8
s:your dated	,FJNLt
s:your day	/CCFOf
s:your debit	Ab=MHJ
s:your detail	4I7DdS
s:your direct	6hDNGB
s:your ends	R<u@:-
s:your finish	CEhMH;
s:your for	M/LM[Q
s:your free	GLdJ=@
s:your from	PU@GaM
s:your goes	9=VDGT
s:your has	;9MO?i
s:your in	F0RCSX
s:your instalment	Df?LE?
s:your is	J-V=KY
s:your laps	aKLCVG
s:your last	CM^J?J
s:your lease	=DV@cB
s:your licence	MKRU=R
s:your loan	HJWL?S
s:your matur	FIgMF:
s:your membership	@DbFGH
s:your meter	?GKJO[
s:your month	O6OM^F
s:your mrs	CDDMGb
s:your must	ZH+[VM
s:your no	>GaDSQ
s:your of	=Jd:0a
s:your order	W?6KbJ
s:your park	CNoKD3
s:your pass	3E_FTJ
s:your passport	HJGL;b
s:your pay	B::MKh
s:your payment	FS<@5f
s:your pension	<F5MBr
s:your phone	?HBASb
s:your plan	Wg?UQ?
s:your policy	DK7K[i
s:your portal	cAKMKC
s:your premium	4R[MNR
s:your rate	9BVLKT
s:your read	BL@@dD
s:your renew	JaR]98
s:your rent	_;DJEO
s:your return	HE@GeC
s:your says	9=_JAI
s:your service	>K5NLr
s:your so	^KAG>R
s:your start	AK0LFr
s:your statement	XB;LA^
s:your stop	CKdHJC
s:your subscription	SaP>8N
s:your term	=LkNK9
s:your test	GLAI;j
s:your the	aWBC9N
s:your ticket	IJ^C:U
s:your to	A6g_/K
s:your trial	BYfLK7
s:your until	YEY_#>
s:your up	^GAa2T
s:your vaccination	GN=Eg?
s:your visa	_I^L=:
s:your wage	>Y<LE[
s:your was	EECHOa
s:your will	ZO_5+A
s:your with	(agGCH
s:your within	6I>N=n
s:your year	YXaD<7
s:your {x}	6G7ERf
s:your ¤	XR7F4T
s:your ⏎	S2F?VR
s:zahlbar {x}	W?BH9^
s:zahlen #	]1EI;R
s:zahlen bis	_JZH<A
s:zahlen bitte	fNNKE@
s:zahlen so	AFLMNb
s:zahlen ¤	fLLKK=
s:zahlen ⏎	PLJ]?B
s:zahlung am	GFHL@b
s:zahlung {x}	MLEGc7
s:zahlungsplan #	hFMML9
s:zahlungsplan familie	kJ@D:6
s:zeit {x}	EScLK<
s:zeitraum {x}	_G7JDN
s:zeitraum ⏎	:D_E=N
s:ziehen von	8dMNMC
s:zijn op	<DB[/e
s:zijn weer	HGGLaD
s:zinssatz %	9EcB?I
s:zo #	ILBN?j
s:zone ⏎	DESH8U
s:zorg het	kEICE5
s:zu #	^=@@=U
s:zu %	9K6AHm
s:zu .	K<MP:^
s:zu :	eJKNJ;
s:zu bis	T@WBb>
s:zu gunsten	a3AFBL
s:zum .	&TY4X[
s:zum :	GMAaJK
s:zur {x}	gDFJE=
s:zurück #	>KJLEe
s:zurück ⏎	5LJJb^
s:zusätzliche #	BGHNNc
s:zweite .	FLFKaC
s:zwischen und	IK:KCl
s:{x} #	UPJ>LS
s:{x} .	@LH8Di
s:{x} :	AIP=UT
s:{x} ;	<i<;^5
s:{x} a	b:GDTB
s:{x} ab	EA8?8o
s:{x} ablauf	;DFHD^
s:{x} account	IK@MFc
s:{x} after	3aWMIa
s:{x} again	@MEOJh
s:{x} al	UBaDW;
s:{x} and	^LIH8L
s:{x} annual	4FBK9r
s:{x} anyth	[OWNL@
s:{x} are	NIS99[
s:{x} at	]MBN?P
s:{x} au	]BlC13
s:{x} aufnahme	LMAOLc
s:{x} b	AHiMB=
s:{x} balance	eGBM?D
s:{x} be	a<-J.T
s:{x} behandlung	GMDNJb
s:{x} bezwaar	9MA>VV
s:{x} bill	DK=LGj
s:{x} bis	>L7IgC
s:{x} by	2LBE:o
s:{x} c	;GlL?7
s:{x} caduca	FKjMI9
s:{x} can	hN>LH=
s:{x} canone	A?IMLh
s:{x} charge	CIGOHe
s:{x} class	JMHMEb
s:{x} clos	@L<N=m
s:{x} collect	N;6IcL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGh
s:{x} could	_OLGS?
s:{x} cover	?KHIJ^
s:{x} cuota	h4CNM>
s:{x} da	FV4E^O
s:{x} dal	HI;J;p
s:{x} das	3YUCXI
s:{x} data	?7[K>[
s:{x} date	f;NT.B
s:{x} day	1I4IHs
s:{x} del	=KGLEi
s:{x} deliver	FMBJ;e
s:{x} den	=WOK;^
s:{x} deposit	QB>LHZ
s:{x} der	2PZE5W
s:{x} dernier	8J_UK>
s:{x} die	3WBKKa
s:{x} disdetta	FJ:SN[
s:{x} du	IJ@OJh
s:{x} due	d5_C>8
s:{x} e	KA8E6i
s:{x} einddatum	BAlG>8
s:{x} einde	FJdIG@
s:{x} el	AaD,"f
s:{x} en	C;J5Ff
s:{x} end	8IjIK<
s:{x} ende	2AAF;d
s:{x} ending	Y>dNM?
s:{x} ends	:GWDSM
s:{x} expir	CI}KE%
s:{x} expiry	JLdNL:
s:{x} fecha	Y:hI)8
s:{x} fin	Q>M63Z
s:{x} final	bBFNKA
s:{x} fine	GEdI@>
s:{x} first	a6KBNJ
s:{x} for	>L>NHk
s:{x} fr	aAAJ;K
s:{x} free	GL@CdC
s:{x} friday	:J:J=t
s:{x} from	-e&J9_
s:{x} fällig	T/VE/O
s:{x} fälligkeitstag	S??H@U
s:{x} für	=JWA@a
s:{x} garantía	AJfMD@
s:{x} geldig	KMhLI8
s:{x} gültig	ILnHF2
s:{x} h	8CRB(r
s:{x} half	YJALa?
s:{x} hasta	3L_T8K
s:{x} have	eJ<H4I
s:{x} het	QAMB5b
s:{x} home	CMFM?h
s:{x} i	.GaH<e
s:{x} if	1>M8d^
s:{x} ihre	.B;DZi
s:{x} il	%8d<N[
s:{x} in	FTI;VU
s:{x} instalment	pDNOO3
s:{x} invoice	;MLOMj
s:{x} is	MJ[M8N
s:{x} it	4DLZ:a
s:{x} join	MNHOFa
s:{x} kündigung	HM:e@C
s:{x} l	KLBOMb
s:{x} la	BFK2=i
s:{x} las	BGhB(K
s:{x} le	AaU6UI
s:{x} les	;HGKaM
s:{x} letzter	2TMY;Q
s:{x} loopt	FIgJI9
s:{x} m	PBA<.d
s:{x} member	VF8E8e
s:{x} mit	@HAJ<h
s:{x} new	Ua,K?U
s:{x} next	@MOBUO
s:{x} no	2YP:XT
s:{x} not	7K8MaW
s:{x} notice	GLBDJg
s:{x} nächste	8OFDc@
s:{x} on	UWAE4V
s:{x} op	^:-;[O
s:{x} open	=L?AAr
s:{x} our	:LHN?g
s:{x} out	:IaNJK
s:{x} ouvert	MNFNIa
s:{x} paid	^G2H;U
s:{x} part	7JmG@5
s:{x} pay	vENHB,
s:{x} period	@G5LMp
s:{x} periode	KM=MMf
s:{x} please	UKS<MO
s:{x} pm	FI;M1p
s:{x} price	BKCOBg
s:{x} print	;J<KFn
s:{x} prochain	=>^CXA
s:{x} prossima	9=BL_M
s:{x} próxima	3:TGdD
s:{x} próximo	-O2C6j
s:{x} puede	[K:AO[
s:{x} période	JLGJKc
s:{x} rata	_:CONL
s:{x} receiv	8MILDj
s:{x} reminder	@IKOOe
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	[@3H;X
s:{x} rinnovo	G?9XC^
s:{x} saldata	BF@LIg
s:{x} saldo	aJIMLG
s:{x} scade	/=tK38
s:{x} scadenza	ZKN>=B
s:{x} se	3adG_1
s:{x} second	d>DI6M
s:{x} service	=IXH6W
s:{x} should	:J[I5^
s:{x} si	YEGdV(
s:{x} sign	?M^J8[
s:{x} so	VW@J:R
s:{x} son	mH:JC4
s:{x} start	9J>a;M
s:{x} stuur	@JGHh9
s:{x} summer	^J=M@X
s:{x} t	@LBKKg
s:{x} te	f@9FEE
s:{x} term	DJ8LAi
s:{x} terme	IJiME8
s:{x} termine	P>eQ49
s:{x} thank	UG@KMS
s:{x} that	6LaK?a
s:{x} the	aL;C6Y
s:{x} then	e?FMa<
s:{x} there	<IJMFc
s:{x} through	BM>NEi
s:{x} ticket	?H;GBi
s:{x} to	<6qPd,
s:{x} tuesday	-FJL5w
s:{x} u	3;3=Tm
s:{x} uhr	M7g:T:
s:{x} ultimo	ITSO9P
s:{x} und	MA?FHe
s:{x} unles	K^DXD@
s:{x} uns	DNJOIa
s:{x} until	:HcH@F
s:{x} uur	GKaJ:P
s:{x} vacacion	AIfKG>
s:{x} valid	@GoGA5
s:{x} valido	GNlIF5
s:{x} vencimiento	DJ^D.M
s:{x} vertragsende	HEr>F1
s:{x} vervaldatum	17<JCl
s:{x} vigencia	GNgLH<
s:{x} volgende	V<FL^A
s:{x} votre	<DZESO
s:{x} was	FI@H^K
s:{x} we	b6YJ=E
s:{x} we'll	a1-DcF
s:{x} we're	RIBM@]
s:{x} wij	V@@H7^
s:{x} will	<IZNHU
s:{x} wir	g>QC9E
s:{x} wird	8GDJWg
s:{x} with	QJ:K?a
s:{x} wordt	DM<_BQ
s:{x} y	E=1@_V
s:{x} you	dANRAD
s:{x} your	G:AEZX
s:{x} zahlbar	VaDFI<
s:{x} {x}	Qj"=<d
s:{x} ¤	X3HV=T
s:{x} à	WBf8/J
s:{x} échéance	I1YG@N
s:{x} último	HD:;9f
s:¤ !	<J@K9k
s:¤ .	iO:D*Q
s:¤ :	ch7W@(
s:¤ acompte	=EOOOd
s:¤ af	:dTIJ;
s:¤ an	?]EASP
s:¤ and	_J0ISH
s:¤ are	ZIVJ;H
s:¤ at	_G>LBK
s:¤ au	>BEJHg
s:¤ auszahlung	<A?KDg
s:¤ back	2DDJ:s
s:¤ before	dJAKIC
s:¤ beginn	^;KKa:
s:¤ betalen	YLKF@M
s:¤ bezahlt	AEENMf
s:¤ bis	c?>L:G
s:¤ bitte	{KHD66
s:¤ cad	CGHMMc
s:¤ card	:=]GLV
s:¤ cash	1BZKA^
s:¤ charg	9FFKNd
s:¤ clear	AJFNHc
s:¤ come	Ia0IHS
s:¤ con	e?9MHK
s:¤ das	<VC;Dc
s:¤ date	Wb+>AD
s:¤ de	7XFLK[
s:¤ deadline	>LGMJe
s:¤ del	U7U[)O
s:¤ den	=fJLHM
s:¤ deposit	SJIJ=U
s:¤ die	FJ<BBe
s:¤ due	OB7K;^
s:¤ each	_V=E8F
s:¤ el	SUL@TH
s:¤ en	K^UBa3
s:¤ entro	CU:2"e
s:¤ er	e8HMIC
s:¤ est	8A;HKo
s:¤ excl	5[DJNS
s:¤ exigible	fWHLE3
s:¤ fecha	_37HAa
s:¤ for	Y?)PCY
s:¤ from	Wa6>?I
s:¤ fällig	XV"D5I
s:¤ fälligkeit	Z.>K<Q
s:¤ fälligkeiten	dHMOI?
s:¤ goes	ON9MJW
s:¤ has	]DAG4O
s:¤ hasta	=>aAJW
s:¤ hebben	GFHOMa
s:¤ if	eE?R.G
s:¤ ihr	ZEQE<J
s:¤ il	S;<Q6X
s:¤ in	XN.?[G
s:¤ incl	Za@GEB
s:¤ is	aT7H7M
s:¤ iva	2Ye@EB
s:¤ la	HW:O/W
s:¤ last	DLGKKa
s:¤ le	ETaN6T
s:¤ leav	OdGKM9
s:¤ m	KV1IE^
s:¤ merci	pJNLB3
s:¤ mes	5VZ@CS
s:¤ met	PA8KF]
s:¤ mois	6TBR<]
s:¤ must	eKI[=+
s:¤ más	2MP@Fk
s:¤ niet	]GA=HH
s:¤ no	MZ;[BE
s:¤ noch	xH:A41
s:¤ nous	fQ^:65
s:¤ now	hBEOL;
s:¤ off	B@+GCt
s:¤ one	UE8MLU
s:¤ ontvangen	8HNOLh
s:¤ op	AX7a6Y
s:¤ open	eHGIBB
s:¤ or	^LII>P
s:¤ over	NABH7_
s:¤ p	8ZOVDR
s:¤ paga	G^AHb5
s:¤ pagar	C@HJ:b
s:¤ pagato	BFJMNb
s:¤ paid	?9bIWQ
s:¤ par	5KaCEV
s:¤ payable	S9[GDO
s:¤ payer	VBHD3T
s:¤ per	IaUF<L
s:¤ periodo	RA=IHV
s:¤ plazo	X>;?=P
s:¤ please	mNNME6
s:¤ plus	_T3;<N
s:¤ pp	EGGMCg
s:¤ prochain	8aCR+U
s:¤ prélevé	BcMNL?
s:¤ reach	DETJDa
s:¤ receiv	M>^IJK
s:¤ rechnungsdatum	U?FJFQ
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	I["AFX
s:¤ se	MX:>GS
s:¤ seront	T;HMHW
s:¤ should	LGFL?]
s:¤ si	[JD]U4
s:¤ sie	c?<I6K
s:¤ so	XMGM?S
s:¤ spätesten	aLE@IH
s:¤ taken	A2ENKk
s:¤ taux	;FgHEA
s:¤ that	-DHMFv
s:¤ this	[L>H=Z
s:¤ through	aI=JAF
s:¤ tipo	:KkJI3
s:¤ to	kJLZ+:
s:¤ total	T@LKKQ
s:¤ troi	D7LMNa
s:¤ tu	GUDF@a
s:¤ uiterlijk	iGKLL:
s:¤ until	;D4MFn
s:¤ usd	cFJMLG
s:¤ vence	=aHMLR
s:¤ vencimento	ZY<JJ2
s:¤ vencimiento	TX4A2S
s:¤ versement	d:BJEE
s:¤ voldaan	:?dMFJ
s:¤ voor	aNSFV<
s:¤ votre	e-BFDa
s:¤ vous	a==DOG
s:¤ vóór	7FJLGk
s:¤ want	TEGKb5
s:¤ was	RP7G<T
s:¤ when	aDEG^8
s:¤ which	?T@D:j
s:¤ will	?XGL@Z
s:¤ wir	KX>@=X
s:¤ wird	1jTG@C
s:¤ with	Gi8J=G
s:¤ within	QK8MDY
s:¤ wordt	g.GLHE
s:¤ you	6ENL9k
s:¤ zahlbar	Q4GGIU
s:¤ zahlung	jLLHG5
s:¤ zum	gOU>95
s:¤ {x}	C>lXRG
s:¤ ¤	CR-DBe
s:¤ à	UUU9'M
s:¤ échéanc	bFFNEB
s:¤ échéance	TJG?<O
s:¤ ⏎	U_?E3Y
s:ª :	[E?EY5
s:ª entro	cKKKBA
s:º #	ERDIDc
s:º .	X=<LCV
s:º :	OD:JaH
s:º ⏎	RWQF^9
s:à #	X=&7JY
s:à .	B:g;>Q
s:à :	T]KB8I
s:à au	S<%Xd8
s:à avant	:0sPJ@
s:à charge	hY<FB3
s:à d'ici	bJCDR;
s:à date	CAQ[@M
s:à de	C=:I>g
s:à du	2ML5V]
s:à en	h>@CX;
s:à h	V:G<QT
s:à jour	dGINEB
s:à jusqu'au	BDc88H
s:à le	DRQXaA
s:à pour	Y45OSL
s:à terme	GJjJI6
s:à ¤	BLfZ5D
s:à à	i@;Cb,
s:à ⏎	XHRH>O
s:ça le	aHWHH?
s:è .	aE??XD
s:è fino	3Hj8&M
s:è il	Q9BB)h
s:è in	ZD_CL?
s:è per	<XO@j6
s:échéance :	89VGIS
s:échéance {x}	]N8DHP
s:échéance ⏎	V6Y@AI
s:établi {x}	EK0K^c
s:été .	kD:;]/
s:été le	>7-S@v
s:être avant	<K9BX[
s:último de	c>UQB>
s:último para	JD=iD=
s:über #	Q@WJZC
s:über ¤	L7Y>ZE
s:überweisen bis	?MFECg
s:überweisen den	UFIH<Z
s:überweisen ihnen	4KJLKm
s:übrigen :	FLFKaC
s:částka #	aFDH@D
s:द क	[C>G?L
s:न :	[C>G?L
s:ल न	[C>G?L
s:⏎ #	UTPD>N
s:⏎ %	c;+B9R
s:⏎ :	DCU?WX
s:⏎ ab	D8XF:T
s:⏎ abbuchung	>g?HE<
s:⏎ abonnement	WBT>DN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBWB
s:⏎ actual	<DND>^
s:⏎ addebito	EfEJL9
s:⏎ after	a>TF??
s:⏎ agreement	.IBIBn
s:⏎ al	:0'W%z
s:⏎ alle	HI>K8h
s:⏎ am	J>F@"r
s:⏎ amount	e;GMGC
s:⏎ an	LD8@8i
s:⏎ and	I/^=&^
s:⏎ annual	;FTJDb
s:⏎ annuelle	IVIG?W
s:⏎ ante	aWg3H"
s:⏎ anterior	BKMNJa
s:⏎ anual	CF9KFl
s:⏎ application	<M?L9k
s:⏎ appointment	=?=LXU
s:⏎ as	?BFKFi
s:⏎ at	RDPH8Z
s:⏎ au	OS%9)e
s:⏎ auf	3AaECQ
s:⏎ aus	KLEKJa
s:⏎ avant	NL7W8Z
s:⏎ avez	YHQ4X8
s:⏎ avvisa	MKCKCc
s:⏎ away	9J;MEo
s:⏎ b	=avG2,
s:⏎ back	@K?JaQ
s:⏎ balance	R9ULHQ
s:⏎ bank	c]EMG2
s:⏎ be	JIF?6e
s:⏎ bedrag	CaKKKN
s:⏎ before	N=c^=>
s:⏎ begin	?HBK;o
s:⏎ begleichen	bLLMKB
s:⏎ bei	TE1>MY
s:⏎ betaald	@JFNMe
s:⏎ betaaldatum	r<KGJ0
s:⏎ betal	NSaGCC
s:⏎ between	LMGOCa
s:⏎ bij	W=QFVD
s:⏎ bill	=^=KCT
s:⏎ bis	ES^Z@E
s:⏎ bitte	aM@>P8
s:⏎ bitten	aGJH@M
s:⏎ bond	GLgOG:
s:⏎ book	YE3Kd@
s:⏎ bought	>JHLJg
s:⏎ box	V??@5^
s:⏎ branch	GLIMBb
s:⏎ break	HM@MGd
s:⏎ by	E+a7>a
s:⏎ c	L=EIXZ
s:⏎ camp	LNFMBf
s:⏎ can	N?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	9_OE@M
s:⏎ carte	G;iJD<
s:⏎ certificat	FNPJa=
s:⏎ certificate	HKaLED
s:⏎ change	=D;>dI
s:⏎ charg	h6JLL?
s:⏎ charge	<a,CEa
s:⏎ check	C?e@-U
s:⏎ chf	LH8JIa
s:⏎ chiediamo	mIJJ<4
s:⏎ chiusa	MMJMEa
s:⏎ clas	DG:I^N
s:⏎ clear	HH@L@c
s:⏎ clos	(F-H[U
s:⏎ code	5H3L3z
s:⏎ collect	JbEK9E
s:⏎ collection	ZWCKL>
s:⏎ come	1^=N@a
s:⏎ committee	VK@N<T
s:⏎ compter	FKEMHc
s:⏎ con	K7M>ZT
s:⏎ concert	<KJMSU
s:⏎ confirm	9KIN=k
s:⏎ conto	FEEKIg
s:⏎ contract	=JVHCT
s:⏎ contrat	^;P<@P
s:⏎ contratto	G@?FHf
s:⏎ contrôle	>IhBR.
s:⏎ corso	ILIH>a
s:⏎ course	@I?NAj
s:⏎ court	1H3HWg
s:⏎ cover	>GJKI]
s:⏎ cuota	Wa8KAA
s:⏎ d	;LSNKa
s:⏎ d'effet	HI>MHi
s:⏎ d'échéance	a8FJGH
s:⏎ da	O<3ZYJ
s:⏎ dag	F8MX,X
s:⏎ dal	?>[=)U
s:⏎ dankend	GAMNMa
s:⏎ das	2=[AM^
s:⏎ data	DEBKBi
s:⏎ datum	a@Ba2A
s:⏎ day	I5LQaI
s:⏎ de	R8FIS[
s:⏎ deadline	ED>MQX
s:⏎ debit	2^XI?I
s:⏎ del	J4QF"g
s:⏎ deliveri	DM?MCg
s:⏎ delivery	GNFN<e
s:⏎ dem	>E9GAn
s:⏎ den	0:"DCy
s:⏎ deposit	J8DKDa
s:⏎ der	U:M9bB
s:⏎ des	A9%DbY
s:⏎ desde	@DWKIT
s:⏎ di	UBD6bF
s:⏎ dicht	HN9J=j
s:⏎ die	:De;UB
s:⏎ dies	>JFEZQ
s:⏎ diesen	=IC@Pb
s:⏎ disc	GJbMG@
s:⏎ dit	a=>H?J
s:⏎ do	aB5GYC
s:⏎ domain	HHhAD;
s:⏎ dose	9D9HHk
s:⏎ draw	GKEOCb
s:⏎ dt	NCIJ@X
s:⏎ du	FE@EQb
s:⏎ due	JBi@UE
s:⏎ día	d>9X9G
s:⏎ e	j3(A4F
s:⏎ earn	@KaMLD
s:⏎ eerste	?SULXI
s:⏎ effective	EL4LLm
s:⏎ el	H"H2a]
s:⏎ en	BLFFBd
s:⏎ end	/EE>Ef
s:⏎ ended	DK9NLg
s:⏎ ending	8;RJI]
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXE*
s:⏎ er	dF@GEB
s:⏎ erhalten	8CKLKj
s:⏎ erste	KLJM<f
s:⏎ eseguito	EHBL?i
s:⏎ este	9K6T^I
s:⏎ eur	aD?G=I
s:⏎ even	AICKMa
s:⏎ expect	hE??U=
s:⏎ expir	>DME@Y
s:⏎ f	9LIONi
s:⏎ factura	;[ALEU
s:⏎ facturado	GKHOMc
s:⏎ fee	PG=L=^
s:⏎ finale	AG=JSU
s:⏎ fino	gEt4%"
s:⏎ first	>=6LBr
s:⏎ fixed	FKENJa
s:⏎ for	'6H@Zn
s:⏎ force	GHaI?D
s:⏎ form	VLAGaB
s:⏎ fr	=AGLh;
s:⏎ frist	bA:=QC
s:⏎ fällig	<(RGYc
s:⏎ für	F>1a]E
s:⏎ garantie	LG7LLl
s:⏎ garanzia	?IfHF;
s:⏎ giorno	W@WT3G
s:⏎ go	NK@NIZ
s:⏎ générale	=H>FWR
s:⏎ h	<M=KHn
s:⏎ haben	L>?E=h
s:⏎ had	9KKLGi
s:⏎ half	_9EJAI
s:⏎ hall	GMKM5m
s:⏎ has	]L4H?P
s:⏎ hasta	N7RT];
s:⏎ have	_D@BHP
s:⏎ hear	INDKAf
s:⏎ hebben	;FWDBa
s:⏎ held	=MALFh
s:⏎ het	nFAF<3
s:⏎ ho	[GFKZ>
s:⏎ hold	[JKKX:
s:⏎ holiday	<JDOLh
s:⏎ home	9ICLDo
s:⏎ hope	AMMMCc
s:⏎ hour	ALGNGh
s:⏎ huur	B?KJA_
s:⏎ hygienist	RNHObB
s:⏎ i	QBaJD<
s:⏎ if	UD^<W6
s:⏎ ihre	?d?MF@
s:⏎ il	_W+FIO
s:⏎ importe	2aLLB_
s:⏎ in	R-I6Ra
s:⏎ inspection	?@AFXW
s:⏎ invitiamo	dNIJJ>
s:⏎ invoice	.<DKE{
s:⏎ is	R[+BST
s:⏎ issu	?K@BCm
s:⏎ ist	AEQHd?
s:⏎ it's	7aaT=G
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	ZAaK;>
s:⏎ k	;K^LGJ
s:⏎ kan	/D0iMK
s:⏎ keep	WJ@M]?
s:⏎ kr	gMDLE:
s:⏎ la	Td,8YD
s:⏎ last	WdAE8G
s:⏎ later	tJ6@12
s:⏎ lavori	KLJM9h
s:⏎ le	P@EAQY
s:⏎ lease	;BUB?X
s:⏎ leav	=HEGUU
s:⏎ leave	Q=Z;T?
s:⏎ lecture	KLINe<
s:⏎ left	JN=NIh
s:⏎ les	DEINCi
s:⏎ lesson	)@@Hm>
s:⏎ let	aMEHV6
s:⏎ letzte	>^EJEU
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I:L
s:⏎ ligne	IJGOIc
s:⏎ limite	I<ZY@P
s:⏎ lo	[PCA:M
s:⏎ look	aE<Ja:
s:⏎ límite	s>Z@D"
s:⏎ m	:Ba?2_
s:⏎ made	EJCM?k
s:⏎ mail	MG8:2l
s:⏎ make	gNEMG=
s:⏎ maken	4BFDHm
s:⏎ may	KJGAi;
s:⏎ me	^MCG[=
s:⏎ meet	0E>I?o
s:⏎ membership	@IHGL^
s:⏎ mensualité	_ZCKI5
s:⏎ mi	ULHK8^
s:⏎ mit	@RYGNN
s:⏎ mo	FKGMHe
s:⏎ monteur	JKILc@
s:⏎ month	DK;JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHBM@J
s:⏎ mot	=CiI?E
s:⏎ move	=K:K]X
s:⏎ must	qC92n"
s:⏎ möglich	CE6]XK
s:⏎ n	Q3QG?X
s:⏎ nach	9FUJaB
s:⏎ nd	VZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	FCDH8n
s:⏎ neuen	CVaF>D
s:⏎ new	Q9LK4c
s:⏎ next	Lg6Hc2
s:⏎ night	>HaKm.
s:⏎ no	H<G?Ne
s:⏎ non	JF/VQS
s:⏎ nos	FJHNHf
s:⏎ not	CI?E[a
s:⏎ notice	D@=7@o
s:⏎ nous	R?ECQR
s:⏎ nouvell	=B>d8N
s:⏎ nr	V@-KDY
s:⏎ number	3M;NEy
s:⏎ nächste	EaFL6^
s:⏎ o	aG9>7a
s:⏎ obermoser	Bc?LH?
s:⏎ obra	CF=K6n
s:⏎ off	5@3_]]
s:⏎ office	?LGLBg
s:⏎ ohne	QM:D@a
s:⏎ old	DJ;NFk
s:⏎ on	W-GGQU
s:⏎ one	YG4HUY
s:⏎ online	8DaIVT
s:⏎ ons	VHFKX>
s:⏎ ontvangen	aBFI;I
s:⏎ op	+"R4Fq
s:⏎ open	6H:J,~
s:⏎ or	VE:TUF
s:⏎ order	RO?LXK
s:⏎ ore	DHaIEF
s:⏎ our	cJ?JDD
s:⏎ out	FRL@TS
s:⏎ over	AFaFh/
s:⏎ overmaken	bDMNK?
s:⏎ pagamento	VVEB>K
s:⏎ pagare	jKKGG=
s:⏎ pago	;/GGDo
s:⏎ paid	FE8JGf
s:⏎ par	CW4@;_
s:⏎ para	>J7a;a
s:⏎ part	kG?KG7
s:⏎ partir	JDAMKk
s:⏎ pay	aADJ?Q
s:⏎ payer	K]7<5R
s:⏎ payment	F4BHDg
s:⏎ pension	EG<OIm
s:⏎ per	W04UWM
s:⏎ period	=IaFDS
s:⏎ periode	EKeDI>
s:⏎ plan	>AdH_9
s:⏎ policy	N@aFJB
s:⏎ por	T<R=RM
s:⏎ possible	>KDd;D
s:⏎ post	GNJN>e
s:⏎ pour	FH>FbA
s:⏎ premio	aKJKJE
s:⏎ prepar	;H>JHp
s:⏎ present	JLmNM3
s:⏎ prevista	<IGL<e
s:⏎ previsto	;B2H<r
s:⏎ primo	CM@NFh
s:⏎ process	DFKOKd
s:⏎ prueba	HGaHFD
s:⏎ prévu	1d<IEF
s:⏎ próximo	]MdCX.
s:⏎ que	)E1de:
s:⏎ rate	O4MJI]
s:⏎ reach	rHa;,5
s:⏎ read	aG=L2W
s:⏎ ready	@KHMYN
s:⏎ receiv	>GKLDj
s:⏎ rechnung	CEHJAk
s:⏎ recibido	?ILOOc
s:⏎ record	?K[MYD
s:⏎ reducción	eIGJB>
s:⏎ registration	[E6K=a
s:⏎ reminder	9IENDj
s:⏎ remit	cNKNLD
s:⏎ renew	=Ch<M<
s:⏎ renewal	]C?IMU
s:⏎ rent	^I?NIK
s:⏎ rental	>EKMIc
s:⏎ report	YK@NSH
s:⏎ request	HKB<Ke
s:⏎ rest	EFHNDa
s:⏎ return	0I?^Ka
s:⏎ review	EF;N;k
s:⏎ reçu	@IJMMf
s:⏎ ricevuto	IJCGHc
s:⏎ ricordiamo	BJJL@d
s:⏎ room	=M8Mh?
s:⏎ run	8J6LBo
s:⏎ runs	DEfHI?
s:⏎ régler	e?CG?I
s:⏎ saldo	L=CJFa
s:⏎ sale	HMEMIc
s:⏎ salt	?IJM]K
s:⏎ schedul	9i@HD=
s:⏎ school	BI_EZ?
s:⏎ schrijven	:eMMN@
s:⏎ se	4A:A5s
s:⏎ second	_K?LEJ
s:⏎ seguro	CH5IJm
s:⏎ seit	EDFHAe
s:⏎ sent	CKLMHb
s:⏎ sera	I[JM>[
s:⏎ service	3=^DFN
s:⏎ set	AJHNBh
s:⏎ shut	UJ<K7Z
s:⏎ si	5?::La
s:⏎ sign	<IQIeB
s:⏎ small	GOJOMa
s:⏎ so	]I=?WC
s:⏎ somme	=AGDGh
s:⏎ splatnosti	eEAE;@
s:⏎ spätesten	gGDQD3
s:⏎ st	Ra@I?G
s:⏎ start	(G?INo
s:⏎ statement	@A;LAn
s:⏎ stay	]M=OG[
s:⏎ still	VM:LIU
s:⏎ stop	=JM_;Q
s:⏎ su	eVHG<B
s:⏎ sul	=IAI]L
s:⏎ sunday	0F8H_R
s:⏎ suo	<;LD]S
s:⏎ sur	7VVA6T
s:⏎ t	bBl-'1
s:⏎ tag	;DCZ6_
s:⏎ take	8S;KBe
s:⏎ taken	JA:MAe
s:⏎ tarif	JF@NKf
s:⏎ tarjeta	F@iMJG
s:⏎ tax	9K@L6p
s:⏎ te	f707%^
s:⏎ technicien	@F>GWS
s:⏎ tempo	bKFHa,
s:⏎ tenancy	JKaLKE
s:⏎ term	[>EB<Y
s:⏎ termijn	]48BD[
s:⏎ termin	DA>IOa
s:⏎ test	BF^@KE
s:⏎ th	hENOO:
s:⏎ the	NAX8_D
s:⏎ this	^?Z8U;
s:⏎ through	/?mB=:
s:⏎ thru	>IeI@@
s:⏎ thursday	6I9Dg@
s:⏎ till	:ISJ_G
s:⏎ time	RA7I/h
s:⏎ told	HNAKFg
s:⏎ tot	H>hFZ:
s:⏎ total	W8aII>
s:⏎ tried	FBNOOb
s:⏎ tuesday	GJEMBf
s:⏎ tuo	::aA9M
s:⏎ two	eKaNF4
s:⏎ u	S;E:PY
s:⏎ uiterlijk	SC>G6V
s:⏎ un	QAG@=a
s:⏎ und	8?2CTk
s:⏎ until	B@p;27
s:⏎ up	ZYH=Z@
s:⏎ us	A??^PL
s:⏎ used	GLBIFe
s:⏎ uw	I<ALHg
s:⏎ v	BE8K9s
s:⏎ valable	BF:F>j
s:⏎ valid	AIeG?@
s:⏎ van	<XSE:O
s:⏎ vencimiento	]OAH=O
s:⏎ versamento	QEAC?W
s:⏎ versare	lJ>FE9
s:⏎ versato	<FMNMf
s:⏎ versement	SX[J:B
s:⏎ verser	eIHI=>
s:⏎ vertrag	II9[Ja
s:⏎ via	5aDGaB
s:⏎ virement	F@LGHc
s:⏎ visa	HHbNMC
s:⏎ visit	>I?KaI
s:⏎ visita	fJCKRD
s:⏎ voluntario	YA9HGO
s:⏎ vom	C?THaH
s:⏎ von	a;>LK_
s:⏎ voor	J::>VV
s:⏎ votre	ZHaFa5
s:⏎ vous	c=:OAP
s:⏎ was	;J;M?t
s:⏎ wasser	GHAKJf
s:⏎ we	j?WCED
s:⏎ week	TD(H_M
s:⏎ were	WM;MEX
s:⏎ will	0q<D*a
s:⏎ wir	eHLGAB
s:⏎ wird	5X1C2j
s:⏎ with	_8KDVB
s:⏎ work	[FZL=F
s:⏎ wrote	ELIOMa
s:⏎ x	BLDOIg
s:⏎ y	03E>cP
s:⏎ year	g@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	?H6C1q
s:⏎ you	9C%N__
s:⏎ you're	EN=Jp1
s:⏎ your	IOO;e?
s:⏎ zahlen	XLIH@S
s:⏎ zu	JG>F<g
s:⏎ zum	La;^7F
s:⏎ zur	8EaE^5
s:⏎ {x}	ZIc=>D
s:⏎ ¤	]G9F@S
s:⏎ ª	Z7?K<Y
s:⏎ º	]^:H<5
s:⏎ à	aT"[3U
s:⏎ über	DF8JGn
s:⏎ म	BLKMKa
t:! ! ⏎	aB8?bB
t:! ¤ #	Pa?I8O
t:! ⏎ #	EA=KdD
t:! ⏎ il	FL<B=j
t:! ⏎ je	FIbI[8
t:! ⏎ your	9H[LPQ
t:# ! ⏎	BL>N;m
t:# # #	R8@PDe
t:# # %	?WaMLD
t:# # .	JVV@[C
t:# # :	=DCL7o
t:# # al	FLBLEf
t:# # band	JNBNOc
t:# # bill	=KKMM_
t:# # c	<DVJ:X
t:# # datum	>MJNJd
t:# # del	8H7MFt
t:# # du	=H?YHg
t:# # emitida	DKJNLa
t:# # euro	;:^FBT
t:# # f	_IPG;H
t:# # h	EM<KEf
t:# # kč	_ECI@E
t:# # m	W;JF@X
t:# # on	Wc/F:K
t:# # pax	GNMOFb
t:# # r	5GWKI[
t:# # t	3A4IaR
t:# # tb	=GCMNi
t:# # uhr	5H=G5w
t:# # uur	;aBF:T
t:# # van	;AGNEm
t:# # vom	FMLOMa
t:# # will	@I_OND
t:# # {x}	Z[ND4C
t:# # ¤	P8PESQ
t:# # º	7C?L@r
t:# # ⏎	E:LDMe
t:# % #	aa[FU/
t:# % .	+MbI;K
t:# % :	cKKNHB
t:# % auf	AM7HAi
t:# % de	aI=E4Q
t:# % hasta	;KP>>]
t:# % jusqu'au	=KcJJI
t:# % off	7B+C4~
t:# % on	LGLF;Z
t:# % p	B;dA:G
t:# % penalty	ALAMHg
t:# % receiv	aOPOP?
t:# % si	aOKMJE
t:# % skonto	dB>FBF
t:# % to	aM@LAU
t:# % until	HGnML3
t:# % à	sILOO,
t:# % ⏎	E>_;.R
t:# . bis	)ALGY_
t:# . could	=MGLVa
t:# . date	<GHH<m
t:# . de	Mba@=8
t:# . due	bBEL?E
t:# . el	HIZKa@
t:# . if	dLEHa-
t:# . it	[>NKDR
t:# . kindly	iNML@<
t:# . kun	FKEIa>
t:# . last	VKCK?P
t:# . mahnung	8B@L@k
t:# . next	TBAJ/a
t:# . no	<L>F@k
t:# . og	BE:HMd
t:# . please	WI<Mc+
t:# . quartal	V^9=88
t:# . rate	pV:JI"
t:# . termine	BNDDo0
t:# . the	PX,COQ
t:# . we	bB?I6O
t:# . we'll	G?KNL_
t:# . you	HB5b:Y
t:# . your	4DUK:_
t:# . {x}	UaSL>?
t:# . ⏎	UBG=OU
t:# : saturday	iBNOJ9
t:# : {x}	Y].gg%
t:# : ¤	db2C<6
t:# : ⏎	aR8JFI
t:# a #	GHc=_8
t:# a .	1EbK8L
t:# a head	lD6GY;
t:# a iss	@KTMCT
t:# a m	<CkA]3
t:# a month	8Ka^2S
t:# a rata	_YCI;?
t:# a week	ZU5D6N
t:# a year	=^OZA>
t:# a ⏎	>FRHZJ
t:# abc #	7B^HDI
t:# al mese	7<DaAg
t:# am .	=Z?MYU
t:# am on	GCTCa@
t:# am to	AM[N^@
t:# am {x}	[H8E=Y
t:# and #	IH8EV]
t:# and we'll	M77L^V
t:# ante del	rE8H08
t:# approvato in	hBJNE:
t:# arriv on	<JINKg
t:# arrêté au	JMCLLa
t:# at the	[F>Ia@
t:# avant le	cHCEO@
t:# b #	@K?JaS
t:# b .	RHpMF.
t:# b :	DCFEg:
t:# b exp	EJfMH<
t:# b ⏎	G:PG+h
t:# back by	8MEL=j
t:# bill period	@MeLM=
t:# bis #	+D+=Rh
t:# by direct	BmKNK-
t:# by friday	nMKNN9
t:# by {x}	0WFFOk
t:# c #	/B[K6Z
t:# c .	FLcOL>
t:# c ⏎	:>1FlC
t:# cad account	DIKMNa
t:# can be	NNfKH6
t:# cm ⏎	FFIM;i
t:# come off	S[9HEM
t:# come out	^Q=NMB
t:# date :	1I=MBx
t:# date of	DNEOMe
t:# datum {x}	?C-KAl
t:# days .	QGZEM?
t:# days so	bL=LAH
t:# days to	RE9J^P
t:# days ⏎	ZJLL=S
t:# de #	[.@I=V
t:# de la	DD9D<q
t:# del {x}	D@]G3T
t:# delinquent after	aFLOMA
t:# desde el	DKAJEf
t:# di ¤	AHKONa
t:# drying ⏎	FJFNIc
t:# du {x}	GD3JEc
t:# due date	~H>M8"
t:# due {x}	QG6MHa
t:# e #	YC9LER
t:# e semestre	ZI?EZI
t:# e trimestre	HU;KE[
t:# each .	mIDH>9
t:# each on	k2JNK:
t:# each payable	cMOOO>
t:# ein :	:cMNNG
t:# emessa il	JLIOMa
t:# entro il	R>9?[N
t:# er pago	H]OOO7
t:# er plazo	U@LMMQ
t:# er semestre	?KFNMd
t:# er versement	a@HKFH
t:# eur .	MG>V=^
t:# eur bis	OQAG?X
t:# eur fällig	S=FNIX
t:# eur zahlung	FJDFbQ
t:# eur ⏎	mZ"DH;
t:# euro .	]JM03U
t:# euro a	YK;_<8
t:# euro è	d>ULFA
t:# euro ⏎	hlDH;%
t:# excl .	5[DJNS
t:# f #	?L?N=p
t:# fino al	[I;HBR
t:# for #	I:0G7s
t:# for the	^I+Q"[
t:# for your	Q7:JG]
t:# for ¤	2KJLLn
t:# from you	nI>>E8
t:# from your	lEU@>9
t:# from {x}	LHWJ@Q
t:# gb ⏎	HF<KHf
t:# giorni dalla	:FELIh
t:# giorni di	WGOG=Y
t:# giorni prima	IJL@Aa
t:# goes back	DJJOKa
t:# goes out	^J=NMI
t:# h #	JBAB@j
t:# h .	@B8GY]
t:# h del	ANaMHC
t:# h à	>J?KZ_
t:# h ⏎	I>RJ&g
t:# has not	eOOOM<
t:# has to	^MIK=H
t:# hasta el	UJ9Z@Q
t:# hebben wij	FEGOMa
t:# if it	dOIMM@
t:# if we	kMLJG7
t:# if you	1I;@1w
t:# in #	m8EMD=
t:# in credit	;EJNEh
t:# in drie	Z-KMJP
t:# in the	LFGL8_
t:# in two	F@NNN^
t:# is due	}31K29
t:# is on	]G@M>N
t:# is op	0=BNKr
t:# is paid	eM?MM@
t:# is to	aI>G6G
t:# issu {x}	JN=NMe
t:# iv trim	CKJNLa
t:# k #	:G8M<s
t:# k ⏎	_>CFd=
t:# kg ⏎	9BaJ?G
t:# klp ⏎	HMaMMB
t:# km h	9GVLNY
t:# kr .	JD?LCZ
t:# kr by	gMDLE:
t:# kr ⏎	}5#C/%
t:# ksh #	kB=LL7
t:# l #	O7DIB]
t:# l .	:;=KJp
t:# l ⏎	CKDMJc
t:# last date	]J9Me.
t:# leav your	_YAJM4
t:# m #	aE[K@<
t:# m .	?I?MDp
t:# m ⏎	4@PE5d
t:# mesi ⏎	47UH:X
t:# mile ⏎	@H^M>K
t:# mo {x}	HKHNJb
t:# mois ⏎	7ZaV>@
t:# monate bis	DZR>DO
t:# monate ⏎	5WbTB4
t:# month .	7HO[[A
t:# month commenc	5GYIJP
t:# month ⏎	.CXXAV
t:# more due	jHLON9
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GFF
t:# nd instalment	;BONNf
t:# nd part	Z>;GEM
t:# nd payment	CgNON4
t:# no later	bIB>BH
t:# of #	gLFC2A
t:# of your	a=IJ<L
t:# of {x}	QK>NGV
t:# off a	AK;JFg
t:# off when	JNANNb
t:# on or	Ri:D_*
t:# on the	^1BL?W
t:# on your	0TaLC_
t:# open .	YCEI@W
t:# p m	LX4bTE
t:# p per	9DbJJT
t:# paid in	2I_NIb
t:# paid {x}	lKXNL1
t:# pax s	CLJN<m
t:# payment of	u7KNL.
t:# per child	cKEBU7
t:# per maand	DV?P;Z
t:# per person	>HGM<m
t:# periodo ¤	aDCNNC
t:# pl ⏎	CNLOMb
t:# pm .	N>9KAb
t:# pm ⏎	6CYFNN
t:# pound .	cHDM@<
t:# r #	0GLFZf
t:# rd part	VH<JEU
t:# reach us	HIEICa
t:# receiv on	<MOOMe
t:# reward expir	<JfNN<
t:# rue des	aL[MD@
t:# s .	4EFKGm
t:# s ⏎	HMJOFa
t:# scad .	d<aNN5
t:# scadenza {x}	S=HMJU
t:# scaduta il	BFJONd
t:# server #	BGHNNc
t:# shall be	9VDLGf
t:# should be	gK=LR9
t:# st .	eFHK??
t:# st of	jHLON9
t:# st part	PA?KGT
t:# st payment	;iOOO8
t:# st quarter	b]HLK4
t:# t #	2@aJaG
t:# t m	GE>MbE
t:# t ⏎	8EML]R
t:# tb #	BHDNNd
t:# tb ⏎	EM9JCj
t:# te betalen	n@]J["
t:# teruggaaf aan	1GMNNo
t:# th and	]B;NUF
t:# th ave	dK]LI8
t:# th instalment	dDJNL?
t:# th of	2dGNIL
t:# tn ⏎	LMaMKC
t:# to #	19"Ce_
t:# to be	h32G2F
t:# to pay	nWKNI.
t:# to the	oIEL=:
t:# to your	1R@cAY
t:# to ¤	0YaIGG
t:# tot #	=DMGTU
t:# total ¤	9JNNMi
t:# u .	<EWIYH
t:# uhr ⏎	O:b@QA
t:# uiterlijk {x}	hKJMI:
t:# up to	iL@KE:
t:# usd ¤	DIKMNa
t:# uur ⏎	:^2A)i
t:# van {x}	>BFODh
t:# vence el	d=NNK4
t:# vervallen op	?G_LJH
t:# vom {x}	BC@K@l
t:# von #	f=<NKF
t:# voor {x}	MH^J]3
t:# will be	M^TJ3H
t:# will go	KaFMLH
t:# will leave	1JFJNa
t:# with the	aZKN@=
t:# within #	dL:MFB
t:# word ⏎	,IAKt3
t:# x #	],K=/Y
t:# x ¤	@A_JGQ
t:# y el	Y;>K=Y
t:# year .	?IZHGU
t:# zahlbar bis	sFLNN,
t:# zusätzliche ip	BGINOb
t:# {x} #	Z2&G7V
t:# {x} .	J^9LTE
t:# {x} pagato	;MIOOh
t:# {x} t	JO<NNh
t:# {x} {x}	0&?E8|
t:# {x} ¤	Ce[HG?
t:# {x} ⏎	JmaBF4
t:# ¤ #	LNON:V
t:# ¤ .	hFGR"L
t:# ¤ :	^U<I8?
t:# ¤ a	AQRB6a
t:# ¤ abonada	:CZMMZ
t:# ¤ al	6TWO?Q
t:# ¤ am	pO@IJ&
t:# ¤ ante	]@Aa)L
t:# ¤ au	RY(:9T
t:# ¤ avant	VF?X;L
t:# ¤ bis	aB[C=<
t:# ¤ bitte	gMFEDB
t:# ¤ chacun	AmCIC5
t:# ¤ con	3BbILU
t:# ¤ en	VXCE9I
t:# ¤ est	TcILF>
t:# ¤ fällig	Q0<LIW
t:# ¤ für	=G<IJh
t:# ¤ hasta	aEBHa<
t:# ¤ in	j;IKF9
t:# ¤ ist	h?;[5@
t:# ¤ iva	JL?IIa
t:# ¤ jeweil	aZBJE9
t:# ¤ jusqu'au	pKCLN3
t:# ¤ la	BaHLOA
t:# ¤ le	cR2a7<
t:# ¤ par	WVAQ9N
t:# ¤ por	bB?E=I
t:# ¤ pour	P?EDAW
t:# ¤ que	G<@F=i
t:# ¤ réglé	>YWLLH
t:# ¤ scadenza	PTDJa;
t:# ¤ se	TV@[:D
t:# ¤ sera	=cCJEK
t:# ¤ si	H[:__.
t:# ¤ tarjeta	33fMKY
t:# ¤ ttc	4Gf:4N
t:# ¤ von	U[LNO>
t:# ¤ vous	S?KLGT
t:# ¤ zahlbar	BCKMNa
t:# ¤ zu	[?:<<L
t:# ¤ à	]6=CEN
t:# ¤ échéance	K>@NMa
t:# ¤ ⏎	VQ0E:_
t:# ª rata	iIKKB9
t:# º b	L?3I4b
t:# à #	XB>K4W
t:# über einkommensteuer	HMJMLb
t:# ⏎ abonnement	DKLKLa
t:# ⏎ acconto	B=MMLc
t:# ⏎ account	W^DMM>
t:# ⏎ addebito	@MJLIZ
t:# ⏎ ausgestellt	KLHNLa
t:# ⏎ auszahlung	6><HFl
t:# ⏎ balance	d@HMJD
t:# ⏎ besteld	EFGNGh
t:# ⏎ bestellt	BJFL@k
t:# ⏎ betaal	cILIL=
t:# ⏎ betaaldatum	/aFHJb
t:# ⏎ betaaltermijn	R<?GIS
t:# ⏎ betalen	8CJHFj
t:# ⏎ bill	BG8KJm
t:# ⏎ bitte	hNFC?=
t:# ⏎ bonifico	b9FF?F
t:# ⏎ book	@M^LBH
t:# ⏎ bought	ILGONb
t:# ⏎ by	k;5A1>
t:# ⏎ canone	:X@MI]
t:# ⏎ card	53SNNl
t:# ⏎ charg	6=CMLl
t:# ⏎ check	;K<Mh@
t:# ⏎ clear	fIDMI;
t:# ⏎ clos	,D9L]b
t:# ⏎ da	cBa@5/
t:# ⏎ dagteken	EICMFk
t:# ⏎ dal	IL;MJk
t:# ⏎ data	a33J=X
t:# ⏎ date	RP5FBa
t:# ⏎ datum	[E=B6X
t:# ⏎ de	FW0F1j
t:# ⏎ deadline	V@A@TJ
t:# ⏎ debit	SZDKE9
t:# ⏎ delinquent	fKCLL8
t:# ⏎ delivery	X?:Hm1
t:# ⏎ deposit	?BILJi
t:# ⏎ der	^aIFK<
t:# ⏎ direct	2OLMJ[
t:# ⏎ due	U[.ADO
t:# ⏎ día	;E;GMa
t:# ⏎ eerste	U3GNAa
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	qE>B=0
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	MW*>3Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	hF^MK.
t:# ⏎ first	I^2H8O
t:# ⏎ from	EF;NLi
t:# ⏎ fällig	STRF0H
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aGMMGB
t:# ⏎ good	:CVJGT
t:# ⏎ graag	aKLL?D
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@COOMd
t:# ⏎ if	EIIK@a
t:# ⏎ il	VAID2^
t:# ⏎ in	LBUG.Y
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	aK>JBO
t:# ⏎ instalment	_>NOLH
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	aHLL?E
t:# ⏎ kontostand	GHINHb
t:# ⏎ la	QW8?7X
t:# ⏎ last	R=PAYK
t:# ⏎ laufzeit	GK.HFq
t:# ⏎ le	=5PA=m
t:# ⏎ must	lMLG>:
t:# ⏎ net	5>EGCr
t:# ⏎ new	hDKMG:
t:# ⏎ next	>KSD)h
t:# ⏎ office	HLINGa
t:# ⏎ on	WC<I>Y
t:# ⏎ ontvangen	ACOOOc
t:# ⏎ op	V:@KJa
t:# ⏎ order	PADMGa
t:# ⏎ pagabile	iBCAE9
t:# ⏎ pagamento	[a?IE5
t:# ⏎ pago	aJALGC
t:# ⏎ paid	#=5KJ~
t:# ⏎ pay	wA>GG3
t:# ⏎ payment	GUCF>a
t:# ⏎ per	:@>GBj
t:# ⏎ period	6CSFHW
t:# ⏎ periode	BJ>IJk
t:# ⏎ periodo	UH/LHa
t:# ⏎ plan	=ANJIb
t:# ⏎ please	VFZU,Q
t:# ⏎ price	BK=NJd
t:# ⏎ prima	KE;IAa
t:# ⏎ print	HNIOEc
t:# ⏎ prossimo	>aGGU:
t:# ⏎ read	JNIOKa
t:# ⏎ receipt	ELIOKc
t:# ⏎ rechnung	DJLNNd
t:# ⏎ rechnungsdatum	FLLNLc
t:# ⏎ return	EGZ=TI
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJHL,s
t:# ⏎ scade	Rd4FBR
t:# ⏎ scadenza	C4P9>f
t:# ⏎ se	l:BE=:
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KHE
t:# ⏎ solde	9GBJIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=ESNN]
t:# ⏎ tasso	@MjKK4
t:# ⏎ te	GEIH=_
t:# ⏎ term	W?ZI9I
t:# ⏎ terme	FKELGa
t:# ⏎ termine	jF5A9M
t:# ⏎ this	SaHG@G
t:# ⏎ to	T:NT3T
t:# ⏎ total	WmBHE'
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDDA8R
t:# ⏎ uiterste	U9DEIR
t:# ⏎ use	;GWF7Y
t:# ⏎ valid	8CNGCX
t:# ⏎ van	FI=NMj
t:# ⏎ vence	Z85BEZ
t:# ⏎ vencimiento	Q_@I>9
t:# ⏎ vervaldata	aDFNKD
t:# ⏎ vervaldatum	_XDAA7
t:# ⏎ vigencia	bAALKM
t:# ⏎ virement	=JNPOd
t:# ⏎ we	_L5>*V
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	)fHI@]
t:# ⏎ wij	CPIH@_
t:# ⏎ withdrawal	e]@IF0
t:# ⏎ wordt	7dCJIF
t:# ⏎ your	YH8HT^
t:# ⏎ zahlbar	](=DAK
t:# ⏎ zeitraum	GLHNLb
t:# ⏎ zu	aLLNMB
t:# ⏎ {x}	X%B?'^
t:# ⏎ ¤	b9EKJJ
t:# ⏎ à	fICGT7
t:# ⏎ échéance	P2NGCV
t:# ⏎ último	THC@KY
t:# ⏎ überweisung	GGDD=f
t:% # #	GNCOFg
t:% # ⏎	I_WHZ6
t:% . ⏎	BI?YCe
t:% hasta el	;KP>>]
t:% off ⏎	GLBNDd
t:% p .	5?bD?J
t:% receiv with	aOPOP?
t:% skonto bis	MD?GC[
t:. # #	">aH?g
t:. # %	OX]J9C
t:. # .	JaI?VD
t:. # :	R@9I:_
t:. # del	4a4JBa
t:. # for	MD@I?]
t:. # h	DMDKGf
t:. # is	gLXKB6
t:. # last	nLEN97
t:. # per	XH?N@W
t:. # shall	0XJMJk
t:. # toward	.F>NYa
t:. # up	fNFOI;
t:. # {x}	-^8KBm
t:. # ¤	dZO71>
t:. # ⏎	V;RM(Z
t:. : #	<JJMLg
t:. a .	;A[D@S
t:. ab dem	K@;IFj
t:. bitte überweisen	kBHH<<
t:. box #	GJ>JIe
t:. can you	_N_H95
t:. cerrado el	JICLBb
t:. chf #	D<;F@i
t:. could you	fK:ALA
t:. das geld	S?C>GX
t:. date amount	b8JNLD
t:. de eerste	YXTA3I
t:. de huur	Z[SKI9
t:. de nota	?IKMGf
t:. de wit	UDaLLG
t:. die übrigen	FLFKaC
t:. el próximo	AgHHH6
t:. el último	;a=XAJ
t:. er ist	a7>E>X
t:. et mme	9?ZK?W
t:. i'm away	EMCMGd
t:. if it	TM:EOR
t:. if this	SJV?LO
t:. if we	FGaZW>
t:. if you	IBHa_@
t:. if you'd	BNFaO=
t:. il se	H]^JG6
t:. il suo	BLgCa0
t:. it runs	CKiLL;
t:. it should	>MIMBe
t:. it was	AMbMDG
t:. it will	8BTICT
t:. it'll be	-d>KWF
t:. kun je	FKEIa>
t:. la próxima	<cHJ_0
t:. la quota	eKLIHC
t:. last day	fLXID6
t:. m .	LL:M@h
t:. maak het	fIDHC>
t:. me li	YKEH]9
t:. merci de	kJACE8
t:. möchten sie	INAb=K
t:. nandakumar ⏎	bCEKHA
t:. next meet	<LKN2p
t:. no .	9JaMGE
t:. og link	CI>J^S
t:. og recht	IJGL:j
t:. opzeggen kan	ILVR>?
t:. p .	FF4JEs
t:. pay at	eNMMH8
t:. pay by	dIGGS+
t:. please pay	lJfKG%
t:. post detail	JMKOIa
t:. pringle born	LMCNNb
t:. r .	CKCNDg
t:. rata importo	jCLOO8
t:. rate #	w4?ML-
t:. s .	KN;NJi
t:. scadenza :	q;3LJ3
t:. se non	dD5RR9
t:. se preferisce	I?WYCF
t:. si no	bHNTS%
t:. sie haben	/J6]8e
t:. sie können	SL=9XW
t:. sie müssen	?a>EFU
t:. t .	:B>LaJ
t:. tell us	ELG1q9
t:. termine ⏎	DLHLbB
t:. the current	INmMI2
t:. the first	*^CKD]
t:. the insurer	8GdMKD
t:. the last	GDbEZ>
t:. the new	6acL<B
t:. the next	GZ4I+c
t:. the other	bI?I=F
t:. the ¤	JVAJ:Z
t:. there is	_M<MJR
t:. to avoid	6L>^>l
t:. tu peux	fKDEA>
t:. u kunt	PJc0CL
t:. unles you	?MGXZG
t:. use it	AHaK:L
t:. vencimiento :	R;bI9E
t:. vous pouvez	8IVVU2
t:. we don't	cAKMKC
t:. we have	W;YCa5
t:. we hebben	BBIKEf
t:. we must	]M>a::
t:. we need	FHDbS7
t:. we will	M5GE@i
t:. we'd like	;LCG^I
t:. wir bitten	^KGHX9
t:. wir buchen	3aHJIH
t:. wir würden	DGLKKa
t:. wir zahlen	AFLMNb
t:. wir ziehen	UVJKH:
t:. wir überweisen	.BLLHr
t:. would you	gOEM>9
t:. y el	?HAJgA
t:. you are	RLQB?U
t:. you have	PJUf<9
t:. you may	5LaB:e
t:. you must	2Kp1J7
t:. you need	XK9HKO
t:. you owe	bNFMB@
t:. you will	3ERKAf
t:. you'll have	4LWJ@h
t:. your is	:HfNDH
t:. your next	@?>IMf
t:. your policy	LOcNM:
t:. {x} #	:FhLL>
t:. {x} ⏎	Laj=59
t:. ¤ #	uY7=74
t:. überweisen sie	fMMH=H
t:. ⏎ #	GFNDbK
t:. ⏎ a	=HBK<n
t:. ⏎ am	,W(=VZ
t:. ⏎ art	EH0HaN
t:. ⏎ bitte	BJ48r(
t:. ⏎ bolletta	ILJNMa
t:. ⏎ c	RHCK>]
t:. ⏎ call	EM>I?i
t:. ⏎ can	QOBCd5
t:. ⏎ could	dNJMA@
t:. ⏎ da	;B8>[]
t:. ⏎ dal	HGCI@f
t:. ⏎ das	T<4=;f
t:. ⏎ date	Q<MU%^
t:. ⏎ dated	@JJNCj
t:. ⏎ de	KCa<PI
t:. ⏎ den	J@A=eV
t:. ⏎ deposit	aLON?F
t:. ⏎ die	@O[96^
t:. ⏎ due	M<CM&j
t:. ⏎ el	G)TRWQ
t:. ⏎ en	aGCF:U
t:. ⏎ exam	^KEN=J
t:. ⏎ fait	<D4FRb
t:. ⏎ fecha	]GHL=P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKe
t:. ⏎ first	N+:GXX
t:. ⏎ free	KLQK<V
t:. ⏎ from	7D?MJt
t:. ⏎ half	9KGN@m
t:. ⏎ he	KM?>YU
t:. ⏎ het	I5SB0b
t:. ⏎ i	Z>5H;S
t:. ⏎ if	eC@TS9
t:. ⏎ ihr	8EoF7:
t:. ⏎ ihre	9OZDGT
t:. ⏎ il	U8WOLK
t:. ⏎ in	UF=I5a
t:. ⏎ je	GCdE:N
t:. ⏎ kindly	aOGH[6
t:. ⏎ l'assemblea	GIGJh8
t:. ⏎ la	2HK1Mj
t:. ⏎ las	:F=E^Q
t:. ⏎ last	7G3YTa
t:. ⏎ le	U5H;QX
t:. ⏎ les	CA?D9n
t:. ⏎ letzter	WHRW?D
t:. ⏎ mail	FJ<GBi
t:. ⏎ new	=GHOCl
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	>L?G;p
t:. ⏎ nos	?F9B6p
t:. ⏎ nous	Ra;B7Y
t:. ⏎ office	<L@J7q
t:. ⏎ on	Dc[;5@
t:. ⏎ op	:;2FiD
t:. ⏎ order	@IDMDi
t:. ⏎ pay	jD=JDA
t:. ⏎ payment	<KJNJf
t:. ⏎ prochain	KLLOb@
t:. ⏎ se	J=1aQB
t:. ⏎ send	dMDIV/
t:. ⏎ si	0>@[fB
t:. ⏎ sie	PBBF@]
t:. ⏎ sign	AK=I8n
t:. ⏎ su	Z:tH='
t:. ⏎ tell	KNJ<gB
t:. ⏎ the	jR6B:O
t:. ⏎ this	aFUJ;D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	HK=ag1
t:. ⏎ tu	XOaF@,
t:. ⏎ unles	kLCEG:
t:. ⏎ uw	_@X>?C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NHe
t:. ⏎ votre	0Z[CUD
t:. ⏎ we	_^)=R@
t:. ⏎ we'll	Hd;KUE
t:. ⏎ we're	;ICM@j
t:. ⏎ wij	X_Q@/F
t:. ⏎ wir	YI6DMP
t:. ⏎ you	XF"6X^
t:. ⏎ your	<GKGGe
t:. ⏎ {x}	6>RLA_
t:. ⏎ ¤	C.CG4o
t:. ⏎ à	]GTH:S
t:. ⏎ übrigen	CHDM>g
t:: # #	F09BMp
t:: # %	N@RE:T
t:: # .	P>e>EF
t:: # :	8H:IHo
t:: # a	9FYD2^
t:: # am	IGgIQ<
t:: # avant	fMHKC=
t:: # by	bG5B3O
t:: # days	T?UGV@
t:: # del	IMZXD@
t:: # días	AIiLJ7
t:: # eur	_V5?KE
t:: # euro	[aXM+3
t:: # h	FKjN<8
t:: # hrs	>FTIaM
t:: # monate	??=]A_
t:: # month	YCGE8Y
t:: # on	L<YG<M
t:: # p	BAKa8H
t:: # pm	5?WVNP
t:: # to	QO?OLa
t:: # uhr	EJ8K4s
t:: # year	7ElHB;
t:: # ¤	_]N>*F
t:: # ⏎	L+P7H^
t:: a #	_H8NEV
t:: adèle rochat	BJJMFd
t:: avant le	TJ5EcD
t:: c #	>J;NGq
t:: chf #	Q^TF@>
t:: cs #	HMINFa
t:: dal {x}	aBVFc3
t:: de #	?E=N=h
t:: del {x}	fEeI;0
t:: du {x}	7RrJ<3
t:: f #	FMIOaA
t:: fam .	;JkLC8
t:: ferrero marco	T@FGFQ
t:: from #	CAcNKB
t:: from {x}	NOgON:
t:: h .	>F9O?n
t:: hasta el	PE;b[7
t:: invoice #	>NOOLc
t:: j .	ILCNMb
t:: m .	4>DFT_
t:: p .	a?PJDB
t:: t .	DH<NBj
t:: we will	8jCMI:
t:: {x} #	K<^BCN
t:: {x} .	1?OQHb
t:: {x} a	]E@I?S
t:: {x} bis	7AcM7I
t:: {x} date	kIOL?9
t:: {x} t	JM2KCp
t:: {x} to	/HVH8U
t:: {x} {x}	AJ"ZCt
t:: {x} ¤	U7=T_I
t:: {x} ⏎	aCDWDL
t:: ¤ #	W^PD=E
t:: ⏎ #	b]7G9=
t:: ⏎ el	d5UAR?
t:: ⏎ en	WD@I4b
t:: ⏎ la	A@HIL]
t:: ⏎ le	I>8CAb
t:: ⏎ su	@@dG8L
t:: ⏎ vóór	fIIJ?=
t:: ⏎ {x}	oa>C?-
t:: ⏎ ¤	ff8HG(
t:? dan moet	ANDS0[
t:? give us	INKaR>
t:? laat het	EKTUO;
t:a # :	IL@MHc
t:a # euro	3_=Da@
t:a # zone	FNHOFe
t:a # {x}	W<kJA/
t:a # ¤	2VOHAZ
t:a # ⏎	:@6E:t
t:a . {x}	AJlNH5
t:a . ⏎	1:[B5V
t:a c #	ID_K:M
t:a check by	gLABA9
t:a cheque for	7JMMCk
t:a copy of	>N>Mi;
t:a fine of	gOCIC=
t:a las #	<IKEO]
t:a m .	:CcB^:
t:a month .	BEYM;[
t:a month ⏎	-=a]DU
t:a más tardar	Z<1ZIH
t:a new one	YD4]SG
t:a pagar #	YW?NI>
t:a pagar ante	YDKK:S
t:a pagar en	hHNLN9
t:a pagar ¤	Q]@LI2
t:a partir del	=ERD<b
t:a partire dal	HHH[?X
t:a rata #	MaFL=B
t:a second payment	eLOOO:
t:a week ⏎	8H=I=m
t:a year .	;DFSL^
t:a {x} #	Z=gJK)
t:a ¤ #	YH:C7X
t:aan je uitbetaald	A=MNNc
t:aan m .	1GMNNo
t:ab # ¤	H@>FFb
t:ab . ⏎	aO3F7[
t:ab am {x}	<aIMLF
t:ab {x} ⏎	>D[=8U
t:abc # {x}	=EfKH>
t:abgabeart zeitraum betrag	@G=MEm
t:abgeschlossen ⏎ #	+;LMNv
t:abo läuft bis	ILYWI@
t:abonado : #	>L^LJG
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	BADNIh
t:abrechnungszeitraum {x} bis	EKBLJc
t:abrichthobelmaschine eur #	bGLLK?
t:abschlag # ¤	K7EMM]
t:academic year #	XD>ILL
t:account # #	8:>MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@L?"
t:account ending #	?^:MCX
t:account for #	dLNOJB
t:account for the	X==LKX
t:account number :	?OLOLf
t:account on {x}	K2GLKj
t:account statement ⏎	BI6LAu
t:account up to	cM@KCL
t:account ¤ #	aCLLCI
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	OU?LDR
t:addebito in conto	;QVIFV
t:addebito {x} ⏎	@UU?@S
t:added to your	ZG=K>O
t:addres : #	aI6M?W
t:after # year	<K>KCi
t:after {x} .	RJRH:]
t:again on {x}	@NINAh
t:agenda : ⏎	JJFKbB
t:agm on {x}	<LAJYU
t:agreement come to	MOhNM9
t:agreement is made	HL=LJf
t:agreement sign :	LNCNGa
t:agreement you sign	NI@NLa
t:agreement ⏎ this	LM@MLa
t:al più tardi	J<:[YH
t:al vier jaar	KKGJEc
t:al {x} .	^:7LUK
t:al {x} :	DKDNLb
t:al {x} ⏎	8GJI4f
t:alle ore #	KLmKI8
t:alle sech monate	CM:H>i
t:also bis zum	[M]SC6
t:altri # mesi	ERXF=S
t:alumno : hugo	<DINJg
t:am . ⏎	AK9N[a
t:am : {x}	4=JI4e
t:am to #	AN@N^J
t:am {x} #	X9]E<C
t:am {x} .	(=I;Xa
t:am {x} und	e?OB7H
t:am {x} ⏎	O4k9B?
t:amende minorée #	gMHMO;
t:amount : ¤	G6ZW<S
t:amount due #	9GJN>i
t:amount due :	AODK'e
t:amount due ¤	s4HKW.
t:amount rs #	ALEMIb
t:amount to pay	tBKOM,
t:amount will be	6aKNKV
t:amount ¤ #	VATB:Q
t:amount ⏎ #	]aAJG:
t:an die eigentümer	<MLOMe
t:an dies angebot	>JFEZQ
t:an end on	8J]IEL
t:ancora fino al	<J]?TD
t:and come to	NOjNN7
t:and cost ¤	:LJWIe
t:and ends on	HMaNKB
t:and fit bathroom	gKOOM:
t:and includ {x}	[IaLI=
t:and no later	hLX?>0
t:and reopen on	CMDMbE
t:and send it	MLELd9
t:and should be	TK7J7g
t:and the other	aJCM?N
t:and will be	5U2MEr
t:and {x} .	GB>BHe
t:and {x} ⏎	?K?L?i
t:and ¤ #	^aMI>8
t:anno in corso	GNgMK;
t:annual general meet	;H@KZP
t:annual meet :	IMKM;e
t:annual statement ⏎	FIBMJe
t:annuo ¤ #	?d8IMU
t:ante de que	dI=^D7
t:ante del {x}	JM_YW9
t:anterior ¤ #	R?CONV
t:anual # ¤	6TgSD7
t:anzahlung erhalten sie	?LJLJb
t:appel de fond	JMEOMb
t:appointment is on	KMFEk6
t:approv ¤ #	5HDMIj
t:approvato in assemblea	hBJNE:
t:apt # ⏎	FK=NEe
t:are # days	cLGNBB
t:are clos from	NOCNMa
t:are due on	UFGN^4
t:are enclos .	dEFMM>
t:are requir to	aHbCA7
t:are to be	;M@GYb
t:are up on	RMoNG.
t:are ¤ #	YFBF:S
t:arriv on {x}	5GVEB_
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;Ba>;Q
t:art . #	3RJYWJ
t:as follow :	iWHMJ1
t:as you asked	_>9HCZ
t:ask for a	FJ<EaL
t:ask for the	cJHL<D
t:ask us to	=NGKdC
t:ask you to	WNaKI3
t:asked for by	BNJL@d
t:assessment is payable	aMNOP@
t:at # #	0IY_BL
t:at # %	dHOKED
t:at # .	5H2<>w
t:at # :	WG]?R6
t:at # am	[JOK0M
t:at # on	7H=N;m
t:at any branch	eLDNI<
t:at midnight on	1J]HHK
t:at no charge	?KFIYW
t:at noon on	^IVH:C
t:at the agm	=NJNKh
t:at the corn	CNJOFb
t:at the desk	FDNP2c
t:at the first	[JDN:N
t:at the latest	dIBJ5H
t:at the office	MK?DYP
t:at your request	?G?MHj
t:at ¤ #	i>5T>B
t:attiva dal {x}	?AU?=X
t:au lieu de	>dDIGE
t:au plus tard	T?BSOP
t:au {x} .	<TVHb>
t:au {x} ⏎	>[5G+i
t:auf # ¤	iBDTL3
t:auf ihr konto	7CCKIi
t:auf unserem konto	u7@HE0
t:aufzug ⏎ rate	pHINL/
t:aura lieu le	CbEJW>
t:ausgestellt am :	GN9N>m
t:autolettura : dal	HH7Ih@
t:automatically . ⏎	aAJXCA
t:av # ⏎	>FeMK>
t:avant le {x}	3TDV]V
t:avis de contravention	=NKMEi
t:avise ante del	=L@Jd>
t:años . ⏎	@@MG[J
t:b # #	[FBJ@S
t:b # .	DbALa4
t:b # ⏎	>B6I=k
t:b : #	QFHL?T
t:b a #	IGELGb
t:b ¤ #	jBJNA>
t:b ⏎ validity	GJDKDa
t:baby is due	6HBMMc
t:back . ⏎	EK=KT[
t:back on your	LB>J:_
t:back on {x}	ALFNDf
t:back to the	>IVJUM
t:back to us	8N@@[R
t:back to you	4KBKAo
t:back to your	5ETLEa
t:bakker omschrijv vervaldatum	<LLOMe
t:balance # ⏎	DD,JDt
t:balance : ¤	Z:TI8N
t:balance due ¤	O:KL?T
t:balance ¤ #	C-[FLa
t:bank account by	<KDK>j
t:bank on or	aEDLJM
t:bank said no	fFHMF;
t:bank will be	b=9Ib4
t:based on your	cK6NH]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOOM:
t:be able to	TLaD9F
t:be added to	FY@NIV
t:be at the	:JANX[
t:be back on	FLEOBf
t:be charg on	@a?LJH
t:be charg to	IbTG@>
t:be clos for	>L3MDp
t:be collect from	GGIOEe
t:be collect on	;eAMIA
t:be credit to	[E@L>Q
t:be debit on	QN6KEZ
t:be done by	LM3G[S
t:be finish by	9M.M;r
t:be grateful to	dOKMF<
t:be hand in	QMBGf2
t:be here by	ZNHN?U
t:be in by	NK8F9a
t:be in our	jH>W6=
t:be in the	aH=GNL
t:be in your	6;OF1m
t:be lodg by	BKEKh7
t:be out of	8FPJOa
t:be paid by	GHIIBa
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
t:be with the	>K@C[S
t:be with us	VH/aIB
t:be with you	.H8HFt
t:bedrag van ¤	^0KNMO
t:bedrag ¤ #	2g<GGQ
t:bedrag ⏎ #	e;FNH@
t:been payable by	ANONLa
t:before it ends	CObAGG
t:before we close	PM>^S=
t:before {x} .	.FKI@o
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI=U
t:begin : {x}	AKJJ@a
t:begin on :	AK5KiB
t:begin on {x}	JM^GY<
t:begin {x} ⏎	LMjL>:
t:beginn : {x}	6F=F?h
t:beginn {x} #	CLkL;7
t:beginn {x} ⏎	:?PI<W
t:behandlungen vom {x}	GLEONc
t:bei zahlung bis	iNMNL3
t:beitrag für den	aJGMKD
t:beitrag von #	a<?XHH
t:beitragsnummer # #	;JKOGh
t:beitragsrechnung zur kraftfahrtversicherung	fCDICB
t:bescheid für #	GMIMKe
t:bescheid vom {x}	XZ>J@9
t:bescheid über einkommensteuer	ALHNJe
t:beste klant ⏎	D?ILAi
t:beste ouder ⏎	?HBJq/
t:bestellen sie bis	<G=:^R
t:betaalt in twee	iCIJ?<
t:betalen # eur	G8GLE_
t:betalen : ¤	a;DIa?
t:betalen bedrag ⏎	iAMNM9
t:betalen in drie	aDFNKD
t:betalen voor {x}	4B<IWh
t:betrag # eur	^VLNJ4
t:betrag # ¤	2hGF=a
t:betrag : #	b>CMLI
t:betrag bis spätesten	_JIJ@F
t:betrag nicht bis	XBD@GQ
t:betrag statu ⏎	iCLMM9
t:betrag wird am	3ULMMR
t:betrag ⏎ #	QEIN@R
t:beträge von ihrem	CfIKK8
t:between # and	DKDOBh
t:between {x} and	<FJKS[
t:bezahlen ⏎ #	mBGNL5
t:bezahlt am {x}	aDWMFA
t:bijdrage : ¤	SYLL^8
t:bill date :	VG3JB_
t:bill date {x}	dI=LAD
t:bill is ready	>aHN@T
t:bill no .	.KBNL{
t:bill period :	DL8MLm
t:bill period {x}	a<bJH<
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G1FaM
t:bis zum {x}	M:LQWK
t:bis {x} ⏎	8UHONZ
t:bitte begleichen sie	iNKLG:
t:bitte bis zum	QD9Wc5
t:bitte bis {x}	YI>Z9U
t:bitte überweisen sie	s?FG6;
t:bitten um ausgleich	ZHJI@S
t:bloccato fino al	>R6F>i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTF
t:book . ⏎	aKLM:H
t:book by midnight	GMBNCd
t:book for {x}	]LFO[;
t:born : {x}	KNGNCb
t:born {x} ⏎	?F5JYX
t:bought {x} ⏎	=HcG=E
t:bourse en troi	6GJKIj
t:brandstetter ⏎ bis	kJ@D:6
t:bring it on	7JBMbK
t:brought forward #	BFKLHc
t:buchen ihn ab	;aIMLD
t:buchen wir am	ZSCHI3
t:bulletin de paie	HMGOKb
t:by # am	4HSGe?
t:by # pm	WF/ZZ=
t:by bank transfer	<JDMFg
t:by card on	HM=NOe
t:by card ¤	fFINJA
t:by card ⏎	<JfNN<
t:by close of	]I5HFP
t:by direct debit	#bNH:V
t:by you on	oIFMD2
t:by your bank	BFFMIg
t:by {x} .	"FQ<Ps
t:by {x} ;	SKDN5a
t:by {x} and	ZE5GSM
t:by {x} please	<HAMU^
t:by {x} your	>I8AIq
t:by {x} {x}	_J=K@K
t:by {x} ¤	iJIMI<
t:by {x} ⏎	/>M?Lk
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
t:can be collect	>GJN>f
t:can be seen	DMGMBb
t:can be used	-FaE6Y
t:can you get	aNHKCD
t:can't make it	ZOC?X<
t:capital work ¤	X>IKBQ
t:card automatically .	cAKMKC
t:card on file	Vf9VB,
t:card on {x}	?UMa6U
t:card will be	bV=LJ:
t:card you paid	AM>MFf
t:card ¤ #	Q:UG=U
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	8R[]>E
t:cargo abono saldo	BC>KKi
t:cargo en cuenta	QaHKK4
t:carol by candlelight	BLAE<g
t:carte de stationnement	LMkLK3
t:cash or card	JI>I;b
t:ce # ⏎	JL>NGh
t:ce lo dica	<J3SZG
t:certificate for your	IMbMJ?
t:certificate number #	LN?OMb
t:certify that the	?IWMG[
t:cette somme avant	gLEHA>
t:cette somme pour	bMMLKA
t:chang our term	EMANKf
t:charg to your	8WUGAR
t:charg ¤ #	Gl?_9&
t:charge # ¤	dKMLM@
t:charge . ⏎	<K9KEl
t:charge card automatically	cAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>EHW
t:charge of ¤	N=IMK[
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AFAM:h
t:check will be	8HBE@k
t:check ¤ #	@JKNNa
t:cheque no .	ANHNKe
t:chez vous le	@@[@NP
t:chf # #	aSZG:B
t:chf # each	cMOOO>
t:chf # ⏎	hf=<%9
t:christma . lesson	LOIOHa
t:chèque n #	:JOPOh
t:ciao a tutti	DNGJg9
t:cimitero chiude alle	DL?KCf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LUX
t:cliente # #	JMIOMa
t:cliente ⏎ la	LMaOKD
t:clos : #	BMKOBi
t:clos from {x}	FN=MDn
t:clos on {x}	?NCMa[
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MN=OHe
t:co # #	Q@aI?A
t:code # l	ENIONa
t:collect it by	9GEMa[
t:collect ¤ #	T[@LK=
t:collecte des sapin	INLN>d
t:come in on	;K?NCk
t:come off the	8FiFAB
t:come off your	ab6E=@
t:come out of	R[;NJC
t:come out on	[?HL?L
t:come to a	<J[K>O
t:come to an	>IRJEU
t:come to its	6HaG;J
t:come to ¤	]HIM@I
t:comme suit :	CBHNIc
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	ELaCFB
t:como muy tarde	N:PZ7M
t:compte # #	IMJOMa
t:compte de l'élève	BJJMFd
t:compte de la	a?CICH
t:compter du {x}	GKaJGE
t:con # días	HIBaAP
t:concepto cargo abono	BC>KKi
t:condomino : ferrero	T@FGFQ
t:confirm that the	=NKNFb
t:consegna cialde :	KKFMBd
t:conto entro il	6;DB6o
t:contract eindigt op	FJhTH4
t:contract end date	>JaHLA
t:contract price ¤	eA>FLA
t:contrat # #	IF5L@r
t:contrato de arrendamiento	JMaLJF
t:contratto scade il	NMcML@
t:copia di cortesia	CKFOLe
t:corso dal {x}	GJfII=
t:cost ¤ #	SREV9N
t:could i have	fONNE:
t:council tax #	nHDMN7
t:council tax ⏎	fJLOO=
t:cour en troi	tKKLL*
t:cover : from	KM5ONn
t:cover : {x}	LM?MLb
t:cover start :	KL7NJl
t:cover start {x}	MOdOO<
t:cover will stop	@NCNOa
t:credit to your	>EHNHe
t:crouch {x} mrs	KLBOMb
t:crown court on	INCNaC
t:crédit ⏎ {x}	ILKNJa
t:cs # date	ALFNKe
t:cs # ⏎	CKFM@h
t:cualquier entidad colaboradora	JCHHEa
t:cuenta # #	:@FLJn
t:cuenta ante del	O?KJ?a
t:cuenta de ahorro	ADDHEg
t:cuenta de la	_ZHJC;
t:cuenta ⏎ desde	FLAILd
t:cuota # de	a4ELIL
t:cuota # ¤	3:WTEg
t:current account statement	EJFNDg
t:current month :	AHFMMe
t:current term ends	KJCKMa
t:customer # #	AKLOOg
t:customer name :	NOAONa
t:customer no .	_L?OKJ
t:d # ⏎	<EIK@c
t:d . pringle	LMCNNb
t:d d .	<MJOMg
t:d o b	EM5LJm
t:d'ici le {x}	BJXL;a
t:da pagare #	T96I>X
t:da pagare entro	r>HI[+
t:da versare entro	FDIJBa
t:daan visser ⏎	bBHLGA
t:dal {x} .	GNSe5H
t:dal {x} al	G<UGLS
t:dal {x} ⏎	+6a4RM
t:dan moet uw	ANDT/[
t:dank für ihre	SKBCe<
t:dans la boîte	bNKIU;
t:das geld bis	ILIEaI
t:das geld ist	6GEJFk
t:das geld nicht	SDT<EU
t:das wasser wird	FHBKBh
t:dat kan tot	]J;RP8
t:dat niet ?	MOEe=K
t:data di emissione	DBAMHf
t:data di scadenza	1RiHI?
t:data valuta descrizione	FEHKHd
t:date : {x}	A>WD9Z
t:date amount ⏎	scHMC%
t:date d'envoi :	KNHOHa
t:date de la	HMFOLa
t:date de prélèvement	*vJLL-
t:date description charg	S=JGFS
t:date detail out	DJJNKc
t:date due :	pMIMD0
t:date due date	UFAJ>O
t:date expiry date	VA>JDP
t:date flat garage	c@MOHA
t:date for payment	oEFMH4
t:date for the	RKFLa@
t:date item amount	BAIL@c
t:date libellé débit	DGKMIe
t:date limite de	W@6^GJ
t:date next payment	VA>JDP
t:date of birth	HL@MHq
t:date of commencement	EM1NJq
t:date of expiry	:FlIH8
t:date of issue	aD5FAX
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
t:date {x} ⏎	J2KEOa
t:date ⏎ {x}	vDYKB%
t:dated as of	KMCMMd
t:dated due amount	3JMONn
t:dated {x} .	VL;LDb
t:datum betrag ⏎	QEIN@R
t:datum splatnosti :	YHCG@L
t:datum vystavení :	hKFJB9
t:datum {x} ⏎	RCZE9L
t:day . ⏎	UI:JOU
t:day for payment	GE>K=a
t:day new day	EJIK;l
t:day with us	:JXG5[
t:day work :	HM4KEm
t:day {x} ⏎	7HEH1f
t:days . ⏎	SIaIFA
t:days of grace	cLGIH7
t:de # #	TVBE@N
t:de # %	NJ3JGa
t:de # a	WD3I8i
t:de # euro	=?DMFi
t:de # h	GKBL?g
t:de # mois	CDgBBB
t:de # personn	Y@CMCR
t:de # ¤	[N@I;Q
t:de # ⏎	XADL;W
t:de chf #	f?<FD?
t:de emisión :	FKINFd
t:de facturación :	EN>NKe
t:de février :	Ua:N;C
t:de l'élève :	BJJMFd
t:de la comunidad	aUFH;E
t:de la cuenta	FLAILd
t:de la facture	BHDNLf
t:de la ley	FF:DAm
t:de lucie morin	aMLNJ@
t:de nacht van	LJGMCf
t:de no hacerlo	BG^I@J
t:de nota van	DMLNIc
t:de nous faire	IKKF_@
t:de pago :	Tb9F^:
t:de pago {x}	-KJKMs
t:de paie ⏎	KBGNGf
t:de paiement :	RU6E[H
t:de piano payable	fMOOO:
t:de piano troi	EHIMKa
t:de plein droit	=FgB@A
t:de su cuenta	=aEMZ?
t:de un año	JKeGIA
t:de validité :	EKbJHB
t:de votre compte	4rCJH/
t:de votre part	NHOa[/
t:de week van	GJEL<d
t:de ¤ #	YL[9-L
t:dear customer your	;GZOJM
t:dear member ⏎	@JZMLT
t:dear tenant ⏎	rIJMB.
t:debe llegarno ante	LFXAV;
t:decorrenza : {x}	9IiIE>
t:decorrenza {x} ⏎	=B]HBW
t:deduct from your	XjFNH2
t:del # %	lICLI9
t:del # al	TC'>YT
t:del puerto ⏎	WKYWC;
t:del {x} al	a?PC+Q
t:del {x} e	BMCNJg
t:del {x} hasta	GNkLJ5
t:del {x} ⏎	D:L?Eb
t:delen : ⏎	p8IJ?5
t:delen aan je	A=MNNc
t:den betrag am	:YHLIU
t:den betrag bis	RGFC@]
t:den betrag von	KbLMN;
t:den eingang ihrer	JM@ILd
t:den ferien geht	ILAJIc
t:den zeitraum vom	aJGMKD
t:deposit of ¤	aCDLGF
t:deposit ¤ #	n>CL?:
t:der beitrag für	Y>ALGO
t:der beitrag von	iNKNJ4
t:der betrag wird	/[JMKN
t:der vertrag läuft	JHdDFB
t:dernier jour pour	F[;_P;
t:derrama # #	_a8MH0
t:derrama para el	kCJGH6
t:des tilleul ⏎	DJKLaF
t:des troi vallé	IKENJb
t:des {x} et	DMJNHd
t:description charge ins	ANNONa
t:descrizione dare avere	FEHKHd
t:desde el {x}	S7e>ID
t:desde {x} ⏎	?BX<CR
t:detail debit credit	BGINKg
t:detail out in	CJIMJe
t:di # euro	]/MB0Q
t:di # mesi	EES<A_
t:di # ¤	[W<E_/
t:di {x} #	=JCMh<
t:di ¤ #	[M5>1Y
t:die # ¤	[d<B:A
t:die beträge von	CfIKK8
t:die zweite halbzeit	FLFKaC
t:die übrigen termine	FLFKaC
t:direct debit .	>W>K?a
t:direct debit :	?VKKGT
t:direct debit of	;MHNLc
t:direct debit on	6XJK?X
t:dit bedrag vóór	DBCFaW
t:dividend of #	=MKNHa
t:divieto di sosta	LMIN>e
t:do not have	6L>GDj
t:do not want	HOKf<F
t:dob {x} ⏎	=BNH6h
t:doc no .	DMGOKb
t:doit nous parvenir	WH;ZRC
t:domain renewal invoice	hCNLO:
t:don't charge card	cAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DLJOJe
t:draw is on	;KBMYT
t:drei raten zu	dHKNI?
t:drie delen aan	L4LNNa
t:drie keer ¤	h>DMI<
t:du # au	<G:HaJ
t:du {x} #	SF5GDX
t:du {x} .	FPA=Fd
t:du {x} :	GABK9b
t:du {x} au	GGVG1^
t:du {x} ⏎	:2r:C>
t:dublin # :	IMFM4m
t:due # ⏎	<GFK8g
t:due : #	TEBL[6
t:due : ¤	8P?L2l
t:due amount ⏎	S2CIFS
t:due by {x}	ELCNKa
t:due date :	_3)Ea:
t:due date amount	x4KLI-
t:due date flat	c@MOHA
t:due date of	6LCK@m
t:due date tuition	aKONLB
t:due date {x}	"=7GU~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZACO
t:due in your	5DHN<n
t:due on :	iJANA:
t:due on the	kHKON8
t:due on {x}	^JIN]=
t:due to be	=M6M9p
t:due to you	/B<J9u
t:due {x} .	6D?NCo
t:due {x} :	kOOPO6
t:due {x} paid	=MOONd
t:due {x} {x}	?HIMLc
t:due {x} ⏎	N?-H_S
t:due ⏎ {x}	v@CKF*
t:dura hasta el	AMa@<M
t:duración . el	A=VIDT
t:débit crédit ⏎	CHHMHf
t:décembre : #	^HIM7S
t:délai de paiement	T?BGaF
t:délivré le {x}	FKeLG>
t:día de pago	cJKKM=
t:dû # ¤	r<>JK.
t:e # #	aG@NHD
t:e f .	MIVL@P
t:e termijn ¤	@HLNLa
t:e termina il	KNbMJC
t:e trimestre #	YW=MHE
t:each . ⏎	fNHLI;
t:each on these	fFKOL=
t:each payable by	cMOOO>
t:een jaar verlengd	KNAb@C
t:eens met de	:K=<i<
t:effective date :	:HOID^
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	AIXL:a
t:ein sepa lastschriftmandat	DHLKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF9
t:eingang ihrer kündigung	NN@ILb
t:einstellgebühr # .	[a?>;/
t:el # y	Y;>K=Y
t:el banco el	BdAJFB
t:el importe ante	ZLHD>M
t:el ingreso ante	lKLL7:
t:el recibo de	JFDG@b
t:el tejado sr	bGLLL?
t:el {x} .	PR;D[N
t:el {x} ;	T]99XI
t:el {x} el	;CGMHh
t:el {x} hasta	:LS;DZ
t:el {x} y	D]T<9O
t:el {x} ⏎	I8O3TW
t:emessa il scaduta	=HKOOg
t:emisión {x} ⏎	gF5LIA
t:emitida {x} ⏎	^K>GDO
t:en cour jusqu'au	ILaCFF
t:en cualquier entidad	JCHHEa
t:en la app	ZG9d2E
t:en la calle	FM?K?g
t:en la cuenta	a^2:+G
t:en la junta	;GCJ^N
t:en met {x}	P:5a6b
t:en recepción o	PHBZ;V
t:en su cuenta	MXO>4T
t:en tres pago	aSMOI9
t:en troi fois	Y3EKEQ
t:en troi versement	Y@BHEO
t:en une fois	X_FK>D
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCKBn
t:end date :	>JWHHO
t:end of its	FNaNOE
t:end of the	WHB_=N
t:end on {x}	8LeRC>
t:ending # on	]R5KFG
t:ending # will	CaRNND
t:ending # ⏎	=cZMD=
t:ending in #	DbAGLH
t:ends on {x}	^A<QDM
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;IKKFc
t:entre el #	Y;>K=Y
t:entre el {x}	CFCNDh
t:entre le {x}	><=JaS
t:entreguen # ¤	lMMJE6
t:entro il {x}	P6)<Oc
t:er bijna op	@;aG?O
t:er ist fällig	e8HMIC
t:er pago #	H]OOO7
t:er versement #	AAMNOa
t:erhalten sie in	?LJLJb
t:ersten neuen abschlag	LbMKG?
t:erteilen . wir	DGLKKa
t:erteilt . bitte	g<JKD=
t:es de #	YJ@]FB
t:es el {x}	SD6=VT
t:es sind zu	aNOPP@
t:escrito hasta el	FJ;R]H
t:est garanti jusqu'au	GG<K?j
t:est valable jusqu'au	CLqIV-
t:estimat tax ⏎	lEOOM7
t:estratto conto al	IGHLJc
t:et main d'œuvre	ADnD83
t:eur # by	iKDMDC
t:eur # ⏎	hT=C67
t:eur . ⏎	PT@YCI
t:eur zahlung bis	FJDFbQ
t:eur ⏎ due	dIMO:=
t:eur ⏎ nächster	4DLL:l
t:eur ⏎ zahlbar	H@IKH[
t:eur ⏎ échéance	[Y6KI5
t:euro # .	mE6DA:
t:euro # ⏎	y8,E=.
t:euro . ⏎	PCO=EX
t:exces ¤ #	=I]NOU
t:exigible le montant	dJLMM<
t:expedición {x} ⏎	;CjI=7
t:expiration date :	@FMIDW
t:expiry date next	VA>JDP
t:f # #	C=QI<a
t:f # ⏎	BL?OMj
t:f . rozeboom	GLDNBi
t:f . ⏎	_I?LJF
t:factura # #	CIKNKb
t:factura n #	AHGOMf
t:facture # #	<IJMLk
t:facture de #	aZMNM;
t:facture de régularisation	IIFNKc
t:facture du {x}	WD;KF_
t:facture vers le	IGLMIc
t:facture ⏎ échéance	iE;NM7
t:factuur # #	L7;KGf
t:factuur # datum	@KDMIf
t:factuur van ¤	c;FIMC
t:factuurdatum {x} ⏎	T?SGBO
t:factuurnr . #	<MAOLh
t:faktura # ⏎	i?ELG:
t:faktura ⏎ datum	'JHJDy
t:fall due on	fE2I9E
t:fall to be	iNVMH4
t:familie brandstetter ⏎	kJ@D:6
t:fase # {x}	GLFNJc
t:fattura # #	AEGNLj
t:fattura # del	MG8LHa
t:fattura n .	X?CNNT
t:fatura tarihi :	dA7F;C
t:fecha concepto cargo	BC>KKi
t:fecha de cargo	XNQF>I
t:fecha de compra	=HaLDM
t:fecha de emisión	bA2JAQ
t:fecha de nacimiento	ILCNHf
t:fecha de vencimiento	^3M=9L
t:fee for the	GbBNLE
t:fee letter of	aILNLB
t:fee of ¤	Q=FLDW
t:fee ¤ #	;XUG<Y
t:fees ¤ #	RaGJH4
t:ferien geht es	ILAJIc
t:fermé du {x}	LL8NJi
t:ferrero marco int	T@FGFQ
t:festgesetzt # ¤	sAKNI-
t:fill in the	ENJMb>
t:fin de la	;B[C=O
t:fin de validité	HLhLL8
t:final balance ¤	T<EMJY
t:final date for	dIAJ[7
t:fine if paid	hMKON9
t:fine of rs	hLDNE:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	SJJY>M
t:fino al {x}	MW8BB_
t:first aid certificate	ELaL=G
t:first half ¤	X>NNLL
t:first installment ¤	fOPPO;
t:first of each	a;ENOR
t:first payment :	dFNOM=
t:first payment due	I<NOLa
t:first payment on	eCOPN=
t:first time on	P]=KIJ
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOOM:
t:five work days	GMAMFc
t:flat # #	AM9NHl
t:flat garage total	c@MOHA
t:fois : ⏎	g:GJH?
t:follow : ⏎	sAINK2
t:for # #	cIbMH6
t:for # days	.HNJ?g
t:for # month	-:hK8Y
t:for # on	CMENaF
t:for # year	5I@G@l
t:for # ⏎	:K3K?p
t:for : callum	<HAMDk
t:for a fixed	JMkBG7
t:for a new	9LaD8T
t:for a year	4^ZZV.
t:for another year	9C0k3Z
t:for good on	bELI<F
t:for jury service	JN>MXN
t:for one year	;KhJH=
t:for payment :	dDBLAB
t:for payment by	?MNOLb
t:for the first	PD8I[R
t:for the fridge	FMFLaB
t:for the moor	7KEKGi
t:for the new	<H;KaZ
t:for the next	8_@aER
t:for the period	:IJJCa
t:for the price	AL3K@p
t:for the quarter	^I@HFI
t:for the spring	bJFL^5
t:for the term	DIHKaC
t:for the winter	AN?NGe
t:for the year	]>AC3U
t:for this month	OK?KI[
t:for three year	8HgDBH
t:for twelve month	LLbLIE
t:for two year	8GpJ=5
t:for you ?	EL=i:B
t:for you on	5I<LaX
t:for you to	ZI5LYL
t:for you until	aL]IU-
t:for your book	WILMj8
t:for {x} and	bI@MM?
t:for {x} to	/H4MYa
t:for ¤ #	81"^Gr
t:forfaitaire # ¤	jLHJM:
t:forma de pago	Li:F=F
t:fr # #	5:CJAr
t:fr # tn	LMaMKC
t:fr . #	aa'?*B
t:frai de #	1I<I@s
t:frai médicaux #	<@bKFE
t:frau mag .	EH:LHj
t:frau ursina caduff	LMCMMa
t:free . ⏎	HM<MaT
t:free cancellation until	DG;3[Q
t:free of charge	@FYEQM
t:fri {x} mon	GIIM6l
t:friday {x} .	:JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gNFNMG
t:friend of the	:A[LEM
t:frist von drei	KMaGMF
t:from # :	9>bFNH
t:from # am	7J=MEi
t:from # pm	CK=MLa
t:from # to	;G9KgC
t:from to ⏎	DIbMB@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@IFJ
t:from your account	Wa>IHB
t:from your card	dA4EDK
t:from {x} #	HLjK99
t:from {x} .	fEBD>M
t:from {x} and	EK[J>T
t:from {x} so	bMXMD;
t:from {x} to	KBgDCD
t:from {x} until	;HKEUV
t:from {x} up	AMhLH;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OJC4s
t:fund ¤ #	cAELC@
t:fällig am :	A7^I2S
t:fällig am {x}	_5EMHO
t:fällig gewesen am	1@GNGp
t:fällig werden :	Q]7G83
t:fällig {x} ⏎	P2<D?l
t:fälligkeiten : ⏎	eiBM@&
t:février : #	W]EOK5
t:für # ¤	9ZAV:]
t:für # über	HMJMLb
t:für das jahr	b<BBIH
t:g # #	>F]KEM
t:galette des rois	;IDHU[
t:garage total ⏎	c@MOHA
t:gas safety check	FM:NaO
t:geb . {x}	;AUI8a
t:geboren am {x}	LNCNEc
t:geboren {x} ⏎	IK<OMh
t:gebrauchte abrichthobelmaschine eur	bGLLK?
t:gebühr # ¤	a<I[CN
t:geht es am	ILAJIc
t:gekündigt wird .	:FYN8Q
t:geld nicht bis	aM=AKO
t:geldig t m	BGP=9T
t:geldig van {x}	MNoKK3
t:gesamt # eur	N?IF4c
t:gesloten op {x}	LNFNGa
t:get it to	ZMDCT@
t:get one free	JN9NBg
t:get ¤ #	KCAIBa
t:gewesene folgebeitrag ist	?MKNH]
t:gezin bakker omschrijv	<LLOMe
t:gilt noch bis	HGeFCD
t:giorni . ⏎	HNBLFb
t:give us your	?MBDi7
t:go out on	HD4M?g
t:goed om te	HIBBCf
t:goes back to	9HGMFh
t:goes off on	3i9KEC
t:goes out of	GgHMN5
t:goes out on	e8-LIH
t:good up to	>C[JDO
t:gst ¤ #	3WHNMb
t:guarantee on your	ELjNK6
t:guten tag frau	GKCKFb
t:guthaben # ¤	2>dFB[
t:guthaben von #	6KHKLk
t:gültig bis :	EJiKK>
t:gültig vom {x}	HKiIC:
t:h # #	]LeKJ8
t:h # h	BL>NDm
t:h # ⏎	NF6AKa
t:h . ⏎	DJYGc8
t:ha tempo fino	eDILDE
t:haben wir am	@E_GFO
t:haftpflichtversicherung wird der	.LLNLp
t:halbzeit . die	FLFKaC
t:half of the	aI@I4U
t:half price until	HMFM?^
t:half price ⏎	?MBIJb
t:half year from	MJ<ML^
t:half year to	_GYID@
t:half yearly charge	?CGNMg
t:half yearly in	DKNNNa
t:hallo zusammen ⏎	pD0;E-
t:hanno tempo fino	3L:G:m
t:has been cancell	CM?KMh
t:has been extend	HMeHH=
t:has been receiv	bLD[6@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI9[
t:has to be	lDAa_"
t:hasta el {x}	D7<8Za
t:hasta las #	6Gn>3F
t:hasta {x} ⏎	M<UAQK
t:hausratversicherung ⏎ beginn	JNaK<Q
t:have been payable	ANONLa
t:have it by	NF-SM^
t:have not receiv	>NMMJd
t:have the money	ONAC;]
t:have the ¤	oMJJE5
t:have this by	iMIKV>
t:have to be	QM_XP2
t:have to pay	UM9GBU
t:have your check	oNGK71
t:hear from you	*AKaYI
t:hemo recibido su	FJGMKb
t:het bedrag van	a1KNLK
t:het contract eindigt	FLaMM>
t:het ons weten	GK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MCQ
t:ho # #	GNeMJ=
t:hofer gmbh lambach	=IIJHc
t:hogar # #	F?DNNi
t:hoja de la	IJJL;i
t:hold it until	VG4JNY
t:hold the date	iMLON7
t:höhe von #	O@GLIY
t:i # ¤	;<kFCC
t:i e .	U][IC5
t:ich bitte um	^NJIS=
t:ich mich bis	AMHI=f
t:id # ⏎	aH;LBa
t:id : #	FMEOJd
t:id : de	@E>N?d
t:if it is	aJMKAD
t:if it isn't	GKbA]>
t:if the money	jNDGC;
t:if this is	lLBER2
t:if we don't	>HWQa:
t:if we have	eJGH;D
t:if we haven't	WKaA?<
t:if you book	8LBH8p
t:if you can't	AND:j=
t:if you do	IJ>fER
t:if you don't	ALMg6C
t:if you have	9L[=RW
t:if you haven't	;I=aMM
t:if you order	?M7F9o
t:if you sign	FNJJ>b
t:if you want	FLa]<=
t:if you'd like	XEQM];
t:if you'd rather	YNG_=@
t:if ¤ #	W@:A>X
t:ihn ab am	;aIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	^Q@LH=
t:ihre anfrage vom	MNENHb
t:ihre anzahlung erhalten	?LJLJb
t:ihrem konto ab	>bNNOC
t:ihrem konto de	:cMNNG
t:ihrem konto ein	EeHJK9
t:ihrer haftpflichtversicherung wird	.LLNLp
t:il cimitero chiude	DL?KCf
t:il contratto dura	MNdLN;
t:il contratto scade	NMcML@
t:il contratto è	LLg@G=
t:il importo ⏎	9GLOMj
t:il scaduta il	=HKOOg
t:il suo abbonamento	FEbC=H
t:il tuo abbonamento	L@KDCa
t:il {x} .	OLH9aK
t:il {x} ⏎	LFC7jC
t:im monat .	G;ZIUP
t:im monat ⏎	UKaZ8A
t:imola lugo ⏎	LLcMK>
t:importe # ¤	C^*G@[
t:importe : #	NRXG=I
t:importe fecha límite	G@aLJI
t:importo # ¤	PU@G@P
t:importo da pagare	s?LMD/
t:importo ¤ #	Ya:ID>
t:importo ⏎ #	^.BF9H
t:in # payment	fCNOO=
t:in . ⏎	Xa>K;F
t:in a #	ENGOBi
t:in advance charge	DKNNNa
t:in assemblea il	hBJNE:
t:in by {x}	LH4IST
t:in conto il	IaKNI@
t:in corso dal	FHdIH@
t:in de app	CMCb9O
t:in de week	GJEL<d
t:in die zweite	FLFKaC
t:in drie delen	L4LNNa
t:in drie keer	YdDKE,
t:in drie termijnen	cCJKI@
t:in een envelopje	aLAH:O
t:in force since	LN?OMb
t:in force until	EKPI@W
t:in full by	bJ?IAJ
t:in höhe von	W?AKFU
t:in one go	nF?LA6
t:in our hand	VLJ[<G
t:in respect of	=NaONR
t:in teilen zurück	?LJLJb
t:in the book	SLCMb>
t:in the draw	CNIOLb
t:in the hall	INFM7m
t:in the office	QK@TVH
t:in the post	8JCKTd
t:in the shop	WK5HVK
t:in the week	1GaK;V
t:in three instalment	@KOOPa
t:in tre parti	Q?FNGW
t:in twee delen	TPFH=I
t:in two part	U??MIV
t:in writ by	=J2]PX
t:in your account	#>=HSt
t:in your area	KLGKAc
t:in your bank	)49I2~
t:in your name	@LgLZ8
t:in your road	EM=NaT
t:in your street	HOEOIa
t:in ¤ #	PBdME@
t:inc . ⏎	BMGMJd
t:ingang {x} ⏎	JIaLJC
t:ingangsdatum {x} ⏎	B?pE?2
t:ingreso ante del	JKKKa8
t:inicio : {x}	:GKH=[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	1GMNNo
t:inscription . #	;KOPPf
t:inspection due :	BEoL'?
t:installment of ¤	cHEOOD
t:installment ¤ #	g<INMI
t:instalment # of	P8?JIW
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNF:
t:instalment due date	a8MONF
t:instalment of chf	cMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	+_CLH_
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n>CIJ5
t:instead of {x}	ZK:KF]
t:int . #	V3;E@S
t:into your account	-?ELab
t:inv # ⏎	[<CK?L
t:inv no :	BKFLCk
t:invoice # #	7MFNFp
t:invoice # due	1KMNEp
t:invoice # ⏎	QAAI;T
t:invoice date :	aJGLII
t:invoice date {x}	eMHOG>
t:invoice no .	3LGNM{
t:invoice no :	3KKNAr
t:invoice number #	qMIML0
t:invoice ⏎ date	;LJNFk
t:invoice ⏎ due	~GFMA"
t:ip # server	BGHNNc
t:is book for	PB1JPZ
t:is clos on	8L:N:q
t:is due by	GaPIa&
t:is due for	8D]I<L
t:is due on	T8/KaK
t:is due to	0HhH=M
t:is enclos .	dK=NIX
t:is fixed for	FN<NaH
t:is for one	>KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINGb
t:is good for	@NoLD1
t:is good through	8L_OLO
t:is good until	<L]L^:
t:is held until	VJ5MGU
t:is made on	YL=MJT
t:is not a	:I=I8m
t:is now due	dLJOL@
t:is on its	=ICL=j
t:is on the	WK;NaF
t:is on thursday	CLYDd:
t:is on {x}	BH>I?g
t:is over on	E8_HAK
t:is paid by	iK=LK<
t:is paid in	hMINL8
t:is payable by	kNOOO6
t:is payable on	BLDMJb
t:is plann for	X@FM@P
t:is ready .	3bGNd>
t:is to be	~D,H0,
t:is up on	%?eD7J
t:is your to	XNZJC@
t:is your until	=OnLE5
t:is ¤ #	iE*B(K
t:issu : {x}	]H=LSC
t:issu {x} ⏎	cBKEQC
t:issue date :	CLENGf
t:issue date expiry	VA>JDP
t:issue date {x}	aITMFC
t:ist am {x}	2JY?Gd
t:ist bei uns	CMDGEb
t:ist bis zum	TK;Xa8
t:ist fällig am	j6DLD>
t:ist vom {x}	FLAMEa
t:it . ⏎	CF5J2p
t:it back by	EK>CXX
t:it by {x}	<G>IOi
t:it can be	7LjI6F
t:it ends on	FIoPC1
t:it has to	YMID5S
t:it in the	YK@EOK
t:it in your	/JEK<q
t:it must be	BL7DfP
t:it no later	cK:7[4
t:it off by	M:HGXZ
t:it on {x}	;L]K8^
t:it out by	KK?G9a
t:it reach us	mMHD99
t:it runs out	EMeMN?
t:it should be	?NHNDe
t:it stop on	9MaHMN
t:it to me	gNFJ:>
t:it to the	UK8K;e
t:it to us	RL??b0
t:it to your	W?ANGR
t:it up by	jM9J;@
t:it was due	6MGNFj
t:it will be	0?RI8^
t:its end on	EMlLL7
t:iv trim .	CKJNLa
t:jaar tot en	JMWH>S
t:jaar verlengd .	MNBaAD
t:je uitbetaald :	A=MNNc
t:jeweil # ¤	QcFLJ9
t:jeweil per lastschrift	AcIKL>
t:john smith ⏎	>NEOIi
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAW?7Q
t:k # ⏎	<F>N=n
t:k . ⏎	FLINEa
t:kan t m	=G:cOI
t:kan tot en	MJ)[i"
t:keer ¤ #	iTAIG4
t:kindly let us	bLBHO:
t:kl # ⏎	=KaKFK
t:konto ab :	>bNNOC
t:konto de #	:cMNNG
t:kontoauszug # #	FKLNKa
t:kopie für die	aFFLIH
t:kraftfahrtversicherung {x} rechnungszeitraum	gDFJE=
t:krijgt van ons	?EAHaY
t:krijgt ¤ #	=IKHGd
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	=AJONe
t:kundennummer # #	BHCJFe
t:kyle renshaw born	LJ@MId
t:können sie bis	0NW4e4
t:kündigen sie bis	AM:g@?
t:l'eau sera coupée	LMKNDa
t:l'ordre du jour	:NA=k:
t:l'élève : adèle	BJJMFd
t:la cuenta de	g_:H?/
t:la cuenta del	i@AG:K
t:la cuenta ⏎	FLAILd
t:la cuota #	aYGKF8
t:la date du	Z?YF@E
t:la invitiamo a	aMGJHF
t:la junta del	5DAIPa
t:la junta extraordinaria	ELGNDc
t:la lettura del	GN?Fe<
t:la ley #	GF:DHk
t:la preghiamo di	dIAD<J
t:la prova di	AWfIC7
t:la période du	EKKOLc
t:la période en	MMeKJ9
t:la quota di	eKLIHC
t:la somme de	IFKJMa
t:la sua patente	JM>NJd
t:la sua polizza	MLfNM;
t:laat het ons	BJWaI7
t:landlord gas safety	MMENMb
t:las # :	8HaAHP
t:las # h	@L_LCH
t:last date for	[GXKc*
t:last date without	bNGMFB
t:last day :	4KRC=Z
t:last day for	W;H>KP
t:last day of	(Fa<2Q
t:last day to	C@.[o2
t:last day with	=MPI;a
t:last day work	HM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKD>
t:lastschrift {x} {x}	AbIKM@
t:lastschriftmandat erteilen .	DGLKKa
t:later than #	NC;h@>
t:later than {x}	EJBKKe
t:laufzeit # monate	=X]XC3
t:le : {x}	3Zc:;E
t:le avant le	VL9aP6
t:le compte de	_@DH9W
t:le feste .	IMFMBc
t:le goff ⏎	EMJO<j
t:le montant ⏎	dJLMM<
t:le reste #	PLH_?>
t:le rogamo que	dJGKF?
t:le {x} #	J^aK@8
t:le {x} et	WWVEP@
t:le {x} le	O]LMG@
t:le {x} ⏎	I0P[9Y
t:lease : {x}	IE9LDk
t:lease begin on	KNaMGD
t:lease expir on	NOaHa4
t:lease is up	?MRMJT
t:leav us on	8F?EEl
t:leav your account	g[>HJ&
t:leav your bank	dHCF]1
t:leave your bank	9jELM7
t:left . ⏎	BFHM;a
t:left : #	<J[JZ0
t:left on your	U[RNI<
t:left us on	JMFMIb
t:leistung zeitraum netto	CJcFCB
t:les # ¤	[[A?@D
t:lesgeld in drie	cCJKI@
t:let me have	LOIIa9
t:let me know	<N<GeG
t:let us have	jI8>S(
t:let us know	:JRZKM
t:letter of {x}	^I@MJI
t:lettura del contatore	GN?Fe<
t:libellé débit crédit	DGKMIe
t:lieu de #	>dDIGE
t:liever niet ?	8HTm+1
t:limite de paiement	dA;GIC
t:limpieza parqu serenazgo	PaJHD=
t:line . ⏎	JMGNMb
t:llega hasta el	MNdIH=
t:llegarno ante del	LFXAV;
t:lodg with the	MF?LRY
t:look after your	BFQL?V
t:look at your	?J@N8n
t:look for it	PGCL<a
t:look forward to	RMFJaA
t:look out for	K?9H2f
t:loonstrook periode #	HN?MJf
t:loopt af op	F0fGCH
t:loopt t m	;FU87T
t:loopt tot en	WJaR??
t:los # ¤	XIL@?T
t:lr # kxd	?LXM=T
t:lucie morin ⏎	aMLNJ@
t:lugo ⏎ validità	LLcMK>
t:läuft bis zum	KNrDK1
t:läuft noch bis	IM?LKf
t:límite de pago	XA=FBQ
t:líquido # ¤	>DJMMe
t:m # ⏎	KC=MBe
t:m . et	:?;KBq
t:m . on	THdI:?
t:m . ⏎	>HQS_E
t:m n .	P@KKFX
t:m n ⏎	gIKML;
t:m {x} ⏎	D?Y@9U
t:maak het bedrag	hHILH<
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
t:mensualité : #	fMHKC=
t:merci de nous	JJ@W];
t:mese . ⏎	8E9d3Z
t:mesi . ⏎	IB?FO_
t:met een jaar	HM:f??
t:met {x} .	Y=>XTM
t:meter # #	HNHOJa
t:meter read by	GNHGb>
t:mietprei # ¤	bEMNN@
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	G2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mir bitte bis	@NFBcE
t:mit ablauf des	@JCIDc
t:mit einer frist	:I[UF9
t:mo {x} do	HKHNJb
t:mode de règlement	Va7JCE
t:mois . ⏎	>9)d=a
t:mois de décembre	DGCMBj
t:monat . wir	;EFHa^
t:money in by	aOLMDE
t:monsieur ⏎ votre	GCjI>@
t:montant # ¤	La6HFG
t:montant : #	HM9EC]
t:month . the	9JSa^5
t:month . ⏎	JA/ACo
t:month commenc on	@KSNLR
t:month commenc {x}	DMjNN6
t:month ¤ #	j<@HGF
t:monthly service fee	=HELMg
t:moor arriv on	7KEKGi
t:more due on	jHLON9
t:morin ⏎ #	aMLNJ@
t:mot avant le	AKIWY4
t:mot runs out	LMfNL:
t:moved out on	IO;OMf
t:movimiento de la	FLAILd
t:mr b .	=G>LCg
t:mr t .	KIMNBf
t:mrs a .	ML<NKg
t:mrs d .	aICNNH
t:mrs p .	MKHNKa
t:ms r .	ML?OLd
t:mump röteln #	EKAMEh
t:muss bis zum	UNAaE=
t:must be in	pK9?a*
t:must be lodg	AM[J^4
t:must be paid	aK>LAH
t:must be receiv	^J=BUB
t:must be with	AF1YQ^
t:must have it	SK=a9J
t:must have left	9MkA3G
t:must have your	QH8[XE
t:must pay the	BNHMFb
t:must reach the	6DGaVI
t:must reach us	IG<@XY
t:must tell us	GN:UZ?
t:mutuelle des troi	IKENJb
t:muy tarde el	D?QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@bKFE
t:ménage de #	Y@CMCR
t:müssen nicht tun	?a>EFU
t:n # #	?AAF?o
t:n # ⏎	[7[F6L
t:n . #	?LNIAd
t:n . osei	XD>ILL
t:n º #	05PHCe
t:nach den ferien	=H:G8p
t:nachzahlung # ¤	j4>E?Q
t:nachzahlung von #	n9HLH5
t:nandakumar ⏎ payment	bCEKHA
t:nata il {x}	IK>N6k
t:nato il {x}	HJ=M;k
t:nd payment on	hDNOK?
t:need it by	kNBG;?
t:need to be	OJf@R)
t:need to know	CJ[b:@
t:need to pay	GJ@IEa
t:net # days	eJIMH;
t:net # ⏎	k@RJ:8
t:net pay #	-:_MGh
t:net à payer	QK9J@U
t:netto # ⏎	5>MJFl
t:netto ¤ #	8;FMMi
t:netto ⏎ #	CJcFCB
t:new balance ¤	oMOJH2
t:new day ⏎	GLIL;i
t:new york ny	gBNOL;
t:next bill date	aEdKG5
t:next check up	;F;KbM
t:next inspection due	=CgDB4
t:next meter read	DGJN9i
t:next payment due	TZ<HCJ
t:next scan is	3FFLQ]
t:next schedul read	8>@GCm
t:nicht . ⏎	>L8HUa
t:nicht bis zum	RNA]J@
t:nicht tun .	DbBWE@
t:niet betaald .	hLMLJ8
t:niet eens met	:K=<i<
t:night from ¤	ELLNJd
t:no # #	;FaL<O
t:no # ⏎	BDWI=Q
t:no . #	GCeCKM
t:no . :	=KGMJi
t:no : #	4H:J7~
t:no : cs	HMKMGa
t:no cs #	BMJNMc
t:no earlier than	:NbB5]
t:no hard feeling	8J>jV7
t:no later than	Z?E[T>
t:no longer be	@LVMIO
t:no más tarde	aGCKa?
t:noch # ¤	RD=DAW
t:noch bis zum	=Ga?2V
t:noch bis {x}	EG<K?m
t:noch zu zahlen	aOKGJF
t:nog niet betaald	dLBKHB
t:nog te betalen	M:BLKX
t:nog tot en	>LdY4C
t:non oltre il	TEFW<R
t:noon on {x}	UNBY:Y
t:normally ¤ #	GOGNKa
t:not a bill	EI@MCf
t:not for you	GL<p2>
t:not have to	6L>GDj
t:not later than	PEP8UN
t:not paid by	SM@LIS
t:not receiv it	>NMMJd
t:nota # #	N@NOOV
t:nota di credito	FILOLa
t:noth to pay	4GDM>r
t:notice . ⏎	Sa9J4P
t:notice date :	IMHHIb
t:nous au plus	6L5gIF
t:nous avant le	7L8[U?
t:nous avon bien	EHIJ?f
t:nous faire parvenir	SFHAa<
t:nous vous remercion	aKECZ8
t:now ¤ #	LA[Eb8
t:nr . #	3=aDK]
t:nr datum betrag	QEIN@R
t:number # #	fGPID@
t:number # ⏎	_DVK=E
t:number . ⏎	;MBNKk
t:number : #	PHIJ>X
t:number ending #	BKKNIa
t:nur # ¤	AI7G;k
t:nur noch bis	8Ga>:S
t:nur vom {x}	KN@NLd
t:nº # #	?DINMe
t:nächster termin :	3CJKSb
t:né le {x}	@KTMGT
t:o # #	YI;KBT
t:o . box	GJ>JIe
t:o b .	EM5LJm
t:o por transferencia	WH@EFV
t:of # %	PIRJ9Q
t:of # :	[H9LBP
t:of # is	WK9MIS
t:of # minut	9G>MEm
t:of # month	FMaLMD
t:of # on	8b;NMO
t:of # was	GBJONd
t:of # will	UA9ME[
t:of # ¤	a6BMMH
t:of # ⏎	p>FC.?
t:of birth :	JNDNIf
t:of birth {x}	JODOKb
t:of chf #	cMOOO>
t:of each month	;_=LGU
t:of eur #	dNMNGB
t:of expiry :	LNeON<
t:of expiry date	IHgM@8
t:of issue :	IJJMIb
t:of r #	^W>K?D
t:of rs #	JaNJ?Q
t:of rs .	SU;I_A
t:of s ¤	?NLONb
t:of service :	HObMJ?
t:of the month	aBEEDK
t:of the old	JNcN<F
t:of the season	;MDTCa
t:of this notice	?M@I[S
t:of your account	Wj=CC)
t:of {x} and	WL;NIX
t:of {x} to	[LaON:
t:of ¤ #	WTKH<T
t:off if paid	<JILLd
t:off on {x}	>F@K;r
t:off when you	JNANNb
t:off your card	LV5C>Z
t:offen # ⏎	;?@LAg
t:offen . ⏎	hEZI?9
t:offic are clos	BNGNJb
t:office by friday	dOI?3[
t:office no later	SN?W:S
t:office of the	=L>L>o
t:ohne abzug bis	aNLKKB
t:om # uur	?B>KGd
t:om te weten	HIIACc
t:omschrijv vervaldatum voldaan	<LLOMe
t:on . ⏎	X@@JC]
t:on : {x}	GI@H)k
t:on account #	b<OPPH
t:on account for	dLNOJB
t:on account ¤	aENNHF
t:on file :	<AIMLa
t:on its way	3ZCL=c
t:on or about	AYAL<c
t:on or after	*SDE@t
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	aLMNMA
t:on sale until	LNCLEb
t:on the back	]C?J>O
t:on the day	TFBL?W
t:on the first	p6<I@:
t:on the last	3SNI?a
t:on the register	7M]MWK
t:on the van	OM?LaL
t:on these date	fFKOL=
t:on your account	@9gJ@I
t:on your bill	W[EOM>
t:on your card	21aE5b
t:on {x} .	I6PNUT
t:on {x} :	HGSL@Y
t:on {x} ;	L=2?V_
t:on {x} and	QQSI-W
t:on {x} at	@FSGNY
t:on {x} for	PK5a<Z
t:on {x} or	BKGIKe
t:on {x} so	[I]J3A
t:on {x} to	DAnNE6
t:on {x} will	RC]M>J
t:on {x} with	7IaLBF
t:on {x} {x}	SV8K>W
t:on {x} ¤	aH_MM4
t:on {x} ⏎	HFa9QG
t:on ⏎ #	-<OKDn
t:one line .	JMGNMb
t:ontvangen ¤ #	:DEHKg
t:ontvangt ¤ #	:ILLKf
t:op # en	EFEM>e
t:op je salari	HmGF<4
t:op onze reken	cD=D<O
t:op uw reken	75UEIa
t:op {x} .	g5&2]G
t:op {x} en	NWWOP@
t:op {x} {x}	VCBL<a
t:op {x} ⏎	aGT4W2
t:open balance #	:JIMGj
t:open balance ¤	:GJOOg
t:open ¤ #	_HFK@F
t:opvang daan visser	bBHLGA
t:opzeggen kan tot	GK;g8O
t:opération débit crédit	EEIKGe
t:or after {x}	HNXK:[
t:or before {x}	PC1<3e
t:or just after	LR<GDU
t:order # #	HJHOGe
t:ore # :	GJPX:Q
t:ore # del	=AgBBF
t:ore # ⏎	<FIE1k
t:other amount due	aKONLB
t:other ¤ #	h@INH?
t:our account by	hJEFC=
t:our hand by	QMKa=K
t:our record show	NMbL[7
t:our ref :	CKINKc
t:our ¤ #	S<>MNV
t:out . ⏎	CL?LSc
t:out for the	XB<K;[
t:out in balance	CJIMJe
t:out of date	DKpNH0
t:out of service	MO?OMc
t:out of the	3HJCo6
t:out of use	<H1IDm
t:out of your	Ng4GFB
t:out on {x}	aGDDX?
t:out paid in	BFOPOb
t:outstand : #	dI<J;H
t:overmaken : ⏎	a>GNBI
t:overzicht gezin bakker	<LLOMe
t:overzicht van uw	W5DLKW
t:owe you ¤	2JHMGo
t:owe ¤ #	gBFHDA
t:owe ⏎ service	@MXMFN
t:owing ¤ #	a8EDY%
t:p # #	BJDNMd
t:p . a	5?bD?J
t:p . nandakumar	bCEKHA
t:p a .	L@RIBT
t:p m .	S>1cXC
t:p o .	GJ>JIe
t:p s .	>EINBi
t:paga ante del	FCLKd<
t:paga entro il	eJKMI?
t:paga hasta el	dIGGD@
t:pagabile fino al	kK;C>5
t:pagar # ¤	aX;B=6
t:pagar ante del	Z?BH8V
t:pagar ¤ #	W[<IC6
t:pagare # ¤	oDHK@3
t:pagare entro il	aIFI<M
t:pagare entro ⏎	jAMON8
t:pagare ¤ #	RQ@>GS
t:pagata . ⏎	aLGGCI
t:page # of	RB"H>f
t:pago # ante	jLKMG8
t:pago # ¤	H]OOO7
t:pago : domiciliación	6jDME;
t:pago : {x}	7LIMdR
t:pago de ¤	e=KOHC
t:paid . ⏎	aK9JW?
t:paid by :	bOKON=
t:paid by card	:;GIDl
t:paid by the	1NENJp
t:paid by {x}	^GXG@C
t:paid for by	WN:L=Y
t:paid in advance	cOAH6P
t:paid in balance	BFOPOb
t:paid in full	AGhJAC
t:paid into your	>IJNNe
t:paid no later	bNKJH@
t:paid on or	fNIIL@
t:paid out paid	BFOPOb
t:paid to you	/J8JDx
t:paid up to	=NmIG6
t:paid with thank	?NKOLb
t:paid you owe	@NNONa
t:paid ¤ #	&=QI9w
t:paid ⏎ #	P>EKHU
t:paid ⏎ balance	wNOPN*
t:par carte le	=H7I=l
t:par mois .	<<+a4k
t:para el ascensor	bIMJJ>
t:para el tejado	bGLLL?
t:para el {x}	9D6DVY
t:para evitar la	ZL>aC:
t:parent portal .	cAKMKC
t:parqu serenazgo total	PaJHD=
t:part and labour	=LXHDO
t:part due date	c@MOHA
t:part eur #	bLENHI
t:part {x} ⏎	Y@7GAP
t:parvenir avant le	SN>RLP
t:parvenir pour le	RHJO2]
t:pass on to	?KFOCi
t:pax s ⏎	INLOHa
t:pay # ⏎	/:_NGf
t:pay : ¤	r?OOF0
t:pay as follow	rAJNL2
t:pay at the	iLKL<=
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
t:pay your premium	YMfOK5
t:pay ¤ #	fB?H<I
t:payable au plus	uLHFG.
t:payable by you	wHKNA*
t:payable by {x}	<I]NJa
t:payable en deux	sOLLL-
t:payable en troi	|HLNM#
t:payable in two	bJLNJ7
t:payable to you	*FCLEs
t:payable ¤ #	]8DL<T
t:payer # eur	k?F??9
t:payer # ¤	OK8B:W
t:payer # ⏎	P9;KEX
t:payer au plus	XGFB9V
t:payer avant le	U::A^J
t:payer pour le	U;GI[K
t:payment # :	iBNOJ9
t:payment . ⏎	aHGNLE
t:payment : {x}	BFGNEb
t:payment : ¤	n<OON5
t:payment date :	Q<EJGS
t:payment due :	A4AL@e
t:payment due date	Q/DKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	GbENEE
t:payment must reach	AIF5,h
t:payment on account	p5LME7
t:payment on {x}	KDCMCa
t:payment to you	+?FKDx
t:payment will be	7aDMC_
t:payment ¤ #	Be?F<M
t:penalty charge notice	JLJKKa
t:penalty of ¤	dLGLKA
t:penalty ¤ #	qDJMF2
t:pendiente # ¤	m=DJC9
t:pendiente desde el	aGGK>Q
t:pension ¤ #	3<JKMo
t:per altri #	G[YG?D
t:per child .	JMKGaB
t:per la disdetta	EJ=eJ=
t:per lastschrift {x}	AcIKL?
t:period . ⏎	@M[MYG
t:period : {x}	;F]G@N
t:period from {x}	MOjNM7
t:period of #	DNaNKH
t:period {x} to	S=aFGE
t:period {x} {x}	W?6KK[
t:periode {x} t	FN9KKl
t:periodo de facturación	EN>NKe
t:periodo in corso	C>UNEQ
t:periodo voluntario :	[E9IHL
t:periodo {x} al	GLENNa
t:piano payable en	fMOOO:
t:piano troi séanc	EHIMKa
t:pièc et main	ADnD83
t:più tardi il	QCBPb>
t:plan ¤ #	La>ZAE
t:plazo de ingreso	lIHKI7
t:plazo de pago	YIDL^@
t:plazo hasta el	mKAG?3
t:please bring the	XMJMc3
t:please ignore the	3MFNAo
t:please let us	nNDL;>
t:please pay :	eIONO@
t:please pay as	rAJNL2
t:please pay by	fELKW8
t:please pay it	]K]NK?
t:please pay the	q^MNH(
t:please pay within	6JgOL_
t:please pay your	fIeOH0
t:please return the	TNKJ^:
t:please send us	cKJIIM
t:plot # b	?K6LHp
t:plus tard .	KGEMGd
t:plus tard le	Q?FTNO
t:pm on {x}	:J<Z=d
t:policy effective date	EM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	:KFMKf
t:policy period :	LKaHEB
t:policy period {x}	XMsLM+
t:policy start date	IOaNGA
t:policy will be	UG;FKd
t:ponerse al día	kE=C:>
t:por # ¤	<H:j@@
t:por el banco	AfFJI<
t:por escrito hasta	IK<RUP
t:por su banco	aQ>B=D
t:por transferencia ante	BIKFEc
t:por ¤ #	4Y=DbF
t:portal . we	cAKMKC
t:pos leistung zeitraum	CJcFCB
t:post detail amount	JMKOIa
t:post to you	>LZJ7W
t:pour # mois	?A5_D]
t:pour la période	FMLONa
t:pour le {x}	O@>D[N
t:pour un an	:QRR?T
t:precio garantizado hasta	BLQA:X
t:premie ¤ #	:HY_EI
t:premio ¤ #	=7EKMm
t:premium ¤ #	RY[D@<
t:prend fin le	=EgGB@
t:present cover runs	LOdOO<
t:prestation période montant	BGKONb
t:preventivo # approvato	hBJNE:
t:previou balance ¤	6BMMKl
t:price of #	CMCLBb
t:price of one	EM?MAe
t:price ¤ #	cQaUH5
t:prima # ¤	D@=bCI
t:prima . ⏎	KK=JBg
t:prima rata #	H;JMLa
t:primer pago #	jLKMG8
t:prise d'effet :	AHcMDC
t:prochain prélèvement :	aIFK@I
t:prochain versement :	9:DM9l
t:prochaine facture vers	IGLMIc
t:promoción válida del	KN@NMb
t:property tax ⏎	nNKMI0
t:prossima consegna cialde	KKFMBd
t:prot . #	HJGOKb
t:prélevé sur votre	JcOOO?
t:put it right	aNIL?H
t:période : du	HW9NL_
t:période du {x}	aI4JIS
t:période en cour	IJaFHF
t:période montant ⏎	BGKONb
t:póliza hogar #	D=:MMn
t:quarterly tax ⏎	jINNJ6
t:que vous avez	AF@J=h
t:quota ¤ #	:AZIIa
t:r # #	kC?C-D
t:r # ⏎	RL?F3]
t:r . adeyemi	4lHID6
t:r . ⏎	.B7JVZ
t:r l .	AJENLi
t:rata # euro	F=KMK_
t:rata entro il	cKKKBA
t:rata fr .	JcINL:
t:rata scadenza importo	c/CF8C
t:rata scaduta il	?IJOKc
t:rata ¤ #	aHLJCG
t:rate # #	AHMOOa
t:rate # %	S>SIEN
t:rate # {x}	g>@ON?
t:rate # ¤	dHMNN;
t:rate nr .	V?AKHQ
t:rate of #	=JGMHb
t:rate on your	8I^MJI
t:rate ¤ #	<:NKIf
t:raten zu je	gGKNJ<
t:ratenplan abgeschlossen ⏎	+;LMNv
t:ratenplan ⏎ #	~5CIE"
t:reach the secretary	=G?UbB
t:reach us .	jKAID:
t:reach us no	cNG>X8
t:reach us on	5I@HEr
t:reach you by	/I6B7v
t:read date ⏎	BFDHIb
t:receipt no .	HNJOMa
t:receipt no :	GLHODf
t:receiv it by	>NMMJd
t:recepción o por	PHBZ;V
t:recevrez # ¤	;CIHGh
t:rechnung # #	2?@KIt
t:rechnung # vom	;FINKh
t:rechnung # ⏎	fNNNN;
t:rechnung nr .	PH5LHY
t:rechnung vom {x}	R;<IA]
t:rechnung ⏎ fällig	p4:LG4
t:rechnungsdatum {x} ⏎	Ra;E<I
t:rechnungszeitraum : {x}	R>=G?Y
t:recibo de #	R;JKKa
t:recibo de enero	W^MNI>
t:recibo de salario	IMGOMa
t:ref detail debit	DIJOKd
t:refund ¤ #	G@GG=b
t:registrato il {x}	EJeMB>
t:reitverein einstellgebühr #	[a?>;/
t:relevé arthur zélie	GMFNLa
t:relevé de compte	EEFLCe
t:remain balance ¤	fOOPO<
t:remain ¤ #	UG]MA5
t:remind you that	RMeKI8
t:rendez vous :	BBGLaJ
t:renew automatically on	G>W@LW
t:renew for a	EODaDH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>E>
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:C
t:rent this plot	FNCNLc
t:rent ¤ #	d@DHDB
t:requir to pay	aLKPOC
t:reste # ¤	_GFa=8
t:reste à payer	JF>GJ]
t:result will be	HICOIe
t:return the slip	YN_AE;
t:return this slip	NL9]S8
t:return to you	>IDN:g
t:rilasciato il {x}	FJbJBB
t:rm # ⏎	a?2J=N
t:roll over for	?JCKMc
t:room # ⏎	>C8LdD
t:rs # .	_GDL?F
t:rs # is	eMIMI:
t:rs # ⏎	a>/].L
t:rs . #	fH%DU?
t:rue des tanneur	BKXL@[
t:rufen sie uns	@M?Df<
t:runs from {x}	bF9GRQ
t:runs out on	LFiAK?
t:runs {x} to	]I?NMY
t:règlement au plus	pMGEF/
t:régler avant le	aH<D3P
t:régler en troi	bFFNEB
t:résiliation avant le	DL@bH?
t:rôle rendu exécutoire	HKGMBd
t:röteln # :	EKAMEh
t:s # #	;L;LFk
t:s # ⏎	aU26EK
t:s : {x}	BKmMI2
t:s a .	@DNLDa
t:s r l	EKINNc
t:s ¤ #	W5LGUL
t:s ⏎ #	jXCE:(
t:s ⏎ date	HMJIBf
t:said no .	eFPLE:
t:saldo # ¤	HDcJGC
t:saldo # ⏎	YKXKK=
t:saldo ¤ #	P.+BBa
t:samen ¤ #	g9=EFE
t:saturday {x} #	aCAK;X
t:sauf si vous	HL>aHG
t:say yes by	>I;BWY
t:sc # ⏎	<JQMGX
t:scadenza importo ⏎	]-CE7J
t:scadenza {x} ⏎	H61C_Z
t:scaduta il importo	5EJOLo
t:scan is on	3FFLQ]
t:schedul read date	=EBHIf
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	KM5ONn
t:school fees ⏎	gCOOO<
t:school office by	aOJJGD
t:schuldenaar mijnheer kristof	FLJMKa
t:scolarité de lucie	aMLNJ@
t:se acaba el	]E^FF3
t:se ha renovado	bJB9a8
t:se reanudan el	FH>LUX
t:se renouvelle le	IKaFK>
t:se terminant par	A_?ABJ
t:se termine le	2=g<?H
t:se tiendra le	FH?LDb
t:second payment of	fNOPO:
t:second payment on	aDMNKA
t:seconda rata #	F@JMM^
t:see it by	NIAJ:a
t:see the one	JMGNMb
t:see you on	3K?M6q
t:sehr geehrte frau	<YRCMN
t:sehr geehrter herr	9FQAQX
t:seit # .	>KQD8d
t:seit {x} ⏎	BHcBBD
t:send it back	EIaCAP
t:send it to	UKEK;a
t:send us a	:M=ac:
t:send us the	LL?Gi6
t:sent to your	?JDN?h
t:sepa lastschriftmandat erteilen	DGLKKa
t:sera coupée le	IJIOFb
t:sera prélevée le	IhJNM7
t:serenazgo total s	PaJHD=
t:server # #	BGHNNc
t:service charge for	gHBMI=
t:service charge ⏎	DKNNNa
t:service date :	9I]D;M
t:service date s	7H^JBK
t:service from {x}	KN6OIo
t:service period :	LN:MKh
t:shall be credit	<FFMIf
t:shall commence on	DM<ILi
t:share ¤ #	cJHNH?
t:should arrive by	MHCK=a
t:should be in	RIGI0]
t:should be with	QK<HNV
t:shut at #	aLFLAD
t:si avvisa che	MKCKCc
t:si conclude il	GGhJD8
t:si no desea	FN?W?U
t:si no está	XL@;c7
t:si no lo	RMaQ?=
t:si no paga	jNKBK9
t:si vous le	AK@M>b
t:si vous réglez	kKJJK8
t:sich um ein	JNEaMI
t:sie # ¤	oT@AF4
t:sie bezahlen ⏎	mBGNL5
t:sie bitte bis	5LWZSB
t:sie bitte zum	gLKKB;
t:sie den betrag	gHHE>N
t:sie haben bis	[L=>>Z
t:sie haben zu	i5IMH=
t:sie ihn bis	[LFDY;
t:sie in teilen	?LJLJb
t:sie müssen nicht	?a>EFU
t:sie so aus	AFLMNb
t:sie spätesten am	OG>BSX
t:sie uns bis	BM8Hg9
t:sie uns bitte	=MAQdC
t:sie uns den	HNICa@
t:sign and return	EN^@BY
t:sign on {x}	WJ@HGV
t:sign up by	=K=D5m
t:since {x} .	ZJ[HX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP@
t:skikur familie brandstetter	kJ@D:6
t:slip with ¤	kMHM;B
t:so aus :	AFLMNb
t:so that it	aKFIQ=
t:so ¤ #	g@EKDA
t:socio # ⏎	4??AJs
t:socio : ⏎	gLBMGC
t:soit # ¤	c_@E@9
t:solde # #	4GhLLE
t:solde # ¤	X0FDCT
t:somme avant le	gLEHA>
t:somme pour le	bMMLKA
t:son # ¤	fGDJI<
t:son terme le	IKfKJ;
t:sono # euro	jJ@E9;
t:sort it by	fNJKD;
t:spend ¤ #	7H;K_U
t:spring term ¤	pBHM>2
t:spätesten am {x}	?H@LTZ
t:sr . almansa	bGLLL?
t:st half paid	>DHMFh
t:st half ¤	QaKNK-
t:st payment on	fEPPO@
t:start : {x}	7^L>@T
t:start again on	W=DJ7X
t:start on {x}	?KYMLN
t:start {x} and	GObOGB
t:start {x} ⏎	<AaCCQ
t:statement date :	HJ?NHf
t:statement date due	[HAK>I
t:statement date {x}	DFEMGa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	@I=MIl
t:statement period {x}	HN?MNj
t:statement will be	CEANIf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	f8EHF@
t:stellplatz vertrag geschlossen	JNgJF:
t:steuernummer # #	CLGNKd
t:stop at midnight	=MSJMR
t:str . #	BK@JZ^
t:su cuenta ante	9ALKAi
t:su cuenta de	7gBGCL
t:subscription renew on	9e<^H9
t:suffit de nous	GK<aS@
t:suit : ⏎	CBHNIc
t:suite à notre	JLHNIa
t:suite à votre	IJILFc
t:sul suo conto	6RCH@c
t:sum ¤ #	FBENHb
t:summe # ¤	mIGJH=
t:summon to appear	COCN>i
t:suo conto entro	=BHHBe
t:suo conto il	EeFNE?
t:supply and fit	gKOON:
t:sur ton compte	O]FF:L
t:sur votre compte	IE?<Le
t:számla kelte :	o9-A-6
t:séanc : #	cHBOLA
t:séjour du {x}	ML:NKi
t:t # ⏎	0>GJaT
t:t m {x}	;<KX3a
t:take place on	5I@MAu
t:take ¤ #	Fk9CG<
t:taken from your	KdAMJH
t:taken off your	]YFFV<
t:tard . ⏎	KGEMGd
t:tard le {x}	QI>><m
t:tardar el {x}	TE=V6]
t:tasso # %	BLfLK9
t:taux # %	?KgKL7
t:tax code #	ENIONa
t:tax invoice #	5LMONm
t:tax invoice ⏎	,LGM@z
t:tax year ended	>NELIe
t:tax year to	EL0NKp
t:tax ¤ #	@EKNKc
t:tax ⏎ #	oHMNK1
t:tax ⏎ first	gMPPO9
t:tax ⏎ if	lNJMI3
t:tax ⏎ payment	lEOOM7
t:tb # #	BGDNNd
t:te betalen #	N5>JB[
t:te betalen :	g;ELDA
t:te betalen op	pDLKN/
t:te betalen voor	>C>Ia_
t:te betalen ¤	dIBEE@
t:te ontvangen ¤	:DEHKg
t:te storten voor	gE?J5O
t:te voldoen ¤	l>KLE7
t:teilen sie uns	>NVFY@
t:teilen zurück ⏎	?LJLJb
t:tejado sr .	bGLLL?
t:tell the office	9KFT=e
t:tell us before	JNEDdB
t:tell us by	:I;lD<
t:tempo fino a	ZI7E=Z
t:tempo fino al	U@8?TR
t:ten laatste op	C:MaZE
t:ten work days	7N<KJl
t:term # :	<NBNJi
t:term # month	>HSEIS
t:term # {x}	CM4NKm
t:term : #	e?TG6A
t:term : due	tD=M77
t:term : ¤	pMNON/
t:term are #	gMIOK6
t:term begin :	GL6LFl
t:term begin on	ALANAh
t:term date {x}	EN?MKf
t:term of this	FLANOb
t:term {x} to	>MVMDP
t:term ¤ #	c@DK9I
t:termijn # :	bBHLGA
t:termijn uiterlijk betalen	iAMNM9
t:termijn ¤ #	@HLNLa
t:termijnen van ¤	;iFLG<
t:terminant par #	A_?ABJ
t:termine di pagamento	bD;H@L
t:termine ⏎ elterncafé	DLHLbB
t:terminplan auftrag #	:HIKHh
t:teruggaaf aan m	1GMNNo
t:than {x} .	;LBMMg
t:thank for choos	jFBOM;
t:thank for the	?ONOLc
t:thank for your	<LFN^U
t:thank you !	CIHMAf
t:thank you ⏎	OGCH<Y
t:that fell due	=NGMDc
t:that is by	SJ3CaA
t:that was due	aN@OKN
t:that we have	WNGJY2
t:that you were	KOHOIa
t:that ¤ #	fCFKGA
t:the # st	mC?MJ7
t:the # th	V[3H7O
t:the agreement is	@M=LKl
t:the agreement you	NI@NLa
t:the amount due	gOFON;
t:the annual meet	CNNO9l
t:the balance of	aGHNLE
t:the bank holiday	JG=LEa
t:the book for	?NIOh;
t:the card ending	3q>FK4
t:the card on	5X<ILT
t:the card you	:J1KBq
t:the close of	hKRI>9
t:the co op	VKBM>S
t:the date of	[KaKE?
t:the day .	HLFNDa
t:the day before	ha>K;6
t:the desk by	DIaWAJ
t:the direct debit	8WDGGV
t:the due date	DLCK@c
t:the end of	aCU[8?
t:the fee of	cMMNGD
t:the first of	nL=KG9
t:the first on	FaMLBO
t:the first time	P]=KIJ
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	@LQMD]
t:the hall on	HMNO>a
t:the instalment of	Y?FJJO
t:the keys on	@IeL9E
t:the last day	1JaUU@
t:the last on	]N?NEF
t:the last time	YKaKD>
t:the lease begin	KNaMGD
t:the lease term	9J^GIJ
t:the lift is	FOEONa
t:the lot .	aNJM;Z
t:the money by	UMBD<X
t:the money in	fOLMD;
t:the moor arriv	7KEKGi
t:the new amount	<FJNMg
t:the new rate	=_FOKK
t:the next one	NZ@MAQ
t:the next ¤	ZaCLK5
t:the night of	]I=G:N
t:the office clos	hM?L@=
t:the one line	JMGNMb
t:the other half	kLMMB7
t:the other ¤	h@INI>
t:the payment of	)dFNC]
t:the period :	CL<NKj
t:the price of	<G,J@y
t:the remain ¤	gKNOA>
t:the reminder dated	@NOOJb
t:the rest by	PNEM@[
t:the road is	QK;MHb
t:the salt road	I>>J]H
t:the school office	fNFIF>
t:the season on	9LQAEX
t:the secretary by	<F=Re@
t:the term of	>L_MKE
t:the treasurer by	nNCL;6
t:the week of	/G[K=Y
t:the year #	jHFNK9
t:the year ended	HNDNMa
t:the year ending	3FWJCU
t:the year to	TJ9J>c
t:the ¤ #	P=/A=e
t:then ¤ #	[:HMJU
t:there is no	NJJJ<_
t:there is noth	>H>OEk
t:there will be	>JBM=m
t:these date :	fFKOL=
t:this by direct	AiNMH:
t:this contract ends	ONcJO?
t:this letter .	QMAHa>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	:WXMGL
t:this year .	h@7F@K
t:three : ⏎	oDMPO2
t:three installment of	iMMOO6
t:three part :	>BFNLe
t:three year .	9GZEFX
t:three year and	EIaLIC
t:thu # #	IOIOBd
t:ticket for the	QLaI6N
t:tien hasta el	=K]^?.
t:tiene hasta el	_I<[9I
t:time . ⏎	XKTE3a
t:time up to	aMBTU<
t:tip : de	JJBLGb
t:tipo # %	:KkJI3
t:tn ⏎ valido	LMaMKC
t:to # %	AH4NCp
t:to # :	:AlL5C
t:to # am	@L?NDm
t:to # clos	;MFM_O
t:to # pm	>N]IXD
t:to # ⏎	597GjA
t:to an end	7G[HBN
t:to be clear	jMJME7
t:to be given	aJ=G]0
t:to be hand	LHBGaF
t:to be here	dOFND=
t:to be in	bL=ZB=
t:to be lodg	WH?JWE
t:to be on	bNCMR>
t:to be paid	jF<D:A
t:to be settl	xJ9K:)
t:to be with	]J3XQ=
t:to do :	Ha?NKM
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKI7-
t:to hold the	hMJOM:
t:to invoice #	gHJMI:
t:to its end	HMlNM3
t:to keep the	YKUK?P
t:to keep your	e?PY7?
t:to make your	BIBMEf
t:to me by	VI@SCS
t:to pay .	hFHM>?
t:to pay :	{;@M?+
t:to pay by	<cHGBT
t:to pay in	ZaIMK9
t:to pay it	U;FL@[
t:to pay the	EI=I=b
t:to pay you	&MGNIy
t:to pay ¤	sL=F:5
t:to reach the	aNAIR>
t:to reach us	iE?:a,
t:to reach you	<KCM>i
t:to renew .	GMbKJD
t:to stop it	;OGgCD
t:to tell you	MOVN@]
t:to the card	1a0J@h
t:to the end	?LBJGb
t:to the office	VNHI[<
t:to the public	BN>NDg
t:to us by	cH/W[+
t:to you .	7JFLBh
t:to you :	":BI>~
t:to you by	*K=I4~
t:to you on	DCPC.e
t:to you up	>O_LIJ
t:to you ¤	1DJMKn
t:to your account	,N=LEo
t:to your bank	L:QL>[
t:to your card	CLO_;Y
t:to your saving	=_DNKL
t:to your visa	SY6JDO
t:to {x} .	KaQAPC
t:to {x} :	gK?LH;
t:to {x} ¤	YaJK<<
t:to {x} ⏎	WR1C(a
t:top it up	gBANG>
t:tot en met	P9]WED
t:tot {x} .	<VRGLO
t:tot {x} ⏎	[?=K?W
t:totaal ¤ #	VQ3DCQ
t:total # #	O69HWU
t:total # ¤	bR)>AH
t:total # ⏎	cABLEH
t:total : #	g]FI>/
t:total : ¤	IbJK7@
t:total a pagar	aO=LG.
t:total amount due	?0HLHf
t:total chf #	YhFHH-
t:total due monday	d7JNIB
t:total s ⏎	PaJHD=
t:total to pay	z@OON*
t:total ttc #	FBDBeR
t:total ¤ #	OZ.CEU
t:total ⏎ #	GiHK@9
t:totale # ¤	VY0Fa>
t:totale # ⏎	Od<G?D
t:totale ¤ #	HN4C=^
t:tran . post	JMKOIa
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_:
t:tratta imola lugo	LLcMK>
t:tre mesi prima	HGj==9
t:tried to collect	DCOOOd
t:trim . #	CKJNLa
t:trip date :	AKdMF?
t:troi fois #	[[FMD<
t:troi fois .	K9MMNZ
t:troi fois :	mINON3
t:troi séanc d'essai	EHIMKa
t:troi versement :	ACFMJb
t:ttc # #	1BMIfL
t:ttc # ¤	VN0D[G
t:ttc # ⏎	LS=KBU
t:tuition other amount	aKONLB
t:tussen {x} en	DF?IdB
t:twee delen :	p8IJ?5
t:twee delen aan	A=MNNc
t:twee gelijke termijnen	GcGJ@G
t:twelve # month	?JZLML
t:two flue swept	DLGOJd
t:two halv :	rFJMI/
t:two month before	HMd<DE
t:two part :	aKNNN>
t:two year .	>HnLI3
t:u betaalt in	iCIJ?<
t:u dat niet	DHQc9P
t:u dit bedrag	aIMLZ;
t:u ¤ #	s5=G[4
t:uhr . ⏎	?KVG[J
t:uitbetaald : ⏎	45KMMn
t:uiterlijk betalen bedrag	iAMNM9
t:uiterste betaaldatum :	UGF<c9
t:uitje : ¤	_I_MF5
t:um # monate	D[8dD>
t:um # uhr	<D8L:m
t:um ein jahr	FL@cKC
t:um überweisung bis	aKJJY<
t:umlage aufzug ⏎	pHINL/
t:und zwar bis	^?OU2M
t:under # s	YF>I@W
t:unit # ⏎	GZ9LHZ
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	MH?PaL
t:unles you tell	BLCh7G
t:unles ¤ #	iM@KH<
t:uns bis zum	?H9ZE^
t:uns bitte bis	>N>VaJ
t:uns eingegangen .	OL>LEe
t:unsere mahnung vom	IL<JKg
t:until {x} .	7XGAJa
t:until {x} and	GN=^ZF
t:up by {x}	=LDL>k
t:up on {x}	;IOLHa
t:up to #	<Lg?=F
t:up to date	_MUJB?
t:up to {x}	^B.K:a
t:up to ¤	3CKN^W
t:up ¤ #	X5;N?_
t:ursina caduff geb	LMCMMa
t:us by {x}	2FW9)r
t:us have this	lMIJ9;
t:us no later	YM:VR>
t:us on or	IM^[:6
t:us to look	=NGKdC
t:us ¤ #	f6EJEG
t:usd ¤ #	DIKMNa
t:utiliser avant le	:M[?RC
t:uw aanvullende verzeker	==S:BY
t:uw reken .	TNWHX<
t:uw rijbewij is	OOeNL:
t:v # #	CL?K>g
t:v # ⏎	IL@NCf
t:v . ⏎	HKCNEf
t:vak # nr	LOCOKa
t:valable du {x}	JLfMK;
t:vale fino al	AGlB3=
t:valeur opération débit	EEIKGe
t:valid from {x}	KIdK@B
t:valid up to	GNiJK7
t:valida fino al	WHeG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMI7
t:valido fino al	;J^F?K
t:value ¤ #	3BeJaD
t:valuta descrizione dare	FEHKHd
t:van uw reken	WaUJI?
t:van {x} ⏎	BLW?TH
t:van ¤ #	OCBG1b
t:vehicle tax for	=KYKLM
t:vence el {x}	VKINb<
t:vence {x} ⏎	CKADDd
t:vencimiento {x} ⏎	.:7BNj
t:venete c c	CKJNLa
t:verlängert sich um	AK;gF?
t:versare entro il	KDGG?]
t:versement # ¤	<9KKMg
t:versement : ⏎	ACFMJb
t:versement ⏎ #	V"AKKP
t:verser avant le	LLGJ_@
t:vertrag geschlossen bis	JNgJF:
t:vertragsbeginn {x} ⏎	DG_E?E
t:vervaldatum voldaan ⏎	<LLOMe
t:vervaldatum {x} ⏎	>=8GcF
t:verwachten wij op	g>KNG;
t:via roma #	<GTBf<
t:vigor hasta el	;GeG;H
t:viré sur votre	F4LNMm
t:visa b a	IGELGb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:visser ⏎ termijn	bBHLGA
t:voldoen ¤ #	f>FCCE
t:vom {x} bis	O@V>*Y
t:vom {x} ist	VO<GB]
t:vom {x} ⏎	VP4=CS
t:von # eur	V3DIDc
t:von # euro	VZ=ABL
t:von # tagen	QE=HZN
t:von # ¤	L61L;o
t:von drei monaten	KMaGMF
t:von ihrem konto	R^FIF8
t:von sech wochen	BG[>HW
t:von {x} bis	<MVKFQ
t:voor het eerst	9dBFAN
t:voor {x} ⏎	4?8F]h
t:voor ¤ #	*<LYT]
t:votre abonnement est	=@d9FQ
t:votre abonnement se	@KcTF:
t:votre banque a	A=HMIh
t:votre bourse en	6GJKIj
t:votre carte d'identité	KKRJ]<
t:votre carte de	KFfMGC
t:votre charge #	cKJKJ?
t:votre compte :	3gC=a8
t:votre quote part	YIC@W@
t:voucher due amount	w;LNL)
t:vous avez jusqu'au	]G2F_(
t:vous pouvez résilier	JKQa>:
t:vous recevrez #	;IJHHf
t:vous remercion de	aKECZ8
t:válido hasta el	CMHD?a
t:vóór of op	_CYG5D
t:vóór {x} .	9@[BF[
t:w e f	MIVL@P
t:want to renew	QMfRC;
t:want to stop	BM]X:Z
t:was approv on	OOANMa
t:was cancell on	NM:JNj
t:was paid in	DNLONa
t:was servic on	<LkN<6
t:was taken on	IDHOKf
t:was ¤ #	?^9J@Y
t:water will be	GJ<NJg
t:water ¤ #	F?LNKe
t:water ⏎ your	IMHOMb
t:we are clos	;L_LCK
t:we ask for	lGCK5A
t:we can hold	gH6C3Q
t:we close on	PM>^S=
t:we confirm that	DNEOMa
t:we don't charge	cAKMKC
t:we got your	;KIOIf
t:we have it	LJ6?Y[
t:we have not	>NMMJd
t:we have written	DMHMLc
t:we have your	lJJI<D
t:we hear from	)D*gMO
t:we hebben uw	EHNE@a
t:we hope to	ZLHK<O
t:we look at	INEOFb
t:we must have	QD)hID
t:we must receive	aNJRI?
t:we need it	]KJ[:9
t:we need the	aME[N5
t:we need to	PGPXN<
t:we need your	HF:Jn4
t:we owe you	2GFMJo
t:we receiv your	<KNOMg
t:we set off	TCHG?[
t:we tried to	BBNOOf
t:we will collect	OfFLJ6
t:we will pay	3IMMNn
t:we will send	9JLNIj
t:we wrote on	CKKONb
t:we'd be grateful	fMLLD;
t:we'll collect ¤	ZRJNM;
t:we'll keep it	DCVJe8
t:we'll take ¤	Kf?KM3
t:we'll try again	SFHK@U
t:we're chang our	?M?MKi
t:week . the	@HKOJd
t:week . ⏎	WICK=R
t:week of {x}	HNaOBC
t:wenn sie nicht	AIo9A7
t:went out on	JB<LHi
t:what is left	eZ?MG4
t:when you spend	JNANNb
t:which must be	aMCLY7
t:which was due	GOCNMa
t:which would have	?NONMa
t:wij hebben uw	BD:ABh
t:wij ontvangen dit	cJKLAB
t:wij schrijven dit	;bNOND
t:wij verzoeken u	jKKFB7
t:will be added	TW;MDU
t:will be at	3FYK^M
t:will be charg	#vFP=6
t:will be clos	:FQLA^
t:will be collect	<ZAL@Q
t:will be credit	<BAOLi
t:will be debit	]S2JCL
t:will be draft	9ZMOOW
t:will be hand	7J?NIm
t:will be held	;KHN^J
t:will be in	+:WG/i
t:will be made	8IKONj
t:will be mail	AJ:C]Q
t:will be off	>FKJ>d
t:will be on	'4BHZa
t:will be out	FIDOHa
t:will be paid	C?:MIh
t:will be post	AL=MBg
t:will be put	h=@LD=
t:will be ready	@F=N]O
t:will be releas	?F?NCi
t:will be renew	GG1IJq
t:will be shut	<K8MGp
t:will be taken	af4K?6
t:will be with	DKJNId
t:will bring it	>LIM<k
t:will collect ¤	^RGNN<
t:will expire on	5D<KgP
t:will go to	O>?MA^
t:will leave your	=f>FJF
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KJh
t:will renew automatically	H?Y@LT
t:will show on	;JDM@i
t:will stop at	@NCNOa
t:will take place	LNLODb
t:will take ¤	*XILO]
t:wilt u dat	VNEc<I
t:wilt u dit	YJNLY?
t:wind up on	>JaKBL
t:wir am {x}	4JWF>a
t:wir bis zum	CI[A<[
t:wir bitten um	LFB>]O
t:wir buchen den	aLMNN=
t:wir buchen ihn	4fILKB
t:wir das geld	[C;?HW
t:wir ihnen :	CH=E=j
t:wir würden dann	DGLKKa
t:wir zahlen sie	AFLMNb
t:wir überweisen ihnen	4JMOJk
t:wird der beitrag	aJGMKD
t:wit ⏎ uw	LHBJJb
t:with a card	qF8>=3
t:with effect from	9BYECU
t:with me by	eOELA=
t:with the employer	MO@OMc
t:with us by	ZF^WA"
t:with us on	TMeL?;
t:with you by	*H.E:}
t:with you on	?K:MaK
t:with ¤ #	^=JK-Z
t:within # days	]AKFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,IAKt3
t:wordt in twee	45KMMn
t:work ¤ #	X>IKBQ
t:world book day	EK<LZT
t:worth ¤ #	=C]NLN
t:would have been	9MMNKh
t:write to us	<L@aQC
t:wrong ask us	@NIMaH
t:würden dann zu	DGLKKa
t:x # #	4??KDs
t:x # ¤	_aALK?
t:x # ⏎	a;FF;O
t:x ¤ #	:a]ICF
t:xxx xx ⏎	LKEOEf
t:y el {x}	4CTKWU
t:year # n	XD>ILL
t:year # ⏎	[DF=f8
t:year . it	>JhNI:
t:year . the	;?aI>W
t:year . your	>EWY@N
t:year . ⏎	(G6WGr
t:year unles you	DDAeBE
t:year {x} to	6L0LJy
t:yearly in advance	DKNNNa
t:york ny #	gBNOL;
t:you . ⏎	V8NRBQ
t:you : ¤	A=HMDc
t:you any more	LOSd<B
t:you are requir	aHbCA7
t:you asked for	FMJOIa
t:you asked on	BK7KCn
t:you at the	(IRKaV
t:you book by	4NBHQd
t:you by {x}	8E2OdM
t:you can still	BLQK9Z
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	@MPKVL
t:you for the	GGTL<[
t:you for your	TG?LYM
t:you have #	QLfJA4
t:you have a	5H1]Ya
t:you have not	JN]H@M
t:you have the	SDN>2X
t:you have to	UIN9_1
t:you have until	^G?bT2
t:you let me	aOIHQ?
t:you may use	JOaMAH
t:you moved out	EN;NJg
t:you must have	7Lq=.<
t:you must pay	[NHI@P
t:you must tell	FN9R^=
t:you need to	faI?J5
t:you on {x}	CLaF3[
t:you order by	CNFK?e
t:you owe by	bOOOJB
t:you owe us	hMIKB;
t:you owe ¤	fBFHFB
t:you paid on	4NKNDj
t:you paid with	AM>MFf
t:you pay by	RbNNN2
t:you pay the	^KJG_6
t:you should see	7LHNHg
t:you sign on	NI@NLa
t:you sign up	EMHI=d
t:you sort it	iLJL=7
t:you spend ¤	CLEMaD
t:you tell us	AYAcBE
t:you that the	UN=J=b
t:you through to	=MSIDT
t:you to pay	PT@HBU
t:you told us	HNAKFg
t:you up to	^IVE>=
t:you want to	NLdb=;
t:you will be	T=aJFD
t:you will have	2JVK?j
t:you wish to	UKhP:9
t:you ¤ #	170D8{
t:you'll be paid	/DENLr
t:you'll have the	8OVLCb
t:your # month	>DlHH:
t:your account :	?]GLHO
t:your account by	>T=?R_
t:your account on	aR4@BL
t:your assessment is	aMNOP@
t:your bank account	/aULQJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	bX8ID:
t:your bill of	[:IONX
t:your bond matur	HKkMG5
t:your breakdown cover	9GPLLY
t:your card by	M95C8c
t:your card on	ZQCO;K
t:your card will	aVKLJ8
t:your check account	7WHOMX
t:your contract ends	OOeFN=
t:your driv licence	OOgON:
t:your first aid	LMFOGa
t:your first day	5I:L]W
t:your form of	HMGOJb
t:your free month	]?2RB_
t:your free trial	BYfLK7
t:your hygienist visit	RNHObB
t:your instalment are	kGJNF:
t:your instalment of	:INOOg
t:your lease is	XMaOL=
t:your letter of	MN?NLe
t:your membership runs	OOjJN8
t:your new plan	<jDML5
t:your next bill	:>HNHl
t:your parent portal	cAKMKC
t:your payment of	;AEFLk
t:your payment on	.<ADLr
t:your plan renew	=MWYAG
t:your policy renew	;IPLNU
t:your policy runs	MOaOO?
t:your policy will	_G>AJa
t:your premium by	YMfOK5
t:your premium of	AJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>NK=
t:your season ticket	OMaCJF
t:your state pension	GJFNFe
t:your student loan	IKTL?U
t:your subscription renew	7h9]H7
t:your tax return	4LDIdO
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BK
t:your ¤ #	W1WF7N
t:zahlbar bis {x}	W?BH9^
t:zahlen # ¤	fLLKK=
t:zahlen : #	aNOPP@
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	fNNKE@
t:zahlen sie so	AFLMNb
t:zahlung bis {x}	MLEGc7
t:zahlungsplan auftrag #	hFMML9
t:zahlungsplan skikur familie	kJ@D:6
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@G=MEm
t:zeitraum netto ⏎	CJcFCB
t:zeitraum vom {x}	bLGNLA
t:zinssatz # %	9EcB?I
t:zo {x} #	ILBN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNTN@X
t:zorg dat het	kEICE5
t:zu # %	9K6AHm
t:zu rechnung #	<FIMJg
t:zu zahlen #	oIE>A4
t:zu zahlen :	cLOPO>
t:zum {x} .	0;a5Ag
t:zur kraftfahrtversicherung {x}	gDFJE=
t:zurück ⏎ #	?LJLJb
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	FLFKaC
t:{x} ! ⏎	TD=HVQ
t:{x} # #	@TF?eK
t:{x} # :	>4W<[K
t:{x} # am	5G9JWa
t:{x} # b	DKgNI<
t:{x} # h	8CRB(r
t:{x} # m	eH:M@A
t:{x} # pm	FI;M1p
t:{x} # to	HJ:IOZ
t:{x} # u	>JEL0r
t:{x} # uhr	M7g:T:
t:{x} # uur	GKaJ:P
t:{x} # {x}	aF=MKD
t:{x} # ⏎	VKH?9U
t:{x} . #	Uc0K5@
t:{x} . de	@VcJA@
t:{x} . el	<aO=>Q
t:{x} . first	c;8F.M
t:{x} . from	7g5L?H
t:{x} . if	"AQ@dk
t:{x} . il	EBlH:;
t:{x} . it	?HVOGR
t:{x} . la	CHTA0c
t:{x} . no	Aa?BAZ
t:{x} . on	IYXH>M
t:{x} . pay	pMHLH,
t:{x} . please	QLW>CZ
t:{x} . puede	[K:AO[
t:{x} . se	>bBOV<
t:{x} . si	WIQ^I4
t:{x} . to	a?;aGG
t:{x} . votre	?JLGWW
t:{x} . we	XDVC;L
t:{x} . we'll	3G9G[Z
t:{x} . you	aG9ZLT
t:{x} . your	S;<H4c
t:{x} . ⏎	;6:Eaj
t:{x} : #	A+6@Yb
t:{x} : paid	kOOPO6
t:{x} : ¤	S8(D;_
t:{x} ; the	gCSJ:=
t:{x} ; ⏎	6T9:1p
t:{x} a {x}	h?7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	R;AM"f
t:{x} and ending	ZIjNM2
t:{x} and ends	LNqNK/
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=K:K:q
t:{x} and the	XB+J/b
t:{x} and then	dKHN]>
t:{x} and we	bGBI<E
t:{x} and your	@K2L[f
t:{x} and {x}	-?/>@|
t:{x} and ¤	_F@NLH
t:{x} at #	6BS:Ra
t:{x} at the	QGFL6^
t:{x} au {x}	UW2>OX
t:{x} bei uns	DNJOIa
t:{x} bis {x}	@S/J6h
t:{x} chf #	3?aFHL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} due date	nLINK3
t:{x} e il	?F<L?l
t:{x} et le	Wb5FQ>
t:{x} for ¤	;NFaJK
t:{x} from #	@J;LVS
t:{x} hasta el	EM]>?T
t:{x} hasta las	GNkLJ5
t:{x} mrs l	KLBOMb
t:{x} ore #	3C@>%z
t:{x} pagato il	;MIOOh
t:{x} r #	7ECNIo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCl
t:{x} t m	"EH<,m
t:{x} to #	EBsNM/
t:{x} to friday	EN>MIh
t:{x} to {x}	a3;CPV
t:{x} tot en	4FD>Mg
t:{x} tot {x}	[H@H8U
t:{x} und am	YF>K:Y
t:{x} up to	=MdKGB
t:{x} whether you	GMcKMA
t:{x} will be	UBEN@[
t:{x} y el	GX=J5a
t:{x} y la	YT?F>N
t:{x} {x} #	/W-G@j
t:{x} {x} .	5aMDAX
t:{x} {x} :	IM?N@j
t:{x} {x} and	UO:K@W
t:{x} {x} to	DN<MIj
t:{x} {x} y	K@7E]P
t:{x} {x} {x}	L}"</2
t:{x} {x} ¤	E9?MIb
t:{x} {x} ⏎	.epW";
t:{x} ¤ #	MNODaG
t:{x} à #	YDTG6R
t:{x} ⏎ #	qYRC"2
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	IK@MFc
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=CmH65
t:{x} ⏎ aufnahme	LMAOLc
t:{x} ⏎ balance	fIJNG=
t:{x} ⏎ behandlung	GMDNJb
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	A?IMLh
t:{x} ⏎ collect	Q;:J^O
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	FKEMJd
t:{x} ⏎ cuota	l5DNM8
t:{x} ⏎ data	?7[K>[
t:{x} ⏎ date	Y=TV8F
t:{x} ⏎ de	>IcKa6
t:{x} ⏎ del	KO=OKf
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	9JbQN?
t:{x} ⏎ die	?D:D2r
t:{x} ⏎ disdetta	GK;W>_
t:{x} ⏎ due	V5aD@E
t:{x} ⏎ einddatum	BAlG>8
t:{x} ⏎ einde	FJdIG@
t:{x} ⏎ el	;G7>:o
t:{x} ⏎ ende	2AAF;d
t:{x} ⏎ ends	AHJG/]
t:{x} ⏎ expir	EI}KE%
t:{x} ⏎ expiry	JLdNL:
t:{x} ⏎ fecha	Y:hI)8
t:{x} ⏎ fin	U?R?8N
t:{x} ⏎ final	bBFNKA
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	7BPJZL
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	AKHMAh
t:{x} ⏎ fällig	T/VE/O
t:{x} ⏎ fälligkeitstag	S??H@U
t:{x} ⏎ für	CKNMLa
t:{x} ⏎ garantía	AJfMD@
t:{x} ⏎ geldig	KMhLI8
t:{x} ⏎ gültig	ILnHF2
t:{x} ⏎ hasta	6LfA>F
t:{x} ⏎ if	HMS;VM
t:{x} ⏎ ihre	2FBJCp
t:{x} ⏎ instalment	pDNOO3
t:{x} ⏎ invoice	;MLOMj
t:{x} ⏎ kündigung	HM:e@C
t:{x} ⏎ la	L=P@IX
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	2TMY;Q
t:{x} ⏎ loopt	FIeJI<
t:{x} ⏎ member	>G:JEi
t:{x} ⏎ new	Va0KAM
t:{x} ⏎ next	>PPBWJ
t:{x} ⏎ notice	GLBDJg
t:{x} ⏎ nächste	8OFDc@
t:{x} ⏎ ouvert	MNFNIa
t:{x} ⏎ paid	3K?IBq
t:{x} ⏎ pay	dJDLJD
t:{x} ⏎ payment	i8JLC>
t:{x} ⏎ period	@G5LMp
t:{x} ⏎ periode	KM=MMf
t:{x} ⏎ please	ZNJIZ=
t:{x} ⏎ prochain	=>^CXA
t:{x} ⏎ prossima	9=BL_M
t:{x} ⏎ próxima	8>THi6
t:{x} ⏎ próximo	.P3D8h
t:{x} ⏎ période	JLGJKc
t:{x} ⏎ rata	_:CONL
t:{x} ⏎ receiv	8MMLFh
t:{x} ⏎ reminder	@IKOOe
t:{x} ⏎ scade	/=tK38
t:{x} ⏎ scadenza	ZKN>=B
t:{x} ⏎ second	Z>EJ6U
t:{x} ⏎ service	?JYL=Q
t:{x} ⏎ start	GNINFc
t:{x} ⏎ summer	^J=M@X
t:{x} ⏎ term	DJ:MBg
t:{x} ⏎ terme	IJiME8
t:{x} ⏎ termine	QFgR62
t:{x} ⏎ to	.EsL:4
t:{x} ⏎ tuesday	-FJL6w
t:{x} ⏎ u	EH<L:p
t:{x} ⏎ ultimo	ITSO9P
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	DJ^D.M
t:{x} ⏎ vertragsende	HEr>F1
t:{x} ⏎ vervaldatum	17<JCl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?DaH@R
t:{x} ⏎ you	VF6UPV
t:{x} ⏎ your	1E]J5U
t:{x} ⏎ zahlbar	VaDFI<
t:{x} ⏎ {x}	Gu(A*2
t:{x} ⏎ ¤	[=FKKR
t:{x} ⏎ à	^Jh:61
t:{x} ⏎ échéance	I1YG@N
t:{x} ⏎ último	KEA?E^
t:¤ # !	<J@K9k
t:¤ # #	F,aIHY
t:¤ # .	fI:H#V
t:¤ # :	kZ<XA/
t:¤ # af	:dTIJ;
t:¤ # and	_J0ISH
t:¤ # are	ZIVJ;H
t:¤ # at	_G>LBK
t:¤ # back	2DDJ:s
t:¤ # before	dJAKIC
t:¤ # betalen	YLKF@M
t:¤ # cad	CGHMMc
t:¤ # card	:=]GLV
t:¤ # cash	1BZKA^
t:¤ # charg	:FGKNc
t:¤ # clear	AJFNHc
t:¤ # come	Ia0IHS
t:¤ # deadline	>LGMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	OB7K;^
t:¤ # each	_V=E8F
t:¤ # entro	FDHI;a
t:¤ # excl	5[DJNS
t:¤ # for	Y?)PCY
t:¤ # from	ZU5>?N
t:¤ # goes	ON9MJW
t:¤ # has	]DAG4O
t:¤ # hebben	GFHOMa
t:¤ # if	eE?R.G
t:¤ # in	ZO/A]D
t:¤ # incl	Z_FJI9
t:¤ # is	aT7H7M
t:¤ # iva	7aWDGH
t:¤ # leav	OdGKM9
t:¤ # m	KV1IE^
t:¤ # met	PA8KF]
t:¤ # must	eKI[=+
t:¤ # niet	]GA=HH
t:¤ # now	hBEOL;
t:¤ # off	B@+GCt
t:¤ # one	UE8MLU
t:¤ # ontvangen	8HNOLh
t:¤ # op	AX7a6Y
t:¤ # open	eHGIBB
t:¤ # or	^LII>P
t:¤ # over	NABH7_
t:¤ # p	8ZOVDR
t:¤ # paid	?9bIWQ
t:¤ # per	MNWA=R
t:¤ # please	mNNME6
t:¤ # plus	SX:MGP
t:¤ # pp	EGGMCg
t:¤ # reach	DETJDa
t:¤ # receiv	M>^IJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # se	:YFCUT
t:¤ # should	LGFL?]
t:¤ # so	XMGM?S
t:¤ # that	-DHMFv
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAF
t:¤ # to	kJLZ+:
t:¤ # uiterlijk	iGKLL:
t:¤ # until	;D4MFn
t:¤ # usd	cFJMLG
t:¤ # vence	^BTOM8
t:¤ # voldaan	:?dMFJ
t:¤ # voor	aNSFV<
t:¤ # vóór	7FJLGk
t:¤ # want	TEGKb5
t:¤ # was	RP7G<T
t:¤ # when	aDEG^8
t:¤ # which	?T@D:j
t:¤ # will	?XGL@Z
t:¤ # with	Gi8J=G
t:¤ # within	QK8MDY
t:¤ # wordt	g.GLHE
t:¤ # you	7E=L:o
t:¤ # {x}	?EeDYS
t:¤ # ¤	CR-DBe
t:¤ # è	FDJNLa
t:¤ # ⏎	Va@A3]
t:¤ . das	CDF=Ff
t:¤ . die	GZ@GIX
t:¤ . er	e8HMIC
t:¤ . se	]PIPI:
t:¤ . si	YKF^G;
t:¤ . ⏎	^Z@JFB
t:¤ a pagar	UELM;U
t:¤ abonada el	:CZMMZ
t:¤ al mes	5VZ@CS
t:¤ am {x}	lDKNN5
t:¤ ante del	]@Aa)L
t:¤ au plus	_IB;AN
t:¤ avant le	VF?X;L
t:¤ bis zum	SB^E@E
t:¤ en troi	D7LMNa
t:¤ est à	mDLNH4
t:¤ fällig am	V>GOMO
t:¤ hasta el	aEBHa<
t:¤ ist bis	RMJ^A=
t:¤ jeweil per	AcIKL>
t:¤ le {x}	b@B^;<
t:¤ par mois	6TBR<]
t:¤ si vous	]NMWK?
t:¤ wird am	@eKNOA
t:¤ wird ihnen	@GHMKb
t:¤ zahlbar bis	BCKMNa
t:¤ {x} ⏎	MO>KLV
t:¤ à payer	UBHE3T
t:¤ ⏎ #	L5LKL_
t:¤ ⏎ acompte	=EOOOd
t:¤ ⏎ auszahlung	<A?KDg
t:¤ ⏎ bezahlt	CGGNNb
t:¤ ⏎ bitte	pLLG@;
t:¤ ⏎ da	aMMIMD
t:¤ ⏎ date	Yc,>AA
t:¤ ⏎ den	=fJLHM
t:¤ ⏎ entro	HZ<2&]
t:¤ ⏎ exigible	eXHLE4
t:¤ ⏎ fecha	Y37HAf
t:¤ ⏎ fällig	VV"D5K
t:¤ ⏎ fälligkeit	U/>K<T
t:¤ ⏎ fälligkeiten	dHMOI?
t:¤ ⏎ il	fJBC<N
t:¤ ⏎ la	AU@HCY
t:¤ ⏎ le	C=MKIg
t:¤ ⏎ merci	aMOMCH
t:¤ ⏎ payable	aHHFGH
t:¤ ⏎ periodo	RA=IHV
t:¤ ⏎ plazo	V?<?=R
t:¤ ⏎ prochain	9aCR,Q
t:¤ ⏎ rechnungsdatum	U?FJFQ
t:¤ ⏎ scadenza	Ga"AFX
t:¤ ⏎ se	?aGD=Z
t:¤ ⏎ taux	;FgHEA
t:¤ ⏎ tipo	:KkJI3
t:¤ ⏎ vencimiento	T[9B2N
t:¤ ⏎ versement	d:BJEE
t:¤ ⏎ votre	_8CIJN
t:¤ ⏎ vous	^I@>S9
t:¤ ⏎ zahlbar	T5GHIR
t:¤ ⏎ à	LY7;1Y
t:¤ ⏎ échéanc	bFFNEB
t:¤ ⏎ échéance	TJG?<O
t:ª rata entro	cKKKBA
t:º # #	@AHMKa
t:º b :	QF>KHT
t:º b ⏎	HLHNEe
t:à # h	V:G<QT
t:à # ¤	BLfZ5D
t:à compter du	56UE9j
t:à envoyer avant	GJ;]KP
t:à expiration le	MKaNJA
t:à l'ordre du	:NA=k:
t:à partir du	5IS;LX
t:à payer #	UD0@5X
t:à payer au	^?EC:N
t:à payer avant	G85;]a
t:à payer le	7cFIIS
t:à payer pour	V;HIBR
t:à remettre au	iLED:>
t:à rendre le	<E;Hk6
t:à régler avant	^G;D3R
t:à régler en	dIHMD>
t:à son terme	GJjJI6
t:à votre charge	k?FGC;
t:à échéance le	>A[GGO
t:è fissata per	KEIEk6
t:échéance {x} ⏎	?F=FIl
t:établi le {x}	EK0K^c
t:último día de	bC]FH6
t:último día para	JD=iD=
t:über # ¤	L7Y>ZE
t:überweisen sie #	eMJJN?
t:überweisen sie den	aFJI=Q
t:übrigen termine :	FLFKaC
t:द न क	[C>G?L
t:न क :	[C>G?L
t:ल द न	[C>G?L
t:⏎ # #	Pe*E?J
t:⏎ # %	c;+B9R
t:⏎ # a	[UQFd2
t:⏎ # b	CHlMD5
t:⏎ # das	GLaMIB
t:⏎ # e	k22G9A
t:⏎ # er	aFAGEE
t:⏎ # eur	pI@H=8
t:⏎ # kr	gMDLE:
t:⏎ # mo	GKHMIc
t:⏎ # more	jHLON9
t:⏎ # nd	VZAG=G
t:⏎ # of	cBANN?
t:⏎ # st	Ra@I?G
t:⏎ # th	hENOO:
t:⏎ # week	8I3L^S
t:⏎ # x	CMFOKe
t:⏎ # {x}	iT"C0B
t:⏎ # ¤	|74EC6
t:⏎ # ª	[7?K=W
t:⏎ # º	]^:H<4
t:⏎ a second	eMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DL?MEi
t:⏎ acconto versato	@IMNMb
t:⏎ account #	ENMOOa
t:⏎ an dies	>JFEZQ
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLCEId
t:⏎ art .	AFBDaN
t:⏎ at the	7MHNFm
t:⏎ attendiamo il	g@IJK8
t:⏎ autopay schedul	=iAHG9
t:⏎ balance due	X>FL?M
t:⏎ balance of	CMFNKc
t:⏎ balance on	;CNOOi
t:⏎ balance ¤	nIMOM4
t:⏎ bei zahlung	fONOM9
t:⏎ bescheid vom	JKIMIe
t:⏎ betalen vóór	RJHJ?R
t:⏎ betrag dankend	GAMNMa
t:⏎ betreft :	GK>OJf
t:⏎ bill date	MC5IEe
t:⏎ bill period	DM+LKv
t:⏎ bitte zahlen	iNLJA;
t:⏎ bitte überweisen	jNLMK;
t:⏎ book #	HMCODi
t:⏎ book by	<LaI?N
t:⏎ book for	JOGOAg
t:⏎ c #	:G^K=F
t:⏎ caduca :	@GgLG<
t:⏎ caduca el	FGCMHa
t:⏎ can you	MOBDe7
t:⏎ cette somme	=AGDGh
t:⏎ check in	=LDO]J
t:⏎ chèque n	;KOPPf
t:⏎ clos :	<JEO?n
t:⏎ clos date	fH7I@=
t:⏎ clos for	DNDO:k
t:⏎ commande du	KHFNJf
t:⏎ contract period	NNbMN?
t:⏎ corso :	;F/M<r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIA
t:⏎ cover ends	OOaOO?
t:⏎ cover from	LL?MMc
t:⏎ cuota #	c)CMLE
t:⏎ da pagare	iKKHH=
t:⏎ da versare	lJ>FE9
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	GK1J;u
t:⏎ data :	5:?KUa
t:⏎ data di	0OaICV
t:⏎ date :	"N"EK~
t:⏎ date de	0BXLCm
t:⏎ date du	>_3KFM
t:⏎ date due	b@<HZ,
t:⏎ date limite	I<ZY@P
t:⏎ date of	NH<JR[
t:⏎ dated :	<JCLBo
t:⏎ datum :	4F@K,~
t:⏎ datum der	>L@J@m
t:⏎ datum splatnosti	eEAE;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	LK?NEi
t:⏎ del {x}	7M#K=~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eNKNL9
t:⏎ den betrag	]WKJJ.
t:⏎ deposit of	eMMON<
t:⏎ deposit paid	=NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	fDMM?>
t:⏎ der am	DNFNIc
t:⏎ derrama #	_a8MH0
t:⏎ die erste	LMMN>c
t:⏎ die rechnung	?KNPMc
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	@MKNNc
t:⏎ due :	_L"<n%
t:⏎ due by	S<BJ/[
t:⏎ due date	VD@GVK
t:⏎ due for	CI^I?N
t:⏎ due on	jIDLF9
t:⏎ durata :	JLNG<X
t:⏎ délivré le	ILDNJd
t:⏎ día :	7=3?aP
t:⏎ effective :	DM=NFk
t:⏎ effective date	AK8LIo
t:⏎ el recibo	bIJLEH
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	CGFL9m
t:⏎ ende :	9F.J<s
t:⏎ ends :	G@_H?D
t:⏎ ends on	CKYJ4O
t:⏎ entro il	_>C<.O
t:⏎ estratto conto	FEEKIg
t:⏎ exigible le	mWCIB.
t:⏎ expiration :	CGiMB7
t:⏎ expire le	@EJG>[
t:⏎ factura #	?GLNKj
t:⏎ facture #	9EJLHm
t:⏎ facture du	HFLNKf
t:⏎ facture n	FHKOOd
t:⏎ factuur #	K>GLK^
t:⏎ fait le	BH]L>M
t:⏎ fait à	EB5H5p
t:⏎ fase #	DK@NFk
t:⏎ fattura #	?AHMJr
t:⏎ fecha :	1<?H<~
t:⏎ fecha de	@KR=TU
t:⏎ fecha límite	s>Z@D"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO:
t:⏎ fibre #	BJFMIg
t:⏎ fin de	/?pA><
t:⏎ final balance	eHINK;
t:⏎ final payment	F<KON^
t:⏎ fino al	<N;]7X
t:⏎ first day	8C4J5q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKi>
t:⏎ first payment	W0IMIS
t:⏎ flat #	]F0J6S
t:⏎ for the	?M9MKn
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG6>
t:⏎ fällig :	^R<M?;
t:⏎ fällig am	hKPC15
t:⏎ fälligkeit {x}	eHKOK<
t:⏎ fälligkeitstag :	S??H@U
t:⏎ für die	=IaGa=
t:⏎ geldig t	HMoGF/
t:⏎ geldig tot	KMuLI*
t:⏎ good through	@F^JHF
t:⏎ grundsteuer b	Ca<KFN
t:⏎ gültig ab	LJ9MJk
t:⏎ half term	BNAMBh
t:⏎ half yearly	;AMNLj
t:⏎ he has	>NLNGd
t:⏎ het bedrag	7_LMMR
t:⏎ if paid	pLJLI/
t:⏎ if the	gK?J?C
t:⏎ if we	dLa?L*
t:⏎ if you	/J7TXV
t:⏎ ihnen wird	MNFN?d
t:⏎ ihr vertrag	MK9LKh
t:⏎ ihre zahlung	;KOONe
t:⏎ il corso	ILIH>a
t:⏎ il premio	aKJKJE
t:⏎ il suo	<;LD]S
t:⏎ il tuo	::aA9M
t:⏎ in data	IGFLDf
t:⏎ in de	LMEN<j
t:⏎ in force	GHaI?D
t:⏎ inicio :	JJGL9k
t:⏎ instalment #	R8KMLS
t:⏎ instalment :	f@OOO?
t:⏎ instead of	=M=LIi
t:⏎ inv #	>LLNNd
t:⏎ invoice #	EFILIc
t:⏎ issue date	RKANFa
t:⏎ it was	INCOIe
t:⏎ it'll be	?ADLGg
t:⏎ kündbar bis	:D-r:4
t:⏎ kündigung bis	DMCb?B
t:⏎ la invitiamo	cNIJJ?
t:⏎ laatste dag	9FU[5J
t:⏎ las clas	DG:I^N
t:⏎ las obra	KKIMBa
t:⏎ last date	^F2Ha9
t:⏎ last day	G;[U^?
t:⏎ le certificat	FNPJa=
t:⏎ le ricordiamo	BLLL@a
t:⏎ le virement	:AMLIj
t:⏎ letzte frist	oDBFU)
t:⏎ letzter tag	<FH[<V
t:⏎ line rental	AF:NKl
t:⏎ maturity date	9HeIAB
t:⏎ member #	HH<MMd
t:⏎ merci de	VH@<_;
t:⏎ meter read	HNJNAg
t:⏎ mid term	KO;NKh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	IMULf8
t:⏎ n #	Bm[F?1
t:⏎ net #	PECK>X
t:⏎ next service	==_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	HIMONa
t:⏎ notice date	ELEFHg
t:⏎ notice of	IKCELe
t:⏎ nous vous	]AC?GQ
t:⏎ nur vom	LODNMa
t:⏎ nächste abbuchung	EaCLGA
t:⏎ nächster termin	3CLKaR
t:⏎ office clos	6KDI9s
t:⏎ office hour	AMLOJd
t:⏎ oggetto :	FK>L<h
t:⏎ onze monteur	KKILaB
t:⏎ op uw	I=INLa
t:⏎ op {x}	:C4JTa
t:⏎ ophalen kan	?LA=aR
t:⏎ opzeggen kan	HL>h=@
t:⏎ our record	AK]N[?
t:⏎ outstand :	iJ@K><
t:⏎ ouvert le	MNFNIa
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNk
t:⏎ pas de	SKCJ@[
t:⏎ patient :	GLGNEh
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	rAJKI2
t:⏎ pay date	,FFMKu
t:⏎ pay period	BMAMNk
t:⏎ pay this	hNMOM;
t:⏎ pay ¤	nCJNM6
t:⏎ payable by	Q<JKIR
t:⏎ payable in	iNLMN8
t:⏎ payable on	tKLLM,
t:⏎ payable to	0FMMLq
t:⏎ payment #	s4KNJ1
t:⏎ payment date	V;EKHO
t:⏎ payment due	ZICH=L
t:⏎ payment must	~KLD="
t:⏎ payment receiv	?KOOOb
t:⏎ period :	DIAJFc
t:⏎ period of	=ENHGY
t:⏎ period {x}	:F"HK~
t:⏎ periode :	BK<LFj
t:⏎ periode {x}	>I'GH{
t:⏎ periodo :	:J/MF}
t:⏎ periodo facturado	GKHONc
t:⏎ periodo in	FFdJJ?
t:⏎ periodo voluntario	YA9HGO
t:⏎ periodo {x}	=I-LHx
t:⏎ pick up	AF8K[M
t:⏎ plazo de	YK>KCS
t:⏎ please let	WMEH[:
t:⏎ please remit	aNKNLE
t:⏎ please return	:ND_S9
t:⏎ policy effective	HN:MMg
t:⏎ pour le	dGUHW4
t:⏎ premie ¤	@PKNOa
t:⏎ prima rata	N@KMLV
t:⏎ promoción válida	JM>MLc
t:⏎ ps :	DL=IBf
t:⏎ période :	II8NLm
t:⏎ période {x}	HLBNMe
t:⏎ quarter #	_H@NIK
t:⏎ r #	_0NHAG
t:⏎ rata #	_1ELLG
t:⏎ re :	>NJOJf
t:⏎ receiv by	=LOMIb
t:⏎ rechnung #	;IJNNk
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	?MGNKf
t:⏎ ref :	IM@NHf
t:⏎ relevé de	AK@KDk
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>IKONg
t:⏎ ren #	:BYGEP
t:⏎ renew by	U7f.;>
t:⏎ renewal date	6]e3B6
t:⏎ reprise des	=LGMaD
t:⏎ return this	^I=<UK
t:⏎ règlement au	pMGEF/
t:⏎ scade il	SeF@"B
t:⏎ scadenza :	P8bC?C
t:⏎ se lo	9TKIG^
t:⏎ second half	aGGKGC
t:⏎ service charge	:IGMNi
t:⏎ service date	-DgB7E
t:⏎ service from	KM8OHk
t:⏎ service period	LN@ONb
t:⏎ settlement date	a@CKHC
t:⏎ si avvisa	MKCKCc
t:⏎ si no	RG2EXT
t:⏎ sie haben	aMHGDI
t:⏎ solde au	:DCLKk
t:⏎ start :	IJFMAl
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	GAeNKK
t:⏎ suite à	>AHJEl
t:⏎ summer term	YG>KIO
t:⏎ séjour du	KI8MbF
t:⏎ taux #	?LhKM5
t:⏎ tax year	EK,LJu
t:⏎ tell us	IMIfB<
t:⏎ term #	FI?LHe
t:⏎ term :	V?PI7O
t:⏎ term date	IODNLa
t:⏎ termijn #	b^:HA0
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9^D;
t:⏎ thank for	;HMNJf
t:⏎ thank you	6JGOJo
t:⏎ the balance	eNKOOC
t:⏎ the committee	VK@N<S
t:⏎ the court	<LDNEl
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCK7L
t:⏎ the office	HOLOFc
t:⏎ the old	DJDNFd
t:⏎ the payment	=KNONf
t:⏎ this certificate	MOaNJ?
t:⏎ this is	BNLOKa
t:⏎ this price	9HTM_B
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9e
t:⏎ tip :	HKCLAd
t:⏎ tipo #	:KkJI3
t:⏎ to be	I@PCBa
t:⏎ to reach	fLHE8H
t:⏎ to stop	@NEcAD
t:⏎ total amount	tJMNM,
t:⏎ total due	NcAIE<
t:⏎ total ¤	a@NOOA
t:⏎ trip date	?JcMEB
t:⏎ uit de	HGOJ?^
t:⏎ uiterste betaaldatum	r<KGJ0
t:⏎ ultimo giorno	YC]VC0
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5g
t:⏎ uw contract	MObNM;
t:⏎ valable du	JIaLGA
t:⏎ valable jusqu'au	>FXABO
t:⏎ valid thru	LMbMJ@
t:⏎ valid till	FMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKbLIB
t:⏎ valido fino	EMgHF8
t:⏎ van {x}	ALTJ8R
t:⏎ vence :	@@fLDU
t:⏎ vencimiento :	SL2CfL
t:⏎ vertragsende :	CEX@AO
t:⏎ vervaldag :	_17I=T
t:⏎ vervaldata :	aDFNKD
t:⏎ vigencia :	?DcJAC
t:⏎ vom {x}	FN4LFo
t:⏎ votre carte	G;hKE=
t:⏎ votre contrat	a;F>AX
t:⏎ votre ligne	IJGOIc
t:⏎ vous avez	YHQ4X8
t:⏎ we are	HGCJ<i
t:⏎ we can	]G:GZF
t:⏎ we expect	aHNN?O
t:⏎ we have	<KCLAn
t:⏎ we hope	AMMMCc
t:⏎ we need	nLC@=7
t:⏎ we receiv	BMOPOa
t:⏎ we start	7MMN_J
t:⏎ we tried	FBNOOb
t:⏎ we will	;oaE??
t:⏎ we'll be	JLKO9i
t:⏎ we'll collect	S]MNI9
t:⏎ when :	RH;HUP
t:⏎ wij hebben	;GXEC_
t:⏎ wij schrijven	>_OOOF
t:⏎ wilt u	JLHGa>
t:⏎ wir bitten	aGJH@M
t:⏎ wir überweisen	8LMNNi
t:⏎ withdrawal date	e]@IF0
t:⏎ year #	BL@NHh
t:⏎ you are	SK_I%U
t:⏎ you can	QG;OUV
t:⏎ you have	cJIEQA
t:⏎ you may	KLMBg7
t:⏎ you must	PL7Fi?
t:⏎ you paid	7MBONj
t:⏎ you told	HNAKFg
t:⏎ you were	]N=MMN
t:⏎ you will	=C=NIm
t:⏎ your #	BFQGaJ
t:⏎ your bill	CLENKi
t:⏎ your bond	GLgOG:
t:⏎ your first	IA;NGh
t:⏎ your hygienist	RNHObB
t:⏎ your last	<e>JDM
t:⏎ your membership	AIEHLa
t:⏎ your new	Z@YOJF
t:⏎ your next	0[:Kl6
t:⏎ your present	MNhON:
t:⏎ your ¤	UEcML3
t:⏎ zahlbar bis	L^7<>R
t:⏎ zeitraum :	@M;MFl
t:⏎ zeitraum {x}	=H9IHo
t:⏎ {x} #	T2cG9F
t:⏎ {x} to	3ADI7i
t:⏎ {x} {x}	vh/=)&
t:⏎ {x} ¤	[7CNLL
t:⏎ ¤ #	oc@A6*
t:⏎ à compter	FKEMHc
t:⏎ à partir	KEFNMf
t:⏎ à payer	J]6<5R
t:⏎ à régler	e?CG?I
t:⏎ à verser	eIHI=>
t:⏎ échéanc :	bFFNEB
t:⏎ échéance :	tBWE<"
t:⏎ échéance annuelle	=:KHI[
t:⏎ échéance du	a9MMLK
t:⏎ échéance {x}	z:;NN&
t:⏎ édité le	JMINHa
t:⏎ émise le	DKJOJb
t:⏎ établi le	CG>LaP
t:⏎ último día	hD>YF9
t:⏎ último pago	;FMMLf
t:⏎ जन म	BLKMKa
w:!	N>/2Oo
w:%	T=V?.^
w:;	JMJHaK
w:?	~B,AJ0
w:aa	5CEK>k
w:aan	R:IBSV
w:aangetekend	EH3aDa
w:aangifte	LB6CSa
w:aankomst	>A8IeA
w:aanslag	KB=B7b
w:aanvraag	]FS>T>
w:aanvullende	==S:BY
w:ab	C]>NIY
w:abara	?MTNEY
w:abbiamo	7@5@:u
w:abbonamento	67SV3W
w:abbuchen	6BHIJl
w:abbuchung	adA67'
w:abc	9EYJCQ
w:abende	6IAG6l
w:aber	V;cC3L
w:abgebucht	/v8AC5
w:abgegeben	FN3N;p
w:abgeholt	7?:L=t
w:abgelesen	9D?JaU
w:abgeschlossen	@JWJ?T
w:ablauf	J=YF+P
w:able	JIW>5O
w:ablesung	><9HEo
w:abo	QCnCU5
w:abona	oG9:8G
w:abonada	SD@II[
w:abonado	/=RK@n
w:abonar	bAP=9C
w:abonará	I4>@5g
w:abone	bFHA:K
w:abonnement	EBMa-a
w:abono	;1kI2S
w:about	3CU<Ya
w:above	ZAZ?*O
w:abre	2CP@2g
w:abrechnung	7H@LFp
w:abrechnungszeitraum	>H8ICs
w:abreise	9F<KUX
w:abri	:JA<i?
w:abrichthobelmaschine	bGLLK?
w:abril	FDcNHB
w:abroad	VI=CaW
w:abschlag	Ec@HCP
w:abschläge	FcLNN:
w:abschnitt	BK<E]T
w:abzug	oECGD9
w:acaba	K8{5K"
w:accept	R:IYi,
w:accepté	CIHFBa
w:acces	JDm909
w:accesso	MOAM6p
w:accident	JEMF@]
w:accommodation	<@aEUR
w:acconto	:;LILk
w:accord	?FHEcL
w:account	bP;LEL
w:accreditata	5?CG@k
w:accreditato	6<=><t
w:accredito	=6@I9t
w:acct	C]@MFS
w:accè	A^9Jd:
w:ach	/=ELHs
w:achat	MKBOId
w:acheté	GJENJc
w:achetée	?D:NDq
w:acht	HN[L]?
w:achterberg	aM>KIZ
w:acompt	vJBJD(
w:acompte	P:DHFZ
w:acordó	XDBK>X
w:acqua	CM_?BX
w:acquitter	tF>@=0
w:acquittée	/5HKJt
w:acros	aF4H?W
w:act	GNINMa
w:acta	WGAL9W
w:action	E^7@LX
w:active	>?^E>M
w:activity	@L;LGm
w:actual	6<V=6d
w:acuerdo	:G?B_T
w:ad	a>S^9?
w:addebitata	@Z;JAS
w:addebiteremo	;cQUC8
w:addebito	3o7>6E
w:added	2M?C4q
w:additional	UDVE9Q
w:addres	'B[:Cd
w:adeyemi	=h8EWB
w:adhérent	IKDMHb
w:adhésion	C?EQTX
w:adjust	BLANBh
w:adjustment	8<EGJm
w:admin	P@LLMa
w:administration	RC:FEb
w:admission	SG<@7j
w:admit	6CcH6M
w:admitt	II?K<l
w:adult	7D[G7T
w:advance	k9J@0B
w:af	NtZOP"
w:affect	;H7LFp
w:afgegeven	CC8H@k
w:afgeschreven	VU8@GN
w:afgesloten	aB.@PR
w:afgesproken	;@pG@.
w:afreken	CM>MGg
w:afschrijv	*w=A=6
w:afspraak	BF<Aq1
w:after	UE^?9M
w:afternoon	=KDNaI
w:afterward	@DaA5X
w:ag	PH;KA]
w:again	EAJ?Ff
w:age	>I6I>m
w:agenc	CFAK<i
w:agence	]FY<3I
w:agency	]Cc@R1
w:agent	>BR@Ia
w:aggiornamento	/Dg<DK
w:agm	NB3@QZ
w:agre	_B]A,E
w:agree	SL>HZM
w:agreement	9DcQCQ
w:agua	U6KA.l
w:ah	<FN@UV
w:ahorro	DR=D9b
w:ahí	@WZICF
w:ai	KXPC5X
w:aid	D8b?aB
w:aids	BKaKJI
w:airline	@M@JDd
w:airport	?J:MAi
w:alarm	OED<^V
w:alegacion	AH?BhG
w:algemene	JB@JFg
w:alicante	FG=MIh
w:all	LAD?Be
w:alla	BUY;NK
w:alle	B=5;lQ
w:alleen	.AXIRS
w:allegato	iE5>NA
w:allen	?NDJA_
w:allergi	8NEHj9
w:allgemeinen	IL?GDe
w:allo	G=]JV<
w:allotment	SI[I?K
w:allow	H=YB(Y
w:allowance	8J@JAn
w:almacén	BFDNAf
w:almansa	bGLLL?
w:aloi	?AEGAj
w:along	PA9GM[
w:alquiler	aJEACP
w:already	1A"9D~
w:alta	9==I=o
w:alten	?BY8A]
w:alter	AIJMGe
w:altijd	7b:H@Y
w:altri	RRS@/X
w:altro	OamO;"
w:alway	]H=Z:N
w:ambulance	YH@MEY
w:amend	FL=MIh
w:amici	EH=CP[
w:amount	_F=E;V
w:an	P=KGYS
w:anche	K3EbCW
w:ancora	EG])FZ
w:ander	HXEh?G
w:andere	ZBX>WC
w:anderen	5dA8LU
w:andernfall	iHK[H3
w:andrea	hE8GB>
w:angabe	QODE]?
w:angebot	;F<AU^
w:angekommen	<I<B7s
w:animal	EEDL<g
w:animali	ELAL8m
w:anmeldung	3F,:oH
w:anneli	0]LI;X
w:anni	74Z<KZ
w:annika	GMEN;k
w:anno	-IWb>L
w:announc	?L:NJj
w:annual	CV?JgH
w:annuale	MPG^7S
w:annuel	>SeJB<
w:annuelle	MIN8SR
w:annullato	AG4?9p
w:annulé	:<5S;m
w:annulée	9H;ADl
w:annuo	AN;MFc
w:année	+]d/OB
w:another	@Tj[C8
w:anreise	8@8HeB
w:anruf	DLP^C;
w:ans	):^9YK
w:answer	5E+9Cu
w:ante	c0HTe*
w:antelación	>CXL:W
w:anterior	2<AFAt
w:anticipo	@]ODEL
w:antigüedad	TG<>YN
w:antiviru	FMaKCI
w:antonio	GNOL>a
w:antrag	JEW0bD
w:anträge	AK@FcE
w:antwort	1I6RXX
w:anualidad	@UUM?L
w:anulada	8?1/=x
w:any	G8NDhK
w:anybody	RLaK<E
w:anyone	]J9;aB
w:anyth	WAG7dC
w:anzahlung	S;@D6Y
w:aperta	n=8A<;
w:aperti	DGAE<i
w:apertura	@J=HYY
w:apk	38]B:R
w:app	S3^aN5
w:appareil	<KRHaF
w:appeal	>926pJ
w:appear	PH4DNY
w:appel	c?>W<A
w:appli	IA[C:U
w:applica	@MRDZK
w:applicable	A@>LLk
w:applicant	8MALBi
w:application	I@;7Xa
w:apply	%C_:UZ
w:appointment	6<UAXT
w:apporter	AJCIg;
w:approv	?96AJr
w:approval	?JbL>E
w:approvato	AJCM=m
w:apr	a?HE8G
w:apre	C?5Y0g
w:aprobó	?GBL;m
w:aprè	I-mZ"@
w:apt	;KQJ>a
w:aquí	SE;aQB
w:arbeiten	BKGLAh
w:arbeitsprei	KH?MGg
w:arbeitsverhältni	HNcMH?
w:area	>JNM6i
w:aren't	<JIA<g
w:arequipa	?E>KDm
w:around	<HEC*p
w:arrangement	]@UH=J
w:arrear	<V5@;f
w:arrendamiento	EKmHE5
w:arriendo	@JfW?9
w:arriv	R?"A(z
w:arriva	A?e=2X
w:arrival	R6+Ck:
w:arrivata	SB;UCX
w:arrivato	=GENAj
w:arrive	Q6Z;1a
w:arrivera	?@XHC^
w:arrivo	@@=Hh<
w:arrivé	7F;H<p
w:arrivée	@@6GaH
w:arrêter	=J3m4C
w:arrêté	FJ:JDk
w:art	G<VKaE
w:as	USW@IJ
w:asamblea	BE7IbG
w:ascensor	S@EE6_
w:ash	;K@KAl
w:aside	ULRK3O
w:asistencia	@MKLaB
w:ask	K>QE^J
w:asked	N@BH(d
w:asking	>I:;6m
w:asks	dF:Y?C
w:assegno	D9ILCc
w:assemblea	;GBIEc
w:assembly	BI=KN^
w:assemblée	BI@GZL
w:assess	TC=H>[
w:assessment	CC99aX
w:assicurazioni	CE:JIg
w:assistant	LN9OKi
w:assistenza	KKFL@a
w:association	LG@IaQ
w:assurance	??LR;_
w:así	GaRJ6J
w:atelier	EKSJb?
w:atención	<ACKFl
w:atm	;DHLBn
w:attach	cIBGRO
w:attend	O>%<aY
w:attendiamo	g@IJK8
w:attendu	pBCDZ-
w:attention	;FWGUR
w:attestation	9=MHAb
w:attiva	<E[9<_
w:attorney	XLdJE;
w:auch	7>S6/l
w:auction	CD.IKn
w:auf	Y1[N+U
w:auffrischung	9?[JXD
w:aufhören	DLUa:?
w:aufnahme	LMAOLc
w:auftrag	WAMQ4X
w:aug	GLINNb
w:aumento	=A4IVf
w:aunt	YM=MLW
w:auntie	6H=JbD
w:aura	4^:FTQ
w:aus	%HpX,T
w:ausgabe	9:OJ@_
w:ausgeführt	=E?MHl
w:ausgeglichen	L@E@Id
w:ausgestellt	?EGI<r
w:ausgleich	_]C@8;
w:aushang	LFWE<S
w:aussi	??KA_K
w:australia	@LNK>d
w:austritt	6C>k7N
w:auswei	@HeCV6
w:auszahlung	"01C8~
w:author	=IAM2q
w:authority	TJgJL8
w:auto	CPHgDN
w:autolettura	<H7Jh@
w:automatic	,f.A=Y
w:automatically	FKCd>S
w:automatico	?aSK=L
w:automatische	EfBDT;
w:automática	9R9a>]
w:automático	5pDLF5
w:autopay	'tZB<0
w:autorización	;MUDd>
w:autr	GBF>;e
w:autre	=JaD?G
w:autumn	I<Qa4T
w:aux	;SP7A_
w:available	O<U@=T
w:avant	S1Q[]9
w:avanti	BKd>@E
w:ave	bJeLE3
w:avec	a8:<j>
w:avenue	GMIN=j
w:avere	[@EFPJ
w:avis	:6F_9]
w:avise	8IQPc4
w:aviso	:9Ad-b
w:avoid	PIObR<
w:avon	9>6EXa
w:avvisa	MKCKCc
w:avviso	DZ>;:a
w:avíseno	6L:iP7
w:award	@?PELZ
w:away	F4OFGa
w:año	MSJi/I
w:años	NLaE4M
w:b	E7c<SI
w:baby	C>*DCq
w:bachelor	@J?M?h
w:back	1AN<kT
w:badge	H9m:6C
w:bag	=EeAGF
w:bags	<M8L;o
w:bail	@=WN4U
w:baja	87Vo)D
w:balanc	aFLMKC
w:balance	U@XF9U
w:balie	hDV2?@
w:ballot	+H-EjM
w:banca	IBOF@e
w:bancaire	K=XD=^
w:banco	?_I6KQ
w:bancomat	9:FJGn
w:bancontact	7UUG?a
w:band	kC9G,I
w:bank	aX5>=U
w:banque	KK:FBb
w:bar	J>5>Ob
w:barca	;EcV8=
w:barcode	1L=N@r
w:bari	BE8I5s
w:barn	CHBI4g
w:base	2<Y@2f
w:based	fG3MEZ
w:basic	>HYG]?
w:basta	dQPh*)
w:batch	:H=J=p
w:bath	8G[K9[
w:battery	;FdJZ>
w:bautizo	GH>M=o
w:bay	1]NTLO
w:bb	BMENLd
w:beach	CJUM@a
w:beantragen	PDT7DY
w:bear	WG.GO]
w:beat	>F=LCn
w:beca	2@DFeQ
w:becom	]EVG?I
w:become	6FaESN
w:bedarf	EMaEIF
w:bedingungen	HH?ZBa
w:bedrag	]S0>-X
w:bedroom	;N;OaL
w:bee	NL>Je=
w:been	F@AHGk
w:beer	QH@DC]
w:before	T@UINL
w:beforehand	bLYLG6
w:befristet	4B^;-S
w:befund	GLKNKa
w:began	O?.F?p
w:begin	::QNTV
w:beginn	>WSBXK
w:beginnen	]U@HVA
w:beginnt	@GND9_
w:begint	?>CQdD
w:begleichen	q@T>78
w:beglichen	^F6B@T
w:begonnen	A>Qa>V
w:begun	WAOG>O
w:behalve	HE=IM]
w:behandel	@EHMHh
w:behandlung	:J=LEq
w:behind	MAg@KE
w:bei	^JC@a<
w:beide	CK9DUa
w:beim	:VDT[L
w:being	[@ZQ%H
w:beitrag	LR:E;^
w:beitragsrechnung	7>?F?m
w:bekannten	DGLKKa
w:bekommen	@?>?Td
w:bel	7E3aA]
w:belastung	7f:E=J
w:bell	]H:H8Q
w:bellinzona	SG<KC_
w:below	VW2XNF
w:belt	KA7AbM
w:ben	KD>G=i
w:benedizione	EL@L5p
w:benefit	H:fE7L
w:bent	&WPZa>
w:bereit	:AKD>h
w:bericht	>B4<1u
w:berth	iCRa68
w:berücksichtigt	4J8?2s
w:bescheid	H@?YYK
w:besoin	>L?]j3
w:besprochen	D<aEXI
w:best	0JAD=i
w:beste	<HOLaA
w:besteht	DISa?H
w:besteld	CC<L:p
w:bestell	FBEJCd
w:bestellen	9F8RUV
w:bestellt	H?Fa4a
w:bestellung	JMJOJa
w:besten	fJDCP?
w:bestätigen	@E[BLQ
w:betaal	s=7N/;
w:betaald	f7O>%I
w:betaaldatum	PL8=;U
w:betaalt	jaB8I3
w:betaaltermijn	_97EEL
w:betal	N]]:I=
w:betalen	[5GD6U
w:beto	TLCD;]
w:betrag	Qf7E@I
w:betreff	>E@H?h
w:betrieb	DITE<[
w:betriebsferien	FL=JDf
w:betriebskostenabrechnung	HJEMGf
w:betrifft	FJDEBe
w:between	AG/IVl
w:beurt	5;=HaM
w:bewij	7FaFDP
w:beyond	2GgE4D
w:bezahlen	fL<O3G
w:bezahlt	,3XN7r
w:bezwaar	;F76Z]
w:biblioteca	BK>F?i
w:bici	G>FMTZ
w:bicycl	3L;Mj>
w:bicycle	:JHJZW
w:bien	o2*76N
w:big	9L:INf
w:bijdrage	e6<X>B
w:bijna	C@hLC=
w:bike	=SYEaC
w:bilbao	9DAIAk
w:bill	aI?F<T
w:billet	;B>@XZ
w:binnen	a*FQPC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC5KX[
w:birth	@MCMUf
w:birthday	?FTG,]
w:bis	O9KOYR
w:biscuit	BAVJ;b
w:biscuit's	CH8JAl
w:bisher	JJ9KJh
w:bisogno	[Y_J6:
w:bit	ZH]AW<
w:bite	[@NNDK
w:bitte	a=<Oc8
w:bitten	]DA>[;
w:bizum	qA333C
w:black	=G:H[R
w:bleiben	.@h3,a
w:bleibt	H<BPG_
w:bles	cY=KE>
w:blijft	YFVO%K
w:blijven	6DbN/O
w:bloccato	;QKDVT
w:block	;CaE[G
w:blood	6A@AaS
w:blue	YBT@BK
w:board	B>,C^_
w:body	KJ:GaP
w:boete	@DEKAg
w:boiler	Q8FBJa
w:bolletta	KOCLFa
w:bollettino	k=4E@A
w:bollino	:BaD:S
w:bollo	4:e?:^
w:bolzano	<D@MGf
w:bon	C9P0aO
w:bond	Q4XB2T
w:bonifico	b&47-V
w:bonu	-@I>We
w:book	V=F>YP
w:booking	=L9K]M
w:booster	.;FAnG
w:boot	:HWH_A
w:borgo	FHCK?e
w:born	DI@JFp
w:borrow	ZEU<=L
w:both	]CRAc5
w:bottl	@G<DNd
w:bottle	>LIM]V
w:bought	S3IDGa
w:bound	5N6aTQ
w:bourse	6GJKIj
w:bowl	NKVE:X
w:box	-OoYIC
w:boxe	/AVFUR
w:boîte	XR97Ca
w:bpay	^?LH?M
w:branch	>@>DQn
w:brandt	SJCLDa
w:bras	@GBJ8k
w:brauchen	HRL^_2
w:break	@AGaf@
w:breakdown	2@iEG@
w:breakfast	PG3IMa
w:brest	HG8K>m
w:bridge	4BDG9j
w:brief	.<VUI]
w:briefje	2FRaa4
w:bring	h605^C
w:british	9DLGVb
w:broadband	9_ZF6P
w:broker	X;8DaQ
w:brother	6KCJ9m
w:brought	OA;HQZ
w:btw	:RJIAa
w:buchen	]p<TB"
w:buchung	;C=K^P
w:budget	>JBNFq
w:build	X?MF8P
w:builder	HK.B8o
w:built	<J8I<p
w:bulk	=aKNED
w:bulletin	P>9HI]
w:bureau	lF<C0[
w:bureaux	FJ>U@b
w:burgo	DM;OAa
w:burn	?IDM7p
w:burst	6F8IY[
w:bus	L1RF9a
w:buse	<H@E;k
w:busines	b?LB=G
w:busta	RaI?];
w:but	SB4=9n
w:buy	2?I>7m
w:buyer	L@3E]S
w:büro	TGU;5[
w:c	ODQ82a
w:c'est	VHDf:E
w:c'è	0BGaH[
w:ca	VDII8X
w:cabin	IJYJ@V
w:cabinet	L]SFV<
w:cachet	@JO^:J
w:cada	/L<[4e
w:cadeau	U?:B2j
w:caduca	-5n=N=
w:caducidad	;;c@@I
w:café	TE:AdF
w:caisse	Pc3ER@
w:caja	@aA7XJ
w:cake	KE5G+m
w:calai	7JKOHk
w:caldaia	=IX<G]
w:caldera	DC=H:j
w:calendar	b@,?PK
w:calendario	Ra:G=B
w:calendrier	;FVK<d
w:california	HNFN>g
w:call	^?GX;P
w:calle	AFMF2l
w:calçotada	AGAJo0
w:cambia	-P[NNO
w:cambiar	JMGNFc
w:cambio	5A<DhF
w:came	4?-H3~
w:camera	EK@M:k
w:camp	:@,AhG
w:campaña	HLdMJ?
w:can	P?HK^L
w:can't	G=b5g;
w:canada	H>];6R
w:canal	=FCI[X
w:cancel	9M3p]9
w:cancela	JIU[B;
w:cancelación	B>a8g0
w:cancelado	HA26@m
w:cancelar	_HATK5
w:cancelaremo	qJF8A0
w:cancell	M4EL5i
w:cancellation	O>(dOK
w:candidat	WN?J?T
w:candlelight	=H>D:k
w:cannot	XEq@/0
w:canon	QH=IWY
w:canone	Cc9@/V
w:cantidad	eA@J@J
w:cantine	XE8=3^
w:caparra	RUEG;O
w:capital	+T?B@d
w:caption	IbK^I3
w:car	*PaQbC
w:card	ISYM;Q
w:cardinal	=IaLGX
w:care	C?h9DJ
w:caretaker	CJ:BaU
w:carga	3g3>3T
w:cargaremo	]dIJC1
w:cargará	VT@E?H
w:cargo	3gXOAD
w:carico	Ia<I;K
w:carnaval	IDHMBe
w:carnevale	DI9JP[
w:carnot	CM:I=l
w:carol	5FW@=i
w:carpet	>N9KTa
w:carri	<VCPZU
w:carry	@HjcM4
w:cars	BJ3JaM
w:cart	WW7A<W
w:carta	%rZ<"G
w:carte	LFT=TT
w:cas	6JI3Uh
w:casa	+<M6rF
w:case	K72d4^
w:casella	GHf?CB
w:cash	n7.<1N
w:cashback	8H@OKl
w:cashier	aJ=I7]
w:caso	1XJNaO
w:cassa	aAK=a9
w:castle	AK[J=N
w:cat	@KIMDa
w:causa	@?;?W]
w:ce	bTIGJC
w:ceas	5CyC>+
w:cease	3@{I5)
w:cela	?IaAa<
w:cellar	3E3_/e
w:celle	=EaIAK
w:celui	^LPEa8
w:cemetery	GGFI@a
w:cena	9AE<_P
w:cent	8DP[.g
w:centrale	<:d>0P
w:centre	6FA=Qg
w:centro	8AOBM]
w:ceremony	>J@MUW
w:cerrada	7D<H=t
w:cerrado	8D8E8s
w:cerramo	[A8X7N
w:certifi	^N_ND:
w:certificado	0COaUI
w:certificat	>GKEaR
w:certificate	3Aa=GR
w:certify	7H@KAp
w:ces	SD>IYJ
w:cessa	EGn=C4
w:cessera	GAfC@?
w:cesserà	=@ZB:P
w:chacun	Be9B@N
w:chair	KC7FVT
w:chambre	CH;JaH
w:chang	<MH/gV
w:change	5069zK
w:channel	Y@YEDF
w:chantier	fG8GEU
w:chaque	1c99Va
w:charg	El9Y2M
w:charge	fQBV:D
w:charity	FI7Je[
w:chat	6C>DVj
w:che	MdMFFI
w:check	LHL9PW
w:cheer	9HHKBk
w:cheese	K=7JOa
w:chequ	ca7?S2
w:cheque	fG;:IJ
w:chez	>7>MV^
w:chf	VSL76T
w:chi	+4LZRW
w:chiavi	@JQaPH
w:chicken	8JH>Sa
w:chiediamo	kGBEL1
w:child	U?FKTN
w:child's	RBTG@U
w:childcare	WMcM@=
w:children	@HQJ?^
w:chimney	:LE?@j
w:chinese	IN>MaG
w:chiude	=RgA1B
w:chiudiamo	II<?1j
w:chiusa	5G6D5{
w:chiusi	ILCK@f
w:chiuso	EE6A6v
w:chiusura	WE7C7_
w:choir	WF[G7J
w:choose	';Z7l6
w:chp	DJHL?i
w:chrg	FKJNKa
w:christma	FT,?#n
w:church	PA8H6a
w:chèque	nG/7*J
w:ci	VG6NWP
w:cialde	GKeJ:A
w:ciclo	HLaJGE
w:cierra	K3a;-V
w:cimitero	DN;G4o
w:cinco	5<UA7[
w:cinq	BLHBAb
w:circular	>J;JIk
w:circulation	JNKNDa
w:cirugía	AH:L[P
w:cita	6><CTY
w:citation	^MaF?=
w:citizen	VL@C^G
w:city	AC2J2v
w:civil	<DaHYF
w:claim	1NN8jU
w:claimant	DD@CU[
w:clas	=7V9OW
w:class	^H4H8_
w:classe	/B2DJo
w:clause	RHIL>X
w:clean	OA?I4g
w:clear	l;;;AJ
w:clearance	3GHH>e
w:clerk	_H6B,a
w:client	a>LVAF
w:client's	FN<MGd
w:clinic	'?9@cV
w:cliënte	;>[E:T
w:clock	KK9I]M
w:clos	S<KANY
w:close	Q4QgV;
w:cloud	;AiC4B
w:club	E7MTTR
w:club's	@KaLDJ
w:clubhouse	MH<IfE
w:cm	<KAJ:o
w:co	U6TCVF
w:coach	U=15PY
w:cobertura	77h:(S
w:cobra	ZaSD@1
w:cobrado	5<:ICz
w:cobran	XF>K>[
w:cobrar	NY:@aK
w:cobraremo	Wa9W>?
w:cobrará	3]NJ@S
w:cobro	Rg9@9;
w:coche	9?>EEq
w:code	<:KAeS
w:codice	@ASF@^
w:coffee	;G7J3v
w:cold	9MDJ=m
w:colette	:kFKW4
w:coli	:I:ISe
w:colin	DG:I2l
w:collect	Kv(AS9
w:collecte	=GAK2u
w:collection	SVA8@V
w:college	cE]<G;
w:collège	FNGJaD
w:colonia	8@SH9]
w:colour	8IYD5g
w:com	K=T:NS
w:come	UXZ;JD
w:comedor	4X[IFS
w:comité	DJMYi4
w:commande	YB@W?S
w:comme	NcYS[1
w:commenc	0BWF=Y
w:commence	9H6GX_
w:commencement	EF>L9s
w:comment	0H0:wC
w:commission	3@@D@n
w:committee	KD-9Uc
w:communication	^D=C8X
w:communion	EKGN>j
w:community	7EAHW_
w:como	Z]Q]"<
w:company	?a3>7k
w:compañía	CCEQ8c
w:competition	>J@HXT
w:complaint	MG:I8g
w:complet	,?_G4]
w:complete	PGB<aI
w:completion	U@NG?Q
w:compra	6?VA8b
w:compreso	WRUdE.
w:compri	5>V@ZN
w:comprobante	;ECD]V
w:compt	lB:E9<
w:compte	Hb6PBL
w:compter	R68?Vb
w:compteur	EF?A^O
w:comune	2<F7Km
w:comunica	PIYW<K
w:comunicamo	ZHSC<R
w:comunichi	EG[FV;
w:comunidad	[RQG6L
w:con	XDQ7RN
w:concedida	8;cFBS
w:concepto	3DCKIr
w:concern	7M?JBo
w:concert	@@0BKf
w:concession	:K_JXC
w:concessione	9EnC38
w:concierto	HIHKc@
w:conclud	9EvE>.
w:conclude	BEeFBA
w:concluye	>7dB=G
w:condicion	;FPSUP
w:condition	@@V>I[
w:condizioni	]T9TAU
w:condomino	T?DFTO
w:condotta	FOJOBc
w:conexión	3C^KOY
w:confermiamo	BBQHf=
w:conferr	@I<M>k
w:confidential	CG:JBk
w:confidentiality	IMBKLc
w:confirm	HB5D[^
w:confirmamo	ECQIaG
w:confirmation	;D?E<j
w:conforme	:>2DXf
w:conformément	BLAgAD
w:conguaglio	GJINKc
w:congé	(=qK,J
w:consegna	QB<EHZ
w:consegnato	9EXK8b
w:consent	2Ka;f=
w:consignar	eMH?CK
w:consommation	GJGNMd
w:constaté	fCGKAE
w:consular	cLBJZ4
w:consult	1DaJ?h
w:consultation	BA6H:q
w:consumer	>MIJ]S
w:consumi	;XAMD^
w:consumo	B<OK^J
w:contact	.FICTa
w:contant	9C?M@n
w:contanti	NA?KCZ
w:contatore	WGB5aF
w:conteggio	aA0JAV
w:content	@?MFN]
w:contest	TN:;^^
w:conti	lE?C1C
w:continu	:JOW?Z
w:continue	WAeVP(
w:continuou	>J6HFn
w:conto	<i"J?U
w:contract	<AjO7K
w:contractor	8M;A5k
w:contrario	-QTOQP
w:contrassegno	DJ^J8N
w:contrat	V>ZF0Q
w:contratto	=NZP<P
w:contre	3ZfCH9
w:contribute	=F>I]R
w:contributie	UL?UAO
w:contribution	a?.C5Q
w:contributo	=ZGMBY
w:control	9X<Ia^
w:controle	9C?EcQ
w:controllo	51-8eS
w:contrôle	@<g5NA
w:convenu	YF^F<H
w:convocatoria	CJBKe@
w:convocazione	:H;KWT
w:cook	AH=J_H
w:copertura	OP^IJ@
w:copi	<H.@oN
w:copia	8EV8cJ
w:copie	/CKKaU
w:copre	;Zq?>,
w:copy	/CHAY]
w:corn	JG?J1m
w:corner	YEDI>Y
w:cornwall	HOJOJa
w:corporate	NJ@IEa
w:corporation	]B5G<Q
w:correction	IJ=Ek9
w:corrente	?]^E9I
w:correo	@EUd:B
w:corriente	8Da;RM
w:corrispondere	aIBF?U
w:corso	QFa7"I
w:cortaremo	]K[IH@
w:corte	HA=H:o
w:cortesia	UH>Ja?
w:cortile	:E<BaN
w:cosa	eaSCL,
w:cost	gD-@ER
w:costa	>XO=aF
w:costi	@F6[Ba
w:costo	5aSXHI
w:così	6C9TP^
w:cotisation	FYN?RS
w:cottage	gHIK?E
w:cough	dLULX9
w:could	hB#>?X
w:council	4?N?>o
w:count	c;)<VG
w:counter	i;K@S5
w:country	?LaHBL
w:county	OBIG2a
w:coupon	L@'FCu
w:coupure	XEAD:^
w:coupée	:G=K7u
w:cour	X=_?NH
w:courant	Y_DJ??
w:courier	2D8N5s
w:courrier	+8Ie8d
w:course	)>ND^Y
w:court	S;SAUM
w:couvert	LFd44I
w:couverture	@AjF5;
w:cover	IEhI>D
w:coverage	D>k6M;
w:coûte	bH<HHU
w:cr	;>LMIo
w:crack	QJaKEB
w:crat	=J3aYD
w:credit	B2bA=_
w:credito	:aZC8S
w:crew	NIKK?a
w:cros	[JGJ<O
w:cross	2H<H>v
w:crouch	JKDNIc
w:crown	)>QGeI
w:crédit	BDIKHh
w:crédito	=^8JaD
w:cs	:K5J>q
w:cualquier	TCWAZ@
w:cubierta	:FeB9D
w:cubre	2Ji=6E
w:cuenta	Wn(4;F
w:cui	FFNJ?a
w:cuisine	BM<C=f
w:cumple	DCg?EB
w:cuota	Wj45.M
w:current	E;ZBFU
w:currently	JK?MKd
w:curso	T:U?UG
w:customer	IKW@2X
w:cut	l<"<RM
w:cutt	CIAN9f
w:cycle	=E;IGk
w:cylinder	YK@L;U
w:d	4:Y?+d
w:d'accordo	DD>]1i
w:d'assurance	9>cD]C
w:d'auto	:JA<i?
w:d'avance	5IIZBg
w:d'eau	9EVFWP
w:d'effet	GH<LFl
w:d'envoi	<IDJ?i
w:d'essai	@GEKFg
w:d'expiration	=CVIDP
w:d'hiver	=ETG8[
w:d'ici	e*8VQB
w:d'identité	1EO;w%
w:d'inverno	<EKKeA
w:d'office	:LXaAA
w:d'une	?J7ITe
w:d'échéance	VYPIC@
w:d'être	>X>D]R
w:d'œuvre	IHcH?>
w:daar	8B@?]a
w:daarna	QO^/Y;
w:daarom	YF[H>K
w:dabei	9Jd;]8
w:dafür	SF3VQN
w:dag	6QZOMO
w:dagen	R?e@:B
w:dagteken	AF@LDr
w:dai	1bM<V@
w:daily	1H3CTt
w:dak	CG>K[T
w:dal	HWCY>X
w:dall	CJ@G;j
w:dalla	4a2TGZ
w:dalle	B>NIG_
w:damit	>ZJA_O
w:damo	BFQ8XW
w:dan	c;bNV-
w:dana	CKCLBj
w:danach	=Zea<&
w:dance	AF<G>k
w:dank	BDCIBj
w:danke	V<GHAZ
w:dankend	8=HLKh
w:dann	_QMYR7
w:dans	]DJa3M
w:darauf	DJEf?E
w:dare	X>FAZJ
w:darin	7J:=?n
w:dark	:?iAA;
w:das	NRUZ;I
w:dass	J>:XWS
w:dat	EZVb/M
w:data	EbG@6X
w:dated	JD@G>o
w:datum	E?IJWU
w:daté	=JONMe
w:dauer	9HXG?T
w:dauerauftrag	gZ?J@6
w:dauert	AJfD=I
w:daughter	HF9I@g
w:daughter's	TK=MF_
w:davon	^B8]=D
w:days	[CQ<OJ
w:dazu	9M6@eJ
w:dd	W@<J=b
w:dead	I>nH7=
w:deadline	Q2%IiC
w:deal	6:T?4a
w:dear	SOM;<W
w:death	;K]JGJ
w:debe	V9MVT>
w:deberá	bBVJU.
w:debit	L~9?7-
w:debito	i;9K>?
w:debt	dE5@[8
w:dec	>IENAk
w:december	7^>a>Z
w:decide	@L7?8l
w:decir	@AOW6a
w:decision	+F;=Gq
w:declan	eFE?IO
w:declaración	MI<?:c
w:declaration	;DRDcL
w:declin	?@SONa
w:decorre	MLU@HP
w:decorrenza	6=bA1L
w:decreto	EKBMBd
w:deduct	Mk;JCB
w:deductible	4HOEBe
w:deduction	^52B1M
w:deed	HD;@Dc
w:deel	Yd:H;1
w:defendant	;G9E7m
w:degli	BD;JVU
w:degree	>I6F^a
w:dei	B_+5[L
w:dein	9@D=Qa
w:deine	6BA47q
w:deinen	:OO?<b
w:deje	JHU[Q>
w:delay	9K8LUh
w:delen	JFFOKa
w:delet	9HZIH^
w:delhi	DIHMGe
w:delinquent	h:0F?F
w:deliver	A@:PVZ
w:deliveri	?K;K?k
w:delivery	D7F@Jc
w:della	=KEPEd
w:delle	?5KNcK
w:dello	JK[G:Y
w:delà	PCl?:5
w:dem	USQA7R
w:demand	dE;G;J
w:demande	CNN9_I
w:demander	,H0aP_
w:demandé	2TWD@W
w:demeure	cEEGGL
w:denise	eH?@Z@
w:denn	6BRi5F
w:dental	6B]@)^
w:dentro	>HL8ZZ
w:dep	?@CN7m
w:depart	/IKJ_I
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7W
w:deposito	CHC[@Y
w:depot	FK9JJh
w:depto	@HUICT
w:depui	M>(X+s
w:depósito	18gE;Q
w:derecho	=BaE=M
w:dernier	R3MX<T
w:dernière	JaUD3@
w:derrama	hc2G;,
w:derzeit	KEaEGL
w:des	O97Ha]
w:descontará	7e<G=J
w:description	L>DGD_
w:descuento	OMJ?4[
w:desde	7GLQ;h
w:desea	9H]V5K
w:deshalb	SJh?78
w:desidera	8DcCFR
w:design	CMDNEa
w:desk	]?aWD<
w:despué	88baa7
w:dessou	5XKQ:^
w:detail	<AYCYW
w:detalle	3[A?aH
w:deurwaarder	aF?E<R
w:deux	]6dC9E
w:deuxième	Ga7F<X
w:devant	BE8J=m
w:deve	YO^a6@
w:development	>LaKCR
w:devez	]E;[:D
w:devi	=B0Hac
w:devic	=BQ[?N
w:device	D>dMOI
w:devolución	M?8CZO
w:devolver	5=9>n;
w:devolveremo	/BHD>r
w:devuelto	-.?KA~
w:dex	HLCGIa
w:deze	Z9HNYI
w:dezember	@DC@_Y
w:di	VRF>UJ
w:diary	VM=HYP
w:dica	3EJ^N@
w:dice	8CTY6T
w:dicembre	Jb9A9J
w:dich	HCXEa=
w:dicht	>I,F/|
w:diciembre	DH3=Rb
w:did	%F(@4~
w:didn't	7J9K?o
w:died	DKDLAf
w:dienst	@E?L>p
w:dienstag	8?0?i@
w:dient	kJ]C<5
w:dies	?9qWK5
w:diese	O[VKU8
w:diesem	9WAAV^
w:diesen	BYH9YS
w:dieser	ZKVFZ<
w:diesmal	LWTYF@
w:difference	]]<H2A
w:dimanche	@F@LYU
w:dimissioni	=ABXXO
w:dinero	f=S*E@
w:dinner	:;4FSg
w:dinsdag	AB4?mE
w:dipendente	BH8LBm
w:dir	1<[>=d
w:dire	QHWb;8
w:direct	"u<?RW
w:direction	8D/O5s
w:directly	FNIOIa
w:director	[L@I_B
w:dis	8I_c58
w:disappear	08WCYM
w:disattiva	<K9m;8
w:disc	DIgLE;
w:discharg	TF4F7k
w:discharge	XD.@XN
w:disclosure	BJ>FFi
w:disconnect	0>XIFW
w:disconnection	lLBGFD
w:discount	[=N>6P
w:disdetta	BJMf/K
w:dishwasher	?K?L@i
w:dispatch	;GAH>i
w:display	?LOM>b
w:disponibile	i@HEBC
w:disregard	#JBC?~
w:district	7D4@(x
w:dit	eUVNJ2
w:dite	3J2ZPa
w:ditta	>G8F5n
w:dividend	)JFLBr
w:divieto	LMIN>e
w:dni	7CU<_L
w:do	XXRMU:
w:dob	:D2I;~
w:doc	9JINKk
w:doce	GABd>K
w:doctor	1aFKPL
w:document	/A<CcX
w:documento	IBO=G]
w:doe	M?1fY9
w:doen	UO<7_F
w:does	dD]@+@
w:doesn't	YHT?aB
w:doet	7BK^OP
w:dog	HIQG;]
w:doing	=N>NKl
w:doit	Y?FVGM
w:doivent	[BACa<
w:dollar	aAGC*S
w:dolor	IMaNKD
w:dom	EHBKDc
w:domain	JRaL7H
w:domanda	7J]9b=
w:domenica	RH4:fA
w:domicile	96UB6m
w:domiciliado	5QDKH_
w:domiciliation	Qa:G@D
w:domicilio	8@<=iK
w:domiciliër	)s0?6B
w:donation	/U=G8m
w:donc	VNKQ9U
w:donderdag	W<8BaC
w:done	::L=Ki
w:donnerstag	AM:K3u
w:donné	<Eh5?K
w:dont	RCCI?_
w:door	HM:ENa
w:doorgeven	;I;ag:
w:dopo	Q:]^EA
w:dort	>J@EYW
w:dos	bN6C>X
w:dose	(3J?hQ
w:dossier	><O?Y]
w:double	+C0?__
w:dove	9L9X;e
w:dover	7JKOHk
w:dovrà	hKG[<3
w:dovuto	LEE>]_
w:down	U6];LF
w:download	>KbEZ5
w:dr	M8?@Na
w:draft	e]2<T8
w:dran	]?3@SW
w:drauf	TKa@<O
w:draw	[9IDCV
w:drawn	d;7K@L
w:drei	J:h8a:
w:drie	^8]@:I
w:drink	-GLC5m
w:driv	AFb@YH
w:drive	B@]?@V
w:driver	XE=DSQ
w:driver's	IM@BS[
w:droit	I4RN,]
w:drop	_?DFUE
w:dropp	S?OH=T
w:dry	-CWBPW
w:dt	Y:5E4W
w:du	ENBGLg
w:dublin	BLFL,r
w:due	V=JC^F
w:dues	XW/?%T
w:dura	<FbJ2O
w:duración	7Hg?CG
w:durante	GJ=K>i
w:durarán	GJ?JBf
w:durata	8?z9,4
w:durch	K>V[4M
w:durée	5:a72O
w:duty	SEB@:Z
w:dwarka	CHHMHf
w:dès	?KK>ZP
w:débit	?k4BMF
w:débito	6u7B?5
w:débité	@n>Z>.
w:début	=M>F<h
w:débute	?KC[B[
w:décembre	K94@p7
w:défaut	K>a]7=
w:délai	YFPQX?
w:délivrée	DE>K@i
w:départ	;CHHVU
w:dépense	IJGNLa
w:déplacé	EL;JAi
w:déposer	^DL5]7
w:déposé	6[6DQT
w:dépôt	=V4IWS
w:días	@EjF,J
w:dû	OV;ESJ
w:dürfen	aAU?[(
w:each	gb3BL<
w:earlier	?DY>J[
w:earliest	CC2@Ub
w:early	'BEBPm
w:earn	)@dE8N
w:east	?:II7l
w:easter	<GO@Oa
w:eat	BK<FMe
w:eaux	JJ?MDi
w:ebenso	FOGCKa
w:ecco	cBAMFL
w:edition	:CDLDi
w:ee	3E;B6r
w:eee	?H@H@g
w:een	/5HOeV
w:eens	=GBCaQ
w:eerst	8c?C9W
w:eerste	Z[F:Y<
w:efectivo	]DOF;M
w:efecto	Y3S:-T
w:effect	:@[@/Y
w:effective	H=HC:c
w:effectuer	Z=g<?,
w:eft	cB>J6H
w:eftpo	5@MONm
w:egger	DI>MJf
w:eigenaar	ZBND@Q
w:eigenanteil	f=BF=D
w:eight	5F_BB[
w:ein	Ha?a@J
w:eind	XE9AaH
w:eindafreken	BE>MFh
w:einddatum	78s?23
w:einde	9@pVT%
w:eindigt	<MZ95Q
w:eine	P:=@Q_
w:einen	[BMO:U
w:einer	^=^O@2
w:einfach	_[[I5>
w:eingang	a<1YKB
w:eingegangen	:E5K3v
w:eingeht	cIGX=4
w:eingelangt	HNFSGa
w:eingetroffen	AL8a2h
w:eingezogen	Qa:DF:
w:einkommensteuer	m9>G?7
w:einlösbar	7B[=PM
w:einmal	RE:GBc
w:einschließlich	XAE_O8
w:einspruch	9N:>r,
w:eintritt	;@9D6u
w:einverstanden	RJ@e?9
w:einzahlung	]6=FAL
w:einzug	@WVIEQ
w:einzureichen	/M59v,
w:einzuzahlen	qF3B55
w:either	SCc?CJ
w:election	5HPJ6a
w:electric	RH:K8m
w:electrical	DJQL>a
w:electricity	C:]AIR
w:electronic	9JRO_O
w:eleven	MJAKGa
w:elk	GKV>CY
w:elke	LXc7J?
w:ella	?R_K=H
w:elle	MTbC;J
w:else	RG[,FU
w:eltern	5HBE2n
w:elternabend	DIBKaF
w:elterncafé	DLHLbB
w:em	C9R@5_
w:email	/CV^XL
w:embassy	aKAH9L
w:emergency	5CGJCq
w:emessa	DEFK>k
w:emesso	@CCLAe
w:emi	Y^7I>E
w:emisión	3@VG;[
w:emissione	8<AI7l
w:emitida	?DDLEi
w:emitido	:B;K<q
w:empieza	]<QR[>
w:employ	VL@LCZ
w:employee	?K=FFm
w:employer	%H>@?~
w:employment	=Ga?;T
w:empti	aE9D[A
w:empty	BD^:BX
w:encaissé	5FKOMk
w:encargo	B=[JCM
w:enclos	:EKBdR
w:encore	O@<ZCY
w:end	P<V].P
w:ende	IBY92R
w:ended	IA1>8u
w:endet	E3aWDE
w:ending	<aeE;D
w:endorsement	BJ<MAh
w:ends	.5vB4E
w:ene	dEAADA
w:energie	HICK@f
w:energy	]L=?4X
w:enero	Fe6;/S
w:enfant	>JaIe:
w:engineer	#=M;hP
w:enjoy	-AYA-m
w:enough	E[:d8S
w:enrol	IM9AYV
w:enrollment	AG@F?j
w:ensuite	<[aA@F
w:entenderá	FJ7^Fa
w:entfällt	698ATk
w:entgelt	8E?GHl
w:entitl	)BkI;F
w:entièrement	HKCLEa
w:entlassung	LMAOKd
w:entra	=BQF;Z
w:entrada	I:*[k7
w:entre	@*%?aZ
w:entrega	W3*TcB
w:entregado	CGDN>k
w:entreguen	oJGEQ.
w:entretien	:@I@eG
w:entri	_EKA_4
w:entrichten	nB6B9<
w:entro	b2@][5
w:entry	h=Q>A?
w:entré	JLIOIc
w:entrée	A@9I:l
w:envelop	JJ:K3f
w:envelope	kBU?K4
w:envelopje	aLAH:O
w:envoyé	?GBI;l
w:equal	dFDH^5
w:era	(50=0~
w:erfolgt	9O=CaX
w:erhalten	25W96o
w:erinnerung	@EJCCc
w:erklärung	0AAFo8
w:erledigt	FJJLDd
w:erlischt	:Al[<,
w:erneuern	GV;DF_
w:erneuert	DLEKLb
w:erop	bG[D<>
w:erreichbar	GMEHBf
w:erreur	ECGJIc
w:error	8E5Ddc
w:erst	0T:]<j
w:erste	Gg*@1Y
w:erstellt	?H?L?l
w:ersten	_a;D;;
w:erstlaufzeit	FJQ6EX
w:erstmal	;fd3D6
w:erteilt	VQBB?Y
w:erwarten	g?@FY7
w:esa	3<]R;X
w:esce	BE=J<n
w:escompte	NL?MLU
w:escrito	@?FUNU
w:ese	W;@HWU
w:eseguito	6;1CQ]
w:espace	U:Ke/D
w:espera	QGc=Z/
w:espèc	iEB>6E
w:essensgeld	:cEGJG
w:essere	TD^TI?
w:est	G@M9U^
w:esta	[NUJS?
w:establish	AI;NFi
w:estacionar	AKEKCj
w:estado	9<8[;e
w:estar	a@F?WL
w:estará	=;BIAp
w:estate	UH?J:R
w:este	?<6ck9
w:estimat	3A<FNg
w:estimate	-F+CTw
w:estratto	?AN@;h
w:estudio	8?>G=o
w:está	=A^-J^
w:et	K^OA]@
w:etwa	4C<]7o
w:eu	RHNF@Z
w:eur	pB#>=J
w:euro	ogEI"<
w:evaluation	DLDLGc
w:ever	GCKG1b
w:every	FV@:SX
w:everybody	:B_9.i
w:everyone	HF3D2n
w:everyth	OF8?4i
w:evitar	YJ<^Z5
w:ex	0G3D=t
w:exam	N?IA]J
w:examen	7AY?TN
w:examin	AMGJHb
w:examination	^B5D^F
w:example	"7_d"i
w:except	IL9LTc
w:exception	TK@@XK
w:exces	e<CE=G
w:exchang	>F6JAo
w:exchange	5>6I9v
w:excl	8LLLLa
w:execut	?JJKCa
w:execution	@LBNLi
w:exemption	:DlJE<
w:exercis	2K-G@y
w:exhibit	IJ;KAg
w:exhibition	VK0I;k
w:exigible	nK6D<6
w:exist	DJaMGN
w:exit	0AWQWK
w:exp	(1t:.9
w:expect	T9864d
w:expedición	GK=KFi
w:expens	BHLONa
w:expir	59e@4Q
w:expiration	(5b<4N
w:expire	;2d?Y?
w:expiry	"=oB<E
w:export	DMENMa
w:exposition	@M8E>k
w:expres	;HAH@i
w:expédié	HK=LIg
w:extend	QEhG9>
w:extension	JG[@c:
w:extra	I2F@Pb
w:extracto	AJBLBh
w:extrait	CGWM>Y
w:eye	II2Ka^
w:eén	YBTW9H
w:f	O9K@QT
w:fa	YN>@SM
w:faccia	_BZ>[2
w:facciamo	AD7FUZ
w:factura	UL&U]J
w:facturación	?I;G]V
w:facturado	EHGNKh
w:facturation	LKBMLa
w:facture	LG<DMa
w:facturé	6DNS]R
w:facturée	MMEOKc
w:factuur	QLDF=[
w:factuurdatum	Q;AF?a
w:fahrzeug	=DML=b
w:fail	J?STSJ
w:fair	7;AFTk
w:faire	YY%YY5
w:fais	AIFLEd
w:faisant	ANR_@7
w:fait	"GM7Mk
w:faktor	CIMMLa
w:fakturadatum	;G@JBm
w:fall	e7]R2;
w:falta	<@5=6s
w:famiglia	2DQ@[Y
w:famili	JK:HUU
w:famill	eEEBB?
w:famille	]BQ>;U
w:family	E<XAI]
w:far	5Hha8G
w:fare	ZZGOX9
w:farm	@GFEMd
w:farmacia	=FIMJh
w:faro	GI=K@h
w:fase	DJ@MFl
w:fast	3=CGRe
w:fatta	]@5;PJ
w:fatto	]NZR<A
w:fattura	O^KN<H
w:fatture	JJ=HbE
w:fatura	.AEICs
w:fault	7MbJ?K
w:faut	aH^:T0
w:faute	DDI@aY
w:favor	lCO3Q(
w:favore	8977pK
w:favour	aFRL:M
w:feb	dJCKHB
w:febbraio	aY]VA6
w:febrero	P_^E=;
w:februar	NhPD@6
w:februari	ea7JC:
w:february	_BYDV9
w:fed	>LGNKg
w:fee	oW;K/C
w:feeling	;N6r65
w:fees	w:K@%<
w:fell	9E?JSg
w:femi	QJCK@a
w:fence	6B:E8n
w:fenna	DCaD?C
w:ferie	;LhF5A
w:ferien	:IVG9Y
w:ferme	aC5C;W
w:fermeture	@G<W@f
w:fermo	=CXB5a
w:fermé	EGKJ>d
w:fermée	FD8GPa
w:ferrero	T@EGFQ
w:ferry	KH3B8n
w:fertig	9E:XAj
w:fest	a<W?PD
w:festa	EH:LO[
w:festivo	EC7C<m
w:fetch	=AXDaK
w:feuille	Z@:IXI
w:few	<KMI@d
w:fibra	7=dICM
w:fibre	Q?7IAg
w:field	5CPFSU
w:fiesta	DIKC?e
w:fifty	6HYKF]
w:figur	=HFIVd
w:figura	lJCH@7
w:figure	[X:FBK
w:fijo	:@h@=C
w:fila	9]HU6V
w:file	RZM9RH
w:filed	0GSF]N
w:filiale	8G7W_I
w:filing	FF2Hi;
w:fill	H>RFl8
w:fin	L=VOPK
w:final	Z<U:HK
w:finale	<D8GN_
w:finaliza	CGfFG@
w:finally	CK=^AY
w:financial	=LSLKY
w:find	TAT6AU
w:findet	<G>EXS
w:fine	k9I7<E
w:finisce	DUt>3+
w:finish	77l<"T
w:finit	@;s98;
w:fire	6EdF.O
w:firma	g5IQ:C
w:firmada	SLEGb7
w:firmado	PC@;dC
w:firmata	6L@cW2
w:firmato	7DHA]Q
w:first	XV=>?X
w:fiscal	AI?MIk
w:fish	NF]=QL
w:fissata	?BFCeG
w:fit	[FcD>=
w:fitnes	EMCMHa
w:fitt	@@.D*{
w:fitter	FI8KY^
w:five	NR5TXQ
w:fix	YBgA49
w:fixed	:Op>M<
w:flat	:@^9cE
w:flight	7FSIRV
w:flood	=JJL@c
w:floor	<@-E?r
w:flower	<L<Ka^
w:flu	<M9IaT
w:flue	?KBN^M
w:fly	7?a>aD
w:flying	ZD;J;S
w:fob	9EeJBG
w:foi	ANR_@7
w:fois	NaMBPE
w:folgebeitrag	?L<MEj
w:folgenden	9[NNOa
w:folio	YMCH=N
w:follow	P]5=?a
w:foncière	?ELNLf
w:fond	^55B5_
w:food	9;OEYa
w:force	1CcB-P
w:forecast	TH:F9X
w:forfait	4:DICp
w:forfeit	NFbH9D
w:forget	JBSF+_
w:form	5FQHcK
w:forma	7aFW8Y
w:formation	>C>KBl
w:formule	=U[V2N
w:fornitura	aA:EAU
w:fort	?FaE:R
w:fortbildung	8CfG5D
w:fortnight	O]YJ@B
w:forward	=A6C]]
w:foto	@B5FPh
w:found	c4BV)M
w:four	I9_GSJ
w:fournir	HMIJd0
w:foyer	MH=>2l
w:fr	RY#JZK
w:fra	@F?J:k
w:fraccionado	c^MNN1
w:frai	IOYEaA
w:fram	9E^H<J
w:frame	]ItF:)
w:frau	=;;PRf
w:free	4KU2Cf
w:frei	68VAPW
w:freiburg	EIBMEd
w:freitag	TC8aQH
w:fresh	5ChK5G
w:fri	Y9LFa=
w:friday	W9SMLI
w:friend	*AlQ/M
w:frist	U<WB>Q
w:frost	Z@PF9R
w:frostline	KNDNHb
w:frozen	SJNG9U
w:frühesten	:cR=8S
w:ft	7CZK:T
w:fue	2L4B<o
w:fuel	PEFG4]
w:full	O>ZLPL
w:fully	,KLJ@]
w:fund	a0S:3O
w:funeral	KD8D1e
w:furgone	9_9>UM
w:further	QJl>?@
w:fv	<FaKGJ
w:fx	AFHMIg
w:fysiotherapie	EIILMb
w:fällig	eWa;D'
w:fälligkeit	YJM:BJ
w:fälligkeiten	z1AD3.
w:fälligkeitstag	S??H@U
w:fällt	@FfH<A
w:février	Z[SBL>
w:fünf	<H^HAS
w:fürs	QHUHa@
w:g	G9L=1e
w:g'day	9K;KBj
w:ga	]M?AOF
w:gaan	2>;SJk
w:gaat	_aAD8J
w:gal	=JFNCl
w:galette	BC<GDg
w:game	HC8H2k
w:gap	]Y1GZU
w:garag	5K]Ge:
w:garage	Y6PNFK
w:garantie	2Jm;3@
w:garantiert	<D5B?l
w:garantito	@KXG8R
w:garantía	7<cD1O
w:garanzia	49j?7F
w:garden	<9>=/q
w:garder	ZGb7O5
w:garderie	HMIJd0
w:gas	L-BBW^
w:gasto	Q83<^U
w:gate	P<_="Y
w:gave	ACXD3Z
w:gb	<9j@,F
w:ge	SGOJ5[
w:geb	@CCJCr
w:geben	JFZ]H0
w:geboren	EFCHEg
w:gebrauchte	bGLLK?
w:gebt	aG=:[9
w:gebucht	7JEK>o
w:gebunden	;EC>N_
w:geburtstag	IG>J?j
w:gebühr	RP0M9a
w:gebühren	V7HGHP
w:gedaan	CAXK6Y
w:gedekt	AHQ?:Y
w:geef	V838m4
w:gegenstandslo	BMA@Ah
w:gehalt	>^BKGK
w:geht	IGmQB6
w:gekauft	AE9J>l
w:gekündigt	EBSI?[
w:geld	mN;"8M
w:geldig	5BZ<4V
w:geldt	+=N7S^
w:geleverd	YD@K?T
w:geliefert	;E;KAr
w:gelieve	PYaAW*
w:gelöscht	7J]G=S
w:gemaild	9B@NEm
w:gemeente	@?:ASg
w:gemäß	IGaMHI
w:genannten	@ZPHEU
w:genehmigt	:E>JGj
w:general	8GJKdI
w:generat	JJAF<h
w:gennaio	aS<G?I
w:gentile	AENKBc
w:genügt	6I3cX@
w:geplaatst	==YC:Y
w:gepland	FZFJa?
w:geschlossen	0DZ@MT
w:geschorst	[@W;;J
w:geschrieben	>J?KFh
w:gesendet	GG>G=j
w:gesloten	:@=E'~
w:gesperrt	FE:E8m
w:gestione	LH9a@W
w:get	L9;3Ta
w:getekend	B?QI?[
w:gets	sF[;E0
w:gett	H>PGaE
w:geven	aBBCNI
w:gewerkt	:F>I=o
w:gewesen	1:8E<v
w:gewohnt	;jJKE<
w:gewoon	F^eCF:
w:gewähren	bNMNM:
w:gezin	KMaK4M
w:geöffnet	BLCJ?d
w:gibt	QF2@Ma
w:gift	;S&84w
w:gigoptix	ENCNLf
w:gilt	H9cU"M
w:ging	;>@J@m
w:giorno	Z9QIHL
w:giovedì	M=4OWQ
w:girl	KKGM>b
w:giro	N8EMEZ
w:gita	NC0>UX
w:giulia	?I=GU_
w:give	a6[ZH9
w:given	Q@RN8S
w:giving	/WSXRL
w:già	W1PA%a
w:glas	;GYE5Q
w:gli	O>Q8OP
w:gmbh	9F=IEm
w:go	PaKF@R
w:goed	D@O:7h
w:goede	UIBZ=N
w:goes	Pa=?XH
w:going	Y6OC4S
w:gold	4:S@4_
w:golf	aITWN<
w:gone	#=d8YK
w:good	RBhC=?
w:goodbye	2GgJ=H
w:got	DR]9]J
w:graag	l=GDY"
w:grab	TI4B1d
w:grace	uA.a3.
w:gracia	S6:_:S
w:grade	>G3Da^
w:grain	?H7F1t
w:grande	?C8KbK
w:grant	<6c?*W
w:grateful	jKFI5?
w:grati	"72)U|
w:gratuit	AG5aVC
w:gratuita	0A13Wi
w:gratuite	4EM4VT
w:gratuitement	CF_R6I
w:gratuito	7E3<cN
w:grazie	UX<X1P
w:great	bL>L:H
w:green	)Dd8PL
w:gribouille	@EHK^W
w:gros	.D7I?v
w:grote	ADZ?IZ
w:ground	^[3?DH
w:group	.GDG9u
w:gru	C>;A9m
w:grund	@DBN@g
w:grundsteuer	e;=IAG
w:grupo	;B7WJ[
w:gst	9SAX:b
w:guarante	4EkE8<
w:guarantee	3DbG>L
w:guest	@AX>TN
w:guichet	dHCSCC
w:guthaben	3@XEAb
w:gutschrift	O@9GAc
w:gwen	@I;>Yj
w:gym	=ZeIB?
w:général	IFCLDg
w:générale	VA<DUN
w:gültig	8D[?5W
w:gültigkeit	FFiGB8
w:h	=8MBjG
w:ha	C0=K'~
w:haar	>>[Fd;
w:habe	VC9E=Y
w:haben	?;E>6t
w:haber	8C>Mab
w:habitation	AJdEBE
w:habrá	G>8E5r
w:había	=JZEJT
w:hace	H[I95[
w:hacer	=h=FAA
w:hacerlo	DCQ^5Q
w:had	-P>RIo
w:haftpflichtversicherung	aJFMJD
w:haggi	FLHHLc
w:hai	dGWD?@
w:halen	;i;Fa8
w:half	mF)BYF
w:hall	>?I=gO
w:halt	6BEEX[
w:halte	AMHI9h
w:halten	BFD@_K
w:halv	Z]PIC@
w:halve	;C^I;R
w:hamburg	GJ?L=l
w:hammer	=H>NEm
w:hamper	6^?NDb
w:hand	Y:@WQO
w:handl	@IaNBE
w:hang	JI?FYR
w:hanno	-GaA/a
w:happen	mU(:1J
w:happy	Yc1H2R
w:harbour	Q5TS-Z
w:hard	3I/q3R
w:harold	BJBJ@h
w:has	IAL@Ah
w:hasn't	aE0U-R
w:hast	Fa]GE?
w:hasta	R0UZKF
w:hat	9@J2<u
w:hate	[F_ML9
w:have	X>GPTN
w:haven't	P@YYHC
w:having	YI4CaG
w:hay	8<RJh@
w:haya	^EGZ=C
w:hdfc	CLKNIb
w:he	M><5^S
w:he's	a?0CVG
w:head	RAAC4c
w:health	&VD<iR
w:hear	?>OOaO
w:heard	EDKB9c
w:heat	TCYB2I
w:heb	9@;FRd
w:hebt	/OL;YT
w:hecho	P@<F8e
w:hedge	7I9?Yd
w:heeft	V-KM']
w:heer	BDSI?V
w:held	V<6CNZ
w:hele	<D;BJi
w:helften	hFJNF:
w:hello	LB^A7M
w:help	]<XD7C
w:hem	-8I5cX
w:hemo	UB>GbE
w:henrike	LLANLc
w:her	a:@GCV
w:here	W>X:AR
w:here's	SY@KCN
w:hereby	VG_CM@
w:herinner	:>OH9o
w:herr	6CB@_a
w:herrn	<BIGIh
w:heuer	W?Z[9A
w:heur	@I>_VC
w:heure	BKbFg/
w:hi	YIO;LM
w:hier	aBKW.M
w:hierbij	e=MF;P
w:hiermit	[HQ;bA
w:hierover	BBCKBf
w:high	EKTJ:a
w:hij	3O6>Nf
w:hill	7I=LCn
w:him	>@5>^a
w:hip	=M?MCj
w:hire	NOa=9G
w:history	0=7J[a
w:ho	F<[OTH
w:hoeft	;SN-Ge
w:hoekstra	<HJNKj
w:hof	?HW>;]
w:hofer	CJHJDa
w:hogar	7DEI@k
w:hoja	@;4=gQ
w:hola	CERF>Y
w:hold	TFc0PC
w:holder	K@UBOS
w:holen	C[Y=_6
w:holiday	W>NA.V
w:home	A>=@Xc
w:honing	HHEMAd
w:honour	LFaE:F
w:hope	IA0A3m
w:hora	.=d;e9
w:horario	8M8[8d
w:hospice	X><G]D
w:hospital	X>aCLF
w:hospitalisation	MMDOMc
w:host	=>dG7H
w:hot	8FRE=a
w:hotel	e6*COK
w:houden	Qba:+<
w:houdt	U<g8:K
w:hour	*EEMXh
w:house	P>U=cA
w:household	:MQL9a
w:how	UhFQa4
w:hoy	DJ>NHb
w:hp	JK=LMc
w:hr	:GIEaQ
w:hrs	A<YBaI
w:hs	7DYaa:
w:htm	HLCGIa
w:hugo	IJ@Q@_
w:huidige	CFf?:G
w:hull	CKBJDc
w:hulp	BMaI<J
w:hundr	(ELK;o
w:hurry	[DDF=W
w:hut	THNGb=
w:huur	UGO@2Y
w:huurovereenkomst	;GSJaS
w:höhe	JX=V>V
w:i	LNa?5X
w:i'd	nG>VJ2
w:i'll	[>"Q"a
w:i'm	V>"E"p
w:i've	MBBW+a
w:iban	6O:B_X
w:ice	:HKHCg
w:ich	iI6J8P
w:id	(:[A]O
w:ideal	BCKLDg
w:iets	?a8KAV
w:if	TGFLdB
w:ignore	3D0D1y
w:igual	[YOf7,
w:ihn	V[V5IC
w:ihnen	@@CCOh
w:ihr	=Ce8MQ
w:ihrem	Mb<AGH
w:ihren	G:VVYH
w:ihrer	KeUHQ;
w:ii	^U.F6M
w:iii	oOAJ<1
w:ik	a4F1]>
w:ill	=NHGX[
w:ilse	NJQL9Z
w:im	J@[>RN
w:immer	_I_=;?
w:importe	X,0;Ra
w:importo	Ii6B>D
w:impos	6H>K@l
w:inc	BHFKFi
w:incasso	FW4?LV
w:inception	XK7HD_
w:inclu	_EF]<G
w:include	<J<L>n
w:incluido	BYCD<Z
w:inclusive	SGY_39
w:income	<CPCdV
w:increase	BD?LHf
w:index	>?NK]M
w:info	=B_G[?
w:informamo	DB]<UP
w:information	5[P@*V
w:infraction	LJAJ>g
w:ingang	UE<B:b
w:ingangsdatum	EBEJCj
w:ingresar	uDA=90
w:ingresaremo	)?MDGy
w:ingrese	UGDJ@T
w:ingreso	K17@XY
w:inicia	B=[ICN
w:inicio	R?8CS[
w:initial	XMdML:
w:iniziale	DIKLLa
w:inizio	DF=G:p
w:inkl	?_UH?I
w:inleveren	6Cc3f+
w:innerhalb	V?RTAM
w:inscription	3>RBaD
w:inspección	<GWHSR
w:inspect	0CYC1a
w:inspection	)5^:LQ
w:install	78;F@p
w:installation	8H8C3t
w:installment	I2YKE[
w:instalment	hT4F?C
w:instead	PL"IX_
w:instruct	kL>I@7
w:instruction	3GWj:>
w:insur	=Bb<8J
w:insurance	?9j9<P
w:insurer	4dQ:3Z
w:int	Q8?EAV
w:interac	68GNMm
w:interdit	LNHOHa
w:interest	_BUB.L
w:international	ILXK3Z
w:internet	?7K3U_
w:intero	^IEaI<
w:interruption	GGaCGK
w:interview	=G.DV_
w:into	A5KTGf
w:introductory	4DiJDB
w:inv	8FEJFr
w:invece	OANa1Y
w:inventaire	JGBK@f
w:inventario	.A/B[c
w:inviare	>VHAi6
w:inviato	DDRI8a
w:invierno	AN9I;k
w:invit	<LJLCc
w:invitation	5F5>Hu
w:invitiamo	iLHGE9
w:invoic	WL<ISK
w:invoice	^A5H?[
w:inès	HLINLa
w:io	S=::LY
w:ip	BHINLc
w:ipc	EEAEHe
w:iscritto	X:aLP7
w:iscrizioni	<I:CU[
w:isn't	T=aL.J
w:iss	>JTL@T
w:issu	2EOE3u
w:issue	LFFC>c
w:ist	E4]:^O
w:it	bG_FM:
w:it'll	/hLBNR
w:it's	HMaBWB
w:item	2<HFeS
w:itemiz	HOJN@a
w:iterra	FMEMMd
w:its	KG_=)T
w:itself	X[9I1U
w:iv	c?CJ?C
w:iva	1pI64D
w:j	,ATG:r
w:j'ai	;>NH]N
w:ja	JdV7+N
w:jaar	)E_X;R
w:jaarlijkse	<5XB<a
w:jaarnota	GI=KCg
w:jab	;EFEYZ
w:jacket	GFLN@h
w:jahr	SKOa3F
w:jahre	0=cQ/P
w:jahren	EIAKAg
w:jahresabo	D^fCG5
w:jahresbeitrag	Pb>SA;
w:jahreshauptversammlung	>B5BbO
w:jan	OAEI>a
w:januar	H_ZC=L
w:januari	R^>BAE
w:january	GS=GG^
w:janvier	Y]6E=L
w:je	VTQL9O
w:jean	LJ@HO]
w:jetzt	>WZ65U
w:jeudi	T?7DVR
w:jeweil	KZLY3I
w:jij	HD3US_
w:jo	6BOJ2g
w:joan	PI@LYN
w:job	-ERA;q
w:john	:MAMIm
w:join	BUE>)j
w:joint	e=O7M?
w:jona	EL[Mf7
w:jonna	^JYMK@
w:joseph	@MCJWZ
w:jour	L:LNaJ
w:journey	;I]HGT
w:jouw	XN>WAM
w:jr	AFBKDi
w:judg	BLCNDf
w:judge	WK=HAR
w:judgment	;KGKWd
w:juev	=B=E_Q
w:jullie	8>d1RQ
w:jun	iA7F;@
w:junior	]C8H;Q
w:junta	A4GA_X
w:jury	=GTHbG
w:jusqu'au	D>RZER
w:just	@QdSU@
w:justice	@EDEAe
w:justificante	CNMNe:
w:justificatif	FLZCb.
w:juzgado	iC=CT5
w:jährlich	CSa=GG
w:k	</Z@,h
w:kaart	DAcVZ.
w:kalender	?I?K>j
w:kamer	;IbH:K
w:kamp	YMAI=V
w:kan	H9?a_<
w:kann	5AQ/]W
w:kantoor	P?JIOU
w:kanzlei	9H7b<[
w:karim	[N=NFX
w:karte	5LMNCb
w:kassa	[FPDR?
w:kasse	8C?ICl
w:kassel	@GAI;l
w:kassenzeichen	KAIJ?Z
w:kater	Q;?I?Y
w:katja	DIFNm4
w:kaufdatum	@I9MCo
w:kaution	OS<DBW
w:keep	iSY,H:
w:keer	_a4<BH
w:kehrung	?DBM:i
w:kein	[:1a3U
w:keine	.=JQIb
w:kennzeichen	HM?NFe
w:kenteken	@CRKH[
w:kept	PE9@]V
w:kerbrat	DEYL@a
w:kerstbomen	GK=I9l
w:kes	mD@NB6
w:kestrel	KK:JOa
w:kettle	PI3L]S
w:key	V4S9a=
w:keys	4>m6UF
w:kg	P>5D9d
w:kick	[=?J>W
w:kids	A=@H2n
w:kilo	AKCMEf
w:kind	aURR>@
w:kinderen	7FBGGn
w:kinderopvang	JV?JFU
w:kindly	TNO7[F
w:kit	]D5@RR
w:kita	;SGKG[
w:kitchen	Q?T9VI
w:kl	ZF;I6X
w:klaar	7[0UK[
w:klasse	/D8J^^
w:klassen	=I<?ZW
w:klassenkonto	eNILI;
w:klein	:?aJTJ
w:kleine	EKeBl+
w:klick	0HVYPK
w:km	<<;@Ne
w:knee	0FL^3^
w:knock	aBTF7K
w:know	:DRUd9
w:known	4EXIGV
w:kom	ZB>?PL
w:komen	C:V,T^
w:kommt	=??OaR
w:komt	U0D4iB
w:konto	^Z7C7I
w:kontoauszug	@FDLGj
w:kontonummer	EMINJa
w:kontostand	3A<J:v
w:kontrolle	8B6BdI
w:kopie	=KAHU]
w:kort	TM49XT
w:kosteloo	CD7LeA
w:kosten	QCZG;S
w:kostenlo	XH<YNJ
w:kostet	ZH6?Gb
w:kowalchuk	=GaKGE
w:kr	o/.9(;
w:kraan	FIEIaA
w:kraftfahrtversicherung	CJJLGf
w:krankenkasse	6fDL[9
w:kreeg	7J9C@n
w:krijg	OIJ?:a
w:krijgt	1S+6"|
w:krokusvakantie	ONDNDe
w:ksh	hA8J1F
w:kuchenspenden	DLHLbB
w:kun	PEICh1
w:kundennummer	>IGMCo
w:kunnen	1DZRVB
w:kunt	F>TLBZ
w:kurz	AFaL;N
w:kw	:@LLMj
w:kwartaal	=CPb5R
w:kwh	?6aF9Z
w:kx	>HEMEg
w:können	N<TWOB
w:kündbar	29Ko/%
w:kündigen	P?Ze)4
w:kündigung	1BLs>7
w:kündigungsfrist	FH;hEA
w:kündigungstermin	AFQa=;
w:kč	a55>/J
w:l'abbonamento	G_QU5E
w:l'accueil	QJR[8L
w:l'addebito	<VNG;X
w:l'agence	BC9U_H
w:l'amende	QK@75b
w:l'anno	+W9cVK
w:l'année	b=QG1J
w:l'article	;IQcF>
w:l'assemblea	EHDIaD
w:l'attestation	8I@@iF
w:l'autorisation	7JDFj:
w:l'avis	>H?^M[
w:l'eau	CJ@D3p
w:l'envoi	;IAZE[
w:l'importo	RSB=;X
w:l'indice	DD<KCj
w:l'iscrizione	SI^NT:
w:l'ordre	QG^8_3
w:l'ufficio	UB[U6Q
w:l'ultima	5ZaC;B
w:l'échéance	VWf<B3
w:l'église	MKGN@a
w:l'état	GG9EV_
w:l'étude	e[8FJ<
w:laat	-8VYU?
w:laatst	4?5a3d
w:laatste	FFa^8I
w:lab	MMANFa
w:label	CAJMg>
w:labour	2C^C3S
w:ladi	aKeNC:
w:lads	[JXK<F
w:lady	UKRE>O
w:lake	@LAL@f
w:lamb	]G8K;S
w:lamp	7J:LWa
w:lampada	<C^X:Q
w:land	;><@cR
w:landlord	a=C=.S
w:lane	MEOG1^
w:lang	A=1a@e
w:lange	7KoJ=<
w:lantern	:I:A8m
w:laps	/<a=4U
w:lapse	0A]F?N
w:larkmobile	EA?IAr
w:las	69GOaR
w:lastschrift	(k:?>M
w:late	cI8@.U
w:later	c?PQX3
w:latest	h?FMAC
w:laufend	:D_HDJ
w:laufende	?Eg62F
w:laufzeit	:?ZI6U
w:launch	=C6Iba
w:lausanne	IJELGc
w:laut	9CQY6b
w:lave	;IFB;f
w:lavori	4BUA*g
w:lavoro	6ARB0g
w:lawyer	SK8CXW
w:lbs	HLELCa
w:le	EKMFLb
w:leaflet	JM;LHg
w:league	DIZG0^
w:leak	KGN@>[
w:learn	CL4I_N
w:lease	;FbSDF
w:leaseholder	^HDL^>
w:least	IEU>GV
w:leav	RL:TFZ
w:leave	Ma>fY2
w:lector	CK=LEj
w:lectura	57;CFp
w:lecture	AKCHcD
w:leden	FJ6T:c
w:ledger	[I?KFK
w:leed	8F1GQa
w:left	=En>CG
w:legal	[J]K?A
w:lei	-JWLWM
w:leider	BEOKAa
w:leistung	8CVJAa
w:leistungsdatum	QECJ@a
w:lena	A@YH:b
w:lens	=GhE9K
w:lent	>M;M>n
w:les	WV"5WW
w:lesgeld	[VEa?8
w:lessen	8HEL;m
w:lesson	96AX^W
w:let	OA_Hh(
w:let's	iHACQ/
w:lets	NJiK@9
w:lett	8KII]P
w:letter	B?;PJh
w:lettr	aH?F=Y
w:lettre	2AMuB/
w:lettura	4D5>cP
w:letzte	Mc'QQL
w:letzter	KAMa"M
w:leur	WC5?0h
w:level	:EXLTP
w:lever	6F7CWU
w:levi	XKYLG@
w:levy	u=.E9:
w:ley	AC4BRi
w:li	O><;R[
w:liability	>IcFUA
w:liable	NM8KDa
w:libre	B>^H:Z
w:libro	b?7BVL
w:licence	H=nD-D
w:licens	9:L8Cd
w:license	<MaMMY
w:lid	?HPa>N
w:lidmaatschap	E@EW=_
w:lieber	DJMa=O
w:liefertermin	6?6GgA
w:lieferung	Z=NEHR
w:liefst	YJ><f4
w:lien	]BKF;L
w:lieu	EQ:;Pa
w:life	L@OBbD
w:lift	QSBA5]
w:light	LT1G:f
w:ligne	^O0WMN
w:ligplaat	QLmLH0
w:ligt	4;0ZaQ
w:like	a<MJ_9
w:limit	W?MC4S
w:limite	V8XX9F
w:limpieza	QE<@WT
w:lindqvist	JHiLB:
w:line	A;d5%V
w:linea	8BZG5T
w:linie	>ICJ<l
w:link	;=E7cb
w:liquidación	EK?NFi
w:lisbon	B>CDj8
w:list	;=VQLV
w:lista	W<aQG@
w:liste	?LaTK;
w:listen	>K:][@
w:listino	=A?JCh
w:litr	KD@I0g
w:live	R?JA(]
w:livraison	AKBJ6n
w:livret	JM8LJe
w:livré	BH?K>m
w:llamar	CJ9LCb
w:llc	?JUKIS
w:llega	<BZD7^
w:llegada	GIFNaC
w:llegarno	KETYQ7
w:lo	<HfRDJ
w:load	GP?BK_
w:loan	i<HANB
w:locataire	QDAE8f
w:location	c6eT?4
w:locazione	?E_JAJ
w:lock	:GlL^3
w:locker	>D^7OQ
w:loculo	@HdC<G
w:lodg	@3EBcY
w:log	GM?MZU
w:logement	2HA^a]
w:loi	EF@W?g
w:london	9@9Jp0
w:long	LSWSW=
w:longer	G?w,C;
w:look	ACL:Ua
w:loonstrook	JNGMNa
w:loopt	EFiD*F
w:looptijd	5=i>/E
w:lopende	;CaE?G
w:lorry	JEPL9]
w:los	UQ<AJ[
w:lose	IJ^H:I
w:loss	XHIJ?R
w:lost	A9w7"=
w:lot	^>)FA]
w:love	^G;DQO
w:lovely	<K<Lm?
w:low	6IIJT]
w:lower	HAUB7Y
w:loyer	TX&@;^
w:lsv	9iDKI8
w:ltd	BI4LAr
w:luca	MFCE@c
w:ludlow	KL:LFf
w:lugano	<I5IJa
w:lui	W?a:Z4
w:lump	M6;J>d
w:luna	FHbIGA
w:lunch	1>>HGu
w:lundi	>F9[1k
w:lune	;BEAaM
w:lunedì	NA8?_I
w:luz	<FZJ@[
w:lyon	FIDMGf
w:là	jA@Y^/
w:längsten	[CW>6U
w:läuft	2IoK/?
w:lì	<@F>X[
w:límite	T<QW[?
w:línea	c:FL,T
w:m	<<YJXN
w:ma	G9EOSV
w:maak	x;5=L*
w:maakt	iB;F7H
w:maand	(Rr1.H
w:maandag	<B5YL[
w:maanden	*Ar4;K
w:maar	HVO=D[
w:maart	9BSC7a
w:machine	4CM=Ie
w:macht	c?9VX7
w:machtig	;;=9kE
w:madame	SA0YaR
w:made	E?:<Pm
w:madrid	VA0C7j
w:maestra	QI9Bg4
w:mag	H<RA6b
w:mahnung	RA?J:^
w:mailbox	[?bD>?
w:mailtje	AJQZR>
w:main	9@Pa.V
w:maintain	bCGOL@
w:maintenance	O?ODAW
w:mairie	^E;D6b
w:maison	6E9D6v
w:majoration	ACLLHc
w:make	pKE3P;
w:maken	C<>;Ne
w:making	NHGOLa
w:mal	.cGX:K
w:male	BC;GCf
w:malgré	7FEKCo
w:man	VBM<BV
w:manage	]H>VZ=
w:management	U<2@JX
w:manager	5:@<Dj
w:mancanza	4GdA:H
w:mandamo	5C<Z8i
w:mandat	0oL8F=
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
w:marco	S?DGES
w:mardi	R5.?fD
w:margaret	I=cEMH
w:marina	7FSM?Z
w:mark	HEIX6[
w:market	PCUH<T
w:marri	8=2D6o
w:marriage	FNIOLa
w:mars	PBU@RN
w:mart	Q9:8YQ
w:marta	aGEF7X
w:martedì	V>T@Z@
w:martin	?I[MEY
w:marzo	ZPf=9?
w:mastercard	aJ5CID
w:mat	9CdC4R
w:mate	a@V<DC
w:material	VF9B=Z
w:maternity	<GPMKc
w:math	8CGGaO
w:matrícula	j@R26K
w:matter	jK8H<B
w:mattina	?B7FeB
w:mattres	6LMI8f
w:matur	K=eA3G
w:maturity	@:r<J1
w:maureen	WLYGP@
w:max	7=<EXl
w:may	RB<LM_
w:mayor	4DRB_K
w:me	p:IO:B
w:meal	]MR>WA
w:mean	iJd<N'
w:meant	SNZ?>S
w:medical	.CC@ja
w:medico	QFGDaG
w:medien	:=>K]Z
w:mediodía	AFL]g1
w:mee	U3OHVG
w:meer	;1O[B[
w:meet	N@2FVX
w:mehr	B>PY,b
w:mei	=aaMK=
w:meine	bHSE?>
w:melden	>D?*iS
w:member	[Q>NET
w:membership	D?c_.H
w:membresía	?WPG?O
w:men	BIAL>j
w:mend	7H_F:P
w:meno	CPC^5Y
w:mensa	Na:EIK
w:mensual	7][BAE
w:mensualité	RV:A8P
w:mention	KJZI@K
w:menu	/:3[Gp
w:merci	i==Ea3
w:mercoledì	I?5QYQ
w:mercredi	:CKHeK
w:meridian	^AaJI<
w:mese	"TaMHO
w:mesi	*GbLAP
w:message	4J8e8X
w:messe	>J9I2x
w:messr	:MXMKV
w:meter	E@=DUe
w:meterstand	7?:BfI
w:mettre	ZI9h6>
w:mevrouw	AEZa8B
w:mezzo	KKQQ@Y
w:mi	cE+SMI
w:mich	XKDE9S
w:mid	IO8NHl
w:midi	[<+^LD
w:midnight	T@aC1M
w:mietbeginn	WD3JFe
w:miete	[XK:0C
w:mietvertrag	>GgV=2
w:mietzeit	;KWI>Q
w:mijn	B=M_=a
w:mile	3?MI<d
w:milk	E;@CFi
w:mill	QCLF=[
w:min	I9SH;b
w:mindestlaufzeit	6K_;;M
w:mine	:LDJcG
w:mini	ADCMKf
w:minimum	H@i@>G
w:minorée	bMHJHE
w:minuit	GUjW;)
w:minut	1G?HDt
w:minute	;LBHR[
w:mio	XMGZ?D
w:mir	q8-PH0
w:mis	=INFVX
w:mise	7C;FYh
w:misma	6^U@PJ
w:mismo	MCeM6;
w:miss	q:,BLD
w:misschien	;KFHEg
w:mit	CTQ?WM
w:mitad	Y]=F<H
w:mitgli	@GeI<D
w:mitgliedschaft	MFPM>V
w:mittag	CKDe;B
w:mittwoch	Y@5R^B
w:miércol	<B5Si?
w:mlk	9MEL>l
w:mm	<I;H?n
w:mme	HgOO@@
w:mo	A95YK^
w:mobile	P7N>3]
w:mobilfunkvertrag	INfPH;
w:mode	6_BIE]
w:modulo	5H9NaF
w:moet	W2>QTK
w:mogen	RH<IS[
w:moi	cE6V5S
w:moin	;Da8TK
w:mois	'aqC>>
w:moitié	]EB?9T
w:mon	S9HT^C
w:monat	aLCT;O
w:monate	,Of]4A
w:monaten	8FU8Ca
w:monatlich	<L]?FO
w:monday	VD,BEd
w:monde	<I<K<m
w:money	w8BD0D
w:moneylink	?INNOa
w:monitor	_G^H<?
w:montag	AH<ZPS
w:montage	DJBMCe
w:montanari	<FIMHi
w:montant	]g67C8
w:monteur	;B;CgB
w:month	XWTYA>
w:month's	_9?84a
w:monthly	cEO:/I
w:montréal	CK>N?n
w:moor	HHIG>a
w:more	EIPD?a
w:morn	V:4AQT
w:mortgage	U6[=,N
w:most	7GKETa
w:mot	/>lXBA
w:motivo	NGBa9]
w:motor	-BVA7X
w:moulin	IMALDf
w:move	-;WHQZ
w:moved	>7>?Sj
w:movimiento	:CJLKj
w:mr	]:3<D_
w:mri	EJBN:n
w:mrs	G;>?Gk
w:ms	8<A?Dq
w:much	0EWCbT
w:mulhearne	@D<LEo
w:multa	?BW@UY
w:mum	XJ<>;Z
w:museum	2FIDIf
w:music	KMO]S=
w:muss	V:S]Q7
w:must	WB^HN@
w:mustermann	;=DIKj
w:mutual	@IVKMZ
w:mutuelle	X9OIFR
w:muy	c3TY4;
w:mwst	FFEMKa
w:my	c=:R6W
w:más	aI9SL@
w:máximo	[;XaA4
w:médical	9K;BjM
w:même	ZO[?a1
w:möchte	<IUTGR
w:möchten	DDMbK2
w:möglich	4>HWXR
w:müssen	9YMTCV
w:n	R]OB<K
w:n'a	<J^GGR
w:n'avez	Ej5X:@
w:n'est	a:];BD
w:na	@3a[WB
w:naam	cJWEY5
w:naar	[-;=Oa
w:nac	DJANFf
w:nach	HEK1O^
w:nacht	A@6CaW
w:nachzahlung	t6<G-B
w:nacimiento	KLIMKa
w:nada	EeU[*7
w:nadie	fEDK?G
w:name	>>b8hA
w:named	aFVH/O
w:namely	eMLNH?
w:namen	lE:><:
w:namur	CF;LDm
w:napoli	9A=J<l
w:nascita	JDCMEh
w:nata	EF@I;m
w:national	VL<LEa
w:nationality	KNENLa
w:nato	GGFLBg
w:natural	BLgH;A
w:nature	BJFLHf
w:nd	RW4CWK
w:near	?K16aa
w:nearly	>I_MKM
w:nee	[6ELJX
w:needful	FNeND8
w:needn't	5J9G=o
w:neem	6B;GeH
w:neemt	>IJBNa
w:neft	<KHMFj
w:nehmen	@AA@aT
w:neige	:FhE=B
w:neighbour	9I;F7r
w:nel	a>ODQG
w:nella	;C:BaT
w:net	]K/@7L
w:nets	UH4J9W
w:netto	aL8>9N
w:neu	@RO>:_
w:neue	ENY>8[
w:neuen	?c_N;9
w:neuer	L^DJ<V
w:never	Z@;G:X
w:new	:VSE8a
w:news	XJPE9M
w:ni	6@YV3U
w:nicht	;FS^DU
w:niemand	?J?MQb
w:niente	LDMa9O
w:niet	V<E^9V
w:nieuw	3MT9-k
w:nieuwe	?gC^R:
w:nieuwjaarsborrel	DC9VZK
w:night	;<C>dS
w:niks	O6U62g
w:nil	'FTG;w
w:nine	9P@DOc
w:ninguna	IMBTJa
w:nitrom	KOGOFa
w:niño	8KNFZU
w:no	C?D^Ga
w:noch	a:W0KP
w:noche	9L>W<e
w:noi	7^CZ;Z
w:noleggio	CVfFG:
w:nom	V?<BXR
w:nombre	mCHB85
w:nome	YG:@VQ
w:nominat	9DGMDk
w:nomination	1I5:hF
w:non	L8Uo3E
w:none	;>_?5N
w:nonostante	>HFKEh
w:noon	>@KJaP
w:normal	A^^??N
w:normally	:L7H;l
w:northbound	;H@MCn
w:nos	%HaK6_
w:nosotro	&BVSKa
w:nostra	=?>BXW
w:not	P;UU>S
w:nota	?S9B6i
w:notadatum	ELAOHj
w:notdienst	<GMIBa
w:note	GHDS9c
w:noth	-QL>Bq
w:notic	=G_K=U
w:notice	;AEpLP
w:notificato	LD>FRa
w:notre	P7V=<^
w:notwithstand	LOENNa
w:nous	XHIZ[:
w:nouveau	MWMC1Y
w:nouvell	9;:b6X
w:nouvelle	>DM9Pa
w:nov	?I@NLm
w:november	6?<KFs
w:novembre	D;:CXh
w:noviembre	<CBJJi
w:now	a=IA4W
w:nr	=<[G9_
w:nu	P?RC;X
w:nuestra	T@29SZ
w:nuestro	9BiY@;
w:nueva	CQKGaI
w:nueve	LNVW?T
w:nuevo	-9]0]M
w:nulla	8XZHUQ
w:number	S8N;ZM
w:numero	R7Y6LO
w:nummer	=FP9O]
w:numéro	0RhW3<
w:nun	AJ@>;l
w:nuova	59g7.X
w:nuovo	LH7V0j
w:nur	<=M]8a
w:nurse	:KEA<l
w:nursery	^CcIA:
w:nutzungsrecht	FHdGHA
w:ny	dBMNL@
w:nº	FLINLa
w:nächsten	UaI^@3
w:nächster	CR=WSP
w:nämlich	_IeDB/
w:née	IHDLGh
w:o	iFBmF1
w:o'clock	WE=G9V
w:obermoser	Ja7A7M
w:object	EN;?gC
w:objection	'G/7~2
w:objet	TC<<<a
w:oblig	WMIH9U
w:obra	2CI@Ck
w:observ	EOIOHc
w:oct	@JHNJh
w:oder	gB*aK8
w:oduya	EN>Ja]
w:off	HPT]8M
w:offen	g8:D5P
w:offence	=C/D:q
w:offer	:CB8Uj
w:offert	E??8Hd
w:offerta	=^THBL
w:offerte	9>2DXg
w:offic	?MDMHd
w:office	T>=PaN
w:officer	/GHCbe
w:offre	DA<D:j
w:oficina	EC0MVb
w:og	IIDLHa
w:oggetto	48MHVX
w:ogni	49<HFm
w:ohne	a<S:GN
w:oil	QC7IQZ
w:ok	AACIAh
w:old	7<M<Ag
w:oltre	d@GS?D
w:om	9.;ap:
w:once	[NbS><
w:ondank	<KJNMg
w:one	aDRKKE
w:one's	0?U?M]
w:ones	AX6?Sa
w:online	[C0MZP
w:onlinebank	<KUOW>
w:only	>GZFaK
w:ons	C6HRQY
w:ont	AHKD8i
w:ontslag	HM?^?P
w:ontvangen	HEC<Nb
w:ontvangt	@QCD<c
w:ontvingen	45CJ@s
w:onze	^6;(F]
w:ook	2+aD>h
w:open	^>DCPR
w:operation	ZA8GJX
w:opgehaald	9:;D8q
w:opgemaakt	8;9H9t
w:ophalen	FKM:ZP
w:opname	ILDNCd
w:opposer	CI8c>T
w:opt	4;2Ye<
w:optician	JNaM@K
w:option	QJ6ULZ
w:opvang	:@QGA]
w:opzegg	>CHf5I
w:opzeggen	9BSq&&
w:opzegt	AKX^F@
w:opzegtermijn	JLbBE@
w:or	bAGaL<
w:ora	CETL>a
w:orario	CH<H5q
w:orchard	KH<J<f
w:order	OYB7EX
w:ordinaria	SU2Dj:
w:ordinarie	j>GLL9
w:ordinary	2CLL>e
w:ordine	AFDJEh
w:ore	%2IRw9
w:original	-AAFLp
w:originally	2>HLEn
w:ort	<=:??p
w:other	f:YHB?
w:otherwise	[[W^A,
w:otra	V_NAX=
w:otro	NLZaO7
w:ottobre	<<BLFk
w:ou	lHZ^F"
w:oud	IJ?IQ_
w:oude	=ES<9c
w:ouder	9G=Eh?
w:our	P>=B>t
w:ours	PHLC9Z
w:outage	GK;M<h
w:outside	XCG>LT
w:outstand	]@*D[K
w:ouvert	CGPF<^
w:ouverte	bC=LFH
w:ouverture	EA;J:k
w:over	MNW<ES
w:overdraft	4>bGCW
w:overdue	O9:H6c
w:overeenkomst	@AiF?@
w:overgemaakt	X7<F@X
w:overleaf	VL<GOV
w:overmaken	u@DB03
w:overpaid	TL=NFT
w:overpayment	A^?M;Y
w:overtime	1D9Bae
w:overzicht	H5GLKl
w:owe	aA4D1U
w:owed	Y:6D3V
w:owing	Y<9GaF
w:own	CFDBKc
w:owner	^7OAPJ
w:p	8R><_Y
w:pa	DKBLJd
w:pack	EBC@Sa
w:package	S?lN:7
w:paga	Pf<+XB
w:pagabile	e>2N6E
w:pagada	+9UE@n
w:pagado	I3Q@9a
w:pagamenti	NYcG6D
w:pagamento	PY292R
w:pagar	eSO..?
w:pagare	t>=S03
w:pagará	YI9a>D
w:pagata	8:GA>r
w:pagato	G6N;0f
w:page	I:LDWV
w:paghi	ZF8Q4V
w:pago	QR6?LW
w:pagopa	l>A?9?
w:pague	o?4;>@
w:paid	TAHF>d
w:paiement	PY8><W
w:paint	EE2<a]
w:painter	8J6MRd
w:pair	7H9I?q
w:paket	>HaJ>Z
w:palestra	>U7@4m
w:pan	YK>I?a
w:pancak	KLCL9m
w:panel	KQKc(N
w:panne	EL>GAg
w:panto	FE?K4h
w:paolo	OIFI?X
w:papel	]KFDX@
w:paper	F=[5QL
w:papier	3SSC8a
w:par	@aKa=N
w:para	[*AdTA
w:parade	=H8J;m
w:paragraph	?JUQ]L
w:paramaribo	YF:JYJ
w:parcel	CC-DIk
w:parcela	OFGV:W
w:parent	X?8H^H
w:pari	JYLK8P
w:park	D@BDhQ
w:parkeervergunn	J[kHF3
w:parkeren	=JYQ;W
w:part	W>LM=S
w:parte	Fg[>'A
w:partenza	5=7Hl@
w:parti	ECNJ4d
w:participation	uBGI=,
w:partie	XA4A8g
w:partir	AFNR6a
w:partire	BHY@GW
w:partito	9JaHAW
w:partner	KK;JAc
w:party	NEO=KV
w:parvenir	Z?@MXA
w:parvenu	+GDLEt
w:parvenue	9FF[Fa
w:parviendra	;IEI;j
w:pasa	PZ19LS
w:pasado	[?KAZH
w:pasaremo	&lKP;A
w:paso	CDVT8]
w:pass	5JvM%B
w:passa	TU/?aC
w:passage	AGCLBm
w:passano	GHUF4e
w:passe	O[O>UA
w:passer	oF8?5G
w:passera	4<.CiK
w:passerà	C9KJbE
w:passez	cM<>_)
w:passport	G>@=cX
w:passé	BIW9LW
w:past	^=kB05
w:patente	CB_G8F
w:path	AI<LiD
w:patient	I@E@La
w:patio	;E;GUg
w:patiënt	IMGOJd
w:paul	=K?KDk
w:pay	qH5E?N
w:payable	aI;CAR
w:payez	fT79CC
w:paying	[>I6PN
w:payment	aW8A<S
w:paynow	RHGK=U
w:paypal	>V_KGO
w:paypoint	qGDLH3
w:payroll	5<>Bcc
w:pays	7Z/BVa
w:payslip	YA@OLO
w:payé	8JMG>l
w:payée	TA8LGX
w:paz	VD8]7Q
w:peal	@NJM>h
w:pec	=FNd=P
w:pedido	XIBJ:e
w:pedimo	fID<]6
w:pedir	=E]K6U
w:pee	?KCLe<
w:penalty	aE6AVG
w:pencill	:H<JCj
w:pendant	=I^AYE
w:pendient	C^aJG6
w:pendiente	aTGLHA
w:penny	_LX]D7
w:pensez	Y@bCc)
w:pension	<Z8<^Y
w:pensión	9BEMLl
w:people	.CTTWR
w:pequeña	DMaL@F
w:perché	QVFV)X
w:perdu	7C^Gb<
w:periode	R?SM;Q
w:periodo	P5_F@V
w:permanecerá	BMBJBe
w:permanencia	7@mF??
w:permanent	KL?K=i
w:permiso	9EeIY=
w:permission	0FiAU<
w:permit	SDa@FC
w:permitimo	MMENJa
w:permitt	8EHH1q
w:pero	IDXa8G
w:perro	>LIL:d
w:person	KA7A^Y
w:personal	5c;G;U
w:pervenire	ZMB[?>
w:período	_><BDR
w:peso	:>BJHk
w:pet	a8T;CO
w:petit	6@V;SX
w:petra	jJEI>7
w:petrol	OI]L<M
w:peut	PEO]O>
w:peux	kH=B;@
w:phil	5LMLaU
w:phone	X4WUO@
w:photo	=<WAaE
w:photograph	2L7Dr>
w:piano	NUJ>LR
w:pick	*aOQYQ
w:pide	<MZ@OS
w:pidió	;fBHGB
w:pie	dH@EW@
w:pieza	3I]BAV
w:pilat	KHGK@e
w:pileta	TE@D?a
w:pin	B<DGSa
w:pipe	8F:IZX
w:piscina	CH9D6p
w:pitch	GCaF<O
w:pizza	=@5@Ra
w:pièc	.B_>d:
w:pièce	<L7=jF
w:più	K2Uj<I
w:plaat	=Ya<2M
w:plac	7>D9U_
w:place	UIa=PE
w:placement	7HUJdB
w:plan	SJa]I8
w:plann	:ZJ7YR
w:plant	2F;R3o
w:plate	=?TD8_
w:platz	6YeOAB
w:play	6CaBNL
w:plaza	C4[9%f
w:plazo	Y:VPHG
w:pleas	HMFNJf
w:pledg	SIAL=[
w:pledge	j?6I:?
w:plein	G@a?=O
w:plek	YMkH?,
w:plot	M>OZ>R
w:pls	{<8:S"
w:plumber	IKDI<a
w:plus	XAYZD>
w:pm	<>@RcP
w:po	Y?YE8I
w:poder	7H6XdE
w:podremo	=GN:cG
w:podrá	@@Z5aG
w:point	"<A=Hs
w:poli	R6]65M
w:police	1BWCTU
w:policy	7CdREL
w:polizza	W5RHCR
w:poll	9H:J6q
w:poni	?KBMaT
w:pool	-EW?HZ
w:pop	aZEBQ=
w:por	D>Va5[
w:porcelain	DJJNHf
w:porque	>CIM^Q
w:port	>FBI4l
w:porta	OEP@]F
w:portal	/><OoI
w:portfolio	GAF@S[
w:porti	<K@Ch>
w:portion	_I<I<T
w:porto	b=6>8M
w:portugal	TM>MEZ
w:porté	<bBa?9
w:pos	I=AI=d
w:pose	X;>H[K
w:possession	6HjC;A
w:possibile	@J5VW[
w:possible	LU8aKG
w:post	;<;JYh
w:postal	8Y^BVF
w:postale	;D?DbP
w:poste	6>T^6N
w:poster	:D_B]E
w:postma	>G@LHh
w:postmark	hB5D4F
w:posto	Z7i;GD
w:posé	>ATKHa
w:pot	[D8H4Y
w:potato	VIGK;X
w:pottery	EJKI=a
w:pound	XI:?/Z
w:pour	TFHaS@
w:pourriez	XKGJd4
w:pouvez	OC@Ya>
w:power	>XeG.E
w:practice	ZBPJ4N
w:praktijk	GF]L[?
w:pranzo	DG@F?i
w:praxi	@N>H?k
w:pre	,aUE^F
w:precio	%-NH%t
w:preferisce	FXRW?@
w:prefiere	EJ[Z^2
w:preghiamo	hG@T6D
w:prei	.F84"|
w:preisgarantie	7B_80Q
w:preleveremo	FgBHE=
w:premie	XV>:;V
w:premier	TWK;7P
w:premio	>U5=9j
w:premis	.Dp<5@
w:premium	bKN;BH
w:première	4fJ>2U
w:prend	;OhB7A
w:prepaid	T:XITJ
w:prepar	;D5E>{
w:prepayment	]F7LE_
w:prescription	?Bc?;R
w:present	XMg@<;
w:presenta	>G@GEi
w:presentar	;FS4iF
w:presente	8;EP^R
w:president	9I:I>r
w:presidente	YJ9H;^
w:presso	aD3SHR
w:pressure	7DAI;n
w:prestado	BD>E_I
w:presupuesto	<H7K?m
w:prevent	_J5]6H
w:preventivo	=I>JBl
w:previa	GICK@d
w:previou	=C,IDy
w:prevista	;FCJRa
w:previsto	0]6BY^
w:prezzo	)XR0P^
w:pric	*C/?)~
w:price	AQJ=?c
w:prij	>RKB*l
w:prima	EWIK?_
w:primary	@LAM?l
w:primavera	GTaJ=@
w:prime	Bb5FHR
w:primer	EcN<2Q
w:primera	aQ0<^;
w:primero	9[[D5Q
w:primo	6RV=VM
w:principal	[G,B]L
w:print	N<QH%a
w:printemp	7FHYVR
w:prion	jHBEE8
w:prior	WJV>?M
w:pris	;GSC=c
w:prise	<=XF:a
w:private	9J[F9L
w:prix	C:@JaX
w:prize	NB5F1m
w:pro	g4LR4C
w:proceeding	aO[KC?
w:process	1@;K?q
w:prochain	C_W:OE
w:prochaine	bP0GBX
w:procè	G@XMCR
w:produc	EEDNJd
w:product	/CiX5B
w:prof	>FCJbB
w:professional	aLaMG;
w:profilo	?L9i2D
w:program	XKVE>M
w:programada	E[9H0g
w:programmata	KLEN@c
w:promis	JEMA2_
w:promise	5HcD:P
w:promo	@FHH:a
w:promoción	BH1IBp
w:promotion	EI9LIj
w:promptly	8KXLPW
w:pronto	;Y=I^Y
w:proof	2IT?m6
w:property	Y;U@UF
w:propr	HG9ac@
w:prorroga	JI_?LR
w:prorrogable	?PcHM>
w:prorrogado	FN<_H[
w:prosegue	>US[=L
w:prossima	EN2@YV
w:prossimo	Qa%7_<
w:prot	HIFOKc
w:protect	4Hs859
w:protection	54vW63
w:prova	6Aa]9B
w:prove	=J>K^M
w:provision	eCJ=4H
w:provvedere	aKA?=O
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	=FiT;;
w:précédent	aG@KBR
w:prélevé	4uBSG+
w:prélevée	AlAG?<
w:prélèvement	[b#CB<
w:présence	>?CH_P
w:présente	;EaHAa
w:prévenez	:KVRX;
w:prévu	LY1EVJ
w:prévue	:<>@Li
w:prêt	<CZFTI
w:prórroga	_TO4<H
w:próxima	NaC<c;
w:próximo	Cc6MSK
w:ps	@EZD;X
w:pt	GI@a=L
w:pub	>M[K>Y
w:public	[SPG7J
w:publicada	ELDL@g
w:publish	=B;C<k
w:publié	LMENEb
w:pued	HCE[>V
w:puede	Z47VSF
w:puis	B<[S;Q
w:pulizia	:?4CUd
w:pullman	^L=IGO
w:pump	K@GCRY
w:pune	ELAMDh
w:puoi	;H4n8?
w:pupil	LM<J<b
w:purch	9JLNNd
w:purchas	SDEI>^
w:purchase	LLIB.]
w:pursuant	ZG_NK>
w:put	XL1GTU
w:può	LA8HjC
w:páguese	r?6::3
w:póliza	R7Z9-W
w:q	HCJH1d
w:qf	XJ<LBR
w:qr	WF9HBa
w:qty	=GJOIe
w:qu'il	YIKS];
w:qu'on	QGXQ8R
w:quai	JMEL>d
w:quale	TI@EZK
w:qualify	aJ7A>e
w:quando	e[6=a/
w:quanto	TF:H=f
w:quartal	X[=>;9
w:quarter	a7<A2R
w:quarterly	>>[CaI
w:quatre	XGM>:W
w:quay	6MAICg
w:queda	A/R3,r
w:quedará	8@hD]:
w:quel	NHh6C?
w:quella	<IVIZL
w:quello	36f2OL
w:queré	?L^];5
w:quest'anno	7ISg79
w:questa	DKAV9[
w:question	/JP>VY
w:questionnaire	2J5@z+
w:questo	EVVA>P
w:questrade	DIKMMa
w:qui	FANg%O
w:quid	kM>F3A
w:quien	+<4OHm
w:quiere	2DhVE0
w:quimper	JIBDAj
w:quince	EKAMHe
w:quindi	ZKX0/O
w:quittung	CKMMFa
w:quoi	LFCDh@
w:quot	LE@KBc
w:quota	h63U4L
w:quotation	5I4M?s
w:quote	^<1@3a
w:r	VaH@5L
w:ra	HJ=KAj
w:rabi	,3P6jD
w:raccomandata	5HA_WP
w:race	WE4J3X
w:raffle	3G6F[i
w:rahul	KONM?d
w:railcard	DEkJ>7
w:rain	0A3E0y
w:rais	-C<FTs
w:ran	=I0JBq
w:rang	EOKNIc
w:rappel	A:ODR]
w:rata	__,F3H
w:rate	WKRB<S
w:raten	aHFMW@
w:rather	X8Yf9B
w:rating	WL>KXH
w:raus	5T<?Ya
w:ravalement	aDFN>Q
w:ravi	NLAH5a
w:rawcliffe	UM<LGa
w:ray	?JXJCY
w:raymond	[>[FHM
w:rc	<B_FYJ
w:rd	^Q2B8O
w:re	U78AIZ
w:reach	L4aLGR
w:read	)<:?cl
w:reader	8U[JTF
w:ready	DL&CW]
w:real	X?:FTN
w:reason	6HVChA
w:rebate	JC4D6f
w:rec'd	F<>@?e
w:recargo	Y9T::M
w:receipt	G?;AT_
w:receiv	A>:OKm
w:receive	G@YNMO
w:recepción	Z;GP^;
w:reception	[HHU9Y
w:receso	:J9LFo
w:recevoir	4Aa>W]
w:recevon	bH5OAN
w:recevrez	/ADE<r
w:rechnen	ZEACR;
w:rechnung	OFLG:b
w:rechnungsabschlus	FFDFDd
w:rechnungsdatum	E;@FAf
w:rechnungszeitraum	CJJLGf
w:rechtzeitig	@Ma?Z@
w:recibido	5>OLFl
w:recibimo	PE;IYS
w:recibirá	1CXG9e
w:recibo	Pq#M:=
w:reckon	REJF;V
w:recommandée	GG_WQ9
w:recommend	;FaF5J
w:reconduction	39Tf2H
w:reconduit	2VFa5W
w:reconfirm	7N_H[?
w:record	@:PCEa
w:recordamo	W@SX6G
w:recover	Ua^HA:
w:recovery	aI?KCH
w:recuerdo	HIaE^<
w:red	(A[=N^
w:redeem	DER=1a
w:redevance	UANH>[
w:redirection	LNcNN?
w:reduc	eHWIBA
w:reducción	qD;C<7
w:ref	@ANG@d
w:referencia	]MaLJ9
w:referr	=L]EWB
w:refresher	8C^C3X
w:refund	%=38R~
w:refus	b6fJ@7
w:refusé	B>IMJf
w:refusée	V3X?:Z
w:reg	TI;E2g
w:regalo	=Kk?4N
w:regel	[E[;V;
w:register	B2F;kR
w:registrar	SF8FFd
w:registration	j6a@*:
w:registro	3BVNTP
w:registry	UG7D]G
w:rego	L=hC6F
w:regolamento	HJQE;b
w:regular	Yg9H0=
w:rehearsal	C@5DY[
w:reichen	7K=@l7
w:rein	j?LJK6
w:reiseversicherung	FEV@CQ
w:rejeté	74BLJs
w:reken	WX>8(V
w:relative	II9GJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7F9f
w:relevé	754=Ul
w:relief	CLcL?C
w:remain	lGXK45
w:remainder	lC9M=@
w:remboursement	a=AI@Q
w:remboursé	8?8>:u
w:remercion	aKECZ8
w:remettre	pD/;>G
w:remi	A?1Z;k
w:remind	TJmTC4
w:reminder	,CF?Fv
w:remise	.=:?Zg
w:remit	^G8F9M
w:remov	4@RBXW
w:remove	7JCAaX
w:ren	:BYGEP
w:rendez	DA<AHa
w:rendre	U8/9s,
w:rendu	5W<G<d
w:renew	=PZm<=
w:renewal	@Jbg->
w:renouvellement	2[9hBA
w:renovación	%TSb?B
w:renovar	>IP>bC
w:rent	hA7?GM
w:renta	@H@B9k
w:rental	1oZDK<
w:rente	5[YF>M
w:renueva	/aK^8N
w:renvoyer	BH:?i=
w:renvoyez	-GWL^H
w:reopen	+G6G6{
w:repa	K@=KDg
w:repaid	WJ?JAV
w:repair	+BJ=,j
w:repart	AEB]>Y
w:repay	dG=C9H
w:repayment	~/*=,3
w:repeat	CJaJ>V
w:replac	.CSC0p
w:replace	WEOE7Z
w:replacement	aBER0L
w:reply	A@<FYZ
w:report	<?KBY]
w:reprend	3>ZA6^
w:reprennent	BXEK=a
w:reprise	@G?C[T
w:request	J80N[]
w:requir	U8f/N9
w:requirement	6N;MDp
w:reserve	>I8F5n
w:residence	@HaHBN
w:resident	1@VR4X
w:residential	GNBNKf
w:respect	?MZOMT
w:respinto	U5FKIe
w:respond	1I1C8q
w:rest	yQK;N)
w:resta	AQ2r%S
w:restano	Wa>ZA1
w:restaurant	=LYD9U
w:restbetrag	i[C=C0
w:reste	aVAW@L
w:restent	aG;F6U
w:resterà	BL<DaG
w:restez	>KZACV
w:restitution	HI<F:g
w:restmüll	;<ENHq
w:resto	x36D<=
w:restzahlung	T48J<Z
w:result	N<J@:d
w:resume	VH>H<a
w:resumen	DCDLId
w:retail	@IBLDk
w:retest	EIMKc:
w:retir	BJ6J=o
w:retirement	=FENIh
w:retirer	?K:Ak8
w:retiro	>HDZA^
w:retour	6<JUT[
w:retrait	4l5G>O
w:return	9:?Jaa
w:rev	6D9JZX
w:revenu	B@?DfE
w:revenue	]?8F:N
w:review	*4+;Wy
w:revis	:I>LIk
w:revisión	9@D@Ra
w:reward	3CaKHS
w:reye	SA=>UP
w:reçu	36OZAh
w:reçue	7@1]Ta
w:rhône	GIFKFi
w:riceve	<JAH]S
w:riceverà	J@VNVI
w:riceviamo	QLCB?]
w:ricevuta	@W<H>d
w:ricevuto	CE8E@n
w:richiamo	aB;FUA
w:richiesta	HJCL=h
w:riconsegna	BK;GaO
w:ricordiamo	;DWFaI
w:ridgefield	JJkMJ5
w:ridotto	[I=I:Z
w:riego	DIGL@b
w:rien	0ddS&I
w:riesci	^KAHa=
w:riesgo	_IEK=P
w:rifatto	PL5HVZ
w:right	XPU2QD
w:rijbewij	NOkLH4
w:rilasciata	B?UH6_
w:rilasciato	DCHJ6o
w:rilevata	?H@K7s
w:rimborso	9FAY;c
w:ring	g>*HDV
w:rinnova	;X_A3K
w:rinnovata	NL@a>Z
w:rinnovo	6M#iSS
w:riparte	?YL[?L
w:riscontro	=JaFYA
w:rise	Z<9C>b
w:risposta	8N6Wa9
w:risulta	JQLD>_
w:risultano	AIGMFc
w:ritirato	<E<J][
w:ritiro	9GGGZR
w:river	<LTLVO
w:rivièr	CK@KDe
w:rk	s6?H>.
w:road	E;V@FW
w:roam	;C=KHm
w:rogamo	}C4HE%
w:rois	?GFK9n
w:roll	0a9VS_
w:roma	:BSD6i
w:roman	:GCK;m
w:rond	Nb>8IJ
w:roof	@ALBDd
w:room	<<Q:n@
w:rosario	;DDMGl
w:rosenmontag	>F8H]O
w:rota	4IOGN_
w:round	R?3BT]
w:route	>E.[iP
w:rover	CMSM>_
w:row	P7PD3a
w:roy	BMAFJe
w:royalty	ZH@K@Q
w:rozeboom	;CUI=]
w:rs	eP"O:P
w:rt	:FHLGh
w:rue	ZF=G;W
w:rufen	;KUMWK
w:rugby	?J@JaH
w:ruht	LK;IGi
w:rule	>GPHbH
w:run	M2KBbL
w:règle	YK?D=T
w:règlement	iIZ419
w:réception	8@8]@a
w:régler	q?<8@?
w:réglez	k<@4;B
w:réglé	@XZCAP
w:réglée	*S>GBg
w:régularisation	MKANKc
w:réouverture	CGBL9k
w:réparation	iELJC?
w:réponse	4H.No8
w:réservée	AFaCSI
w:résiliation	;PTf1;
w:résilier	:IMY3V
w:résiliez	8IXd<8
w:résilié	a7I-:[
w:résultat	=GcD:J
w:réunion	;H>ISZ
w:révision	<>9EfQ
w:rôle	ILKNJa
w:rückgabe	5?2=o@
w:rücksendung	9H:A^V
w:rückzahlung	%@7FA|
w:s	LO_>LF
w:s'achève	EErCA-
w:s'arrête	>Eg[;6
w:s'il	iE@FM7
w:sa	=;N>XX
w:sabato	27S2j=
w:sabrina	@E9G[U
w:safe	Q?QJ7V
w:safety	?JgIA>
w:sagen	OF:cN:
w:sagt	4@IaOR
w:said	U<7A4h
w:sailing	ENJMJa
w:saint	>F=K9p
w:saison	4A>V5f
w:sala	>DVDGY
w:salari	=^@MGQ
w:salary	4U(GTl
w:salda	[a:KD?
w:saldare	qC?D98
w:saldata	FB=JEi
w:saldato	aDCGHG
w:saldo	S9GE7c
w:sale	4J(B2~
w:salida	)?+BcM
w:salle	1>0@_[
w:salt	:H=JbR
w:salvo	:PPn2?
w:salón	UA=GRQ
w:same	PaKI>O
w:samedi	GB;<eH
w:sampl	FMAMCe
w:sample	CI:KWa
w:samstag	R@00PZ
w:samt	>MCYZH
w:san	FAC=SW
w:sans	S8YDa>
w:santa	EK?LAj
w:santé	JI5KZg
w:sapere	3Ja7UM
w:sapin	?JBHRZ
w:saranno	6aA=<R
w:sarà	QTT2MN
w:sat	G9A:fF
w:saturday	ZB3?^H
w:sauf	C@ac:8
w:sauna	IKAJ<f
w:save	/B.E8w
w:saved	0c=KAW
w:saver	4FhIA@
w:saving	@aED8Y
w:savoir	;M<i>F
w:saw	4FVJ?[
w:say	IaPeZ.
w:saying	5KGOIm
w:says	]3M9WG
w:scade	aMV:X-
w:scadenza	bQVF06
w:scadenze	o5:FE3
w:scadeva	7B:KBn
w:scaduta	D>AJHk
w:scadute	9EDNLi
w:scaduto	<H8HUc
w:scaffold	1E9G6s
w:scala	7A/G[U
w:scale	=F8J=s
w:scan	-A.?aW
w:schautag	CLEMIa
w:schedul	_d2@/8
w:schedule	R2/@aO
w:scheme	1@Sa0a
w:schicken	?FdCZ:
w:schilder	DI;Z5c
w:schließt	BDl=<6
w:schon	LU4=4k
w:school	><WAgC
w:schreiben	^DIa9@
w:schriftelijk	FHbV:4
w:schriftlich	7CC^a,
w:schrijven	>~&J*0
w:schutz	AEgJG:
w:sconto	_CXI8C
w:scorso	=a0Xa5
w:scout	JFII2f
w:scrap	UK<LGV
w:screen	2BVBaL
w:scritta	JLaR;3
w:scritto	4E4D=p
w:scrutineer	7M7Km7
w:scuola	:GSS=_
w:sdd	=eFI:B
w:se	GaWMBD
w:seal	5DZIFO
w:search	?I:K<k
w:season	D1TY?Y
w:seat	o63/[>
w:sec	AIKLBf
w:sech	7D[4=a
w:second	x7*B"H
w:seconda	YG5BNU
w:secondo	dI^GX/
w:secretary	PEHZX>
w:secretaría	UH:>L[
w:secrétariat	[H@DZ=
w:section	=CSDTR
w:security	?BfEKF
w:sede	6G2B^W
w:sedute	@MBOLh
w:see	c;RC4O
w:seed	HAP@;g
w:seen	QF0>Eg
w:seguir	,Ee[2E
w:seguito	EKRV;V
w:segunda	eCBB[7
w:segundo	cB:H9N
w:seguro	L0=G4j
w:según	7;WC;[
w:sehr	KH;JUU
w:sei	;;J[EZ
w:sein	f67bV4
w:seis	4:a[3R
w:seit	=@/@8~
w:seizoen	L=WaO9
w:selbst	aa=._E
w:self	aI;F@_
w:sell	>CVS2Z
w:seller	CH<G9e
w:selon	HYAK?T
w:semain	]FGA6R
w:semana	3I9UPd
w:semester	OB6XWU
w:semesterferien	DMINEb
w:semestral	aEBDHV
w:semestrale	WE<FWI
w:semestre	:Y^SON
w:sempre	Ma[H=:
w:sender	FH<GXX
w:sendung	=MHK]W
w:senior	ZGYH4L
w:sent	<<*BE{
w:senza	a@[OJ8
w:sepa	4[=C;P
w:separate	?LYMEW
w:separately	BKELAf
w:september	>IaEVH
w:septembre	;^_KH?
w:ser	UBg:T5
w:sera	<cR>7[
w:serv	-BOaNS
w:servic	,>X@E^
w:service	@3^AIW
w:servicio	<7Y73_
w:servizio	ZD4I5a
w:será	-YX7CX
w:ses	UE9HZK
w:session	K;OBTO
w:set	[];61U
w:settembre	9T]CDW
w:settimane	5:aEON
w:settl	H;3?"r
w:settle	~=':"9
w:settlement	m:/A3=
w:setzen	z<:A>'
w:seul	<Rj>E@
w:seven	aCCJ9U
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O=^
w:sg	LO@OHd
w:sgd	^H:L:J
w:shar	L9.DdR
w:share	[NMD3O
w:sharma	INLM?f
w:sharp	HL=K9m
w:she	QCaK>P
w:she'll	bLT>FD
w:she's	XB:G]L
w:shed	-A]G=c
w:sheet	FE6A_T
w:sheila	V=AKCR
w:shelf	4DEEgH
w:shift	MHQI7W
w:ship	P82G9]
w:shipp	XJCM@Y
w:sho	ELJLDa
w:shoe	:FBJ_T
w:shop	U8c75L
w:shopp	PHVG=Q
w:short	&GEEZa
w:shot	=F3JWX
w:should	S?G4J^
w:shout	.GEV^M
w:show	FF7=Vg
w:shown	@:-:Vp
w:showroom	JN:OLi
w:shut	U<PB:V
w:si	M>RaRC
w:sia	f=>^>7
w:siamo	4?:?+{
w:sich	7NTHXT
w:sick	;L^NNY
w:side	IF.C/o
w:siempre	JdOJQ>
w:siete	9LABY[
w:sig	8G;KAr
w:signature	09H<Sb
w:signé	9>V:PZ
w:signée	6JB@m8
w:sigue	.>F][I
w:siguiente	(aR=3Y
w:silver	2GXF2W
w:sim	@<IA8m
w:simple	;JaT@E
w:simply	4fO[BJ
w:since	.@QFJl
w:sind	O9IKD]
w:sing	>KAK=i
w:singapore	1?0I[S
w:single	MOKF@X
w:sink	0DWKEV
w:sino	T@d?5=
w:sinon	EX-WWI
w:sistema	4V_F;[
w:sister	GI;HBi
w:sit	nW2A.Q
w:site	UST@QH
w:sits	UJ<JLV
w:situation	bK>FBM
w:sitzung	JDXF:[
w:six	>=K>iL
w:sixty	4D@NHo
w:size	TLCNAa
w:skip	K@Fc8R
w:skonto	gD=FBC
w:sleutel	/96<fO
w:slip	U?aUU-
w:slot	5ER3Ua
w:sluiten	W4]DV8
w:small	NG/J9g
w:smart	;GBIZ[
w:sms	NZ8ZPF
w:smt	LO;NMg
w:sneek	<A9L?s
w:snow	OI6I5g
w:snowdrop	9LBNBj
w:so	XFO>NM
w:social	M;-E[W
w:sociale	P89V]Q
w:society	ZJCJ@O
w:socio	:H>VPa
w:sofa	JE5IXY
w:sofern	PGCaAN
w:soin	TD=J;c
w:soir	8CaPW8
w:soit	u:UER#
w:sola	/bR@<N
w:sold	8D6ARq
w:solde	a@O?FH
w:soldé	b?AIAD
w:solicitor	b?0C5U
w:solicitud	.CUJ_J
w:solita	LM[WM@
w:solito	?V^KKG
w:sollecito	0=5F4z
w:sollte	eCTX92
w:solo	"@R(Qj
w:solution	CL:[EZ
w:soluzione	eSKHD>
w:solène	AD9L>q
w:some	HG8AMm
w:somebody	BJM?aR
w:someone	;IY>WU
w:someth	3GYCGa
w:somit	GBcC@L
w:somm	@K>?<i
w:somma	_7367_
w:somme	_HB,DO
w:sommer	IN:NDi
w:son	^=Y.CH
w:sonntag	@F5VXQ
w:sono	aaRN&B
w:sonst	CS1YWQ
w:sont	[32I_I
w:soon	9I>I=j
w:sooner	2K[APV
w:sorry	^>J@*V
w:sort	aDH@*V
w:sorteo	?HDJ9h
w:sortie	LG:E_M
w:sospesa	U9H@9]
w:sosta	LMIN>e
w:sostituzione	HMDHc@
w:sotto	UC<A7Y
w:souhaitez	IMEbBG
w:soup	=G?KQZ
w:sous	_EKC9Q
w:space	=LSLYN
w:spare	4DTFFa
w:speak	LLWJ>Q
w:special	>J0J^b
w:specificatie	9BIF@k
w:spedito	AGCG>j
w:speed	IJ>H>h
w:spend	(Ck?FK
w:spent	TAeE->
w:sperren	YB=BDV
w:spese	]B>O[?
w:splatnosti	eEAE;@
w:split	mFAKU0
w:spoed	KLJNFa
w:spogliatoio	KNBKGa
w:sponsor	6D;L[g
w:sport	EDV>_H
w:spot	QKYJ>N
w:spouse	FMFLHa
w:spread	a=>>QM
w:spring	TG<>8_
w:spätesten	Z9Ib>F
w:square	PC5G9_
w:sr	PL6J@d
w:staan	YV/<:T
w:staat	KI;=S_
w:staff	F?7>Bk
w:stage	nH7H7:
w:stair	@J;LYY
w:stall	>IQH=a
w:stamp	T<T;BP
w:stand	[DMJ>P
w:standard	;CZC8V
w:start	Y88>Kd
w:stat	<NaKZA
w:stata	<>8LBs
w:state	8?PB6j
w:statement	0D1IO~
w:station	LD==Kf
w:stationnement	KFWI;U
w:stato	:<6AOk
w:statt	2U-?Qa
w:statu	.?eB3R
w:stay	JTe6<J
w:steed	>M@MKi
w:stefan	FKaM?K
w:stehen	7G:>?l
w:steht	;D<H8r
w:steigt	@E<LFh
w:stellen	1@9@eS
w:stellplatz	7Km>H8
w:step	TE7E[M
w:sternsinger	?LJNGi
w:steuer	IMDOGc
w:sticker	4Ml@3D
w:stijgt	>A5I=p
w:stilzwijgend	B>i:BG
w:stitch	+>8F[R
w:stock	2F.@7}
w:stocktak	XN;N=^
w:stood	9F:Ka_
w:stop	KCZkB9
w:stopp	.3M8ag
w:stoppen	:A;eKM
w:stopt	M4a_.@
w:stor	>HTK:b
w:storage	G<nAQ9
w:store	G6[<bF
w:storey	JM=NFe
w:storniert	4D;<Bq
w:stort	eW;J<:
w:storten	sB?=5:
w:straat	AH;G8i
w:straight	MD:GW]
w:straße	]8:D:[
w:street	(D9DIs
w:streichen	BI;FAh
w:strike	8D6KEu
w:string	5HYGZH
w:strom	M@7A9g
w:stroom	e<JBAG
w:student	<8N@Gf
w:studiedag	;FBI3s
w:study	HNgME:
w:stuur	NAKT[@
w:stuurden	HGCK@g
w:stuurt	9IaNVJ
w:su	8WX?XN
w:sua	?2WEMY
w:sube	ABDCEi
w:subject	JILG<_
w:submit	>KACaL
w:submitt	GG7CZW
w:subs	eEUC3B
w:subscription	D_gJ-@
w:successivo	<_HZV=
w:such	DI+E>v
w:suffit	4FMaME
w:suit	jDA<L=
w:suite	BK7[Db
w:suivant	Ca7A9Z
w:sul	DU,=R[
w:sulla	,iA01a
w:sum	vE#@(F
w:suministro	iD:A8E
w:summary	8C4JKs
w:summe	RN;CAS
w:summer	M?<AbS
w:summon	OL2GcJ
w:sun	3>/DZY
w:sunday	ZJ'O_K
w:suo	0MiFRE
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G9a
w:supply	A@6A4y
w:support	D<b@2O
w:sur	Ca:0VU
w:surcharge	cF5H9J
w:sure	qM>H29
w:surgery	WG@C*a
w:surplu	TJ<J?X
w:survey	@F2Hba
w:surveyor	KM=NJe
w:sus	.?2UaY
w:suscripción	L9Sa7H
w:suspend	XG@EWK
w:suspendu	JFQA;Z
w:suspensión	aC>E;P
w:svp	aK4LT8
w:swap	D?PRcB
w:sweep	7Fd?<L
w:swept	9H<LAt
w:swim	CLWI>S
w:swimm	AKGI6c
w:switch	"/MiHS
w:system	RG7DVS
w:sábado	9@5C^T
w:séanc	DFALIg
w:séjour	CAQJdB
w:t	P>JQLU
w:ta	K^^=X8
w:tab	]H=L;L
w:table	KF4AaS
w:tablet	3D[E[E
w:tacitamente	JJcK<E
w:tacite	HA[3EY
w:tacitement	J=?DFf
w:tacito	JDDGJe
w:tag	CZF_a:
w:tage	1@aB1^
w:tagen	B?NB=c
w:tagliando	OF;?d7
w:take	ZH?UFP
w:taken	GYD@MX
w:taking	o35AY<
w:tale	VFPF=T
w:talk	QD^E6R
w:taller	Z>DBDS
w:tan	?JFZ6e
w:tank	SBaEd4
w:tante	FF?ERa
w:tanto	@[PJ<V
w:tap	_G9HLQ
w:taquilla	9JcM?9
w:tard	Z<FYPC
w:tardar	e7,TP>
w:tarde	d/G]K;
w:tardi	U7.Y_A
w:tarif	JJM84b
w:tarifa	>@RB>a
w:tariff	D?gG=A
w:tariffa	DKc9QG
w:tarihi	dB7F<C
w:tarjeta	NbI>7J
w:tarn	5H=MaL
w:tas	LNIOEb
w:tasa	^P?KCM
w:tasker	;GEGTh
w:tasso	7FjFE=
w:taufe	@IEN9m
w:taux	K@cGB@
w:tax	aFR:5P
w:taxe	D^>H<V
w:taxi	RF[I5N
w:tb	=GaII[
w:te	SQ/RFZ
w:tea	Q@2CR[
w:teacher	3HNDaP
w:team	T6M>ZJ
w:technician	7I9IYX
w:technicien	;AFC^M
w:tecnico	AB<FfC
w:tegen	l8J7JB
w:teil	k<9a76
w:teilen	U>TN_?
w:tel	CNCMHd
w:telefonata	?XWP@I
w:telefono	IJBSEa
w:telefoontje	AIa_86
w:telephone	IC8C;b
w:television	aMbMN9
w:telken	FY[[E7
w:tell	"JBah<
w:telt	EC@B7l
w:teléfono	(@VZOE
w:temp	bAaF=>
w:tempo	[CI9NL
w:temporada	2]WB0O
w:temporair	<KEAeA
w:temporary	2IcE5I
w:ten	W6MQLN
w:tenancy	<AaC=R
w:tenant	D<IK]S
w:tenant's	;F[G>R
w:tendrá	OEH=VW
w:tenga	:AA;dR
w:tengo	UAf@3@
w:tenth	hB7F2G
w:tenzij	[DHi86
w:ter	<EUHXN
w:term	Q?gIEC
w:terme	7;qB98
w:termijn	fYS=38
w:termijnen	aWEFW5
w:termin	l170FD
w:termina	BJgDF?
w:terminado	AHGKFc
w:terminal	UDAFb?
w:terminan	@UbF@=
w:terminat	<@p=3@
w:terminate	@DdV:F
w:termination	YLY=BG
w:termine	a<hE?:
w:terminplan	:HIKHh
w:terrace	@G=LYS
w:terrier	>JJMJf
w:terug	:RDJjF
w:teruggaaf	1GMNNo
w:terza	p>ENI4
w:tessera	U?eA@<
w:test	(=CDXe
w:tetanu	AK[J=a
w:text	"WPWZN
w:th	Q=LEZP
w:than	[BONY<
w:thandi	aIMLDD
w:thank	O@9D8i
w:that	SKbTJ<
w:that's	jNTS<3
w:theatre	7BXA=V
w:their	O?.QV[
w:theke	kH?DG4
w:then	[AfBG9
w:there'll	7MYH>]
w:there's	;K<SLh
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	S6aI?C
w:they	8Wc?TB
w:they'll	2D_Ee5
w:they're	_CXC[8
w:thing	2aOB^D
w:think	/ALGw9
w:third	rB+DP4
w:this	SSR>GS
w:those	q;IGJ:
w:thousand	1KPMFd
w:three	Y.C6PX
w:through	@@bE2V
w:throw	7H>K<r
w:thru	;6c>3M
w:thu	6C7CkF
w:thui	:G;AZT
w:thur	E<M@US
w:thursday	Y99RdA
w:ti	M]I6WG
w:tick	UF3AgD
w:ticket	49R0dU
w:tie	4DWCYN
w:tiempo	eG2c*=
w:tien	DZ^LP8
w:tienda	RB@BYR
w:tiendra	EG=J<i
w:tiene	RR@SUM
w:tienen	GK<IEg
w:tient	>L=B@i
w:tier	FaV?8K
w:tijd	M@[:b8
w:tijden	ONDNDe
w:tijdvak	GN9NHl
w:til	6J_CPW
w:tile	7LZ?XQ
w:tiling	N>8MF[
w:till	E=ZBQQ
w:timetable	6F2@:u
w:tin	eF:IU=
w:tip	HDNG=a
w:tipo	8FdD<I
w:tisch	DJ=XCc
w:title	IG4GYU
w:titre	BENF@_
w:tochter	KJbLIG
w:today	B=NA1g
w:todo	N^@Q&Y
w:toe	@KWC<Y
w:toestel	HNENKa
w:together	M__J5?
w:token	_KVLE@
w:told	FB.O?r
w:toll	8YMBTX
w:ton	7QCOaX
w:too	D];AbL
w:took	K>TG7W
w:top	XZG>%R
w:tope	f74X6A
w:torna	7JO4cB
w:torneo	UH>HaA
w:tot	=<XLI[
w:total	LSI?:[
w:totale	HbDHFG
w:touch	.KJY3e
w:toujour	0FNJGl
w:tour	>B9DIk
w:tournoi	N?4D7k
w:tous	;DZHOO
w:tout	C7e5FP
w:toute	F:O<>d
w:toward	RQP>[C
w:town	HB4G9o
w:tra	EGRHf>
w:trabajo	;@WF=_
w:tractor	a?7H_D
w:trade	?GaA<T
w:trae	:A6=hL
w:traer	WF;@c8
w:traffico	OOFNKa
w:train	4?LO>i
w:traitement	DaJNJM
w:tram	;JMJ?a
w:tran	YGVJ?G
w:tranche	h?5C7D
w:transaction	@C9H6o
w:transfer	G>VE>a
w:transferencia	U+3;9a
w:transferr	9?DNLj
w:transport	PV=H<W
w:trascorso	SIM:9_
w:travaux	a@=I7U
w:travel	8@d<WH
w:tre	P<X5aD
w:treasurer	l=EA(F
w:treat	?DA>Pd
w:treatment	C?LA[Q
w:tree	3?:FUd
w:tregear	ACKMIa
w:tres	U1I?TT
w:treviso	EK=K8n
w:trial	OSQU7N
w:tribunal	<I>E9m
w:tried	:=JNIq
w:trim	BKILBf
w:trimestre	MHQ8JW
w:trip	E=_>9T
w:troi	JMUM3Z
w:trop	e:BMCF
w:trotz	KNGMMa
w:trouver	gAFJW5
w:truck	AHKD8e
w:trust	FBbE2M
w:truste	XK>LWE
w:try	i72E4J
w:tt	ZAbI9<
w:ttc	Fa;EIU
w:tu	Gfi*:=
w:tua	RYIB<P
w:tue	6C7F^P
w:tues	bD6EWD
w:tuesday	EDDNaO
w:tuition	mEAJ<>
w:tun	7^OPLP
w:tuned	4E?LCr
w:tuo	3XZZEB
w:turkey	WFEK;a
w:turn	S?Ji'N
w:turnhalle	AM>HAk
w:turno	5;LA2m
w:tus	>9cFCL
w:tussen	/7':bY
w:tutti	AAcA?H
w:tutto	_UQ<PA
w:tv	UE@C6a
w:twee	kLN9F<
w:tweede	aV1?%V
w:twelve	1CW[9U
w:twenty	NLXG:Y
w:twice	IBaL<R
w:two	;HYFaL
w:tx	UJ<MEX
w:txt	^FIM@N
w:type	5>9JDr
w:tyre	<JHJAa
w:técnico	<C=Fh>
w:téléphone	KWYAU?
w:término	8?tRL-
w:u	T?SNON
w:ue	?F_J=H
w:ufficio	5ET_PG
w:uhr	/3>KrF
w:uit	6+X]DR
w:uitbetaald	?G>JEj
w:uitbetal	237<7w
w:uiterlijk	a9<WV?
w:uiterste	d+6a5>
w:ultimo	^DIJ+O
w:um	O??[QP
w:un	=BSXAX
w:una	LH=TD_
w:und	WCbK=M
w:une	4aa7KQ
w:unica	h?<H=O
w:unico	3=KMMo
w:uniform	NF?DGZ
w:union	P<IIBZ
w:unit	E8g>DM
w:university	PBcK;C
w:unles	bKljJ"
w:uno	;Ha7JY
w:unpaid	aE.B7V
w:uns	K@Ha_<
w:unser	R<V5G[
w:unsere	2Q1FLo
w:unserem	mBS:?4
w:unserer	BFU7Fa
w:unten	ZY[A=:
w:unter	<FQa@B
w:unterricht	ZB5?YI
w:unterrichtsvertrag	=Cc=<N
w:unterschrieben	Ca=HYJ
w:untersuchung	9EGJBo
w:until	@<aDDa
w:unus	;LaKLS
w:updat	5?^?<Y
w:update	G8:APb
w:upi	/PYE9a
w:upkeep	RF5G?W
w:upload	1I2BwB
w:upon	YFbE=>
w:upper	=D<K?o
w:upstair	>K9J5p
w:upto	d;YE7A
w:ur	GBm>DD
w:uren	CDfH??
w:usage	AM9MEo
w:usd	SUNC:O
w:use	FBg,MF
w:used	/;k<"a
w:user	EK=L:f
w:using	K9V=aM
w:uso	6HeAAM
w:usted	X'FDG]
w:utc	AJGY;[
w:utiliser	:M[?RC
w:utrecht	GF<KCh
w:uur	(4ESu=
w:uw	2SYAaR
w:v	D9PADd
w:va	T4NNZE
w:vacacion	0]RE1Y
w:vacanc	WI7XKO
w:vacat	4KmG9A
w:vacate	DMXaE5
w:vaccin	8FUK^O
w:vaccination	0@L@aM
w:vaccine	4=*>4z
w:vacuna	@H;LZV
w:val	EIDNCg
w:valable	5<X;FX
w:vale	%9bHNO
w:valentine's	>HBHBc
w:valeur	7]?GHO
w:valid	6@WGBZ
w:valida	RXa@6>
w:valide	CHLD@[
w:validez	<DjD;@
w:validity	<?b?KD
w:validità	>Bi<=@
w:validité	?DdEAA
w:valido	LBaB;G
w:valley	8E4L>s
w:valor	7B@8gU
w:valt	E9i>5H
w:valuation	8F7H_R
w:value	,98?]m
w:valuta	>a4>8Y
w:van	IaS>KO
w:vanaf	5MD9Nd
w:vanwege	GA:[Ab
w:vanzelf	6]a8@G
w:variable	7HiJJ=
w:vast	K=VYBO
w:vaste	EGN@@^
w:vat	9Ul;84
w:ve	8ISa6J
w:vecchio	AM7ANc
w:vece	d:@IAH
w:vecino	YH]:@G
w:vehicle	J=aCEG
w:vehículo	>D_LAH
w:vence	bIa<+5
w:vencida	6@BLYb
w:vencimento	TX4DEM
w:vencimiento	XQY:N8
w:venció	FC8KEj
w:vencía	=BENKj
w:vendredi	O<QXLM
w:ventanilla	gEa8=3
w:vente	GK=K:o
w:verandert	DH:>=m
w:verano	=IPH2]
w:verbale	CJCFMb
w:verder	8eSE;@
w:vereinsheim	WA;WKL
w:vereinskonto	eIX=@5
w:verfällt	*<z<21
w:vergader	?CCK:o
w:vergo	EIILMb
w:verhuiz	MM@aHQ
w:verifi	JN@NId
w:verification	FNBN8p
w:verkauf	@HFMDd
w:verlengd	97RQ6^
w:verlengen	:?QaY8
w:verliert	HGeHD=
w:verloopt	66gA6H
w:verlängern	=KIaS5
w:verlängert	5MOO1a
w:verlängerung	:ASYAT
w:vermeld	jHEIA9
w:verrà	ZhB8O6
w:vers	168DQl
w:versa	fLMGI?
w:versamento	Y6<@=R
w:versammlung	BI=KFh
w:versare	h@:@:C
w:versata	):BEFz
w:versato	S::>6_
w:versement	V:J<_L
w:verser	~G27:"
w:versicherung	X@HLKU
w:versicherungsbeginn	DFFI;d
w:versicherungsteuer	>KKOOd
w:version	;=AE<n
w:verslag	FH<M<n
w:verso	RF=Hg8
w:verstuurd	CE2A9r
w:versé	KR3=7^
w:versée	46:??t
w:vertrag	H;UO@T
w:vertragsbeginn	FB3?Gr
w:vertragsende	<:b]78
w:vervaldag	_a.9+M
w:vervaldata	aDFNKD
w:vervaldatum	RWM:6I
w:vervallen	-9WDWO
w:vervalt	W*kA4=
w:vervangen	=>VFRW
w:verwacht	XA@LAa
w:verwachten	n9DFh%
w:verwendungszweck	lF@IL7
w:very	cA0B]9
w:verzeker	S7OS9R
w:verzichten	TI1f8Q
w:verzoeken	jKKFB7
w:verzonden	5B8B:y
w:vet	BKV=XO
w:veuillez	WE@>]4
w:vez	3aJA;Y
w:vi	aU?PPE
w:viene	FNO,n=
w:vient	<EWCAU
w:vieren	;<3@fF
w:viern	^C3[X9
w:view	@E>GHh
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	5@WE2_
w:vigore	@B3D7p
w:vigueur	L@AF7h
w:villa	AMCNGe
w:village	5I[J]C
w:vindt	<[9H;^
w:violation	DJDMGf
w:virement	H-878l
w:virer	mCDJD5
w:viré	93JLJt
w:visa	@aF<*c
w:visit	9=NCY[
w:visita	J>MTVM
w:visite	H;S:NT
w:visitor	HLdMH?
w:vivienda	ZCSF=M
w:voce	@KW^7N
w:voi	3H6_JZ
w:void	-<_4bQ
w:voisin	7F8?5m
w:voldaan	5/=@4y
w:voldoen	d7:?5H
w:volgende	]R9=KL
w:vollständig	TI=E>^
w:volstaat	<JZ]:7
w:volte	RDBK9X
w:voluntario	a;2DCP
w:volunteer	=NIM[W
w:vom	<FEFJo
w:von	GYL>;Y
w:voor	HE<LQ^
w:voorjaarsvakantie	FJ<JO]
w:voortgezet	ILa[G5
w:voorwaarden	FI<I>j
w:vor	FJOO<a
w:vorau	RDX>=P
w:voraussichtlich	8?YH:Y
w:vorauszahlungen	y8FFD(
w:vorbei	5DfDND
w:vorher	LCo9T*
w:vorige	9RBEC_
w:vorliegen	EF2]MR
w:vormittag	BNKOMa
w:vorschus	UAEI@Z
w:vorstand	<@UTTJ
w:vos	SRU9KJ
w:vostra	CJcE2K
w:vostro	8HbJ@X
w:vote	?G6:pO
w:voted	KG<LBf
w:voting	[J@I;[
w:voto	4I@<p9
w:voté	_EJM=H
w:voucher	7E<Eae
w:vouloir	iLBD@;
w:vous	NP>UPQ
w:voyage	Q@^EV=
w:vr	@ADVKY
w:vraag	KGK9h<
w:vragen	T?^K@I
w:vrij	=H7>Bn
w:vrijdag	X3U:a:
w:vroeg	:B]E@S
w:vto	j3YIA6
w:vuelta	:H6CZ[
w:vuelve	C^=JCQ
w:vuol	XEJ<[G
w:vuole	NFMn?+
w:válida	8De@=E
w:válido	9FXN9T
w:véhicule	QK?>VU
w:vóór	U2FSb>
w:vôtre	=GbFVA
w:w	A;T>YT
w:waarde	DICM<f
w:wage	YR,DKN
w:wait	ZBL8BR
w:walk	*AXE_V
w:wall	>FSJVZ
w:wallet	^:GA=X
w:want	fB3QRC
w:war	>L0?Hp
w:ward	9B8K:v
w:warden	AKbGAH
w:warehouse	?KFNEg
w:waren	>IBFDh
w:warm	SKAAf>
w:warn	CKVI@]
w:warranty	<=b?KF
w:wartung	8?[DOT
w:was	%A5E?~
w:wash	9GMJAf
w:washington	4JkMJ8
w:wasn't	7MENCq
w:wasser	X54F:f
w:waste	N>VH;X
w:wat	DDL_9L
w:watch	-WS=4a
w:water	PJK@0b
w:wattle	EL:LAh
w:way	@^6BJd
w:wdl	EJJNKa
w:we'd	e@BPFG
w:we'll	Sl8HNF
w:we're	d7<?OO
w:we've	D0RCP]
w:wear	=G;N7s
w:weather	5GYI7a
w:web	4G5NWh
w:website	>?gCV>
w:wed	R:5>aF
w:wedd	<;6GOj
w:wednesday	K?*FZZ
w:weekend	7C.=0}
w:weekly	1CaF=W
w:weer	84WUXM
w:weg	G=_JNK
w:wegen	GDLA,m
w:weggooien	GIDKFb
w:weight	<IBH?i
w:weil	4Xda:=
w:weiter	5ZX[2F
w:weitere	XR8Z8N
w:weiterhin	aMCFLA
w:weken	8=B@Kl
w:wel	@<_N+Z
w:welcome	3A"Adc
w:wenn	^GUa(8
w:went	0;.E/~
w:wer	4FQPaL
w:werd	B9TC7_
w:werden	?WKBTW
w:were	2J2N0~
w:werken	?E;F1r
w:werkstatt	:J>GQg
w:werkt	X@H:8a
w:wertstellung	G>?E@a
w:wet	=E=I9n
w:weten	+?_TU=
w:wettelijke	<CeLED
w:what	FiJAQG
w:what's	^=RGHE
w:whatever	9F]Ge6
w:whatsapp	V@Ed]-
w:when	tMW90<
w:whenever	UM:I;a
w:where	0Gc=RQ
w:whereof	>MDNBi
w:whether	HI)+vF
w:which	SQP@^C
w:whichever	5GWD4c
w:while	KFEF4i
w:white	:J@@]a
w:whitlock	?EDNLi
w:whole	ZA<O1[
w:whom	]LHW?E
w:whose	tJ:I@.
w:why	;L@CTc
w:wi	FH?LFf
w:wie	]UNYE:
w:wieder	Ga?NIV
w:wien	@H6IZY
w:wife	UM>L=S
w:wij	SXO=OK
w:wil	X?_Z*6
w:will	HZZD>R
w:willen	XIY:U>
w:willkommen	DLHLbB
w:wilt	JCHRa?
w:wim	IK<]8_
w:wind	4I]E:R
w:window	dBF@'R
w:windscreen	MDfK9A
w:wine	FNHN>d
w:winter	S?C@LW
w:wipe	ONHMaE
w:wiped	.@fH5J
w:wir	If<JQL
w:wird	FmIB0M
w:wish	@HN_W=
w:with	UPO<TK
w:withdraw	=6NDr7
w:withdrawal	U_2?X=
w:withdrawn	C=_C5U
w:withhold	BaUK<P
w:within	EA(@Yb
w:without	YKC4hA
w:witnes	3K=LaX
w:wk	ILHMCb
w:wo	8D7;WZ
w:woche	cF9C>O
w:wochen	ZBkO2-
w:woensdag	>HPPaE
w:wohnung	8YUJ9a
w:wollen	@L]XF?
w:won	>JGNFi
w:won't	@-Yc.X
w:woning	@>4K8v
w:wood	@NBF]Q
w:word	?I?aWK
w:worden	VVA;PL
w:work	(>Y9Bi
w:workshop	VI?J=a
w:world	@LCGUX
w:worth	H:YC5Y
w:would	s=CH??
w:wrist	?MUKXM
w:writ	3ICbaD
w:write	(CR_UJ
w:written	@<Q]WL
w:wrong	.J8FoR
w:wrote	3FKJ<n
w:wurde	J9E@4k
w:wurden	>E<KEl
w:www	6MANHo
w:wyke	HHCL:n
w:während	;I>G=l
w:wäre	P>2C>i
w:würden	BGKKFd
w:x	BDJ8Bl
w:xx	PRBI?W
w:y	AOaLKH
w:ya	%VEU(f
w:yann	HLFMHa
w:yard	GH?JHc
w:year	JNaV?L
w:yellow	GIVCh2
w:yes	DAU/QX
w:yet	k@KT6:
w:yo	OAXJ5S
w:yoga	BKXK;V
w:york	cADL5U
w:you'd	Z<VSKB
w:you'll	29l7L[
w:you're	SdNPV9
w:your	MIoDHD
w:yourself	]E9C]:
w:youssef	;CQ=[N
w:yr	[Ci:M.
w:z	NEMI=Z
w:za	A=6=^T
w:zaal	?B2Ax,
w:zahlbar	[T3<7M
w:zahlen	[L3B3W
w:zahlschein	Q;5C@g
w:zahlung	]:7;3W
w:zahlungseingang	L<CF?Z
w:zahlungsfrist	[<EJIK
w:zahlungsplan	hFMML9
w:zahlungsziel	a+6>8H
w:zahn	?JaLBF
w:zahnreinigung	ELKNMa
w:zaragoza	;C;K<p
w:zaterdag	U;48j;
w:zazzl	EJ>KEd
w:ze	5YVIa8
w:zeg	>H9k5J
w:zeggen	]?:e1@
w:zeit	UBKP.[
w:zeitraum	U=0GAe
w:zelf	YO<8e;
w:zero	a=Q<7H
w:zes	>?BB4l
w:zet	LI2g@K
w:zettel	5GU]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tc
w:ziehen	Lp8B9-
w:zij	;EfZ:6
w:zijn	Z/,VYJ
w:zimmer	?IGLYV
w:zinsen	6J;=:q
w:zit	::fVI@
w:zitt	>EFDNa
w:zo	K:R7OW
w:zoal	4flA7+
w:zona	AKCL;q
w:zondag	M>Eaf4
w:zonder	C>jAJA
w:zone	ADcC/Q
w:zorg	gBGB:D
w:zou	[I7GEa
w:zu	oO<LCB
w:zum	M>GSH^
w:zur	21MPgE
w:zurück	8=1IlP
w:zurückgegeben	;?EM=n
w:zusammen	2VJLNV
w:zusätzliche	CGHMMc
w:zwar	[SJXU:
w:zwei	h3MB(P
w:zweite	UY4XX?
w:zwischen	4@*<aV
w:zwolle	TB>J@]
w:zähler	;GAL@o
w:zählerstand	:I8:oF
w:zürich	AH>H@n
w:zł	h13:,@
w:{x}	DD@GUt
w:¤	f[BG;R
w:ª	aM1ANH
w:º	RZI<UB
w:à	VFPUY>
w:änderung	<JIMJd
w:ça	oOY@:+
w:è	KBK0U]
w:échue	J7?GEb
w:échéance	RUS<7J
w:écrit	@IVbP4
w:écrivez	7HXVX1
w:édité	>>:HCm
w:élève	9FaF<d
w:émis	DJENIj
w:émise	<FBMFp
w:énergie	;BBKEs
w:établi	BF>KZR
w:établie	=C@GEi
w:était	0F:FBs
w:été	+*/O9~
w:éviter	WHCV?L
w:één	f@kH@,
w:êtes	3]d;h%
w:être	C<:[cI
w:última	*XFLN]
w:último	HK6^*a
w:über	,Hd>>Z
w:übergabe	7C:J8r
w:überweisen	hD>9.S
w:überweist	cMKDFE
w:überweisung	G85:/j
w:überwiesen	12:GHx
w:übrigen	,6@8][
w:क	,GFJBt
w:जन	BLKMKa
w:त	eGAHA?
w:थ	eGBID>
w:द	[C>G?L
w:म	BLKMKa
w:⏎	f3S39J`,
};
