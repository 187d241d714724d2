// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.159, 0.507, 0.13, -0.004, 0.026, -0.035, -0.058, 1.063, 0.025, -0.102, 0.275, 0.036, 0.108, 0.001,
    0.549, -0.036, 0.014, 0.081, -0.06, -0.178, 0.037, 0.077, -0.109, -0.178, -0.155, -0.341, 0.508, -0.014,
    -0.382, 0.138, -0.076, -0.212, -0.322, 0.256, 0.021, 0.124, 0.069, -0.09, 0.067, 0.189, 0.105, -0.164,
    0.041, 0.07, -0.413, 0.33, 0.075, -0.037, -0.225, 0.511, 0.234, -0.023, 0.082, 0.002, 0.054, 0.386, 0.547,
    0.05,
  ],
  [
    0.306, 0.193, 0.773, -0.098, -0.199, -0.094, 0.02, -0.013, -0.037, 0.366, 0.064, 0.524, -0.349, 0.227,
    0.034, 0.528, -0.322, -0.014, 0.144, -0.042, 0.095, 0.634, 0.059, -0.368, -0.478, 0.383, 0.125, 1.113,
    -0.021, -0.389, -0.269, -0.119, 0.317, 0.294, 0.227, -0.106, -0.154, 0.347, 0.207, -0.018, 0.19, 0.101,
    0.226, -0.486, -0.023, 0.206, 0.062, 0.09, -0.009, 0.644, 0.858, 1.049, -0.23, 0.004, -0.326, 1.096,
    -1.22, -0.809,
  ],
  [
    0.191, -0.092, -0.084, 0.592, -0.032, -0.062, -0.142, 0.023, 0.249, -0.033, 0.032, -0.136, 0.349, 0.038,
    -0.051, 0.027, 0.63, 0.143, -0.04, 0.047, 0.175, -0.153, 0.136, -0.028, 0.005, -0.139, -0.094, -0.016,
    0.465, 0.185, 0.004, -0.167, 0.04, 0.099, 0.529, -0.07, 0.244, 0.15, 0.182, 0.192, 0.232, -0.046, 0.016,
    0.697, 0.104, 0.46, 0.27, 0.05, 0.187, 0.576, 0.025, 0.053, 0.604, 0.184, 0.252, -0.086, 0.084, 0.056,
  ],
  [
    0.456, 0.037, -0.222, 0.073, 0.772, 0.151, -0.164, 0.253, 0.162, 0.727, -0.272, 0.193, -0.016, 0.155,
    -0.272, -0.329, -0.065, 1.056, 0.273, -0.138, -0.01, -0.55, 0.352, 0.039, 0.006, 0.363, -0.031, -0.217,
    0.096, 0.579, 0.055, -0.215, -0.805, 0.252, -0.061, 0.143, 0.036, 0.313, 0.407, 0.254, -0.336, 0.557,
    -0.209, -0.05, -0.463, 0.009, 0.007, 0.599, -0.378, -1.052, 0.487, 0.133, 0.14, -0.236, 0.186, -0.33,
    -2.359, -0.155,
  ],
  [
    -0.156, -0.039, -0.071, -0.044, 0.094, 0.541, -0.043, -0.138, 0.066, 0.147, -0.024, 0.032, 0.147, 0.298,
    -0.249, -0.114, 0.036, -0.114, 0.57, -0.099, -0.032, 0.012, 0.034, -0.212, 0.211, -0.23, 0.094, -0.265,
    -0.207, 0.029, 0.633, 0.324, 0.089, -0.238, 0.089, -0.133, 0.868, -0.463, -0.268, 0.193, -0.065, 0.171,
    0.319, 0.814, -0.002, 0.193, -0.021, 0.556, -0.202, -0.119, 0.075, -0.031, -0.03, 0.289, 0.118, -0.274,
    0.087, -0.192,
  ],
  [
    -1.251, 0.016, 0.126, 0.058, 0.059, 0.06, 0.19, -0.141, 0.029, -0.009, 0.115, 0.078, -0.026, 0.007,
    -0.074, 0.008, -0.043, -0.086, -0.166, 0.331, -0.317, -0.011, -0.323, -0.013, -0.044, 0.242, -0.132,
    0.016, 0.031, -0.211, 0.03, 0.458, 0.059, -0.081, -0.198, 0.122, -0.233, 0.215, 0.02, -0.08, -0.11, 0.19,
    -0.04, -0.17, 0.217, -0.564, -0.031, -0.239, 0.119, -0.444, -0.077, 0.191, -0.028, -0.111, -0.064, 0.13,
    -0.682, 0.009,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.0571,
  lines: `a:!	5..0K|
a:#	KE7Fag
a:%	C=P>3h
a:.	QDIGVb
a::	5;PCVk
a:;	F<OVNW
a:?	~?+CF,
a:aan	a9TC9U
a:abbiamo	HM>BKf
a:abbuchen	3?FEHm
a:aber	FJQG5f
a:abgeben	WHR;MQ
a:abgebucht	4m<DD>
a:ablauf	HK8T8p
a:abo	]K>Lb7
a:abonnement	YC5XAT
a:about	BA[D?a
a:abzug	uMDHH(
a:accept	eLNKFB
a:acces	dK3J?S
a:account	YNH@ZF
a:ach	0=MMOp
a:action	XA?DVQ
a:actual	GLINFa
a:added	AG=D?f
a:addres	EH_@TG
a:advance	ZHWC:H
a:af	SdGRa.
a:affect	@JGNNd
a:afgeschreven	U18AMY
a:afterward	CEa@8U
a:again	E@C?0k
a:agency	cHaC<2
a:agent	EKaKGK
a:agre	W@NLKM
a:agreement	NGUB<Y
a:ahead	/aKI>]
a:al	P=?RKb
a:all	=:B:<s
a:alla	@LCFJc
a:alle	+54@rE
a:alleen	9A>C;n
a:allow	H?*H>p
a:along	JG=K]P
a:already	1C*8D~
a:als	2AI]:a
a:also	SE_BT@
a:altri	U<T<=T
a:altrimenti	RDRb.C
a:altro	JFm=?3
a:alway	_H?K>N
a:am	:FU@P]
a:amende	>LKLIe
a:amount	Z?6H>U
a:an	W5TISD
a:anche	<APTNR
a:ancora	FMA=?h
a:and	MJTF>^
a:ander	G?BmG<
a:anni	AC>C=k
a:anno	?DXE6[
a:annual	1D6YXS
a:année	C]T=DM
a:another	;6m]I:
a:answer	@M=I>i
a:ante	VJa>FC
a:anterior	DF=IDf
a:any	K;R9WR
a:anyth	C?PERa
a:app	Z?aVL:
a:appear	IK@JI_
a:appli	<K9J;o
a:application	QLSHb=
a:apply	.FnBDC
a:appointment	9MFGWe
a:approv	6>1H:r
a:aprobó	>H@J5m
a:aprè	S<ZN3P
a:aquí	WJ;[RD
a:are	D7^JaG
a:arrive	YL@N>V
a:art	GIcLCB
a:as	WAP=MQ
a:ascensor	@JCMCg
a:asked	??]E>W
a:assessment	=MVMHZ
a:así	=Y:?=b
a:at	:?LP]W
a:atm	8HILFl
a:au	J>NQUR
a:auch	?GL@6d
a:auction	aMALZ3
a:auf	c3EB%Z
a:aus	1:VRFX
a:authority	GMfMKA
a:auto	;JIFHb
a:automatisch	X;HBQS
a:avant	B>c:LL
a:avanti	GMoFF2
a:avec	::AQZX
a:avoid	GA]Z^7
a:away	;EORZS
a:años	UPL73a
a:b	L;D@OX
a:back	J6O0^M
a:bag	QKTI?T
a:baja	]CP66Q
a:balance	D2XA9c
a:balie	[KEI9X
a:band	bHCL/P
a:bank	[F:L/W
a:bar	HB:GYV
a:base	ELCKLd
a:batch	>I>K>h
a:be	U?RGPN
a:beantragen	CIU>KW
a:because	7SaYKM
a:become	8L[IEQ
a:been	B@:C;v
a:beforehand	aM]KK?
a:befristet	DK]I@L
a:beginn	:BDJcJ
a:beglichen	?KBFDf
a:bei	X6%OaR
a:beim	5DKObG
a:being	e@aDA3
a:beitrag	5THEHb
a:bel	BHBJ@b
a:below	cMBFAB
a:bent	?B[YJA
a:bescheid	?JKXW:
a:betaald	dHIM8E
a:betaalt	UH8A7h
a:betalen	6H8T8l
a:between	HD/GY[
a:bezahlt	DF[U<X
a:bien	CIGJDh
a:bij	S6(Y^H
a:bill	8LVIUW
a:binnen	N:FT[I
a:birthday	AJ_M?S
a:bis	YB.AIh
a:bisogno	JLdJB@
a:bitte	F?6?<f
a:bles	bZ;JD?
a:blijven	BFZT8K
a:board	>KCL@j
a:book	S?TAZC
a:borrow	GN@IFa
a:both	>IbEa:
a:box	@Yh9GJ
a:boîte	aI:C<]
a:branch	ELYL>W
a:brauchen	@UEG^C
a:bring	R6G6dF
a:british	7CLFGk
a:burst	;K;K_N
a:bus	:BWX3T
a:busines	cKGMF@
a:but	CF+A2|
a:buy	CDXG:O
a:by	FVYC;W
a:c	&@OD"s
a:c'est	1B3]9i
a:cachet	BKQa;G
a:café	II?Gi;
a:cake	ZLIL;L
a:calai	7JKOGk
a:call	IA6:Lg
a:came	1J<L@y
a:can	BBEOj@
a:can't	TETIg4
a:cancel	LY;a[A
a:cancelaremo	kLG:?8
a:cancell	D<I35o
a:cannot	BKiGA>
a:car	;HOZe?
a:card	YYQK:D
a:carri	@IYYW@
a:carry	5FgROC
a:carta	=caB@6
a:carte	JMW6SP
a:cash	P=0@3e
a:caso	<9QWaD
a:ce	O=I5La
a:cent	EJ@YDZ
a:centre	6KFM:n
a:certificate	LNGMLa
a:chang	:E^;SX
a:change	T<(IaU
a:channel	?G_IHE
a:charg	L^a[38
a:charge	ZJTX)C
a:chat	>LIN=h
a:che	CVU<NU
a:check	W@?FKW
a:cheer	9FHJAk
a:chequ	dGDGX6
a:chf	(^b=GD
a:chi	BE2A9s
a:child	7L:C^e
a:chinese	LN@NLe
a:chiusi	KLELFa
a:chp	>HEK:l
a:christma	OHAG<d
a:chèque	_57>9N
a:ci	]WHA<N
a:cinco	DK2I@n
a:city	<KAMIj
a:claim	/CmBVA
a:clas	7IBJTW
a:clear	RG5J9a
a:client	aKWG7H
a:clinic	=J9K:q
a:close	dI3E/_
a:club	KE;JnF
a:clubhouse	9KKMaG
a:coach	FD6;TW
a:code	9BOAV]
a:collect	FfUE9H
a:collection	IVT<TQ
a:com	JN@NJe
a:come	KQYGd;
a:coming	[FYAe2
a:community	;KJMGe
a:como	ZCa50O
a:company	>LB@Of
a:complete	>MALLa
a:compreso	W@DhI4
a:compte	Qa<;7N
a:con	<DS@_Q
a:concern	9NFKFk
a:conexión	7I[LN[
a:contact	3IG@Lg
a:content	aKQLGG
a:conto	7X?GAd
a:contract	,Cla8?
a:contrario	=;]V[/
a:contrat	aBPY=7
a:contrato	@K:XaQ
a:cost	S>9B4c
a:could	7J?J?n
a:council	AN?J^K
a:count	RM<I_B
a:counter	eKaMF6
a:county	=HQK?c
a:course	=LXMc=
a:court	WG.VOO
a:cover	WTP[4E
a:coverage	JMc?CA
a:cr	<<KMHk
a:credit	*;]@De
a:cross	7MAJFn
a:crown	CLGNEh
a:cuenta	fQ7A6B
a:cuota	1E6;9x
a:current	0JLFEi
a:customer	?MLC;d
a:cut	ZH3DXQ
a:d	<H7F7t
a:da	>2j1B]
a:daarna	=>l8Y<
a:dag	<BR>XQ
a:daily	6K?J_d
a:dal	W;2>TY
a:dalle	EH>IWP
a:damit	8J>DPk
a:dan	W1U2[J
a:dana	EMINDc
a:danach	4A_aI4
a:dank	6ECGFl
a:dann	aQaF,4
a:dans	ZB@VBP
a:das	YN1ZXF
a:dass	ZDO^4B
a:dat	C8ON,f
a:data	?JUJD_
a:date	RDLN<W
a:day	aDIDFK
a:days	K7GAXZ
a:de	TA?4aZ
a:deadline	DH<I?f
a:debit	+mWD;E
a:deductible	>JRDD]
a:dei	BL<DT^
a:del	_7J<2a
a:delet	=K^KKY
a:deliver	ZKUF^8
a:delivery	VF<H8a
a:della	CD8EWa
a:delle	HI6aMZ
a:dem	^L'Q*V
a:den	S0K?YQ
a:denn	CLaS8O
a:deposit	<AWH8c
a:depot	ENJNEc
a:der	X<9_MM
a:derrama	GMKNGa
a:des	Q@<SK^
a:desk	QF_E:I
a:despué	H;Ub4D
a:detail	EHMJ<b
a:deux	9KT5>_
a:deuxième	EHEJDc
a:di	@EJ9T_
a:dicht	JM>JDf
a:did	>K3D?r
a:die	0KKbCX
a:dinner	AG@NLg
a:direct	'qWCP9
a:discharg	BMMNHc
a:disdetta	]Ec9@@
a:does	SKaE>L
a:don't	S=EVLT
a:donc	:CNC5d
a:done	>@LCP_
a:door	?DGAa^
a:dopo	6?lV&@
a:dos	6@E84n
a:dossier	QGaCY?
a:dover	7JKOGk
a:down	@EaH;L
a:dr	aD:HDJ
a:drei	@EZ5e;
a:drie	ADW?=a
a:drink	AKCI=h
a:driv	HLbI:K
a:drive	THWH=Q
a:driver	fI=H<C
a:droit	KC9G>e
a:drop	PY:F:a
a:dry	0BKAAf
a:due	U?GC*a
a:dues	ODAG>]
a:durarán	IJILEa
a:durata	LK:LKi
a:dus	R;>82h
a:dwarka	BJIMIb
a:dès	CJ<H]J
a:délai	_ITEG>
a:día	LQV8UL
a:e	;EYPCY
a:each	lR@GBA
a:early	3KVJWP
a:easter	WN@M:T
a:een	A@RNTP
a:eerste	dC@Ea3
a:eight	?L_GRK
a:ein	^aBOE=
a:eine	2F>5Vj
a:einen	7DIX5a
a:einer	BKa?IH
a:einfach	fAaU>3
a:eingegangen	II<K;e
a:eingeht	fIBY=2
a:eingezogen	U_5DE>
a:either	RDMF@Z
a:el	KC[/GV
a:electricity	CLBMJe
a:elle	A=d=BI
a:else	aIR/QK
a:emergency	9F>MHp
a:emi	ALLNId
a:employee	GLCFHb
a:empty	>MhJDN
a:en	W3aEPJ
a:enclos	9GUJMR
a:end	?F_c4C
a:ende	DXcCI?
a:endet	DH7F8p
a:ending	3k@GEK
a:ends	+EURFW
a:engineer	;JU?[R
a:enjoy	?I<KBg
a:enter	hMCJE=
a:entfällt	7=<F]a
a:entra	>ALF>a
a:entrada	IG@GZO
a:entre	:<5CbJ
a:entro	_J<F0U
a:entry	?M=KBj
a:envelope	PJaFZ:
a:er	8SFYHZ
a:era	;D9A9p
a:erhalten	aGV;>L
a:erreichbar	GKCC@e
a:error	9J:LEm
a:es	?FbK@Q
a:ese	MCH6aM
a:est	'?"3R~
a:estimat	LOANGd
a:está	BD=IFh
a:et	RUZKO@
a:eur	_54<IK
a:euro	ZHaFBB
a:even	ME;PiE
a:ever	LF:H7e
a:every	Eb>G>V
a:everybody	/H[>9i
a:everyone	@JELFh
a:exam	QK_I:G
a:example	&D=@6{
a:except	IN;MU_
a:exception	qMBI_)
a:expir	=JhG:A
a:expiry	=LIJJ_
a:extend	>LfRC?
a:extra	YI@B7]
a:f	AECCDc
a:factura	?<8a9[
a:facturé	>MQRa9
a:factuur	HFDLBd
a:fail	YDKVV;
a:faire	5H59^Z
a:fall	SCa@7J
a:fancy	4KbH@Q
a:faute	WM<Ea@
a:fecha	:KaQBB
a:fee	HUMX6W
a:fees	-GTH9a
a:festivo	EB4E>n
a:file	o<RB.>
a:final	1FaH;P
a:find	bFFDFG
a:fine	_BEB9N
a:finish	6H7LBs
a:fire	EKAK@c
a:first	?MR;Ja
a:five	4L<aGd
a:fly	LJ_J]@
a:fois	CGLKEc
a:folgebeitrag	FL>MJf
a:follow	SCNA3Z
a:for	DFFNHc
a:forget	eLGMAD
a:form	.DI:dO
a:fort	IKbGCF
a:forward	7HBJCj
a:found	VINB8T
a:four	/ERTUV
a:fr	LF6Y<g
a:frai	aJ_IX.
a:free	"=K=Np
a:frei	B<AJ8m
a:fresh	DMbMBB
a:friend	8JZV?S
a:frist	HLbDEC
a:from	S;[>5Y
a:full	GUYIc<
a:fully	<MAMJc
a:further	[@n;;:
a:fällig	k5WCP4
a:für	@2[WIO
a:g	:K7M?k
a:gaat	Y4UCNN
a:garanti	aM@TCA
a:garden	CIHNNa
a:gas	RA=D7_
a:gate	LGWA3X
a:gave	FK:ONh
a:gb	>GVB=U
a:geen	]XF).U
a:gegenstandslo	ANAE@f
a:geht	8@jVY,
a:gekündigt	HDTS?O
a:geld	jF@AB;
a:general	EL>NDi
a:genügt	DK6iQ4
a:gepland	JKKLaA
a:geschlossen	;E1CTa
a:gesloten	EB;I9n
a:get	:@6<Ql
a:gets	=L[MCT
a:gewoon	CDcFLF
a:gezahlt	_M8IIU
a:geöffnet	FK@J@c
a:gift	2I>@;r
a:gilt	DB8a@a
a:give	<>eL9X
a:given	1HdFRI
a:già	@F^K9O
a:gli	ZF??EX
a:go	?TGQOZ
a:goes	PPLEg>
a:going	^AYI@D
a:gold	=G[I?P
a:gone	:GW?cF
a:good	CGd@ID
a:got	JF8FQ[
a:gracia	P7?HC^
a:grade	8L>IbS
a:grati	BG?HSY
a:group	IM:MEi
a:gültigkeit	JJbLI=
a:h	)4DOdM
a:ha	8A+@/~
a:haben	<QN+'o
a:half	NI5=XV
a:hall	B@3DaP
a:hand	[GK@5N
a:happen	a<1C7X
a:has	M??:Td
a:hasta	QFL=6[
a:hat	ZF1GUW
a:hate	[H^MK9
a:have	kBBJS?
a:having	VL:LAa
a:hay	/>QOYP
a:hc	<OIOJh
a:he	:KTJRU
a:he's	LM>G_P
a:hear	9Kc@8V
a:heard	@JSNJY
a:hebben	=8PaOT
a:heeft	a=CV1O
a:hele	CIDL>f
a:hemo	BGTIe9
a:her	eIMFT<
a:here	HDNF5_
a:het	@:HaWK
a:heur	AH@_W@
a:hire	7JII?f
a:his	^K7W;U
a:ho	?C[PRD
a:hoeft	[AV:AR
a:hold	?F-:Xe
a:holiday	YELE<P
a:home	TAH?aJ
a:hope	FE8E=j
a:hora	4BX=h<
a:hospital	?MDNaF
a:hour	.GRXaI
a:house	DIDEcM
a:how	^F7D[B
a:hrs	XD,FQW
a:hs	:F3aZG
a:höhe	6WEZDW
a:i	[;UK@I
a:i'll	_F0X1Q
a:i'm	fA7V9I
a:i've	TM;[@W
a:ich	ZD/SEZ
a:id	:KZL9Z
a:if	aDH>NK
a:ignore	aJ7H@I
a:igual	Ba<jD.
a:ihn	FKY;^C
a:ihnen	G>SS(Z
a:ihr	5;N9Y]
a:ihre	aE8EDS
a:ihrem	LY7CLR
a:ihrer	:_KT>K
a:il	W4DU@Z
a:im	QCY+QP
a:immer	GKaFBE
a:importe	_<AI@K
a:in	>GPG]S
a:inc	DJGMMd
a:inclu	XJ:aCL
a:includ	1CbH@T
a:inclusive	5JTf9@
a:inkl	D_MG<I
a:instalment	V?IMLQ
a:instead	V92@RZ
a:insur	BLhLJ:
a:insurance	M8Q?<V
a:interest	ODiD3F
a:internet	ALGNKh
a:into	QIkW58
a:is	GAJIDb
a:isn't	6H_H<]
a:issu	BIfUGB
a:issue	bZAEIA
a:ist	>7GTYV
a:it	8=ZF^W
a:it'll	>I>IRe
a:it's	V@O@UL
a:its	_EXL/J
a:j	6HFLGl
a:jaar	9SZ[(N
a:jahr	6DR^>I
a:jahre	DC=E;l
a:jan	=NLNKf
a:je	XE<bDK
a:jeweil	BLTC6d
a:job	CMaD>W
a:join	<I0J?r
a:jour	RL7V5_
a:jusqu'au	OJDKFa
a:just	,FOE8_
a:k	RH=I?]
a:kan	?EOB>d
a:karte	N[=WT?
a:katja	DJDMk6
a:keep	X@R9>R
a:kein	YL@@Ca
a:keine	7AJX-b
a:keys	4KZK?a
a:kg	CJCH>g
a:kindly	GLFD@a
a:kitchen	ILBHCa
a:klaar	ELA]9Y
a:km	9@GAUY
a:komen	7D[0Oa
a:konto	SXE<3W
a:kort	GM?DDh
a:kosten	RGGU=W
a:kostenlo	<J@[5_
a:kostet	FG:KIh
a:kr	g2490?
a:krijgt	5C:B/w
a:kunnen	@JUVY7
a:kunt	:HW95a
a:kwh	0=RHBe
a:können	VD.^HK
a:kündigen	_E<f;.
a:kündigung	@FVYY2
a:kč	a74=4G
a:l	=HXJAU
a:l'anno	7XN^N=
a:la	OI^Q[9
a:laatste	AAgZ94
a:land	;KCMIi
a:landlord	cGVKF=
a:las	<4QZb?
a:last	VK*GDe
a:lastschrift	8lAEG:
a:late	b?7EIJ
a:later	WXYSU9
a:lease	J@Q^AH
a:leav	R@<c7Q
a:leave	[B6i1G
a:left	%EcBRP
a:lei	DW@VWJ
a:les	VA?3[R
a:less	6MXLAd
a:lesson	5K<W<q
a:letter	UH@C3[
a:lettre	ELYa?6
a:letzte	?XCaF?
a:level	HMGOBg
a:library	dJAG8N
a:licence	aHZ@>>
a:life	6BEI>k
a:lift	<KCFJj
a:light	;Z@IB[
a:like	6@ALVf
a:limit	^KVLF@
a:lindqvist	BJiLD9
a:line	JIbE7J
a:link	+HB:am
a:lisbon	3>2Ch?
a:list	[AaV%@
a:little	^M@N;O
a:live	WF5I6Z
a:lo	"/dEZF
a:loan	;LGMHh
a:lock	aYbU;0
a:london	9@7Io1
a:long	RZUF7H
a:longer	ADn3BB
a:look	>GXH3X
a:loopt	JGgT>7
a:looptijd	HHKG>^
a:los	LVO6QP
a:lose	QKdJ@7
a:lost	FFu=.1
a:lot	1J9MFt
a:lovely	=K<L[[
a:ltd	DLNNIa
a:lunch	5CFM<n
a:là	BJPXa@
a:m	"AK@cY
a:ma	<CWC7a
a:maand	;4i26M
a:maanden	==P77g
a:maar	DI?KCg
a:made	[E<<6Z
a:mail	5J=fBT
a:mailbox	_K9K@R
a:main	IMFNBd
a:make	dNSDV7
a:mal	:ZDG>U
a:man	aL5F8a
a:many	AMCEdD
a:mar	=MLNLe
a:mat	>EYD<T
a:mate	YAT>MF
a:matter	mK;K@;
a:mattina	AD?Ih<
a:may	WD?3?b
a:me	^>HF=Q
a:mean	aK@JBI
a:mediodía	HGRBh6
a:mee	a=S;)U
a:meer	8:KW3^
a:meet	ENJMbB
a:mehr	QDPR2Z
a:melden	?JE=ZW
a:member	MGWB9R
a:membership	_?7e<H
a:merci	<JXKCX
a:mes	B?IMC^
a:mese	3RRU,W
a:mesi	<<LL0d
a:met	G6_,QS
a:meter	PHDLCd
a:mi	cCL5XA
a:midi	b;5>TK
a:midnight	NFQK?V
a:mijn	QBTV(W
a:mile	?HOJ>a
a:minuit	VEV[<7
a:minut	ALMI2i
a:mit	J>BGY[
a:mittag	DLCe;C
a:mobile	WDNA@Q
a:moet	2GZ>3a
a:moeten	MLIMDa
a:mois	:Tb>ME
a:mon	PHaa%F
a:monat	V?E]<M
a:monate	<R^7IS
a:monday	8K?IDg
a:montant	cY@B=>
a:month	XKIcGE
a:month's	ZJ?HHW
a:more	P<P<EX
a:morn	F@6FYU
a:mortgage	PBbKBC
a:most	EMNKBa
a:move	,ETS3a
a:moved	XNKK4]
a:mr	3AMG.s
a:ms	8G>A:k
a:muss	VF^4O@
a:must	ZEa@>D
a:my	aF:D/Z
a:más	BFHFDb
a:même	aA]La3
a:möglich	6IZ5ZN
a:n	a;D@5P
a:n'est	6BL@Lb
a:na	4?;9aa
a:naar	M<J8YU
a:nach	LMOD;_
a:nacht	?C5F^S
a:nada	[HJ];?
a:name	5IqD*M
a:named	OJUK:R
a:nd	=IAIbD
a:ne	X5WLEI
a:need	C7O9aU
a:neft	CLLNIb
a:nella	BI=CbD
a:neue	3=RP9Z
a:new	MLNL-]
a:next	@:^EaI
a:ni	>B2W>d
a:nicht	<GWSKQ
a:niente	UHPW;P
a:niet	M.IR1c
a:nieuw	GJJJ@^
a:nieuwe	BaO7[@
a:night	)CLCX]
a:nil	)IAI?z
a:no	I1TNFZ
a:noch	^=,>aF
a:nog	Y=QO1N
a:noi	;=R;ZW
a:non	I=Rc2N
a:none	BCaA9F
a:noon	"AH>bZ
a:normal	LR_G[>
a:nos	>CY>6X
a:nostro	<IACAm
a:not	W3LP<V
a:noth	,2ZDFf
a:notice	cEU=[9
a:nous	X=VaL9
a:november	LJBKLa
a:now	W=;D2a
a:number	W>cA+J
a:nuovo	FE@J8j
a:nur	EL<AFf
a:nächste	6DaY?C
a:o	hUFTR2
a:o'clock	WE=G9W
a:oder	cC1Z=B
a:off	EH]K:T
a:offen	jBDJJ;
a:offer	MHN8SW
a:office	_<QG?O
a:ogni	EJ7K9j
a:ohne	^B^.JE
a:old	(?_BPN
a:om	G9CKr2
a:on	cMSS5F
a:once	KEQZ8T
a:one	:;P>U]
a:ones	9Z;?W[
a:only	TBFAcC
a:ons	5B8UOY
a:ont	IMDMAc
a:ontvangen	4?SBAc
a:onze	[C39NV
a:ook	;>.B8u
a:op	N4/R4p
a:open	e=?M"P
a:option	7L@WDh
a:opzegt	@KF^GR
a:or	gBSZY%
a:order	VFM<^F
a:ore	M7%Tn:
a:original	<LOKJ[
a:ort	@BEMEh
a:other	aHYUG8
a:otherwise	WAT[M6
a:otro	BSUbD;
a:ou	eCSa*6
a:our	GCa@2Y
a:out	_A4GeH
a:outside	_J;CUB
a:outstand	2F<JJm
a:over	G>M7La
a:overdraft	EKCNLd
a:overleaf	RMAJ=a
a:overmaken	bKJKBE
a:owe	CHPFFa
a:owner	BIXH=S
a:p	EC/CaQ
a:pack	;I=JDk
a:paga	6G.=Sk
a:page	RC:G9a
a:pago	J7:DCf
a:paid	GA-LLj
a:pancak	JLKM?_
a:paper	iGIE1I
a:par	7C9RBo
a:para	>:UBVV
a:parent	3J>J^N
a:park	CH8Dk@
a:part	'DaQ[I
a:parte	aD[GH6
a:party	OJID?X
a:pas	T4[NLD
a:pasa	_IC@0^
a:pasaremo	7NET@a
a:pass	TEJV9X
a:passano	JHVI4f
a:passport	LF=H:g
a:pay	n<3SGA
a:payer	[Y><9V
a:paying	;NGJTe
a:payment	a.REWF
a:payroll	MNINb=
a:paz	ZB7a7P
a:penalty	bL<IAF
a:pension	;L=@aY
a:people	IMAZc=
a:per	6M@OR_
a:perché	aETW3D
a:period	TI>C?e
a:periodo	_COSH?
a:permitt	GJNJ>^
a:pet	aCQJKB
a:phone	H=bXM6
a:photo	?G_K=N
a:pick	:L^Y;E
a:pipe	;J9K_P
a:più	BL>a@R
a:plac	RMTK<X
a:place	^J1IMW
a:plann	@IANaO
a:play	<IeH];
a:plaza	Z?9B:^
a:please	a@J:]<
a:pls	m?@@_+
a:plus	a:NXEB
a:pm	3@9PVb
a:poi	O?_Y(G
a:point	>MVHCa
a:policy	CGY[[=
a:polizza	YJBO?W
a:por	@5UQ*g
a:porque	?LPOb9
a:port	CL@L?j
a:portal	CK:I_M
a:post	F@GORY
a:posto	DJ=HWS
a:pour	BX5XTT
a:prei	AIOA9_
a:premium	C:M@Ta
a:present	]>@H@U
a:price	1VaAIR
a:prima	N@N6K[
a:prime	JMDNMb
a:print	;G_T2O
a:pro	FJCZ<a
a:property	SCdHAB
a:prosegue	DJcaD4
a:provid	3EUIUT
a:prélèvement	C<<MIk
a:présente	FLDLMd
a:pt	FK>b?G
a:public	aKXLD;
a:pump	8K9IEl
a:purch	?LMOOb
a:purchase	3[CKBe
a:put	TSR8MJ
a:può	ZJN;7V
a:póliza	bKAMBI
a:quai	HL>J:i
a:que	LCH3]W
a:queda	L@NLF]
a:quello	IGg?=C
a:questrade	DIJMLb
a:qui	PC9T6a
a:quien	?K<E9m
a:quindi	=EIBAd
a:quoi	SL;Ce=
a:quote	DL@LDf
a:r	K^aA@A
a:rain	BK>K:g
a:rate	U?^D6J
a:rather	_HYR7G
a:re	U?NJCS
a:reach	1IlF5M
a:read	HH<FJf
a:ready	aHAOFF
a:reason	ELMHaC
a:receipt	GG4GbL
a:receiv	(BAHC|
a:receive	9HaDAO
a:reception	?KMJ;b
a:recibo	BT7VBW
a:reconduit	>HWa?3
a:record	FI@IBh
a:refund	AGN8aX
a:register	:EW@ZM
a:rehearsal	>HGLBh
a:reken	O[;68T
a:releas	aJ8JCX
a:release	aH>FCP
a:remain	e<:[9@
a:renew	)PaZOD
a:renewal	RFRg29
a:renueva	;HVQDQ
a:reopen	6MLMCp
a:repair	>LKHA]
a:report	QG[F2Q
a:request	@H7KDo
a:requir	@D>JbI
a:requirement	:N@NIi
a:rest	jB8?c*
a:resta	BY9d8@
a:reste	9@;C@s
a:result	]EPC2K
a:return	CAM>@e
a:rien	1YfY<:
a:right	SBZ9PE
a:ring	LE<=/p
a:rinnovata	EM8b?[
a:risulta	CJDLHh
a:road	MLKK<^
a:room	:F<HW_
a:rosenmontag	FI=Jg@
a:rs	fD.B6K
a:run	GKBKg=
a:runs	CKa:_?
a:réglée	0BBLHr
a:résilié	jFO6F<
a:s	QTVE3O
a:sa	XK;FAa
a:said	4G8G8y
a:salary	2HFKFn
a:saldo	MR@UAT
a:sale	VIOJ;P
a:salle	GG<Gt1
a:sans	/?::Rj
a:saranno	>JG@Cc
a:sarà	Z?U=MN
a:saturday	<K:JZY
a:sauf	DF^8GN
a:save	8H7G<l
a:says	[K7IDa
a:schautag	@GCLCf
a:scheme	JMDbC@
a:schon	:D=B9m
a:school	IDH?p7
a:schreiben	]H[RH6
a:schriftlich	<H/[b0
a:schrijven	9a<Y;I
a:se	KNY?HQ
a:season	8L9ZCg
a:seat	VE13fG
a:sec	EIHJDf
a:sech	FHG>Ac
a:second	B<@E;g
a:security	KOeK[7
a:segunda	]ICHd6
a:sein	a>@aS9
a:seine	JJbLI=
a:seis	9>MY=Z
a:selbst	HHB?_W
a:sell	^N^IG5
a:semana	C;8AXa
a:send	U@FNQN
a:sender	GK?JUW
a:sent	EI4ASc
a:senza	WGU40X
a:sera	]L_T>7
a:serv	;KZLa>
a:servic	<I^KHN
a:service	;CcDAO
a:set	ZJLA?Y
a:settl	0GBI;q
a:sgd	aK=MDF
a:shall	[F]5X2
a:she	dGTA5C
a:shop	[DeHZ,
a:short	7J9I[^
a:should	FENGBb
a:shout	=LUI<a
a:show	5A3=Qo
a:shown	RK<JCa
a:si	<8RbRJ
a:siamo	GFBGAg
a:sich	DDZP=P
a:sie	INRV<R
a:siempre	XTMD[>
a:sig	?LLOOc
a:sign	LFU;NS
a:signature	EC5D^a
a:siguiente	8;[@@W
a:silver	<KYI>N
a:sim	BJJLCb
a:sin	R4L;0a
a:since	N>[HPJ
a:sinon	NI>W9Z
a:sister	BI9HCl
a:sit	fJAJCJ
a:site	>[UGBO
a:six	;IVLSW
a:skonto	pJ=I>?
a:slot	JLa7CV
a:sluiten	FGAIe=
a:small	QK?LGX
a:sms	aI>@[F
a:so	ML;9_^
a:sofa	BM?KaN
a:soir	9EaOa2
a:sola	FLaLKC
a:sold	YLII_9
a:solde	eJLML?
a:solo	1@c6Ba
a:some	@J>ICh
a:somebody	RLT?d1
a:someone	JK@@eK
a:someth	=IDKNa
a:son	1I8?Vn
a:sono	PHPW9M
a:sonst	EF<_IS
a:sont	@K@ZEY
a:soon	8H@J>h
a:sorry	IG<G?f
a:sort	ZIQH6L
a:space	=MIMaW
a:sport	AI]Gj2
a:spring	4XFF:b
a:spätesten	OObHOB
a:st	;KBK:l
a:staat	aE39e?
a:staff	?L=MBl
a:stamp	QI9GPY
a:stand	g=QV+A
a:standard	EHaH5I
a:start	]BGG&Y
a:stat	@N^K[@
a:stata	LN@NKb
a:state	8NBLHi
a:statement	FI;IDj
a:station	aKOE9L
a:statt	A;:EAr
a:statu	<EWG9W
a:stay	ERc6VA
a:still	7BaUSK
a:stilzwijgend	HIpEE/
a:stock	DMALFd
a:stopp	8@DAb]
a:store	Y?ZHJF
a:storniert	?JIKGd
a:straße	BD?E?g
a:street	;K8J:t
a:student	UI>LCc
a:studio	>H:K<m
a:su	?/CLNh
a:sua	=D:FAj
a:subject	>L3KDq
a:subscription	Ha^FH@
a:suit	iDDB8?
a:suite	CZM]<C
a:suivant	@VAKBa
a:sul	=K?J>l
a:sum	l:4G><
a:sun	AL=L;i
a:sunday	EICK=e
a:suo	@DISQT
a:supply	aIGE@[
a:sur	Ac>5MW
a:t	9C2E7t
a:tag	aC?a<?
a:tagen	BNFNLd
a:taken	G-6LTc
a:tard	Y>NaHA
a:tarde	d?9?6V
a:tarif	FHbGIB
a:tarjeta	@b6@YG
a:tax	HPG@Ea
a:te	RO9VaH
a:tea	VF<I;Z
a:team	9HEJ@g
a:tell	=HESWY
a:teléfono	>JaR7@
a:ten	OC>D[P
a:tenzij	>Ia>GR
a:termine	^I5;=W
a:terug	;J[TWC
a:text	?JZMES
a:th	b<IL>G
a:than	KGaAU?
a:thank	OEFF;_
a:that	S@aTP8
a:that's	bADWGC
a:the	cAMKKL
a:their	ZEPW.M
a:them	BFA7Rc
a:then	aGm@B3
a:there's	A>5Fab
a:thereafter	K]_KE=
a:they	MBDHaP
a:they're	4JSJCa
a:third	BMCNKf
a:this	H8LI.c
a:three	5=NA8i
a:through	4X&F:~
a:thru	GI:KEk
a:thursday	TKEJ3d
a:ti	DX6C:^
a:ticket	FAHD.f
a:tiene	EBJBBa
a:till	&EGYfH
a:time	QIY?NJ
a:to	Q@>LQa
a:today	8G;LAm
a:todo	8_DZ@I
a:together	?eELEO
a:told	UJ9D<a
a:ton	[EM[@?
a:too	@LFGXa
a:top	]7VG<H
a:tot	;@*[Oa
a:total	R>EB<]
a:toujour	DJDKKe
a:tout	H@FBKa
a:trae	CGFIg<
a:train	=G?@Ue
a:transfer	9JKLFl
a:travel	?N6KaN
a:tre	8BI:YY
a:troi	9NCCFg
a:tu	PdU<<?
a:turn	,A:a:i
a:tussen	5=7>_O
a:twee	UAP@<Y
a:tweede	aZ@G:H
a:twelve	<JI]?W
a:two	";J:a[
a:type	KNFOKa
a:u	H,Z6Eb
a:uhr	C/CMo>
a:uiterlijk	YHaD:M
a:um	6BEPT[
a:un	"J_B1c
a:una	E3"@Jw
a:und	]GaM@E
a:under	UGaB5H
a:une	2VN5Dc
a:unit	UB[D1K
a:unles	YGz6D'
a:unpaid	MU@KIU
a:uns	K5*WU[
a:unserem	dES<C;
a:unten	OaLML>
a:unterricht	EJ@F8j
a:until	YD'STa
a:up	[;H9GY
a:upi	.>_HB]
a:upon	^L_LI9
a:upstair	ALJL9j
a:us	Q<YG;U
a:use	TW/GUa
a:used	>HaE1W
a:using	Q@2FhF
a:usted	4>VA9a
a:utc	BJGK=a
a:uur	28'Jx;
a:v	TD?I;d
a:va	a@O<FM
a:vale	A?G[0c
a:valid	=JNJGZ
a:valt	UCeF:9
a:van	]SLL<K
a:vanzelf	KabIK5
a:variable	;MkML9
a:vast	BDEZ/d
a:vat	*7p@@5
a:vehicle	^GJG>Q
a:vereinsheim	aGCK3O
a:vereinskonto	kK@=A<
a:verlengd	ACSS9U
a:verlengen	CKYJ_6
a:verlängern	CKI]V2
a:verlängert	AHLT>a
a:verlängerung	BJ^R;B
a:vertrag	ZK4aCU
a:very	aH@H>R
a:vez	?[9H=[
a:via	]>JLSE
a:vieren	>B8Di>
a:view	QJCM@Y
a:virement	TBAB?W
a:visa	)_/G=_
a:visit	?K[I]C
a:voi	<J:aUE
a:void	KH+??n
a:vollständig	@JFJ?g
a:von	Na8@KY
a:voor	%VL#Pd
a:vor	.NVW?V
a:vorher	;Cl5X2
a:vorliegen	GE3ZPR
a:vos	OC<M5e
a:votre	_W)H[B
a:vous	]Ua>Y0
a:w	PKWK;Q
a:wait	bJUC5>
a:walk	>KWKcF
a:wall	@GBL?h
a:want	PF3WK_
a:war	3Q8F9p
a:warden	DMbMDB
a:warm	HLDDg<
a:was	=@BA5s
a:wasn't	@NGNIf
a:water	3DNF3p
a:way	UK9L=c
a:wdl	DLKNLa
a:we'd	XFRI:O
a:we'll	QZQ4NM
a:we're	Z=5I<X
a:we've	7FIDY_
a:weather	;HMJ:c
a:wednesday	AM?I4m
a:week	AUKJ,b
a:weekly	>IYIMO
a:weer	V;QY8T
a:weg	Q@f=4F
a:wegen	BJ?G8l
a:weil	?ZJa@=
a:weiter	9BYS5U
a:weken	AA@DLi
a:wel	BD?KEh
a:welcome	FE.FWe
a:well	QI9H9c
a:wenn	BJX6Fa
a:went	CJBNKi
a:werden	4=KIT_
a:were	>H2J=w
a:weten	?HWMQL
a:what	3Bd@DX
a:whatever	9GcKa5
a:when	^;gA,@
a:where	?M]@_B
a:whether	PK3,kK
a:whichever	2FTC1c
a:while	>K9J?q
a:white	<KE?^Y
a:who	lI/FN@
a:whole	fE>HBC
a:wieder	X[QP)E
a:wij	1NV8Y^
a:will	WQcHK:
a:window	kN<G6J
a:wir	DM3TUU
a:wird	5:XKH^
a:wish	4KKTQX
a:with	3MO>Wa
a:withdrawal	.DILCu
a:within	5J9IQn
a:without	EYW8a@
a:wochen	AFeG?J
a:won't	G;ThAJ
a:wordt	E.d[Z4
a:work	,GP@Ta
a:worth	9EPK<g
a:would	jEOFF;
a:wrist	HN>M^L
a:write	0Ea84a
a:wurde	AHNLHb
a:x	@B><Hn
a:y	KMfH3J
a:ya	3XEa>T
a:year	=8aT9S
a:year's	VLTZ@B
a:yearly	;a@@d<
a:yet	lKQLE5
a:you'd	PGT>VI
a:you'll	:@kDZ=
a:you're	B]=bBV
a:you've	[?I9?R
a:your	KRPL?W
a:zaal	EKDDj7
a:zahlbar	;NLNMf
a:zahlen	CKCFHc
a:ze	=GW<PP
a:zeggen	eJ?ZC=
a:zelf	?G;FOg
a:zijn	]5>LJR
a:zit	FCUa7I
a:zonder	=HcKFD
a:zu	[I:ORI
a:zum	OE)Z.r
a:zur	RC:CaL
a:zurück	4H:OdT
a:zusammen	;IMNOa
a:zwei	5>J34j
a:zweite	EMBZd:
a:zwischen	=D6AbF
a:zł	d47;/D
a:{x}	KL"KZ~
a:¤	]OHH7X
a:è	DI?4/x
a:être	HGFb1H
a:über	7IQES]
a:übergeben	AMINJa
a:überweisen	mWGBD0
a:überwiesen	DEEMMc
a:übrigen	BA7ESZ
a:⏎	f5T2>K
aa:! !	4B<JRh
aa:# #	OH<F8b
aa:# %	M<N?*b
aa:# .	8J1TiS
aa:# :	"@NKeZ
aa:# ;	XF@KaC
aa:# a	;?U<eF
aa:# af	@gABG=
aa:# alle	FI@JYM
aa:# am	-=VAZY
aa:# and	M<0Y]H
aa:# at	?K>JaJ
aa:# b	8K8K?q
aa:# bis	aFBG0N
aa:# by	ab7EY3
aa:# c	<EQKDX
aa:# cr	=<KMHj
aa:# days	S<GC3b
aa:# de	:_0T7]
aa:# dr	VJIL=T
aa:# due	SLFL=X
aa:# dwarka	CJKMKa
aa:# e	MD8[UJ
aa:# each	lB]L@,
aa:# en	2?8>dJ
aa:# eur	a=8?.M
aa:# euro	_NU3T>
aa:# f	=IUHSP
aa:# for	a;,Ah;
aa:# from	]F4A7^
aa:# gb	>GVB=U
aa:# goes	>cDFU>
aa:# h	"6?PkI
aa:# heur	AH@_W@
aa:# hour	;LR]BL
aa:# hrs	ED,FS_
aa:# hs	;G9]aB
aa:# in	b>.Fl3
aa:# is	D@5EQh
aa:# katja	DJDMk6
aa:# kg	DJDHBe
aa:# km	<COCVR
aa:# kr	]<;A:I
aa:# kwh	9J5LDu
aa:# kč	a74=4G
aa:# l	BLDNKf
aa:# m	ELGM>k
aa:# maanden	EF:HAk
aa:# monate	IGJ@W[
aa:# month	QDKQ:[
aa:# more	cIDNJ?
aa:# n	[K@LHK
aa:# nella	GJ@JYN
aa:# no	EOKMf>
aa:# noon	KOXN<Q
aa:# of	SC:H:_
aa:# off	@J=LBj
aa:# on	[T-KFL
aa:# open	lEGJA6
aa:# or	<JZXC[
aa:# p	9E4DdL
aa:# paid	1IJLJr
aa:# per	Q1T>aE
aa:# plus	^W=HK@
aa:# pm	5@:QW_
aa:# receiv	,GKMGt
aa:# service	;LZMKL
aa:# till	1I5KcT
aa:# to	/T%MIj
aa:# tot	?G=WRT
aa:# total	CLMNNa
aa:# u	9C<Cq2
aa:# uhr	F2ENiA
aa:# und	=D6AbF
aa:# utc	BJGK=a
aa:# uur	3:*KoB
aa:# vat	.7wAC+
aa:# will	^@/X_B
aa:# with	5H5L[X
aa:# x	?GEN>m
aa:# y	HH<H]I
aa:# year	7?Y:1Y
aa:# you	8KVLIY
aa:# zł	d47;/D
aa:# {x}	RY8H=M
aa:# ¤	b>6A3Y
aa:# ⏎	^U3C6S
aa:% .	=J<JBk
aa:% skonto	pJ=I>?
aa:. #	aTG>0L
aa:. after	]MaMF4
aa:. ask	7JJK=f
aa:. no	Q@NC;]
aa:. please	3MdK7Y
aa:. thank	bHDNLG
aa:. this	gHCLJ<
aa:. you	HCG=-i
aa:. your	N?OD;X
aa:. ¤	]<CP1Q
aa:: #	<>MI^W
aa:: no	YLAG;Q
aa:: une	BI6D<k
aa:: {x}	bU5Da@
aa:: ¤	WHUE5N
aa:; #	UJWL<M
aa:; after	IKOVa5
aa:; de	CB8b?X
aa:; from	OLHI>a
aa:; if	JZZB2R
aa:; in	7;RTXL
aa:; otherwise	XMS]86
aa:; si	UHSb=5
aa:; we	=K6DWd
aa:; we'll	8LTL=a
aa:a #	P:-FWU
aa:a day	aNSI^0
aa:a free	@K>@>j
aa:a further	SJkLO3
aa:a la	Y;N]T6
aa:a las	E6Rb_6
aa:a m	;H]FLN
aa:a new	DDiE6C
aa:a penalty	aOMODB
aa:a week	6E:D=t
aa:a year	ZJXUC=
aa:a {x}	.G1JB{
aa:a ¤	CZ@IIa
aa:a été	EF?EHg
aa:aan de	aIEI<O
aa:ab #	2;3ABo
aa:ab .	gIR>N9
aa:ab und	?aGJLP
aa:about #	HM>M]K
aa:account is	;aDLGR
aa:ach deposit	7HNNOh
aa:af .	aXT9N;
aa:afgeschreven .	Y9GMLN
aa:after #	KG;GM[
aa:after which	MJWC3V
aa:again .	3H2H?u
aa:agre .	X@>MLP
aa:ahead .	6=XJFh
aa:ahead of	CNJOKb
aa:al {x}	9E"B*~
aa:alle #	2<9=|.
aa:allow .	IM@OFb
aa:alway .	dIDL@A
aa:am .	1E,HeJ
aa:am at	HOBOJe
aa:am to	HMAL7n
aa:am {x}	bZQ?/B
aa:amount ¤	=INNOd
aa:an .	7E8WRa
aa:an dem	PHBaE?
aa:an den	>K?D]R
aa:and #	P?5E]L
aa:and a	3FPGTW
aa:and are	=KXNFc
aa:and between	JMCMMa
aa:and bring	]G]KS0
aa:and come	AKCNHb
aa:and ending	IM:ONh
aa:and get	1H6F7v
aa:and i'll	aG-Y5L
aa:and no	VIh]<2
aa:and not	^OdIA.
aa:and noth	SI]D;D
aa:and our	6J;MFq
aa:and pay	BJCU5e
aa:and renew	?aXBMJ
aa:and reopen	?NMNEi
aa:and so	ccUMD0
aa:and the	a:_A"N
aa:and then	DUcE[:
aa:and we	TAOW.X
aa:and we'll	K/.ARk
aa:and we've	?M;NGk
aa:and will	7HZH7Y
aa:and you	IDRV0W
aa:and you'll	:IY@]G
aa:and your	UNR2;S
aa:and {x}	TP5I3g
aa:and ¤	aI@MME
aa:apply for	LOgNM9
aa:are not	<N2IIn
aa:art .	HJdLDA
aa:as alway	YI@M?W
aa:as it	@OgKF=
aa:as its	[JhHI9
aa:as usual	]V=L?I
aa:as you	?>2<Kv
aa:así que	?C?KBi
aa:at #	"@XIfK
aa:at noon	7I;GaY
aa:at the	U@SFTF
aa:at ¤	0>MXC[
aa:atm wdl	DLKNLa
aa:au plus	[>P]L9
aa:au soir	:EaOa1
aa:au {x}	@H"J2~
aa:auf #	IMCNIa
aa:auf das	fH;@>R
aa:auf dem	j>34;E
aa:auf ihr	5@BKLm
aa:auf ihrem	5KGKHj
aa:auf unserem	gJB?H8
aa:aus .	8>T=QX
aa:aus und	LKdIJ?
aa:avoid a	RK@FGW
aa:away .	>GXBOZ
aa:back .	1C<>_d
aa:back on	eE<A:M
aa:back to	[EHDa;
aa:balance #	3IDLJl
aa:balance ¤	1@EKMr
aa:bank transfer	DMMMFa
aa:be cancell	pKE>G4
aa:be charg	/gNX?=
aa:be offer	LMa:S7
aa:be paid	?JDI]Q
aa:be renew	CM@b9Y
aa:be sold	]M:Ka6
aa:be taken	M5:QWX
aa:be the	UKW]E6
aa:be ¤	5?@MLp
aa:beantragen .	DJR?MX
aa:because of	7J9JFq
aa:because the	XEfCQ0
aa:because you	<FHGJi
aa:before then	YL_KC<
aa:before you	NJ^Ja8
aa:before {x}	VM=NFa
aa:beglichen .	?KBFDf
aa:bei der	UJ?[^4
aa:bei uns	ZA0XSH
aa:bent u	DIi?><
aa:betaald .	fNCCL?
aa:betalen .	ELDMEf
aa:between #	P?3DaJ
aa:bezahlt .	NMhKB:
aa:bij de	bEO@TB
aa:bij ons	<F9LT[
aa:bill ¤	7CLFGk
aa:binnen zijn	LC?NQU
aa:bis #	aHBG2L
aa:bis {x}	NB5AMk
aa:bleibt die	GMKNDa
aa:book .	SF>KBX
aa:both days	EMbK_7
aa:bring a	?HJ?k4
aa:bring the	_H>KS?
aa:bring your	NDEG>[
aa:british gas	7CLFGk
aa:brought forward	@KLMJb
aa:busines check	AMOOPa
aa:by a	@MCKXV
aa:by and	JM@MLd
aa:by bank	>NNNHd
aa:by direct	2faJJ5
aa:by phone	QKXQ>M
aa:by the	)IFG8y
aa:by then	rJXKD*
aa:by your	=NFMMf
aa:by {x}	G@LG'm
aa:c #	BMLOJc
aa:can be	7JRD^W
aa:can you	5LKLaT
aa:can't come	DN9DYd
aa:cancel .	AI=dQC
aa:cancell .	[G=9;Z
aa:card .	9HSTa?
aa:card on	PNbMO>
aa:card will	FaVIE?
aa:carry on	@JVUW@
aa:cash to	UJ=HEQ
aa:caso contrario	G=VTX@
aa:chang .	JI;=^W
aa:charge .	cB@aB6
aa:charge your	U??ZDP
aa:check ¤	AMOOPa
aa:chf #	(^[AJH
aa:child .	:NHMY^
aa:chinese new	LN@NLe
aa:clos .	SJ_Fa2
aa:collect ¤	[bINJ4
aa:come .	QN?CUT
aa:come and	9KdJ6K
aa:come first	<KPKPW
aa:come off	_BVKG;
aa:come to	)DcI?U
aa:con #	OO[I:L
aa:con el	@H]ITA
aa:con il	UGUF=R
aa:con la	=E^HW@
aa:cost ¤	:E=MHo
aa:credit #	:CDLKj
aa:dag .	@F>BaQ
aa:dal {x}	DK5HUa
aa:dalle #	FI@JYM
aa:date .	UK:JGT
aa:date :	CMAMJg
aa:date due	AOOONa
aa:day .	UEL>1a
aa:days .	XMBJ@Q
aa:de #	2^9Q]O
aa:de baja	aFE:;Q
aa:de bus	AHQ[8S
aa:de la	N;RQ1a
aa:de quoi	XN>Fa9
aa:de su	BM;AaV
aa:de visa	DJDMEa
aa:debit .	JGbMKD
aa:del {x}	WL;HB[
aa:dem konto	gA<9CB
aa:deposit ¤	7HNNOh
aa:der letzte	?XCaF?
aa:di #	KKBMJc
aa:did not	EO<JDi
aa:direct debit	1faGA<
aa:do noth	;L8K9n
aa:do {x}	GKMMDd
aa:does not	:OeNNQ
aa:door .	;GZ:e=
aa:drei monate	KMcAJA
aa:due :	AOOONa
aa:due date	SH?HCV
aa:due {x}	WKFL>T
aa:dès #	DJ=IbC
aa:e il	GBWE:X
aa:e non	?GU[;I
aa:e poi	LIaJEF
aa:e si	IJR>AW
aa:each month	gWINN0
aa:een jaar	B>Y[5N
aa:een nieuw	GJJJ@^
aa:effective date	IL8MNk
aa:ein .	R_1<Y;
aa:eingegangen .	6LCI?n
aa:eingeht .	fIBY=2
aa:eingezogen .	Va6DEA
aa:el {x}	XSG=JO
aa:en #	PQ8=UN
aa:en daarna	DCjFIH
aa:en el	2?^BZI
aa:en la	[V/:aE
aa:en met	KLCM?f
aa:en wordt	FEi8:D
aa:en {x}	ZU;C.V
aa:en ¤	cGHJNH
aa:end of	LKeZ<0
aa:ends .	4IOV?W
aa:entre #	HKJKaC
aa:entre las	HH<H]I
aa:et le	]]GF5D
aa:et on	WK?b;>
aa:eur #	Q9<B^K
aa:euro #	GKFNGd
aa:euro .	Z][C>:
aa:even if	UN>M_=
aa:f #	BK<L:l
aa:fail which	SIWWZ"
aa:fall away	1H_JBU
aa:faute de	XN>Fa9
aa:fee #	>JLMNd
aa:fee .	DMIK?b
aa:fee of	@JYLEY
aa:festivo .	JF=IBe
aa:follow .	[M>KDU
aa:for #	SHVRa9
aa:for a	IEaJFP
aa:for another	<BPU<X
aa:for chinese	LN@NLe
aa:for christma	NL=LGb
aa:for good	@JNKGY
aa:for one	^K@GKP
aa:for the	S4N]TG
aa:for you	JFaaW1
aa:for your	NZ6E4b
aa:for {x}	ENIOaI
aa:for ¤	aW%UD?
aa:forward #	;HJJHc
aa:fr .	MG<HAi
aa:free .	4I4BaW
aa:friday {x}	JMJNFc
aa:from #	&C-HQd
aa:from the	C2eG?Q
aa:from then	KKSH>S
aa:from your	6>LHCb
aa:from {x}	?KXNKT
aa:from ¤	9D4IDp
aa:fällig .	u:[F3(
aa:gas bill	7CLFGk
aa:gekündigt wird	DNEaLE
aa:geschlossen .	CJ:I:q
aa:get a	9L@HX[
aa:get the	8K9L=m
aa:geöffnet .	GMAJCa
aa:give you	6GRA5k
aa:go ahead	:^@JAQ
aa:go on	:JQ[PL
aa:go to	RMNIa?
aa:goes to	cEICa&
aa:goes up	:HGNMl
aa:gone .	=K?BgP
aa:gültigkeit .	JJbLI=
aa:h #	";AXWT
aa:h .	3@ST]E
aa:h à	FJEICa
aa:haben wir	>C0;;t
aa:hall .	0E<L]T
aa:has been	*?IH4~
aa:has to	eLbK?2
aa:have a	[NJH@R
aa:have been	ZI1CRV
aa:have the	7GDAbY
aa:have to	WGC9aC
aa:have your	bI;@Q?
aa:hc #	<OIOJh
aa:hebben wij	?IFMGf
aa:heur .	AH@_W@
aa:holiday .	VK=KLR
aa:home .	cI:GW?
aa:home loan	ALLNId
aa:hour of	DOW_C=
aa:how many	AMCEdD
aa:höhe von	;AIMGi
aa:if it	@JOHQU
aa:if that	WL?G>T
aa:if the	GI2I5l
aa:if you	]QKLe-
aa:if you're	VH9FKT
aa:ihr konto	4@AKLn
aa:ihrem konto	YX@FBA
aa:il nostro	KKCFBg
aa:il {x}	Z0Ja*M
aa:im monat	HF:LJh
aa:im vereinsheim	_HCL4L
aa:importe :	W=DLET
aa:in a	YF6HKU
aa:in by	RK;MUO
aa:in caso	G=VTX@
aa:in de	P<H5]M
aa:in der	,@.bO[
aa:in höhe	;AIMGi
aa:in our	aHKKCE
aa:in the	#@IL_a
aa:in your	]H,G7Y
aa:inc .	DJHMMb
aa:inclu .	YJ=]CG
aa:instead of	dE>MJC
aa:insurance #	]@YFF?
aa:internet transfer	AMOOPa
aa:is #	aMCNHC
aa:is added	AMJMKb
aa:is cancell	CJMD>f
aa:is de	KK_K^;
aa:is enclos	DLANLc
aa:is er	=]?=KX
aa:is for	[I9K?a
aa:is good	KN<LEf
aa:is in	6IUKAa
aa:is no	;L;DDj
aa:is not	VM?IAU
aa:is now	ALBNHd
aa:is on	4G6G;t
aa:is payable	7JLK_U
aa:is renew	<Lg_J2
aa:is the	hG7ZD9
aa:is unpaid	=KKOOf
aa:is your	_HGW=J
aa:is ¤	[H>LFM
aa:ist .	_GKL@M
aa:ist damit	AJEOJf
aa:ist der	:G;_?S
aa:ist die	[BaB:?
aa:it .	M897Ih
aa:it back	1DPHaa
aa:it for	:KPJHe
aa:it goes	9D<ApA
aa:it in	HL;JVZ
aa:it is	:JnJ@:
aa:it to	[K>CXH
aa:it up	9KZMDP
aa:it was	?LSKET
aa:j .	<MKNNc
aa:je reken	:]AFGT
aa:keep the	UMXJa;
aa:keep your	RLNH?W
aa:konto .	DS?@Eb
aa:konto ab	e?LNN<
aa:kr #	c>BB:@
aa:kwh #	;IJMKk
aa:kündigen wir	hLC<M;
aa:la cuenta	]]:D;C
aa:la póliza	bLCMBE
aa:las #	#8Lae<
aa:last one	FJVG=Z
aa:late fee	ABCIFe
aa:latest .	XE+U?V
aa:le #	BB6Hk;
aa:le compte	RUCA<R
aa:le {x}	Z^9@+T
aa:les parent	GNGM7o
aa:level #	KNOOCa
aa:lo que	<GUDcC
aa:loan emi	ALLNId
aa:look at	MJCK7e
aa:m #	>G<H9s
aa:m .	*B[CVP
aa:m {x}	HLEKFb
aa:may be	eLdI>,
aa:mediodía .	HGRBh6
aa:mee .	JK>LDg
aa:met #	GFIMCb
aa:met een	FFa44X
aa:met {x}	KLCM?f
aa:midi .	]D9AZG
aa:minuit .	CKW[=:
aa:mit #	gNLNL;
aa:mit der	::@WTe
aa:moeten betalen	MMJMEa
aa:monday {x}	6MLLIa
aa:money in	8M@I[[
aa:month #	aIKOMC
aa:month .	N>3IJq
aa:month to	EMFb=E
aa:month unles	NNcIN=
aa:morn .	2J<L^M
aa:must be	?H^L<M
aa:möglich .	9JK;aU
aa:n #	eG,IEE
aa:n page	.LIMKr
aa:need .	6C:GTk
aa:need do	;L8K9n
aa:need to	J>cDaA
aa:net pay	1NHNMp
aa:new one	:GYS=O
aa:new year	LN;NMg
aa:next one	?M]MIJ
aa:niet .	:BQ@Da
aa:niet meer	EBH[9R
aa:night at	EOHNFa
aa:no further	EDaBDV
aa:no hay	EJ;Z=d
aa:no longer	"En9DL
aa:no se	R@^56O
aa:no te	E:CSAa
aa:noon .	.HaIVN
aa:not a	kNXGA/
aa:not be	(E3Dcg
aa:not take	WN=L?b
aa:noth .	2K:Y9p
aa:noth to	4EBNiE
aa:now .	5E?MLp
aa:number of	<O:LJj
aa:of #	cADE6L
aa:of it	PN7[Ga
aa:of rs	aOLOF@
aa:of the	SD<TcD
aa:of this	;MDNKi
aa:of your	=CSa3T
aa:of {x}	gH3MJI
aa:of ¤	SaME2O
aa:off .	0?aH@f
aa:off your	9^ZDS>
aa:offer to	]MW>T7
aa:ohne abzug	lMFJJ2
aa:om #	5@57s5
aa:on #	?GfY1G
aa:on .	4H?hBT
aa:on account	ZL@OKJ
aa:on for	;BY^KK
aa:on it	=MNNId
aa:on our	AKBMHc
aa:on the	[T8>>W
aa:on us	9I8D>n
aa:on we	@jKOL7
aa:on your	3TA9Nf
aa:on {x}	SD"aD_
aa:one .	BK0GPm
aa:only .	@MZICS
aa:ons binnen	>I<NXS
aa:ontvangen .	4?SBAc
aa:op .	aFEI9Z
aa:op de	;;Y=YN
aa:op onze	aI@AGJ
aa:op uw	47>FBt
aa:op {x}	RT>F6]
aa:open .	KH=K>a
aa:open again	7N=NJi
aa:or by	>MNFYU
aa:or in	_N^Y99
aa:or it	=GHBcQ
aa:or ring	bMGKFH
aa:or the	KTOYb:
aa:or we	TK9Bi.
aa:or we'll	gNKM;@
aa:or your	ZCR[L6
aa:or {x}	7IGF7u
aa:ore #	M7%Tn8
aa:otherwise we'll	LI]WE@
aa:out .	RLZJ?I
aa:out of	@MKNEd
aa:over .	?Ma>_7
aa:overmaken ?	bKJKBE
aa:p .	AJ:GbG
aa:p m	=IBJdE
aa:pagato il	4KfLIH
aa:page #	XD:G=Z
aa:paid by	FHdMJF
aa:paid for	RM7GD]
aa:paid in	BLENJd
aa:paid {x}	6NPOOj
aa:paid ¤	aIKLBF
aa:par carte	U:GIJV
aa:part of	;L?HaL
aa:pay #	6KAKEp
aa:pay the	uK=<71
aa:pay ¤	YK@XBG
aa:payable {x}	;NONKe
aa:payment #	9JMLJi
aa:payment .	aF?L^?
aa:payment by	HIcONB
aa:per l'anno	DMIV=U
aa:per maand	=7PFBa
aa:per un	=LdDKO
aa:perché il	aJ;?AM
aa:permitt .	ALELAb
aa:plac go	WNNL>V
aa:please .	aE.ARH
aa:plus tard	a@=bM<
aa:pm #	=AGKYV
aa:pm .	NF.aVM
aa:pm and	CN[M^=
aa:poi va	GMlIH5
aa:policy will	aKA^==
aa:por la	@H;F;l
aa:por un	HJePK>
aa:pour douze	KV>FC^
aa:pour le	XJ<=aI
aa:pour un	IZT[D8
aa:purch #	?LMOOb
aa:póliza .	dMHOF8
aa:que se	TLI@aD
aa:r #	Nb6EMG
aa:rate .	WKaMK9
aa:reach us	CNMOGe
aa:receiv .	?MHKIc
aa:reken .	4cADER
aa:renew automatically	DM^^C>
aa:renew for	<Lb_E?
aa:renew it	AKC>Za
aa:renew your	9^>;eE
aa:renouvelle sauf	INiHK4
aa:rent :	ANhNM:
aa:rent ¤	+<E=ad
aa:reopen on	?NMNDj
aa:return to	IJ<G3c
aa:rs #	6K8KJq
aa:rs .	lH?F89
aa:s .	^I=K9Q
aa:same as	KEdNJ?
aa:sauf si	JJd>L@
aa:schrijven we	;Z=Y;O
aa:se aprobó	>H@K7l
aa:se le	WBaFBB
aa:se renueva	<HNSGW
aa:sein .	[C1[X8
aa:seine gültigkeit	JJbLI=
aa:send it	5LBMUg
aa:send you	FM?U7a
aa:sera reconduit	IIYYE=
aa:sera résilié	gG==IC
aa:service code	;LZMKL
aa:shall be	GMaEZ;
aa:should be	8L@M=k
aa:si no	7GWe8:
aa:si vous	>I]GZ=
aa:sich um	LMX?MS
aa:sie die	NOAMJc
aa:siempre .	>W6H_J
aa:sig purch	?LMOOb
aa:sign .	EMML=_
aa:sluiten we	HGDKc@
aa:small busines	AMOOPa
aa:so don't	YGAL;N
aa:so please	aE]I4<
aa:so that	]Z3D^.
aa:so the	2G7E]m
aa:so there's	7C;NGr
aa:so we	HK>MV[
aa:so you	UL<K@b
aa:so you're	;J>NIi
aa:soir .	:EaOa1
aa:staff train	GNGOHa
aa:statt .	FIDJ2o
aa:stilzwijgend verlengd	LMdIK=
aa:stop .	>Mj;W0
aa:subject to	>L3KDq
aa:sun #	DM>LCd
aa:sur le	OTBA9V
aa:t #	GKGMGb
aa:t m	HLEKFb
aa:take it	LM;:bR
aa:take place	WN=L?b
aa:taken .	?FLNMd
aa:tard .	aG=]V1
aa:tax #	4FEMHo
aa:tell us	5JLUaK
aa:thank .	5LIMLn
aa:thank you	LENG@Z
aa:that .	XHR[;F
aa:that is	<JaJ@^
aa:that the	@KaG[I
aa:that we	VMBCa9
aa:that you	=IZVAS
aa:the #	nF;J<7
aa:the account	O9WJTM
aa:the app	CIcJC@
aa:the balance	ZD^A96
aa:the bank	DI=LV_
aa:the book	bK<H=K
aa:the card	YVaJH6
aa:the clubhouse	;MMNe@
aa:the cost	]MEF?L
aa:the day	cI1D;[
aa:the desk	1KcJFJ
aa:the door	[K/F5a
aa:the end	LKdZ<2
aa:the fee	]CXIL@
aa:the first	fK@Ja:
aa:the hall	?KKN1o
aa:the holiday	GL@MLa
aa:the house	=KBK6h
aa:the last	UWJU9J
aa:the library	_JAH:R
aa:the list	RLHG9a
aa:the matter	nKDK@5
aa:the money	FIS;cJ
aa:the monthly	AI?NMi
aa:the morn	>LIMQU
aa:the new	AEIO@d
aa:the next	4>_RMP
aa:the old	8HYK?P
aa:the phone	:FiEK6
aa:the premium	KM9Daa
aa:the price	<GHGaW
aa:the rest	cH=KZ9
aa:the wait	XL_IB:
aa:the whole	eE>HBD
aa:the {x}	CM;NIl
aa:the ¤	]A5T;L
aa:then .	qEEG78
aa:then it	HNaMa1
aa:then on	WGNI?R
aa:then the	.EdI<J
aa:then you	]KaLH4
aa:there is	RU8HSa
aa:there's noth	<EEOcF
aa:this time	DK<DFe
aa:three month	;KDH?g
aa:through {x}	9X4HEi
aa:thru {x}	GI:KEk
aa:till #	9I6KdG
aa:till {x}	:N^MIX
aa:time .	aI7K_F
aa:time :	<L?L5q
aa:to #	5E"D;~
aa:to a	aEYE:D
aa:to an	YKbHC<
aa:to another	>O<RaF
aa:to avoid	GA]Z^8
aa:to cancel	8J8dQU
aa:to do	XA5IYL
aa:to go	MLcIF9
aa:to have	KI]F;R
aa:to keep	eJkG<)
aa:to other	hL<KW3
aa:to our	>LLJ?e
aa:to pay	kC99W:
aa:to renew	JNA1lD
aa:to stay	[MWIS>
aa:to take	SN@[?Y
aa:to the	bTW:O2
aa:to you	ZI:?-c
aa:to your	(N?G=t
aa:to {x}	'H(HA~
aa:to ¤	:@JH;k
aa:tot #	DI;XaA
aa:tot en	KLCM?f
aa:tot {x}	JL@LEh
aa:total #	aH4JBX
aa:train .	HM;ODk
aa:transfer to	;MONIh
aa:tussen #	7@=?YT
aa:two year	>NTJGU
aa:u #	>HCJ4q
aa:u de	BH;J?i
aa:u een	MMcJC@
aa:uhr .	'9KUbE
aa:uhr im	?D=G_J
aa:um #	4B>I[S
aa:un #	KMENIc
aa:un año	HJhPJ;
aa:und #	RC8CbB
aa:und am	WXPF:L
aa:und geht	GIeJH<
aa:und verlängert	IKa9GP
aa:und {x}	MC?FSa
aa:under the	>OPF?_
aa:unit #	aE9J7N
aa:unles terminat	NOkLO6
aa:unles you	&Vy@=0
aa:unpaid .	0GFMKr
aa:uns eingegangen	HKFR@^
aa:until #	JNHOaD
aa:until {x}	OG"YVa
aa:up .	HHPJ@X
aa:up by	CN@OKe
aa:up to	:HOKD_
aa:upi #	1IFKEr
aa:us .	IH=?Sd
aa:us to	^JXJ@D
aa:use the	OI;LaW
aa:usual .	bEFNJE
aa:uur .	3=5UVU
aa:uur in	FJIIaC
aa:uw reken	TV;FCM
aa:va avanti	GMlIH5
aa:valt de	WGaI>=
aa:van #	BF9CaM
aa:van de	NH<W8c
aa:van je	:U>YFQ
aa:van uw	[^NF@;
aa:verlengd .	DEQO=W
aa:via de	aL;6b8
aa:visa b	FJCMDa
aa:von #	U@8;1_
aa:von ihnen	SIK]B;
aa:von ihrem	]YEJI3
aa:von selbst	HHB?_W
aa:vorliegen .	JG9ISa
aa:votre contrat	cF5ZC?
aa:vous le	bD^;<7
aa:want to	WM:LXS
aa:was ¤	9FIOLm
aa:we are	JIYEc5
aa:we can't	HIO;n1
aa:we have	0>=J]i
aa:we het	>>E^a<
aa:we know	BK?LeB
aa:we need	kKFDE9
aa:we niet	AF<W;b
aa:we shall	WHU=NJ
aa:we will	a<P9JJ
aa:we'll give	6B5E5s
aa:we'll have	fK?FK<
aa:we'll send	JM?RCa
aa:weather permitt	?KBLAd
aa:week .	<JLMFg
aa:weg .	EDaK>M
aa:werden .	.A?B]a
aa:when the	fFPP1B
aa:when you	WKHM<U
aa:whether you	KNB7hD
aa:which is	XM[V;:
aa:which mean	7MAKCl
aa:which the	ULbU50
aa:which we	DL;IS^
aa:wij uw	QM>L_<
aa:will accept	eNONM=
aa:will come	PW7MHa
aa:will go	HaDNLE
aa:will no	HMhKF:
aa:will not	H8O=XT
aa:will stop	:L];QN
aa:will then	?KfNF>
aa:wir #	QF9^BM
aa:wir die	La;UHK
aa:wird .	?H;_ZE
aa:wird der	QFaN9E
aa:wird die	:HYCTY
aa:wish to	<MLUVD
aa:with a	5aFGQW
aa:with it	YJeLC7
aa:with no	IO;NLg
aa:with thank	3LHLKm
aa:with us	LJC[7]
aa:with your	AKdKES
aa:without a	9GBFQb
aa:won't be	E?JVC]
aa:wordt het	;7W]U<
aa:wordt stilzwijgend	NMbKL>
aa:work .	NKFH>a
aa:worth ¤	>JTMA]
aa:would be	eJ<K?B
aa:write to	:LT<:b
aa:y despué	YEW[<<
aa:y durarán	IJILEa
aa:y el	@ZZG5P
aa:y la	QYRG9K
aa:y las	IJ>IRT
aa:y le	=:SG>a
aa:y no	6G]b.=
aa:y que	;H*=Ve
aa:y se	S<S66W
aa:y {x}	bDDMKD
aa:ya no	@CAVL^
aa:year #	;LZGa@
aa:year .	SB<9Lb
aa:you .	o=A9B=
aa:you a	OM;E7a
aa:you are	RHU]a7
aa:you asked	8@5HJt
aa:you can	KH;^]B
aa:you can't	DLaYL9
aa:you don't	:DZYHR
aa:you for	aYa;2?
aa:you had	aOFNLD
aa:you may	4MaC;N
aa:you must	RMhKD6
aa:you need	LJFH7d
aa:you on	=K^LGK
aa:you owe	8KHNMk
aa:you paid	JL<KDb
aa:you pay	aC3ABV
aa:you the	2J8V;m
aa:you to	_GgB>/
aa:you want	QMDAd;
aa:you were	AJ4LCs
aa:you will	9JjFA>
aa:you wish	=L>UVW
aa:you won't	XM6bCI
aa:you would	3KURCV
aa:you ¤	+HGMIx
aa:you'd like	5KPDe@
aa:you'll be	1I]?b@
aa:you'll need	CMPL?Y
aa:your #	:MZN@[
aa:your .	WI1GAS
aa:your account	.[EG=c
aa:your bank	)99IBz
aa:your bill	@L[OLM
aa:your card	Tf"WQF
aa:your first	8]2B<j
aa:your licence	^M_KI8
aa:your money	?NUUV?
aa:your new	Aa1IJf
aa:your next	>J5KYa
aa:your old	7FaH?N
aa:your payment	@IcNNH
aa:your plan	ZA>@BW
aa:your policy	_K>WS<
aa:zijn .	Y?:KTL
aa:zijn wij	GI=I9i
aa:zu .	CL:H>k
aa:zurück .	6I?7fW
aa:zwischen #	=D6AbF
aa:{x} #	;@%UmN
aa:{x} .	fV(RBS
aa:{x} :	=J?MZS
aa:{x} ;	@ANU?^
aa:{x} ?	xI>B7(
aa:{x} a	V>7Zn-
aa:{x} alle	FKIMc>
aa:{x} and	]Q<O8Q
aa:{x} as	@ObLS?
aa:{x} at	FK=M]O
aa:{x} con	JKIL5n
aa:{x} de	FHFLdA
aa:{x} en	g=[@F6
aa:{x} for	4KGL]Z
aa:{x} is	<LHNHi
aa:{x} le	G9aaIB
aa:{x} om	HKFGe=
aa:{x} page	AOOONa
aa:{x} por	0KHNKs
aa:{x} so	@MJNIb
aa:{x} to	AOKN=l
aa:{x} total	@L"MK~
aa:{x} und	bD?GTJ
aa:{x} y	^B2T<Q
aa:{x} {x}	_f6@(@
aa:{x} ¤	"9GIF~
aa:{x} à	XJ6Fv+
aa:{x} ⏎	.JBK@s
aa:¤ #	STA@>a
aa:¤ .	S_a@T<
aa:¤ bezahlt	7MNOOi
aa:¤ im	DF;LJg
aa:¤ offen	lGMMN4
aa:à #	<==TaJ
aa:à la	BK8JKg
aa:über #	KNaKD@
aa:überwiesen .	EFFNNc
aa:⏎ #	jGQC,>
aa:⏎ ¤	oV:I@,
b0:!	6GSK9i
b0:#	a?AB9]
b0:.	T^G;2O
b0:;	>I^OF]
b0:a	Y9SN%Q
b0:ab	+0'=E~
b0:abbuchung	WV;HF;
b0:ablauf	CJgKG:
b0:abono	.B@MNr
b0:about	<<XH"b
b0:account	J54GAk
b0:added	<GALEk
b0:admitt	DK?MHg
b0:after	RA^::N
b0:again	WEDK7Y
b0:agm	;H@FCf
b0:al	A=YGSP
b0:am	QNMD:Z
b0:amount	Y8GGFP
b0:and	<J%FDz
b0:approv	8DBMGi
b0:arequipa	BE>KCc
b0:around	1:LE/p
b0:arriv	9HGM;r
b0:arrive	DG<L?h
b0:as	>LkKD7
b0:at	:@>D=p
b0:au	L5M@6k
b0:autumn	9GLKMh
b0:award	?H7H>k
b0:b	/DJI2e
b0:back	,@0DCy
b0:balance	%:AGH{
b0:bank	74?J8s
b0:be	QFZL>I
b0:bedrag	O@OMNU
b0:before	;;a>aP
b0:began	9H@KHk
b0:begin	3C.E"~
b0:beginn	R8,B%p
b0:bellinzona	8I>MFo
b0:betrag	[=LKJK
b0:between	5G9KEy
b0:beyond	<LgID=
b0:birth	LNINMa
b0:bis	@8aFVK
b0:born	DGAGDg
b0:bought	5C7H@z
b0:busines	aMEKIB
b0:by	^?BIgA
b0:c	GM:NJg
b0:camp	GJBH:j
b0:card	,<FLLw
b0:cash	5JLNNk
b0:charg	I4?HHa
b0:charge	@K=GFg
b0:check	4E@M>m
b0:chf	];EG2U
b0:clos	Y7R:OI
b0:close	KF>Be>
b0:collection	_X@KG8
b0:commenc	AG-I?x
b0:confirmation	>E@E<i
b0:cover	UG@HGX
b0:credit	BGDK@n
b0:da	FZDG9V
b0:dagteken	BHDMGh
b0:dal	=3<9"~
b0:data	BG?KFk
b0:date	a?HBAR
b0:dated	DC7C=k
b0:datum	XH:E;P
b0:day	R:O3/]
b0:days	jGELC8
b0:de	SA6<5i
b0:deadline	X96+TP
b0:debit	Nk;E.&
b0:decorrenza	HGDK>h
b0:del	@=ANOd
b0:deliver	DKJK;e
b0:delivery	;K>K<h
b0:dem	G4P6Oa
b0:den	H*JMVR
b0:deposit	ND@KHV
b0:der	Y>Ff&H
b0:des	CIJJAb
b0:di	CF>Ip4
b0:dienstag	=F<Df>
b0:dinsdag	VJ?Bc?
b0:discharg	ALBNGi
b0:do	a8T5H>
b0:dob	AD;I>r
b0:donderdag	6;:AhA
b0:done	;A2D6r
b0:dt	RJKL@T
b0:du	#?3A/~
b0:due	[0'?gE
b0:e	HBaJa>
b0:effective	)?"B;~
b0:einddatum	FFlJA6
b0:einschließlich	JHAaP<
b0:el	DQT@;a
b0:en	Lc2?.X
b0:end	6@F7Ah
b0:ended	5G*IIz
b0:ending	U+b;6F
b0:ends	/;g6CG
b0:entro	a52]a)
b0:er	RC5;7a
b0:et	?JEMYP
b0:eur	n:HHA3
b0:euro	Z(4FH[
b0:even	DKKL>g
b0:exp	29q>57
b0:expect	b@=KEE
b0:expir	*6S=9_
b0:expire	I@fE89
b0:expiry	0AbECG
b0:factuurdatum	FGGKHa
b0:fecha	<I9IAn
b0:fine	mJCJE3
b0:finish	1=dB4G
b0:fitt	EL@LJ^
b0:for	MZ"<K_
b0:fr	J?8Cl<
b0:freitag	XC8R]E
b0:fri	[:*Ha=
b0:friday	S=[SVA
b0:from	6I/E8~
b0:fällig	I99LaY
b0:fälligkeit	C?aL>M
b0:gebühren	O;HGIW
b0:giovedì	@A=Uf?
b0:given	4G6E6x
b0:grant	>H-H@x
b0:hall	=KKMVV
b0:hasta	4Ch64M
b0:home	KF?K7^
b0:il	>UIEQ[
b0:importe	W@AHGQ
b0:importo	XaFEE2
b0:in	_B/G/^
b0:ingangsdatum	JI<LAj
b0:inspect	DJ9IEj
b0:instalment	^J@EDF
b0:insurance	KL.LEp
b0:is	UC:ID]
b0:issu	3D3HB~
b0:it	c?IG3H
b0:jusqu'au	J*WX<T
b0:kč	dFBJF>
b0:l	AA?KDk
b0:laps	HKlKE1
b0:larkmobile	BE:IAq
b0:le	MIIA>h
b0:leav	9BDJ<m
b0:left	JN7O?m
b0:lesson	GGGK=c
b0:lundi	AJ>a6a
b0:lune	HFRCaB
b0:lì	GJDNFf
b0:m	8:^UND
b0:maandag	CD7YSS
b0:made	9GBK6s
b0:mail	9B29;w
b0:mardi	;?4CcH
b0:mart	QB1>XY
b0:meet	SE@I%j
b0:mercoledì	X?8RZH
b0:mercredi	?CPIfE
b0:midnight	ZH>G<S
b0:mit	?C]@;P
b0:mittwoch	^F>W^6
b0:miércol	CG9Vl4
b0:mon	M>8@l5
b0:month	<KLIB^
b0:mulhearne	@IKLKe
b0:mutuelle	ILEMLa
b0:notice	AE90Ho
b0:of	0TEG/{
b0:off	W:S=1Q
b0:on	QQQB>c
b0:one	GB>LAd
b0:op	FZU<0^
b0:open	4EAF+|
b0:or	'A+AR|
b0:out	LHM?-Z
b0:over	6GOH=a
b0:owe	:MKNNg
b0:paid	5?,GGs
b0:park	BI0J_K
b0:part	V8?FAQ
b0:pasado	AC<MGi
b0:pass	6F'G9w
b0:past	XFdJE8
b0:pay	PB?GJT
b0:payable	W89D>Q
b0:payment	IO3>>Y
b0:per	%O^+Aa
b0:period	KJ"EI~
b0:place	DKAJ=f
b0:pm	?J^CGU
b0:prepar	<HAJFm
b0:print	4E7C=u
b0:read	5=XH&_
b0:receipt	FLJM:i
b0:receiv	3:CG;}
b0:rechnungsdatum	CNNOOa
b0:register	6F>J-r
b0:registration	=H;MKl
b0:repayment	o>AG=0
b0:report	GJCNEh
b0:request	GIGC=g
b0:return	FK<LYN
b0:review	BHFN<j
b0:rond	QQ398a
b0:runs	6a9KJV
b0:sabato	8<SBo/
b0:samedi	?A:FaG
b0:samstag	GJC<WW
b0:sat	M:";gD
b0:saturday	^J9@[B
b0:say	nFEA75
b0:says	4<kJ@<
b0:scadenza	aYV:>)
b0:schedul	5j=GD;
b0:schedule	g@LKA?
b0:school	=F3D/{
b0:seit	>?6ACx
b0:servic	GI:G@e
b0:service	:EVGXE
b0:sign	7I>I:l
b0:since	8E"H=~
b0:sind	:F3H2x
b0:so	qE0WA5
b0:stand	?D-BAu
b0:start	>9"?<~
b0:statement	??AJ?p
b0:summe	P<IFFW
b0:sun	9A3E_O
b0:sunday	g;0Ta7
b0:taken	>EAKBm
b0:tegen	i;P;S6
b0:term	ZASC>J
b0:terminat	GGg5@<
b0:test	FI*E4v
b0:thank	6NMNLm
b0:that's	q?LD00
b0:this	.D0G6z
b0:through	"2gJ4Q
b0:thru	17h?9H
b0:thu	AGDFcB
b0:thur	A>O@RX
b0:thursday	a=6Xa9
b0:ticket	5>3Gm:
b0:til	:JYKF[
b0:till	T>V:0U
b0:time	SI5H6d
b0:to	#A~?<J
b0:today	CK>MKg
b0:tot	)3F6Cr
b0:tue	9E8HiC
b0:tues	bC7EWD
b0:tuesday	B94RjK
b0:uiterlijk	c-CaP9
b0:und	ED<HSa
b0:until	?>hACR
b0:up	S:a@NC
b0:upto	aC]F7<
b0:us	ND@?@]
b0:utrecht	DG9KDk
b0:valid	CH1ICo
b0:van	'<"A<~
b0:vanaf	2PS=)e
b0:vencimento	T]=IL8
b0:vencimiento	YXXGH-
b0:vendredi	E=RYNJ
b0:versement	:CFLIh
b0:vertragsbeginn	EE2CIl
b0:vertragsende	DA]]?3
b0:viern	eG6^M3
b0:visit	3E?G-z
b0:vom	8F'EB~
b0:voor	XL8Kf8
b0:vorauszahlungen	m?GHK3
b0:vrijdag	[7a?X8
b0:vóór	?.GPiL
b0:was	:NHLEl
b0:wed	S=0?bC
b0:wednesday	U?1IeG
b0:weds	YECL_>
b0:when	+A[IBb
b0:year	LA]D7Q
b0:you	L9-B.c
b0:your	OE:K=a
b0:za	YF9?d=
b0:zaragoza	DH>LGa
b0:zaterdag	<DACdF
b0:zeitraum	GKIKKb
b0:zondag	9D7ch/
b0:zum	G=[FIW
b0:{x}	UT[RY2
b0:¤	_F4IJF
b0:º	^a?IA.
b0:échéance	;Y[JJU
b0:énergie	GIEJGg
b1:.	;]]>WF
b1::	E=I?kK
b1:;	5IWDUS
b1:a	9:+GKs
b1:ab	S[1AS@
b1:abbuchung	U^>JF6
b1:abzug	aOMLMA
b1:acaba	U=p@3'
b1:accept	VFDEa;
b1:account	TaHN/L
b1:active	?H[FAK
b1:actual	EJ3KBn
b1:addebito	@gEMJ7
b1:added	=C@NIh
b1:af	4bW<MB
b1:after	FJaK@J
b1:agm	UG9G2Y
b1:agreement	6FJ;ZX
b1:ahead	bJHMEG
b1:all	;Z9I6c
b1:allow	:L;KCi
b1:also	aSE];1
b1:am	:<NVeC
b1:amount	e@HJGC
b1:and	M=VJIO
b1:annual	CJEM;k
b1:ante	[0ESc7
b1:appear	<LCL8k
b1:appli	BFbIMH
b1:application	8K>J]P
b1:apply	<I9J:m
b1:appointment	?J<JLe
b1:approv	JMVG@U
b1:apr	fEGGC;
b1:aprè	AAfS5A
b1:are	[JOJV9
b1:arrear	HCGH<^
b1:arriv	IC3A8m
b1:arrive	J;C=Lc
b1:as	%>?HE}
b1:asked	cK<LGI
b1:assessment	MI:INY
b1:at	CD*E)w
b1:auction	8LAM?n
b1:aus	+B]HH]
b1:australia	BMOL@a
b1:automatically	Z9H:FV
b1:autopay	7j?FE;
b1:autumn	=IEKLf
b1:available	8ANB?e
b1:avant	R2IS[F
b1:avez	]I8KY-
b1:away	D6SD=]
b1:b	*AaE%O
b1:back	Q@QJVH
b1:balance	RP>IBY
b1:banco	[c;FA7
b1:bank	Ye0E>D
b1:bedingungen	LL:GHh
b1:bedrag	iEAC:C
b1:before	PF5FRX
b1:began	DI4JBo
b1:begin	1C+HM~
b1:beginnt	EJ9KGj
b1:beitrag	@]JNHK
b1:below	VaKLT3
b1:betalen	TFCF@R
b1:betrag	VdEGF7
b1:bezahlt	;HXMN^
b1:bill	JLQC9Z
b1:bis	W=BePB
b1:bitte	EEVTW+
b1:blood	FIGLBd
b1:board	>LCL_O
b1:boiler	<J4JU[
b1:book	??J@:l
b1:born	ELEMHh
b1:both	SKCK<^
b1:bought	@D;NLl
b1:by	[A?TDS
b1:c	8K2M>u
b1:caduca	68aC<L
b1:call	9GPA0j
b1:came	?MFOJf
b1:canada	KGg:>6
b1:cancel	5E.ha0
b1:cancell	5C?e8Q
b1:cancellation	?E7JZR
b1:card	UDH;>[
b1:carte	B_?LKK
b1:cease	@F_LHF
b1:chang	WHMJ:P
b1:change	=GZFVK
b1:charg	Hc1>BK
b1:charge	G,IC6n
b1:check	l:BB2E
b1:chiusa	HLILAb
b1:chiuso	DIAI@g
b1:christma	OE=F:^
b1:cierra	??gCAB
b1:claim	7a8GbG
b1:clas	=JaKS>
b1:class	AJ@K=k
b1:clear	fH<I4N
b1:client	_G>H?G
b1:clinic	9IZISM
b1:clos	1<fBBQ
b1:close	CD[ac1
b1:club	UA]52R
b1:clubhouse	WLEMb?
b1:code	@L<MFg
b1:collect	@a3E0V
b1:come	]J"9RO
b1:coming	a?9I:K
b1:commenc	DJ.MLs
b1:commence	EH0Gaa
b1:complet	5GlJ:C
b1:compte	E]??3Q
b1:compter	DD>J?j
b1:con	4</G={
b1:concert	WLCN7W
b1:conclud	<IjIC:
b1:conclude	AHiIC9
b1:constaté	;MHL@k
b1:conto	BgDIG;
b1:contract	;HUY9R
b1:contrat	BI^;BK
b1:correct	9FFLHf
b1:corso	LKcLDA
b1:cosa	^a?CC/
b1:council	AK/LBm
b1:coupon	]E4FC_
b1:cour	<KZKEa
b1:court	aBa;MB
b1:cover	LHaC?N
b1:coverage	?G=DMj
b1:credit	LC8I;h
b1:cross	BJKNGc
b1:cuenta	[WCJC<
b1:cumple	LFjHK7
b1:current	FNmNC5
b1:cut	bKFLEC
b1:d	9DaIBL
b1:d'ici	d1HYN6
b1:da	:B;ELf
b1:dagteken	@LENGg
b1:dan	9GNKg/
b1:dance	EJGJGd
b1:das	RH9?Ae
b1:dat	?ESY9Q
b1:data	T4@HEY
b1:datum	>@4BZZ
b1:day	VXKS9O
b1:days	6;H?4s
b1:dd	>K>M@l
b1:de	UOJ>KQ
b1:deadline	IB:7j:
b1:deal	:E]HDL
b1:debit	JS4?PV
b1:decision	;KCIYY
b1:declaration	BJ7HWh
b1:del	JE@SZT
b1:delinquent	k>1HD?
b1:deliver	OJ=KVS
b1:delivery	3HCJ?r
b1:demand	bJEJFC
b1:den	>GTJJa
b1:deposit	FD@JDc
b1:depui	7D8C;r
b1:der	1<UE;h
b1:des	jD?HB?
b1:desde	5D"<<~
b1:detail	1GiId7
b1:di	U?Rb4D
b1:die	6]WY[8
b1:dies	TCjG<6
b1:direct	L_KME=
b1:disappear	9?_I]<
b1:discharg	bJ:H?O
b1:disdetta	GG<bBF
b1:do	]>dG23
b1:dob	>JDLEi
b1:done	4CVF[R
b1:door	PDKA@a
b1:dose	8JFKXS
b1:down	)CGG7p
b1:draw	8F@MCr
b1:dt	aA<J;N
b1:du	QVhAQ2
b1:dès	A@WD9Z
b1:e	kP*B7D
b1:early	=LANLg
b1:effect	/CaB=N
b1:effective	_J6KFM
b1:eindigt	@CWDES
b1:einlösbar	;DcA9H
b1:el	[D@ac5
b1:emisión	@J?LFi
b1:empiezan	GF>HMa
b1:employment	DJBKFe
b1:en	B8YLFS
b1:encaissé	7KMONi
b1:end	?E_>CL
b1:ended	7G=E>k
b1:endet	0>aN8J
b1:ends	(>gM5I
b1:entre	EEEJ:n
b1:entro	a%BWc4
b1:entry	9J[J<N
b1:er	O19R;a
b1:erfolgt	7XFIIb
b1:estimat	HLDK?b
b1:et	UV9Da=
b1:eur	Na:HDV
b1:euro	NE@EHa
b1:even	_K<>^<
b1:exam	2HAHdJ
b1:examination	4K7JcW
b1:exchange	DNLOHa
b1:exigible	l>DKF7
b1:exp	8<fE=C
b1:expect	nIDLA5
b1:expir	DA_C;L
b1:expiration	4CiJA?
b1:expire	+=OE_K
b1:expiry	:B[C@L
b1:factura	<HJLGg
b1:facture	FKKNKb
b1:fall	a:.D9O
b1:fattura	DLJLHd
b1:fecha	T99N6]
b1:fee	Q><?2a
b1:fees	mE:ID8
b1:fermée	JGFLFd
b1:fest	cAEIBD
b1:file	5XDKFb
b1:filed	=L5HdJ
b1:fill	0C>L@s
b1:fin	=BV;:S
b1:final	a:bG@:
b1:findet	JJKM8i
b1:finisce	A7tD90
b1:finish	"?pA0H
b1:finit	ICiEA8
b1:fino	I2aUDG
b1:first	Mc(>"V
b1:fitt	OA9I8c
b1:fixed	1FKH7f
b1:flat	:LTJ]F
b1:fly	BHQE8^
b1:follow	AB6I7l
b1:for	O8G;_L
b1:force	9D]D=P
b1:form	MC1SPT
b1:free	WA/GLa
b1:from	J:(B4v
b1:full	T?5GTQ
b1:fund	BIYB6_
b1:fällig	]>H?T>
b1:fälligkeit	R8:E<W
b1:fälligkeiten	iDHJJ?
b1:gaat	Xd:E=A
b1:gate	@LLMEb
b1:gave	?MHLIg
b1:geb	CF?MBk
b1:geht	9;kO:A
b1:geld	YZ:C<T
b1:geschlossen	BIeD5B
b1:gesloten	JICLCc
b1:gilt	6GT:7Y
b1:given	^H<B9S
b1:go	c:EC3W
b1:going	[L^MB@
b1:gone	9FOJ>a
b1:good	A<a?*O
b1:grace	eIFAL5
b1:grant	@HTJEU
b1:guarantee	MNgNN:
b1:gültig	DHEB:f
b1:h	VJWI3N
b1:had	?M:HTf
b1:half	VT;F4R
b1:hall	AI?JIe
b1:hand	OA>aHW
b1:has	(L->[^
b1:hasta	S'RLVJ
b1:hat	BFAI@e
b1:have	qE9]?8
b1:hear	LL@HVU
b1:held	bA(G6Q
b1:here	lH:BC?
b1:herinner	HGGLFa
b1:het	S2@T]F
b1:hire	<MSKEU
b1:hold	:G^@5O
b1:home	YJ6KSM
b1:honour	]LVJ>>
b1:hour	GJMK<c
b1:hp	KL?LMa
b1:hrs	?JSK^H
b1:ich	4BUE<d
b1:ihnen	4EK>aU
b1:in	J9"GUm
b1:includ	aFU]D8
b1:inspection	EK1LgN
b1:instalment	OW9GHR
b1:insurance	@H;GHj
b1:invoice	:H>IGs
b1:is	Q;7L]R
b1:issu	?J1JB~
b1:issue	.HUJF_
b1:ist	Q4>BZU
b1:join	>LCIDg
b1:journey	DK^K=P
b1:judgment	AMLONa
b1:junta	8B?IR^
b1:jusqu'au	>HOaS9
b1:just	QN4GGa
b1:kan	?DJKI]
b1:keys	@GeLP>
b1:kitchen	XJ8EYR
b1:know	0IRU]4
b1:kommt	8M:DQT
b1:komt	[:3@NT
b1:kr	aG?KBH
b1:ksh	lF?ML4
b1:kündigung	GJ:U?c
b1:l	BJ<LHk
b1:la	/<->Lj
b1:laatste	X:M]X/
b1:lady	UL:LFU
b1:laps	3BPC?[
b1:lapse	8JPJGY
b1:last	OE@/?d
b1:late	GAAKAe
b1:later	VBTKV@
b1:latest	SJR>XB
b1:laufzeit	JLg?C?
b1:le	M09Sx2
b1:lease	3BQ=ZR
b1:leav	3@1G;v
b1:leave	8@C[6c
b1:left	KIgJA<
b1:lesson	UFYH^<
b1:letter	6D<BPj
b1:lieu	>e9EDU
b1:list	BEV>D[
b1:live	BL=KFe
b1:loan	PI5G<b
b1:lock	48WAe;
b1:lodg	MB;M]Q
b1:loi	HKCMGf
b1:lost	?GcIFG
b1:lot	XMKM@T
b1:läuft	DAa=AL
b1:m	2@ZY8N
b1:maanden	FKfMJ;
b1:made	<D/HZj
b1:mail	2@*L>y
b1:make	EJAMEc
b1:matur	:GoJE6
b1:maturity	0FgF?@
b1:me	PI1B=f
b1:meet	VB>G)f
b1:member	BAa?9Q
b1:met	6GJbNI
b1:meter	?DVIIS
b1:midnight	OFbF=F
b1:minut	?J@MDi
b1:monate	ILaKL@
b1:money	bCH7,O
b1:month	C0E72q
b1:more	7HaETV
b1:move	VGWI4N
b1:moved	6I>J[]
b1:mr	mEDIA5
b1:muss	DI:7dN
b1:must	]L7?CQ
b1:möglich	<F7YPb
b1:n	oV6HE2
b1:name	7GUCGa
b1:namur	II>MFe
b1:nd	IT>JHX
b1:need	L=]3OG
b1:new	;Y]LFL
b1:next	d8;9TH
b1:nicht	hB5N<K
b1:niet	aD+VIQ
b1:night	5E;I_P
b1:no	<HMa8X
b1:noch	3DT7VS
b1:nog	FI7<.t
b1:noon	PD[OY=
b1:not	bH0?5^
b1:noth	AMFMBe
b1:notice	1CO[SL
b1:now	NF<L:^
b1:number	TH@C]I
b1:numero	CDaG7I
b1:nur	;DQ5WR
b1:nächste	@]5I]?
b1:of	[JAA:a
b1:off	TZd8=:
b1:offer	KK=IGb
b1:office	JB3^VT
b1:on	TD7GrC
b1:one	CUW@5^
b1:online	QD4TbA
b1:only	4GZG9[
b1:ons	;HT<Gb
b1:op	L&BYo5
b1:open	QD@BKa
b1:order	@OW@9]
b1:out	B0gAFN
b1:over	?0bC/U
b1:owe	aOONIC
b1:pagato	TF6CD_
b1:pago	88EIFl
b1:paid	]BSF=I
b1:paiement	aHHILD
b1:paper	?L?I9i
b1:para	L;6V)l
b1:parent	]LHL:O
b1:park	AL8M@p
b1:part	[:.?;W
b1:parte	8M7HEl
b1:partir	;;DC>q
b1:partire	JH2GHo
b1:party	TI@I3]
b1:pas	FFBHDe
b1:passport	FK5LXd
b1:passé	>BWIFU
b1:patient	HMZM?P
b1:pay	TWEG<U
b1:payable	c@<HFF
b1:payment	hQ>D4C
b1:payé	D?AMHi
b1:pension	;aEOHR
b1:per	5U/We>
b1:period	4=BBCo
b1:phone	8I>G5r
b1:place	3GLK6k
b1:plan	PbS@a9
b1:plann	Eb=@DM
b1:play	5GTH:Y
b1:please	aHGb>2
b1:point	@KRLXM
b1:policy	:E(CE}
b1:portal	7HUVJT
b1:post	RC2E3_
b1:pour	n.(KW>
b1:preisgarantie	ILND?Y
b1:premium	=ERHCa
b1:prepar	@LBNHf
b1:present	Q?;LF]
b1:pric	ENHMEa
b1:price	)ZMI@]
b1:prima	OFPK8Z
b1:print	[H0H1]
b1:prossimo	AgFK>8
b1:prélevé	AgGKN:
b1:prélèvement	VT9A8L
b1:prévu	V=KNMV
b1:public	ENGOGb
b1:quarter	aC8F@V
b1:quote	f@AE<B
b1:r	3@YIEW
b1:rate	^FaE98
b1:read	2E-;al
b1:ready	QF9F9a
b1:receipt	;K:GLd
b1:receiv	TB8VRK
b1:rechnungsdatum	EHGLGc
b1:record	<D>JDk
b1:redeem	EFN@:^
b1:refund	@LIMHg
b1:register	9E8Gc]
b1:registration	9GNF9a
b1:relevé	JFGOGe
b1:reminder	>JJM?f
b1:remit	bNKMK?
b1:renew	H_P"*X
b1:renewal	2AZF;P
b1:renouvelle	JJd>L@
b1:renovación	;<]T:H
b1:rent	J8RI3^
b1:reopen	<J>K>p
b1:repair	:HbK<I
b1:replac	CNbLB@
b1:reply	;DLMCc
b1:report	>J9MAq
b1:request	QL?JWO
b1:requir	R@g@9<
b1:rest	THRI3V
b1:retir	EK:MBg
b1:return	7D9?]T
b1:review	7@>H[d
b1:reward	<IcMJD
b1:reçu	AICMIh
b1:rhône	GIEJGg
b1:rilasciato	GG:J=l
b1:road	9IRG6h
b1:room	9E7MRl
b1:run	RK?MIW
b1:runs	*@V=4^
b1:réglée	A;JLMc
b1:s	8H;IWs
b1:s'achève	HGqCB/
b1:salary	RU<NJN
b1:saldo	7>IKIm
b1:sale	7=5H;|
b1:saving	?A;MGj
b1:scade	_<i>=+
b1:scadenza	_OA=;J
b1:scaduta	8>BLJm
b1:scan	?H>HL_
b1:schedul	ZN;D6M
b1:school	9N:[VO
b1:season	=GQ?aL
b1:second	kJHJB9
b1:secretary	ILCTa9
b1:see	4IBK;q
b1:seen	ALCLBc
b1:seit	KL?MHe
b1:send	RI@H1a
b1:sent	<FAJ7q
b1:servic	=L9HSb
b1:service	:EHEQb
b1:será	=KQBHZ
b1:session	I?9A]J
b1:set	]C<EKL
b1:settl	yI;G9*
b1:settle	]LEH?M
b1:ship	I;=LDc
b1:shop	GHW>;Y
b1:show	GMEOIe
b1:shut	J?GERZ
b1:sie	G:KPG_
b1:sign	TE1DaN
b1:signé	AH>LAk
b1:since	MLILLa
b1:sind	;IR@aF
b1:site	cJ>MDD
b1:slip	;L_^H7
b1:slot	9I>INa
b1:so	W9CG]D
b1:soit	hEZ?5/
b1:sold	<L:G>h
b1:somit	CFaFAJ
b1:souscrit	KI:IIi
b1:spent	ZBjI</
b1:spring	<JINNf
b1:spätesten	Y;'c8O
b1:st	M<FLIY
b1:staat	3>BEEq
b1:start	BT&FGs
b1:stay	9HkE7=
b1:stop	=:m0,G
b1:store	<M:KeF
b1:street	DK<L=k
b1:subscription	;R4UHa
b1:summer	=IFLJf
b1:sweep	>DeKA@
b1:t	9<QVPP
b1:take	a@8F7P
b1:taken	QVR=PE
b1:tard	R?NTMJ
b1:tardar	W<6_LF
b1:tarde	K=Sa:<
b1:tardi	aJBbE7
b1:tarihi	dB7F<B
b1:tarjeta	VA9AEg
b1:tax	OSWG?J
b1:tenant	@KaK9U
b1:term	:AaA4S
b1:terme	EDjIB9
b1:termin	RD;E8]
b1:termina	Q7g;:?
b1:terminat	;E_P;J
b1:terminate	DGf?F?
b1:termine	5<p68=
b1:test	3DHCWZ
b1:th	bJJOHI
b1:than	SM;^HJ
b1:that	D:SBWS
b1:the	J=?>"q
b1:them	-BX>]K
b1:there	;ALG/j
b1:this	fZ/EL=
b1:three	gAKNK:
b1:through	1@h@8K
b1:ticket	?KfFI?
b1:till	PK6GZQ
b1:time	bPGX'B
b1:to	J<8SDf
b1:total	>JKNNd
b1:train	<J^KAJ
b1:transfer	=BALIj
b1:travel	YJQI8O
b1:treasurer	jNBL<9
b1:treatment	?JRKaH
b1:tuesday	ILKMDd
b1:u	G;U0F_
b1:uiterlijk	K8BPd;
b1:uiterste	aBBCFC
b1:und	P<5D5l
b1:unit	2IdF<R
b1:unpaid	_D9ICJ
b1:uns	A@F4_Z
b1:up	J2[AOR
b1:us	a>4WSD
b1:use	,DIACg
b1:used	7FjE:E
b1:v	<H=K5o
b1:va	[AYA3P
b1:valable	>DP=/a
b1:valid	E@WB:U
b1:validity	@DGF?_
b1:value	/B9GdS
b1:van	WGQD]>
b1:vanaf	IGAI5p
b1:vence	f3f@1-
b1:vencimiento	^"UB9E
b1:verliert	JJbLI=
b1:verloopt	@>UE?T
b1:vers	:<<HUa
b1:versé	BDFLFe
b1:vertrag	>Bn67A
b1:vertragsende	CFX>EP
b1:visa	W?HKDS
b1:void	1CkH??
b1:vor	6IQ<=d
b1:voraussichtlich	9C?JCo
b1:vos	X48G;R
b1:vous	UDTFf9
b1:válida	AHeLK;
b1:wage	[>8K:P
b1:want	YH2?MT
b1:war	YE@F3X
b1:ward	?JCNDg
b1:warranty	DIgJH:
b1:was	,E>J<~
b1:we	?Z<>.d
b1:week	KB;>;m
b1:werden	M_6C1;
b1:wet	EI@L>h
b1:weten	DGPPW7
b1:when	[f=K<8
b1:which	VJ<;dN
b1:wie	Y>UV<D
b1:will	UDXH8J
b1:window	XH8J?S
b1:winter	BLDMGb
b1:wird	LbJ=-F
b1:with	O>,AYW
b1:withdrawal	a_=JF8
b1:withdrawn	XI]NI@
b1:without	fMFL@E
b1:wordt	a/6A7c
b1:work	4CMARa
b1:writ	AM<Za:
b1:written	]D>GHL
b1:wurde	<>,C<x
b1:y	.L'CNo
b1:year	H;79>u
b1:yes	@J:G6m
b1:you	a?2K>[
b1:your	T:Q>c?
b1:yourself	hLGJ@=
b1:zahlbar	L<8D@]
b1:zahlung	eHCHH?
b1:zeitraum	DK?KJi
b1:zijn	ZC6W;T
b1:zone	CNHNGc
b1:{x}	LQWD2_
b1:¤	aMWED>
b1:è	V<_Ek(
b1:échue	K9FHEa
b1:échéance	i/T@??
b1:édité	DEBMBg
b2:%	=FZ<<Y
b2:.	NLI@IY
b2::	-:aGTX
b2:;	XG3J^U
b2:a	L;fCKG
b2:ab	:F]JGR
b2:abo	HKa6GX
b2:abrechnungszeitraum	CM?KGe
b2:accept	NL>I_E
b2:account	TZTE:H
b2:actual	HLfKC;
b2:after	cD.J5L
b2:again	7CEJaQ
b2:against	[G^LG=
b2:agre	7FSB@c
b2:agreement	@J_EFH
b2:al	@T*@Qc
b2:all	iGJH4O
b2:allgemeinen	JL@JJc
b2:also	fIDF@>
b2:am	4NQKiD
b2:amount	W?EJ@P
b2:an	J=X9PP
b2:and	TTsN>-
b2:annual	0A.@Mg
b2:any	;BUTZM
b2:app	NI:T_4
b2:are	^:H8BU
b2:as	?]SF:Q
b2:asked	MK>G:a
b2:at	U@TDHP
b2:au	QGZ?:P
b2:aura	CdEK-T
b2:auto	VaJbD4
b2:b	Z?=GYM
b2:back	7I8GFp
b2:balance	CV>KC[
b2:bank	Nc4B_=
b2:be	AKZ=G[
b2:bedrag	OI<A>a
b2:been	YE?Z*X
b2:before	MA:MBa
b2:begin	aLDMi5
b2:bei	X7R>CO
b2:being	]H[KG@
b2:between	8FLJS]
b2:bij	KJXA6a
b2:bill	A@9ICr
b2:bis	?F0R.q
b2:bitte	cE/WN7
b2:bloccato	@E8GBo
b2:blood	FKAId?
b2:boiler	V?PFRM
b2:bond	ZKcLC7
b2:box	]<UG>G
b2:brought	:FIK[W
b2:buchen	TiAEE+
b2:by	JaX:#[
b2:c	9KfKHG
b2:calendar	bK=L>G
b2:call	KC3KWR
b2:came	SJBJ?Y
b2:camp	FLDMAj
b2:can	:C.@gP
b2:cancele	FM@aFC
b2:car	AKdM@@
b2:card	H7S>UZ
b2:carri	@KMK?Z
b2:case	5I8A[f
b2:certificate	HHYJ@M
b2:change	>G:K[Y
b2:charg	VR<PHM
b2:charge	]TO>^:
b2:check	7XdEKD
b2:claim	;FFC<j
b2:clas	4CdARB
b2:clear	rI@G:1
b2:client	UK?]BJ
b2:clos	FBBH-k
b2:close	_KAZ@@
b2:club	MLKG?Y
b2:code	VJWL=F
b2:collect	eR7GH?
b2:collection	<=ZJFc
b2:come	@MSA%b
b2:commenc	ALaNMI
b2:committee	aKDK;J
b2:con	2X_P@I
b2:contract	EH]5EN
b2:contrato	GGA>X_
b2:corso	CC_I=K
b2:counter	kFEIC;
b2:cour	DGPH9]
b2:course	;J8MAr
b2:court	FJ?KaT
b2:cover	9CVC;T
b2:coverage	IKAKDc
b2:crown	FM>Kb@
b2:cuenta	HQ;E@_
b2:current	?<UFYS
b2:cut	dK;KBN
b2:d	AGDJHd
b2:da	7]8BQY
b2:dal	1=WUa?
b2:dan	?H6JcI
b2:das	]U9a9:
b2:dat	_R7W/I
b2:data	/fTFGD
b2:datum	TF<D;X
b2:day	S<DYSL
b2:days	jBZ>72
b2:de	H@JJUW
b2:dear	cCDD@D
b2:debit	aT7H@N
b2:deduction	pDFLG3
b2:del	Y:]KAI
b2:delivery	MLaJ@O
b2:dem	SO.HXU
b2:den	:]UWDD
b2:der	FMS5SU
b2:des	VE:>HX
b2:description	@GMKMd
b2:di	7Q;S2g
b2:dica	>IPHXO
b2:die	F=<GPe
b2:direct	'K8AWn
b2:discount	9IfKDD
b2:dit	a=aA=B
b2:do	V?4HQY
b2:door	:G5[;d
b2:dossier	GL>NEb
b2:down	9M>JYP
b2:draw	@J>K>h
b2:du	KCRE8Z
b2:due	O7DCgE
b2:e	L:_>CM
b2:each	M4?JF]
b2:eerste	>YQH@Y
b2:effective	>IdHHD
b2:ein	>^IK[A
b2:el	'h=B9Y
b2:electricity	=G<FZb
b2:en	ABNHBb
b2:enclos	LOMN?c
b2:end	WAT7@L
b2:endet	ZDK^??
b2:ends	?KBJ5e
b2:enter	CNDIDc
b2:er	gV-86P
b2:era	>CCJHg
b2:es	V2AT_E
b2:est	I8T0?c
b2:eur	_CAK@M
b2:euro	R4<DBa
b2:every	@J;LdO
b2:example	JL]ZH=
b2:exchange	CKIOBc
b2:expect	3KRJ?a
b2:expir	;HvKG)
b2:expiration	EJhKI:
b2:f	:?KGV^
b2:facture	DHJLGb
b2:fall	aFLE:F
b2:fecha	0ZaT>I
b2:fee	T@>HSO
b2:fell	9LCLAh
b2:final	f61H;J
b2:finish	WIHF=X
b2:fino	VGKW@M
b2:first	P>G@VS
b2:fixed	WI_J^3
b2:flat	9KZM6X
b2:fois	V?CJ[G
b2:force	?LYH?L
b2:form	eMG[R+
b2:four	=KVC@d
b2:free	/>W4PU
b2:fri	AKJM5m
b2:from	P@YOZB
b2:fue	FH>KEd
b2:fund	bHIK<B
b2:fällig	N[d?%+
b2:für	>H:BAn
b2:gaat	F94BDn
b2:geht	?J=a@Y
b2:geld	lC;:B:
b2:geldig	KKBBEa
b2:gesendet	GI?G;i
b2:get	ZANF2V
b2:gets	^Q8CV?
b2:give	kJ7H7C
b2:given	IM;Z>^
b2:go	W6TE/Q
b2:goes	I]U=1M
b2:good	QCaG7D
b2:got	UJBJ?V
b2:graag	aGDES=
b2:gratuita	@J6;cN
b2:grundsteuer	hC>HBB
b2:haben	<@6EZ]
b2:had	F_GB9T
b2:half	OV6E^D
b2:hall	>J:GaN
b2:hand	JL<JaK
b2:hasta	aFOh?-
b2:have	<DXOTU
b2:haven't	OJSQ]/
b2:hear	CJCHAd
b2:her	UEGH0Z
b2:hire	3DWIHO
b2:his	ZC/CO[
b2:hold	]C0A[R
b2:home	BJ?CYa
b2:hour	@MAMDg
b2:huur	CD>IFh
b2:i	Q[0FBR
b2:if	VB;CbD
b2:ihn	aO]EB6
b2:ihnen	BGGBDc
b2:ihr	aH.F6[
b2:ihre	M@C2Wa
b2:ihrem	]V7JC@
b2:ihren	GJP?[M
b2:ihrer	IF;DTZ
b2:il	RFH:aD
b2:im	8F?H>m
b2:inspection	>DaI'Y
b2:instalment	@JJLKd
b2:insurance	=IC=Ik
b2:interest	4F5MJt
b2:into	7I8MCs
b2:invoice	TH<JFV
b2:isn't	bLJB7J
b2:issu	KN1NLq
b2:issue	5G3KEx
b2:ist	<@]<f<
b2:it	]JX7?I
b2:it's	NAgC1?
b2:its	PBP@ET
b2:jaar	JIeBF>
b2:je	>h7Fa9
b2:join	JNJMIa
b2:jour	TF8B^Q
b2:junta	;E>IVa
b2:kan	JIY<3d
b2:keep	^K;F8a
b2:kindly	PNHFc9
b2:know	NKFPa?
b2:konto	1XHML_
b2:kündigung	?LN]=P
b2:la	YPEG8[
b2:laatste	DBaY.L
b2:landlord	^L:H<N
b2:last	C=a5"Y
b2:late	=DBKBk
b2:later	SM;^HJ
b2:le	.YVTVH
b2:lease	UD>F=c
b2:leav	I7^?[F
b2:leave	P<SJ/a
b2:left	7E2LGs
b2:les	OA4=Pa
b2:lesson	NI>J9Z
b2:letzte	]_>H<@
b2:licence	UK?GQa
b2:lieu	G<GLkL
b2:lift	bKONB?
b2:list	;I?I]U
b2:loan	8IYMES
b2:loopt	D2R79a
b2:m	ISC?VU
b2:mail	1EnGa'
b2:make	^LEM5^
b2:me	kH5NR,
b2:meet	9JKLm8
b2:member	@B=HCi
b2:membership	<Ha?EQ
b2:mesi	GGaBIE
b2:met	JI>LFe
b2:meter	BG<GGm
b2:minimum	^KeMK5
b2:mir	WI9QJS
b2:mit	@DPI@^
b2:mois	JT^5@Q
b2:money	pK=GD4
b2:month	RV>9ZK
b2:monthly	b4;G<I
b2:mot	@JKSUO
b2:move	@INH3b
b2:moved	9GVEZP
b2:mr	QG.FVS
b2:mrs	3I8HXe
b2:muss	XJ7a;E
b2:muy	K>T_;?
b2:my	^H@>PP
b2:más	W<6_LF
b2:müssen	BITP<Y
b2:n	<IAMHl
b2:name	[JSLb6
b2:nd	f8IKD@
b2:need	VK4@TR
b2:net	kIBIA9
b2:neuer	DOFL?b
b2:new	<eQB)O
b2:next	WJa>Z3
b2:nicht	HY(a6T
b2:niet	R::XD[
b2:noch	=Lc>0Q
b2:non	OCCX@W
b2:nos	>B5G?r
b2:not	>@Y/Ma
b2:notice	9JAZ;m
b2:notre	JMFNGb
b2:nous	GEN]M;
b2:now	]GT@OB
b2:number	aLGN2V
b2:nur	>JC_=W
b2:o	WEMC>P
b2:obra	FI]J<N
b2:off	T;JPWM
b2:offer	DH>KAg
b2:office	IH7=X[
b2:ohne	TL9SDZ
b2:old	PCGG8a
b2:on	OD4QOa
b2:only	8JSEWQ
b2:ons	=J0Xa<
b2:onze	<B=IBl
b2:op	.UOA2h
b2:open	?GKGTZ
b2:or	HM[:aI
b2:order	0_IIKQ
b2:ordinaria	[GCJj1
b2:ore	<GeCFC
b2:original	>MEMEg
b2:other	DKFJ;c
b2:out	X84A,a
b2:owe	NH>KC^
b2:paga	hMCHE8
b2:pagata	_L=FDJ
b2:page	<JCMPb
b2:paid	ZDUB>J
b2:par	Nc7O=E
b2:para	HI8AcI
b2:park	8KEIPf
b2:part	HG3TZV
b2:pas	WC6MEa
b2:pass	BKaFED
b2:pay	PB>E;_
b2:payment	I[6F?Y
b2:pension	PG<L@^
b2:per	VNP@4R
b2:period	KELa<P
b2:periodo	JC,IFm
b2:pick	8J7E_Y
b2:più	[H>bE;
b2:place	8JUK[G
b2:plan	87I6Va
b2:plazo	_A4A:[
b2:please	_HST6W
b2:pm	GI<^XB
b2:policy	9@QCAa
b2:poll	@MDM=f
b2:por	PY>D?S
b2:post	VIBL@Z
b2:pour	OJNDh1
b2:prei	CG6G?l
b2:premium	THhLJ9
b2:prend	CFaGAF
b2:present	JLeMK;
b2:previou	FLCLLb
b2:previsto	@]HJIQ
b2:pric	DL5IGl
b2:price	E4LGCa
b2:print	?K@LaO
b2:prochain	XS?J^4
b2:que	L>XAAT
b2:r	L41H6e
b2:rabi	@CLFaF
b2:ran	EM;NLf
b2:rata	S4EH@X
b2:rate	H>FIFb
b2:rd	LD:LGa
b2:reach	bD>IHI
b2:read	GNDOBe
b2:receipt	>LFKPa
b2:receiv	%HJJC~
b2:record	DM4MGo
b2:register	a>ZM9G
b2:registration	_JeHC4
b2:remain	MFh@O6
b2:renew	:=WWAS
b2:renewal	ODIO;^
b2:rent	fA7JS@
b2:report	HN@KSX
b2:resident	EK^V=A
b2:resta	KMCEGd
b2:reste	>IEb?L
b2:return	=JXIPM
b2:ring	ZJA;i8
b2:rs	lEEI<8
b2:run	+BeGXH
b2:runs	W>TD>M
b2:s	0DnF68
b2:sale	BD1EVf
b2:saving	Ma@MGH
b2:say	1G2UhP
b2:says	XFDJ>U
b2:scadenza	@DfBE;
b2:school	aF<E8W
b2:se	;WV-<[
b2:season	4HRG;g
b2:second	QF@H3^
b2:see	VI;K7U
b2:send	aF.B=Y
b2:sent	FKAKMa
b2:sera	<g?@3V
b2:seront	5DXITO
b2:service	:=bA&V
b2:set	F9BJCh
b2:settle	nL;B>4
b2:shop	YIDK<]
b2:should	RC5G-a
b2:show	CLBNEf
b2:shut	7KaKBE
b2:si	HIS&SS
b2:sie	OC:LaN
b2:sign	0G+SNj
b2:sind	aE=B9V
b2:slip	BNSFb>
b2:so	ME;G:c
b2:son	DHhEH9
b2:sort	iNELC;
b2:spend	9K]EOM
b2:spring	iI@JCI
b2:st	e8VHa7
b2:stand	GI_J=U
b2:start	P@_Fa9
b2:stata	F>EMGh
b2:statement	7KFLHt
b2:station	>L=FXZ
b2:stay	8HDD=g
b2:still	mFEIB8
b2:storage	EI?KDi
b2:street	5I8IaU
b2:student	>JANGf
b2:su	^UEB4E
b2:subscription	;e]@I4
b2:such	TJ9H?]
b2:summer	hI8Gd5
b2:sunday	SKDK<]
b2:switch	?CWEIQ
b2:t	EHVa@C
b2:take	j9*D9O
b2:taken	Sa7MFU
b2:tard	[MAG]4
b2:tardar	_KIUC?
b2:tarif	=F?LEi
b2:tarjeta	FiHEE3
b2:tax	RBTE;P
b2:te	SKRa:G
b2:teilen	M@BGJ[
b2:tell	6H2^a)
b2:ten	Q9NRaB
b2:tenancy	JL7NKl
b2:term	BAU>KV
b2:termijn	aeBG<5
b2:termin	kD3FO9
b2:test	5@THPP
b2:text	?J<DTX
b2:than	TK<>a?
b2:that	HCIbf7
b2:their	OI:BSZ
b2:them	RJVH<P
b2:then	ZI4LEb
b2:these	[A]NM4
b2:they	?KfL=C
b2:this	X8HMOO
b2:till	OEZD2J
b2:top	BYaF>G
b2:total	1:BEEu
b2:trial	AGDIJa
b2:trimestre	QK@GaA
b2:trip	DL2MFp
b2:troi	L8LMMZ
b2:tu	=Z<KaN
b2:turn	;N=E9l
b2:tussen	AFCMEg
b2:two	8@e9aB
b2:u	R7)g3X
b2:und	,@[X3V
b2:under	@LUDEV
b2:une	@_MIFJ
b2:unit	H@1HY]
b2:uns	@HZaL1
b2:unserer	JOHMEa
b2:until	-GTI9W
b2:up	VAT>-Q
b2:us	,CSa>h
b2:use	.ErD3;
b2:used	=IXMLW
b2:uw	'9?MWa
b2:va	SCb;O?
b2:vale	EKfF8B
b2:valid	;FTCWL
b2:validity	@FqG?0
b2:valido	HMdFD>
b2:van	,=dA+Q
b2:via	@CEKGj
b2:vigencia	BHFFBd
b2:vigor	@IcIAC
b2:virement	>EJMLe
b2:visit	@KMJ_K
b2:vom	FJSG:Z
b2:votre	=]FW-S
b2:vous	W:+Dj;
b2:válido	CMIDCa
b2:was	ED9JHl
b2:wasser	JE>LGi
b2:water	WHPF=Y
b2:we	FUGN@Z
b2:we'll	a6TH4F
b2:week	a<SF^6
b2:wenn	NIK]>G
b2:went	@><MHm
b2:were	NF:H<a
b2:when	UMHN>X
b2:which	]X2I[G
b2:who	6L=KTd
b2:wie	SL7<VT
b2:wij	=I=@]U
b2:will	@KH@]U
b2:wind	>J]KDK
b2:winter	EMJNEc
b2:wird	5S6D:m
b2:with	A>TBEc
b2:withdrawal	ZD=Fa@
b2:without	aID<RK
b2:wordt	?^@HTD
b2:work	?HIHaK
b2:written	:N<_WJ
b2:y	HVfYH0
b2:year	>AaB:O
b2:yearly	BE@NHk
b2:you're	:F?ETf
b2:your	XO9@2d
b2:zijn	=D=]<Z
b2:zone	>K@LHe
b2:zu	eFHFE?
b2:{x}	^SK=BL
b2:¤	RN8D?e
b2:à	P8IKSW
b2:ça	bIWGD=
b2:è	38*@ae
b2:échéance	d5UIDD
b2:était	7G:IFn
b2:été	?76SBn
b2:überweisen	AIGIIc
b:!	R[<<cB
b:#	aLODEU
b:%	[CO=(X
b:.	VZI@OL
b:;	_Y>,cB
b:?	,Z1XV_
b:aa	:GJMDf
b:aan	7K@YaT
b:aangifte	@K;DWY
b:aanslag	VF>F@X
b:ab	DU3;Fb
b:abbiamo	DB>D<l
b:abbonamento	C<R::[
b:abbuchung	_TC?=/
b:abc	:EaICJ
b:abende	5H>H7m
b:abgelesen	BIELIg
b:ablauf	?FfF>A
b:able	TL]C9F
b:ablesung	ED?LAj
b:abo	<ClA5J
b:abona	nMG>=6
b:abonado	9K7JJm
b:abonará	N=<D;a
b:abone	gHKFC7
b:abonnement	GETU4V
b:abono	.7w;7Q
b:about	);J=c_
b:above	_Ca@.D
b:abre	;BOH=_
b:abrechnungszeitraum	>J9IDm
b:abri	;K=;l6
b:abroad	UJ;C]V
b:acaba	T<v>1"
b:accept	S<OSc2
b:acces	4GrA53
b:accident	8ECCDm
b:accord	?IFG]R
b:account	_S6N?O
b:accreditato	?@B?;n
b:acct	G^@NHL
b:ach	6FFMFn
b:acompt	sSEIE(
b:action	:a=I9X
b:active	>GaEAG
b:activity	?K:JGj
b:actual	8=^A9Y
b:add	_G;LMF
b:addebitata	>Z>J=T
b:addebito	7w8B>.
b:added	2R3H8s
b:addres	2DJAHj
b:adeyemi	=i<GDD
b:adhésion	FE=QYZ
b:adjust	GNFNDb
b:admission	VI;B8d
b:admit	4CdG6J
b:admitt	JHCJ?d
b:adult	ABaH9G
b:advance	aB4I>S
b:af	+jc8S.
b:afschrijv	1r<F@6
b:afspraak	DIAAp0
b:after	TC]5<O
b:again	N>FAOa
b:age	?I<I?k
b:agenc	EDDK>f
b:agent	HG<BOb
b:agm	OC2B-e
b:agre	SQa?4G
b:agreement	4EbVDN
b:ah	>DGAWZ
b:ahead	eA4EFL
b:aid	2DVAaN
b:airline	?M@JCd
b:alarm	BJB>Sa
b:all	PNL?JS
b:alla	G7_ALI
b:alle	H7>5Ei
b:alleen	>GaTLA
b:allgemeinen	IL?GDd
b:allo	.AbMYG
b:allotment	QJ[I@J
b:allow	NBaE5K
b:allowance	<KELLd
b:along	RGFK8]
b:already	@K>OLi
b:als	lWQRB0
b:also	SLNR[;
b:alta	;>@JFl
b:altri	Q[a;:I
b:amend	IMANJe
b:amende	lKGNM6
b:amount	fB7D8N
b:an	MM:HW^
b:anche	5@C[J_
b:ancora	3>[0YO
b:and	OL]D]>
b:ander	8aKUTF
b:anderen	>e6B<P
b:anfrage	MNDNFd
b:anmeldung	8F.>lH
b:anneli	:A<I<s
b:anni	FHiHX3
b:anno	8M_aS;
b:annual	L:I:^N
b:annuelle	=9N=TY
b:année	7;V=ZM
b:another	S8aMM@
b:ans	5?_<WA
b:answer	@F6A8o
b:ante	X0KYe0
b:anterior	>ANIGe
b:antrag	<F]8]E
b:anträge	?H=EcB
b:anual	FJk:N:
b:anualidad	E]iGA0
b:any	N;1NaS
b:anyone	OL<?dI
b:anyth	dCK=Y5
b:anzahlung	]GDG>L
b:apertura	AL=GXX
b:apk	6DND<a
b:app	T@AZY8
b:appeal	><16rC
b:appear	FK:KTY
b:appel	aD?K<G
b:appli	RD[G@L
b:applicable	GG;NLi
b:applicant	9M?KAj
b:application	NE(=Qc
b:apply	DG.Aa]
b:appointment	0BJFXR
b:approv	F=GCT_
b:approval	?IcL@C
b:apr	bA8E;E
b:aprè	8>a]2D
b:apt	=O=NJm
b:are	^@NFNK
b:area	LMGOEb
b:arequipa	BE>KCc
b:around	=:HD+q
b:arrangement	aEVG>J
b:arrear	9:6?<r
b:arriv	M@*A+y
b:arriva	VD_C>J
b:arrival	4;+Cm<
b:arrive	M8Y:6]
b:arrivera	D>ZLJW
b:art	6?E=aX
b:as	KLaD<M
b:ascensor	bIKJI?
b:ask	P@H6dC
b:asked	O?3M*d
b:asking	BK=?9i
b:asks	^I9ZAH
b:assess	8E=LEp
b:assessment	QF+:aS
b:association	:KEK]S
b:assurance	N@HW>X
b:atención	D?AJDh
b:attend	M?+@^U
b:attiva	EJa;=T
b:attorney	QMeLI?
b:auction	1J;L9w
b:audition	@LCLZM
b:auf	9=_UIO
b:aunt	[N;NMV
b:aura	?c>IPH
b:aus	)>_P5b
b:ausgabe	=?OJ>[
b:ausgestellt	BKENCi
b:aussi	C?XF8b
b:australia	BMOL@a
b:austritt	:HAb=W
b:auszahlung	"6/D2~
b:auszug	JKAGHe
b:authority	YN]LN>
b:auto	MUMi78
b:automatic	.i8C@L
b:automatically	ES=UBb
b:autopay	'qGC>:
b:autumn	E;Ua6Q
b:aux	BNR9:]
b:available	N>QA=X
b:avant	T1L]X>
b:ave	PMaMHC
b:avec	iDQAP:
b:avenue	FNHOIa
b:avez	T7EMTN
b:avis	AA<[;a
b:avise	:M=Ci:
b:aviso	H<.a3e
b:avoid	QH9a6R
b:avon	BH>F?l
b:avíseno	;M9gP>
b:award	LAOD/a
b:away	D6R=<a
b:año	=HPc7H
b:años	HElDD9
b:b	B3e=[C
b:baby	@A3FFm
b:back	5<N>iV
b:badge	4?l>=C
b:bail	2?XP8S
b:baja	3@bh*>
b:balance	TJVG;R
b:ballot	*H1FiL
b:banco	SeHD=:
b:bank	P_-9LT
b:bar	[H4C6[
b:barca	?IaT9=
b:barcode	/M=NDo
b:barn	AMGMEa
b:basta	<5Qn-9
b:bay	?G;X[Y
b:beach	AJTM?Z
b:bear	_K9LZC
b:because	R=]F:K
b:bedingungen	JJ=YE^
b:bedrag	_B06/Z
b:bee	RK<If<
b:before	U>OIQN
b:befristet	=KM>2^
b:began	3C2F>y
b:begin	@?PCSY
b:beginnen	]ZCHY:
b:beginnt	>G>I?k
b:begint	C@>FdD
b:begleichen	sGHCJ/
b:begun	WJXH?H
b:behandlung	ALFNKd
b:behind	NBa@TI
b:bei	N[Y5JD
b:beim	ME<COV
b:being	X:JR+V
b:beitrag	;L>GAm
b:bekommen	0IEBXe
b:bel	EL>YFY
b:bell	_I?H8I
b:bellinzona	aG8F@Q
b:below	<]8[YG
b:benefit	J=bF9L
b:bent	4[4=TU
b:bereit	;DXI>]
b:berth	mCAW?=
b:bescheid	ZD2<]L
b:besprochen	K@?FaQ
b:betaal	oJC@65
b:betaald	P:Z<9R
b:betaaldatum	N:BEEY
b:betaalt	eaB?65
b:betal	M]_B7?
b:betalen	c7X>N=
b:betrag	[e444D
b:betreff	BIIMIc
b:between	?E;IRk
b:beurt	??:Hg=
b:beyond	5G_E3N
b:bezahlt	2ALIEn
b:bicycle	<KEIaX
b:bien	]:1>7^
b:bij	7W[[BE
b:bike	?AXE_H
b:bill	g?:I5U
b:bin	9IRHRR
b:binnen	dEZB:8
b:bins	=C5KBo
b:bird	4D9K?s
b:birth	ILDMJi
b:birthday	RKMJ?V
b:bis	D9[SUJ
b:biscuit's	BJELAd
b:bit	c9aLF9
b:bitte	a>>Rg&
b:bitten	YE@=_6
b:bleibt	BIJADa
b:blijft	US]B4G
b:bloccato	@P5F@j
b:block	(E]FVR
b:blood	6B4D]U
b:blue	@FXAQS
b:board	C@2BdV
b:boiler	B:M@Q[
b:bolletta	FW?KE[
b:bond	F8YK9W
b:bonifico	Z<8<6W
b:bonu	;EHBYZ
b:book	U>A>Ka
b:booking	?L@LUT
b:booster	:F;GgD
b:born	AG>ICo
b:borrow	XH^A?A
b:both	sF7EL7
b:bought	L<7E7j
b:bowl	MKVD7Y
b:box	C+]YCP
b:boxe	6C>H]W
b:boîte	YW2B<a
b:branch	>D0F[i
b:brandt	SI>LF]
b:brauchen	R=L^Y0
b:break	@AORj8
b:breakdown	EMaKMB
b:breakfast	UJ;KNR
b:bremen	BLFMHe
b:bridge	9GDIAe
b:brief	3CN6Te
b:bring	o<":GL
b:broadband	EXIJ9_
b:broker	Z<<Fb<
b:brought	OE>JWV
b:buchen	[i?CD"
b:budget	>K@NFm
b:build	PASG:R
b:builder	LM1G>k
b:bureau	_KBH;T
b:bureaux	GK=XA]
b:bus	M7LDSV
b:busines	XANB;Q
b:but	aDI3HN
b:buy	6G.B?u
b:buyer	YF8JaH
b:by	]AAIaI
b:c	UHJ5EU
b:c'est	bX_a7,
b:cabin	@M^NIX
b:cad	@TDMMY
b:caduca	68c@;J
b:caja	RB=><f
b:cake	QH8K9a
b:calendar	aB1BTG
b:calendrier	;GCHEi
b:call	aFLNAE
b:calle	BKMI?a
b:came	HB2H:p
b:camp	.@*AhL
b:can	P=EHOY
b:can't	4<c-YQ
b:canada	I>a:7M
b:cancel	/?Ck[<
b:cancele	FM@aFC
b:cancell	I<LX=U
b:cancellation	EB.cUK
b:cannot	aLaJ8?
b:canone	Fg-@5Q
b:cantidad	fKFJEA
b:cantine	SG?C<V
b:caparra	IaFE@T
b:car	??[LMQ
b:care	DCc;ML
b:carga	5n<GC:
b:cargará	^Q=E?E
b:cargo	Db/>UI
b:carnevale	KJ@J^I
b:carol	BKFF>d
b:carri	CS:;Wc
b:carry	NELh2E
b:carta	+tCF.J
b:carte	GNS4<[
b:cas	CLU:_R
b:casa	5G68lQ
b:case	J9;dCV
b:cash	n<:@"H
b:cashier	aL;L8U
b:cassa	[FR<Q>
b:ce	0KTSQN
b:ceas	>CsE>/
b:cease	1BzI9)
b:cemetery	FJFI@_
b:central	>IWVa<
b:centre	FIE<R^
b:centro	<B8EWY
b:ceremony	>K@MXU
b:cerrada	DH?I?h
b:cerrado	>D8B<l
b:cerramo	_E:K>R
b:certificate	)Ac=LR
b:certificato	DHJH8a
b:certify	;KTLG^
b:cette	b9:U6I
b:chacun	?jDIE:
b:chair	LF;HRU
b:chang	>:@;ea
b:change	"9J0z>
b:chaque	8P3=_a
b:charg	Fd"T5]
b:charge	aK3JKO
b:che	MW<PQS
b:check	KIN<@a
b:chequ	Je@GCE
b:cheque	eN.:@L
b:chez	5@?4^S
b:chf	f48<5N
b:chi	.?NO-n
b:child	bB9SEG
b:childcare	FMbMD@
b:chimney	;JA>@i
b:chiude	>=jE<<
b:chiusa	8J9F;t
b:chiuso	AH7F8r
b:chiusura	DI;J;i
b:choir	MHaG;P
b:choose	)DT:n8
b:christma	MZ0C+[
b:church	SK@LEQ
b:ci	HJ8L[S
b:ciclo	ILaLFH
b:cierra	:;e=2P
b:cinco	<AgD@A
b:cita	7<@DDk
b:city	NI=L@c
b:claim	:N":ae
b:clas	=:a9QP
b:class	^H8I8Y
b:clean	EBKJ8c
b:clear	q;?:9@
b:clearance	6HKHBa
b:clerk	TJAF0b
b:client	[A+Y1Q
b:cliente	EJ?FWV
b:clinic	3EEFaS
b:clock	GK;J^P
b:clos	T<PAFX
b:close	K9UjZ3
b:cloud	:AhC6B
b:club	A9aS9W
b:clubhouse	UK=LaF
b:coach	TC3C2a
b:cobertura	Y=dE?@
b:code	99T:NY
b:colin	FI=J5j
b:collect	Nq"@Y=
b:collection	^W5D2M
b:college	^G]K==
b:com	K?[<QH
b:come	WUT=CM
b:coming	I:ACBc
b:comme	:X8EBd
b:commenc	/AUF=^
b:commence	8E9EYa
b:commencement	AH=LBn
b:comment	6J0@rC
b:commission	8FBI@i
b:committee	XG;9aL
b:communication	]IAH@O
b:community	8JDI[T
b:como	L_A]+M
b:company	ED8F8n
b:complaint	OI:I;d
b:complet	/AaH3]
b:complete	SI9<^I
b:completion	UE4H>X
b:compra	<DX>@V
b:compte	Na*a=E
b:compter	?CNF<c
b:compteur	EE;@]T
b:comune	DE9IAm
b:concert	>@;G>o
b:concessione	BFdG:E
b:concierto	JHGIaB
b:conclud	9EqD=3
b:conclude	AHiIC9
b:condition	FCV?LT
b:condizioni	HY7DIc
b:conferr	?I>L?f
b:confidential	BH7JAm
b:confidentiality	KNENNa
b:confirm	HD'DdZ
b:confirmation	>E@E<i
b:congé	:IMM4a
b:consegna	HJBMBe
b:consent	8K[@]K
b:constaté	_DFJ;M
b:consultation	PK8K>a
b:contact	FLZRa>
b:content	.ELHQc
b:contest	aO?JE_
b:continue	ZGaLX/
b:conto	2d531a
b:contract	<BbJ?P
b:contractor	7M<?9i
b:contrat	R>aB4P
b:contrato	J:bPDE
b:contratto	=A[HGQ
b:contribution	[A/C7W
b:controllo	W=?AXN
b:contrôle	7Ch7L?
b:copertura	@B[?2V
b:copi	LG9DeF
b:copia	@J=JVb
b:copie	>HMF]L
b:copper	^JTKa4
b:copy	4CO@XY
b:corn	=MINFg
b:corner	YFPJ?M
b:cornwall	IOJNIa
b:corporation	[C7H@O
b:correction	,I;Hl@
b:correo	9J1fGU
b:corso	W7m6&9
b:corte	=G@I:m
b:cosa	aaT@U)
b:cost	^O,DQI
b:costo	=ZXE9O
b:cotisation	7aAJHR
b:could	p@"<BG
b:council	.BJC+v
b:count	a?3BNQ
b:counter	c=A@Y<
b:country	BMcIE?
b:county	SGLJ:X
b:coupon	[?(DFj
b:coupée	IJ@I=i
b:cour	5BjAR@
b:courier	5G@J>n
b:courrier	;B@g:Q
b:cours	;GJJZV
b:course	.CBERi
b:court	L:a;TK
b:cover	J@bA>K
b:coverage	>@b<R@
b:crack	RKaLH?
b:crat	<K4_ZD
b:credit	B5TGDa
b:cros	>MVMGU
b:cross	@IGNEg
b:crouch	IJFMHd
b:crown	.EUGaG
b:cs	ALCLIe
b:cuenta	Ol)0TE
b:cumple	LFjHK7
b:cuota	a^E=8>
b:current	D<jCO@
b:curso	7EcGZ>
b:cut	i<%?LP
b:cycle	:?=HIk
b:d	A:ZB0V
b:d'auto	;K=;l6
b:d'envoi	?KEKBf
b:d'hiver	GJNL=c
b:d'ici	f1GXN6
b:dafür	AI5TVV
b:dag	;aV@XD
b:dagteken	GF=KBm
b:dal	4QEUH^
b:dall	IIBD?f
b:dalla	8i6JCF
b:damit	MX5KVO
b:dan	3:]^V=
b:dance	AGCICh
b:dankend	C@IMLd
b:dann	F8@eV>
b:dans	[AaO7H
b:darauf	DLFd@G
b:darin	:M?FHh
b:das	JR]O/P
b:dass	LD8?_R
b:dat	JaQ_)H
b:data	?aM?4U
b:dated	IF@F?k
b:datum	K8CVQV
b:daughter	MG9K@g
b:day	O@IEVT
b:days	cGT?3G
b:dd	XA<K?]
b:dead	6JbM;J
b:deadline	R3)Oi>
b:deal	8;W?4Z
b:dear	N:V<EV
b:debe	f?PP*D
b:debit	U~)=9+
b:debt	eH:IDE
b:dec	?JHN?k
b:december	EEDLFb
b:decide	CL8@9h
b:decir	@HMa8T
b:decision	.I<@Ol
b:declan	TGE@L[
b:declaration	>HPDbJ
b:decorrenza	>AUH5a
b:deduct	Lh<KCD
b:deduction	c:1B2I
b:deed	5H>CIj
b:degree	?I7F][
b:dei	W;3?SZ
b:dein	<IND:a
b:deine	?E86?q
b:deinen	<T:CGf
b:del	?4OJUa
b:delinquent	l<0FB@
b:deliver	9C5EQb
b:deliveri	>I>K>l
b:delivery	H?QB/b
b:delle	T?:@[L
b:dello	[K_D=D
b:dem	R?P<=a
b:demand	bG>H?F
b:demande	?H9AXW
b:den	F[^@X>
b:dental	@GRE2e
b:depart	?J<LaI
b:department	:I5FRg
b:departure	8G9JQ]
b:deposit	c<6B4W
b:depot	JL=KQa
b:depui	3B0X4s
b:der	ST@@NU
b:dernier	98GUCe
b:dernière	D;aG=I
b:derrama	ja8G=(
b:derzeit	KGeHGH
b:des	K5GE]R
b:description	8FJKLn
b:descuento	;U?D<e
b:desde	II2T1h
b:deshalb	aJ]?6?
b:desidera	;IZJRN
b:detail	D<[A_G
b:detalle	:G?BaR
b:deux	V8aTF=
b:deuxième	a_AKE9
b:deve	YCPa)K
b:development	>M[JCQ
b:devi	9H7FXi
b:devolución	PC;E]H
b:devuelto	8CEMKm
b:deze	A@FYKY
b:dica	:FKZQ?
b:dicht	DI=E:l
b:diciembre	CQ?B@_
b:did	0J2IAx
b:die	@MIEM^
b:died	CLHNHc
b:dienstag	9B:@dF
b:dies	C:j[8:
b:diese	TE[>QE
b:diesmal	9YBZHK
b:difference	R^DK>E
b:digital	FJCNHc
b:dinner	BB:EVY
b:dinsdag	TD8@aH
b:dir	<I?KGi
b:direct	"e*?Jf
b:director	aLFI_=
b:disappear	5;cHa;
b:disc	IKaNHB
b:discharg	XF3F<c
b:discharge	WG1HGV
b:disclosure	CL@JHi
b:disconnect	:IdMKB
b:discount	a=J>3P
b:disdetta	9C6l@G
b:dishwasher	=K@LAh
b:disregard	.LIKDq
b:district	;K;F0p
b:dit	_ERVC?
b:dividend	.LFLCs
b:do	cWPYT+
b:dob	8C3H:}
b:doc	>MJNMf
b:document	8F<GaU
b:documento	HGAJ<f
b:doe	<H9][F
b:doen	U;4BO]
b:does	aJHMDH
b:doit	=FLYRK
b:dollar	^E>D+W
b:domain	0Cc==M
b:domiciliër	:i4A6K
b:don't	4AKaM^
b:donderdag	6;:AhA
b:done	9:L=Od
b:door	U/?X"a
b:dopo	BC3FbS
b:dos	iR,:CL
b:dose	%;4FdZ
b:dossier	2I;G?s
b:double	/D1EdX
b:down	Z>K>PM
b:dr	:>4CUg
b:draft	^X5BRE
b:draw	O;GGMa
b:drawn	e<;MEE
b:drei	I?cOHI
b:drie	_A_LE:
b:driv	2GTA^J
b:drive	3F[EOQ
b:driver	@JFIZX
b:droit	@EXS>N
b:drop	a1L6ZC
b:dt	[=:G4T
b:du	=CAK@r
b:due	Z;HCbC
b:dues	W^:F0G
b:dura	CJpB<3
b:durante	JIDLAf
b:durata	:Cz<7+
b:dus	Z[SQZ2
b:duty	aH=C@R
b:dès	@@UD2_
b:débito	8n2C=<
b:débité	5lEJJ6
b:décembre	;D=HgA
b:défaut	aJJ[=7
b:délai	M?]U8H
b:dépense	ILEMLa
b:déposer	ZE;D^F
b:día	NHX^(H
b:días	R>aJ<K
b:e	[HY=LD
b:each	Xa-CSG
b:earlier	8K^@OU
b:earliest	CH3CW^
b:early	1B<CEu
b:earn	2ERF9a
b:east	[NGN<S
b:easter	)HT@X_
b:eat	CK;J;h
b:ecco	HH?MDi
b:edition	AIHMGd
b:ee	<JBE8l
b:een	"DQZC[
b:eerst	=d<C7R
b:eerste	RaM<BD
b:efecto	?>@;6q
b:effect	:Ab?5M
b:effective	K>FC=a
b:eft	WD>J5W
b:eight	EHJG;h
b:ein	OKLh8A
b:einddatum	98zA8'
b:einde	ABrT?+
b:eindigt	?A_CBK
b:eine	d<EF/Q
b:einen	aSUR8E
b:einer	VIZS@2
b:eingang	bF??AO
b:einlösbar	:A_@5O
b:einschließlich	VC@aN;
b:election	9HPJ7_
b:electric	YILL:Z
b:electricity	3CaAKK
b:elle	6XRH2U
b:em	-=XA@a
b:email	3ET^WF
b:embassy	UKBH;a
b:emisión	<G;J@q
b:emissione	AF:KDj
b:emitida	GLAKLc
b:empiezan	GF>HMa
b:employee	FOKNMa
b:employer	&J7?=~
b:employment	@GVH?V
b:empti	^G:EaA
b:empty	OEN<FU
b:encaissé	7KMONi
b:enclos	HJ.E[T
b:end	O@SY3R
b:ende	N9]F8O
b:ended	;C9>:s
b:endet	H4aYM<
b:ending	HLj=:C
b:ends	16v@2A
b:energy	aAAA5P
b:enero	Oh>D:@
b:engineer	*>:FgO
b:enjoy	1EcD3_
b:enrol	HL:AZY
b:enter	6IOESa
b:entgelt	<E?GJk
b:entitl	2GVKAd
b:entièrement	IIBLCf
b:entre	421APl
b:entretien	6AL>cF
b:entri	cGE?a.
b:entrichten	eKAID<
b:entro	j88aa)
b:entry	W@^CIC
b:envelop	SJ8K9_
b:envelope	pK=HE1
b:envoyé	AJ@I=j
b:er	]I@CNO
b:era	398C8x
b:erfolgt	6XEIHd
b:erhalten	)=UEAo
b:erinnerung	CDEDEa
b:erste	La)B:X
b:ersten	jCFE<:
b:erstmal	;bf6C1
b:es	R5J^RH
b:esce	GC>J>j
b:escrito	GH4UWW
b:espace	BGRa<C
b:essensgeld	=_HHCL
b:essere	MG5VRU
b:est	K;OHOZ
b:esta	OBR<5^
b:estará	DHDG?h
b:estate	MJAJ9Z
b:este	JB:Y]P
b:estimat	4EDEV[
b:estimate	3K-H=w
b:está	7@f8@R
b:et	?[A/jG
b:eur	nR#>)D
b:euro	dg&I"H
b:even	USPX;M
b:every	S9><N[
b:everybody	HGXF:[
b:everyone	NJ:F6f
b:everyth	PJ7D7i
b:ex	0H7E<r
b:exam	HA2C^L
b:examination	LD-GbR
b:example	.=i^0?
b:exces	_G<IIK
b:exchang	;G7KCn
b:exchange	5B4H9t
b:execut	CK<KEg
b:exemption	;FiLF>
b:exercis	5K4IAq
b:exhibit	?L<LGh
b:exhibition	=L0I>t
b:exigible	m<@IC8
b:exp	'0t:.8
b:expect	T:<<"e
b:expir	7<b@9R
b:expiration	,=hD;B
b:expire	<6a@[?
b:expiry	"?qA;C
b:export	CMFNNb
b:extend	WEV3>K
b:extension	ZJ;LJa
b:extra	M7PEVS
b:extraordinaria	YI@KGU
b:eye	BJ3M]_
b:eén	YBTX8E
b:f	O:P?[K
b:fa	UW>B9[
b:facciamo	IHELDb
b:factura	LZ29i=
b:facturación	CM:H]Q
b:facture	ED>EOh
b:facturée	KMEMKb
b:factuur	O<WGDX
b:factuurdatum	EEEKEd
b:fail	1ESGAk
b:fair	HF3JVa
b:faire	gG8WR0
b:fait	:B@>2r
b:fall	g7TI9<
b:famille	FISB>W
b:family	LBWI:Y
b:far	5GjE>C
b:farm	<GGFLf
b:farmer	OG@KBX
b:fast	;K;M[W
b:fattura	JGVD<V
b:fatura	-CCJAs
b:faut	jJ>FF7
b:februari	Xc?KG8
b:february	cGXH<<
b:fecha	T=7OJZ
b:fed	8KFNKl
b:fee	gW2>;J
b:fees	~;@@)1
b:fell	:FFJ;j
b:fence	7C8E8m
b:ferme	^I?JDP
b:fermé	EHSJ>^
b:fermée	GGCLEh
b:ferry	SI7@7f
b:fest	aAUG?C
b:fetch	FDYGaB
b:fibra	9GbLIH
b:fibre	U?7K>a
b:field	5EOFVT
b:figure	Va?LHH
b:file	5^C;aV
b:filed	8JFF_S
b:filing	HH1Hi9
b:fill	P@6HaN
b:fin	F7XMTJ
b:final	hER=JA
b:financial	>KQLLY
b:find	@HZ<Cb
b:fine	jA%;HF
b:finisce	>SuA6(
b:finish	::q<#K
b:finit	AAr==0
b:fino	J9XUFK
b:fire	:HdJ6F
b:firm	PIHI;U
b:firma	k9,SCA
b:firmado	XIM>[D
b:first	[Y*>=V
b:fiscal	AL?MIh
b:fish	UKh?G=
b:fissata	G@DDbF
b:fit	WKcH:A
b:fitnes	EMBMFb
b:fitt	IA/E4k
b:fitter	QI:LAa
b:five	ZGB@[D
b:fix	^EfE66
b:fixed	9Ao<IA
b:flat	9BS=XV
b:flight	9G3J,~
b:floor	8I3J<v
b:flower	BM=LaV
b:flu	=L9JbQ
b:fly	2AU?YS
b:flying	ZD<J;T
b:fois	MaLBS@
b:follow	T>)ANZ
b:food	5EIIKh
b:force	2Ba@3O
b:forget	1ITK6m
b:form	?@HPbH
b:formule	D>PW9Z
b:fortnight	Ya7JDD
b:forward	IF?DaK
b:found	a@4a9F
b:four	R>W>;U
b:fr	H_*@i<
b:fra	HHCK=h
b:fraccionado	b]NNM4
b:frai	A@3L_Y
b:fram	7D^H<J
b:frame	HMjMK6
b:frau	:@FDMc
b:free	7<V6Ia
b:freiburg	@J?MFf
b:freitag	XC8R]E
b:fri	X;)G^D
b:friday	T8ZPPE
b:friend	8HbE4R
b:frist	b@FK6L
b:front	bHEH<T
b:frost	[F9K=V
b:fue	?B7AAk
b:fuel	KIPL>W
b:full	_0MREJ
b:fund	Y:Z7"R
b:funeral	AE>G6i
b:further	L=PCHW
b:fällig	aMT<P6
b:fälligkeit	V/VB2N
b:fälligkeiten	h>GFGE
b:fête	^LLL>X
b:g	?C[E<V
b:gaat	LiC9-L
b:garage	XBSU+J
b:garanti	<RZ;=N
b:garantie	7>o?4;
b:garantía	CHZF;N
b:garanzia	@DRABZ
b:garden	7>A<.m
b:gas	8AJDXX
b:gasto	Z<5>]K
b:gate	JDYC'Y
b:gave	@E]D.V
b:gaz	DOJOIa
b:gb	FAnJ94
b:geb	CF?MBl
b:geben	BGZZI6
b:geboren	GGEIDb
b:gebühren	N;HGIX
b:geen	[9YFUB
b:geht	QMaP&G
b:geld	rQ5&/G
b:geldig	EEL;9a
b:geldt	>FB;>f
b:gemeente	W?7B0g
b:general	;JGKfC
b:generat	@IDF=h
b:gennaio	cBAMID
b:geschlossen	?GlA4;
b:geschrieben	<I?KGi
b:gesendet	GI?G;i
b:gesloten	AEDE3n
b:get	W;N3MR
b:gets	sHN<I0
b:gett	;A>M_O
b:gewohnt	?eLLK<
b:gezahlt	8GYIIY
b:gibt	TF6<WT
b:gift	AZ.?/f
b:gilt	S@b0*K
b:giorni	X@>9@_
b:giovedì	@A=Uf?
b:gita	6I:CgM
b:give	_>JaN9
b:given	[?BR"[
b:giving	>IX[7S
b:già	[?6@1_
b:gli	^F:G=T
b:go	S_J?8R
b:goes	Ke?=%[
b:going	R:KF;Y
b:gold	ABFH@d
b:gone	*AbA2R
b:good	H<d@>G
b:goodbye	1GbK@M
b:got	Q:W@_B
b:graag	cBO6Y1
b:grace	tC.a7,
b:grand	FMKN?d
b:grant	:9e=)V
b:grateful	mMJK?5
b:grati	4>93Pq
b:gratuita	8C67Ub
b:gratuite	6I56YY
b:grave	^M^NN9
b:green	8I^JWG
b:gros	5G4KFn
b:ground	^a5H8G
b:group	9KHH;e
b:grundsteuer	gC>H@E
b:gst	3X7[<b
b:guarante	2ElD8<
b:guarantee	9FfH@A
b:guest	8JTF8[
b:guthaben	9DBHJj
b:gutschrift	<BEMDi
b:gym	5ZgIC@
b:générale	?F=DSW
b:gültig	AFY@7S
b:h	U?W1FS
b:ha	B9SJ@a
b:haben	R6RRIN
b:had	2T-OEs
b:hai	]K:JDW
b:half	lJ/EOA
b:hamper	5^@MD_
b:hand	N;@PUT
b:happen	ja<GA1
b:harbour	Q6VU1V
b:hard	:K;d;R
b:hasn't	jH5U3F
b:hasta	S(]XN>
b:hat	/NU23g
b:have	Q?PNZD
b:haven't	DAd[J=
b:having	VK>DaB
b:he	W?(<ZN
b:he'll	LGZJ0U
b:he's	hG=IR>
b:head	SE@E8a
b:health	(X>=jO
b:hear	F>7U[T
b:heard	UJUE;N
b:heat	aHOF9L
b:hebben	@U[3;X
b:hebt	>=6AaY
b:hedge	8I7>Xd
b:heeft	3<Z>:V
b:held	Y=%DE]
b:hello	+DaE<P
b:help	e?CF<G
b:hem	>?AF:l
b:hemo	CJELJf
b:her	Q;36El
b:here	YAa=JE
b:hereby	GK_E9K
b:herinner	GGGLFa
b:herr	=F;FaK
b:het	ONWF>Q
b:heuer	aB_D=?
b:hi	R5QARO
b:hier	aH7]9G
b:hierover	AAAJBh
b:high	JMGL@a
b:hij	?R>F7j
b:hill	:JBLFj
b:him	DB;@U^
b:hire	[8c?2?
b:his	K<H9SW
b:history	3?=J]]
b:ho	?HXGVH
b:hoeft	6X::Of
b:hogar	9DGKKf
b:hold	S:b7O?
b:holiday	UH6C0^
b:home	@?=EWe
b:honour	KF_E:H
b:hope	QI9J5a
b:hospice	LF?I_I
b:hospital	dAbD1:
b:host	?=aG6L
b:hot	AEVD@U
b:hotel	_9-DVJ
b:hour	5G6FGy
b:house	PA_A5K
b:how	;aRMXE
b:hp	KL?LMa
b:hr	@N^NQH
b:hrs	>IWJ]F
b:huidige	IKaA<R
b:hurry	UFBH?[
b:huur	PRBC=^
b:hygienist	@J?LYM
b:höhe	WZ=HDJ
b:i	LHLB<^
b:i'd	zI9FL%
b:i'll	PC3B.a
b:i'm	(D-B3~
b:i've	TGBH7a
b:ich	a8<L:Z
b:id	8EHBaV
b:if	W@EF^I
b:ignore	"G;G5~
b:igual	fA?LE>
b:ihn	aaT;44
b:ihnen	A4:2ac
b:ihr	27n6@N
b:ihre	L8ROTQ
b:ihrem	R_JG9;
b:ihren	PDW[X3
b:ihrer	C=RBVR
b:ii	^U3F5J
b:iii	fSBKA7
b:ik	O@3@V]
b:im	:K]ILP
b:immer	_ITC@J
b:importe	ZO9=6Q
b:importo	Mj:A;7
b:incasso	Gh?I?;
b:inception	WL4IEb
b:includ	O8LWLP
b:income	>HKEgQ
b:increase	2CALKr
b:inform	>NGFSa
b:information	<]XE9F
b:ingangsdatum	IIILAa
b:inicia	D6^I@J
b:inicio	@B6CTa
b:initial	UMgNN1
b:inleveren	8Bg3Y0
b:innerhalb	b?<VDB
b:ins	FLINMa
b:inscription	<F>B[P
b:inspect	2EQE8i
b:inspection	*7^<GV
b:install	;<9IAr
b:installment	G7ILHa
b:instalment	cT1F?G
b:instead	BF.Gad
b:instruction	7K5k=A
b:insur	KGOB:X
b:insurance	%Bj;CS
b:insurer	9HJ=8k
b:interest	X5LC4V
b:internet	;FIGAg
b:interview	;H0D[Y
b:into	D;:TIg
b:introductory	1EkJE?
b:inv	:ICKHp
b:invece	XCOS9Q
b:inventario	5D4Fa]
b:invit	DL?ML^
b:invitation	DL9FPh
b:invoic	XK?J?S
b:invoice	PB8ICa
b:io	5H9=5p
b:ip	AHMNOa
b:isn't	aC[L8C
b:iss	@KSMGT
b:issu	'EH@3~
b:issue	@CJF4g
b:ist	U-_3_A
b:it	d>^DL;
b:it'll	4fPDNJ
b:it's	XOd=V0
b:item	3AFEiK
b:its	?N[=4Z
b:itself	ZZAP4N
b:iva	(ib=;9
b:ja	>[]>7L
b:jaar	4GnKI=
b:jaarlijkse	>7QC?c
b:jaarnota	GF5HBm
b:jab	?JAEZ]
b:jahr	eEFL9F
b:jahre	EHoEC3
b:jahresbeitrag	Nh=V?3
b:jan	VDKJ?P
b:januar	Rb]C@7
b:january	N?BIOZ
b:je	MQS-H[
b:jetzt	FYV78T
b:jeudi	EH@HWR
b:jeweil	X^QQJ6
b:jo	@DOK?a
b:job	:GVIB]
b:john	:NCMKk
b:join	GBB?+n
b:jour	S=I0bH
b:journey	?I^IKM
b:judg	DMDNDf
b:judge	YL>HAP
b:judgment	;MJNKj
b:juev	@E?JeC
b:jullie	:@R7YU
b:jun	iB;F?<
b:junior	_E;I;M
b:junta	C7*@fS
b:jury	>HUHYN
b:jusqu'au	D?S]HL
b:k	G<VF5Y
b:kan	-:F_[?
b:kann	8HN2cQ
b:kantoor	]AJM3W
b:karte	:QJ;9b
b:kaution	R?:C?Z
b:keep	bNa4O9
b:keer	]_9@4K
b:kept	KG8FT]
b:kes	aGBNDB
b:kestrel	>J7JTe
b:key	Q?a<b9
b:keys	EAk;T5
b:kg	UD:I@V
b:kick	a=@I?W
b:kids	GCAK>d
b:kindly	]CM:Z?
b:kit	VG>K=a
b:kitchen	VD==aK
b:kl	[I<K>R
b:km	9J;J;s
b:knock	aF8K?N
b:know	9DVZc0
b:kom	FIDG?h
b:komen	^A>G3a
b:kommt	NC.9eF
b:komt	U7=8]I
b:konto	]R.T;@
b:kontoauszug	AKFLIe
b:kontrolle	BH>JdC
b:kr	eF;J?@
b:krijgt	:;7>1x
b:ksh	fE8J0G
b:kun	JHEFa=
b:kundennummer	CJFNLf
b:kw	<BKLMi
b:kwh	8>_KFU
b:kx	?KNMJZ
b:können	-HZGXE
b:kündigen	FCgZ4,
b:kündigung	:FKc*Q
b:kč	dFBJF>
b:l	C;=G>p
b:l'abbonamento	6XQK:U
b:l'addebito	DZ@FAR
b:l'agence	MF=WZA
b:l'anno	?SN8aK
b:l'année	Z=SK0N
b:l'assemblea	HHEJd=
b:l'eau	IKBK>f
b:l'ultima	3ab@4?
b:l'échéance	ZBc<E7
b:l'étude	eFBJ=B
b:laat	5=WWY0
b:laatste	QKV[B@
b:labour	9FaE8J
b:lads	PLWL?N
b:lady	YL:KBQ
b:lamb	aH8K<T
b:lamp	<J=LZY
b:land	MC0BWZ
b:landlord	WA3=0b
b:lane	KEHF3d
b:lang	QB;B5i
b:laps	4?e<8J
b:lapse	4H]HBM
b:laptop	gHMLG;
b:larkmobile	BE:IAq
b:las	A4EER_
b:last	BMX@HU
b:lastschrift	9NFIG]
b:late	XH?="Z
b:later	b6MPW5
b:latest	iCF7GB
b:laufend	;EaIEH
b:laufende	FDo:93
b:laufzeit	BHk<@:
b:launch	9C5KbY
b:lavori	5E;A:q
b:law	XFFH=W
b:lbs	FKELDb
b:leaflet	IM9LJg
b:league	DKEKBc
b:leak	6GUGDa
b:lease	:I_JEN
b:least	FFU=HZ
b:leav	KQ8/Hb
b:lector	IK=KEe
b:ledger	ZI=JEM
b:leed	@J9K^M
b:left	IOa?7N
b:lei	<CPAbF
b:leistung	9FLKKh
b:lena	ILaF8T
b:lens	HEZH@V
b:lent	?M>M=k
b:les	TV*<K]
b:less	ZK>HXH
b:lesson	B8IW^P
b:let	K@ZNh'
b:let's	rGAC52
b:lets	:LlLC8
b:lettre	>FLj59
b:lettura	?G=@f@
b:letzte	Zb+1NL
b:letzter	OMO[1K
b:level	CK_N?K
b:levy	jD8JA?
b:ley	AF3D;t
b:li	SB=7OW
b:library	7ESGT^
b:licence	=CjI1H
b:licens	:HSALT
b:lieferung	aF[KE@
b:liefst	aJ98e4
b:lieu	9U3CQY
b:life	QKaFZ2
b:lift	U@=C.a
b:ligne	_=8?TO
b:ligt	=@6=Sf
b:like	oBII^+
b:limit	NBDE:a
b:limite	[;W]80
b:line	(@]:/[
b:list	%=C7^a
b:litr	:NDL4o
b:little	6FXFN[
b:live	NDTF5W
b:llega	AF]G<S
b:load	HQ=C3f
b:loan	gCBBNC
b:local	D==H>l
b:location	_FbXE3
b:lock	"0b:fA
b:locker	+Fh<SK
b:loculo	DJ[K@P
b:lodg	A3DBaV
b:lodge	WI4EaJ
b:log	CN@?aT
b:loi	EI@KEk
b:long	THS[W?
b:longer	LFd=NA
b:look	<84:ad
b:loopt	@Ob*1M
b:looptijd	EKiMI8
b:lopende	HCmHC2
b:lorry	TFPL9U
b:los	aO5JOP
b:loss	<KOLDa
b:lost	QBVB<P
b:lot	iE6IIB
b:love	ZL?GUE
b:low	:LLMXT
b:lower	:H[J<P
b:loyer	aQ0?<U
b:ltd	MM=NHe
b:ludlow	IL@LGb
b:lump	V4=JH[
b:lunch	AKFLCd
b:lundi	?G9[1i
b:lune	HFRCaB
b:längsten	]AW<;L
b:läuft	<>z444
b:lì	GJDNFf
b:límite	]>?^AB
b:m	?@fSCC
b:ma	A@,RaT
b:maak	hDA>W3
b:maand	;_RPBH
b:maandag	CD7YSS
b:maanden	/HkB6C
b:machine	?FGHDd
b:madame	@G;IaN
b:made	=?:BTl
b:maestra	RI=Ad5
b:mag	]A_F9C
b:mahnung	>EAJAi
b:mail	J9NVGS
b:main	>G2^?b
b:maintenance	VB:HDT
b:mairie	^G:C;V
b:make	g:E4IJ
b:maken	IIA<aW
b:malgré	FJHMKb
b:man	LBO>WO
b:management	PC8CRW
b:manager	@;A<Ee
b:mandate	7?CJSf
b:manufacturer's	FN<MKf
b:manutenzione	DJBK+s
b:mar	YB7F:S
b:mardi	;?4CcI
b:margaret	Y=bG9E
b:mark	@HI[;Z
b:market	VHYI?J
b:mart	P@1=S^
b:marzo	_>VIHB
b:match	8C6HVa
b:maternity	:JNMJc
b:math	7AHJbG
b:matrícula	jI@;CF
b:matur	J@e?3D
b:maturity	C>t>43
b:me	l:AOEC
b:meal	]MTBS?
b:mean	dOdBX%
b:medical	7FBAkP
b:mee	DK^@]:
b:meer	;H3YTS
b:meet	K=0ET]
b:melden	?I74eS
b:member	^S>>KQ
b:membership	/<eL3N
b:mend	>KYJ:W
b:meno	2Q2a:a
b:mensual	8ZRCDR
b:menu	5::IOq
b:merci	YD0Rh2
b:mercoledì	X?8RZH
b:mercredi	?CPIfE
b:mes	[[3dY0
b:mese	CMb.JL
b:mesi	2QhH'I
b:met	=UMX<W
b:meter	4@FCPb
b:mi	E9/b%f
b:midnight	WA[D7J
b:miete	aKT@4?
b:mile	8FRMFV
b:mill	RFNH@U
b:mind	PEV@RK
b:mindestlaufzeit	?>pEE5
b:mine	@MHLf?
b:mini	BC@LJf
b:minimum	ODrB?=
b:minut	5G7KY^
b:minute	>LCHPa
b:mir	mG0LD=
b:mise	:E<I>o
b:miss	n=5<KE
b:mit	7TVA^B
b:mitad	]_=G@8
b:mitgliedschaft	?Mc@CK
b:mittwoch	^D<W_8
b:miércol	CG9Vl4
b:mme	RGIA=[
b:mo	4:7aUX
b:mobile	M?SF9a
b:mode	AaAFDQ
b:modulo	1H9LcG
b:moet	j5,QJD
b:moeten	?@PV3[
b:moin	;Da6:Y
b:mois	(abSC;
b:mon	S;/NiB
b:monat	UYM>GI
b:monate	7>f[;=
b:monaten	HMaEKE
b:monday	UO1GRY
b:money	~:11'>
b:monitor	<IlJC9
b:montant	:r;FF8
b:monteur	8C?Di<
b:month's	W<J;9_
b:monthly	dK>;2K
b:more	7UOKGb
b:morn	]H@INJ
b:morning	ZJAN@O
b:mortgage	S;R>2Q
b:most	BI?L^X
b:mot	.>jWHB
b:motor	/BWD>Z
b:move	9=N=[V
b:moved	):AB[g
b:mr	[?1=RU
b:mrs	K@<A=g
b:ms	N?OGNU
b:mulhearne	=E>JFo
b:museum	6HIDU^
b:music	MNU[=G
b:muss	SA1bLL
b:muy	R<S^;<
b:my	U;?[NP
b:más	[Q4aDA
b:möchten	MH[TG:
b:möglich	:F6_N_
b:n	ZEJD=V
b:n'est	ZDeD7=
b:na	K@Xa1E
b:naar	69@[=g
b:nach	L:I<N[
b:nacht	LKGMBe
b:nachzahlung	]<IMLO
b:nada	7]YV6@
b:name	7<K:qE
b:namely	eMKNG=
b:namur	II>MFe
b:national	BM@MDf
b:nature	CKFLGe
b:nd	O[:FEP
b:ne	<LSK;_
b:near	CM4:]_
b:nearly	>JaNKN
b:need	SGIYY?
b:neft	ALKOJb
b:neighbour	:L<H@l
b:nel	WDWD:L
b:nella	DKFG:i
b:net	a>7D>F
b:nets	UH5J9Y
b:netto	cAEKJM
b:neu	KFUG?W
b:neue	[9R6CW
b:neuen	NPaQ4B
b:neuer	BZDI>Y
b:new	5WF@He
b:ni	@J]@<R
b:nicht	LPF]:P
b:niet	HC>dBS
b:nieuwe	/c,T^L
b:nieuwjaarsborrel	IG>@l7
b:night	J<@AfJ
b:niks	?9:98o
b:nine	CE:ICf
b:no	>ABWPa
b:noch	FBe1DN
b:nog	+SFY]J
b:noi	6_/^1M
b:nominat	;IKNJh
b:nomination	3J;<dH
b:non	V2Mf1G
b:nonostante	FLGKGc
b:noon	[CTST=
b:normal	GbOD5T
b:normally	8L6I;p
b:nos	'KRI9e
b:nosotro	5DHE6k
b:not	J9VFJT
b:nota	D]CJ9R
b:note	Q87V<b
b:noth	@L8A&s
b:notic	<G_K=T
b:notice	6?4rDZ
b:notre	R<[=IN
b:nous	WB=aSD
b:nouveau	>W4E9b
b:nov	FMHONb
b:novembre	5>?E[h
b:now	[9T>=M
b:nr	3=XKBY
b:nuestro	9B]ZBK
b:nuevo	AD1=Sf
b:number	a8D:eF
b:numero	9;[=+Y
b:nummer	@H6GQc
b:numéro	>JqCF3
b:nuova	A=VF:^
b:nuovo	8RB]DW
b:nur	4=GeEW
b:nurse	;LHBEe
b:ny	eDNOL=
b:nächste	CJ[9NK
b:número	Y^MHC>
b:o	W8<q6I
b:oben	IECLId
b:objection	+I5;z2
b:objet	CJHAFb
b:obra	:CGAOa
b:oder	aL>aM9
b:oduya	FNSKbC
b:off	OQP[<H
b:offence	+E4F;|
b:offer	/D1CRq
b:offert	TD<>8]
b:offic	CMENIe
b:office	LA5UaQ
b:officer	;JJEcM
b:offre	BB>E;k
b:oficina	?I>B8n
b:og	FHDKGc
b:oggetto	9BSGVQ
b:ogni	9?QC<g
b:oil	QB>KXT
b:ok	@=:LFm
b:old	5MC>9n
b:om	2<Ia/Z
b:once	]Bc=N5
b:one	mIMPA?
b:one's	3@ME7l
b:online	U75GaJ
b:only	@?aLQP
b:ons	>:EHRb
b:ont	BIJE:e
b:ontvangen	H?;IWZ
b:onze	L<*3Sf
b:ook	77WO1g
b:open	GA@B^[
b:operation	IK?IS]
b:ophalen	HJ?>WV
b:opname	KNKOGa
b:opt	5;2LhG
b:optician	INaM@L
b:option	KO=KUY
b:opzegg	DI9_9S
b:opzeggen	BFMl(6
b:or	WD?_;R
b:orchard	OH:J@d
b:order	MWC?3b
b:ordinaria	V@8Dn6
b:ordinarie	i>BKL9
b:ordinary	7H7M@r
b:ore	4Eb_1A
b:original	7J=JVi
b:other	[>U@IH
b:otherwise	aaRY9.
b:ou	^BWUP"
b:our	MA-C@z
b:out	>TM?L_
b:outage	GK:M>i
b:outside	3GPI2a
b:outstand	aG6JOF
b:ouvert	EIWJ?U
b:overdraft	9AdJFN
b:overdue	SC<I6a
b:overtime	3J@Ebd
b:owe	iB2F5J
b:owed	X<8E3T
b:own	<J:FMg
b:owner	^@2BXK
b:p	A>I?^T
b:package	SBlF>2
b:paga	c=G.[7
b:pagada	:=<IDl
b:pagamento	:PBFEg
b:pagar	kG@DD:
b:pagare	ZDHX;I
b:pagata	U;PB>U
b:pagato	B@.;=r
b:page	<?;HbY
b:pago	Pc3B<F
b:pague	nH6===
b:paid	WBPD<a
b:paiement	Qa8@EH
b:paint	MG9L=a
b:painter	;K9L:l
b:pair	>KDKHa
b:panel	:F?]6c
b:panne	HK;EBf
b:panto	DF>K5i
b:papel	WHD?]B
b:paper	2C]6[P
b:papier	@UQD9]
b:par	:e>aBD
b:para	Z-.aVL
b:parcel	FG2ENf
b:parcela	VDC_<K
b:parent	V?DLC[
b:parish	^IHI3U
b:park	M@HH[P
b:part	iA2N6N
b:parte	8bX@/L
b:parti	PAOH9W
b:partir	HIMV+a
b:party	9F;@Qg
b:pas	NV@P7a
b:pasa	7O7DfJ
b:pasado	?B6J]W
b:pasaremo	<hGMK9
b:pass	07wJ,A
b:passa	YX4@a>
b:passe	:c:Ia>
b:passera	:D9Hl<
b:passport	-B8@l]
b:passé	6?VD9[
b:past	cAhE9.
b:patient	SCJG0]
b:patiënt	INIOKa
b:pay	fF=D7Y
b:payable	^=0D;X
b:payer	eVT688
b:payez	c=?>:J
b:paying	a>9:PM
b:payment	Xb1@3W
b:paynow	]IIJ;J
b:payroll	4@@CWo
b:pays	C=2E8i
b:payé	W[;IAI
b:pec	GJC[@W
b:penalty	cHAC?I
b:pencill	8J@KAi
b:people	0HXEE]
b:pequeña	EMaT>A
b:periode	BEH??e
b:periodo	O<XA4U
b:permanecerá	DMAIAe
b:permanencia	<FmKH4
b:permission	8HOFJ[
b:permit	=FpAK5
b:permitt	7GIL9l
b:personalauswei	KLbKH=
b:peso	AFGKIb
b:pet	D?S<EY
b:peux	fIAE>>
b:phone	T@BLTQ
b:photo	BE6DeH
b:photograph	3K7EoA
b:piano	QCTB1R
b:pick	5Y?<^[
b:pie	_JAEa;
b:pileta	?KBICi
b:piscina	GJ>JDf
b:pitch	XFcF=>
b:pizza	>GAKbI
b:più	P8OZ.O
b:plaat	Da[>C=
b:plac	7>7=Wc
b:place	PKg<O@
b:plan	JHabT6
b:plann	>^8?<a
b:plant	9I>B:l
b:plate	4AVE:]
b:play	NGTH8S
b:plaza	2AXD:c
b:plazo	E0WORP
b:please	SCENaE
b:pledge	l@8KB9
b:pls	gJ>IP4
b:plumber	IJDI;b
b:plus	RJaYH:
b:podrá	<G;>aQ
b:point	(?:BLn
b:poli	6?a@=J
b:police	?J]Ha=
b:policy	7GdF>Q
b:polizza	X=OEOO
b:poll	9H<J8n
b:pool	2ES?0a
b:port	FJFJ<a
b:portal	7CHSdE
b:portion	fL:LAL
b:porto	_@9D>M
b:possession	9HgJ?A
b:post	D=D:Pd
b:postal	CMaLUB
b:postmark	jB4C4G
b:posto	DHfKCB
b:pot	RGAJ:a
b:potato	YKFJ>X
b:pottery	CIKH<a
b:pound	dLA?8H
b:pour	S;XXIG
b:pouvez	<FKPaH
b:power	EEcH2K
b:practice	ZCWL;G
b:praxi	DNAH?e
b:pre	-bPDaE
b:precio	,9AJ1t
b:preferisce	I<R[EC
b:prei	5S+>5w
b:preisgarantie	:C]<5N
b:premie	:W9JEZ
b:premier	[T6>6N
b:premis	1El@:A
b:premium	i;U>9A
b:première	6eLE7M
b:prend	CEgC@@
b:prepaid	O=RKVP
b:prepar	0E7IA|
b:prescription	AFc@?L
b:present	IOzF54
b:presentar	6H4<dQ
b:presente	JE1[RQ
b:president	=L?MBm
b:pressure	@G:LAh
b:previa	EG@I?e
b:previou	0D,HA~
b:previsto	9^HEZD
b:prezzo	8QF7,o
b:pric	2G9C1v
b:price	JS:@)i
b:prij	8RBQ1c
b:prima	RSKU"X
b:primary	CMANFg
b:primer	5YSB9[
b:primera	iU;I>5
b:primo	FQYI@N
b:principal	UK7FZN
b:print	V>C=8_
b:printemp	BH>AYY
b:prior	[KU?CG
b:pris	EIFGHb
b:prix	=BDA8j
b:prize	6J9I8p
b:pro	k5A=<B
b:process	5E;L=p
b:prochain	B_Z5P;
b:prochaine	PR;RPQ
b:produc	EFENJe
b:product	1DiY6<
b:program	DOYI@T
b:programmata	ILFN<g
b:promis	LE4@1a
b:promise	7FkC:@
b:promo	>GKG:^
b:promoción	EJ6JCk
b:promotion	EI7LJj
b:proof	4J3?o=
b:property	^B4GWZ
b:prossima	8S5DP_
b:prossimo	Wi.<R.
b:prot	GMFOKa
b:protect	3IoC6:
b:protection	BAuG>-
b:prova	AEiHF8
b:provid	dMJMEA
b:provision	aKJNLC
b:provvedere	aH==@M
b:prélevé	:t@TF)
b:prélevée	9hDKF=
b:prélèvement	a_+<F6
b:présent	dG@SV;
b:prévenez	@MANa>
b:prévu	T:=KYS
b:próxima	DaJ<SJ
b:próximo	XdITZ+
b:ps	AFXC@[
b:public	3V<M@g
b:publish	<D:D;m
b:pued	YDR7ES
b:puede	f;+Kc4
b:pune	FLAMEg
b:purch	;LNOOf
b:purchase	;;SE;f
b:put	]L*OLR
b:può	SC7^]C
b:póliza	M<D:=e
b:q	MI=L<e
b:quarter	a>?B7O
b:quarterly	=BZIIa
b:quay	:MAJEe
b:que	]>LNYC
b:queda	+8W>8i
b:quello	9:V9UT
b:questa	DIAX9Z
b:question	7KT@ZO
b:questionnaire	:K:Gp2
b:qui	0MBe3W
b:quiere	;GXVS:
b:quindi	eTY>>5
b:quotation	6L5L<q
b:quote	_@/B9_
b:r	aP4ADT
b:rabi	2;P=eD
b:raccomandata	@KBa?P
b:race	VE6J6Z
b:railcard	GImKC6
b:rain	8E;K=m
b:rais	0E@HXm
b:ran	@K0KDq
b:rappel	;B7HTa
b:rata	]V7=/O
b:rate	SQR=AQ
b:rather	PC:XSB
b:rating	YK=LER
b:rawcliffe	WL;LFa
b:rc	>BJHWZ
b:rd	_S2C<N
b:re	I@7CP^
b:reach	O8UPLM
b:read	8;9>ga
b:reader	HJbM=A
b:ready	7M-BQe
b:real	[E>IZB
b:rebate	JE8G:c
b:receipt	PE.CO_
b:receiv	R<5RJZ
b:recepción	OHIOg3
b:reception	_KBZ@D
b:recevrez	5AHJ:m
b:rechnung	UN@GET
b:rechnungsdatum	:HGLGl
b:recibido	<DDLFm
b:recibimo	LE8HZW
b:recibo	Ye2=7@
b:reckon	KGNH>[
b:recommend	8CbG3H
b:reconduction	;E5k9F
b:reconfirm	>N^IRJ
b:recordamo	aGG]E;
b:red	AJaM^:
b:redeem	DFQ?6_
b:reduc	aKbKG>
b:ref	/ETHCa
b:reference	WG7JPP
b:referencia	ZM]IJ<
b:refresher	9IWE:Y
b:refund	/@-EL{
b:reg	?KFK:e
b:register	>5D@fV
b:registrar	TG;FKX
b:registration	_<[>/D
b:registry	KJ?IUW
b:rego	IDcE5L
b:rehearsal	PG:FNY
b:rejeté	=@BNLi
b:reken	7XGF@^
b:releas	?D0K:l
b:release	<FAM?l
b:relevé	533;Vh
b:remain	[XX=<?
b:remboursé	?L?A@f
b:remettre	gIIH>?
b:remind	QLaVJ8
b:reminder	-E7JPt
b:remise	:JIBeD
b:remit	[I8E7Q
b:remov	:B@G_T
b:ren	8FXGEP
b:rendez	NI?CI[
b:rendre	S@=>p(
b:renew	MSSd+@
b:renewal	A3]a"O
b:renovación	58W]N@
b:rent	dB,;;W
b:renta	AG>C:j
b:rental	=hYDL:
b:renueva	?[NVJJ
b:reopen	:F7F;m
b:repa	BJLNMb
b:repair	)DCB1n
b:repay	cJ=C;I
b:repayment	x4*=14
b:repeat	DK_K=T
b:replac	3ENC6n
b:replace	_ING:R
b:replacement	]G@S1Q
b:reply	,B<JWa
b:report	A?FCY^
b:request	Z80UZN
b:requir	P<n3,>
b:reserv	9MJKQ[
b:resident	8DTS5X
b:rest	o@EG(B
b:resta	8D6a3a
b:reste	[U8a0N
b:restmüll	EJGNEh
b:resto	p=?FE6
b:result	1BOG/n
b:retail	CKDMId
b:retir	CJ8J;l
b:return	7>5Fba
b:rev	9FCJ>n
b:revenue	UD>L?S
b:review	"4"<Z|
b:revisión	=E5CVa
b:reward	5C_KHQ
b:reçu	*=R[7_
b:rhône	GIEJGg
b:ricevuto	@C7B>n
b:richiamo	aD?KSG
b:ricordiamo	ILOJ@a
b:rien	6Q^=AZ
b:right	WVI<PK
b:rijbewij	MNkIG1
b:rilasciata	GEaI>I
b:rilasciato	EFOI;a
b:ring	WE.KTM
b:rinnova	>UD?=_
b:rinnovo	D_:YZ7
b:rise	E>;EFh
b:risulta	HU2C>i
b:river	>LXKVN
b:road	?AU@LV
b:roam	9D<LFm
b:rogamo	bFCBR>
b:roll	8B*EZd
b:rond	ZY173T
b:roof	8CP@Gd
b:room	G=S;^I
b:rota	7JAGSa
b:round	R?+DR^
b:row	ZHSF6H
b:royalty	XI>K?U
b:rs	ZC0CBX
b:rt	2GELHn
b:rue	_K;IAK
b:rufen	CKSZN>
b:run	L4QCOT
b:runn	7KTKG_
b:runs	GKWC6V
b:règlement	lZ9879
b:régler	mI=67@
b:réglez	^>C>FK
b:réglée	?WHKKR
b:réservée	EEaCFQ
b:résiliation	KEO^;C
b:résiliez	;J<n;:
b:résilié	?=S=C[
b:révision	7@:HaW
b:s	O/_>^=
b:s'achève	HGqCB/
b:sa	6@aDcD
b:sabato	3;G;n=
b:safe	W?VL<J
b:safety	AKgJB:
b:said	eF:FID
b:sail	CB[I7O
b:sailing	CMJLJd
b:salari	BLEOMa
b:salary	DR)KBg
b:saldo	G1S@?c
b:sale	5K"B?~
b:salt	:K<KZ^
b:salvo	MN:cCF
b:same	SY/BPZ
b:samedi	=@7FaI
b:sample	AI<KY_
b:samstag	FJ@<bK
b:sans	P7cJj"
b:sarà	+PU=Ma
b:sat	E:;:hE
b:saturday	^H8?_@
b:sauf	N?Ph:5
b:save	;HALDj
b:saver	9HhHA>
b:saving	BaCD9W
b:saw	7G6JCr
b:say	PcKYW4
b:says	a4X>X@
b:scade	e8i=;%
b:scadenza	cVWR+.
b:scaduta	A;>HDn
b:scaduto	@G;HW]
b:scaffold	7E9G9p
b:scala	;C3GdG
b:scan	3@1?aX
b:schedul	Rf0?.A
b:schedule	Z5:Ee=
b:scheme	1CPB4n
b:schicken	BKXE_>
b:schließt	CDn::5
b:schon	UA<BCa
b:school	>=VINV
b:schreiben	EL5d8]
b:schriftlich	JNRTU;
b:schrijven	Os.486
b:scout	NJIK;_
b:screen	5ETDZS
b:scritto	9F=LLd
b:scuolabu	WFaLGA
b:seal	5EaI@O
b:search	>I;J<j
b:season	D8ZXHO
b:seat	oG5>W<
b:sech	AKaDDI
b:second	~:,C%9
b:seconda	U41D;a
b:secretary	NDH[a;
b:secur	RIWG?O
b:security	BCUI<X
b:see	f<XD7E
b:seed	OD?ECa
b:seen	MH8C7k
b:seguir	9Jd[;7
b:seguro	M33J6j
b:sei	AA7Z7f
b:seis	FGcAAG
b:seit	=@2A?~
b:seizoen	S>^Y5;
b:selbst	[DX?OE
b:sell	2FLX7_
b:seller	CI<H<f
b:semana	@H8G8p
b:semester	PE6XWQ
b:semesterferien	GMDMHa
b:semestrale	W@<EWN
b:semestre	TYf=<9
b:senior	ZF[H8I
b:sent	;A1EIs
b:senza	?KJJb>
b:sera	"hP1"e
b:seront	V>N@VK
b:serv	1F-b1k
b:servic	6CQ@Ha
b:service	H2^DGS
b:servicio	5@Y:<Y
b:será	3XS:KV
b:session	P=IAXJ
b:set	c-2:5[
b:settl	VA5@,a
b:settle	~A(8"/
b:settlement	tC9D<1
b:setzen	o@>FE4
b:seven	_AGK=O
b:shall	CS[3:W
b:shar	9@-DVj
b:share	MRTB7W
b:she	'ITPG_
b:shed	2CeIFU
b:sheet	@J:BfM
b:shift	NIXJ;O
b:ship	a96H>Q
b:shop	R9[7)W
b:short	=MRLBa
b:should	J>C+Ra
b:shout	6I8XbB
b:show	RO?FK[
b:shown	=<3<Zj
b:shut	X>MA@S
b:si	_:OPZ;
b:sich	.?YETZ
b:side	4H9H7u
b:sig	8HCJKl
b:sign	@=ILWY
b:signature	1@QA@_
b:signé	4A]<FU
b:since	)D?FKw
b:sind	H;<BRb
b:sing	=LBKBh
b:singapore	3D;J^O
b:sit	aM9H6Z
b:site	aGhI75
b:six	H<C4jG
b:ski	aJ@IKX
b:skip	ECIa<T
b:skonto	bNKNM=
b:slip	KEaYa"
b:slot	1F4F]^
b:small	=J7M@s
b:sms	AGC]<S
b:snow	PK:K;b
b:so	cGaKE:
b:social	2D4G]a
b:sociale	@AGXaB
b:socio	W?.:ZX
b:sofa	LH=NBf
b:soin	GKDMJd
b:soit	w>X9M"
b:sola	7lCHF<
b:sold	,F/B.~
b:solicitor	0C;G;r
b:solicitud	6DVJKT
b:sollecito	7H8D;p
b:solo	;FM9_O
b:someth	6J[EJV
b:somit	CFaFAJ
b:somme	VG9:9X
b:son	a>a5%>
b:sonntag	?I?XWO
b:sono	Q[9B<Z
b:sont	LAA<XU
b:sorry	VD6F8X
b:sort	aI8D4X
b:sortie	7G9FbR
b:souscrit	KI:IIi
b:special	8J2IYe
b:speed	MM=JE^
b:spend	)Ch@KK
b:spent	XAiG36
b:splatnosti	cG@E@A
b:split	gHBM]5
b:sport	KGEE:b
b:sportello	8DYZ2Y
b:spot	MM[J@S
b:spread	f@BAUA
b:spring	P<8A@a
b:spätesten	Q:5e9R
b:square	JK=J9a
b:staan	_a5E?G
b:staat	3RII7j
b:staff	7A<BIl
b:stage	gKJKG:
b:stall	5JPIDa
b:stamp	[>aB8:
b:stand	P8Q7HY
b:standard	@HREDZ
b:start	N<;>Nd
b:stata	D=9KCo
b:state	KCUG?U
b:statement	3C2JK~
b:station	2G;CSk
b:stationnement	;CZH;Q
b:stato	D>8G;m
b:statt	@b@Ha@
b:statu	6HcIDK
b:stay	INX:.Y
b:stefan	JK]L@H
b:stellplatz	9Lf?HC
b:step	YF9H]E
b:sticker	;:hE:D
b:stijgt	CD5HAm
b:stitch	3A<H<q
b:stop	N<aaF>
b:stopp	-9S?9d
b:stoppen	DCCf<I
b:stopt	A<jP9:
b:stor	?HWK?^
b:storage	:@h@X@
b:street	)DCEPg
b:strike	7F4JEu
b:string	8GYHaC
b:strom	;M?LDi
b:student	;=[A.a
b:study	JNdMD>
b:su	ISW=MJ
b:sua	O>Q4Ca
b:sube	C?BDEj
b:submit	;KACbM
b:submitt	HH6D_L
b:subs	aFVD=A
b:subscription	G[iI->
b:such	TJ9H?]
b:suite	8C6I>s
b:sul	9D;A9o
b:sulla	:a/:Na
b:sum	lR@B0>
b:summary	7E4KKt
b:summe	T<IFFT
b:summer	M?4HaW
b:summon	<L7JdK
b:sun	9A3E_O
b:sunday	Y9&PcG
b:suo	0LhDX>
b:supper	4E8INm
b:supplier	JK;H9a
b:supply	7E3I8u
b:support	@GhJ=@
b:sur	GXI9ZL
b:surcharge	cH9I;E
b:sure	mJ@H5<
b:surgery	VH9G/a
b:sus	=F:Yf@
b:swap	SG8Kb?
b:sweep	6Cd?;M
b:swept	>H<LGm
b:swim	DMTI?V
b:switch	"4NhMQ
b:system	@GCJZ[
b:sábado	C@=Gi?
b:t	I8W[JH
b:ta	;VYDZC
b:tab	gJBMA<
b:table	KG3AaP
b:tablet	>FaK^9
b:tag	'aVW_;
b:tagen	SI3EA]
b:tagliando	OC==a;
b:take	eS=8DI
b:taken	Lb?>=U
b:taking	a=7H]D
b:talk	1GSF<d
b:tank	XDbEO7
b:tard	V?KSSE
b:tardar	];5aHB
b:tarde	W9Ra:6
b:tardi	VA<^>I
b:tarif	LP=;7f
b:tarifa	FA6EDk
b:tariff	7>hH=B
b:tarihi	dB8F<B
b:tarjeta	F[[L0D
b:tarn	:H@MaJ
b:tax	XDV98P
b:taxi	LF]H8M
b:tb	;HaIIY
b:te	WG+JD]
b:tea	CE:G[V
b:teacher	9JIDPa
b:team	NBO>_D
b:technician	<I<ISZ
b:technicien	DE5HaK
b:tecnico	C@?DcF
b:tegen	gLQ:O9
b:teilen	V@HQZF
b:telefonata	BXWP?A
b:telefoontje	AH[_7;
b:telephone	MC9B>^
b:tell	"M6ag:
b:teléfono	4BO[>R
b:tempo	^D6?=X
b:temporada	AHHG=a
b:temporary	2K_D6O
b:ten	K>UTFR
b:tenancy	8C]E?S
b:tenant	5@;8aa
b:tengo	BHiB=<
b:tenth	i@9E7A
b:tenzij	VJ9g>7
b:term	S@e?2J
b:terme	>@uF<-
b:termijn	QcSA4@
b:termin	k8@99G
b:termina	M*a5OK
b:terminan	?WbHC<
b:terminat	4AoB6<
b:terminate	;Ch[;@
b:termine	C0gWP7
b:terrace	?H@LYQ
b:terug	5[8?^J
b:teruggaaf	.HLMNp
b:tessera	>H^FDM
b:test	%=D=Qi
b:tetanu	@JZI=^
b:text	-EP<aK
b:thank	R><I=^
b:that's	cNa9A0
b:their	FB.HaX
b:them	L9XQNH
b:then	K-DVRa
b:there	;>K?Dl
b:there's	G@9I<d
b:therefore	a:UHCC
b:these	_:^IC:
b:they	>>k@N=
b:they'll	7DOKo0
b:they're	eFTJ]3
b:thing	8[OFe?
b:think	<L=>p?
b:third	kE/ES7
b:thirty	^FaJ:;
b:this	UUN?JQ
b:those	e>O9@F
b:three	c4K<0P
b:through	F/lI7E
b:thru	47f?5J
b:thu	=F9CaS
b:thur	G>O@PW
b:thursday	Z;AU[C
b:ti	OX?:a>
b:tick	[J8EaG
b:ticket	1<V7dI
b:tien	6aaU29
b:tiendra	HE@J=g
b:tiene	X<HaMJ
b:tient	<K;?@l
b:til	8JaKAT
b:tiling	LA;NJY
b:till	J<[77X
b:time	hC<LEJ
b:timetable	8H3D=p
b:tin	ZMIKa:
b:tip	BHPI@Y
b:title	;J7I4y
b:titre	?DOG8]
b:to	L@WLXM
b:today	MDZB5V
b:todo	ZD;:8^
b:together	VTaL;8
b:told	9H3VMp
b:toll	:ZQCVP
b:ton	;<;FVf
b:too	KB8G_O
b:took	2EXI<e
b:top	QbF>1L
b:tope	eC7P?G
b:tot	09SIN]
b:total	RC@BB[
b:tour	.F/E7z
b:tout	;H^EXD
b:toute	8DI5/k
b:toward	3IWAcJ
b:town	JB9IBd
b:trade	AG]B8O
b:traer	aE=>^8
b:train	;D[@-]
b:tram	;KNKF]
b:tran	:KAMHj
b:tranche	f?3>7F
b:transaction	DC:H;j
b:transfer	I=aDCY
b:transferencia	R55;<[
b:transferr	:ABNKi
b:travaux	TG?J<Y
b:travel	8Ah?FL
b:tre	W<e=N=
b:treasurer	aAME2I
b:treat	1HKC<i
b:treatment	6EMB^S
b:tree	7A=HW^
b:tres	W4C=YS
b:trial	Q>PC8U
b:tried	<GKNKk
b:trimestre	O:G>TU
b:trip	8?]A<T
b:troi	IWU@?R
b:truck	:I7I>l
b:trust	NJaLAF
b:truste	[MFM=P
b:try	c65F9O
b:tu	DZd4HA
b:tue	8E8HdH
b:tues	eC7EVB
b:tuesday	G1BMeN
b:tuition	oHFJ>7
b:tun	7bRSP7
b:tuo	8RV?RM
b:turn	X>S^-F
b:turno	:9PE5g
b:tussen	=C8I4t
b:tv	FJ7I=o
b:twee	hWEC>9
b:tweede	TT9C,a
b:twelve	>E[QBQ
b:type	8@<JFo
b:tyre	>JMKA_
b:técnico	<B;Dh?
b:término	@Dq?<4
b:ufficio	5GR]WA
b:uhr	4<N<?f
b:uit	68ZRVH
b:uiterlijk	])>[a5
b:uiterste	^99a??
b:ultimo	SQ8@9]
b:um	_G=_I3
b:un	U=FdNC
b:una	[NLd%A
b:under	YLSY*F
b:une	<WV:HV
b:unica	bI>D9V
b:unit	7:a?JU
b:university	;HaK@N
b:unles	gL4|K"
b:unpaid	c4;@3L
b:uns	1RU[]1
b:unser	9;R7U[
b:unsere	5B7ENi
b:unserer	UJX96U
b:unterricht	_@>F^:
b:untersuchung	?MGLJe
b:until	@>eFBV
b:updat	8BYA@a
b:update	I9+CV_
b:upi	HLBKDa
b:upload	1I1AvA
b:upon	]LYMI@
b:upto	dAaE56
b:ur	GAmA9C
b:us	J=Ha[?
b:usage	EN?MFe
b:usd	V?TE<Q
b:use	@7l(JF
b:used	"@k>,a
b:using	9F_C;V
b:usted	m15AFR
b:usual	c7AMFQ
b:utrecht	DG9KDk
b:uur	HKC][8
b:uw	4"aCTV
b:v	J>>CR_
b:va	F3^N]>
b:vacacion	AF8F8l
b:vaccination	3DVCk9
b:valable	9B[;PL
b:vale	*Aa5XK
b:valid	6@X@AX
b:valida	^ZIC<D
b:validity	==d>HA
b:valido	HMdFD>
b:valuation	6G7I_R
b:value	2>KC^^
b:valuta	5CB?Gr
b:van	FDV:PW
b:vanaf	1ML;Gd
b:vast	;@NSWQ
b:vat	Oa4GDJ
b:vehicle	6>lEI?
b:vence	h1f?1+
b:vencida	?ECNLc
b:vencimento	Na7DHJ
b:vencimiento	^Ud=1+
b:vendredi	E=RYNJ
b:vente	JMHMCd
b:verliert	JJbLI=
b:verloopt	@>WD>T
b:verlängert	?HeHBC
b:verrà	<gIEX1
b:vers	:<<HUa
b:versare	hJLML8
b:versato	F?@@<e
b:versement	J6Q>:^
b:verser	nC@GD5
b:versicherungsteuer	AKKOOa
b:version	@@HF9h
b:versé	8<=GCp
b:vertrag	G=SEHW
b:vertragsbeginn	CB3=Fr
b:vertragsende	<<a^:=
b:vervaldatum	jA:JEA
b:vervalt	:@dI=D
b:verwachten	cAHM^7
b:very	YD8G_8
b:verzeker	S@HM=Z
b:vi	@C3F5z
b:via	LQ>UFY
b:viene	:PT2cG
b:vier	LGSYE;
b:viern	eF4^L7
b:view	<KDLV^
b:vigencia	VCd@8@
b:vigente	HLcIAB
b:vigor	>DXG>T
b:vigore	MHBLEe
b:vigueur	DJVK@Y
b:village	6IZJa?
b:vindt	A_?JFN
b:virement	36?ABv
b:visa	RQ?=1_
b:visit	<@RAP^
b:visita	@FFC]L
b:visite	>KBHaK
b:void	5BhDOE
b:volgende	MQ9BWL
b:voluntario	aK9JHE
b:vom	8G?DE{
b:von	SCaC>S
b:voor	JN?NSS
b:voorwaarden	EG;J<i
b:vor	]@CF0U
b:voraussichtlich	6A]H>T
b:vorauszahlungen	u>EGF+
b:vos	KcV;T?
b:vote	&H5<pW
b:votre	8N^MNM
b:voucher	/H;GQn
b:vous	F>0KYe
b:voyage	=DeG:B
b:vrijdag	[7a?X9
b:vuole	SGRh72
b:válida	<D^A@M
b:válido	@LZB@Q
b:vóór	N-JRe@
b:vôtre	CJdG?C
b:w	E?TDaC
b:wage	U34EUQ
b:wait	SF@BG[
b:walk	4JVH4Z
b:wallet	a>DA?Y
b:want	d<@FV>
b:war	RA/CQ]
b:ward	;H9L>q
b:warehouse	CMHNGb
b:warranty	.@hB/D
b:wartung	@C_HRD
b:was	#D/FA~
b:wash	=IRK;b
b:wasser	[;8G<a
b:waste	I?CJBc
b:watch	/YP<4_
b:water	POO@=W
b:wattle	FM;KBg
b:way	4^1=R^
b:we	WW7O8Y
b:we'd	ZG3UMN
b:we'll	Rc-=KN
b:we're	V=C@US
b:we've	E8ZKNP
b:web	OI<P_B
b:website	F?fER<
b:wed	S=/>dA
b:wedd	QE8FOZ
b:wednesday	N?.HbO
b:weds	YECL_>
b:weekend	0F3>9v
b:weer	CCPSc<
b:wegen	BI?LHl
b:weight	>KELCe
b:weiter	McS7DC
b:wel	7AaS1M
b:welcome	8J/FZ]
b:well	8ZVGJR
b:wenn	b<Hd43
b:went	7<1K?w
b:werden	La+8)P
b:were	=E<G3w
b:wet	>F?K6n
b:weten	=EPVSC
b:what	Mo+;^5
b:what's	eE>HP;
b:when	xR1;E=
b:where	?LaI9R
b:while	>LTJBY
b:whitlock	>C@MJi
b:whole	PHPU:X
b:whose	pKDJ@/
b:wi	DKBLHb
b:wie	aOFXH@
b:wieder	;B7DaJ
b:wij	eGELP@
b:wil	XI:c=?
b:will	@YU><a
b:wilt	SK?Cc=
b:wind	6IaF@L
b:window	LCPF7Y
b:windscreen	TIfLA7
b:winter	U>9BSV
b:wiped	6BaLAJ
b:wir	LgPFDB
b:wird	Hm84"Q
b:wish	WL[[J1
b:with	aIU=SC
b:withdraw	F81Gq=
b:withdrawal	f[1Ba2
b:withdrawn	@?[J<V
b:withhold	INWL;Y
b:within	K@1@P_
b:without	U96@eO
b:witnes	=LAMEh
b:woche	^H=IAQ
b:wochen	bFaT;'
b:wohnung	>JSLGY
b:won	>KENFj
b:won't	F8Q8)b
b:wordt	X])V5V
b:work	.@a<>a
b:workshop	=JAL?i
b:would	e><8JH
b:writ	5KB_a4
b:write	,I5ea>
b:written	G<@aGU
b:wrong	2M:GnL
b:wrote	7I9LAy
b:wurde	1:H=2o
b:wyke	KKFMIa
b:x	8@SG:]
b:xx	OWIG?P
b:ya	5@:M?k
b:yard	<J7MVh
b:year	LI[N=K
b:year's	?MEBW[
b:yearly	HPNQ8Y
b:yellow	9L_BXC
b:yes	<IS:C_
b:yet	?GPZ>U
b:york	eDNOL=
b:you'd	]E3WJF
b:you'll	1@X7-q
b:you're	^8W,^7
b:your	CHkELM
b:yourself	^H9C^4
b:yr	KOjCU4
b:z	PFII@V
b:za	A?4<aQ
b:zahlbar	i7/=6F
b:zahlen	XC?A:Y
b:zahlung	WB9?=X
b:zaragoza	DH>LGa
b:zaterdag	<DACdF
b:ze	Aa_X83
b:zeg	@F<d8O
b:zeggen	MG:]>I
b:zeitraum	P>/GCi
b:zelf	QHZ?YB
b:zero	YKaMG9
b:zes	D@5H;n
b:ziehen	Li@C=6
b:zijn	Q8%XaO
b:zinsen	9MFAHj
b:zit	@G^;VD
b:zo	NED<TZ
b:zondag	9D7ch/
b:zone	CF_D4V
b:zu	l>0E-U
b:zum	G;QJRX
b:zur	780@Y]
b:zusätzliche	AHMNOa
b:zwar	R?M[4P
b:zwei	n:E>3F
b:zwischen	JM@EBd
b:zähler	BICL@i
b:zählerstand	FL=BaW
b:{x}	NGbDMO
b:¤	f];F<Q
b:ª	Z54@RR
b:º	L_&B]B
b:à	W9KUc<
b:ça	fTXC@3
b:è	YCa7^@
b:échue	J9FHEa
b:échéance	WPa=;<
b:écrivez	@JZYM7
b:édité	DEBMBg
b:émis	@JCNAl
b:énergie	GHCJFh
b:était	4F9DCp
b:été	830P8x
b:één	aFaLC<
b:être	BCGEjC
b:última	6?O75f
b:último	XIRZ7J
b:über	8NX>7a
b:überweisen	V::65a
b:überweisung	HB9B:a
b:übrigen	3;G;]W
b:त	cHBIEA
b:थ	cHBIEA
b:द	ZC>G?M
bb:# #	FCMM=d
bb:# %	P8V=,[
bb:# .	YiLEQ3
bb:# :	RKrUC2
bb:# ;	FDVK@Y
bb:# a	NYa8*F
bb:# abc	:EaICJ
bb:# al	)9"<kI
bb:# am	O6c@U>
bb:# and	VP?FJU
bb:# ante	iI5I5?
bb:# are	OJgJ@;
bb:# au	<I7HBm
bb:# avant	LI:hI8
bb:# b	">b?XD
bb:# back	:G<@1q
bb:# becom	bNNON?
bb:# before	]D&>ZK
bb:# bill	0K^KLM
bb:# bis	3J4BJs
bb:# by	wM3K:<
bb:# c	7KKMFf
bb:# cad	CHJMNb
bb:# can	RMdKI5
bb:# cash	=FMNOe
bb:# charg	/5BKMt
bb:# come	WZ6KJF
bb:# con	U<9KFa
bb:# credit	=IGNLi
bb:# dagteken	FMKOMa
bb:# das	EJiGH;
bb:# date	8H6JDx
bb:# dated	5NMNMm
bb:# datum	@NKMEg
bb:# days	a<ZJH>
bb:# de	MI?A;d
bb:# del	+CVaEU
bb:# delinquent	cFKON?
bb:# di	8F>[aD
bb:# dollar	iK2F2M
bb:# du	DMENNe
bb:# due	VA?HXM
bb:# e	a%/AOM
bb:# el	Tg<J@:
bb:# en	J@J63j
bb:# ends	BMhLL:
bb:# entro	qBDG@2
bb:# er	XU>FGG
bb:# eur	oV'@.>
bb:# euro	Sa*4"Z
bb:# expir	;GeLLC
bb:# f	[I;F<Q
bb:# first	9HMLL_
bb:# for	V>J@/[
bb:# from	U_I=<C
bb:# gb	BIaKCC
bb:# goes	E^-JDX
bb:# h	VDXF%Q
bb:# has	ZJ6H8R
bb:# hrs	>IWJ]F
bb:# if	[I@T3Q
bb:# il	B]TLZ>
bb:# in	HS2GTY
bb:# is	|KBE40
bb:# issu	;LUMFc
bb:# ist	<KSLe;
bb:# kg	UD:I@V
bb:# km	?LEMEg
bb:# kr	aG?KBH
bb:# ksh	jF=LL8
bb:# kwh	@I>MHf
bb:# kč	dFBJF>
bb:# last	PF.HcF
bb:# leav	^XaDI/
bb:# m	;[NGaD
bb:# maanden	6NnF?6
bb:# mese	<6sDE3
bb:# mesi	@@S:?[
bb:# mo	>E=JEk
bb:# mois	>Bc@X=
bb:# monate	=HiXE/
bb:# month	=-oE8G
bb:# must	aH;V/O
bb:# nd	NaCG=O
bb:# niet	[JE=KJ
bb:# no	ZG=;?Z
bb:# of	KTJE8V
bb:# off	XF4IBW
bb:# on	[kAEC<
bb:# op	P?7@FZ
bb:# order	<LCOJj
bb:# p	@CbC:O
bb:# paid	<A4KHm
bb:# parte	@^CMKJ
bb:# payment	m?MNL6
bb:# per	W2RH@Q
bb:# q	BNFOKc
bb:# r	<IULIT
bb:# reach	>FTHEc
bb:# receiv	0ILMJn
bb:# reduc	bOOOO?
bb:# reward	<JeNO=
bb:# s	Q@4FVV
bb:# sat	RF@M;Z
bb:# scadenza	m,VML9
bb:# se	CbFG;Q
bb:# shall	@BFHIf
bb:# should	AH?LWa
bb:# so	I_TE7H
bb:# st	UU;HaB
bb:# staat	HLFNKc
bb:# stand	MN9NCd
bb:# start	aI[NH<
bb:# tagen	UJ4ECZ
bb:# tb	@L]NMT
bb:# th	HX*IH]
bb:# that	4FJMGn
bb:# the	V<NK[F
bb:# this	8JDLIj
bb:# through	_H6IAH
bb:# till	8I=MHn
bb:# to	rC"CEF
bb:# uhr	7AQA+g
bb:# uiterlijk	r;@FA4
bb:# until	>G7MEj
bb:# up	iMBLD8
bb:# uur	IME]T=
bb:# vom	DLEMId
bb:# was	J8<LGd
bb:# week	NFPIcA
bb:# were	.JMMIs
bb:# when	aGGMFF
bb:# which	HX>KA[
bb:# will	QSFE<U
bb:# wird	3]OEGK
bb:# within	BLBMCb
bb:# x	@CVKFU
bb:# y	<WGE<Z
bb:# year	">c?/S
bb:# your	?MfNLB
bb:# {x}	LLoC5@
bb:# ¤	a[:=7S
bb:# ª	S8?GUT
bb:# º	Ta-C]8
bb:% by	fOMOM;
bb:% off	>F:JBn
bb:. bis	4E2J^a
bb:. by	XL@N_9
bb:. date	>KANFj
bb:. on	SFcH8@
bb:. {x}	NGSK>S
bb:. ¤	ZZ;HBF
bb:: #	SITH1R
bb:: between	GKHNbB
bb:: dal	@F4FZV
bb:: de	UY;?AY
bb:: del	YCHC5U
bb:: der	?AIA>h
bb:: desde	^G0IAR
bb:: die	^I_:V5
bb:: du	@FUI3W
bb:: due	oICNW+
bb:: el	4j?G<K
bb:: from	?I_KDG
bb:: hasta	PGb:6J
bb:: il	GFYGk2
bb:: in	SDaLCB
bb:: invoice	8MMOJj
bb:: it	BOhNH8
bb:: la	aTOI<G
bb:: last	6EOHDh
bb:: le	@dWK[6
bb:: mr	FMFM<k
bb:: no	HJ8A3i
bb:: on	:D;NGo
bb:: r	jFKOJ7
bb:: saturday	8H?JYT
bb:: the	Ja>B*X
bb:: thursday	;L@KZN
bb:: vendredi	AJ>_KK
bb:: we	AUHH9a
bb:: you	iE[;-8
bb:: your	c<fCL.
bb:: {x}	?=pAGF
bb:: ¤	bD<F@I
bb:: à	<J9VaN
bb:; #	cJBN;B
bb:; el	;[<J>W
bb:; it	LDDBDb
bb:; the	Z<^E3F
bb:; we	RA9]:T
bb:; your	CJ;M^P
bb:a #	ALi?R<
bb:a c	a?AMDD
bb:a card	lHE@7J
bb:a check	hI::0O
bb:a cheque	iGCF5A
bb:a copy	;MVJh3
bb:a head	fJ?KJE
bb:a la	MPMQ3a
bb:a m	;G[D:Q
bb:a member	TL^E?G
bb:a más	];5aHB
bb:a new	J9a=6R
bb:a pagar	kJHFF5
bb:a payment	m>GJF8
bb:a su	@aWIBE
bb:a tu	Ea9KaO
bb:a week	cDJLJ@
bb:a {x}	bCGV@C
bb:a ¤	R9GJLa
bb:a été	@34@>w
bb:aan de	EB=LUa
bb:aan m	.HLMNp
bb:ab :	0kXH=7
bb:ab am	^KNMN9
bb:ab dem	:53D?x
bb:ab {x}	a<>I[M
bb:abc #	:EaICJ
bb:able to	TL]C9E
bb:abo bis	LOi5JG
bb:abo läuft	MNbIM?
bb:abonnement est	A?Z9F[
bb:abonnement se	JJbALA
bb:about our	BL?HbB
bb:about the	7JDJaU
bb:abre el	<CSIAY
bb:abrechnungszeitraum :	CL?MEk
bb:abrechnungszeitraum {x}	GNBKLa
bb:abzug bis	dMJIH=
bb:acaba el	U=q@3&
bb:accept it	SN9Ie7
bb:account #	;?JNMn
bb:account :	,=8JXn
bb:account and	8hBMKB
bb:account are	7JKK^W
bb:account before	VI?^7T
bb:account by	V7RN"Y
bb:account ending	FL@NMb
bb:account for	O?9I?b
bb:account number	cMKOJ?
bb:account on	WT+P@N
bb:account to	aC=HDK
bb:account up	aNAKCN
bb:ach deposit	8JOOPg
bb:actual read	ILGNHb
bb:addebito in	G_HML@
bb:af op	2ah</?
bb:after your	@KHMG^
bb:again by	=JBMOe
bb:again from	HMHL=i
bb:again on	YFSG#Q
bb:agreement come	KNiLL7
bb:agreement dated	HM9IKn
bb:agreement is	DKIJIb
bb:agreement sign	<K?LGh
bb:agreement you	3KWLG[
bb:ahead of	^IAM@L
bb:aid certificate	JN@NaU
bb:al più	VA<^>I
bb:als u	PKYa80
bb:also bis	aJUQA6
bb:am :	<=hI(N
bb:am samstag	HJEKh:
bb:am {x}	eJ*@_B
bb:an end	<IXIDO
bb:ancora fino	?JY=[B
bb:and #	5F7M?u
bb:and a	7J7GKk
bb:and come	[H_L>C
bb:and content	DK5MHn
bb:and ending	?MjNL7
bb:and is	o?NJZ-
bb:and it	WJIJ:W
bb:and no	iMX>=/
bb:and on	eEOKG;
bb:and pay	_H;J<J
bb:and reopen	BLEMCg
bb:and return	>MY@NT
bb:and runs	JMdMK:
bb:and send	4M;Ju-
bb:and should	MK9K6j
bb:and the	W5cC]8
bb:and then	bMKPME
bb:and we'll	P:8MaL
bb:and will	%<W>;j
bb:and you	ZKVJ8F
bb:and your	NY@JSW
bb:and ¤	cCULK<
bb:annual meet	9HEK*y
bb:another #	?JXH<_
bb:ante de	_FRe:.
bb:ante del	T0HSg6
bb:any branch	TL@KXH
bb:any day	MH9G1g
bb:any time	WH<]DK
bb:anyone who	JMGMDb
bb:anzahlung #	OKHH?X
bb:appear on	<LFL<i
bb:appli from	IK<NLg
bb:appli until	ALeKCA
bb:apply from	KLANJg
bb:appointment is	MMHNg7
bb:apr jun	jFHHC6
bb:aprè le	AAfS5A
bb:are #	aMFNHC
bb:are back	CONOHa
bb:are clos	;L;LFr
bb:are due	YE6J^@
bb:are in	AKIK2i
bb:are on	2KPH_L
bb:are open	BM?LaE
bb:are to	BL?JPa
bb:are up	PLoNF/
bb:arriv by	LK@DJ[
bb:arriv on	7I:LIo
bb:arrive by	PD)=N]
bb:arrive à	>GdFBF
bb:art .	?DWDaB
bb:as a	HJuF[(
bb:as at	9H3LFy
bb:as follow	6JJOMj
bb:as from	<>]KJJ
bb:as of	,C>IG~
bb:as on	BK9NHk
bb:as you	SJ_E<E
bb:ask for	JF;D_O
bb:asked for	TA2D3Z
bb:asking for	EMJHAa
bb:at #	Z@lCT/
bb:at :	JNIODd
bb:at any	ZJ6Bb?
bb:at least	@GUCJ[
bb:at mine	@MHLf?
bb:at noon	^IWG5E
bb:at our	2KXEPa
bb:at the	iRF>V8
bb:at your	T?FF9a
bb:au plus	V?ISSE
bb:auction on	;MGOCi
bb:auf den	:BhU9<
bb:auf ihr	2D?AJo
bb:aura lieu	?c>IPH
bb:aus :	7FCJLk
bb:aus den	LJ7IIj
bb:auszug aus	LL;JJf
bb:automatically on	[9H9HT
bb:autopay schedul	5n?GE6
bb:avant le	O2GS^G
bb:avez jusqu'au	aH5Ja.
bb:away on	NBaIBC
bb:b #	KBWFf5
bb:b .	;GjK@;
bb:b f	3DDLFi
bb:baby is	5IBM6n
bb:back at	5IbFY>
bb:back by	>G'NX]
bb:back for	MLaI9H
bb:back from	VN?KWI
bb:back in	XJKEc8
bb:back on	];QDRB
bb:back the	DM4CeG
bb:back to	=HDBdQ
bb:back with	MM;M]K
bb:balance #	R:@JE]
bb:balance as	?HGOOh
bb:balance at	8LHMKn
bb:balance by	_=KMIO
bb:balance due	nJKMF2
bb:balance on	(VBMJf
bb:balance ¤	a<KNLH
bb:banco el	Yf;F@5
bb:bank account	4VTNTQ
bb:bank by	PD@EOW
bb:bank holiday	aC?LDI
bb:bank on	aa5JA9
bb:bank transfer	=HFKCh
bb:bank will	t;9MI/
bb:basta una	D;YVAC
bb:be able	TL]C9E
bb:be added	CX;ME]
bb:be back	HG+FMg
bb:be bill	mN>MM1
bb:be cancell	@JiIM;
bb:be charg	Vt"GD0
bb:be clear	iKCJC6
bb:be clos	7FDLEf
bb:be collect	/U9J7a
bb:be credit	S@;ME]
bb:be debit	_U;LE>
bb:be finish	9KBM@f
bb:be given	gNGNE;
bb:be grateful	jMLME7
bb:be hand	8F:EhT
bb:be held	;KIN]M
bb:be here	cMBN<M
bb:be in	W>MN#]
bb:be lodg	ZA4Gd5
bb:be made	UE?CMT
bb:be mail	8L:D>r
bb:be off	7GXE9a
bb:be on	<2;GnF
bb:be out	2H^I5S
bb:be paid	lF"I?K
bb:be post	EM=OGf
bb:be put	M@]H[@
bb:be ready	BH>N]N
bb:be receiv	eJ;CO<
bb:be releas	AJEOHe
bb:be renew	7Ca?BR
bb:be replac	@NaJ<R
bb:be return	9MEKaP
bb:be seen	VMEK>[
bb:be sent	EE?IVX
bb:be settl	cK6I:I
bb:be shut	>L:MIj
bb:be spent	2LgJ:A
bb:be taken	Lj6FKG
bb:be test	LNBOIa
bb:be there	SIDK9a
bb:be used	1FkC6H
bb:be with	DC%YId
bb:because you	>G8NCm
bb:bedingungen stand	LL;GIf
bb:bedrag staat	8ALKLj
bb:bedrag uiterlijk	gKIHC8
bb:bedrag van	[6MNNM
bb:been on	KN:NIk
bb:been paid	MNWH^;
bb:been receiv	hNJ]@0
bb:before i	gLLLJ:
bb:before it	8LE[>c
bb:before the	kECW"D
bb:before we	aC;[NB
bb:before you	oI/I6;
bb:before your	eIE]73
bb:before {x}	RK<@FZ
bb:began on	BI;IBj
bb:begin :	IKBLAg
bb:begin on	3DLIhD
bb:beginn balance	ALOOPa
bb:beginnt am	CJ@JGe
bb:begint op	GA@G6m
bb:bei uns	HKdG>A
bb:bei zahlung	aNLNN?
bb:beitrag #	4OHLMg
bb:betrag bis	aEEDBH
bb:betrag dankend	D@JNLb
bb:betrag von	5jLMM@
bb:between {x}	<GNKWW
bb:bezahlt am	;HJMNe
bb:bij de	<Vc:N8
bb:bij ons	WKQR6T
bb:bill :	MY?MGO
bb:bill by	^LDH9K
bb:bill no	>NLNNg
bb:bill period	0DEIHm
bb:bill to	lM=LH6
bb:birth date	JNFNJa
bb:bis #	0G.C5{
bb:bis :	WJa=7F
bb:bis einschließlich	JHAaP<
bb:bis freitag	aMGU=D
bb:bis spätesten	KESM?V
bb:bis zum	N@;ZZN
bb:bis {x}	eD/]AR
bb:bitte bis	SANXV'
bb:bitte zahlen	iMJG?;
bb:bitte überweisen	fMHJF=
bb:bitten um	HKB>c=
bb:bloccato fino	@E8GBo
bb:blood test	GN?Mc>
bb:board meet	JMLN7j
bb:boiler man	8MJL[J
bb:book #	BM@O@n
bb:book :	@L<N;k
bb:book before	/L>J1x
bb:book by	'If@9_
bb:book for	LB+JaP
bb:book on	qI5L84
bb:born on	HNIOMa
bb:bought on	EEDOOc
bb:box #	1C^A=R
bb:bring a	QJ@G9a
bb:bring it	;JFMYa
bb:bring this	NL;J:j
bb:buchen den	XQMNN@
bb:buchen ihn	;aNNNF
bb:buchen wir	YaAGH*
bb:but only	CMcHY;
bb:by #	IAaV_4
bb:by :	_BMU:K
bb:by bank	AJHLEd
bb:by card	<<BKIk
bb:by close	ZJ6GGO
bb:by direct	0cHJ>O
bb:by fri	ZK=VR9
bb:by our	aM?J?G
bb:by paying	rKDF=-
bb:by sat	jNHJ>6
bb:by the	Y9VR8M
bb:by us	6@WB9a
bb:by you	vC6G33
bb:by your	5HFNGm
bb:by {x}	LD#LCh
bb:c #	^=VJ:D
bb:cad account	CHJMNb
bb:caduca el	68aC<L
bb:calendar year	^LBL=J
bb:call for	cZ]C;5
bb:call on	UD5IWV
bb:call us	KGQZX-
bb:came on	CMHOJb
bb:can ask	:NAG_N
bb:can be	;=[;=a
bb:can do	3G6@Le
bb:can hold	bL9G6Q
bb:can you	ZLZ;T/
bb:can't be	<GrL:.
bb:cancel by	9I6ba5
bb:cancel your	>IIHMa
bb:cancele ante	FM@aFC
bb:cancellation until	CG:4aP
bb:canone #	;TDLG[
bb:car park	JM?M8j
bb:card #	WH.KJ_
bb:card again	c67KIP
bb:card by	[3#=IX
bb:card in	37GIIj
bb:card on	cG/CDN
bb:card valid	KJlMJ5
bb:card you	<CPJ]M
bb:cargo a	:Y?DIU
bb:carri on	YFDD7Z
bb:carte de	AC_H8X
bb:carte le	B_?LKK
bb:cease on	@F_LHF
bb:cease to	:JtK=,
bb:cerrado el	JJAKDb
bb:certificate is	GM]K>I
bb:certificate valid	MOhOM6
bb:cette somme	a:@C=L
bb:change your	7E^Bd/
bb:charg for	?KGLLf
bb:charg from	IEGLMd
bb:charg on	Rh8DG6
bb:charg to	F_/IKL
bb:charge :	_<=IAP
bb:charge for	^A8I?P
bb:charge of	;<9CAn
bb:charge {x}	8A?MLp
bb:che il	FH>K>h
bb:che la	BD4Hm8
bb:check by	qK=A;/
bb:check date	:KCNIl
bb:check in	GD4KaN
bb:check on	bH9MFG
bb:check out	.BRL?a
bb:check up	8J8LPf
bb:check will	:LCGEj
bb:check ¤	AJKOOa
bb:chez vous	HK9IjP
bb:chf #	d@<@HK
bb:chiuso dal	MLDLGb
bb:chiuso il	DKBKEc
bb:chèque n	<MOPOd
bb:cierra el	??gCAB
bb:cierra por	GI8G9p
bb:claim of	EMKPLa
bb:class begin	KMKMBa
bb:class start	IMENIc
bb:clear by	yJ<F2,
bb:clear it	XODMW9
bb:clear on	;IEMGk
bb:clos :	5H=N=s
bb:clos balance	;EELLh
bb:clos for	LH2H/t
bb:clos from	>M<MFu
bb:clos on	8:mCGF
bb:clos to	YM.K<c
bb:clos {x}	EM=MBj
bb:close of	YEWC8E
bb:close on	8D[Wa8
bb:collect :	;CDM<q
bb:collect from	A7>LFj
bb:collect it	F<FMaV
bb:collect on	Cl<K;>
bb:collect the	aEHLZ=
bb:collect this	7jLNH7
bb:collect your	7=AK]]
bb:collect ¤	HeAMLF
bb:come and	6HTKCf
bb:come back	YKNL:M
bb:come by	dH>=.Y
bb:come down	ZJ8KER
bb:come in	aI<[5M
bb:come off	KUpA56
bb:come on	"7(C_a
bb:come out	XQ4J>Q
bb:come to	ADaEUE
bb:coming up	jDYJ>4
bb:commenc on	=IDMIc
bb:commenc {x}	AMjNM6
bb:commence on	:K;GGm
bb:como muy	R<S^;<
bb:compte le	RR@DAO
bb:compter du	?CNF<c
bb:con efecto	IG8GGj
bb:con fecha	=J8a>c
bb:con la	>ARP/i
bb:conclud on	<IjIC:
bb:confirm that	?NCMEe
bb:confirm your	=L=MJd
bb:constaté le	;MHL@k
bb:conto il	EjCIG5
bb:contract eindigt	NNfJM:
bb:contract ends	MMQ?MT
bb:contract period	MNaLLC
bb:contract runs	LN@KJb
bb:contract with	;KN>HZ
bb:contrato de	HKeJJ>
bb:contrato vence	NNbMO?
bb:cosa importo	XaFEE2
bb:could you	nK=C;>
bb:council on	ELAOLa
bb:cour jusqu'au	MMcKJ>
bb:court jusqu'au	?Iq=7;
bb:court on	6I2JbV
bb:cover :	>HSIET
bb:cover from	EI6KIm
bb:cover on	UN]KH@
bb:cover you	DN?IFd
bb:credit card	YG:MJQ
bb:credit on	;GCNKn
bb:credit to	ZD8K:W
bb:crown court	EM8M[M
bb:cs #	CMHMJa
bb:cuenta de	=fDC>S
bb:cumple el	LFjHK7
bb:cuota #	lT<KI2
bb:current account	H>GKKb
bb:current month	?HDMMg
bb:current term	KMmMJ0
bb:cut off	lF:H=;
bb:d #	9EYHFN
bb:d o	DL5LHn
bb:d'ici au	b7QUN6
bb:d'ici le	UA:YOJ
bb:da {x}	GF>F9l
bb:dagteken :	@LENGg
bb:dal {x}	9A_=LJ
bb:dan moet	?MBU0a
bb:dance school	HKGKGa
bb:dankend erhalten	C@IMLd
bb:dans votre	CEGHHc
bb:das geld	jP/-AH
bb:das jahr	h<EGK=
bb:dat het	cE@<CF
bb:dat kan	<DYa4H
bb:dat uiterlijk	9J>a@R
bb:data de	HGCNKi
bb:data di	?RSFDT
bb:date amount	]8HIHG
bb:date and	HNHNCe
bb:date de	;ITJ@^
bb:date description	9FKKKl
bb:date detail	?JJNLf
bb:date du	<HZGFP
bb:date due	iD9EU/
bb:date for	nERIa"
bb:date is	.ENa7W
bb:date issu	INFNMc
bb:date limite	a>LZ@8
bb:date of	8EWHJa
bb:date s	3GaJBI
bb:date transaction	<JMMKe
bb:date with	hNGOJ:
bb:date without	cMIMF@
bb:date {x}	aBaIA>
bb:dated :	:JEMFn
bb:dated as	JNBMMg
bb:datum :	6F8H7~
bb:datum splatnosti	cG@E@A
bb:day :	%CLC)n
bb:day before	^[;G9J
bb:day for	c=M?a2
bb:day is	PDeDQ=
bb:day of	2>[?0V
bb:day on	/MP_SI
bb:day to	QC6[j(
bb:day with	9JWH7Z
bb:days :	b@4L>K
bb:days after	DJCC;f
bb:days ahead	bJDLBG
bb:days and	=IaNWG
bb:days before	?aRX:M
bb:days from	HKCONa
bb:days of	DFPH5b
bb:days so	YL7L@W
bb:days that	EJcCRG
bb:de #	U6f51N
bb:de app	ILCY7a
bb:de baja	<GeT<>
bb:de cargo	XQ@K@I
bb:de contrato	EI?G@g
bb:de eerste	V_@A8G
bb:de emisión	DLHMGb
bb:de facturación	CM:H]Q
bb:de février	EKWK6Z
bb:de la	?C6>Op
bb:de las	?HS^T?
bb:de location	MMgNM:
bb:de nacht	LKGMBe
bb:de nota	H^GK=I
bb:de nous	OJSaM1
bb:de pago	^T@FED
bb:de paiement	VbDHK7
bb:de premie	=X;KFX
bb:de printemp	HHBCFh
bb:de que	^I;]DC
bb:de su	CiAZ7G
bb:de votre	IgA[^,
bb:de week	GJGL<a
bb:de ¤	h1T@8A
bb:deadline :	SC@;d6
bb:deal on	>K>NMf
bb:dear mr	rEEH@0
bb:debit :	8RILAa
bb:debit credit	EGLMHc
bb:debit of	ZXHKI@
bb:debit on	^S<H:E
bb:debit order	Li;LD5
bb:deduct from	TkENI0
bb:deduction date	sFGLI.
bb:del #	MEC;aJ
bb:del periodo	<KZI>Q
bb:del {x}	J>iGH?
bb:delinquent after	k>1HD?
bb:delinquent if	hMJLK7
bb:deliver by	@MEMVR
bb:deliver on	GNIOe>
bb:delivery on	DMAMFe
bb:den betrag	GhGFF@
bb:deposit of	_H?L9K
bb:deposit on	:GCOLg
bb:deposit receiv	>MNNMa
bb:depui le	5C7C:t
bb:der am	9GFLIi
bb:der betrag	a]=CA>
bb:der vertrag	HKU:FW
bb:derrama #	_a9LD1
bb:derrama para	bILJI>
bb:derzeit bis	LOgJL;
bb:des {x}	HMJNIb
bb:description charg	AHLLMd
bb:desde el	PM5N6c
bb:desde las	KM/LHj
bb:detail amount	?KMMLb
bb:detail bill	NOCOOa
bb:di #	Ha>28c
bb:di via	IIQK?^
bb:di ¤	ND=KBd
bb:die #	KaZA?D
bb:die erste	J[6H>X
bb:die nächste	:V]J7P
bb:die rechnung	dHDEEA
bb:die übrigen	HLFIaA
bb:dies on	TCjG<6
bb:direct debit	"d3?L_
bb:disappear on	9?_I]<
bb:disregard the	@MJOJa
bb:do it	8I9T_T
bb:do not	BL8aMS
bb:do so	bJZKR*
bb:dob :	<I=LDn
bb:doc no	>MJNMf
bb:doit nous	PG:^HJ
bb:done by	AM4GaU
bb:done on	1EeJ<F
bb:door open	COJOKc
bb:down for	aIGGW<
bb:down on	4E]KG[
bb:draft on	6aFNNX
bb:draw is	:KFN>l
bb:draw of	EMIONa
bb:drop off	PBaD7I
bb:dt .	aA;K<M
bb:du #	5J:L@r
bb:du lundi	KLELBd
bb:du {x}	JBTE:Z
bb:due :	SG_;a+
bb:due after	dI;LLK
bb:due around	?K<L8j
bb:due back	.H<HkB
bb:due before	EHbF.Q
bb:due by	O[dB@B
bb:due date	p;8FJ=
bb:due dt	aBFJ7H
bb:due for	4@b@CO
bb:due in	<>9CKk
bb:due on	^:'HQT
bb:due to	"?VE<w
bb:due {x}	0<@HZk
bb:due ¤	jMMON6
bb:dès le	A@WD9Z
bb:e #	kG5F2C
bb:e .	TaVFA;
bb:e f	LGVL>S
bb:e il	JE<LFf
bb:e la	C9:GUa
bb:e mail	8@RSTW
bb:e termijn	N<CMHV
bb:e termina	JNcLHC
bb:each month	7f>LKS
bb:each on	b:LOMB
bb:each payable	dOOOO=
bb:each to	_KGJ?K
bb:early bird	:KDMDi
bb:early on	=LANMf
bb:ee ee	ELFJ>e
bb:een jaar	EYHZY5
bb:effect from	9C[DFO
bb:effect on	:KWKDT
bb:effective :	DM@MGg
bb:effective date	^J%JIR
bb:effective {x}	JLtLL,
bb:ein jahr	GNTZJ?
bb:eindigt op	@CSDEW
bb:einer frist	?Kj6G>
bb:einlösbar bis	:Aa@5M
bb:el ascensor	bILJI>
bb:el banco	@e>HEB
bb:el contrato	=Ai;>B
bb:el día	LOVV@G
bb:el importe	UaHB<H
bb:el mart	UD4AWY
bb:el pasado	AC<MGi
bb:el primer	?^9JAV
bb:el próximo	D]OWH@
bb:el seguro	6EHJGh
bb:el viern	fG6_M0
bb:el {x}	PVLFe<
bb:electric meter	NOCOOa
bb:email of	IMBNMd
bb:emisión :	@J?LFi
bb:empiezan el	GF>HMa
bb:en #	/CR??o
bb:en cour	FEpB<7
bb:en dat	;?QCF^
bb:en dos	WZEI9M
bb:en el	3DLLL_
bb:en is	IGEMAd
bb:en la	TT"_f:
bb:en op	@@[G[B
bb:en recepción	PH7Vh5
bb:en service	KM?MFf
bb:en su	bG=BYC
bb:en troi	L8LMMZ
bb:en vigor	>DXG>T
bb:en vigueur	DJVK@Y
bb:encaissé le	7KMONi
bb:end :	5KCFIc
bb:end date	;HdCFA
bb:end of	f>aW:.
bb:ended on	9G,GBt
bb:endet am	/=U^7I
bb:endet mit	EFZFa-
bb:ends :	@@TE?R
bb:ends and	COaGGE
bb:ends at	=MaL@F
bb:ends on	%BeO2K
bb:entitl to	8M7MGn
bb:entre el	B><LBn
bb:entre le	>9=EXX
bb:entro il	c"HUa2
bb:entro {x}	QV2TPP
bb:er ist	WE?C>a
bb:er op	_A=BCL
bb:erste miete	DC>MBb
bb:es am	VC=F?a
bb:es el	^G@Va7
bb:es nicht	?NFWM_
bb:est en	HJ8D<j
bb:est entièrement	IIBLCf
bb:est valable	JLrIA2
bb:est à	_CSC_3
bb:estará en	GL9KAm
bb:et le	X]MDV=
bb:eur #	aIIKCG
bb:euro è	h?FLF?
bb:exigible le	h@DKF;
bb:exp .	=?LG@[
bb:expect it	BMCF>b
bb:expect to	+J2E3y
bb:expir :	XC_D??
bb:expir at	<NbNNE
bb:expir on	'CbF=M
bb:expiration :	<FoLD1
bb:expiration date	8DZGFL
bb:expire le	ABVH6Q
bb:expire on	-DDIeN
bb:expiry :	?GUGBQ
bb:expiry date	*DiEBG
bb:expiry of	DLtMM+
bb:f #	KG@MIa
bb:f .	JFaJ<G
bb:facturación :	EN<MJg
bb:facture #	;MHLGf
bb:facture du	FKJNKc
bb:facture n	GNIOOa
bb:factuur #	:HGMLl
bb:factuur van	a@FIFQ
bb:fait à	EI;J:k
bb:fall due	wDPE6*
bb:fall on	_?)G=K
bb:fattura #	GLJMLb
bb:fattura del	?J^KCG
bb:fecha :	&B?H?~
bb:fecha de	TJJ=TL
bb:fecha límite	gDA_C2
bb:fecha tope	eC7P?G
bb:fee for	?MCLGd
bb:fee letter	@LNONc
bb:fee of	CHHMIa
bb:fee period	?IFMMf
bb:fees for	cK?LKC
bb:fell due	>G>J=h
bb:ferme du	MODONa
bb:fermé du	LMANKf
bb:fermé le	HMHLAa
bb:fermée le	JGFLEd
bb:fibre #	FJNNHa
bb:file :	@EFMKb
bb:fill in	ENGLd;
bb:fin de	9DyC9)
bb:fin le	=BV;:S
bb:final balance	W_JNI5
bb:final bill	8MMMGh
bb:final date	rIBNG.
bb:final day	IFYJ>P
bb:final instalment	HB>MJb
bb:findet am	IIIM5m
bb:fine if	jNLLF7
bb:fine of	gLEL>=
bb:finisce il	E=lH@7
bb:finish by	3G&G3z
bb:finish on	C?qC>:
bb:finit le	JGfBF<
bb:fino a	ZCRZ:C
bb:fino al	E2XSDN
bb:first aid	?JDMCf
bb:first day	F@.FMg
bb:first half	M>LMEX
bb:first instalment	O^OMN5
bb:first lesson	:>AHhH
bb:first of	hR@LHA
bb:first on	Hc;JDM
bb:first one	eZBM?;
bb:first payment	P.AID[
bb:first time	RT=MJR
bb:first ¤	d5BNKI
bb:fissata per	G@DDbF
bb:fixed for	AL2L[Z
bb:fixed until	;MVKER
bb:flat #	=JRM>Z
bb:flight from	INGOLa
bb:fois .	L8LMMZ
bb:fois le	EdWJ@:
bb:follow by	;L@J<h
bb:for #	B6WKDW
bb:for :	3ITIi;
bb:for a	:DGSZU
bb:for all	=]YJ_9
bb:for another	:LZH8S
bb:for anyone	=MCMAi
bb:for by	CMDJ;d
bb:for free	=FhKU1
bb:for good	bHLKF@
bb:for it	eY(@%K
bb:for jury	LOEOaA
bb:for new	>D1LIm
bb:for one	8JMLIZ
bb:for our	9L]L?V
bb:for payment	g@@J=@
bb:for renewal	<FY@AP
bb:for service	6KgM<>
bb:for the	^O4CCZ
bb:for three	FOcLGA
bb:for twelve	HJDLJa
bb:for two	8CTZBO
bb:for which	aLZ]F5
bb:for you	K>_>l5
bb:for your	a8QEDI
bb:for {x}	XB*JSR
bb:for ¤	F@8Q8d
bb:force since	MOBOMa
bb:force until	EKRH@U
bb:force up	@NUJDQ
bb:form #	UKAI5U
bb:form back	COKaa3
bb:form by	SI;WLL
bb:form of	DKIOJc
bb:form to	@OKGUQ
bb:forward to	NNIJaD
bb:fr .	J_8J<M
bb:frai de	9JLMEj
bb:free cancellation	CG94aQ
bb:free entry	7DPK;a
bb:free for	EL7N7o
bb:free trial	HIaMJD
bb:free until	]G4ISN
bb:fri #	COJNBc
bb:frist von	?Kj6G>
bb:from #	)A,Hba
bb:from :	EM>NJi
bb:from monday	BKAMJj
bb:from the	?MMAgE
bb:from us	OFN91^
bb:from you	p5N]O'
bb:from your	e_>@65
bb:from {x}	FDnDE=
bb:from ¤	BJLNLe
bb:full amount	hMHKJ:
bb:full by	_L>IAJ
bb:fund by	VMAE8Y
bb:further to	=E<LEm
bb:fällig :	H6aHQ8
bb:fällig am	YCVBT9
bb:fällig werden	Na9C4.
bb:fälligkeit grundsteuer	gGKJJ:
bb:fälligkeit {x}	aJKNL@
bb:für #	Z8VTa6
bb:für das	aICY@;
bb:für den	>YBJ:a
bb:für die	(BTB4m
bb:für januar	U^NNN>
bb:g #	<G_JGK
bb:gas used	KO<OMc
bb:gate on	@L>NEh
bb:gave on	INCLCg
bb:geb .	CF?MBl
bb:geben sie	DJS[K:
bb:geht am	<=bEJQ
bb:geht bis	?ISa2H
bb:geld nicht	bNFAMD
bb:geldig t	KKI@EZ
bb:geldig tot	HIMD@[
bb:general meet	?LENSW
bb:geschrieben am	FLGMKa
bb:gesendet :	GI?G;i
bb:gesloten op	BG;H9k
bb:get it	VK4AUR
bb:get the	aJ^L7C
bb:get your	CK7GhC
bb:get ¤	hNMLC9
bb:gibt es	8G;BPa
bb:gift card	1?;KEt
bb:gift of	@aTNMH
bb:gilt bis	;JQ;8Z
bb:give you	cJO@8H
bb:go back	1J9L:v
bb:go on	M]IE8N
bb:go out	EXPL<Y
bb:go to	S@9@K[
bb:go up	676IFu
bb:goes back	7F>MDm
bb:goes off	3j3JDJ
bb:goes on	3DNJ<a
bb:goes out	[a'JAA
bb:goes to	KJaKLI
bb:goes up	5B>LDm
bb:going to	V<NJCW
bb:good after	<LaKIL
bb:good for	8LhLBI
bb:good on	aFMJBB
bb:good through	:C^FCH
bb:good thru	@IVJEO
bb:good to	9HOLC[
bb:good until	+HUE4X
bb:good up	@GaLHH
bb:got your	0FGMFq
bb:grant on	KK=NMc
bb:grant to	aNaLM<
bb:ground rent	cIDNI@
bb:guarantee on	DKiMK8
bb:gültig ab	LI;MJg
bb:gültig bis	BJX@9N
bb:h #	ZL8L9Y
bb:haben sie	CIBH>f
bb:haben wir	X<Y:TH
bb:haben zu	aJKLHA
bb:had your	ZH=HAR
bb:half on	^[GND>
bb:half price	<J:KEe
bb:half term	TH2D2a
bb:half year	_FSE>B
bb:half yearly	8AIKFq
bb:hall on	=MDN[R
bb:hand by	OKVaS6
bb:hand in	BKZAd:
bb:hand it	=J=I;o
bb:hand on	[MBK=N
bb:hand out	QH5IFa
bb:hand over	XG>I?W
bb:has been	aF>UUK
bb:has not	ML@C6^
bb:has until	(L->[^
bb:hasta el	H(RaUG
bb:hasta las	BMkJD9
bb:hat am	AIBLFe
bb:have a	@M<Z[G
bb:have been	<KTB>a
bb:have it	EH/WPb
bb:have not	@K[G=a
bb:have paid	@MDMLg
bb:have the	DBL-Ed
bb:have this	hNLM<A
bb:have to	OEQ3aC
bb:have until	pG6^A8
bb:have your	fESZJ.
bb:health form	DNJIh3
bb:hear on	NMBM?a
bb:held on	:LHN=m
bb:held until	dA(F;J
bb:hemo recibido	JLGMJa
bb:here by	tK9D32
bb:here on	DK=NbJ
bb:het bedrag	g66:7L
bb:het eerst	=e>HDH
bb:het nieuwe	?gCJBA
bb:het ons	BGaRI8
bb:het uiterlijk	:@<]^;
bb:hij is	BGEH=g
bb:him by	;JEEUa
bb:history :	?J>MaH
bb:hold it	[H9JNS
bb:hold on	@KVI?Z
bb:hold the	dNJOM=
bb:hold until	5ITC7a
bb:home on	aJ4KXB
bb:hope to	YL@J8V
bb:hp #	KL?LMa
bb:höhe von	b@AMJF
bb:i e	U]ZIB4
bb:i have	kMJJ;C
bb:i lavori	DJEEGe
bb:i will	[G6LFN
bb:i'm away	FLALDe
bb:if it	OJCQ7^
bb:if not	MJQ:NS
bb:if paid	[G@HBN
bb:if this	YKT?MJ
bb:if we	^FZ+]>
bb:if you	2BBE=y
bb:if you'd	ZJ@Ob1
bb:if your	7MB[F_
bb:if ¤	[B9@?S
bb:ignore the	3KEKCn
bb:ihnen bis	MJ@=8b
bb:ihr abo	LOe:KE
bb:ihr konto	7EBKKi
bb:ihr personalauswei	KLbKH=
bb:ihr vertrag	JI->Gu
bb:ihre kündigung	?L7b=[
bb:ihre zahlung	OI>C@Z
bb:ihrem konto	VWBJH:
bb:il bonifico	bH=@<L
bb:il contratto	FGX7AU
bb:il est	DJaD?M
bb:il prossimo	dR8F7I
bb:il suo	?BZ<@T
bb:il tecnico	D@AHeA
bb:il tuo	AEdLEC
bb:il {x}	^<OE-V
bb:immer zum	h>?IH@
bb:in #	gYC>R?
bb:in :	@JGN?m
bb:in a	aLAI7R
bb:in advance	^G=KEM
bb:in and	VNCKY=
bb:in any	4L<GKk
bb:in at	UJ?Ja>
bb:in balance	BKJNLd
bb:in before	aMIKZ;
bb:in by	lE"QY2
bb:in conto	BgGLB9
bb:in corso	;:t>64
bb:in data	BG>KFm
bb:in de	<N3ILe
bb:in der	3B_?KU
bb:in for	XI9K=]
bb:in force	3Ba@3P
bb:in full	UC4C:]
bb:in my	WNX[M2
bb:in on	X=/F)a
bb:in one	hE?LA>
bb:in op	F<5CWc
bb:in our	^H8a-M
bb:in studio	D;HRa=
bb:in the	UA2EfM
bb:in three	:8@JIo
bb:in twee	aMLOLA
bb:in writ	:L7]e,
bb:in your	"HNOUj
bb:includ in	M@<MJZ
bb:inicia el	D6^I@J
bb:inspection :	LNCOJc
bb:inspection due	:DlC?.
bb:installment due	4HNNIl
bb:installment of	cHCNND
bb:installment ¤	hJKOM9
bb:instalment are	gJJNF=
bb:instalment of	X=DKJP
bb:instead of	IG2K?m
bb:insurance :	GMaJFC
bb:insurance is	=JYKaF
bb:insurance you	GNiNM;
bb:interest paid	<NANNj
bb:interest rate	3DTNM]
bb:into a	aJOIK@
bb:into the	YG6IGP
bb:into your	);DJC|
bb:inv #	?NJOLe
bb:invoice #	6HILDq
bb:invoice date	EH@JIe
bb:invoice of	?MOONe
bb:is being	6JCG?e
bb:is book	&D<IYa
bb:is by	RJ4Dc?
bb:is clos	)I+K4~
bb:is coming	=HXMUU
bb:is dated	7K]JGP
bb:is due	_OQCP?
bb:is effective	;KFNHc
bb:is er	BHDMCf
bb:is fixed	FM<N^L
bb:is free	=I;L;l
bb:is gesloten	LKAMFa
bb:is good	6ElI9?
bb:is grant	:MhLH<
bb:is held	aG/K>K
bb:is in	<DMU7d
bb:is left	a[UMH/
bb:is made	VK6LIa
bb:is need	UF-IWZ
bb:is no	:KKKFa
bb:is not	0F[BB]
bb:is now	aIBJYD
bb:is on	#L(@kY
bb:is only	;KaG:K
bb:is op	-.7=^i
bb:is open	PJ3JYY
bb:is over	"ZdF:F
bb:is paid	mJaIE0
bb:is payable	^F:LDJ
bb:is receiv	KJ<II]
bb:is register	LN_MH?
bb:is requir	<ITJC_
bb:is shut	9M1L=r
bb:is still	OL<NKY
bb:is terminat	EMaWJ9
bb:is to	wF3G09
bb:is until	XNPa:5
bb:is up	#>uC/=
bb:is valid	4JSG?U
bb:is want	aKHNKB
bb:is your	HFqF4<
bb:is ¤	N:>MGX
bb:issu :	ELDMJf
bb:issu by	BI]H<K
bb:issu on	IL2NKt
bb:issu {x}	CK?MIg
bb:issue :	:LJLJe
bb:issue date	(HCJCz
bb:ist ab	HHCL4f
bb:ist am	Y7%6_R
bb:ist bei	MDGJ>^
bb:ist bis	1FO7o8
bb:ist der	PDBa+^
bb:ist die	dG@M@A
bb:ist fällig	[BaL87
bb:ist mit	AHbCAF
bb:ist vom	NOFOEc
bb:it :	YNbNF2
bb:it arriv	fNFIJ6
bb:it at	dIaJ7<
bb:it back	FIa?OM
bb:it before	Q?K7CZ
bb:it by	R;:LTW
bb:it can	7NkH8E
bb:it ends	=Hu<B/
bb:it from	W:4D:a
bb:it has	IKaE1R
bb:it is	XAc^C.
bb:it must	MM7J[R
bb:it no	^L::]7
bb:it off	eFZEU,
bb:it open	@NWNFT
bb:it out	UG0ETT
bb:it reach	nNHF:9
bb:it runs	?KjGJ6
bb:it should	QMAK<a
bb:it stop	5MaILJ
bb:it to	V>J:TK
bb:it until	RE?AeE
bb:it up	kIFV88
bb:it was	7[FL@]
bb:it will	+?MF8b
bb:it'll be	%[5HVZ
bb:its door	<K?KBg
bb:its end	FMnML5
bb:its mot	NNeOM;
bb:its way	FJKOMa
bb:jaar en	MJkJH5
bb:je #	^SLNN@
bb:junta del	@JCIVT
bb:junta extraordinaria	BKDMId
bb:junta ordinaria	JHFKn2
bb:jury service	?KYM^=
bb:just after	RN?JJR
bb:kan tot	BJ*WZL
bb:kan weer	NM?]<Z
bb:keep it	JC^J]6
bb:keep the	^LSI<N
bb:keep your	tK7K;.
bb:keer ¤	a[GJK9
bb:kindly pay	aONOLA
bb:km h	INIOHa
bb:know by	/HSX[3
bb:kommt am	6L9@[N
bb:komt op	^B;Ic6
bb:konto ab	>^NNOF
bb:kr by	fMFMF;
bb:ksh #	hE<J7B
bb:kun je	JHEFa=
bb:kundennummer #	CJFNLf
bb:können sie	3L[Ja.
bb:kündigen sie	8N8m=?
bb:kündigung muss	EN<f<<
bb:kündigung vom	NMB?Ke
bb:l #	GF;MLj
bb:la app	[I9aP.
bb:la baja	FM<aAN
bb:la cuenta	WcCH5D
bb:la cuota	_]<E=>
bb:la date	8IaBFR
bb:la disdetta	EF<f@=
bb:la facciamo	IHELDb
bb:la factura	DFLLKc
bb:la junta	7B3FcO
bb:la ley	EH8E>o
bb:la mitad	]_>G@6
bb:la piscina	HKEJEa
bb:la prossima	;X>GaK
bb:la prova	BHbJIA
bb:la próxima	:a@EUJ
bb:la sua	0DW8LY
bb:laat het	AITWM8
bb:laatste op	N6N[V@
bb:lady day	UL:LFU
bb:laps on	3CNDAa
bb:lapse on	8JPJGY
bb:las #	;JiF:@
bb:las clas	FE6HZP
bb:las obra	DE=I9l
bb:last #	FL@LE^
bb:last date	gDAGj%
bb:last day	P:WOXC
bb:last done	EH=K>g
bb:last instalment	5@EKHm
bb:last on	aL?MEI
bb:last one	NBaFAF
bb:last payment	AACJEc
bb:last service	AM@JDf
bb:last until	/HoG;?
bb:late fee	7GIMJj
bb:late on	VKAL@V
bb:later than	aCHPX;
bb:latest by	]LS?R2
bb:laufzeit bis	JLg?C?
bb:le bail	LJeGG:
bb:le contrat	AIm:B;
bb:le mardi	DE>FcE
bb:le vendredi	PF0JS[
bb:le virement	C>EGHe
bb:le {x}	]RNUa1
bb:lease ends	MMjMK3
bb:lease expir	NOmON4
bb:lease is	0aIKFN
bb:lease on	;LGG]T
bb:lease term	<JJIK^
bb:leav the	(WX:>_
bb:leav us	7FAFEk
bb:leav your	vW3EF*
bb:leave begin	IJCKFc
bb:leave your	Ja<CGF
bb:left the	9IgC8K
bb:lesson on	aLGMDE
bb:let me	BM><n4
bb:let the	KJ[:c7
bb:let us	aHRaI,
bb:let you	5J]@/[
bb:letter of	:GCKFm
bb:ley #	AF4D@r
bb:licence is	KOcNM>
bb:licence was	NN@NOa
bb:lieu le	=e7DXF
bb:like to	]K>aX:
bb:limite de	RCT_>6
bb:line rental	@JLLJ[
bb:list for	;K9GUZ
bb:lo dica	;FMVSC
bb:loan was	IOBOLa
bb:lock in	:HaMAT
bb:lodg by	HKALg3
bb:lodg with	FF=IOa
bb:loi du	HKCMGf
bb:longer be	@MSMGQ
bb:look after	aNQLBF
bb:look again	?MKLaN
bb:look at	)I7E[l
bb:look for	MFDJ:a
bb:look out	HE:J4e
bb:loopt af	J5_ICK
bb:loopt t	HGT:>S
bb:loopt tot	GHa;?L
bb:los #	^<_<9I
bb:los días	aC<JHV
bb:lot #	5J>MIq
bb:läuft am	D?YA?N
bb:läuft bis	JMiAI8
bb:m .	N>WA6S
bb:maak het	hFEIC7
bb:made by	DLJNbI
bb:mail by	7K:=Gk
bb:mail date	HL=HFh
bb:mail it	aNBBND
bb:mail to	IOAMFc
bb:make payment	bONOM@
bb:make your	9L;I]d
bb:matur on	5EfE=C
bb:maturity date	0EhE??
bb:me before	aMA_:C
bb:me by	mK6BBC
bb:me have	GOIKe5
bb:me know	ANA=fK
bb:me li	bHEDV6
bb:me lo	gBPO75
bb:meet :	7HDIJa
bb:meet is	;JGLd@
bb:melden sie	@LA:l7
bb:member #	CI@MMe
bb:membership runs	ONeHN=
bb:membership will	JEa?LL
bb:membership year	HMoIK2
bb:merci de	TI6Zd1
bb:mese y	FDhGI;
bb:mesi prima	?J[Z8;
bb:meter detail	NOCOOa
bb:meter read	:B<FOd
bb:midnight on	PFaG@J
bb:minimum term	9JtKJ-
bb:minut of	CJHMCg
bb:mir bis	dI5T7E
bb:mise en	:F=J?m
bb:mit dem	ECVH>[
bb:mit der	QZMEh3
bb:mit einer	?Kj6G>
bb:moet uiterlijk	VIF:b7
bb:moet uw	?MBU0a
bb:mois avant	IIk2F<
bb:monaten zum	INaFLI
bb:money by	cJ4:2Q
bb:money in	mNGI>1
bb:money is	dJDMAC
bb:money on	cG?M<C
bb:month :	2FOIIh
bb:month and	FLlKL4
bb:month before	NMRX><
bb:month commenc	6EPIHY
bb:month ending	=EbKHC
bb:month of	@JWGFR
bb:month start	]^CMH8
bb:month to	;JMJIY
bb:month until	;@KKBf
bb:mot runs	KMiNK6
bb:motor insurance	ML>FFd
bb:move in	[H>M>S
bb:move to	SK8H+j
bb:moved out	EMTG>X
bb:muss bis	RK7Ya0
bb:must be	_CW=[3
bb:must end	CL:HKc
bb:must have	IHg_D"
bb:must reach	DF*[PX
bb:must receive	dNJTH:
bb:must tell	=M7SPZ
bb:muy tarde	R<S^;<
bb:más tardar	];5aHB
bb:möglich bis	=I8YPa
bb:müssen sie	ZKbB?:
bb:n #	Q@FFD[
bb:n .	:@XLGa
bb:n a	hH?LG:
bb:nacht van	LKGMBe
bb:name :	>J@N=n
bb:namur le	II>MFe
bb:nd half	fVKNG2
bb:nd payment	KaOOO6
bb:need before	AIPC:]
bb:need by	LB^2a'
bb:need it	kL=Y0:
bb:need not	0L;LGq
bb:need the	eK[c20
bb:need to	=D[LWR
bb:need your	FI7Mm5
bb:net #	^F>IFF
bb:new amount	;<LNNj
bb:new one	[F>GTL
bb:new plan	=jBML6
bb:new price	PbbK>0
bb:new rate	7U:NLb
bb:new tariff	GF>NKe
bb:new year	GI5K_L
bb:next bill	I3]HAL
bb:next check	-AfE.Y
bb:next inspection	3:d>JE
bb:next meet	1FCJN^
bb:next meter	BIJN;i
bb:next on	aXDNE;
bb:next payment	B/<HBh
bb:next read	IH<MZO
bb:next schedul	A?EL@i
bb:next service	8;VGWI
bb:next statement	>9GN@l
bb:nicht bis	pC1a@&
bb:nicht kündigen	EJj9FA
bb:niet op	EJ>CBh
bb:niet vóór	_I6YMA
bb:night of	?M<K:j
bb:no .	1BL?a_
bb:no :	FNGKHb
bb:no later	[CEVV@
bb:no longer	;JeJDC
bb:no se	H@:=eQ
bb:noch bis	/Da2JR
bb:noon on	aD[UT1
bb:nos bureaux	JMBKEc
bb:not after	iKDHK/
bb:not be	4FaA3Y
bb:not later	QFS8SI
bb:not paid	tM5IF3
bb:not reach	WLCD9Q
bb:nota van	MMKMEa
bb:noth is	BF3L>k
bb:noth to	6LINKj
bb:notice :	;GW<c@
bb:notice by	DNEf<<
bb:notice date	DLCDIj
bb:notice of	FJCBJj
bb:notice to	:NQa=N
bb:notre technicien	GK<ITW
bb:nous au	9L6eR:
bb:nous avant	:K5]U8
bb:nous parvenir	AJ=ZNQ
bb:nous vous	X^:?:T
bb:nr .	8A]LCQ
bb:number #	]KNL;G
bb:number :	-L8MBu
bb:number by	RK;Ea@
bb:number on	KH@MT[
bb:nur bis	>GF8XX
bb:nur noch	=Ka=8N
bb:ny #	eDNOL=
bb:nächste abbuchung	@^RJH>
bb:o b	DL5LHm
bb:o por	RDXZ?5
bb:obra del	LNAMKc
bb:of #	TY@B=T
bb:of account	CIEHIi
bb:of assessment	HMEMLb
bb:of birth	JMHNLe
bb:of charge	;CPGYO
bb:of chf	dOOOO=
bb:of cover	@JQKIX
bb:of each	;e=MJO
bb:of expiry	:IgIG=
bb:of grace	lGAAI/
bb:of inspection	MOEOMa
bb:of issue	]H>IHO
bb:of it	RJXK^:
bb:of our	6K7HeM
bb:of payment	X=GJGL
bb:of registration	AM8NMn
bb:of term	VKbKM7
bb:of the	:=^NOR
bb:of these	S;aMMB
bb:of this	L?QH>W
bb:of which	BIlNK4
bb:of work	EN5OJm
bb:of your	aZHLW7
bb:of {x}	ZFAJ;Y
bb:off for	YJ=LER
bb:off from	BL9LIl
bb:off if	@KILGd
bb:off in	HNCa@K
bb:off on	Oaf:-=
bb:off the	1Df<aC
bb:off to	JK<G9a
bb:off your	jbJC>.
bb:offer ends	LM@ML^
bb:offic are	CMENIe
bb:office :	TJEM;a
bb:office by	@ISaa4
bb:office clos	[H5E,Y
bb:office hour	ANLOKb
bb:office is	aM2G8_
bb:office on	7HENEn
bb:office until	aMYG/K
bb:og recht	GIFLIa
bb:oggetto :	CIFJ=e
bb:ohne abzug	eMIIH>
bb:on :	'7JDRc
bb:on account	k:HMN?
bb:on all	BJ7LAk
bb:on file	DUIG@[
bb:on friday	VHoH?3
bb:on from	BKCNLi
bb:on it	[LaL5J
bb:on its	FJLONa
bb:on monday	I[1EOX
bb:on our	SGZG;I
bb:on sale	?J:I?k
bb:on sat	IJ:KdE
bb:on saturday	LRGHp1
bb:on sunday	^D=J^@
bb:on the	SAV=]C
bb:on this	4JfI?D
bb:on thur	9KFL9q
bb:on thursday	UEQCm1
bb:on to	1HPEWV
bb:on tuesday	W=2EaB
bb:on until	8ILIA_
bb:on vous	E=AFWY
bb:on wednesday	JA7FsB
bb:on your	@^bBLB
bb:on {x}	QD9PO_
bb:one by	^KAD?T
bb:one go	fF?L@A
bb:one on	N^:MGM
bb:one with	cF@M^6
bb:one year	<KJHEa
bb:online by	]I@AVC
bb:online from	BLIM>i
bb:only until	?LdFAK
bb:ons kantoor	LF>HBg
bb:ontvangen op	>EGDJi
bb:op dinsdag	RK@C]I
bb:op maandag	CD7YSS
bb:op vrijdag	W:aBSA
bb:op {x}	YQ@JZG
bb:open again	EOKOGd
bb:open balance	8JJMKk
bb:open for	1LOL6l
bb:open from	ZM:Ib@
bb:open on	0I3J'~
bb:open to	eK5MCI
bb:open {x}	;M>N^Q
bb:opzeggen kan	JJLe3=
bb:or about	@HBL?l
bb:or after	.V-GAs
bb:or before	e?OZL2
bb:or by	]MGI:P
bb:or just	RN?JJR
bb:order :	M?XMJR
bb:order before	6H9F:p
bb:order by	2DLEJf
bb:order date	:aFMJC
bb:order plac	=HBLVY
bb:order until	ELbK=A
bb:ore #	4Eb_1A
bb:other ¤	aBMOKF
bb:our account	lICCB:
bb:our client	gJ@HA@
bb:our hand	YMHZ<F
bb:our office	;KY=Ma
bb:our ref	EMLOMa
bb:our reminder	=NKOJe
bb:our term	WL;LIZ
bb:our van	=MJNAk
bb:our warehouse	GNJOKa
bb:out :	?IlM=7
bb:out at	.GMNIn
bb:out by	3O]GXK
bb:out for	G=4I1i
bb:out in	9G:Ja^
bb:out of	TV:Bj@
bb:out on	R2RE9W
bb:out to	9DPH;g
bb:out {x}	QJ4MFa
bb:over #	6JXKaQ
bb:over on	/4^F;W
bb:over the	PKBJ?a
bb:owe by	aOONIC
bb:owe ¤	@IMNNc
bb:pagato il	6D8MKr
bb:page #	)H9LOw
bb:pago de	f>LOK?
bb:paid at	lNEMJ6
bb:paid by	ME1IAc
bb:paid for	TJaJAA
bb:paid in	ZK?KGN
bb:paid no	fOMLK?
bb:paid not	bODOM@
bb:paid on	]C&GAS
bb:paid out	9M9NJo
bb:paid plan	UG7EK[
bb:paid to	=IUJBS
bb:paid until	fM]HI,
bb:paid up	VLuEC%
bb:paid with	4F?NKs
bb:paid within	lMGNF5
bb:paid you	KK8@Ag
bb:paid ¤	3JDNLp
bb:paiement :	[aGJL:
bb:papier :	E@>L=m
bb:para el	^6'OMU
bb:parent even	2JAI)}
bb:part eur	gMNOJ8
bb:part of	T>UI?N
bb:part until	nIIKL3
bb:parte il	6PVF?[
bb:partir du	7T.EDs
bb:party on	aKGMDF
bb:pas de	DJ;H?j
bb:pass is	FMdLJ?
bb:pass on	ANCONf
bb:passport expir	JM:LAh
bb:passé le	<AUG;^
bb:patient :	@KEMHf
bb:patiënt :	INIOKa
bb:pay :	gJDNN;
bb:pay at	qNNMH2
bb:pay before	WF>CAP
bb:pay by	zICF93
bb:pay date	5G@KJo
bb:pay in	jFELF8
bb:pay me	eOOOO<
bb:pay noth	2NGNMn
bb:pay on	_YIJE@
bb:pay online	qKII>0
bb:pay period	<L<LMo
bb:pay the	]D>G>N
bb:pay until	1LaLHe
bb:pay without	kNFJG5
bb:pay you	"KIMH~
bb:pay your	iF=K>>
bb:pay ¤	zDILL*
bb:payable on	c>=HFD
bb:payable to	%J?I={
bb:paying the	XI=I>O
bb:payment #	_9INKH
bb:payment by	kHFF??
bb:payment date	>BJMMf
bb:payment due	U5@G8W
bb:payment is	5a6KCg
bb:payment must	PGA1+b
bb:payment of	0a?F@i
bb:payment on	?a<HIR
bb:payment plan	YD;@FN
bb:payment receiv	4HNMNl
bb:payment to	2IHKDq
bb:payment ¤	CiHMMA
bb:per il	TSGW>L
bb:per la	>;4^_E
bb:per person	FLLNCc
bb:period :	8HLF@d
bb:period ending	L9JEHa
bb:period of	ZEeDG8
bb:period {x}	5HdEHJ
bb:periodo :	7KJJ?a
bb:periodo de	@KVLBS
bb:periodo voluntario	aK9JHE
bb:periodo {x}	AM<NLj
bb:permit for	INbMIA
bb:phone by	OMCG9c
bb:photo of	:N>Km5
bb:pick up	9]%DdV
bb:più tardi	VA<^>I
bb:plac on	>LEM>l
bb:place at	BMDOBi
bb:place on	2F@MAr
bb:plan :	=gaCGB
bb:plan by	aF4Ya1
bb:plan renew	:9>a@a
bb:plan runs	NObMN?
bb:plann for	Cc;B)S
bb:please by	NMJc?<
bb:please do	_N=FIB
bb:please pay	aIKKII
bb:please remit	dMKNJA
bb:please return	NNC_M7
bb:please send	aHDFCT
bb:please settle	fOHL?G
bb:please tell	ELM>i;
bb:pls pay	dOLON=
bb:plus tard	V?LSSD
bb:po box	9FVHFT
bb:policy effective	HN4LMo
bb:policy hp	KL?LMa
bb:policy period	CHjDG;
bb:policy renew	>BJJLa
bb:policy will	DH=EKj
bb:poll day	CLHLAb
bb:por el	;b?FVC
bb:por obra	LL?KGh
bb:portal by	8JUVUF
bb:post by	ML;G>_
bb:post on	FKDNIe
bb:post to	BMDOCg
bb:pour le	o-#Gd5
bb:pour les	9L>CVX
bb:pour toute	;H7<4n
bb:preisgarantie bis	GK_C:H
bb:premis on	8KiB>=
bb:premium of	aVCLH;
bb:premium ¤	kHBNL;
bb:prend fin	CFcGAD
bb:present cover	LOdOO=
bb:previou balance	6HNNOk
bb:price held	8JDNJj
bb:price is	b[3LBI
bb:price until	9JUKGZ
bb:price ¤	?HINOb
bb:prima del	@HPK8a
bb:print on	bLIMEB
bb:prochain prélèvement	YUGMC:
bb:promoción válida	JM>MLb
bb:proof of	8K9@o2
bb:prot .	GMFOKa
bb:prova di	BHbJIA
bb:prélevé le	AgGKN:
bb:prélèvement :	ZKIL=Q
bb:prélèvement le	NY;CEM
bb:prévenez nous	@MANa>
bb:prévu le	V=KNMV
bb:próximo recibo	=k?FC6
bb:période :	KLEONa
bb:période du	GN=NOh
bb:période facturée	KMEMKb
bb:q #	CNGOKc
bb:quarter due	fKNNJ:
bb:que el	<BaCON
bb:que lo	9L4bNO
bb:que se	37a?:c
bb:r #	Za8B-P
bb:rata #	MS@HDU
bb:rata entro	aIJJBC
bb:rata fr	OaDMG7
bb:rate #	p7DJH7
bb:rate of	9HUNLa
bb:rate on	4SgMI=
bb:re :	;LBLCk
bb:reach the	GHP]S=
bb:reach us	aE0CWJ
bb:reach you	&J.=2~
bb:reach your	5:EKCq
bb:read :	aFIN@L
bb:read by	AO@<j@
bb:read date	ENHOLb
bb:read on	>LDO@l
bb:receipt #	GNKOEe
bb:receipt date	INIOKa
bb:receiv :	@ILKHg
bb:receiv by	aI;Yb(
bb:receiv it	DMLI=a
bb:receiv on	9JB]G[
bb:receiv with	4MNNLo
bb:receiv ¤	9IOOOh
bb:receive it	_K@?X>
bb:recepción o	aJB]G@
bb:rechnungsdatum :	EHGLGc
bb:recibido su	CKFMKd
bb:recibimo su	@E=WGe
bb:recibo de	K?EKGa
bb:record date	:MENIm
bb:ref :	;J9JDr
bb:refund to	;MBMKh
bb:register on	IL<N<l
bb:registration expir	?MVJNN
bb:registrato il	JKDKFc
bb:releas on	CI>MJa
bb:relevé de	==;?Pf
bb:remain balance	cNKON>
bb:reminder :	?KJNGb
bb:reminder dated	@MOOI_
bb:remit by	bNKMK?
bb:ren #	8FXGEP
bb:rendez vous	8JHIJ]
bb:renew automatically	?<FYFb
bb:renew by	TAk)1;
bb:renew for	KN>WIW
bb:renew on	NY.+9f
bb:renew please	RNG[@L
bb:renew your	<FSH=_
bb:renewal date	=Hd<G@
bb:renewal on	9FWBBR
bb:renouvelle le	JJd>L@
bb:rent account	EGELGc
bb:rent due	GGJN@_
bb:rent is	Y_8I@D
bb:reopen on	=K?K?o
bb:replac the	BK>LHi
bb:reply by	;DLMCc
bb:reply to	<N:@Bg
bb:report on	AMEO?l
bb:request to	^M?VIB
bb:requir by	WGcF=/
bb:requir to	:K_95[
bb:retir on	EK:MCf
bb:return by	BNIMf<
bb:return for	<K;JVb
bb:return submitt	JMLN=c
bb:return the	<M[>OS
bb:return this	WH;aGP
bb:return to	7MBCcR
bb:reward expir	<JeNO=
bb:reçu le	=DaBFM
bb:rhône énergie	GIEJGg
bb:right to	7LCG[R
bb:rijbewij is	NOeMK7
bb:rilasciato il	GG:J=l
bb:ring us	7NF:o3
bb:road is	:IDJ@g
bb:road tax	JKhK?<
bb:roll over	?I/KKr
bb:room #	+H=DfW
bb:rs #	N8CE4^
bb:rs .	t@;IR.
bb:rt #	2GELHn
bb:run of	6LKOLi
bb:run out	]JhM</
bb:runs from	BF:KHm
bb:runs out	MA|DA(
bb:runs to	0AIC6b
bb:runs until	@JO=6[
bb:runs {x}	BK6MIl
bb:réglée le	A;JLMc
bb:s :	7HaJCL
bb:s ¤	o>5ID7
bb:s'achève le	HGqCB/
bb:salary on	RU;OJN
bb:sale el	F8;HVa
bb:sale until	KNELEa
bb:salt road	HNJNHa
bb:sans frai	;J9Od>
bb:sat {x}	EK;MWQ
bb:saving account	Z]<MH<
bb:saving on	BEHLEd
bb:scade il	2C~@?)
bb:scaduta il	5<?KEq
bb:schedul for	NT@I<T
bb:schedul read	CEHNId
bb:schedule of	eCILI>
bb:schrijven we	:f48=K
bb:se acaba	^EXJE5
bb:se cargará	aH?FAK
bb:se ha	FI<JEg
bb:se la	;:;_aJ
bb:se le	6b<HDT
bb:se non	UFQY?6
bb:se renouvelle	JJd>L@
bb:se termine	@<d<9H
bb:se tiendra	HE@J=g
bb:season #	CMAMCg
bb:season on	;LIAAa
bb:second half	eDGID>
bb:second payment	bFNOMA
bb:seconda rata	C:ILKb
bb:secretary by	KNDU]7
bb:see it	LLAM@_
bb:see you	BIOL+h
bb:seit dem	JL@MEf
bb:send a	KL^Fa3
bb:send back	AOELg9
bb:send by	NJAI3^
bb:send it	QES>:^
bb:send the	_LILZ2
bb:send us	VJ6Wa2
bb:send your	9FGJ?l
bb:sent :	LLFJ7j
bb:sera fermée	MHGNKa
bb:sera prélevé	FjFLM4
bb:sera prélevée	=kHMJ5
bb:sera résilié	JJfFI>
bb:server #	AHMNOa
bb:servic on	?M@OGg
bb:service :	<KPH9[
bb:service charge	b9,E>U
bb:service date	*DgA8F
bb:service due	;GcIOD
bb:service from	MO>OMe
bb:service on	IJIL:a
bb:service period	IN6MKk
bb:será el	;IOBF]
bb:session #	5E;Gi?
bb:session from	IOIOKb
bb:set for	bH@KS@
bb:set up	_=9B8Y
bb:settl by	mKAG<2
bb:settle by	bKAG=H
bb:settle up	fNBKC<
bb:shall be	?[OB8[
bb:shall commence	DL=HKh
bb:shop by	[JcC?+
bb:should arrive	NF>J:_
bb:should be	WDE<GT
bb:should have	9LDL;l
bb:should reach	/L;;_]
bb:show on	MY?LBR
bb:shown are	:H:KGh
bb:shut for	aM>NGM
bb:shut to	FMANGe
bb:si no	aD>N_;
bb:si vous	SD8a9U
bb:si è	>J;GYa
bb:sie #	cLJIL?
bb:sie am	YA0@Cb
bb:sie bis	3BE]TW
bb:sie bitte	OJQXQ;
bb:sie den	fE2Na2
bb:sie haben	PF=_:N
bb:sie mir	bN?UH<
bb:sie sich	2I88][
bb:sie so	BILNNa
bb:sie spätesten	XLI@JQ
bb:sie uns	:BRR_7
bb:sign before	CN?IQZ
bb:sign by	9LAGWZ
bb:sign for	AJNK:e
bb:sign on	SH7IB]
bb:sign up	6JO@2i
bb:signé le	>GQL@]
bb:since {x}	INcMN?
bb:sind bis	TJ:?aC
bb:six month	9F7CgG
bb:slip by	6MA][7
bb:so aus	BILNNa
bb:so by	DI1SaJ
bb:so on	KWaLA=
bb:so that	TL?FVI
bb:so the	PGIC>U
bb:so we	RL^KP@
bb:so you	ULXJ<K
bb:so your	5AT>Aa
bb:son terme	FJhJG8
bb:sort it	hMCI;E
bb:souscrit le	KI:IIi
bb:spend it	5JcDLH
bb:spend ¤	=KGNDg
bb:spring term	[K?KKO
bb:spätesten am	X;1hJ?
bb:st of	gKLON:
bb:start :	CI;K9n
bb:start again	W:=K5X
bb:start date	9KLKCa
bb:start of	dH-JER
bb:start on	FYGJ2^
bb:start {x}	JKnL>6
bb:statement clos	DJ?MLf
bb:statement date	7LIMJu
bb:statement for	>L=NKh
bb:statement is	DLGOHa
bb:statement period	JN=MMh
bb:statement will	CFBNIh
bb:statement {x}	DLGMFh
bb:still be	9JU>PQ
bb:still unpaid	lJDMH3
bb:stop on	N:e11E
bb:stop work	;EaCAI
bb:street on	JKHOEb
bb:su abono	DKqE@1
bb:su contrato	WFYP?E
bb:su cuenta	P[?>9M
bb:su pago	=>GMKh
bb:su póliza	@IAFHd
bb:su tarjeta	[KbGE+
bb:suite à	>EAJAk
bb:sulla carta	@f=@9O
bb:summer hour	NOCNEa
bb:summer term	TI4X?X
bb:summon to	CODN=h
bb:sur votre	FT4TQS
bb:switch off	=CO]FN
bb:t m	79T]NK
bb:table for	AM@MfA
bb:take it	UF@Fh7
bb:take place	,E;L6{
bb:take the	K:?L7l
bb:take this	T4aNEN
bb:taken by	,5_>VU
bb:taken from	7dCNLS
bb:taken on	aY1G8C
bb:taken out	?_=OMS
bb:tard le	T?LSTF
bb:tardar el	a<6XJF
bb:tarde el	K=Sa:<
bb:tarihi :	dB7F<B
bb:tarjeta el	UJ<HF[
bb:tax #	/KBMIr
bb:tax for	:M]MLI
bb:tax invoice	CLKLIb
bb:tax on	IYbLAB
bb:tax return	;NCMZU
bb:tax year	4H%JG~
bb:tb #	CILKLa
bb:te betalen	]??ACJ
bb:teilen aus	0GDKMo
bb:teilen sie	@NOOW?
bb:tell the	4H<XIa
bb:tell us	6H-fa%
bb:tell you	:NHKEi
bb:tempo fino	_D7?>W
bb:ten laatste	a7MYS4
bb:tenancy is	GMkNL6
bb:term :	S@WDTG
bb:term begin	BLDN?l
bb:term date	DN=MJj
bb:term due	@KMNMa
bb:term ends	>JOE?W
bb:term is	;K^KGI
bb:term of	;LBJHd
bb:term on	7KfMJB
bb:terme le	GIeJH;
bb:termina el	U9d??:
bb:termina il	ADZB@S
bb:terminat on	>F_<=M
bb:terminate on	DGf?F?
bb:termine :	9Jc@V6
bb:termine le	@<d<9H
bb:test :	DL7IVa
bb:test from	KN>NFd
bb:test is	CE8MhC
bb:test on	=J4L9t
bb:th and	_C:NTE
bb:th instalment	dELNM>
bb:than #	BK:aVR
bb:thank for	5FJKCq
bb:that is	aB=Za<
bb:that it	gK^FI-
bb:that make	GGWJ:T
bb:that the	6J:Hae
bb:that was	Q@DI?X
bb:that you	aGWV9?
bb:that your	:HhD8C
bb:the #	aPBB-O
bb:the account	h<?b86
bb:the agm	QI9H6a
bb:the agreement	1Iaa8L
bb:the amount	aONONA
bb:the annual	6KQLdB
bb:the assessment	bOJOJB
bb:the bank	Y8/<RR
bb:the board	3JAGaa
bb:the boiler	9J3K?o
bb:the book	aEWGe-
bb:the budget	BLKNJc
bb:the car	QIbI;>
bb:the card	"cFBGY
bb:the cash	;K7K;q
bb:the charge	FJALHf
bb:the clubhouse	UK=LaF
bb:the committee	PH=HXO
bb:the concert	QJBJ)b
bb:the contract	UNR@KP
bb:the corn	@NLOHb
bb:the council	AEQF4d
bb:the county	^I>LBa
bb:the course	<KTLIa
bb:the court	b?+GMH
bb:the current	?LMH^L
bb:the date	_G;G9K
bb:the day	hb:aG/
bb:the door	@CJNJg
bb:the draw	=MFNEj
bb:the end	ZFZY?:
bb:the fee	TD=KTQ
bb:the final	3_RMCX
bb:the flat	/IRGRT
bb:the form	cLAA>R
bb:the free	=BcM=H
bb:the full	ZIEJ9Q
bb:the gate	6KWI8a
bb:the green	<LFM?j
bb:the half	1MZIJb
bb:the hall	5M<M7s
bb:the hear	^J3@CT
bb:the holiday	_H]H9?
bb:the house	ZHIG?N
bb:the hut	[M=LXF
bb:the instalment	^?EJFI
bb:the insurer	5JWHG_
bb:the key	aLJL?E
bb:the landlord	XM>IDX
bb:the last	RVa<"E
bb:the late	:LKNHg
bb:the latest	nJCL=8
bb:the lease	8JVDZK
bb:the library	XLSL/Y
bb:the lift	?MFNFf
bb:the lock	<KPK_F
bb:the lot	aMGL=K
bb:the mail	2J]=0a
bb:the money	|@C8%6
bb:the month	nBDE9?
bb:the museum	>JEH[[
bb:the new	3W^>HP
bb:the next	Ja"W#j
bb:the night	;KQJ6[
bb:the office	NE-[[D
bb:the old	HVOH=T
bb:the one	%X^G5a
bb:the open	]M5NVL
bb:the original	@NGLaW
bb:the other	gEKEV:
bb:the parish	cMWKD;
bb:the parti	IKVJ?U
bb:the payment	9bDM?[
bb:the plan	;?aQ>J
bb:the pool	;KaD9L
bb:the portal	DM6IfD
bb:the post	6JDKPg
bb:the premis	8LjB<=
bb:the price	;LKNMa
bb:the public	;J>NAm
bb:the quarter	XJ@JGO
bb:the register	^N_M>;
bb:the rest	_F<K5P
bb:the road	HIGFNa
bb:the room	_D_C9;
bb:the same	ca?H2C
bb:the season	-JDT;g
bb:the second	oJGKA4
bb:the secretary	QMBY[4
bb:the shar	UL;Ga?
bb:the shed	9CYKVV
bb:the shop	WK1IL^
bb:the sign	<LCaGN
bb:the slip	5NZ@[J
bb:the statement	@OaONI
bb:the sum	kFHLH9
bb:the summer	?LKW?^
bb:the tenancy	<LfNLA
bb:the term	XIfJF9
bb:the third	VK?L]C
bb:the time	WLaEV9
bb:the treasurer	UL>J;Y
bb:the two	:H:N=m
bb:the unit	BLfJ><
bb:the water	=MFM@f
bb:the wedd	VK@J9T
bb:the week	[F;Y3N
bb:the whole	^NYLF=
bb:the work	BMBM<f
bb:the year	WAIE4V
bb:the ¤	KJ>E.b
bb:there by	KN4I6f
bb:there is	;LPLIa
bb:this bill	QK=LA_
bb:this by	nf=FN#
bb:this certificate	NOeNL:
bb:this form	:LDG;l
bb:this is	bLAMFF
bb:this lease	HJbIID
bb:this month	IC;JIa
bb:this notice	FK:IFk
bb:this one	]LfV?0
bb:this price	-H7HFs
bb:this slip	ZK7^S5
bb:this sum	dLENAC
bb:this time	]IDJ@H
bb:this up	cL@K=M
bb:this visa	MMgON8
bb:this will	:ZVNII
bb:this year	eK7MHO
bb:three days	UM>MBR
bb:three installment	dLMOO<
bb:three instalment	AKOOOa
bb:three year	FNhLG;
bb:through :	7GgD??
bb:through on	KB3KFa
bb:through the	WLVY4L
bb:through to	<MXH?Q
bb:through your	SB=GaR
bb:till #	9LaJEI
bb:time :	QL@H8b
bb:time on	aSZC8:
bb:time up	]NDSR:
bb:tip :	JKDLBe
bb:title title	ENGNKb
bb:to #	;@a>"^
bb:to :	RHaF;H
bb:to a	7HYK;S
bb:to an	>JPJGV
bb:to any	RL;Gc;
bb:to appear	CNBN9k
bb:to be	{<DR_"
bb:to change	5E<Dq1
bb:to clear	_OCJ7R
bb:to come	aAS>JE
bb:to date	kNUI@4
bb:to finish	4L'E9v
bb:to give	QKRY2U
bb:to have	dK_EK6
bb:to hold	bNHOBD
bb:to its	2GbF9L
bb:to keep	H]QIZ@
bb:to know	ALE[X@
bb:to leave	8<Ta9O
bb:to look	=M@KaO
bb:to make	CK>IBb
bb:to me	hM>GGC
bb:to midnight	ZNgMJ4
bb:to mr	VM<Bi5
bb:to our	@I@KFm
bb:to pay	PC,B4a
bb:to reach	kI08X2
bb:to remain	IMgG?:
bb:to renew	DI5XKa
bb:to see	gL9IZ7
bb:to send	RH?J6e
bb:to stay	OMnK>,
bb:to stop	SDC]1a
bb:to the	^I8Cb?
bb:to this	<M:Kk?
bb:to us	hG<QV:
bb:to you	"AS?>~
bb:to your	4P.BAw
bb:to ¤	5W>LEd
bb:told us	BL?ZVR
bb:top up	J]R=4M
bb:tot #	JMCa]=
bb:total #	C?GKLb
bb:total to	eMOOP9
bb:total ¤	3?MMMn
bb:town hall	ZKHN=P
bb:train on	BK:JFm
bb:tran .	FMMNLa
bb:transfer on	DJIMLa
bb:treasurer by	jNBL<9
bb:trial of	FJpNL0
bb:trip date	;LcMGC
bb:try again	UEHK>T
bb:tu tarjeta	8i=FH?
bb:tuesday from	ILKMDd
bb:turn off	AK5dIJ
bb:two days	>a4K>b
bb:two month	QM_Q>>
bb:two year	>KnLC7
bb:u het	_D?Y7E
bb:u hierover	CCEJDe
bb:u nog	LNVGb;
bb:u tot	^LN@Z8
bb:uit de	DG1I_R
bb:uiterlijk op	TFWOY2
bb:uiterlijk {x}	MB7KWS
bb:uiterste betaaldatum	[>FHIJ
bb:um #	DNR]L@
bb:un an	GJjDD9
bb:una telefonata	D;YVAC
bb:und #	jKKNE;
bb:und am	R<<H;f
bb:und die	6a?]]:
bb:und zwar	R?M[4O
bb:under the	a=:?:M
bb:unit #	&DOAVf
bb:unles we	PE/eY1
bb:unles you	=>.rO2
bb:unpaid after	QH=KGW
bb:unpaid on	mIFMI3
bb:uns bis	?J-M^R
bb:until #	/LMJ8g
bb:until :	:GY=6R
bb:until the	]I?[/T
bb:up at	6LOI;d
bb:up before	UH4G?d
bb:up by	pCD95P
bb:up for	?LaGEH
bb:up front	dMIMM@
bb:up on	4.p>)N
bb:up to	L@[O[A
bb:up until	BK+Faf
bb:up with	b@7H-R
bb:us a	7M:[g8
bb:us before	XI'>cG
bb:us by	RDAbS:
bb:us have	gJ>BQ*
bb:us in	@MJ=Nf
bb:us is	8KdH>G
bb:us know	;JU^K<
bb:us no	XM8[P?
bb:us on	L4H5%h
bb:us the	UK4@]G
bb:us to	_K>Da1
bb:us until	1K>OIc
bb:use by	0E>CIi
bb:use code	5J2E_Q
bb:use it	.EfF5S
bb:use them	@KiI:7
bb:used by	:KbF@N
bb:used until	GNmMC3
bb:used up	9M_H?P
bb:uur en	KMILf:
bb:uw betal	SD;KHW
bb:uw rijbewij	NNfLK6
bb:valable du	ILaLHC
bb:valable jusqu'au	=DO=KX
bb:vale fino	ELlG96
bb:valid for	;K]LDN
bb:valid on	GKBLJa
bb:valid to	FHXH@L
bb:valid until	;FTD:U
bb:valid up	INfJJ9
bb:validity :	@EVF;R
bb:valido fino	HMdFD>
bb:value date	PG<LF^
bb:van #	HMLJaD
bb:van de	P8MSaD
bb:van februari	Xc?KG8
bb:van het	>@W:SS
bb:van uw	BA^G5L
bb:van {x}	RF96Fh
bb:van ¤	M7:AAb
bb:vanaf {x}	JIDKAg
bb:vehicle is	AOeM]5
bb:vence el	a5bA74
bb:vencimiento :	[VID:G
bb:verliert am	JJbLI=
bb:verloopt op	@>UE?T
bb:verlängert sich	IIk.ES
bb:vers le	:<<HUa
bb:versé le	BDFLFe
bb:vertrag :	LM=KMd
bb:vertrag bis	ELTTX0
bb:vertrag vom	JHDLLa
bb:vertragsende :	CFX>EP
bb:vigencia :	ZEZG?E
bb:vigente hasta	JMaJBC
bb:village hall	EM^Mh1
bb:visa expir	MMgON8
bb:visa on	W?DMNP
bb:visit :	CM?M@g
bb:visit of	dJGN?A
bb:visit on	FLCMaF
bb:void after	1CiI?B
bb:voluntario :	aK9JHE
bb:vom {x}	BILD5f
bb:von #	U5?5=d
bb:von ihrem	XOHLL@
bb:voor de	88H?Ob
bb:voor het	,eK7-a
bb:vor dem	[JR;9O
bb:voraussichtlich am	=FEMFj
bb:votre abonnement	8HSP;V
bb:votre carte	CXgG@7
bb:votre compte	Cd8;SB
bb:votre contrat	WEUM>N
bb:votre espace	BGRa<C
bb:votre part	PFL^Z4
bb:vous avez	WA@FYJ
bb:vous est	<IEK[M
bb:vous le	R?SITK
bb:vous pouvez	@GNcM*
bb:vous seront	?IKNKd
bb:voyage à	JNGOAg
bb:válida del	KN@MMc
bb:válido hasta	@LSBAW
bb:w e	LGVL>S
bb:wage on	b?9K:G
bb:want by	XJ3?MU
bb:want it	cKC?]2
bb:want to	<JSUOS
bb:war am	=G>FUX
bb:ward #	CJDMFi
bb:was cancell	NN2KNn
bb:was due	>I=K6m
bb:was issu	ONDONa
bb:was last	FJ9LCn
bb:was on	=KALGi
bb:was paid	0MHOMr
bb:was taken	A:CNJh
bb:was to	BO@OEg
bb:wash machine	CLaM>Y
bb:wasser wird	GA>JEj
bb:water on	;H5J;p
bb:we af	A[dJ;7
bb:we are	UG7EA^
bb:we can	VI0@IY
bb:we close	OK>]T=
bb:we collect	MiKNL9
bb:we don't	MK6Mb>
bb:we expect	kHGKA@
bb:we got	8JJNHi
bb:we had	2]AKEU
bb:we have	LVL:PR
bb:we haven't	ZKaC@<
bb:we hear	-IHhRA
bb:we hebben	CEIJHg
bb:we hold	VI@IQT
bb:we hope	aLKL=L
bb:we inspect	CNGNHd
bb:we last	CF;K@j
bb:we look	ENKNDa
bb:we must	UL2g76
bb:we need	VD>ab'
bb:we op	;aAB1^
bb:we receiv	1DLKFu
bb:we receive	_IAQY9
bb:we schrijven	Z]AII9
bb:we shall	baVF78
bb:we will	WBTC3O
bb:we wrote	@J?MJo
bb:we'll be	[@GM7W
bb:we'll collect	V_LMF6
bb:we'll have	d>J@8H
bb:we'll keep	TCRJ[9
bb:we'll send	@D@J;k
bb:we'll try	d:=I>I
bb:we're clos	6LaJAP
bb:we're shut	:LJNKg
bb:we've had	aNGWD8
bb:week #	DJ5FZY
bb:week ahead	aG@KY=
bb:week before	aIa:3=
bb:week commenc	DKKMIb
bb:week ending	7B:KHp
bb:week from	ENJOLc
bb:week of	+G7J9~
bb:week van	GJGL<a
bb:weekend :	CK>OId
bb:wenn sie	EL:WSX
bb:wenn wir	UKTVI8
bb:went through	>LFOOc
bb:werden :	Pa6A3-
bb:were due	5KMOIl
bb:wet van	JJBLFd
bb:weten vóór	IM3RZ=
bb:what is	d[7NJ4
bb:what you	_H>EW@
bb:when :	Ue3FPA
bb:when the	^FSI;D
bb:when we	dABLID
bb:when you	pB*D3J
bb:which is	a@JK7K
bb:which was	FOCNMc
bb:which we	MTSF?S
bb:which will	5Z7OaK
bb:which would	@OONLa
bb:which you	MKaH]<
bb:wie gewohnt	?eLLK<
bb:wie immer	[K<DES
bb:will be	%ZT@?m
bb:will bring	9LCM7l
bb:will call	7FXJUM
bb:will cease	>GeLB@
bb:will come	H5GK5j
bb:will expire	2D?KfN
bb:will go	a[5LF=
bb:will have	0JUE/c
bb:will leave	%g@HJL
bb:will no	<K]KDK
bb:will not	9I6GFo
bb:will pay	3BaMJ]
bb:will reach	:A;JIp
bb:will renew	^.N;KQ
bb:will send	7LMNHj
bb:will stop	CJfMI<
bb:will take	bWGMG=
bb:will therefore	<>ZLKO
bb:wilt u	ULGF^>
bb:wind up	7JbFBI
bb:wir am	PR/>6[
bb:wir bis	F>_VT/
bb:wir bitten	XJEFX?
bb:wir buchen	^aIHG*
bb:wir den	8Se?@?
bb:wir ihnen	6I>GWd
bb:wir zahlen	BILNNa
bb:wir überweisen	.CKLLr
bb:wird am	LaOA1B
bb:wish to	MOF_?M
bb:with a	gG7DQA
bb:with effect	9C[DFO
bb:with fine	jL@MD6
bb:with me	iOFM@<
bb:with our	8K=MIm
bb:with thank	.LKNKu
bb:with the	ObJ;QI
bb:with us	E?jN(R
bb:with you	%DOEIm
bb:with your	5SPF_Y
bb:with ¤	]CTL8N
bb:withdrawal deposit	6LMLKe
bb:within #	WD3GaE
bb:within the	aHNJ7L
bb:without a	?D5W[R
bb:without fine	eMGMD=
bb:without surcharge	dMEJG>
bb:won't be	0F4IFu
bb:wordt op	e<:ASO
bb:work :	<JKJ<b
bb:work days	=M>L5k
bb:work in	;L?G9m
bb:work on	?IVG<U
bb:work out	EM<NMf
bb:work start	aOGN>D
bb:would have	2E9G>v
bb:would you	cOFJZ6
bb:wrap up	@LULDX
bb:writ by	@M>^U<
bb:write to	7M5_b6
bb:written notice	<N?j;:
bb:wrote on	BKKNNe
bb:wurde am	BA3FBq
bb:x #	BL>LCb
bb:y #	d]IF93
bb:y el	HR,AX[
bb:y la	TPOB5V
bb:year #	aA)E/a
bb:year and	@KpHB2
bb:year clos	FLoII2
bb:year ended	>J7KKk
bb:year ending	"?ND@d
bb:year ends	IJ=BKe
bb:year from	/K(JG~
bb:year on	9JZJD[
bb:year to	HFHG4b
bb:year unles	BC>gBD
bb:year {x}	-G"H>~
bb:yearly charge	@COONd
bb:yes by	@I8DNd
bb:york ny	dENOL>
bb:you #	=I7I9l
bb:you :	V=8G6V
bb:you after	<NGMGf
bb:you and	PM>O^F
bb:you are	5Fa:Da
bb:you as	TLhJH5
bb:you at	-JjL8N
bb:you book	5MKFKf
bb:you bought	6KWLFY
bb:you by	=CCV?i
bb:you can	?@CRaT
bb:you can't	>M54_c
bb:you fly	HK3KaX
bb:you for	8CDI9o
bb:you gave	>MWKFZ
bb:you get	]MaIA;
bb:you had	>I?DAo
bb:you have	UBe[J-
bb:you haven't	3HR]SH
bb:you hold	.K{I@*
bb:you in	-F3H_f
bb:you join	FNCKDc
bb:you left	JNFMJa
bb:you let	XM=SX7
bb:you may	9JNXXK
bb:you moved	CN;LCh
bb:you must	HGd/d(
bb:you need	YKOP?M
bb:you no	:OZa4O
bb:you on	V>"BJb
bb:you order	TK5E8^
bb:you owe	aF=H9P
bb:you paid	+JJL?v
bb:you pay	gFSJR6
bb:you ring	ZLCB<T
bb:you sent	CONNEa
bb:you settl	.LDNEp
bb:you should	.L^G5a
bb:you sign	,I^EMV
bb:you sort	gNHKC9
bb:you tell	=K@fH?
bb:you the	&J9H7~
bb:you through	7MZHAQ
bb:you to	ZHP=GJ
bb:you until	gJP8[5
bb:you up	YMYF?:
bb:you were	KL1I<h
bb:you will	SDOI:S
bb:you ¤	9HGMJi
bb:you'll be	@MCEY_
bb:you'll have	*JN?3v
bb:you're in	BM]Mg2
bb:your #	eE_<J8
bb:your account	WP>I*Y
bb:your addres	;K]LMQ
bb:your application	NL>KCb
bb:your appointment	AK?K/x
bb:your area	LMHOFa
bb:your balance	,ZdNMC
bb:your bank	>a?GKV
bb:your benefit	_B=M@N
bb:your bill	UX=MII
bb:your boiler	V>GFDV
bb:your bond	=LaMIE
bb:your car	EHEKAb
bb:your card	aF>O&X
bb:your case	VG4G4_
bb:your check	VF:I7a
bb:your cheque	k[AF<3
bb:your child's	2G[KMU
bb:your claim	=HAN>n
bb:your complaint	@K?J=i
bb:your cover	=JaIHJ
bb:your deposit	MN<KC_
bb:your door	5EAE3k
bb:your final	Q@aKDG
bb:your first	/CBKTg
bb:your flat	:KEM?g
bb:your flight	LMBOHa
bb:your free	Y@XDV<
bb:your instalment	kBAJC=
bb:your is	?JeNa;
bb:your last	3<7C8u
bb:your late	_N@B>O
bb:your lease	9IVIDP
bb:your letter	>MF^GU
bb:your membership	<AI6Dc
bb:your mortgage	aJDDBC
bb:your name	=LeKd2
bb:your new	-^%A^a
bb:your next	aS%Em7
bb:your nominat	;IKNJh
bb:your notice	<L;n:<
bb:your number	UJ6FVY
bb:your old	NEKH7]
bb:your on	PE8J=a
bb:your passport	=IMJf;
bb:your pay	4gFNJN
bb:your payment	a24BDU
bb:your pet	I@=HJg
bb:your phone	;LULF^
bb:your plan	SGIJ3Y
bb:your policy	CDa9GL
bb:your premium	fICNG>
bb:your present	FKpMG0
bb:your rent	dAHMBD
bb:your request	CM;WS[
bb:your return	8LEK-u
bb:your road	7J6LNc
bb:your salary	1Z<NJ_
bb:your saving	2^;KDa
bb:your season	FMmHD6
bb:your service	8LaLCP
bb:your share	ZW<L=L
bb:your street	BK5MCl
bb:your subscription	:cf[F)
bb:your tax	QL2KcE
bb:your tenancy	DI?KDe
bb:your ticket	E@W?h0
bb:your to	hLCJBE
bb:your trial	HNaOMA
bb:your two	:JgMBH
bb:your until	:NoI@6
bb:your van	GNdMI>
bb:your vehicle	PGaMA9
bb:your visa	U]:KDI
bb:your wage	c=8IZ>
bb:your wallet	dIMA@J
bb:your was	KN@NCj
bb:your water	aL9LFS
bb:your will	9HRNZO
bb:your work	?Lm@=A
bb:your ¤	D;[LGV
bb:yourself by	iLJLC4
bb:zahlbar bis	Y?7B@Q
bb:zahlbar ohne	aNLKL@
bb:zahlen sie	lHFB:A
bb:zahlen wir	:JCKMf
bb:zahlung bis	gNGIK8
bb:zeit vom	NOBONa
bb:zeitraum :	JN>MIe
bb:zeitraum {x}	@I8KIo
bb:zes maanden	FC5KEi
bb:ziehen wir	AkDG?<
bb:zu entrichten	eKAID<
bb:zu zahlen	jKMMM6
bb:zwar bis	NHLY9R
bb:{x} #	a1[A"G
bb:{x} :	]BJH;N
bb:{x} ;	SQB4^K
bb:{x} al	O=W:=T
bb:{x} at	[LaMd2
bb:{x} au	:EVI=a
bb:{x} bis	0F_='Z
bb:{x} date	jKHL@C
bb:{x} de	bVBLB>
bb:{x} do	<JAMEl
bb:{x} e	B=YD4Z
bb:{x} en	ZSH@DQ
bb:{x} et	VV;G[D
bb:{x} for	;L8MEn
bb:{x} in	[C>MGT
bb:{x} or	HH?ESZ
bb:{x} paid	YM_MM?
bb:{x} so	QI=K8^
bb:{x} t	?HV??P
bb:{x} the	VA;L<U
bb:{x} through	5GEFEg
bb:{x} to	)B^F=^
bb:{x} tot	AJ@<Md
bb:{x} und	]>ABJU
bb:{x} until	-FWCVM
bb:{x} will	@MFNDi
bb:{x} with	FK>NEe
bb:{x} y	aaT;(H
bb:{x} you	UOF@GX
bb:{x} your	DI4?Ir
bb:{x} {x}	~n";5"
bb:{x} ¤	v6AJC4
bb:¤ #	bSHG9S
bb:¤ am	fQAKL1
bb:¤ ante	SIG9CV
bb:¤ au	aK??CN
bb:¤ avant	^FB=EH
bb:¤ chacun	8kEIG<
bb:¤ fällig	fAFNJ?
bb:¤ jusqu'au	lKENN6
bb:¤ le	^0>GGL
bb:¤ par	DcEIKA
bb:¤ que	1NHKGk
bb:¤ se	XN>ZAI
bb:¤ sera	>aDILK
bb:¤ si	N]?aB5
bb:¤ vous	:FLMLg
bb:¤ wird	<UFHJY
bb:¤ {x}	?FJMNd
bb:¤ à	gCIJ@@
bb:ª rata	aIJJBC
bb:à #	1<:H=y
bb:à compter	?CNF<c
bb:à la	i<M8GG
bb:à nous	XJGFb9
bb:à partir	2R*D?w
bb:à payer	cI@A=F
bb:à rendre	JBACl0
bb:à son	CJkIG6
bb:à votre	FJ5ZAh
bb:à échéance	>G[FCO
bb:è bloccato	GLBLFb
bb:è fissata	JDGGi8
bb:è il	X?aGU7
bb:è stata	D=?LFk
bb:è stato	D>;G<k
bb:échue le	K9FHEa
bb:échéance :	k;KKG.
bb:échéance du	5BaDJR
bb:échéance le	>I[HDN
bb:échéance {x}	{:=NN&
bb:écrivez nous	CJ]WD=
bb:édité le	DEBMBg
bb:über #	BV?CIa
bb:überweisen ihnen	@KNOMa
bb:überweisen sie	zFA?85
bb:überweisung bis	rKDIE.
bb:übrigen termine	HLFIaA
bb:त थ	cHBIEA
f:!	44IUpK
f:#	JMNGHc
f:%	]EbA:D
f::	9NJKUa
f:;	E:[GZM
f:?	6~a,G;
f:aan	CaSL^<
f:aangetekend	;CbJ?F
f:aanslag	fBBK[9
f:aanslagnummer	FMHNJa
f:ab	;OaQ[B
f:abbiamo	JY?F5a
f:abbraccio	aM0[H=
f:abbuchung	Q8b?BG
f:ablauf	BAVA6a
f:able	^I[B5E
f:abo	BER>A[
f:abone	DGDLKf
f:abonnement	=W@E=d
f:abonné	BI>JAj
f:abono	U8X:TH
f:about	#F_:Bf
f:above	O_QI0M
f:abrazo	1QHZaG
f:abre	bE:H8R
f:acaba	8a@aS<
f:accept	@FBVQ^
f:acces	5J<YRb
f:account	KdGCDQ
f:accru	bJ>JHD
f:acct	aMXMa=
f:action	W68FDh
f:actual	@E<G_Z
f:ad	@J>H;h
f:add	dYaG65
f:addebito	2bJM2[
f:added	hENGD?
f:addres	3HfKCJ
f:adeyemi	IK;HGf
f:adjust	;I>LCm
f:admin	8LAMHn
f:administration	DJFNIg
f:admission	dD?NGG
f:adult	CMDN<j
f:advance	.HM[PR
f:advice	VM>OA_
f:af	5ZM7MU
f:afraid	:KY_7N
f:afschrijv	<_PW3E
f:after	cHa^=6
f:afterward	FIVA9U
f:again	EIaA1R
f:against	GEbHKD
f:age	9LJZ>a
f:agent	aF.J>a
f:agre	aI<KEO
f:agreement	aVJC>J
f:ah	AJTX?N
f:ahead	>@TDCa
f:ahí	;Ga]<5
f:ai	H>:=hJ
f:aid	9AXMFa
f:alarm	KK^Ic:
f:alguien	FEBCq3
f:alguna	AI@?;h
f:all	D<<OFn
f:alla	6Vh6,L
f:alleen	aHSX7B
f:allegato	d:>IAK
f:allen	_E47b>
f:allowance	>KZONV
f:allzeit	IJH??g
f:almeno	AEaD:L
f:already	Y9%B2w
f:als	i2MT?C
f:also	d^BY?A
f:alten	HYY=HU
f:altijd	XHL]T9
f:altri	EBDh<L
f:altro	::YJ(]
f:alway	^CAD<W
f:amende	cJDLX?
f:amici	=]5aPK
f:amount	<NTCI^
f:anche	OKF4G_
f:ancora	:F_<Ih
f:ander	h?aK'=
f:anderen	bE784a
f:andernfall	aKFSN2
f:angeben	WH;MAT
f:anmeldung	9[9HaN
f:anni	RBU7RR
f:anno	PLTVa7
f:annual	j6FBMB
f:annuler	FC;AfF
f:année	5YC95d
f:another	HWf]?3
f:ans	RIE1MZ
f:answer	2CPA[_
f:ante	c8ECf:
f:antelación	BIXF@T
f:anterior	R9I@Kh
f:anticipación	BEgJD@
f:anual	6B[I<X
f:anybody	5FbC3W
f:anyone	T=E;VW
f:apartment	RJ;D]S
f:apologi	1JJLHp
f:app	UOTI@L
f:appeal	dGWF0N
f:appear	RIJL=Y
f:appel	XF<J=Y
f:appli	MFfE0E
f:apply	@DLWB^
f:appointment	,DBCgK
f:approv	DI9LAi
f:apr	GF:JCa
f:april	=EDN@h
f:aprè	kG2a"I
f:are	^K]TK5
f:area	WJaMa;
f:aren't	6GdKJN
f:around	8GsH4@
f:arrangement	?[aH>J
f:arrear	fW<IA>
f:arriv	7I>VXS
f:arrive	/M>]I[
f:arrêter	HMZJ[?
f:art	'4OVRT
f:artikel	8=4RVa
f:as	K28IYg
f:ascensor	U_;FWC
f:asegurado	DH]L>M
f:ash	KNNO@c
f:ashworth	IK<XEb
f:ask	?MT=PY
f:asked	>A?FbS
f:asking	AJ:LHl
f:assessment	=G3E9y
f:assicurata	VG<KFa
f:assur	YJaL>@
f:assurance	:GUE<c
f:asunto	=B8K;t
f:así	a<YKCF
f:atentamente	KM%-[b
f:attach	Z@5HEV
f:attend	,BFAYZ
f:attestation	>]CMKP
f:attract	iJ3EP2
f:auch	S?a/b5
f:aucun	XXAB:Z
f:aucune	9A:IJq
f:auf	aRUJ.A
f:aus	FQ).Mp
f:aussi	SKFLe=
f:authority	KKeJEA
f:auto	ATP9[K
f:automatico	.^X=VN
f:automatiquement	IJ@KCe
f:automatisch	Q;R;7]
f:automática	7SGF?a
f:autopay	Q<HLGa
f:autre	cVT:E:
f:aux	8?H=aX
f:außer	BHOFf:
f:available	fXA^R1
f:avant	8]U8f8
f:avec	U+Aa<^
f:avere	8UTZ9K
f:avez	1Sb94O
f:avis	mX3X4B
f:avise	ASLK?]
f:aviso	aWEW1E
f:avoid	Wf<E==
f:avviso	aDZGBB
f:award	7KDOIm
f:away	VRkOG:
f:año	ARLaT?
f:años	<OF.U]
f:b	8JIM"p
f:baby	]KUM?G
f:back	QEEN=_
f:badge	>FXKDR
f:bag	CJPN<f
f:bail	ZbF?5D
f:bailiff	LNNM?X
f:baja	=bHO0U
f:balanc	aJGLLD
f:balance	@FLOBg
f:banca	MTD>3a
f:bancaria	<g;K@N
f:banco	7[MeL<
f:band	ALQM?a
f:bank	N^8GAZ
f:banque	>]LMLN
f:bar	_AE;_:
f:barca	@EWL?W
f:barn	8H9KbM
f:base	=GMMEa
f:basic	2JXLI^
f:basta	>a^Z<2
f:battery	NMdOL=
f:bay	FL8I:n
f:baz	aH<H>F
f:beantragen	LMeKJ9
f:because	F7aa;M
f:bed	KCCI7d
f:bedrag	M;6H<l
f:been	OS>>MZ
f:beforehand	3Mb@7Q
f:begin	n?JG1F
f:begleichen	]M@E[=
f:beglichen	DLDNLc
f:behalten	;CZZ<R
f:behind	W[EEY?
f:bei	W@7OPX
f:beim	KDdRX3
f:being	hL=@,R
f:beitrag	N5SY/M
f:bel	@@3aH^
f:bell	6VWI6W
f:bellen	n>Ea71
f:below	7EKGUa
f:ben	P@RFNJ
f:bene	?ECa6a
f:benefit	"a-?6q
f:bent	S5ICaF
f:bereit	EBOF9d
f:bericht	5RMPXO
f:berth	aETIP>
f:besoin	;DEVCc
f:best	FE.>[c
f:beste	4Y)B:j
f:bestellt	UN<a<E
f:betaal	FHRb?7
f:betaald	GK4DW_
f:betaalt	5:H]YM
f:betalen	[:0B-e
f:betalingskenmerk	a_G@=4
f:betrag	Q7HT;Y
f:betreft	SB3F>h
f:betrifft	DH8JHl
f:beträge	aMDKGA
f:better	VGgF>;
f:between	'V*AZZ
f:beyond	=JaK?H
f:bezahlt	e>KHBA
f:bici	VJF=;]
f:bien	LO+<Ob
f:bientôt	4X9Y:a
f:big	7CG=bL
f:bij	b&>G@^
f:bill	W77KF]
f:bin	Q?9KYV
f:binnen	<0JTN]
f:bins	ZLFK]?
f:bird	UI?MC^
f:biscuit	@JUFZI
f:bit	<KULZG
f:bite	hHBMAB
f:bitte	W?Q*HY
f:black	<H7Ai>
f:bleiben	4:9a6m
f:bleibt	aHT9JF
f:blijft	U6cX@7
f:blijven	<8pC3H
f:bloccato	>@_FWG
f:blood	@JWL<R
f:board	DDXJ6Z
f:boat	a[[LD5
f:boete	7KUJAf
f:boiler	7DM7V[
f:boise	GMHMIa
f:bollettino	a=EIAO
f:bon	F_7=_@
f:bonifico	l9XDD5
f:bonjour	<D>=>l
f:bonne	8=J?Oe
f:book	<77<vL
f:booking	HMaN@D
f:borrow	<IDIaV
f:both	.D:K^^
f:box	;N9bD_
f:boxe	@X7F8h
f:boy	HKJOFc
f:bpay	fEHL6?
f:brandt	>MGNYV
f:brauchen	3afB6@
f:break	XIdV3?
f:brief	U=W6QL
f:british	]^NJH8
f:brother	>LDMXT
f:brought	<D]L?N
f:buchen	D=N@<b
f:buiten	8A9EZT
f:bulletin	b8?W7C
f:buon	AG?CgC
f:buone	?a4YRP
f:bureau	>E39]^
f:bus	DF:EOk
f:busines	aH<^:@
f:busta	iKEAB8
f:but	S=SCJQ
f:buy	N>ZEUL
f:by	RCLCGb
f:bénéficiez	LLKLGa
f:c	T7P=:Z
f:c'est	FN>kAF
f:c'è	;O;EfI
f:cabin	aLAL^5
f:cada	N:/_5c
f:cadeau	aDU]:=
f:café	>K;@Hb
f:caisse	aA<JSC
f:caja	*6aTGK
f:cake	?HDKk1
f:calendar	5DaGHT
f:call	6SPCiG
f:cambia	17F8[_
f:cambio	=Z:EWQ
f:can	9YS9OX
f:can't	64kb[2
f:cancel	LeCQn+
f:cancelación	_:IZg6
f:cancelada	CGFNMb
f:cancell	_B+=<g
f:cancellation	VC4^l0
f:cannot	O@eB[2
f:canone	M4PUXH
f:car	:CjC>K
f:card	VTUJa:
f:care	5>aKA[
f:cargará	?G:GGl
f:cargo	YHV:6P
f:carico	_96IaA
f:carnevale	BAE^a<
f:carpet	>L;J?f
f:carri	H8?5bZ
f:carry	6PZTW=
f:cars	>D6G7m
f:carta	Q6aY)I
f:carte	>Scc44
f:cas	;YDZaB
f:casa	)2NEu3
f:case	@JH@?h
f:cash	iXM:Y2
f:caso	TZG;4V
f:cat	GMHNHc
f:caus	<[CKG]
f:ce	HKMdDG
f:cent	GB[G;Q
f:centre	U<SUa6
f:certificado	[@9aPK
f:certificat	RGXD3S
f:certify	FL>KHi
f:chance	FIZJa>
f:chang	AYOG:X
f:change	FC]6@X
f:changement	<]=H;e
f:chaque	@[[ZF5
f:charg	Oa[C@E
f:chat	YHKI@V
f:che	SMaPG?
f:check	V3K>dC
f:cheer	?E/QJh
f:chequ	gLINH>
f:cheque	[WJD8J
f:cher	6D/J<{
f:chez	VC^7U>
f:chf	>6X<OW
f:chi	i?TGW6
f:child	MB3BEl
f:child's	dGGO@D
f:choose	6;rGG;
f:christma	*F<I.~
f:chèque	^5a>U9
f:chère	=D;I>o
f:ci	BUW'aK
f:ciao	M@>>7j
f:cinco	4ZYDPK
f:cita	?CMI5i
f:city	]NaMJ>
f:claim	BEPF(j
f:claimant	FNGNJa
f:clas	X8[>U<
f:class	ZLZJ=D
f:clean	HGHH;d
f:clear	G;ZBSO
f:clerk	FJ=L=k
f:client	F@>GCq
f:cliente	.SN>0b
f:clinic	IA6BMc
f:clos	?<MQNa
f:close	T[ME5L
f:cloth	RK@FVS
f:cláusula	?YcDC<
f:coach	/F<FP^
f:cobertura	Z^ND;@
f:cobra	CA<H?k
f:cod	EM<NKg
f:code	_PITZ;
f:codice	PEAKCa
f:coffee	@EPK_D
f:coin	SYIK@U
f:cold	^L<JYM
f:collect	*PV@If
f:collection	NK_I?P
f:college	EL[L@L
f:coming	C>>aaN
f:comme	<8dD?L
f:comment	GI:JeB
f:committee	EED?aR
f:como	CRcT(H
f:company	=S^GTK
f:complaint	KN=LJe
f:complete	FLcL@F
f:compost	JK<ADc
f:compte	Z;E0OW
f:compter	CLKNLa
f:computer	BNcHD?
f:comunale	DGNI@a
f:comune	YX8:=W
f:comunidad	j82FYF
f:con	X;JBLW
f:concern	GH6LDi
f:concerne	DKGNJf
f:concert	[C7G5^
f:concessione	?J8M<d
f:condition	3<aABW
f:condizioni	Y>2WE[
f:condominio	j=CIA7
f:confirm	6H>L?v
f:confirmation	=F<K@m
f:congé	CJkFA:
f:consulta	>XVF9Q
f:consumo	7YBG_H
f:consumption	INIOJc
f:contact	>@=EV^
f:container	_G>C:Y
f:contatore	XJ8GAc
f:continu	CL@HEg
f:continue	+Vbb4@
f:conto	DcBX0P
f:contract	IW9RNZ
f:contrario	gEEDP2
f:contrat	OP0BVb
f:contrato	SFO82_
f:contratto	@W5V1k
f:contribution	1JENaX
f:contrôle	=F3D=q
f:copi	NDRI5a
f:copia	AUfGP9
f:copie	GI=M]K
f:copy	QSHD,a
f:cordial	6a:DXT
f:cordiale	?@DXVN
f:cordiali	:FV^^6
f:cordialmente	A=8C=q
f:corner	?LXK8W
f:correo	<XUa4L
f:corso	<SD?8b
f:corte	cDVLI<
f:cosa	4XURYA
f:costo	5?K96k
f:costume	dJ<G?U
f:cotisation	6FUbAH
f:could	P=QEXK
f:council	0BWH6f
f:count	S[TU:@
f:country	BHaC>M
f:county	CGRJ?a
f:coupon	aK=LB[
f:cour	UXK]M:
f:course	[EaF*G
f:court	aEAC-Z
f:cover	_K^9,F
f:coverage	HE[D:R
f:cr	EJLNJa
f:credit	/@EEQs
f:cross	TCIG8a
f:crown	DL^NY?
f:cualquier	YVKA<M
f:cuarto	FE@IRa
f:cuatro	7JJEXV
f:cuenta	_M>4*W
f:cuota	H^W2NF
f:cupo	ZZ@UG?
f:current	/^ORBR
f:curso	=^CLCP
f:customer	TAMC3Y
f:cut	4CWG9[
f:cómo	[H<GJW
f:d	B<I:%v
f:d'année	?EU>^I
f:d'assurance	[[=ICE
f:d'avance	HLUF>Z
f:d'ici	8?V@C]
f:d'un	Y@R=b<
f:d'une	SFR?;S
f:d'être	EF?I;i
f:da	XMfF??
f:daar	?=U@2i
f:daarna	P.bVY4
f:dabei	MHJ_<O
f:dafür	]VA<BR
f:dag	:?PDN^
f:dagen	+YP6MU
f:dahin	d@KN@D
f:daily	^KaKJ=
f:dal	7JVZ?V
f:dalla	L:2a4a
f:damit	JON@0]
f:dan	Y+nUU&
f:danach	]HTb2:
f:dank	T>@FCY
f:danke	<ISJ;_
f:danken	[b:M?E
f:dankend	@IYJE_
f:dann	;9lRA?
f:dans	aQYS)B
f:das	[LQQ=K
f:dass	X@=C?a
f:dat	UJEL<^
f:data	TVG]9D
f:date	V@NIQP
f:dated	HI.G<t
f:dati	=H@@aV
f:dato	NCXH:T
f:datum	?HfGCE
f:davon	DZaLL@
f:day	VB]KN@
f:days	OQUa/K
f:deal	CK:MAl
f:dear	"84?d[
f:death	?J5MIp
f:debe	99>VaN
f:debit	>e*R5i
f:debt	oK8I79
f:december	bEBHIF
f:decision	OI?HZK
f:deduct	7K8JHr
f:deductible	@J[LIO
f:deduction	FD9LJg
f:default	iGCNN:
f:dei	>E;^NX
f:dein	:[LB9X
f:deine	:GAIIe
f:dejar	AHWaV6
f:deje	V_:F;K
f:del	aKDI@R
f:delay	TI=J4b
f:delen	UG<GWM
f:delinquent	mILNN5
f:deliver	HV-L@l
f:delivery	PF1KI]
f:delle	3?T:+q
f:dello	XA8HO[
f:delà	]E^S3;
f:dem	PFR=GU
f:demande	=;TQNP
f:demandé	;C68[e
f:demeure	KA?JFb
f:denken	7aDN@W
f:dentro	?F<YTV
f:departamento	DM@FgA
f:department	@LXMB[
f:departure	9D9KbH
f:deposit	0=/BRp
f:depot	UK<Gc;
f:derrama	S_<H;D
f:des	;KBUhM
f:descuento	MHGG@b
f:desde	R=cI*N
f:desea	>M<YUU
f:desidera	CICAAa
f:desk	NBlV0=
f:despué	WSQ^P9
f:detail	]AbFO;
f:deux	RK_5AI
f:deve	)W<OMa
f:devez	=CAL_T
f:devi	<CDU9a
f:devolución	Q7bICD
f:deze	@8R]RM
f:di	BWR1aJ
f:dice	P>_H;L
f:dicha	GHHMId
f:diciembre	i;1G@I
f:didn't	>EDMAj
f:die	PNeF9I
f:dieci	FI<G>m
f:dies	BJ8IYa
f:diesem	a@XGW9
f:dieser	WJ1Y?V
f:diez	FI[F>Q
f:diffida	@IALDf
f:diga	:b>KDQ
f:dinner	4DUHc=
f:dire	?YS].O
f:dirección	@DaJBN
f:direct	PW,S:j
f:diretto	<a4CHW
f:discharg	aK=EHO
f:discharge	IMAOIe
f:discount	<WBI[R
f:disdetta	8L[HSI
f:display	;@mKG;
f:disregard	AN7MLo
f:distingué	NFaLRC
f:distinti	TOg:D:
f:district	CIBI?g
f:dit	2O-;5z
f:dite	E]XK>H
f:dix	XD?G<V
f:do	&GGXQe
f:doce	CJda?5
f:doch	:^a=X0
f:doctor	PEnJ9>
f:documento	aIBI?J
f:doen	2LU?<]
f:does	E>bc3G
f:doesn't	M=ESG^
f:doet	[@]BU9
f:dog	=K]K^F
f:dogs	6MIL_L
f:doing	?KUL[I
f:dollar	>V5LB]
f:domiciliado	ZZSKE6
f:domiciliation	>F[D@T
f:domicilio	FFS]:H
f:don	[EPGf3
f:don't	BNkWO7
f:donc	K=9AAn
f:donderdag	EKCH3l
f:done	C>ESaQ
f:donné	CJgBG<
f:door	@1FWBe
f:dopo	K6]h99
f:dose	:FEJ9s
f:dossier	Y;;@5c
f:dovuto	?I8a7a
f:down	4_eDMF
f:dr	2C4B.~
f:draft	_[DNB>
f:draw	LIQK?]
f:drei	Q;Y]Q;
f:drie	3NR6'd
f:drink	AJ@HT_
f:drip	?LFMHf
f:driv	QAcG3A
f:drive	PEfDO@
f:driver	dD1ERR
f:droit	FR@KHb
f:drop	P@4FWZ
f:du	KUa2IG
f:due	a?;TIV
f:dues	UK<NB]
f:dueño	@JRCD_
f:dura	4W4=V_
f:durata	aC"9=t
f:during	<MBZAa
f:durée	;@TBOS
f:dus	08;<Va
f:duurt	]W9>LK
f:dès	a8NS4S
f:débito	6^^>U>
f:défaut	dBa]92
f:délai	Q?PaV7
f:démarche	?F;KJl
f:día	H<[V;U
f:días	/KMUVT
f:dû	7=ZHHg
f:dürfen	>KFKFh
f:e	Q>LLYM
f:each	aCT8a<
f:earlier	6GsF8?
f:early	6:9_TZ
f:earning	FN@NMc
f:easter	9QiC,Q
f:easy	GLUEd9
f:eat	>EaK0L
f:education	@KPMC]
f:een	GYFY3V
f:eens	FU:8TY
f:eerder	:=a;BY
f:eerste	X??T5U
f:eigen	:TXGXM
f:eight	9aUI[A
f:ein	LN^V1F
f:einddatum	JJBK>h
f:eine	X9b//M
f:einem	DFIGBa
f:einen	7=WLKW
f:einer	Q?T@RP
f:einfach	9D[_W9
f:eingegangen	aI:L<M
f:einmal	N@^VAI
f:eleven	7L]A7X
f:ella	8@XGLX
f:elle	NPFX2Z
f:else	5OPUVO
f:eltern	?G5HcK
f:email	%QCRQa
f:emergency	:MDN[N
f:employee	FL7MJl
f:employer	>HMJG_
f:employment	?M]H@O
f:empty	5KjLS>
f:en	ZVX;[8
f:enclos	F=[M9Z
f:end	?TO@3c
f:ende	=EHaWC
f:ended	@JU[W@
f:endet	4i-7K^
f:ending	<_NWTE
f:ends	^9?9h?
f:energia	DKCNKe
f:energy	MHCDRa
f:enero	2D-;2{
f:enfant	OH7YZI
f:engineer	9C%GfV
f:enjoy	BHF[d<
f:enough	YcWI<6
f:enroll	XF4JEh
f:enrolment	dH<IBE
f:ensuite	@A{?8%
f:enter	<NKN>i
f:entfällt	a?RGIE
f:entiende	?HU^=G
f:entonc	3;g;/V
f:entra	9BEIFk
f:entrada	HWJKa=
f:entre	9=dDRE
f:entri	OJcGa/
f:entry	2FIIZV
f:envelope	OG:GRZ
f:equipo	7@I6Mb
f:eras	EKpH94
f:erfolgt	TDBX@Q
f:erhalten	=R:DQe
f:erop	FBLc9C
f:erste	aGPF>N
f:ervoor	>AEE=e
f:es	TMG"[U
f:esa	GcaUJ7
f:escrito	<TSE=X
f:ese	:+lFQC
f:esos	3Y4<^W
f:essere	1VIAk=
f:est	8KObFR
f:esta	?J[G?U
f:este	L[?d-F
f:estimado	KAQD>Y
f:está	^W?<4T
f:et	aMLV9M
f:eur	a6O6BN
f:euro	M@UTAQ
f:even	Q(WUEO
f:ever	?K@GNf
f:every	U;T9j8
f:everybody	QV5FIT
f:everyone	2^UDRS
f:everyth	]H?BMW
f:exam	bG/KWA
f:examination	[GFF4P
f:example	C:MD2a
f:exces	DL=NHh
f:exchange	;I_K?U
f:expect	9CLLGf
f:expir	JP8BdN
f:expire	L]aI:B
f:expiry	6FMHCk
f:explain	@OGJBi
f:extend	8G]<6R
f:extra	QQUD;U
f:extract	D[<KRU
f:eyes	>HKMWR
f:f	O7G@i?
f:factura	V3G=US
f:facture	NOUT2M
f:factuur	AGIH<d
f:fahrt	GJCM=e
f:fail	fHPI;D
f:fair	DMSZ9]
f:faire	0VNFF]
f:fait	V=^=[<
f:fall	^LE3YI
f:fallen	]H;@F^
f:famili	hG^EM2
f:family	4BAIk?
f:fancy	Z?aL@>
f:fare	?[GO:[
f:faschingsdienstag	GJ?HGc
f:fast	;KZGPR
f:fattura	S6Z;6P
f:fault	BKQM?]
f:faut	?IZJaD
f:favor	d62AbE
f:favore	=I@YaB
f:febbraio	aCJ?:L
f:febrero	M?TDEW
f:februar	@F6c8a
f:fecha	FTSN5T
f:fee	PF2QZX
f:fees	Q?GPHZ
f:feet	9J[HaE
f:feliz	BB=EcH
f:female	>LDNIh
f:fermé	8HZ<_D
f:fest	GF4JEm
f:fetch	>I[N@R
f:fibra	@[]K@C
f:fibre	?JEA[^
f:field	CGFL@e
f:figura	HLF@Fb
f:file	WVX@Z8
f:fill	'CdB<d
f:fin	T?Z6.Z
f:finance	a?VI;C
f:find	@DFIQf
f:finden	aTGKI?
f:fine	a>CN;Y
f:finger	C[<NDW
f:finish	^BcH5;
f:fino	BG]S_<
f:firm	TLUK^<
f:firma	E[[K7F
f:first	S;]BQE
f:fissata	FXZME=
f:fit	aK=J?N
f:five	N[[@V@
f:fix	^D6L7U
f:fixed	8C2HAy
f:flat	MF4IiC
f:floor	=JPL[L
f:flower	FLBK:j
f:fly	RJZK@K
f:fois	aVQ<W>
f:folk	PMB]>O
f:follow	l>RBQ<
f:fond	XIKM;Y
f:food	h>BAV5
f:for	<NO]aD
f:force	R[;K7I
f:forfait	SChH>:
f:forget	;L]DEL
f:form	=BY;U[
f:formule	AB>FUa
f:fort	?P^CFL
f:forty	:MVJ6b
f:forward	:I>LCp
f:foto	RTH:YI
f:found	DG_I;L
f:four	a@RBR?
f:fr	DUaQk+
f:frai	C2LEXV
f:frau	KE7H>k
f:free	=1IKJc
f:frei	FMaDKF
f:freitag	=JUEh7
f:fresh	4JaKE]
f:freundliche	HHcTY3
f:freundlichen	4^=N6a
f:fri	:D2F]Y
f:friday	m@@C8J
f:fridge	>LBN=h
f:friend	<I_M?U
f:frist	3>_JSH
f:from	<DJOS^
f:front	I@[X1N
f:ft	RG?L=a
f:fuel	=GaK?P
f:full	"3VGYk
f:función	CF?HWT
f:fund	;QLEXa
f:further	[7AS4[
f:fällig	XA5H@Y
f:fête	;aVH5M
f:für	HY^Z8F
f:g	/DRG4e
f:gaan	>AdT9G
f:gaat	]WL.%U
f:gap	JNkOM6
f:garage	cJ?CKF
f:garanti	SS5Y[Q
f:garantie	S?B<7b
f:garantía	YUB5b?
f:garden	]P<H>O
f:gas	LeGVS9
f:gasto	P4XF[C
f:gate	YQ]AT;
f:gave	?]@IFb
f:gb	<Wn?@8
f:ge	BFSY4T
f:geachte	AIAMEm
f:geben	Y=.FM]
f:gebruik	_GEB@W
f:gebühr	;Eb<V>
f:geehrte	DH?JCg
f:geehrter	BI>KEj
f:geen	@a[MOC
f:gegen	UC?F?a
f:geht	dIF1TD
f:gekündigt	?B_4@O
f:geld	S>,B1p
f:geldt	aQaT83
f:general	8LX;GY
f:gennaio	XJDE>^
f:gent	_F;=YC
f:gentile	%T@:So
f:gern	RDf@C?
f:gesamtbetrag	u;3J=/
f:geschlossen	?P;a>R
f:gesloten	YZLa<1
f:get	AG]C6]
f:gets	JBTDf?
f:gett	JJWH?W
f:gewohnt	AG>NEh
f:gewoon	FIeX;:
f:gift	4DUH:a
f:gilt	<B<c,a
f:giorni	?YMMAW
f:giorno	>AXA9a
f:give	*Xb@4X
f:given	NEcY3>
f:giving	8aIHZI
f:già	V@W@d9
f:glas	[GcLY1
f:gli	P;L[RL
f:glov	BLBJdC
f:go	YMV1>M
f:goed	9X3B:g
f:goes	U.PSVH
f:going	E<cBOI
f:gold	?[A]AJ
f:gone	5^N]BK
f:got	UDcGU>
f:graag	<YdG2D
f:grab	9Aa>9Q
f:grace	c?JGA<
f:gracia	bIQK2F
f:grant	MEGE-j
f:grati	+4ZV_D
f:gratuita	]I6Eh9
f:gratuite	BIPEb@
f:grazie	R=8FR]
f:green	f>@b1G
f:groet	.UO_1W
f:groeten	8BGW3c
f:gros	FE"]4p
f:ground	;K[L:[
f:group	@K;KRb
f:gruß	Z<R<SE
f:grüße	-UJJf=
f:grüßen	2]<L>_
f:gst	EM;M9o
f:guarante	HX^IK9
f:guarantee	4BGG;o
f:guardamo	CH@AaG
f:guest	HI:IbF
f:gut	DN9BTg
f:gute	;EBY4f
f:guten	>B5E;o
f:gültig	CFcE8D
f:h	VP=@VN
f:ha	^aEC5S
f:haben	ABLM+i
f:haber	FF^=m/
f:hace	XAFc:C
f:hacer	D[:93e
f:hacerlo	aHG>^2
f:had	2S0@^^
f:haga	^O]G<?
f:hai	BbUIBA
f:half	GGI?eL
f:hall	/D/@]]
f:hallo	4F+H=y
f:hand	a<a=GC
f:happen	BRdD;I
f:happy	%MSTDc
f:hard	lG4Y98
f:hartelijke	4Ac_0;
f:has	JaUO9L
f:hast	<V>J<i
f:hasta	9WUC_H
f:hat	cD&OeG
f:haven't	ZC0EV^
f:having	CMFNIa
f:hay	V8?a>W
f:he	a@TBX?
f:he'll	5D?IRh
f:he's	3IaH9c
f:head	WJPI0^
f:health	D>UDNX
f:hear	GRE]bA
f:heat	HH4I^V
f:hebben	=@5E[X
f:hebt	)aTQaD
f:heeft	]4);,q
f:heer	:C5H:t
f:hele	XF6Z:U
f:hello	EC_D3I
f:hem	3?b5a@
f:hemo	5UU9XM
f:her	QAL<aJ
f:here	V<P<PN
f:herr	Q@Q>.]
f:herzlich	6D=@^X
f:herzliche	8B@Fh<
f:het	aFN6AY
f:heur	cD:IAH
f:heure	WI=Dc:
f:heute	GKW>?^
f:hi	17)<k>
f:hier	@LaC<V
f:hieronder	=L^H+]
f:hiervoor	b@ZHD=
f:high	YKZLY@
f:hij	9YX^I>
f:hill	XMCI<[
f:him	YE6Eo7
f:hire	2HUMVP
f:ho	=BYF[F
f:hoeft	AT;/>h
f:hola	DH6I?h
f:hold	SUI>LR
f:holiday	@a??NX
f:home	H7H9^T
f:hon	hGXGM2
f:hope	:L[a>Z
f:hora	+fH;'X
f:horen	GJ]T7E
f:houden	,YRa0P
f:houdt	HH]G?P
f:hous	:JZMCU
f:house	XVME1Q
f:how	8S6HMd
f:hoy	DH8IEj
f:hr	1aaNDT
f:hrs	>K<LFk
f:hu	HLAMFd
f:hurry	aM@MJC
f:hut	AJBJbI
f:huur	@@E@Ua
f:höhe	@FFIBi
f:hören	GYQ^D9
f:i'd	YDWG?G
f:i'll	ME4CRh
f:i'm	0EaZ>d
f:i've	NBXEb:
f:iban	Pi=H=/
f:ich	NNU3.W
f:id	;[U>UH
f:identification	>McLOA
f:iemand	DKa>SM
f:if	kTYNL,
f:igiene	EY>ZAQ
f:igual	:VN@=Y
f:ihn	FBa8JI
f:ihnen	;JLU[O
f:ihre	MV77Bb
f:ihrem	9Y;J>g
f:ihren	aD[:;J
f:ihrer	4XWD:X
f:ii	OZ=NJQ
f:ik	M>HWIV
f:ils	WMWKa8
f:im	;RNRRO
f:immer	?EUD>b
f:importe	9AOY@X
f:importo	J89I7o
f:in	XXOJ_7
f:incasso	LY/>:b
f:includ	TaiDK0
f:income	VI0F5h
f:increase	:EBNMj
f:indeterminato	GK?JIc
f:information	+='E/~
f:ingreso	T+^E:N
f:innerhalb	PA1@U^
f:innert	L[?F_=
f:inscription	IK?K^I
f:inspect	DJXA=_
f:inspection	aJSKGG
f:inspector	<JdG:I
f:installation	BCFE<e
f:installment	mJKMK:
f:instalment	a3:FBQ
f:instead	=Ha<2^
f:instruction	3CLJ>e
f:insur	?GPYBQ
f:insurance	0WcD[C
f:insurer	=CaI>P
f:intende	]?T?=I
f:interes	_BeE;3
f:interest	k=XT+:
f:internet	F?[G[M
f:into	(<ZZ4X
f:intérêt	DCaY>?
f:invece	@SI[aD
f:invito	LLANJc
f:iron	;IANHk
f:is	?L^IRN
f:iscritto	AG[a1D
f:isn't	b<2=DS
f:issu	JANF2b
f:issue	4Faa5O
f:ist	<PHdWI
f:it	:K^L@[
f:it'll	eDSJA:
f:it's	PIa[J;
f:item	@VMH<a
f:its	2YCV0k
f:itself	W?MC1T
f:iva	CSe:?G
f:j	W?aF:B
f:j'ai	CKKMHa
f:ja	IAY@7W
f:jaar	GLTY?O
f:jahr	-I[N>S
f:jahre	ICS?9[
f:jahren	9C?[NU
f:jan	Fa<H=X
f:january	HCWG=Y
f:je	^VaD:D
f:jeden	JH^Cd9
f:jeder	iG@=P:
f:jetzt	T@Z:7P
f:jeweil	<aW=CO
f:jij	CE?K?k
f:join	7IBF8o
f:joint	eQZGB5
f:jour	EA:PMd
f:jullie	?@U?bD
f:junta	X<NE5[
f:jusqu'à	6I?e<F
f:just	HWaMJ@
f:k	)VHFGg
f:kaffee	LOINa@
f:kan	bDGUHL
f:kann	HAN=?a
f:kantoor	E[PZS:
f:karte	=Ad[9N
f:katja	EKFMi8
f:kaution	LEAM<^
f:keep	BOgLHC
f:keer	O>RHJX
f:kein	k.UBY5
f:keine	CTaU?C
f:kenmerk	?H>LDo
f:kept	<C]Eb8
f:ketel	TDCK@a
f:kettle	6H[K5^
f:key	fGEHBL
f:kg	GLENAf
f:kids	BKMM?a
f:kinderen	GH?KPZ
f:kindly	9VW[dA
f:kit	]X:J7M
f:kitchen	bKYHM;
f:kl	EH@M=j
f:klaar	;]>XUE
f:klant	<]8HCZ
f:klantnummer	=I7HCr
f:klein	?E=J]N
f:km	@=LCp0
f:know	X8QPLM
f:kom	gJ;K?>
f:komen	9aaAW6
f:kommen	=F7hY;
f:kommt	PPa?IE
f:komt	X;@BeD
f:konto	VU0C:P
f:kost	^D.I_E
f:kosten	M;S<;]
f:kostet	9LPG;c
f:kr	g/);-B
f:krijgt	3TPTTL
f:ksh	eBKI6E
f:kunnen	cFW?B9
f:kunt	C7RS[I
f:kwh	WDDD,[
f:können	KQa?V<
f:kündigen	dIX60C
f:kündigung	C<WT5N
f:kündigungsfrist	GJj?F6
f:kč	a<;>7K
f:l	8V+E9s
f:l'abbonamento	;<]8QM
f:l'année	CK<c@G
f:l'importo	:e>LJH
f:l'occasione	;c5<[Q
f:l'ordre	aJJL_9
f:laat	?=Yc.K
f:laatste	O=MA4a
f:labour	BCWH?S
f:lads	YHDM?M
f:lag	FKHNIb
f:lamb	aKQN?G
f:land	aHEH4T
f:landlord	DEZA0W
f:lane	TB<IQS
f:lang	cX@=ME
f:laps	fCHAO;
f:large	AG@GX^
f:las	7_W>i6
f:last	a:KOa=
f:lastschrift	6gCMHS
f:late	a3"TaA
f:laten	6VJE^N
f:later	VEka:,
f:latest	(E5Ja^
f:laufzeit	@DIA8i
f:laufzeitende	MObJLA
f:lead	eNKLM?
f:lease	M?QF6X
f:least	CQLI@a
f:leav	A?H?Ta
f:left	BOGEAc
f:lei	CBcFJL
f:leider	XAq377
f:leistung	JJCJGa
f:lens	AGHIDe
f:les	_>:NKR
f:less	2<^G>a
f:lesson	@EEUIa
f:let	4H]JaM
f:letter	M6:9Xc
f:letzte	<GFI?o
f:level	=K?NAk
f:li	@F:IPc
f:library	<J8DVl
f:libro	8D<TT[
f:licence	f@H:MJ
f:lid	BQFZ9V
f:liebe	5DPUXJ
f:lieber	EYIY=P
f:lieferung	=I:D6l
f:liegt	XX0ERO
f:lieu	aI=C3^
f:liever	eVC8U@
f:lift	US-C-d
f:light	4G5[;j
f:ligne	Y?D:L[
f:lim	BHBKEe
f:limit	[H5Z=Y
f:line	O7>BHc
f:lisbon	;D4KeF
f:list	VP[=ME
f:lista	XI[?Z@
f:liste	AC2UTX
f:little	CI7K^Q
f:live	8BWJ;a
f:lo	YaW7R=
f:loan	5@UF^I
f:local	bJ<ICI
f:location	=F97[b
f:lock	@GbDX@
f:locker	<?^Z:S
f:lodg	cEOJ7M
f:london	;D:Li<
f:longer	R9^RKE
f:look	/R_NAR
f:loopt	,ZEULS
f:los	PJVcS8
f:lose	DKSMe9
f:lot	@DOQbD
f:lower	_AQGc5
f:loyer	>HiB7A
f:ltd	BGbIAL
f:luego	UE@h<:
f:lugar	_F]GA:
f:lui	YEE@XH
f:lunch	/DK@iY
f:lundi	AJ@BaQ
f:lune	R@9H:c
f:läuft	<MLa3S
f:línea	MLSa>F
f:m	1H_FHS
f:ma	K;W8VJ
f:maak	>@OKeE
f:maand	<S[[8G
f:maanden	@PlH1C
f:maar	a?Q=FP
f:machine	8GIKBi
f:madame	";-?F{
f:made	L7RC?a
f:mag	NUcWS0
f:mahnkosten	0GDDGr
f:mahnung	=E8IAp
f:mail	JI^8@U
f:main	OIP>C_
f:maintain	^b@MF5
f:maintenant	RD@CbA
f:maken	M_<@LK
f:making	BKbMBC
f:mal	n<O>=2
f:male	>H@HDi
f:man	@I5XUa
f:manage	]D>MDR
f:management	L^>NIO
f:manager	<NeJ8M
f:mancanza	TLWa>9
f:mandat	Ga/D8Y
f:mantenimiento	=DgIIK
f:many	0JgK[K
f:march	;IdH^:
f:marcu	MI4I@f
f:mark	Ma2KUO
f:mart	>I@MBh
f:martedì	YESH@N
f:marzo	Y;c5R?
f:mat	Y=EHFY
f:match	>EUH;a
f:materia	FLCNLe
f:material	BLHNLa
f:maternity	@L^LHI
f:matter	VL:IVO
f:may	S>YEJJ
f:mdm	EJEMAa
f:me	W>N-CZ
f:mean	aHfTW/
f:mediante	>C@H[V
f:medical	@<i:)^
f:medico	DGOF9b
f:mee	I3XNm1
f:meer	TVY85Q
f:meet	S<FIMW
f:mehr	4B^MDR
f:meilleur	E=<GBj
f:melden	@EH@V]
f:membership	0?DfXM
f:memorial	bCGKAH
f:meneer	;C4JAs
f:meno	[SD@?X
f:mensual	=Faa]2
f:mensualité	>KAXCZ
f:menu	_C@KKL
f:merci	16K9@p
f:mes	^Ib4I=
f:mese	DBd^3D
f:mesi	S-Ea@T
f:message	K^?GBN
f:met	-gH=QS
f:meter	^UW@@C
f:metton	IGIOKd
f:mevrouw	6A*I<~
f:mi	^RG)LV
f:midi	EKHLCe
f:midnight	PF,H+r
f:miete	[C<?9_
f:mietzin	MMcKDB
f:migliori	@I;EdD
f:mijn	[?U?6S
f:mile	0<_HJK
f:mileage	AJGOKe
f:min	[?XK@G
f:mind	_RGD=J
f:mindesten	CFOJcE
f:mine	<K>K3n
f:minimum	HOW@aF
f:minut	?A>CcS
f:minute	ANKN3o
f:mise	aT9?=H
f:misma	WH=J]H
f:miss	_T^KK5
f:mit	[]T<=I
f:mitteilung	??HNKh
f:mme	X<0DMb
f:mobil	]J_ID@
f:modalità	dZ4EE1
f:mode	9^EX>X
f:modem	6F9NJu
f:moet	Y6W<PK
f:moeten	aGRJL?
f:mogen	<CU;c?
f:moin	Y;NDaB
f:moira	EN?NbE
f:mois	IRcZ/>
f:moment	CANS5a
f:mon	QQ2<[N
f:monat	XCgB6?
f:monate	9=aTAQ
f:monatlich	BHS8FX
f:monday	IB>G8h
f:monitor	IOGOKb
f:monsieur	6[<;Db
f:montant	XH?@A[
f:month	_UQK8H
f:month's	JN=LYa
f:monthly	:PXD<T
f:mora	JE@KFc
f:more	KOM:<Y
f:morn	RG=DL[
f:most	5JdI6L
f:mot	]FUJ7H
f:move	0A_GIT
f:moved	SY4DNY
f:mr	J:5?Ap
f:mrs	ZA*C)f
f:ms	3G8IPp
f:much	0Z9JEf
f:multa	YG8GA]
f:muss	8VN>]L
f:must	AQ_M[?
f:mutuelle	>H;LGm
f:muy	B:X<QR
f:mwst	@_TI@E
f:my	@=c8=V
f:más	9cJTRG
f:même	JOZ_E=
f:möchten	DFi>6A
f:möglich	c=_S46
f:müssen	NWIV>P
f:n	;4R@Ma
f:n'a	:OXR7Q
f:n'avez	A9MC?g
f:n'est	RO-EIb
f:na	)b9dJN
f:naar	aaJ5P9
f:nach	4O4PDp
f:nada	"Z]W%U
f:nadie	4>YDLX
f:name	EK@I]W
f:named	>I9I>p
f:namen	[F=E@Z
f:navidad	Y@=I:a
f:nd	UY@I:N
f:ne	DSa?JH
f:near	7NMNDg
f:necesita	8?a9PG
f:need	1@TQK_
f:needn't	1R4JEn
f:neem	EJFLh=
f:neither	nJ>K8@
f:nel	RRIU2U
f:nella	aD5^4G
f:nessun	@EJH[V
f:nessuno	:GB?Me
f:net	;I2KSo
f:netto	XHMH;O
f:neu	[WX@3F
f:neue	OL_VO9
f:neuen	2UNh1B
f:neuer	7AcH@Q
f:never	HEJI?a
f:new	@HYW@S
f:next	<aTSJM
f:ni	EVoJ<3
f:nicht	McMK8O
f:niemand	Y@F;_=
f:niente	)5P3#v
f:nieuw	?8_6RW
f:night	V<JUaD
f:niks	L>WIWH
f:nil	86QJ?m
f:nine	DUAF>^
f:ninguna	>BJCEd
f:ningún	FIGKCd
f:no	BLXT8Y
f:nobody	NFaG>O
f:noch	=PMN(h
f:nodig	2aFCPR
f:nog	N?Y_K<
f:noi	USN7KN
f:noleggio	AF;HX^
f:none	5D.JlM
f:noon	L?_FBN
f:nor	fJ=J7M
f:normal	LCHI=h
f:normalidad	KKAKFe
f:nos	U9R[ME
f:nota	C@6G6p
f:note	BXFX2V
f:notfälle	NNLODa
f:noth	"BOXEs
f:notice	?HLUMZ
f:notre	B^=I^A
f:nous	;SWFWI
f:nouveau	>DhU77
f:nouvell	9VEaMG
f:november	]DUC>K
f:novembre	4D@J^Y
f:now	5U_A?Y
f:nr	/<'ETk
f:nu	a?BB8V
f:nuestra	G@JP<[
f:nuestro	QO6F;d
f:nueva	MC1LaW
f:nuevo	RTE7YO
f:nulla	3YZT4W
f:number	fI^@C:
f:numero	=BSH=X
f:nummer	PKaCY=
f:numéro	SC_V@=
f:nuovo	?IDD;k
f:nur	JFJS?a
f:nächste	2>IA5s
f:o	gV=98N
f:objection	_O^MN9
f:objet	=G9K?s
f:obligatoire	GIKLcB
f:oder	cCZ_K0
f:off	IJdj%?
f:offence	3HXIaN
f:offer	VEI@PP
f:office	CVT@GX
f:officer	?K:XQ[
f:oficina	IIHL3c
f:oggetto	>B2I9|
f:ogni	5T]@TI
f:ohne	m0YN3>
f:ok	_W7G7L
f:oktober	INaWJ@
f:old	Z?h>J=
f:oltre	>CNUUN
f:om	B4L4YU
f:omschrijv	@KBMEh
f:once	^0Tca*
f:onderwerp	FI;KBo
f:ones	>GjK<A
f:online	a9oDU,
f:only	^8"KP_
f:ons	]S<DQL
f:ontvangen	B=GK^V
f:onze	3BRa@P
f:ook	[2cK+H
f:op	E>O?VZ
f:open	N>EC]T
f:openstaand	;HHNKk
f:opnieuw	=aAA>X
f:option	ZM^NI@
f:opzeggen	Z>O;3[
f:opzegt	>@EW<a
f:opzegtermijn	8Xo634
f:or	gGW=V7
f:order	FZCP0^
f:ordinaria	6Z=G?e
f:ordinary	UJ>LAU
f:ore	PZHP6R
f:original	:E=LBn
f:other	R>SZ.U
f:otherwise	jEbZM"
f:otra	WS]M1A
f:otro	BKGgAJ
f:ou	qP:SQ+
f:our	?BPNIa
f:outside	SE4I:d
f:outstand	8WDJ@i
f:over	:Y[ZM?
f:overdue	aMKNKA
f:overleaf	O;<G<h
f:owe	A<:Z<p
f:owed	F<-CPn
f:owing	4FNKAp
f:own	&Wa[P?
f:owner	JCTD>U
f:p	E2Z>YL
f:paga	D:I99j
f:pagada	6C:HIm
f:pagamento	JgQ:H3
f:pagar	]65F@Z
f:pagare	IP4F;k
f:pagarle	<Z1G>c
f:pagato	_N3BOF
f:page	W=TCTD
f:pago	R[B9:K
f:pagopa	iFANN9
f:pague	VZ>IEH
f:paid	N@AE>f
f:paper	X9GCWL
f:par	M7ZL]B
f:para	OaaNH?
f:paragraph	7NMPNi
f:parcela	FaZ6AI
f:parent	4@8Eaa
f:park	)FRQEf
f:part	]?AOFP
f:parte	+MW?TT
f:particular	@C?CW[
f:partir	VFaJQ=
f:partner	EFVGaD
f:party	fKMIb0
f:pas	JJF?PZ
f:pasa	b;E8c;
f:pasar	U=9BVX
f:pasaremo	6W[GEK
f:pass	@EEANd
f:passa	Z>^I;<
f:passe	@a]HAG
f:passport	_@-GaH
f:passt	9QFE[Q
f:passé	O;MaMB
f:past	9[^@]9
f:patience	:LYH<^
f:patient	@D2BTh
f:patiënt	EIEM@i
f:pay	N@IPOX
f:payable	T:OK,]
f:payer	NJ;JGb
f:paying	VZCD6Q
f:payment	LK@IXW
f:payroll	,[6JYh
f:pays	2HT_XC
f:pedir	:EQH;a
f:penalty	GA>TFb
f:pendant	TAA?-j
f:pendiente	H7:IJf
f:penney	6KFLMq
f:pensez	@HTEBZ
f:pension	@N6HZZ
f:pensioner	UL<M8d
f:people	C?TNG^
f:per	RC[aAA
f:perché	FT@IPW
f:period	UVa]-E
f:periode	D>XD?^
f:periodo	M]LC;L
f:permanent	@KGN=l
f:permit	GGE>V^
f:person	N;BDM^
f:personal	GLTK9a
f:período	>LWX?N
f:petersen	FM?MIe
f:peut	?EKUPS
f:peux	QI>IE]
f:phone	F5TQVT
f:photo	b:_@^0
f:piano	YJ[@=M
f:pick	1EIa8a
f:pickup	<JOKZR
f:pierde	4YUS>M
f:pin	9HHIEk
f:piscina	aA:FAO
f:piso	a=:H^F
f:pièc	>DI;YZ
f:più	UcE,<T
f:plac	SBbBk+
f:placa	<SQ?[G
f:place	B9g-PL
f:plan	WYbBQ5
f:plann	DICFDo
f:planung	HLFIaA
f:platz	OZW@V8
f:play	JGRK>]
f:plaza	n=L;[1
f:plazo	LA>DQc
f:plot	PJ7VaC
f:pls	n?5K:A
f:plus	?IdU6O
f:pm	,L1JKp
f:po	;NEM^Q
f:podrá	ZH^B=E
f:poi	XLaI>@
f:point	NCcG7H
f:poli	H:N[;T
f:police	QGQI@W
f:policy	e<E;KN
f:polizza	WOF?SN
f:pool	gA@J9G
f:pop	?IrIA5
f:port	?IVA<c
f:pos	_<6E6J
f:posizione	EA>L>j
f:posso	hF=EAC
f:post	F9aF?U
f:posto	CBIMaH
f:posé	]V9Ha<
f:pot	3JENLn
f:pound	FKML=d
f:pouvez	>6@@fK
f:pp	;IFG]T
f:preaviso	GXbED>
f:preavviso	;G^<5W
f:precio	5aE<7]
f:prefer	cHBMLG
f:prei	=Bn>9?
f:premie	1PgR+?
f:premio	XFX>=J
f:premium	KCa?=G
f:première	V[;[B>
f:prend	XG@IAX
f:prepayment	[M;L;[
f:presente	@P<8Lk
f:pressure	@GYL@P
f:presupuesto	>:?JY^
f:prevail	;J]LMK
f:previa	BBSI6^
f:previou	bD@JAO
f:prezzo	4Dc],<
f:pric	6=6;Lp
f:prij	38a^K=
f:prima	@1O1/o
f:prime	^DaKG=
f:primer	Y9_EAD
f:principal	UBKU=R
f:print	0@DZZ[
f:printemp	BEaAAU
f:private	?H<FZb
f:prix	@EfN2F
f:prize	VL=Lf:
f:pro	GGPI?V
f:prochain	EQ5c2T
f:prochaine	d=b<D<
f:product	?F=JDk
f:program	>AeDIB
f:promise	5G8B=r
f:proof	OFQD0[
f:proper	L<:L=h
f:propriétaire	AL?CgA
f:prorroga	DEU??Y
f:prossima	:MRRJS
f:prossimo	U@U46W
f:protea	?]ENHJ
f:protection	8HXMEa
f:provision	aB/?1Z
f:préavi	;GmUA4
f:prélevé	@[WHJH
f:présence	GHJLbC
f:présente	:JGL]P
f:próximo	.-aC:_
f:public	X=b66F
f:pued	LTaGFC
f:puede	OGTLl.
f:pump	9E4EDq
f:puoi	]Z:D>E
f:purchas	?J9MIk
f:purchase	;a3H?g
f:purple	WK[M:J
f:purtroppo	_J<D^9
f:put	?>ZRXG
f:può	hLM6W7
f:période	5aX_6>
f:póliza	=@LKBi
f:pünktlich	f8CHD@
f:qr	i68B5D
f:qty	aI<MGS
f:qualora	GDdG=E
f:quand	@KDDVa
f:quando	>J8?Hn
f:quarter	a@>Z5P
f:quatre	a@X@2F
f:que	MaT/UH
f:queda	7QLg/M
f:quedará	^CG?]5
f:quella	cL>VP6
f:questa	DF>Y5i
f:question	/ZVWg>
f:questionnaire	IOEO.r
f:qui	^OSV2A
f:quien	^HOYa1
f:quiere	EA[H9T
f:quiet	bFGG:P
f:quince	JJFIFa
f:quindi	@?O_8V
f:quinze	:G?D@l
f:quota	<CPACh
f:quote	AKBLHh
f:qué	D?39[b
f:r	?[AEI[
f:ra	BI?LEj
f:rail	JM>OMf
f:rain	DMA^:W
f:rais	YK>FTG
f:rappel	OEW@VM
f:rappelon	aIaKa4
f:rata	R_+BRL
f:rate	;C^>CV
f:raten	aLCMIK
f:rather	Ea7AV[
f:ray	FLJOIb
f:re	7B4E<w
f:reach	0<Sa?^
f:read	WUIPd7
f:real	=F=G,x
f:reason	SGWG/Z
f:recargo	aJ6;CN
f:recedere	KLaIFG
f:receipt	V@BDKX
f:receiv	DA:DYa
f:receive	2GLK>h
f:recepción	JF:]a?
f:rechnung	2W@<W[
f:rechnungsbetrag	;LIONf
f:recht	OERE@V
f:rechtzeitig	U?eN=;
f:recibido	4AZ@:b
f:recibo	V^O:,F
f:recital	BMGMGg
f:recommend	=I?KHl
f:reconduction	9a]>>J
f:reconduit	=AQX:T
f:reconduite	FJW[:P
f:record	K;EWaO
f:recordamo	8eYL?3
f:red	;L^]?F
f:redevance	7EOYBZ
f:reducción	EKBMCd
f:reed	;LFLLf
f:ref	>E9I9m
f:reference	j=MH8@
f:referencia	JJGM@a
f:referr	eHELHB
f:refresher	JMjMB6
f:refund	A?SZKO
f:regard	aUF;OF
f:register	/DCE2{
f:reken	PMD97a
f:rekenen	AH:UcD
f:rekent	D>f@4A
f:releas	9IQE?a
f:release	ZM<MDL
f:remain	SB8^]A
f:remboursé	8AHR?g
f:remettre	cJDLa7
f:reminder	AITG@b
f:remit	Ra;MHL
f:rendez	@DdD^/
f:renew	3B]HaF
f:renewal	<a_SG<
f:renouveler	JGkMH8
f:renouvelle	A@8EYc
f:renouvellement	AER[>L
f:renovación	4XUE@Q
f:renovado	JHaMJI
f:renovarlo	F@NHCY
f:renta	EIC]?W
f:rental	DL<L]U
f:reopen	:NKMSd
f:repa	GNGNJa
f:repair	LE=J4j
f:repart	=[Y[A>
f:reparti	8YHf?:
f:repartira	FNXH]<
f:repay	:KAKEi
f:repayment	VHOL_;
f:replac	<_aDP=
f:replacement	9JVJ3f
f:reply	>a?];b
f:report	=ACCaT
f:request	@TA@Wa
f:requir	6RWERa
f:reserve	GMJOJb
f:resident	@IPHYQ
f:responsabile	MKEK8m
f:rest	j9NC^6
f:resta	Z:5Z8]
f:restant	<N>S_C
f:reste	.5]U<b
f:rester	?[=c<J
f:restmüll	FKCNGf
f:result	:D?CbR
f:retira	>I]V[3
f:return	@U5ARa
f:review	s9_B20
f:reçu	bICMAM
f:riceve	W@[DAL
f:ricevuta	a<bD39
f:rien	5GgH&W
f:right	Y<9CTW
f:ring	PYL>SK
f:rinnova	=EhDAF
f:rinnovo	49l:2L
f:rise	]I@I]D
f:risico	;TVG<T
f:road	NAQG>X
f:rogamo	c6FNc9
f:roll	GCc[/>
f:roma	?DAMIi
f:ron	>JAL>h
f:rond	7XWGaG
f:roof	<H7IQj
f:room	P=XDTH
f:rota	DK8ETd
f:round	RAcS%E
f:row	?JAFUQ
f:rue	AK9]=a
f:rule	7>Z[?Z
f:run	L?WFMS
f:règlement	YbMD;*
f:réception	]@5<A]
f:régler	ZC:GEU
f:réglé	N%YEEO
f:réglée	=MMNKe
f:réponse	[GL;@[
f:résiliation	>CZCDU
f:résilier	NGABIb
f:rückseite	[SSKH<
f:s	,=SURX
f:s'arrête	FHVTa5
f:sabato	CH;KaN
f:safe	ASSI<a
f:safety	UJ_M8G
f:sagen	=IPT];
f:said	[?<HHN
f:saison	>Ja^8?
f:salary	8KUMGZ
f:saldo	HOD<NZ
f:sale	DD_2I[
f:salle	Z@>J:W
f:saludo	*V%1ac
f:salutation	K@aJON
f:saluti	HG_Ra8
f:saluto	;;;]QT
f:salvo	><WBWP
f:same	TM@BCa
f:samedi	BD<K_L
f:sans	X@dF^,
f:sarà	6bUSOI
f:sat	0BLaMV
f:saturday	9VJZ6T
f:sauf	9=a=>Q
f:save	JCOK?[
f:saving	8HOLZS
f:say	)UTb:Q
f:says	V=ZD7O
f:scade	?E8LaH
f:scadenza	c9:@1[
f:scan	BNFLaK
f:schade	FHXG?N
f:schedul	@GELEg
f:schicken	TSM>EW
f:schlüssel	HLdHZ5
f:schon	:a7bV5
f:school	^@?>OS
f:schriftelijk	IE7G9o
f:schriftlich	DGdEFK
f:schrijven	IJb>?J
f:sconto	CCDI2l
f:scritto	iCDIA>
f:scusiamo	;JWLKa
f:se	RYVE;K
f:sea	DFOLDa
f:season	5JYTRJ
f:seat	YAZZZ:
f:sech	:DMTTT
f:second	d4=DXL
f:seconda	O<;E<d
f:security	"alB/8
f:see	3LWKGY
f:seen	:HCHgI
f:seguir	L]Z87C
f:seguito	HCKK>e
f:segundo	K?a=3Y
f:según	6D4B]b
f:sehr	?F7I@r
f:sei	OQO<f>
f:sein	]X^=^+
f:seis	2SUX_:
f:seit	=>J<;m
f:seizoen	V?L@Ba
f:selbst	JT>YVO
f:semana	8?M?TZ
f:semestre	9G4IhE
f:sempre	?@DE]T
f:send	XPC:KU
f:senior	XFZH8P
f:sent	]WBG+T
f:senza	BRXE_=
f:sepa	9p3H>J
f:separate	BGRL?^
f:separately	<[_MHA
f:sept	9L>A[U
f:ser	?BaXV6
f:sera	aJGIDO
f:seront	b>V9J?
f:serve	3XF?aH
f:servic	FP2IZW
f:service	cRD;BM
f:servicio	<M;a:c
f:será	CE^J=P
f:session	3IBKWX
f:set	C8KHGb
f:settl	PC0I?f
f:settle	TJQI7W
f:seul	_BbE><
f:señor	2D+J=}
f:señora	7FLZ6j
f:sgd	DK@NJe
f:shall	R?acI<
f:shar	7C?I7t
f:share	]H4IAS
f:she	:GWGeE
f:shed	BGfH:P
f:sheet	DJDK@i
f:shop	[9^E;E
f:shopp	9B]JCa
f:short	GD;BQa
f:should	4<VA=h
f:show	H7VA*_
f:shown	@JFLIc
f:shut	IYYI8J
f:si	=MUZMM
f:sich	TBTN#Q
f:side	?B=KbH
f:siempre	)?[6PY
f:sig	7A6D4v
f:sign	6EM@iP
f:sigue	>=_A?Y
f:siguiente	RT^[,:
f:sin	UCbIED
f:sincerely	+bDD[J
f:sind	-G?VSa
f:singapore	5BEHaF
f:single	7Ff>CM
f:sinon	d=MSK?
f:sister	9I[JVO
f:sitt	ZbFMA9
f:six	8LaZPA
f:skip	j9=J<A
f:skonto	aKFJAG
f:slip	aFXY-E
f:slot	<F<Ia[
f:small	CK@M;l
f:sms	PGDa;U
f:smt	BN:NNj
f:society	8J[IVK
f:socio	6=IR8i
f:sofern	@GX=_2
f:soir	DG@MIg
f:sola	KS.:4l
f:sold	?K]IYF
f:solicitor	eNRML6
f:solidarity	<G:GT_
f:solito	=FOH?d
f:sollecito	=GCMDm
f:sollten	AGIGe=
f:solo	KLO6NV
f:some	PJaJP@
f:somebody	JCVPa?
f:someone	CWU=WH
f:someth	0F^??X
f:somewhere	7XCMFZ
f:somma	FJ?LBe
f:son	67Q-[^
f:sonntag	JLGKFf
f:sono	i4:^.F
f:sonst	?>[WRA
f:sont	^NCa9A
f:soon	@@_R4W
f:sooner	VYIJ9N
f:sorgen	Y>bICI
f:sorry	(SNT=m
f:sort	h<WE,>
f:sostituzione	FJ;KaH
f:souhaitez	E@DIOd
f:sous	YUb<9=
f:souscrite	LLKLGa
f:spare	AJ:McQ
f:spend	4IHKOg
f:spesa	FMDNKd
f:spese	5?6Ga[
f:sportello	TR8I=a
f:spring	WE/GZI
f:später	EMOa;C
f:spätesten	5=UG6_
f:sq	aJ>MCW
f:sr	N?BB:e
f:sra	/USC2Y
f:st	p7=B.M
f:staan	XAVT7U
f:staat	]Z'.^B
f:staff	;KJJ<h
f:stage	AKALbF
f:stall	MWHEl/
f:stamp	bFYE2@
f:stand	0CFBCq
f:standard	FLiH<C
f:start	@;CYT]
f:state	;IWEBV
f:statement	:aELGZ
f:station	OJZL9Q
f:statt	5NDC5j
f:statu	+F?G9w
f:stay	"CaG8a
f:steht	OFQ?j/
f:stellen	K9T@]K
f:step	[M?JFR
f:steuer	DM7LIk
f:sticker	OWHD@X
f:still	IHm:H?
f:stitch	dLIM>D
f:stock	IMaJAJ
f:stop	SYUT)J
f:stopp	BI6EDq
f:stoppen	SaJHW7
f:stopt	YJ^KJ>
f:stor	;CHJAk
f:storage	IN?NCf
f:store	6];MBk
f:strand	<JBL_J
f:street	9A0C1y
f:strom	aG>K9P
f:studio	=V9ICg
f:su	6iO1TN
f:sua	>a"6Lc
f:subs	JMJM?a
f:subscription	FD,eJU
f:succede	@DeFBA
f:sue	[FKBZ>
f:sufficient	Yh8LF6
f:suit	JC<KWZ
f:suivante	B[^Y@5
f:sul	?hC;3L
f:sulla	@FCW8c
f:sum	k@^G<4
f:summer	WA]R7H
f:summon	VO;N>]
f:sun	AD7FVU
f:sunday	Z_OG[0
f:suo	>S3T)r
f:supply	LMBL@e
f:sur	DaCG@^
f:surcharge	VLSM?S
f:sure	UUBMa>
f:surgery	<HZKQM
f:sus	=FOV>Y
f:suspend	]_@MC<
f:swap	6=FI7q
f:switch	6aR_5>
f:system	FG?[[P
f:sì	A?dG5O
f:sí	6EIAAf
f:t	5WFN>d
f:ta	QV>[2M
f:table	4G:A]X
f:tablet	?JCNaC
f:tacitamente	aEFIBI
f:tacitement	CCGB@a
f:tag	A;a5e;
f:tage	4ETEN]
f:tagen	HZ7=QY
f:tags	6aLKf5
f:take	PGafC>
f:taking	:KZZ[<
f:talk	=H^A0R
f:también	>W@?aH
f:tan	DZ;MGX
f:tank	PISK6Y
f:tanker	=I;J;j
f:tap	RH6FDb
f:taquilla	CL[?FP
f:tard	L@LSPT
f:tardar	5h6BCL
f:tarde	VDbSa+
f:tarief	BJaICK
f:tarif	=Be:9T
f:tariff	JJmM_+
f:tarjeta	R+S<=X
f:tasa	IIZ_C4
f:tassa	CG:]:a
f:tax	F9I;Sc
f:taxe	TCI]Y>
f:taxpayer	KMJKKa
f:te	7WKa+Z
f:tea	dBDCOC
f:teacher	9I7JeK
f:team	7?>@Pk
f:tear	-IBJ>x
f:tegen	??A;Rd
f:teilbetrag	U><HER
f:telefoon	FMDM0c
f:telephone	OFOG5Y
f:telken	:Y>F;a
f:tell	-W_KFO
f:teléfono	PHaYC>
f:temp	?XaKEG
f:tempo	Q=<E=j
f:temporada	=F5eWB
f:ten	dVL7NB
f:tenancy	9J=YU]
f:tenant	FCMI7_
f:tenemo	BF]aO5
f:tener	VU?Kj0
f:tenga	QPY>CM
f:term	@R4B^]
f:terme	EG>D>k
f:termijn	UX7[7M
f:termin	SBH?VR
f:termina	LSR<aA
f:terminal	MMBNGb
f:terug	KXY:MF
f:test	UOdEN9
f:tevoren	GUTE:T
f:text	6C=JYg
f:th	LFJU=Y
f:than	T=aVDB
f:thank	Q>:J[S
f:that	PGkaM+
f:that's	WFN:IP
f:their	WUVBY>
f:them	TIqUA1
f:then	hLua4"
f:there	7IDLOc
f:there'll	>J>LFn
f:thereafter	oGR?;,
f:therefore	>L5J@v
f:these	5KU<Sa
f:they	SNFe"V
f:they'll	VN^I;D
f:they're	IHS>YJ
f:thing	=Y1XXW
f:think	C7GAdO
f:thirty	@JW^R?
f:this	<HIQ?k
f:those	bBMF,L
f:three	a:A@?Y
f:thu	CH;Jl;
f:thui	8=?Gh?
f:thur	>LHJXY
f:ti	<SOW&[
f:ticket	/=K9gM
f:tien	aXQ9P;
f:tienda	@[HLMW
f:tiene	AfF9[E
f:tienen	3a:Vi4
f:tijd	?=R<ZR
f:till	HV7E)m
f:tin	gNJJ><
f:tip	9G:a7]
f:title	YI<MDS
f:titre	bG?HEJ
f:toch	8UB94a
f:today	2ZJCQV
f:todo	S;-XSY
f:together	V[.H9_
f:told	?HKIE^
f:toll	CN;NBm
f:ton	J?UB>Z
f:too	_Wa])7
f:torna	>FbX6?
f:torneo	IKBK@g
f:tot	3W=]RR
f:total	bVIENC
f:totale	GD3LHh
f:touch	@J:M?n
f:tour	=GWIe>
f:tous	@F:C8r
f:tout	A.aOKI
f:toute	BCZF9U
f:towel	WM9LB_
f:town	IITJ7_
f:traiga	TDIGaC
f:train	LAaB@L
f:transfer	Y41@(a
f:transferable	IKeLK>
f:transferencia	n+1CBE
f:travaux	aIDL@S
f:travel	4EeHGK
f:tre	NDF@WT
f:treasurer	RI5D[O
f:treat	gH<E/U
f:treatment	INaNNC
f:tree	;EBJ.{
f:treinta	GFYE=R
f:trente	^KZIG>
f:treppenhau	HMDJHb
f:tres	aS#1Qa
f:trial	HL:LYS
f:trimestre	K4D8(i
f:trip	WHaIB@
f:troi	[;R9YC
f:truck	IJ?J:e
f:try	SO,A=f
f:très	;XSY8R
f:trésor	gA?GGB
f:ttc	aEVAF:
f:tu	F9]@@V
f:tues	KNGOFa
f:tuesday	Q=1F6f
f:tun	QXA?D[
f:tuo	>C6Z1]
f:tutti	8IB^AZ
f:tutto	<TWF;U
f:tv	YJ=H5^
f:twee	GP[?a;
f:twelve	>KYKTH
f:twice	.LDMah
f:two	&Ba@ZR
f:type	CIgLJ=
f:uhr	?YIL_?
f:uit	EU]R&I
f:uiterlijk	P7UA4d
f:um	+IVIXK
f:un	?WUTa;
f:unas	FE=K_P
f:unbestimmte	@PM]GA
f:und	F??QGf
f:under	ZNM@@Q
f:une	aGRE_<
f:unhappy	Z>CGDX
f:unit	@>_UMK
f:unles	?>f<MD
f:uno	UaFBY>
f:unpaid	mW;D>7
f:uns	Y'[,"V
f:unser	d<23ZL
f:unsere	HI3YVP
f:unter	VG<K<a
f:unterricht	TECZ-[
f:unterschrieben	YG:LF^
f:until	Qa=>NM
f:updat	4_ZMJO
f:update	eEQI><
f:upload	LLSNa5
f:upon	QMANKa
f:ups	>K@LbI
f:us	5Z_LQJ
f:usa	JKaL>I
f:use	Z]5AVH
f:used	>>:R8u
f:usted	PSI2]L
f:usual	TEQJ:U
f:uur	K8-8jA
f:uw	aK@ICQ
f:v	=CXG]E
f:va	NXYIU?
f:vaccination	DL[Mn-
f:valable	HJLJEa
f:vale	2=_Pd8
f:valid	L?7?Ij
f:valido	?G;AW[
f:valor	=DWH@V
f:valu	aNCL;a
f:value	]B]G7B
f:valve	BI9KHj
f:van	M:ME>a
f:vanaf	4QEgGK
f:vanno	TCaIDE
f:vans	CM=[;b
f:vanzelf	E;l>DA
f:variable	AMgLB<
f:vas	>[YF=J
f:vast	8XaYS6
f:vaste	[DUU5F
f:vat	,5^B<Q
f:vecchio	?KACcE
f:vehicl	>NaNFE
f:vehicle	4ZcA:B
f:vehículo	URU?DO
f:vence	B@VK=W
f:vencimiento	cLGE3M
f:venerdì	:HHV_G
f:venir	QG4EaF
f:ventanilla	^:GNNH
f:verbrauch	;K8X?k
f:verbruik	DM4LJn
f:verbruikt	LL5HEl
f:verder	DVTB<P
f:verlengd	SB[8VF
f:verlengen	;?sBU0
f:verlängern	>DXCa3
f:verlängert	A;OV0V
f:verlängerung	6HlU?A
f:vero	TX[=9J
f:vers	ZLRLL=
f:versamento	a@OIED
f:versare	@I?LAi
f:versato	^J4;]M
f:verschuldigd	=D<JGl
f:versement	a:=YCB
f:verser	IH8E=h
f:version	VC>E>e
f:versé	7FaWHF
f:vertrag	FCCa.Y
f:vertragsende	?R7B:g
f:verwacht	IG9HbO
f:verwarnungsgeld	EMAMCg
f:very	;FcVBR
f:verzekerd	CR7X?a
f:veuillez	N>WKQN
f:vez	XG^LH:
f:via	KYT@CM
f:viene	@H6X4i
f:vier	6GU:8a
f:view	KXVK9S
f:vigente	>T5[NT
f:virement	T4CCUU
f:visa	L9cC:E
f:visit	;E[EZH
f:visita	4>SAAe
f:vite	BYWC:R
f:void	@^]IEI
f:voldoen	AGINMc
f:volgende	ATSI?Z
f:volta	Na6F6a
f:vom	@Q/ZcH
f:von	AENM;e
f:vooraf	c@HMHC
f:voortgezet	LLdGH?
f:voorwaarden	>BBW8d
f:vor	KVa7LD
f:vorauszahlungen	>[;KFY
f:vorher	R>dQZ8
f:vorstand	QKMD6c
f:vos	P_XQ*P
f:vote	ZKHNb8
f:votre	)TV6?m
f:vous	+Qb?UI
f:vriendelijke	E_3Y;W
f:vuelta	:C;a;d
f:vuole	>cXEN4
f:véhicule	?K:BeI
f:vóór	:3D<Xa
f:w	NJCL>c
f:wage	^H=D=R
f:wait	T;cE-M
f:waiv	QG<H<d
f:walk	:JHH]L
f:wall	YD9JCT
f:want	>Of:7V
f:war	;H[KCY
f:warden	IMjNL6
f:warm	VI8a^:
f:warrant	fM<LGA
f:was	"LLCA~
f:wash	:HDJ9n
f:wasser	IL<J_G
f:water	JB:H-w
f:way	KWSE5T
f:we	K@VTWI
f:we'd	:@S>Qa
f:we'll	DG?Y?i
f:we're	TSC?CU
f:we've	L>2AcV
f:wear	aI<EJP
f:website	o:R<?>
f:wed	@F>NBl
f:wednesday	?LGMTZ
f:week	=<YMCZ
f:weekend	RAb@6H
f:weekly	FL;McF
f:weer	OZSVV:
f:weg	JQk04B
f:wegen	FG8aQM
f:weiter	.3ac(@
f:weitere	aKDT;M
f:weiteren	dRABH8
f:weken	P?^;GQ
f:wel	Z?FR8S
f:welcome	@V9E7j
f:weld	QMDO>W
f:well	F2CCRe
f:wenn	TDM:UP
f:went	8L<aAm
f:wer	_68Op0
f:werden	PT:8;a
f:were	>A>CQh
f:werk	UIGN_?
f:werkdagen	ZD_E=?
f:wet	TIPD<W
f:weten	;QW;NP
f:what	VQRTP@
f:what's	[_>F<J
f:whatever	MEl<==
f:whatsapp	d=NI?A
f:when	S6CFQV
f:where	0@GY5c
f:whether	JGPKaC
f:which	@QgSGA
f:while	FBe@FD
f:white	7KEBfI
f:who	a=LY'O
f:whole	QFBdMF
f:whom	BI;MEi
f:whose	GIBKaN
f:why	6[SF:O
f:widerspruch	aF@DDI
f:wie	?OBM^U
f:wieder	J;OPXM
f:wij	TaE'>X
f:wil	cAi@:/
f:will	_>R>IP
f:wilt	B3^BOM
f:window	8D1F3~
f:windscreen	KMeNM;
f:winter	UGAS7^
f:wird	@?IGeP
f:wish	N>LXXH
f:withdrawal	<I?[Cf
f:withdrawn	<NJOMh
f:within	ABTM:c
f:without	W=g7Y9
f:wochen	;:TRNV
f:wollen	WE]J?E
f:won't	A?a3DY
f:woning	@TJHVS
f:word	aC3HXR
f:worden	O=Q>aH
f:wordt	Q/_C9U
f:work	.MNKXb
f:worth	;IYI;X
f:would	LMa@Y=
f:writ	0[_FIL
f:write	]<;EQW
f:written	2EKHaa
f:wrong	QDAH=^
f:wunsch	?GJF;a
f:wurde	:EK;4e
f:x	H:"@Wa
f:xx	[E9BYK
f:xxx	_I:IYA
f:y	SJ@SVL
f:ya	TUA^:L
f:yard	bG7Za6
f:year	3OGcDa
f:year's	@LkHC>
f:yearly	HMENLc
f:yes	MD[Cf8
f:yo	>@BEaN
f:you	;ROGL_
f:you'd	/VbN_<
f:you'll	(8hRYA
f:you're	]FHd5F
f:you've	5=UW,]
f:yourself	S?@K[O
f:zahlbar	T@YE7O
f:zahlen	@>TD9]
f:zahlschein	UD?FBU
f:zahlung	HB9DBb
f:ze	SEc?U;
f:zeit	2KEZXQ
f:zelf	IaB>QM
f:zes	RB@T)g
f:zet	]<79UL
f:zetten	fFN@9G
f:zij	SGYO;N
f:zijn	ALEVaG
f:zin	BeTLE=
f:zinsen	@Ia];>
f:zit	O=KbT3
f:zo	8EX>:_
f:zolang	CBHMFf
f:zonder	UAV=^8
f:zone	:IeJ?E
f:zum	NHY[M@
f:zurück	]F;K@T
f:zuvor	FLR?Da
f:zwei	4DH?YW
f:zweite	WKVH?P
f:zł	];AB8H
f:{x}	OQ@GP_
f:ª	KUZB8I
f:º	Q[:@0R
f:à	[HSC?P
f:ça	>YLb-K
f:è	RPKT?R
f:échéance	ZC<IVO
f:été	4<OANa
f:één	>SMC?]
f:última	RB8DYQ
f:último	C>cC>L
f:über	RDBX<]
f:überweisen	Qc4=MF
f:überweisung	l;>G=?
f:übrigen	QZQaa,
ff:! !	RCX=a?
ff:# !	7<QC<l
ff:# #	iS5B7M
ff:# %	]EbA:D
ff:# .	KUQ?QP
ff:# :	I4ED^Q
ff:# a	:AJXBa
ff:# account	CF@GGf
ff:# al	MAUO6Z
ff:# am	VD"[aA
ff:# an	hDGHKA
ff:# and	CR@@fG
ff:# appli	jMCNG@
ff:# au	RKaIU>
ff:# años	4<A;Te
ff:# bis	L]1^AH
ff:# c	OCQD4Z
ff:# clos	aJ<LFO
ff:# come	EM7h>H
ff:# dagen	8X[>IH
ff:# day	OM>M;h
ff:# days	0Vca<D
ff:# de	a[U^89
ff:# del	SSOE?N
ff:# deposit	2H5LTa
ff:# di	;F?JYP
ff:# du	FZ4a@N
ff:# due	^JZK@C
ff:# días	8.KS_R
ff:# e	]-P;,Q
ff:# each	bBEN8J
ff:# en	ZGRA:R
ff:# er	IURL?V
ff:# eur	O6R5<Y
ff:# f	YG:H]A
ff:# fee	cGTLC=
ff:# first	EK?MT_
ff:# for	F;EW^L
ff:# from	9E@J?n
ff:# gb	<Wn?@8
ff:# giorni	Ea[S7H
ff:# goes	GNEMJa
ff:# h	RQ<DXM
ff:# has	KK3IW]
ff:# heur	cD:IAH
ff:# hora	8a>G1W
ff:# hour	ZEVHU>
ff:# hrs	>K<LFk
ff:# if	MJ4I=k
ff:# in	/?,a'u
ff:# instead	FNj>F;
ff:# is	XEMDcB
ff:# iva	EHZI@N
ff:# jaar	O<E=S]
ff:# jour	:SNRXK
ff:# k	BH:LFm
ff:# katja	EKFMi8
ff:# kl	HIDMIb
ff:# km	@>NDq,
ff:# kr	S:-@2W
ff:# ksh	dI?MG?
ff:# kwh	>H"G6~
ff:# kč	a<;>7K
ff:# l	AF;L@q
ff:# last	aK=JZM
ff:# left	=K9DEp
ff:# m	CE_D-P
ff:# maanden	BAhC6B
ff:# mese	M0UX-P
ff:# mesi	@9Fd+b
ff:# mile	8EUKMP
ff:# minut	;F;KaO
ff:# mo	DKLMId
ff:# mois	;AXaBG
ff:# monate	9>WY4Q
ff:# month	/W[8PM
ff:# more	gD^ME9
ff:# must	fJBZ:C
ff:# nd	UY@I:N
ff:# no	D?YHBO
ff:# of	]@GG:R
ff:# oltre	EK>HKa
ff:# on	aWNUU6
ff:# op	V0IMLQ
ff:# open	PG6JaH
ff:# or	6=EE/n
ff:# over	;L=HHl
ff:# p	H8f@P@
ff:# paid	*GbKVN
ff:# parte	?XBLDY
ff:# per	L<nL7=
ff:# plus	9Je@BM
ff:# pm	,L1JLn
ff:# r	:GYKCT
ff:# receiv	7H6K]_
ff:# so	UKVJ<L
ff:# st	l<PKE=
ff:# steht	HLFIaA
ff:# t	IF?JBd
ff:# tage	5EVE:d
ff:# tagen	HZ7=QY
ff:# te	8a9HD[
ff:# th	LFJU=Y
ff:# the	UJeK[/
ff:# this	<LLKTc
ff:# to	R>RBCU
ff:# total	?J>L<q
ff:# uhr	@ZOMa8
ff:# und	@QIIaJ
ff:# uur	K8-8jA
ff:# vat	7AkII7
ff:# we	ILAMDb
ff:# week	7HVKVP
ff:# which	@[@a7O
ff:# will	2Y6JQf
ff:# with	:GUK:b
ff:# work	<HRIEa
ff:# x	'C3IXd
ff:# xxx	=NGNMi
ff:# y	0;aZ*Q
ff:# year	>PP<PX
ff:# you	ELaMCJ
ff:# zł	];AB8H
ff:# {x}	fXaD;0
ff:# ¤	gLW=7F
ff:# ª	NV[E:E
ff:# º	RaA@2N
ff:% #	>EQHBZ
ff:% .	JP_95P
ff:% and	ZL_MH:
ff:% by	cONON>
ff:% of	cJSL@>
ff:% off	pF:J5=
ff:% p	fLBMK=
ff:% penalty	OLJL_;
ff:% per	aM9JKI
ff:% skonto	aKFJAG
ff:% ¤	FN:NLg
ff:. ¤	CC^]*R
ff:: #	6I^LZJ
ff:: de	DC.^3f
ff:: dr	IJINDb
ff:: el	NdBT?C
ff:: il	U_:ACE
ff:: la	Q<hAA>
ff:: le	AYU]B>
ff:: mise	ELHOMc
ff:: mme	CMINKc
ff:: mrs	?LHMHc
ff:: nil	0CKNMr
ff:: no	4FiG<@
ff:: non	<C[GaA
ff:: none	<G<LGn
ff:: on	HFHD@b
ff:: paid	^LIL;O
ff:: please	7LB@Ua
ff:: r	AV9I?^
ff:: rose	6KFLMq
ff:: rs	>J^JGQ
ff:: se	9WaKAI
ff:: see	aEEMBL
ff:: t	@aGM=L
ff:: the	dEIF7C
ff:: un	KHbWC<
ff:: uw	9BUY@[
ff:: votre	EL?KYT
ff:: wenn	@J^X@H
ff:: yes	cM[NL:
ff:: you	RB9K_G
ff:: your	HJ<LXW
ff:: {x}	PK9DP^
ff:: ¤	S?gHP<
ff:; de	??IC8h
ff:; it	@LRLIa
ff:; la	BCR8NY
ff:; no	aGRLHA
ff:; the	ZM:M_R
ff:a #	SWVS;G
ff:a .	Y=[H@F
ff:a :	HKAL=i
ff:a bill	=B[I>[
ff:a c	>C>HEh
ff:a cent	@MXNBW
ff:a check	6AXHl/
ff:a copy	SXEK:W
ff:a day	&?PB]O
ff:a direct	TbFMH>
ff:a fee	VN_O]9
ff:a free	OL9I8k
ff:a full	E@aIVG
ff:a head	>MDM>j
ff:a la	a1aGM@
ff:a las	/bYA^8
ff:a late	cKHNIA
ff:a look	ALhG<@
ff:a m	CIaJ[?
ff:a member	_JKZ5N
ff:a month	PPQV1P
ff:a más	3l6?BI
ff:a new	25s@F?
ff:a partir	L3aTX9
ff:a payment	NK;NZS
ff:a penalty	cKJZ:4
ff:a prepayment	[M;L;[
ff:a quarter	IHO@Fa
ff:a questa	HH?L8m
ff:a second	dK?MJY
ff:a ser	DLhE><
ff:a short	@LJJO[
ff:a su	)AV<RX
ff:a sunday	XbAKD7
ff:a suo	Y9QLFV
ff:a table	AJEJaE
ff:a tempo	GK?JIc
ff:a thing	9=MJFh
ff:a time	SH=KWX
ff:a tu	]LUB?C
ff:a un	?IKBUZ
ff:a versare	FJBMEc
ff:a very	?M=[?a
ff:a wait	5KdH?L
ff:a warrant	fM<LGA
ff:a week	4B<H;s
ff:a year	7@@d0]
ff:a ¤	WWIaX;
ff:a été	AF4IVb
ff:aan vast	<HFZa>
ff:aanslagnummer #	FMHNJa
ff:ab #	JW7BVO
ff:ab .	9>E]YZ
ff:ab dem	OHaL?D
ff:ab {x}	;@dFW@
ff:abgebucht .	:a?IG]
ff:able to	^I[B5E
ff:abone dicha	GHHMLb
ff:about it	QZ=L@U
ff:about the	1L;EEx
ff:about your	?MHISY
ff:about {x}	6H7L<u
ff:about ¤	DKiLL:
ff:abre el	dGCK@D
ff:account ending	P>EKEa
ff:account is	4D9MBt
ff:account no	>NJOOe
ff:account on	1XKJ<e
ff:account the	LNBOKa
ff:add ¤	]]BJH>
ff:addebito diretto	<a4CHW
ff:after #	B_09E[
ff:after .	iDOFS7
ff:after due	aONNMA
ff:after easter	HXcHA<
ff:after that	V?_dO,
ff:after the	REFa7R
ff:after this	OMX[G@
ff:after {x}	[?JA5X
ff:again .	SB]E,M
ff:again at	KM[N@M
ff:again before	?^eNG5
ff:again by	2BELIq
ff:again on	@GPJCa
ff:agréer madame	?I;UJ]
ff:ahead .	8ERH:h
ff:al día	4B_<CY
ff:al mese	1Yf<8?
ff:al {x}	8T]Tc6
ff:all .	ZLUAX?
ff:all at	_I=F<N
ff:all day	GLKJ;d
ff:all paid	;MEMAl
ff:all the	UJ3Z3Y
ff:alle #	M9OCPX
ff:allowance ¤	@OJOOc
ff:allzeit gute	IJH??g
ff:already paid	fJHNIB
ff:als u	YANF>Q
ff:altri #	JL7eL5
ff:altro anno	IMaY>9
ff:alway .	NKSF?T
ff:am .	UH<aZ?
ff:am :	HK@L>m
ff:am on	@EINEg
ff:amount :	DJ1MFu
ff:amount paid	eN^OM9
ff:amount ¤	8C,J;t
ff:an .	ZPPZ0I
ff:an account	]A]LE>
ff:an den	?L>KSV
ff:an die	X=UO5Q
ff:an extra	<G]NGO
ff:an hour	9H:J8t
ff:an offence	@MYLa>
ff:and #	VA3Bl8
ff:and a	aFRUW8
ff:and all	[L:MIX
ff:and bring	7K^L8W
ff:and cost	cN9ERJ
ff:and get	;KBLAj
ff:and go	CKCGWa
ff:and i'll	QJ?LJa
ff:and includ	JMEN<j
ff:and is	UI6JVW
ff:and it	6HWF4h
ff:and it's	OIca>1
ff:and may	aHI_E;
ff:and mrs	HMGMIb
ff:and no	OG^@a;
ff:and noth	9K:JFp
ff:and pay	:GXH=Z
ff:and return	WD8I8a
ff:and send	EKfNED
ff:and the	X=OJ>W
ff:and then	F]HJa;
ff:and there's	AJ<a<]
ff:and we'll	XCJX-V
ff:and will	1YPG5c
ff:and you	VBX5)Z
ff:and you'd	>NVWAI
ff:and {x}	HV2I7e
ff:and ¤	dM@c>4
ff:anmeldung bis	>a=KUP
ff:anni .	IKf<9K
ff:anno .	8EWQYD
ff:annual #	uKNOO*
ff:another year	:O]U;E
ff:another ¤	iNOOO9
ff:ans .	=G@JRa
ff:ante .	<FW?ZM
ff:ante de	a68E^G
ff:ante del	Y?;NZL
ff:anterior ¤	>G?MIk
ff:antrag auf	KKbMEC
ff:any more	GL8KIk
ff:any time	L^?WPM
ff:anyth .	C78HDs
ff:app .	<SBEWW
ff:appli .	HMFMCa
ff:appli for	CN?OEe
ff:apply .	;J8^U[
ff:apply for	IHCF6c
ff:aprè la	WZbEG4
ff:are .	^C0D9k
ff:are clos	TLaBV7
ff:are free	1GQE5g
ff:are no	;HOHEf
ff:are not	bVO?M>
ff:are request	TYSLY<
ff:are to	?MANaE
ff:around {x}	7JYLBb
ff:arriv {x}	ALJM@e
ff:art .	'3IVSZ
ff:artikel #	<>8SYV
ff:as a	0G8ZV^
ff:as agre	CN=ONh
ff:as before	LN1MIp
ff:as it	@N?L_T
ff:as reference	gGHNG:
ff:as the	]FNX;G
ff:as usual	TH<L?[
ff:as we	BOhNA=
ff:as well	U@<K:g
ff:as you	RG?CKc
ff:ash wednesday	KNNO@c
ff:ask for	D@GCVZ
ff:ask us	D]<LGS
ff:asked for	@G;J[U
ff:asunto :	=B8K;t
ff:así que	a>aKDB
ff:at #	PB4PWa
ff:at a	MEMI?Y
ff:at all	ZMRMW@
ff:at any	NbKWCF
ff:at home	DH8KSY
ff:at least	CQLI@a
ff:at no	_NYLA<
ff:at noon	=LcN?J
ff:at once	SH7GZP
ff:at your	^FGF7Q
ff:at {x}	YK9KET
ff:attach .	_A=KHJ
ff:au delà	]E^S3;
ff:au lieu	FMCJCa
ff:au moin	FETJd>
ff:au plus	N@NBG]
ff:au {x}	:aW>EG
ff:aucune démarche	?F;KJl
ff:auf #	@bYJa5
ff:auf dem	[?SEFH
ff:auf den	MK=E:f
ff:auf der	ZSYIE:
ff:auf unbestimmte	@PM]GA
ff:auf verlängerung	MOaNHA
ff:aura lieu	aCTH9H
ff:aus .	IIK@Ab
ff:auto renew	;DZG>O
ff:automatico .	8aTIaB
ff:autopay is	G?LON_
ff:avant le	E^@?f<
ff:away .	aD[HT=
ff:año .	7CGg7G
ff:años .	2AM4ZV
ff:años de	RZ>DTO
ff:b .	:=KU2c
ff:back .	W>d[.9
ff:back by	bJO?5S
ff:back for	@NZD5c
ff:back from	<LWK9_
ff:back in	FKXL:X
ff:back on	OK9I=c
ff:back to	A?8BOj
ff:back with	GJ^K?H
ff:back ¤	JN;NMh
ff:baja a	O=ECE_
ff:balance :	7F5NMs
ff:balance nil	5EFMCm
ff:balance of	iG;MCC
ff:balance on	9IJLaN
ff:balance ¤	G@3KDh
ff:bank .	b:[H<A
ff:bank account	MX6KC_
ff:bank by	ENJOLa
ff:bank holiday	CZFLa>
ff:be a	ULWJF?
ff:be able	]JTB6N
ff:be at	ZM@LBY
ff:be back	8LWJ5]
ff:be carri	ELXJZ9
ff:be charg	LDXH?P
ff:be collect	CYTL6Y
ff:be credit	8L@OFp
ff:be given	8MeKBH
ff:be held	aM@M:J
ff:be in	JD8V^Q
ff:be issu	]L?NFO
ff:be made	0A[LEc
ff:be off	CNB[:b
ff:be on	;J9HcL
ff:be paid	bDXKa1
ff:be put	aLUMW>
ff:be refund	DL=a:]
ff:be renew	AT]@XB
ff:be seen	=JQI_H
ff:be sent	[[AM<I
ff:be there	BF:JXR
ff:be used	CK=NCk
ff:be with	,HCN4~
ff:because the	;Ma^I?
ff:because you	<CZGGQ
ff:been paid	XM8MF_
ff:before .	U=?E5b
ff:before departure	;D>L^M
ff:before that	THxJ<%
ff:before then	WFa@1L
ff:before we	:EPK;e
ff:before {x}	BX8D;m
ff:beforehand .	BQWI@U
ff:begin :	GMGNCa
ff:begin on	KNaL;M
ff:begin {x}	o@:JC9
ff:behind .	Z^INL<
ff:behind the	MH=G[P
ff:bei der	VC:AG_
ff:bei uns	M;T;,_
ff:beitrag #	;LbL>G
ff:bellen .	i@SJJ:
ff:benefit ¤	BJ9NJm
ff:bent u	S:KEc@
ff:beste meneer	=F?LDl
ff:beste mevrouw	ILANIe
ff:betaal je	FHRb?7
ff:betaalt u	@?:BXa
ff:betalen .	ZB;D1c
ff:betrag eur	hEFLH<
ff:betreft :	=C5I?u
ff:between #	4D9GiB
ff:between {x}	;aDLDX
ff:bien à	KD2@U]
ff:bij .	dJ:>;M
ff:bij de	a;:=_B
ff:bij ons	W@;H?_
ff:bill .	W8@GNW
ff:bill for	HJALJe
ff:bill to	FLCOLf
ff:bill will	9L]OOW
ff:bill ¤	j]6GF5
ff:binnen #	I?^DOF
ff:binnen de	FH@M_F
ff:bis #	CZ,[IR
ff:bis dahin	d@KN@D
ff:bis spätesten	NLEOKa
ff:bis zum	MS5]+Z
ff:bis {x}	FMa;]A
ff:bitte bis	U9=BRY
ff:bitte die	CT:IYP
ff:bitte überweisen	aO<I?D
ff:bloccato fino	>@_FWG
ff:book .	<G>JaQ
ff:book before	BM:L]a
ff:book by	BIDM8t
ff:both time	=IHNLi
ff:bought {x}	DKDMJd
ff:box #	0F8IDy
ff:brauchen nicht	9dVLG=
ff:bring a	i[/Z;I
ff:bring glov	FMIKd?
ff:bring it	8IYK?^
ff:bring the	7FB>Mf
ff:bring this	2EBE[P
ff:bring your	B7bDDP
ff:british gas	_^NJI3
ff:buchen wir	7B9AFo
ff:buiten .	9A;EWW
ff:bulletin qr	f=>HE?
ff:but the	ALXNa;
ff:by #	:BEJcN
ff:by a	UL_@Y=
ff:by bank	aKMMJB
ff:by card	b9AM9P
ff:by cheque	bJWME@
ff:by direct	P?=JHb
ff:by email	?MLOKd
ff:by friday	fM^MH4
ff:by itself	=EJHC]
ff:by our	=MVMIa
ff:by phone	VFSG:P
ff:by the	>=RCMa
ff:by then	vD_?E#
ff:by {x}	EK9GOj
ff:bénéficiez de	LLKLGa
ff:c #	SFNI6V
ff:c .	E?RC?[
ff:call .	GG[L<S
ff:call to	WF:K_C
ff:call us	^ZTDS<
ff:can be	/]_7QS
ff:can do	AEaH>R
ff:can keep	9H@NJi
ff:can leave	G?OM_H
ff:can pay	jIFN?A
ff:can take	YKAD;_
ff:can you	U?:L7]
ff:can't be	3BaWb.
ff:can't come	:H;MbM
ff:can't make	?J9MMb
ff:can't manage	]E?MDQ
ff:cancel .	>g;AW:
ff:cancel by	EZGHd9
ff:cancel with	MJ@HLb
ff:cancell .	jH2@EI
ff:card .	a=KA@N
ff:card and	QK@I:g
ff:card ending	C>J[ZH
ff:card on	6@JH>l
ff:card or	bG]L<6
ff:card you	=]9H;k
ff:cargará en	@H=HJi
ff:carri on	]=>7Hb
ff:carri over	9HOIXW
ff:carry on	BBba;A
ff:cas de	EDMA2f
ff:case .	MM?NLb
ff:cash .	aGF:QJ
ff:cash in	IZZKI?
ff:cash or	UJ:LUP
ff:caso di	YaCB<I
ff:ce délai	KCQ]Z4
ff:ce jour	IHHY<T
ff:cent .	=JQK?_
ff:certificate is	<JVIWM
ff:certify that	FL>KHi
ff:cette date	RGS[7D
ff:cette somme	CLMNNa
ff:chang .	BKaMIF
ff:change .	V@FM?W
ff:charg #	aL>MEK
ff:charge #	;EVJ;Y
ff:charge .	4COA]S
ff:charge and	aFV[>>
ff:charge for	EL@MIf
ff:charge rise	bNOOO?
ff:charge {x}	^MTNL@
ff:charge ¤	3@DF;k
ff:che il	9CRDeA
ff:che si	BJNK2k
ff:check .	gGDG;J
ff:check in	?H=KbB
ff:check or	aMQOJ?
ff:check up	MF?K^A
ff:chequ to	gMKNI;
ff:chf #	>6X<OW
ff:chi non	TUcGZ3
ff:choose a	LMmNM2
ff:chère madame	DMGNKb
ff:ci scusiamo	;JWLKa
ff:clear .	fI?L=O
ff:clear fund	:J<MWc
ff:client #	JLDNKa
ff:cliente #	DJ=LHg
ff:cliente :	=AaHAN
ff:clos balance	GNENLc
ff:clos for	SG>K8Y
ff:clos on	PGAJj6
ff:collect from	>>^BBR
ff:collect ¤	XL=NLd
ff:come .	ZIQLU@
ff:come and	AIBFGf
ff:come back	:GYFYD
ff:come da	bARI>>
ff:come in	aMIMh2
ff:come off	TCPg<;
ff:come on	>LQK6f
ff:come out	KI3J:o
ff:come sempre	CD=HAk
ff:come to	TX?I6W
ff:compte .	>GLLHe
ff:con #	Q=ST1T
ff:con el	R9aBPK
ff:con i	XF8DdA
ff:con il	K<>GWY
ff:con la	>aVHPC
ff:con normalidad	KKAKFe
ff:con nosotro	QO3[JX
ff:con tarjeta	P?8KGa
ff:con un	9E^?[B
ff:concerne :	GKHNKc
ff:confirm that	FMCMLc
ff:consumption #	INIOJc
ff:copy of	:[QLBS
ff:cordiale saluto	?@DXVN
ff:cordiali saluti	:FV^^6
ff:cosa succede	@DeFBA
ff:cost .	B?[LGc
ff:cost noth	5J8_RV
ff:cost you	XWPZF:
ff:cost ¤	BT.SYa
ff:could you	aD:M>O
ff:cover ends	bNJOJB
ff:credit .	HKGNKa
ff:credit on	;N=LBg
ff:credit to	9LAOGn
ff:cuenta de	]-5I?]
ff:cuota #	g:;IAC
ff:d #	FL<M;l
ff:d .	PG4H<a
ff:da .	_LEJW<
ff:da noi	RUZB>F
ff:da pagare	FG>LFg
ff:da solo	AG[I;X
ff:dal {x}	2IZTOO
ff:dan ?	><lG<7
ff:danach verlängert	=FEa@T
ff:dankend erhalten	@IYJE_
ff:dann #	SEU=CR
ff:dans les	DNEMLa
ff:dans votre	<[XF@O
ff:das geld	YH=JBV
ff:dat kan	;I>L.h
ff:dat niet	aIJ@TP
ff:dat u	c:LROA
ff:date .	RD_B^7
ff:date :	OBBGaI
ff:date for	9KBJYV
ff:date of	KH=H7l
ff:date {x}	,?4FTx
ff:dated {x}	MK0IAn
ff:day .	?ZH]a<
ff:day :	VKFG=a
ff:day after	JKhI=A
ff:day and	DBVG5Y
ff:day before	MMFNCc
ff:day for	PHNG9_
ff:day is	IKBNFd
ff:day of	EIQM>[
ff:day to	P?]KDK
ff:day weekend	bCGKAH
ff:day {x}	9CNG4g
ff:days .	B[Ia4R
ff:days after	YJAX@T
ff:days and	8GUHYQ
ff:days before	>AJJ;c
ff:days beforehand	ITaFLB
ff:days notice	;Ta[AA
ff:days ¤	]J7M:Y
ff:de #	Bg;]IJ
ff:de ahí	>J]Z><
ff:de anticipación	BEgJD@
ff:de app	c9]H(H
ff:de auto	H@aKBM
ff:de baja	I[DA<Z
ff:de cuenta	hFADA9
ff:de deux	GKMKBa
ff:de devolución	G@^KEL
ff:de eerste	aDGC?J
ff:de enero	9E4?@q
ff:de ese	NCRU>O
ff:de garantía	_^7EWB
ff:de huur	GELF=a
ff:de la	W=HTMO
ff:de lo	fG;BZ3
ff:de los	;Ba>a<
ff:de no	^CH;d2
ff:de nous	?aHI?Y
ff:de pago	Q]=FCM
ff:de plus	FI=WEc
ff:de su	X=aH<H
ff:de usted	IILFf<
ff:de verser	CMFMHb
ff:de votre	HTZM6N
ff:de vous	?[KWb2
ff:de ¤	[Cj>>1
ff:dear mr	-;HD8i
ff:dear mrs	@J9KFp
ff:dear ms	DKGMHe
ff:dear parent	GLFKFa
ff:del condominio	j=CIA7
ff:del {x}	FQT;HY
ff:delinquent after	kKLNO6
ff:delivery to	aOPOPA
ff:dem {x}	G?ZI8T
ff:demeure de	@FHNKh
ff:den antrag	KMdNF?
ff:den betrag	C@Q[@a
ff:den platz	I]FHY<
ff:den {x}	<HfJIB
ff:denken sie	8]HOAS
ff:departure .	;D>L^M
ff:deposit of	<I<MaJ
ff:deposit ¤	4ILM;g
ff:der beitrag	V<5BDX
ff:der betrag	h@PKH9
ff:der rückseite	[SSKH<
ff:der unterricht	BIJa6W
ff:der vertrag	2EId8Q
ff:desde el	aFVL5L
ff:despué de	JYS[F>
ff:deux ans	FFBKEd
ff:deux mois	C[^>:D
ff:deve fare	@YH?=]
ff:deze brief	WDR:VJ
ff:di #	X;><J]
ff:di non	<D:ZYT
ff:di preavviso	DKp?>8
ff:di ¤	6HP@[L
ff:dice nada	BCcS@K
ff:dicha cantidad	GHHMId
ff:did you	FIWNaA
ff:die #	C[=WGP
ff:die beträge	aMDKGA
ff:die dag	KGdIX6
ff:die planung	HLFIaA
ff:die weiteren	aTGKI?
ff:dieci anni	LLDICf
ff:diez días	IJaKIF
ff:direct debit	TX0T;c
ff:direct deposit	CKFNLd
ff:discount ¤	?H>NMj
ff:disdetta :	GJd@JB
ff:distingué .	NFaLRC
ff:distinti saluti	TOg:D:
ff:dit bedrag	EIJNMa
ff:dix ans	UD@H<Y
ff:do .	X/;IGc
ff:do a	:>PKIe
ff:do anyth	5OGDBa
ff:do it	YFgJ><
ff:do not	(ED;Rs
ff:do noth	:HeY<B
ff:do the	YIT]9;
ff:do {x}	;E=^RI
ff:doen .	?>;KJl
ff:doen ?	DGGLEa
ff:does not	4BY^5^
ff:don't have	3]H?OV
ff:don't hear	PLVaI4
ff:don't need	7@FI8l
ff:don't want	]J;IaA
ff:donderdag {x}	EKCH3l
ff:done !	=MDJN_
ff:done .	VL;E^P
ff:door .	QA,YO^
ff:dopo la	bF=Y[5
ff:dos mese	=AJW?^
ff:dossier #	<F=LGl
ff:down .	<MfMEB
ff:dr .	:EHF9m
ff:drei monate	IHa<CP
ff:drie maanden	6UY:4S
ff:drink .	BMFHcD
ff:driver will	>MAOIg
ff:du #	:LYMDV
ff:du code	Ja?KIP
ff:du {x}	UMH?NR
ff:due .	?M:g@E
ff:due :	CHJHCe
ff:due by	7KHNJo
ff:due date	5ASIaS
ff:due for	>K>M@m
ff:due giorni	DL:CYU
ff:due mesi	aAS=7A
ff:due {x}	dD9E9K
ff:due ¤	V=OFSN
ff:dus niet	5?@GEn
ff:dès le	YEJU6Q
ff:défaut de	aG[JJ@
ff:démarche à	?F;KJl
ff:día .	BHY^8K
ff:días .	=?QZ>W
ff:días ante	?JDAfC
ff:días de	YEW@XB
ff:e #	_IYJG?
ff:e .	BFJNIb
ff:e ci	BKWK7U
ff:e il	XMZ44K
ff:e mail	?XTI3_
ff:e non	L>UYNG
ff:e si	aH9DIO
ff:e transfer	?IEL8i
ff:each .	=NJOXP
ff:each month	l>G;AP
ff:each time	VDKM:a
ff:een jaar	QIUa.H
ff:eens met	CZC?]L
ff:eigen risico	;UUHBT
ff:ein .	]BM>9T
ff:ein jahr	<ALC1d
ff:ein sepa	2aCMIZ
ff:ein weiter	?DU[AE
ff:eine monat	iGGHD9
ff:einen neuen	KFbHAF
ff:el #	XPeEX.
ff:el contrato	ZII95]
ff:el día	[H2G8e
ff:el nuevo	8FCJXX
ff:el primer	]?OHDL
ff:el próximo	>?ZHBV
ff:el recibo	A<NBCb
ff:en #	@W@8ZW
ff:en cas	@ZG@^G
ff:en casa	=C:Do2
ff:en cour	=[RcT2
ff:en cualquier	_FWLJ=
ff:en dan	J4bD2L
ff:en de	X;gH6;
ff:en demeure	KA?JFb
ff:en el	T49PaQ
ff:en la	DNK3?c
ff:en las	7TAKEa
ff:en met	UW.?/c
ff:en su	2g[E=C
ff:en tienda	@[HLMW
ff:en tres	[E8;OU
ff:en un	U@3AaL
ff:en {x}	JJGMaD
ff:enclos .	RI^Q>D
ff:end of	F=LF;a
ff:endet mit	;a>FFQ
ff:ending #	=aUYW<
ff:ends on	aG/Dg<
ff:ends {x}	8?ODD^
ff:engineer .	EK>KBf
ff:enough of	?XOMKS
ff:entonc no	6AV=4g
ff:entro #	@[P[;L
ff:entro e	=GYJZE
ff:entro il	aJ@7aF
ff:er een	PGD]9T
ff:er nicht	CBV6RR
ff:erhalten .	@L9L?j
ff:erhalten sie	?V<I]M
ff:es de	9Y_MCB
ff:es el	8XL=6a
ff:es liegt	[ZGMI9
ff:es nicht	@G<@=h
ff:es wird	EJBKh<
ff:esa fecha	GY]UK>
ff:ese día	H7cPMD
ff:est reconduit	AGP^?H
ff:est à	:A@A[[
ff:et la	ZAO9=X
ff:et le	b@bB6?
ff:et on	>V8]ES
ff:et rien	BEO;Ab
ff:et vous	FYA[]8
ff:et à	DM8_IS
ff:eur #	lAAHT7
ff:euro #	UG<H?a
ff:euro .	Q>'d3^
ff:even if	<MDW2m
ff:expir on	aI9KUX
ff:expir {x}	8T%HgI
ff:expiration date	FNANJh
ff:expiry date	AIALFj
ff:expiry {x}	<IGJGh
ff:extend by	IOaAEK
ff:extend it	HMaLGD
ff:fail which	VM]MJ@
ff:faire .	A;8JGq
ff:fall away	=MaNLZ
ff:fall due	aL;HJN
ff:famili who	cGYK?<
ff:fare nulla	@Y=Z=X
ff:fecha de	4;UF@j
ff:fee #	:GKKEg
ff:fee .	J]5_8a
ff:fee is	dJ-V7V
ff:fee of	gCJIa;
ff:fee rs	]MQM^:
ff:fee ¤	2DTI6g
ff:fees .	XG=M_:
ff:file .	cKOMa=
ff:fill in	6HPL1o
ff:final notice	AG:L@n
ff:finden sie	aTGKI?
ff:fine .	:IGa;f
ff:fine of	]HOL>L
ff:fine ¤	:K=MCo
ff:finish {x}	@I_KBH
ff:fino a	P<OC>b
ff:fino al	@L_Ud2
ff:first day	7LMKaK
ff:first of	bEaLC6
ff:first on	bGNNKI
ff:first one	bL]NG;
ff:first payment	?LdNIC
ff:first ¤	HMYA?W
ff:fissata per	FXZME=
ff:five minut	FOPLg8
ff:five year	@GXIBR
ff:fixed rate	BI?KHi
ff:for #	7OV^PG
ff:for .	dJ3KAS
ff:for :	:L[NDN
ff:for a	I6NgSE
ff:for another	3LXcL8
ff:for being	bJLM@D
ff:for free	AK=LAg
ff:for it	1IBISb
ff:for more	?K<HXZ
ff:for noth	BJ]G?I
ff:for one	=IUISQ
ff:for payment	3MKNJn
ff:for renewal	BKDK?d
ff:for that	MHZH9M
ff:for the	3XW_g8
ff:for this	bJJJFK
ff:for those	=LGNBk
ff:for three	EL6KCo
ff:for two	FJaLQ@
ff:for up	EYCL@a
ff:for which	aL^LC;
ff:for you	O_@;TO
ff:for your	SBF@F_
ff:for {x}	>G;JVb
ff:for ¤	O>iC8C
ff:form back	aNKN=J
ff:form you	4MENDo
ff:fr .	M[VT"J
ff:fr {x}	6:[Br+
ff:frai de	?CULTT
ff:free for	=J7]Ib
ff:fresh water	FNANJi
ff:freundlichen grüßen	6_BO@Y
ff:fri {x}	=E9G]R
ff:friday {x}	fGWH?B
ff:frist von	>GRDUR
ff:from #	@K[K:S
ff:from :	HN=NIh
ff:from the	^;RC]<
ff:from then	1GHj5I
ff:from you	SALa[?
ff:from your	:2UB9_
ff:from {x}	FVT:PO
ff:from ¤	0FOGWX
ff:front desk	IKfZ53
ff:full amount	_MCNa<
ff:fund .	MIRH_>
ff:fund ¤	:M;NKj
ff:fällig {x}	AIINHd
ff:für #	?FURaC
ff:für das	@GMH=c
ff:für die	=ZgD3@
ff:für ein	EHI@Aa
ff:gaat niet	6?6?Eq
ff:garantía .	W_9JZ@
ff:gas bill	_^NJI3
ff:gasto de	G@^KEL
ff:gate .	WJWI[:
ff:gate on	MO@MHa
ff:geachte heer	GMHOIb
ff:geachte mevrouw	ILIOKa
ff:geben sie	ZB6J:b
ff:geehrte frau	EH?KCf
ff:geehrter herr	BJ>LFi
ff:geen zin	BeTLE=
ff:gekündigt wird	GDV9CS
ff:gesamtbetrag #	u;3J=/
ff:geschlossen .	HTFbFA
ff:get a	aGWK@G
ff:get in	JN?OKe
ff:get it	OKT;QP
ff:get on	=FMMIg
ff:gibt es	AHEG>i
ff:giorni .	EROS;X
ff:giorni dalla	@@;Y=e
ff:giorni di	D^_KD=
ff:give it	7]^I=G
ff:give us	FLeKBA
ff:give you	KM=OJe
ff:given {x}	GMDMGc
ff:go .	<KWG@^
ff:go back	WIII?S
ff:go on	T?aA6K
ff:go out	U>4GcF
ff:go to	JJJJ<a
ff:go up	4^GMJU
ff:goes on	:?[b:>
ff:goes to	_>Y.P@
ff:goes up	IAJJEf
ff:good until	QZaKE7
ff:grace .	_IHKM7
ff:gracia por	PFUN@Q
ff:gute fahrt	GJCM=e
ff:guten tag	?D8J@k
ff:gültig bis	CGdE:B
ff:h #	[9DBPO
ff:h .	^_PKM9
ff:h et	AI:MVR
ff:haben wir	@F*[7q
ff:hacer nada	8dCG<W
ff:had enough	?XOMKS
ff:had from	@M9N_K
ff:half off	HLHLDb
ff:half term	:BOH^N
ff:hand in	RMHN;Z
ff:hartelijke groet	?E_Y5F
ff:has a	0D8FAt
ff:has been	FX<CDc
ff:hast du	<V>J<i
ff:hasta el	AeN6d8
ff:hasta entonc	CFdG9H
ff:hasta las	KH9LaP
ff:have a	I?XF.^
ff:have been	VI5DaI
ff:have it	5BVIYO
ff:have no	LKhMM:
ff:have not	iNOOO8
ff:have noth	5GaMHa
ff:have the	a?VEHM
ff:have to	>_MGUK
ff:have until	;f7EGF
ff:have your	W>[I_:
ff:have ¤	?FAOJh
ff:he's coming	DMCMAe
ff:health form	QMBM8Z
ff:hear from	JFM_d(
ff:hear noth	aFKUX:
ff:hebt u	9alCE.
ff:help .	SLeK>?
ff:here by	ENFIaD
ff:herzliche grüße	8B@Fh<
ff:het bedrag	P?FLGa
ff:het betalingskenmerk	a_G@=4
ff:het niet	[VMD/P
ff:het nieuwe	FD9IW]
ff:him a	aK5H:T
ff:hoeft niet	8PJ85a
ff:hold the	^F=NHI
ff:holiday the	7bKMJK
ff:home and	LNSNf6
ff:home on	TN@MaI
ff:home {x}	ZLIM=W
ff:hon .	hGXGM2
ff:houden .	8]Ua<6
ff:hour #	aKINJB
ff:hour .	=LYN@a
ff:house .	RI]K@G
ff:i have	YI;I/a
ff:i migliori	@I;EdD
ff:i'm afraid	:KY_7N
ff:id .	ZL;KaE
ff:if i	LI=CZW
ff:if it	G7M=YZ
ff:if it's	UDWA4M
ff:if not	aLHJCN
ff:if paid	lJZLF#
ff:if that	Qa3HMO
ff:if the	iBQEM9
ff:if this	fH7K8G
ff:if we	lBF^Q3
ff:if you	QGePP:
ff:if you'd	>aODTN
ff:if you're	MSM@KS
ff:if your	KcGC4R
ff:ihre zahlung	aJJNKA
ff:il #	UJGH>a
ff:il canone	aG0[X@
ff:il contratto	HTG[7V
ff:il est	@AJQ8^
ff:il ne	GKeJ_4
ff:il presente	EGJECa
ff:il rinnovo	GKaHBI
ff:il sera	=H@XDb
ff:il sollecito	AJGNGf
ff:il suo	L>5;0q
ff:il tuo	CJ=[6T
ff:il vous	EGaI;W
ff:il y	AV8KO[
ff:il {x}	XS/Al=
ff:im monat	;N_TEC
ff:in #	6@8E7x
ff:in .	@6EPs;
ff:in a	DJ]=3a
ff:in advance	9KUaBK
ff:in and	?H]MGO
ff:in arrear	b^BMH9
ff:in by	aETL[7
ff:in cash	cMZC69
ff:in caso	YaCB<I
ff:in clear	IM@NYU
ff:in corso	>SKE?Z
ff:in de	Y1&]KM
ff:in den	]BUBa0
ff:in der	UH,ObG
ff:in die	PBWD8R
ff:in een	MK?LSa
ff:in for	AGCc5[
ff:in force	R[;K7I
ff:in full	(G@TVp
ff:in het	DBLJ=a
ff:in it	dIRG>7
ff:in mancanza	TLWa>9
ff:in march	<KfHa6
ff:in my	:J>L<m
ff:in one	fG5FCA
ff:in open	?H=KbB
ff:in our	,BQI9d
ff:in solidarity	JK;GTU
ff:in the	>gJ<KT
ff:in three	ELKOJa
ff:in two	1RRL@^
ff:in writ	7]PIVM
ff:in your	VHD_Y@
ff:includ .	=^aGT>
ff:includ {x}	JMEN<j
ff:ingreso en	[2CLJS
ff:innerhalb von	6E5EYd
ff:inspection due	LMDLLc
ff:installment ¤	gNOOO:
ff:instalment #	aEENMC
ff:instalment {x}	K@GMMZ
ff:instead .	AJXK:c
ff:instead of	LNaMN>
ff:insurance is	DFGLIc
ff:interest .	1JX[DX
ff:interest at	NHaKJ?
ff:into issue	CMYaA>
ff:into your	=H?KHl
ff:invoice #	GLJNKe
ff:invoice .	@LSNMS
ff:is #	a]3?RE
ff:is .	9Y?TF_
ff:is a	4Z8Z1c
ff:is added	tJPHG.
ff:is an	HJXKa?
ff:is attach	4JBKKo
ff:is clos	<JDLaP
ff:is coming	CKDYaF
ff:is due	]JZYV7
ff:is for	6H6H=r
ff:is free	=JPIL^
ff:is in	>L<NY^
ff:is left	EK[?ZE
ff:is need	KM5KBe
ff:is no	6@V?=]
ff:is not	1?_V-b
ff:is noth	7HKKZY
ff:is now	;ERKBg
ff:is off	UJZJa3
ff:is on	3=a7Ra
ff:is op	BX=J?]
ff:is over	^JO^A?
ff:is owed	:=<J]Y
ff:is paid	dH0G>U
ff:is payable	]B@O/c
ff:is requir	AAMMMa
ff:is still	?N^Ia:
ff:is the	6J]I9S
ff:is then	4OfJEG
ff:is unpaid	KMJNJb
ff:is your	9IG^YI
ff:is {x}	U:MHIV
ff:is ¤	ZFO;3Y
ff:issu on	HL>N@g
ff:issu {x}	;G]NLW
ff:issue #	BIT_?H
ff:ist am	4X7^^F
ff:ist bis	aE:@?T
ff:ist damit	FLILKa
ff:ist der	<BDc_6
ff:ist die	TKDb?H
ff:ist nicht	=FUII]
ff:it .	Q1VH.Z
ff:it ?	b>KJ<I
ff:it a	6a;MF_
ff:it again	CGfN=B
ff:it and	iBK[D4
ff:it back	EZcB5J
ff:it before	Y?WM>K
ff:it by	G?>KTa
ff:it cost	BHaZAG
ff:it does	<KaI8a
ff:it for	>=SH<]
ff:it from	@AXHGU
ff:it goes	S=T3ZF
ff:it has	XI8J=g
ff:it is	BSc3>R
ff:it isn't	JCLJ?^
ff:it may	9HOLFd
ff:it out	PH9a>W
ff:it renew	EF649q
ff:it runs	LN]UM;
ff:it the	DL3?kK
ff:it then	7DA]G]
ff:it to	UGaF6J
ff:it will	*HDG=o
ff:it within	DMCOLd
ff:it without	FLaNCD
ff:it won't	Y@hJI8
ff:it {x}	;J^NLY
ff:it's your	>aaJCA
ff:it's ¤	8JRU9U
ff:item #	<YULCP
ff:its mot	INFNEe
ff:j .	aGbI>8
ff:jahr .	9DRU9T
ff:jahr wenn	KIK>JZ
ff:je dat	aD]II:
ff:je hoeft	<47ECt
ff:je nieuwe	=V?YCM
ff:je pas	MLDNIc
ff:je reken	FLIH5i
ff:je vous	<GDFCg
ff:joint .	i=SHF7
ff:jour .	Y9,PLb
ff:jour de	EL?LJh
ff:k #	AH9NHm
ff:k .	>]4M^I
ff:kaffee und	LOINa@
ff:kan in	>JZM0Y
ff:kan tot	YCTH^=
ff:keep it	4G^GAO
ff:keep the	:@eYOC
ff:keep this	KMED?]
ff:keep you	5F<GCq
ff:keep your	CHWI7a
ff:kein sepa	p1DNG8
ff:kenmerk :	BIANFj
ff:kind regard	@aEMEX
ff:klaar .	EDEI4n
ff:klantnummer #	>I7HCr
ff:know by	>B^JLO
ff:konto .	GC<H@a
ff:kosten #	9JEOKm
ff:kr #	j<CF@8
ff:ksh #	eBKI6E
ff:kunt u	E@HVH[
ff:kwh #	:MHNJi
ff:kwh ¤	FO9OKj
ff:können sie	9WLQYH
ff:können wir	VKn8@.
ff:kündigen .	ZFaB8B
ff:l #	IKHOJa
ff:l .	BZ<IFZ
ff:l'article l	KZ?LIS
ff:l'avance .	HJZDa4
ff:l'ordre du	aJJL_9
ff:la baja	<aa;D;
ff:la bici	VJF=;]
ff:la caisse	XM@JVJ
ff:la casa	AD^8QK
ff:la comunidad	j82FYF
ff:la cuenta	[FAA7Z
ff:la cuota	G^U9a:
ff:la disdetta	CTV@@R
ff:la factura	48>CCq
ff:la facture	5XWW9E
ff:la fecha	?BVLHY
ff:la liste	AJ<VXH
ff:la main	WKY?GK
ff:la oficina	3PU;8c
ff:la piscina	bC=GCL
ff:la polizza	aBRFCC
ff:la prochaine	ZBa>GG
ff:la prossima	?N,X;d
ff:la présente	>LJNJh
ff:la salle	Z@>J:W
ff:la somma	IK@NDc
ff:la sua	PT,?QW
ff:la temporada	?F8^WI
ff:la tua	EDTI@Y
ff:labour #	>I=KLh
ff:lang .	THWD@Q
ff:large print	EGFLCh
ff:las #	0dM=a;
ff:las misma	LIIJaF
ff:last .	BNFL=e
ff:last date	cH7F_5
ff:last day	@7N?/n
ff:last one	U:8LcF
ff:last year	_JDU=Q
ff:late fee	X@<F:R
ff:late payment	LA8GaV
ff:later .	[Pa?64
ff:latest .	4JAMZ]
ff:le #	EJ?Y@a
ff:le bail	_a<B;<
ff:le bureau	FI9@:g
ff:le contrat	>H?XVS
ff:le dossier	dDQCB?
ff:le guardamo	CH@AaG
ff:le recordamo	8eYL?3
ff:lead to	gOLMN:
ff:leave .	IMSOa@
ff:leave at	@FAL;l
ff:leave it	^CRO1J
ff:left #	JI9BJj
ff:left on	DEOGJa
ff:left to	2F=IBr
ff:leider nicht	?Jt9A/
ff:less than	JJhJG:
ff:let it	X[ZMI<
ff:let the	LIYL9N
ff:let us	4@VAI_
ff:let you	CM^O[?
ff:letzte mahnung	?I:KBo
ff:licence is	aMJCA?
ff:liegt kein	h4LNM@
ff:lieu de	FNEKCa
ff:lieu le	eCXI==
ff:like .	OB4@aU
ff:like to	4[HJ@a
ff:list .	ZAV1SF
ff:list of	:N]MAP
ff:lo contrario	hGJG>4
ff:lo que	+Sa4h8
ff:look again	9]GMYN
ff:look at	;FeAMA
ff:loopt tot	:_6C>V
ff:los recibo	ZZOG8D
ff:lost .	YE=NM[
ff:lot #	?KHJId
ff:lui ne	_M?KDG
ff:là .	;EFXSQ
ff:läuft er	KNTZH?
ff:m #	4:aE>U
ff:m .	@4IC>j
ff:m {x}	9a>VVJ
ff:maand .	C@MD?a
ff:maanden .	PAl=78
ff:maanden voor	FEHI<a
ff:madame monsieur	EK@NGf
ff:madame nos	?IaU9W
ff:mag u	AG^X]/
ff:mail .	AKa@6]
ff:maintain sufficient	acBMK0
ff:make it	>I7LKe
ff:make sure	UUBMa>
ff:maken .	;aAGYA
ff:mandat vor	[ZGMI9
ff:maternity pay	@L^LHI
ff:maturity .	aJ2JVC
ff:maturity value	<MXNMN
ff:may apply	<KaJVK
ff:may ask	OHML=W
ff:may be	S9BW1[
ff:may concern	BJ=NIh
ff:may have	bFdK@4
ff:may lead	gOLMN:
ff:me .	dJaL=:
ff:mee .	HJ=JbE
ff:meer .	XHX2QJ
ff:meer te	<:5GDq
ff:meet :	aKFNIG
ff:meet is	DLE=[_
ff:meet {x}	[H?ESG
ff:mehr .	CCT>@U
ff:memorial day	bCGKAH
ff:merci de	=?I?Aj
ff:mes .	@IbIBO
ff:mese .	6=Ma6]
ff:mese más	@GY_B;
ff:mesi .	8<2bWU
ff:mesi di	SHPA?[
ff:mesi prima	CKaFGH
ff:met #	@UbG>A
ff:met de	RRH9f9
ff:met een	Da]BD5
ff:met het	?MaL/a
ff:met vriendelijke	E_3Y;W
ff:met {x}	aL3E6d
ff:meter .	XIZH<B
ff:midnight on	ZK=NCS
ff:migliori saluti	@I;EdD
ff:minut .	PG:IQb
ff:mise en	aT9>=G
ff:mit .	aG=LEO
ff:mit dem	EX@IB^
ff:mit der	faW<O*
ff:mit freundlichen	4^=N6a
ff:mo {x}	ILLMIa
ff:moin #	HI?Ng<
ff:mois .	5@Q^MF
ff:mois à	KJiEG8
ff:mon {x}	>IAISU
ff:monat möglich	bHIKJ>
ff:monat vorher	FJ^?CK
ff:monate vorher	JKhEE;
ff:monday {x}	MD<I<c
ff:money .	3Y^FRO
ff:money is	5];a^H
ff:money on	;HAIaM
ff:montant :	JN>ONf
ff:month .	aSMXP>
ff:month and	]JF=CY
ff:month to	QZAO<W
ff:month until	iLMLB8
ff:monthly payment	YI;LL^
ff:more than	ZE2DQU
ff:morn .	<LMGSY
ff:mot runs	GK<M=o
ff:move to	@L[NZC
ff:mr .	><WH>T
ff:mr ashworth	JL>LMb
ff:ms .	ELDNJe
ff:must be	_Z^UC1
ff:must have	/GNLZY
ff:must reach	;INNLg
ff:must tell	>B]MFO
ff:mutuelle à	KL=NLc
ff:mwst .	DaWJB?
ff:más tardar	5h6BCL
ff:más tarde	@KWU^9
ff:möchten sie	EBbG>E
ff:möglich .	cB[@;9
ff:n #	;CYI?Z
ff:n .	H9-AKr
ff:n'a pas	=PJU<Z
ff:n'avez aucune	AK;KLi
ff:n'avez rien	:<fGAT
ff:n'est pas	Q@:HOa
ff:na de	<G=ZYL
ff:naar de	aaS>3@
ff:nach #	@J=G@h
ff:nach der	?AOHaS
ff:nada .	6W^@8N
ff:name :	7HXI@U
ff:name of	gJ<L;B
ff:nd payment	L]NOO;
ff:ne le	KAEHDc
ff:ne sera	SDZ]B<
ff:ne vous	7R37:p
ff:need .	+96FWj
ff:need a	K=EBJb
ff:need the	HJ>GXU
ff:need to	"3YY7f
ff:new balance	DI:MMl
ff:new card	4=jG@H
ff:new customer	EMCJBe
ff:new one	8U^B<I
ff:new ones	HNfMK;
ff:new rate	JNDONa
ff:new year	@HQ]9V
ff:next bill	9J[OKZ
ff:next day	IHPaD9
ff:next inspection	KK=LJh
ff:next one	DJP];Z
ff:next work	OcFMH<
ff:nicht .	<X5L7i
ff:nicht ?	7P6F=d
ff:nicht bis	@HaAHM
ff:nicht mehr	<DOM3a
ff:nicht von	EC]X>D
ff:nicht vor	EL7CUc
ff:nicht zu	9bXICA
ff:niente .	6E<@9m
ff:niet .	@RR[<O
ff:niet ?	?LEDN]
ff:niet eens	CZC?]L
ff:niet meer	RMaAAG
ff:niet nodig	8^MJ=M
ff:niet over	>aFKHG
ff:niet te	^NN=<P
ff:niet voor	JLPM@a
ff:niks dan	WIaQ2@
ff:no #	?HXJHR
ff:no .	X?4V0e
ff:no :	^J7L?V
ff:no cash	AEbJ?G
ff:no change	8EdEAE
ff:no charge	@K_NXA
ff:no extension	KM8IFk
ff:no fee	cJ0J?b
ff:no further	[EPC<L
ff:no hacerlo	[HH>^5
ff:no hay	W?G]GO
ff:no la	><lB9=
ff:no le	<I[ETH
ff:no lesson	THAW<W
ff:no lo	TE@Z4Y
ff:no longer	R<WTQI
ff:no me	ZA[?5P
ff:no money	eMIJa8
ff:no more	VF]C>E
ff:no need	5DKK7h
ff:no obligation	@KFNLe
ff:no se	%/ZRPZ
ff:no te	:ZE^-Q
ff:no tien	WRFC@X
ff:no tiene	LRE?3b
ff:no use	FX:H;f
ff:nobody will	QMaLBD
ff:noch bis	SJ5S?Z
ff:nodig .	6_DFUJ
ff:nog een	<>RZXA
ff:non c'è	>R<FfF
ff:non ci	9@T<.j
ff:non deve	2Z:41n
ff:non si	6EbZ8B
ff:non è	^<^:[7
ff:nos salutation	7AYLQS
ff:not a	*CaF5j
ff:not be	OJZG@P
ff:not for	I_aA;<
ff:not have	BK8MDp
ff:not in	iH>F1>
ff:not later	HKTL;a
ff:not need	G8hKEK
ff:not paid	SG5J=f
ff:not pay	:><I@t
ff:not receiv	MKcLL4
ff:not renew	KKqLL0
ff:not the	aL?MLP
ff:not to	KHCK:a
ff:not transferable	IKeLK>
ff:not valid	@J2I>p
ff:noth .	-=WBI_
ff:noth and	?K]^?A
ff:noth for	?_?LAT
ff:noth further	>=8LKs
ff:noth has	@NFaBH
ff:noth is	';?JBy
ff:noth more	F>LKH]
ff:noth to	-58DLz
ff:noth will	>KgKCB
ff:noth you	?9VHY]
ff:notice .	PA;XS[
ff:notice :	GM@JGc
ff:nous avant	GO;Ij<
ff:nous vous	RWW>3N
ff:nouvell de	C[AaS;
ff:november #	ILBLFe
ff:now .	0FVFWY
ff:now :	YZZNI<
ff:now due	6AONNn
ff:nr .	/<)DUg
ff:nulla .	@;[<;f
ff:number #	RJ?IGa
ff:number :	<H<MFs
ff:number as	fDGNI=
ff:number of	hGdIF4
ff:nächste abbuchung	:DNKId
ff:o en	I=WGUQ
ff:o por	jBPHB2
ff:objet :	BI>LAn
ff:obligation .	@KFNLe
ff:of #	U:MR<S
ff:of a	JKMG@a
ff:of busines	^LUHC?
ff:of each	gCNIJF
ff:of expiry	AM@NLj
ff:of it	XKVJ;J
ff:of r	dFEKCD
ff:of rs	PX0H8W
ff:of that	<G7LHp
ff:of this	[RQa:E
ff:of us	FXAJg:
ff:of you	OKXL>M
ff:of your	@XLG7a
ff:of {x}	E?3CWn
ff:of ¤	a:NGJO
ff:off .	HAbIMG
ff:off for	hEDJ<E
ff:off if	uKNOO*
ff:off the	aJ;aO7
ff:off your	;GOaBX
ff:offence .	@MYLa=
ff:offer to	[KQN8H
ff:office .	^GQL@M
ff:office by	7^[MAF
ff:office clos	<I:HcZ
ff:oggetto :	>B2I9|
ff:oltre il	EG[Ka>
ff:om #	?C;HdE
ff:on #	H[T^Y8
ff:on .	.<U8Dg
ff:on :	:GbIg9
ff:on a	)@KF2p
ff:on account	bFGMUC
ff:on after	WJhDC,
ff:on as	fM;FEL
ff:on by	=G8JFm
ff:on file	=F[IZE
ff:on for	@GQn00
ff:on it	RBTK9X
ff:on ne	:PJDXT
ff:on or	6H[DQW
ff:on that	jJOJC,
ff:on this	9IOIG]
ff:on thursday	CMWK<T
ff:on time	aOIJGB
ff:on us	?HBM[[
ff:on vous	CIRF=_
ff:on with	gLTMI;
ff:on {x}	9NJDX_
ff:onderwerp :	FI;KBo
ff:one .	TGQ>GR
ff:one ?	P27H6g
ff:one day	YERIf3
ff:one go	^J=GCJ
ff:one in	XEeMG8
ff:one of	cMRLCF
ff:one year	AHYG?O
ff:only .	AC1BYZ
ff:ons kantoor	E[PZS:
ff:ons niet	h?GJJ>
ff:ontvangen .	JI?M_G
ff:ook niet	P@8?Ba
ff:op de	FI.5m@
ff:op uw	BU]H?C
ff:op {x}	SB;PMY
ff:open #	BH@J]I
ff:open balance	>NENKl
ff:open day	XL^MV:
ff:open memorial	bCGKAH
ff:open on	PL=MAc
ff:open the	GMhICN
ff:opzeggen kan	aBBG?X
ff:opzegtermijn .	MMaEKA
ff:or #	=B3Ij>
ff:or a	Ga<K:W
ff:or at	eCaMB9
ff:or before	;JPIWW
ff:or card	TL@N^F
ff:or ring	>]YNDM
ff:or the	[?<H7Y
ff:order by	CJ?MBm
ff:ore #	R[HP6N
ff:other half	cNLNDA
ff:other ¤	GN?NCi
ff:otherwise .	cNc:G3
ff:otherwise the	RN<B]G
ff:otro #	AKT^C5
ff:otro año	FHT_=;
ff:otro particular	@C?CW[
ff:our bank	aMKN]<
ff:our client	9JFIEj
ff:our company	GLCNJd
ff:our record	eDIaF=
ff:out .	T>]FKG
ff:out by	6B[KWS
ff:out in	A>>K]S
ff:out of	@?bBTG
ff:out on	aF)OZT
ff:outstand :	3IOOOm
ff:over #	,ZZWY=
ff:over .	:F]>ES
ff:over te	;aAGYA
ff:over the	CG<_Ea
ff:over ¤	aK4J:[
ff:owe us	E>JMHg
ff:owed at	BC5LCo
ff:owing .	8NUONc
ff:p .	7EYI]J
ff:p a	fK_JB4
ff:p m	W>QC^H
ff:pack lunch	EMFGe>
ff:pagato il	aP7EEB
ff:page #	aK:J;U
ff:pago :	?_LMLQ
ff:pague en	?aBLLV
ff:paid .	aIWJ;B
ff:paid :	hMaNM1
ff:paid by	kDDJX<
ff:paid in	,I@K>|
ff:paid on	-JAL>w
ff:paid to	:KMMaJ
ff:paid up	9K;M=q
ff:paid with	6MAMYZ
ff:paid {x}	@I]J9X
ff:paid ¤	?KWLPS
ff:par chèque	gHUKK5
ff:par la	>HC]UJ
ff:par mois	AJn;<6
ff:par virement	aD7EYL
ff:para el	]a,PDK
ff:para la	DHY[V<
ff:para que	DV>LGa
ff:park .	2LVLEa
ff:part .	TY:IVS
ff:part eur	aNOOM?
ff:part of	2IMMMf
ff:part {x}	M>ILJW
ff:partir de	T6RQLL
ff:partir del	QBaTZ6
ff:partir du	YY9G<I
ff:pas .	GBBMGk
ff:pas besoin	DH?X6h
ff:pas de	aCVQ4A
ff:pasaremo por	=?XIFU
ff:passé ce	F@R[W>
ff:passé cette	XGV]98
ff:patient :	>KELAi
ff:pay .	6SPJT^
ff:pay :	<J;KOj
ff:pay a	QaAa@<
ff:pay at	SFCN8W
ff:pay by	Y4BF9]
ff:pay date	EMCMMd
ff:pay for	>LaH>L
ff:pay in	qCGKE3
ff:pay it	a8>KJO
ff:pay the	XBVIa8
ff:pay until	FKIL@f
ff:pay within	;JaMZI
ff:pay you	6KCKad
ff:pay ¤	Q=R[;S
ff:payable by	KL?J9h
ff:payable in	bJUXD;
ff:payment #	_?JLJI
ff:payment .	?<.AUq
ff:payment :	UE<NLW
ff:payment by	dI?NA@
ff:payment due	dGLKGB
ff:payment for	DL=a@Z
ff:payment must	9JNN[a
ff:payment on	hGLNJ>
ff:payment plan	hL<KZ5
ff:payment ¤	;lZOK:
ff:penalty is	NM?NJZ
ff:penalty of	aM:H>E
ff:penalty ¤	9K@M=o
ff:per altri	;INl72
ff:per chi	BGYI@S
ff:per day	_KSJU<
ff:per il	RS.2.e
ff:per iscritto	CHaX4K
ff:per la	<ETTaD
ff:per maand	JH^U>F
ff:per month	dMFKK@
ff:per un	VASa2E
ff:per {x}	A[TP/N
ff:period .	?LX^CH
ff:period :	_KiKB4
ff:period {x}	_C<JEJ
ff:person .	WL>MVJ
ff:photo id	QH3D^L
ff:pick up	7GDM<p
ff:place .	:EaE?V
ff:plan .	?F<V>f
ff:plan ¤	4IKLGi
ff:planung für	HLFIaA
ff:plazo de	JJ?MLe
ff:please !	bE<B1R
ff:please .	aIWH5O
ff:please bring	]K2@6a
ff:please disregard	AO?MMh
ff:please do	@>BLfM
ff:please don't	8CCLBl
ff:please ignore	AMFLJf
ff:please keep	X?8N>^
ff:please send	N^IM9Q
ff:please sign	7KUL8g
ff:plus de	TK_V?<
ff:plus rien	:>CC?l
ff:plus tard	M@MCSV
ff:pm .	IX=H6c
ff:poi ?	ETdJF=
ff:poi la	XFV<8V
ff:point .	?K^LFI
ff:poli #	=?VJBY
ff:pool open	eBGKAC
ff:por #	;@K:<b
ff:por el	GBN@]K
ff:por escrito	<UPE>a
ff:por favor	g8;DXC
ff:por la	<PLBB_
ff:por otro	BFTf?1
ff:por su	4V_BCU
ff:por transferencia	h?;JDB
ff:por un	=TVQ@O
ff:post office	M>:KA_
ff:pour #	YFQYZ:
ff:pour la	<?T@i?
ff:pour le	^>3AJa
ff:pour les	<R=E=f
ff:pour un	ERKP5[
ff:preavviso .	HMj@AB
ff:preavviso di	DJNJ@_
ff:premium :	?M]MLI
ff:premium is	YHVIK8
ff:price .	DEUZ<U
ff:price is	@F8K]Y
ff:price ¤	<N9M:l
ff:proof of	=IbJ:P
ff:préavi de	EK]YF@
ff:put in	ENi>[9
ff:put the	<FN_WE
ff:que abone	GHHMLb
ff:que el	CXOL_?
ff:que hacer	2WA?6k
ff:que la	XaZ=6>
ff:que no	MHR5aH
ff:que nos	?[MNJS
ff:que se	<DZI@U
ff:que usted	EY^JJ<
ff:question ?	7_NB9U
ff:question à	HLJLg:
ff:quince días	JJFIFa
ff:quinze jour	:G?D@l
ff:r #	A_8F2]
ff:r .	<@9G=p
ff:rata #	TP?JES
ff:rata entro	aKLLEB
ff:rate #	4FXJB]
ff:rate ¤	FM<OKh
ff:re :	@D4G?p
ff:reach us	:Ed_:D
ff:reach you	@FFMDi
ff:real tree	EHIM6p
ff:receiv .	AI;LaY
ff:receiv after	oN>JA6
ff:receiv from	JOCOMd
ff:receiv it	dNMOIC
ff:receiv {x}	8H:HaV
ff:recibo .	XW]KI8
ff:recibo de	<D9CFr
ff:recibo se	8ZSH:Q
ff:reconduit pour	GIdVG9
ff:record show	gGEMJ?
ff:recordamo que	9aZLA7
ff:ref :	DL>MJk
ff:remain ¤	SH@G[J
ff:rendez vous	@DdD^/
ff:renew .	CLi8OA
ff:renew at	AZhMB4
ff:renew before	NNcOO?
ff:renew in	]KF;a7
ff:renew is	LNdMG8
ff:renew on	VG@_>O
ff:renovación automática	8YMIHV
ff:rent is	6N@LMg
ff:rent ¤	2C]JBS
ff:repart pour	?aZaE5
ff:reply to	EN9]:h
ff:request for	>LHMGf
ff:requir .	7>BKHo
ff:rest by	iJNNL6
ff:reste dû	9?IONi
ff:restmüll #	FKCNGf
ff:return it	@H9NKl
ff:return the	HH;M9l
ff:return to	EJaLa8
ff:rien ne	9?UQ8W
ff:rien à	EPa>6S
ff:right to	bEFH?K
ff:ring us	_XQHG@
ff:rise to	^MFOd5
ff:roll over	=HZaA1
ff:rose penney	6KFLMq
ff:rs #	6ZAH:k
ff:rs .	e:aCL5
ff:run out	?JdJY?
ff:runs from	aF8KH[
ff:réglé #	P+9MMW
ff:rückseite .	aTGKI?
ff:s #	>IR_?L
ff:s .	<C1F7u
ff:s ¤	7GaGUO
ff:sagen sie	=IPT];
ff:salary #	AMDNKf
ff:saldo anterior	>G?MIk
ff:saldo ¤	@GKOOb
ff:same .	H@BOJd
ff:same day	cHSIX7
ff:samedi {x}	GHGLaF
ff:sans frai	><CGaM
ff:sans nouvell	C[AaS;
ff:sans objet	GKDMKa
ff:sat {x}	3B=aMX
ff:saturday {x}	<WNZ:O
ff:say so	=[ML=W
ff:scadenza :	GIBMFf
ff:schedul for	<KHNKg
ff:schicken wir	BZ;EJb
ff:school {x}	ELALEa
ff:scusiamo per	<KZNL^
ff:se cargará	?G:GGl
ff:se entiende	?HU^=G
ff:se ha	BIaFGG
ff:se invece	CTI[?P
ff:se le	fD6D:M
ff:se lo	=QJG5_
ff:se non	/ZL8OP
ff:se prorroga	DEU??Y
ff:se queda	Q@eE;=
ff:se renouvelle	A@8EYc
ff:se termine	?O1E<j
ff:seat #	1F4BZN
ff:sech wochen	?FQLWQ
ff:second half	O?GH@X
ff:second payment	rJNNK0
ff:seconda rata	R@HKLV
ff:see it	CFaLIF
ff:see the	]JQK1R
ff:see you	?;DDOe
ff:sehr geehrte	DH?JCg
ff:sehr geehrter	BI>KEj
ff:sei mesi	^A>H[D
ff:sein .	aGSKW>
ff:seis mese	:BYYNC
ff:seit {x}	HGQI?^
ff:selbst .	TI>DWU
ff:sell you	HLBLKd
ff:send a	7FUHaK
ff:send it	TYKG9Q
ff:send the	T=T?8W
ff:send us	XS;JSO
ff:send you	XMbOJ>
ff:sent to	F^AL@O
ff:sepa mandat	K^;JAM
ff:sera prélevé	JLaLKC
ff:service .	PHP@XM
ff:service due	GL;LGj
ff:sgd #	DK@NJe
ff:shall be	TCDY=Q
ff:shop .	RIcHI>
ff:should be	/DFK8v
ff:show this	9HEKHh
ff:si no	Ta8kM3
ff:si rinnova	BFeDAH
ff:si se	XBC?QQ
ff:si su	JL@K@d
ff:si te	>GU]=F
ff:si vous	OCd=W<
ff:si ya	WTO>9R
ff:sich der	MGNe=-
ff:sich um	CFS6AX
ff:sie #	7Be<8T
ff:sie auf	aTGKI?
ff:sie bis	CEAbZ<
ff:sie bitte	:TUC]G
ff:sie brauchen	6b]D=C
ff:sie das	?JTYDM
ff:sie den	aDUK3K
ff:sie die	]:[Ha:
ff:sie es	YGaI;@
ff:sie für	[?=aEY
ff:sie haben	9Q^CCL
ff:sie müssen	UZ>>H[
ff:sie nicht	.a_LQF
ff:sie sich	VG[@:K
ff:sie sind	?D<SDd
ff:sig .	>E=F9l
ff:sig ra	BI?LEj
ff:sign .	/ITKa[
ff:sign before	KMANbB
ff:sign by	8E;K_U
ff:sign up	9HIJ>c
ff:signature .	@JJHaN
ff:sin otro	@C?CW[
ff:since {x}	UZNG2L
ff:sind .	LJ@L<d
ff:site monday	aOPOPA
ff:six mois	<T8WVQ
ff:six month	>Ja[T2
ff:slip below	MNaNLA
ff:slot .	WL>O<b
ff:smt .	BN:NNj
ff:so .	OFKZ>Q
ff:so don't	_a?JCE
ff:so it	<MXNMO
ff:so no	@H=K;j
ff:so on	gIGNG@
ff:so please	o9VLa.
ff:so that	:CZHaH
ff:so there's	>?ZK>]
ff:so we	;Ha?BL
ff:so you	7a_I>B
ff:so you're	9_FNKS
ff:so your	[F7HaQ
ff:solo .	UFcJH:
ff:soon .	6BfH<Y
ff:sorry !	8JU^>R
ff:sorry to	<JdKHJ
ff:sort it	aFCM=K
ff:souscrite le	LLKLGa
ff:spese di	DKCLDj
ff:spätesten am	@GHMFb
ff:spätesten {x}	NLEOKa
ff:sr .	OADB;c
ff:sra .	/USC2Y
ff:st of	bBaNN<
ff:standard rate	KNbOO@
ff:start again	@D[JF[
ff:start on	cL4K@a
ff:statt #	@IIH?f
ff:statu :	5JHL;l
ff:stay at	EL<MDj
ff:stay on	8UfJQF
ff:stay open	EOEODf
ff:stay with	SNaWB>
ff:steht .	HLFIaA
ff:stellen sie	MN^Na;
ff:steuer #	DM7LIk
ff:stop on	=A2G<r
ff:stop work	YD^?=C
ff:straight away	7AYMWW
ff:su abono	GGBIcA
ff:su cuenta	V]2B?P
ff:su vencimiento	>Z>JFZ
ff:sua posizione	GD@M@j
ff:subject :	>I=H/x
ff:subject to	_KVMO>
ff:sufficient balance	Xc:MG;
ff:sul conto	MbBC;D
ff:sulla carta	AIUZ?N
ff:sum of	JO>OOe
ff:sur la	M]<HXG
ff:sur le	VI:B2e
ff:sur les	JZ[LI?
ff:sur votre	@@;EWh
ff:surcharge ¤	@MGNLf
ff:switch off	=JfMEO
ff:t .	?G[I4T
ff:t m	1_9URT
ff:tag frau	DIALEf
ff:take it	5^Pd7F
ff:take the	WI_Y9F
ff:take your	YDWNa;
ff:taken from	PK<OKd
ff:talk to	IMeLD=
ff:tard .	HMCLaE
ff:tard le	VEXE6U
ff:tardar el	6c7BCR
ff:tarjeta .	]EYME@
ff:tax #	JN;OMh
ff:tax deduct	BN@ONf
ff:te bellen	i@HKK<
ff:te betalen	DE<IEj
ff:te doen	9PQABY
ff:te lo	Wa;C>M
ff:te maken	;aAGYA
ff:te voldoen	AGINMc
ff:te zijn	=W@A_I
ff:tea .	gGIL3G
ff:tear up	3NLONm
ff:tell the	5GiT9E
ff:tell us	'aZCKO
ff:tell you	JHSNaA
ff:tempo indeterminato	GK?JIc
ff:ten minut	RNUK@O
ff:term #	4C,J?~
ff:term .	<LAJdP
ff:term :	dYDMK>
ff:term {x}	QC9J>W
ff:termine :	JL@Lc@
ff:termine finden	aTGKI?
ff:termine le	?O1E<j
ff:terug .	>ZV;GK
ff:th instalment	gIKNN:
ff:than {x}	RETE3T
ff:thank you	NF;?^S
ff:that .	C>k>;@
ff:that date	gJUF[,
ff:that day	d>bRB)
ff:that is	-a7KVT
ff:that it	aFF5EZ
ff:that it's	?MEb8R
ff:that the	7]:bOY
ff:that time	LNBNId
ff:that was	?K@MKl
ff:that we	]^6B6[
ff:that you	7GGYWU
ff:that you're	:MLmA3
ff:that your	8Fa>^>
ff:that ¤	cI?NMO
ff:that's ¤	?NGO?k
ff:the #	K<]S8J
ff:the above	=GOMJd
ff:the account	UmEHA3
ff:the agreement	K]YLH?
ff:the back	jIUI6?
ff:the balance	jI[J?8
ff:the bank	La?EXH
ff:the bar	^HCEY7
ff:the big	IJ=LZN
ff:the bin	9L=N]V
ff:the board	VKAM<]
ff:the boiler	=M_>ZA
ff:the book	eI5Jc4
ff:the box	=[C[:R
ff:the branch	>EVLEW
ff:the card	;b4ZTW
ff:the charge	lKBLE=
ff:the claim	?KFL:k
ff:the committee	IGNAeE
ff:the company	<KEK[[
ff:the cost	==JNHk
ff:the council	3EYK<d
ff:the counter	Ua9KYK
ff:the country	AH]C>L
ff:the course	bK3L4a
ff:the date	DFWM?V
ff:the day	MC_C+R
ff:the deposit	eMBJ>K
ff:the desk	CEaF@T
ff:the door	=KOB[N
ff:the driver	;K>MZT
ff:the enclos	7CSM.j
ff:the end	8FSG?]
ff:the fee	^H?IUD
ff:the file	M][NH:
ff:the first	^<ZD*H
ff:the flower	GMEL>f
ff:the form	3K_BWc
ff:the fridge	>LBN=h
ff:the front	LLeV95
ff:the full	IDDCNa
ff:the half	YKaLAB
ff:the hall	@J=AcH
ff:the hear	BMFOIf
ff:the house	UGVH<S
ff:the keys	@L[L9Q
ff:the landlord	=LDJ=c
ff:the last	qCEX,7
ff:the latest	:M=MX^
ff:the licence	bJQI8O
ff:the list	>K=?^a
ff:the lot	5K?M]S
ff:the matter	aM<JVI
ff:the month	O@NIHU
ff:the name	aDQ8:N
ff:the new	"P=_Ek
ff:the next	P]U_E9
ff:the night	aC@L=I
ff:the number	@]VK;P
ff:the office	9CaB@_
ff:the old	]GNI5T
ff:the one	fC:I9D
ff:the original	HOEOFe
ff:the other	MIaM>A
ff:the pack	@MQOI_
ff:the payment	CJGNHf
ff:the plan	ACJECa
ff:the policy	kMCIG7
ff:the post	@HDLMb
ff:the price	9D4?Xe
ff:the public	7Ig@5C
ff:the register	@MUOL_
ff:the reminder	?M_MFT
ff:the rest	e>LH@F
ff:the right	bC4IAU
ff:the road	KKeML<
ff:the school	aOHNV=
ff:the second	V;AK<Z
ff:the secretary	?JUKMV
ff:the slip	RKbK>D
ff:the summer	GMeW@=
ff:the tax	cE?MBG
ff:the term	DM:MDk
ff:the test	cGaN@:
ff:the two	?N_NJP
ff:the unit	=KS]b8
ff:the van	CJKFEc
ff:the wait	aEhM+>
ff:the way	DJ@L?h
ff:the whole	QFBdMF
ff:the year	8D6e6c
ff:the {x}	kW6F5<
ff:the ¤	/F<LjD
ff:them .	%Dja/J
ff:then .	W?h;<<
ff:then and	aHGH>R
ff:then on	NE:j5J
ff:then the	XHZ^;=
ff:then you	DWeLL;
ff:there .	;YPMGT
ff:there is	+BLUR_
ff:there'll be	>J>LFn
ff:there's a	<XhE4A
ff:there's noth	82NHTg
ff:they are	aEFZ8U
ff:thing .	1^1F>q
ff:thing we	=H=MaO
ff:this .	HMaNLE
ff:this certificate	EK6I?l
ff:this is	95QBSd
ff:this letter	WB8DTa
ff:this one	RZSF=I
ff:this the	_NQ_G5
ff:this time	:H@HVX
ff:those who	]IAH:O
ff:three year	CK4I?s
ff:through .	AMF]@V
ff:through the	?G@K^O
ff:through {x}	K[/ZQJ
ff:thu {x}	DI<Jm9
ff:thur {x}	>LHJXY
ff:thursday {x}	SI6JOY
ff:tien que	@SJI>a
ff:tiene que	#XH>Qa
ff:till #	BM>OEi
ff:till {x}	QGRK9Z
ff:time .	LLM9;d
ff:time :	GMENaD
ff:time on	@_;aBB
ff:to #	JAeV"L
ff:to :	0JAKK{
ff:to a	kADC:H
ff:to account	6_HOJV
ff:to all	8J:a7c
ff:to and	JMEN<j
ff:to any	aDcLF.
ff:to avoid	YgCGG2
ff:to be	<9MM^V
ff:to book	<F9LdD
ff:to cancel	3fT>_5
ff:to claim	DLHNBg
ff:to come	=LbN?Q
ff:to continue	>asHJ%
ff:to do	)PH@4j
ff:to drive	JJlME5
ff:to extend	KMbML@
ff:to get	KYVE?K
ff:to give	HZ?OKX
ff:to go	)Wa:/a
ff:to have	SA^YR<
ff:to keep	7A}E?.
ff:to leave	HMfNK<
ff:to look	;^aM?I
ff:to make	5JXNHZ
ff:to month	5]GR>a
ff:to mr	LI6L6j
ff:to our	5Ka@aS
ff:to pay	MS,X8c
ff:to put	HNeNL>
ff:to renew	FKsMI0
ff:to say	CLSa<F
ff:to see	?FaJ?K
ff:to sign	;HRF_G
ff:to site	aOPOPA
ff:to stay	@XrLD-
ff:to stop	7XaHCD
ff:to tell	EBaK_;
ff:to the	Z4B1bL
ff:to this	EM9a:i
ff:to us	BDbH>P
ff:to you	??QEO]
ff:to your	L=2Q0q
ff:to {x}	R56>@n
ff:todo el	DFDL9j
ff:together with	C^6MIa
ff:top up	bBLLDG
ff:tot #	;<3=3v
ff:tot en	VX1@0_
ff:tot {x}	0MQca9
ff:total #	DB9I:p
ff:total amount	fGaMJ8
ff:total charg	>J<LBo
ff:total due	aMAM<J
ff:total now	9AONNk
ff:total ttc	gI8NM<
ff:total ¤	ja-F%=
ff:totale #	KE4LHc
ff:tout moment	ID7XBd
ff:tout seul	TDdE@@
ff:train on	OHFL>W
ff:transferable .	IKeLK>
ff:tre mesi	HJKC@_
ff:tres años	V]4?TP
ff:tres mese	]F8LZH
ff:troi ans	<HaD[B
ff:très vite	BYTC;T
ff:trésor public	gA?GGB
ff:ttc #	gI5NMA
ff:tu tarjeta	:FfE?F
ff:tues {x}	KNGOFa
ff:tun .	Ba9EJa
ff:turn up	<J:LYa
ff:two days	_FFL<Q
ff:two month	:KjKIN
ff:two week	CI3LDq
ff:u .	?HVFDZ
ff:u aan	GJBC=i
ff:u dat	1?E@Se
ff:u de	F@^TOD
ff:u doen	DGGLEa
ff:u een	CYEA;^
ff:u er	DHP]_3
ff:u hebt	=G1EfW
ff:u het	_=jE58
ff:u hoeft	HaH7)Y
ff:u krijgt	APUZ3M
ff:u kunt	NDECaD
ff:u niet	[Y9^R<
ff:u voor	^]LE:;
ff:uhr .	Ra8CSI
ff:uiterlijk {x}	S8QD8e
ff:um #	@SXYa1
ff:um ein	AFJ2Bb
ff:un abbraccio	aM0[H=
ff:un abrazo	6UJaAV
ff:un altro	EKeO78
ff:un an	:O9T3l
ff:un anno	UROSQ>
ff:un año	9QPRLR
ff:un cordiale	?@DXVN
ff:un mes	aAd:<;
ff:un mois	a<J68Z
ff:un saludo	6a0:Gd
ff:unbestimmte zeit	@PM]GA
ff:und danach	5V4FBi
ff:under the	_ELLa<
ff:une fois	:K[@aJ
ff:unit #	aL>L6[
ff:unles we	DJ;GaN
ff:unles you	:AbAAG
ff:unpaid .	DKKNKg
ff:until #	DHTMd?
ff:until :	DG@LEk
ff:until you	DFfHGA
ff:until {x}	Md6BKS
ff:up .	3>NCFj
ff:up by	]=IJ=Q
ff:up for	9I;VYX
ff:up from	FMBOEc
ff:up front	@JJMHf
ff:up on	.^>MAh
ff:up the	FJAHBh
ff:us .	?8aAAY
ff:us a	dZ@JV>
ff:us before	XN^NM>
ff:us by	<_ICIW
ff:us for	ILaDa=
ff:us have	DKENFg
ff:us in	<]CYGQ
ff:us know	7CfCSN
ff:us on	YE_MB@
ff:us that	DKBNLe
ff:us to	RX[H9F
ff:us ¤	E@aL>E
ff:use the	eF<IZH
ff:use your	fGIOJ;
ff:used #	CBGNMg
ff:usual .	6LINGn
ff:v .	BIINDc
ff:valid to	HK;JIh
ff:value ¤	cK>MJA
ff:van #	Q7[DIQ
ff:van de	=WJPZH
ff:van het	<D-S4p
ff:van je	AFAF2q
ff:van ons	;IG:<f
ff:van tevoren	IVMF;Y
ff:van uw	[E<D[F
ff:van {x}	:7McCN
ff:van ¤	;BH?9k
ff:vanaf {x}	<WK^OI
ff:variable rate	BNbMF@
ff:vast .	>JKV_4
ff:vence el	GE@OKd
ff:venerdì {x}	:HHV_G
ff:verlengd .	]K_CG?
ff:verlängert sich	<?XY8H
ff:vers le	ZLRLM;
ff:vertrag verlängert	@DOM?Z
ff:vertragsende {x}	ET@ED]
ff:vier wochen	9IV>>W
ff:vom {x}	4R3]H]
ff:von #	1AXL/d
ff:von ihnen	GKKa>R
ff:von selbst	FJZB>R
ff:voor de	<QEDSY
ff:voor een	?^S<Z;
ff:voor het	>J;DRc
ff:voor u	=PPV8T
ff:voor uw	?aOK<F
ff:voor {x}	T=8G6c
ff:vor .	WXI@SE
ff:vorauszahlungen #	BJ=MIk
ff:vorher .	IMXKa;
ff:votre compte	1C>FUq
ff:votre contrat	KR2?=j
ff:votre demande	KC;CCh
ff:votre facture	KLENDb
ff:votre part	TWUSL=
ff:vous avez	2Hf:6N
ff:vous bénéficiez	LLKLGa
ff:vous metton	IGIOKd
ff:vous n'avez	A9MC?g
ff:vous ne	:EYA[H
ff:vous pouvez	@9CA^T
ff:vous sera	PW;8=a
ff:vous souhaitez	G=@LRg
ff:vriendelijke groet	Ga>[?E
ff:vóór {x}	<66?Ds
ff:wait .	:H1EGq
ff:wait list	SCpK&>
ff:want it	c:IIAE
ff:want to	5^cG8D
ff:was a	:AHMHe
ff:wat moet	CDFKDc
ff:water ¤	>K:MCu
ff:way .	DKHL>e
ff:we also	UaTML;
ff:we are	JX^?5K
ff:we can	UD'W.i
ff:we can't	JDb_D:
ff:we do	@abLC7
ff:we don't	FEa[]-
ff:we had	DJBIFg
ff:we have	Y=@EWS
ff:we haven't	XM:JA_
ff:we hear	_CFTd4
ff:we hold	7FMLFi
ff:we hope	:MW]>a
ff:we may	YIg?8=
ff:we must	8IUMDa
ff:we need	5VZFXC
ff:we shall	RKRa@?
ff:we will	XF5D8r
ff:we won't	G4P@<^
ff:we'll charge	Ba?IKa
ff:we'll put	@Ka<:M
ff:we'll send	3FGFAg
ff:we'll take	UGQk48
ff:website .	iC=JSC
ff:week .	EGSG4_
ff:week before	WH^I8H
ff:week notice	GJ;LLg
ff:week of	8EGEYY
ff:weekend .	aBCK@M
ff:weer een	ZHJ^7B
ff:weiter .	HCEeAC
ff:weiter jahr	?DU[AE
ff:weiter und	?L^GBL
ff:weiteren termine	aTGKI?
ff:well .	U@UKBW
ff:well done	8KAH_P
ff:wenn er	HDN;FZ
ff:wenn sie	4RXJ^<
ff:werden sie	X=4@@V
ff:what happen	SWYKK?
ff:whatever is	IOhAF;
ff:when it	SJCL=_
ff:when you	B>=J^T
ff:which is	@MVE@]
ff:who has	NK=[Da
ff:widerspruch ist	aF@DDJ
ff:wie gewohnt	AG>NEh
ff:will be	W@K=[N
ff:will call	RM>NGf
ff:will collect	LK@MMd
ff:will come	;JaI3S
ff:will go	?LQMIY
ff:will have	TJaLCA
ff:will leave	@?[LFa
ff:will not	[EjC;9
ff:will reach	HGGNLc
ff:will ring	_KPJ8N
ff:will show	BHKMHd
ff:will still	aM_J<;
ff:wilt u	C4RESV
ff:wir .	CJ?DT[
ff:wir am	=JR@XU
ff:wir bitten	DLEDIc
ff:wir das	VJfEA4
ff:wir den	Z=@P7P
ff:wir ihnen	?Z[RCE
ff:wird .	FCW8AT
ff:wird der	=JOK^J
ff:wird nicht	KE_9AK
ff:wish to	FGiJ:H
ff:with any	GK7H@l
ff:with fine	cNGNF?
ff:with it	CNa^J>
ff:with kind	NKIL@[
ff:with our	=LFLHg
ff:with thank	SCFJ7X
ff:with the	3>GAUg
ff:with this	bF=F];
ff:with us	<VAVM[
ff:with you	7GZMEb
ff:with your	M9AB+j
ff:within #	8DBT3t
ff:without a	L?_BQF
ff:without any	INANLb
ff:without further	cLEMFB
ff:without it	GKXJc/
ff:won't be	ZFW:?O
ff:won't open	ENlFG5
ff:work .	.G;H;t
ff:work day	8cTMKC
ff:work days	4NJESb
ff:worth ¤	@M_OKL
ff:write to	aGaJBA
ff:written notice	:IIHaX
ff:x #	:F7IV]
ff:x ray	FLJOIb
ff:x ¤	0G8LaS
ff:y a	MOG=SY
ff:y el	N6YB0[
ff:y le	@B:?Nc
ff:y no	S63bGU
ff:y se	U9B?6g
ff:y si	GS-eZ8
ff:ya no	>_[VE4
ff:year #	BJ<FAm
ff:year .	@aRd(H
ff:year and	PC9Y9b
ff:year fixed	LJCKKa
ff:year old	JJ_G]:
ff:year on	EK8IGl
ff:year ¤	LKCJBb
ff:you .	>TcA?N
ff:you ?	[]^A92
ff:you and	?K*J@z
ff:you are	>aMV.T
ff:you asked	<H<LCm
ff:you book	?AINHi
ff:you can	?^G9aK
ff:you can't	U<VDSH
ff:you cancel	HECEFb
ff:you do	@7HJSe
ff:you don't	:N]ZCK
ff:you for	FO?;WZ
ff:you get	>J;HVm
ff:you go	5EDJBk
ff:you had	4V4K^L
ff:you have	?a3<Hh
ff:you haven't	YFGM]@
ff:you in	F?EDXX
ff:you like	GW7<=f
ff:you may	DGQ?KX
ff:you must	N>KL;b
ff:you need	04^ROX
ff:you needn't	1R4JEn
ff:you now	GNEOJd
ff:you on	5>GDWa
ff:you owe	D=@a>i
ff:you paid	^HNIS;
ff:you pay	5Q[a[?
ff:you sign	2HaK8Z
ff:you so	aDXNM=
ff:you still	@UTNES
ff:you tell	BCRJ@Y
ff:you to	1[XELQ
ff:you told	ONBOMa
ff:you wait	=GVLCT
ff:you want	Q<=E1n
ff:you will	NGRH:T
ff:you wish	KNWM=W
ff:you won't	VGU=>T
ff:you ¤	7FALHo
ff:you'd have	4IkVU+
ff:you'd like	<XaKAD
ff:you'd rather	3JHIaV
ff:you'll be	>FEObB
ff:you'll get	<L[NIQ
ff:you'll have	GMaMHG
ff:you'll need	JOaNV<
ff:you're a	FMWM@W
ff:you're on	SBbJ;M
ff:you've done	KN?NHe
ff:you've paid	[M:MAb
ff:your #	^LNJ<Q
ff:your .	IY<J<Y
ff:your account	JKaE9Q
ff:your badge	IMiNI7
ff:your balance	DFaMLG
ff:your bank	%ZGJBl
ff:your car	=MVIWS
ff:your card	XOR9OH
ff:your check	fIWJ@8
ff:your child's	dGGO@D
ff:your contract	C?=KW^
ff:your cover	aLlB>.
ff:your doctor	HKaMEF
ff:your first	:K:L_P
ff:your id	HKfK@=
ff:your last	BMP[=R
ff:your licence	gI7A[9
ff:your membership	5DL_9Y
ff:your mind	Y>MKCP
ff:your money	6I[JA[
ff:your name	<JAFfA
ff:your new	TS7M@c
ff:your number	WEKI?W
ff:your old	DMpJ=2
ff:your own	8ZWHQI
ff:your passport	ALBMaG
ff:your payment	CAIKDe
ff:your pension	MLGOHd
ff:your plan	9ZHVTL
ff:your policy	fD=BTY
ff:your saving	?MSNKW
ff:your share	FNAOMg
ff:your sincerely	6cIG]>
ff:your subscription	VK@ONS
ff:your tenancy	@M;ZWX
ff:your ticket	BJ?HcD
ff:your visa	=GeIGA
ff:your wage	EKIKKb
ff:your ¤	WI9L[I
ff:zahlbar bis	YIaHC>
ff:zes maanden	VGNW9N
ff:zijn .	<@=FcJ
ff:zu zahlen	BH>IDk
ff:zu überweisen	GdEKG<
ff:zum ende	FLUaC<
ff:zum laufzeitende	MObJLA
ff:zum {x}	SO3Q-b
ff:zurück .	UH?MDY
ff:zwei wochen	=J8H?l
ff:{x} !	4IeNR9
ff:{x} #	kM&F9K
ff:{x} .	KQ5D_Z
ff:{x} :	]7JbZ=
ff:{x} ;	8WC2iJ
ff:{x} ?	K=?IVX
ff:{x} a	6ea;K@
ff:{x} al	/[6SPT
ff:{x} all	CL[F6W
ff:{x} an	:JKWOT
ff:{x} and	3SVBHa
ff:{x} are	:N>OGn
ff:{x} as	1LdH8O
ff:{x} ash	KNNO@c
ff:{x} at	LD"FIs
ff:{x} au	,^PARL
ff:{x} auf	7E=LFl
ff:{x} bei	DI>IQb
ff:{x} bis	5TOaIE
ff:{x} bring	XIBH:X
ff:{x} british	_^NJI3
ff:{x} but	ELKOEa
ff:{x} chf	;A]LAN
ff:{x} con	LD@JWU
ff:{x} de	GH7]D^
ff:{x} do	ILLMIa
ff:{x} e	aB+2Ka
ff:{x} en	V1,@R_
ff:{x} est	FKEMHc
ff:{x} et	Fa3XDO
ff:{x} for	6XaB^=
ff:{x} free	4DcHUA
ff:{x} from	=KUM?g
ff:{x} if	8ZDDZS
ff:{x} il	AAa_C;
ff:{x} im	8R5ONa
ff:{x} in	VAVI7N
ff:{x} is	.DHBVc
ff:{x} ist	>ZII:Z
ff:{x} it	ALaLGP
ff:{x} late	4CHJDo
ff:{x} mon	EXIL9_
ff:{x} no	/:2F1~
ff:{x} on	8FhMW;
ff:{x} or	@?#FGr
ff:{x} ore	VVNQ7F
ff:{x} paid	>OMONd
ff:{x} payment	=LLMKf
ff:{x} please	OG>J9a
ff:{x} por	I@HMMa
ff:{x} pour	]C8H8P
ff:{x} r	0bDL;L
ff:{x} rent	:DLKJj
ff:{x} se	S?MF@Z
ff:{x} si	B?eI;G
ff:{x} so	-TXHVR
ff:{x} t	DCEZ>X
ff:{x} the	bC8GWG
ff:{x} through	JW>IAU
ff:{x} to	a]3=/S
ff:{x} tot	IG>a@N
ff:{x} u	R?=H;h
ff:{x} und	NB.WZS
ff:{x} unterschrieben	[I@NMV
ff:{x} van	?KBF2p
ff:{x} was	NI@L_G
ff:{x} we	QJ>MJa
ff:{x} we'll	=JZJGN
ff:{x} whether	QHPM8a
ff:{x} will	aEBHAM
ff:{x} with	fG7I?M
ff:{x} without	JNBNIa
ff:{x} you	PKgNJ:
ff:{x} your	?LALDi
ff:{x} {x}	,YMI5l
ff:{x} ¤	oO3GC<
ff:{x} à	d9-@XF
ff:{x} è	6d@IDH
ff:¤ .	3da)GK
ff:¤ am	dFCNV;
ff:¤ au	bMAHBW
ff:¤ im	<OgUH4
ff:¤ iva	CJcJIB
ff:¤ jusqu'au	bMKNKA
ff:¤ le	V?IMMN
ff:¤ par	@Ij=<?
ff:¤ se	dF6LHO
ff:¤ sera	8J_EBL
ff:ª .	@U_ICA
ff:º {x}	[]EKD4
ff:à #	VM@;TS
ff:à compter	CLKNLa
ff:à défaut	eC^X94
ff:à faire	6PNGB_
ff:à l'ordre	aJJL_9
ff:à la	S?b-6X
ff:à partir	aW7C:I
ff:à régler	^H<IGM
ff:à tout	ID7XBd
ff:à très	;XSY8R
ff:à vous	HC-:Tc
ff:è a	^9D_?I
ff:è di	>Jd56[
ff:è fissata	FXZME=
ff:è in	M[9I[B
ff:überweisen sie	jLGG<9
first	JK"WGZ
ka:after	E@qPF>
ka:already	=OCF8n
ka:amount	fD5@;V
ka:apply	F<Z4_K
ka:before	DIm3CN
ka:bill	:BMYTT
ka:born	:IRK=c
ka:by	EKCHDh
ka:can	L>=WQY
ka:cancel	^=KZ?J
ka:closed	[89A?b
ka:contract	K;aa3F
ka:cut	l9.,[D
ka:dated	NCbL,R
ka:day	T;VG>V
ka:debit	PhO@AD
ka:deliver	Y8T3DV
ka:discount	ZAX>+R
ka:dunning	fFJ:JJ
ka:ends	:BNHW]
ka:form	F:A=aW
ka:free	"9EHLs
ka:goeson	&IhXFL
ka:guarantee	JACF/h
ka:instalment	NWaJ;B
ka:insurance	P@VU.S
ka:lateby	^FHM>N
ka:leave	N/Dw;G
ka:money	aNLG7X
ka:month	CSlH0H
ka:must	M5d5QH
ka:new	EMeLEH
ka:not	L7YV>[
ka:notice	aNd2T7
ka:offer	JEU7RS
ka:owed	V[DG4S
ka:paid	>=?H9w
ka:pay	g6<>A]
ka:period	S:@aPP
ka:permit	>XQ8%c
ka:please	Z=FASP
ka:premium	5SDU,n
ka:price	BIT=Cb
ka:received	16S??p
ka:refund	5KJWIa
ka:renew	%DclL:
ka:rent	>=QIMc
ka:send	J8BMWZ
ka:starts	V3NaGM
ka:subscri	^KTa;<
ka:tell	:BaNKV
ka:thanks	E;DD9n
ka:trial	<@bTW;
ka:unless	S>X[=G
ka:valid	>:H4*q
ka:visit	C;W8I^
ka:want	O=QYGN
ka:week	2DO:Bm
ka:within	G9:YQY
kaa:after lateby	XJ_8:K
kaa:after money	MEUJaB
kaa:after month	=M]J]F
kaa:after not	VMcb9*
kaa:after we	NU,EcM
kaa:after year	DLGX>a
kaa:after you	@RZ7ER
kaa:already if	JZ6E;d
kaa:already month	;F]a8=
kaa:already not	9BNPS[
kaa:already you	1XCH6d
kaa:amount money	AHRE@a
kaa:amount owed	eLRNM<
kaa:amount you	J;BJAg
kaa:apply you	XIV>JN
kaa:before if	>I^GFU
kaa:before month	<G^9=P
kaa:before not	@FZFGO
kaa:before tell	9KW<?a
kaa:before we	eGJJ?@
kaa:before year	AZ@A3^
kaa:before you	IYCaOK
kaa:bill money	.U_:aP
kaa:bill not	9MCIJh
kaa:bill you	H@%[dO
kaa:by closed	KKLMDd
kaa:by day	>LPJE_
kaa:by from	BMZQ8V
kaa:by lateby	HMCADe
kaa:by money	hG@K9F
kaa:by new	^M4KBT
kaa:by owed	HoYE75
kaa:by pay	8LILDk
kaa:by we	@I>K<m
kaa:by year	FNXM>W
kaa:can by	1M9B_f
kaa:can cancel	2J8]YU
kaa:can not	SHaV1I
kaa:can pay	:N_NEK
kaa:can send	cMLJ9O
kaa:can we	4K4SdF
kaa:can you	=ET2De
kaa:cancel before	=^SGKM
kaa:cancel contract	PM?GKb
kaa:cancel day	JMpGM-
kaa:cancel lateby	EJk9I7
kaa:cancel month	IDG7Ia
kaa:cancel not	<BT?_@
kaa:cancel we	dDV<L9
kaa:cancel you	aB(DF]
kaa:closed we	>E;FaP
kaa:contract cancel	cI=BJM
kaa:contract if	KLAaJN
kaa:contract month	CGUM>a
kaa:contract renew	TJ8d@>
kaa:cut you	WKVF<H
kaa:day after	UY<IGZ
kaa:day before	-FZ;7_
kaa:day from	@M@MCi
kaa:day year	@IXaE8
kaa:day you	47kCQB
kaa:debit money	ck;S8/
kaa:debit not	5Ci6a4
kaa:debit you	Y_OK9=
kaa:discount you	YJ4HDb
kaa:ends dated	8KHJEi
kaa:ends if	WN:D=_
kaa:ends not	AK@Y^I
kaa:ends you	(YiV=>
kaa:from by	HM>NDi
kaa:from money	?B-H:z
kaa:from we	CLdNG>
kaa:from you	lVYC>6
kaa:goeson before	VZg>=0
kaa:goeson by	I^aIG>
kaa:goeson money	?La[F@
kaa:goeson month	?XV;DQ
kaa:goeson not	ILaCDL
kaa:goeson you	K<VaW>
kaa:if already	iB8Fa7
kaa:if apply	?KH@WX
kaa:if not	@BaT>L
kaa:if pay	?FJ>YS
kaa:if renew	7D^T>J
kaa:if tell	<BNCXT
kaa:if want	TJgH<=
kaa:if we	/DeP1N
kaa:if you	V@a@X>
kaa:insurance by	8MA^Ha
kaa:insurance cancel	qJ@:F5
kaa:insurance ends	LOT@^J
kaa:insurance premium	<M[MJW
kaa:insurance renew	4L9o8@
kaa:insurance you	KYZC?F
kaa:itself money	DNMaBD
kaa:itself renew	GJRX@N
kaa:itself year	EBaBBO
kaa:itself you	Ga9FIV
kaa:lateby day	S@QaOA
kaa:lateby month	;CX>Ha
kaa:lateby trial	CCfH?=
kaa:lateby you	VDIb6A
kaa:leave not	^MZJJ>
kaa:leave you	Q<SODQ
kaa:money already	8KW]?E
kaa:money before	[aIF?=
kaa:money by	jbUD[&
kaa:money closed	kGFIG6
kaa:money day	^K<NHH
kaa:money debit	aOI@D@
kaa:money from	TdU?;;
kaa:money if	dMCLE@
kaa:money month	DAbPDM
kaa:money new	f?Z]?+
kaa:money not	K=9YSR
kaa:money paid	"DHKI~
kaa:money received	1JKNMn
kaa:money refund	6?_KAX
kaa:money subscri	;LZMKL
kaa:money tell	Ya;HB?
kaa:money we	C=]KCV
kaa:money week	0X2DR]
kaa:money year	US]P/=
kaa:money you	^l>90:
kaa:month after	]TaB>:
kaa:month before	/8h8GO
kaa:month by	QNY;BP
kaa:month ends	bF8MEH
kaa:month if	BMeDBB
kaa:month money	-LZ_0M
kaa:month premium	?FHNNh
kaa:month price	?LaR@G
kaa:month we	CKCCAf
kaa:month you	AOkBG4
kaa:must by	EI^K<M
kaa:must new	HNlLH3
kaa:must not	FMIF7d
kaa:must paid	dM7^B:
kaa:must pay	VKWI@J
kaa:must tell	aGa@B:
kaa:must we	]BO>V<
kaa:must you	0KYE=a
kaa:new bill	EMMGaE
kaa:new day	=NGNL^
kaa:new debit	>YZHGH
kaa:new insurance	KL@FX_
kaa:new money	@[VHKH
kaa:new not	>L^FJJ
kaa:new premium	;G1LNr
kaa:new starts	=L=IGh
kaa:new subscri	>JI[FW
kaa:new year	XDRa;>
kaa:new you	5G]5aH
kaa:not after	6MBECj
kaa:not apply	NC@EAa
kaa:not before	KFl?9<
kaa:not by	WK^TG9
kaa:not can	MIUa<B
kaa:not contract	HL=aDJ
kaa:not cut	aMGKIN
kaa:not day	eJZC;5
kaa:not debit	2BcP6R
kaa:not dunning	PI8>?a
kaa:not ends	XNVI[;
kaa:not form	CF?Daa
kaa:not goeson	ACnF/E
kaa:not if	T<]X,D
kaa:not insurance	?HwBF*
kaa:not itself	9KdDDU
kaa:not money	EDF^?U
kaa:not must	A:9;ba
kaa:not new	PIaGT=
kaa:not notice	RL?IDa
kaa:not owed	WL=HWN
kaa:not paid	s?3B49
kaa:not pay	=N9QPa
kaa:not premium	rLDFI1
kaa:not received	3IaC:Q
kaa:not refund	9[Ea?J
kaa:not renew	.Ef@n-
kaa:not send	DL6aRX
kaa:not tell	aDaL2?
kaa:not visit	JLbE7L
kaa:not we	cFFJ5P
kaa:not you	I+FbTK
kaa:notice month	JKd;EB
kaa:offer you	CNALHc
kaa:owed dated	YF8D3S
kaa:owed money	P?FJCX
kaa:owed not	aMXJ7F
kaa:owed year	DD5X=e
kaa:owed you	NC@K=h
kaa:paid before	UK;HE[
kaa:paid by	ZCXG4K
kaa:paid money	eHEKBD
kaa:paid thanks	@MLNNb
kaa:paid you	AMFKJd
kaa:pay by	YBOF=R
kaa:pay debit	TS;IKQ
kaa:pay from	NL>NHZ
kaa:pay money	YDVS5I
kaa:pay not	JIU>1_
kaa:pay we	^K<U9J
kaa:pay within	9MBLKm
kaa:period month	@LMJGZ
kaa:permit debit	AAEMLf
kaa:please pay	fNELE<
kaa:please tell	/LOGUf
kaa:please we	HK=GFd
kaa:please you	OFaWR<
kaa:premium money	(?WHEq
kaa:premium pay	=GGKNd
kaa:premium period	FNIOOa
kaa:premium we	1BDEGm
kaa:price money	%:aK7Z
kaa:price you	XHI@AZ
kaa:received thanks	;NOOOf
kaa:received you	@FTYYI
kaa:refund money	INFOOa
kaa:renew by	ALdKJA
kaa:renew cancel	^KD>JV
kaa:renew if	NOaFM;
kaa:renew itself	CEIY@Y
kaa:renew money	;LQgD;
kaa:renew month	@JaX>B
kaa:renew not	KNdEH?
kaa:renew we	?IScG8
kaa:renew year	GHFJBf
kaa:renew you	,ZL[d2
kaa:rent by	aNHIJD
kaa:rent money	>Sa:aL
kaa:rent month	EL?c;M
kaa:send by	PLPKf7
kaa:send we	SGYA@Q
kaa:send you	MB%[M^
kaa:subscri cancel	kGC;G9
kaa:subscri year	]LGa4C
kaa:subscri you	3]6]JS
kaa:tell by	EFRI:f
kaa:tell cancel	CLLg<<
kaa:tell day	KLbDJC
kaa:tell month	<Eh0AE
kaa:tell not	PK8a<N
kaa:tell you	N>OB9c
kaa:thanks you	IDKG?_
kaa:unless can	AOZ:d<
kaa:unless cancel	XDS5FU
kaa:unless goeson	YKRh61
kaa:unless if	GIl=D3
kaa:unless renew	KIJa@I
kaa:unless tell	LLEJMa
kaa:unless we	NGaSU-
kaa:unless you	GCTV+a
kaa:valid by	CM?KKf
kaa:visit money	ZM=NFS
kaa:visit new	DLbL:J
kaa:visit premium	<MHDV^
kaa:visit you	4HEK5r
kaa:want renew	@L8LdA
kaa:we after	=[[LFC
kaa:we before	JBY84Z
kaa:we by	4K_]<K
kaa:we can	aF@5YN
kaa:we cancel	aJ<L^4
kaa:we closed	WH<G1b
kaa:we debit	SR*N:_
kaa:we dunning	eH9DX9
kaa:we ends	FL@KCg
kaa:we form	DK]E6a
kaa:we goeson	FKfCa2
kaa:we lateby	SJ>J@V
kaa:we leave	aIL[J3
kaa:we money	LmE]"8
kaa:we month	ELeM>?
kaa:we must	cF@<6Q
kaa:we new	HWJ<JY
kaa:we not	E=V_UD
kaa:we offer	SN[IZ6
kaa:we owed	F?OHA_
kaa:we pay	TFP:]G
kaa:we received	EEF>V^
kaa:we renew	IK9WGe
kaa:we starts	T@iJA6
kaa:we tell	GDV5F]
kaa:we thanks	>LIKJe
kaa:we want	LMVZ=K
kaa:we week	JNj@E:
kaa:we within	=H;MWV
kaa:we year	FAdM6L
kaa:week before	AKiO;=
kaa:week you	E<OOVS
kaa:within day	2HSIEa
kaa:within you	KG4cMJ
kaa:year after	;ELPTQ
kaa:year cancel	NOdKN@
kaa:year guarantee	IL;MJh
kaa:year money	2EYg8=
kaa:year not	R^J:AO
kaa:year premium	7J8h8R
kaa:year price	YJF@FY
kaa:year renew	HH?>;h
kaa:year subscri	ZaE<9G
kaa:year you	.;ZVER
kaa:you after	JC:DBi
kaa:you already	GSK63_
kaa:you amount	GY5WF]
kaa:you apply	NE1O[V
kaa:you before	<TaD;W
kaa:you bill	-KVgGF
kaa:you by	0?LYVY
kaa:you cancel	XP[D3I
kaa:you contract	N?O^GI
kaa:you cut	nD9<[1
kaa:you day	[;J@7Z
kaa:you debit	MmEGU=
kaa:you ends	?IQXWH
kaa:you form	DFa?_>
kaa:you free	7DZMIP
kaa:you from	fCJ@5H
kaa:you goeson	-TX9]T
kaa:you guarantee	[HUR>H
kaa:you if	+EbGYG
kaa:you instalment	;HYESQ
kaa:you insurance	f?=]8O
kaa:you lateby	O<U;SM
kaa:you leave	2EQhD?
kaa:you money	2IY78m
kaa:you month	%cROBL
kaa:you must	DGqB;A
kaa:you new	@T<DHk
kaa:you not	AQgN4G
kaa:you notice	[LYJa3
kaa:you owed	<ZJ==c
kaa:you paid	EE=B^Y
kaa:you pay	Y6X@:Q
kaa:you permit	VZZB@B
kaa:you premium	9CPV<Y
kaa:you price	?@Z8IV
kaa:you received	c<G7TF
kaa:you refund	CE=G=j
kaa:you renew	VBaPX4
kaa:you subscri	bLFVT@
kaa:you tell	3AnV4F
kaa:you unless	>FjF<E
kaa:you we	E>U[AT
kaa:you week	QH]D;K
kaa:you within	NH@XCW
kaa:you year	?aPZ&P
kb:after	LIa?:Q
kb:amount	i[;>1Q
kb:apply	D4E>aa
kb:before	a?HPZD
kb:bill	XR)JDe
kb:born	:E6M=~
kb:by	S>TOZJ
kb:can	U;CVh?
kb:cancel	"-F~T#
kb:closed	==J=@v
kb:confirm	7850ea
kb:contract	2?uN1Q
kb:cut	N1IH2g
kb:dated	PDIGId
kb:debit	K~D=50
kb:deliver	850@Tn
kb:discount	FO32Rl
kb:dunning	RFF6C]
kb:ends	O@wE:A
kb:form	A;IJiN
kb:free	>MG6]X
kb:from	FQDGGe
kb:goeson	>QgRCA
kb:guarantee	55~-(7
kb:if	WPK_U8
kb:instalment	ba:B3Q
kb:insurance	3>t?6V
kb:itself	;p9YIH
kb:lateby	V@UbP7
kb:leave	BMgoC0
kb:money	ja8F;L
kb:month	NWhN:=
kb:must	dDU[G6
kb:new	>lP>NG
kb:not	O?NiEJ
kb:notice	1>2|CW
kb:offer	"E"37~
kb:owed	cN<@UG
kb:paid	V=KA5h
kb:pay	~M3=1R
kb:period	I?[I=^
kb:permit	/<tEGI
kb:please	lBEFp"
kb:premium	oa,7-L
kb:price	LGC,9o
kb:received	:?7MNr
kb:refund	"0Q5I~
kb:renew	1QW|(@
kb:rent	WBs?C9
kb:send	2B1CtZ
kb:starts	>AE=Th
kb:subscri	@Ifa9E
kb:tell	.BFnXM
kb:thanks	O@1SHa
kb:trial	,?c;GV
kb:unless	EaC~8#
kb:valid	0?r:;M
kb:visit	G957ad
kb:want	Q?_rA,
kb:we	VO>MG[
kb:within	Y7JGLP
kb:year	EIhPW7
kb:you	IGhFMO
kbb:after by	YIWEV>
kbb:after lateby	:J[E>Q
kbb:after we	3c][:=
kbb:after you	D[L:;X
kbb:already by	;?LW:Z
kbb:already from	D_;JHJ
kbb:already month	AdBAKK
kbb:already not	?J8E]U
kbb:already paid	7F2GEq
kbb:already period	KMENKc
kbb:already year	IE?R?^
kbb:already you	Z=(NH^
kbb:amount before	dT9=3B
kbb:amount by	g@14-R
kbb:amount debit	?fKMIH
kbb:amount from	_=aMD?
kbb:amount if	KbJKKA
kbb:amount instalment	>EFLKe
kbb:amount lateby	_BL8<O
kbb:amount must	eKAE?A
kbb:amount not	l3090I
kbb:amount owed	d?2C1L
kbb:amount paid	bLHLGB
kbb:amount pay	X@rF74
kbb:amount received	=@JMLh
kbb:amount we	LJSF8Y
kbb:amount you	Fb.50^
kbb:apply before	>L@IVZ
kbb:apply by	DES:WP
kbb:apply dated	DOINKc
kbb:apply form	aNQL7K
kbb:apply from	a:2LGe
kbb:apply renew	:Nf=LD
kbb:apply tell	VMX8^?
kbb:apply we	;JX?OX
kbb:apply you	^@0X@a
kbb:before amount	W^LNL<
kbb:before by	dGM=6K
kbb:before can	OL8<WT
kbb:before debit	>aELGP
kbb:before ends	NBFU:Z
kbb:before if	aFU7:T
kbb:before money	I[9cC>
kbb:before month	]BWH?D
kbb:before new	XTIa7I
kbb:before not	<YY:?T
kbb:before owed	aLINIC
kbb:before we	WZ3XEE
kbb:before year	WAS:XC
kbb:before you	zFEKL0
kbb:bill amount	_WKMN=
kbb:bill by	NC/UXR
kbb:bill debit	Nn@EA4
kbb:bill ends	G95ECi
kbb:bill from	BKANJj
kbb:bill if	baBF=(
kbb:bill money	aK1?@N
kbb:bill not	UI5HEa
kbb:bill owed	?GCI3l
kbb:bill pay	EDEH@a
kbb:bill period	+CLEW_
kbb:bill we	[a>GV5
kbb:bill year	N85d]I
kbb:bill you	XQ/YCP
kbb:born before	INHNFa
kbb:born by	JN@^IO
kbb:born dated	HLEMJd
kbb:by after	GK2EaU
kbb:by already	C:VQIO
kbb:by amount	q0JHF8
kbb:by before	VK;Eg1
kbb:by contract	aN?MLV
kbb:by dated	jKhKH)
kbb:by day	FE3?Sd
kbb:by debit	<<BKIk
kbb:by ends	GEOb0L
kbb:by from	<I]J7T
kbb:by if	EL<VF_
kbb:by lateby	MDUK;U
kbb:by owed	-cSI=N
kbb:by pay	^C5?2V
kbb:by permit	=NbK;N
kbb:by renew	KO?_JK
kbb:by tell	TL:TUD
kbb:by we	>;J:Sd
kbb:by year	[L_A??
kbb:by you	cQJ4Y<
kbb:can after	9GXJ=W
kbb:can before	XGYLO<
kbb:can bill	EKCKKa
kbb:can by	OARKk0
kbb:can cancel	2F>al"
kbb:can ends	7J7jQS
kbb:can from	L;UWVE
kbb:can lateby	<Ii@ED
kbb:can leave	]J<h+H
kbb:can money	;CVHV_
kbb:can not	HC><Lf
kbb:can paid	xK0K@,
kbb:can pay	}G2@;*
kbb:can please	5M?FaQ
kbb:can send	1IW>b@
kbb:can tell	VILJa=
kbb:can trial	FM:M@i
kbb:can visit	8MTK<b
kbb:can we	bDZFAI
kbb:can you	o;[NK)
kbb:cancel before	-B;l*L
kbb:cancel by	">"}_.
kbb:cancel can	@IQaT-
kbb:cancel contract	RJi:A:
kbb:cancel ends	8?/OjA
kbb:cancel free	BJ;5s*
kbb:cancel from	JJPaI<
kbb:cancel if	[K;W@O
kbb:cancel lateby	9I@n=:
kbb:cancel money	8MNJEi
kbb:cancel month	FWY7AS
kbb:cancel must	;K3l5F
kbb:cancel not	/=6BuH
kbb:cancel tell	EJTm18
kbb:cancel we	ZPa_2-
kbb:cancel you	i>?i3<
kbb:closed after	ELkMH5
kbb:closed amount	2IIMKq
kbb:closed by	TCD3ZR
kbb:closed day	Q?7FQU
kbb:closed from	SD'EWa
kbb:closed you	VHOI@S
kbb:confirm money	;MMNLf
kbb:confirm we	ILBIFe
kbb:confirm you	P@7DaT
kbb:contract by	%DF_QT
kbb:contract can	;IHU;a
kbb:contract cancel	@G]ABM
kbb:contract closed	DKgF><
kbb:contract ends	2AX5@Y
kbb:contract form	RBFB;^
kbb:contract goeson	LJX>KR
kbb:contract if	e@m2@3
kbb:contract money	=KAfR@
kbb:contract month	8C^OCM
kbb:contract not	=GKX?W
kbb:contract pay	aJ=;@N
kbb:contract period	JMdKL?
kbb:contract rent	:GfT>H
kbb:contract starts	GA-A=x
kbb:contract we	5LGZWX
kbb:contract year	FH~A@"
kbb:contract you	KAuF97
kbb:cut by	VHV?<O
kbb:cut you	eC1C=U
kbb:dated amount	;XEEDa
kbb:dated apply	@NGNLc
kbb:dated bill	2NLNMo
kbb:dated born	HJELJn
kbb:dated by	bMTF:C
kbb:dated cancel	?J:>=p
kbb:dated debit	UU@I?J
kbb:dated ends	B@gC@B
kbb:dated insurance	IM=KKg
kbb:dated lateby	k8=e92
kbb:dated new	.AkG=K
kbb:dated notice	FMAKJk
kbb:dated owed	l?5DR3
kbb:dated pay	[>DIDN
kbb:dated premium	VFCJ<T
kbb:dated refund	7J@Li@
kbb:dated send	DMENDh
kbb:dated starts	IM?NLf
kbb:dated tell	5HTPBU
kbb:dated trial	MOFOIb
kbb:dated visit	>KAMaF
kbb:dated we	]K;MGJ
kbb:dated you	8OYaGH
kbb:day after	P^VG@?
kbb:day before	Y]HB4S
kbb:day by	b@R>P?
kbb:day ends	+CYI?U
kbb:day from	9G3GV]
kbb:day if	?CNC;a
kbb:day not	6I8]b?
kbb:day pay	WEBC<Q
kbb:day we	0COAXW
kbb:day you	;BPAfG
kbb:debit before	2a8F1d
kbb:debit by	J,K/O]
kbb:debit dated	[CaKG>
kbb:debit ends	TCd@>>
kbb:debit from	7LPIDd
kbb:debit if	<a>Y6[
kbb:debit insurance	GJALJf
kbb:debit leave	57lE??
kbb:debit money	Xg,a<2
kbb:debit must	HFaE?J
kbb:debit new	8r2HA5
kbb:debit not	;7F:aX
kbb:debit paid	_MUNL>
kbb:debit pay	_[4;1I
kbb:debit period	FJ9KLg
kbb:debit please	cKJII@
kbb:debit send	BM@HaP
kbb:debit valid	BAbD?E
kbb:debit we	JfYY7A
kbb:debit year	bV>a>9
kbb:debit you	AnH5[7
kbb:deliver by	9DH>Ff
kbb:deliver you	@F0X_N
kbb:discount by	@IAIEc
kbb:discount you	1aDHRX
kbb:dunning by	QGZ7DQ
kbb:dunning tell	0KYHXR
kbb:ends amount	f?;IF?
kbb:ends by	+INTUY
kbb:ends contract	5A[b<5
kbb:ends dated	"@qA<@
kbb:ends day	OCa[?<
kbb:ends from	7CXJCR
kbb:ends if	aFKU;P
kbb:ends insurance	KMqMM/
kbb:ends money	K:ENGa
kbb:ends not	a93>>e
kbb:ends pay	Xm6MI/
kbb:ends valid	AHNH=V
kbb:ends we	;ASU6d
kbb:ends year	<[XX=A
kbb:ends you	eLIYBC
kbb:form before	.E[8UM
kbb:form by	6A(YgM
kbb:form dated	EK@KEg
kbb:form ends	aJ@IHS
kbb:form if	CXhDH6
kbb:form money	wBQD&1
kbb:form month	EGiFD=
kbb:form not	NLE=[T
kbb:form owed	ZMHKc2
kbb:form pay	/G<M]m
kbb:form permit	<MGI5e
kbb:form send	;La=SH
kbb:form we	VH[X.J
kbb:form you	"9s,h-
kbb:free by	G=+QaS
kbb:free cancel	@C+,cR
kbb:free debit	@FJHWS
kbb:free deliver	JN:OFi
kbb:free ends	IMBNIa
kbb:free if	?M;EQ[
kbb:free month	gRDE?C
kbb:free you	UOg>+<
kbb:from already	0<UJbC
kbb:from by	C@M[OR
kbb:from ends	=L[IKK
kbb:from lateby	;JaKY?
kbb:from money	"dNH9^
kbb:from month	eL_ME3
kbb:from not	7dLa[1
kbb:from we	a:Y5EH
kbb:from you	nZBQN0
kbb:goeson by	E9o:+G
kbb:goeson closed	COJOKc
kbb:goeson from	7FaHUK
kbb:goeson money	Vj;JH7
kbb:goeson month	3bUO:E
kbb:goeson not	OJd?;C
kbb:goeson tell	EL?^BP
kbb:goeson we	UKMh=<
kbb:goeson year	UHT=_D
kbb:goeson you	C6ae^'
kbb:guarantee by	':p0)G
kbb:guarantee ends	FJdMK?
kbb:guarantee year	;GUI?V
kbb:guarantee you	;NjDS8
kbb:if already	VU-H4]
kbb:if amount	tK<G@.
kbb:if before	W?2>KW
kbb:if by	[82ZUG
kbb:if can	g@RCX5
kbb:if cut	INBLHc
kbb:if debit	Wh7A:4
kbb:if discount	>c?MIG
kbb:if ends	6JbH_;
kbb:if form	4<cT:L
kbb:if from	>bIG=N
kbb:if lateby	CPc:8E
kbb:if leave	EIE]=Z
kbb:if money	va3300
kbb:if not	F<VjT5
kbb:if owed	XB:[7O
kbb:if paid	eF=F<E
kbb:if pay	M:G?eL
kbb:if received	iJ?XT0
kbb:if renew	-ZBN&g
kbb:if starts	=6^H:M
kbb:if tell	:B?UdI
kbb:if visit	8KDM_P
kbb:if want	BMkFO/
kbb:if we	cBTPH<
kbb:if year	2AVc3G
kbb:if you	8SC_^K
kbb:instalment bill	<fBNM?
kbb:instalment by	[=Q;OE
kbb:instalment ends	RT@I=S
kbb:instalment if	aT7B=M
kbb:instalment money	w=7JG>
kbb:instalment new	aGEOHG
kbb:instalment not	SAIC:^
kbb:instalment owed	FP@I8a
kbb:instalment premium	@LNONc
kbb:instalment year	6NDOOf
kbb:instalment you	PKgC?@
kbb:insurance by	LDc6W?
kbb:insurance cancel	aFcU;0
kbb:insurance dated	9HCIDh
kbb:insurance ends	4GrA@=
kbb:insurance from	J?aE;J
kbb:insurance if	j52J9_
kbb:insurance leave	7Da6=O
kbb:insurance money	MCSaGK
kbb:insurance must	5N@>9n
kbb:insurance not	ZFS<[?
kbb:insurance paid	SJ9GA[
kbb:insurance pay	7KHMJk
kbb:insurance period	AGgCG>
kbb:insurance permit	HM=NMf
kbb:insurance renew	>5=V;j
kbb:insurance starts	@H;G<k
kbb:insurance tell	:KbK:G
kbb:insurance year	iTOA@8
kbb:insurance you	?DdL/F
kbb:itself from	5aFHYQ
kbb:itself lateby	BJ=;k5
kbb:itself renew	*VBi>H
kbb:itself we	>X>BAV
kbb:itself you	?==XBg
kbb:lateby bill	.=aCB[
kbb:lateby by	_N]-<F
kbb:lateby cancel	4D2p66
kbb:lateby dated	gAVEh#
kbb:lateby day	E/a[[@
kbb:lateby debit	3H9@Rb
kbb:lateby instalment	@V;JCa
kbb:lateby money	TgVIJ,
kbb:lateby month	(a[Q4S
kbb:lateby owed	:g>MB@
kbb:lateby pay	a/08:R
kbb:lateby premium	aa<KF>
kbb:lateby send	]I>a>O
kbb:lateby visit	<GUIPQ
kbb:lateby we	<XF6_N
kbb:lateby week	PFMZV?
kbb:lateby year	aES@R;
kbb:lateby you	FKVY'O
kbb:leave after	;FRGBX
kbb:leave by	?S[ZED
kbb:leave closed	ALkLH5
kbb:leave ends	WKYRY.
kbb:leave from	UH+G[d
kbb:leave starts	>I[KDP
kbb:leave tell	FMHl2E
kbb:leave we	G;-aN[
kbb:leave you	gi3R04
kbb:money after	PbENM<
kbb:money already	Ii@ID9
kbb:money before	XUB92P
kbb:money bill	iR@MK6
kbb:money by	eGGA:K
kbb:money can	oETG91
kbb:money dated	]G;MLV
kbb:money debit	0bCG3^
kbb:money dunning	QLFN?a
kbb:money ends	ddPFC)
kbb:money form	HFCK?b
kbb:money from	[U%O@J
kbb:money if	Ka*bSC
kbb:money instalment	JcMCEB
kbb:money itself	7dHMIL
kbb:money lateby	i?344F
kbb:money month	FeN?;G
kbb:money must	|C;N,.
kbb:money new	G:;bEU
kbb:money not	u:&%2E
kbb:money owed	a>=IPK
kbb:money paid	4LYHGf
kbb:money pay	CW?FBc
kbb:money please	hG?D3F
kbb:money price	HDDN@a
kbb:money received	M9>D:_
kbb:money refund	V@]Ge3
kbb:money send	RCAH1a
kbb:money starts	f7HOM>
kbb:money subscri	a[=LJ9
kbb:money tell	IU;D@^
kbb:money want	d@EJ@F
kbb:money we	]HK>DM
kbb:money week	^V5YGC
kbb:money within	BLBMCb
kbb:money year	@bUA;O
kbb:money you	PK3O%f
kbb:month amount	W?BIJQ
kbb:month before	-Kg]F*
kbb:month by	PFb94H
kbb:month debit	I]=EGK
kbb:month ends	S6g@;?
kbb:month free	BLCMAe
kbb:month from	BUJ;2^
kbb:month if	X8NSXC
kbb:month instalment	CHJMNb
kbb:month lateby	Q4b<^<
kbb:month leave	[;nII2
kbb:month money	JO.EEa
kbb:month new	MTBH9V
kbb:month not	/Y]Ca<
kbb:month notice	8HOWZH
kbb:month owed	5=>Kad
kbb:month pay	>I@I>h
kbb:month premium	YR7JFS
kbb:month rent	a_?MG0
kbb:month starts	YXOB>G
kbb:month tell	]]2W=H
kbb:month we	^]b521
kbb:month you	IRSbH=
kbb:must apply	:MWG[L
kbb:must before	f>a-:?
kbb:must by	I<PbX9
kbb:must cancel	>NUOYK
kbb:must dunning	OL9EcM
kbb:must ends	0GHT,j
kbb:must form	0M[aR1
kbb:must from	ILLW7U
kbb:must lateby	YX5NX;
kbb:must money	~A<><"
kbb:must month	?M5e<P
kbb:must not	%eM0Ri
kbb:must paid	nJ9KC;
kbb:must pay	bB6;+P
kbb:must please	JMeD0K
kbb:must received	^G6G[?
kbb:must refund	uI2C13
kbb:must send	ZK7AKR
kbb:must tell	6HG]NQ
kbb:must we	V>M]JC
kbb:must you	U;WIRF
kbb:new amount	0a@IF[
kbb:new before	I>QTPL
kbb:new bill	RaT?4F
kbb:new by	A3a/UM
kbb:new can	5Db>4^
kbb:new closed	MKBNEe
kbb:new day	ZU4E5R
kbb:new debit	>k3;Q<
kbb:new deliver	7FPI7n
kbb:new ends	Z0V@:J
kbb:new from	FA@K@r
kbb:new if	LUY>,X
kbb:new instalment	Ua)F<G
kbb:new lateby	J>e8Z(
kbb:new money	Ma0^6E
kbb:new month	c?RLG@
kbb:new must	@Fa=Q?
kbb:new owed	.O[:[J
kbb:new pay	bA*CMI
kbb:new permit	8EoF2B
kbb:new premium	8kBLL9
kbb:new price	CXGC6Z
kbb:new renew	PXRCZ<
kbb:new rent	JYCC5Y
kbb:new starts	:DdH7L
kbb:new subscri	7iFY>@
kbb:new trial	7>gEQ4
kbb:new visit	79:GgQ
kbb:new we	;S6D4k
kbb:new year	0O:dUM
kbb:new you	<^QYKD
kbb:not after	R@Y>2L
kbb:not already	[K1]SG
kbb:not amount	gLDIF?
kbb:not apply	=WAP;d
kbb:not before	K=PUGR
kbb:not bill	YH7ZDM
kbb:not by	h;KXH:
kbb:not can	LD;E[Y
kbb:not cancel	?:gO*J
kbb:not closed	8EfF;I
kbb:not contract	?I[VCJ
kbb:not cut	[>R??S
kbb:not day	6GL@Ua
kbb:not deliver	RNDa@O
kbb:not dunning	XL9KD[
kbb:not ends	OD_?RE
kbb:not from	IWK8.]
kbb:not goeson	QRRkI*
kbb:not if	F<GUaP
kbb:not insurance	lJREA4
kbb:not lateby	S??c<L
kbb:not money	7i7O6a
kbb:not must	%<>JXp
kbb:not new	7CdX1K
kbb:not paid	z@Z21+
kbb:not pay	[JU48M
kbb:not please	GL=Z>[
kbb:not premium	QH:BB_
kbb:not price	WG7D^E
kbb:not renew	.I]a0B
kbb:not send	>K:@Z_
kbb:not subscri	bU>aG<
kbb:not tell	"AMal/
kbb:not valid	:I^G?O
kbb:not visit	3I;FJk
kbb:not want	"U&~"]
kbb:not we	cZSKQ1
kbb:not week	:aVGZ@
kbb:not year	695<ae
kbb:not you	9SRlc4
kbb:notice by	?L8q43
kbb:notice dated	BKBBHn
kbb:notice must	,MM[e1
kbb:notice rent	7M]GJa
kbb:notice tell	6MPY>b
kbb:notice you	JFZ76R
kbb:offer by	3C16Th
kbb:offer ends	7@:E@l
kbb:offer from	MaANHG
kbb:offer valid	BH%@:{
kbb:offer you	EMJL>[
kbb:owed after	OKGF?V
kbb:owed amount	rL9?82
kbb:owed before	CEaC-U
kbb:owed by	_TWGD<
kbb:owed dated	kQ7FH@
kbb:owed debit	ZL_MG<
kbb:owed ends	MaVE=A
kbb:owed from	Z>:G7W
kbb:owed if	VBHB7a
kbb:owed instalment	Y^?LB?
kbb:owed lateby	DKCKDc
kbb:owed leave	9PFHE_
kbb:owed money	YC;B9Y
kbb:owed new	[hFOK0
kbb:owed not	CHW@Da
kbb:owed paid	=OIONe
kbb:owed pay	aQCF>F
kbb:owed received	>=DNKl
kbb:owed refund	7FIK@l
kbb:owed renew	?FWCBQ
kbb:owed we	XhRRU+
kbb:owed you	LV5@TV
kbb:paid after	YJ;GFQ
kbb:paid before	nC4=5=
kbb:paid by	cKI?6M
kbb:paid debit	7PBKG]
kbb:paid ends	4L8NJs
kbb:paid money	CC>LDf
kbb:paid not	iIQJI<
kbb:paid owed	2CILFn
kbb:paid pay	4GJNLn
kbb:paid subscri	HD[@GN
kbb:paid thanks	?OLONc
kbb:paid we	GH@J9d
kbb:paid within	wLAMC)
kbb:paid you	DPM>4d
kbb:pay amount	aL>>9N
kbb:pay before	e@,7%T
kbb:pay bill	bLJFAF
kbb:pay by	uB??1K
kbb:pay dated	D<:HEb
kbb:pay day	jDDJB;
kbb:pay debit	4s;GC2
kbb:pay ends	;3UI@e
kbb:pay form	vGRGT%
kbb:pay from	I[9KDY
kbb:pay if	mNW684
kbb:pay instalment	~AIMK"
kbb:pay insurance	,=cLQR
kbb:pay lateby	Z9-BMR
kbb:pay leave	IWfKH8
kbb:pay month	BCLNMa
kbb:pay must	i?7/*M
kbb:pay not	^=%2*Z
kbb:pay owed	WO:G2T
kbb:pay period	CK:JKj
kbb:pay received	'AJJH}
kbb:pay rent	bK:HAJ
kbb:pay starts	Bf8LRE
kbb:pay subscri	_K3^:=
kbb:pay tell	cL?7TH
kbb:pay we	n3*3-J
kbb:pay year	UB?C;Y
kbb:pay you	XM"34i
kbb:period already	_I+IFM
kbb:period bill	<I4JCw
kbb:period by	T?RK8S
kbb:period if	WQ_V56
kbb:period insurance	8CjFD>
kbb:period money	E9?EJd
kbb:period month	<G[IaB
kbb:period owed	aJLMHC
kbb:period starts	9E9BAv
kbb:period we	GLJL@d
kbb:permit by	@Da=_;
kbb:permit cancel	INaJKC
kbb:permit dated	EM;KBi
kbb:permit ends	4BUQ0X
kbb:permit from	>GXI[C
kbb:permit must	4KmA7I
kbb:permit not	KJ^<X<
kbb:permit owed	4HkF/R
kbb:permit period	=KVKJW
kbb:permit premium	]G5GEM
kbb:permit valid	HIjIA9
kbb:permit year	=ITY>O
kbb:permit you	<Cp??>
kbb:please bill	BY>C:c
kbb:please by	Q@GUf"
kbb:please form	CH<@g?
kbb:please lateby	^NWE;>
kbb:please money	tC<E36
kbb:please not	4B]YHX
kbb:please owed	OKKL@a
kbb:please pay	~GDF3%
kbb:please send	cG1Qc)
kbb:please tell	1WJ1bT
kbb:please visit	FJXF6]
kbb:please you	I7I*v;
kbb:premium before	XLDA@V
kbb:premium by	R>95Eb
kbb:premium from	J>>C@l
kbb:premium if	5jCJAE
kbb:premium money	a],@AF
kbb:premium month	aHAKIF
kbb:premium must	hJ=G5A
kbb:premium new	Yb1Z8C
kbb:premium owed	J8AC,d
kbb:premium paid	eJ@MIC
kbb:premium period	FXSF@R
kbb:premium received	aK8JFH
kbb:premium tell	@LNONc
kbb:premium we	I_>F>T
kbb:premium year	WJM>AR
kbb:premium you	WUEG@M
kbb:price apply	HGENKc
kbb:price by	A8L7Fc
kbb:price from	IF=aFU
kbb:price guarantee	>GW>=R
kbb:price if	[=-=5c
kbb:price money	AaE<4a
kbb:price new	<GELCg
kbb:price owed	f@=M8B
kbb:price paid	cOKND@
kbb:price you	KALA>^
kbb:received after	SC<IFR
kbb:received before	MH.[4Z
kbb:received by	aCCHa>
kbb:received ends	4aJKGY
kbb:received from	*]_H]B
kbb:received money	:@ECBo
kbb:received not	cH=S6I
kbb:received owed	CM=LGi
kbb:received premium	,CKJJt
kbb:received tell	NJAA@a
kbb:received thanks	iKJMK9
kbb:received we	[I0]a4
kbb:received you	G:8S9l
kbb:refund amount	WBEF=T
kbb:refund bill	9OQNE[
kbb:refund by	ZK=I:S
kbb:refund debit	WE4LIU
kbb:refund money	;5UBBh
kbb:refund you	"9IB9}
kbb:renew before	6HaFII
kbb:renew by	@=X^?G
kbb:renew contract	BIHLEc
kbb:renew dated	9Ca9DF
kbb:renew from	WDE_<K
kbb:renew if	__O;F>
kbb:renew itself	2OOV8Z
kbb:renew money	HIHcG;
kbb:renew month	OAIc<I
kbb:renew not	<F<f=W
kbb:renew please	PN@XOJ
kbb:renew tell	JLEa8W
kbb:renew unless	BJUaC1
kbb:renew we	TB?]X<
kbb:renew year	>j=h=*
kbb:renew you	9BYjJ;
kbb:rent before	FDa>:K
kbb:rent by	7Cg.XE
kbb:rent ends	H7ZD;P
kbb:rent free	=IaMJR
kbb:rent goeson	HMlKI3
kbb:rent if	RNN]8J
kbb:rent leave	UIaCDB
kbb:rent money	]WCH>@
kbb:rent month	4?[=ZJ
kbb:rent must	LM>@?b
kbb:rent not	aD>a5?
kbb:rent owed	c@4ILG
kbb:rent pay	e>6J;E
kbb:rent period	ZK[ML@
kbb:rent starts	IFDD<f
kbb:rent we	6Y2KAk
kbb:rent year	*YmHC<
kbb:rent you	]>jW/3
kbb:send before	BDK:VS
kbb:send by	DB5ElG
kbb:send ends	HJ@JEc
kbb:send form	;FXPWL
kbb:send lateby	MI?aML
kbb:send money	ZT@H(R
kbb:send owed	3@BKZb
kbb:send pay	dILK=C
kbb:send we	P@aQc(
kbb:send year	TL;FJ_
kbb:send you	EM+;cZ
kbb:starts amount	=JNOOd
kbb:starts by	LCfD1D
kbb:starts dated	AHIKAd
kbb:starts ends	:HtIF-
kbb:starts from	9GcD;F
kbb:starts month	XTPK=M
kbb:starts you	3EMU:a
kbb:subscri before	6GA>Ub
kbb:subscri by	M6ZTEE
kbb:subscri cancel	:>X[9R
kbb:subscri dated	>J;GIl
kbb:subscri goeson	]D^R?:
kbb:subscri if	L?FT?^
kbb:subscri insurance	KMaLMB
kbb:subscri lateby	1BCl:S
kbb:subscri leave	3<H>S]
kbb:subscri money	^fRVA-
kbb:subscri month	L:aYB@
kbb:subscri not	^<Bg*@
kbb:subscri owed	J_LH=J
kbb:subscri paid	aEgEK1
kbb:subscri renew	+WDTOX
kbb:subscri valid	FLaJGD
kbb:subscri want	QL5aBP
kbb:subscri we	RH6<N[
kbb:subscri year	@FUHZL
kbb:subscri you	R8ZM];
kbb:tell already	?GNM>]
kbb:tell amount	CES>IY
kbb:tell before	F<=]TN
kbb:tell by	)BLa[G
kbb:tell can	_N>>^:
kbb:tell contract	:L/H=v
kbb:tell dated	<J9E>t
kbb:tell ends	e9AB;K
kbb:tell from	M=J[a8
kbb:tell if	<<:Y.m
kbb:tell insurance	JObHNA
kbb:tell lateby	.CV^JC
kbb:tell must	+I3qN@
kbb:tell not	,DDhGY
kbb:tell notice	;N9h8H
kbb:tell pay	kFEYB6
kbb:tell permit	?J0YBn
kbb:tell send	WHW?3U
kbb:tell we	1GIje+
kbb:tell year	DD]LX?
kbb:tell you	B:OIUY
kbb:thanks money	dNOPO<
kbb:thanks you	UA3CTX
kbb:trial by	;JaBKF
kbb:trial from	KN;MBg
kbb:trial owed	BG[KZ1
kbb:trial premium	DFgKI8
kbb:unless cancel	JXD_B@
kbb:unless if	HMBbHG
kbb:unless we	R[?Va6
kbb:unless you	VJ8h<9
kbb:valid already	CKeLJ>
kbb:valid by	CC_;?P
kbb:valid from	TCUF=P
kbb:valid month	HKcNBA
kbb:valid you	OJlI@7
kbb:visit before	UL4D5c
kbb:visit by	WCD6WK
kbb:visit from	FKNL@b
kbb:visit if	NG>B]H
kbb:visit lateby	>LMB]K
kbb:visit pay	qKDCI/
kbb:visit premium	bHAHAI
kbb:visit we	4IYGHd
kbb:visit you	QR-<M_
kbb:want by	VB@Kh3
kbb:want goeson	9EgM55
kbb:want if	RI9Vj-
kbb:want leave	1TAmH?
kbb:want money	dEFG<F
kbb:want must	8Mj<L>
kbb:want not	-XCo2Q
kbb:want pay	oK@F=3
kbb:want renew	LMMe1E
kbb:want tell	.GTZQI
kbb:want we	ZANa/J
kbb:want you	L?a^L+
kbb:we after	e>BB0O
kbb:we already	a]6G:K
kbb:we amount	QX0:9S
kbb:we before	Q?-UaK
kbb:we bill	MX;H?X
kbb:we by	KI@WXI
kbb:we cancel	k2X+8G
kbb:we closed	MH4HSa
kbb:we confirm	UDVG;O
kbb:we contract	8AkF:C
kbb:we cut	RL6MD_
kbb:we dated	XK@L=U
kbb:we debit	afBMD*
kbb:we deliver	AKDaaI
kbb:we ends	m4D90P
kbb:we form	-FYF^J
kbb:we free	ELHM@g
kbb:we from	Sa,?1Y
kbb:we goeson	3b]Ta2
kbb:we if	ThM9;I
kbb:we instalment	SRaLD:
kbb:we insurance	9K5J^f
kbb:we leave	X3>/2g
kbb:we money	RVGB8N
kbb:we month	E9X8,a
kbb:we must	fLHnN%
kbb:we new	iB?P>G
kbb:we not	9/cMNY
kbb:we notice	7LWa:L
kbb:we offer	LNCOIa
kbb:we owed	KX=MKT
kbb:we pay	"2A?E~
kbb:we permit	>KFJU[
kbb:we please	w@BR@'
kbb:we price	FE;HaS
kbb:we refund	.<^BC]
kbb:we renew	M@Gm5D
kbb:we rent	3FWCYO
kbb:we send	.EF79~
kbb:we starts	L>/G^S
kbb:we subscri	/BVVZK
kbb:we tell	,FMaE_
kbb:we valid	<YL>]L
kbb:we visit	j@NEN<
kbb:we want	SLLC9W
kbb:we week	YG=J=X
kbb:we within	iKCH<B
kbb:we year	[AZB0F
kbb:week before	^Ih819
kbb:week by	SG4@Pa
kbb:week ends	7KJKCd
kbb:week from	KJFLDi
kbb:week starts	9FQHTV
kbb:week you	ga;F;9
kbb:within by	KG?F]M
kbb:within day	NEWF=N
kbb:within we	bL@NKE
kbb:within week	]K=E6Q
kbb:year before	9:,QgO
kbb:year by	Q8a?U;
kbb:year debit	ReALG?
kbb:year ends	JAjC>E
kbb:year from	J8Y?TP
kbb:year goeson	GVbIK:
kbb:year guarantee	;EmHY2
kbb:year if	07Kg.^
kbb:year insurance	>Q>HBe
kbb:year leave	>DOA6a
kbb:year money	ocFN1-
kbb:year new	SDSIa5
kbb:year not	9JYa>?
kbb:year owed	aDTGU2
kbb:year paid	HNcMIB
kbb:year pay	ALLONa
kbb:year premium	[S<GDN
kbb:year price	Y]YHG8
kbb:year rent	4];E=[
kbb:year subscri	ZWUQe,
kbb:year tell	KI0TCe
kbb:year unless	KM9dEE
kbb:year visit	BI<KZQ
kbb:year we	]a%9_B
kbb:year you	8Z]cC=
kbb:you after	K=hB4N
kbb:you already	Q:8NOa
kbb:you amount	bOd655
kbb:you apply	3APAaS
kbb:you before	REJ9dC
kbb:you bill	hQ6ON?
kbb:you born	NLYJ<P
kbb:you by	L>SRUN
kbb:you can	<?BgWQ
kbb:you cancel	>A:|@D
kbb:you closed	JALS0a
kbb:you confirm	<EOFI]
kbb:you contract	S>][+I
kbb:you cut	U>QCRO
kbb:you dated	T;aPFD
kbb:you day	CXM6WP
kbb:you debit	Hd[O8?
kbb:you deliver	3;a4NT
kbb:you discount	JBbF7L
kbb:you ends	a7m@L4
kbb:you form	BUbAGM
kbb:you free	UPn5B7
kbb:you from	[a3?<Y
kbb:you goeson	DIm.CA
kbb:you guarantee	88U=:Z
kbb:you if	CNJ>4h
kbb:you instalment	USUA7I
kbb:you insurance	P6dD.O
kbb:you itself	"TIQ^T
kbb:you lateby	UWXLJ@
kbb:you leave	HIhV7@
kbb:you money	@X<=@k
kbb:you month	;A]LUO
kbb:you must	OZWJb+
kbb:you new	Ih'@fD
kbb:you not	*TWcOJ
kbb:you notice	,I?nS<
kbb:you offer	?Y1DAc
kbb:you owed	OLK@D[
kbb:you paid	&SIF0v
kbb:you pay	qFN>0C
kbb:you period	>>i^4C
kbb:you permit	3EmIT>
kbb:you please	O<MPe=
kbb:you premium	bi@F,;
kbb:you price	_=Z72G
kbb:you received	@WVLWJ
kbb:you refund	.>H7+z
kbb:you renew	FNHZ>W
kbb:you rent	d+Z=;I
kbb:you send	@G"K^a
kbb:you starts	/K#@Zl
kbb:you tell	IJKaY?
kbb:you trial	V>mA6/
kbb:you valid	;GgOR9
kbb:you visit	YI25[P
kbb:you want	U<aaT"
kbb:you we	6DfNWG
kbb:you week	Z<T=ME
kbb:you within	=EUB2g
kbb:you year	MMiIR7
kf:after	[Gbp:*
kf:apply	5GZMOW
kf:before	CPc>QH
kf:bill	VT7KEZ
kf:born	SDJG?a
kf:can	VIV=a>
kf:cancel	SS[C|"
kf:closed	V>:TMY
kf:confirm	DLOX+a
kf:contract	IW3Y1k
kf:cut	eBA;>Y
kf:day	=HaFSR
kf:debit	8h]PDC
kf:deliver	JTD.ZT
kf:discount	QQ4=X[
kf:dunning	}8A,/D
kf:free	H,IDiL
kf:from	:EYWMT
kf:goeson	;PdeA;
kf:guarantee	XQY<QB
kf:if	_QWJW6
kf:insurance	Naa;/K
kf:itself	=ZY9QL
kf:month	MHnX.>
kf:must	9JTIaM
kf:new	<Dcb7M
kf:not	HQfNAE
kf:notice	6RnH>C
kf:offer	@;@RBh
kf:owed	SA'QDp
kf:paid	P69B?n
kf:pay	_U=EBT
kf:permit	V:X:YE
kf:please	O?M:]R
kf:received	I:I<Qb
kf:refund	%FQSPe
kf:renew	-IxOI8
kf:send	OZE>EX
kf:starts	aDQEGK
kf:subscri	CEId?X
kf:tell	8KTKYV
kf:thanks	SL.DTZ
kf:trial	QMZ?KL
kf:unless	T8dXQ4
kf:valid	?=DOGe
kf:visit	GKJ;P[
kf:want	Hag?<=
kf:week	0DaFGZ
kf:year	>MUaEP
kf:you	<RVKMa
kk: {D} 	D<L:Ho
kk: {D} after	29G:6n
kk: {D} already	<G?GTZ
kk: {D} amount	-EEHEt
kk: {D} before	4A/DVa
kk: {D} by	Q;H>[N
kk: {D} by you	:MIMDj
kk: {D} cancel	IMFMKa
kk: {D} closed	W<.>OX
kk: {D} day	A>CA*m
kk: {D} ends	EFSF>]
kk: {D} from	K5#;6t
kk: {D} goeson	WG;G:a
kk: {D} if	RD1ESX
kk: {D} if you	^AH<PE
kk: {D} insurance	<EQE?[
kk: {D} lateby	T@8A/a
kk: {D} lateby trial	CCfH?=
kk: {D} money	kFT=0?
kk: {D} money closed	hGKKH8
kk: {D} money from	:HIMBj
kk: {D} money owed	e@HKL?
kk: {D} money paid	"HJLM~
kk: {D} money we	<LFOIk
kk: {D} money you	<bAGEG
kk: {D} month	Y=0F>a
kk: {D} new	BH9L>m
kk: {D} not	S?"6#n
kk: {D} paid	-ICIFu
kk: {D} pay	RE?D>X
kk: {D} permit	571B:r
kk: {D} premium	-@aC;[
kk: {D} tell	EIAF=f
kk: {D} thanks you	5J<KJr
kk: {D} visit	;G;JYT
kk: {D} we	%1D=Cm
kk: {D} we money	bh6>A0
kk: {D} we you	9C,H6~
kk: {D} year	[@X<IE
kk: {D} you	V)"-sF
kk: {D} you can	=O7a]K
kk: {D} you from	AI>KAl
kk: {D} you money	XX<KAH
kk: {D} you not	EMRI@[
kk: {D} you received	ILFK>f
kk: {D} you we	=F6@W[
kk:after {D} 	^1I:NJ
kk:already {D} 	)0"3E~
kk:amount before {D} 	YW>C?G
kk:amount by {D} 	n<9>3E
kk:amount money {D} 	dC7JHD
kk:amount money {D} money	<7KLMi
kk:amount owed {D} 	^JAL;M
kk:amount {D} 	)R6D=p
kk:amount {D} money	.<BLLy
kk:apply by {D} 	HHM>[N
kk:apply from {D} 	IIANIi
kk:apply {D} 	:I9I8t
kk:before by {D} 	^IR?:M
kk:before ends {D} 	8H@=Gi
kk:before not {D} 	@O^GFU
kk:before we {D} 	V]7;WA
kk:before you {D} 	aZJI4A
kk:before {D} 	?*eTa1
kk:before {D} money	9FIL[]
kk:bill by {D} 	XE4WQJ
kk:bill dated {D} dated owed	AOOONa
kk:bill ends {D} 	V>8IEX
kk:bill from {D} 	IMEOMd
kk:bill owed {D} 	LJGK9Z
kk:bill period {D} 	:JHFaV
kk:bill you {D} 	>P:ISc
kk:bill {D} 	#B=DO}
kk:born {D} 	<>8B9v
kk:by already {D} 	J1LQMT
kk:by before {D} 	[MBJa5
kk:by dated {D} 	fM^MJ4
kk:by day {D} 	8MFL^a
kk:by debit {D} 	@EENNd
kk:by debit {D} money	6INOOj
kk:by ends {D} 	XJAH>[
kk:by from {D} 	DJaMDC
kk:by lateby {D} 	OG_B0V
kk:by owed {D} 	9_KLBL
kk:by owed {D} money	HbOOL9
kk:by we {D} 	Q>XH@P
kk:by you {D} 	fQ4H4C
kk:by {D} 	>5R,@o
kk:by {D} by	aMCLGK
kk:by {D} closed	FM8HAg
kk:by {D} free	=KMH5i
kk:by {D} if you	aK>BR7
kk:by {D} money	W>1B:S
kk:by {D} not	SHYPM@
kk:by {D} please	=J=HkG
kk:by {D} we	7F3;Ql
kk:by {D} you	N?4[&h
kk:can after {D} 	9GXJ=W
kk:can by {D} 	CBPVd9
kk:can from {D} 	7FPE(e
kk:can you {D} 	aGLJ:O
kk:can {D} 	;;5;>r
kk:cancel before {D} 	?HUK9a
kk:cancel by {D} 	*?3oa2
kk:cancel by {D} you insurance	DNCdAF
kk:cancel from {D} 	LLaIMA
kk:cancel lateby {D} 	AL?gAA
kk:cancel you {D} 	FJ;HFg
kk:cancel {D} 	66YU5N
kk:closed amount {D} 	BLLNLa
kk:closed by {D} 	HCL5UT
kk:closed day {D} 	V@:GTO
kk:closed from {D} 	IG<K@r
kk:closed {D} 	#8A;@v
kk:closed {D} by	KNIN?e
kk:confirm you {D} 	HF?JdB
kk:contract by {D} 	1GKN*e
kk:contract dated {D} 	LNBMLd
kk:contract ends {D} 	7DJADa
kk:contract ends {D} if renew	MMpGM*
kk:contract form {D} 	UF1F=b
kk:contract {D} 	-6]*,Y
kk:contract {D} renew year	ONjGO:
kk:cut you {D} 	bF9FFG
kk:cut {D} 	;@9H3u
kk:dated amount {D} 	3?KIHo
kk:dated born {D} 	HJELJm
kk:dated by {D} 	GNoKC0
kk:dated debit {D} 	KZAK@N
kk:dated ends {D} 	WBaDB<
kk:dated lateby {D} 	iG/T>B
kk:dated not {D} 	fMGMC>
kk:dated notice {D} 	FMAKJk
kk:dated owed {D} 	kD9EU-
kk:dated premium {D} 	WGCJ<R
kk:dated refund {D} 	@LAMi9
kk:dated send {D} 	DMENDh
kk:dated tell {D} 	CK=IHk
kk:dated trial {D} 	MOFOIb
kk:dated visit {D} 	@KAMbD
kk:dated you {D} 	5E5aAO
kk:dated {D} 	:A1CE~
kk:dated {D} amount money	;I_KGF
kk:dated {D} dated	=LFLHj
kk:dated {D} pay	9NHNKi
kk:day before {D} 	M_CH@M
kk:day ends {D} 	<EMIAY
kk:day pay {D} 	qKHNG0
kk:day you {D} 	8FAKY[
kk:day {D} 	"H"9Oy
kk:debit before {D} 	:]9H5b
kk:debit by {D} 	N1F:G^
kk:debit ends {D} 	=3gGBD
kk:debit from {D} 	>><LIm
kk:debit money {D} 	Im9GF5
kk:debit new {D} 	?jCID7
kk:debit year {D} money	gIAMH>
kk:debit you {D} 	[a+?PA
kk:debit {D} 	ag@7*;
kk:deliver by {D} 	>E7AMb
kk:deliver {D} 	%=*<Nr
kk:dunning {D} 	PT-A(d
kk:ends by {D} 	58NNUX
kk:ends by {D} renew month	NNcIN=
kk:ends by {D} renew year	OOlHN:
kk:ends contract {D} 	=C]]B2
kk:ends dated {D} 	3AnA@:
kk:ends day {D} 	HIe]B;
kk:ends from {D} 	9C^KEJ
kk:ends insurance {D} 	KMnMN2
kk:ends valid {D} 	AHNH=V
kk:ends year {D} 	=]PDBM
kk:ends you {D} 	hQO66;
kk:ends {D} 	SD]5'M
kk:ends {D} money	p8.JG7
kk:form before {D} 	3HT<ZQ
kk:form by {D} 	8B)AbY
kk:form by {D} if you	UM=_=K
kk:form you {D} 	5I^DX?
kk:form {D} 	L607N_
kk:free by {D} 	(@:UZV
kk:free {D} 	49CC^L
kk:from already {D} 	9@7NdL
kk:from by {D} 	:DPUZQ
kk:from money {D} 	<EJN=m
kk:from you {D} 	]dBA3?
kk:from you {D} money	]_GNL:
kk:from you {D} you	aBFLDG
kk:from {D} 	G8"DVr
kk:from {D} money	a9>IFM
kk:from {D} new	MF?KJc
kk:from {D} we	HIELFe
kk:from {D} we money	ad@JI1
kk:from {D} you	B8@@/x
kk:from {D} you subscri	@DH@@^
kk:from {D} you we	HI3J:t
kk:goeson by {D} 	BB]3*S
kk:goeson {D} 	,-;RIm
kk:guarantee by {D} 	,:g5.N
kk:guarantee ends {D} 	ILeMM7
kk:guarantee {D} 	<DLC8Z
kk:if already {D} 	a^:G<=
kk:if before {D} 	Q@8@OY
kk:if by {D} 	F=#NgM
kk:if debit {D} 	@jCJI8
kk:if lateby {D} 	CCUF:S
kk:if not {D} 	OCQ59_
kk:if renew {D} unless if	JJd>L@
kk:if you {D} 	:SD3:l
kk:if {D} 	F&24Ye
kk:instalment by {D} 	]=X>S4
kk:instalment ends {D} 	aXHLC;
kk:instalment from {D} 	AEJMMb
kk:instalment money {D} 	k/?LKB
kk:instalment owed {D} 	HVDK>Y
kk:instalment owed {D} money	gJJNF=
kk:instalment pay {D} 	<^LOLT
kk:instalment you {D} 	6;XKFZ
kk:instalment {D} 	Ki&@6S
kk:instalment {D} money	[)HJKO
kk:insurance cancel {D} 	KLbDI>
kk:insurance dated {D} 	;IKLG^
kk:insurance ends {D} 	BJm@G:
kk:insurance from {D} paid by	KIbNNA
kk:insurance leave {D} 	DEb:?E
kk:insurance period {D} 	GIaDGD
kk:insurance renew {D} 	?9MFH[
kk:insurance starts {D} 	GI0J>u
kk:insurance year {D} 	aF?GIJ
kk:insurance {D} 	&4j9%M
kk:itself lateby {D} 	;K=;l6
kk:itself {D} 	Y=EK@S
kk:lateby by {D} 	Y@Q;=S
kk:lateby dated {D} 	PEWHi2
kk:lateby day {D} 	K8dLBE
kk:lateby month {D} cancel	HMaELH
kk:lateby pay {D} 	W8<;BQ
kk:lateby you {D} 	BGUL@S
kk:lateby {D} 	A"(OOp
kk:leave after {D} 	;FRGBX
kk:leave by {D} 	??dOIC
kk:leave we {D} 	I>:B?e
kk:leave you {D} 	c]P=?5
kk:leave {D} 	%<5_[Z
kk:money before {D} 	P5R<7W
kk:money by {D} 	aJKC-M
kk:money by {D} money by	fLNOM;
kk:money by {D} you insurance	lLH@K8
kk:money ends {D} 	eTWHF+
kk:money from {D} 	UK;LLM
kk:money if {D} 	5IBGGk
kk:money lateby {D} 	fB7:7H
kk:money month {D} 	9aDJMO
kk:money not {D} 	WF:>?V
kk:money owed {D} 	q:CK=:
kk:money paid {D} 	"<aLMn
kk:money pay {D} 	qXKLI+
kk:money received {D} 	/BFKGt
kk:money starts {D} 	a:JONH
kk:money we {D} 	h7ALHA
kk:money you {D} 	Z=;B3Z
kk:money {D} 	RDUB=R
kk:money {D} money	60FKMq
kk:month before {D} 	=ImG83
kk:month by {D} 	3<n=>K
kk:month debit {D} 	Z]@GH8
kk:month ends {D} 	W>aDBC
kk:month if {D} 	^@BIEX
kk:month lateby {D} 	a9S=_1
kk:month leave {D} 	DFcLKC
kk:month money {D} 	17HLNq
kk:month new {D} 	RJ7J;a
kk:month you {D} 	YT.FaP
kk:month {D} 	Z(E8GV
kk:month {D} money	@KJNOc
kk:must before {D} 	HHa?GI
kk:must by {D} 	C;aYQ>
kk:must ends {D} 	@K6FJh
kk:must not {D} 	FKZ8YL
kk:must we {D} 	Z@5Y5M
kk:new amount {D} 	2[AJIY
kk:new before {D} 	OAJ?YO
kk:new bill {D} 	3S8G=b
kk:new by {D} 	N9M7VR
kk:new day {D} 	^88F5S
kk:new debit {D} 	.q6F6=
kk:new deliver {D} 	8F7K9v
kk:new ends {D} 	R3RC;S
kk:new from {D} 	IDALCm
kk:new lateby {D} 	K?a8[+
kk:new owed {D} 	7>S>eG
kk:new pay {D} money	q9ILJ/
kk:new rent {D} 	=[7K>[
kk:new starts {D} 	EE?K@m
kk:new visit {D} 	9;AIY[
kk:new you {D} 	D;<BW]
kk:new {D} 	9828Tm
kk:new {D} money	o9=I?6
kk:not after {D} 	UAYA7H
kk:not before {D} 	(>[/Fc
kk:not by {D} 	Q:5[SR
kk:not by {D} cancel	CN@cJD
kk:not cancel {D} 	@F@]DT
kk:not closed {D} 	AHdMAE
kk:not owed {D} 	YL>L@X
kk:not paid {D} 	KG/IHa
kk:not renew {D} 	:DWaCC
kk:not you {D} 	*<P=aQ
kk:not {D} 	K71I"{
kk:notice dated {D} 	DLCDIj
kk:notice {D} 	YA:49Y
kk:offer by {D} 	BI6B5m
kk:offer ends {D} 	9A-GCu
kk:offer {D} 	EG?JEd
kk:owed after {D} 	ULKH@M
kk:owed amount {D} 	lUGHF'
kk:owed before {D} 	7FcF3Y
kk:owed by {D} 	PZH>PL
kk:owed dated {D} 	dS5FHD
kk:owed dated {D} paid money	vOOOM*
kk:owed ends {D} 	TcaKC.
kk:owed from {D} 	Y5JNL_
kk:owed money {D} amount money	4INNOl
kk:owed not {D} 	LJ]@7V
kk:owed paid {D} 	;OJONf
kk:owed pay {D} 	^VLOM?
kk:owed renew {D} 	?FWCBQ
kk:owed you {D} 	0cKHQR
kk:owed {D} 	MQ:3h=
kk:owed {D} money	<06D%m
kk:owed {D} money month	S=KONV
kk:paid before {D} 	eF9B?B
kk:paid by {D} 	bGXE:C
kk:paid money {D} 	4HCNMp
kk:paid not {D} 	iNJLJ=
kk:paid owed {D} 	2CILFn
kk:paid pay {D} 	6GKNMk
kk:paid subscri {D} money	-H<HLv
kk:paid you {D} 	@D8LHr
kk:paid {D} 	*>ZC>f
kk:paid {D} money	)FHMMv
kk:pay amount {D} 	CGHLIa
kk:pay before {D} 	kB1@4D
kk:pay by {D} 	o?>>3K
kk:pay by {D} discount	fOKMM8
kk:pay by {D} you	BLBHCc
kk:pay dated {D} 	O??JKV
kk:pay dated {D} pay	/NONNq
kk:pay day {D} 	aGHLJE
kk:pay debit {D} 	AiDLK5
kk:pay ends {D} 	[=aKG@
kk:pay from {D} 	9MEONj
kk:pay lateby {D} 	a?43ZB
kk:pay money {D} 	Z_@DF9
kk:pay not {D} 	hE9B9I
kk:pay owed {D} 	W05E/T
kk:pay owed {D} money	wJOMM)
kk:pay period {D} 	?L<LMl
kk:pay received {D} 	BGKMHe
kk:pay received {D} money	9FONOh
kk:pay within {D} 	>JINJd
kk:pay you {D} 	L:<C4a
kk:pay you {D} money	AFKMKd
kk:pay {D} 	[::9)S
kk:pay {D} money	H)CDFa
kk:period already {D} 	bK-KGH
kk:period bill {D} 	FKCLHf
kk:period by {D} 	OIQP=T
kk:period ends {D} 	YE]IE>
kk:period from {D} 	EKbKKB
kk:period money {D} 	P@GMNT
kk:period owed {D} money	fKNNJ:
kk:period starts {D} 	AF?CBo
kk:period you {D} 	DJ1MMu
kk:period {D} 	(C/B7~
kk:period {D} already	<MKLLg
kk:permit by {D} 	,EgB^5
kk:permit ends {D} 	ADaG;H
kk:permit valid {D} 	EJaJEB
kk:permit you {D} 	6IgG8D
kk:permit {D} 	7<J<6c
kk:please before {D} 	OH^Aa,
kk:please by {D} 	QADV_"
kk:premium by {D} 	M@@:Ja
kk:premium money {D} 	X;FNLQ
kk:premium owed {D} 	M=AK6^
kk:premium period {D} 	;][KHB
kk:premium tell {D} 	@LNONc
kk:premium {D} 	H'E?R_
kk:premium {D} money	u9FHH*
kk:price by {D} 	:8R7I_
kk:price from {D} 	LGCKHe
kk:price money {D} 	55DMNp
kk:price {D} 	L3LE3a
kk:received after {D} 	CH@KIa
kk:received before {D} 	CJ8]8a
kk:received by {D} 	lIT6X,
kk:received by {D} money	DMHICc
kk:received money {D} 	3GMONn
kk:received not {D} 	dIEB@G
kk:received {D} 	0F?H:|
kk:received {D} money	<HMMMd
kk:refund by {D} 	aK>J:P
kk:refund money {D} 	O=;ML[
kk:refund you {D} 	;CBOKm
kk:refund {D} 	7F<J?r
kk:refund {D} money	;JJMGi
kk:renew by {D} 	(>VYLI
kk:renew dated {D} 	9Ca9DF
kk:renew itself {D} money	H@XALT
kk:renew you {D} 	D=Z?ZE
kk:renew {D} 	E]T;EC
kk:rent by {D} 	9Ca2[K
kk:rent ends {D} 	8COF@Z
kk:rent owed {D} 	gF@M[,
kk:rent starts {D} 	AITK@V
kk:rent we {D} 	<a9LE^
kk:rent {D} 	%3Q>,j
kk:send before {D} 	JGO@RM
kk:send by {D} 	XB"9]J
kk:send you {D} 	FD>J5i
kk:send {D} 	7>2A>p
kk:starts by {D} 	MGgD2B
kk:starts dated {D} 	;H3LFu
kk:starts ends {D} 	=HqKF0
kk:starts from {D} 	;IaMCP
kk:starts {D} 	"5.=b_
kk:starts {D} ends	HJ?G6q
kk:starts {D} week	JJGLFa
kk:subscri before {D} 	8H4CZe
kk:subscri by {D} 	Q=URDI
kk:subscri ends {D} 	8B_=BL
kk:subscri from {D} 	JKBNMc
kk:subscri renew {D} 	J8A>>i
kk:subscri {D} 	"&6C"~
kk:tell before {D} 	P?BGO^
kk:tell by {D} 	*8NWaF
kk:tell by {D} if you	?N2:o=
kk:tell by {D} money	cLJJBI
kk:tell by {D} we not	IO=h9K
kk:tell dated {D} 	>LAIBn
kk:tell lateby {D} 	7HXNTE
kk:tell not {D} 	:H1]UV
kk:tell pay {D} money	uHNMN*
kk:tell we {D} 	W>8?ZQ
kk:tell you {D} 	WKBF7_
kk:tell {D} 	GGB."x
kk:thanks you {D} 	<NINGl
kk:trial by {D} 	?KaF8K
kk:trial owed {D} 	BG[JZ0
kk:trial premium {D} 	EGdLJ<
kk:trial {D} 	=GJI6j
kk:valid already {D} 	CLgMK;
kk:valid by {D} 	BC^<:P
kk:valid you {D} 	CKaKCD
kk:valid {D} 	/:c9-M
kk:valid {D} by	KK3KKm
kk:visit by {D} 	TD=@aE
kk:visit from {D} 	KNEOCh
kk:visit we {D} 	8JBJQa
kk:visit you {D} 	?E7DWU
kk:visit {D} 	7<+@Gp
kk:want by {D} 	eH2;_#
kk:want {D} 	aF6:3Z
kk:we after {D} 	eF9J9G
kk:we before {D} 	KE<Yh8
kk:we bill {D} 	<IHNJj
kk:we by {D} 	Y;?ZR@
kk:we by {D} bill money	9NLFFg
kk:we by {D} we can	_NLMQ>
kk:we by {D} you	;L6Ba[
kk:we closed {D} 	AKCM@i
kk:we ends {D} 	-H;HEo
kk:we from {D} 	,h8F;O
kk:we lateby {D} 	UVQD)Q
kk:we leave {D} 	:J7JGn
kk:we money {D} 	@.cLJU
kk:we must {D} 	JK]K<L
kk:we new {D} 	i:;I=H
kk:we not {D} 	Q;S@=a
kk:we owed {D} 	VJGN@[
kk:we received {D} 	>HKLHj
kk:we send {D} 	;G]J=Q
kk:we starts {D} 	OIDIdB
kk:we tell {D} 	KC8_UH
kk:we visit {D} 	ALIK5n
kk:we you {D} 	KaK:ZC
kk:we you {D} money	;FFLGm
kk:we {D} 	^,'E2p
kk:we {D} before	>A<F_L
kk:we {D} from	AB=K6n
kk:we {D} money	;JHIFg
kk:we {D} not	KE2G<h
kk:we {D} you	aO3?5K
kk:week by {D} 	TG5@T^
kk:week from {D} 	JJFMEi
kk:week starts {D} 	=HRJUO
kk:week {D} money	>MEOJg
kk:year before {D} 	D=1VcJ
kk:year by {D} 	X9R,VG
kk:year debit {D} money	@COONd
kk:year ends {D} 	4DaE?R
kk:year from {D} 	8IKKHa
kk:year owed {D} 	_GAKW7
kk:year {D} 	L(03Sj
kk:you after {D} 	Z@fG:G
kk:you already {D} 	?GOG[M
kk:you amount {D} 	7aDMFX
kk:you apply {D} 	=GLN:c
kk:you before {D} 	E4R;]L
kk:you bill {D} 	9EEKEo
kk:you by {D} 	D<aIFU
kk:you by {D} after	=NeA9N
kk:you by {D} apply	DKeAM8
kk:you by {D} lateby	GN?@2f
kk:you by {D} pay	mK785J
kk:you by {D} please	PN<G^8
kk:you by {D} send	<K8;aY
kk:you by {D} we not	=NT[a1
kk:you by {D} we you	1G5RYa
kk:you by {D} you	2I[QDN
kk:you can {D} 	:C>3Qj
kk:you cancel {D} 	DEHZ>T
kk:you closed {D} 	VE[W>A
kk:you contract {D} 	:HkY<3
kk:you cut {D} 	8IGMFa
kk:you dated {D} 	SC5HAa
kk:you debit {D} 	cRK;8@
kk:you deliver {D} 	EFcF4U
kk:you ends {D} 	Q9m?G6
kk:you form {D} 	VXKG-S
kk:you from {D} 	[R0F9Y
kk:you from {D} money	;]LNNK
kk:you from {D} you	LL=NGi
kk:you goeson {D} 	<A[D=P
kk:you if {D} 	6<SHQZ
kk:you instalment {D} 	@VkHE8
kk:you insurance {D} 	K>YFBN
kk:you lateby {D} 	L5<QMa
kk:you leave {D} 	Y@ZE9E
kk:you money {D} 	ba/E:<
kk:you money {D} money	V+HKLQ
kk:you month {D} 	OTLC@R
kk:you new {D} 	TN-AYK
kk:you not {D} 	E;Z?MW
kk:you owed {D} 	LAJI)d
kk:you paid {D} 	AHBLGg
kk:you pay {D} 	QI>C;Y
kk:you period {D} 	YHgDB8
kk:you permit {D} 	[UsJ@(
kk:you price {D} 	?HZDKL
kk:you received {D} 	ACZIa<
kk:you refund {D} 	CKDG<h
kk:you renew {D} 	@B/TV]
kk:you rent {D} 	X6UG9J
kk:you send {D} 	=ADH[W
kk:you starts {D} 	=T/E[Q
kk:you subscri {D} 	T:b9:B
kk:you tell {D} 	5^3B6e
kk:you visit {D} 	AE5HSZ
kk:you we {D} 	Y4K5;X
kk:you week {D} 	aFYH?E
kk:you year {D} 	*8N>;h
kk:you {D} 	86J7Ql
kk:you {D} by	KL=OGf
kk:you {D} from	DF8Gs.
kk:you {D} if you	:HOI7b
kk:you {D} money	4%/<cg
kk:you {D} not you	;IWF=V
kk:you {D} we	9@7C_X
kk:you {D} you	B<=@Ep
km:	KDN@Kv
km:after	D=_WIJ
km:after money	NH;KaI
km:after not	WM]c:.
km:after we	CYA;UW
km:after year	FMJY>X
km:after you	KD^9HI
km:already	"GAFA|
km:already not	@B@UXY
km:already paid	0L[GEg
km:already you	=aVN?G
km:amount	a:;<FV
km:amount money	MLVD>R
km:apply	*D]9US
km:before	G'.Had
km:before you	U?YaY4
km:bill	BM>;Ie
km:bill money	6CLFFl
km:born	FMIMCe
km:by	;D5@Hw
km:by closed	KKLMDd
km:by pay	;MJMDi
km:by we	>I<L>n
km:by you	2FUY<Z
km:can	=;?LUd
km:can not	UL]D=F
km:can we	5K9TaG
km:can you	;H2@Wf
km:cancel	;2N_"f
km:cancel you	TJ:N;Y
km:closed	B5";Jv
km:closed we	?F;FaO
km:contract	KDRW:Q
km:cut	L;Q:B^
km:dated	TDaK.N
km:day	LCM<SU
km:day you	JAhHV6
km:debit	:h9K;[
km:debit money	8f.YDA
km:debit you	BFaBFH
km:deliver	:>-=/|
km:discount	SC[@.T
km:dunning	V?N9SL
km:ends	19LBLk
km:ends dated	FM1LGo
km:ends not	DM7]aD
km:ends you	2@p:1?
km:form	I?=4dP
km:free	%>6M+~
km:from	L=T=VS
km:from by	LNEOGc
km:from money	WG<KFZ
km:from we	DLdOI<
km:from you	POZB]@
km:goeson	77RJXT
km:goeson you	<=SRXH
km:guarantee	GH4@9k
km:if not	9?XcFI
km:if not you	<JR[PI
km:if renew	9FaHCO
km:if renew itself	NNcKN?
km:if renew year	LJE>Ka
km:if tell	?LKHZP
km:if we	2EaU4N
km:if you	YGD;bF
km:if you not	cVWUM'
km:if you owed	YMBJ5O
km:if you want	UKWIW1
km:instalment	YXDC2P
km:insurance	E5^L-S
km:insurance premium	<M[MJW
km:insurance you	?KVKFR
km:itself	VPQ1XE
km:itself renew	JLbFIB
km:lateby	YJ@c<J
km:lateby day	WAPaQ;
km:lateby trial	CCfH?=
km:lateby you	JGSf<5
km:leave	B3Df8^
km:money	dC<A9a
km:money by	aEKLIF
km:money closed	kGFIG6
km:money debit	]<7AIR
km:money from	3[FLA[
km:money month	M*FCBf
km:money paid	"DIKK~
km:money pay	aIKNLC
km:money received	1JKNMn
km:money we	ECAMDd
km:money week	;?6ITc
km:money year	RCd?5=
km:money you	[aEE9H
km:money you debit	Z_6F?J
km:month	aOK:?Q
km:month after	aT^LA5
km:month premium	FKJNNc
km:must	+;a/K]
km:new	EQO6Fa
km:not	Q+FT=e
km:not by	]N?MKH
km:not cancel	NDQSX@
km:not day	cNWJB7
km:not debit	7CRM;e
km:not dunning	VI8?@X
km:not ends	YNXKV=
km:not goeson	?GeF?O
km:not if	SFQL3T
km:not money	FI6_@W
km:not must	Z;7CeG
km:not new	RJ^H@D
km:not paid	x@7FE.
km:not pay	AB/7Gm
km:not premium	iNKHM>
km:not received	8L7F<s
km:not renew	;Ha:g8
km:not tell	OHRV:Q
km:not we	aH6M<a
km:not year	[N?GUP
km:not you	O-5cSM
km:notice	MFg:BB
km:notice month	JKb<FF
km:owed	b>D9>Q
km:owed money	W@KKFR
km:owed we	DMAMIf
km:paid	29XC(u
km:paid before	UK;HE[
km:paid by	JHaMMG
km:paid by owed	KIbNNA
km:paid money	dJILCC
km:pay	j7"89a
km:pay debit	_?AJLK
km:pay from	8MAOKl
km:pay money	aG;E7Q
km:pay not	BLBEBf
km:pay you	YE%OQV
km:period	a<BE7R
km:permit	+PJ@1l
km:please	b<H=WE
km:please not	XGTF6T
km:please we	ML=GFa
km:please you	NF_HW?
km:premium	,DTA1p
km:premium money	.EVLKi
km:price	B:#9Gs
km:price money	5F?LAr
km:received	'7YK,r
km:received you	<L_LHN
km:refund	NEQ8PR
km:renew	5Li[-A
km:renew itself year	NOcGOB
km:renew unless	NMSZL<
km:renew year	HJbSDB
km:renew year cancel	NOdKN@
km:renew you	4]aUDB
km:rent	.,NK-}
km:rent money	C9c?=[
km:send	:>><ga
km:send you	FH6?Se
km:starts	F?Z@8U
km:subscri	U4^G-M
km:tell	0<3YYh
km:tell you	T@WLOF
km:thanks	A:EC:p
km:thanks you	9CMFAl
km:unless	Z>Rc:>
km:unless if	FIi=D9
km:unless if you	JJd>L@
km:unless renew	SMMZJ@
km:unless we	OKSTU0
km:unless you	<IU_1]
km:valid	.=M7.n
km:valid by	NN?KKc
km:visit	7;>=Bu
km:want	T@HJ>a
km:we	KP;=Pd
km:we before	>CW9:c
km:we can	UJE<]M
km:we can you	=N^LDZ
km:we cancel	YKB=b:
km:we cancel you	YLDAa?
km:we closed	XK@G7Z
km:we debit	aV1CBG
km:we debit money	Y[:FFH
km:we dunning	aH@EZ6
km:we ends	IMBKFc
km:we ends you	KNCLGa
km:we lateby	SJ@J@U
km:we leave	aI@[J6
km:we money	Uq&U&6
km:we money you	bU8DG@
km:we must	ZGL=9T
km:we must you	6KEFCj
km:we new	U[J>=U
km:we not	5?U^ZH
km:we not you	MJa[U0
km:we offer	SN[IZ6
km:we pay	WG?AWL
km:we received	JFJA<d
km:we renew	IK4XHh
km:we send	TIN;PN
km:we tell	=FF>Gg
km:we tell you	KJCC8f
km:we within	>H<NXT
km:we year	JBa<8N
km:week	@9>O"v
km:within	Y;?HXQ
km:year	L47GbY
km:year money	8K[c<>
km:year premium	<KA]AZ
km:year renew	IIA@<f
km:you	BGJFMd
km:you after	LC;GBg
km:you already	8EDBDh
km:you apply	4H-?[f
km:you before	>COHBd
km:you bill	>agGT5
km:you by	7DS]aB
km:you can	QESYS:
km:you can not	FMTK?Z
km:you cancel	YC^:6M
km:you contract	T@QaM;
km:you debit	XaY3K9
km:you form	AKbFX9
km:you free	;GP[<S
km:you from	_CPC7O
km:you goeson	:GXKC^
km:you if	;JS>aK
km:you insurance	aDEY1P
km:you insurance cancel	nJA=F5
km:you insurance renew	=M?i:A
km:you lateby	UF?H:_
km:you leave	?KoIS0
km:you money	IRZ@AO
km:you month	-G7SFm
km:you must	NFcE=H
km:you new	?XF9Qa
km:you not	*NeR*O
km:you not insurance	DLnIL3
km:you not must	0J9IBt
km:you not pay	YFJaGC
km:you not you	=BK::j
km:you owed	4]9LGa
km:you owed money	9LMOMh
km:you pay	U:CG+b
km:you permit	aHEJHG
km:you price	AC^==T
km:you received	,ATC?i
km:you refund	FIEJEa
km:you rent	NF3aXJ
km:you send	ZLIM;Q
km:you subscri	]6BGaH
km:you tell	>G^Q:Y
km:you want	OF8DXa
km:you want leave	LNEaCL
km:you want renew	NNG:bJ
km:you we	I:>aJ^
km:you year	(YTU/a
kn:	I=B:C~
kn:after	U;]@EK
kn:after you	<HIHD_
kn:already	E=OIMZ
kn:already by	>@<ZDa
kn:amount	FU1A:k
kn:amount before	cT9=3C
kn:amount by	f<6=0N
kn:amount debit	9aMNNS
kn:amount lateby	aD=;<N
kn:amount money	N7<II]
kn:amount money by	oNMON2
kn:amount money owed	oLNOM4
kn:amount not by	iIGCG5
kn:amount owed	gA>I7A
kn:amount pay	;IeMMS
kn:amount pay by	jNION9
kn:amount pay money	cMOOP;
kn:amount received	BJMNNa
kn:amount you from	>^NNOF
kn:apply	D;?D"|
kn:apply before	>L@IVZ
kn:apply by	EES<[L
kn:apply from	GH:MHp
kn:before	J6RLcI
kn:before by	dGM=6K
kn:before debit	>aELGP
kn:before ends	UH?=F_
kn:before lateby	NC8JPX
kn:before not	@O^GFU
kn:before we	Ya4ZO8
kn:before year	DFaB;O
kn:before you	eQ<COF
kn:bill	<L0DAx
kn:bill by	SD2VYJ
kn:bill dated	=GOHGc
kn:bill dated owed	[MIM@H
kn:bill ends	M<7GDb
kn:bill from	IMEOMd
kn:bill money	[2ELLO
kn:bill money ends	MZ=MNJ
kn:bill money owed	>IMNKd
kn:bill not	FNJNMa
kn:bill owed	<HEI6k
kn:bill period	7DIE[Z
kn:bill period from	NOCOOa
kn:bill you	MM6HO[
kn:born	CD=G@|
kn:born before	INHNFa
kn:by	T>TP[G
kn:by after	GK2EaU
kn:by already	E2XSDN
kn:by before	VK;Eg1
kn:by dated	nL^LI-
kn:by day	6M=L]d
kn:by debit	.ADMLt
kn:by ends	XIIB=V
kn:by from	CJ_K:I
kn:by lateby	LDaL<P
kn:by money by	bJIMKA
kn:by owed	7dKK@G
kn:by we	M=aG?S
kn:by you	aP3H4J
kn:can	<1=2Op
kn:can after	9GXJ=W
kn:can by	KARMe8
kn:can from	6CLD"l
kn:can lateby month	JMdBLC
kn:can pay	lLAKK5
kn:can trial from	KN>NFd
kn:can we	PG?C3i
kn:can we by	lOMJ?5
kn:can you	_EKI8K
kn:can you by	XE[PM2
kn:cancel	"(fu"B
kn:cancel before	2BAh,K
kn:cancel by	">"{a0
kn:cancel can by	CKIfO1
kn:cancel lateby	>K>j@?
kn:cancel month before	IMc;CG
kn:cancel not by	IL;Hd;
kn:cancel we	7DhPD5
kn:cancel you by	OL2eX;
kn:closed	";JA>{
kn:closed amount	7IJMKl
kn:closed by	UCF4[O
kn:closed day	Q?7FQU
kn:closed from	DG=J=s
kn:closed from already	JK0H5x
kn:confirm	QA4BPY
kn:confirm you	HF?JdB
kn:contract	/<bF1Z
kn:contract by	)DHWWQ
kn:contract cancel	GJeGK>
kn:contract dated	DKJEIa
kn:contract ends	9DT<CZ
kn:contract form	SE7E<f
kn:contract goeson by	LNq?K/
kn:contract rent ends	INiMN9
kn:contract starts	KH&CFz
kn:contract year ends	JLoLK/
kn:contract you ends	HNhMN8
kn:cut	P4O=7a
kn:cut by	IHV?=T
kn:cut you	bF9FFG
kn:dated	SCBECj
kn:dated amount	7YDDEc
kn:dated born	HJELJn
kn:dated by	[MWF;F
kn:dated debit	WV@J?F
kn:dated ends	WBaDB;
kn:dated insurance	KMBKLa
kn:dated lateby	jG/T>A
kn:dated lateby pay	fAEDI?
kn:dated not	hMFMB<
kn:dated notice	FMAKJk
kn:dated owed	gC6DT4
kn:dated owed refund	IJMNIa
kn:dated pay	V@EJHQ
kn:dated premium	VFCJ<T
kn:dated refund	?KALi;
kn:dated send	DMENDh
kn:dated starts	MNENLa
kn:dated tell	CK=IHk
kn:dated trial	MOFOIb
kn:dated visit	>KAMaF
kn:dated you	%AYa7K
kn:day	K6QDEa
kn:day before	[_;F9I
kn:day by	eAM@S<
kn:day ends	1DLIAa
kn:day from	>I?G7n
kn:day we	8HVC4_
kn:day you	1E7I^_
kn:debit	L~-73:
kn:debit before	3[9G3i
kn:debit by	K-K/Oa
kn:debit ends	P1lFA8
kn:debit from	.3;JHx
kn:debit leave	7:hE?C
kn:debit money	Ak5DE@
kn:debit new	>nBIA2
kn:debit paid by	aMVNL;
kn:debit period	FJ;LMh
kn:debit year	_Y;JFC
kn:debit you	Si'<]5
kn:deliver	?.*8Fx
kn:deliver by	9DH>Ff
kn:deliver you	FJ<[d9
kn:discount	:S@HM]
kn:dunning	NH9<Dd
kn:dunning by	RHa<GH
kn:dunning tell	9L[MHN
kn:ends	R<q;0M
kn:ends amount	e?<IH?
kn:ends by	.<PJW[
kn:ends contract	=C]]B2
kn:ends dated	.AsA@6
kn:ends day	PDcaA7
kn:ends from	9CaKDM
kn:ends insurance	KMnMN2
kn:ends valid	AHNH=V
kn:ends year	=]aCBA
kn:ends you	aLR64F
kn:form	Z>*0Be
kn:form before	.E^8WJ
kn:form by	8A)YhI
kn:form dated	EK@KEg
kn:form ends	aJ@IHS
kn:form money by	pJFH/:
kn:form you	4IaDV>
kn:free	&3cAUA
kn:free by	H?8UYO
kn:free cancel by	CG70aN
kn:free you by	bIO@4J
kn:from	1F?C3~
kn:from already	4>XKb?
kn:from by	;AO[QT
kn:from ends	=L[IKK
kn:from money	7WHM=a
kn:from we	g<@@=G
kn:from you	da:@-A
kn:from you by	aAaWW*
kn:from you debit	e<;LKO
kn:goeson	/ANEL_
kn:goeson by	GDr%,G
kn:guarantee	1<^71P
kn:guarantee by	*:n4,F
kn:guarantee ends	FKdMK=
kn:guarantee you	@DVJBP
kn:if	HEE/Qa
kn:if already	]Z1?8S
kn:if before	Q?5?NZ
kn:if by	Z;)VYG
kn:if debit	>gCJH>
kn:if debit you	S[HKI;
kn:if lateby	G<c<8G
kn:if not	F@^B-]
kn:if not by	FFId6W
kn:if renew	4X=3;h
kn:if tell by	>H64a^
kn:if we by	lCKNG:
kn:if you	6X?2Bh
kn:if you before	3IP=0l
kn:if you by	'D"aTf
kn:instalment	V^=?4P
kn:instalment by	]=T=R;
kn:instalment ends	SUAI=R
kn:instalment from	@EIMLc
kn:instalment money	h-?KKH
kn:instalment money month	CHJMNb
kn:instalment money owed	hKNON:
kn:instalment owed	LRBJ9Y
kn:instalment pay	<^LOLT
kn:instalment premium tell	@LNONc
kn:instalment you	6;YKFY
kn:insurance	09c;%_
kn:insurance by	NGe?P<
kn:insurance cancel	9JaWE?
kn:insurance dated	;IDIEf
kn:insurance ends	9If@CG
kn:insurance ends by	INgLI9
kn:insurance from	;@ZHFO
kn:insurance leave	>Ea;?I
kn:insurance paid	>K?LJi
kn:insurance period	FIgDG=
kn:insurance renew	35;?Go
kn:insurance renew itself	IK8CLk
kn:insurance starts	AH+G=t
kn:insurance you	@JcIAB
kn:insurance you ends	@MrNK3
kn:itself	M^@-.Y
kn:itself lateby	BJ=;k5
kn:itself renew	EC0eDT
kn:lateby	W-@aQL
kn:lateby by	c<_1>A
kn:lateby dated	PEWHi2
kn:lateby dated not	gMGMB=
kn:lateby dated pay	aMKNL@
kn:lateby day	P7aR=G
kn:lateby day we	;JYD6Y
kn:lateby day you	5F?JaO
kn:lateby debit	4I:@<f
kn:lateby month	9DYT>a
kn:lateby pay	U4:8AU
kn:lateby we	;GAI?j
kn:lateby you	@FPK>Y
kn:leave	.%rQ?K
kn:leave after	;FRGBX
kn:leave by	:SaZFD
kn:leave from	BI4IBq
kn:leave starts	IJCKFc
kn:leave we	F=7@<k
kn:leave you	feH89-
kn:money after	IbENMD
kn:money before	X2O94S
kn:money by	qCMA,@
kn:money by lateby	BLMJNa
kn:money by owed	@PNNKZ
kn:money ends	gNTFE2
kn:money ends you	HfDOM<
kn:money from	JB4GGg
kn:money from you	LR>KLT
kn:money if	5IBGGk
kn:money if by	fMPNG?
kn:money lateby	oA655@
kn:money leave you	4WGLNT
kn:money month	9aDJMO
kn:money month by	J<7LLe
kn:money month lateby	]6@MLP
kn:money month starts	[^GNO9
kn:money must by	UIDY6I
kn:money not	VE:=>W
kn:money not by	mIA7G>
kn:money owed	Y7DK<U
kn:money owed by	kBAJ@>
kn:money paid	2;[KLd
kn:money paid by	=KAMMg
kn:money pay by	@EHJIf
kn:money pay you	9LNPOg
kn:money please by	lKII<?
kn:money received	.AFKGu
kn:money starts	j:KON9
kn:money we	bG:JED
kn:money we by	VBO@RL
kn:money you	a45B3X
kn:money you before	lCDG7;
kn:money you by	";M?/~
kn:money you debit	._.FH[
kn:money you pay	D7GNMd
kn:money you tell	1bHKMW
kn:month	QNOA;U
kn:month before	6IqF70
kn:month by	G:g;7H
kn:month debit	Xa@GH4
kn:month ends	U>cB@=
kn:month from	SD=F@h
kn:month if	]?LHCP
kn:month if lateby	LLdLL=
kn:month lateby	U5T<^F
kn:month leave	DFcLKC
kn:month money	.H@KKo
kn:month new	RJ7J;a
kn:month starts	WYHB?L
kn:month you	US;F[M
kn:must	k2U0"J
kn:must before	JFa4@L
kn:must by	M<T^Z2
kn:must ends	9I6?Gl
kn:must lateby	b<=Qa*
kn:must money by	pLFID5
kn:must not	5bU0TW
kn:must paid by	XK?MEN
kn:must paid not	hNKLJ>
kn:must tell by	8LNVQO
kn:must we	K?3Z3Z
kn:must we by	WEYNN@
kn:must we lateby	aM?YA=
kn:must you by	BISW.Y
kn:must you lateby	ELCK0e
kn:new	MQ)6Wa
kn:new amount	2[AJIY
kn:new before	J?T9RQ
kn:new bill	3R7F>c
kn:new bill dated	XEbIF9
kn:new by	B4]0WK
kn:new closed	NLFOFb
kn:new day	ZU4E5R
kn:new debit	Jj0E65
kn:new deliver	8F7K9v
kn:new ends	[1NA:P
kn:new from	GB@K@q
kn:new lateby	K?a8[+
kn:new owed	5HR>cH
kn:new pay	c/BJGD
kn:new pay money	a-FLIM
kn:new price	Ab=MJH
kn:new rent	=[7K>[
kn:new starts	CE9K>t
kn:new visit	8:>GY]
kn:new you	:97YaS
kn:new you by	aM:GFJ
kn:not	D8CE>u
kn:not after	SA[@6H
kn:not before	M=QUHP
kn:not by	d<E]AB
kn:not cancel	:ELaBH
kn:not cancel by	=JAh?8
kn:not closed	AHdMAE
kn:not dated	[I?GFM
kn:not from	;[XB=J
kn:not from you	LMENAh
kn:not lateby	LL?f?:
kn:not owed	QJ<K?^
kn:not paid by	rL-DC8
kn:not pay	j>>GH8
kn:not pay before	1F5=?u
kn:not pay by	PJY8>Q
kn:not received by	XJEA:a
kn:not renew	:DWaCC
kn:not we	S[XCD>
kn:not we by	PJ5T[H
kn:not you	D9?3cW
kn:not you by	HK0a^6
kn:notice	K=E7T^
kn:notice by	?L8q43
kn:notice dated	CLCCHm
kn:offer	7:9B=t
kn:offer by	4C27Tg
kn:offer ends	8A=E@i
kn:offer valid by	EK.BBq
kn:owed	SH7?fJ
kn:owed after	OKGF?V
kn:owed amount	iOCFD5
kn:owed before	6FaC1a
kn:owed by	YVZIB@
kn:owed dated	eR5FIE
kn:owed dated amount	~JNNJ"
kn:owed ends	MaVF?@
kn:owed from	T3EMFi
kn:owed lateby	EMGMHa
kn:owed money	B;IJGe
kn:owed money by	gMMOJ6
kn:owed money owed	Q>DNEZ
kn:owed not	LJ]@7V
kn:owed paid	;OJONf
kn:owed refund	@ILMHd
kn:owed renew	?FWCBQ
kn:owed we	>V^La<
kn:owed you by	9JBL=k
kn:paid	30XC>q
kn:paid after	YJ;GFQ
kn:paid before	jD7?=?
kn:paid by	eCM=4I
kn:paid by debit	3CCMMp
kn:paid debit	=RDKJW
kn:paid money	,GBNLw
kn:paid not	iNJLJ=
kn:paid owed	2CILFn
kn:paid pay	6GKNMk
kn:paid subscri	UG7EK[
kn:paid you	:D6LGw
kn:paid you by	8KZJD]
kn:pay	fG-<1V
kn:pay amount	S@GIHR
kn:pay before	^@+6%Y
kn:pay by	oBA@0O
kn:pay by dated	kOOOO5
kn:pay dated	E=>HIa
kn:pay day	aGHLJE
kn:pay debit	>kCKH3
kn:pay ends	X=ZKGC
kn:pay from	0LBMJu
kn:pay instalment money	vJMOO+
kn:pay lateby	^>/COI
kn:pay money	Y]CGH?
kn:pay money before	XJF@KO
kn:pay money by	a]GHJ8
kn:pay money lateby	eNMIN=
kn:pay money owed	hHOPN<
kn:pay must by	mHEEF2
kn:pay not	bD7<8O
kn:pay owed	[48F1R
kn:pay owed dated	O=JLFV
kn:pay period	<L<LMo
kn:pay received	2BKKIr
kn:pay starts	7^GN<T
kn:pay we	r?BMF1
kn:pay we by	[EB@9Q
kn:pay within	>JINJd
kn:pay you	Q2;@3a
kn:pay you by	WE-6"a
kn:pay you money	n>KNN6
kn:pay you not	NL=GB]
kn:period	;CON>j
kn:period already	_I+IFM
kn:period bill	EJCKHh
kn:period by	V?PM;T
kn:period from	7I^KIL
kn:period insurance from	BChLK=
kn:period money	?;BLMe
kn:period owed	fKNNJ:
kn:period starts	9E<BAt
kn:period you	DJ1MMu
kn:permit	<BLH,h
kn:permit by	/Da>c?
kn:permit ends	6BSE6Y
kn:permit ends dated	LNbMN>
kn:permit from	@H]KBJ
kn:permit owed by	6IqG04
kn:permit valid	DJbJE@
kn:permit valid by	EM}LG"
kn:permit you	5GjE5@
kn:please	G=1@_U
kn:please before	VFUOY6
kn:please by	N@HVg"
kn:please money by	rLEMB0
kn:please not	AN]CW4
kn:please pay	jJMMM8
kn:please pay before	rIHHA+
kn:please pay by	zIJJD/
kn:please pay you	jKLM>:
kn:please send by	KOIMf8
kn:please tell by	OJ86H]
kn:please we by	ULa;B)
kn:please you	V:7BHW
kn:please you by	?L0@o=
kn:premium	eH?7<I
kn:premium by	R>95Eb
kn:premium from	HFDHDl
kn:premium money	Y+?JKY
kn:premium money owed	mIFNN4
kn:premium money paid	2EGOOo
kn:premium owed	J=8G2c
kn:premium tell	@LNONc
kn:premium you	cX?KC=
kn:price	ALL1>d
kn:price by	48P7Hd
kn:price by already	KL8KAj
kn:price from	LGDKHe
kn:price money	34CMNr
kn:price owed	^BDN@J
kn:received	"BM@H}
kn:received after	SC<IFR
kn:received before	SI0[6S
kn:received by	eDDHQA
kn:received money	2GMNNo
kn:received not	dIEB@G
kn:received thanks	6NNNLm
kn:received you by	lJA@6>
kn:received you money	4CLOLm
kn:received you pay	:CFKKj
kn:received you tell	LK=GEg
kn:refund	">+CWr
kn:refund amount	;KJJ@f
kn:refund by	ZK=I:S
kn:refund money	K9^MLO
kn:refund you	2C?NKt
kn:renew	=U?U5b
kn:renew by	B<ZZCE
kn:renew dated	9Ca9DF
kn:renew from	JG;HEi
kn:renew itself	D8?8Fk
kn:renew you	@<W<ZJ
kn:rent	8HP59b
kn:rent by	8Cd0YG
kn:rent contract	MN@NLd
kn:rent ends	5CME@a
kn:rent from	;FBMIl
kn:rent month starts	6GQLIX
kn:rent owed	eD=KS;
kn:rent starts	;G?E>k
kn:rent starts dated	GNANLa
kn:rent we	<a9LE^
kn:rent year from	?N:NLl
kn:rent you	cDLIEF
kn:send	0203Nx
kn:send before	BDK:VS
kn:send by	SB7Fg>
kn:send form by	*I;XM^
kn:send money by	YBFJ/P
kn:send owed	9@DL[W
kn:send we by	KM9Vb.
kn:send you	DC;I2m
kn:send you by	&HI=q<
kn:starts	9<%>^u
kn:starts by	LCfD1D
kn:starts dated	7HPKBa
kn:starts ends	:HtIF-
kn:starts from	:G]E>L
kn:subscri	/IZKEZ
kn:subscri before	8H4CZe
kn:subscri by	I:WVFH
kn:subscri cancel	IKaEJB
kn:subscri dated	?K<GIk
kn:subscri ends	0Aa;AM
kn:subscri from	JI<LKd
kn:subscri goeson by	MNmDK3
kn:subscri if renew	H@W=FW
kn:subscri not	>KR_?A
kn:subscri renew	<[55;_
kn:subscri year	>GXFDP
kn:subscri year ends	MMbNN>
kn:tell	IXN-9d
kn:tell before	J>BXLU
kn:tell before we	@LB^V?
kn:tell by	.:F^aM
kn:tell dated	>L@HBp
kn:tell ends	aJYJF<
kn:tell from	DJaI>L
kn:tell lateby	2GTZO?
kn:tell not	5HMaLQ
kn:tell pay	uHNMN*
kn:tell we	W>8?ZQ
kn:tell we before	9J6Oi3
kn:tell we by	"EEmRA
kn:tell we lateby	:LSaO9
kn:tell you	a?KB>U
kn:tell you after	9N>KEm
kn:tell you before	BKW;c5
kn:tell you by	2I+Pa[
kn:thanks	.KEKCx
kn:thanks you	:MINFm
kn:thanks you money	uCMNO,
kn:trial	*<=AMp
kn:trial by	;K]CLJ
kn:trial from	KN>NFd
kn:trial owed	BG[KZ1
kn:trial premium	EGdLJ<
kn:valid	"7d5%W
kn:valid already	CLfMK=
kn:valid by	>Ca94R
kn:valid by already	[HO95P
kn:valid from	ECGJCa
kn:valid you	CKaKCD
kn:visit	<4"=Yp
kn:visit by	VDH:XG
kn:visit from	HMBMAg
kn:visit we	7JBJMd
kn:visit you	P@@ARU
kn:want	Z;(37a
kn:want by	WBBNd5
kn:want tell by	5KTPTR
kn:we	aP0=2i
kn:we after	dCGG4I
kn:we amount	XaIKI<
kn:we before	BB:QiF
kn:we bill	6HFLHq
kn:we by	K=>YaH
kn:we by owed	EfNNH5
kn:we can by	gJCYB@
kn:we closed	>I>K:o
kn:we debit	]_AEJ9
kn:we ends	*G;GDp
kn:we from	-i1F9X
kn:we from you	h2JLMB
kn:we leave	8HCICh
kn:we money	?WaAGL
kn:we money by	eIGKEA
kn:we money you	4=KLLk
kn:we must	JK]K<L
kn:we must by	cK5UL7
kn:we new	f89G7O
kn:we not	L;Q<Db
kn:we owed	=BBF9s
kn:we pay	6?AL@p
kn:we pay by	FJCJAa
kn:we pay you	3EJMKn
kn:we please by	YLOY@@
kn:we received	3]KIFS
kn:we rent	>I[LCM
kn:we send	MFZF<Q
kn:we send by	9JEJ4o
kn:we starts	8FCIbS
kn:we tell	N?KQHW
kn:we tell before	DHQXR9
kn:we tell by	7FUSON
kn:we tell you	AM@LHh
kn:we visit	aA?FRF
kn:we year	_GbK8;
kn:we you	ATD<XT
kn:we you before	7J+__H
kn:we you by	]@V'q#
kn:we you debit	_;:MJK
kn:we you form	HNKOLa
kn:we you from	ILCNGg
kn:we you lateby	DG:X>Y
kn:we you tell	KK>MJe
kn:week	Y6J9CW
kn:week before	]Kf;96
kn:week by	SG5@S_
kn:week ends	7LJMEc
kn:week from	DJELDm
kn:week starts	:GQHTS
kn:within	M>EV=W
kn:within by	KG?F]M
kn:within week by	aK=E6R
kn:year	E@O1Be
kn:year before	=<,SdN
kn:year by	Y8SDPG
kn:year debit	:aHNKO
kn:year ends	DDgE?H
kn:year from	0F?HCr
kn:year insurance	JU6LHf
kn:year money	bS4LIB
kn:year owed	dF@HV2
kn:year starts	WI=NJQ
kn:year we	:^;GDV
kn:year you	J?[F[A
kn:year you by	KIXQ-Y
kn:you	NDJ9Sd
kn:you after	P>gD9J
kn:you already	9>HEVY
kn:you amount	+Y?LFc
kn:you amount by	gHFGD;
kn:you apply	7ESK3_
kn:you apply by	MLaF[@
kn:you before	O2D:gG
kn:you bill	GV?ID^
kn:you bill by	TJ:Za;
kn:you by	G=VVUL
kn:you by already	:Is:/8
kn:you can	:C>3Qj
kn:you can by	:Dd(GO
kn:you can from	CMCI6r
kn:you can pay	hLAKK:
kn:you cancel	6A4_5d
kn:you cancel by	@I5]ET
kn:you cancel lateby	INCaKG
kn:you closed	TERW;L
kn:you contract	7EjS7;
kn:you contract by	<K+g9b
kn:you contract ends	>HHBFa
kn:you contract starts	LJ,GJt
kn:you cut	-AFGTa
kn:you dated	Z@,C6^
kn:you day	@FUDKa
kn:you debit by	U7=E2^
kn:you debit ends	B:VGCU
kn:you deliver	DDaE2Y
kn:you ends	G;m=L9
kn:you ends by	bKNDGG
kn:you form	PVCE)_
kn:you form by	:KA@Bj
kn:you from	SZ4B2^
kn:you goeson	9<]@7Q
kn:you goeson by	8KlG4D
kn:you if	.9KEHi
kn:you if by	6KUG>e
kn:you if you	;C@HdQ
kn:you instalment	MMhC@@
kn:you instalment money	5DLOOk
kn:you instalment owed	oIJNE3
kn:you insurance	C<XBAS
kn:you insurance cancel	>LdKJD
kn:you insurance ends	@KpAH5
kn:you insurance leave	BGW=CQ
kn:you insurance renew	:=ACIf
kn:you lateby	G5HQ;b
kn:you lateby by	hAc?8,
kn:you lateby day	?AlH?8
kn:you leave	S<d=/B
kn:you money	^^+E;A
kn:you money by	6?[C<i
kn:you money ends	VBaMM3
kn:you money from	>@BONl
kn:you money lateby	gNKKL;
kn:you money owed	<KHNKf
kn:you money pay	1KMONp
kn:you money you	V@CLCT
kn:you month	NTRC?N
kn:you must by	BHY3d1
kn:you must not	:cYA>?
kn:you new	PX*@XK
kn:you new bill	<AKOKj
kn:you new by	<ILIaP
kn:you new owed	;b@NUD
kn:you new visit	JKJOf;
kn:you new you	J@EI]P
kn:you not	H9TGZM
kn:you not before	?KdZ6A
kn:you not by	=HNDSZ
kn:you not you	;?W>8W
kn:you owed	C4SG%m
kn:you owed by	WEGDh%
kn:you owed money	3ELNOn
kn:you paid	0F=KFu
kn:you paid by	/?dJBa
kn:you paid money	=NNPOd
kn:you pay	UL3@9[
kn:you pay before	OG8C3Y
kn:you pay by	qEc@7(
kn:you pay lateby	iHA>:@
kn:you pay money	H<HNN^
kn:you period	MFYb8;
kn:you permit	ROJV7T
kn:you permit by	@HdDf%
kn:you permit ends	DJjKC=
kn:you please by	YI@Cb8
kn:you premium	g@AGG=
kn:you premium by	iMIFC8
kn:you premium money	A;CLLf
kn:you price	=FaCIK
kn:you price by	aKIK=P
kn:you received	=BXHaB
kn:you received by	PK4BOZ
kn:you refund	AKBF;j
kn:you renew	8<JMR[
kn:you renew by	ALOM4a
kn:you rent	^/PBTF
kn:you rent by	4L^H:M
kn:you rent ends	@KILJa
kn:you send	<?7AXb
kn:you send by	ZJ4Cc<
kn:you send owed	9BGMWZ
kn:you starts	:S,EZW
kn:you subscri	L3a05O
kn:you subscri ends	:HZEHN
kn:you subscri renew	@c3?HR
kn:you tell	%YF;Ub
kn:you tell before	LM<Kh5
kn:you tell by	HF:dW@
kn:you trial ends	FJjMK6
kn:you valid by	DKlB2?
kn:you visit	F@,CZV
kn:you visit by	>L^FKS
kn:you visit you	cHCJNE
kn:you we	R.J23c
kn:you we by	4DT<_O
kn:you we from	JFDOEg
kn:you we you	>A6HT_
kn:you week	XERD8M
kn:you year	H7[?7Y
kn:you year by	9KRI?a
kn:you year ends	EGuJD,
kp:after	KCW;YP
kp:already	?LPKJ[
kp:amount	Z]=@FP
kp:apply	Y?'ETb
kp:before	aCX6QC
kp:bill	vG1>9T
kp:born	"8J@Mo
kp:by	UOO@MO
kp:can	a5LDTQ
kp:cancel	"PFCBx
kp:closed	L4CAeO
kp:confirm	"4EA6~
kp:contract	DI]]O<
kp:cut	WY96OW
kp:day	??N4_Z
kp:debit	IdYYB>
kp:discount	9<<HOn
kp:form	CSDJdF
kp:free	5H0XQl
kp:from	?MaHSK
kp:goeson	,mKoK9
kp:guarantee	"9o6GM
kp:instalment	uXNDD*
kp:insurance	BSiN4K
kp:itself	>lE];D
kp:lateby	TMU<RJ
kp:leave	1VHnMK
kp:money	oY8H4P
kp:must	D:T<aQ
kp:new	7_;N[X
kp:offer	'GRDBq
kp:owed	ja6:HD
kp:paid	[MJ;AT
kp:pay	qZ?6NB
kp:permit	/8sJLF
kp:premium	ib?R6;
kp:price	NTIZ=R
kp:received	?AMK>j
kp:refund	-CA8I~
kp:renew	>AUuD=
kp:rent	YG_KC@
kp:starts	=ElGZ9
kp:subscri	MVJlT5
kp:tell	4KDNa_
kp:thanks	2L:?_e
kp:trial	?Qc_I8
kp:unless	N5a4YI
kp:valid	-HeO?N
kp:visit	K;R9cK
kp:want	9IXgJB
kp:week	8]M<gI
kp:within	0KV;aQ
kp:year	<UaUGI
last	EBf;=k
n:!	ODMI5[
n:#	[FJCEa
n:%	M9T?<Y
n:.	NaL>CS
n:;	MB7;V]
n:?	@a;Y<L
n:a	N8TJ9a
n:ab	>N4<Gg
n:abbuchung	W]1D?/
n:abc	:EaICJ
n:abgelesen	BIELIg
n:ablauf	?FfF>A
n:ablesung	FG@NFe
n:abo	FJ_0B[
n:abonnement	<?GW7b
n:abono	);WGCq
n:about	3=PGNa
n:above	PM;MHe
n:abre	@F7I?k
n:abrechnungszeitraum	>J9IDm
n:abschnitt	@NBG_K
n:abzug	dMJIH=
n:acaba	U=q@3&
n:accept	^C8Af2
n:acces	<HhB><
n:accident	<FIKFg
n:account	Oa9O=S
n:active	>GaEAG
n:activity	BL?JHf
n:actual	>GaG;P
n:addebitata	?UAK?W
n:addebito	<u=HD'
n:added	1=8JAw
n:addres	<I/HHl
n:adeyemi	5j@HD=
n:admission	:K>D;k
n:admit	7C]J<N
n:admitt	>J<MCo
n:adult	ABaH9G
n:advance	QC;JEZ
n:af	.fd9M3
n:afschrijv	<cDKHC
n:after	S?[;@P
n:again	P>F@RX
n:agent	QI;CUY
n:agm	OC2B-e
n:agre	LCVA<T
n:agreement	AFJ<Qa
n:ahead	aC;HUG
n:aid	>KBHZQ
n:al	D>QIOW
n:all	aVM=EJ
n:alla	PEdIQ4
n:alle	;BKCUX
n:allgemeinen	IL?GDd
n:allow	OCUE;P
n:als	RIXX9@
n:also	oOAZ<*
n:amount	f5AFAK
n:an	HJJ=Pa
n:ancora	>K_?Z<
n:and	LCb@EN
n:anmeldung	9G0@kJ
n:anno	?CFEXY
n:annual	E=7;Sb
n:annuelle	@@RFAV
n:année	@K[CUI
n:another	J?O=4a
n:answer	1L?28r
n:ante	]1DSb7
n:antrag	CI9E]S
n:anual	0DhE:D
n:any	T<AMMU
n:anyone	>NHMFg
n:apertura	AL=GXX
n:app	MC.T^A
n:appeal	,I:=[[
n:appear	;LCK8n
n:application	1G0F[_
n:apply	;I8J:n
n:appointment	3BNGVQ
n:approv	2BNCW^
n:apr	aB?E=D
n:aprè	AAfS5A
n:are	h9H;IL
n:area	LMGOEb
n:arequipa	BE>KCc
n:around	7;JE.p
n:arrear	HCDH<a
n:arriv	F@2A.x
n:arriva	WEYF@O
n:arrival	5<.Ch@
n:arrive	A9R;Ac
n:as	1MVEDa
n:ascensor	bILJI>
n:asked	RG4E4]
n:assessment	IH8HMa
n:at	J>BA=n
n:attend	ZJCI:U
n:attiva	HLdGBH
n:au	L?VI?Z
n:auction	2J=L=u
n:auf	09g<8N
n:aura	BbCJXA
n:aus	,AVGGc
n:ausgabe	@@8KBk
n:australia	BMOL@a
n:auszahlung	(9?H7z
n:auto	PaGaC4
n:automatically	Y8A:F]
n:autopay	3l?EE:
n:autumn	I>ZDCP
n:aux	>QYE>M
n:available	6ATA=_
n:avant	T1I]Y?
n:avez	[FIG].
n:avis	FBAC?j
n:award	[BLD4P
n:away	I5M=E]
n:año	LKaCNE
n:b	=2^@OO
n:baby	FE=H3k
n:back	F>A?[Y
n:bail	@HfDE?
n:baja	>F_a4A
n:balance	GLLH@_
n:banco	[e;E@4
n:bank	Mn%AHM
n:bar	5JDK>q
n:be	FM[=CX
n:bedingungen	LL:GHh
n:bedrag	^@5;2W
n:before	C:V@WW
n:began	5D/G?{
n:begin	=@"DUk
n:beginn	L7,BDi
n:beginnt	CI9KCl
n:begint	C@>FdD
n:begleichen	mHIFL4
n:behandlung	ALFNLd
n:bei	UGZ:JF
n:beim	OGBF>_
n:being	P>ZJ9P
n:beitrag	5_EKEU
n:bellinzona	aG8F@Q
n:below	F]>IUK
n:benefit	N@]IEI
n:bereit	@FYJAX
n:bescheid	IIDKDe
n:betaal	hKJA=<
n:betaald	R>UA=R
n:betaaldatum	N:BEEY
n:betal	<b.FEU
n:betalen	]@@B?K
n:betrag	fU9:;A
n:between	2FBJLp
n:beyond	<LgID=
n:bezahlt	4BMJIk
n:bien	W>8HBZ
n:bij	8RQ[MF
n:bike	XGBJ=X
n:bill	H@JE<g
n:birth	IMFMJe
n:bis	E:ZTUI
n:biscuit	?JTMI]
n:bitte	fAKUQ"
n:bleibt	CJJD5e
n:blijft	FE4H?l
n:bloccato	@E8GBo
n:block	CL6K_S
n:blood	;C:DVX
n:board	+D8G__
n:boiler	N=QCUO
n:bond	@BXF:W
n:bonifico	T=AC>V
n:book	>>W>Fa
n:booster	?G=J^M
n:born	AG?HCn
n:both	aJ<INS
n:bought	8<4E9}
n:box	D4R:)g
n:boxe	9E?H^R
n:branch	BI=HaR
n:break	KGJ>eB
n:brief	IG9?Zb
n:bring	PF;AJY
n:brought	:FHKZX
n:buchen	Qm@DE(
n:budget	CLHOJd
n:build	@K>MGg
n:bureau	IMKMCb
n:bureaux	HL@XCX
n:busines	[BPB;L
n:but	aLaE9;
n:by	]BBIaG
n:c	PEF<UT
n:caduca	68c@;J
n:caja	AC=H=h
n:calendar	aI8K[<
n:call	K5CLSW
n:came	MF7I<h
n:camp	/A5BfF
n:can	H=-<^_
n:can't	8IgJ8K
n:canada	I>a:7N
n:cancel	-A"uTF
n:cancele	FM@aFC
n:cancell	/6CaMY
n:cancellation	<E5NYR
n:canone	R_8E:I
n:car	CBUC7Z
n:card	FF[;KW
n:care	AE_D9T
n:cargo	LY:B<Q
n:carnevale	KJ@J^I
n:carol	DLFG?c
n:carri	8@IE;a
n:carta	?s=HE-
n:carte	=Z2E?h
n:case	NEFeMF
n:cash	[B<F7U
n:cashier	CMCL>i
n:ce	DIUD>[
n:ceas	AElGB6
n:cease	<DhK@=
n:centre	8LZDOP
n:centro	EH?H_K
n:ceremony	>K@MXU
n:cerrada	GLCJBb
n:cerrado	CF?IAf
n:certificate	<AP?VV
n:chang	P?BG0d
n:change	0?Y@WT
n:chaque	?B7?Si
n:charg	Ib"C=V
n:charge	BQ<4Lh
n:che	66T>VT
n:check	_N[=7E
n:chf	k58D1A
n:chiusa	BJ:G<n
n:chiuso	CH;G=m
n:christma	E@8D4k
n:ci	VAJO[@
n:cierra	?>gB?D
n:claim	KX8@RV
n:clas	9<f;W=
n:class	AI@K<l
n:clean	;CLK:h
n:clear	a<,@:S
n:clerk	TMJM@V
n:client	bC5[9D
n:clinic	2FGFYV
n:clos	Q:V@JS
n:close	C;Tha5
n:club	Q?ULKN
n:clubhouse	UK=LaF
n:co	=DVI[J
n:coach	LF>E:c
n:code	IAWE+R
n:collect	a]#?>F
n:collection	aRIF=>
n:com	cBT=1J
n:come	IHI3Ba
n:coming	S;/D.a
n:commenc	5B4G=z
n:commence	CF0GY_
n:commencement	AH=LBn
n:commission	@IBIAb
n:committee	]I@J3R
n:como	ONLa7C
n:company	@IVMG[
n:complaint	@K?J=i
n:complet	2DbH6T
n:complete	9KLITa
n:completion	TE7J@W
n:compte	A^2aFA
n:compter	@C<I=n
n:con	GKPI@a
n:concert	FC<IGc
n:conclud	8EoD<5
n:conclude	AHiIC9
n:confirm	PI6GcF
n:confirmation	>E@E<i
n:constaté	;MHL@k
n:conto	7d;>7U
n:contract	/BSE7b
n:contrat	:D^4>O
n:contrato	;A@VNa
n:contratto	>DYM>O
n:contribution	LI9F<a
n:contrôle	DI4LBn
n:copy	6HSGDd
n:correct	9FFLHf
n:corso	;9oB4:
n:corte	>HBI:k
n:cosa	^a?CC/
n:cost	BI>HZX
n:council	@GOH9c
n:count	>E:ETc
n:counter	U=KDSL
n:county	MM@MAd
n:coupon	SC5=0l
n:cour	7DXB4_
n:cours	?KDM[T
n:course	6IBJ:o
n:court	Q>S;NO
n:cover	LCXA:S
n:coverage	6BNAE]
n:credit	E;UF4_
n:cross	@JINFe
n:crouch	IJFMHd
n:crown	4G9IeE
n:cs	CLDMIc
n:cuenta	Va2?2H
n:cumple	LFjHK7
n:cuota	ICDIFa
n:current	L<bDTC
n:customer	HM:NKd
n:cut	iF2G5L
n:cycle	:?=HIk
n:d	/?UE;Z
n:d'envoi	?KEKBf
n:d'hiver	HJQM>a
n:d'ici	f1GXN6
n:da	=ZCNXO
n:dag	=?WAZL
n:dagteken	9F>LBs
n:dal	4REMJa
n:dall	IIBD?f
n:dan	=T:Ii=
n:dance	AGCICh
n:dankend	C@IMLd
n:dann	I?JX[>
n:das	_MLa"C
n:dass	ON:HEe
n:dat	YJ;W:U
n:data	?a<>3]
n:dated	ME:F?j
n:datum	N9E;RY
n:day	SFOL>U
n:days	X8X68O
n:dd	RF=L@a
n:deadline	P2*Pk=
n:deal	0A_DBR
n:dear	cCDD@D
n:debit	Sg#;<D
n:decision	4I=BTf
n:declan	AH?@Na
n:declaration	<HSE]N
n:decorrenza	>AUH5a
n:deduction	w<9G;0
n:deine	HL<<Fi
n:del	C9IKNb
n:delinquent	h;0GBD
n:deliver	BE8F]R
n:deliveri	?J@K?j
n:delivery	Q>QB0]
n:della	?GYH?S
n:dem	W;U4BW
n:demand	aIDIEG
n:depart	?K>MYP
n:departure	<G:JQ[
n:deposit	S<6CEa
n:depot	RM=KQZ
n:depui	5C7C:t
n:der	?PPMSP
n:dernier	0<LX/d
n:derrama	ba9JB0
n:derzeit	KGeHGH
n:des	U7AF>Z
n:description	<ELKLi
n:desde	3N";8x
n:detail	(BaCeF
n:devi	FM>G[]
n:di	EB;^e<
n:dica	>HPMXH
n:dicht	GJCJ?e
n:did	7K5JEq
n:die	=F;GNg
n:died	CLHNHc
n:dienstag	:B;AeB
n:dies	C:j[8:
n:diese	TE[>QE
n:diesmal	9YBZHK
n:dinner	DF<FXT
n:dinsdag	UH>AbB
n:direct	+Y6@Rb
n:disappear	7>^I]>
n:discharg	^G3F<]
n:discharge	XI5I6Y
n:discount	[EKF@N
n:disdetta	BE3dKN
n:dit	Y8Y:5S
n:do	g+V9P6
n:dob	9C7H:|
n:document	?J>KX_
n:doe	=I@a[;
n:doen	P;<D0l
n:domain	2CR@Dc
n:domiciliër	;e7A8M
n:donderdag	6;:AhA
n:done	F<G?V[
n:door	:=-T-v
n:dopo	BC3FbS
n:dos	]S>GTC
n:dose	%;4FdZ
n:dossier	CK=NEd
n:down	B@MBM]
n:dr	FA7G]R
n:draft	T[7B>R
n:draw	)B5H5~
n:drei	JES@@a
n:driv	5H9DdN
n:drive	4HaISF
n:drop	S<ABcC
n:dropp	=L9MDo
n:dt	[=:G4T
n:du	?BG@;t
n:due	Z7AAbH
n:dura	ENgD?=
n:dès	A@WD9Z
n:délai	OALV9R
n:día	TMLT2P
n:días	X@aHD?
n:dû	6EHLEk
n:e	^BaBE=
n:each	YV8F>L
n:early	FG4JBm
n:earn	>KUJAW
n:easter	9KBISa
n:edition	AIIMHc
n:ee	>JDH<h
n:een	9@J<:l
n:eerst	?ZJIBV
n:eerste	>]UD7N
n:efecto	CB2?:s
n:effect	,BaA6R
n:effective	M?IC=^
n:eft	EJBKDc
n:ein	UXTXL9
n:einddatum	98zA8'
n:eindigt	?B]CCM
n:eine	dIK>AI
n:einen	aC]C;C
n:einlösbar	;DbA9J
n:einschließlich	VC@aN;
n:electric	aKHM?P
n:electricity	6CZBPP
n:elle	IRhJG;
n:em	4=YCDZ
n:email	=H:SUa
n:emisión	<G;J@q
n:emitida	JLAKLa
n:empiezan	GF>HMa
n:employer	AMDOKd
n:employment	DIEKCf
n:empty	FF-@Nd
n:encaissé	7KMONi
n:enclos	@MIKL[
n:end	?@UE=[
n:ende	N:XG8S
n:ended	*C6C>v
n:endet	I7_Y+@
n:ending	PJh=9?
n:ends	%=rB6F
n:engineer	4A:JaU
n:enter	BIQF>^
n:entre	EEEJ:n
n:entretien	?BVCaD
n:entro	i28_e(
n:entry	aGNF7O
n:envelope	gMGLV1
n:er	aK.F&X
n:era	<@?H@l
n:erfolgt	6XEIHd
n:erhalten	1=BICu
n:erinnerung	CDEDEa
n:erstmal	>]f6D4
n:es	Q:B]SK
n:esce	GC>J>j
n:est	N/O,@f
n:estimat	8FGENa
n:está	FFQJDa
n:et	JO5AZS
n:eur	aV1@2K
n:euro	a=&80a
n:even	WC3;J[
n:event	EL>LaG
n:every	DB4Fa]
n:everyth	9L>G>l
n:ex	CLGGIb
n:exam	+B9F[X
n:examination	/F4Ib]
n:example	;AoS47
n:exchang	>H>KEh
n:exchange	;GBM=m
n:exercis	:L7JAm
n:exigible	j>BJE;
n:exp	(0q:.;
n:expect	a9HC0O
n:expir	0;f@9P
n:expiration	0?uG>2
n:expire	<6c@a;
n:expiry	*?oA>>
n:extend	=Ka;DM
n:extra	O;<HVV
n:extraordinaria	YI@KGU
n:eye	CJ>M]S
n:f	@:MCXZ
n:factura	V<?FYJ
n:facture	8ECJEs
n:factuur	>HEMFl
n:factuurdatum	EEEKEd
n:fair	<KJMYR
n:faire	dLCSA<
n:fait	CD7G8p
n:fall	d9A@1I
n:family	FHIMCe
n:far	8IgHAF
n:farm	8GJH@l
n:fattura	===HCo
n:fatura	.FCJBq
n:february	gIFI?;
n:fee	Z4/<=U
n:fees	v=2E=3
n:fell	CJ@K@c
n:ferme	^I?JDP
n:fermé	HKBKAg
n:fermée	HGCLEg
n:fest	cAEIBD
n:fetch	HDZGa>
n:fibre	HLLNHa
n:field	@KKK_J
n:file	KN9=T_
n:filed	:K.GbU
n:fill	V?:K:Z
n:fin	N:W3-R
n:final	YKU;.N
n:financial	>KRLEY
n:fine	^A/CKK
n:finisce	>TsA7*
n:finish	"<q<"O
n:finit	AAr==0
n:fino	L2[WBG
n:fire	>HaK9M
n:firma	m>9A0;
n:first	YX&>ES
n:fissata	G@DDbF
n:fitt	FA0F6l
n:five	XIHC>T
n:fix	[MaG:A
n:fixed	4B[BNR
n:flat	)FUHNZ
n:flight	<J9L7u
n:fly	2AU?YS
n:flying	YD<J;U
n:follow	OA3G5b
n:food	:HAM@i
n:for	LK>?YZ
n:force	2Ba@3O
n:form	PA)U_D
n:formule	D?DY<a
n:forward	7HCGZ^
n:four	?EV@,j
n:fr	J]2Aj8
n:frai	6G8OcI
n:fram	;EaJ@F
n:frau	CH=K?m
n:free	<6G4Hf
n:freitag	XC8R]E
n:fri	Y:)G^C
n:friday	T:^RRB
n:frist	gC5==K
n:from	ALFDEj
n:frost	[F9K=V
n:fue	?B7AAk
n:full	N?LBWP
n:fund	RBR>+Z
n:funeral	<HAJ;h
n:further	WG7LIU
n:fällig	]MT;P3
n:fälligkeit	V/VB2N
n:fälligkeiten	h>GFGE
n:fête	^LLL>X
n:für	Y/"RO[
n:g	:G1ICp
n:gaat	Qe*;5U
n:garage	aIZE=?
n:garanti	?AT==V
n:gas	J@9ES]
n:gate	GHTI4^
n:gave	QI@H?Z
n:geb	CF?MBk
n:geboren	IGGJGa
n:gebühren	O;HGIW
n:geht	@7fU.H
n:geld	rS*04D
n:geldig	EEL;9a
n:geldt	AI1?@o
n:generat	@IDF=h
n:geschlossen	@HhB4?
n:geschrieben	?JALHf
n:gesendet	GI?G;i
n:gesloten	BG:G8m
n:get	O=^:MI
n:gets	dOGAQ;
n:gift	QE;G>Z
n:gilt	TAZ5.P
n:giovedì	@A=Uf?
n:give	_FAQ1M
n:given	VB)T%j
n:già	>C:A3s
n:go	g-M<"U
n:goes	ZZW;-C
n:gold	JIAJCc
n:gone	,BZD6[
n:good	B:c>#M
n:got	YH4GPS
n:graag	aE<?Z3
n:grace	nC<a?*
n:grant	HCJC9b
n:grati	<@26Zi
n:gratuita	@J6;cN
n:green	;JUKXK
n:grundsteuer	gC>H@E
n:gst	<IGFGi
n:guarante	9FkF<<
n:guest	DNBJ?g
n:guthaben	DJGILa
n:gym	?[fJE:
n:gültig	BEZA9R
n:h	ND^F*Q
n:ha	CDaG@L
n:haben	V<1AZP
n:had	H[0N>^
n:half	[Q'AXI
n:hall	1CRDYX
n:halv	W?JMLO
n:hand	K@7YVV
n:harbour	9@KZ8a
n:hasn't	UI@Z8U
n:hasta	U(YYN@
n:hat	<CJE3j
n:have	bBWN?@
n:haven't	SHROS@
n:health	3Z>AgJ
n:hear	L@0T]M
n:heard	_K<K?X
n:hebben	DD@IGd
n:hebt	>=6BUa
n:heeft	?GHIGc
n:held	b>&F+R
n:hem	?GEK?i
n:her	V>2<WV
n:here	WD[@FI
n:herinner	HGGLFa
n:herr	@I?JT]
n:him	=F;DX^
n:hire	K@[A9J
n:his	aB,@SV
n:history	5?EL;q
n:hold	V>L9NO
n:holiday	T>SC5R
n:home	HA9>Sa
n:honour	WIUJ=G
n:hot	AEWD@S
n:hotel	AC:GXX
n:hour	DH<GLi
n:house	WFQF:P
n:hp	KL?LMa
n:hrs	>IQJ]L
n:huur	@B=GCl
n:hygienist	@J?LYM
n:i	CVaA7P
n:i'm	5IAJAq
n:ich	T<P>EV
n:id	=GUCcC
n:if	NB>:S[
n:ignore	3KDLFl
n:ihn	a]T655
n:ihnen	3AB7Ti
n:ihr	E9SFG^
n:ihre	56NRYa
n:ihrem	V]7JC:
n:ihren	;GTY[9
n:ihrer	FD:CZV
n:il	>SFEQ_
n:im	5WTFNV
n:importe	_?=>8M
n:importo	MaBB?C
n:in	EB=HVe
n:income	5KFGb_
n:increase	6EIMMm
n:ingangsdatum	JI<LAj
n:inicio	@B6CTa
n:ins	GLINMa
n:inspect	:FUF<^
n:inspection	4<JBU]
n:install	;=@JAn
n:instalment	fK3C?D
n:insur	<HKD;^
n:insurance	4CF9>n
n:interest	I<WGAW
n:internet	EJ>JAf
n:interview	AI8GbF
n:into	3?QI<k
n:inv	=JFMJk
n:invoice	IB;IDf
n:isn't	SIP7AR
n:issu	1G6I@~
n:issue	KCRF7Y
n:ist	K2X6dE
n:it	bCJ?DR
n:it's	_;h?G1
n:its	Q>X?EM
n:itself	XT?H9Q
n:iva	:b[KH:
n:jaar	<9m1/K
n:jaarnota	GF5HBm
n:jab	@J<GZa
n:jahr	VUN;AL
n:jan	TH>MHQ
n:january	OCFK>Y
n:je	IZ23XX
n:jetzt	;YW99U
n:jeweil	]PLNN@
n:join	2I:F9x
n:jour	RBJ;aI
n:journey	BI_J9Q
n:judg	DMDNDf
n:judgment	AMLONb
n:juev	@E?JeC
n:jun	gC=E@=
n:junta	F:5BaS
n:jusqu'au	G*V]AO
n:just	PN2QWU
n:k	5BaG?P
n:kan	9@EMN^
n:kann	AJ@8fT
n:karte	A?8HHm
n:keep	[=BANR
n:keer	UR>C7[
n:kept	FJ@IWU
n:key	aC^CL8
n:keys	@GeLP>
n:kindly	]MGAd3
n:kitchen	ZG:@ZP
n:km	;KCK>l
n:know	0FVYa&
n:kommt	3J6=aN
n:komt	W91?WN
n:konto	VS0V<D
n:kontoauszug	AKGLIc
n:kr	aG?KBH
n:krijgt	=B<@6r
n:ksh	iE<K9?
n:kunt	EJ^3NO
n:kwh	?IaMHL
n:können	:MH4aS
n:kündigen	?N9hF?
n:kündigung	9GIe2N
n:kč	dFBJF>
n:l	8>5I?y
n:l'agence	BF?X[B
n:l'année	aB?<4V
n:l'échéance	[D^@I;
n:la	VI2RNZ
n:laat	=E^JY2
n:laatste	V2XaC>
n:labour	>HgI;B
n:lady	UL:LFU
n:land	TI9F<a
n:landlord	aE@B9R
n:laps	2AcB<J
n:lapse	4H]HBM
n:larkmobile	BE:IAq
n:las	O=W>GS
n:last	K<M?5d
n:lastschrift	=OGJHZ
n:late	O9KC-[
n:later	VBPMY=
n:latest	fCG7KB
n:laufende	GGi:D9
n:laufzeit	DHi?A;
n:lavori	EKFEHd
n:le	GHHGMa
n:league	<KEKCg
n:lease	>7J8Pa
n:least	_HHD9U
n:leav	KNG2H[
n:leave	>CGY"l
n:left	.<WF0m
n:leistung	9FLKKh
n:les	KSE.TS
n:lesson	L;W?MS
n:let	JJUSW1
n:letter	a@6@LP
n:letzte	O[35.^
n:letzter	R8RR5N
n:ley	AF5D?q
n:li	PFA<VT
n:library	NGVJ]@
n:licence	BFbBEG
n:licens	;HTBLS
n:lieferung	aF[KE@
n:lieu	:T6CYS
n:lift	LDID2a
n:like	dJaFV.
n:limit	ZD7I>S
n:limite	dBSX=0
n:line	1GT<=^
n:list	5?H;S_
n:little	;IILBf
n:live	AL5JCm
n:llega	IJUI@V
n:loan	X9ECUL
n:lock	*2b=j4
n:lodg	<=6JXh
n:lodge	VK9IVV
n:loi	HKCMGf
n:look	PC3AUX
n:loopt	B4Y15X
n:los	W;1@Q[
n:loss	@MLMFa
n:lost	;FaHCK
n:lot	[I:J;Y
n:ludlow	IL@LGb
n:lunch	DLHLCa
n:lundi	AI;[4d
n:lune	HFRCaB
n:längsten	]AW<;L
n:läuft	@@h9=E
n:lì	GJDNFf
n:límite	_?AZBD
n:m	-AhVI?
n:ma	ED4LcF
n:maandag	CD7YSS
n:maanden	;4TE?]
n:machine	@GKIG_
n:made	7A)@T{
n:mahnung	?EBJAf
n:mail	"9Y?Hg
n:make	cAPE*O
n:man	MH:DSU
n:management	TD=EXO
n:manager	B;3<Fk
n:manutenzione	ELCL2m
n:mar	PE@JCV
n:mardi	;?4CcI
n:mart	P@1=S^
n:match	5D8JX_
n:matur	O@gA8?
n:maturity	D@t>32
n:may	GIaE>S
n:me	a@-LMN
n:mean	V>=G_:
n:medical	=HFHMa
n:meet	O>6DJa
n:member	DWJ7LV
n:membership	2?^5>T
n:meno	9;=ACp
n:menu	<J8L8v
n:mercoledì	X?8RZH
n:mercredi	?CPIfE
n:mese	;<XD?X
n:mesi	@;b4:Q
n:met	?;WZGM
n:meter	9ANDCa
n:midnight	WD]D7H
n:mindestlaufzeit	?>pEE5
n:mine	@MHLf?
n:minimum	JHeKFH
n:minut	;H>LAn
n:mir	iH2OB@
n:mise	;F>JBl
n:miss	VC1CQT
n:mit	'aX8]@
n:mittwoch	^D<W_8
n:miércol	CG9Vl4
n:mo	<C:aWO
n:moet	e;?KX7
n:mois	=J]1TL
n:mon	Q<.;n@
n:monat	^YQDJ8
n:monate	AFo?E3
n:monaten	HMaEKE
n:monday	SP:HSU
n:money	q@=5.B
n:monitor	BIfKD>
n:montant	=iEKM6
n:month	M[E@EW
n:monthly	a/3D7Q
n:more	5GaCJa
n:mortgage	-KZGAa
n:mot	2DgWJ=
n:moved	-BGB^a
n:mr	g@)BLE
n:mrs	2G5FVk
n:ms	XK@L>W
n:mulhearne	=E>JFo
n:muss	TC*aVF
n:mutuelle	FI=MLg
n:muy	R<S^;<
n:my	_?2<O[
n:más	a99aH?
n:möglich	:F6_N_
n:müssen	FaV=QB
n:n	^MIE>J
n:na	1D[]3O
n:nach	UB>CYO
n:nada	<^JQ@P
n:name	?>J>hG
n:namely	eMKNG=
n:namur	II>MFe
n:nd	Q^9F>K
n:need	R;Q-GV
n:neemt	CL<D5o
n:nella	MMIM;f
n:net	g=7F??
n:neuer	BZDI>Y
n:new	;^G@5^
n:next	Z3b9LB
n:nicht	]T"^.P
n:niet	Q4%ZEa
n:nieuwjaarsborrel	IG>@l7
n:night	F?QAcE
n:no	CBLS=e
n:noch	ABe1FN
n:nog	>?IX?]
n:noi	@T=S7Y
n:non	[BEV>K
n:noon	UCUTU@
n:normal	T^3J=G
n:nos	;@2W;p
n:not	G9N-Fd
n:note	=JCJaX
n:noth	K@+F0k
n:notic	<HBMAk
n:notice	">.q<d
n:nous	>>=ePI
n:now	^;N?CN
n:nr	;F3NEw
n:number	LB+=jK
n:numero	;;X>+[
n:nummer	BL;IDe
n:nuova	CB[H>U
n:nuovo	BB:<Sa
n:nur	,@MTMZ
n:nächste	,[ABWR
n:o	W><GOX
n:obra	ADPH6_
n:of	DKJDDh
n:off	OMaP=C
n:offence	-I9G?w
n:offer	4D.CWi
n:offic	CMENIe
n:office	E@=QYV
n:officer	>JRFdC
n:ohne	VJ2HVU
n:old	F?CD4i
n:om	FHUJ>X
n:once	6HeJTC
n:one	UOO74Z
n:one's	3@ME7l
n:online	U@.Mg>
n:only	"@[UKZ
n:ons	.?PIR[
n:ontvangen	G@CCCe
n:onze	U@<HB[
n:ook	>9O;@h
n:open	<CFBZ_
n:opname	KNKOGa
n:opt	:>6NcN
n:opzeggen	CHX[:<
n:orchard	OH:J@d
n:order	>XN>6a
n:ordinaria	V@8Dn6
n:ordinarie	lAHKM5
n:ore	8Gc[<A
n:original	;J@LAl
n:other	PH;HLW
n:our	U?PNLM
n:out	FFW=2_
n:outstand	gK?KE:
n:ouvert	KMGLCb
n:over	C0d>"W
n:owe	VG=I=[
n:own	?L?GO_
n:owner	JE>I8f
n:p	:@UBgB
n:pack	:IEJZT
n:package	WEgIB5
n:paga	nLAFC3
n:pagada	:=<IDl
n:pagamento	/LKKLp
n:pagar	eJ@IF?
n:pagata	Z?9DAW
n:pagato	QD5BDb
n:page	A@AJaT
n:pago	Ha9DAP
n:paid	XCOD?Y
n:paiement	Fc=@FN
n:panel	AHB]=[
n:paper	:J9I4q
n:papier	D?<K<o
n:par	F])b2I
n:para	B8RJO^
n:parish	YLGK7a
n:park	.E>D]Z
n:part	f/-JHL
n:parte	<^TB7Q
n:parti	RATI;R
n:partir	.N?Y0l
n:partire	JH2GHo
n:party	@F=@,n
n:pas	W<)@2m
n:pasado	AC<MGi
n:pass	,AP=0e
n:passport	:F;FUf
n:passé	8@LE9f
n:past	cB[E>:
n:patient	>GSJ>a
n:pay	hM=F<L
n:payable	_<7E@Q
n:payer	QIY;@P
n:paying	WGI@MO
n:payment	[V*D8T
n:payroll	6@ADXm
n:pays	NI:J>a
n:payé	[>=ICR
n:penalty	bH>F>F
n:pension	PUAG8[
n:people	7MIJ;j
n:per	8P>SQa
n:period	JCHRCe
n:periode	CEL@@a
n:periodo	>>WB;^
n:person	CJJNJb
n:phone	NH5:Bl
n:photo	OJ=JLZ
n:pick	8<+AdZ
n:più	V@8]>L
n:plac	'@6Cc[
n:place	JALD7c
n:plan	;TRMXN
n:plann	?_9?AY
n:play	6GTH:Y
n:plaza	>HAMEh
n:plazo	88a6W[
n:please	dEK]>H
n:plot	CJbI<E
n:pls	mMFJ?4
n:plus	SDaPN=
n:pm	PAOV^@
n:point	:EIHZT
n:poli	6?_A=J
n:policy	7@TAAa
n:poll	>KBK;h
n:pool	?IVE=W
n:por	V[E=XH
n:port	FJFJ<a
n:portal	7CHTdD
n:post	Q>+D?e
n:postmark	gB6D7H
n:pour	j/4Q_:
n:practical	ILZL?K
n:praxi	DNAH?e
n:pre	7c=J^=
n:precio	=FD@=i
n:prei	<C/>7t
n:preisgarantie	:C^=5L
n:premis	4HlA>=
n:premium	N=[C=O
n:prend	BEeDAB
n:prepar	5F:IAu
n:present	FVfG;C
n:previou	4E6ICw
n:previsto	=aFIIL
n:pric	<I5D7t
n:price	KQ=A0d
n:prima	NLMJ7a
n:print	O?F>=a
n:printemp	BH>AYY
n:prior	>MU?C_
n:pris	JLBILa
n:pro	]ATB>D
n:process	?F=LBi
n:prochain	QV;Ie4
n:prochaine	B?EK^J
n:produc	EFENJe
n:programmata	ILFN<g
n:promotion	FI=MLd
n:property	[B8IZW
n:prossima	DT?I9_
n:prossimo	9c;@X<
n:prot	INHOLa
n:protect	5JlC8<
n:protection	ICmK@3
n:prélevé	AgGKN:
n:prélèvement	U_6@6@
n:prévu	U<HNBa
n:próxima	LWS@*U
n:próximo	U[NXE;
n:public	<MDNFj
n:publish	CE=MHg
n:pump	WC6GYM
n:pune	FLEMEe
n:purchas	3FNKCe
n:purchase	3FOHCg
n:put	cGLD4P
n:période	EKAJKm
n:q	CKFN@h
n:quarter	_>-E?T
n:que	_2K?HT
n:qui	DVI8D_
n:quote	b@0B9]
n:r	R;CD1a
n:rabi	6<BCfE
n:rais	4GHKHn
n:ran	@K0KDq
n:rappel	>F>I8l
n:rata	P[=D7Q
n:rate	_>P@6M
n:rating	YK=LER
n:rd	VU5C>T
n:reach	Q;TR;U
n:read	*<C=Xf
n:ready	F:5D.p
n:receipt	1F5DGq
n:receiv	>;;UCm
n:receive	REV;LN
n:reception	aLD[G>
n:rechnungsdatum	:HGLGl
n:recht	GIHMJa
n:recibido	BGGMGf
n:recibo	7j:CAA
n:record	SA>F2d
n:redeem	DFN@8a
n:reference	OH=LUW
n:refresher	9IWE:Y
n:refund	+D<GVl
n:reg	AKFK;d
n:register	@6<Cba
n:registration	L?a?3K
n:rehearsal	9H@FTZ
n:releas	KH9MHa
n:relevé	646?Ir
n:remain	MFd>K?
n:reminder	0HBK;s
n:remit	aJ?H>L
n:ren	8FXGEP
n:rendre	OAABl0
n:renew	NVIJ%Y
n:renewal	5;TM1Z
n:renouvelle	JJd>L@
n:renovación	9<ZY6G
n:rent	YP5>PN
n:reopen	;G8F=k
n:repair	1EXD3a
n:repayment	k<8A6>
n:replac	9IXH<d
n:reply	0CDHLe
n:report	M@CGAi
n:request	BF4L]O
n:requir	X>g@86
n:resident	CINU<Y
n:rest	[CLI3T
n:resta	@I1[8b
n:reste	SH@e;E
n:restmüll	EJGNEh
n:result	CI<J>k
n:retir	DJ9M?j
n:return	"A9QeY
n:rev	9FCJ>n
n:review	)9-@]r
n:reward	;EaLIL
n:reçu	1A_@DX
n:rhône	GIEJGg
n:richiamo	>HAM@k
n:right	PH/E[U
n:rilasciato	GG:J=l
n:ring	QF75SV
n:road	<D_CAL
n:rond	[O275[
n:roof	9IGHQ[
n:room	H<4<fP
n:rota	:J;IPb
n:round	[D:FNM
n:row	>JWKES
n:rs	Q@;G6[
n:run	L9QCQQ
n:runs	ALV@6[
n:régler	eGFGDB
n:réglé	O9BDHe
n:réglée	?WHKKR
n:s	/AeCPF
n:s'achève	HGqCB/
n:sa	?FOI[M
n:sabato	8<SBo/
n:sail	KC^I9G
n:sailing	FMKMKa
n:salary	KU8NDX
n:saldo	F5CIEg
n:sale	1N%CFz
n:same	Ta3FWI
n:samedi	=@7FaI
n:samstag	FJ@<bK
n:sans	LDNQb3
n:sarà	C>CJ^S
n:sat	L:";fF
n:saturday	]I6@a>
n:saving	F]5J@^
n:saw	>H6JDm
n:say	^?0WZ7
n:says	C7]C-U
n:scade	f8d>;)
n:scadenza	dWTR-/
n:scaduta	8>BLJm
n:scala	<D6HdE
n:scan	=C=G_O
n:schedul	Sf0?-@
n:schedule	h9AGb1
n:scheme	>F[HDV
n:schließt	CDn::5
n:school	N@"R=k
n:schreiben	FM8a=a
n:schriftlich	JNRTU;
n:schrijven	Xd=B><
n:screen	:K[L_A
n:scritto	=I@@Qa
n:se	,VX"M]
n:seal	=HaKID
n:season	-CO:T[
n:second	k=8A*G
n:secretary	CH7Wb=
n:security	DHSK<Z
n:seen	LH9E8i
n:seit	>@3A@}
n:semana	CK=H=j
n:semester	JG=LG_
n:semestre	@EfF@A
n:send	a?S82W
n:sent	1C9G8{
n:sera	0bD;-a
n:seront	F?VDPS
n:serv	:H8F<q
n:servic	8FEAHh
n:service	,=X?Hb
n:será	;JJ>Ga
n:session	R>2AXN
n:set	_21>AX
n:settl	aE/E6^
n:settle	zE3>/4
n:settlement	sFCJA/
n:shall	M;aA>N
n:shar	=L@KaK
n:shed	9CYKVV
n:sheet	4LFLXi
n:shift	NIXJ;O
n:ship	[96H>R
n:shop	G:]:0X
n:should	:>J='w
n:shout	9K=[e4
n:show	ND?J5d
n:shut	F>UAIU
n:si	cCFBTJ
n:sich	<KJ9eS
n:side	6I;J=o
n:sie	N<FSVP
n:sign	:?7MJm
n:signature	6A[CJP
n:signé	6BY<GY
n:sin	F7U:R[
n:since	9D"G=~
n:sind	G<>6Ra
n:singapore	8FBLaG
n:site	aHRJ@D
n:six	YA3>cA
n:slip	9FcXO:
n:slot	8I<HVZ
n:sms	CGD]>P
n:so	m8:TJ<
n:socio	UJAI=]
n:sofa	EJHNHb
n:soit	gAW?P+
n:sold	4I4F2u
n:solo	EK6>Ek
n:somit	CFaFAJ
n:somme	R:BEGW
n:son	_:X;+D
n:sonntag	?I?XWO
n:sort	aK<F8Q
n:souscrit	KI:IIi
n:spend	1FgCGF
n:spent	YAnH7,
n:splatnosti	cG@E@A
n:sportello	;I_D=T
n:spring	U>;F=X
n:spätesten	Q:5e9R
n:staat	/X18Al
n:staff	3J<INi
n:stand	G:F88h
n:standard	AHEGHd
n:start	SC;AM_
n:stata	E=CMFi
n:statement	?C?IDq
n:station	4GIDUa
n:stationnement	;C[H<P
n:statu	<KRKF]
n:stay	'@W;)a
n:stefan	JK]L@H
n:step	QF?H^K
n:still	_==WUF
n:stop	N6p0'?
n:stopt	B=l6=;
n:stor	@H@L?i
n:storage	>FACPj
n:store	QIaHY>
n:street	1E+GTg
n:strom	;M?LDi
n:student	2G4K@v
n:studio	@9QS;Y
n:su	SO<7OX
n:submitt	OH:HXN
n:subscription	NaKK7I
n:such	TJ9H?]
n:sum	iJBKD>
n:summary	:I@LLi
n:summe	P<IFFW
n:summer	O>1?_V
n:summon	DNCMbM
n:sun	9A3E_O
n:sunday	Z9(QeC
n:suo	DVTF9O
n:supper	5F>IOh
n:sur	LaD;HK
n:surcharge	eMDJG=
n:surgery	[J@H=S
n:sweep	>DeKA@
n:switch	5>aAAN
n:sábado	C@=Gi?
n:t	59VaLK
n:table	II>L4i
n:tag	5CQZUO
n:take	aK@;"X
n:taken	KTD=IX
n:talk	;KUF>a
n:tank	9H9ITh
n:tard	V?LSSD
n:tardar	];5aHB
n:tarde	W9Ra:6
n:tardi	VA<^>I
n:tarif	4>VA@_
n:tariff	?DaJAE
n:tarihi	dB8F<B
n:tarjeta	RR8;>[
n:tax	YJSC5J
n:te	_@E]8G
n:teacher	DM5GU^
n:team	=GOHbD
n:technician	@J=I7i
n:tegen	i;P;S6
n:teilbetrag	M6DGFX
n:teilen	M@?VEY
n:telefoontje	AH[_7;
n:telephone	9D;B@k
n:tell	3FDaa"
n:tempo	_D7?>W
n:ten	P4TXOD
n:tenancy	=E;GAm
n:tenant	4EREH^
n:tenzij	VJ9g>7
n:term	:>W;8c
n:terme	AAsF=/
n:termijn	SaTD7@
n:termin	h;)=@I
n:termina	P6k:5=
n:terminat	7ApC77
n:terminate	@Eka<9
n:termine	I:jHP5
n:terrace	?H@LYQ
n:terug	7B<@bP
n:test	)<=>Nl
n:text	:J:@ZS
n:th	N@?L7_
n:thank	/LKLDv
n:that	NNVW_8
n:that's	r;Z>+(
n:their	GF27:o
n:them	6@Y<XM
n:then	RDAG9a
n:there	9AVF/c
n:these	[A]NM4
n:they	*?jF1G
n:they're	aIaK:C
n:third	QLHL?V
n:this	aF7CE]
n:three	b6RF:F
n:through	>1lD#L
n:thru	47h?7H
n:thu	=F6DaS
n:thur	I?O@QU
n:thursday	Z:.VaH
n:ti	<aPH?K
n:ticket	'<V<j@
n:tiene	7JB^SS
n:til	8JaKAT
n:tiling	LA;NJY
n:till	O;Y58U
n:time	aL<O;N
n:timetable	9H4D>p
n:title	EL@K8o
n:to	H?dATO
n:today	8JQLIe
n:told	CM@ZWO
n:took	=I7J=k
n:top	KVJB5Y
n:tot	18OJEa
n:total	I.;DDc
n:toute	=HR;8a
n:town	XGCK7X
n:trade	GJ@MKe
n:train	:H_H<P
n:transaction	NE=I;^
n:transfer	K;VE<Y
n:transferencia	N:6=?]
n:transport	<XJKIY
n:travaux	CJFMEd
n:travel	MD_B-M
n:tre	S@[BCL
n:treasurer	bE7H6M
n:treatment	@IRK[J
n:trial	7BFF>i
n:trimestre	W>6CVN
n:trip	*?RC/b
n:troi	K6IJI]
n:truste	;MIN?m
n:try	c::H<L
n:tu	5a0C[S
n:tue	9E8HiC
n:tues	eC7EVB
n:tuesday	O4+OdL
n:turn	@IL?6h
n:tussen	=D?K<o
n:tweede	WU=F3Y
n:two	X=[9XC
n:término	AEp?A2
n:u	^/EYAQ
n:uhr	8ARB,e
n:uiterlijk	^*?[]2
n:uiterste	a:?BDE
n:ultimo	SQ8@9]
n:um	fLD>;G
n:un	V;TEJS
n:una	_ELR>E
n:und	LAUS9Y
n:under	8@JW8f
n:une	L]HE:T
n:unit	<<fAIL
n:unles	aI>^:?
n:unpaid	^9/F:Q
n:uns	*RO]MI
n:unser	@BU<;e
n:unserer	HNGMDb
n:unterricht	aBAGV?
n:untersuchung	?MGLJe
n:until	<>gBBV
n:updat	8BZBA[
n:update	eD6F?Q
n:upto	aCcE67
n:us	F<>aOS
n:usage	EN@MGd
n:use	@<h/<M
n:used	,@fA6W
n:using	9HaD;R
n:usted	f@>B8S
n:usual	]9BMGX
n:utrecht	DG9KDk
n:uur	IME]T=
n:uw	"2IHRh
n:v	4C4FVb
n:va	a7ZEP=
n:vacacion	FLAGDa
n:vaccination	4EKFfF
n:valable	<Ca<-R
n:vale	4Fn@Y7
n:valid	=@WBAV
n:validity	5=]?4L
n:valido	HMdFD>
n:valuation	:G:J[S
n:value	.B2FcX
n:valuta	5CC?Hq
n:van	8GN@<l
n:vanaf	2NP="l
n:vast	<@ITXR
n:vat	9a?IKG
n:vence	h1f?1+
n:vencimento	Na7DHJ
n:vencimiento	cI[=64
n:vendredi	E=RYNJ
n:verliert	JJbLI=
n:verloopt	@>WD>T
n:verrà	=dKFY1
n:vers	:<<HUa
n:versement	@98B=k
n:versé	BDFLFe
n:vertrag	9@PELX
n:vertragsbeginn	CB-AFt
n:vertragsende	<<a^:=
n:vervaldatum	jA:JEA
n:verzeker	FEG>E_
n:via	QY5B5Z
n:viern	eG6^M3
n:vigencia	@GSE>Y
n:vigente	IMaIBD
n:vigor	>DXG>T
n:village	;J<JeD
n:virement	?DJLKd
n:visit	K?LBNZ
n:visita	GHID7d
n:void	1CkH??
n:volgende	L/;CUW
n:vom	:G6E>~
n:von	a1f26K
n:voor	^F?F[B
n:vor	LCIH8a
n:voraussichtlich	9C;JCr
n:vorauszahlungen	t>EGG-
n:vos	W45G;S
n:votre	8b=XWK
n:voucher	@LUMHP
n:vous	R,AHhE
n:vrijdag	[7a?X8
n:válida	<E^A@L
n:válido	@LZB@Q
n:vóór	J-KNfD
n:wage	Q<7H8[
n:wait	cL3IPD
n:walk	?K5I6p
n:want	f<1/KJ
n:war	VB6D/a
n:ward	;I:MBo
n:warehouse	CMHNGb
n:warranty	>D^F;H
n:wartung	@C_HRD
n:was	2D.JB~
n:wash	>IWL<_
n:wasser	a<9H>]
n:watch	?HU=8Y
n:water	LF5C6s
n:way	6B;L>n
n:we	MaFHIM
n:we're	ECZF8Z
n:website	@B]JWD
n:wed	S=/>dA
n:wedd	YH6JVJ
n:wednesday	U?0IdI
n:weds	YECL_>
n:week	J:F<T]
n:weekend	>I:LBj
n:well	7a]K>N
n:wenn	VIIa=C
n:went	9=4LEv
n:werden	Kb1=/H
n:were	ID8H;g
n:wet	EI@L>h
n:weten	@FTVR5
n:when	aaBAFB
n:which	ZM<5cI
n:who	DH0RR^
n:wieder	?DCEcE
n:wij	HO0JaR
n:will	EGV>B[
n:wind	6IaF@L
n:window	RE9H=[
n:winter	3E7G2x
n:wir	AhFIII
n:wird	?a<9([
n:with	HRR@LV
n:withdrawal	aa2Ba6
n:withdrawn	XI]NI@
n:within	DA;H/g
n:without	]D:0^L
n:woche	aJ@JBK
n:wochen	VLa;@6
n:won't	8BOGCf
n:wordt	ZO.9Ba
n:work	2BW@YR
n:workshop	KL>MKe
n:would	@?0C.u
n:wrap	@LULDX
n:writ	@L;aW9
n:write	9L;eV4
n:written	Q<+YPZ
n:wrote	FLLNNa
n:wurde	<=*C;y
n:x	BDAMJj
n:yard	@MBMWa
n:year	D<L<5i
n:year's	CSRL:T
n:yearly	<:HEDj
n:yes	>I5CFj
n:you	N?9LBi
n:you'll	'GaG5o
n:you're	a@?;HY
n:you've	XJWJX>
n:your	SUB@JX
n:yourself	hLGJ@=
n:yr	3VaH>D
n:z	QG<JAW
n:za	FB8=bK
n:zahlbar	T=7A?W
n:zahlen	sKGGE1
n:zahlung	RB?ECY
n:zaragoza	DH>LGa
n:zaterdag	<DACdF
n:zeg	@F?^AT
n:zeitraum	;F0GCz
n:zelf	PI]D^3
n:ziehen	S]DGB>
n:zijn	S9*[?^
n:zo	SHGC@^
n:zondag	9D7ch/
n:zone	5HMI?h
n:zu	d;:@6L
n:zum	F=WESU
n:zur	<A:AUY
n:zwar	X@?a6R
n:zählerstand	FL=BaW
n:{x}	OIaFBR
n:¤	hNAC>O
n:ª	T;>I=^
n:º	Ya4F6:
n:à	G;YCYI
n:ça	dHVEC<
n:è	?GS,hI
n:échue	J9FHEa
n:échéance	XFa=;?
n:édité	DEBMBg
n:énergie	GHCJFh
n:était	7G:IFn
n:été	?76SBn
n:última	=AQ>:_
n:über	GKhJC8
n:überweisen	M>CCB]
n:überweisung	IC:B;a
n:übrigen	6=TBZN
n:त	cHBIEA
n:थ	cHBIEA
p:!	88F6^l
p:#	bMLCIS
p:%	GIW>6[
p:;	ET55aW
p:?	">C}Z?
p:a	:TOQTR
p:aan	FQa^9G
p:aangifte	:ENGaG
p:aanslag	TE@@aB
p:aanslagbiljet	EMHNJa
p:ab	=UJTYK
p:abbiamo	^D??9_
p:abbonamento	?PVX5T
p:abbuchung	59>UfB
p:aber	YBJ:PR
p:abgabeart	?IAMEl
p:abgebucht	<_JAa6
p:abgelesen	KN<LEd
p:ablauf	;CQ>.a
p:able	H[>M_?
p:abo	:93^[R
p:abonado	MNHL<g
p:abonnement	JY6k6K
p:abono	:aOGdL
p:about	(GO4oM
p:abrechnung	Z@AME]
p:abroad	4MZJ]U
p:abschlag	LX=F=R
p:abschläge	_aFKE:
p:academic	[D:HAK
p:acc	ChFMA;
p:accept	O?;?"o
p:acces	>L=M]R
p:acceso	EMcE>F
p:accident	>G@H;l
p:accolta	TA@J>W
p:acct	BOMONa
p:achebe	EI<KU[
p:acht	3AOA.o
p:acorn	bH>L>M
p:act	MLDKEa
p:action	CW@X8a
p:active	BLaKJH
p:actual	W_9BAI
p:add	aI7KRQ
p:addebito	,HJO/k
p:added	X:?]7U
p:additional	^WFNK@
p:addres	<BV>Ia
p:adjust	<E7KVf
p:admin	bHIMCB
p:administration	AGCMHf
p:admission	NI4I)l
p:adult	L<g=2@
p:advice	1GAMIt
p:af	/i;@OC
p:affect	9Z=JPd
p:afraid	XG>XSF
p:afschrijv	?<Lg:?
p:after	TOIDaB
p:ag	XH>K=P
p:again	Q4HOaH
p:against	CH]J8S
p:age	>D1IKm
p:agence	;H;F:n
p:agency	ZB^EO;
p:agenda	FH;HZQ
p:agent	5HhH7J
p:agm	]H4DPK
p:agre	Z8TEGJ
p:agreement	I5JKbL
p:ahead	,;DTpI
p:ahoy	?NRL9a
p:ahí	]@;R6[
p:ai	4;d8?R
p:aid	EDaGi2
p:air	@NYN@S
p:al	9NWF<_
p:alarm	5B]?a7
p:all	JJ3AU_
p:alla	WVDD,^
p:alle	YB6MQV
p:alleen	CDaHd0
p:allegato	gD^E5:
p:allen	DBRK3^
p:allotment	VM9HbE
p:allow	[<VWV>
p:allowance	;a_KQ@
p:almeno	DCRB:a
p:almost	54[L@f
p:along	3GWJPW
p:already	<DaP+h
p:als	UGH6SR
p:also	5UF3eS
p:alte	UZ3>_D
p:alto	ENGO:j
p:altogether	GcGLEI
p:altri	;20O9u
p:altro	2PBnCA
p:am	<IW4aO
p:amt	U@aB9L
p:an	9JTA4n
p:anbei	6YKI7a
p:anche	+IEIUX
p:ancora	kS[K.9
p:ander	DV=HVK
p:andere	YY3g5=
p:anderen	=F9HUX
p:angekommen	@JMEZL
p:angepasst	>LMNLa
p:angestellt	=M<LSV
p:anke	5AQ@Qd
p:anneli	a9bAR9
p:anni	-2U;WU
p:annika	:YKIaA
p:anniversary	CJpG97
p:anno	5WVY@J
p:annual	TZR=FK
p:annuelle	HfIA?G
p:année	3Z4^OW
p:another	DXD_7V
p:ans	8<Z8_I
p:answer	SK;GPZ
p:ante	MSa39K
p:anterior	DWOK<Z
p:anticipación	CM9VaI
p:antrag	=DRBP[
p:anual	V5=a8S
p:anulada	0WBMDd
p:any	"Z:VNv
p:anyone	8JSG5c
p:anyth	0aUUb=
p:app	WP>d-J
p:appareil	:H^LEM
p:appeal	7JDL4q
p:appear	RI9JV]
p:appli	RD7^,^
p:applicable	Ra<NHK
p:applicant	6IGG[Z
p:application	TO?DUN
p:apply	6ISHEg
p:appointment	QG<>5i
p:approv	6I2CRn
p:apr	TH0H@a
p:apre	=HALh<
p:april	F^Z>;I
p:aprè	C?S:9i
p:apt	=LLMDc
p:aquí	VG=FaE
p:are	M;TAaI
p:area	CGML@c
p:arequipa	?GBKCe
p:around	:G>IdL
p:arrear	e80G;H
p:arriv	7WGCHb
p:arrival	=G6<m=
p:arrive	WBTW#T
p:arrivé	HZMKa<
p:arrivée	AK?:_U
p:art	CWBd[7
p:artikel	;FPDaN
p:as	KU7<P_
p:ash	EOMNKa
p:asked	W>GROQ
p:asks	?NTa7L
p:assess	kHDM@:
p:assessment	n>.DYC
p:assistance	7NUBN^
p:association	7[8MWX
p:assur	9FZIKR
p:assurance	VJ7SYG
p:así	"_OO7_
p:at	IBHJcL
p:atención	EGLJAd
p:attach	8MAJda
p:attend	6I3A[_
p:attestation	FKDLEf
p:auch	OZA[&W
p:auction	B]>K5_
p:aucun	aRh9?-
p:aucune	8_7WNY
p:auf	aOJD2U
p:aunt	a@[Y:>
p:auparavant	MMeII:
p:aussi	V=N?YI
p:authority	:SaJFM
p:authoriz	EH7LIj
p:auto	_QL?FH
p:autodraft	bCGKAH
p:automatic	.rCMF8
p:automatically	YS@c2H
p:automatico	LWZB:D
p:automatisch	8a4[PK
p:automatische	EC2EUg
p:autopay	6l<KHE
p:autr	PH>I[P
p:autumn	<DHLBh
p:aux	85S=Ca
p:available	aDXK<G
p:avant	?RN6OX
p:ave	aK>MBQ
p:avec	"GeQ1W
p:avez	jZ,c9.
p:avis	ER>EAd
p:aviso	LRC>XS
p:avoid	4FGMb^
p:avon	;?@>_a
p:avviso	_=UHCG
p:award	":eC2j
p:away	N<?4Oa
p:ayuda	,:8DTi
p:az	aKXJ9@
p:año	"aHQLQ
p:años	#*R8YX
p:aún	FGBNk6
p:b	A:[FdD
p:baby	:JfIY<
p:back	@XBKSX
p:bad	@IaI6X
p:badge	N>qA39
p:bags	9ZND@]
p:bail	=>cP6J
p:baja	9UPMgA
p:bajo	1@.a7c
p:bal	eB>KAD
p:balanc	TG@NCa
p:balance	G4FJ6j
p:balcony	9I@MaR
p:ballot	<JAJ]L
p:banco	kSTB&:
p:band	TK;L9^
p:bank	Q[9HMW
p:barca	GFaK8K
p:barn	LEbHHD
p:base	YK9Dd<
p:basic	9a6IFd
p:basta	GJ>GAh
p:batch	GK5H:l
p:bathroom	bNLLX9
p:bay	PJ5L<m
p:be	AQG;aS
p:beach	HNELBf
p:beatrix	KM>Hh<
p:because	9V[DWQ
p:becom	aK<H?V
p:bedankt	C=XBXK
p:bedrag	HRT:WI
p:been	LEg8HJ
p:before	g@K9=L
p:beforehand	>MJ_TF
p:begin	_2V<IF
p:beginn	4>gDW?
p:behalten	DJl2P2
p:behind	bCK?QA
p:bei	@:Y0Ka
p:beim	BE^@TD
p:being	BCW9ZQ
p:beitrag	UZ?XP>
p:beiträge	P^KMM@
p:bekommen	TGFE;[
p:bel	8?OATV
p:beleg	5HJNDn
p:bell	JKGI3f
p:bellen	HGEL=d
p:below	Y@GBIS
p:ben	aT<HCN
p:bene	BFUA>X
p:beneficiary	@L6NJn
p:benefit	D;6CFv
p:bent	FW*3fS
p:berechnen	l?7E_3
p:bereit	7G7@=q
p:berth	QE*X5p
p:bescheid	?[@LDT
p:besoin	cI>B6S
p:best	_IHJ?L
p:beste	FQE2VW
p:bestätigen	@HIC>c
p:betaald	hRUT52
p:betaalt	gY8;5>
p:betal	]KaJY:
p:betalen	]QS3BM
p:betrag	Z:G;VL
p:betreibung	BEiKY2
p:beträge	6a=H=X
p:beträgt	dSB>7H
p:better	@KVH=d
p:between	;ZA7Ma
p:beur	2:HMHp
p:beurt	9S>Gd?
p:bezahlen	_HEL]9
p:bezahlt	TS,<YI
p:bic	EDIMJa
p:bien	79L8[X
p:bij	1HM8hM
p:bijdrage	[X6D=S
p:bijna	BGaEa8
p:bike	PIiBb+
p:bill	kU)CAH
p:bin	8aHNI[
p:binnen	%SN3Ib
p:bins	LK:L?b
p:bird	9LBEZR
p:birth	:ISJ[M
p:birthday	?MWJ=X
p:bis	IV4JXV
p:biscuit	HC8?dY
p:bisher	W]6>SM
p:bist	FJYIa8
p:bit	LaRH2N
p:bite	o?KNM4
p:bitte	FL"EOi
p:bleibt	JL7S-f
p:blijft	ESP[5K
p:blijven	4NYV.W
p:blk	<LWNHU
p:block	RF=IOZ
p:blood	,@>E^^
p:blue	QFjJ:=
p:board	iS&GGE
p:boat	DIULaA
p:body	@LMNJg
p:boete	TK;KDa
p:boiler	HDbFa6
p:bolletta	M[6LE[
p:bollettino	k;I[07
p:bon	LHEA9d
p:bond	K6DPSZ
p:bonifico	^=OA:L
p:bonjour	.7M:_V
p:bonne	GJ:C:n
p:bono	2Aa=KA
p:bonu	6C>GUj
p:book	PF5:]T
p:boot	;M@MDl
p:booth	ZNCM;W
p:born	:E:IW[
p:borrow	hM?L<?
p:bote	??g>:A
p:both	Zc;IK@
p:bought	Q9t<*0
p:bovengenoemde	KCAFFa
p:bowl	UJVGb6
p:box	JR?aFR
p:boxe	:GTE@Y
p:boy	aGDL];
p:boîte	8Ta<RH
p:bramble	KI^@X6
p:branch	%EMaOZ
p:brandt	FCUD5]
p:brauchen	EEHaCN
p:bravo	F@aJCT
p:break	kBEW-;
p:breakdown	9aVNKQ
p:breakfast	@J>CX^
p:bridge	c?6KCC
p:brief	4:P;]P
p:bring	5TNCjA
p:broadband	A>OT_C
p:broken	Q@AM9b
p:brother	gD=H7G
p:brought	PIUI<R
p:btw	W][DZ.
p:buchen	F^]L=;
p:budget	Z]7J_:
p:build	@CbJCJ
p:buiten	FA^K>Q
p:bulletin	ZBh8:8
p:bundle	AMaMa2
p:bureau	UA[F2[
p:burial	iFLJ>6
p:bursary	&FSH<x
p:bus	aGWU0J
p:but	y8;IJ4
p:buy	@B(BIx
p:buyer	0aCK>h
p:c	B;MQM[
p:c'est	GJYF<Y
p:ca	=AQ@Ia
p:cabin	_M@K?N
p:cabinet	?<AIDi
p:cada	K>JE<d
p:cadeau	O8[A7W
p:caduca	>HW6?a
p:caduff	KL?KIc
p:caffè	^JW@Z8
p:caja	3RO6@a
p:caldaia	BSNA?Y
p:calendar	:_J[<O
p:calendario	>Y;Bc>
p:call	UadVL.
p:calle	DHbE<N
p:callum	<M[LBU
p:came	J6bA>P
p:camp	i>4Aa7
p:campo	AK8DXZ
p:can	RRXN<M
p:can't	Q<M=WO
p:canada	>J]L<L
p:cancel	>ZRh<E
p:cancell	;H3<.~
p:cancellation	;aa]A6
p:canone	Daa?%A
p:cantidad	a@^@8C
p:capital	IUZQ2T
p:car	PaCFKR
p:caravan	UMOM?S
p:card	OAlT6?
p:care	@D;A^Z
p:carer	?LbK_7
p:carga	;E>g@E
p:cargo	/oSc(C
p:cari	@E;DWW
p:carico	gP=D;C
p:carol	KK5J[b
p:carpet	>M=I^[
p:carri	7WMNaH
p:carrowbeg	@GNKVS
p:carry	^;XJLC
p:carta	1aCIO^
p:carte	;-sDF=
p:cas	<DNJBf
p:casa	8=@]TX
p:case	56DP,x
p:cash	T=B>>a
p:cashier	:M@I6r
p:caso	YX-7aB
p:ce	"EUQQX
p:cent	T?_V.E
p:center	JN?NJg
p:central	W^YF;<
p:centre	8HSaMQ
p:certificado	@CZJGS
p:certificate	"F^>L]
p:certificato	EKVK_?
p:certify	GKFNEf
p:cette	8[1P_M
p:cfa	^JBG<K
p:chambre	DDW>GY
p:chang	LQ/iIS
p:change	F8[67Z
p:chapel	BNHOGd
p:chaque	@KG]KQ
p:charg	Y>QF1V
p:charge	wL2J<>
p:chase	aNHNAL
p:chaudière	6ASIaJ
p:check	SYD8XI
p:chemin	KMGLBg
p:cheque	jf<;C.
p:cher	[@U>9L
p:chez	=VNYNI
p:chf	ef_V-'
p:chi	MKL6WO
p:chiedere	=CWCd<
p:chien	@GQAYU
p:child	ZBA;c@
p:children	9IJHXY
p:chimney	JDiK@6
p:chip	>CbJ;D
p:choos	2eJKHQ
p:choose	8G?5dZ
p:chose	WYLK@J
p:chosen	4iDK<U
p:chp	UIEK>]
p:christma	cBAECP
p:church	iI8H/E
p:chèque	S:5=8a
p:chère	FI^J=N
p:ci	'GPb;V
p:ciao	7;^7NL
p:ciclo	HWVM[@
p:cierre	B9cI:G
p:cimitero	BL:G;n
p:cinco	YQ@CVG
p:cinq	KHNH@^
p:circolazione	CANJ<b
p:circular	ON?M_?
p:circulation	EM9MFl
p:cita	5A2@aQ
p:city	@J5JEo
p:claim	"8C>b}
p:claimant	AH5JQf
p:clas	A5b8e9
p:clause	KNT[?M
p:clean	CE0CVg
p:clear	eN6<:J
p:clearance	_KKL?I
p:clerk	?NDMbI
p:client	ZNP8MJ
p:cliente	0KWDTQ
p:clienti	A?SHTN
p:clinic	7D6D^O
p:clos	=<@QY[
p:close	ZNUB(I
p:club	S>;QSZ
p:cm	9E9LVh
p:co	HPQE7[
p:coach	J@QDbB
p:coast	BLEMIf
p:coat	FI;K8k
p:cobertura	YWH;4Y
p:cobra	XGAX;U
p:coche	AF6N=k
p:code	;N:WDl
p:codice	LLGMGa
p:col	AKIABb
p:cold	ZI=Na@
p:coli	7I>@Ra
p:collect	MLIU@Y
p:collection	dU>CC>
p:college	=HaF2[
p:com	_F5H[C
p:come	cR"NRN
p:comedor	W7AI@W
p:coming	FUZT?T
p:comme	:>DVNd
p:commenc	9L^JWJ
p:commencement	;KIMH^
p:comment	<ITCTR
p:commission	8AOHX^
p:committee	UH=I_M
p:common	>]cMG;
p:como	+aMWWC
p:company	3AQ>Qa
p:compensation	0B;LBv
p:complaint	:L?MDj
p:complet	-D_D9b
p:complete	?D[G;M
p:completion	Z_aJ>:
p:compresa	KTYGW<
p:compreso	ZW9<NP
p:compte	.LXRKR
p:compter	=BLG_J
p:comune	@G[FZB
p:comunicamo	1OILIj
p:comunidad	a:E:[I
p:con	QK5UOR
p:concepto	O;<LIa
p:concern	?N:L;k
p:concert	PMb?I6
p:concession	bHQBDC
p:condicion	CVQD>T
p:condition	IHDJ9i
p:condizioni	@A<@V^
p:condominio	cJFJBE
p:confidentiality	JNAMHb
p:confirm	"7WBNe
p:confirmation	DJ8J8p
p:congratulation	3IBJLs
p:consent	EK]H@R
p:consideración	BGaE@O
p:consommation	DK?gE9
p:consumo	ML;GFf
p:contact	8KbF>S
p:continu	LZ@JET
p:continuent	;fGK4F
p:conto	"Y<@Uk
p:contract	f0[a14
p:contrario	KEJJj7
p:contrat	;GGaMZ
p:contrato	I4MUMV
p:contratto	?^ZSH:
p:contributie	h<:?:L
p:contribution	QiEN/C
p:controllo	PDT>_B
p:contrôle	>Gc@3W
p:cook	HO@NEf
p:copertura	GHBLBe
p:copi	^Ma=S9
p:copie	,a;HDf
p:copper	ELcEBT
p:copre	GS?D>d
p:copy	EHUH3a
p:cordial	KM?LFf
p:corn	_L8F4V
p:corner	M[;I=U
p:corporation	GM?OMf
p:correo	7aQBUJ
p:corriente	Ea>La;
p:corso	>HQU3^
p:corte	YA?JDV
p:cosa	9a5=3a
p:cost	oR/Y<9
p:costume	sGEG?.
p:cotisation	tT#9N?
p:could	a:@69Q
p:couldn't	eEOJH=
p:council	aVES8G
p:count	WJ4IeB
p:counter	gC;a6@
p:country	;MA@Ue
p:county	JE<F]X
p:coupon	cC)X5h
p:cour	5SXXSF
p:courrier	9Ei:V:
p:course	_;D>QE
p:court	[E@ABY
p:cover	SbaN,>
p:coverage	PGkG>:
p:cr	*FGK6x
p:crat	6cELZA
p:credit	SJME"[
p:creek	;JALaO
p:crew	;]BNFT
p:cros	>D^K?Q
p:cross	RD9KRW
p:crown	_?OFP?
p:cs	>KBLCl
p:cuatro	=C;BQa
p:cuenta	XCaeI3
p:cuota	b_A^"8
p:current	>:OCKb
p:currently	@G[JYD
p:curti	EM@NLd
p:custom	HK?H>d
p:customer	a@:DF[
p:cut	_>9D+d
p:cómo	X;T::U
p:d	P7[@5S
p:d'acier	@TFIF[
p:d'ici	ABM?I]
p:d'un	;<I:Va
p:da	F^FV^=
p:daar	8Z=a2V
p:daarna	=IHT]L
p:dafür	;H5a:h
p:dag	5?+ReQ
p:dagen	*1Q5[X
p:dagteken	DJYJ>R
p:dal	]?Y+Z>
p:dalla	VALE3^
p:damit	_eI^A-
p:dan	:E4MMi
p:danach	NTZ%@V
p:dance	dL@JW=
p:daniel	A_WL:I
p:dank	=>@@cJ
p:danke	BGLG?b
p:dann	U];^)I
p:dass	A;HMJa
p:dat	LMVQ]=
p:data	"@ZFAv
p:date	hELBQ?
p:dated	6D=F:x
p:dati	7]=KG[
p:datum	Y6F=KO
p:daughter	UIPK7V
p:day	Y?.<S_
p:days	P0WOTK
p:deadline	4I:MGr
p:dear	<J@BZe
p:debe	[B;E7^
p:deberá	EEYa_1
p:debit	"~KPJ7
p:debt	gB8@P;
p:dec	?MFMBd
p:december	WUJ8*W
p:decid	FLNL>a
p:declin	eHAE9N
p:decorrenza	3AgBRD
p:deduct	DT6J@e
p:dei	L=?>dL
p:dein	6X1Y=a
p:del	VLO9WG
p:delay	=KAM>i
p:delen	M2CH^T
p:delight	;LFKGg
p:delinquent	EHIM@d
p:deliver	F@D@Lb
p:delivery	@H:E7o
p:della	N<PJGY
p:delle	3?H?7w
p:delphine	EL[L?L
p:demand	qIBLC3
p:demande	BF7C:q
p:demander	CCJMJa
p:demandé	CGZ@RM
p:demeure	gHa;B8
p:dental	T6EJ8^
p:dentro	ZC4B0f
p:deposit	j9:@JG
p:depui	UDN:3a
p:der	9BGJWa
p:dermot	@LFMh=
p:dernier	^=eB:<
p:dernière	>aYF=G
p:derrama	d]-B*=
p:derung	GLEOJd
p:des	Q3?7gK
p:description	)?BKD{
p:desde	aP7Y1V
p:deshalb	P9:H_N
p:deshkar	[M@MBO
p:desk	K:OXaF
p:despué	6XQCYL
p:detail	,BKFOg
p:deux	E7R@VW
p:development	[MAH@O
p:devez	ZG4B>_
p:devi	QF;G?h
p:devuelto	T?I;?]
p:deze	;CDEVV
p:dezember	XK;F7V
p:dhr	=CUIES
p:di	LHGAaN
p:diary	[MEMf5
p:dice	aN/A<S
p:dicembre	;AALDl
p:diciembre	c9O<=H
p:did	UD[F<K
p:didn't	cEREF?
p:die	@RJ9aP
p:dienstag	<G5@gE
p:diese	=E:JaN
p:dieser	JM?QDb
p:diez	[?1B/g
p:difference	EgBMI@
p:different	5G<Vf;
p:digital	[IIK>]
p:dinero	?D8^1l
p:dinner	4Ba:6f
p:dir	N;a@XA
p:dire	9VZV<I
p:direct	%rDQ@Q
p:director	+B8HZs
p:diritto	>EaGa:
p:disc	@LgJIJ
p:discharg	cDEOMH
p:disclosure	EMDMKe
p:discount	=G]NHW
p:discretionary	UE=ONS
p:disdetta	:AQKPS
p:disfrutar	FGBNk6
p:district	GH?GYS
p:dit	P4'Z6d
p:dite	DL;gX4
p:dividend	%>:Jat
p:dlamini	INBODc
p:do	OD3AaS
p:dob	:B_F4Q
p:doc	DJ?LHc
p:dock	@L:D^R
p:doctor	QF6CTY
p:doe	@SIHWN
p:doen	-Z"aI^
p:does	2^T5LW
p:doesn't	iB5Ed0
p:doet	KJ_C];
p:dog	WU[:7C
p:doing	1J4Y]a
p:doit	GJ:I;k
p:dollar	KD]D9L
p:domain	P9a7.F
p:don	VH=:ZW
p:don't	cJKO7L
p:donc	ENT3SW
p:donderdag	FJ>B<i
p:done	BPE7]Q
p:door	?ZDGVS
p:dopo	0AL4Qf
p:dos	"GH5Yb
p:dose	+=3GKt
p:dossier	F3=@Tf
p:double	TG[7_:
p:douze	9AaU4M
p:dove	=^RJDK
p:down	W<@T&^
p:dozen	FM:LLh
p:dr	>80>]d
p:draft	bE2GaM
p:drain	RIBE:[
p:draw	E@:E1o
p:drei	S.HEgB
p:drie	N/]68[
p:drive	:GAFhH
p:droit	N@gZ/:
p:drop	a@5H<W
p:dropp	AK:LZb
p:dry	PEDI3g
p:due	W?=CL[
p:dues	Y@8FVJ
p:duración	,Io@<=
p:durata	6?jG;H
p:durch	:F9^e8
p:during	YaPH8I
p:durée	=?hDW8
p:dus	UUR/;^
p:duty	rE>I78
p:dwayne	@JgMG;
p:dès	8BIFl>
p:débiteur	3G@MIp
p:décembre	gB8?X?
p:décompte	=?8DZX
p:délai	TN;EJ[
p:démarche	A[AK<a
p:déménagez	@K;^<Y
p:dépôt	BIEJ>c
p:día	RU>01k
p:días	Z<Z@HD
p:dû	aG/=4T
p:each	a@RO>K
p:early	TCUF4U
p:earn	7AUH^I
p:earning	=JHNKf
p:east	8J9LLs
p:easter	4H@HOk
p:easy	KI4IaO
p:eat	:M]L:Z
p:eb	IMYM@K
p:edificio	E<7GaQ
p:een	9MJVYQ
p:eens	DM>8_R
p:eerder	GHPJ?_
p:eerste	@8K73j
p:efecto	6akK@/
p:effect	8EKI<k
p:effective	?7k8/G
p:egregio	DKMJDb
p:eigenaar	<EmJD6
p:eigenanteil	bLMMJ?
p:eight	[FVJ<I
p:ein	II^[9L
p:eindigt	EETX@L
p:eine	D>R.=i
p:einem	>>RL?c
p:einen	5Xd7ED
p:einer	BD,CZZ
p:einfach	^SBI?H
p:eingang	<EX@@U
p:eingegangen	:FJI?i
p:einkommensteuer	IMHOMa
p:einmal	UUTX8C
p:election	EG=Jf>
p:electric	+HXLHj
p:electricity	[H>L=R
p:eleven	<HeGQH
p:eligible	;LKMFg
p:elke	DJg<N=
p:elle	<@cNLD
p:elm	TL?N>^
p:eltern	<H=GEe
p:email	=KRJBf
p:emessa	=KLONe
p:emil	[A]?5F
p:emisión	KOXM@Q
p:employ	MK7MOc
p:employee	2G"I?~
p:employer	/>W=eS
p:employment	0EACZk
p:empty	WJ>FC]
p:enclos	^;#CQa
p:encore	U=5>^P
p:end	OLaM<E
p:ende	5L%^eS
p:ended	;I@FPi
p:endet	97WRBO
p:ending	/gaBQI
p:ends	V1WRRD
p:energy	6TYD5a
p:enero	ZJa89@
p:enfant	?FOKBh
p:enjoy	>^<KJ^
p:enough	:K5iGK
p:enroll	aBEK@K
p:enter	VD[>EI
p:entonc	LA=?P^
p:entre	J::;Oi
p:entretien	>R:I_D
p:entri	XK=_S7
p:entro	e>^IJ?
p:entré	QHcCX9
p:equipment	9Za9aC
p:er	Q4FNTU
p:era	a>>84_
p:ergibt	[9CJLS
p:erhalten	D??;/q
p:erinnerung	C;4Z6h
p:erreur	_BM?=P
p:erstattung	<ICKFg
p:erste	LTWF2V
p:ersten	^SYC2D
p:erteilt	hNUE:8
p:es	59RF;k
p:esa	?fELF@
p:escrito	C@U@g:
p:ese	6PG>^Q
p:essensgeld	cTDLJ<
p:essere	DL7G2r
p:esta	8;a@GP
p:estado	F=aAGS
p:este	4FMS]I
p:estimada	,2S@Va
p:estimado	.>[G3b
p:estimat	vG<JV.
p:estimate	XG3K<^
p:estratto	9FHL@n
p:está	OWNR&Z
p:están	3E<CWe
p:et	E7YH?Y
p:etwa	AGJBLe
p:eu	MA@IAb
p:euch	CGQV?W
p:eur	oQ%>,I
p:euro	a[5RDK
p:even	a<K2YE
p:event	6MFLEb
p:ever	HMEWBa
p:every	.:6ZTh
p:everybody	<LAMbP
p:everyone	1IWa;U
p:everyth	OG?GKa
p:examination	qF7I/>
p:example	/ObU)M
p:exces	ICCK=_
p:exchange	[N:KRE
p:excursión	YIC?[D
p:exemption	=LaMWC
p:exigible	lF9F8I
p:exp	?H[L>K
p:expect	9H>Cv)
p:expens	8^=LGa
p:expir	Z7gE;9
p:expire	:E[<bA
p:expiry	U9jC/6
p:extend	"@kR&N
p:extension	fE7ET>
p:extra	_L<>3W
p:eye	DKDECl
p:eyes	8[=HTU
p:f	]6F?<X
p:fa	8WDUUN
p:factura	HXPE,]
p:facture	oR"?3M
p:factuur	M9U@GU
p:fahrzeug	CBWI@Q
p:fail	RKUIa:
p:fair	?N?_HV
p:faire	ObGSHE
p:fais	?CJDaJ
p:fait	88WNh8
p:faktura	a=5B9M
p:fall	^8?@HR
p:fallen	FSSL=Y
p:faltan	aKGB]<
p:fam	9CaIBI
p:famiglia	CW?D2h
p:famili	dE-HUJ
p:familie	R=ZB-T
p:family	W5Y8f8
p:far	eJGC8N
p:fare	E<K8Xa
p:farm	MH_J5F
p:fattura	Z'D<KW
p:fatture	@K8KEl
p:fd	=NZNLL
p:febbraio	@A:_5]
p:febrero	[]OQ;<
p:februar	VAOV?Q
p:februari	AB9d;R
p:february	?:<_=e
p:federal	bFCMJB
p:fee	dMHJ@D
p:feeling	;IB]d;
p:fees	hQ6?+I
p:feet	BK=Lf=
p:fehlen	^I?APO
p:fehlt	iF:BDA
p:femi	?KHN6k
p:fence	[D[H;C
p:ferrante	JNIOHa
p:ferreira	5LPMGa
p:ferri	l>@IC8
p:ferry	SK_JC>
p:feste	FJ=D;l
p:festgesetzt	m>9J<B
p:fetch	V^>KY<
p:few	89FEUa
p:fibre	QF4G=k
p:field	QE6?aJ
p:fiesta	LN@OLb
p:fila	13V7'i
p:file	VHLF?U
p:filed	@LJMGc
p:filing	UL9MIg
p:fill	Mf/W,U
p:film	GaYF<C
p:fils	AJ@OJi
p:fin	@?SZaB
p:final	9aD@Pa
p:finance	i>AL=>
p:financial	BOMONa
p:finanzamt	AG=KGl
p:finch	7]HK=Y
p:findet	9B.@Mk
p:fine	g@6Ja@
p:finger	O_aJN7
p:fino	-SYAIT
p:finocchi	DX:M?X
p:fire	1@_AZD
p:firma	3XR[EQ
p:first	YQ7?D[
p:fish	?I_H9X
p:fisioterapia	5C9>Se
p:fitnes	>LeE@I
p:fitt	4CK;<o
p:five	W>aC(C
p:fix	6F]>DV
p:fixed	T:rNJ*
p:fk	BGIJGb
p:flat	_3_4U8
p:fleur	FKCEIb
p:flexible	8K3GfG
p:flight	IC2FGg
p:flood	BCQH3k
p:floor	E@JJJb
p:flown	]FdL>8
p:flue	VK8MG]
p:fois	_67CaH
p:follow	a3KPJQ
p:fond	kPFKI6
p:fondo	[>DMYH
p:food	8C]FaB
p:for	XN@TNN
p:forfait	>X:e4G
p:form	CV8Po9
p:formulario	;ER:TY
p:formule	1]^83S
p:fort	JG;MGi
p:fortnight	]J[IX4
p:found	FIcK>H
p:four	W;ZBAN
p:fr	=U7Xi>
p:frai	lESV@0
p:frau	BIV:HX
p:free	=K2BDv
p:freeze	P;@E;b
p:freitag	;KCKT_
p:fri	>>;C]R
p:friday	BNCAJd
p:fridge	2FLGcH
p:friend	T8RC(Y
p:frist	YTG=KL
p:from	9GYFM]
p:front	H=IXPV
p:frozen	aNKJ>J
p:ft	_BVIN;
p:fuel	[D=MI[
p:full	Q:aPNB
p:fully	4HE>Wi
p:fumi	?AbDa:
p:fund	^X>D>J
p:fuori	=EHH:d
p:furniture	HICLId
p:further	/DIUV^
p:fällig	7JIG4o
p:fälligkeiten	ah@JA*
p:fällt	JMDNIc
p:fête	?@V=XJ
p:fünf	CGXH<V
p:für	RQQU9N
p:g	MDSE1U
p:g'day	>JNKZO
p:gaat	S^EVQ?
p:gafa	JN?MLa
p:galette	F:IN=m
p:ganz	>FSN^A
p:ganze	@DPX?U
p:gar	DI>a?[
p:garage	]5KP+Q
p:garanti	D[ZIX<
p:garantie	3=U>Bd
p:garanzia	;H9CVY
p:garden	EU?A^Y
p:gas	4@RCHa
p:gasto	cBBG>P
p:gate	CS^>[@
p:gb	M<H?Ma
p:ge	@EaK(a
p:geachte	Q7M<MW
p:geb	EI9J=q
p:geben	BX=[6V
p:gebühr	U6BHG_
p:geehrte	KRQA9T
p:geehrter	?EV>OX
p:geen	O7H^GR
p:gegen	XL=G[H
p:geht	4P,acC
p:gekündigt	<Bf<1E
p:geld	19Ca6g
p:geldt	]?R?AQ
p:gelijke	Sc=B;C
p:gemachtigd	>cIMJ@
p:gemeente	2CZA.k
p:gemeinde	:L<IRa
p:general	<HMGUS
p:genitori	RC7IXT
p:gennaio	a=XIV<
p:gentile	@AU6RY
p:genügt	IFZH=U
p:gesamt	g@EF>?
p:gesamtbetrag	FDDLKa
p:geschlossen	BIDZa>
p:geschrieben	KIaD@F
p:get	/3LO"s
p:gets	bC/BSG
p:gett	8D]HIT
p:geven	GJ[YX;
p:gewoon	CY3cU=
p:gibt	3BV2@f
p:gift	)9hX1M
p:gilt	1R/SZa
p:giorni	A/V0US
p:giro	_FFM]9
p:giustizia	MMFNIa
p:give	Y<SPCJ
p:given	S;L:ZG
p:giving	#]5DUh
p:già	aL@@FH
p:glas	<HaM=G
p:glass	JL:FK_
p:gli	49N:M_
p:gmbh	DH>L@j
p:godelieve	aJ?Eb7
p:goed	?MU@7c
p:goes	Ka;LPK
p:going	*>a[*V
p:gold	=^0Z?_
p:gone	HT/Y(e
p:good	B:e<EN
p:goodbye	:L:LAl
p:got	:AJOQ^
p:gov	<IAI<j
p:govern	<LFNIl
p:graag	bXSWD3
p:grab	?Hl>8<
p:grace	QJXZ=>
p:gracia	K<a2SK
p:grado	FL=MGg
p:grand	8H6Z:d
p:grant	>BTF5d
p:grati	G[</Fi
p:gratuit	:@Le;J
p:gratuita	3G@]^B
p:green	?AnC=;
p:gros	=FYK>a
p:ground	VG:HKS
p:group	Z@6LXJ
p:grove	RIAN7d
p:grupo	?FDJ:k
p:grüezi	ILaJIE
p:gst	_H9I6a
p:guarante	<HaLX?
p:guest	6F7LfG
p:guten	AHLF<a
p:guthaben	(V8A]j
p:gv	MNtNK/
p:gwen	;ILLE]
p:gültig	M=Za8D
p:h	PFK-UU
p:ha	KS;6Fg
p:haar	:C==ZX
p:haben	OR8E"m
p:hace	CS8H:d
p:hacer	7D4X[R
p:had	gHbW80
p:haga	6>MHFd
p:hai	<[J_2H
p:halbzeit	HLFIaA
p:hale	^M?NAK
p:half	q=7F3H
p:hall	N@INcB
p:hallo	K>i=@L
p:halv	oU@K=*
p:hand	Y?<PA]
p:handl	X<HNIa
p:hang	]Ee>:=
p:hannah	KJ8MEj
p:happen	lV95HF
p:happy	^Ib[A6
p:hard	8D7aRW
p:hart	?NZNKQ
p:has	OCS6A^
p:hasn't	]IaB58
p:hast	AaSCb6
p:hasta	D?G0Qc
p:hat	-^90Xa
p:hausratversicherung	FLaI8L
p:have	7PQGbQ
p:haven't	A<j;_5
p:having	?KZMBV
p:hay	[MZ9]6
p:hb	?KHEG_
p:he	HK<JWT
p:he's	RMYG^<
p:head	hUVG43
p:health	5B_E_?
p:hear	5@9aTZ
p:heard	aHcFO1
p:heat	>C^ZHQ
p:hedge	IGWL?W
p:heeft	Ri:0ME
p:heer	1;Q?1g
p:hello	09r?b3
p:help	/>[>Hd
p:hemo	L7<L3g
p:her	dCNN9M
p:here	J>WJQQ
p:here's	BVQ?VN
p:hereby	VMEMc;
p:herinner	AG<MGk
p:herr	5Cj8FM
p:herrn	CGQJ?a
p:het	UR@^IK
p:heuer	;H]@IO
p:heur	WBMH?X
p:heute	R[9@;S
p:hey	Y@R>QG
p:hi	?@XDeI
p:hier	:A[Z3H
p:hiermit	TA[?=I
p:high	P]:IYE
p:hij	:[dY@7
p:him	UH5E0a
p:hire	n?LHO<
p:his	^C4=8[
p:hiya	JG_H<L
p:hm	;JVNAW
p:ho	WQSB3Q
p:hoa	eKGKT<
p:hoeft	4QZY#W
p:hogar	S5NC?_
p:hoi	U?fC2Q
p:hola	@/X4PZ
p:hold	Y7C7RS
p:holder	:E_A1L
p:holiday	S=+BcY
p:home	R?H1_Q
p:honda	HN2NNo
p:hope	==cE>N
p:hora	6HSF[L
p:hospital	QaNHY?
p:host	:a]IF@
p:hot	XI7E:U
p:hotel	+6(@w1
p:hour	3XP?Pa
p:hous	Wa+ICR
p:house	WKF@WG
p:household	N:1GW^
p:how	=a_C:O
p:hr	5J4J9u
p:hrs	AZRJ=R
p:hst	5ZONKX
p:hut	EA:<aJ
p:huur	];*<Pb
p:huurder	BHSAh5
p:huurt	9=jFV8
p:hábil	F=<DW]
p:höhe	FY;E_F
p:i'd	gC8DI?
p:i'll	^EM]/B
p:i've	aEaGa+
p:iban	B?CLEh
p:ich	]La1X5
p:id	+<e=WH
p:if	a7/fJK
p:ignore	;VGNA_
p:igual	KX5N2^
p:ihn	[]CD,N
p:ihnen	F5bW2N
p:ihr	?IJTD^
p:ihre	>KCFY]
p:ihrem	5^_?DJ
p:ihren	DNX7FV
p:ihrer	/AI[D[
p:ii	XSEE@R
p:iii	8EWI?b
p:ik	[<48j7
p:il	BQeCNJ
p:im	E<aWOF
p:immer	RU>A?]
p:impayée	aI?9DO
p:important	9GBNKl
p:importe	?0RCa^
p:importo	aC,7.P
p:impôt	aK[MK;
p:in	PM=KQX
p:inc	CQ7JBj
p:incasso	KG9DS_
p:incl	V^2DFR
p:includ	Sa]E8<
p:incluido	;XW[@G
p:income	7E7EIl
p:indicando	:BaCWG
p:inform	fMaOA4
p:información	EG=Z9d
p:information	3?Z@/Z
p:initial	UH_MG@
p:inkl	?i0Y2T
p:ins	9T^aQ?
p:inscripción	WHgID5
p:inscription	<LIMFh
p:insieme	?KaC[B
p:inspect	8?ZFHQ
p:inspection	<XNIKS
p:install	1AaI<Y
p:installment	e@UI;D
p:instalment	xOIN1-
p:instead	3E_KWK
p:institution	-DbA@g
p:instruct	GH8KEi
p:instruction	:VBG8f
p:instrument	=JAMaG
p:insur	6@[F@X
p:insurance	I?f?AH
p:insurer	dE<E]A
p:int	1G8KFs
p:interest	L;HB=a
p:internet	3:UK@h
p:into	X<H]Z;
p:intérêt	FM;M]U
p:inv	MGBJ;Y
p:investment	>E8MIl
p:invit	>L_LWE
p:invitiamo	fEqA5%
p:invoice	jA<F4I
p:io	^HOA:O
p:ip	@IKNLb
p:iqbal	LL=OKg
p:iron	[FDN?N
p:irs	EIFFMa
p:iscritto	AJhBR6
p:island	@H=LEl
p:isn't	MCIDh=
p:issu	Y:]GA@
p:issue	e=cT.5
p:ist	WM]IR=
p:it'll	;IYDMQ
p:it's	OU]7q*
p:item	V7RCWE
p:itemiz	7NKNCk
p:its	IK?>P]
p:itself	CF5ZH^
p:iva	>[9S?^
p:j	+9aE,c
p:j'ai	XII;9a
p:ja	9KKFcI
p:jaar	(AKOGb
p:jacaranda	CD@EPa
p:jahr	RZL]5N
p:jahre	C8NQZN
p:jahren	?TdD>B
p:jahresabrechnung	JM?J^L
p:jahresbeitrag	_BAF?Y
p:jan	jH>MF<
p:januar	_HKM?I
p:januari	6M^MFU
p:january	UX*B+[
p:janvier	SUOA9W
p:je	9[O?Ea
p:jetzt	=J8BgE
p:jeudi	KC8BWZ
p:jeweil	Y_PFR9
p:job	0<:G5~
p:john	<M>MGo
p:join	,C>=Ya
p:joint	DHj7B?
p:jone	?I]NLS
p:joseph	?KDOHe
p:jour	%2SMQa
p:jullie	7OQ;RX
p:june	NH>H9h
p:juni	HJWC<Y
p:junior	fJ1H_9
p:junta	e6P6a9
p:juror	=L<NWX
p:jury	=K2E^^
p:jusqu'au	P^Y:%K
p:just	8]^WGJ
p:k	H8[9"a
p:ka	DL5MHp
p:kaartje	DE.]2^
p:kan	U-H(aT
p:kantoor	DG>IXW
p:karte	7PcH8I
p:kaution	OEDKf<
p:keep	H]ZYO:
p:keer	]6aCR7
p:kein	gMX>U0
p:keine	.:%f-o
p:keinen	eW[?3:
p:kennel	7LMHAc
p:kenneth	INHOBb
p:kenteken	9@S?<a
p:kettle	:^EN>Y
p:keys	L]]H?G
p:kids	EJ:IYZ
p:kind	AARa-Z
p:kindly	;aNEMT
p:kit	;FQGcH
p:kitchen	GD?=.n
p:kl	;IWI;T
p:klaar	477ZaX
p:klant	VC>J>f
p:km	KRH;aF
p:know	;>TPRX
p:komen	=?Y6LV
p:kommt	.Q]RRD
p:komt	KVU9LN
p:konto	QRV%JN
p:kort	A?nFE4
p:kost	BFD]<[
p:kosten	M<]=QJ
p:kostet	P[,gX2
p:kowalchuk	NCaICF
p:kowalczyk	?L^LFG
p:kr	|1S?)"
p:krijg	WD6G?a
p:krijgt	%2=1Pw
p:ksh	t=1?#E
p:kundennummer	DGEIFa
p:kunstpa	JW@EG[
p:kunt	aK98GZ
p:kurz	9HbQ9H
p:kw	;K;MAn
p:kwartaal	=]YGY9
p:kwh	U@b<9H
p:kx	KK]Fa=
p:können	=@aO+[
p:kündigen	dGTH=;
p:kündigung	1S=DNd
p:l	07ZKBa
p:l'abbonamento	MA>I4j
p:l'addebito	AU@GUT
p:l'anno	@@I@Ja
p:l'année	>D9NNb
p:l'avance	?ITGUP
p:l'hiver	JM=MFf
p:l'échéance	<Hc=QD
p:la	bLAVQD
p:laat	@?1^LW
p:laatste	39JTN[
p:laid	eIXL98
p:lamb	BMDJJc
p:lane	HD0FXb
p:lang	9XeA7B
p:lantern	;H@H6p
p:laptop	GFHI=_
p:larch	=GRKIZ
p:las	DU0%cW
p:lassen	<H=V5k
p:last	JMW6RP
p:lastschrift	D_UE?C
p:lastschriftmandat	OPCB@[
p:late	ZL6:TM
p:later	'V"[Md
p:latest	3?7EGu
p:laufzeit	:QcD=A
p:law	:EEZ[O
p:lawn	@E;G?j
p:ld	=MDONe
p:le	eFIEUB
p:learn	EKBK>j
p:lease	%4]TPS
p:least	=I9a[Q
p:leav	<^HaPK
p:leave	6QGW]M
p:leclerc	SHcHE@
p:leed	=KCLf@
p:leest	CBnF>2
p:left	8O~4D1
p:legal	;GYDZQ
p:lei	Z:6O;c
p:leider	[=<J[K
p:lemon	8MBa<T
p:leo	OLABf>
p:les	WB-?aV
p:lesen	BJYC;Z
p:less	HY2D0k
p:lessen	5CAD?r
p:lesson	gJ*PED
p:let	f>YeL*
p:lets	?M^[D@
p:lett	:JSK<[
p:letter	_X0QSG
p:lettre	:DMB3h
p:letture	=J9LDo
p:letzte	YAL:9V
p:letzten	5FK=U[
p:level	aC^G?@
p:levy	j;5@1D
p:lezioni	9HVJTM
p:li	4E:D^U
p:liable	mLAK@4
p:library	L@G:aK
p:licence	M6TRHO
p:licens	CK_JX@
p:liebe	IQ8:Fe
p:lieber	a9a=6B
p:liegt	30k<2G
p:lieu	LdB>V>
p:liever	+TRsH"
p:life	:;aAKO
p:light	.EYH7a
p:ligne	ED?<Je
p:ligt	=IQC^I
p:like	DbXRS;
p:limit	f?UF3J
p:limpieza	R^EEE8
p:lindqvist	CDOJ6a
p:line	B:&:]g
p:link	N?KZXC
p:lis	AJ=Mj9
p:lisbon	FN?NAf
p:list	+?GQa]
p:listo	YZ7]5H
p:litr	_IDK?Q
p:little	T6R>CV
p:live	LIR@^G
p:living	DKUM=^
p:llc	[NXN@C
p:lleno	FGBNk6
p:lleva	@a^MFD
p:ln	=K>MAi
p:loan	Q2I?eH
p:local	6?2A3y
p:locataire	CFX]?=
p:location	RA[V2K
p:loculo	BCNF;c
p:lodge	<aYNFD
p:loft	KM<LJg
p:logement	[ECa;Q
p:london	]M^M;?
p:long	=UaAa9
p:look	F;h<HJ
p:loopt	<LY^@A
p:looptijd	::cd1?
p:los	LN*>bY
p:lost	RE[I<K
p:lot	]97F0]
p:lots	bF;La<
p:love	G>cTLD
p:lovely	4I^@WL
p:low	I?UG;X
p:lowe	>JINJg
p:lower	VF5HKT
p:loyer	EP;E7f
p:lr	GNANAh
p:ltd	-Z9F=q
p:lucky	=KBM?i
p:luego	?DC8T_
p:lunch	FG=HFl
p:lund	CDMH7b
p:lundi	9FP?cB
p:lune	5>K@U]
p:là	?AVWNJ
p:línea	?YcFX6
p:m	9NKUZQ
p:ma	MAP:-h
p:maand	QKPF.U
p:maandag	ML@MWT
p:maanden	NTR4d;
p:maar	e>U8YA
p:machen	>GNHNa
p:machine	IFb?UB
p:macht	aD4:JP
p:machtig	Yh@LB3
p:madame	J:Q<C_
p:made	X[D?XA
p:mag	7@QV._
p:mahnung	J[ZA6H
p:mail	45VPSR
p:mailtje	>:8DWa
p:main	YE>BWS
p:maintenance	rC9T3:
p:maintenant	@EALaL
p:mais	aFM=6S
p:make	D=S3Da
p:making	QL;KTY
p:mal	LCUI4Z
p:male	>I9Y;n
p:malte	FLGMKa
p:man	[HVF2S
p:management	?JDLCj
p:manager	<N4L?o
p:mandat	_7QYa5
p:mando	_:SH6M
p:manque	XH>H[G
p:mantenimiento	0TTBDT
p:many	1C3>hU
p:mar	UK=LC^
p:march	e_D]07
p:mardi	IBA<Dd
p:margaret	N?bG5N
p:marisol	FFkB:A
p:mark	7HXH;a
p:market	EG>HY_
p:marriage	UMEL>X
p:marta	[?GAHU
p:marzo	GSNZ9N
p:masern	AJFLAi
p:match	VG?L6e
p:mateo	WKLE>V
p:material	5C@MDs
p:maternity	6HUFO^
p:math	4GBJgK
p:matrícula	M;/B7g
p:matter	RL7IaH
p:matur	0KVR_H
p:maturity	2JYaDO
p:may	R>RFNQ
p:mdm	IMRM>a
p:me	Z*AJKU
p:medical	3@E8Tk
p:mee	6:H?Z]
p:meer	-:nO;C
p:meet	EA&>z2
p:mehr	A5QfLC
p:mei	GKYHb6
p:meisterbetrieb	HL?NFf
p:melden	EHPA6g
p:member	?L5;jX
p:membership	XRK]>L
p:mensen	aL@K<K
p:mensual	0]A8OZ
p:mensualidad	[FTKZ>
p:mention	VG:G=a
p:menu	8Y;CaM
p:merci	QWB:]H
p:mes	aS?0IP
p:mese	9[ZN7T
p:message	=G.Ha^
p:met	.CX[SK
p:meter	MZA?TN
p:method	LdTBQ9
p:mevrouw	PO4AQa
p:mick	CM@JBe
p:midi	HHLL?a
p:midnight	FC/EcR
p:miete	8BIIaS
p:mieter	9DRG@^
p:mijn	=B]<WH
p:mijnheer	DIGMKe
p:mil	XU;E@S
p:mile	;BPFYQ
p:mileage	6]@GEY
p:milk	_EAH>G
p:mill	RA0JaK
p:millbrook	>FIIAn
p:million	/GAKDs
p:min	mAYA:2
p:mini	IL>NEe
p:minimum	aQf<-A
p:minut	*C;H4{
p:minute	;ICL7q
p:mir	cCNAHD
p:mis	?HA^RG
p:misma	>Ue<@?
p:mismo	7BE:4m
p:miss	B7*RCy
p:mit	1UEAFf
p:mme	.?IBhI
p:mn	HN8OLk
p:mo	3>LG.p
p:mobile	QcTA9C
p:mode	bA6F8J
p:modem	?K=JSc
p:modification	JFCNBg
p:moet	[7XB[?
p:moeten	RH2>S[
p:mogen	<E=F9m
p:moin	.B9A1{
p:mois	%IbMJN
p:moitié	JK?K]K
p:mollet	@TFIF[
p:moment	^K]F=?
p:mon	3;.bOW
p:monat	J[@QFY
p:monate	OXj=I6
p:monaten	CJ@FYT
p:monatlich	D:<G<i
p:monatslinsen	<aSMDL
p:monday	?D4UT]
p:money	p9>R4F
p:monitor	>YWLJN
p:monsieur	>;e<5W
p:montant	R5HA>^
p:month	N@TU3V
p:month's	^E;J8]
p:moor	aM[J@@
p:mora	AE:EcK
p:more	_4Wi+G
p:morn	.BSFbI
p:mortgage	?JOKWY
p:moss	4F_JAK
p:most	RJ>VLS
p:mot	AAjDK=
p:motor	3=X<=i
p:move	OCMU5_
p:moved	Y=SIOH
p:moving	*5I]=n
p:mr	(NFFg[
p:mrs	@ZM?MT
p:ms	'NDEQk
p:much	WcV?A=
p:mulhearne	NAcE7K
p:mum	<LXLe@
p:mump	AJFLAi
p:musclée	LLKLGa
p:museum	RId?Z7
p:music	@M]ZHD
p:muss	/XI<ZN
p:must	d:R7NC
p:mutual	5h@L@@
p:mutuelle	XCDL4b
p:muy	?C,=Eq
p:mwst	9Q@K8l
p:my	T=8aNM
p:más	JRL:g?
p:möchten	5ElQL,
p:möglich	5Ba9ES
p:müssen	1N]^G@
p:n	Z@R<;V
p:n'a	L6I9P]
p:n'avez	F[Z=JH
p:n'ont	>YFNCZ
p:n'y	GL<FRZ
p:na	4:RDVR
p:naar	LQP?^A
p:nach	e3ERCL
p:nada	)c"WFZ
p:nadie	DF?I>h
p:name	5A^?Aa
p:national	9IUG;^
p:natural	kF7Z=8
p:nd	US6EaF
p:ne	AQNd5P
p:nearly	R5u>26
p:nee	:=aHaK
p:need	/<W8^a
p:neem	GHKW8X
p:neighbour	IE2CNa
p:nel	@RAh7M
p:net	HU%:+g
p:netto	38[A8e
p:network	=GWJ>R
p:neu	V=PK-b
p:neue	c=(7fB
p:neuen	Q_XR8?
p:neuer	WT8QPH
p:never	gGaB43
p:new	LK<OAe
p:news	)CQDaS
p:newsletter	0G>KGs
p:next	:Z:fWF
p:ngozi	<NaMKH
p:ni	LN)G6l
p:nicht	F6IrPA
p:niente	2G=XXP
p:niet	UIRR?S
p:nieuw	<Ta<RJ
p:nieuwe	9SU;]K
p:night	D>M7XT
p:niks	>[8f,S
p:nil	R8FC4a
p:ningún	C_MH>M
p:no	-RVOWU
p:nobody	Z[TI?=
p:noch	a,Z1ML
p:nog	_aS&P;
p:noi	BT8^3^
p:noleggio	CCIG<f
p:none	UE4HaQ
p:nooit	AG=JUV
p:noon	>F4BTc
p:noreen	VLgL?;
p:normal	9RVB7[
p:normally	DNKNFc
p:northern	=L<M]Z
p:nos	OF@I:l
p:nosotro	;=^2OO
p:not	@]aV7Q
p:nota	TH;EaK
p:notary	7L<HUm
p:note	HAK<cK
p:noth	-hFV5a
p:notic	AYDH5a
p:notice	JO5=Pa
p:notifica	IM]M@I
p:nous	2C_WLQ
p:nouveau	7=)9aa
p:nouvelle	FOAFAb
p:november	m=[6:7
p:novembre	cOM=7E
p:noviembre	iB;B9C
p:nr	A:dQ-Y
p:nu	,dPX-O
p:nuestra	<BO@9c
p:nuestro	GL9aAX
p:nuevo	PY<PQN
p:nulla	@_LPUD
p:number	Z@aE(I
p:numero	4DF]:a
p:nummer	1a0Y5W
p:numéro	Q]h==.
p:nun	>KK>XW
p:nuovo	5RZ3VC
p:nur	7NS.Mb
p:nursery	hMIJ@E
p:nutzungsrecht	GJH;U]
p:nächste	8XOWJO
p:número	,SX5;d
p:o	M-Kq/N
p:ob	XDID>P
p:obra	;GT<c<
p:ochoa	GKaIAD
p:october	aa9G9E
p:oder	5?HcKI
p:off	K<.N=t
p:offen	g3J8LF
p:offence	HD3IWY
p:offer	/FQ>Kk
p:offerte	DEOF>a
p:officer	DL>LW_
p:official	>GSNIa
p:oficina	;@Ia7X
p:og	VF=IQU
p:oggetto	JQ[:4T
p:ogni	CFWHaA
p:oh	>KWM?[
p:ohne	E3_U8S
p:oil	N<IMCh
p:ok	aWBKW9
p:okafor	?DCG]T
p:okonjo	>K]LGI
p:okoro	?M[M<V
p:old	F5U?aT
p:oltre	SYa@b/
p:oluwaseun	=NbLFG
p:om	72;L@s
p:omaggio	?]>LHN
p:once	R?0F?g
p:onder	ZWSW2E
p:ones	/g:KDZ
p:online	]<)QaB
p:only	F8C?/o
p:ons	9YdU;H
p:ont	CDaHb5
p:ontvangen	C@I75j
p:onze	X;M9SO
p:ook	[M?KZG
p:op	=<TDTY
p:opdracht	LY?VCR
p:open	P7@?T[
p:operator	=H]AEJ
p:opnieuw	CCa;6Y
p:optician	9GPL^N
p:option	TJ8WA_
p:opzegg	AA/:0x
p:opzeggen	CCY:WK
p:opzegtermijn	GD5LFk
p:or	KI-TUa
p:order	Kp#:?V
p:ore	MVM:^A
p:original	FGEJSa
p:ort	<F@MBg
p:osei	WD=FAX
p:other	S>+CLb
p:otherwise	8>FD4m
p:otoño	FGBNk6
p:otra	BCaR_/
p:otro	4^DULM
p:ou	[U;aP?
p:ouder	;<N>q1
p:ours	:HQJUZ
p:out	=fHDJW
p:outage	DMDMGg
p:outside	XV]E2A
p:outstand	S:%?SX
p:oven	7HAE3s
p:over	NE>[VP
p:overdraft	ZC^J@E
p:overdue	lB6G4B
p:overeenkomst	IIbAGD
p:overleaf	SJ<b;B
p:overmaken	kCZ>/7
p:overpaid	=a9I;a
p:owe	eOI<<H
p:owed	8F:H<n
p:owing	c67H7Z
p:own	@DJ;@p
p:owner	hB@BNN
p:oyelaran	CM>NAj
p:p	*NZK[N
p:pa	4@nG=7
p:pack	[5WE0M
p:package	4bQQFX
p:padre	BLfFI@
p:paga	^5B4LP
p:pagado	6BZLFc
p:pagamento	^9XU4>
p:pagar	SXTB:F
p:pagare	oX:Z4+
p:pagata	MZ@ECS
p:pagato	Y;5A3f
p:page	WI)RVS
p:pago	JiY2E<
p:pague	ZD2@NW
p:paid	L<MAGa
p:paiement	PN<E6[
p:paint	CNDNIc
p:paket	3Z3PUa
p:panel	7EjJB=
p:papadaki	FMJO>f
p:paper	a@9>aA
p:papier	=B7J=p
p:par	87bIGU
p:para	mDR>Z4
p:parcel	GD:ILa
p:parcela	MEJ65j
p:parent	W9"KcG
p:park	&Qa<dQ
p:parqu	R^EEE8
p:part	fJX<R6
p:parte	GH@a+c
p:parti	=GDMIf
p:partie	RY<E9X
p:partir	.VEU/k
p:partner	aXSMK>
p:party	NH7@^K
p:pas	9POb<T
p:pasa	.MN>aF
p:pasaremo	WFZ;:J
p:pass	>*oNB>
p:passa	@V8EPa
p:passe	8AQM6f
p:passenger	@GJHk9
p:passport	MB]>BN
p:passt	EJUaD9
p:passé	>[HENR
p:past	OEA=Ma
p:patente	BEcIBD
p:patient	=>1FUk
p:patiënt	aB;J9L
p:patrol	DCSK@a
p:patron	>J;M6n
p:pauline	>MUV<X
p:paws	[<HNLN
p:pax	DNINBk
p:pay	UJ8@Ca
p:payable	I+>B]Z
p:payer	Q738^T
p:paying	U;N?VJ
p:payment	jjJ>L(
p:paynow	:@WLVO
p:payroll	?MBM]^
p:pec	BJAC=g
p:peeter	GIBKEf
p:pena	;Z1hY4
p:penalty	MD/BQ_
p:pendiente	aP<G9J
p:penhallow	@D[JIS
p:pension	)G,JM~
p:people	_A=D]A
p:per	[SS2DO
p:perché	YX[6O2
p:period	?G_HMQ
p:periode	:[5aES
p:periodo	9OeMQF
p:permit	U>i<U8
p:person	EB,>*z
p:pesa	8LZL<]
p:pet	a9JGFU
p:peter	>MHM=l
p:petersen	@HYC^C
p:petit	SFe?8;
p:peux	aM@G_;
p:phon	JI<KQa
p:photo	0DE<aS
p:photograph	?KDGZY
p:pianist	aNKOAC
p:piano	sSOJ.5
p:pick	K?79]S
p:pina	W[?KYA
p:piso	e88GUF
p:pitch	I[RZ=F
p:più	+6DbaN
p:plac	HKVE<_
p:place	QGC/eI
p:plan	HUcWM5
p:plann	SK?J9i
p:plant	ZBUF>K
p:plate	EJiJR8
p:platz	CE]Z4A
p:play	,?dEKR
p:plazo	UNHZ8O
p:pleas	;FVKYT
p:please	D^K<dG
p:pleasure	AL8MMb
p:pledg	a>?J=Q
p:pln	[J?L@Q
p:plot	[DH>QL
p:plus	6iOMGJ
p:pm	0XJ=fL
p:po	cJVLCA
p:poi	XWd.M>
p:point	=>]:1]
p:poli	K4bB7F
p:police	4UaG?I
p:policy	NMaOCC
p:policyholder	K[5JGc
p:polizza	TZ-f*U
p:poll	=NEH[M
p:pool	>G@I1p
p:pop	LB8]5]
p:por	YWO>U?
p:porque	=]PLFO
p:port	;[JE<Y
p:portal	aBJISA
p:portion	QHCJ5]
p:portrait	_J@LTB
p:pos	9F]B1U
p:pose	j=LNL8
p:position	@L;ZBe
p:possible	:GTB4^
p:post	>=]=cD
p:postale	V[<KCS
p:posto	-LSDB_
p:potrà	HE3B]N
p:pottery	IKNLb>
p:pound	qF:HL+
p:pounder	@LBNDd
p:pour	^C>PTN
p:pp	?D8WWY
p:pr	JK<KYS
p:practis	LNaN[:
p:prairie	>IcHBC
p:pre	?J1I4v
p:precio	<KFSWU
p:pregunta	EEFA7i
p:prei	@VSQ<R
p:preise	@CDKJi
p:premie	4TVX^;
p:premio	OZKC@Y
p:premis	ALiI@<
p:premium	dG_M@9
p:première	RQYG;U
p:prepaid	6BgI=D
p:prepar	YLSZB>
p:pres	QK=LVP
p:prescription	6HaF;c
p:present	-X@XDh
p:presenta	?@TIUS
p:presentar	JGBKk6
p:presente	aB_:%I
p:president	>IBMBk
p:prestation	?HBJaZ
p:preventivo	>FA@7m
p:previou	4EDLGq
p:prezzo	6XJQ8X
p:pric	ZJ;LBV
p:price	N5AR&f
p:prij	6ZT80_
p:prima	J@WMTM
p:primary	;MCLSe
p:prime	?;Y=RW
p:primer	dYTO?/
p:primera	@K9Z_C
p:primo	F>SC8_
p:principal	7H]HYG
p:print	CA@?]U
p:priv	HMHNMa
p:prix	>W<@7e
p:priya	=EPKDa
p:prize	NC:J<^
p:pro	KYJZ9P
p:probeabo	?TJSIX
p:process	0I]KFT
p:prochain	=FF:Ke
p:prochaine	=HSB_E
p:product	9@[@5X
p:proef	>?mCM0
p:program	;I:C6r
p:programme	@ICK:p
p:promise	[YcKC/
p:proof	2I=>aN
p:property	gDUEM:
p:proprietor	9NcKKH
p:prossima	@VbE=D
p:prossimo	BTP=aD
p:protection	M8_A>G
p:prova	NYGWY=
p:provider	4ahGA6
p:provision	qH>G=C
p:provisional	^DHHe6
p:prueba	NVUP8J
p:prélevé	?T<K?a
p:prélevée	B@AFT^
p:prélèvement	Nd3^==
p:présente	TDS?8S
p:prévu	5M@_XS
p:próxima	=THZTH
p:public	8E7B]b
p:puede	P+3[+k
p:pugh	<GEOMk
p:pump	5GJ^YK
p:puoi	D_=]:G
p:purch	AMOPOa
p:purchas	PK_G7P
p:purchase	I<KB@a
p:pure	HF7B[W
p:purpose	:JIK<d
p:pvt	JK:OIi
p:période	Ca;[DN
p:póliza	T;IN2b
p:qr	S:OSER
p:qualify	?LSMMa
p:quand	9CZ?aK
p:quando	DDGC6f
p:quartal	DGFNBj
p:quarter	aLIR+F
p:quarterly	a8aG8A
p:quatre	^<]@L@
p:quay	CJ]K=O
p:que	1d_@9V
p:queda	Zb"TSD
p:quedan	]5X?e6
p:quello	3C]K]:
p:querido	>F1E9r
p:questa	CW:LLT
p:question	3DDBYX
p:questo	@^2EXR
p:qui	5TZTXC
p:quick	V[aJ6=
p:quien	?I7]WM
p:quindi	J>LdCI
p:quite	9K;KIn
p:quot	@LKNDj
p:quota	HFaA<L
p:quote	TF==<_
p:qué	CERa@L
p:r	ra6@7@
p:ra	@CBK[W
p:rabi	5>CFjB
p:rack	FJDL=e
p:rahul	BLINJa
p:rais	aMLLEC
p:raison	=GAE:l
p:ramiro	JH@NHd
p:rappel	[6Y3]8
p:rata	oQA:>5
p:rather	T[IV]/
p:rating	HLbOLD
p:rawcliffe	TGYE=O
p:ray	6EED[a
p:rd	aG@H=V
p:re	[E]U7B
p:reach	ZJR=IH
p:read	==/FXh
p:reader	:FBIVa
p:ready	aY?=i+
p:real	NJJMaK
p:reason	HE5EQe
p:rebate	TG;I[J
p:recall	1K1Ed_
p:recargo	Z>EKFR
p:recedere	BLDZ?_
p:receipt	;>:EUg
p:receiv	H;PB?b
p:recepción	8<8B/t
p:reception	WI5DTT
p:rechnung	V5#T-^
p:rechnungsbetrag	mJHMK3
p:recht	CFY@LV
p:recibido	ZV>Y@I
p:recibo	OFV7HW
p:reckon	J@GNI]
p:recommandé	IKLHCa
p:reconduit	SPP]D@
p:record	8SO@Ia
p:recordamo	bBBKa7
p:recycl	^OaOI9
p:red	YHb@3I
p:redevance	G]:Ea?
p:ref	<EIJ@j
p:reference	MBUG>T
p:refund	/;.@[o
p:refundable	pMCJA9
p:refuse	gHJJ]5
p:reg	8JcJ;H
p:regard	eH9J;G
p:register	7<H;Y]
p:registration	[:f9-B
p:registro	@;KA9j
p:registry	RMIM>_
p:regret	VH@E;W
p:regular	^_9KV3
p:rehearsal	7H<F:s
p:reken	GCV;6e
p:rekenen	D[HMa;
p:releas	6IYI=]
p:relevé	CJCMFh
p:relief	=NJONe
p:remain	Z8P>[A
p:remboursement	PG@>A_
p:remind	aE>IZA
p:reminder	eCgF/3
p:remittance	9HDNLj
p:renew	S?Dp4D
p:renewal	]4;a>Z
p:renouvelle	>EX^T5
p:renovación	6aLaT;
p:renovado	cK?8a:
p:rent	u6CC@:
p:rental	;U]GWC
p:rente	C6HHU_
p:renter	CLeME?
p:renueva	9Zah5/
p:reopen	ANLNj9
p:repa	dF:I:R
p:repaid	a?EMHI
p:repair	aD6DYM
p:repart	BGTW:S
p:repayment	o4<H;9
p:replac	DIfIa8
p:replacement	FK=I>f
p:reply	GB9=,n
p:report	@EODaN
p:reprise	BKGNc@
p:republic	<JEMBl
p:request	U="PMi
p:requir	9K<LCl
p:reserv	iG7Ga/
p:resident	,A]A2]
p:residential	EK>K=p
p:resignation	EN0IFq
p:respect	@WRNJR
p:rest	@:/H^Q
p:resta	aQ;SPK
p:restano	g]3F;?
p:reste	f>g0D7
p:result	[G=DVI
p:retainer	^JL]:B
p:retard	DMHNJb
p:retention	^LCN@G
p:retir	>HGK_K
p:retta	e;@JF=
p:return	aV@2KK
p:revenu	GLCN@h
p:revenue	_L@ICK
p:review	T<VKES
p:reçu	e@AB9Q
p:riceve	?a<J?U
p:ricevimento	[EaG.?
p:richiesta	TAXK?O
p:rien	>]KJKR
p:riesgo	Z[:H_7
p:rifatto	FEc>LD
p:right	IBO5Ga
p:rimborso	;FWKA[
p:ring	NDPaEC
p:rinnova	4]SQM;
p:rinnovo	6TS<.f
p:rise	O@ZGYD
p:risulta	Y:*;H[
p:river	?K7H<l
p:road	9WNB[Q
p:rod	DN_L@G
p:roll	)<8f/j
p:roof	c@HHAL
p:room	LJW9d8
p:rosa	VD<KBa
p:rosalind	IM]I>L
p:rose	8LDMZa
p:rota	8ICIYe
p:round	][KF@F
p:route	?J9K@k
p:rowan	?LfLF;
p:rs	o6D>6D
p:rue	BBE@Fh
p:rule	jCUWN,
p:run	W[F?BN
p:runs	Te88ZB
p:règlement	7RX<JO
p:réception	=BS^=M
p:référence	;L?ZLX
p:régler	d;CDPD
p:réglé	7HUCGZ
p:réglée	UA/?<a
p:régularisation	HMBGHa
p:réponse	EJ5aVU
p:résiliation	FFM@;^
p:rôle	AM@FbC
p:röteln	AJFLAi
p:s	>IV7J_
p:s'annonce	LLKLGa
p:s'élève	UaFFCA
p:sa	9B+S3v
p:sabato	UGW?a9
p:sache	@E^BJJ
p:safety	9E[HNM
p:said	uUT?%,
p:salary	>D2ICr
p:saldo	RRR5EO
p:sale	N>(ZNc
p:salle	8I;UaH
p:salt	>A8Ik:
p:saludo	KM?LFf
p:salvo	GV_B<D
p:same	+UEJiK
p:san	KINAaI
p:sanitaria	9J<>aS
p:sarà	bYY>A9
p:sat	L8R>LX
p:saturday	GA.CUg
p:sauf	Y>W:1U
p:save	LD-F4k
p:saver	;MVLD]
p:saving	*D4D9}
p:say	-?XjDI
p:says	a:*?EZ
p:sc	QHQI6V
p:scade	:]IfK6
p:scadenza	P/MVGV
p:scaduta	AA3@=r
p:scaffold	;LGM=h
p:scala	FD>J8l
p:scan	RI:ELT
p:schade	;EJW:W
p:schedul	=G9FYd
p:schedule	ZQXG=C
p:scheme	kD6J.D
p:schicken	V<;a7Q
p:scholarship	0AOKj@
p:schon	2?M9]Y
p:school	P<5?Ib
p:schreiben	6U9D8j
p:schriftlich	FH>^:T
p:schrijven	1jEK@=
p:scout	aKAIa;
p:screen	;HBJ>f
p:sea	ALDIaI
p:season	MO_a"J
p:seat	S=h8R;
p:sech	cB>?@U
p:second	UK9>aD
p:seconda	WD@@TO
p:secretaría	;LaK@F
p:section	UH*H4l
p:security	@]aD9T
p:see	D@<BLd
p:seen	4JMBUb
p:segreteria	<=8E]T
p:seguimo	7G?HT[
p:seguir	;Z[Q?=
p:segundo	_AVKK?
p:según	PX=B^?
p:sehr	CKa3MP
p:sei	,PY3WP
p:sein	D9FNdH
p:seis	;DUC7f
p:seit	K;o:)>
p:seizoen	BW/Z]F
p:selbst	4>X6-p
p:select	?K<M@n
p:self	]E:K@M
p:sell	<HG>1i
p:semain	>G[EYF
p:semana	DC@Bp4
p:semester	L=UUWH
p:semestre	;^W_Y0
p:sempre	7FNbTH
p:send	FeKX>M
p:sensi	K@a@6B
p:sent	YTT:SA
p:senza	_TJP?L
p:sepa	Z4J@OP
p:separate	;NENIi
p:serena	ER:B@g
p:serenazgo	R^EEE8
p:serial	;DZKAO
p:seront	>B]I]A
p:serv	bI3GEQ
p:serve	?@UUTG
p:server	7EFKFl
p:servic	9EaHSL
p:service	7BU@Ma
p:servicio	5R)A-y
p:servizi	HL:IXT
p:servono	<EX:VQ
p:session	aH?I9O
p:set	V^"<RW
p:settimana	<VCDXP
p:settimane	CFSE8a
p:settl	C>UECc
p:settle	WSMF:O
p:settlement	XI>HCQ
p:setzen	jHJGL4
p:seul	[?a0FL
p:seven	2JPLTZ
p:sewer	iL>MK8
p:sex	>IPK;_
p:shall	=Do;CC
p:shar	M?;9Qa
p:share	a8E;JO
p:she	2F7EcN
p:shed	?FcFMP
p:sheet	4IGJ5p
p:shift	;J;MDl
p:ship	iF>MD;
p:shirt	RG8Vg:
p:shop	HR]?AR
p:short	^D,CXI
p:should	Q:E4r6
p:show	G@">B~
p:shown	IH4FAd
p:shri	6FHLHk
p:shut	2H?IaV
p:sia	^DJD<E
p:siamo	=VZ[;E
p:side	9XRHGW
p:sie	I:=[9d
p:sig	07>UaW
p:sign	HTSUc5
p:signature	c>0:BS
p:signor	7BYAJV
p:signora	;C_E=S
p:signore	?LJMEe
p:sigue	<VNAC^
p:siguient	>C=FSa
p:siguiente	RQ??;c
p:silver	;B7I_a
p:sim	6DdQ4P
p:simply	=MBMDf
p:sin	RSE[@P
p:since	c8i<D4
p:sind	BLBCLd
p:singapore	fF:J^9
p:single	K_=KbD
p:sink	gE1H8L
p:sint	aD@HHH
p:siobhan	4I6NGt
p:sir	@VMGRU
p:sister	E@6I8r
p:sit	=]FMEN
p:site	5WaWCI
p:sitt	UGX^1C
p:situation	:LHM>l
p:sk	7F_J9F
p:ski	aF^JF@
p:skiing	EMDL>i
p:skip	BbNTU?
p:sleep	7FZK=U
p:slip	X?UF7Q
p:slipp	]HVJ=G
p:small	MEO@PX
p:smart	4fMG>M
p:smith	BOEOKf
p:smt	9J3MBs
p:snow	YH>L?Q
p:so	K]7WRO
p:socia	;</;aa
p:social	X?3LFY
p:society	_BFI_;
p:socio	UC7PQU
p:sofa	8]<INb
p:software	>K@MBn
p:soin	@C=GYY
p:soit	X@[BMH
p:sol	?M:CeE
p:sola	9_HWRC
p:solange	FMI<aP
p:sold	2@FDaa
p:solde	AZ0E5h
p:solicitud	DC<@Na
p:sollecito	8<DLJm
p:solo	AT]KS;
p:solène	EHHNLa
p:somebody	:LAHTV
p:someth	+G:?hU
p:somme	Q=>DQ]
p:son	cNM0VB
p:sono	WO.DL_
p:sons	3G:K]f
p:sonst	9?3>bL
p:sont	eCJA<U
p:soon	:ZZOTH
p:sooner	8KKdOA
p:sorry	MS#<Gk
p:sort	QE9HEc
p:souhaitez	;IWL8[
p:sous	WCCE3a
p:souscrit	AEU9;W
p:soy	S@W@@W
p:space	SZ[NE;
p:special	K6>EVa
p:speed	9K@M][
p:spend	1?/@ab
p:spent	BLdKTC
p:spese	DP@DCa
p:split	k4=J=>
p:sport	WKWJ[<
p:spread	fc5A](
p:spring	VP<S[K
p:spätesten	b3X@GA
p:square	GK<IX[
p:sr	K;3E5r
p:sra	E:;L5r
p:st	NZ7ETN
p:staan	]E0CUT
p:staat	^/X0TD
p:staff	5aYJ@M
p:stage	ZF>K?S
p:stair	9KZIQN
p:stamp	LJHE5i
p:stand	d6>ANI
p:standard	8T^;/V
p:start	C@OR<^
p:state	HGUD?a
p:statement	OH"B@u
p:station	0A?EZZ
p:stationnement	M<W;GS
p:stato	8LOBcN
p:statt	;W34Ta
p:statu	O8X=3U
p:stay	WBVIZ<
p:steht	8A4]_X
p:steigt	LVE]?K
p:stellen	@JLCJb
p:stellplatz	6EaG@R
p:still	rNN0N.
p:stilzwijgend	HCUU>R
p:stopp	fGSG8C
p:stoppen	DIP];P
p:stopt	6Q3X8]
p:stor	J_TME@
p:storage	aY[D69
p:store	PGXH5Q
p:storm	LI@I@[
p:straat	a]=I2T
p:straight	;GGMCi
p:strand	CMcOF?
p:strata	hBEK@>
p:street	MBR=JY
p:strom	AEa>[<
p:student	hCCBOK
p:studio	W7T2@U
p:su	JQ@W]F
p:sua	CIG:De
p:sub	W?]I=D
p:sube	CJEjR8
p:subject	YHEH)j
p:submitt	WL;LUF
p:subs	ZKbF5@
p:subscription	lS:f%<
p:successivo	B?LAPa
p:suffit	HWYLZ>
p:suit	;>6FYf
p:suite	eT8DNE
p:suivant	;AaHDT
p:sul	<X8?Na
p:sum	[;GBMJ
p:summary	:IAMEp
p:summe	aC?HFS
p:summer	a;aRT5
p:summon	UN?KVL
p:sun	=I:G_^
p:sunday	JD/FP^
p:suo	=ScF7U
p:super	;FBMLj
p:supply	aGJI>P
p:support	V[TH<D
p:sur	H2@FAm
p:surcharge	aM>NJJ
p:sure	GI>LYS
p:surf	=C8KBm
p:surgery	YH0F>e
p:survey	:H7@Mf
p:sus	-@K8Pf
p:susan	ENKOJb
p:suscripción	UILa:J
p:suspend	RK;JVR
p:suya	7C2>7u
p:svp	@K^JEH
p:svwz	3?@K8w
p:swap	3c?a[@
p:swept	RCgJ>9
p:swim	ALTV>[
p:swimmer	[NWLP@
p:swing	>OFN^K
p:switch	3SDXKX
p:számla	l;/A.9
p:sé	?Rf;6I
p:sérénité	=CY>F]
p:sì	?K_BV@
p:t	)OTHRa
p:ta	REO]6P
p:tab	aK9K;L
p:table	cA+8TJ
p:tacitamente	EBWR8O
p:tacitement	HJQa>C
p:tag	46^?>Y
p:tage	4V,FZQ
p:tagen	Bb[<KB
p:take	V2&KUY
p:taken	:gdPK?
p:taking	8E]H8S
p:talisman	;ICI^U
p:talk	>J4LXi
p:también	>@RXGV
p:tan	8C-I9x
p:tank	CDaEQD
p:tanvi	U?^J:F
p:tap	=K;@Gf
p:tard	N9(7Ar
p:tardar	R7S7[G
p:tarde	8<+3kI
p:targa	BFOH?e
p:tarif	EUb/5L
p:tarifa	RD?E]N
p:tariff	KHXU8P
p:tarjeta	*KMeGP
p:tassa	BH?a]6
p:tax	a?6B:[
p:taxe	LMEC8^
p:taxpayer	:LBNKl
p:tb	7eTD<D
p:tds	8IINHk
p:te	ZWVA6L
p:tea	BH:M8o
p:teacher	6JQKZR
p:team	L>=CfF
p:tejado	]32A3[
p:telefonata	?E;a7V
p:telephone	IbQDP@
p:television	ALCNJe
p:telken	EPM??a
p:temporada	AGc9[D
p:tenancy	HF_Y@C
p:tenant	YBdEL<
p:tenga	?IMLM_
p:tenzij	DBaB]@
p:ter	aW[CU0
p:term	j:ZT7>
p:termijn	@^6G=X
p:termijnbedrag	aNNJJ<
p:termijnen	Pi:=S9
p:termin	ALY>LW
p:termina	XjMK18
p:terminat	GZ@N@a
p:termine	/SOaa;
p:terrace	IJTJ9Z
p:terug	'6J7Fy
p:test	.?c5YK
p:tevoren	EBJBLa
p:th	aZT<d(
p:than	QQ6a:Y
p:thank	@S<JFg
p:that	=W<HdV
p:that's	L>8Q(u
p:their	5W[A_A
p:then	'Q/QOj
p:there	<a><Ee
p:there's	ClJ;RD
p:therm	FNHNAf
p:these	V@aJJA
p:thing	"?IhFU
p:think	8J4DPr
p:thirty	<aOICO
p:thoma	DLJKFb
p:those	UJWG6N
p:three	dBi<0:
p:through	Ea^<FK
p:thru	<LNL<^
p:thu	7E99m;
p:thui	<C10mK
p:thur	9G8EWj
p:thursday	aB?MXA
p:tick	QR3^4X
p:ticket	<<a;OU
p:tidwell	eMYMB8
p:tien	3Ae[a1
p:tienda	HGBLBh
p:tiene	ET+.^Z
p:tijd	?Ff>7J
p:till	o;"?5V
p:tilleul	TJNI_>
p:time	EYOLd?
p:tin	T@MG0^
p:title	3D/I-|
p:titular	7BOE:i
p:toch	0>_j76
p:todavía	Q?Z3WO
p:today	W8ADOY
p:todo	J5US-a
p:together	NGGD2b
p:togliamo	FISF;X
p:told	IW>9P]
p:ton	H]FU0V
p:too	=_2<aT
p:took	4G_K?S
p:top	B9K:XV
p:tot	+M]a1Y
p:totaal	c]EJI4
p:total	an0B=A
p:totale	OR*<RX
p:touch	IJXI=S
p:tour	VH8Wf7
p:tout	8Ka->_
p:toute	6J?A=m
p:toward	GD9L7e
p:town	:C4K@w
p:train	G?DFP^
p:tran	9KEMBn
p:transaction	4F3I7r
p:transfer	B42:Iq
p:transferencia	.:a6e<
p:travaux	^C>KYE
p:travel	,>m9SA
p:tre	DQU9]F
p:treasurer	LIXG2Y
p:treat	D@'G2r
p:treatment	FJ@MGg
p:tree	NF>KC]
p:trente	O>DF:e
p:tres	OVU#h9
p:tributaria	MMFNIa
p:tried	oBCD99
p:trimestre	oC8T6;
p:trip	N;O9PX
p:troi	^ONAX?
p:trotz	X@?A=Y
p:truck	GJhI9<
p:trust	_<SH^5
p:try	;H_;+f
p:ttc	RQU@LI
p:tu	BOUZ5Q
p:tua	QB.V>d
p:tue	9KE<Qa
p:tuesday	TD8Bc?
p:tuition	cANF7D
p:tun	ZE.a3Y
p:turn	E=O=J_
p:tutti	ZJ=FTK
p:tv	P0O:YM
p:tva	[aHEB4
p:twee	BaI7gC
p:tweede	cDdHa,
p:twelve	<?QN@^
p:twenty	bJTFa1
p:twice	6[KI<c
p:two	LM_7BO
p:type	%8j>Y=
p:tyre	YZ8I;P
p:técnico	>I:Dm:
p:u	:ZOGD^
p:ufficio	@FMD^M
p:uhr	;4J5eM
p:uit	MHDc9W
p:uiterlijk	]:V4XB
p:ulteriore	cCPDOB
p:un	H6MPRV
p:una	JMW?+a
p:und	>TDIP[
p:under	2:N@On
p:union	YFaKB?
p:unit	ZOa;/I
p:university	AKaI^>
p:unpaid	V>V=+U
p:uns	H7PFWT
p:unser	.?I2:p
p:unsere	Z?NDAP
p:unserem	b8nDR%
p:unserer	3B8C6s
p:unter	;D5VGf
p:until	PNO:EU
p:up	NSNG>V
p:updat	,I4Aef
p:update	7HCHS_
p:upkeep	_M@L@H
p:upper	IJ[Z4K
p:ups	KKeC]5
p:ur	ZM=N_<
p:uren	IJ:Z<[
p:ursina	KL?KIc
p:us	SFSR/[
p:usage	T:TI9V
p:usd	IB;O0b
p:use	F><^>d
p:used	J8V;SP
p:user	AHELHc
p:using	GM>aGb
p:uso	UGa9:M
p:ust	R^6ZLC
p:usted	4a,Wf>
p:usual	WI7GPU
p:usually	ANBMbM
p:usuario	<HnE?6
p:uur	*]8:dM
p:uw	N=7LdO
p:v	O=H5M[
p:va	QcS/DA
p:vacacion	=KNWUJ
p:vaccination	<BKBm6
p:vaccine	5>5J.|
p:val	KNIJ:j
p:valable	@T<E?c
p:vale	0<AGPb
p:valencia	BI6LFn
p:valley	?JCOJi
p:valor	G]:X<O
p:valt	AF=Y6e
p:valu	2K@K9v
p:value	B:3K_Z
p:valuta	]G==DP
p:van	=LLBRY
p:vanaf	4[EBJY
p:vanzelf	HW=[@T
p:varie	BDLAcA
p:vast	@=VV2X
p:vat	dN+D]J
p:ve	HJ?]]A
p:vece	KIb;Z1
p:vecino	OE9?R_
p:veertien	>EV>cA
p:veg	FHUW:Y
p:vehicle	F<aD5R
p:vence	s#6aY>
p:vencimiento	XK3:0_
p:vendredi	;B5AKl
p:vente	YL<LEZ
p:verandert	FINF7g
p:verano	?HJAaM
p:verde	LCTY@Q
p:verein	AJ7YaE
p:verleng	HKe:Q@
p:verlengd	W7N^V;
p:verlengen	>D6SRY
p:verlängert	RPVT;C
p:versare	k8M=0F
p:versement	]1K?4L
p:version	DM;OJj
p:versé	@G_=WB
p:vertrag	G<MW3]
p:vertragsbeginn	CIiGB:
p:vertragsende	=IYaJ6
p:vertragskonto	IN?LHb
p:verwarnungsgeld	hJBGB=
p:very	"97EXc
p:verzeker	K?aUR7
p:vez	R4UM,a
p:vi	TAXX8J
p:via	:OO>J^
p:vice	CNFNLf
p:vidal	FJRMi6
p:viene	6>aX2X
p:vient	>X=@f?
p:vier	VW*@0a
p:viern	@URBSK
p:view	@KJIaI
p:vigencia	BTYE?K
p:vigueur	;LJ@h8
p:vijf	@[RI9O
p:village	XNFN>Y
p:vin	<KgKJ<
p:virement	a>7<SQ
p:visa	E;MARW
p:visit	JAeE1K
p:voir	L<=a>F
p:vol	AI=I4o
p:voldoen	XB^?5G
p:volgende	6l:Y6<
p:volta	K_<K<Q
p:vom	:RGM9i
p:von	OUa'8S
p:voortgezet	KGDLCe
p:vor	a@E8TD
p:vorher	,OV:aB
p:vorig	IJ@DPU
p:vorst	FI?J?j
p:vos	"aj4DG
p:voted	A>aCAa
p:votre	5XQUKU
p:voucher	o<d?/0
p:vrij	ABVj4;
p:vrijdag	KMELd?
p:vroeg	<FB@Dh
p:vroom	:FaK=S
p:vystavení	eF@F@>
p:véhicule	1H7>V]
p:vóór	V0HIGT
p:w	5<hA;E
p:waarvan	=>JJ:i
p:wage	,@*9Zy
p:wait	]:STCF
p:walk	7D;DcM
p:wall	KNaLLB
p:war	=SM?Eb
p:ward	:IYI7_
p:waren	UI4?=d
p:warm	6CaBaB
p:warrant	<IaI=M
p:warranty	@JhJ=>
p:wartung	D@aK1W
p:was	FWH-SX
p:wasn't	}JJB4#
p:wasser	^E3GTK
p:waste	cVJMD>
p:wat	48O5-m
p:watch	FLbNDM
p:water	eAC8%X
p:wattle	HJ_LY?
p:way	RA1W-e
p:we	YIE>aI
p:we'd	V?j6N5
p:we'll	3F"aSd
p:we're	U1:QP^
p:we've	P/ZG3a
p:web	AMaCGJ
p:wed	HJE=bI
p:wedd	ZCaGR<
p:wednesday	,IQOSV
p:week	5[YGRT
p:weekly	Q?GJSP
p:weer	>=@@Gl
p:wegen	AD?^7_
p:wei	CK>LHi
p:weiter	PQ*bER
p:weitere	7>XY*X
p:weken	3M^<c8
p:wel	9<P:XQ
p:welcome	5IGBTb
p:well	6CHCKg
p:wenn	:5T:RZ
p:wensen	LLEI@b
p:went	Q<4H/k
p:wer	2VnKB5
p:werden	5X+9X_
p:were	YWKC'P
p:werkdagen	5E8E6q
p:werken	FUb@a0
p:werkt	aZ<LD@
p:weten	:>+XOa
p:what	Xa89;U
p:what's	OJPJ1j
p:whatever	YK;_KC
p:when	L3IHB^
p:whenever	GK?LGd
p:whether	@IQK4c
p:which	_8W;2U
p:while	.@LGKb
p:whitby	=I:MEn
p:white	@CfF[5
p:who	,=<2j_
p:whole	>U)X@d
p:whom	HODAVd
p:why	8I7@/r
p:wieder	N0XNY@
p:wij	;[9BN^
p:wil	aFUM1P
p:will	1ZISfK
p:willkommen	@I[Ha<
p:wilt	2BVXBP
p:window	aCUD?E
p:windscreen	>K[L9a
p:winifr	=KDMDi
p:winner	8LKNHj
p:winter	L</R+v
p:wir	RZQIS@
p:wird	I=R7dG
p:wish	9CUDIY
p:wissen	JGKGAa
p:with	8XTIQR
p:withdrawal	0D8HQj
p:withdrawn	-H?I7y
p:within	H?ICaO
p:without	[36PNX
p:woche	FK<MKe
p:wochen	:ZG/]M
p:woensdag	;@ODWT
p:wohnung	CI=EV_
p:wollen	A^<XDL
p:won	=F8GKi
p:won't	X5R7OM
p:word	+HXHs3
p:worden	?CRNaA
p:wordt	#XHZ=f
p:work	B4>>]a
p:worker	9FYJ=a
p:worth	(Y[KQX
p:would	AQaZN?
p:wouter	FI<JDi
p:writ	HHK<6b
p:write	YG3W5a
p:written	NJUW0X
p:wrong	=GEFMj
p:wrote	aIWH9E
p:wunsch	;E8FMi
p:wurde	GO,-.s
p:www	CIIJ?e
p:wäre	UGV=;N
p:x	oGR81A
p:xx	=GSD:e
p:xxx	^J?JCI
p:y	F:BYEc
p:ya	;NHUdG
p:year	OJyPC/
p:year's	k>UZa"
p:yearly	YCWZK<
p:yes	XC-AQW
p:yet	d=ZF6<
p:yildiz	HGGLIa
p:yoga	MN@NLc
p:you'd	JbYQQ>
p:you'll	:S-V9q
p:you're	S1^ORC
p:you've	@YiJK;
p:your	KSZH]?
p:yourself	9FRFaL
p:yusuf	ZLdKD8
p:z	,CEEMp
p:za	Z@EVR@
p:zahlbar	X]:IIC
p:zahlen	bHH>e6
p:zahlt	JJRGaD
p:zahlung	2C5COk
p:ze	)<g=3a
p:zeggen	XAJ=aE
p:zeitraum	9CaC<U
p:zelf	kWa/"?
p:zero	eKEI:C
p:zes	DD^H0c
p:zet	<a6X6U
p:ziehen	9aYT2G
p:zijn	1<QU=a
p:zin	FNB^>T
p:zit	7Sb=EE
p:zoal	GGHDHb
p:zona	ZGNI8U
p:zonder	[=P9QQ
p:zone	Y9^A(G
p:zoo	Z@_NH;
p:zu	a1CaPD
p:zum	KWIC_@
p:zur	6>MNVW
p:zurück	7QYGUN
p:zusammen	OW?BGS
p:zustellung	:CUI>_
p:zusätzliche	BIMNOa
p:zwar	6EVB5c
p:zweite	3A[>b>
p:zwischen	@FaC[>
p:zählerstand	BF<HaT
p:{x}	?PUCgK
p:¤	sX9H0P
p:º	UaA?-M
p:à	cLZBL=
p:ça	D=QTTL
p:è	^:["VJ
p:échéance	@_[VAC
p:était	jF4D8M
p:été	IGT*XV
p:één	A4Z1SX
p:êtes	1VK[1d
p:être	?IRJ_E
p:última	aD7E^A
p:último	SHWA8S
p:účtu	VC7F8R
p:über	G4c6@R
p:übergeben	:HYIMX
p:überweisen	]38?=[
p:überwiesen	;@3=[_
p:částka	_FCG@D
p:क	dIDKF>
p:ब	ZC>G?M
p:ल	ZC>G?M
p:⏎	IFS@Ui
s:! #	UZ8C_F
s:! for	jEHMH:
s:! il	KMBHDd
s:! it	OM3H<e
s:! je	HJbI]7
s:! last	RD+AV[
s:! your	9I[LNP
s:! ¤	Q<JIHW
s:! ⏎	TC5D_H
s:# !	OA8GTW
s:# #	T?UJAW
s:# .	ZJ[B8N
s:# :	VPR;h3
s:# ;	@I7H2k
s:# a	?1<SJl
s:# aan	,YCLX[
s:# ab	aBDMJD
s:# abgelesen	HK>KGd
s:# addebito	?cAKIA
s:# advance	<IJNLf
s:# after	a@=HQI
s:# ahead	CG8ZUU
s:# al	QcBA7K
s:# all	KHCI9a
s:# am	aKdB47
s:# and	W6JEbD
s:# ante	LE;5>c
s:# any	;I?LJg
s:# are	d[9J>?
s:# arrive	JBCMHd
s:# at	gA.A9V
s:# au	MGb9<P
s:# auf	XG3GCa
s:# avant	XD7f9;
s:# ave	TKaK@H
s:# b	K<6EUa
s:# back	NG;M8]
s:# band	JOANOc
s:# bank	QEAK9X
s:# be	bZIE/C
s:# before	N?AXYH
s:# bei	aD_DI9
s:# being	KJ]L@R
s:# bezahlt	LA@KBa
s:# bill	>@aIEN
s:# bis	EOB7_T
s:# bitte	aC:]9B
s:# book	>LaLSE
s:# both	hJKNJ8
s:# bought	<HIMIh
s:# bring	hLILP7
s:# by	e;4O.R
s:# c	:GPI2a
s:# card	E36F=n
s:# cash	kLJLX2
s:# chacun	?jDIE:
s:# charg	RM[@@I
s:# charge	n8ALH<
s:# check	QL@NCW
s:# child	cKDCR8
s:# chiuso	LNBMAf
s:# claim	7DVKGR
s:# clear	gLLNL:
s:# clos	+E6Jab
s:# close	PG@JK]
s:# collect	/eALDU
s:# come	T4;D3^
s:# commenc	3EYIGQ
s:# con	1@gD=T
s:# contract	aJJE;K
s:# could	?LFKVa
s:# court	B@XH:a
s:# cover	AHaLKC
s:# credit	8@eMIM
s:# d	aKVLI:
s:# da	TaGKI;
s:# dagteken	DLCMGg
s:# dal	GG??;m
s:# dalla	?c:JEI
s:# data	=CVIB[
s:# date	WW=HMP
s:# dated	3KJMJb
s:# datum	>J>KDu
s:# days	0_dD8Q
s:# de	JQX>PJ
s:# deadline	S@D?YK
s:# deal	AIDIJb
s:# debit	T^;H99
s:# del	XCc@%E
s:# delinquent	hJAMK7
s:# deliver	@LMMCe
s:# deposit	CHDK@f
s:# des	^KJH@G
s:# di	PCTA7X
s:# die	FB?FW]
s:# direct	<^HKGP
s:# dose	8CAKaK
s:# down	5L]NK]
s:# dr	YF?K]E
s:# du	DL?MLl
s:# due	cG9ENC
s:# e	:X8HAi
s:# each	[:8I=V
s:# effective	:G9MLq
s:# el	X2FGF^
s:# emitida	CJHLLd
s:# ending	/=gJJF
s:# ends	GLpLD2
s:# entro	pG><@4
s:# exp	@HoKE2
s:# expect	eB?MD@
s:# expiry	;HZJGM
s:# f	UG;D;Y
s:# fecha	FZ?CDZ
s:# fee	PN=G=Y
s:# filed	HMFOBd
s:# filing	JL;MLe
s:# final	pG]LK,
s:# finish	eJ_I@9
s:# fino	;OI?<g
s:# first	[c:H>8
s:# fixed	<LZMIO
s:# for	R;B>dG
s:# fr	DHEJGf
s:# free	RG7F2l
s:# from	D<=F=j
s:# ft	aAYH6;
s:# full	eI@JHC
s:# fällig	R6:K>X
s:# für	9B5G:s
s:# gas	HM>NHe
s:# go	Re1H4K
s:# goes	IB=MFd
s:# good	2A^JDK
s:# graag	aJKLF?
s:# guarantee	GNdNM;
s:# h	:JQL<e
s:# half	NT>D7[
s:# has	ZIVJ8I
s:# hasta	OD9UWP
s:# have	OJ?L<i
s:# head	dC6F9R
s:# held	]F>L?H
s:# het	PYW=BM
s:# if	^H:GQG
s:# il	SI>D5a
s:# im	?MOCVY
s:# in	GDE=Q_
s:# installment	7FLMIj
s:# instalment	P4HKIW
s:# interest	WG8LJQ
s:# ip	AHMNNa
s:# is	_=OG1N
s:# iss	@KRMIU
s:# issu	FL;NLn
s:# issue	=JDNMi
s:# ist	^=aE:>
s:# it	a9JU)U
s:# it's	gL<HDK
s:# iva	4e<D;T
s:# je	:UFKKc
s:# jeweil	_ZFKE7
s:# jusqu'au	gISE9G
s:# kindly	gIHJ;?
s:# kun	JHEFa=
s:# la	A[)I"r
s:# last	S;Q?VL
s:# later	LIA?@_
s:# le	S*8WCa
s:# leave	[L;E>S
s:# left	3@aK[C
s:# m	B4XXJO
s:# maand	7QAO>a
s:# mahnung	=CBKCf
s:# meter	HNLOHa
s:# minimum	NLfMN8
s:# money	jLGK?9
s:# month	6UVa8M
s:# mrs	IL?MJe
s:# must	bJ6B5R
s:# n	WU@GBR
s:# nd	=G>KHh
s:# need	bMFM=N
s:# net	NA@FAX
s:# new	w?BKC/
s:# next	DISC+e
s:# nicht	d99KHV
s:# no	B9E6/n
s:# not	PD>E6]
s:# notice	=K5G?r
s:# o	EJ;HGh
s:# off	@["@1{
s:# office	8MEMHm
s:# og	@E<HOa
s:# one	HA<LIb
s:# op	FU/[9]
s:# open	^K6L@N
s:# or	K[QB_9
s:# order	KZ>MDT
s:# our	bGFMGC
s:# out	eP2LGB
s:# p	I>^B<J
s:# pagado	ADLONb
s:# pagato	5E<MMq
s:# pago	BcHMI>
s:# paid	I?KHC_
s:# par	4XGR@Z
s:# park	GMENEa
s:# part	b3;FAK
s:# past	nH<NG6
s:# patiënt	INIOKa
s:# pay	nJ3E??
s:# payable	]?@H@K
s:# payment	Gg@FAR
s:# per	>J[J2X
s:# period	1FiEFD
s:# periodo	]L;KIK
s:# person	=EDL8n
s:# plan	7?aG=d
s:# policy	4IZIHS
s:# por	V>FT=N
s:# pour	[=FLHK
s:# premium	=I;M9i
s:# price	?M?OMf
s:# print	DNHNGf
s:# prossimo	>cBET9
s:# quarter	n?ALI8
s:# que	@JV@6g
s:# r	j/LE=?
s:# rata	aZAG=C
s:# rate	~0XFD"
s:# rd	fJ=MLN
s:# reach	DH8X4i
s:# read	CMCOJh
s:# receipt	9JDMaH
s:# rechnungsdatum	FJFMLb
s:# refund	FLKNKa
s:# registration	_E^KE<
s:# return	ZG1AEa
s:# rise	;GCKFi
s:# road	6JaK;M
s:# row	QI1LEi
s:# runs	?MPMMU
s:# s	U@FI9X
s:# sat	>HEJQa
s:# schedul	S0DMKZ
s:# se	Y[M[2?
s:# sent	ANMOEa
s:# sera	=_AHGO
s:# settl	dK=K?]
s:# settle	pIBKB0
s:# settlement	bGGNN?
s:# share	bLHMHC
s:# si	S[RVX/
s:# skonto	iMGKJ6
s:# so	UEFI<V
s:# special	aD;KaK
s:# st	3JKLGp
s:# start	YC^K?B
s:# statement	@MHNMh
s:# still	WK]HA8
s:# street	ME.@bT
s:# su	:>CK6q
s:# t	5I[GIa
s:# take	^M;N@M
s:# taken	SZ>LDN
s:# tax	3X@NGk
s:# tb	<IKNOg
s:# te	_DCH<I
s:# term	OA^G<L
s:# termijn	N<CMHV
s:# termine	EMDAo1
s:# the	^Y@P/L
s:# then	AECNLb
s:# this	bCO81J
s:# through	0FENKr
s:# to	_8<?>[
s:# total	^X8C;G
s:# trimestre	EDAKJa
s:# ttc	6OX?8a
s:# two	UDGMe;
s:# u	<E6_VQ
s:# uhr	AJCJDh
s:# uiterste	H?FKL]
s:# und	9MAII_
s:# until	HFaI=L
s:# up	BKmJ>;
s:# us	SHEF=[
s:# use	9GWF8Z
s:# v	ALFNFe
s:# valid	6CFGBa
s:# van	G@8C8h
s:# vanaf	IJ9J=i
s:# vencimiento	Z^3LL1
s:# vi	JD<KJh
s:# visa	?A<LFl
s:# vous	6C3T]V
s:# vóór	oHA=F3
s:# was	QL=MCZ
s:# way	YE=LIY
s:# we	iC.=LG
s:# we'd	^LF>6R
s:# we'll	3g1FXY
s:# week	NQ1B7Z
s:# wenn	?NBbKF
s:# when	e;9I8L
s:# which	e>>I:J
s:# wij	>UCJIa
s:# will	4RaJYM
s:# wir	aZAJF:
s:# wird	*^ZEDJ
s:# with	)@dDUd
s:# withdrawal	v8?KJ+
s:# work	EJbMJ@
s:# would	FMGLGa
s:# x	QCAGDa
s:# xx	MNEOHa
s:# y	9SgHG;
s:# yard	IM:ONf
s:# year	^YJE<D
s:# you	V<<OIT
s:# your	TBGZ'X
s:# zahlbar	s@:F@3
s:# ziehen	X_JLL1
s:# zu	YG<AAS
s:# ¤	QANB8^
s:# º	2F>KBs
s:# à	a96B_J
s:# è	f=4JDP
s:# échéance	H?XMMR
s:# ⏎	aIY<NG
s:% .	<AcD?F
s:% for	PLDK?Z
s:% on	RIeJE?
s:% the	]JaN=@
s:% until	=NYMJO
s:% with	aNLNLB
s:% ⏎	VBAH7a
s:. !	=FVDm.
s:. .	ASiM"G
s:. :	XAR2HP
s:. a	9WYbW6
s:. abonnement	HFFDJa
s:. account	jJ;D<J
s:. agreement	HMeLL<
s:. all	XK@L>U
s:. am	(S<<^P
s:. amount	a;ELIC
s:. an	ZC@NMS
s:. and	KBeGQ:
s:. annual	@J^LIL
s:. ante	YJ5[V;
s:. are	SCS?*W
s:. as	GM;M]L
s:. at	UI9E[P
s:. avoid	2L=_>l
s:. away	GLCMEd
s:. b	JJ5I_K
s:. be	V^-Fa8
s:. before	YF/NPM
s:. begin	7HXJ5^
s:. betrag	^aKKM7
s:. bill	GG?LI_
s:. bitte	AI24w+
s:. bitten	^HFHW;
s:. blijft	BWaHCA
s:. bolletta	GLKNLa
s:. book	9JPAQW
s:. born	JL@MMb
s:. bring	OK9IXZ
s:. buchen	/bDIIH
s:. by	V9[5KE
s:. c	OI>=Sa
s:. call	[K9E8X
s:. can't	>IfIV2
s:. charg	?H?LMi
s:. charge	TX=GAP
s:. check	1C<LUd
s:. clos	2F,H4w
s:. collect	]G=K_8
s:. come	OEUK4X
s:. concierto	JHGIaB
s:. could	VJDKZ@
s:. cover	?K_LII
s:. current	IMpMJ1
s:. da	GDBF>i
s:. dal	HG=JBl
s:. das	=:a;=Q
s:. date	[=TO"M
s:. dated	?IJMDg
s:. day	g^IG>/
s:. de	X+H.aQ
s:. del	2Fc@3S
s:. dem	BB=FBl
s:. den	Q<T?NZ
s:. deposit	SICJdA
s:. der	LN::O^
s:. detail	ILMNHa
s:. die	@GO3@g
s:. do	gF*K8T
s:. due	S==I"d
s:. e	OL4D;l
s:. eerste	TaNA8G
s:. el	J"VKe@
s:. en	h?Y4*H
s:. ends	?Ef>@A
s:. erste	NV.F?^
s:. est	ATK>=a
s:. este	YID>^>
s:. exam	YHDK1X
s:. expect	RM=J=[
s:. f	DLEMe<
s:. fait	ILDMBb
s:. fecha	]EAE>R
s:. fee	cKHMH@
s:. fees	IF6F:n
s:. fibre	GKHNLa
s:. for	I>AX;a
s:. free	?CVN;a
s:. from	[>8J=S
s:. geld	M;=<Bc
s:. get	@LDGaV
s:. good	;M=KFh
s:. got	^NRNC@
s:. haben	4HT_7X
s:. had	AI?JHi
s:. half	KJGM>e
s:. hand	DJHIDh
s:. has	7JXGcF
s:. hasta	NL=f@H
s:. have	<8Na]H
s:. hebben	NBHKGa
s:. het	P6DYCa
s:. huur	YX^IG4
s:. i	_=/D1W
s:. if	_C:GSH
s:. ihr	9DlG8<
s:. ihre	2MVMTP
s:. il	i2SKK<
s:. in	S[RRQ@
s:. instalment	A8FJHi
s:. insurer	7JeNKE
s:. is	^UK?3R
s:. ist	a4P0VG
s:. it	U>WDY:
s:. je	D:A9^Y
s:. join	ALYH>a
s:. kan	JJQ_:?
s:. keep	]BfG38
s:. kunt	LJW7NT
s:. können	EN>?Ta
s:. kündigung	IMNW>V
s:. l'assemblea	HHFJf:
s:. la	'LeEGQ
s:. landlord	UF<L<[
s:. las	EE;HN]
s:. last	c<Z?M;
s:. le	_/FGUH
s:. les	d=7:-a
s:. let	JMUB^8
s:. like	aM@GSE
s:. link	GKBLaI
s:. los	XR>E7Z
s:. mail	HI:H?h
s:. make	RCQA/X
s:. maturity	4IgKEB
s:. may	EDMA5h
s:. me	]EY9V3
s:. meet	6EHKO[
s:. money	mLFJ;6
s:. mot	LNdOM;
s:. must	SEiMC4
s:. müssen	=c<;_<
s:. need	YC%aEO
s:. new	+O^J7V
s:. next	VID@#b
s:. nicht	NH4XYG
s:. no	WEaSL<
s:. non	WI7XR>
s:. nos	FF?H@h
s:. not	]I(C_D
s:. nota	LMKMCa
s:. notice	7KDQ@f
s:. nuevo	GG>LHg
s:. nuovo	MKHNCa
s:. of	j]:C=@
s:. off	gE>I<?
s:. offer	LMDLDa
s:. office	6J;H4x
s:. old	FK2LKo
s:. on	<^OaGH
s:. one	f>mD3%
s:. ons	GC6=_Y
s:. op	V3"]m6
s:. open	9C1IcH
s:. or	YL^F:8
s:. order	4a@J:P
s:. other	kLGMB7
s:. out	C?6K^V
s:. owe	bNGMA?
s:. pas	EMAKBg
s:. payment	i>A@@=
s:. per	]A]@8D
s:. period	aG;KJN
s:. peux	bKEF@C
s:. policy	FIaJGF
s:. por	=A5BTc
s:. pouvez	;ISYT1
s:. precio	;G:@@m
s:. present	>CgK@E
s:. prezzo	IL5HFk
s:. prossima	E[?L6a
s:. próxima	R[>CYB
s:. que	dW44b4
s:. r	?GYJCV
s:. rate	;DQKHa
s:. read	KKINi8
s:. receiv	2KHNKo
s:. recht	EHUH9b
s:. renew	[BCaFB
s:. runs	ZJ_FB:
s:. scadenza	Z.RIET
s:. scala	FK<K=j
s:. schrijven	VaGIK7
s:. se	@ZR>=Q
s:. send	HF>GWU
s:. service	3FRJ;a
s:. shall	AWAJ>a
s:. share	S<@MAU
s:. should	,G>IKn
s:. si	2?FYaE
s:. sie	[S"TPN
s:. sign	<G7H:s
s:. sind	T]=B8O
s:. start	QG9KWP
s:. still	XHK^7N
s:. stop	TAZL]<
s:. studio	BIDKFg
s:. su	V7e?6Q
s:. suo	AM_@_6
s:. swap	VG>IWG
s:. take	aZ5EY8
s:. tell	HNJ8dE
s:. term	HFLG=_
s:. termine	a?7[<N
s:. that	TePB:D
s:. the	iGDVD@
s:. them	KNfJ<<
s:. this	ZX>;8Y
s:. time	SDV@_?
s:. tip	MKGOGa
s:. to	N;H2aK
s:. toward	/I@MXa
s:. transfer	cNGHAC
s:. tu	KSeEB8
s:. u	QX2Pd1
s:. up	jK1E4W
s:. us	XELEe-
s:. uw	QDVB1]
s:. valid	EJ3I^^
s:. van	ZF;D7[
s:. vanaf	MI?LCg
s:. vertrag	KK;DIh
s:. votre	9KZ@_E
s:. vous	X@P7aC
s:. was	;HaLAS
s:. we	ZU>NYA
s:. we'll	Hh9KW@
s:. we're	0EBL?q
s:. when	cI<K@I
s:. who	QMaLF@
s:. wij	fHPN3;
s:. will	[>U?LI
s:. wir	OFaP>H
s:. wird	?QRH@X
s:. wit	VFaKLA
s:. would	NKDFaK
s:. y	<?V@:]
s:. year	=HMI=[
s:. you	eA>NY=
s:. you'd	CMFcG>
s:. you've	EN^@b;
s:. your	S@LJGW
s:. zahlen	7F]LCb
s:. zijn	HKBC=h
s:. zum	9I26Z_
s:. {x}	HVS:KN
s:. ¤	IJ@5Ea
s:. à	A:Tj&C
s:. überweisen	V7DG:W
s:. übrigen	AE<G[V
s:. ⏎	<V^G4U
s:: #	QVEE9Y
s:: %	KAMF=Z
s:: .	9Be;?T
s:: :	4J2J9z
s:: am	IFiHP;
s:: and	.GdEQF
s:: b	ALKMEa
s:: bill	=L=LLm
s:: bis	B@YJWG
s:: clos	COcOJ@
s:: d	@JgJ@>
s:: date	RCDH5_
s:: days	aEVJ@9
s:: de	QC2E(v
s:: e	aG6E.d
s:: el	^5Z?KD
s:: en	FD7G0r
s:: eur	kCAK;;
s:: euro	cF8G?J
s:: f	DMIOHf
s:: first	l>CLI<
s:: for	?LBNW]
s:: hrs	<F[HZF
s:: in	ER/_VR
s:: is	TH;E:a
s:: j	EM?NFh
s:: las	FIXI<S
s:: le	WQB=k7
s:: m	[F7db1
s:: month	XDDE9]
s:: of	G:P<i9
s:: office	<MEK<k
s:: on	O7^@T@
s:: p	<BXa3D
s:: pay	bK@MCC
s:: payment	L:DIJ[
s:: pays	aIIJEC
s:: plus	gLY@67
s:: pm	8CaHGL
s:: premium	;K=LKg
s:: president	DNENJe
s:: prima	aTIMF>
s:: rent	9MJNBj
s:: su	@GaI;U
s:: t	?FMB9Z
s:: tax	_L9L<O
s:: the	^L=KTL
s:: to	;D^FJR
s:: uhr	DH7K1q
s:: until	@LaIXA
s:: visit	:FVL;_
s:: year	NEnI@5
s:: you	BI@I8h
s:: your	HHcEXA
s:: {x}	nM^T?2
s:: ¤	f^*>H@
s:: ⏎	a1UJPD
s:; #	FGBN@b
s:; a	SM@EWQ
s:; by	aMJNa>
s:; is	S_1JaB
s:; la	SOaE>J
s:; le	=IQ>XP
s:? bitte	=N8ZPD
s:? by	ZHSTL0
s:? dan	?J;XZ<
s:? de	;D7PRe
s:? het	<FFXV;
s:? it	3HM:[U
s:? moet	?MBU0a
s:? ons	>G36fM
s:? sie	@JLSZ9
s:? the	>K6bX5
s:? us	:L>S_8
s:a !	Y_GHR?
s:a #	XP"M6f
s:a .	O@JNSM
s:a :	+C?OMj
s:a a	=I<E8n
s:a abc	>FaKEI
s:a agreement	ML4LMm
s:a ahead	LE@J]?
s:a and	U@TRBK
s:a at	^J6H/b
s:a before	^H/a5[
s:a by	cBOZS%
s:a dal	GFaACH
s:a date	@L<NIh
s:a del	?DPB7b
s:a en	f7IEa=
s:a entro	eERP?>
s:a fee	hHKBa9
s:a for	(GN:bZ
s:a from	CHNM4i
s:a in	0A;_R^
s:a le	CX6EcA
s:a of	8>W>oE
s:a off	[M@BZN
s:a on	2AX=G_
s:a one	WGVS7I
s:a or	:K[ZMH
s:a payment	aLOOO?
s:a period	aJVc8(
s:a tardar	[;/_AL
s:a tarjeta	@i9JI=
s:a term	@Mk@F7
s:a until	6LQB9a
s:a up	<GKJYZ
s:a will	^U<E5N
s:a with	VI<HaI
s:a year	8AoF;5
s:a {x}	2>sHA1
s:a ¤	6_ON;V
s:a ⏎	+JSO%i
s:aan .	.GBA^h
s:ab {x}	:_DK]=
s:ab ⏎	IQLG7_
s:abbiamo la	HJ9DFi
s:abc {x}	8EmJC6
s:abgabeart betrag	?IAMEl
s:abgebucht ⏎	3a>Ec9
s:abo zum	HNj9I<
s:abonnement renouvelle	DJ[WD@
s:about .	AKCEaM
s:abrechnungszeitraum bis	EJ@KJd
s:abschläge #	bNHMG9
s:academic #	XE<JLL
s:account #	VN2J9c
s:account :	qC7GV;
s:account account	?LJNGh
s:account as	6IJOMk
s:account on	X_GNL=
s:account or	^<CZDN
s:account the	hP1H>?
s:account to	YL=GZH
s:account {x}	X.3DP_
s:account ¤	:>HKHj
s:account ⏎	TeN@-E
s:ach ¤	8JOOPg
s:achebe ⏎	HLKN<i
s:activity to	>MALIc
s:add to	aICM@E
s:addebito ⏎	<SM?>a
s:added your	YK@L?N
s:addres #	YINL>O
s:addres ⏎	BLBLEd
s:adeyemi {x}	KLCMIa
s:advice ⏎	6JLOMj
s:after .	MBJW@[
s:after :	AL;N[Q
s:again the	_MZNE@
s:again {x}	>LEM1r
s:again ⏎	=J=K[V
s:agm {x}	<KAJZQ
s:agre the	5DCNKn
s:agreement #	>H5ADq
s:agreement :	GM8LDj
s:agreement agreement	GMDMJe
s:agreement made	GL;LIj
s:agreement on	=LXMMP
s:agreement sign	LH>NM]
s:agreement the	GNeLK>
s:agreement this	KNANLd
s:agreement {x}	S?7I_G
s:agreement ⏎	RH5G^M
s:ahead the	QK[L:K
s:al .	3LJQKY
s:al del	B=aAW@
s:al el	Ra;BEN
s:al jaar	JKCKBg
s:al tardi	VA<^>I
s:al ⏎	6E_R9Q
s:all .	cH4A8Z
s:all by	sL6L78
s:all ⏎	6K7MBv
s:alla entro	RITJU:
s:alle #	JMbLFA
s:alle monate	=D1I:o
s:already ⏎	=NdB=M
s:am #	F;0HPe
s:am .	->N7S_
s:am in	FJ@LXR
s:am und	]?FVNH
s:am {x}	[Y'BCU
s:am ⏎	S1n>Q-
s:amount #	W=KD7V
s:amount :	=Z@I+e
s:amount be	5[AGBf
s:amount by	aHFK@F
s:amount on	=6GNGi
s:amount pay	rEKOM/
s:amount {x}	7FKNJl
s:amount ¤	[JTV8C
s:amount ⏎	aAGJFD
s:an by	aIWCO7
s:an on	3IQEPV
s:ancora al	?JY=[B
s:and #	a]NFL=
s:and .	1?S<Oe
s:and :	IbGI2Q
s:and a	;GQH<^
s:and again	CLIN@g
s:and agreement	>L=NKj
s:and are	YLaH7E
s:and at	HKaIa>
s:and back	DM9HdG
s:and bathroom	eNOON;
s:and be	@TAE:l
s:and before	CJJG5c
s:and by	ZHgH11
s:and can	LKbH8F
s:and cover	LN;NNg
s:and due	iHVK79
s:and for	GN>]FU
s:and have	SN;KBZ
s:and in	:K]F_?
s:and is	]JXMA?
s:and it	KC&<x5
s:and last	^WgL>/
s:and later	iMX>=/
s:and new	@I8NDn
s:and on	KIjAg1
s:and runs	JNfMJ=
s:and the	K>EV7k
s:and to	IEgC>J
s:and until	SLtH3*
s:and up	XJ/G<b
s:and work	BLCLFf
s:and you	<]NZ5W
s:and your	;F@a@e
s:and {x}	XEQL@M
s:and ¤	A<OTAa
s:and ⏎	V8=AdI
s:anno corso	HLdKI>
s:annual :	aF>KSI
s:annual meet	4G;J]P
s:annual statement	IL9MFk
s:annual ⏎	EIKKDa
s:another .	AAX[>N
s:another by	iFIKK6
s:another on	[E>LHQ
s:ante que	dG=]C8
s:ante {x}	N9g:P@
s:anual ¤	5TeZ@2
s:any .	LMYLa>
s:any after	0HaI:U
s:any by	PK79h9
s:any in	TK:CPV
s:any until	TN^W@>
s:any up	dL3QHQ
s:any with	XJ?MWE
s:appointment on	JMFEj7
s:approv #	2HBLHm
s:approv ⏎	S;9JWT
s:apt ⏎	DL?NFh
s:are #	ZHAG9S
s:are .	n?i<.4
s:are be	;M?GWc
s:are by	GMXI>X
s:are days	fLDNF?
s:are for	aD1GJK
s:are from	TI4K[N
s:are in	VZ8I@R
s:are on	N<bYPB
s:are the	=JXL<c
s:are to	NDWJ;V
s:are until	[H3<"e
s:are up	TNVHZ=
s:are with	9K<I;n
s:are your	OMaMW9
s:arrear #	dBIMJ?
s:arriv {x}	7EMI7i
s:arrive échéance	?H]?:Q
s:art #	3RHZXH
s:as .	8aCFVT
s:as :	qB>ME<
s:as as	9^h[9/
s:as asked	^=>HBV
s:as {x}	LL=NGh
s:ask a	FK?EbJ
s:ask the	^GCH3T
s:ask to	OL[G[.
s:asked by	DNIL@a
s:asked to	:K]EGa
s:asking to	=N?DAh
s:assessment payable	dNNPP=
s:assessment {x}	aLDNGG
s:at #	P;Ma#V
s:at %	cGQKEF
s:at .	E@75Sa
s:at :	VG[?P>
s:at addres	DKcDKE
s:at agm	>MINJg
s:at am	]IPK0M
s:at charge	>KCJXZ
s:at corn	ANJOHc
s:at counter	]LOHR@
s:at crown	HNCNaC
s:at desk	FEKR/i
s:at end	[JQQ3O
s:at first	XJEN@N
s:at home	PMAMIa
s:at lane	QM<KO]
s:at latest	^I@IUD
s:at of	NL]I^9
s:at office	0KaEZF
s:at on	CAQD#e
s:at price	OJ;HB^
s:at street	<L;M[N
s:at ¤	aJHNGB
s:at ⏎	eBKJ0E
s:au .	/OU>aE
s:au :	EKAJaG
s:au de	<dQFFE
s:au du	9C^EAL
s:au le	UKeFX1
s:au tard	U=GRMO
s:au ⏎	:aFI>N
s:auf konto	a:5B@Q
s:auf ¤	dGBVM9
s:aura le	BcBIV?
s:aus ⏎	BB@B[]
s:ausgestellt :	HM@N>h
s:auszug den	LKEIIa
s:auto ⏎	>C[?>P
s:automatically your	<=:LMo
s:autopay for	<VWLIT
s:aux handicapé	B;b?;D
s:avant {x}	LAaH6T
s:año termina	FTY=EO
s:b #	_?YE/F
s:b .	<D=JdM
s:b validity	DIEIBa
s:b {x}	BJMLAa
s:b ¤	-=nJ>F
s:b ⏎	3JXK=V
s:baby due	5IAMMa
s:back on	;]YECH
s:back the	1FYDaF
s:back you	JHcB;M
s:back your	9=MBMh
s:back {x}	9GMKTZ
s:back ⏎	LD9J9j
s:balance #	K0UENZ
s:balance your	aKEL@J
s:balance ¤	R;YI;Q
s:balance ⏎	BG0JAs
s:band ⏎	JOANOc
s:bank .	X]XGZ3
s:bank be	V<5F_E
s:bank by	?@=DZa
s:bank on	MT?JCT
s:bank or	iF>J=C
s:bank the	7YWNIR
s:bank ⏎	9K=J@k
s:basta telefonata	D;YVAC
s:bathroom #	eNOON;
s:be #	BcMJBF
s:be .	EEAH2j
s:be :	UA7LBa
s:be after	JF_J9M
s:be and	8HnF2<
s:be around	TGaNM?
s:be as	fMSND9
s:be at	bCUF'F
s:be automatically	A@4LIq
s:be back	SK6HaE
s:be by	F2S<TY
s:be for	P2EZXL
s:be from	mIDEQ:
s:be in	_1;=h:
s:be no	kLG?D@
s:be of	3GVJ=]
s:be on	RVEF4W
s:be online	RKIL;a
s:be our	iK<V6>
s:be out	3^1MDe
s:be over	UJ=L]J
s:be the	LC::_S
s:be through	dE9JGC
s:be to	LaE5XF
s:be until	aET6X;
s:be us	PG6^4Y
s:be with	L@PWWH
s:be within	cN>MY7
s:be you	/IOGEm
s:be your	->PE0p
s:be ¤	C]>J_D
s:be ⏎	2VTLId
s:bedrag #	K>AJH[
s:bedrag ¤	V4dML?
s:been .	9:b:-T
s:been at	aNRH=E
s:been by	JFF^7V
s:been for	MFdGTC
s:been on	aHHLAF
s:been to	6GBFYa
s:before .	G7;B?i
s:before close	OK>]T=
s:before ends	CObAGH
s:before on	RC<YSK
s:before whether	EMaLMB
s:begin :	?J2LgH
s:begin {x}	=JTBSQ
s:begin ⏎	LMhM?;
s:bei am	_<UI9D
s:bei bis	XF4CNT
s:being .	3KGD[a
s:beitrag #	R;?XF]
s:benefit #	7IGMGm
s:berth #	^G9L?Q
s:bescheid einkommensteuer	HMEOLa
s:beste ⏎	<:A?aM
s:betal op	Ub7LH>
s:betalen #	dJCF[7
s:betrag ihrem	=[LNMM
s:betrag spätesten	^GFI?F
s:betrag ¤	?ZDEHa
s:betrag ⏎	T?GLGQ
s:between and	HDDIDf
s:bij .	C>CGaI
s:bill #	c<;IPD
s:bill :	LG/I>p
s:bill for	DNCNMe
s:bill from	NOCOOa
s:bill is	aMNOLB
s:bill rs	bMGJFB
s:bill the	aY=LJB
s:bill your	c66IWF
s:bill {x}	a8[G7E
s:bill ¤	aHCJFF
s:bill ⏎	2F5FVp
s:birth {x}	KN<NFh
s:bis .	+_NERP
s:bis mit	aNAJBP
s:bis uhr	:J8FT^
s:bis {x}	Q=8FWV
s:bis ⏎	MaTM;J
s:bitte sie	X:3-pB
s:bitte zum	XF7VT;
s:bloccato al	@Q7GAg
s:boiler {x}	@LKL_E
s:bolletta .	CLANKk
s:bond #	9GSMaY
s:bond on	<H[FUI
s:bond ¤	BMJMEc
s:book #	6IYJJa
s:book :	AMEOIh
s:book midnight	FMBNCe
s:book on	KHRE8V
s:book the	^K@L1W
s:book {x}	SC2KSW
s:book ⏎	YG8Jk9
s:born {x}	FL?M=m
s:born ⏎	@F5IaS
s:bought {x}	INBMHc
s:bought ⏎	TDfH>7
s:bring account	lNCLE4
s:bring on	<JEM[T
s:buchen ab	5jIKK:
s:buchen am	XYAHJ2
s:buchen betrag	>^NNOF
s:by #	SF7H=]
s:by .	3DV>Ij
s:by :	PI<H:]
s:by ;	PLEN6b
s:by am	6GQGc@
s:by and	gE8ET?
s:by bank	GE=I>g
s:by before	QICL<Y
s:by board	<MAL8k
s:by by	lMGK@7
s:by debit	&d?I<Y
s:by in	[JIM@O
s:by of	UI3HEV
s:by on	5^E<4r
s:by or	P>@EGY
s:by pm	VF2Za<
s:by the	fNKMB=
s:by transfer	8JGMEj
s:by until	JMSC;Y
s:by year	BNaDFG
s:by your	<HW=WP
s:by {x}	W@IF*X
s:by ¤	t>ELG1
s:by ⏎	T4A@@^
s:c #	dN=F3D
s:c date	FOHOJd
s:c your	IFLNf6
s:c ⏎	@G:K]P
s:ca #	CESC<_
s:cad :	CHJMNb
s:cada mese	86KA<h
s:caduff .	JI?KGe
s:call .	AIGJAe
s:call by	3LERXW
s:came on	/JDKCt
s:camp ¤	bOPPP?
s:can be	4IS@RU
s:can from	>ODNHj
s:can get	_KEI?O
s:can have	SNIGY9
s:can it	lEJ9FC
s:can on	5IRD[Q
s:can seen	DMFLAb
s:can the	GIQ])W
s:can used	2G]E5Z
s:can without	;K:]TZ
s:can your	]G>K>R
s:can't it	JND9_V
s:cancele del	FM@aFC
s:card #	KMXF:P
s:card .	d<]?=:
s:card :	DAgLK6
s:card be	aYPKI6
s:card file	ZaAHH2
s:card on	cH6JGP
s:card paid	@LJLF^
s:card the	O:TI@U
s:card to	OIZK:S
s:card you	G>bEAK
s:card your	9F]KGN
s:card {x}	@RTR4V
s:card ⏎	:KaLDZ
s:cargará su	aEAFCN
s:cargo tarjeta	7PXa=L
s:carol candlelight	CKAF<f
s:casa ⏎	JK>JHc
s:cash #	GFDMEa
s:cash card	NI=J<^
s:ce dica	BJ3S[F
s:certificate #	=K_H9I
s:certificate valid	NNdNJ@
s:certificate your	GLpMG6
s:certify the	>JXMGY
s:chang term	EM?MKf
s:chang the	9J6KcO
s:change #	5GCM7o
s:charg #	Hb;a>:
s:charg .	>LMONc
s:charg :	2EBLCq
s:charg the	/R<UGi
s:charg your	.XUH@S
s:charg {x}	[D;LHU
s:charg ⏎	b84HXI
s:charge #	]U<S@G
s:charge .	AI=ICg
s:charge automatically	aEJMKD
s:charge pay	lOPPO5
s:charge the	eE=J^6
s:charge to	:EWTWE
s:charge {x}	LH@LHd
s:charge ¤	aY6BB@
s:charge ⏎	RI@IBa
s:che il	MMGMHa
s:check :	LGaK?C
s:check be	:LCGEj
s:check is	>D0Ia_
s:check on	8_9NFV
s:check out	TGUJ@M
s:check room	@HBM>j
s:check {x}	bD6G8b
s:check ⏎	:FWL_9
s:cheque .	ANHNLd
s:chf each	dOOOO=
s:chf ⏎	_dL638
s:chiuso {x}	LMCMFe
s:ci entro	0H9VRU
s:ciao ⏎	>GdD?A
s:cierra obra	NMCNLa
s:cimitero alle	FK>L?i
s:claim #	5ANJ=c
s:claim the	=KEGAf
s:claim {x}	HCHOBe
s:claim ⏎	7JJNAm
s:clear by	sJ@G:1
s:clear {x}	8KCOIl
s:client #	YK=MKP
s:cliente #	JNFONa
s:clos #	QHMJ2c
s:clos :	:L1G^U
s:clos book	xI6L;)
s:clos for	UHBMa<
s:clos on	3GSNIZ
s:clos {x}	4J/JUv
s:co #	XC]I?D
s:cod cliente	JMEONa
s:code #	3E<B0o
s:collect #	Ma?KJ@
s:collect by	<OBL]W
s:collect on	]WJMI;
s:com #	]K8L8Q
s:come .	MLBMAe
s:come a	;JYKaB
s:come an	?IOJDW
s:come for	cDB@a:
s:come it	MKRKbA
s:come its	5EfF9G
s:come of	R];NIB
s:come on	N4NG4[
s:come the	KEdA,K
s:come to	WM_M<D
s:come your	ZY6E>J
s:come {x}	BF9GUa
s:comme :	BDDNHe
s:comme nous	=:LLHh
s:commenc {x}	CJpNL0
s:como tarde	R:Qa8E
s:con #	aG?H>M
s:con .	FN>H^K
s:con de	DGNB@]
s:con días	DKTP?V
s:con el	:ISJH]
s:con es	FEMAi8
s:con il	>]TJIN
s:confirm the	=NKNFd
s:consegna :	KJDMDc
s:contract #	4DeGIC
s:contract .	IMJLDb
s:contract date	=I^FHE
s:contract on	JKH>I]
s:contract the	SM?NM_
s:contract your	@NhNL8
s:contract {x}	9JIbBM
s:contract ¤	eE<]F:
s:contrat n	FL0JKr
s:contrato el	XFG=8a
s:contratto #	CK=[Gb
s:contratto il	FIGCDb
s:contribution #	^_FNG3
s:contribution ¤	PB>MKY
s:copy the	CNCMEa
s:corso {x}	ELcKCA
s:cost #	R<FY9T
s:cost .	[ACLa@
s:cotisation #	haJLL'
s:could be	IMAMJa
s:could have	BMHL<d
s:council #	mHBNM<
s:council ⏎	_I@LHK
s:cour le	GJiG?;
s:course on	>L<MEk
s:court ⏎	>GQJA[
s:cover out	CL@EYd
s:cover the	hKXFD7
s:cover to	9G^FZC
s:cover until	FNBLLa
s:cover your	:JYLGP
s:cover {x}	=K>_=b
s:credit #	JB=KHa
s:credit your	8EFNGn
s:credit ¤	@FaNLS
s:crouch mrs	JJBNKd
s:crown on	JNANaC
s:cs date	BLEMKb
s:cs ⏎	BMFMCg
s:cuenta la	]aEJA:
s:cuota #	bSZ?E9
s:cuota :	OY:JKS
s:cuota de	E8AYIe
s:cuota limpieza	R^EEE8
s:cuota ¤	BEFJLa
s:current :	?GULMZ
s:customer #	_M]MB?
s:customer .	]N@NKJ
s:customer :	FM<LLh
s:cut on	KM=MJc
s:d #	BKOM:a
s:d b	BK+LCx
s:d pringle	JL@MNb
s:d ⏎	8GPI@^
s:da #	W:_E;4
s:da .	A?aJe.
s:da entro	^5:=]>
s:da il	=_=H7Z
s:da ⏎	?I;;Ci
s:dal al	2=VKbA
s:dan de	BDmB=7
s:dan uw	<K_T-S
s:dan vóór	BL>Kd:
s:dank ihre	FI?Bf@
s:dann bis	<LU[K3
s:das #	TQ.=<U
s:das .	=[;FXI
s:das am	=aaD<E
s:das an	JGBJId
s:das bis	SI1j6<
s:das endet	HIpJF0
s:das für	>]>G_@
s:das von	0EFKBs
s:das wird	5=>F=t
s:dat op	WX;Z@B
s:date #	G?_H6L
s:date .	WJ:LHQ
s:date :	U@UC(X
s:date amount	3ILMNo
s:date birth	IMAMHo
s:date charg	BHNMNa
s:date commencement	CM7MIo
s:date date	P>8H=X
s:date de	YE:aH>
s:date debit	FIMNJa
s:date description	CMMMMa
s:date detail	>GHMJh
s:date due	a=AGAI
s:date expiry	8HpHF4
s:date fine	dMHND@
s:date garage	bHLOK@
s:date inspection	MOEOMa
s:date issue	^E8GAZ
s:date maturity	9KaLGM
s:date on	?KDMJj
s:date paid	fKFL;A
s:date payment	[@7G?L
s:date registration	?M3MLr
s:date service	ENANLg
s:date the	TJ8aZ>
s:date this	>HiAB?
s:date time	?NGN?k
s:date to	9L?MFj
s:date your	5K@J@o
s:date {x}	V?^?6F
s:date ⏎	bUQDE<
s:dated .	RL<LBd
s:dated amount	2KMONn
s:dated of	JNBMMg
s:datum :	UG>E>S
s:datum ⏎	LAaH;Q
s:day .	7J5G;r
s:day :	>K4KAq
s:day day	AFIJ8d
s:day payment	GGALAa
s:day the	c=BB+T
s:day us	8JVFLU
s:day {x}	7F>MTa
s:day ⏎	LDRD@[
s:days #	7LZNKZ
s:days .	>G[a;I
s:days grace	cJIHH6
s:days pay	]NGL]2
s:days the	EKZL4W
s:days your	IM>]ZE
s:days {x}	bF.I:P
s:de #	TDF1UR
s:de %	ZK:KIT
s:de .	c5:<TU
s:de :	C>XKbG
s:de ?	@FUCOY
s:de a	6>N@Ai
s:de avant	VI7VFR
s:de begint	FG?J^H
s:de compte	;m>IG9
s:de comunidad	^YDG>C
s:de con	DG@KGf
s:de de	/UJIbR
s:de del	_@LI7M
s:de du	DJBKFc
s:de el	-<Z=HY
s:de en	IMh[*7
s:de est	8CYCXM
s:de hasta	5HMSEa
s:de is	56CDaQ
s:de jusqu'au	5>1Zk5
s:de komt	^A8HVE
s:de la	SOB<UT
s:de le	_9HKEO
s:de les	4GaGSF
s:de ley	EI:FAm
s:de loopt	FYF?Aa
s:de met	DD4@]_
s:de mois	@CaT8E
s:de n	8EbI<P
s:de niet	EG_@AN
s:de op	QRC=GX
s:de part	X>K^Y7
s:de por	>VALJX
s:de que	6=J>:f
s:de se	9gH>WC
s:de van	ELL4Na
s:de voor	MQH=RT
s:de vóór	a?aTO,
s:de wordt	5a>>7a
s:de y	=O,CSf
s:de {x}	bDZIT5
s:de ¤	NV>P(V
s:de à	[C6F:c
s:de ⏎	8M:8Wd
s:dear and	>IEG^R
s:dear of	=MVN?^
s:dear the	>M>KEf
s:dear your	4IkLG=
s:dear ⏎	UF:HN_
s:debit #	FdLNK;
s:debit next	<dTa96
s:debit the	UdDKG3
s:debit we	/^LNLW
s:debit your	DiBJC:
s:debit ⏎	)o]I=4
s:deduct your	TkENI0
s:del #	d=KF=J
s:del .	)6Z:[N
s:del :	b9MSHI
s:del al	S>Q9NR
s:del ante	ZKb@a0
s:del de	;CSKTT
s:del hasta	DNnHB1
s:del trimestre	_@?F]=
s:del y	]?-@TS
s:del ⏎	PV[?+F
s:della .	CDU>:_
s:dem am	VQ1G5a
s:den #	SB_G?E
s:den .	NHDF;e
s:den am	;b;X5O
s:den bis	NBKZc0
s:den für	]>]DV:
s:den geht	FH>FCf
s:den ihrer	NM@HMc
s:den {x}	V>EJJS
s:deposit #	dCHIV>
s:deposit :	OI2G:e
s:deposit the	aMAIBH
s:deposit {x}	>NEK]X
s:deposit ¤	X<=H9T
s:der #	?MC>T]
s:der .	<VQ<.^
s:der :	<@VEaI
s:der am	XWE7e6
s:der auf	gGaFC2
s:der bis	TBH:)h
s:der für	9WMHCX
s:der ist	e>KAKC
s:der kommt	=<;GHc
s:der läuft	JLkDH3
s:der vom	@COFaG
s:der von	_YT9AA
s:der wird	/eGMGA
s:der wurde	:FJ=7f
s:derrama #	Zb:MF2
s:derrama el	gDIHG9
s:des #	_H;FLF
s:des .	DMXF^>
s:des de	NEBH2d
s:des du	HKVN@U
s:des et	AKHM@f
s:des le	:I<WQW
s:des ⏎	5CDD]M
s:desde {x}	U7T>0a
s:detail credit	DIJNKd
s:detail in	BIHM@j
s:detail period	NOCOOa
s:detail ⏎	EL?MFf
s:deux :	RFD[@O
s:devuelto recibo	GGGMLc
s:deze is	GH6a=b
s:di #	@E%<Za
s:di .	3NIX1i
s:di :	4O<BTd
s:di al	U@ADNY
s:di anni	KMeLE=
s:di entro	TC4aGJ
s:di euro	V@AJ8V
s:di mesi	BEX;<Z
s:di ¤	W_@BEC
s:di è	MKCLc@
s:di ⏎	?DMF8h
s:die #	N88B:j
s:die .	ADaA_=
s:die :	UGFJ;Z
s:die am	AC6;Va
s:die beträge	;EGNAg
s:die bis	cJ:UMA
s:die der	>H@M;l
s:die für	WXa:P:
s:die gilt	<HaB8G
s:die halbzeit	HLFIaA
s:die ist	TBbAP?
s:die op	ADDKCg
s:die rate	^aGMG9
s:die sind	UJ:IA^
s:die termine	HLFIaA
s:die vom	JM<LGl
s:die von	@aY<BQ
s:die wird	ZI6I?]
s:die ¤	WdCE?=
s:diese bis	VK;?_E
s:direct .	AV>I>a
s:direct :	=LMMI_
s:direct of	8QGMLg
s:direct on	7[DHWQ
s:disdetta il	IL@[EX
s:dit uiterlijk	dMKBH@
s:dividend #	?NLOIa
s:do #	o>4G34
s:do .	IB9HT^
s:do before	YL9=a5
s:do by	[K;WL<
s:do want	KNa^<>
s:do ⏎	VIBL:_
s:dob ⏎	=BPI8f
s:document :	BL9H_X
s:doit parvenir	5J=ZMY
s:domain invoice	fLNMN:
s:don't card	aEJMKD
s:don't it	=Ka[9G
s:don't the	EK38gT
s:don't to	<F7f3g
s:door #	;IHH9g
s:dos el	ZC?HWI
s:dossier #	4KEHCo
s:down the	fHOKZ3
s:dr .	:HCL8q
s:draw on	9JBMZV
s:drie op	FE_I<J
s:drop your	@H[KDL
s:du #	7C5I>s
s:du .	;WAC-g
s:du :	4VYX:I
s:du au	KROG4a
s:du de	UFLXY@
s:du soit	jJYGA6
s:du ⏎	Q7k:H:
s:due #	dL;HL>
s:due .	P83GaL
s:due :	_:HDh-
s:due amount	vAKMI/
s:due be	@J3J8o
s:due flat	bHLOK@
s:due of	.JCJ?v
s:due paid	<NOOOd
s:due renewal	?FWCBQ
s:due the	[DYGM@
s:due you	:B:I6q
s:due your	8=9KPg
s:due {x}	35HE^i
s:due ¤	7[>K4k
s:due ⏎	a90G7N
s:duración el	B6[HCM
s:durata #	?FjEE<
s:dépense .	JGFNMa
s:días .	GF<M:l
s:dû #	CEFBDb
s:e #	bF5A<I
s:e .	O=IX.X
s:e by	aM@I]7
s:e il	6;UDYU
s:e ⏎	GFMJ2h
s:each .	[AQ[<C
s:each by	dOOOO=
s:each these	o>BNK6
s:each ⏎	aW>KDF
s:ee ee	=K>J?k
s:een .	Q7R:XL
s:een op	EDSa<N
s:een van	@FLVC]
s:eerste :	/Q8E;q
s:effective :	4HJIDe
s:effective ⏎	FGhA?;
s:ein am	@_VKLB
s:ein jahr	V==VCV
s:ein von	^<FCIS
s:ein ⏎	AGTJ7d
s:eine von	S=PGGU
s:einer von	;JaTD:
s:eingang kündigung	NM@HMc
s:eingegangen ⏎	FLKNFa
s:el #	W^8D[A
s:el .	RK<JcH
s:el a	5@8]0k
s:el ante	eH89MJ
s:el con	<R5?n9
s:el de	C:R.8i
s:el del	UI6<J^
s:el el	,bE3RR
s:el en	1A:GaL
s:el que	bF/=8T
s:el se	;NU<0[
s:el vence	CLdKJ>
s:el y	BYO4GS
s:el {x}	]]LN2C
s:el ⏎	M>Z@7T
s:electric detail	NOCOOa
s:emessa scaduta	=KLONe
s:employee :	JNCONb
s:en .	M=N7aE
s:en :	HRY?e;
s:en a	3?,94|
s:en app	]E7a2J
s:en cuenta	SU8M#[
s:en del	BL>MKg
s:en el	;LAFRa
s:en fois	aR>F;D
s:en hasta	9G]YT9
s:en junta	=IAIaI
s:en jusqu'au	8Ea3/a
s:en le	G<KV1e
s:en o	PCTb;B
s:en pago	UaKNJ8
s:en tv	?AdJ>E
s:en {x}	=:=aMa
s:en ¤	5BDZ_N
s:en ⏎	;A=D6v
s:end :	<ITFIR
s:end contract	SNTaH5
s:end the	YG9_<W
s:end {x}	6LmSA7
s:end ⏎	aCbB9:
s:endet am	ZAPD9Q
s:ending #	<b<IKQ
s:ending on	XR5KGJ
s:ending ⏎	O][L@8
s:ends #	7KfH<C
s:ends the	Q7TJAR
s:ends {x}	aA;QDR
s:ends ⏎	a<aYE;
s:entre {x}	@;?IXY
s:entro giorni	UF7E2g
s:entro {x}	aR';PM
s:er bis	XK5P=]
s:er fällig	f8ILG?
s:er op	BBeMF@
s:erteilt bitte	i@IJC:
s:es #	MFF[>W
s:es .	:GY8La
s:es am	AGZa<B
s:es bis	?EBUSX
s:es hasta	EL[<AS
s:es {x}	SC7AaQ
s:est .	C;68/p
s:est au	DJ9K7q
s:est en	9[FNF]
s:est jusqu'au	:7e1MM
s:est le	L>.GMb
s:est pour	SGjADE
s:esta .	EC=ISX
s:estimada :	>?VFWI
s:estimat ⏎	lMPOM5
s:está para	CJY@GU
s:et la	ZD<Aa@
s:et ⏎	AM>NIh
s:eur .	[aDLF?
s:eur am	GDELFb
s:eur by	iJBMEC
s:eur due	gLNOB=
s:eur ⏎	cG:F?K
s:euro .	[=3=8_
s:euro la	[IHM=T
s:euro meno	5W;[XE
s:euro ⏎	B;R8Ta
s:even of	=IXZQ7
s:every .	<L9a>a
s:example :	CEB?7m
s:exces #	GI=KL_
s:exercis to	:J>LbO
s:exigible montant	eKLMN<
s:expir .	]L@?RH
s:expir the	:MjMJ<
s:expir ⏎	OLZI>J
s:expiration :	GKeLJ>
s:expiry :	?G]IFH
s:expiry next	VG=JDO
s:f #	&>SFAk
s:f ⏎	DNFNMc
s:factura #	7ECKIq
s:facture #	^G?KHO
s:facture le	FHHKCb
s:facture échéance	gG7ML@
s:factuur #	YC=KJQ
s:faktura datum	'IEHCy
s:fall be	gNYMI4
s:fall on	gFVH>6
s:fall the	>M9NHp
s:familie #	?IYKFR
s:familie ⏎	BJ>K9l
s:family ⏎	ZC@H3T
s:fattura del	PG7ML[
s:fattura il	:JGJFl
s:fatura :	dB7F<B
s:fecha cargo	XQ@K@I
s:fecha de	gHKKM8
s:fecha emisión	DLHMGb
s:fecha nacimiento	GMGLEf
s:fee #	G@K@1e
s:fee .	^G<KJQ
s:fee be	aF>IY9
s:fee of	gHEMH;
s:fee the	@a=JGQ
s:fee you	@HDD@f
s:fee ⏎	T>;E>X
s:fees #	oIDJF3
s:fees amount	Q@FIHS
s:fees the	@_8C<O
s:ferien es	FH>FCf
s:festgesetzt ¤	kFJMJ5
s:fetch on	aHFNCF
s:fibra #	9GbLIH
s:file #	X[?J8K
s:fill the	ENHLh9
s:final for	eIAKZ6
s:final is	a]ZOF0
s:final on	V@;NDX
s:final ¤	@SJMK]
s:fine #	SJ>IDQ
s:fine .	XM9MG_
s:fine paid	dNMOO<
s:fine rs	gMFND:
s:finish friday	cJXIH;
s:fino {x}	MW>PEW
s:first #	a^9LH9
s:first :	g;EI8C
s:first at	QY<L4R
s:first certificate	DL^L>F
s:first each	_=ENOS
s:first free	F@QGAa
s:first is	IJ?NAb
s:first of	Y=PI<T
s:first on	[VHH6L
s:first {x}	YQE>-T
s:first ¤	Y8JMIO
s:fit ¤	eNOON;
s:five .	QHfJA7
s:fix up	iO@L?<
s:fixed ⏎	MM]Na8
s:flat #	FM9MGj
s:flat total	bHLOK@
s:flight #	DJDL;k
s:follow ⏎	qDMNL2
s:for #	G2YZLO
s:for .	J>Q;YS
s:for :	[PAYY9
s:for ?	CJ;i7G
s:for a	ZL?MD[
s:for and	c?9BVF
s:for book	UJaKf9
s:for by	DU-9Ec
s:for days	=GHH6e
s:for first	ML5JYP
s:for fixed	JMjBF7
s:for flat	WI]KY8
s:for fridge	ELTJa@
s:for from	FJML?[
s:for full	OI;Ke7
s:for half	eHALA?
s:for house	;IRMGX
s:for in	fLEMe1
s:for is	c@OET<
s:for late	WNaEC@
s:for month	@7_U.U
s:for new	.DPBXT
s:for next	3^@]<X
s:for of	cGML7B
s:for on	]QG<SH
s:for payment	LENK?a
s:for period	9INIC^
s:for price	?K2KBp
s:for quarter	VJ<IDR
s:for review	LN=Eh1
s:for runs	aFDLDE
s:for school	VLmKE/
s:for season	:Ja]X9
s:for service	BL5MVZ
s:for so	;?>J=o
s:for spring	aDEJe7
s:for tax	9MD>[h
s:for the	WI.J[N
s:for to	QB/DQ]
s:for two	CHJM;c
s:for until	aIWEU:
s:for up	1JLD9f
s:for week	aJaJ::
s:for who	3L@J>o
s:for winter	@M>NFf
s:for year	8:a]CJ
s:for {x}	0@,GXa
s:for ¤	T>;B9W
s:for ⏎	W72VJW
s:force to	EMeKF=
s:form #	>K5KXn
s:form the	<MGDTS
s:form {x}	REW?PI
s:four :	;KCOKi
s:fr #	B^,>ZO
s:frau .	<BRG5a
s:frau caduff	JI?KGe
s:frau ⏎	3UP<4a
s:free charge	@GQGVO
s:free for	KMLODc
s:free is	4X_N@C
s:free of	1YaD?E
s:free on	BJVM6W
s:free until	<Fa3ZB
s:free with	7>NK;b
s:free ⏎	CL0KWa
s:fri mon	FHIM6j
s:friday .	8ICMBi
s:friday monday	=JELAj
s:friday ⏎	hJEMJF
s:friend the	8?[KDO
s:from #	>MfAAL
s:from .	hBK::I
s:from :	Z;aD3J
s:from account	bM=IGA
s:from am	:J@MGg
s:from and	EJaI>Q
s:from bank	Af<QFF
s:from card	aK5GFK
s:from on	l;)=4D
s:from pm	BJ<MPa
s:from through	=KSICY
s:from to	EBaDYE
s:from until	1GJCUY
s:from {x}	=LKL6j
s:from ⏎	_>iA)6
s:fue el	FH>KEd
s:full #	PLHL<Z
s:full by	L<GLXX
s:full must	mNFIG6
s:full {x}	>JCL_P
s:full ⏎	:J[MGN
s:fund #	aBCLCG
s:fällig :	Ea_>#C
s:fällig am	?BGMBk
s:fällig {x}	U6EKFZ
s:fälligkeiten ⏎	bhALB)
s:für #	NbWWO6
s:für bis	N[<DRT
s:für jahr	h<QEK;
s:für nächste	II:HIk
s:g #	@HaJGH
s:gaat op	BZ2AB^
s:garage ⏎	bHLOK@
s:gas {x}	GL?MSS
s:gas ⏎	KN=MFg
s:geb {x}	FJ:K=o
s:geen .	>J[?>a
s:geen op	[;9C0a
s:geht am	FH>FCf
s:geld bis	pJ9;B1
s:geldig m	KKI@EZ
s:general on	EMINGd
s:general ⏎	GKNM;f
s:gesamtbetrag ¤	ADEMLc
s:geschlossen {x}	NObNLC
s:gesloten {x}	LMALEf
s:get #	LB<HAa
s:get by	VJ6H6a
s:get free	IN9MAg
s:get to	]L<BJM
s:gets on	gQ;C7=
s:gewesene ist	DLLOHa
s:gift ¤	;WRNMT
s:gilt bis	HGcHDE
s:giorni ⏎	IKBLBe
s:give ¤	NL>HFa
s:given ⏎	SF?IQW
s:già .	k=<GK5
s:go on	V5PG2R
s:go the	iC8J:D
s:go to	5H9BQp
s:go your	A^AK@V
s:goed te	IKBABd
s:goes #	@KDOMe
s:goes by	EP?MD[
s:goes of	GeGMN8
s:goes on	Q^Q>5G
s:goes the	PE9GBe
s:goes to	@;LE8i
s:goes your	9;9LIn
s:good #	;N6NJl
s:good .	:KJH:g
s:good are	WOBM=_
s:good to	@BZJDO
s:good {x}	HH]J1N
s:grant the	JMmNK2
s:grant to	6MiG:O
s:grant you	BNdJG@
s:grundsteuer summe	gGKJJ:
s:guarantee your	DLhNK7
s:guten frau	DL=JBh
s:guthaben #	5IGKLk
s:guthaben ¤	4CCJJm
s:gültig {x}	IKeRF<
s:h à	YKBM7a
s:h ⏎	7HJ?YQ
s:haben am	<E=G@n
s:haben dir	FLGMKa
s:haben sie	WF>>8]
s:had #	VD[I@G
s:halbzeit die	HLFIaA
s:half #	VVBIa;
s:half .	LL8HaS
s:half charge	@CGNNh
s:half on	3HYI?_
s:half the	_F>G0Q
s:half to	aGWIA@
s:half until	BM>LGa
s:half {x}	HUMJ7a
s:half ¤	aNKNIA
s:hall {x}	^NDO>W
s:hand on	VL@M?T
s:hand to	aL=IKK
s:harbour #	ANbAJG
s:has .	LIQGa>
s:has be	kD=]a"
s:has been	lMALD5
s:has extend	GMcHF?
s:has reach	JJDE4a
s:has receiv	bLC]6>
s:has renew	HLBJKa
s:has to	BI;J>f
s:has us	OI=G?]
s:hasta #	9HjI<A
s:hasta {x}	V6UJ[A
s:hausratversicherung beginn	FLaI8L
s:have #	[C15,^
s:have be	NLjYN(
s:have check	gLEJ8D
s:have cheque	gNHJ:B
s:have direct	qHLIE3
s:have in	KJ>TEa
s:have money	OM<?8]
s:have out	YEaF6@
s:have pay	RN8GAW
s:have receiv	?NNNJb
s:have the	[:i>3<
s:have this	FMANJf
s:have to	jNVL>7
s:have you	9NCMBn
s:have your	9GB@>l
s:have ¤	XK<IaA
s:haven't by	OJSQ]/
s:health to	ENSKbB
s:health ⏎	GJJMHa
s:hear for	FNHLDa
s:hear you	,CP^[G
s:heer ⏎	:BXF<V
s:hello !	HOKOc?
s:hello your	GLBLNc
s:hello ⏎	2DSHn8
s:hemo su	AF=KJi
s:her on	OH2J5g
s:here the	2LaK@g
s:hereby that	BLINMa
s:hereby to	@OZI:U
s:herr ⏎	AE]=:X
s:het .	aOM?CN
s:het af	<hSKG7
s:het bedrag	SS=B:X
s:het is	>DIF=e
s:het loopt	HEjY@6
s:het op	ZD%R&a
s:het uiterlijk	YG[H4I
s:het van	PPa85H
s:het weten	EKT[L;
s:hi ⏎	=@[CWI
s:hire #	VF<MDW
s:hire ¤	~GKMG"
s:his on	LG7HXY
s:ho #	GNcMK@
s:hola !	D@WJ<S
s:hola :	:HJIVU
s:hold date	iNLON8
s:hold the	?M^L<P
s:hold until	RG'D_a
s:home is	@LHM;b
s:home on	;LH:c]
s:home your	;H<H]a
s:home ⏎	ELUKb=
s:house ⏎	XI<HPN
s:hrs cerrado	LKBMGb
s:i .	X[[F>6
s:i it	ZKGK>U
s:i that	NKeK=;
s:i the	PM@HBd
s:i to	>NJNJe
s:i you	-LXL>e
s:i your	TI>I7d
s:i ¤	3=jFAL
s:i ⏎	/D^FRJ
s:i'd it	oN>J;5
s:i'll the	>NFMCf
s:i'll you	XMSK>L
s:id #	2JIM=m
s:id de	AHAN@c
s:if #	[B9@?S
s:if book	9LCG8l
s:if by	TF@De>
s:if can't	>OD=i>
s:if could	vL=F2,
s:if do	IJ8gKC
s:if don't	4GQdX4
s:if has	<MZL?^
s:if have	PIW<LQ
s:if is	_HVCM=
s:if isn't	IHa?XC
s:if like	XFQSW=
s:if order	@M9F:n
s:if paid	aLJKJJ
s:if rather	XNH[>@
s:if sign	FOKI?c
s:if want	@L^b<>
s:if ¤	qMMLE/
s:ihn am	;aJLKD
s:ihr #	aCVH=N
s:ihr :	;HAI7k
s:ihr bis	_NHPJ>
s:ihr endet	=DO<^K
s:ihr ist	=abGa(
s:ihr vom	KM<KGi
s:ihr ⏎	GH:G;n
s:ihre #	OMfNL;
s:ihre .	?F6;mD
s:ihre bis	UKP8a?
s:ihre endet	EKPXY3
s:ihre für	o4;UD2
s:ihre ist	6EcGUF
s:ihre vom	:CHA>j
s:ihrem ab	>^NNOF
s:ihrem ein	<iAGH9
s:ihren bis	>M7]_:
s:il #	WLEI?X
s:il .	+M4<iL
s:il abbonamento	D=R:7[
s:il chiude	FK>L?i
s:il con	ZF[D9H
s:il del	;GLDWV
s:il di	J6'>Za
s:il e	CCHH>i
s:il entro	QFB<ZJ
s:il il	<TJNM]
s:il in	]DZG>E
s:il la	aD>DOQ
s:il medico	HIJG<_
s:il numero	ID@KAg
s:il per	AGIY>a
s:il può	GKQV9W
s:il resta	GI9B@l
s:il scade	BIsEG/
s:il à	JIdIY7
s:il è	9Bf<RA
s:il ⏎	:OW<YJ
s:im #	4F7A]a
s:im .	>8AVRa
s:im ⏎	[E9I=Q
s:importe #	T97JFa
s:importo #	Va=F=G
s:importo ⏎	fEJOO>
s:in #	0<Q>P]
s:in .	L*[YV@
s:in :	lO:DH?
s:in a	WLD_;B
s:in account	FC<KO]
s:in and	GHiTR7
s:in app	<HUdD>
s:in area	JLFM?d
s:in bank	0:=H3{
s:in bite	p?LON2
s:in book	TLBLb>
s:in by	mC@UC=
s:in dal	DD_F=J
s:in delen	M1JNMZ
s:in draw	<KFLIi
s:in entro	BUDYa/
s:in fino	?LaO<H
s:in from	<JDNGo
s:in go	iE>L?>
s:in hall	EMWM6b
s:in hand	]KDWa1
s:in house	YNYG]6
s:in il	Of%?3]
s:in installment	aEIMNG
s:in instalment	?KOOPa
s:in is	@G]G>L
s:in keer	dBCKAD
s:in lane	DNXM@U
s:in lump	a9EKIR
s:in name	BLgLZ8
s:in of	QITI7_
s:in office	MJ5PUU
s:in on	C>3DQh
s:in part	XR:MEM
s:in parti	R>DMEV
s:in payment	eCNOO>
s:in post	7JBKUb
s:in road	@L2KWa
s:in shop	aJUAD@
s:in since	LNBNLb
s:in street	BM9M?q
s:in teilen	[F@FAN
s:in termijnen	<bEI[;
s:in the	mI0I5R
s:in to	>KNJPV
s:in until	0FW<BV
s:in up	<MQH>W
s:in von	a?>JDQ
s:in we	bLIHAE
s:in week	TF?I3b
s:in with	=MXGXO
s:in year	EN9NKl
s:in your	aWPIS9
s:in zweite	HLFIaA
s:in {x}	LTK<IY
s:in ¤	gLMM>E
s:in ⏎	KS4;Ej
s:incluido el	>bPFEF
s:inkomstenbelast teruggaaf	.HLMNp
s:inscription #	<MOPOd
s:inspection :	@EvK(3
s:installment #	g=HNLG
s:installment ¤	aHCNOF
s:instalment #	bSBHH;
s:instalment be	0UBMGh
s:instalment chf	dOOOO=
s:instalment date	cGMOO@
s:instalment due	iIINE;
s:instalment of	JA>KI[
s:instalment on	@MNNLb
s:instalment {x}	kJOPP6
s:insurance your	LOnOM3
s:insurance {x}	MOlON4
s:int #	FKENJc
s:interest #	aJaMK;
s:interest to	;M:LJk
s:into account	+CEKae
s:into bank	>JJMEf
s:into on	9J<NFo
s:inv :	CMFLFi
s:invoice #	eC9G@B
s:invoice .	HKEKEi
s:invoice date	?MJNKh
s:invoice due	WBDK:O
s:invoice {x}	[K9L<S
s:invoice ⏎	VFAJ;P
s:ip server	AHLNNa
s:is !	UI5G8d
s:is #	tC3@'A
s:is .	bS<4_A
s:is :	]88J3[
s:is ;	+a4AL^
s:is a	6Da=5Z
s:is after	3H^MO^
s:is and	PXAH4[
s:is at	mDZI/.
s:is be	~E/H2-
s:is before	MH.I:a
s:is by	bZB[N/
s:is due	dMJOK@
s:is for	N4c@>L
s:is from	^?%F/d
s:is good	ZIAI>U
s:is in	i?7O7N
s:is its	<HCL<m
s:is not	QO]MM@
s:is of	ZDaNIC
s:is one	6JkLJ9
s:is op	0VWB/Q
s:is paid	ZK^LJ:
s:is place	@N[MGM
s:is so	hK[G54
s:is the	a=7VSD
s:is through	VKjKE3
s:is till	PLRI=R
s:is to	=CXM"e
s:is tot	>:b;9O
s:is until	ICW@ER
s:is up	C<zF74
s:is with	IGDMAa
s:is your	9E?KLc
s:is {x}	B@YF>_
s:is ¤	Bc=JEM
s:is ⏎	3>T;3h
s:isn't by	eM2D7N
s:issu :	?HQE?X
s:issu ⏎	kDQH9B
s:issue :	@LCNJb
s:issue expiry	VG=JDO
s:issue {x}	dJSMD@
s:issue ⏎	IFbH>H
s:ist am	a4;H[F
s:ist bis	?[i@M7
s:ist der	9IfC>E
s:ist uns	HMEIDc
s:ist zum	HNGFbD
s:ist {x}	.A]<:[
s:it .	DEU<^Q
s:it :	QZ_NI3
s:it a	YMcG:=
s:it and	UNXFY<
s:it any	WK]KW5
s:it at	MI;HZO
s:it be	J<]A?Q
s:it before	hI_G54
s:it by	];';WO
s:it due	4IgL7L
s:it for	_KbG:9
s:it from	ALVN?Y
s:it here	VMYF=?
s:it later	fL89[0
s:it me	iNDJ9<
s:it not	;KdH:S
s:it on	CP^I+S
s:it or	aLEF7H
s:it out	@KXLAU
s:it paid	bNWLJ8
s:it take	MB9GNa
s:it tell	BMAWT;
s:it the	N:#7[a
s:it to	YG^93F
s:it until	LHcH7K
s:it us	IJ5VZL
s:it we	_J=BY7
s:it with	WCWLS@
s:it you	gNAHA@
s:it your	P)LAOZ
s:it {x}	>COE]S
s:it ¤	WY<L=T
s:it ⏎	X?TD.Q
s:it's on	5FbK<M
s:it's until	;KUJ@S
s:its .	@MXKGW
s:its and	DNJOLa
s:its on	PCQC8S
s:its runs	NNeOM;
s:iva ⏎	;IVMKa
s:jaar .	GDSR6X
s:jaar en	EXO?9X
s:jahr .	9a@Y8R
s:jahresbeitrag #	CaCYE@
s:je .	OD9W?a
s:je :	5>OLEm
s:je is	F=?=>k
s:je loopt	LHeLL;
s:je op	<f6a@@
s:jeweil lastschrift	@cJMJ?
s:jeweil ¤	U]GMI=
s:john ⏎	BOEOKf
s:juror ⏎	?M>NZU
s:jury on	MOAOCg
s:jury ⏎	DM8GaQ
s:k ⏎	7DZL:Y
s:kan en	GM4[c1
s:kaution #	aGHGFE
s:keer #	bYFJJ7
s:kindly by	QNHGc8
s:kindly the	UM9LPS
s:kindly this	aNJKU:
s:kindly us	FJZ>QX
s:kl ⏎	@KZKFL
s:konto :	3[LNNX
s:kontoauszug #	CLJNLc
s:ksh ⏎	ZE4B9X
s:kundennummer #	AHEIGd
s:kyle born	KJAMIc
s:können bis	:MH4aS
s:kündigung bis	AN@gB=
s:l #	JMBNMa
s:l'eau coupée	IKBK>f
s:la #	ab5P5G
s:la .	OJ+LZX
s:la :	.>Jg3N
s:la a	SA9T6[
s:la abre	AI@L>i
s:la ante	VB0P]C
s:la con	]E:OJN
s:la de	_Z@FGO
s:la del	*N%E[j
s:la des	UEDY1d
s:la di	c]]91.
s:la disdetta	FI1@Hn
s:la du	Y?MWQG
s:la el	ZcR4M:
s:la en	ATbU2F
s:la entro	RH9k1=
s:la est	EXPJ=R
s:la hasta	SFGaIA
s:la il	a5F=5a
s:la in	>XYICL
s:la la	9EU;TY
s:la le	TOX:HN
s:la per	?ESQ:a
s:la pour	SETF[?
s:la que	,<NYEa
s:la rata	[60A8]
s:la se	C=8OPc
s:la sera	?]BL>W
s:la termina	FFaL>I
s:la à	RDGDa=
s:la è	<?0]WR
s:la ⏎	?F=GYR
s:laat ons	DJT^H8
s:landlord safety	MMEMMa
s:lane ⏎	FK9KUU
s:larch ⏎	;GMLKb
s:las :	:FWCUM
s:las de	bBFMAF
s:las del	?E6[XJ
s:las empiezan	GF>HMa
s:last #	IbDML>
s:last .	PNjMJ3
s:last :	CBP>+a
s:last by	VD:H4a
s:last day	F?mE8=
s:last for	a8P>]7
s:last is	MJdGQ>
s:last of	U?U<)N
s:last receiv	>LDLJc
s:last to	C>9cj6
s:last was	<H;H=m
s:last with	HJaHa:
s:last without	cMIMF@
s:last work	CL3K<q
s:last year	>JXM8W
s:last your	9E_I<M
s:lastschrift {x}	@aKMKA
s:lastschriftmandat .	Q<EBCa
s:late of	eEINJ?
s:later #	MH>g?>
s:later the	eLEJA@
s:later {x}	=JDLMh
s:latest .	8FHJ<m
s:laufzeit monate	=YaF@<
s:lawn ⏎	AE<H@h
s:le #	U=Ud.B
s:le .	aN>CHa
s:le :	[<MFOH
s:le a	DA6A5q
s:le au	8HcP5L
s:le avant	PL;aNC
s:le che	JHSJ]@
s:le d'ici	aCBF=W
s:le de	HLT4*_
s:le del	HI?a9X
s:le des	FJEGdB
s:le du	5>IG5o
s:le el	OZTB5N
s:le est	HIV5D_
s:le et	VV7ESK
s:le ferme	MODONa
s:le la	2THb1a
s:le le	LX6XZA
s:le pour	YJQG_7
s:le que	RBBBi=
s:le sera	=SQCSY
s:le vous	QLaF=G
s:le {x}	BH<LQa
s:le à	GK>FdB
s:le ⏎	W3CX8Z
s:lease is	:KcMKB
s:lease on	EKhES;
s:lease the	:MPNJX
s:lease up	>KWLGO
s:lease {x}	UE6^:U
s:lease ⏎	IM8IIi
s:leav account	kY?IJ,
s:leav bank	dPCF[2
s:leav on	1CWEBb
s:leave account	OV@CHN
s:leave in	hI=?7H
s:leave on	WDVK8M
s:left #	CLgLJ9
s:left on	JMGMHa
s:left the	_L_L>6
s:left your	P[_MF7
s:left ⏎	3BaC/W
s:les .	M>M<8d
s:les de	X?3RLO
s:les du	XE<L7i
s:les le	ZA<D8c
s:les pour	QGA@WP
s:lesson back	JOLNCc
s:lesson on	OLZY<L
s:lesson {x}	7HHL=n
s:lesson ¤	DJ=G>j
s:let have	VF,7aC
s:let know	+HQZ_3
s:letter reach	9F>aYD
s:letter {x}	ZJ?MJO
s:levy #	jJIKG9
s:li entro	FIC?ZY
s:licence #	>LgK<?
s:licence from	ON>NNc
s:licence the	9HCJ@f
s:licence your	WNaLK@
s:liebe ⏎	AB?I8h
s:lieu #	<eBHKD
s:liever ?	:;ScL3
s:lift ⏎	]G?@5U
s:lighthouse on	EN8NGm
s:limite paiement	aHHILD
s:limpieza serenazgo	R^EEE8
s:line #	6CRK>a
s:line ⏎	HLDNIc
s:list ⏎	:I:KZi
s:lo a	YK?]W;
s:lo ante	<M9ZPT
s:lo hasta	8GCa?S
s:loan #	X@/F[N
s:loan on	<IYMFR
s:loan paid	>MJNNe
s:lodg the	aD9JIF
s:loft ⏎	MM>LNc
s:look for	L>=H2b
s:look it	KE:JK^
s:look the	BMAL8h
s:look to	NNIJaD
s:look your	9FAK2m
s:loopt m	GFS8;W
s:loopt op	J5_ICK
s:los #	?H@J?l
s:los .	e;:@7M
s:lot ⏎	XHAL8a
s:lr kxd	=LaL;P
s:läuft zum	LOaGK@
s:läuft {x}	CINWY;
s:m #	AMENBl
s:m .	;OJF=^
s:m on	SFcH8@
s:m ⏎	Y;/=_J
s:maak bedrag	hFEHC6
s:maanden .	JF9I@i
s:madame ⏎	;AHHJe
s:made to	aMEM@J
s:made {x}	?IaNGN
s:maintenance the	ZObKM<
s:make #	<NIMGe
s:mar .	cNKNF@
s:may .	^NJLS;
s:me #	RD=KZM
s:me by	PJ;Q]9
s:me it	MNBId0
s:me {x}	=IEK?l
s:medical ⏎	NNHO:k
s:meet on	@KJNPW
s:member {x}	EMbIX>
s:member ⏎	<KXLJa
s:membership #	jN]NM6
s:membership been	>KNFLY
s:membership on	VH9H@a
s:membership to	OOcMO?
s:merci nous	_L?XT8
s:mese el	;8XG>a
s:mese ⏎	JG=I@g
s:mesi ⏎	GB;HQ^
s:met .	?9:U<m
s:met jaar	ILKf=:
s:meter bill	NOCOOa
s:mevrouw ⏎	BGJH@d
s:mill ⏎	9A8KaT
s:minimum #	VGaD>K
s:minimum due	TE?GCU
s:minimum ¤	J=IIEa
s:mit frist	;JaTD:
s:mit ⏎	IMINEa
s:mme ⏎	9GFLh@
s:mo #	CG>K9j
s:mo do	DJGLHf
s:mois décembre	EIAL@g
s:mois le	CLa4CV
s:mois à	ILZXH?
s:mois ⏎	DD-^<f
s:mon #	FOBNCi
s:monat wir	;VEH[U
s:money by	gNEJ?:
s:money on	EJFMDb
s:money the	gMYI>3
s:money {x}	7KCMCj
s:monsieur votre	JHdJH>
s:month #	M<?GCa
s:month .	a<KE>J
s:month be	_==LIN
s:month first	-gAKJW
s:month last	b<?NLW
s:month on	McJLFI
s:month the	)A[DVT
s:month you	@NaUDG
s:month your	7>TaDY
s:month {x}	a@mJJ)
s:month ⏎	Y>)A2l
s:monthly #	e2;J?E
s:monthly fee	?IFMMf
s:monthly ¤	T^;EHD
s:more on	gKLON:
s:more ⏎	>IH_>d
s:mot out	KMhOL6
s:motor ⏎	<LUOHa
s:moved on	<H;MGl
s:mr .	;;SE5h
s:mr mrs	<?HIFe
s:mr your	=JbMVA
s:mr ⏎	9FGDRa
s:mrs .	Ef6E4L
s:mrs ⏎	4GUJ?Z
s:ms .	BEGKAa
s:ms your	<@IG^_
s:ms ⏎	KHGM4j
s:mump #	DKFMCg
s:muss bis	DJ;Y4a
s:muss zum	RM=[AO
s:must back	_MQJN6
s:must in	yL;>6/
s:must it	?LBZQV
s:must left	8MjA4G
s:must lodg	BM[J_2
s:must paid	aK>KBH
s:must receiv	^J=BWA
s:must the	/BJXZZ
s:must to	VLD@XM
s:must us	QF,K]M
s:must with	HG5TB^
s:must you	2LXD7n
s:muy el	K<R]8H
s:my by	mMHAT-
s:más el	];3aFI
s:müssen bis	CJi?::
s:n #	A=5IA|
s:n .	CL>K8t
s:n osei	XE<JLL
s:n ⏎	^APF5P
s:nach ferien	FH>FCf
s:nd #	d=IMJF
s:nd due	L@MMEX
s:nd ¤	2hJMJa
s:ne pas	D9(FAs
s:need #	uCCC;.
s:need be	9KcCWI
s:need by	oL>E7;
s:need know	EL]^=A
s:need pay	DJ=GCd
s:net #	#BILI|
s:net days	fKFLI:
s:net ¤	;aNNNY
s:net ⏎	lF<J<:
s:netto #	;C_DBW
s:new #	Ua:H?V
s:new :	6e2FRS
s:new apply	MKANMd
s:new by	U@_C8E
s:new from	_E=GTO
s:new in	5?^E?a
s:new is	ZX7H8W
s:new ny	eDNOL=
s:new on	QLEF4a
s:new start	DIbNGD
s:new will	017L=~
s:new ¤	iWLHH:
s:new ⏎	AG@J8h
s:next #	_N@HBK
s:next .	9T=DZL
s:next :	O_[TH:
s:next date	[>[G>?
s:next due	;3p;KB
s:next is	902GWc
s:next of	5S[JTN
s:next on	OF9M9d
s:next payment	l38JF>
s:next read	9=>G6u
s:next test	FD<Ml4
s:next to	[LAM;X
s:next up	9E=KcK
s:next will	?e=MHF
s:next {x}	bE<_6H
s:next ¤	Q5E^;O
s:nicht .	MYJ<TN
s:nicht verlängert	KOl2GD
s:nicht zum	RM>aI>
s:niet .	k6E=EA
s:niet ?	@>QWX=
s:night ¤	@IGMFh
s:no #	>DdB@V
s:no .	[80<UZ
s:no :	e9+O5P
s:no a	JIaI[8
s:no after	;JcJDD
s:no be	@MSMGQ
s:no date	mBGML6
s:no el	JFZ:UL
s:no fee	=K?D<k
s:no feeling	9J<jV5
s:no for	D@;H@k
s:no from	CK?JCm
s:no in	:K6eMP
s:no la	GL@aZ:
s:no need	?NI?X_
s:no on	PFKB4_
s:no ⏎	NC1CUf
s:noch zum	AG^?3U
s:nog tot	FHW<TM
s:non agreement	KNFLMa
s:non più	??YD9W
s:normally #	FOGNKc
s:nos des	GKIMHb
s:nos du	KGFNKf
s:nos el	@>EGEh
s:not :	PJdBF?
s:not after	0HaICS
s:not bill	GJ=MEh
s:not by	CFa8CU
s:not for	]LeGA7
s:not on	@I0HDq
s:not paid	DN@OM^
s:not than	NEQ8[G
s:not the	aI:Y5H
s:not to	?K-Z1j
s:not you	=LSl8=
s:not ⏎	8<@JFs
s:note #	DMHOMb
s:note the	aL<ZEA
s:noth pay	5IDMAn
s:notice #	CJ>GFj
s:notice :	CJ0A@q
s:notice the	9ISE>a
s:notice you	FLY9RU
s:notice {x}	FN@NLe
s:notice ⏎	Q^9I5S
s:notre du	YKCI@X
s:nous bien	YG@E;V
s:nous le	JAOYU=
s:nous parvenir	bKNJIB
s:nous plus	9K5dPG
s:nous pour	WFIN?T
s:novembre #	=BCNIi
s:now #	l<UD]+
s:now .	FLGK>c
s:now until	eM[G:7
s:nr #	.9aH9Z
s:number #	XEPG>N
s:number the	aI[KE@
s:number {x}	SLaM;K
s:number ⏎	UGMI9W
s:nummer #	AKANIi
s:nur bis	;IU[3P
s:nur ¤	CI8GBf
s:nächste fällig	86bJO9
s:o #	VL5J@[
s:o .	IGXD?Q
s:o a	RM?g<:
s:o box	FL>KIe
s:o transferencia	aG?CFU
s:obra el	FI]J<N
s:of #	WRKE=S
s:of %	UJQJ;Q
s:of .	WR:>IV
s:of account	Jg<JI:
s:of and	L@8GZU
s:of are	bK.G<V
s:of as	LMDNNa
s:of bank	X9WMDH
s:of by	SL?HaB
s:of company	<MHKP_
s:of date	5B]F:N
s:of days	_CXMH@
s:of expir	6B_KEG
s:of is	bDSJ=@
s:of lease	EL=NMf
s:of minut	7F<MDn
s:of month	R]O@=J
s:of must	IM]<KT
s:of new	;I:HaN
s:of on	M[bG+B
s:of premium	LZdHJ5
s:of season	;NCUBa
s:of to	KEVJ>T
s:of was	9BGNIm
s:of will	MD*LWf
s:of {x}	T?[E5K
s:of ¤	K49MKa
s:of ⏎	d8j?A1
s:off #	AITL3_
s:off card	HR.C=_
s:off paid	>KKLKd
s:off the	[G>a:I
s:off you	YJ;H9b
s:off {x}	0B/FY^
s:off ⏎	>LRARR
s:offen ⏎	R=>K7Z
s:offic clos	CMENIe
s:office #	8MT_BH
s:office at	<NJNGj
s:office clos	DMBMCk
s:office friday	[LJ@8]
s:office on	SM^L=E
s:office the	aJ6G9U
s:office {x}	:J8LT[
s:ohne bis	[K7QAV
s:old #	IN;OMh
s:old :	?C2KAs
s:om weten	IKG@Ac
s:on !	N_5AaC
s:on #	5TTCSZ
s:on .	J=VMOR
s:on :	48FF9p
s:on ;	a=.?UM
s:on about	@HBL?l
s:on account	R9dF>@
s:on after	&UEE:v
s:on and	SSRI-R
s:on at	<EXGLa
s:on back	aCAJ>H
s:on before	a=DYFI
s:on by	WI:KMT
s:on card	14]_9_
s:on date	cFINFC
s:on day	cD;I8H
s:on days	6K8LAo
s:on first	l69JX7
s:on for	TF]_4?
s:on half	>XaI@H
s:on it	:HLKYQ
s:on just	RN>HET
s:on last	/RTJF]
s:on new	8iHJ>E
s:on of	UUSK?H
s:on or	BKGJLb
s:on register	8M[MXM
s:on roof	BK_L]8
s:on so	eF[F/:
s:on statement	ZIFN_;
s:on the	=XKR_K
s:on to	R=eIY3
s:on two	7HKLCd
s:on unles	YMUW<>
s:on until	,D>8.r
s:on van	NL7LZO
s:on way	;aAK;c
s:on with	8HaLBH
s:on year's	ZH3Fi=
s:on you	OL9J_T
s:on your	WH^C8C
s:on {x}	9LK<Mc
s:on ¤	l]CLH1
s:on ⏎	@XX8OL
s:one .	4HIJ>p
s:one :	aH?G<R
s:one and	G>EMcI
s:one by	pNIML/
s:one on	=6_E@T
s:one out	7aANHW
s:one the	@@SI[P
s:one your	:K_M>S
s:one ⏎	LI5GBl
s:only #	,IKE>s
s:only the	^NdJB1
s:only up	=LlNI6
s:only {x}	BL<MAk
s:ons in	LK=HRZ
s:ons op	FJaX9I
s:ons vóór	DM7YW<
s:onze op	>BTHBa
s:onze van	DIELFf
s:op #	<<dM=I
s:op .	_3'5aP
s:op de	YU?L@L
s:op voor	6S^ICQ
s:op {x}	U@;JTT
s:op ⏎	GIV><Y
s:open #	BF9EUd
s:open :	:C>JVU
s:open the	>N2MVb
s:open {x}	SK>Jk7
s:open ¤	?GCNKf
s:open ⏎	[>L?YA
s:opzeggen tot	MN:e9G
s:or #	BH9FbJ
s:or .	JH>FS^
s:or a	dLIKE@
s:or after	RN>HET
s:or by	KC^=^.
s:or it	fNG@QA
s:or on	ZKED=X
s:or the	_I>:FP
s:or {x}	MBL89d
s:or ⏎	a9<FTH
s:order #	aU=MAE
s:order :	5aFMDL
s:order by	@KGLO[
s:order the	9GFNZd
s:order your	AKcODD
s:order {x}	C=GM=m
s:ordinaria el	aHCJf4
s:ore del	<GeCFC
s:original date	DLENCb
s:other #	N=BLB_
s:our #	T?=MNV
s:our .	D@ZG1V
s:our :	,IELGv
s:our at	GL>MEd
s:our by	THYZN=
s:our for	7J;LZV
s:our from	<JDLAk
s:our no	LO>@=b
s:our of	IK8KDr
s:our on	LEJI:]
s:our to	ALaLAA
s:our will	5I?K>s
s:out #	-<KJlL
s:out .	O[CG;^
s:out date	BKnNF3
s:out in	AFNOOc
s:out the	;X9BhP
s:out your	Qf0CBM
s:out {x}	_B6BKN
s:out ⏎	9@7JDu
s:outstand #	ZJ=M:O
s:over #	;JTL]O
s:over ⏎	:GFL=i
s:owe #	dB?FCC
s:owe service	?MZMGL
s:owe ¤	8BHMIl
s:owing #	oDMOG6
s:p .	A5UaQH
s:p a	ACdEDB
s:pagato {x}	1H?DEn
s:page of	UB%G<a
s:page ⏎	?J>MY[
s:paid #	G:1H7f
s:paid .	S<SD=S
s:paid :	7HWIIX
s:paid balance	cGNOND
s:paid by	ZK?I:S
s:paid card	:<HJAk
s:paid full	KJcJDD
s:paid later	iNJLJ=
s:paid on	fM2LOI
s:paid or	aMJIKG
s:paid paid	DGNOOa
s:paid thank	ANLOLb
s:paid the	ZG+FYI
s:paid to	;IiKG<
s:paid you	ZF5HUO
s:paid your	4E?MEp
s:paid {x}	MBWE9V
s:paid ¤	bIJNDE
s:paid ⏎	N8MI5Z
s:par .	N=@T1l
s:par le	NcU?7F
s:para ascensor	bILJI>
s:para la	aI-]9M
s:parent .	^E@MZ?
s:parent le	FIaI_>
s:park #	CD_H7T
s:park a	IOCM=f
s:park ⏎	9JCN:n
s:parqu total	R^EEE8
s:part date	bHLOK@
s:part labour	:K^HEK
s:part the	XD:KaE
s:part {x}	cE]KK6
s:part ⏎	^:PG=H
s:partir {x}	BZPB1a
s:parvenir le	TF?THP
s:pas .	=?E94n
s:pas le	WC6MEa
s:pass to	?MGODh
s:pass ⏎	;ISE7W
s:passport on	FMNM@W
s:past .	=LGO=i
s:pay #	Z8BH;V
s:pay .	:_]LTL
s:pay :	3J7KHs
s:pay amount	jIDLG9
s:pay before	MM@J<Y
s:pay by	eIPHE@
s:pay first	JaMONB
s:pay follow	nEMNL4
s:pay in	:CIKTd
s:pay on	ADBKFd
s:pay premium	]MdOH4
s:pay the	OHEH7X
s:pay to	cD?MMD
s:pay until	6NULKd
s:pay your	6a@G9b
s:pay {x}	1G=Hbh
s:pay ¤	SO?HYL
s:pay ⏎	>;7LAi
s:payable #	W:;KVP
s:payable two	iKLNJ7
s:payable you	VJ?L@S
s:payable {x}	7CaNIc
s:payment #	Ui;E5>
s:payment .	f?:=JD
s:payment :	>78I=k
s:payment account	s;KLF5
s:payment be	?a9C?^
s:payment by	rG@JG.
s:payment date	_7EKCG
s:payment due	?aDMDX
s:payment for	];ELML
s:payment on	-d[LKN
s:payment reach	EHF42h
s:payment to	O@DJAX
s:payment you	DCBJAc
s:payment your	BlaLJ)
s:payment {x}	N<7INY
s:payment ¤	LR?FWR
s:payment ⏎	h66D7C
s:penalty ¤	qKFLJ4
s:penalty ⏎	SNHM@[
s:pension #	-JKNNs
s:pension ⏎	EI;L^I
s:per #	>aX=UG
s:per .	bGbEH9
s:per mesi	@BWFAT
s:per {x}	?bJMJA
s:per ¤	e>TaA6
s:per ⏎	[PVD8C
s:period #	=J_NJW
s:period :	>L4LLn
s:period to	R@a_?B
s:period {x}	GIbE8I
s:periodo :	YD7GDQ
s:periodo facturación	EN<MJg
s:permit the	FNeMC?
s:permit to	MOhNM7
s:pet ⏎	[:LD@T
s:place the	VLbKX:
s:place to	RKBDc>
s:plan #	VU]T1@
s:plan .	BIh>>@
s:plan :	a3;EWH
s:plan by	?@2>ad
s:plan on	W2H<=a
s:plazo :	8@e<1K
s:plazo el	nG?F>1
s:please and	@M[GC[
s:please as	nEMNL4
s:please before	OLXXP0
s:please by	bG?M=W
s:please in	NM@Ld4
s:please it	JGA<j'
s:please that	aM=IOC
s:please the	1ZF?wH
s:please this	bJQ^8:
s:please us	rH2IE>
s:please within	6KhNMa
s:please your	@FdBi6
s:please ¤	aEHJBE
s:plot b	AL8LFl
s:plus .	:TED=d
s:plus le	R=IQMS
s:pm {x}	5I8Y]L
s:pm ⏎	;E@LQ^
s:point #	>I9D?m
s:policy #	?FCHIf
s:policy .	6IYHKV
s:policy :	AIgRC?
s:policy date	?LZJFP
s:policy on	P@PT@S
s:policy renew	EGAPCf
s:policy {x}	^JuJJ'
s:policy ⏎	BK1KJu
s:por #	>WWLJM
s:por .	PaP@LF
s:por ante	[A8[a0
s:por años	IDdIDC
s:por banco	UeCJG2
s:por con	CZ<a?N
s:por de	V8TA7_
s:por del	FI5J;q
s:por el	9YK>;W
s:por hasta	?I4RZW
s:por mese	GEaFBI
s:por ¤	=M9fAC
s:portal we	aEJMKD
s:post amount	ILMNHa
s:post you	AL[K:W
s:pour ans	BJhBU0
s:pour le	OGbW6A
s:pour mois	?XRZ;J
s:pour {x}	hACHR=
s:precio hasta	:AG;2h
s:premium #	aR[GC<
s:premium {x}	8J^M<]
s:premium ¤	aKEMMD
s:premium ⏎	Y<=HCR
s:prend le	CFaGAF
s:present runs	LObOO>
s:president title	DNENJe
s:prestation montant	BIKNLb
s:previou #	AKOOOa
s:previou ¤	4GNNKl
s:price #	dANFEF
s:price one	DM?MCd
s:price to	OH?JHZ
s:price until	?IULJQ
s:prima ⏎	MK>LGe
s:primo del	JNDNJb
s:print :	<MGM:o
s:prochain :	XJ8Ib=
s:prochaine vers	GIILDa
s:promoción del	KN@MMc
s:property #	9MDMKm
s:property ⏎	qMHM?8
s:prossima cialde	KJDMDc
s:prot #	HMGOKa
s:prélèvement #	cTEKM/
s:próxima :	/S[E4a
s:próximo :	STO<3R
s:puede en	Y=CBPP
s:pump ⏎	EJ6M]Y
s:put on	gA6EP@
s:put right	da@J?8
s:période du	DW4LJf
s:période {x}	IJ=NIj
s:période ⏎	BIKNLb
s:quarterly ⏎	aJDLHF
s:que a	UT8P5a
s:que avez	?FAF<g
s:que el	aHTN2K
s:que en	7X5XbI
s:r #	kC:D3F
s:r .	aJ@KAI
s:r adeyemi	5kHII7
s:r ⏎	VM6F2[
s:ra ⏎	AFFMBf
s:ran on	EM;NLf
s:rata .	MaCMF=
s:rata euro	I5HLK^
s:rata il	YCCI=W
s:rata importo	[7BG?J
s:rate from	;D>NMn
s:rate the	aIYNK<
s:rate your	0XlLH7
s:rate ¤	fDHMK=
s:rate ⏎	:>SJ?h
s:re #	:NINJi
s:reach .	fE:FBC
s:reach end	FNaLNC
s:reach no	SN@>TS
s:reach on	:ISF@d
s:reach secretary	@F>UaA
s:read :	DK?MaP
s:read {x}	RJ9M^J
s:read ⏎	BE=G?i
s:receipt #	AMDNEk
s:receipt :	ELFNFj
s:receiv by	?NNNJb
s:receiv payment	>MPPPc
s:receiv you	cLLMN>
s:receiv ⏎	C@TJE[
s:recepción por	QE@[AS
s:rechnung #	5A8FBw
s:rechnung .	@L>^ER
s:rechnung fällig	u;3J=/
s:rechnungsbetrag ¤	fKJNM;
s:recibo #	W;DIIZ
s:record that	HNaNIC
s:ref #	9GLKBf
s:ref debit	DIJNKd
s:reference #	hH6I?>
s:refund #	@FBH;g
s:refund ¤	<JINIf
s:register :	>K^K6P
s:register ⏎	LM:MKe
s:registration on	aK]ID:
s:registration {x}	aHhK@1
s:reiseversicherung am	DHX=VN
s:relevé compteur	EE;@]T
s:remain #	VHcL?-
s:remain until	=NTLAU
s:remain ¤	JaENM;
s:remind that	SMaKD;
s:renew a	COBaFI
s:renew it	:JYFJO
s:renew on	F>R>K[
s:renew your	B?a>IE
s:renew {x}	EF:hR:
s:renew ⏎	aUGIJ<
s:renewal policy	MO=LOd
s:renewal ¤	YKGaA4
s:renewal ⏎	k=FFI8
s:rent #	l61J=E
s:rent due	fLJOF:
s:rent plot	GNENLb
s:rent the	^F9I9O
s:rent to	SH?NGV
s:rent we	ANJOLc
s:rent ⏎	9OKONf
s:resident the	CK;KGg
s:residential agreement	KNDMIa
s:resta fino	CK5]=Z
s:reste jusqu'au	>IFa<U
s:result be	@GBN@m
s:return #	fHJM=A
s:return by	@LHMaF
s:return slip	SKYZN/
s:return the	XK8JKV
s:return you	4IDM:o
s:return ⏎	CLaL>G
s:reward statement	KJBNNa
s:road ⏎	>aQLc7
s:roll for	@KALLe
s:rs #	gJ'DW?
s:rs .	]HEL>H
s:rs is	gMIMI9
s:rs ⏎	]C4F3P
s:runs on	aAj@I2
s:runs to	SH9KHg
s:runs {x}	a?-TJY
s:röteln :	DKFMCg
s:s #	TU?AaA
s:s .	YC@E<]
s:s date	DMCH>n
s:s {x}	@JpLF0
s:sa ⏎	LL@MKb
s:said .	gFOKD7
s:saldo #	Z@FNNK
s:saldo .	BGFMIf
s:sale :	BLAMKe
s:sale the	BK?NFe
s:sale {x}	<C5M>q
s:salt ⏎	9KALh:
s:sans de	]EQRZ2
s:sat #	=JDJ5s
s:sauf vous	HMBbHG
s:saving ⏎	@L9IDl
s:say by	3G28hX
s:sc ⏎	<KRLJU
s:scadenza ⏎	R%:AOX
s:scaduta importo	7IKNMl
s:scan on	5EFLV[
s:schedul date	M=?FXY
s:schedule payment	eCMLI<
s:schedule period	KM2OOp
s:school by	]NMJ=[
s:se .	@E5BY_
s:se ante	@D=D<g
s:se cada	=9LX:b
s:se el	9PPE?Z
s:se en	TE4RUT
s:se la	5bO_88
s:se le	;L^:9S
s:se por	T6G]GM
s:se renovado	cK?8a:
s:season #	AVa^=7
s:second #	oGFLE1
s:second due	GLJK>_
s:second on	gDCIB?
s:second ¤	T@JN^9
s:second ⏎	cIXJ;<
s:see by	_JBK9I
s:see in	aNBL<L
s:see on	XG;L3T
s:sehr frau	>XPA6S
s:sehr herr	CHW>TP
s:send #	fIIH5T
s:send a	8N<[d;
s:send back	9JbE?R
s:send by	aH7FIG
s:send the	KM<FfD
s:send to	SF@LA[
s:send your	WLSKa4
s:send ¤	PEGK;W
s:sent your	=KCM=l
s:sera .	b>LDJK
s:sera de	>[cDG<
s:sera le	=gAC3T
s:sera pour	>P6IBh
s:sera sur	<]<AUU
s:serenazgo s	R^EEE8
s:serial #	@GULDS
s:seront le	6>YH:]
s:server #	AHLNNa
s:service #	gLQLE;
s:service .	CL?McH
s:service :	1?Y?,b
s:service for	gIAMH>
s:service on	6GnK=5
s:service s	3GaJBI
s:service {x}	3FdJ7O
s:service ⏎	-CaD1R
s:session #	YL[NG?
s:set on	L:CJ>d
s:settle before	LMBK@Z
s:settle by	aL?C?N
s:sex ⏎	LNANKa
s:shall credit	>FHNHh
s:shall on	5EVBDW
s:shall the	Y@[H?D
s:share #	bJGNIA
s:share the	G[>J>a
s:should by	VF5H2[
s:should in	XKGG.Z
s:should it	3LELCo
s:should with	MM<HRX
s:show #	>L?K_Q
s:show the	^ZJJ<E
s:show your	5FaM@X
s:shut #	_LFL?E
s:shut {x}	HNAOBi
s:si il	.Ma+"Z
s:si le	?H>P?c
s:si ne	TJBXQ>
s:sich .	?I;XLW
s:sich bis	<L;<eR
s:sie #	CE;A3k
s:sie am	HCI<VX
s:sie aus	BILNNa
s:sie betrag	aIJHAP
s:sie bis	GG5XYR
s:sie bitte	bK7:c6
s:sie das	ZCB8>b
s:sie den	c:=Z].
s:sie die	TU<[W@
s:sie im	EIaR5<
s:sie kündigen	LNcAJE
s:sie nicht	6a2cJH
s:sie uns	AKAj7L
s:sie zu	h7ILG>
s:sie zum	LK5Ya?
s:sie ¤	lS=BD6
s:sie ⏎	bIANKE
s:sign before	>N=ITZ
s:sign by	8I1UNe
s:sign return	DN]@EX
s:sign the	:K>J7o
s:sign {x}	SH;G@^
s:signor ⏎	?L@GV_
s:signora ⏎	JK@IDg
s:sin #	@KALKh
s:sin .	9EN[9W
s:since .	DIgI^4
s:since ⏎	:IRJ?a
s:skip #	DNDONa
s:slip ¤	hMLM8B
s:so #	cAFKED
s:so have	SNW>NK
s:so is	QL>L<^
s:so it	cKYFO1
s:so sie	FMQY9U
s:so the	AW_Z7C
s:so we	aJ@EOD
s:so will	3aaMDB
s:soc mutuelle	JGFNMa
s:son le	<EaD7W
s:sono dal	LMDMDd
s:sort by	hNILB;
s:sort out	aNEK@P
s:spend #	;IDM@l
s:spring :	hNOON:
s:st #	d>@NKP
s:st due	uMOON+
s:st hospital	?CBLeC
s:st notic	HLKLAa
s:st paid	ACHMFf
s:st scout	LNEMBg
s:st ¤	DkIMJ+
s:stand on	RMeMK=
s:stand ¤	W?BNMM
s:stand ⏎	<J9M;s
s:start and	CNcNEA
s:start on	V<<JdA
s:start {x}	5GRB<[
s:start ⏎	>F^F>K
s:stata il	DLAL@d
s:statement :	HL:MHi
s:statement account	7K>MIq
s:statement be	BFBNHi
s:statement for	?LCNIh
s:statement the	?OCOaL
s:statement this	IN?OMe
s:statement to	LMANDe
s:statement {x}	<J7JEt
s:statu #	_?5HHK
s:statu ⏎	GN>NCd
s:stay until	9K:C?m
s:stellplatz geschlossen	JNbID=
s:steuernummer #	AMENMe
s:still .	aNBKFE
s:still after	[K?LFJ
s:still on	dJCMI@
s:still the	Pa?^T2
s:stop tell	BNFg1^
s:stop the	<X^LHG
s:street #	CJ=KFi
s:street {x}	GN@N>h
s:street ⏎	hI=I4D
s:student is	HLOG9Y
s:su .	89:]WV
s:su ante	KL;Id9
s:su de	;Pa<6U
s:su del	CGCF@e
s:su el	aRF=S?
s:su es	;@jFBK
s:su se	A?ROAW
s:sua è	;EGB7g
s:subscription on	5dWaF3
s:such .	9I:J@n
s:suit ⏎	BDDNGf
s:sum #	WA@KIS
s:summer :	cOOOFJ
s:summer {x}	lKKOK6
s:summon appear	CODN=h
s:supply fit	eNOON;
s:sur compte	MR9;YP
s:switch on	?CWEIQ
s:számla :	l;/A.9
s:séc soc	JGFNMa
s:t {x}	I?9[=_
s:take #	=j9GIB
s:take from	Z0GLK[
s:take on	U9<I;a
s:take to	eJ9CO=
s:taken of	a_ALC?
s:taken the	UB<LBU
s:taken your	Qf?FS>
s:taken {x}	GK@M_G
s:tard {x}	XE9>>i
s:tard ⏎	GIBM?g
s:tardar {x}	LH9X6a
s:tarif #	;USAGR
s:tax #	RA=H=Z
s:tax first	bMOON:
s:tax for	BL4LAn
s:tax if	nOJMI2
s:tax payment	lMPOM5
s:tax to	5KYLEM
s:tax ¤	GH>ML]
s:tax ⏎	[EOI<O
s:tb #	>^UIMD
s:te :	HR/aSL
s:te el	3Qb>5P
s:te la	AF=FN]
s:te op	qV:D0:
s:te tegen	cFDKE?
s:te vóór	DHEF;a
s:te ¤	gLLKL=
s:teilen uns	ANOH[?
s:tel #	DNDNJe
s:tell before	JNFHbA
s:tell by	2G1a^(
s:tell office	8KEU;e
s:tempo a	_D7?>W
s:ten days	3M5DGq
s:ten op	N6QZU>
s:tenancy on	JM5NJl
s:tenancy the	8LaMJH
s:term #	s>TDI0
s:term :	1HGE:f
s:term date	Y?AHFL
s:term due	tIAL:4
s:term fees	H?@IC]
s:term for	WKaK??
s:term on	8JiL@K
s:term rs	aOCNLC
s:term this	ELANNb
s:term to	MLUI=P
s:term {x}	1GQF5i
s:term ¤	sKNOM-
s:termijnen ¤	JeFKG;
s:termina {x}	F_8>CS
s:terug ⏎	:H>>Qf
s:teruggaaf m	.HLMNp
s:test on	DC7JbR
s:test {x}	ELaNEE
s:than .	OHAHEe
s:thank !	AIGM@e
s:thank .	WK7LOQ
s:thank choos	jDBNM<
s:thank your	<MGN^T
s:thank ¤	qLNOO/
s:thank ⏎	HJ>J<_
s:that #	kCGG:C
s:that by	ZH/>_=
s:that can	9MLE-h
s:that due	RM=L@Y
s:that have	ZK7YZA
s:that hold	SJWH6Q
s:that is	TGf^<2
s:that passport	MNpME/
s:that the	7HYHb?
s:that to	BJKI6e
s:that will	ANKOMb
s:that {x}	aH<J?L
s:the !	BI8FYS
s:the #	X8Y?BN
s:the .	Z(JPGQ
s:the :	T:S@DQ
s:the ;	VLL^6A
s:the ?	ZK?GAW
s:the about	4L7KaX
s:the above	]JSR5L
s:the account	nF7DU3
s:the after	gYX?L,
s:the amount	W9<D@[
s:the and	J;U9aE
s:the are	GD*9@j
s:the as	UMWK>M
s:the asking	.MFG@p
s:the at	pE??&G
s:the back	HDn>7C
s:the before	fP0HR>
s:the begin	aMaNA=
s:the being	Q@ZH>L
s:the below	IH:ZKZ
s:the book	hJ7K@@
s:the box	[<PJ:P
s:the branch	EMCN?g
s:the by	R?IMe=
s:the call	bJCDZ;
s:the came	CLINJa
s:the card	-VoD7>
s:the centre	5HJB4i
s:the certificate	GLbMFE
s:the clos	nFLHX.
s:the club	PLZM=P
s:the come	aDaI<?
s:the company	aL8MGS
s:the cost	qMGM@1
s:the course	=I:KaU
s:the date	KH:?Ld
s:the dated	LI7IE_
s:the day	XSZ@Q<
s:the days	gL2I?H
s:the debit	7XDGGX
s:the deposit	KIGOAa
s:the desk	YL7JZD
s:the due	CF6J/m
s:the ended	AM?MLe
s:the ending	TcVD>9
s:the family	ILeNJ?
s:the fee	^W5A:I
s:the finish	9LlNI7
s:the flat	8L9MDk
s:the for	OB7L[V
s:the form	:K=[d1
s:the from	?DTHRT
s:the fund	dL@J8I
s:the gate	:KEMHg
s:the gets	bF=FY;
s:the give	^J:I;M
s:the go	BGYJ8_
s:the goes	X@GJ;T
s:the half	jKJN>;
s:the has	QD;."p
s:the holiday	OG?LE[
s:the home	MM;W<e
s:the house	TJ?KHY
s:the if	AI>ORa
s:the in	G?MXNT
s:the insurance	IKlNK4
s:the isn't	oNCE@4
s:the itself	XAMF;V
s:the know	>M=:eU
s:the last	<KFK@d
s:the latest	WJ5IMV
s:the lease	:aPLAI
s:the leav	R;<KFa
s:the lesson	PHZF;O
s:the letter	eHLMH>
s:the licence	AMVM@R
s:the line	DJFM@e
s:the list	7GDFdL
s:the man	aJDK6N
s:the meet	bJIL7G
s:the money	cF?K@F
s:the month	=IXKDT
s:the must	:EEO(q
s:the no	:IGH^Y
s:the not	SL@H3X
s:the number	EJbH8I
s:the of	YLRO>K
s:the off	FLEMEc
s:the office	aFGQd+
s:the officer	BNREi3
s:the op	TKBM@T
s:the open	<J@J:n
s:the or	gKOc1/
s:the orchard	;KHKAi
s:the out	XK8JQR
s:the park	DN>EAf
s:the part	=G6E;l
s:the payment	FXcK4I
s:the period	YD?FCZ
s:the person	@KQMFa
s:the plan	>GgF;A
s:the please	UJJL:_
s:the portal	OGUVT@
s:the price	XYbG:8
s:the r	_I?M9L
s:the rate	BbYMGB
s:the rent	_H4MHJ
s:the report	3J]I]E
s:the road	DC=K^L
s:the runs	/GIF?c
s:the safety	KOaNU>
s:the service	WMTLa>
s:the shall	CEFIDa
s:the should	0KEEUf
s:the shown	ACNNKc
s:the shut	ZFUH;I
s:the side	:NBMBi
s:the slip	REWB[<
s:the so	JBP<TU
s:the st	kF@MJ9
s:the start	WIBM,a
s:the stop	9E_G@N
s:the sum	UA=D?X
s:the tax	eH7MIB
s:the term	GCJR8]
s:the th	V]2H5M
s:the that	FB2ARf
s:the the	^8<H6N
s:the three	ZL;L@X
s:the time	VTQH@I
s:the to	W:ULBL
s:the two	bIaLG7
s:the under	NIYb>6
s:the until	:<U>aM
s:the was	)IWJPZ
s:the we	da?G?=
s:the which	cMFL>E
s:the will	A.0?9|
s:the with	X@S8a:
s:the year	O;WUTB
s:the you	O>LC2Z
s:the {x}	QKBJ=]
s:the ¤	bg5F:5
s:the ⏎	S3F8]K
s:their to	MK<JTa
s:then #	W;HMJX
s:then on	d;FOJH
s:there be	?KCM<j
s:there noth	=H>ODl
s:therefore on	^MZKK;
s:these :	o>BNK6
s:this .	j;"9XF
s:this :	ODR>:Y
s:this agreement	KM=MKe
s:this cover	YG,CEo
s:this ends	LLnGM<
s:this expir	<JSLJV
s:this for	@LaLCK
s:this is	AC_D-V
s:this shall	:GWF?V
s:this since	FNCMLe
s:this the	]FUH:D
s:this to	CJFEHe
s:this what	1hFNKF
s:this will	<KXNKU
s:this with	MKWK=T
s:this your	GY?MGS
s:this ⏎	LL:MGf
s:three .	Y@OA1T
s:three :	H3@HFb
s:three ⏎	hFKOE=
s:through .	aKVK?H
s:through door	N??HAe
s:through {x}	gX:MD8
s:thu #	GODN>i
s:ticket #	<KXN@[
s:ticket the	PK[I6Q
s:ticket to	=IKGbA
s:tien el	=KY_>2
s:time to	]MDRQ=
s:time ⏎	SHRG8_
s:tip de	MKBMIb
s:to #	Z[T<Q@
s:to %	BI8NCn
s:to :	GMHZ@Y
s:to a	A>:,qI
s:to about	KNFMHd
s:to account	)Q;KAv
s:to again	7K9GgV
s:to am	AK?NAn
s:to are	^M>c7?
s:to as	AMHKbF
s:to back	^L=LVA
s:to bank	A6PGTa
s:to before	OF2PJ[
s:to by	GB*I[[
s:to card	CN9_3a
s:to check	8IVOMa
s:to clear	fMJME9
s:to clos	;NGM_N
s:to close	=ITGAS
s:to dr	GLKM@]
s:to effect	ELbLBA
s:to end	1F[F>Q
s:to for	7[RDcA
s:to form	VLBJ8R
s:to free	?MUMGS
s:to from	SH?JI^
s:to given	dK=Ha0
s:to hand	KIBFbF
s:to here	eOFNC>
s:to in	aM;]EI
s:to it	d3"]4[
s:to lodg	TI?JXA
s:to no	MdGGIA
s:to of	BM_La:
s:to office	ONFH^=
s:to on	J<E;Bh
s:to our	4Ka@VK
s:to out	3D_K<P
s:to paid	e@;F;F
s:to pm	BN_Ia;
s:to public	BN?NCh
s:to r	8MLOIi
s:to saving	=aFNKI
s:to settl	sJ:J9/
s:to so	9LaPVC
s:to tell	>OLa<^
s:to that	KJB]6^
s:to the	@<K[JY
s:to this	gJ;I4E
s:to to	]_SO[6
s:to until	%C]9i>
s:to up	/<]DaD
s:to visa	UU9LDO
s:to we	7K4PbY
s:to who	@NDNVV
s:to with	aIQXG5
s:to without	bLDK[;
s:to you	"F<?S}
s:to your	c.ZD4L
s:to {x}	2GX@=]
s:to ¤	VD=D5X
s:to ⏎	8T4[aO
s:toll :	Ba5GaD
s:toll ⏎	QE@NJa
s:too ⏎	>^CFHQ
s:top up	hC?NG<
s:tot met	B5Z]GH
s:tot uur	KJYJ_;
s:total #	Qa9E3N
s:total .	_IIM@G
s:total :	9;GM?o
s:total pagar	p79NN;
s:total pay	mFNON2
s:total ¤	Kb-BVJ
s:total ⏎	V]<D?7
s:totale ¤	IU4JLX
s:tour #	RLCL@^
s:tran post	ILMNHa
s:travel ⏎	6ENBZQ
s:tre .	T@<I<Z
s:tre prima	IIh>>;
s:tres de	_R<HW>
s:tres igual	U[DNL7
s:tres ⏎	ALZE7U
s:trial on	a?MGEO
s:trip #	FF@DaT
s:trip :	=KdMHA
s:trip the	[IAI;Z
s:troi .	J7DK[V
s:troi :	U?:KIT
s:ttc ¤	Z;ILLW
s:tu .	=H/ZW[
s:tu el	Ea<KaB
s:turn on	HM=NLe
s:tussen en	@F;K:n
s:twee termijnen	OdCH@@
s:twelve month	;I[LKL
s:two #	KF7NFe
s:two .	V8oI<6
s:two :	m??KA@
s:two and	:KLHUZ
s:two before	Ja_<>8
s:two for	5K@IaN
s:two from	EJ>Md@
s:two of	Pa<JFL
s:two ¤	O<_GLH
s:type .	7K?J<r
s:u #	c9OJ[<
s:u .	>E>G;m
s:u :	<E<K9r
s:u ?	BI96Ul
s:u bedrag	aMNLIA
s:u de	L<N[3W
s:u een	BF5b]B
s:u het	FS<E?a
s:u niet	<CBTWP
s:u nog	VG4V1d
s:u op	Z99XJJ
s:u tot	H[@GQO
s:u vóór	9K9gCS
s:uhr ⏎	?J>F[W
s:um bis	fLE?;G
s:um monate	DNAaKG
s:un .	./WOFW
s:un a	aLIV]3
s:un ante	VLcN5;
s:un avant	:CWGUL
s:un de	CC)bYJ
s:un à	PLYYA@
s:una .	WETW4F
s:und bis	MGTX9M
s:und sich	CJEaIE
s:und ⏎	;B.C5z
s:under #	=KILKa
s:under plan	IBBd=Q
s:under s	UF=JEW
s:une de	IKcJF?
s:unit #	O66IDa
s:unit on	?J<NAk
s:unit ⏎	:a[L@E
s:unles #	jM?LH<
s:unles hear	3J<fT<
s:unles is	aI6c@9
s:unles receive	PI@QYJ
s:unles tell	CLEf9H
s:uns .	EL6JAp
s:uns bitte	NMTa4H
s:until .	2VIDGb
s:until :	:LeLG?
s:until and	GN;a[B
s:up #	CZT=*T
s:up .	G[?J=X
s:up date	^NVJB?
s:up due	5C:Kp2
s:up the	aDXE1J
s:up {x}	;?7F){
s:up ¤	2/>L^j
s:up ⏎	c?_J7C
s:ursina geb	JI?KGe
s:us #	];HD^A
s:us by	RHV]C6
s:us close	CJTf8G
s:us later	aN<STA
s:us look	?NHLdA
s:us or	SN_F@7
s:us that	CI:LCl
s:us the	cVWZ+:
s:us this	fLZI9<
s:us you	JM:EaH
s:us your	aG>@La
s:us {x}	.G];-o
s:us ⏎	YI<I?T
s:usd #	CHJMNb
s:use by	2HmF9@
s:uw #	FKYC9R
s:uw .	8<8DS]
s:uw :	XJ[KP?
s:uw is	<6Q9Ec
s:uw op	PADU9[
s:uw uiterlijk	?N[L0Z
s:uw van	=E2DaX
s:uw verloopt	JMjGU3
s:uw voor	;LOaFK
s:uw vóór	<K5AWV
s:uw wordt	SD;SA_
s:uw ⏎	IH<L>i
s:v #	=MAJ;j
s:v ⏎	FI7L@l
s:va entro	TEGHcA
s:va {x}	=a=IAO
s:valable {x}	ELVKc=
s:vale al	BFY<4V
s:valid :	>HWG?N
s:valid {x}	FHeI:C
s:validity {x}	KMlNH2
s:valido al	HMdFD>
s:value #	7GaKbB
s:van .	@D5FZV
s:van jaar	BB[E>W
s:van the	aGEKa?
s:van tot	?DTRUK
s:van ⏎	RH7IYb
s:vat #	XR;MJZ
s:vehicle #	;JJK5f
s:vehicle for	;L[KLK
s:vence {x}	TKIN_=
s:verlengd opzeggen	MN<c?F
s:verlängert um	CNAbLF
s:versement #	[:?GLI
s:vertrag bis	IMhCD:
s:verwachten op	cAHM^7
s:via #	:DOF>i
s:vigor el	;EaD;P
s:visa #	4ZGLFa
s:visa a	FHBKHa
s:visa this	MMgON8
s:vom bis	>?NA/f
s:vom und	JMEMJa
s:von #	LViI@3
s:von bis	TGVF5P
s:von eur	R0CIFd
s:von euro	V[<=BO
s:von konto	Pa?GG5
s:von monaten	HMaEKE
s:von wochen	>KNZBO
s:von ¤	V20N;d
s:voor #	5EN[=W
s:voor eerst	=e>HDH
s:voor jaar	FTSD4Y
s:vote the	<LAK[U
s:votre .	8??SRa
s:votre :	HfR8a:
s:votre a	;E?A@i
s:votre au	@K6V^T
s:votre avant	VE:Gc9
s:votre de	HI[?NO
s:votre du	DA>KHl
s:votre est	I2E1:n
s:votre le	LS?=<X
s:votre qui	LIO?I]
s:votre se	BGcSC9
s:votre sera	FJaBAJ
s:votre ⏎	>SHD=b
s:voucher amount	yEKNN'
s:vous #	8X8@=g
s:vous de	V:+UMY
s:vous jusqu'au	cD1Fd"
s:vous la	oBJX?L
s:vous le	UE=VNT
s:vous versé	ABFMHf
s:vous à	PC:>cM
s:válido el	CMIDCa
s:w f	JFaJ<G
s:want #	gK?E<A
s:want money	QLCL?W
s:want renew	OMcT@<
s:want stop	@N[Z8Z
s:was #	2aNJDa
s:was .	UC>>XN
s:was and	CNeMJB
s:was before	MO?NMa
s:was by	=A7GQn
s:was for	7KdJGJ
s:was from	?ITNMX
s:was in	6K>Iad
s:was on	NDVJ<T
s:was out	HO?OMb
s:was to	T?/I<g
s:was with	EKJNFd
s:was {x}	PG@N<d
s:water :	ZH@LAT
s:water be	HL>OMe
s:we #	_9XD8G
s:we .	YYYD^2
s:we ask	YL^J84
s:we at	SIBL<[
s:we by	MU@HEV
s:we charge	l@EJI5
s:we clos	;L_LEM
s:we collect	IiCKH@
s:we de	<cGH?G
s:we for	aAMF/I
s:we from	7B-ePO
s:we have	JHJmC=
s:we hold	[K7FVJ
s:we in	RH9DTW
s:we it	W>AMIT
s:we off	SDGG<Z
s:we on	MW5XHP
s:we op	3V]@GI
s:we pay	.KKLam
s:we receive	]NFLZ<
s:we send	:LFNKj
s:we the	]:?XIH
s:we to	L=4K@k
s:we uw	FHPA=Z
s:we you	0<cAAb
s:we your	S7*LXa
s:we ¤	MX@ACV
s:we'd grateful	jNLLC7
s:we'd to	=L:aI[
s:we'll again	SBGJ;X
s:we'll it	E*N=^S
s:we'll on	^;TIb4
s:we'll the	UM4T.Z
s:we'll this	5dIMGL
s:we'll to	XET@5a
s:we'll you	5I6LJr
s:we'll your	Za5D3B
s:we'll ¤	;k<HHE
s:we're from	EKLOMa
s:we're on	QMCI9a
s:we're our	;KQKHa
s:we're the	[L:IDS
s:we're to	_G>Na=
s:we've on	?IZLHV
s:we've you	<MZH<a
s:we've your	D?*D@r
s:week .	Z@ZCZ1
s:week hour	;KOOOf
s:week on	aaPDg%
s:week the	GDcN?K
s:week you	ME4I9g
s:week {x}	;JZM-^
s:week ⏎	SEBL;V
s:welcome ⏎	KM>OId
s:wenn bis	NIK]>G
s:wenn nicht	@KmE=6
s:went on	@?<MHm
s:were for	[O<MFW
s:were on	EE=JAg
s:were to	BNIONa
s:were until	aO>NFM
s:what left	c[>MI3
s:when spend	JNCOOa
s:which #	6CeLGA
s:which be	aY:M>H
s:which due	9LKLDc
s:which had	CNJOMc
s:which have	@OONLa
s:which on	Z[7JWJ
s:which to	cL=MCO
s:wie am	;R<CgI
s:wieder .	;EW]>K
s:wij het	GT=[<Q
s:wij u	lB6@OB
s:wij uw	XERZ8F
s:will a	>JANGk
s:will added	RX;MDT
s:will at	:EZGST
s:will automatically	/gS?KL
s:will back	;KINBj
s:will be	T7QD=X
s:will between	JJBNEi
s:will by	3^BLBb
s:will cancell	SJbEH?
s:will charg	"tHR=9
s:will clos	;GQMC]
s:will collect	=a@LAN
s:will credit	9DAOMk
s:will debit	gJ2I?G
s:will for	U@cH:A
s:will from	Xd9E@:
s:will hand	6I>NGn
s:will held	=KIN]L
s:will in	E=SB7_
s:will it	W<,BFb
s:will longer	:JcKCE
s:will made	5JLOMl
s:will mail	?L:EaO
s:will off	a;KI=K
s:will on	]?>@]M
s:will open	]IaL@;
s:will out	?OKJ:a
s:will paid	AB:MIh
s:will post	@M=NCi
s:will put	g>?LD>
s:will ready	BH>N]N
s:will releas	?JAMCh
s:will renew	GFAEIg
s:will sent	REFM@Y
s:will shut	:J7MDo
s:will taken	ad7LD<
s:will the	NQWB2S
s:will to	C:oEW4
s:will with	@IaMGP
s:will you	5A_F/g
s:will your	O[J@/N
s:will ¤	Ba9[GP
s:wind on	>J]KDK
s:winter ashore	DKFNGa
s:winter is	]KUM@E
s:winter payment	3MFMEm
s:winter {x}	EL9LBm
s:wir #	b7EJCM
s:wir :	T<<E;Z
s:wir ab	:dFHAC
s:wir am	4V7[6X
s:wir ihn	Ie?GE;
s:wir ihnen	[@9DaH
s:wir ihre	cI7KDR
s:wir sie	c@@G8G
s:wir um	KIA=aG
s:wird .	HLANIc
s:wird am	>^<GIR
s:wird bis	>DAIDf
s:wit uw	JI?JFe
s:with #	V;aJQF
s:with .	^F>EWE
s:with :	aL:NFT
s:with before	bJ4BQH
s:with card	WAIB7Y
s:with check	dEaMK6
s:with employer	MNAOLa
s:with from	4AXEDU
s:with is	V9WITJ
s:with of	dNHOH=
s:with on	ZCYYW6
s:with payment	QeGOL=
s:with wage	3FAJ9p
s:with will	BIiJ_1
s:with ¤	<EALJj
s:with ⏎	GL?J_I
s:within days	W@GEXI
s:within week	DMHN:e
s:without up	HJP>b2
s:wochen .	EKFL=i
s:word due	,JBKt1
s:wordt op	8^:E:V
s:wordt voor	EJeXJ8
s:work .	_@3JUN
s:work :	@KdL<B
s:work the	<MFJ?d
s:work to	MNMJ?Y
s:work your	CM;OHh
s:work {x}	@JBJaV
s:world day	?J<LYU
s:worth #	<D]NKO
s:would been	;NMNKf
s:write us	@NAaO@
s:wrong us	ANHKe>
s:wrote you	KOINKa
s:x #	iVZIN2
s:x ⏎	UF_GX=
s:xxx ⏎	LMDNHa
s:y #	^EZ>7C
s:y .	3X,aJT
s:y de	=BX:4^
s:y el	QXkC?/
s:year .	<HjGZ1
s:year and	B]aGH6
s:year it	?KaXF<
s:year n	XE<JLL
s:year on	TDYH5L
s:year the	/[^W:E
s:year to	4FTXNR
s:year we	9J_JKO
s:year you	?CabB:
s:year your	7FYV9Q
s:year {x}	cE4E?W
s:year ⏎	M5W:VK
s:yearly of	TX:NLN
s:york #	eDNOL=
s:you #	&=XA-|
s:you .	S5]4WE
s:you :	_ASEQ>
s:you ;	-JTL:g
s:you a	1@HXQd
s:you after	;GOG@a
s:you ask	9OFIcH
s:you at	6L_L;[
s:you be	5?iCW?
s:you before	AD,KNb
s:you book	?NYNAS
s:you by	QH0PJW
s:you cancel	7IJJTX
s:you come	4KCH][
s:you do	<Y1EdR
s:you for	N=Q?JV
s:you get	NL3K4l
s:you have	BBZ6"e
s:you her	aI@KY>
s:you in	]AjA/<
s:you is	:OmL[/
s:you it	z=U7G"
s:you later	6LYa4X
s:you leave	ENHa8V
s:you make	^N9Ca=
s:you me	dG4I5T
s:you more	INOcF9
s:you no	=KaJ<a
s:you not	'FSXAd
s:you noth	0@HLDs
s:you on	^<=<IW
s:you our	aMBNED
s:you out	8AT[]?
s:you paid	WG;M?U
s:you pay	hS5?5D
s:you requir	VKdEA<
s:you see	.CGNEs
s:you send	5J]D*h
s:you stay	=NgKBB
s:you still	>KNN6b
s:you tell	AM4Qb9
s:you the	p7G3U8
s:you through	cL=GAF
s:you to	SPfW<9
s:you two	8IZK>Y
s:you until	[aF^F=
s:you up	aG8A?W
s:you us	JQH_=T
s:you use	CIeK9M
s:you will	<a]LDA
s:you with	0EZ?FY
s:you you	4JSLaI
s:you your	aCM6MM
s:you {x}	4BOMSY
s:you ¤	66:C0w
s:you ⏎	V@._EK
s:you'd to	[IX]=F
s:you'll it	9MWMGd
s:you'll paid	1DDNKq
s:you'll the	1LOKAl
s:you'll ¤	<DDMNh
s:you're .	WG;@GX
s:you're for	aLBLKH
s:you're the	WL?Kd;
s:you're to	'@I=]c
s:your !	8J:KfF
s:your #	S0dB/G
s:your .	P3a<NO
s:your ?	>JA;eL
s:your account	JcLGNC
s:your again	d78KDN
s:your agreement	h@_MN3
s:your aid	DM?NZ[
s:your and	GaJ;UM
s:your are	ZGiI35
s:your as	M]WE?E
s:your at	_DZAa1
s:your back	aH-XPB
s:your balance	>J^ONG
s:your before	>COTHW
s:your begin	IK;MZT
s:your bill	]=5J:X
s:your box	:E]X9J
s:your by	D7&HMq
s:your can	DL@L>h
s:your car	>IWLCa
s:your card	ZAH@YL
s:your certificate	GG5D]c
s:your charge	C=@LGg
s:your check	U=RKa;
s:your come	?FaKDG
s:your cover	V?QEPO
s:your credit	BHhLB;
s:your dated	,GJMLw
s:your day	1CFGIh
s:your debit	Cd=MGF
s:your detail	5J8DdU
s:your direct	7hANFB
s:your ends	R>yA;,
s:your finish	BFgMH;
s:your for	>3PMaU
s:your from	QW;G[N
s:your has	;9JSDg
s:your in	F/QBZR
s:your instalment	Eg>LE=
s:your is	C2Z>JW
s:your last	CM]K?L
s:your lease	>DVAcA
s:your licence	OKPV=Q
s:your matur	GJiMH9
s:your month	S;O@cD
s:your must	[H'[WL
s:your no	<G]FQP
s:your of	9,e:4i
s:your order	WC5LWU
s:your park	DNkKC7
s:your pass	6GaGUH
s:your passport	HKHL@a
s:your pay	BE:MKg
s:your payment	ET=B5c
s:your pension	=H6NDo
s:your phone	DJBBPb
s:your plan	Wg>VR@
s:your policy	EL?J[a
s:your portal	aEJMKD
s:your price	;MPMKW
s:your rate	8C[MKQ
s:your reach	GIbJIP
s:your renew	J^Oa88
s:your rent	Z;DJET
s:your return	0H?HeQ
s:your says	9<]J@L
s:your service	<L4NLr
s:your start	@J0KFs
s:your statement	WB;LA^
s:your stop	CKbKIF
s:your subscription	P]N=7P
s:your term	?LeNK?
s:your test	FLBJ<h
s:your the	]XCC9N
s:your ticket	HIaB:U
s:your to	>:ca3K
s:your trial	CZeLJ7
s:your until	WHa_)9
s:your up	[K?]3X
s:your vaccination	GM=Eg=
s:your visa	_I^K<;
s:your wage	EA@LFc
s:your was	DFAGQc
s:your will	_Ha3*C
s:your with	.agFEE
s:your within	5I>N=p
s:your year	aA_G==
s:your {x}	5G7GPe
s:your ¤	TX8H2Q
s:your ⏎	U4AB]P
s:zahlbar abzug	aNLKL@
s:zahlbar {x}	dEGKIC
s:zahlen #	n7JKK8
s:zahlen so	BILNNa
s:zahlen spätesten	WNDK^;
s:zeit {x}	LOaNNB
s:zeitraum ⏎	9DaC<T
s:ziehen wie	=bJLMC
s:zijn op	;D@a8a
s:zone ⏎	ADSF4V
s:zu %	7G9BCl
s:zu .	IGR7/a
s:zu :	cJJLH=
s:zusätzliche #	AHLNNa
s:zweite .	HLFIaA
s:zwischen und	IJ@KEb
s:zählerstand am	HK>KGd
s:{x} #	[PK>AP
s:{x} .	BQR*Ba
s:{x} :	,AQ?U[
s:{x} ;	:j<;^8
s:{x} a	d>MCR@
s:{x} account	EJ@MCf
s:{x} after	2]YOK_
s:{x} am	GV0ETW
s:{x} and	]IKH7J
s:{x} annual	5HEL;q
s:{x} are	GGW99^
s:{x} at	]MAN@N
s:{x} b	EKiNJ:
s:{x} balance	fGDL>B
s:{x} be	c?-K5M
s:{x} bill	EK?MGm
s:{x} bis	?M;I][
s:{x} by	3KBF=o
s:{x} can	fN=LF?
s:{x} charge	BIHNId
s:{x} class	ILIMCa
s:{x} clos	IL>N<j
s:{x} collect	Q;;KZV
s:{x} cuota	d>ANNA
s:{x} dal	FG4H9r
s:{x} das	@XWD?M
s:{x} date	aC@Y/J
s:{x} day	0F7ILn
s:{x} de	ZVSY0L
s:{x} deposit	QF<LKX
s:{x} die	8?GIS^
s:{x} due	]@/GPH
s:{x} el	Q]9:+^
s:{x} en	J<G4Ob
s:{x} end	DLoKM2
s:{x} ending	T<eML?
s:{x} ends	7FdEQA
s:{x} expir	DI~LG"
s:{x} fecha	VG4P?X
s:{x} first	^87C+a
s:{x} for	?M>NHk
s:{x} free	DKABeC
s:{x} friday	8H;J:s
s:{x} from	1f'L=X
s:{x} half	aIBLa>
s:{x} have	fI;H4I
s:{x} het	@AJA:g
s:{x} i	+HaJ;a
s:{x} if	0?Q@d_
s:{x} ihre	KNAKHa
s:{x} il	0;[@:j
s:{x} in	GVU=XK
s:{x} instalment	cIOOO@
s:{x} invoice	<MLOMh
s:{x} is	PI[L9K
s:{x} it	4CNa%e
s:{x} l	JJBNKd
s:{x} la	DLL7M[
s:{x} las	EFa?+S
s:{x} last	UQD<UI
s:{x} le	KZS=OJ
s:{x} m	HFP<=X
s:{x} member	UD7E7d
s:{x} new	SY4MAV
s:{x} next	F<ZDON
s:{x} no	=ZK;XR
s:{x} notice	FLCCHg
s:{x} nächste	AKTJX=
s:{x} of	?JaLEH
s:{x} on	ZXBE7Q
s:{x} op	C:1C^_
s:{x} open	?KA@?k
s:{x} our	:KGOAj
s:{x} paid	_H,K@U
s:{x} pay	qHQIC,
s:{x} payment	Xa?KB>
s:{x} period	@H3MLr
s:{x} please	UIS;NN
s:{x} pm	FI=M4l
s:{x} période	JM;MKh
s:{x} receiv	9MJMDl
s:{x} reminder	?LKOOd
s:{x} renew	;FK]DR
s:{x} reopen	BLEMCg
s:{x} rest	fJ<K>G
s:{x} scadenza	@8gAFH
s:{x} se	2ZRJ_=
s:{x} second	i@GI6J
s:{x} seconda	T=LNKP
s:{x} service	8HYH6T
s:{x} should	;I[I2Y
s:{x} si	XFEiJ0
s:{x} sign	@L^J5[
s:{x} so	TU@K<U
s:{x} start	;K>a=I
s:{x} tax	FLaMKG
s:{x} term	NJ/KAn
s:{x} that	7LaL=a
s:{x} the	aL>D9V
s:{x} then	f@FM]:
s:{x} through	EMANGd
s:{x} ticket	BH?NFj
s:{x} to	76rN^2
s:{x} tuesday	)EIK3z
s:{x} u	:<8=]^
s:{x} uhr	2:d>S@
s:{x} und	QG7GQ_
s:{x} uns	HLJNHa
s:{x} until	ALkJE9
s:{x} valid	=EsF@2
s:{x} vencimiento	D<XJFQ
s:{x} verlängert	CJEaIE
s:{x} vertragsende	FEm=C5
s:{x} votre	?GSAYM
s:{x} we	_8LM>M
s:{x} we'll	Y2/CbG
s:{x} we're	PIBM@a
s:{x} wij	IIFGCb
s:{x} y	N>2?^R
s:{x} your	I9=EaZ
s:{x} {x}	?j%=PV
s:{x} ¤	aD9TLJ
s:{x} à	GJf>5B
s:{x} ⏎	:KG>Z^
s:¤ !	:J>L9q
s:¤ .	gL>L-M
s:¤ :	Yl7W?+
s:¤ a	M]FK,P
s:¤ and	]P/IXD
s:¤ are	aJSJ<H
s:¤ at	YG@LDO
s:¤ au	>@EJMe
s:¤ back	2HEJ:r
s:¤ before	fIAIIA
s:¤ bezahlt	BEENMb
s:¤ bis	kE?2AC
s:¤ bitte	fLJIG@
s:¤ cad	AGGMMc
s:¤ cash	4DZLFX
s:¤ chèque	<MOPOd
s:¤ clear	BJJNKb
s:¤ come	L[4IHQ
s:¤ con	fC;J@D
s:¤ das	@AB;Ek
s:¤ del	SIG9CV
s:¤ deposit	SKGJ=U
s:¤ der	?LEJEa
s:¤ die	VK:CDW
s:¤ due	HC:K<c
s:¤ each	]R=G;H
s:¤ el	OZ9@XK
s:¤ entro	b]E></
s:¤ er	f8ILG?
s:¤ est	9G:KMn
s:¤ excl	2a?KMR
s:¤ for	X<)QJY
s:¤ from	Qa7@@E
s:¤ fällig	].3K<P
s:¤ fälligkeit	Z>DLFK
s:¤ goes	OP9MJV
s:¤ has	]FBG7P
s:¤ if	dF?S1G
s:¤ il	_IDWG>
s:¤ in	W>0DYP
s:¤ is	]V;G6M
s:¤ iva	.WdABH
s:¤ la	IN9P2_
s:¤ last	EJFKIa
s:¤ le	V^29?K
s:¤ leav	X^ILM9
s:¤ lieferung	eFGOM=
s:¤ mes	>cMEAD
s:¤ mois	;UHSAV
s:¤ must	gJI[=*
s:¤ niet	[JE=KJ
s:¤ no	NH?]BN
s:¤ nous	]Aa9@;
s:¤ now	gBDOL<
s:¤ off	<C1JEs
s:¤ one	TE:LKV
s:¤ op	O>;ADZ
s:¤ open	iIDH@7
s:¤ or	aKII=M
s:¤ over	WFIK<Q
s:¤ paid	?BTKXX
s:¤ payable	I@aKKU
s:¤ per	OWYH@D
s:¤ please	lMMLD6
s:¤ plus	aV1>>M
s:¤ pp	EFIMDd
s:¤ reduc	bOOOO?
s:¤ reward	<JeNO=
s:¤ scadenza	Ge4JK>
s:¤ se	VS<D.P
s:¤ seront	U<GMGU
s:¤ should	NHGL?a
s:¤ sie	[EDQ<L
s:¤ so	YNGM@S
s:¤ taken	<3FNLp
s:¤ te	KFFB<a
s:¤ that	4FJMGo
s:¤ the	F?IMGa
s:¤ this	[L?J?Z
s:¤ through	^I=JBG
s:¤ to	kHNY*:
s:¤ troi	L8LMMZ
s:¤ uiterlijk	hKLMM9
s:¤ until	9E6LFn
s:¤ usd	bGJMLH
s:¤ vencimento	T]=IL8
s:¤ vencimiento	TV%GIR
s:¤ votre	f1@HDU
s:¤ vous	hJESB5
s:¤ want	RDJLb4
s:¤ was	QT8GCU
s:¤ when	aEFH^7
s:¤ which	=VAF;g
s:¤ will	>_GL?U
s:¤ with	SY9LFP
s:¤ within	RJ:MBV
s:¤ wordt	b9HMKC
s:¤ you	8GRL;j
s:¤ zum	b6AHEG
s:¤ ¤	0S0EDu
s:¤ à	cPC?;B
s:¤ échéance	YX'JJH
s:¤ ⏎	XRJC/[
s:ª :	YDACZ:
s:ª entro	aIJJBC
s:º #	GX>MMa
s:º ⏎	X^6H?=
s:à #	aC4DZJ
s:à .	8Cf<II
s:à :	EPHICa
s:à au	AI8aWF
s:à avant	JAd(=O
s:à de	J>/N>h
s:à du	9JA:Oi
s:à h	ID3<VZ
s:à le	V>RX_:
s:à pour	WG=WWC
s:à terme	FJhJG8
s:à ¤	AUaO9I
s:à à	jH@F^.
s:à ⏎	_K]ME<
s:ça le	aIXIF=
s:è .	]I@@ZF
s:è fino	9Hc8+M
s:è il	X9>B2_
s:è in	fC]Fa)
s:è per	>XP?i7
s:échéance :	>>NJFY
s:échéance {x}	[P@JII
s:échéance ⏎	S<aF@F
s:été .	aE::h8
s:été le	=30Q>t
s:über #	CH=NJi
s:über ¤	Q9^CHH
s:überweisen den	hHIH>H
s:übrigen :	HLFIaA
s:částka #	_FCG@D
s:द क	ZC>G?M
s:न :	ZC>G?M
s:ल न	ZC>G?M
s:⏎ %	bB2F=P
s:⏎ .	>NT>GV
s:⏎ :	O?K>M^
s:⏎ a	I[ON9S
s:⏎ ab	GC<LFk
s:⏎ abbuchung	;j>KF=
s:⏎ abonnement	HIaFHI
s:⏎ actual	DIWJ>Q
s:⏎ addebito	GaGLK?
s:⏎ after	a=SF;F
s:⏎ agreement	.HUIDn
s:⏎ al	F8/A3r
s:⏎ am	>FR@"b
s:⏎ and	F4Z>+_
s:⏎ annual	7FSJFa
s:⏎ ante	hKaC20
s:⏎ application	>M>K9l
s:⏎ as	@EAKGk
s:⏎ at	SEMH>X
s:⏎ au	>G398k
s:⏎ aus	LKDIIa
s:⏎ avez	QKV<VE
s:⏎ away	6I8LCs
s:⏎ b	6>uG03
s:⏎ back	?L=IaR
s:⏎ balance	X<;LIY
s:⏎ bank	gZKNJ1
s:⏎ be	G<GA6k
s:⏎ before	M>gS@?
s:⏎ begin	=HBK9q
s:⏎ betaaldatum	fBJKK:
s:⏎ betal	L=bKEG
s:⏎ betrag	Na@JDG
s:⏎ between	LMIOFc
s:⏎ bill	FF@LEd
s:⏎ bird	BMNPOa
s:⏎ bis	@;Y]EJ
s:⏎ book	XE3LbC
s:⏎ bought	>IGKIg
s:⏎ box	[B.F=V
s:⏎ break	HL@LFd
s:⏎ by	F4c84^
s:⏎ c	T@4LXT
s:⏎ camp	LNEMBg
s:⏎ can	QB8PTX
s:⏎ card	<]RG@K
s:⏎ carte	IDkLF7
s:⏎ certificate	HLaLFC
s:⏎ change	AI>EcG
s:⏎ charg	h<JMM>
s:⏎ charge	8a,FE_
s:⏎ check	/B[B>]
s:⏎ clas	GE9JbG
s:⏎ clear	GIAK@a
s:⏎ clos	'F1G[T
s:⏎ code	5I0M8y
s:⏎ collect	GfHK<@
s:⏎ come	6I@N?l
s:⏎ committee	ZKDN;P
s:⏎ compter	GMHMJc
s:⏎ con	8>XCUS
s:⏎ confirm	:MIN>k
s:⏎ contract	=LJHE_
s:⏎ contratto	KKCJFe
s:⏎ contrôle	>HdB^/
s:⏎ court	6IANDo
s:⏎ cover	=HDKHc
s:⏎ cuota	:]:KET
s:⏎ da	9E@B^a
s:⏎ dal	HKFLGc
s:⏎ dankend	EALNMa
s:⏎ data	MMEMIa
s:⏎ day	E9Q9dJ
s:⏎ de	>DVJfH
s:⏎ deadline	LD?;QX
s:⏎ debit	1hZI?D
s:⏎ del	ICR=C[
s:⏎ deliveri	CL@NBi
s:⏎ dem	DK8IFj
s:⏎ den	18"@Ew
s:⏎ deposit	K=DLF[
s:⏎ der	V;E?f@
s:⏎ des	:E-FbX
s:⏎ di	450AkJ
s:⏎ die	BEe>8E
s:⏎ disregard	?NOOIa
s:⏎ do	RE:I]F
s:⏎ draw	EHCODe
s:⏎ dt	MFJL@Z
s:⏎ due	J4aCNP
s:⏎ e	a/%B2P
s:⏎ eerste	=PXKEO
s:⏎ effective	DL1MMs
s:⏎ el	,1N>ZV
s:⏎ en	BVWA4U
s:⏎ end	.GF?Fe
s:⏎ ending	=BRKIW
s:⏎ ends	=EvGC/
s:⏎ even	BIEKIb
s:⏎ expect	aGIM?I
s:⏎ expir	;EPEAU
s:⏎ fee	RKHM=V
s:⏎ fino	INiFF7
s:⏎ first	A@8LCo
s:⏎ for	%7;ATu
s:⏎ force	JHaK@C
s:⏎ form	TLAFd@
s:⏎ fr	<@ELh>
s:⏎ from	[HDF;R
s:⏎ für	;@9^ET
s:⏎ go	PJ@NIY
s:⏎ générale	BH@GI_
s:⏎ haben	=D=J@o
s:⏎ had	CNKNIa
s:⏎ half	]:CH?K
s:⏎ hall	FMJM3p
s:⏎ has	]M4GBN
s:⏎ hasta	gGhC<*
s:⏎ have	bDBDLI
s:⏎ hear	INEKBe
s:⏎ held	<MDMIe
s:⏎ hold	[LOKY7
s:⏎ holiday	:JFNLf
s:⏎ home	9JDLEl
s:⏎ hope	AMNNAe
s:⏎ hour	AMJOHf
s:⏎ huur	KH9LJh
s:⏎ i	GFaKG>
s:⏎ if	ZEZ>U>
s:⏎ iii	aNMOIB
s:⏎ il	FD';Ta
s:⏎ in	D;V6B[
s:⏎ inspection	9A@FW[
s:⏎ invoice	-=ELE|
s:⏎ is	Y[,APN
s:⏎ issu	=L>ADm
s:⏎ ist	JCNGe>
s:⏎ it	JW[:IJ
s:⏎ jusqu'au	GKsDD*
s:⏎ k	@K^MHK
s:⏎ kan	DI:<^R
s:⏎ kr	fMFMF;
s:⏎ la	j8+GFK
s:⏎ last	Yc@G>A
s:⏎ later	sK9G:+
s:⏎ le	I;@=Lc
s:⏎ lease	8A^B=P
s:⏎ leave	TBb<:A
s:⏎ left	JNENIa
s:⏎ lesson	)CCKbO
s:⏎ let	fMEJS2
s:⏎ licence	DKaJCF
s:⏎ lift	aH@I9K
s:⏎ limite	UBR_F3
s:⏎ look	[F>Jb>
s:⏎ límite	hEJCM9
s:⏎ m	@B[IDO
s:⏎ made	DIAL@j
s:⏎ mail	7I9<7w
s:⏎ may	HJIAi<
s:⏎ me	]KAFZ?
s:⏎ meet	-C<ICn
s:⏎ membership	BKEELa
s:⏎ mit	@=AJU^
s:⏎ mo	BIFLFj
s:⏎ month	CK8JIk
s:⏎ more	eJENBK
s:⏎ mot	<ChJ@G
s:⏎ move	@J9JZ^
s:⏎ must	lC:4p"
s:⏎ n	a=+JDT
s:⏎ nach	<HRLc=
s:⏎ nd	TaDG>G
s:⏎ need	PHa0*X
s:⏎ new	O:RK6]
s:⏎ next	Pd1Ge5
s:⏎ night	;GaJl/
s:⏎ no	RGP:JW
s:⏎ non	XL?MAY
s:⏎ not	@J>F]a
s:⏎ notice	LE@9Ad
s:⏎ nr	@G1NGw
s:⏎ number	3N:NFw
s:⏎ nächste	FYIM@U
s:⏎ o	YI8C?]
s:⏎ obra	BG=J<l
s:⏎ off	8I8Kaa
s:⏎ office	CLIMCh
s:⏎ ohne	QL:DAa
s:⏎ old	CI;NDj
s:⏎ on	U/A@SV
s:⏎ one	[G5GUU
s:⏎ online	8E[ISS
s:⏎ op	((a<-_
s:⏎ open	:I8I,~
s:⏎ or	LI;>XO
s:⏎ our	eK@KC@
s:⏎ out	C6RC4^
s:⏎ paid	GH7JGd
s:⏎ part	lGEKG3
s:⏎ partir	HLGMKc
s:⏎ payer	dKEGG<
s:⏎ payment	G"BJDf
s:⏎ pension	CIAOJi
s:⏎ per	:A?_aC
s:⏎ period	@JaFER
s:⏎ plan	=EcH_9
s:⏎ policy	7@fFID
s:⏎ post	FMIN<f
s:⏎ prepar	9H>KIp
s:⏎ present	JMiOL7
s:⏎ price	Q9/HDd
s:⏎ prueba	IKfKH;
s:⏎ rate	6AHLKf
s:⏎ reach	qJa=16
s:⏎ read	aI8K2X
s:⏎ ready	>IIMZN
s:⏎ receiv	=HJKCh
s:⏎ rechnung	=IMNNd
s:⏎ record	@K[MYD
s:⏎ registration	ZF7J@^
s:⏎ reminder	>KGNHe
s:⏎ remit	cNKMIB
s:⏎ renew	<Gj?G=
s:⏎ rent	bJ@NHI
s:⏎ report	VL@MTJ
s:⏎ request	GJ?;Ii
s:⏎ return	6LB_IX
s:⏎ review	CI<M:j
s:⏎ room	>M=Ni;
s:⏎ runs	EIhIJ=
s:⏎ régler	eKJKH8
s:⏎ saldo	P:DKGa
s:⏎ sale	FMELIa
s:⏎ schedul	:j>HE:
s:⏎ school	JMEMaD
s:⏎ second	^J?KEM
s:⏎ seit	CCELJj
s:⏎ send	<KDKYT
s:⏎ sera	GTGK?]
s:⏎ service	4>_DFN
s:⏎ set	>JGNBh
s:⏎ should	=M@JPb
s:⏎ shut	XJCJ;T
s:⏎ si	GC7AZP
s:⏎ sign	@KUJbB
s:⏎ small	FOGOKd
s:⏎ splatnosti	cG@E@A
s:⏎ start	)F0IJq
s:⏎ statement	>?;LAr
s:⏎ sum	FMIOKa
s:⏎ take	5a=LBa
s:⏎ tarif	JHCMLa
s:⏎ tax	:L?M6p
s:⏎ term	Z?DB:V
s:⏎ th	bFMNN@
s:⏎ the	I@[9YH
s:⏎ this	^@_<C?
s:⏎ through	/DkC>;
s:⏎ thru	@JdJC@
s:⏎ thursday	@LDJ]J
s:⏎ till	8IUJ_G
s:⏎ time	LA7H2m
s:⏎ to	IHB=aW
s:⏎ told	IMCKFf
s:⏎ tot	BHeFIR
s:⏎ total	a=@NNN
s:⏎ transfer	BKJOHc
s:⏎ tuesday	DHEL?j
s:⏎ tuo	<<WD;T
s:⏎ two	fKbNF4
s:⏎ u	Y?QCGQ
s:⏎ un	BGDD=f
s:⏎ und	3B:FZa
s:⏎ until	GBg>7?
s:⏎ up	Z=P=a<
s:⏎ us	@BFfHM
s:⏎ used	GJAJDf
s:⏎ v	ED:K=o
s:⏎ valable	GM2K>n
s:⏎ valid	@HcH>D
s:⏎ van	BHaL=I
s:⏎ vencimiento	j;VKH2
s:⏎ vertrag	ML6JLk
s:⏎ via	<_FGaD
s:⏎ visa	MMgON8
s:⏎ vom	CFaKFG
s:⏎ vous	aE>=1b
s:⏎ was	7K<MDu
s:⏎ wasser	HC?JHh
s:⏎ we	f@YBM=
s:⏎ week	WC.HaF
s:⏎ were	VM9MEZ
s:⏎ will	5d)F.n
s:⏎ wird	<>>G<p
s:⏎ with	b<0FaA
s:⏎ work	ZJYL=D
s:⏎ wrote	CLHOMe
s:⏎ x	CLDNGe
s:⏎ year	dC*@7b
s:⏎ year's	TJ8NLg
s:⏎ yearly	86NFIj
s:⏎ yes	@I9F8l
s:⏎ you	1D%Gdc
s:⏎ you're	CN;Iq0
s:⏎ your	8VJ<gC
s:⏎ zahlung	AJIMIb
s:⏎ {x}	bVV?8B
s:⏎ ¤	fH=E?G
s:⏎ ª	[8@J?W
s:⏎ º	Va=H?7
s:⏎ à	Z@5D2j
t:! ! ⏎	UC8EaD
t:! ¤ #	Pa>I:N
t:! ⏎ #	6H=LfF
t:! ⏎ je	HJbI]7
t:! ⏎ your	9I[LNP
t:# ! ⏎	DL?N<g
t:# # #	N>EX8_
t:# # .	GXS>TL
t:# # :	DGJM7h
t:# # au	CMFNMa
t:# # band	JOANOc
t:# # bill	8MJNOm
t:# # date	DOLONa
t:# # datum	DMJNKb
t:# # del	=I:LEr
t:# # emitida	CJHLLd
t:# # f	aJ<D:K
t:# # m	QALF?W
t:# # on	Sd1F9O
t:# # r	9HXJHS
t:# # tb	<IKNOg
t:# # uhr	AJCJDh
t:# # van	:GHONg
t:# # will	?J^ONG
t:# # x	OCBIEa
t:# # {x}	]-PF7J
t:# # ¤	Q94D>^
t:# # º	3G?KCq
t:# # ⏎	F=VD7e
t:# % #	fJ^KC5
t:# % .	*KbH>K
t:# % auf	IM9JFd
t:# % by	fOMOM;
t:# % fixed	=N[NJL
t:# % off	7B-D7~
t:# % on	IGVH?T
t:# % p	M?_B?F
t:# % penalty	AKFLHf
t:# % receiv	aOPOPA
t:# % skonto	iMGKJ6
t:# % to	bNFL@M
t:# % ¤	ZG]LN<
t:# % à	oJNOP0
t:# % ⏎	I8bE:H
t:# . #	HGdMC=
t:# . bis	4E2J^a
t:# . could	<MGLWb
t:# . date	;FLG;j
t:# . de	Ubb@92
t:# . deposit	bOPPP?
t:# . due	dDFK6E
t:# . if	[MFJa3
t:# . it	Z=LLEU
t:# . kindly	hMLK?;
t:# . kun	JHEFa=
t:# . mahnung	>DDLDd
t:# . next	S@@I9Z
t:# . og	@E<HOa
t:# . please	SJ;Pd,
t:# . rate	~22HG"
t:# . termine	EMBAo1
t:# . the	WW-A3V
t:# . we	aDAK:M
t:# . you	FC5c8Y
t:# . your	5FQJ;f
t:# . {x}	U]WMB9
t:# . ⏎	K9B=Z[
t:# : #	M;ZSSG
t:# : {x}	5Q;hk/
t:# : ¤	bA:JDH
t:# : ⏎	eX8JE@
t:# a #	+R[CYD
t:# a .	6CjKA;
t:# a head	kH>H@E
t:# a iss	@KRMIU
t:# a m	;Fg@a8
t:# a month	6Q_c5F
t:# a week	[U4D;L
t:# a year	>_SIJD
t:# a ⏎	=HTJSQ
t:# abc #	3CeG?A
t:# am .	=ZBMYQ
t:# am to	DMZN^?
t:# am ⏎	@FQKTO
t:# and #	BH7FXa
t:# and we'll	H97M_Y
t:# ante del	kH3I4=
t:# at the	WE?IaC
t:# b #	GN=MaK
t:# b .	TGlLB2
t:# b :	?G@Ff:
t:# b exp	DLfMI<
t:# b ⏎	CIFL<h
t:# bill period	AMeLM>
t:# bis #	0H0BJt
t:# by direct	ClKNK.
t:# by friday	mLJNL:
t:# by {x}	6V:FSg
t:# c #	5IAK8t
t:# c ⏎	@D>LeB
t:# cad account	CHJMNb
t:# can be	QMdKI5
t:# come off	QY9HEO
t:# come out	]R<NLC
t:# current month	GHDLLc
t:# d #	?HXHGQ
t:# date :	5J>MFr
t:# date of	CNCONf
t:# datum {x}	=I@LAi
t:# days so	aL9MEL
t:# days that	CM[J[@
t:# days ⏎	XKJL<U
t:# de #	V>EKMS
t:# de la	BG8F:q
t:# delinquent after	cFKON?
t:# desde el	AI@IBh
t:# due date	~I?M8%
t:# due {x}	MF9MJ^
t:# e #	^H:LFI
t:# e termijn	N<CMHV
t:# each .	nKCJ>7
t:# each on	j5JNK;
t:# each payable	dOOOO=
t:# emitida el	CJHLLd
t:# entro il	nAAF>>
t:# er pago	IaOOO8
t:# eur .	S1AGFc
t:# eur bis	=TDKGb
t:# eur ⏎	kQ+9*<
t:# euro .	n<M0;B
t:# euro è	h?FLF?
t:# euro ⏎	ZeAG?4
t:# excl .	2a?KMR
t:# f #	ENBNIh
t:# fino al	>L;KAm
t:# for #	K<7G6o
t:# for the	[K+S*W
t:# for your	M:8IH_
t:# for ¤	3MHLLn
t:# from you	mJ>>F8
t:# from your	gIWB>:
t:# gb ⏎	EK;KJe
t:# giorni dalla	BJHMId
t:# goes out	aM<NLK
t:# h #	LA;@He
t:# h .	=H?IYW
t:# h ⏎	>HYL8[
t:# has not	aOOON?
t:# hrs .	LKBMGb
t:# if it	eOJMM?
t:# if you	3J=B2t
t:# in #	o;FLE9
t:# in the	DHFL?c
t:# is due	~:8L71
t:# is on	[G@M@O
t:# is paid	dM?MMA
t:# is to	bK=H7J
t:# issue date	NJ@MJ[
t:# k #	>K8M?p
t:# k ⏎	VF5KCZ
t:# kg ⏎	;ESMF]
t:# km h	>JUM?]
t:# kr by	fMFMF;
t:# kr ⏎	}6"D1%
t:# ksh #	jF=LL8
t:# l ⏎	IMHNNa
t:# last date	[J7Md.
t:# m ⏎	=J:LDm
t:# mesi ⏎	9=]HAS
t:# mile ⏎	=G[M>P
t:# mo {x}	DJGLHf
t:# mois ⏎	B@_B=G
t:# monate ⏎	7ZaGA=
t:# month .	:INJ_G
t:# month commenc	3EZIGP
t:# month ⏎	4FaIFZ
t:# more due	gKLON:
t:# must be	bH;B6L
t:# must reach	UMHa93
t:# n .	^D8IGH
t:# nd half	[TGK@F
t:# nd instalment	=FNNNe
t:# nd part	Z>CHFL
t:# nd payment	ChNOO1
t:# no later	bJB?AI
t:# of #	dSKC4>
t:# of your	a?EJ<L
t:# off a	AK<KFf
t:# off when	JNCOOa
t:# on or	]]:D]*
t:# on the	a3GLAR
t:# on your	-XaLEZ
t:# on {x}	VdQCQ:
t:# op {x}	Q%CJJW
t:# p m	N@2^WK
t:# p per	;GcKJR
t:# pax s	DNINBk
t:# payment of	u7LNM.
t:# per child	cKDCR8
t:# per maand	7QAO>a
t:# per person	?FEL9m
t:# pm .	K>8LAc
t:# pm ⏎	7BbHRH
t:# pound .	fJBMB:
t:# r #	6JPLMb
t:# rd part	UG?KFT
t:# reach us	HKGHDa
t:# receiv on	<NOONe
t:# reward expir	<JeNO=
t:# scaduta il	AKKONa
t:# server #	AHLNNa
t:# shall be	:VDLFd
t:# should be	gK>LS8
t:# st of	gKLON:
t:# st part	R@GKHS
t:# st payment	9jOOO9
t:# t #	2GaJKR
t:# tb #	BIKOOb
t:# teruggaaf aan	.HLMNp
t:# th and	_C:NTE
t:# th ave	bMaLI;
t:# th instalment	bEJNLB
t:# th of	4fGNIP
t:# th so	OJHL@W
t:# to #	0="Ad^
t:# to be	e:3H6H
t:# to the	pJJM;4
t:# to your	1C@d@a
t:# to ¤	0YaIHD
t:# total ¤	6LNONk
t:# uhr .	NIG@UR
t:# uhr ⏎	CJ_L8K
t:# uiterlijk {x}	gGBIB=
t:# up to	iMBLD8
t:# usd ¤	CHJMNb
t:# vom {x}	GLFMHa
t:# will be	N_QK1H
t:# will go	GbEMKI
t:# will leave	3MFJN_
t:# with the	a[KOL9
t:# within #	eL<ME@
t:# word ⏎	,JBKt1
t:# x #	U;L@/_
t:# x ¤	>GaLGM
t:# year .	?JVJFX
t:# zusätzliche ip	AHMNNa
t:# zählerstand abgelesen	HK>KGd
t:# {x} #	O9*I<^
t:# {x} pagato	:KKOOg
t:# {x} {x}	,&aD9a
t:# {x} ¤	GD?NM_
t:# {x} ⏎	BWdBOC
t:# ¤ #	FD^S:X
t:# ¤ .	[JBY"T
t:# ¤ :	TZHMI=
t:# ¤ a	P>>K?a
t:# ¤ al	DaMGAI
t:# ¤ am	oK?IJ-
t:# ¤ ante	SIG9CV
t:# ¤ au	aK??CN
t:# ¤ avant	^FB=EH
t:# ¤ bei	eFGOM=
t:# ¤ chacun	?jDIE:
t:# ¤ con	8DcILO
t:# ¤ fällig	fAFNJ?
t:# ¤ für	<D9IIk
t:# ¤ hasta	XDEF^?
t:# ¤ ist	e@>GDE
t:# ¤ jeweil	_ZFKE7
t:# ¤ jusqu'au	lKENN6
t:# ¤ le	]0;^;J
t:# ¤ par	9XGR@T
t:# ¤ por	aE?JDG
t:# ¤ pour	[=FLHK
t:# ¤ que	?MHJDd
t:# ¤ se	US;a;F
t:# ¤ sera	=_AHGO
t:# ¤ si	Ea;ba1
t:# ¤ ttc	6OX?8a
t:# ¤ vous	9FKMLg
t:# ¤ wird	8]DGIS
t:# ¤ à	]?DJ<O
t:# ¤ ⏎	]V)4/V
t:# ª rata	aIJJBC
t:# º b	7J<L>p
t:# ⏎ #	ORPD8P
t:# ⏎ bill	?K6KKn
t:# ⏎ bitte	cONNL@
t:# ⏎ book	?L]LAI
t:# ⏎ by	dC;F6C
t:# ⏎ charg	6AEMMl
t:# ⏎ clos	0FAM_Q
t:# ⏎ dagteken	DLCMGg
t:# ⏎ data	BEALBl
t:# ⏎ date	QD6G?g
t:# ⏎ datum	@LELGn
t:# ⏎ de	CX=MG[
t:# ⏎ debit	HdBJB9
t:# ⏎ delinquent	fKAML9
t:# ⏎ deposit	;HFLJj
t:# ⏎ die	>KKNJe
t:# ⏎ direct	4OLMJa
t:# ⏎ due	SM3CNQ
t:# ⏎ effective	?H:MLn
t:# ⏎ expir	?IBHJb
t:# ⏎ fee	cUFLK:
t:# ⏎ final	kH^MK0
t:# ⏎ first	Pa;I>E
t:# ⏎ gas	IMEOId
t:# ⏎ good	:JYKHM
t:# ⏎ half	@COONe
t:# ⏎ in	TH]I=E
t:# ⏎ instalment	tDOOO-
t:# ⏎ issu	GMKONa
t:# ⏎ last	P=RA[J
t:# ⏎ net	/CEGBv
t:# ⏎ new	jGJNH8
t:# ⏎ next	AOWF5a
t:# ⏎ paid	"C3LK~
t:# ⏎ patiënt	INIOKa
t:# ⏎ pay	}F=GI+
t:# ⏎ payable	N?FGHW
t:# ⏎ payment	MUBF@X
t:# ⏎ period	8ETGIV
t:# ⏎ periodo	^L5KIK
t:# ⏎ please	NGaW3S
t:# ⏎ print	GNHOGc
t:# ⏎ prossimo	>cBET9
t:# ⏎ read	INIOLa
t:# ⏎ receipt	CMGOKf
t:# ⏎ refund	FLKNKa
t:# ⏎ settlement	bGGNN?
t:# ⏎ statement	EMIONd
t:# ⏎ term	UG_J@D
t:# ⏎ the	HVDH:a
t:# ⏎ this	aJ?JGM
t:# ⏎ to	XFQB6R
t:# ⏎ total	baGIG9
t:# ⏎ uiterste	P@GKLU
t:# ⏎ use	:HYG9U
t:# ⏎ valid	8DGHD_
t:# ⏎ we	^O5@4O
t:# ⏎ we'll	(pFIBQ
t:# ⏎ you	GJ3DaW
t:# ⏎ your	UR<H@a
t:# ⏎ zahlbar	qLAJE2
t:# ⏎ {x}	Z*"B2_
t:# ⏎ ¤	[?FKKL
t:% # #	BNEOIf
t:% . ⏎	CLDOJc
t:% off on	INEOHc
t:% off ⏎	GLENEd
t:% receiv with	aOPOPA
t:% ¤ #	ZG]LN<
t:. # #	'AVI?h
t:. # .	LbHC8F
t:. # :	QE8J7a
t:. # del	<K=KDn
t:. # for	JE@I>a
t:. # is	fMRMC8
t:. # last	pLFN76
t:. # per	^E>N@L
t:. # shall	0YIMIi
t:. # toward	/I@MXa
t:. # up	dNHNG<
t:. # {x}	2a6K>a
t:. # ¤	fQS;:>
t:. # ⏎	N<YO+X
t:. a .	@BaDDM
t:. ab dem	ECAJFf
t:. bitte überweisen	dAJJ=D
t:. box #	FL>KIe
t:. can you	[MaG9;
t:. cerrado el	JJAKDb
t:. chf #	7D?MLk
t:. cliente #	JMEONa
t:. could you	gJ:AK?
t:. das geld	N=C>H^
t:. date amount	aAHMKD
t:. de eerste	_^PB98
t:. de huur	ZYTKJ:
t:. de nota	LMKMCa
t:. de wit	VFaKLA
t:. deposit of	bOPPP?
t:. die übrigen	HLFIaA
t:. er ist	c8>B<W
t:. i'm away	GLCMEd
t:. if it	QM:DNV
t:. if this	LLY@OT
t:. if we	HG[[V>
t:. if you	BEI[d@
t:. if you'd	CMFcG>
t:. il suo	AM_@_6
t:. it is	FIYI7P
t:. it runs	CLeLL=
t:. it should	=NIMBf
t:. it was	CMdMGC
t:. it will	6BQIDV
t:. it'll be	*d<KYD
t:. kun je	JHEFa=
t:. la próxima	<bFHa3
t:. me li	aIFFX;
t:. merci de	dKBCT7
t:. no .	=KaLKB
t:. og link	GKBLaI
t:. og recht	EHDK9k
t:. opzeggen kan	JJQ_:?
t:. pay by	cMGHU+
t:. please pay	eKfLH+
t:. post detail	ILMNHa
t:. pringle born	JL@MNb
t:. rate #	y76KI+
t:. se non	aJ8RT?
t:. si no	aJPVU+
t:. sie können	EN>?Ta
t:. soc .	JGFNMa
t:. tell us	GLH1s:
t:. the first	)_DLD^
t:. the insurer	7JeNKE
t:. the last	GAbH[>
t:. the new	6TcL<E
t:. the next	F[3I0a
t:. the other	kLGMB7
t:. the ¤	CZAL<]
t:. there is	bN=NJN
t:. to avoid	2L=_>l
t:. tu peux	bKEF@C
t:. u kunt	ELa9OP
t:. use it	CG_K;K
t:. vencimiento :	O=aH=C
t:. vous pouvez	;ISYT1
t:. we don't	aEJMKD
t:. we have	V<XCa7
t:. we hebben	?BHLGi
t:. we must	XM>a;=
t:. we need	KJBcO7
t:. we will	L4GFAg
t:. wir bitten	^HFHW;
t:. wir buchen	1_HJJK
t:. wir zahlen	BILNNa
t:. wir überweisen	1CLMKo
t:. would you	iOBL=:
t:. y el	?E>FbH
t:. you are	UMPD?T
t:. you have	MJQgC8
t:. you may	4LYC9e
t:. you must	2Ko2J7
t:. you need	VK8GLR
t:. you owe	bNGMA?
t:. you will	@HSLIV
t:. you'll have	6KSJ=i
t:. your is	=KdODI
t:. your next	D@=IPb
t:. your policy	MOdNN=
t:. {x} ⏎	NaNC?C
t:. ¤ #	fZEB8>
t:. ⏎ #	SQYD_8
t:. ⏎ a	=IEL?m
t:. ⏎ all	aLCMCG
t:. ⏎ am	.V)>TZ
t:. ⏎ bitte	EJ6:r+
t:. ⏎ bolletta	GLKNLa
t:. ⏎ call	DL=J=h
t:. ⏎ can	QNDDf4
t:. ⏎ could	eNJMA@
t:. ⏎ da	GDBF>i
t:. ⏎ das	C=?A@o
t:. ⏎ date	SDNS2T
t:. ⏎ dated	@IJNDf
t:. ⏎ de	V5Z?UC
t:. ⏎ die	EJT:?^
t:. ⏎ due	MFDM%f
t:. ⏎ el	U-USTG
t:. ⏎ en	^CBG<T
t:. ⏎ exam	^KGN>I
t:. ⏎ fait	ILDMBb
t:. ⏎ fibre	GKHNLa
t:. ⏎ first	N-;H[R
t:. ⏎ from	9GHNKn
t:. ⏎ half	9KLOBm
t:. ⏎ het	4<NB9m
t:. ⏎ i	Y>4G:T
t:. ⏎ if	cC=HTB
t:. ⏎ ihr	9DlG8<
t:. ⏎ ihre	3MXCTP
t:. ⏎ il	W:RTW>
t:. ⏎ in	YIBL8V
t:. ⏎ l'assemblea	HHFJf:
t:. ⏎ la	.RV99a
t:. ⏎ las	EE;HN]
t:. ⏎ last	?H8GUc
t:. ⏎ le	X7O;UN
t:. ⏎ mail	HJ;H@g
t:. ⏎ new	CGJOEj
t:. ⏎ next	[6SE"X
t:. ⏎ no	>LEK<n
t:. ⏎ nos	HG@IAf
t:. ⏎ office	<K>I7r
t:. ⏎ on	XCa@5E
t:. ⏎ op	:;2Fm@
t:. ⏎ order	<GDM@h
t:. ⏎ pas	EMAKBg
t:. ⏎ pay	dF>ICF
t:. ⏎ send	WOHLa8
t:. ⏎ si	2?FYaE
t:. ⏎ sie	aG:D?U
t:. ⏎ sign	@LAL<j
t:. ⏎ su	X:kGA3
t:. ⏎ tell	KNJ<aG
t:. ⏎ the	kM9B9M
t:. ⏎ this	bH6LAI
t:. ⏎ tip	MKGOGa
t:. ⏎ to	LLA9m8
t:. ⏎ uw	WF]C7L
t:. ⏎ votre	9M_BWE
t:. ⏎ vous	YFO8[B
t:. ⏎ we	aZ,?T?
t:. ⏎ we'll	Hh9KW@
t:. ⏎ wij	^JSC<F
t:. ⏎ you	SG"7Wc
t:. ⏎ your	0IQHHc
t:. ⏎ {x}	?FTLBV
t:. ⏎ ¤	.<DL?x
t:. ⏎ à	[KPG4X
t:. ⏎ übrigen	EGBL=j
t:: # #	<9?E-x
t:: # %	KAMF=Z
t:: # .	XES?IM
t:: # :	9K5J:v
t:: # a	<HWC?U
t:: # am	JHkIQ8
t:: # days	bFZKC.
t:: # eur	lDBK<9
t:: # euro	cF8G?J
t:: # hrs	<F[HZF
t:: # month	XDDE9]
t:: # on	L=ZG<L
t:: # p	AGNa9E
t:: # pm	8CaHGL
t:: # to	PO<OLb
t:: # uhr	DH7K1q
t:: # year	6FjJD<
t:: # ¤	T[*8JT
t:: # ⏎	R3I<La
t:: c #	;L;NIo
t:: cs #	GNJNJa
t:: de #	AHAN@c
t:: del {x}	bH^H=8
t:: du {x}	<VkJ@9
t:: from #	CCbMLC
t:: from {x}	MOhOM9
t:: invoice #	ANOOLa
t:: m .	?DaIXD
t:: we're clos	FOaOKB
t:: {x} #	FB]C,[
t:: {x} .	2A3JMk
t:: {x} bis	:BHQ=c
t:: {x} date	kKTL@7
t:: {x} to	1IXI9T
t:: {x} {x}	"J"]Gv
t:: {x} ⏎	p7DX:@
t:: ¤ #	UWNL6M
t:: ⏎ #	a^6F<9
t:: ⏎ a	aNKOKJ
t:: ⏎ el	:>XDRP
t:: ⏎ en	SG?H5d
t:: ⏎ le	<G6JAr
t:: ⏎ su	@GaI;U
t:: ⏎ the	MOFOIa
t:: ⏎ {x}	yTBD=(
t:: ⏎ ¤	h_:IF.
t:? dan moet	?MBU0a
t:? laat het	EKSSR;
t:a # abc	>FaKEI
t:a # zone	INHOIa
t:a # ¤	0USO?X
t:a # ⏎	<C9KHj
t:a . ⏎	59a@9V
t:a c #	JIHM=e
t:a cheque for	8KMMFj
t:a copy of	>N>Li:
t:a fine of	cOFJF@
t:a m .	9EaAaC
t:a month .	=BXS=Y
t:a más tardar	[;/_AL
t:a partir del	BFTE?[
t:a second payment	aLOOO?
t:a week ⏎	:H<ICl
t:a year .	;DBX5d
t:a ¤ #	QE;D6a
t:aan m .	.HLMNp
t:ab am {x}	<aJMKE
t:abc # {x}	8EmJC6
t:abgabeart zeitraum betrag	?IAMEl
t:abonnement se renouvelle	DJ[WD@
t:abrechnungszeitraum {x} bis	EJ@KJd
t:academic year #	XE<JLL
t:account # #	:>AMMp
t:account : #	?HDMMh
t:account balance :	~F@KB"
t:account ending #	=a9MBa
t:account for #	cMLNJ?
t:account for the	Y?=LKU
t:account number :	@OKOMe
t:account on or	X<CZDX
t:account on {x}	N0GLLg
t:account statement ⏎	GH7LFq
t:account up to	aNAKCN
t:account ¤ #	aEKLCG
t:ach deposit ¤	8JOOPg
t:addebito {x} ⏎	ETPC?U
t:added to your	YK@L?N
t:addres : #	[J8M?V
t:after {x} .	SIVI:a
t:again on {x}	FNIN@d
t:agm on {x}	<KAJZQ
t:agreement is made	GL;LJi
t:agreement sign :	KNAMGa
t:agreement you sign	LH>NM]
t:agreement ⏎ this	KNANLd
t:al mes .	?ZMFAR
t:al più tardi	VA<^>I
t:al vier jaar	KLFLDd
t:al {x} .	D?GXJZ
t:al {x} ⏎	6B^R<P
t:alle ore #	JMbLFA
t:alle sech monate	BL8J>j
t:am . ⏎	@M:N[^
t:am : {x}	5@2J9u
t:am {x} .	.?K7V_
t:am {x} in	GKDM@e
t:am {x} und	_@JE:Q
t:am {x} ⏎	Y3nC72
t:am ⏎ {x}	VZGMI?
t:amount due #	9LJN@h
t:amount due :	=[FL,b
t:amount due ¤	r@JLB1
t:amount rs #	@MDNIc
t:amount to pay	pFKOM1
t:amount will be	<CLNLh
t:amount ¤ #	YIVC=K
t:amount ⏎ #	d5CKIA
t:amount ⏎ {x}	7FKNJl
t:an end on	7JaIEL
t:ancora fino al	?JY=[B
t:and come to	NOdNN<
t:and fit bathroom	eNOON;
t:and no later	iMX>=/
t:and reopen on	BLEMaF
t:and send it	>NGMh<
t:and should be	TK8I8f
t:and the last	_WSMD<
t:and will be	1Y3MFq
t:and {x} .	>A;CHi
t:and {x} ⏎	>I?K8m
t:and ¤ #	a[NJ?<
t:anno in corso	HLdKI>
t:annual general meet	<I@LXR
t:annual meet :	GLJN9h
t:ante de que	dG=]C8
t:ante del {x}	N9g:P@
t:appointment is on	JMFEj7
t:approv ¤ #	5JCNLk
t:apt # ⏎	DL?NFh
t:are # days	dLENG@
t:are clos from	NNCNMa
t:are due on	VIGN]5
t:are requir to	VKdEA<
t:are to be	;M?GWc
t:are up on	RLoNG0
t:are ¤ #	[HFH=N
t:arrive à échéance	?H]?:Q
t:art . #	3RHZXH
t:as follow :	pDKNK4
t:as you asked	^=>HBV
t:ask for a	FK?EbJ
t:ask for the	aHGL<G
t:ask us to	?NHLdA
t:ask you to	UN]KH4
t:asked for by	DNIL@a
t:assessment is payable	dNNPP=
t:at # #	2HX^BK
t:at # %	cGQKEF
t:at # .	:G2>=t
t:at # :	THa?R;
t:at # am	]IPK0M
t:at # on	2H:N=s
t:at midnight on	5K_KJG
t:at no charge	>KCJXZ
t:at noon on	^IWG8C
t:at the agm	>MINJg
t:at the corn	ANJOHc
t:at the desk	GFPS2c
t:at the first	XJEN@N
t:at the latest	fICK9E
t:at your home	PMAMIa
t:at ¤ #	e@4UB@
t:au lieu de	<eBHKD
t:au plus tard	U=GRMO
t:au {x} .	9UUHa?
t:au {x} ⏎	;aFI>N
t:auf # ¤	dGBVM9
t:auf ihr konto	6A?KCm
t:auf unserem konto	sDBGL-
t:aura lieu le	BcBIV?
t:aus . ⏎	BB@B[]
t:ausgestellt am :	HM@N>h
t:auszug aus den	LKEIIa
t:automatically . ⏎	aEJMKD
t:aux adult handicapé	B;b?;D
t:avant le {x}	LAaH6T
t:b # #	ZH>LIR
t:b # ⏎	CL=MIj
t:b a #	FHBKHa
t:b ⏎ validity	DIEIBa
t:baby is due	5IAMMa
t:back . ⏎	KLBMAb
t:back on your	LE?M<]
t:back on {x}	BLFMBe
t:back to the	:JUJQS
t:back to you	5K@K?o
t:back to your	<IWMDZ
t:balance # ⏎	EG0KGq
t:balance : ¤	Z?WI<J
t:balance ¤ #	E1JFQc
t:bank account by	;EIL?l
t:bank will be	a=8Ib5
t:basta una telefonata	D;YVAC
t:bathroom ¤ #	eNOON;
t:be able to	TL]D9F
t:be at the	;K@NaY
t:be back on	FMEO>h
t:be charg to	HcSG?=
t:be clos for	?L5NFm
t:be collect on	<d?MKD
t:be credit to	^E@L?N
t:be debit on	W-8MJb
t:be done by	LM4IZT
t:be finish by	8M.M>s
t:be hand in	PM@Ff1
t:be in by	QK9F>[
t:be in our	fK<V6B
t:be in the	]I@H0S
t:be in your	5@PE6l
t:be lodg by	AKELh6
t:be out of	6HRJ>_
t:be paid by	DHLJBb
t:be paid in	pKEMJ0
t:be paid no	fOMLK?
t:be paid on	gE*IGE
t:be post to	<L[K7[
t:be receiv by	eNCDQ8
t:be shut to	FMANGe
t:be taken on	YaCNG>
t:be used until	GNmMC3
t:be with the	5K>CaT
t:be with us	XJ9a5D
t:be with you	0J6HHv
t:bedrag van ¤	Z5KNMP
t:before it ends	CObAGH
t:before we close	OK>]T=
t:before {x} .	/EMKEm
t:before {x} whether	EMaLMB
t:begin on :	?J2LgH
t:begin {x} ⏎	LMhM?;
t:bei lieferung am	eFGOM=
t:bei zahlung bis	gMKMM8
t:beitrag von #	X>@XJR
t:bescheid über einkommensteuer	HMEOLa
t:beste ouder ⏎	CGCJk5
t:betalen ¤ #	gLLKL=
t:betrag bis spätesten	[HGL@I
t:betrag statu ⏎	bEKMM@
t:betrag von #	bLIKJ>
t:betrag von ihrem	>^NNOF
t:between # and	DLFOEf
t:between {x} and	:EMKP^
t:bill date :	PI8JAb
t:bill date {x}	oL=MA7
t:bill no .	/LCMLx
t:bill period :	DM9MLm
t:bill period from	NOCOOa
t:bill period {x}	Z>bJH=
t:bill ¤ #	Q?HL]J
t:bill ⏎ bill	DNIOOb
t:birth : {x}	LOBOGd
t:bis # uhr	:J8FT^
t:bis zum {x}	@E;FaU
t:bis {x} .	1ZVGTH
t:bis {x} ⏎	*aVN?a
t:bitte bis zum	XF7VT;
t:bitte überweisen sie	o<FH;;
t:bloccato fino al	@Q7GAg
t:bolletta n .	CLANKk
t:bond matur on	>I[FUH
t:book . ⏎	[KKL=I
t:book by midnight	FMBNCe
t:book for {x}	aLEO]=
t:born : {x}	HMENBe
t:born {x} ⏎	@F5IaS
t:bought {x} ⏎	<HgI?=
t:bring it on	<JEM[T
t:buchen den betrag	>^NNOF
t:buchen ihn ab	;aJLKD
t:buchen wir am	[UBHK4
t:by # am	6GQGc@
t:by # pm	VF2Za<
t:by bank transfer	=KHMGe
t:by card on	FM?NOf
t:by card ⏎	<JeNO=
t:by close of	YJ6HGP
t:by direct debit	&d?I<Y
t:by you on	pIEMD2
t:by {x} .	"HT?Mt
t:by {x} ;	PLEN6b
t:by {x} and	XF7GVK
t:by {x} your	EJ;?Kk
t:by {x} {x}	aK@KCL
t:by {x} ¤	cKLMK@
t:by {x} ⏎	7>QAFj
t:by ¤ #	?IGOIf
t:c # #	XI4LDO
t:c ⏎ your	IFLNf6
t:cad account :	CHJMNb
t:caduff geb .	JI?KGe
t:call us by	:MFW[=
t:came in on	5LGLHm
t:camp cost ¤	bOPPP?
t:can be seen	DMFLAb
t:can be used	2G]E5Z
t:can't make it	[OB;a;
t:cancele ante del	FM@aFC
t:card automatically .	aEJMKD
t:card on file	ZaAHH2
t:card on {x}	AVMV;W
t:card will be	cZ9LJ:
t:card ¤ #	P>UI@T
t:card ⏎ your	<JeNO=
t:cargará en su	b?HHFP
t:cargo a tarjeta	7PXa=L
t:carol by candlelight	CKAF<f
t:cash or card	NI=J<^
t:ce lo dica	BJ3S[F
t:certificate for your	IMcMKB
t:certify that the	>JXMGY
t:chang our term	EM?MKf
t:charg to your	1XUH@Q
t:charg ¤ #	Ib=a@3
t:charge . ⏎	?K8LEm
t:charge card automatically	aEJMKD
t:charge for the	eE=J^6
t:charge of #	WI=EEX
t:charge of ¤	Q?JMKU
t:charge ⏎ pay	lOPPO5
t:check out room	@HBM>j
t:check will be	:LCGEj
t:check ¤ #	?JKOOb
t:cheque no .	ANHNLd
t:chf # each	dOOOO=
t:chf # ⏎	_dL638
t:chiuso dal {x}	NMCMGc
t:chèque n #	<MOPOd
t:cierra por obra	NMCNLa
t:cimitero chiude alle	FK>L?i
t:client # #	YK=MKP
t:cliente # #	JNFONa
t:clos : #	ANHOEj
t:clos from {x}	FM=MDm
t:clos on {x}	=NDM]Z
t:cod . cliente	JMEONa
t:collect ¤ #	RZ?LKB
t:come in on	>L>NCi
t:come off the	5GjG?B
t:come off your	[Z8E@G
t:come out of	R];NIB
t:come out on	a?GLBK
t:come to a	<JYK@O
t:come to an	?IOJDW
t:come to its	7HcF:I
t:comme suit :	BDDNHe
t:commenc on {x}	DKnNL2
t:como muy tarde	R:Qa8E
t:confirm that the	=NKNFd
t:consegna cialde :	KJDMDc
t:contract eindigt op	ML[ZD=
t:contract ends on	MMQ?MT
t:contract price ¤	gE?IN>
t:contrato vence el	NNbMO?
t:cost ¤ #	Q=HZ9T
t:council tax #	mIBNO:
t:council tax ⏎	bJINN>
t:cover : from	KM2OOp
t:cover start :	LN;NJg
t:credit to your	@EINHg
t:crouch {x} mrs	JJBNKd
t:crown court on	JNANaC
t:cs # date	BLEMKb
t:cs # ⏎	BMFMCg
t:cuenta de la	]aEJA:
t:cuota # ¤	BEFJLa
t:current month :	?HDMMg
t:customer name :	MO?ONb
t:customer no .	]N@NKJ
t:d . pringle	JL@MNb
t:d o b	EK4LGo
t:da pagare entro	p@JLB3
t:dal {x} al	7@Y=LP
t:dan moet uw	?MBU0a
t:dank für ihre	FI?Bf@
t:das geld nicht	aFV<KK
t:das wasser wird	DC?J=m
t:date : {x}	ACWD9U
t:date amount ⏎	leDLD%
t:date description charg	BHNMNa
t:date due :	pMKNB0
t:date expiry date	VG=JDO
t:date fees due	Q@FIHS
t:date flat garage	bHLOK@
t:date for payment	kJHMH6
t:date for the	RLCLa?
t:date limite de	YE:aH>
t:date next payment	VG=JDO
t:date of birth	IMAMHo
t:date of commencement	CM7MIo
t:date of expiry	8HpHF4
t:date of inspection	MOEOMa
t:date of issue	^E8GAZ
t:date of maturity	9KaLGM
t:date of registration	?M3MLr
t:date of service	ENANLg
t:date of this	4IcACJ
t:date ref detail	DIJNKd
t:date s :	7HaJCL
t:date without fine	aNJNGB
t:date {x} {x}	YI>LHQ
t:date {x} ⏎	O7LDKV
t:dated as of	JNBMMg
t:dated due amount	2KMONn
t:dated {x} .	RL<LBd
t:datum vystavení :	iJDIC8
t:datum {x} ⏎	9G^J@M
t:day . ⏎	YK?LPM
t:day for payment	GFALAa
t:day new day	AFIJ8d
t:day with us	9JWH7Z
t:day work :	GL5KCm
t:day {x} ⏎	8ILK4a
t:days . ⏎	TGbIM<
t:days of grace	cJIHH6
t:de # #	@WBED^
t:de # %	ZK:KIT
t:de # mois	CEa@BJ
t:de # ¤	OV@P(U
t:de chf #	h<;GB@
t:de facturación :	EN<MJg
t:de huur van	YX?KHL
t:de la comunidad	^YDG>C
t:de la ley	EI:FAm
t:de nacht van	LKGMBe
t:de pago :	M[=I@Q
t:de paiement :	[aGJL:
t:de votre part	PFL^Z4
t:de week van	GJGL<a
t:de ¤ #	aN[90<
t:dear customer your	9JYNKM
t:dear tenant ⏎	rMLND,
t:deduct from your	TkENI0
t:del # al	4E#Baa
t:del {x} .	4;WAOX
t:del {x} al	YB]>%L
t:del {x} ⏎	[CJI<J
t:den betrag von	KeHLJ;
t:den eingang ihrer	NM@HMc
t:den ferien geht	FH>FCf
t:deposit of ¤	aDDKGF
t:deposit ¤ #	kCFLB;
t:der betrag wird	1aIMIL
t:der vertrag läuft	MObIL?
t:derrama # #	Zb:MF2
t:derrama para el	gDIHG9
t:des tilleul ⏎	GLQLc?
t:des {x} et	HMJNIb
t:desde el {x}	U7T>0a
t:detail bill period	NOCOOa
t:detail debit credit	DIJNKd
t:di # euro	V@AJ8V
t:di # mesi	CFP;>a
t:di # ¤	XfACG7
t:di ¤ #	QU6@?]
t:die # ¤	WdCE?=
t:die zeit vom	NOBONa
t:die zweite halbzeit	HLFIaA
t:die übrigen termine	HLFIaA
t:direct debit .	AV>I>a
t:direct debit :	=LMMI_
t:direct debit of	<SINMa
t:direct debit on	9[KK@S
t:dividend of #	?NLOIa
t:do not want	KOK_=L
t:do {x} ⏎	EJHMId
t:dob {x} ⏎	=BPI8f
t:doit nous parvenir	AJ=ZNQ
t:domain renewal invoice	fLNMN:
t:don't charge card	aEJMKD
t:dossier # #	GMFOIc
t:down . ⏎	<MMONf
t:dr f .	ALLOHf
t:draw is on	=KBMZR
t:du # au	GMEOKb
t:du contrat :	>GEaHV
t:du {x} .	>Y<F2b
t:du {x} au	?SPH7a
t:du {x} ⏎	NAj>0<
t:due # ⏎	@KFK;d
t:due : #	QHDM^7
t:due : ¤	4a?L5k
t:due amount ⏎	P8CHGV
t:due date :	^;+Dd8
t:due date amount	~DLMJ"
t:due date flat	bHLOK@
t:due date of	3LDJ?p
t:due date {x}	":8FT~
t:due for renewal	?FWCBQ
t:due in your	5FHM<n
t:due on :	gKAN@>
t:due on the	hJLON:
t:due to be	?M6M9m
t:due to you	0D>J:u
t:due {x} .	2C@NDq
t:due {x} :	iOPPO8
t:due {x} paid	<NOOOd
t:due {x} ⏎	ZE3KGX
t:due ¤ #	aOBJ=G
t:duración . el	B6[HCM
t:dépense séc .	JGFNMa
t:e # #	aKAMID
t:e f .	LGVL>S
t:e termina il	KNaLID
t:each . ⏎	fNGMI;
t:each on these	eFKOL>
t:each payable by	dOOOO=
t:effective date :	7IKJEc
t:effective {x} ⏎	FGhA?;
t:ein . ⏎	BGWL9_
t:ein weiter jahr	V==VCV
t:einer frist von	;JaTD:
t:eingang ihrer kündigung	NM@HMc
t:eingegangen . ⏎	FLKNFa
t:el banco el	Bc>IFD
t:el recibo de	HGAFBb
t:el {x} .	LVADbD
t:el {x} y	DaR9;R
t:el {x} ⏎	YAUA:N
t:electric meter detail	NOCOOa
t:emessa il scaduta	=KLONe
t:en cour jusqu'au	MMcKJ>
t:en la app	]E7a2J
t:en la cuenta	V_=;0T
t:en la junta	=IAIaI
t:en met {x}	=:=a<f
t:en recepción o	QE@[AS
t:en service le	=MZNFV
t:en su cuenta	SOJ<7V
t:en tres pago	XSLOK>
t:en troi fois	]5IKJK
t:en une fois	W]FK>D
t:end date :	>JTHJO
t:end of the	YHAa<N
t:end on {x}	7MfSB>
t:ending # on	ZR5LGG
t:ending # ⏎	>a^NB>
t:ends on {x}	]A?QDN
t:ends {x} ⏎	d>JLKI
t:entre el {x}	IHGNIc
t:entre le {x}	D?CIZQ
t:entro il {x}	^8+CQO
t:er bijna op	DCfMG<
t:er ist fällig	f8ILG?
t:er pago #	IaOOO8
t:erteilt . bitte	i@IJC:
t:es am {x}	GJ@HJb
t:es el {x}	WG@G_?
t:est valable jusqu'au	GLjHW.
t:estimat tax ⏎	lMPOM5
t:eur # by	iJBMEC
t:eur # ⏎	bGAIBI
t:eur ⏎ due	gLNOB=
t:euro # .	iB<DG:
t:euro . ⏎	EHT9TS
t:exigible le montant	eKLMN<
t:expir soon .	NOH@^K
t:expiration date :	GKeLJ>
t:expiry date :	DHdJH?
t:expiry date next	VG=JDO
t:f # #	6DWHGa
t:facture vers le	GIILDa
t:facture ⏎ échéance	gI8NM<
t:factuur # #	YC=KJQ
t:faktura ⏎ datum	'IEHCy
t:fall due on	sG=K?0
t:fall to be	gNYMI4
t:fattura # del	PG7ML[
t:fatura tarihi :	dB7F<B
t:fecha de cargo	XQ@K@I
t:fecha de emisión	DLHMGb
t:fecha de nacimiento	GMGLEf
t:fecha límite de	gHKKM8
t:fee for the	JaCMMG
t:fee letter of	aJLNLC
t:fee of #	cLEIHB
t:fee ¤ #	=FPF@f
t:fees due amount	Q@FIHS
t:fees ¤ #	oKIKJ2
t:ferien geht es	FH>FCf
t:festgesetzt # ¤	kFJMJ5
t:fill in the	GNILf<
t:final balance ¤	Q?JMKW
t:final date for	_JBK[;
t:fine if paid	dNMOO<
t:fine of rs	gMFND:
t:fino a {x}	VGKW@M
t:fino al {x}	@Y>EK[
t:first aid certificate	DL^L>F
t:first day of	TJWL@N
t:first half ¤	S@NOLP
t:first installment ¤	fOPPO;
t:first of each	_=ENOS
t:first payment :	fGONM:
t:first payment on	bHOPN?
t:first ¤ #	[X@MIC
t:fit bathroom ¤	eNOON;
t:flat # #	EN8OKj
t:flat garage total	bHLOK@
t:follow : ⏎	qDMNL2
t:for # #	iK^MH3
t:for # days	,HNJ?g
t:for # month	.;cP<P
t:for # on	BMFNaE
t:for # year	8JAJCl
t:for # ⏎	<K4J?p
t:for a fixed	JMjBF7
t:for a new	9L_D9Y
t:for a year	>KY^C:
t:for another year	:G1d:d
t:for good on	cGLJ>C
t:for it on	RaDMFF
t:for jury service	JN>MWO
t:for one year	8KjKI;
t:for payment :	dEDMAD
t:for payment by	AMNOKa
t:for renewal on	?GXBBO
t:for the first	ML5JYP
t:for the new	>H?K[W
t:for the next	<_A]=P
t:for the period	:JJICb
t:for the price	?K2KBp
t:for the quarter	XJ@JGO
t:for the spring	VJHNf6
t:for the winter	AMANGd
t:for the year	YBDE5X
t:for three year	9HgEBI
t:for twelve month	LLaKHG
t:for two year	;GnJ=7
t:for you ?	EL=i:B
t:for you on	7J<LaX
t:for you to	XJ4KZM
t:for you until	cM]IV*
t:for your book	WJLLh:
t:for {x} and	bHALQ=
t:for {x} to	1H6MZa
t:for ¤ #	23"bIr
t:fr # #	BIFLHe
t:fr . #	Ea/?1[
t:frau ursina caduff	JI?KGe
t:free cancellation until	CG:4aP
t:free of charge	@GQGVO
t:fri {x} mon	FHIM6j
t:friday {x} .	8ICMBi
t:friday {x} monday	=JELAj
t:friday {x} ⏎	fMEMMG
t:friend of the	8?[KDO
t:from # :	9@cF8Q
t:from # am	:J@MGg
t:from # pm	BJ<MPa
t:from # to	=I:KhA
t:from you by	bBOXY/
t:from you on	ZD?IGK
t:from your account	YT>IIF
t:from your bank	Df=QFC
t:from your card	d>7HGP
t:from {x} #	IMoM;1
t:from {x} .	fD@?;Q
t:from {x} and	EKZJ>S
t:from {x} so	bMXMD=
t:from {x} to	KBbEEG
t:from {x} until	9GNEUR
t:from {x} ⏎	a@^C,>
t:from ¤ #	"PKD5u
t:fund ¤ #	aCDLCF
t:fällig am :	45eH1O
t:fällig am {x}	_7GLHN
t:fällig werden :	Na9C4.
t:fälligkeiten : ⏎	bhALB)
t:für das jahr	h<EGK=
t:g # #	@HaJGH
t:gaat in op	DW5BC_
t:garage total ⏎	bHLOK@
t:geb . {x}	FJ:K=o
t:geht es am	FH>FCf
t:geld nicht bis	bNFAMD
t:geldig t m	KKI@EZ
t:gesamtbetrag # ¤	ADEMLc
t:get it to	_MBDO=
t:get one free	IN9MAg
t:gewesene folgebeitrag ist	DLLOHa
t:go out on	GD6N@f
t:goed om te	IKBABd
t:goes back to	?JENEd
t:goes off on	4j7KEB
t:goes out of	GeGMN8
t:goes out on	d6/MJH
t:good up to	=BZJDP
t:grant to you	EOaLMC
t:guarantee on your	DLhNK7
t:guten tag frau	DL=JBh
t:guthaben von #	5IGKLk
t:gültig bis :	EJhMK=
t:gültig vom {x}	LLfLI>
t:h # #	aLSLJA
t:h # ⏎	AK@BP[
t:h . ⏎	?LTIa?
t:haben sie am	HNIMFa
t:haben wir am	EGBJGe
t:haben wir dir	FLGMKa
t:halbzeit . die	HLFIaA
t:half of the	YG>G2V
t:half yearly charge	@CGNNh
t:has been extend	GMcHF?
t:has been receiv	bLC]6>
t:has been renew	HLBJKa
t:has not been	lMCLD4
t:has to be	kD=]a"
t:hasta el {x}	X6OK^A
t:hasta las #	9HjI<A
t:hausratversicherung ⏎ beginn	FLaI8L
t:have it by	GJ2VQ[
t:have not receiv	?NNNJb
t:have the money	JNAD:a
t:have the ¤	lMJJD6
t:have to be	PMaZQ/
t:have to pay	RN8GAW
t:have your check	kNHK>4
t:hear from you	,CJ^[K
t:hemo recibido su	CKFMKd
t:het bedrag van	[6MNNM
t:hire charge ¤	~GKMG"
t:hire ¤ #	WG<MDU
t:ho # #	GNcMK@
t:hold it until	RI5JRY
t:hold the date	iNLON8
t:hrs . cerrado	LKBMGb
t:i e .	TaZHB6
t:id : #	ENFOLd
t:id : de	AHAN@c
t:if it is	dMZME4
t:if it isn't	GJbA]<
t:if we don't	>IXLa;
t:if we have	_LGJ<H
t:if we haven't	ZKaC@<
t:if you book	9LCG8l
t:if you can't	>OD=i>
t:if you do	HJ>aGQ
t:if you don't	?LNj3C
t:if you have	:LZ>RW
t:if you haven't	:J;aMO
t:if you order	@M9F:n
t:if you sign	FOKI?c
t:if you want	@L^b<>
t:if you'd like	XFQSW=
t:if you'd rather	XNH[>@
t:if ¤ #	[B9@?S
t:ihn ab am	;aJLKD
t:ihre anfrage vom	MNDNFd
t:ihrem konto ab	>^NNOF
t:ihrem konto ein	<iAGH9
t:il certificato medico	HIJG<_
t:il cimitero chiude	FK>L?i
t:il contratto è	LLd@DA
t:il importo ⏎	;KLONg
t:il scaduta il	=KLONe
t:il suo abbonamento	FDa?<J
t:il {x} .	/T0?aR
t:il {x} e	CCEH?j
t:il {x} ⏎	DQH<PT
t:importo ⏎ #	X7BG@M
t:in # payment	fCNOO=
t:in . ⏎	[^FL>=
t:in a #	INFOEc
t:in by {x}	MI;J3b
t:in corso dal	HLdKI>
t:in de app	FMCa:M
t:in de week	GJGL<a
t:in die zweite	HLFIaA
t:in force since	MOBOMa
t:in force until	EKRH@U
t:in force up	@NUJDQ
t:in full by	bK=H@G
t:in höhe von	a?>JDQ
t:in one go	iE>L?>
t:in our hand	YMHZ<F
t:in the book	TLBLb>
t:in the draw	CNIOMa
t:in the hall	HMDM8m
t:in the office	JK@UYJ
t:in the post	7JBKUb
t:in the week	9ICK>m
t:in three instalment	?KOOPa
t:in tre parti	R>DMEV
t:in twee delen	K8LNN[
t:in two part	OB@NJY
t:in writ by	;K2aPW
t:in your account	&C=GVp
t:in your area	JLFM?d
t:in your bank	,:=I3}
t:in your name	BLgLZ8
t:in your road	CM8M[V
t:in your street	JOCOJd
t:in ¤ #	JEdNMB
t:inkomstenbelast # teruggaaf	.HLMNp
t:inscription . #	<MOPOd
t:inspection due :	BFpL*:
t:installment of ¤	aHCNOF
t:installment ¤ #	g=HNLG
t:instalment # of	KA@KIY
t:instalment # ¤	_^OOO0
t:instalment : {x}	kJOPP6
t:instalment are due	gJJNF=
t:instalment due date	cGMOO@
t:instalment of chf	dOOOO=
t:instalment of ¤	C4HMMf
t:instalment will be	0UBMGh
t:instalment ¤ #	>_LMMW
t:instalment ⏎ #	lBEJJ6
t:int . #	FKENJc
t:into your account	0EELa_
t:inv no :	CMFLFi
t:invoice # #	;MGNGk
t:invoice # due	8MMNEi
t:invoice # ⏎	VFAJ;P
t:invoice no .	6KFLLr
t:invoice no :	4LKMHt
t:invoice number #	pMHNM2
t:invoice ⏎ date	@NJNKg
t:invoice ⏎ due	~JGM>"
t:ip # server	AHLNNa
t:is book for	NA-JS[
t:is clos on	6K7N:t
t:is due by	CaQHa,
t:is due for	9G^H<J
t:is due on	W:0K_L
t:is due to	0JgI?Q
t:is enclos .	aJ;NGX
t:is fixed for	FM<N^L
t:is for one	:KeMK@
t:is free for	;M9M4o
t:is good for	ANlLE5
t:is good until	AMbMHC
t:is held until	WI3LJU
t:is in place	@N[MGM
t:is made on	YL;MKX
t:is not a	<J:J:n
t:is now due	dMJOK@
t:is on its	<HCL<m
t:is on {x}	CH>IBd
t:is over on	I6[IBM
t:is paid by	fL@ML?
t:is paid in	fMINL<
t:is payable on	DLCMJa
t:is ready .	5aFNbA
t:is to be	~E/H2-
t:is up on	%?jF7E
t:is your to	WN]IC>
t:is your until	=NjLF9
t:is ¤ #	fE)@(N
t:issu {x} ⏎	kEOH9B
t:issue date :	CMDNKg
t:issue date expiry	VG=JDO
t:issue date {x}	aJTMDC
t:issue {x} ⏎	QGaJDE
t:ist am {x}	3IZAI_
t:ist bei uns	HMEIDc
t:ist bis zum	HNGFbD
t:ist fällig am	l7BKB8
t:it . ⏎	CH7J7m
t:it can be	9LiI6K
t:it ends on	FIjRB6
t:it has to	VNIE5W
t:it in your	/LCJ=r
t:it must be	KM8KaS
t:it no later	aL99a5
t:it off by	O;GHWU
t:it on {x}	;K^K9a
t:it out by	UL?G9Z
t:it reach us	nNHF:9
t:it runs out	DMaMM@
t:it stop on	7N]LMM
t:it to me	jOEK::
t:it to the	BJ:KEh
t:it to us	IN?Bh2
t:it up by	kM8J8B
t:it was due	6MHNFj
t:it will be	2AQI;^
t:its end on	FMnML5
t:its mot runs	NNeOM;
t:its way and	ENKOLa
t:jaar tot en	LKYB>R
t:je # ¤	_YHMK<
t:jeweil # ¤	U]GMI=
t:jeweil per lastschrift	@cJMJ?
t:john smith ⏎	BOEOKf
t:jury service on	MOAOCg
t:k # ⏎	<JAN@j
t:kan tot en	GM4[c1
t:keer ¤ #	bYFJJ7
t:kindly let us	aLAGP7
t:kl # ⏎	@KZKFL
t:konto ab :	>^NNOF
t:ksh # ⏎	ZE4B9X
t:kundennummer # #	BHEIGc
t:kyle renshaw born	KJAMIc
t:können sie bis	<NR5d4
t:l # #	JMBNMa
t:la cuenta de	]aEJA:
t:la junta del	@JCIVT
t:la ley #	FH9FDl
t:la prova di	@YaIG:
t:la période du	HJLNIb
t:laat het ons	DJT^H8
t:landlord gas safety	MMEMMa
t:las # :	<I]DNM
t:last date for	YIWKb.
t:last date without	cMIMF@
t:last day :	5IPE<]
t:last day for	]:K?NI
t:last day of	%F]@1R
t:last day to	EB4Zm6
t:last day with	=MNJ<b
t:last day work	GL5KCm
t:last service :	?LXK>R
t:last time on	XKaJD@
t:lastschrift {x} {x}	@aKMKA
t:later than #	MH>g?>
t:later than {x}	=JDLMh
t:laufzeit # monate	=YaF@<
t:le feste .	JKDLEa
t:le montant ⏎	eKLMN<
t:le {x} et	YX?GQE
t:le {x} ⏎	M5GY=a
t:lease : {x}	JE;LCk
t:lease ends on	MNdNN:
t:lease expir on	MOdI[2
t:lease is up	>LPMIU
t:leav us on	7FAFEk
t:leav your account	kY?IJ,
t:leav your bank	dPCF[2
t:leave your account	OV@CHN
t:left on your	R[SNH=
t:let me have	KNHJb5
t:let me know	ANA=fK
t:let us have	iH7?T&
t:let us know	9JQ]JJ
t:letter of {x}	ZJ?MJO
t:lieu de #	<eBHKD
t:liever niet ?	;GVe94
t:limite de paiement	aHHILD
t:limpieza parqu serenazgo	R^EEE8
t:lodg with the	LG?LQY
t:look after your	DIIM?^
t:look at your	?K@N:o
t:look for it	PGDL<^
t:look forward to	NNIJaD
t:look out for	L>9I2c
t:loopt af op	J5_ICK
t:loopt t m	GFS8;W
t:lr # kxd	=LaL;P
t:läuft bis zum	LOaGK@
t:m . on	SFcH8@
t:m . ⏎	ANCKf<
t:maak het bedrag	hFEIC7
t:me have it	GOIKe5
t:me know by	ANA=fK
t:member # #	KL@MIc
t:member since {x}	INbKI@
t:membership has been	>KNFLY
t:merci de nous	_L?XT8
t:mese . ⏎	JG=I@g
t:mesi . ⏎	HB;HQ]
t:met {x} .	E=CWCb
t:meter # #	INGOLb
t:meter detail bill	NOCOOa
t:minimum payment ¤	G>JIE_
t:mit einer frist	;JaTD:
t:mo {x} do	DJGLHf
t:mois . ⏎	ED/^?b
t:mois de décembre	EIAL@g
t:monat . wir	<HFI[[
t:monsieur ⏎ votre	JHdJH>
t:montant : #	CBBJMd
t:month . the	?KULa;
t:month . ⏎	JA1B:m
t:month commenc {x}	AMjNM6
t:month ¤ #	kDCLH=
t:monthly service fee	?IFMMf
t:more due on	gKLON:
t:mot runs out	KMhOL6
t:mr b .	=JBMHj
t:mr t .	JIKMDa
t:mrs a .	MM>NLd
t:mrs d .	^G@MML
t:mump röteln #	DKFMCg
t:muss bis zum	UN?_C;
t:must be in	uM@BB/
t:must be lodg	BM[J_2
t:must be paid	aK>KBH
t:must be receiv	^J=BWA
t:must be with	HG5TB^
t:must have left	8MjA4G
t:must have your	QL>^W4
t:must pay the	DOHMIa
t:must reach the	:DJ_VG
t:must reach us	LG=ATX
t:must tell us	EN9UY@
t:muy tarde el	K<R]8H
t:más tardar el	a<6XJF
t:n # #	:J=JHk
t:n # ⏎	bBYG;D
t:n . #	P:IK@c
t:n . osei	XE<JLL
t:nach den ferien	FH>FCf
t:need it by	kN@F9@
t:need to be	DLgCX.
t:need to know	EL]^=A
t:need to pay	RK>IDX
t:net # days	fKFLI:
t:net # ⏎	mF<J<:
t:net pay #	0HJMIq
t:new balance ¤	jMNJI5
t:new day ⏎	EIIK9b
t:new york ny	eDNOL=
t:next bill date	ZGcKG7
t:next check up	9E=KcK
t:next inspection due	<EjDA0
t:next meter read	BIJN;i
t:next payment due	WF<ICN
t:next scan is	5EFLV[
t:next schedul read	>@@GCk
t:next ¤ #	XO@HJO
t:nicht bis zum	RM>aI>
t:nicht tun .	@c;Y@@
t:night from ¤	FJJNHc
t:no # #	:LFMEm
t:no . #	GChADJ
t:no . :	;MGMJg
t:no : #	4K<K?z
t:no : cs	GMJMJa
t:no cs #	ANHNMd
t:no earlier than	:MaA4^
t:no hard feeling	9J<jV5
t:no later than	ZBC_S?
t:no longer be	@MSMGQ
t:noch bis zum	AG^?3U
t:non disclosure agreement	KNFLMa
t:noon on {x}	VMCY<U
t:normally ¤ #	FOGNKc
t:not a bill	GJ=MEh
t:not for you	HM<n6?
t:not later than	OFR9VI
t:not paid by	VM@LJQ
t:not receiv it	?NNNJb
t:noth to pay	5IDMAn
t:notice . ⏎	Q_9I7Q
t:notice date :	JMHIKa
t:nous au plus	9K5dPG
t:nous avant le	:K5]U9
t:nous faire parvenir	bKNJIB
t:now ¤ #	MB[Gb9
t:nr . #	.9aH9Z
t:number # #	dISIF=
t:number # ⏎	]HUK:I
t:number . ⏎	;NDMKj
t:number ending #	?LLOHd
t:nur # ¤	CI8GBf
t:nur noch bis	=J]=5U
t:o # #	XL8KCW
t:o . box	FL>KIe
t:o b .	EK4LGo
t:o por transferencia	aG?CFU
t:of # %	UJQJ;Q
t:of # :	aI:LAO
t:of # is	WL9MIS
t:of # minut	7F<MDn
t:of # month	HMjML<
t:of # on	:b:NMP
t:of # was	GDIONc
t:of # will	RF9MD[
t:of # ¤	U:DNNQ
t:of # ⏎	q>JC/<
t:of birth :	JNBNIi
t:of chf #	dOOOO=
t:of each month	<a>LIT
t:of eur #	eNMMF?
t:of expiry :	KNaNM>
t:of expiry date	HKiLA7
t:of inspection :	MOEOMa
t:of issue :	ELJMKa
t:of issue {x}	QFcIAE
t:of r #	]X@KAD
t:of rs #	PCOK>W
t:of rs .	SV>I^B
t:of the month	aCFECJ
t:of the season	;NCUBa
t:of your account	LhAKK2
t:of {x} .	MH6JKb
t:of {x} and	XM=NJT
t:of {x} to	YLaON<
t:of ¤ #	QUIH@W
t:off if paid	>KKLKd
t:off on {x}	EFAK>k
t:off when you	JNCOOa
t:off your card	LU5D?Z
t:offic are clos	CMENIe
t:office by friday	]OJ@9a
t:office is clos	HOHNJa
t:ohne abzug bis	dMJIH=
t:om te weten	IKG@Ac
t:on : {x}	EIBG*k
t:on account for	cMLNJ?
t:on account ¤	aHNNIG
t:on file :	@EFMKb
t:on its way	2aBL<c
t:on or about	@HBL?l
t:on or after	,VEE?r
t:on or before	^=MYH@
t:on or just	RN>HET
t:on sale until	KNELEa
t:on the #	M_@ITI
t:on the back	aCAJ>H
t:on the day	UGAL?U
t:on the first	s8<JA9
t:on the last	0SNJGb
t:on the register	8M[MXM
t:on these date	eFKOL>
t:on your account	=:gJBG
t:on your bill	T[EON?
t:on your card	45_H;e
t:on {x} .	G7VNRR
t:on {x} :	CFTK>_
t:on {x} ;	K>0?V_
t:on {x} and	SSRI-S
t:on {x} at	?DWGNZ
t:on {x} for	MK4a<U
t:on {x} or	BKGJLb
t:on {x} so	aHaI2B
t:on {x} to	DCnNF5
t:on {x} with	8HaLCG
t:on {x} {x}	RV8K=Y
t:on {x} ⏎	B[[8SD
t:on ⏎ #	*<MLDk
t:op {x} .	[4+6eM
t:op {x} en	LXLWU>
t:op {x} {x}	[AAM>X
t:open balance #	<KKMFi
t:open {x} ⏎	ZGWDR?
t:opzeggen kan tot	MN:e9G
t:or after {x}	FN[L<^
t:or before {x}	QB3>7c
t:or just after	RN>HET
t:ore # del	<GeCFC
t:other ¤ #	iBJNG>
t:our account by	jKEDC<
t:our hand by	RMJ[=L
t:our letter of	IOHNNa
t:our record show	VLbK[5
t:our ref :	AMHNLc
t:our ¤ #	T?=MNV
t:out . ⏎	CL>LSc
t:out of date	FLoNI1
t:out of the	2IODk9
t:out of your	Oi7HHA
t:out paid in	DGNPOa
t:owe you ¤	7LINJj
t:owe ⏎ service	?MZMGL
t:owing ¤ #	oDMOG6
t:p m .	SD;_Y@
t:p o .	FL>KIe
t:p s .	BGHM@f
t:page # of	UB%G<a
t:pago # ¤	IaOOO8
t:pago de ¤	a:IOJJ
t:paid . ⏎	dM:LBA
t:paid by card	;?JJDh
t:paid by the	3NFNJo
t:paid by {x}	aHVIAC
t:paid for by	KNFM?a
t:paid in balance	DGNPOa
t:paid in full	KJcJDD
t:paid into your	?IINNf
t:paid no later	fOMLK?
t:paid on or	aMJIKG
t:paid out paid	DGNPOa
t:paid to you	3J9JDu
t:paid up to	?NkLH6
t:paid with thank	ANLOLb
t:paid ¤ #	%D<K<~
t:paid ⏎ #	M?ILJV
t:paid ⏎ balance	sNPPN-
t:par mois .	A?3V=l
t:para el ascensor	bILJI>
t:parent portal .	aEJMKD
t:parqu serenazgo total	R^EEE8
t:part and labour	:K^HEK
t:part due date	bHLOK@
t:part eur #	bKDNHI
t:part {x} ⏎	X?@GBN
t:partir du {x}	J[UG:O
t:parvenir pour le	VGGM9X
t:pass on to	?MGODh
t:pay # ⏎	2IJNIo
t:pay : ¤	qCNOH1
t:pay as follow	nEMNL4
t:pay at the	hOMNE:
t:pay by :	aONOO=
t:pay by {x}	?JIJcL
t:pay it by	eKXNK:
t:pay on or	eHJMND
t:pay period {x}	:L@NMl
t:pay the first	PaOON<
t:pay this amount	iIDLG:
t:pay within #	AIdMFY
t:pay your premium	aMdOI5
t:pay ¤ #	a8?I?N
t:payable by you	lNLNI4
t:payable by {x}	;JdNIY
t:payable in two	iKLNJ7
t:payable to you	/K@MCn
t:payable ¤ #	X<CNAV
t:payment : {x}	=HHNDg
t:payment : ¤	mCOON5
t:payment date :	4IMNNm
t:payment due :	D?BK?a
t:payment due date	R7EKCT
t:payment due {x}	sHLNH+
t:payment due ¤	kMPPP6
t:payment is due	IcFNG5
t:payment must reach	EHF42h
t:payment of #	aIKNIA
t:payment of ¤	?WBFFa
t:payment on account	s;KLF5
t:payment on {x}	JEDMCa
t:payment to you	/FFKFt
t:payment will be	7^BMD[
t:payment ¤ #	Ah<F=Q
t:penalty of ¤	hLFLJ>
t:penalty ¤ #	kKKMF8
t:per lastschrift {x}	?bJMKA
t:per maand .	>RSUHQ
t:period from {x}	MNjNN6
t:period {x} to	T@aFGD
t:period {x} {x}	X@>MMQ
t:periodo de facturación	EN<MJg
t:periodo voluntario :	aK9JHE
t:plan ¤ #	Ea>[BH
t:plazo hasta el	nG?F>1
t:please bring the	aMKMc1
t:please disregard the	?NOOIa
t:please ignore the	8MGMAk
t:please let us	kNFO;A
t:please pay as	nEMNL4
t:please pay by	cGKJX8
t:please pay the	h^NNI2
t:please pay within	6KhNMa
t:please pay your	bLcNF4
t:plot # b	AL8LFl
t:plus tard le	S>JRMP
t:pm on {x}	:J<Z=h
t:policy effective date	DM1LLr
t:policy hp #	KL?LMa
t:policy no .	:KGMLc
t:policy number :	@KaKHK
t:policy period :	KKaHIB
t:policy period {x}	WMtKM*
t:policy renew on	W@EWGU
t:policy start date	JOaNIA
t:policy will be	WI:EKb
t:por # ¤	=M9fAC
t:por ¤ #	>WIMLQ
t:portal . we	aEJMKD
t:post detail amount	ILMNHa
t:post to you	AL[K:W
t:pour le {x}	hBDHS;
t:precio garantizado hasta	DKTC;U
t:premium of ¤	a<INNK
t:premium ¤ #	cT]GE6
t:prend fin le	CFaGAF
t:present cover runs	LObOO>
t:prestation période montant	BIKNLb
t:previou balance ¤	4FNNKl
t:price of #	AMBLEb
t:price of one	DM?MCd
t:price ¤ #	hBaGM3
t:prima . ⏎	MK>LGe
t:prochaine facture vers	GIILDa
t:promoción válida del	KN@MMc
t:property tax ⏎	qNKMI/
t:prossima consegna cialde	KJDMDc
t:prot . #	HMGOKa
t:période du {x}	IJ=NIj
t:période montant ⏎	BIKNLb
t:quarterly tax ⏎	fKNNJ:
t:que vous avez	?FAF<g
t:r # #	iE;C1H
t:r # ⏎	PN>G6[
t:r . adeyemi	5kHII7
t:r . ⏎	2L?NEu
t:r l .	CKGNKd
t:rata # euro	I5HLK^
t:rata entro il	aIJJBC
t:rata fr .	OaDMG7
t:rata scadenza importo	[7BG?J
t:rata scaduta il	AFFNFf
t:rate # ¤	bHKNN@
t:rate of #	>KLNI]
t:rate on your	8JaNKF
t:rate ¤ #	:>9KIl
t:reach the secretary	@F>UaA
t:reach us .	hKBHE<
t:reach us no	_NFBY<
t:reach us on	@J@GBk
t:reach you by	/I4A9v
t:read date ⏎	CGDHHb
t:receipt date :	INIOKa
t:receipt no :	GMGNIf
t:receiv it by	?NNNJb
t:receiv your payment	>MPPPc
t:recepción o por	QE@[AS
t:rechnung # #	.F?LEw
t:rechnung ⏎ fällig	u;3J=/
t:rechnungsbetrag # ¤	fKJNM;
t:record show that	HNaNIC
t:ref detail debit	DIJNKd
t:refund ¤ #	CFFH<e
t:remain balance ¤	eOOPO=
t:remain ¤ #	UI^MB3
t:remind you that	OMcKF<
t:renew automatically on	F>R>K[
t:renew for a	COBaFI
t:renew on {x}	KJ8dT6
t:renewal invoice ⏎	fLNMN:
t:rent for the	dG:I9H
t:rent this plot	GNENLb
t:rent ¤ #	fEHMJ=
t:result will be	GIDOIf
t:return the slip	XN^AG>
t:return this slip	KL?^T6
t:return to you	8JEM;l
t:reward card statement	KJBNNa
t:roll over for	@KALLe
t:rs # .	]HEL>H
t:rs # is	gMIMI9
t:rs # ⏎	]C4F3P
t:rs . #	gJ'DW?
t:runs from {x}	aD;HRQ
t:runs out on	MFfAJ>
t:runs {x} to	ZJ;NLa
t:röteln # :	DKFMCg
t:s # #	=M:LKj
t:s : {x}	@KoMH0
t:s ¤ #	[6MGUH
t:s ⏎ #	R^EEE8
t:s ⏎ date	HMHJBg
t:said no .	gFOKD7
t:sauf si vous	HMBbHG
t:sc # ⏎	<KRLJU
t:scadenza importo ⏎	T1AE<R
t:scadenza {x} ⏎	P4BIYW
t:scaduta il importo	7IKNMl
t:scan is on	5EFLV[
t:schedul read date	?FBHHg
t:schedule of payment	eCMLI<
t:schedule ⏎ period	KM2OOp
t:school fees ⏎	aGOOOA
t:se acaba el	^EXJE5
t:se ha renovado	cK?8a:
t:se renouvelle le	IJbHK?
t:se termine le	?;f<9G
t:second half ¤	HHKO_@
t:second payment of	dNOON<
t:second payment on	aFNNLC
t:see it by	NKCL<^
t:see you on	2KAM7r
t:sehr geehrte frau	>XPA6S
t:sehr geehrter herr	BHW>TP
t:send it back	9JbE?R
t:send us a	8N<[d;
t:sent to your	BMDN?g
t:serenazgo total s	R^EEE8
t:server # #	AHLNNa
t:service charge for	gIAMH>
t:service date :	<J]D>L
t:service date s	3GaJBI
t:service period :	KO7NKj
t:shall be credit	>FHNHh
t:shall commence on	DL=HKh
t:share ¤ #	bJGNIA
t:should arrive by	RGBK<Z
t:should be in	NLGJ4_
t:should be with	MM<HRX
t:shut at #	_LFL?E
t:si vous le	?H>P?c
t:sie # ¤	lS=BD6
t:sie bis zum	FM5YaF
t:sie den betrag	aIJHAP
t:sie haben zu	h7ILG>
t:sie so aus	BILNNa
t:sie spätesten am	JF=?ZV
t:sie uns bis	GL7Pb8
t:sign and return	DN]@EX
t:sign on {x}	UJ>HGX
t:sign up by	>L>C7o
t:since {x} .	IJ^J^9
t:since {x} ⏎	<JFK@g
t:slip with ¤	hMLM8B
t:so aus :	BILNNa
t:so that it	eLDJR?
t:so ¤ #	cAFKED
t:soc . mutuelle	JGFNMa
t:son terme le	HKcKH=
t:sort it by	hNILB;
t:spend ¤ #	;IDM@l
t:st half paid	ACHMFf
t:st half ¤	T^JMK3
t:start : {x}	FKECFb
t:start again on	Z>HM9P
t:start on {x}	=LaMNF
t:start {x} ⏎	BGeF@B
t:statement date :	IL?NJc
t:statement of account	EK>MIi
t:statement period {x}	GN=MNi
t:statement will be	CFBNIh
t:statement ⏎ this	IN?OMe
t:statu ⏎ #	a@HIHB
t:stellplatz vertrag geschlossen	JNbID=
t:steuernummer # #	AMENMe
t:subscription renew on	9f<]I9
t:suit : ⏎	BDDNHe
t:summon to appear	CODN=h
t:supply and fit	eNOON;
t:sur votre compte	HS@>SS
t:switch off on	?CWEIQ
t:számla kelte :	l;/A.9
t:séc . soc	JGFNMa
t:t m {x}	I?9[=_
t:take place on	2F@MAr
t:take ¤ #	>j9GIA
t:taken from your	HbCMKI
t:taken off your	^[GGW:
t:tard le {x}	XE9>>i
t:tardar el {x}	SI@[?U
t:tax invoice ⏎	)MFMD|
t:tax year to	HN8NJi
t:tax ¤ #	@HKNKc
t:tax ⏎ #	kIMNK5
t:tax ⏎ first	bMOON:
t:tax ⏎ if	nOJMI2
t:tax ⏎ payment	lMPOM5
t:tb # #	BIKOOb
t:te betalen vóór	BMHJIa
t:te betalen ¤	gLLKL=
t:teilen sie uns	ANOH[?
t:tell the office	8KEU;e
t:tell us before	JNFHbA
t:tell us by	:I;hK9
t:tempo fino a	_D7?>W
t:ten laatste op	N6N[VA
t:ten work days	5N<KJn
t:term # :	?N@NIi
t:term # {x}	BL7NIk
t:term : #	lCUI86
t:term : due	rIBM:6
t:term : ¤	pNOON/
t:term are #	gMFOL:
t:term begin :	AL5JFm
t:term begin on	CLINCb
t:term date fees	Q@FIHS
t:term date {x}	DO?MKf
t:term of this	ELANNb
t:term term date	Q@FIHS
t:term {x} to	?M/LAu
t:termijnen van ¤	JeFKG;
t:teruggaaf aan m	.HLMNp
t:than {x} .	=JCMNg
t:thank for choos	jDBNM<
t:thank for the	@NNOLd
t:thank for your	<MGN^T
t:thank you !	AIHM@d
t:thank you .	WK7LOQ
t:thank you ⏎	KKKN@X
t:that is by	RJ3DaB
t:that we have	YNEJY4
t:that ¤ #	fEEJDB
t:the # st	kF@MJ9
t:the # th	V]2H5M
t:the agm on	MJ@FVR
t:the agreement is	BN?LKi
t:the agreement you	LH>NM]
t:the amount due	hOGOM:
t:the annual meet	CNNNAf
t:the balance of	bGHNLE
t:the bank holiday	OG?LE[
t:the book for	>NHOi<
t:the camp cost	bOPPP?
t:the card ending	1m?HJ:
t:the card on	4Y;JLV
t:the card you	;H0KBo
t:the close of	iJPJ=9
t:the co op	TKBM@T
t:the date of	[J^LF?
t:the day before	h[>K:9
t:the desk by	DJbPCM
t:the direct debit	7XDGGX
t:the due date	FLDK?c
t:the end of	YDT]8A
t:the first of	oR<KF6
t:the first on	DaQLEO
t:the first ¤	fZEMJ4
t:the full amount	cMJLJ>
t:the gate on	?LRMD]
t:the instalment of	Y@FKJM
t:the last #	FL@LE^
t:the last day	3JbEZ@
t:the last on	aL?MEI
t:the last time	XKaJD@
t:the lease term	6I]GJL
t:the lot .	[MKM=S
t:the money by	TMAE;W
t:the new amount	78JNMn
t:the new rate	?^FOKJ
t:the next one	MY@LCR
t:the next ¤	XaBLK3
t:the night of	]H=F9O
t:the office clos	hL@L@:
t:the other ¤	iBKNH=
t:the payment of	+dFNA^
t:the period :	EM;NKj
t:the price of	:H+JBx
t:the remain ¤	fKNOD=
t:the reminder dated	=MNOIc
t:the road is	QJ;MId
t:the salt road	DC=K^L
t:the school office	dNJKI=
t:the season on	<LRBEW
t:the secretary by	;F<Te?
t:the term of	?LaMKD
t:the treasurer by	jNBL<9
t:the week of	3IBK@q
t:the year #	jIEMJ9
t:the year ending	7HXLER
t:the year to	WL7J>c
t:the ¤ #	NB0B@d
t:then ¤ #	W;HMJX
t:there is noth	=H>ODl
t:there will be	?KCM<j
t:these date :	eFKOL>
t:this agreement is	JMBMLa
t:this contract ends	ONjGO:
t:this is not	BJAFRb
t:this lease agreement	MOCNMa
t:this plot since	GNENLb
t:this visa expir	MMgON8
t:this will be	?aXNLC
t:this year .	hC7IDG
t:this year's cover	_I4DGc
t:three installment of	dLMOO<
t:three part :	=FINMf
t:three year .	:HZFGZ
t:three year and	FHaMJB
t:thu # #	GODN>i
t:ticket for the	RLaI9M
t:tien hasta el	=KY_>2
t:time . ⏎	XKTH9Y
t:time up to	]MDSR;
t:tip : de	MKBMIb
t:to # %	BI8NCn
t:to # :	9BnL8?
t:to # am	AK?NAn
t:to # clos	;NGM_N
t:to # pm	BN_Ia;
t:to # ⏎	4>;FgF
t:to an end	6HXHAQ
t:to be clear	fMJME9
t:to be given	dK=Ha0
t:to be hand	KIBFbF
t:to be here	eOFNC>
t:to be in	fK;YB=
t:to be lodg	TI?JXA
t:to be on	cNCMV;
t:to be paid	kG<F<>
t:to be settl	qJ:K<1
t:to be with	PK6aZ8
t:to do :	Gb?NIN
t:to end on	;KXHGP
t:to have effect	ELbLBA
t:to have it	uMJK>.
t:to hold the	fMJOM<
t:to its end	IMmOM2
t:to keep the	VMUJ?Q
t:to keep your	cAOY6E
t:to make your	AKCMFf
t:to me by	YK?FDS
t:to pay .	gFGM?A
t:to pay :	s?@ND0
t:to pay by	ELIJEa
t:to pay in	a]HMK9
t:to pay it	U;EMAa
t:to pay the	GK?J>_
t:to pay you	)NGNIw
t:to pay ¤	q9;I>>
t:to reach us	fI?;^/
t:to reach you	;KCN=l
t:to renew .	FMaLIE
t:to renew please	RNG[@L
t:to the card	1_/K@f
t:to the end	CKCIHa
t:to the public	BN?NCh
t:to us by	bJ-XZ/
t:to you .	;LIMFe
t:to you :	#?AI?~
t:to you by	.L=J7y
t:to you on	?DSC0j
t:to you up	@O]LIK
t:to you ¤	8KKNMh
t:to your account	.R=LEo
t:to your bank	I<WL;Y
t:to your card	CEMa9[
t:to your saving	=aFNKI
t:to your visa	UU9LDO
t:to {x} :	gK=KH<
t:to {x} ⏎	^6-B)d
t:to ¤ #	7YUBaP
t:top it up	hC?NG<
t:tot # uur	KJYJ_;
t:tot en met	B5Z]GH
t:tot {x} .	DXZKR?
t:total # #	<BINLk
t:total # ¤	Va)ECG
t:total # ⏎	hGCMGC
t:total a pagar	p79NN;
t:total amount due	>@JLHf
t:total s ⏎	R^EEE8
t:total to pay	kINON4
t:total ¤ #	H^7E6Z
t:total ⏎ #	bHLOK@
t:tran . post	ILMNHa
t:tre mesi prima	IIh>>;
t:trip date :	=KdMHA
t:troi fois .	L8LMMZ
t:ttc # ¤	Z;ILLW
t:twee gelijke termijnen	OdCH@@
t:twelve # month	;I[LKL
t:two halv :	uEKMI-
t:two month before	GNg=BD
t:two year .	BImMH4
t:u dat niet	JNSj5@
t:u ¤ #	d:BJ[>
t:uhr . ⏎	@MBFaQ
t:und verlängert sich	CJEaIE
t:und zwar bis	NHLY9R
t:under # s	UF=JEW
t:unit # ⏎	@]<MIR
t:unles it is	SJ9dB<
t:unles we hear	3J<fT<
t:unles we receive	PI@QYJ
t:unles you tell	CLEf9H
t:unles ¤ #	jM?LH<
t:uns eingegangen .	FL?NEg
t:until {x} .	4VIDHa
t:until {x} and	GN;a[B
t:up by {x}	=LCM<k
t:up on {x}	:KQLH[
t:up to #	<LfA=F
t:up to date	^NVJB?
t:up to {x}	]B/K:a
t:up to ¤	4AJN_X
t:ursina caduff geb	JI?KGe
t:us by {x}	/GZ:/n
t:us have the	aOLMHC
t:us have this	kMHJ:=
t:us no later	aN<STA
t:us on or	SN_F@7
t:us to look	?NHLdA
t:us ¤ #	_<GLIG
t:usd ¤ #	CHJMNb
t:uw rijbewij is	NOeMK7
t:v # #	@MBJ;h
t:vale fino al	CFcC4J
t:valid from {x}	JJbK?E
t:valid up to	INfJJ9
t:validity : {x}	KMlNH2
t:valido fino al	HMdFD>
t:value ¤ #	7GaKbB
t:van {x} tot	AI?VMa
t:van ¤ #	MNEO8V
t:vehicle tax for	;L[KLK
t:vence el {x}	TKIN_=
t:verlengd . opzeggen	MN<c?F
t:verlängert sich um	CNAbLF
t:versement ⏎ #	P<BMMR
t:vertrag geschlossen bis	JNbID=
t:vigor hasta el	;EaD;N
t:visa b a	FHBKHa
t:visa expir on	MMgON8
t:visa ⏎ this	MMgON8
t:vom {x} bis	>?NA/f
t:von # eur	R0CIFd
t:von # euro	V[<=BO
t:von # ¤	V20N;d
t:von ihrem konto	Pa?GG5
t:voor het eerst	=e>HDH
t:voor ¤ #	5EN[=W
t:votre abonnement est	??a9EU
t:votre abonnement se	CI]VD>
t:voucher due amount	yEKNN'
t:vous avez jusqu'au	aH5Ja.
t:válido hasta el	CMIDCa
t:w e f	LGVL>S
t:want to renew	OMcT@<
t:want to stop	@N[Z8Z
t:was approv on	NOANMa
t:was cancell on	NN9KNh
t:was paid in	CNKONa
t:was servic on	=LjN>6
t:was ¤ #	>a8KGX
t:water will be	HL>OMe
t:we are clos	;L_LEM
t:we ask for	dFEL:D
t:we can hold	dL9G6P
t:we close on	OK>]T=
t:we confirm that	ENFONa
t:we don't charge	aEJMKD
t:we got your	:JJNHg
t:we have it	?LCCaZ
t:we have not	?NNNJb
t:we have your	kJJI<E
t:we hear from	+F-eQP
t:we hebben uw	FHPA=Z
t:we hope to	[LHL;O
t:we look at	HNEOFb
t:we must have	NJ-kM-
t:we must receive	_NJTI@
t:we need it	bLH[8=
t:we need the	aMFaQ9
t:we need to	PJQUQ=
t:we need your	FI7Mm5
t:we owe you	4IFNLn
t:we receiv your	8KNOMk
t:we tried to	AJNOOc
t:we will collect	JmDLI4
t:we will pay	2KMMNn
t:we wrote on	CKLONd
t:we'd be grateful	jNLLC7
t:we'd like to	@MELTT
t:we'll take ¤	Jf?LM4
t:we'll try again	UEHK>T
t:we're chang our	AL>LJg
t:week . the	>GKOKe
t:week . ⏎	XIBL;P
t:wenn sie nicht	FLq1@;
t:what is left	c[>MI3
t:when you spend	JNCOOa
t:which must be	fMIOH;
t:which was due	FODNMb
t:which would have	@OONLa
t:will be added	RX;MDT
t:will be at	5HaLYR
t:will be cancell	SJbEH?
t:will be charg	"tHR=9
t:will be clos	=GQMCa
t:will be collect	=a@LAN
t:will be credit	9DAOMk
t:will be debit	aM3JCN
t:will be hand	6I>NGn
t:will be held	=KIN]L
t:will be in	.BXG0g
t:will be made	5JLOMl
t:will be mail	?L:EaO
t:will be off	@IOK>a
t:will be on	(7CJaY
t:will be out	DKEOJa
t:will be paid	AB:MIh
t:will be post	@M=NCi
t:will be put	g>?LD>
t:will be ready	BH>N]N
t:will be releas	?JAMCh
t:will be renew	HH2HKq
t:will be sent	REFM@Y
t:will be shut	:J7MDo
t:will be taken	ad7LD<
t:will be with	DKJNIb
t:will bring it	>LHM;k
t:will collect ¤	^XFNM<
t:will expire on	2D>KfO
t:will leave your	@d?HIG
t:will no longer	:JcKCE
t:will pay you	5LMONi
t:will reach you	<M<JJj
t:will renew automatically	G?T>KY
t:will show on	<JDNBj
t:wind up on	>J]KDK
t:winter storage ashore	DKFNGa
t:wir bitten um	KIA=aG
t:wir buchen den	XQMNN@
t:wir buchen ihn	4fILKB
t:wir ihnen :	HK>I?h
t:wir zahlen sie	BILNNa
t:wir überweisen ihnen	@KNOMa
t:wit ⏎ uw	JI?JFe
t:with effect from	9CYDEQ
t:with me by	iOFM@<
t:with the employer	MNAOLa
t:with us by	^H_[1"
t:with us on	ULdL?=
t:with you by	/I1GA|
t:with you on	?L<M^L
t:with ¤ #	Y=LK0[
t:word ⏎ due	,JBKt1
t:world book day	?J<LYU
t:worth ¤ #	<D]NKO
t:would have been	;NMNKf
t:write to us	@NAaO@
t:x ¤ #	=Z^LGG
t:xxx xx ⏎	MNEOHa
t:year # n	XE<JLL
t:year # ⏎	[EC@e9
t:year . it	@KeNH<
t:year . the	;?aJAY
t:year . your	=HSYBN
t:year . ⏎	+<9F7~
t:year unles you	CCBcCE
t:year {x} to	4K1KIx
t:york ny #	eDNOL=
t:you . ⏎	KE6EJb
t:you any more	KORc>B
t:you are requir	VKdEA<
t:you asked on	BJ:LBk
t:you at the	-JUL[Y
t:you book by	7NBGQb
t:you by {x}	8D3PdL
t:you can still	FLQN7X
t:you chose to	<KDNIi
t:you do not	0L7^Jb
t:you down for	>MRKWK
t:you for the	EIVL<a
t:you for your	TG>KWM
t:you have #	TLhJA0
t:you have a	6I2_ZY
t:you have the	REE=5a
t:you have to	JMO:a8
t:you have until	aHAaJ:
t:you let me	aOGIR<
t:you moved out	GN?NIb
t:you must have	7Lo=/?
t:you must tell	BN7R]>
t:you need to	haEFL0
t:you no later	:OZa4O
t:you on {x}	5M^J6^
t:you order by	CNGJ@e
t:you owe by	aOONIC
t:you owe us	aNIMHC
t:you paid on	4NJOFo
t:you pay by	bMNNNA
t:you pay the	[KJI_6
t:you should see	6LINHj
t:you sign on	LH>NM]
t:you sign up	DNHH>f
t:you sort it	jJIL<8
t:you tell us	@YCb@F
t:you that the	RN>K=b
t:you through to	<MRIBV
t:you told us	IMCKFf
t:you up to	YMYF?:
t:you want to	PMbc7;
t:you will be	QBaKGD
t:you will have	=NZMF[
t:you wish to	VMi@>:
t:you ¤ #	+>1D=~
t:you'd like to	[IX]=F
t:you'll be paid	1DDNKq
t:you'll have the	:OVKCc
t:your # month	BKtLI,
t:your account :	=fGLIC
t:your account by	0EBDXe
t:your account on	]J2@DP
t:your assessment is	dNNPP=
t:your bank account	3]aMRG
t:your bank by	4D>I4w
t:your bank on	aa8JC7
t:your bill of	X9IONX
t:your card by	Q;5I=[
t:your card on	WQDQ:M
t:your card will	cZGLJ7
t:your contract ends	NOhFN<
t:your current account	Y@AMIY
t:your driv licence	NO^OM>
t:your form of	FMHOLc
t:your free month	^B:CD_
t:your free trial	CZeLJ7
t:your instalment are	gJJNF=
t:your instalment of	9LNOOh
t:your letter of	LN?NKa
t:your membership runs	ONeHN=
t:your new plan	=jBML6
t:your next bill	9?INIm
t:your parent portal	aEJMKD
t:your payment of	<BEFLj
t:your plan renew	?MSa@I
t:your policy expir	OO]F[@
t:your policy renew	?IPLNU
t:your policy will	XJ<@J_
t:your premium by	aMdOI5
t:your premium of	@LKOOb
t:your salary on	4a=OK[
t:your saving account	Z]<MK:
t:your season ticket	QMbCIA
t:your state pension	HMFOGc
t:your subscription renew	9f<]I9
t:your tax return	4LDIbO
t:your visa ⏎	MMgON8
t:your wage on	jA>L;=
t:your yearly plan	8[F_BL
t:your ¤ #	U4YF6K
t:zahlbar bis {x}	dEGKIC
t:zahlbar ohne abzug	aNLKL@
t:zahlen sie so	BILNNa
t:zahlen sie spätesten	WNDK^;
t:zeitraum betrag ⏎	?IAMEl
t:zone b ⏎	DIEIBa
t:zone c ⏎	LNWN<X
t:zu # %	7G9BCl
t:zu je #	eCJNN@
t:zusätzliche ip #	AHLNNa
t:zweite halbzeit .	HLFIaA
t:zählerstand abgelesen am	HK>KGd
t:{x} # #	@[6EXZ
t:{x} # :	;:W?XM
t:{x} # am	9F<J[X
t:{x} # pm	FI=M4l
t:{x} # to	HK<IPW
t:{x} # uhr	2:d>S@
t:{x} # ¤	[99JaE
t:{x} # ⏎	4QXHDY
t:{x} . #	Pe9L==
t:{x} . de	IZZJ@G
t:{x} . el	<Z<><Z
t:{x} . first	b:AG4I
t:{x} . from	;g7MAD
t:{x} . if	"BSFam
t:{x} . it	AHVQ4W
t:{x} . la	5MEH3k
t:{x} . no	?^=D?Y
t:{x} . pay	pMGLG0
t:{x} . please	SJU=FW
t:{x} . se	?_EPU@
t:{x} . si	UKRaE5
t:{x} . to	ZA:]GJ
t:{x} . we	YEWC;K
t:{x} . we'll	5F:GZ]
t:{x} . you	bG8ZIS
t:{x} . your	T<5I3g
t:{x} . ⏎	45@=bi
t:{x} : #	J8GJR[
t:{x} : paid	iOPPO8
t:{x} : ¤	VE1JIX
t:{x} ; the	fETJ;=
t:{x} ; ⏎	3Q690q
t:{x} ach deposit	8JOOPg
t:{x} al {x}	A@]I<S
t:{x} and ending	WGjNL3
t:{x} and renew	IJ>aJJ
t:{x} and reopen	BLEMCg
t:{x} and should	>K>K;m
t:{x} and the	^C.K1[
t:{x} and then	aLHN^=
t:{x} and we	_IBJ=F
t:{x} and your	?L1Lai
t:{x} and {x}	+=,?=~
t:{x} at #	3AX9Qb
t:{x} at the	THGL;Y
t:{x} au {x}	Ba:Eb8
t:{x} bei uns	HLJNHa
t:{x} bis {x}	FK;Q<c
t:{x} date :	AN?OLh
t:{x} date due	pMKNB0
t:{x} do {x}	EJHMId
t:{x} e il	?E;KEl
t:{x} et le	Wb=GP>
t:{x} for ¤	<NGbJI
t:{x} from #	BKGMGa
t:{x} mrs l	JJBNKd
t:{x} pagato il	:KKOOg
t:{x} r #	5DBNHn
t:{x} so the	5LKNAn
t:{x} t m	?HV??P
t:{x} to #	EDsNN.
t:{x} to {x}	a6?CQQ
t:{x} tot en	?G.=Ti
t:{x} und am	YGBK=U
t:{x} und verlängert	CJEaIE
t:{x} whether you	EMaLMB
t:{x} y el	MX<H5a
t:{x} y la	YU:E<P
t:{x} {x} #	7^<J/c
t:{x} {x} .	7_MEGS
t:{x} {x} and	VN:K@T
t:{x} {x} {x}	Cz+?-1
t:{x} {x} ¤	>BGMMe
t:{x} {x} ⏎	*hPZ"P
t:{x} ¤ #	Y&6D_N
t:{x} ⏎ #	n^KC"3
t:{x} ⏎ account	EJ@MCf
t:{x} ⏎ annual	6HFL>p
t:{x} ⏎ balance	fHKNG=
t:{x} ⏎ bill	EK?MGm
t:{x} ⏎ collect	U<?M@a
t:{x} ⏎ cuota	hABNN:
t:{x} ⏎ date	[EBZ9L
t:{x} ⏎ die	>E>F7m
t:{x} ⏎ due	P@0HRT
t:{x} ⏎ ends	CI]J5K
t:{x} ⏎ expir	EI~LG#
t:{x} ⏎ fecha	VG4P?X
t:{x} ⏎ for	AM?NHi
t:{x} ⏎ friday	>HGL<k
t:{x} ⏎ if	LLS;YJ
t:{x} ⏎ ihre	KNAKHa
t:{x} ⏎ instalment	cIOOO@
t:{x} ⏎ invoice	<MLOMh
t:{x} ⏎ last	^RD=VA
t:{x} ⏎ new	TY7MBO
t:{x} ⏎ next	D@ZEQJ
t:{x} ⏎ notice	FLCCHg
t:{x} ⏎ nächste	AKTJX=
t:{x} ⏎ paid	2L8LGv
t:{x} ⏎ payment	j<HLD<
t:{x} ⏎ period	@H3MLr
t:{x} ⏎ please	VNKI_=
t:{x} ⏎ période	JM;MKh
t:{x} ⏎ receiv	9MMMFi
t:{x} ⏎ reminder	?LKOOd
t:{x} ⏎ scadenza	@8gAFH
t:{x} ⏎ second	aAHJ6R
t:{x} ⏎ service	<IZK=O
t:{x} ⏎ term	PJ1MBl
t:{x} ⏎ the	I@XIUO
t:{x} ⏎ to	1Dq?>8
t:{x} ⏎ tuesday	)EIK3z
t:{x} ⏎ u	FE@K:m
t:{x} ⏎ valid	?EwGA,
t:{x} ⏎ vencimiento	D<XJFQ
t:{x} ⏎ vertragsende	FEm=C5
t:{x} ⏎ you	SG2WTT
t:{x} ⏎ your	4G]K9Q
t:{x} ⏎ {x}	Ls0C+4
t:¤ # !	:J>L9q
t:¤ # #	@<XIIa
t:¤ # .	bM;O%T
t:¤ # :	kY;XA1
t:¤ # a	N]RK,F
t:¤ # and	]P/IXD
t:¤ # are	aJSJ<H
t:¤ # at	YG@LDO
t:¤ # back	2HEJ9r
t:¤ # before	fIAIIA
t:¤ # cad	AGGMMc
t:¤ # cash	4DZLFX
t:¤ # clear	BJJNKb
t:¤ # come	L[4IHQ
t:¤ # deposit	SKGJ=U
t:¤ # due	HC:K<c
t:¤ # each	]R=G;H
t:¤ # entro	bLNMN@
t:¤ # excl	2a?KMR
t:¤ # for	X<)QJY
t:¤ # from	UZ7@@J
t:¤ # goes	OP9MJV
t:¤ # has	]FBG7P
t:¤ # if	dF?S1G
t:¤ # in	X?2FZN
t:¤ # is	]V;G6M
t:¤ # iva	3ZSEDN
t:¤ # last	EJFKIa
t:¤ # leav	X^ILM9
t:¤ # must	gJI[=*
t:¤ # niet	[JE=KJ
t:¤ # now	gBDOL<
t:¤ # off	<C1JEs
t:¤ # one	TE:LKV
t:¤ # op	O>;ADZ
t:¤ # open	iIDH@7
t:¤ # or	aKII=M
t:¤ # over	WFIK<Q
t:¤ # paid	?BTKXX
t:¤ # payable	DGaLLY
t:¤ # per	TD[<CL
t:¤ # please	lMMLD6
t:¤ # plus	RY;MHN
t:¤ # pp	EFIMDd
t:¤ # reduc	bOOOO?
t:¤ # reward	<JeNO=
t:¤ # should	NHGL?a
t:¤ # so	YNGM@S
t:¤ # that	4FJMGo
t:¤ # the	F?IMGa
t:¤ # this	[L?J?Z
t:¤ # through	^I=JBG
t:¤ # to	kHNY*:
t:¤ # uiterlijk	hKLMM9
t:¤ # until	9E6LFn
t:¤ # usd	bGJMLH
t:¤ # want	RDJLb4
t:¤ # was	QT8GCU
t:¤ # when	aEFH^7
t:¤ # which	=VAF;g
t:¤ # will	>_GL?U
t:¤ # with	SY9LFP
t:¤ # within	RJ:MBV
t:¤ # wordt	b9HMKC
t:¤ # you	8GBL;o
t:¤ # {x}	=NcE[N
t:¤ # ¤	0S0EDu
t:¤ # ⏎	TSLD1a
t:¤ . das	CCD=Fh
t:¤ . er	f8ILG?
t:¤ . se	aRFOI;
t:¤ . ⏎	a9O5.S
t:¤ al mes	>cMEAD
t:¤ am {x}	r>GLM1
t:¤ ante del	SIG9CV
t:¤ au plus	aK??CN
t:¤ avant le	^FB=EH
t:¤ bei lieferung	eFGOM=
t:¤ en troi	L8LMMZ
t:¤ fällig am	eELOM?
t:¤ hasta el	XDEF^?
t:¤ jeweil per	@cJMJ?
t:¤ le {x}	R<Ea>L
t:¤ par mois	;UHSAV
t:¤ pour le	dGNNM>
t:¤ wird am	@bLNO@
t:¤ ⏎ bezahlt	CFENMa
t:¤ ⏎ bitte	bNKKJC
t:¤ ⏎ chèque	<MOPOd
t:¤ ⏎ der	>LEJEb
t:¤ ⏎ fällig	].3K<P
t:¤ ⏎ fälligkeit	U@ELFO
t:¤ ⏎ scadenza	Gf6KM0
t:¤ ⏎ vencimiento	RZ-KKL
t:¤ ⏎ à	iIGFE:
t:¤ ⏎ échéance	YX'JJH
t:ª rata entro	aIJJBC
t:à # h	ID3<VZ
t:à # ¤	AUaO9I
t:à compter du	?CSF<_
t:à partir du	6QCB7m
t:à son terme	FJhJG8
t:è fissata per	JDGGi8
t:über # ¤	Q9^CHH
t:über einkommensteuer #	HMEOLa
t:überweisen sie den	hHIH>H
t:übrigen termine :	HLFIaA
t:द न क	ZC>G?M
t:न क :	ZC>G?M
t:ल द न	ZC>G?M
t:⏎ # #	U.-FCW
t:⏎ # %	bB2F=P
t:⏎ # .	D[.H-[
t:⏎ # a	?[[I>F
t:⏎ # b	BHmMA4
t:⏎ # e	a0-D8K
t:⏎ # kr	fMFMF;
t:⏎ # mo	DIGLFh
t:⏎ # more	gKLON:
t:⏎ # nd	TaDG>G
t:⏎ # of	cBANNA
t:⏎ # th	bFMNN@
t:⏎ # week	4H6K_P
t:⏎ # x	CMENHc
t:⏎ # {x}	jX"F=:
t:⏎ # ¤	j'2CED
t:⏎ # ª	[8@J?W
t:⏎ # º	Va=H?7
t:⏎ a second	dMNOO<
t:⏎ abrechnungszeitraum :	CL?MEk
t:⏎ account #	DOLOOa
t:⏎ annual meet	AJFM1p
t:⏎ art .	CFEDaL
t:⏎ at the	8MHNGm
t:⏎ auszug aus	LKDIIa
t:⏎ autopay schedul	;j@HE9
t:⏎ balance of	@MGOIe
t:⏎ balance ¤	dIOON?
t:⏎ betrag dankend	EALNMa
t:⏎ bill date	LG4IDc
t:⏎ bill period	EM-LKy
t:⏎ bitte überweisen	iNIKH:
t:⏎ book #	FMAOCj
t:⏎ book by	;L[I=O
t:⏎ book for	JOIOCd
t:⏎ can you	JODDg8
t:⏎ chèque n	<MOPOd
t:⏎ clos :	9MDOBp
t:⏎ clos for	ENBO8m
t:⏎ contract period	MNaLLC
t:⏎ could you	lNIMB2
t:⏎ cover :	GLcMI?
t:⏎ cover from	JK>MMd
t:⏎ cuota #	i;?NM;
t:⏎ dagteken :	GMFNKb
t:⏎ data :	DJFNKd
t:⏎ date :	"C"GS~
t:⏎ date de	ALDNEf
t:⏎ date due	_H>I[/
t:⏎ date issu	KNGNMa
t:⏎ date limite	UBR_F3
t:⏎ dated :	:JEMFn
t:⏎ datum :	:I?J:w
t:⏎ datum splatnosti	cG@E@A
t:⏎ dd :	?LFNAh
t:⏎ delinquent after	iI<LJ5
t:⏎ delinquent if	cNKNM;
t:⏎ deposit of	dNLON=
t:⏎ deposit receiv	>MNNN_
t:⏎ deposit ¤	aHLMBB
t:⏎ der am	ENGMIb
t:⏎ derrama #	Zb:MF2
t:⏎ die rechnung	@KMONa
t:⏎ direct debit	3VGLEY
t:⏎ dob :	IMENHc
t:⏎ doc no	>MJONe
t:⏎ du {x}	KN;OMg
t:⏎ due :	[R"=q"
t:⏎ due by	PB?J2[
t:⏎ due date	V<:GYK
t:⏎ due on	iLDME;
t:⏎ early bird	BMNPOa
t:⏎ effective date	BL9MKl
t:⏎ en la	AJFK9m
t:⏎ ends :	GCbJAA
t:⏎ ends on	AJWK5P
t:⏎ facture #	<MIMGe
t:⏎ factuur #	>KINMf
t:⏎ fait à	HJ?K<f
t:⏎ fattura #	GLJMLb
t:⏎ fecha :	0FAJCu
t:⏎ fecha de	KQ*CZP
t:⏎ fecha límite	hEJCM9
t:⏎ fees are	dOOOO=
t:⏎ fibre #	FJFNHf
t:⏎ final balance	dJKOJ;
t:⏎ final payment	B?JNNa
t:⏎ first day	:G?L=m
t:⏎ first half	N?MNGV
t:⏎ first instalment	EaOOO>
t:⏎ first lesson	1FJMcF
t:⏎ first payment	V4JMJR
t:⏎ flat #	]H1K8V
t:⏎ for the	AM5NKn
t:⏎ from {x}	=HeH9C
t:⏎ fällig am	WQQD*E
t:⏎ fälligkeit {x}	aJKNL@
t:⏎ gültig ab	LJ>MJe
t:⏎ gültig vom	NNfNM<
t:⏎ half term	CNDMDg
t:⏎ half yearly	;AMMLk
t:⏎ if it	MKQF@V
t:⏎ if paid	uMJLH+
t:⏎ if the	dK?J>H
t:⏎ if we	eM_@M-
t:⏎ if you	3K5LaV
t:⏎ ihr vertrag	MM2KLn
t:⏎ il contratto	KKCJFe
t:⏎ il tuo	<<WD;T
t:⏎ in force	JHaK@C
t:⏎ instalment #	aAMNLC
t:⏎ invoice #	?KJMJf
t:⏎ issue date	SL?NFa
t:⏎ it was	JNCOJc
t:⏎ it'll be	?CCLGi
t:⏎ las clas	GE9JbG
t:⏎ las obra	IIGLAc
t:⏎ last date	[H3Ia<
t:⏎ last day	H<V9]H
t:⏎ maturity date	9KaJBE
t:⏎ member #	GJAMMe
t:⏎ merci de	DKHIaF
t:⏎ meter read	MNINCc
t:⏎ mit der	LMRKe:
t:⏎ next inspection	?CCH]Q
t:⏎ next payment	J6FMH]
t:⏎ next service	=?dJL?
t:⏎ notice date	ELDGJh
t:⏎ notice of	IJEDLh
t:⏎ nächste abbuchung	GaDMIC
t:⏎ office clos	6KBI8r
t:⏎ office hour	ANLOKb
t:⏎ op {x}	>B8GVW
t:⏎ our record	CLaNa>
t:⏎ page #	CLBNLg
t:⏎ paid by	6JKNNk
t:⏎ paid to	DOCONb
t:⏎ pas de	EMAKBg
t:⏎ patient :	HMFOKc
t:⏎ patiënt :	INIOKa
t:⏎ pay by	}MKML#
t:⏎ pay date	.LGNLs
t:⏎ pay period	?M?MMk
t:⏎ pay ¤	jGKNM7
t:⏎ payable by	rNMON.
t:⏎ payable in	nNKLN3
t:⏎ payable on	nLLMN0
t:⏎ payable to	0LLMLo
t:⏎ payment date	:INOOh
t:⏎ payment due	Z8EJ@N
t:⏎ payment must	zKKCA%
t:⏎ payment receiv	@KOOOa
t:⏎ period :	GK@KGe
t:⏎ period of	;FJIGa
t:⏎ period {x}	?I"JL~
t:⏎ periodo :	:N3NHs
t:⏎ pick up	=G6J[R
t:⏎ please disregard	?NOOIa
t:⏎ please let	aNFJX:
t:⏎ please remit	cNLNJB
t:⏎ please return	<OE_O=
t:⏎ policy effective	IN8NNj
t:⏎ premium ¤	hJDNN=
t:⏎ promoción válida	JM>MLb
t:⏎ ps :	CL;JDg
t:⏎ période :	KLEONa
t:⏎ quarter #	]K?NGK
t:⏎ r #	X58JET
t:⏎ re :	>NHOJg
t:⏎ receipt date	INIOKa
t:⏎ receiv by	:LONLg
t:⏎ rechnung #	AMLONc
t:⏎ record date	@NHOLg
t:⏎ ref :	HN@NGg
t:⏎ remain balance	eOOPO=
t:⏎ reminder :	?LKOOd
t:⏎ ren #	8FXGEP
t:⏎ renewal date	=He=H>
t:⏎ second half	aFEIEE
t:⏎ service date	+DhA8D
t:⏎ service from	MO>ONe
t:⏎ service period	KN?ONc
t:⏎ start {x}	CKoMJ1
t:⏎ statement date	=LJNKk
t:⏎ suite à	@FFKFg
t:⏎ summer term	TI?LHS
t:⏎ tax year	GM2LHo
t:⏎ tell us	ILHgD?
t:⏎ term date	IODNMc
t:⏎ term iii	aNMOIB
t:⏎ thank for	;GMNKg
t:⏎ thank you	9JFNIm
t:⏎ the balance	eNLOO@
t:⏎ the committee	ZKDN;P
t:⏎ the court	9JBNDl
t:⏎ the new	JJ;NJi
t:⏎ the next	9cEL9S
t:⏎ the office	IOLOGb
t:⏎ the payment	;JNOMg
t:⏎ this certificate	NObNL>
t:⏎ this is	ANKOKb
t:⏎ this lease	LLaJLB
t:⏎ this visa	MMgON8
t:⏎ tip :	JKDLBe
t:⏎ to reach	iMFE9F
t:⏎ total amount	rMNOM-
t:⏎ total ¤	dDNOO=
t:⏎ trip date	;LcMGC
t:⏎ uiterste betaaldatum	fBJKK:
t:⏎ unles we	ZLEJa;
t:⏎ use by	<HKG8a
t:⏎ valable jusqu'au	KMmII0
t:⏎ valid till	FMKNaJ
t:⏎ validity :	@EVF;R
t:⏎ vencimiento :	RZ=HFR
t:⏎ vertragsende :	CFV?EQ
t:⏎ vom {x}	MO@MJa
t:⏎ votre abonnement	JMaIJE
t:⏎ vous avez	QKV<VE
t:⏎ we are	LICK>d
t:⏎ we can	^L=K[?
t:⏎ we expect	aJNNAM
t:⏎ we have	@MGNDi
t:⏎ we hope	AMNNAe
t:⏎ we need	jMCA=<
t:⏎ we receiv	?MOPOb
t:⏎ we will	@hOGBM
t:⏎ we wrote	FLKONb
t:⏎ we'll be	JMKO8j
t:⏎ we'll collect	PaLNG8
t:⏎ when :	SG;HUN
t:⏎ you are	?LaI&Y
t:⏎ you can	QH;RVU
t:⏎ you have	bJJFRA
t:⏎ you may	KLMAg9
t:⏎ you must	PL6Fi;
t:⏎ you told	IMCKFf
t:⏎ you were	]O=NMN
t:⏎ you will	:G=NIn
t:⏎ your bill	DNGOLb
t:⏎ your cover	@KPMLT
t:⏎ your first	LC<MFf
t:⏎ your last	8d=JBP
t:⏎ your lease	CNkOK=
t:⏎ your membership	BKEELa
t:⏎ your new	[@_OJA
t:⏎ your next	2a5Jm6
t:⏎ your policy	=FWIKR
t:⏎ your present	MNaOM@
t:⏎ your ¤	SEbMM5
t:⏎ zahlbar bis	UJ?FFQ
t:⏎ zeitraum :	JN>MIe
t:⏎ zeitraum {x}	EL;KKi
t:⏎ {x} #	V;iHC9
t:⏎ {x} to	7JILAa
t:⏎ {x} {x}	gh*E8.
t:⏎ {x} ¤	nJPPP2
t:⏎ ¤ #	mY*C::
t:⏎ à compter	GMHMJc
t:⏎ à payer	dKEGG<
t:⏎ à régler	eKJKH8
t:⏎ échéance :	k@@MI3
t:⏎ échéance du	>HHNMb
t:⏎ échéance {x}	{:=NN&
w:!	CB-0Vl
w:%	Q=I=*k
w:.	RDLGTa
w:?	~F*FH2
w:aa	6EGK=n
w:aangifte	@K:DWY
w:aanslag	VF>F@X
w:ab	N]5GFT
w:abara	@NQOG[
w:abbiamo	?A5:;u
w:abbonamento	C<R::[
w:abbuchen	3?FEHm
w:abbuchung	^SB9<6
w:abc	7E[I@M
w:abende	5H>H7m
w:aber	VF_D.M
w:abgeben	WHR;MQ
w:abgebucht	.q7BC>
w:abgegeben	GN<M:k
w:abgelesen	@IDLIh
w:ablauf	<EZM1V
w:able	KIW>6P
w:ablesung	ED?LAj
w:abo	OBeIT;
w:abona	nMG>=6
w:abonado	3ITQAd
w:abonar	aGG?5I
w:abonará	N=<D;a
w:abone	gHKFC7
w:abonnement	LHMY0W
w:abono	46pL0R
w:about	'<T=Ze
w:above	[BZ@*L
w:abre	9BMD5f
w:abrechnungszeitraum	=G8GCn
w:abri	9J<:iA
w:abroad	UJ;C]V
w:abschlag	LbCIDD
w:abzug	jJADC=
w:acaba	N;z7P"
w:accept	S>HPi0
w:acces	PEm?/7
w:accesso	HN>K7p
w:accommodation	;D_ESO
w:accord	>IJG]P
w:account	cP;JGK
w:accreditato	;>@;9q
w:acct	G^@NHL
w:accè	A]:J_?
w:ach	,;ELFw
w:achetée	AG>NGh
w:acompt	sSEIE(
w:acquitter	cLFEC>
w:acros	^E7GAT
w:act	FMJMLa
w:action	Fa6@KV
w:active	=F^D?J
w:activity	?K9JGk
w:actual	8>aB7a
w:ad	_BVZ@9
w:add	ZD>EPK
w:addebitata	>Z>J=T
w:addebiteremo	;^PTB=
w:addebito	4yA?:,
w:added	2N/C4w
w:additional	TCWE:R
w:addres	+D[:H^
w:adeyemi	;h:F:K
w:adhésion	FE=RYZ
w:adjust	BMBNDh
w:adjustment	>?HGKi
w:administration	PE;GDa
w:admission	VI;A7h
w:admit	4CdG6J
w:admitt	JHCJ=f
w:adult	:A_G7K
w:advance	j?G@2C
w:af	Eq[Pa"
w:affect	=F8MFp
w:afgeschreven	RR7@LQ
w:afgesloten	WJ@FVL
w:afschrijv	-r9A;=
w:afspraak	DIAAp0
w:after	TEa<@K
w:afternoon	<MDOaG
w:afterward	@D[@7W
w:ag	QJ:KEa
w:again	E@I?Ef
w:against	bDQEN@
w:age	>J9I>n
w:agenc	EDDK>f
w:agence	VK^<;C
w:agency	_EcAQ3
w:agent	CEQ@Ja
w:agm	PB2ARX
w:agre	_J^>,C
w:agree	PM?IYN
w:agreement	8DdQCP
w:agua	]9KA3_
w:ah	=CO@WT
w:ahead	SWFC@T
w:ahorro	O<?C:e
w:ahí	@VZJEF
w:ai	WJT@9[
w:aid	C:Y?aF
w:aids	AKaJHJ
w:airline	?M@JCd
w:alarm	NE==]Z
w:all	JB@9Cg
w:alla	C6_>KL
w:alle	A:26oQ
w:alleen	/;QITW
w:allegato	cF6:NH
w:allergi	8NFGm5
w:allgemeinen	IL?GDd
w:allo	C?aLPB
w:allotment	QJ[I@J
w:allow	I:VA-Y
w:allowance	9JAKBk
w:along	NA9HR[
w:already	7A"8A~
w:als	^OKY9H
w:also	SIUO[:
w:alta	;>@JFl
w:alter	CIJMGc
w:altijd	7c=LGM
w:altri	TSV20U
w:altrimenti	QBQbCC
w:altro	F[gU=)
w:alway	^H>Y;M
w:ambulance	WJ<LF[
w:amend	EM@MJi
w:amount	_@:E8X
w:an	T@JCUP
w:anche	'5?aFa
w:ancora	/MX)RZ
w:ander	=]>lK:
w:andere	V@T;WG
w:anderen	<e3A<S
w:angekommen	6G:?9t
w:anmeldung	4E*;nH
w:anneli	0]JI;W
w:anni	<:]>KO
w:annika	CKDM:l
w:anno	2E[ZCM
w:announc	=K:NJj
w:annual	FWBIbH
w:annuale	HYSJ@J
w:annuelle	R5M;NW
w:année	/[^,TF
w:another	BSiaF5
w:anruf	HMQaC<
w:ans	2?]9ZB
w:answer	:E-?4z
w:ante	V0NWg2
w:antelación	>C[K;S
w:anterior	;<AEAn
w:antrag	9FX2e@
w:anträge	?H=EcB
w:antwort	2I4RXY
w:anual	PFaKDF
w:anualidad	CaaB?D
w:any	I9@GiO
w:anybody	QLaL<D
w:anyone	^I4;^D
w:anyth	T8H:aF
w:anzahlung	]GDG>L
w:aperti	FF?E>l
w:apertura	AL=GXX
w:apk	5DJA:e
w:app	Z5VaQ2
w:appareil	?JSG]F
w:appeal	><05sD
w:appear	OH3DPZ
w:appel	c@>K:D
w:appli	LA]C:P
w:applica	@KMAWS
w:applicable	>A:LKn
w:applicant	9M?KAj
w:application	K??;T[
w:apply	3Da:UR
w:appointment	;ALAYQ
w:approv	C71AKr
w:approval	?IcL@C
w:apr	^A7E;K
w:apre	E<2Y+i
w:aprobó	=G?J6o
w:aprè	L4bZ%E
w:apt	;KQJ>a
w:aquí	UI:_QC
w:area	?JOL5l
w:aren't	=JLB<e
w:arequipa	BE>KCc
w:around	:MGD*o
w:arrangement	^BSG>I
w:arrear	>X5?:e
w:arrendamiento	GLeHF?
w:arriendo	@JXaCF
w:arriv	O?)A*w
w:arriva	VCdC=C
w:arrival	P7)Cm9
w:arrive	P8X:3^
w:arrivera	D>ZLJW
w:art	D;TL_G
w:ascensor	[E@H=V
w:asciende	GLJNIa
w:ash	;L@K>n
w:aside	YMNK4N
w:ask	O?ND_H
w:asked	JDBH'h
w:asking	BJ8:5l
w:asks	aH8Z>F
w:assembly	?J<LR]
w:assess	UC;I?[
w:assessment	GF>:_V
w:assistant	LM9NKi
w:association	KIDKaM
w:assurance	M@QW>P
w:así	P^OJ6L
w:atención	D?AJDh
w:atm	7GHLEl
w:attach	dI@GRQ
w:attend	T?'>YX
w:attention	@GVGVM
w:attiva	EJa;=T
w:attorney	[LfKD9
w:auch	2;R6/i
w:auction	CH3INi
w:audition	@LCLZM
w:auf	Q3XM6U
w:auffrischung	@G?HZP
w:aufhören	GLUa:A
w:auntie	7GAKdC
w:aura	?b>HOH
w:aus	"7fU2Y
w:ausgabe	=?OJ>[
w:ausgeführt	@I@MHh
w:ausgestellt	BKENCi
w:aussi	:>K@^O
w:australia	?MNL@c
w:austritt	:HAb=W
w:auswei	MLeJF<
w:auszahlung	"5/C1~
w:author	;ICL8n
w:authority	TKfJK:
w:auto	?RJg4M
w:automatic	)h1@>V
w:automatically	DM?d=T
w:automatisch	TOU:WC
w:automática	HJZaH8
w:autopay	%qaA<0
w:autr	I>?<8f
w:autumn	E:T[5S
w:aux	JLM8FZ
w:available	L>VA=V
w:avant	Q0R[Y>
w:avanti	EMb?EE
w:ave	aLeLF5
w:avec	_7BL[D
w:avenue	ENGNFd
w:avez	NW?URI
w:avis	I?X^7F
w:avise	9KRCi4
w:aviso	?:Aa.f
w:avoid	OAPcS;
w:avon	;C7EX_
w:avviso	W>G@6_
w:avíseno	9M8hN=
w:award	F@RDMW
w:away	H7OGPY
w:año	GRHi.M
w:años	QKaD0K
w:b	F3d;[D
w:baby	?@.ECq
w:bachelor	?KAM?h
w:back	39T=jV
w:badge	J;j94B
w:bags	;M8L:p
w:bail	A>WN1V
w:baja	R9a^5@
w:balance	WDYF9S
w:balie	WHR<OM
w:ballot	2G,EjL
w:bancaire	@MYIDS
w:banco	EaI63X
w:band	lD<I+C
w:bank	]Z7==O
w:bar	N>;=L^
w:barca	?IaT9=
w:barcode	/M=NDo
w:barn	HJCI<a
w:base	4>NA8m
w:based	ZL4NHh
w:basic	?IZG]?
w:basta	:SQj+7
w:batch	:G<I=l
w:bath	:I]K9U
w:battery	@GaIX>
w:bay	2^JVPP
w:bb	AMCNKe
w:be	aJUDJE
w:beach	AJTM?Z
w:beantragen	BIU=F[
w:bear	VI0HM]
w:because	>U_SBM
w:becom	[FSH@I
w:become	5FdEVJ
w:bedarf	EMaDKF
w:bedingungen	JJ=YE^
w:bedrag	]J)5-a
w:bee	RK<If<
w:been	DAAJJk
w:beforehand	bL[KG:
w:befristet	9HT;-^
w:began	Q?1F>p
w:begin	;:XMRV
w:beginn	AaX@RJ
w:beginnen	]ZCHY:
w:beginnt	=GBH?h
w:begint	C@IEdC
w:begleichen	vFW?E*
w:beglichen	=KAFDg
w:begonnen	A?Q[?T
w:begun	VCMG>Q
w:behandlung	ALFNKd
w:behind	LAf@MD
w:beim	@>EL]M
w:being	b5ZN%D
w:beitrag	4P<A>o
w:bekommen	0HC@Wg
w:bel	=F8VAd
w:belastung	?=IMJg
w:bell	_I?H8I
w:bellinzona	aG8F@Q
w:below	Qa4XSB
w:benefit	C=dE7N
w:bent	)UMYaA
w:bereit	;DWH>_
w:bericht	EE;>4p
w:berth	iCM[69
w:bescheid	U@?S]@
w:besprochen	K@?FaQ
w:best	4IAE:j
w:betaal	mIAQ54
w:betaald	a7SC+I
w:betaaldatum	N:BEEY
w:betaalt	jX17H?
w:betal	KZcB3?
w:betalen	a7PHBH
w:betrag	[d13K@
w:betreff	AHGKFc
w:betrifft	EG=DCg
w:between	AF0HZf
w:beurt	??:Hg=
w:beyond	0GjC0B
w:bezahlt	2>VR9m
w:bezwaar	=G75_]
w:bicycl	7L:Ll<
w:bicycle	<KEIaX
w:bien	i4,9GP
w:big	=L<KFh
w:bijna	CBcLFE
w:bike	8WVD^J
w:bilbao	;B?H>l
w:bill	dE<F<T
w:billet	;@>?aX
w:bimestre	DMENLd
w:binnen	]6SOT?
w:bins	;C5J@q
w:bird	PD9K<a
w:birth	?LBMRh
w:birthday	AGUF,[
w:bis	D;TQST
w:biscuit	FHZK=[
w:biscuit's	BJELAd
w:bisogno	ZXTS<A
w:bit	[F]CS=
w:bitte	a;:Qb8
w:bitten	^E?<_1
w:bizum	gB;:;M
w:black	;H?H[S
w:bleiben	9Hi72H
w:bleibt	P@DPLX
w:bles	bZ;JD?
w:blijft	QO^?/K
w:blijven	?EaR3H
w:bloccato	=P4EVa
w:block	:D[D[L
w:blood	6B3DaW
w:blue	ZAR@CN
w:board	A?/Ba]
w:body	KJ=GaK
w:boiler	P:H@NX
w:bolletta	FW?KE[
w:bollettino	g?5E;L
w:bond	N7VF1V
w:bonifico	a<6:5V
w:bonu	.BB@Xg
w:book	V=H?VO
w:booking	<L9K]M
w:booster	9FODfA
w:born	AH>IDo
w:borrow	TGY=<M
w:both	aDN@c3
w:bottl	<J@GOb
w:bought	S1KCH[
w:bound	4N4aUR
w:bowl	MKVD7Y
w:box	1OsZH>
w:boxe	0ATEYQ
w:boîte	[R882c
w:branch	6BCFVn
w:brandt	SI>LF^
w:bras	@IDK7l
w:brauchen	LOH[a3
w:break	:?EaeD
w:breakdown	>EkFH:
w:breakfast	OG5IMY
w:bridge	6D>G>k
w:brief	-=RIMb
w:bring	f734bD
w:british	7CLFXb
w:broadband	C^ZH8P
w:broker	X<7EaN
w:brother	7LDJ8m
w:brought	NB;HP[
w:btw	=MFH>d
w:buchen	Wl6XB"
w:budget	>K@NFm
w:build	T@PF7P
w:builder	HL0E;n
w:built	;J8I:p
w:bulb	SKCL?Z
w:bureau	iI:D4Y
w:bureaux	GK=XA]
w:burial	VNfNM:
w:burn	=HDM:n
w:burst	5J5IZ[
w:bus	K1QNCY
w:buse	=H?G:k
w:busines	cAKB:I
w:but	TC9A8i
w:buy	5@I>7k
w:buyer	NC4F]S
w:büro	OHV=4_
w:c	VBK64^
w:c'est	VPGd-H
w:c'è	;IQa9M
w:cachet	BKQa;G
w:cad	@TDMMY
w:cada	989?8s
w:cadeau	TAAB2i
w:caduca	57a@8M
w:café	QE5AfF
w:caja	P@P<;a
w:cake	LD6H,f
w:calai	7JKOGk
w:caldaia	GKd=Y@
w:caldera	FE<J:i
w:calendar	^@.@QM
w:calendario	HH@K@i
w:calendrier	;GCHEi
w:california	EOGOAh
w:call	^BGU?M
w:calle	AKMI?a
w:calçotada	:D@In3
w:cambia	:U^O?@
w:cambiar	HMCNEc
w:cambio	KKGKa@
w:came	:A-G3~
w:camp	8@*AgK
w:can	O?HJ[M
w:can't	?>c6j<
w:canada	H>a:7N
w:canal	;DCHZW
w:cancel	7P4s^7
w:cancelaremo	uKD7=,
w:cancell	N6BR4d
w:cancellation	IA'bTM
w:candidat	TN@KAV
w:candlelight	>H?E9j
w:cannot	WHpB01
w:canone	Bf3=1V
w:cantidad	kJ@HA<
w:cantine	SG?C<V
w:cap	HNUO_?
w:caparra	IaFE@T
w:capital	A<<GFh
w:caption	IcJ^I3
w:car	2T[UaG
w:card	FTXJ:Q
w:cardio	LLKLGa
w:care	E?g8FI
w:caretaker	HL=CaO
w:carga	3k3<7Q
w:cargará	aS=D?G
w:cargo	AaU:JE
w:carico	JM?KDc
w:carnevale	KJ@J^I
w:carol	4GU?=h
w:carri	>P>P[[
w:carry	>BgfP5
w:carta	,xK>'G
w:carte	DLT*JY
w:cas	9JC0Qi
w:casa	2A87pL
w:case	J81c7a
w:casella	GLb@GE
w:cash	n8+<"R
w:cashback	8HAOLk
w:cashier	YK9I6Z
w:caso	3YTOXB
w:cassa	ZEP;ME
w:castle	BL^I>I
w:ce	@PMKNW
w:ceas	7CuC>.
w:cease	0B{I7(
w:celebrada	DJENJa
w:cellar	;H9_>T
w:cemetery	GJFI?_
w:cent	;FFV8g
w:central	WAPSU@
w:centrale	:Bi>/I
w:centre	:GB<Im
w:centro	<B8DV[
w:ceremony	>K@MXU
w:cerrada	DH?I?h
w:cerrado	>D8B<l
w:cerramo	_E:K>R
w:certificado	CLBa?W
w:certificate	2Af=KN
w:certificato	DHJH8a
w:certify	7J?K?o
w:cessera	G?bA?E
w:cette	dJ0IPB
w:chacun	>j9C@H
w:chair	IE9GTW
w:chambre	DK;J^L
w:chang	;OM2gV
w:change	638<{G
w:channel	W?YFBH
w:chaque	4U78[c
w:charg	AlBX/N
w:charge	dL=S=H
w:charity	@I4Ie]
w:chat	7I?CZd
w:check	MFK:Aa
w:cheer	9FHJAk
w:chequ	^b;AT4
w:cheque	bL:9HK
w:chez	*:9MYZ
w:chf	YYV78E
w:chi	%7KY;e
w:child	YA.MOP
w:child's	UFXG>P
w:childcare	VLbLC=
w:children	>HTKCY
w:chimney	;JA>@i
w:chinese	JM=MaG
w:chiude	=RhA.C
w:chiusa	8J9F;t
w:chiusi	JJCKDb
w:chiuso	AE6F6u
w:chiusura	DI;J;i
w:choir	YGYG8I
w:choose	&>a8k5
w:chp	>HEK:l
w:christma	MX/@)e
w:church	QH:J<Y
w:chèque	_S.72O
w:ci	ZP;HVN
w:cialde	IJbJ?E
w:ciclo	ILaLFH
w:cierra	79c<2S
w:cimitero	HN9H2r
w:cinco	7?[?8W
w:cita	7;?DCm
w:citation	ZNaIA<
w:citizen	UM@CaA
w:city	>E6J<r
w:civil	BJALaE
w:claim	0OL9hW
w:claimant	CF@CV[
w:clas	A9W9QS
w:class	]H4H8^
w:classe	>G?ANa
w:clause	NHKL>X
w:clean	NBEI5c
w:clear	m:9:5J
w:clearance	0GIHAd
w:clerk	YH6D-d
w:client	a?NQED
w:client's	@N;NFj
w:cliente	@DOHKY
w:clinic	-C;CZa
w:cliënte	>@^C8O
w:clock	HK;J^O
w:clos	S=MAPW
w:close	V9NhU7
w:cloud	:AhC6B
w:club	E7LUYP
w:club's	AKaLDI
w:clubhouse	NH;IhC
w:co	[9QDYA
w:coach	U=*5J[
w:cobertura	R<aB7Q
w:cobran	aD=N=V
w:cobrará	2^OH?R
w:cobro	X_<DC=
w:code	<8R8TZ
w:colin	FI=J5j
w:collect	Lx+AS:
w:collection	TW?9DT
w:college	gGaH2:
w:colour	3ITD7i
w:com	H?X=PO
w:come	VVZ=LD
w:coming	P7[JRK
w:comité	DGFYg6
w:comme	N_KTS>
w:commenc	/AUF=^
w:commence	8E9EYa
w:commencement	?H8LBr
w:comment	6J0@rC
w:commission	2CCE?l
w:committee	MD08Z]
w:communication	cD:B:P
w:communion	HMLODb
w:community	:G@HX[
w:como	QURU"L
w:company	ED3>7v
w:compañía	EEAU8b
w:competition	>KBGXT
w:complaint	OI:I;d
w:complet	-A]G1a
w:complete	SG4;^J
w:completion	YCRG=M
w:compra	<DX>@V
w:compreso	V@NhF0
w:compri	<F_Ca9
w:comprobante	:G?A_U
w:compte	Mb9U5G
w:compter	:BKA[V
w:compteur	EE;@]T
w:comune	<DQB<g
w:comunidad	XYTE:J
w:con	>Oa;PS
w:concedida	/DaHIj
w:concern	7M>JBq
w:concert	A@5DLf
w:concessione	BFdG:E
w:concierto	JHGIaB
w:conclud	9EqD=3
w:conclude	AHaHBF
w:concluye	A4cB@F
w:condition	BCT>Ia
w:condizioni	BU9WBb
w:conexión	7I[LN[
w:confermiamo	DF=Jg?
w:conferr	?I>L?f
w:confidential	BH7IAm
w:confidentiality	HMBKLd
w:confirm	OB#D_[
w:confirmation	>E@E<i
w:conforme	==2LOg
w:congé	9FRL2_
w:connection	AGWK@a
w:consegna	DC=J=j
w:consent	2Ka:aD
w:constaté	eCEI;F
w:consular	dLBIZ2
w:consult	=LaKAV
w:consultation	NJ7J=d
w:consumer	=NKIaR
w:contact	/GLIU^
w:content	?BLFN^
w:contest	VN;<_a
w:continu	:IFX=a
w:continue	YEcVS*
w:continuou	>I7HFm
w:conto	'e'R*a
w:contract	5@jQ6K
w:contractor	7L;>8k
w:contrario	0SbNS;
w:contrassegno	BK^I9N
w:contrat	X<]N/I
w:contrato	C7^PLI
w:contratto	B@aOBM
w:contribute	?H>I^P
w:contributie	jE:U?5
w:contribution	a@/B5R
w:contributo	3JINGn
w:control	;X:HYc
w:controllo	G7/;bU
w:contrôle	6Ag5KD
w:convenu	XHaE>G
w:convocazione	>LALHc
w:cook	BE?J^I
w:copertura	9TZ4RF
w:copi	BG6BlG
w:copia	DGP4aH
w:copie	;FPN[K
w:copier	@LLCVZ
w:copy	1CG@W^
w:corn	MK@M:f
w:corner	XEEJ<Y
w:cornwall	IOJNIa
w:corporate	OJ@IF]
w:corporation	^D4G?Q
w:correction	IH;Gk8
w:correo	/GRg>D
w:corriente	?E_>TG
w:corso	VKk4%;
w:corte	=G@I:m
w:cortesia	WI?Ia?
w:cortile	GICId=
w:cosa	h]PCJ.
w:cost	aH2@FR
w:costi	DH8a@^
w:costo	6[SAJN
w:così	5C4SQ]
w:cotisation	5aNGES
w:cottage	eHGK@E
w:cough	dLTLY6
w:could	l@"<>R
w:council	1AMACl
w:count	]?->ZL
w:counter	l<M?W1
w:country	=LaHDL
w:county	JCOH3^
w:coupon	Q?(CEo
w:coupée	GH>H7n
w:cour	4@h?[>
w:courier	3G;J:r
w:courrier	:AGf8P
w:course	'AND_X
w:court	T;XCSH
w:couvert	QF[78O
w:cover	IIgM>A
w:coverage	F@h4N:
w:cr	<<KMHk
w:crack	QJcKG=
w:crane	CNEMBa
w:crat	<K4_ZD
w:credit	:3cC@a
w:credito	C^aC:K
w:cros	aKIJ=M
w:cross	1H=H@v
w:crouch	IJFMHd
w:crown	*CPGeF
w:créneau	LLKLGa
w:cs	;K4J?n
w:cubierta	=IeF<C
w:cubre	3L]=AQ
w:cuenta	aj()GD
w:cumple	CDhBF?
w:cuota	Sc12,Y
w:current	D<_BIN
w:currently	IJEMHa
w:curso	T?]CY>
w:customer	K<VA2Z
w:cut	h;"9UT
w:cutt	NJAN:_
w:cycle	9?<HIl
w:cylinder	YL=L<X
w:d	9:Z>*a
w:d'accordo	EC@D4l
w:d'auto	9J<:iA
w:d'eau	?FXI]E
w:d'effet	@I9MAp
w:d'envoi	?KEKBf
w:d'hiver	GJNL=c
w:d'ici	e1GWM:
w:d'identité	AJZBc4
w:d'office	<KSa@B
w:d'un	QVKVU@
w:d'une	<K8CXa
w:daar	CGB>aR
w:daarna	5Tn6R;
w:dafür	AI5TVV
w:dag	2WR7aJ
w:dagen	RCdF=>
w:dagteken	GF=KBm
w:daily	1I1DRs
w:dal	<JEUM]
w:dall	IIBD?f
w:dalla	6f=C?Q
w:dalle	=CJPTS
w:damit	>THET[
w:dan	RFiI_+
w:dana	BJALCi
w:danach	8R^]E1
w:dance	AF=GAl
w:dank	6EBGEm
w:dankend	B@IMLd
w:dann	^HU_H.
w:dans	[;N[-M
w:darauf	CKHf<B
w:dare	@FL?aF
w:darin	8M<@Fk
w:dark	:?jA@<
w:das	LSVU?I
w:dass	V=@WVK
w:dat	HWR^"P
w:data	;_T>2W
w:dated	IF?F?l
w:datum	J8NWMU
w:daughter	EG9I?l
w:daughter's	TL>MG]
w:davon	^C;]<D
w:days	ZCR=MK
w:dazu	AQ:ILc
w:dd	WA<K?^
w:de	OLI>RY
w:dead	-@oJ:?
w:deadline	O2%NhE
w:deal	6;U?3_
w:dear	RJM:>X
w:death	=L^KIH
w:debe	f?PP*D
w:deberá	ZFR?a4
w:debit	I~7=6/
w:debt	gD6Ca5
w:dec	=IFM?n
w:december	BDA]=a
w:decide	CL8@9h
w:decir	?AI[6[
w:decision	*F<=Jr
w:declan	dFD@JN
w:declar	EK<MHe
w:declaration	>HPDbJ
w:decorrenza	=AUH3a
w:decreto	DI@MAd
w:deduct	Lh<KCD
w:deductible	<IODCa
w:deduction	^91C1O
w:deed	KH=BH_
w:defendant	<J:G9l
w:degree	>J7F][
w:dei	O:37[a
w:dein	@HC@8j
w:deine	;D557u
w:deinen	;SQ??_
w:del	G2QEQ]
w:delay	:K8LXj
w:delet	;HZJH]
w:delhi	CIHMHd
w:delinquent	i:0E?E
w:deliver	AA@SSZ
w:deliveri	>I>K>l
w:delivery	J=KA'k
w:delle	R=6UYS
w:dello	KH^A;V
w:dem	]ATE0V
w:demand	iG>H@?
w:demande	:RR;aE
w:demandé	:UFB<d
w:demeure	aCCFCO
w:den	OVX>XB
w:denise	bIC@Z@
w:denn	:DSc2H
w:dental	>CWF*a
w:dentro	AIN:WX
w:dep	@?AN9m
w:depart	7IIK^M
w:department	QH3DQa
w:departure	6F6IO_
w:deposit	f<AC/T
w:depot	CK:KMj
w:depto	@IUHBT
w:depui	1A,V3v
w:derecho	DHaJCE
w:dernier	T7ES@Y
w:dernière	C:_G;K
w:derrama	ge4F7*
w:des	J:=JU[
w:description	5FGJJr
w:descuento	8THA8a
w:desde	>N=V<e
w:desea	?JYW=H
w:deshalb	TIf=5:
w:desidera	9DcBKP
w:design	CLEMCa
w:desk	^@aO;@
w:despué	G9Z]0F
w:detail	@BX@YT
w:detalle	:G>AaT
w:deux	W?_G<K
w:deuxième	[]:F>F
w:deve	XBa_(C
w:development	>M[JCQ
w:devez	cI>CGH
w:devi	9H7FXi
w:devic	?EVHDS
w:device	@?cMNF
w:devolución	OA:DaK
w:devuelto	3?=LKs
w:dex	HLCGJa
w:deze	?<KTTT
w:dezember	CKC@^R
w:diary	WM8IZP
w:dica	:FKZQ?
w:dice	:ASX5W
w:dicembre	NX=A?T
w:dicht	BH8E8q
w:diciembre	=O8>Xa
w:did	'G'A5~
w:died	BLEMEg
w:dienst	:H?M?o
w:dienstag	9A3@cI
w:dient	kI]A;3
w:dies	A:o[73
w:diese	RDa>OA
w:diesem	=Y=?Ua
w:diesen	VKK>d1
w:difference	X^?J8C
w:dinner	<=2ETe
w:dinsdag	PB3=aO
w:dir	8G[?BW
w:dire	ZI][<3
w:direct	"u<?TX
w:director	aL=I_C
w:dis	@Je[47
w:disappear	-7XD[I
w:disc	EJeMF=
w:discharg	QF3F:l
w:discharge	VF->aL
w:disclosure	BK>GFk
w:disconnect	<HZLHO
w:disconnection	uOGLI-
w:discount	^=M>3M
w:disdetta	NJF]9T
w:disdetto	SKa=GL
w:dishwasher	=K@LAh
w:display	=KQL<d
w:disponibile	eFJMBA
w:disregard	"KBE>~
w:district	4E6B+w
w:dit	]DRT@D
w:dividend	-LELCt
w:dni	<G]<TK
w:do	ZRNSW7
w:dob	8C3H:}
w:doc	>MJNMf
w:doce	BA@c?N
w:dochter	TFTJ@Q
w:doctor	<KHLRa
w:document	3D;CeT
w:documento	HGAJ<f
w:doe	TD7[Y@
w:doen	Z889TU
w:does	cFa?,A
w:doesn't	[IQ@ZC
w:dog	@JSH<a
w:doing	;M=NJm
w:dollar	]DFD+R
w:domain	JR[::K
w:domanda	>LU;aE
w:domenica	ND27hD
w:domiciliër	9n0A4F
w:don't	K:D^KV
w:donation	4YAI7f
w:donderdag	6;:AhA
w:done	<8K;Mf
w:donnerstag	HO<N=i
w:donné	@Gf2?P
w:door	NH;KKa
w:dopo	06aXDJ
w:dort	KMDLCc
w:dos	_M7D9a
w:dose	(8N?gK
w:dossier	5@P?]^
w:double	-B0Ca[
w:dover	7JKOGk
w:down	Y:T;NK
w:download	>KbDX6
w:dr	M::?Qa
w:draft	eX2<T;
w:dran	YB4@Sa
w:drauf	UIY@;P
w:draw	X<IDIV
w:drawn	c;8KCJ
w:drei	K8e@_?
w:drie	W;_=8L
w:drink	.GMB5n
w:driv	9Ed>YD
w:droit	N:TO1U
w:drop	Y?FFVJ
w:dropp	Q@PH:U
w:dry	.@W@NY
w:dt	Y=9G4W
w:du	CBAIFm
w:dublin	AMJM2o
w:due	Y;IB_H
w:dues	][2?'L
w:dura	?DaP3N
w:durante	DI<I>k
w:durarán	EI>I@h
w:durata	9Bv;63
w:durch	DDZ]B=
w:durée	BCT98[
w:duty	VHDA<W
w:dwarka	AHHLHe
w:dès	9QL>US
w:débito	8n2C=<
w:débité	3lAaB1
w:décembre	H<8BgE
w:défaut	WBb_70
w:délai	UQWP4G
w:dépense	ILEMLa
w:déposer	bDO@[;
w:día	HFXU<R
w:días	H9g?0N
w:dürfen	fGYA](
w:each	hZ7CI>
w:earlier	@CX>J]
w:earliest	CH3CW^
w:early	'BBBSl
w:earn	+B^F8V
w:east	D9HH6l
w:easter	<GO?P^
w:eat	AK:FJg
w:ebenso	DOFDKb
w:ecco	bE>LDL
w:edition	>EDLGf
w:ee	8E<E6p
w:eee	CIBKAg
w:een	4:QTQX
w:eens	AH@BaJ
w:eerst	=d;B6U
w:eerste	^_I8W6
w:efecto	=>=95u
w:effect	8@^?1T
w:effective	H?IC>b
w:eft	aB>J5I
w:eight	:EaBB]
w:ein	VYAa7D
w:einddatum	76v?1.
w:einde	?@gYW&
w:eindigt	0?]=?Z
w:eine	W:=CGa
w:einem	DIU?IU
w:einen	INOW+Y
w:einer	XDbL>6
w:einfach	aZXK7A
w:eingang	hD7Q=F
w:eingegangen	DG;K:j
w:eingehende	>HKLLd
w:eingeht	fIBY=2
w:eingezogen	Qd5CE;
w:einlösbar	:A_@5O
w:einmal	YF;FC_
w:einschließlich	VC@aN;
w:einspruch	?N:?p/
w:einverstanden	QI@d?>
w:either	RB_@BI
w:election	8HOJ6a
w:electric	RH<K7l
w:electrical	EKQM@a
w:electricity	E>]@IO
w:electronic	9ISO^N
w:elke	UDd78H
w:elle	5Zg@-H
w:else	QG[.HR
w:eltern	6H?G6l
w:elternabend	AG:I_J
w:em	M8R>4[
w:email	.DYaaK
w:embassy	aKAG:L
w:emergency	4DAJEs
w:emi	YR8I>M
w:emisión	<G;J@q
w:emissione	@E9JBk
w:emitida	GLAKLc
w:empieza	];RT[?
w:empiezan	GF>HMa
w:employ	WM@LEX
w:employee	=K<FGm
w:employer	#I>?<~
w:employment	=F]>9S
w:empti	aG7Ea@
w:empty	FC^9CU
w:encaissé	6JLOMk
w:encore	:BKDT^
w:end	J?X_/P
w:ende	HGe>5F
w:ended	:C0>9{
w:endet	F3YWGG
w:ending	>be>:@
w:endorsement	BK=MEj
w:ends	,6vA1C
w:energy	aN=A3X
w:enero	Qe19,Q
w:enfant	IL[He9
w:engineer	#=K<hO
w:enjoy	+A[B/k
w:enough	Ha9d4N
w:enrol	HL:AZY
w:enrollment	BH@E?j
w:ensuite	CaXB@L
w:entfällt	?<9C[a
w:entgelt	5C<GIq
w:entitl	-EhI;N
w:entièrement	IIBKCg
w:entra	;=NC9^
w:entrada	>?1[_G
w:entre	..(=a^
w:entrega	EI8Ya@
w:entretien	6AL>cF
w:entri	aDP=a3
w:entrichten	gI;G??
w:entro	h78aa-
w:entry	]@V@BH
w:envelop	HJ8J3g
w:envelope	nGUBR(
w:envoyé	AJ@I=j
w:equal	dFDG^8
w:er	^I<SHL
w:era	+4/9-~
w:erfolgt	;WCC^R
w:erhalten	A;X88a
w:erinnerung	CDEDEa
w:erlischt	AFe_F1
w:erneuern	EW8CFc
w:erreichbar	GKCC@e
w:error	:H7Cc_
w:erst	;X<a;^
w:erste	Jg)A9P
w:ersten	eXBE;<
w:erstlaufzeit	HK]:IM
w:erstmal	;bf6C1
w:es	JBSbHH
w:esa	3:aP;X
w:esce	GC>J>j
w:escrito	C?RMRR
w:ese	Y=?J_J
w:espace	<ENb4G
w:espera	WGa>a1
w:espèc	ZGFC>R
w:essensgeld	;bGHCH
w:est	9@ICNh
w:esta	W?QLHO
w:establish	@I9NGj
w:estar	ZFMAa>
w:estará	DGCG?j
w:estate	VI?J9Q
w:este	A>1bcH
w:estimat	1E<EUb
w:estimate	0J)CUq
w:estudio	.@=GBu
w:está	2:b6>a
w:esté	HB:PRY
w:et	H[SDb<
w:etwa	9B<B6n
w:eur	sG"<:C
w:euro	hdIC'>
w:evaluation	CMFMFe
w:event	9JEI]Q
w:ever	HEKG5_
w:every	JZ?;L[
w:everybody	9B_9/j
w:everyone	KF7D3i
w:everyth	LF6>3n
w:ex	/H4E=u
w:exam	K@MAZI
w:examen	@GaFYA
w:examin	ALDGGd
w:examination	]D3D^F
w:example	"9aW%i
w:except	JM:LTa
w:exces	b?5GEJ
w:exchang	;G7KCn
w:exchange	5@2H9v
w:excl	7IHJIc
w:execut	=IKJAd
w:execution	BM@NLi
w:exemption	9FmIE;
w:exercis	2K.HAu
w:exhibit	JK8K?j
w:exhibition	UK/I<k
w:exigible	l<?IC8
w:exist	DKaMEN
w:exit	7BaRWF
w:exp	&0t:.9
w:expect	U98;'e
w:expens	@MLONb
w:expir	4<f@5Q
w:expiration	)=j>9D
w:expire	<6a@[@
w:expiry	"?qA;C
w:export	CMFNNb
w:expres	=JAJGf
w:extend	OEeB7A
w:extension	LHYGd8
w:extra	P6D=M[
w:extraordinaria	VG?KGY
w:eye	JJ5KaZ
w:eén	YBTX8E
w:f	K:I=RX
w:fa	RQ=?UT
w:facciamo	DC9HQ^
w:factura	H[(Ue>
w:facturación	?I7H]W
w:facture	CD=DUf
w:facturé	.EKP]W
w:facturée	KMEMKb
w:factuur	KGRE;]
w:factuurdatum	EEEKEd
w:fail	I?VTTJ
w:fair	4=>ETl
w:faire	aK'KYC
w:fait	0MH9Dl
w:fall	h7[C1<
w:famili	PL<LJW
w:famill	dEBA?A
w:famille	EERA;Z
w:family	K<Z@IV
w:far	0Fg[5D
w:fare	a?JPO?
w:farm	<GGFLf
w:farmer	OG@KBX
w:fast	9I@IX^
w:fattura	HFWU6S
w:fatura	-CCJAs
w:fault	8MUJ?_
w:faut	cH_:<.
w:faute	OGV?_F
w:favore	3<78q@
w:favour	_HUK8L
w:feb	eKEMI?
w:febbraio	^Z]W?1
w:febrero	OaPKD@
w:februar	UfQIA:
w:februari	Wb8IDB
w:february	aFYF9>
w:fecha	Q<CPGX
w:fed	8KFNKl
w:fee	j[7K.H
w:feeling	:M4s37
w:fees	{;D?";
w:fell	8FAIOi
w:femi	PIDJAb
w:fence	7C8E8m
w:ferme	YE;FBY
w:fermé	EHSJ>^
w:fermée	GGCLEh
w:ferry	II2@6n
w:fertig	;C7XCi
w:fest	]?JDXC
w:festivo	EB4E>n
w:fetch	=BYFWT
w:few	<KNJ>c
w:fibra	9GbLIH
w:fibre	T>6I>d
w:field	5EOFVT
w:fifty	<IXJEY
w:figur	;IFIWe
w:figure	][>HED
w:fila	6^IS2W
w:file	OXJ:VM
w:filed	0HQE^Q
w:filiale	@I>Z>Z
w:filing	HH1Hi9
w:fill	J@SEn7
w:fin	C7WJ_I
w:final	[AW:MH
w:finally	DL@_?T
w:financial	>KQLLY
w:find	TBR9AV
w:fine	l=87>G
w:finisce	=VuA6'
w:finish	8:m="P
w:finit	E>q99:
w:fire	8DaG1O
w:firm	PINI9S
w:firma	k9,SCA
w:firmado	XIM>[D
w:first	YW8>=Z
w:fiscal	AL?MIh
w:fish	QHd;LC
w:fissata	G@DDbF
w:fit	[GcDA>
w:fitnes	DMALFb
w:fitt	=A*C)w
w:fitter	HI7KY]
w:five	LF:TYQ
w:fix	ZBcC4>
w:fixed	<Aq<M>
w:flat	9A_;[H
w:flight	5FRIQW
w:flood	>IGI>e
w:floor	;A-EHp
w:flower	>L;KVa
w:flu	=L9JbQ
w:fly	8?^=aE
w:flying	ZD<J;T
w:fob	7GeKBH
w:folgebeitrag	BK=LFh
w:follow	S=8>Ad
w:fond	eD;B9I
w:food	;=QEXW
w:force	1B_@0R
w:forecast	UH:E=W
w:forfait	3A;JFr
w:forfeit	LHcG8?
w:forget	MEKG,b
w:form	6@PJhH
w:forma	8UCW5_
w:formule	@T[T7K
w:fort	@IaF;P
w:fortnight	O_XI=C
w:forward	;D:C]Z
w:found	e7BW)I
w:four	G:^IPN
w:foyer	WE?>3b
w:fr	R^%Ne>
w:fra	HHCK=h
w:fraccionado	b]NNM4
w:frai	J>LHaL
w:fram	7D^H<J
w:frame	aKiME/
w:frau	?@@@X_
w:free	2LR4If
w:frei	;9TH5f
w:freiburg	@J?MFf
w:freitag	WC7T]E
w:fresh	8FhK4D
w:fri	[:IF[<
w:friday	W9VOOG
w:friend	+DgP-S
w:frist	_?XD2F
w:front	fEOE2J
w:frost	YEJG;T
w:frozen	TIMH8W
w:frühesten	EJR<=a
w:ft	1DYH9V
w:fue	9Q3?=j
w:fuel	PEIG4Z
w:full	O<[MWD
w:fully	/KLIC^
w:fund	^1X9+P
w:funeral	IC6C1f
w:further	MJn8=C
w:fx	AHIMJe
w:fällig	gJW;Q(
w:fälligkeit	V/VB2N
w:fälligkeiten	h>GFGE
w:février	<JSAOZ
w:fête	]KIK;]
w:fünf	>IYJDU
w:für	LSQO>Q
w:g	4ATD6e
w:g'day	7J;KCj
w:gaat	TaCH>M
w:gal	>JCMEh
w:game	IC?H8e
w:gap	][/GYV
w:garanti	VQXH7J
w:garantie	6>o?4<
w:garantiert	<G5@?m
w:garantía	=?VD9V
w:garanzia	>BVA>X
w:garden	=;A<.n
w:gas	O/@AOa
w:gasto	Y:1=cH
w:gate	S@]<"V
w:gave	?CXD/a
w:gb	;<j@/C
w:ge	TEJP6[
w:geb	CF?MBl
w:geben	RFV_D2
w:geboren	GGEIDb
w:gebucht	<JINFg
w:gebühr	EU;R8a
w:gebühren	N;GGIX
w:gegenstandslo	?M>??j
w:geht	GMnTB3
w:gekündigt	GDQO@U
w:geld	yOB"+?
w:geldig	BEP:6]
w:geldt	6@F98m
w:gelieve	WGaAX1
w:gelöscht	8H[G>T
w:gemaild	6DAMHn
w:gemeente	N>5>Sa
w:genannten	=aPHBV
w:general	7HGJbL
w:generat	KIAF;g
w:gennaio	cBAMID
w:genügt	5I1fW?
w:geplaatst	??Y?=X
w:geschlossen	5B_=JP
w:geschrieben	<H9HEk
w:gesendet	GI?G;i
w:gesloten	<=:C)z
w:gestione	EH9]:Y
w:get	G;?4Td
w:gets	rFX<E0
w:gett	J>PF_F
w:geven	aE8DSJ
w:gewohnt	?eLLK<
w:gewoon	Ob[EI;
w:gewähren	fNLNM9
w:geöffnet	FK@J@c
w:gibt	QE5;Q]
w:gift	;T*78v
w:gigoptix	DNBNKf
w:gilt	Q9ZO&P
w:giorni	ITRP2U
w:giorno	>OXF6Y
w:giovedì	8@8T[P
w:girl	JJEM=b
w:giro	M;DMGY
w:gita	OG8>_G
w:give	[8ZaD9
w:given	Q>UM7T
w:giving	1YTYQH
w:già	a9O@%Y
w:glas	>HZE1Q
w:gli	b?3:7X
w:goed	BB6;4r
w:goede	DI:Z9_
w:goes	QaB?TL
w:going	Y4MB4T
w:gold	6>RC8_
w:golf	YIUWM=
w:gone	&>c8ZJ
w:good	S=j><@
w:goodbye	0GiJ>F
w:got	GUW<aD
w:graag	h@JGU*
w:grab	TG3B3a
w:grace	uB-a4-
w:gracia	M5:^<[
w:grade	:K3FdZ
w:grande	@C9H_M
w:grant	;:e>(V
w:grateful	fLFI:B
w:grati	/:41Rr
w:gratuit	JKCa;M
w:gratuita	8C67Ub
w:gratuite	6F34^T
w:gratuito	DH7?Nd
w:grave	ZL]ML@
w:great	YMAM>R
w:green	*Fj;JG
w:gros	4F8JEn
w:grote	?Da>F]
w:ground	_[1A@G
w:group	0HBG7u
w:gru	AA<A;l
w:grundsteuer	gC>H@E
w:gst	=XCY;Z
w:guarante	2EnD8:
w:guarantee	1EgF>D
w:guest	ADa@XH
w:guthaben	9DBHJj
w:gutschrift	RA>GC]
w:gym	>YdG?A
w:générale	?F=DSW
w:gültig	6EZ=4V
w:gültigkeit	JIdLH;
w:h	:5LEdL
w:ha	44@L3{
w:haar	E@SEZJ
w:hab	ZE@JEO
w:haben	HDMC;g
w:había	>JXCHU
w:hace	NaJ69W
w:hacerlo	6EXd6D
w:had	/P<UFl
w:haggi	ELHIJd
w:hai	]IRF@K
w:halen	Cd<E_5
w:half	iF(B[B
w:hall	>?F=aV
w:hamper	5^@MD_
w:hand	W;>VMQ
w:handl	=HaMBC
w:hanno	3IbD;R
w:happen	pW+=2E
w:happy	^J4J1X
w:harbour	R7TT.Y
w:hard	2J1s1I
w:has	JBL@@d
w:hasn't	fG4T1L
w:hasta	O1WXKH
w:hat	CIJ2?f
w:hate	[H^MK9
w:have	X@HNXI
w:having	[I3C]I
w:hay	><UI^I
w:hdfc	BLLNHd
w:he	L>C;ZU
w:he's	aB.DYG
w:head	SE@E8a
w:health	&W><iS
w:hear	>>JQ^R
w:heard	IFIC7a
w:heat	ZHME7Q
w:hebben	@LWQCV
w:hebt	:UB=XR
w:hecho	RI<F<]
w:hedge	8I7>Xe
w:heeft	S2TQ(U
w:held	T=3CQY
w:hele	8F?KU_
w:helften	eEHMF>
w:hello	MC^B5O
w:help	]>WE7D
w:hem	;=4=Vi
w:hemo	:CKGcG
w:henrike	JJ?MJf
w:her	a;BHDV
w:here	X=[;BL
w:herinner	8CSF>e
w:herr	;D9DaP
w:herrn	@DJDT]
w:heuer	YA]a8=
w:heur	AH@_W@
w:heure	AIbFf1
w:hey	JIT@aI
w:hi	WKN:LM
w:hier	^EMW1G
w:hiermit	[HV?b7
w:hierover	AAAJBh
w:high	CKEK;i
w:hij	:Q8B2p
w:hill	:JBLFj
w:him	<A5?Tk
w:hip	DNBMHd
w:hire	USa<<@
w:his	L>GVF[
w:history	/>6I]b
w:ho	5?]LWB
w:hoeft	CQL0Ib
w:hogar	8CBHAk
w:hola	?HUF=W
w:hold	R;b0PE
w:holiday	YF:A,]
w:home	E??@[]
w:honour	KF_E:I
w:hope	IB1B.p
w:hora	.?e8g5
w:hospice	Y;;GaF
w:hospital	_>aBO=
w:host	=<eF5G
w:hot	9ESD>[
w:hotel	g8*CQG
w:houden	6Ta>5N
w:houdt	]<a:8O
w:hour	,FFPTi
w:house	P>Q<cD
w:household	:MPK9^
w:how	ThGC_5
w:hoy	EI;PHa
w:hp	KL?LMa
w:hr	;KJGaJ
w:hrs	H@NCaJ
w:hs	9FQaZ@
w:htm	HLCGJa
w:huidige	IKaA<R
w:hull	BLGKCc
w:hundr	+IKK<o
w:hurry	[FBG>V
w:hut	RIQF^?
w:huur	MOJA8^
w:huurovereenkomst	GGIJ<a
w:hygienist	8H[JWI
w:höhe	Ka9V=P
w:i	OG]B3Y
w:i'd	nG>VI5
w:i'll	X?&S"a
w:i'm	T<"G#s
w:i've	NCBW+a
w:iban	?B@FSf
w:ich	dM:O9U
w:id	-CNAaV
w:iets	>^;KCW
w:if	XDGQb?
w:ignore	<D/C1t
w:igual	ba2c<5
w:ihn	Za[1I1
w:ihnen	F0@BOg
w:ihr	+Cg=KS
w:ihre	R7XJPM
w:ihrem	Ob=ABC
w:ihren	PCVYU:
w:ihrer	3TUKRM
w:ii	^U/F5M
w:iii	mQ?J;2
w:ik	b;A8OM
w:im	MCa;NN
w:immer	[Ga<8E
w:importe	QB-8VX
w:importo	Mj:A;7
w:impos	6H=J?m
w:inc	?GGKDk
w:incasso	Be:@U@
w:inception	YL4IEa
w:inclu	XJ:aCL
w:include	?L;L?o
w:incluido	>Z<A<_
w:inclusive	DJTe9?
w:income	:FOBdV
w:increase	@C@KHg
w:informamo	H5]<ZN
w:information	3aPB,V
w:informiamo	GHdKJ@
w:ingangsdatum	IIILAa
w:ingresar	gLDCD=
w:ingrese	aGBH<Q
w:ingreso	W@FIFV
w:inicia	D6^I@J
w:inicio	@B6CTa
w:initial	TL_LK>
w:inkl	D_MG<I
w:inleveren	8Bg3Y0
w:innerhalb	^?LTCF
w:inscription	9A8?R]
w:inspect	2EQE8i
w:inspection	(6]:MS
w:install	;<@IAo
w:installation	;I9F6p
w:installment	G7YKD[
w:instalment	jQ1F=B
w:instead	QL"=[a
w:instruct	kL>J?7
w:instruction	4JWi<=
w:insur	CF_A8I
w:insurance	>;i8;P
w:insurer	:FP;3i
w:interest	aEaB,J
w:international	HKTK5]
w:internet	4EGG@p
w:interruption	ADaEER
w:interview	;H0D[Y
w:into	>:RW>a
w:introductory	0DkJEA
w:inv	9HCKEr
w:invece	U@KT2Y
w:inventario	/@,@Wh
w:invit	<KOKE_
w:invitation	9H6CHp
w:invoic	XK?J?S
w:invoice	VB4H>^
w:io	.BB;Of
w:ip	?HLNLc
w:ipc	IGCFGb
w:iscritto	;AdKT8
w:isn't	T>aI/K
w:iss	?KSMFU
w:issu	3EQE2r
w:issue	IIGC>_
w:ist	K/]=]K
w:it	aCbEL;
w:it'll	-jIARQ
w:it's	KOa@VA
w:item	+AEFhU
w:itemiz	FNIM@b
w:iterra	FNDMLe
w:its	JKa=,T
w:itself	[W?Q2S
w:iva	/rJ43B
w:j	2F<I@v
w:j'ai	CHWJe6
w:ja	YYZ7/H
w:jaar	,KlU5F
w:jaarlijkse	>7QC?c
w:jaarnota	GF5HBm
w:jab	?HEDY[
w:jahr	YNN[2A
w:jahre	6>aR3N
w:jahresabo	GXcCG;
w:jahresbeitrag	Nh=V?3
w:jan	QCHI>V
w:januar	Ea[A?H
w:january	I>@HIa
w:jetzt	>Wd45M
w:jeudi	@E=DTY
w:jeweil	RaUK5H
w:jij	HC2UQ_
w:jo	;COK?_
w:joan	PF?KRS
w:job	3EUA6g
w:john	:NCMKl
w:join	@SE>&m
w:jonna	aIaLH@
w:joseph	?LCKTY
w:jour	PCACaP
w:journey	?I^IKM
w:jr	@IBLDj
w:judg	DMDNDf
w:judge	YL>HAP
w:judgment	9LFIZd
w:juev	@E?JeC
w:jullie	6<^2ST
w:jun	eB;F=D
w:junior	^D:H:O
w:junta	A6D?dR
w:jury	=HRHaJ
w:jusqu'au	E>Q]GN
w:just	<J^WVG
w:k	;0YA2c
w:kaart	RJRZW7
w:kan	B7G[]A
w:kann	3BL0bU
w:kantoor	]AJM3W
w:kanzlei	>H9_<W
w:karim	aL=LCW
w:karte	?VDOEa
w:kassenzeichen	WBDI?S
w:katja	DJDMk6
w:kaution	R?:C?Z
w:keep	lKa,F<
w:keer	aY4:KF
w:kein	aE;:9a
w:keine	5AHV;b
w:kept	LF9@aZ
w:kes	mG@NB5
w:kestrel	KJ7IPb
w:kettle	QI5L^W
w:key	U6X;a:
w:keys	4@l7WB
w:kg	RA5C7a
w:kick	a=@I?W
w:kids	??=J5m
w:kinderen	;FBJMh
w:kindly	TQP5^C
w:kit	cF:F:P
w:kita	:UGKCa
w:kitchen	PC7:ZX
w:kl	[I<K>R
w:klaar	>[6ZUG
w:klassen	<G7<Y]
w:kleine	DId=f.
w:klick	2ITXOI
w:km	=?@@Ob
w:knee	.JL_1[
w:knock	XEQG8O
w:know	<CRWc<
w:known	6FXKEV
w:kom	FIDG?h
w:komen	Q;U.?d
w:kommt	JA>PcF
w:komt	Q1>4eF
w:konto	]X8B/M
w:kontoauszug	AKFLHf
w:kontonummer	EMHNKa
w:kontostand	5H?MCm
w:kontrolle	>C8E_N
w:kort	BJ>DDi
w:kosten	[DPP5N
w:kostenlo	VG:YRH
w:kostet	YF7@Ha
w:kowalchuk	>HaJHE
w:kr	n209,;
w:krijgt	+T-6"~
w:ksh	gE8J/F
w:kun	UGSC]8
w:kundennummer	@IFMGk
w:kunnen	3EYSa:
w:kunt	A@QQEY
w:kw	<BKLMi
w:kwh	C<WG9_
w:kx	>IMLE^
w:können	H=KXXE
w:kündbar	>CaX=/
w:kündigen	T?Xh."
w:kündigung	3CMjC@
w:kündigungsfrist	EG:gED
w:kč	a74=4G
w:l	@TLD9a
w:l'abbonamento	?XLU8T
w:l'acte	JKHMBd
w:l'addebito	AYNE;P
w:l'agence	MF=WZA
w:l'amende	XJ@83_
w:l'an	@IWB<Y
w:l'anno	/U8bYH
w:l'année	Z<PJ,R
w:l'assemblea	HHDJd>
w:l'eau	GIAI7l
w:l'indice	AC<JCj
w:l'iscrizione	TI^HV8
w:l'ultima	3ab@4?
w:l'échéance	ZBe;E6
w:l'état	GI=G[W
w:l'étude	aC@I:L
w:laat	1;XYV5
w:laatst	4<4a2e
w:laatste	LF_]=?
w:label	JDKQa>
w:labour	2D_D5Q
w:ladi	aJdMC8
w:lads	aJTK;H
w:lady	VLRG>L
w:lake	?LCL>g
w:lamb	aH8K<T
w:lamp	6J;KY_
w:lampada	<BZX4Y
w:lance	LLKLGa
w:land	>A=AUf
w:landlord	a>E=.P
w:lane	NEOE0]
w:lang	M@2V,n
w:lantern	<K:C=k
w:laps	-=b;5R
w:lapse	2CaGBP
w:larkmobile	BE:IAq
w:las	39JPaO
w:lastschrift	,g<BBN
w:late	cJ6>.S
w:later	c>NSW0
w:latest	eAJFCF
w:laufend	;EaIEH
w:laufende	FDo:93
w:laufzeit	ADj<@@
w:launch	9C5KbY
w:laut	AHK[7W
w:lave	?ICD<d
w:lavori	4D5A5v
w:lawyer	TL9DWU
w:lbs	FKELDb
w:leaflet	IM9LJg
w:league	7IWI?_
w:leak	HGO@>_
w:learn	EJ6I^O
w:lease	<GbQCJ
w:leaseholder	^IHK]<
w:least	LEP>EY
w:leav	RM;UA[
w:leave	M[ChP:
w:leclerc	DIaJHE
w:lector	IK=KEe
w:leden	HI5U8c
w:ledger	ZI=JEM
w:leed	<I3GSa
w:leer	[F@CSH
w:left	@Kj=@I
w:lei	4PFKaJ
w:leistung	6EYJF]
w:lemon	JNLOCb
w:lena	ALaF7Z
w:lens	<DjE9I
w:lent	<M=L:n
w:les	YM&2U^
w:lesen	DLP;T[
w:lessen	@ILMBg
w:lesson	>:@ZXY
w:let	PAaKc+
w:let's	mG@BQ,
w:lets	LJkK@9
w:lett	9LKH]M
w:letter	KA9SNa
w:lettre	9DRo.-
w:lettura	?G<@fA
w:letzte	Wc(TKF
w:letzter	NLM[/O
w:leur	@H6C8p
w:level	?I[M7V
w:levi	YKZLD>
w:levy	nA1H>C
w:ley	?E2BQi
w:li	RA=7OX
w:liability	?JdFR@
w:liable	SN:KF[
w:licence	J>mD.F
w:licens	69M<Fa
w:license	=M_MMZ
w:lieber	EKAa>O
w:liefst	aJ98e4
w:liegt	@I]AEJ
w:lien	aBJF;H
w:lieu	FT9BQW
w:life	D@MAaK
w:lift	Q@>A0d
w:light	MU4G=b
w:ligne	cR6[J?
w:ligt	;=2XZS
w:like	Z=JOa9
w:limit	TANC6T
w:limite	Y;U[47
w:limpieza	WK<@VN
w:lindqvist	IIhKB9
w:line	3?a5#^
w:link	:>A9cb
w:liquidación	ILKNGa
w:lisbon	<>=Cg>
w:list	D;WIKT
w:lista	_Aa=79
w:listen	>K8^a?
w:litr	6JAJ/r
w:live	R>FA'a
w:llamar	GK9LAb
w:llc	>KUKIR
w:llega	AF]G<S
w:lo	8BeOEL
w:load	FQ=BMa
w:loan	gAFBKC
w:local	XWHE7O
w:location	[EaWC9
w:lock	;IgKa4
w:locker	<E^:RN
w:loculo	;JcC>J
w:lodg	A3DBaV
w:log	IM<KZU
w:loi	EI@KEk
w:london	9@7Io1
w:long	OVVXZ=
w:longer	PAs-D7
w:look	<FH:Xa
w:loopt	>MgG+E
w:looptijd	AEaF;J
w:lopende	HCkHC6
w:lorry	TFPL9U
w:los	ZR99H]
w:lose	OJWJ?L
w:loss	RINI>R
w:lost	B<q7'C
w:lot	aA(FBc
w:love	aI=EQN
w:lovely	;K:KlD
w:low	5JOKTY
w:lowe	BLKONa
w:lower	GCXC7T
w:loyer	XL.><[
w:ltd	AI8LCq
w:luca	NHBE?a
w:ludlow	HK7KDk
w:lui	_Bd@<4
w:lump	J4<J?d
w:lunch	2BAJ6t
w:lundi	?G9[0j
w:lyon	JJCMCh
w:là	AJL]Z=
w:längsten	]AW<;L
w:läuft	:?vR21
w:lì	?BGAWZ
w:límite	]>?^AB
w:línea	OG=X>]
w:m	.>cNXH
w:ma	::@MZ]
w:maak	hDA>W3
w:maakt	h>6H7M
w:maand	.Rp3/C
w:maandag	@B3XNZ
w:maanden	*Bh3,O
w:maar	TXM<5U
w:machine	4BK?Je
w:macht	b@9YW7
w:madame	S@:HaK
w:made	A?:<Rm
w:maestra	RI=Ad5
w:mag	Z=V:/Z
w:mahnung	:DAJ@j
w:mail	H:N_AR
w:mailbox	[AaE<>
w:mailtje	GKSVR?
w:main	<E8a7k
w:maintain	aCFOLB
w:maintenance	Q>QB@S
w:mairie	^G:C;V
w:mais	@CNL;a
w:make	lPC2KB
w:maken	VE?9VQ
w:mal	+dKZ8E
w:male	BC:IEd
w:malgré	>IGKKh
w:man	UBN=KT
w:manage	[G>WX@
w:management	S<4@PY
w:manager	7:@<Dj
w:mancanza	:Je@AC
w:mandamo	9B;Y:e
w:mandat	=aUD4K
w:mandate	SV<HNU
w:mano	:GVBg:
w:manufacture	aOPOPA
w:manufacturer's	CM:MIh
w:manutenzione	DJ@J+t
w:many	>MCEdK
w:mar	TB6F9Y
w:mardi	8:3BaM
w:margaret	K=aFOH
w:marina	5FRM>Z
w:mark	IHGZ5Z
w:market	SEXG<O
w:marri	4=/D2v
w:marriage	DNGOLb
w:mart	[=<7OU
w:marzo	aQd=>=
w:mastercard	aO9FM?
w:mat	>EYD<T
w:mate	Z?Y<CC
w:material	IG9C>c
w:maternity	:JNMJc
w:math	6AHG_K
w:matrícula	iCI48M
w:matter	jI9H;C
w:mattina	?C;Gg@
w:mattres	7LPH9e
w:matur	G@d@4G
w:maturity	@>s=L2
w:max	3C@GXj
w:may	SB>LL]
w:mayor	8IOBbE
w:me	p9JH=G
w:meal	]LR=X?
w:mean	jLf;P&
w:meant	SMZ??R
w:medical	.DB@ka
w:mediodía	EEJaf2
w:mee	U;aICH
w:meer	S77^DU
w:meet	K>1EaW
w:mehr	NBQW/X
w:mei	>aYKI<
w:melden	5E=.eZ
w:member	ZP?NAV
w:membership	?Baa,H
w:men	@H?LAj
w:mend	8IaE8N
w:meno	2PB_9_
w:mensa	S@DL@Y
w:mensual	5aYAAD
w:mention	HE]H>G
w:menu	292HNx
w:merci	[@<Kc=
w:mercoledì	X?8RZH
w:mercredi	?CPIfE
w:meridian	aD^JF>
w:mese	1UaO5N
w:mesi	+HaEAU
w:message	0J8g7^
w:messr	9MWNKW
w:met	@LUKAX
w:meter	H??CNe
w:mi	XK2S<Z
w:midi	Y:/cNB
w:midnight	V@[D4L
w:miete	X>]<1R
w:mijn	N?N]"[
w:mile	2@RH9_
w:milk	A;?FGm
w:mill	QENG=W
w:min	S@RI?U
w:mindestlaufzeit	<OnDE1
w:mine	;LEJdE
w:mini	BC@LJf
w:minimum	MEqB>A
w:minuit	QXV[;4
w:minut	2E@GIn
w:minute	>LCHPa
w:mir	m?4NK2
w:mis	?L=FZa
w:mise	;D;H=q
w:misma	8]N=SL
w:mismo	O@gM72
w:miss	n<0EII
w:mit	DHPBdF
w:mitad	a^<G>=
w:mitgli	BLhI:;
w:mitgliedschaft	SKaFAD
w:mittag	DLCe;C
w:mittwoch	^D<W_8
w:miércol	AF4Uk9
w:mlk	;LFM:n
w:mm	@L;IBl
w:mme	NEEY9W
w:mo	E95[TU
w:mobile	R9N;1Y
w:mode	?aAGCS
w:modulo	1G7LbK
w:moet	a2@MBQ
w:moeten	9[MR.Y
w:mogen	GJ4EaT
w:moin	;Cd59V
w:mois	"_nHC>
w:mon	R:D]]=
w:monat	ZSCX:H
w:monate	/QlM>=
w:monaten	;GO9Cc
w:monday	NJ-CMf
w:money	v:BH3A
w:moneylink	;JNNOe
w:monitor	aGiH;/
w:montant	Ps5>:2
w:monteur	6A<Bh?
w:month	WXWaC9
w:month's	]:A87a
w:monthly	aGK;/N
w:more	AMM@Bb
w:morn	X>/CVP
w:morning	ZJ>N@Q
w:mortgage	T6a=.J
w:most	5FKETb
w:mot	.>jWHB
w:motivo	GLH[=a
w:motor	-BVC;X
w:move	,<UHUY
w:moved	97E@Tg
w:mr	Y<5=Da
w:mrs	E==@Ig
w:ms	;=?>Cn
w:much	0GSDaX
w:mulhearne	=E>JFo
w:multa	FEV>UY
w:mum	YJ=?6Y
w:museum	3GKDOa
w:music	MMSZU>
w:muss	V=VZL;
w:mustermann	8CFKKk
w:muy	b5T[66
w:my	_<>W>Q
w:más	WM=ZII
w:même	ZQdIa.
w:möchte	?JTUJL
w:möchten	JFO_M7
w:möglich	<@JPWV
w:n'avez	Nc5a;F
w:n'est	W;a9@J
w:na	@5XaTE
w:naar	C.EAZ_
w:nach	F:Q7E^
w:nacht	>A2E[[
w:nachzahlung	]<IMLO
w:nada	N_W[*:
w:name	=>a6h=
w:named	XFUG.O
w:namely	eMKNG>
w:namur	II>MFe
w:napoli	=F:JCm
w:national	VL<KBa
w:nationality	JNCNJb
w:natural	CKeG;C
w:nature	AKELGe
w:nd	LZ5CaJ
w:near	>J07^_
w:nearly	@JaNKM
w:need	M@LP^I
w:needful	HMeNA:
w:needn't	5J:H=o
w:neem	HK<HS^
w:neft	9JIMEk
w:neighbour	8J<G9p
w:nel	_>O@QE
w:nella	;E9>aS
w:net	[>3C=M
w:nets	UH5J9Y
w:netto	dX@IHC
w:neu	HBSE>[
w:neue	M0^A<V
w:neuen	DZaQ3A
w:neuer	AaCI>P
w:never	Y@;G8Y
w:new	9VUB;b
w:news	XJRG:L
w:ni	6?RU6]
w:niemand	BKENEf
w:niente	OCI_8Q
w:niet	P4Ad7V
w:nieuw	EXJJ@Y
w:nieuwe	(p.Xa>
w:nieuwjaarsborrel	HG9Xi3
w:night	<;C>eT
w:niks	>9S66h
w:nil	&IVH=u
w:nine	<CECPf
w:nitrom	JNGOCb
w:no	E=FXKa
w:noch	R7[.OP
w:noi	0[CWLR
w:noleggio	CVdEH?
w:nome	GH>BU[
w:nominat	6GIMDm
w:nomination	3J::eG
w:non	N:Qn%J
w:none	<@a@6J
w:nonostante	FKFKFd
w:noon	>?LKcJ
w:normal	Eaa?CL
w:normally	8L6I;p
w:northbound	7H>NDq
w:nos	"@_G0d
w:nosotro	+@SMM^
w:nostra	;A=@ZX
w:nostri	FKAJBf
w:nostro	7HQY8_
w:not	P7RX@R
w:nota	DaAI8U
w:notdienst	<FGI>g
w:note	GNBT;c
w:noth	.QN@@r
w:notic	<G_K=T
w:notice	<CGoKK
w:notre	G;]<EU
w:notwithstand	DOCNMf
w:nous	Y@NaX2
w:nouveau	;[M94a
w:nouvell	9=>[7c
w:nouvelle	;LN8M[
w:nov	?KENLj
w:november	>D>KCn
w:novembre	3=>EZj
w:noviembre	?ABKIi
w:now	^@F@1W
w:nr	0=UI<_
w:nu	Q=eC:G
w:nuestra	KI4=^Z
w:nuestro	9B]ZBK
w:nueva	8THJZP
w:nueve	LNTX>W
w:nuevo	.=a2EX
w:number	T7P<VO
w:numero	T8V5QL
w:nummer	BGO;Oa
w:numéro	=[oBF/
w:nun	VJ=?;a
w:nuova	=;_<2_
w:nuovo	4M6X:j
w:nur	0<LaBY
w:nurse	;KEB>k
w:nursery	aCaI@<
w:nutzungsrecht	BDbFED
w:ny	bDMNLB
w:nächste	;KbPJD
w:nächsten	Z^KaA1
w:nämlich	aHeDA.
w:número	Q]KG?F
w:o	aGFoI2
w:o'clock	WE=G9W
w:objection	%H/8}4
w:objet	:E<<;p
w:oblig	YMJH:R
w:obra	7BC@Md
w:observ	GOIOIa
w:oct	BKHNMc
w:oder	iA+a?9
w:oduya	DN?Jaa
w:off	GMWW9P
w:offen	g@?IFC
w:offence	2E3F:x
w:offer	8D<8Sm
w:offert	RA<<4a
w:offerta	F^9GAT
w:offerte	HKAE?f
w:offic	BMENIe
w:office	O=ARaM
w:officer	0HFBcc
w:offre	BA=D9m
w:oficina	5F3:a^
w:og	FHDKGc
w:oggetto	-7SDO[
w:ogni	5;7FKn
w:ohne	]?X?GH
w:oil	PA6JSZ
w:ok	>;BHBk
w:old	;@N<Be
w:oltre	ZAHW?L
w:om	:2@Vj?
w:one	aHRMHC
w:one's	2@CAPi
w:ones	>Y7?Ub
w:online	ZF2PaI
w:only	@IXFaJ
w:ons	=6FJNa
w:ont	>HDD4n
w:ontslag	HL@^BL
w:ontvangen	=6KDRd
w:ontvangt	=QHJHa
w:onward	WFGLaA
w:onze	V71'Pd
w:ook	,.aI&k
w:open	[@ABRU
w:operation	ZA9GPT
w:ophalen	HJ?>WV
w:opname	KNKOGa
w:opt	5;2LhG
w:optician	INaM@L
w:option	RK9UMX
w:opzegg	?H7c7P
w:opzeggen	@@Sm'0
w:opzegt	@JX[GH
w:or	_ABcL=
w:orario	MKAL@f
w:orchard	MG9I:h
w:order	QUF:>]
w:ordinaria	R@3DhA
w:ordinarie	i>BKL9
w:ordinary	1EOL?b
w:ore	@5Q^f6
w:original	-EFGOm
w:ort	@BEMEh
w:other	f>XKE;
w:otherwise	aXU_G)
w:otra	W^GEY>
w:otro	OMa]:;
w:ou	kJWa>"
w:oud	GH=IPa
w:ouder	>ICEBi
w:our	Q@:B@r
w:ours	QHKD9Y
w:out	FRH>TZ
w:outage	GK:M>i
w:outside	VCJ@JT
w:outstand	UA.E_M
w:ouvert	EIWJ?U
w:ouverte	LLKLGa
w:over	PRU<BN
w:overdraft	5?aIDV
w:overdue	LA;I4d
w:overeenkomst	BBaE:H
w:overleaf	XL<FJU
w:overmaken	kFGH<=
w:overpaid	SL<NFV
w:overtime	2H:Cbg
w:owe	cA9D2R
w:owed	X<6D3V
w:owing	[=7GaB
w:owner	_6H@QH
w:p	@=@=fR
w:package	RAjO97
w:paga	[8>%aM
w:pagada	-;;GDw
w:pagado	F4UBEa
w:pagamenti	?IYJ4V
w:pagamento	?M>EBd
w:pagar	gCU79?
w:pagare	ZDHX;I
w:pagará	aLA[@G
w:pagata	T;OB?W
w:pagato	K;P78a
w:page	C=JFZ[
w:pago	Mb);3Q
w:pagopa	vDC><*
w:pague	nH6===
w:paid	VBGE:e
w:paiement	H^K=AQ
w:paint	BE1<__
w:painter	9K9LUa
w:pair	6H7H>l
w:palestra	GB4G;o
w:pan	ZL=J@_
w:pancak	ILKM>a
w:panel	TVF[)W
w:panne	HK;EBf
w:panto	DF>K5i
w:papel	WHD?]B
w:paper	F@]2RM
w:papier	?TVB8Y
w:par	1^H^:T
w:para	T*H[QM
w:parade	;H8J<n
w:paragraph	=JYHaL
w:parcel	AF1DKi
w:parcela	QCDX8W
w:parent	a?<JVM
w:park	H@FEhJ
w:parkeervergunn	H[mFE0
w:part	]C:L?T
w:parte	Ig];,>
w:parti	KBJ@3b
w:partie	@I2B>m
w:partir	DNIT.c
w:partire	@HX@FW
w:partito	;H^F@W
w:partner	PL;KCa
w:party	OEQ=JT
w:parvenu	=JGLKd
w:pasa	Qa/8QO
w:pasado	?BCD]U
w:pasaremo	+bJR>N
w:paso	UEXQ:N
w:pass	55wO%E
w:passa	XV0>aC
w:passano	JHVI4f
w:passe	5_3GZJ
w:passer	gD<>>J
w:passera	9B2GkB
w:passerà	C9OJ[L
w:passport	H?4>ga
w:passé	JOZ<3T
w:past	a>jC12
w:patente	JJFJCa
w:patient	MAG>7f
w:patiënt	INIOKa
w:pay	tD6F>L
w:payable	a>=DBV
w:payer	i[L1.B
w:payez	_T=>7K
w:paying	X>H8MQ
w:payment	[]6@<U
w:paynow	XHDJ;P
w:paypal	K?_NKL
w:paypoint	mJDMI5
w:payroll	5?>Cdd
w:pays	><1C7o
w:payé	PZ8H=S
w:paz	YA5a7T
w:pec	?IK_>Q
w:pedimo	WKBAd<
w:pedir	;Ea;2V
w:penalty	]G7AXE
w:pencill	8I=J@l
w:pendiente	_>HKIG
w:penny	aLYaH7
w:pensez	ZDaG_.
w:pension	CQ=:Y]
w:people	0FVU[K
w:pequeña	EMaT>A
w:per	>_JKTO
w:perché	PTNR-T
w:periode	BDD?>j
w:periodo	V7WI3P
w:permanecerá	DK@H?f
w:permanencia	;AhID?
w:permanent	KM>MFe
w:permiso	:HgHZ3
w:permission	1FhBL@
w:permit	FEe@EB
w:permitimo	MN@MGc
w:permitt	8DIG1n
w:pero	MEXa9@
w:person	ICB@aS
w:persona	>DEUOW
w:personal	=J?I?l
w:personalauswei	KLbKH=
w:período	@ILIIc
w:peso	AFFJIc
w:pet	a8R9BP
w:petit	BE[<XH
w:petrol	TIXK?K
w:peut	=EIaS9
w:peux	iG;B;A
w:phil	5LMK[T
w:phon	NKGMGa
w:phone	W6USS@
w:photo	8=[BaC
w:photograph	1K5Ds=
w:piano	L?O<=Z
w:pick	,aKPYU
w:pie	aH@CZ<
w:pieza	3LUBDY
w:pilat	KJFL<h
w:pileta	XJ?D>Z
w:pin	JC@HX^
w:pipe	7J8I[X
w:piscina	DI8E9n
w:pitch	FDbF=M
w:pizza	=F=KaK
w:pièc	>LTEaG
w:più	H6Rh%G
w:plaat	C_Z=>E
w:plac	<?:<Re
w:place	VJa=NC
w:plan	RKa_L8
w:plann	9]H<H[
w:plant	7G<B7o
w:plate	:?UC5_
w:platz	8KiS28
w:play	9BaCMK
w:plaza	L6W;/]
w:pleas	HNHNIe
w:pledge	i@5J:?
w:plein	RGb@@E
w:plot	MBRa?O
w:pls	v>6=["
w:plumber	IJDI;b
w:plus	aBa[B:
w:pm	;@=RaV
w:po	[B[D8H
w:podrá	5AZ7aE
w:poi	LKXW(O
w:point	%?B>Hp
w:poli	E>_=:J
w:police	6IUFXT
w:policy	6FdTEL
w:polizza	Z9UIEM
w:poll	9H<J8n
w:pool	-EW>JY
w:pop	aZEAT>
w:por	<GU^8X
w:porcelain	DLJNHc
w:porque	=GEN_M
w:port	?HBH5g
w:porta	THaB7R
w:portal	/AAQoD
w:portion	bJ8J<R
w:porto	_@9D>M
w:portugal	RN?MD[
w:pos	4MAMDp
w:possession	6HkD<?
w:possible	ZN>M?R
w:post	=;:MYe
w:postal	>LgJSA
w:poste	BKQa?@
w:poster	<G]DZH
w:postmark	kB4C4G
w:posto	:Ae;ML
w:pot	QF?J:c
w:potato	XJFJ<[
w:pottery	CIKH<a
w:pound	XJ>?3W
w:pouvez	:EEV^D
w:power	<ZiG2A
w:practice	YAPK7L
w:praxi	DN?G?g
w:pre	-bPDaE
w:precio	%1EJ,v
w:prefiere	CHXZ^4
w:prei	.H97+y
w:preisgarantie	:C]<5N
w:premie	9VPGCS
w:premier	]SF=5L
w:premio	4d@A?[
w:premis	/Eo=7?
w:premium	]BR;AL
w:première	1dJ=3V
w:prend	@TjA9;
w:prepaid	T<VITK
w:prepar	<E5F>x
w:prepayment	^G6JEa
w:prescription	?Ed>=L
w:present	SPjC>:
w:presenta	DJ@GFf
w:presentar	1DM3]U
w:president	6J8J=u
w:pressure	:F5J?o
w:prevent	aJ4W>H
w:preventivo	AI>H=i
w:previa	EG@I?e
w:previou	<C,IC{
w:previsto	7^JCYE
w:prezzo	6[H3(i
w:pric	-E+?-~
w:price	APJ>2f
w:prij	DPNC&f
w:prima	IYPM>S
w:primary	AMAM=l
w:prime	>a9IIa
w:primer	4bQ@8S
w:primera	hS0BN=
w:primo	FQYH@O
w:principal	SI0CYT
w:print	M<VL,[
w:printemp	:DKYUN
w:prior	SJW>?N
w:pris	BHCF?j
w:private	:JXI@M
w:prix	E?A92n
w:prize	JD3F3m
w:pro	g1LQ2C
w:proceeding	aN[JC?
w:process	/B;K<u
w:prochain	A]X4OA
w:prochaine	ZR0PNR
w:produc	EFENJe
w:product	/ChX3B
w:professional	aMcMF2
w:program	YLWG?L
w:programada	GY9G2h
w:programmata	ILFN<g
w:promis	IDN@1_
w:promise	2FhC8L
w:promo	>GKG:^
w:promoción	DH5ICl
w:promotion	EI7LJj
w:proof	3IU?m4
w:property	Y;U?UG
w:prorroga	LMe>LG
w:prossima	8S4DOa
w:prossimo	Vh,;Q4
w:prot	GMFOKa
w:protect	2InC6;
w:protection	;>tC;3
w:prova	AEiHF8
w:provision	hFH>5D
w:provvedere	aH==@M
w:préavi	HJdV<3
w:prélevé	:t@TF)
w:prélevée	MkAEB6
w:prélèvement	Za&<C<
w:présence	<=>GTZ
w:présent	[DIWS?
w:présente	BGbIDP
w:prévenez	>LXJ[9
w:prévu	R::KXV
w:próxima	DaJ<SJ
w:próximo	OkHTZ(
w:ps	AFXC@[
w:pt	DK=b>J
w:pub	BMWL@Z
w:public	PUQH9N
w:publicada	BK@K=j
w:publish	<D:D;m
w:pued	RA@a<U
w:puede	d3;@aE
w:puis	=?iIEB
w:pulizia	EC8C[U
w:pump	J@I@RX
w:pune	FLAMEg
w:pupil	PM:J<c
w:purch	9KMOOh
w:purchas	QEII>a
w:purchase	IPKB0a
w:pursuant	XI^NK?
w:put	WM3KUS
w:può	Y@:XYK
w:période	AFbFBH
w:póliza	Z;@>0f
w:q	IFJH6d
w:qf	UK:KBT
w:qu'on	>GUT7X
w:quai	HL>J:i
w:quale	ZH:@VL
w:qualify	]L8A@c
w:quando	Za??P>
w:quarter	c=9@1P
w:quarterly	:?WB_P
w:quatre	WH@C;X
w:quay	6L>ICi
w:que	R:VJWI
w:queda	=1UA3j
w:quedará	OEiUC2
w:quel	CGh9DC
w:quello	56c0OO
w:quest'anno	:HQe4:
w:questa	DIAX9Z
w:question	1HN>XW
w:questionnaire	:K:Gt.
w:questrade	DIJMLb
w:qui	4F=i&a
w:quick	SHWIZ?
w:quid	jM=F1B
w:quien	8@3<Mg
w:quiere	4EhUN+
w:quimper	IKAD@h
w:quindi	aOS00M
w:quoi	MJ5BdI
w:quot	NK=LCa
w:quota	U@3V7]
w:quotation	6L5L<q
w:quote	a?/A3d
w:r	U_H@=J
w:rabi	-6L7iE
w:raccomandata	>JL]?R
w:race	VE6J6Z
w:raffle	3G7Eaf
w:rahul	JOMMAc
w:railcard	GImKC6
w:rain	3B5G1u
w:rais	.D=GTs
w:ran	:I/ICs
w:rappel	6A5HSf
w:rata	^Z4J.I
w:rate	OLU??V
w:rather	V;Za<?
w:rating	XK<JYL
w:ravi	NLCI3_
w:rawcliffe	VL:LF]
w:ray	>JaKCX
w:raymond	a@ZI^5
w:rc	>BRGVV
w:rd	aR0B8S
w:re	R69AJZ
w:reach	J4^OHP
w:read	+<=>dk
w:reader	8I]KTH
w:ready	@I%BW_
w:real	ZD<HYE
w:reason	6IVDh=
w:rebate	IE7G:e
w:rec'd	@GCKHe
w:receipt	KB;AYY
w:receiv	F<7PHh
w:recepción	ICKMf<
w:reception	SGGX8]
w:recevoir	5C^?X[
w:recevrez	5AHJ:m
w:rechnung	WLMD@R
w:rechnungsdatum	4HEKGq
w:recht	@GS?C^
w:rechtzeitig	?JZ;YK
w:recibido	9=MJEl
w:recibimo	LE8HZW
w:recibirá	<BVK@a
w:recibo	Ud#SCF
w:reckon	PGJH>W
w:recommandée	HI^[B8
w:recommend	8CbG3H
w:reconduction	:CEi9B
w:reconduit	8XR_:?
w:reconfirm	>N^IRJ
w:record	H;ICJa
w:recordamo	RDVZ7G
w:recover	Ta^HB:
w:recovery	aJAKAG
w:red	,BY@N[
w:redeem	DFQ?6_
w:redevance	WBKG<Y
w:reducción	iJ@H<<
w:ref	@DQH@a
w:referencia	ZM]IJ<
w:referr	>L^GW?
w:refresher	8HYC6Z
w:refund	,>77S}
w:refus	_;dK@7
w:refusée	E@a?;Y
w:reg	VJCI7]
w:regalo	?Jl=5D
w:regel	THR@DO
w:register	64I<jT
w:registrar	QE9EIa
w:registration	l6_?)9
w:registro	2BNLZR
w:registry	UH9D]G
w:rego	IDcE5L
w:regolamento	ILQC=^
w:regular	Si9G2<
w:rehearsal	CC8DJf
w:rejeté	8<<MIo
w:reken	I[@43Z
w:relative	JL<IKf
w:releas	FA'G5l
w:release	FA7F8g
w:relevé	533;Vh
w:remain	jJYL26
w:remboursement	ACAIEg
w:remboursé	:A;A?l
w:remettre	bG6F:T
w:remind	QKlUD2
w:reminder	0DD@Jr
w:remise	6G<>_X
w:remit	[I8E7Q
w:remov	5AUCXT
w:remove	5I@@aX
w:remplacé	LLKLGa
w:ren	8FXGEP
w:rendez	LH=BMX
w:rendre	S@=>p(
w:renew	:P]l9=
w:renewal	C4_g-F
w:renovación	58W]N@
w:renovar	8KN<eA
w:rent	hC9?JJ
w:renta	AG>C:j
w:rental	7oWCK9
w:renueva	0^Pa<F
w:reopen	-F6E7u
w:repa	BJLNMb
w:repaid	VJ?JBW
w:repair	+CE>-m
w:repart	GRR]F;
w:repay	cJ=C;I
w:repayment	{2(<-4
w:repeat	DK_K=T
w:replac	/DSB1m
w:replace	WFOF9Y
w:replacement	aEHS0J
w:reply	C@:JVZ
w:report	=>LAYa
w:reprise	;KCMAk
w:request	Q6/SaZ
w:requir	P8g0L<
w:requirement	6N=MEn
w:reserve	:H5F6p
w:resident	5DSS5[
w:residential	HOCOLd
w:respond	2J4D9o
w:rest	{I==O+
w:resta	-S.p&S
w:reste	[N.^+[
w:restmüll	EJGNEh
w:resto	r63C?F
w:result	K=M@7b
w:resume	UJ?H<a
w:retail	@JALGh
w:retest	BKOJe=
w:retir	CJ8J;l
w:retour	EKS[3a
w:return	4>8Bba
w:rev	5E9IYZ
w:revenue	^B9I;J
w:review	)5';Xy
w:revis	:K>LIj
w:revisión	:DFBTX
w:reward	5C_KHQ
w:reçu	(<QY6c
w:reçue	7E6aAd
w:rhône	GIEJGg
w:riceve	<I?F_Q
w:riceverà	UFUSW<
w:ricevuto	@C7B>n
w:richiamo	dB:BNB
w:ricordiamo	CFQFaF
w:ridgefield	GLjMJ6
w:rien	%_fO3F
w:riesgo	aGBI@L
w:right	]OU2RB
w:rijbewij	MNkIG1
w:rilasciata	FD^I>L
w:rilasciato	EFOI;a
w:ring	^@,ED[
w:rinnova	;SX@5U
w:rinnovata	PLC_<V
w:rinnovato	WI>NDa
w:rinnovo	@^9aT=
w:riparte	?UIYAR
w:riscontro	=I]FUE
w:rise	W=7C?b
w:risulta	CRGB;f
w:risultano	FKHMLa
w:river	>LXKVN
w:road	F<U@HW
w:roam	9D<LFm
w:rogamo	iD7WK2
w:roll	/^=VTZ
w:roma	:AZC=e
w:roman	:FCK:n
w:rond	YY>4HO
w:roof	ACOAEa
w:room	A>P:bN
w:rosenmontag	=D6HXS
w:rota	6ILGLa
w:round	R>1CVZ
w:route	DH1IgZ
w:rover	@MRL?_
w:row	R7OB3Y
w:royalty	XI>K?U
w:rs	fK"O8P
w:rt	2GDKGn
w:rue	^J:G;N
w:rufen	?KQYNI
w:rugby	ALAJcE
w:ruht	QJ<HIc
w:rule	@GNGcG
w:run	K3OBbL
w:règle	AM?EIg
w:règlement	eWa421
w:réception	<F;]?[
w:régler	tG;439
w:réglez	^>C>FK
w:réglée	+T>HFi
w:réservée	EEaCFQ
w:résiliation	IDSZ:J
w:résilier	<LMS5U
w:résiliez	9GUh:5
w:résilié	d9R.>S
w:révision	7>8EfR
w:rückzahlung	/FAJIs
w:s	MHa@SC
w:s'achève	HGqCB/
w:s'arrête	>Fe]94
w:sa	D>V?^M
w:sabato	0:V6j:
w:sabrina	@D9EaR
w:safe	R?MJ8U
w:safety	@KgJB<
w:said	ZA8B3d
w:sail	@AZGXK
w:sailing	CMJLJd
w:salari	BLEOMa
w:salary	9O)H?r
w:saldo	FCNJ:c
w:sale	9I(B8~
w:salle	EF9FhA
w:salt	:K<KZ_
w:salvo	CRHc=O
w:samedi	<@6EaJ
w:sample	@I;JXa
w:samstag	FJ@<bK
w:san	aHC>c8
w:sans	?>aCg<
w:santé	MM5J]a
w:saranno	>IF?Bd
w:sarà	<JV4Ia
w:sat	E:A;hD
w:saturday	aF0?]I
w:sauf	E<[_8B
w:save	.C.E8z
w:saver	6GgH@A
w:saving	@_FD8Y
w:saw	5GTJAa
w:say	H^XaY5
w:saying	4KGNHn
w:says	_4L:ZE
w:scade	e7e=9,
w:scadenza	cVVQ*1
w:scaduta	A;>HDn
w:scaduto	?G7EQd
w:scaffold	3E8G8s
w:scala	9A/FZS
w:scale	HL?LCe
w:scan	1@0?bY
w:schautag	@GCLCf
w:schedul	]e.?.9
w:schedule	Q40>bP
w:scheme	-AS^1a
w:schicken	=Gd@[9
w:schilder	EJ=^6a
w:schließt	CDn::5
w:schon	L;2:5p
w:school	?=VDbI
w:schreiben	aCEc5B
w:schriftelijk	HFZ]@5
w:schriftlich	:G@ac)
w:schrijven	Hw(L/7
w:schutz	BGkJE8
w:scorso	=^0X]:
w:scout	IFGJ2g
w:scrap	WM<MHS
w:screen	4CYCYO
w:scritta	JKaS;5
w:scritto	8D9KAk
w:scrutineer	6M6Ko6
w:scuolabu	WFaLGA
w:se	?bYI>L
w:seal	5EaI@P
w:search	>I;J<j
w:season	E2TZDU
w:seat	n51+d=
w:sec	@HFI?k
w:sech	:EV8;^
w:second	x5)A"G
w:seconda	SL1@;^
w:section	8BTCST
w:secur	RIWG?O
w:security	>DeEOE
w:see	e<OC7O
w:seed	JDS@;g
w:seen	PG/?Ih
w:segreteria	4ENLSX
w:seguir	/EgZ4@
w:seguito	FKEW@[
w:segunda	fC?Bb3
w:seguro	R3>G1d
w:según	@AJD@a
w:sei	=?MV/c
w:sein	j6;XI<
w:seine	II_UH<
w:seis	5:aT6U
w:seit	<?0A>~
w:seizoen	M;T[LB
w:selbst	US>0aY
w:self	aI;F@_
w:sell	?BWU2Y
w:seller	CI<H<f
w:semain	]EI?6Q
w:semana	4M<HUa
w:semester	OE6WWR
w:semesterferien	DLDMCe
w:semestrale	W@<EWN
w:semestre	N^bV74
w:sempre	UbaH>/
w:sender	DJ>IT[
w:senior	ZF[H8I
w:sent	:A'ALy
w:senza	PDP?WP
w:separate	?LWMEZ
w:separately	CMEM?e
w:september	?IaFQH
w:sera	>gSF%Y
w:seront	V:SKUJ
w:serv	)COaOS
w:servic	.?Y>E_
w:service	A3_BDX
w:servicio	J;[56W
w:será	0YP7G[
w:session	M=Q@VJ
w:set	Za<5.R
w:settembre	>Y[AAK
w:settimane	;ARERT
w:settl	K?2>&p
w:settle	~;%8"5
w:settlement	p@0C69
w:setzen	r@:CD2
w:seul	?Ua@V=
w:seven	ZACJ8X
w:sewer	OGWJ<R
w:sex	JNCNJb
w:señora	XL>QJU
w:sg	LO?OId
w:sgd	aJ<M?G
w:shar	O6,CcQ
w:share	YNKB0Q
w:sharma	GNLM@e
w:sharp	HK<L9k
w:she	RCaK?N
w:she'll	aLV?FE
w:shed	/C]G@a
w:sheet	BI6@cR
w:shelf	4BCHhH
w:shift	HIPI9Z
w:ship	R96H>Z
w:shoe	6HAJbY
w:shop	W8a82M
w:shopp	QKTG=R
w:short	(F?EYa
w:should	O?E.M_
w:shout	0GFW^O
w:show	LH2?Oh
w:shown	B;*:Wp
w:showroom	HM;OKh
w:shut	T<R@<R
w:si	L?T^X?
w:siamo	;?KB9j
w:sich	:JVGSS
w:sick	8M^MNZ
w:side	KF1D1l
w:siempre	QaGAV>
w:sig	7HBJKn
w:sign	D>SGaN
w:signature	29D;Qd
w:signé	4A]<FU
w:sigue	<EXXW?
w:siguiente	,IS59a
w:silver	2GXG4W
w:sim	MCJA<a
w:simple	@KZWDK
w:simply	4hIaBK
w:since	/?PEJj
w:sind	Q9FMNU
w:sing	<KAK?k
w:singapore	0C1I[U
w:sink	2DWKDW
w:sinon	MX8UPP
w:sister	EI:GAk
w:sit	oG/C-P
w:site	ZVaC0@
w:sits	VJ<KHW
w:situation	cM;DCI
w:six	>=J@hL
w:sixty	8FBMHl
w:size	UMBN@_
w:ski	aJ@IKX
w:skip	LDHb5S
w:skonto	tI<H>8
w:sleutel	9?<?_R
w:slip	WB^UZ,
w:slot	7ER4U_
w:sluiten	==aF^4
w:small	QH1J<c
w:smart	:LEM]T
w:sms	P[8XRD
w:smt	LO:NNh
w:snow	PK:K;b
w:snowdrop	9LAM@l
w:social	L@2F[V
w:sociale	V?AUaH
w:society	[JCI>O
w:socio	QJ>XNU
w:sofa	BF3IX]
w:soin	FJ=KFj
w:soir	9D_O[4
w:soit	s=R7K+
w:sola	1gRC>G
w:sold	:E3AKr
w:solde	^U>DCF
w:solicitor	^B3E8V
w:solicitud	6DVJKT
w:solito	>V^LKH
w:sollecito	5E7D:r
w:sollte	d>TX92
w:solo	(=O(Me
w:solution	EK:[CZ
w:some	8G:BIo
w:somebody	DIM>^Q
w:someone	8HW>[X
w:someth	.EVBKa
w:somit	?E_A=R
w:somma	^G=A:W
w:somme	aOP76J
w:son	Z<[/9G
w:sonntag	:H8VWU
w:sono	Sa>P0K
w:sonst	CY;^HM
w:soon	5G@I;i
w:sooner	1J]@PV
w:sorry	]@K@+V
w:sort	bEIA(Q
w:sorteo	=G@G9j
w:sortie	OE8CcE
w:souhaitez	JNDfDF
w:space	=LQKYQ
w:spare	5EWFEa
w:speak	PLVJ@Q
w:special	?J1Iaa
w:speed	KK4I?j
w:spend	(Bk@KI
w:spent	U@dE1>
w:spese	<KH8eJ
w:splatnosti	cG@E@A
w:split	mH@KV2
w:sport	GCW?dC
w:sportello	;BXY/a
w:spot	QKYI>Q
w:spouse	HMGLHb
w:spread	_??@RI
w:spring	PJ:>8a
w:spätesten	P;>c9O
w:square	NC6H7a
w:sr	SL9IA_
w:staan	X[.<=T
w:staat	@L5?Xb
w:staff	K@6ACg
w:stage	mF9G1B
w:stair	AK>M]T
w:stall	@IPH?^
w:stamp	X<U:BK
w:stand	Z>NKBQ
w:standard	>DaC3S
w:start	X9<=Jb
w:stat	:N^KZC
w:stata	7=3J@z
w:state	8BPC9i
w:statement	5C/IQ~
w:station	ND@=Id
w:stationnement	KBZH;M
w:stato	D>8G;m
w:statt	8Y2AQZ
w:statu	.AeD4P
w:stay	HTd9>H
w:stefan	JK]L@H
w:stehen	BHA>Bf
w:steigt	>F=MEl
w:stellen	BD>C^U
w:stellplatz	9Lf?HC
w:step	UE7FZN
w:sticker	4Kn@4?
w:stijgt	A@3G>p
w:stilzwijgend	HIpEE/
w:stitch	3A<H<q
w:stock	6G0F@r
w:stood	:F;Ka^
w:stop	NEa]M8
w:stopp	+2M7ag
w:stoppen	>@;eNN
w:stopt	I6a^.A
w:stor	:FQJ8f
w:storage	M=j?P6
w:store	H7a?aG
w:storniert	<IEADh
w:straße	^@>D=Y
w:street	%D;DLs
w:strike	7F4JEu
w:string	5F[G[G
w:strom	5J9D?n
w:student	>;K@Gc
w:study	INgLD;
w:stuurden	GECKAe
w:sua	D8KHQa
w:sube	C?BDEj
w:subject	HJIF>a
w:submit	;KACbM
w:submitt	DF3D]U
w:subs	bEUC:D
w:subscription	C_gF,A
w:successivo	;b?XY<
w:such	EI,E>p
w:suffit	@KRZ:M
w:suit	hDD=HA
w:suite	IP;X-c
w:suivant	?Y?J?]
w:suivante	FXSJX?
w:sul	+B3?1}
w:sulla	5l:6BN
w:sum	wK#?&?
w:summary	6E4JJu
w:summe	X;HEFQ
w:summer	J@8DcW
w:summon	XL5Ic@
w:sun	3@-C[W
w:sunday	X8#OaM
w:suo	,CbGXI
w:supper	3E8INn
w:suppli	@JjJ<?
w:supplier	JK;H9a
w:supply	AA9A4v
w:support	EBcB6M
w:sur	IaB7SO
w:surcharge	cG6I9G
w:sure	pO=G18
w:surgery	WG@C)b
w:surplu	RK<K@Y
w:survey	=J5Hba
w:surveyor	LM<NJg
w:sus	7@7VeK
w:suspend	[J@K=M
w:suspendu	UJYF?J
w:suspensión	aIADAG
w:svp	MK3T]A
w:swap	C@PSbA
w:sweep	6Cd?;M
w:swept	>H<LGm
w:swim	CLWH?R
w:switch	%4PiJN
w:system	RF9EVS
w:sábado	=@6EeI
w:t	:8TX?U
w:ta	OTT=a?
w:tab	ZH;L9O
w:table	KF2AZS
w:tablet	6DZE[D
w:tacitamente	JL^Q<?
w:tag	F]M^V;
w:tage	DF<E8k
w:tagen	NGEC>^
w:tagliando	OC==a;
w:take	^P;KFN
w:taken	FW8BF_
w:taking	o35BY7
w:talk	MGaE9P
w:taller	]DME[@
w:tan	;JBU:g
w:tank	UDaEd/
w:tanto	A[NH<U
w:tap	^G;INQ
w:tard	X<JXND
w:tardar	a;1]QB
w:tarde	d1L],B
w:tardi	P>7Z3W
w:tarif	INL86]
w:tarifa	E@LCA]
w:tariff	A?hG=A
w:tariffa	EI_:NR
w:tarihi	dB8F<B
w:tarjeta	AcRDFB
w:tarn	3G;LaO
w:tax	_FP85P
w:taxe	=a?HAX
w:taxi	LF]H8M
w:tb	;HaIIY
w:te	TT.UIW
w:tea	M?3BS[
w:teacher	4HDC[V
w:team	V:J=[L
w:technician	6H;H[U
w:technicien	CDAEaJ
w:tecnico	B@=CbH
w:tegen	gLQ:O9
w:teilen	T@NP]B
w:tel	FNCMJa
w:telefonata	@WWP>F
w:telefono	HG?R@a
w:telefoontje	AH[_6<
w:telephone	LB8B=a
w:television	aLaMM;
w:telken	GaXZB4
w:tell	"K@ai<
w:telt	HA>B7n
w:teléfono	,?aa0F
w:tempo	]BH>=T
w:temporada	8]SA7O
w:temporair	=KA@eD
w:temporary	1JbD6M
w:ten	S:RQOJ
w:tenancy	=B_D<R
w:tenant	H?HLZS
w:tenant's	<G[G<S
w:tenga	BIJ<cD
w:tengo	]Af>3;
w:tenner	WD@FAW
w:tenth	gA7D1H
w:tenzij	OEOa:D
w:term	Q@iKAB
w:terme	>@yF<)
w:termijn	Tb_;29
w:termin	j7>77I
w:terminal	YG>Ee7
w:terminan	?WbHC<
w:terminat	=Bl?6A
w:terminate	CCaZ:H
w:termine	LCcQL;
w:terrace	>H;KYS
w:terug	9XLN_C
w:teruggaaf	.HLMNp
w:terza	iBANH;
w:tessera	>GaFDQ
w:test	'=D>Ve
w:tetanu	@JZI=^
w:text	%YU<_L
w:than	ZAPNX:
w:thank	OB;G8h
w:that	TIbRI=
w:that's	iNSO>5
w:theatre	7CZ>?U
w:their	J>2RWZ
w:them	P:RFRM
w:then	XBiDD;
w:there	KGI<Ma
w:there'll	6L[J>Y
w:there's	?L<AOg
w:therefore	[9SHBI
w:therm	?JEM>k
w:these	V7]ICD
w:they	7YaBZ>
w:they'll	0AaEf3
w:they're	_AUEY;
w:thing	4aOB_C
w:think	1DMKs:
w:third	qD*ER3
w:this	VPQ=EU
w:those	q>HIF:
w:thousand	1KNMFg
w:three	[1D;Ba
w:through	<;aH4V
w:throw	5H<L;s
w:thru	=5a>2O
w:thu	:E8CoB
w:thur	G>O@PW
w:thursday	[;?TYE
w:ti	H[L/ZF
w:tick	TH6Dh@
w:ticket	59T7^S
w:tiempo	_J0e2A
w:tien	5WaRP8
w:tiendra	HE@J=g
w:tiene	L4C^SR
w:tient	<K;?@l
w:tier	SDV@7X
w:til	6I]BOV
w:tiling	LA;ME[
w:till	G=YBLR
w:time	cBKFGJ
w:timetable	6F3D;s
w:tin	hI>IY3
w:tip	GBNH@a
w:tisch	EI<ZBb
w:title	KI1HZS
w:titre	?DOG8]
w:today	?>S@.g
w:todo	RZBN1W
w:toestel	DK=NKi
w:together	KaaJ6>
w:toi	CITJaA
w:told	FD.Q@r
w:toll	5YNBTY
w:tomorrow	RCAM?^
w:ton	L5KV^I
w:too	C^:AaM
w:took	I@SF:Z
w:tooth	>JPNH]
w:top	YaJ<&K
w:tope	eC7P?G
w:torneo	XF<DaB
w:tot	.:OPMa
w:total	RG;@=a
w:touch	.JIZ3a
w:toujour	9EQHCh
w:tour	CE.E0r
w:tournoi	WA4A;d
w:tous	DHCLCe
w:tout	J;S=PU
w:toute	5?N3+k
w:toward	Q<P@]D
w:town	EA5F7p
w:tractor	a>8Ja@
w:trade	?EaB8Q
w:trae	?E8EaP
w:traer	aE=>^8
w:train	4APOAe
w:tram	:JMJEa
w:tranche	f?3>7F
w:transaction	?C9H9o
w:transfer	F?YD?_
w:transferencia	V65:;W
w:transferr	:ABNKi
w:travaux	TG?J<Y
w:travel	4Ad>UI
w:tre	U?X1a@
w:treasurer	kAID,@
w:treat	BDA>Sb
w:treatment	4DOB]R
w:tree	3A<FUd
w:tres	a/L@MP
w:trial	JTNV8Q
w:tried	;FKNKm
w:trimestre	M9T=RT
w:trip	K@c=4L
w:troi	?TRR5Z
w:truck	BGLC7b
w:trust	HA_E2R
w:try	e63F7O
w:ttc	HU?EJZ
w:tu	Fdk,=8
w:tua	?ZGB>V
w:tue	6D8GcK
w:tues	eC7EVB
w:tuesday	G@BMeM
w:tuition	mH@I9>
w:tun	6aQSN;
w:tuo	8RV?RM
w:turn	S5Le&N
w:turno	:9PE5g
w:tussen	08,=_Z
w:tutti	DBbCAG
w:tutto	c?P;QB
w:tv	AF9E9p
w:twee	jQI:3C
w:tweede	aY2="V
w:twelve	4CTa8U
w:twenty	MMSG7^
w:two	>IYG_L
w:tx	TJ>NGX
w:type	6@9JCt
w:tyre	>IKJ@b
w:técnico	<B:Ch@
w:término	=AfUQ9
w:ufficio	4EQaUF
w:uhr	@.;KmH
w:uit	L4[OTE
w:uiterlijk	[@BZZ4
w:uiterste	^99a??
w:ultimo	SQ8@9]
w:un	4IaVCU
w:una	WI2N6h
w:und	ZEaL<M
w:under	UHXS;H
w:une	>_['BU
w:unica	bI>D9V
w:unit	C:h>=N
w:university	NDeK>E
w:unles	_PokL"
w:unpaid	aH7A6Q
w:unser	C:U6RX
w:unsere	1Q4DLi
w:unserem	jDP7A4
w:unserer	QJU6GV
w:unten	K^aFD8
w:unter	CGNcD8
w:unterricht	[<3?TL
w:unterschrieben	C];D[K
w:untersuchung	;GFJHi
w:until	B=aGCY
w:unus	;JaKTP
w:updat	5;^><[
w:update	G:8BU_
w:upi	1=aF<d
w:upkeep	NJ6F?Z
w:upload	1I1AvA
w:upon	dHfD<0
w:upper	AI>KBe
w:upstair	9K;K6r
w:upto	dAaE56
w:ur	FAl<CA
w:us	M?OZSB
w:usage	@M9LDl
w:usd	RQNC:S
w:use	JDe*KF
w:used	,<o="Z
w:user	CK=K;i
w:using	J<Q?aM
w:uso	?E_@AN
w:usted	b,BEBY
w:utc	@IEX<]
w:utrecht	DG9KDk
w:uur	069Xt6
w:uw	CCZ<WO
w:v	R9C@Dc
w:va	N.QK[I
w:vacacion	:]7F6b
w:vacat	2KmH:?
w:vacate	DMWaD5
w:vaccin	AH[L_=
w:vaccination	1CNAeG
w:vaccine	1:,<1x
w:valable	9BW;OQ
w:vale	'9aHOQ
w:valentine's	<HBGAf
w:valid	2@[F?U
w:valida	^ZIC<D
w:validity	==d>HA
w:valido	HMdFD>
w:valley	9G5LBp
w:valt	M?i@4B
w:valuation	6G7I_R
w:value	.<9A]m
w:valuta	5C>>Gs
w:vanaf	1LK;YZ
w:vanzelf	=aZ:CI
w:variable	;MkML9
w:vast	5:G[E^
w:vat	8[i:84
w:ve	<IQ_:H
w:vece	a;<I@T
w:vehicle	N<cBBD
w:vence	i/m8('
w:vencida	>CBL]X
w:vencimento	Na7DHJ
w:vencimiento	^Ud=1+
w:vendredi	E=QXNM
w:vente	JLGLBe
w:verandert	HJ9=<k
w:verano	?GNH0a
w:verde	RFT@[?
w:verder	>hFH=C
w:vereinsheim	[F@Y1N
w:vereinskonto	eJZ;>8
w:verifi	HN>MFe
w:verification	FNBN@m
w:verlengd	<@PT5[
w:verlengen	:CMaa4
w:verliert	JJbLI=
w:verloopt	@>WD>T
w:verlängern	=JGaU1
w:verlängert	:FXS9U
w:verlängerung	;J[VJ>
w:verrà	HfM=a/
w:vers	2<;DSf
w:versammlung	FLDKFc
w:versare	kHIJG8
w:versato	F?@@<e
w:versement	M5W=8Y
w:verser	uU8?;)
w:versicherungsteuer	AKKOOa
w:version	7?>E8r
w:versé	6;=F@r
w:vertrag	M>NPDV
w:vertragsbeginn	CB3=Fr
w:vertragsende	<<a^:=
w:vervaldatum	jA:JEA
w:vervallen	8AeI]9
w:vervalt	:<dI=K
w:verwachten	cAHM^7
w:verwendungszweck	nD=GH5
w:very	_?0A[=
w:verzeker	V@GU6W
w:verzichten	@K2g7W
w:verzonden	=D6?:q
w:vet	BLF@[b
w:vez	6_H@:Z
w:vi	8==T][
w:viene	3LQ,lC
w:vier	D@TSVF
w:vieren	=A7AeF
w:viern	bF3]J?
w:view	BF@JQb
w:vigencia	UCl?68
w:vigente	:IX?ZI
w:vigor	>CVG>V
w:vigore	JD6I<l
w:vigueur	BHPI;a
w:villa	?MCNIf
w:village	6IZJa?
w:vindt	=^>H=V
w:violation	ELGNJa
w:virement	>18:9r
w:visa	E[C=/a
w:visit	9AVAXY
w:visita	=ENBaK
w:visite	:CAFaN
w:voi	8F6^NR
w:void	7>a9HU
w:voisin	8H:@3n
w:voldoen	XGEH=Q
w:volgende	QO=?[H
w:vollständig	XI?E>W
w:volstaat	=IUa=9
w:voluntario	aK9JHE
w:vom	6GGDFy
w:von	QQN<AX
w:voor	;U?CVZ
w:voorwaarden	EG;J<i
w:vor	TJQP0T
w:voraussichtlich	6A]H>T
w:vorauszahlungen	u>EGF+
w:vorher	QAo?S)
w:vorliegen	EE0_NP
w:vos	IaR@JI
w:vostra	FLdD7H
w:vote	?H39pM
w:voted	NJ?MBb
w:voting	[I>I;a
w:voucher	2GAFJm
w:vouloir	iK?C@:
w:vous	XP9RWJ
w:voyage	<CcEU?
w:vraag	HJT@YN
w:vrijdag	b4Z9W5
w:vuol	YFL<ZF
w:vuole	MENmF.
w:válida	<D^A@M
w:válido	:FOS<Y
w:véhicule	ANABdC
w:vóór	M-IQfA
w:vôtre	@IaESA
w:w	G>WAZG
w:wage	a4/EKQ
w:wait	ZCN8BP
w:waiv	@GGL]U
w:walk	4GYE]N
w:wall	=FVJR[
w:wallet	a>DA?Y
w:want	f?:RMF
w:war	@L&>In
w:ward	6D8K:w
w:warden	FMbMDB
w:warehouse	@LFNFe
w:warm	HLDDg<
w:warn	BKVI@]
w:warranty	;=c?PE
w:wartung	?<]DON
w:was	'B6E:~
w:wash	;IKJBb
w:washington	3KjLK9
w:wasn't	=MENEk
w:wasser	[;6G<b
w:waste	N?TI<Y
w:watch	.YS<4a
w:water	OKM>1a
w:wattle	CL;KAi
w:way	;]4FGe
w:wdl	CJJMKa
w:we	LT?KC^
w:we'd	gB@SEE
w:we'll	Rj6ILE
w:we're	d7<>QO
w:we've	D2OFSZ
w:weather	6GYH6a
w:web	JH2OaV
w:website	D?fAW:
w:wed	R=5>f?
w:wedd	@?8FNf
w:wednesday	K?)F_V
w:weds	YECL_>
w:weekend	.F.=4{
w:weekly	6D^F=T
w:weer	P8QZVD
w:weg	P@gI2A
w:wegen	9EMD4k
w:weight	:HAH>j
w:weil	;Xa^;1
w:weiter	;]YN3M
w:weitere	TY3Z:X
w:weken	=;E?Do
w:wel	1:]Q-[
w:welcome	:B"A[j
w:wenn	Y<Qa.@
w:went	/:4E8~
w:werden	?^IICZ
w:were	6K7N.~
w:werken	?F9D3r
w:werkstatt	CKBEUc
w:wet	<EAJ6l
w:weten	1@WTSF
w:what	@kO8UE
w:what's	[?SFKC
w:whatever	6E_Ge4
w:whatsapp	Z?EcZ0
w:when	rOV:29
w:whenever	UM8H7g
w:where	6Je=SK
w:whereof	;MBM@i
w:whether	MJ/,nM
w:which	SSNCaB
w:whichever	1FXC1a
w:while	EGDF3l
w:white	9JB?]^
w:whitlock	>C@MJi
w:whole	aA>O2U
w:whom	[MIX?E
w:whose	rK:I>/
w:why	<LADSc
w:wi	DKALGd
w:wie	WSLaD?
w:wife	RM?K;X
w:wij	TOQ@PM
w:wil	Q>_^33
w:wind	2I]D;S
w:window	^BCA)U
w:windscreen	OFeK9?
w:winter	U>@?PV
w:wiped	,@fH4K
w:wir	JeEDIJ
w:wird	;hG@/[
w:wire	aKMONB
w:wish	?INaU;
w:with	SNQ<UL
w:withdraw	B7NEq6
w:withdrawal	]Y0AZ=
w:withdrawn	J=ZE5T
w:withhold	EMWL;^
w:within	F@+@]_
w:without	PMH:iC
w:witnes	2L>L[[
w:wk	LMJMFa
w:woche	]G:H>W
w:wochen	]AkN4,
w:wohnung	<HRJ9f
w:wollen	;LV_D?
w:won	>KENFj
w:won't	?/Z_/Z
w:woning	??2K:s
w:wood	BM@E]P
w:word	AI=aXJ
w:worden	4[2@ZV
w:work	(=Y;Ci
w:workshop	VJAK>^
w:world	>LNLUS
w:worth	H=[D4W
w:would	n=GCD?
w:writ	0JBb]E
w:write	,DS_SN
w:written	A<Q_TI
w:wrong	/J8GmR
w:wrote	4FMJ:p
w:wurde	>8G=1o
w:wurden	?FDKDh
w:www	5NAMIp
w:wyke	HJDL;j
w:während	=G>G>j
w:wäre	DI/GAp
w:x	6DL:@m
w:xx	MVHG>T
w:y	DXbLCE
w:ya	%ZER5_
w:yanni	LLKLGa
w:yard	7H=KNi
w:year	FJaT?L
w:yellow	2LYBj4
w:yes	FCX8=[
w:yet	fDQY:?
w:yo	V<UJ4O
w:york	_CEK8W
w:you'd	UAVYK?
w:you'll	0=j<KZ
w:you're	SaMST<
w:you've	NaOHVB
w:your	LJlFIG
w:yourself	_G8B]4
w:yr	ZGi;T.
w:z	PEGH:Z
w:za	A?4<aQ
w:zaal	DI=Co7
w:zahlbar	g8/>7I
w:zahlen	ZA9J7Z
w:zahlung	[@8?=U
w:zaragoza	DH>LGa
w:zaterdag	JB;@bH
w:zazzl	AI=KEf
w:ze	7ZXSLC
w:zeg	@F9i7K
w:zeggen	]A=a4C
w:zeit	SBIC;[
w:zeitraum	P>/GCi
w:zelf	@@K7V^
w:zero	c@O?9D
w:zes	A?1@2t
w:zet	UI4[BR
w:zettel	<GUa1M
w:ziehen	Jk7A=6
w:zij	@Gg[;4
w:zijn	b.-STM
w:zinsen	8LD@Ck
w:zit	<>aXK@
w:zo	X<S4IQ
w:zoal	5ff?91
w:zona	<LDLFl
w:zondag	P>2af2
w:zonder	7EdDOC
w:zone	DE]C3Y
w:zu	jA;RCK
w:zum	J:INO]
w:zur	@4;:]X
w:zurück	0G8MhP
w:zusammen	:LJMN^
w:zusätzliche	AHLMMb
w:zwar	U>KZT@
w:zwei	i2HE&P
w:zweite	Ma8Y]=
w:zwischen	<C1<_P
w:zähler	BICL@i
w:zählerstand	CJ<@eO
w:zł	h34;.@
w:{x}	DH>HTr
w:¤	iaAG:P
w:ª	aM/=PK
w:º	JZI<XE
w:à	[@KQa=
w:änderung	<HHMLf
w:ça	oRT@:/
w:è	SBQ+OZ
w:échue	J9EGEb
w:échéance	WOa=;=
w:écrit	DIWa?8
w:écrivez	@JZYM7
w:édité	DEBMBg
w:émis	@JCNAl
w:énergie	<AAJFo
w:était	4F8DCq
w:été	303L3~
w:één	f@dH>1
w:êtes	8Xf;^0
w:être	??DaaB
w:última	2>MN5d
w:último	SNPY6K
w:über	,Ka=FY
w:übergeben	AMINJa
w:überweisen	eF943S
w:überweisung	MB5?8_
w:überwiesen	46AIKr
w:übrigen	-5B6]Z
w:क	,FEJBs
w:त	cHBICB
w:थ	cHBIEA
w:द	ZC>G?M
w:⏎	f5T2>K`,
};
