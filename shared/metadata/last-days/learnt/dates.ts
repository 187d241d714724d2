// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.339, 0.5, 0.101, 0.037, 0.029, -0.043, -0.037, 0.962, 0.018, -0.169, 0.224, 0.087, 0.115, 0.001, 0.47,
    -0.148, -0.14, 0.001, -0.169, -0.263, 0.116, 0.039, -0.151, 0.061, 0.051, -0.134, 0.567, -0.025, -0.311,
    -0.076, -0.267, -0.292, -0.495, 0.284, -0.034, -0.013, 0.005, -0.384, 0.146, 0.184, 0.087, -0.35, -0.172,
    0.331, -0.441, 0.384, -0.127, -0.065, -0.039, 0.699, -0.045, -0.196, -0.145, -0.136, -0.071, 0.251, 0.576,
    0.074,
  ],
  [
    0.345, 0.224, 0.874, -0.129, -0.214, -0.153, 0.049, 0.126, -0.046, 0.3, 0.076, 0.47, -0.372, 0.149, 0.107,
    0.436, -0.27, -0.071, -0.043, 0.043, -0.064, 0.627, 0.305, -0.245, -0.207, 0.381, 0.108, 0.931, -0.208,
    -0.418, -0.318, -0.397, 0.204, 0.27, 0.232, -0.252, -0.24, 0.86, 0.034, 0.023, -0.103, 0.061, 0.163,
    -0.392, -0.307, 0.011, -0.026, 0.011, 0.132, 1.218, 0.568, 0.915, -0.314, -0.204, -0.736, 1.571, -0.636,
    -0.933,
  ],
  [
    0.301, -0.054, -0.093, 0.516, -0.012, -0.083, -0.111, -0.024, 0.216, 0.046, -0.018, -0.145, 0.295, 0.039,
    -0.131, -0.015, 0.493, 0.006, -0.139, -0.086, 0.215, -0.061, 0.275, 0.009, 0.111, -0.05, -0.193, -0.006,
    0.462, 0.149, -0.052, -0.219, 0.245, -0.336, 0.553, -0.141, 0.053, -0.416, 0.113, -0.01, 0.245, 0.019,
    -0.219, 0.692, 0.14, 0.438, 0.002, 0.055, 0.07, 0.882, -0.284, -0.06, 0.542, 0.001, 0.081, 0.031, -0.036,
    -0.098,
  ],
  [
    0.482, 0.026, -0.291, 0.041, 0.728, 0.055, -0.102, 0.267, 0.076, 0.842, -0.358, 0.161, -0.027, 0.199,
    -0.254, -0.463, -0.121, 1.059, 0.256, -0.083, 0.004, -0.362, 0.281, 0.389, 0.041, 0.248, 0.033, -0.208,
    -0.042, 0.628, -0.036, -0.259, -0.881, 0.274, -0.115, 0.05, -0.07, 0.25, 0.107, 0.112, -0.348, 0.651,
    -0.246, 0.318, -0.519, 0.079, 0.032, 0.5, -0.333, -0.569, 0.433, -0.028, 0.158, -0.563, 0.176, -0.457,
    -3.075, -0.3,
  ],
  [
    -0.311, 0.027, -0.063, 0.03, 0.135, 0.658, -0.062, -0.188, 0.081, 0.191, -0.024, 0.007, 0.105, 0.225,
    -0.386, -0.273, -0.095, -0.31, 0.318, -0.212, -0.047, 0.089, 0.004, -0.08, 0.147, -0.19, 0.08, -0.46,
    -0.292, -0.039, 0.429, 0.378, -0.147, -0.384, -0.159, -0.249, 0.624, -0.004, -0.349, -0.022, -0.155,
    -0.057, 0.155, 0.496, -0.006, -0.019, 0.125, 0.635, -0.533, -0.637, -0.216, -0.181, -0.371, -0.049,
    -0.101, -0.248, 0.146, -0.271,
  ],
  [
    -1.345, -0.087, 0.055, -0.038, 0.019, -0.034, 0.152, -0.176, -0.023, -0.025, 0.113, 0.011, 0.007, -0.068,
    -0.079, -0.012, -0.061, -0.142, -0.161, 0.277, -0.1, 0.189, -0.219, 0.173, 0.023, 0.381, -0.107, 0.057,
    0.061, -0.161, 0.029, 0.411, 0.042, 0.002, -0.357, 0.12, -0.173, 0.368, 0.084, -0.111, -0.16, 0.145,
    -0.082, -0.056, 0.173, -0.407, 0.081, -0.212, 0.236, -0.491, -0.171, -0.125, -0.076, -0.182, -0.143,
    0.211, -0.755, -0.02,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05717,
  lines: `a:!	D.+1J}
a:#	JE5Ege
a:%	J:N@4h
a:.	REJGVa
a::	88LDUm
a:;	F8NVPW
a:?	~A-BE+
a:aan	S7SE<_
a:abbiamo	EK>DLf
a:abbuchen	>DJJKf
a:aber	FKUI7c
a:abgeben	VGT:RJ
a:abgebucht	2m<FD;
a:ablauf	HK6S7r
a:abo	]L?Lc8
a:abonnement	VF7Y@W
a:about	>B^CAa
a:abzug	xIGJJ'
a:accept	bLMKGA
a:acces	eL4I?S
a:account	YLE@ZF
a:ach	4?MMNl
a:action	WA?DVP
a:actual	HMINDd
a:addres	DIb@TD
a:advance	ZIVC9H
a:af	ZfARZ+
a:affect	?KGNNc
a:afgeschreven	V-5@NX
a:afterward	BEaA8T
a:again	DAF?0k
a:agency	aGbC=4
a:agent	FKaKFJ
a:agre	U>HJFU
a:agree	aOGMHK
a:agreement	OHWC>V
a:ahead	.]JI>^
a:al	?ABRHh
a:all	?<G:9p
a:alla	>K=BIg
a:alle	@4-CrC
a:alleen	7EDE?l
a:allow	JB(G;u
a:along	HI=KaR
a:already	3D+;Gz
a:als	.AV]5Z
a:also	TE_BS?
a:altri	V;U==R
a:altrimenti	WFSb-@
a:altro	JFn>@0
a:alway	_H>L>O
a:am	<ES>S[
a:amende	@MMMKb
a:amount	]?<H>P
a:an	X5PEXG
a:anche	[<UTMA
a:ancora	GMA>>g
a:and	NIWG<_
a:ander	<<KoBA
a:anni	98;=3v
a:anno	>A]D4U
a:annual	4E6[ZP
a:année	>]R==P
a:another	47oaF<
a:answer	@M=I=k
a:ante	YK_>FC
a:anterior	DG;JEi
a:any	J;U9UP
a:anyth	D>MERa
a:app	U@^WL=
a:appear	KL?JH^
a:appli	?K9J;n
a:applica	@MRD^D
a:application	OLSHb:
a:apply	-GjADE
a:appointment	:MGGWd
a:approv	6?3I9w
a:aprobó	>G@K:l
a:aprè	Q:XL+U
a:aquí	VI;aUA
a:are	E8[IYJ
a:arrive	XK>M:X
a:art	HIcMBA
a:as	WAO=PQ
a:ascensor	>HCMEg
a:asked	A?]F<W
a:assessment	<KWMH^
a:así	;a9@=a
a:at	<?HQ[T
a:atm	9IIMCl
a:auch	DGL?6e
a:auction	]H9KYC
a:auf	b/NB"U
a:aus	+;XQFY
a:authority	FMcMK@
a:auto	;IFFGf
a:automatisch	[9GBQU
a:avant	B?f<RD
a:avanti	EKpGD0
a:avec	8><O_W
a:avoid	FBaZ^:
a:away	9DNQTY
a:año	TX@DB[
a:años	SPM94[
a:b	L<BCPZ
a:back	I6O0aN
a:bag	QKTH?T
a:baja	[BN57W
a:balance	D2Y@9b
a:balie	aLEI;P
a:band	cIBL0O
a:bank	YC9M/Z
a:bar	KD?GXS
a:base	FMELLc
a:batch	>J?K=o
a:be	T?TGQK
a:beantragen	SGV=HP
a:because	9SaXIJ
a:become	8LYIER
a:been	@?9C9w
a:beforehand	aMZLK<
a:beginn	=BEKcM
a:bei	R6#NaU
a:beim	4ELQcC
a:being	fA^D@3
a:beitrag	;VKJK]
a:bekannten	EHLKKa
a:bel	?I?J?k
a:below	bMBFAD
a:bent	<BZYGD
a:bescheid	@IMWV8
a:betaald	gHKK:?
a:betaalt	TGN@5_
a:betalen	HG7Q:e
a:betrag	R<@C]H
a:between	IE0GW]
a:bezahlt	@DaS=Z
a:bien	ZI?C<W
a:bij	P8'Z^F
a:bill	7MUHW[
a:binnen	J8ASXM
a:birthday	BJ_M=S
a:bis	OD1ANg
a:bisogno	JMeK?B
a:bitte	I?4==f
a:bleibt	T?BVTK
a:bles	bZ<JD=
a:blijven	?EZU:I
a:board	=LDLAh
a:book	R@R@^C
a:borrow	HN>IGa
a:both	>IaFa<
a:bought	ZK>JYM
a:box	<Zg9GM
a:boîte	ZJ:C=_
a:branch	ELXL<W
a:brauchen	?X?I^F
a:bring	S7G6eB
a:british	:DMGGj
a:broadband	FGaMLB
a:burst	<K=KaK
a:bus	9BYY3R
a:busines	bIELFA
a:but	AE%A3~
a:buy	DDXG;P
a:by	HVXC;X
a:c	)BPE#r
a:c'est	1A2^9f
a:cachet	@KTZ<I
a:café	KKCIi9
a:cake	aLHJ7O
a:calai	7JKOHk
a:call	JA4:Jh
a:came	1I;LAv
a:can	EAFSiA
a:can't	PEUJi7
a:cancel	OY8_a=
a:cancelaremo	jLG;A9
a:cancell	C=F55q
a:cannot	@KjHC>
a:car	4HOWn7
a:card	aVQK8D
a:cargo	0cHE?]
a:carri	>HaZY8
a:carry	7GjSN>
a:carta	=da?>:
a:carte	JIV7UT
a:casa	GLFLf=
a:cash	N<1?2c
a:caso	==RX^A
a:ce	Y=D3LY
a:cent	HK@YEY
a:centre	3KDMO_
a:cette	NLE>_>
a:chang	<D^;TW
a:change	M;&H^X
a:channel	@H_HIE
a:charg	E]^Z4?
a:charge	aGX])E
a:chat	>MIN<h
a:che	?[U@LP
a:check	SA@GTS
a:cheer	:FHKAk
a:chequ	fGBFY8
a:chez	=I<a7_
a:chf	%dZ;AM
a:chi	AE4@9r
a:child	3J9Dah
a:chinese	KN@NKe
a:chp	DKIMAg
a:christma	AE@G8m
a:chèque	b56@<L
a:ci	XSE@>W
a:cinco	FK2JCn
a:city	<KCMBk
a:claim	+DmBXA
a:clas	5JAJSY
a:clean	]M=NIP
a:clear	TH4J8_
a:client	_LXG7H
a:cliente	Da_AB<
a:clinic	<J7K:s
a:close	^E2D/b
a:club	PE=JlD
a:clubhouse	:LKM_G
a:coach	FE6;TW
a:code	?DPAUZ
a:coffee	BLKM7j
a:collect	EfUE:J
a:collection	FVV=TS
a:com	INANKc
a:come	JQXHe:
a:coming	[FY?g-
a:community	9LINEg
a:como	eE]4,?
a:company	=KBBOf
a:complete	>NCLKa
a:completion	9L[NNO
a:compreso	^8LfJ0
a:compte	N]A<7S
a:con	[FP?XF
a:concern	9NEKFj
a:concert	NMAIAa
a:conexión	5F^KOV
a:contact	4IE@Jh
a:conto	QS8C@X
a:contract	/Dk]7?
a:contrario	:=^X].
a:contrat	_DQT?7
a:contrato	@K9Y]P
a:contratto	YEOG?S
a:controle	=GEH:l
a:corriente	BI;JCk
a:cost	R=8B5b
a:could	9K>J>o
a:council	@M>J^J
a:count	SL=I]A
a:counter	cLaME8
a:county	;HOK>e
a:course	?LYMc;
a:court	UH0TOR
a:cover	YUNY1I
a:coverage	JNe@B=
a:cr	<=LMHo
a:credit	*;[@Df
a:cross	7MBJGm
a:crown	?IENCk
a:cuenta	cT0?.C
a:cuota	0U4:7q
a:current	1KNFFe
a:customer	@MIC:e
a:cut	[H0DXS
a:d	:I4F7s
a:da	G3j4;]
a:daarna	P=g3U<
a:dag	=CR?ZP
a:daily	7K<Jad
a:dal	a91=SS
a:dalla	G9MGHd
a:dalle	DH=ISU
a:damit	7I:EPn
a:dan	a0T:WC
a:dana	DMJNCe
a:danach	J@]YL0
a:dank	8FCIGl
a:dann	aTbA(=
a:dans	[@CV?T
a:das	ZN.ZTI
a:dass	SFP_8F
a:dat	A8QO+h
a:data	?KWKF[
a:date	RFNM=U
a:day	aDNCHL
a:days	M9GAV[
a:de	W@?4aY
a:deadline	BG<H>g
a:debit	,qWC;A
a:deductible	9JSDD^
a:dei	BK:DQb
a:del	SXJ@.Y
a:delet	;K^JKY
a:deliver	YJUF^9
a:delivery	SF=H8b
a:della	;C9EYb
a:delle	IK6aMW
a:dem	]K*Q.U
a:den	T1LASP
a:denn	ALaT;N
a:deposit	>AVH8d
a:depot	DNJNGb
a:der	R:=bKS
a:des	H==RHd
a:descuento	?K]IEP
a:desk	RGaD9G
a:despué	F>Vc6E
a:detail	DILI=a
a:deurwaarder	aJ@EAJ
a:deux	8LU8=^
a:deuxième	GIEJEa
a:di	JIJ8P]
a:dicht	KN=LDh
a:did	>L3D?t
a:die	<ONcBR
a:dinner	AGBNLe
a:direct	)tWCN8
a:discharg	BNMOHd
a:disdetta	aDe:A?
a:ditta	AL9F;j
a:doctor	?NSMYK
a:does	VK_E=K
a:don't	T<GWLP
a:donc	8CK:4m
a:dont	WF@JAU
a:door	@EE@[_
a:dopo	5?mW'@
a:dos	H=D65l
a:dossier	aCZAW8
a:double	FMELAd
a:douze	KW?FD^
a:dover	7JKOHk
a:down	>F^H9M
a:dr	aD7H?O
a:drei	@FZ4b8
a:drie	BFZ=@[
a:drink	BKEJAc
a:driv	HLaI<M
a:drive	PHZH9O
a:driver	gJ=I=B
a:droit	NE8F?b
a:drop	MX9F;]
a:dry	/CGA@h
a:due	S>GC+a
a:dues	SGCI@V
a:dus	P=<93k
a:dwarka	DKIMHc
a:dès	DI?I]I
a:délai	ZIRCY=
a:día	JP[:VF
a:días	@VWJIQ
a:e	6AZP;a
a:each	mQ?G@A
a:early	4KYJWK
a:easter	TM<M9Y
a:een	B?UJXN
a:eerste	cEAG]5
a:eight	@LaGQL
a:ein	]aBPK>
a:eine	.D>4Ul
a:einer	DLa@KH
a:einfach	f@aS?1
a:eingegangen	CG2M4n
a:eingeht	dHE[=4
a:eingetroffen	IO?^GR
a:eingezogen	S]8EF?
a:either	SELE@Z
a:el	YA^0AR
a:electricity	BMCLJd
a:elle	A@e?CG
a:else	aIQ.SL
a:emergency	=G=NIp
a:emi	AMLNHc
a:employee	GMCFHc
a:empty	?MeJDN
a:en	W<aFLM
a:enclos	:HUJMR
a:end	6F^b4H
a:ende	EYfAJ6
a:endet	DINC8a
a:ending	3j>FDN
a:ends	,DUQGY
a:energy	V?HKKX
a:engineer	9IS>ZU
a:enjoy	CI;JAg
a:enter	gMBIE@
a:entfällt	4:>EYh
a:entra	@EMIA]
a:entre	6<5B]N
a:entro	dK:G0P
a:entry	@M?K>i
a:envelope	RKaF[6
a:era	=C=D<m
a:erhalten	X?U><Q
a:erreichbar	FMEEBh
a:error	8I;LDp
a:es	;McK9Q
a:ese	LCG7bM
a:est	3?"3R}
a:estimat	MOBOGb
a:está	>E=IEj
a:eur	_36=GP
a:euro	R[eHB<
a:even	DD9PgK
a:ever	LF:H7d
a:every	Ea@F=W
a:everybody	2I[>9j
a:everyone	AJGLFe
a:exam	QK_J<F
a:example	%E<C8~
a:except	JN:LSd
a:exception	pLBI]+
a:expect	aKFKRH
a:expir	>JgH;C
a:expiry	>LHKJa
a:extend	>LeRC@
a:extra	VG?D8b
a:f	ADBBAh
a:factura	c62a.F
a:facturé	<LSS_9
a:factuur	AGELAi
a:fail	YDIVW;
a:faire	3J8:aZ
a:fall	QCa?9K
a:fancy	5L^J@Q
a:faute	TK>Ga@
a:fecha	:GaSBI
a:fee	FVTX6T
a:fees	/GTI:a
a:festivo	EB8E>l
a:file	r;RA29
a:fin	?GLC]K
a:final	-B_F;W
a:find	dFECBG
a:fine	aDBD:M
a:finish	5H6K<v
a:fire	EKAJ@g
a:first	AQQ<IY
a:five	3L;[Hf
a:floor	GE@IN]
a:fois	CHLLFe
a:folgebeitrag	DL<MIg
a:follow	SDQB2X
a:food	V?NH_B
a:for	FEBOJa
a:forget	cLHM?H
a:form	0CP:dM
a:fort	IIcHBD
a:forward	7G?JBn
a:found	XINB7T
a:four	-FSTVS
a:foyer	BICL7j
a:fr	R@2V4f
a:frai	^I_IY2
a:frau	EJ;EW[
a:free	"=J?Np
a:frei	<<:BPa
a:fresh	CMaMBD
a:friend	7KZW?T
a:frist	JMaDFB
a:from	Q;^>/Z
a:full	LRYId;
a:fully	<MBNJb
a:further	Y@n=;<
a:fällig	j6WDS2
a:für	?2aTER
a:g	=L6L?i
a:gaat	a1OBNN
a:gal	INKOHa
a:galette	QJEL@_
a:garanti	bLATC@
a:garden	BIHNNa
a:gas	N@=E7a
a:gate	LGWB4V
a:gave	FK:ONi
a:gb	<FTC:W
a:gebucht	;KGLBj
a:geen	WXL*0T
a:gegenstandslo	CMADAf
a:geht	7?lS[+
a:geld	lGAAG6
a:general	FLANFg
a:genügt	FK5hS5
a:gepland	KKILaB
a:geschlossen	:G3DTa
a:gesloten	@C;G2s
a:get	<@3;Pj
a:gets	=LaMCU
a:geven	MD=EWY
a:gevraagd	@CWID[
a:gewoon	=BfFJD
a:gezahlt	_M8JJP
a:geöffnet	FLBJ?d
a:gift	5H@A;p
a:gilt	DD4aA_
a:giorno	A=VJ?a
a:giro	aKLOKB
a:give	;>fM:W
a:given	3GdFPK
a:già	@F]K;J
a:gli	YF?>FX
a:go	=TBPOa
a:goes	QOIFf=
a:going	^AVJ@F
a:gold	?E[I>O
a:gone	9GT@eH
a:good	DFf?HD
a:got	IH9HTZ
a:gracia	X8:EBV
a:grade	<L;IaW
a:grati	DJ?IXR
a:grazie	]GDB:U
a:group	IM8MEm
a:gültigkeit	IJaLI>
a:h	/7>LiL
a:ha	4@.C0~
a:haben	4RQ+(p
a:half	RE6=VX
a:hall	A@2CjF
a:hand	aFJ?5O
a:happen	_<3C6X
a:hard	EN@f>E
a:has	K>:9Qg
a:hasta	KGO?8^
a:hat	WG/FQZ
a:hate	[H_MK:
a:have	kBCHR>
a:having	SL<MC_
a:hay	1AOQaL
a:hc	>OIOLg
a:he	8KSJSU
a:he's	MM?G]N
a:hear	:If@;R
a:heard	@IRNJa
a:heat	HNIMJb
a:hebben	8:O]NX
a:heeft	^<IV2L
a:hele	BIDL=h
a:hemo	DHSKg6
a:her	eILEP=
a:here	IENF5a
a:herr	6HBFCl
a:herrn	BMEJKb
a:het	><I^WL
a:heur	@H=_YA
a:hire	;KJI>f
a:his	cK3W;O
a:ho	>D]SS>
a:hoeft	TAU8?X
a:hold	?G-;Wf
a:holiday	VFJE=R
a:home	VBF?XO
a:hope	DE7E>j
a:hora	1AS?eD
a:hospital	=LDNaG
a:hour	/HSWbI
a:house	EIEFeH
a:how	aF8CZ@
a:hrs	RC+FOa
a:hs	9AS]X@
a:höhe	5VDZDY
a:i	Y<XKBJ
a:i'll	aF.X/V
a:i'm	eB8U6H
a:i've	SM9[BW
a:ich	[A+SCY
a:id	:KYL7Z
a:if	bDJ<OI
a:ignore	bJ8H@I
a:igual	>a8jC.
a:ihn	9IO5Sa
a:ihnen	MWRS'O
a:ihr	6;K:aa
a:ihre	^CFB@V
a:ihrem	KW6DKT
a:ihrer	9^KS>P
a:ik	^Ea@P9
a:il	Z4DSJV
a:im	MD[+JR
a:immer	XJcEA<
a:importe	d;BIAD
a:in	?FVF]O
a:inc	EKGMMd
a:incasso	;N>BZg
a:includ	0DaH?V
a:inclusive	6JRe;B
a:inkl	D_QH>I
a:instalment	T@HMMS
a:instead	V:/?Q[
a:insur	BLiKJ9
a:insurance	O:QA<V
a:interest	OEgD6F
a:internet	;IBLCi
a:into	NIkW58
a:is	JCJKBc
a:isn't	8I_H<a
a:issu	CHgTG?
a:issue	bZBEGA
a:ist	@6FSTW
a:it	:=ZF_T
a:it'll	@J@IQc
a:it's	Y@I@WK
a:its	_EYK1H
a:iva	U[;EEH
a:j	3HDLEp
a:ja	^K:D;N
a:jaar	9Q][*K
a:jahr	3CUa@H
a:jahre	EF?F=j
a:jan	ANLNLc
a:je	ZE8^<R
a:jeudi	MOMN8j
a:jeweil	CLZC9]
a:job	9LXEAh
a:join	;J1J?u
a:jour	MKEU6]
a:just	-ESE9[
a:k	9E8C9p
a:kan	;EHA=j
a:kanzlei	AMDaEI
a:karte	K[=XU?
a:katja	EKFNl4
a:keep	X?P9;U
a:keine	5@MX.a
a:keys	4KaJ=a
a:kg	DKEI@f
a:kindly	ILDC=a
a:kitchen	FL>HBd
a:klaar	CLA]=T
a:km	7@ECRY
a:knee	EMCNHa
a:know	LJ@EaN
a:komen	1Da0R^
a:kommt	:GPXEY
a:konto	TaB8-U
a:kort	DM?CDf
a:kosten	OFHV@Z
a:kostenlo	9I<Z2a
a:kostet	HH8LKi
a:kr	f43:,A
a:krijgt	6F:C2u
a:kunnen	>IXVX4
a:kunt	8HV84e
a:kwh	0>PJAj
a:kündigen	YCBg:7
a:kündigung	=EYYZ.
a:kündigungsfrist	JK]>HW
a:kč	a:6?1H
a:l	=IYJ@T
a:l'anno	5XO_Q:
a:la	QFYRZ;
a:laatste	@CfY:4
a:land	8JCMHk
a:landlord	eEVKE;
a:las	F1SZ]>
a:last	TM/HDe
a:lastschrift	0o?DG:
a:late	aA8FKK
a:later	WYZSU9
a:le	KPUH;W
a:lease	L@QaBI
a:leav	QA?d5O
a:leave	^C5h4C
a:left	&DeCQQ
a:leider	HLFREa
a:les	R@@5bM
a:less	<MXLBb
a:lesson	5L=W>n
a:letter	UF@A4^
a:lettre	GLZ_@7
a:letzte	BYD_F=
a:level	ILFOAi
a:library	bIAG9R
a:licence	aHZA@>
a:life	8DFI@j
a:lift	@KDFLf
a:light	:[=I>]
a:ligne	UMB^B?
a:like	7ACKVg
a:limit	aKVLF@
a:lindqvist	BIjLE9
a:line	HIaE5I
a:link	+GE:al
a:lisbon	2>4Dg?
a:list	YBbV"D
a:litr	DKKMCf
a:little	]M?M<O
a:live	XE6I6X
a:lo	D2cG[C
a:loan	;LFMHj
a:local	_GRK@H
a:lock	WYbT;0
a:london	8@8Jq/
a:longer	<Dp3DD
a:look	?GXG3X
a:loopt	HFfZ<9
a:los	CUQ6FW
a:lose	KKhI<5
a:lost	HFs?02
a:lot	2K:MGt
a:lovely	>L>L[X
a:lunch	6AGM=p
a:là	>ENVbA
a:läuft	>IL[AR
a:m	%DIE]_
a:ma	:C^C9W
a:maand	95l58K
a:maanden	=>U86h
a:maar	CF@I?j
a:made	aE=<6X
a:mag	@G7:8l
a:mail	6K>hCR
a:mailbox	^L=JBQ
a:main	IMEM@g
a:make	cNUDU8
a:maken	kHKK@8
a:mal	;aDHAQ
a:man	aK3E5b
a:many	AMDDdF
a:mar	BNLNLa
a:march	_FXMA@
a:mat	AEVE=Y
a:mate	XAS>LD
a:matter	lK:J@;
a:mattina	@F<Ge@
a:may	XC=3;f
a:me	_=GE;O
a:mean	bJ@JAH
a:mediodía	GHRCh7
a:mee	U9R:WD
a:meer	48HW4_
a:meet	EOKMbA
a:mehr	OARR4Z
a:melden	?JE>[Y
a:member	MGSB:T
a:membership	_@4e<E
a:merci	;GXI[P
a:mes	A?JNB]
a:mese	2SRU0V
a:mesi	;;MM2d
a:met	F5Y.K]
a:meter	LH@LCi
a:mi	f?H4UB
a:midi	a<4>VG
a:midnight	TFQJ<S
a:miete	7<THHf
a:mijn	QBUV*U
a:mile	>INK@b
a:min	E9=H>j
a:minuit	L>f]=)
a:minut	ALNI1k
a:mir	ZDO<VA
a:miss	aE?NOJ
a:mit	F?BHQc
a:mittag	EL@e:C
a:moet	3GY?4d
a:moeten	MNHMFa
a:mois	>Vb?KG
a:mon	SJ^a%D
a:monat	WAGZ@I
a:monate	9P^4IS
a:monatlich	CZeMM8
a:monday	6K@IDm
a:montant	gY>AA:
a:month	ZHHcIC
a:month's	[J;HHW
a:more	Q<S<EV
a:morn	GA6ER[
a:mortgage	SCaKAD
a:most	EMMKAa
a:move	/FVS0Y
a:moved	ZNLK4a
a:mr	3CKH/q
a:ms	9F?B:l
a:muss	RG^8PB
a:must	]FZA?C
a:muy	jB>CG;
a:my	^F9C0Y
a:más	Y@K<?S
a:même	[BZLb3
a:möglich	8HY4]L
a:n	a8A@2L
a:n'est	5CNAMa
a:na	5@69]a
a:naar	Q>K7UT
a:nach	HLOD7e
a:nacht	@B5E^R
a:nada	[II^<?
a:name	5IoD,P
a:named	RJTL;P
a:nd	OHCIaE
a:ne	X6TMGK
a:need	D7M9aU
a:neft	DMLNIb
a:nella	DJ@EdA
a:net	GK@KHa
a:neue	1=PP2a
a:new	OLON/[
a:next	A:aF^B
a:ni	@F4Z>a
a:nicht	?E[PJL
a:niente	SFOY;P
a:niet	]+DP1^
a:nieuw	AADH<f
a:nieuwe	[_W5V4
a:night	*DKDXY
a:niks	[BYA>P
a:nil	*F>H=x
a:no	G0VRFX
a:noch	]>'?aH
a:nog	]>PP1J
a:noi	:=Q>Y[
a:non	N6Qc4L
a:none	DCbA8F
a:noon	"AI=b^
a:normal	LR_G[;
a:nos	;D]?7W
a:nostro	ME>B?a
a:not	T4MQ>U
a:noth	.3XEHf
a:notice	dES=a:
a:nous	W=U^P9
a:nouveau	IET?DZ
a:november	KI@KMc
a:now	V==E2]
a:nr	GLHNBe
a:number	X=bB)I
a:nuovo	@DNI6b
a:nur	6K1>9t
a:nächste	5DcZ?@
a:o	_XITT3
a:o'clock	WF=G9V
a:oder	fB0V;G
a:off	GGYJ7S
a:offen	i@?D9K
a:offer	NIN9VS
a:office	];RF?O
a:ogni	DH8L8k
a:ohne	_?^/IE
a:old	*@^BNN
a:om	G<?Kw0
a:on	dOPS5E
a:once	LFQ[7R
a:one	>;S<VZ
a:ones	=Z;?Wa
a:only	RBFAaD
a:ons	?A:WQV
a:ont	IMBMCd
a:ontvangen	17Q>?g
a:onze	]C2:PP
a:ook	<?N@7h
a:op	X20P6h
a:open	g><M"M
a:option	6L<WCk
a:or	fBXVY"
a:order	TFN<aI
a:ore	24/Nz7
a:original	<MLKIa
a:ort	@AEMEh
a:other	_HaTG8
a:otherwise	VBTaM5
a:otro	CQUcE:
a:ou	fBZa,2
a:our	CBY@4a
a:out	^A8GcI
a:outside	^J:CUB
a:outstand	2H>JJl
a:over	<9M7Lf
a:overdraft	HMDNKa
a:overleaf	RNAK>^
a:overmaken	kIDF9:
a:owe	EGMGEa
a:owner	@HZH;T
a:p	9D'A[_
a:pack	;J=JCk
a:paga	6F.>Sn
a:pagado	;@]GH^
a:pagamenti	HJaJ=L
a:pagar	kLCCC?
a:page	UC8G6^
a:pago	F9KFDb
a:pagopa	pGBDF0
a:paid	EB.KJl
a:pancak	LMKN@d
a:paper	iFIE0J
a:par	2J<QEm
a:para	G<ODVW
a:parent	3J=IgD
a:parish	;KFMXR
a:park	EH9Fm;
a:part	(EaPYJ
a:parte	aD[IH6
a:pas	]4TLOE
a:pasa	_JFB1Z
a:pasaremo	7MET?a
a:pass	PDIW9Y
a:passano	IHTH5e
a:passe	X<=IB]
a:passport	HF>H:h
a:patio	CC;I9m
a:pay	n<,RJB
a:payer	[Y@=9T
a:paying	9NGITf
a:payment	W,TDYI
a:payroll	KMJNb@
a:payé	CKGNId
a:paz	XB9a<M
a:penalty	^L=JAK
a:pendiente	aGJMNB
a:pension	:L?A_[
a:people	JMAYa?
a:per	7PCOPa
a:perché	aDRY4C
a:period	QHAC>e
a:periodo	_BVSH<
a:permitt	HJOJ>_
a:pet	aCWJJ>
a:phone	H;aXK9
a:photo	?F_K=M
a:piano	CM@FRb
a:pick	9L_Z9A
a:pipe	<J:K_N
a:più	<J6_8_
a:plac	RM^K<K
a:place	aH>GFU
a:plann	?IBOaL
a:play	;IeGa<
a:plaza	V?7C4g
a:plazo	a>aF9=
a:please	b@H9];
a:plot	FICK>g
a:pls	m@C?_,
a:plus	d=OWD>
a:pm	4@9O][
a:poi	J;]a"L
a:point	=MUIE]
a:policy	@H[[^:
a:polizza	VH?OAZ
a:por	A7RO+i
a:porque	?LOPa<
a:port	DM?L>i
a:porta	CHWFe6
a:portal	AK8I^Q
a:posto	EK>IZP
a:pour	EW5WSU
a:pranzo	GG@GCf
a:prei	DIQA<a
a:premium	D:KBTa
a:present	a>CG?T
a:price	0VZALR
a:prima	^?M6GO
a:prime	IKENLb
a:print	<G]R/S
a:prize	[J@K@O
a:pro	EJBZ=a
a:prochain	]>4K<g
a:property	VDcIBA
a:prosegue	@HbaD;
a:provid	5FUIST
a:prélèvement	=^:CFW
a:présente	EMFMMb
a:pt	HKAb@F
a:public	hIWJC5
a:puis	?I]MDM
a:pump	6K9IDm
a:purch	?LMOOc
a:purchase	2[GKA_
a:put	TTP8ML
a:può	ZIL<7W
a:póliza	aCTIAH
a:quai	JMDL?e
a:quarter	<MOMAd
a:que	SGH4^R
a:queda	M?L?Fa
a:quello	GGf?;D
a:questrade	CIJMMa
a:qui	ZD:T8Q
a:quien	@L>F;k
a:quindi	8CKE?f
a:quoi	PJKDc<
a:quote	CL?LDf
a:r	JaX@>D
a:rain	CK>K;h
a:rata	RV>YHF
a:rate	V?_E8G
a:rather	^HYQ5G
a:re	U?MJCR
a:reach	0IlG7J
a:read	IH<FHh
a:ready	bH@ODH
a:reason	GMMIaD
a:receipt	KH4GbI
a:receiv	,C>H?{
a:receive	8HaDAM
a:reception	EKLJ=a
a:rechnung	_K[B:D
a:recibo	AT8VBV
a:reconduit	>HWa@6
a:record	FJ?JBh
a:refund	@GK9]W
a:register	:DZ@[K
a:rehearsal	>GHMBh
a:rejeté	E?ENLf
a:reken	Oa?;:Q
a:releas	[J8KDX
a:release	^H?GDN
a:remain	g=:[9>
a:renew	)Oa^NC
a:renewal	TFQi47
a:rental	JIDLMa
a:renueva	:FTTAU
a:reopen	8NLMCn
a:repair	>LKHAa
a:report	RH]F2O
a:request	AI8KEm
a:requir	AE<JcH
a:requirement	;OAOJi
a:rest	mC5?e&
a:resta	AZ:e:=
a:reste	;B>EAq
a:result	^EPD4K
a:retail	JNJNIa
a:return	C>M>Dd
a:rien	0[hY<7
a:right	RC^9OD
a:ring	LF<<,s
a:rinnovata	DM9dAY
a:risulta	BHGLJe
a:road	LLKK:a
a:room	9C8EjC
a:rosenmontag	FJ=KfB
a:rs	gD/B5L
a:rt	FLJNKa
a:run	HKBLh<
a:runs	ALa:c=
a:régler	iLFI@;
a:réglée	-AALHv
a:résiliation	HXR>HN
a:résilié	iFR:G:
a:s	NQWE2R
a:sa	TJ:D<d
a:said	0F8F3|
a:saint	@JCN>i
a:salary	4IFKDs
a:saldo	BO=SBa
a:sale	PFNI.Y
a:salle	9?6ClD
a:same	BRUC?Y
a:sans	/?6GQm
a:saranno	=IC@Df
a:sarà	k7U;J<
a:sat	>K>F6k
a:saturday	=L9JYZ
a:sauf	EGa:HM
a:save	:H8G=j
a:say	>DMEYY
a:says	WK;IBa
a:schautag	@JCMGe
a:scheme	IMEaB?
a:schon	;F=B;n
a:school	FCI?u2
a:schreiben	]GZRG9
a:schriftlich	>H/^e.
a:schrijven	6b;Z9I
a:sdd	@cGJ<B
a:season	:L9ZDh
a:seat	WE44aF
a:sec	EJHKEc
a:sech	DHE>Be
a:second	D>?E=g
a:seconda	OY@HQM
a:security	JOeKY8
a:segunda	ZIFJd6
a:sein	]>=^V9
a:seine	IJaLI>
a:seis	8>MZ?Z
a:selbst	HEB@_W
a:sell	_NaIH7
a:semana	C<;BX_
a:send	W?GLPL
a:sender	HK@JVU
a:sent	EH4BTd
a:senza	SGY73V
a:sera	hEaQ=/
a:serv	9K[Ma;
a:servic	>IaKIN
a:service	8DfD<M
a:set	YJMA?[
a:settimane	?CVFTO
a:settl	1D?I<p
a:sgd	^J:MAI
a:shall	aFa5W3
a:sharp	IL>L9l
a:she	dHVB5@
a:shop	aEcHX.
a:short	8K9I[^
a:should	GEOF@_
a:shout	<MUJ=_
a:show	5A2<Sp
a:shown	QL;KCa
a:shut	;J[K;L
a:si	87U_LN
a:siamo	FE@H<k
a:sich	CDZO>P
a:side	ZK:I=V
a:sie	?NYY>N
a:siempre	WSMDY?
a:sig	@LLOOc
a:sign	MGU=RN
a:signature	CC5D_^
a:siguiente	81a=>a
a:silver	:KYI<O
a:sin	M5M7.b
a:since	N>ZGOK
a:sinon	QH<Y9X
a:sister	DI:HEi
a:sit	eHBJCI
a:site	>ZUHBO
a:six	<JYMUT
a:skonto	nG@KB=
a:slot	JLa7DW
a:sluiten	^B;Fa<
a:small	PK?LGX
a:sms	ZJ?@aE
a:so	JJ:9^^
a:sofa	CM@J[Q
a:soir	7C_PY7
a:soit	;LRLIc
a:sola	FJfKG?
a:sold	UMIJ^:
a:solde	aDIKII
a:solo	/>a8Ad
a:some	@K>IDh
a:somebody	SMS?d0
a:someone	LKA?aJ
a:someth	@JJKM^
a:somme	aYGHA>
a:son	4J<@Vk
a:sono	WENY:E
a:sonst	=E>_JX
a:sont	:I>XWS
a:soon	:I>I>i
a:sorry	JG;H>e
a:sort	VIPH5R
a:space	>MGMaW
a:sport	@K]Eg6
a:spring	4WEF9c
a:st	FICK:g
a:staat	gD07a9
a:staff	=L=M>o
a:stamp	TK;HRV
a:stand	k<SV+<
a:standard	FH_H7K
a:start	YGIE#a
a:stat	?N_K[@
a:stata	LNBNLa
a:state	8N?KHh
a:statement	EH8ICj
a:station	aJPE9M
a:statt	?=8E7y
a:statu	<FUH9Z
a:stay	FQe5TA
a:stehen	EMDMFa
a:still	4B_TTO
a:stilzwijgend	GHpEE/
a:stock	;M?GCl
a:stopp	9?FAa^
a:storage	YEUK@H
a:store	X?aHIF
a:storniert	<JJLEf
a:straße	>G?G@j
a:street	=J6J<o
a:student	QH=K=f
a:studio	?I:K=m
a:su	5TFJOa
a:sua	=C4FAm
a:subject	=L4KDn
a:subscription	E]aEH>
a:suit	lE@A8=
a:suite	DZLa>E
a:sul	VB7E<a
a:sum	l;2G>=
a:summer	>LMB_R
a:sun	BM@L<l
a:sunday	IIAK;d
a:suo	5CFVTX
a:sur	Aa<6IX
a:t	8D2G8w
a:tacitamente	JKaaC9
a:tag	aE@[<>
a:tage	=I:IBn
a:tagen	CNINMa
a:taken	G.4LVb
a:tard	[<O[F?
a:tarde	g>9?6K
a:tarjeta	;f5?YE
a:tax	EPG@Ab
a:te	KL9YXM
a:tea	XG;H:Z
a:team	9HEK@h
a:tell	:HHRXZ
a:teléfono	>JaT8>
a:ten	MC=EXS
a:tenancy	3L<JGn
a:tenzij	=Jb=BJ
a:termina	Bb4ILL
a:termine	[H8=<a
a:terug	4IZUWU
a:text	=IXMDV
a:th	b:IK>H
a:thank	ODFF<^
a:that	TAbUR7
a:that's	a?GZHB
a:the	c@MLKL
a:their	aENV-K
a:theke	lK?EG4
a:them	;CQ7N^
a:then	]Em@C2
a:there's	?>1YWa
a:thereafter	L]^KF=
a:they're	5JUKD]
a:third	BMCNKf
a:this	G6PI3a
a:three	6>LB4i
a:through	5V"F7~
a:thru	IJ:LFk
a:thursday	TLEJ1e
a:ti	DY:E>[
a:ticket	F@FC-h
a:tiene	DALCBa
a:till	%DHYiD
a:time	NG]@LL
a:to	PA?LQb
a:today	9G=MBl
a:todo	4aE[AH
a:together	?dFMDO
a:told	TJ9D<a
a:ton	YCQZ>C
a:too	@MFGV^
a:top	]7WE9M
a:tot	>D*[Ia
a:total	L>GC<[
a:toujour	CKFLLf
a:tout	E?J?P^
a:trae	DHFJh9
a:train	=H>?Vf
a:transfer	@IHKDh
a:travel	>N6KaM
a:tre	7AK;ZW
a:troi	9PBBBj
a:tu	GdP:9J
a:tua	;@NGDg
a:turn	'@8a:k
a:tussen	8?4@[T
a:tutto	UCY?VE
a:twee	TBQA>W
a:tweede	^ZCH7J
a:twelve	;JK_?W
a:two	(>H;Y]
a:u	9,Z;If
a:uhr	:4DKoA
a:uiterlijk	ZI[E9O
a:um	9AFMQZ
a:un	"I]=5i
a:una	@4"AWq
a:und	]DaN;H
a:under	UG^A7G
a:une	@WG3Oa
a:unit	RB^E0L
a:unles	ZH{5G%
a:unpaid	OU?KIS
a:uns	J;.XVY
a:unserem	i>U<C6
a:unten	]aFF?=
a:unterricht	FL?F8k
a:until	ZD+SR]
a:up	];@9IZ
a:upi	-?^I@a
a:upstair	DMHL6h
a:us	P<[I>S
a:use	QV0GV^
a:used	BI_G3U
a:using	Q?2EgH
a:usted	3=WB8_
a:utc	DKGL<a
a:uur	&73GwB
a:uw	USE=WK
a:v	ODAI3o
a:va	[?N:FO
a:valable	II:LIj
a:vale	A=Na-a
a:valid	>KNJFY
a:valt	UEeF:7
a:van	iSOH9C
a:vanzelf	G_jIJ2
a:variable	;MhML;
a:vast	ZEBY.Z
a:vat	+8q@@3
a:vehicle	]GKG?S
a:vereinsheim	aHCL5M
a:vereinskonto	jKBAC=
a:verlengd	@BWR;R
a:verlengen	@L_H]6
a:verlängern	BLIaU6
a:verlängert	AHNS?Y
a:verlängerung	BI^Q;A
a:vermeld	fKFHH;
a:verrà	iAL@W1
a:vertrag	QG5aCZ
a:very	aI?I>S
a:vez	>[;H<Z
a:vieren	@B8DfC
a:view	OH?L?[
a:virement	RC<C@X
a:visa	*a/H;_
a:visit	8L[JXH
a:voi	=K<aWA
a:void	KH,?@n
a:voldaan	dGADF@
a:vollständig	<KCI?l
a:vom	P_;CKC
a:von	Ma=CJQ
a:voor	7TJ%Oa
a:vor	*PQW5^
a:vorbei	7FeBQC
a:vorher	:Dk5X3
a:vorliegen	DG0aPQ
a:vos	NBIM4a
a:votre	[Y%?aF
a:vous	iTZ>T-
a:w	EJVK=[
a:wait	cJTC5A
a:walk	4HTJdO
a:wall	CGCL@f
a:want	PF0YGa
a:war	4S7F9p
a:warden	CMcLDC
a:warm	FLCCg=
a:was	?@GC5r
a:wasn't	ANHNJe
a:water	7DLE2p
a:way	VK9L=b
a:wdl	ELKNLa
a:we'd	WFRI;N
a:we'll	QZS9OI
a:we're	Y>5I<X
a:we've	5FKDWa
a:weather	9HLJ:f
a:wednesday	CM?I4l
a:week	?UNJ+a
a:weekly	;HWILR
a:weer	J<aT7W
a:weg	S@c>3I
a:wegen	EL>F6p
a:weil	@aKaA<
a:weiter	6A^T6Q
a:weitere	XW7B<W
a:weken	BB<EMj
a:wel	ADAKDh
a:welcome	AD.Ea^
a:well	OG8I9e
a:wenn	HJX5EY
a:went	DIDOKh
a:werden	/>LIQb
a:were	?I4J?s
a:werkstatt	?M@FZa
a:weten	=HVKRN
a:what	/Cf@CY
a:whatever	;GbKa7
a:when	_9h?.@
a:where	=M]@]D
a:whether	PK1+nM
a:whichever	6GVD4d
a:while	>K<J?r
a:white	>LD@^Z
a:who	mI/EM?
a:whole	eG>HBD
a:wie	F@aFBK
a:wieder	R[KQ%P
a:wij	DKS7XW
a:will	VLbGH>
a:wim	JMA^;T
a:window	lN:G6I
a:wir	LP3TZP
a:wird	?7TIKa
a:wish	3JKSQV
a:with	5LP=Xa
a:withdrawal	0EILAt
a:withdrawn	bJLLEF
a:within	6K2IQr
a:without	GYW8a?
a:wochen	BGgC?I
a:won't	C:SgCH
a:worden	:E>JEi
a:wordt	M/b[X5
a:work	+HU@T_
a:worth	8ENK<i
a:would	oELHE7
a:wrist	FN>M^O
a:write	0E_74b
a:wurde	BHLMJb
a:x	BB=<In
a:y	IMfI9I
a:ya	4YH[=T
a:year	?:dU9Q
a:year's	VKV[@@
a:yearly	:]?Ae=
a:yet	kJJK>:
a:you'd	QGU=WG
a:you'll	=?kD]<
a:you're	Da9bGT
a:you've	Y?G;AS
a:your	MQNM@V
a:zaal	HMBGi8
a:zahlbar	=NLNMc
a:zahlen	9^BDH[
a:zahnreinigung	BNKNMa
a:ze	<GY<OP
a:zeggen	gL>ZC?
a:zeit	WE2=9e
a:zelf	:F:FPm
a:zijn	[8?NJR
a:zit	GEUa:D
a:zonder	;HdKFE
a:zu	]T4LNJ
a:zum	HD,Z1q
a:zur	OF9DaL
a:zurück	/G8MfU
a:zusammen	8HMMOa
a:zwei	8@K48g
a:zweite	DM?Ze:
a:zwischen	;E8B_J
a:zł	d64;.C
a:{x}	CI"K[~
a:¤	[OGG7[
a:ça	aDVF@=
a:è	AJB8/w
a:été	?BNEEa
a:être	CGJb2E
a:über	9JRET[
a:überweisen	mYC>=1
a:überweisung	GIDILa
a:überwiesen	EEELMb
a:übrigen	>C8CSZ
a:⏎	g4R39J
aa:! !	5A9IPm
aa:# #	OC;GAa
aa:# %	Q9M@+a
aa:# .	9M2VhN
aa:# :	"@OLjV
aa:# ;	YE>KZD
aa:# a	@<T=hC
aa:# af	>h@CD<
aa:# alle	EH>JUQ
aa:# am	)>T@^U
aa:# and	P>/YZI
aa:# anni	>=JE;i
aa:# at	?L>J_J
aa:# b	:L;K=r
aa:# bis	aE:?VI
aa:# by	[c8EZ2
aa:# c	>GRLEX
aa:# cr	==LMIn
aa:# days	R;BB2g
aa:# de	6^3V9Z
aa:# dr	WJHL<W
aa:# due	PLEM>Z
aa:# dwarka	EKJMKa
aa:# e	JE5[QM
aa:# each	kB]K@*
aa:# en	3?8?_P
aa:# eur	_:9@*R
aa:# euro	XaV6T<
aa:# f	9HTGQR
aa:# for	d;,Bg7
aa:# from	_G3@8]
aa:# gal	INKOHa
aa:# gb	<FTC:W
aa:# goes	=cDFU@
aa:# h	)7:NoG
aa:# heur	@H=_YA
aa:# hora	9JaDWC
aa:# hour	<LT^BI
aa:# hrs	CC+FQc
aa:# hs	:CV^Z;
aa:# in	c=-Ej0
aa:# is	DB5ERg
aa:# katja	EKFNl4
aa:# kg	EKEIEc
aa:# km	9DKETU
aa:# kr	Y=9B9N
aa:# kwh	:K1LC}
aa:# kč	a:6?1H
aa:# l	BKDNKd
aa:# m	CJEL<g
aa:# maanden	FG9IAk
aa:# monate	EFP>UW
aa:# month	OBJR:[
aa:# more	fGCNJ?
aa:# n	WL@LDN
aa:# no	FOLMf>
aa:# noon	JNUN;W
aa:# of	UC7H:a
aa:# off	AI=KBi
aa:# on	ZS-KEL
aa:# open	mEIJB5
aa:# or	=KZYCZ
aa:# p	:F1EaP
aa:# paid	,HJLJv
aa:# per	N3Z>aB
aa:# plus	^W<IL@
aa:# pm	5?:O^X
aa:# receiv	.GLMHs
aa:# service	=LZNKL
aa:# till	1H4JgL
aa:# to	7U#NDl
aa:# tot	@G=WOT
aa:# total	BKNNNc
aa:# u	)=&9iD
aa:# uhr	<5EKkB
aa:# und	;E8B_J
aa:# utc	DKGL<a
aa:# uur	&85HpG
aa:# vat	/8wAC*
aa:# will	_?/W[E
aa:# with	6I5LZY
aa:# x	BHFN@i
aa:# y	GH>I[J
aa:# year	<Ca=1T
aa:# you	:LVLIY
aa:# zł	d64;.C
aa:# {x}	SW8G:P
aa:# ¤	[F9A5Z
aa:# ⏎	_R7B7R
aa:% .	=I<KFj
aa:% de	^G?I>K
aa:% skonto	nG@KB=
aa:. #	YSA?AR
aa:. after	^MaLG7
aa:. ask	6KIJ<f
aa:. m	IH6IcH
aa:. no	Q>PB;Z
aa:. please	3MbL4]
aa:. thank	cGDNLE
aa:. this	eGCLJ>
aa:. you	KCE=-f
aa:. your	H=NC9[
aa:. ¤	a;AP2Q
aa:: #	A>LI_V
aa:: de	KOFN>h
aa:: no	XL?E<S
aa:: une	AJ6E;m
aa:: {x}	bU9D[@
aa:: ¤	aaOD1=
aa:; #	SLVK:N
aa:; after	EKOVa6
aa:; de	?A4e?Y
aa:; from	LLGH?]
aa:; if	JZYB7T
aa:; in	6=UUZH
aa:; no	8F6C>q
aa:; otherwise	XMSa86
aa:; si	QITb=5
aa:; we	=J6DWg
aa:; we'll	4LUK;c
aa:; your	LG@IGZ
aa:a #	A4,CbQ
aa:a day	bNSJ_0
aa:a free	=J??@j
aa:a further	RIkLO3
aa:a la	XGQ[V5
aa:a las	Q3UaU8
aa:a m	;GaGLI
aa:a month	cFLVR?
aa:a new	BDlD4@
aa:a penalty	aONOEB
aa:a week	8E8E=v
aa:a year	YJ[VD7
aa:a {x}	"?/G;~
aa:a ¤	BZ?JIa
aa:a été	CD?GHi
aa:aan de	cJGH9P
aa:ab #	8<5@@l
aa:ab .	bLQUG4
aa:ab und	?aGJLO
aa:about #	IM>M]J
aa:account is	<aDLHQ
aa:ach deposit	:HNNOe
aa:af .	^XP8KB
aa:af van	=aILML
aa:afgeschreven .	[5EMJL
aa:after #	JG;GK]
aa:after that	MGYWQ?
aa:after which	LJXB3T
aa:again .	3H1I>w
aa:again on	GLNOJb
aa:agre .	Y?@MLQ
aa:ahead .	8=WKFi
aa:ahead of	COJOKc
aa:al {x}	/G"I4~
aa:alle #	0<6>~)
aa:allow .	JNAOEb
aa:alway .	eHCL?A
aa:am #	XI=JUL
aa:am .	-F)HbN
aa:am at	JOBOLd
aa:am to	IM@M1t
aa:am {x}	XYQ?,P
aa:amount ¤	<INNOe
aa:an .	7F9XRc
aa:an dem	RJB_E@
aa:an den	;K;BaN
aa:an der	kJ8?L3
aa:and #	PA6EXQ
aa:and a	2FNGP[
aa:and again	DJFNHc
aa:and are	>KWMFb
aa:and between	JMCMMa
aa:and bring	aHaKS1
aa:and come	CL@NIe
aa:and ending	HM:ONg
aa:and ends	LM9MGj
aa:and get	1H7F:t
aa:and i'll	]H.Y5N
aa:and no	UHja?1
aa:and not	^ObID1
aa:and noth	SH^D;C
aa:and open	EOJOOa
aa:and our	6K:MDq
aa:and pay	EKBV6e
aa:and renew	?]XBMI
aa:and reopen	@NLNDg
aa:and so	ecUMD.
aa:and that	DMLKGa
aa:and the	Z:^A"N
aa:and then	DWcEa6
aa:and there's	QL8a]A
aa:and we	VBLU/Y
aa:and we'll	J/,HRk
aa:and we've	?M=NHj
aa:and will	0GWG7a
aa:and you	GESV/V
aa:and you'll	:IZ@_F
aa:and your	VOT2>P
aa:and {x}	SR4J3h
aa:and ¤	bI@LMC
aa:anno .	GDWH@U
aa:apply for	LOcNL<
aa:approv .	?OFOId
aa:are not	:N3IJn
aa:art .	IJdMD?
aa:as alway	YI?M>X
aa:as it	?NfKG=
aa:as its	[JfHH8
aa:as usual	aT<K?K
aa:as you	?=0<Lw
aa:así que	=D=KAo
aa:at #	+?RHiD
aa:at noon	8J;F^X
aa:at ¤	2?OXDZ
aa:atm wdl	ELKNLa
aa:au plus	a=OaI<
aa:au soir	8CaPY5
aa:au {x}	GK"L=~
aa:auf #	IMBNJc
aa:auf das	aG7?8U
aa:auf dem	k>24:C
aa:auf ihr	5@BKLm
aa:auf ihrem	4LHLJk
aa:auf unserem	mAA?F5
aa:aus .	6?U=QU
aa:aus und	LLdJK?
aa:avoid a	RK?HGX
aa:away .	?GXAMZ
aa:back .	3C>>^g
aa:back on	dF<B:J
aa:back to	[FHDd9
aa:balance #	6JELKj
aa:balance ¤	4@DKNn
aa:bank transfer	DLMMGa
aa:be cancell	qLE@H4
aa:be charg	0fNW?:
aa:be cut	aNKNL?
aa:be offer	MM_<T<
aa:be paid	@JDJ]R
aa:be renew	CMA_:X
aa:be sold	YN:Ka5
aa:be taken	O6:PWV
aa:be the	SLWaF5
aa:be ¤	6>?LLq
aa:beantragen .	?JR?KY
aa:because of	5I5I@s
aa:because the	YGhCP2
aa:because you	;FKGKh
aa:before .	RJ@BHa
aa:before then	ZLdLB8
aa:before you	OJ]Ja6
aa:before {x}	UN=NFb
aa:beglichen .	=LCFFi
aa:bei der	QJAa^4
aa:bei uns	WA2ZRI
aa:beitrag von	EHLKKa
aa:bent u	BIi?@:
aa:betaald .	eNDBL>
aa:betalen .	GKBNHd
aa:between #	Q@1EaM
aa:bezahlt .	BJfJDI
aa:bij de	aFL@XA
aa:bij ons	GD<NST
aa:bij u	DHCJFc
aa:bill ¤	:DMGGj
aa:binnen zijn	JE@NQT
aa:bis #	[F9>WI
aa:bis zum	KNDMKb
aa:bis {x}	KD:DJm
aa:bleibt die	HGDLFa
aa:book .	SF<KAW
aa:both days	GMbL_7
aa:bring a	=IJ@k5
aa:bring it	WL?MXH
aa:bring the	aI?KP?
aa:bring your	PD>G>[
aa:british gas	:DMGGj
aa:brought forward	AKLMJa
aa:but your	@LANHf
aa:by a	@MEKWV
aa:by and	JM@MLc
aa:by bank	>MNNJd
aa:by direct	5eaJJ7
aa:by phone	QKXR;M
aa:by the	(IEG6x
aa:by then	rJVLE*
aa:by your	=GDMLj
aa:by {x}	MAJG&j
aa:c #	AMKNKd
aa:can be	5JODaW
aa:can you	3LHLaU
aa:can't come	EN6Daf
aa:cancel .	?I>dQE
aa:cancell .	aG>::Y
aa:card .	8GUR_@
aa:card on	ONbMN>
aa:card will	FaTIG>
aa:carry on	AJWVU?
aa:cash or	eMKLF?
aa:cash to	WJ<IDN
aa:caso contrario	G>WTY?
aa:chang .	KI=<_W
aa:charge .	aB@a;5
aa:charge your	V??XFO
aa:check #	<HINFk
aa:check ¤	?MMNN^
aa:chf #	%eU=CP
aa:child .	5NGMac
aa:chinese new	KN@NKe
aa:clos .	UJ_E_2
aa:collect ¤	abIMH5
aa:come .	RN>CXS
aa:come and	;LdJ8M
aa:come first	<KRLPU
aa:come off	]AVKG;
aa:come to	*EdI?P
aa:como muy	jB>CG;
aa:con #	J[aI:F
aa:con el	?J^IQC
aa:con la	:FaJW?
aa:cost ¤	7D;LFu
aa:credit #	=DDLJh
aa:cut off	XM>NL[
aa:dag .	?H>B^N
aa:dal {x}	aI4IVP
aa:dalle #	EH>JTR
aa:date .	VK;KGS
aa:date :	ENBMJf
aa:date due	BOOONa
aa:day .	SEL>0a
aa:days .	YL?J@R
aa:de #	+a9ObN
aa:de baja	aEF;;S
aa:de balie	^LFI;Q
aa:de bus	BFR[7R
aa:de la	Y;NO5W
aa:de quoi	UM@Ha9
aa:de su	AL9A[W
aa:de visa	DJDNEe
aa:debit .	KHbMLB
aa:del {x}	VL9IC^
aa:dem konto	h@;9CA
aa:dem sie	=JC_EP
aa:dem uns	EHLKKa
aa:deposit ¤	:HNNOe
aa:der letzte	BYD_F=
aa:di #	LLDNLa
aa:did not	EO<JEi
aa:direct debit	/kZF@:
aa:do not	SK>FYP
aa:do noth	;L7K:l
aa:do {x}	ILNNEc
aa:does not	;OeNNQ
aa:door .	:EV9f?
aa:door open	?NENHd
aa:douze mois	KW?FD^
aa:drei monate	KLd@JC
aa:due :	BOOONa
aa:due date	UH@IDT
aa:due {x}	TK<K<[
aa:dès #	EI@JaD
aa:e il	@?VF7a
aa:e non	>FRZ:L
aa:e poi	LJaKFF
aa:e si	GFS>>W
aa:each month	fWINN0
aa:een jaar	A=[Z4O
aa:effective date	JM7MNk
aa:ein .	W_/=a9
aa:eingegangen .	2J=I>r
aa:eingeht .	dHE[=4
aa:eingezogen .	TY8EFC
aa:el {x}	XLF?LR
aa:en #	VR8>PN
aa:en daarna	EEdHLH
aa:en de	YH>B?V
aa:en een	KNHNEd
aa:en el	3;]@XO
aa:en la	UV+9fB
aa:en met	LMALBd
aa:en su	:XGLC^
aa:en wordt	DEj9;A
aa:en {x}	ZR;D/W
aa:en ¤	bFFKNH
aa:end of	LLeZ=3
aa:ends .	5HPU>W
aa:ends on	KM8MHk
aa:entre las	GH>I[J
aa:et #	?EBHVS
aa:et la	JHeLI@
aa:et le	Y_LG6D
aa:et on	TLDb:B
aa:eur #	N9>C_N
aa:euro #	HJHNIc
aa:euro .	Za[F?9
aa:even if	UN>M_=
aa:f #	CL<L:m
aa:fail which	SIUWZ"
aa:fall away	2I_JCT
aa:faute de	UM@Ha9
aa:fee #	ALLMNa
aa:fee .	CMIK@b
aa:fee of	@IZLEX
aa:festivo .	IG@ICd
aa:final #	CJBMKb
aa:follow .	[M@KDO
aa:for #	PHUSb:
aa:for a	JEcJHL
aa:for another	<AST9X
aa:for chinese	KN@NKe
aa:for christma	PL;LFc
aa:for good	?JPKEW
aa:for one	]L@HKQ
aa:for the	P4N]RJ
aa:for you	NGZaY1
aa:for your	O[6D4_
aa:for {x}	DNJOaH
aa:for ¤	bW'VD:
aa:forward #	;GJJGh
aa:fr .	YA<GA]
aa:free .	6I6B_X
aa:friday {x}	JMIMEe
aa:from #	(C-GSe
aa:from the	D2fG?P
aa:from then	ILRH?S
aa:from your	7>MGEa
aa:from ¤	8C3HEr
aa:fällig .	t;ZF4(
aa:gas bill	:DMGGj
aa:geschlossen .	@J:I7n
aa:get a	7KBHWa
aa:get the	7K6L<q
aa:geöffnet .	GMCJCa
aa:give you	6GQ?4k
aa:go ahead	9^?JAS
aa:go on	:JTaPJ
aa:go to	TMNIa?
aa:goes to	iFHCa&
aa:goes up	;GGNKm
aa:gone .	<K=BiQ
aa:gültigkeit .	IJaLI>
aa:h #	"7>TGm
aa:h .	TBWU[8
aa:h salle	MNJNr,
aa:h à	EKEJ@d
aa:haben wir	<B2<:t
aa:half term	@HCK?j
aa:hall .	/E:L[W
aa:has been	*>IH2|
aa:has to	fLcK>1
aa:have a	XNJH@S
aa:have been	[I/CRV
aa:have the	9GDAb[
aa:have to	VHE8cB
aa:have your	cI<?QB
aa:hc #	>OIOLg
aa:hebben wij	<KFMHh
aa:heur .	AI@_[<
aa:holiday .	TK=KLR
aa:home .	dI9GU@
aa:home loan	AMLNHc
aa:hour of	DOX_C<
aa:how many	AMDDdF
aa:höhe von	9?IMGk
aa:if that	[L?G?Q
aa:if the	KI0I5j
aa:if you	_PJLc1
aa:if you're	VH9GKS
aa:ihr konto	5@?KLn
aa:il contratto	WGTI?P
aa:il nostro	IKEFAe
aa:il {x}	c4J_+G
aa:im monat	KG9MMi
aa:im vereinsheim	_ICM5L
aa:importe :	^<ELFK
aa:in a	ZF5ILR
aa:in by	SK=MTM
aa:in caso	G>WTY?
aa:in de	M>I6ZO
aa:in der	0B3aXQ
aa:in het	EELEcB
aa:in höhe	9?IMGk
aa:in the	*AJN[a
aa:in your	aH-F4Z
aa:inc .	DJIMMb
aa:instead of	dF=NJD
aa:insurance #	^AYGE?
aa:insurance payment	>DIMMe
aa:is .	AHAaWM
aa:is added	?MGMKd
aa:is cancell	FKND=g
aa:is de	KM_Ka<
aa:is enclos	EL?NLf
aa:is er	>]9<JZ
aa:is for	YJ<L@[
aa:is good	HM8KDi
aa:is het	]D?H8O
aa:is in	7GUKBa
aa:is no	<L<DCi
aa:is not	SL=HBX
aa:is now	ALANHf
aa:is on	2G6G;v
aa:is payable	:JGK_Z
aa:is renew	<Mb^J8
aa:is the	hG6YD9
aa:is unpaid	<KLOOg
aa:is your	_HJW=E
aa:is ¤	[I?LCL
aa:ist damit	@ICNJh
aa:ist der	<I;]@W
aa:ist die	[EaD;<
aa:it .	O88ECi
aa:it back	/CQI[a
aa:it for	8KOKFg
aa:it goes	9D:AoA
aa:it in	FL;JVZ
aa:it is	<KpJ=<
aa:it to	[K>DZE
aa:it up	<LYMEO
aa:it was	@LRKET
aa:j .	9LKNMf
aa:je #	9JEI7o
aa:je reken	8_BHJU
aa:k .	5KBHFm
aa:keep the	WMXI]9
aa:keep your	SKPG?U
aa:konto .	QP>;>Z
aa:konto ab	dDJMN>
aa:konto sein	aHDDEI
aa:kr #	c@CC7@
aa:kwh #	=JJMKj
aa:kündigen .	EJQ]E@
aa:kündigen wir	iLC=M:
aa:l #	MOKNEa
aa:la cuenta	]_8D:C
aa:la póliza	bLEMFH
aa:la salle	ABAIFb
aa:las #	D4Na]:
aa:last .	XI@IHW
aa:last day	UFYTV@
aa:last one	HKXG=Y
aa:late fee	CCCIFd
aa:latest .	ZE,U?V
aa:le #	AB5Hm9
aa:le compte	RVA@;R
aa:le {x}	U_8B0T
aa:les parent	GNGM7n
aa:level #	KNOOBb
aa:lo que	=HZDd;
aa:loan emi	AMLNHc
aa:look at	LJFJ7d
aa:m #	?F<G6q
aa:m .	+C[ESR
aa:m {x}	BJ=KEs
aa:maand .	EEaBFI
aa:maken .	jHKK@9
aa:may be	dKaI=+
aa:mediodía .	GHRCh7
aa:mee .	JK?LCe
aa:met #	GBHMDd
aa:met een	EEc63Y
aa:met {x}	LMALBd
aa:midi .	YD:A[D
aa:minuit .	BKa]>,
aa:mit #	jIMNM9
aa:mit der	9<?XUa
aa:monday {x}	6MLLIm
aa:money in	7MAIZZ
aa:month #	cIJNMB
aa:month .	M>1IIs
aa:month to	GNEa=F
aa:month unles	NOgIN;
aa:morn .	5J<L_L
aa:must be	AI^L<N
aa:muy tarde	jB>CG;
aa:möglich .	;KL:aQ
aa:n #	iG+IC@
aa:n .	]J>MCJ
aa:n page	-LGMJt
aa:need .	5B;FTk
aa:need do	;L7K:l
aa:need to	J<dD]?
aa:net pay	2MINMn
aa:new one	:GZR=O
aa:new year	LN<NLg
aa:next one	>M]MJK
aa:nicht .	AED<He
aa:niet .	:BT@Ca
aa:niet betaald	XN@KMN
aa:niet meer	CAFa;R
aa:no hay	CJ<Z;e
aa:no longer	"Em9DO
aa:no need	a?BIYG
aa:no se	S@a8:K
aa:no te	D:FU@_
aa:noon .	1I]IWK
aa:not a	hNWGA5
aa:not be	+E;Dbd
aa:not take	XN<L>b
aa:noth .	3J;X<o
aa:noth to	5DCNiB
aa:now .	6D=MLn
aa:nr .	GLHNBe
aa:number .	_KMK@P
aa:number of	;O:MJl
aa:of #	dAGE5K
aa:of it	PN7YHY
aa:of rs	aOMOF@
aa:of the	RD@SaE
aa:of this	>MDNJg
aa:of your	?CRa1T
aa:of {x}	gH3NKH
aa:of ¤	Y]QF3F
aa:off .	8?aH?e
aa:off your	:]ZES>
aa:offer to	^MV?V8
aa:ohne abzug	oJHLL/
aa:om #	:C2:t4
aa:on #	AHh[/F
aa:on .	7HAhAR
aa:on account	aHANHG
aa:on for	<B]^KG
aa:on it	>MKNIe
aa:on our	@J@LHe
aa:on the	[T3><X
aa:on us	8I8D?m
aa:on we	@jKNK6
aa:on your	3T<:Oi
aa:on {x}	TC"aB_
aa:one .	CK1FPn
aa:ons binnen	HF?OVO
aa:ontvangen .	6>TCAc
aa:onze reken	eHBDGA
aa:op .	[EUJ;T
aa:op de	?>W>XQ
aa:op onze	fHBCGA
aa:op uw	18?FBt
aa:op {x}	SS?H5[
aa:open .	LH>K<a
aa:open again	8N>NJj
aa:or by	@LPGXT
aa:or in	aN^[87
aa:or it	>GHBbR
aa:or ring	bMGKGH
aa:or the	LTKVb;
aa:or we	QK8Ck,
aa:or we'll	bNLM>D
aa:or your	UBPaQ6
aa:or {x}	8JGF9r
aa:ore #	333O|3
aa:otherwise we'll	MIaUE@
aa:out of	BMNNCa
aa:over .	4I_=_U
aa:over te	kHKK@8
aa:over to	<MNNJ]
aa:overmaken ?	bKJJCE
aa:p .	7H0AX_
aa:p m	<J?JaI
aa:pagato il	6LfMKF
aa:page #	XC9G:X
aa:paid .	[KAJ?L
aa:paid by	CIdMJG
aa:paid for	PM9HDa
aa:paid in	AMENJd
aa:paid {x}	:NOONg
aa:paid ¤	bIKLAE
aa:par carte	U7HIG[
aa:par la	FP;EFa
aa:par virement	CJGKFa
aa:part of	:L=GaM
aa:pay #	8KAKDl
aa:pay the	vJ9=7/
aa:payable {x}	;OONKe
aa:payable ¤	CKNNNa
aa:payment #	BHLMGd
aa:payment .	aE?M^?
aa:payment by	HGeOO=
aa:payment on	aIMOJB
aa:per l'anno	CMNW?S
aa:per lastschrift	8kFII5
aa:per maand	<8VGDZ
aa:per un	>LmDJO
aa:perché il	cL:?BI
aa:permitt .	?LCLAd
aa:plac go	ZNIL?X
aa:please .	aD-@UC
aa:plus tard	]>:aK?
aa:pm #	<@FKXX
aa:pm .	MF,aOU
aa:pm and	COaM]?
aa:poi va	FKmIE3
aa:policy will	^KA^=>
aa:por la	>G=G;l
aa:pour douze	KX<GD_
aa:pour le	VK=A[L
aa:pour un	H[S[E:
aa:purch #	?LMOOc
aa:póliza .	cC[KC5
aa:r #	Md4DND
aa:rate .	VK_MK:
aa:reach us	DNMOGa
aa:receiv .	BMHLJa
aa:reken .	-iAFGR
aa:renew automatically	DN[_B>
aa:renew for	;Md_E<
aa:renew it	AKC=Za
aa:renew your	8^>:gB
aa:renouvelle sauf	JNfHK7
aa:rent #	FMLMJa
aa:rent :	>NhNL:
aa:rent ¤	/<D=af
aa:reopen on	@NMNEg
aa:return to	HK>H6e
aa:roll on	@LG_?Y
aa:room #	BF;Gm7
aa:rs #	5J8KIq
aa:rs .	oI?G67
aa:rt #	FLJNKa
aa:s .	[F:J6W
aa:saldo final	CJCMLa
aa:same as	IDcNIC
aa:sauf si	JJb@L@
aa:schrijven we	9]<Z:N
aa:se aprobó	>GAK;k
aa:se renueva	:FNWFY
aa:sein .	[B.a[;
aa:seine gültigkeit	IJaLI>
aa:send it	2LBLTj
aa:send you	HM@T;a
aa:sera reconduit	IJWWF@
aa:sera résilié	eH=@IC
aa:service code	=LZNKL
aa:shall be	IMZEY<
aa:should be	8L@M>k
aa:si no	8IXe89
aa:si vous	<I]F[=
aa:sich nicht	LLaDHF
aa:sich um	KMW?LP
aa:sie die	MNAMJc
aa:siempre .	CV7G^K
aa:sig purch	?LMOOc
aa:sign .	FNKL?a
aa:six month	>N[J^K
aa:sluiten we	>FBK]K
aa:so don't	ZG>K:M
aa:so on	P_NOL?
aa:so please	_E_J4=
aa:so that	^Y4D[/
aa:so the	/G;E^l
aa:so there's	:C<NGp
aa:so we	JK>NT[
aa:so you	WL;J@a
aa:so you're	=J?NIh
aa:soir .	8CaPY5
aa:staff train	GNHOFc
aa:start of	3N@OPn
aa:statt .	DIAJ,s
aa:stilzwijgend verlengd	KLfIK;
aa:stop .	>Mj=X1
aa:struck off	@JTKJ^
aa:su cuenta	9WGKC_
aa:subject to	=L4KDn
aa:sun #	GNAMDe
aa:supply will	bMELEC
aa:sur le	OU>@:V
aa:t m	BJ=KEs
aa:take it	MM;:aQ
aa:take place	XN<L>b
aa:taken .	>EKNMg
aa:tard .	^G>[U4
aa:tarde .	gCCD8H
aa:tax #	5GBMEo
aa:te maken	kHKK@8
aa:tell us	5JNU^K
aa:terug .	?K]KFW
aa:thank .	4LHMLk
aa:that .	XGRa<G
aa:that day	OF@JFY
aa:that is	9JZJBa
aa:that we	VLBB_7
aa:that you	>IWVBS
aa:the #	nG9I:7
aa:the account	N9WIVP
aa:the app	CJaIDB
aa:the balance	YDa@95
aa:the bank	DJ?KU^
aa:the book	bK;G<L
aa:the card	aVbII4
aa:the clubhouse	=NMNe?
aa:the cost	YLFG@O
aa:the day	bH2D:[
aa:the desk	2LcIEH
aa:the door	[J/E5_
aa:the end	LLdZ=6
aa:the first	gM>J[:
aa:the full	JHaLIG
aa:the hall	?LKN2s
aa:the house	>KDK7f
aa:the last	RWGT7N
aa:the library	^IBG;U
aa:the list	PLJE9[
aa:the matter	mLDKA5
aa:the money	FJQ;bJ
aa:the monthly	@I>NMi
aa:the morn	>LIMRT
aa:the new	@EFNCg
aa:the next	9>aQMM
aa:the old	9I[J@L
aa:the other	aM@MAJ
aa:the phone	:EiDJ6
aa:the premium	LM8D[a
aa:the price	;HHFaX
aa:the rest	eH:KY7
aa:the same	U[SGS@
aa:the wait	YM_JB:
aa:the whole	eG>HBD
aa:the {x}	GM;NGj
aa:the ¤	aB9T;H
aa:then .	pF@G6<
aa:then it	ENaL]/
aa:then on	VGLH?U
aa:then the	0DgI=G
aa:then you	_KaMG6
aa:there is	SU9HS[
aa:there's no	PJNa;S
aa:there's noth	=EFNcF
aa:this time	DK;EFf
aa:three month	;KFH=h
aa:through {x}	=V,H@n
aa:thru {x}	IJ:LFk
aa:till #	7H6JhA
aa:till {x}	;N[MIT
aa:time .	ZH5K_H
aa:time :	=L=L3v
aa:to #	:F"E3~
aa:to a	aEaE<B
aa:to an	WKbHE;
aa:to another	;O;RaE
aa:to avoid	DBaZ_:
aa:to be	aF?CYE
aa:to cancel	6J9dQT
aa:to do	X?4IYL
aa:to go	QMeJF8
aa:to have	MIaF>O
aa:to keep	fIkG='
aa:to other	hL>KX5
aa:to our	CKMJ?a
aa:to pay	kB::X:
aa:to renew	KN?1oB
aa:to stay	[MVGT@
aa:to take	SN?[?Z
aa:to the	_Sa9Q1
aa:to you	XH7>,e
aa:to your	,P?H>p
aa:to {x}	-H*I@~
aa:to ¤	<>KH<j
aa:tot #	DJ<W_?
aa:tot en	LMALBd
aa:tot {x}	IKAK>q
aa:total #	]F5JB[
aa:total payable	CKNNNa
aa:train .	HM<OEj
aa:transfer to	:LNNJf
aa:tussen #	9A=@TY
aa:two year	?NSKGX
aa:u #	AIBI.v
aa:u .	6?3BaT
aa:u de	CK;K?h
aa:u een	MMbKBA
aa:uhr .	-<EU_H
aa:uhr im	BF<HXP
aa:um #	7ABGWU
aa:un #	?JFKFc
aa:un anno	HGZG?P
aa:und #	SE9C^E
aa:und am	XZPG<J
aa:und die	EHKM@]
aa:und geht	GJfKI:
aa:und verlängert	IK^8HL
aa:und {x}	TE?HQW
aa:under the	@NMF@_
aa:unit #	aF:J5K
aa:unles terminat	NOjLO8
aa:unles you	(Vx@=1
aa:unpaid .	/GGNLs
aa:unserem konto	fBJEJ=
aa:until {x}	RF"XT]
aa:up by	FM?NKe
aa:up to	<GOKE^
aa:upi #	2JDLCs
aa:us .	FG>?Rd
aa:use the	OI;LaT
aa:usual .	aCDMIG
aa:uur .	7?4VVU
aa:uw reken	QX;GCP
aa:va avanti	FKmIE3
aa:valt de	YHbH>8
aa:van #	VF8A^K
aa:van de	II:Y:b
aa:van je	=X>ZIN
aa:van uw	[aJFB:
aa:verlengd .	DDRO?V
aa:via de	WL;8c;
aa:visa b	FJCNDe
aa:visit ¤	>NLNHg
aa:von #	S=5:.e
aa:von dem	=HKJKf
aa:von ihnen	WaJa>+
aa:von ihrem	^VFJI4
aa:von selbst	HEB@_W
aa:voor de	]E9I;Y
aa:vorliegen .	FI8PQZ
aa:votre contrat	aG6TFD
aa:vous le	bFa>>9
aa:want to	XM;NVT
aa:was ¤	<FIOLj
aa:we are	LI[Db8
aa:we can't	DIS;p0
aa:we have	2?=I_h
aa:we het	<>W[a<
aa:we know	EK?LbB
aa:we need	kKFDE:
aa:we niet	;D=X<c
aa:we shall	XGV=KJ
aa:we will	]:Q9KL
aa:we won't	BK?[JZ
aa:we'll give	9A6D4r
aa:we'll have	hK@FL:
aa:we'll send	ML@PEY
aa:weather permitt	>KALAg
aa:week .	:JJLFf
aa:weg .	GEZK@N
aa:werden .	/A=DWe
aa:when the	fFRN1B
aa:when you	WKJM>R
aa:whether you	KN@7kB
aa:which is	YM]U;:
aa:which mean	6MAKCk
aa:which the	UKbU41
aa:which we	FL<IRa
aa:wij de	hHCJF:
aa:wij uw	HM@Ma=
aa:will accept	fMOON=
aa:will come	OV6MH]
aa:will go	HaEOLE
aa:will no	IMhKF:
aa:will not	I8O>XS
aa:will renew	ENNaAC
aa:will stop	FL^<SI
aa:will then	?LfNG@
aa:wir #	OG<_CL
aa:wir die	=a;TGT
aa:wir ihren	eLHOK:
aa:wird .	AH:[aE
aa:wird der	TF]M9B
aa:wish to	;MNUVD
aa:with a	6aIGOT
aa:with dr	HL?MRZ
aa:with it	YJcLD8
aa:with no	FN=MIf
aa:with thank	5KGLJi
aa:with us	LKAa5^
aa:with your	FJeJCS
aa:without a	8GAFSa
aa:won't be	?>IVD_
aa:wordt het	98V_U;
aa:wordt stilzwijgend	NLeLL<
aa:work .	NKCH>a
aa:worth ¤	>JQMC_
aa:would be	jJ;I:=
aa:write to	;KR<:d
aa:x #	IJKNGa
aa:x ¤	GNIOLa
aa:y despué	VETa=>
aa:y el	>ZZH8P
aa:y la	TXUH:H
aa:y las	HJ@JRR
aa:y le	><QG>c
aa:y no	/@aa+@
aa:y que	<J,?Wd
aa:y se	S<U79V
aa:y {x}	aD<JFN
aa:year #	=KYIaC
aa:year .	QA>:La
aa:you !	>NGNHf
aa:you .	o:>9A>
aa:you a	RMED8^
aa:you are	QHU]^6
aa:you asked	7@8IKq
aa:you can	OG;_]=
aa:you can't	DL_ZN9
aa:you do	WL?MGR
aa:you don't	=CYZFS
aa:you for	ZXZ:1A
aa:you had	aOFNLE
aa:you may	4M_C;R
aa:you must	UMiKE5
aa:you need	MKFG7c
aa:you on	<J_KGJ
aa:you owe	:JINLi
aa:you paid	JL:KE_
aa:you pay	cB4AAR
aa:you the	1J8T;p
aa:you to	aGhB=/
aa:you want	SMADc;
aa:you were	AJ6LCo
aa:you will	8JkFA<
aa:you wish	<LDUVU
aa:you won't	UM7aEJ
aa:you would	2KURDT
aa:you ¤	-IHLIu
aa:you'd like	5KOCeA
aa:you'll be	0I^?d<
aa:you'll need	DNPL@X
aa:your #	;MXNA[
aa:your .	VJ1GAS
aa:your account	)ZGG<e
aa:your bank	'58HB|
aa:your bill	=L[OMN
aa:your card	Sf"UNH
aa:your first	7^2A9k
aa:your licence	^M_KJ8
aa:your money	>NUSWC
aa:your new	Ca1IJe
aa:your next	>J5KXa
aa:your old	7FaG=M
aa:your payment	BFdONJ
aa:your plan	[B;@BX
aa:your policy	]K>XU>
aa:your supply	dLDLDC
aa:zijn .	UB;LUK
aa:zijn wij	EJ>J:j
aa:zu .	BJ:H<l
aa:zum {x}	@KCLLi
aa:zurück .	1J=7iW
aa:zwischen #	;E8B_J
aa:{x} #	5B*QqN
aa:{x} .	nV'RCN
aa:{x} :	SI@LSQ
aa:{x} ;	?CQV?X
aa:{x} ?	wJ=@6*
aa:{x} a	S?:Xn+
aa:{x} alle	EJHLi7
aa:{x} and	aR<N8R
aa:{x} as	AOcLQ@
aa:{x} at	GL=MaL
aa:{x} con	JLJM6n
aa:{x} de	CFFKj:
aa:{x} en	g<a@F5
aa:{x} for	4KHLa[
aa:{x} is	>LINGi
aa:{x} le	G8]^IC
aa:{x} nur	KOMOBb
aa:{x} om	JLFHe=
aa:{x} ore	GFFGd>
aa:{x} page	BOOONa
aa:{x} por	/LINLq
aa:{x} so	ANKOId
aa:{x} to	BOJN<m
aa:{x} total	BL"NL}
aa:{x} und	cD>HRG
aa:{x} we	LN>ONf
aa:{x} y	^B4S=P
aa:{x} {x}	aa5?%F
aa:{x} ¤	"=IJG~
aa:{x} à	aI;Dv&
aa:{x} ⏎	.LDLBt
aa:¤ #	QR@A<e
aa:¤ .	Od[AV6
aa:¤ bezahlt	9LMOOf
aa:¤ im	GF8MKj
aa:¤ offen	oEMNN1
aa:à #	9?:TXW
aa:à la	<C4GGm
aa:à minuit	>BnT@-
aa:über #	LNaME@
aa:überweisen .	gZEEA5
aa:überwiesen .	GEFMNa
aa:⏎ #	lEUB)>
aa:⏎ ¤	pU;IA,
b0:!	7GSJ:e
b0:#	aB;B9_
b0:.	TaM>/T
b0:;	@H^NE[
b0:a	Z9LL#Y
b0:ab	2-???}
b0:abbuchung	ZW>GF8
b0:ablauf	<EoH=2
b0:abono	3FDJKo
b0:about	@;VH#c
b0:account	J42GAl
b0:actual	HMHNJb
b0:addebito	HaIMM?
b0:added	9H@LCm
b0:admitt	HLBNIe
b0:after	Q=^9=N
b0:again	YFEK6X
b0:agm	=H@FCd
b0:almansa	aILLL@
b0:am	UMPC=V
b0:amount	Z2GHGP
b0:and	<K%GD|
b0:approv	:EAMFj
b0:arequipa	AF?LEk
b0:around	08JD.q
b0:arriv	8HDL9q
b0:arrival	:@7GbC
b0:arrive	DH=M?i
b0:as	=LlKE5
b0:at	;@6D<s
b0:au	I8U?8a
b0:ausgestellt	IKCMKe
b0:autumn	>JMLMd
b0:avant	MB=Y;V
b0:award	CI4H>k
b0:b	4EFJ3g
b0:back	0?1BCw
b0:balance	+:AGH{
b0:bank	45>J9x
b0:be	QGZL>J
b0:bedrag	K=NMM[
b0:before	=;a=[P
b0:began	;IDJHf
b0:begin	2B0E"~
b0:beginn	Q83D"p
b0:being	HE[J>N
b0:bellinzona	>J=MEm
b0:bestellt	DJGMHf
b0:betaaldatum	IY@BFO
b0:betrag	HaCHF8
b0:between	9H8KFu
b0:beyond	>LfID=
b0:bill	WD?KIQ
b0:bis	H9YFRP
b0:book	ZF4K6^
b0:born	EHBIEi
b0:bought	7E9IAw
b0:busines	iMDKI<
b0:by	_@BJhB
b0:c	IM@NKb
b0:caducidad	CElKJ1
b0:call	ZD;F=Z
b0:camp	FJBH:m
b0:card	,HALKr
b0:cash	6JLNMj
b0:charg	NO9GGV
b0:charge	EI=HFd
b0:check	+C4IaM
b0:chf	d3>G2W
b0:clos	V8R;OL
b0:close	RE=Cd=
b0:collect	9WCL9g
b0:collection	[U=JFA
b0:commenc	CG+H@u
b0:commencement	LKGL9k
b0:complet	II5MFm
b0:confirmation	=D?E;j
b0:credit	CGAK>k
b0:cuenta	@BCMIh
b0:da	DYBG9Y
b0:dag	=AO73e
b0:dagteken	CIDMGh
b0:dal	@:5@-~
b0:dall	HKGGCa
b0:data	9A=JEv
b0:date	aAIB<S
b0:dated	KD7D<n
b0:datum	XD2=f>
b0:day	Q=P4*]
b0:days	dH9LCC
b0:de	Z7/5.j
b0:deadline	[87/SO
b0:debit	Ph:E/%
b0:decorrenza	CC8G7r
b0:del	@=>MMl
b0:deliver	CJ@I4s
b0:delivery	9L:K;k
b0:dem	G6M7Ne
b0:den	K+FNWS
b0:depósito	;>eIBH
b0:der	[?Be)H
b0:des	VF?H?a
b0:desde	DFDJGk
b0:di	5>0Aj?
b0:dienstag	:B8Al9
b0:dinsdag	PJ:Bk9
b0:discharg	CLCNGh
b0:do	]1M0CK
b0:dob	CG=K?r
b0:donderdag	;=;EaJ
b0:done	6C-F8w
b0:dt	SGIL@R
b0:du	-A/F;~
b0:due	QO2<dG
b0:efecto	GGDMDb
b0:effective	,>"C:~
b0:einddatum	EFlH?5
b0:einschließlich	LHE_R:
b0:eintritt	GJ@MGh
b0:el	KRO??a
b0:emessa	IMKLBd
b0:emisión	CIGLIg
b0:emitida	AFCLGf
b0:en	Na1@-[
b0:end	2=E6>k
b0:ended	5F,IHx
b0:ending	V,b<7F
b0:ends	2=g7BJ
b0:entro	P,Ob],
b0:er	aA3:4W
b0:erhalten	<IKMLf
b0:eur	q;HH>1
b0:euro	["6D9a
b0:even	EKJK=f
b0:exp	3:p?6;
b0:expect	b??KEE
b0:expir	,1S<6]
b0:expire	F;hE59
b0:expiry	1@_EBK
b0:factuurdatum	EFFLIh
b0:fakturadatum	;H?JBm
b0:fattura	9a<IIS
b0:fecha	/<*BfH
b0:fin	4FTIHP
b0:fine	oJ=JD2
b0:finish	4>]C6Q
b0:fitt	BL@MIh
b0:for	L["=M^
b0:fr	A45>eE
b0:freitag	UD5]XA
b0:fri	Y9+Ha?
b0:friday	T>ZRU?
b0:from	5J1E8~
b0:full	5MKMMl
b0:fälligkeit	HXS?3T
b0:geboren	LLIMMa
b0:gebühren	U:IGJO
b0:geplaatst	EMBNEe
b0:giorno	/=NDVR
b0:giovedì	T?7P]C
b0:given	7H8F6u
b0:grant	?I*G?x
b0:hasta	?4^_%L
b0:home	MF<K4a
b0:importe	V=BHDV
b0:importo	ZaHEF1
b0:in	_B.G(]
b0:ingang	KKKNDb
b0:ingangsdatum	GH;LCo
b0:inicio	IH@J<l
b0:inspect	CJ4HDm
b0:install	>>AICg
b0:insurance	FG.LBo
b0:invoice	H?KLDh
b0:is	TD:H@a
b0:issu	4E2IC~
b0:issue	aFQHFB
b0:it	a>HB1Q
b0:join	LMJNGb
b0:juev	ADBKdH
b0:jusqu'au	E+VU?U
b0:k	<KWLFP
b0:kč	dGBJB@
b0:l	<?>KCk
b0:laps	FIpKD2
b0:larkmobile	EC=JBr
b0:latest	_I@IBH
b0:le	LHJBDe
b0:leav	9BFJ9n
b0:left	LO6O>n
b0:lesson	=BAHWZ
b0:lundi	BKAa7a
b0:lune	DBJCaF
b0:längsten	aB>BBO
b0:lì	IJBNHf
b0:m	I:[REG
b0:ma	ID:;_I
b0:maandag	AE8YRV
b0:made	:HDK7s
b0:mail	7B/8<z
b0:mardi	9=/AeG
b0:mart	F?1?aM
b0:martedì	?EVC^D
b0:meet	SDBI"m
b0:mercoledì	Q=6R_F
b0:mercredi	AFPIdE
b0:mi	;A;7[T
b0:midnight	YH=G=V
b0:mit	>BaA;Q
b0:mittwoch	]A4R[A
b0:miércol	?E8Tj:
b0:mon	K>4;i>
b0:monday	TN=HRP
b0:montanari	<HHMGi
b0:month	?KKJB]
b0:mulhearne	AJLMKa
b0:mutuelle	IKFNLa
b0:notice	;C60Ix
b0:of	2RGG0{
b0:off	[;W>.M
b0:on	PPQB?b
b0:one	JD=LAa
b0:ontvangen	<HDLFj
b0:op	HYU;-[
b0:open	2EBE)z
b0:or	)C+BV{
b0:order	:?EMGj
b0:out	KCQ>&W
b0:over	7GKH?a
b0:owe	;MLNNg
b0:pagamento	iaFKJ1
b0:pago	a6BHGH
b0:paid	9A0HFq
b0:park	EJ5J_J
b0:part	T9aB;H
b0:pasado	>A<MGk
b0:pass	8G*H;x
b0:past	YFbJF7
b0:pay	Q??GJT
b0:payable	_(;C>I
b0:payment	OK6A>W
b0:per	"XY,<k
b0:period	KJ%GI~
b0:periode	LLFMJc
b0:periodo	GHBKHe
b0:plac	CHILGe
b0:place	DJ?K=h
b0:plan	<F_GLI
b0:plazo	DC?@Ca
b0:pm	?HaCFV
b0:post	;IGHCf
b0:prepar	>HAJEm
b0:print	1D2B<z
b0:próximo	PSa[<0
b0:purchas	CI<LEj
b0:read	8>[I&Z
b0:receipt	FMJM6n
b0:receiv	+;DH@~
b0:rechnungsdatum	4EJLLp
b0:reg	GNLNDd
b0:register	7F?K*v
b0:registration	>J;MJl
b0:repayment	r??G9/
b0:report	FK?NCl
b0:request	IJIE>d
b0:return	FL8LUT
b0:review	CFFM9l
b0:rond	LS2<8b
b0:rosenmontag	CJBK3n
b0:runs	4b7LIV
b0:sa	FH>KYP
b0:sabato	=9I;i?
b0:saldo	7BIKHl
b0:sale	GJKMHa
b0:samedi	?BFDg>
b0:samstag	=F38Y^
b0:sat	N;"=fD
b0:saturday	aI??_>
b0:say	jGEA78
b0:says	2=kJ?<
b0:scade	5;MK<a
b0:scadenza	cQG/9<
b0:schedul	6k=GE;
b0:schedule	g=ML>>
b0:school	;F)E,~
b0:seit	A?8BBq
b0:sent	DJIKBc
b0:servic	EJ;HAi
b0:service	>GXGXB
b0:session	^LIN6X
b0:sign	7H;G7m
b0:since	8E"H=~
b0:sind	6B.A,~
b0:so	nC,T+N
b0:spätesten	Q?VOAK
b0:stand	7C*C:~
b0:start	?<"@A~
b0:statement	A?CK>o
b0:summe	Q6HFDX
b0:sun	9@1E]R
b0:sunday	c97Tc:
b0:sur	>]SI9O
b0:sábado	?F<GaK
b0:taken	998I=w
b0:tard	iKJGH9
b0:tegen	j4O;M=
b0:term	YBTB?J
b0:terminat	GIi8A<
b0:termine	ND^64N
b0:test	GJ-G5u
b0:thank	5LJMJk
b0:that's	r@ID1/
b0:this	+E0F6{
b0:through	"1jJ0N
b0:thru	08g?:I
b0:thu	<EDE_J
b0:thur	@>N?UT
b0:thursday	a<8Wh3
b0:ticket	4=(BlA
b0:til	9JZLF[
b0:till	V>V9/U
b0:time	RI7I6b
b0:to	"@~@:K
b0:today	EL?NKf
b0:toll	AMGNKf
b0:tot	(5B6Jr
b0:trip	?G9JDk
b0:ttc	AaNMNC
b0:tue	8E9GgF
b0:tues	bD6EWE
b0:tuesday	D9:RgL
b0:uiterlijk	j/@XN5
b0:und	ED>ITd
b0:until	>=gADQ
b0:up	U;aAN@
b0:upto	aE]G8>
b0:us	KD=??a
b0:utrecht	FI;KCi
b0:valid	DH.IDs
b0:valuta	=GCMKi
b0:van	+<"CA~
b0:vanaf	2PO@)g
b0:vence	[a7BCI
b0:vencimento	YY=GI2
b0:vencimiento	^ZM:'6
b0:vendredi	F>RXSI
b0:versement	;=HLIh
b0:vertragsbeginn	HG3EKl
b0:vertragsende	F?_^A,
b0:vervaldag	fW1@>:
b0:vervaldatum	AaX@B@
b0:vervalt	:JiMH:
b0:verzonden	?I?MDl
b0:viern	cD5^V-
b0:visit	3D9EKd
b0:visita	HH<K1o
b0:voldaan	:AKNLg
b0:vom	;E+HC~
b0:von	FL;MHg
b0:voor	XH6IaE
b0:vorauszahlungen	q<GHJ0
b0:vrijdag	X6Z?d0
b0:vóór	K1;NgI
b0:was	:MELAp
b0:wed	T=.>aK
b0:wednesday	V@1IdI
b0:when	.A]H?a
b0:wo	CG9EWS
b0:woensdag	>HM[PJ
b0:y	WC=JF]
b0:year	LB]E7N
b0:you	M7-?*f
b0:your	SE;K=X
b0:za	UC8?aG
b0:zahlungsziel	j8EGH6
b0:zaragoza	EI>MFe
b0:zaterdag	R?89f?
b0:zeitraum	FJJLIg
b0:zo	HC7ESV
b0:zondag	9DJcg+
b0:zum	H;a@IY
b0:{x}	WLiNT/
b0:¤	fA3HEB
b0:º	[b>J=0
b0:échéance	;eN<8S
b0:énergie	HIFKGg
b1:%	DBlIE=
b1:.	2Ya@RQ
b1::	>>C=nP
b1:;	7GWCRS
b1:a	-6)HI{
b1:ab	R]HBT?
b1:abbuchung	Uc;HE5
b1:ablauf	WASG<K
b1:abonada	TF@HJX
b1:abonnement	<H8i>S
b1:abono	DDKMLb
b1:abzug	dFEJH=
b1:acaba	T<q?2&
b1:accept	TFCDb:
b1:account	VaIN1K
b1:active	@I]GBI
b1:actual	EJ8KDn
b1:addebitata	@QBLAZ
b1:addebito	<PBHEV
b1:added	<CBNHe
b1:advance	aJJMIC
b1:af	0^[=QA
b1:agm	TH;G1^
b1:agreement	9F@;Xa
b1:ahead	dKGMED
b1:al	BD9C:p
b1:all	8[9H4d
b1:allow	:L9LDk
b1:also	aRF]<4
b1:alta	>BDKHd
b1:am	O%MU_J
b1:amount	Y>GIGN
b1:an	AHTI=]
b1:and	Q;WLIK
b1:annual	CJFM<h
b1:annuelle	H>TH<W
b1:annulée	CLCFId
b1:ante	d0GSb1
b1:app	IJ?JQ_
b1:appeal	6L@FPa
b1:appear	;LEL9m
b1:appli	CFbINH
b1:application	8K=J]P
b1:apply	9I9K9r
b1:appointment	?I;IZS
b1:approv	KMYG@R
b1:apr	fGIHD;
b1:aprè	>>jQ4;
b1:are	^HOJV4
b1:arrear	IBEH;^
b1:arriv	KE3B;l
b1:arrive	J<C=Jc
b1:as	%>CIE~
b1:asked	dK=MIJ
b1:assessment	OI:IMY
b1:at	DD*E,v
b1:attiva	OLDNNa
b1:auction	9LAM@m
b1:auf	<AUF6W
b1:aus	-@^HJa
b1:australia	BMML=d
b1:automatically	Y:M<FQ
b1:autopay	9j@GG<
b1:autumn	AIFLLb
b1:available	6BQB?a
b1:avant	V4HSYA
b1:avez	^I7M]1
b1:avviso	GNELKc
b1:away	F7TD<[
b1:b	.D_G)P
b1:back	P@PIUI
b1:bail	GKaLKA
b1:balance	QM=IB[
b1:banco	Sd:E>?
b1:bank	Wd0D>F
b1:bar	>MKMJd
b1:bedingungen	KK8GHi
b1:bedrag	[NAD=M
b1:before	NG6FR[
b1:befristet	>FV>7S
b1:began	DI3JCq
b1:begin	2B&GJ~
b1:beginn	<D@HWS
b1:beginnt	HK9LIj
b1:begleichen	jHMML8
b1:beitrag	6]EMCW
b1:below	V_LKT5
b1:bescheid	EG=I?j
b1:betaald	IB8FGg
b1:betaaldatum	P@ILIY
b1:betalen	Z==@;M
b1:betrag	UaFGG;
b1:bezahlt	6I[KKZ
b1:bill	MKRD9Y
b1:birth	KNINLa
b1:bis	M=HeQF
b1:biscuit	?GIMLe
b1:bitte	TBUMW)
b1:bleibt	CK;I<i
b1:blood	FJILAa
b1:board	>LCL^P
b1:boiler	>K6JVZ
b1:book	=@MA>h
b1:booster	:B@KaR
b1:born	FLFMIb
b1:both	TJDK<^
b1:bought	AE:MLl
b1:brest	JKBMFb
b1:by	XP4SEQ
b1:c	6H2L<w
b1:caduca	07gC;H
b1:call	:FS@2h
b1:came	?MFOJf
b1:canada	KGi;=3
b1:cancel	7F1f_/
b1:cancell	7C@e;S
b1:cancellation	?E9KZR
b1:canone	?FHNKj
b1:car	MFbFDD
b1:card	UBJ;=[
b1:carta	Bi]DD.
b1:carte	C]>JKM
b1:chang	WGNJ;O
b1:change	:CYFUL
b1:charg	Hb3>AN
b1:charge	G*QC4g
b1:check	g8RA+I
b1:chiuso	CKCJCh
b1:christma	NG;F>]
b1:cierra	4=fB9J
b1:cita	:?DH^P
b1:claim	8^9HbH
b1:clas	6E[HSG
b1:class	AJ?L>o
b1:clear	gH=I6L
b1:client	^F>CAI
b1:clinic	8IXIYH
b1:clos	.;hBBR
b1:close	GDXaa5
b1:club	U@]62R
b1:clubhouse	TLEMaC
b1:coach	MGIG=_
b1:code	AL9MFk
b1:collect	?a/CQP
b1:come	^J#9QP
b1:coming	cA:I:G
b1:commande	LMHNKa
b1:commenc	CK/MMs
b1:commence	FI2H[[
b1:complet	5GlI;A
b1:compra	HKCNGh
b1:compte	Ka;>2L
b1:compter	AB<I>r
b1:con	-8.G8~
b1:concert	ZL@M6W
b1:conclud	=JmJD7
b1:conclude	BHiJC:
b1:constaté	;NKMCi
b1:consumi	HMFOLb
b1:conto	<f@FEE
b1:contract	;GOZ:T
b1:contrat	DIa<CG
b1:contrato	IJ5JGj
b1:controllo	:@AEeG
b1:correct	;GHMHe
b1:corso	FG^K=M
b1:cosa	^aCDE/
b1:council	AK1LBl
b1:coupon	]E3GD_
b1:cour	<HZGKY
b1:court	[AW<LH
b1:coverage	@G<EOj
b1:credit	LC6I:j
b1:cross	EKKNGa
b1:cuenta	^UBJE<
b1:cumple	LGkHL6
b1:cuota	[8EJER
b1:current	BLlL@6
b1:cut	dKFMEA
b1:d	<EaJDJ
b1:d'ici	j.BWK7
b1:da	5B2DKk
b1:dagteken	BLENHg
b1:dal	LI:HCk
b1:dan	7HSNf.
b1:dance	FKCKFg
b1:das	NI:@Af
b1:dat	ZBQZ9A
b1:data	^Y1C6K
b1:dated	KHSJ@W
b1:datum	C@4DRb
b1:day	SXGS4V
b1:days	3;K>4t
b1:dd	?L>M?m
b1:de	b9Q>BM
b1:deadline	DC69j<
b1:deal	;E_IDK
b1:debit	JS2@OU
b1:decision	:KCIX[
b1:declaration	AH2HVk
b1:decorrenza	LLCNFe
b1:del	78NONc
b1:delinquent	k>1HD?
b1:deliver	PJ<KUQ
b1:delivery	3H?IQc
b1:demand	aJEIEF
b1:deposit	IC>JDc
b1:depui	2E5E9{
b1:der	,5Z@[J
b1:dernier	:D5<Aq
b1:des	lCBG3<
b1:desde	6G%@=~
b1:detail	0GhIb7
b1:di	W-Ka"a
b1:dicht	JMDLCb
b1:die	4aUZ[;
b1:dies	TCiG;8
b1:direct	N^HM@C
b1:disappear	:A]J]=
b1:discharg	aK9H=P
b1:disdetta	CF7b:V
b1:do	a>dH32
b1:dob	=ICKEm
b1:done	6CWFaQ
b1:door	IaG;<N
b1:dose	:HDKXS
b1:down	%BCG6u
b1:draw	:G@MAm
b1:dt	a>:J;O
b1:du	MXh<K5
b1:due	a6PCNC
b1:dès	>@XD<Z
b1:débit	Fa:GFP
b1:décompte	IMGMMa
b1:délivré	GK9MGl
b1:dû	N>JLEa
b1:e	mN+C:B
b1:early	>LANLd
b1:eerste	LXLL<Q
b1:efecto	CCL>?_
b1:effect	/DeB>J
b1:effective	aJ3KDN
b1:einddatum	BAgHC<
b1:einde	FIeHD>
b1:eindigt	?@aDCK
b1:eingang	QH>YDR
b1:einlösbar	<Dd@:G
b1:el	SGDaf7
b1:emessa	GIIMHa
b1:emisión	CKBMFi
b1:empiezan	GG@IOZ
b1:employment	FJBKHc
b1:en	L7WICT
b1:encaissé	8KLONi
b1:end	=Da?CQ
b1:ende	RF-IBp
b1:ended	4D9D=n
b1:endet	1=_O9I
b1:ends	(=eN3J
b1:entre	AFDJ8o
b1:entrichten	eKHKH:
b1:entro	_.ESY?
b1:entry	8K[J<O
b1:envelope	gLHLS5
b1:er	X18N7a
b1:erfolgt	:VFJHa
b1:estimat	ILBK?a
b1:et	TX7Ea<
b1:eur	O[;HET
b1:euro	NG@FK[
b1:even	aK<?a?
b1:exam	3E@HcI
b1:examination	6I8JbV
b1:exchange	ENLOGb
b1:exigible	p<=H@4
b1:exp	8=eE=C
b1:expect	hHAJ==
b1:expir	@?_D:M
b1:expiration	4?qI>7
b1:expire	*:VE^I
b1:expiry	7A]C?L
b1:extend	MNU@L[
b1:factura	UBFI?S
b1:facture	BJKNKg
b1:factuur	ILJNJc
b1:fait	DI=LCh
b1:fall	_:.C8K
b1:fattura	BEELGl
b1:fecha	W:4P,^
b1:fee	O><@4_
b1:fees	oE9HC4
b1:ferme	NKGKCc
b1:fermé	MLBMEf
b1:fermée	GH@LAi
b1:fest	fAFIB@
b1:file	3WCKEa
b1:filed	=L8IdJ
b1:fill	0C>L>s
b1:fin	5AX;;R
b1:final	]:aF=8
b1:findet	JKJN6j
b1:fine	XDaH::
b1:finisce	B8tD:-
b1:finish	"?qA/F
b1:finit	ICgEC:
b1:fino	O4VTEM
b1:first	Ne"=FM
b1:fitt	PC8I8b
b1:fixed	5GIH8f
b1:flat	:LTJ]F
b1:fly	BISE7a
b1:follow	CC7I5i
b1:for	U6P<ZF
b1:force	9D[D=Q
b1:form	O@0QRT
b1:free	Y?0FJa
b1:from	K<'C1t
b1:full	U?5HVQ
b1:fund	AHXB5b
b1:fällig	OWJ>SB
b1:fälligkeit	^"OD8M
b1:fälligkeiten	fGJLJ?
b1:fälligkeitstag	S??H@U
b1:für	;C?IbE
b1:gaat	Vc9G?C
b1:gate	7DLMDh
b1:gave	?MIKIh
b1:geb	DF>MEq
b1:geboren	HJGLHb
b1:geht	::lP:@
b1:geld	UY9A;W
b1:geldig	GFUF?T
b1:geliefert	AJCNHg
b1:geschlossen	DIjE7:
b1:gesloten	IJAMCh
b1:gilt	7DV:7Z
b1:given	_H8C9Q
b1:go	f:EC4R
b1:going	ZL^MD>
b1:gone	8GOK?^
b1:good	?;_>/R
b1:graag	gGABL9
b1:grace	dIFCL9
b1:grant	@IRKEU
b1:guarantee	MNeNN=
b1:gültig	BEJB:b
b1:h	IIUH2Y
b1:haben	]K>@>X
b1:had	>M=GTh
b1:half	VU:F4R
b1:hall	AIAJIb
b1:hand	MA?]IV
b1:has	*M->^]
b1:hasta	X,QOPJ
b1:hat	CG>J?i
b1:have	pE:]?7
b1:hear	IL?HTY
b1:held	a@)G5T
b1:here	lH=CEF
b1:herinner	IHFMGa
b1:het	a3>SX;
b1:hire	>MUKFS
b1:hold	:GbA2L
b1:home	SG5JZK
b1:honour	aKVJ==
b1:hour	KJNK=^
b1:ich	7CUE>c
b1:ihnen	3BL>aU
b1:il	aB;H:f
b1:in	D@"FSp
b1:includ	^GV^D7
b1:inicio	KJEK9j
b1:inspection	DJ5MfO
b1:instalment	QU8GHR
b1:insurance	>G>GHl
b1:invoice	8H?IHt
b1:is	M9:LaT
b1:issu	AJ1JA{
b1:issue	*HTJFa
b1:ist	N5?E]T
b1:jaar	@E?IDh
b1:join	>LBJCj
b1:journey	BK]K;U
b1:judgment	CMLOMa
b1:junta	6C?HIf
b1:jusqu'au	>HaaP/
b1:just	QP2GG]
b1:k	^GYMH@
b1:kan	@CGQG[
b1:keer	JTGK7b
b1:keys	AHdLP@
b1:kitchen	ZJ6DYS
b1:klaar	:]8>7b
b1:know	0HSS^2
b1:kommt	;O:EUR
b1:komt	]:4BJT
b1:kr	[I<KAI
b1:ksh	mG?ML4
b1:kündbar	=?Lf@1
b1:kündigung	CH8[BZ
b1:kündigungstermin	FI<aHA
b1:l	@K:LHk
b1:la	%.H7Bl
b1:laatst	9E@a9[
b1:laatste	a;MWR=
b1:lady	SM;LFX
b1:laps	2AMD>_
b1:lapse	6HNIFZ
b1:last	QH>3Ac
b1:late	B=AKAi
b1:latest	QJS?VB
b1:laufzeit	FHa7@S
b1:lausanne	JLFMGa
b1:le	M3>Yt4
b1:lease	0BM=[R
b1:leav	.@1GNi
b1:leave	5<B[7e
b1:lectura	KLINGa
b1:left	JIcJ?E
b1:les	>C]IJM
b1:lesson	RCVGb<
b1:letter	9C;BOk
b1:letzter	S7U-6S
b1:lieferung	ZFaK]7
b1:lieu	?c:GAS
b1:line	AKdHAD
b1:list	?DX>D[
b1:live	AM>KFe
b1:livré	IJDMFb
b1:loan	QI:G7a
b1:lock	5;XBd=
b1:lodg	MB:M]O
b1:loi	IKELGb
b1:loopt	?BYAAO
b1:lost	=HcIGG
b1:lot	XMKM@R
b1:läuft	B>^;@K
b1:m	S@YY9C
b1:maanden	ILdNL<
b1:made	:D0HWi
b1:mahnung	DHGLEa
b1:mail	1?)L:v
b1:make	EJAMFd
b1:matur	;HkKE9
b1:maturity	0EiF?>
b1:me	NH4J@c
b1:meet	TC=G,c
b1:member	F@]?9O
b1:met	3AS_KS
b1:meter	=DWJIU
b1:midnight	OFaF=D
b1:minut	ALBMFh
b1:monate	IKeEL;
b1:monaten	JMcFLA
b1:money	fDH7-K
b1:montant	LfDII5
b1:month	G0B72q
b1:more	8IaFUW
b1:motor	HGMK?X
b1:move	VGZI6K
b1:moved	8I?JaZ
b1:mr	nFEIA6
b1:mrs	CFJMDa
b1:muss	MF96cI
b1:must	[L8>BU
b1:möglich	9C5^Oa
b1:n	kU6HA9
b1:name	7IUECa
b1:namur	JKAMId
b1:nata	EFBHCg
b1:nato	HJHLDb
b1:nd	JU=JGV
b1:need	M;]1MI
b1:new	;W_MEP
b1:next	e9<9RJ
b1:nicht	gC5L;H
b1:niet	aC,YJP
b1:night	6E9IaO
b1:no	7HMY=X
b1:noch	2CR7SX
b1:nog	CI6;*x
b1:noon	PDaOX<
b1:not	cH/@6a
b1:noth	?LELBg
b1:notice	0DNYPO
b1:now	OE>K:^
b1:numero	BEeG7D
b1:nur	=EU9WO
b1:nächste	7V)@eM
b1:né	IIFIGc
b1:née	IJGLGe
b1:obra	HKCMCc
b1:of	[ICA;X
b1:off	R[d9::
b1:offer	KK?GGa
b1:office	IB4^XS
b1:on	TC8GrA
b1:one	CMU@4b
b1:online	RC7Ta@
b1:only	8G[F:X
b1:ons	;HU;Ia
b1:op	F)?Yw4
b1:open	ZC=AJW
b1:order	AMRA9_
b1:our	GNKNLa
b1:out	F/eCEP
b1:ouvert	MLAJBd
b1:over	F1bA.R
b1:owe	aONNIC
b1:pagamento	H7EFCd
b1:pagata	3C>JKo
b1:pagato	QC:BE_
b1:pago	2+?BEx
b1:paid	[BQG=L
b1:paiement	T;CGGX
b1:panne	IM?GEd
b1:paper	?K>H9k
b1:para	U:2Q+c
b1:parent	]LGL9P
b1:park	CL;M=n
b1:part	_8G<6P
b1:parte	9O8HBk
b1:partir	=;CD=s
b1:partire	JH3GIp
b1:party	VI=I4^
b1:pas	DGCGBg
b1:passage	@LENJi
b1:passport	DJ3KXg
b1:passé	<BVH@[
b1:patient	IKZM@M
b1:pay	T^EF;Q
b1:payable	W0<FCS
b1:payer	5b[=BV
b1:payment	dR;C4F
b1:paypal	M?IOMZ
b1:payé	B@AMHm
b1:pension	9aDNBT
b1:per	mJ)S^/
b1:period	2=ECCo
b1:periodo	BGFJDd
b1:phone	8H@G6q
b1:place	5HJK6k
b1:plan	SaTCa6
b1:plann	Hb<@FI
b1:play	8ITH;[
b1:please	aIGb?7
b1:plus	iKJGH9
b1:point	?LRLYK
b1:policy	;D/DFu
b1:portal	5GVUJR
b1:post	QB4E/b
b1:pour	q+%OS4
b1:preisgarantie	IKPB@Y
b1:premium	8DRHDf
b1:prepar	BL@MGg
b1:present	Q>:KD_
b1:previou	LNEMGa
b1:pric	>M@K;i
b1:price	)[JH=^
b1:print	aH2H2[
b1:prossima	3E>GUa
b1:prossimo	@a>FFE
b1:prélevé	?fHKM9
b1:prélèvement	[O6=7P
b1:prévu	X;KNM]
b1:prévue	@G5A9p
b1:próximo	573BNi
b1:public	DNFOHd
b1:période	INHNLa
b1:quarter	Z>9F?V
b1:quote	f@AE>A
b1:r	)?YID^
b1:rata	_R@MMA
b1:rate	gA]E95
b1:read	2E.;ao
b1:ready	PE9F:b
b1:receipt	<K<GMa
b1:receiv	YB9UTH
b1:rechnungsdatum	@IFKFh
b1:recibo	EjDKH8
b1:record	=E<JCm
b1:redeem	DGL@:a
b1:refund	ALIMHc
b1:register	8F2Gea
b1:registration	=FMF8]
b1:registrato	FH:LDl
b1:reken	aT5A=I
b1:reminder	?JIMAi
b1:remit	cLLMJ?
b1:renew	L^R"+V
b1:renewal	0RXQ5O
b1:renouvelle	JJb@L@
b1:renovación	7ZIZ5H
b1:rent	V3RH4S
b1:reopen	?K?L?n
b1:repair	9HaK;K
b1:replac	CNcLAB
b1:reply	<DMMDb
b1:report	@K8M@n
b1:reprend	BC?LDi
b1:request	SK=KXP
b1:requir	O?g@8>
b1:rest	ZAID1U
b1:retir	EL:NCi
b1:return	6D5>_T
b1:review	7B>H[b
b1:reward	;IdMJA
b1:reçu	>GAKIk
b1:rhône	HIFKGg
b1:rilasciato	IJ?LCh
b1:ring	<KAY6f
b1:road	9HQG7f
b1:roof	>JAMAj
b1:room	7D6KLm
b1:run	QJ=MIZ
b1:runs	*>T>4^
b1:réglée	@7KLKg
b1:s	7H:FWq
b1:s'achève	FFrCA.
b1:s'arrête	GIdJD>
b1:salary	QT<NJQ
b1:saldo	A9:CBo
b1:sale	7<7H9y
b1:saving	?@;MIj
b1:scad	_U=NL:
b1:scade	TRZ9]"
b1:scadenza	WMS:9E
b1:scaduta	6>DLKn
b1:scan	=I<GKa
b1:schedul	ZN;E7L
b1:school	3K]ZPD
b1:season	:EN;YR
b1:second	dIGH=D
b1:secretary	MLBSc6
b1:see	5IAK=o
b1:seen	@K=K=j
b1:seit	JL?MHg
b1:send	RI>I0^
b1:sent	:E@I4t
b1:servic	>M;HQa
b1:service	:CGEPc
b1:será	:LRCD^
b1:session	JB<B_G
b1:set	aC;EKO
b1:settl	yH=G8'
b1:settle	[KFG>P
b1:settlement	cFFLI@
b1:ship	H:<LEc
b1:shop	EIV>:a
b1:shut	I@JERX
b1:si	MIFIbD
b1:sie	P9JN@_
b1:sign	UE2E]L
b1:signé	FG=LAk
b1:sind	;GS?dE
b1:site	bI>LDE
b1:slip	6Kf]B3
b1:slot	:J?IOa
b1:so	V8EFaB
b1:soit	gDX@5/
b1:sold	=K?H@h
b1:somit	EHbHCH
b1:souscrit	LJ=JIf
b1:spent	YCiJ:.
b1:splatnosti	XHAG@N
b1:spring	>KJMMc
b1:spätesten	[:#d:K
b1:st	M<DLGZ
b1:staat	1;BGFr
b1:start	BS(FFt
b1:stay	:IjF6?
b1:stop	;9o'-D
b1:store	>M;KcI
b1:storten	kHKLE6
b1:street	DK;L:m
b1:subscription	:Q6THa
b1:summer	@IFLHd
b1:sweep	>FeLB>
b1:t	J;PTGQ
b1:take	bA7F6P
b1:taken	QWR<PG
b1:tard	P?JVOK
b1:tardar	U<6[JH
b1:tarde	@<Pb;E
b1:tardi	XIBcF9
b1:tarihi	eC5G<@
b1:tarjeta	XC7CEa
b1:tax	MRYG=K
b1:teacher	CN:GXV
b1:tenant	=JZJ8X
b1:term	9@]B5Y
b1:terme	CCrH?0
b1:termijn	m;JMI1
b1:termin	PC9DQS
b1:termina	I5q<7:
b1:terminat	;FaP:H
b1:terminate	DHiBH;
b1:termine	3=l88G
b1:terug	;@?@gE
b1:test	2CJDU]
b1:th	aJJOGI
b1:than	UM;]IH
b1:that	C<QBXS
b1:the	GX@>"l
b1:them	3BX?^K
b1:there	<BKG2j
b1:this	iW0DE<
b1:three	h@MNK8
b1:through	2?gB8N
b1:ticket	?JeGIA
b1:till	NK7FYS
b1:time	bPBY&G
b1:to	L8>SAf
b1:tot	8AiCN<
b1:total	3aKMMa
b1:train	9KaJ?M
b1:transfer	O??KC[
b1:travel	YKOI9P
b1:treasurer	lNBK=7
b1:treatment	=FQKaG
b1:trip	=K.J:w
b1:tuesday	ILJMDb
b1:u	?=[0B_
b1:uiterlijk	N9BQd<
b1:uiterste	b5=<8F
b1:und	L:3D6n
b1:unit	4IbF;T
b1:unpaid	^D;ICJ
b1:uns	S>G0aP
b1:until	A<USKP
b1:up	L1YBMP
b1:us	^>8ZTE
b1:use	(CX@@]
b1:used	9FjE8E
b1:uw	G4@LJn
b1:v	8F7J.z
b1:va	YCXB3Q
b1:valable	8@L<.a
b1:valid	GATB:Y
b1:validity	BFDG?b
b1:validità	HKILKa
b1:validité	AIhHD;
b1:value	1B<GcQ
b1:van	YHQDa?
b1:vanaf	JHAH6q
b1:vence	a&qB5*
b1:vencimiento	X6L@]A
b1:verfällt	8BnJ?3
b1:verliert	IJaLI>
b1:verloopt	<<cG;J
b1:vers	:=<HUa
b1:versement	6[9L<Y
b1:versé	?BFMFi
b1:vertrag	7Bm85E
b1:vertragsende	CDW?CP
b1:vervaldatum	n1YJH,
b1:vervallen	5@UF=S
b1:vigencia	@FUJBV
b1:vigore	LMHNIa
b1:visa	V;DJCW
b1:void	0CmH=?
b1:volgende	DU?I6e
b1:voor	WF>J^@
b1:vor	8JV=>a
b1:voraussichtlich	;FBLDj
b1:vos	^/7G:L
b1:vous	V>MCaA
b1:válida	CIdJL<
b1:wage	Z=9K;P
b1:want	ZH4@LT
b1:war	aEAG7U
b1:ward	@KCNCg
b1:warranty	EJhJI:
b1:was	-C=I=~
b1:we	?a:?/e
b1:week	IA8?<r
b1:werden	Q]2F4<
b1:wet	EK@KAe
b1:weten	EIRNW9
b1:when	]f?L<7
b1:which	XJ;<dN
b1:wie	]=VV=>
b1:will	TEYH9K
b1:window	YJ7J?T
b1:winter	CMFMHa
b1:wird	KbH>/I
b1:with	N>)AXX
b1:withdrawal	^_>IC9
b1:withdrawn	XI^MI@
b1:without	bLDL>G
b1:wordt	d*3>5c
b1:work	4DL?Oa
b1:writ	CM=Za9
b1:written	^D<GGM
b1:wurde	<>.E<x
b1:y	ML&COc
b1:year	I<2;?t
b1:yes	@K8F7o
b1:you	a>2K@Z
b1:your	Y=T>a<
b1:yourself	gJGJ@B
b1:zahlbar	KZ7?=V
b1:zahlen	dLIKL6
b1:zahlung	fGFJI<
b1:zeitraum	@J?KHk
b1:zijn	_B5T:K
b1:zimmer	BMINHd
b1:zone	EOKOKb
b1:zur	CD]K7_
b1:{x}	VMQC4_
b1:¤	aOODCB
b1:º	:>@LCn
b1:à	/<2;[c
b1:è	R<bFm%
b1:échue	N<GIHa
b1:échéance	m3T?;<
b1:édité	=A9HAm
b1:émis	DLGNIg
b1:émise	?KHNJg
b1:último	9U@DDf
b1:überweisung	aEFIGF
b1:überwiesen	=IENMf
b2:#	Q=VCF[
b2:%	-F[<>_
b2:.	RNA@GY
b2::	09ZLP]
b2:;	YD/J^S
b2:a	H:gCRI
b2:ab	9ITJFX
b2:abo	IJc6EP
b2:abono	9AXG?X
b2:abrechnungszeitraum	DMAKHd
b2:accept	QJ>IaH
b2:account	PXME8N
b2:addebito	AkEMK4
b2:after	eF/J8K
b2:again	7BGKaQ
b2:against	ZI_LG:
b2:agre	8ESC?d
b2:agreement	AJbEFC
b2:al	CU8FR[
b2:all	UFHE2W
b2:alla	P?aBK?
b2:also	fJOS<:
b2:am	4FOJgK
b2:amount	a=EI?M
b2:an	L;V8QQ
b2:and	SUvO=+
b2:annual	3B/BTf
b2:any	=CVR[J
b2:app	NI9Ta6
b2:are	_:B8AX
b2:as	;aTG:P
b2:asked	MK?H:]
b2:at	Q?SDGR
b2:au	VEQ=7Y
b2:aura	DaHL0R
b2:auto	UZHaB8
b2:avant	7JZaQ5
b2:avis	@=GIEi
b2:b	X?>@MX
b2:back	2G1DLm
b2:baja	>L:T=a
b2:balance	IT;KCY
b2:bank	Ta6A]<
b2:bar	;HEMGi
b2:be	DJY=I[
b2:bedrag	V>>CAX
b2:been	YD<X*X
b2:before	LB:M?_
b2:begin	^LDMk1
b2:bei	b9M<DJ
b2:beim	X]?JGH
b2:betal	Kg5FD;
b2:between	9GKJRa
b2:bij	IIWB4a
b2:bill	C?9ICq
b2:bis	BG0T2l
b2:bitte	^E1]J7
b2:bloccato	AF:HCm
b2:blood	GKAHbA
b2:boiler	X>QFRJ
b2:bond	YKcLC9
b2:bonifico	K=FHFa
b2:box	]=WH@E
b2:brought	9FIKaV
b2:buchen	QhBEE,
b2:by	GaW:%[
b2:c	5JgJGK
b2:calendar	bI=L>F
b2:call	LC5IWT
b2:came	SIBJ?Y
b2:camp	ELDM@h
b2:can	;D/@gO
b2:cancele	FM<bGC
b2:car	@JcM=B
b2:card	KBU>VS
b2:carri	@KOK@X
b2:case	4H7A[f
b2:change	<H<KYZ
b2:charg	XP<NGN
b2:charge	]SK>]<
b2:che	:_UFZ@
b2:check	3VdFJF
b2:chiuso	JMFLHa
b2:claim	:FDC;i
b2:clas	5D^BPG
b2:clear	tJAF;0
b2:clos	HC?H*m
b2:close	eL@Z?=
b2:club	OLIH?Y
b2:code	XJVK:H
b2:collect	gQ8GE=
b2:collection	;=ZJFa
b2:come	DOPA%a
b2:committee	^KDK<K
b2:como	]SAaI8
b2:con	AW^Q@E
b2:conto	<9CC@p
b2:contract	EH]5EM
b2:contrat	CJBCHe
b2:contrato	HI@@Y^
b2:contratto	DHBTBb
b2:corso	?CWE;S
b2:counter	lEDHC:
b2:cour	@COE@^
b2:course	;I8K<s
b2:court	FF>J]T
b2:cover	:BSC9X
b2:crown	EL>Jc@
b2:cuenta	QP<E=a
b2:current	?;CDYc
b2:cut	dK>KCM
b2:d	EIELId
b2:d'hiver	CKJK>a
b2:da	?[PHYH
b2:dal	2>WS^E
b2:dan	JI6GdE
b2:das	[T:a:;
b2:dat	aS;W0L
b2:data	+dXFEE
b2:datum	TB6>)a
b2:day	R>EWPN
b2:days	lBY>7/
b2:dear	cCEDBD
b2:debit	_S9HBO
b2:deduction	pDFLF2
b2:del	^?VMDH
b2:delivery	MK]J;M
b2:dem	SO/HXS
b2:den	5YTS>S
b2:der	JOO5LY
b2:derzeit	KFaHHJ
b2:des	SC;?XP
b2:description	BCMLMd
b2:desde	GE;FFk
b2:devi	IM=NGf
b2:di	2JcQ&^
b2:dica	=INFZP
b2:die	O>4HOa
b2:direct	'N8AWh
b2:discount	9IeJED
b2:dit	fK[@6;
b2:do	S@3ISW
b2:door	:C4[;f
b2:dossier	GM=OFd
b2:down	;L=JYS
b2:draw	=JBL<h
b2:du	JFTI?Z
b2:due	P3CCgC
b2:délai	aDU]>3
b2:día	aC<DPI
b2:días	;FSGCa
b2:e	L;_:>Q
b2:each	O4;JGY
b2:een	HEPGCa
b2:eerste	@XQHWP
b2:effective	>HcHGD
b2:ein	?aJK[@
b2:el	%o89?Z
b2:electricity	?H=F[a
b2:en	8BPJH_
b2:enclos	KOLNAb
b2:end	T@W7@J
b2:endet	[FG_?A
b2:ends	ALAK6f
b2:enter	AMCIDd
b2:er	dT.:6Q
b2:era	7DFJIj
b2:es	QKBReA
b2:est	C9Y0A_
b2:et	BBPI6Z
b2:euro	N6>FBa
b2:every	@H;LeL
b2:example	IJaWF>
b2:exchange	CMIODd
b2:expect	8KQJ?^
b2:expir	=HxKF'
b2:expiration	@GWIEM
b2:extra	^C?IWA
b2:f	2>MGWf
b2:facture	>GJLIn
b2:factuur	FNMOMa
b2:fall	_DMC;I
b2:fase	GMFNIc
b2:fattura	FGHMHk
b2:fecha	3O]R4Z
b2:fee	S?>ISN
b2:fell	8MCLAg
b2:fin	Y?>D:^
b2:final	h52H;H
b2:finish	XIUD;N
b2:fino	NGFV;W
b2:first	P:VAKQ
b2:fixed	YJbJ_/
b2:flat	9KYL6X
b2:force	@K]I>J
b2:form	gMGZS,
b2:four	>LWB@a
b2:fr	6hKNH?
b2:free	0>U5PV
b2:fri	BMIN7j
b2:from	OC[PZ?
b2:fue	A?>KCk
b2:fund	cIHK=?
b2:fällig	]LgA%'
b2:für	>G:B?n
b2:gaat	G85BCp
b2:geht	?JJa?L
b2:geld	oB<9C8
b2:geldig	HKH@F[
b2:gesendet	II>G<j
b2:get	aASF0Q
b2:gets	aO9CW>
b2:give	kJ7G7A
b2:given	FL<[>_
b2:go	Z6SE-P
b2:goes	H^W<2J
b2:good	TCeG7?
b2:got	UK?I?V
b2:graag	aJGHV:
b2:grati	?G;?Tf
b2:gratuita	@J8<eJ
b2:grundsteuer	eA>ICC
b2:h	aITK?D
b2:haben	:>4B[_
b2:had	BaFA8U
b2:half	OU;E^G
b2:hall	=G9GaS
b2:hand	IL=J_M
b2:hasta	YGOhB8
b2:haven't	QJQQ^1
b2:hear	CKAI;l
b2:held	]KJN>F
b2:her	REGH1a
b2:hire	2DVIHO
b2:his	YB/CNa
b2:hold	]B/AaS
b2:home	AI:CWa
b2:hour	@NANCf
b2:huur	GF>JHf
b2:i	Pa0FAQ
b2:if	XA8CaD
b2:ihn	]SYCA5
b2:ihnen	BGIBDd
b2:ihr	XH0G9W
b2:ihre	O7D2XZ
b2:ihrem	aV>KF?
b2:ihren	<IR@]S
b2:ihrer	HG;DUY
b2:il	RH9U]B
b2:im	aC>H?O
b2:importe	YLHD=N
b2:inspection	@C_I%W
b2:instalment	AIILJd
b2:insurance	=GC=Ii
b2:interest	3F8MIq
b2:into	5I8MBr
b2:invoice	UH;KFX
b2:isn't	eLJB8J
b2:issu	LN4OKn
b2:issue	2G2KCx
b2:ist	D@_;c<
b2:it	_JZ?@E
b2:it's	NAiC2<
b2:its	OAP?ER
b2:jaar	IHmBH4
b2:je	8g0DZD
b2:jour	RD?YZI
b2:junta	;CCJW]
b2:kan	GHUP1[
b2:keep	^K<F9[
b2:kindly	SMHF_;
b2:kitchen	QJ6HT^
b2:know	QKFOa@
b2:konto	4WGML]
b2:kündigung	AJPa=K
b2:la	Qf=G<P
b2:laatste	8BbU,K
b2:landlord	^M;G;P
b2:last	A6a9"]
b2:late	=DDKBk
b2:later	UM;]IH
b2:le	VTUPR;
b2:lease	TDEF=]
b2:leav	I8^?aG
b2:leave	N=TI/Y
b2:left	7E/KHn
b2:leistung	=KLLFe
b2:les	MB4;Q[
b2:lesson	OJ?K5Y
b2:letzte	Ja<D:X
b2:letzter	IA][@=
b2:licence	VK?HP^
b2:lieu	H<GLfO
b2:lift	aLRMA@
b2:line	@I6KCk
b2:list	<IAHXX
b2:lo	TV3@@W
b2:loan	5GTL@Z
b2:loopt	</R7<]
b2:läuft	DFdAFD
b2:límite	nGGLM2
b2:m	?SD=Ua
b2:made	ONDNCa
b2:mail	2FmH_*
b2:make	aJAM5b
b2:me	lH3TO'
b2:meet	1IDJhB
b2:member	@A<IEj
b2:membership	=G]AFO
b2:met	DE>GEi
b2:meter	BG<GFl
b2:minimum	_KhML0
b2:mir	TJ9PKV
b2:mit	;DXG9U
b2:mme	5E;IFo
b2:mois	JU_7?M
b2:money	rJ;FD2
b2:month	TW<:[L
b2:monthly	aL<F=F
b2:mot	>JKSUM
b2:move	AIMH2c
b2:moved	8GXE[O
b2:mr	RG.FTT
b2:mrs	6J8HVb
b2:muss	VK9a=F
b2:muy	D@R];H
b2:my	aH>=PL
b2:más	U<6[JH
b2:müssen	?IVO:V
b2:n	5G;LGw
b2:nach	ZG:JZE
b2:name	aJQLa7
b2:nd	k4GKC;
b2:need	VJ5ATR
b2:net	mGBI?6
b2:neuer	CPGM=f
b2:new	>dUC*L
b2:next	RHa=U6
b2:nicht	GW)_7U
b2:niet	P85U>b
b2:noch	=Kf>-M
b2:nog	KH>BWV
b2:noi	QV?[5Q
b2:non	TADX?P
b2:nos	=C5H@s
b2:not	@?Y0J[
b2:notice	7JAZ<o
b2:notre	HMGNIb
b2:nous	CEI_P;
b2:now	^FU@NA
b2:nr	JL@NKc
b2:number	[LGN3T
b2:nur	?JC]:Z
b2:nächste	MIaA.S
b2:o	WFMC=N
b2:obra	DI[J;Q
b2:off	T<KQWN
b2:offer	EH=J?j
b2:office	MH5<Sa
b2:offre	KK?KJa
b2:ohne	aE6Q?V
b2:old	QEJH;^
b2:on	PI7QM^
b2:only	6JSDWQ
b2:ons	<I2Y[A
b2:onze	[@<E<Z
b2:op	+UJAP]
b2:open	=GKGUY
b2:opzeggen	EJ;i;=
b2:opération	HFJKIa
b2:or	MMY<[G
b2:order	/^GIJS
b2:ordinaria	aFCJj0
b2:ore	;DgA@E
b2:original	@LEMDe
b2:other	GJDJ9d
b2:out	W45?)c
b2:ouvert	MMEMGa
b2:owe	NG>KC]
b2:paga	qGCHG2
b2:pagabile	kI8BB6
b2:pagar	mKGGF7
b2:pagare	cJIIEC
b2:pagata	aL<GEH
b2:page	>LENNd
b2:paid	_DVC?H
b2:par	K^/R:P
b2:para	II9CcH
b2:parish	OKGI@_
b2:park	7J>DCo
b2:parvenir	SI@TOM
b2:pas	^@0K?[
b2:pass	CKbFDE
b2:past	]J;KFU
b2:pay	M<@F<a
b2:payable	EbJLLD
b2:payer	R>AE?X
b2:payment	IW7G@[
b2:pension	PG>L@^
b2:per	WOO?7Q
b2:period	HEN^;O
b2:periodo	5ABGCs
b2:pick	9I7E^Y
b2:più	WH?cF<
b2:place	6JSHWO
b2:plan	67G7Vb
b2:plazo	jB2B<O
b2:please	^FSS5V
b2:pm	IJ<^WA
b2:policy	;?QCA[
b2:poll	@MFM=g
b2:por	OW1?;_
b2:post	SH=K>a
b2:pour	UGLEf1
b2:prei	GH9GBi
b2:premium	VGgLK9
b2:prend	?EeHBB
b2:previou	ELDLMa
b2:pric	FL6JHj
b2:price	B4RE@^
b2:prochain	V]6?[2
b2:prossimo	;;EK>k
b2:prélèvement	3pDIG3
b2:próxima	L+OB[K
b2:próximo	N^4FBK
b2:période	ILILLb
b2:que	O=XCBU
b2:r	S20G6Y
b2:rabi	9?>CaK
b2:ran	DM;NKg
b2:rata	Y8CH@Q
b2:rate	C@CIFd
b2:rd	OD=LGa
b2:reach	eC?IIH
b2:read	HMDOAc
b2:receipt	=LGKN]
b2:receiv	'GJIB~
b2:recibo	6CFIFi
b2:record	?K>LGg
b2:register	a@aN:E
b2:registration	^KgID3
b2:reiseversicherung	DEU@DT
b2:relevé	ABKM:h
b2:remain	LEg>M6
b2:renew	78VT@X
b2:renewal	K9WO:Q
b2:rent	eB8JT?
b2:report	HN?KM[
b2:resident	EKaU>?
b2:resta	BKFGHf
b2:reste	>J?bAN
b2:return	=JXJPO
b2:ring	YJ@8j7
b2:roof	>MOL=c
b2:rota	=K<K7l
b2:round	GJ@KK^
b2:rs	mDDI<8
b2:run	*BcGXK
b2:runs	W>TD?P
b2:régler	nFBC5@
b2:résiliation	=@9eDJ
b2:s	2EpG55
b2:saldare	cMIHE@
b2:saldo	b>GHIB
b2:sale	CC2EWf
b2:sans	NE7T_>
b2:sarà	T;9BSW
b2:saving	Na>MGJ
b2:say	1G3ThO
b2:says	WGCJ=W
b2:scadenza	:[jDE/
b2:school	[E6D7^
b2:se	8R[18Z
b2:season	4JSH=g
b2:second	QC?G3^
b2:see	RH:K8Y
b2:semestre	6@TLCd
b2:send	_E/A>Z
b2:sera	<iCA4Q
b2:seront	7B[IWL
b2:service	>;aB*W
b2:set	D:BJDh
b2:settle	pK:C;4
b2:shop	YICK=a
b2:should	OC6H/b
b2:show	BLBOEg
b2:shut	3KaK=I
b2:si	QHU)XJ
b2:sie	SB@BbK
b2:sign	1G-RLk
b2:sind	^H=C;P
b2:slip	ENTFa:
b2:so	LC;G9d
b2:solde	^8>DDQ
b2:somme	gKHHH:
b2:son	BFhDD?
b2:sort	gMDKE<
b2:spend	8J[DLQ
b2:spring	eI?JBN
b2:st	f7XI^3
b2:stand	HJaJ=T
b2:start	R@aFa8
b2:stata	G?FMHf
b2:statement	9LEMHu
b2:station	?L>FYY
b2:stato	EAEJCf
b2:stay	7HDD<f
b2:still	rFBHA4
b2:storage	HI=KCh
b2:street	5I:I[U
b2:student	>KANGe
b2:studio	CCMSFa
b2:su	^P>A4R
b2:subscription	>e]@I3
b2:such	TK:I@^
b2:summer	eI6Gb:
b2:sunday	VLEK;Z
b2:t	7CTZ7P
b2:take	h:7D8M
b2:taken	R[5MDU
b2:tard	aLBCa5
b2:tardar	aJHVA=
b2:tarif	@E=LCg
b2:tarjeta	GgIFE7
b2:tax	RBSG=R
b2:te	THR_7G
b2:teilen	O>AFIZ
b2:tell	7H4aa)
b2:tempo	cH<CAM
b2:ten	Y:JNZ?
b2:tenancy	IL9NLj
b2:term	AAV?JV
b2:termijn	Qd8G?I
b2:termin	lD1FF?
b2:termine	dH7Q_0
b2:test	7ATIQO
b2:text	>J=DSX
b2:than	PK<>aA
b2:that	HDJah7
b2:their	MH;CU[
b2:them	RJTH;Q
b2:then	[G?KZR
b2:these	^AaNM3
b2:they	AKdK<F
b2:this	Y7IMPM
b2:thursday	6H8I2r
b2:ticket	BMTN;W
b2:tiene	bK=^BO
b2:till	RGYE2G
b2:time	^I?AFO
b2:to	LL@IVW
b2:top	=Z[H=K
b2:total	?,@DCj
b2:transfer	GJaNLK
b2:trial	@GDHJa
b2:trimestre	MK:FaI
b2:trip	EM2NFn
b2:troi	J6ILK^
b2:tu	7d;KZB
b2:turn	;N<F;m
b2:tussen	@GDNEh
b2:two	8?e8[G
b2:u	Y5(e5T
b2:ultimo	_=1A6Z
b2:um	qIHC=2
b2:un	ZGB;>Z
b2:und	>@XV3V
b2:une	AaOIEK
b2:unit	NA0HYW
b2:uns	:DW^FN
b2:until	/HMI4^
b2:up	VBS?.R
b2:us	+CTZBl
b2:use	0FsC2;
b2:used	>JXMLV
b2:uw	#7HKXc
b2:va	OCa:OE
b2:valable	ILkKE6
b2:vale	=J[D5O
b2:valid	<FUCWM
b2:valida	^LZIA6
b2:validity	@HqH@1
b2:valido	<HTDAU
b2:van	.3XC-c
b2:vencimiento	B7lIB3
b2:versement	Q9AHFX
b2:vervaldag	.bNLET
b2:via	?<DKCm
b2:vigor	?JgID<
b2:virement	Z>HEFM
b2:visit	=HKJbI
b2:visita	CDTH=a
b2:volgende	a1?GUE
b2:vom	@JUF=Y
b2:von	:LXKHP
b2:votre	5XFU.]
b2:vous	];-Gm1
b2:válido	DMBDEd
b2:was	FD:JIl
b2:wasser	IG>KGf
b2:water	VIQH>W
b2:we'll	c7SI6F
b2:week	_=SF]8
b2:wenn	KGK]>I
b2:went	@>=MHi
b2:were	NF7H=a
b2:when	WLDN?W
b2:which	aX2HZH
b2:who	7K>KSd
b2:wie	JHE:VY
b2:wij	=J?@YV
b2:will	BLG@ZV
b2:wind	>K[KCL
b2:winter	FNINGa
b2:wird	3[0B:h
b2:with	@=U@Bd
b2:withdrawal	YE?Fa@
b2:without	aIB<RK
b2:wordt	9a>HUG
b2:work	AIGIaL
b2:written	;M;^VI
b2:x	DNHOLb
b2:y	HVeYL1
b2:year	<BaC;M
b2:yearly	AEANHj
b2:you're	9F:ETf
b2:your	XN;B4e
b2:zeitraum	ALBMKf
b2:zijn	?F>]<Y
b2:zone	@LALFd
b2:zu	dFYGC3
b2:zum	_G;GaB
b2:{x}	VVA@MO
b2:¤	NJ8D>i
b2:à	:O?QX[
b2:ça	aHTGF=
b2:è	38(?Vk
b2:échéance	b/aID<
b2:était	5F;IFo
b2:été	?84TBq
b2:última	?FS=A[
b2:überweisung	WLHG?T
b:!	MZ@=cE
b:#	aLQEDV
b:%	VCZ=,Q
b:;	Y]?0_C
b:?	2Y1XV^
b:aa	:FIMCd
b:aan	5L@XYX
b:aangifte	9F8DU_
b:aankomst	AC8IdA
b:aanslag	UE9E=^
b:aanvullende	=>T:BY
b:ab	CU?>Fd
b:abbiamo	@C?F>k
b:abbonamento	A9P:8]
b:abbuchung	cZ@>>+
b:abc	;FaJDL
b:abende	7H@H6l
b:abgebucht	?eAIJD
b:abgeholt	DJ:MDm
b:abgelesen	>IDLIl
b:ablauf	L=nB45
b:able	VL]D9D
b:ablesung	?=<K7n
b:abo	<CqA6E
b:abona	jI;=<M
b:abonada	TF@HJX
b:abonado	7E<JIn
b:abonar	eD;BAD
b:abonará	L<<C;a
b:abone	pIJGB1
b:abonnement	BBTR4Z
b:abono	/4r;7S
b:about	);I>d_
b:above	^CZ@/I
b:abre	7DSD:_
b:abrechnung	<J@LIk
b:abrechnungszeitraum	?K9IEp
b:abri	:L><l6
b:abroad	VJ>DaV
b:abschnitt	GJ9E[W
b:acaba	R;v>1"
b:accept	R<QTb2
b:acces	6Fq@64
b:accesso	MODM6n
b:accident	5F?DDm
b:acconto	<?KKKg
b:accord	=G@?gL
b:account	]R9L>R
b:accreditata	5?AE@l
b:accreditato	:AA@<p
b:accredito	?:@I<o
b:acct	J^@NIH
b:ach	5HGNIo
b:acheté	GLEMJa
b:acompt	sPCIC+
b:acros	gH<JF>
b:action	9a=J9Y
b:active	@H_FBG
b:activity	@L;KHl
b:actual	9?ZA:]
b:ad	IF;]FV
b:add	^G=LPG
b:addebitata	>Z=J=R
b:addebito	-i4?:H
b:added	2Q3I8p
b:addres	1ELAFi
b:adeyemi	>j<GDB
b:adhérent	HKDLJa
b:adjust	GNENDb
b:admission	VJ:B8c
b:admit	6DaG8M
b:admitt	HJBK?i
b:adult	DFaI:H
b:advance	^@6I>N
b:af	Cge3O*
b:afgesloten	ZH2DZN
b:afschrijv	3w;GA.
b:afspraak	BJ@Ap0
b:after	V@a9:M
b:again	L>FBQa
b:age	?J;I?i
b:agenc	CF@K=i
b:agent	GEAAOa
b:agm	MC3A+h
b:agre	UPa@3F
b:agreement	6F^VCQ
b:agua	X:6J?j
b:ah	?FJBXW
b:ahead	fB1DIL
b:aid	.>a@^I
b:airline	AM>JDc
b:alarm	@KF>U_
b:alle	D:C6Ci
b:alleen	=FaSKB
b:allegato	cE4>SE
b:allgemeinen	HL@GCc
b:allo	-AaLZI
b:allotment	RIZI@K
b:allow	MCYE2M
b:allowance	:KFLMh
b:almacén	AFCNDe
b:almansa	aILLL@
b:along	TGEK9[
b:already	@I=OLj
b:als	mVRPA0
b:also	PKNRa=
b:alta	:AAJDi
b:alter	BIKNKa
b:altri	S[]<8G
b:amend	IM?NJe
b:amende	mKCNN5
b:amount	cD6E9P
b:an	GI=HSa
b:anche	5@AaIb
b:ancora	J=[1WK
b:and	QK[D^?
b:ander	7YFSPR
b:anderen	;f6C=P
b:anfrage	KNFNGb
b:angebot	FK=HHc
b:anmeldung	9G/>oD
b:anneli	8B>I<s
b:anni	EGkIX6
b:anno	9QZaT8
b:annual	I9K<_O
b:annuale	FBBJDb
b:annuel	>XcIB;
b:annuelle	9QK<L[
b:annulée	CLCFId
b:année	7<V>ZO
b:another	S9aNO?
b:anreise	;C9KdB
b:ans	0?a=XH
b:answer	>F6?9q
b:ante	a/KYc+
b:anterior	:ALKFh
b:antigüedad	:I;C]W
b:antiviru	EMaKDI
b:antrag	:D^5aF
b:anträge	@I;EdC
b:anual	ELj:K;
b:anualidad	CWaSA<
b:any	N;7NbR
b:anyone	NK@>eI
b:anyth	gCJ>Z4
b:anzahlung	aFCG9K
b:apertura	AL?HYX
b:apk	48QE;]
b:app	Q?Aaa:
b:appeal	A=27qB
b:appear	DJ8KTZ
b:appel	]FAK>I
b:appli	RDZF?M
b:applicable	IG>NLf
b:applicant	8M@KAi
b:application	PD(>Qc
b:apply	EG.A^[
b:appointment	1BHEXR
b:approv	I=HCSa
b:approval	>JcL@C
b:approvato	GLINBd
b:apr	dB8F8D
b:apre	GB<>:m
b:aprè	7;e]1?
b:apt	=O=NJl
b:are	^>LGRH
b:area	LMHOGb
b:arequipa	AF?LEk
b:around	>8FD*r
b:arrangement	[FVH=I
b:arrear	995?9r
b:arriendo	EKgIHB
b:arriv	O@*A*z
b:arriva	FA^?7X
b:arrival	1<,Ck?
b:arrive	P6Z;7Z
b:arrivera	G@[LKV
b:arrivée	AE9IcC
b:art	=>C<^Z
b:as	MMbE?M
b:ascensor	]EIE;P
b:ask	OAI7cD
b:asked	P=2M+e
b:asking	>J>?9k
b:asks	]I:ZBG
b:assess	6E>LEo
b:assessment	QF-9aT
b:association	:KDK]R
b:assurance	K>NW?T
b:at	]BG@UP
b:atención	=?AKFl
b:attend	I>*@]Z
b:attendiamo	hAIHJ8
b:attendu	jCDG[2
b:attestation	?FSLGX
b:attiva	GI]<?T
b:attorney	NMcLI@
b:auction	2J<L:v
b:audition	@MDMYM
b:auf	;>aSIQ
b:aufnahme	MNDOLa
b:auftrag	EMO=<c
b:aunt	ZN;NMX
b:aura	Aa<IPJ
b:aus	)=_N4f
b:ausgabe	::OJ@^
b:ausgeführt	BI<MGi
b:ausgestellt	BH<J>s
b:ausgleich	fLHD=G
b:aussi	ABZG<a
b:australia	BMML=d
b:austritt	9HAa=Y
b:auswei	AJaGV@
b:auszahlung	"4-D7~
b:auszug	KK@HIc
b:author	GLBM6m
b:authority	YN^LO>
b:auto	TUJj76
b:automatic	0g4EAO
b:automatically	CR>TCa
b:autopay	*pFC>;
b:autumn	J=U]4Q
b:aux	COL9B_
b:available	Q=QB=U
b:avant	S1O^T>
b:avec	hBL@T=
b:avenue	IOJOBe
b:avez	U9GOTM
b:avis	59;Z<i
b:avise	8M=Ej7
b:aviso	E:(e0a
b:avoid	QH:a5U
b:avoir	;JHMKh
b:avon	AG;G=n
b:avviso	?F>FAl
b:avíseno	8M;gQ;
b:award	HBMD-]
b:away	D7S=?a
b:año	?IRc:E
b:años	EEiEC?
b:b	A4c;QI
b:baby	>@/FDr
b:back	4;L>iV
b:badge	6>o?>C
b:bag	;JeFT=
b:bail	0AYR9Q
b:baja	%;Tt"<
b:balance	SHXG9Q
b:ballot	*I1FiK
b:banco	MfGC;A
b:bancomat	@IKNMc
b:bank	Qa.;KT
b:banque	W5;MF^
b:bar	WF1C7b
b:barca	>AbU6=
b:barcode	0M>NEq
b:basta	a3Tl.,
b:bath	>LaM@T
b:bay	=G>XZV
b:beach	CITM?]
b:bear	^K:LZC
b:beat	?F:LBo
b:because	V>XF;K
b:becom	aHMMKK
b:bedingungen	II=ZCa
b:bedrag	^B2;6Z
b:bee	OL>Kd=
b:before	V=MHQN
b:befristet	>ER>7X
b:began	4D1G>z
b:begin	??LCRZ
b:beginnen	aYFIW=
b:beginnt	CJBK@f
b:begint	D@>FeC
b:begleichen	uDIAH/
b:begun	XIYH@F
b:behandel	HGFNHc
b:behandlung	8K@MHq
b:behind	LAZ@UJ
b:bei	^[U3J>
b:beim	N[7AFV
b:being	S9MP)X
b:beitrag	DQ<E=c
b:beitragsrechnung	5A=E<o
b:bekommen	KD=?XV
b:bel	BM>YIU
b:bell	^H9G8Q
b:bellinzona	UI;KCZ
b:below	<a9[WI
b:benefit	N<cF8J
b:bent	7^4>WP
b:bereit	=ELE=d
b:berth	nCCW?<
b:bescheid	ZC.=[T
b:besprochen	F<[EZG
b:besteld	BE<K<o
b:bestell	GGIJFa
b:bestellt	HC=I;e
b:bestätigen	?HZCPO
b:betaal	tG?<21
b:betaald	M8U=:W
b:betaaldatum	KV=@BP
b:betaalt	bf8?73
b:betaaltermijn	jB9IL<
b:betal	Lda>2:
b:betalen	X5T=HM
b:betrag	Rl877A
b:betreff	AIHLHa
b:betriebsferien	GL=JCf
b:between	>F9IQl
b:beurt	7=<H]L
b:beyond	5F^F4O
b:bezahlt	0BLGDn
b:bezwaar	:J;;bV
b:biblioteca	BK=G@i
b:bicycle	:KGI[V
b:bien	_>3A9Z
b:bijdrage	_>?IGG
b:bike	?AYEcA
b:bill	cF=I5U
b:bin	6BRGQU
b:binnen	i=W>94
b:bins	<B2K?q
b:birch	BMHONc
b:bird	1C6KZk
b:birth	IMEMKi
b:birthday	OKOK@V
b:bis	I8TSRO
b:biscuit's	9G9KAm
b:bisher	LL8KIi
b:bit	c:aLF8
b:bitte	]?>Tg(
b:bitten	XE@<^5
b:bizum	qKD=;2
b:bleiben	9Ga?2V
b:bleibt	<HKAFa
b:blijft	RQ[A3J
b:bloccato	@R6HBg
b:block	+E_GVL
b:blood	8D5C_Q
b:blue	?GYBQP
b:board	D>/BdV
b:boiler	D:JAQ[
b:bon	9I^?^A
b:bond	G8YJ:U
b:bonifico	a0596T
b:bonu	:EICZ[
b:book	U>@?La
b:booking	@L?LUU
b:booster	1>5FpA
b:borgo	FJDJBc
b:born	CI?JEp
b:borrow	ZH_A@@
b:both	sE?EN5
b:bottl	>K=HR_
b:bought	J=:F9i
b:bowl	NKWE9Y
b:box	C+]ZBQ
b:boxe	4D>HaW
b:boîte	YX3C<Z
b:branch	?D/FZj
b:brauchen	R<O^Y0
b:break	DAOTj9
b:breakdown	6FaJKM
b:breakfast	VJ8LNT
b:bremen	DMGNFd
b:brest	JKBMFb
b:bridge	9GGI>c
b:brief	2BP3Tg
b:bring	l="9FM
b:broadband	BVMI7^
b:broker	[<>Fb@
b:brought	OD>IYS
b:buchen	]m@CC"
b:budget	@JBNFo
b:build	TBRG9P
b:builder	NM/F=k
b:bulletin	?G<KLa
b:bureau	_JDH?P
b:bureaux	GK>W@_
b:burgo	FM<<Fi
b:burn	ILIN?g
b:bus	L8F<N_
b:buse	AKFI>c
b:busines	VAPB;Q
b:but	bEL2GM
b:buy	4F/C>u
b:buyer	YD7JaF
b:by	aD>JaJ
b:c	QGI6DZ
b:c'est	bY^_7,
b:c'è	:H=B<j
b:cabin	@M^NJV
b:cabinet	M_HJY;
b:caduca	06l@9D
b:caducidad	<=jGA>
b:café	UI>F?Y
b:caisse	=g7JCF
b:caja	SB<@<e
b:cake	PH8L:d
b:caldaia	ENcBKP
b:calendar	dB0BSE
b:calendrier	<HDHDi
b:call	dEMPAD
b:calle	BFOH>b
b:cambia	<TFXDV
b:came	H@3H:p
b:camera	DLAM:k
b:camp	0A*AhI
b:can	R>FGQW
b:can't	8;c-YM
b:canada	I?a:7R
b:cancel	.@AkY<
b:cancelar	dGAGV5
b:cancele	FM<bGC
b:cancell	H;NV<Z
b:cancellation	HB0cSK
b:cannot	_L^I6B
b:canone	Hg-@1O
b:cantidad	aCEIBJ
b:cantine	[E9?;T
b:car	;:_LFR
b:card	CK]E?Y
b:care	CCe<MK
b:carga	6j;FA@
b:cargará	ZS@F>C
b:cargo	Hc/>RE
b:carnaval	KKINCa
b:carnevale	FI:JUV
b:carol	ALFF>e
b:carri	DR99Xc
b:carry	PGIg2E
b:cars	BJ7KaJ
b:carta	*rRC,A
b:carte	NPQ4?Y
b:cas	DKU<_Q
b:casa	3E8:iS
b:case	I8=dDS
b:cash	q<;A"C
b:cashier	]L>L8V
b:caso	?ZN:4]
b:castle	BL[J@M
b:ceas	=DtE?.
b:cease	3CyI8*
b:cemetery	GIDIAa
b:central	=JWV]<
b:centrale	@B_?3R
b:centre	FJE<R^
b:centro	=DQCQV
b:ceremony	=K@LWU
b:cerrada	AI?K@l
b:cerrado	<F8D<p
b:cerramo	^F=MBK
b:certificate	*Bb=KR
b:certificato	:GVH6[
b:certify	;JULG^
b:cette	O<KS8Y
b:chacun	AhEIE9
b:chair	OC8HSS
b:chang	?:=8d]
b:change	"9G2xA
b:chaque	7Q6?_a
b:charg	Ie"S5W
b:charge	cM8IJL
b:chat	;E>D][
b:che	D_;NOR
b:check	PDN:FX
b:chequ	Le>FC@
b:cheque	iM0:BI
b:chez	3><5aW
b:chf	o.8>7K
b:chi	D=KR0c
b:chiediamo	fKADM6
b:child	aB9SFI
b:childcare	DMeME?
b:children	DLOL@[
b:chimney	:LC??k
b:chiude	@>iF><
b:chiusa	8I5F:v
b:chiuso	>H8F<t
b:chiusura	?E:J<p
b:choir	KG]G<P
b:choose	)CS;m8
b:christma	MY.B)_
b:church	OD:J>[
b:chèque	jR=95B
b:ci	BK7LaP
b:cierra	28d=.U
b:cinco	:@eD?D
b:cita	4<<BR]
b:city	NF9L8h
b:claim	9M";af
b:clas	<9X:MU
b:class	aI6I:W
b:classe	?I>L[T
b:clean	BAJJ7g
b:clear	q;>;=B
b:clearance	9HJH@a
b:clerk	ZJ>D.^
b:client	ZA(W2T
b:clinic	0EDEbQ
b:clock	IL8J^O
b:clos	V=NACZ
b:close	F7Wi[6
b:cloud	=AhC5A
b:club	?9aS8X
b:clubhouse	SK=K_J
b:co	T?QFXG
b:coach	QB4BMa
b:cobertura	M:jA>B
b:cobro	UW?D=J
b:coche	@HELJc
b:code	;;R:Ia
b:codice	AGKGDa
b:colin	EH:I2k
b:collect	Js"?[8
b:collecte	=HBM3s
b:collection	[U6C1P
b:college	_G^K=<
b:colonia	;D4J<s
b:com	N?W<PL
b:come	WWT<AK
b:coming	L<AC?a
b:comme	:WKEaX
b:commenc	0ATF>a
b:commence	9G6FWa
b:commencement	CF>K7t
b:comment	4H1@rE
b:commission	:D@HAj
b:committee	QG79XR
b:communication	]IAH@O
b:community	9JEI[T
b:como	Pa=].N
b:company	>_7E3c
b:complaint	LI;I9g
b:complet	.AaG4Z
b:complete	SJ9=aH
b:completion	XB6G>V
b:compra	8BX>=[
b:compte	Oa%Z=G
b:compter	=BMF;j
b:compteur	CF>AaR
b:comune	<@4C4r
b:comunica	GMLaHG
b:con	I>ZPFO
b:concedida	6DOLHg
b:concepto	CDMLKd
b:concert	?@8FCi
b:concessione	:EnE38
b:concierto	KIGKaB
b:conclud	9FuE>/
b:conclude	BHiJC:
b:concluye	F>nFE1
b:condition	BAX>JT
b:condizioni	IZ8GKa
b:conferr	@K<M@k
b:confidential	CI:JBk
b:confirm	DE'Eaa
b:confirmamo	DEWMaB
b:confirmation	=D?E;j
b:congé	)BjO0K
b:consegna	DH>IP[
b:consent	7K[@_J
b:constaté	aCHJ?I
b:consultation	NJ7J:f
b:consumi	AKCNJj
b:contact	ELZSa>
b:content	0DMHRa
b:contest	aO?KEa
b:continue	VHYSV,
b:conto	+a764a
b:contract	<CbI?Q
b:contractor	8M<@7j
b:contrat	L<_F5M
b:contrato	I;gJBC
b:contratto	>BaMIK
b:contre	;[jB53
b:contributie	U<DFHa
b:contribution	aA/D7V
b:contributo	?IIMFg
b:controllo	A87=^Q
b:contrôle	4Dc;XA
b:copertura	=>b?0N
b:copi	IH7CiF
b:copia	BI>JW^
b:copie	=HKE^N
b:copper	^KULa4
b:copy	3CMAWZ
b:corn	>MINEg
b:corner	[GQJ?K
b:cornwall	IOJNIa
b:corporation	[D8H=O
b:correction	-J<Gl@
b:correo	9K4gKP
b:corso	S6h8%A
b:corte	RF;H:e
b:cosa	aaWAW*
b:cost	aO+DOI
b:costo	=XXF:P
b:cotisation	G^3A>Z
b:could	m@%<CL
b:council	0@MB+v
b:count	a?2BOR
b:counter	c;B@V?
b:country	CNcJC@
b:county	TGLJ:V
b:coupon	Z?'FDn
b:coupure	RKDJ<a
b:coupée	CG=LAl
b:cour	4>d>OK
b:courier	6F>J;n
b:courrier	5A>g8Y
b:cours	8HKJ[V
b:course	/CAEOl
b:court	M8[<TN
b:cover	I=dA?K
b:coverage	<=f=Q@
b:crat	<J4aZC
b:credit	F4UGC^
b:cros	<KRLFY
b:cross	AJEMCh
b:crouch	JLFNJa
b:crown	.EUHaD
b:crédito	=^9KaC
b:cs	BMDMJg
b:cuenta	Ql&2QC
b:cumple	IFhEH>
b:cuota	aaG?9?
b:current	D<cCLI
b:curso	2DaFYD
b:cut	i>)@OL
b:cv	@KUIBa
b:cycle	<<<HGl
b:d	?<XB3Y
b:d'assurance	GEaJEG
b:d'auto	:L><l6
b:d'effet	FJ:LEl
b:d'envoi	>KDJCg
b:d'expiration	<HTJGR
b:d'hiver	BKGK=d
b:d'ici	k/BWK7
b:d'inverno	=DKKaE
b:daarom	]EZF<F
b:dafür	<J3WXV
b:dag	0WRVDN
b:dagen	]HaHA4
b:dagteken	BG?KCp
b:dal	9PASGd
b:dall	GJBF@f
b:dalla	Fb.D8U
b:damage	UE?J^M
b:dan	9:Z]U@
b:danach	B[TT<H
b:dance	BHBICf
b:dankend	D?HLKa
b:dann	HO>b_5
b:dans	d?YL/F
b:darauf	ELDdAH
b:darin	;MAFIg
b:das	IPbP/M
b:dass	HE6>aQ
b:dat	L]Q_.H
b:data	DgB@.S
b:dated	KF?G?m
b:datum	C8AP]U
b:dauert	EJeDBG
b:daughter	MF:K@d
b:days	cEQ>7H
b:dd	YC<K>^
b:dead	7JbM;I
b:deadline	Q3)Lm;
b:deal	7;W@5]
b:dear	R:U<FR
b:debe	c>PR+D
b:debit	W})=8,
b:debt	dH:HDE
b:dec	@KGNAi
b:december	BECLGe
b:decide	BL7@8k
b:decir	?INZ8T
b:decision	0I=@Nj
b:declan	UHF?KX
b:declaration	:EPDcL
b:decorrenza	7?^D2R
b:deduct	Mi=KDD
b:deductible	ALCNMe
b:deduction	e92B1G
b:deed	4H@@Gj
b:degree	>K7F^]
b:dei	UA3>Hb
b:dein	>IOE;b
b:deine	>GE5@i
b:deinen	8S9DCf
b:del	A6SHRa
b:delinquent	k=0FAB
b:deliver	;C1DRa
b:deliveri	?K<L>k
b:delivery	H@QB:^
b:della	EUNW;V
b:delle	R<;AcF
b:dem	P@O9>c
b:demand	aE:G;S
b:demande	GH9AZT
b:demandé	BIIFCa
b:den	LXY:V@
b:denise	[LE@[H
b:dental	:HVF1a
b:depart	=K<LbD
b:department	;I6EPf
b:departure	:F9LP^
b:deposit	c<7C5W
b:depot	MM<KOa
b:depui	LC-W0o
b:depósito	7:eIBO
b:der	SPC@XM
b:dernier	;5DZDb
b:dernière	S9]G:I
b:derrama	ia5G@'
b:derzeit	KFcFGH
b:des	L5CDbR
b:description	:CJLLn
b:descuento	8VAE?d
b:desde	GL5V5j
b:deshalb	[KaB;<
b:desidera	:JYKRL
b:detail	G;[A_F
b:detalle	7H@BaP
b:deux	U9dSG<
b:deuxième	Ya=J?@
b:deve	aCRa*D
b:development	?M[KCQ
b:devi	=H7FXj
b:devolución	SB8D^G
b:devolveremo	/EGF=r
b:devuelto	/3AKIz
b:dica	7FIXSB
b:dicht	EJ4E9s
b:diciembre	CP=A@a
b:did	/K3JBx
b:die	DMGDMa
b:died	FLHMEa
b:dienst	GKDMCh
b:dienstag	6?5?j=
b:dies	D<ka>6
b:diese	UEX>SG
b:diesen	HF<8ZZ
b:diesmal	:[DZIG
b:difference	S^DL>D
b:digital	FIENIa
b:dinner	BB:EVX
b:dinsdag	MD5AgC
b:dir	<J@LHh
b:direct	"d*?Hg
b:director	[LGI_=
b:disappear	6<aI[<
b:disc	ILaNHB
b:discharg	XH3G:c
b:discharge	VH1HIV
b:disclosure	CK@JHf
b:disconnect	.?bKGN
b:discount	^>J>6O
b:disdetta	6@<p;F
b:dishwasher	>K>L@i
b:disregard	/KIKDr
b:district	<K<F1n
b:dit	dHQV@;
b:dite	>L4OUe
b:dividend	,JGKCo
b:do	dTSUQ/
b:dob	9E5I<~
b:doc	=MJNMg
b:document	8G@G_U
b:documento	:F;D8m
b:doe	8H8]XK
b:doen	O83AaQ
b:does	bJHNDH
b:doet	6EFWPY
b:dollar	_C=D,U
b:dom	EF?I?g
b:domain	2Cd>>O
b:domiciliation	Sa;KAG
b:domicilio	7>:>lG
b:domiciliër	0k4A7G
b:don	[F<HCX
b:don't	0@J^Ka
b:donation	3E?I:q
b:donderdag	;=;EaJ
b:done	7<M>Mg
b:door	LQ<T"_
b:dopo	CA2FbW
b:dos	gT-<HG
b:dose	&90DeY
b:dossier	1J:H=u
b:double	/D2EdW
b:down	V;X=OG
b:dr	<>9CUa
b:draft	^Y5BSD
b:draw	N;FGJ]
b:drawn	f=:MCC
b:drei	L@cLZE
b:drie	^@eLE7
b:driv	3HQBaN
b:drive	7EWAJV
b:driver	@JBIZZ
b:driver's	IM@BQ[
b:droit	;B]S=K
b:drop	a0J6ZA
b:dt	a97F3R
b:du	@DAKAt
b:due	Y?HBaB
b:dues	Q[7D-R
b:dura	AJhC>E
b:durante	KJFMDb
b:durata	<D~>:&
b:dus	ZaSOZ1
b:duty	[E=C>S
b:dès	=@UD1a
b:débit	Db7FDP
b:débito	=o7D>9
b:débité	6mDKK6
b:début	>OFF>a
b:décembre	9C;Hi@
b:décompte	IMGMMa
b:défaut	_ICX=I
b:délai	[<[V8?
b:délivrée	GE>LEe
b:départ	EK4KUc
b:dépense	IKFNLa
b:déposer	aD9B[D
b:déposé	B]=L=U
b:dépôt	JG?NDj
b:días	K<aI8H
b:dû	SW=GVC
b:e	aGU<OC
b:each	Y]+CUE
b:earlier	8K_AQT
b:earliest	EF2CW^
b:early	0C:CDx
b:earn	/D]E9Q
b:east	ZNGN<T
b:easter	+IU@Z]
b:eat	CK?I:f
b:ecco	IJCNKf
b:edition	?IGMEi
b:ee	;IBD7l
b:een	#DQ^EZ
b:eerst	<e>C9P
b:eerste	OaE<RF
b:efecto	=<N;2g
b:effect	;A_@3R
b:effective	L>GC<a
b:eft	YF?I7T
b:egger	DI>MIf
b:eight	CHKG;j
b:ein	INIe4K
b:einddatum	:<zA8(
b:einde	;@vS<*
b:eindigt	66Y>:U
b:eine	g<GG/J
b:einen	[RVS6E
b:einer	WHZTA2
b:eingang	[@:T?Q
b:einlösbar	:B_>6O
b:einschließlich	V@D_Q8
b:eintritt	GJ@MGh
b:election	6HPJ7a
b:electric	ZJJL:Z
b:electrical	FKPL@a
b:electricity	1@aALO
b:elle	GWNH2X
b:elterncafé	DKGKcB
b:em	->XC@_
b:email	5DR]WJ
b:embassy	ULAH:a
b:emessa	CGFJ?k
b:emisión	:G=J@v
b:emissione	<B8J9n
b:emitida	?EBKGi
b:emitido	9G9L>r
b:empiezan	GG@IOZ
b:employee	EOLNMa
b:employer	&H7??}
b:employment	AHTI@X
b:empti	]G;E[B
b:empty	MEO<EX
b:encaissé	8KLONi
b:encargo	C:^JBJ
b:enclos	HJ.EaT
b:end	P>RX3S
b:ende	F5QA1X
b:ended	9A:>8t
b:endet	E4][M=
b:ending	HNj?:E
b:ends	26tA2D
b:energie	IIHKHb
b:energy	b?=@7S
b:enero	NjAE<A
b:engineer	*@8FhO
b:enjoy	1EaD3c
b:enrol	IL;BYW
b:enter	8HMETZ
b:entgelt	>F@HHi
b:entitl	.D_JAS
b:entrada	=B5^XJ
b:entre	Q20BOb
b:entrega	9>0XcI
b:entregado	EHCN@i
b:entretien	;BJ?dE
b:entri	bHHBa+
b:entrichten	kJ@HD5
b:entro	c3Ea[.
b:envelop	SJ9K:_
b:envelope	lG=FB=
b:envoyé	?H@I@j
b:era	.87C9z
b:erfolgt	9VEIHb
b:erhalten	'<SECo
b:erinnerung	DGHGGa
b:erlischt	@Fh^A/
b:erste	Ja*A2_
b:ersten	gEFH<=
b:erstmal	6ce2C8
b:es	R<N[WE
b:esce	ED>K;m
b:escrito	EG2[UP
b:eseguito	7:2CTZ
b:espace	AFO]=G
b:essensgeld	?^HGFK
b:est	N8OCOW
b:esta	XAS;4Q
b:estar	PH5DZR
b:estará	DIAH?j
b:estate	MIAJ;Z
b:este	IC=YaK
b:estimat	6EBFU]
b:estimate	/I-H>{
b:estratto	FEQACa
b:está	OAf2:Q
b:et	<YO2eE
b:eur	oT"?+C
b:euro	ga*H"K
b:even	WRQY;J
b:every	U8;<OZ
b:everybody	KIXF:Z
b:everyone	MJ8G7i
b:everyth	TJ;D8d
b:evitar	YK<bD8
b:ex	2H8D=q
b:exam	J?/CaL
b:examen	=D<CVW
b:examination	NB.GcR
b:example	.>j^2?
b:exces	fC;IBD
b:exchang	=H6KCp
b:exchange	4D6I9u
b:execut	DL?KFf
b:exemption	<DiLG=
b:exercis	5K4IAs
b:exhibit	@L>KFf
b:exhibition	<L2J>r
b:exigible	q;:G?4
b:exp	)1u:/8
b:expect	R:<<"f
b:expir	88a@7S
b:expiration	+7Z@6R
b:expire	:3d@Y?
b:expiry	"=oB;E
b:exposition	GN9JDg
b:extend	XEU5?L
b:extension	ZI<KJa
b:extra	J7NDWV
b:extrait	@J@MAo
b:extraordinaria	XH@IHT
b:eye	BI2M[a
b:eén	XBTW9G
b:f	Q9S@aF
b:fa	]X=C8K
b:facciamo	HG?JAg
b:factura	NV08gD
b:facturación	BM=H]Q
b:facturado	GJHMKd
b:facturée	MNGNLa
b:factuur	T;TEEV
b:factuurdatum	DEEKGi
b:fahren	IO?MT_
b:fail	1DSHDo
b:fair	KE3KU_
b:faire	hH6TP1
b:fait	7?Q=.i
b:fakturadatum	;H?JBm
b:fall	g7QV7:
b:famiglia	:GCLHj
b:famille	GKUD@T
b:family	DAVI=_
b:far	9IiF@G
b:farm	@GFGNd
b:fase	DLBNEk
b:fast	;L;M[V
b:fattura	=cOD<J
b:fatura	-DDICt
b:faut	fKAGG9
b:februari	Wd>KH9
b:february	eFYI=:
b:fecha	GC=L[U
b:fed	>MGNKf
b:fee	gT5?<I
b:fees	z:=?(8
b:fell	;FFJ<j
b:fence	6C9E8n
b:ferien	<JXHBQ
b:ferme	aG=H@U
b:fermeture	GJ>XA^
b:fermo	BMaC?L
b:fermé	HHMJ?a
b:fermée	FH=LAl
b:ferry	SI7A9h
b:fertig	DI@NFf
b:fest	dAWH>@
b:fetch	FDXFe=
b:feuille	ZB;GZE
b:fibra	:C_KEQ
b:fibre	RA9K@b
b:field	5EPFTU
b:fiesta	FM@NDi
b:figure	Wa@LHG
b:file	4]C;aT
b:filed	7KHG^Q
b:filing	GH1Hi;
b:fill	MA8H_L
b:fin	O4UKKJ
b:final	hCN=CB
b:finale	DH?L5q
b:finaliza	CGhGH:
b:financial	<LTLKY
b:find	@Ga:Da
b:fine	g=J;FB
b:finisce	>SvA7&
b:finish	::o<#L
b:finit	B@q><0
b:fino	N8STDN
b:fire	:IgK6E
b:firm	RGHI:V
b:firma	c8DRDD
b:firmado	XCE>[I
b:first	ZX3?>W
b:fiscal	AL@MJh
b:fish	VJh@I>
b:fissata	AAFEaK
b:fit	XKaH;A
b:fitnes	EMAMGa
b:fitt	MA1E2m
b:fitter	RI;L@a
b:five	aG@AaA
b:fix	]EeE76
b:fixed	6Ap=H?
b:flat	9BS=YU
b:flight	:H2J2~
b:floor	9J1J@q
b:flower	@M>LdU
b:flu	;M8JaT
b:fly	3CU?[S
b:flying	[E;J<S
b:fois	NaNCUB
b:follow	S?'@K^
b:fond	_FAE=L
b:food	4EIIMk
b:force	3CbA2M
b:forfait	7ETLHd
b:forget	4ITK5k
b:form	?KFOaG
b:formule	C?MX9Z
b:fortnight	W_8KFE
b:forward	JE<CbI
b:found	_@3Z;H
b:four	V?W>;S
b:fr	E^)>bC
b:fra	DHDK<f
b:fraccionado	gaNNN2
b:frai	@A4NbR
b:fram	8F^H<J
b:frame	DJsFD/
b:frau	:BCEMh
b:free	5>V5Ha
b:freiburg	ELAMFd
b:freitag	UD8]X@
b:fri	W:+H^E
b:friday	U8YNNF
b:friend	8GeF8M
b:frist	W=GL7S
b:front	_GER:U
b:frost	ZF7K;V
b:frühesten	EHO?=]
b:fue	=<:D@o
b:fuel	KIPL>W
b:full	c/LQAK
b:fund	Y:X8"S
b:funeral	AG?G4k
b:further	P<NDKT
b:fv	:GaKHD
b:fällig	V]];D2
b:fälligkeit	a?P<+L
b:fälligkeiten	kAHKF?
b:fälligkeitstag	S??H@U
b:fête	ZLML?Z
b:fünf	GKaIFF
b:g	;D[E;V
b:gaat	Gg?9+M
b:garage	XART9I
b:garanti	9RX6<S
b:garantie	9>t>84
b:garantito	?K_IDG
b:garantía	<CaF:H
b:garanzia	7@a@?M
b:garden	8=?</p
b:gas	9BJD[X
b:gasto	W>6>^J
b:gate	H?aC%Y
b:gave	AF_D2T
b:gaz	EOKOKa
b:gb	E@lJ98
b:geb	BE=MEu
b:geben	BF[YM3
b:geboren	FHCJEi
b:gebühr	KR=HAZ
b:gebühren	U9IGIP
b:gedaan	AAWK7X
b:geen	U9ZEVE
b:geht	LNgR'@
b:gekauft	AG<MBh
b:geld	vP5%+E
b:geldig	AER<9X
b:geldt	;GA=>g
b:geliefert	<H;LBo
b:gelieve	ZIFAX6
b:gemeente	S?9D,j
b:general	:IHKg?
b:generat	@JCF=j
b:gennaio	_=@JCJ
b:geplaatst	DH<D@l
b:geschlossen	>GhB3@
b:geschrieben	<J@LHh
b:gesendet	II>G<j
b:gesloten	BFEF3q
b:gesperrt	EL?KBh
b:gestione	GK9^>U
b:get	X;H2KT
b:gets	sFO<K3
b:gett	;@<M]S
b:gewohnt	=hLLI;
b:gezahlt	9HXGI[
b:gibt	SH3?YT
b:gift	BZ.@0e
b:gilt	P>h.+H
b:ging	:>=K?m
b:giorni	]<<;>W
b:giorno	[IS=QB
b:giovedì	T?7P]C
b:gita	4E4@_[
b:give	_>J^P9
b:given	]@>R"Y
b:giving	:GVY5W
b:già	V;4@/b
b:gli	aE:H9T
b:go	Q_N?8P
b:goed	DGN98e
b:goes	Ie><#Y
b:going	T:LG<W
b:gold	A@FG?d
b:gone	'Ad?0Q
b:good	H;cG;I
b:goodbye	3GbLAN
b:got	M9a;ZG
b:graag	lAN6R,
b:grace	tC.a6-
b:grand	IMIN?b
b:grant	98b=*W
b:grateful	mLIK?3
b:grati	2?74Rs
b:gratuita	5B67Z]
b:gratuite	5I26YY
b:grave	eN[ON8
b:green	8IWFYL
b:gribouille	@EHJ_W
b:gros	1I4KAt
b:ground	a]6H9G
b:group	8JKH>c
b:grundsteuer	dA>HAE
b:gst	9X8Z<a
b:guarante	3EhE:>
b:guarantee	;FcHAE
b:guest	6JRE8a
b:guthaben	3DZED^
b:gutschrift	;@EMDk
b:gym	5ZhJC@
b:générale	?F>CSU
b:gültig	@DWA9W
b:h	ZBa3EM
b:ha	X7QL8W
b:haben	T7HLGT
b:habitation	DJfEFB
b:hacerlo	=F_]=A
b:had	.T-OFv
b:haftpflichtversicherung	1MLNMn
b:hai	_J;KIS
b:half	pL/FR?
b:hamper	7_@MD_
b:hand	P:BQST
b:hanno	.JXB=a
b:happen	la;GA0
b:harbour	O7VU.U
b:hard	:L:e<S
b:harold	DLCLDc
b:hasn't	jH3U2D
b:hasta	Q,Z[FE
b:hat	.MV57m
b:have	Q?MR[F
b:haven't	EAbaJ<
b:having	SK>DaE
b:he	W@'<ZN
b:he'll	LGaJ2U
b:he's	gF?IPA
b:head	VDAE9^
b:health	*YB<iN
b:hear	H=9T[R
b:heard	SJSE<Q
b:heat	UC[C3E
b:hebben	<U[5<Y
b:hebt	>>4AZ[
b:hecho	5ACJCn
b:hedge	8J9?Zb
b:heeft	09W>5]
b:held	Z=%DD^
b:hello	.EaE=Q
b:help	f@FF;D
b:hem	;?AF5n
b:hemo	AHELIe
b:her	O:17Em
b:here	WB[=II
b:here's	I]@NJR
b:hereby	GKaE9K
b:herinner	DDDLCf
b:herr	?H@GgA
b:het	TNXF@P
b:heuer	ZB^C=B
b:hey	?LNH^H
b:hi	U4RAQN
b:hier	[H6]:N
b:hiermit	_HQ=TG
b:hierover	AAAJBg
b:high	KMHLAa
b:hij	=R;F5j
b:hill	8J=LEn
b:him	DA;?V]
b:hire	Z9d?2>
b:his	I<I9RX
b:history	4>>JZ]
b:ho	AIaFZ?
b:hoeft	6Y=:Oa
b:hoekstra	;IJNLj
b:hof	CIXA?W
b:hogar	<EFLLd
b:hoja	FM;FY]
b:hold	Q9i7Q<
b:holiday	UDKD0V
b:home	??=EYc
b:honour	LFaE:E
b:hope	QI:I4a
b:hospice	JF>H_H
b:hospital	a?aD.?
b:host	>?_H8M
b:hot	?FUE@V
b:hotel	_8-ETL
b:hour	5G7FGx
b:house	RAa@4I
b:how	;aRLYF
b:hp	KL=LMd
b:hrs	9F]I]F
b:huidige	HHd@<H
b:hurry	VFCG?[
b:huur	KQIC9]
b:hygienist	BH>LXN
b:höhe	WZ@IFK
b:i	MKNC=^
b:i'd	xJ7GL'
b:i'll	RB3A0^
b:i'm	+C.B3~
b:i've	UH>I7^
b:ice	>KKJGc
b:ich	_::O>V
b:id	7FJCaR
b:if	X?CGbG
b:ignore	"G:G5~
b:igual	a8^GF4
b:ihn	]bV<50
b:ihnen	?1@2aa
b:ihr	<8m9?O
b:ihrem	U_ME:=
b:ihren	G@SZUF
b:ihrer	*;TCU^
b:ii	]W4F4J
b:iii	fSCLB9
b:ik	M=1=aL
b:importe	WB;?5Z
b:importo	Gi<A=B
b:incasso	EY<F>Q
b:inception	WK7HFa
b:includ	O8MWLP
b:income	@FKEfQ
b:increase	3E?LKr
b:info	=C_HZ?
b:inform	=MHER_
b:information	>]WD8F
b:ingang	AHBG>l
b:ingangsdatum	GHFKBh
b:ingresar	mHGFC7
b:ingresaremo	*HLDFv
b:inicia	C:]IAL
b:inicio	:A5ETa
b:initial	YMhNN2
b:inleveren	8Cd3a/
b:innerhalb	d@:WDA
b:inscription	:FTE_C
b:inspect	/DYD2a
b:inspection	+7^<ET
b:install	794G@s
b:installment	I4HLHa
b:instalment	bT3F?H
b:instead	DF0G_c
b:instruction	6I6k<C
b:insur	NEQC;U
b:insurance	#?k;DR
b:insurer	7aF<7^
b:interac	6:HNNm
b:interest	Y6HC4W
b:internet	:ETD@^
b:interview	=H/DX[
b:into	F;<SIe
b:introductory	2FjJE@
b:inv	<IDKGm
b:invece	WCRR:R
b:inventario	7E5Ga]
b:invierno	AN<I?h
b:invit	EL@MI_
b:invitation	CK9ETh
b:invitiamo	gLHGK9
b:invoic	ZK<J?P
b:invoice	SB8ICa
b:io	6G:>5p
b:ip	CILNOa
b:isn't	_CaN8@
b:iss	?KVMEP
b:issu	'FHB4~
b:issue	FBFF6h
b:ist	R2]4cB
b:it	c?]EK?
b:it'll	2ePDPK
b:it's	VOd<T5
b:item	2=HFkF
b:its	>LZ=4Y
b:itself	ZX:I2S
b:iva	+lb?>2
b:ja	;[[>;P
b:jaar	3DcLHJ
b:jaarlijkse	<6VB=b
b:jaarnota	HG;JFg
b:jab	;FBEY]
b:jahr	cGGM;F
b:jahre	?EnCA:
b:jahresbeitrag	Oe?UB4
b:jahresrechnung	ELAMGb
b:jan	SCHJ>V
b:januar	Pb^C>8
b:january	N=AIPX
b:je	QPT+HW
b:jetzt	GYL78X
b:jeudi	@G>GUW
b:jeweil	K[>]FF
b:jo	ADPK;^
b:job	<GVJA]
b:john	:NCNKk
b:join	HCA@,o
b:jour	I:UKaD
b:journey	>J]IGQ
b:judg	BMDNDf
b:judge	WL=HAQ
b:judgment	<MKNKh
b:juev	AD@JcJ
b:jullie	9@T7[R
b:jun	kD;G@;
b:junior	^D8I9N
b:junta	A8.BcV
b:jury	=HVHYN
b:jusqu'au	B<UZDO
b:k	W<TG6Q
b:kaart	BB]XS8
b:kan	,<Gd^;
b:kann	8IO1_S
b:kantoor	ZBJL4X
b:karte	:HK;:h
b:kaufdatum	CK>NHk
b:kaution	Q?;DBZ
b:keep	bNa3H6
b:keer	aa;A2P
b:kept	OG:FWU
b:kes	aFBNDC
b:kestrel	AK9JSd
b:ketel	@KUIBa
b:key	R@Z<a9
b:keys	C@i9O=
b:kg	TC;HAW
b:kick	[>@J=W
b:kids	FCDK<e
b:kindly	aBL:ZA
b:kit	UH>K<^
b:kitchen	TAV<a@
b:kl	[H:K<R
b:klaar	8[2<M]
b:klasse	+D5J_^
b:km	:J9J;v
b:knock	bEDK?I
b:know	9DVYb0
b:kom	=F@DaN
b:komen	_CAG3a
b:kommt	IB&;bN
b:komt	W8C:]I
b:konto	^R1U<@
b:kontoauszug	BLGLIe
b:kontrolle	<F9G]M
b:kr	bG9J=C
b:kraftfahrtversicherung	DKJLGe
b:krijgt	7<9=0w
b:ksh	eE7J1G
b:kun	HJEHa@
b:kundennummer	CKGNMe
b:kw	;ALLLi
b:kwh	.6hFFN
b:kx	@KPMI[
b:können	+GaEWE
b:kündbar	;=Gj=/
b:kündigen	DAaY2?
b:kündigung	9DFi*I
b:kündigungstermin	BDRaC<
b:kč	dGBJB@
b:l	E:<G>p
b:l'abbonamento	5USO:U
b:l'addebito	C_BG@J
b:l'agence	KD=V[E
b:l'anno	?TL9]J
b:l'année	X?UK1M
b:l'assemblea	IIGJf<
b:l'eau	HKAE<g
b:l'ultima	8[cB7=
b:l'échéance	[@f<F7
b:l'étude	gGBJ=>
b:laat	5@YXZ,
b:laatst	9E@a9[
b:laatste	XHXa>9
b:labour	<HaF8M
b:lads	PMYM?M
b:lady	XL;KCT
b:lamb	aI8K;S
b:lamp	<K<LZZ
b:land	K@,@dG
b:landlord	XA6=1c
b:lane	LFKG4b
b:lang	OB;A-m
b:laps	6=c>7M
b:lapse	2E]G?M
b:laptop	gHOLH:
b:larkmobile	EC=JBr
b:las	;7DGUa
b:last	BJW@LV
b:lastschrift	:OGJG_
b:late	[G@>"Y
b:later	b7MQW9
b:latest	hCE8I@
b:laufend	;EaHEH
b:laufende	@Ce81G
b:laufzeit	<@UP9V
b:launch	=D6Jb[
b:lausanne	IKFLFb
b:laut	DJ]G@P
b:lavori	6G<B=o
b:lavoro	>D9D5n
b:lbs	GLFLDa
b:leaflet	IM:MJh
b:league	CKDKBc
b:leak	:GUGE_
b:lease	8J^JFL
b:least	CFU=JX
b:leav	KP6/Lb
b:leave	@VLY[A
b:lector	FL=LFh
b:lectura	9<<CR_
b:lecture	FKDIcB
b:ledger	[J?KEK
b:leed	?K9K]Q
b:left	HMh?7G
b:lei	8BQAcG
b:leistung	:DKJEj
b:lena	F?aG=]
b:lens	GFZI>X
b:lent	@N?MBk
b:les	QY)<Dc
b:less	[J<HVK
b:lessen	@LFNGe
b:lesson	=6FUeO
b:let	KBZMh)
b:let's	nHBC55
b:lets	:KmLC7
b:lettre	<GQj5;
b:lettura	9D5>fH
b:letzte	Na,2MU
b:letzter	LFTZ&L
b:level	AK_N>M
b:lever	BH;KI_
b:levy	iA6H@B
b:ley	BF4E<t
b:li	WD<:TO
b:library	5DPFS_
b:licence	@CiG0I
b:licens	<HPALW
b:license	MNbNMB
b:liefst	[J>;e3
b:liegt	RGS=:U
b:lieu	=R4DRY
b:life	PJ_FZ3
b:lift	VABD.]
b:ligne	V93;Hb
b:ligt	;@3=Rg
b:like	qBGE_*
b:limit	P@CE7[
b:limite	a=Y]@1
b:line	+?^:2Z
b:linea	9E]G9N
b:liquidación	KOCOLb
b:list	#=A7]a
b:listino	DA@KFe
b:litr	:NEL6n
b:little	5CWFNa
b:live	LDVF5U
b:livré	FI?K=i
b:llega	?C[F9Y
b:llegada	HJENaC
b:load	HO>C2e
b:loan	hCBBOC
b:local	><<JW]
b:location	bDhXE/
b:locazione	AHeKB?
b:lock	"3d;fA
b:locker	.Fi:TK
b:loculo	HI^K=K
b:lodg	?4CBcZ
b:lodge	WH3E_L
b:log	DN@?ZW
b:loi	GJCLGe
b:longer	KFd<L@
b:look	<94:_c
b:loonstrook	NOCNNa
b:loopt	KJ_,5M
b:looptijd	CImJD6
b:lorry	SEQL:S
b:los	^M5IOQ
b:loss	:KIMDj
b:lost	JBa@7J
b:lot	cE5IFG
b:low	;LGNXV
b:lower	9I[J<O
b:loyer	ZR1A>U
b:ltd	MM:NGi
b:lump	W6<KH[
b:lunch	ALFMBe
b:lundi	?H9Z1i
b:lune	DBJCaF
b:längsten	^@W==J
b:läuft	:<z274
b:lì	IJBNHf
b:límite	U;S[?G
b:línea	JH?ZGY
b:m	E=aQAG
b:ma	@=*U^P
b:maak	pD8>N-
b:maakt	bG:I;N
b:maand	;_TMCH
b:maandag	AE8YRV
b:maanden	0KlB5@
b:machine	?FFHEd
b:madame	?H:IbN
b:made	=?:BTl
b:maestra	RH7@f4
b:mag	ZBaG8G
b:mahnung	?BAJ@h
b:mail	J9OVEU
b:main	:BS[5R
b:maintenance	XB;IES
b:mairie	_E:B7_
b:maison	@JDI?j
b:make	g9D4HI
b:maken	=F@<aa
b:mal	8_<]CG
b:malgré	GKJMLa
b:man	NAQ>YL
b:management	OC5BMX
b:manager	@;A<Ee
b:mandat	B[T@RH
b:mandate	8?DJRd
b:manufacturer's	FM>MLe
b:manutenzione	FJGK)r
b:mar	WD8H;U
b:march	8IQLaQ
b:marché	GM;JAj
b:mardi	9>/AdI
b:margaret	Y>dG:E
b:mark	>HLZ<W
b:market	TGXI<L
b:mart	E?1?]Q
b:martedì	?EVC^D
b:marzo	a>VIF?
b:match	9D7HSa
b:maternity	;GOMJd
b:math	9CIJbE
b:matrícula	jHC=CG
b:matur	M?f?4D
b:maturity	A<r=34
b:me	l<@RCB
b:mean	dOaBW%
b:medical	5DC@jS
b:mee	AKT>XL
b:meer	;H1YTT
b:meet	L@2EN_
b:melden	<I;4eT
b:member	]TA>HQ
b:membership	7;eN4N
b:mend	<JTI:^
b:meno	2R2a<a
b:mensa	UI>KCX
b:mensual	:ZTEEO
b:menu	5;8ILq
b:merci	cE,Lb.
b:mercoledì	O=4Q_J
b:mercredi	:CJH_P
b:mes	Y[3cW/
b:mese	:Jg/IJ
b:mesi	3PhI(J
b:messe	DLDKCh
b:met	DUNV>U
b:meter	3AFDSc
b:mi	Q3&_MU
b:mid	IO9NFl
b:midnight	UA[D8K
b:miete	gHD?3C
b:mijn	BI<[7a
b:mile	<FNMG[
b:mill	QDNG?X
b:mindestlaufzeit	A?pBC5
b:mine	?MGLf?
b:mini	AB@LJh
b:minimum	OAuB@;
b:minut	6G7IVd
b:minute	;LBHRZ
b:mir	kG1KF<
b:mise	:F<IAq
b:miss	p>1<IC
b:mit	=UXEaC
b:mitad	^]@H@8
b:mitgliedschaft	>Ke=BK
b:mittwoch	]A3Q]@
b:miércol	?E8Tj:
b:mme	E@X>8T
b:mo	5<7ZPZ
b:mobile	R@RF9W
b:mobilfunkvertrag	INbPI@
b:mode	@_AGES
b:modulo	3H9JfC
b:moet	d7-RLE
b:moeten	??PW4Z
b:moin	=F_9;W
b:mois	)_fQE8
b:mon	T91KgG
b:monat	RWK<HP
b:monate	9=ca;7
b:monaten	IMdEL@
b:monday	XL.FNX
b:money	~:01#=
b:monitor	;HnJC8
b:montanari	<HHMGj
b:montant	Kq;;98
b:monteur	;C>Dh?
b:month's	V<K;9^
b:monthly	dI<:3L
b:more	9TNLH_
b:morning	YLAO@O
b:mortgage	Q;T?3S
b:mot	0>lVE@
b:motor	.BYA9a
b:move	:=K>YW
b:moved	);<@Zl
b:mr	^>/=PT
b:mrs	G==A>k
b:ms	N@TGQQ
b:mulhearne	@G=KFm
b:mum	@KCEKb
b:museum	8GGDTa
b:music	LNS];F
b:muss	X?4bGI
b:mutuelle	Y=VIGI
b:muy	Q;Qa;F
b:my	X<<ZHT
b:más	ZQ4]B>
b:möchten	KG[YF6
b:möglich	7C5cNY
b:müssen	?^PDON
b:n	RDTB6V
b:n'est	d>^C89
b:na	N?[a1D
b:naar	4:?Z:k
b:nach	O7G;NX
b:nacht	LLGMDd
b:nachzahlung	a<HMLK
b:nacimiento	KMJMKa
b:nada	6]XV6@
b:name	;=M<mE
b:named	iMIK<;
b:namely	eMLNG=
b:namur	GI:MDk
b:nata	EFBHCg
b:national	BL=MFh
b:nato	GIGKCd
b:nature	CKFLGd
b:nd	Q[8FGL
b:ne	7OUI=a
b:near	BL4;a^
b:nearly	=I^MJN
b:need	QGLXY>
b:neft	AMLOJb
b:neighbour	<L=H?k
b:nel	UBYE:L
b:nella	CKHH<j
b:net	a>5C<G
b:nets	TH4J8Y
b:netto	G8CFBd
b:neu	BUVF=P
b:neue	a:T8DR
b:neuen	JQ_PA=
b:neuer	IZCJ<a
b:new	3YH@Ed
b:ni	@K]B;R
b:nicht	NPC[;R
b:niet	FE?cAY
b:nieuwe	'^=SUP
b:nieuwjaarsborrel	JI?@j9
b:night	K<AAfH
b:niks	<9;86p
b:nine	EG:JAe
b:niño	BK>H[R
b:no	<D@ZPa
b:noch	T@d3IG
b:nog	&PHXZN
b:noi	G^1_.S
b:noleggio	BYaGG=
b:nominat	<HJNJf
b:nomination	4J9<eH
b:non	]6Lg1?
b:nonostante	EKGKGa
b:noon	[CMST@
b:normal	GaOE0Z
b:normally	:L7I;l
b:nos	4LVI7a
b:nosotro	3DKK6h
b:not	N:VFHS
b:nota	?a8C8Z
b:note	Q48U9c
b:noth	>J>A%q
b:notic	>G^K=V
b:notice	8>6uDZ
b:notificato	IE>FRa
b:notre	U>X@KL
b:nous	XG?_RC
b:nouveau	>Z8F7c
b:nouvell	<@@]9]
b:nov	DMCONg
b:novembre	/>=F[n
b:now	[8S>>N
b:nr	6?^KAU
b:nuestra	_K=F@W
b:nuestro	8BaZCE
b:nuevo	=@,>_W
b:number	W9A;gD
b:numero	6;_>+V
b:nummer	@H3GRc
b:numéro	<GkBD<
b:nuova	9<VB1e
b:nuovo	QP0[8_
b:nur	2@IdIV
b:nurse	:LHBDd
b:ny	fDNOL;
b:nächste	GEW3TJ
b:né	HH=[EW
b:née	HJELFg
b:número	V^NJD?
b:o	Z;<r;E
b:oben	IFEMLb
b:objection	-H6:{0
b:objet	ZHE@FU
b:obra	2DDAMe
b:oder	aM?aN7
b:off	NSP[9M
b:offen	ELHNJd
b:offence	,C3E;y
b:offer	0D3BTp
b:offert	ME<?9b
b:offerte	AA9GAm
b:offic	CNFNIb
b:office	OA7U]P
b:officer	:IKEbM
b:offre	CB;E>j
b:oficina	AI@D:n
b:og	HIELHa
b:oggetto	=DPHYL
b:ogni	9>PC:g
b:ohne	aALPP@
b:oil	QC?LWT
b:ok	@A:LFm
b:old	3KA?2r
b:om	.9Gb-W
b:once	_Bf>L4
b:one	lFMN;C
b:one's	2@[B6a
b:online	W75H^L
b:only	=?]LQM
b:ons	<<GITa
b:ont	FKPG?^
b:ontvangen	O<7GQa
b:onze	V;)0Hc
b:ook	68UO1i
b:open	KA@BaZ
b:operation	IL?IQa
b:opgehaald	?B;F;n
b:opgemaakt	<C9K<q
b:opgezegd	8FLXaE
b:ophalen	FK?>VY
b:opname	GLCNAh
b:opt	6=3NhC
b:optician	INaM?M
b:option	KN=KUZ
b:opvang	<?QHD]
b:opzegg	EI;a;P
b:opzeggen	:DHs'+
b:opération	HFJKIa
b:or	YB?^8R
b:orario	CI<K7p
b:orchard	LJ>K@b
b:order	KXC@3a
b:ordinaria	XA:Eo4
b:ordinarie	j@HLL8
b:ordinary	7H7N?t
b:ordine	AKHIFd
b:ore	3B__1H
b:original	8H8ITi
b:other	a;U?II
b:otherwise	T]RZ7<
b:ou	bAWTQ"
b:oud	HJ>K@h
b:our	LA*DBz
b:out	;RM?Ka
b:outage	GK<M>f
b:outside	3GOH0c
b:outstand	aF6JPF
b:ouvert	DGOG;_
b:overdraft	7AeIEQ
b:overdue	X?;I9]
b:overeenkomst	EFaIDE
b:overmaken	eDKLG=
b:overtime	3I?Faa
b:owe	hA1G4J
b:owed	a;8E3P
b:own	:I<FJi
b:owner	a>/BVJ
b:p	E?HA[U
b:package	TAlE>3
b:paga	[iE1a(
b:pagabile	qE3993
b:pagada	:?RFCa
b:pagado	R<;GCa
b:pagamento	H[:<:V
b:pagar	_>;>AG
b:pagare	dCDU;A
b:pagata	S=KB?Y
b:pagato	G</:9n
b:page	??>GaX
b:pago	OX7??U
b:pague	l?7=@D
b:paid	XBRE<[
b:paiement	YY6?BM
b:paint	PF;M?a
b:painter	:J8L9o
b:pair	@KHMIc
b:palestra	E?>C=i
b:panel	8FHa5a
b:panne	GL=FCg
b:panto	EF?K5h
b:papel	ZIEA^<
b:paper	0C[7ZP
b:papier	>UKE9a
b:par	9dAeBE
b:para	X(0bSI
b:parcel	FF0EMh
b:parcela	VFE_>G
b:parent	U@BI@^
b:parish	WIIG4a
b:part	dALM4J
b:parte	4cWA/J
b:parti	PBPH9V
b:partir	HEOU)^
b:party	8F8AOg
b:parvenir	aEDUDE
b:pas	SS@M7]
b:pasa	7N7BZR
b:pasado	a?4GXK
b:pasaremo	5qELH0
b:pass	38wI,@
b:passa	YZ4@a=
b:passage	@LENJi
b:passe	4c7Ea@
b:passera	9A8Dl?
b:passport	*@E?gU
b:passé	3>TB0b
b:past	^AiD;1
b:patente	FA_F;D
b:patient	PDJG1_
b:patiënt	JNHOJb
b:pay	dG=D6X
b:payable	[K0C:V
b:payer	WaM00B
b:payez	f=;:6G
b:paying	^=:9PL
b:payment	[_1@3W
b:paynow	ZHJK=L
b:paypal	M?IOMZ
b:payroll	7?ACXm
b:pays	>[1D6a
b:payé	LYQH@M
b:pec	GFK[>U
b:pedimo	eKCDc/
b:penalty	eGAD?E
b:pencill	9J?KAj
b:people	2FUFDa
b:pequeña	CM[U?@
b:perdu	8C_Fa:
b:periode	=EUDA]
b:periodo	N:aC=R
b:permanecerá	FMCJDc
b:permanencia	=FoKI1
b:permiso	<HlKB<
b:permission	;IPGIY
b:permit	>FoAM6
b:permitt	7HGK8m
b:person	GA>D]X
b:personal	DKELFa
b:personalauswei	ILaJG?
b:período	]C>IIQ
b:peso	;ADKIi
b:pet	?>R=E]
b:petit	BCU<VP
b:petra	jHCG>7
b:peux	iI@D@=
b:phone	W?DLTP
b:photo	CG5DdK
b:photograph	4L9EnC
b:piano	M=VA1S
b:pick	1X>=]a
b:pie	aJ?GZ?
b:pileta	>E@GBj
b:pin	A@PJXV
b:piscina	HK@KBf
b:pitch	ZEbF>?
b:pizza	BIBLbK
b:pièc	DHbHAA
b:più	K;Sa0N
b:plaat	Bc[>C=
b:plac	9?7=Tc
b:place	LLb<PB
b:plan	HEabQ5
b:plann	A]8?@[
b:plant	6J>B:n
b:plate	6CUF=^
b:play	MITH9V
b:plaza	5>XA9b
b:plazo	Y,SKOD
b:please	RBHMaE
b:pledge	lA8KB9
b:plein	NFa@@G
b:pls	gH?HN4
b:plumber	IJDI<a
b:plus	RKaYI:
b:podrá	?H>@bM
b:point	'>9BLp
b:poli	6?b>>N
b:police	>H[H]B
b:policy	9EdE>Q
b:polizza	X6O@IS
b:poll	9H9J6q
b:pool	0FU@/a
b:port	GKGL?a
b:portal	9BGRdG
b:portion	cL<LBP
b:porto	^A;C?M
b:pos	<EAKCi
b:pose	[@=I=T
b:possession	9IfI?C
b:possible	cA;_9?
b:post	C=G8Pd
b:postal	EMbLVD
b:postmark	jC5C4G
b:posto	A>iH:E
b:posé	@FDMIf
b:pot	NGAJ;b
b:potato	WIGJ=V
b:pottery	DJKI<a
b:pound	dK??6I
b:pour	]9YZN8
b:power	HDaG0K
b:practice	aBWL:F
b:praxi	AO@H>h
b:pre	*bSDaD
b:precio	(5LJ1l
b:preferisce	H>U[FC
b:preghiamo	kIEC7=
b:prei	5Q/7+z
b:preisgarantie	:B]:5O
b:premie	Ka8ECQ
b:premier	^T4=9O
b:premis	1FlA8B
b:premium	iCT?;@
b:première	9dLF8L
b:prend	>ChE<B
b:prepaid	P<RJWM
b:prepar	1E6H@}
b:prescription	AFd@?N
b:present	LNiE7>
b:presentar	4I4>cN
b:presente	JC0[SQ
b:president	=L?LAk
b:pressure	?H:LAk
b:presupuesto	>K8LDl
b:preventivo	@K@IBh
b:previa	EHBJ>e
b:previou	4E,HC}
b:previsto	0_4CZ^
b:prezzo	6UJ:0l
b:pric	/F8B-w
b:price	KQ=@(i
b:prij	8TER4b
b:prima	CNDS:d
b:primary	BLAMEg
b:prime	B_>IKS
b:primer	3YP@4b
b:primera	hR=I@6
b:primo	<QQF:a
b:principal	UJ5FYN
b:print	T>B=4a
b:printemp	>H:AW_
b:prior	aKT>BG
b:pris	>ITFF[
b:prise	GGZI@O
b:private	GKAIBe
b:prix	=CBA:k
b:prize	4I:J8q
b:pro	k7A>>C
b:process	5F<L@l
b:prochain	AdYCV7
b:prochaine	_P:RCT
b:produc	EFDNJd
b:product	2FiY7<
b:program	DNXH?V
b:programmata	JLCM=f
b:promis	NE6A0a
b:promise	;HfE;F
b:promo	@EIH8a
b:promoción	EI4JDl
b:promotion	EI9LJi
b:proof	6I1?p>
b:property	aA3GWZ
b:prossima	EO3BXU
b:prossimo	Sb(;a5
b:prot	GLDOLd
b:protect	5JoC7:
b:protection	B=vE;,
b:prova	ACkID7
b:provid	dMKMG@
b:provision	aKJNLA
b:provvedere	_J@?;O
b:prämie	BFDNKd
b:prélevé	8t@TF*
b:prélevée	9iCKF=
b:prélèvement	a^'JF8
b:présent	cI;UX:
b:prévenez	@MAO[@
b:prévu	RX4HWG
b:prévue	>CA@Oc
b:próxima	NZA<b=
b:próximo	G]<PQJ
b:ps	?CYE;Y
b:public	4Y:M@j
b:publish	<D;D;k
b:pued	WET6FR
b:puede	a;.Hf0
b:pune	ELAMDg
b:purch	<MNOOe
b:purchase	?=PD:h
b:put	]L&NPP
b:può	SC6_^>
b:póliza	E7S;9a
b:q	PI;L;a
b:quarter	a8?B8R
b:quay	:NBJEc
b:que	V?TM[B
b:queda	*9X>3m
b:quello	7=V<VR
b:questa	EI@W:Z
b:question	5KS=XQ
b:questionnaire	<K9Gq2
b:qui	*MQe2T
b:quiere	9GWWS6
b:quimper	KKBEBg
b:quindi	cT_?=3
b:quot	6H@MHl
b:quota	f=9[9>
b:quotation	9L6M>p
b:quote	a@/A;^
b:r	ZP5AAT
b:ra	IKDKFb
b:rabi	08U;eD
b:raccomandata	=KC_@S
b:race	WE4J5X
b:railcard	CFkI>7
b:rain	7E;L=n
b:rais	0E@GWl
b:ran	@K0KDp
b:rappel	:C8HWa
b:rata	]Z/?3N
b:rate	XOQ>?N
b:raten	[KLNY?
b:rather	QC:^QB
b:rating	YL=MFO
b:rawcliffe	WL;LFa
b:rc	?BOIZW
b:rd	aR3C<I
b:re	H>2BPa
b:reach	P9TOMP
b:read	5;@?e]
b:reader	HJaM>D
b:ready	7O.BRc
b:real	[@=G[D
b:rebate	LE5G8a
b:receipt	JD2DMb
b:receiv	O>7RMa
b:recepción	]DEKf-
b:reception	bLD[@A
b:recevrez	.BCF;t
b:rechnung	OH@HDa
b:rechnungsbetrag	BHKKKa
b:rechnungsdatum	K>CHEa
b:rechnungszeitraum	FLJMJa
b:recibido	7EDLGm
b:recibimo	LF:H[T
b:recibo	Vf3>7D
b:reckon	LGNH<Z
b:recommandée	II[XF?
b:recommend	9EaH4I
b:reconduction	;<1g9S
b:reconduit	CRAT@a
b:reconfirm	<N_ITJ
b:recordamo	ZEH^E;
b:red	>HaL^<
b:redeem	CGQ>5a
b:redirection	MNbNN?
b:reduc	XJaKF@
b:reducción	oG=E:5
b:ref	/ERIBd
b:reference	YF6JPP
b:referencia	[MaKK;
b:refresher	8EaD6W
b:refund	,?-EJ}
b:refusée	V3<JE_
b:reg	<LCL:s
b:regalo	HKjHB8
b:register	B7B@gV
b:registrar	VH<GIW
b:registration	_<^?.B
b:registry	OK>IUT
b:rego	M=gC6G
b:rehearsal	OF7EYP
b:reiseversicherung	DEU@DT
b:rejeté	=DENLi
b:reken	aN<70O
b:releas	;D.J9m
b:release	>E?M@j
b:relevé	471<Ti
b:remain	]XX<==
b:remboursé	=H>A@i
b:remercion	[LED[:
b:remettre	tG=;31
b:remi	DD7H=s
b:remind	RLcVK4
b:reminder	-D4KNr
b:remise	8FDBaP
b:remit	YG8E8S
b:remov	:BAG^U
b:ren	9GXHDP
b:rendez	OH=DI[
b:rendre	S;3<v&
b:rendu	<DDJ?k
b:renew	MQTc0C
b:renewal	@Eaa"F
b:renouvellement	BS@TVL
b:renovación	,XTaC?
b:rent	cB,<?W
b:renta	@H?B<j
b:rental	<i[EK<
b:reopen	8G7G:r
b:repa	DKINMe
b:repair	&BI@/j
b:repay	dJ=C9G
b:repayment	{5-=/4
b:repeat	CJ]K>U
b:replac	2EMD4q
b:replace	_HPG;N
b:replacement	aF?S0R
b:reply	+B=IXa
b:report	B>DCVa
b:reprend	;A[D9X
b:reprise	9F<GZT
b:request	V9/TYO
b:requir	Q;o2,<
b:reserv	<MJKRY
b:residence	BI]G@L
b:resident	6BUR5X
b:rest	k6SB"?
b:resta	4@1d2c
b:restaurant	AMCGDb
b:reste	_RJa+H
b:restmüll	FLINHd
b:resto	o>BGF9
b:result	3DJG0o
b:retail	DLEMId
b:retir	BK7J=n
b:retiro	>H9a@c
b:retour	BH<Y0n
b:retrait	5j9I?Q
b:return	:==F_]
b:rev	:GAJ>n
b:revenue	WD>K?R
b:review	#6"<Z{
b:revisión	;A2CV]
b:reward	5CaLHQ
b:reye	WC<?VH
b:reçu	+8MZ9e
b:reçue	>E4aA^
b:rhône	HIFKGg
b:ricevuta	AZC<>a
b:ricevuto	@D7D@n
b:richiamo	]D@KVE
b:rien	5Q_>AW
b:right	XVG=VL
b:rijbewij	NOlKH4
b:rilasciata	CAXG4Z
b:rilasciato	DFOJ<e
b:ring	TD,TWJ
b:rinnova	?aDH@W
b:rinnovo	:Q(_TS
b:rise	F<:EEl
b:risposta	7M7Va9
b:risulta	NU0C>e
b:river	=LTLVN
b:road	@AV@KT
b:roam	;F=LHm
b:rogamo	{FA6N)
b:roll	7B/DXd
b:rond	UZ0:3U
b:roof	4BMAGf
b:room	E=S;aK
b:rosario	:EAMGn
b:rosenmontag	CJBK3n
b:rota	5IDHSb
b:round	S@-DPa
b:row	XIRG6K
b:royalty	XG@K?S
b:rs	[B0CEU
b:rt	5HFLFm
b:rue	^L=JEL
b:rufen	CKURW9
b:run	L4NBPW
b:runn	9JTKHa
b:runs	HJUB7Y
b:règlement	qV9:92
b:régler	k@<7IA
b:réglez	a:C=GG
b:réglée	>TJJIU
b:réouverture	HHEL9h
b:résiliation	@;Mh4>
b:résilier	=LKU?V
b:résiliez	:J<k<<
b:résilié	7<K9@e
b:révision	9A9GbU
b:rôle	HMHOHc
b:rückgabe	6>3FkI
b:s	S0b=a:
b:s'achève	FFrCA.
b:s'arrête	GIdJD>
b:sa	6@XE_J
b:sabato	98C7gF
b:safe	VAYL=I
b:safety	AJgJC=
b:said	cF:FKE
b:sail	DCYI8O
b:sailing	FNKMKa
b:saint	ILFMIb
b:saison	=DBD6i
b:salari	CLEOMa
b:salary	DQ+KCf
b:saldare	qC?BA2
b:saldo	U,R<;X
b:sale	3K"C?~
b:salida	AK=MCl
b:salle	GK>F=k
b:salt	;I=KbR
b:salvo	LM8bEG
b:same	UZ-ANY
b:samedi	;A;AeG
b:sampl	EL>LBg
b:sample	CJ;LY]
b:samstag	<F28bU
b:sans	O6^Ia6
b:santa	IMBNKe
b:sarà	=RK:L[
b:sat	G;>=hC
b:saturday	[G=?_@
b:sauf	PBMi<2
b:save	:I@LDk
b:saver	8IjH@:
b:saving	D_BE:a
b:saw	7H2KBv
b:say	PbKYX2
b:says	a4V>W?
b:scad	_U=NL:
b:scade	YNX9Z'
b:scadenza	aRUL.2
b:scaduta	?<BKGm
b:scadute	:FENLh
b:scaduto	=I9IY^
b:scaffold	5E:G6q
b:scala	:B3HcK
b:scale	HL?LBh
b:scan	/A/?aW
b:schedul	Th1@.>
b:schedule	a3:Fe<
b:scheme	4CPC5l
b:schicken	ELWD^=
b:schilder	GJAD9g
b:schließt	CEm;=5
b:schon	RB=BD^
b:school	?<aFHS
b:schreiben	EK4b9]
b:schriftlich	GMQXR9
b:schrijven	Ht-695
b:scout	QKKL<Z
b:screen	5FTEZU
b:scritto	;E9INb
b:scuola	@IVS>T
b:seal	4E[HEO
b:search	>J9J=l
b:season	E7WXDS
b:seat	mG7>U>
b:sech	@Ke@EC
b:second	~:,C#<
b:seconda	W34DVT
b:secretary	PEJZZ8
b:security	BEVI<W
b:see	f<QD5G
b:seed	QE@F@_
b:seen	LG7C5m
b:segreteria	BF7UXW
b:seguir	9Jda>6
b:seguro	H.3M8j
b:sei	C@;Y8d
b:seis	FHeBDC
b:seit	?@0@:{
b:seizoen	R?]Z7;
b:selbst	ZYX=O>
b:sell	4FLU6a
b:seller	CH=G;e
b:semana	AE6H5v
b:semester	OE3XXT
b:semestrale	ZB=GWH
b:semestre	BVa9UG
b:senior	[FZH7G
b:sent	@@2DGq
b:senza	<KLLb:
b:sera	"jK4"p
b:seront	TEK>RP
b:serv	2F.b-m
b:servic	2DTAG]
b:service	H3]FHP
b:servicio	28U84a
b:será	0YT:JW
b:session	Q?FBVO
b:set	b.0;6a
b:settl	XB5@+a
b:settle	~B):"1
b:settlement	rB9D<2
b:setzen	p?@GD2
b:seven	^CGK<N
b:shall	DSY4=X
b:shar	;@.DWj
b:share	OPSC7V
b:she	+ISPHb
b:shed	0BcHFW
b:sheet	BI9BcO
b:shift	QHXJ:O
b:ship	Z84I@S
b:shop	R9[6(U
b:short	<MNKE_
b:shot	=G5KXV
b:should	L>?,T^
b:shout	7I9XaB
b:shown	;<6<Yi
b:shut	W?KB@V
b:si	^9IRWB
b:siamo	AHKE?c
b:sich	0OUKVU
b:side	1J7H8w
b:sie	YJ>SYC
b:sig	9IDKFm
b:sign	D=GLU[
b:signature	0@UB<a
b:signé	8@]=GW
b:siguiente	9e1O?V
b:sim	F?JA=g
b:since	*E=FKy
b:sind	F<7>Qf
b:sing	>KBKAg
b:singapore	3E8KaK
b:sit	_M:G7a
b:site	aFhI:6
b:sitzung	;DXH:_
b:six	I<>5jK
b:skip	GCHaAS
b:slip	JCcZ]"
b:slot	/G4F_a
b:small	9J6MAr
b:sms	@HE]>Q
b:snow	OK:J;c
b:so	eEaJA:
b:social	4D3H[]
b:sociale	?ADZc@
b:socio	L>*7ad
b:sofa	MH?NDg
b:soin	YGAL?Y
b:soit	u?V;O"
b:sola	5m?GE<
b:sold	/F3E0~
b:solde	QOa@=G
b:soldé	gFIMH<
b:solicitor	1B:G;r
b:solicitud	6FWNRO
b:sollecito	7G9G<q
b:solo	7CH;^T
b:soluzione	cV=GEA
b:some	BL@N?i
b:someth	6K]FIW
b:somit	EHbHCH
b:somma	YB>=6Y
b:somme	]E260S
b:sommer	KN=NFg
b:son	fAa4%@
b:sonntag	?I:YVP
b:sono	O[;DAV
b:sont	Q=?>XS
b:sorry	XD7F8U
b:sort	]I8C7U
b:sortie	6I<G_V
b:sous	aJIE@U
b:souscrit	LJ=JIf
b:special	8J0IZd
b:spedito	@HEF>i
b:speed	MM:JDb
b:spend	*Cg@JL
b:spent	VCiG25
b:splatnosti	dF>D;A
b:split	hHCMZ2
b:sport	JGFF;a
b:sportello	8EYZ4X
b:spot	NM[K@P
b:spread	hAA@S@
b:spring	T=7B?^
b:spätesten	W8=d5M
b:square	LJ=H:^
b:staan	_a7FAE
b:staat	9VPJ-d
b:staff	1A;?Kn
b:stage	hKGKG:
b:stairwell	<LONE^
b:stall	5KOIC^
b:stamp	a=aA8<
b:stand	P9P8FZ
b:start	P;<@Nd
b:stata	E>;LEm
b:state	MBXG?S
b:statement	-C4IL~
b:station	3G:CUj
b:stationnement	@FZI=R
b:stato	A?:I9q
b:statt	@bAI]A
b:statu	4FbGBQ
b:stay	KOX<0W
b:stellen	FGBDaJ
b:stellplatz	8Kl?L:
b:step	VF9H^C
b:sticker	:8eF9H
b:stijgt	CE5I>n
b:stitch	+=8EaQ
b:stop	J<[e??
b:stopp	-:U?;a
b:stoppen	FEDh@?
b:stopt	A:kN9<
b:stor	?JUMC]
b:storage	<BhBV?
b:store	FHYFaA
b:storniert	=G:<Jj
b:storten	oE@??4
b:street	(ECFNi
b:strike	8F7KEt
b:string	8IVI_F
b:strom	:I;K@l
b:student	<:]A,a
b:study	JNeMD=
b:su	JSX>NO
b:sua	P9U5;^
b:sube	B@EDGj
b:submit	=K@CbK
b:submitt	II8C^L
b:subs	hEVD8<
b:subscription	G[hM-?
b:such	TK:I@^
b:suffit	FM:f=C
b:suite	5D5I?x
b:suivant	:^>JAS
b:suivante	FW7HUU
b:sul	7K>C>l
b:sulla	9a0<N]
b:sum	kQ>A0B
b:summary	7D4JKr
b:summe	X6GEDQ
b:summer	OA3F_U
b:summon	<M7KeM
b:sun	9@1E]R
b:sunday	X8,QeI
b:suo	=IoAU9
b:supper	7G9IOk
b:supplier	LK<F9a
b:supply	4D3I8x
b:support	@HgJ<?
b:sur	IWD8ZO
b:surcharge	cG:J;F
b:sure	lJ?H5>
b:surgery	YI8H/a
b:survey	BJ<IaR
b:sus	:B4ZeE
b:swap	TH9JaA
b:sweep	5Ee?;K
b:swept	3H<LDu
b:swim	DMPI@Y
b:swimm	AKFI7d
b:switch	"3PgMQ
b:sábado	=>:EaP
b:t	O9TX@M
b:ta	=YZFZ?
b:tab	hKDMA;
b:tabl	KMaNKB
b:table	LG6B]P
b:tablet	>GaL^8
b:tag	#aNPb<
b:tagen	UI4FCa
b:tagliando	PE9=c7
b:take	fQ@8IG
b:taken	KaP=:O
b:taking	]<6HaE
b:talk	1ENE8m
b:taller	XC5ETP
b:tank	ZDcEL8
b:tap	XI>KSM
b:tard	W>GSSG
b:tardar	[;5aFD
b:tarde	T7Oa:@
b:tardi	RB;a@I
b:tarif	LN;=8g
b:tarifa	CA5EDk
b:tariff	:>fG>D
b:tarihi	eD5G=@
b:tarjeta	BXZM/J
b:tarn	=JCNaF
b:tas	JNIOEc
b:tasso	BHfKG<
b:taux	6HdHLB
b:tax	YDW:8O
b:taxi	PG[H8O
b:tb	=I^IIZ
b:te	[H)MF[
b:tea	FF<GYW
b:teacher	7JIDS^
b:team	NCS>^E
b:teatro	JKGJ=g
b:technician	<J;JR]
b:technicien	AC4EaM
b:tecnico	CC>DcD
b:tegen	iGP:J=
b:teilbetrag	OKAF@P
b:teilen	U>MQaC
b:telefonata	AXYQA?
b:telefoontje	BI^_87
b:telephone	JB9C>a
b:tell	"L6ag;
b:teléfono	6DKa=Q
b:tempo	dD3>;R
b:temporada	9DKF5b
b:temporary	2J_E9N
b:ten	R<PSFQ
b:tenancy	6CZEAS
b:tenant	4?=6e_
b:tenant's	=G]I?P
b:tengo	AHhC>>
b:tenth	jA8F9B
b:tenzij	SJ:gA5
b:term	T@e@2I
b:terme	<>tB81
b:termijn	]a?>6H
b:termin	i6;7IB
b:termina	D)l8JA
b:terminan	?UbHC=
b:terminat	3BsB49
b:terminate	=EkX<;
b:termine	a+gPE8
b:terrace	?H>LYS
b:terug	5[8=dC
b:teruggaaf	2HMNNn
b:tessera	:DgCA?
b:test	%>D>Sk
b:tetanu	AKZI>a
b:text	.EP<aI
b:thank	N>;I;c
b:that's	gPa8C.
b:their	HC*FaZ
b:them	K7URRH
b:then	K,HVRZ
b:there	B=K?Bg
b:there's	FA:I;g
b:therefore	b<THCE
b:these	a9bIA8
b:they	@>h>LB
b:they'll	7ELKo/
b:they're	eFSI^3
b:thing	9[MFe>
b:think	:L<?q?
b:third	mD0ES5
b:thirty	]F_J;>
b:this	WWO?GO
b:those	d=O8AE
b:three	e3K<.N
b:through	G-nG8E
b:throw	@NFOLd
b:thru	17f>6I
b:thu	9D8C]V
b:thur	E>M?ST
b:thursday	X:<Tb@
b:ti	JWI;b;
b:tick	aJ8E]G
b:ticket	0:V4eJ
b:tien	7Z^U2?
b:tiendra	HF?K?e
b:tiene	a=GXIM
b:tient	<L<BAk
b:tier	>d:H;P
b:til	8JaKBU
b:tiling	P@9NKW
b:till	K=Y77X
b:time	jJ9KCI
b:timetable	8H3C=r
b:tip	BIQI>W
b:title	:K8J1{
b:titre	AEMD=a
b:today	MESC7Y
b:todo	TA::7b
b:together	WSaL=7
b:told	8H2VMp
b:toll	;ZODWP
b:tom	>IPJ9^
b:ton	8K?BPh
b:too	MB;HaN
b:took	2D[J:c
b:top	NcA@0Q
b:tope	g@8P9E
b:tot	:9ZHNV
b:total	QIAA?V
b:tour	,E-E6|
b:tous	GJDLId
b:tout	/DfAW@
b:toute	NCG6.e
b:toward	/IWAdL
b:town	MC9IDa
b:trade	BH^B;P
b:traer	aG??^7
b:train	9DYA-^
b:tram	=KOK;a
b:tran	;KAMGi
b:tranche	fA4A8F
b:transaction	ED9H9j
b:transfer	J:YDDY
b:transferencia	S1287^
b:transferr	:?ANKi
b:travaux	SH?K@Y
b:travel	;Bg>KJ
b:tre	T=h?M?
b:treasurer	_@JD2O
b:treat	0IKE>h
b:treatment	2ALB]T
b:tree	5?;HUa
b:tregear	AFJMGa
b:tres	U3C>VW
b:trial	T=RB9R
b:tried	=FLNJj
b:trimestre	M:J=SV
b:trip	5?_AAT
b:troi	DWV@@W
b:trotz	JMEMMb
b:truck	9J8I@k
b:trust	KIaL@G
b:truste	aMFM=N
b:try	c76G9N
b:ttc	7a>EIV
b:tu	<ag6K>
b:tue	8E8GaM
b:tues	fD5EVB
b:tuesday	F3DNaP
b:tuition	qGFJ?6
b:tun	:aSRQ6
b:tuo	6TX?RJ
b:turn	[<Q_-H
b:turno	7;KD5j
b:tussen	=D;J6r
b:tv	GJ<I>i
b:twee	fXJC=7
b:tweede	RT;C-a
b:twelve	=E^RBL
b:type	8A<JGn
b:tyre	=KJKC_
b:técnico	;C<Eh=
b:término	<Dx=6,
b:ue	=I_J?F
b:ufficio	8GTaX>
b:uhr	7@J@Bi
b:uit	27]STG
b:uitbetal	3A;FAp
b:uiterlijk	e-;[[3
b:uiterste	b.;Z5B
b:ultimo	]JK7,O
b:um	YD8eV(
b:un	W>BeJD
b:una	WOKe%D
b:under	XLRZ+I
b:une	@XU:JU
b:unica	f>9F>O
b:unit	>;a@IR
b:university	:GaK=K
b:unles	fM6zJ"
b:unpaid	c20@5R
b:uns	;OUZ_7
b:unser	8=O7Ma
b:unsere	7C5FNm
b:unserer	RJ[;8V
b:unterricht	^B=H_;
b:unterrichtsvertrag	;Cc<>O
b:untersuchung	=MDK@l
b:until	@=cCBT
b:updat	7DWA?]
b:update	I8)CSa
b:upi	FLAKCa
b:upload	1J3BwA
b:upon	[LZMJ@
b:upper	EJ@LBi
b:upto	cBaE68
b:ur	GAmA;E
b:uren	CGgJB=
b:us	L=M]aD
b:usage	FN@MFg
b:usd	U?SE<R
b:use	?7o*HE
b:used	"@j>*a
b:using	8EaB<R
b:uso	6I^ACV
b:usted	l-8CJR
b:usual	c:?MFN
b:utrecht	FI;KCi
b:uur	BKaaZ2
b:uw	'7aGYW
b:v	E?=CZX
b:va	P5]MY:
b:vacacion	8DTF0a
b:vaccin	8FWKaJ
b:vaccination	3BUDl:
b:valable	4?[;LP
b:vale	(A[4ZK
b:valeur	7_GJGK
b:valid	9AUADa
b:valida	ZXUB;A
b:validity	=?a?JE
b:validità	@FjFD;
b:validité	?GcEAC
b:valido	SC_A>C
b:valuation	8G7I^S
b:value	2=JC^_
b:valuta	5CAAGs
b:van	BBX>Ma
b:vanaf	1NI=Eg
b:vast	<@QTWP
b:vat	O_5GDM
b:vehicle	:@hGNA
b:vence	cOX<2.
b:vencida	>CBNKf
b:vencimento	SX6CGK
b:vencimiento	]SZ9Q*
b:vendredi	F>RXSI
b:verbale	JNFM9m
b:verfällt	3@sI<.
b:verlengd	A>DTCb
b:verliert	IJaLI>
b:verloopt	45]A4P
b:verlängert	:VLK6[
b:verrà	3fC@TD
b:vers	:=;HUb
b:versamento	??@JJd
b:versammlung	GNINJa
b:versare	aABBAG
b:versato	U=<<8[
b:versement	JII>2^
b:verser	s<=B>1
b:versicherungsbeginn	KIFIAa
b:versicherungsteuer	?KLOPb
b:version	CAIF;d
b:versé	2W8E@a
b:vertrag	G>REHZ
b:vertragsbeginn	EC6=Gp
b:vertragsende	<9a^97
b:vervaldag	eb1;27
b:vervaldata	aHFNKC
b:vervaldatum	T[S=9;
b:vervallen	.:RD6W
b:vervalt	O7pF73
b:verwacht	KNEMCc
b:verwachten	bAIMa5
b:very	[F:Hb5
b:verzeker	P9JO>Y
b:verzonden	=D9I<t
b:vi	ZB1C/h
b:viene	:RS4dF
b:vier	MIR[G;
b:viern	cD3]V0
b:view	<LCKUa
b:vigencia	T>c@8C
b:vigente	CJaGCE
b:vigor	7@WF7Z
b:vigore	FI=H?h
b:vigueur	WEQF=T
b:village	6J[J^A
b:vindt	>a>JEM
b:virement	<2<;?q
b:visa	MM?=1e
b:visit	;=MAS_
b:visita	8>KCXW
b:visite	8EZ<NN
b:vivienda	<EWHET
b:void	3AhBPH
b:voldaan	17>GAt
b:voldoen	c?<C@D
b:volgende	YU4>JM
b:voluntario	e=3DCJ
b:vom	=EAFDy
b:von	MFUF;Z
b:voor	AL@MW[
b:voorwaarden	FI<K>k
b:vor	aAHB/X
b:voraussichtlich	4A[I;Z
b:vorauszahlungen	y<EFD)
b:vorstand	EH>JaQ
b:vos	R_S8V>
b:vostro	<GcKDT
b:vote	'H7=qW
b:votre	?K[JOL
b:voucher	2H7GOo
b:vouloir	aNBGIE
b:vous	?@0MWi
b:voyage	=HdI9B
b:vragen	aDLLGF
b:vrijdag	X6Z?d1
b:vto	X9aLKA
b:vuole	WGQi6/
b:válida	;E^@@K
b:válido	AL_<AK
b:véhicule	@MFDbG
b:vóór	W1FRc;
b:vôtre	AJhG?B
b:w	C@SDaG
b:wage	V23EVQ
b:wait	UG=BFZ
b:walk	5HWH5_
b:wallet	]=GA?W
b:want	e<>EY<
b:war	NA0CQ_
b:ward	=H:L?p
b:warehouse	BKFNFd
b:warranty	/AbC/I
b:wartung	:BaHSK
b:was	"D-GB~
b:wash	=ITK:b
b:wasser	X87G<b
b:waste	J?EJ@c
b:watch	/XO=4]
b:water	QPQ@=V
b:wattle	DM:LAh
b:way	0a2<Ua
b:we	UX8P8Z
b:we'd	[G2TLL
b:we'll	Sc1<LP
b:we're	V=D@UR
b:we've	A9ZJPR
b:web	GH>Q_F
b:website	B?dET?
b:wed	T<->_I
b:wedd	LD7GO]
b:wednesday	O@-H^R
b:weekend	1G3>5y
b:weer	CCNRc9
b:wegen	AG@LGn
b:weight	=LFLCg
b:weiter	MbU7CC
b:wel	LAaR,K
b:welcome	9J/G[]
b:well	:ZVGIR
b:wenn	e=Ka8-
b:went	6;0J=w
b:werden	O^(:+R
b:were	<E9H4w
b:wet	?H?K9l
b:weten	<FQVUA
b:wettelijke	>EeLFD
b:what	Sn*<a5
b:what's	eE?IO>
b:when	yQ,<A=
b:where	;K^I9T
b:while	?LSJCW
b:whitlock	@GCNLi
b:whole	NHOU9X
b:whose	rKDJ@/
b:wi	FLALIc
b:wie	aRKWI>
b:wieder	9B6C^R
b:wil	VI9a:E
b:will	?XV><_
b:wilt	WKAB^>
b:wind	7JaF?L
b:window	NCTF8W
b:windscreen	UIgLA8
b:winter	U@8CPW
b:wiped	5BbL?G
b:wir	RgHFED
b:wird	Mm58%O
b:wish	WLZ[L1
b:with	]JT>RB
b:withdraw	@80Fr>
b:withdrawal	h[4A[.
b:withdrawn	>?[I;V
b:withhold	JMVK<Y
b:within	H@2@Pa
b:without	Y93>fK
b:witnes	<L@MEj
b:wo	8F7=VZ
b:woche	_J@IBL
b:wochen	aH_V=(
b:woensdag	>HM[PJ
b:won	@KGNGh
b:won't	H6Q9)b
b:wordt	VY0V5U
b:work	/@a<Aa
b:workshop	;J@K>j
b:would	f>>8KI
b:writ	5KDaa7
b:write	*H5hX<
b:written	H=@aHU
b:wrong	1L:FoM
b:wrote	8I:LBu
b:wurde	.<I?4s
b:wyke	KJFMHd
b:wäre	R;1C@f
b:x	5BTH;_
b:y	@TNJTO
b:ya	2=:R@n
b:yard	>J6MQi
b:year	NGZM=N
b:year's	@KIBVX
b:yearly	HOMQ8X
b:yellow	8LaCXE
b:yes	=IQ:Da
b:yet	=FPZ>S
b:york	fDNOL;
b:you	P@_FGT
b:you'd	]D2YJG
b:you'll	1?Z6/p
b:you're	^7Z,a8
b:you've	VO?JaC
b:your	CGkELK
b:yourself	]E9C^7
b:yr	KNkAM3
b:za	@?4=]V
b:zaal	GI=Kf=
b:zahlbar	dU-95D
b:zahlen	Z???=W
b:zahlung	V>6<8a
b:zahlungsziel	h/?D>>
b:zaragoza	EI>MFe
b:zaterdag	R?89f?
b:ze	BaaW94
b:zeg	@I<g8N
b:zeggen	LC8e9D
b:zeitraum	X>0GBa
b:zelf	^=S?e1
b:zero	YJaMC>
b:zes	E@6G;n
b:ziehen	LhAD>4
b:zijn	T:'X^H
b:zimmer	BMINHd
b:zinsen	<LFBHg
b:zit	=Dc6UB
b:zo	@@?<VW
b:zoal	8aaKB1
b:zona	@LGLGg
b:zondag	9DJcg+
b:zone	BGbD4U
b:zu	o>8F+N
b:zum	L8PKQV
b:zur	45U>WQ
b:zurück	?LEHaP
b:zuschlag	@JLKW[
b:zusätzliche	CILNOa
b:zwar	P@Ma5N
b:zwei	j:F@3J
b:zwischen	GK>D=m
b:zähler	DKDMDg
b:zählerstand	EM<CcS
b:{x}	NFbDON
b:¤	d];F<S
b:ª	^52@RN
b:º	U_'BZ=
b:à	V?SU_:
b:ça	dSWCA4
b:è	ODX8^D
b:échue	M<GIG^
b:échéance	T[Y;6=
b:écrivez	>JZYN4
b:édité	=A9HAm
b:élève	9IZI?b
b:émis	AKENGl
b:émise	<JBMHm
b:énergie	HHCKGj
b:établi	DI@MIf
b:était	2F:DCq
b:été	95-R;{
b:één	aE^ME<
b:être	@B=EgS
b:última	5CJ67i
b:último	XH?W/U
b:über	7NZ=3Y
b:übergabe	;H=K;m
b:überweisen	a7=85Y
b:überweist	dLJEEC
b:überweisung	F=8;2h
b:überwiesen	8>AKKn
b:übrigen	5?D<aW
b:जन	BLKMKa
b:त	eHAJD?
b:थ	eHAJD>
b:द	ZD>G?L
b:म	BLKMKa
bb:# #	KDKL:d
bb:# %	B7a=.Z
bb:# .	XiHDP7
bb:# :	ROsV91
bb:# ;	HCVK@Y
bb:# a	U[Y;,F
bb:# abc	;FaJDL
bb:# al	-<"?nE
bb:# am	N:bBY=
bb:# and	VL=EIW
bb:# ante	kJ7J3=
bb:# are	RJfJ@;
bb:# au	BJ;JFi
bb:# avant	HI8iI:
bb:# b	%AdAa@
bb:# back	<G=@2o
bb:# becom	fMNON;
bb:# before	_D'?YJ
bb:# bill	6KaKLN
bb:# bis	3J3AGu
bb:# by	zL2K99
bb:# c	3KBK@o
bb:# cad	CIKMNa
bb:# can	OMeKI6
bb:# card	;<VGK[
bb:# cash	?GLNOc
bb:# charg	/6DKMs
bb:# come	X]7KKD
bb:# con	Y=6KFa
bb:# credit	=JGNKh
bb:# dal	EKJOOa
bb:# das	HKfGK=
bb:# date	=I5JAw
bb:# dated	8NMNMj
bb:# datum	BNKM>j
bb:# days	_<[IG?
bb:# de	LLAB<a
bb:# del	+DYZEX
bb:# delinquent	bFKOM@
bb:# di	9F=acC
bb:# dollar	iJ1F3L
bb:# du	EMGNNe
bb:# due	X;;HUM
bb:# días	=FqKF/
bb:# e	a(1DSN
bb:# el	GnOH4;
bb:# en	FBG76k
bb:# ends	BMiLK9
bb:# entro	]A@C9M
bb:# er	[O<GFI
bb:# eur	oX%B1=
bb:# euro	Se*7%Z
bb:# expir	:FaLJG
bb:# f	ZHPG=K
bb:# first	8GIKKb
bb:# for	Y<M@.W
bb:# from	W^I=;B
bb:# giorni	a@LGDL
bb:# goes	Fa0JD[
bb:# h	PEUF"[
bb:# has	]I6G9Q
bb:# hasta	YL8ZBL
bb:# hrs	9F]I]F
bb:# if	]H?R2O
bb:# il	;aQKTH
bb:# in	JR3GUW
bb:# is	{GFE5/
bb:# issu	8LRMGe
bb:# ist	;LSLe<
bb:# kg	TC;HAW
bb:# km	>LCLCl
bb:# kr	[I<KAI
bb:# ksh	jG=LL8
bb:# kwh	=J>MIj
bb:# kč	dGBJB@
bb:# l	OH=JBa
bb:# last	QH0HcE
bb:# le	=HHLHe
bb:# leav	]X[DG2
bb:# left	JFbLAA
bb:# lessen	@LFNGe
bb:# maanden	8QlG>7
bb:# mese	?6oEF5
bb:# mesi	A@R:@a
bb:# mo	@GALGi
bb:# mois	>BeAY<
bb:# monate	?Fb^E*
bb:# month	?-k@8M
bb:# must	ZH:V.P
bb:# nd	Q]@G<L
bb:# niet	[KD<KI
bb:# no	]F=;?Z
bb:# of	LUSE7R
bb:# off	YF5IBY
bb:# on	^lAEF;
bb:# op	IA3AEa
bb:# order	<LDOJk
bb:# p	ECaD=N
bb:# paid	CC3KFg
bb:# parte	=_BMJK
bb:# payable	H>?FFa
bb:# payment	s?MNK/
bb:# per	Q1RIAV
bb:# pm	P@NU[E
bb:# q	@NEOJe
bb:# r	<ITLKW
bb:# reach	=FTIEf
bb:# receiv	0HLMJr
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	TB1EXR
bb:# sat	SG@N<Y
bb:# scade	O9GMa6
bb:# scadenza	s,SLL-
bb:# scaduta	?IKONb
bb:# se	BdEH;O
bb:# shall	CBDIId
bb:# should	@H=LWa
bb:# so	K_SE6F
bb:# st	WU8HaA
bb:# stand	ON8NCa
bb:# start	_I]NI<
bb:# tagen	XK4GDY
bb:# taken	2<^NL[
bb:# te	YJIH@P
bb:# th	IX(HF_
bb:# that	5FIMFn
bb:# the	X>OKaC
bb:# this	;JBLIh
bb:# through	aH4I>H
bb:# till	9H9MFl
bb:# to	sG"BCF
bb:# tot	KN@Y_A
bb:# uhr	:DMD+j
bb:# uiterlijk	s<HJF2
bb:# until	@G2LCm
bb:# up	iMALE9
bb:# uur	DMbaS4
bb:# van	IMJOLa
bb:# vence	_=ONL=
bb:# vencimento	aHNOPE
bb:# vervallen	>GhLG=
bb:# vom	AMGNJi
bb:# vóór	;AGJDh
bb:# was	L7<LGc
bb:# week	MGLIaF
bb:# were	,ILMHu
bb:# which	IX=KBZ
bb:# will	PQFF<W
bb:# wird	5ZRFFJ
bb:# within	BLBMCb
bb:# x	>DVKEV
bb:# y	XYJF=J
bb:# year	"@b@/T
bb:# your	AMfNMA
bb:# yr	46oH36
bb:# {x}	aIdC,9
bb:# ¤	^W9>7R
bb:# ª	X8>GTO
bb:# º	Ya,C[6
bb:# à	?JdE=H
bb:% #	;N9OMo
bb:% by	fNKOL;
bb:% off	?F7JBm
bb:% until	8MpNM4
bb:. bis	,C(Haj
bb:. by	[M@N_7
bb:. date	AKANGg
bb:. de	VDaLJC
bb:. on	TFdI;?
bb:. {x}	JENK=a
bb:. ¤	^a9HC>
bb:: #	POUH0S
bb:: am	FLEJ;h
bb:: between	HKGNbC
bb:: bis	VKFC3a
bb:: dal	AH8I^P
bb:: de	V[;@DS
bb:: del	U@IF7V
bb:: der	=AJB;e
bb:: desde	aG/JCQ
bb:: die	VF^;X=
bb:: du	CG^J9K
bb:: due	rF>NW)
bb:: el	3h?G;M
bb:: from	?I_KDH
bb:: hasta	MG]Y7B
bb:: il	EF_Fk-
bb:: in	R@aJ:J
bb:: invoice	4MMOJn
bb:: it	COgNH:
bb:: la	WaLH9?
bb:: last	6GPIEf
bb:: le	RbUIX5
bb:: mr	GMFM:g
bb:: no	GJ6@3k
bb:: on	9G;NHq
bb:: r	kGJOJ6
bb:: saturday	5F=JSZ
bb:: the	K_@B-V
bb:: thursday	<MBKVR
bb:: tuesday	aIELLB
bb:: vendredi	AK@_OI
bb:: votre	DIRa>O
bb:: we	@WHG9b
bb:: you	jE[;,6
bb:: your	e:dCK-
bb:: {x}	P>hDNC
bb:: ¤	dD1G=M
bb:: à	;K8UbL
bb:; #	]H[M=<
bb:; el	:a9H8O
bb:; the	Z;aD4G
bb:; we	P@8];U
bb:; your	DJ=M]S
bb:a #	WLdAR7
bb:a c	bAAMFC
bb:a card	lGD@9J
bb:a check	kH88-M
bb:a cheque	kGBF4B
bb:a copy	;MVJi5
bb:a fine	TOCI[>
bb:a head	gI>KJC
bb:a la	aNRP0J
bb:a m	:GaE=L
bb:a member	TKaG?C
bb:a más	[;5aFD
bb:a new	H9^>5R
bb:a pagar	iBDDC<
bb:a payment	p=GKF4
bb:a place	KOLOGa
bb:a su	>aZIBA
bb:a tu	EZ:K_O
bb:a week	cCHLI@
bb:a {x}	_DGW=G
bb:a ¤	T8FJLa
bb:a été	@62A@z
bb:aan de	FE@LXU
bb:aan m	2HMNNn
bb:aanvullende verzeker	=>T:BY
bb:ab :	2kaH=6
bb:ab am	_LNMN8
bb:ab dem	A8-FAz
bb:ab {x}	[?<I[Q
bb:abbuchung :	YXBKI;
bb:abc #	;FaJDL
bb:ablauf :	@HlMG7
bb:able to	VL]D9D
bb:abo bis	LOk5JF
bb:abo läuft	MNcHM=
bb:abonada el	TF@HJX
bb:abonnement est	A@]9GW
bb:abonnement se	IKeBL>
bb:abono en	@BCMIh
bb:about our	BLAHbC
bb:about the	7KCJ]W
bb:abre el	;EXJCS
bb:abrechnungszeitraum :	CM?MFj
bb:abrechnungszeitraum {x}	GNAKLb
bb:abzug bis	aNKJKC
bb:acaba el	T<r?2&
bb:accept it	SN:Hi7
bb:account #	5?JMMp
bb:account :	/>8IXj
bb:account and	;hBMK?
bb:account are	5IKKaT
bb:account before	TI@^7U
bb:account by	Y7SN"W
bb:account ending	FNANMa
bb:account for	O?;J?c
bb:account no	?NIWJ^
bb:account number	bLJOI?
bb:account on	YV,P?N
bb:account to	aC>ICJ
bb:ach deposit	8JOOPi
bb:actual read	JMHOIa
bb:actual {x}	JNEONa
bb:addebitata il	@QBLAZ
bb:addebito in	@WGLKQ
bb:added to	DY?NJX
bb:advance charge	CKNNNa
bb:af op	-Yk=-?
bb:after the	KE?HXW
bb:again by	>JBMQd
bb:again from	IMHL>h
bb:again on	YEQG"T
bb:agreement come	LNiML7
bb:agreement dated	IM<JKk
bb:agreement is	DKIJHa
bb:agreement sign	?K>KGe
bb:agreement you	3KXLF[
bb:aid certificate	KN?NaW
bb:al più	RA:a@K
bb:al {x}	>C4=:w
bb:alle ore	LMjLI6
bb:als u	NKY_9/
bb:also bis	]I[T<3
bb:alter saldo	BIKNKa
bb:am :	G<jI(C
bb:am mittwoch	=F;COa
bb:am samstag	HLGLh:
bb:am {x}	aL'@]J
bb:amount due	V@EIAR
bb:an der	HIDMJb
bb:an die	aDCGZ?
bb:an end	<IZIDM
bb:ancora fino	=Ia?[>
bb:and #	6F5M>t
bb:and a	:J8HKj
bb:and come	ZHbL>E
bb:and content	EK6MHm
bb:and ending	?LjNL8
bb:and ends	GLbMKA
bb:and is	p>NJ[*
bb:and it	YJFJ9W
bb:and no	hLW?>0
bb:and on	eDQKG:
bb:and pay	dD:J;F
bb:and reopen	DMENDj
bb:and return	?MY@MS
bb:and runs	JMpNK2
bb:and send	3L<Jv.
bb:and should	LK:K7g
bb:and the	T6aC^:
bb:and then	cLJOLG
bb:and we'll	R99LaL
bb:and will	(;Y>8g
bb:and you	ZKQI7K
bb:and your	LX>ITW
bb:and ¤	eBULK9
bb:annual meet	:IFL'w
bb:annulée le	CLCFId
bb:another #	?KWI;]
bb:ante de	eDPd:,
bb:ante del	Z0JSf3
bb:any branch	VL@JYD
bb:any day	NI8H2i
bb:any time	[H9^FI
bb:anzahlung #	LKIH@Z
bb:appear on	;LGL<k
bb:appli from	IK>NLc
bb:appli until	ALfKB>
bb:apply from	KL@NGi
bb:appointment is	MMGNg7
bb:apr jun	lHHID4
bb:aprè le	>>jQ4;
bb:are #	gMGNI>
bb:are back	BOLOGc
bb:are clos	;L<LFo
bb:are due	[C5J]@
bb:are in	@KJK2j
bb:are on	0LRH]J
bb:are open	AM@LaG
bb:are to	?L?JQa
bb:are up	PLmMF/
bb:arriv by	LK@DKZ
bb:arriv on	7J;MJr
bb:arrive by	ND(=N_
bb:arrive à	<BbFBF
bb:art .	<DVBaD
bb:as a	DIuG['
bb:as at	9G4LEw
bb:as follow	6JJOMk
bb:as from	;>]KJJ
bb:as of	,C<IH~
bb:as on	AK8NGm
bb:as you	RI^D=G
bb:ask for	JG:D]O
bb:asked for	U@3E3Z
bb:asking for	CLJGAb
bb:at #	WAjCU3
bb:at :	HNHOCc
bb:at any	aI6Cb;
bb:at least	>HTDLY
bb:at mine	?MGLf?
bb:at noon	]IYH4D
bb:at our	3LYFQa
bb:at the	lRF<T6
bb:at your	O@GF9b
bb:attendiamo il	hAIHJ8
bb:attiva dal	OLDNNa
bb:au plus	W?FSTF
bb:auction on	<MFOCh
bb:auf den	=AdT7D
bb:auf ihr	3EABJm
bb:aura lieu	AaAIQG
bb:aus :	7EAJKm
bb:aus den	LJ6JJi
bb:ausgeführt am	EKCNJb
bb:australia day	DMEM>i
bb:auszug aus	LL;KJd
bb:automatically on	Z:M<IO
bb:autopay schedul	7o?GF5
bb:avant le	P3JU[A
bb:avez jusqu'au	^I5Ka/
bb:aviso de	B@7Z=^
bb:avviso del	GNELKc
bb:away from	@CAMHk
bb:away on	OBaHDC
bb:b #	MBZFf/
bb:b .	SHaK>@
bb:b f	8CDMGk
bb:baby is	7HCM4o
bb:back at	5IcDV@
bb:back by	=E(Maa
bb:back for	NLaH8G
bb:back from	WN>KVK
bb:back in	ZJMFa:
bb:back on	a<QCMB
bb:back the	EM5CdH
bb:back to	:FBAaV
bb:back with	KM9L_G
bb:balance #	H8XJDV
bb:balance as	AFFOOd
bb:balance at	<KHMKf
bb:balance by	]<KMJO
bb:balance due	nBGMF3
bb:balance on	)UAMIg
bb:balance ¤	d<INKC
bb:banco el	Rg:E><
bb:bank account	2WRNTT
bb:bank holiday	aC=LEH
bb:bank on	]a6J@:
bb:bank transfer	EDEJBa
bb:bank will	t:;MI/
bb:bar erhalten	=LLNLd
bb:basta una	C>ZWBB
bb:be able	VL]D9D
bb:be added	DX<ME^
bb:be back	KG*FPd
bb:be bill	nL>MN/
bb:be cancell	@KiIM9
bb:be charg	Xr"FD4
bb:be clear	mLCJB4
bb:be clos	7FDLEg
bb:be collect	-T:J5d
bb:be credit	R>;LEa
bb:be debit	_T;LFB
bb:be finish	8KDL<e
bb:be given	fNHNE<
bb:be grateful	fMKLE9
bb:be hand	9F;EhU
bb:be held	9KHN^L
bb:be here	^LAN<S
bb:be in	X?MO"]
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	9L:C=q
bb:be off	5EUE9d
bb:be on	;29GnG
bb:be out	5HaHFS
bb:be paid	mE"I?K
bb:be post	DL>OHg
bb:be put	N@aH[@
bb:be ready	@G=N]O
bb:be receiv	eJ;AO=
bb:be releas	BJGOIc
bb:be renew	7C_?AQ
bb:be replac	@NaJ;Q
bb:be return	;LEK_O
bb:be seen	WMFL>[
bb:be sent	HD?IWV
bb:be settl	dK5H8J
bb:be shut	?L;NJl
bb:be spent	3KkJ;?
bb:be taken	Lk1FMF
bb:be test	LN@NHc
bb:be there	THDK:]
bb:be used	1FhC3I
bb:be with	HC%XJ^
bb:because you	?G8NCm
bb:bedingungen stand	LK9HJg
bb:bedrag staat	7?LLLj
bb:bedrag van	[4LNNM
bb:bedrag vóór	aLLLED
bb:been on	JN;NHh
bb:been paid	KNYI_:
bb:been receiv	jNK]A0
bb:before i	eLLLJ;
bb:before it	8LFa>d
bb:before midnight	@KOKCa
bb:before the	lEDX"D
bb:before we	aD<aM@
bb:before you	qI/J6:
bb:before your	gJF]93
bb:before {x}	TL<@GW
bb:befristet bis	>FV>7S
bb:began on	CI8JCm
bb:begin :	GJDK>d
bb:begin on	4DLHgC
bb:beginnt am	FKBKIc
bb:begint op	GB@G7l
bb:bei uns	aHeE=9
bb:bei zahlung	fMFGD<
bb:beitrag #	7RJLMd
bb:beitrag für	4JJMJm
bb:beitragsrechnung zur	DKLLHb
bb:bescheid vom	LKJMIb
bb:betaald op	GA8JJg
bb:betalen op	mFJJN2
bb:betalen voor	?BGIEd
bb:betrag dankend	E?JML^
bb:betrag von	7hLMNA
bb:betrag wird	1ZJMKO
bb:between {x}	<GMKVV
bb:bezahlt am	6IEMMl
bb:bij de	XRb8Q1
bb:bij ons	UKPS6V
bb:bill :	RY?MFJ
bb:bill by	_LDI8I
bb:bill date	?CXFB_
bb:bill for	MNBMKa
bb:bill no	=MLNNg
bb:bill period	3DEIHj
bb:bill to	mL<LH5
bb:bis #	3H/B3{
bb:bis :	QB^V1C
bb:bis einschließlich	LHE_R:
bb:bis freitag	[LC^6B
bb:bis längsten	aB>BBO
bb:bis spätesten	IDRJ?]
bb:bis zum	X@CVXF
bb:bis {x}	MA-a9b
bb:bitte bis	[@MWS'
bb:bitte zahlen	nLKE@7
bb:bitte überweisen	iLGFB<
bb:bitten um	LIA=a?
bb:bloccato fino	AF:HCm
bb:blood test	GM?Mc>
bb:board meet	JMJN9h
bb:boiler man	<NJL[J
bb:bond matur	?I]H@H
bb:book #	DM@O?o
bb:book :	BM<N:l
bb:book before	2LAJ4q
bb:book by	"IfA:a
bb:book for	LC/JaM
bb:book on	qI5K64
bb:bought on	EFDOOd
bb:box #	1C[@;T
bb:breakdown cover	:GMLL[
bb:brest le	JKBMFb
bb:bring a	KKBH=c
bb:bring it	;JFLV]
bb:bring this	ML<J;j
bb:buchen den	[RMNN@
bb:buchen ihn	7dMMNC
bb:buchen wir	VaBGG,
bb:bus pass	CLhMH9
bb:but only	CMcHW>
bb:by #	HBZW_6
bb:by :	d=HR:N
bb:by bank	@JGLDd
bb:by card	>;BKHj
bb:by close	^J4GFN
bb:by direct	/aEI;R
bb:by fri	[J?VQ:
bb:by our	bL=J?G
bb:by paying	rKDF=.
bb:by sat	nNII=4
bb:by the	X9UO=M
bb:by us	7@VC9c
bb:by you	xC3E-4
bb:by your	1GGNGq
bb:by {x}	NB"ODe
bb:c #	a>XG9E
bb:cad account	CIKMNa
bb:caduca :	AHhMH9
bb:caduca el	59^D=O
bb:calendar year	_KBL>H
bb:call for	d[aC;8
bb:call on	TC5HUX
bb:call us	IGS[X,
bb:came on	AMGOKc
bb:can ask	:N@H^Q
bb:can be	==Y:>a
bb:can do	2I9AMc
bb:can hold	fL8G7O
bb:can still	@IVLLN
bb:can you	YLZ:S,
bb:can't be	8HuL:-
bb:cancel by	:I8aa1
bb:cancel your	>HGHM^
bb:cancele ante	FM<bGC
bb:cancell on	=IJCLd
bb:cancellation until	CG:5aO
bb:car park	JLBM5h
bb:card #	XG/KJa
bb:card again	e59LIR
bb:card by	Y3"<H[
bb:card in	49GJJi
bb:card on	cH-BDO
bb:card payment	Lc@LH>
bb:card valid	KJlMK5
bb:card you	;DQK]M
bb:cargo a	:[>EJQ
bb:carri on	YFDD6Y
bb:carte de	BBdH9X
bb:carte le	C^?JLL
bb:cash or	oIIMI3
bb:ce lo	=EPK[F
bb:ce montant	aSIKL?
bb:cease to	;JtK=+
bb:cerrada el	LJKNGa
bb:cerrado el	JJELDa
bb:certificate is	GMaK>H
bb:certificate valid	NOkOM4
bb:cette somme	f>=C?H
bb:change on	?JGM<i
bb:change your	7G[Bd0
bb:charg for	>KGLLe
bb:charg from	GBHKMe
bb:charg on	Rg8CF6
bb:charg to	I_1IKM
bb:charg {x}	>EVIJS
bb:charge :	_;7I?U
bb:charge for	aC8I@N
bb:charge of	9=:EAp
bb:charge {x}	6@>MKq
bb:che il	FF=L?j
bb:che la	BA2Im8
bb:check by	qL>A:.
bb:check date	8L@NDq
bb:check in	VH2KYI
bb:check on	bG8MFF
bb:check out	-AMK9b
bb:check up	7J9LQg
bb:check will	8KBEDj
bb:chez vous	CG5EaW
bb:chf #	f?=AKH
bb:chiuso il	BKCKFf
bb:chèque n	:NOPPf
bb:chèque à	jLEA>:
bb:cierra el	4=fB9J
bb:cierra por	HF:H:o
bb:clas :	9H4JXU
bb:class begin	LMLNDa
bb:class start	HMFOIb
bb:classe de	AJAONe
bb:clear by	zJ<G5-
bb:clear it	VOCMX<
bb:clear on	9JENGl
bb:clos :	8H=N;o
bb:clos balance	?EELKj
bb:clos for	II-H/v
bb:clos from	@M=MFs
bb:clos on	6:qCHB
bb:clos to	XL+K:g
bb:clos {x}	CM2L<x
bb:close of	aEXB7D
bb:close on	:EZXa<
bb:coach leav	=IEKZS
bb:coche vencimiento	CJCMLa
bb:collect :	=@CL7q
bb:collect by	@OFK_I
bb:collect from	D8=LBi
bb:collect it	FGGLaT
bb:collect on	Fm=K:>
bb:collect the	aEILX?
bb:collect this	6jKNI7
bb:collect your	6=AKa^
bb:collect ¤	JbALLE
bb:come and	3HSKAh
bb:come back	WJOL;O
bb:come by	bI==/Z
bb:come down	YK7LDS
bb:come in	aH9[4G
bb:come off	KVoA77
bb:come on	"8,D]^
bb:come out	WN4J;T
bb:come to	>DaERG
bb:coming up	hDYK?8
bb:commande du	KMHNKb
bb:commenc on	=IGLIa
bb:commenc {x}	AMjNM7
bb:commence on	;L8GHo
bb:como muy	Q;Qa;F
bb:compte le	UN=B>P
bb:compter du	=BMF;j
bb:con efecto	IF6HHi
bb:con fecha	<H2^9g
bb:con la	=@PP/k
bb:con tarjeta	G=ALKe
bb:con vencimiento	R@NLKT
bb:concert is	<KIMWR
bb:conclud on	=JmJD7
bb:confirm that	=NBMDf
bb:confirm your	=L<MJd
bb:constaté le	;NKMCi
bb:conto entro	>KED@e
bb:conto il	DmFJH3
bb:contract eindigt	OMfKN:
bb:contract ends	MMR?MR
bb:contract is	DNcMLD
bb:contract loopt	NO_MM>
bb:contract period	NNaLN@
bb:contract runs	MN@KJb
bb:contract with	<KN>IZ
bb:contrato de	GKfJI=
bb:contrato vence	NNaNO@
bb:contratto scade	NMaKKC
bb:corso :	AIAM=j
bb:corso dal	LLdML>
bb:cosa importo	ZaHEF1
bb:could start	=KMOFf
bb:could you	mK=B9?
bb:council on	EM@OLa
bb:coupée le	JIINGb
bb:cour jusqu'au	MMnHK4
bb:court jusqu'au	AIn?8>
bb:court on	6I5JaS
bb:cover ends	DIbLKA
bb:cover from	FJ8KIk
bb:cover start	LLBNJa
bb:cover will	?LUIKQ
bb:cover you	ENAIFa
bb:credit card	XG9LIT
bb:credit on	<GANJk
bb:credit to	XD9K;Y
bb:crown court	DN9M[M
bb:cs #	CMHNKc
bb:cuenta de	?eCD@R
bb:cumple el	LGkHL6
bb:cuota #	fT<KH:
bb:current account	G>IMLa
bb:current month	@HEMMe
bb:cut off	mF;I>9
bb:cv ketel	@KUIBa
bb:d #	;FXIGN
bb:d o	EM6MJl
bb:d'ici au	c7MVM6
bb:d'ici le	a:1UJI
bb:da pagare	jHIGG:
bb:da {x}	?E:F9p
bb:dagteken :	BLENHg
bb:dal {x}	7@^=JO
bb:dan moet	ANCU/Z
bb:dance school	HKDKFe
bb:dankend erhalten	E?HLL_
bb:dans votre	?CHHHe
bb:das geld	jP.+>H
bb:das jahr	i=EGK<
bb:dat het	eBA<BD
bb:dat kan	<DZa4K
bb:dat uiterlijk	3J>aAS
bb:data :	Z9;J<R
bb:data de	EDDNLh
bb:data di	-X]EBO
bb:date amount	X8IIIM
bb:date and	INJOBe
bb:date d'expiration	>I^KJF
bb:date de	.ZRJB_
bb:date description	<CKLKj
bb:date detail	@IJNLd
bb:date du	9WUEEN
bb:date due	^<5DSB
bb:date for	q@RIa"
bb:date gros	8LMNMi
bb:date is	/EMa6X
bb:date limite	]>XXA5
bb:date of	;ETHIa
bb:date s	6H^JBK
bb:date transaction	>JMMKe
bb:date valeur	AEJKJe
bb:date with	iNGNJ8
bb:date without	bNGMEB
bb:date {x}	eB[H?9
bb:dated :	:KCMCn
bb:dated as	JNCMMd
bb:datum :	7G6I*~
bb:datum bedrag	/AONNq
bb:datum splatnosti	dF>D;A
bb:day :	"DLC(o
bb:day before	_a8G9J
bb:day for	a?MB^3
bb:day is	MEaEME
bb:day of	/>ZA1Y
bb:day on	/MR_SH
bb:day to	QD4Zk&
bb:day with	:JWG7Z
bb:days :	eA1L?J
bb:days after	AKBC;g
bb:days ahead	bJDLCH
bb:days and	:I^NXG
bb:days before	BaRW:M
bb:days of	DGLI6c
bb:days so	_L7L?R
bb:days that	EJaCSI
bb:dd :	TGDM@_
bb:de #	Y<a93N
bb:de app	HM@Z9]
bb:de baja	7EbV5D
bb:de cargo	]NAK?F
bb:de compra	GKAMFh
bb:de emisión	BLIMFe
bb:de facturación	BM=H]Q
bb:de février	HLUL;U
bb:de garantie	HNhML:
bb:de invierno	AN<I?h
bb:de la	98H<Hk
bb:de laatste	PXcGB6
bb:de las	AIS_U@
bb:de location	MNfNM;
bb:de nacht	LLGMDd
bb:de nota	J_HL?F
bb:de nous	RINaK2
bb:de pago	WI8BDQ
bb:de paiement	[a@FG@
bb:de premie	TZ;FCL
bb:de printemp	EI@D@k
bb:de que	^K<^F?
bb:de su	AgAU6L
bb:de validité	CKlIG5
bb:de vencimiento	RDbK?7
bb:de verser	cICHF?
bb:de votre	Pf?aY*
bb:de week	FKGL=b
bb:de ¤	k2SA8=
bb:deadline :	PC==e5
bb:deal on	=J>NLf
bb:dear mr	rFHHB/
bb:debit :	8QILA[
bb:debit credit	FHLMHa
bb:debit on	aR:H9H
bb:debit order	Jj<LE4
bb:decorrenza :	LLCNFe
bb:deduct from	WlENI1
bb:deduction date	rFGLH.
bb:del #	LFH?cC
bb:del periodo	<LdJDD
bb:del {x}	M?_IJG
bb:delinquent after	k>1HD?
bb:delinquent if	hNJLL7
bb:deliver on	GNHOf=
bb:delivery on	EMAMEc
bb:den betrag	LdHFF>
bb:den ferien	EJ=JId
bb:den vertrag	:G>TZ]
bb:deposit date	4JCNKn
bb:deposit of	aH@L9N
bb:deposit on	;HDOMg
bb:deposit receiv	7MONNh
bb:deposit ¤	aDKL@D
bb:depui le	/D3E8~
bb:der am	:GEMIi
bb:der betrag	aZ=C@@
bb:der vertrag	GK[<EP
bb:dernier jour	MCKW9T
bb:derrama #	^d6LD1
bb:derrama para	cIMKK=
bb:derzeit bis	LOgIL8
bb:des {x}	EMJNIc
bb:description charg	CDMMMd
bb:description charge	FJMONb
bb:desde el	PQ:P:_
bb:desde las	KN,MIw
bb:detail amount	AKNNMb
bb:di #	KZ>68b
bb:di pagamento	iEFKH9
bb:di scadenza	3YfKL6
bb:di ¤	ID>L?h
bb:die #	Ka[@?@
bb:die erste	Ja;H8[
bb:die nächste	:VaKPG
bb:die rechnung	aFFFEC
bb:die zeit	JNaNNB
bb:die übrigen	GMFJaB
bb:dies on	TCiG;8
bb:direct debit	"b2?Ka
bb:disappear on	:A]J]=
bb:disdetta del	NM^<IO
bb:disdetta entro	CKCd<B
bb:disregard the	?MJOJb
bb:do it	9J9T^R
bb:do not	CM<bNM
bb:do so	bJ[IR)
bb:dob :	<J<LCp
bb:doc no	>NKNNe
bb:doit nous	SG7_HH
bb:done by	BM4FbS
bb:done on	0EfJ<G
bb:door on	GGAMMd
bb:door open	COJOKb
bb:down for	_HDGW=
bb:down on	3FYKG]
bb:draft on	7aFNNV
bb:draw is	;KEN=n
bb:draw of	DMJONb
bb:drop in	RMGM/l
bb:drop it	WK9JVJ
bb:drop off	PAbD9J
bb:dt .	a>:J<N
bb:du #	3K@MEu
bb:du lundi	HKBGAj
bb:due :	U:c;b(
bb:due after	eI<MLI
bb:due around	>I:L7k
bb:due back	8E7Hj>
bb:due before	EIaG-Q
bb:due by	MXaCDG
bb:due date	l78FJA
bb:due dt	b=CJ7F
bb:due for	59b=@O
bb:due in	<:8CLj
bb:due on	^6%GST
bb:due to	":XD@u
bb:due {x}	19=HZl
bb:due ¤	mMMON4
bb:dura hasta	CM]F@N
bb:dès le	>@XD<Z
bb:día :	9>SAQR
bb:día de	Z:VC/R
bb:día para	aKF[K:
bb:dû le	N>JLEa
bb:e #	lF3F2E
bb:e .	UaXGC;
bb:e f	MHUL>R
bb:e il	NE?LEa
bb:e la	?79HVc
bb:e mail	7BSRUY
bb:e termijn	K?GNJX
bb:each month	5e=LIS
bb:each on	a9MOMC
bb:each payable	bMOOO>
bb:each to	aJFK>M
bb:early bird	<JAMBl
bb:early on	>LANMd
bb:ee ee	DKFI>c
bb:een jaar	DWIYZ4
bb:effect from	8CaDFO
bb:effect on	9K[LEP
bb:effective :	DM;NFm
bb:effective date	]J%IHS
bb:effective {x}	JKrLK.
bb:eindigt op	?@]DCM
bb:einer frist	AJk4G<
bb:eingang ihrer	FMLJMb
bb:einlösbar bis	;Ba>6M
bb:einzahlung bis	fLJLI;
bb:el #	jBAKF<
bb:el ascensor	bGHJHB
bb:el banco	Ag?IG?
bb:el contrato	:Bi;7B
bb:el día	NQSX9J
bb:el importe	SaGD=K
bb:el mart	TF6BRZ
bb:el pasado	>A<MGk
bb:el primer	@a=IDR
bb:el próximo	A_VWK7
bb:el seguro	7ALJGf
bb:el viern	cE5^W+
bb:el {x}	GZF>gB
bb:email of	HNCNMb
bb:emessa il	GIIMHa
bb:emisión :	CKBMFi
bb:empiezan el	GG@IOZ
bb:en #	/DRAAo
bb:en congé	DM4<=k
bb:en cour	EBj>:A
bb:en cuenta	OY:G^A
bb:en dat	9@QBF_
bb:en de	PC@F=a
bb:en dos	WZDJ7M
bb:en is	JGGM@b
bb:en la	WO"_g7
bb:en ligne	[@AFVH
bb:en met	UC^WI;
bb:en op	=@YHZD
bb:en recepción	GI7Uh5
bb:en service	MNAMFe
bb:en su	aI?CWE
bb:en troi	L7MLMZ
bb:en tu	>hCIH:
bb:en vigor	7@WF7Z
bb:en vigueur	BJUK@Z
bb:encaissé le	8KLONi
bb:end :	6J?GJe
bb:end date	<HeDG@
bb:end of	g>^W;/
bb:end {x}	?M>JMd
bb:ende :	7F,K:u
bb:ended on	:F/GBs
bb:endet am	0<U_7H
bb:endet mit	EEVH^3
bb:ends :	C@RF?R
bb:ends at	>M^L@F
bb:ends on	'BhP2F
bb:entitl to	9L7LGn
bb:entre el	Z;:K=Z
bb:entre le	<;<FXZ
bb:entro :	:JaSS4
bb:entro il	^"CQZE
bb:entro {x}	XV,TOK
bb:envelope by	fMHKO8
bb:er ist	VEAD?]
bb:er op	]B?B@P
bb:erlischt am	@Fh^A/
bb:es am	UC<G;c
bb:es el	^BCRa:
bb:es nicht	?NGYM^
bb:est en	GKFE?c
bb:est fermé	MNFNIa
bb:est valable	JMtJA.
bb:est à	aAOBa3
bb:estará en	FL8KAl
bb:et le	X]PEU9
bb:eur fällig	a<CNIK
bb:euro è	g=FLE@
bb:exam :	GMEMaA
bb:exigible le	n>=H@6
bb:exp .	>@IGB]
bb:expect it	BMDF?c
bb:expect to	.H7E2w
bb:expir :	UCaD=?
bb:expir at	<NdNNC
bb:expir on	*AbF=M
bb:expiration :	;ArJA/
bb:expiration date	5COFCX
bb:expire le	;?aG.H
bb:expire on	1CAJeR
bb:expiry :	?HPHBV
bb:expiry date	,BkFCC
bb:expiry of	EKpMM0
bb:f #	RG?LGT
bb:f .	JF^JY?
bb:factura #	<GJMJl
bb:factura del	;I@D_K
bb:facturación :	EN?NLe
bb:facture #	:KHKHk
bb:facture du	DKKNLd
bb:facture n	CMGONd
bb:factuur #	JGFLKd
bb:faire parvenir	dKJFD>
bb:fait à	FG3H9n
bb:fall due	uAKD5/
bb:fall on	^@*F=L
bb:fase #	DLBNEk
bb:fattura #	@EFMIq
bb:fecha :	)C<H5~
bb:fecha concepto	CDMLKd
bb:fecha de	EQL>RT
bb:fecha del	HNCHDi
bb:fecha límite	Z<T[?A
bb:fecha tope	g@8P9E
bb:fee for	>LCMEf
bb:fee letter	ALNONb
bb:fee period	>HEMMf
bb:fees are	aJCLIG
bb:fees for	cKALL@
bb:fell due	?G;K>g
bb:fermé du	MM>NKg
bb:fermé le	JKALCf
bb:fermée le	JIHMGa
bb:fibre #	BKNNIb
bb:file :	=EEMLb
bb:fill in	BNHLe=
bb:fin de	.?t@98
bb:fin du	aJSIFD
bb:fin le	6AV;<U
bb:final balance	W^GNJ5
bb:final bill	5KLLGk
bb:final date	tIANF-
bb:final day	HEVI;Q
bb:final instalment	LB?MK^
bb:finaliza el	CGhGH:
bb:findet am	IJIM4l
bb:fine if	mMHLG5
bb:fine of	jJBL><
bb:finisce il	E?mIA5
bb:finish by	5G'G1z
bb:finish on	A>vC>5
bb:finit le	HEgBC;
bb:fino a	QDPZ6J
bb:fino al	M3SQER
bb:first aid	:D[K;O
bb:first day	D?&FKl
bb:first half	O=LNDV
bb:first instalment	R]NMN7
bb:first lesson	>=?GlC
bb:first of	fR@LGB
bb:first on	Ic9JAM
bb:first one	g[AM?;
bb:first payment	R*@JDa
bb:first quarter	T<ILKQ
bb:first time	ST=MJS
bb:first ¤	e8CNKH
bb:fissata per	AAFEaK
bb:fixed for	@L1LaY
bb:fixed rate	8HeMKF
bb:fixed until	?MSKFU
bb:flat #	?KRM?[
bb:flight from	JNGOLa
bb:fois .	L7MLMZ
bb:fois le	CdWKC<
bb:follow by	;L@J:i
bb:for #	B8UHHa
bb:for :	-DSIhE
bb:for a	:DJRZU
bb:for all	=^[Ja6
bb:for another	:LaI9Q
bb:for anyone	>MEM@f
bb:for by	DNCK:c
bb:for free	=FhLV4
bb:for good	aGMKEA
bb:for it	dY&?%L
bb:for jury	MOEOaA
bb:for new	@A4MGo
bb:for one	:JOLIY
bb:for our	:L^L?U
bb:for payment	i<AJ>=
bb:for renewal	>?[=AO
bb:for service	5KhM;=
bb:for the	]O6DFZ
bb:for three	EOcLHA
bb:for twelve	IKELIa
bb:for two	:ETZCN
bb:for which	]LZ]G4
bb:for you	Q>a?n.
bb:for your	b7UECE
bb:for {x}	WC-JSS
bb:for ¤	O=9P6a
bb:force since	LN@NMa
bb:form #	UJ@J5T
bb:form back	DNKZa0
bb:form by	TH=TMM
bb:form of	CIFNFg
bb:form to	@NKGTR
bb:forward to	RNFJaB
bb:fr .	Ka:L?H
bb:frai de	8KLNGj
bb:free cancellation	CG94[T
bb:free entry	7DQK?[
bb:free for	EK5N6s
bb:free of	FH_IY?
bb:free trial	GIaMKE
bb:free until	_E6ISO
bb:fri #	COJNBd
bb:friday {x}	=LAMHi
bb:frist von	AJk4G<
bb:from #	'A5Gaa
bb:from :	DM9NJm
bb:from monday	?JALIf
bb:from sunday	>KLLIh
bb:from the	>OJAlC
bb:from us	NGL91_
bb:from you	r6O]O%
bb:from your	fa??54
bb:from {x}	DDpEA=
bb:from ¤	DKLOLc
bb:full amount	lMEKI6
bb:full by	cK=IAH
bb:fund by	TMAE7Z
bb:further to	=E;LFm
bb:fv #	:GaKHD
bb:fällig :	O/aHV6
bb:fällig am	q&SCS0
bb:fällig betrag	'yMNN;
bb:fällig werden	Q]5F74
bb:fälligkeit betrag	s%JKI<
bb:fälligkeit grundsteuer	dCKJJ=
bb:fälligkeit {x}	fIKNL;
bb:fälligkeiten :	kEIMF8
bb:fälligkeitstag :	S??H@U
bb:für #	Y8VTa6
bb:für das	^LPZ=7
bb:für den	)VQJ7f
bb:für die	'@TA2p
bb:für ihre	_LZIE=
bb:für januar	OaNNN>
bb:g #	=I^KHK
bb:gas used	KO=ONe
bb:gate on	@L?NEh
bb:gave on	IOEKCh
bb:geb .	BE=MEu
bb:geben sie	=IS[R9
bb:geht am	<=dEJM
bb:geht bis	?IXa0A
bb:gekauft am	AG<MBh
bb:geld nicht	YKF@MS
bb:geldig t	HKJ?HX
bb:geldig tot	EHRD=U
bb:geldig van	LJaJKC
bb:general meet	?LENSW
bb:gesendet :	II>G<j
bb:gesloten op	CH;I9p
bb:get it	TK6?US
bb:get the	aJ^L8@
bb:get your	CK:FgE
bb:get ¤	jNMMC7
bb:gibt es	9H:ERa
bb:gift card	4?:KEp
bb:gift of	@YTNMJ
bb:gilt bis	;Ga98Q
bb:give you	fJN@8G
bb:go back	0J;M;w
bb:go on	O^JE8K
bb:go out	EUNL=W
bb:go to	T?8@L]
bb:go up	675HEv
bb:goes back	;E=LDi
bb:goes off	2i6IEK
bb:goes on	4DNJ<a
bb:goes out	Wa&JAC
bb:goes up	5B>LBp
bb:going to	V<NJCW
bb:good after	8Laa>I
bb:good for	9LgLCD
bb:good on	aFMIAC
bb:good through	0@aECN
bb:good till	@M@MId
bb:good to	9HOKCZ
bb:good until	*GWD7T
bb:got it	aM=D=T
bb:got your	0FGNGp
bb:graag uiterlijk	cNGF@D
bb:grant on	LK;NLe
bb:grant to	^L[LL:
bb:grateful to	cOKMF=
bb:ground rent	dIENH?
bb:guarantee on	DKjMK8
bb:gültig ab	KI0LHr
bb:gültig bis	AIa@9J
bb:h #	[ITJ5L
bb:h del	@NaKED
bb:haben bis	]K>@>X
bb:haben sie	AJ?J?f
bb:haben wir	S:U:TP
bb:had your	ZI=IAQ
bb:half of	aFGLDE
bb:half on	^aGNE;
bb:half price	7J<KCi
bb:half term	RH4F2c
bb:half year	^FOF>E
bb:half yearly	9AILFp
bb:half ¤	ZYJLE=
bb:hall on	<MENZT
bb:hand by	LKXaT4
bb:hand in	DKaBe7
bb:hand it	>I=H;m
bb:hand on	^MAK=M
bb:hand out	QF6HDa
bb:hand over	TG<I@a
bb:hanno tempo	2K:GEk
bb:has been	[F>USL
bb:has not	PL@D5[
bb:has until	*M->^]
bb:hasta :	:M^A9L
bb:hasta el	R,LWPM
bb:hasta las	BMnJF5
bb:hat am	BICMEe
bb:have a	@L=ZZJ
bb:have been	>JTB>a
bb:have it	JH1UN^
bb:have not	CK[G>[
bb:have paid	>MDMLg
bb:have the	EAL.Bd
bb:have this	mMKJ7=
bb:have to	NDR2d>
bb:have until	qG5^B8
bb:have your	bFU[L2
bb:health form	DMIIf5
bb:hear on	LMBM?_
bb:held on	;LGN5t
bb:held until	e?*F<K
bb:hemo recibido	HIFLJa
bb:here by	vK8D07
bb:here on	EK>NbJ
bb:het bedrag	b17;8R
bb:het eerst	=e@HCF
bb:het nieuwe	?fCJC@
bb:het ons	CHaPH9
bb:het uiterlijk	H@<a]7
bb:hij is	AHEH>h
bb:him by	:GDDVa
bb:history :	@K>M^J
bb:hogar #	AJBNNg
bb:hold it	ZG7IOS
bb:hold on	@JXH@X
bb:hold the	eOJOM<
bb:hold until	5I_D5O
bb:holiday :	HKaMIJ
bb:home on	aJ5KXC
bb:hope to	YKAJ7T
bb:hp #	KL=LMd
bb:höhe von	a@CNKE
bb:i #	FFcJL=
bb:i e	W][ID4
bb:i have	kLIH;D
bb:i lavori	DJEEGc
bb:i will	YG6LFP
bb:i'm away	EMBKEd
bb:if it	PJBQ9a
bb:if not	KIY9ES
bb:if paid	aF<GCM
bb:if this	[JQ>MG
bb:if we	_EZ,^<
bb:if you	3A@B@w
bb:if you'd	aJ@Lc0
bb:if your	6MB[C^
bb:if ¤	YB9@=V
bb:ignore the	6KDKCl
bb:ihnen bis	MIA>7c
bb:ihr abo	LNm:H<
bb:ihr konto	:FCKLf
bb:ihr personalauswei	ILaJG?
bb:ihr vertrag	JI5>Fo
bb:ihre kündigung	>J5a9a
bb:ihre zahlung	TG?C@W
bb:ihrem konto	XXFJJ;
bb:il bonifico	_H=A>O
bb:il contratto	DGZ6@U
bb:il est	CIXE@S
bb:il prossimo	cV8G4G
bb:il saldo	j@=BC8
bb:il suo	T@_@BG
bb:il tecnico	ECBHe?
bb:il tuo	CFeMBB
bb:il {x}	^<RF,Q
bb:immer zum	e?=JHD
bb:importe ante	YLHD=N
bb:in #	faD?R<
bb:in :	ELIN>c
bb:in a	eKBH4R
bb:in advance	aF@KFG
bb:in and	WNCK[?
bb:in any	6L<GKh
bb:in at	YI=I_?
bb:in balance	BJKNLd
bb:in before	aMJLZ:
bb:in by	jD"P[3
bb:in conto	;]HK@K
bb:in corso	68u>94
bb:in data	@F?KFn
bb:in de	9P.FMa
bb:in der	0C_?KV
bb:in for	YI9K>a
bb:in force	3CaA2O
bb:in full	VA5E<a
bb:in my	WNZ[N2
bb:in on	X=2G*_
bb:in one	kF?MC8
bb:in op	G>7CXc
bb:in our	]H9]-M
bb:in studio	@=JSa<
bb:in the	V@2DfK
bb:in three	:9BKKo
bb:in vigore	GLAJBc
bb:in writ	:L7]e+
bb:in your	#EQNRi
bb:includ in	K?=MK]
bb:inicia el	C:]IAL
bb:inicio :	KJEK9j
bb:inspection :	LOCOIc
bb:inspection due	;AjDA/
bb:installment due	5FNNIl
bb:installment of	fHDNO@
bb:installment ¤	iJKOM9
bb:instalment :	j;LNO;
bb:instalment are	jHKNF<
bb:instalment of	X=DJJP
bb:instead of	JG4J=l
bb:insurance :	GNaJFC
bb:insurance is	>JXK[E
bb:insurance you	HMhOM:
bb:interest paid	=NAOMj
bb:interest rate	2ENNLb
bb:into a	aJQIJ<
bb:into the	YF6IFQ
bb:into your	*;EJCz
bb:inv #	ANJOLc
bb:invoice #	3HJLFv
bb:invoice date	EIAJIg
bb:invoice of	BMNONa
bb:is being	2JEH@d
bb:is book	)EAJX^
bb:is by	RJ3Dd?
bb:is clos	*J'J3~
bb:is coming	=HWMSW
bb:is dated	8K]JGQ
bb:is due	_NNCR@
bb:is effective	<KDOHg
bb:is er	AIDMDf
bb:is fixed	FN=N_K
bb:is free	=G;L:m
bb:is gesloten	KL?MEh
bb:is good	/EnI;B
bb:is grant	:MhLH<
bb:is held	aH0K=K
bb:is in	;@NU6a
bb:is left	aZTMG1
bb:is made	UK8KI^
bb:is need	XF.IYY
bb:is no	7JKIC^
bb:is not	<DWADY
bb:is now	^I@JXH
bb:is on	"N,@jX
bb:is only	;KaG9K
bb:is op	<-:;ab
bb:is open	QJ3J[V
bb:is over	"aeF:H
bb:is paid	nJYIF1
bb:is payable	a@:LCI
bb:is receiv	JJ=HJ]
bb:is register	MOiMH9
bb:is requir	9ITJC_
bb:is shut	;N3M?q
bb:is still	MM?NKZ
bb:is terminat	EMaWJ8
bb:is to	vE4F/7
bb:is until	YNQ_:5
bb:is up	">vE1>
bb:is valid	5JUH?T
bb:is want	cLINJ?
bb:is your	GEqF3>
bb:is ¤	LS<LFW
bb:issu :	FLAMIg
bb:issu by	BI[H:O
bb:issu on	IM2NKr
bb:issue :	6LJLJk
bb:issue date	)FIJCv
bb:issue of	?GPJHU
bb:ist ab	GG;K4q
bb:ist am	Y8#6]S
bb:ist bis	.GN7o<
bb:ist der	QF>]-a
bb:ist die	dHAM@A
bb:ist fällig	a?aL:9
bb:ist mit	BJd@AD
bb:ist vom	MOFNDd
bb:it :	XNbMF0
bb:it arriv	eNFIK4
bb:it at	cI]J8:
bb:it back	FIa<NM
bb:it before	U@J7CZ
bb:it by	U@;JTS
bb:it can	6NkH9@
bb:it come	CLeNJ?
bb:it ends	=Iw:B,
bb:it from	W94C:[
bb:it has	LKaD2O
bb:it in	aBJYCA
bb:it is	Y>b^G1
bb:it must	NM9JZR
bb:it no	^L;:];
bb:it off	eFYEU-
bb:it open	?NVNFV
bb:it out	RH0ESW
bb:it reach	nNHF;8
bb:it runs	?KnHJ4
bb:it should	NMDK:_
bb:it stop	7MaGLJ
bb:it to	V<L9VK
bb:it until	QDCAfB
bb:it up	lIGV=9
bb:it was	7aFL?^
bb:it will	(?MF7b
bb:it'll be	#[7HWX
bb:its door	=J=KAm
bb:its end	FLlLL7
bb:jaar en	LKoJH0
bb:jaar tot	KM]E@J
bb:junta extraordinaria	?JEMIe
bb:junta ordinaria	IHFKm2
bb:jury service	?LaM]>
bb:jusqu'au :	AIb]A1
bb:jusqu'au {x}	LM5WaH
bb:just after	RP?JKR
bb:k #	^G:MKM
bb:kan tot	@J,[]G
bb:kan weer	ML?[=a
bb:keep it	JB_J[7
bb:keep the	^JSJ;M
bb:keep your	sJ5K:/
bb:keer ¤	_[GJK7
bb:keys on	@HeL8F
bb:kindly pay	dNNOL?
bb:klasse #	8I:L_Q
bb:know by	/HSVa2
bb:kommt am	8N8AXR
bb:komt op	^D;Ia9
bb:konto ab	@]OOOF
bb:kr by	fMELF;
bb:ksh #	gE<J8A
bb:kun je	HJEHa@
bb:kundennummer #	CKGNMe
bb:kunt u	GM2=S[
bb:können sie	2KZK]/
bb:kündigen sie	:N8n;<
bb:kündigung muss	EN>f<=
bb:kündigung spätesten	GKBbLB
bb:kündigung vom	NNC@Lg
bb:kündigungstermin :	FI<aHA
bb:l #	HG<NLk
bb:la app	XH6cP1
bb:la baja	EN?_EL
bb:la cuenta	[aEH7B
bb:la cuota	__:H>?
bb:la date	7FYCGT
bb:la disdetta	CH=gD=
bb:la facciamo	IIELEa
bb:la factura	?FLKLh
bb:la facture	FKCLKf
bb:la junta	6@5FbQ
bb:la ley	EH8F@n
bb:la loi	JMHNLa
bb:la mairie	aIGG9X
bb:la mitad	_^AH@6
bb:la piscina	HKELCc
bb:la polizza	?:ID8c
bb:la preghiamo	gJFE<>
bb:la prossima	8]AH[I
bb:la prova	BFdKH@
bb:la próxima	7a@FON
bb:la période	GJbJHB
bb:la renovación	=BUa=6
bb:la semana	GIAK>h
bb:la somma	YB>=6Y
bb:la sua	/C_;OO
bb:laat het	@IVXL:
bb:laatste dag	7E^Y4E
bb:laatste op	I:N[YA
bb:lady day	SM;LFX
bb:lang op	CIGF6l
bb:laps on	2BLE@_
bb:lapse on	6HNIFZ
bb:las #	:KiG<?
bb:las clas	FF:IZP
bb:las obra	FFAJ:h
bb:last date	jCCGi"
bb:last day	H=UM[G
bb:last done	FJ=K@f
bb:last instalment	4AFLHl
bb:last on	^N?MFD
bb:last one	M:_FBP
bb:last payment	@@CKFe
bb:last service	ANAJEc
bb:last until	2HnG9@
bb:late fee	7IINJj
bb:late on	XK@M@T
bb:later than	aCJRX<
bb:latest by	ZLS@T0
bb:laufzeit bis	FIa7@L
bb:le :	L?YU1O
bb:le contrat	CIm;B8
bb:le mardi	DD>HdF
bb:le montant	bVF@F=
bb:le vendredi	PG1IWY
bb:le verrà	9]BE?W
bb:le virement	??GHIh
bb:le {x}	ZNOSe0
bb:lease ends	LMaMK<
bb:lease expir	NOgON:
bb:lease is	2aILGO
bb:lease on	;LEG]V
bb:lease term	?KNILY
bb:leav the	'WY9<_
bb:leav us	7F?FDl
bb:leav your	wU4DF*
bb:leave begin	IJDKGe
bb:leave your	Ha<CHF
bb:left the	9JgC6L
bb:lesson on	aLDLBF
bb:let me	CM:Hk7
bb:let the	MJZ:c:
bb:let us	^HRYJ,
bb:let you	4J]@0Z
bb:letter of	;GCJBo
bb:letzter tag	6EJV6[
bb:ley #	BF4EBq
bb:licence for	@LCMHa
bb:licence is	KNeNM;
bb:licence was	MN@NN_
bb:lieu le	?c9EYB
bb:like to	_K=Z[8
bb:limite de	aCE_G5
bb:line rental	>DJLIa
bb:list for	8K:GLb
bb:livré le	HJBLDd
bb:llega hasta	MMaKJ@
bb:lo dica	9GKTVD
bb:lock in	9H^MAR
bb:lodg by	HJALg5
bb:lodg with	FE>IOa
bb:loi du	IKELGb
bb:longer be	@MVMHO
bb:look after	aNRLBE
bb:look again	?MKL]O
bb:look at	*I8EYm
bb:look for	NFDJ9_
bb:look forward	RNGJaA
bb:look out	JD:J4e
bb:loonstrook periode	NOCNNa
bb:loopt af	D0gHBE
bb:loopt t	AGS:DS
bb:loopt tot	WFX9>K
bb:los #	];]<:N
bb:los días	]D8JHV
bb:lot #	7K?MIp
bb:läuft am	D>YAAN
bb:läuft bis	GKN=G[
bb:límite de	O?ZAEO
bb:m #	aAYJD@
bb:m .	H:ZB:V
bb:maak het	mF>E=4
bb:made by	ELJNcG
bb:mail by	7J<<Ak
bb:mail date	GJ;HFh
bb:mail to	HOAMEf
bb:mail you	5LFLDm
bb:make payment	cNNOM@
bb:make your	9K=I]d
bb:matur on	5EfF=C
bb:maturity date	/EiE>=
bb:may use	JO_M@J
bb:me before	[NB^;A
bb:me by	lI8KE@
bb:me have	JNIIb:
bb:me know	;N<KcF
bb:me li	cICCY4
bb:me lo	lDRQ6.
bb:meet :	:ICIHa
bb:meet is	;JHLcD
bb:meet on	VF;JVM
bb:melden sie	>LC:k:
bb:member #	CI;LLg
bb:membership runs	OOhIN;
bb:membership will	JEa?LK
bb:membership year	GMmIK3
bb:merci de	YI3Vb-
bb:mese y	HDeHJ?
bb:mesi prima	@IZY88
bb:meter read	9B=GLh
bb:mi #	UMGM?W
bb:mid term	IO9NFl
bb:midnight on	OFaF?G
bb:minimum term	8IxKI*
bb:minut of	DKHM?j
bb:mir bis	dJ7S8C
bb:mise en	;G>KBn
bb:mit dem	ADWI@a
bb:mit der	UXLEh2
bb:mit einer	AJk4G<
bb:mo {x}	CLDK>e
bb:moet uiterlijk	SJH;b:
bb:moet uw	ANCU/Z
bb:mois avant	IIj5G@
bb:money by	cI5:3P
bb:money in	mMHI=2
bb:money is	aKCM?H
bb:money on	eF=M<B
bb:montant ttc	AaNMNC
bb:month :	0GPIJg
bb:month and	HMlLL4
bb:month before	OLRX?>
bb:month commenc	8FQIIX
bb:month ending	>FaKHC
bb:month of	@JXGHT
bb:month start	]^ENI:
bb:month to	<JMJJY
bb:month until	;?IJBf
bb:mot due	;HmI4:
bb:mot runs	KMgNK8
bb:motor insurance	LJ:DCg
bb:move in	[I?M@Q
bb:move to	TL8I,h
bb:moved out	EMUF?U
bb:moved to	?@;G[W
bb:muss bis	TI8Ya.
bb:must be	]CW>a3
bb:must end	?K9EJh
bb:must have	JHgaB"
bb:must reach	GF*[OW
bb:must receive	cNJSI:
bb:must tell	AM8UQX
bb:muy tarde	Q;Qa;F
bb:más tardar	[;5aFD
bb:möglich bis	9F6_PZ
bb:müssen sie	UJdB<9
bb:n #	RA>B;c
bb:n .	:ARMJf
bb:n a	dH>KG@
bb:n'est pas	jBDIE6
bb:nach den	EJ=JId
bb:nacht van	LLGMDd
bb:name :	?L?N>n
bb:namur le	JKAMId
bb:nata il	EFBHCg
bb:nato il	GIGKCd
bb:nd half	aXKMF4
bb:nd payment	HaOON9
bb:need before	AJRC;[
bb:need by	O>Z2a&
bb:need it	gK8V-L
bb:need not	/L=MGq
bb:need the	fJZc/,
bb:need your	GH:Mm4
bb:net #	_E?HCE
bb:new amount	<<KNNj
bb:new one	[F8HTM
bb:new plan	=jCML6
bb:new price	RbaK>.
bb:new rate	3U8NLh
bb:new tariff	HG=NKb
bb:new year	GH5K^N
bb:next bill	N0^H?K
bb:next check	)=mE%V
bb:next inspection	4:b?KF
bb:next instalment	_[@LE8
bb:next meet	2EDIBf
bb:next meter	DHJN:h
bb:next on	aXENC:
bb:next payment	AH9FBg
bb:next read	JH=MZP
bb:next schedul	@?EL=m
bb:next service	69VGWI
bb:next statement	>9GM>k
bb:nicht bis	nC4YA'
bb:nicht kündigen	CJi@B=
bb:niet op	BH?F@h
bb:niet vóór	aI5aN?
bb:night of	>M;K:k
bb:no .	3AK?Zb
bb:no :	HNIKHa
bb:no good	9LQYVK
bb:no later	[CFUU@
bb:no lesson	<MHLCg
bb:no longer	;JeIDC
bb:no school	BL?H7m
bb:no se	J?>>cQ
bb:noch bis	.Db2FU
bb:non oltre	aFKSBC
bb:noon on	aDZUT0
bb:nos bureaux	ILDKDd
bb:not after	hKEHL2
bb:not be	3GbB4X
bb:not later	PFS9WJ
bb:not paid	sM5IG3
bb:not reach	XLCD8P
bb:noth is	CF4L>k
bb:noth to	6JHNKl
bb:notice :	;EX;d@
bb:notice by	CNFf<@
bb:notice date	ELCDIi
bb:notice issu	FMKJKa
bb:notice of	FJABKi
bb:notice to	9JOf9I
bb:notre technicien	GL=KTV
bb:nous au	6M3gP9
bb:nous avant	8K6^V8
bb:nous faire	aLKGFC
bb:nous le	AIbMT7
bb:nous parvenir	KI;[MN
bb:nous vous	a]8@8R
bb:now due	aIHNDD
bb:nr .	<BaLAN
bb:number #	aKML:K
bb:number :	.L7NAw
bb:number by	RK<Fa?
bb:number on	KI@MQZ
bb:numero del	FIQG@Y
bb:nur bis	>GG8VY
bb:nur noch	AKa?:O
bb:ny #	fDNOL;
bb:nächste abbuchung	@aPJG;
bb:né le	HIEIFe
bb:née le	HJELFg
bb:o b	FM6MJl
bb:o por	SET]?0
bb:of #	S[AC?R
bb:of account	DICHIh
bb:of assessment	IMGMLa
bb:of birth	KMINLc
bb:of busines	VFQF@N
bb:of charge	;AXGXJ
bb:of chf	bMOOO>
bb:of cover	;HYJIP
bb:of each	9e=LIO
bb:of expiry	:IcIHB
bb:of grace	lH@BH2
bb:of hire	BLaMEE
bb:of inspection	MODOMa
bb:of issue	_H<IGM
bb:of it	PKVJ]:
bb:of its	HOdOO=
bb:of our	7K9IdN
bb:of payment	Z7GJGL
bb:of registration	CM9NMl
bb:of rs	VG@MBT
bb:of term	ZJbJM9
bb:of the	7=aOYO
bb:of these	M:cMK;
bb:of this	J>QG?W
bb:of which	DIlNJ3
bb:of work	GN6OKl
bb:of your	aZGJX9
bb:of {x}	XFCJ=Z
bb:off for	aJ<MEO
bb:off from	AL8LHm
bb:off if	AKGLFb
bb:off on	Maf;,;
bb:off the	0De<aF
bb:off to	HK=H9c
bb:off your	lcED@.
bb:offic are	CNFNIb
bb:office :	SJEM<_
bb:office by	AIT_a1
bb:office clos	aH3E*Z
bb:office hour	ANLOKd
bb:office is	ZM1H:^
bb:office on	5HDMAq
bb:office until	aM[H0F
bb:offre valable	JL>JGa
bb:oggetto :	FKLK@_
bb:ohne abzug	iEDHF9
bb:om op	;BSg=5
bb:on :	&8DDSa
bb:on account	j<HMM;
bb:on all	DJ7L?l
bb:on file	ITJG@W
bb:on friday	THmH:9
bb:on from	ALCNLh
bb:on it	ZL[K4I
bb:on monday	G[2DOY
bb:on our	VG[G:D
bb:on sale	@J8I?o
bb:on sat	IJ;KaE
bb:on saturday	MTSHm2
bb:on sunday	^D=JaB
bb:on the	PBa=WF
bb:on this	5JeJ@E
bb:on thur	9KDL8q
bb:on thursday	UERDf5
bb:on to	2HODWW
bb:on tuesday	X<3Ea?
bb:on until	8IMIA^
bb:on vous	E?BFVa
bb:on wednesday	JB6Fs@
bb:on your	;]cAPB
bb:on {x}	PE7OUa
bb:one by	aKGE@T
bb:one go	iF>LB;
bb:one on	Q_;NGH
bb:one with	eF>M^5
bb:one year	<KKIE[
bb:online by	^G>?VC
bb:online from	ALJM>h
bb:only until	ALcFAJ
bb:ons kantoor	LH@ICe
bb:ontvangen op	;FGEJj
bb:onze monteur	JKJLbA
bb:op :	1=VGd@
bb:op de	_aXFN7
bb:op donderdag	FFCGdC
bb:op maandag	AE8YRV
bb:op onze	mBBC<9
bb:op uw	:FUCB_
bb:op vrijdag	V<]CJE
bb:op zaterdag	9EEG_L
bb:open again	FOKOGe
bb:open balance	7JJMKq
bb:open for	1LPL5k
bb:open from	YL9HaC
bb:open on	0I1J%~
bb:open to	fK6MDH
bb:open until	aLNF[?
bb:open {x}	<N=N^N
bb:opzeggen kan	FHHj23
bb:or about	@IBM?m
bb:or after	+X+GBw
bb:or before	d?PZL4
bb:or by	aMHJ9Q
bb:or just	RP?JKR
bb:or transfer	rFKKG3
bb:order :	O@YMJM
bb:order before	4G9F;o
bb:order by	2CKELf
bb:order date	:bFMIC
bb:order of	BMJNIf
bb:order plac	?GBLVV
bb:order until	CKbJ9C
bb:ore #	3Ba_2F
bb:our account	lHDDB9
bb:our client	fJ@IC?
bb:our hand	XLIZ<E
bb:our office	=JZ=NZ
bb:our reminder	<NJNIf
bb:our term	XL<LHZ
bb:our van	=NKO@m
bb:our warehouse	GMJOKb
bb:out :	?HiM9;
bb:out at	/FLNGm
bb:out by	7P[H[J
bb:out for	F=4I1l
bb:out in	9E9Ja^
bb:out of	TT7Cj@
bb:out on	S1SE6Y
bb:out to	8DPI<i
bb:out {x}	RI5NFa
bb:ouvert le	MMEMDc
bb:over #	4JYKaP
bb:over on	/3^F:X
bb:over the	NKEJ>_
bb:over vóór	VF;E>W
bb:owe by	aONNIC
bb:owe ¤	;INNNf
bb:p #	9H6LaU
bb:pagabile fino	kI8BB6
bb:pagare entro	aFFGDJ
bb:pagato il	6D?MLp
bb:page #	+I8LKz
bb:pago :	XL>FFO
bb:pago de	jALOK8
bb:paid at	lNDMI6
bb:paid by	MD0IAe
bb:paid for	SKaJA?
bb:paid in	[L?KHM
bb:paid no	aNJII@
bb:paid not	aODONB
bb:paid on	ZD)GBV
bb:paid out	8L8NJp
bb:paid plan	YH8GKW
bb:paid to	:GZICR
bb:paid until	fMZIJ,
bb:paid up	VLxCB%
bb:paid with	4F?NJq
bb:paid within	oNGMF3
bb:paid you	NK9ABh
bb:paid ¤	8KCNLm
bb:papier :	EC;M?l
bb:par virement	2GGFLo
bb:para el	[1%KMW
bb:parcela :	aHNOPE
bb:parent even	1JAI+}
bb:part and	>LUMGQ
bb:part eur	fMNOJ9
bb:part of	R>UI>P
bb:part until	kEcHD-
bb:parte il	7QWG?X
bb:partir du	9P0EBv
bb:party on	aKFMCG
bb:parvenir pour	ZIJM<R
bb:pas de	?K<F@i
bb:pass is	FMdLJ>
bb:pass on	BNDONf
bb:passport expir	JM4LBl
bb:passé le	:ATF8a
bb:past due	gK@NL?
bb:patient :	@KFMHj
bb:patiënt :	JNHOJb
bb:pay :	mHCNM5
bb:pay at	lNMLH2
bb:pay before	VF>DAQ
bb:pay by	pYCD64
bb:pay date	1E@JJr
bb:pay in	mEELF6
bb:pay it	R?HL?Z
bb:pay me	dOOOO<
bb:pay no	mNMEK5
bb:pay noth	2MENLo
bb:pay online	wJII?*
bb:pay period	?L>LMn
bb:pay r	AMKMMa
bb:pay the	[A=H<O
bb:pay until	3JaMHd
bb:pay within	BKJNIa
bb:pay without	gMFJF:
bb:pay you	"IJMH~
bb:pay your	kB>K>;
bb:pay ¤	~?ILL)
bb:payable au	eLFEII
bb:payable by	F_=D@W
bb:payable on	i:>IG@
bb:payable to	%D?H<{
bb:payer pour	W?FJCP
bb:paying the	XG>I<N
bb:payment #	_5GNKG
bb:payment :	W^;G@C
bb:payment by	kDFF??
bb:payment date	?BIMMe
bb:payment due	WA>G8U
bb:payment is	7a7KDg
bb:payment must	NGB0+a
bb:payment of	,_>F@n
bb:payment on	E_=GHN
bb:payment plan	YC8AFP
bb:payment receiv	/FNMNs
bb:payment to	/FGJDt
bb:payment will	>SVNIY
bb:payment ¤	GhIMN=
bb:paypal on	M?IOMZ
bb:per il	yI?S4,
bb:per la	<;5_dB
bb:per person	ELMNCg
bb:period :	6HMF?b
bb:period cover	ALGLHa
bb:period end	;M;LNg
bb:period ending	K9JFI]
bb:period from	LMaMLC
bb:period of	aDgEG7
bb:period {x}	3HdEHH
bb:periode #	MOCOOa
bb:periode :	JN<NGh
bb:periode {x}	FJ(JIx
bb:periodo :	;MKKCa
bb:periodo de	?LUMFS
bb:periodo voluntario	aC7GGL
bb:periodo {x}	>E+KHz
bb:permit for	JNaMHC
bb:phone by	OMEH9c
bb:photo of	;N?Kl4
bb:piano lesson	WG=J=R
bb:pick up	6[(EdS
bb:più tardi	RB;a@I
bb:plac on	>LDN<m
bb:place at	DMENAd
bb:place de	@FeG@J
bb:place on	4I?N@v
bb:plan :	Bf]DF>
bb:plan by	aE4Y[1
bb:plan renew	9:@a@a
bb:plan runs	OOeMN<
bb:plan {x}	/G2JKz
bb:plann for	Fc:B)R
bb:plazo de	sA:IB:
bb:please by	MMIcA<
bb:please do	_N<GIA
bb:please remit	cMLNLC
bb:please return	NNA_L5
bb:please send	aHBGBS
bb:please settle	eNIKAF
bb:please tell	EMM=g<
bb:pls pay	aMKNM=
bb:plus tard	W?HSTE
bb:po box	;GTHEV
bb:policy effective	HN3LMl
bb:policy hp	KL=LMd
bb:policy period	DFjDG;
bb:policy renew	?BHJM]
bb:policy will	DH@FKi
bb:polizza scade	EGhMC<
bb:poll day	BLFK?d
bb:pool is	NODOJa
bb:por el	<e@G[>
bb:por escrito	GI8YVM
bb:por la	<G@XDc
bb:por obra	JMBLHf
bb:por transferencia	PGI@CZ
bb:portal by	7HWTUE
bb:post by	LK=F>a
bb:post on	EKDNIe
bb:post to	BLFOEa
bb:pour la	DCYG:Z
bb:pour le	v*"?c*
bb:pour les	8LAEVX
bb:pour toute	4I6=4p
bb:preghiamo di	kIEC7=
bb:preisgarantie bis	FJ_A;I
bb:premie ¤	?OJNO]
bb:premis on	9KjB=>
bb:premium of	aWALH<
bb:premium ¤	bDCMLD
bb:prend fin	?EhGB@
bb:prepar :	HNEOIb
bb:present cover	KNfOO:
bb:previou balance	:HNNOg
bb:price held	9JCNJi
bb:price is	aZ1KBM
bb:price until	8JQKD[
bb:price ¤	>IHNOe
bb:prima del	LHPK3_
bb:prima rata	L>JLLX
bb:print on	bLJME@
bb:prochain prélèvement	]UGLB7
bb:promoción válida	KM>MLc
bb:proof of	:L8@o3
bb:prot .	GLDOLd
bb:prova di	BFdKH@
bb:provvedere entro	^L@@<Q
bb:prélevé le	?fHKM9
bb:prélevé sur	IcNNN=
bb:prélèvement :	aFGJ<Y
bb:prélèvement le	TV;@EK
bb:prélèvement montant	AaNMNC
bb:prévenez nous	@MAO[@
bb:prévu le	X;KNM]
bb:próximo recibo	@mBHE2
bb:période :	JK?NLf
bb:période du	IN?NNh
bb:période facturée	MNGNLa
bb:période {x}	INCOOb
bb:q #	BNFNJd
bb:quarter due	jJNNJ6
bb:que el	>DaCNO
bb:que lo	UJDaEF
bb:que se	5:_@:a
bb:r #	Z[8B-N
bb:r ¤	aHNOPE
bb:rabi #	;BWF_@
bb:rata #	PT<GBS
bb:rata entro	bJJKCB
bb:rata fr	ObFNH7
bb:rate #	k8KHH8
bb:rate of	:ISNL[
bb:rate on	1SfLI@
bb:re :	8LCMDn
bb:reach the	LHM_U;
bb:reach us	]E1CXK
bb:reach you	&J/=0~
bb:reach your	4;EKBr
bb:read :	aFJN@K
bb:read by	DO?<i;
bb:read date	DNHOLb
bb:read on	>MDO@m
bb:receipt #	HNLODe
bb:receipt for	;KINMi
bb:receiv :	=ILLIj
bb:receiv by	aH;Vb+
bb:receiv it	BNKI>b
bb:receiv on	;KB]FZ
bb:receiv with	6MNNLl
bb:receiv ¤	;IOOOg
bb:receive it	_K@?Y<
bb:recepción o	^KC]G<
bb:rechnung #	9QILJi
bb:rechnungsdatum :	@IFKFh
bb:rechnungszeitraum :	FLJMJa
bb:recibido su	DKGMKc
bb:recibimo su	?G?WHd
bb:recibo de	I9FKGd
bb:record date	;MDNGj
bb:ref :	<I<KDm
bb:refund to	<MAMKh
bb:refusée le	FCGKJa
bb:register on	IM=N=l
bb:registrato il	EFFKBg
bb:releas on	EJ=MHa
bb:relevé de	:@7>Pf
bb:remain balance	gMJON:
bb:reminder :	>KKOHe
bb:remit by	cLLMJ?
bb:ren #	9GXHDP
bb:rendez vous	7HFIJ]
bb:rendre le	6G9Go3
bb:renew automatically	?=GWFa
bb:renew by	T:h&1A
bb:renew for	LN?XI[
bb:renew on	NX/,:d
bb:renew please	UOEa@L
bb:renew your	=HSL=a
bb:renewal date	8Xe7E;
bb:renewal on	;COCEZ
bb:renouvelle le	JJb@L@
bb:renovación :	:_GZ9?
bb:rent account	IEELHa
bb:rent due	GEIN?^
bb:rent is	Za9H@C
bb:reopen on	@KAL?m
bb:replac the	EL=LHf
bb:reply by	<DMMDb
bb:reply to	=M9?Cg
bb:report on	CMFO=l
bb:reprend le	@BNLBe
bb:reprise des	;JBK^L
bb:request to	aM>WFB
bb:requir by	VEdE<1
bb:requir to	=K]95X
bb:retir on	EL:NCh
bb:return by	CMHMcA
bb:return for	>K:KWa
bb:return submitt	JNLM<g
bb:return the	=Ma>QP
bb:return this	YG3aHP
bb:return to	9M?CfQ
bb:reward expir	<JfNN<
bb:reçu le	7C^CFV
bb:rhône énergie	HIFKGg
bb:right to	8KBGaR
bb:rijbewij is	OOeML:
bb:rilasciato il	IJ?LCh
bb:ring us	8NF9n4
bb:road is	=KGK@b
bb:road tax	HKhK>;
bb:roll over	>H.JIs
bb:room #	+G:DdX
bb:round on	FH>HVU
bb:rs #	P7?D3^
bb:rs .	uA8IT.
bb:rt #	5HFLFm
bb:run of	6LNOLg
bb:run out	]IhL;/
bb:runs from	BF7KEq
bb:runs out	M@~EB)
bb:runs to	/>CC7g
bb:runs until	?IP>6[
bb:runs {x}	BK5MIm
bb:régler avant	hICDAC
bb:régler pour	VFLLY?
bb:réglé par	?SGKMU
bb:réglée le	@7KLKg
bb:résiliation avant	EL@aH?
bb:s :	9IZKCM
bb:s ¤	o?3HE8
bb:s'achève le	FFrCA.
bb:s'arrête le	GIdJD>
bb:salary on	RU=NJO
bb:saldare entro	fMHFG=
bb:sale el	E8<HV]
bb:sale until	LNCLEb
bb:salt road	GNJNFe
bb:sans frai	:K:Rf;
bb:sat {x}	AL=MaL
bb:saving account	Z]=MI?
bb:saving on	CGHMFd
bb:scad .	_U=NL:
bb:scade il	?Za:a"
bb:scadenza :	X6Z@=@
bb:scaduta il	4=BLHq
bb:scadute il	:FENLh
bb:schedul for	NS@I=V
bb:schedul read	BEHNGd
bb:schedule of	eBJLI>
bb:school office	jOHJF6
bb:schrijven dit	TUMNN=
bb:schrijven we	:f3:<K
bb:se acaba	_CZIE5
bb:se cargará	^KAG?I
bb:se ha	CJ=JGd
bb:se il	j?8AC>
bb:se la	99>^aK
bb:se le	4c<IES
bb:se lo	1@AD@p
bb:se non	^@QY?.
bb:se renouvelle	JJb@L@
bb:se termine	;?g?=E
bb:se tiendra	HF?K?e
bb:season #	DNAMDg
bb:season on	;LIBAa
bb:season ticket	GKaD7M
bb:second half	hEHJD;
bb:second payment	aFNOM@
bb:seconda rata	G>HLKa
bb:secretary by	NNDT^8
bb:see it	NK@LA]
bb:see you	DIML.g
bb:seguro coche	CJCMLa
bb:seit dem	IL?MFh
bb:send a	LL]Ea1
bb:send back	AOELl6
bb:send by	NJ?I2a
bb:send it	RFT<;^
bb:send the	cLHLW2
bb:send us	UI6Wa1
bb:send your	9EEI?m
bb:sent :	LLGJ6g
bb:sent out	MMCOJa
bb:sera coupée	GKCNEd
bb:sera prélevé	FiGLM4
bb:sera prélevée	>lHMK3
bb:sera résilié	FHcDGD
bb:server #	CILNOa
bb:servic on	>N?OGh
bb:service :	=LPI:Y
bb:service charge	b8.E=V
bb:service date	-EfA7F
bb:service due	<C]JOE
bb:service from	IN9NKj
bb:service on	NKLK:[
bb:service period	JN9MKj
bb:será el	8JQCCa
bb:session #	5G<Hg>
bb:session :	EJEL0k
bb:session from	IOIOJb
bb:session {x}	aL<O@S
bb:set for	aG@JRD
bb:set up	a=9C7X
bb:settl at	_M?LCH
bb:settl by	lKCH;4
bb:settle by	cJAG=H
bb:settle it	fNFD@@
bb:settle up	gNAKA?
bb:settlement date	gFFLK:
bb:shall be	9[RC8]
bb:shall commence	DM:HLj
bb:shop by	YJcC?,
bb:should arrive	KF>J:a
bb:should be	UDE=JS
bb:should have	6LDL;o
bb:should reach	,L9;a^
bb:shown are	:H;LGh
bb:shut to	GNBOHc
bb:si no	cC?Ya*
bb:si vous	TD7[<R
bb:si è	@J:HZa
bb:sie #	hLHIM<
bb:sie am	VA/?Df
bb:sie bis	<@MaQN
bb:sie bitte	@IPbM4
bb:sie den	ZE1Ne6
bb:sie die	VK>Y:N
bb:sie haben	WE4Z4S
bb:sie mir	_NAUL<
bb:sie sich	1Z66aX
bb:sie so	BGLMMa
bb:sie uns	9BROb7
bb:sig ra	IKDKFb
bb:sign before	CM>ISY
bb:sign by	:KCGT[
bb:sign for	BHMK:d
bb:sign on	TI8IBa
bb:sign up	7JL@3k
bb:signé le	CEQL@^
bb:since {x}	JNbNN@
bb:sind bis	RH8>dB
bb:six month	8E6CfK
bb:slip by	8M;]]4
bb:so aus	BGLMMa
bb:so by	BI2QcK
bb:so on	KWaLB<
bb:so the	PHLD=U
bb:so we	]JaHK8
bb:so you	WKVJ<K
bb:so your	:AR>A_
bb:soit jusqu'au	aJTD84
bb:somme pour	aNNMMC
bb:son terme	GJjJH7
bb:sort it	gLCH>D
bb:souscrit le	LJ=JIf
bb:spend it	4JaCIL
bb:spend ¤	>LDNDg
bb:splatnosti :	XHAG@N
bb:spring term	YJ=KJQ
bb:spätesten am	];-fL;
bb:st of	iJLON9
bb:staat het	dJEJEB
bb:start :	CH>K;l
bb:start again	V:>K3Z
bb:start date	:KLKBa
bb:start of	dH,JGO
bb:start on	HXCJ1_
bb:start {x}	JKoL@3
bb:statement clos	FKBNLc
bb:statement date	0JHLBy
bb:statement for	BM>NLf
bb:statement period	KN>MNi
bb:statement will	BF@NHg
bb:statement {x}	GMFMGg
bb:stay up	CM4MDn
bb:still be	8KV=PP
bb:still unpaid	mJEMH4
bb:stop it	ZN@b9=
bb:stop on	K:i)1B
bb:stop work	=Dc>BF
bb:street on	ILIOGa
bb:su abono	GLpFC2
bb:su contrato	WDWH;N
bb:su cuenta	N_@?9M
bb:su pago	CAJMKd
bb:su póliza	:EFEDc
bb:su tarjeta	ZEcGCC
bb:suite à	<FCJCo
bb:sulla carta	>e;@;P
bb:summer hour	OODNCa
bb:summer term	UJ4X>W
bb:summon to	COBN=i
bb:suo abbonamento	IGfB@A
bb:sur votre	ER3TRU
bb:swept on	<LCOLg
bb:switch off	>BO]GM
bb:séjour du	MMAOMc
bb:t m	G:RZDO
bb:ta carte	IaPKJC
bb:table for	AMCMeC
bb:take it	WF@Eh5
bb:take place	-G<L5{
bb:take the	N;=L6j
bb:take this	R1]NEN
bb:taken by	+5a=VT
bb:taken from	7h?MKP
bb:taken on	bY-F5D
bb:taken out	@a:OMS
bb:tard le	S?ITTG
bb:tardar el	^<6UHH
bb:tarde el	@<Pb;E
bb:tarihi :	eC5G<@
bb:tarjeta el	XK:JEU
bb:tax #	2L;MFt
bb:tax for	<L[MLL
bb:tax invoice	BLKLIi
bb:tax on	GXaKA@
bb:tax return	<NBMZS
bb:tax year	4H%JI~
bb:tb #	CJLKMb
bb:te betalen	Q?BADU
bb:te lo	5@6=Aq
bb:te storten	mFIIC3
bb:te voldoen	[A>EGL
bb:te zeggen	<G>h?;
bb:teilen aus	0ECKMq
bb:teilen sie	>NRNX>
bb:tell the	6I<WKa
bb:tell us	5H,ia"
bb:tell you	;NGJEi
bb:tempo fino	dE3>;P
bb:ten laatste	f:IVR3
bb:tenancy is	EMmNL4
bb:tenancy start	GNDOMc
bb:term :	T?XDSF
bb:term begin	DLFN@l
bb:term ends	@KLF?Y
bb:term is	:K_KEJ
bb:term of	:K@JGe
bb:term on	6KiMIB
bb:term start	HOEN@g
bb:term {x}	9L]LCJ
bb:terme le	HIfJI;
bb:termijn #	]c<JA1
bb:termina el	P5eB=A
bb:termina il	?Da@=L
bb:terminat on	=Ga=<L
bb:terminate on	DHiBH;
bb:termine :	:K_E]8
bb:termine di	aCNIEF
bb:termine le	;?g?=E
bb:termine per	]D7aB:
bb:test :	CM:IVa
bb:test from	KN<MEd
bb:test is	CG9MhB
bb:test on	=L6M:s
bb:th and	]D;NTF
bb:th instalment	eFLNN:
bb:than #	CJ9]TT
bb:thank for	5EJKBo
bb:that is	[B@Z]<
bb:that it	dK]GK-
bb:that make	HFWH:T
bb:that the	3J;HYd
bb:that was	PADI>Z
bb:that you	aFUV;=
bb:that your	9HhD9E
bb:the #	]Q@B-Q
bb:the account	g==b88
bb:the agm	QI<H6^
bb:the agreement	3I^a7K
bb:the amount	cNNOM>
bb:the annual	7KRLaE
bb:the assessment	aNJNIF
bb:the bank	[9/<QQ
bb:the board	4KAH]^
bb:the boiler	8J4J?o
bb:the book	bEXHg-
bb:the budget	DKKNJe
bb:the car	PGcI;>
bb:the card	"dGAIY
bb:the cash	=K8K:o
bb:the charge	HJ@LHf
bb:the clerk	[MEF5[
bb:the clubhouse	SK=K_J
bb:the committee	OH9HUR
bb:the concert	TI@IHW
bb:the contract	UNS@KN
bb:the corn	ANLOGd
bb:the council	AEQE4b
bb:the county	]H>LBY
bb:the course	=KTLHa
bb:the court	f@,FIF
bb:the current	?LUH]D
bb:the date	aH:H:J
bb:the day	eb<]D3
bb:the desk	FDQ[@S
bb:the door	<AFMJj
bb:the draw	<MFNEk
bb:the enclos	@NCJRV
bb:the end	YFZY@:
bb:the fee	SB?KRU
bb:the final	3_QMDW
bb:the flat	,ISGRT
bb:the form	cKBBAO
bb:the free	?BdM=G
bb:the full	ZJCJ9R
bb:the gate	5KWI8a
bb:the green	<L?I<j
bb:the half	1MaJJa
bb:the hall	5M<M5r
bb:the hear	aI3ADT
bb:the holiday	^IZI9A
bb:the house	[HLG>K
bb:the hut	[M=Ka?
bb:the instalment	_@EJFG
bb:the insurer	6HVHF^
bb:the issue	?HRJHS
bb:the key	^LLL@E
bb:the landlord	YM>IDX
bb:the last	SXc>"D
bb:the late	;MLNHf
bb:the latest	mJBL=9
bb:the lease	;JTDZL
bb:the library	[LSL.X
bb:the licence	=NjLG;
bb:the lift	>MJNGd
bb:the lock	=KQK_F
bb:the lot	_MGL=K
bb:the mail	2J^<1a
bb:the money	}@@8%4
bb:the month	nBCD=B
bb:the museum	?JGH]Z
bb:the new	1W^?HR
bb:the next	Ia"Y#l
bb:the night	;KUJ7Y
bb:the notice	ZNB?XI
bb:the office	OE-[YE
bb:the old	GWMI7X
bb:the one	"W^G6a
bb:the open	[M6NWM
bb:the original	?NGMZU
bb:the other	iDEEV:
bb:the parish	dMXLE8
bb:the parti	LKTJ>S
bb:the payment	;aCM@X
bb:the plan	;?_Q?L
bb:the policy	@MaXEI
bb:the pool	9JbD:J
bb:the portal	DL7JeH
bb:the post	6JEKPh
bb:the premis	9LjB:?
bb:the present	?CkJL7
bb:the price	?MINMa
bb:the public	;K=NBl
bb:the register	^NaM=;
bb:the rest	_G:K6O
bb:the room	_D_D8:
bb:the same	ca=I3B
bb:the school	aJMALF
bb:the season	.KET<f
bb:the second	mKGKA6
bb:the secretary	SMBX]6
bb:the shar	TM=Ha?
bb:the shed	8CZKVV
bb:the shop	UK/IIa
bb:the sign	=LBaHK
bb:the slip	6MZ@YM
bb:the statement	@NaONH
bb:the sum	gEGLH=
bb:the summer	;LKV<c
bb:the tenancy	;MgNL@
bb:the term	VIhJE9
bb:the third	XK@L]@
bb:the time	YLcDX7
bb:the treasurer	UL>J<[
bb:the two	<I:N?l
bb:the unit	ALdJ>=
bb:the water	<MGM?f
bb:the wedd	XK?K9T
bb:the week	XE8X2Q
bb:the whole	aNYLE>
bb:the work	AMBM=g
bb:the year	YAIF5S
bb:the ¤	JL>E/b
bb:there by	LN4I7e
bb:there is	9INLEe
bb:this amount	CLLNGa
bb:this bill	QK<L@_
bb:this by	wf>FG"
bb:this certificate	MOdNL;
bb:this estimate	3K9IBo
bb:this form	9KCF;l
bb:this is	gKALF?
bb:this lease	GJaIIE
bb:this month	JC9HFa
bb:this notice	FL9JFl
bb:this one	aLgV@3
bb:this price	,HSHEa
bb:this slip	WIU]N4
bb:this sum	cKCNBF
bb:this time	aIEJ@J
bb:this up	bL?K=K
bb:this visa	MLcON<
bb:this will	;ZWNJJ
bb:this year	eK7LHP
bb:three days	VM>MAS
bb:three installment	hMMOO7
bb:three year	EOhLG:
bb:through :	7HeF?B
bb:through on	LB2LFa
bb:through the	VKXY8O
bb:through to	=MWH?R
bb:through your	U@=GaQ
bb:ticket #	:MWL9^
bb:ticket is	?MEN>b
bb:tiendra le	IG@MI^
bb:tiene que	XJ=FUK
bb:till #	:LaHEK
bb:time :	SL@H6b
bb:time on	aS[D89
bb:time up	]NBTT;
bb:tip :	JLDLBd
bb:title title	ENGNJa
bb:to #	=@]>"^
bb:to :	WFeF:=
bb:to a	7HYK:T
bb:to an	>JRJGU
bb:to any	SM9Fa<
bb:to appear	CO@N:l
bb:to be	z;CRa"
bb:to cancel	BMDaQ?
bb:to change	3F:Br1
bb:to clear	_NDJ9T
bb:to collect	DINNMc
bb:to come	aAV?JF
bb:to date	kNTJ@4
bb:to finish	3L(E9w
bb:to follow	IM=I8a
bb:to get	CL9DQ]
bb:to give	RKSY2Y
bb:to have	hJ^DI.
bb:to hold	aNHOBF
bb:to its	3GaF9L
bb:to keep	KaPIZ?
bb:to leave	7;SZ9P
bb:to look	=M?KaM
bb:to make	GK?IE_
bb:to me	fL>UE?
bb:to midnight	ZNfMJ4
bb:to mr	UM<Bi6
bb:to our	EI@KFh
bb:to pay	PX,A1X
bb:to reach	lH16X/
bb:to remain	KLiE?8
bb:to renew	EI8[Ha
bb:to see	jK9IZ4
bb:to send	SG?I6e
bb:to stay	NLmJ?.
bb:to stop	EAEe+]
bb:to the	aH8Mc?
bb:to this	9L9KkB
bb:to us	gF>OZ8
bb:to you	"?P?B~
bb:to your	5R.B>x
bb:to ¤	8W>LBb
bb:told us	BL?ZWP
bb:top #	CK:NJk
bb:top up	L^U?5G
bb:tot #	JM@a^<
bb:tot en	UC^WI;
bb:total #	D?FJJc
bb:total amount	fHJLI>
bb:total due	OaCJF?
bb:total to	jLPPP7
bb:total ¤	4;MNMo
bb:town hall	]JHN=M
bb:train on	DL;JEj
bb:transfer by	nDLMG6
bb:transfer on	BIIMLb
bb:treasurer by	lNBK=7
bb:trial of	DJrNL.
bb:trip date	>LcMFA
bb:try again	UFHK>T
bb:tu peux	aMEGDB
bb:tu tarjeta	<g?HI?
bb:tuesday from	ILJMDb
bb:turn #	8EbFDG
bb:turn off	AK9eJH
bb:twelve month	KLbLJB
bb:two days	Ba2L?a
bb:two month	RL^Q@>
bb:two year	@KrLD1
bb:u dit	dKMKG@
bb:u het	^DAX:H
bb:u hierover	CBDJDg
bb:u kunt	VIZNN?
bb:u nog	LOTHc;
bb:u op	?DCK^Q
bb:u tot	ZNMAZ=
bb:uit de	AD2H_Q
bb:uiterlijk op	ZFXNZ-
bb:uiterlijk {x}	OC6MUT
bb:uiterste betaaldatum	d2GEIC
bb:ultimo giorno	a=ZD?2
bb:um #	FMGcL<
bb:um ausgleich	fLHD=G
bb:um ein	INDaKF
bb:um überweisung	fMMKK9
bb:un an	EGiCB?
bb:una telefonata	C>ZWBB
bb:und #	hKKNH<
bb:und am	Q;<I<d
bb:und die	7a?]^:
bb:und zwar	P@Na4N
bb:under the	a<8?:P
bb:unit #	(EMBWf
bb:unles we	RC-eX1
bb:unles you	<>/qP1
bb:unpaid after	PH?KHV
bb:unpaid on	jIFMI6
bb:uns bis	FB-K]U
bb:uns das	Na=aB?
bb:uns den	HMGBb@
bb:until #	0MJJ:i
bb:until :	;FR>3W
bb:until the	^JA[/S
bb:until {x}	>I3JXa
bb:up :	aI=K8S
bb:up at	6MOI;e
bb:up before	UF4G@d
bb:up by	mBA94Q
bb:up front	aMHMMA
bb:up on	30t?(M
bb:up to	L?[MY@
bb:up until	BK)Fah
bb:up with	aA9G,U
bb:us a	9M;[g6
bb:us before	YJ(:dK
bb:us by	TDCeU5
bb:us have	gJ?BS0
bb:us in	@MI>Lh
bb:us is	9KcH@G
bb:us know	;KUaL9
bb:us no	[M6[P=
bb:us on	M6I6#h
bb:us the	VJ4@aI
bb:us to	_K;Ca1
bb:us until	1J=PMc
bb:use by	-DVAFa
bb:use code	6K4E^T
bb:use it	0FeF4Q
bb:use them	?KkJ95
bb:used by	<KaF>N
bb:used until	FNmLD2
bb:used up	;MaI@N
bb:uur en	JMGLf;
bb:uw aanvullende	=>T:BY
bb:uw abonnement	NHCJKa
bb:uw betal	P=:JEa
bb:uw contract	AJbHJI
bb:uw reken	:F>FHh
bb:uw rijbewij	NOfMK9
bb:vacacion del	MOCOKb
bb:valable du	JLeLG>
bb:valable jusqu'au	6@P:J[
bb:vale fino	EKnH=3
bb:valid for	;L_LDM
bb:valid till	^IELaJ
bb:valid to	FFaF?H
bb:valid until	=FKE<]
bb:valid up	HNiJJ7
bb:valida fino	]J_H@3
bb:validity :	BFUF;T
bb:validité :	BKkIF6
bb:valido fino	<JaGEL
bb:value date	OF=LDa
bb:van #	EHbH^8
bb:van de	O;PS^?
bb:van februari	Wd>KH9
bb:van het	=AS;UV
bb:van uw	@/]F5W
bb:van {x}	JIM;E^
bb:van ¤	I64BCf
bb:vanaf {x}	KJDKAk
bb:vehicle is	AOeM^4
bb:vence el	Z*oB6/
bb:verfällt am	8BnJ?3
bb:verliert am	IJaLI>
bb:verloopt op	E>SGDT
bb:verlängert sich	GGaCCN
bb:vers le	:=<HUa
bb:versement #	O?LNOT
bb:versé le	?BFMFi
bb:vertrag :	MM@MMc
bb:vertrag bis	ELUSZ/
bb:vertrag läuft	KL=EKg
bb:vertragsende :	CDW?CP
bb:vervaldata :	aHFNKC
bb:vervaldatum :	p98ML3
bb:vervallen op	?EjLG:
bb:vigencia :	YA[E<E
bb:vigencia hasta	GNeJI<
bb:vigente hasta	ILcIEA
bb:vigor hasta	?JhIE;
bb:village hall	EM_Nf2
bb:visa expir	MLcON<
bb:visa on	X>DNNN
bb:visit :	EM<MQ]
bb:visit of	fJEM<>
bb:visit on	DLCMaI
bb:visit {x}	UMCM9a
bb:void after	0CkH>A
bb:voluntario :	aG9HGE
bb:vom {x}	OHLE9^
bb:von #	S894=g
bb:voor de	98H>P_
bb:voor het	-hM8/S
bb:vor dem	ZJW<8P
bb:voraussichtlich am	>HFNFf
bb:votre abonnement	6IQO<W
bb:votre carte	DYkH?8
bb:votre chèque	bJGJ=C
bb:votre compte	Ab9=SD
bb:votre contrat	PCSM<R
bb:votre espace	AFO]=G
bb:votre part	OGK_[4
bb:vous est	<IFKaL
bb:vous le	T=QGKS
bb:vous pouvez	JFNdN)
bb:vous recevrez	0EHH?p
bb:vous sera	<AGL<l
bb:vous seront	BHJMKa
bb:voyage à	LNGO>i
bb:vto .	X9aLKA
bb:válida del	LN@NMd
bb:válido hasta	ALa<AO
bb:w e	MHUL>R
bb:wage on	a?:K;H
bb:want by	XJ5?LV
bb:want it	dKE?_1
bb:want to	@IQTLY
bb:war am	=H@GVV
bb:ward #	DKEMFg
bb:was cancell	OO0LNp
bb:was due	?F<L7n
bb:was issu	ONDOMa
bb:was last	GK5LDp
bb:was on	:L@MGl
bb:was paid	2MHOMo
bb:was taken	B8BOJp
bb:was to	?NANDl
bb:wash machine	BK^M=Z
bb:wasser wird	DD>JEi
bb:water on	9J5K<r
bb:we af	AXcK88
bb:we are	SF6D?b
bb:we can	YJ/?KY
bb:we close	PL>^S=
bb:we collect	MgKNJ9
bb:we don't	QJ8Lb?
bb:we expect	hHGKAB
bb:we got	8JINHh
bb:we had	5^BLDT
bb:we have	QVK9PP
bb:we haven't	YKaB?:
bb:we hear	+HKhQ@
bb:we hebben	CEIJGd
bb:we hope	aLKL<L
bb:we inspect	CNDNHf
bb:we last	DH<LBi
bb:we must	TL2f84
bb:we need	ZB>aa"
bb:we op	;^@C1a
bb:we receiv	2ELKEu
bb:we receive	aHAPZ6
bb:we schrijven	[XCJI<
bb:we shall	c]VF67
bb:we will	S?LC4X
bb:we wrote	@J>MJl
bb:we'll be	[@GN7V
bb:we'll collect	UbKM@6
bb:we'll have	d?L?9G
bb:we'll keep	TBSJZ9
bb:we'll send	AD?J<m
bb:we'll take	aI@JLJ
bb:we'll try	d:=I>I
bb:we're clos	9MaJBP
bb:we're shut	;LINJf
bb:we've had	bNFXC7
bb:week #	CK4G[Z
bb:week ahead	aG?KX=
bb:week before	aJa:4>
bb:week ending	8B:KHq
bb:week from	CNIOKf
bb:week of	)F6J;~
bb:week to	AMEMEe
bb:week van	FKGL=b
bb:weekend :	DL>OJe
bb:wenn sie	DK:VTY
bb:wenn wir	SITXI8
bb:went through	>LEOOe
bb:werden :	S]3C72
bb:were due	5KMOJk
bb:wet van	LKBLHd
bb:weten vóór	IL4PZ<
bb:what is	dZ7NI5
bb:what you	_H=EYB
bb:when :	We4FQ?
bb:when the	^GVJ<C
bb:when we	eABLIE
bb:when you	nA+E4H
bb:which is	aAGK8L
bb:which was	FNBNJe
bb:which we	LSTE>R
bb:which will	6Y6OaG
bb:which would	@NONLa
bb:which you	OKaHa=
bb:wie gewohnt	=hLLI;
bb:wie immer	ZO=EFO
bb:wieder am	@HDG7l
bb:wij maken	0HHJIo
bb:will be	"ZV@=l
bb:will bring	>LCM6i
bb:will call	:FSKSQ
bb:will cease	@GeLA@
bb:will come	G5FK5j
bb:will end	9GDKJe
bb:will expire	6D<KfR
bb:will go	aZ6LF>
bb:will have	1HXB/f
bb:will leave	#f@IJM
bb:will no	<K[JEL
bb:will not	6I8GFo
bb:will pay	2?aMJ_
bb:will reach	7A<KIm
bb:will renew	^-Q=KP
bb:will send	6KLNGl
bb:will stop	:IaJIG
bb:will take	aVHME=
bb:will therefore	;@ZLLQ
bb:wilt u	XLFDZ>
bb:wind up	7JaFAJ
bb:wir am	TS-<4V
bb:wir bis	G6aV]%
bb:wir bitten	aICBT@
bb:wir buchen	aeHGF&
bb:wir den	4R[9;T
bb:wir ihnen	3INDXa
bb:wir zahlen	BGLMMa
bb:wir überweisen	.BLLKr
bb:wird am	McQC3A
bb:wird bis	:BAEEi
bb:wish to	NOEaBN
bb:with a	fG6DRB
bb:with effect	8CaDFO
bb:with fine	kL<ME7
bb:with me	fOFK@=
bb:with our	8K>LGm
bb:with thank	0KIMIq
bb:with the	PaK:PH
bb:with this	BJQBaE
bb:with us	C?iL(Q
bb:with you	"CNCGl
bb:with your	5TMEaY
bb:with ¤	_DSL9N
bb:withdrawal deposit	5MMMJn
bb:within #	VD2GaF
bb:within the	_IPJ:H
bb:without a	;D7XXU
bb:without fine	eMCMD?
bb:without surcharge	eMEKH<
bb:won't be	1E3HDu
bb:wordt op	f66>RU
bb:work :	<LLK?a
bb:work days	<M?L5k
bb:work in	9LCG7k
bb:work on	?HYE;S
bb:work out	DL>NMe
bb:work start	aOHN>E
bb:would have	0E;E>s
bb:would you	cNFIU5
bb:wrap up	>LWLEW
bb:writ by	BM>^V;
bb:write to	7L5a]5
bb:written notice	>N?j<9
bb:written on	CFDKIm
bb:wrote on	BKKNNc
bb:wurde am	BB5GDo
bb:x #	?M<MBg
bb:y #	d^IH:5
bb:y el	UR+AYT
bb:y la	UMRC9S
bb:year #	Z@'E/d
bb:year and	?LtIA/
bb:year clos	FLmHJ3
bb:year ended	=J7KKn
bb:year ending	#@NE@c
bb:year ends	HJ:AKi
bb:year from	.K(KF~
bb:year on	9I]KEa
bb:year to	HFFG6b
bb:year unles	CC?gBD
bb:year {x}	-H"H>~
bb:yearly charge	@COOMd
bb:yearly in	CKNNNa
bb:yes by	@J7CQc
bb:york ny	eDNOL<
bb:you #	AF7H9j
bb:you :	Y=6H9U
bb:you after	:NFMHh
bb:you and	QM>O^G
bb:you are	9D[:@Z
bb:you as	SKiJH4
bb:you at	-JiL9Q
bb:you book	1NKFKf
bb:you bought	7KXLEY
bb:you by	=AAV>j
bb:you can	A@ASbR
bb:you can't	>M34ab
bb:you fly	GK0K[Y
bb:you for	6CHJ9o
bb:you gave	>MYJFZ
bb:you get	ZLZIC=
bb:you had	@J<DAn
bb:you have	TAg[I/
bb:you haven't	4HP^TE
bb:you hold	/KzJA,
bb:you in	0F5H^e
bb:you join	GN@KDe
bb:you left	JNCMJc
bb:you let	XM=QZ;
bb:you may	7JNYWJ
bb:you moved	DN>MFf
bb:you must	EFe7e(
bb:you need	YKPL>O
bb:you no	9OZa6Q
bb:you on	U="CJb
bb:you order	UK2E9^
bb:you owe	^F=I9Q
bb:you paid	(JIL?t
bb:you pay	hDQJS7
bb:you ring	aKB@=V
bb:you settl	-L@NFs
bb:you should	-L]G6a
bb:you sign	.IaFOT
bb:you sort	eNGKE9
bb:you tell	=K@gK>
bb:you the	%I9I8~
bb:you through	7MYIAO
bb:you to	[DR=FI
bb:you until	hII9]:
bb:you up	bLWF>6
bb:you were	MK0I=i
bb:you will	TDPI;Q
bb:you ¤	:GEMIi
bb:you'll be	?MCD[a
bb:you'll have	*JP>5u
bb:you're in	BN]Mg3
bb:you've been	LKELHc
bb:your #	cE^<J;
bb:your account	VO9J+a
bb:your addres	;KaLKS
bb:your application	OL@KFa
bb:your appointment	AJ=J1v
bb:your area	LMIOHa
bb:your balance	/ZcNMF
bb:your bank	<a>HLY
bb:your benefit	]A@M?N
bb:your bill	YW;MIG
bb:your boiler	V=DFFY
bb:your bond	=L_MIF
bb:your breakdown	:FOLMY
bb:your car	EGEK@b
bb:your card	aHAM(X
bb:your case	WG6G4]
bb:your check	aF9G.S
bb:your cheque	jZDG<6
bb:your child's	4FWKMX
bb:your claim	>HCN>j
bb:your complaint	@K@I;j
bb:your contract	@JQ[AL
bb:your cover	@IaJHF
bb:your deposit	NO=KC_
bb:your door	4BAD3l
bb:your final	P@^KEG
bb:your first	/C?JTg
bb:your flat	9KIL@c
bb:your flight	LNBOIa
bb:your form	?KBGaN
bb:your free	a>[DU:
bb:your instalment	iC@IC;
bb:your is	?IgMa8
bb:your last	2<8D8u
bb:your late	^MAB=O
bb:your lease	7ISIET
bb:your letter	?ME_HS
bb:your membership	CAF8Ef
bb:your mortgage	aJGEBB
bb:your name	<LfKd2
bb:your new	2^"Aa_
bb:your next	aR&Ei9
bb:your nominat	<HJNJf
bb:your notice	>M<n:=
bb:your number	VK6FUW
bb:your old	OELH:]
bb:your on	OE;J>_
bb:your passport	<INJe>
bb:your pay	9fGNIP
bb:your payment	a/5BDV
bb:your pet	IA=HJg
bb:your phone	9LULF_
bb:your plan	TFIJ3Y
bb:your policy	FC^;GL
bb:your premium	eICNI@
bb:your present	FJwLG*
bb:your rent	g=GMCA
bb:your request	AL=WRZ
bb:your return	7LCK.u
bb:your road	8I;LMb
bb:your salary	1Y>NJ_
bb:your saving	2^=KEa
bb:your season	GMnIG3
bb:your service	9L_LDN
bb:your share	[W<K=J
bb:your shop	VMaME?
bb:your storage	KObNM<
bb:your street	BK7LCm
bb:your student	JIWL?R
bb:your subscription	<cdZG)
bb:your tax	RL2KaF
bb:your tenancy	DI=KEf
bb:your ticket	E@[@i-
bb:your to	iKAIAG
bb:your trial	GNfNM=
bb:your two	;JgMEI
bb:your until	:NsIA2
bb:your van	HNfMK<
bb:your vehicle	RGaNB8
bb:your visa	Va:KEI
bb:your wage	c=:Ia=
bb:your wallet	dINB@J
bb:your was	KNBNCf
bb:your water	]K:MGS
bb:your will	9HTMYP
bb:your work	>Ln@?A
bb:your ¤	F<[LFT
bb:yourself by	mIJKC0
bb:zahlbar bis	V[6<=K
bb:zahlen bis	dLIKL6
bb:zahlen sie	lFG@<E
bb:zahlen wir	8IBLMk
bb:zahlung bis	hMJKK5
bb:zeit vom	LO@OMd
bb:zeitraum :	@N;LFm
bb:zeitraum vom	aKINLC
bb:zeitraum {x}	:H8JHr
bb:zelf over	cMJLE>
bb:zes maanden	GC6JDj
bb:ziehen wir	DkDH?<
bb:zijn op	_C6T<H
bb:zimmer #	BMINHd
bb:zu entrichten	kJ@HD5
bb:zu zahlen	cIKMM8
bb:zum {x}	dK<GAJ
bb:zur kraftfahrtversicherung	DKLLHc
bb:zwar bis	PHOX9M
bb:{x} #	^2_A]6
bb:{x} :	bDNH9G
bb:{x} ;	S[B4[H
bb:{x} a	cAUF@A
bb:{x} al	P@Q@>[
bb:{x} am	eLCME@
bb:{x} at	aLYNc3
bb:{x} au	>HQJCa
bb:{x} bis	9EW;%b
bb:{x} date	jKBL?B
bb:{x} de	aUCMBA
bb:{x} do	=LBMFi
bb:{x} due	cI_L<6
bb:{x} e	G>TE1Y
bb:{x} en	WRL@CR
bb:{x} et	XV7HVD
bb:{x} for	9L7MEp
bb:{x} hasta	CMbEGD
bb:{x} in	aC?NJR
bb:{x} rechnungszeitraum	FLJMJa
bb:{x} rt	EKJNKa
bb:{x} seguro	CJCMLa
bb:{x} so	QI?K8_
bb:{x} t	%GN<@_
bb:{x} the	XB<L<R
bb:{x} through	1GLFB^
bb:{x} to	%BaF=a
bb:{x} tot	8K4@Lq
bb:{x} und	Y??AI[
bb:{x} until	)BQASU
bb:{x} will	@MHNDc
bb:{x} with	GL>NDe
bb:{x} y	U[T>*J
bb:{x} you	XOA?GX
bb:{x} your	EJ4AIr
bb:{x} {x}	~i":-%
bb:{x} ¤	g,9IBC
bb:¤ #	aUGF9U
bb:¤ a	NEF@BZ
bb:¤ am	hPBKM0
bb:¤ ante	RFD:>Z
bb:¤ au	UD5=@X
bb:¤ avant	]G>=GL
bb:¤ bis	dD:DBD
bb:¤ chacun	;iFIH;
bb:¤ fällig	e:@MKD
bb:¤ jusqu'au	oJ?MN4
bb:¤ le	a3>GFI
bb:¤ par	EdFJL@
bb:¤ que	1KGKFm
bb:¤ sera	;fEJLG
bb:¤ si	O^=^B4
bb:¤ ttc	=S=FIa
bb:¤ vous	?GLMMc
bb:¤ wird	>WFIKY
bb:¤ {x}	>GINOf
bb:ª parcela	aHNOPE
bb:ª rata	gIJKC;
bb:à #	;<6H<w
bb:à compter	=BMF;j
bb:à la	h6C2;X
bb:à nous	aIFA_9
bb:à partir	5N+D?y
bb:à payer	N]493Q
bb:à rendre	K=5@s,
bb:à régler	Y:@?PO
bb:à son	@HlHB;
bb:à verser	kCGJE7
bb:à votre	DJ4ZBj
bb:à échéance	:>]F?M
bb:è bloccato	ELBMFd
bb:è fissata	KEIHh8
bb:è il	U?dGU6
bb:è stata	E>@MGj
bb:è stato	A?<I:o
bb:échue le	N<GIHa
bb:échéanc :	aEFNFD
bb:échéance :	mBRF>"
bb:échéance annuelle	>6QFDV
bb:échéance du	8<eDIK
bb:échéance le	<A]GBL
bb:échéance {x}	y58NN)
bb:écrivez nous	CJaUF9
bb:édité le	=A9HAm
bb:émis le	DLGNIg
bb:émise le	BLINKd
bb:établi le	DI@MIf
bb:último día	h;SVA4
bb:último pago	<FLMLd
bb:überweisen ihnen	AJNOLa
bb:überweisen sie	wD@>78
bb:überweisung bis	xIHHF'
bb:übrigen termine	GMFJaB
bb:त थ	eHAJD>
f:!	M+BWlE
f:#	JQJEMb
f:%	]B_?:H
f::	>LLIOb
f:;	D9^JaG
f:?	8~[/J;
f:aan	1WJJdF
f:aangetekend	;DbI>F
f:aanslag	c@CKY?
f:aanslagnummer	DLFNHe
f:aanwezig	CG3GaU
f:ab	9OTLSR
f:abbiamo	GZUF5W
f:abbonamento	GF?<@k
f:abbraccio	aM-[HK
f:abbuchung	S6e>DB
f:ablauf	:>XB%f
f:able	aIWA8H
f:ablesung	EJBKFe
f:abo	BDR=ZQ
f:abona	5i6LIK
f:abonar	Z@9ECV
f:abone	EGEMKe
f:abonnement	?UCF@g
f:abonné	<[:I=W
f:abono	]4X8YB
f:about	%G];>i
f:above	M]QI2P
f:abrazo	2QG[aH
f:abre	aG5G2Y
f:absent	<HKX@Z
f:acaba	8^D_T9
f:accept	>EBWS_
f:accepté	KJAMJb
f:acces	4I5XOd
f:account	MhBCCP
f:accru	cF;JHD
f:acct	^LVM[=
f:accè	EJaKa>
f:achter	B?<A<l
f:action	U8:FFe
f:actual	BG8G_a
f:ad	WI8F:^
f:add	bX^G67
f:addebito	0m8O1W
f:added	aDMGDG
f:addres	2FhKCJ
f:adeyemi	HK<HFf
f:adjust	>I=LCl
f:admin	8FCMHq
f:administration	BJFOHh
f:admission	cC<L?N
f:adult	CL>LQX
f:adulto	HK?Nj;
f:advance	/HPZQP
f:advice	UN>OBa
f:af	,YN4LW
f:afraid	;K[_4N
f:afschrijv	;aTW3G
f:after	gFY^<4
f:afterward	IITA9V
f:again	FHf@-O
f:against	GFfHK?
f:age	9LJY>a
f:agent	^C-J?]
f:agre	^I:KEP
f:agree	MGBMCa
f:agreement	^VMD?G
f:agua	?C:D9o
f:ah	>HOWZE
f:ahead	=AWDE_
f:ahí	;Fa_>4
f:ai	G<8=hK
f:aid	,<cH=H
f:alarm	OJdGb5
f:alguien	EEBCp3
f:alguna	BJ<@;j
f:all	G?9OAo
f:alla	*Un9)I
f:alle	JP_N<L
f:alleen	aIUX6F
f:allegato	i::GBE
f:allen	ZF3;dC
f:allo	RXXJ?B
f:allowance	>I[NMS
f:allzeit	GKG?=g
f:almeno	DEcE=H
f:already	X9"C1x
f:als	k3NTC@
f:also	f]@Z@A
f:alten	GYX>HV
f:altri	XGBhC5
f:altro	88XG+a
f:alumno	Q<aKFJ
f:alway	aDAE>T
f:amende	cH;LZ?
f:amici	=]3^TE
f:anche	FLH7Jc
f:ancora	9Ia:Hd
f:ander	cQaI(8
f:anderen	]G7;6d
f:andernfall	_KOVQ-
f:angeben	XG?M>R
f:anmeldung	=a@Ic@
f:anni	Q?S9RW
f:anno	NHWVa8
f:annual	m2G@KA
f:annuale	CDMHFa
f:annuelle	JHTX:X
f:annuler	CD?AeG
f:annulée	4.1JDv
f:annuo	9HfLLH
f:année	3X=;7i
f:another	GZd[;7
f:ans	PID5RZ
f:answer	0@OA[_
f:ante	c4IBi5
f:antelación	@VXE?O
f:anterior	T8KBLb
f:anticipación	CFcJGC
f:anticipo	JdRED?
f:anual	1<YE1^
f:anualidad	EFWA<X
f:anybody	6GdD4V
f:anyone	U<B:RZ
f:apartment	RK<D^S
f:apk	=B:I8o
f:apologi	5IILHm
f:appeal	KCTE/_
f:appear	SIHL=Y
f:appli	IDfE1I
f:applicant	KOILLa
f:application	DGYE_@
f:appointment	1D<CgO
f:approv	CJ9LAm
f:apr	KG<KC^
f:april	@EFN@e
f:aprè	lM1a"I
f:are	aN]WL7
f:area	XKaMa9
f:aren't	6IeKJM
f:around	7FsH3?
f:arrangement	BZaH?H
f:arrear	iU:H@<
f:arriv	7I;UWW
f:arriva	PL=TDZ
f:arrival	KLBNBg
f:arrive	0O<^IX
f:art	(3PVTR
f:articl	FJDM5m
f:artikel	8=5TYW
f:as	L/5IYi
f:ascensor	La6DPT
f:asegurado	EI_K?H
f:ash	LONOAa
f:ashworth	JL?WFa
f:ask	KJS=OS
f:asked	?ABFbS
f:asking	=I8J[a
f:assemblée	gCKNI:
f:assessment	>I5G:{
f:assicurata	UI=LG^
f:assicurazione	@aCI8H
f:assur	aJ_L>=
f:assurance	7^NC;Y
f:asunto	AE9K:t
f:así	[>YJCG
f:atención	@G5C<n
f:atentamente	EK%0Wf
f:att	s>3H7/
f:attach	X@6IFV
f:attend	-BHAYZ
f:attestation	?[VLKJ
f:attract	gJ3EQ4
f:auch	X<a1^0
f:aucun	OULA8V
f:aucune	6=@HIn
f:auf	XXaN3<
f:auftrag	aHFH@P
f:aura	aAHFb=
f:aus	AN-.Mr
f:ausgenommen	>IY>9U
f:aussi	VIELg:
f:australia	KNBNFd
f:author	BM?MQW
f:authority	JFfIEH
f:auto	FPP7dC
f:automatico	)dT:VL
f:automatique	Ge4B]E
f:automatiquement	JG?K@e
f:automatisch	O9T42a
f:automatische	3iPC?C
f:automática	7T;B<l
f:autopay	S9FME[
f:autre	gVR=D5
f:aux	7BS=ZU
f:außer	>AMCg?
f:available	eY@^R2
f:avant	5^Q;^E
f:avec	]-L]>P
f:avere	:VMZ8R
f:avez	0Na:4W
f:avis	hV/a3=
f:avise	ERKL>]
f:aviso	WS>]4G
f:avoid	Zf=E=:
f:avviso	bCWG;D
f:award	6KCOIo
f:away	WMjNB<
f:año	>OLaUC
f:años	>OJ2aU
f:b	ADGJ"o
f:baby	aLQL?J
f:bacheca	aBZCS4
f:back	VHHK<Z
f:bad	BMZK7e
f:badge	>DaJEH
f:bag	:HdL7C
f:bail	abE>2=
f:bailiff	NNPL>U
f:baja	8aBOUQ
f:balanc	dHDLKB
f:balance	EDNPCa
f:balie	FBVI@X
f:ball	VJ:E]D
f:banca	QS@B7^
f:bancaria	3oIE:@
f:banco	.XabN8
f:bancontact	3?@MFq
f:band	@MQNAb
f:bank	Qa3HCZ
f:banque	=]YLKH
f:bar	^:a2P9
f:barca	?EPL8a
f:barn	9H7LbO
f:base	=HELCi
f:basic	4GULI[
f:basta	<a^a>1
f:battery	NMdOL=
f:bay	?EVH3S
f:baz	aG<H<H
f:beantragen	KMfKI:
f:because	C6]a8O
f:bed	I@TH3[
f:bedrag	O4*ANa
f:been	MO??O]
f:beforehand	6Oa?:Q
f:begin	p@;F7L
f:begleichen	aMAFa=
f:behalten	=D^[:P
f:behandlung	ILFNJe
f:behind	WaCFX>
f:bei	X>JO^C
f:beim	KCbSX1
f:being	fL;A.S
f:beitrag	a2QW.E
f:bel	AD8aFa
f:bell	4U[I5V
f:bellen	n>F[:3
f:below	8CHGV_
f:belt	YC=JFP
f:ben	Q?MGQJ
f:bene	@ECa7]
f:benefit	#_2A7n
f:bent	N7MDaG
f:bereit	U@JC8a
f:bericht	.SHPYT
f:berth	bDVIP=
f:bescheid	HH@HCf
f:besoin	<ENVLU
f:best	ME->X_
f:beste	1Y+A4m
f:bestellt	SN=a=D
f:besten	@NJOKd
f:betaal	@HVb@5
f:betaald	8CA@YX
f:betaalt	<3M^XK
f:betaalwijze	6k9LM8
f:betalen	MG/C-i
f:betalingskenmerk	a_GA98
f:betrag	F,JT;d
f:betreft	RB2G=o
f:betrifft	BI7JIk
f:beträge	bJCLG@
f:beträgt	DL[>TK
f:better	VHgF=;
f:between	*X)AX[
f:beyond	>KaJ>J
f:bezahlt	^>[F;@
f:bezwaar	Q?CG=a
f:bici	UIC><a
f:bien	MO);Nh
f:bientôt	5U<Z9b
f:big	6EI>dH
f:bij	_(MH>Y
f:bike	BLDN;h
f:bill	QI<ID^
f:bin	HB7JY^
f:binnen	<3CSNa
f:bins	]JHJa=
f:bird	GG?LaN
f:biscuit	@JUGaG
f:bise	:KECaI
f:bist	<Za>AK
f:bit	<KTM[I
f:bite	fGAL>F
f:bitte	SGY+MQ
f:black	4J5CiA
f:blanket	FOIOMa
f:bleiben	3;9a7n
f:bleibt	aXO:MA
f:blijft	L5cYB:
f:blijven	>;oE8E
f:bloccato	EEeKZ@
f:blood	?JTL:W
f:board	GEXI8Y
f:boat	b[]LC5
f:boete	7KWKCg
f:boiler	5DP8S[
f:bollettino	c<RF@B
f:bollo	:MQIaF
f:bon	E_T=]:
f:bond	_@@AWN
f:bonifico	V+SBDR
f:bonjour	6CE?;i
f:bonne	5?M@Pf
f:book	<9<<uI
f:booking	HMaN?D
f:borrow	:IHHZV
f:both	/D8J]]
f:bowl	<K>KAm
f:box	9Q6dDa
f:boxe	@Y9G9f
f:boy	ILIOEe
f:bpay	l>GK7;
f:brandt	=M=MYa
f:brauchen	/daA2O
f:break	PHcU/E
f:brengen	MMHLCc
f:brief	R?TEPO
f:bring	F@BFYW
f:british	c]NJH2
f:brother	=LEMVU
f:brought	:F]L=P
f:brut	KM>NMe
f:brutto	KLENKa
f:btw	=YJJ<]
f:buchen	E<S@<_
f:building	NNeOO<
f:buiten	;E:GYU
f:bulletin	c;6X5E
f:buon	?G>DhB
f:buone	?[5ZTO
f:bureau	8G7:_^
f:burn	WI3E>b
f:bus	EH:FRg
f:buse	INDM<g
f:busines	aG8]9B
f:busta	lLA@D6
f:but	S=QCKQ
f:buy	L?YEVM
f:büro	V:Z@1P
f:c	DSQ<0_
f:c'est	CO9g>M
f:c'è	9S9EhH
f:ca	7E4@(~
f:cabin	aLAL^6
f:cada	M=1a6a
f:cadeau	WaSa67
f:caduca	BGMLCg
f:café	=K7AL_
f:caisse	aBRHV@
f:caja	%6bRGS
f:cake	;C;JgF
f:calendar	5CaGGT
f:call	9PJBeL
f:cambia	T7A8[R
f:cambio	:[:FZO
f:came	PD@HXP
f:can	:YS9NZ
f:can't	<6gba/
f:cancel	QhGQo#
f:cancelación	_;LZi2
f:cancell	R8,=1p
f:cancellation	U@-Zi5
f:cannot	P@eBa2
f:canone	P5ZUV?
f:car	<AnB9G
f:card	YLaIW8
f:care	4?]KC[
f:cargará	BF<GHk
f:cargo	^aM6/E
f:carico	LZ6Ha>
f:carnaval	<Y=K>_
f:carnevale	OBC^a?
f:caro	@D;XM]
f:carpet	@MAKAf
f:carri	L6A5eU
f:carry	8L_UT<
f:cars	=F7I5o
f:carta	M/i[">
f:carte	<Icd4:
f:cas	6_FYV?
f:casa	)5OFw1
f:case	@JG??i
f:cash	gWN:T4
f:caso	cXF;1G
f:cassa	HJCKAh
f:cassetta	VLXD>F
f:cat	HNINGa
f:caus	=aBKG[
f:ce	HIIaJK
f:cent	FAeF9A
f:centre	X<RV[9
f:certificado	YA;[PM
f:certificat	LD[D7R
f:certificate	BN^=>M
f:certify	DJ;KDn
f:chair	cGILDG
f:chance	EIZI[?
f:chang	DZJG9Y
f:change	FD]4>X
f:changement	<^>H:i
f:chaque	@a][E5
f:charg	K]YD=M
f:chat	[IGI@X
f:che	SOdTL4
f:check	[3J<dA
f:cheer	>C/RIi
f:chequ	rGCF?3
f:cheque	]VGB5K
f:cher	:F0J;z
f:chez	RCXB[@
f:chi	dCYKW4
f:chiamate	:EaJDG
f:child	OD3CCm
f:child's	fIHOA@
f:chiusa	TL<;8d
f:chiuso	?I>>[T
f:chiusura	iJFHI<
f:choose	4<qGI:
f:christma	*G>I/~
f:church	MNEOGb
f:chèque	h2a<c)
f:chère	>C6H<r
f:ci	FVU']H
f:ciao	M@3;3p
f:cierra	eI;E>P
f:cinco	9[WGUH
f:cita	9DKG/o
f:city	^NaMJ>
f:claim	JAUF'a
f:claimant	GNENJe
f:clas	T5^<UA
f:class	[KYI<E
f:clean	KGJI;[
f:clear	G=ZCUL
f:clerk	UE:K:a
f:client	D?MICg
f:cliente	&bB=/a
f:clinic	NA4BJb
f:clos	M6MPG]
f:close	T[OE4L
f:club	PABFHa
f:cláusula	;YcCB=
f:cm	@HCH8m
f:co	aDSECD
f:coach	-F3HNf
f:cobertura	Y^RD=>
f:cobra	BC<JDl
f:cobranza	]G9C8Z
f:coche	BDCECe
f:cod	DL<NIh
f:code	cNMUV8
f:coffee	>EPJ[G
f:coin	T[HK?Q
f:cold	]L:HXR
f:colin	VKAK@X
f:collect	*OVAIe
f:collecte	<LAFaV
f:college	DLaK>M
f:comandante	JODKIa
f:comedor	;E6K4u
f:coming	E>Ca]J
f:comité	<DXG[E
f:comme	S9dD?E
f:comment	LJ;Jf?
f:committee	IEC?aR
f:communication	r>4F@4
f:como	?OaX*K
f:company	?TaHVH
f:complaint	KN<LKf
f:complete	FLcLAE
f:compost	KK=BEa
f:compreso	BJO]?K
f:compte	OQ=0N]
f:compter	CMJNMa
f:computer	@NbIDA
f:comune	PXB:9]
f:comunidad	j43GZE
f:concepto	bC9@<K
f:concern	KI7LDf
f:concerne	ELENIg
f:concert	ZERH5U
f:concession	88TI;h
f:concessione	CL5M?e
f:condition	5=^AKU
f:condizioni	Z>1YGV
f:condominio	h?DJA9
f:confirm	5H<K>r
f:confirmation	AH<L@m
f:conforme	:UOF9_
f:conformément	[ZKEI@
f:congé	<EgGBG
f:consulta	;ZVF0X
f:consumi	HN@M@f
f:consumo	7W;IaQ
f:consumption	INHOJc
f:contact	=A;EVa
f:container	dJAF=T
f:contant	:H?IMm
f:contanti	BJS>:_
f:contatore	UL9KDf
f:continu	CKEGEa
f:continue	)Zdc5:
f:conto	Co4W1G
f:contract	<[@UQQ
f:contrario	pDGCL.
f:contrat	WL.DTa
f:contrato	aFR:3V
f:contratto	EV7T3g
f:contribution	1JEN_W
f:contrôle	<I?F?m
f:convient	@F_JEK
f:copi	PCRI5a
f:copia	7TiGL<
f:copie	]G;L]C
f:copy	RSKB,Y
f:cordial	6Y9CWY
f:cordiali	4>T]YD
f:cordialmente	?<6D<s
f:corner	@MZL8V
f:correo	9WV]8G
f:corso	5OA?7l
f:corte	b>WLIB
f:cosa	6UUSXB
f:costo	8DN<;g
f:costume	dJ;H@V
f:cotisation	/:a^7F
f:couch	IK:KEh
f:could	P>PEWL
f:council	1AZH5a
f:count	VZRS8E
f:counter	[Y;Eb@
f:county	=GNI=d
f:coupon	aJ?LB[
f:cour	TYE_Q<
f:courrier	?KDSVU
f:course	[GaH*F
f:court	ZEAD/a
f:cover	bEZ:)H
f:coverage	HCaC:P
f:cr	EKLNJd
f:credit	/?BEPu
f:credito	V_;K@N
f:cross	RDEE9a
f:crown	aEaFU=
f:cualquier	UVB?:S
f:cuatro	8JLFaQ
f:cubre	:DXC9W
f:cuenta	[]56*P
f:cuota	LZI.aF
f:cupo	PVTWH>
f:current	/_KRDU
f:curso	>aAMHM
f:customer	U>SB4U
f:cut	5FXG9[
f:côté	K?NR8R
f:d	C5G8%r
f:d'année	@CZ=_E
f:d'assurance	WZ?JFJ
f:d'avance	EJaF=N
f:d'ici	2>J:Q^
f:d'un	R:]?c8
f:d'une	SFT@9R
f:d'été	MMJMd>
f:d'être	AG?I9j
f:da	NFmCR<
f:daar	<>T@1h
f:daarna	K0QUWG
f:daarvoor	FWdLB9
f:dabei	[F@]:G
f:dafür	WUK<@P
f:dag	6<HBIe
f:dagen	*YO6IY
f:dagteken	^HGH@R
f:dahin	h@MLB?
f:daily	^HcJG5
f:dal	AWIU=T
f:dalla	N?Fa6R
f:dalle	VD9J3i
f:dan	Z/sVV#
f:danach	RHa^.?
f:dank	i+0D<O
f:danke	KIPE5^
f:danken	]b;M@B
f:dankend	;@DI>m
f:dann	F7pW86
f:dans	VN[S'I
f:dare	b@BJFI
f:das	QLZP:K
f:dass	[A?CBa
f:dat	VJKM7W
f:data	NRCa7Q
f:date	W<HIST
f:dated	GJ2G=t
f:dati	:KCEbU
f:dato	QGUH8Q
f:datum	AJcHCF
f:davon	EX]KM@
f:days	OTVa,N
f:deal	AL9MAl
f:dealer	LOaMJA
f:dear	%91?ac
f:death	@J6MHp
f:debe	:<<VaN
f:debit	3x%P0Z
f:debt	oK6J9:
f:december	bCEFIG
f:declan	_D><9a
f:decorso	PG_??;
f:deduct	9K8KIq
f:deductible	=JgLIC
f:deduction	DC;KJg
f:default	gHCMM;
f:dei	=D5_H]
f:dein	7ZMA5a
f:deine	;F?JLg
f:deinen	hE?JI=
f:dejar	BHW]W8
f:deje	Wa6CVA
f:del	aFAJ9Z
f:delay	TI<J4g
f:delen	VG>IWL
f:delinquent	jILMN6
f:deliver	HV,L@q
f:delivery	SF5JKX
f:delle	0<K:Rh
f:dello	WC8ITX
f:delà	cD_Q69
f:dem	NGN?JY
f:demande	@<QTRN
f:demander	FHLF6b
f:demandé	H@@6Ya
f:demeure	KC?IGa
f:denken	8]BN<W
f:dentro	;H:ZVS
f:departamento	DMBGfC
f:departure	9E:LbH
f:deposit	0;<>Vh
f:deposito	YCUI=G
f:depot	UH:Fd;
f:depui	QULH=T
f:depósito	<BWJBU
f:dernier	TIaCC?
f:derrama	Sa:H=>
f:des	;DAThP
f:descrizione	FCAJIh
f:descuento	JJEICd
f:desde	O;^U(P
f:desea	=N<[US
f:desk	JSjU.=
f:despué	STaaT.
f:detail	Z@bFO?
f:deux	[Oc6>A
f:deve	)Y<QQZ
f:devengado	GM<MFh
f:devez	@FALaL
f:devi	9BXW9Q
f:devolución	O4cJEG
f:devuelto	AAIMLi
f:deze	?8Q^SM
f:di	8RV3[S
f:dica	GEYM>S
f:dice	O<_N;K
f:dicembre	7B_NFa
f:dicha	FHHMIc
f:dicht	GF9EYY
f:diciembre	j81H=J
f:didn't	@EBMAk
f:die	HLmJ9H
f:dieci	GJ?H?k
f:diesem	a@ZBV;
f:dieser	RJ2Y@Z
f:diez	FI[H@Q
f:diffida	CH@LDi
f:diga	7aVD]9
f:dikke	BB<BXU
f:dinner	2FUIc?
f:dios	XC>FB]
f:dir	FJUJ:_
f:dire	@XP[/T
f:dirección	AAZH@U
f:direct	:r&Q5[
f:diretto	Fc-ACT
f:diritto	SAVD;T
f:discharg	aL;EHQ
f:discharge	IM@OFf
f:discount	;X@I]S
f:disdetta	8KZKNN
f:display	;?nIE:
f:disregard	AN:MLm
f:distinti	TLd;C;
f:district	DIEI>f
f:dit	IZ&86b
f:dite	G[WL>K
f:diversion	FL:JNa
f:dix	XDMF=T
f:do	,NIVPa
f:doce	BIb^?4
f:doch	:a^=W7
f:dock	HNGNAe
f:doctor	PEnI8<
f:documento	dJHKDE
f:doen	2QUA>[
f:does	E:ec0G
f:doesn't	N<GQD_
f:doet	a>_AU7
f:dog	=IcJ]>
f:dogs	6MHM^M
f:doing	=LXM[E
f:dollar	CR7ME]
f:domiciliación	TfC>H0
f:domiciliado	Fl?HB7
f:domiciliation	9[XA?M
f:domicilio	EBQ]<I
f:domiciliër	@[6V;]
f:don	^DSG^8
f:don't	CMgVO9
f:donc	H>;B>p
f:donderdag	GLBI5l
f:done	K@>S_N
f:donne	UH]J=L
f:donné	CGfBI@
f:door	7_GU=U
f:dopo	M9]h:1
f:dos	?CXMaQ
f:dose	7FCJVX
f:dossier	U9I@8a
f:dott	QD5J7j
f:douze	GFOW@U
f:dovuto	2^0Z7Y
f:down	1_aCMQ
f:dr	/D1C.~
f:draft	_aENE?
f:drei	S9a]R7
f:drie	3OZ7)a
f:drip	?LFMHf
f:driv	U=bG2B
f:drive	OFfENA
f:driver	cD0FRR
f:droit	CSDKIb
f:drop	P?9EYV
f:due	^<BSOP
f:dues	TK=MB]
f:dura	7Z5@[W
f:duración	@DXE7a
f:durata	ZB#=>p
f:durch	T?GLJO
f:during	:ME[Aa
f:durée	>CUCRM
f:dus	28;<[_
f:duurt	]S:@KI
f:dwell	JMaKLC
f:dès	P;ITaA
f:débit	6eIIBA
f:débito	GW[?V:
f:défaut	fB[_90
f:déjà	dKDC@A
f:délai	P:OZ[9
f:démarche	?B@JIi
f:départ	DXXE;Q
f:día	@>UTLT
f:días	,HTVUP
f:dû	48VHHi
f:dürfen	>KEKHg
f:e	Y<OJWF
f:each	bFO:^=
f:earlier	6GrF9A
f:early	59:_Q^
f:easter	:ShD.P
f:easy	JLSDe:
f:eat	>F_K1L
f:een	=THZ6a
f:eens	AT=:ZX
f:eerder	=Aa<CR
f:eerste	^>QR/H
f:efectivo	U@;KA^
f:efecto	ZJ=^BA
f:eft	]F@JDI
f:eigen	=VTIXR
f:eight	9]TJ[@
f:ein	NE]_6D
f:eind	JMGNCe
f:einddatum	EG=H9o
f:einde	ZD5G3a
f:eindigt	XD=HYG
f:eine	Y9e1/H
f:einem	CFKEAa
f:einen	[6JKDM
f:einer	U>T?RN
f:einfach	8D[bY9
f:eingegangen	^E7L:R
f:einmal	M@aXBC
f:eintritt	HJ<NEk
f:electricity	XDZJ?G
f:eleven	@K[A7[
f:elke	OZUI[?
f:ella	8AXGLX
f:elle	ILDW0c
f:else	>MOUTR
f:eltern	BD5EaM
f:email	%PBQRe
f:emergency	>NENZO
f:employee	EL5MJl
f:employer	>IOJF_
f:employment	?MaH@P
f:empty	3KjLR=
f:en	P^aAT;
f:enclos	G=]N<Z
f:encore	EGFJ@c
f:end	FNR@4a
f:ende	:@GaNQ
f:ended	<Ia[W<
f:endet	1m<4HX
f:ending	:aPVRG
f:ends	a;>:h@
f:energia	?J6MCq
f:energy	LHADPa
f:energía	LMDNMb
f:enero	.D0<4z
f:enfant	MG2YXL
f:engineer	,=NDSV
f:enjoy	DHGae;
f:enough	WcWI;5
f:enroll	]A5JDg
f:enrolment	fF>JAA
f:ensuite	Q<~=9#
f:enter	8JFK=o
f:entfällt	a>PF7a
f:entiende	?HT]AC
f:entonc	4:i<1Q
f:entra	9CFIGj
f:entrada	FVGLaB
f:entre	6>_CJQ
f:entrega	;HaB8U
f:entri	LIcGb2
f:entry	/ETHUU
f:entrée	AN9JDi
f:envelope	JH:FR^
f:environ	fF>I>?
f:equipo	;BI8Qa
f:era	TFOH@R
f:eras	ELpH95
f:erhalten	5LPENf
f:erledigt	;K@GaG
f:erop	WAHb9@
f:erste	_DLE;O
f:ervoor	@EEG@c
f:erwachsene	=SRJ8Y
f:es	IVN"QZ
f:esa	Ac_YK2
f:escrito	:[KD=X
f:ese	:+oGP?
f:esos	4Z3=^Z
f:essere	2UGCm@
f:esta	=GVHBa
f:este	S[@c2D
f:estimado	QBHD<[
f:está	aYB=6H
f:et	ZOQU8N
f:eur	Z6N:FS
f:euro	LAOX=W
f:even	N)VUGP
f:ever	@KAHPb
f:every	Y<Q9e<
f:everybody	TW6FJP
f:everyone	2]REOU
f:everyth	^H>BOW
f:exam	dH1KV?
f:examen	PIaE;G
f:examination	_H<G3N
f:example	C<QE1a
f:exces	?K[MFO
f:exchange	6J^K@X
f:excl	KMeM@C
f:exigible	;NHNNj
f:expect	5DBKIl
f:expir	JQ5DeR
f:expiration	@IRLEa
f:expire	LaXI7G
f:expiry	8GNHCk
f:explain	ANGKCh
f:extend	:G^=7P
f:extra	SQTD;Q
f:extract	D[<LQU
f:eyes	@IIMVR
f:f	Q;A@dG
f:fa	BAc>Y>
f:factura	S3E>TX
f:factuur	OAQF9X
f:fahrt	VG?J;a
f:fail	fIQI=B
f:fair	FNSa:^
f:faire	1_I@EQ
f:fait	f6^=X5
f:fall	aLB4]D
f:fallen	[H:CFc
f:fam	HJBNFe
f:famiglia	AHaGW?
f:famili	gH_EK1
f:familie	@H<LDi
f:family	6A>Ij@
f:fancy	UCbL@A
f:far	UH:L@g
f:fare	:^@P;^
f:faschingsdienstag	HL@KJb
f:fase	IMIOJa
f:fast	:K[GQP
f:fattura	S.T98X
f:fatture	QF=F_H
f:fault	BKPL?_
f:faut	@IWKaA
f:favor	d92BcE
f:favore	>IAZ^C
f:febbraio	aDHC<J
f:febrero	R>VEEQ
f:februar	@GQd:J
f:fecha	MPOa3D
f:fee	PF8OQZ
f:fees	Q?AOI]
f:feet	:K[H]C
f:feliz	@B?EbL
f:female	?MDNIf
f:ferme	aL@HBL
f:fermé	9IW>_G
f:fermée	GLDL@e
f:fest	HF5JDm
f:feste	=ZJLRP
f:fetch	@IYN?T
f:fibra	<a[KAD
f:fibre	<KCAYe
f:field	FHHK>a
f:figura	HKC@Gf
f:figure	NM;aBM
f:file	YUU@[9
f:fill	%DaB>e
f:fin	Q@O:,g
f:finale	N9?ICa
f:finance	a@WI<C
f:finca	V^AKa:
f:find	@CEHSe
f:fine	^>CL6[
f:finger	Ca<MDV
f:finish	]@cF2?
f:fino	=AXPXK
f:firm	RLWKa:
f:firma	?aVJ_=
f:first	^8b@R:
f:fissata	EXaNF>
f:fit	dK=I@M
f:five	KY[@a8
f:fix	_D5L8R
f:fixed	2Z1G9n
f:flat	MF3IjB
f:flight	aGKHY@
f:floor	<GLKZR
f:flower	?L@K8k
f:fois	_TK<VC
f:folk	PMC_?P
f:follow	m=SAP;
f:fond	YHFH8]
f:food	h?=@V5
f:for	>LM]_H
f:force	UW9J9N
f:forfait	aDfJC6
f:forget	<L]EEL
f:form	:@P<U^
f:forma	=gEFCE
f:formule	BB?FVa
f:fort	@PaCFJ
f:fortnight	@MVNA[
f:forty	;MWJ4c
f:forward	9I?MDn
f:foto	NVI;ZH
f:found	CDcH:K
f:four	^AQAT>
f:fr	?TUP]B
f:frai	A/QE_Q
f:frame	<IlDX2
f:frau	KF0H=p
f:free	A1LKKa
f:frei	BGaD5a
f:freitag	9DSEd?
f:fresh	7I]KEZ
f:freundliche	VCYPU?
f:freundlichen	8a<N5_
f:fri	=E3FW]
f:friday	m@AC7J
f:fridge	=KCN>h
f:friend	<JaM@T
f:frist	7=^HWH
f:from	A@JMS]
f:front	ISaV1A
f:ft	RH@M<b
f:fuel	?H^L@O
f:full	.0SFUg
f:función	DE?IWS
f:further	Y8<R4]
f:fällig	W>.F>a
f:fälligkeitstag	EKMLIb
f:fête	=aWJ8I
f:für	FV_XR:
f:g	/EYG2a
f:gaan	?BcU7H
f:gaat	UWO1%V
f:galette	^G6[3L
f:game	SLZK4P
f:gap	JNlOM5
f:garage	^D6DDS
f:garanti	WT5S[S
f:garantie	J9H>3j
f:garantía	NSW9d=
f:garanzia	FG7E9h
f:garden	]Q9G?L
f:garder	@9bA9J
f:gas	Ia@TQG
f:gasto	D1ZH_K
f:gate	ZP[BQ<
f:gave	@]@HFa
f:gb	;Tl??@
f:ge	BGVX6R
f:geachte	CJ@MEm
f:geben	^9-FOa
f:gebruik	_H@D?]
f:gebühr	0?h;S<
f:geehrte	FH?KBg
f:geehrter	@I?KEi
f:geen	:YZONG
f:gefragt	DG?J@k
f:gegen	ZC@GD]
f:gehen	LK7XAf
f:geht	eJJ.TB
f:gekündigt	CBa8CM
f:geld	I<)@Z[
f:geldt	_RaS85
f:gemeinde	FMAMFd
f:general	7IX=A[
f:gent	[G:>WI
f:gentile	%R<;Oq
f:genügt	BCaXU>
f:gern	GDdADJ
f:gesamt	BLDNKd
f:gesamtbetrag	s55KC2
f:geschlossen	QM5W0]
f:gesloten	YYT^99
f:gesperrt	@KCC7e
f:get	BG^C6[
f:gets	HCSDeB
f:gett	HJYH@W
f:gewohnt	BF<MBj
f:gewoon	<AdW9I
f:giada	JLCM?e
f:gibt	aDGDYC
f:gift	2CTH9]
f:gilt	=B;c._
f:giorno	.4g@2V
f:giovedì	4YTE6a
f:give	-Yb@5X
f:given	MDbY2?
f:giving	9ZMIZG
f:già	J=b;a9
f:glas	aHdLY0
f:gli	O>CZOR
f:glov	CMELcB
f:go	]M[2<F
f:god	;JHKFh
f:goed	9X4D<c
f:goes	X/NSSI
f:going	L>b@NG
f:gold	?X@^AM
f:gone	8^Q]AG
f:got	UE_GS@
f:graag	:YcH2E
f:grab	8@[>8U
f:grace	f:KGB=
f:gracia	k@CF,N
f:grant	KFEE-n
f:grati	%2YWZJ
f:gratuita	^J9Gl3
f:gratuite	HKSFe=
f:gratuitement	JW>GaH
f:gratuito	6DWJ:_
f:grazie	j11?LR
f:green	_ABb-T
f:groet	GQQ^4Q
f:groeten	3<HW)j
f:groetj	ZYTPC@
f:gros	FG'^3l
f:ground	;L[L:Y
f:group	@LAKR_
f:grund	UKNG6g
f:grupo	G@OD^G
f:gruß	Z?S<UA
f:grüsse	WF[P:F
f:grüße	.RSFaC
f:grüßen	8a;N<^
f:gst	GMAM8j
f:gto	@G=MBj
f:guarante	JZ^HM6
f:guarantee	6DHG=j
f:guard	ZL?KFP
f:guardamo	BIBCaE
f:guest	8b7Hb>
f:gut	;HQ?O]
f:gute	aDBU4T
f:guten	=C6F;o
f:générale	dJCKD@
f:gültig	BCaD:I
f:ha	WX:A1b
f:haar	GKCKf=
f:haben	BCDL,l
f:haber	GD^<l-
f:hace	VBFc<D
f:hacer	H]::3_
f:hacerlo	aHK@^5
f:had	2U0@_]
f:haga	aK^F>?
f:hai	EdXKB>
f:hairdresser	aMEJEH
f:half	HFK@aM
f:hall	TB)@ZT
f:halle	Fa;JDU
f:hallo	7G-I:x
f:hand	]9a<FB
f:happen	DQeE;G
f:happy	(LVYBa
f:hard	kH4Z::
f:hartelijke	/Bb_/;
f:has	N[OQ<O
f:hast	<U<H<g
f:hasta	1SMHZU
f:hat	^A"NW[
f:haus	>HSG:b
f:hausrat	?aDLHP
f:haven't	[D.EV]
f:having	BJGMGb
f:hay	L:?aPQ
f:he	a@QBY@
f:he'll	4D?IQh
f:he's	6IaH<a
f:head	XJOI2^
f:health	M7QDKX
f:hear	DQB]b@
f:heat	HA2H]Y
f:hebben	>A8FZW
f:hebt	)aQS]D
f:heeft	R4):-v
f:heer	>E5H;t
f:held	GSj<U8
f:hele	XF7Z5Y
f:hello	GD^D4J
f:hem	0Ab7c<
f:hemo	2VM9YT
f:her	OBP=^H
f:herau	GKFJEa
f:here	U<N;NQ
f:herr	b>M?.O
f:herzlich	8D:@]]
f:herzliche	4<O@bF
f:het	QOP:CZ
f:heur	_F8F?R
f:heure	XH7Bi5
f:heute	FKY=?_
f:hi	5:-=hB
f:hier	?LYC=Y
f:hieronder	CL]H,[
f:hiervoor	_AZJE?
f:high	ZLYMX@
f:hij	:Y[^G;
f:hill	VMCH<a
f:him	YG8Ep5
f:hinter	@HaDQJ
f:hire	3HVIXQ
f:ho	R<UE[C
f:hochachtungsvoll	TJ@FVN
f:hoeft	=T6/7n
f:hola	AG4H:r
f:hold	UUL>KL
f:holiday	@b>?PW
f:home	J8J9aQ
f:hon	gGXGK4
f:honorair	?Y>I?a
f:hope	;LYa<a
f:hora	"^C4l9
f:horen	DJaU9E
f:hors	EICNNe
f:houden	-YXa2L
f:hour	FIFCEb
f:hous	:IXMCT
f:house	LSJD,^
f:how	7c6GMQ
f:hoy	CI:JFj
f:hr	/ZYH;_
f:hrs	7H7KAv
f:hu	]I<J<U
f:hurry	cMANJA
f:hut	CKEJcD
f:huur	P@LATV
f:huurder	IGTK^=
f:hängt	>ISJA]
f:höhe	BGEJ=k
f:hören	HWO^D:
f:i'd	XEVF<J
f:i'll	ME4BRh
f:i'm	-EaZ>f
f:i've	NDXEc:
f:iban	^g?D;,
f:ich	LLQ3*_
f:id	<aW>VF
f:identification	=LhKM=
f:iemand	@K[>TP
f:if	mRUNO-
f:igiene	FY?ZCO
f:igual	8TY>;R
f:ihn	BCa:NG
f:ihre	STAC:_
f:ihrem	;W<K?i
f:ihren	eC[:=E
f:ihrer	2W[E8U
f:ii	PY@NKO
f:ik	V>AWJO
f:ils	ULVL_>
f:im	:S[ILN
f:immer	>DWC:b
f:importe	*<EWAj
f:importo	WJ?D0]
f:in	OSWJ^9
f:incasso	4j+>:R
f:inchangé	^GT@BL
f:includ	Q[lDH4
f:incluido	?H[_F?
f:income	TI2F6i
f:increase	9E@MLl
f:indeterminato	GKAKKa
f:info	RcPA9/
f:information	.=*E.~
f:ingreso	Y,bE7G
f:innerhalb	NA2@Sa
f:innert	H[=Ea=
f:inscription	JLBMbC
f:inside	HMaKBB
f:inspect	CKU@<b
f:inspection	bITJGF
f:inspector	<KcH=G
f:installation	BFAF=i
f:installment	iILML=
f:instalment	^4>FAT
f:instead	8Hc=3a
f:instruction	4DMK?f
f:insurance	2VhDYA
f:insurer	>D_J?O
f:intende	]?O>9L
f:interdit	BNKOLa
f:interes	[?fF<6
f:interest	o9WT(2
f:internet	M=WHXK
f:into	)<Y[3Y
f:intérêt	EAcY@:
f:invece	=RFZXH
f:invito	LKEOLb
f:invoice	BWAJGa
f:iron	<IANFk
f:iscritto	GC[a/D
f:isn't	d=4>EQ
f:issu	PAMF/^
f:issue	5F_a6M
f:ist	EJPfRC
f:it	=L_MAY
f:it'll	f@PJB<
f:it's	VIa]D8
f:item	;UIESX
f:its	-YHU/l
f:itself	Z6LB0V
f:iva	CJl8R;
f:j	a<[E8D
f:ja	?@c=-H
f:jaar	IHBY;a
f:jab	FOIOMa
f:jahr	DDXX<L
f:jahre	HAL@1f
f:jahren	:D@[NT
f:jan	F[<G;]
f:january	FCUH=]
f:je	PWVB6P
f:jean	PIFH?]
f:jeden	JG_Ce;
f:jeder	hG?>O:
f:jetzt	Z<U71Q
f:jeweil	:aT=CQ
f:jij	@CAK?n
f:join	6IBE9p
f:joint	fRUHB9
f:jour	ED6RNb
f:journalier	MOCONa
f:jullie	W@M?aA
f:junta	a;=E5X
f:jusqu'à	8JEf=B
f:just	GVeLJ=
f:k	MNVC?T
f:kaart	B:YI=W
f:kaffee	KOJOa@
f:kalender	AKINIe
f:kan	bJLTEI
f:kann	N<W<;V
f:kannst	?IDLMf
f:kantoor	D[P[W9
f:karte	9RoY2=
f:kassenzeichen	[E<K?P
f:katja	DKGNk6
f:kaution	LDaM<I
f:keep	ANpLG:
f:keer	P@RGIX
f:kein	b*X>X=
f:keine	DQUU>R
f:kenmerk	@G>L;u
f:kept	<C^Dc8
f:ketel	PIHLDa
f:kettle	:JVK6^
f:key	eGHH>M
f:kg	+9iALF
f:kids	>LLM>f
f:kindly	>VR[cC
f:kit	^X7I3K
f:kitchen	YEaFH>
f:kl	EH@M:m
f:klaar	6^1WQN
f:klant	?^;HCW
f:klantnummer	<F8I9q
f:klein	OB<GaK
f:km	.9T?i=
f:know	T6TNNM
f:koffie	?EaDCN
f:kom	dK>KCA
f:komen	PYc@W4
f:kommen	;D2h[A
f:kommt	NPc>IE
f:komt	X>@CcE
f:konto	UW,C3U
f:kost	aC/KcE
f:kosten	Y7P=9P
f:kostet	0LD?:p
f:kr	w)%8%1
f:krijgt	2ROUTN
f:ksh	fCJI6C
f:kunnen	cGY@D:
f:kunt	C5SQWN
f:kus	AJ<CaJ
f:kwh	VAZE,K
f:können	GPZ7aE
f:küche	]9:F1R
f:kündigen	iHW82=
f:kündigung	:^FR-Z
f:kündigungsfrist	FIo;E3
f:kč	_<:?2I
f:l	LT.C0i
f:l'abbonamento	=>a:UE
f:l'année	=L;g4a
f:l'avance	a@MA[D
f:l'importo	<bCMKG
f:l'occasione	>_6<ZP
f:l'ordre	cJGJa9
f:la	QMaKR?
f:laat	?;[c/I
f:laatste	FYDA.[
f:labor	YI=KBY
f:labour	>D]H=O
f:lads	VICL<Q
f:lag	CLHNHb
f:lamb	aKRNAE
f:lamp	F_@K>S
f:land	^B>DY@
f:landlord	AFXB0Z
f:lane	T@7IQZ
f:lang	aV?=KK
f:laps	dDIBQ<
f:large	@G>FX^
f:las	/]aDk3
f:last	a:LOa;
f:lastschrift	-qALFH
f:late	[1"SaG
f:laten	8UZF[F
f:later	NKjb:6
f:latest	'D2Jb^
f:laufende	@W8HEa
f:laufzeit	DDH@8h
f:laufzeitende	MOcHL@
f:lavoro	i?ELE<
f:le	R>TQJP
f:lead	fOLMN;
f:leaflet	ON@J>a
f:leak	:L[NGR
f:lease	Q?RF7V
f:least	DQNJ@X
f:leav	<=G@Ob
f:lectura	DIFLCj
f:left	GLDE>b
f:legen	:Fbb7=
f:lei	?CbGIO
f:leider	]Bm474
f:leistung	IJCJGc
f:lens	AHFICf
f:les	_?1QKT
f:less	7;bG?Z
f:lesson	DEDRHa
f:let	1FaJ_L
f:letter	Q898Yc
f:lettura	GLFKBd
f:letzte	Y@IH;S
f:letzter	8ZCI5c
f:level	=K@N@l
f:li	@G:JQc
f:library	<J:DUk
f:libre	=J^9VN
f:libro	.AZURV
f:licence	g@=:PN
f:lid	=PFY;X
f:liebe	3>ISTW
f:lieber	>U;Y9a
f:lief	AJ>HKf
f:lieferung	<G8D5p
f:liegt	bFDAFS
f:lieu	XB>C4a
f:liever	Y]C;ZB
f:lift	TU/D,c
f:light	6G5a;i
f:ligne	P=X:IV
f:lim	EICKDb
f:limit	YH5Z=[
f:line	M73AGn
f:lisbon	9C6KdG
f:list	VVa;JB
f:lista	[Ja@Z=
f:listino	gK[KF2
f:little	DJ6L^Q
f:live	:CWJ;a
f:llega	UA<J7d
f:lo	PU[:X>
f:loan	3=UFdB
f:local	XG=Ia>
f:location	9D98[g
f:locker	;>[X:U
f:lodg	cEQI7J
f:loft	JOHO?d
f:london	:D<Lj:
f:longer	U7]RID
f:look	/UaN?S
f:loopt	([BSMT
f:lordo	>EaHFO
f:los	TCSbS9
f:lose	CKPLk3
f:lost	Q@SUEN
f:lot	HCVQc<
f:lower	aCPHb4
f:loyer	@GpB;9
f:ltd	EHaJBM
f:luca	FHNK;d
f:luego	SFWh4/
f:lugar	gFYGA4
f:lui	XEI?YD
f:lun	HMAKFe
f:lunch	2CHAgY
f:lundi	>K?AaH
f:lune	S=5F9e
f:läuft	=IB_,[
f:lì	[NDJ5Z
f:límite	FKGMJd
f:línea	JJT[:I
f:m	DGWC8]
f:ma	T:S8ZE
f:maak	?CNLdD
f:maand	;S^^9D
f:maanden	=SlG3A
f:maar	^AT?KH
f:maart	TKTJ?X
f:machen	I]TFW>
f:machine	9FHKDj
f:madame	%;'BD}
f:made	L5S?=^
f:mahnkosten	5HEDFj
f:mahnung	>A:JAo
f:mail	OSaD=J
f:main	MHF>>j
f:maintain	^cAMG6
f:maintenant	ND@DdA
f:mairie	aHbIA;
f:maken	W_=BOD
f:making	@KcLBB
f:mal	i:O=;<
f:male	?KCIGg
f:man	>J5YV^
f:manage	]D>MFP
f:management	L^@NJN
f:manager	;McK7R
f:mancanza	XKT_<8
f:mandat	N[+A8U
f:mando	>B;_CS
f:mantenimiento	=ChHDK
f:many	.JiJZK
f:march	8GbHVD
f:marcu	MJ2I?g
f:mardi	@ZXJCK
f:mark	Pa4KUM
f:mart	<HBNDk
f:martedì	XA]D:G
f:marzo	Z;d8Q?
f:mat	P<DIHa
f:match	=FWI<a
f:materia	ILBNGi
f:material	FNJOMa
f:maternity	?L^LII
f:matrícula	XK5A?e
f:matter	TM;IUP
f:may	U<XCKM
f:mdm	EJFMBa
f:me	a6H.LW
f:mean	ZHdTV0
f:mededel	iHAAG:
f:mediante	@E@H^Q
f:medical	;=j<)b
f:medico	FFMG<a
f:mee	<4YMu)
f:meer	OXa87Q
f:meet	V=AHH[
f:mehr	.>[J@X
f:meilleur	EA>HDh
f:melden	BEG@V[
f:member	bAQ]H=
f:membership	-=DfXL
f:memorial	aCHKAI
f:meneer	;C3JAr
f:mensile	29mHFV
f:mensual	<Cba[1
f:mensualité	?NCXDY
f:mention	@Fd[A<
f:menu	_E?KKK
f:merci	_%:7L[
f:mercoledì	CCAW8d
f:mercredi	FK]J;J
f:mes	^KY1HF
f:mese	L<^aC?
f:mesi	S*8aA^
f:message	J^>GBM
f:met	"eJ@Oa
f:method	%yKI:9
f:metton	GIJNLc
f:metà	=E8a=T
f:mevrouw	<C0H;v
f:mi	cR:'DX
f:mid	8LHNIi
f:midnight	SE,I,u
f:miete	P;/;]T
f:mietzin	KMdJC@
f:migliori	?J;GeD
f:mijn	^>R?6T
f:mile	/>^HHK
f:mileage	BKHOKc
f:milk	aK>F5V
f:min	O=WI>S
f:mind	aSFE?K
f:mindesten	AFPJcC
f:mine	>L=K6m
f:minut	@BACbP
f:minute	ANMN2l
f:mir	OKb@DH
f:mise	bT9A?G
f:miss	dQ^LW0
f:misschien	INFJ:i
f:mit	U[W<3Q
f:mitbringen	>F4K_M
f:mitteilung	>>HNKk
f:mme	W?.ELb
f:modalità	gV5HE1
f:mode	3oAW<@
f:modem	:F9MKp
f:moet	Y:Y=NJ
f:moeten	_HTKJ>
f:mogen	=ET>_D
f:moin	a7MA_=
f:moira	GN?ObD
f:mois	EOdX2@
f:moitié	TG8X<Y
f:moment	CCPS7[
f:momento	@DhFAD
f:mon	NS/=]N
f:monat	WBfF6?
f:monate	:INUDZ
f:monatlich	BEK=Fa
f:monday	IB>G7g
f:monitor	JOIOJa
f:monsieur	4Z9<Ec
f:montant	U65=6h
f:month	]TNK7M
f:month's	IM@LYY
f:monthly	:KYD:S
f:more	KRP:=U
f:morn	RH=DJ]
f:morning	dMAKFA
f:most	5JdJ5M
f:mot	]F]I6A
f:motivo	/KEC<q
f:motor	EERK@a
f:move	2AaFIU
f:moved	QY8ENZ
f:mr	K;8@Co
f:mrs	dA+B&a
f:ms	5G7IOn
f:much	-a9JEe
f:multa	XH6GAb
f:muss	9XM=^H
f:must	ANbMa<
f:mutuelle	EA:JFo
f:muy	A9Y=LV
f:mwst	7]NC9R
f:my	B?d9>U
f:más	6bQTPF
f:même	EM]^E=
f:mí	f9KEFE
f:móvil	CHQMaC
f:möchten	>Il?9?
f:möglich	_W[R32
f:müssen	PUFW<T
f:n	?1f3?S
f:n'a	6KYR8W
f:n'avez	BQIA<[
f:n'est	QM=FGc
f:na	3_5bIO
f:naar	[_P7J?
f:nach	1NEQ@n
f:nachtvissen	GBcMKC
f:nada	"gUV%M
f:nadie	4:ZEKa
f:name	HK<KaY
f:named	?H8I>q
f:namen	XH>GB[
f:navidad	Z?=H7a
f:nd	WW>I:L
f:near	8NQNEe
f:necesita	3?a:QI
f:need	4?UPHa
f:needn't	2O5KGo
f:neem	EKFLk;
f:neige	UK9KFe
f:neighbour	ABOI>a
f:neither	mJ=L9@
f:nel	OTIW5T
f:nella	_BA^1F
f:nessun	<DNHaR
f:nessuno	=GE@P_
f:net	8J3KIw
f:netto	XFPH<N
f:neu	[Z[>4C
f:neuen	3VIj0C
f:neuer	CBgIBF
f:never	HAMH<a
f:new	=GXW@Y
f:ni	CTvG4,
f:nicht	T^WM;D
f:niemand	[@G;^:
f:niente	)4R4%u
f:nieuw	:6]6S]
f:night	W<OOWC
f:niks	M>VIYI
f:nil	;2QJAj
f:nine	ESCF>a
f:ninguna	<ANDEe
f:ningún	IHIKDa
f:no	GNYT6W
f:nobody	OEbG@K
f:noch	INTO(a
f:nodig	3ZNDRN
f:nog	G9V]HM
f:noi	PVQ8NM
f:noleggio	@G:HY]
f:non	G8]EJU
f:none	6@-IkS
f:noon	J=dC;L
f:nor	fJ=J8L
f:normal	K@FF<j
f:normalidad	LLBLGe
f:nos	P0T]FN
f:nota	>90F2w
f:note	HYBX1U
f:noth	"HQW?m
f:notre	@bLG[;
f:nous	:STFXP
f:nouveau	<EkU95
f:nouvell	:XJbO<
f:nouvelle	==eGCE
f:november	YDWC>K
f:novembre	0<>J_^
f:now	6R^ABX
f:nr	S>#DNd
f:nu	c?@D>S
f:nuestra	DCMV=V
f:nuestro	SO7F9d
f:nueva	K6/IZg
f:nuevo	VT>6[Q
f:nulla	(UVR4g
f:number	eF]@<?
f:numero	>CO?ZS
f:nummer	NI[BZ>
f:numéro	IC]a9C
f:nuovo	<CBC0p
f:nur	JFIR>^
f:nächste	J9<a,e
f:o	gKCC.O
f:objection	bO^MN9
f:objet	@H7J;z
f:obligatoire	:EgBa5
f:october	HM@J[Z
f:oder	aB__H+
f:off	JIck(=
f:offen	R?Q?9W
f:offence	2HTIZR
f:offer	XED@RQ
f:office	ESQ?NV
f:officer	@K;YSV
f:oficina	LEEQ2b
f:oggetto	@C1I7~
f:ogni	7Sc@WC
f:ohne	i.UK4J
f:ok	aW5I9I
f:oktober	INbWK>
f:old	Z>d=DC
f:om	N9J5^I
f:omschrijv	GMENHc
f:once	]1Tdc'
f:onderhoud	OT:J@V
f:onderwerp	GI?KBh
f:one's	^FYJE@
f:ones	@HlK=>
f:online	a3qBL1
f:only	]7%LN]
f:ons	[U@FQI
f:ontvangen	C0SEbP
f:ontvangt	AI;KFm
f:onze	1@Ra<T
f:ook	W.eK)I
f:op	A;W;WZ
f:open	J7AD[Z
f:openstaand	5D<K^R
f:opnieuw	>a<>>_
f:option	YL^NJ@
f:opzeggen	KbQ54H
f:opzegt	C?JY@Z
f:opzegtermijn	;Uo886
f:or	iBS=X8
f:orario	P;NBaF
f:order	BhDN.Q
f:ordinaria	6[:G?h
f:ordinary	VJ=LAT
f:ore	OU8O+g
f:original	VD;K@V
f:other	S>JZ,Z
f:otherwise	jEcYK"
f:otra	OTdO3=
f:otro	AIIhDH
f:ou	qG9WN,
f:oude	BB7AhE
f:our	>BTOH^
f:outside	UE1I<e
f:outstand	6V<J>n
f:ouvert	7K7=Bk
f:ouverture	?F:LcV
f:over	8YVXPD
f:overdue	bLKNJA
f:overleaf	R:9G;i
f:owe	E98Z;q
f:owed	B6EBOg
f:owing	+8LIAy
f:own	'VaZR>
f:owner	IBRD>W
f:p	N1]:BK
f:pack	NH@FUY
f:padre	6B7M9t
f:paga	GVI<7_
f:pagada	::9GDj
f:pagado	0AbC?a
f:pagamento	DmN:J)
f:pagar	Y,+C=g
f:pagare	Y?5E;g
f:pagarle	<X3I@b
f:pagato	OOR=IN
f:page	V=QDQJ
f:pago	KhA9;F
f:pagopa	kF;LM;
f:pague	aZ?JFB
f:paid	P<AEDf
f:paiement	_XR@T3
f:panel	<]OKHO
f:paper	I7]?TL
f:papier	CKNHCb
f:par	B=]Za@
f:paragraph	9NNPNh
f:parc	ILEM;e
f:parcela	G^[7BI
f:parent	1BGEaV
f:park	+FPNJc
f:part	X:UMGK
f:parte	*a_@SK
f:particular	AD<CXZ
f:partir	QAfKQ;
f:partner	DFUGaC
f:party	hLOIa/
f:pasa	b;H9d;
f:pasar	V<9CVW
f:pasaremo	;XYIGJ
f:paso	4E:KaX
f:pass	=DGAOe
f:passa	a?aJ;<
f:passer	?ZGLFV
f:passport	^=SEX?
f:passt	;UGFaH
f:passé	Q7V^R9
f:past	:a_Aa6
f:patience	;LYG;_
f:patient	1r.?JA
f:patiënt	:b>K>J
f:payable	WYNH+N
f:payer	9W3<R_
f:payez	OB>HAc
f:paying	SXBC6U
f:payment	KQ=IUY
f:payroll	-Z6IXl
f:pays	2HU_WB
f:payé	G>VH@Z
f:pedir	6ERF6d
f:penalty	DA<TDg
f:pendant	SBB?0h
f:pendiente	J16=Am
f:penney	7MGMNu
f:penningmeester	iICFW4
f:pensez	<ETCB]
f:pension	@K5IXa
f:pensioner	WL<M9d
f:people	C?QMPa
f:per	O@Zb?F
f:period	[S]],>
f:periode	C=NDB_
f:periodo	Ea=@>[
f:permanent	ALGO=k
f:permission	dN?M8P
f:permit	GGL?XY
f:person	N:@DK]
f:personal	RKS@2]
f:personen	BJ6M_T
f:período	8HXX?O
f:pete	0_AJ>g
f:petersen	FM>MHf
f:petit	<H;H:p
f:peux	PH?IE]
f:phone	G3TQUU
f:photo	^4h?X0
f:piano	Y>M7[D
f:pick	3FKa9^
f:pickup	;JJJXT
f:pide	@C@JYS
f:pierde	3XWU=J
f:pin	8FJH<k
f:piscina	b@MG>F
f:piso	[>:H^F
f:pièc	;EI9Ya
f:più	TaH/?V
f:plaat	FFQJb?
f:plac	TCeDj*
f:placa	;RN@aH
f:place	@5l.NL
f:plan	aUT;K>
f:plann	GHDIDl
f:planung	GMFJaB
f:platz	RWY?U<
f:play	NFRK@Y
f:plaza	d;B9WI
f:plazo	R?JBPU
f:plenty	?MBN?k
f:plot	RH7U^B
f:pls	n?8K:D
f:plus	=GdT9N
f:pm	0HBGY[
f:po	;MFM]Q
f:podrá	[H]D=A
f:poi	VRaLA>
f:point	PCeH6E
f:poli	K9Pa5Q
f:policy	f4F;IM
f:polizza	ZM>=RT
f:pool	jA;I6I
f:pop	9IqI@7
f:popcorn	?JYJAU
f:porque	:TLHDZ
f:port	?IWE=a
f:porto	AM;JLf
f:pos	]64E9M
f:posizione	DC@NBj
f:possible	LIYIa3
f:posso	fJBIDA
f:post	F6WE?]
f:posto	S>>Q^I
f:posé	aT:Fa9
f:pot	4KENLl
f:pound	FKIK;f
f:pouvez	?7FBcM
f:pp	=IGG]P
f:preavviso	9Ba>3W
f:precio	6[S:4Z
f:prefer	cG@LKJ
f:prei	<?mC<=
f:premie	/JrR%5
f:premio	I@c?7L
f:premium	NA_@<F
f:première	Z[:ZB>
f:prepayment	aL:K;]
f:present	S@?EFa
f:presente	7N8:Pm
f:presidente	?@]@X@
f:pressure	@FSL<Y
f:presto	XJZA8K
f:presupuesto	>;>KYc
f:prevail	:J^LLL
f:previa	CASJ6a
f:previou	aEBJAM
f:previsto	>B[HZK
f:prezzo	7Ae]/=
f:pric	4>J;Li
f:prij	08[^OA
f:prima	4+W1@a
f:prime	X>OJGQ
f:primer	P8aD?P
f:principal	UAHV;T
f:print	->:aYa
f:printemp	<FbABR
f:pris	IHEJGf
f:private	@G<EYd
f:prix	5Da_-B
f:prize	VL=Lg:
f:pro	BEKH=a
f:prochain	MP<e/M
f:prochaine	d@L<DP
f:product	?E@JBk
f:profilo	EIOa9J
f:program	?AfEHA
f:promi	TJ>_:N
f:promise	5H7BAn
f:proof	OHOC1^
f:proper	L=<L<g
f:property	STTXS>
f:propriétaire	>ICFbJ
f:prosegue	?D:_?a
f:prossimo	S@V6:T
f:protea	@]FNGI
f:protection	7FLKCf
f:provision	aC4?3V
f:préavi	>BkUA7
f:préférez	^WCLJ8
f:prélevée	L@TXIN
f:prélèvement	9c7QMV
f:présence	IJJMaB
f:présente	8HACfG
f:présenter	GKaJDA
f:prévenez	CT3Hm:
f:prórroga	FEUA>W
f:próxima	tC9E;1
f:próximo	*-P>9l
f:public	[@_5?G
f:pued	IRbHGE
f:puede	PNKJl6
f:puesto	1Jb:[A
f:pulizia	WLUZ@E
f:pump	7G2F>u
f:puoi	YZ:DBK
f:purchas	>K:MJk
f:purchase	;a4H?g
f:purple	XKZM:K
f:purtroppo	[KNG^7
f:put	A>YRXG
f:può	jHJ9Y5
f:période	2]T^5A
f:póliza	O9KI@b
f:pünktlich	d9@HDA
f:qr	h98D7D
f:qty	[J9J>Y
f:quale	^J@FYA
f:qualora	GFdI?E
f:quand	?KDEV^
f:quando	>K8CJm
f:quarter	_<9X/T
f:quatre	aA[?4C
f:quay	IOHN=e
f:que	LZT3YF
f:queda	FQJg)N
f:quedamo	?GKEXS
f:quedará	aDK@]5
f:quella	fL?UR2
f:quello	DG4DZZ
f:questa	BG:Z7g
f:question	4[SUj=
f:questionnaire	HODN-t
f:qui	^OIP1K
f:quien	eFBWg(
f:quier	Fa>MLO
f:quiere	G?]I:S
f:quiet	cGFG<P
f:quince	IIFIEa
f:quindi	B@Qb<Q
f:quinze	:IADCl
f:quota	.;8=5x
f:quote	IK>KFe
f:qué	AB3;[a
f:r	@]CEC[
f:ra	VC>JAV
f:rabi	IFKGaB
f:rail	IL>OMh
f:rain	DMA^:W
f:rappel	M@PAWQ
f:rappelon	aH_Ja4
f:rata	Z^DBS<
f:rate	;Aa?C]
f:rather	D^8@TY
f:ray	FLKOHb
f:re	0B2D:{
f:reach	.<R[B^
f:read	YSDQd9
f:real	=H?I.v
f:rear	?FaMKR
f:reason	TGIG0g
f:recargo	aJ6;CM
f:recedere	IKgJE?
f:receipt	R>NEMS
f:receiv	G>4EVe
f:receive	4EKK=j
f:recepción	E=8]aK
f:recesso	AaFG?R
f:rechnung	GKH2Va
f:rechnungsbetrag	;MIONg
f:rechtzeitig	ZB_N=<
f:recibido	5@[A9d
f:recibo	[[T=1B
f:recital	ANEMDh
f:recommend	=KCLJj
f:reconduction	/a>8<a
f:reconduit	@AMZ<U
f:reconduite	EJS[8V
f:record	M;JW]K
f:recordamo	:eaM?5
f:recouvrement	aKKAAI
f:recuerde	_WDJ?C
f:red	<LZ^?I
f:redevance	9?CO?e
f:reducción	GICMGb
f:reed	7LCLKj
f:ref	N@4G7a
f:reference	m<NG5?
f:referencia	SIFM>X
f:referr	gGCLHB
f:refresher	FMjL@9
f:refund	?AS[MO
f:regard	[TC;NJ
f:register	1E@E2~
f:registration	EJdJX8
f:regular	6^[LKI
f:rehearsal	[I?I-b
f:rejeté	DFJNMa
f:reken	aX>8:P
f:rekenen	>G:UaE
f:rekent	D>gB2@
f:releas	:HSE=X
f:release	ZM;MEN
f:relevé	IaJLM@
f:remain	T@5^^A
f:remboursé	8BKR>c
f:remettre	cH@Kf3
f:reminder	>HVG>c
f:remit	T[;MHJ
f:remplacement	GKCL9l
f:rendez	ZCaC^+
f:renew	7>[F[H
f:renewal	9eWRI>
f:renouveler	FDfMDJ
f:renouvellement	@AR]@I
f:renovación	5YNC@W
f:renovado	KHaNJG
f:renta	CIM[<R
f:rental	@L9L]Y
f:rente	@D]JDK
f:renueva	:aZD@>
f:reopen	<NJLOe
f:repa	INGOLb
f:repair	LE<K8j
f:repart	?Z_[@7
f:reparti	7ZIe>8
f:repartira	ANLCd=
f:repay	:LCLFh
f:repayment	UHUL_9
f:replac	@^^DM=
f:replacement	4GOI4k
f:reply	A_@a8b
f:report	@AACaQ
f:reprend	WH?FEa
f:request	;TB@Yc
f:requir	8QWDaS
f:reserve	DLKOJc
f:resident	?IFET]
f:responsabile	MMFM;i
f:rest	Y(I@]G
f:resta	Q<;X=a
f:restant	@NDUaD
f:reste	%RPSG_
f:rester	=WFa=I
f:restmüll	FK@NHi
f:result	=F8DbT
f:retail	8M9IAn
f:retira	AIaWa2
f:retour	???J8v
f:retro	aF?EBJ
f:return	CT4ARd
f:review	u:]B0-
f:reçu	eG7I?O
f:ricevuta	a>]E,?
f:ricevuto	BA>ICc
f:ridotto	IL=M9l
f:rien	1WaI%U
f:right	a;5CM]
f:rijdt	MHdLG>
f:rimborso	=H9L@o
f:ring	OXM>PM
f:rinnova	>=lF<A
f:rinnovo	-Le6+O
f:risico	=UPH@Z
f:risposta	<@?@a]
f:rita	QB@E9[
f:road	LBQG?X
f:rogamo	a6ENc;
f:roll	=Yda/=
f:roma	2:5C_L
f:ron	>JCL>f
f:rond	7ZXHaB
f:roof	5H5IPp
f:room	M=SEOP
f:rope	HOCNIe
f:rota	BK5FRi
f:round	SBaQ&E
f:route	7GUR>^
f:router	9?BLHk
f:row	>JAGOX
f:rt	;MIONh
f:rue	?K:a?X
f:rule	8>XZ>a
f:règlement	TfEC:/
f:réception	]@7>C^
f:régler	W?9GBZ
f:réglé	P"kGDD
f:réglée	:MWNKb
f:réponse	WGL;?^
f:résiliation	>:V;@]
f:résilié	fG<B<A
f:rückseite	aQQHF=
f:s	89XROU
f:s'arrête	BDTS[9
f:sa	[FMF9P
f:sabato	<G6HZZ
f:safe	<QOI;c
f:safety	UKbM9H
f:sagen	?HOV^<
f:said	a?;HCN
f:saison	8GU_5O
f:salario	HO<NKh
f:salary	:KVMFZ
f:saldo	DSF=LZ
f:sale	>E[2Df
f:salle	XB9HXN
f:saludo	XQ%-WV
f:saluti	EE[Pa=
f:saluto	;;:^OV
f:salvo	<;aAVG
f:samedi	@GAKaJ
f:samen	<@CI:n
f:samstag	Q[3Z7R
f:san	AL8K:p
f:sanitaria	IFaGc5
f:sans	TG_Hd2
f:sarà	<_SSRG
f:sat	%?H^Ef
f:saturday	5VXZ/L
f:sauf	;>b?@Q
f:save	K@QK>Y
f:saving	7HNMZT
f:say	%S_a<J
f:says	W<UD8O
f:scade	J92JfK
f:scadenza	S=5A2i
f:scan	BNCLaP
f:schade	EH]G@G
f:schedul	FGELEd
f:schedule	JMXT?Q
f:schicken	TSP>HT
f:schlüssel	GJhHa4
f:schon	Fa2bR<
f:school	c;[<IB
f:schriftelijk	JE7G@l
f:schriftlich	EFdDEK
f:schrijven	:^c;<=
f:sconto	E@BJ0m
f:scritto	kCEJ@;
f:scuola	_EPH5H
f:scusiamo	<ITLJb
f:sdd	7bQJHJ
f:se	WXZE:G
f:season	.IYRQP
f:seat	ZA[ZR:
f:sech	<CNVQQ
f:second	d3=CUL
f:seconda	W@<F?Y
f:section	XJ@HMR
f:security	'[iC1<
f:sede	FHMG8f
f:see	6MWJOV
f:seed	=[VLEL
f:seen	8IAGnD
f:segreteria	DCmBYD
f:seguir	_aU95;
f:segundo	H@[?5W
f:seguro	DaMC>L
f:según	6E6D]a
f:sehr	?G9I?r
f:sei	ISL=eA
f:sein	^Xa<^)
f:seis	2QaW]3
f:seit	;>=<:t
f:seizoen	ZCN@DW
f:selbst	NP=YXT
f:semana	7=K?O^
f:semestre	7G5JjD
f:sempre	A?EF]R
f:send	UKB:MY
f:senior	XDZH7S
f:sent	^XDa*Q
f:senza	<TbD^6
f:sepa	7{0D:<
f:separate	CFSK>]
f:separately	>[_MGB
f:sept	:M?A]Q
f:ser	A>cZY4
f:sera	bMEIFO
f:seront	a>X:AJ
f:serv	MJaHFE
f:serve	6aG=]J
f:servic	?NNHXQ
f:service	^VJ;@M
f:servicio	SK=a9V
f:será	DE_L@N
f:session	2IDKP_
f:set	R/LHGa
f:settimane	=BQHUU
f:settl	QE/I?d
f:settle	PFQI8W
f:settlement	NF@LE[
f:seul	^?_C>=
f:seule	UI>a?G
f:señor	6G,J<}
f:señora	WGFW3^
f:sgd	DJ@NFc
f:shall	P@]cI;
f:shar	;A@I8r
f:share	ZE3ICV
f:she	:FWGdJ
f:shed	AHfH;O
f:sheet	CJDKAj
f:shop	[7cD9A
f:shopp	:BaJE^
f:short	EE;CR^
f:shot	LFbJ=A
f:should	2=RB<k
f:show	J7]A,Y
f:shown	AJFMIb
f:shut	GYSG1U
f:si	9M]]HG
f:siamo	CK@IYQ
f:sich	TIWJ'Q
f:side	=ETJaD
f:sie	WPMD:T
f:siempre	"8^8QX
f:sig	O>2E6f
f:sign	3DT?hL
f:signor	AH0I6u
f:signora	>B7I>n
f:sigue	07V58i
f:siguiente	ROXX-G
f:sim	V?KJEW
f:sin	Q>aLOD
f:sincerely	3aBDaJ
f:sind	(HLWRX
f:singapore	7EHJbB
f:single	6Ef>CP
f:sinon	b?KUMA
f:sister	;I[JUP
f:site	bGNHWB
f:sitt	ZbGNC9
f:six	4MYXOK
f:size	@MaYCF
f:skip	l;>J;?
f:skonto	aHHKBF
f:sleutel	XGOIh4
f:slip	dFWZ)D
f:slot	>E<I[Y
f:small	CK>N;k
f:smc	LM@MJa
f:sms	F?7[7g
f:smt	DN;NNj
f:snow	;@9LXc
f:so	FRP@?]
f:social	WF:IcB
f:society	7J]HVK
f:socio	A:LS5d
f:sofern	AEZ>^2
f:soin	MJQ;c?
f:soir	DIENKe
f:sola	HS2;6j
f:sold	@L]JZE
f:solde	9?8GVm
f:solicitor	eMSKJ9
f:solidarity	<G;FUa
f:solito	=FSIA^
f:sollecito	>HDMFn
f:sollten	?GHGeA
f:solo	>WN6LY
f:some	RJaIM@
f:somebody	P?VPY@
f:someone	CXU<WH
f:someth	0Ea?@X
f:somewhere	:XBMEa
f:somma	BG@LCg
f:somme	JIAKJc
f:sommer	EGaIBF
f:son	08X.aZ
f:sonntag	DK<KBi
f:sono	j68a0D
f:sonst	<>WaT=
f:sont	^NA^:F
f:soon	@AbQ4V
f:sooner	WYOI:I
f:sorgen	Y@bJBJ
f:sorry	*QQT6p
f:sort	i>RC+A
f:sostituzione	9GMG_J
f:souhaitez	FBCHQa
f:soup	=H@K7o
f:sous	aWd<88
f:spare	DJ6MbX
f:spend	6IJKQd
f:spesa	FM=OJi
f:spese	1>0Ia_
f:spielzeit	KMBNdC
f:sport	?K@FRc
f:spring	XF/GXK
f:später	CMR^;A
f:spätesten	0<FCYY
f:sq	ZK?MEZ
f:sr	P@FB7b
f:sra	/WLE5e
f:st	m7BC0P
f:staan	UBUV<T
f:staat	Y[(/_B
f:staff	9KKJ<j
f:stage	ALCMdD
f:stair	CK=L4p
f:stall	NXDFl-
f:stamp	aG^D3<
f:stand	'[BBCh
f:standard	FKhI>C
f:start	@9HWO^
f:state	<IXF@W
f:statement	;_EMIX
f:station	MIaK8R
f:stationnement	@G[LEK
f:stato	aJ<I>K
f:statt	6Q?@4j
f:statu	#;9G7~
f:stay	"C^G5e
f:std	@L?NIj
f:steht	LFSAi1
f:stellen	N;U@]H
f:stempel	@HeJ<@
f:step	ZM?JET
f:steuer	EM8LIf
f:still	LEm<G?
f:stilzwijgend	:YTCEM
f:stitch	kIFL:;
f:stop	QfQS)C
f:stopp	CH6GBp
f:stoppen	UaMIV4
f:stopt	aHaJH;
f:stor	<DHJBi
f:storage	JNBNEb
f:store	3[8Ka_
f:storniert	9B[I8[
f:strand	;JAL_O
f:street	8D0D=w
f:strom	]FcI3<
f:stroom	XC2=7n
f:studio	>U7I@h
f:su	>lJ6SF
f:sua	G^"7Oa
f:subs	LNJM?a
f:subscription	EC,eIU
f:succede	ADdFCA
f:sue	]EIDZ>
f:sufficient	Xh9LF4
f:suit	JC;KUa
f:suivant	MDVX<L
f:suivante	BYWX?B
f:sul	QjJ809
f:sulla	?BFV7a
f:sum	m@^G<2
f:summe	HABJIc
f:summer	aB[Q4G
f:summon	UO:N>a
f:sun	7B5DS]
f:sunday	]_MEZ3
f:suo	8^,U,n
f:supply	WM@G>^
f:sur	@]@GE_
f:surcharge	WLVM@Q
f:sure	UUCM]=
f:surgery	:GYKOQ
f:sus	<C^Q>N
f:suspend	]_CME;
f:swap	5=FI5u
f:swimm	ML@I>g
f:switch	2aT^5A
f:system	GE?[ZO
f:sábado	<J6X;i
f:sé	aKAL@R
f:séance	_D@KCP
f:séjour	aLKMMC
f:sì	=OeH5L
f:sí	.AU@:^
f:t	FTIK8_
f:t'embrasse	LLCNGb
f:ta	SPZ[/C
f:table	3G8A^X
f:tablet	FMBNaA
f:tacitamente	aDHG>H
f:tacite	6V8ABk
f:tacito	:KYD?P
f:tag	89O5eM
f:tage	0TLENb
f:tagen	JY7<RX
f:tags	8aHKd6
f:take	QF]eA@
f:taken	P@EVGW
f:taking	7LZZ[<
f:talk	:GX?.Z
f:taller	aGaU3C
f:también	=U@@^L
f:tan	DZ<MFW
f:tank	PISK6X
f:tanker	>K;K;k
f:tap	SG7GD_
f:taquilla	FLZ?IQ
f:tard	N<IQQU
f:tardar	3f5CBM
f:tarde	T?aTZ1
f:tarief	?K]D;T
f:tarif	9Ak98P
f:tarifa	BF5PFa
f:tariff	JJnMa+
f:tarjeta	HUM7RN
f:tasa	7@d_C1
f:tassa	CH?a;W
f:tasso	=H=]:c
f:taux	VV<MGV
f:tax	F7I;Va
f:taxe	XAO]Y9
f:te	6_G^/Y
f:tea	dCIBPA
f:teacher	HH4IaL
f:team	6=7?Kr
f:tear	+H@I>z
f:tegen	;BF:Sc
f:teilbetrag	U<=IAR
f:telefoon	HMEM/a
f:telephone	JFNH7]
f:telken	:[KG:W
f:tell	+^[HCQ
f:teléfono	SI[ZF;
f:temp	@WXLFJ
f:tempo	Q><F<g
f:temporada	>F5eWD
f:ten	aVT7M@
f:tenancy	:K<YT^
f:tenant	EANH8_
f:tenemo	BH[^S5
f:tener	Sa>Ji-
f:ter	1bCHYD
f:term	C[-DWc
f:terme	CE:E;p
f:termijn	RV5Z8R
f:termina	LTR?aA
f:terminal	MMDOHa
f:termine	HOZ<QH
f:terug	HWU8]?
f:test	YLeEK9
f:tevoren	FUPD;W
f:text	1:9GYn
f:th	IEKU=[
f:thank	Y;:ITQ
f:that	QEi_K/
f:that's	WEN:GR
f:their	XUUBY=
f:them	SPpT?/
f:then	mHr]5"
f:there	>I@KQd
f:there'll	?J>LEk
f:thereafter	nHTA;)
f:therefore	@M7J@s
f:these	9LV=T_
f:they	MLJe"U
f:they'll	SN]I<E
f:they're	JIR>XH
f:thing	=[2XWU
f:think	C5FBgN
f:thirty	AI[[O@
f:this	<GLP>h
f:those	cCLF.K
f:three	a;>@B[
f:thu	@G8Ii?
f:thui	9?>GfC
f:thursday	VCXC@Q
f:ti	;RNX(X
f:ticket	0<K8cR
f:tien	bXS:N:
f:tiene	=fC:[F
f:tienen	3a<Vi2
f:tijd	=<S=NZ
f:till	GSGB%e
f:time	FQ?SgE
f:timetable	IOCNHc
f:tin	dLaH99
f:tip	7I:b9^
f:title	[I;MCR
f:titre	Q:/<;e
f:titular	DG>EGg
f:toch	6ZE94^
f:today	0ZLCRU
f:todo	T>*RTY
f:together	Ya.I:a
f:toi	AHCKGf
f:toll	CN=NAo
f:tom	6@^I4T
f:ton	I>YB<W
f:too	bY]]*6
f:top	TQ=E?d
f:torna	<FbX6?
f:torneo	BKCK8m
f:tot	.]AYKV
f:totaal	6FHLLm
f:totale	AA2KEn
f:touch	AJ:MBk
f:tour	>IQIg:
f:tous	AG<C6r
f:tout	?*gPIG
f:toute	a>UE9P
f:towel	XL8KB]
f:town	YFRJ8V
f:traer	IL:Lp3
f:traiga	UDMIaC
f:train	K=e@=G
f:transfer	[--@&a
f:transferable	KLfMJ<
f:transferencia	r,2CAC
f:travaux	]H7H<U
f:travel	1EfGEI
f:tre	IB<AY_
f:treasurer	OF5DeA
f:treat	hH5C,[
f:treatment	INbNNA
f:tree	<GBJ1w
f:trente	_LXIH@
f:treppenhau	FM=JEe
f:tres	ZQ%5TZ
f:trial	HM<MYR
f:trimestre	K9T7+a
f:trip	]IbI;>
f:troi	[8P;[D
f:truck	NJBJ;a
f:try	RP,@>f
f:très	7VRW6X
f:trésor	iD=FE?
f:trésorier	:E<HGm
f:trésorière	[I>H>]
f:ttc	a9G>CP
f:tu	E@aB<Y
f:tua	DCDEQa
f:tues	KOHOHa
f:tuesday	R>1F9f
f:tuition	:LJNJi
f:tun	La>?Ca
f:tuo	=D4[-_
f:turno	:F2a1a
f:tussen	FEYK9Z
f:tutte	BLENGf
f:tutti	6GA];a
f:tutto	<RXF;W
f:tv	TJ>J5e
f:twee	JPZ?^A
f:twelve	?K^JTC
f:twice	-IAKai
f:two	%Ba@[Q
f:type	CIfLJ>
f:tyre	8JHJ=e
f:técnico	;Ka[U@
f:término	LL?NGf
f:título	7CBIaG
f:u	=OGR_Q
f:uhr	EQT@[G
f:uit	8TaQ#S
f:uiterlijk	?UWB4a
f:ultimo	IC9HBk
f:um	3NZCWK
f:un	HUWV^8
f:unas	HFBKaP
f:unbestimmte	BOLaF?
f:und	M?EM9c
f:under	aOQA@O
f:une	VGUBa<
f:unhappy	Y>DGCY
f:unica	NDa@_>
f:unit	??YTKN
f:unles	?=k>P>
f:uno	LaSCY<
f:unpaid	oU=E97
f:uns	b"Q+1V
f:unser	b<04aI
f:unsere	ZG1XUE
f:unter	SH=L>b
f:unterricht	SGF[1V
f:unterschrieben	ZH9KEa
f:until	VaB@MO
f:unverändert	?MALGg
f:updat	4_ZMKP
f:update	eDQI@<
f:upload	NKSNa7
f:ups	<K@LaI
f:upto	RM?ON_
f:us	5[]KSH
f:usa	KM_M=J
f:use	X]5AUL
f:used	:;<S9u
f:usted	NMJ4ZP
f:usual	UETJ<R
f:uur	I.?/iD
f:uw	_V>LCK
f:v	K:WDQN
f:vacacion	C^7D7X
f:vaccination	BI[Lm2
f:vacuna	_IAK9U
f:valable	DGLJEe
f:vale	2>aQe:
f:valid	R@>>Fc
f:valido	?H3BWa
f:valor	V@YG?I
f:valu	aNEL9X
f:value	YBaG8B
f:valuta	FECKIg
f:valve	NF3H;a
f:van	?HMJGa
f:vanaf	-OGf@T
f:vanno	QDaIED
f:vans	BM=[;_
f:vanzelf	B:e?CI
f:variable	CMiLB:
f:vas	B[YH?H
f:vast	7UaYT4
f:vaste	XDTY8G
f:vat	-7aD?M
f:vecchio	AL:DbI
f:veel	8A0XZZ
f:vehicl	>NaNGG
f:vehicle	4[h@<>
f:vence	JBSK<V
f:vencimiento	[EID3U
f:venerdì	@FJVTP
f:venir	QD:D^L
f:ventanilla	c9SLJG
f:verband	@A]E;G
f:verbrauch	;K8R@q
f:verbruik	GM=MGk
f:verbruikt	LN<KHf
f:verde	VC=?aM
f:verder	ETVC>O
f:verfällt	==JNNf
f:verleng	D=QEDX
f:verlengd	LUZ>WB
f:verlengen	>CvCX,
f:verlof	=D^MFJ
f:verloopt	AHAN>k
f:verlängern	?DaAa,
f:verlängert	@HUS3U
f:verlängerung	6BQZ8Z
f:vero	OXa@9J
f:versamento	c@KGDD
f:versare	9B?LBo
f:versato	YK3=]J
f:verschuldigd	>B@KHk
f:versement	a86X@E
f:verser	@F:D<n
f:versicherung	W]RNL=
f:version	TD@F=b
f:versé	6<aUFH
f:vertrag	S@HW/X
f:vertragsende	?R8D<k
f:vervallen	6JHNEm
f:vervalt	8AXC:W
f:verwacht	DH?J^J
f:verwarnungsgeld	JMENEf
f:very	<DcUDO
f:verzeker	YC>?XQ
f:verzekerd	CN;W>_
f:veuillez	K=SLNS
f:vez	LFhKG4
f:vi	;H4D>r
f:vidange	INKNJa
f:vielen	N@EITX
f:viene	>I5Y;i
f:vier	8G^99R
f:view	JXTK7W
f:vigente	>V8[NQ
f:virement	Z(=@SX
f:visa	E9aC:K
f:visit	78UDR]
f:visita	E7N;;i
f:vite	<WV?9Y
f:voce	UFXK@P
f:void	:Y[G>Y
f:voldaan	'XfFIV
f:voldoen	@@INMi
f:volgende	;QaG>U
f:volta	Ka8H6a
f:vom	6L&XR_
f:von	?TJKC^
f:vooraf	_?PLDH
f:voortgezet	LLgII<
f:voorwaarden	CD@X<c
f:vor	ZHX8NG
f:vorauszahlungen	B[@KGY
f:vorher	S>aP[8
f:vorstand	RKPC;a
f:vos	P_OL9O
f:vote	aKGM_9
f:votre	,gN7Na
f:vous	:UgIX=
f:vragen	8P;L?g
f:vriendelijke	A_BW;T
f:vrij	DC[Ia=
f:vrijdag	GL9Z;_
f:vuelta	:D?]=b
f:vuole	<eZDZ*
f:véhicule	=J:DbN
f:vóór	EI63V_
f:w	MJ^L?J
f:wage	_I<D=Q
f:wait	T;aC,O
f:waiv	PG=G=d
f:walk	9BWE]H
f:wall	aD8HDR
f:want	?Rd9:W
f:war	>HZKCW
f:warden	GLiNK7
f:warm	VH1aj1
f:warrant	gK:JE@
f:was	"JHC<~
f:wash	=JDK:o
f:wasser	?JaI]:
f:water	ID1I-{
f:way	KVXF6R
f:we	L>WSYF
f:we'd	<AU=O^
f:we'll	FJAY?f
f:we're	ST??CX
f:we've	K>3AdX
f:wear	aHBDJO
f:website	q8T;?:
f:wed	AD:K7s
f:wednesday	@MGMR^
f:week	8?VLIa
f:weekday	Va@M@J
f:weekend	Q@Y>5U
f:weekly	FM>NbE
f:weg	FPn25@
f:wegen	GG5]A[
f:weil	?CQB]H
f:weiter	22ee*9
f:weitere	jE3U;W
f:weiteren	dR@AH<
f:weken	^?a=JF
f:wel	U>;S8a
f:welcome	=VRE2c
f:weld	TMFO>T
f:well	F2DCTc
f:wenn	QDM=WQ
f:went	:K<[Aj
f:wer	a8HMn(
f:werden	RSC5:a
f:were	BB<DTa
f:werkdagen	aG_E<@
f:werkstatt	hDZD>/
f:wet	UISE>S
f:weten	;QZ;LP
f:what	XPQTQ@
f:what's	aa=D=H
f:whatever	LEl<8A
f:whatsapp	d>SH>A
f:when	W5BFUT
f:whenever	<M=ADl
f:where	1@HY6b
f:whether	LGSJa?
f:which	?PiSH?
f:while	IAdBDH
f:white	6KDCfH
f:who	]>LX*S
f:whole	RFBeKF
f:whom	@I;MCj
f:whose	JI@KaI
f:why	7ZSG:O
f:widerspruch	aG@CFH
f:wie	9NDL^W
f:wieder	F:[RUB
f:wij	QcF'@U
f:wil	b?f?83
f:will	a>R?HN
f:wilt	A5^BQM
f:window	2?<F5x
f:windscreen	KLiML7
f:winter	WGET6W
f:wird	8HHDcT
f:wish	O=LXWJ
f:withdraw	[@RHEL
f:withdrawal	;H>a^R
f:withdrawn	=NJOMf
f:within	B@TN;c
f:without	X9g6]5
f:wo	CI:G_G
f:wochen	;5ZQKR
f:wollen	RAWI;R
f:won't	F@X3AY
f:woning	@SJHXV
f:word	[E4HZS
f:worden	B;a?ZH
f:wordt	HJaC5R
f:work	,NOJUb
f:worldwide	@LZMFK
f:worth	;JZI8W
f:would	KMa>YA
f:writ	0aaEJM
f:write	^I=DQQ
f:written	5ENHZa
f:wrong	DCCF9h
f:wunsch	>GFG:c
f:wurde	:EM<5a
f:während	FI?KYR
f:x	I@"EVd
f:xx	Z?=BYO
f:xxx	_C>JYB
f:y	RG:SUQ
f:ya	^U?a;A
f:yard	aF7ZUC
f:year	5NJaD[
f:year's	=Cd@CI
f:yearly	HLAMHf
f:yes	JCfAa4
f:yo	=BCEaL
f:you	;MQHJa
f:you'd	+VeM^=
f:you'll	)7iRaC
f:you're	_FHb6E
f:you've	9=UW/]
f:your	>GJN]W
f:yourself	T>>K[O
f:zaal	CH:[[E
f:zahlbar	Y9[F9N
f:zahlen	.ZM@8_
f:zahlschein	VD@FBU
f:zahlung	N66C>_
f:ze	JAS?RM
f:zegt	Ea?KAW
f:zeit	4LC]WU
f:zelf	KWA?PQ
f:zes	[?ER,Z
f:zet	]B8<YH
f:zetten	cHXB;C
f:ziekenfond	5D3K7x
f:zij	RDbN;G
f:zijn	=OHVbA
f:zin	DgTKD7
f:zinsen	>G^]?@
f:zit	R?HbS7
f:zo	7E[>:a
f:zoal	]I@HKZ
f:zolang	GDHNHc
f:zondag	TLaICA
f:zonder	Z?]9a7
f:zone	=HjJ;<
f:zu	ZcJGJ:
f:zur	@VMHMX
f:zurück	ZF3JB]
f:zusätzlich	<L@^F[
f:zutritt	<a@H;g
f:zuvor	FKT@DY
f:zwei	3@YBZM
f:zł	^=@C7G
f:{x}	IKBHJo
f:¤	RMPDCa
f:ª	LVWC8I
f:º	Sa3?)R
f:ça	=VLa1M
f:è	LKHU@W
f:échéance	MX>HPS
f:été	4BQCPY
f:één	?RVD?V
f:última	SB:CZO
f:último	[3_E<H
f:über	NC;V;g
f:überweisen	Z^1=KD
f:überweisung	e1=F>I
f:übrigen	P[R^b+
ff:! !	PD[<c<
ff:# !	4?RE>k
ff:# #	dZ2?=R
ff:# %	]B_?:H
ff:# .	KQL?QS
ff:# :	MD3Br=
ff:# a	8?GY>j
ff:# account	JE?FEb
ff:# al	PCaQ6D
ff:# am	[C"ZaH
ff:# an	gB<EJO
ff:# and	ER=AhI
ff:# anni	[H;H@Y
ff:# appli	iMCNF>
ff:# auto	FF6MbE
ff:# años	4>D=Ya
ff:# b	]?WIAI
ff:# bis	AOdX0=
ff:# by	P@EKMY
ff:# c	R?XD4U
ff:# cash	TK9Nc@
ff:# cent	MDgH@;
ff:# clos	dI<LBM
ff:# cm	AIDH8l
ff:# come	EM6g?H
ff:# cr	HKMOLa
ff:# d	[L>I@R
ff:# dagen	8V[?GJ
ff:# day	BJ@M;k
ff:# days	0Uea8I
ff:# de	WaW_78
ff:# del	XQ@D<Z
ff:# deposit	3G4LU]
ff:# di	?HAL]K
ff:# du	C[4a?N
ff:# due	dIYK==
ff:# días	4-XR_I
ff:# e	]/J=,S
ff:# each	aADN8J
ff:# en	bAJ?6I
ff:# entro	a@GLCM
ff:# eur	M6P9>a
ff:# f	XG<I]E
ff:# fee	bHULC>
ff:# first	DG=MS^
ff:# for	F9LVaE
ff:# from	8E=J@q
ff:# gb	=Tm?@<
ff:# giorni	N_[T>=
ff:# go	aMFOMC
ff:# goes	HNENJa
ff:# gst	INDN?d
ff:# has	ML2IWZ
ff:# heur	bG<KEG
ff:# hora	3]@C)_
ff:# hour	YDUIT@
ff:# hrs	7H7KAv
ff:# if	LJ2J=l
ff:# in	&=Sa%a
ff:# instead	FNi?E;
ff:# is	WCSEa@
ff:# iva	>?UGaG
ff:# jaar	F=.9St
ff:# jahre	PHIF7c
ff:# jour	4TJRYO
ff:# k	?G7KEo
ff:# katja	DKGNk6
ff:# kg	+9eBMK
ff:# kl	JIENIa
ff:# km	0:OBj<
ff:# kr	n3'<*:
ff:# ksh	eI?MI?
ff:# kwh	EH"I9~
ff:# kč	_<:?2I
ff:# l	RAFI5Z
ff:# left	7J9CCq
ff:# m	Q>_C"V
ff:# maanden	@A[C8P
ff:# mese	X1KU.K
ff:# mesi	B4:c-h
ff:# mile	9FQKKU
ff:# minut	:G:K[Q
ff:# mois	:<D^>[
ff:# monate	;LEX5a
ff:# month	,aP8OX
ff:# more	gA_ME7
ff:# must	eJBZ9D
ff:# nd	WW>I:L
ff:# night	@E6BW[
ff:# no	>>UGAU
ff:# noch	FK@NGk
ff:# nr	DK=LWS
ff:# of	Z@GF9V
ff:# oltre	EK>JRa
ff:# on	aWKUX6
ff:# op	S3HNMS
ff:# open	SI:K^G
ff:# or	6>HG2k
ff:# over	<LAIIj
ff:# p	C:Z>NL
ff:# paid	,IbKTQ
ff:# parte	=X<MDY
ff:# people	LOMOCa
ff:# per	M>sK59
ff:# plus	8IfACI
ff:# pm	0HBGZZ
ff:# r	6EWKAW
ff:# rate	CKENKe
ff:# receiv	;I8L_c
ff:# smc	LM@NK_
ff:# so	VKYK<G
ff:# st	g:NKFD
ff:# std	@L?NIj
ff:# steht	GMFJaB
ff:# t	>G8J?q
ff:# tage	0TME6i
ff:# tagen	JY7<RX
ff:# tax	DN@OBk
ff:# te	7[8HD^
ff:# th	IEKU=[
ff:# the	SJeKa.
ff:# this	;LMKUd
ff:# to	S:UA>T
ff:# total	CLBM?m
ff:# u	5>OCXR
ff:# und	@QBJVS
ff:# uur	J.A1jB
ff:# van	>C7Z9g
ff:# vat	7BjII7
ff:# visit	;F]MIM
ff:# we	KLBNEa
ff:# week	7IVKUS
ff:# which	=aDa8N
ff:# will	0Z4JQc
ff:# with	9EQK9g
ff:# wochen	DKlC?8
ff:# work	=EPHBe
ff:# x	AB3HNg
ff:# xxx	=NIOMh
ff:# y	4=a[+M
ff:# year	@LP<PY
ff:# zł	^=@C7G
ff:# {x}	h]]DT'
ff:# ¤	aVLA9S
ff:# ª	NWVE;F
ff:# º	R]=A-M
ff:# à	<H@FVa
ff:% #	3?FB6j
ff:% .	HOc66N
ff:% and	ZLaMH;
ff:% by	cOLON>
ff:% fino	CIDK@k
ff:% of	eGVL@;
ff:% off	pCGK59
ff:% p	eGBML=
ff:% per	bK9JJH
ff:% skonto	aHHKBF
ff:% ¤	<L4MLr
ff:. #	N@UI=W
ff:. .	=BBLAi
ff:. gracia	a@=GAO
ff:. van	AM>LHj
ff:. ¤	>Aaa(P
ff:: #	?RTEeC
ff:: bis	KZ>KEX
ff:: de	;A)]*k
ff:: dr	FJ?M=m
ff:: du	=B^LBN
ff:: el	Hb<T4P
ff:: il	Ya:BD@
ff:: ja	ALaK@B
ff:: la	O?gCDB
ff:: le	>XW]B?
ff:: m	JIBKAd
ff:: mise	HMHONa
ff:: mme	BNINLc
ff:: mrs	@MHNHg
ff:: n	GJcEGA
ff:: nil	2CKNMq
ff:: no	S;gG=B
ff:: non	@?cE[<
ff:: none	=H>MGl
ff:: on	IFFCAd
ff:: paid	aHCL<L
ff:: please	7LB?V[
ff:: r	=UCH?]
ff:: rose	7MGMNu
ff:: rs	<J]KGR
ff:: se	=V]KAG
ff:: see	bECMAH
ff:: t	AbFM?G
ff:: the	eCJD6B
ff:: un	FRZT?E
ff:: uw	7?VWBY
ff:: votre	FK;L[T
ff:: yes	bK[MK>
ff:: you	UB9K_E
ff:: your	IK<MWX
ff:: {x}	VH1KGa
ff:: ¤	T9hGS;
ff:; de	B?OD:e
ff:; it	ALQLIa
ff:; la	EDR;ST
ff:; no	aHQLIC
ff:; the	WM:N_T
ff:a #	GTVR)W
ff:a .	^9^B6?
ff:a :	HK>L8m
ff:a bill	==_I;Y
ff:a c	;C?JFi
ff:a check	8@THj3
ff:a copy	SXMH8Q
ff:a day	.>RBaM
ff:a fee	VN_O]9
ff:a free	PL7I9g
ff:a head	?MFM?h
ff:a la	[3cGK<
ff:a las	0c[B^5
ff:a late	eJGMI@
ff:a look	@LjG:?
ff:a m	DIbKZ=
ff:a member	aJIZ1P
ff:a metà	=E8a=T
ff:a month	QOUW2K
ff:a más	2j3@AJ
ff:a mí	g;9GHK
ff:a new	26w@E<
ff:a pagar	@AJNLf
ff:a partir	M3bUX9
ff:a payment	HY6MZR
ff:a penalty	eKL[92
ff:a prepayment	aL:K;]
ff:a quarter	HDQ@G[
ff:a questa	FH?L9l
ff:a second	dK?MIX
ff:a ser	FLiF@9
ff:a short	@LMJQX
ff:a su	*AY=QX
ff:a sunday	Xb@KE7
ff:a suo	L[>IDL
ff:a table	>KDJaC
ff:a tempo	GKAKKa
ff:a thing	;<NIEg
ff:a time	QH=JVY
ff:a tu	]IUC@C
ff:a un	;EFBQe
ff:a versare	DHBMEd
ff:a very	@K>Y@a
ff:a wait	4KbHAO
ff:a warrant	gK:JE@
ff:a week	3B;H:v
ff:a year	5AHb1Y
ff:a {x}	7=9G?t
ff:a ¤	YTP[W8
ff:a été	AI4IWf
ff:aan de	JP3=cH
ff:aan vast	:HGY[A
ff:aanslagnummer #	DLFNHe
ff:ab #	KW6EYM
ff:ab .	9=L^]U
ff:ab dem	PHaMAC
ff:ab {x}	1?S<Ic
ff:abgebucht .	:a>JHa
ff:ablauf :	EIGM;k
ff:ablauf {x}	HJFM2r
ff:able to	aIWA8H
ff:ablesung der	EJBKFe
ff:abone dicha	FHIMKb
ff:abonnement #	JMDNMa
ff:abono saldo	ILEILc
ff:about it	PY>LAT
ff:about the	1L>EGw
ff:about your	?MGHSX
ff:about {x}	:J6L=t
ff:about ¤	DJjLL9
ff:abre el	eJALD@
ff:account #	X[EKC<
ff:account .	F_UF@H
ff:account is	1E7MBw
ff:account no	?MJOOe
ff:account on	5WLI;f
ff:add ¤	[^CKJ?
ff:addebito diretto	Fc-ACT
ff:addebito in	>]YDCQ
ff:addebito sdd	>ZVKJL
ff:added .	aOKNMB
ff:af op	@<5COg
ff:after #	B^39F_
ff:after .	fCMGT9
ff:after due	gONNL:
ff:after easter	MYdIC5
ff:after that	V?acN*
ff:after the	RFA]7W
ff:after {x}	Z@FA3[
ff:again .	TAaE,O
ff:again before	=_eNF5
ff:again by	5@ELKm
ff:agréer madame	BH?SE]
ff:agréer monsieur	ULXB[>
ff:ah y	@IQSaD
ff:ahead .	;EUH<f
ff:al banco	8aXa?7
ff:al día	3@H>aM
ff:al mes	FMkJD6
ff:al mese	6Wf?8?
ff:al {x}	6PLRSV
ff:all .	aLVA[;
ff:all at	]H=D7P
ff:all day	ELIJ9i
ff:all paid	;MBM@k
ff:all the	VI2X4Z
ff:alle #	H9ODMZ
ff:allo sportello	TYVKH<
ff:allzeit gute	GKG?=g
ff:already paid	gKHNIA
ff:als u	Y@QF>O
ff:also bis	@ECJ<o
ff:altri #	GM<dN8
ff:altro anno	FGYW@H
ff:alway .	LLVG@R
ff:am #	DZ;LAa
ff:am .	QJ<]ZA
ff:am :	EMFL@l
ff:am on	AEHNEg
ff:amount due	a?KDRI
ff:amount paid	eNYOM;
ff:amount ¤	=<)H1r
ff:an #	GKBJHc
ff:an .	aLMa3K
ff:an account	a@^KE=
ff:an den	DL>KXN
ff:an die	V?SR7S
ff:an extra	<G[MFS
ff:an hour	:J8J:s
ff:an offence	?MXLa?
ff:anche a	SFNF>Y
ff:and #	X?3Ck8
ff:and a	^FPTV:
ff:and all	[L8MIa
ff:and bring	9K]L9V
ff:and cost	aN;GQJ
ff:and get	?JCL?g
ff:and go	ELAFXa
ff:and i'll	RK=KIa
ff:and includ	DK;L<i
ff:and is	XI8IVU
ff:and it	?HYD3a
ff:and it's	OHba>3
ff:and jab	FOIOMa
ff:and may	aFM_C8
ff:and no	RFa@Z=
ff:and noth	9K9JFq
ff:and pay	:FWI>]
ff:and return	UD6I9]
ff:and send	EHeNFF
ff:and the	Y>IIDX
ff:and then	Ea>C[K
ff:and there's	AI=[<^
ff:and we'll	XQKW0Q
ff:and will	1XQG3d
ff:and you	XAY5+Y
ff:and you'd	?MTWAM
ff:and you'll	?HRCXL
ff:and your	C@aE[D
ff:and {x}	LW3I9e
ff:and ¤	dM@c?4
ff:anni .	IKd><L
ff:anno .	7CSSXH
ff:annual #	sFNOO-
ff:annual rent	IMaMHE
ff:another #	A_aNN8
ff:another year	:M]S<E
ff:another ¤	jNOOO7
ff:ans .	>H=IPa
ff:ante .	=?c;XF
ff:ante de	b55E^D
ff:ante del	V??OXL
ff:anterior ¤	AIDNMh
ff:antrag auf	KKbMFB
ff:any more	GL9KIk
ff:anyth .	A;1ICx
ff:app .	=SAFXV
ff:app or	5ATLJk
ff:appli for	BN>OEg
ff:apply .	:K8_Va
ff:apply for	FIAG7h
ff:aprè .	LHJMLa
ff:aprè la	[[bEG2
ff:aprè on	_F;B>S
ff:are .	]C4D;k
ff:are clos	QMaCW8
ff:are free	3GNE6f
ff:are no	:IPIFf
ff:are not	cWJ?N?
ff:are request	SZTLZ<
ff:are to	?MANaH
ff:around {x}	5IYLBa
ff:arriv {x}	ALDL@j
ff:art .	(2IVUX
ff:artikel #	<>9UaP
ff:as a	2H5ZV_
ff:as agre	AN>ONg
ff:as before	KN1MJp
ff:as it	>N?L_S
ff:as reference	hJINI:
ff:as the	aBMV;D
ff:as usual	TH<L?[
ff:as we	AOiNA=
ff:as well	T?<K:f
ff:as you	UC7CNh
ff:ash wednesday	LONOAa
ff:ask for	RA@CVR
ff:ask us	?a<LHX
ff:asked for	EH<J[X
ff:asunto :	AE9K:t
ff:así que	a@]KEB
ff:at #	MP5OeF
ff:at a	PAKI@[
ff:at home	CI9LTZ
ff:at least	DQNJ@X
ff:at no	_NYL@;
ff:at noon	<McN?I
ff:at once	QG9G[Q
ff:at present	@BVLCV
ff:at your	[CSD5K
ff:at {x}	ZK<KFP
ff:at ¤	X?BDTU
ff:attach .	_A>LIH
ff:au delà	cD_Q69
ff:au lieu	EOEJCa
ff:au moin	HD[Ie6
ff:au même	HKMZ>W
ff:au plus	O<J>I^
ff:au tarif	MLkKK5
ff:au {x}	Oa=99Z
ff:aucune démarche	?B@JIi
ff:auf #	>haEW4
ff:auf dem	Y>TEHK
ff:auf den	JDME7a
ff:auf unbestimmte	BOLaF?
ff:auf verlängerung	MObNI@
ff:aura lieu	^CTI;H
ff:aus .	;9E94j
ff:australia day	KNBNFd
ff:auto renew	=C^H<K
ff:automatico .	:aXK]<
ff:automatische incasso	8m7FGA
ff:autopay is	H>KON^
ff:avant le	?_:@_K
ff:avec le	a<[KF?
ff:aviso de	RaJZF5
ff:away .	]DYHT<
ff:año .	7ACh7I
ff:años .	5AP8^Q
ff:b #	QROF<V
ff:b .	5?WS0S
ff:back .	V@a[0=
ff:back by	aYT>4J
ff:back for	CM[C4c
ff:back from	<MTK7_
ff:back in	FJXL:V
ff:back on	XJ7G8[
ff:back to	D>7BQh
ff:back with	YJ]J9H
ff:back ¤	KN=OMe
ff:balance :	:G5NMr
ff:balance nil	8DGMDi
ff:balance of	iH<MDB
ff:balance on	7ILKaI
ff:balance ¤	JA4KDe
ff:banco el	@?HKLj
ff:bank .	e7]H=@
ff:bank account	LX7KBa
ff:bank by	FNLOMa
ff:bank holiday	C[FLb=
ff:bank transfer	Z?LKHM
ff:base #	BL;MFo
ff:basic #	8JHNNg
ff:be #	k8:G>D
ff:be able	_JQA9Q
ff:be at	XM>LAZ
ff:be back	MKVH.^
ff:be carri	ELWK[:
ff:be charg	MDZH@P
ff:be collect	DZTL7W
ff:be credit	7L>ODq
ff:be given	8NfKBJ
ff:be held	_M>L:L
ff:be in	LE3TbK
ff:be issu	aL>NET
ff:be lodg	]JUK@K
ff:be made	0>[LFe
ff:be off	CN@[9a
ff:be offer	YNaMA>
ff:be on	7J8GcM
ff:be paid	_BSKa7
ff:be put	aLTMX@
ff:be refund	BL?a:^
ff:be renew	AT^AZ>
ff:be seen	;JNIaI
ff:be sent	[aCM;I
ff:be there	@G;KZP
ff:be used	BJ>NEk
ff:be with	+GCM6~
ff:because of	AEDLFh
ff:because the	;M__IA
ff:because you	=@ZFGP
ff:bedrag :	BN:KaK
ff:bedrag ¤	T>?C8X
ff:been paid	YN6MFa
ff:before .	V=AG7a
ff:before departure	:E>L^L
ff:before it	@KaIWF
ff:before that	PIyJ=%
ff:before then	TCZ?1M
ff:before we	8FOL:g
ff:before {x}	BX8D;i
ff:begin on	JN]L>J
ff:begin {x}	qB5IGH
ff:beginn {x}	SK@MIY
ff:behind .	[^HNL<
ff:behind the	NH;HZP
ff:bei der	XB8BHa
ff:bei uns	K<R:Ca
ff:beitrag #	aCaD;8
ff:bellen .	j?RJJ9
ff:benefit ¤	CJ<NJk
ff:bent u	P;MEbA
ff:besoin de	CHPY:^
ff:beste meneer	<F>LDl
ff:besten dank	@NJOKd
ff:betaal je	@HVb@5
ff:betaald .	FK7EZV
ff:betaalt u	K9=DXa
ff:betaalwijze automatische	9f@MN>
ff:betalen .	[C;F2e
ff:betalen :	DEINMf
ff:betalen ¤	EGHOHg
ff:betrag #	5DBKIp
ff:betrag eur	qDGLI1
ff:betreft :	@C4I=z
ff:beträgt #	DL]?UG
ff:between #	4F8HgC
ff:between {x}	;_FLEV
ff:bezwaar maken	dEHI@L
ff:bien à	KC/?Va
ff:bij .	cL;?<I
ff:bij de	^<K:_?
ff:bij ons	OA<IAf
ff:bill .	Y28FLW
ff:bill for	HJ@LKg
ff:bill to	9a=IAV
ff:bill will	:K]OOU
ff:bill ¤	da8GG;
ff:binnen de	GI@M_G
ff:bis #	@MVXEL
ff:bis :	MJ9MMh
ff:bis dahin	h@MLB?
ff:bis spätesten	NMENKb
ff:bis zum	KQ8^.[
ff:bis {x}	=UR8XO
ff:bitte bis	U98CTZ
ff:bitte die	CX7IYO
ff:bitte nicht	?^9J?Y
ff:bitte überweisen	eJ9I@A
ff:blanket and	FOIOMa
ff:bleiben sie	@JRWDP
ff:bleibt die	W_HJK<
ff:bloccato fino	EEeKZ@
ff:book .	=I>KbQ
ff:book before	@M9L^a
ff:book by	DJFN:r
ff:both time	>HGNKi
ff:bought {x}	DLDNJg
ff:box #	1F5HC{
ff:brauchen nicht	5gULH;
ff:bring a	h[.Y;J
ff:bring glov	GMJLd@
ff:bring it	8JVLA_
ff:bring the	<CB>Og
ff:bring this	1BMC[M
ff:bring your	E9aEFT
ff:british gas	c]NJI1
ff:brutto #	KLENKa
ff:buchen wir	8B9AFp
ff:buiten .	;F;HWV
ff:bulletin qr	g@?IF<
ff:but the	@LWNa<
ff:by #	<BCJcM
ff:by a	SL^@X<
ff:by bank	aJMMIE
ff:by card	c6@M:S
ff:by cheque	aIXLE@
ff:by direct	T2:JHh
ff:by email	?MKNKc
ff:by friday	eM_MF4
ff:by giving	IMcML@
ff:by itself	:<IGAa
ff:by our	=LZNIa
ff:by phone	RAQG9X
ff:by the	<QUDMX
ff:by then	uCb?A"
ff:by you	]BAN:]
ff:by {x}	GP7FMg
ff:c #	AbAG5X
ff:c .	C=ZB;Y
ff:c c	Jd=DHD
ff:c ¤	GO@OId
ff:c'est #	HIZNa@
ff:caduca :	FMEOEg
ff:call .	HFXL;U
ff:call to	TB-K]P
ff:call us	_VTDQ=
ff:can be	-ac7TL
ff:can do	CEaI@O
ff:can keep	8JAOLi
ff:can leave	G=RM_E
ff:can pay	lECN==
ff:can take	[KED;_
ff:can you	U?<L8[
ff:can't be	2DWXc4
ff:can't come	;H;McJ
ff:can't do	VEZJ<Q
ff:can't make	?I9LLd
ff:can't manage	^F>MFO
ff:cancel .	@h;BX8
ff:cancel by	GZFHe9
ff:cancel with	MJ@ILb
ff:cancel your	JMVN^?
ff:cancell .	kF1AJ@
ff:cancell on	9AFNKi
ff:canone #	@GZMFN
ff:card .	a6K?9Q
ff:card :	e^DGF2
ff:card and	JEaF9I
ff:card ending	C;LZZI
ff:card on	4<XG:i
ff:card or	cAaK:9
ff:card you	=]7G:m
ff:cargará en	CG?IJh
ff:cargo abono	ILEILc
ff:carnevale :	YKJMa;
ff:carri on	_;B7G^
ff:carri over	;GNJYU
ff:carry on	FBba<>
ff:carte le	JLP_F@
ff:cas de	@UM@4]
ff:case .	ML>NKc
ff:cash .	bFC;SF
ff:cash in	KYZKI>
ff:cash or	VH:KQS
ff:caso di	a[DD>D
ff:ce délai	K?Qa_2
ff:ce jour	FIBZ>V
ff:cent .	?JPLA_
ff:certificate is	<KOJXR
ff:certify that	DJ;KDn
ff:cette date	RAW[7?
ff:chang .	ELaMIF
ff:change .	YAFM@S
ff:change the	6MNNGi
ff:charg #	[M>MEN
ff:charg {x}	IMeON<
ff:charg ¤	QGPK?X
ff:charge #	2aJ>4V
ff:charge .	-:OA]W
ff:charge and	bDTa=>
ff:charge for	RI@MHb
ff:charge of	^KEK?O
ff:charge rise	eMOOO>
ff:charge {x}	_LZNM<
ff:charge ¤	18HF9j
ff:che il	<GREg:
ff:che si	DKOL3h
ff:check #	8HILHj
ff:check .	dGDG<K
ff:check in	@I=Lc@
ff:check to	;FUK^J
ff:check up	JF=KaC
ff:chequ to	oIJMH3
ff:chi non	VVeGX.
ff:choose a	LMiMM6
ff:chèque à	^IDJb;
ff:chère cliente	KJDMIa
ff:chère madame	FMHNKb
ff:ci scusiamo	<ITLJb
ff:clas :	dF;KAD
ff:clear .	eI>L=L
ff:clear fund	;J<MUe
ff:client #	KMENJa
ff:cliente #	@b9KFK
ff:cliente :	:?[F@S
ff:clos #	<HBL8n
ff:clos balance	HOCNKe
ff:clos for	RG:J7a
ff:clos on	RGAJh6
ff:clos {x}	m9ZFO2
ff:code #	eHBLA>
ff:collect from	=?^CBO
ff:collect ¤	XJ>NLa
ff:come and	?IAEHf
ff:come back	8HXFYF
ff:come da	cDTJ==
ff:come in	aNNMi0
ff:come off	SCPf<<
ff:come on	<LTK8e
ff:come out	LI3J<m
ff:come prima	?D8>8l
ff:come sempre	EC:HCk
ff:come to	VY@I5T
ff:como muy	AEgFHA
ff:compte .	=BNLGf
ff:con #	QMXU5F
ff:con el	P8_DNH
ff:con i	UE9FcA
ff:con il	M=KGYS
ff:con la	@aYKS?
ff:con normalidad	LLBLGe
ff:con nosotro	UL1aJY
ff:con preavviso	DKKLBa
ff:con tarjeta	FT,E<e
ff:con un	7Da@ZC
ff:concepto cargo	ILEILc
ff:concerne :	HLGNKc
ff:confirm that	EM@LKb
ff:consumo #	GL<MIe
ff:consumption #	INHOJc
ff:copy of	:aOLBS
ff:cordiali saluti	4>T]YD
ff:cosa succede	ADdFCA
ff:cost .	D>ZLHb
ff:cost noth	6I6_RV
ff:cost you	[UOZE9
ff:cost ¤	GQ-QXa
ff:could you	aC>M>O
ff:cover ends	dLHOJE
ff:credit on	:N=LBi
ff:credit to	9M?OEo
ff:cuenta de	a*4I<a
ff:cuota #	l68A>J
ff:d #	HM=N>l
ff:d .	OG3I9b
ff:d'ici le	<G3ITZ
ff:d'un an	ABaKFM
ff:da .	]LCIX@
ff:da noi	QVZC>F
ff:da pagare	ZB<KB[
ff:da solo	CF[I8a
ff:daarna gaat	^Id@?0
ff:dagteken .	^IHI@Q
ff:dal {x}	<EFPId
ff:dan ?	>=kG<8
ff:dan niet	>BaEe/
ff:danach ist	ENQ^C@
ff:danach verlängert	@ENWCQ
ff:dank !	t/6IE0
ff:dankend erhalten	>AGJAh
ff:dann #	UDY<BO
ff:dans les	9KDLGk
ff:dans votre	=YTH>U
ff:das geld	TF<JB]
ff:dat kan	=I>L-e
ff:dat u	_<PROC
ff:date .	RE^Ca9
ff:date :	LC<FaL
ff:date for	7LCJXU
ff:date of	NJCI8d
ff:date payable	CKNNNa
ff:date {x}	1:9GSw
ff:dated {x}	LK3IAn
ff:day .	>ZF]a;
ff:day :	ULGH@Y
ff:day after	HKjI?B
ff:day and	EBXG4X
ff:day before	KMFNBc
ff:day for	SIQH:[
ff:day is	EKBNDf
ff:day of	EGIL>a
ff:day to	T?aJEH
ff:day weekend	aCHKAI
ff:day {x}	<EMG3e
ff:days .	>[V_2M
ff:days after	XJ@Y@U
ff:days and	9FUIYQ
ff:days before	>?JJ;c
ff:days beforehand	JSbDKB
ff:days notice	:Sd[?=
ff:days of	OBSaJG
ff:days so	]L9GT[
ff:days written	@L?J^a
ff:days ¤	YE2M;e
ff:de #	Ad>ZLN
ff:de ahí	@Ja[A;
ff:de anticipación	CFcJGC
ff:de app	c<ZH'L
ff:de baja	K]D>7T
ff:de clas	^@:HCO
ff:de cobranza	]G9C8Z
ff:de cuenta	hCCEA:
ff:de dagteken	^IHI@Q
ff:de deux	ILMLCa
ff:de devolución	B9_KGP
ff:de eerste	dCW?:>
ff:de enero	7F6@Bq
ff:de ese	PCRU;O
ff:de garantía	[]8FYB
ff:de huur	FEOH?a
ff:de la	P7MTLS
ff:de lo	fI:Aa4
ff:de los	;E_Aa<
ff:de navidad	]@EKER
ff:de no	aEI>e2
ff:de nous	?_GH?V
ff:de nuevo	bEPE;J
ff:de pago	Od?C@G
ff:de plus	DI<TEb
ff:de printemp	>H[JZD
ff:de siempre	3ATG?]
ff:de su	Z;aD:F
ff:de usted	HILFh;
ff:de versement	aF@[CC
ff:de verser	?KEKFg
ff:de votre	AW[L:P
ff:de vous	?[RYa,
ff:de ¤	Y=jAB4
ff:dear mr	/<GD9l
ff:dear mrs	@J:JDm
ff:dear ms	FKCLHa
ff:dear parent	CLBLCi
ff:debe haber	LNINk4
ff:debit .	NCHNEa
ff:debit so	V;EKIZ
ff:del #	aSVM7<
ff:del condominio	h?DJA9
ff:del {x}	LLL>Fa
ff:delinquent after	pJMNO2
ff:delivery to	aOPOP?
ff:dem {x}	FAZJ8T
ff:demeure de	?HINKf
ff:den antrag	LMdMH?
ff:den betrag	D=T[A[
ff:den vertrag	fK?ECB
ff:den {x}	@JhKI@
ff:denken sie	8^EO=R
ff:departure .	:E>L^L
ff:deposit of	;J>M_K
ff:deposit ¤	5HNM<f
ff:depui le	WY>JBO
ff:der beitrag	Z?2BCY
ff:der betrag	j?TKJ5
ff:der unterricht	CIMa7V
ff:der vertrag	4COa9S
ff:desde el	ZDEX0N
ff:despué de	GYW[E;
ff:deux ans	HH?KGg
ff:deux mois	C[e=9?
ff:deve fare	@[F?<a
ff:devengado #	GM<MFh
ff:devolución #	C:_KGO
ff:deze brief	UEP:VM
ff:di #	V:<>L]
ff:di non	<F9aXT
ff:di preavviso	@Fq@9<
ff:di via	@G>F4k
ff:di {x}	;C=DZN
ff:di ¤	6DHA^M
ff:dice nada	B@aU?K
ff:dicha cantidad	FHHMIc
ff:did you	FJVNa@
ff:die #	Ba=VGN
ff:die beträge	bJCLG@
ff:die dag	KGeJY6
ff:die erste	HINE<_
ff:die planung	GMFJaB
ff:die rechnung	?>XKBa
ff:dieci anni	LLEICd
ff:diez días	HIaKIF
ff:dikke kus	DL?F[M
ff:direct debit	<s+R5R
ff:direct deposit	EJDNKb
ff:discount ¤	>G<NMk
ff:disdetta :	IJfDK?
ff:distinti saluti	TLd;C;
ff:dit bedrag	CHJNMc
ff:dit jaar	EV>DBa
ff:dix ans	SE=H>a
ff:do .	Z*HFC[
ff:do a	<=OKId
ff:do anyth	5QAECg
ff:do it	XEdI>?
ff:do not	%JC;Rs
ff:do noth	:GeY<A
ff:do the	ZHR]9<
ff:do {x}	4=5aH[
ff:doen .	>=:KJn
ff:doen ?	DFFLFd
ff:does not	3=_^4X
ff:domiciliación bancaria	5hPHL9
ff:domiciliado en	8hLMJ9
ff:don't have	2]K@PW
ff:don't hear	MMUaJ3
ff:don't need	5B@H8n
ff:don't want	^I6I]A
ff:donderdag {x}	GLBI5l
ff:done !	<NDJR_
ff:done .	ZL6E^M
ff:door .	Q71ZM^
ff:dopo la	dH<YY3
ff:dos mese	;AHUXR
ff:dossier #	;@;LGn
ff:douze mois	FFPW@T
ff:down .	;MdMEH
ff:dr .	7GBG5v
ff:drei monate	HEa=BN
ff:drie maanden	8Va;5J
ff:driver :	aMKMEE
ff:driver will	@MBOHf
ff:du code	H]?KIO
ff:du trésor	aLLLHB
ff:du {x}	VEIV7U
ff:due .	UF6j>?
ff:due :	CGJH@j
ff:due by	5JINKp
ff:due date	6BTI^Q
ff:due for	=K=M>p
ff:due giorni	DL7DXY
ff:due mesi	_AZ@5@
ff:due {x}	d;5ETF
ff:due ¤	_<PGQF
ff:duración #	LKDMGf
ff:dus niet	8A?IEm
ff:défaut de	^G[JK=
ff:délai il	<M9@i<
ff:démarche à	?B@JIi
ff:día .	=TVa6L
ff:día de	;A7I>s
ff:días .	<<aX<K
ff:días ante	BAN=dB
ff:dû #	EHKNMa
ff:e .	?EWMG]
ff:e ci	DLWK7U
ff:e il	UQa84J
ff:e la	aG>EaB
ff:e mail	=WTG1_
ff:e si	aH:EHM
ff:e transfer	AICM<g
ff:each .	=MJOWO
ff:each month	n>K<AM
ff:each time	UDIL8]
ff:een jaar	U@U^.E
ff:een nieuw	IHSI@X
ff:eens met	BYF>_L
ff:eigen risico	>WNJGZ
ff:ein .	XDMA8X
ff:ein jahr	=?MS3a
ff:ein sepa	BW?LIW
ff:ein weiter	?AWZBD
ff:eind maart	JNHNDd
ff:einddatum {x}	IJDK?i
ff:eine monat	gGHGD:
ff:einen neuen	IGfH@F
ff:eingegangen .	XK?OJ[
ff:el #	VPfFX0
ff:el ascensor	S^<J9W
ff:el contrato	YIL<8[
ff:el día	aH6G:a
ff:el equipo	AGU;9_
ff:el importe	>C=[I^
ff:el nuevo	:HEKZQ
ff:el primer	^?JIDM
ff:el próximo	=@aIAV
ff:el recibo	A>QDE^
ff:eleven people	JNYE@X
ff:en #	6_A;[U
ff:en cas	<_I?ZC
ff:en casa	=D:Eo1
ff:en cour	<[McW2
ff:en cuenta	9dUMJ?
ff:en dan	J5_C1Q
ff:en de	W:fH/A
ff:en demeure	KC?IGa
ff:en el	L0>QZX
ff:en la	IHO5<b
ff:en las	8TFKE^
ff:en ligne	LEdI@B
ff:en met	Pa0B5]
ff:en su	+eUD;L
ff:en tres	ZD:>RS
ff:en un	S@O?bB
ff:en {x}	JJGMaG
ff:enclos .	QJ^Q>E
ff:end of	L:OD9a
ff:endet auf	:jAJC?
ff:endet mit	<bBGHO
ff:ending #	;aVXU?
ff:ends on	aF0Cd>
ff:ends {x}	:AOE?a
ff:energía #	LMDNMb
ff:engineer .	EK:KBi
ff:enough of	?XNNKS
ff:entonc no	7@V>5g
ff:entro #	QXO[=F
ff:entro e	?HWJaD
ff:entro il	ZMB;aE
ff:entro {x}	6NMAR^
ff:er een	OHD^9Q
ff:er nicht	B@V9TQ
ff:erhalten .	=M>LAj
ff:erhalten sie	>U;J]L
ff:es de	:YgI<9
ff:es el	7YQ>7[
ff:es ist	@=>JJi
ff:es liegt	X]DMI7
ff:es nicht	?E<B:j
ff:es wird	IKFLi9
ff:esa fecha	BXaYL9
ff:ese día	H5dPJD
ff:est due	[F:fB5
ff:est en	=J7a5a
ff:est reconduit	CESa?A
ff:est à	6@;?Wb
ff:estimado sr	GM@NNc
ff:et la	aDR;?R
ff:et le	bCdD::
ff:et les	gJKA;J
ff:et on	?W9^EQ
ff:et rien	AEP<Ac
ff:et sans	SJaGGC
ff:et votre	GDQIFa
ff:et vous	EW@a_:
ff:et à	DL9aHQ
ff:eur #	q@?GV4
ff:euro #	PH=I@c
ff:euro .	Q:(d4a
ff:even if	;MGV3l
ff:excl .	KMeM@C
ff:exigible le	;NHNNj
ff:expir :	HL?JIi
ff:expir on	aJ8KUZ
ff:expir {x}	:U,IgI
ff:expiration date	ENENIh
ff:expiry date	?IEKFi
ff:expiry {x}	?JKKHc
ff:extend by	JOcBFG
ff:f .	TH7HJZ
ff:faire .	@W;GEX
ff:fait à	HKgLE<
ff:fall away	:MdNMY
ff:fall due	]L9IJN
ff:fam .	HJBNFe
ff:famili who	cIYK?:
ff:fare nulla	Ba>Z<R
ff:fase #	IMIOJa
ff:fecha concepto	ILEILc
ff:fecha de	Q<PD>S
ff:fee #	?ILMEc
ff:fee .	L]1_7]
ff:fee :	HM<Mh>
ff:fee is	bK,U7X
ff:fee of	jBKIa7
ff:fee rs	_MOM^;
ff:fee ¤	+C^D-[
ff:fees .	YI=N_9
ff:fermé le	DNCFdB
ff:fibre #	CKHNMf
ff:file .	bJMMa>
ff:fill in	6INL0l
ff:fin de	BHOFEa
ff:final notice	BG8L@o
ff:fine .	=JI[<d
ff:fine of	aGNL>M
ff:fine ¤	9K=MCq
ff:finish {x}	>H_I@J
ff:fino a	Q=QC7^
ff:fino al	7F[S^F
ff:first .	XG<LZH
ff:first day	8LKKaK
ff:first of	aF]ME7
ff:first on	aGONKH
ff:first one	cM^NH7
ff:first payment	>JcNHC
ff:first ¤	HMZA?W
ff:fissata per	EXaNF>
ff:five minut	GNPLd;
ff:five year	=HYIBS
ff:fixed rate	?E?KHo
ff:flat #	FJCLGg
ff:for #	6MP]ON
ff:for .	cJ3LBT
ff:for :	9MZNDO
ff:for a	D6TfT@
ff:for another	4IWaE@
ff:for free	BL?MBf
ff:for it	/IGHSa
ff:for more	@K;IZX
ff:for noth	AJ^G@H
ff:for one	=IUISP
ff:for payment	3LKNJm
ff:for renewal	BK?K>i
ff:for that	LIXH9O
ff:for the	;YU^d7
ff:for this	cGDJFR
ff:for those	>LGNBi
ff:for three	FM7LDo
ff:for two	EJfJR<
ff:for up	EYBL?a
ff:for which	aL^MB<
ff:for you	S_A<WN
ff:for your	QBE@Ca
ff:for {x}	?G:JXa
ff:for ¤	O?nC8?
ff:forfait journalier	MOCONa
ff:form back	iNKN=?
ff:form to	SLBODa
ff:form you	2MDNDq
ff:forma de	>hHGJ5
ff:fr .	M[SV"O
ff:fr {x}	.6U6f?
ff:frai de	?CRMSU
ff:free for	<J8]Kc
ff:free of	L?R[QL
ff:fresh water	GNBNKh
ff:freundliche grüsse	WF[P:F
ff:freundlichen grüßen	:bBQ?X
ff:fri {x}	?F9GWW
ff:friday {x}	gGZH=<
ff:frist von	>ESCUS
ff:from #	<J]H4Q
ff:from :	HN<NJg
ff:from the	];NCa>
ff:from then	/GKj3I
ff:from you	SAO[[=
ff:from your	=1VB7a
ff:from {x}	LTL:QS
ff:from ¤	,ERGXU
ff:front desk	KYbY63
ff:fund .	XDMH_8
ff:fund ¤	7L>NLm
ff:fällig .	bHAKDE
ff:fällig am	[G9LKR
ff:fällig {x}	3FGLHp
ff:fälligkeitstag :	EKMLIb
ff:für #	=FZRa>
ff:für das	@ITF=a
ff:für die	3WV</U
ff:für ein	CGI@?b
ff:gaat niet	-25ABy
ff:garantía .	U];JZ?
ff:gas #	IIHMFb
ff:gas bill	c]NJI1
ff:gasto de	B9_KGP
ff:gate .	YKUJ[9
ff:gate on	NN@MH^
ff:geachte heer	HMHOIa
ff:geachte mevrouw	IMGNKb
ff:geben sie	[@5J=f
ff:gebühr #	;E[EWA
ff:geehrte frau	FI@KBf
ff:geehrter herr	AJ?LFi
ff:geen zin	DgTKD7
ff:gekündigt wird	ICX>EQ
ff:geldig tot	BEHLGe
ff:gentile cliente	>]>MKN
ff:gentile signora	CC9JBj
ff:gesamtbetrag #	s55KC2
ff:geschlossen .	]RA_A;
ff:get a	^FYK>F
ff:get in	IN>OLg
ff:get it	NJU;PP
ff:get on	<FLMIh
ff:gibt es	BHLF=e
ff:giorni .	UQLU<Q
ff:giorni dalla	BF<ZA^
ff:giorni di	DcbFC3
ff:giorni prima	FFaHDJ
ff:give it	7]_H=G
ff:give us	ELgKB@
ff:give you	HM;NGg
ff:given {x}	IMANHf
ff:go .	:HYHA_
ff:go ahead	=MDNMd
ff:go back	UGFI?X
ff:go on	W?ZB7J
ff:go out	W?2GbE
ff:go to	JJIK>c
ff:go up	3^HMKV
ff:goes on	7?Wa.H
ff:goes to	^>X-ND
ff:goes up	KAKHFe
ff:good through	@HTLXK
ff:good until	QZ_KF6
ff:grace .	_JIKM9
ff:gracia !	c4.C=a
ff:gute fahrt	aIAJ;W
ff:guten tag	>E9J?k
ff:gültig bis	CCbE;E
ff:h #	T52@QZ
ff:h .	a]aMY(
ff:h et	HL5LWQ
ff:h à	aC>KCW
ff:haben wir	=D+Z8n
ff:hacer nada	5fCF<R
ff:had enough	?XNNKS
ff:had from	>M8N^N
ff:half of	JJ@N^L
ff:half off	HMHLFa
ff:half term	=CNIZQ
ff:hand in	TMFN;[
ff:hand over	dMKK?@
ff:hartelijke groet	9F_X5H
ff:has a	0E8GAu
ff:has been	GT?DGc
ff:hast du	<U<H<g
ff:hasta :	FV>MAe
ff:hasta el	>a@6^K
ff:hasta entonc	DEeG;D
ff:hasta las	KI7M[T
ff:hasta {x}	798]=c
ff:have a	G>UF1a
ff:have been	TI3D_L
ff:have it	0@[IYL
ff:have no	LJeMM>
ff:have not	jNOOO6
ff:have noth	5H[MHe
ff:have the	Y@VEFO
ff:have until	=g6EHD
ff:have your	V>[I_;
ff:have ¤	@GCOLf
ff:he's coming	ELDMDc
ff:health form	QM@N8X
ff:hear from	GEP]e,
ff:hear noth	aEDWU<
ff:hebt u	;akDC2
ff:help .	SLcL?C
ff:here by	DNFHaD
ff:herzliche grüße	4<O@bF
ff:het bedrag	EAGLEe
ff:het betalingskenmerk	a_GA98
ff:het niet	]XOF3I
ff:het nieuwe	FE9JXZ
ff:heur #	^L=NMG
ff:him a	]L7H;R
ff:hinter die	AHbDGL
ff:hoeft niet	/PD7.j
ff:hoeft ons	aBFJJI
ff:hold the	aG?NIF
ff:holiday the	9aLMIK
ff:home .	OD=MF_
ff:home and	INTMf4
ff:home on	SO@N]J
ff:home {x}	ZLFM=W
ff:hon .	gGXGK4
ff:houden .	:aWa<2
ff:hour #	XG4LGb
ff:hour .	=LYN@^
ff:house .	TJ]K?F
ff:how your	8bAISE
ff:hrs #	DMIOOa
ff:hrs ¤	BK:LIj
ff:i #	>FVHHQ
ff:i have	[J<J/_
ff:i migliori	?J;GeD
ff:i'm afraid	;K[_4N
ff:i'm sorry	BNQJFa
ff:id .	aL9K]C
ff:if it	I7L>XX
ff:if it's	YGVA6N
ff:if paid	mFZMG'
ff:if that	Oa3HKR
ff:if the	iCLCL<
ff:if this	fG6K9H
ff:if we	lAA^S2
ff:if you	PDdPP<
ff:if you'd	<aQCTM
ff:if you're	RQN@LO
ff:if your	HcGB6U
ff:ihr vertrag	DJ<@?h
ff:ihre zahlung	aHJNLA
ff:il canone	aG/aX?
ff:il comandante	JODKIa
ff:il contratto	IRDX9Y
ff:il est	BAOT:X
ff:il ne	IJbK_7
ff:il posto	^FCVZ1
ff:il premio	?KPC<a
ff:il presente	DFEGEc
ff:il presidente	@A[AYA
ff:il repartira	BN@Dd?
ff:il rinnovo	HGfI?D
ff:il sera	@I@YEc
ff:il sollecito	DKJOJc
ff:il suo	FA@@3n
ff:il tuo	DK;a4R
ff:il vous	EPXJ<U
ff:il y	@V:KaN
ff:il {x}	PM*>kN
ff:im monat	?N^VH=
ff:importe #	<E=NJh
ff:importe :	FNDNKb
ff:importo #	fA9KL?
ff:importo ¤	5UOH<V
ff:in #	8@9E6x
ff:in .	B:DRq;
ff:in a	FJ_=1Y
ff:in advance	;JUaCL
ff:in any	YDSM?P
ff:in arrear	d^=MG8
ff:in by	aCPKW:
ff:in casa	ED@Ig=
ff:in cash	bMXB6:
ff:in caso	_[CB:D
ff:in conto	MaALK>
ff:in corso	DYIE<V
ff:in de	T4%]MN
ff:in den	^DUDc0
ff:in der	[G@M^@
ff:in die	TCXD:R
ff:in een	NL=MSa
ff:in for	?HBa5[
ff:in force	UW9J9N
ff:in full	+=8RSp
ff:in het	FELJ=^
ff:in it	dJQH?9
ff:in mancanza	XKT_<8
ff:in march	<KfI_6
ff:in my	9K<L<n
ff:in october	HM@J[Z
ff:in one	gF5FC@
ff:in open	@I=Lc@
ff:in our	2CTI;a
ff:in segreteria	=EaIGU
ff:in solidarity	MK<FVR
ff:in the	CeT;CO
ff:in three	FJKOJa
ff:in two	4TTL@]
ff:in writ	6^NHXK
ff:in your	XG>_YA
ff:includ .	=^bHS<
ff:includ {x}	EL;M=h
ff:ingreso en	a2BLKM
ff:innerhalb von	9D5FWe
ff:innert #	P[DKX@
ff:inspection due	LMCLKa
ff:installment ¤	fNOOO:
ff:instalment #	dCCLMB
ff:instalment {x}	K@INM[
ff:instead .	=JXK;b
ff:instead of	LNhMN:
ff:interest .	/JWaCZ
ff:interest at	MDaKJ?
ff:into issue	CMZa@>
ff:into your	<I@LHl
ff:is #	^^6@T@
ff:is .	OX<OLV
ff:is a	3Z9Y1d
ff:is added	fHPHF>
ff:is an	IJVK^?
ff:is attach	3JAKLq
ff:is clos	:IBKV_
ff:is coming	@KGY_E
ff:is due	ZI[YV9
ff:is een	@@_D9S
ff:is er	IJ@GSS
ff:is fine	gNHa78
ff:is for	5I3H=s
ff:is free	:KKITZ
ff:is in	@L=NYZ
ff:is left	CK]?[C
ff:is made	LH?JF]
ff:is need	GM5KCh
ff:is no	=@V@=a
ff:is not	3?^U.c
ff:is noth	9GIJXa
ff:is now	;GNKCi
ff:is off	WI_K[6
ff:is on	2>b8TT
ff:is op	[X7I=R
ff:is over	]JQ^A;
ff:is owed	89XJZN
ff:is paid	dH/H@Y
ff:is payable	_;;O0c
ff:is requir	@AJMLc
ff:is still	CMaIb6
ff:is the	3KaH8R
ff:is then	3PfJFE
ff:is unpaid	LMJNIa
ff:is up	>K]LKK
ff:is valid	IJSH8W
ff:is your	;IF]XM
ff:is {x}	V<GFFY
ff:is ¤	ZFQ;4V
ff:issu on	GM>N@i
ff:issue #	AHU_=G
ff:ist am	GZ4a^A
ff:ist bis	ZB5>=W
ff:ist der	;DAeb5
ff:ist die	TJAb@D
ff:ist nicht	8;YIDd
ff:it .	Q<UH0W
ff:it ?	b=II<J
ff:it a	4a<MF^
ff:it again	BHgN=B
ff:it and	hAP[D4
ff:it at	GLDMGa
ff:it back	D[dB6F
ff:it before	Z@WM>J
ff:it by	I=>KUa
ff:it cost	AIaZAJ
ff:it does	9KZI8c
ff:it for	=>UH9X
ff:it goes	U>U2YC
ff:it has	UI9K<g
ff:it in	FVG@QX
ff:it is	GSa3>S
ff:it isn't	NCKJ@Z
ff:it may	9HPLDa
ff:it out	OI:a=X
ff:it renew	EG659q
ff:it runs	KN^UL:
ff:it the	EL6@jI
ff:it then	6E?]G^
ff:it to	VDeF5C
ff:it up	aHFLLJ
ff:it will	+EIF<k
ff:it within	DMEOMd
ff:it without	FLaNBF
ff:it won't	YBiKI:
ff:it {x}	<J_NLZ
ff:it's your	;[aJBC
ff:it's ¤	8JQU<V
ff:item #	>YWKBM
ff:its mot	JNENDc
ff:itself .	X9LIBT
ff:iva #	TU=JBO
ff:j .	aD_H;<
ff:jab card	FOIOMa
ff:jahr .	9CWV<N
ff:je #	La;L?^
ff:je dat	aEYJK=
ff:je hoeft	>5:GEs
ff:je ne	ZHEI?Q
ff:je nieuwe	<W;YEO
ff:je pas	NMDNIb
ff:je reken	GKLI7e
ff:je t'embrasse	LLCNGb
ff:je vous	>GDFDf
ff:joint .	hBVJG8
ff:jour .	Z88QG^
ff:jour de	SK<HFd
ff:journalier #	MOCONa
ff:k #	;FTMDY
ff:k .	bTQHU0
ff:kaffee und	KOJOa@
ff:kan in	@J[M/V
ff:kan tot	WUJD]<
ff:kassenzeichen #	:K?MFm
ff:keep a	GJeKK<
ff:keep it	5G^G@Q
ff:keep the	B>aYNE
ff:keep this	>LRA;a
ff:keep you	5F@HEm
ff:keep your	BGVI5c
ff:kein sepa	p1CJG8
ff:kenmerk :	EHBNFi
ff:kind regard	=aEND[
ff:klaar .	HGCL8i
ff:klantnummer #	=F8I9q
ff:know by	>@]INR
ff:kommen sie	AG<]YI
ff:konto .	IB9H@c
ff:kosten #	:KFNKm
ff:kr #	h:EG>:
ff:krijgt u	>WFBYN
ff:ksh #	fCJI6C
ff:kunt u	D?MVCZ
ff:kwh #	;L>NGn
ff:kwh ¤	EN6NIm
ff:können sie	7VJK^L
ff:können wir	SKn9A/
ff:kündigen .	ZFaE:A
ff:kündigen wir	hK?AF8
ff:l #	@GTLEZ
ff:l .	>[8IBa
ff:l ¤	GMFN@i
ff:l'article l	IZ?KJS
ff:l'avance .	HI]D_4
ff:l'ordre du	_KJL]:
ff:la baja	Aaa=D9
ff:la bici	UIC><a
ff:la caisse	XM?K[H
ff:la casa	AEb9TF
ff:la comunidad	j43GZE
ff:la cotisation	@I:a;Q
ff:la cuenta	_CAA6W
ff:la cuota	D]V<^7
ff:la factura	19;DCs
ff:la facture	VZYX7;
ff:la liste	BJ9VZH
ff:la main	ZLX>HI
ff:la oficina	6MT<8e
ff:la piscina	cANH?E
ff:la place	8Ga>?V
ff:la plaza	^IBE[@
ff:la polizza	d>VE=@
ff:la prochaine	ZA^?GG
ff:la prossima	AP0YA]
ff:la présente	:JDD[Z
ff:la salle	aCAL=U
ff:la somma	IKANEd
ff:la sua	[R*>TR
ff:la tarjeta	E=RKaM
ff:la temporada	@F8_WI
ff:la trésorière	aJ>HCY
ff:labour #	9H6KIp
ff:large print	EHELAc
ff:las #	1eO>a8
ff:las misma	KHNKaD
ff:last .	COHM?f
ff:last date	cJ7G^6
ff:last day	C8K@/j
ff:last one	S:<MaI
ff:last year	]GMS@J
ff:late fee	aB=G:N
ff:late payment	I=7GZZ
ff:later .	^Qc>73
ff:later than	@MHULa
ff:latest .	4I?LZ]
ff:le bail	ca=@95
ff:le bureau	CJ=@=h
ff:le contrat	>G<XVX
ff:le dossier	dHQCD?
ff:le guardamo	BIBCaE
ff:le prélèvement	e4UJKX
ff:le recordamo	:eaM?5
ff:le trésorier	:E<HGm
ff:lead to	fOLMN;
ff:leave .	JLZOa?
ff:leave at	?E@L9k
ff:leave it	^AUP0J
ff:left #	BH9BJk
ff:left to	5A=GDr
ff:leider nicht	UIo:>-
ff:less than	KJlJG7
ff:let it	YYaLH;
ff:let the	MJYL:M
ff:let us	4>WAK_
ff:let you	CM]OZ?
ff:letter .	YJ=LEa
ff:letzte mahnung	=I>LCp
ff:licence is	bLKDA=
ff:liebe eltern	CF7G[S
ff:liegt bei	DHYP@J
ff:liegt kein	f6JNMB
ff:liegt nicht	d;<GB[
ff:lieu le	bCYI?>
ff:lift out	IMMOGa
ff:ligne sera	aLIJLE
ff:like .	QA4A_U
ff:like to	3XHJ@c
ff:list .	[>P1QL
ff:list of	;N]MAP
ff:lo contrario	hILH?6
ff:lo dica	GEYM>S
ff:lo que	-U_7j8
ff:look again	9]EM^N
ff:look at	:EhAK>
ff:loopt af	?;4K^]
ff:loopt tot	9d5D@O
ff:los recibo	aXQG<@
ff:lost .	XF<NMa
ff:lot #	>JTII_
ff:lui ne	^M?LEI
ff:là .	6FEXNW
ff:läuft er	KMYYI;
ff:límite de	FKGMJd
ff:m #	L6YG4Q
ff:m .	H97?<v
ff:maand .	BBSE?a
ff:maanden .	NAl@8:
ff:madame monsieur	ELANHg
ff:madame nos	BG]S9W
ff:mag u	BHaX_.
ff:mail .	@K]?6[
ff:main .	VN@IHa
ff:maintain sufficient	acBML/
ff:make it	?I7LJf
ff:make sure	UUCM]=
ff:maken .	;bAHY>
ff:maken kan	dEHI@L
ff:mandat vor	X]DMI7
ff:maternity pay	?L^LII
ff:maturity .	aI0IVD
ff:maturity value	;MWNMP
ff:may apply	=LZKXM
ff:may ask	JHOL;Z
ff:may be	T9DW/Z
ff:may concern	AJ<MFi
ff:may have	bDeK>4
ff:may lead	fOLMN;
ff:me .	^H_IO7
ff:me lo	EEVK=X
ff:mee .	HJ;IaI
ff:meer .	VHV4QN
ff:meer te	;:5HEr
ff:meet is	BMD=[a
ff:mehr .	DDO<BW
ff:memorial day	aCHKAI
ff:merci de	:>G?T^
ff:mercoledì {x}	DHHY:a
ff:mes .	BKbKEH
ff:mese .	1;P]6c
ff:mese más	?G[_B8
ff:mesi .	0<.cXV
ff:mesi di	PDSC<a
ff:mesi prima	BHfG?D
ff:met #	@S]G?I
ff:met de	NRH8g7
ff:met een	BaaDE6
ff:met het	ALaL.[
ff:met vriendelijke	A_BW;T
ff:met {x}	TQ2F9c
ff:meter .	XJYH=E
ff:meter read	:^FNIS
ff:method direct	*zNK?#
ff:midnight on	[I=MDR
ff:migliori saluti	?J;GeD
ff:minimum term	FW^LJ@
ff:minut .	PF=IPa
ff:mise en	bT9A@F
ff:mit .	bF6IAL
ff:mit dem	CVBJAa
ff:mit der	fcX=Q(
ff:mit freundlichen	8a<N5_
ff:mode de	J_TKK1
ff:moin #	IIBNh9
ff:moin de	c<:HEH
ff:mois .	5=YaNB
ff:mois à	JIiDH7
ff:mon {x}	=I>IOY
ff:monat vorher	FJ_@DJ
ff:monat zum	GKbEJI
ff:monate vorher	IKpHE8
ff:monday {x}	ND<I:a
ff:money .	6W]FRS
ff:money is	7^:a^I
ff:money on	<JAIaM
ff:montant #	^C7A<P
ff:montant :	HN@ONf
ff:montant ttc	BE;IIf
ff:month .	aQTXP7
ff:month and	]JJ=CT
ff:month at	GLeUH<
ff:month before	?[VJGL
ff:month to	RZDP;X
ff:month until	hKMLC8
ff:monthly charge	KAcMMF
ff:monthly payment	XF=LL_
ff:more than	^E3FSS
ff:morn .	9LNGTa
ff:mot runs	IL=M>l
ff:motivo :	CFML>[
ff:move to	?L]NZB
ff:mr .	<>YI=W
ff:mr ashworth	KLAMMa
ff:ms .	BLDNJh
ff:must be	_Z^VM-
ff:must have	0FOKZX
ff:must reach	7HMNIl
ff:must tell	?C^MEM
ff:mutuelle à	LK?OLd
ff:muy tarde	AFaKIG
ff:mwst #	<@5G?o
ff:mwst .	EaYJD?
ff:más tardar	3f5CBM
ff:más tarde	<LXW_9
ff:möchten sie	HEaG@F
ff:möglich .	aCa@><
ff:möglich bis	@_UCGE
ff:n #	8<lA7C
ff:n .	A7F8Do
ff:n v	bJWLF<
ff:n'a pas	7LOT=a
ff:n'avez aucune	AF@JKf
ff:n'avez rien	8TaE>K
ff:na de	MC;YaH
ff:naar de	V[a?5>
ff:nach #	@J<G@m
ff:nach der	<@HFX_
ff:nada .	2fY?9C
ff:name :	7IUJ?Y
ff:name of	gK;L;A
ff:navidad .	]@EKER
ff:nd payment	Q[OON9
ff:ne le	JABIFb
ff:ne sera	VCZ]B;
ff:ne souhaitez	Ma_MM7
ff:ne vous	6Q/58t
ff:need .	/;9FSi
ff:need a	J<CAHf
ff:need the	IJ?GYT
ff:need to	*9SX6h
ff:new balance	GJ?MNd
ff:new card	2<jF?G
ff:new one	8VdA<C
ff:new ones	HNhML9
ff:new price	JM;[Be
ff:new rate	GM>OMf
ff:new year	@HT]8T
ff:next bill	8K[NKW
ff:next day	IGRaC5
ff:next inspection	KL>LJe
ff:next one	CJXa=V
ff:next work	MbGMF<
ff:nicht .	8U/K3r
ff:nicht ?	7U5E=c
ff:nicht bis	BGkCJA
ff:nicht mehr	7>UL3]
ff:nicht mit	cCIABF
ff:nicht von	FAaZ>D
ff:nicht vor	k14AWZ
ff:nicht zu	4^UHCR
ff:niente .	7G:@;l
ff:niet .	ARY[=D
ff:niet ?	<KGDM^
ff:niet door	R;;GJd
ff:niet eens	BYF>_L
ff:niet meer	PQbABG
ff:niet nodig	9]KK<O
ff:niet over	>bDLFE
ff:niet te	]OJ>>Q
ff:niks dan	XJaR5@
ff:no .	W?'V-m
ff:no :	^J9M?T
ff:no action	5<ENLq
ff:no cash	AFaJ>H
ff:no change	:EcEAE
ff:no charge	GI^MX@
ff:no extension	LN:JGh
ff:no fee	fJ0J<d
ff:no further	[DOC=M
ff:no hace	?EX]FH
ff:no hacerlo	YIL@_4
ff:no la	H;gB7F
ff:no le	;GaFVI
ff:no lesson	SIAV9Y
ff:no lo	RFB[5W
ff:no longer	U;WTNG
ff:no me	d5R?5M
ff:no money	cLFI[9
ff:no more	WEYD?G
ff:no need	3CHJ7i
ff:no obligation	DKFNKa
ff:no quier	Fa>MLO
ff:no school	<G6I;p
ff:no se	%2aTRX
ff:no te	;aG^1M
ff:no tiene	KUB@2a
ff:no use	EW<I;f
ff:nobody will	RMaLBB
ff:noch #	GLaNKD
ff:noch bis	UH4T>W
ff:nodig .	6]HGUJ
ff:nog een	;=RYX@
ff:nog niet	aF9E?L
ff:non c'è	=U:FiC
ff:non ci	;DS=1h
ff:non deve	1a<73j
ff:non lo	X]RFB@
ff:non oltre	TGWJa?
ff:non si	;Eaa:D
ff:non è	^>W;Y;
ff:nos salutation	9BVLOV
ff:not a	+BaF4k
ff:not an	CG:KKj
ff:not be	MJaG@N
ff:not for	Jb]B;9
ff:not have	@L:M>q
ff:not in	iI>G3>
ff:not later	JJWL<Z
ff:not need	H:gKFM
ff:not paid	TH5J;g
ff:not pay	6=;H?v
ff:not receiv	MJdLM8
ff:not renew	JAsKM+
ff:not the	YK?MKV
ff:not to	JHDJ:a
ff:not transferable	KLfMJ<
ff:not valid	>IBG?d
ff:note .	JL@]ER
ff:noth .	.<[BJ^
ff:noth and	=Ja^=>
ff:noth for	=a@L>V
ff:noth further	<?8LJs
ff:noth has	@MGaAG
ff:noth is	%7PI@j
ff:noth more	G>KKG_
ff:noth to	*V?BJj
ff:noth will	;KgKBA
ff:noth you	@9YHYa
ff:notice .	OA:XS]
ff:nous avant	HQ;Ij=
ff:nous devez	AGCMGf
ff:nous vous	RV^?4J
ff:nouvell de	BZKbS2
ff:november #	JMCMFe
ff:now #	AZaLJ@
ff:now .	2GVFWU
ff:now :	ZZ[NH8
ff:now due	:@NNMj
ff:now ¤	5:]JGR
ff:nr .	D>'EPj
ff:nulla .	@=a=;a
ff:number #	QH>IE^
ff:number :	:G:MDt
ff:number as	gFENJ<
ff:number of	iCeJG5
ff:nur mit	AJeL;B
ff:nächste abbuchung	=CPIJc
ff:o en	L<XGUN
ff:o por	kAQIE4
ff:objet :	DJ;L=t
ff:obligation .	DKFNKa
ff:of #	X8NQ9S
ff:of a	LKLF>a
ff:of charge	K?RZQM
ff:of each	hDRJJD
ff:of expiry	BNENLk
ff:of grace	a;RHBD
ff:of it	XKVJ;L
ff:of our	@LSMCa
ff:of payment	R?FNMW
ff:of r	aFDJEJ
ff:of rs	QY/G7U
ff:of that	BG7LHi
ff:of this	[RPa8A
ff:of us	DX@Kg9
ff:of you	OLXL?M
ff:of your	@WMG6_
ff:of {x}	H?/CVp
ff:of ¤	b8JGLL
ff:off .	L@aIKH
ff:off for	gFFK<D
ff:off if	sFNOO-
ff:off the	]I9aP:
ff:off your	:FNaB[
ff:offen .	=IaLLO
ff:offence .	?NXLa=
ff:offer to	[LOM7I
ff:office by	5^[M@N
ff:office clos	;K;Hb[
ff:oggetto :	@C1I7~
ff:ohne kündigung	II0aJW
ff:old one	OHTJ@Q
ff:oltre il	VIXK]:
ff:om #	WE5HaA
ff:on #	H[X^Y7
ff:on .	-<W7Cf
ff:on :	>IcJj4
ff:on a	-@JE4n
ff:on account	g@HMU=
ff:on after	YKgFE+
ff:on as	fM<FFI
ff:on by	=G9KGn
ff:on file	;E[IYE
ff:on for	>EMm)?
ff:on it	QBPJ8[
ff:on ne	<PFCZQ
ff:on or	9F[CQX
ff:on sale	IJaARB
ff:on saturday	GKF]?M
ff:on that	kIOIA-
ff:on this	8IOJF]
ff:on thursday	BLQJ;Z
ff:on time	bOHJGA
ff:on to	?MVK@^
ff:on us	@HCL[[
ff:on vous	@HQE>a
ff:on with	gLTMI:
ff:on {x}	9KLDY_
ff:onderwerp :	GI?KBh
ff:one .	RFS=GR
ff:one ?	M29I5h
ff:one day	ZFUHf3
ff:one go	_K<HDI
ff:one in	ZGdMH:
ff:one of	bMULCF
ff:one year	AHVG?R
ff:online .	?HPLZL
ff:only .	AC5BZ[
ff:ons kantoor	D[P[W9
ff:ons niet	i>HJJ>
ff:ontvangen {x}	bKaI:8
ff:ook niet	PA:AE^
ff:op .	EJ^BU@
ff:op de	=GJ6kE
ff:op {x}	Q:<LK_
ff:open #	AH3I]V
ff:open balance	BNGNLa
ff:open day	WM^MX8
ff:open memorial	aCHKAI
ff:open on	SM?MAb
ff:open the	HMeIDL
ff:openstaand :	=GHOIh
ff:opzeggen kan	TS<C>Z
ff:opzegtermijn .	NMbGL?
ff:or #	;A6Ji<
ff:or a	Ia:K;V
ff:or at	b;]LB=
ff:or before	?GOHXX
ff:or card	QL@N]H
ff:or ring	;]WNDK
ff:or the	[@IG6Y
ff:or transfer	CIFNLa
ff:or your	Y?E@OQ
ff:order by	AI<L@o
ff:ore #	SW;O+_
ff:other half	cOLNFA
ff:other ¤	FN@NCj
ff:otherwise .	aNc;H5
ff:otherwise the	PN=B]H
ff:otro #	AKV]E9
ff:otro año	DDOa;E
ff:otro particular	AD<CXZ
ff:our account	RNCNFa
ff:our bank	[MJNa?
ff:our client	9KCIEm
ff:our company	HMCNKe
ff:our record	dCIaG?
ff:out .	T?aFJF
ff:out at	CK?LPX
ff:out by	6BZJXP
ff:out in	A?;K]T
ff:out of	?@eCSH
ff:out on	[G'O[U
ff:outstand :	6IOOOk
ff:ouvert le	EMEGAc
ff:over #	,YZWZ<
ff:over .	:F]>FP
ff:over te	;bAHY>
ff:over the	AF>^Ea
ff:over ¤	]K7K;X
ff:owe noth	LM@NLb
ff:owe us	D<FLGl
ff:owed at	BB2LAp
ff:owing .	8MTNM^
ff:p #	FL@NCj
ff:p .	I<iBE?
ff:p a	eF^JB3
ff:p m	T@9A^_
ff:pack lunch	ILGGaA
ff:pagar en	V>HLJR
ff:pagato il	bT7HFB
ff:page #	aH8K;V
ff:pago domiciliación	:eRHM:
ff:paid .	aJSK>C
ff:paid :	hMaOM4
ff:paid by	o@BKY;
ff:paid in	*E8IYn
ff:paid on	.K=L=u
ff:paid online	pCCK9>
ff:paid to	<LLN_I
ff:paid up	7G[L;N
ff:paid with	6M>MX]
ff:paid {x}	?H^J<W
ff:par chèque	hBXJK5
ff:par la	;]B]SB
ff:par le	8JT[a9
ff:par mois	@Iv9;0
ff:par virement	a24BVO
ff:para el	YZ,SGK
ff:para la	EIXaY;
ff:para que	DS@LF_
ff:park .	5MXMG]
ff:part .	WS:IUS
ff:part and	bISJBG
ff:part eur	fNOON;
ff:part of	2JJMLg
ff:part until	eIFMK?
ff:part {x}	K<aJEE
ff:partir de	T4UQQG
ff:partir del	IEcUY9
ff:partir du	YX:G>K
ff:pas .	DD9H?j
ff:pas besoin	BHHW5e
ff:pas de	]DTQ4F
ff:passé ce	F>SY];
ff:passé cette	ZEWa93
ff:patient :	?HBK@e
ff:pay .	8QPIQa
ff:pay :	?H:LQf
ff:pay a	T^Ab@<
ff:pay at	P@AM8^
ff:pay by	[-?F:a
ff:pay date	FMEMMe
ff:pay for	?LaI=L
ff:pay in	h9AGBF
ff:pay it	b7?KIQ
ff:pay the	b9YId5
ff:pay until	FJIL@h
ff:pay within	;J]MYI
ff:pay you	7HCK]d
ff:pay ¤	McQZ2B
ff:payable :	CKNNNa
ff:payable by	?c=I9N
ff:payable in	aHWWD<
ff:payable to	UB?G@[
ff:payable ¤	FFaOOD
ff:payment #	a9KLIG
ff:payment .	6J1BQx
ff:payment :	W<>MJW
ff:payment by	dH@N@@
ff:payment due	i7KKC@
ff:payment for	CLAa@Y
ff:payment must	7INNYd
ff:payment on	k@MMH<
ff:payment plan	fL?LY5
ff:payment receiv	aEALGI
ff:payment ¤	>jVNK>
ff:penalty is	GL?MI_
ff:penalty of	bL;H>D
ff:penalty ¤	;KBN<l
ff:people on	bM:KEH
ff:per altri	:KNl73
ff:per chi	BHXJ@V
ff:per day	aLUJU8
ff:per il	ST'3I^
ff:per iscritto	@FaX2K
ff:per la	8@YTVJ
ff:per maand	FHaY>B
ff:per month	gKEKJ<
ff:per un	U8Sa,J
ff:per {x}	?[RQ2Q
ff:period .	?MX]CG
ff:period :	_LhJC3
ff:period {x}	d><JED
ff:person .	UL>LUM
ff:pick up	8HAM=o
ff:place .	8CfE?N
ff:plan .	=G?W>c
ff:plan ¤	3JOLId
ff:planung für	GMFJaB
ff:please !	aF=C2P
ff:please .	YGTH+X
ff:please bring	^L4?5a
ff:please disregard	AN?MMi
ff:please do	?MALeK
ff:please don't	5ACLBm
ff:please ignore	?NFLKg
ff:please keep	X?5M=^
ff:please pay	]8aJOB
ff:please send	M^IM9P
ff:please sign	9JRL:h
ff:plus rien	>ABD@l
ff:plus tard	O<J>TW
ff:pm .	GW9G*o
ff:poi ?	HXdKF9
ff:poi la	XFU<7T
ff:point .	@K^LFH
ff:poli #	=>VJ=X
ff:policy will	ZF?KI^
ff:pool open	gBHKBA
ff:por #	??O;:_
ff:por el	9E[@aF
ff:por escrito	:[ID=Z
ff:por favor	g:<EXB
ff:por la	>NNDF]
ff:por otro	CGUf@3
ff:por su	4T_CDU
ff:por transferencia	i?;JEA
ff:por un	:QaP:O
ff:post office	L::JAa
ff:pour #	WFTZ[7
ff:pour la	=?QOl<
ff:pour le	S;FBK[
ff:pour les	>RAG8i
ff:pour un	IPGR5_
ff:preavviso .	DFjB=D
ff:preavviso di	BJIKBd
ff:premie ¤	C;hF9>
ff:premium :	@M]MKG
ff:premium is	aFRJK6
ff:premium ¤	ELaLKA
ff:present :	IMKMBe
ff:previou read	JMGOLa
ff:price .	CGTY=T
ff:price is	?E9J]U
ff:price ¤	:CNB7^
ff:print {x}	HL>_LO
ff:prion de	GMJNLa
ff:proof of	=J_J:Q
ff:préavi de	EG^YG@
ff:prélèvement automatique	JaEDY/
ff:puede pagar	[=4FCX
ff:put in	GMg?X<
ff:put the	:FQ_WC
ff:que abone	FHIMKb
ff:que el	BXNLa>
ff:que hacer	2Z@@7f
ff:que la	ZZX@5=
ff:que le	BYCJ>Z
ff:que lo	5a:Ad:
ff:que no	LGY4]C
ff:que se	9CZIBW
ff:que usted	GU]KJ>
ff:queda sin	cCTIB>
ff:question ?	;aLB7W
ff:question à	ILJLh8
ff:quince días	IIFIEa
ff:quinze jour	:IADCl
ff:r #	@a6G0^
ff:r .	;?IE7i
ff:rate #	3CVJC_
ff:rate ¤	FM?OKe
ff:rather not	6cNHKJ
ff:re :	BE0G?u
ff:reach us	7Db_9H
ff:reach you	AGRMDb
ff:read {x}	OLANDe
ff:real tree	EJIM9n
ff:receipt .	DKVM@P
ff:receiv .	BI<LaY
ff:receiv after	nM>JB6
ff:receiv from	JOCOLc
ff:receiv it	eNNOJA
ff:receiv your	AOLOJd
ff:receiv {x}	7G7G_a
ff:receiv ¤	eKKOMA
ff:recibo .	[X[KI8
ff:recibo de	=F<EGp
ff:recibo se	:ZUI?N
ff:reconduction tacite	@[.GKj
ff:reconduit pour	HJcXH9
ff:record show	gGFLJ=
ff:recordamo que	:a]M@8
ff:ref :	CK>MGk
ff:regular #	CMEONd
ff:remain our	aNMNNK
ff:remain ¤	TG@GaI
ff:rendez vous	ZCaC^+
ff:renew .	CLg6NA
ff:renew at	AZfMD6
ff:renew before	NNeOO>
ff:renew by	@?KHA^
ff:renew for	IEY[B@
ff:renew in	^KE<a5
ff:renew is	MNlMF5
ff:renew on	_EC_>H
ff:renovación automática	8YBFEa
ff:rent is	7MCLNe
ff:rent ¤	6BeI;M
ff:renueva solo	;gPKE;
ff:repart pour	Aa[aE4
ff:reply to	DN9a;h
ff:request for	<KFMGg
ff:requir .	3>@KGq
ff:rest #	5DBKCn
ff:rest by	iIOOM6
ff:reste dû	9;HMLi
ff:reste en	DKAM=j
ff:reste à	7a9NXU
ff:restmüll #	FK@NHi
ff:return it	AG:NKn
ff:return the	GG8M9m
ff:return to	BHaLa8
ff:rien .	?F?IGh
ff:rien ne	8@UT9W
ff:rien à	=[X=6P
ff:right to	dCEG?G
ff:ring us	aWQHE@
ff:rinnovo automatico	?QJBDX
ff:rinnovo tacito	E@<JKi
ff:rise to	aMFOd8
ff:risposta entro	@D>IV]
ff:roll on	A_]LM>
ff:roll over	?GYa@4
ff:roof ¤	DNMOMa
ff:room #	<I8NaS
ff:rose penney	7MGMNu
ff:rs #	7[EH8j
ff:rs .	h<aDJ7
ff:run out	?KcJW@
ff:runs from	]F:KFX
ff:réglé #	T%4MMW
ff:s #	VHM_<G
ff:s .	0>AB:w
ff:s ¤	6G^HVM
ff:sagen sie	?HOV^<
ff:salario base	JO@NLd
ff:salary #	DNDNKg
ff:saldo :	:GALFo
ff:saldo a	IK=LBh
ff:saldo anterior	AIDNMh
ff:saldo ¤	ADGJMd
ff:salle des	DLAL>i
ff:salvo que	??dDEE
ff:same .	K@ANJc
ff:same as	GMENHa
ff:same day	bFUHU;
ff:samedi {x}	CIHMaF
ff:samen ¤	=BFJ=k
ff:samstag {x}	V]=a=?
ff:sans frai	A>GIbG
ff:sans nouvell	BZKbS2
ff:sans objet	GLFMLc
ff:sat {x}	0B9_Fa
ff:saturday {x}	;YOa9L
ff:save ¤	OCDMKa
ff:say so	>[KL<X
ff:scade il	M;7KaP
ff:scadenza :	>JBMGl
ff:scadenza {x}	a/6F>W
ff:schedul for	>KINKe
ff:schicken wir	BZ>EMa
ff:school {x}	AL@MEh
ff:schrijven we	GKc;>I
ff:scusiamo per	=MYNL]
ff:se cargará	BF<GHk
ff:se entiende	?HT]AC
ff:se ha	@IaGGH
ff:se invece	@SF[9U
ff:se le	gF7F=H
ff:se lo	=PIB4a
ff:se non	1YN7SQ
ff:se queda	Z=^D3D
ff:se renouvelle	CA?F[]
ff:se renueva	:aZD@>
ff:se termine	@R1G<j
ff:seat #	5G8DTU
ff:sech wochen	>DSLUQ
ff:second half	T>GGAS
ff:second payment	qFNNJ2
ff:see the	]JUJ0N
ff:see you	>:GDMe
ff:sehr geehrte	FH?KBg
ff:sehr geehrter	@I?KEi
ff:sei mesi	TA;FZK
ff:sein .	^HVLW<
ff:seis mese	9BcXN9
ff:seit {x}	EGCH>i
ff:selbst .	XF=EVS
ff:sell you	GLCLKc
ff:send a	6DWHaJ
ff:send it	TYJH:P
ff:send the	V=Q?8Z
ff:send us	XT;JUQ
ff:send you	XMaOJ>
ff:sent to	G_AL@O
ff:sepa lastschrift	4mEMG:
ff:sepa mandat	Ra8FAH
ff:sera prélevé	KKaLLC
ff:sera reconduit	IJCHHb
ff:service .	QHT@VM
ff:service due	HM=LGk
ff:service {x}	MIIL?a
ff:set up	i:RMEF
ff:sgd #	DJ@NFc
ff:shall be	RDDY>S
ff:shop .	UIcHI?
ff:should be	0DBK:v
ff:show this	9GBLGh
ff:si intende	_DNA>I
ff:si no	PaEkL1
ff:si rinnova	CDgFBC
ff:si se	VBA?RT
ff:si su	KKBLCa
ff:si te	?HR_@B
ff:si vous	MJb=Y<
ff:si ya	VUMA<O
ff:sich der	KERb>/
ff:sich um	CRR9BU
ff:sie #	;@f;9N
ff:sie bis	EFKcY9
ff:sie bitte	<TUC^D
ff:sie brauchen	2eYD8J
ff:sie das	?JSZDO
ff:sie den	f?QI2G
ff:sie die	V:TD[J
ff:sie es	^E_J;?
ff:sie für	a@>[EZ
ff:sie haben	9RT@CT
ff:sie ist	LKBKId
ff:sie müssen	SZA=HX
ff:sie nicht	,aaNTC
ff:sie sich	UF^@:G
ff:sie sind	?D9SEg
ff:siempre .	=CZDB[
ff:sig .	>F9I>l
ff:sig ra	VC>JAV
ff:sign .	,GZHaP
ff:sign :	]G;HNJ
ff:sign before	KNANcA
ff:sign by	;F8KaX
ff:sign up	9HHJ@d
ff:sin otro	AD<CXZ
ff:since {x}	UVPG4N
ff:sind #	JK7D9i
ff:sind .	NI<K9e
ff:sind noch	MNaLMC
ff:sind wir	ZN@^@D
ff:site monday	aOPOP?
ff:six mois	<UIUVK
ff:six month	?JP[TJ
ff:slip below	NNaOMA
ff:slot .	UL?O<a
ff:smt .	DN;NNj
ff:so .	OGK[@P
ff:so don't	a]?KCD
ff:so it	>LUNMS
ff:so no	AH=K;i
ff:so on	iIJMG>
ff:so please	p6UK[+
ff:so that	;C[HaE
ff:so there's	<;[K>_
ff:so we	;GaACL
ff:so you	8_bI?@
ff:so you're	:^FOKR
ff:so your	aE:I]P
ff:sofern er	LJjGI3
ff:solde #	6B@IHs
ff:solo .	UDfIA9
ff:soon .	6BfH<Y
ff:sorry !	6AU]:]
ff:sorry to	<IfLHG
ff:sort code	gHBK@<
ff:sort it	[FBM>L
ff:spese di	FLCMEj
ff:spätesten am	@HJMEa
ff:spätesten {x}	@H7H^S
ff:sr .	RBHB7_
ff:sra .	/WLE5e
ff:st .	6DAG=p
ff:st of	cAaNN<
ff:staat klaar	GHEK8i
ff:start on	aL2LAa
ff:statt #	AIGE=g
ff:statu :	6HBL;n
ff:stay at	CK>MDi
ff:stay on	7UfJQF
ff:stay open	EOFODd
ff:stay up	KNBO>i
ff:stay with	RNaWB?
ff:std .	@L?NIj
ff:steht .	GMFJaB
ff:stellen sie	MN_Na:
ff:steuer #	EM8LIf
ff:still to	>MFOMg
ff:stop it	@Y?_DI
ff:stop on	@B4G>o
ff:stop work	YC_?=D
ff:straight away	6BZMXU
ff:su abono	HGDKc@
ff:su cuenta	W]5B=P
ff:su favor	JL>MDg
ff:su vencimiento	>Y<KGU
ff:sua posizione	GDANCg
ff:subject :	=J>I,u
ff:subject to	aIXMN;
ff:sufficient balance	Yd;MG;
ff:suivant :	=JSaBL
ff:sul conto	ab8C;?
ff:sulla carta	AFYY>K
ff:sum of	KO?OOc
ff:sur la	Q^;HYC
ff:sur le	SE9B3g
ff:sur votre	9U:CTd
ff:surcharge ¤	AMHOLe
ff:switch off	<JdMDN
ff:t #	XL>MHR
ff:t .	?HUJ6^
ff:t m	:[KPJQ
ff:tacite #	HF2HLn
ff:tacito rinnovo	?PmHA4
ff:tag frau	EKBLEf
ff:take it	5^Pc8D
ff:take the	WI^Y8G
ff:take your	WBXM^<
ff:taken from	RK;NJb
ff:taken off	@NCLU^
ff:talk to	HMdLD=
ff:tard .	IMDMaC
ff:tard le	W@R?2Z
ff:tardar el	4a7CBU
ff:tarjeta .	aDZMF@
ff:tarjeta :	>aYMJG
ff:tax #	CM8NMl
ff:tax deduct	BN@ONi
ff:te bellen	j@IJK;
ff:te betalen	.[8GBY
ff:te doen	8TOCDY
ff:te lo	Wa;E=N
ff:te maken	;bAHY>
ff:te voldoen	@@INMi
ff:te zijn	?TB@^K
ff:tea .	hHIL2I
ff:tear up	0NKOMo
ff:tegen {x}	DJ5D;o
ff:tell the	3XfR9C
ff:tell us	#_XCHS
ff:tell you	HHUMb?
ff:tempo indeterminato	GKAKKa
ff:ten work	=LVNQP
ff:term #	4B)IC~
ff:term .	5^?JcP
ff:term :	eXDMI=
ff:term {x}	SE<J=V
ff:termine :	JL?Le>
ff:termine le	@R1G<j
ff:termine per	GIaHJJ
ff:terug .	:[S:CR
ff:th instalment	lIKON8
ff:than #	aFXFV?
ff:than {x}	ENLC1^
ff:thank for	>CVG[T
ff:thank you	TC;>aO
ff:that .	F?m>;=
ff:that date	fJXE[,
ff:that day	d>aQI)
ff:that is	.a8LWT
ff:that it	aGE6Ba
ff:that it's	AMDb9S
ff:that the	6]9bN_
ff:that time	JL9MEl
ff:that was	@K?MKl
ff:that we	]_5B4W
ff:that you	9HFYWV
ff:that you're	;NLk?0
ff:that your	8Fa?]<
ff:that ¤	bI?NML
ff:that's ¤	?NGO?k
ff:the #	P;]R7G
ff:the above	;HLMJh
ff:the account	[kDH@0
ff:the agreement	I^YKH@
ff:the amount	?MVNIW
ff:the back	jHUI8B
ff:the balance	mJZJ?7
ff:the bank	Na:DWI
ff:the bar	]HZFW4
ff:the big	JL>M[L
ff:the bill	_<SJEI
ff:the bin	9M<N]T
ff:the board	UKDM=]
ff:the boiler	=M[>WE
ff:the book	fJ5Jc5
ff:the bowl	=LCLHh
ff:the box	;a@[:S
ff:the branch	>FWLET
ff:the card	=^7YRZ
ff:the charge	iJALE=
ff:the claim	BJFL8k
ff:the committee	LGLAfD
ff:the company	>LGK]X
ff:the cost	;<HMIl
ff:the council	3DYJ;c
ff:the counter	Wa7JXJ
ff:the course	aL5M5_
ff:the date	HE]M@Q
ff:the day	KC_C,W
ff:the deposit	eMBI?I
ff:the desk	CCbF>R
ff:the driver	<L>N[Q
ff:the enclos	:BRM.l
ff:the end	9FUE<]
ff:the file	M]YMF?
ff:the first	]=ZE-H
ff:the flower	HMGK=b
ff:the form	1I^CUe
ff:the fridge	=KCN>h
ff:the front	NZaT:5
ff:the full	WB>COW
ff:the half	YKaLAB
ff:the hall	=J6BcL
ff:the hear	DMGOIb
ff:the house	TGRH;W
ff:the keys	@LYL8T
ff:the landlord	;LEJ=d
ff:the last	oBCX-:
ff:the latest	:M;LXa
ff:the lease	?DiH<?
ff:the licence	bJSI4M
ff:the list	=K??_a
ff:the lot	6K?M]P
ff:the matter	aM<JUJ
ff:the name	^CP8:P
ff:the new	"PEaDc
ff:the next	P]Y^E5
ff:the night	aE@M?I
ff:the notice	ZK_OJ>
ff:the number	;[UK;S
ff:the office	1@^@Ua
ff:the old	aFKG%a
ff:the one	eC;I7F
ff:the original	GNEODg
ff:the other	MIaM>D
ff:the pack	?LQOJa
ff:the payment	DJHNGe
ff:the plan	BEKGEa
ff:the policy	lL@IF7
ff:the post	;GFLOd
ff:the price	9E6>Wa
ff:the public	8Jh@6A
ff:the register	?MUOKa
ff:the reminder	>M_MER
ff:the rest	g=MH?C
ff:the right	bB4IAS
ff:the road	LKeML:
ff:the roof	GM?MSa
ff:the school	aOGNV>
ff:the second	W<AK=W
ff:the secretary	?ITKPS
ff:the slip	QKcL>E
ff:the spring	RK@L[F
ff:the summer	SMeV:=
ff:the tax	cA>MAG
ff:the term	DKDKAd
ff:the test	dBaN@8
ff:the two	?NaNIN
ff:the unit	=KR]b9
ff:the van	DKJFEb
ff:the vehicle	EJaMEK
ff:the wait	aFhL+A
ff:the way	EJ@LAg
ff:the whole	RFBeKF
ff:the year	6D5e7f
ff:the {x}	g^CF59
ff:the ¤	/E>LkA
ff:them .	&Ega1M
ff:then .	Y=j:99
ff:then and	aGJG=P
ff:then on	LF=j3J
ff:then the	XIVa>>
ff:then you	CXaLLA
ff:there .	>[QMGR
ff:there are	OFVH@S
ff:there is	2AJUOa
ff:there'll be	?J>LEk
ff:there's a	>WkD5A
ff:there's no	C@RA]L
ff:there's noth	3.OHSm
ff:they are	ZDC[:Y
ff:thing .	1^1GAm
ff:thing we	=G=MaM
ff:this card	QAcI<?
ff:this certificate	;JNH<j
ff:this is	;3MCSd
ff:this letter	XB8BQ]
ff:this one	TZWF=C
ff:this policy	JCaMME
ff:this the	aNQ_G5
ff:this time	:H>GWV
ff:this week	IN>LAf
ff:those who	^IAH;O
ff:three month	KMaMIG
ff:three year	DL6J@r
ff:through the	@H?K_N
ff:through {x}	H[%YMT
ff:thu {x}	@H9Ii>
ff:thursday {x}	SG6JMa
ff:tien que	BPHJ?a
ff:tiene que	"ZF?R_
ff:till #	CN=OGi
ff:till {x}	IGLJ3c
ff:time .	NKH97j
ff:time :	@IAIg=
ff:time on	?^<aAA
ff:to #	B;]TJM
ff:to :	2KBLL}
ff:to a	mADC;F
ff:to account	7_IOHU
ff:to all	6I;[6d
ff:to and	DK;L<i
ff:to any	dBeLD.
ff:to avoid	[gDGG0
ff:to be	@7OM[R
ff:to book	=F:LeC
ff:to cancel	4jT>^0
ff:to claim	CLHNCh
ff:to come	=LbM?S
ff:to continue	?ZtHI#
ff:to date	@JKMK_
ff:to do	*YC@1i
ff:to drive	KKkMG7
ff:to extend	KMcML?
ff:to get	MYXD?I
ff:to go	%Va:0c
ff:to have	SA[XP>
ff:to keep	9?|E@2
ff:to leave	FLnNK7
ff:to look	:]aM?J
ff:to make	5KXNH[
ff:to mobil	IKCOKe
ff:to month	7aHS=[
ff:to mr	OH8M7k
ff:to our	4Ja@ZT
ff:to pay	Be*W1W
ff:to put	GMgNL<
ff:to renew	FKpMI0
ff:to say	DKUa;F
ff:to see	<DbJ>L
ff:to sign	:EZCaA
ff:to site	aOPOP?
ff:to stay	AWpLD.
ff:to stop	:]XGAC
ff:to tell	DBaJa:
ff:to the	^3=1]R
ff:to this	DL9a:j
ff:to us	BCcH>N
ff:to you	?;QEN_
ff:to your	Q;2S0m
ff:to {x}	R74A>o
ff:to ¤	[?NEYD
ff:toch liever	@aOADL
ff:todo el	EHCL;k
ff:together with	C_4MHe
ff:top #	8H9K9w
ff:top up	bBMLEC
ff:tot #	@;5A5t
ff:tot eind	KMINCc
ff:tot en	Q]2B6Z
ff:tot {x}	-Q=aYM
ff:totaal ¤	6FHLLm
ff:total #	E92I7y
ff:total :	EJHOMd
ff:total amount	eEaMJ9
ff:total charg	DL@MEk
ff:total due	bMCM>E
ff:total now	;AOOMi
ff:total ttc	iB9NM9
ff:total ¤	ea/G(=
ff:totale #	GA5LGf
ff:totale ¤	<KDNJk
ff:tout moment	IE:YBc
ff:tout seul	VBcD?@
ff:train on	PHFK>W
ff:transfer the	8D?OJk
ff:transferable .	KLfMJ<
ff:tre mesi	DE>D>j
ff:tres años	Ta6@WN
ff:tres mese	XD=L[N
ff:troi ans	>I]D[?
ff:try again	WS@MLG
ff:très vite	<WS?9[
ff:trésor public	iD=FE?
ff:ttc #	hA4MLB
ff:tu tarjeta	<CfE@D
ff:tues {x}	KOHOHa
ff:tuesday {x}	EIMNCa
ff:tun .	=_6DJ_
ff:turn up	=J:LZZ
ff:two days	^C@K=W
ff:two month	<JaKIJ
ff:two week	CJ4LEq
ff:u #	JLHM:h
ff:u .	<GQB;d
ff:u aan	HKEF>h
ff:u dat	7>R@TZ
ff:u de	B?_TQD
ff:u doen	DFFLFd
ff:u een	BYHA=Y
ff:u er	DIT^_0
ff:u hebt	@F7HeV
ff:u heeft	HJELIb
ff:u het	[9iF8:
ff:u hoeft	K]D6)Z
ff:u krijgt	@OWZ1L
ff:u kunt	TEJCaB
ff:u niet	[X6^S=
ff:u voor	aaNE:;
ff:u wel	XC8HGW
ff:uhr .	W^3DTF
ff:uhr im	YXCKe6
ff:uiterlijk {x}	BWQD9_
ff:um #	FWZYa2
ff:um ein	AEQ3Ca
ff:un abbraccio	aM-[HK
ff:un abrazo	6TI]<[
ff:un altro	BEcM9F
ff:un an	:K7U0m
ff:un anno	VTQWR6
ff:un año	8NTMJU
ff:un mes	^Oa;:=
ff:un mois	]:G89^
ff:un saludo	VZ.8F[
ff:unbestimmte zeit	BOLaF?
ff:und danach	7V/F?j
ff:und die	VI:X6a
ff:und {x}	KMAMe<
ff:under the	_FKM[<
ff:une fois	?JXAaK
ff:unit #	WK=I8a
ff:unles we	?G?GaL
ff:unles you	:AhBAB
ff:unpaid .	DKKNKc
ff:until #	CIUMd>
ff:until :	GIALGh
ff:until you	DEeHGC
ff:until {x}	Qc9CJV
ff:up .	7>JBEj
ff:up by	^=HJ@R
ff:up for	9J<WYW
ff:up from	ELDNFb
ff:up front	<EaKFH
ff:up on	/^=M@g
ff:up the	HI@IBh
ff:up until	<G?M;o
ff:uren #	HOAOKg
ff:us .	C:]ABW
ff:us a	fZ;IW>
ff:us before	VN^NM@
ff:us by	;aHCFW
ff:us for	ILaDa<
ff:us have	BJENFf
ff:us in	=]DYGS
ff:us know	9@fCUM
ff:us on	YE]MA@
ff:us that	FLCOMd
ff:us to	PSZH9H
ff:us ¤	H@bL@C
ff:use the	hE;HYJ
ff:use your	gJJOK;
ff:used #	E@HMKf
ff:usual .	7LIOHm
ff:uw contract	>]GLDY
ff:uw reken	GbSKED
ff:v .	bG?J;H
ff:valable jusqu'au	KLCMHe
ff:valid to	IK9JJg
ff:valid until	XDKG7U
ff:valido fino	JJ9JCm
ff:value ¤	bK?LKC
ff:van #	K0XBZM
ff:van de	>WNOaF
ff:van het	;C,U3s
ff:van je	CFDH2m
ff:van ons	;FE;<i
ff:van tevoren	HVIF<[
ff:van uw	O]3E^E
ff:van {x}	77Hd:X
ff:van ¤	>?IB<i
ff:vanaf #	;C<H0s
ff:vanaf {x}	9UM[IQ
ff:variable rate	CNdLE>
ff:vast .	<IMU]=
ff:vence el	OG@OK^
ff:vencimiento :	O@@NJ^
ff:vencimiento {x}	Y;9HAZ
ff:venerdì {x}	7FKWUQ
ff:verbrauch #	=MENHg
ff:verlengd .	[JgLE6
ff:verlängert sich	=LYV:K
ff:via dei	HLIM?c
ff:via roma	:@=EaF
ff:vielen dank	P@FKE[
ff:vier wochen	9H^;=O
ff:visit {x}	UH;JTO
ff:vom {x}	0M(Z6s
ff:von #	0>aJ+c
ff:von ihnen	9dI[<A
ff:von selbst	DFMA<[
ff:voor de	8SIGTV
ff:voor een	;^Z<a6
ff:voor het	?LAES^
ff:voor u	=QRY9P
ff:voor uw	TaNK=@
ff:voor {x}	L37G5n
ff:vor .	^RE?TE
ff:vorauszahlungen #	CKBMKh
ff:vorher .	GMZKc9
ff:votre abonnement	MIaLKF
ff:votre assurance	:_7LGW
ff:votre carte	J@_IDH
ff:votre charge	8aSIE@
ff:votre compte	.^9DQg
ff:votre contrat	YN5A=b
ff:votre demande	LE>FFe
ff:votre facture	LJFNBa
ff:votre ligne	WH=GC[
ff:vous avez	3Ef;7T
ff:vous convient	@F_JEK
ff:vous metton	GIJNLc
ff:vous n'avez	BQIA<[
ff:vous ne	=MWAXI
ff:vous pouvez	@:IC[T
ff:vous préférez	^WCLJ8
ff:vous sera	PXH6<[
ff:vous souhaitez	H=BKSc
ff:vriendelijke groet	CaPY@A
ff:vrijdag {x}	GL9Z;_
ff:vóór {x}	FJ/4@l
ff:wait .	9H3CFp
ff:wait list	SCoI'A
ff:want it	c:KIBD
ff:want to	2adG7D
ff:was a	<@FMFf
ff:was due	FNDNLf
ff:wat moet	CDELEe
ff:water ¤	?L<NEt
ff:way .	FLHM>d
ff:we also	VaRML<
ff:we are	KY^@5J
ff:we can	WE'W.e
ff:we can't	IDaaD:
ff:we do	@aaLC8
ff:we don't	NEaX]*
ff:we had	DJBIEh
ff:we have	W;AEXS
ff:we haven't	YM:JAa
ff:we hear	_A>Vb5
ff:we hold	6FVLFe
ff:we hope	;LT]<_
ff:we may	YIj?7<
ff:we must	9IWMD_
ff:we need	3W^EYB
ff:we shall	TKRa@?
ff:we will	WC4E7t
ff:we won't	I4QA>Z
ff:we'll charge	B[@IK_
ff:we'll put	AKb<9L
ff:we'll send	4EDFAj
ff:we'll take	TGQj4:
ff:website .	jBAJS>
ff:wed {x}	AE<L9q
ff:week .	EHRG5_
ff:week before	TH^I7J
ff:week notice	GI:JaU
ff:week of	8FHDYV
ff:weekend .	aBDK@N
ff:weer een	aIOa9>
ff:weiter .	HCGh=;
ff:weiter jahr	?AWZBD
ff:weiter und	?K^HDK
ff:weken na	^IHI@Q
ff:well .	T@SLAZ
ff:well done	8KAHaO
ff:wenn er	JDO?HY
ff:wenn sie	6RYJ^=
ff:werden .	FY=CHa
ff:werden sie	[@/?>U
ff:what happen	VUZLL=
ff:what you'd	HHELFa
ff:whatever is	EOiAB;
ff:when it	RIAL;c
ff:when you	B<8JaU
ff:which is	?MWFAa
ff:who has	OK>[D[
ff:widerspruch ist	_G@CFH
ff:wie gewohnt	BF<MBj
ff:wij een	EMHOGe
ff:will be	W@H=ZM
ff:will call	PM@NHc
ff:will collect	MIANMc
ff:will come	:JZJ4S
ff:will go	=KSMHZ
ff:will have	RJaLBD
ff:will leave	A?ZLFZ
ff:will not	ZDjD=8
ff:will reach	IGHNLb
ff:will ring	^LQJ8N
ff:will show	DJLMIa
ff:will still	_M_I;<
ff:wilt u	C7REUW
ff:wir .	FJ@EQa
ff:wir am	<KTAZQ
ff:wir bitten	ELFEJa
ff:wir das	TKgDB6
ff:wir den	_<DP7J
ff:wir ihnen	?X^RHD
ff:wird .	HBW=DS
ff:wird am	BHBKDh
ff:wird der	=JUNaA
ff:wird nicht	KD]9BM
ff:wish to	FFhJ9K
ff:with any	EK7IAk
ff:with fine	bNCNFB
ff:with it	BN^^K<
ff:with kind	NKIL@[
ff:with our	<LELHj
ff:with thank	Q=DI5[
ff:with the	8@CASj
ff:with this	aEDDa9
ff:with us	4T>TJd
ff:with you	6GWMGe
ff:with your	F4QA%e
ff:within #	9@?T4v
ff:without a	O;aCQH
ff:without any	JN?NLd
ff:without further	bLFMGC
ff:without it	EKWJd0
ff:wochen .	>LIC[S
ff:wochen frist	KNaGFD
ff:won't be	ZEM9>X
ff:won't open	CNkGI5
ff:work .	.DHF9l
ff:work day	9cTMIC
ff:work days	5NRERZ
ff:worth ¤	@M_OKJ
ff:write to	^F^IB@
ff:written notice	>HJH[Z
ff:während der	HJCL@g
ff:x #	FE,IJk
ff:x ray	FLKOHb
ff:x ¤	.E:L^S
ff:y #	QJDKAa
ff:y a	HNJ>TY
ff:y el	C;X<%g
ff:y la	X?YHBJ
ff:y le	BD;ANb
ff:y no	T83cIR
ff:y se	V8DB;b
ff:y si	AT+eZ:
ff:y {x}	_I@Z>A
ff:ya no	a_PSB2
ff:year #	AJ>F?l
ff:year .	BaOc(I
ff:year :	FEGFaM
ff:year and	S@:Y9d
ff:year fixed	LICKKe
ff:year old	JKbH]8
ff:year on	CJBFFe
ff:year to	@G_F[?
ff:year ¤	RJCKCa
ff:you !	fC?IO<
ff:you #	VDZJ@N
ff:you .	?Tb@CN
ff:you ?	]a_B91
ff:you and	=I.J@x
ff:you are	>_PW/R
ff:you asked	AI8LBo
ff:you book	=AJNIj
ff:you can	@_I:aJ
ff:you can't	W<WDTE
ff:you cancel	JFEFGb
ff:you come	EL5KU_
ff:you do	>9LJQe
ff:you don't	:NaZAO
ff:you for	?N?<W^
ff:you get	<I>HUj
ff:you go	5ADJBj
ff:you had	6Z7L^L
ff:you have	Da5<Hd
ff:you haven't	[GCM]?
ff:you in	E@ACWa
ff:you like	GW7;;d
ff:you may	FGO@NY
ff:you must	R=LK9a
ff:you need	42[RQZ
ff:you needn't	2O5KGo
ff:you now	GNFOIe
ff:you on	4@HEVa
ff:you owe	G9=[=i
ff:you paid	aDIIT=
ff:you pay	3KYaa?
ff:you say	INdD[<
ff:you sign	1G]K9W
ff:you so	_BZNM?
ff:you still	?VYNFP
ff:you think	H@GHYV
ff:you to	-XXEIR
ff:you wait	=GVKDV
ff:you want	Q;=E1n
ff:you were	EIDGaG
ff:you will	OG^H9H
ff:you wish	KNWM=X
ff:you won't	XGS>>T
ff:you ¤	9EBMIl
ff:you'd have	5HjUU-
ff:you'd like	<VbKDC
ff:you'd rather	3QFGaU
ff:you'll be	>FCPcD
ff:you'll get	<LZNIR
ff:you'll need	JOgNV4
ff:you're a	ENUM?X
ff:you're on	S>[I:O
ff:you've done	JN?NIe
ff:you've paid	aM8MAa
ff:your #	_LNJ:O
ff:your .	LY<J;X
ff:your account	LE[E9S
ff:your badge	IMkNJ6
ff:your balance	DGaMLD
ff:your bank	"YHJAk
ff:your bill	LJEM^@
ff:your car	=LZIVP
ff:your card	ZFO8QI
ff:your check	fIWJ?9
ff:your child's	fIHOA@
ff:your contract	C>=KW]
ff:your cover	aJlA>1
ff:your doctor	HLbMCG
ff:your first	;J9L_Q
ff:your id	JLgL@>
ff:your last	EMN[=R
ff:your licence	gH7A[7
ff:your membership	4CK_8Y
ff:your mind	[?KKDP
ff:your money	9I[J?_
ff:your name	<I>FhD
ff:your new	ST8NA_
ff:your number	XELJ?V
ff:your old	DNrI>.
ff:your own	7YXGQH
ff:your passport	@K@M_J
ff:your payment	A>IKCi
ff:your pension	MMGOJa
ff:your plan	9YMWUI
ff:your policy	g><ARZ
ff:your saving	=LQNJX
ff:your share	@I@NMk
ff:your sincerely	BbHGa>
ff:your subscription	UK@OOR
ff:your tenancy	@M;ZVY
ff:your ticket	BH1C^Q
ff:your to	YJ?KIV
ff:your visa	=GdIGD
ff:your ¤	WH7L[I
ff:zahlbar bis	[@]GDA
ff:zes maanden	SFSW8M
ff:zes weken	]F?F=Y
ff:zijn .	>A=DaN
ff:zu .	dDLG6F
ff:zu zahlen	1]6C?a
ff:zu überweisen	EfFLH9
ff:zum ende	>JTa>H
ff:zum laufzeitende	MOcHL@
ff:zum {x}	UM5Q/a
ff:zurück .	YI>NHW
ff:zwei monate	DK[HZ@
ff:zwei wochen	8D4H>q
ff:{x} !	8JgMU6
ff:{x} #	wN/D5E
ff:{x} .	TS4FfM
ff:{x} :	[:8]HS
ff:{x} ;	:UC4jJ
ff:{x} ?	J;<IW[
ff:{x} a	-fZ<OE
ff:{x} al	?U"Q7o
ff:{x} all	EM_F8N
ff:{x} an	@IMUTM
ff:{x} and	=USBI[
ff:{x} aprè	aD<IBM
ff:{x} are	:N<OFo
ff:{x} as	4MbH:O
ff:{x} ash	LONOAa
ff:{x} at	T@5ECg
ff:{x} au	IXJ;BW
ff:{x} auf	3D<LFq
ff:{x} bei	GI?IS^
ff:{x} bis	1SO_JJ
ff:{x} bleibt	W_HJK<
ff:{x} bring	]JBI=R
ff:{x} british	c]NJI1
ff:{x} but	DLJNEb
ff:{x} chf	@;T]EJ
ff:{x} con	J?5FS_
ff:{x} de	AI6]E_
ff:{x} e	fC'1OV
ff:{x} en	S,-BV_
ff:{x} est	FLHNKc
ff:{x} et	Ec0ZGM
ff:{x} for	7YaC_=
ff:{x} free	8DdHU?
ff:{x} from	?LUM=g
ff:{x} geschlossen	^KEY>F
ff:{x} has	CNLOMa
ff:{x} home	>GFAcB
ff:{x} if	:[CD[S
ff:{x} il	G>[^C@
ff:{x} im	6U7MPa
ff:{x} in	YDUJ:K
ff:{x} insurance	>JMNMd
ff:{x} is	/EFCWd
ff:{x} ist	A[CJ=Z
ff:{x} it	ALdLHK
ff:{x} je	bI<E:X
ff:{x} la	DV^YG>
ff:{x} late	9FIKFj
ff:{x} le	R?SIBV
ff:{x} mon	H[HM=V
ff:{x} no	0?6G2~
ff:{x} nur	>F4_7T
ff:{x} ohne	cF=NKX
ff:{x} om	]J7J<[
ff:{x} on	9FiMX;
ff:{x} op	?K?L@h
ff:{x} or	A?#FJo
ff:{x} ore	[RPR,J
ff:{x} paid	=OLONe
ff:{x} payment	9IJMJn
ff:{x} please	MF=J.i
ff:{x} por	A96G?i
ff:{x} pour	]F9H;Q
ff:{x} r	.c>K6M
ff:{x} rent	;DLLJj
ff:{x} se	S>MHDX
ff:{x} si	@AgJ=A
ff:{x} sin	CEAIHe
ff:{x} so	%RWCTY
ff:{x} t	R?CZ9W
ff:{x} thank	KMEO:g
ff:{x} the	aE8GWH
ff:{x} through	HW<H;Z
ff:{x} to	aa3?2S
ff:{x} tot	HG6_:Z
ff:{x} u	V>@I?b
ff:{x} um	OXDLe8
ff:{x} und	IB*SV]
ff:{x} unterschrieben	aJ>NMX
ff:{x} until	@LANZT
ff:{x} van	@KDH3o
ff:{x} was	OJBLaC
ff:{x} we	]J:LIW
ff:{x} we'll	>JaJGL
ff:{x} weer	GL<XUL
ff:{x} whether	RHSM8V
ff:{x} wieder	BKF=aK
ff:{x} will	aFBH@L
ff:{x} with	iG6J?K
ff:{x} y	SKDM<a
ff:{x} you	SLgNJ:
ff:{x} your	@LDLEg
ff:{x} {x}	(SaH#k
ff:{x} ¤	|N4GF/
ff:{x} à	gW+CY:
ff:{x} è	8eCKIC
ff:¤ .	7da*EL
ff:¤ a	a<6KFf
ff:¤ am	dHEN[7
ff:¤ au	fNCHBO
ff:¤ en	AIGNIf
ff:¤ im	?OeVH4
ff:¤ iva	>BbI>J
ff:¤ jusqu'au	bNKNM@
ff:¤ offen	]IcNN:
ff:¤ par	7Gj^11
ff:¤ se	aE7LJL
ff:¤ sera	;I_GBJ
ff:¤ ttc	<HhBJA
ff:¤ {x}	_R^IH7
ff:ª .	?VaICB
ff:º {x}	VaDLB5
ff:à #	SJ=?Ka
ff:à compter	CMJNMa
ff:à défaut	fC^Y93
ff:à faire	5aMD>Q
ff:à l'avance	a@MA[D
ff:à l'ordre	cJGJa9
ff:à la	R>]06_
ff:à partir	[V4C;J
ff:à payer	/Z9>X]
ff:à régler	ZB=IES
ff:à tout	IE:YBc
ff:à très	7VRW6X
ff:à votre	SaPNQ9
ff:à vous	FC+;Ug
ff:à ¤	KN>NNe
ff:è a	a9K_E>
ff:è di	>Je78W
ff:è dovuto	5:5[:m
ff:è fissata	EXaNF>
ff:è in	La;J[@
ff:échéance :	>^DMEN
ff:échéance {x}	aIDM?J
ff:último día	?FAKAg
ff:überweisen sie	nFFG=7
first	OI"XBZ
ka:after	I@qOB<
ka:already	4MFG=o
ka:amount	gB8A;X
ka:apply	G<Y7[I
ka:before	JIj1HM
ka:bill	M=EYPS
ka:born	<EOJ9h
ka:by	BKCHEj
ka:cancel	U?LZ>R
ka:closed	]:7A=b
ka:confirm	_HOG?K
ka:contract	K9[_3K
ka:cut	r9/.VF
ka:dated	NCaL/R
ka:day	P=YKAU
ka:debit	JsOA>B
ka:deliver	]:Q4BS
ka:discount	T?W>,W
ka:dunning	pDE5I@
ka:ends	8BTFUZ
ka:form	D:B>aX
ka:free	"9DFLu
ka:goeson	(HnXHF
ka:guarantee	I?JE1c
ka:instalment	LUbK?C
ka:insurance	N?aR2S
ka:lateby	aBJNAM
ka:leave	M/Fw8H
ka:money	[OLG7Y
ka:month	EPnJ0G
ka:must	M5h6PJ
ka:new	FIfLEH
ka:not	L7aU>[
ka:notice	aNe2U6
ka:offer	KFT8RR
ka:owed	XUCF4W
ka:paid	C=AI;r
ka:pay	i6<=<[
ka:period	P:MZMM
ka:permit	;YO:%d
ka:please	a=BAVM
ka:premium	3PHS0n
ka:price	AMU=>_
ka:received	42W@@o
ka:refund	5LNVK_
ka:renew	%DemN8
ka:rent	E?QLI]
ka:send	D5@NRa
ka:starts	X8LYCN
ka:subscri	^KR_>>
ka:tell	8D]RKS
ka:thanks	L:A@0l
ka:trial	<AcVV:
ka:unless	Q?a[=C
ka:valid	<;N6,m
ka:visit	==V9Ha
ka:want	K=NaGM
ka:week	0DS:@l
ka:within	F89YQY
kaa:after lateby	VJ^9;N
kaa:after money	OCWIbA
kaa:after month	=MYI]J
kaa:after not	UMac<.
kaa:after renew	EKaP=D
kaa:after we	UT)@dO
kaa:after year	CMJX>[
kaa:after you	BQY9?T
kaa:already if	KZ8F=a
kaa:already month	;F^a;=
kaa:already not	;CPPRY
kaa:already you	3ZII7a
kaa:amount by	NB@KM[
kaa:amount owed	fMRNM9
kaa:amount you	M:DI@d
kaa:apply you	WIV>LJ
kaa:before money	@B]@>V
kaa:before month	9Ha9<O
kaa:before new	[IFWS>
kaa:before not	?FaGFO
kaa:before tell	7LT=@^
kaa:before we	eHIJ=C
kaa:before year	@YCB5^
kaa:before you	MaHaMG
kaa:bill money	1Va<]R
kaa:bill not	;NCIJh
kaa:bill you	F?"ZeR
kaa:by day	>LPJG_
kaa:by from	BMZR6Y
kaa:by lateby	BMB@Bk
kaa:by money	iGAK9D
kaa:by new	_M5KAT
kaa:by owed	JnYE75
kaa:by pay	9KHLDj
kaa:by we	@H<K=p
kaa:by year	ENZM=W
kaa:by you	R?SRTF
kaa:can by	0Y9;^_
kaa:can cancel	7J=aZQ
kaa:can debit	^M[K@@
kaa:can not	TH]W3I
kaa:can pay	9N^MDN
kaa:can send	eLIJ9Q
kaa:can we	5J2RfF
kaa:can you	:D]2Da
kaa:cancel before	>_SGLM
kaa:cancel contract	DK<FKj
kaa:cancel day	@JnGM;
kaa:cancel lateby	FJh;J8
kaa:cancel month	GEJ7I_
kaa:cancel not	@AU@_@
kaa:cancel we	eDW=L7
kaa:cancel you	a@&BGb
kaa:closed we	Z@7DXJ
kaa:contract cancel	bG?CJI
kaa:contract goeson	DJTa>I
kaa:contract if	JM<aJP
kaa:contract month	BGUN>_
kaa:contract renew	RK:cBA
kaa:cut we	eJJJJ?
kaa:cut you	NJWF<S
kaa:day after	QX>IG^
kaa:day before	,FY<6c
kaa:day from	?MAMDk
kaa:day year	DJX_E:
kaa:day you	4:jDTA
kaa:debit money	ak8T76
kaa:debit not	5Eh3]6
kaa:debit you	VkMK<6
kaa:discount you	XJ5IDa
kaa:ends dated	8KEKEi
kaa:ends if	WM<E>a
kaa:ends you	"RiU?E
kaa:from by	HL=NDh
kaa:from money	Q@*G;k
kaa:from we	CLdNG>
kaa:from you	lUaCB3
kaa:goeson before	SYc>>4
kaa:goeson by	I]aIF@
kaa:goeson closed	?NDLAi
kaa:goeson money	@M]aG@
kaa:goeson month	@VW<DR
kaa:goeson not	GJgBDE
kaa:goeson you	G;X]X>
kaa:if already	nB5EY3
kaa:if apply	>KHA[V
kaa:if money	G^9LFT
kaa:if not	=C]Y;P
kaa:if paid	hL@KC9
kaa:if pay	=DH>YV
kaa:if renew	5@aT;J
kaa:if tell	:AJBXV
kaa:if want	UIhH;?
kaa:if we	.DkR2G
kaa:if you	U@a=X>
kaa:insurance by	7M@]I_
kaa:insurance cancel	rJA9G5
kaa:insurance ends	KMS?aN
kaa:insurance leave	]IY=C>
kaa:insurance money	@N?N]a
kaa:insurance pay	>DIMMe
kaa:insurance premium	=NaMJV
kaa:insurance renew	4M:p7?
kaa:insurance you	GZXA>J
kaa:itself money	DIaa@=
kaa:itself year	DA_B@S
kaa:itself you	B^8FHX
kaa:lateby day	T:R_O?
kaa:lateby month	8Ba>HW
kaa:lateby trial	BDeH?=
kaa:lateby year	QI@ESY
kaa:lateby you	aEHb3<
kaa:leave not	^M]JK<
kaa:leave you	P<UPHO
kaa:money already	9LW^?@
kaa:money before	[aJG?=
kaa:money by	ibVEa%
kaa:money closed	lGGIH5
kaa:money day	^K=NGH
kaa:money debit	aNH@E@
kaa:money from	VeV@<8
kaa:money if	kLAKA9
kaa:money month	B>gNDJ
kaa:money new	g=[^?*
kaa:money not	G<5YQY
kaa:money paid	"CHKI~
kaa:money received	2JKNMn
kaa:money refund	8AaKAU
kaa:money subscri	=LZNKL
kaa:money tell	Z_PE?<
kaa:money we	E=]KCU
kaa:money week	0X2ER^
kaa:money year	VT_Q/:
kaa:money you	alG:06
kaa:month after	^Ua?=9
kaa:month before	-7i2EP
kaa:month by	ULX<BO
kaa:month ends	dI6NFC
kaa:month if	CMfBC=
kaa:month money	.K[^1I
kaa:month premium	@EGNNg
kaa:month price	@L^S>G
kaa:month we	ALEC@f
kaa:month you	@RjCG7
kaa:must by	FJ^K<L
kaa:must new	GNpLI0
kaa:must not	ELDF6g
kaa:must paid	cM7^D8
kaa:must tell	_Ga?C:
kaa:must we	aCR@W<
kaa:must you	/KWF=^
kaa:new bill	FMLGaG
kaa:new day	:MENLa
kaa:new debit	>Z[IGD
kaa:new not	=K_GII
kaa:new premium	;GHLLa
kaa:new starts	=L9JGk
kaa:new subscri	>KHaFU
kaa:new year	XCRb:>
kaa:new you	5Ga4[J
kaa:not after	8M?ECk
kaa:not already	LNbLFD
kaa:not apply	OD=EAa
kaa:not before	KFlA;;
kaa:not bill	@IMP^M
kaa:not by	PK]UG?
kaa:not can	NJRa=C
kaa:not contract	LL:aEI
kaa:not day	cJYC:9
kaa:not debit	0CdX5K
kaa:not dunning	KH6>?a
kaa:not ends	XMVIa9
kaa:not goeson	HAnH/D
kaa:not if	T=_W0D
kaa:not insurance	?IwCF*
kaa:not itself	:KaECU
kaa:not money	SDA]>N
kaa:not must	A8:;c]
kaa:not new	PIbGS<
kaa:not notice	PL?IEa
kaa:not owed	FF;GU^
kaa:not paid	w=/A47
kaa:not pay	JL2RPZ
kaa:not premium	sKDFI/
kaa:not received	3IbD<N
kaa:not refund	?aEa?E
kaa:not renew	,EeBm-
kaa:not send	>K5aRa
kaa:not tell	ZCbM2>
kaa:not visit	MLbE7H
kaa:not want	NEUY?N
kaa:not we	nACJ5G
kaa:not you	B+FbWQ
kaa:notice month	GKg<E?
kaa:owed dated	YF8E5R
kaa:owed money	O>BJBZ
kaa:owed not	[LVJ7H
kaa:owed we	DLKLIa
kaa:owed year	CD5X?d
kaa:owed you	LC@K>g
kaa:paid before	TL;IFY
kaa:paid by	YCVG5L
kaa:paid money	fHEKBD
kaa:paid thanks	@NLNNa
kaa:paid you	ALFKId
kaa:pay amount	dKEE>C
kaa:pay before	]JYKC?
kaa:pay by	W@QG=R
kaa:pay debit	WS=IKO
kaa:pay from	ML>NGa
kaa:pay money	SDUR7P
kaa:pay not	KIU?0_
kaa:pay we	]K;V:L
kaa:pay within	9LAKIl
kaa:pay you	PA=HYU
kaa:period month	?LNJFZ
kaa:permit debit	C@EMJf
kaa:please pay	jNCKA:
kaa:please tell	0KLHVg
kaa:please we	JK>HDd
kaa:please you	MFaXR:
kaa:premium money	%=WHEq
kaa:premium not	[K@MJM
kaa:premium pay	=GCLNe
kaa:premium period	FNGOOa
kaa:premium we	=HIJKg
kaa:price money	%:cN8T
kaa:received thanks	;NNOOf
kaa:received you	?GVY[H
kaa:renew by	BLcKJB
kaa:renew if	MNiEN9
kaa:renew itself	BANX>U
kaa:renew money	=LUeE<
kaa:renew month	AJaY?@
kaa:renew not	KNlFI8
kaa:renew we	=IacE4
kaa:renew year	CHKKCb
kaa:renew you	,YLYe4
kaa:rent by	aNCIJE
kaa:rent money	@Te:[J
kaa:rent month	FL@a;M
kaa:send by	PFSKf9
kaa:send we	QFY@@S
kaa:send you	KD%^N[
kaa:subscri cancel	kHE=H7
kaa:subscri year	aNEa2G
kaa:subscri you	3]8]IV
kaa:tell by	FERJ;f
kaa:tell cancel	CMHh>;
kaa:tell day	FXdCJ?
kaa:tell month	:Df0?G
kaa:tell not	SK5c:P
kaa:tell we	@@YWQF
kaa:tell you	N=LD9a
kaa:thanks you	HCJF@]
kaa:unless can	AOZ:b;
kaa:unless cancel	XDU5FR
kaa:unless goeson	WJQe7/
kaa:unless if	FIj>D5
kaa:unless renew	LIKa?B
kaa:unless tell	KMCJLa
kaa:unless we	EFbRS;
kaa:unless you	KCRV-a
kaa:valid by	AHBKJe
kaa:visit money	TL>NH[
kaa:visit new	DLcL:G
kaa:visit premium	;MHDWb
kaa:visit you	6HCL9p
kaa:want leave	ILV]C@
kaa:want renew	AM8Ld@
kaa:want you	QGOJ[@
kaa:we after	9[XKDJ
kaa:we before	SAU61W
kaa:we by	2J^]8S
kaa:we can	aF>5YQ
kaa:we cancel	^J=M^1
kaa:we closed	VH<G2a
kaa:we debit	XS,N=[
kaa:we dunning	nF:DX3
kaa:we ends	FL@KCg
kaa:we form	FK]E5_
kaa:we goeson	FKgC]1
kaa:we lateby	ZH;H<Q
kaa:we leave	^IO]I4
kaa:we money	OoF]"6
kaa:we month	FKgO?:
kaa:we must	bF@<7R
kaa:we new	HXJ<IX
kaa:we not	F;U^WB
kaa:we offer	RN[JZ:
kaa:we owed	Q?HF?a
kaa:we pay	YDQ8]A
kaa:we renew	JL7VIh
kaa:we starts	O@mI@5
kaa:we subscri	[KYOI=
kaa:we tell	GDV5G[
kaa:we thanks	?MILKc
kaa:we want	MMSX?L
kaa:we week	JNhAH:
kaa:we within	FE=NUQ
kaa:we year	CCeK4L
kaa:week before	BKjN:;
kaa:week you	D>NOWS
kaa:within day	2ISIEb
kaa:within you	IH7cOF
kaa:year after	9EKPTT
kaa:year cancel	NOaKNB
kaa:year ends	CKaLGC
kaa:year guarantee	IL<MKb
kaa:year if	BJaUE@
kaa:year money	0=Xh6H
kaa:year not	R^N:?N
kaa:year premium	7I:g8R
kaa:year renew	GRC>=b
kaa:year subscri	[aD<:F
kaa:year unless	AHMQ?W
kaa:year we	BKM=bO
kaa:year you	0<ZVBR
kaa:you after	[E;CAa
kaa:you already	DSI73a
kaa:you amount	SW3WFT
kaa:you apply	ME+N_W
kaa:you before	:T]DRN
kaa:you bill	IHRgCE
kaa:you by	2AHXS[
kaa:you cancel	XPYD4I
kaa:you contract	K@R[JF
kaa:you cut	kC7>Z5
kaa:you day	a=LB:W
kaa:you debit	NmBGV:
kaa:you ends	<WPXVE
kaa:you form	DF]?^>
kaa:you free	8DYNJO
kaa:you from	fGIA5G
kaa:you goeson	.RZ7aS
kaa:you guarantee	[GUQ>H
kaa:you if	*AcHXI
kaa:you instalment	4FYCUV
kaa:you insurance	d9=a:S
kaa:you lateby	O<P;VO
kaa:you leave	2DUhC>
kaa:you money	;HX87i
kaa:you month	#cRP@N
kaa:you must	HHqB;@
kaa:you new	AUAHIh
kaa:you not	CNiR4F
kaa:you notice	aL[Ja1
kaa:you owed	>ZF==c
kaa:you paid	?E@A_a
kaa:you pay	VMZ@<L
kaa:you premium	6RVT:S
kaa:you price	?=X8JY
kaa:you received	c=E9UE
kaa:you refund	CD?G<k
kaa:you renew	U@aPW8
kaa:you subscri	aKHTV?
kaa:you tell	2SjU7G
kaa:you unless	<FiD;G
kaa:you we	?=[a?T
kaa:you week	OH]D<K
kaa:you within	KH@Z>[
kaa:you year	?aR['M
kb:after	MM_@5P
kb:amount	i^A?2O
kb:apply	B3G:aa
kb:before	W=IP[G
kb:bill	UY+JCc
kb:born	<F8L?~
kb:by	S?TOXK
kb:can	R:DXi?
kb:cancel	",@~Q,
kb:closed	9@H@?{
kb:confirm	184.ja
kb:contract	2?tO5R
kb:cut	E1?@-w
kb:dated	MHIENb
kb:debit	L~=?8/
kb:deliver	=0<=Sm
kb:discount	BM23On
kb:dunning	RFG8Fa
kb:ends	QEvC;;
kb:form	;=LGjL
kb:free	<LH5^V
kb:from	FOBHHg
kb:goeson	;VfT?@
kb:guarantee	35~.(/
kb:if	WPK]U8
kb:instalment	fY7C5T
kb:insurance	2Ft@3U
kb:itself	>l5UGS
kb:lateby	a?U^N:
kb:leave	?Lcv?3
kb:money	ha:G;M
kb:month	KViO8;
kb:must	eDTZE4
kb:new	?fJ=WJ
kb:not	P>JhGL
kb:notice	2>4~DX
kb:offer	"F"4;~
kb:owed	aU>@QE
kb:paid	V=LA6j
kb:pay	~Y1=4P
kb:period	K@ZI?_
kb:permit	,9xCJE
kb:please	sBCDl"
kb:premium	o^)7.S
kb:price	LFD-=n
kb:received	AA9MMp
kb:refund	"/W6K}
kb:renew	-UX{)@
kb:rent	XAr=>9
kb:send	'A5Cwa
kb:starts	=?C?Wf
kb:subscri	>Hf_;D
kb:tell	.BFq[L
kb:thanks	[?/QAX
kb:trial	,?_<F[
kb:unless	@]?~1,
kb:valid	1@x=;H
kb:visit	A8@8ad
kb:want	O>apI)
kb:we	VO>LI[
kb:within	]4GEFO
kb:year	DJeRU;
kb:you	HHfFNO
kbb:after by	UIYET@
kbb:after dated	=Z8MCb
kbb:after lateby	6J^E?P
kbb:after tell	PHU[7N
kbb:after we	2c[[:=
kbb:after year	;V?MJe
kbb:after you	AYV96V
kbb:already by	<@NX@U
kbb:already from	G^<KIK
kbb:already month	EeCDLG
kbb:already not	9I3G^Y
kbb:already paid	4F7HFq
kbb:already you	TY)PJU
kbb:amount before	_R[<59
kbb:amount by	l<04/N
kbb:amount debit	AfKLJC
kbb:amount from	_=aMC?
kbb:amount if	NdKLL9
kbb:amount instalment	<EFLKg
kbb:amount lateby	OBM8;a
kbb:amount must	mH@>=;
kbb:amount not	o4/92F
kbb:amount owed	aP0B1I
kbb:amount pay	[:oF73
kbb:amount received	=?JLKb
kbb:amount we	TGQG8U
kbb:amount you	;dF62_
kbb:apply before	VJ>FPP
kbb:apply by	FDU;YL
kbb:apply form	aNOL<L
kbb:apply from	Y:3LEi
kbb:apply renew	9Me=MG
kbb:apply tell	UMY9^@
kbb:apply we	=KY?OR
kbb:apply you	]@/WQZ
kbb:before amount	XaKNL8
kbb:before by	dHO?8H
kbb:before can	OL7<XQ
kbb:before debit	=^ELHL
kbb:before ends	OBFW9Z
kbb:before if	aGW8;P
kbb:before instalment	L5FLKa
kbb:before money	@X2cAP
kbb:before month	a@]HA@
kbb:before new	ZUI^9H
kbb:before not	;YY;?S
kbb:before owed	cKINI@
kbb:before we	VY3XCG
kbb:before year	WBU;Z>
kbb:before you	vHHIJ0
kbb:bill amount	aUKMN?
kbb:bill by	MB1UVT
kbb:bill dated	BGNIFd
kbb:bill debit	LeAC=@
kbb:bill ends	A40F?o
kbb:bill from	BJBNKk
kbb:bill if	ca@D</
kbb:bill money	gI2@@J
kbb:bill not	bE3GDM
kbb:bill owed	AB@I6k
kbb:bill pay	Gd@D<N
kbb:bill period	.CJEX]
kbb:bill we	]b=GT4
kbb:bill year	K85e]K
kbb:bill you	XV/ZCO
kbb:born by	JN@^IK
kbb:born dated	ILFNKb
kbb:by after	IK2EaT
kbb:by amount	b0KGGH
kbb:by before	TK>Eg.
kbb:by contract	]O=NLV
kbb:by dated	jKfKH(
kbb:by day	CF4?Sj
kbb:by debit	>;BKHj
kbb:by ends	GEPc/L
kbb:by from	<HaK7T
kbb:by if	DK8VEa
kbb:by itself	Q[;PDP
kbb:by lateby	KBPH;]
kbb:by owed	,aQH;R
kbb:by pay	[>1@0[
kbb:by permit	=MbK;L
kbb:by please	3L@Jac
kbb:by renew	JO?aJJ
kbb:by tell	VK9SRH
kbb:by we	A<I;Ra
kbb:by year	aL^B@=
kbb:by you	gQH5W:
kbb:can after	9HXJ<W
kbb:can before	WGTZJ:
kbb:can bill	AJ@KId
kbb:can by	O>POj4
kbb:can cancel	/F@Xn"
kbb:can ends	7I7iRT
kbb:can from	J:UWOK
kbb:can lateby	:Ii?EB
kbb:can leave	cJ;d(I
kbb:can money	9CWIUa
kbb:can not	HD<<Lh
kbb:can paid	xK0KA,
kbb:can pay	{F3@>,
kbb:can please	5M?GaR
kbb:can send	+IW>d<
kbb:can tell	SJQE^=
kbb:can trial	DM7L@j
kbb:can visit	8NUK;e
kbb:can we	aDXF=M
kbb:can you	o;WJK+
kbb:cancel before	+B7o*L
kbb:cancel by	">"~_0
kbb:cancel can	>@JgR,
kbb:cancel contract	LHk8>>
kbb:cancel day	@MMALa
kbb:cancel ends	8?/Pj@
kbb:cancel free	?J;6t)
kbb:cancel from	KKUbI:
kbb:cancel if	]L;TBL
kbb:cancel lateby	KG6k95
kbb:cancel money	:MNLGf
kbb:cancel month	EVZ8AQ
kbb:cancel must	<L5l6G
kbb:cancel not	,=2MuC
kbb:cancel renew	JNcEE=
kbb:cancel tell	=IIw,4
kbb:cancel we	XNV^/:
kbb:cancel you	i=Hf5:
kbb:closed after	ZKgLH3
kbb:closed already	JM?LHh
kbb:closed amount	3IIMKs
kbb:closed by	JB?2W_
kbb:closed day	QA6EST
kbb:closed from	QF+FXY
kbb:confirm by	7M4DfS
kbb:confirm money	<MMNLe
kbb:confirm we	HLCIGg
kbb:confirm you	N>CB[P
kbb:contract by	#CG]UU
kbb:contract can	;JIV<a
kbb:contract cancel	<EW;@V
kbb:contract closed	BKjF@;
kbb:contract ends	/@Z9>X
kbb:contract form	TCFC:[
kbb:contract goeson	IIN;IY
kbb:contract if	dAn7@2
kbb:contract lateby	>NaJEK
kbb:contract money	>J@dR>
kbb:contract month	:AaODK
kbb:contract not	=IKXAW
kbb:contract pay	dJ=;CJ
kbb:contract period	KNiLM9
kbb:contract rent	:GdU=H
kbb:contract starts	HA+B>z
kbb:contract we	6MM[YT
kbb:contract year	HH~CC"
kbb:contract you	LAwE92
kbb:cut by	UGO>8V
kbb:cut we	3C?FDs
kbb:cut you	]:(?:c
kbb:dated amount	:XFE=g
kbb:dated apply	ANHNLc
kbb:dated bill	3@IMJw
kbb:dated born	JIEMKk
kbb:dated by	bMUG;B
kbb:dated cancel	?K;@?o
kbb:dated cut	9H[MLR
kbb:dated debit	O[AH?F
kbb:dated ends	@JoC;;
kbb:dated insurance	ILDLKb
kbb:dated lateby	a7Sa88
kbb:dated new	.?jI@I
kbb:dated notice	FMBJJh
kbb:dated owed	a:3COD
kbb:dated premium	WHCK;R
kbb:dated received	CKJMHd
kbb:dated refund	<J@LhB
kbb:dated send	GMFOHd
kbb:dated starts	HK=MJj
kbb:dated tell	8GUODV
kbb:dated trial	IMFNJb
kbb:dated visit	@IAL_I
kbb:dated we	^J:MFK
kbb:dated you	:VYYCI
kbb:day after	N_WHA>
kbb:day before	W_QB1N
kbb:day by	ZAZ<M?
kbb:day ends	&@]D?T
kbb:day from	8H3FUa
kbb:day if	>COD<a
kbb:day not	3G6bb=
kbb:day pay	f=>=<A
kbb:day we	/DP@VX
kbb:day you	5@K[cF
kbb:debit amount	PaFJK=
kbb:debit before	2d7G3]
kbb:debit bill	Y@HKHN
kbb:debit by	I,Q1O[
kbb:debit dated	ZBaKG<
kbb:debit ends	UBi@==
kbb:debit from	8HRIDc
kbb:debit if	=ZAZ7W
kbb:debit insurance	JJ@LKg
kbb:debit lateby	fX@EA<
kbb:debit leave	67mE?=
kbb:debit money	Wh+a>-
kbb:debit must	EEaE=M
kbb:debit new	9s3H@3
kbb:debit not	65F;b_
kbb:debit paid	aMSNL=
kbb:debit pay	^_6=3E
kbb:debit period	EI;KLg
kbb:debit please	fLMKJ?
kbb:debit valid	CBcDAC
kbb:debit we	DfYY6B
kbb:debit year	dT=a?9
kbb:debit you	CqJ6W6
kbb:deliver by	8DH>Fh
kbb:deliver owed	<HJMAh
kbb:deliver pay	[F@LHJ
kbb:deliver you	]E/WUG
kbb:discount by	?HBFDe
kbb:discount money	CFSJ@a
kbb:discount you	.bAHVX
kbb:dunning by	SG[9DM
kbb:dunning money	aDANID
kbb:dunning tell	2KWIXU
kbb:ends amount	n7=IE8
kbb:ends by	-ISQVW
kbb:ends contract	7B^c>0
kbb:ends dated	"?mB<E
kbb:ends day	MD^[>?
kbb:ends from	5EWKAV
kbb:ends if	ODUU7M
kbb:ends insurance	KMnMM1
kbb:ends lateby	^NdML7
kbb:ends money	M;ENG^
kbb:ends not	X84?>i
kbb:ends pay	[m:MH,
kbb:ends period	cBDBDC
kbb:ends we	;?RU6d
kbb:ends year	7UQW>N
kbb:form before	/FX9VO
kbb:form by	6@'XhL
kbb:form dated	EK@LEe
kbb:form ends	aI@JHT
kbb:form if	BZiEI4
kbb:form money	xVND%*
kbb:form month	FGgHD<
kbb:form must	:M;eT5
kbb:form not	OKE;[V
kbb:form owed	ZKFJb3
kbb:form pay	0D=Mal
kbb:form permit	;MJH3b
kbb:form send	9Lc=SG
kbb:form we	SH]Y1I
kbb:form you	":u.h,
kbb:free by	H<5ReM
kbb:free cancel	?C.+dU
kbb:free deliver	JM;NFe
kbb:free if	:M:EQ[
kbb:free month	hO?E?C
kbb:free you	TPh@,9
kbb:from already	1<SI^L
kbb:from bill	TaMNO?
kbb:from ends	;J_IJK
kbb:from lateby	9K^LZ;
kbb:from money	"dMH:a
kbb:from month	dL]MF5
kbb:from not	7cKaZ2
kbb:from we	Z<[7GH
kbb:from you	nX>RR/
kbb:goeson by	K6a;,T
kbb:goeson closed	CNGMIe
kbb:goeson ends	@@MF@Z
kbb:goeson from	6@kGT8
kbb:goeson money	Wk:IH2
kbb:goeson month	3bVO;F
kbb:goeson not	GYc<<G
kbb:goeson tell	@L>d=K
kbb:goeson we	UJMd@:
kbb:goeson year	SFU>]C
kbb:goeson you	C5Xf_*
kbb:guarantee by	*<l/,J
kbb:guarantee ends	FJbMJ@
kbb:guarantee goeson	LGdMK;
kbb:guarantee year	<HOJAY
kbb:guarantee you	=MkER7
kbb:if already	XV0M7Y
kbb:if amount	qI<GA2
kbb:if before	W@2>IY
kbb:if by	[:,VNO
kbb:if can	g@UDX2
kbb:if cut	INFLJb
kbb:if debit	Ng8?7;
kbb:if discount	>e@MJD
kbb:if ends	6IaH_=
kbb:if form	5<eS>G
kbb:if from	>bLG=K
kbb:if lateby	CQf=<A
kbb:if leave	FIJa=Y
kbb:if money	u^15/1
kbb:if not	J;VlS3
kbb:if owed	T?2Z8Z
kbb:if paid	fE9F<E
kbb:if pay	K3D=cR
kbb:if received	gI?XW2
kbb:if renew	/]EN,_
kbb:if send	3HB^:d
kbb:if starts	=:]H<N
kbb:if tell	:B;UbJ
kbb:if visit	9J<M^S
kbb:if want	GOrEM*
kbb:if we	f@VQJ7
kbb:if year	3CXb5G
kbb:if you	5TE_^H
kbb:instalment bill	=eCNL=
kbb:instalment by	U?Y=PB
kbb:instalment ends	aR?I>G
kbb:instalment if	]U9E>L
kbb:instalment lateby	6[KIG]
kbb:instalment money	z67JF>
kbb:instalment new	aIDOJE
kbb:instalment not	M?IC;a
kbb:instalment owed	DL>I8b
kbb:instalment premium	ALNONb
kbb:instalment received	;MJNLh
kbb:instalment year	7NEOOe
kbb:instalment you	QLeD@@
kbb:insurance by	HVg7V8
kbb:insurance cancel	^FeT;-
kbb:insurance dated	:F?IDk
kbb:insurance ends	/AvB;;
kbb:insurance from	K?^E;K
kbb:insurance goeson	8eMNMD
kbb:insurance if	i74J;^
kbb:insurance leave	1AZ:8V
kbb:insurance money	NB]aH@
kbb:insurance must	4L=>8o
kbb:insurance not	aCS;Z?
kbb:insurance paid	XJ8HCS
kbb:insurance pay	DFCLHa
kbb:insurance period	CFgCGA
kbb:insurance permit	IN:OMg
kbb:insurance renew	A3<V9l
kbb:insurance starts	@G9G;n
kbb:insurance tell	;JbK:H
kbb:insurance year	iRPB?:
kbb:insurance you	ACeL0D
kbb:itself from	3_HHXO
kbb:itself lateby	?J><l6
kbb:itself renew	)PBd;U
kbb:itself we	>Y>C@S
kbb:itself you	<=;VAi
kbb:lateby bill	=QYDBR
kbb:lateby by	cPY->A
kbb:lateby cancel	6D3l:>
kbb:lateby dated	h@TFg"
kbb:lateby day	M/__T;
kbb:lateby debit	8L=@W[
kbb:lateby instalment	CW>KB]
kbb:lateby money	VhUIJ(
kbb:lateby month	)a[P5R
kbb:lateby owed	:h>MCA
kbb:lateby pay	^,):<X
kbb:lateby premium	[_:LF=
kbb:lateby received	ELDJEb
kbb:lateby send	]H<a=M
kbb:lateby visit	/C]BHQ
kbb:lateby we	4YG7aN
kbb:lateby week	OFNXV@
kbb:lateby year	]FPAT?
kbb:lateby you	JIUY*N
kbb:leave after	<FRDDX
kbb:leave can	TI4cW4
kbb:leave closed	@MmJJ4
kbb:leave ends	TKZRY0
kbb:leave from	TH9Fa]
kbb:leave starts	=I[KDQ
kbb:leave tell	;LEr,;
kbb:leave we	F;+aOX
kbb:leave you	hg;P/1
kbb:money after	QcDNM9
kbb:money already	Ji;ID<
kbb:money amount	CJILHa
kbb:money before	ZT@90N
kbb:money bill	jP@MK5
kbb:money by	gCKA9K
kbb:money can	qERG9-
kbb:money closed	ZNMO_;
kbb:money dated	^G<MLT
kbb:money debit	-e?G3X
kbb:money dunning	RLFN?Z
kbb:money ends	eaLFA+
kbb:money form	KE?L<b
kbb:money from	aS%O?H
kbb:money if	M])aOC
kbb:money instalment	MdOFF<
kbb:money itself	7gHMIH
kbb:money lateby	c?733N
kbb:money leave	KW@GJM
kbb:money month	DdMA=M
kbb:money must	{D<M,0
kbb:money new	B9=bEW
kbb:money not	s9&'2G
kbb:money owed	c:<ISK
kbb:money paid	5GXIGd
kbb:money pay	;Q?FKj
kbb:money please	gH@E4H
kbb:money price	GBBM?b
kbb:money received	M:9E=a
kbb:money refund	T@_Ge3
kbb:money send	NBUF0a
kbb:money starts	h6FNL<
kbb:money subscri	cZ>LK6
kbb:money tell	K^8C?W
kbb:money want	d@EJ?F
kbb:money we	^JN>AJ
kbb:money week	_W7YH>
kbb:money within	BLBMCb
kbb:money year	CaUA;K
kbb:money you	SP0O(a
kbb:month amount	V?AHHS
kbb:month before	.LgWG-
kbb:month by	LA^S5H
kbb:month debit	L];DFK
kbb:month ends	R5eA:B
kbb:month free	CLFMBa
kbb:month from	@VA@3d
kbb:month if	W8NPWE
kbb:month instalment	CIKMNa
kbb:month lateby	P5d=];
kbb:month leave	[:nII/
kbb:month money	JQ/FE]
kbb:month new	NUAH:T
kbb:month not	1W[E]>
kbb:month notice	9GPW[H
kbb:month owed	4<?Kad
kbb:month pay	>I=H>g
kbb:month premium	XO9JHT
kbb:month rent	a_AMH0
kbb:month starts	YXOB<H
kbb:month tell	]]0W>I
kbb:month we	^_b53.
kbb:month you	KQTbD>
kbb:must apply	7MXGZM
kbb:must before	g?Z,:A
kbb:must by	H<RaY9
kbb:must cancel	;NWNWJ
kbb:must dunning	NL;FdE
kbb:must ends	.ECU8j
kbb:must form	/L[aR2
kbb:must from	ILOW5T
kbb:must lateby	VX6NY:
kbb:must money	~B=><%
kbb:must month	?N7d<S
kbb:must not	(dL-Rg
kbb:must paid	mJ9KC;
kbb:must pay	_@8<.Q
kbb:must please	KMeD2J
kbb:must received	_F7FY@
kbb:must refund	rI2D28
kbb:must send	WK6?MS
kbb:must tell	2GEaNR
kbb:must we	W;K_KE
kbb:must you	R:TLSJ
kbb:new amount	/aAKF^
kbb:new apply	;G?KDj
kbb:new before	F?QSPO
kbb:new bill	V^W@1A
kbb:new by	A3^/QO
kbb:new can	3Dc>2a
kbb:new closed	GJ?N>h
kbb:new day	ZU2F4R
kbb:new debit	?t.:R4
kbb:new deliver	8HPI4k
kbb:new ends	KJW;2P
kbb:new from	G?<J>u
kbb:new if	HTY>+[
kbb:new instalment	ha%D:<
kbb:new lateby	O7a0QC
kbb:new money	Ma1^5D
kbb:new month	b>SJBB
kbb:new must	?Dc=O>
kbb:new owed	,QY<aG
kbb:new pay	a<*BKQ
kbb:new period	dA<K?G
kbb:new permit	::aEV;
kbb:new premium	RmAKI0
kbb:new price	FWKD7X
kbb:new rent	KYBC5Y
kbb:new starts	<CcI7L
kbb:new subscri	7hDY??
kbb:new trial	8?hEP3
kbb:new visit	12YCZO
kbb:new we	;S5E6m
kbb:new year	2N;eRM
kbb:new you	@^NYJD
kbb:not after	O@aQ/H
kbb:not already	ZI2_UE
kbb:not amount	cLFJF?
kbb:not apply	7V<MQd
kbb:not before	H=NTKR
kbb:not bill	UB9XER
kbb:not by	d;JZI9
kbb:not can	GE:E]]
kbb:not cancel	<9jL-N
kbb:not closed	7EfF;F
kbb:not contract	@I]VDH
kbb:not cut	Z?L<?U
kbb:not dated	aHIG@J
kbb:not day	3GH@Gj
kbb:not deliver	SNE]@N
kbb:not dunning	aM;LFX
kbb:not ends	PAcASC
kbb:not form	8]I[^5
kbb:not from	FVJ6Ha
kbb:not goeson	ORQoG*
kbb:not if	C:HU_T
kbb:not insurance	jISFB5
kbb:not lateby	ZA:c:E
kbb:not money	9j8N8Z
kbb:not month	@BNVXJ
kbb:not must	";<JVt
kbb:not new	5Df[2F
kbb:not owed	UOK@NL
kbb:not paid	}=W01+
kbb:not pay	YJP47P
kbb:not please	DM?Z@Z
kbb:not premium	PI;C@_
kbb:not price	ZH7E^E
kbb:not renew	+Eae1@
kbb:not send	AK:@Z[
kbb:not subscri	eS;]E:
kbb:not tell	"@M_l.
kbb:not valid	:J^GAN
kbb:not visit	2J:FIm
kbb:not want	"U"~"a
kbb:not we	cWOON0
kbb:not week	;aUFWE
kbb:not year	794=bd
kbb:not you	1QOmc9
kbb:notice by	<J7u12
kbb:notice dated	CLBCHl
kbb:notice must	-ML]f1
kbb:notice rent	4MYHKa
kbb:notice tell	8LSX@f
kbb:notice you	LFY76S
kbb:offer by	3C58Ve
kbb:offer ends	9<9D:m
kbb:offer from	LaBNHG
kbb:offer valid	AG"A={
kbb:offer you	EMHL?]
kbb:owed after	NMBF?Z
kbb:owed amount	]^6?:+
kbb:owed before	DB_C,X
kbb:owed by	aQVDG=
kbb:owed dated	hK6FGB
kbb:owed day	b<bMB1
kbb:owed debit	YKaNH9
kbb:owed ends	NbTF=A
kbb:owed from	[@AH6S
kbb:owed if	VEHC7Z
kbb:owed instalment	X_?KB?
kbb:owed lateby	==AKDj
kbb:owed leave	9QIFE]
kbb:owed money	]@;@LU
kbb:owed new	[hFOK/
kbb:owed not	?GX?C^
kbb:owed paid	<NHONf
kbb:owed pay	eOCG?A
kbb:owed received	@>DNLk
kbb:owed refund	9FGK>k
kbb:owed renew	?=a?>H
kbb:owed we	WgJSX4
kbb:owed you	MT4ATV
kbb:paid after	YJ:GFS
kbb:paid before	rF7?58
kbb:paid by	cKN?5L
kbb:paid dated	[JWNK@
kbb:paid debit	7M=IFa
kbb:paid ends	4L7MJs
kbb:paid money	@@;LDh
kbb:paid not	fHPHH;
kbb:paid owed	5CIMGl
kbb:paid pay	7FKNLl
kbb:paid thanks	>NKONb
kbb:paid we	FH@J9d
kbb:paid within	yMAMC(
kbb:paid you	CYJ=4a
kbb:pay after	?E[NJX
kbb:pay already	b^FND/
kbb:pay amount	aL?@9L
kbb:pay before	i>/9(Q
kbb:pay bill	^GGG?L
kbb:pay by	qP<>2E
kbb:pay dated	B<<HEd
kbb:pay day	t?AJ@0
kbb:pay debit	4v=ID2
kbb:pay ends	A/PG>f
kbb:pay form	uFSHT&
kbb:pay from	JZ7KCX
kbb:pay goeson	k_NFI)
kbb:pay if	oNX881
kbb:pay instalment	~?IMK"
kbb:pay insurance	)6dLQU
kbb:pay lateby	a:/?LQ
kbb:pay leave	IXcKH<
kbb:pay month	ABGMKc
kbb:pay must	f;8/)L
kbb:pay new	<NHDaY
kbb:pay not	a>'-)Z
kbb:pay owed	VS6F1R
kbb:pay period	DK<KKl
kbb:pay please	qL?;2A
kbb:pay received	?=IHGj
kbb:pay refund	ANNOMa
kbb:pay rent	bK;HBI
kbb:pay starts	Jf8LQ?
kbb:pay subscri	aI1^:?
kbb:pay tell	cK?4WI
kbb:pay we	q1-2*E
kbb:pay year	W@>C=[
kbb:pay you	Of"67c
kbb:period already	aH0KIJ
kbb:period bill	?J9KFq
kbb:period by	Y>UL8L
kbb:period if	UQ]U6;
kbb:period insurance	:BjGE@
kbb:period money	F;>DIb
kbb:period month	<GYI_C
kbb:period owed	U=HLFR
kbb:period pay	K=CKLa
kbb:period starts	;C9B>w
kbb:period we	ELKL?c
kbb:permit by	BDa=_<
kbb:permit cancel	INaJKD
kbb:permit dated	CL9KAk
kbb:permit ends	3BTR/X
kbb:permit from	@HYJYE
kbb:permit insurance	GMbKGA
kbb:permit must	6KmA3F
kbb:permit not	KKb<Y9
kbb:permit owed	5EnG,P
kbb:permit period	@KTKJX
kbb:permit premium	aG5GEI
kbb:permit valid	GIoI@7
kbb:permit year	;JXZ=K
kbb:permit you	;Cp?@:
kbb:please amount	gJHJ@<
kbb:please bill	@V<C:h
kbb:please by	V@EUe"
kbb:please form	?I=?k@
kbb:please lateby	cMWA;:
kbb:please money	rE=H86
kbb:please not	3B]XHY
kbb:please owed	FLKNCa
kbb:please pay	~FFG9(
kbb:please send	dG.Pd'
kbb:please tell	=WG2_R
kbb:please visit	DKYG7]
kbb:please we	^DIVI?
kbb:please within	eK@A7H
kbb:please you	J8C+v=
kbb:premium before	TH=A?[
kbb:premium by	Y=82BZ
kbb:premium debit	Fa?IFI
kbb:premium ends	?]DOMM
kbb:premium from	K?>B@j
kbb:premium if	0kCJBC
kbb:premium insurance	BZ?LHY
kbb:premium lateby	cJ;C@H
kbb:premium money	RX-BDW
kbb:premium month	bIDKKB
kbb:premium must	jI=E6?
kbb:premium new	Vc5[8B
kbb:premium not	bIA>BI
kbb:premium owed	N6BD.b
kbb:premium paid	kG<JC=
kbb:premium pay	GW@HD[
kbb:premium period	XWOE?I
kbb:premium received	aL:JHF
kbb:premium tell	ALNONb
kbb:premium we	Fa@F>U
kbb:premium year	TWM?AH
kbb:premium you	XTFH@I
kbb:price apply	JFBNIc
kbb:price by	?8M6Hb
kbb:price from	IG=aGT
kbb:price guarantee	?GV?@S
kbb:price if	a@0<9Y
kbb:price money	>XT;4[
kbb:price new	<GELCh
kbb:price owed	h:;M9D
kbb:price paid	eOKND<
kbb:price you	LAKB?^
kbb:received after	QC;IEV
kbb:received before	IH.[4]
kbb:received by	^B>OVA
kbb:received ends	5[JKHW
kbb:received from	.^^Ha@
kbb:received money	<@EDCm
kbb:received not	dH=S6I
kbb:received owed	BL<LFj
kbb:received paid	>NANJh
kbb:received pay	bLLKI@
kbb:received premium	*CLKJu
kbb:received tell	LIABBa
kbb:received thanks	hKJMK;
kbb:received we	YI2^]4
kbb:received you	J77O=l
kbb:refund amount	Q?CH?W
kbb:refund bill	8ORME]
kbb:refund by	ZJ=I9T
kbb:refund debit	WF4LIW
kbb:refund money	94TBBf
kbb:refund you	"9GB:~
kbb:renew before	1HbBEL
kbb:renew by	;4Pa>Q
kbb:renew contract	BIKMEa
kbb:renew dated	6Wb5B@
kbb:renew from	XB@a=L
kbb:renew if	]_Q<G>
kbb:renew itself	1OFS4e
kbb:renew money	LHGeG;
kbb:renew month	P>Di;F
kbb:renew not	:D>e=V
kbb:renew please	QN>aOJ
kbb:renew tell	GK?g9U
kbb:renew unless	BJQaE7
kbb:renew we	VB@^Y9
kbb:renew year	?i>h?(
kbb:renew you	=KXjO6
kbb:rent before	LDb=;G
kbb:rent by	?@a.WF
kbb:rent cancel	HKiHI:
kbb:rent ends	I6aD:N
kbb:rent free	<H[LJT
kbb:rent goeson	GMoJJ1
kbb:rent if	[NKa7B
kbb:rent lateby	hLX@F2
kbb:rent leave	TIaCDB
kbb:rent money	]Z@H>C
kbb:rent month	4A]?ZH
kbb:rent must	KM=@Ab
kbb:rent not	aC<a7D
kbb:rent owed	d<4IMG
kbb:rent pay	g>8J;E
kbb:rent period	^KXML>
kbb:rent received	VL@J@]
kbb:rent starts	IGED=e
kbb:rent we	3[3KAm
kbb:rent year	-ZjHEA
kbb:rent you	a<nW0/
kbb:send before	:BJQZQ
kbb:send by	EB3EoE
kbb:send ends	IJ@KDc
kbb:send form	6DcMUD
kbb:send money	KP:D#b
kbb:send owed	0>?K[d
kbb:send pay	MCHC7^
kbb:send we	L@XQg)
kbb:send year	RL9FK]
kbb:send you	CN):eW
kbb:starts amount	?JNOOb
kbb:starts by	LBeE3G
kbb:starts dated	AHIKBc
kbb:starts ends	7ClEB:
kbb:starts from	8HeE<B
kbb:starts month	VVRK=M
kbb:starts you	2EOU9^
kbb:subscri before	4GA=Sa
kbb:subscri cancel	7>Z[8Q
kbb:subscri dated	?J7FIm
kbb:subscri goeson	[CaRA6
kbb:subscri if	L>HUBZ
kbb:subscri lateby	.DEm:R
kbb:subscri leave	3=J>QZ
kbb:subscri money	dgTWB(
kbb:subscri month	K9]YBB
kbb:subscri not	]=Bi+?
kbb:subscri owed	J_HH>N
kbb:subscri paid	aEhFK0
kbb:subscri renew	)UDVO[
kbb:subscri valid	FLaLJE
kbb:subscri want	RK9aAP
kbb:subscri we	QH7=La
kbb:subscri year	9@VLZK
kbb:subscri you	P9YNY@
kbb:tell amount	AGQ@Ia
kbb:tell before	A:>]QO
kbb:tell by	%AJd^C
kbb:tell can	]N=@_9
kbb:tell cancel	EKPVR?
kbb:tell contract	:K9G=s
kbb:tell dated	=I7E>r
kbb:tell ends	f8>C:K
kbb:tell from	L=GZa?
kbb:tell if	A<8Y1i
kbb:tell insurance	JOdGN?
kbb:tell lateby	*CTaJD
kbb:tell must	,J-sRB
kbb:tell not	&CElFR
kbb:tell notice	<N:h9E
kbb:tell pay	kDGZD5
kbb:tell permit	>I/XCm
kbb:tell send	WGW>4T
kbb:tell we	.HEke+
kbb:tell you	F8OGUX
kbb:thanks money	cNOOO=
kbb:thanks you	^@3DOQ
kbb:trial by	;JaCLD
kbb:trial from	KN9MBg
kbb:trial owed	ADXKa1
kbb:trial premium	CFiKI8
kbb:unless we	SW;Va>
kbb:unless you	PF8g=?
kbb:valid already	CJfLK>
kbb:valid by	;Cd<?N
kbb:valid from	QAaD=L
kbb:valid month	GKdNBA
kbb:valid you	KHkH>9
kbb:visit before	OIZ:?M
kbb:visit by	YCC8WL
kbb:visit from	FKML>e
kbb:visit if	OH?C]I
kbb:visit lateby	=LKB]K
kbb:visit pay	rJHGI.
kbb:visit premium	cIAHBI
kbb:visit we	5JZHDf
kbb:visit you	RR->J^
kbb:want by	UAAIi0
kbb:want goeson	8E_S5J
kbb:want if	RI<Wi.
kbb:want leave	/UCmI?
kbb:want money	eFEG<F
kbb:want must	7Mi@O<
kbb:want not	+XAr/S
kbb:want pay	qK>E=3
kbb:want renew	MMKi4E
kbb:want tell	/GVZRG
kbb:want we	aCJ_/I
kbb:want you	O?c_I%
kbb:we after	d@CA/R
kbb:we already	Za7I=L
kbb:we amount	SX.9:X
kbb:we before	T@-RbH
kbb:we bill	OV=I@U
kbb:we by	JI;WXP
kbb:we cancel	n2Z+8D
kbb:we closed	MI6HUZ
kbb:we confirm	SFWH<O
kbb:we contract	5@fB:J
kbb:we cut	KA5JCe
kbb:we dated	WKCL@U
kbb:we debit	akFLC%
kbb:we deliver	DKD]aE
kbb:we ends	j4>:0U
kbb:we form	,GXG^N
kbb:we free	CJaL=J
kbb:we from	Sa*?3V
kbb:we goeson	1caR[5
kbb:we if	SgG9:K
kbb:we instalment	TTbLF9
kbb:we insurance	7K5J[a
kbb:we leave	Z1=-3e
kbb:we money	XWED8I
kbb:we month	C9X8-d
kbb:we must	eL@nM%
kbb:we new	gB>P?J
kbb:we not	8.dNPW
kbb:we notice	8MZc<L
kbb:we offer	MNCOJb
kbb:we owed	SV@MJN
kbb:we pay	".??C~
kbb:we permit	>KGJS[
kbb:we please	uAGSG&
kbb:we price	GE;I[S
kbb:we refund	/<aDB^
kbb:we renew	P@Fm5C
kbb:we rent	/GWBYP
kbb:we send	.BI4Az
kbb:we starts	J=2HaW
kbb:we subscri	.CUV[H
kbb:we tell	)FRaE[
kbb:we valid	<YL>^K
kbb:we visit	i?MEI@
kbb:we want	QLMC8W
kbb:we week	XH>J=Y
kbb:we within	iKEH=C
kbb:we year	V?[B0L
kbb:week already	GK?NDj
kbb:week before	]Ig829
kbb:week by	TG1AQ]
kbb:week from	IJDMDi
kbb:week paid	5@FLIo
kbb:week starts	8EQHSU
kbb:week you	ha;E89
kbb:within by	KG>F[O
kbb:within day	IGXG>Q
kbb:within we	eLANKC
kbb:within week	[K?F6Q
kbb:within you	T?ZCMM
kbb:year before	::'QdV
kbb:year by	R6cAW:
kbb:year debit	QcCLF?
kbb:year ends	H>fC?G
kbb:year from	F:WBVP
kbb:year goeson	GVjIL2
kbb:year guarantee	;EqFU0
kbb:year if	/8Pg0]
kbb:year instalment	]J>KGQ
kbb:year insurance	@Q?IDe
kbb:year lateby	:McH]:
kbb:year leave	?EVA6X
kbb:year money	kfEQ0'
kbb:year new	SEUIc0
kbb:year not	9KZc@>
kbb:year owed	c@UGU2
kbb:year paid	IMcMJC
kbb:year premium	[Q;FCP
kbb:year price	Z^[IH7
kbb:year rent	6^<E?a
kbb:year subscri	ZVTPe+
kbb:year tell	KH2SDe
kbb:year unless	IL7dHB
kbb:year visit	BH:L[P
kbb:year we	TZ%1XR
kbb:year you	8X^c@@
kbb:you after	J>gA5M
kbb:you already	FV7OP[
kbb:you amount	bPg:86
kbb:you apply	3ASAaN
kbb:you before	TDH:bD
kbb:you bill	mM<MQ9
kbb:you born	JMZK=P
kbb:you by	K=VRUL
kbb:you can	??=e[Q
kbb:you cancel	:=<w=F
kbb:you closed	M>JR-a
kbb:you confirm	;DMHJ]
kbb:you contract	S=cV,E
kbb:you cut	J9N>MY
kbb:you dated	T8aRBG
kbb:you day	BXI5YR
kbb:you debit	HhWQ8A
kbb:you deliver	4=Z6PT
kbb:you discount	JAbG7Q
kbb:you ends	U@m?F4
kbb:you form	?UaAGO
kbb:you free	TNp5>5
kbb:you from	][5@=Y
kbb:you goeson	BJl/C@
kbb:you guarantee	57S;9^
kbb:you if	?MJ?5h
kbb:you instalment	VTYA8G
kbb:you insurance	Q;cF*N
kbb:you itself	#YFQaN
kbb:you leave	FHjS;?
kbb:you money	?U6=Co
kbb:you month	@DaLQO
kbb:you must	Q[SJc.
kbb:you new	Hf(@gA
kbb:you not	&SVaNN
kbb:you notice	0I?nU;
kbb:you offer	=Z3E>a
kbb:you owed	OEI@E^
kbb:you paid	%TIF/x
kbb:you pay	mLM?1D
kbb:you period	;<mZJ;
kbb:you permit	5FkJW?
kbb:you please	O=HX]<
kbb:you premium	kkFG(4
kbb:you price	_>[71G
kbb:you received	@XXLYG
kbb:you refund	0<H7+y
kbb:you renew	HJI]?U
kbb:you rent	f.a>4F
kbb:you send	?E"K_a
kbb:you starts	.I"@ad
kbb:you subscri	VEaNA>
kbb:you tell	MQHa[<
kbb:you thanks	XJDDZ@
kbb:you trial	W<mB71
kbb:you valid	<GdPT:
kbb:you visit	WJ16YS
kbb:you want	N=bbS"
kbb:you we	7@dO[D
kbb:you week	c;R=KC
kbb:you within	;FTC3h
kbb:you year	MIiFR7
kf:after	[Ebm8,
kf:amount	HD?HBn
kf:apply	2F[LQV
kf:before	JMb>NJ
kf:bill	PQ5KHa
kf:born	F5PC;a
kf:can	VIU?b>
kf:cancel	+ZS>sD
kf:closed	S<0LEj
kf:confirm	9HQW'c
kf:contract	OY5O3d
kf:cut	c=994d
kf:dated	S?HVLT
kf:day	;DYIVR
kf:debit	5~QQC7
kf:deliver	HSE3VV
kf:discount	PP??YW
kf:dunning	}7=02D
kf:ends	FIBHRd
kf:free	M0IEjI
kf:from	:FTXMW
kf:goeson	5f]aB:
kf:guarantee	OL[=TG
kf:if	^QZKV3
kf:insurance	Jda<+K
kf:itself	6gM7UO
kf:leave	PgFLRC
kf:money	RMPDCa
kf:month	THeW4@
kf:must	:HSMdM
kf:new	KEUa7T
kf:not	EOiOAI
kf:notice	:MlJGA
kf:offer	D:=RGf
kf:owed	MN*NNg
kf:paid	C-WAAg
kf:pay	Xl6DFL
kf:permit	R2j9T?
kf:please	X?I:aJ
kf:received	=9N=Vd
kf:refund	7:NSNf
kf:renew	'TrLD>
kf:starts	bCJFCN
kf:subscri	OGHd=R
kf:tell	:OUKVP
kf:thanks	j<)BKT
kf:unless	R5e^O1
kf:valid	=<CM>n
kf:visit	DIM=Ma
kf:want	L_dB?=
kf:week	4C^QKT
kf:year	>NS]GP
kf:you	;WUKMY
kk: {D} 	E;M:Pp
kk: {D} after	39K71q
kk: {D} already	=G=GLg
kk: {D} amount	0HFIEp
kk: {D} before	S>+@XT
kk: {D} by	R?B?aJ
kk: {D} by you	9MIMCl
kk: {D} closed	W<,?SU
kk: {D} closed we	>FCIVS
kk: {D} day	A?C@*m
kk: {D} debit	a8>IBK
kk: {D} ends	AFUE7_
kk: {D} form	FHGJ9h
kk: {D} from	L7%98o
kk: {D} goeson	SH7G<_
kk: {D} if	QD.FO^
kk: {D} if you	]DH>QG
kk: {D} insurance	<EQF?[
kk: {D} lateby	X:0<+_
kk: {D} lateby trial	BDeH?=
kk: {D} money	j9P?3E
kk: {D} money closed	jGLKI7
kk: {D} money from	8IINBk
kk: {D} money owed	h@EKK;
kk: {D} money paid	"FJLL~
kk: {D} money pay	dKLON=
kk: {D} money we	=LENIi
kk: {D} money you	;c@FFG
kk: {D} month	X?2F@Z
kk: {D} new	AH:K2w
kk: {D} not	Q@"5"x
kk: {D} paid	,ICIFw
kk: {D} pay	OG<E?[
kk: {D} permit	683C<o
kk: {D} please	SCCE9Y
kk: {D} premium	-CaE;a
kk: {D} received	1?;CAp
kk: {D} send	AB8B7q
kk: {D} starts	<LSJ=Y
kk: {D} tell	CG?C=n
kk: {D} thanks you	3J=KIs
kk: {D} visit	>F:HQZ
kk: {D} we	#4B=>u
kk: {D} we money	_j3=>0
kk: {D} we you	6C+HRg
kk: {D} year	WAU=JK
kk: {D} you	N)".cY
kk: {D} you can	<O8a_J
kk: {D} you from	CJ>KBk
kk: {D} you money	ZX>LBG
kk: {D} you received	IMFK=g
kk: {D} you we	?G7BU^
kk:after {D} 	^0F9MN
kk:already by {D} 	AAAEIg
kk:already {D} 	"/E9Aq
kk:amount before {D} 	UU]?;;
kk:amount by {D} 	r:8<2@
kk:amount money {D} 	iD6JH?
kk:amount money {D} money	<4KLMj
kk:amount owed {D} 	g??K:G
kk:amount {D} 	FI2@7f
kk:amount {D} money	+:AKLy
kk:apply before {D} 	ZL@JSG
kk:apply by {D} 	GHP?aK
kk:apply from {D} 	IGBMGe
kk:apply {D} 	9I;I7u
kk:before by {D} 	]JSA;L
kk:before debit {D} money amount	CKNNNa
kk:before ends {D} 	7H?>Fj
kk:before not {D} 	?O_GFV
kk:before we {D} 	T^7<XB
kk:before you {D} 	]XHH5G
kk:before {D} 	7)eL_<
kk:before {D} money	G=ACIa
kk:bill by {D} 	YD6WOM
kk:bill dated {D} dated owed	BOOONa
kk:bill ends {D} 	T:6JB[
kk:bill from {D} 	JKEOMd
kk:bill owed {D} 	KFDK9^
kk:bill period {D} 	9JHFaT
kk:bill you {D} 	>L?JQf
kk:bill {D} 	0@?FK~
kk:bill {D} money	GCNNOb
kk:born {D} 	BD<G@~
kk:by already {D} 	C3OJOX
kk:by before {D} 	ZMCJb4
kk:by dated {D} 	eM^MJ4
kk:by day {D} 	9MFL^a
kk:by debit {D} 	AEENNc
kk:by debit {D} money	8HOOOh
kk:by ends {D} 	YIAH<a
kk:by from {D} 	EJaMEE
kk:by lateby {D} 	ME]<0Z
kk:by owed {D} 	9aJL>I
kk:by owed {D} money	IaNNL9
kk:by pay {D} 	T?@IJT
kk:by we {D} 	R?YH?P
kk:by you {D} 	gP3F.H
kk:by {D} 	;2W2@n
kk:by {D} closed	EM9ICh
kk:by {D} free	<JOH6i
kk:by {D} if you	bK=BQ8
kk:by {D} money	Y:-@;T
kk:by {D} not	QH[SN;
kk:by {D} please	8I;GoE
kk:by {D} we	3E.<Po
kk:by {D} you	N@6a%c
kk:can after {D} 	9HXJ<W
kk:can before {D} 	SK<YRE
kk:can by {D} 	F=MYb=
kk:can from {D} 	6FPB(f
kk:can you {D} 	aGMK;N
kk:can {D} 	8;29=t
kk:cancel before {D} 	<ENX7S
kk:cancel by {D} 	(>-r_2
kk:cancel by {D} you insurance	DOCcCF
kk:cancel from {D} 	MLaJMA
kk:cancel lateby {D} 	QH9a=:
kk:cancel you {D} 	HK=JHd
kk:cancel {D} 	"&NM%m
kk:closed already {D} 	KMBNJc
kk:closed amount {D} 	ALLNLf
kk:closed by {D} 	DBM5WW
kk:closed day {D} 	UB8GWM
kk:closed from {D} 	GG:J?m
kk:closed {D} 	);>?Dw
kk:closed {D} by	KMIN<k
kk:confirm you {D} 	HE>Jf>
kk:contract by {D} 	/FPP(a
kk:contract dated {D} 	LNBMLc
kk:contract ends {D} 	4BHACb
kk:contract ends {D} if renew	MLxIM'
kk:contract form {D} 	VF1F<a
kk:contract {D} 	35S-6a
kk:contract {D} renew year	NNfHO<
kk:cut by {D} 	<HTA?Y
kk:cut you {D} 	^><FCM
kk:cut {D} 	2?2C,~
kk:dated amount {D} 	.1HF8{
kk:dated bill {D} 	6@IMKt
kk:dated born {D} 	JIEMKk
kk:dated by {D} 	GNpLD/
kk:dated debit {D} 	QXBK@I
kk:dated ends {D} 	Z3hC<2
kk:dated lateby {D} 	aBZT;9
kk:dated not {D} 	dMEMC@
kk:dated notice {D} 	FMBJJh
kk:dated owed {D} 	s=4ET%
kk:dated premium {D} 	XICK;Q
kk:dated received {D} 	CKJMHd
kk:dated refund {D} 	@L@Mh=
kk:dated send {D} 	GMFOHd
kk:dated starts {D} 	KKEMKc
kk:dated tell {D} 	CJ=IHi
kk:dated trial {D} 	IMFNJb
kk:dated visit {D} 	AJ@L_H
kk:dated you {D} 	:D5^DW
kk:dated {D} 	5>,CU~
kk:dated {D} amount money	=J]LHI
kk:dated {D} dated	?MGMHi
kk:dated {D} pay	8NINKl
kk:day before {D} 	HaUD;I
kk:day by {D} 	TG[@HD
kk:day ends {D} 	6BSDAW
kk:day pay {D} 	}?CDE%
kk:day you {D} 	4B:_UN
kk:day {D} 	"9),ag
kk:debit amount {D} money	AaNMNC
kk:debit before {D} 	<_8I6]
kk:debit by {D} 	N1M;D[
kk:debit ends {D} 	;3lG@B
kk:debit from {D} 	A@<MIk
kk:debit money {D} 	Hl:GH3
kk:debit new {D} 	>mDID3
kk:debit not {D} 	K8AE9g
kk:debit pay {D} 	Ie@LK9
kk:debit year {D} money	hIAMI<
kk:debit you {D} 	Z^+?QC
kk:debit {D} 	Yc<3%@
kk:deliver by {D} 	>E9BMe
kk:deliver you {D} 	HNFa<X
kk:deliver {D} 	"7H;Im
kk:discount {D} 	EG?KaV
kk:dunning {D} 	OS(@&g
kk:ends by {D} 	77QQVV
kk:ends by {D} renew month	NOgIN;
kk:ends by {D} renew year	NOfIN?
kk:ends contract {D} 	?D]]D/
kk:ends dated {D} 	2@kA?>
kk:ends day {D} 	FIc]@>
kk:ends from {D} 	7E_KFJ
kk:ends insurance {D} 	KMkNN4
kk:ends period {D} 	cBGBD;
kk:ends year {D} 	8WFAAa
kk:ends you {D} 	fQQ33>
kk:ends {D} 	RNb6=B
kk:ends {D} money	x/.KD0
kk:form before {D} 	3HQ<ZS
kk:form by {D} 	8A*AcY
kk:form by {D} if you	UL;_<L
kk:form you {D} 	6IaEXA
kk:form {D} 	C5)8Nk
kk:free by {D} 	*AAUaQ
kk:free {D} 	38BAaI
kk:from already {D} 	5=GLbM
kk:from by {D} 	:DOUYR
kk:from money {D} 	=FKN>l
kk:from you {D} 	^d=A2@
kk:from you {D} money	a_INK9
kk:from you {D} you	aBGMCE
kk:from {D} 	H<%FTw
kk:from {D} already	NLLNGa
kk:from {D} closed	DKLNIa
kk:from {D} if	JDEJ@d
kk:from {D} money	Z8@HGN
kk:from {D} new	MG<KHf
kk:from {D} we	FJELEb
kk:from {D} we money	]d@JI3
kk:from {D} you	D8<B0{
kk:from {D} you subscri	DEJB@a
kk:from {D} you we	IH2I9w
kk:goeson by {D} 	M;M>+a
kk:goeson closed {D} 	ENHNKb
kk:goeson from {D} 	JEgLE:
kk:goeson {D} 	+);PFq
kk:guarantee by {D} 	/=g3.N
kk:guarantee ends {D} 	IKbML<
kk:guarantee {D} 	5?YA4O
kk:if already {D} 	a]<I=;
kk:if before {D} 	PB8@OZ
kk:if by {D} 	F="IaX
kk:if debit {D} 	AiDJH6
kk:if lateby {D} 	?DXF>P
kk:if not {D} 	MDP68a
kk:if renew {D} 	<[5ABa
kk:if renew {D} unless if	JJb@L@
kk:if you {D} 	;QF5:k
kk:if {D} 	C%.3Zg
kk:instalment by {D} 	W?_?R4
kk:instalment ends {D} 	lUBJA4
kk:instalment from {D} 	AFHMLa
kk:instalment money {D} 	c.ALKI
kk:instalment money {D} money	dKPPP=
kk:instalment owed {D} 	KT@K>W
kk:instalment owed {D} money	jHKNF<
kk:instalment pay {D} 	=aKOLT
kk:instalment you {D} 	8;UKEY
kk:instalment {D} 	Hi"?6X
kk:instalment {D} money	[)HJKQ
kk:insurance by {D} 	SGaDIB
kk:insurance cancel {D} 	KLeEK<
kk:insurance dated {D} 	<FFLHc
kk:insurance ends {D} 	>ClA?<
kk:insurance ends {D} amount	CJCMLa
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FFaOOD
kk:insurance leave {D} 	;DY=;S
kk:insurance renew {D} 	>8QFIY
kk:insurance starts {D} 	EH2J>o
kk:insurance year {D} 	aF?GHI
kk:insurance you {D} 	CKaJCD
kk:insurance {D} 	),^:&X
kk:itself lateby {D} 	:L><l6
kk:itself renew {D} 	D?6^Ca
kk:itself {D} 	Y?GLBQ
kk:lateby by {D} 	Y@Q;>P
kk:lateby cancel {D} 	;G5k<9
kk:lateby dated {D} 	QGRHj0
kk:lateby day {D} 	N4d<5G
kk:lateby month {D} cancel	JMaELF
kk:lateby pay {D} 	f0.:=H
kk:lateby pay {D} money	-BJJMt
kk:lateby visit {D} 	3DWBIT
kk:lateby {D} 	N"%GLn
kk:leave after {D} 	<FRDDX
kk:leave by {D} 	<=_MIL
kk:leave we {D} 	H=9B>g
kk:leave you {D} 	dYP<?1
kk:leave {D} 	#9,aYa
kk:money before {D} 	S6O<8U
kk:money by {D} 	aIMB.N
kk:money by {D} money by	gKNNM:
kk:money by {D} you	n=aII*
kk:money by {D} you insurance	kLH@K8
kk:money can {D} 	]FVJ@@
kk:money dated {D} 	aLKONB
kk:money ends {D} 	fMWHD,
kk:money from {D} 	TK9LKQ
kk:money if {D} 	4JAHGj
kk:money lateby {D} 	_A:85P
kk:money month {D} 	3cCKMP
kk:money not {D} 	VE;>>W
kk:money owed {D} 	x5AK>6
kk:money paid {D} 	"<VKKt
kk:money received {D} 	/B?KHw
kk:money starts {D} 	_:IONE
kk:money we {D} 	i9BLG?
kk:money you {D} 	eB4@-O
kk:money {D} 	PISA9Q
kk:money {D} money	6,GKLp
kk:month before {D} 	=JlH95
kk:month by {D} 	2:fV=F
kk:month debit {D} 	[]?FG8
kk:month ends {D} 	W<]EBC
kk:month if {D} 	^@CIFU
kk:month lateby {D} 	a9U?^2
kk:month leave {D} 	GFaLLC
kk:month money {D} 	28HLNq
kk:month new {D} 	SM6J;[
kk:month you {D} 	YQ-FYR
kk:month {D} 	Y(D8EX
kk:month {D} money	BKIOOc
kk:must before {D} 	IG]<DN
kk:must by {D} 	C:aYR<
kk:must ends {D} 	=J7CIj
kk:must not {D} 	CLY7[N
kk:must we {D} 	]>6X2M
kk:new amount {D} 	2[CLIa
kk:new before {D} 	MAK?WQ
kk:new bill {D} 	1R8G;c
kk:new by {D} 	M9M6VR
kk:new closed {D} 	HJAN?g
kk:new day {D} 	^98G4T
kk:new debit {D} 	+w3E49
kk:new deliver {D} 	:H9K7r
kk:new ends {D} 	@KQ<3Z
kk:new from {D} 	HA<K@r
kk:new instalment {D} 	kA5GCE
kk:new lateby {D} 	O8a0QG
kk:new owed {D} 	6CQ@gC
kk:new pay {D} 	@&AGGl
kk:new pay {D} money	r8JLJ.
kk:new rent {D} 	>a8K>a
kk:new starts {D} 	EFBKAk
kk:new visit {D} 	6<=FVW
kk:new you {D} 	D>>BW^
kk:new {D} 	96#7^g
kk:new {D} money	p8<I>4
kk:not after {D} 	RAW>8K
kk:not before {D} 	#>Z2Ha
kk:not by {D} 	P;7]RP
kk:not cancel {D} 	AG>^CT
kk:not closed {D} 	@HdMAD
kk:not owed {D} 	^C9J=Q
kk:not paid {D} 	AH.GGj
kk:not renew {D} 	9EU]GC
kk:not you {D} 	->Q?_Q
kk:not {D} 	C70I"~
kk:notice dated {D} 	ELCDIi
kk:notice {D} 	XB;3:Y
kk:offer by {D} 	AH9B8i
kk:offer ends {D} 	;>-F?v
kk:offer {D} 	EG<JDi
kk:owed after {D} 	VNGH@O
kk:owed amount {D} 	yBDFD%
kk:owed amount {D} money	>kFKI&
kk:owed before {D} 	:CaG2Z
kk:owed by {D} 	SWI;QI
kk:owed by {D} money	S@DJ@T
kk:owed dated {D} 	dN6EHD
kk:owed dated {D} paid money	wOOOM)
kk:owed ends {D} 	Te]KD.
kk:owed from {D} 	Y9INK^
kk:owed money {D} amount money	3INNOm
kk:owed not {D} 	II]@7W
kk:owed paid {D} 	:NJONg
kk:owed pay {D} 	bULOM<
kk:owed renew {D} 	?=a?>H
kk:owed you {D} 	3aKHRU
kk:owed {D} 	MUB3h:
kk:owed {D} money	8#3D(r
kk:owed {D} money month	U;KONU
kk:paid before {D} 	jH<B?;
kk:paid by {D} 	aEZD7F
kk:paid debit {D} 	AO@IJ[
kk:paid money {D} 	0B@NMu
kk:paid not {D} 	eNGIH=
kk:paid owed {D} 	5CIMGl
kk:paid pay {D} 	6FLONk
kk:paid subscri {D} money	-H>ILv
kk:paid you {D} 	:Z5KF[
kk:paid {D} 	"7TB>o
kk:paid {D} money	*BHMMx
kk:pay before {D} 	p=0=2A
kk:pay before {D} money	oNMLK0
kk:pay by {D} 	kM9<2J
kk:pay by {D} discount	kIMNN4
kk:pay by {D} you	BIAHAb
kk:pay dated {D} 	H>?JJ]
kk:pay dated {D} pay	.MNNNp
kk:pay day {D} 	lADKG8
kk:pay debit {D} 	DkFML2
kk:pay ends {D} 	b8WJE=
kk:pay from {D} 	9LANKl
kk:pay lateby {D} 	b=3,UD
kk:pay money {D} 	a_>DE8
kk:pay money {D} money	bANOOA
kk:pay not {D} 	lF;:5F
kk:pay owed {D} 	Y@3E.T
kk:pay owed {D} money	x?NLL+
kk:pay period {D} 	@L>LMm
kk:pay received {D} 	[@IIFK
kk:pay received {D} money	3EONNo
kk:pay we {D} 	mEJKK4
kk:pay within {D} 	<JJNKf
kk:pay you {D} 	LU;C6[
kk:pay you {D} money	CCKLKc
kk:pay {D} 	YL38*W
kk:pay {D} money	H"DEEa
kk:period already {D} 	cJ2LJE
kk:period bill {D} 	FLEMJc
kk:period by {D} 	YHPO:N
kk:period ends {D} 	ZC^IB;
kk:period from {D} 	EJaKKF
kk:period owed {D} money	jJNNJ6
kk:period starts {D} 	AD>B>q
kk:period you {D} 	GK4NMu
kk:period {D} 	4F+E<~
kk:period {D} already	ALKMLe
kk:period {D} by	KMIMHc
kk:period {D} money	P;CIKU
kk:permit by {D} 	*FgC^5
kk:permit ends {D} 	@D_G<H
kk:permit valid {D} 	DKaKDC
kk:permit you {D} 	3HcE8I
kk:permit {D} 	23f6"J
kk:please before {D} 	TE[@Y"
kk:please by {D} 	T@CRb"
kk:please pay {D} 	eMMML<
kk:please pay {D} money	dJONOA
kk:premium bill {D} 	>JIMIg
kk:premium by {D} 	S>?6E[
kk:premium debit {D} 	Fa?IFI
kk:premium money {D} 	F-BHKc
kk:premium owed {D} 	N9BK7a
kk:premium period {D} 	8]ZKGD
kk:premium tell {D} 	ALNONb
kk:premium {D} 	C&C<Ii
kk:premium {D} money	p8FGG2
kk:price by {D} 	97T6K]
kk:price from {D} 	LHCLIe
kk:price money {D} 	57BMNp
kk:price {D} 	J2KD1a
kk:received after {D} 	DH>KIa
kk:received before {D} 	@K8]8^
kk:received by {D} 	kFKPU,
kk:received by {D} money	EMIIDa
kk:received money {D} 	6GMNNl
kk:received not {D} 	fJFBAF
kk:received {D} 	N<5?0l
kk:received {D} money	4GNMMo
kk:refund by {D} 	[J=I9S
kk:refund money {D} 	Q<9MLX
kk:refund you {D} 	;BBNKm
kk:refund {D} 	5F:I>v
kk:refund {D} money	8JJMGl
kk:renew by {D} 	'8KaJP
kk:renew dated {D} 	6Wb5B@
kk:renew itself {D} 	D6.7>v
kk:renew itself {D} money	E8Y?H[
kk:renew you {D} 	C;[?XE
kk:renew {D} 	:[T18S
kk:rent by {D} 	C?T1ZN
kk:rent ends {D} 	8BOF>Z
kk:rent from {D} 	JMGNKa
kk:rent owed {D} 	eC@LY/
kk:rent we {D} 	8]9MEa
kk:rent {D} 	"-[:&[
kk:rent {D} money	M@2MH]
kk:send by {D} 	[B"8]K
kk:send you {D} 	CE?K7l
kk:send {D} 	/:+AFp
kk:starts by {D} 	MFgE3D
kk:starts dated {D} 	<I6LGr
kk:starts ends {D} 	:CiGB=
kk:starts from {D} 	:I[MCN
kk:starts {D} 	'<1Aag
kk:starts {D} ends	HI@G7h
kk:subscri before {D} 	7I0CXd
kk:subscri by {D} 	S;VPFK
kk:subscri ends {D} 	7Bb=BJ
kk:subscri from {D} 	JKBNLc
kk:subscri renew {D} 	J8@@>h
kk:subscri {D} 	"&=B"~
kk:subscri {D} money	;F3JLr
kk:tell before {D} 	K;AIO_
kk:tell by {D} 	&9GZeC
kk:tell by {D} if you	AN28q=
kk:tell by {D} money	aLKJCN
kk:tell by {D} we not	IO=g:L
kk:tell dated {D} 	?L?IBj
kk:tell lateby {D} 	6HXNTG
kk:tell not {D} 	6G/_TV
kk:tell pay {D} money	tGNMN,
kk:tell we {D} 	U?9?YQ
kk:tell you {D} 	TKAG7b
kk:tell {D} 	D?H,"x
kk:thanks you {D} 	OLFLAa
kk:trial by {D} 	AK_G9L
kk:trial owed {D} 	ACXKa0
kk:trial premium {D} 	EGeLJ<
kk:trial {D} 	<GHI0q
kk:valid already {D} 	CKiML9
kk:valid by {D} 	?Ce<;L
kk:valid by {D} if renew	NOjGN3
kk:valid from {D} already	OL6LNn
kk:valid you {D} 	BIaIAC
kk:valid {D} 	.9f9+K
kk:valid {D} by	LJ,JJt
kk:visit before {D} 	7La?1U
kk:visit by {D} 	WD@@aC
kk:visit from {D} 	KNCNBh
kk:visit we {D} 	:KBKMd
kk:visit you {D} 	BD6EVU
kk:visit {D} 	6=#@Ti
kk:visit {D} money	;HMNHg
kk:want by {D} 	dF3;a"
kk:want {D} 	YF6;0Z
kk:we after {D} 	eG8I8I
kk:we amount {D} you	UYLNL9
kk:we before {D} 	OC9Th;
kk:we bill {D} 	=HINJi
kk:we by {D} 	^;>[OG
kk:we by {D} bill money	;NMGFf
kk:we by {D} please	dNOLFA
kk:we by {D} we can	aNLLP>
kk:we by {D} you	=K6DcZ
kk:we closed {D} 	@LEMAl
kk:we contract {D} 	@KNGH[
kk:we ends {D} 	-H9HDq
kk:we from {D} 	,h3E;Q
kk:we lateby {D} 	SVRA(S
kk:we leave {D} 	:H8IGl
kk:we money {D} 	>/cLHT
kk:we must {D} 	HK^K<L
kk:we new {D} 	h;=I=I
kk:we not {D} 	R<S>:a
kk:we received {D} 	<HKMGk
kk:we send {D} 	:G^K<R
kk:we starts {D} 	OJDJcB
kk:we tell {D} 	NE7aTG
kk:we visit {D} 	CLIK3k
kk:we year {D} 	<I>N=n
kk:we you {D} 	NYN9WF
kk:we you {D} money	<FHLFj
kk:we {D} 	[/"E4r
kk:we {D} before	ADAHbE
kk:we {D} by	[JCI?P
kk:we {D} closed	DEIL?c
kk:we {D} from	BC@K8m
kk:we {D} money	=EHIDh
kk:we {D} not	IF3G?f
kk:we {D} you	^M4?VA
kk:week by {D} 	SG2AT[
kk:week from {D} 	IJEMDh
kk:week starts {D} 	<GRITP
kk:week {D} money	BMGOKd
kk:year before {D} 	C>+UaQ
kk:year by {D} 	V7V.XC
kk:year debit {D} money	@COOMd
kk:year ends {D} 	4@]E<U
kk:year from {D} 	8JJKFa
kk:year owed {D} 	aD?KX7
kk:year {D} 	N*55Sh
kk:year {D} money	/EaKFP
kk:year {D} year	EI6G?k
kk:you after {D} 	Z@eF;G
kk:you already {D} 	;EKH]O
kk:you amount {D} 	6]DMIV
kk:you apply {D} 	<GWO5Z
kk:you before {D} 	E2P:ZQ
kk:you before {D} pay	YKFJ>R
kk:you bill {D} 	8EEJGx
kk:you by {D} 	B<_LFX
kk:you by {D} after	;NfA;O
kk:you by {D} apply	AJgAK7
kk:you by {D} lateby	CN@A3h
kk:you by {D} pay	kK874J
kk:you by {D} pay amount	bLHF@C
kk:you by {D} please	TM=Ga5
kk:you by {D} send	9K6=cX
kk:you by {D} we not	>NQaa5
kk:you by {D} we you	.F8PW_
kk:you by {D} you	8HWP;X
kk:you can {D} 	8C>2Pl
kk:you closed {D} 	UCZW>B
kk:you contract {D} 	8EeV<?
kk:you cut {D} 	:IFMF_
kk:you dated {D} 	RB7I?a
kk:you debit {D} 	aVL<9@
kk:you deliver {D} 	DFcG6S
kk:you ends {D} 	LJi>D:
kk:you form {D} 	WXKH-P
kk:you from {D} 	[U/G8a
kk:you from {D} money	>]MONK
kk:you from {D} you	LL=NHh
kk:you goeson {D} 	=>YE>R
kk:you if {D} 	5=QIRa
kk:you instalment {D} 	:WlHF;
kk:you insurance {D} 	BSUB>S
kk:you lateby {D} 	G89RPc
kk:you leave {D} 	ZAWF<F
kk:you money {D} 	eY0E;=
kk:you money {D} money	W+JKLP
kk:you new {D} 	TO/AYK
kk:you not {D} 	D;Y@MU
kk:you owed {D} 	N>IJ*d
kk:you paid {D} 	CH=MHh
kk:you pay {D} 	TD;A9Y
kk:you period {D} 	UIeDB:
kk:you permit {D} 	[UpJ?+
kk:you price {D} 	@JYGKN
kk:you received {D} 	>BYI_@
kk:you refund {D} 	AKCF;j
kk:you renew {D} 	;@0[T[
kk:you rent {D} 	Y7UH;K
kk:you send {D} 	>@BHYX
kk:you starts {D} 	=S0F]N
kk:you subscri {D} 	T8d98A
kk:you tell {D} 	6c.@4a
kk:you visit {D} 	FE2IO]
kk:you we {D} 	W4L77X
kk:you week {D} 	ZFYI>E
kk:you year {D} 	+7Q@7f
kk:you {D} 	89E;Os
kk:you {D} already	MNBNIa
kk:you {D} by	LK=OEg
kk:you {D} from	EE7Gt0
kk:you {D} if you	8GOI8c
kk:you {D} money	;"3=ea
kk:you {D} not you	=IWE<V
kk:you {D} we	6@9DZ^
kk:you {D} you	>:;@Fq
km:	ICO@Mv
km:after	<=bUFJ
km:after money	PG:JbG
km:after not	UM]c<0
km:after we	AY?:Ua
km:after year	FMMY?X
km:after you	LC^:AL
km:already	"GGHE|
km:already paid	1MaHFb
km:already you	>^aN@A
km:amount	e<:>DU
km:amount money	OOUF@N
km:amount pay	fMKGH:
km:apply	)D^8RS
km:before	L%#Hac
km:before money	BEFNFe
km:before you	WBYaW4
km:bill	SH95Da
km:bill money	:DMGGj
km:born	FIEL?f
km:by	=E8COq
km:by pay	<LILDg
km:by we	?I<K>n
km:by you	3ETX<Z
km:can	=:GIV^
km:can not	SK^E=G
km:can we	7K8TcG
km:can you	;FJ>V]
km:cancel	72O]%j
km:cancel you	SF4L<_
km:cancel you insurance	aJF@HJ
km:closed	@9"=Ix
km:closed we	6E;FYU
km:contract	E@PU4a
km:cut	S9P7>]
km:dated	VD^M.K
km:day	ICL=TX
km:day you	IBeIX:
km:debit	0v6F8V
km:debit money	2c)X@L
km:debit you	;dY?C?
km:deliver	O?'=/r
km:discount	N>W?.X
km:dunning	T?L9TM
km:ends	-4O?Hn
km:ends dated	GN2MHp
km:ends not	DM7aaF
km:ends you	):p60G
km:form	G?<6bR
km:free	%=6L,~
km:from	G=SHRR
km:from by	MNEOFc
km:from money	VF<KGa
km:from we	DLeNI;
km:goeson	87VKXR
km:goeson year	LMkGK5
km:goeson you	;<VQZG
km:guarantee	GH6A;i
km:if not	7@XdDH
km:if not you	=KT[PD
km:if renew	6AaG@L
km:if renew itself	MHhHK:
km:if renew year	LKF>L_
km:if tell	>LHFZQ
km:if we	2DhU5E
km:if you	[FC9aE
km:if you not	fVWUM*
km:if you owed	ZLBJ5O
km:if you want	UKWGW1
km:instalment	ZXFC3O
km:insurance	H6^M,T
km:insurance pay	>DIMMe
km:insurance premium	=NaMJV
km:insurance you	?LULFS
km:itself	SVQ2WE
km:itself renew	HJaEIE
km:lateby	[G=aDJ
km:lateby day	X:QaQ;
km:lateby trial	BDeH?=
km:lateby you	HISf<6
km:leave	?1Bc7d
km:money	bG>B9]
km:money amount pay	CKNNNa
km:money by	aFLMJD
km:money closed	lGGIH5
km:money debit	_<8AJM
km:money from	2aFLBY
km:money month	N+KCCb
km:money paid	"DHKK~
km:money pay	hFHLB;
km:money received	2JKNMn
km:money we	GC?MDc
km:money week	8>5IUd
km:money year	WCf@48
km:money you	aaFE:F
km:money you debit	Z_7E@I
km:month	hOL5?M
km:month after	aV^K@4
km:month premium	EKINNb
km:must	);e2J[
km:new	DOJ5Be
km:new amount	CaDJHH
km:not	W,DT<d
km:not bill	:MFSZQ
km:not by	[N@MKK
km:not cancel	LDTUX@
km:not cut	aOMMLE
km:not day	bNVJB9
km:not debit	5CSU7b
km:not dunning	QH6>@]
km:not ends	YNXKX;
km:not goeson	?DbD?R
km:not if	RFSL7T
km:not money	TH4^>O
km:not must	[98CfG
km:not new	RJ^H>C
km:not notice	@NOMK_
km:not paid	}>3CC*
km:not pay	P=,6Ec
km:not premium	lMKGL;
km:not received	9M9H=r
km:not renew	;H]9f;
km:not tell	HIPW:W
km:not want	DGKA?_
km:not we	iE4N:T
km:not year	[N@IUN
km:not you	J+5cWQ
km:notice	NFi:A?
km:notice month	HKd<EC
km:owed	^6@96a
km:owed money	T@FKET
km:owed we	EMBMJf
km:paid	39WE,s
km:paid before	TL;IFY
km:paid by	JIaMMG
km:paid by owed	KJaNNA
km:paid money	dJILCC
km:pay	g:*:4c
km:pay amount	aLHF@F
km:pay debit	aABJLJ
km:pay from	8M?OLm
km:pay from money	FNEPPb
km:pay money	TF=E9V
km:pay not	AMDFCg
km:pay you	UE"RSY
km:period	_<GF4T
km:permit	,RMA2j
km:please	f<D=Z@
km:please not	XHVE4S
km:please we	ML?GDb
km:please you	KF_HW>
km:premium	1CTC4m
km:premium money	,DVMLk
km:premium we	EHLKKa
km:premium we debit	EHLKKa
km:price	?9"9Dx
km:price money	4E>LAu
km:received	%3WI*w
km:received you	=LaLHM
km:refund	LFP8QT
km:renew	6LjZ2?
km:renew itself year	LObFNA
km:renew unless	NMSZL=
km:renew year	FJbREB
km:renew year cancel	NOaKNB
km:renew you	7]^SEE
km:rent	0.OM/w
km:rent money	D9b><Z
km:send	=:?<c^
km:send you	CJ5>Tg
km:starts	C?[@3X
km:subscri	U4]F,N
km:tell	0B2ZWi
km:tell you	P?XMOF
km:thanks	J:B>0m
km:thanks you	8CLEBi
km:unless	V?Rd;>
km:unless if	FJh>D8
km:unless if you	JJb@L@
km:unless renew	TLI^I7
km:unless you	>JSa4a
km:valid	.=O90m
km:valid by	HI?LKg
km:visit	3>=<@u
km:visit money	HMKNIb
km:want	S@HMB]
km:we	MO9>Pe
km:we before	NAT87a
km:we by	;MXL?a
km:we can	VIB:]Q
km:we can you	>N]LCZ
km:we cancel	VKC?a:
km:we cancel you	WLEC[>
km:we closed	WK@G:Y
km:we debit	_W/CBH
km:we debit money	W[8GGI
km:we dunning	gG@EZ6
km:we ends	JNBKGa
km:we lateby	QKAI@X
km:we leave	^I@]I7
km:we money	Rr%U%6
km:we money you	aS7EFB
km:we must	ZGL>:U
km:we must you	7LFGEj
km:we new	U[I><V
km:we not	?>R]YH
km:we not you	LJ_aV2
km:we offer	RN[JZ:
km:we owed	aA?IAU
km:we pay	[E6?VL
km:we received	KFLF=^
km:we renew	KL3VIj
km:we send	UIP:QM
km:we tell	<EG>Fg
km:we tell you	IJCA5j
km:we within	GE?NVP
km:we year	GDa=8M
km:we you pay	FFaOOD
km:week	>:?O#t
km:within	T:;GTX
km:year	E.<Aca
km:year money	7@Yc9K
km:year premium	<JA^AZ
km:year renew	IHE@>c
km:year you	FD>FN^
km:you	AIKEKh
km:you after	KEAIDe
km:you already	7DABDj
km:you apply	4H/?]e
km:you before	=DNHVW
km:you bill	YYdDL4
km:you by	:FRabB
km:you can	ODS[T9
km:you can not	GMTK@X
km:you cancel	[D];5N
km:you contract	QAT^N;
km:you cut	aH?La7
km:you debit	WaX2L9
km:you form	ALcGY:
km:you free	<GQ[=Q
km:you from	^HOC8M
km:you goeson	=HWLD_
km:you if	9GT?aL
km:you insurance	[CD[0P
km:you insurance cancel	oKC=H5
km:you insurance renew	=M@j9A
km:you lateby	TG@H:_
km:you leave	>JlIQ5
km:you month	,I9UFk
km:you must	QGaE>I
km:you new	=XF;Qb
km:you not	-PdT-Q
km:you not insurance	CKoHK1
km:you not must	/K8JBv
km:you not pay	XIJaGA
km:you not you	7BK;>j
km:you owed	7_9MF]
km:you owed money	9KLOMh
km:you paid	HFK@TW
km:you pay	PSIG(Z
km:you permit	bICJHE
km:you price	A@a<=V
km:you received	1ASD?k
km:you rent	L>/[WQ
km:you send	NIIJ8]
km:you subscri	X8CGcK
km:you tell	@H[P<[
km:you visit	IGaIFH
km:you want	OF5HWb
km:you want renew	NOF:dJ
km:you we	I9<aHb
km:you year	'XRV.]
kn:	H<C;G~
kn:after	X7a=DI
kn:after you	<CEF<c
kn:already	D@RFE^
kn:already by	>A<[FY
kn:already from	MLCMMc
kn:already paid	CL@NMg
kn:already you	?aCLEI
kn:amount	Oa/A9c
kn:amount before	^R[<49
kn:amount by	m:4;0F
kn:amount debit	:bMNNO
kn:amount from	=H^NKH
kn:amount lateby	QD?;;]
kn:amount money	S6;IHZ
kn:amount money by	hMMON7
kn:amount money owed	wJMOM3
kn:amount not	ZGCF@Q
kn:amount not by	hGHCG7
kn:amount owed	bU<G6>
kn:amount owed by	O@EJ@X
kn:amount pay	;CdLMS
kn:amount pay before	aNNNL@
kn:amount pay by	oGENM4
kn:amount pay money	kLPPP6
kn:amount you	R_ELF?
kn:amount you from	@]OOOF
kn:apply	B:CD"z
kn:apply before	VJ>FPP
kn:apply by	GDU=]H
kn:apply from	HF:LEl
kn:before	I6QNbH
kn:before by	dHO?8H
kn:before debit	=^ELHL
kn:before ends	UH?>E_
kn:before lateby	OF<MWO
kn:before not	?O_GFV
kn:before we	Ya4ZM7
kn:before year	EGaB<M
kn:before you	aP<CLI
kn:bill	7N5FB}
kn:bill by	TC4UWM
kn:bill dated	CGOIHb
kn:bill ends	J84HAe
kn:bill from	JKEOMd
kn:bill money	_1DLLJ
kn:bill money ends	PS=MNN
kn:bill money owed	9FKMJi
kn:bill owed	=BBI6j
kn:bill pay	RfEFE?
kn:bill period	6DIE[X
kn:bill we	S^HL@C
kn:bill you	OJ=IN]
kn:born	DF>IB~
kn:by	T=VPYH
kn:by after	IK2EaT
kn:by already	N3TQER
kn:by amount	b0KGFH
kn:by before	TK>Eg.
kn:by dated	nL^LI-
kn:by day	7M>L]d
kn:by debit	2@DMLq
kn:by ends	XHID;W
kn:by from	DI]K:J
kn:by lateby	JBZJ<V
kn:by money by	dKHMK@
kn:by owed	9eIK=E
kn:by pay	P?AHIX
kn:by we	M>]G?R
kn:by we by	?LRC7^
kn:by you	bN3F.N
kn:can	7/=DJn
kn:can after	9HXJ<W
kn:can before	SK<YRE
kn:can by	K>OPd=
kn:can from	4BL@"q
kn:can lateby month	JMeBL?
kn:can pay	nLALK5
kn:can trial from	KN<MEd
kn:can we	LG>B1k
kn:can we by	lNMI?5
kn:can you	]DIH6R
kn:can you by	aF[PM/
kn:cancel	"%ak"Y
kn:cancel before	0B>l,I
kn:cancel by	">"}a.
kn:cancel can by	ABFiK3
kn:cancel contract	>IaABM
kn:cancel lateby	NH7e<8
kn:cancel month before	IMe;DD
kn:cancel not by	BK2Td4
kn:cancel tell by	IM>j:=
kn:cancel we	7DhMC9
kn:cancel you by	PM3bW<
kn:closed	%=HA<~
kn:closed after	[LbLH8
kn:closed already	KMBMId
kn:closed amount	6JJMKr
kn:closed by	PBH4[S
kn:closed by already	8K2B9v
kn:closed day	QA6EST
kn:closed from	CH;J=q
kn:closed from already	JL4K?o
kn:confirm	QB4CRW
kn:confirm you	HE>Jf>
kn:contract	0;]C5^
kn:contract by	'CJV[R
kn:contract cancel	AIa?HK
kn:contract dated	ELHFIb
kn:contract ends	5CZ=AT
kn:contract form	UE3E;d
kn:contract goeson by	IMW;IN
kn:contract rent ends	JLeNL<
kn:contract starts	LI'DFz
kn:contract year ends	LMrLL/
kn:contract you ends	HMmMM5
kn:cut	I4J>1i
kn:cut by	GHP>9[
kn:cut you	[;;DAT
kn:dated	RBCELg
kn:dated amount	=YEE=b
kn:dated amount owed	?LNNJd
kn:dated bill	6@IMKt
kn:dated born	JIEMKk
kn:dated by	aMXG<D
kn:dated cut	9H[MLR
kn:dated debit	[SAJ?C
kn:dated debit amount	>]LLML
kn:dated ends	Y3iC<1
kn:dated insurance	JLBLKa
kn:dated lateby	]BZT:8
kn:dated lateby pay	_==CGI
kn:dated not	fMEMB?
kn:dated notice	FMBJJh
kn:dated owed	m<3DS1
kn:dated owed dated	XKGL?M
kn:dated premium	WHCK;R
kn:dated received	CKJMHd
kn:dated refund	@K@Lh=
kn:dated send	GMFOHd
kn:dated starts	KKCMJe
kn:dated tell	CJ=IHi
kn:dated trial	IMFNJb
kn:dated visit	@IAL_I
kn:dated you	)?Wa;Q
kn:day	R2P=QU
kn:day before	WaQC5F
kn:day by	]BW=O=
kn:day ends	,AQDA]
kn:day from	>I=G6q
kn:day pay	h>BBC>
kn:day we	8IUB4a
kn:day you	.B0_aS
kn:debit	J~.8;>
kn:debit amount	>]LLML
kn:debit before	3^8H5e
kn:debit by	K-Q1OZ
kn:debit ends	R/qF?7
kn:debit from	24:JGu
kn:debit leave	7:iF?B
kn:debit money	Bj5DF>
kn:debit new	=pDI@0
kn:debit not	K8AE9g
kn:debit paid by	bMTNL9
kn:debit pay	Cd@KK@
kn:debit period	FJ<KMe
kn:debit year	aX=JGB
kn:debit you	Oi(=a<
kn:deliver	5.<:Bw
kn:deliver by	8DH>Fh
kn:deliver owed	<HJMAh
kn:deliver you	CJ=[a@
kn:discount	8R9GMe
kn:discount by	8HDGEi
kn:dunning	KF9=Bg
kn:dunning by	TG^=EH
kn:dunning tell	:LZMHP
kn:ends	OBq;4H
kn:ends amount	m7>IH8
kn:ends by	0;RLXY
kn:ends contract	?D]]D/
kn:ends dated	.@pA?:
kn:ends day	OEaa?:
kn:ends from	7EaKEN
kn:ends insurance	KMkNN4
kn:ends period	cBGBD;
kn:ends year	8VQAAP
kn:ends you	_LU41D
kn:form	V>51Ee
kn:form before	/FZ9WM
kn:form by	9@(XiI
kn:form dated	EK@LEe
kn:form ends	aI@JHT
kn:form money by	pICH0:
kn:form you	5IcEW?
kn:free	&1_@X@
kn:free by	K>?U[K
kn:free cancel by	CG90aL
kn:free you by	aJNA5I
kn:from	3F>D6~
kn:from already	4=TIaI
kn:from by	<BKZMV
kn:from ends	;J_IJK
kn:from money	8XHM>a
kn:from we	e>B@;J
kn:from you	ea4@+C
kn:from you by	aA]WW)
kn:from you debit	e@6KJK
kn:goeson	/NLDD[
kn:goeson by	L>b,-T
kn:goeson closed	ENHNKb
kn:goeson ends	@@OGDX
kn:goeson from	BAfJD>
kn:guarantee	+9j50C
kn:guarantee by	/<n2/F
kn:guarantee by already	=JPBCW
kn:guarantee ends	FJcMJ=
kn:guarantee you	?CTJBT
kn:if	KGH/T[
kn:if already	aY3A9S
kn:if before	O@5?M]
kn:if by	Z<%PQQ
kn:if debit	?hDJG:
kn:if debit you	O^IJJ4
kn:if lateby	F?g?<D
kn:if not	LBaF,X
kn:if not by	GERa5T
kn:if not paid	jDCBI3
kn:if pay by	gLGKH<
kn:if renew	8V@5?e
kn:if tell by	@H65a^
kn:if we	KBCI5e
kn:if we by	kCLOJ5
kn:if you	8VB4Bh
kn:if you before	4IO=0m
kn:if you by	)C"^Ve
kn:instalment	aa8?6N
kn:instalment by	W?a?R:
kn:instalment ends	aR?I>F
kn:instalment from	>DGLLc
kn:instalment money	c-AKKL
kn:instalment money by	sLMNN-
kn:instalment money month	CIKMNa
kn:instalment money owed	nFMON7
kn:instalment owed	NN?J9X
kn:instalment pay	=aKOLT
kn:instalment premium tell	ALNONb
kn:instalment received	=MLNNe
kn:instalment you	4;VKFZ
kn:insurance	%S]:)_
kn:insurance by	ICm>O7
kn:insurance cancel	:JaVG<
kn:insurance dated	;F@IDj
kn:insurance ends	4BfA=K
kn:insurance ends by	FLpLH1
kn:insurance from	=?XHGQ
kn:insurance leave	6D]=:Q
kn:insurance owed renew	IHBKKb
kn:insurance paid	?K?MKi
kn:insurance period	GJgEG>
kn:insurance period from	INbNM@
kn:insurance renew	43;AGo
kn:insurance renew itself	IK6EMl
kn:insurance starts	@G+G<u
kn:insurance year	aFOFFB
kn:insurance you	?JeIBA
kn:insurance you ends	AKmNL6
kn:itself	MX6%+f
kn:itself lateby	?J><l6
kn:itself renew	C6/]?f
kn:lateby	[/?[JQ
kn:lateby by	b=]3@?
kn:lateby cancel	;G5k<9
kn:lateby dated	QGRHj0
kn:lateby dated not	eMEMC@
kn:lateby dated pay	lHINJ7
kn:lateby day	L3bE2K
kn:lateby day pay	h>BBC>
kn:lateby day we	;JXC7Z
kn:lateby day you	2C:a^C
kn:lateby debit	9M=@>b
kn:lateby month	9DZS>[
kn:lateby pay	S-.9>a
kn:lateby pay by	kKHMM6
kn:lateby pay received	<KLKLa
kn:lateby visit	3DWBIT
kn:lateby we	<H@I?j
kn:lateby you	>GRL?X
kn:leave	*%pN>P
kn:leave after	<FRDDX
kn:leave by	8SXYFK
kn:leave from	CI5HDq
kn:leave starts	IJDKGe
kn:leave we	E=4?:m
kn:leave you	gdI6:)
kn:money	KaCC?]
kn:money after	JcDNM@
kn:money before	X3K92T
kn:money by	tCOA.?
kn:money by lateby	?MMKNb
kn:money can	]FVJ@@
kn:money debit you	IdMNM:
kn:money ends	iERFC6
kn:money ends you	HgBOM;
kn:money from	JC3GGg
kn:money from you	KU@KKR
kn:money if	4JAHGj
kn:money if by	dMPNH@
kn:money lateby	hA:44I
kn:money leave you	4VFLNT
kn:money month	3cCKMP
kn:money month by	J;8KLf
kn:money month lateby	]7>MMO
kn:money month starts	a^INO9
kn:money must by	WIEY7G
kn:money not	WE;=>W
kn:money not by	lIB9G=
kn:money owed	[3BK<V
kn:money owed by	dAAJAE
kn:money paid	3<UJKg
kn:money paid by	?K@MMe
kn:money pay	PJDI<U
kn:money pay by	>;FJGg
kn:money pay you	9JNOOg
kn:money please by	kLJI>A
kn:money received	/A@KHx
kn:money starts	k:ION7
kn:money tell	AaDJKO
kn:money want by	aNNNHD
kn:money we	aJ<JEB
kn:money we by	V@O@QL
kn:money you	j9/@.N
kn:money you before	lDEG9<
kn:money you by	";M@1~
kn:money you debit	0d.EIW
kn:money you pay	F7INNb
kn:money you tell	/^GKL]
kn:month	PMNA:V
kn:month before	6IpG81
kn:month by	G8aT7E
kn:month debit	Ya>FG5
kn:month ends	U;aC?A
kn:month from	SD;FBj
kn:month if	^@LIDM
kn:month if lateby	LMaMMA
kn:month lateby	T6V>]E
kn:month leave	GFaLLC
kn:month money	0J@KLn
kn:month new	SM6J;[
kn:month pay	J?DJF^
kn:month starts	XYIB=M
kn:month you	TQ<EYP
kn:must	j3O/"O
kn:must before	JF]2?Q
kn:must by	K;Va[2
kn:must ends	6H5<Do
kn:must lateby	^=>Qa)
kn:must money by	qLEIE3
kn:must not	2bR0WX
kn:must paid by	WK?MEN
kn:must paid not	cOKLJ@
kn:must received by	UMED_6
kn:must tell by	:KOVOO
kn:must we	L9,W.a
kn:must we by	WEaLP?
kn:must we lateby	^M@ZA=
kn:must you by	CIPW+[
kn:must you lateby	BMCK/d
kn:new	DI"7a]
kn:new amount	2[CLIa
kn:new apply from	NKFNLa
kn:new before	G@S8RT
kn:new bill	0T7G;b
kn:new bill dated	XCcJE8
kn:new by	A3_/RM
kn:new closed	HJAN?f
kn:new day	ZU2F4R
kn:new debit	Mo-C41
kn:new deliver	:H9K7r
kn:new ends	LJM;2V
kn:new from	G@<J?u
kn:new if by	SL9J=a
kn:new instalment	jH4GBC
kn:new lateby	O8a0QG
kn:new owed	4KP@eD
kn:new pay	a">ECX
kn:new pay money	b-ELFL
kn:new price	Bb<LII
kn:new rent	>a8K>a
kn:new starts	CE8K?t
kn:new visit	5;9EXX
kn:new we	?ZFHAU
kn:new you	;<9YZR
kn:new you by	aM;HFF
kn:not	J7BD<u
kn:not after	PAY=7J
kn:not before	I=OTKP
kn:not by	_=D_@A
kn:not cancel	<FMbBF
kn:not cancel by	<JCi@8
kn:not closed	@HdMAD
kn:not dated	^I<H@K
kn:not from	<[ZB<J
kn:not from you	LMEN=k
kn:not lateby	WL<e=:
kn:not owed	ZB8I<X
kn:not paid	U@I>AT
kn:not paid by	rL+D@=
kn:not pay	k=?HH8
kn:not pay before	5G8ABq
kn:not pay by	RIY:>O
kn:not received by	[KFA:Z
kn:not renew	9EU]GC
kn:not we	XZUBC=
kn:not we by	PK5T^E
kn:not you	C8=3a]
kn:not you by	IJ-^ZA
kn:notice	L=B5Sa
kn:notice by	<J7u12
kn:notice dated	DLCCHk
kn:offer	487B;x
kn:offer by	4C68Vd
kn:offer ends	:<;D:l
kn:offer valid by	EI,BCp
kn:owed	QO==aJ
kn:owed after	NMBF?Z
kn:owed amount	X_=DA*
kn:owed before	8CaD0^
kn:owed by	aSYFE@
kn:owed dated	eM5FID
kn:owed dated amount	~GNMJ"
kn:owed ends	NbUF?@
kn:owed from	U7CMFe
kn:owed lateby	>>ELHg
kn:owed money	I9HJCa
kn:owed money by	nMMOK3
kn:owed money owed	R>CMEa
kn:owed not	II]@7W
kn:owed paid	:NJONg
kn:owed refund	?HKMFd
kn:owed renew	?=a?>H
kn:owed we	=Z^M[;
kn:owed you by	9ICL=k
kn:paid	4/QC?v
kn:paid after	YJ:GFS
kn:paid before	mG:@>9
kn:paid by	eCR=3I
kn:paid by debit	5BDMLn
kn:paid debit	=N?IH]
kn:paid money	*A?NL{
kn:paid not	eNGIH=
kn:paid owed	5CIMGl
kn:paid pay	6FLONk
kn:paid subscri	YH8GKW
kn:paid you	4Z/JCa
kn:paid you by	;KZJD[
kn:paid you owed	ANNONa
kn:pay	aR+=2[
kn:pay after	@JJNMa
kn:pay already	b^FND/
kn:pay amount	V?FHFP
kn:pay before	d=.9)U
kn:pay by	mI>>0L
kn:pay by dated	kOOOO5
kn:pay dated	B<?HIc
kn:pay day	lADKG8
kn:pay debit	BnELJ0
kn:pay ends	_8UIDA
kn:pay from	2K?LGu
kn:pay instalment money	qJLOO/
kn:pay lateby	a=1@MJ
kn:pay money	a[AFG?
kn:pay money before	NHB>E[
kn:pay money by	baFHJ7
kn:pay money lateby	DJLBLa
kn:pay money owed	fIOPN>
kn:pay must by	oDCEE0
kn:pay not	bE:74Q
kn:pay not by	aIA@EK
kn:pay owed	^D5E1O
kn:pay owed dated	N7ILEW
kn:pay period	>L>LLo
kn:pay please by	oL@;4B
kn:pay received	K>JIH]
kn:pay starts	6_GN<V
kn:pay we	t=CIF/
kn:pay we by	cCB@5I
kn:pay within	<JJNKf
kn:pay you	RN:A6a
kn:pay you by	aA.3"^
kn:pay you money	l<KNN7
kn:pay you not	NL>GD]
kn:period	@CLN=k
kn:period already	aH0KIJ
kn:period bill	FLEMJd
kn:period by	a>OM:N
kn:period from	8H^KJL
kn:period if	C>dGCA
kn:period insurance from	CBiLK;
kn:period money	C<ALMa
kn:period owed	Q=ILGV
kn:period pay	>>GLLh
kn:period starts	<D;B>u
kn:period you	GK4NMu
kn:permit	68YFEY
kn:permit by	0D[>c@
kn:permit dated	HM;OKg
kn:permit ends	5BRE6Z
kn:permit ends dated	LNdMN<
kn:permit owed by	7HqH/7
kn:permit valid	DKcKEA
kn:permit valid by	FL~KG"
kn:permit you	1GhC5D
kn:permit you by	FN^H@I
kn:please	K=.@]S
kn:please before	YCROW2
kn:please by	T@FUf"
kn:please lateby	eMGD?B
kn:please money by	oLDMC3
kn:please not	AN]DV9
kn:please pay	lHMML7
kn:please pay before	tJFJB.
kn:please pay by	{GKJC0
kn:please pay you	eJLNA>
kn:please send by	TNIK^2
kn:please tell by	QI4CH^
kn:please we by	VLb<B(
kn:please you	V88@FW
kn:please you before	_L:Ha/
kn:please you by	JL.=m9
kn:premium	eD967R
kn:premium bill	>JIMIg
kn:premium by	Y=82BZ
kn:premium debit	Fa?IFI
kn:premium from	HFDGDk
kn:premium money	P"=FJb
kn:premium money debit	;QBKMZ
kn:premium money ends	dA?NNF
kn:premium money owed	oGFNN1
kn:premium money paid	3FGNOo
kn:premium owed	N99H3a
kn:premium paid	:HCNNj
kn:premium paid by	kNELE5
kn:premium period by	bLINM@
kn:premium tell	ALNONb
kn:premium you	_W>LC?
kn:price	<NI48g
kn:price by	38Q6Jb
kn:price by already	JL9LDh
kn:price from	LHCLIe
kn:price money	26BLNr
kn:price money by	7@eIKE
kn:price owed	a<CNCI
kn:received	.>F<A~
kn:received after	QC;IEV
kn:received before	OI0a6W
kn:received by	cB?PLB
kn:received money	6GMNNl
kn:received not	fJFBAF
kn:received thanks	7NNNLk
kn:received you by	kG>;4?
kn:received you money	2CKNLo
kn:received you pay	5EIMKk
kn:received you tell	LJ=HEh
kn:refund	">)CXt
kn:refund amount	:KJLCg
kn:refund by	ZJ=I9T
kn:refund money	K9[LLP
kn:refund you	1A>NKu
kn:renew	8XBL+g
kn:renew before	4Je7FI
kn:renew by	>7MbBM
kn:renew dated	6Wb5B@
kn:renew from	ID2GCr
kn:renew itself	?)5.;|
kn:renew you	@:Y<XI
kn:rent	8DV68a
kn:rent by	@?^/WH
kn:rent contract	LNBNKa
kn:rent ends	4BQE>Y
kn:rent from	:GBMIn
kn:rent leave	?IbIDF
kn:rent month starts	8HRLIW
kn:rent owed	e?<KS<
kn:rent starts	?H@E?j
kn:rent starts dated	GNBOMd
kn:rent we	8]9MEa
kn:rent year from	@O:OLm
kn:rent you	fDNHE@
kn:send	;3+5Hv
kn:send before	:BJQZQ
kn:send by	TB5Gi>
kn:send form by	+H4XM_
kn:send money by	L@AG,]
kn:send owed	7?ALaX
kn:send pay	EFHF<c
kn:send we by	JL;Wc-
kn:send you	?E<J4q
kn:send you by	(HF=r<
kn:starts	:@%@[w
kn:starts by	LBeE3G
kn:starts dated	8HNKBb
kn:starts ends	7ClEB:
kn:starts from	9H_F?H
kn:starts you	FL7MAm
kn:subscri	,GUCE_
kn:subscri before	7I0CXd
kn:subscri by	K7XUHI
kn:subscri cancel	HJaDJF
kn:subscri dated	?K8FIl
kn:subscri ends	0>c;@L
kn:subscri ends by	OOaIOC
kn:subscri from	JJ<LKi
kn:subscri goeson by	KNoDK0
kn:subscri if renew	I@X>HU
kn:subscri not	=KRa@B
kn:subscri renew	>Z56;a
kn:subscri year	=BZCBP
kn:subscri year ends	MMlMN5
kn:tell	BXO/8d
kn:tell already	DHAOCa
kn:tell before	G;CYHV
kn:tell before we	?MB_U>
kn:tell by	);DaaH
kn:tell dated	?L>HBl
kn:tell ends	aIZJF;
kn:tell lateby	-GS^N@
kn:tell not	0GNbKO
kn:tell pay	tGNMN,
kn:tell we	U?9?YQ
kn:tell we before	6K7Nj2
kn:tell we by	"DKoR=
kn:tell we lateby	8KUaN7
kn:tell you	YAMB=U
kn:tell you after	9N=JFm
kn:tell you before	>KY:g1
kn:tell you by	4H-R^V
kn:thanks	/ICJAt
kn:thanks you	MKFKAb
kn:thanks you money	tDLOO,
kn:trial	)<8AJv
kn:trial by	<J[CMJ
kn:trial from	KN<MEd
kn:trial owed	ADXKa1
kn:trial premium	EGeLJ<
kn:valid	%8b9+Y
kn:valid already	CJgMK;
kn:valid by	;Cg:6M
kn:valid by already	MDK:5]
kn:valid from	DBBHDi
kn:valid from already	KJiHC:
kn:valid you	BIaIAC
kn:visit	67&=ap
kn:visit before	4K^;BQ
kn:visit by	ZCH:YF
kn:visit from	HM@M?l
kn:visit we	9KAKIg
kn:visit year	GI;IOa
kn:visit you	Q?>BPV
kn:want	[;)43]
kn:want before	;K.JX[
kn:want by	VAALe2
kn:want tell by	9KUPSR
kn:we	[Q2=7i
kn:we after	dDEF3L
kn:we amount	Y]DGE8
kn:we before	IA9NiE
kn:we bill	7GGMIp
kn:we by	M<<YaM
kn:we by owed	FhMMB1
kn:we can by	jKEXE;
kn:we closed	?JBL>p
kn:we contract	@KNGH[
kn:we debit	]_BFJ6
kn:we ends	+G:GCq
kn:we from	.i/E:Y
kn:we from you	h1ILLA
kn:we leave	9GCHBg
kn:we money	>X_AEK
kn:we money by	tE=F@4
kn:we money you	1@KLLk
kn:we must	HK^K<L
kn:we must by	hI5UK+
kn:we new	d9;H8R
kn:we not	N;P9Cc
kn:we owed	BFDJ=p
kn:we pay	3>@L@s
kn:we pay before	cNNKK<
kn:we pay you	5AKMJn
kn:we please by	NKSZG@
kn:we received	/^FICT
kn:we rent	7IaLBP
kn:we send	NG[G;N
kn:we send by	;IDI2p
kn:we starts	;GDJaT
kn:we tell before	EIUXM<
kn:we tell by	8FTQQQ
kn:we tell you	AM@LHf
kn:we visit	aA@GOI
kn:we year	[E_K7C
kn:we you	BQF;VW
kn:we you before	1J+^aM
kn:we you by	^?U%r"
kn:we you debit	_;:MJL
kn:we you from	ILCNGj
kn:we you lateby	<G=[BY
kn:we you tell	KK>LJe
kn:week	S8J9SR
kn:week before	^Lf;96
kn:week by	RG2ATa
kn:week from	BJDMCo
kn:week starts	:FRHSR
kn:within	O9@U;X
kn:within by	KG?F[O
kn:within week by	ZL?F6R
kn:year	C;R4Ai
kn:year before	=<&RaU
kn:year before debit	CKNNNa
kn:year by	W6VFQD
kn:year debit	:aINJN
kn:year ends	AAcF=M
kn:year from	/FAIBr
kn:year from already	LNhLD9
kn:year goeson by	MNfKM:
kn:year insurance	LU4MJf
kn:year money	cP4KGC
kn:year owed	eB=HV3
kn:year starts	VJ@NLO
kn:year we	9_=HDU
kn:year we by	QF;6ZS
kn:year you by	MIVR.V
kn:you	NFH<Pg
kn:you after	O>eC:J
kn:you already	6<CEX[
kn:you amount	*Z>MHc
kn:you amount by	eFHGF=
kn:you apply	6EZL0Z
kn:you apply by	OLaF]<
kn:you before	O3D;eJ
kn:you bill	IU?IE^
kn:you bill by	PI:Zb=
kn:you bill you	Y@KKZI
kn:you by	H=TTUN
kn:you by already	8Hz;2.
kn:you can	8C>2Pl
kn:you can by	;Ec'IP
kn:you can from	CMDJ5r
kn:you can pay	jLALK8
kn:you cancel	1A6a7h
kn:you cancel by	AI7aKV
kn:you closed	TCQW;L
kn:you contract	6CiO8@
kn:you contract by	<J,g8c
kn:you contract ends	9ERCEX
kn:you contract starts	MJ,HJt
kn:you cut	,@IHT_
kn:you dated	X>/D2a
kn:you day	@HTDL]
kn:you debit by	U7<D2a
kn:you debit ends	B;UHBW
kn:you deliver	CEbF4V
kn:you ends	DEj=H>
kn:you ends by	aJMCFH
kn:you form	PVCF)]
kn:you form by	6KA@<l
kn:you from	R[1D5^
kn:you goeson	99Y?8U
kn:you goeson by	6JoE3@
kn:you guarantee by	GM=LJf
kn:you if	.;JFJi
kn:you if by	4KUH?g
kn:you if you	;CBIcS
kn:you instalment	LLhB?A
kn:you instalment money	8CKOOj
kn:you instalment owed	oHJNE5
kn:you insurance	:OT?>Y
kn:you insurance by	GIWH>R
kn:you insurance cancel	?LcKKB
kn:you insurance ends	=FoBA;
kn:you insurance leave	EEWA>S
kn:you insurance renew	<<@DIg
kn:you lateby	D8BU>e
kn:you lateby by	iAfA8+
kn:you lateby day	<BlH>8
kn:you leave	T=f;2>
kn:you money	c[,E<?
kn:you money before	fI]MF/
kn:you money by	4?XC;l
kn:you money ends	Q?aLL<
kn:you money from	>>@OMl
kn:you money owed	<KINKf
kn:you money pay	7JLOMk
kn:you money you	W?BKER
kn:you must by	DIX4d2
kn:you must not	9cXB?C
kn:you new	OX+AVM
kn:you new bill	=AJOJg
kn:you new by	>INIaM
kn:you new owed	;a@NUE
kn:you new visit	LLJOc;
kn:you not	C8XGZM
kn:you not before	=Ja[4E
kn:you not by	<HMFTZ
kn:you not you	=AW@:U
kn:you owed	H3NH&l
kn:you owed by	WFGEi'
kn:you owed money	1EMNOp
kn:you paid	3F6LGy
kn:you paid by	-AeKA_
kn:you paid money	=NMPOd
kn:you pay	TL3>9Z
kn:you pay before	MG<D8Z
kn:you pay by	t>dA6%
kn:you pay lateby	RE@::Y
kn:you pay money	E5CMLc
kn:you period	JG^a57
kn:you permit	ROIW6V
kn:you permit by	AGcDf&
kn:you permit ends	EIlKC8
kn:you please by	VGCMZ6
kn:you premium	g@@IG=
kn:you premium by	nLGD:3
kn:you premium money	D;DLMc
kn:you premium period	Va^MJ9
kn:you price	=H[EIL
kn:you price by	aKGK=O
kn:you received	=AWI^C
kn:you received by	JJ6AO_
kn:you refund	?KBF;l
kn:you renew	49JSQY
kn:you renew by	AKSG7a
kn:you rent	a0PCQJ
kn:you rent by	UJaE5F
kn:you rent ends	?IOKIV
kn:you send	=?6AVc
kn:you send by	[J5Ca<
kn:you send owed	9AEMXZ
kn:you starts	9S,F[R
kn:you subscri	M3a24P
kn:you subscri ends	<GaEGL
kn:you subscri renew	Bc3?HQ
kn:you tell	#_C9U]
kn:you tell before	JL=Ig4
kn:you tell by	HE>aY?
kn:you trial ends	FGjMI7
kn:you valid by	EJhD5B
kn:you visit	G=&C[X
kn:you visit by	>L^FKS
kn:you visit you	cHCKHJ
kn:you we	O.L40c
kn:you we by	BCO8aK
kn:you we from	JEANDj
kn:you we you	=B5IV]
kn:you week	WEQE7N
kn:you year	H5[@3X
kn:you year by	:KRI?a
kn:you year ends	FGuK?.
kp:after	J@T>]K
kp:already	>LSIA^
kp:amount	[]??GO
kp:apply	W@(GSa
kp:before	ZFS>TH
kp:bill	xA0?7T
kp:born	&;IA^^
kp:by	ONR@MU
kp:can	X<IAUT
kp:cancel	"RD@>x
kp:closed	I59>aa
kp:confirm	"4>B2~
kp:cut	^Y79GY
kp:dated	g?FAJJ
kp:day	B?T3aW
kp:debit	[mLYA4
kp:deliver	TFY@;L
kp:discount	;6HFKj
kp:form	>UAJfJ
kp:free	7I.VNn
kp:from	=IcDSK
kp:goeson	/iJpN;
kp:guarantee	"8y6JB
kp:if	CNDTaL
kp:instalment	q_LDC-
kp:insurance	CZjM5E
kp:itself	5mAm>B
kp:lateby	XIQ<TK
kp:leave	1ZLsMD
kp:money	kX<J6P
kp:month	?ZXUGJ
kp:must	F<U=aO
kp:new	1]:XeM
kp:offer	)HMDDt
kp:owed	la2:PA
kp:paid	KFT:QS
kp:pay	ra76RA
kp:permit	5@tIR;
kp:premium	hiBS2;
kp:price	HQMa>P
kp:received	DCLF=k
kp:refund	0<?9G~
kp:renew	8ES~<;
kp:rent	SBbLKA
kp:starts	<DrB[3
kp:subscri	KO?mSD
kp:tell	8JENaX
kp:thanks	3OB?^a
kp:trial	=Pj[N6
kp:unless	K5^6UM
kp:valid	+B~L1.
kp:visit	F6R8hG
kp:want	6MVeME
kp:week	:YL8bL
kp:within	.IZ=]T
kp:year	6__VFI
last	GDg<Af
n:!	MCKG6[
n:%	:7j>?N
n:.	MZO@;X
n:;	MJ;9S^
n:?	H[;Y<I
n:a	T:QK<^
n:aan	T?;B*l
n:aankomst	AC8IdA
n:ab	?NA>Ej
n:abbuchung	[c2B?+
n:abc	;FaJDL
n:abgeholt	DJ:MDm
n:abgelesen	>IDLIl
n:ablauf	L=nB45
n:ablesung	@>=K;j
n:abo	GIe/@U
n:abonada	TF@HJX
n:abonado	8ECJJj
n:abonnement	8=BX7j
n:abono	+6SC>s
n:about	7<MHPa
n:above	ON<MHd
n:abre	;G5E<p
n:abrechnung	<J@LIk
n:abrechnungszeitraum	?K9IEp
n:abschnitt	<K:F]Z
n:abzug	fFDHF<
n:acaba	T<r?2&
n:accept	^B7@f3
n:acces	@GhA=;
n:accident	<GFKFg
n:acconto	4?KKLn
n:account	P]7L>V
n:accreditata	5?BE@l
n:accredito	@:BLAm
n:acompte	<FLNMg
n:active	@H_FBG
n:activity	CL?KIg
n:actual	>GaE;W
n:addebitata	?UAL?V
n:addebito	2m7C@>
n:added	/?9I@p
n:addres	=I0GHm
n:adeyemi	3jAHE:
n:admission	;K>E;j
n:admit	9D[K<P
n:admitt	BK>MDm
n:adult	DFaI:H
n:advance	SB>KEV
n:af	)bh;M1
n:afgesloten	[I4FAY
n:afschrijv	?hGKH;
n:after	S<a9AO
n:again	O?DAUX
n:against	VH^LG?
n:agent	NG:BS]
n:agm	MC3A+h
n:agre	MBVA;T
n:agreement	AFE=Pd
n:ahead	aC9HTG
n:aid	:BaFVE
n:all	ZVK;CM
n:alla	O<bHP9
n:alle	=CMEUW
n:allgemeinen	HL@GCc
n:allow	MDRE7S
n:almansa	aILLL@
n:als	_FWW78
n:also	lOEa>,
n:alta	;ABKFg
n:alter	BIKNKa
n:amount	a0AF@P
n:an	KHM?OY
n:ancora	>KaBZ<
n:and	ODa@GN
n:angebot	FK=HHb
n:anmeldung	:G1@mF
n:anno	@D?EY]
n:annual	H>3=Tc
n:annuelle	>5PC:a
n:annulée	CLCFId
n:another	K@O>5^
n:anreise	;C9KdB
n:ans	@LaI=K
n:answer	1K?28r
n:ante	f/FRa0
n:anterior	<CCKFj
n:antrag	AH7F[X
n:anual	1@gC:D
n:any	W;>JNU
n:anyone	>MGMEc
n:apertura	AL?HYX
n:app	JB+TaD
n:appeal	,I;>[a
n:appear	9LDK7p
n:application	1G2EZ_
n:apply	9I8J8s
n:appointment	5BLF[M
n:approv	5CPCUa
n:apr	bD@E:E
n:apre	GB<>:m
n:aprè	>>jQ4;
n:are	k8H;EK
n:area	LMHOGb
n:arequipa	AF?LEk
n:around	78HD-r
n:arrear	HBCH;a
n:arriv	GA/A.z
n:arriva	TC_G>I
n:arrival	3=/DfC
n:arrive	C6R<Ba
n:arrivée	AE9IcC
n:as	-NVDEd
n:ascensor	bGFJGC
n:asked	SF5F4]
n:assessment	KH8HL^
n:at	I?@AAp
n:attend	XKDH9Z
n:attiva	JJaIEG
n:au	J>XI>Z
n:auction	2J>L=t
n:auf	;8d9:O
n:aufnahme	MNDOLa
n:aura	B_?JWC
n:aus	-?UGHg
n:ausgabe	>:8KCn
n:ausgeführt	BI<MGi
n:ausgestellt	CH>K?r
n:australia	BMML=d
n:auszahlung	):<H;x
n:auto	OaEaB9
n:automatically	X9C:Fa
n:autopay	4m?FF:
n:aux	ATWE?M
n:available	5CUB>]
n:avant	S1M^U?
n:avenue	JOKOCd
n:avez	]GJI]0
n:avis	=;DEBl
n:avviso	@G>FAj
n:award	YCKD3R
n:away	M6L=G]
n:año	LKaCNE
n:b	C5^=IR
n:baby	ED9G0m
n:back	E=?>aX
n:bail	CGeFF?
n:baja	2BYa/I
n:balance	KJJH>a
n:banco	Uf9D><
n:bancomat	@IKNMc
n:bank	Pm'AHK
n:bar	2G?J?t
n:bath	>LaM@T
n:be	JOZ>CX
n:bedingungen	KK8GHi
n:bedrag	aB6>8U
n:before	D;T?WW
n:befristet	>FV>7S
n:began	6E0G?y
n:begin	=@"DTi
n:beginn	G50AOa
n:beginnt	EJ8L@m
n:begint	D@>FeC
n:begleichen	pFJEJ2
n:behandel	HGFNHc
n:behandlung	8K@MIp
n:bei	cFT6HA
n:beim	Pa=F9a
n:being	J=[F6U
n:beitrag	/^AH>a
n:beitragsrechnung	=CDHFc
n:bellinzona	UI;KCZ
n:below	Fa?HUN
n:benefit	N@aIEK
n:bereit	BELE?b
n:bescheid	CF<I?k
n:besteld	BECMDl
n:bestell	GGIJFa
n:bestellt	HC=I;e
n:betaal	nGF?:6
n:betaald	Q=MA>V
n:betaaldatum	KV=@BP
n:betaaltermijn	dDCLMC
n:betal	Df+@?G
n:betalen	Q9;>8Y
n:betrag	Wb:<<<
n:betriebsferien	GL=JCf
n:between	5G@JKp
n:beurt	8==I[M
n:beyond	>LfID=
n:bezahlt	2BMGFl
n:bien	ZA;IDV
n:bijdrage	cB@JGB
n:bike	WG>J;Z
n:bill	L=IE;f
n:bin	>DFL]L
n:birth	JMGNKe
n:bis	J8TTRL
n:biscuit	<EMLGh
n:bisher	LL8KIi
n:bitte	g@IUR"
n:bleibt	=IKC6f
n:blijft	AD+F=v
n:bloccato	AF:HCm
n:block	BL9L_P
n:blood	=D=DYR
n:board	*B5F_b
n:boiler	N<PCTO
n:bond	BBYF:T
n:bonifico	N6<@>^
n:book	;>W?Fa
n:booster	5@9IfP
n:born	DIAJEn
n:both	^J=INR
n:bought	7=6F:}
n:box	D6T=,e
n:boxe	:F@I^Q
n:branch	DI<G_R
n:brandt	HMINFc
n:break	MGH>dF
n:brest	JKBMFb
n:brief	HF8?Zc
n:bring	SF;BIV
n:brought	8FHKaW
n:buchen	Nn@DD'
n:budget	DLHOJd
n:build	?K=MGh
n:bulletin	DKAM<d
n:bureau	JLKMGa
n:burgo	FM<<Fi
n:busines	ZCQC;L
n:but	^KaD9>
n:by	]E@JbG
n:c	ICC<R_
n:caduca	06l@9D
n:caducidad	>>vHE'
n:caja	>C=I?k
n:calendar	aH8K[=
n:call	M5DKTU
n:calle	HHFJAf
n:came	MD7I<h
n:camp	0B5BhC
n:can	K=/;_a
n:can't	9IjJ9G
n:canada	I?[:7S
n:cancel	.B"tQE
n:cancele	FM<bGC
n:cancell	,8F]Fb
n:cancellation	<E7MYV
n:canone	R^7F8L
n:car	E@[C9U
n:card	HDZ;LW
n:care	BE_D6U
n:carga	=a=IDM
n:cargo	NY9A;O
n:carnaval	KKINCa
n:carnevale	FJ=JUT
n:carol	CMGG@d
n:carri	6<IC9a
n:carta	=pY?>,
n:carte	=].E@i
n:casa	7I>?aZ
n:case	NDGeMG
n:cash	^B<F7R
n:cashier	DMEM<k
n:ce	XB_?6F
n:ceas	AEmHC5
n:cease	=DgK@=
n:centrale	@B_?3R
n:centre	9LYDOQ
n:centro	GI@I_L
n:ceremony	=K@LWU
n:cerrada	HLDLDd
n:cerrado	@H?IAh
n:certificate	>BM@VY
n:cette	aIFGGE
n:chang	O?CG/d
n:change	*<X@VS
n:chaque	@B9ATh
n:charg	Ke"?<O
n:charge	APB7Jh
n:chat	;E>D][
n:che	.XW<QM
n:check	^Ia<AC
n:chez	BF@EYR
n:chf	r03D0=
n:chiusa	DJ:H=m
n:chiuso	AH;G?q
n:christma	EB6E1j
n:chèque	Q7GHCa
n:ci	P?JNa@
n:cierra	49d@7O
n:cita	9>AGaS
n:claim	JY6@SV
n:clas	2:^;TG
n:class	AJ@L>o
n:classe	LOLN8j
n:clean	7BHK9l
n:clear	d<-@:S
n:clerk	aLGK=N
n:client	aC6Y:G
n:clinic	2EEEaT
n:clos	S;VAGU
n:close	A8Uha5
n:cloud	DGXD?S
n:club	P>UNLN
n:clubhouse	SK=K_J
n:co	;BWJZK
n:coach	ID;DS[
n:cobro	[GFH@O
n:code	KAVC)S
n:collect	^a">HD
n:collection	aOIE>G
n:com	bBT=2J
n:come	OII3=]
n:coming	T=/E.^
n:commenc	6C5F?w
n:commence	DH1HX_
n:commencement	CF>K7t
n:commission	@G@IAe
n:committee	YH;I4X
n:como	TGHa8E
n:company	7aUKBH
n:complaint	@K@I;j
n:complet	0CcH7Q
n:complete	9LKITZ
n:completion	WB8I@T
n:compra	9BZ>>W
n:compte	G^/^F>
n:compter	>B9H<v
n:compteur	CF>@U[
n:comune	AG8F7l
n:con	GGLK@_
n:concedida	7DELHk
n:concepto	CDMLKd
n:concert	HC:HK^
n:conclud	9FrE>2
n:conclude	BHiJC:
n:confirm	NJ8HdF
n:confirmation	=D?E;j
n:congé	BL6<<l
n:constaté	;NKMCi
n:consumi	AKCNJj
n:conto	0^:?;Y
n:contract	.BSF8a
n:contrat	4A]4>Q
n:contrato	;A>RNe
n:contratto	=DUM>V
n:contribution	MI8G;a
n:controllo	D:<CgB
n:contrôle	>H8KZb
n:copy	6HRGDd
n:correct	;GHMHe
n:corso	07h@.G
n:corte	RG=H:c
n:cosa	^aCDE/
n:cost	DH;IZX
n:council	@FPH:a
n:count	<C8ETd
n:counter	V;KCRM
n:county	ML>M@e
n:coupon	RC3?1o
n:coupure	SKDJ=_
n:cour	5?O>=h
n:cours	>KDM[S
n:course	6H?I6r
n:court	Q;N;MS
n:cover	H?YA:V
n:coverage	8ARBBX
n:credit	E:UF2a
n:cross	CKINFc
n:crouch	JLFNJa
n:crown	4G:IfC
n:cs	DMDMJe
n:cuenta	Ta/?2L
n:cumple	IFhEH>
n:cuota	K4>GCc
n:current	K;WCQO
n:curso	;HhI5H
n:customer	HK:MJj
n:cut	iF7G6M
n:cycle	<<<HGl
n:d	2BQD=]
n:d'effet	FJ:LEl
n:d'envoi	>KDJCg
n:d'expiration	?JXKLL
n:d'hiver	CKIK>b
n:d'ici	k/BWK7
n:d'inverno	=DKKaE
n:da	@UUIXK
n:dag	48W+I[
n:dagteken	<H?LCr
n:dal	9PBKHf
n:dall	GJBF@f
n:dan	IT@Gj8
n:dance	BHBICf
n:dankend	D?HLKa
n:dann	GTHW^8
n:dans	YHNC>V
n:das	[MGa&I
n:dass	ON9GDe
n:dat	bF9W8P
n:data	Hd??+S
n:dated	OF:F>m
n:datum	E8C:^V
n:dauert	EJeDBG
n:day	TFLJ2Y
n:days	V8V6:R
n:dd	RG=M?c
n:deadline	N2*Mn;
n:deal	2AaFCQ
n:dear	cCEDBD
n:debit	Uc%<<G
n:decision	3I>BRh
n:declan	BI??N^
n:declaration	<ESFaO
n:decorrenza	7?^D2R
n:deduction	w;;G:.
n:deine	IM;<Gk
n:del	C;LJMf
n:delinquent	h;0GAD
n:deliver	CE3D]S
n:deliveri	AL@L@g
n:delivery	Q@QA;Y
n:della	:HZJBR
n:dem	W<T5BY
n:demand	UF?H?V
n:den	>LSGVR
n:depart	?L=MXO
n:departure	@F;LP[
n:deposit	U;9DG[
n:depot	SN<KO[
n:depui	OC2C4o
n:depósito	7:eIBO
n:der	@QNJ^H
n:dernier	78Fa,d
n:derrama	ab5JC/
n:derzeit	KFcFGH
n:des	Y6:ELU
n:description	=ALKLi
n:desde	3O">:}
n:detail	'A_CcG
n:deuxième	LFBLAc
n:devi	BL<GZb
n:di	JC?WaG
n:dica	<HMKZJ
n:dicht	GK9G;n
n:did	4L6JGr
n:die	FI2JPf
n:died	FLHMEa
n:dienst	GKDMCh
n:dienstag	6?6?k;
n:dies	D<ka>6
n:diese	WEZ>UB
n:diesmal	:[DZIG
n:dinner	GG<FXR
n:dinsdag	OH8Bj<
n:direct	.X6AP_
n:disappear	8?]Ia@
n:discharg	_H3G:a
n:discharge	YJ5I5X
n:disconnect	5FgNJB
n:disdetta	<A,hDU
n:dit	aGX:1J
n:do	f)O:O:
n:dob	;E9I=|
n:document	@I?JW]
n:doe	;I@_Z?
n:doen	L:<CJa
n:dom	EF?I?g
n:domain	4DQAEg
n:domiciliër	1g5A8J
n:donc	?FL[TE
n:donderdag	;=;EaJ
n:done	D=H@S_
n:door	6X'P+m
n:dopo	CA2FbW
n:dos	[T@IXB
n:dose	&90DeY
n:dossier	EL<NFf
n:down	?>XALU
n:dr	DA8G^O
n:draft	U[6C>Q
n:draw	+C9I3~
n:driv	7I8DcP
n:drive	3FZCMN
n:drop	Q;?BcF
n:dropp	;L<MEq
n:dt	a97F3R
n:du	ACGE@v
n:due	X?C@_F
n:dues	>^AK@R
n:dès	>@XD<Z
n:débit	Eb7FDN
n:début	BBFFAa
n:décompte	IMGMMa
n:délai	]>JV8F
n:délivré	DJ3LDq
n:délivrée	GE>LEe
n:départ	FL:LV]
n:día	^H3NUI
n:días	P>aD>E
n:dû	BY?J>U
n:e	a?]CA>
n:each	ZW4F=J
n:early	CG2KCo
n:earn	9JbIAF
n:easter	<LBJU_
n:edition	?JHMFi
n:ee	=JEG=g
n:een	<BH>:o
n:eerst	?ZIHBU
n:eerste	>ZKDUQ
n:efecto	>>E>5j
n:effect	-C^A3T
n:effective	M>IC;^
n:eft	DKCJCc
n:ein	UWTYI6
n:einddatum	:<zA8(
n:einde	CFnCB5
n:eindigt	56W>;V
n:eine	eHR@@@
n:einen	aA]B9E
n:eingang	TA<V@W
n:einlösbar	<Db@:I
n:einschließlich	V@D_Q8
n:eintritt	GJ@MGh
n:electric	aLHM?Q
n:electricity	3@YCPU
n:elle	IRfJH<
n:em	4?YEEW
n:email	>G;RU^
n:emergency	CNELHe
n:emessa	CGFJ?k
n:emisión	:G=J@v
n:emissione	AF?L?k
n:emitida	@EBKGh
n:empiezan	GG@IOZ
n:employer	BMDOKf
n:employment	EJEKDe
n:empty	EG*@Nd
n:encaissé	8KLONi
n:enclos	>MHKL]
n:end	B?TF=[
n:ende	G5OB1Z
n:ended	)A3B<x
n:endet	E7a[*?
n:ending	OMh?:A
n:ends	(=oC5H
n:energie	IJ@KHf
n:engineer	4C;K[U
n:enter	BIQF>]
n:entrada	CF>JaK
n:entre	AFDJ8o
n:entrega	@D6FTY
n:entregado	EHCN@i
n:entrichten	gJGJG8
n:entro	c-E]^0
n:entry	[HQF8N
n:envelope	dHEIM?
n:envoyé	DKAJ?g
n:er	eC/E%V
n:era	5@AH@q
n:erfolgt	9VEIHb
n:erhalten	.=BHEq
n:erinnerung	DGHGGa
n:erlischt	@Fh^A/
n:erstmal	8_f2D;
n:esce	ED>K;m
n:escrito	HI3TVV
n:eseguito	;:4HaP
n:est	N2V,Ba
n:estimat	:FEFMa
n:estimate	1J8I@r
n:eu	FI<LEh
n:eur	aX0@1H
n:euro	]9(9+d
n:even	YC2;H]
n:every	F@3G^Y
n:everyth	9L@G?j
n:ex	DLGGHa
n:exam	+@5EaW
n:examen	=E<CVT
n:examination	0D5Ja^
n:example	=BoR68
n:exchang	?I=LEi
n:exchange	:HCM=o
n:exercis	;L8JBo
n:exigible	n<<G@6
n:exp	*1p:/=
n:expect	a9GC.N
n:expir	-7f@7P
n:expiration	.9aB8J
n:expire	:3g@Y<
n:expiry	+>mB>A
n:extend	=Ka=FM
n:extra	L=9GTW
n:extraordinaria	XH@IHT
n:eye	BI;M[U
n:f	F:KCTY
n:fa	aKGK@D
n:factura	W4:AVQ
n:facturado	GJHMKd
n:facture	ODEJGb
n:factuur	4DDKGy
n:factuurdatum	DEEKGi
n:fair	<KJMXR
n:faire	cLCRC>
n:fait	?A*D3x
n:fakturadatum	;H?JBm
n:fall	f8A>0G
n:famiglia	:GCLHj
n:family	9FGLEk
n:far	=JfICI
n:farm	:HIIAk
n:fase	DLFNGg
n:fattura	.W1E?j
n:fatura	.HDJCr
n:february	gHFJ@;
n:fee	Z4/=<V
n:fees	m=2D:<
n:fell	EJ@K@b
n:ferme	aG=H@U
n:fermeture	MMGNEd
n:fermo	BMaC?L
n:fermé	IJ7KAs
n:fermée	FH>LBk
n:fest	fAFIB@
n:fibra	GIENHe
n:fibre	CMLOJa
n:field	?KKK^K
n:file	MN9=TX
n:filed	9L1HaV
n:fill	T@:K:[
n:fin	P6U4-Q
n:final	aJP;,K
n:finale	DH?L5q
n:finaliza	CGhGH:
n:financial	>LTMEY
n:fine	]<UADD
n:finisce	>TtB8(
n:finish	&<o<"P
n:finit	B@q><0
n:fino	P4UVBL
n:fire	>J]K8M
n:firma	f=QA2@
n:firmado	9F@A_S
n:first	XY6?LN
n:fissata	AAFEaK
n:fitt	GA2G4o
n:five	VJJD>R
n:fix	ZM[G:@
n:fixed	=CWCOR
n:flat	(FUFL[
n:flight	<K9L:u
n:fly	3CU?[S
n:flying	ZE;J=T
n:follow	QB4G2a
n:food	:GAM@k
n:for	HKB?U]
n:force	3CbA2M
n:form	Q>'T_D
n:formule	E@?Y;b
n:fortnight	TH@LRQ
n:forward	4FAGYg
n:four	@FU@,i
n:fr	Ha2>d@
n:frai	5H8QeE
n:fram	=GaKAD
n:frame	GKlGE6
n:frau	AI;K:q
n:free	<3M4Hc
n:freitag	UD5]XA
n:fri	X9+H^D
n:friday	U;aQQA
n:frist	Z@29<W
n:from	@MFDGh
n:front	_I@IFN
n:frost	ZF7K;V
n:fue	=<:D@o
n:full	O>MCWQ
n:fund	TCP?+Z
n:funeral	<IAJ:l
n:further	ZG8LJS
n:fällig	U][;E3
n:fälligkeit	a?P<+L
n:fälligkeiten	iBIKF@
n:fälligkeitstag	S??H@U
n:fête	ZLML?Z
n:für	X."PaP
n:g	8H.JBu
n:gaat	Nd(;5X
n:garage	bH[EN;
n:garanti	@BU:>W
n:garantie	CDdDCC
n:garanzia	=IjGE5
n:garden	8JI?6d
n:gas	LB=FUZ
n:gate	FBUI4a
n:gave	QJ>G@X
n:geb	BE=LDu
n:geboren	FHDJGg
n:gebühren	U:IGJO
n:geen	Y:DGAV
n:geht	=6kX/?
n:gekauft	AGBNIc
n:geld	wQ%-/C
n:geldig	AEJ<9a
n:geldt	>J1A@n
n:geliefert	<H;LBo
n:gemeente	?G;J5n
n:generat	@JCF=j
n:geplaatst	DH<D@l
n:geschlossen	>GfC3B
n:geschrieben	?JBLIe
n:gesendet	II>G<j
n:gesloten	CG7G7s
n:gestione	HK?KBf
n:get	M=[:JN
n:gets	eNEAR<
n:gibt	=K@EPd
n:gift	RF<H?X
n:gilt	Q?b2-L
n:giorni	XB>KHS
n:giorno	XMN>RF
n:giovedì	T?7P]C
n:give	aEAR0M
n:given	WC)U%f
n:già	9C<B4p
n:go	i-L="S
n:goes	X[X;,B
n:gold	IG?JBe
n:gone	*B[C4Z
n:good	B9b>(O
n:got	WF3EPV
n:graag	lC:?U.
n:grace	mD<a=,
n:grant	NDCC9b
n:grati	;C16[j
n:gratuita	@I8;gF
n:green	:JMGZP
n:gros	8LAMKh
n:grundsteuer	dA>HAE
n:gst	=GFEEi
n:guarante	:FhG>=
n:guest	DMCI=g
n:guthaben	CJEHLa
n:gym	>[hKE;
n:générale	@GAEWN
n:gültig	ADWB:V
n:h	SD[F'S
n:ha	cCaG?5
n:haben	Z;+9WU
n:had	D[4M@_
n:half	]R(BWJ
n:hall	2APDS]
n:halv	[=KMKL
n:hand	K@9ZVV
n:harbour	;ALZ6a
n:hasn't	VI>Z7S
n:hasta	S+VaGF
n:hat	=ELG2m
n:have	fBTM@=
n:haven't	UHPOT@
n:health	5a<BgI
n:hear	P?/S[N
n:heard	bK=K?X
n:hebben	CEAJGe
n:hebt	>>4BSa
n:hecho	<BEKFh
n:heeft	=EDHCf
n:held	c>&F'V
n:hem	=GEK9j
n:her	S?4<VY
n:here	UE[@EM
n:herinner	DDDLCe
n:heuer	[D_DA?
n:him	=D:CY^
n:hire	P@[B9H
n:his	ZA,ATW
n:history	7?FK<k
n:hof	CIZA@U
n:hold	Y>R:PK
n:holiday	Q?PD5W
n:home	F@:>Z]
n:honour	XJVI=E
n:hot	@FWE@S
n:hotel	CA:FXV
n:hour	DI=HKj
n:house	XERF9M
n:hp	KL?MMb
n:hrs	?HNJ]Q
n:huur	>@<G>o
n:hygienist	BH>LXN
n:i	CT_@4P
n:i'm	5I@J?q
n:ice	AMPJ9a
n:ich	P=P>D[
n:id	<HWDcB
n:if	Q@F9RV
n:ignore	3KCKFl
n:ihn	a]R753
n:ihnen	2@C7Wh
n:ihr	L:TFFY
n:ihre	9KPNUW
n:ihrem	W]>JF;
n:ihren	5FVXZA
n:ihrer	FE:DYT
n:importe	a=>@7R
n:importo	OaCCBA
n:in	C@>FUg
n:incasso	6X>GBT
n:income	6IFFba
n:increase	7FKMMm
n:ingang	AHBG>l
n:ingangsdatum	GH;KBp
n:ingreso	dECJHD
n:inicio	:A5ETa
n:inleveren	:E[5e1
n:inspect	6E[E5W
n:inspection	5<JBSZ
n:install	7:9G@o
n:instalment	eL4C@E
n:instead	DNINHc
n:insur	=FKD<]
n:insurance	1>G9<m
n:interest	M<TFAV
n:internet	HJWF?X
n:interview	AJ7HaH
n:into	2?NI<j
n:inv	>JGMJi
n:inventario	HK?IWR
n:invierno	AN<I?h
n:invoice	LB;JEe
n:isn't	SJR7BR
n:issu	/G9I@~
n:issue	NDPF8Z
n:ist	H5X:gD
n:it	cBJCFN
n:it's	_;i=;7
n:its	O=V?FL
n:itself	WR7A:W
n:iva	=c]KH7
n:jaar	;8^10W
n:jaarnota	HG;JFg
n:jab	=F;FZa
n:jahr	UTN<BK
n:jan	QG:LFW
n:january	PBFK?W
n:je	FX24YZ
n:jetzt	9YM99Y
n:join	3I6F9{
n:jour	M<TTXC
n:journey	AJ^J7U
n:judg	BMDNDf
n:judgment	DMLOMa
n:juev	AD@JcJ
n:jun	gE=GA=
n:junta	F;8DaS
n:jusqu'au	D+WZ?R
n:just	OO.PXW
n:k	W?ZG=H
n:kan	9?DUOY
n:kann	@K?6aX
n:karte	@68HHs
n:kaufdatum	CK>NHk
n:keep	[;D@JS
n:keer	UPAC4a
n:key	ZD^BJ8
n:keys	AHdLP@
n:kg	3C=IBp
n:kids	ILDL>a
n:kindly	_KG@a3
n:kitchen	WDX?UC
n:klaar	:]8>7b
n:klasse	9I>L?p
n:km	=K@J>p
n:know	1FWXa&
n:kommt	-M->YY
n:komt	Z93AWL
n:konto	[S3W=B
n:kontoauszug	BLHLId
n:kr	[I<KAI
n:krijgt	:B=>4q
n:ksh	gF<K9A
n:kunt	AJZ5MU
n:kwh	5>iGHD
n:können	9MI3aS
n:kündbar	;=Gj=/
n:kündigen	;K7fFT
n:kündigung	:DFh5F
n:kündigungstermin	BDRaC<
n:kč	dGBJB@
n:l	4=3I>x
n:l'agence	AD@XaC
n:l'année	ZBA=3W
n:l'échéance	aBa@J:
n:la	TY6PGW
n:laat	=F_HW0
n:laatst	9E@a9[
n:laatste	Z4[X@?
n:labour	AIjI:@
n:lady	SM;LFX
n:land	QG5D_H
n:landlord	^F=C;S
n:lang	SFBI8a
n:laps	/?bC:M
n:lapse	2E]G?M
n:larkmobile	EC=JBr
n:las	K?T@MR
n:last	I<O@4f
n:lastschrift	=NIJH]
n:late	N7JC-^
n:latest	eCG8LA
n:laufende	AF_89K
n:laufzeit	?@X3:X
n:lausanne	IKFLFb
n:lavori	DKFEHb
n:league	=KDKCf
n:lease	>8K8P^
n:least	_GHE9S
n:leav	KLD2PZ
n:leave	?@IU"m
n:lectura	AFDMEe
n:left	+<aF,]
n:leistung	:DKJEj
n:lena	F?aGAX
n:les	CT>/Na
n:lessen	@LFNGe
n:lesson	D8S>aP
n:let	FJTSY1
n:letter	]@5?JQ
n:lettura	DI>IO[
n:letzte	FY25,e
n:letzter	O.WP)O
n:lever	BH;KI_
n:ley	BF5EBq
n:li	OG@>[Q
n:library	OGWI]>
n:licence	BFcCDH
n:licens	=HRBLU
n:lieu	<R7EYS
n:lift	JEXE2[
n:like	eJ]FV+
n:limit	[D5I;S
n:limite	bAWUD.
n:line	1CQ=@a
n:liquidación	KOCOLb
n:list	5?I;Ma
n:little	<GHL?i
n:live	@L7JCk
n:livré	FI?K=i
n:llega	CGTG<^
n:llegada	HJENaC
n:loan	W9CCUS
n:local	A=@MaR
n:lock	+5d>j4
n:lodg	==2JXf
n:lodge	UI8ITW
n:loi	IKELGb
n:look	QC3AWU
n:loopt	N/U19Y
n:los	U;;?J_
n:loss	?NGMFf
n:lost	;GaHDK
n:lot	[J;J:W
n:lundi	@J;[4e
n:lune	DBJCaF
n:längsten	^@W==J
n:läuft	><j7=B
n:lì	IJBNHf
n:límite	V<UX@H
n:m	F?bTEC
n:ma	DA/NcG
n:maandag	AE8YRV
n:maanden	=2XE@Z
n:machine	@FLIF_
n:made	6A,ARz
n:mahnung	ABBJ@g
n:mail	"9Y?Eh
n:main	FDaECC
n:mairie	aIGG9X
n:make	a?PD*Q
n:man	OH9DTT
n:management	QD9COT
n:manager	B<4=El
n:manutenzione	GK@L.p
n:mar	OG>JAZ
n:mardi	9>/AdG
n:mart	E?1?]Q
n:martedì	?EVC^D
n:match	3E9JU_
n:matur	R?gA8?
n:maturity	C?s=23
n:may	GI[E<V
n:me	]A0QMO
n:mean	Y@=G];
n:medical	>HEHNa
n:meet	O@7EAe
n:member	FXI7LW
n:membership	3>]6>U
n:meno	;;>CDn
n:mensualité	Z:GHES
n:menu	=J7K7t
n:mercoledì	Q=6R_F
n:mercredi	:CJH_P
n:mese	@;ND=a
n:mesi	@;b6:T
n:met	I<YUGK
n:meter	8AOEBc
n:mi	2<37Z]
n:mid	IO=OHh
n:midnight	UD[D8J
n:miete	_ZBD8F
n:mindestlaufzeit	A?pBC5
n:mine	?MGLf?
n:minimum	LEhKGE
n:minut	:H<J>q
n:mir	fI3NCA
n:mise	;G@KDm
n:miss	UC1DPU
n:mit	%_Z8ZA
n:mitgliedschaft	KL]>HX
n:mittwoch	]A3Q]@
n:miércol	?E8Tj:
n:mme	H@YF@O
n:mo	:B:[SR
n:moet	c=>KX;
n:mois	<I[3VM
n:mon	U:-6lE
n:monat	_YTBK8
n:monate	ADhXE-
n:monaten	IMdEL@
n:monday	XM6GPS
n:money	r@=5.D
n:monitor	AIkKD<
n:montanari	<HHMGj
n:montant	Ih?B;A
n:monteur	>GBI]K
n:month	MYE@EV
n:monthly	aG3D9P
n:more	7HaDL]
n:morn	ZH@K@M
n:mortgage	.K[GAY
n:mot	3BjWH=
n:motor	HFNC?Y
n:moved	-CGB_a
n:mr	d@(BKH
n:mrs	1B4FQm
n:ms	ZLBM?W
n:mulhearne	@G=KFm
n:mum	@KCEKb
n:muss	TB-aTE
n:mutuelle	FADMLg
n:muy	Q;Qa;F
n:my	a@2<B]
n:más	^::aF@
n:möglich	7C5cNY
n:müssen	CaY:S>
n:n	[LAF>R
n:na	?CZ]3J
n:naar	9@7[<f
n:nach	a=7?XO
n:nacimiento	KMJMKa
n:nada	<^JR@P
n:name	A@K@eG
n:namely	eMLNG=
n:namur	GI:MDk
n:nata	EFBHCg
n:nato	GIHKCc
n:nd	R^7E<I
n:need	T9S+GX
n:neemt	CL=D5o
n:nella	LMKN=e
n:net	f=6E=A
n:netto	C9EGDf
n:neue	[E>JNN
n:neuer	A[CJ<]
n:new	:]MA2Z
n:next	Z5b:MC
n:nicht	^S"a.P
n:niet	K3"aEg
n:nieuwe	8EKB6b
n:nieuwjaarsborrel	JI?@j9
n:night	I?OAdD
n:niño	BK>H[R
n:no	JBHS<e
n:noch	<Bf2CQ
n:nog	;<FX=a
n:noi	OS:Q2]
n:non	f;=Q=F
n:normal	Va5J;P
n:nos	4B/T6w
n:not	H:Q-Cc
n:nota	@];C>S
n:note	@GCIaT
n:noth	K>.F/j
n:notic	>G@M@h
n:notice	"?.p;f
n:nous	J>5cHS
n:now	^;O?CM
n:nr	?G0MDv
n:nuevo	JI@C_G
n:number	OB.=gL
n:numero	9;a?+X
n:nummer	CK:JFf
n:nuova	??ZG;Y
n:nuovo	V?,6Fb
n:nur	,BPSOZ
n:nächste	<QI8[L
n:né	HIEIFe
n:née	IJGLGe
n:o	^A=FRT
n:obra	7FMG3d
n:of	CJLDCi
n:off	ORaP9D
n:offence	.H8G@t
n:offer	5D2BXj
n:offic	CNFNIb
n:office	DA>QZY
n:officer	=JRGdC
n:offre	JK>JDb
n:ohne	]D0HWQ
n:old	HA@E8j
n:oltre	aFKSBC
n:om	EGUF=Y
n:once	5IhJTA
n:one	SJQ80a
n:one's	3@KF6l
n:online	X?1Ld>
n:only	"AZUKY
n:ons	.@RLSX
n:ontvangen	Q<;?4g
n:onze	b=:C;Q
n:ook	<:L<Ak
n:opgehaald	?B;F;n
n:opgemaakt	<C9K<q
n:opname	GLCNAh
n:opt	;?7OcK
n:opzeggen	:DPj20
n:opération	HFJKIa
n:orchard	LJ>K@b
n:order	>YI@6a
n:ordinaria	XA:Eo4
n:ordinarie	lCKLM5
n:ore	5BaY8K
n:original	<I;J?m
n:other	TH4HLW
n:our	Y?OOKK
n:out	EDV>0a
n:outstand	gJ@LE;
n:ouvert	HI<H=l
n:over	K1b="V
n:overmaken	bLNMIC
n:owe	VG=J>Z
n:own	=K@GLa
n:owner	NB=I7f
n:p	@@XCf?
n:pack	6HBHU]
n:package	YFgIC6
n:paga	qa>FC)
n:pagabile	qE3993
n:pagada	:?RFCa
n:pagado	U?;GCY
n:pagamento	:Y@A@a
n:pagar	TB:@BR
n:pagare	bGFWA;
n:pagata	UA3DB[
n:pagato	R@7AA_
n:page	CADJaR
n:pago	CR9@Ad
n:pague	dBDJHE
n:paid	ZCQD?W
n:paiement	Pa<@DN
n:panel	AG?^=]
n:panne	IM?GEd
n:paper	;J7H5s
n:papier	A@6K;s
n:par	Bb"b-I
n:para	L8RFQT
n:parish	OKFI7g
n:park	0E=AWa
n:part	d/TKGB
n:parte	9aRC6Q
n:parti	QBTI;S
n:partir	1K=Y/m
n:partire	JH3GIp
n:party	>G;A-n
n:parvenir	SH?WNL
n:pas	Y;(>2n
n:pasa	?QAEWM
n:pasado	]?8J>S
n:pass	0BT=1a
n:passage	@LENJi
n:passport	8BGDM]
n:passé	6?KC1j
n:past	_AaE?=
n:patient	@ERH;]
n:pay	eR=F;M
n:payable	YO7C>Q
n:payer	E]R32V
n:paying	XEI?QN
n:payment	aR+D8S
n:paypal	M?IOMZ
n:payroll	8@CDYk
n:pays	Ja9I;O
n:payé	Q::HA]
n:penalty	dF>F=D
n:pension	KUFG5]
n:people	8MII9j
n:per	UR:LFV
n:period	ICGQCd
n:periode	>EYD@X
n:periodo	+>TD?o
n:permanencia	EIgOL<
n:person	AE>LJl
n:personal	DKELFa
n:peso	?DJMKd
n:pet	B?9?In
n:petra	jHCG>7
n:phone	LG68Cn
n:photo	PK<KJZ
n:piano	SA8I:X
n:pick	8:-BcZ
n:pitch	=JTJBW
n:più	QA7_@L
n:plac	'A8D_[
n:place	MAFC:d
n:plan	@PSMXL
n:plann	B^:?DX
n:play	9ITH;[
n:plaza	@D@G@k
n:plazo	S4U/SI
n:please	aDK[?J
n:plot	EKdI?C
n:pls	lKEJ>4
n:plus	TB_QO=
n:point	7EIG[U
n:poli	:AcC?K
n:policy	7=TAAa
n:polizza	?:LD7a
n:poll	>JAK;h
n:pool	>IWF;X
n:port	GKGL?a
n:portal	:BHRfB
n:possible	YA>a9H
n:post	P>,A=h
n:postmark	gC7D7G
n:posé	@FDMIf
n:pour	p,(Ra2
n:practical	IKaL;K
n:praxi	AO@H>h
n:pre	6d=J^<
n:precio	=E>=<k
n:prei	?E5@9p
n:preisgarantie	:B^;6N
n:premie	<RAMJ^
n:premis	5HlA<=
n:premium	P<]D@P
n:prend	?DhF>A
n:prepar	7F8H@w
n:present	FTPE<S
n:previou	9F8JDu
n:previsto	2a3FHf
n:pric	8I6D2u
n:price	MQB@-b
n:prij	EK;=>k
n:primo	=QTF:W
n:print	M?E>8b
n:printemp	>H:AW_
n:prior	?MT>Ca
n:pris	IL@IMb
n:private	GK;JBi
n:prix	EJEHCa
n:pro	[BUB?E
n:process	@G=LDd
n:prochain	K]2>i2
n:prochaine	]:CHFX
n:produc	EFDNJd
n:programmata	JLCM=f
n:promotion	GJ?MLd
n:property	ZB7HZX
n:prossima	PL9EOU
n:prossimo	-Z0>f@
n:prot	HNFOLa
n:protect	7JkD9>
n:protection	I?mI?1
n:prämie	BFDNKd
n:prélevé	?fHKM9
n:prélèvement	Ta0M3A
n:prévu	TY<J>J
n:prévue	>D2APj
n:próxima	URI?TF
n:próximo	CUAS<Z
n:public	<MBNGj
n:publish	CE>MHd
n:pump	XC9HXL
n:pune	FLEMDe
n:purchas	4EOJBe
n:purchase	2ENHBj
n:put	eHND3N
n:période	DJ:KJs
n:q	BLFN>i
n:quarter	Y6/D=X
n:que	Z2KBKU
n:quello	AD6?[b
n:qui	@V[7@O
n:quote	b@0B;[
n:r	R>BC2^
n:rabi	09O@dB
n:railcard	IHiK@8
n:rais	5GGKFo
n:ran	@K0KDp
n:rappel	<F>I9p
n:rata	V_4C8H
n:rate	a:TA7K
n:rating	YL=MFO
n:rd	XT6D>P
n:re	R@=H[K
n:reach	S<SQ>S
n:read	+=G>Te
n:ready	F95D/o
n:receipt	1G8EFn
n:receiv	<=<TGo
n:receive	PEW;MO
n:reception	^LF[E>
n:rechnungsdatum	K>CHEa
n:rechnungszeitraum	FLJMJa
n:recibido	>IHMIf
n:recibo	.f9A>P
n:reconduction	@A6cBM
n:record	T@BE0a
n:redeem	DGK?8b
n:reference	NG;LTY
n:refresher	8EaD6W
n:refund	+B<GUk
n:reg	DNIM;l
n:register	B85Cd]
n:registration	N@^@1K
n:registrato	FH:LDl
n:rehearsal	8H>FaL
n:reiseversicherung	DEU@DT
n:reken	eS293H
n:releas	LH8MG[
n:relevé	78:?Ho
n:remain	NDd<I>
n:remi	EG>K>n
n:reminder	2HAK=u
n:remit	^I?I?N
n:ren	9GXHDP
n:rendez	:IHLg@
n:rendre	O<5@r,
n:rendu	=EEKEi
n:renew	RUIG%Z
n:renewal	1J]T+P
n:renouvelle	JJb@L@
n:renovación	/ZVX+C
n:rent	WN3?RP
n:reopen	=H8H<o
n:repa	GMKONa
n:repair	0EUC3^
n:repayment	m<8B4<
n:replac	7HVH9f
n:reply	1CEHKe
n:report	L@>G;n
n:reprend	BC?LDi
n:reprise	;G@HaO
n:request	EF5L^P
n:requir	U=h@78
n:resident	BGOT<Z
n:rest	[7SB.L
n:resta	:F1]7b
n:reste	QG7e9P
n:restmüll	FLINHd
n:result	BJ;I=k
n:retir	EK9M@k
n:retour	EH=J4p
n:return	%B6QeZ
n:rev	:GAJ>n
n:review	,:.@]r
n:reward	:EaLIJ
n:reçu	1AX@Da
n:rhône	HIFKGg
n:ricevuto	AG=JDh
n:richiamo	BJFMBg
n:right	QH1F[T
n:rilasciata	HH.K<s
n:rilasciato	FH9K?o
n:ring	KE4IWT
n:rinnovo	<4,a5f
n:road	<D_C?M
n:roll	@H8HaS
n:rond	VQ0:5a
n:roof	2GCHSa
n:room	K<.;cR
n:rosenmontag	CJBK3n
n:rota	9K9JNf
n:round	aD9FMN
n:row	>KVKFR
n:rs	R?9G6[
n:run	M8MCQU
n:runs	?KSA7]
n:règlement	iD@BF>
n:régler	i<AC4F
n:réglé	G.?EGq
n:réglée	>TJJIU
n:réouverture	IIHM;f
n:résiliation	7=1p<>
n:résilier	=LKU?V
n:résilié	CIEDIa
n:s	.Ae@PH
n:s'achève	FFrCA.
n:s'arrête	GIdJD>
n:sa	>FMHSW
n:sabato	=9I;i?
n:sail	LDaI:G
n:saison	AI5JCm
n:salary	JT8MEY
n:saldare	kDAGB9
n:saldo	Q.L?=^
n:sale	2N&CE{
n:salida	AK=MCl
n:same	Ta3GVH
n:samedi	?BEDg?
n:sampl	EL>LBg
n:samstag	<F28bU
n:sans	L@LQa>
n:sarà	T;8BYT
n:sat	M;"=fF
n:saturday	[H<?b=
n:saving	Ha5JA_
n:saw	>I3KCq
n:say	a@0WY7
n:says	E8aC-U
n:scad	_U=NL:
n:scade	YNV9[*
n:scadenza	bRRM04
n:scaduta	6>DLKn
n:scala	;C5HcI
n:scan	:D:F]O
n:schedul	Vh1?-<
n:schedule	g6CHa/
n:scheme	?FZIEV
n:schließt	CEm;=5
n:school	L?JO9a
n:schreiben	GL7a<a
n:schriftlich	GMQXR9
n:schrijven	Pe?D?<
n:screen	:K]L_B
n:scritto	@H<@R_
n:se	3NW"Ja
n:seal	?H^KLC
n:season	%AM8Qa
n:second	m;8@(H
n:secretary	GH6Vb<
n:security	CIRJ<[
n:see	JB?EM]
n:seen	IH8D5l
n:seguro	DA9@Aj
n:seit	A@2B@w
n:semana	CG;H:o
n:semester	KG:LFa
n:semestre	2=cF>W
n:send	b>R72W
n:sent	3B:F9{
n:sera	3eI=0Z
n:seront	?>YDRS
n:serv	:H8D7r
n:servic	4GDAHj
n:service	.=VAId
n:servicio	AA7H>p
n:será	8KJ>Dc
n:session	R@1BVP
n:set	_31>AX
n:settl	aE-E4]
n:settle	xE3>.7
n:settlement	qEAH@0
n:shall	O;aA>N
n:shar	9L@KaQ
n:shed	7CWJUY
n:sheet	2KDLRm
n:shift	QHXJ:O
n:ship	Z84I@S
n:shop	I:Z;/U
n:shot	=G5KXV
n:should	<>J>.t
n:shout	;K>Yd6
n:show	OD<J4e
n:shut	B>TBIY
n:si	^@GAKQ
n:sich	;JP8hN
n:side	6L8K?p
n:sie	T;BVVK
n:sign	<>7KGn
n:signature	7BaDHO
n:signé	:AX=H]
n:sim	UG:DCg
n:sin	U3W7RO
n:since	9F"H=~
n:sind	D;83Pg
n:singapore	8I>LbF
n:site	aGRJAC
n:six	[A2?eC
n:slip	9DiXJ6
n:slot	8I=HWY
n:sms	BHE]?N
n:so	k69RFE
n:socio	OK@I@b
n:sofa	DJHOJe
n:soit	fAU@R,
n:sold	5H6G2y
n:solde	^8>DDQ
n:solo	CF2?Jm
n:somit	EHbHCH
n:somme	]5ADFK
n:son	c7W;*G
n:sonntag	?I:YVP
n:sont	=HLMHe
n:sort	aK=D:P
n:souscrit	LJ=JIf
n:spend	2GgBDG
n:spent	XCmH6+
n:splatnosti	dF>D;A
n:sportello	=I_D>T
n:spring	V?;F>W
n:spätesten	W8=d5M
n:staat	?Z2:=d
n:staff	3I<DOi
n:stamp	fG5F>A
n:stand	E<G98i
n:standard	CHFHHa
n:start	TD<BL_
n:stata	F>CMGh
n:statement	7CBIDw
n:station	5GHDUa
n:stationnement	@F[J@P
n:stato	B?AI=j
n:statu	9HPHDf
n:stay	)BU=&d
n:stellplatz	<KfID@
n:step	NF>H_K
n:still	c<<VRC
n:stop	E5oO)<
n:stopt	E=m9A8
n:stor	@J=MCl
n:storage	@G@DOj
n:store	PI[HY@
n:storten	oE@??4
n:street	1F-FRi
n:strom	<L?LBi
n:student	5E4J=t
n:studio	>:MS9^
n:su	YN;6RU
n:submitt	QI<GXN
n:subs	^GXH>B
n:subscription	NaML7J
n:such	TK:I@^
n:suivant	:^?JBR
n:sum	iH@JD?
n:summary	:HBLMg
n:summe	U6GFDT
n:summer	P@/?]U
n:summon	DNCMbM
n:sun	9@1E]R
n:sunday	W8/RgE
n:suo	RVXC:J
n:supper	8H@JPg
n:supply	AEBKKi
n:sur	QZF;DJ
n:surcharge	gMDJG;
n:surgery	]K?I<T
n:sweep	>FeLB>
n:swept	;LJMLj
n:switch	7>_BAO
n:sábado	=>:EaP
n:t	D9SYAP
n:table	JJ<K4k
n:tag	.6MRaJ
n:take	aNA;"X
n:taken	JUB<H_
n:talk	9GQE9g
n:taller	4G;GV[
n:tank	6H:ITg
n:tard	W?HSTE
n:tardar	[;5aFD
n:tarde	T7Oa:@
n:tardi	RB;a@I
n:tarif	9?TD@b
n:tariff	=CcIAE
n:tarihi	eD5G=@
n:tarjeta	KM6=>a
n:tax	UJTD6M
n:tb	CMaIIP
n:te	a=@]5O
n:teacher	BL6GVa
n:team	:IPHbB
n:technician	AJ<J4p
n:tegen	j4N;L=
n:teilbetrag	Q3CFAT
n:teilen	M=>UEW
n:telefoontje	BI^_87
n:telephone	9C<C?k
n:tell	4GEb_"
n:tempo	dE3>;P
n:ten	W7OVND
n:tenancy	;F8GAo
n:tenant	5DREL_
n:tenzij	SJ:gA5
n:term	7>Y=7c
n:terme	??vC9.
n:termijn	^W@@9H
n:termin	f8";PC
n:termina	H4y<03
n:terminat	6BtC55
n:terminate	@GnY<5
n:termine	Z7kDD9
n:terrace	?H>LYS
n:terug	7@=?gH
n:test	*=C@On
n:text	9J;?[S
n:th	R@8K3a
n:thank	/JHKAv
n:that	TKQUa8
n:that's	t<W>,'
n:their	GF27:o
n:them	8?Y:^I
n:there	:BWF1d
n:these	U?dML/
n:they	*@fF1J
n:they're	^J[K:A
n:third	QLHL>V
n:three	d6QF6E
n:through	:0nD#M
n:thru	17i>8G
n:thu	:D5C^W
n:thur	G>N@UQ
n:thursday	X:)TbD
n:ti	>ZXF>F
n:ticket	+<U:iA
n:tiendra	IG@MI^
n:til	8JaKBU
n:tiling	P@9NKW
n:till	O;X59W
n:time	cK9P7O
n:timetable	9H4C>q
n:title	FM@L7o
n:to	GAdCTN
n:today	:JOLJd
n:told	BL?[XN
n:toll	LJANIb
n:took	?I8K<n
n:top	HWND3Z
n:tot	;9WIKZ
n:total	LL9CBZ
n:tout	>H^GBL
n:toute	<IR<9a
n:town	XGDK6V
n:trade	HK@MKd
n:train	:IYH;S
n:transaction	PF=I:]
n:transfer	M7UE:X
n:transferencia	L33:8b
n:transport	8U@IE_
n:travaux	EJALEd
n:travel	OF_B,O
n:treasurer	aD4G6T
n:treatment	>EPK[I
n:trial	8BGE>e
n:trimestre	U=?BVO
n:trip	+?RD-a
n:troi	J6GJHa
n:truste	:NIN?n
n:try	c::H<K
n:ttc	>_KMNH
n:tu	2f:EYI
n:tue	8E9GgF
n:tues	fD6EVB
n:tuesday	N50OaN
n:turn	=HJ@7k
n:tussen	=EAL=n
n:tweede	WU>E4X
n:two	T<Z8TH
n:término	<Dv=;-
n:u	a0KU>M
n:uhr	;DND+h
n:uit	@GXCYB
n:uiterlijk	f-<[[1
n:uiterste	c/=<8F
n:ultimo	[M@7-W
n:um	tGFB:8
n:un	W6KD?Y
n:una	_FLR?C
n:und	MARU<X
n:under	3@IX9g
n:une	Q]IF;R
n:unica	k>?IG:
n:unit	D=aBHI
n:unles	_J@];?
n:unpaid	^91F;O
n:uns	8OL]OL
n:unser	@CT<5h
n:unsere	EKJMBa
n:unserer	INGMCa
n:unterricht	_C@IV@
n:untersuchung	=MDK@l
n:until	:=gBBT
n:updat	7DXCA[
n:update	cA3F8a
n:upper	EJ@LBi
n:upto	_DbF7:
n:us	F=D]QV
n:usage	FNAMGf
n:use	>;k/<L
n:used	.AfA5V
n:using	8GbC<P
n:usted	f==B6S
n:usual	];@NHX
n:utrecht	FI;KCi
n:uur	DMbaS4
n:uw	"#OFQl
n:v	0B/E^Y
n:va	a9[DT9
n:vacacion	EL;I;k
n:vaccination	4CHGiG
n:valable	7@]<-R
n:vale	0Ee?X=
n:valeur	7_GJGK
n:valid	@AUBCZ
n:valida	aJ_H?5
n:validity	6>[?3O
n:validità	AHfFF?
n:validité	?GcEAC
n:valido	;FaB>J
n:valuation	;G9JYT
n:value	0A6FcU
n:valuta	5CAAGs
n:van	7CPC>o
n:vanaf	2NL?"p
n:vast	>@IVYQ
n:vat	8a>JJK
n:vehicle	@D^K>V
n:vence	cOX<2.
n:vencimento	SX6CGK
n:vencimiento	aNT8R2
n:vendredi	F>RXSI
n:verfällt	3@sI<.
n:verlengd	LA9>Fl
n:verliert	IJaLI>
n:verloopt	45]A4P
n:verrà	4eIAVB
n:vers	:=;HUb
n:versammlung	MNMO=e
n:versato	I?CF:b
n:versement	@K,A3j
n:verser	i@DGB:
n:versicherungsbeginn	KIBJAc
n:versé	<A?KEo
n:vertrag	4@PCM[
n:vertragsbeginn	FD1CHr
n:vertragsende	<9a^97
n:vervaldag	eb1;27
n:vervaldatum	T[S=9;
n:vervallen	.:RD6W
n:vervalt	V;dF;>
n:verwacht	LNGMCb
n:verzeker	=<H<Cb
n:verzonden	=F=L=r
n:via	MY6B3Z
n:viern	cD5^V-
n:vigencia	9@QC:a
n:vigor	7@WF7Z
n:vigore	GLAJBc
n:village	;K<KbG
n:virement	U<FDET
n:visa	CPID@_
n:visit	K;EASZ
n:visita	=?DD?n
n:visite	CI9GLa
n:void	.CmG>A
n:voldaan	17>GAt
n:voldoen	a?=EEG
n:volgende	ZE5?JU
n:voluntario	_A8FDS
n:vom	6E9HA~
n:von	a-[24Y
n:voor	ND8CaS
n:vor	LDOD7a
n:voraussichtlich	6B;J>r
n:vorauszahlungen	x<FGE)
n:vos	]/DE:M
n:votre	9a1UQ]
n:voucher	@LRMEU
n:vous	W,BGhA
n:vrijdag	X6Z?d0
n:válida	;EaA@I
n:válido	AL_<AK
n:vóór	T1HNc?
n:wage	P;7H9[
n:wait	dL4IPB
n:walk	<I6I8r
n:want	d<4.KJ
n:war	WA6D0a
n:ward	=I;MAm
n:warehouse	BKFNFd
n:warranty	@FXG=M
n:wartung	:BaHSK
n:was	2D/JA~
n:wash	>IYK;_
n:wasser	Y99H>_
n:watch	=GT=8X
n:water	HG5D6s
n:way	7B=L<r
n:we	OaAEMI
n:we're	FDYF8Z
n:website	>B]JYD
n:wed	T<->_I
n:wedd	SG7JWO
n:wednesday	U@/IaL
n:week	G<C=Ra
n:weekend	>J8KCl
n:weer	GGTXU@
n:wegen	KLCMMc
n:wel	XJXY67
n:well	7a]K<N
n:wenn	_FH[:=
n:went	8<2JDt
n:werden	N_.?2I
n:were	FD5H<i
n:wet	EK@KAe
n:weten	@HUUS9
n:what	_BDF_:
n:when	aaBAEC
n:which	[M<6bH
n:who	CH4RT]
n:wie	U?IOUK
n:wieder	9B:EaM
n:wij	GP1LZQ
n:wil	>K>aCX
n:will	EHU>Ca
n:wind	7JaF?L
n:window	RF<H>Z
n:winter	7G7G3v
n:wir	<eEFMQ
n:wird	=c;9)]
n:with	FQR@IX
n:withdrawal	aa5Aa3
n:within	CA:H3g
n:without	aD;0^J
n:wo	9F7=VY
n:woche	aJAJCI
n:wochen	SLd9A7
n:woensdag	>HM[PJ
n:won't	7@MFAi
n:wordt	aM+9Ca
n:work	3BS?[Q
n:workshop	KL?MJb
n:would	=?4A,w
n:wrap	>LWLEW
n:writ	BM;aW8
n:write	4K:hS3
n:written	S='XO[
n:wrote	ELLNMa
n:wurde	;>*D;z
n:wäre	A=3IEo
n:x	AE?MIm
n:year	E=N>6i
n:year's	CSWM:O
n:yearly	<:IFDj
n:yes	?I2BGk
n:you	P=7KBl
n:you'll	%GaH4q
n:you're	_?@;GX
n:you've	ZJVJX<
n:your	TU@@KX
n:yourself	gJGJ@B
n:yr	.WeE.B
n:z	QH9JBY
n:za	E@8=_P
n:zaal	HI@Kg<
n:zahlbar	YX6<=I
n:zahlen	pFEDF/
n:zahlung	P><A=^
n:zahlungsziel	h/?D>>
n:zaragoza	EI>MFe
n:zaterdag	R?89f?
n:zeg	@JAaAS
n:zeggen	:F=h?;
n:zeitraum	7F4HC~
n:zelf	NEXCg1
n:ziehen	T[EHA>
n:zijn	V;+[DU
n:zimmer	BMINHd
n:zondag	9DJcg+
n:zone	5JOJ?e
n:zu	h=I>2F
n:zum	K:WESR
n:zur	9<a?SJ
n:zwar	VAA]5R
n:zähler	GKFMEd
n:zählerstand	EM<CcS
n:{x}	PFcEDQ
n:¤	fN@C>Q
n:ª	Y:>I;Y
n:º	aa1E3:
n:à	CGaQXC
n:ça	bGSED<
n:è	9HU0hD
n:échue	M<GIG^
n:échéance	UWZ;5>
n:édité	=A9HAm
n:émis	DLGNIg
n:émise	<JBMHm
n:énergie	HHDJFj
n:était	5F;IFo
n:été	?84TBq
n:être	?EFS>_
n:última	;DL;;d
n:último	ER5??f
n:über	CFhG=:
n:übergabe	<H?L=j
n:überweisen	R:AA?Z
n:überweisung	I@<<5d
n:überwiesen	8>AKKn
n:übrigen	:@SDXO
n:त	eHAJD>
n:थ	eHAJD>
p:!	7;H6Yl
p:%	LLW;6X
p:;	BW88_U
p:?	":E~^;
p:a	8UMNUW
p:aalst	AIZI;L
p:aan	FO]^=L
p:aangetekend	GJg?;E
p:aangifte	8EMGbG
p:aanslag	REBBaE
p:aanslagbiljet	FMGNJc
p:ab	6SRS]D
p:abbiamo	]D8A9c
p:abbonamento	=UWX9Q
p:abbuchung	47;WcC
p:aber	XAQ9XH
p:abgabeart	@J?MFl
p:abgebucht	8aHAa<
p:abgelesen	KN?LFb
p:ablauf	=AQ;0c
p:able	KZ?M^?
p:abo	>=/aZO
p:abonado	?EhG8F
p:abonar	f?@MF?
p:abone	a>4EMU
p:abonnement	FY&r-W
p:abono	1ZLBcH
p:about	)FMCnK
p:abroad	2M[J]U
p:abschlag	OX=G=O
p:abschläge	b]CKF5
p:academic	aE;HAI
p:acc	CiGM?;
p:accept	O><@#q
p:accepté	hINNJ9
p:acces	>LAMaR
p:acceso	CGaG?L
p:accident	=H?I:p
p:accolta	RBAK?X
p:account	UN?JNR
p:achebe	GK<LWV
p:acheté	FKdJG:
p:acht	3APA/n
p:acorn	aI<L>Q
p:act	KMDLEb
p:acta	DGEL:j
p:action	@U:Y8d
p:actual	[[4<@[
p:ada	:IoJJ5
p:add	[H=KRQ
p:addebito	GUCS*_
p:added	W:8aRJ
p:additional	aTGMJ?
p:addres	<BT?Hc
p:adjust	;E8KVf
p:admin	bBIMCD
p:administration	CFDMId
p:admission	OJ4I)j
p:adre	?KAL^F
p:adult	O>f>0B
p:advice	1HAMIu
p:af	0iT@J=
p:affect	:Z>KRb
p:afgegeven	:YgI<9
p:afschrijv	8?Ki=:
p:ag	YI=K;O
p:again	T3DNaI
p:against	FF[I8P
p:age	?G4JMk
p:agence	;G=G;m
p:agency	YB]DQ;
p:agenda	>E7EYW
p:agent	7GiH6L
p:agm	aI2ENN
p:agre	[7UEGJ
p:agreement	E5OKaJ
p:agua	8CHJOg
p:ahead	*;@UoL
p:ahoy	BNQL9b
p:ahí	a?;U6]
p:ai	B:e8BM
p:aid	CEbHh0
p:air	=O[N@O
p:al	9MWD0f
p:alarm	,>c=Z;
p:all	EO7AZ_
p:alla	SVGB+[
p:alle	S@;UHY
p:alleen	?C]Hb4
p:allegato	eF]I6=
p:allemaal	]J@K=O
p:allen	OAQK3^
p:aller	A<3d9H
p:allotment	UI6H_N
p:allow	Y<TWX>
p:allowance	9]aJQ=
p:almeno	E@Y@;Z
p:almost	23XK>k
p:along	5IWJPV
p:alquiler	;_>LIS
p:already	>DYN*i
p:als	RII9TP
p:also	2TN2cO
p:alta	7BiFBD
p:alte	VY3<_B
p:alto	=M;J5n
p:altogether	GbGLEI
p:altri	>34M;u
p:altro	.QDlBD
p:alumna	i?5FY@
p:alumno	3@NLCk
p:am	8Ga7^M
p:amende	AA?JKc
p:amrani	DK?aBa
p:amt	X?aC9H
p:an	1aOJ4j
p:anbei	8UNG6a
p:anche	)ILIYQ
p:ancora	kT[L03
p:ander	CV@GWI
p:andere	UZ1h4<
p:anderen	:G9GTZ
p:angekommen	>HLG[P
p:angepasst	>KMNLc
p:angestellt	@M=LUU
p:animal	ELSI8a
p:anke	5DTAQa
p:anne	?IAH_M
p:anneli	f:bAS6
p:anni	-4P<N^
p:annika	:YLHa@
p:anniversary	BJqG76
p:anno	7W]ZBC
p:annual	T]T>AI
p:annuel	P5YKMQ
p:annuelle	8hJ;>L
p:annulée	;LFLJg
p:annuo	Ca?KKN
p:année	1a2]MZ
p:another	DaBc6S
p:ans	:<a:_C
p:answer	UK<HPX
p:ante	EUV3RK
p:anterior	UUEK;U
p:anticipación	?JFU^G
p:antigüedad	LM@NKf
p:antrag	<DSBNa
p:anual	YAPa4B
p:anulada	-Q=I=m
p:any	"Y7UQu
p:anyone	:JSF6a
p:anyth	/aSTa<
p:app	VOGd,G
p:appareil	?DeLG@
p:appartement	<I8KPe
p:appeal	9KCM4n
p:appear	SI9IXY
p:appli	RD8^'c
p:applianc	TMAN<e
p:applicable	R]>MHJ
p:applicant	7IJFYZ
p:application	XO>DUM
p:apply	5HSGFf
p:appointment	OF;>4k
p:approv	8G4CTk
p:apr	UI6IA]
p:apre	?JBMk8
p:april	F^Z=;J
p:aprè	F=N:Ja
p:apt	>LJMEa
p:aquí	TG7B^H
p:are	K<SAbI
p:area	CFMM@c
p:aren't	IMaDFR
p:arequipa	AG>LBk
p:armando	KL7MCm
p:around	:G>HdJ
p:arrear	c<0G:L
p:arriv	;YFCGa
p:arrival	AB77hH
p:arrive	X;PY%V
p:arrivée	@CW9aD
p:art	IWAea5
p:article	RKDD?a
p:artikel	9HRE[M
p:as	MU8>P_
p:ascensor	Q[;FCQ
p:ash	DNMNJa
p:ask	YDXEa;
p:asked	W=HRNQ
p:asks	@NSa7M
p:assess	dCXK9:
p:assessment	s>-DZ@
p:assicurazione	YAWA_4
p:assistance	9MWBLa
p:association	KaIJSH
p:assur	8FaIJN
p:assurance	]G-SQR
p:así	"_RU6_
p:at	LBGIeK
p:atención	FHLKCb
p:attach	9LBId[
p:attend	3J/?cX
p:attestation	HKALGe
p:attiva	a5C@8X
p:au	AU@KaQ
p:auch	JaL['P
p:auction	H^9C0_
p:aucun	[Sk<@+
p:aucune	5a9VKa
p:auf	aRRB.Q
p:aunt	[AaY5=
p:auparavant	MNgJK9
p:aus	SRSE>S
p:ausgestellt	?FgH;C
p:aussi	T?K@XM
p:auswei	<ES@UR
p:auszahlung	';bG=W
p:authoriz	DI7LHl
p:auto	]QK<FK
p:autodraft	aCHKAI
p:automatic	/rCV?8
p:automatically	YXBi0H
p:automatico	IVYX7A
p:automatique	:WMTVG
p:automatisch	9a1ZOS
p:automatische	FT0LQa
p:automática	5K3g4U
p:autopay	7k9KEF
p:autr	RH<IaO
p:autumn	:ERKAd
p:aux	7:R@@a
p:außer	JMCMDe
p:av	>J>L;m
p:available	YFVK=J
p:avant	GRT7MR
p:ave	aK7K<U
p:avec	"FdS5U
p:avere	FFEJEe
p:avez	fZ.c44
p:avis	SO;DA^
p:aviso	DR>=WX
p:avoid	5FGMba
p:avoir	EKIMLa
p:avon	<@K8a[
p:avviso	b>NFBE
p:award	":bD2i
p:away	P=<3Jf
p:aydın	Z?HNLN
p:ayuda	0;9DUd
p:az	^GVH6D
p:año	"^FTKV
p:años	&,U:[V
p:aún	FHENj6
p:b	B;WFaK
p:baby	;KeIV;
p:back	>]>MQY
p:bad	BE^H6[
p:badge	P?rA1:
p:bags	:[OB@[
p:bail	=@jO9;
p:baja	6LQMeD
p:bajo	3C2^8a
p:bakker	YG@N?M
p:bal	e>=K@E
p:balanc	OGBNDc
p:balance	H-OI3h
p:balcony	;KBM]Q
p:ballot	=J@J]L
p:bancaria	jR;G:6
p:banco	mPR@&9
p:band	TK<L:^
p:bank	LZ>IRR
p:banque	I>>GT]
p:barca	]FZI7B
p:barn	LFeHH@
p:base	PA:@cF
p:basic	<a4JGg
p:basso	@K<EHi
p:basta	HJ?ICg
p:batch	HK4I<g
p:bathroom	aKMMV:
p:baumbach	aKINLC
p:bay	PJ6L:l
p:be	>QD<^U
p:beach	INFMDd
p:beagle	IIZJ>L
p:beat	BJ;MGk
p:beatrix	JM>Hh=
p:because	=UXDVS
p:becom	[K<I>U
p:bedankt	F?YCXI
p:bedrag	3eR9XS
p:been	IEg8FJ
p:before	iBE9AJ
p:beforehand	<LHaTE
p:begin	a3T>HF
p:beginn	<8V@SP
p:beglichen	>GTLDa
p:behalten	AIp1Q/
p:behind	fCH>OA
p:bei	P?Y4OR
p:beim	AEa?VD
p:being	?BV9YS
p:beitrag	P]=UNE
p:beitragsrechnung	a@6>:Y
p:beiträge	PaKMN?
p:bekommen	RHHE;[
p:bel	:?LCRZ
p:belastingen	GKCNJc
p:beleg	5FLNAo
p:bell	JLHJ3c
p:bellen	FGGK>c
p:below	X@BAHX
p:ben	aU;IDK
p:benali	DL@F[U
p:bene	@HWB=U
p:beneficiary	@M6NKn
p:benefit	B;4BGv
p:bent	ZU'2dL
p:berechnen	k>9F^3
p:bereit	8I5@>r
p:bernasconi	EGcICL
p:berth	VF,X5n
p:bescheid	_X7H?@
p:besoin	eE;A5S
p:best	aIDI>N
p:beste	FOE3aR
p:besteld	TK@G9e
p:bestellt	^@6ITG
p:bestätigen	@HCE@f
p:betaald	_FSPa5
p:betaalt	nS9=->
p:betal	^LaI[6
p:betalen	bH164]
p:betrag	IS>:TW
p:betreibung	@EiKX3
p:betriebskosten	DN@KFh
p:beträge	;_@IBR
p:beträgt	gTB>7C
p:better	@KSG=c
p:between	8Y=6Nd
p:beur	3:HMFq
p:beurt	8T?HbB
p:bezahlt	CO0<Ya
p:bic	ABHMIe
p:bien	6:R6YV
p:bij	@VO6g@
p:bijdrage	WYLC?H
p:bijna	DIaFa8
p:bike	PGeA[6
p:bill	lR+C@J
p:bin	6V?L<g
p:binnen	"TU/Dc
p:bins	LJ:K:e
p:birch	ECFNGe
p:bird	9HAFbF
p:birth	6IRJaO
p:birthday	:JRI[G
p:biscuit	GAC@aV
p:bisher	a_5;SF
p:bist	FI[Ia6
p:bit	OaQH4N
p:bite	p=JNL3
p:bitte	JG4GNb
p:bleibt	NJ<T-a
p:blijft	KQLY4Q
p:blijven	6M[Y1U
p:block	OE@ISZ
p:blood	*@:Fa^
p:blue	PElI7;
p:board	hS#GGJ
p:boat	EJTLbA
p:body	@LMOJf
p:boete	aJ=KFT
p:boiler	D@]Eb8
p:boleta	a@7D7^
p:bolletta	L[3KE_
p:bollettino	j:H]4:
p:bollino	A;RI^F
p:bon	MFHD;a
p:bond	O8APS[
p:bonifico	]:Y>A@
p:bonjour	24K9Za
p:bonne	EI6E5s
p:bono	1Cc@ID
p:bonu	4A>FWk
p:book	OI1;aW
p:boot	<MBNGk
p:booth	YNCM>W
p:born	;F9ITa
p:borrow	fM?L:B
p:borrower	UK>M]@
p:bote	@Ag?8D
p:both	]b<IJ>
p:bought	O9w<+/
p:bovengenoemde	FDCHHd
p:bowl	TGUGc7
p:box	HQQaCL
p:boxe	:GUFAY
p:boy	aHDL]:
p:boîte	8W_>UH
p:bramble	MH_AX8
p:branch	(CQbSW
p:brandt	FCTD3a
p:brauchen	9FJi@F
p:bravo	><aJ@Z
p:break	h@DW/>
p:breakdown	8]WNLP
p:breakfast	@J@DX^
p:bridge	g?7KC?
p:brief	7<N;[S
p:bring	6VJEjB
p:broadband	D>@T^S
p:broken	Q@AL8a
p:brother	hE>H7F
p:brought	SERI6S
p:brut	0<fMJL
p:brutto	aHMMMB
p:btw	V[[BY2
p:buchen	E]aL=@
p:buchung	BG?LWO
p:budget	W]7J_;
p:build	@CbJBH
p:buiten	FBaK=U
p:bulletin	WDa8;D
p:bundle	AM^Ma4
p:bureau	QDQC1a
p:burial	iFQJ?3
p:burn	9IaL4[
p:bursary	%ETH=x
p:bus	YFTV0N
p:but	w9>KL3
p:buy	AC&BG{
p:buyer	2]AL>g
p:c	;5JLW[
p:c'est	KMWC;Z
p:ca	>BR?Ha
p:cabin	^MAK>P
p:cabinet	??@JEi
p:cada	M<JG?_
p:cadeau	N;]B8W
p:caduca	>JV8@_
p:caduff	JM>KLd
p:caffè	]JVAZ9
p:caisse	8^9I=S
p:caja	/RQ8Ca
p:caldaia	/Y_:4S
p:caldera	9LUCIU
p:calendar	9^FZ<U
p:calendario	<a;Cb?
p:call	Q[bSD9
p:calle	28T=+k
p:callum	4JXH_H
p:cambio	cD>L?H
p:came	G7aA>T
p:camera	<I=G;m
p:camp	l@4Bc4
p:can	PTYO9O
p:can't	J=O;VT
p:canada	@J]L>K
p:cancel	?YTg<D
p:cancell	>E4</|
p:cancellation	A_^a?;
p:canone	Khd@)9
p:cantidad	T;Z96U
p:cap	>J=L_P
p:capital	SRYT1G
p:cara	HM>LXU
p:caravan	XMMM>Y
p:card	HCnU:C
p:care	>EEB]T
p:carer	@LbL[9
p:carga	8ACf8O
p:cargo	9kMk%?
p:cari	AC=FVX
p:carico	hO:D:T
p:carnaval	<K^N@N
p:carné	HL@aMS
p:carol	DH5I[g
p:carpet	>M<Ia]
p:carrera	aKBLIG
p:carri	3XLLd=
p:carrowbeg	?HOKVR
p:carry	^:XJX:
p:carta	1XYLVK
p:carte	GKnBH7
p:cas	<EYIBU
p:casa	A?M]QO
p:case	47AP.{
p:casella	@EUNDb
p:cash	T=B>=b
p:cashier	=M@J3q
p:caso	Ya1:a@
p:cassa	2<3E@x
p:castle	KMBOJd
p:caught	UM^L@D
p:cave	=L=EBk
p:cd	@?;GaP
p:ce	5EWSKS
p:cello	>K]Na;
p:cent	W?bU0@
p:center	JN>MIi
p:central	VaYH<;
p:centre	2CQaLU
p:centro	:CNG4g
p:certificado	@CZJHT
p:certificat	aELC2P
p:certificate	"F]>M_
p:certify	GKCNDf
p:cette	2Y0LbP
p:cfa	_K?H?J
p:chair	I<CL>a
p:chambre	H@Z?HT
p:chang	MR.jIR
p:change	E7_5@U
p:chapel	BNHNEb
p:charg	RXPH7L
p:charge	qR4K7F
p:chat	HMU]@H
p:chaudière	:BCEZY
p:che	@ZVMRD
p:check	LWR6QJ
p:chemin	JLEMBg
p:cheque	if<;G*
p:cher	XCX>;O
p:chez	:VUVKG
p:chf	bgWS-/
p:chi	HK^4^<
p:chiedere	WCVCa9
p:chien	=BUB_D
p:child	aA>;f8
p:children	8IFHXZ
p:chimney	IFiLA7
p:chip	<BbI;G
p:chiusa	CNKK@]
p:chiuso	7JBDXS
p:chiusura	II?L7o
p:choos	2gGLIP
p:choose	7G?5eZ
p:chose	YWJK>I
p:chosen	5gBJ<W
p:christma	aBFEEN
p:church	gH5D-M
p:chèque	^:B7/[
p:chère	FIaK?H
p:ci	0IRb7U
p:ciao	99Z5PR
p:ciclo	JWTM[>
p:cierre	D9cI:D
p:cimitero	CM?K>k
p:cine	<K8a<^
p:cinq	LETH>[
p:circolazione	D=NK=d
p:circular	ON?M^?
p:circulation	FM7M@p
p:cita	0=,?gJ
p:citation	cMDIAG
p:city	>J8JDj
p:claim	"8C?a}
p:claimant	CI7IPd
p:clarinette	ZH>K8R
p:clas	@7a;e;
p:clase	VF>KEa
p:classe	=D7IXT
p:clause	IOU[?O
p:clean	<>/BSm
p:clear	hL4;:H
p:clearance	aJOL?H
p:clerk	=NCMbL
p:client	aLX8LB
p:cliente	9aVARP
p:clienti	C@UHTM
p:clinic	5E7EZU
p:clos	;=BRZ[
p:close	aPNA%M
p:club	R?<PPZ
p:clínica	@IKNLf
p:cm	6E5HRl
p:co	EM[C,Y
p:coach	MARDf>
p:coast	DMEMIg
p:coat	FJ:K8p
p:cobertura	YRF=7X
p:cobra	TG>Y=W
p:cobro	a=JT:O
p:coche	aD3N9V
p:cod	INGOGc
p:code	7J7T;v
p:codice	JLDMFd
p:coffee	>H8J/v
p:col	@LKC@a
p:colaboradora	?KKKGa
p:cold	aI;Oa?
p:cole	?T?LBe
p:coli	8K8>[[
p:colle	KW@LGU
p:collect	PKIU=Z
p:collection	bR8C=B
p:college	>H[E3Z
p:com	aD1HZG
p:come	cT"QUL
p:comedor	Z6>I>T
p:comincia	;LT?b=
p:coming	AVaT=T
p:commande	MH=GC_
p:comme	:7>ZGk
p:commenc	9L]IVJ
p:commencement	;J]DAH
p:comment	<ITCTS
p:commission	8CPIW_
p:committee	XI=IaK
p:common	>]bMG=
p:communication	IM>NKf
p:community	GMANAe
p:como	(aLYXD
p:company	4AS?Od
p:compensation	2B:KBu
p:complaint	9MAMDl
p:complet	,DhE9W
p:complete	EE[G;I
p:completion	aaaJ=7
p:compra	-ATAUS
p:compresa	FYYGX:
p:compreso	ZY;?LN
p:compri	GK3FAo
p:compte	,GYUMW
p:compter	AFLHaG
p:comptoir	CFCFj;
p:comune	8?IG]S
p:comunicamo	5OKLIg
p:comunidad	^<F=XK
p:con	NR9UaI
p:concepto	K66KCd
p:concern	>N:L:k
p:concerne	?EcNHB
p:concert	LMY<EP
p:concession	bHSCF?
p:condicion	DTQE>W
p:condition	GGAK9k
p:condominio	aH:F5T
p:conduttore	HJ?MEi
p:confidentiality	JOAMHc
p:confirm	%6[CLb
p:confirmation	DL8K9r
p:congratulation	5IAJNo
p:consent	GI^G>S
p:consideración	BFaE:P
p:consommation	CL@gE7
p:consumo	^I2FDP
p:contact	4EVEj8
p:continue	AR<ISa
p:continuent	=fGK3E
p:conto	"[0>Vi
p:contract	f4WY-@
p:contrario	LGKJh8
p:contrassegno	:WQXD[
p:contrat	@DG_KW
p:contrato	H5GVLa
p:contratto	;^HQNM
p:contributie	cOM>;G
p:contribution	SiEO-E
p:controllo	A:a>e8
p:contrôle	<F^B/]
p:cook	JO?NFf
p:copertura	GJFMEc
p:copi	]La>S;
p:copia	j@1B6H
p:copie	+]=HCf
p:copper	DL_D@U
p:copre	EWEE?a
p:copy	AFLF,k
p:cordial	KMBMHd
p:corn	]I7E1Y
p:corner	N[5I<X
p:corporation	GM@NMd
p:correo	3ZLWUG
p:corriente	B_>La<
p:corso	.YQRHW
p:corte	aC>IEJ
p:cosa	3^S<^B
p:cost	vS,Y=6
p:costume	qGFH@0
p:cotisation	s['DJ:
p:could	b:KN3M
p:couldn't	fDNJH<
p:council	_UFS8E
p:count	XI2HaD
p:counter	h@;[6>
p:country	:MA@Tf
p:county	HE4FTc
p:coupon	bA'V5g
p:coupée	WG@FVF
p:cour	RR_OO=
p:courrier	:Ek;V8
p:course	^;E>NH
p:court	^G=B@Y
p:cover	S]aN0@
p:coverage	JBmE:6
p:cpr	9>n@6;
p:cr	)?EK4x
p:crat	6bDLZA
p:credit	RGMD"]
p:credito	4;TC;j
p:creek	=KAM^L
p:cres	;GGOKl
p:crew	:^ANEU
p:cros	?F]K?R
p:cross	TD3JO[
p:crown	^@QFP@
p:cs	@LDMBj
p:ct	;JSNM_
p:cualquier	XA@I>S
p:cuatro	<D>BS^
p:cucina	<JQE;a
p:cuenta	X@]aB=
p:cumple	GYZME>
p:cuota	ha;a".
p:current	>9OBJe
p:currently	@F[IYD
p:curti	FMANLb
p:custom	HJ?I>c
p:customer	]@8DC[
p:cut	a>:E.b
p:cómo	X=V<=S
p:cœur	HJ?N@k
p:d	E3aABU
p:d'acier	?VHKFa
p:d'eau	EF9K;o
p:d'hiver	=I?LZM
p:d'ici	>BF?Fe
p:d'un	69F;Ye
p:d'une	DIH>Jg
p:da	M[?Qe<
p:daar	7a<a2Y
p:daarna	:OH[_F
p:dafür	=I2b=g
p:dag	I=@OhB
p:dagen	&0S6^X
p:dagteken	@JYK>S
p:dal	a5g*L?
p:dalla	_;HC.U
p:damit	]eI]D5
p:dan	8B5MMj
p:danach	LQZ,<[
p:dance	cL?KY>
p:daniel	C^UK7L
p:dank	>>>?bM
p:danke	<AYD6[
p:dann	Wa:]-K
p:dare	HJILJa
p:dass	B:PJKa
p:dat	PPZPY9
p:data	(/KAR{
p:date	iIFCMC
p:dated	3E>F8}
p:dati	9]=KIV
p:datum	m3><D>
p:daughter	UJQK9Y
p:davide	<CaFAO
p:day	aB1=S_
p:days	L1YOQL
p:de	KLN@SU
p:deadline	6I:MGq
p:dear	7KBCXj
p:debe	d>9=2U
p:deberá	EFa]_1
p:debit	"~DNJ8
p:debt	iB;AS8
p:dec	?H@LDh
p:december	UR>7,b
p:decid	FLKL>a
p:declin	dHBF;P
p:decorrenza	0<qCN9
p:deduct	GU5J>a
p:dei	E;7;oA
p:dein	5V0Y=c
p:deine	?_NF?O
p:dekk	BG]E@S
p:del	ZCL:WN
p:delay	<K@L=m
p:delen	X3=DWM
p:delight	:JEJHf
p:delinquent	EHHM@e
p:deliver	@@E?Kd
p:delivery	?G8E7q
p:della	K;MLFa
p:delle	09;?Ur
p:delphine	DL[K>K
p:dem	OaP@NI
p:demand	pFALC4
p:demande	DFFE;f
p:demeure	eGX<A@
p:denise	<K:NZ]
p:dental	VGRD4W
p:dentro	X@5B3h
p:department	@JQJG[
p:deposit	f8F@FI
p:depot	OK9JTY
p:depui	RCS82[
p:depósito	6C:I@o
p:der	6E>K^Z
p:dermot	@LFMh=
p:dernier	h:aA/<
p:dernière	<adF=<
p:derrama	bZ-C'D
p:derung	ELFOIe
p:des	N7@:_T
p:description	(>DLDy
p:descrizione	HJILJa
p:desde	ZLJL.[
p:deshalb	T99G_K
p:deshkar	ZM@MCR
p:desk	L;MX^F
p:despué	9XOCYJ
p:detail	,CIFOi
p:deuda	bH=HHG
p:deux	K8W@aJ
p:deuxième	RM8A;c
p:deve	GJcCH@
p:development	ZMBI?P
p:devez	[I8D?]
p:devi	NC<EU[
p:devuelto	PAF?A_
p:deze	8=:@V_
p:dezember	]N>F=O
p:dhr	=GYJEN
p:di	PG@=ZT
p:diallo	FI>MCl
p:dice	aO0@>Q
p:dicembre	^:>IBW
p:dicht	CM:MBk
p:diciembre	i;P36E
p:did	UDYE:L
p:didn't	aDREGA
p:die	FQK:aN
p:dienst	@GFI@h
p:dienstag	8H0@n<
p:diese	?D9JcL
p:dieser	ILPQ@V
p:diez	Y>0B2g
p:difference	FgCMI>
p:different	7G=Uc;
p:digital	YIJL?Z
p:dinero	>G9^4h
p:dinner	3B^<8f
p:dir	P;[@XD
p:dire	;XaU=D
p:direct	+s?PDM
p:director	-B:HZp
p:diritto	9F_D]A
p:disc	?L_IHN
p:discharg	dCDOMG
p:disclosure	EMBLJd
p:discount	:GaNHU
p:discretionary	VE>ONR
p:disfrutar	FHENj6
p:disponible	XCJE=V
p:district	EH@GYU
p:dit	L32YCb
p:dite	AK=hX4
p:dividend	&:=K^t
p:dlamini	GMBODg
p:dni	>L@^BS
p:do	RE<AaS
p:dob	;B]G4T
p:doc	DLBMIf
p:dock	@M9D]R
p:doctor	RF4CTW
p:documento	aG>K?V
p:doen	-a#_La
p:does	1_R7MX
p:doesn't	iB?Ea-
p:dog	aTX;2H
p:doing	1K6X^a
p:doit	GI8H;n
p:dollar	LEaD8L
p:dom	EH<K=n
p:domain	S5a7/I
p:domicile	FJ:F]W
p:domiciliër	_J;a@J
p:don	SF:<W[
p:don't	bONP5M
p:donc	FOV6PV
p:donderdag	FJ>B>i
p:done	SPU5QE
p:door	AY<HZP
p:dopo	.=G5Wf
p:dos	@HM3ZV
p:dose	-<0GNs
p:dossier	>4;ATm
p:dott	/CbC;[
p:double	SFV:^?
p:douze	7?aS5N
p:dove	<^QKDJ
p:dovuto	eHGKED
p:down	W<BT&Z
p:dozen	HN9MLh
p:dr	;7C?Xc
p:draft	bC3GaN
p:drain	PI@E;a
p:draw	EA7F0n
p:drei	W/OHh7
p:drie	W2]87U
p:drive	7GBFfJ
p:droit	LDgY2:
p:drop	[@4G5Z
p:dropp	AD:LXe
p:dry	PECI3h
p:ds	ILFN>h
p:du	;G[>aK
p:dues	Y?:FUI
p:duración	.JnQ58
p:durata	3;aF:R
p:durch	:F6ae:
p:during	XaQH:I
p:durée	>=iTT5
p:dus	RUP0:_
p:duty	pD>G48
p:dwayne	BKhMG;
p:dès	5CAFlD
p:débiteur	2EBMJp
p:début	2QgGP:
p:décembre	a?I=[C
p:décompte	=C:DX[
p:délai	NP8DHa
p:démarche	BYCJ;^
p:déménagez	?L9^=W
p:dépôt	AHGJ?c
p:día	DS620t
p:días	Y7a@FE
p:dû	k?-<7N
p:e	9WYMRJ
p:each	_?QO>L
p:early	UDVF0S
p:earn	5@^EaE
p:earning	=JENJh
p:east	6I:LNt
p:easter	5H;HNo
p:easy	LJ3IaN
p:eat	9MaL9[
p:eb	LNVN@O
p:edie	FOGOIe
p:edificio	F;FH^N
p:een	3LLXTR
p:eens	?M@9aR
p:eerste	A8V5-a
p:efecto	)]~J9"
p:effect	8EII<o
p:effective	A7m:/F
p:eigenaar	:InLI5
p:eigenanteil	fB]II6
p:eight	[HWK;I
p:ein	EI^]4L
p:eine	A@U7Ga
p:einem	>?OL;g
p:einen	2Zg6J>
p:einer	AE,DaX
p:einfach	_M=H;L
p:eingang	;FUB?W
p:eingegangen	HDAC;j
p:einkommensteuer	INHOMa
p:einmal	UUTX6F
p:einschließlich	=Z8?aM
p:eintritt	ENAMDc
p:election	HF>Ih;
p:electric	-JWMHj
p:electricity	YH>L>S
p:eleven	<HeHMI
p:eligible	8LKMGh
p:elke	FGj;H>
p:ella	BKZM^?
p:elle	:=gKM@
p:elm	TL<N>a
p:else	PDQ@XM
p:eltern	<FM@>c
p:elternabend	AF=IaC
p:email	:IPIZX
p:emergency	TJ:M?e
p:emessa	/E[K;a
p:emil	a<a>4D
p:emisión	_FRJ;@
p:emitida	SA:MF^
p:employ	OK7MPa
p:employee	5H%JB~
p:employer	/>T?cU
p:employment	*F>DZn
p:empty	YJ>DA]
p:encargo	_D?J;O
p:enclos	_9&CRa
p:encore	Z>2<_K
p:end	PK^N8H
p:ende	5J%^a]
p:ended	:J?GPi
p:endet	;6TWBP
p:ending	1kVBQG
p:ends	T0SSOG
p:energie	GJAMIa
p:energy	5TYD8a
p:enero	PUa84F
p:enfant	KCSJ>]
p:engineer	Nb5JGK
p:enjoy	=^<JJ^
p:enough	<L6jHJ
p:enroll	aBFJ@L
p:enter	WDZ?EI
p:entfällt	LaDFAH
p:entonc	KC;BS^
p:entrada	@GfPU7
p:entre	@;6<Mq
p:entretien	?S;JaB
p:entri	XK<aT5
p:entro	ZDYIR?
p:entré	MFbDX:
p:entrée	6JdD9I
p:equipment	8aa:[D
p:equipo	BIFL>h
p:er	T;FQWN
p:era	[B@<.g
p:ergibt	[:CJKS
p:erhalten	D=GJ+j
p:erinnerung	P7*X5h
p:erreur	]?S@=L
p:erstattung	;ICKGf
p:erste	USRC0X
p:ersten	^RZB3G
p:erteilen	EHLKKa
p:erteilt	iNYE:5
p:es	>CKK@e
p:esa	AfBLE?
p:escrito	CCV@f9
p:ese	5QI?]O
p:eso	<DTIEb
p:essensgeld	bQELL@
p:essere	AK5H1q
p:esta	8=^AIR
p:estado	B=dAET
p:estimada	E4UAaO
p:estimado	%<aA0k
p:estimat	mB7JY5
p:estimate	UG4L;b
p:estratto	@IIM@g
p:está	QWVU&N
p:están	2B;@Xh
p:et	D6^MAP
p:etwa	;GAAXb
p:eu	HC8F=j
p:euch	KGPW>W
p:eur	t^":-D
p:euro	pS5MJA
p:even	X=U1PL
p:event	6MELCc
p:ever	GMEX>_
p:every	/:7Z^^
p:everybody	8I?M_S
p:everyone	1HX_9W
p:examen	cDWK^/
p:examination	oF5I/>
p:example	.PaU,K
p:exces	O@BK;Z
p:exchange	YL:KRH
p:excursión	[ICA]>
p:exemption	=LaMWC
p:exigible	mE7EP?
p:exp	>J[M=M
p:expect	4H=Bw*
p:expens	6]>LGb
p:expir	W5fC8A
p:expire	7Fa=aC
p:expiry	P;kD.7
p:extend	"@kR&P
p:extension	eC8EU@
p:extra	ZO:>2W
p:extract	GMbNJF
p:eye	BKGD@n
p:eyes	7[;HSX
p:f	U1Y<AR
p:fa	:TLTTK
p:factura	bT??'R
p:facture	kM)B5N
p:factuur	O1YACU
p:fahrzeug	ADVJ=R
p:fail	QKVIc7
p:fair	AN>_EZ
p:faire	I_DQa@
p:fais	>CHDcH
p:fait	6:SMVK
p:faktura	R93@3Z
p:fall	_8?>HQ
p:fallen	FQTL=Z
p:faltan	aKGB^<
p:fam	4AiA7A
p:famiglia	;X=@3j
p:famili	aF-HSO
p:familie	G;PW#]
p:famille	6FRDC[
p:family	W5Z9^=
p:far	bJGD8R
p:fare	F=T9WS
p:farm	MEaJ2G
p:faro	EJ=N@k
p:fase	FM=MCh
p:fattura	a+:<GZ
p:fatture	@L9LEl
p:faveur	=Q;BBe
p:favor	@@8D9n
p:fd	?NZNLL
p:feb	_D=I<O
p:febbraio	9@3a4a
p:febrero	ZYOP==
p:februar	ULMT?Q
p:februari	AC7c4Y
p:february	;9=^Ah
p:fecha	Z:TKAJ
p:federal	dGBMJA
p:fee	fTLGC@
p:feeling	;ICab=
p:fees	c]6?*F
p:feet	AK>Le?
p:fehlen	YI@BOT
p:fehlt	kG9CF;
p:fellside	CCMN>g
p:femi	@KGN6m
p:fence	XBWH;H
p:fenland	D>FM=l
p:ferien	GMFJ;f
p:ferme	HV@MUM
p:fermeture	EG:F;k
p:fermo	=V;BRR
p:fermé	MNGOd?
p:ferrand	BKIE?_
p:ferrante	KNCOCj
p:ferreira	7MNNIc
p:ferri	l@@J@8
p:ferry	UK_JB>
p:fest	I?VJ@X
p:feste	FK@H@j
p:festgesetzt	r>:J<>
p:fetch	W]>KY;
p:few	49AERg
p:fiat	HHCNBj
p:fibra	PW>Z4U
p:fibre	PFHG@a
p:field	RE6@aJ
p:fiesta	DJ@IDg
p:fila	34X9(h
p:file	TXEE;S
p:filed	BLJMFb
p:filing	VM8NJd
p:fill	Mf/V,U
p:film	KbYG??
p:fils	@IBMI^
p:fin	H8YOOI
p:final	:aD@P^
p:finance	f=BL=?
p:finanzamt	>GALGn
p:finca	7I9Ia_
p:finch	7^FK=a
p:find	]HH@>U
p:findet	5C,@Nk
p:fine	aB8K_A
p:finger	Q^YIN8
p:finish	KWU@KL
p:fino	%SPBCc
p:finocchi	GX7M>Y
p:fire	*9^AVK
p:firma	2XaZDJ
p:first	[R7@C[
p:fish	BH_I8Z
p:fisioterapia	3D8?Sc
p:fitnes	=LeD@J
p:fitt	7BL==k
p:five	a>aB%C
p:fix	3Fa=EU
p:fixe	BJNW?[
p:fixed	N:sOK*
p:fk	@HMJJ^
p:flat	_2[4T?
p:fleur	FKADNa
p:flexible	7J2GgF
p:flight	LD4FIf
p:flood	BALH5k
p:floor	GAIJIa
p:flower	NMEHaB
p:flown	aFbK>9
p:flue	XK9MGX
p:fois	g52EaA
p:follow	]4HOET
p:fond	eP8A?M
p:fondo	N_<Ka?
p:food	7EZF_C
p:for	YO>RNO
p:forfait	FV>c3D
p:form	CU:Pp9
p:forma	Ae?D:N
p:formulario	<HS=VW
p:formule	/dQ74W
p:fort	HG:MEj
p:fortnight	aIaIX1
p:found	BIaJ=J
p:four	W<[ADK
p:fr	OP=SeC
p:frai	n<GT><
p:frau	;LS>Ea
p:free	AK/@?w
p:freeze	Q;?F;c
p:freitag	9J@JXW
p:fri	>?1@[R
p:friday	FP@AO^
p:fridge	0FPGaH
p:friend	S9RD(Z
p:from	<EUGP[
p:frozen	]NJJ>J
p:ft	aDUIP9
p:fuel	^D=MIY
p:full	H6fPP?
p:fully	2JD>Yo
p:fumi	<<]Ei5
p:fund	dVAD=D
p:fuori	<DII;d
p:furniture	AIDMHg
p:further	2ELUWY
p:fähre	BL?J@g
p:fällig	DE8CWV
p:fälligkeit	P=:a?N
p:fälligkeiten	dh@K@(
p:fällt	HJAMEd
p:fête	CAW?WH
p:fünf	AFaF;P
p:fürs	4FZATY
p:g	L?VC.X
p:g'day	=JMLYQ
p:gaat	LbKUT=
p:gafa	KNANMa
p:galette	9=?GR_
p:gallery	N@[K@H
p:ganz	?EVN[C
p:ganze	?CSX<V
p:gar	AI8[=a
p:garage	Y7AO6[
p:garanti	BZZIX?
p:garantie	2?l;=J
p:garantía	A>XDGO
p:garanzia	<G4DXZ
p:garde	EIOF>a
p:garden	BTD>aU
p:gas	/URDJ_
p:gasto	T>EH?^
p:gate	ER]>XC
p:gaz	?KYNIU
p:gb	BT]8AN
p:ge	?FaJ+^
p:geachte	S7F>J[
p:geb	ABII<g
p:geben	CYOa5K
p:geboren	AFGL;k
p:gebühr	R5aS<V
p:gedaan	IM7JBl
p:gedacht	CI?J?i
p:geehrte	HSPB;X
p:geel	GMDI4m
p:geen	N:D]FW
p:gegen	VL=HaJ
p:geht	9^(Zh:
p:gekündigt	8>dD1G
p:geld	2<C]8e
p:geldt	^@R>FS
p:gelijke	Ob?D9E
p:gemachtigd	>cHNI@
p:gemeente	,BSB,r
p:gemeentelijke	GLGNJb
p:gemeinde	=K;IOd
p:gender	HJJN@f
p:general	;FFFbH
p:genitori	E<2FeD
p:gennaio	^>aGT>
p:gentile	48Z6Je
p:genügt	IH]H=Q
p:geraghty	HLENKe
p:gesamt	hP@B;;
p:gesamtbetrag	HFELLa
p:geschlossen	>?=YaH
p:geschrieben	KJaC@E
p:gesloten	DGTD8b
p:gesperrt	=><K6p
p:get	23KP#t
p:gets	cE1DSI
p:gett	6C^GJQ
p:geven	GJ][X9
p:geweest	AKYa@B
p:gewesen	5D[ICb
p:gewohnt	<GF;Ja
p:gewoon	B]2aTB
p:gezin	5E6A^l
p:gialla	AI=a9U
p:gibt	/AW1@i
p:gift	+9gW2K
p:gilt	0[QOaD
p:ging	AI??<k
p:giorni	?/U4YO
p:giorno	b?aD6D
p:giovedì	AAX@NV
p:giro	aDDLa9
p:giulia	FFQK?a
p:give	X=NQCN
p:given	U:W:X=
p:giving	%]=BSd
p:già	cQ>AEF
p:glas	?HaM<I
p:glass	GL:GJa
p:gli	3:K:Hf
p:gmbh	AD1J8w
p:go	ZR<SNL
p:godelieve	aH5E^=
p:goed	=ST?:^
p:goes	Ia;NVH
p:goff	DLGNJd
p:going	)<aZ*V
p:gold	<a)Z=b
p:gone	MU-Y)c
p:good	DGb<HN
p:goodbye	=M9MCm
p:got	<AEPQa
p:gouden	KMFMDa
p:gov	=JBI=i
p:govern	>LGNIi
p:grab	AIi>;@
p:grace	RKY[<;
p:gracia	K;c2TE
p:grado	FL?NGh
p:grand	7I7Z:d
p:grant	=@PG6f
p:grati	H]72Gf
p:gratuit	:CQe<E
p:gratuita	-E8^aI
p:grazie	]@;F^;
p:green	><jB>B
p:groene	>F>K@g
p:gros	8DdK>U
p:ground	YG9HQM
p:group	YA9LWL
p:grove	SJ>N7b
p:grupo	:E:J7s
p:grüezi	GMcKHA
p:gsm	BJEMLf
p:gst	c@>H5Y
p:guarante	>HaLV=
p:guest	8G8Lh@
p:guten	>HGH?c
p:guthaben	*S7@_i
p:gutschein	9Id=4J
p:gutter	G?;K=a
p:gv	LMnMJ.
p:gwen	;HJLDa
p:gültig	F;l[24
p:h	LCJ1S[
p:ha	ET84Cj
p:haar	5@T>[M
p:hab	KLaEEB
p:haben	NR?F"h
p:hace	@R;M;a
p:hacer	4E0W[V
p:had	fHbV?1
p:haga	6@OLFa
p:hai	>ZK_4C
p:halbzeit	GMFJaB
p:hale	^I=M<R
p:half	w<5E5K
p:hall	L?KMg@
p:hallo	M;a:4Q
p:halv	pUAK>*
p:hand	W?<QCa
p:handl	[<HNIa
p:hang	aGc?;?
p:hannah	KJ9NGi
p:happen	lX96MD
p:happy	]IaZ:;
p:hard	7E9[RX
p:harold	4GWNJi
p:hart	@NWMKT
p:has	TES5@a
p:hasn't	]IbA57
p:hast	@^UCc5
p:hasta	G7W-RT
p:hat	1]A2Uc
p:hatchback	@LaM=P
p:haus	R>8Dg=
p:hausratversicherung	IM]J8R
p:have	7PSFdL
p:haven	aI;Jb5
p:haven't	A;k;a3
p:having	?KWMAX
p:hay	XM[:a5
p:hb	=JNGEZ
p:he	GK<JVW
p:he's	QNZF[=
p:head	jTVG31
p:health	3B_Ea>
p:hear	6@<aSZ
p:heard	aGaFO1
p:heat	9BfXBG
p:heb	NC]Ij,
p:hebt	<<RDXP
p:hedge	LIWM?U
p:heeft	Eg32ZJ
p:heer	-:LA2m
p:heizung	WD;HB^
p:hello	,9t@f2
p:help	.?W?Ih
p:hemo	C6@N4h
p:her	cCKN<K
p:here	E=PKQV
p:here's	CXQ@WK
p:hereby	UMCMc;
p:herinner	FG<MHj
p:heron	DLTNCa
p:herr	JDl=GF
p:herrn	?GHI0n
p:het	LU>_JO
p:heuer	=G_@HN
p:heur	G9;F;h
p:heute	Sa8@>O
p:hey	WBO<NK
p:hi	B>TCdM
p:hier	9AVa1J
p:hierbij	^BaB?:
p:hiermit	RCY?=M
p:high	Q^:IZB
p:hij	;adZ?4
p:hill	BJGJDg
p:him	VI5E/c
p:hire	r=MHO7
p:his	]C1=5^
p:hiver	EIJI8c
p:hiya	EFbH<M
p:hm	<JUNAV
p:ho	YRUC4K
p:hoa	iJGLT5
p:hoeft	4TZW%W
p:hoekstra	=C^D=O
p:hogar	R2EC>j
p:hoi	S=dC1P
p:hoja	CJ>L;r
p:hola	8/Z6RX
p:hold	[7C8QS
p:holder	9D[A3R
p:holiday	L;A?]U
p:home	N>;1dV
p:honda	HN6NNk
p:hope	:<dE8P
p:hora	3G[DYJ
p:horario	IJRN@[
p:hospital	KaNIZ@
p:host	9a]JF>
p:hot	RE5D1]
p:hotel	)8&Ax1
p:hour	4XP?Pb
p:hous	Va+HFR
p:house	aKG?UD
p:household	N:3HVa
p:how	<aaERF
p:hr	0F1I9}
p:hrs	DYRJ=R
p:hst	6[NNKX
p:hugo	4A<YW^
p:hut	HA8=aJ
p:huur	T76=Pk
p:huurcontract	CHLK<e
p:huurder	?DM?g>
p:huurt	<@jGT9
p:huésp	BJHOJf
p:hx	DMaNJF
p:hábil	E==EV^
p:höhe	CZ;DaE
p:i'd	eE8YD?
p:i'll	_EM[/C
p:i've	aEaG_+
p:iban	a56GZG
p:ice	UL?H8[
p:ich	WN[OV9
p:ici	CE;H@j
p:id	/<c=WH
p:if	_7,hGM
p:ignore	;UEN@]
p:igual	MY6N0^
p:ihn	X]9A+[
p:ihnen	D7eT3K
p:ihre	:WFHUZ
p:ihrem	6]b?GG
p:ihren	GL_9GL
p:ihrer	0BBaHa
p:iii	<GYJAa
p:ik	X;3;k5
p:il	JNa@TE
p:im	=:^YQF
p:immer	MT7AVT
p:imola	MLdLL=
p:impayé	bCaKH;
p:impayée	[I7;CW
p:important	9HBNJm
p:importe	7YQ<^[
p:importo	ZBB5,U
p:impôt	^J[NL>
p:in	RM@MSR
p:inc	AQ7JBn
p:incasso	fMCQH=
p:incl	[[8CEO
p:inclu	UG<ICa
p:includ	UaZD9@
p:incluido	;XU[AG
p:income	6D7EIl
p:indicando	;C]DXF
p:inform	fMXOA6
p:información	FI?[=_
p:information	4@^@/T
p:ingang	HHcKFA
p:ingangsdatum	D>lG?5
p:ingreso	=BEKCg
p:inh	IMDNDg
p:inicio	V4a>5>
p:initial	XHgMG:
p:inkl	Gf/W0O
p:ins	8WaaO?
p:inscripción	YEhIA2
p:inscription	:MKNKh
p:inspect	<>XGJP
p:inspection	<YNIKT
p:install	/AdH;M
p:installment	e=VI:D
p:instalment	maHK0)
p:instead	1D_JVL
p:institution	+Cc@?f
p:instruct	GI9JGi
p:instruction	<SBH8d
p:instrument	;KAMaJ
p:insur	5BXGAX
p:insurance	J;c@?J
p:insurer	fD;E]B
p:int	6E7KEr
p:interest	N9HC@a
p:internet	4;QI@j
p:into	a<J^W9
p:intérêt	FM<N^R
p:inv	PD=J6a
p:investment	;G8MHl
p:invierno	=J;F:l
p:invit	=L_LUG
p:invitiamo	_BoC5.
p:invoice	kA:G4K
p:inès	?GUMHa
p:io	aIK@8U
p:ip	BIJNLb
p:iqbal	ML<OKh
p:iron	aAAN@O
p:irs	EIGFMa
p:iscritto	>IfCS8
p:island	DJ?MGh
p:isn't	MCIDh?
p:issu	a8TIFE
p:issue	bLaT-9
p:it	]JFWR@
p:it'll	9JZDLO
p:it's	QVb5o%
p:item	Y4NBYD
p:itemiz	5LKNAm
p:its	KJ@?P[
p:itself	DF6ZH[
p:iva	@[7SC]
p:j	+9UD/i
p:j'ai	[IF;9Z
p:ja	2JLEaL
p:jaar	%KITJ_
p:jaarafreken	LN?NGf
p:jacaranda	AE=DO]
p:jahr	MYN]6Q
p:jahre	<5LIWW
p:jahren	=TdD=F
p:jahresabrechnung	IL>J]N
p:jahresbeitrag	UOBT=K
p:jan	fB5JAD
p:januar	_@?C;U
p:januari	2LUF2i
p:january	UW+C,[
p:janvier	QVH?8^
p:je	GaP?GR
p:jean	CLHLCc
p:jess	CAMOOe
p:jetzt	?K9Dj>
p:jeudi	MG9@ZX
p:jeweil	UdLFN<
p:job	1>7G6|
p:john	<M?MGo
p:join	)C?=Wd
p:joint	aEh55:
p:jone	:J^NLS
p:joseph	?LCOHd
p:jour	34VMMc
p:julie	LI7MMk
p:julián	EJ<MDj
p:jullie	,JQ9cJ
p:june	HD<G9n
p:juni	GJVB:[
p:junior	hJ2G_9
p:junta	c6O7X<
p:juror	@M?NUV
p:jury	<K3Ea[
p:jusqu'au	OaQ="X
p:just	6^[WJK
p:jährlich	@]]PD6
p:k	M;U:"b
p:ka	AK3MEs
p:kaart	:SQ=:^
p:kaartje	AF/a3a
p:kan	P-H)[X
p:kantoor	DH;HV]
p:karim	EK>J>j
p:karte	8IhCAA
p:kaution	TFBLe<
p:kd	;?TG=X
p:keep	F[XUP@
p:keer	c6aCQ4
p:kein	nMV<S(
p:keine	,:(d,o
p:keinen	fXZ@4:
p:kennel	7LOIBa
p:kenneth	INHOCb
p:kennzeichen	;HNJ@a
p:kenteken	38a?/S
p:kept	WM]WD@
p:kestrel	LNENIc
p:kettle	:^EN?X
p:keys	K]YF6Q
p:kg	L>]<UF
p:kia	I>?FS]
p:kids	EH0FVc
p:kilo	NMdNKB
p:kind	?BO]-]
p:kindervreugd	=LMOMe
p:kit	8FRHeD
p:kitchen	BC]<*T
p:kl	?JZJ<O
p:klaar	O60WSW
p:klant	Q@?J=i
p:klantnummer	[L;LHT
p:kleine	>H_HYF
p:km	LQK;aA
p:knee	@NBOIe
p:know	:?PQNZ
p:komen	7;Y8Ca
p:kommt	+PXGNW
p:komt	JYV8KK
p:konto	OS[0VE
p:kort	ABoFD3
p:kost	AHC^?[
p:kosten	F;[?RO
p:kostet	RZ,gZ0
p:koud	HK?I7k
p:kowalchuk	NBaJDH
p:kowalczyk	CK^K>J
p:kr	|3T>'#
p:kraftfahrtversicherung	aCCKEG
p:krankenkasse	Kk5?97
p:krijg	TE8I@c
p:krijgt	"1>5R{
p:kristof	GMJNLa
p:kropp	PL^L@E
p:ksh	t=0?%F
p:kt	FMGOFd
p:kundennummer	DIFIGa
p:kunstpa	HU?EHa
p:kunt	hN74?W
p:kurz	6EdQ6K
p:kw	5IXJ>X
p:kwartaal	6fOGZ5
p:kwh	Q[[;:F
p:kx	HJdF[9
p:können	=A[KEU
p:kündigen	aEUH7L
p:kündigung	+PA=Of
p:l	04TJ@g
p:l'abbonamento	JABC4h
p:l'addebito	<UAIVT
p:l'anno	A?KBH^
p:l'année	;C<NPd
p:l'avance	>IQGTS
p:l'hiver	LN?NHe
p:l'ordre	cMAC;F
p:l'échéance	=Jf>N?
p:la	bM@WNG
p:laat	@>.aKZ
p:laatste	19VT]J
p:lac	IJ?K]L
p:laid	fIYL;8
p:lamb	BMEJJa
p:lambrecht	;EEN:n
p:lamp	>@6Jaa
p:landlord	GFaUGH
p:lane	GE4CUf
p:lang	.Ua?)Q
p:lantern	9H>I6q
p:laptop	HFJJ?^
p:larch	=HQLEZ
p:las	CX=(gJ
p:lassen	;I9X5l
p:last	KKV7SP
p:lastschrift	6[IW5Q
p:late	WL1:TR
p:later	%S"[Mh
p:latest	3A5EGv
p:laufzeit	8YaR89
p:laut	ZG?Li5
p:lavori	<J@NIi
p:lavoro	7IBH=k
p:law	<FAX[Q
p:lawn	>G<G?k
p:ld	=MFONf
p:le	aJNFQE
p:learn	FK@J=j
p:lease	#5[TMW
p:least	>I;a[O
p:leav	;]M[NK
p:leave	8MJV_J
p:leclerc	SHdIF?
p:lee	ENLNJa
p:leed	=L<LeE
p:leest	BBnF=1
p:left	6Q~4C4
p:legal	9E]DYQ
p:lei	[<>P=a
p:leider	[:6D]K
p:leistung	DJaFCD
p:lemon	:MCa<T
p:lena	;FeJB?
p:lens	=B]Jl1
p:leo	PL?Cf>
p:les	[A.@WY
p:lesen	AIaC<X
p:less	IU3C1i
p:lesson	b]%LCC
p:let	f>YeL+
p:lets	?Ma[D>
p:lett	:JSK<[
p:letter	aX/PPI
p:letting	>K6LEp
p:lettre	<BK;2h
p:letture	AL:MDo
p:letzte	I<d81I
p:letzten	5FN;Ta
p:leur	9DTJ^I
p:level	]BWF:F
p:levy	j62@1B
p:lezioni	g?AIU@
p:li	7I;F_S
p:liable	nL@KA4
p:libero	@B@GaR
p:library	M?I:^K
p:libre	BK6WaL
p:libro	:b.@YO
p:licence	M4OUCV
p:license	MHbJDB
p:lid	<NJcAK
p:liebe	CQB8Ec
p:lieber	a:b=R;
p:liegt	.4h82P
p:lien	FIYK^?
p:lieu	FcB>Z>
p:liever	+SRtH"
p:life	>8a@JP
p:light	0GWH9a
p:ligne	aA=:EQ
p:ligt	=KRC]K
p:like	GaWRQ=
p:limit	a@XE3P
p:limpieza	N_EFB=
p:lindenstraße	HMGM9j
p:lindqvist	7@JJ3o
p:line	E:):We
p:linge	EJIMGc
p:link	N>I[ZB
p:lis	DL>Nj8
p:lisbon	GN>NAf
p:list	/=QR_O
p:listo	YY9^6C
p:litr	aF@J>T
p:little	U8R?>X
p:living	DJUM<a
p:livré	>GWL8i
p:llega	XURFY:
p:lleno	FHENj6
p:lleva	>[^MFB
p:lm	9LENJn
p:ln	=L?M@h
p:loan	P1I@fG
p:local	2A-?2}
p:locataire	=C^a>@
p:location	Q?YV3M
p:loculo	EEPG>^
p:lodge	7_VM>I
p:loft	JL=LJd
p:logement	[G=]?S
p:lohn	ECdGE@
p:london	aM_N:=
p:long	:V^Ba;
p:look	G:i=FG
p:loonstrook	GK=LJi
p:loopt	7K[^=B
p:looptijd	<;cd/;
p:los	>O,FmS
p:lost	ODXH;N
p:lot	f85F.R
p:lots	cI?M^8
p:love	I=cTLB
p:lovelace	:IoJJ5
p:lovely	4I_@VJ
p:low	L?WG<R
p:lower	XH4HIT
p:lowie	BD=MCj
p:loyer	IN9F7g
p:lr	INBNDg
p:ltd	*f7E9e
p:luc	>GRJaJ
p:lucia	:M@F?g
p:lucky	=LBM?i
p:luego	>??8Se
p:lugo	MLdLL=
p:luis	INHOEe
p:lun	FK<L@a
p:lunch	CD3CbJ
p:lund	B@JG6d
p:lundi	9GSAg;
p:lune	8BMDZU
p:là	=CUVNL
p:länger	EG=MCi
p:límite	BDaK<S
p:línea	-RQ=dF
p:líquido	:@DJHj
p:m	8VITQV
p:ma	L@K:)o
p:maand	PLRJ0V
p:maandag	ML@MXQ
p:maanden	JQR>_D
p:maar	b?R8UG
p:machen	=HMEM_
p:machine	FEa@UH
p:macht	^D5;LO
p:machtig	ag@H=0
p:madame	F;H:Di
p:made	YZC?XA
p:maes	^G_J<@
p:mag	8ARX1a
p:mahnung	KaL@9O
p:mail	37UQWR
p:mailtje	@:;EV^
p:main	U@X?TD
p:maintenance	rC:T6;
p:maintenant	@HBLbJ
p:mais	_FL@=Q
p:make	G=S3?d
p:making	SL;KTT
p:mal	XESH7T
p:male	?J8Y>l
p:man	aGTD,]
p:management	:J7L<t
p:manager	<O6L@o
p:manca	UH6<d?
p:mandat	a9SY]3
p:mando	g:UE1C
p:mano	Y:A@RZ
p:manque	Z?7Eb?
p:mantenimiento	2STBBW
p:many	1A6?hT
p:mar	SK<LC[
p:march	g^F[15
p:marché	EF4DXa
p:mardi	IEE=Ha
p:margaret	P?aF7K
p:marisol	DGmC<@
p:mark	;GXI<a
p:marriage	VMEL?W
p:marsh	IL[KZ?
p:marta	Z>DBHY
p:martedì	EKFL@f
p:masern	CLDMEh
p:match	UG=L6c
p:mate	@J<ISa
p:mateo	UIGF=Z
p:material	3A?KBs
p:maternity	4HWFP]
p:math	4DAKgI
p:matin	FG>H=g
p:matricola	7FUF<W
p:matrícula	I5O?0b
p:matter	UL9JaD
p:matur	/JTSaI
p:maturity	0JX]CS
p:may	Q=RIRN
p:mdm	HKRM?a
p:me	W-@RNS
p:mean	TLALaA
p:medical	3?A:So
p:mee	08M?aY
p:meer	><lO:F
p:meet	EA*>x3
p:mehr	@5XfJ<
p:mei	GLYHc8
p:meisterbetrieb	HNDNIa
p:melden	GHR@9g
p:member	CI><jS
p:membership	aRF]<O
p:memorial	INCOEg
p:mend	BLDIo5
p:meno	>EABZR
p:mensen	]LCI@Q
p:mensual	3_>7NV
p:mensualidad	YHWL[>
p:mensualité	^[CSI.
p:mention	VH9G>a
p:menu	:X;E^K
p:menuiserie	>IBNJh
p:merci	MV?;aN
p:mes	QS3_FL
p:mese	5W^O8T
p:mesi	<I[SCO
p:message	>H,I]a
p:messe	?J>M=n
p:met	#BMaSX
p:meter	MZ>@RQ
p:method	OaWBQ:
p:meubl	GMaFCK
p:mevr	:GUMWQ
p:mevrouw	QO8ANa
p:mia	BK<NIi
p:mick	ENCLFa
p:midi	HHJMAa
p:midnight	JD,FbO
p:miete	,9BB[c
p:mieter	9BEE>h
p:mietvertrag	RANF@W
p:mijn	:CZ<WL
p:mijnheer	EJFMKe
p:mil	SU6E>U
p:mile	=BOGXP
p:mileage	8]>ED[
p:milk	aFAH?F
p:mill	M@,G^V
p:millbrook	>GFI?n
p:million	3IBLCq
p:min	m<aB:3
p:mini	EG8M@n
p:minimum	[Ph;0@
p:minut	#E9[-~
p:minute	=IGM8p
p:mir	eDOAJ@
p:mis	>J?^UG
p:misma	;Tc=BD
p:mismo	6C>;0s
p:miss	@E,SBu
p:mit	,QKL@k
p:mix	LMWL?P
p:mme	)9RDeN
p:mn	JN9OLh
p:mo	1?EBT^
p:mobile	VeUC<B
p:mode	We3S3C
p:modem	=L>JTc
p:modification	MIHOHc
p:moet	V;WCaC
p:moeten	LI5=T_
p:mogen	7F<E9q
p:moin	/HD?.w
p:mois	"UaKSJ
p:moitié	YK=IaC
p:mollet	?VHKFa
p:moment	^J]F<?
p:mon	,=(bRU
p:monate	EZdXK+
p:monaten	AGP?YO
p:monatlich	E75R9i
p:monatslinsen	?aRMAO
p:monday	8B/TRf
p:money	q:=R5C
p:monitor	?WXJHN
p:monsieur	I;a<5W
p:montant	YFD=9X
p:monte	?XINNW
p:month	Q<QT5X
p:month's	aF9J9^
p:monto	f>HLN>
p:moor	aFYI?B
p:mora	@F;@cN
p:more	a4Xh.E
p:morn	%TUFaK
p:moroso	KJ8G_N
p:mortgage	@JOKXX
p:moss	6FaJ@I
p:most	RJ>WNR
p:mostra	GN?LHe
p:mot	C>jDI<
p:motivo	aD37EW
p:motor	6>b:;a
p:moulin	[J?N=[
p:move	O@YT.O
p:moved	Z>TIPG
p:movimiento	ILEILc
p:moving	(6I^?o
p:moyennant	MNaNLC
p:mr	+NMGfT
p:mrs	<^O?HW
p:ms	'LDCUj
p:much	XbV>B<
p:mulhearne	TBfF8C
p:mum	:LWLeB
p:mump	CLDMEh
p:municipal	UUKG@P
p:museum	THe>[1
p:music	>LcWJ>
p:muss	/WJ9XQ
p:must	d;T7KC
p:mutual	3h?K=@
p:mutuelle	QV8ISW
p:muy	AC.?Ko
p:mw	CF,JBv
p:mwst	CM[F0U
p:my	U=8YNN
p:más	HPP>j:
p:même	<QPNaA
p:möchten	5CqQE7
p:möglich	9Ab6FQ
p:müssen	0PaaFA
p:n	U>ZB>U
p:n'a	L9C9La
p:n'avez	FZY@DN
p:n'ont	=WIND]
p:n'y	FL<FRZ
p:na	1:JBcI
p:naam	B=FMHg
p:naar	ASR;aE
p:nach	b5AT@P
p:nachzahlung	j1<HDS
p:nacimiento	8D>MCs
p:nada	'd%Z@X
p:nadia	GLDNEc
p:nadie	EHAJAc
p:name	1B_ADa
p:namur	IAaIDF
p:nata	JI=N8l
p:national	6IVH;]
p:nato	KL<M=j
p:natural	iF6Y<7
p:nd	UR6D]F
p:ne	DPOd>L
p:nearly	R6v>23
p:nee	N9ZEZH
p:need	-AW7^^
p:neem	FJJX8W
p:neighbour	KE0CPb
p:nel	3UBj8O
p:nella	>L7>dK
p:net	@P[8(a
p:nether	EMNN<h
p:netto	6+d?.^
p:network	?GUJ>T
p:neu	U>SK/c
p:neue	c9*7]N
p:neuen	J_aT6@
p:neuer	UT4XPG
p:neuter	HMNN7g
p:never	gFaB14
p:new	OH6M<i
p:news	"QPC_V
p:newsletter	2I>LFq
p:next	?Y7ebC
p:ngozi	<NaMJG
p:ni	CN,J5p
p:nicht	J5IqN@
p:niente	ME?WQR
p:nieuw	4SV:LZ
p:nieuwe	3NQ@RW
p:night	H>I8WW
p:niks	=[6d,W
p:nil	O;FC0d
p:nine	MKaJRA
p:ningún	A_PI?K
p:nivel	HOAOHf
p:no	2SVLVV
p:nobody	[[UI@<
p:noch	Y?V7NN
p:nog	gVJ%V9
p:noi	AT9a5a
p:nombre	@G]BEO
p:none	U>TFKK
p:nooit	EK?JTY
p:noon	>H4CSd
p:noor	RLYM>L
p:noreen	WLhL>;
p:normal	9VYB8Y
p:normally	FNIMEb
p:northern	>L:M^Y
p:nos	XF;H2c
p:nosotro	<?^4MN
p:not	C^aW5I
p:nota	RAX8IJ
p:notary	7K;HTm
p:note	L?K=cJ
p:noth	*iCR=^
p:notic	?ZFH3c
p:notice	JN8?Od
p:nous	,BaVEV
p:nouveau	8>'8__
p:nouvell	CI8FYa
p:nouvelle	CO?EAe
p:nov	4E6J>o
p:november	n>a551
p:novembre	aOH=8I
p:noviembre	hA=C;D
p:nowak	EI=H_U
p:nr	H<PKWS
p:nu	'aKZ.T
p:nuestra	:AR?2d
p:nuestro	FK;aAW
p:nueva	5B3iW9
p:nuevo	LZ6NMS
p:nuit	FW<L@c
p:nulla	<^KQTH
p:number	Z=aE%I
p:numero	2C?]<d
p:nummer	.a,W)s
p:numéro	a]h:6/
p:nun	?KH>aT
p:nuova	DDACAh
p:nuovo	3SZ5XD
p:nur	.LOHN_
p:nursery	eMBI?I
p:nutzungsrecht	HKK<YW
p:nº	LABKDb
p:nächste	9XTWIJ
p:né	NAXC;U
p:número	+RX7:e
p:o	S,Hq5F
p:ob	ZEHE=P
p:obra	8GX>f6
p:ochoa	FKbHAD
p:october	b[FF7C
p:oder	8@NeMA
p:off	O<.O9s
p:offen	[)B3JS
p:offence	GG7IVY
p:offener	X?;=7a
p:offer	0FP?Lk
p:offert	JV:K<b
p:offerta	JL=]JV
p:offerte	EGOI?Z
p:officer	FL<LVa
p:official	@GTNH]
p:oficina	;AM]9T
p:og	WG:HOW
p:oggetto	KS[=8P
p:ogni	EFYS_;
p:oh	=IVM=a
p:ohne	?1YV4^
p:oil	N>ILDe
p:ok	]XCLY:
p:okafor	>CPGYR
p:okonjo	=L^LHJ
p:okoro	@M[N<V
p:old	D5^=aI
p:oltre	>UY=^G
p:oluwaseun	=NbLEH
p:om	52OJAg
p:oma	BK:FLf
p:omaggio	B]@MIM
p:omschrijv	:G9LHp
p:once	R?-F>h
p:onder	QVVY5H
p:onderhoud	@S7J=a
p:ones	-f;KEY
p:online	[=%RWH
p:only	C8B>1p
p:ons	LYbQ=C
p:ont	BEbHa9
p:ontvangen	72M2-q
p:ontvangt	+CEGZn
p:onze	T;P:RO
p:ook	aQ9IYD
p:op	A?QJXR
p:opdracht	5S7VBj
p:open	S9C?TU
p:operative	:aINIK
p:operator	AJaAEE
p:opnieuw	BD]F7W
p:optician	8GNLaL
p:option	VI9X@a
p:opvang	ZAAL>Q
p:opzegg	>?472u
p:opzeggen	8ZU8SH
p:opzegtermijn	HC8JDl
p:or	IG4SQ_
p:ora	HD?FQ^
p:orchard	TEOL?O
p:order	Kl":KR
p:ore	=OV5IV
p:original	8@FIOj
p:ort	<F>NBn
p:ortega	?FIMEh
p:osei	WE>E@V
p:other	T>+DM_
p:otherwise	7>GC3k
p:otoño	FHENj6
p:otra	>BaUa1
p:otro	5_GUMK
p:ou	XU8aLH
p:ouder	W>L=u)
p:oui	?HhGCI
p:our	aUPE?H
p:ours	7HSJRZ
p:out	AfKEEU
p:outage	ENENGe
p:outside	ZX]E3C
p:outstand	O9&>V[
p:oven	5G:>2x
p:overdraft	YD]K>E
p:overdue	b95F5P
p:overeenkomst	IGd@FA
p:overleaf	SK<b:A
p:overmaken	c8U=T9
p:overpaid	:[9H;c
p:overzicht	=LMOMe
p:owe	jLH>:C
p:owed	?D8G7n
p:owing	Z06DSP
p:own	@CJ;@q
p:owner	fB>ALQ
p:oyelaran	CM=NAk
p:p	,WVMYM
p:pa	5?nF<7
p:paciente	F;1F4p
p:pack	Z7XF0J
p:package	4bOQGX
p:padre	@IcF=K
p:paga	T[56JP
p:pagada	oGINM2
p:pagado	4=RDmB
p:pagamento	]-TU(I
p:pagar	P[?9BP
p:pagare	oO-S8C
p:pagata	QT/@6a
p:pagato	V:GBHW
p:page	UJ'TZR
p:pago	VeL1N<
p:pague	RD4ARY
p:paid	N;OAF]
p:paiement	OX8D7V
p:paint	@NENFh
p:paket	3a4RV_
p:panda	FG>M?p
p:panel	7EkJA=
p:papadaki	ELEM?b
p:paper	^@6>[C
p:papier	?E6J>p
p:par	6AaBCV
p:para	g@Q>V=
p:parcel	IB7HIa
p:parcela	JBL89h
p:parent	W;%LbJ
p:parish	FNIKNd
p:park	2PX=cO
p:parqu	N_GGE;
p:part	hHW=S7
p:parte	>LDc&a
p:parti	AHCNJe
p:partie	QY;F7W
p:partir	,XJQA]
p:partner	aWSMK>
p:party	H=6?]S
p:pas	BPKb6W
p:pasa	2QNAaD
p:pasado	ZJ9Af6
p:pasaremo	TGa=<E
p:paso	.>>E_]
p:pass	>+rL:<
p:passa	>Y:FQa
p:passe	7DRM6g
p:passenger	=HMJi=
p:passport	MAe=?G
p:passt	DJUaB8
p:passé	WaC?OH
p:past	IDD<Na
p:patente	:3iE8>
p:patient	H>0FRj
p:patient's	YD4K<V
p:patio	HKTL>Z
p:patiënt	b<8I7T
p:patiëntenfactuur	KMBOHg
p:patrol	@DUK?a
p:patron	@G<L:l
p:pauline	<LWU;X
p:pavilion	HNGKaD
p:paws	X;GNLR
p:pax	DNJO@j
p:pay	WK@?F[
p:payable	N*9AZ[
p:payant	2r;[9.
p:payer	[=%5[T
p:paying	X9R@XE
p:payment	igK=L+
p:paynow	5CVLXQ
p:payroll	;MCM^b
p:payé	9@O?Gd
p:payée	>JbOMH
p:paz	>HaK6R
p:peak	BHeL>E
p:pec	GELC=d
p:pedido	@K>HP^
p:peeter	FI@JDh
p:pena	8Z3gX4
p:penalty	LB/BNa
p:pendiente	nN;C,C
p:pension	/E+GK~
p:pensione	>>EMLg
p:people	aB:DaD
p:per	ZVM4?V
p:perché	WX[6Q1
p:period	;HaGKX
p:periode	LS.a<V
p:periodo	AZdGPA
p:permi	:GRA6d
p:permit	T9e;S=
p:pero	aC5aS3
p:person	IC->)z
p:personen	9XZF7Q
p:personn	X<SKGF
p:período	^W>?[<
p:pesa	9KZM<[
p:pet	Z6BBE_
p:peter	=MGN<m
p:petit	TBc@5@
p:peux	aM@G_8
p:phon	HH<LRa
p:photo	-DD<_T
p:photograph	=KEFZY
p:pianist	bNJO?C
p:piano	fPGI'Q
p:pick	K?5:YT
p:pina	MZZHU:
p:piso	f5:FQH
p:pitch	H[SZ=H
p:più	,7HcTN
p:pl	COKOMa
p:plaat	@a:A7a
p:plac	GHPC;d
p:place	MED@eI
p:plan	NadSL1
p:plann	SK?K=i
p:plant	ZCQE=O
p:plate	FHqHO/
p:platz	FE[a5>
p:play	(?kEIF
p:plaza	B@VOWI
p:pleas	>FUJXS
p:please	D]F<kB
p:pleasure	AL9MHf
p:pledg	a??J<Q
p:pln	[J=MBS
p:plot	XDC>PP
p:plus	=eLNNJ
p:pm	1W>>iL
p:pneu	FK5MEl
p:po	fJULD?
p:poi	TUc/V;
p:point	L>W;.V
p:poli	J4]B9L
p:police	HKYA=O
p:policy	OObM@@
p:policyholder	KZ8IGc
p:polizza	OWFg+G
p:poll	:NDG[L
p:pool	?F<I-u
p:pop	IA6]1a
p:porque	aaJDR:
p:port	S[HD;P
p:portal	_A?<FU
p:portion	XD=I4T
p:portrait	aJ?LSF
p:pos	=E^B-T
p:pose	a=4D9[
p:position	AL9ZAf
p:possible	2ZOA/]
p:post	?=a=cC
p:posta	KY>YHI
p:postale	XX;KBR
p:postma	?HcIAB
p:potrà	FD3CaK
p:pottery	JKNLc>
p:pound	nF<IJ-
p:pounder	DL@NDc
p:pour	]B<SSR
p:pourrez	A;9FSe
p:poursuivre	BK<d7N
p:pp	<F8UYW
p:pr	KL?LYP
p:practis	LN_MZ<
p:prairie	<GbFDE
p:pre	>K3J5u
p:precio	>IHU[R
p:pregunta	AFGB7h
p:prei	=TVW;O
p:preise	CDDKIg
p:premie	2JYZ_<
p:premio	S]P@8O
p:premis	CKjIA9
p:premium	bMXJ<<
p:première	PSaH=Q
p:preneur	=I^NIK
p:prepaid	4>eH;I
p:prepar	YLQZB@
p:pres	QK>LXO
p:prescription	8H]G1f
p:present	*V@TCl
p:presenta	>BVISU
p:presentar	KHDLi8
p:presente	aD^<)G
p:president	>H>L;o
p:prestazione	9FGMBo
p:presupuesto	;JHAW^
p:preventivo	BFCD:h
p:previou	5BDKGp
p:prezzo	2SUa4K
p:pric	[J;LCX
p:price	K3>W#h
p:prij	6[VC1^
p:prima	HCXaNB
p:primary	6MALTi
p:prime	1RTUSX
p:primer	bWSQ>/
p:primera	aJ7YZ9
p:primo	9>_B7Q
p:principal	9GYIYM
p:print	EB@?]T
p:pris	S__EU1
p:private	[KFC:Y
p:prix	<UQQ5X
p:priya	<EPKCa
p:prize	ND:I<a
p:pro	FYLY=Q
p:probeabo	@SHUIZ
p:process	0J]KFS
p:prochain	<FD:Kf
p:prochaine	<JSAbD
p:product	:@]A4W
p:proef	??nCK/
p:program	7I>C8q
p:programme	BKEL=l
p:promise	]YcKD0
p:proof	2IF>aM
p:property	gEWFM9
p:proprietor	<NcKKF
p:prorogata	NNCNKa
p:prossima	=TcE>C
p:prossimo	=WO@aD
p:protection	M:eA=A
p:provider	5agHA6
p:provision	nE6F9K
p:provisional	bCIIe0
p:prueba	FVVQ4L
p:prämie	<DCV?g
p:préavi	B^SD]@
p:préférez	@J?dS7
p:prélevé	?P8H=k
p:prélevée	@A>TUa
p:prélèvement	Fl,X^4
p:présent	:?_GaI
p:présente	Y=T>8O
p:prévu	-K<cT]
p:prêt	EMXL?a
p:próxima	;TEZ_=
p:próximo	48_R0J
p:public	5D5C]b
p:puede	L,3[#p
p:puerto	aD>Y5M
p:pugh	>HIOMi
p:pump	4DJ_WJ
p:puoi	U^AZ<A
p:pupil	_L?M<J
p:purch	@LNONa
p:purchas	OIfH5D
p:purchase	I>MD?^
p:pure	FE6AZY
p:purpose	:KIK=b
p:pvt	IL7OIk
p:période	Ab4ZGP
p:póliza	L8EO4k
p:q	[G<KEN
p:qr	P=RUHO
p:qualify	@LRMLa
p:quand	9CW?YP
p:quando	ECMD6b
p:quarter	]MJR,L
p:quarterly	^8bG8>
p:quatre	_@aBN;
p:quay	?IWH;Y
p:que	2c]@GP
p:queda	X_"USJ
p:quedan	[7X@f5
p:quello	4B_Ld0
p:querido	=G4F<q
p:questa	FX7LLV
p:question	4@BBXY
p:questo	?]?FWM
p:qui	3VXQZG
p:quick	Xa^J8<
p:quien	7H9[^H
p:quindi	D<LdCM
p:quite	9J<KJj
p:quot	>K<=[l
p:quota	CBa60W
p:quote	[E<>;Y
p:qx	WLaMb8
p:r	qX:A2B
p:ra	<D:IW_
p:rabi	5<RDi?
p:raccomandata	>FFCV]
p:rack	LKDLAc
p:rahul	BMINId
p:rail	<LAE=f
p:railcard	=JaK9C
p:rais	aLKMDB
p:raison	<GBF9l
p:ramiro	IGANGb
p:rappel	Y7[7a9
p:rata	jK8:?@
p:rate	ODMQ:Y
p:raten	PD@ISW
p:rather	SaLWY/
p:rating	HLaOKD
p:raus	EJME=a
p:rawcliffe	SFZE=O
p:ray	7EEDYa
p:rd	_GCH=P
p:re	aDaV8A
p:reach	WIL?LK
p:read	==1FVh
p:reader	6D=IWe
p:ready	_X:<k'
p:real	J;?I_U
p:reason	HF6FRc
p:rebate	UF;J[J
p:rec'd	YKZH=F
p:recall	1K3Ed_
p:recargo	bCGLED
p:recedere	BKE[?]
p:receipt	8?8EQk
p:receiv	H:RA;b
p:receive	HEXF>U
p:recepción	6>5A(w
p:reception	XI4CTT
p:rechnung	aG"Q)O
p:rechnungsbetrag	oAFII5
p:rechnungsdatum	RW1B7Q
p:rechnungszeitraum	S??H@U
p:recht	CHa@LS
p:recibido	SX?Z?L
p:recibimo	?EgKAF
p:reckon	K@FNI^
p:recommandée	DGS@?Z
p:reconduction	?F0m8=
p:reconduit	UQNaB?
p:record	6TO@Ka
p:recordamo	c@DL_9
p:recovery	<G7K^a
p:recycl	^OaOJ9
p:red	YIaA3E
p:reden	6A?L>q
p:redevance	>aZR^7
p:ref	@EIJ=l
p:reference	JBVG<Z
p:refund	2:0?[o
p:refundable	pMBKB:
p:refuse	f@JJa8
p:reg	6GaH4R
p:regard	eG:J<G
p:register	7<H;][
p:registration	Y9e:/B
p:registrato	=G^HAH
p:registro	?<MC:k
p:registry	MMJN?_
p:regret	WHCE;W
p:regular	a_;KW4
p:rehearsal	7I7G<t
p:reken	.?Y6VT
p:rekenen	F]JM^<
p:releas	6IYI<[
p:relevé	AJ?LEl
p:relief	<NIONg
p:remain	Y9O=a@
p:remboursement	LECCAc
p:remember	K^JH[?
p:remind	bF@IZA
p:reminder	aDiF02
p:remittance	9IDOLk
p:removal	=J@NJf
p:remplacement	DL>D>i
p:renew	TJHo7G
p:renewal	]0I[:R
p:renouvelle	>DYaS:
p:renovación	2ZCaT<
p:renovado	bK@9]6
p:rent	|6FB@2
p:rental	HU^@RA
p:rente	I5HHW[
p:renter	BKeLD@
p:renueva	;YYg5,
p:reopen	ANKNk8
p:repa	U90F;^
p:repaid	]@EMGH
p:repair	^B6?TL
p:repart	?DSVRL
p:repayment	p6=H:6
p:replac	?GeH[:
p:replacement	EJ@I<g
p:reply	HB7=*o
p:report	>FODbM
p:reprise	aI4aZ4
p:republic	;JCMBl
p:request	R<"QMk
p:requir	8J8LCl
p:reserv	iG7Hb-
p:resident	)A^A/[
p:residential	FJHJ=g
p:resignation	DN/JFq
p:rest	Y8L@]A
p:resta	kP7P@H
p:restano	ia4F=>
p:restbetrag	[_D<F<
p:reste	d?d1P5
p:restent	PK>CFb
p:result	YG=DWI
p:retainer	^IL]<@
p:retard	CMINJc
p:retention	aJCNBF
p:retir	=H?JaS
p:retiro	^J@F>X
p:retour	4C7?Z_
p:retta	g:<I[8
p:return	]U=1JP
p:revenu	HMDOBe
p:revenue	^L@HCK
p:review	Q<TKEX
p:revisión	i83KDQ
p:reye	=K8GX_
p:reçu	kVL44@
p:ribera	>D<KaF
p:riceve	?[=KAU
p:ricevimento	]G_J5<
p:richiesta	RBaK>L
p:rien	7aLKSP
p:riesgo	Za;Ja3
p:rifatto	DFa>MF
p:rilasciato	8BaG@S
p:rimborso	LEVF=V
p:ring	KDS_:L
p:rinnova	2_XOQ:
p:rinnovo	1OO_)e
p:risulta	d;%:CO
p:river	@L8H=j
p:rm	QJ:KBe
p:road	:UIBWY
p:rod	BN_L?I
p:roll	)<6k-b
p:roma	7H>G4q
p:rond	>GYX<M
p:roof	c<?G>S
p:room	KIV:c:
p:rosa	VB9K@c
p:rosalind	IMaI?I
p:rose	;LDL^^
p:rota	8EHIUd
p:round	_ZKD@B
p:route	AJ3K>q
p:rowan	>LiLF:
p:rs	o3J?8A
p:rt	=LfC7A
p:rue	HCCCBk
p:rueda	6AHLHm
p:rule	jDTWM)
p:runs	QdK6U:
p:règlement	3aK;SJ
p:réception	<@Z]<K
p:référence	?MA[LS
p:régler	g6=B?P
p:réglé	H:VAEW
p:réglée	WC4A?a
p:régularisation	GLCGIa
p:réponse	CL6aXU
p:réseau	GHeJ>J
p:résiliation	CFNB9^
p:résultat	=EQJCb
p:rôle	?K<EaI
p:röteln	CLDMEh
p:rückstand	oH@EE1
p:s	TKL5=[
p:s'élève	WaHGD>
p:sa	6B&S2z
p:sabato	TGM@_>
p:sache	AF_@GI
p:safety	8FYHNO
p:sagen	FJ:HZO
p:said	qTV?%2
p:sainte	JMKNDb
p:saison	;C2]aE
p:sala	e>R:W=
p:salarié	KMENIb
p:salary	?E2JBs
p:saldare	CUlHY-
p:saldo	YGc3F=
p:sale	B>%YVd
p:salle	6G3U[U
p:salt	>>8Im3
p:saludo	KMBMHd
p:salut	KHgJB<
p:salvo	FR_A>G
p:same	9TFHgH
p:samen	j68C>G
p:san	EHF>ZY
p:sander	TB9MEa
p:sanitaria	=I:>bP
p:sans	NE0_YI
p:sanz	KK:MDj
p:sanzione	^C2Gf<
p:sarà	aYXAG;
p:sat	E9K>N]
p:saturday	EA9BVg
p:sauf	W=[;.Q
p:save	ND0F1k
p:saver	;NULDa
p:saving	)C1E9~
p:say	)=Rk@Q
p:says	a;)@Da
p:sc	SGDI7_
p:scade	(VMdb8
p:scadenza	L.OW?[
p:scaduta	A@/A<s
p:scaffold	;MGN?i
p:scala	GF4F2t
p:scan	RJ:CJU
p:schade	7DGW=Z
p:schedul	;G:FXb
p:schedule	WRWG?F
p:scheme	jF7K1E
p:schicken	Y8=]6O
p:scholarship	/ARLj?
p:schon	1@R8[[
p:school	P;??Ja
p:schreiben	5U:C6j
p:schriftlich	BG:]6a
p:schriftwechsel	aKINLC
p:schrijven	3kRJ?:
p:schuldenaar	GMJNLa
p:scolaire	bI7A7T
p:scout	]LBJ^:
p:screen	;GBJ>g
p:se	KTE]>N
p:sea	AMEJaG
p:season	NQ_a"H
p:seat	R>m9T7
p:sech	dBB:PJ
p:second	VLG=a=
p:seconda	aBB=TH
p:secretaría	<MdLCB
p:section	WI*I5j
p:security	@a[D9S
p:see	GA>CHe
p:segreteria	V?7CYP
p:seguimo	5H?MTY
p:seguir	7V[PV;
p:segundo	c?UKK=
p:seguro	X_>GIG
p:según	MY<D^@
p:sehr	NM[5LN
p:sei	.QY4VP
p:sein	A9GMfD
p:seis	@EVD8c
p:seit	@:h9"R
p:seizoen	@Y/Z^D
p:sekretariat	GK>NEg
p:selbst	7<Y4/n
p:select	?KAMAk
p:self	aD;K>P
p:sell	<HJ>2e
p:semain	=H]Fc:
p:semana	>A8Cn?
p:semester	L<XVWG
p:semestre	=]W]Z1
p:sempre	6FPa]=
p:send	FfIV?I
p:sensi	J?cA9B
p:sent	YVT9S?
p:separate	;NFNIh
p:serena	BV:CAc
p:serenazgo	N_GGE;
p:serial	:AaJAP
p:serie	DJ>MFm
p:seront	>BaFXI
p:serv	dD6GCR
p:serve	@AUUVD
p:server	;FDJFl
p:servic	;FaIVI
p:service	9DSAMc
p:servicio	3S8C.u
p:servizi	HM:J[P
p:servizio	SCkFA=
p:servono	;Da;YM
p:ses	<JD>Ie
p:session	aHUB1H
p:set	Z^":HX
p:settimana	?U8CVS
p:settimane	EETF;Y
p:settl	B?VECd
p:settle	aQ@EJK
p:settlement	WI=GBR
p:setzen	kGJHL3
p:seul	Z<[1EQ
p:seven	1JSLTW
p:severn	ENIONc
p:sewer	gL@LL:
p:sex	?JPK:a
p:shall	>Dq;BA
p:shar	OA=:Sa
p:share	^7E<MM
p:sharma	EMJNLa
p:she	2F7EcQ
p:shed	1YaCBT
p:sheet	5ICI3s
p:shift	:J;NEn
p:ship	iF<MC<
p:shirt	TH:Ug6
p:shop	DT^>@W
p:short	_C+@TL
p:should	P;D4p;
p:show	DA"=C~
p:shown	JH0E?e
p:shri	9EDLIk
p:shut	0H:Ha]
p:sia	[GQF>F
p:siamo	1XWV2Y
p:sicher	WE5SWQ
p:side	6YNIH]
p:sie	G;C[<f
p:siempre	@CaDBN
p:sig	+7<U]^
p:sign	DYTUc3
p:signature	d?/:?U
p:signor	-?ZBLe
p:signora	L@[A3_
p:signore	?IDMCg
p:sigu	/EUa]1
p:sigue	aUH<9T
p:siguient	?C;GRc
p:siguiente	MMB?:e
p:silver	<C6I_a
p:sim	2VaO8O
p:simply	=NBMCe
p:since	c:g=G2
p:sind	@JADIe
p:singapore	eF9K^:
p:single	M^=KaH
p:sink	gE0H7L
p:sint	a@8HAJ
p:siobhan	4I7NFu
p:sir	=WLFSY
p:sister	H@6H8q
p:sit	=]ENDO
p:site	5WcYDG
p:sitt	UGW^0C
p:situation	5MHM>o
p:six	OMKNbG
p:sk	9GaJ7B
p:ski	[G^JB>
p:skiing	EMEL?e
p:skip	CaLUT@
p:skonto	fDCKE=
p:sleep	6E[K=T
p:sleutel	DJXL=U
p:slip	a<SF7O
p:slipp	aFTJ<E
p:smart	4eNE>M
p:smith	BOEOKg
p:smt	9K4MCs
p:snow	VG6K:Y
p:so	Ha8ZMS
p:socia	8>0<ab
p:social	a<4LET
p:society	aCBJ^<
p:socio	E1.FKw
p:sofa	8]=ILe
p:software	>KBMDl
p:soin	<D>IaS
p:soit	aBY?FH
p:sol	<L<EaN
p:sola	8^GXOH
p:solange	EM]>aF
p:sold	/=UCZU
p:solde	;Uc92R
p:solicitud	GD>BR]
p:sollecito	:?AMJi
p:solo	HSWSR?
p:somebody	:LAHTW
p:someth	+G;?fa
p:somme	H8;CKi
p:sommer	EDRF=[
p:son	_NJ=RF
p:sono	ZO6EMW
p:sons	5G8K^e
p:sonst	8@0<aQ
p:sont	bAM:4^
p:soon	=ZXOSK
p:sooner	9KKdOF
p:sorry	LT"<Hl
p:sort	PD8FSZ
p:sosta	GF>KA_
p:sotto	W@@IEW
p:souhaitez	9HYK2_
p:soup	:KHJCj
p:sous	VCHF7_
p:souscrit	UFV6<P
p:soy	PAZC@S
p:space	TZ]NE:
p:special	N6=EV[
p:speed	8J?LZ]
p:speeltuinver	=LMOMe
p:spend	1?1@aa
p:spent	CKcLUC
p:spese	JP>CDZ
p:split	n4;J>:
p:spread	ed5@]+
p:spring	bN6RVG
p:spätesten	h7SNCA
p:squad	eN<MH@
p:square	HL;JV^
p:sr	F;8=Kk
p:sra	997O:z
p:ssa	/CbC;[
p:st	NY6DMV
p:staan	]F5BUQ
p:staat	a2a2UA
p:stadt	:WVK?X
p:staff	7^XJ>K
p:stage	ZG?K@S
p:stagione	[FGK9^
p:stair	5IYHMV
p:stamp	LJCD4i
p:stand	a6<@aD
p:standard	9Sa;1T
p:start	@JIQ;d
p:stata	YMO@UD
p:state	LHMD?a
p:statement	^E"B>g
p:station	1DAGWa
p:stationnement	H;]<HO
p:stato	8GA@aU
p:statt	:W.3Pf
p:statu	S7Z>1R
p:stay	TBWQU?
p:steht	C>3[eQ
p:steigt	MWEa?J
p:stellen	UHD<Aa
p:stellplatz	4FcF@P
p:steuer	W^HLG<
p:still	oNM1Q/
p:stilzwijgend	EDP]<I
p:stopp	eESa2F
p:stoppen	CJNa<S
p:stopt	6T2X8^
p:stor	K_UME?
p:storage	aYYE5;
p:store	QHXH5P
p:storm	IF@J?^
p:stornorechnung	=MNOOd
p:straat	Va:J*d
p:straight	;GGMCg
p:strand	EMdOG?
p:strata	f=EK@?
p:street	QBP=HX
p:streichen	SaB@4Q
p:strom	>D_<[A
p:stroom	DT>DXY
p:student	hB=BPP
p:studio	B5V5?]
p:sua	H@G;Ia
p:sub	W?bI??
p:sube	EKCiR8
p:subject	aHBH+j
p:submitt	VL;LWF
p:subs	[JcFV7
p:subscription	nZ;e%8
p:suit	@=6EXe
p:suite	dSB=QF
p:suivant	:@[E?Z
p:sul	:V9>R[
p:sum	W9DAKN
p:summary	;IBMEl
p:summe	QS:EAT
p:summer	a<aPQ7
p:summon	UM@JTL
p:sun	>G6Gab
p:sunday	IC/FLe
p:suo	BO_D;X
p:super	<GAMMj
p:supply	aDHG=R
p:support	UZTH=E
p:sur	J0C>Bm
p:surcharge	_M=MJJ
p:sure	JJ?LXS
p:surf	<D9KBm
p:surgery	YI2G?d
p:survey	>H9?Nb
p:surveyor	RI<LA]
p:sus	)BL:Ue
p:suscripción	QFI^;H
p:suspend	TK=JWM
p:suya	7E5?9r
p:svwz	6>?K4x
p:swap	4b>a]=
p:swept	VEgK>5
p:swim	BLSW<[
p:swimm	cF7K>D
p:swimmer	aNXLQ<
p:swing	;IBM]Q
p:switch	0TEXJX
p:sycamore	@MUMEW
p:számla	n>,C/7
p:sábado	BJENaE
p:sé	>Rd;:I
p:séanc	bDE>DK
p:série	FNFOLe
p:sérénité	=CX=G]
p:sì	<K_KX;
p:t	%NFFXb
p:ta	NAHa3X
p:tab	cL9K>J
p:table	cB.8UH
p:tacitamente	FAaM7O
p:tacite	EK@cB=
p:tacitement	FIPa;F
p:tacito	>AF_Ba
p:tag	24a:HV
p:tage	5X,EYT
p:tagen	=cY<IF
p:take	S1%SRa
p:taken	4dnIJ;
p:taking	9E_I8O
p:talisman	;JDI^U
p:talk	<K4KRn
p:también	>AVZGN
p:tan	4D.I;|
p:tanneur	FKVL@]
p:tanvi	U>^J8E
p:tap	<L<AHf
p:tapir	NMaOLG
p:tard	R<#7Ep
p:tardar	S<V8]A
p:tarde	6=-5nC
p:targa	9A[E6X
p:tarif	;Sh-4J
p:tarifa	R[8B]C
p:tariff	DHTV5Z
p:tarjeta	8DTkBF
p:tarrant	JNPN<_
p:tasa	DZZL;M
p:tassa	AJ=a^:
p:tax	e=:C7W
p:taxe	D^JQ8U
p:taxpayer	:KENKl
p:tb	4eEB=Q
p:tds	:IHNIi
p:te	aTS>AG
p:tea	DI:N:m
p:teacher	8KSKZL
p:team	I?=CdK
p:teatro	EJ@NcC
p:technique	FK>NGf
p:tegen	BH@K?i
p:tejado	]26C.]
p:telefonata	<D;b5Y
p:telephone	IbQCQA
p:television	ELBNIc
p:telken	DNK=<f
p:tell	UDT?PJ
p:tempo	9ABI:k
p:temporada	=G_:c?
p:tenant	XDiFM8
p:tenga	@KNMN]
p:tenzij	AD[A^@
p:ter	aXZES1
p:tercero	GGBLCc
p:teresa	>F?LWa
p:term	m7VR4?
p:terme	aI:^=A
p:termijn	[X9H<D
p:termijnbedrag	YSKJH;
p:termijnen	Lj=?P;
p:termin	a>C9b9
p:termina	SiON->
p:terminat	ZX=E9W
p:termine	%PM[^B
p:terrace	GKRI;]
p:terug	%8J9H{
p:terza	9FUETR
p:tessera	73?Aak
p:test	0;d7XK
p:tevoren	CDIBHd
p:th	^ZO<m%
p:than	PN9a=Y
p:thank	?T<JCk
p:that	:YAFbV
p:that's	I<?Q'p
p:their	6XaA^@
p:then	(P'OMl
p:there	7_A<Ee
p:there's	GmK<PA
p:thing	"@FgIV
p:think	6J3CPp
p:third	W9USTG
p:thirty	:]MICR
p:thoma	DFFK@j
p:thornbury	AMEM:k
p:those	WKXH6M
p:three	e?g<2;
p:through	A_h;J<
p:thru	<LOL<a
p:thu	1C49iF
p:thui	:E20mK
p:thur	7G7FTm
p:thursday	cC=LTD
p:tick	SS5^3V
p:ticket	?<a;IW
p:tidwell	fLUMC5
p:tien	4Bd[a/
p:tienda	FH@LAh
p:tiene	HT2-Za
p:tienen	?K?DPe
p:tier	/r=E?9
p:tijd	AEa?3S
p:tile	WI@IXJ
p:till	q>"@7W
p:time	EYIMdB
p:tin	S?LG3_
p:title	/C-I,~
p:titulaire	HKcLT?
p:titular	6=OD8p
p:tn	MLcLJ?
p:to	?SFHaW
p:toch	2?ai59
p:todavía	I=^5ZO
p:today	W8@BK[
p:todo	@9JRPU
p:together	PFFC3b
p:togliamo	DGTH<X
p:told	CT@:P_
p:tomato	DKLL:d
p:tommaso	?DCMKh
p:ton	I_?U+Z
p:too	=_1;aQ
p:took	4F^K:S
p:top	77G;Wb
p:torneo	=KOCXO
p:tot	4HVX+d
p:totaal	iJ-@DC
p:total	cl%?D>
p:totale	bS"7XF
p:touch	HJYJ>V
p:toujour	WBKG>[
p:tour	UE4Yg=
p:tout	6J^.<e
p:toute	5I<C>n
p:toward	GA8L6g
p:tower	HOJNHa
p:town	7F1KAy
p:trabajador	ENANHh
p:trabajadora	BGVJ8[
p:trabajo	XIK<?W
p:trad	FJZK@R
p:train	G?DFL_
p:tran	=KFM@k
p:transaction	5C2J6r
p:transfer	C33:Th
p:transferencia	28g6j2
p:travaux	TC6BXR
p:travel	(?m;RB
p:tre	?QVI^C
p:treasurer	=HWF3d
p:treat	FA%F/r
p:treatment	EI@MFg
p:treinta	;]ZWY1
p:tremblay	FLTL@T
p:trente	PAFF9a
p:tres	OWV'k3
p:trial	aPI[L=
p:tried	oB@D:?
p:trimestre	eO.Q.I
p:trip	T:J:NU
p:troi	j@F?W;
p:trotz	a:5=@[
p:truck	HJjJ9;
p:trust	[?RHa9
p:try	?Ga;(a
p:ttc	XVN:^6
p:tu	@OTZ8Q
p:tua	RC,WZ[
p:tue	5JA<Mf
p:tuesday	RE2AaM
p:tuition	cBJF?G
p:tun	VG1b7X
p:tuo	:W=^VG
p:turn	B=R<G_
p:tutti	dJ=DNA
p:tutto	AYPA=Q
p:tv	R1RSPO
p:tva	[aMFA6
p:twee	EaP4f?
p:tweede	cEeGY-
p:twelve	;@TM@Z
p:twenty	aJTF]2
p:twice	7aMH<_
p:two	NNa7>N
p:type	)9j?U@
p:tyre	VZ9I;R
p:técnico	BK=Gm<
p:téléphone	CEaXB>
p:término	>HANC^
p:u	>WLHBa
p:ufficio	?FKF]Q
p:uhr	A4Q5hD
p:uit	JI@c9X
p:uiterlijk	^;L3[F
p:ulteriore	cDTDL?
p:ultimo	b?MJ?I
p:un	G5FTWW
p:una	HN[>5Y
p:und	HS@HOY
p:under	5:O@Mk
p:unidad	^?9MJX
p:union	aFaJA=
p:unit	YLf;)D
p:university	@K_I^>
p:unles	GC;aVO
p:unpaid	U=L;+Y
p:uns	C9OISZ
p:unser	2AJ3<m
p:unsere	b>D;6Y
p:unserem	e:nDO#
p:unserer	3=6?Hr
p:unter	;E9VLb
p:unterrichtsbeginn	FL>I?h
p:until	RMO;CW
p:unverändert	E_;E>Q
p:updat	,I5Afe
p:update	9JIHS[
p:upkeep	aL>L>F
p:upper	NJZY6K
p:upright	=K]LDN
p:ups	KKdCa3
p:ur	ZJ:M^=
p:uren	HK:[;[
p:ursina	BJ5I>l
p:us	QEUQ1[
p:usage	Q:UJ=T
p:usd	HA=S.^
p:use	C=:]<i
p:used	K9R;QU
p:user	BHDLHc
p:using	IM=[F_
p:uso	RD^:7L
p:ust	Xa8ZN@
p:usted	1b(YeA
p:usual	XK7HSV
p:usually	BNCMaK
p:usuario	5?k@9A
p:utente	GIELHe
p:utenza	EMFKBf
p:uur	"]/8aa
p:uw	P<DLeI
p:v	V=87Gb
p:va	^bX/A8
p:vacacion	:HOYSK
p:vaccination	=DDBk7
p:vaccine	1;XI(a
p:vacuna	:J_?e9
p:vak	LNCOKb
p:val	KMKK=b
p:valable	QQSB7P
p:vale	5>CHRa
p:valencia	FK9LGk
p:valeur	8LaHGV
p:valley	AKBOKi
p:vallé	HKGMJa
p:valor	O]6F7Q
p:valt	@I;Z8d
p:valu	3K?L9v
p:value	@:TJ_O
p:valuta	GDd==F
p:van	IDP?PY
p:vanaf	-Y4:5r
p:vandamme	JJAMFg
p:vanmechelen	GMJNLa
p:vanzelf	HV=[AQ
p:varie	BBJAcB
p:vasseur	CL=IAm
p:vast	=>UVER
p:vaste	IK@JSX
p:vat	fM+C]H
p:vece	IId=a0
p:vecino	RF;AUZ
p:veel	<JUIHc
p:veertien	@DV=d@
p:veg	BHWX:a
p:vehicle	N<bD2I
p:vehículo	[@P^>A
p:vence	m%0ZVG
p:vencimiento	fCR7>A
p:vendredi	=E=CQb
p:venerdì	DL8G]R
p:vengono	:aKLJT
p:vente	ZL:LFY
p:verandert	BFaE6[
p:verano	=FE?dF
p:verbale	WF4J2e
p:verde	HCUX@P
p:verein	TH3UaA
p:vereinskonto	=_=K2a
p:verleng	FKd;QB
p:verlengd	S7J[WC
p:verlengen	<U5RRW
p:verlängert	NVQ]/G
p:verlängerung	<@I_1X
p:versamento	AJNP@a
p:versare	n9I:.F
p:versata	<A^MHS
p:versato	<=fIAH
p:versement	_PG>5F
p:versichert	8GVC;W
p:version	CL9NHk
p:versé	:Ca=WP
p:vertrag	BNJY4]
p:vertragsbeginn	FIkHC6
p:vertragsende	:K[ZQ8
p:vertragskonto	INBLHa
p:vervaldag	W;1P[L
p:vervaldatum	M8/DaH
p:verwacht	LIDL<g
p:verwarnungsgeld	QF?CBX
p:very	&;6EYa
p:verzeker	J>cUW5
p:verzekerde	JK;MLj
p:vez	T6WM,Z
p:vi	E?YY4V
p:via	(KJDZ_
p:vice	CNGNKe
p:vidal	FJSMk5
p:viene	6>cXJE
p:vient	?Y;BfA
p:vier	QZ'=;a
p:viern	?V^BS?
p:vieux	CH8IaS
p:vigencia	;PU<<R
p:vigente	7@cE4C
p:vigueur	:KJ@i7
p:vijf	>aRJ;L
p:village	WMEM>W
p:ville	JMHN?b
p:vin	8IfI>?
p:virement	S=T9FR
p:visa	>XM?KU
p:visit	LCaFCF
p:visita	BMbC+Z
p:vo	?F?MYV
p:voir	P<?a>E
p:vol	AJ;J7p
p:voldaan	L@]I4G
p:voldoen	b<a=1=
p:volgende	9j9W6B
p:volta	Ia;K;Q
p:vom	KKCI/e
p:von	WP^):S
p:voor	DD@@aX
p:voortgezet	LIGLCb
p:vor	a>E7PO
p:vorher	.SQCaC
p:vorig	IK>DSS
p:vorst	EH?K?l
p:vorstand	[aN@>H
p:vos	"al5DF
p:voted	B?[DB_
p:votre	<OVQWO
p:voucher	n=c@/-
p:vous	6?RZKa
p:voyage	>KCJVZ
p:vragen	WHYJa?
p:vrij	<AJia9
p:vrijdag	KLELbB
p:vroeg	=GI@Dh
p:vroom	;E_K;Q
p:vu	@A1FTg
p:vuole	HK@G^J
p:vystavení	dG@G>?
p:véhicule	&E[5Ha
p:vélo	@NISAZ
p:w	3=d@;K
p:waarvan	=<KJ<g
p:wage	,?,:Zy
p:wait	];VUCD
p:walk	9E;DfH
p:wall	LNdLM>
p:war	9QW@GZ
p:ward	:IXI6^
p:warehouse	AM]I7N
p:waren	SI3?<f
p:warm	8D^D]A
p:warrant	<I^I<O
p:warranty	<GaJ:N
p:wartung	=AaL1^
p:was	JYB,QZ
p:wasn't	|JKA4#
p:wasser	ZD*GRR
p:wat	/6O5+o
p:watch	ELaNDK
p:water	c;C9%^
p:wattle	KI_MZ=
p:way	PB3W-d
p:we'd	T@j6K7
p:we'll	/Q"aSg
p:we're	T2:QK^
p:we've	O-ZI2]
p:weather	BMGN@f
p:web	?K]CCP
p:wed	KHB<TZ
p:wedd	XE]HP?
p:wednesday	-IOPQ[
p:week	=V^GQI
p:weekend	YD@DZE
p:weekly	Q>HJPQ
p:weer	:O?UEb
p:wegen	@A9^3g
p:wei	CK>LHh
p:weiter	QS=cAL
p:weitere	3?Za+U
p:weken	4Q[;d;
p:wel	=>S;XM
p:welcome	2IGCTd
p:well	5CGBFj
p:wenn	=8Y8VW
p:wensen	JL@H;h
p:went	R<4H.l
p:wer	0XkM@6
p:werden	0Y':Wb
p:were	aZGC'O
p:werkdagen	2EPC6i
p:werken	BUeA_0
p:werkt	_Y<LEA
p:weten	9=2UNa
p:what	X^9:<T
p:what's	KJQJ1j
p:whatever	WK<_OC
p:when	M3KH?^
p:whenever	GK=KGf
p:whether	BHPJ2f
p:which	^8T:1T
p:while	/BDHLb
p:whitby	>I:MEo
p:white	@CfG[6
p:who	-P>3g^
p:whole	ER*YBd
p:whom	HOCBVe
p:why	7I7@/s
p:wie	AOL:^P
p:wieder	M1ZLTE
p:wij	CWB@Na
p:wil	aDSK,R
p:will	/^ESgJ
p:willkommen	CJXJa:
p:wilt	,;PWGU
p:window	^DUC>E
p:windscreen	>K]L:Z
p:winifr	=KFMDi
p:winner	:KJNFi
p:winter	K=0R,z
p:wir	RXOJY@
p:wird	JEY6e?
p:wish	=CREKW
p:wissen	IIKIDa
p:with	9YOIeG
p:withdrawal	2D8ISi
p:withdrawn	-G>IVi
p:within	H?ICaP
p:without	Y26PNY
p:wo	4D2E^Q
p:woche	IL=MLc
p:wochen	;]G-fE
p:woensdag	9@EAT_
p:wohnbau	eGBMHC
p:wohnung	AJ8DWd
p:wollen	A]>WDL
p:won	9E;GNi
p:won't	ZHV4KI
p:word	+IUHs3
p:worden	<CYMb<
p:wordt	%UAT3t
p:work	E25=]c
p:worker	;ETJ>b
p:worth	)YYKQY
p:would	?QaYO>
p:wouter	GK<KEi
p:writ	FIM<:b
p:write	XGOV2W
p:written	VJSW/S
p:wrong	<EBFHp
p:wrote	_I[G8A
p:wunsch	<G7HQf
p:wurde	EN,+-s
p:www	EIIJ@d
p:wäre	VIY>=H
p:x	lPJ:,D
p:ximena	BIANHg
p:xx	AGVF:_
p:xxx	aJ?JAE
p:y	B:LX<d
p:ya	GNEXc@
p:year	TIwMA/
p:year's	l=TaZ"
p:yearly	^AVXN5
p:yellow	BMAFRc
p:yes	V?N<KM
p:yet	c=ZE6?
p:yildiz	GGFKBf
p:you'd	KaZQOD
p:you'll	:S.V;q
p:you're	V0eNO?
p:you've	AYhIM>
p:yourself	8FSFaN
p:yr	T@ZG8K
p:yusuf	TIdIA>
p:yıldırım	=KbIIB
p:z	'ELFOo
p:za	Y@FSMC
p:zaal	W?QHPM
p:zahlbar	XV.CBN
p:zahlen	hKF:^7
p:zahlt	<ASE_U
p:zaterdag	8=P?ZP
p:ze	&<c;3_
p:zeggen	VBE=aJ
p:zeit	LCCCGd
p:zeitraum	9BaD<R
p:zelf	gV]1N2
p:zero	cKDI9D
p:zes	FE]H1a
p:zet	;a8W:R
p:ziehen	8aZU4H
p:ziet	LMXJ8e
p:zijn	1>NV>a
p:zimmer	@LHOIh
p:zin	JN@a?R
p:zinssatz	>E]DEL
p:zit	5Wa:DD
p:zitten	GKBI9l
p:zo	>ZAB]E
p:zoal	FIFCHd
p:zona	WHNI4a
p:zonder	X9I8TX
p:zone	W:aB*G
p:zoo	[A_NG;
p:zorgverzekeraar	LLCF<_
p:zu	]0;ZZK
p:zur	U=JLUL
p:zurück	6UTEIU
p:zusammen	^a8;8C
p:zustellung	;EUI;a
p:zusätzliche	CILNNa
p:zwar	6FUCPV
p:zwei	VISKa<
p:zweite	8DZ@c;
p:zwischen	>H_C[>
p:zählerstand	AG@HaQ
p:{x}	@Id?aK
p:¤	nW=J3P
p:ª	?SDIaU
p:º	OUA>VM
p:à	hOPBU6
p:ça	D:LTSR
p:è	h5Q"^B
p:échéance	RZTR=D
p:école	EN@NGf
p:émise	:DGJF^
p:étage	MNAONa
p:était	gE4E9K
p:été	OEL,YT
p:één	<4]1TX
p:êtes	0UOZ/a
p:être	?GOIbE
p:última	aD:G_@
p:último	EFH;/h
p:účtu	ZE7G8N
p:über	L5a6<R
p:übergeben	>JXJKX
p:überweisen	C,J:4l
p:überweisung	6E[LKR
p:überwiesen	:C2<a]
p:částka	_GCG?D
p:क	fICKF;
p:ब	ZD>G?L
p:ल	ZD>G?L
p:⏎	KFU@Sh
s:! #	TZ:C_E
s:! for	jFHNI:
s:! il	IKDIBc
s:! it	OL3G:f
s:! je	GKaJa7
s:! last	PE,BXZ
s:! the	=LCM@h
s:! your	9IZLQQ
s:! {x}	HM;OIh
s:! ¤	R>MIHU
s:! ⏎	SC5DbI
s:# !	PB8GUU
s:# #	V=aMBQ
s:# .	aF]B9N
s:# :	aQG@e3
s:# ;	:HQH0f
s:# a	=4MODh
s:# aan	,YCLZ_
s:# ab	]D6D>Z
s:# abgelesen	JMALHa
s:# abonada	9AZML^
s:# abonado	;HGLKh
s:# abono	=GEOOf
s:# acconto	CAMNMa
s:# account	VX@IEK
s:# addebito	<U?IGU
s:# advance	=IKNLe
s:# after	_?;HRH
s:# ahead	CF8[TV
s:# al	=Z6A7a
s:# all	MG@I9a
s:# am	_KZB/>
s:# and	Y7IFbC
s:# ante	KA:6:g
s:# any	>H<LJg
s:# appel	]ICK@I
s:# are	e[9I;@
s:# arrive	HAELFa
s:# at	hA/@8W
s:# au	L=Y77[
s:# auf	VG3GBb
s:# auszahlung	6B8JEl
s:# avant	UE5f9>
s:# ave	UJYI;I
s:# b	R<3DYa
s:# back	MF;L7^
s:# band	JOCNOb
s:# bank	aD>K<P
s:# bar	AHFNNc
s:# be	dXME1A
s:# before	W>@XXC
s:# bei	aFaEI4
s:# being	IK]L@U
s:# besteld	CGHNGg
s:# bestellt	BKGM?k
s:# betaald	I:ZIHW
s:# betaaldatum	1aCIKY
s:# betalen	Q=]HFK
s:# bezahlt	NA4LFc
s:# bill	>?_IFQ
s:# bis	BKK5YW
s:# bitte	_D9a<=
s:# bonifico	aAKMMC
s:# book	?M]LSB
s:# both	kIKNJ6
s:# bought	AJJNJf
s:# bring	eKHLP7
s:# busines	FK9KFg
s:# by	f0LM)L
s:# c	=GOI5b
s:# call	TLBD_<
s:# canone	:_BMHP
s:# card	D.FE<p
s:# cash	qIIKW-
s:# chacun	AhEIE9
s:# charg	QLX@?N
s:# charge	n8?KH>
s:# check	OL=L?a
s:# child	cKDCT7
s:# claim	=BUKHV
s:# clas	CNKN=a
s:# clear	fLLNL;
s:# clos	)D0IXo
s:# close	SH?KL_
s:# collect	2e@L@T
s:# come	W3:C1_
s:# commenc	5FZIHP
s:# con	4>eD@T
s:# contract	bJGF=L
s:# court	@AOI;d
s:# cover	BGbLKA
s:# credit	5>eMIO
s:# cres	:F?OIo
s:# ct	:JINMj
s:# d	aKUKG;
s:# da	Z]aA8,
s:# dagteken	DKBMFi
s:# dal	Y>M?7R
s:# dalla	?g7IFC
s:# data	]7:G?W
s:# date	WV;HHR
s:# dated	1MJNJo
s:# datum	AJ?K;s
s:# days	-_cE9Q
s:# de	?N^<HQ
s:# deadline	T@@AYI
s:# deal	@JGIJa
s:# debit	Wa4E:8
s:# del	aEbD(E
s:# delinquent	hJBLK7
s:# deliver	@LLMCc
s:# deposit	JHEKAa
s:# des	XJZH8H
s:# desde	DFHMMb
s:# di	OCRC2^
s:# die	AA@GX_
s:# direct	?^IKHM
s:# dose	6EAK^N
s:# down	3IYNJa
s:# dr	XG=K^B
s:# du	<J;LGp
s:# due	bU/CJB
s:# e	9Y:IAf
s:# each	[;8J=T
s:# effective	;F8MLq
s:# el	M.HECf
s:# emitida	AKHMLc
s:# ending	3>gKID
s:# ends	HLoLB4
s:# entro	qF365B
s:# exp	AIoKE2
s:# expect	bB=K?F
s:# expir	D?[DDK
s:# expiry	=GZJGK
s:# f	QFNF<V
s:# facture	FKKNKa
s:# family	:JLNIg
s:# fecha	KU5C:d
s:# fee	PG4F:a
s:# filed	HNEOCd
s:# filing	JM;NLd
s:# final	mGaLK*
s:# finish	dJ^HC9
s:# fino	2Rj=>A
s:# first	Vb1F8A
s:# fixed	6K_MHN
s:# for	V=C=cD
s:# fr	CIEJIg
s:# free	aC9F2c
s:# from	G<AG<k
s:# ft	dDYH5:
s:# full	hH>JI@
s:# fällig	KPRI;T
s:# für	9D5H8t
s:# gas	IN@NHe
s:# geldig	LLbJKA
s:# go	Se2H6K
s:# goes	IB=MFc
s:# good	3?ZHER
s:# graag	eKLMH=
s:# guarantee	GNcNM<
s:# gültig	JHaKJC
s:# h	:HNI9c
s:# ha	aE8J?S
s:# half	LQ:D7]
s:# has	[IUJ7J
s:# hasta	RB0OL]
s:# have	NJ?J9i
s:# head	iB6G8N
s:# held	^G?L@G
s:# het	OZY>@J
s:# i	GDMJCa
s:# if	aG9FTD
s:# il	KH/?Re
s:# im	>JULWQ
s:# in	LPI<PW
s:# incasso	>GFJJa
s:# inkl	=ZDG@_
s:# installment	8DLMIj
s:# instalment	S5GKIV
s:# interest	UG7LJT
s:# ip	CILNOa
s:# is	[=RG3N
s:# iss	@LXMHO
s:# issu	CJ2NLu
s:# issue	>KFNMg
s:# ist	]=aD6>
s:# it	]:LU(R
s:# it's	iL:GDL
s:# iva	Le:C;K
s:# je	;RGMMb
s:# jeweil	aaCJF7
s:# jusqu'au	TFfC94
s:# k	CL@MHe
s:# kindly	gHIJ:B
s:# kun	HJEHa@
s:# kwh	<@lGL5
s:# kč	aHDIBC
s:# la	6X)C"}
s:# laatste	KKfJF2
s:# last	R=L@VN
s:# late	1@MNMo
s:# later	II@?Aa
s:# laufzeit	JK1IHm
s:# le	R,-QLd
s:# leave	ZL:D>S
s:# left	5AbK[B
s:# location	?I>NMi
s:# maand	7QBT<^
s:# mahnung	BBCKBd
s:# mes	5a2gY1
s:# mese	<CILKd
s:# meter	HOLOHa
s:# minimum	MLfMN9
s:# minut	GMJNIa
s:# mise	JNENLb
s:# mois	?[7IGa
s:# money	hMFK@<
s:# month	;UJ^8[
s:# mr	>NJOLf
s:# mrs	IK>NKi
s:# must	aI6B6U
s:# n	aT@FCN
s:# nd	<G@LGl
s:# need	aMFL?M
s:# net	P@@FAV
s:# netto	7A@ICo
s:# new	v?@K?0
s:# next	CLOB#h
s:# nicht	d9;KIS
s:# niet	dK<HGE
s:# no	C;H52m
s:# not	RD?E7a
s:# notice	>K4G?s
s:# o	@L=IFj
s:# off	>a"@1{
s:# office	JLDLDb
s:# og	AF9GLd
s:# op	;LVW1^
s:# open	^L8M@M
s:# or	L[NCa8
s:# order	KV@LDV
s:# our	cHGLGC
s:# out	fN-K?C
s:# p	G@^B<L
s:# pagada	mHIMM5
s:# pagato	.C?MLv
s:# pago	IcILI3
s:# paid	I>KHC^
s:# par	6_EK?V
s:# parcela	aHNOPE
s:# park	FMCNCd
s:# part	a33FAL
s:# pass	=KTMFV
s:# past	lH=NG8
s:# pay	oE4F@?
s:# payable	_3@G@K
s:# payment	FeAFAS
s:# per	IFTJ2Z
s:# period	/FjFGC
s:# periode	IL<LKg
s:# periodo	YF2JHX
s:# person	=GFL:q
s:# plan	2:MC;n
s:# policy	3I[IGQ
s:# por	a@>Q9I
s:# pour	d@GLIA
s:# premium	=D:M9k
s:# price	@L=NLd
s:# prima	EAC>8j
s:# print	EOIOGe
s:# prossimo	<aFFV:
s:# quartal	?KHNHf
s:# quarter	q?BLH4
s:# que	9HR@7k
s:# r	m2KF>;
s:# rata	c[@G=;
s:# rate	~1UED"
s:# rd	fK@NLJ
s:# reach	CI9W4i
s:# read	BNCOIh
s:# receipt	:KDMaH
s:# receiv	aE@IBM
s:# rechnung	BIHNNf
s:# rechnungsdatum	BJFLLj
s:# registration	aD^LF:
s:# return	XER@BV
s:# rise	=GCKGg
s:# road	7IaK<N
s:# row	TJ2MEg
s:# runs	@KLMHY
s:# réglé	?XVLLI
s:# s	Q=FI8a
s:# sale	JKELLa
s:# sat	;FBIJc
s:# scade	8eQKC6
s:# scadenza	V9T<AJ
s:# schedul	R0DMJ[
s:# se	]YHW.@
s:# semestre	9@9A[f
s:# sera	;d@IFK
s:# service	RJEL@a
s:# settl	bK=K>a
s:# settle	pICJA1
s:# share	bJINJC
s:# si	SYRWW0
s:# sin	8UWFAO
s:# skonto	fC?GEA
s:# so	UFBH9V
s:# special	bC:KaH
s:# st	2KJMFq
s:# start	YAaJ@A
s:# still	UKaHB7
s:# street	RF-AbP
s:# su	;BOK5l
s:# t	2FVD>b
s:# take	^M:N>M
s:# taken	Pa;LCL
s:# targa	GMDM?k
s:# tarjeta	42gMHZ
s:# tax	3V:MFk
s:# tb	=IIMNf
s:# te	JEED9^
s:# term	P=^G:K
s:# terme	ML9LKi
s:# termijn	S;GMJQ
s:# termine	aG6=g<
s:# the	aV?Q<M
s:# this	bAP90K
s:# through	0DCNKr
s:# to	_65I<]
s:# tot	WJZB3I
s:# total	[_5B:<
s:# trimestre	AY=GB]
s:# ttc	8La?8Z
s:# two	RAFMg?
s:# u	9D.aSW
s:# uhr	7H>H6v
s:# uiterlijk	pHD@<4
s:# uiterste	O:HJLW
s:# und	:QIIGa
s:# until	?FbG=H
s:# up	?KoJ?<
s:# us	RGDG<]
s:# use	9HUF7a
s:# uur	9^<F9W
s:# v	CMENFe
s:# valid	6CNFBY
s:# valuta	>IELLf
s:# van	J>2E6o
s:# vanaf	IJ8J;n
s:# vence	i%=DDJ
s:# vencimiento	iS>I>4
s:# versement	Q<CJIV
s:# versé	FKKNMa
s:# vervaldata	aHFNKC
s:# vervaldatum	Ta9@B@
s:# vi	DC<LIk
s:# visa	9:;KCq
s:# vom	GNHONa
s:# von	DL<LGb
s:# voor	]A5K;O
s:# vous	;D3S]W
s:# vóór	kIC<I7
s:# want	WHDL@R
s:# was	MK<MD_
s:# way	UG>MJ^
s:# we	k>.>MJ
s:# we'd	]KE>7S
s:# we'll	7e2EVZ
s:# week	OQ,C6a
s:# when	f<8H9K
s:# which	d=AI:K
s:# will	4XaIXK
s:# wir	gXBID5
s:# wird	+_[FDJ
s:# with	,@hEV^
s:# withdrawal	x8=JH)
s:# work	EIdMH?
s:# would	HMEL@a
s:# xx	MMGOHa
s:# y	:UfID?
s:# yard	IM9OMh
s:# year	aZJF<B
s:# you	W;LOCO
s:# your	ZDHY'U
s:# zahlbar	o'6D@9
s:# zeitraum	FMGNLc
s:# ziehen	X_JLL0
s:# zu	VGZ@>G
s:# ¤	W<HKAY
s:# º	1G=K=t
s:# à	K.N8VT
s:# è	c:5KCT
s:# échéance	K-MIG]
s:# überweisung	NHCC<a
s:% #	QWRF@J
s:% .	:DcCBF
s:% for	PKCK<Y
s:% new	>EaLLF
s:% on	RJaJED
s:% the	]KZN=C
s:% with	aNLNIB
s:% {x}	YF>IC^
s:% ¤	fNKON<
s:% ⏎	T7NG3[
s:. !	>FXEm-
s:. #	NLTC?Z
s:. .	<PfK"M
s:. :	WCQ@FQ
s:. a	7T[_Z8
s:. abonnement	FDACIe
s:. account	mJ7D<H
s:. agreement	IMeLL<
s:. all	ZK?K>T
s:. am	'U-;^T
s:. amount	b>FMIB
s:. and	MCdGK<
s:. ante	_I2[U0
s:. are	QCS?)[
s:. as	HM;M_J
s:. at	QH4EYV
s:. auf	DL0VBi
s:. avoid	5L>^>l
s:. away	GMCMFd
s:. b	IJ2HVV
s:. be	Y_.FZ8
s:. before	dC-MPF
s:. begin	7HXJ6]
s:. betrag	_aKMM7
s:. bill	EE?KHa
s:. bitte	>F/3y(
s:. bitten	_IEGV;
s:. blijft	?VcHC=
s:. book	=JNARW
s:. born	LMANNd
s:. bring	OL9KXY
s:. buchen	/fEIIE
s:. by	[9a5KA
s:. c	OH==S_
s:. call	aK:E;W
s:. can't	;IgIX1
s:. charg	?G?LLi
s:. charge	SY;H@R
s:. check	0C<KNg
s:. clos	3G+I4~
s:. collect	]Z>Ka3
s:. come	REVK4V
s:. concierto	KIGKaB
s:. could	WJCKX@
s:. cover	@KaKHG
s:. cuota	;[CMJT
s:. current	HMpMH0
s:. da	;CaD4Z
s:. dal	IHBJBf
s:. das	9:f9:M
s:. dat	gB>]@/
s:. date	^>MP"Q
s:. dated	>JINCk
s:. day	e_LI@0
s:. de	Z+K.^J
s:. del	2EaB5W
s:. dem	EC8GDm
s:. den	P=X@OX
s:. deposit	RHBKf@
s:. der	HP8:Md
s:. detail	IMLOIa
s:. di	;U>D7d
s:. die	<KT5?f
s:. do	hH+K6R
s:. dob	KIEMHe
s:. don't	P@HJBZ
s:. due	Z6:I"a
s:. e	TL4C<h
s:. eerste	S[M@RD
s:. el	^"RMa<
s:. en	j?P3(K
s:. ends	>Ee=>B
s:. entro	KL;ZX@
s:. er	gLIBJ9
s:. erste	OW1FD[
s:. est	>VF@=a
s:. este	[JE@^;
s:. exam	ZHDK1X
s:. expect	RM?I<[
s:. f	DMCMe>
s:. fait	HJ>L?i
s:. fall	HIa^=D
s:. fecha	dCBE<F
s:. fee	aKGMIB
s:. fees	?G6E:p
s:. fibre	GLGNKd
s:. final	;G@NFk
s:. first	?TDGUZ
s:. for	H=@X<b
s:. free	ACUM=_
s:. from	a>6K;S
s:. geboren	GHIMLc
s:. geld	K><=Cb
s:. get	>KGF_W
s:. good	=M>KGg
s:. got	_NUMC?
s:. h	EMDLGf
s:. haben	.FI[3b
s:. had	?F;GEn
s:. half	JKFM?j
s:. hand	DKHIEf
s:. has	8JUGdF
s:. hasta	OL>f=I
s:. have	<8Qa^G
s:. hebben	KAHJFa
s:. het	R6BXA]
s:. hold	_M;LWF
s:. huur	YZ^II5
s:. i	^=1D3U
s:. if	aC:MRG
s:. ihr	<DlG6;
s:. ihre	5KWKHX
s:. il	e0WGED
s:. importo	hGLOO9
s:. in	T^WST7
s:. instalment	=8EJHk
s:. insurer	8IdNKD
s:. is	_VG?,R
s:. ist	]5L2XK
s:. it	U>Y@a8
s:. je	B9@9dR
s:. join	ALaI>Y
s:. kan	KKRW?@
s:. keep	[AgF46
s:. kunt	KJS7MW
s:. können	FM@>U]
s:. kündigung	GKIX;X
s:. l'assemblea	IIHKf:
s:. la	.FcBKU
s:. landlord	WG=L<[
s:. las	EG?IIa
s:. last	c?W?K>
s:. le	c/AESJ
s:. les	f>9:/a
s:. let	IMTA_;
s:. like	[M?HSD
s:. link	CK=J_P
s:. los	WS>F5a
s:. mail	HJ;HAi
s:. make	TBN@/W
s:. maturity	4HgLEA
s:. may	KCN@6d
s:. me	aFY;R<
s:. meet	5EHJL_
s:. mme	=GENMg
s:. money	lLEJ=7
s:. mot	LNbOM=
s:. must	UEkLD/
s:. my	bNVJE=
s:. müssen	<a48[P
s:. need	XC']EO
s:. new	'Z^J5W
s:. next	UJKA.a
s:. nicht	HJ3W^B
s:. no	[EZQL<
s:. non	aC0WQF
s:. nos	?F9B9q
s:. not	^I+C_E
s:. nota	MNLNFa
s:. notice	8LDQ?g
s:. nuevo	FI=KGg
s:. nuovo	aJ<J?G
s:. of	k^9C<>
s:. off	hF>I:=
s:. offer	LMCLBb
s:. office	7J<H3u
s:. old	GK/LJr
s:. on	9]P[IJ
s:. one	g=mD0+
s:. ons	HF7>^]
s:. op	S6%]j9
s:. open	9D2HdI
s:. or	SM_G96
s:. order	5a?K<N
s:. other	jMFMB8
s:. out	E?5KaX
s:. owe	bNFMA@
s:. pas	EMFLEb
s:. payment	d=@AAC
s:. per	]B]B9B
s:. period	aE>KJN
s:. peux	dKCEBA
s:. policy	GIaKGD
s:. por	JB4>Ua
s:. pouvez	9JV[T2
s:. precio	:H;@Cm
s:. present	>BiICA
s:. prezzo	HL6JGj
s:. prochain	@fHNa1
s:. prossima	F[BL7_
s:. próxima	N]=DVB
s:. put	aNIHPC
s:. que	dY47a7
s:. r	<FUHBZ
s:. rate	:DTKIa
s:. read	LLINi7
s:. receiv	2LHNJl
s:. rechnung	BMNOFe
s:. recht	GIXH9a
s:. remain	aLJKFO
s:. renew	ZBB^G>
s:. runs	aHbF@:
s:. scadenza	X2UIGR
s:. scala	FL=L<i
s:. schrijven	U[GJJ:
s:. se	>[Q@=S
s:. send	HF=FXX
s:. service	3GSJ=^
s:. shall	AX@J=a
s:. share	U=AMCQ
s:. should	0H>IMk
s:. si	1@HVh?
s:. sie	UQ"TPR
s:. sign	<H7I7u
s:. sind	R^>B8O
s:. staat	T@CMDV
s:. start	VH7KXL
s:. still	XGL]6L
s:. stop	TB_OZ8
s:. studio	GKFLHb
s:. su	S5j@4L
s:. suo	BLcC^1
s:. swap	XI@JTI
s:. take	aY5E[9
s:. tax	?OBNaP
s:. tell	GNJ9kA
s:. term	GGNG>]
s:. termine	Z?5]@Q
s:. that	UePA9G
s:. the	iIAWCE
s:. them	MNdK;<
s:. this	aXS:8O
s:. time	RBU@^B
s:. tip	NLFOGb
s:. to	J<HHZP
s:. toward	/F?NWa
s:. tu	JOiEA4
s:. u	LW9Sa9
s:. unles	iLCEF<
s:. up	jJ?E5Q
s:. us	VELFb-
s:. uw	NEV@2]
s:. valid	EJ9I^Z
s:. van	ZF8C4a
s:. vanaf	NH=MDi
s:. volgende	;UEH=_
s:. votre	8MYB^F
s:. vous	Q@V;_C
s:. was	;I]K@R
s:. we	WW<OVC
s:. we'll	Ge8JVE
s:. we're	0F@L=s
s:. when	aJ=LAH
s:. who	RMaLE@
s:. wij	cJSO6D
s:. will	a@S?HN
s:. wir	JPXP8Q
s:. wit	VEaLME
s:. würden	EHLKKa
s:. y	@BXB>W
s:. year	;GKH9_
s:. you	gB<NZ@
s:. you'd	BMFdK=
s:. you're	mG:C9H
s:. you've	DN^>a:
s:. your	U?KJGV
s:. zahlen	6E[KEc
s:. zijn	KNFGBb
s:. zum	7I26_Z
s:. {x}	@R[;JO
s:. ¤	KK=5Bb
s:. à	G9Qg;B
s:. último	6YWY:E
s:. überweisen	[4BC8U
s:. übrigen	AH@HaR
s:. ⏎	=MkE.R
s:: #	LVUD<U
s:: %	OBLG>X
s:: .	.=l?8Y
s:: :	6K1J9{
s:: a	aNKA@S
s:: ab	KKEOEa
s:: am	HFeIKA
s:: and	.GbERG
s:: b	>KDMEj
s:: bill	?L<LLn
s:: bis	>@bHW@
s:: clos	EOaOK@
s:: d	BKiK@:
s:: date	SAAH2^
s:: days	XBVH=I
s:: de	L?*D#~
s:: del	2B@Y[O
s:: der	?I?JaH
s:: di	@CIIbD
s:: du	GLMM;]
s:: días	;IaI<N
s:: e	aG/E+j
s:: el	^4KXGH
s:: en	IA4E+q
s:: eur	jTBG:6
s:: euro	W8aB:@
s:: f	ENHOHf
s:: first	l?BMI<
s:: for	>LBNX]
s:: h	GKbNCB
s:: hrs	?GXIaI
s:: il	^B4>5U
s:: in	EQ*^SW
s:: is	TF@F9a
s:: j	HM=NEh
s:: la	8==DOe
s:: le	IPH=iE
s:: m	ZF1ea2
s:: month	XDDF:a
s:: n	BI=N>j
s:: of	I>O>i:
s:: office	>NFL@g
s:: on	R8ZATC
s:: op	@U0FS^
s:: p	=AZa4C
s:: pay	eKAMA?
s:: payment	M<FJJZ
s:: pays	_@IICF
s:: plus	dL]C97
s:: pm	8DXFQN
s:: premium	<J?LLf
s:: president	DNFNJc
s:: prima	_VGL6J
s:: rent	@KINCi
s:: su	BG^J:S
s:: t	?HMD=Z
s:: tax	^L9L<P
s:: the	^I<KOM
s:: to	>C[FGQ
s:: uhr	HK8L3r
s:: until	@LWHZE
s:: visit	;HWM<^
s:: vóór	gJHJ><
s:: y	>GXI9_
s:: year	GClG??
s:: you	BG>I6g
s:: your	IIcEXA
s:: {x}	mPYS>.
s:: ¤	[ZIF<F
s:: à	DI?GW[
s:: ⏎	S8YBPJ
s:; #	IHDN@a
s:; a	MM?GVV
s:; by	_LJN[=
s:; is	Qa1IZF
s:; la	OOZE?P
s:; le	:JR?[N
s:? bitte	:M9WSC
s:? by	YHRVL6
s:? dan	<J<Wa;
s:? de	6C6RQd
s:? free	GJ?IYR
s:? het	9EHYV@
s:? it	1HN9XU
s:? moet	ANCU/Z
s:? ons	=H66hJ
s:? sie	>JPTZ9
s:? the	>K8aV7
s:? us	7L>YV?
s:a !	Y^GHR<
s:a #	LQ4O2f
s:a :	(@AOa[
s:a a	>I;E9l
s:a abc	@HaLGJ
s:a agreement	ML4LMm
s:a and	V@RRBJ
s:a ante	_D:BVG
s:a at	[I9I.a
s:a before	]H0a7[
s:a by	^BQYU&
s:a dal	GGaBDF
s:a date	?KKI@_
s:a del	V>V?4P
s:a di	:A>@8l
s:a el	K>5?4i
s:a en	f9KG]<
s:a entro	kFQO<8
s:a fee	gHJB[:
s:a for	%FK;bY
s:a from	@GQN4f
s:a in	C=<[O[
s:a le	@V5GcC
s:a línea	@C?ZD_
s:a of	4<Y=rC
s:a off	^M@CZL
s:a on	2@X>F^
s:a one	ZGVS7I
s:a or	NK[ZJ@
s:a payment	dLNOO<
s:a period	]JWc6+
s:a tardar	[;0[BK
s:a tarjeta	Af<KH?
s:a term	?Mm@F5
s:a until	6LPD?a
s:a up	=GJKY[
s:a will	ZU;E6R
s:a with	UJ;HaI
s:a year	9@oE<3
s:a {x}	[>hG<6
s:a ¤	8bLL>V
s:a ⏎	&FJJEm
s:aan .	1FD@^d
s:ab {x}	6aGDg/
s:ab ¤	BH?HFd
s:ab ⏎	>EV?.]
s:abbiamo la	GJ6EHk
s:abc {x}	:FkKF8
s:abgabeart betrag	@J?MFl
s:abgebucht ⏎	5b>Fc7
s:abo zum	JNi:J=
s:abonnement renouvelle	DKaWF>
s:abono cuenta	@BCMIh
s:abono ⏎	CJCMLa
s:abrechnungszeitraum bis	FLBLKb
s:abschlag ¤	C9AMLc
s:abschläge #	cPDLH<
s:academic #	YF=JLK
s:account #	TO1J;b
s:account :	pC6HV9
s:account account	=LINFg
s:account as	6HKONl
s:account date	aKHNHB
s:account on	Y^GMK:
s:account or	[:AZCQ
s:account the	jQ2H==
s:account to	YM=HaH
s:account {x}	[/2DPa
s:account ¤	=;FKGi
s:account ⏎	QdK@,J
s:ach ¤	8JOOPi
s:achebe ⏎	JMLO>g
s:acquedotto colle	MW?LEQ
s:activity to	?MAMIe
s:add to	aIDN@G
s:addebito carta	<d?UBH
s:addebito conto	@VRGFP
s:addebito ⏎	7USA>W
s:added your	ZH=K?O
s:addres #	[JKM>N
s:addres ⏎	DKAMDd
s:adeyemi {x}	LMFNJa
s:advice ⏎	8KMONi
s:after :	AM>NaP
s:after year	<L=LBi
s:again {x}	;LEM2u
s:again ⏎	<J<K]U
s:agenda ⏎	KJGKbB
s:agm {x}	<LAJZT
s:agre the	5CDNLp
s:agreement #	=F3B?s
s:agreement :	GM:MEj
s:agreement agreement	GMCMIf
s:agreement made	GL<KIg
s:agreement on	=KZLLM
s:agreement sign	MI@NMa
s:agreement the	HNfLK=
s:agreement this	KM@MLa
s:agreement to	MOhNL9
s:agreement {x}	S=3HaM
s:agreement ⏎	VJ5H^H
s:ahead the	PK[L;K
s:al :	YF5H?_
s:al del	;<bWV8
s:al el	U[<CFK
s:al jaar	KKDIAg
s:al tardi	RB;a@I
s:al ¤	@F]IJK
s:al ⏎	;;NJ&l
s:all .	aE,=PY
s:all by	ZK5J5S
s:all ⏎	8K9MBp
s:alla entro	RITIW6
s:alle #	;LdG9N
s:alle monate	AE3G=n
s:alle ⏎	DJ:HaK
s:already ⏎	>MdC=H
s:also zum	^JaUB5
s:alumno hugo	=HJNKf
s:am #	N7LAFa
s:am .	,=H;Y]
s:am und	a@AUMF
s:am ⏎	P3k;H9
s:amount #	V?IC5S
s:amount :	@S>I*f
s:amount be	4a?GAa
s:amount by	bFEJ?G
s:amount on	>7HMDg
s:amount pay	sCJOM.
s:amount ¤	ZBTV3J
s:amount ⏎	i;FJD<
s:an .	X@GG;T
s:an by	aIXBO7
s:an on	4IREPV
s:an ¤	aK?ZG3
s:an ⏎	:CBFRf
s:ancora al	=Ia?[>
s:and #	a^JFQ?
s:and .	2?R<Na
s:and :	Lc?F0T
s:and a	;GQI;[
s:and again	CLINAi
s:and agreement	<L>NKj
s:and are	ZL_I6D
s:and at	JK^Ia?
s:and back	CM:HgJ
s:and bathroom	gLOON:
s:and be	>T@E4n
s:and before	CJHF7d
s:and by	^FgI50
s:and can	LKaG7F
s:and due	gCTK8=
s:and for	:M=^Dd
s:and have	SN;JAZ
s:and in	9K^G_>
s:and is	]JXM@>
s:and it	LD&<w6
s:and last	]XfL>/
s:and later	hLW?>0
s:and must	aM?LN=
s:and new	BJ9NFm
s:and on	HJmBf/
s:and runs	JNcMI?
s:and the	O=FV3h
s:and to	IEeC:O
s:and until	PLwG3%
s:and up	ZI-G=a
s:and work	CLCKFe
s:and you	:^NZ4W
s:and your	8@@_@e
s:and ¤	8]NRAa
s:and ⏎	X7=BbH
s:anno corso	KNeMK<
s:annual :	aD>KTJ
s:annual meet	6G=J^O
s:annual statement	HL7MGi
s:annual ¤	RaSM@/
s:annual ⏎	CFHKEf
s:annuelle #	;dHJKK
s:annuo #	Ag7LMC
s:another .	?@Ya>N
s:another by	iFJJK:
s:another on	ZE@LIQ
s:ante que	cJ=^D8
s:ante {x}	H8b:a=
s:anual ¤	6QiVA5
s:any .	LNXM]?
s:any after	1HaI:T
s:any by	SK6:g8
s:any in	SL:DPS
s:any until	TN^W@=
s:any up	bL1SKQ
s:any with	YI@LXB
s:appel fond	HNHOMa
s:appointment on	KMFFk6
s:approv #	2HALFn
s:approv ⏎	V89JXS
s:apt ⏎	EM>NGd
s:are #	]FAG8Q
s:are .	m?h;+3
s:are be	:M?HWd
s:are by	GLZJ=U
s:are days	dLFNA@
s:are for	bD1HIM
s:are from	UJ5JZN
s:are in	WZ7I@R
s:are on	N=bYOC
s:are out	MHWK@L
s:are the	7ITJTZ
s:are to	NCUK7Y
s:are until	]G2;#f
s:are up	TMTI[>
s:are with	8K;I:o
s:are your	PL[LU:
s:arrear #	dAHMI@
s:arriv {x}	5GOI8g
s:arrival ⏎	IG<:aQ
s:arrive échéance	;Ba?9R
s:art #	1TEZZK
s:as .	4b=FXS
s:as :	rB:MD=
s:as as	;^jZ;.
s:as asked	_>>ICW
s:as {x}	NL=NGf
s:ask a	HK=FaJ
s:ask the	^IEI4S
s:ask to	RLYGa.
s:asked by	DNIL?b
s:asked to	8J]EG^
s:asking to	=N@EAg
s:assessment #	aNDONC
s:assessment {x}	aKDNFL
s:at #	R>O["T
s:at %	dHNLEE
s:at .	F@:4Qb
s:at :	WFZ>N>
s:at addres	EKbDME
s:at agm	?NJNKg
s:at am	[JNK0N
s:at charge	=KFIYW
s:at corn	BNJOGc
s:at crown	INCOaB
s:at desk	FDHO1g
s:at end	ZJRR4O
s:at first	YJDM;O
s:at home	NM@MBf
s:at lane	TN<KO]
s:at latest	[H>ITE
s:at of	LM]I^9
s:at office	=K^>YE
s:at on	BAPD"d
s:at price	OI9HB_
s:at request	=G@LIj
s:at street	>L;MYP
s:at time	5N>J<l
s:at ¤	fHDMD<
s:at ⏎	fDKK/D
s:attiva {x}	@?SDCY
s:au #	JH=fT3
s:au .	0NS?]I
s:au :	VD=F]F
s:au de	<cRHGD
s:au du	;E^GCK
s:au jusqu'au	?H:G;l
s:au le	RJ^CU>
s:au tard	V>CRLO
s:au ⏎	+[6M-m
s:auf #	<WUFaA
s:auf konto	e;4BAN
s:auf ¤	gBDUM5
s:auf ⏎	>L>HDg
s:aura le	BbDJW>
s:ausgestellt :	HN:N?l
s:auto #	EBGMNd
s:auto ⏎	>B[??Q
s:automatically your	9=:LLn
s:automatically ⏎	XVHZ@?
s:autopay for	=VVLHV
s:aux handicapé	FAaC=D
s:aux ⏎	JMLN<g
s:avant {x}	IDMH5c
s:avant ⏎	Y<^H9C
s:año termina	ESX>BO
s:años ⏎	>?JG[L
s:b #	b=[F2A
s:b .	BF?JdE
s:b validity	FJEJCa
s:b {x}	DLKMAa
s:b ¤	4=nK?D
s:b ⏎	SCJI4Y
s:baby due	7HBMMc
s:back on	:][EDF
s:back the	0DXAbF
s:back you	LGbB:N
s:back your	9=MCMi
s:back {x}	9HMKR^
s:back ⏎	ME9K;g
s:bakker vervaldatum	=LMOMe
s:balance #	F/_EMX
s:balance your	aHDMAI
s:balance {x}	OAgMG>
s:balance ¤	W6UI9L
s:balance ⏎	AF/JAv
s:band ⏎	JOCNOb
s:bank .	YaXHZ3
s:bank be	U<6F^F
s:bank by	C==CZ]
s:bank on	JT?JBV
s:bank or	iE=I=C
s:bank the	7ZWNHP
s:bank your	[E>IBV
s:bank ⏎	3HZH=U
s:bar am	?GBMIg
s:basta telefonata	C>ZWBB
s:bathroom #	gLOON:
s:bay ⏎	INFOFd
s:be #	BdKJAG
s:be .	IDFH1g
s:be :	T?5LA^
s:be after	IFZI9S
s:be and	9HoF2;
s:be around	TFaNMB
s:be as	hMRND6
s:be at	aCWF&E
s:be automatically	@@5LHp
s:be back	VL8G_D
s:be by	I1U<UY
s:be for	P4D[YN
s:be from	mKDDR;
s:be in	a.==i9
s:be no	fKE=DD
s:be of	6GUIMZ
s:be on	PTGE2X
s:be online	PJIL:d
s:be our	jJ<V7=
s:be out	2_0LCf
s:be over	SI;L^N
s:be the	NC7:]T
s:be through	cE8JFD
s:be to	QbA5WE
s:be until	aFV5X:
s:be us	RH5].T
s:be with	E@OVXO
s:be within	dN?MZ5
s:be you	.IOFDk
s:be your	3@JF1q
s:be ¤	D^?J^F
s:be ⏎	0WVLHb
s:bedrag #	@]7FDV
s:bedrag vóór	EHGHGa
s:bedrag ¤	SIaLK>
s:been .	89b;-U
s:been at	_NTH>D
s:been by	PFH]7S
s:been for	MEeGRD
s:been on	bHHLAE
s:been since	AHaIAJ
s:been to	7G@GWd
s:before .	J5<A:j
s:before close	PL>^S=
s:before ends	COcAFG
s:before whether	GMbLMA
s:before ⏎	LDVI>U
s:begin :	@L5LiC
s:begin {x}	=IUDTP
s:begin ⏎	KMjM>:
s:beginn #	DLdM=?
s:beginn {x}	UD6C9i
s:beginn ⏎	=CiJ=8
s:behandlungen {x}	HKJOOa
s:bei am	a@XJ=?
s:bei bis	]D4APN
s:being .	3KED[^
s:beitrag #	P8@XH]
s:beitrag den	aKINLC
s:beitrag ¤	IZ@THN
s:beitragsrechnung kraftfahrtversicherung	dDDJDC
s:benefit #	7GGMGl
s:berth #	aG9M@O
s:beste ⏎	6:>BhG
s:betaalt twee	gJHJ><
s:betal op	T^9KGD
s:betalen #	]SBEW>
s:betalen drie	aHFNKC
s:betalen {x}	T:GI6Y
s:betalen ⏎	nAEL=<
s:betrag #	X>:H?Q
s:betrag erhalten	E@RLK[
s:betrag eur	^VJLK7
s:betrag ihrem	=ZMNMP
s:betrag spätesten	bGFG@B
s:betrag zum	aGFJBH
s:betrag ¤	7kAB?S
s:betrag ⏎	X<GLCN
s:between and	HECIEe
s:bezahlt {x}	^ZMKC>
s:bezahlt ⏎	5>7EdN
s:bien votre	DK=JIg
s:bij .	D?DFaF
s:bill #	c::IMD
s:bill :	LF*I?q
s:bill for	ENBOMe
s:bill is	aLNOLD
s:bill rs	bMGKGB
s:bill the	aY;LID
s:bill your	g66IXC
s:bill {x}	a8YG7H
s:bill ¤	eCAIDE
s:bill ⏎	0H4DTq
s:birth {x}	HM;NDm
s:birth ⏎	INDOJc
s:bis #	aB?@5U
s:bis .	*^YDVD
s:bis mit	cLBJDN
s:bis uhr	4G/DbL
s:bis {x}	Q5[=KI
s:bis ⏎	IZMQ9T
s:bitte bis	VL?TDZ
s:bitte sie	R;7.nF
s:bitte zum	UF8Ta9
s:bitte {x}	UG@Y<W
s:blijft tot	DJIHBc
s:bloccato al	AS9HBe
s:boiler on	Z?FMML
s:boiler {x}	@LEMaF
s:boleta ⏎	eB9ICK
s:bolletta .	FMBOMg
s:bond #	;GVMaT
s:bond on	:H]FUH
s:bond ¤	CMJMFa
s:book #	6JYKIX
s:book :	CNEOJf
s:book midnight	GMBNBd
s:book on	KIRD7V
s:book the	^KCL5X
s:book {x}	TB1KSV
s:book ⏎	[D7Id=
s:born {x}	HM@M?k
s:born ⏎	?G5JYX
s:bought {x}	HOAMIb
s:bought ⏎	XEgG<8
s:brandt .	DLMOMa
s:bring account	mNBLF3
s:bring on	;KFM[R
s:brut net	0BLLHq
s:buchen ab	5jHKK:
s:buchen am	UYCHK6
s:buchen betrag	@]OOOF
s:bus ⏎	@MXJCN
s:buy get	NOBONa
s:by #	TD7H<Z
s:by .	5DX=Lc
s:by :	RI;G:a
s:by ;	SKDN5a
s:by am	4IRHe?
s:by and	hE9FV>
s:by bank	HD;G<i
s:by before	PHCL;Z
s:by board	=M?M8k
s:by by	nMFJ@5
s:by company	CNKNNa
s:by debit	%aNH9Y
s:by in	[IJM@L
s:by of	VI2GDY
s:by on	:^F<3n
s:by or	T=@FIW
s:by please	;GBMSa
s:by pm	WG0[[<
s:by the	gNJMB9
s:by transfer	6IFMDk
s:by until	MMSD;W
s:by your	<IX>XQ
s:by {x}	S>AEGZ
s:by ¤	y9?J@.
s:by ⏎	[3<?FY
s:c #	dL?F2G
s:c date	HOIOKa
s:c period	JOCNOa
s:c your	JGNNe3
s:c ⏎	BG=LaQ
s:ca #	@DSB9_
s:cad :	CIKMNa
s:cada mese	=9NC=d
s:caduff .	MLDMMa
s:call .	AIEJBe
s:call by	2LFQWW
s:came on	-JCLCw
s:can be	3IS@RT
s:can from	?ODNFi
s:can get	aJFI<N
s:can have	WNIGX9
s:can it	nDK8EB
s:can on	4ITCYQ
s:can seen	DMFLBc
s:can the	JISa)V
s:can used	.G]E5X
s:can without	;L<]V[
s:can your	_E<L=R
s:can't it	HNF9]T
s:cancele del	FM<bGC
s:canone ¤	D_7LNN
s:card #	HMXF:W
s:card .	b;aA=8
s:card :	:UdKJ3
s:card be	_YOLJ6
s:card file	Xd;HI1
s:card on	bE9JGS
s:card paid	?LKLDa
s:card the	Q:VH?T
s:card to	LH]K;S
s:card you	H=cF@M
s:card your	9E_JFK
s:card {x}	@QSQ4T
s:card ⏎	7J^LCa
s:cargo saldo	ADBLKf
s:cargo tarjeta	7SX]@D
s:carol candlelight	CLCG=g
s:carrera k	aKBLKF
s:casa ⏎	KL@KIc
s:cash card	KI>J>a
s:ce dica	>J2QaG
s:ce ⏎	EL8HBl
s:certificate #	>K]H8L
s:certificate valid	MNaNJB
s:certificate your	FLlLG3
s:certify the	?JWMGZ
s:cette avant	cLGJH@
s:cette pour	aNNMMC
s:chang term	EM@MJf
s:chang the	9K6KbN
s:change #	8HEM7l
s:charg #	Fk<_8+
s:charg .	>JNONd
s:charg :	.b?K?Z
s:charg the	/P=VGk
s:charg your	3ZTH@Q
s:charg {x}	ZD<LIU
s:charg ⏎	c83GYJ
s:charge #	VR;RAN
s:charge .	CG@IDd
s:charge automatically	bCKMKC
s:charge half	CKNNNa
s:charge pay	jMPPP8
s:charge the	eF=J^7
s:charge to	:EVTXE
s:charge {x}	JI?MIe
s:charge ¤	fV5BB>
s:charge ⏎	PIBICa
s:che il	C_]GD?
s:check :	FGaK=F
s:check be	8KBEDj
s:check is	;D0Iab
s:check on	9_9OGV
s:check out	VEUJ>L
s:check room	@HAM;h
s:check the	XMHJ4Y
s:check {x}	bD1H9e
s:check ⏎	5AeKL5
s:cheque .	BNINLc
s:chf #	K:SH@Z
s:chf each	bMOOO>
s:chf ⏎	haF207
s:chiusa {x}	>NBNIg
s:chiuso {x}	JLEMIa
s:chiusura :	GLENGb
s:christma lesson	KOIOGa
s:ci entro	5I9UUT
s:ciao !	XN@I@_
s:ciao ⏎	<EcDBD
s:cimitero alle	HM@MDd
s:claim #	5@PJ;a
s:claim the	;KEG@h
s:claim {x}	HCFO@e
s:claim ⏎	6IJN@m
s:clear by	uJ@F;/
s:clear {x}	7LAOHn
s:client #	[L?MIL
s:cliente #	JNHONa
s:cliente ⏎	4HEFEo
s:clos #	RJLK3d
s:clos :	<M3H_O
s:clos book	wJ8K<(
s:clos for	UFBMa9
s:clos on	5GSNJY
s:clos the	aL=M>M
s:clos to	JODNHb
s:clos {x}	6J0JWw
s:close account	5BTi6G
s:close busines	VFQF@N
s:cm ⏎	MN<OJe
s:co #	XCZI@F
s:co ⏎	HNHNKb
s:code #	2F>C0t
s:collect #	Na@JI>
s:collect by	=TDK[Q
s:collect on	]WJMG<
s:com #	aL8L7P
s:come .	LMDLCe
s:come a	;JYKaD
s:come an	>IQJDV
s:come by	aCEJ9R
s:come for	dE?@^<
s:come it	MKSKa@
s:come its	5EdF9H
s:come of	Sa;NIB
s:come on	O1LG1Z
s:come the	LEfA.K
s:come to	UMaL<H
s:come your	[a6F>G
s:come {x}	BF:GVa
s:comme :	DBENHc
s:comme nous	=;MLIg
s:commenc {x}	DKoNL1
s:commencement ⏎	CKbEDA
s:committee on	XL@M>Q
s:como el	UUC^F=
s:como tarde	P9O[8K
s:compte #	;C;IFo
s:con #	]B@H?S
s:con .	<N5BU]
s:con :	ZIY@<K
s:con días	AFSP8^
s:con el	6JSKG]
s:con es	FFPBh9
s:con il	=]RJIM
s:concepto abono	ADBLKf
s:confirm the	>NKNFb
s:consegna :	KKFMBc
s:conto il	<9CC@p
s:conto ⏎	?=]MJ[
s:contract #	4BUCGS
s:contract .	IMMMEa
s:contract date	=I^GIF
s:contract on	JKI>H]
s:contract the	SM>NM_
s:contract tot	LNjCL3
s:contract your	@NhNL9
s:contract {x}	>KG^FP
s:contract ¤	hE9]E8
s:contrat #	TDA@?g
s:contrat le	EG0HIq
s:contrat n	BL/KKt
s:contrato el	WHF>:^
s:contratto #	CK@X?a
s:contratto il	EHBCDg
s:contribution #	^_FMF4
s:contribution ¤	RA>MKV
s:copia cortesia	BMEOKf
s:copy the	BNDNDa
s:copy your	<NQMbC
s:corso {x}	;FeA7G
s:cost #	U<EX8R
s:cost .	]@DL[A
s:cotisation #	iaHLM)
s:cotisation ⏎	YI7MLb
s:could be	FMCNIb
s:could have	AMHK<e
s:council #	mHDNN8
s:council ⏎	aI@MIL
s:cour le	CGjF;@
s:course on	>M=MDj
s:court ⏎	>HKK=c
s:cover :	GHWF@O
s:cover out	BMCEXa
s:cover stop	>MHMNa
s:cover the	fKWFE8
s:cover to	8FcDY?
s:cover until	GN@LMa
s:cover your	:KZLHO
s:cover {x}	=J?^=d
s:credit #	KB;KFc
s:credit your	8EEMGk
s:credit ¤	?D^MKX
s:crouch mrs	KLANLb
s:crown on	JNBNaC
s:cs date	BMGNKd
s:cs ⏎	DMGMBf
s:cualquier colaboradora	?KKKGa
s:cuenta #	0g@JIS
s:cuenta desde	ILEILc
s:cuenta la	_[GKA<
s:cuota #	LfKRDB
s:cuota :	QV6ILX
s:cuota de	[1>XGR
s:cuota limpieza	N_GGE;
s:cuota ¤	5>WSKc
s:current :	@HWLMV
s:customer #	[L]MB@
s:customer .	^M>OKJ
s:customer :	GM=LKh
s:cut on	AM>MJg
s:d #	FLNM:c
s:d .	aGOIF>
s:d b	CL+MEw
s:d pringle	LMANNc
s:d ⏎	4DPI@b
s:d'ici {x}	JKZL=W
s:da #	^P^@8,
s:da .	U?aKa-
s:da entro	?2]>e@
s:da il	;a;J=V
s:da per	e8?]W7
s:da ⏎	>H7;Ck
s:dag ⏎	>JRB[I
s:dal al	M;RIaH
s:dal ⏎	/7f<3K
s:dan de	=Co@=5
s:dan uw	;GWS-V
s:dan vóór	>M>If9
s:dank ihre	UIABe;
s:dann bis	8KX]O5
s:dare ⏎	HJILJa
s:das #	SP/=7W
s:das .	7]<FWO
s:das am	>[aD=G
s:das an	KHDJLb
s:das bis	VH2h6=
s:das endet	HInMI2
s:das für	=_?H_>
s:das ist	=ISHQ[
s:das von	0CFKCr
s:das wird	9A>F@p
s:dat op	UY<Z>D
s:data descrizione	GGIKHb
s:data scadenza	2WdHFB
s:data {x}	K<OH^C
s:data ⏎	@HDL?i
s:date #	:>]H7V
s:date .	WJ:LJP
s:date :	H?aA&T
s:date amount	3HKMMn
s:date birth	GM@MHq
s:date charg	DCNMNa
s:date commencement	DM2NIp
s:date date	S83E3V
s:date de	cD:_J8
s:date description	BMMNMb
s:date detail	=FHMJl
s:date due	a>?G?D
s:date expiry	8HlHG8
s:date fine	bNFNEB
s:date garage	bHMOH@
s:date inspection	MODOMa
s:date issue	aD7GAW
s:date maturity	8LYLGP
s:date on	>KEMFl
s:date opération	EEIKHe
s:date paid	gMDM;B
s:date payment	b48H?H
s:date prélèvement	?dJLL>
s:date registration	AM2MLs
s:date service	FLBNLl
s:date the	SJ<aY>
s:date this	>GfBAB
s:date time	?NHN=m
s:date to	9M@NGk
s:date your	5H>I4u
s:date {x}	a=^?5A
s:date ⏎	aVQEI<
s:dated .	RL<MCd
s:dated amount	2LNONn
s:dated of	JNCMMd
s:datum :	VE;E9S
s:datum ⏎	TCaC5J
s:day .	7I4F:s
s:day :	?L4MCp
s:day day	DIJL;k
s:day payment	FHAMBa
s:day the	b?DB*U
s:day us	8JVFKV
s:day {x}	6F<MS_
s:day ⏎	CDJE?d
s:days #	:L[OKV
s:days .	@Haa:H
s:days grace	cKGIH6
s:days pay	]LGLa2
s:days the	BKZL6W
s:days your	IM@aZG
s:days {x}	aG/I8P
s:de #	XC?5_L
s:de %	XL:MJZ
s:de .	a7??WO
s:de ?	?GTGOU
s:de a	:?P@?l
s:de avant	OJ-RHW
s:de begint	EH>J_H
s:de compte	:l?KH6
s:de comunidad	_UFH?C
s:de con	BH?KGf
s:de cuenta	<]BG[I
s:de de	,TNIcN
s:de del	_>NJ:H
s:de du	?D3C8t
s:de el	+:Z=YK
s:de en	FMfa(B
s:de est	7CWEaM
s:de facture	FLFNMc
s:de h	GKFL?g
s:de is	1<GD_U
s:de jusqu'au	4?3[m5
s:de komt	]C9IQI
s:de la	LOD=XU
s:de le	a:JKIM
s:de les	;FaHZ?
s:de ley	FH:FBl
s:de met	BC5?a^
s:de mois	?BfR:B
s:de montant	AaNMNC
s:de n	4DO@5e
s:de niet	XG^>=E
s:de op	aL6:YK
s:de part	X?J^Z4
s:de por	6S8F>e
s:de que	3<L?<e
s:de se	4fI?VD
s:de van	DQE7O^
s:de voor	NTG>TT
s:de votre	TL?EWR
s:de vóór	_@^RP-
s:de wordt	1[R<7U
s:de y	;O-EQg
s:de {x}	S0U>AN
s:de ¤	VU;K)R
s:de à	[@1E:c
s:de émis	INIOLa
s:de ⏎	;8:HPj
s:deal on	DKaMME
s:dear of	<L[M=[
s:dear the	=M>KEe
s:dear your	6IkLG=
s:dear ⏎	WF9HM]
s:debit #	GdLNK=
s:debit next	;fXa:3
s:debit the	WfBLG1
s:debit we	/[LNKZ
s:debit your	@jDKD:
s:debit ⏎	)o[I:7
s:december #	GHKKAb
s:december ⏎	<HZJ@Z
s:decorrenza {x}	;IiKE?
s:decorrenza ⏎	>F]HAU
s:deduct your	WlENI1
s:dei ⏎	@IAJ^M
s:del #	f<IG8L
s:del .	(8U;]P
s:del :	a6XTH?
s:del al	WAH@IW
s:del ante	aGbAa-
s:del di	XKZM?J
s:del hasta	FOoID2
s:del il	TE[J3H
s:del trimestre	a><E_;
s:del y	YA/@UV
s:del {x}	GFWE@X
s:del è	AMUI@V
s:delen ⏎	mEHJ>5
s:delivery #	@KGNLd
s:della .	BCU@;_
s:dem am	TQ1H4a
s:den #	UDbEB=
s:den .	LHBE<f
s:den am	9a;Y6P
s:den bis	IAOZc3
s:den für	X@]FV;
s:den geht	GK>IFe
s:den ihrer	HM@IMd
s:den vom	aJHNLD
s:den {x}	Y?HMLP
s:den ⏎	_A]LG;
s:dental ⏎	3RYFC_
s:deposit #	d@EIT@
s:deposit :	PJ3H<d
s:deposit the	aM@IAI
s:deposit {x}	<NEK]W
s:deposit ¤	X=<H9R
s:der #	=LA<T_
s:der .	<TS:,]
s:der :	?BYEbD
s:der am	SYA9d;
s:der auf	hCaFD3
s:der bis	YAF8%f
s:der für	NSK?;Y
s:der ist	eAIBIC
s:der kommt	=@9HEe
s:der läuft	EIfA=I
s:der muss	RE?BXL
s:der nicht	_B>ILI
s:der vom	=@OF]M
s:der von	aVR7AB
s:der wird	.eHLHB
s:der wurde	8FN>6d
s:der {x}	=G?^b?
s:der ⏎	W@7YUR
s:derrama #	Yd6LE3
s:derrama el	jDJHH6
s:des #	YD1AFW
s:des .	ELZH_<
s:des :	:EWHYI
s:des de	IHCI6e
s:des du	GISL@W
s:des et	=I>I;p
s:des le	<J>VaE
s:des vallé	HKGMJa
s:des ⏎	0A;BaR
s:description ins	ANMONa
s:descrizione avere	GGIKHb
s:desde #	_KZF:F
s:desde {x}	W:SA2Y
s:desde ⏎	AB[;AL
s:detail credit	CIIOJe
s:detail in	BIGM>j
s:detail ⏎	EL@MFh
s:devi #	EMGNJa
s:devuelto recibo	HFHNMc
s:deze is	EI6]>d
s:di #	EP"<aW
s:di .	2PGX2k
s:di :	2Ha>@f
s:di al	MB@HTV
s:di anni	KLfMI;
s:di del	AH[J?M
s:di entro	eC1]=C
s:di euro	a<;F7J
s:di il	@G[J;V
s:di in	QIaL;E
s:di mesi	BEW;>[
s:di n	IN?OMe
s:di ¤	aUAGE?
s:di è	BH@J^L
s:di ⏎	6>@G5l
s:dicembre #	b@/LLT
s:die #	P44C:j
s:die .	BF]Aa;
s:die :	^<CG8U
s:die am	>F4;]Z
s:die beträge	@@HNFe
s:die bis	jG3VG:
s:die den	<_9ICS
s:die der	:GCL;o
s:die für	UYY;R;
s:die gilt	<FaB:J
s:die haben	BIEJCb
s:die halbzeit	GMFJaB
s:die ist	UBaBLB
s:die op	9DEJBl
s:die rate	^aIMG7
s:die sind	UK?HFY
s:die termine	GMFJaB
s:die vom	HL>LGj
s:die von	?][=BR
s:die wird	YH7I?^
s:die ¤	SeCEA>
s:diese bis	XL9?cA
s:direct .	@U>J=^
s:direct of	3PFMLh
s:direct on	4aDHWR
s:disdetta il	II=XG^
s:disregard reminder	BMNOIa
s:dit uiterlijk	fLJBF@
s:dividend #	=MLNH_
s:do #	r?4G,1
s:do .	GU:GO^
s:do before	WL9>a3
s:do by	ZL=VN;
s:do have	6M=GCk
s:do want	KNab>>
s:do ⏎	WIBK>a
s:dob ⏎	=BLI7i
s:doc .	ENHOLa
s:document :	BL;I^W
s:doit parvenir	BI:[MU
s:domain invoice	gENLO;
s:domiciliër op	aO>EDP
s:don't card	bCKMKC
s:don't it	9K_V6T
s:don't the	CK4:gV
s:don't to	=F8c7f
s:done due	2E_GDI
s:door #	9IBH:l
s:door ⏎	@YQLAP
s:dossier #	3KFIAp
s:down the	fGLL[4
s:dr .	;JBM9q
s:draw on	9JAMYW
s:drei zu	dGKNG@
s:drie op	CF^H9O
s:drie ¤	hADMI;
s:drop your	?HaKEM
s:du #	7D/I?{
s:du .	6XC?Ac
s:du :	0NXX+U
s:du au	FLOG4d
s:du de	RFKZ[@
s:du soit	jJVGC:
s:du {x}	GKBJ7q
s:du ⏎	>2q7R7
s:due #	bE7GLD
s:due .	T72GZM
s:due :	_8@Dj,
s:due amount	m=JLH8
s:due be	@H2K7q
s:due flat	bHMOH@
s:due of	/JBK?t
s:due paid	?NOOOb
s:due renewal	@?Y@BP
s:due the	WAXFX?
s:due you	;?:I7o
s:due your	:=;KPh
s:due {x}	14AE]m
s:due ¤	/j8J1g
s:due ⏎	a6)ERI
s:dura el	CM]F@N
s:duración el	B:XHCR
s:durata #	=GpEE2
s:durata il	NMaLJB
s:débit ⏎	HMKN>h
s:délivré {x}	FKeKF=
s:día pago	bJJLN>
s:días .	EG:M=k
s:días el	?JVJ>Z
s:dû #	@EEACf
s:dû ¤	n:;LL3
s:e #	[h)<3>
s:e .	P=GX-Y
s:e by	gMAJZ1
s:e il	5:SCYU
s:e {x}	SI>LAV
s:e ⏎	?=BHUW
s:each .	[AR[<C
s:each by	bMOOO>
s:each these	r??NK3
s:each ⏎	]V@KDF
s:ee ee	=K@I?g
s:een .	R9W:VJ
s:een op	DER]>N
s:een van	>DNTE_
s:eerste :	.MCFUe
s:effective :	6IKIDa
s:effective ⏎	GHhC@;
s:ein .	8JV[;W
s:ein am	@aULLD
s:ein jahr	U><WDV
s:ein von	]<GFJU
s:ein wir	3AL>Ek
s:ein ⏎	AHSI8a
s:eine von	Q<aADU
s:einer von	;I[UE:
s:eingang kündigung	ON@INb
s:el #	X^:E[@
s:el .	YLBJb?
s:el a	VC8P/f
s:el ante	fE75EH
s:el cierra	:HLG6h
s:el con	<T6Al:
s:el de	?9N14p
s:el del	QI4@Oa
s:el el	.iG3TL
s:el en	S9=>^J
s:el es	a@RB^3
s:el hasta	^K19?X
s:el no	]G9JRL
s:el para	]F-Y5Y
s:el que	aE0?4U
s:el recibo	@dCFDA
s:el se	=OS=2a
s:el sr	aILLL@
s:el vence	EIdKJ>
s:el y	OXO8EO
s:el {x}	[]OO2D
s:el ⏎	B6E1Pd
s:emessa scaduta	=LKONe
s:employee :	KNDONa
s:en .	D>R:aK
s:en :	HNa>n/
s:en a	PA052s
s:en ante	2JT[aA
s:en app	[E7d4G
s:en cuenta	WY;P"Q
s:en del	BK;MIl
s:en du	HMFONa
s:en el	3R<EP_
s:en entidad	?KKKGa
s:en fois	hK=F:?
s:en hasta	,EVSOQ
s:en junta	=HAIaK
s:en jusqu'au	:F_43a
s:en le	D<ET2e
s:en o	QEQd5D
s:en op	@?ZHWJ
s:en pago	UaGMI=
s:en tv	BDcI@D
s:en {x}	::IaI]
s:en ¤	/X:Y]P
s:en ⏎	QABD1i
s:end :	=IUGIQ
s:end contract	TNRaH2
s:end the	WG:_;V
s:end {x}	7KkRC8
s:end ⏎	_EaC::
s:endet am	[DOE:M
s:ending #	<g<HKE
s:ending on	ZT4LGH
s:ending ⏎	QbWKA7
s:ends #	9LiI<>
s:ends the	Q7VJBQ
s:ends {x}	aA7Q?V
s:ends ⏎	a;[XA>
s:entidad .	?KKKGa
s:entre #	X>:JQR
s:entre {x}	;:;IUa
s:entro #	aIIa@>
s:entro giorni	NG:H8h
s:entro {x}	bJ&8OQ
s:er #	YW[KK<
s:er bis	SJ8P=]
s:er fällig	f8HLHB
s:er op	AAeMDB
s:erteilen wir	EHLKKa
s:erteilt bitte	h>IIC<
s:es #	[FIX@I
s:es .	<GY9L[
s:es am	CEW[?A
s:es bis	<FCWSV
s:es hasta	EL^=BP
s:es zu	aNOPPA
s:es {x}	UD8D]N
s:escrito el	GJ8T^I
s:est #	aITNK=
s:est .	>>6:/u
s:est au	EK8K9m
s:est en	9]ENFa
s:est jusqu'au	8:l1JF
s:est le	J@/HV^
s:est pour	PGlBDF
s:esta .	ED>JSY
s:estimada :	V?VEY?
s:estimado :	4LMGIl
s:estimat ⏎	lFOOM6
s:está para	DKX>FY
s:et #	EaDK]>
s:et d'œuvre	@EmF:3
s:et la	]DDAa;
s:et ⏎	EMBNIe
s:eur .	bYEJA;
s:eur am	@?BLFi
s:eur by	gJCMEE
s:eur due	aKMOD>
s:eur fällig	SZ>NG<
s:eur ⏎	iO8E:<
s:euro #	YYCK@F
s:euro .	UA0=6h
s:euro il	<HaNIP
s:euro meno	6W9]YG
s:euro ⏎	d296QP
s:even of	:JX[T5
s:every .	=L:a<^
s:example :	DA=?8o
s:exces #	CF=KLb
s:exercis to	;H=KbM
s:exigible montant	fKLLM:
s:expir .	aL>?RJ
s:expir the	9MkMK;
s:expir ⏎	CE[I>Q
s:expiration :	@GNIEV
s:expiry :	@HaIFI
s:expiry next	UC>JEQ
s:f #	;9TG@d
s:f ⏎	?JRMIY
s:factura #	/A:JGu
s:factura ⏎	[FFM9W
s:facture #	cD9KFN
s:facture du	GLLONa
s:facture le	GJJMEd
s:facture {x}	H@=IBk
s:facture échéance	l?6LI<
s:facture ⏎	aH<NKM
s:factuur #	O98KG_
s:faire virement	aMFHIA
s:faktura datum	'JFHCz
s:faktura ⏎	i@ELG:
s:fall be	hNWMJ4
s:fall on	eEVG<9
s:fall the	?N;NIo
s:familie #	?J]LIK
s:familie ⏎	7G2G.~
s:family ⏎	YA?G,V
s:fase {x}	FMFNHd
s:fattura #	K@<IHk
s:fattura del	SF7LG[
s:fattura il	:KGKGm
s:fattura scadenza	l:6G>9
s:fatura :	eC5G<@
s:fecha :	VKDL?X
s:fecha cargo	XJ>H>P
s:fecha compra	:IaJ?L
s:fecha de	U@[BFI
s:fecha emisión	]E;LCT
s:fecha nacimiento	INENHe
s:fecha vencimiento	RDbK?7
s:fecha ⏎	U@ZH=D
s:fee #	BWPC0]
s:fee .	aD<JIM
s:fee be	aF=J[=
s:fee of	iFEMI9
s:fee the	<a;IDR
s:fee you	BEEEAg
s:fee ¤	R?WKFO
s:fee ⏎	[:5C9V
s:fees #	ZbCJE-
s:fees the	B_8D=O
s:fell on	NM@LJ[
s:ferien es	GK>IFe
s:fermé {x}	MM<NKg
s:festgesetzt ¤	tDJMJ,
s:fibra #	9X]KKE
s:file #	XZ@K8K
s:fill the	DNIMd<
s:fin :	8G1K>q
s:fin validité	ILhLK7
s:final for	fH@JY4
s:final is	[]ZOF0
s:final on	V@=NEV
s:final ⏎	AHFLEg
s:fine #	MG<HAX
s:fine .	WM8MJb
s:fine ;	aOKOJF
s:fine paid	hNJON9
s:fine rs	iMDNE9
s:finish friday	cJXHH<
s:finish {x}	aa6MGF
s:fino {x}	GV<PC]
s:first #	^a9LH=
s:first :	i;BI5E
s:first at	MY:L4U
s:first certificate	ELaL>G
s:first due	J<NOJZ
s:first each	a<DNOR
s:first is	GK?N@e
s:first of	V:TI<P
s:first on	^UFG5M
s:first {x}	ZQP?*L
s:first ¤	a6IMIM
s:fit ¤	gLOON:
s:five .	QGhJA5
s:fix up	eO?L?@
s:fixed #	=NfOJ?
s:fixed ⏎	OM_Na;
s:flat #	EM7MFm
s:flat total	bHMOH@
s:flight #	FKDM<k
s:follow ⏎	qDKNK1
s:for #	E3aYDP
s:for .	L>P<ZO
s:for :	aPIW]4
s:for ?	CJ<i7H
s:for and	d@=CRE
s:for book	WI]Kh5
s:for by	CU,8Fe
s:for callum	<J@MFj
s:for days	@HFI7g
s:for file	HNLM=^
s:for first	NJ7JYS
s:for fixed	JMkBF7
s:for flat	WI]KW7
s:for fridge	ELUJ_?
s:for from	FKOM>Y
s:for full	LJ;Lf6
s:for half	dIBLA?
s:for house	:IRMHX
s:for in	dLDNd1
s:for is	aAOEV>
s:for late	VNbEC@
s:for month	=7_T,Z
s:for new	-DQBaR
s:for next	3]?]<Z
s:for of	aHNL8D
s:for on	^QB<QL
s:for payment	KCQK>Z
s:for period	9INIA^
s:for price	@L3KCp
s:for quarter	YJ?JEP
s:for review	KN<Ef1
s:for runs	bHCMBF
s:for school	XMmLE/
s:for season	;Ia]X5
s:for service	CM8MVZ
s:for so	:?=K=p
s:for spring	]DEKd7
s:for tax	8MB>Zh
s:for the	WI-JaO
s:for to	RB/DR]
s:for two	EHHM;b
s:for up	FGJD8a
s:for us	KKGMDa
s:for week	aJ^J8<
s:for who	2K?I<p
s:for winter	@M=NEh
s:for year	<:ZaHR
s:for {x}	2C+HQf
s:for ¤	T?;B<X
s:for ⏎	W8/UKY
s:force to	EMiKC9
s:form #	>L8KXl
s:form by	TH@YIL
s:form the	;MGETT
s:four :	=LCOKf
s:fr #	H^)?YO
s:fr tn	MLcLJ?
s:frai #	1I?JDr
s:frau .	;CRH5_
s:frau caduff	MLDMMa
s:frau ⏎	3WV>5Y
s:free charge	@FZFTI
s:free for	JMKOCe
s:free is	4Y^N?C
s:free of	/YdEAC
s:free on	DIRM5X
s:free until	=F[4[B
s:free with	7=JK;d
s:free ⏎	CK-KVf
s:fri mon	GIIM6k
s:friday .	9JBNAk
s:friday monday	@MGMDj
s:friday ⏎	hJEMKF
s:friend the	9@[KDN
s:from #	@N^@>O
s:from .	hBK:=I
s:from :	[8aD4H
s:from account	aQ<IFA
s:from am	7K?MFh
s:from and	DJ]J?N
s:from bank	Af<QFC
s:from card	aN1FEH
s:from on	m<*=2C
s:from pm	CK>MO^
s:from so	aDWMEB
s:from through	;KSICV
s:from to	EAaDXE
s:from until	0HKDUY
s:from {x}	:K?K3w
s:from ⏎	a=gAE8
s:fue el	S><F?f
s:full #	OMGL=[
s:full by	M=GM[Y
s:full must	oNFIG5
s:full {x}	>JCMaP
s:full ⏎	8GeLCG
s:fund #	a@CLDC
s:fällig :	NYU@%I
s:fällig am	?@EM=m
s:fällig {x}	V4AIF[
s:fälligkeit {x}	U>@KBO
s:fälligkeiten ⏎	dhAL@'
s:für #	EdOVOC
s:für :	c:DK=H
s:für bis	KY=EST
s:für jahr	i<LEJ<
s:für nächste	JH;HGj
s:g #	>I^KHJ
s:gaat op	Ca4A@^
s:galette rois	;HBIWW
s:garage ⏎	bHMOH@
s:gas #	?_THJA
s:gas {x}	IM@MQU
s:gas ⏎	HKGMDf
s:geb {x}	@BIJ<k
s:geboren {x}	KMFN=d
s:geboren ⏎	JK=NLh
s:gebühr ¤	a<IYFN
s:geen .	9J^A@Y
s:geen op	[?:D2^
s:geht am	GK>IFe
s:gekündigt .	@D[F;O
s:geld bis	uI99@+
s:geldig en	JN>IId
s:geldig m	HKJ?HX
s:geldig {x}	LKlJH7
s:gemeente ⏎	BJQL=]
s:general on	CMINGf
s:general ⏎	HKLM;h
s:gesamt ¤	bTILK1
s:gesamtbetrag ¤	AFEMMd
s:gesloten {x}	KMAMEe
s:get #	KB;H@a
s:get by	VI7I5a
s:get free	IN:NBh
s:get to	_L>@JH
s:gets on	eO<C4?
s:gezin omschrijv	=LMOMe
s:gift ¤	9UQNMV
s:gilt bis	DGkEA:
s:giorni ⏎	HKDMBb
s:give ¤	ML=HE]
s:given {x}	^N?MES
s:già .	j@;HK7
s:go on	W5NG1S
s:go the	iB8K:E
s:go to	7G;@Vq
s:go your	B]AJ>X
s:godelieve ⏎	DK>MBj
s:goed te	IJBACf
s:goes #	@KCOLf
s:goes by	FQ<MEa
s:goes of	IeGMM7
s:goes on	O_P=6G
s:goes the	UC:FBd
s:goes to	@;ND8i
s:goes your	7<<LIo
s:good #	>N8NHk
s:good .	;KGH:h
s:good are	WOAM:b
s:good to	@CZJDO
s:good {x}	GH_J2M
s:graag voor	XJILZ=
s:grant the	KMoNK1
s:grant to	4MjG:N
s:grant you	ANdJF>
s:green ⏎	KCbH1L
s:grundsteuer summe	dCKJJ=
s:gst #	:JCONj
s:guarantee your	DLkNK6
s:guten frau	FK>KDg
s:guthaben #	4JGKLl
s:guthaben ¤	5?CJJl
s:gültig {x}	HIjOC7
s:h #	UIbHU:
s:h del	=O>J<g
s:h h	BMBNEk
s:h le	GMGNKa
s:h {x}	aKZM>A
s:h à	XKCM9X
s:h ⏎	2GB;[Y
s:ha fino	fDVHG>
s:haben am	9BZC?[
s:haben sie	RG@A7]
s:had #	VDZI@I
s:haftpflichtversicherung der	1MMNMn
s:halbzeit die	GMFJaB
s:half #	XVBI]:
s:half .	QL8HaT
s:half charge	@CHNMg
s:half from	PJ;MI]
s:half on	2HXJ?^
s:half the	_G?H3R
s:half to	aHWIB@
s:half until	@M?LEc
s:half {x}	HTMK7a
s:half ¤	aNKNJ?
s:half ⏎	[J?EDT
s:hall {x}	ZNFO>V
s:hall ⏎	QJHKaA
s:hand on	VM?M>V
s:hand to	aL<IIM
s:hand ⏎	MONOCa
s:hanno fino	2K:GEk
s:harbour #	ANbAJG
s:has .	NIRG_?
s:has be	mD?aa"
s:has been	jLBKD6
s:has extend	GMeIG=
s:has reach	KKDF2_
s:has receiv	bLEa7?
s:has renew	HKCJKa
s:has to	@H8I=i
s:has us	QI=H>a
s:hasta #	b@lJA1
s:hasta {x}	J6L=YT
s:hasta ⏎	<AWCQJ
s:hausratversicherung beginn	IM]J8R
s:have #	^B05.^
s:have be	RLgWN+
s:have by	IF=QYV
s:have check	lLCI3A
s:have cheque	hNJK9A
s:have direct	sFLJF2
s:have in	LK>TF^
s:have money	RM<?8a
s:have on	CDI@WV
s:have out	[FcE5?
s:have pay	TM9HBV
s:have payable	BNONLa
s:have receiv	>NMMId
s:have the	a9j>09
s:have this	OMAMIa
s:have to	jLWJ;9
s:have you	8MAMCo
s:have your	9GFA?l
s:have ¤	WL;H]C
s:haven't by	QJQQ^1
s:health ⏎	HIJLHa
s:hear for	FNFLDe
s:hear you	)BS^[G
s:hebben op	=DDLFi
s:heer ⏎	9@XF<X
s:hello !	IOKOc>
s:hello your	ELBLNc
s:hello ⏎	2DRHn8
s:hemo su	BC<KIi
s:her on	OH4I5h
s:here the	2K]K>i
s:here {x}	UNbMW:
s:hereby that	BLINMb
s:hereby to	AO[J9V
s:herr ⏎	9Ea>:T
s:het .	[QM@KJ
s:het af	;hOLG:
s:het bedrag	GS>D?a
s:het is	=DQG?_
s:het loopt	CDmYB3
s:het op	eE(S'U
s:het uiterlijk	DDYH4^
s:het van	LQ[6OJ
s:het vóór	WK7LY?
s:het weten	DJU[L:
s:het zelf	aJGLZ:
s:hi your	NG]I@G
s:hi ⏎	:?]CWH
s:hire #	XG>MDU
s:hire ¤	~DJLG"
s:his on	GG7HV]
s:ho #	HNdMJ?
s:hogar #	GBCMNg
s:hola !	E@WK=S
s:hola :	6EBHW[
s:hold date	iNLON7
s:hold the	@MaL=P
s:hold until	SF'Ca[
s:holiday :	@@PLEa
s:home is	@MHM<b
s:home on	9LF;b^
s:home your	>I;Ia]
s:home ⏎	BIDHaL
s:house the	]DVM@A
s:house ⏎	WI=IQL
s:höhe #	R@GLGV
s:i .	[ZaF<4
s:i it	ZLFJ=U
s:i that	NLaK?C
s:i the	QM@GBb
s:i to	>NJNIe
s:i you	.LYL?e
s:i your	QJ?I;c
s:i ¤	8>jEBF
s:i ⏎	0D^EOM
s:i'd it	oN=J;7
s:i'll the	=MEMDf
s:i'll you	YMRK?L
s:ich um	hKHFO3
s:id #	3KKM=l
s:id de	@F>N@d
s:if #	YB9@=V
s:if after	aG?KGK
s:if book	8MAG8o
s:if by	WD>Dd=
s:if can't	@ND<i<
s:if could	tL>E4-
s:if do	JK6kIF
s:if don't	5GObW7
s:if has	<N[L>_
s:if have	QIW<LQ
s:if haven't	NFY]I?
s:if is	aDICME
s:if isn't	HIa?YF
s:if like	ZEQO[:
s:if money	hOEGD<
s:if order	?M7F:o
s:if rather	WNFa<?
s:if sign	FNJJ?b
s:if want	DL_a:=
s:if ¤	pMLLF1
s:ihn am	7dHLKC
s:ihr #	c<UG=E
s:ihr :	8F?HS^
s:ihr bis	[MMQN>
s:ihr endet	>CO>^K
s:ihr ist	?]eG^)
s:ihr vom	JN7LHm
s:ihr ⏎	AB6@XQ
s:ihre #	OMeNM;
s:ihre .	>H6<mH
s:ihre bis	]GN6a@
s:ihre endet	FKSYW6
s:ihre für	m5<TD6
s:ihre ist	;CbHVD
s:ihre vom	9DHB<m
s:ihrem ab	@]OOOF
s:ihrem ein	=gCHI9
s:ihren bis	?N7]_9
s:ihrer wird	1MMNMn
s:il .	"N87]a
s:il abbonamento	D<U=9X
s:il chiude	HM@MDd
s:il con	[FaF9H
s:il del	6FVCZN
s:il di	N40@bU
s:il e	ICGI>c
s:il entro	Q>;V[C
s:il il	=XJONY
s:il in	SASA;U
s:il la	[D>FOQ
s:il medico	GINI>[
s:il numero	HE@K=j
s:il per	]>JUQB
s:il posto	IL]La8
s:il può	FJOU8]
s:il resta	FK8FBl
s:il scade	CBpF<1
s:il si	9M^>9[
s:il va	gLA=a.
s:il à	KHdI[6
s:il è	4Bd:NI
s:il ⏎	BDX;c?
s:im #	4F4BZ_
s:im .	@6>UQ_
s:im bis	PE=D?Y
s:im ⏎	UC3X5Z
s:imola ⏎	MLdLL=
s:importe #	GFN@;_
s:importe límite	EEaLII
s:importe ¤	Ma.FDL
s:importo #	SY-=6Q
s:importo pagare	hHMON:
s:importo ¤	F[7E?X
s:in !	CBU?[H
s:in #	5;S>PY
s:in .	S)WUVB
s:in :	pLACJ;
s:in a	_LD[7B
s:in account	P@;KMV
s:in and	JHkTS5
s:in app	<FWdD?
s:in area	KLGN@d
s:in bank	2;;H5{
s:in bite	q=KNM2
s:in book	UMBMb>
s:in by	nCFUD=
s:in charge	CKNNNa
s:in dal	8<ZC6X
s:in delen	X3EI?R
s:in draw	=LGMJh
s:in entro	ETBZa7
s:in fino	<KSP;R
s:in from	=KCNCr
s:in gelijke	H]IJ?N
s:in go	mE>LA7
s:in hall	FNVM5_
s:in hand	aKDX]0
s:in house	XN[E]8
s:in il	Oh#</a
s:in installment	dEHMNE
s:in instalment	AKOOPa
s:in is	AF]G?L
s:in keer	j>@KB=
s:in lump	[:FKHS
s:in name	ALgL[7
s:in of	RISJ7^
s:in office	NI5QSU
s:in on	EP0ENd
s:in part	aO8LDL
s:in parti	P?EMEW
s:in payment	eCNOO>
s:in post	7JCKVc
s:in road	@L5KXa
s:in shop	aIV@BB
s:in since	LN@NLb
s:in street	CM<M@m
s:in teilen	[D?FAN
s:in termijnen	<bGJ[:
s:in the	oI2I4R
s:in to	;KNKOW
s:in until	2FT=CY
s:in up	;MRJ?V
s:in von	Y?@KES
s:in we	bLJIBC
s:in week	QEYI1R
s:in with	:LWGXR
s:in year	DN=NKg
s:in your	aWPHS:
s:in zweite	GMFJaB
s:in {x}	CNU9XM
s:in ¤	gLMM<B
s:in ⏎	SZ>8D[
s:incluido el	?aPFHE
s:ingangsdatum ⏎	D=lG@6
s:inicio {x}	8GIK>]
s:inicio ⏎	@HmIA4
s:inkomstenbelast teruggaaf	2HMNNn
s:inscription #	:NOPPf
s:inspection :	BDuK&5
s:installment #	g<HNLI
s:installment ¤	dHDNOC
s:instalment #	dP>GH<
s:instalment be	/TDMGh
s:instalment chf	bMOOO>
s:instalment due	fHJNF=
s:instalment of	M:=JIZ
s:instalment on	?MNOMc
s:instalment {x}	lJOOO4
s:instalment ⏎	DiFGFD
s:instead {x}	YK;LFa
s:insurance your	LNlNL3
s:insurance {x}	MOoON1
s:int #	CIANKj
s:interest #	aIaMJ:
s:interest to	9K7LIl
s:into account	-CDLag
s:into bank	>IJMEg
s:into on	7K=NEm
s:inv :	DMGLEh
s:inv ⏎	aEBK?K
s:invoice #	c?9F=D
s:invoice .	FLDLFm
s:invoice date	>NJNIg
s:invoice due	^CCK:H
s:invoice of	FMLOOa
s:invoice {x}	YK8L>Z
s:invoice ⏎	UC@I;P
s:ip server	BIKMNa
s:is !	UJ5G7f
s:is #	vF/@(>
s:is .	aS=:_D
s:is :	^7<I4Z
s:is ;	-a5@M]
s:is a	4Eb=3]
s:is after	1IaLPa
s:is and	NX?H6]
s:is at	mDWI..
s:is back	RGNIaA
s:is be	}E-H1.
s:is before	LI1J:b
s:is by	_[FaO+
s:is due	dLJOKA
s:is for	T4]@=O
s:is from	a?%F/c
s:is good	[IBG=T
s:is in	h?7N8Q
s:is its	>JCL<j
s:is one	7KiMJ;
s:is op	UWZ?-C
s:is paid	_K_LK7
s:is so	gLaG72
s:is the	[>3URG
s:is through	OJlKE=
s:is till	QLPI>R
s:is to	??YN"d
s:is tot	7;[>8Y
s:is up	D<yE:6
s:is your	8F@JLb
s:is ¤	?d>JFO
s:is ⏎	5@U=6g
s:isn't by	iM2D7N
s:issu :	BGPG@a
s:issu {x}	^FYIM=
s:issu ⏎	gANG7E
s:issue :	>LAMIe
s:issue expiry	UC>JEQ
s:issue {x}	gIUMF=
s:issue ⏎	FDaH>L
s:ist am	_47H[C
s:ist bis	<am@R/
s:ist der	8HeB6H
s:ist uns	GMDIFa
s:ist zum	FNBDbH
s:ist {x}	,CZ<?a
s:it .	DDT<^Q
s:it :	WZaLE0
s:it a	ZMbG:<
s:it and	VNWGY;
s:it any	YJaKX5
s:it at	UH9GWK
s:it be	P;^@?L
s:it before	hIaE63
s:it by	[:'KVM
s:it due	3HhL7K
s:it for	aKbG:=
s:it from	AMUN@Z
s:it here	YNZF<<
s:it later	hL:9[2
s:it me	jNEI7=
s:it not	<KdH9R
s:it on	AP^I(P
s:it or	]MDF9L
s:it out	@LYMBS
s:it paid	jOWKJ6
s:it tell	DMETV@
s:it the	Q:%7[a
s:it to	VGa92G
s:it until	LHdH8L
s:it us	KJ4YVK
s:it we	aK=BY8
s:it you	eNDHAB
s:it your	R(KBRY
s:it {x}	:CDD^a
s:it ¤	XX<K=R
s:it ⏎	W?SE-T
s:it's on	3GdK=F
s:it's until	;KWJ?R
s:its on	OCQC7R
s:iva ⏎	<ETLG]
s:jaar .	HESO8Z
s:jaar en	EWNB;X
s:jahr .	9[BZ;S
s:jahresbeitrag #	HaEXG>
s:je .	H?5V<d
s:je :	7>NLCm
s:je bij	B@[@ZC
s:je is	C<@>?i
s:je loopt	IIgML:
s:je op	4g6a>C
s:jeweil lastschrift	@dJLK>
s:jeweil ¤	SaEMI9
s:john ⏎	BOEOKg
s:jour ⏎	@JWKXK
s:jury on	LOAOCh
s:jury ⏎	FM9GYS
s:jusqu'au ⏎	ZAQG;Q
s:just the	IOJOaB
s:k ⏎	7FYL9Z
s:kan en	DM6Zc3
s:kaution #	aEGGGE
s:keer #	hV@IG2
s:kenteken #	:9aK<K
s:kindly by	UMHF^:
s:kindly the	SL9MQT
s:kindly this	[NIKV;
s:kindly us	CKZ>SX
s:konto .	Ab?I@H
s:konto :	7[MNOT
s:kontoauszug #	DMKNKb
s:kraftfahrtversicherung rechnungszeitraum	fEFKG>
s:krijgt #	4E@?>n
s:kristof ⏎	GMJNLa
s:ksh ⏎	YE6B9X
s:kundennummer #	AJEIGd
s:kwh el	=@dIMB
s:kyle born	LJ@MHd
s:können bis	9MI3aS
s:kündigung bis	DK>eB=
s:l #	ELEMIc
s:l'eau coupée	KMDMCb
s:la #	ab8O4H
s:la .	IL-JVY
s:la :	,<Ei3P
s:la a	_@6W.R
s:la abre	CKCM@h
s:la al	=_@J9X
s:la ante	_>0Na=
s:la avant	ML6AWP
s:la con	]G8PJK
s:la de	X^:DJS
s:la del	2K2Fa_
s:la della	>DYDTK
s:la des	VF>X6d
s:la di	jZa<2+
s:la disdetta	EI/BIq
s:la du	X<OVRE
s:la el	MmM7I6
s:la en	>UbW3E
s:la entro	]G9i44
s:la est	aWLC8L
s:la hasta	PDL^O<
s:la il	a1F=3^
s:la in	=YaJEH
s:la la	<FY?TQ
s:la le	Haa6CG
s:la n	DLGONa
s:la per	>CMO=b
s:la pour	YBQCX@
s:la que	+=WXFW
s:la rata	Z92C;[
s:la se	;>8NSd
s:la sera	>]CL=T
s:la termina	FFaM@I
s:la {x}	E>MFSW
s:la à	PCHDb>
s:la è	;=/]VU
s:la ⏎	E6F<If
s:laat ons	DIU]I7
s:laatste {x}	;HNXe<
s:landlord safety	MMEMMa
s:lane ⏎	EK;LUU
s:larch ⏎	<HOMK_
s:las :	9FWAUM
s:las de	d@FMDC
s:las del	?F4aYH
s:las empiezan	GG@IOZ
s:last #	IdCML:
s:last .	FMiMJ:
s:last :	FCI?-c
s:last by	WD9H3[
s:last day	EAlE9>
s:last for	^9Q@]9
s:last is	FJcGLE
s:last of	RAY>+N
s:last receiv	9MEMKk
s:last to	D>4ak6
s:last was	<I8I=n
s:last with	HJaH[;
s:last without	bNGMEB
s:last work	BM3L=r
s:last year	=J]L8U
s:last you	VL^MA@
s:last your	9GbJ=K
s:lastschrift {x}	AbKLL?
s:lastschriftmandat .	a@HGGR
s:late of	gFHOK=
s:later #	NF=h?=
s:later the	fLFJB@
s:later {x}	=ICLMh
s:latest .	8GGK:m
s:laufzeit monate	=XY[B5
s:lawn ⏎	AG=H@h
s:le #	CHWa)U
s:le .	]T:@LU
s:le :	[?OFPF
s:le a	DC3C8t
s:le au	4IaKQM
s:le avant	aEYR4E
s:le che	KFQK^@
s:le d'ici	bB>C<P
s:le de	KKS0&^
s:le del	IJ>[;Z
s:le des	EKBFaG
s:le du	2?GHR_
s:le el	G[WD6Q
s:le est	HKT8C_
s:le la	6UIc2a
s:le le	BX5VaG
s:le pour	XGNH_<
s:le que	PBDDj<
s:le sera	;SFDQc
s:le vous	SM_H=E
s:le {x}	%Wl<D=
s:le à	JK:FcE
s:le ⏎	S2GZ9Z
s:lease :	9HSKIX
s:lease is	<KaMJD
s:lease on	EKeEQ>
s:lease the	:KRLHW
s:lease up	>LXMHO
s:lease {x}	TF7^<T
s:lease ⏎	JN;ILg
s:leav account	kX?IJ(
s:leav bank	dLCFa2
s:leav on	1CWEAd
s:leave account	LV@DIN
s:leave in	gH==7F
s:leave on	YDTK8N
s:left #	AKhJC5
s:left on	INEMIc
s:left the	aL^L=8
s:left your	RZaMF7
s:left ⏎	3BfA*N
s:leistung netto	DJaFCD
s:les .	_?K;PK
s:les de	U<1TLS
s:les du	aE>J:N
s:les le	[E@E;_
s:les pour	KH@AWW
s:lesson #	9LENIj
s:lesson back	JOKN@f
s:lesson on	LLaY9L
s:lesson {x}	6H=L;q
s:lesson ¤	Da:D<N
s:let have	UG-7bE
s:let know	,HQY_5
s:letter reach	9G?aYE
s:letter {x}	ZJ?MKM
s:letzte :	DTRC>[
s:letzter :	D>VY6K
s:levy #	hIIKG:
s:li entro	FJA@^V
s:licence #	@LdL;B
s:licence from	ON:NNg
s:licence the	8HEJAe
s:licence your	XN^MK=
s:liebe ⏎	=DNA2e
s:liegt .	8<MA=e
s:lieu #	=dEJJD
s:liever ?	8<SbN6
s:lift out	KOFOKa
s:lift ⏎	^G>?4R
s:lighthouse on	GO:NHl
s:limite paiement	iEFHL<
s:limpieza serenazgo	N_GGE;
s:line #	7DTKAa
s:line ⏎	HLENIc
s:linge #	GKCNIe
s:list ⏎	:F6J[k
s:llega el	MMaKJ@
s:lo .	6NSa<P
s:lo a	aK>^T3
s:lo hasta	:IGaBN
s:lo por	8^SGEV
s:loan #	X>/G[M
s:loan on	:HZMBS
s:loan paid	@LJNMb
s:lodg the	cD9JIC
s:loft ⏎	LM?LNa
s:look for	K>@H1d
s:look it	LF:JL]
s:look the	BMCM9g
s:look to	RNFJaB
s:look your	;FBK3k
s:loonstrook #	HL=LLi
s:loopt m	AGR8AT
s:loopt op	E2fHAG
s:loopt tot	H@;CHi
s:los #	?J@K>n
s:los .	e=?A:H
s:los del	4A5EfR
s:los ¤	aEJBFI
s:lot ⏎	VFBK7d
s:lr kxd	@KaL<Q
s:lugo validità	MLdLL=
s:luis ⏎	JNIOIa
s:lun #	FK<L@a
s:läuft zum	LOlEL8
s:läuft {x}	GJSVX=
s:límite pago	S??EHT
s:línea ⏎	AD>EVa
s:líquido ¤	=CILMf
s:m #	>K@M@m
s:m .	NONF=U
s:m et	=GENMg
s:m on	TFdI;?
s:m ⏎	V7MNZH
s:maak bedrag	iHGKG9
s:maanden .	GB7D>j
s:madame ⏎	:ASEKa
s:made to	]MFM?H
s:made {x}	CJaOHJ
s:mail check	bKAH?G
s:maintenance the	ZOaKN=
s:make #	?MJMHd
s:maken bedrag	0HHJIo
s:mar .	cNKNG?
s:march to	9IF]QM
s:may .	aMILR8
s:may have	cMILZ<
s:me #	NE?LZO
s:me by	QJ8UY9
s:me it	MNBHd5
s:me {x}	>IDK<o
s:medical ⏎	MOHN8l
s:meet on	?KINNZ
s:member {x}	ENaJZ=
s:member ⏎	;LXLKY
s:membership #	oLEMLU
s:membership been	>KQGLW
s:membership on	UG8I?b
s:membership to	OObNO@
s:mensa periodo	aFDNNE
s:merci nous	YL?XU9
s:mese el	?<VI?]
s:mese ⏎	IG=I@g
s:mesi ⏎	IE@HQ]
s:met .	=8;X@k
s:met jaar	GLIdA;
s:met ⏎	CI5G;p
s:meter #	VKEM@Y
s:mevrouw ⏎	AIDF=i
s:mi #	YMAM?W
s:mijnheer vanmechelen	GMJNLa
s:mill ⏎	9A3HZ[
s:minimum #	UAaF?G
s:minimum due	UB?GDS
s:minimum ¤	I7JID]
s:minut the	IONOAc
s:mit frist	;I[UE:
s:mit ⏎	AH8I8p
s:mme ⏎	5C>KhD
s:mo #	EJAL;i
s:mo do	EKGMEa
s:mois décembre	EIBMAi
s:mois le	DKc6CR
s:mois à	KLaWI<
s:mois ⏎	C?,a>h
s:mon #	GOFNDf
s:monat wir	;UEG[V
s:monate bis	H[PZC9
s:money by	jNDI<=
s:money on	EKEMDb
s:money the	gMWI=2
s:money {x}	7KBNBj
s:monsieur votre	JHfKI<
s:montant #	a99FGZ
s:montant ¤	Da>FFG
s:monteur op	?GBIVR
s:month #	M=JGDZ
s:month .	^;SD>E
s:month be	_<>LJO
s:month first	,f@LIX
s:month last	d<@NMT
s:month on	NcILFH
s:month the	,B[DUT
s:month your	7>V_DV
s:month {x}	aAnJJ(
s:month ⏎	Z@)B3l
s:monthly #	^K<H<G
s:monthly fee	>HEMMf
s:monthly of	TW]LD>
s:monthly ¤	Ta6CFE
s:more on	iJLON9
s:more ⏎	>JH_=c
s:mot out	KMfOL9
s:motor ⏎	=LSOHd
s:moved on	<H;MIl
s:movimiento la	ILEILc
s:mr .	>;[D3Z
s:mr mrs	<@FJGd
s:mr your	<IeMX>
s:mr ⏎	<FJDPb
s:mrs .	HfFD/H
s:mrs ⏎	5DTJ@Y
s:ms .	ADFKAc
s:ms your	=AMG][
s:ms ⏎	GHHM4i
s:mump #	FMBMFh
s:muss bis	EJ=Y8a
s:muss zum	QM?ZBP
s:must back	aMQIM4
s:must in	zL<>7.
s:must left	9MjB4I
s:must lodg	BM[J^4
s:must out	<LVFBT
s:must paid	aK>KAI
s:must receiv	^J=BWA
s:must the	*BIZaY
s:must to	VLE@YL
s:must us	PG-N^L
s:must with	GG4TDa
s:must you	3LVD9l
s:mutuelle troi	HKGMJa
s:muy el	C>Q[8M
s:my by	lLH@T1
s:my on	DLGNGa
s:más el	Z;3WEL
s:müssen bis	AIj<7:
s:n #	6>JICu
s:n .	EL:L:r
s:n :	6LiG>=
s:n osei	YF=JLK
s:n ⏎	b@NE5M
s:nach ferien	BI9F;l
s:nachzahlung ¤	i5<HDQ
s:nacimiento ⏎	9EDNGo
s:nata {x}	JI=N8l
s:nato {x}	JL?M=h
s:nd #	c=JMID
s:nd due	L=MMDX
s:nd ¤	5hJLIY
s:ne pas	S:)CCl
s:need #	uECC;,
s:need be	6JdCZH
s:need by	qL@F7:
s:need know	FMa^<@
s:need pay	?I=HCg
s:net #	"5[KFw
s:net days	eLHMH;
s:net ¤	2]JMMf
s:net ⏎	kBSJ<8
s:netto #	59^DCX
s:netto ⏎	R9HICV
s:new #	Ya9H>S
s:new .	TEEE>_
s:new :	8e3GSO
s:new apply	MJAMKe
s:new by	S@]E8I
s:new from	aC<GST
s:new in	5@]D>]
s:new is	U_4G9R
s:new ny	fDNOL;
s:new on	PKDF3a
s:new should	9IGM;l
s:new will	,16L=~
s:new ¤	nVMHH5
s:new ⏎	BIAK:q
s:next #	bO:HAL
s:next .	9T@D[L
s:next date	a=[H=?
s:next due	7Co;FA
s:next is	924GUe
s:next of	5SYKSP
s:next on	OG;M8e
s:next payment	mR5IE7
s:next read	6<=G5u
s:next test	GE?Mk1
s:next to	XKAM<[
s:next up	:F:KbM
s:next will	>d=MFI
s:next {x}	bG<^6G
s:next ¤	Z3B^;G
s:nicht .	RXJ<SK
s:nicht verlängert	KNl3F@
s:nicht zum	RMA]I@
s:nicht ⏎	]F8FVF
s:niet .	i4G<]9
s:niet ?	ABQV[:
s:night ¤	?JFMGf
s:no #	@DbC>Z
s:no .	a4,=Ta
s:no :	e:,O7M
s:no a	GIcK[8
s:no after	8Jaa<D
s:no be	@MVMHO
s:no cs	GMJMHa
s:no date	lDHMK7
s:no el	CB]9VL
s:no fee	:K?E<k
s:no feeling	9J=jW7
s:no for	D@;I@h
s:no from	CLAKBl
s:no hasta	:MFSG[
s:no in	;L5bLR
s:no la	XE5_Y@
s:no need	AOI>a_
s:no on	JGIB1g
s:no que	B]@ESO
s:no ⏎	I@4CNm
s:noch .	kJ?@=9
s:noch zum	AHa@2U
s:noch {x}	DK>L@l
s:noch ¤	QD;EEW
s:nog tot	CEY:QM
s:nog ¤	aFAIDE
s:non pagata	bHLCC@
s:non più	ACaE:S
s:non ⏎	i8@=9E
s:normally #	GOHNKa
s:nos des	GLIMHa
s:nos du	JIHNLc
s:nos el	Y<GGC[
s:not .	MFVIb>
s:not :	RKaDH?
s:not after	.IXHFT
s:not bill	EK?MCf
s:not by	BEe7CR
s:not for	_LeG@3
s:not it	CNHKHb
s:not on	JH.HDl
s:not paid	CNAOMa
s:not than	MEP9^I
s:not the	aI;Z6E
s:not to	CK-]5m
s:not you	>KQl8>
s:not ⏎	7;AJEr
s:nota credito	FLMOMa
s:note #	AMGOLg
s:note the	_J9YFA
s:noth pay	4FDM?q
s:notice #	AJ?GGl
s:notice :	EK3BBq
s:notice the	8HP[9X
s:notice you	HLY8SS
s:notice {x}	GN?NLc
s:notice ⏎	Q_8H3T
s:nous avant	LK9_[7
s:nous bien	YG?G<X
s:nous le	N>IYV@
s:nous parvenir	aKKHGB
s:nous plus	6L2fOF
s:nous pour	^FHM;P
s:nous remercion	ZLED[:
s:nous un	WND^@@
s:novembre #	7?@MIp
s:now #	m<VC]+
s:now .	CMHL>e
s:now until	eMYG:6
s:now ¤	MSDJ?V
s:nr #	'=ZEO[
s:number #	WELG<T
s:number the	OHYI^9
s:number {x}	RL[M;L
s:number ⏎	WFNJ:S
s:nummer #	CKBNKd
s:nur bis	?JXY6O
s:nur {x}	LODOLa
s:nur ¤	@H6FAi
s:nº #	>ACKGj
s:nächste :	[Q,G2a
s:nächste fällig	4/fJR7
s:nächste {x}	F<cBWB
s:né {x}	=KSLEZ
s:née {x}	@FPKEY
s:o #	XK5J=Z
s:o .	FIWD=T
s:o a	QMAc=:
s:o box	GL=JIe
s:o transferencia	]F@EFR
s:obra el	DI[J;Q
s:of #	ZQKE;R
s:of %	RJNJ:S
s:of .	WSE=IP
s:of account	Pg=JI5
s:of and	L?6G[U
s:of are	bL0H<X
s:of as	LMBNNa
s:of bank	W9XMEI
s:of by	SL@Ga@
s:of company	>MHKNb
s:of date	4C^G;L
s:of days	aCZMH?
s:of expir	7C]LCI
s:of is	_ERK=A
s:of lease	EL;NMh
s:of minut	:I?NEl
s:of month	SaM@;J
s:of must	GM^<NS
s:of new	;J:JbI
s:of old	JNcN<F
s:of on	N[aG+A
s:of premium	I[eIK6
s:of season	<MDUB_
s:of term	FNaNMF
s:of to	IDWJ?U
s:of until	DLRL?T
s:of was	9BGNIm
s:of will	LD+LWf
s:of {x}	W=ZE5K
s:of ¤	R19LJa
s:of ⏎	a7a==:
s:off #	@IRL4]
s:off card	IR0C<^
s:off paid	=KJLLd
s:off the	XH>a:K
s:off you	ZJ:G8c
s:off {x}	-B/FYa
s:off ⏎	<MTARS
s:offen #	bDAFCK
s:offen ⏎	C4:K6f
s:offic clos	CNFNIb
s:office #	8MU_@H
s:office at	>OJNHf
s:office clos	DMAMCd
s:office friday	dMH?2]
s:office on	SM^L<G
s:office the	aJ:G9V
s:office {x}	6IDLR]
s:og ⏎	BL?JPZ
s:ohne bis	VL8QBX
s:old #	HN6OMk
s:old .	KLgFCC
s:old :	>E3KCs
s:om te	=E=h?:
s:om weten	HJH@Cc
s:omschrijv voldaan	=LMOMe
s:on !	P^2A^@
s:on #	4TVUQW
s:on .	K?ROQP
s:on :	57FF:m
s:on ;	b</?UJ
s:on about	@IBM?m
s:on account	S9dG>?
s:on after	%VCE8v
s:on and	PSVI-T
s:on at	=FTGN[
s:on back	_B@K>K
s:on before	[=BYDJ
s:on by	WH;KLV
s:on card	/3a_7[
s:on date	cHIOGC
s:on day	bD:I9I
s:on days	7L8LAn
s:on first	k79JX6
s:on for	aAZ^4>
s:on half	@WbJ@E
s:on if	8MD^=[
s:on is	A[KL>X
s:on it	:HOKZL
s:on just	RO>HFT
s:on last	0STJFa
s:on new	9hJJ<F
s:on or	BLHJLd
s:on register	8MaMWL
s:on roof	BL_M]8
s:on so	dHaG1:
s:on statement	YHFN_:
s:on the	?XLQaN
s:on to	O<dIZ6
s:on two	7JJMDe
s:on unles	[LVX<;
s:on until	.E?8.o
s:on van	NL9LZP
s:on way	8[BK;c
s:on with	5IaLBG
s:on year's	[I3Fi;
s:on you	QM9J_V
s:on your	YHaB:>
s:on {x}	<NG>Ld
s:on ¤	d[[KG+
s:on ⏎	AWZ9OH
s:one .	5GGJ>s
s:one :	aH@G=R
s:one and	E>HMdH
s:one by	qMIMM-
s:one on	=6^DAT
s:one out	8]@NIX
s:one the	D?QIYR
s:one your	;KaM>R
s:one {x}	WCWK=S
s:one ⏎	LJ7HBm
s:only #	-JNE>r
s:only the	]NdJB3
s:only up	=KlNI6
s:only {x}	CM<MBj
s:ons .	DWMJ>Z
s:ons op	GIaW8H
s:ons vóór	DM8ZU;
s:onze op	7CTIBa
s:onze van	CJGMHh
s:op #	==_L;R
s:op .	W7'6dR
s:op de	XT>L?O
s:op reken	Z3J?ZG
s:op voor	8XaHBJ
s:op {x}	R@;I^I
s:op ⏎	V;O1NL
s:open #	QE5DSX
s:open :	<E?IZN
s:open the	=N2MUa
s:open {x}	UKGJj4
s:open ¤	<C=NIj
s:open ⏎	]AKAX@
s:opzeggen tot	IK7h7L
s:opération crédit	EEIKHe
s:or #	CH9FbH
s:or .	JI?GS_
s:or a	jMIHB;
s:or after	RO>HFT
s:or by	XB]>a(
s:or it	iMI@V?
s:or on	[IEC?W
s:or the	_J?:ES
s:or {x}	KBJ78e
s:or ⏎	a9:EUH
s:order #	^S:M>I
s:order :	4aFMAL
s:order the	>GFNZa
s:order your	AJbODC
s:order {x}	C=EL9p
s:ordinaria el	aFDJg3
s:ore del	<DhACB
s:ore ⏎	;EMD1h
s:original date	BLENBc
s:other #	P;AK?a
s:our #	Q?>MNW
s:our .	GA[G3U
s:our :	-HDKDu
s:our at	BM=MFf
s:our by	SGZZM9
s:our for	7K;L[U
s:our from	<JDL?m
s:our no	JN>?=a
s:our of	FK9JDm
s:our on	NEJI8a
s:our to	BMaLBA
s:our will	7I@K@m
s:our ⏎	CK7KaN
s:out #	,<HIkL
s:out .	KaDH:]
s:out date	@LoNE2
s:out in	?CNOOf
s:out service	MO>OMd
s:out the	9X6BjP
s:out use	9E3HCl
s:out your	Qe,CAO
s:out {x}	_C5BNM
s:out ⏎	:A2JDw
s:outstand #	^J<M:L
s:over #	5EbI[A
s:over ⏎	=IEL>i
s:overzicht bakker	=LMOMe
s:owe #	mA@GC<
s:owe service	?MXMEN
s:owe ¤	<BGLHj
s:owing #	Y:HI]+
s:p .	C2[_PB
s:p a	>EdDED
s:pagabile al	kI8BB6
s:pagamento ⏎	X?4I5T
s:pagar #	Va:IH7
s:pagar del	ZHCK8V
s:pagar el	_@5FUH
s:pagar ¤	T[;FG<
s:pagar ⏎	a@LOOD
s:pagare #	KZC7?R
s:pagare ⏎	lGKLB9
s:pagato {x}	0J>EDn
s:page of	RD"H<f
s:page ⏎	@I=MZZ
s:pago ¤	XWINJ9
s:paid #	G8GE5d
s:paid .	U<UC:Q
s:paid :	=IVIIU
s:paid balance	fDNOND
s:paid by	XK:I:U
s:paid card	9;EJAn
s:paid full	@HiJBA
s:paid later	eNGIH=
s:paid on	gL2LNK
s:paid or	bNIJLE
s:paid owe	ANNONa
s:paid paid	BDNOOb
s:paid thank	@NKOKb
s:paid the	YG,FYJ
s:paid to	<HlIG<
s:paid you	[G3HTP
s:paid your	0C=MDu
s:paid {x}	NBVD9V
s:paid ¤	dIJNBB
s:paid ⏎	O8EISS
s:par .	U>AN.j
s:par au	4G[P<e
s:par le	L^R<7N
s:par ou	WG;dA=
s:para .	9HYB?[
s:para ascensor	cIMKK=
s:para el	WKXY4E
s:para la	]E-_;K
s:para tejado	aILLL@
s:para {x}	?B8EV[
s:parcela r	aHNOPE
s:parent .	aCCLZ?
s:parent le	IJ]Ja;
s:park #	GE]H6T
s:park a	IOEM>c
s:park ⏎	:JEN;l
s:parqu total	N_GGE;
s:part date	bHMOH@
s:part labour	<LYIEM
s:part the	YD6K[D
s:part {x}	dF_LK7
s:part ¤	gA@KJ?
s:part ⏎	]:CE<J
s:partir {x}	>[U=EO
s:parvenir le	VF;RIP
s:pas .	>@F:5n
s:pas :	Y[;LHF
s:pas le	^?0K?[
s:pas ⏎	ABV@9]
s:pass to	@MXNB[
s:pass ⏎	;JOG;[
s:passport on	FMKM@[
s:past .	=KFO<k
s:path due	6GBKn1
s:pay #	XCAH:V
s:pay .	=^aLSL
s:pay :	8B4J[d
s:pay amount	cGBLDA
s:pay before	LNCK?Y
s:pay by	cGRHEC
s:pay first	LaLOM=
s:pay follow	pEKNL3
s:pay in	<AILSc
s:pay later	mKLEI:
s:pay on	=DBKGg
s:pay premium	aMeOJ5
s:pay the	QGEH7V
s:pay to	cA?MLD
s:pay until	7MVKKf
s:pay your	7a?H9e
s:pay {x}	6E;Hae
s:pay ¤	XJ>GXK
s:pay ⏎	;0WL>d
s:payable #	]7;KWJ
s:payable plus	qMJGJ2
s:payable the	QGCK@T
s:payable two	bJKMJ7
s:payable you	ZF@L=N
s:payable {x}	;@_NDc
s:payer le	]6:CUN
s:payer ¤	YP;IGL
s:payer ⏎	7CLOKk
s:payment #	Vg<E4:
s:payment .	iA<=GE
s:payment :	<08J?n
s:payment account	p:KME6
s:payment be	<a<D?a
s:payment by	rCAKF/
s:payment date	a3DKBK
s:payment due	=aBMCZ
s:payment for	W8?KKT
s:payment on	-daLJK
s:payment reach	BHF41g
s:payment to	P>CKAW
s:payment you	EBBIAa
s:payment your	Dl^LI+
s:payment {x}	Q53GO[
s:payment ¤	KQ?FWQ
s:payment ⏎	k57E8@
s:penalty #	aIJLFH
s:penalty notice	HKHJIe
s:penalty ¤	kKFLJ7
s:pendiente el	aFFK@O
s:pendiente ¤	gBEICA
s:pension #	"=FKM~
s:pension ⏎	GJ=M^I
s:per #	@aY>XA
s:per .	_CcEK<
s:per mesi	BAXR>Q
s:per {x}	>cFLX:
s:per ¤	h<SaB1
s:per ⏎	ZSNL0K
s:period #	=I^NJW
s:period :	AL6LLm
s:period on	_IF_K5
s:period the	@IPHB^
s:period to	R?[^>A
s:period {x}	KH^E6M
s:period ⏎	@I^IYA
s:periode {x}	IN6NIm
s:periode ⏎	T2;HDV
s:periodo #	S[aLL>
s:periodo al	GJCNMd
s:periodo corso	G?TPEP
s:periodo facturación	EN?NLe
s:permanencia el	G:aMIZ
s:permit the	ENcMBB
s:permit to	NOjOM5
s:personal .	^M9LDY
s:pet ⏎	Z8=F?b
s:pièc main	@EmF:3
s:place the	VLbKY8
s:place to	RJDCb?
s:plan #	WRUR0D
s:plan .	CIk=?>
s:plan :	i2=ESD
s:plan by	??5?[c
s:plan on	X2I;=Z
s:plan to	R?>Z>c
s:plazo :	4Be>2M
s:plazo el	mJ@G@2
s:plazo pago	hIDL_3
s:plazo ⏎	MA@JF]
s:please :	dJONOA
s:please and	>MZGB]
s:please as	pEKNL3
s:please before	KKZXO3
s:please by	eE?L:X
s:please in	PM?Li1
s:please it	DDC<k3
s:please or	aKGF9Y
s:please that	^M;HSD
s:please the	1ZH@uJ
s:please this	dIO^3>
s:please us	tH2IF>
s:please within	6KfOMa
s:please your	LD_Be3
s:please ¤	cCHJAE
s:plot b	?L7LFo
s:plus .	:TDD;g
s:plus le	Q?FSMQ
s:plus ⏎	IJ;YD^
s:pm {x}	6J8Z]I
s:pm ⏎	9F<KS]
s:point #	?I:E@m
s:poli #	>8QEG[
s:policy #	<DGGIc
s:policy .	4I[HJV
s:policy :	CIdSC@
s:policy on	N@PU?S
s:policy renew	JFARBe
s:policy {x}	_JtJK'
s:policy ⏎	AI3KHr
s:polizza #	MK=ZGX
s:por #	>[VLKJ
s:por ante	M?4ZaA
s:por años	ICdICB
s:por banco	Z_9A<=
s:por con	CY8^@N
s:por de	T8H=3j
s:por del	BJ8J>r
s:por el	:YL=8Y
s:por hasta	YDMWV?
s:por mese	HEaFBI
s:por ¤	;E:eAR
s:por ⏎	IGY[@J
s:portal we	bCKMKC
s:pos zeitraum	DJaFCD
s:post amount	IMLOIa
s:post you	@LZK9U
s:pour #	QKYI?N
s:pour an	BWaO?I
s:pour ans	@JgBY1
s:pour le	NGcX6@
s:pour mois	@WTZ<G
s:pour {x}	V@<E^D
s:precio hasta	<DF<7g
s:premie #	;FU_HK
s:premium #	T[YD@9
s:premium {x}	9FZN;a
s:premium ¤	]TDLK@
s:premium ⏎	];=ICP
s:prend le	?EeHBB
s:president title	DNFNJc
s:prestation montant	DJMONa
s:previou #	@KOONa
s:previou ¤	6CMMKl
s:price #	d@QWA?
s:price one	DM?NDe
s:price to	PG7IA^
s:price until	=HaKIE
s:price ¤	VaHNEB
s:prima #	C7BKJb
s:prima ¤	KF<bG@
s:prima ⏎	KK?KCf
s:prime #	LO]aF;
s:primer de	@F:K;m
s:primo del	JNDNKb
s:print :	=MGN9o
s:prise :	>HdLAC
s:prochain :	YH5Sc?
s:prochaine vers	GJJMEc
s:promoción del	LN@NMd
s:property #	<MDNLj
s:property ⏎	nLHM?8
s:prossima cialde	KKFMBc
s:prot #	GLEOLb
s:prämie #	9@HNEj
s:prélèvement #	cQFKM/
s:prélèvement ttc	AaNMNC
s:próximo :	HVG:4[
s:puede en	Y=CDLT
s:pump ⏎	EG7MaZ
s:put on	hB5FO>
s:put right	eaAJ<8
s:période du	GW3MKg
s:période {x}	IL<NKk
s:période ⏎	CJMOKb
s:póliza #	B?LIIa
s:quarterly ⏎	cHBLFF
s:que a	QT6R8Z
s:que avez	AF<F<i
s:que el	VGWQ1K
s:que en	7U6XbI
s:quota #	8BaEG^
s:r #	lD=D3C
s:r .	aJ?KCG
s:r adeyemi	4mHIJ5
s:r ⏎	VJ5E5]
s:ra ⏎	CH@MGg
s:rabi :	;C,GhB
s:ran on	DM;NKg
s:rata #	m=CIG6
s:rata .	LbEMH=
s:rata euro	H<JLK^
s:rata il	VCEJ?X
s:rata importo	_8CH=E
s:rata scadenza	qDHNO/
s:rate from	:E?NMm
s:rate the	_JZNL;
s:rate your	0XiLH:
s:rate ¤	qD?KI4
s:rate ⏎	=@KJ>g
s:raten je	fFKNH>
s:re #	2MBMIr
s:reach .	fG:F@C
s:reach by	RB@DPV
s:reach end	FNaMNE
s:reach no	UN@<TQ
s:reach on	6ISHAe
s:reach secretary	?G@UaB
s:read #	bKHNFD
s:read :	?K>MaR
s:read {x}	SK:M^H
s:read ⏎	AE=G?i
s:receipt #	CMENCk
s:receipt .	ENDNLc
s:receipt :	GMGNEf
s:receiv by	DNLMIa
s:receiv payment	@MOPPa
s:receiv thank	aJSG@D
s:receiv you	aLLMMA
s:recepción por	QF@a;T
s:recevrez ¤	9EIIHi
s:rechnung #	<=7FCo
s:rechnung .	ZI4]?H
s:rechnung fällig	v53KC.
s:rechnung vom	;HHNKg
s:rechnung {x}	N;9I@a
s:rechnungsdatum ⏎	Na:F;O
s:rechnungszeitraum {x}	R>=G>X
s:recibo #	V9GIJZ
s:ref #	:GIJ@i
s:ref debit	CIIOJe
s:reference #	jH8I?<
s:refund #	DDAG<f
s:refund ¤	:IIMIg
s:register :	ALaL7K
s:register ⏎	MN9NKi
s:registration on	aLaJE;
s:registration {x}	^HgLA0
s:registrato {x}	CIfLC=
s:reiseversicherung am	DES=UQ
s:relevé compte	AD@JAg
s:relevé compteur	CF=AaS
s:relevé zélie	GMEMKb
s:remain #	UHaL>/
s:remain until	<NTKCV
s:remain ¤	KaCNM8
s:remind that	UMdKD8
s:reminder your	IKHNIa
s:renew a	DOCbEG
s:renew it	<I[EJO
s:renew on	G?VALW
s:renew your	A?^>HG
s:renew {x}	HE<iR7
s:renew ⏎	aTGTD<
s:renewal :	<@aXEA
s:renewal policy	MO=LOd
s:renewal ¤	aIFa@3
s:renewal ⏎	h8_AB7
s:rent #	i3/F:G
s:rent due	dLKOE=
s:rent plot	GOCNLb
s:rent the	aD9I:N
s:rent to	PH@NGY
s:rent we	BNKOLb
s:rent ⏎	;OKOOf
s:resident the	CK<LIi
s:rest #	gERKF2
s:rest {x}	1G3J;x
s:resta fino	@I4_:X
s:reste jusqu'au	>J@a>V
s:result be	@IBN@l
s:return #	eHIM=@
s:return by	<JGMaG
s:return slip	SJWZN-
s:return the	YK7IMS
s:return you	7HCM:l
s:return ⏎	FM_L?C
s:rm ⏎	SK:LDc
s:road ⏎	:^QKb:
s:roll for	@K@LMd
s:room ⏎	LG<LZN
s:rosa ⏎	LK@NEe
s:rs #	hJ#DT>
s:rs .	^HDL?H
s:rs is	fMIMJ9
s:rs ⏎	]@4G1Q
s:runs on	[AmAJ1
s:runs to	TH7KHg
s:runs {x}	d?+SHa
s:règlement le	dHEFa7
s:régler le	aB:BMI
s:régler troi	aEFNFD
s:résiliation le	?K?eG>
s:röteln :	FMBMFh
s:s #	eU>?a3
s:s .	T@EF<a
s:s date	CMCI>m
s:s {x}	AKoMG1
s:s ⏎	dM0:1P
s:sa #	<ICKFf
s:sa ⏎	KK=MIe
s:safety ⏎	IKVL@Y
s:said .	gGQKE8
s:saldo #	h<<CE@
s:saldo .	@HJNJd
s:saldo il	bCFHY:
s:saldo {x}	3=tID1
s:saldo ¤	a=;HHK
s:sale :	?L>LCi
s:sale the	CK@NGd
s:sale {x}	=D4M=q
s:salt ⏎	=JALe<
s:samen #	f9:DEH
s:sans de	[GQT[2
s:sarà il	T;9B;a
s:sat #	>JFK6q
s:saving ⏎	@L9JEk
s:say by	2G28gZ
s:sc ⏎	=LQMIV
s:scade {x}	5T9HfG
s:scadenza #	cGZNN9
s:scadenza :	?aZFGC
s:scadenza ⏎	U&.AIX
s:scaduta importo	6KJOLm
s:scala ⏎	KL;I;l
s:scan on	3GELSa
s:schedul date	M??FXV
s:schedule payment	eBMLI=
s:schedule period	LM3OOo
s:school by	aNII:Y
s:schrijven bedrag	]TLNN0
s:schuldenaar kristof	GMJNLa
s:se .	[E3?MR
s:se ante	@@9D=i
s:se cada	@:OS=_
s:se el	8RPD<Y
s:se en	OI1PVV
s:se hasta	9JU:ZV
s:se la	7aP^99
s:se le	6Na;:R
s:se por	U;GaLH
s:se renovado	bK@9]6
s:season #	AZb_=5
s:season on	6MBNBo
s:second #	qHELD0
s:second due	IHJL=^
s:second on	gCCIA>
s:second ¤	X?GN^5
s:second ⏎	dHYK:<
s:seconda #	J@ILLa
s:see by	_IBJ8L
s:see in	aNBL<J
s:see on	XH9L4U
s:see one	JMHNMa
s:seguro vencimiento	CJCMLa
s:sehr frau	<ZSB9Q
s:sehr herr	?HYATO
s:seit .	TKMA7]
s:seit ⏎	>E[C<Q
s:send #	hIII5Q
s:send a	:M<[d9
s:send back	7KaD>S
s:send by	^G8FJG
s:send the	RL<Fd?
s:send your	VLSJa3
s:send ¤	QFHK=V
s:sent your	?KCM>h
s:sepa erteilen	EHLKKa
s:sera .	a?KDKJ
s:sera de	>aeEF:
s:sera le	<iEE5O
s:sera pour	AQ8G@j
s:sera sur	7_=BWP
s:serenazgo s	N_GGE;
s:serial #	=CTKDX
s:seront le	9=aH;W
s:server #	BIKMNa
s:service .	>J=LaM
s:service :	/?T?.f
s:service for	hIAMI<
s:service on	7HpL<2
s:service s	6H^JBK
s:service {x}	7G^K:V
s:service ⏎	,BcE,P
s:session #	RKfF<6
s:session {x}	GNCN@g
s:set on	M;CK?c
s:settle by	aK=CSD
s:sex ⏎	KN@NJa
s:shall credit	>FFNHe
s:shall on	4FUADY
s:shall the	a>[H?B
s:share #	bJHNIA
s:share the	F[>K>]
s:should by	RF7H3]
s:should here	WK@AGY
s:should in	VKFH,Y
s:should it	1LELDn
s:should with	KL=HQW
s:show #	;L=K_N
s:show the	aZLJ=E
s:show your	4F[M@W
s:shut #	aMFMAE
s:shut the	QN>N>]
s:shut {x}	HNAOCh
s:si di	THJD:[
s:si el	5JAE=j
s:si il	2Na."W
s:si le	AJ>OAa
s:si ne	QKEWR?
s:si {x}	aKCKb8
s:sich #	CK>bHD
s:sich .	BI:VLX
s:sich bis	<M=<gM
s:sie #	>E9A3o
s:sie .	AE6B:n
s:sie am	GDI>O]
s:sie aus	BGLMMa
s:sie bis	H@.VVY
s:sie bitte	XJ76g4
s:sie das	RDH:Ab
s:sie den	c;@][+
s:sie die	VT<[U<
s:sie ihn	cARFJ?
s:sie im	DHaR3=
s:sie kündigen	LNd?JB
s:sie nicht	7a-fHF
s:sie uns	CK@j8N
s:sie zu	g9ILH>
s:sie zum	JD@V^F
s:sie ¤	nS<BF6
s:sie ⏎	aJDNKG
s:sign before	@N<JSZ
s:sign by	8I4TMf
s:sign the	8a?I7f
s:sign {x}	TH<H@]
s:sign ⏎	[F7L_C
s:signor ⏎	/HBEUp
s:signora ⏎	[G@IAT
s:sin #	EMFNMc
s:sin .	78OZ8^
s:since .	DIeJ]3
s:since and	BLSHaE
s:since ⏎	>KRJAX
s:sind zahlen	aNOPPA
s:sind ⏎	GF>FDj
s:skip #	DNCONc
s:slip ¤	lMHM9A
s:so #	a><H5W
s:so :	GGCH<h
s:so have	_NX=JB
s:so is	QL@L<^
s:so it	aKYFO2
s:so sie	QJPZ8P
s:so the	?V_Y8G
s:so will	4abLEA
s:so you	VIPDZ?
s:socio ⏎	4<8BEw
s:solde le	o<CGG3
s:solde ¤	SAeCH5
s:somme le	fG=G@J
s:son le	5ATA0e
s:sono dal	LMCNHc
s:sort by	gNIJE;
s:sous jour	NMFLCa
s:spend #	;JAM@l
s:spring :	gMNOM:
s:spring {x}	jLCML<
s:spätesten {x}	<J?MT[
s:sr almansa	aILLL@
s:st #	e>BNKJ
s:st due	pKOON/
s:st hospital	@EBLeA
s:st notic	FKKK@d
s:st paid	?AHMEg
s:st scout	MNGMCe
s:st ¤	DkJMK%
s:stand on	RMcMJ>
s:stand ¤	]@CMMG
s:stand ⏎	>M:N?p
s:start #	JNKM<Z
s:start and	CNdNFA
s:start on	W;<IbB
s:start the	VBaNU?
s:start {x}	+aIA8a
s:start ⏎	:?SC?[
s:statement :	DH8MFq
s:statement account	MJ<LFZ
s:statement be	BF@NGh
s:statement due	ZFAK9K
s:statement for	=KCMId
s:statement the	?OCOaL
s:statement this	GM?NL^
s:statement to	LM@NEf
s:statement {x}	BF4JDl
s:stato il	FIIOEc
s:statu #	a=4IGI
s:statu ⏎	GN>NBe
s:stay until	8J8D<p
s:stellplatz geschlossen	KNgIF9
s:steuernummer #	BMFNMe
s:still .	dNBKGC
s:still after	aK:LEE
s:still on	dJDMJ@
s:still the	Oa>]U3
s:stop midnight	=MMLMX
s:stop on	EJaFED
s:stop tell	@MBi0[
s:stop the	9YYHCN
s:street #	DJ=KFf
s:street {x}	IO@N>g
s:street ⏎	fI@I3D
s:student is	HLOH9Y
s:studio ⏎	aLGGEJ
s:su #	:XIMMY
s:su .	;7:^VQ
s:su :	GS>H>^
s:su ante	JM<Ff7
s:su de	>Qk>7Q
s:su del	FGEFBc
s:su el	aK==PM
s:su es	MYiB@:
s:su está	FNaH;Z
s:su ⏎	aa<Q3:
s:sua è	<DMD9b
s:subscription on	5eWaG2
s:such .	;I:J@l
s:suit ⏎	DBENHc
s:suite notre	KNINJa
s:sul conto	=XHIHX
s:sum #	R?=JFY
s:summe #	IY@HFT
s:summe ¤	uAILL,
s:summer :	aNOOBN
s:summer {x}	mLKOK5
s:summer ⏎	fNLNF?
s:summon appear	COBN=i
s:suo :	7=CMGk
s:suo ¤	7<VD?b
s:supply fit	gLOON:
s:sur #	bCGLJC
s:sur compte	PQ7<WN
s:számla :	n>,C/7
s:séanc #	aGBNLE
s:séjour le	GGRBaA
s:séjour {x}	NNCOOa
s:série #	GNGOLd
s:t #	WDQL=T
s:t {x}	=<MZ7[
s:t ⏎	?<FIbO
s:take #	>l9FH@
s:take from	Z.GLK[
s:take on	T;<I9d
s:take to	cJMBL?
s:taken of	a_@LD>
s:taken the	WB:LAT
s:taken your	Rj;FR:
s:taken {x}	EK>M_J
s:tard {x}	_G;>>a
s:tard ⏎	DHCM=i
s:tardar {x}	LI<Y5_
s:targa #	:@aE7Q
s:tarif #	?SM>CX
s:tax #	RA>I?Z
s:tax first	fLOOO:
s:tax for	?L2LAp
s:tax if	lNKMI3
s:tax payment	lFOOM6
s:tax to	6JYLFL
s:tax ¤	KD=MLY
s:tax ⏎	[DLI;P
s:tb #	@^WIKD
s:te #	O9CL=e
s:te .	JU@EVR
s:te :	BR*bOK
s:te el	2Rc>4P
s:te la	CJ=HLa
s:te op	qU@D45
s:te que	fFVD=?
s:te tegen	Y@@HBO
s:te ten	[G?>;W
s:te voor	N@:J8f
s:te vóór	GD]D>V
s:te ¤	_L;A@J
s:te ⏎	aAUF=B
s:teilen uns	?NSG[>
s:tejado .	aILLL@
s:tel #	KJ?MFf
s:tell before	JNEGbA
s:tell by	4G3ca-
s:tell office	8KFU=e
s:tempo a	ZG9C?X
s:tempo al	^C>FBR
s:ten days	2N6DGq
s:ten op	I9P[XA
s:tenancy on	JM8NJi
s:tenancy the	8L]MIH
s:tenancy {x}	JNCMJb
s:term #	x6NCF1
s:term :	3IAF<k
s:term due	tF<L88
s:term fees	GA@IC]
s:term for	UK_K?A
s:term from	@M]MLH
s:term month	=JeGKA
s:term on	7JmL:A
s:term rs	aODNLD
s:term this	EL@NNd
s:term to	HLTJ=P
s:term {x}	2HPE8k
s:term ¤	vIMNM*
s:term ⏎	_I[J9C
s:termijn betalen	hDLNM:
s:termijnen ¤	FfFLG9
s:termina {x}	A_2=9a
s:termine elterncafé	DKGKcB
s:termine pagamento	eE:H>J
s:terug ⏎	8I@AVg
s:teruggaaf m	2HMNNn
s:test on	EE4KaT
s:test {x}	DMcNEA
s:test ⏎	AE<JVa
s:than .	OJ@HFc
s:thank !	DIGMAf
s:thank .	UL8LPV
s:thank choos	jEBON;
s:thank your	=LFN^U
s:thank ¤	qMNOO/
s:thank ⏎	MFID8a
s:that #	kDFG;B
s:that by	[I0>a=
s:that can	:MKD-i
s:that due	PM<L@a
s:that have	WK7YaA
s:that hold	SKVH6S
s:that is	TGe]=0
s:that passport	MOpME/
s:that the	5FYHd?
s:that to	CIMH4d
s:that will	BNLOLb
s:that {x}	cI:J=N
s:the !	EI7FWU
s:the #	Z9W>CN
s:the .	Z+GQGR
s:the :	V:LAIS
s:the ;	ULN]5D
s:the ?	[K?G@X
s:the about	5L7K_U
s:the above	XJTQ4O
s:the account	mG7DT4
s:the after	bZZ?N/
s:the amount	X9;D@]
s:the and	I:T9aG
s:the are	HCB9=g
s:the as	PL_H>L
s:the asking	.MFG?p
s:the at	mE??%I
s:the back	DDm=6D
s:the before	hO1HQ?
s:the begin	aK^L?>
s:the being	P@aH<M
s:the below	IF8ZH]
s:the book	hJ7L??
s:the box	[=NJ;S
s:the branch	FNCN>i
s:the by	Q>IMc=
s:the call	bKECa;
s:the came	@LHNJf
s:the card	.WnD7@
s:the centre	7IJB5i
s:the certificate	GLbNGA
s:the clos	nFNHX0
s:the club	OL[M>O
s:the come	YD^I=C
s:the company	]L6LFS
s:the contract	UIP:7W
s:the cost	tMDMA+
s:the course	>I:LaU
s:the date	IH9?Kh
s:the dated	LI6IEa
s:the day	VSW@NC
s:the days	fK2J@I
s:the debit	8XDGGW
s:the deposit	JJGOBa
s:the desk	XK6U[F
s:the due	BB6J2n
s:the ended	BL<MKc
s:the ending	TeWD>;
s:the family	JLbNJC
s:the fee	^X6A:H
s:the finish	7LmNI7
s:the flat	9L8NDl
s:the for	PA8L[V
s:the form	8J=Zd3
s:the from	;CRINZ
s:the fund	bL@J8K
s:the gate	;LDMEf
s:the gets	aH<GZ<
s:the give	aJ9I;K
s:the go	DFYJ6_
s:the goes	VAJJ9T
s:the half	lKJN>7
s:the has	TB;-"n
s:the held	DONODb
s:the holiday	PG=LEa
s:the home	KM<X:g
s:the house	UJ@KKW
s:the if	?I=OR]
s:the in	H?PWPP
s:the insurance	IJmNK3
s:the isn't	oMDF@5
s:the itself	WDMI=S
s:the know	=M?:eV
s:the last	=KEK@e
s:the latest	VK6JQS
s:the lease	;aPL@I
s:the leav	U<=JFa
s:the lesson	QIaG5M
s:the letter	gHLMI<
s:the licence	BMTM?T
s:the line	DKJMAb
s:the list	8GEEdL
s:the man	aICK4T
s:the meet	_HCK1L
s:the money	bG@K@F
s:the month	=IYKDT
s:the must	<ECO*q
s:the no	8IEJa[
s:the not	UL?H3W
s:the number	:J_GRF
s:the of	]NRN:I
s:the off	ILFMEa
s:the office	bFIRc+
s:the officer	ANRFi3
s:the op	ULCM>S
s:the open	;J@J9o
s:the or	kKMa.-
s:the orchard	:KHKAj
s:the out	WJ8JRS
s:the park	FNAFAc
s:the part	=G4D9m
s:the payment	FYaK4I
s:the period	WC=DD^
s:the person	?KTME^
s:the plan	=HgG<?
s:the please	VJJL:^
s:the pool	CMSK@W
s:the portal	RFUUU>
s:the premium	FdHNM?
s:the price	YXaF;6
s:the r	^I@M9P
s:the rate	?daMGB
s:the rent	_I5MGI
s:the report	1K[J]G
s:the road	G@=J]K
s:the runs	/GGF?d
s:the service	ZLUK[;
s:the shall	ADFICe
s:the should	1KFEUb
s:the shown	ACNNKc
s:the shut	YEVH<G
s:the side	8NAMBk
s:the slip	ZCXBa:
s:the so	LBN=UR
s:the st	mF@MK7
s:the start	UIAM)b
s:the stay	GM>LFe
s:the stop	:E]EBO
s:the sum	XA=C>Y
s:the tax	gI7MI?
s:the term	EDNQ6X
s:the th	U]3H7N
s:the that	GC.@Sh
s:the the	a:9G6L
s:the three	aL;L@X
s:the to	X9TM@K
s:the two	bJaLF6
s:the under	PHXa?:
s:the until	7<Q:YS
s:the was	'IVJO]
s:the we	d[>G?A
s:the which	aLCL=H
s:the will	=.1@9~
s:the with	T@S9a<
s:the year	S:XVS?
s:the you	P?LC1]
s:the {x}	PKCJ<_
s:the ¤	ch3F86
s:the ⏎	[4G9[H
s:their to	IJ<JTa
s:then #	Z:GMJU
s:then on	b;DOIJ
s:then until	aJKNMP
s:then ⏎	BHHHBh
s:there be	?KCM=l
s:there no	NHII:a
s:there noth	>G=ODl
s:therefore on	aNXKL>
s:these :	r??NK3
s:this .	kM'8VE
s:this :	OCJ>8^
s:this agreement	KN?MKe
s:this cover	XF*DFr
s:this ends	KLbHM?
s:this expir	>JULJR
s:this is	:C^E.[
s:this shall	9HWF?V
s:this since	ENAMKf
s:this the	_EVH:B
s:this to	CJFEIc
s:this what	1hFNLE
s:this will	:[XNKP
s:this with	OJVI>T
s:this you	YKBDa@
s:this your	FW>LEW
s:this ⏎	IL:MEg
s:three .	Y?NA1T
s:three :	J4=IGa
s:three and	KGaG@M
s:three ⏎	jFKOE;
s:through .	ZKVJ>F
s:through door	P<@HAd
s:through {x}	eW:MC9
s:ticket #	<IPG7f
s:ticket :	]E9L9O
s:ticket the	OK[J6Q
s:ticket to	?LLGb=
s:tien el	@LZ^A2
s:tiene el	[G:]:Z
s:time #	GK8JAk
s:time to	]MATS>
s:time ⏎	SGRF0c
s:tip de	MLDMJa
s:tn valido	MLcLJ?
s:to #	^[W=N=
s:to %	DJ6NCn
s:to :	HLIY?Y
s:to a	F>8-nJ
s:to about	KNGMHb
s:to account	.R<KAp
s:to again	7J8GeU
s:to am	@M?NBn
s:to are	aN>b5>
s:to as	@MGKbH
s:to back	aL;KZA
s:to bank	D6MGSa
s:to before	NE0RF]
s:to by	HU&LZT
s:to card	DS;^3_
s:to check	7IXOMb
s:to clear	iMJME8
s:to clos	;NGM_M
s:to close	>JRGAU
s:to effect	CMcLCA
s:to end	2EaF?P
s:to for	8[SDaC
s:to form	WLBJ8Q
s:to free	@MVLGS
s:to given	bK>Ha0
s:to hand	KIBFbF
s:to here	eOENC=
s:to in	]L=^EH
s:to it	d4"a3Y
s:to lodg	WI>JWC
s:to no	KcGGJF
s:to of	BM]M_=
s:to office	ONEH_>
s:to on	H:D;Dh
s:to or	EMXE]@
s:to our	4K]ATK
s:to out	6C]K;S
s:to paid	eA>E:G
s:to pm	?N]JXC
s:to public	AN>NDg
s:to r	7LKOIj
s:to saving	=aENKI
s:to settl	xJ9J7*
s:to so	7LaOVE
s:to tell	?NLa<_
s:to that	NJAa7a
s:to the	?=L]Ja
s:to this	iJ;I4H
s:to to	^^RN^2
s:to until	%Ba9k=
s:to up	.=aD_F
s:to visa	US:LDP
s:to we	9K6Ob]
s:to who	@NENVW
s:to with	aINUI5
s:to without	]MDLZ=
s:to you	"E9@Q~
s:to your	c-YC8M
s:to {x}	.ET@:e
s:to ¤	WN<B2U
s:to ⏎	6Q.ZcO
s:toll :	Da5GaB
s:toll ⏎	UB?NJ[
s:too ⏎	=^BFGP
s:took on	IK<NCi
s:top up	hB@NF=
s:tot .	<TZHFM
s:tot met	P7aZGB
s:tot uur	KKZK_<
s:tot ⏎	a=:N<V
s:totaal #	Z>3CFU
s:total #	Vc1>SC
s:total .	aBIL@M
s:total :	D8>M=k
s:total monday	e@JNI@
s:total pagar	aL:MH9
s:total pay	{BNON)
s:total ¤	XW">NN
s:total ⏎	S]?E><
s:totale #	QZ2=<Q
s:totale ¤	WR%C]K
s:tour #	PLBL>d
s:tran post	IMLOIa
s:tratta lugo	MLdLL=
s:travel ⏎	6FLD[Q
s:tre .	RA;I<]
s:tre prima	HGi>=:
s:tres de	aS=IU?
s:tres igual	WaANK7
s:tres ⏎	DLaG;O
s:trial on	a@LFDP
s:trip #	HC<D_U
s:trip :	ALdMH?
s:trip the	]FAI9[
s:troi #	[YFLE>
s:troi .	R3>GZS
s:troi :	Z;7IFQ
s:ttc #	IJZIb7
s:ttc ¤	XM2EBR
s:tu .	<J2aZV
s:tu el	;e<K_:
s:turn on	BL9MIm
s:tussen en	@F=K=m
s:twee :	pEFI>2
s:twee termijnen	LdEI>A
s:twelve month	;IaLKJ
s:two #	KF6NEd
s:two .	S7pI=7
s:two :	m?>KB:
s:two and	:IJHV[
s:two before	L_[<?8
s:two for	4KAIaM
s:two from	DJ>Me@
s:two of	Q_=KGI
s:two ¤	W?_HLC
s:type .	7K?K<q
s:u #	l7UH[4
s:u .	QE:E8f
s:u :	@G:K7p
s:u ?	@J83Un
s:u bedrag	aJLKX<
s:u dan	WT<GBQ
s:u de	J=Ma5U
s:u een	CG7aaB
s:u het	SU9C>[
s:u in	hIGI><
s:u niet	9B@TUY
s:u nog	QD1W/i
s:u ons	aDU>6K
s:u op	[79WGO
s:u tot	Ha<ISK
s:u vóór	DC4eAZ
s:u ¤	7HFBBl
s:u ⏎	C>NKbE
s:uhr ⏎	<IPDZQ
s:uiterlijk bedrag	cCJNL@
s:uiterlijk ⏎	TI@I[F
s:um bis	rEDBF5
s:um jahr	INBaLG
s:um monate	AZ2j@<
s:un .	*6ULTT
s:un a	ZLIa_2
s:un ante	RKeO8;
s:un de	>D(c_H
s:un salvo	LN@[KJ
s:un à	PKXZ@B
s:una .	SGVY5E
s:und .	>J?J@i
s:und bis	VCTU4M
s:und ⏎	R>,8.t
s:under plan	HBAd?P
s:under s	XG>J@W
s:une de	ILcJE@
s:unit #	T5:IEX
s:unit on	=J=N@l
s:unit ⏎	DZXK>M
s:unles #	gM?LI?
s:unles hear	2I<gT<
s:unles is	[J5cA6
s:unles receive	OH@PZL
s:unles tell	CLEf8H
s:uns .	CL6KCp
s:uns bis	ALT_9Q
s:uns bitte	GNXa6J
s:uns zum	?H=VL[
s:unsere vom	IK;JIh
s:until .	7XFCIa
s:until :	=McLHA
s:until and	GN<^[D
s:up #	HYQ=+U
s:up .	G[=J<X
s:up date	]NUKC@
s:up due	6C8Ko4
s:up the	cD[E.F
s:up {x}	<>2F+{
s:up ¤	3/>Lah
s:up ⏎	_;dH2<
s:ursina geb	MLDMMa
s:us #	^:EE_B
s:us by	SHU[H6
s:us close	BKTe8D
s:us later	_N:QR?
s:us look	?NGLcB
s:us or	ON_HB7
s:us that	BG:KCk
s:us the	cVWZ/9
s:us this	eLYI<<
s:us you	IM:EcH
s:us your	^H?AMY
s:us {x}	-G];*o
s:us ⏎	YH=H?T
s:usd #	CIKMNa
s:use by	4HkF9B
s:used to	@NMJ@a
s:uw #	[?RC8M
s:uw .	/;YDRZ
s:uw :	]JaKT7
s:uw is	>4Q<Mc
s:uw op	T>BW6[
s:uw uiterlijk	:KWJ,a
s:uw van	<D-EaX
s:uw verloopt	LLdFU9
s:uw verzeker	=>T:BY
s:uw voor	>LQ_@M
s:uw vóór	8L3B[W
s:uw wordt	TC:T?a
s:uw ⏎	TI;K=b
s:v #	>M9J=m
s:v ⏎	DJ:L<o
s:va entro	YBNHb8
s:va {x}	>b<JBK
s:vak nr	NODOMa
s:valable {x}	UI]Ha8
s:vale al	AFa?8O
s:valeur débit	EEIKHe
s:valid :	?HZG?K
s:valid {x}	GHdI:C
s:valida al	^LZIA7
s:validity {x}	KNlNH3
s:valido al	;GaC?G
s:value #	7DfJb<
s:valuta dare	GGIKHb
s:van .	?C4FZY
s:van jaar	?@aA:W
s:van the	aHEK[@
s:van ¤	t6<IB,
s:van ⏎	JDI@Ma
s:vat #	[R;LHV
s:vehicle #	=JKK7f
s:vehicle for	=KZKLK
s:vence {x}	WIHNa<
s:vence ⏎	<G?DCj
s:vencimiento #	RE2LHY
s:vencimiento {x}	FU^G=A
s:vencimiento ⏎	h+,AQ@
s:verlengd opzeggen	MN>aCH
s:verlängert um	AK;eGC
s:versare il	IABG=a
s:versement #	Z8AGKI
s:versement le	Q_?IDA
s:versement ¤	Q?KLNS
s:vertrag bis	ILW?EN
s:vervaldatum ⏎	P>4GbC
s:verwachten op	bAIMa5
s:via #	6@PF9m
s:via ⏎	=HEUFf
s:vigencia desde	aC8CHZ
s:vigor el	:GeF;J
s:visa #	1e6JE[
s:visa a	IJEMJa
s:visa this	MLcON<
s:visa ⏎	RJ?NDb
s:visit #	DHSL@a
s:voldoen #	aEB?CI
s:volgende :	b5BHZ>
s:vom bis	OBOA1]
s:vom und	IMCLIe
s:vom ⏎	_16A-Q
s:von #	_OfI?/
s:von .	?I7IXc
s:von bis	MFOD1[
s:von eur	R2EJGf
s:von euro	P[>ADO
s:von konto	TaBGH7
s:von monaten	EJj@H:
s:von wochen	<KOYBM
s:von ¤	T54O=e
s:voor #	.BM[>]
s:voor .	6@B[O]
s:voor eerst	=e@HCF
s:voor jaar	GVXD5S
s:voor ⏎	[?7J4a
s:vote the	<LBK[V
s:votre #	X@aFWE
s:votre .	X=8QSQ
s:votre :	OfO=]8
s:votre a	<GCBDd
s:votre au	KI6YZO
s:votre avant	TF8Id9
s:votre de	CFZ<LV
s:votre du	@A?GFp
s:votre en	LI]K<W
s:votre est	Q2H0:c
s:votre habitation	FMnHI/
s:votre le	QI=?;a
s:votre se	@HbRD:
s:votre sera	?J_C>J
s:votre ⏎	APFD>b
s:voucher amount	wDKNL(
s:vous #	+W9>;r
s:vous de	Y7-WIS
s:vous jusqu'au	fD2He%
s:vous la	n@FW8O
s:vous le	SF>UMS
s:vous versé	BAFMHg
s:vous à	TA9>cM
s:válido el	DMBDEd
s:w f	KG_J<H
s:want #	fK@F<B
s:want money	PLDL=Y
s:want renew	QMeUA;
s:want stop	@MaZ9Z
s:was #	3^OJC]
s:was .	SDA>XN
s:was and	DNcMJC
s:was before	MO?NMa
s:was by	;@8GOm
s:was for	7KgKGH
s:was from	>HUNMX
s:was in	6J@I[e
s:was on	NC[J;R
s:was out	HO@OMb
s:was to	R@.I<j
s:was {x}	SE@N<b
s:water #	O@KMJ[
s:water be	GL?NMc
s:we #	^8UC7I
s:we .	WYYC^3
s:we after	aGVJCD
s:we ask	aL^K:2
s:we at	SJCM>a
s:we by	LT?HDT
s:we charge	mSEHI3
s:we clos	:L_LCL
s:we collect	JeCJH?
s:we de	;cFG@K
s:we for	cALE,L
s:we from	9B+fON
s:we have	HHHkD?
s:we hold	^L5FWG
s:we in	TH:DSV
s:we it	[>7IF[
s:we off	ODGG:a
s:we on	QY5YFN
s:we op	+S]AX@
s:we pay	0ILLak
s:we receive	]MFLY;
s:we send	:KGNJj
s:we the	^7<WFJ
s:we to	O<4KBi
s:we uw	DHMC>]
s:we written	GOJNLa
s:we you	,;eA?e
s:we your	S7(JYe
s:we'd grateful	fMLLE:
s:we'd to	<L8[Ia
s:we'll again	TDGJ:W
s:we'll it	E;S=aO
s:we'll on	_=TId5
s:we'll the	SQ3T,Y
s:we'll this	4bIMGN
s:we'll to	WES?5^
s:we'll you	3H7LJt
s:we'll your	Ta6B2O
s:we'll ¤	<m<IHE
s:we're on	RNCJ:[
s:we're our	:KTLHZ
s:we're the	aK:IEU
s:we're to	^G?N]>
s:we've you	:M[H<a
s:we've your	C?(CBr
s:week #	b:BMIM
s:week .	Y?_BZ/
s:week hour	;KOOOf
s:week it	GOaDHF
s:week on	aaPDh%
s:week the	HEbN>L
s:week you	OE3J9i
s:week {x}	9JbL+T
s:week ⏎	RDAK<Y
s:welcome ⏎	LN=OKe
s:wenn bis	KGK]>I
s:wenn nicht	@GmB>4
s:went on	>>:KFl
s:were for	aO<MFX
s:were on	GE=JBc
s:were until	aN?NGM
s:what left	dZ>MH5
s:when spend	JNAONa
s:which #	8EdMFC
s:which be	aX9M>F
s:which due	:LJMDc
s:which had	CNJOMb
s:which have	@NONLa
s:which on	ZZ7JUJ
s:which to	bL=MBN
s:wie am	6NNBfF
s:wieder .	:EX^;J
s:wij dit	AaHJFQ
s:wij het	;P;a<_
s:wij u	q?5BR<
s:wij uw	XDRZ8G
s:wij ¤	AELFHc
s:will a	<I?NEm
s:will added	SX<LEU
s:will at	4EWFRX
s:will automatically	,eWAKH
s:will back	9KJNDh
s:will be	Q5SC<W
s:will between	IJBNEd
s:will by	4]AL@a
s:will cancell	UJcEH<
s:will charg	#tEQ=8
s:will clos	;FRMBa
s:will collect	<aAL?P
s:will credit	=CANMh
s:will debit	hH1I@I
s:will for	U@bH;@
s:will from	Zd9E>;
s:will hand	6I>NHn
s:will held	;KHN^J
s:will in	B=QB7a
s:will it	T>-AHe
s:will longer	:IcJCE
s:will made	7JKOMj
s:will mail	@L9D]P
s:will off	a<HJ>L
s:will on	Y8>@^N
s:will open	^JaLB:
s:will out	AMJJ9a
s:will paid	BA:MIh
s:will place	MOMOEa
s:will post	@M=NDf
s:will put	h?@LE=
s:will ready	@G=N]O
s:will releas	@I?MBh
s:will renew	HFCEHg
s:will sent	UDFM@W
s:will shut	<K8MEp
s:will taken	^b4KA:
s:will the	PQUA3R
s:will this	@XHKBa
s:will to	B:mEX4
s:will with	>HaMGO
s:will you	5@cE/b
s:will your	IZB?/[
s:will ¤	Bb9YGK
s:wilt dit	TKMLa@
s:wind on	>K[KCL
s:winter ashore	GLGOIb
s:winter is	aLVN?D
s:winter payment	1LGMFo
s:winter {x}	DM5LDp
s:wir #	_7DJEM
s:wir :	Q88D9_
s:wir ab	9dBHAC
s:wir am	5[8[8T
s:wir bis	8D9>/s
s:wir dann	EHLKKa
s:wir ihn	Ie@GF;
s:wir ihnen	[?=F]F
s:wir ihre	cI8IE[
s:wir sie	n>7C1>
s:wir um	OG?=_E
s:wird .	GKBMIc
s:wird am	;c4BIR
s:wird beitrag	aKINLC
s:wird bis	>FCIFf
s:wird dem	jCYC48
s:wird {x}	@Z8M9a
s:wit uw	LI@JId
s:with #	Y:cJN@
s:with .	^F:EWD
s:with :	aL8NDT
s:with before	bJ4CRJ
s:with by	[BLO@K
s:with card	XAIB8Y
s:with check	fEaMJ6
s:with employer	MO@OLd
s:with from	3BYDBV
s:with is	S:WIWH
s:with of	eNFOH<
s:with on	[DZXV5
s:with payment	SdGOL;
s:with wage	3EBJ9p
s:with will	?IjJ^0
s:with {x}	kMXNF2
s:with ¤	<EALJi
s:with ⏎	GM>J^J
s:within days	W@HFXF
s:within hour	?NIKYZ
s:within week	CNHN9d
s:without up	JKP?b6
s:wo #	ELHN2p
s:wochen .	DLGL;h
s:word due	,J@Kt3
s:wordt op	;a:F:Q
s:wordt voor	FGiYJ3
s:work #	R?>H;Z
s:work .	_A3JUN
s:work :	@LfM=B
s:work the	;LDJ>e
s:work to	LMIJ@Z
s:work your	CM;OHi
s:world day	CJ;LXV
s:worth #	>D]NJP
s:would been	:MLNKg
s:write us	?MAaRA
s:wrong us	ANGLe>
s:würden zu	EHLKKa
s:x #	caYFN4
s:x ⏎	b=RDX7
s:xxx ⏎	LMGOGc
s:y #	^Fa>8@
s:y .	4X-aON
s:y :	3ZLDRY
s:y de	Z@Y;1K
s:y el	QXlE?,
s:y {x}	2AVKUX
s:year .	<GkFX.
s:year and	E]]HH6
s:year it	>KbYF:
s:year n	YF=JLK
s:year on	SCaH3I
s:year the	1]ZW7I
s:year to	7HQYOT
s:year we	9J]IJO
s:year you	@B]bA8
s:year your	8F[W8O
s:year {x}	e>/?;Y
s:year ⏎	KDW:WK
s:yearly advance	CKNNNa
s:yearly of	UV;NLQ
s:york #	fDNOL;
s:you #	%;_A+u
s:you .	Q5^3UF
s:you :	aAPEQ>
s:you ;	0ITK;f
s:you a	4@FWPa
s:you after	8FMF?e
s:you ask	9OFJcJ
s:you at	8KaL;^
s:you be	6=iBU=
s:you before	?E,NOa
s:you book	@NWN@S
s:you by	RG1OF]
s:you cancel	5JKKSX
s:you come	7KDG^]
s:you do	?Y0EeP
s:you for	P<O@LV
s:you get	NL3K5j
s:you have	CA[4"d
s:you in	bAmB/5
s:you is	:OhLZ4
s:you it	z>P6J"
s:you later	5LXa6Y
s:you leave	BNLa7U
s:you make	_N7C]>
s:you me	fH5D4S
s:you more	JNNbH9
s:you no	<JaJ=[
s:you not	*FTZ@f
s:you noth	/>KKBp
s:you on	_;=<HU
s:you our	aMANDE
s:you out	8@Q[aC
s:you paid	VG<M>U
s:you pay	gQ5?3D
s:you requir	YJbEA<
s:you see	0BFMEp
s:you send	8K]C,h
s:you stay	=NhJCC
s:you still	<KMN7a
s:you tell	EM4Ta:
s:you the	o7M4U8
s:you through	cL<HBE
s:you to	SOgWA5
s:you two	8JZK=X
s:you until	ZaF^F<
s:you up	]G@A@U
s:you us	KPEa?R
s:you use	@HfK7J
s:you will	<[]LDA
s:you with	/EZ>FZ
s:you you	3JQKcG
s:you your	aCK7OM
s:you {x}	3BOKSZ
s:you ¤	<46C/u
s:you ⏎	Z?0aDH
s:you'd to	^HYa;C
s:you'll it	9MWLFd
s:you'll paid	0DDNLr
s:you'll the	0LQKAm
s:you'll ¤	<EEMNg
s:you're .	WH:@E[
s:you're for	aLDLIH
s:you're the	XM?Le9
s:you're to	&@K=]b
s:your !	8I<KfG
s:your #	Y/fB/D
s:your .	R2a<LL
s:your :	aW@AJH
s:your ?	>J==gN
s:your account	LcLHNC
s:your again	f6<KBN
s:your agreement	h@^MM2
s:your aid	EM>NZ]
s:your and	LaD;VN
s:your are	[FkI26
s:your as	J[YF>G
s:your at	_DY@_3
s:your back	]H,WOC
s:your balance	>K]ONH
s:your begin	HJ9MYS
s:your bill	_>6J:X
s:your box	;F]X9K
s:your by	E7%HNq
s:your can	EL@L>g
s:your car	>HVLB[
s:your card	WAJ@YL
s:your certificate	FG6D^b
s:your charge	C?@MHg
s:your check	S:QKaA
s:your come	>EbKEI
s:your cover	R:NDOS
s:your credit	CIiMB8
s:your dated	,HJNKt
s:your day	/DCGJj
s:your debit	@c=MHI
s:your detail	4J6DeT
s:your direct	5hANFD
s:your ends	Q=y@:)
s:your finish	BGgMH<
s:your for	@2LM[U
s:your from	NW5GaQ
s:your goes	B@UDHS
s:your has	;8MQ@h
s:your in	H1RCUU
s:your instalment	Cf?LE=
s:your is	J.X>MW
s:your laps	aKLDTF
s:your last	CN^K>J
s:your lease	>DVAbC
s:your licence	PKQV=Q
s:your loan	IIVL>T
s:your matur	FJgMH:
s:your meter	?IJJPZ
s:your month	Q9P?aD
s:your mrs	CFDLFb
s:your must	ZH*[XL
s:your no	>GaESP
s:your of	<,c:3j
s:your order	W?5KcI
s:your park	ENoKD3
s:your pass	4G]FTK
s:your passport	HKGL=a
s:your pay	AB:MKg
s:your payment	GT<A4c
s:your pension	<H6NDp
s:your phone	EIBAPa
s:your plan	Vf>VRA
s:your policy	DK=Jab
s:your portal	bCKMKC
s:your premium	;;[MNS
s:your price	<MQMKU
s:your rate	8DXLKQ
s:your renew	J_Q_87
s:your rent	a;DJDQ
s:your return	1H@HfO
s:your says	8<^J@K
s:your service	=L6NLr
s:your so	aKAG<R
s:your start	?J/KEs
s:your statement	XB;L@^
s:your stop	CKbIJD
s:your subscription	Q]P>7N
s:your term	?LgNK=
s:your test	FMAJ<j
s:your the	]XBB9O
s:your ticket	IJ^C<T
s:your to	=8fa6J
s:your trial	BZdMK8
s:your until	XGX_'=
s:your up	ZJ?a3X
s:your vaccination	GN=Ee@
s:your visa	aI_K<9
s:your visit	GLCNaG
s:your wage	C@?KDg
s:your was	DF@HPb
s:your will	[Fc4)A
s:your with	-agGBI
s:your within	5I>M<o
s:your year	_AaG=;
s:your {x}	6H9HPf
s:your ¤	VU7F3T
s:your ⏎	R3DBVS
s:zahlbar {x}	V=?IAY
s:zahlen #	n8ILK8
s:zahlen so	BGLMMa
s:zahlen ¤	fKLIL=
s:zeit {x}	JNaNNA
s:zeitraum bis	Y@AMKS
s:zeitraum {x}	_I9JEL
s:zeitraum ⏎	;F^E>N
s:ziehen wie	=_KLME
s:zijn op	>FBa:Y
s:zo #	HLDN=k
s:zone ⏎	CFTG6U
s:zu #	d=AB=M
s:zu %	8J7CGm
s:zu .	CFS8,d
s:zu :	cKJMI=
s:zu bis	Y?WHZ9
s:zum .	6V[?2[
s:zur {x}	fEFKG>
s:zusätzliche #	BIKMNa
s:zweite .	GMFJaB
s:zwischen und	JL?KGh
s:zählerstand am	JMALHa
s:{x} #	ZNC>AV
s:{x} .	?QH-Ka
s:{x} :	7BN>YW
s:{x} ;	<j<;^4
s:{x} a	b>MEU>
s:{x} ab	DF7F6o
s:{x} account	FKAMDf
s:{x} after	3]WNIa
s:{x} again	@MDOJh
s:{x} al	BD^GZ@
s:{x} am	FW-FPY
s:{x} and	]KJI9K
s:{x} annual	4FCK9r
s:{x} are	JIU99Z
s:{x} at	^M@N?M
s:{x} au	^DkE43
s:{x} aufnahme	MNDOLa
s:{x} b	AIfMC@
s:{x} balance	dG@M?E
s:{x} be	a=.K.R
s:{x} behandlung	IMENKa
s:{x} bill	DK=LFk
s:{x} bis	<L7JhC
s:{x} by	3KCF;o
s:{x} c	?LgMH;
s:{x} caduca	EKkMH7
s:{x} can	hN>LG<
s:{x} canone	@BINLh
s:{x} charge	CJHOIe
s:{x} class	JLHNDc
s:{x} clos	IL>N>k
s:{x} coche	CJCMLa
s:{x} collect	M:6IdK
s:{x} consumi	LNEOLa
s:{x} cover	?KGJJ_
s:{x} cuota	i?BNN:
s:{x} dal	HH8I<q
s:{x} das	;YUDAP
s:{x} date	d@JW/C
s:{x} day	0G4JIr
s:{x} de	LS[W1M
s:{x} deliver	HLAJ>c
s:{x} den	<XNK>]
s:{x} deposit	OE=LI[
s:{x} der	5QWG;X
s:{x} die	8=EMNa
s:{x} disdetta	JK@OTU
s:{x} du	IKEOLc
s:{x} due	b5_D?8
s:{x} e	LB9E7h
s:{x} einddatum	B@iI@;
s:{x} einde	FJbKFB
s:{x} el	Ca03"i
s:{x} en	I;E4Ke
s:{x} end	@KnJL4
s:{x} ende	3@DG:b
s:{x} ending	V=eNL>
s:{x} ends	9FXESL
s:{x} expir	BH|KD%
s:{x} expiry	KLeNL:
s:{x} fecha	KAeN+F
s:{x} fin	T=L84X
s:{x} final	aCGNJC
s:{x} fine	JGaKBA
s:{x} first	_5NCNH
s:{x} for	>L=NHj
s:{x} free	ELADcD
s:{x} friday	:J:J=t
s:{x} from	/e'J;^
s:{x} fällig	X0TE/M
s:{x} fälligkeitstag	S??H@U
s:{x} garantie	KIaLI>
s:{x} garantía	@IhLD<
s:{x} geldig	LNiLI8
s:{x} gültig	ILmIG3
s:{x} h	9GPC'o
s:{x} half	YIALa@
s:{x} have	fI<H3I
s:{x} het	??JB6h
s:{x} i	-G]J:g
s:{x} if	1>K;d]
s:{x} ihre	:H9D]]
s:{x} il	.;U?Ub
s:{x} in	ITL;UR
s:{x} instalment	iHNOO:
s:{x} invoice	=NLONg
s:{x} is	LI[M:O
s:{x} it	7CK[&c
s:{x} kündigung	LM@aDB
s:{x} l	KLANLb
s:{x} la	?JF1Ff
s:{x} las	FHcB,Q
s:{x} last	XRC?SI
s:{x} le	AaS>MP
s:{x} les	@LILcG
s:{x} loopt	HIeJJ;
s:{x} m	VDD;<Z
s:{x} member	WE5E8f
s:{x} mit	BH;J=i
s:{x} new	TY1L@[
s:{x} next	?LOCUQ
s:{x} no	2ZN;WS
s:{x} notice	HMBEJf
s:{x} nächste	<NDEg6
s:{x} of	?K^MFK
s:{x} on	UXAE4U
s:{x} op	]9/=US
s:{x} open	=L>@Ar
s:{x} our	<KIN?e
s:{x} out	9H]NKJ
s:{x} paid	^H1H>U
s:{x} part	8JmH?5
s:{x} pay	sFPIC-
s:{x} payment	W[@LAA
s:{x} period	>G3MLr
s:{x} periode	NN=NNd
s:{x} please	SJQ;OO
s:{x} pm	FI<L1o
s:{x} price	@KBOEg
s:{x} print	:K=LEm
s:{x} prochain	;CbCV6
s:{x} próxima	4<SHd@
s:{x} próximo	>S6G<a
s:{x} période	JM:NLl
s:{x} rata	^<DONL
s:{x} receiv	8MGLBk
s:{x} reminder	>LLOOe
s:{x} renew	9?@YCa
s:{x} reopen	DMENDj
s:{x} rest	a>3I=R
s:{x} scade	/:uL18
s:{x} scadenza	[GM==D
s:{x} se	4]SIa8
s:{x} second	e>EI6K
s:{x} service	;IWI7X
s:{x} should	;IaI5a
s:{x} si	XFEhJ0
s:{x} sign	?M^J9Y
s:{x} so	TU?J9U
s:{x} start	9J=a9M
s:{x} summer	aM?NC[
s:{x} t	@LCJLh
s:{x} tax	KLaMKD
s:{x} te	i=9EJ>
s:{x} term	CK7KAj
s:{x} termine	O<eT49
s:{x} that	6LaL>a
s:{x} the	bM;C7U
s:{x} then	d>ELa>
s:{x} there	<IJMFb
s:{x} through	DM>NEh
s:{x} ticket	?I:GBj
s:{x} to	58oQa/
s:{x} tuesday	+FIL4y
s:{x} u	9;4<Wc
s:{x} uhr	L:e>R<
s:{x} ultimo	JUTA9S
s:{x} und	NA4DLj
s:{x} uns	FMJOHa
s:{x} until	7FdF@F
s:{x} uur	HK^J:J
s:{x} vacacion	AJeLG>
s:{x} valable	IMBHFa
s:{x} valid	?FnGA7
s:{x} valido	HNkKI5
s:{x} vencimiento	GLXF-Q
s:{x} vertragsende	HDpAF3
s:{x} vigencia	INcMI@
s:{x} votre	=EVBXM
s:{x} we	a7YL<F
s:{x} we'll	[2.CcF
s:{x} we're	QIBN?_
s:{x} wij	MJEHDb
s:{x} will	<HZNFV
s:{x} wir	i>ND<?
s:{x} with	PK9K>]
s:{x} y	G;1?^V
s:{x} you	bBHVCH
s:{x} your	H:>EaY
s:{x} zahlbar	FaGIJK
s:{x} zum	aLIHCH
s:{x} {x}	Nk"<Ea
s:{x} à	XDj8/=
s:{x} échéance	I.QH@X
s:{x} último	LD8?=c
s:{x} ⏎	:IPAW[
s:¤ !	;I?K9k
s:¤ .	iL<J+N
s:¤ :	^m7WA&
s:¤ a	H]KF-X
s:¤ an	?^F@6a
s:¤ and	^K0IVF
s:¤ are	aITJ<H
s:¤ au	?@HJLe
s:¤ auszahlung	>@?MDf
s:¤ back	3HFJ:r
s:¤ before	fI@JH@
s:¤ beginn	a<ELa:
s:¤ bezahlt	BGDNMd
s:¤ bis	m@A1CB
s:¤ bitte	oLKD@=
s:¤ cad	BHHMMd
s:¤ card	;;^GLT
s:¤ cash	0CZKA_
s:¤ charg	:5GKNl
s:¤ clear	CKHNJa
s:¤ come	Ka1IHQ
s:¤ con	hD7JBB
s:¤ das	<CA:Fm
s:¤ date	_C?FJN
s:¤ de	9MGMMe
s:¤ del	JA_9<V
s:¤ deposit	SLHJ=T
s:¤ der	<MEIGa
s:¤ die	RM;ADZ
s:¤ due	H@6J:e
s:¤ each	_T<F9G
s:¤ en	I^aJK8
s:¤ entro	BX5-'d
s:¤ er	f8HLHB
s:¤ est	:G;KMn
s:¤ excl	5[BJMS
s:¤ exigible	nCGLH3
s:¤ fecha	^18J@a
s:¤ for	Y8(QGX
s:¤ from	Sa7??D
s:¤ fällig	UV"E2L
s:¤ fälligkeit	V3@JAQ
s:¤ fälligkeiten	eFLNG?
s:¤ goes	NP8MJV
s:¤ has	]E@F6N
s:¤ hasta	>?^AJR
s:¤ if	eF?R1G
s:¤ il	RBCS@P
s:¤ in	T>0DYS
s:¤ incl	U]<FGC
s:¤ is	_R6F6N
s:¤ iva	1YfADB
s:¤ la	Qa6N/M
s:¤ last	BKGKJa
s:¤ le	I^_9=E
s:¤ leav	Y^ILL:
s:¤ m	QW0IGZ
s:¤ mes	9aIDCS
s:¤ mois	=SFM@a
s:¤ must	eKH[=+
s:¤ más	1LO?Kk
s:¤ niet	[KD<KI
s:¤ no	OH>aBL
s:¤ noch	qG:AA3
s:¤ nous	cBa;>7
s:¤ now	iCFOL:
s:¤ off	?B/IEs
s:¤ one	UG7MLT
s:¤ op	H@5ABa
s:¤ open	jKEJB6
s:¤ or	aLHH=M
s:¤ over	TDBH7X
s:¤ p	6[OWDR
s:¤ paga	HaAKc5
s:¤ paid	=@dJYO
s:¤ par	:QaDEJ
s:¤ payable	P:^FHQ
s:¤ per	KZWJ=J
s:¤ periodo	UC>IIQ
s:¤ plazo	]B:@CJ
s:¤ please	mMMLE5
s:¤ plus	]T2<<O
s:¤ pp	DHHMCg
s:¤ prochain	:_@U<J
s:¤ prélevé	DdMNL=
s:¤ reach	BGUJEa
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	I[";DZ
s:¤ se	NX:A*U
s:¤ seront	V<HMHT
s:¤ should	MHFL?a
s:¤ si	ZKDaJ;
s:¤ sie	]CDP;K
s:¤ so	[MGM?P
s:¤ taken	A3DNLk
s:¤ that	5FIMFn
s:¤ the	F?HMGa
s:¤ this	ZL?J>Z
s:¤ through	aI;J@D
s:¤ to	mLLX,8
s:¤ troi	L7MLMZ
s:¤ uiterlijk	nJLMM4
s:¤ until	<E4LFm
s:¤ usd	cFJMLG
s:¤ vence	>dQNN8
s:¤ vencimento	YY=GI2
s:¤ vencimiento	T^:A4I
s:¤ voldaan	:?dMFH
s:¤ votre	f3@IER
s:¤ vous	lHCQ>6
s:¤ vóór	;AGJDh
s:¤ want	TEHLb6
s:¤ was	RQ6GCS
s:¤ when	aEEH^8
s:¤ which	?V@E:h
s:¤ will	=^FL?W
s:¤ wir	RSC@AQ
s:¤ wird	:aWIDK
s:¤ with	UY9KEM
s:¤ within	RK8MCX
s:¤ wordt	g6FMJ?
s:¤ you	6FNL:k
s:¤ zahlbar	]8HGKI
s:¤ zum	f3ZD=9
s:¤ {x}	CEjRSJ
s:¤ ¤	;X-DCh
s:¤ à	La>:3R
s:¤ échéanc	aEFNFD
s:¤ échéance	PQL@>L
s:¤ ⏎	XXBE2Z
s:ª :	[D=B[5
s:ª entro	bJJKCB
s:º #	@T6JFl
s:º .	b>=LCG
s:º ⏎	N[PF_9
s:à #	MI,BT_
s:à .	D>e;@O
s:à au	UC/[R?
s:à avant	=1sOA@
s:à charge	c[=HF8
s:à de	M>0KBe
s:à du	;EI6X^
s:à en	a@CIUB
s:à h	IE/=ZY
s:à jour	bILNKA
s:à jusqu'au	WCU<;Q
s:à le	HWNTe;
s:à pour	Z85RSH
s:à terme	GJjJH7
s:à ¤	DR]O:L
s:à à	jF?G^/
s:à ⏎	YGXG@H
s:ça le	]HWIG>
s:è .	YK@C[G
s:è fino	7Fh8-J
s:è il	V9>A0a
s:è in	^B[CW:
s:è per	>ZSBi3
s:échéance :	@<VKJQ
s:échéance {x}	YL8BFW
s:échéance ⏎	X7Z??G
s:été .	_F<;g2
s:été le	=6-S?w
s:último de	b?]HH6
s:último para	NFAcBC
s:über #	DG@NIh
s:über eur	?]JNKT
s:über ¤	Q9]BGI
s:überweisen bis	DLECAc
s:überweisen den	_HHJ?P
s:übrigen :	GMFJaB
s:částka #	_GCG?D
s:द क	ZD>G?L
s:न :	ZD>G?L
s:ल न	ZD>G?L
s:⏎ %	^@/D<V
s:⏎ .	>WY@3W
s:⏎ :	HAP@YV
s:⏎ ab	D:VH<W
s:⏎ abbuchung	=g?IE<
s:⏎ abonnement	JIdGJB
s:⏎ abono	FKcFDC
s:⏎ actual	?GKF=a
s:⏎ addebito	EfELL9
s:⏎ after	_?SF?A
s:⏎ agreement	,IBHCo
s:⏎ al	C1&@/{
s:⏎ alle	IICL9f
s:⏎ am	D9K?"r
s:⏎ amount	bBGMKD
s:⏎ an	9B:F<m
s:⏎ and	H1_=&[
s:⏎ annual	9ETKDc
s:⏎ annuelle	;XHHHY
s:⏎ ante	mAf4K"
s:⏎ anual	DD7JCm
s:⏎ application	<L=L9l
s:⏎ as	?FDKFh
s:⏎ at	TFNH9Y
s:⏎ au	Fa,@1a
s:⏎ auf	@HbGHG
s:⏎ aus	LKDJJa
s:⏎ avant	SK4Y8T
s:⏎ avez	XJV=RC
s:⏎ away	9J:LDo
s:⏎ b	8?vH40
s:⏎ back	BL>JaQ
s:⏎ balance	O:ULIT
s:⏎ bank	gZLNJ2
s:⏎ be	IMD?8e
s:⏎ before	T@eSA;
s:⏎ begin	>IBK<n
s:⏎ beginn	KMJMGa
s:⏎ beitrag	=YIKK^
s:⏎ betaald	CJHNMd
s:⏎ betaaldatum	o7IGJ3
s:⏎ betal	J9bKEI
s:⏎ betrag	SY?GCH
s:⏎ between	LNHOCa
s:⏎ bill	=_>KDP
s:⏎ bis	GVXa@E
s:⏎ bitte	^N=;RB
s:⏎ bitten	fKJHAD
s:⏎ book	XF1LbB
s:⏎ bought	=JGLJh
s:⏎ box	WD;A8]
s:⏎ break	GLAMFd
s:⏎ by	E,^33b
s:⏎ camp	MNGMCe
s:⏎ can	TA7PUV
s:⏎ cancellation	>MC[c5
s:⏎ card	5aNG@M
s:⏎ carte	IChLH9
s:⏎ change	>F<CdE
s:⏎ charg	i9JLL>
s:⏎ charge	7],GE^
s:⏎ check	C>e?0R
s:⏎ chiusa	LMJMEa
s:⏎ clas	HG<KbG
s:⏎ clear	HJALAb
s:⏎ clos	&F,G[U
s:⏎ code	4J1M:x
s:⏎ collect	GeDK8C
s:⏎ collection	XXCKL@
s:⏎ come	9J?NAi
s:⏎ committee	WK@M;T
s:⏎ compter	HMHMIa
s:⏎ con	B<Q@QZ
s:⏎ confirm	:LIN=i
s:⏎ contract	@LNHG[
s:⏎ contratto	MLDJGd
s:⏎ contrôle	?JdD[/
s:⏎ court	3H=M=r
s:⏎ cover	?GGKIa
s:⏎ cuota	^Y9KCF
s:⏎ d'effet	FJ<LGj
s:⏎ da	L=7RcF
s:⏎ dag	39LZ,Z
s:⏎ dal	B?XC4T
s:⏎ dankend	E@LNMa
s:⏎ das	4>LFEk
s:⏎ data	LKEMIc
s:⏎ datum	]I>]/C
s:⏎ day	N8M;eE
s:⏎ de	E>ELYZ
s:⏎ deadline	HD?<RX
s:⏎ debit	0eYI@E
s:⏎ del	<AS;1n
s:⏎ deliveri	DM@NBg
s:⏎ dem	EI8HGj
s:⏎ den	1;"DGu
s:⏎ deposit	H<CKE^
s:⏎ der	W;L=d=
s:⏎ des	,@,DfT
s:⏎ desde	FF6MKp
s:⏎ di	MIF8dD
s:⏎ dicht	MN;KGg
s:⏎ die	<Ef?7H
s:⏎ diesen	>IB=Ta
s:⏎ disregard	@NOOJa
s:⏎ do	XE7IZH
s:⏎ domain	JLbIG@
s:⏎ dose	8C9HGl
s:⏎ draw	EICOBd
s:⏎ dt	NCHL@X
s:⏎ du	AL>FNg
s:⏎ due	H@h@VF
s:⏎ día	g=6V9E
s:⏎ e	e1&>3L
s:⏎ earn	?LcMLA
s:⏎ eerste	?UTLVJ
s:⏎ effective	EL2MMo
s:⏎ el	R&J4UV
s:⏎ en	>NFP(h
s:⏎ end	1EF=Ee
s:⏎ ended	CK8NKh
s:⏎ ending	6<OKIa
s:⏎ ends	>C|FB)
s:⏎ entro	K<aPI2
s:⏎ er	[I?HHJ
s:⏎ erste	LKHM;d
s:⏎ eseguito	EFBL=k
s:⏎ even	@ICKN_
s:⏎ expect	cGIM@F
s:⏎ expir	>EPFCV
s:⏎ fattura	7[ZGDH
s:⏎ fee	SIHM?V
s:⏎ fino	[Gw82"
s:⏎ first	>@6LBr
s:⏎ for	%7EAYq
s:⏎ form	VLAGbA
s:⏎ fr	@CGLh;
s:⏎ fällig	2/RJZc
s:⏎ für	L>1]_@
s:⏎ garanzia	>IgHF9
s:⏎ giorno	WBWF5N
s:⏎ go	OJ?NIZ
s:⏎ générale	AG@F[M
s:⏎ gültig	LLaLJE
s:⏎ h	<M@LHn
s:⏎ haben	ZEAG?Z
s:⏎ had	AMKNIc
s:⏎ half	_8BI?H
s:⏎ hall	GMKM5m
s:⏎ has	]M4HAN
s:⏎ hasta	S;Za'@
s:⏎ have	aD@CKM
s:⏎ hear	INDLBe
s:⏎ held	<MBMHh
s:⏎ het	mICI?4
s:⏎ hold	ZLMJZ6
s:⏎ holiday	:IDOLi
s:⏎ home	8KBLDp
s:⏎ hope	ALNNAe
s:⏎ hour	AMGNGi
s:⏎ i	MFaJD=
s:⏎ if	XEa>O9
s:⏎ iii	aNMOJB
s:⏎ il	UV-NJT
s:⏎ in	D4Q8Hc
s:⏎ inspection	>A@FWZ
s:⏎ invoice	/<ELEz
s:⏎ is	Ua*BRS
s:⏎ issu	>L@BEm
s:⏎ ist	IDPHe>
s:⏎ it	MX[9KE
s:⏎ jahresrechnung	ELAMGb
s:⏎ jour	NEMY<N
s:⏎ junta	HKHNaC
s:⏎ jusqu'au	LCZ??J
s:⏎ k	;L^LGK
s:⏎ kan	>E-aVL
s:⏎ kr	fMELF;
s:⏎ la	cZ@BEB
s:⏎ last	Xb@H7G
s:⏎ later	vK8B8+
s:⏎ le	M8K>Fa
s:⏎ lease	;C]B?Q
s:⏎ leav	>HEJSW
s:⏎ leave	U?c<:B
s:⏎ lecture	JLINd>
s:⏎ left	IN;NIi
s:⏎ lesson	)@@Il?
s:⏎ let	gMFHP7
s:⏎ licence	ELaKDG
s:⏎ lift	aI<I9L
s:⏎ ligne	JIFNIb
s:⏎ limite	QB^aE.
s:⏎ lo	_EA@<I
s:⏎ look	aF=Ja9
s:⏎ límite	vA[>F"
s:⏎ m	=AZ=6X
s:⏎ made	EICL@k
s:⏎ mail	NG7:2k
s:⏎ may	JJG@i;
s:⏎ me	aLAEa;
s:⏎ meet	0E>JAm
s:⏎ membership	AJEFLa
s:⏎ mit	B<aHQO
s:⏎ mo	EKHMHf
s:⏎ monteur	JKILaB
s:⏎ month	DK8JIk
s:⏎ more	hICNAI
s:⏎ mot	=CjI>E
s:⏎ move	<J:K[a
s:⏎ must	nD64p"
s:⏎ möglich	HH7_=W
s:⏎ n	R@PH?T
s:⏎ nach	;FUJbA
s:⏎ nd	WaAG=F
s:⏎ need	TDa1*W
s:⏎ neue	CA@H4q
s:⏎ neuen	FTaF?D
s:⏎ new	O9MK4b
s:⏎ next	Oc6Gc4
s:⏎ night	<H_Jm/
s:⏎ non	JK<P@_
s:⏎ not	CJ>F[a
s:⏎ notice	NC>9Bh
s:⏎ nr	AH/NFw
s:⏎ number	3N:NFy
s:⏎ nächste	B[DL6^
s:⏎ o	^G8>:Z
s:⏎ obra	CG<K6n
s:⏎ off	8H7Jab
s:⏎ office	?KHLBg
s:⏎ ohne	QL:CA_
s:⏎ old	EK;NGj
s:⏎ on	X0ABSW
s:⏎ one	YH4HTZ
s:⏎ online	7FaHVU
s:⏎ op	0"P8Lh
s:⏎ open	9I9I,~
s:⏎ or	aF<;VF
s:⏎ order	RO@MZJ
s:⏎ our	cJ>KBD
s:⏎ out	G5NC2^
s:⏎ over	LLULa?
s:⏎ pagare	iKKFK<
s:⏎ pago	20HIJs
s:⏎ paid	KG7JGa
s:⏎ par	1Y?RFU
s:⏎ part	kH@KH6
s:⏎ partir	KJFLIf
s:⏎ payer	L_8>;L
s:⏎ payment	G3AIEf
s:⏎ pension	EI=OJl
s:⏎ per	N<4[YI
s:⏎ period	?J[FDS
s:⏎ periode	KNbIL?
s:⏎ plan	?EdH_7
s:⏎ policy	7@eGJD
s:⏎ por	8@S@ZO
s:⏎ post	GMIN=f
s:⏎ prepar	;H=JHp
s:⏎ present	JLnOL3
s:⏎ previsto	9@2I=s
s:⏎ price	V9PHCS
s:⏎ primo	CNBNHf
s:⏎ prueba	IJfKI<
s:⏎ prévu	8a>LJG
s:⏎ próximo	aMdAW-
s:⏎ rata	NY=GBP
s:⏎ rate	M6OJIZ
s:⏎ reach	sHa9,3
s:⏎ read	aH;L2W
s:⏎ ready	?IHM[M
s:⏎ receiv	;GJLCl
s:⏎ rechnung	<JMONf
s:⏎ record	@K[MXD
s:⏎ registration	[F6J=a
s:⏎ reminder	@KFNHd
s:⏎ remit	dNLNKC
s:⏎ renew	>Gg@L<
s:⏎ renewal	aF>IMV
s:⏎ rent	aJ>NHI
s:⏎ rental	>FLMJb
s:⏎ request	GKA=Je
s:⏎ return	6L?_JW
s:⏎ review	DI<N;k
s:⏎ ricevuto	JJCHHb
s:⏎ room	=M7Mh@
s:⏎ runs	DFeII@
s:⏎ régler	b?CF@L
s:⏎ saldo	I>EKFb
s:⏎ sale	HMDMIb
s:⏎ schedul	<k?HF9
s:⏎ school	CIaEZ>
s:⏎ schrijven	9iMMN:
s:⏎ se	:?6F;n
s:⏎ second	aK?KFI
s:⏎ seguro	CH;LJf
s:⏎ seit	EDEIEd
s:⏎ sera	IVJM@a
s:⏎ service	5=]DGM
s:⏎ set	?KFNBh
s:⏎ should	:M@JTc
s:⏎ shut	VJ>K:W
s:⏎ si	8B7=P]
s:⏎ sign	AJPIaF
s:⏎ small	FOJOLb
s:⏎ so	]H=@XA
s:⏎ splatnosti	dF>D;A
s:⏎ spätesten	eHCRG5
s:⏎ st	R]?I?G
s:⏎ start	)G3JMu
s:⏎ statement	@?=L@l
s:⏎ stay	]M=NF]
s:⏎ still	XM:LJS
s:⏎ stop	;KMd:N
s:⏎ su	aVKF?I
s:⏎ sum	FLGOKb
s:⏎ sunday	2G8H_Q
s:⏎ suo	?BMG^M
s:⏎ sur	A7XLGb
s:⏎ t	YDk1<5
s:⏎ take	7a<LB^
s:⏎ taken	KD<MDb
s:⏎ tarif	LICNMb
s:⏎ tarjeta	E?iKIN
s:⏎ tax	9K@L6p
s:⏎ te	cA391W
s:⏎ technicien	DH=GWS
s:⏎ term	YA;C<a
s:⏎ termijn	a78DEV
s:⏎ th	hFNON:
s:⏎ the	LAX9ZH
s:⏎ this	_@a=H?
s:⏎ through	0AlC>:
s:⏎ thru	<IeIB@
s:⏎ thursday	:J;GaH
s:⏎ till	9JSJ_H
s:⏎ time	RC6I0g
s:⏎ told	INBLEf
s:⏎ tot	N=r5^+
s:⏎ total	b>?NNI
s:⏎ tuesday	FJDMBf
s:⏎ tuo	<<ZE9R
s:⏎ two	eKaMG4
s:⏎ u	Z>B:Ba
s:⏎ uiterlijk	RJDR@P
s:⏎ un	SAFA<a
s:⏎ und	DA5DWa
s:⏎ until	DAl>5:
s:⏎ up	]=I=[C
s:⏎ us	@C>_NJ
s:⏎ used	FKCJFe
s:⏎ v	AE:K:r
s:⏎ valable	GJ9H=i
s:⏎ valid	@IaH?E
s:⏎ van	=;]F;W
s:⏎ vencimiento	_ZNKD0
s:⏎ versement	[aZK<7
s:⏎ vertrag	ML4KLl
s:⏎ via	:_FHb@
s:⏎ visa	IIbNMB
s:⏎ visit	>I@IaI
s:⏎ voluntario	^C:HHH
s:⏎ von	a;BLJa
s:⏎ voor	K<9A[S
s:⏎ vous	gC??1W
s:⏎ válida	KMDLKa
s:⏎ vóór	HEZYS6
s:⏎ was	:K=M@u
s:⏎ wasser	FF?KHh
s:⏎ we	gBWEHA
s:⏎ week	TD)H_M
s:⏎ were	WM;LFX
s:⏎ will	5e?E+g
s:⏎ wird	:9:E<r
s:⏎ with	_<JDVB
s:⏎ work	aGZL=F
s:⏎ wrote	CLHOMc
s:⏎ x	CMDNIg
s:⏎ y	9@IE[U
s:⏎ year	fA"?6g
s:⏎ year's	UJ7NLg
s:⏎ yearly	95MFHj
s:⏎ yes	AJ7F9m
s:⏎ you	6B#Hba
s:⏎ you're	DN=Jq1
s:⏎ your	=TO<fA
s:⏎ zahlen	gMLIJ=
s:⏎ zum	GM>YF]
s:⏎ zur	>DbFW9
s:⏎ {x}	aL^?@C
s:⏎ ¤	^?8F@U
s:⏎ ª	[8@J>W
s:⏎ º	]a:G<2
s:⏎ à	c5"a"a
s:⏎ म	BLKMKa
t:! ! ⏎	UD8EcE
t:! ¤ #	Oa?I9O
t:! ⏎ #	5H?LfB
t:! ⏎ je	GKaJa7
t:! ⏎ your	9IZLQQ
t:# ! ⏎	EL?N;l
t:# # #	P;ER:f
t:# # .	K[S@UE
t:# # :	>FBL;o
t:# # band	JOCNOb
t:# # bill	=LJMM_
t:# # c	CJFL=f
t:# # datum	>MHNId
t:# # del	>K8MGr
t:# # du	?KELHf
t:# # f	_IOE;H
t:# # kč	aHDIBC
t:# # on	Ud/F:J
t:# # r	:HVKJV
t:# # tb	=IIMNf
t:# # uhr	7H>H6v
t:# # uur	>aAG<P
t:# # van	;@CNCl
t:# # {x}	g/BE3F
t:# # ¤	P*@QRX
t:# # º	2G>K=s
t:# # ⏎	E@JBCi
t:# % #	eIeH:4
t:# % .	+JcI?J
t:# % auf	FN:IEe
t:# % by	fNKOL;
t:# % jusqu'au	8LkKL5
t:# % off	8B.E6~
t:# % on	KGPH<W
t:# % p	K@aA?G
t:# % penalty	@LDMHg
t:# % receiv	aOPOP?
t:# % skonto	fC?GEA
t:# % to	bOEKAL
t:# % until	FGmML4
t:# % ¤	[FaKM;
t:# % à	pJMOO0
t:# % ⏎	K6[<2Q
t:# . bis	*?LGZ]
t:# . could	=MGLVa
t:# . date	;GNH;i
t:# . de	Tcb@:2
t:# . due	h==K5B
t:# . if	_LEIb.
t:# . it	Z>MKFT
t:# . kindly	iNLK?;
t:# . kun	HJEHa@
t:# . last	RKBJ@T
t:# . mahnung	@DDLCd
t:# . next	S@AH/a
t:# . og	AF9GLd
t:# . please	QI<Od0
t:# . quartal	?KHNHf
t:# . rate	~23GG"
t:# . termine	ANEDn2
t:# . the	WX,B4U
t:# . we	dDAK:K
t:# . you	HB3c;X
t:# . your	6EQJ<b
t:# . {x}	W_RMD9
t:# . ⏎	N8N=TV
t:# : #	D9XVRL
t:# : {x}	7S5ik0
t:# : ¤	cB7ICG
t:# : ⏎	dY;KF>
t:# a .	9GdK=E
t:# a head	lH=H?C
t:# a iss	@LXMHO
t:# a m	<BjA_3
t:# a month	9Oaa5K
t:# a week	[U5F;L
t:# a year	>_TJKA
t:# a ⏎	?GSH]F
t:# abc #	4DcIAC
t:# al mese	<CILKd
t:# am .	=ZBMZQ
t:# am to	AN[N^@
t:# am {x}	[H8F=Z
t:# and #	BH7EXa
t:# and we'll	K87L_W
t:# ante del	lI6J1<
t:# at the	ZF>H]A
t:# b #	DMBLaH
t:# b .	VJkMF3
t:# b :	EGBGh:
t:# b exp	ELgNI;
t:# b ⏎	3ASH.m
t:# bill period	@MeLM=
t:# bis #	-F+@Te
t:# by direct	BlKNL/
t:# by friday	oLJNM9
t:# by {x}	6VGFOg
t:# c #	3KBL:y
t:# c ⏎	9B6Gm<
t:# cad account	CIKMNa
t:# can be	OMeKI6
t:# cm ⏎	BHIM<i
t:# come off	Sa:IDL
t:# come out	_Q=NMA
t:# current month	JHEMMa
t:# d #	@IWIHR
t:# date :	2K=MEw
t:# date of	DNEOMe
t:# datum {x}	8J<LEm
t:# days .	RFXEM@
t:# days so	aL<LAJ
t:# days to	YJ@LEU
t:# days ⏎	YJPL=P
t:# de #	_6AI>N
t:# de la	CG8F=p
t:# del {x}	C?QF5^
t:# delinquent after	bFKOM@
t:# desde el	CKCIEf
t:# di ¤	AJLONa
t:# du {x}	CH9KBg
t:# due date	~J=N7"
t:# due {x}	OE5LH_
t:# e #	aE;LCO
t:# e semestre	SJ?B[N
t:# e termijn	K?GNJX
t:# e trimestre	G[@JCU
t:# each .	nKCH=8
t:# each on	i5JNK<
t:# each payable	bMOOO>
t:# entro il	X@>C8S
t:# er pago	J[OOO8
t:# er versement	I>KMNZ
t:# eur .	R3@GFf
t:# eur bis	;UHKIc
t:# eur fällig	V9ANGX
t:# eur ⏎	sU#6(:
t:# euro .	e?R3>H
t:# euro è	g=FLE@
t:# euro ⏎	__V637
t:# excl .	5[BJMS
t:# f #	CNANJi
t:# fino al	@M?MEg
t:# for #	J<3G7p
t:# for the	]J*T*W
t:# for your	P9:JGa
t:# for ¤	2LJLLn
t:# from you	mJ<=E:
t:# from your	hHTA>9
t:# gb ⏎	JL>MMe
t:# giorni dalla	CKHNKb
t:# giorni di	YIQH?T
t:# goes out	]N<NMH
t:# h #	JE<AIc
t:# h .	9H9I]X
t:# h del	@NaKED
t:# h ⏎	NFNK.f
t:# has not	eONOM=
t:# hasta el	YL8ZBL
t:# if it	eOIMM>
t:# if you	2I;A1v
t:# in #	n<EME;
t:# in the	EIHL?a
t:# is due	~66L61
t:# is on	aH@M?O
t:# is paid	eM>MM@
t:# is to	aJ>G7H
t:# issu {x}	HM?NMe
t:# k #	<K8M=r
t:# k ⏎	VF5JBY
t:# kg ⏎	7C_J=I
t:# km h	@IaM?S
t:# kr by	fMELF;
t:# kr ⏎	~8"C/#
t:# ksh #	jG=LL8
t:# l ⏎	ELCMKa
t:# last date	]K9Me.
t:# m #	aIUKG<
t:# m ⏎	7EVG6[
t:# mesi ⏎	66QN:Z
t:# mile ⏎	@I^N@J
t:# mo {x}	FKIMJc
t:# mois ⏎	@]^@=A
t:# monate bis	GYZCI>
t:# monate ⏎	5XZ[?6
t:# month .	;JPJ_F
t:# month commenc	5F[IHO
t:# month ⏎	-CRZ@Z
t:# more due	iJLON9
t:# must be	_I:B6M
t:# must reach	VMH]91
t:# n .	aB5HFE
t:# nd half	ZVGK@E
t:# nd instalment	;DNNNf
t:# nd part	Y?<HEN
t:# nd payment	BgNNN5
t:# no later	aIA?BJ
t:# of #	eNHC4A
t:# of your	[@HJ<L
t:# off a	AL;KGf
t:# off when	JNAONa
t:# on or	Z];E^0
t:# on the	[2BK?W
t:# on your	0XaLE]
t:# on {x}	VdMCQ<
t:# op {x}	P%<JGY
t:# p m	JZ.cVE
t:# p per	9CbJJR
t:# pax s	DNJO@j
t:# payment of	u8KNL.
t:# per child	cKDCT7
t:# per maand	7QBT<^
t:# per person	>HGL:o
t:# periodo ¤	aFDNNE
t:# pl ⏎	COKOMa
t:# pm .	M?8LBb
t:# pm ⏎	4CZGNN
t:# pound .	dJCMB;
t:# r #	6JMLMc
t:# rd part	TH<KEV
t:# reach us	FKFIDc
t:# receiv on	>NOONd
t:# receiv {x}	_DXCB@
t:# reward expir	<JfNN<
t:# rue des	aMYMF@
t:# s .	8FFLHj
t:# s ⏎	GMIOFa
t:# scaduta il	>IJNNd
t:# server #	BIKMNa
t:# shall be	:WDLFd
t:# should be	hJ>LS6
t:# st of	iJLON9
t:# st part	P@?KHT
t:# st payment	;iOOO8
t:# t #	2GaJcB
t:# tb #	BJJNOb
t:# te betalen	lD_LL&
t:# teruggaaf aan	2HMNNn
t:# th and	]D;NTF
t:# th ave	dM^LH9
t:# th instalment	dFJNL?
t:# th of	3eGNIM
t:# tn ⏎	MLcLJ?
t:# to #	3;"Be]
t:# to be	g93G5E
t:# to the	rIJL<3
t:# to your	0U?dAY
t:# to ¤	0YaIHH
t:# total ¤	8KNNMj
t:# uhr .	MIX>XE
t:# uhr ⏎	O<^DNF
t:# uiterlijk {x}	eKILG?
t:# up to	iMALE9
t:# usd ¤	CIKMNa
t:# uur ⏎	?a6D5Z
t:# vence el	_=ONL=
t:# vervallen op	AHaMKF
t:# vom {x}	7FBLEm
t:# will be	M]SJ2I
t:# will go	IbEMKH
t:# will leave	1MEJNa
t:# with the	aZJNK8
t:# within #	eL:NFA
t:# word ⏎	,J@Kt3
t:# x #	a6??1]
t:# x ¤	>@_HHT
t:# y el	Y@>K=U
t:# year .	>JZJFV
t:# zusätzliche ip	CILNOa
t:# zählerstand abgelesen	JMALHa
t:# {x} #	P;,J;[
t:# {x} pagato	9LIOOh
t:# {x} t	MO=OOe
t:# {x} {x}	00SE7l
t:# {x} ¤	QF=LLV
t:# ¤ #	RNQP;O
t:# ¤ .	cC?U"U
t:# ¤ :	S]IMI<
t:# ¤ a	G?X?4_
t:# ¤ abonada	9AZML^
t:# ¤ al	<UGECW
t:# ¤ am	pJ?JJ,
t:# ¤ ante	RFD:>Z
t:# ¤ au	TA0;=a
t:# ¤ avant	]G>=GL
t:# ¤ bei	dHHOM=
t:# ¤ bis	_A[B<=
t:# ¤ chacun	AhEIE9
t:# ¤ con	9DdIML
t:# ¤ fällig	e:@MKD
t:# ¤ für	;F9IJk
t:# ¤ hasta	YFDGa<
t:# ¤ in	b?MJJA
t:# ¤ ist	g@=GDB
t:# ¤ iva	PP>ILU
t:# ¤ jeweil	aaCJF7
t:# ¤ jusqu'au	oJ?MN4
t:# ¤ le	_37[9I
t:# ¤ par	;VFL?Z
t:# ¤ por	aFAJDF
t:# ¤ pour	Y@HMJM
t:# ¤ que	<JGJCh
t:# ¤ réglé	?XVLLI
t:# ¤ se	QS>];G
t:# ¤ sera	;d@IFK
t:# ¤ si	Ha9aa0
t:# ¤ ttc	8La?8Z
t:# ¤ vous	?GLMMc
t:# ¤ wird	9aDHIR
t:# ¤ {x}	GN?KLa
t:# ¤ à	Q>BFOU
t:# ¤ échéance	G>>NNa
t:# ¤ ⏎	TU)L;]
t:# ª parcela	aHNOPE
t:# ª rata	gIJKC;
t:# º b	WF1K9[
t:# à #	AJCM?i
t:# ⏎ #	QNND3R
t:# ⏎ acconto	CAMNMa
t:# ⏎ account	W_CML<
t:# ⏎ auszahlung	8D8JEj
t:# ⏎ besteld	CGHNGg
t:# ⏎ bestellt	BKGM?k
t:# ⏎ betaaldatum	3aEJLU
t:# ⏎ betalen	ADJKIa
t:# ⏎ bill	>J8KJo
t:# ⏎ bitte	cNNMKC
t:# ⏎ bonifico	aAKMMC
t:# ⏎ book	?M^LAH
t:# ⏎ bought	HMFONc
t:# ⏎ by	cB8C4E
t:# ⏎ canone	:YCMIV
t:# ⏎ card	67QNMi
t:# ⏎ charg	6>CMLl
t:# ⏎ clos	,D8Laa
t:# ⏎ da	aAcB:/
t:# ⏎ dagteken	DKBMFi
t:# ⏎ dal	JM=NLi
t:# ⏎ data	_93I?Y
t:# ⏎ date	NC:H9g
t:# ⏎ datum	ALDL>q
t:# ⏎ de	O[9K:a
t:# ⏎ debit	NaCJD8
t:# ⏎ delinquent	fKBML9
t:# ⏎ deposit	@GGLKg
t:# ⏎ die	<KLOLf
t:# ⏎ direct	4MLMKa
t:# ⏎ due	RZ,AIQ
t:# ⏎ effective	AG:MLm
t:# ⏎ entro	kIDFE7
t:# ⏎ expir	=FFFG^
t:# ⏎ fecha	LV5C<a
t:# ⏎ fee	eOFLL<
t:# ⏎ final	iH]MK.
t:# ⏎ first	I_2G:N
t:# ⏎ from	GJ;NLh
t:# ⏎ gas	KNHOHa
t:# ⏎ geldig	LLbJKA
t:# ⏎ good	:FVIIS
t:# ⏎ gültig	JHaKJC
t:# ⏎ half	@COOMd
t:# ⏎ if	EJHKBa
t:# ⏎ il	XF6F;a
t:# ⏎ in	KDXI5S
t:# ⏎ incasso	>GFJJa
t:# ⏎ instalment	sDOOO/
t:# ⏎ issu	GMKOMa
t:# ⏎ la	HE>C=f
t:# ⏎ last	R?NC[I
t:# ⏎ laufzeit	JK1IHm
t:# ⏎ le	THUC@V
t:# ⏎ lectura	EKJNKb
t:# ⏎ must	kMKGA:
t:# ⏎ net	7@CGBo
t:# ⏎ netto	=JINLh
t:# ⏎ new	iEJNG9
t:# ⏎ next	@QTF3a
t:# ⏎ on	WE<J?X
t:# ⏎ paid	#B3KK~
t:# ⏎ pay	~E>HI(
t:# ⏎ payable	M1EFGX
t:# ⏎ payment	KTCF?Y
t:# ⏎ period	7FVGIT
t:# ⏎ periode	IL<LKg
t:# ⏎ periodo	ZG,JIY
t:# ⏎ plan	=AMIIc
t:# ⏎ please	WFZU+N
t:# ⏎ price	AL>NMc
t:# ⏎ prima	IE9H>e
t:# ⏎ print	HOIOGc
t:# ⏎ prossimo	<aFFV:
t:# ⏎ read	JOIOLa
t:# ⏎ receipt	EMHOLb
t:# ⏎ rechnung	BIHNNf
t:# ⏎ rechnungsdatum	DLKMLe
t:# ⏎ sat	CJGL-r
t:# ⏎ scadenza	P"W>DQ
t:# ⏎ settle	eLFLH:
t:# ⏎ te	EHHG>a
t:# ⏎ term	ZD^J?C
t:# ⏎ this	aH>JGR
t:# ⏎ to	R?LX2T
t:# ⏎ total	ZeEHF/
t:# ⏎ uiterste	T;HJLR
t:# ⏎ use	;HXG9W
t:# ⏎ valid	8COGCW
t:# ⏎ van	IN@NNc
t:# ⏎ vence	h%9EGM
t:# ⏎ vencimiento	WXDK?C
t:# ⏎ vervaldata	aHFNKC
t:# ⏎ vervaldatum	Vb;@C<
t:# ⏎ we	bK6@1P
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	'oFHAT
t:# ⏎ your	ZN>HAa
t:# ⏎ zahlbar	g1;FC@
t:# ⏎ zeitraum	FMGNLc
t:# ⏎ {x}	Y)H>,V
t:# ⏎ ¤	e>FJKD
t:# ⏎ échéance	M5PJIU
t:# ⏎ überweisung	NHCC<a
t:% # #	DOEOHg
t:% . ⏎	CKCOKd
t:% off ⏎	GMCNEd
t:% p .	>E]DEL
t:% receiv with	aOPOP?
t:% ¤ #	[FaKM;
t:. # #	(BbF0_
t:. # .	NdJD=A
t:. # :	VE:J9a
t:. # del	<K8KEr
t:. # for	KE@I?_
t:. # h	EMDLGf
t:. # is	gMQMC8
t:. # last	nMFN86
t:. # per	]F?N?L
t:. # shall	1YINJj
t:. # toward	/F?NWa
t:. # up	gNENH;
t:. # {x}	1a;LDa
t:. # ¤	_NR:6G
t:. # ⏎	N>TO*a
t:. a .	;BaCDO
t:. ab dem	ID:KHi
t:. bis #	CG[L@L
t:. bitte überweisen	iBGF<=
t:. box #	GL=JIe
t:. can you	]NaH:6
t:. cerrado el	JJELDa
t:. chf #	6B>MLl
t:. could you	fJ:@J@
t:. das geld	M@B>H^
t:. de eerste	^]PB4>
t:. de huur	Z[TKJ9
t:. de nota	MNLNFa
t:. de wit	VEaLME
t:. die übrigen	GMFJaB
t:. el último	8a;Z=L
t:. er ist	b7?C=W
t:. et mme	=GENMg
t:. i'm away	GMCMFd
t:. if it	SM;DOR
t:. if this	QKU>OP
t:. if we	GGa[V=
t:. if you	FDHZaD
t:. if you'd	BMFdK=
t:. il suo	BLcC^1
t:. it is	HIWI6Q
t:. it runs	CLiML:
t:. it should	?NIMBd
t:. it was	BMcMGE
t:. it will	7BRIDV
t:. it'll be	+e=KYD
t:. kun je	HJEHa@
t:. la próxima	;cHJ_1
t:. maak het	hH@FB:
t:. me li	[JCF[:
t:. merci de	_LDFV<
t:. no .	;KbMKC
t:. og link	CK=J_P
t:. og recht	HJFL:j
t:. opzeggen kan	KKRW?@
t:. p .	JLALIg
t:. pay by	bJGHS-
t:. please pay	hJfLG)
t:. post detail	IMLOIa
t:. pringle born	LMANNc
t:. rata importo	hGLOO9
t:. rate #	w77II-
t:. se non	fD5QS5
t:. si no	bINTU'
t:. sie haben	/I6]9d
t:. sie können	FM@>U]
t:. t .	:HIMKk
t:. tell us	GLG1p:
t:. termine ⏎	DKGKcB
t:. the current	JNmMI2
t:. the first	)_CLC]
t:. the insurer	8IdNKD
t:. the last	GCcHY>
t:. the new	4^cL<B
t:. the next	Ea4I,c
t:. the other	jMFMB8
t:. the ¤	DYCK=a
t:. there is	_M;MIR
t:. to avoid	5L>^>l
t:. tu peux	dKCEBA
t:. u kunt	DLY9MS
t:. unles you	?MGXYG
t:. use it	CG_K<J
t:. vencimiento :	O;aH8M
t:. vous pouvez	9JV[T2
t:. we don't	bCKMKC
t:. we have	V<YCa6
t:. we hebben	?BHKFg
t:. we must	ZM?a;=
t:. we need	JJDcP6
t:. we will	N6GFAg
t:. wir bitten	_IEGV;
t:. wir buchen	1cGJJG
t:. wir würden	EHLKKa
t:. wir zahlen	BGLMMa
t:. wir überweisen	2BLMIo
t:. would you	fOEL>:
t:. y el	?F@IdE
t:. you are	ULOD?U
t:. you have	NITgA8
t:. you may	5LaC:e
t:. you must	2Kp0L8
t:. you need	UK9GKS
t:. you owe	bNFMA@
t:. you will	?HTMIV
t:. you'll have	5KTI>i
t:. your is	;JeNDH
t:. your next	???IMf
t:. your policy	MNcNM;
t:. {x} #	;FaLMD
t:. {x} ⏎	N^l@56
t:. ¤ #	j];B<;
t:. ⏎ #	UOWDW?
t:. ⏎ a	>HBL>m
t:. ⏎ all	aLALCH
t:. ⏎ am	-W(<UZ
t:. ⏎ bitte	CH18u)
t:. ⏎ c	QIBK?]
t:. ⏎ call	EM>J?i
t:. ⏎ can	RNBCd5
t:. ⏎ could	cNJMAA
t:. ⏎ da	FD=F=j
t:. ⏎ dal	IHEJCc
t:. ⏎ das	A=?A=o
t:. ⏎ date	SDLT*Y
t:. ⏎ dated	@JINBi
t:. ⏎ de	S5a>TB
t:. ⏎ deposit	^LON?D
t:. ⏎ die	?MX;8a
t:. ⏎ due	O?BL&g
t:. ⏎ el	S.OTXH
t:. ⏎ en	aFCF=U
t:. ⏎ exam	^KFN=J
t:. ⏎ fait	HJ>L?i
t:. ⏎ fibre	GLGNKd
t:. ⏎ first	O-:HXV
t:. ⏎ from	9FHNKo
t:. ⏎ half	:LJOBm
t:. ⏎ het	3<LB8m
t:. ⏎ i	[>5G:S
t:. ⏎ if	dD?NT>
t:. ⏎ ihr	<DlG6;
t:. ⏎ ihre	6KXBHX
t:. ⏎ il	N:PPPP
t:. ⏎ in	XJDL<V
t:. ⏎ je	KHWK@X
t:. ⏎ kindly	aOGI[6
t:. ⏎ l'assemblea	IIHKf:
t:. ⏎ la	/MP5>i
t:. ⏎ las	EG?IIa
t:. ⏎ last	?I8GVe
t:. ⏎ le	R6K;SU
t:. ⏎ les	EF>F8l
t:. ⏎ mail	HJ<HBi
t:. ⏎ new	>GHOAk
t:. ⏎ next	a8WE6Q
t:. ⏎ no	?K@J:o
t:. ⏎ nos	?G9B9o
t:. ⏎ nous	aLCD=a
t:. ⏎ office	<K?I6r
t:. ⏎ on	R?]?6K
t:. ⏎ op	;>2HkA
t:. ⏎ order	?IDMCk
t:. ⏎ pas	EMFLEb
t:. ⏎ pay	gD=JDD
t:. ⏎ send	YNGLe5
t:. ⏎ si	1@HVh?
t:. ⏎ sie	VG=FBZ
t:. ⏎ sign	CMAL:l
t:. ⏎ su	X9oH?/
t:. ⏎ tell	KNJ>fC
t:. ⏎ the	kN4C<O
t:. ⏎ this	_GUL@C
t:. ⏎ tip	NLFOGb
t:. ⏎ to	LL?Oi6
t:. ⏎ tu	DQjJD6
t:. ⏎ unles	iLCEF<
t:. ⏎ uw	VGaB8K
t:. ⏎ van	KN>LGd
t:. ⏎ votre	8NaCWG
t:. ⏎ vous	WGK:XF
t:. ⏎ we	ba*>R?
t:. ⏎ we'll	Hf9KWA
t:. ⏎ we're	:ICN@k
t:. ⏎ wij	ZKUD;M
t:. ⏎ wir	KR:H<a
t:. ⏎ you	TG"7Xa
t:. ⏎ your	1HQHIa
t:. ⏎ {x}	5@SL?_
t:. ⏎ ¤	.;CL@x
t:. ⏎ à	aJRG5S
t:. ⏎ übrigen	GKFM?d
t:: # #	:<=F0z
t:: # %	OBLG>X
t:: # .	S=d>DG
t:: # :	;L4K:v
t:: # a	=GYC2[
t:: # am	KHgJN<
t:: # days	YCYH>D
t:: # días	BJhMJ7
t:: # eur	jTCG:4
t:: # euro	W8aB:@
t:: # hrs	?GXIaI
t:: # month	XDDF:a
t:: # on	N=WG=N
t:: # p	CEPa8F
t:: # pm	8DXFQN
t:: # to	SO=OLa
t:: # uhr	HK8L3r
t:: # year	6GkIB<
t:: # ¤	PYQD=K
t:: # ⏎	M2L;MY
t:: c #	<M;NIq
t:: dal {x}	GMGM<b
t:: de #	?F=N>h
t:: del {x}	jE^H=1
t:: du {x}	;UnJB5
t:: f #	DNHNbA
t:: fam .	CJjLE9
t:: from #	CAcMMB
t:: from {x}	MOgOM9
t:: h .	AG8O=m
t:: hasta el	TKLaI6
t:: invoice #	?MOOLc
t:: j .	ILCNMb
t:: r ¤	aHNOPE
t:: t .	GKCNFc
t:: {x} #	KDZC#^
t:: {x} .	3D3KMj
t:: {x} a	gFEI>F
t:: {x} bis	8B[O;P
t:: {x} date	kKQL?8
t:: {x} to	0IUH9U
t:: {x} {x}	;N"aHp
t:: {x} ¤	S?DVIO
t:: {x} ⏎	cDIQ@J
t:: ¤ #	UPLH<L
t:: ⏎ #	ac2F:8
t:: ⏎ el	[:RCTF
t:: ⏎ en	WD=H4b
t:: ⏎ la	@@DHQa
t:: ⏎ le	/G9EEt
t:: ⏎ su	BG^J:S
t:: ⏎ vóór	gJHJ><
t:: ⏎ {x}	yVFF?'
t:: ⏎ ¤	j_9IF-
t:? dan moet	ANCU/Z
t:? laat het	EJUSQ=
t:a # :	ILCMIa
t:a # abc	@HaLGJ
t:a # zone	HNHOGc
t:a # {x}	^G]KH9
t:a # ¤	0WPNAW
t:a # ⏎	=C6F>q
t:a . ⏎	2;[A9S
t:a c #	KHBL>j
t:a check by	fMABB9
t:a cheque for	6JMLDl
t:a copy of	?N>Li<
t:a fine of	fODJG>
t:a m .	9CbB_;
t:a month .	ACWQ=Z
t:a month ⏎	/=a^FS
t:a más tardar	[;0[BK
t:a new one	aH>U@N
t:a pagar ¤	Ja>MK9
t:a partir del	BGSF<]
t:a second payment	dLNOO<
t:a week ⏎	9H=JCl
t:a year .	=CIY2c
t:a {x} #	Y;eJI,
t:a ¤ #	TH;D7]
t:aan m .	2HMNNn
t:ab # ¤	BH?HFd
t:ab am {x}	<aIMKE
t:ab {x} ⏎	@DaA6S
t:abc # {x}	:FkKF8
t:abgabeart zeitraum betrag	@J?MFl
t:abonnement se renouvelle	DKaWF>
t:abono en cuenta	@BCMIh
t:abono saldo ⏎	CJCMLa
t:abrechnungszeitraum {x} bis	FLBLKb
t:abschlag # ¤	C9AMLc
t:academic year #	YF=JLK
t:account # #	<@?MMq
t:account # ⏎	>NKNMc
t:account : #	@HEMMf
t:account balance :	~E>L@"
t:account ending #	@a<MD]
t:account for #	gLNOJ>
t:account for the	X??MKU
t:account number :	@OKOLe
t:account on or	U:A[DZ
t:account on {x}	L1ILLh
t:account statement ⏎	FJ7LEq
t:account ¤ #	aCKLBH
t:ach deposit ¤	8JOOPi
t:acquedotto del colle	MW?LEQ
t:addebito in conto	@VRGFP
t:addebito {x} ⏎	?VTC?Q
t:added to your	ZH=K?O
t:addres : #	aJ5M?V
t:after # year	<L=LBi
t:after {x} .	SJSJ:Z
t:again on {x}	BNIN@h
t:agenda : ⏎	KJGKbB
t:agm on {x}	<LAJZT
t:agreement come to	MOhNL9
t:agreement is made	GL<LJf
t:agreement sign :	LNCNHa
t:agreement you sign	MI@NMa
t:agreement ⏎ this	KM@MLa
t:al più tardi	RB;a@I
t:al vier jaar	LLGKDc
t:al {x} .	a=AXRF
t:al {x} :	DKCOLb
t:al {x} ¤	BGfNN<
t:al {x} ⏎	5IGM5e
t:alle ore #	KMjLG7
t:alle sech monate	FM:I@h
t:alumno : hugo	=HJNKf
t:am . ⏎	@M;N[]
t:am : {x}	3<NH4_
t:am to #	AN@N^J
t:am {x} #	Z?aE<?
t:am {x} .	,>D;[]
t:am {x} und	b@EB<L
t:am {x} ⏎	T3k?5=
t:amount : ¤	P>ZZBE
t:amount due #	9JIN=i
t:amount due :	@TCK+d
t:amount due ¤	x7IL@2
t:amount rs #	@MFNJc
t:amount to pay	qEJOM/
t:amount will be	9XKNL^
t:amount ¤ #	TJTB<O
t:amount ⏎ #	c6EKHB
t:an end on	8J]IEM
t:ancora fino al	=Ia?[>
t:and come to	NOjNN7
t:and ends on	GLbMKA
t:and fit bathroom	gLOON:
t:and no later	hLW?>0
t:and reopen on	CMEMaF
t:and send it	<NGLh>
t:and should be	TK7I7f
t:and the last	^YSMC<
t:and will be	3X1MBr
t:and {x} .	=B?CHf
t:and {x} ⏎	>K?L?j
t:and ¤ #	a[MJ><
t:anno in corso	KNeMK<
t:annual general meet	;I@LZP
t:annual meet :	HMJN<e
t:annual statement ⏎	FICNJe
t:annuo ¤ #	Ag7LMC
t:ante de que	cJ=^D8
t:ante del {x}	H8b:a=
t:anual # ¤	6OgWA8
t:appel de fond	HNHOMa
t:appointment is on	KMFFk6
t:approv ¤ #	4IDMJk
t:apt # ⏎	EM>NGd
t:are # days	cLGNBB
t:are clos from	NNDNMa
t:are due on	UHHN]5
t:are requir to	YJbEA<
t:are to be	:M?HWd
t:are up on	RMoNG/
t:are ¤ #	]GEH<N
t:arrival {x} ⏎	IG<:aQ
t:arrive à échéance	;Ba?9R
t:art . #	1TEZZK
t:as follow :	pDJNK5
t:as you asked	_>>ICW
t:ask for a	HK=FaJ
t:ask for the	aIHL=E
t:ask us to	?NGLcB
t:ask you to	YNaKH1
t:asked for by	DNIL?b
t:at # #	1JX^BK
t:at # %	dHNLEE
t:at # .	7H0>>v
t:at # :	WHa?R6
t:at # am	[JNK0N
t:at # on	5H<N;o
t:at midnight on	1J]IIK
t:at no charge	=KFIYW
t:at noon on	]IYH9D
t:at the agm	?NJNKg
t:at the corn	BNJOGc
t:at the desk	GEMP4b
t:at the first	YJDM;O
t:at the latest	eIAK4G
t:at the office	ML@DYP
t:at your request	=G@LIj
t:at ¤ #	iB5UA@
t:attiva dal {x}	@?SDCY
t:au lieu de	=dEJJD
t:au plus tard	V>CRLO
t:au {x} .	:TQIbB
t:au {x} ⏎	,[5M-l
t:auf # ¤	gBDUM5
t:auf ihr konto	8B?KEj
t:auf unserem konto	uBAFI-
t:aura lieu le	BbDJW>
t:ausgestellt am :	HN:N?l
t:automatically . ⏎	^CIZ@A
t:aux adult handicapé	FAaC=D
t:avant le {x}	IDMH5c
t:avere ⏎ {x}	HJILJa
t:años . ⏎	>?JG[L
t:b # ⏎	<I9LBm
t:b a #	IJEMJa
t:b ⏎ validity	FJEJCa
t:baby is due	7HBMMc
t:back . ⏎	KLBMAa
t:back on your	KE?L=^
t:back on {x}	ALFNBg
t:back to the	;IUISP
t:back to you	4K@K@o
t:back to your	9HWMDY
t:bakker omschrijv vervaldatum	=LMOMe
t:balance # ⏎	CF/JFu
t:balance : ¤	]>SI9J
t:balance due ¤	O<JL@T
t:balance ¤ #	@0aEO_
t:bank account by	9CHL?l
t:bank will be	b>8Ib4
t:bar bezahlt am	CKDMId
t:basta una telefonata	C>ZWBB
t:bathroom ¤ #	gLOON:
t:be able to	VL]D9E
t:be at the	:KANZY
t:be back on	FMEO?g
t:be charg to	GdSG?=
t:be clos for	@L4MFo
t:be collect on	:e@MHB
t:be credit to	[E@L@Q
t:be debit on	X-7LHb
t:be done by	MM3HZT
t:be finish by	9M.M:s
t:be grateful to	cOKMF=
t:be hand in	PMBFg2
t:be here by	ZNFN=V
t:be in by	PK8F<a
t:be in our	gK<W8@
t:be in the	^IBH1S
t:be in your	:BOF6h
t:be lodg by	CKELg7
t:be out of	8HQJNa
t:be paid by	FHLJBa
t:be paid in	nKENJ2
t:be paid no	aNJII@
t:be paid on	hG,JHG
t:be post to	<L[K7X
t:be receiv by	fMCCP5
t:be shut on	CNEONd
t:be shut to	GNBOHc
t:be taken on	X_BMD?
t:be used until	FNmLD2
t:be with the	8K?C^U
t:be with us	YJ8a4F
t:be with you	/I8HFs
t:bedrag van ¤	Y2JMMQ
t:bedrag ¤ #	2a:GIZ
t:bedrag ⏎ #	cAHMHA
t:been payable by	BNONLa
t:before it ends	COcAFG
t:before we close	PL>^S=
t:before {x} .	.EOJBm
t:before {x} whether	GMbLMA
t:before {x} ⏎	LDVI>U
t:begin : {x}	?KLJA[
t:begin on :	@L5LiC
t:begin on {x}	JM_GY<
t:begin {x} ⏎	KMjM>:
t:beginn : {x}	3E9E>l
t:beginn {x} #	DLdM=?
t:beginn {x} ⏎	=CiJ=8
t:behandlungen vom {x}	HKJOOa
t:bei lieferung am	dHHOM=
t:bei zahlung bis	iNLNL3
t:beitrag # ¤	IZ@THN
t:beitrag für den	aKINLC
t:beitrag von #	W:AYJT
t:beitragsrechnung zur kraftfahrtversicherung	dDDJDC
t:beste klant ⏎	EAILGf
t:beste ouder ⏎	>H@Ip0
t:betaalt in twee	gJHJ><
t:betalen bedrag ⏎	hDLNM:
t:betalen in drie	aHFNKC
t:betrag # eur	^VJLK7
t:betrag # ¤	4hDC?Y
t:betrag bis zum	aGFJBH
t:betrag dankend erhalten	E@RLK[
t:betrag statu ⏎	eCKMM=
t:betrag von #	aJJKK@
t:betrag von ihrem	@]OOOF
t:between # and	DLCOCg
t:between {x} and	=FLKP]
t:bezahlt am {x}	aBSMEF
t:bill date :	TI2JBa
t:bill date {x}	pK<L@8
t:bill no .	-KAMK{
t:bill period :	CL8MLm
t:bill period {x}	[>bJH<
t:bill ¤ #	P>GLaL
t:bill ⏎ bill	ENHOOb
t:birth : {x}	LOBOGd
t:birth {x} ⏎	IODOJb
t:bis # uhr	4G/DbL
t:bis zum {x}	O:L=QR
t:bis {x} .	0ZRG[D
t:bis {x} ⏎	1ZNREX
t:bitte bis zum	UF8Ta9
t:bitte bis {x}	UG@Y<W
t:bitte überweisen sie	q>CF::
t:bloccato fino al	AS9HBe
t:bolletta n .	FMBOMg
t:bond matur on	<I]FVG
t:book . ⏎	^KKL;G
t:book by midnight	GMBNBd
t:book for {x}	aLEOa<
t:born : {x}	JNGNCb
t:born {x} ⏎	?G5JYX
t:bought {x} ⏎	=IhH>>
t:bring it on	;KFM[R
t:buchen den betrag	@]OOOF
t:buchen ihn ab	:bILKD
t:buchen wir am	XUCIK7
t:by # am	4IRHe?
t:by # pm	WG0[[<
t:by bank transfer	<JGMFf
t:by card on	HM>NOd
t:by card ¤	fIHNJA
t:by card ⏎	<JfNN<
t:by close of	]J4HFO
t:by direct debit	%aNH9Y
t:by you on	nIFME3
t:by your bank	FHEMKc
t:by {x} .	"HR>Pq
t:by {x} ;	SKDN5a
t:by {x} and	ZG7GTL
t:by {x} please	;GBMSa
t:by {x} your	FK:AKl
t:by {x} {x}	]I>K@L
t:by {x} ¤	iKHMJ<
t:by {x} ⏎	5=KAMg
t:by ¤ #	AGGOGe
t:c # #	YH/KCP
t:c # ⏎	GLIMDc
t:c ⏎ period	JOCNOa
t:c ⏎ your	JGNNe3
t:cad account :	CIKMNa
t:caduff geb .	MLDMMa
t:call us by	:MGXZ;
t:came in on	4LGMHn
t:can be seen	DMFLBc
t:can be used	.G]E5X
t:can't make it	ZO@;a9
t:cancele ante del	FM<bGC
t:card automatically .	bCKMKC
t:card on file	Xd;HI1
t:card on {x}	?UNT;U
t:card will be	aY=MK9
t:card ¤ #	N=UH@V
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7SX]@D
t:cargo abono saldo	ADBLKf
t:carol by candlelight	CLCG=g
t:carrera # k	aKBLKF
t:cash or card	KI>J>a
t:ce # ⏎	IM@NFf
t:ce lo dica	>J2QaG
t:certificate for your	IMaMK?
t:certificate number #	MN@NMb
t:certify that the	?JWMGZ
t:cette somme avant	cLGJH@
t:cette somme pour	aNNMMC
t:chang our term	EM@MJf
t:charg to your	6[TH@O
t:charg ¤ #	El=a9'
t:charge . ⏎	<K9LEl
t:charge card automatically	bCKMKC
t:charge for the	eF=J^7
t:charge of #	YK>GGW
t:charge of ¤	Q@JMLV
t:charge ⏎ half	CKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	@HAM;h
t:check will be	8KBEDj
t:check ¤ #	@JJNNa
t:cheque no .	BNINLc
t:chf # each	bMOOO>
t:chf # ⏎	haF207
t:christma . lesson	KOIOGa
t:chèque n #	:NOPPf
t:cimitero chiude alle	HM@MDd
t:client # #	[L?MIL
t:cliente # #	JNHONa
t:clos : #	CNIOCi
t:clos from {x}	GN=NEm
t:clos on {x}	>NDL][
t:clos {x} to	JODNHb
t:close of busines	VFQF@N
t:cm # ⏎	MN<OJe
t:collect it by	8KEL^Y
t:collect ¤ #	TZ@KKA
t:come in on	<K?NCk
t:come off the	7GjH@B
t:come off your	aa8F?D
t:come out of	Sa;NIB
t:come out on	]>GL>J
t:come to a	<JZK>P
t:come to an	>IQJDV
t:come to its	8HbF9I
t:comme suit :	DBENHc
t:commenc on {x}	ELmNL3
t:commencement {x} ⏎	CKbEDA
t:como muy tarde	P9O[8K
t:concepto cargo abono	ADBLKf
t:confirm that the	>NKNFb
t:consegna cialde :	KKFMBc
t:conto entro il	>KED@e
t:contract eindigt op	NM]WH=
t:contract end date	@JaHLB
t:contract ends on	MMR?MR
t:contract loopt tot	NO_MM>
t:contract price ¤	iE=GN;
t:contrat # #	HHIMCe
t:contrato vence el	NNaNO@
t:contratto scade il	NMaKKC
t:copia di cortesia	BMEOKf
t:corso dal {x}	JHbIHB
t:cost ¤ #	T=FY8R
t:could i have	eONNF;
t:council tax #	nHDNO7
t:council tax ⏎	eJKOO>
t:cover : from	LM3OOo
t:cover : {x}	LNANLa
t:cover start :	MM:NKh
t:cover will stop	@NENN_
t:credit to your	@EHNHd
t:crouch {x} mrs	KLANLb
t:crown court on	JNBNaC
t:cs # date	BMGNKd
t:cs # ⏎	DMGMBf
t:cualquier entidad colaboradora	?KKKGa
t:cuenta de la	_[GKA<
t:cuenta ⏎ desde	ILEILc
t:cuota # de	a:DLKI
t:cuota # ¤	5>WSKc
t:current month :	@HEMMe
t:customer # #	CMLOOc
t:customer name :	NO@ONa
t:customer no .	^M>OKJ
t:d # ⏎	AFGLEb
t:d . pringle	LMANNc
t:d o b	FM5MIm
t:da pagare entro	oCGJV0
t:da versare entro	DBDI?d
t:dal {x} al	N=T=CU
t:dal {x} ⏎	07a=4S
t:dan moet uw	ANCU/Z
t:dank für ihre	UIABe;
t:dare avere ⏎	HJILJa
t:das geld nicht	TGZ<KN
t:das jahr #	bGFGJ>
t:das wasser wird	DF?J@i
t:data di scadenza	2WdHFB
t:data valuta descrizione	GGIKHb
t:date : {x}	AEWF<X
t:date amount ⏎	nfFLB%
t:date de prélèvement	AaNMNC
t:date description charg	DCNMNa
t:date due :	pMINC1
t:date due date	VGBJ<O
t:date expiry date	UC>JEQ
t:date flat garage	bHMOH@
t:date for payment	rDEMG0
t:date limite de	cD:_J8
t:date next payment	UC>JEQ
t:date of birth	GM@MHq
t:date of commencement	DM2NIp
t:date of expiry	8HlHG8
t:date of inspection	MODOMa
t:date of issue	aD7GAW
t:date of maturity	8LYLGP
t:date of registration	AM2MLs
t:date of service	FLBNLl
t:date of this	3IaBBM
t:date ref detail	CIIOJe
t:date s :	9IZKCM
t:date valeur opération	EEIKHe
t:date without fine	aNHNGC
t:date {x} {x}	ZI>MIP
t:date {x} ⏎	L5KEOZ
t:date ⏎ {x}	sFaKC&
t:dated as of	JNCMMd
t:dated due amount	2LNONn
t:dated {x} .	RL<MCd
t:datum splatnosti :	XHAG@N
t:datum vystavení :	gLCJA:
t:datum {x} ⏎	WI^D<C
t:day . ⏎	SK:LPU
t:day for payment	FHAMAa
t:day new day	DIJL;k
t:day with us	:JWG7Z
t:day work :	HM4MEm
t:day {x} ⏎	6IDK1g
t:days . ⏎	SHaIEC
t:days of grace	cKGIH6
t:de # %	XL:MJZ
t:de # a	FH?NHj
t:de # h	GKFL?g
t:de # mois	DFbACH
t:de # ¤	YV<K)M
t:de # ⏎	a>BK<L
t:de afschrijv van	@UADGY
t:de chf #	eB<HCA
t:de compra :	?LaNFO
t:de facturación :	EN?NLe
t:de la comunidad	_UFH?C
t:de la cuenta	ILEILc
t:de la facture	FLFNMc
t:de la ley	FH:FBl
t:de nacht van	LLGMDd
t:de pago :	cU;HAA
t:de prélèvement montant	AaNMNC
t:de validité :	DLfJH;
t:de votre part	OGK_[4
t:de week van	FKGL=b
t:de ¤ #	bMZ91?
t:dear customer your	:JZNKL
t:dear member ⏎	@KZNLU
t:dear tenant ⏎	sLJNC.
t:decorrenza : {x}	;IiKE?
t:decorrenza {x} ⏎	>F]HAU
t:deduct from your	WlENI1
t:del # al	5E(BZa
t:del puerto ⏎	cJGYB6
t:del {x} .	0=MAUX
t:del {x} al	[CPC-S
t:del {x} ⏎	S5I=GY
t:delen : ⏎	mEHJ>5
t:den betrag bis	KHHHBa
t:den betrag von	FcKML=
t:den eingang ihrer	HM@IMd
t:den ferien geht	GK>IFe
t:den zeitraum vom	aKINLC
t:deposit ¤ #	l@DK@;
t:der betrag wird	0aIMKM
t:der vertrag läuft	LOgHK4
t:derrama # #	Zd7MF1
t:derrama para el	jDJHH6
t:des tilleul ⏎	BKNKaC
t:des troi vallé	HKGMJa
t:des {x} et	EMJNIc
t:descrizione dare avere	GGIKHb
t:desde el {x}	W:SA2Y
t:desde {x} ⏎	AB[;AL
t:detail debit credit	CIIOJe
t:di # euro	a<;F7J
t:di # mesi	DFO;@b
t:di # ¤	b[BGG5
t:di {x} #	=KCLi;
t:di ¤ #	ZP4<9X
t:die # ¤	SeCEA>
t:die zeit vom	MOAOOc
t:die zweite halbzeit	GMFJaB
t:die übrigen termine	GMFJaB
t:direct debit .	@U>J=^
t:direct debit of	:RHMMa
t:direct debit on	6]JK>U
t:disregard the reminder	BMNOIa
t:dividend of #	=MLNH_
t:do not have	6M=GCk
t:do not want	LOJb>L
t:do {x} ⏎	GLJNJa
t:dob {x} ⏎	=BLI7i
t:doc no .	ENHOLa
t:doit nous parvenir	KI;[MN
t:domain renewal invoice	gENLO;
t:don't charge card	bCKMKC
t:down . ⏎	;MMOMg
t:dr f .	CLKOJe
t:draw is on	;JBMZS
t:drei raten zu	dGKNG@
t:drie keer ¤	hADMI;
t:du # au	FMBKHd
t:du lac ⏎	IK?K]J
t:du {x} .	<[1G/e
t:du {x} au	AMPH6c
t:du {x} ⏎	:6s9E9
t:due # ⏎	=IEK6g
t:due : #	SGALa6
t:due : ¤	8U;K1l
t:due amount ⏎	Q:DIFT
t:due by {x}	ELCNKa
t:due date :	_9'Ec7
t:due date amount	w>KLI,
t:due date flat	bHMOH@
t:due date of	6LCK?n
t:due date {x}	";8GU~
t:due date ⏎	xH=LB'
t:due for renewal	@?Y@BP
t:due in your	5EHN=n
t:due on :	iJAN@;
t:due on the	kJLON8
t:due on {x}	^JIN]>
t:due to be	=L5M9p
t:due to you	0C>J;t
t:due {x} .	3D?NDp
t:due {x} :	kOOPO6
t:due {x} paid	?NOOOb
t:due {x} {x}	>IJNLc
t:due {x} ⏎	M<,H_U
t:due ¤ #	aI@J;J
t:due ⏎ {x}	vCDLF*
t:dura hasta el	CM]F@N
t:duración . el	B:XHCR
t:durata . il	NMaLJB
t:délivré le {x}	FKeKF=
t:día de pago	bJJLN>
t:dû # ¤	n:;LL3
t:e # #	aJCMID
t:e f .	MHUL>R
t:each . ⏎	gNGLI9
t:each on these	eHLOL>
t:each payable by	bMOOO>
t:effective date :	8INJD]
t:effective {x} ⏎	GHhC@;
t:ein . ⏎	BHVL:a
t:ein weiter jahr	U><WDV
t:einer frist von	;I[UE:
t:eingang ihrer kündigung	ON@INb
t:el # y	Y@>K=U
t:el banco el	Cd@JGB
t:el importe ante	YMHD>N
t:el recibo de	HHCGDa
t:el tejado sr	aILLL@
t:el {x} .	VV>Dc>
t:el {x} y	F[T<<M
t:el {x} ⏎	N6G1VX
t:emessa il scaduta	=LKONe
t:en cour jusqu'au	MMnHK4
t:en cualquier entidad	?KKKGa
t:en la app	[E7d4G
t:en la cuenta	X^?<1N
t:en la junta	=HAIaK
t:en met {x}	<;6]8l
t:en recepción o	QF@a;T
t:en su cuenta	RTM>7S
t:en tres pago	ZSLOK:
t:en troi fois	b1EJDH
t:en une fois	Y^EK?C
t:en vigor hasta	?JhIE;
t:end date :	?JVIJO
t:end of the	XGAa<M
t:end on {x}	7LdSC>
t:ending # on	[T4LGF
t:ending # ⏎	>cYLC<
t:ending in #	Db?HLI
t:ends on {x}	]B<RCN
t:ends {x} ⏎	c<IKFL
t:entidad colaboradora .	?KKKGa
t:entre el #	Y@>K=U
t:entre el {x}	CEDNFg
t:entre le {x}	B@BJYT
t:entro il {x}	W2+@Q[
t:er bijna op	CBfME>
t:er ist fällig	f8HLHB
t:er pago #	J[OOO8
t:er versement #	O?LNOT
t:erteilen . wir	EHLKKa
t:erteilt . bitte	h>IIC<
t:es am {x}	HLAJNa
t:es de #	YI>aFE
t:es el {x}	YGAH_?
t:es sind zu	aNOPPA
t:escrito hasta el	GJ8T^I
t:est valable jusqu'au	FLmIV/
t:estimat tax ⏎	lFOOM6
t:et main d'œuvre	@EmF:3
t:eur # by	gJCMEE
t:eur # ⏎	iT>G<7
t:eur fällig am	M@DNH]
t:eur ⏎ due	aKMOD>
t:euro # .	lG8DI8
t:euro # ⏎	x9-D=2
t:euro . ⏎	9IV;WU
t:exces ¤ #	:KLOOg
t:exigible le montant	fKLLM:
t:expir soon .	NOH@aK
t:expiration date :	@GNIEV
t:expiry date :	EIdJI@
t:expiry date next	UC>JEQ
t:f # #	H@WHGT
t:f # ⏎	ENCOMd
t:facture du {x}	VB=ICa
t:facture f #	aG?ONP
t:facture vers le	GJJMEc
t:facture ⏎ échéance	iB9NM9
t:factuur # #	M99LHc
t:faktura # ⏎	i@ELG:
t:faktura ⏎ datum	'JFHCz
t:fall due on	qF8J=4
t:fall to be	hNWMJ4
t:fase # {x}	FMFNHd
t:fattura # #	BJINLe
t:fattura # del	SH8MHZ
t:fatura tarihi :	eC5G<@
t:fecha concepto cargo	FEILLa
t:fecha de cargo	]NAK?F
t:fecha de compra	:IaJ?L
t:fecha de emisión	]E;LCT
t:fecha de nacimiento	INENHe
t:fecha de vencimiento	RDbK?7
t:fecha límite de	U@[BFI
t:fee for the	HaCNLF
t:fee letter of	aJLNLB
t:fee of #	bKEIHC
t:fee ¤ #	<ZPI>Z
t:fees ¤ #	RbGKI.
t:fell due on	NM@LJ[
t:ferien geht es	GK>IFe
t:fermé du {x}	MM<NKg
t:festgesetzt # ¤	tDJMJ,
t:fill in the	ENJMb>
t:fin de validité	ILhLK7
t:final balance ¤	U@FMJV
t:final date for	cIAK[8
t:fine if paid	hNJON9
t:fine of rs	iMDNE9
t:fine ¤ #	9HLLIi
t:fino al {x}	8W8GHc
t:first aid certificate	ELaL>G
t:first half ¤	X>NOLL
t:first installment ¤	eOPPO;
t:first of each	a<DNOR
t:first payment :	gFNNM;
t:first payment due	L=NOMZ
t:first payment on	eGOPN=
t:first ¤ #	[W@MIB
t:fit bathroom ¤	gLOON:
t:flat # #	@M7NHm
t:flat garage total	bHMOH@
t:follow : ⏎	qDKNK1
t:for # #	fJaMH5
t:for # days	.IMJ@g
t:for # month	,;gN9X
t:for # on	CMFNaE
t:for # year	6J@I@k
t:for # ⏎	;K5J?n
t:for : callum	<J@MFj
t:for a fixed	JMkBF7
t:for a new	8L^D9W
t:for a year	>Ka_A6
t:for another year	=F2d<g
t:for good on	bFLJ=F
t:for it on	SaBMED
t:for jury service	KN>MWN
t:for one year	9KgLH>
t:for payment :	fGDM@@
t:for payment by	AMNOKa
t:for the first	NJ7JYS
t:for the fridge	EMELaC
t:for the new	=H>L[Y
t:for the next	<^A]=T
t:for the period	:JIIAb
t:for the price	@L3KCp
t:for the spring	TJGMe7
t:for the winter	AM@NFe
t:for the year	ZABE5W
t:for this month	PK=KI[
t:for three year	8HgECG
t:for twelve month	MMaLHE
t:for two year	9GpK>5
t:for you ?	EL=i:A
t:for you on	6J<L]V
t:for you to	YI5LYM
t:for you until	aL^IW)
t:for your book	ZJLMi7
t:for {x} and	bHALO?
t:for {x} to	.H6MZa
t:for ¤ #	24"aIr
t:fr # #	;ACJBm
t:fr # tn	MLcLJ?
t:fr . #	Na-@3R
t:frai de #	4J?JDp
t:frau mag .	FI<LGi
t:frau ursina caduff	MLDMMa
t:free . ⏎	HM=M]R
t:free cancellation until	CG:5aO
t:free of charge	@FZFTI
t:fri {x} mon	GIIM6k
t:friday {x} .	9JBNAk
t:friday {x} monday	@MGMDj
t:friday {x} ⏎	gMENMH
t:friend of the	9@[KDN
t:from # :	;?dF9M
t:from # am	7K?MFh
t:from # pm	CK>MO^
t:from # to	<H9KgC
t:from you by	bBQXY.
t:from you on	aE@JFK
t:from your account	WW>JIG
t:from your bank	Cf>QF@
t:from your card	cA3GEL
t:from {x} #	JMkL97
t:from {x} .	gE@??N
t:from {x} and	DK[J?P
t:from {x} so	bNXME;
t:from {x} to	KBdEBF
t:from {x} until	9HPEUQ
t:from {x} ⏎	]?]BF?
t:from ¤ #	"PJC6r
t:fund ¤ #	cACLDA
t:fällig am :	E6aI1S
t:fällig am {x}	^5DLGP
t:fällig werden :	Q]5F74
t:fälligkeiten : ⏎	dhAL@'
t:für das jahr	i=EGJ=
t:für die zeit	JNaNNB
t:g # #	>I^KHJ
t:gaat in op	GY6BC_
t:galette des rois	;HBIWW
t:garage total ⏎	bHMOH@
t:geb . {x}	@BIJ<k
t:geboren {x} ⏎	JK=NLh
t:gebühr # ¤	a<IYFN
t:geht es am	GK>IFe
t:gekündigt wird .	@D[F;O
t:geld nicht bis	bNGAMC
t:geldig t m	HKJ?HX
t:geldig tot en	JN>IId
t:geldig van {x}	MNoKK2
t:gesamt # ¤	bTILK1
t:gesamtbetrag # ¤	AFEMMd
t:gesloten op {x}	LNGNFa
t:get it to	^MDCP?
t:get one free	IN:NCf
t:get ¤ #	MC@IA^
t:gezin bakker omschrijv	=LMOMe
t:gilt noch bis	HIaIHH
t:go out on	HC4N@f
t:goed om te	IJBACf
t:goes back to	=JFNFe
t:goes off on	3i9KEC
t:goes out of	IeGMM7
t:goes out on	d7-MII
t:good up to	>CZJDO
t:gst ¤ #	;JGOOh
t:guarantee on your	DLkNK6
t:guten tag frau	FK>KDg
t:guthaben # ¤	8AHKKi
t:guthaben von #	4JGKLl
t:gültig bis :	DJfLKB
t:gültig vom {x}	ILkJE6
t:h # #	_LfKI5
t:h # h	BMBNEk
t:h # ⏎	>K8@Sa
t:h . ⏎	<JZIb;
t:ha tempo fino	gDHLHB
t:haben sie am	ENDMEb
t:haben wir am	@C^EFP
t:haftpflichtversicherung wird der	1MMNMn
t:halbzeit . die	GMFJaB
t:half of the	[I?H4V
t:half price ⏎	@LBIKb
t:half year from	PK=MLZ
t:half yearly charge	@CHNMg
t:half yearly in	CKNNNa
t:hanno tempo fino	2K:GEk
t:has been extend	GMeIG=
t:has been receiv	bLEa7?
t:has been renew	HKCJKa
t:has not been	jLCKD5
t:has to be	mD?aa"
t:hasta el {x}	L7@>[X
t:hasta las #	;JmJ@<
t:hasta {x} ⏎	<AWCQJ
t:hausratversicherung ⏎ beginn	IM]J8R
t:have been payable	BNONLa
t:have it by	KI-UP_
t:have not receiv	>NMMId
t:have the money	KNAD;a
t:have the ¤	oMIIE5
t:have this by	gLIKV>
t:have to be	SM^XP2
t:have to pay	TM9HBV
t:have your check	oNGJ72
t:hear from you	*BK^aK
t:hemo recibido su	DKGMKc
t:het bedrag van	[4LNNM
t:hire charge ¤	~DJLG"
t:hire ¤ #	ZH>MDR
t:ho # #	HNdMJ?
t:hogar # #	GBCMNg
t:hold it until	SG4JRY
t:hold the date	iNLON7
t:höhe von #	R@GLGV
t:i # ¤	9?jEFD
t:i e .	Va[HC6
t:ich bitte um	^MIGP?
t:id : #	GNFOLc
t:id : de	@F>N@d
t:if it is	aIMKCC
t:if it isn't	EKbA]=
t:if the money	hOEGD<
t:if this is	kLADS3
t:if we don't	?IXJa>
t:if we have	aKGI=G
t:if we haven't	YKaB?:
t:if you book	8MAG8o
t:if you can't	@ND<i<
t:if you do	IK<fDT
t:if you don't	BLMh5B
t:if you have	9L[>SX
t:if you haven't	:J<aNM
t:if you order	?M7F:o
t:if you sign	FNJJ?b
t:if you want	DL_a:=
t:if you'd like	ZEQO[:
t:if you'd rather	WNFa<?
t:if ¤ #	YB9@=V
t:ihn ab am	:bILKD
t:ihre anfrage vom	KNFNGb
t:ihrem konto ab	@]OOOF
t:ihrem konto ein	=gCHI9
t:ihrer haftpflichtversicherung wird	1MMNMn
t:il certificato medico	GINI>[
t:il cimitero chiude	HM@MDd
t:il contratto scade	NMaKKC
t:il contratto è	MMh@G:
t:il importo ⏎	9LLOMi
t:il scaduta il	=LKONe
t:il suo abbonamento	FEdB>F
t:il {x} .	(R5<a[
t:il {x} e	ICEI>d
t:il {x} ⏎	RHK;^E
t:im monat .	J<XJUM
t:imola lugo ⏎	MLdLL=
t:importe # ¤	Ja/GDO
t:importe : #	MTVG>J
t:importe fecha límite	EEaLII
t:importo da pagare	hHMON:
t:importo ¤ #	Qa9IEF
t:importo ⏎ #	W8BH>M
t:in # payment	fCNOO<
t:in . ⏎	X^?L9E
t:in a #	GNFOCg
t:in advance charge	CKNNNa
t:in by {x}	MH5IST
t:in conto il	JaKNIA
t:in de app	DL@a;O
t:in de week	FKGL=b
t:in die zweite	GMFJaB
t:in drie keer	aHFNKC
t:in force since	LN@NMa
t:in full by	gK=IAD
t:in höhe von	Y?@KES
t:in one go	mE>LA7
t:in our hand	XLIZ<E
t:in the book	UMBMb>
t:in the draw	DNJOMa
t:in the hall	HNEN6n
t:in the office	JK@VXN
t:in the post	7JCKVc
t:in the shop	^M6HJS
t:in the week	3GaK:T
t:in three instalment	AKOOPa
t:in tre parti	P?EMEW
t:in twee delen	V9FJ?R
t:in twee gelijke	H]IJ?N
t:in two part	TB?MIU
t:in writ by	=K3aQX
t:in your account	%B>GUr
t:in your area	KLGN@d
t:in your bank	+;;I6}
t:in your name	ALgL[7
t:in your road	CM<MaV
t:in your street	IOEOIa
t:in ¤ #	JDdNLA
t:ingangsdatum {x} ⏎	D=lG@6
t:inicio : {x}	8GIK>]
t:inicio {x} ⏎	@HmIA4
t:inkomstenbelast # teruggaaf	2HMNNn
t:inscription . #	:NOPPf
t:inspection due :	CEoL'?
t:installment of ¤	dHDNOC
t:installment ¤ #	g<HNLI
t:instalment # of	N:>JIY
t:instalment # ¤	b^OOO,
t:instalment : {x}	lJOOO4
t:instalment are due	jHKNF<
t:instalment of chf	bMOOO>
t:instalment of ¤	C4GMMf
t:instalment will be	/TDMGh
t:instalment ¤ #	>ZHLLZ
t:instalment ⏎ #	m@BIK6
t:instead of {x}	YK;LFa
t:int . #	CIANKj
t:into your account	0EELaa
t:inv # ⏎	aEBK?K
t:inv no :	DMGLEh
t:invoice # #	;MGNFk
t:invoice # due	5KMNEl
t:invoice # of	FMLOOa
t:invoice # ⏎	UC@I;P
t:invoice date :	aJELJJ
t:invoice no .	6LDMMy
t:invoice no :	4LJNEn
t:invoice number #	qMIMM0
t:invoice ⏎ date	?NJNIg
t:invoice ⏎ due	~JEM?"
t:ip # server	BIKMNa
t:is book for	NB1JRY
t:is clos on	9K:N9q
t:is due by	CaPH]*
t:is due for	8DaI=M
t:is due on	T:.KaM
t:is due to	.HhI=O
t:is enclos .	dJ<NHW
t:is fixed for	FN=N_K
t:is for one	<LcMKA
t:is free for	9M9M7o
t:is gesloten op	KLFNGc
t:is good for	@NoLE2
t:is good through	=NaOMP
t:is good until	?MdMHA
t:is held until	UJ4MJX
t:is made on	XL<MKV
t:is not a	:J;I8n
t:is now due	dLJOKA
t:is on its	>JCL<j
t:is on the	VK:NaF
t:is on {x}	BJ>IAf
t:is over on	E7^IBM
t:is paid by	hL>LL=
t:is paid in	gMHNL9
t:is payable on	EKCNJa
t:is ready .	5bGMc>
t:is to be	}E-H1.
t:is up on	%?mG7D
t:is your to	XNaJD?
t:is your until	=NmLG5
t:is ¤ #	gH'@*K
t:issu : {x}	aJ=LVA
t:issu {x} ⏎	gAMG8E
t:issue date :	AMENIf
t:issue date expiry	UC>JEQ
t:issue date {x}	aIUMFC
t:ist am {x}	3IW?L^
t:ist bei uns	GMDIFa
t:ist bis zum	FNBDbH
t:ist fällig am	k6BLC<
t:it . ⏎	BF4J3p
t:it back by	IL@DTY
t:it by {x}	=I>KSf
t:it can be	7LiI6F
t:it ends on	FInRC1
t:it has to	VMHD7V
t:it in the	[K@FPF
t:it in your	/LDJ<q
t:it must be	LM:K[S
t:it no later	bL;9a7
t:it off by	P;GHXW
t:it on {x}	;L]K8^
t:it out by	TL?F;Z
t:it reach us	nNHF;8
t:it runs out	EMdNM@
t:it stop on	7M]JLM
t:it to me	hNFJ9=
t:it to the	BK8KDj
t:it to us	KMBAh5
t:it to your	W?@NHQ
t:it up by	kM9J:?
t:it was due	6MHNEk
t:it will be	0API:^
t:its end on	FLlLL7
t:jaar tot en	LLVE@T
t:je # ¤	cXGLG8
t:jeweil # ¤	SaEMI9
t:jeweil per lastschrift	@dJLK>
t:john smith ⏎	BOEOKg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	ZAQG;Q
t:k # ⏎	<IAN>l
t:kan tot en	DM6Zc3
t:keer ¤ #	hV@IG2
t:kindly let us	aLBHQ:
t:konto ab :	@]OOOF
t:kraftfahrtversicherung {x} rechnungszeitraum	fEFKG>
t:kristof vanmechelen ⏎	GMJNLa
t:ksh # ⏎	YE6B9X
t:kundennummer # #	AJFIGc
t:kyle renshaw born	LJ@MHd
t:können sie bis	:NR5d4
t:la cuenta de	_[GKA<
t:la cuenta ⏎	ILEILc
t:la ley #	FH9FGk
t:la preghiamo di	gJFE<>
t:la prova di	@YbJE:
t:laat het ons	DIU]I7
t:landlord gas safety	MMEMMa
t:las # :	:I]AMN
t:last date for	[FVKc+
t:last date without	bNGMEB
t:last day :	4KPG?Z
t:last day for	Y=IAMM
t:last day of	)G_B3R
t:last day to	BC3Yn5
t:last day with	>MPJ<a
t:last day work	HM4MEm
t:last service :	@LRK?V
t:last time on	YLaKE>
t:lastschrift {x} {x}	AbKLL?
t:lastschriftmandat erteilen .	EHLKKa
t:later than #	NF=h?=
t:later than {x}	=ICLMh
t:laufzeit # monate	=XY[B5
t:le : {x}	0[d=:B
t:le feste .	ILFMFa
t:le montant ⏎	fKLLM:
t:le rogamo que	aKMLHE
t:le {x} #	9^aLE9
t:le {x} et	WY;GMH
t:le {x} le	R]LMF?
t:le {x} ⏎	K1Ka=Y
t:lease : {x}	IG:MDk
t:lease begin on	JMaMFD
t:lease ends on	MN]MM@
t:lease expir on	NO_Ja7
t:lease is up	?LPNJV
t:leav us on	7F?FDl
t:leav your account	kX?IJ(
t:leav your bank	dLCFa2
t:leave your account	LV@DIN
t:left : #	ENfLD6
t:left on your	T[RNH=
t:leistung zeitraum netto	DJaFCD
t:let me have	LNIHa9
t:let me know	;N<KcF
t:let us have	jI9?T+
t:let us know	9JQaJL
t:letter of {x}	ZJ?MKM
t:lieu de #	=dEJJD
t:liever niet ?	9HVd77
t:limite de paiement	iEFHL<
t:limpieza parqu serenazgo	N_GGE;
t:line . ⏎	JMHNMa
t:llega hasta el	MMaKJ@
t:lodg with the	NF?KQY
t:look after your	EIIL?]
t:look at your	?KAN;l
t:look for it	QHDL;a
t:look forward to	RNFJaB
t:look out for	K>9I1e
t:loonstrook periode #	LO>MMe
t:loopt af op	E2fHAG
t:loopt t m	AGR8AT
t:lr # kxd	@KaL<Q
t:lugo ⏎ validità	MLdLL=
t:luis ortega ⏎	JNIOIa
t:läuft bis zum	LOlEL8
t:límite de pago	S??EHT
t:líquido # ¤	=CILMf
t:m . et	=GENMg
t:m . on	TFdI;?
t:m . ⏎	BLCWbA
t:m {x} ⏎	E?Y?;T
t:maak het bedrag	hHGLG9
t:may use the	JO_M@J
t:me have it	FOJJe:
t:me know by	;N<KcF
t:member # #	KM@MJc
t:member since {x}	INbLIA
t:membership has been	>KQGLW
t:mensa # periodo	aFDNNE
t:merci de nous	YL?XU9
t:mese . ⏎	IG=I@g
t:mesi . ⏎	IE@HQa
t:met {x} .	C=BZEa
t:mijnheer kristof vanmechelen	GMJNLa
t:minimum payment ¤	F7KIEa
t:minut of the	IONOAc
t:mit einer frist	;I[UE:
t:mo {x} do	FKIMJc
t:mois . ⏎	D?.]@e
t:mois de décembre	EIBMAi
t:monat . wir	<GEG[]
t:money in by	aOKMDD
t:monsieur ⏎ votre	JHfKI<
t:montant # ¤	Da>FFG
t:montant : #	E??IKh
t:month . the	?KWKa8
t:month . ⏎	JB1D;n
t:month commenc {x}	AMjNM7
t:month ¤ #	jEDLI=
t:monthly service fee	>HEMMf
t:more due on	iJLON9
t:mot runs out	KMfOL9
t:movimiento de la	ILEILc
t:mr b .	=I?MFg
t:mr t .	JILNCf
t:mrs a .	NM<NLf
t:mrs p .	LJHMJa
t:ms r .	NM?ONc
t:mump röteln #	FMBMFh
t:muss bis zum	TN@^D>
t:must be in	vM@CB.
t:must be lodg	BM[J^4
t:must be paid	aK>KAI
t:must be receiv	^J=BWA
t:must be with	GG4TDa
t:must have left	9MjB4I
t:must have your	RL?]X4
t:must pay the	BNHMHa
t:must reach the	6DGaWI
t:must reach us	NG;ASW
t:must tell us	FN9WYA
t:mutuelle des troi	HKGMJa
t:muy tarde el	C>Q[8M
t:más tardar el	^<6UHH
t:n # #	BKHHBc
t:n # ⏎	bBUG9H
t:n . #	H>TJE_
t:n . osei	YF=JLK
t:n º #	/:MJGm
t:nach den ferien	BI9F;l
t:nachzahlung # ¤	i5<HDQ
t:nata il {x}	JI=N8l
t:nato il {x}	JL?M=h
t:need it by	lNBG9?
t:need to be	AKgC[,
t:need to know	FMa^<@
t:need to pay	MJ>IDa
t:net # days	eLHMH;
t:net # ⏎	lBSJ<7
t:net pay #	-;_MGh
t:netto # ⏎	8;JJDl
t:netto ¤ #	<<AMNi
t:netto ⏎ #	DJaFCD
t:new balance ¤	oMOJI2
t:new day ⏎	GLKM<i
t:new york ny	fDNOL;
t:next bill date	ZFdKG6
t:next check up	:F:KbM
t:next inspection due	=BgDB4
t:next meter read	DHJN:h
t:next payment due	SY<ICM
t:next scan is	3GELSa
t:next schedul read	;@?GCk
t:nicht . ⏎	FL<IYT
t:nicht bis zum	RMA]I@
t:nicht tun .	Ac=YB@
t:night from ¤	DKKNIe
t:no # #	=MIM@k
t:no . #	IDfCDM
t:no . :	<MHMKi
t:no : #	6K;J=y
t:no cs #	CNJNMb
t:no earlier than	:MbB5a
t:no hard feeling	9J=jW7
t:no later than	ZAE]R?
t:no longer be	@MVMHO
t:noch # ¤	OE<FGX
t:noch bis zum	AHa@2U
t:noch bis {x}	DK>L@l
t:non oltre il	SDHW<Q
t:noon on {x}	UNCY;W
t:normally ¤ #	GOHNKa
t:not a bill	EK?MCf
t:not for you	HL<n4?
t:not have to	6M=GCk
t:not later than	NFR9YK
t:not paid by	SL@LJS
t:not receiv it	>NMMId
t:nota di credito	FLMOMa
t:noth to pay	4FDM?q
t:notice . ⏎	Ra8I5Q
t:notice date :	JMHIKa
t:nous au plus	6L2fOF
t:nous avant le	8K6^U9
t:nous avon bien	DIHJAd
t:nous faire parvenir	aKKHGB
t:nous vous remercion	ZLED[:
t:now ¤ #	MCaGb6
t:nr . #	'=[EO[
t:number # #	fHOHE@
t:number # ⏎	aFVK<D
t:number . ⏎	;NDNLi
t:number ending #	@LLOIc
t:nur # ¤	@H6FAi
t:nur noch bis	AK_?8S
t:nur vom {x}	LODOLa
t:nº # #	>BHMLf
t:né le {x}	=KSLEZ
t:née le {x}	@FPKEY
t:o # #	YL9KAU
t:o . box	GL=JIe
t:o b .	FM5MIm
t:o por transferencia	]F@EFR
t:of # %	RJNJ:S
t:of # :	aI9MAN
t:of # is	TL9MIU
t:of # minut	:I?NEl
t:of # month	GMgML>
t:of # on	9b:NMO
t:of # was	GCJONd
t:of # will	TE8MDa
t:of # ¤	]6CMMJ
t:of # ⏎	p@GC0=
t:of birth :	JNCNIf
t:of birth {x}	IODOJb
t:of chf #	bMOOO>
t:of each month	;a=LGU
t:of eur #	dNMNG@
t:of expiry :	LNeNN<
t:of expiry date	IKgMB8
t:of inspection :	MODOMa
t:of r #	]Y?KAD
t:of rs #	NDNK?Y
t:of rs .	UV:I^@
t:of the month	bBEDCJ
t:of the old	JNcN<F
t:of the season	<MDUB_
t:of your account	QhAKK2
t:of {x} and	VL<NJW
t:of {x} to	[LaON:
t:of ¤ #	UUJH?T
t:off if paid	=KJLLd
t:off on {x}	>EAK=o
t:off when you	JNAONa
t:off your card	LW6D>Y
t:offic are clos	CNFNIb
t:office by friday	eNH?2Z
t:office of the	=L>L=o
t:og link ⏎	DMAKaK
t:ohne abzug bis	aNKJKC
t:om te weten	HJH@Cc
t:omschrijv vervaldatum voldaan	=LMOMe
t:on : {x}	EJ?J*l
t:on account for	gLNOJ>
t:on account ¤	aENNHF
t:on file :	=EEMLb
t:on its way	4[CL=b
t:on or about	@IBM?m
t:on or after	*WDF@r
t:on or before	a=MZGB
t:on or just	RO>HFT
t:on our account	aMMNM@
t:on sale until	LNCLEb
t:on the #	M^@ISG
t:on the back	_B@K>K
t:on the day	SFBL>W
t:on the first	p8<JA8
t:on the last	0SNJFa
t:on the register	8MaMWL
t:on the van	OM@L[M
t:on these date	eHLOL>
t:on your account	>:gJBI
t:on your bill	U[DON?
t:on your card	33aH:a
t:on {x} .	I7QOVQ
t:on {x} :	EHRL@[
t:on {x} ;	K=1?W_
t:on {x} and	PSUI-U
t:on {x} at	@FTGPX
t:on {x} for	OK5a;W
t:on {x} or	BLHJLd
t:on {x} so	aI]J3@
t:on {x} to	EAoNF5
t:on {x} with	6IaLCF
t:on {x} {x}	RV9L?W
t:on {x} ¤	]I_MM2
t:on {x} ⏎	CY^9S@
t:on ⏎ #	.>LLBn
t:one line .	JMHNMa
t:op onze reken	_G=E@Q
t:op uw reken	9EXFD[
t:op {x} .	V8,6hK
t:op {x} {x}	WCAM=^
t:op {x} ⏎	Y>J6VF
t:open balance #	<KJMEj
t:open balance ¤	9GIOOh
t:open {x} ⏎	[HWES>
t:opzeggen kan tot	IK7h7L
t:opération débit crédit	EEIKHe
t:or after {x}	GNXL9a
t:or before {x}	OB1=4c
t:or just after	RO>HFT
t:order # #	GKGOGe
t:ore # del	<DhACB
t:ore # ⏎	;EMD1h
t:other ¤ #	g@ING?
t:our account by	gKFEC=
t:our hand by	RMJ[=K
t:our record show	RMbL[6
t:our ref :	BLGNLb
t:our ¤ #	Q?>MNW
t:out . ⏎	CL?LSb
t:out of date	DLpNI0
t:out of service	MO>OMd
t:out of the	4HKEn5
t:out of use	9E3HCl
t:out of your	Oh3GFA
t:out paid in	BDNPOb
t:overzicht gezin bakker	=LMOMe
t:owe you ¤	4KGMIm
t:owe ¤ #	gCFHF@
t:owe ⏎ service	?MXMEN
t:owing ¤ #	Y:HI]+
t:p . a	>E]DEL
t:p m .	TA8cY@
t:p o .	GL=JIe
t:p s .	@FHM@h
t:pagabile fino al	kI8BB6
t:pagar # ¤	T[;FG<
t:pagar ante del	UHCK8[
t:pagar ¤ #	Va:IH7
t:pagare entro ⏎	hHMON:
t:page # of	RD"H<f
t:pago # ¤	J[OOO8
t:pago de ¤	c=JOJF
t:paid . ⏎	cL9KY<
t:paid by :	bOJON<
t:paid by card	;=FJCk
t:paid by the	1NFNJp
t:paid by {x}	^GWH@C
t:paid for by	JNDM>^
t:paid in balance	BDNPOb
t:paid in full	@HiJBA
t:paid into your	=IINNf
t:paid no later	aNJII@
t:paid on or	bNIJLE
t:paid out paid	BDNPOb
t:paid to you	/K8JDy
t:paid up to	<NmIH6
t:paid with thank	@NKOKb
t:paid you owe	ANNONa
t:paid ¤ #	%@QH9w
t:paid ⏎ #	P?EKHT
t:paid ⏎ balance	vNOON+
t:par carte le	@J7I>j
t:par mois .	C?3R:o
t:para el ascensor	cIMKK=
t:para el tejado	aILLL@
t:para evitar la	YK<bD8
t:parcela : r	aHNOPE
t:parent portal .	bCKMKC
t:parqu serenazgo total	N_GGE;
t:part and labour	<LYIEM
t:part due date	bHMOH@
t:part eur #	aKDNHJ
t:part {x} ⏎	W@9GBP
t:parvenir pour le	YGIM8V
t:pass on to	@MGOCh
t:pay # ⏎	.;_NGf
t:pay : ¤	qBNOG1
t:pay as follow	pEKNL3
t:pay at the	gOMME9
t:pay by :	dEFM_4
t:pay by {x}	AIIKbL
t:pay it by	eJ[NK9
t:pay no later	mKLEI:
t:pay on or	gHHMN@
t:pay period :	FNGOOa
t:pay period {x}	;K>MKo
t:pay r #	AMKMMa
t:pay the first	QaOOM8
t:pay this amount	hHBLD<
t:pay this by	aNMNO@
t:pay within #	>IdMGY
t:pay your premium	ZMfOJ5
t:pay ¤ #	dF>H=I
t:payable au plus	qMJGJ2
t:payable by you	rIKNB.
t:payable by {x}	;HaND]
t:payable in two	bJKMJ7
t:payable to you	/JAMDn
t:payable ¤ #	a9BMAP
t:payer # ¤	YP;IGL
t:payer pour le	U?DIZM
t:payment . ⏎	aHFMLF
t:payment : {x}	BIGOEb
t:payment : ¤	o@OON3
t:payment date :	4JMNNm
t:payment due :	D4@KAb
t:payment due date	P3DKBX
t:payment due {x}	v>HLD4
t:payment due ¤	mKPPO4
t:payment is due	JbFNG7
t:payment must reach	BHF41g
t:payment of #	aGLNJB
t:payment of ¤	?XAFFa
t:payment on account	p:KME6
t:payment on {x}	JBDMCb
t:payment to you	,DFKEv
t:payment will be	4]CMC_
t:payment ¤ #	Ae>F;N
t:penalty charge notice	KLJKKa
t:penalty of ¤	dLFLJ@
t:penalty ¤ #	pIKMG4
t:pendiente # ¤	gBEICA
t:pendiente desde el	aFFK@O
t:pension ¤ #	7>JLNk
t:per lastschrift {x}	@cJLK>
t:per maand .	?TYUJL
t:period : {x}	<I]G?L
t:period from {x}	MNkNM6
t:period {x} to	S@aFGD
t:period {x} {x}	X@9LKV
t:periodo de facturación	EN?NLe
t:periodo facturado :	<MKNNe
t:periodo in corso	G?TPEP
t:periodo voluntario :	aG9HGE
t:periodo {x} al	GJCNMd
t:pièc et main	@EmF:3
t:plan ¤ #	Ia?[CD
t:plazo de pago	hIDL_3
t:plazo hasta el	mJ@G@2
t:please bring the	ZMJMa3
t:please disregard the	@NOOJa
t:please ignore the	9MFMAi
t:please let us	mNFP:@
t:please pay :	dJONOA
t:please pay as	pEKNL3
t:please pay by	eEKJW9
t:please pay the	l^MNH,
t:please pay within	6KfOMa
t:please pay your	fJdOG0
t:please return the	XOJIX>
t:please send us	eLMJJD
t:plot # b	?L7LFo
t:plus tard .	KJEMGb
t:plus tard le	R?GSNO
t:pm on {x}	;J=Z=e
t:policy effective date	EM1LLo
t:policy expir on	KOaOH@
t:policy hp #	KL=LMd
t:policy no .	9KFMKg
t:policy period :	LLaIIC
t:policy period {x}	XMtKM+
t:policy renew on	U@DXHV
t:policy start date	IOaNGA
t:policy will be	XJ>FK^
t:por # ¤	=I:eAH
t:por su banco	^M>D>H
t:por ¤ #	>[JMLN
t:portal . we	bCKMKC
t:pos leistung zeitraum	DJaFCD
t:post detail amount	IMLOIa
t:post to you	@LZK9U
t:pour le {x}	W@=D_@
t:pour un an	CP]O?K
t:precio garantizado hasta	DLSC>T
t:premie ¤ #	;FU_HK
t:premium of ¤	_9GNMK
t:premium ¤ #	SaZDA6
t:prend fin le	?EeHBB
t:present cover runs	LNeOO;
t:prestation période montant	DJMONa
t:previou balance ¤	6CMMJl
t:price of #	BMCKDb
t:price of one	DM?NDe
t:price ¤ #	hA^YI.
t:prima . ⏎	KK?KCf
t:prima rata #	G9HLL]
t:prise d'effet :	>HdLAC
t:prochaine facture vers	GJJMEc
t:promoción válida del	LN@NMd
t:property tax ⏎	nMKMI1
t:prossima consegna cialde	KKFMBc
t:prot . #	GLEOLb
t:prélèvement montant ttc	AaNMNC
t:période du {x}	JL>OKi
t:période montant ⏎	DJMONa
t:póliza hogar #	EB9MNn
t:quarterly tax ⏎	jJNNJ6
t:que vous avez	AF<F<i
t:quota ¤ #	9CXIH^
t:r # #	jF>C1D
t:r # ⏎	QL>E7]
t:r . adeyemi	4mHIJ5
t:r . ⏎	2L<NEw
t:r l .	AKFNKg
t:r ¤ #	aHNOPE
t:rata # euro	H<JLK^
t:rata entro il	bJJKCB
t:rata fr .	ObFNH7
t:rata scadenza importo	_8CH=E
t:rata scaduta il	@FINId
t:rata ¤ #	cLMIH=
t:rate # ¤	fIKLN<
t:rate of #	=KINH_
t:rate on your	8J^MJH
t:rate ¤ #	:<MJIh
t:raten zu je	fFKNH>
t:reach the secretary	?G@UaB
t:reach us .	hKAHC=
t:reach us no	bNF@X8
t:reach us on	;KAHDl
t:reach you by	/H5A8w
t:read date ⏎	BGCHIc
t:receipt no .	HOJOMa
t:receipt no :	INHOHc
t:receiv it by	>NMMId
t:receiv your payment	@MOPPa
t:recepción o por	QF@a;T
t:recevrez # ¤	9EIIHi
t:rechnung # #	5A<KFp
t:rechnung # vom	;HHNKg
t:rechnung nr .	[J8LFL
t:rechnung vom {x}	N;9IA_
t:rechnung ⏎ fällig	s55KC2
t:rechnungsdatum {x} ⏎	Na:F;O
t:rechnungszeitraum : {x}	R>=G>X
t:recibo de #	M;IJLa
t:ref detail debit	CIIOJe
t:refund ¤ #	DDFG<d
t:registrato il {x}	CIfLC=
t:relevé arthur zélie	GMEMKb
t:relevé de compte	AD@JAg
t:remain balance ¤	fNOPO=
t:remain ¤ #	VH]MA5
t:remind you that	QMeKH9
t:renew automatically on	G?VALW
t:renew for a	DOCbEG
t:renew on {x}	MI9fS4
t:renewal date :	ABbDJB
t:renewal invoice ⏎	gENLO;
t:rent for the	fF:J:D
t:rent this plot	GOCNLb
t:rent ¤ #	cABHCC
t:result will be	HJCOIe
t:return the slip	ZN^BE;
t:return this slip	LK8^T6
t:return to you	<IDN;h
t:rm # ⏎	SK:LDc
t:roll over for	@K@LMd
t:room # ⏎	CG<L[P
t:rs # .	^HDL?H
t:rs # is	fMIMJ9
t:rs # ⏎	]@4G1Q
t:rs . #	hJ#DT>
t:runs from {x}	bE9HOR
t:runs out on	LFiAK>
t:runs {x} to	aI9NLa
t:régler avant le	aG:D8P
t:régler en troi	aEFNFD
t:régler pour le	VFLLY?
t:résiliation avant le	EL@aH?
t:röteln # :	FMBMFh
t:s # #	=M;LJj
t:s # ⏎	aQ5:4O
t:s : {x}	ALnMI1
t:s a .	>DQLE^
t:s ¤ #	Z5KGUI
t:s ⏎ #	f]>B;)
t:s ⏎ date	GNIJBf
t:said no .	gGQKE8
t:saldo ¤ #	fC?EI@
t:saldo ⏎ {x}	CJCMLa
t:samen ¤ #	f9:DEH
t:sc # ⏎	=LQMIV
t:scadenza importo ⏎	a3BG;J
t:scadenza {x} ⏎	S65HVX
t:scaduta il importo	6KJOLm
t:scan is on	3GELSa
t:schedul read date	<FBHHg
t:schedule of payment	eBMLI=
t:schedule ⏎ period	LM3OOo
t:school fees ⏎	cGOOO?
t:school office by	bNIJFC
t:schrijven dit bedrag	TUMNN=
t:schuldenaar mijnheer kristof	GMJNLa
t:se acaba el	_CZIE5
t:se cargará en	ZPEG@E
t:se ha renovado	bK@9]6
t:se renouvelle le	IJaGK?
t:se termine le	;>j?=D
t:se tiendra le	IG@MI^
t:second half ¤	IHJN_<
t:second payment of	fNOPN;
t:second payment on	aEMNJB
t:seconda rata #	J@ILLa
t:see it by	OJCJ:_
t:see the one	JMHNMa
t:see you on	3K@M7q
t:seguro coche vencimiento	CJCMLa
t:sehr geehrte frau	<ZSB9Q
t:sehr geehrter herr	?GYATO
t:seit # .	?LQC9b
t:seit {x} ⏎	CGaDAH
t:send it back	7KaD>S
t:send us a	:M<[d9
t:sent to your	CMDN@e
t:sepa lastschriftmandat erteilen	EHLKKa
t:sera prélevée le	HhINM7
t:serenazgo total s	N_GGE;
t:server # #	BIKMNa
t:service charge for	hIAMI<
t:service charge ⏎	CKNNNa
t:service date :	;K]D=K
t:service date s	6H^JBK
t:service from {x}	JN8OLl
t:service period :	LO9MKh
t:shall be credit	>FFNHe
t:shall commence on	DM:HLj
t:share ¤ #	bJHNIA
t:should arrive by	NHCK<[
t:should be in	NLGJ2_
t:should be with	KL=HQW
t:shut at #	aMFMAD
t:si vous le	AJ>OAa
t:sich um #	CK>bHD
t:sie # ¤	nS<BF6
t:sie bis zum	BF@VYM
t:sie bitte bis	:LUaMD
t:sie haben bis	]K>@>X
t:sie haben zu	g9ILH>
t:sie so aus	BGLMMa
t:sie spätesten am	JG>@SZ
t:sie uns bis	FL7Me5
t:sie uns den	HMGBb@
t:sign on {x}	WJ@HGV
t:sign up by	>K>D7l
t:since {x} .	IK[J^8
t:since {x} and	BLSHaE
t:since {x} ⏎	?LFKBd
t:sind zu zahlen	aNOPPA
t:slip with ¤	lMHM9A
t:so aus :	BGLMMa
t:so that it	aKFJS=
t:so ¤ #	d@EKED
t:socio # ⏎	5<<BIs
t:solde # ¤	SAeCH5
t:somme avant le	cLGJH@
t:somme pour le	aNNMMC
t:son terme le	HJeKI=
t:sort it by	gNIJE;
t:spend ¤ #	;JAM@l
t:spätesten am {x}	<J?MT[
t:sr . almansa	aILLL@
t:st half paid	?AHMEg
t:st half ¤	R_KMK.
t:start : {x}	8^HBBV
t:start again on	Y=HM7R
t:start on {x}	>J[MMK
t:start {x} ⏎	<?YC@T
t:statement date :	FL@NIf
t:statement date due	[HBK<I
t:statement of account	BK=MHk
t:statement period {x}	IO>MNj
t:statement will be	BF@NHg
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	b=FIHC
t:stellplatz vertrag geschlossen	KNgIF9
t:steuernummer # #	BMFNMe
t:stop at midnight	=MMLMX
t:su cuenta el	aDHFCN
t:subscription renew on	8f<^I8
t:suit : ⏎	DBENHc
t:suite à notre	KNINJa
t:sul suo conto	=XHIHX
t:sum ¤ #	ECCMJb
t:summe # ¤	uAILL,
t:summon to appear	COBN=i
t:supply and fit	gLOON:
t:sur votre compte	FP@?TU
t:számla kelte :	n>,C/7
t:séanc : #	aGBNLE
t:séjour du {x}	NNCOOa
t:t # ⏎	1AGIcP
t:t m {x}	=<MZ7[
t:take place on	4I?N@v
t:take ¤ #	?l9FH?
t:taken from your	Hg@LKF
t:taken off your	]YFGV;
t:tard . ⏎	KJEMGb
t:tard le {x}	_G;>>a
t:tardar el {x}	PJBa?S
t:targa fr #	LKcKH@
t:tax invoice #	ANMONb
t:tax invoice ⏎	*NFM@{
t:tax year to	GM6NKk
t:tax ¤ #	>FKNKd
t:tax ⏎ #	oHMNJ1
t:tax ⏎ first	fLOOO:
t:tax ⏎ if	lNKMI3
t:tax ⏎ payment	lFOOM6
t:tb # #	BIINNc
t:te betalen op	mFJJN2
t:te betalen ¤	jTHKK*
t:te storten voor	eGAL<K
t:teilen sie uns	?NSG[>
t:tejado sr .	aILLL@
t:tell the office	8KFU=e
t:tell us before	JNEGbA
t:tell us by	;I:jF<
t:tempo fino a	ZG9C?X
t:tempo fino al	^C>FBR
t:ten laatste op	I:N[YB
t:ten work days	6N<KJl
t:term # :	@NBOJh
t:term # month	=JeGKA
t:term # {x}	CM3NKn
t:term : #	eAPH8E
t:term : due	rF=M8:
t:term : ¤	tMNOM+
t:term are #	gMHOL6
t:term begin :	FM6LHl
t:term begin on	BMHN@f
t:term date {x}	EO?MKf
t:term of this	EL@NNd
t:term {x} to	?MWMCO
t:term ¤ #	aAJK3M
t:termijn uiterlijk betalen	hDLNM:
t:termijnen van ¤	FfFLG9
t:termine di pagamento	eE:H>J
t:termine ⏎ elterncafé	DKGKcB
t:teruggaaf aan m	2HMNNn
t:than {x} .	>KCMNe
t:thank for choos	jEBON;
t:thank for the	?NMNLc
t:thank for your	=LFN^U
t:thank you !	DIHMBe
t:thank you .	UL8LPV
t:thank you ⏎	OICG;Y
t:that is by	RJ4DbB
t:that was due	ZN?OJP
t:that we have	WNHJZ4
t:that ¤ #	fEEKDA
t:the # st	mF@MK7
t:the # th	U]3H7N
t:the agreement is	@N>LKk
t:the agreement you	MI@NMa
t:the amount due	hOGON:
t:the annual meet	BNNN9l
t:the balance of	aGGNLF
t:the bank holiday	PG=LEa
t:the book for	>NIOh<
t:the card ending	4o>HJ5
t:the card on	4X<KLT
t:the card you	:I0K@q
t:the close of	hKQI=9
t:the co op	ULCM>S
t:the date of	aK^LG=
t:the day before	h[=K:7
t:the desk by	DIaXCG
t:the direct debit	8XDGGW
t:the due date	DLBK?d
t:the end of	YDSa8B
t:the first of	mQ=KF7
t:the first on	FaNLCO
t:the first ¤	fYDMJ1
t:the full amount	gNHLI;
t:the gate on	?LQMB^
t:the keys on	@HeL8F
t:the last day	3JbEYA
t:the last on	^N?MFD
t:the last time	YLaKE>
t:the lease begin	JMaMFD
t:the lease term	7J]GIL
t:the lift is	FOEONa
t:the lot .	aNJM;X
t:the money by	ULAD<X
t:the new amount	88JNMn
t:the new rate	<aEOKK
t:the next one	NZ@MAR
t:the next ¤	YaCLK5
t:the night of	]I<G:O
t:the office clos	hL?K@=
t:the one line	JMHNMa
t:the other ¤	hAINH>
t:the payment of	)cFNB]
t:the period :	EN<NLi
t:the price of	;H,JCy
t:the remain ¤	hKNOB=
t:the reminder dated	?NOOJc
t:the road is	RK;MIa
t:the salt road	G@=J]K
t:the school office	gNFIE=
t:the season on	=LRBEW
t:the secretary by	=G>Se@
t:the term of	>LaMKE
t:the treasurer by	lNBK=7
t:the week of	1GaK=W
t:the year #	kJEMK8
t:the year ended	HNCNMa
t:the year ending	6GWKDS
t:the year to	TK8J?c
t:the ¤ #	NC/A>e
t:then ¤ #	Z:GMJU
t:there is no	OIJJ;]
t:there is noth	>G=ODl
t:there will be	?KCM=l
t:these date :	eHLOL>
t:this contract ends	NNfHO<
t:this lease agreement	MNCNLa
t:this letter .	RMAHa?
t:this plot since	GOCNLb
t:this visa expir	MLcON<
t:this will be	@]YNLC
t:this year .	hB8IDH
t:this year's cover	aI2DHd
t:three installment of	hMMOO7
t:three part :	?DENLd
t:three year .	9HZFGX
t:three year and	DHaLIC
t:thu # #	IOIO@f
t:ticket for the	PL]J8M
t:tien hasta el	@LZ^A2
t:tiene hasta el	aI;^<J
t:time . ⏎	XJTF2]
t:time up to	]MBTT<
t:tip : de	MLDMJa
t:tn ⏎ valido	MLcLJ?
t:to # %	DJ6NCn
t:to # :	:BlK7B
t:to # am	@M?NBn
t:to # clos	;NGM_M
t:to # pm	?N]JXC
t:to # ⏎	6:8FjA
t:to an end	7GYHAP
t:to be clear	iMJME8
t:to be given	bK>Ha0
t:to be hand	KIBFbF
t:to be here	eOENC=
t:to be in	eK<YC;
t:to be lodg	WI>JWC
t:to be on	bNCMT=
t:to be paid	kG>D<?
t:to be settl	vJ:K:,
t:to be with	TK7ZZ9
t:to do :	Ha?NJK
t:to end on	;JWIHQ
t:to have effect	CMcLCA
t:to have it	qMJJ?.
t:to hold the	hNJOM:
t:to its end	HMlNM3
t:to keep the	XKUJ?P
t:to keep your	c>OY6C
t:to make your	EJBMFd
t:to me by	XI@V@R
t:to pay .	hFGM=@
t:to pay :	x>@NA,
t:to pay by	=cGG@T
t:to pay in	[aIMJ8
t:to pay it	T;FLA]
t:to pay the	FH=I<a
t:to pay you	'MFMIy
t:to pay ¤	qQ<G;3
t:to reach the	bNBIR<
t:to reach us	cI?:^1
t:to reach you	<JBM>i
t:to renew .	GMaLIE
t:to renew please	UOEa@L
t:to tell you	MOTN?_
t:to the card	2a/J?i
t:to the end	BKCIGa
t:to the public	AN>NDg
t:to us by	bH/Va0
t:to you .	;KIMFe
t:to you :	"<AJ?~
t:to you by	,K>J6|
t:to you on	@DPD0g
t:to you up	>O^LIK
t:to you ¤	8GILLi
t:to your account	-S=LEl
t:to your bank	K;SK;[
t:to your card	DLNa:X
t:to your saving	=aENKI
t:to your visa	US:LDP
t:to {x} .	FaQBQF
t:to {x} :	gK>LI;
t:to {x} ¤	bHKM@D
t:to {x} ⏎	V61C&i
t:to ¤ #	=ZUCaM
t:top it up	hB@NF=
t:tot # uur	KKZK_<
t:tot en met	P7aZGB
t:tot {x} .	>WSJHN
t:tot {x} ⏎	a?APBQ
t:totaal ¤ #	X?3CGX
t:total # #	H34B^V
t:total # ¤	aR%=7J
t:total # ⏎	cEDLDE
t:total : #	d^CH@2
t:total : ¤	IbHJ8>
t:total a pagar	aL:MH9
t:total amount due	=:ILHf
t:total chf #	QgFII3
t:total due monday	e@JNI@
t:total s ⏎	N_GGE;
t:total to pay	yENON*
t:total ¤ #	Ka,C1V
t:total ⏎ #	bHMOH@
t:totale # ¤	TX.D]?
t:totale ¤ #	KU7BAW
t:tran . post	IMLOIa
t:tratta imola lugo	MLdLL=
t:tre mesi prima	HGi>=:
t:trip date :	ALdMH?
t:troi fois #	[YFLE>
t:troi fois .	L7MLMZ
t:ttc # ¤	XM2EBR
t:twee delen :	mEHJ>5
t:twee gelijke termijnen	LdEI>A
t:twelve # month	;IaLKJ
t:two halv :	sEJLJ.
t:two month before	HMd<DE
t:two year .	?InLH3
t:u betaalt in	gJHJ><
t:u dat niet	EILf5S
t:u dit bedrag	[JLKZ<
t:u ¤ #	m7>Ha6
t:uhr . ⏎	=LTEaJ
t:uiterlijk betalen bedrag	hDLNM:
t:uiterlijk {x} ⏎	TI@I[F
t:um # monate	AZ4h@=
t:um ein jahr	INBaLG
t:und zwar bis	PHOX9M
t:under # s	XG>J@W
t:unit # ⏎	F[9LGX
t:unles it is	QK8dB:
t:unles we hear	2I<gT<
t:unles we receive	OH@PZL
t:unles you tell	CLEf8H
t:unles ¤ #	gM?LI?
t:uns bis zum	?H=VL[
t:uns eingegangen .	CL?NFh
t:unsere mahnung vom	IL<JJe
t:until {x} .	8XFCJa
t:until {x} and	GN<^[D
t:up by {x}	=LCM<l
t:up on {x}	;KPMH[
t:up to #	:Lf@<G
t:up to date	]NUKC@
t:up to {x}	_B,J:^
t:up to ¤	4@JN^X
t:ursina caduff geb	MLDMMa
t:us by {x}	/GY:.q
t:us have the	bOKMID
t:us have this	jMII=<
t:us no later	_N:QR?
t:us on or	ON_HB7
t:us to look	?NGLcB
t:us ¤ #	a<DKJF
t:usd ¤ #	CIKMNa
t:uw aanvullende verzeker	=>T:BY
t:uw rijbewij is	OOeML:
t:v # #	DM>K>g
t:v . ⏎	GMBNEf
t:vak # nr	NODOMa
t:valable du {x}	LMeNL<
t:vale fino al	CFdE8D
t:valeur opération débit	EEIKHe
t:valid from {x}	KJeK@A
t:valid up to	HNiJJ7
t:valida fino al	^LZIA7
t:validity : {x}	KNlNH3
t:valido fino al	<JaGEL
t:value ¤ #	7DfJb<
t:valuta descrizione dare	GGIKHb
t:van {x} tot	PF9SIa
t:van {x} ⏎	JLiD;;
t:van ¤ #	LMDM9[
t:vehicle tax for	=KZKLK
t:vence el {x}	WIHNa<
t:vence {x} ⏎	DI?DCd
t:verlengd . opzeggen	MN>aCH
t:verlängert sich um	AK;eGC
t:versare entro il	IABG=a
t:versement # ¤	Q?KLNS
t:versement ⏎ #	S9DKLP
t:vertrag geschlossen bis	KNgIF9
t:vervaldatum voldaan ⏎	=LMOMe
t:verwachten wij op	cBLNH?
t:vigor hasta el	:GeF;I
t:visa b a	IJEMJa
t:visa expir on	MLcON<
t:visa ⏎ this	MLcON<
t:vom {x} bis	OBOA1]
t:vom {x} ⏎	X17A-[
t:von # eur	R2EJGf
t:von # euro	P[>ADO
t:von # ¤	T54O=e
t:von ihrem konto	TaBGH7
t:voor het eerst	=e@HCF
t:voor {x} ⏎	I@9L;i
t:voor ¤ #	.BM[>]
t:votre abonnement est	@@d8FO
t:votre abonnement se	BJ_VE<
t:votre carte de	JFeMIF
t:voucher due amount	wDKNL(
t:vous avez jusqu'au	^I5Ka/
t:vous recevrez #	9IJIJh
t:vous remercion de	[LED[:
t:válido hasta el	DMBDEd
t:w e f	MHUL>R
t:want to renew	QMeUA;
t:want to stop	@MaZ9Z
t:was approv on	OOANMa
t:was cancell on	NO9LNi
t:was paid in	CNLONb
t:was servic on	<KjN>7
t:was taken on	HDHOLf
t:was ¤ #	>_9JFX
t:water will be	GL?NMc
t:water ¤ #	GAKMKb
t:we are clos	:L_LCL
t:we ask for	gGCK7D
t:we can hold	fL8G7N
t:we close on	PL>^S=
t:we don't charge	bCKMKC
t:we got your	;JINHf
t:we have it	FK6@]]
t:we have not	>NMMId
t:we have written	GOJNLa
t:we have your	kJJI<E
t:we hear from	*E*fPO
t:we hebben uw	DHMC>]
t:we hope to	[KHK:O
t:we look at	INEOGb
t:we must have	MI,jM-
t:we must receive	^NJSI@
t:we need it	aLI[8:
t:we need the	_ME[P4
t:we need to	QIPUP<
t:we need your	GH:Mm4
t:we owe you	3GENLn
t:we receiv your	;KNOMh
t:we set off	TEHH@Z
t:we tried to	AJNOOb
t:we will collect	MiDLI3
t:we will pay	4IMMNm
t:we wrote on	CKKNNa
t:we'd be grateful	fMLLE:
t:we'd like to	?MDLSS
t:we'll take ¤	Hg>LM4
t:we'll try again	UFHK>T
t:we're chang our	@L?MIi
t:week . the	?GKOJe
t:week . ⏎	XIAL<R
t:week of {x}	HNaOCD
t:wenn sie nicht	DIq4@8
t:what is left	dZ>MH5
t:when you spend	JNAONa
t:which must be	gMHOH:
t:which was due	FNDNMb
t:which would have	@NONLa
t:will be added	SX<LEU
t:will be at	5HaLWS
t:will be cancell	UJcEH<
t:will be charg	#tEQ=8
t:will be clos	=FRMC[
t:will be collect	<aAL?P
t:will be credit	=CANMh
t:will be debit	aK2JCQ
t:will be hand	6I>NHn
t:will be held	;KHN^J
t:will be in	,BWG0f
t:will be made	7JKOMj
t:will be mail	@L9D]P
t:will be off	?IMK?a
t:will be on	'7CJ[Z
t:will be out	FKDOIa
t:will be paid	BA:MIh
t:will be post	@M=NDf
t:will be put	h?@LE=
t:will be ready	@G=N]O
t:will be releas	@I?MBh
t:will be renew	IH0HJq
t:will be sent	UDFM@W
t:will be shut	<K8MEp
t:will be taken	^b4KA:
t:will be with	DKINId
t:will bring it	>MIM;k
t:will collect ¤	]UFNM;
t:will expire on	6D;KfR
t:will leave your	?c?HJG
t:will no longer	:IcJCE
t:will pay you	7KMNNi
t:will reach you	:M=KJg
t:will renew automatically	H?XALU
t:will show on	;KENCh
t:will stop at	@NENN_
t:will take place	MOMOEa
t:wilt u dit	TKMLa@
t:wind up on	>K[KCL
t:winter storage ashore	GLGOIb
t:wir bitten um	KH?=_L
t:wir buchen den	[RMNN@
t:wir buchen ihn	1hHLKA
t:wir ihnen :	HK>G>h
t:wir würden dann	EHLKKa
t:wir zahlen sie	BGLMMa
t:wir überweisen ihnen	AJNOLa
t:wird der beitrag	aKINLC
t:wit ⏎ uw	LI@JId
t:with effect from	8CZDCS
t:with me by	fOFK@=
t:with the employer	MO@OLd
t:with us by	]H_Y3#
t:with us on	TMeL?;
t:with you by	+H.D;|
t:with you on	>M<M_J
t:with ¤ #	Y=JK0a
t:within # days	aAIFZ>
t:within # hour	?NIKYZ
t:word ⏎ due	,J@Kt3
t:world book day	CJ;LXV
t:worth ¤ #	>D]NJP
t:would have been	:MLNKg
t:write to us	?MAaRA
t:würden dann zu	EHLKKa
t:x # #	FIJMIa
t:x # ⏎	a@HGKC
t:x ¤ #	:c]HFD
t:xxx xx ⏎	MMGOHa
t:y el {x}	2AVKUX
t:year # n	YF=JLK
t:year # ⏎	[EA@f9
t:year . it	?KgNH;
t:year . the	;?aJ?W
t:year . your	>GVY@N
t:year . ⏎	,L:E3x
t:year unles you	DCDdCD
t:year {x} to	4L0LIz
t:yearly in advance	CKNNNa
t:york ny #	fDNOL;
t:you . ⏎	NE8EI_
t:you any more	LOSc=C
t:you are requir	YJbEA<
t:you asked on	CK;LBk
t:you at the	,JULZ[
t:you book by	4NAHRc
t:you by {x}	7D0OeN
t:you can still	DLQN8X
t:you chose to	<LENKh
t:you do not	0L8cHd
t:you down for	?NOKWK
t:you for the	DIVL=a
t:you for your	UG?KYL
t:you have #	SLeJ@4
t:you have a	5I1^Y[
t:you have the	RCM=3Y
t:you have to	JLO9a8
t:you have until	aHAaJ9
t:you let me	_OHGS@
t:you may use	JO_M@J
t:you moved out	HNANKa
t:you must have	7Lp=/?
t:you must tell	EN8Ta?
t:you need to	gaFBI4
t:you no later	9OZa6Q
t:you on {x}	3MaJ6]
t:you order by	CNFKAe
t:you owe by	aONNIC
t:you owe us	eNIMG>
t:you owe ¤	eCFHIA
t:you paid on	4MJNEj
t:you pay by	cLOOOB
t:you pay the	aKIH_7
t:you should see	8MINHg
t:you sign on	MI@NMa
t:you sign up	ENHI>c
t:you sort it	hKIL=7
t:you tell us	AXCcBE
t:you that the	TN=K<c
t:you through to	=MRJCU
t:you to pay	NT@HAW
t:you told us	INBLEf
t:you up to	_IVE><
t:you want to	OLcc<;
t:you will be	S?aJFC
t:you will have	<MYLE]
t:you wish to	WMh@>:
t:you ¤ #	/:/C8}
t:you'd like to	^HYa;C
t:you'll be paid	0DDNLr
t:you'll have the	8OVKCb
t:your # month	BJrKI+
t:your account :	?dGLIE
t:your account by	.EAEWh
t:your account on	]K3@CO
t:your bank account	1]YNRK
t:your bank by	1E?I4v
t:your bank on	^a6HB8
t:your bill of	Z9HONY
t:your book .	[KMMa@
t:your breakdown cover	:FPLLX
t:your card by	R;5H=a
t:your card on	WRCP:M
t:your card will	aYJLK6
t:your contract ends	NOdEN>
t:your current account	Z@CMGV
t:your driv licence	OOeON;
t:your first aid	KNEOIa
t:your form of	HMHOKa
t:your free month	_@4CEa
t:your free trial	BZdMK8
t:your instalment are	jHKNF<
t:your instalment of	9KNOOg
t:your letter of	MN?NLe
t:your membership runs	OOhIN;
t:your new plan	=jCML6
t:your next bill	:>INIk
t:your parent portal	bCKMKC
t:your payment of	9ADFLm
t:your plan renew	=MU[AG
t:your policy expir	OOaGZ@
t:your policy renew	@IOLNU
t:your policy runs	NOaOO?
t:your premium by	ZMfOJ5
t:your premium of	@LLPOc
t:your salary on	5Z>OK[
t:your saving account	Z^>MK<
t:your state pension	GLGOFc
t:your student loan	JJSL>U
t:your subscription renew	8f<^I8
t:your tax return	4LDIcO
t:your visa ⏎	MLcON<
t:your wage on	iB?L<>
t:your yearly plan	8[F_CK
t:your ¤ #	[3YE5I
t:zahlbar bis {x}	V=?IAY
t:zahlen # ¤	fKLIL=
t:zahlen : #	aNOPPA
t:zahlen sie so	BGLMMa
t:zeitraum : {x}	IO?MJe
t:zeitraum betrag ⏎	@J?MFl
t:zeitraum netto ⏎	DJaFCD
t:zeitraum vom {x}	bLINM@
t:zeitraum {x} bis	Y@AMKS
t:zo {x} #	HLDN=k
t:zone b ⏎	FJEJCa
t:zone c ⏎	MNUN>X
t:zu # %	8J7CGm
t:zu je #	iBHMH<
t:zu rechnung #	<GHMJf
t:zu zahlen #	hHGCH9
t:zu zahlen :	aNOPPA
t:zu zahlen bis	fJIMK7
t:zum {x} .	7;a?3c
t:zur kraftfahrtversicherung {x}	fEFKG>
t:zusätzliche ip #	BIKMNa
t:zweite halbzeit .	GMFJaB
t:zählerstand abgelesen am	JMALHa
t:{x} # #	>U>AHb
t:{x} # :	6<T>]L
t:{x} # am	8G;JXX
t:{x} # h	9GPC'o
t:{x} # m	fK8NE@
t:{x} # pm	FI<L1o
t:{x} # to	HL:IQW
t:{x} # u	CKDM.s
t:{x} # uhr	L:e>R<
t:{x} # uur	HK^J:J
t:{x} # ⏎	3RIHFk
t:{x} . #	Pf9L<9
t:{x} . de	>XdJB?
t:{x} . el	8[<@=Z
t:{x} . first	c;:G.L
t:{x} . from	8g5L?I
t:{x} . if	"APCbl
t:{x} . il	JGbKBI
t:{x} . it	BHTP4V
t:{x} . la	3JO?2i
t:{x} . no	A^<D@Y
t:{x} . on	IYWH=L
t:{x} . pay	qLHLH-
t:{x} . please	PKU=EZ
t:{x} . se	AaCOV=
t:{x} . si	UKPaE5
t:{x} . to	ZA;]EG
t:{x} . we	XFVC<K
t:{x} . we'll	4F9G[a
t:{x} . you	_G9[KT
t:{x} . your	R;=H4c
t:{x} . ⏎	36?=ak
t:{x} : #	O6=@ZT
t:{x} : paid	kOOPO6
t:{x} : ¤	MB)GBe
t:{x} ; the	fDTJ;<
t:{x} ; ⏎	5V9;2n
t:{x} a {x}	h?7KAA
t:{x} ach deposit	8JOOPi
t:{x} al {x}	S<FA*a
t:{x} and ending	WGjNL3
t:{x} and ends	KMpMI0
t:{x} and renew	JL?aIJ
t:{x} and reopen	DMENDj
t:{x} and should	>J;K:p
t:{x} and the	YC,I/a
t:{x} and then	cKGN]@
t:{x} and we	bHBI;E
t:{x} and your	@L1Kai
t:{x} and {x}	.?0?@|
t:{x} and ¤	]G@NLJ
t:{x} at #	5BU:S]
t:{x} at the	RIFL6]
t:{x} au {x}	NY2?ZQ
t:{x} bei uns	FMJOHa
t:{x} bis zum	aLIHCH
t:{x} bis {x}	?J0M8o
t:{x} date :	@NAOKf
t:{x} date due	pMINC1
t:{x} do {x}	GLJNJa
t:{x} e il	BE?LDh
t:{x} et le	Uc:GM>
t:{x} for ¤	:NFaJJ
t:{x} from #	BLHMFa
t:{x} mrs l	KLANLb
t:{x} ore #	1CD?%y
t:{x} pagato il	9LIOOh
t:{x} r #	7DDNIo
t:{x} rt #	EKJNKa
t:{x} seguro coche	CJCMLa
t:{x} so the	4MKNBn
t:{x} t m	%EL;=b
t:{x} to #	ECsNN/
t:{x} to friday	EN>MIh
t:{x} to {x}	Z7=DPW
t:{x} tot en	8G==Rg
t:{x} tot {x}	[G@L;R
t:{x} und am	YGDL>U
t:{x} whether you	GMbLMA
t:{x} y el	HV?I4_
t:{x} y la	YT?G>N
t:{x} {x} #	2W1H'o
t:{x} {x} .	9_KFAW
t:{x} {x} :	JL?M=k
t:{x} {x} and	UO<KAV
t:{x} {x} to	CN<LHk
t:{x} {x} y	M>7DaO
t:{x} {x} {x}	M|">,/
t:{x} {x} ¤	CD?MJb
t:{x} {x} ⏎	.e_T"F
t:{x} ¤ #	Q"NH_N
t:{x} à #	aJ=H<W
t:{x} ⏎ #	saAD"/
t:{x} ⏎ account	FKAMDf
t:{x} ⏎ annual	4FDL;q
t:{x} ⏎ au	;FlI96
t:{x} ⏎ aufnahme	MNDOLa
t:{x} ⏎ balance	fHINH>
t:{x} ⏎ behandlung	IMENKa
t:{x} ⏎ bill	DK=LFk
t:{x} ⏎ caduca	EKkMH7
t:{x} ⏎ canone	@BINLh
t:{x} ⏎ collect	P::J]P
t:{x} ⏎ consumi	LNEOLa
t:{x} ⏎ cuota	l@CNN6
t:{x} ⏎ date	UDNY8J
t:{x} ⏎ del	LO@OLc
t:{x} ⏎ deposit	YI?NIT
t:{x} ⏎ die	@F;E5p
t:{x} ⏎ due	U5aDAE
t:{x} ⏎ einddatum	B@iI@;
t:{x} ⏎ einde	FJbKFB
t:{x} ⏎ el	:F7=;p
t:{x} ⏎ ende	3@DG:b
t:{x} ⏎ ends	AHJI0]
t:{x} ⏎ expir	CH{KE&
t:{x} ⏎ expiry	KLeNL:
t:{x} ⏎ fecha	KAeN+F
t:{x} ⏎ fin	W>QC8N
t:{x} ⏎ final	aCGNJC
t:{x} ⏎ first	5BSJZJ
t:{x} ⏎ for	@L>NHh
t:{x} ⏎ friday	AKHM@h
t:{x} ⏎ fällig	X0TE/M
t:{x} ⏎ fälligkeitstag	S??H@U
t:{x} ⏎ garantie	KIaLI>
t:{x} ⏎ garantía	@IhLD<
t:{x} ⏎ geldig	LNiLI8
t:{x} ⏎ gültig	ILmIG3
t:{x} ⏎ i	BLaLCG
t:{x} ⏎ if	HMR=XK
t:{x} ⏎ ihre	<JBKFg
t:{x} ⏎ il	KFJK_:
t:{x} ⏎ instalment	iHNOO:
t:{x} ⏎ invoice	=NLONg
t:{x} ⏎ kündigung	LM@aDB
t:{x} ⏎ la	TFME:X
t:{x} ⏎ last	aSD@U@
t:{x} ⏎ loopt	HIeJJ;
t:{x} ⏎ new	UZ6MBR
t:{x} ⏎ next	=NPCWK
t:{x} ⏎ notice	HMBEJf
t:{x} ⏎ nächste	<NDEg6
t:{x} ⏎ paid	6K>IFo
t:{x} ⏎ pay	aLDMLH
t:{x} ⏎ payment	k6IMC<
t:{x} ⏎ period	>G3MLr
t:{x} ⏎ periode	NN=NNd
t:{x} ⏎ please	XNJH[>
t:{x} ⏎ prochain	;CbCV6
t:{x} ⏎ próxima	9?UIl.
t:{x} ⏎ próximo	>S6G<a
t:{x} ⏎ période	JM:NLl
t:{x} ⏎ rata	^<DONL
t:{x} ⏎ receiv	8MLLEh
t:{x} ⏎ reminder	>LLOOe
t:{x} ⏎ scade	/:uL18
t:{x} ⏎ scadenza	[GM==D
t:{x} ⏎ second	a?FJ7T
t:{x} ⏎ service	>JXL>R
t:{x} ⏎ start	HNGNDd
t:{x} ⏎ summer	aM?NC[
t:{x} ⏎ term	DK9MCh
t:{x} ⏎ termine	PEfU52
t:{x} ⏎ to	-DrN<4
t:{x} ⏎ tuesday	*FIL4y
t:{x} ⏎ u	EF=L<n
t:{x} ⏎ ultimo	JUTA9S
t:{x} ⏎ vacacion	AJeLG>
t:{x} ⏎ valid	AGrHB2
t:{x} ⏎ valido	HNkKI5
t:{x} ⏎ vencimiento	GLXF-Q
t:{x} ⏎ vertragsende	HDpAF3
t:{x} ⏎ vigencia	INcMI@
t:{x} ⏎ we	8EaKAR
t:{x} ⏎ you	TH4WRW
t:{x} ⏎ your	6GZK;T
t:{x} ⏎ zahlbar	FaGIJK
t:{x} ⏎ {x}	Iu,C'1
t:{x} ⏎ ¤	QQ8HFP
t:{x} ⏎ à	[Ih:43
t:{x} ⏎ échéance	I.QH@X
t:{x} ⏎ último	OD?BD[
t:¤ # !	;I?K9k
t:¤ # #	D:TIJ^
t:¤ # .	dM;L#S
t:¤ # :	k]:XB-
t:¤ # a	O^VF-J
t:¤ # and	^K0IVF
t:¤ # are	aITJ<H
t:¤ # back	3HFJ9r
t:¤ # before	fI@JH@
t:¤ # cad	BHHMMd
t:¤ # card	;;^GLT
t:¤ # cash	0CZKA_
t:¤ # clear	CKHNJa
t:¤ # come	Ka1IHQ
t:¤ # deposit	SLHJ=T
t:¤ # due	H@6J:e
t:¤ # each	_T<F9G
t:¤ # excl	5[BJMS
t:¤ # for	Y8(QGX
t:¤ # from	WY7??I
t:¤ # goes	NP8MJV
t:¤ # has	]E@F6N
t:¤ # if	eF?R1G
t:¤ # in	U?1F[P
t:¤ # is	_R6F6N
t:¤ # iva	7aVEEH
t:¤ # last	DKGKJa
t:¤ # leav	Y^ILL:
t:¤ # m	QW0IGZ
t:¤ # must	eKH[=+
t:¤ # niet	[KD<KI
t:¤ # now	iCFOL:
t:¤ # off	?B/IEs
t:¤ # one	UG7MLT
t:¤ # op	H@5ABa
t:¤ # open	jKEJB6
t:¤ # or	aLHH=M
t:¤ # over	TDBH7X
t:¤ # p	6[OWDR
t:¤ # paid	=@dJYO
t:¤ # payable	IBaKKT
t:¤ # per	PHX@?P
t:¤ # please	mMMLE5
t:¤ # plus	RX:MGQ
t:¤ # pp	DHHMCg
t:¤ # reach	BGUJEa
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # should	MHFL?a
t:¤ # so	[MGM?P
t:¤ # that	5FIMFn
t:¤ # the	F?HMGa
t:¤ # this	ZL?J>Z
t:¤ # through	aI;J@D
t:¤ # to	mLLX,8
t:¤ # uiterlijk	nJLMM4
t:¤ # until	<E4LFm
t:¤ # usd	cFJMLG
t:¤ # vence	XCWON@
t:¤ # vencimento	aHNOPE
t:¤ # voldaan	:?dMFH
t:¤ # vóór	;AGJDh
t:¤ # want	TEHLb6
t:¤ # was	RQ6GCS
t:¤ # when	aEEH^8
t:¤ # which	?V@E:h
t:¤ # will	=^FL?W
t:¤ # with	UY9KEM
t:¤ # within	RK8MCX
t:¤ # wordt	g6FMJ?
t:¤ # you	7F<L:o
t:¤ # {x}	:MgD[Q
t:¤ # ¤	;X-DCh
t:¤ # ⏎	XUEB3a
t:¤ . das	@ED=Gh
t:¤ . er	f8HLHB
t:¤ . se	^PHPJ:
t:¤ . si	ZKDaJ;
t:¤ . wir	FaHCFU
t:¤ . ⏎	_<L72V
t:¤ abonada el	9AZML^
t:¤ al mes	9aIDCS
t:¤ am {x}	r?FMM1
t:¤ ante del	RFD:>Z
t:¤ au plus	]JA=BN
t:¤ avant le	]G>=GL
t:¤ bei lieferung	dHHOM=
t:¤ en troi	L7MLMZ
t:¤ fällig am	dBIOMA
t:¤ hasta el	YFDGa<
t:¤ jeweil per	@dJLK>
t:¤ le {x}	T>?];K
t:¤ par mois	=SFM@a
t:¤ pour le	aINNMB
t:¤ wird am	BcLNOB
t:¤ ⏎ #	_9NMNK
t:¤ ⏎ auszahlung	>@?MDf
t:¤ ⏎ bezahlt	DIFNNa
t:¤ ⏎ bitte	lMLEB@
t:¤ ⏎ da	hLMFL;
t:¤ ⏎ date	hE@FKC
t:¤ ⏎ der	;NEIGb
t:¤ ⏎ entro	E[7/)^
t:¤ ⏎ exigible	lDGLI5
t:¤ ⏎ fecha	^18J@a
t:¤ ⏎ fällig	UV"E2L
t:¤ ⏎ fälligkeit	T4@JBS
t:¤ ⏎ fälligkeiten	eFLNG?
t:¤ ⏎ la	FZ>HBS
t:¤ ⏎ periodo	UC>IIQ
t:¤ ⏎ plazo	YC=@DM
t:¤ ⏎ scadenza	Ha";EY
t:¤ ⏎ se	9_FD>c
t:¤ ⏎ vencimiento	TaAD4@
t:¤ ⏎ vous	dKGHB@
t:¤ ⏎ zahlbar	X9HHKM
t:¤ ⏎ à	D]@?<X
t:¤ ⏎ échéanc	aEFNFD
t:¤ ⏎ échéance	PQL@>L
t:ª parcela :	aHNOPE
t:ª rata entro	bJJKCB
t:º # #	=D8NKl
t:à # h	IE/=ZY
t:à # ¤	DR]O:L
t:à compter du	=BQF:h
t:à envoyer avant	EK8^PK
t:à partir du	6LM>O[
t:à payer #	WM:HBR
t:à payer avant	H:8B?f
t:à payer pour	U?EIBS
t:à régler avant	aG9D9R
t:à régler pour	VFLLY?
t:à son terme	GJjJH7
t:à votre charge	fEFIG=
t:à échéance le	>BYGDO
t:è fissata per	KEIHh8
t:échéance {x} ⏎	HG>FJi
t:último día de	aA]HH7
t:último día para	NFAcBC
t:über # eur	?]JNKT
t:über # ¤	Q9]BGI
t:überweisen sie den	_HHJ?P
t:übrigen termine :	GMFJaB
t:द न क	ZD>G?L
t:न क :	ZD>G?L
t:ल द न	ZD>G?L
t:⏎ # #	Q./FBY
t:⏎ # %	^@/D<V
t:⏎ # .	J].H1S
t:⏎ # a	SaWI<A
t:⏎ # b	CJmND4
t:⏎ # e	d00F:G
t:⏎ # er	[I?HHJ
t:⏎ # kr	fMELF;
t:⏎ # mo	FKIMHd
t:⏎ # more	iJLON9
t:⏎ # nd	WaAG=F
t:⏎ # of	cDBNN?
t:⏎ # st	R]?I?G
t:⏎ # th	hFNON:
t:⏎ # week	7I6L^R
t:⏎ # x	DNEOKd
t:⏎ # {x}	gW"C/@
t:⏎ # ¤	x"0DD9
t:⏎ # ª	[8@J>V
t:⏎ # º	]a;G<2
t:⏎ a second	cMNPO=
t:⏎ ablauf :	@HlMG7
t:⏎ abrechnungszeitraum :	CM?MFj
t:⏎ annual meet	BJGM4k
t:⏎ annulée le	CLCFId
t:⏎ art .	AFDDaI
t:⏎ at the	:MHNHj
t:⏎ attendiamo il	hAIHJ8
t:⏎ attiva dal	OLDNNa
t:⏎ auszug aus	LKDJJa
t:⏎ autopay schedul	=k@IF7
t:⏎ balance of	BMENJd
t:⏎ balance on	=BMONi
t:⏎ balance ¤	nHMOM5
t:⏎ bescheid vom	LLJNJa
t:⏎ betrag dankend	E@LNMa
t:⏎ bill date	NG5IEc
t:⏎ bill period	EM+LJu
t:⏎ bitte zahlen	cMMJJA
t:⏎ bitte überweisen	iMJLI;
t:⏎ book #	GMBOCk
t:⏎ book by	<LaJ?O
t:⏎ book for	IOHOAg
t:⏎ caduca :	AHhMH9
t:⏎ can you	OOBDe7
t:⏎ chèque n	:NOPPf
t:⏎ clos :	=MDO@o
t:⏎ clos for	FNDO:k
t:⏎ contract period	NNaLN@
t:⏎ corso :	CL2N>q
t:⏎ could you	jNILC5
t:⏎ cover ends	ONcOO<
t:⏎ cover from	KL?MMc
t:⏎ cuota #	b:BNNB
t:⏎ da pagare	gKKHM>
t:⏎ dagteken :	IMGOKb
t:⏎ dal {x}	HK4KAs
t:⏎ data :	;BBM?s
t:⏎ data di	2V]HGO
t:⏎ date :	"C"GK~
t:⏎ date de	5ACMDr
t:⏎ date due	cB;IZ+
t:⏎ date limite	QB^aE.
t:⏎ date of	OI<JSZ
t:⏎ dated :	:KCMCn
t:⏎ datum :	=J>K.~
t:⏎ datum splatnosti	dF>D;A
t:⏎ dd :	@MEN@i
t:⏎ decorrenza :	LLCNFe
t:⏎ del {x}	AM-LAz
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eNKNM9
t:⏎ den betrag	TVKML=
t:⏎ deposit of	dNMON=
t:⏎ deposit receiv	7MOONj
t:⏎ deposit ¤	eGMM?>
t:⏎ der am	ENFMJa
t:⏎ dernier jour	NEMY<N
t:⏎ derrama #	Zd7MF1
t:⏎ die erste	NLLN>a
t:⏎ die rechnung	?JMPOb
t:⏎ direct debit	2TGLG[
t:⏎ disdetta entro	FLEa>F
t:⏎ dob :	JNEOHb
t:⏎ doc no	>NKNNd
t:⏎ du {x}	HM0NEv
t:⏎ due :	^G"=r%
t:⏎ due by	L=AJ2_
t:⏎ due date	V8@GYK
t:⏎ due on	kICME9
t:⏎ délivré le	HMDNId
t:⏎ día :	:?4CSZ
t:⏎ effective :	EM<NFk
t:⏎ effective date	AM8MKo
t:⏎ elterncafé :	DKGKcB
t:⏎ en la	CFDK9m
t:⏎ ende :	7F,K:u
t:⏎ ends :	GBaJAB
t:⏎ ends on	BLYL6N
t:⏎ exigible le	qBBKE/
t:⏎ expiration :	BGiMD6
t:⏎ factura #	>HKNKi
t:⏎ facture #	:KILHj
t:⏎ facture du	FLLOMb
t:⏎ facture n	ENKOOa
t:⏎ factuur #	?KINLj
t:⏎ fait à	II9I;i
t:⏎ fase #	DLBNEk
t:⏎ fattura #	@EHMIo
t:⏎ fecha :	3G@J<|
t:⏎ fecha de	?WK@WN
t:⏎ fecha límite	vA[>F"
t:⏎ fee ¤	9LKNOd
t:⏎ fees are	gOOOO:
t:⏎ fibre #	BKFNIf
t:⏎ fin de	3ClE>>
t:⏎ final balance	eIIOK<
t:⏎ final payment	F=KOO]
t:⏎ first day	7D4K8p
t:⏎ first half	O=MNFV
t:⏎ first instalment	GaNNOA
t:⏎ first lesson	3EIKj>
t:⏎ first payment	X/IMJR
t:⏎ flat #	]I0J7Q
t:⏎ for the	@N8NKn
t:⏎ friday {x}	=LAMHi
t:⏎ from {x}	<GiG3=
t:⏎ fällig am	cCVD0:
t:⏎ fälligkeit {x}	fIKNL;
t:⏎ fälligkeiten :	aIMNGE
t:⏎ fälligkeitstag :	S??H@U
t:⏎ für die	AJbLJE
t:⏎ geldig t	KMoIL/
t:⏎ geldig tot	LNhMJ8
t:⏎ geldig van	LJaJKC
t:⏎ gültig ab	LJ6MJm
t:⏎ gültig vom	MMeML=
t:⏎ half term	BNBMCi
t:⏎ half yearly	;AMMLj
t:⏎ if paid	qLJLH/
t:⏎ if the	gK?J>B
t:⏎ if we	eM_?L*
t:⏎ if you	2K6LaV
t:⏎ ihr vertrag	NM1LLo
t:⏎ il contratto	MLDJGd
t:⏎ il suo	?BMG^M
t:⏎ il tuo	<<ZE9R
t:⏎ in de	KMGN=i
t:⏎ inicio :	KJEK9j
t:⏎ instalment #	aALNLD
t:⏎ instalment :	aDOOOC
t:⏎ instead of	=M>MHi
t:⏎ invoice #	;KJMJk
t:⏎ issue date	RLANGa
t:⏎ it was	KODOJd
t:⏎ it'll be	?BDLHg
t:⏎ laatste dag	8ET[5K
t:⏎ las clas	HG<KbG
t:⏎ las obra	IJHL@c
t:⏎ last date	]E1Ia9
t:⏎ last day	I?Y<aB
t:⏎ line rental	AF;NKl
t:⏎ maturity date	9JbJBD
t:⏎ member #	HJ<MMd
t:⏎ merci de	aI=?S:
t:⏎ meter read	HNINBg
t:⏎ mid term	KO=NJg
t:⏎ mit der	KMPLe:
t:⏎ n #	PMaJD@
t:⏎ next payment	DMAIGa
t:⏎ next service	<=_JMC
t:⏎ notice date	FLDFIf
t:⏎ notice of	IKCDLf
t:⏎ nous vous	dHEC4W
t:⏎ nächste abbuchung	DaCLGA
t:⏎ office clos	6KCI8s
t:⏎ office hour	ANLOKd
t:⏎ op {x}	=F6JUX
t:⏎ opzeggen kan	IK7i@<
t:⏎ our record	CLaN[>
t:⏎ page #	CM@NLh
t:⏎ paid by	6HKNNj
t:⏎ pas de	DMEKDc
t:⏎ patient :	IMHNJa
t:⏎ patiënt :	JNHOJb
t:⏎ pay by	~EKLK"
t:⏎ pay date	.JFMKq
t:⏎ pay period	AM@MMk
t:⏎ pay this	dOMOO=
t:⏎ pay ¤	mCKNM7
t:⏎ payable au	qMJGJ2
t:⏎ payable in	kNLMN5
t:⏎ payable on	tKLMN+
t:⏎ payable to	0HLMLq
t:⏎ payment date	:JNOOh
t:⏎ payment due	[EDI?M
t:⏎ payment must	|KKDA%
t:⏎ payment receiv	>KOOOc
t:⏎ period :	EKCKGa
t:⏎ period of	;EGIHb
t:⏎ period {x}	;I"IK~
t:⏎ periode :	JN<NGh
t:⏎ periode {x}	HK-KIs
t:⏎ periodo :	<N0MGy
t:⏎ periodo voluntario	^C:HHH
t:⏎ periodo {x}	?I/LIu
t:⏎ pick up	AI9KaL
t:⏎ plazo de	cK>KEI
t:⏎ please disregard	@NOOJa
t:⏎ please let	aNFIT;
t:⏎ please remit	bNLNLD
t:⏎ please return	:NB_O<
t:⏎ policy effective	IN9NNg
t:⏎ prei :	DZ@MOU
t:⏎ premie ¤	?OJNO]
t:⏎ premium ¤	bFDNMB
t:⏎ prima rata	L>JLLX
t:⏎ promoción válida	KM>MLc
t:⏎ prot .	LMDOLa
t:⏎ ps :	BL;KDh
t:⏎ période :	JK?NLf
t:⏎ période {x}	INCOOb
t:⏎ r #	a37IDI
t:⏎ rata #	j?GOO9
t:⏎ re :	?NIOJd
t:⏎ receiv by	=LONJb
t:⏎ rechnung #	:KIMMl
t:⏎ rechnungsdatum :	DKHMJb
t:⏎ record date	ANGNKe
t:⏎ ref :	JN@NHf
t:⏎ relevé de	FM@LIg
t:⏎ remain balance	fNOPO=
t:⏎ reminder :	>LLOOe
t:⏎ ren #	9GXHDP
t:⏎ renew by	W=d-;<
t:⏎ renewal date	8Xh8E7
t:⏎ reprise des	CLDLaE
t:⏎ return this	]H<CXG
t:⏎ scade il	NhGG*1
t:⏎ scadenza :	K>aB?I
t:⏎ second half	aFEJFB
t:⏎ service charge	;HGMNi
t:⏎ service date	.FfB8E
t:⏎ service from	JN:OLg
t:⏎ service period	LN@NNb
t:⏎ start :	IKEM@l
t:⏎ start {x}	CLrMJ/
t:⏎ suite à	>GFKGj
t:⏎ summer term	WJ?LIP
t:⏎ séjour du	MMAOMc
t:⏎ tax year	FM0MJq
t:⏎ tell us	IMHg@<
t:⏎ term :	ZCRJ=I
t:⏎ term date	JOENMa
t:⏎ term iii	aNMOJB
t:⏎ termijn #	]c<JA1
t:⏎ termine per	]D7aB:
t:⏎ thank for	;FLNKf
t:⏎ thank you	:JFNIm
t:⏎ the balance	fMKONB
t:⏎ the committee	WK@M;S
t:⏎ the court	:KCNEm
t:⏎ the lift	HMFOJd
t:⏎ the new	HI;NGi
t:⏎ the next	9cEL7O
t:⏎ the office	IOLOFc
t:⏎ the payment	;JNONg
t:⏎ this certificate	MOaOL>
t:⏎ this is	BNJOKa
t:⏎ this visa	MLcON<
t:⏎ tip :	JLDLBd
t:⏎ to reach	hLGC7D
t:⏎ to stop	>MBf>A
t:⏎ total amount	sLNOM-
t:⏎ total due	OaCJF?
t:⏎ total ¤	aCNOOA
t:⏎ trip date	>LcMFA
t:⏎ uiterste betaaldatum	o7IGJ3
t:⏎ ultimo giorno	YG_JD2
t:⏎ unles we	]LBKa>
t:⏎ use by	=HEG7f
t:⏎ uw contract	NObNM;
t:⏎ valable du	LLeMJ=
t:⏎ valable jusqu'au	?GSBBS
t:⏎ valid till	EMINaL
t:⏎ validity :	BFUF;T
t:⏎ valido dal	LKbKJA
t:⏎ valido fino	GMgIH9
t:⏎ van {x}	DNQJ;U
t:⏎ vencimiento :	QC6EgO
t:⏎ vertragsende :	CEV@CQ
t:⏎ vervaldata :	aHFNKC
t:⏎ vigencia :	?E]I?J
t:⏎ vom {x}	JN;MIi
t:⏎ votre abonnement	LLaKKC
t:⏎ votre ligne	JIFNIb
t:⏎ vous avez	XJV=RC
t:⏎ we are	IHCK<h
t:⏎ we can	^L<I[A
t:⏎ we have	=LEMAm
t:⏎ we hope	ALNNAe
t:⏎ we need	mLCA>8
t:⏎ we receiv	@MOPOb
t:⏎ we start	8MMN_J
t:⏎ we will	;j^FBE
t:⏎ we'll be	JMKO8j
t:⏎ we'll collect	PaMNH8
t:⏎ when :	RH;HUP
t:⏎ wir bitten	fKJHAD
t:⏎ you are	=LaI&[
t:⏎ you can	RH;RVR
t:⏎ you have	cJIET@
t:⏎ you may	JLMAg7
t:⏎ you must	NL7Fj=
t:⏎ you told	INBLEf
t:⏎ you were	]O=MNN
t:⏎ you will	:F<MHn
t:⏎ your bill	CMGOKd
t:⏎ your first	KB;NFg
t:⏎ your last	<d<KBQ
t:⏎ your lease	DMdNL@
t:⏎ your membership	AJEFLa
t:⏎ your next	0Z:Jl6
t:⏎ your policy	=FSILT
t:⏎ your present	MMiOM8
t:⏎ your ¤	TEbML4
t:⏎ zahlbar bis	M_:?CO
t:⏎ zeitraum :	@N;LFm
t:⏎ zeitraum {x}	?J:JIm
t:⏎ {x} #	Y7dH:?
t:⏎ {x} seguro	CJCMLa
t:⏎ {x} to	3EHJ9e
t:⏎ {x} {x}	wf"<))
t:⏎ {x} ¤	U;CNLO
t:⏎ ¤ #	fdBB91
t:⏎ à compter	HMHMIa
t:⏎ à payer	L_8>;L
t:⏎ à régler	b?CF@L
t:⏎ échéanc :	aEFNFD
t:⏎ échéance :	lFOG?"
t:⏎ échéance annuelle	?9III]
t:⏎ échéance {x}	y58NN)
t:⏎ édité le	IMHNHa
t:⏎ établi le	EJ@NKe
t:⏎ último día	jB<WE9
t:⏎ último pago	<FLMLd
t:⏎ जन म	BLKMKa
w:!	MA/1Tl
w:%	S<Q>,c
w:?	~E+FG/
w:aa	7EFL?j
w:aan	EAKNHa
w:aangifte	9F8DTa
w:aankomst	AC8IdA
w:aanslag	UE9E=^
w:aanvullende	=>T:BY
w:ab	K_:KBX
w:abbiamo	:@6>=r
w:abbonamento	A9P:8]
w:abbuchen	>DJJKf
w:abbuchung	^a>7<+
w:abc	8F[JAP
w:abende	7H@H6l
w:aber	UGdD/I
w:abgeben	VGT:RJ
w:abgebucht	/u5A@8
w:abgegeben	GO3N<p
w:abgeholt	=E9M@r
w:abgelesen	=IDLHm
w:ablauf	J=eH*F
w:able	LIW?5O
w:ablesung	?=<K7n
w:abo	OCjFU7
w:abona	jI;=<M
w:abonada	SC=HJ[
w:abonado	3DROCg
w:abonar	dCN>9A
w:abonará	L<<C;a
w:abone	pIJGB1
w:abonnement	DGPX0[
w:abono	:4kK2R
w:about	%<V>Zd
w:above	XCX@+O
w:abre	5CQA3e
w:abrechnung	;J?LHm
w:abrechnungszeitraum	>I8HDr
w:abri	:J=;j<
w:abroad	VJ>DaV
w:abschlag	PcCJD?
w:abschnitt	GJ9E[W
w:abzug	lC>EC=
w:acaba	M:z7O"
w:accept	T>KQh0
w:acces	MEl>08
w:accesso	LOBM6p
w:accident	LEJD@]
w:accommodation	<D^ETN
w:acconto	<?KKKg
w:accord	<GG?fJ
w:account	bO;IGM
w:accreditata	4?AE?m
w:accreditato	7@>=;s
w:accredito	?:@I<o
w:acct	H^@MGL
w:accè	A]<J_>
w:ach	/=FLIs
w:acheté	GLEMJa
w:achetée	?G<NEo
w:achterberg	aN>LJZ
w:acompt	sPCIC+
w:acquitter	nH@@B5
w:acros	^E4GAV
w:act	GNFNMa
w:acta	VF>J9X
w:action	E_7@LW
w:active	>H]E@K
w:activity	@L:KGm
w:actual	9?ZB7_
w:ad	]>TZ?@
w:addebitata	>Z=J=R
w:addebiteremo	:^SUD:
w:addebito	5k8>9G
w:added	1N@C4q
w:additional	TCVE:R
w:addres	*DZ:Ea
w:adeyemi	<i:G:G
w:adhérent	HKDLJa
w:adjust	AM@NDh
w:adjustment	<<EGJj
w:admin	T@KKLY
w:administration	QF;GEb
w:admission	UI<B7g
w:admit	6DaG8M
w:admitt	HJBK<k
w:adult	?F^H8N
w:advance	l>H@1A
w:af	Sp[JV"
w:affect	<G8LFp
w:afgeschreven	TT4>LO
w:afgesloten	UF/CTY
w:afgesproken	<@oG@1
w:afschrijv	,v:B=7
w:afspraak	BJ@Ap0
w:after	TF^@<K
w:afternoon	>MDNbF
w:afterward	@D[A7W
w:ag	QJ;KE[
w:again	CBJ?Hf
w:against	aEOEO@
w:age	>J8I>k
w:agenc	CF@K=i
w:agence	TK]=;G
w:agency	aFaAS2
w:agent	ACR@K^
w:aggiornamento	2Ed=HI
w:agm	OC3AQY
w:agre	_Ga?+D
w:agree	PM?IZN
w:agreement	8EbRCQ
w:agua	T8KB5f
w:ah	>EPAWR
w:ahorro	J:>D9g
w:ahí	@WZJFF
w:ai	THUB:W
w:aid	E6c?]A
w:aids	CKaKIH
w:airline	AM>JDc
w:alarm	NF@=^Y
w:alicante	EH<LGj
w:all	GBEADg
w:alla	?Wa>MJ
w:alle	C=2<pL
w:alleen	-=SJSV
w:allegato	gE2<SC
w:allergi	9NFHj8
w:allgemeinen	HL@GCc
w:allo	B?_KQC
w:allotment	RIZI@K
w:allow	H=YA)Y
w:allowance	7J@KCm
w:almacén	AFCNDe
w:almansa	aILLL@
w:along	OB8HO[
w:alquiler	aJD@DK
w:already	8A":D~
w:als	bOUZ6>
w:also	PHUO_:
w:alta	:AAJDi
w:alter	?IJMHe
w:altijd	8b:HAV
w:altri	VRX30T
w:altrimenti	UDQa?A
w:altro	F]iT>%
w:alway	]H=Y:N
w:ambulance	aI?MEW
w:amend	FM>MIh
w:amount	_B;E:W
w:an	S>JAVS
w:anche	N2DaDU
w:ancora	EMW+PY
w:ander	1aClFG
w:andere	VDU>XF
w:anderen	8e/;SS
w:angebot	FK=HHc
w:angekommen	9J;@:q
w:animal	KLGM=b
w:anmeldung	5E+;rC
w:anneli	/^MI;W
w:anni	73Z;H]
w:annika	FLEN9l
w:anno	3I]aEE
w:announc	?L:NJj
w:annual	DXDJbH
w:annuel	>XcIB;
w:annuelle	HOK:H[
w:annullato	LG9?Ai
w:annulé	8D;a?e
w:annulée	9J;BEk
w:année	,[_.RG
w:another	@Tl[D6
w:anreise	;C9KdB
w:anruf	GLQaE;
w:ans	-?Y:aH
w:answer	9E.=6|
w:ante	_/LVe,
w:antelación	<CTL<Y
w:anterior	7=@G@q
w:antigüedad	VG9<ZK
w:antiviru	EMaKDI
w:antonio	FNOL>]
w:antrag	7DY0cB
w:anträge	@I;EdC
w:antwort	2I5QYZ
w:anual	PHaIAF
w:anualidad	AVWP>H
w:anulada	6C61>t
w:any	E8FGfP
w:anybody	QLaK<D
w:anyone	aJ9:aD
w:anyth	X6D9dE
w:anzahlung	aFCG9K
w:aperti	EF?G>j
w:apertura	AL?HYX
w:apk	08KA9d
w:app	T4Z]U5
w:appareil	>LLHaF
w:appeal	?;16qH
w:appear	NH4DP[
w:appel	bB@K<E
w:appli	MB[C8R
w:applica	?LOC[L
w:applicable	A@>LKk
w:applicant	8M@KAi
w:application	J><;V]
w:apply	1Ea:VN
w:appointment	;AQAYP
w:approv	>93AJs
w:approval	>JcL@C
w:approvato	ELFM?h
w:apr	aB6F8I
w:apre	D@5Z0f
w:aprobó	=E@K;o
w:aprè	L0f["D
w:apt	;KPJ>a
w:aquí	TH:_S@
w:area	?JOM5i
w:aren't	=JJB<f
w:arequipa	AF?LEk
w:around	:KED)p
w:arrangement	^CTH=G
w:arrear	=V5@8f
w:arrendamiento	ELkHF8
w:arriendo	BI^aB>
w:arriv	R@'A)y
w:arriva	F@b>5V
w:arrival	Q7+Cj;
w:arrivata	SA;VCW
w:arrive	R6X;3]
w:arrivera	G@[LKV
w:arrivée	AE9IcC
w:art	G;TM]F
w:asamblea	@C6IbH
w:ascensor	VABE6]
w:asciende	EKJNIb
w:ash	;L?K>o
w:aside	UMPK4O
w:ask	K>OE]K
w:asked	LC=H&g
w:asking	>I9:5m
w:asks	bH9Z?D
w:assembly	AJ=LO^
w:assess	TC<H?Z
w:assessment	HE:9^Y
w:assistant	MN9NLi
w:assurance	I=TS>S
w:así	JaOK5K
w:atención	=?AKFl
w:atm	9HHLBm
w:attach	dJ@GRO
w:attend	S>&>XY
w:attendiamo	hAIHJ8
w:attendu	jCDG[2
w:attention	?GVGUP
w:attestation	?FSLGX
w:attiva	GI]<?T
w:attorney	YLdJD:
w:auch	8<S5-j
w:auction	AE/IMn
w:audition	@MDMYM
w:auf	T2UM6U
w:auffrischung	;@ZIYC
w:aufhören	GLTa;?
w:aufnahme	MNDOLa
w:auftrag	EMO=<c
w:aug	GMHNNb
w:aunt	ZM>MLW
w:auntie	6H?JaD
w:aura	Aa;HPK
w:aus	"8jU2a
w:ausgabe	::OJ@^
w:ausgeführt	BI<MGi
w:ausgestellt	BH<J>s
w:ausgleich	fLHD=G
w:aushang	OGXD;Q
w:aussi	8@KA_L
w:australia	@LML=f
w:austritt	9HAa=Y
w:auswei	EJ_GU?
w:auszahlung	"4-D6~
w:author	=JAL1r
w:authority	SKgJL7
w:auto	FPEh4P
w:automatic	*f-A=Y
w:automatically	GMAd=S
w:automatico	ERV:AR
w:automatisch	WOT;XD
w:automatische	;dABZ?
w:automática	C99ZBb
w:autopay	&sZA;3
w:autr	H?B=;e
w:autre	@J_CEH
w:autumn	J<Ra4S
w:aux	IMH8F_
w:available	P>UA=T
w:avant	P1T]V=
w:avanti	CKe@CB
w:ave	bLeLF4
w:avec	[:;IcG
w:avenue	HNIN@h
w:avez	MY?YSH
w:avis	?8O[9Y
w:avise	7KPEj2
w:aviso	>9?b-c
w:avoid	P@OaS?
w:avoir	:IPLKe
w:avon	:B6EXa
w:avviso	RAG?<b
w:avíseno	6M:iO:
w:away	E8OFI^
w:azul	?MB]IS
w:año	FQFh0N
w:años	OK_D1N
w:b	D4d;SH
w:baby	B>*DBr
w:bachelor	?K?M>h
w:back	29O=kV
w:badge	J;m:5B
w:bag	BFeAHD
w:bags	<M8L;o
w:bail	A@XQ3Q
w:baja	>7Uo/A
w:balance	VCYF8Q
w:balie	ZHV;QD
w:ballot	-H.EkL
w:bancaire	?F[HBV
w:banco	C]L75T
w:bancomat	8CGNJk
w:bancontact	4UUDFa
w:band	lC8H+J
w:bank	aZ6@AR
w:banque	V2:LFa
w:bar	M@8?La
w:barca	>AbU6=
w:barcode	0M>NEq
w:barn	GJEI;a
w:base	4=RB8k
w:based	ZJ1MHg
w:basic	?IWG]@
w:basta	_QSh.*
w:batch	:I=J<p
w:bath	8IZK;[
w:battery	;FcIY?
w:bautizo	GK?M<n
w:bay	1_LVNN
w:bb	BNDNKd
w:be	aKVDJE
w:beach	CITM?]
w:beantragen	OFS:JU
w:bear	WI/HN]
w:beat	?F:LBo
w:because	BR^T@N
w:become	6GaETM
w:bedarf	ENaEKE
w:bedingungen	II=ZCa
w:bedrag	aI,:5]
w:bedroom	<N:OaK
w:bee	OL>Kd=
w:been	GAAIIi
w:beforehand	bLXKG7
w:befristet	9CW;1V
w:began	P@/F>o
w:begin	;;RLSV
w:beginn	=XP@VM
w:beginnen	aYFIW=
w:beginnt	BIFI@d
w:begint	C@IFeB
w:begleichen	xDX>E*
w:beglichen	NH=EDa
w:begonnen	@=Qa>V
w:begun	VBNG?P
w:behandel	HGFNHc
w:behandlung	8K@MHq
w:behind	J@f@MF
w:bei	bO?C[?
w:being	a5[K%G
w:beitrag	AT=E>c
w:beitragsrechnung	5A=E<o
w:bekannten	EHLKKa
w:bekommen	JD<>VX
w:bel	8G6XEd
w:belastung	@SAHBa
w:bell	]H9G8Q
w:bellinzona	UI;KCZ
w:below	Q[4XRE
w:belt	OB7CaJ
w:benedizione	JK>K4p
w:benefit	G<fE6L
w:bent	)WKa]=
w:bereit	=DKE=e
w:bericht	>E4?3u
w:berth	kCPa57
w:bescheid	R?>SaF
w:besprochen	F<[EZG
w:best	2IAE;j
w:besteld	BE<K<o
w:bestell	GGIJFa
w:bestellt	FB6a7a
w:besten	fJCBR<
w:bestätigen	?HZCPO
w:betaal	pE8Q07
w:betaald	f6OD.D
w:betaaldatum	KV=@BP
w:betaalt	ebB7K6
w:betaaltermijn	jB9IL<
w:betal	Ibb>/:
w:betalen	W6JE>U
w:beto	WLBD:[
w:betrag	Sj56I?
w:betreff	@HFKFd
w:betrieb	GLXG=V
w:betriebsferien	GL=JCf
w:betrifft	DH=DDh
w:between	BG.IZf
w:beurt	7=<H]L
w:beyond	0GgE3D
w:bezahlt	1>UP;m
w:bezwaar	6G98]_
w:biblioteca	BK=G@i
w:bicycl	5L9Lj?
w:bicycle	:KGI[V
w:bien	o8*8BJ
w:big	=M:KIg
w:bij	JKM^V?
w:bijdrage	^=:]FB
w:bijna	BAeLDD
w:bike	9UXDaD
w:bilbao	<CAH?j
w:bill	_I>F=U
w:billet	=@=>[V
w:bimestre	IOFONa
w:bin	P@VBLL
w:binnen	_1KPS@
w:bins	<B3J=r
w:birch	BMHONc
w:bird	KC5JX[
w:birth	@MCMSh
w:birthday	=FTG-]
w:bis	I9NQTV
w:biscuit	ADTJ=b
w:biscuit's	DF8I@m
w:bisher	JJ8KHj
w:bisogno	[YSS<?
w:bit	ZF^BV=
w:bitte	]<;Sc6
w:bitten	ZE@<^3
w:bizum	oC676C
w:black	<H=H[Q
w:bleiben	5Fh4/R
w:bleibt	L=CPLY
w:bles	bZ<JD=
w:blijft	LNX>.R
w:blijven	9DaQ.M
w:bloccato	=R5GW]
w:block	<E_E[G
w:blood	7B4C]T
w:board	A?-B__
w:body	MK=HaJ
w:boete	8KNLKi
w:boiler	Q9FANY
w:bollettino	e?4D>O
w:bollino	:@aC;S
w:bon	6Ea=ZO
w:bond	P7VE3U
w:bonifico	^1586S
w:bonu	/DCAYh
w:book	W>E>ZO
w:booking	=L9KaM
w:booster	0>JCp>
w:borgo	FICJAd
w:born	DI@JFp
w:borrow	UGW==N
w:both	]DR@c4
w:bottl	=J=FNb
w:bottle	@MIMZY
w:bought	R4GDH]
w:bound	4N5bUP
w:bowl	MKWE9Y
w:box	/PnZHB
w:boxe	0CWFWO
w:boîte	[T9:5b
w:branch	8BCETn
w:bras	AHBK7m
w:brauchen	KOJ]a2
w:break	?@FaeC
w:breakdown	2@iEG?
w:breakfast	QG3IM[
w:brest	JKBMFb
w:bridge	5EDG<h
w:brief	+=SKMa
w:briefje	8FPbU;
w:bring	c814aC
w:british	9DLGWb
w:broadband	;[[G6R
w:broker	Y;9E_P
w:brother	6LCJ9m
w:brought	NB;GSZ
w:btw	=QGI=b
w:buchen	Yq7WA"
w:budget	@JBNFo
w:build	W@NF7P
w:builder	JL/D:n
w:built	;J7J;q
w:bulb	SLCM@Z
w:bulk	>bLNJC
w:bulletin	?G<KLa
w:bureau	gH>E4Y
w:bureaux	GK>W@_
w:burgo	CM7TB_
w:burial	UK_MH@
w:burn	>JDM9p
w:burst	5I7I[Y
w:bus	J2OK?[
w:buse	8H=C8o
w:busines	a@KB9H
w:but	SB5>7m
w:buy	4?I>6l
w:buyer	L@3E^S
w:büro	LGW=5]
w:c	SBJ74a
w:c'est	XOEf-C
w:c'è	4FKa1[
w:ca	SFHJ:Z
w:cabinet	M_HJY;
w:cachet	@KTZ<I
w:cada	;9;?8q
w:cadeau	WA:B3i
w:caduca	/5k@7F
w:caducidad	<=jGA?
w:café	TE9AcF
w:caisse	=g7JCF
w:caja	R>Q=<]
w:cake	LE5G+l
w:calai	7JKOHk
w:caldaia	?J^;KV
w:caldera	FF=J;f
w:calendar	a@-@PL
w:calendario	CG>L@i
w:calendrier	<HDHDi
w:california	FOHN?f
w:call	^AET>Q
w:calle	BFOH>c
w:calçotada	@GAJo1
w:cambia	2QaP>L
w:cambiar	JMFNHb
w:cambio	;BBIaL
w:came	:?-H5~
w:camera	DLAM:k
w:camp	;A*AgH
w:can	Q?HI]M
w:can't	>=b7m;
w:canada	H?[;7S
w:canal	=ECI[W
w:cancel	9P3r]8
w:cancelar	dGAGV5
w:cancelaremo	sJD8?/
w:cancele	FLGaFK
w:cancell	L4CP5i
w:cancellation	MA)bSL
w:candidat	VN@J@U
w:candlelight	>I@E9j
w:cannot	XHqB02
w:canon	SI@JWV
w:canone	Cf8?/R
w:cantidad	fC?H?G
w:cantine	[E9?;T
w:capital	=;4HGq
w:caption	IcJ^H2
w:car	-Q_RaB
w:card	HT[J7R
w:care	A?i9EK
w:caretaker	GM;BaO
w:carga	3h4=7Q
w:cargará	XU?E=D
w:cargo	5kW9IB
w:carico	Aa>KEF
w:carnaval	JEHMBb
w:carnevale	FI9JTX
w:carol	5GX@>h
w:carri	;XAQaT
w:carry	ACidO2
w:cars	BJ7KaJ
w:cart	AZ9DAa
w:carta	/wS;%?
w:carte	JMP+PZ
w:cas	<IC2Uh
w:casa	.><9qI
w:case	L82c6^
w:casella	GGd@CC
w:cash	o7,="P
w:cashback	9H@OLk
w:cashier	aL=J7[
w:caso	1WKOUS
w:castle	@LZI>O
w:cat	@KILDa
w:ceas	6DwC>,
w:cease	3CzI7(
w:celebrada	BIEMJb
w:cellar	:G:_<U
w:cemetery	HIEI@a
w:cent	:GCW7j
w:central	VBPSV@
w:centrale	<?d;.O
w:centre	7GB<Rd
w:centro	=DPCPX
w:ceremony	=K@LWU
w:cerrada	AI>J@m
w:cerrado	<F8D<q
w:cerramo	^F=MBK
w:certificado	ALF]@T
w:certificate	2Bd=JO
w:certificato	:GVH6[
w:certify	6IAK@o
w:cessa	FHjIG6
w:cessera	H?eB@B
w:cesserà	>EaF;K
w:chacun	@h;C@G
w:chair	KB7GUT
w:chambre	DJ=JaG
w:chang	<OH0gU
w:change	025;{J
w:chantier	eI8GBT
w:chaque	3V5:Zg
w:charg	Bl:Y0N
w:charge	fKBW;G
w:charity	BI7Hf]
w:chat	4C<DXi
w:che	HaLAQK
w:check	OBM:JZ
w:cheer	:FHKAk
w:cheese	J=7JPa
w:chequ	ad6@S1
w:cheque	fK:9IH
w:chez	'<4La_
w:chf	ZYQ75I
w:chi	;5Na<]
w:chicken	9JF?Pb
w:chiediamo	fKADM6
w:child	W@GNOO
w:child's	TETG?S
w:childcare	VMdMC;
w:children	?HSJ?a
w:chimney	:LC??k
w:chinese	JM>MaG
w:chiude	@SgB1@
w:chiusa	8I5F9w
w:chiusi	KKFLFb
w:chiuso	MF6A:q
w:chiusura	=E9I;r
w:choir	YG[G7H
w:choose	&=[9k5
w:chp	DKIMAg
w:chrg	FLJNKa
w:christma	FV-@#m
w:church	OB7H6a
w:chèque	nH,3-G
w:ci	SL8HXT
w:cialde	IKcJ>C
w:cierra	.7b=.X
w:cimitero	HN<J6m
w:cinco	5>V?9X
w:cirugía	AI:KZQ
w:cita	4;;BR^
w:citation	YN^IB@
w:citizen	VL@D^F
w:city	AD4J2v
w:civil	@H?J^N
w:claim	1PN9jT
w:claimant	CE@CV[
w:clas	?9V:PV
w:class	^H5H9^
w:classe	7C4COg
w:clause	PGKL?V
w:clean	MABI5f
w:clear	l;<;8N
w:clearance	2GHG?e
w:clerk	^H6C,a
w:client	a@OPDG
w:client's	BN<NFf
w:cliente	9]MGNL
w:clinic	)B;C]^
w:cliënte	<@aC:Q
w:clock	KL8J^M
w:clos	R=LAOX
w:close	P6QgV;
w:cloud	=AhC5A
w:club	G7MSWP
w:club's	ALaLDI
w:clubhouse	LI<JfF
w:cm	<L@J<p
w:co	Z8NDVG
w:coach	T>15PY
w:cobertura	H9b?2P
w:cobrado	0=JLMq
w:cobran	aE;L;W
w:cobrará	6]NJCP
w:cobro	Ta:A<@
w:coche	>C?FDl
w:code	=;R8UZ
w:codice	@BQE?_
w:coffee	>I6L5u
w:cold	9MDK=n
w:colin	EH:I2k
w:collect	Hy)AU8
w:collecte	=HBL1t
w:collection	RW?9@V
w:college	gG^I4:
w:colonia	:CTI;Z
w:colour	8IYD5f
w:com	K?T=NR
w:come	VW[>KC
w:coming	Q9YKRJ
w:comité	DHHZh5
w:comme	MaRVa5
w:commenc	0ATF>a
w:commence	9G6FWa
w:commencement	BF:K7w
w:comment	4H1@rE
w:commission	2A@E?n
w:committee	KE-8Vb
w:communication	aE;C:R
w:communion	GLKN>h
w:community	:G@HV]
w:como	_SOW"D
w:company	=a3>6k
w:compañía	CECS8c
w:competition	>K@HYR
w:complaint	LI;I9g
w:complet	,A_F3a
w:complete	SH4<aL
w:completion	VAOG>P
w:compra	8BX>=[
w:compreso	aQTeG+
w:compri	?G^Da9
w:comprobante	;GAB^R
w:compt	mE;F<7
w:compte	Ia8T3K
w:compter	DAJ@[S
w:compteur	CF>AaR
w:comune	7?L>0n
w:comunica	SJ[WC@
w:comunidad	WVRG<L
w:con	RMW<KM
w:concedida	6D[GFc
w:concepto	7DFLJl
w:concern	7M>JCo
w:concert	?@3CMd
w:concession	9K_JXB
w:concessione	:EnE38
w:concierto	KIGKaB
w:conclud	9FuE>/
w:conclude	AHaICF
w:concluye	A8dB@E
w:condition	?AU>H[
w:condizioni	DV;XE^
w:conexión	5F^KOV
w:confermiamo	DDSGg9
w:conferr	@K<M@k
w:confidential	CI9JCl
w:confidentiality	HMBKLb
w:confirm	LC#D]a
w:confirmamo	CDQLaG
w:confirmation	=D?E;j
w:conforme	@>5IPg
w:congé	(?nN-I
w:consegna	CE=HOa
w:consent	2Jb:cB
w:consignar	aMG?IM
w:constaté	gBGJ?A
w:consular	cLAJZ5
w:consult	5IaJAa
w:consultation	GF6I9l
w:consumer	;MHJ^T
w:consumi	AKCNJj
w:contact	.GIIV^
w:conteggio	aA4JBR
w:content	=?MFN^
w:contest	RN;<_a
w:continu	<IIY@a
w:continue	UFd[P&
w:continuou	=J5HGo
w:conto	Aa&P.Z
w:contract	4BkR7K
w:contractor	8M;@6k
w:contrario	/Q[MRI
w:contrassegno	BJ^I9L
w:contrat	X:aM1F
w:contrato	A9bKNG
w:contratto	D?aQAL
w:contre	5ZhAF6
w:contribute	?H>J^O
w:contributie	];=VBP
w:contribution	a@.C5R
w:contributo	>IHLDh
w:control	9X;Haa
w:controle	:DAFaV
w:controllo	32)9fV
w:contrôle	@Ba9UC
w:convenu	VF_F>I
w:convocazione	CMBMHa
w:cook	BF=J^I
w:copertura	7Qa5MD
w:copi	?H5AnI
w:copia	=FS7dE
w:copie	8FLOZR
w:copre	>Yq@@,
w:copy	1CG@W_
w:corn	HI@K3l
w:corner	YFDI=Y
w:cornwall	IOJNIa
w:corporate	OJ?IFa
w:corporation	]D4G<Q
w:correction	JI<Fk8
w:correo	/HSfC@
w:corriente	<E^<SL
w:corso	RJf7"B
w:cortaremo	^J[HJ?
w:corte	RF;H:e
w:cortesia	YI>Ia<
w:cortile	;E<BaN
w:cosa	e^RDN.
w:cost	fH.@EO
w:costi	@F7]Aa
w:costo	6aSCML
w:così	5B8TT[
w:cotisation	DaO?<W
w:cottage	fIJL@E
w:cough	dLTLX9
w:could	jA"<?T
w:council	2@OA@m
w:count	^?*?YK
w:counter	l;J?T3
w:country	@MaHCL
w:county	KCKG2_
w:coupon	P?'DCs
w:coupure	RKDJ<a
w:coupée	@F<K9q
w:cour	3>b>PN
w:courant	^]CKC=
w:courier	3F9J7r
w:courrier	4@Ef7X
w:cours	@GFGYY
w:course	(AND^X
w:court	T:TBRM
w:couvert	RFa99K
w:cover	JFiK=A
w:coverage	E>k6M;
w:cr	<=LMHo
w:crack	RJaKH@
w:crane	CMDMCa
w:crat	<J4aZC
w:credit	=1cCB]
w:credito	>_]C9I
w:cros	aKEJ>N
w:cross	2I<I?u
w:crouch	JLFNJa
w:crown	*APGeH
w:crédito	=^9KaC
w:cs	;L6J?p
w:cubierta	;HdE<D
w:cubre	5K^>AQ
w:cuenta	^k'.C?
w:cumple	CDg@CB
w:cuota	Ud44.V
w:current	E=ZBFT
w:currently	JJAMHc
w:curso	R>UCWC
w:customer	I=VB2Z
w:cut	l>";TM
w:cutt	BIAN:g
w:cv	@KUIBa
w:cycle	;<;HFm
w:cylinder	YL@L;T
w:d	7<W@-a
w:d'accordo	EC@G5l
w:d'assurance	GEaJEG
w:d'auto	:J=;j<
w:d'eau	;EXGWN
w:d'effet	FJ:LEm
w:d'envoi	>KDJCg
w:d'expiration	<HSJFS
w:d'hiver	BJFK=e
w:d'ici	j/AUJ;
w:d'identité	=IT>h2
w:d'inverno	=DKKaE
w:d'office	<LTa@?
w:d'une	<K7FWa
w:daar	AHB?aV
w:daarna	LTi0O<
w:daarom	]EZF<F
w:dafür	<J3WXV
w:dag	)TRQNQ
w:dagen	TBdC<=
w:dagteken	BG?KCp
w:dai	AJJ@_L
w:daily	2H3DSs
w:dal	CKBTFa
w:dall	GJBF@f
w:dalla	B]9=6]
w:dalle	<CAOQa
w:damit	:SME[U
w:dan	]@dLa)
w:dana	AKAKBl
w:danach	HY]ZH-
w:dance	AG;H>k
w:dank	EEAGCh
w:dankend	B>HKKa
w:dann	^RR[P/
w:dans	e:NX+M
w:darauf	DKDg>C
w:dare	ABI?_N
w:darin	9M>?Fk
w:dark	9?iA@;
w:das	MRZW;H
w:dass	L?=YZN
w:dat	KYS^&N
w:data	AfG?.U
w:date	QDOFFa
w:dated	KF?G>n
w:datum	B8PPZP
w:dauert	EJeDBG
w:daughter	GF:I?h
w:daughter's	TK=MF^
w:davon	_D9]<D
w:days	]DR=MI
w:dazu	@S:H]N
w:dd	XC<K>^
w:de	RLH@RZ
w:dead	0@oJ:?
w:deadline	N1%KkC
w:deal	5;T?4a
w:dear	UIM:?V
w:death	;L]KII
w:debe	c>PR+D
w:deberá	XFW?a6
w:debit	J~7>6-
w:debito	p>:MA4
w:debt	eE5B[8
w:dec	>JEN@k
w:december	@D?]=c
w:decide	BL7@8k
w:decir	>AKY7Z
w:decision	,F==Ho
w:declan	eGF?JN
w:declar	GL>NIi
w:declaration	:EPDcL
w:decorrenza	7?^D1S
w:decreto	EJCMBd
w:deduct	Mi=KDD
w:deductible	5INDCd
w:deduction	_72B1M
w:deed	IG;@Eb
w:defendant	;I9F9l
w:degree	>K7F^^
w:dei	L@37Rd
w:dein	>HEA9k
w:deine	;FB4:m
w:deinen	8RN?;a
w:deje	JHR[U=
w:del	E;REOa
w:delay	7K7KWi
w:delet	9IZII]
w:delhi	DJGMGd
w:delinquent	g:0E?G
w:deliver	BA9RT[
w:deliveri	?K<L>k
w:delivery	H>JA/j
w:della	<NCQJa
w:delle	P:5UaM
w:dello	KJaE@U
w:dem	XAQG4W
w:demand	bE:G;K
w:demande	CSL<aE
w:demandé	8TPC<[
w:demeure	bDCGEL
w:den	RSR@VC
w:denise	eH>@[@
w:denn	9DSf5F
w:dental	=DZC*a
w:dentro	?HJ:ZZ
w:dep	C@DN9j
w:depart	4JKKaG
w:department	PI4DO]
w:departure	7F7KOa
w:deposit	d<@D0V
w:depot	FL9JJh
w:depui	KB+U/r
w:depósito	79fHBM
w:derecho	CEbH=H
w:dernier	N5BXB[
w:dernière	S8aF9J
w:derrama	gg2G:*
w:des	K9<HW^
w:description	8CGKJs
w:descuento	1SI@9d
w:desde	>J9U>k
w:desea	9IXY5L
w:deshalb	RJh@97
w:desidera	8EaDJP
w:design	CLFNCa
w:desk	]?^Y=>
w:despué	L;Z^3D
w:dessou	6ZJP@W
w:detail	ABX@YS
w:detalle	6G@AaR
w:deurwaarder	aJ@EAJ
w:deux	U>aE?J
w:deuxième	T^9F;M
w:devant	FJ9J;k
w:deve	ZA^])<
w:development	?M[KCQ
w:devez	fI?DGD
w:devi	=H7FXj
w:device	D>cMOH
w:devolución	RB8D^H
w:devolveremo	/EGF=r
w:devuelto	-1<KI}
w:dex	HLCGIa
w:deze	K?KTSQ
w:diary	VM<H[O
w:dic	EMFOLb
w:dica	7FIXSB
w:dice	:CSY6U
w:dicembre	FW=BB[
w:dicht	DJ/E6x
w:diciembre	<N6=Z]
w:did	)H'A5~
w:didn't	8K8K@o
w:died	EKEMBd
w:dienst	@H<L>p
w:dienstag	6?/?i?
w:dient	gK^B>7
w:dies	C;q[=0
w:diese	UD^>QB
w:diesem	:X=?T^
w:diesen	JEG8ZV
w:dieser	aJXH]6
w:diesmal	LYSXG@
w:difference	Y]@J9A
w:dimissioni	A@AYXO
w:dinner	:<3ETf
w:dinsdag	HB1>gK
w:dir	8Ha?ET
w:dire	ZI[]@4
w:direct	"u=?PZ
w:direction	8F2O7r
w:director	[L?I_C
w:dis	@KbY7<
w:disappear	/8WDYL
w:disc	EKeMG=
w:discharg	RG4G8k
w:discharge	UG.?]M
w:disclosure	BK?FEh
w:disconnect	/?XJFX
w:disconnection	tOHLI-
w:discount	[>O>5N
w:disdetta	EKIc7K
w:disdetto	QL]?FM
w:dishwasher	>K>L@i
w:dispatch	:H>H<k
w:display	?LQL=a
w:disponibile	dEJNAC
w:disregard	#JAD>~
w:district	6F5C,v
w:dit	cGTT>=
w:dite	>L4OUe
w:ditta	AL9F;j
w:dividend	+JFKCp
w:dni	;H^>SK
w:do	aQSPU7
w:dob	9E5I<~
w:doc	=MJNMg
w:doce	CBAd>L
w:dochter	RFQJ=V
w:doctor	1aFKQK
w:document	4E<CdV
w:documento	:F;D8m
w:doe	QD6ZWF
w:doen	T689_M
w:does	cF]@,@
w:doesn't	[IS?ZA
w:doet	?@LSVU
w:dog	@ITH;^
w:doing	>M>NKl
w:doivent	[EEC]>
w:dollar	aCDD,R
w:dom	EF?I?g
w:domain	IS];;L
w:domanda	>LX<aC
w:domenica	OG27gD
w:domiciliation	Sa;KAG
w:domicilio	7>:>lG
w:domiciliër	*r/?4C
w:don't	I9D^KT
w:donation	/W=G9l
w:donderdag	;=;EaJ
w:done	=;K<Kh
w:donnerstag	FN<M:m
w:donné	>Ff4>O
w:dont	VEDH@X
w:door	IO;JK_
w:dopo	/4_YEL
w:dort	KNFMFa
w:dos	_O6C>Z
w:dose	*6J?iL
w:dossier	B>P>aV
w:double	,B/Ca^
w:dover	7JKOHk
w:down	V8a;MF
w:download	?JaF[5
w:dr	L:<@RY
w:draft	fX2<S:
w:dran	ZC6@TX
w:drauf	TJa@=L
w:draw	Y<IDEU
w:drawn	c<8KBJ
w:drei	I;f:c:
w:drie	V<d<;J
w:drink	/HMC5l
w:driv	:Fa?[J
w:drive	CBa?AU
w:driver	YF=DVN
w:driver's	IM@BQ[
w:droit	Q9WO2R
w:dropp	RAOI=U
w:dry	.BVAPX
w:dt	Y:7F3W
w:du	FDBGIm
w:dublin	BMKM3n
w:due	X>IA]F
w:dues	XX/@%S
w:dura	=E[P6R
w:duración	7L_BFL
w:durante	EJ<KAj
w:durarán	EI@JCf
w:durata	:B}=8*
w:durch	DDY]A=
w:durée	AD^:8O
w:duty	SEB@:Y
w:dwarka	CIGMGf
w:dès	8ON@WP
w:débit	Db7FDP
w:débito	=o7D>9
w:débité	4mAaB3
w:début	>OFF>a
w:décembre	H<7CiC
w:défaut	XA^]75
w:délai	aQTPK=
w:délivrée	GE>LEe
w:dépense	IKFNLa
w:déplacé	GM;JDi
w:déposer	cDN?X;
w:déposé	B]=L=U
w:dépôt	HE;MZT
w:días	DHh>-K
w:dû	SW=GVC
w:dürfen	fFYC^)
w:each	iZ5CK>
w:earlier	@DX>La
w:earliest	EF2CW^
w:early	&BEBQl
w:earn	(AeE8K
w:east	B;JI6k
w:easter	>HN@P_
w:eat	BK>FLd
w:ebenso	EOGDKa
w:ecco	eFAMJF
w:edition	;EDLEh
w:ee	7E<D6p
w:eee	BHAJ?g
w:een	19STUV
w:eens	>FACaN
w:eerst	<d=B8R
w:eerste	[^C9[9
w:efecto	<;J:2j
w:effect	9AZ@0X
w:effective	H?HD=b
w:effectuer	WDb?E1
w:eft	cC>I6G
w:egger	DI>MIf
w:eigenanteil	aBDG?U
w:eight	7E_BBZ
w:ein	Sa?a;J
w:einddatum	9;w@3.
w:einde	9>mXV%
w:eindigt	+5X:8a
w:eine	Y9;DG^
w:einem	GIW@JT
w:einen	RJPQ>S
w:einer	YEaOA4
w:einfach	ZZ[I7B
w:eingang	a?4Z<G
w:eingegangen	?E1L4r
w:eingehende	@GJMLd
w:eingeht	dHE[=4
w:eingelangt	GMDUFa
w:eingetroffen	IO?^GR
w:eingezogen	Oc8DF:
w:einlösbar	:B_>6O
w:einmal	VE<FBa
w:einschließlich	V@D_Q8
w:einspruch	?N:>r+
w:eintritt	@B;D7r
w:einverstanden	RJBd>;
w:einzuzahlen	jG3D:=
w:either	RCb@EI
w:election	5HPJ6a
w:electric	SI9K7m
w:electrical	EKQL@[
w:electricity	D<aAIR
w:electronic	9ISO^P
w:elk	GJS>EZ
w:elke	ODc77J
w:elle	@YeA-J
w:else	QGa,IR
w:eltern	7GBF4m
w:elternabend	DIAJcC
w:elterncafé	DKGKcB
w:em	I9S?5Y
w:email	0CW[[M
w:embassy	aK@G9M
w:emergency	7EFJDp
w:emessa	CGFJ?k
w:emi	aS9I>J
w:emisión	:G=J@v
w:emissione	<B8J9n
w:emitida	?EBKGi
w:emitido	9G9L>r
w:empieza	_;RT_:
w:empiezan	GG@IOZ
w:employee	=K=FFm
w:employer	%H<??~
w:employment	=G[?:U
w:empti	aG9E[@
w:empty	ED]9BV
w:encaissé	6JLOMj
w:encargo	C:^JBJ
w:end	M>W].Q
w:ende	BB[:3O
w:ended	8A2>8{
w:endet	C3]YFB
w:ending	<cf?;C
w:endorsement	BK;MCi
w:ends	.7tB5F
w:ene	cD?BDB
w:energie	HH?J?i
w:energy	^M8@4Z
w:enero	Nf4:/P
w:enfant	IL[If6
w:engineer	">M;jL
w:enjoy	-AXA.n
w:enough	Ea9e7R
w:enrol	IL;BYW
w:enrollment	BG@F=k
w:ensuite	AaVA@Q
w:entfällt	698AWj
w:entgelt	6D=HGo
w:entitl	)BlI;E
w:entlassung	LMCOKc
w:entra	>?OE=a
w:entrada	9>.[]I
w:entre	H.(>[Z
w:entrega	8>.WhD
w:entregado	EHCN@i
w:entretien	;BJ?dE
w:entri	_EN?a3
w:entrichten	mG6D?9
w:entro	b3Da[1
w:entry	Z@TACJ
w:entrée	FD?I<h
w:envelop	JJ9J4f
w:envelope	iEUAP0
w:envoyé	?H@I@j
w:equal	dFCG^6
w:er	cJ=QGJ
w:era	(30<0~
w:erfolgt	=UCDaR
w:erhalten	:6V;9h
w:erinnerung	DGHGGa
w:erlischt	?Eg^A1
w:erneuern	HV:EGa
w:erreichbar	FMEEBh
w:error	:H7Ce_
w:erst	;Z;^=]
w:erste	Hh)@1V
w:ersten	cYAG<<
w:erstlaufzeit	HK^7JN
w:erstmal	6ce2C8
w:erteilt	UVBE>V
w:erwarten	gBEHE<
w:es	LGVaJD
w:esa	3=]R>W
w:esce	ED>K;m
w:escrito	B>LVQO
w:ese	[=?MaH
w:eseguito	7:2CTZ
w:espace	;DKc3J
w:espera	RGc=a0
w:espèc	aEFD?Q
w:essensgeld	=bHGFG
w:essere	GB^UP>
w:est	=>ICLg
w:esta	a>SKHG
w:establish	@K;NDh
w:estará	DG@H?l
w:estate	UH?J:R
w:este	??:daA
w:estimat	4E<FSc
w:estimate	-H*DWv
w:estratto	EFS?C]
w:estudio	5B>HAp
w:está	I<a18[
w:et	HZVBa=
w:etwa	3C7a7p
w:eur	oH"=:I
w:euro	ggLC%=
w:evaluation	DMEMFc
w:event	9JHIYS
w:ever	HEHG4b
w:every	JXA;IZ
w:everybody	;D_9.i
w:everyone	NF5D4h
w:everyth	OG8?5i
w:evitar	XJ:a[3
w:ex	1H4D<s
w:exam	P>HAaI
w:examen	;BY@RO
w:examin	AMGIHb
w:examination	^B4E_F
w:example	":cX(h
w:except	JM9LRc
w:exception	TK@CYJ
w:exces	e;5G>I
w:exchang	=H6KCp
w:exchange	4A5I8w
w:excl	:KHKKa
w:execut	>KKKBa
w:execution	AMBNLi
w:exemption	;DlIG:
w:exercis	2K.HAy
w:exhibit	IK:J@g
w:exhibition	VK1I;i
w:exigible	p;9G?4
w:exist	EJbMEL
w:exit	3D[SXD
w:exp	(1t;/8
w:expect	U::<&d
w:expens	ALLOMa
w:expir	58d@4R
w:expiration	(8];5R
w:expire	:3d@X?
w:expiry	">oB;F
w:exposition	DN7FAk
w:expres	;I@ICi
w:extend	QEeC8B
w:extension	NHTGd;
w:extra	L5E>N^
w:extrait	>HVL?Y
w:extraordinaria	UE?IGX
w:eye	IH3Ka[
w:eén	XBTW9G
w:f	O:L>RQ
w:fa	ZQD@UH
w:facciamo	BD8FSa
w:factura	aS%U_>
w:facturación	=H;G]W
w:facturado	GJHMKd
w:facture	NB<FSb
w:facturé	-BMQ^W
w:facturée	MNGNLa
w:factuur	OIOD>[
w:factuurdatum	DEEKGi
w:fail	I>RTUJ
w:fair	8<AFSl
w:faire	jG(K[8
w:fait	-KP9Ah
w:fakturadatum	;H?JBm
w:fall	h7YR/9
w:falta	=F:<8n
w:famiglia	5GYDFa
w:famili	OK=JJY
w:famill	iFDA?<
w:famille	FHTC=W
w:family	D<YAI]
w:far	4Hga8F
w:fare	aAIQP?
w:farm	@GFGNd
w:farmacia	@LIMKe
w:fase	DLBNEk
w:fast	8JDIXa
w:fatta	a@6;PK
w:fattura	<bPQ9H
w:fatura	-DDICt
w:fault	7LcJ?J
w:faut	]I]:=0
w:favor	aHQ9],
w:favore	0<68sH
w:favour	aGTL:K
w:feb	dJDKHB
w:febbraio	][[XA5
w:febrero	QbaG;9
w:februar	SeSHB8
w:februari	Vc7JEA
w:february	cE[G:;
w:fed	>MGNKf
w:fee	lY<J2D
w:feeling	;N5r65
w:fees	v:I?"?
w:fell	9F?JPg
w:femi	RKEK@_
w:fence	6C9E8n
w:ferie	;KgH9?
w:ferien	<IWF?T
w:ferme	YD8E>a
w:fermeture	EI=X=b
w:fermo	ADXC;T
w:fermé	HHMJ?a
w:fermée	DH=LAm
w:ferry	IH2@8o
w:fertig	:D9YAg
w:fest	a>EAVE
w:festa	GI>LPY
w:festivo	EB8E>l
w:fetch	>AXEaK
w:feuille	ZB;GZE
w:few	<JMI@e
w:fibra	:C_KEQ
w:fibre	Q@7J@e
w:field	5EPFTU
w:fiesta	BIHD?f
w:fifty	;H[KEX
w:figur	<IEIWc
w:figura	kIAGA7
w:figure	][?HEC
w:fila	9^FT4X
w:file	SWK:TG
w:filed	/IRF]N
w:filiale	>J?[@Y
w:filing	GH1Hi;
w:fill	G@SEn7
w:fin	L3THUN
w:final	[>Q;IL
w:finale	BG>J3u
w:finaliza	CGhGH:
w:finally	CK=]AX
w:financial	<LTLKY
w:find	TBS6?V
w:findet	?H>GTW
w:fine	g;J9>F
w:finisce	=WvA7%
w:finish	7:k="S
w:finit	A?q:8>
w:fire	6FcG/P
w:firm	RGQI9S
w:firma	c8DRDD
w:firmado	XCE>[I
w:first	YW;>?W
w:fiscal	AL@MJh
w:fish	PEa=KI
w:fissata	AAFEaK
w:fit	]GbDA=
w:fitnes	DMAMGb
w:fitt	BA.C)y
w:fitter	HI7KYa
w:five	MF5TYS
w:fix	YCbD5=
w:fixed	8Bq=M=
w:flat	8Aa;ZI
w:flight	6GSIQW
w:flood	<KIKAc
w:floor	;B,EEp
w:flower	=L=LY_
w:flu	;M8JaT
w:fly	7Aa>bE
w:flying	[E;J<S
w:fob	;FeKBG
w:folgebeitrag	AL;MFi
w:follow	T>8>@e
w:fond	dE;C;J
w:food	9<PEZ[
w:force	2CaA/P
w:forecast	TH:G<W
w:forfait	5AIIDk
w:forfeit	LIbH;A
w:forget	MDKG*b
w:form	5GQHfG
w:forma	8XBX6]
w:formule	>UYU6M
w:fornitura	]A;E@S
w:fort	?HaF:O
w:fortbildung	9BeG6C
w:fortnight	M_XJ?C
w:forward	=C5B_Y
w:found	d7@V+J
w:four	L;_INK
w:foyer	QG?>3i
w:fr	MZ#JaK
w:fra	DHDK<f
w:fraccionado	gaNNN2
w:frai	L>OJcF
w:fram	8F^H<J
w:frame	^HsF>*
w:frau	:A7@Si
w:free	2LS4Ge
w:frei	7:IAMb
w:freiburg	ELAMFd
w:freitag	RD5^UF
w:fresh	4EhK5F
w:fri	Y:KG[=
w:friday	W9SNMH
w:friend	+CkQ1M
w:frist	T=ZF2M
w:front	cEOO2N
w:frost	YEJG:T
w:frozen	TILG8V
w:frühesten	CGR=;a
w:ft	5FZI9S
w:fue	8J6B=k
w:fuel	OEFG3a
w:full	S;YNTF
w:fully	-KLJA^
w:fund	_3T9+P
w:funeral	KE7D0e
w:further	RKm:??
w:fv	:GaKHD
w:fx	AIIMIe
w:fällig	_Z_<E'
w:fälligkeit	a?P<+L
w:fälligkeiten	kAHKF?
w:fälligkeitstag	S??H@U
w:fällt	DEfI=@
w:février	@KRCOX
w:fünf	>I]HCS
w:fürs	>JVIaE
w:g	2BQD5e
w:g'day	9J;KBj
w:gaan	CFLF4j
w:gaat	Wa?F=N
w:gal	=LFNFj
w:game	HC9H2j
w:gap	^Y0GYV
w:garag	6NbGf1
w:garage	Y?NSEJ
w:garanti	SPVD6O
w:garantie	9>w=71
w:garantiert	>H6@@k
w:garantito	?K_IDG
w:garantía	9<]D7P
w:garanzia	6>d@<J
w:garden	<:=</r
w:garder	ZGf<:8
w:gas	M0BBPb
w:gasto	T:/9aP
w:gate	R>^="W
w:gave	@CYD2Z
w:gb	;;j@-D
w:ge	VGKP8V
w:geb	BE=MEu
w:geben	LEX_G0
w:geboren	FHCJEi
w:gebucht	8JFL>n
w:gebühr	HR8P9a
w:gebühren	U9HGIP
w:gedaan	AAWJ6Z
w:gegenstandslo	@L>>?j
w:geht	?LnSA8
w:gekauft	AG<MBh
w:geld	{M>"(>
w:geldig	;DU;7X
w:geldt	3BD;8k
w:geliefert	;G;KAq
w:gelieve	SHaAW/
w:gelöscht	6J]H?R
w:gemaild	8C@MFm
w:gemeente	F?7>Re
w:gemäß	HGaMHJ
w:genannten	=[OIDU
w:general	8HHJdI
w:generat	JI@F;i
w:gennaio	_=@JCJ
w:genügt	7I1fZ?
w:geplaatst	=?XB9[
w:geschlossen	5D[@NR
w:geschrieben	;I>KGj
w:gesendet	II>G<j
w:gesloten	;@;B%~
w:gesperrt	?H9E7p
w:gestione	FI9]=U
w:get	M;:4Rb
w:gets	sFZ<G0
w:gett	G>OF_G
w:geven	[C4BRV
w:gevraagd	@CWID[
w:gewesen	2:7D=t
w:gewohnt	<eIJCC
w:gewoon	Kb_DH9
w:gewähren	fNMNM7
w:geöffnet	FLBJ?d
w:gibt	QG2>Q]
w:gift	;T'85v
w:gigoptix	FNDNKe
w:gilt	N9_L'N
w:ging	;>=K?m
w:giorni	PSPQ4R
w:giorno	W@U;NH
w:giovedì	Q?3OUO
w:girl	JKGN>b
w:giro	N;EMGY
w:gita	MB0<XV
w:give	a7Z]G:
w:given	R?QM8T
w:giving	0XRWRL
w:già	Y6NC&a
w:glas	:HZE3R
w:gli	e?1;4Y
w:goed	CCJ85k
w:goede	BJ<Z:[
w:goes	Pb=@TJ
w:going	Y5NC5T
w:gold	7;QC5_
w:golf	aJTWM<
w:gone	#>b9ZK
w:good	RCiD9?
w:goodbye	2GgJ?I
w:got	DU[9]I
w:graag	o@KIO&
w:grab	SH2C5b
w:grace	vA-a3+
w:gracia	T66_;T
w:grade	>K3Faa
w:grande	?C:HaK
w:grant	;9c>)V
w:grateful	fKFI;B
w:grati	.=22Ts
w:gratuit	KMFb<E
w:gratuita	3B45Z_
w:gratuite	5F15^U
w:gratuito	DF6AOd
w:grazie	ZG=X3R
w:great	bL?L:H
w:green	-Df8HM
w:gribouille	@EHJ_W
w:gros	0H6I@t
w:grote	BG[>KY
w:ground	_a3@EG
w:group	/HEG:t
w:gru	B@=B:k
w:grundsteuer	dA>HAE
w:grupo	EI>J7n
w:gst	=WDY;[
w:guarante	3FjE:=
w:guarantee	3EbG?K
w:guest	=CX?TO
w:guthaben	3DZED^
w:gutschrift	Q@>HB_
w:gym	>ZdI?@
w:générale	?F>CSU
w:gültig	8DX>6Y
w:gültigkeit	HIfJG8
w:h	?9IEhG
w:ha	I3=L(x
w:haar	?>ZEc=
w:haben	HCF>:h
w:habitation	CJcEGF
w:hace	JaH85Z
w:hacerlo	7CRb4O
w:had	,P>UIm
w:haftpflichtversicherung	aKHNLC
w:haggi	FLGILd
w:halen	Ce=F]8
w:half	mG)BaD
w:hall	A>I=eO
w:halt	7BDFZY
w:halv	Z]PIC@
w:halve	?C_J:P
w:hamper	7_@MD_
w:hand	Y:@XKP
w:handl	?IaNCE
w:hang	LI@EYR
w:hanno	-G_A9Z
w:happen	pV+=1F
w:happy	_K5J4W
w:harbour	P8TT,Y
w:hard	3K0r4K
w:harold	CKBLAf
w:has	HBLADf
w:hasn't	cF0T/P
w:hast	G][GF?
w:hasta	O/W]DI
w:hat	AIH4@n
w:hate	[H_MK:
w:have	X?HRVI
w:having	XI3DaH
w:hay	D>SMbB
w:haya	aGGF@K
w:hdfc	CMLNHc
w:he	L?A<ZV
w:he's	aC0CVG
w:head	VDAE9^
w:health	)WC;hQ
w:hear	@=MP]O
w:heard	EFIC9d
w:heat	TDZC2H
w:heb	>D:ETa
w:hebben	=NWSCX
w:hebt	9WC>VT
w:hecho	L?>F=e
w:hedge	8J9?Zc
w:heeft	X.RO&T
w:held	V<3CPZ
w:hele	7B9DPg
w:helften	eFJNG>
w:hello	KC^A6N
w:help	]>XE6C
w:hem	7=5=Uk
w:hemo	;CJHdI
w:henrike	LL@NLc
w:her	a:@IAW
w:here	W>[;AP
w:here's	SZ?KBL
w:herinner	8APG<i
w:herr	3C8Ada
w:herrn	=DLEHc
w:heuer	VAa[9?
w:heur	@H=_YA
w:heure	AIbFf0
w:hi	XJN:LN
w:hier	ZEKW1M
w:hiermit	^HQ;c=
w:hierover	AAAJBg
w:high	ELFL<i
w:hij	9Q7B2n
w:hill	8J=LEn
w:him	>@5?Ug
w:hip	=M@MEi
w:hire	RP_<:E
w:his	N>GTDX
w:history	1>7JYa
w:ho	6@fPY7
w:hoeft	?TL-Ib
w:hoekstra	;IJNLj
w:hof	=GU?9_
w:hogar	;EBIDj
w:hoja	FM;FY]
w:hola	BHSF@X
w:hold	P:e1QE
w:holiday	WBIB-X
w:home	D?<@Z_
w:honing	EFBK@f
w:honour	LFaE:F
w:hope	IA/B2m
w:hora	-?a:e:
w:horario	<N:I=l
w:hospice	Y<;FaD
w:hospital	Z<aBLC
w:host	>>dG6H
w:hot	8FRE=]
w:hotel	f7+CNJ
w:houden	RU^;3H
w:houdt	W;f8:M
w:hour	,FFNTi
w:house	Q>S<cA
w:household	:MQL9a
w:how	XhGB^4
w:hoy	FI=OHa
w:hp	KL=LMd
w:hr	:IIFaS
w:hrs	A?VC[L
w:hs	7Ba]X;
w:htm	HLCGIa
w:hugo	HK?R>_
w:huidige	HHd@<H
w:hull	CLCKDc
w:hundr	,GJK<m
w:hurry	]FBF=V
w:hut	VIMFe:
w:huur	HMMB5]
w:huurovereenkomst	HGSJ@U
w:hygienist	:F[JVJ
w:höhe	Ka;V>S
w:i	MH]B5Z
w:i'd	nF>VJ3
w:i'll	Y?%S"a
w:i'm	W<"G"o
w:i've	OC@W+a
w:iban	;T?EV^
w:ice	<HHIEg
w:ich	gM4O<P
w:id	*CQB]V
w:iets	@a<LFT
w:if	VDHPbA
w:ignore	8E/D1u
w:igual	[YOb<.
w:ihn	U_U.FB
w:ihnen	DECCPc
w:ihr	4Cg;NR
w:ihrem	Qa>A?E
w:ihren	L>QXRJ
w:ii	]W2G5M
w:iii	lR@J<4
w:ik	e8J5[;
w:ill	<NGGX]
w:im	JD_:IR
w:immer	^L_=9=
w:importe	R51;W[
w:importo	Oi:A=<
w:impos	7H=K?l
w:inc	@HFKEj
w:incasso	=Y4>SW
w:inception	YK7HE_
w:include	=K;L?n
w:incluido	BY@A<Z
w:inclusive	=JRe;A
w:income	=EPCdU
w:increase	AD>LIg
w:index	<AKK[S
w:info	=C_HZ?
w:informamo	H6_=ZM
w:information	6aNA+U
w:informiamo	IHaLJD
w:ingang	XG;B:_
w:ingangsdatum	GHFKBh
w:ingresar	pGDA@4
w:ingresaremo	*HLDFv
w:ingrese	YGCJ?R
w:ingreso	Z:?FCT
w:inicia	C:]IAL
w:inicio	:A5ETa
w:initial	WLaLK>
w:inkl	D_QH>I
w:inleveren	8Cd3a/
w:innerhalb	]@MUCF
w:inscription	8CPC[J
w:inspect	/DYD2a
w:inspection	)6^:MP
w:install	79:G@p
w:installation	:I6F7s
w:installment	I4XKDa
w:instalment	gR2F>E
w:instead	PN"=Ya
w:instruct	jL>J@8
w:instruction	4IWj;=
w:insur	FDcB8E
w:insurance	?9i9=O
w:insurer	4dP:3Z
w:interac	6:EMMn
w:interdit	LOIOHa
w:interest	^EXB-J
w:international	ILYK4Y
w:internet	/CQD:i
w:interruption	FFaEGL
w:interview	=H/DX[
w:into	C:QU=c
w:introductory	0EjJDB
w:inv	;HDKEo
w:invece	SAMR3Z
w:inventaire	JGAK@f
w:inventario	1@/BYe
w:inviare	;VDBl3
w:invierno	AN<I?h
w:invit	=KLKCb
w:invitation	:H6BJp
w:invitiamo	gLHGK9
w:invoic	ZK<J?P
w:invoice	aB4I@]
w:io	0B?<Sc
w:ip	BIKNLb
w:ipc	IF@FHe
w:iscritto	X:bLO5
w:isn't	U?aK/I
w:iss	?KVMDP
w:issu	3FPF3s
w:issue	OHDC?a
w:ist	I3Z>aK
w:it	aCaFL=
w:it'll	.jJBSP
w:it's	JNaAUB
w:item	->EGhQ
w:itemiz	FNIM?a
w:iterra	GNEMLc
w:its	JIa=)T
w:itself	[V:M0U
w:iva	2qH44B
w:j	,ETH;o
w:j'ai	CFSJe9
w:ja	WZY9/K
w:jaar	*HeT8M
w:jaarlijkse	<6VB=b
w:jaarnota	HG;JFg
w:jab	;EFDX[
w:jahr	WPR]5A
w:jahre	4=bS4N
w:jahren	DIAJAg
w:jahresabo	GWeCH9
w:jahresbeitrag	Oe?UB4
w:jahresrechnung	ELAMGb
w:jan	NAEI=a
w:januar	Lb]B><
w:january	K=@HJ^
w:je	]TLG<M
w:jetzt	>WY46U
w:jeudi	;E<ES^
w:jeweil	GZJX7N
w:jij	IC3VQ_
w:jo	7BOJ1g
w:joan	PG?KWQ
w:job	.ERB;p
w:john	:NBMKk
w:join	BTC?'k
w:jonna	_J[LJ>
w:joseph	@MCKUY
w:jour	H>MLYL
w:journey	>J]IGQ
w:jr	@JDKEh
w:judg	BMDNDf
w:judge	WL=HAQ
w:judgment	:LGJXc
w:juev	AD@JcJ
w:jullie	5<a2TP
w:jun	iC8F;@
w:junior	]C7H3S
w:junta	>6GAaV
w:jury	;HTHaH
w:jusqu'au	B@TXCP
w:just	8NcVVD
w:k	>1W@0h
w:kaart	JB]XS6
w:kalender	@I<J9l
w:kamer	>IbG:H
w:kan	?8Daa=
w:kann	5DL0aU
w:kantoor	YBIL2Z
w:kanzlei	;I8a=[
w:karim	]M=MFT
w:karte	;OEOGa
w:kasse	7B>ICl
w:kassenzeichen	QCFI@V
w:katja	EKFNl4
w:kaufdatum	CK>NHk
w:kaution	Q?;DBZ
w:keep	nKZ+D7
w:keeper	ULBNBa
w:keer	^Z5:CK
w:kein	aG<=:^
w:keine	3@KV@a
w:kept	PF:@^T
w:kes	lF?NB6
w:kestrel	KK9JPa
w:ketel	@KUIBa
w:kettle	OI2L]V
w:key	W7U;a;
w:keys	3>l6VG
w:kg	Q@7C9a
w:kick	[>@J=W
w:kids	@@AI3n
w:kinderen	;HAJLh
w:kindly	ROM6_F
w:kit	_G;F9T
w:kita	:THKEa
w:kitchen	O@S9VJ
w:kl	[H:K<R
w:klaar	4Z-VKa
w:klasse	+D5J_^
w:klassen	<H;>ZY
w:kleine	EJe@l,
w:klick	3HRZQI
w:km	@?>AOa
w:knee	1GK^3]
w:knock	ZEUG7K
w:know	;CQVc;
w:known	6FXJFT
w:kom	=F@DaN
w:komen	H;W-@g
w:kommt	>?;NaR
w:komt	T3B6eE
w:konto	^Z8?*K
w:kontoauszug	ALGLHf
w:kontonummer	EMJNKa
w:kontostand	4J>NCn
w:kontrolle	7C5BdI
w:kort	@I:CDl
w:kosten	UCTN7R
w:kostenlo	VF8YPK
w:kostet	YG4AIc
w:kowalchuk	>IaKIE
w:kr	p5/:)9
w:kraftfahrtversicherung	DKJLGe
w:kreeg	8J8DBn
w:krijgt	)U.6"~
w:krokusvakantie	OOFNEc
w:ksh	gE7J1F
w:kuchenspenden	DKGKcB
w:kun	PHPE_:
w:kundennummer	@JFMEl
w:kunnen	.DaQa:
w:kunt	H@MQE[
w:kw	;ALLLi
w:kwh	?8]F9a
w:kx	?IMLD_
w:können	<=UZW@
w:kündbar	7<Ph7*
w:kündigen	N=Yf,4
w:kündigung	1AHqB:
w:kündigungsfrist	DG;gDE
w:kündigungstermin	BDRaC<
w:kč	a:6?1H
w:l	ETIE8a
w:l'abbonamento	8[MV8O
w:l'acte	MLJMBa
w:l'addebito	A^PF<K
w:l'agence	KD=V[E
w:l'amende	TJ@73_
w:l'an	CJXB@W
w:l'anno	-W7c[F
w:l'année	a=RI-K
w:l'article	@JZZJB
w:l'assemblea	IJGJe<
w:l'eau	EJ@D6m
w:l'indice	BB<JDl
w:l'iscrizione	SI]KW:
w:l'ultima	8[cB7=
w:l'échéance	[@g<F6
w:l'état	IJ8GZ]
w:l'étude	aD?I;I
w:laat	/=]YV1
w:laatst	6?4a4d
w:laatste	SDaa8:
w:label	HDLPc<
w:labour	3F]E4T
w:ladi	aKeMD;
w:lads	[JVK;G
w:lady	UKSE>N
w:lake	?LBL>f
w:lamb	aI8K;S
w:lamp	6J:KXa
w:lampada	;C]Z8S
w:land	<?>?cR
w:landlord	a=D=.R
w:lane	PEPF1a
w:lang	KA3U(p
w:lange	:LpJ=7
w:lantern	9I:B<m
w:laps	2<a=4U
w:lapse	0@aF?O
w:larkmobile	EC=JBr
w:las	?=IQaJ
w:lastschrift	)j<ABM
w:late	dK8?-T
w:later	c>QRX3
w:latest	eAHDDE
w:laufend	;EaHEH
w:laufende	@Ce81G
w:laufzeit	<>TP9W
w:launch	=D6Jb[
w:lausanne	IKFLFb
w:laut	>HM[8X
w:lave	<JBD<e
w:lavori	5F7B7t
w:lavoro	<BWC3^
w:lawyer	TK8DVW
w:lbs	GLFLDa
w:le	CHLGOa
w:leaflet	IM:MJh
w:league	4IYI@_
w:leak	KGN@@a
w:learn	BK5I^O
w:lease	;HaSCG
w:leaseholder	aIFL^<
w:least	JER=GX
w:leav	RM:UFY
w:leave	PaBhQ4
w:leclerc	DJaKJC
w:lector	FL=LFh
w:lectura	9<<CR_
w:lecture	FKDIcB
w:leden	FJ4V9b
w:ledger	[J?KEK
w:leed	:J0FR^
w:left	?Ho>?F
w:lei	1PKNaI
w:leider	BDNJBa
w:leistung	6CXIA^
w:lemon	LNMOCa
w:lena	@?[F<a
w:lens	<FhE8K
w:lent	=M<L>n
w:les	SQ&4U_
w:lesen	ELR;Ra
w:lessen	?HDL>k
w:lesson	98@X^W
w:let	OB_Jc,
w:let's	jGABQ.
w:lets	MJkK@8
w:lett	8LJH]Q
w:letter	HA=RKa
w:lettre	7DWo01
w:lettura	9D5>fI
w:letzte	Kc)SJO
w:letzter	LFSZ%M
w:leur	ZF5A2d
w:level	>IaM6X
w:lever	BH;KI_
w:levi	XLZLF@
w:levy	n>0F<A
w:ley	AE3CQi
w:li	VC:9ST
w:liability	?JcGTA
w:liable	QN<LGa
w:libre	DC_I<V
w:libro	9B6D^Z
w:licence	I?mC/B
w:licens	9:K<Fb
w:license	<MbMMY
w:lid	AGN]=N
w:lieber	FK@a=R
w:liefst	[J>;e3
w:liegt	RGR=:U
w:lien	_BJF=I
w:lieu	DR8:Qa
w:life	JAMAbF
w:lift	SBCB4a
w:light	KV2G9e
w:ligne	ZR2YBU
w:ligt	:>0Y[P
w:like	a=LM_;
w:limit	V@MC4S
w:limite	[=X[<6
w:limpieza	UE;?VR
w:lindqvist	IGiKC:
w:line	5=b6#[
w:linea	8DaF5R
w:link	:>E9bc
w:liquidación	FJAMFi
w:lisbon	?>@Df>
w:list	A<UIMU
w:lista	ZAb<7;
w:liste	@K]SL:
w:listen	>L:]a?
w:listino	AA>JDg
w:litr	5JBJ1v
w:live	R>IA(^
w:livraison	CL@J7m
w:livré	FH?K=j
w:llamar	DK9MCa
w:llc	>LTKHS
w:llega	>CZE8[
w:llegada	HJENaC
w:lo	=@gQFK
w:load	GO=CMa
w:loan	hAHBNA
w:location	dBcVC3
w:locazione	=FbJ@F
w:lock	8GkLa3
w:locker	?D^8SN
w:loculo	>IeC;E
w:lodg	?4CBcZ
w:log	HL>NYU
w:loi	GJCLGe
w:london	8@8Jq/
w:long	LTVVX;
w:longer	J@v-D8
w:look	<DI:W_
w:loonstrook	NOCNNa
w:loopt	JHdF.F
w:looptijd	@EeE:E
w:lorry	SEQL:S
w:los	WQ=8G]
w:lose	JJaI;I
w:loss	XIGJ>R
w:lost	@;u7%<
w:lot	WB*F@e
w:love	^G<DPN
w:lovely	<K<Lm@
w:low	7KKKS[
w:lower	GDWC5T
w:loyer	VP/A>[
w:ltd	CJ5LBp
w:luca	NEAD=b
w:ludlow	JL9LFh
w:lui	a@bA<6
w:lump	M6<J>c
w:lunch	3@AK7w
w:lundi	>H9Z1j
w:lune	=AFA^N
w:lunedì	HG<D>i
w:luz	:H[LFW
w:lyon	IK@NBi
w:là	<EIa_>
w:längsten	^@W==J
w:läuft	5<vR45
w:lì	@AFAXZ
w:límite	U;S[?G
w:línea	HH>X;c
w:m	7?]LSO
w:ma	68CQXX
w:maak	tC3<L+
w:maakt	hA8I9I
w:maand	+Qt41B
w:maandag	>C4XMa
w:maanden	*Fm4+L
w:maar	RVP=3U
w:machine	5CM?Jc
w:macht	cA:XW7
w:madame	V@9GbI
w:made	D?:<Rl
w:madrid	UE2D;g
w:maestra	RH7@f4
w:mag	R=P7-a
w:mahnung	=AAJ?k
w:mail	H:N_AT
w:mailbox	[BaD>>
w:mailtje	HKRTT?
w:main	6BSZ0[
w:maintain	aDHOL@
w:maintenance	P?PCBU
w:mairie	_E:B7_
w:mais	;EON?a
w:maison	?G:C<q
w:make	lME2K@
w:maken	LA>:XX
w:making	OIEOKa
w:mal	-gHZ8E
w:male	BC:IDf
w:malgré	<JHLLh
w:man	V@N=KR
w:manage	aG>WZ=
w:management	U<1@KW
w:manager	7:@<Ci
w:mancanza	4Gd@;I
w:mandamo	6D:Y9i
w:mandat	=_R?PI
w:mandate	WU?HMT
w:mano	>HZCg9
w:manque	YD>Ha<
w:mantenimiento	LKBLEc
w:manufacture	aOPOP?
w:manufacturer's	CM<MJg
w:manutenzione	EIFJ)t
w:many	?LDDcK
w:mar	TD7G:Z
w:marché	FM;KAj
w:mardi	6:/@bM
w:margaret	H=bFOH
w:marina	7FSM@Z
w:mark	IHJY4X
w:market	QEWG:Q
w:marri	7=0E4q
w:marriage	FNHOLb
w:mart	R;<8[N
w:martedì	?EVC^D
w:marzo	]Pg==:
w:mastercard	aN9EN>
w:mat	8DcC4Q
w:mate	a>W<CB
w:material	RH;D@]
w:maternity	;GOMJd
w:math	8CIG_K
w:matrícula	jBP39H
w:matter	jJ9H=A
w:mattina	?D8FdC
w:mattres	7KMH9d
w:matur	J?d@4G
w:maturity	?=q=L2
w:max	8A>GXj
w:may	SB=NN]
w:mayor	6BM?aM
w:me	o;GL;E
w:meal	aMQ=YA
w:mean	hLf;N'
w:meant	QNZ>?T
w:medical	.CC@j_
w:mediodía	DGJ]f3
w:mee	M8TJXD
w:meer	I67]FZ
w:meet	N@2EUY
w:mehr	M@RW0X
w:mei	>bZKI=
w:melden	4D</gY
w:member	XQ>P=W
w:membership	GAb_,F
w:men	AJ>L?k
w:mend	7H_E8R
w:meno	1QB^;_
w:mensa	SB;GRV
w:mensual	7^ZCAA
w:menu	2;1HKw
w:merci	aA:Gd6
w:mercoledì	O=4Q_J
w:mercredi	:CJH_P
w:meridian	^B_JH=
w:mese	*RdO7K
w:mesi	+FbFBS
w:message	3J7e8Z
w:messe	@J<I1x
w:messr	;MXNKU
w:met	DKSH>_
w:meter	F@>DPg
w:mezzo	=KRRD[
w:mi	aF*ROL
w:mid	IO9NFl
w:midi	V;-aOC
w:midnight	V@[C4L
w:miete	b=T<1J
w:mietvertrag	DKkG?3
w:mijn	M?N^"[
w:mile	4ANI<c
w:milk	C:?EFj
w:mill	PDMG:[
w:min	G8SG?a
w:mindestlaufzeit	>NoAC2
w:mine	;LDJcG
w:mini	AB@LJh
w:minimum	MBtB>?
w:minorée	aLIMJC
w:minuit	FUea<*
w:minut	1F>FFr
w:minute	;LBHRZ
w:mir	k?3MM4
w:mis	>LNEZQ
w:mise	<E;I@r
w:misma	7^P@UJ
w:mismo	O@eN99
w:miss	q<+EMC
w:misschien	=IDGEg
w:mit	?JRD]O
w:mitad	aa?G?>
w:mitgli	?KfJ=?
w:mitgliedschaft	OGbC?H
w:mittag	EL@e:C
w:mittwoch	]A3Q]@
w:miércol	>C4Ri>
w:mlk	;LDM<m
w:mm	AL<IAj
w:mme	U>UT/P
w:mo	D;5YMZ
w:mobile	W;Q=3W
w:mobilfunkvertrag	INbPI@
w:mode	?_@HDU
w:modulo	3F7JfF
w:moet	Z4BNCS
w:moeten	;[MT0W
w:mogen	[I4E[P
w:moi	XJ;G?b
w:moin	<Eb8;U
w:mois	"^qGA;
w:mon	T:FX^A
w:monat	WSEV=L
w:monate	/TlR?9
w:monaten	:GQ:Dc
w:monatlich	CZeMM8
w:monday	RI,CLc
w:money	w;CG.A
w:moneylink	>JNNOa
w:monitor	_GlG:0
w:montag	CH<ZF[
w:montanari	<HHMGj
w:montant	Zr5652
w:monteur	9A;BgB
w:month	XWUZA<
w:month's	];?86a
w:monthly	cEM:/K
w:more	@KQBBb
w:morn	Y>4BPS
w:morning	[L?N@O
w:mortgage	S6a=-N
w:most	6FHETc
w:mot	0>lVE@
w:motivo	?LCa;b
w:motor	.AU@8Z
w:moulin	KMBLDe
w:move	/<UHRZ
w:moved	=8?>Si
w:mr	]<2<C^
w:mrs	C;>@Li
w:ms	;=B?Gm
w:much	1GVDaU
w:mulhearne	@G=KFm
w:multa	FDU@WS
w:mum	YJ;>:Y
w:museum	3GKDLc
w:music	KMOaT>
w:muss	X=VZK9
w:must	XB^KK@
w:mustermann	<BEKJi
w:mutual	@JVJMY
w:mutuelle	Y<PHFO
w:muy	f4SZ68
w:my	a<<T8U
w:más	aMBTG@
w:même	ZUaIa-
w:möchte	?IUTKL
w:möchten	HENcK5
w:möglich	8>LT[Q
w:müssen	<aNNPK
w:n	[GQA>M
w:n'avez	Od5[>?
w:n'est	a8[:AG
w:na	B6YaRF
w:naam	WK[G^;
w:naar	H1EBX_
w:nach	J7N6C^
w:nacht	?A2DaY
w:nachzahlung	a<HMLK
w:nacimiento	KMJMKa
w:nada	O^W[+:
w:nadie	eECK>I
w:name	@>b7g@
w:named	aGWG.O
w:namely	dMLNG?
w:namur	FH:LCl
w:napoli	9D;H<m
w:nata	EFBHCg
w:national	VK:LD_
w:nationality	KNENLa
w:nato	FHFKCf
w:natural	AKgG:B
w:nature	AKELGf
w:nd	QZ5CZH
w:ne	=ZTLJR
w:near	>K17aa
w:nearly	?I^MJM
w:needful	GNdNB8
w:needn't	6K:G=n
w:neem	:E;FfD
w:neft	:KIMEk
w:neige	/FhC?E
w:neighbour	:J<G9p
w:nel	]<QAPH
w:nella	=F;@aU
w:net	[>0B;O
w:nets	TH4J8Y
w:netto	HT=EA[
w:neu	=QM?8a
w:neue	K2]B:Z
w:neuen	CZ^O??
w:neuer	IaAJ<T
w:never	Z@;G9Y
w:new	9WSB9b
w:news	WKPG:N
w:ni	6CSX4Y
w:nicht	CLTY>R
w:niemand	AKENEe
w:niente	LCHa9O
w:niet	[6>b9V
w:nieuw	6P?B2l
w:nieuwe	Bi@UU=
w:nieuwjaarsborrel	II:Vh5
w:night	=;C>dR
w:niks	T8L42g
w:nil	(EUH<u
w:nine	>DCEOd
w:nitrom	JNGOEa
w:niño	<J9GZX
w:no	B?E[J_
w:noch	Y:W1SM
w:noche	;L>W?d
w:noi	9Y?ZBY
w:noleggio	BXfEG9
w:nome	HI>EZS
w:nominat	8FHMDk
w:nomination	4J8:fG
w:non	U8Mp&F
w:none	>@a@6J
w:nonostante	EKGKGb
w:noon	??KKaO
w:normal	Ba^??M
w:normally	:L7I;l
w:northbound	9J?MCo
w:nos	+CaI-a
w:nosotro	&@RRP^
w:nostra	;?=AXY
w:nostri	HKBJCb
w:nostro	JDMX6Y
w:not	P8VV<R
w:nota	>[8B6a
w:notdienst	<GJHAc
w:note	GIBT8d
w:noth	+OPAAp
w:notic	>G^K=V
w:notice	;CFqLN
w:notificato	IE>GRa
w:notre	E=[>FW
w:notwithstand	EOEONc
w:nous	YENaY4
w:nouveau	<aK;2a
w:nouvell	;?=[7c
w:nouvelle	=EO8OZ
w:nov	>K@NLm
w:november	AD<KEl
w:novembre	.==F[p
w:noviembre	>BCKJg
w:now	a?I@3W
w:nr	1>aI7_
w:nu	R>QA;V
w:nuestra	^G3>[E
w:nuestro	8BaZCE
w:nueva	9SIL[N
w:nueve	KNUX>U
w:nuevo	.;a2WO
w:number	S8M=ZM
w:numero	V9X6SG
w:nummer	@GQ;PX
w:numéro	<XjAD:
w:nun	ML@A>f
w:nuova	6;_90f
w:nuovo	OL3V1h
w:nur	,?Ka?b
w:nurse	9KEB>k
w:nursery	^DbIA9
w:nutzungsrecht	DGaGHE
w:ny	dDMNLA
w:nächsten	Y]I]?2
w:nämlich	_JdEC/
w:née	GJDKFh
w:número	Q]KI=F
w:o	_HFoL3
w:o'clock	WF=G9V
w:objection	'G07~2
w:objet	SC9:;d
w:oblig	WMGH:U
w:obra	0CB@Lh
w:observ	FOIOIa
w:oct	AKIOKg
w:oder	hA*^>>
w:oduya	FN?J_Z
w:off	KNUW:N
w:offen	g@<D8N
w:offence	4C2E;v
w:offer	:DB8Vj
w:offert	LA==5f
w:offerta	Ha<ICO
w:offerte	AA8G@n
w:offic	CMFNIa
w:office	S>=RaN
w:officer	1HHBcb
w:offre	BA9D<l
w:oficina	7F7<aa
w:og	HIELHa
w:oggetto	/8RFUX
w:ogni	49:GGn
w:ohne	a:Z?JE
w:oil	QB6JQZ
w:ok	>>AIBk
w:old	8=N=?f
w:olmo	BJLKGa
w:om	74>an;
w:once	YObR@=
w:ondank	AJJMMd
w:onder	aKHJJB
w:one	aFSKID
w:one's	0@S?M^
w:ones	AX7?Sb
w:online	]G3O[J
w:only	=HZFaH
w:ons	A9INR[
w:ont	AIIE9i
w:ontslag	HM?^AM
w:ontvangen	@/EAKl
w:onze	[71&J_
w:ook	,0bH&g
w:open	]@CCOS
w:operation	YA9GMV
w:opgehaald	?B;F;n
w:opgemaakt	<C9K<q
w:ophalen	FK?>VY
w:opname	GLCNAh
w:opt	6=3NhC
w:optician	INaM?M
w:option	RJ5UKZ
w:opvang	<?QHD]
w:opzegg	AG9e9M
w:opzeggen	8?Nt&&
w:opzegt	@JXaGC
w:opération	HFJKIa
w:or	b?FbJ<
w:ora	CFRL=^
w:orario	CH:K6q
w:orchard	JI<J;f
w:order	SVD;?X
w:ordinaria	VA5Dj=
w:ordinarie	j@HLL8
w:ordinary	2FML>d
w:ordine	AKHIFd
w:ore	)5JXu7
w:original	/EBFMl
w:originally	2=GLGn
w:ort	@AEMEh
w:other	e<[KD=
w:otherwise	WVV_E.
w:otro	PKZa;=
w:ottobre	2@DNKp
w:ou	oIaaA"
w:oud	GI=IOb
w:oude	CDR<9d
w:ouder	9IBFYS
w:our	O@=B@r
w:ours	PHLE8Y
w:out	CPH?R]
w:outage	GK<M>f
w:outside	XCG?LS
w:outstand	VB/FaM
w:ouvert	DGOG;_
w:ouverte	LLJMGa
w:ouverture	GE<J9i
w:over	MOX<>R
w:overdraft	4@aHCW
w:overdue	P;9I6b
w:overeenkomst	BCbF<G
w:overleaf	WM=GNU
w:overmaken	rACE64
w:overpaid	TL<NFU
w:overtime	2G:Cac
w:owe	a@5D2T
w:owed	[;6D2U
w:owing	[=8G]C
w:own	CFEBIc
w:owner	]7N@QJ
w:p	>?9=a]
w:pa	DMBLKc
w:package	RAkO:7
w:paga	Sg<(Z>
w:pagabile	qD/Q62
w:pagada	-<QECp
w:pagado	@4QA?e
w:pagamenti	;FcH5L
w:pagamento	KX8<8V
w:pagar	a<R18E
w:pagare	rBDT;0
w:pagata	O<IB?a
w:pagato	N:N86_
w:page	F=JEWY
w:paghi	XL?S>R
w:pago	LZ6=:Z
w:pagopa	j@?>:@
w:pague	l?7=@D
w:paid	UBHF;d
w:paiement	OX@>@U
w:paint	BE2=b^
w:painter	8J7LRc
w:pair	9H9I?p
w:palestra	?T7@3m
w:pan	ZM=KAa
w:pancak	KMKN@e
w:panel	RUJZ*S
w:panne	GL=FCg
w:panto	EF?K5h
w:papel	ZIEA^<
w:paper	F?[3SM
w:papier	>UOD8_
w:par	.aKa@T
w:para	U)F]RI
w:parade	<I8J=m
w:paragraph	@JVH]M
w:parcel	CE/DKh
w:parcela	QEDY:U
w:parent	[@;G[I
w:park	EBCFhP
w:parkeervergunn	J[nGG1
w:part	YBLK>P
w:parte	Fh]>-;
w:partenza	@HDLi?
w:parti	IBKA3b
w:partie	AI5C>n
w:partir	CJKP<a
w:partire	@HZ@GU
w:partito	:I_H?X
w:partner	MK;KBa
w:party	NEO>IW
w:parvenu	9KGLJg
w:pasa	T]08LP
w:pasado	a?ABXJ
w:pasaremo	(kLQ<B
w:paso	IDUS9Y
w:pass	36vO%D
w:passa	XX0?aB
w:passage	@LENJi
w:passano	IHTH5e
w:passe	J].AWK
w:passer	gE6@AJ
w:passera	9?2DkE
w:passerà	D:MK[L
w:passport	G=A=bW
w:passé	EMX<-a
w:past	^>lB31
w:patente	EA^F9E
w:path	DI=LbK
w:patient	KBG?:g
w:patio	:B7GTi
w:patiënt	JNHOJb
w:paul	>KBKEi
w:pay	rE5F@M
w:payable	ZI:CBT
w:payer	[cG+*F
w:payez	bT::4H
w:paying	Y<H7MQ
w:payment	]Y7@;T
w:paynow	VGFJ=Q
w:paypal	J=_NKN
w:paypoint	nJDMI4
w:payroll	6??Ccb
w:pays	9[/B5g
w:payslip	YD@OLM
w:payé	GXOG=U
w:payée	?LIMJi
w:paz	WA6a8R
w:peal	ANJM=h
w:pec	?EO_<Q
w:pedimo	aKC?b7
w:pedir	<F_=3Y
w:penalty	]F7AVE
w:pencill	9I<J?m
w:pendient	=^aLG9
w:pendiente	aAHLID
w:penny	aLY]I6
w:pensez	aB_Bd+
w:pension	>R;<Wa
w:pensión	8EFNMl
w:people	0DSUVR
w:pequeña	CM[U?@
w:perché	OULT-R
w:perdu	7B_Fa<
w:periode	=DVB?[
w:periodo	V5_F<M
w:permanecerá	FLCJCd
w:permanencia	;@iIDA
w:permanent	LM?MFe
w:permiso	8FgIY;
w:permission	1GiBQ<
w:permit	GEd@HC
w:permitimo	MNDNIa
w:permitt	8EHG1q
w:pero	KEW_9C
w:perro	>KFN:e
w:person	K@9@^U
w:persona	<E@XPX
w:personal	?I?I?j
w:personalauswei	ILaJG?
w:período	aA>EFV
w:peso	;ACJIj
w:pet	[8S:BQ
w:petit	<BT;UT
w:petra	jHCG>7
w:petrol	SIZL>K
w:peut	@DH_OC
w:peux	jG;B>@
w:phil	6LNK]T
w:phone	Y4VTQ@
w:photo	:>WAaE
w:photograph	3L7Er>
w:piano	H<P=?]
w:pick	(aNRXS
w:pide	;MXATQ
w:pie	bH?EX?
w:pieza	2KUCGa
w:pilat	LJGL>f
w:pileta	WD>C=^
w:pin	@>CHVb
w:pipe	7I9J[V
w:piscina	DI9G9o
w:pitch	FCaE=O
w:pizza	<@7@Qa
w:pièc	:GaBW=
w:più	;9Sj"M
w:plaat	AaZ>>D
w:plac	:@G<Pb
w:place	TJ]>NE
w:plan	SI[^J8
w:plann	;aK<KW
w:plant	4H<A7p
w:plate	=ATD7a
w:platz	5DfT2D
w:play	7CaCNM
w:plaza	G5[:)_
w:pleas	HNGNIe
w:pledge	iA5I:@
w:plein	NEc?@E
w:plek	[MgG@.
w:plot	O@PZ>O
w:pls	u>9<Z"
w:plumber	IJDI<a
w:plus	]Da[@8
w:pm	;@=QeP
w:po	YCYD8H
w:podrá	8Da9_A
w:poi	FTUZ"R
w:point	">A>Hr
w:poli	S=a87I
w:police	4FSEXU
w:policy	5DeREL
w:polizza	Y0TGCR
w:poll	9H9J6q
w:pool	,FX@IY
w:pop	aZCAS=
w:por	ABV]7X
w:porcelain	ELJNHd
w:porque	<FGN_O
w:port	?ICJ5j
w:porta	TFQC]@
w:portal	/@>NnH
w:portion	_I;J<U
w:porto	^A8@<P
w:portugal	RM>MEZ
w:pos	<EAKBj
w:pose	Z@<IYI
w:possession	7HjD=@
w:possible	UT9a8M
w:post	==<KXf
w:postal	>LaGQN
w:poste	@JU[@A
w:poster	;D^D]F
w:postmark	hC5C4F
w:posto	:9g<NM
w:posé	@ESLG_
w:pot	[D8H4Y
w:potato	WIGJ;X
w:pottery	DJKI<a
w:pound	XI<?0X
w:power	?XgF0A
w:practice	ZAPJ5N
w:pranzo	GG@GCf
w:praxi	BN?H>i
w:pre	*bSDaD
w:precio	#/OM-l
w:preferisce	EXSUD@
w:prefiere	FIYZ^4
w:preghiamo	jHCT67
w:prei	0F92&z
w:preisgarantie	:B]:5O
w:premie	H[N@@O
w:premier	^SG=8N
w:premio	?c>>>Z
w:premis	/Ep=6?
w:premium	^FQ<BL
w:première	5dJ@3V
w:prend	=QiD9>
w:prepaid	U;XIVG
w:prepar	;E4F>z
w:prepayment	_G7KF^
w:prescription	>Cc>:Q
w:present	XNaB=?
w:presenta	BIAHGf
w:presentar	0FO5]O
w:president	8J9J=s
w:presidente	ZI9H<[
w:pressure	8F5J9u
w:presupuesto	>K8LDl
w:prevent	bK5V?H
w:preventivo	@K?IAi
w:previa	EHBJ>e
w:previou	=D+IEy
w:previsto	0_6BY^
w:prezzo	4aM7+e
w:pric	-D,?*~
w:price	COL?1e
w:prij	DRPE)e
w:primary	ALAM>l
w:prime	=c7HIS
w:primer	2cN?3V
w:primera	hP2BP=
w:primo	<QQF:]
w:principal	SI0CXT
w:print	O<RH&^
w:printemp	8GGZTQ
w:prion	iJAEF8
w:prior	VJU>?N
w:pris	<GQD?c
w:prise	GGZI@P
w:private	:J[H8L
w:prix	HAA93m
w:prize	MB5F1m
w:pro	h3JR4C
w:proceeding	^NaJB?
w:process	1C<K?p
w:prochain	EcXAT9
w:prochaine	dO1PAU
w:produc	EFDNJd
w:product	.DgX5C
w:prof	=GBJaC
w:professional	]LbMG3
w:program	XKVF>N
w:programada	EZ:I0h
w:programmata	JLCM=f
w:promis	JDMA0_
w:promise	6HcE:Q
w:promo	@EIH8a
w:promoción	DG3IDn
w:promotion	EI9LJi
w:promptly	7LWMTW
w:proof	3IS?m8
w:property	Y<S@VG
w:prorroga	KMe@LE
w:prorrogable	=OcHK?
w:prosegue	=VQZAL
w:prossima	EO2BWV
w:prossimo	Qa%:_:
w:prot	GLDOLd
w:protect	5IoC7;
w:protection	;;vA84
w:protokoll	BF?I[O
w:prova	ACkID7
w:prove	<J>JaL
w:provision	jFH?5?
w:provvedere	_J@?;O
w:prämie	BFDNKd
w:préavi	DJgV=4
w:précédent	DH>L@f
w:prélevé	8t@TF*
w:prélevée	IlAGC6
w:prélèvement	[e#FD:
w:présence	=>AHXV
w:présent	[GBZV>
w:présente	=HaJDV
w:prévenez	=LVM[;
w:prévu	PW3GWK
w:prévue	:=@?Kg
w:prórroga	B=I<Cc
w:próxima	NZA<b=
w:próximo	Bd<PPG
w:ps	?CYE;Y
w:pt	FK@a>J
w:pub	AMWL@a
w:public	ZUQG9H
w:publicada	DLBL@h
w:publish	<D;D;k
w:publié	LMFNGa
w:pued	OBFa?P
w:puede	a4;@bB
w:puis	8?aG@K
w:pulizia	CA5BXa
w:pump	K@GAQY
w:pune	ELAMDg
w:pupil	ML;J<b
w:purch	9KLNNd
w:purchas	RDHI>]
w:purchase	LPHB/]
w:pursuant	YH_MJ?
w:put	XN/IVT
w:può	Z@<ZYF
w:póliza	T3S<-a
w:q	MFJH5b
w:qf	XK=L@R
w:qu'on	@IVU7V
w:quai	JMDL?e
w:quale	UJ=DZK
w:qualify	aK7@?d
w:quando	[a7>e2
w:quarter	^8;A1T
w:quarterly	@>ZCaJ
w:quatre	XI:A;Z
w:quay	7M@ICg
w:que	O:[KYF
w:queda	;1T7.p
w:quedará	GAlT>6
w:quel	BIi6D@
w:quello	39a3PM
w:quest'anno	9IQf68
w:questa	EI@W:Z
w:question	0HM<VZ
w:questionnaire	<K9Gt.
w:questo	FUTA@R
w:questrade	CIJMMa
w:qui	<FKj&R
w:quid	kL=F2A
w:quien	6C4=Mh
w:quiere	3DeUK3
w:quimper	IJAE@j
w:quindi	]OZ30I
w:quoi	JIFDcH
w:quot	JG?KBd
w:quota	d81W4M
w:quotation	9L6M>p
w:quote	^?0@5a
w:r	UaF@:J
w:ra	IKDKFb
w:rabi	,5Q6iD
w:raccomandata	;JMa@T
w:race	WE4J5X
w:raffle	2G7FZh
w:rahul	KOMM>e
w:railcard	CFkI>7
w:rain	2B4H2w
w:rais	-D=FSr
w:ran	<I.ICr
w:rang	EOKNHc
w:rappel	3B6GVf
w:rata	_a,I2I
w:rate	TKT@>R
w:rather	V:Xe:A
w:rating	WL=KXH
w:ravi	OLAH5a
w:rawcliffe	VL:LF^
w:raymond	[?ZGIK
w:rc	>BXGYR
w:rd	^R2B8N
w:re	S66@K[
w:reach	M5aMHP
w:read	)<;>bl
w:reader	9H[KVH
w:ready	BK&BY]
w:real	[@<GYG
w:reason	7IVDh?
w:rebate	KE5G8b
w:rec'd	<CBJGi
w:recargo	lFY;<1
w:receipt	GB;BW[
w:receiv	D>8PKi
w:recepción	YAFIe4
w:reception	XHGX8[
w:receso	?L;MJj
w:recevoir	4B_>ZZ
w:recevrez	.BCF;t
w:rechnung	XGLD8X
w:rechnungsbetrag	BHKKKa
w:rechnungsdatum	H>AGDd
w:rechnungszeitraum	DKJLGe
w:recht	DIV@C[
w:rechtzeitig	?L_<a@
w:recibido	6@LKFl
w:recibimo	LF:H[T
w:recibirá	8DXLC]
w:recibo	Qf%S@F
w:reckon	RFJG<U
w:recommandée	GH^[C:
w:recommend	9EaH4I
w:reconduction	8<Ag8M
w:reconduit	8XI_8K
w:reconfirm	<N_ITJ
w:record	F;OCH^
w:recordamo	QCT[7G
w:recover	U]_HB9
w:recovery	bJ?KBF
w:red	+B[?Oa
w:redeem	CGQ>5a
w:redevance	VANH@X
w:redirection	MNbNN?
w:reduc	eIWIBA
w:reducción	mG;E99
w:ref	BDOHAa
w:referencia	[MaKK;
w:referr	=LaFWC
w:refresher	7D]C4X
w:refund	)=28Q~
w:refus	a;eJ?6
w:refusée	T3W?8a
w:reg	TJ:E2f
w:regalo	=Jl@6E
w:register	:5G<jU
w:registrar	SE7EGb
w:registration	k7a?(9
w:registro	4DQOXN
w:registry	WI9DaF
w:rego	M=gC6G
w:regolamento	ILRE?_
w:regular	Ui9H2=
w:rehearsal	DA6DW[
w:reiseversicherung	DEU@DT
w:rejeté	88>LIr
w:reken	]Y;1)P
w:relative	JK:GJg
w:releas	CB&H5n
w:release	J@7F:d
w:relevé	471<Ti
w:remain	mHXL34
w:remainder	mD<N==
w:remboursement	@CBICi
w:remboursé	;B<A>n
w:remercion	[LED[:
w:remettre	qF/:1G
w:remi	B@/a<j
w:remind	SJmTC4
w:reminder	/DE?Gr
w:remise	4D8?Yd
w:remit	YG8E8S
w:remov	4ASCYU
w:remove	7IC@aW
w:remplacement	IK?LHe
w:ren	9GXHDP
w:rendez	MG;CNW
w:rendre	S;3<v&
w:rendu	<DDJ?k
w:renew	9N]m:=
w:renewal	BBbi+@
w:renouvellement	>R=_SD
w:renovación	,XTaC?
w:renovar	<JK<eB
w:rent	eD6@JM
w:renta	@H>C<k
w:rental	1pYCJ=
w:rente	AF<JDl
w:renueva	0aNb;I
w:renvoyez	7FZSNK
w:reopen	-G6G5{
w:repa	DKINMe
w:repaid	WK?KCV
w:repair	-BK>+i
w:repart	EQQ^G=
w:repay	dJ=C9G
w:repayment	~1*<,3
w:repeat	CJ]K>U
w:replac	.DRC0o
w:replace	XENE9X
w:replacement	aCFR0L
w:reply	@@<IW[
w:report	<>KAZa
w:reprend	;@ZC9Y
w:reprise	9F<FYU
w:request	J8.P[a
w:requir	P8g0O<
w:requirement	6N=MEo
w:reserve	>I8F5n
w:residence	BI]G@M
w:resident	3BTR5[
w:residential	HOCOLe
w:respond	2J1D9p
w:rest	yFL:Q)
w:resta	*R5r'Q
w:restaurant	?KXE=Q
w:restbetrag	faC<F/
w:reste	^LC[=L
w:restmüll	FLINHd
w:resto	p:6EAF
w:result	N?IA9d
w:resume	VI?G=a
w:retail	AKBLEj
w:retest	EGJKe:
w:retir	BK7J=n
w:retiro	>GDa@^
w:retour	AFQW-d
w:retrait	4i9H?T
w:return	5<>Bab
w:rev	7F9JY[
w:revenue	_B9H;J
w:review	,6*;Xw
w:revis	9J=KHk
w:revisión	7?BCUZ
w:reward	5CaLHQ
w:reye	WC<?VH
w:reçu	(9OW8i
w:reçue	6E4a@c
w:rhône	HIFKGg
w:riceve	=J@H^S
w:ricevuta	NZA:>]
w:ricevuto	@D7D@n
w:richiamo	bC=ESB
w:riconsegna	BK7GaP
w:ridgefield	ILjMJ5
w:ridotto	aJ=K@T
w:riego	DIGLBb
w:rien	#ahP3C
w:riesgo	_HBK?N
w:right	[PV3R@
w:rijbewij	NOlKH4
w:rilasciata	CAWG4[
w:rilasciato	DFOJ<e
w:rilevata	BIBL<o
w:ring	]@+NDa
w:rinnova	<WaC6M
w:rinnovata	PKEa?S
w:rinnovo	8P-cPQ
w:riparte	?XIZ?O
w:riscontro	<I]FVB
w:rise	Z<9C@a
w:risposta	7M7Va9
w:risulta	IRGC<b
w:ritirato	<F9J^Z
w:ritiro	=IHHXT
w:river	=LTLVN
w:road	D=V@GV
w:roam	;F=LHm
w:rogamo	}E3GI%
w:rois	=EEK=m
w:roll	0_;US[
w:roma	<BZD;c
w:roman	9GBK9n
w:rond	SZA6JO
w:roof	BBJADd
w:room	<=Q:n@
w:rosario	:EAMGn
w:rosenmontag	=E6G]P
w:rota	4IMHLb
w:round	S?2CSa
w:route	CH0Ig]
w:rover	AMRM>a
w:row	Q8OD3[
w:royalty	XG@K?S
w:rs	gI"O:Q
w:rt	5HFLFm
w:rue	]K=IBM
w:rufen	@KSQVD
w:rugby	AK@JaG
w:ruht	RJ=HIc
w:rule	=HOHaI
w:run	K3LAaM
w:rundfunkbeitrag	Z?HNLN
w:règle	=M>FGg
w:règlement	nS]64+
w:réception	:C6]?c
w:régler	s?:6F:
w:réglez	a:C=GG
w:réglée	(P>GDj
w:réouverture	HHEL9h
w:réparation	kAIJB?
w:réponse	3G.Pp9
w:résiliation	>MOd3@
w:résilier	:KKZ9S
w:résiliez	8GUg;7
w:résilié	a8K.<[
w:révision	9?7EgP
w:rôle	HMHOHc
w:rückgabe	6>3FkK
w:rückzahlung	+E@JHu
w:s	MI_?NF
w:s'achève	FFrCA.
w:s'arrête	@Hd^:7
w:s'il	gG@FS6
w:sa	B?N?YU
w:sabato	67T3fB
w:sabrina	?E8EXV
w:safe	Q@OJ9W
w:safety	@JgJC=
w:sagen	QK8[T>
w:said	ZA7A2d
w:sail	@BXHXK
w:sailing	FNKMKa
w:saint	<H>L;p
w:saison	:D?W5d
w:salari	CLEOMa
w:salary	9N+I>s
w:saldare	qC?BA2
w:saldo	Q=KF:^
w:sale	6I(B2~
w:salida	9G;FTb
w:salle	6>3>bX
w:salt	;I=JbR
w:salvo	ARDd?O
w:salón	UG=GXK
w:same	P]JK>Q
w:samedi	9A:>eI
w:sampl	EL>LBg
w:sample	BJ:KWa
w:samstag	7E05W^
w:sans	?;ZE^G
w:santa	GM@NIe
w:santé	JL3J]e
w:saranno	=IC?Dg
w:sarà	YJT2HQ
w:sat	E;A;fF
w:saturday	YF5?]H
w:sauf	H?Vb<@
w:sauna	JKAJ<f
w:save	0C.E9v
w:saver	4HiH?>
w:saving	B^EE9a
w:saw	4HVJ?[
w:say	F_V[X6
w:saying	5KGNHm
w:says	]4M:XE
w:scad	_U=NL:
w:scade	XNW9Z+
w:scadenza	aRUK.4
w:scaduta	?<BKGm
w:scadute	:FENLh
w:scaduto	<H6GUc
w:scaffold	1E:G5s
w:scala	8A/FXW
w:scale	GI9J<n
w:scan	-@-?bW
w:schautag	@JCMGe
w:schedul	_g/?.7
w:schedule	S2/?aN
w:scheme	1AR]0a
w:schicken	AGc@[9
w:schilder	CI:Y6c
w:schließt	CEm;=5
w:schon	K=3:6p
w:school	<<XAgC
w:schreiben	]BHb7D
w:schriftelijk	GGaXA3
w:schriftlich	;GBac%
w:schrijven	@y)L/6
w:schutz	DFiJF8
w:scorso	;_0X_7
w:scout	JFHI0f
w:scrap	VK<LGU
w:screen	4BXCYQ
w:scritta	IK]V;4
w:scritto	:D4G@m
w:scrutineer	8M6Jm7
w:scuola	@IVS>T
w:sdd	?aEH;I
w:se	CaWJAI
w:seal	4E[HEP
w:search	=J9J<m
w:season	E2SZ?Y
w:seat	n63-^=
w:sec	@IJJ?h
w:sech	8EZ6<a
w:second	z5*A"H
w:seconda	VI5@RU
w:secretary	OEHZW=
w:secretaría	:K=H=i
w:section	=CRDSS
w:security	=EfEKF
w:sede	=G6EaX
w:see	b<QC6O
w:seed	HCQ??d
w:seen	RG0?Gg
w:segreteria	>COMSV
w:seguir	,EeZ7E
w:seguito	FJFW=a
w:segunda	dCACb1
w:seguro	N.>J3e
w:según	:?GD>g
w:sei	>=NV0c
w:sein	i89ZO;
w:seine	HI_UG>
w:seis	5;aV9T
w:seit	>@/@:}
w:seizoen	K<SaN@
w:selbst	TY@0^P
w:self	aJ;FA_
w:sell	=BVS2Z
w:seller	CH=G;e
w:semain	^EJA7N
w:semana	5L;ISd
w:semester	OD3XWU
w:semesterferien	HNJNCb
w:semestrale	ZB=GWH
w:semestre	>a]TRA
w:sempre	Ra^I?2
w:sender	DJ?IUZ
w:senior	ZFZH7H
w:sent	;@'AIy
w:separate	?MWMEX
w:separately	BMEL@f
w:september	?IaEPJ
w:septembre	=]_KH>
w:sera	?fVD#Z
w:serv	)COaNS
w:servic	+@Y?D^
w:service	A4^DDW
w:servicio	D6V61a
w:servizio	DF4K8i
w:será	/XT8G[
w:ses	VE8GXM
w:session	N?OATN
w:set	Z_:6/U
w:settembre	7W^BCV
w:settimane	9@UFST
w:settl	K>2?&o
w:settle	~=%:"9
w:settlement	o?0C5;
w:setzen	s?=CC/
w:seul	@Uc@T9
w:seven	ZCDJ8V
w:sewer	QGXJ>O
w:sex	KOFNMa
w:señora	YK<PJU
w:sg	KO?OHe
w:sgd	^I:M=H
w:shar	M8-DdR
w:share	XMNC2R
w:sharma	HNLM>g
w:sharp	HL=K8m
w:she'll	bLV>CD
w:shed	-B[F@c
w:sheet	CH6@aU
w:shelf	3BDGhH
w:shift	MHPI8X
w:ship	Q94I@[
w:shipp	VJ?M@[
w:shoe	9GAJaS
w:shop	V8c7/L
w:shopp	OKVG=R
w:short	'GDEZa
w:shot	<F3JWX
w:should	R?E0Oa
w:shout	.GGW^M
w:show	JH8?Qf
w:shown	@;+;Vp
w:showroom	HN9OKj
w:shut	T=QA<U
w:si	L@R_SA
w:sia	e=?^=7
w:siamo	8>@?3u
w:sich	9PVKVP
w:sick	:M^NNY
w:side	IF.C/n
w:siempre	OaT>Q<
w:sig	7HCKFl
w:sign	E=QGaO
w:signature	1:G;Qd
w:signé	8@]=GW
w:sigue	;APYQM
w:siguiente	*TRC5X
w:silver	1GYG3V
w:sim	A=I@6m
w:simple	>JaVEH
w:simply	3gN[AI
w:since	.@QEJj
w:sind	L;GKOZ
w:sing	=KBK>i
w:singapore	1D/IaQ
w:sink	0DWKEW
w:sino	9?lC29
w:sinon	MU6WQR
w:sister	GI<HDh
w:sit	oF2B.R
w:site	YVaC3@
w:sits	VJ<KHW
w:situation	cM>FEG
w:sitzung	IDVE:]
w:six	>=IAjK
w:sixty	7E@NHm
w:size	UMCN@a
w:skip	LDGa;R
w:skonto	lF=GA?
w:sleutel	:?:>cG
w:slip	TAaWY*
w:slot	7EP4W]
w:sluiten	[:aDU5
w:small	PH0J=d
w:smart	;LEL]Q
w:sms	M[:YSC
w:smt	KO;NMg
w:sneek	BH<M@l
w:snow	NK7J8f
w:snowdrop	9LANAk
w:social	N?1GXV
w:sociale	T>>X_F
w:society	aJCJ?N
w:socio	CG<WP]
w:sofa	BF5IWa
w:soin	WF<K<^
w:soir	7C_PY8
w:soit	r<V9M(
w:sola	0hYC<@
w:sold	:E7CMs
w:solde	aKY>;C
w:soldé	bCAJ@D
w:solicitor	aA2E8T
w:solicitud	6FWNRO
w:sollecito	4B8F;s
w:sollte	d@SZ91
w:solo	&;O-Oj
w:solution	DL:ZC[
w:soluzione	bTJFD?
w:some	7H9BHq
w:somebody	DJM>_Q
w:someone	9IX>XW
w:someth	1FYBIa
w:somit	>G_B?Q
w:somma	a=3:3W
w:somme	bKH4,K
w:sommer	KN=NFg
w:son	a>Z/7J
w:sonntag	;H6WWT
w:sono	[_>T4E
w:sonst	BW8]GV
w:sont	I<AN_P
w:soon	8I>I<j
w:sooner	3JaATS
w:sorry	]@L@)U
w:sort	aEH@+U
w:sorteo	?HCI;g
w:sortie	NF9DaI
w:sospesa	Y;I?7Z
w:souhaitez	HMCcDD
w:soup	=G?LQZ
w:sous	[JIE@V
w:souscrit	HY?IG^
w:space	=LQKYP
w:spare	6ESFF[
w:speak	NLWJ@P
w:special	?J0I]a
w:spedito	@HEF>i
w:speed	JK>H>g
w:spend	(Cj@JI
w:spent	SBeE0=
w:sperren	TB=CEY
w:spese	YFC5d=
w:splatnosti	dF>D;A
w:split	oGALU.
w:spogliatoio	KM?LHd
w:sponsor	6F:LZh
w:sport	FDV?aF
w:sportello	:DWY2[
w:spot	QKYJ>O
w:spouse	HMFLIa
w:spread	_@>?PK
w:spring	TI;?7^
w:spätesten	W9Gb5J
w:square	OC6G8^
w:sr	QL6J@a
w:st	SM@DIU
w:staan	Wa/=>T
w:staat	LR<?UY
w:staff	G@5?Bk
w:stage	mH7H7<
w:stair	@K:LYY
w:stall	AJNH=]
w:stamp	U;S:BO
w:stand	Z<OKAP
w:standard	@DYD5V
w:start	X:8?Id
w:stat	<N_K[A
w:stata	:>7KCu
w:state	8APC8i
w:statement	2C0IO~
w:station	MD>=Ke
w:stationnement	NFZI=O
w:stato	A>8H8s
w:statt	7X1APa
w:statu	-AdC4R
w:stay	JTd8<J
w:steed	BL?MLf
w:stehen	<H:?>k
w:steht	9G;K>p
w:steigt	>G>LFi
w:stellen	CG>DaM
w:stellplatz	8Kl?L:
w:step	TE6E[M
w:sternsinger	CMKNIf
w:sticker	5Ml@2C
w:stijgt	@A3H=p
w:stilzwijgend	E=i:AH
w:stitch	+=8EaQ
w:stock	2G.B<{
w:stocktak	YN;N=a
w:stood	9G;La^
w:stop	LF[fE8
w:stopp	/2O7ae
w:stoppen	?A9fOJ
w:stopt	C5b]/@
w:stor	:IMJ9h
w:storage	H=lAP9
w:store	F7[>]I
w:storniert	5D8;Ar
w:storten	oE@??4
w:straße	]<=E=V
w:street	&E8DIt
w:strike	8F7KEt
w:string	5HYGXJ
w:strom	PF6A;d
w:student	<9N@Fe
w:studiedag	:G>H6q
w:study	INgMD;
w:stuurden	HE@K?h
w:sua	E4MGJ_
w:sube	B@EDGj
w:subject	IJKG>_
w:submit	=K@CbK
w:submitt	EG6C]T
w:subs	iEVC6<
w:subscription	B_gJ-B
w:successivo	;bBYY:
w:such	CI,F=u
w:suffit	=JR]6L
w:suit	jD@<K=
w:suite	FQ<X0d
w:suivant	5a7G;a
w:sul	FD1>4q
w:sulla	5j98BQ
w:sum	vI"@'D
w:suministro	fH?EBB
w:summary	6D4JJs
w:summe	V5FDDS
w:summer	JA<BcT
w:summon	ZL5Id@
w:sun	4@-DZY
w:sunday	UJ(OaL
w:suo	6CiFUC
w:supper	6F8IOl
w:suppli	@KiJ<@
w:supplier	LK<F9a
w:supply	H@7A3u
w:support	EBbA6K
w:sur	E_=5QS
w:surcharge	bF6I:H
w:sure	pO<H09
w:surgery	WG?C*b
w:surplu	SJ<KAX
w:survey	@H3Ha^
w:surveyor	LL=NJe
w:sus	2=2WcQ
w:suscripción	RL^YB8
w:suspend	]J@K>N
w:suspendu	QFTB=R
w:suspensión	bHBFBH
w:svp	VK1R[=
w:swap	D@QRaC
w:sweep	5Ee?;K
w:swept	3H<LDu
w:swim	DLUH?T
w:swimm	AKFI7d
w:switch	"3PiJP
w:system	TF8EWP
w:sábado	8>5CaW
w:séanc	MMEOMa
w:t	C;QT8[
w:ta	MWY?a:
w:tab	[I=L:N
w:table	JG5AaS
w:tablet	5FaEaB
w:tacitamente	JJdO=7
w:tag	CaHY^9
w:tage	2B_B2U
w:tagen	OHHE@a
w:tagliando	PE9=c7
w:take	aL>MIP
w:taking	o26BY:
w:talk	PD^D6U
w:taller	W@EEOO
w:tan	<KEY5g
w:tank	VDaEd1
w:tante	KIFK>e
w:tanto	@[QI<S
w:tap	^G9INP
w:taquilla	:HaR?:
w:tard	Z<JXMD
w:tardar	b9.WN>
w:tarde	e0J_-@
w:tardi	L?4a6W
w:tarif	IKJ86b
w:tarifa	?AKBAa
w:tariff	B?fF>B
w:tariffa	CJb8SI
w:tarihi	eD5G=@
w:tarjeta	;bNDIG
w:tarn	5H>MaL
w:tas	JNIOEc
w:tasa	WR?LKU
w:tasso	BHfKG<
w:taufe	BJCM9l
w:taux	6HdHLB
w:tax	aGQ94P
w:taxe	B_>HAU
w:taxi	PG[H8O
w:tb	=I^IIZ
w:te	SR-THX
w:tea	OA2CPa
w:teacher	2HCCaV
w:team	U9L>[I
w:technician	6I9IYW
w:technicien	@ADCaK
w:tecnico	BB=CaI
w:tegen	iGP:J=
w:teilbetrag	OKAF@P
w:teilen	U>NQ_@
w:tel	GNCNKc
w:telefonata	?XXQ@C
w:telefono	II@UD_
w:telefoontje	BI^^78
w:telephone	IB8C:b
w:television	^MbMN9
w:telken	C[W[D6
w:tell	"JAai=
w:telt	FA@C7m
w:teléfono	-@[]0D
w:tempo	cCD=;O
w:temporada	3]TB2P
w:temporair	=KB@f>
w:temporary	2JaE9L
w:ten	V8NPMN
w:tenancy	=C[C<Q
w:tenant	F>HK]S
w:tenant's	;G[G=S
w:tendrá	VIL>DU
w:tenga	?JG>dE
w:tengo	WAf@3@
w:tenth	hA6E3G
w:tenzij	MFWb::
w:ter	?HYHZH
w:term	R@iJDA
w:terme	<>xC9-
w:termijn	_[N94C
w:termin	h586LD
w:termina	>JjHH=
w:terminado	BGCKEf
w:terminal	XG@Ed:
w:terminan	?UbHC=
w:terminat	<Ap?5@
w:terminate	@DeW:E
w:termination	[LX@BG
w:termine	^=dIB;
w:terrace	?H9KYT
w:terrier	CLJNJa
w:terug	2YLOdG
w:teruggaaf	2HMNNn
w:terza	hAENG;
w:tessera	V@eA?<
w:test	(?E?Vg
w:tetanu	AKZI>a
w:text	#XS<_M
w:than	[AOPY;
w:thandi	aIJLCD
w:thank	LA:G8j
w:that	UHbSJ=
w:that's	jPTPA1
w:theatre	7DY@?U
w:their	N?-RU[
w:theke	lK?EG4
w:then	YBhDD:
w:there	NGG=PY
w:there'll	6LZH?]
w:there's	9M:TLi
w:therefore	];PGCK
w:therm	@LEM>j
w:these	T7aIAB
w:they	7YbAUA
w:they'll	1B^Dg5
w:they're	^AWF[:
w:thing	4aNB^D
w:think	.CLKu9
w:third	sB+EQ2
w:this	VRS<CT
w:those	r=HJJ8
w:thousand	2LOMFe
w:three	a1C;A[
w:through	==bF4W
w:throw	7H=K:s
w:thru	;6c>3M
w:thu	7C7CkG
w:thui	=L;KaJ
w:thur	E>M?ST
w:thursday	Y::SaB
w:ti	EaP1[<
w:tick	UH7DfB
w:ticket	58R4aS
w:tiempo	gI1d+8
w:tien	6UaRP=
w:tiendra	HF?K?e
w:tiene	Q5C[RP
w:tienen	HK;HLe
w:tient	<L<BAk
w:tier	?cT?8L
w:tijd	8B_=UH
w:tijden	OOFNEc
w:til	6I^COW
w:tile	9L[?WP
w:tiling	O@8MEY
w:till	F=YCPQ
w:time	aFMECJ
w:timetable	5F2C;u
w:tin	fG;IU<
w:tip	KDOG>Z
w:tisch	BJ:ZBb
w:title	IJ3HZT
w:titre	AEMD=a
w:tochter	JJaMJH
w:today	A?NA1g
w:todo	JZ@R1Z
w:toestel	GLCNJb
w:together	La_J6>
w:toi	EJSKaC
w:token	_LWMG@
w:told	FD.Q?q
w:toll	8YMCUX
w:tomorrow	RDBM@_
w:too	E^;BaK
w:took	K?SG7X
w:tooth	?KONHa
w:top	X]D>%R
w:tope	g@8P9E
w:torneo	VH>Ga?
w:tot	8;VNMZ
w:total	NLA@<a
w:touch	/KJZ3d
w:toujour	6FOIEg
w:tour	CD;D-r
w:tournoi	RC5D8h
w:tous	EICLDg
w:tout	A9_8SM
w:toute	K=N4+f
w:toward	R>P@[E
w:town	HB6G9o
w:tra	HF@KaL
w:tractor	_@7I_D
w:trade	@G]B;R
w:trae	@E9EcO
w:traer	aG??^7
w:train	4ALOBf
w:tram	:JNJ:c
w:tran	XJTI@H
w:tranche	fA4A8F
w:transaction	@D9H7o
w:transfer	H<VD?_
w:transferencia	U1286a
w:transferr	:?ANKi
w:transport	ST?H>T
w:travaux	SH?K@Y
w:travel	8Bd=WG
w:tre	Q>Z5aA
w:treasurer	j@FB,E
w:treat	?EA>Qc
w:treatment	1AMAaU
w:tree	4?:FSf
w:tregear	AFJMGa
w:tres	a0JBNQ
w:trial	MUPV8N
w:tried	<EJNIl
w:trimestre	K9V=QT
w:trip	G?a>:P
w:troi	=USQ4^
w:trotz	JMEMMb
w:truck	BHKD:c
w:trust	E@aE0P
w:try	d74F6O
w:ttc	>_=DHT
w:tu	<hj.B;
w:tua	9[HB?V
w:tue	6D8G_O
w:tues	fD5EVB
w:tuesday	FDDNaO
w:tuition	nFAI;<
w:tun	9aRRP9
w:tuo	6TX?RK
w:turkey	UGDK;c
w:turn	V4Hf'P
w:turnhalle	DM>HEh
w:turno	6:KD4l
w:tus	<6bGCQ
w:tussen	3:,>[_
w:tutti	@@cB?H
w:tutto	d;Q;QA
w:tv	@F@F9k
w:twee	hRN:4>
w:tweede	_[2>"U
w:twelve	1CSa9W
w:twenty	MMVH9[
w:two	;IZH]N
w:tx	VL@NHU
w:type	7A9JDq
w:tyre	<JHJBa
w:técnico	;C<Eh>
w:téléphone	QY_G=B
w:término	9@pTM/
w:ue	=I_J?F
w:ufficio	7FS_VB
w:uhr	74>InF
w:uit	C2aOLQ
w:uitbetal	3A;FAp
w:uiterlijk	c@>YX4
w:uiterste	b.;Z5B
w:ultimo	aFK7,Q
w:um	NA@]TH
w:un	6GYV?W
w:una	QI/PCe
w:und	ZDaN9N
w:under	SGXT>I
w:une	B^['LN
w:unica	f>9F>O
w:unico	.=ILLs
w:unit	F;f??O
w:university	ODdK<B
w:unles	bMlkK"
w:uno	;IY9MX
w:unpaid	aG,B8T
w:uns	DEIaaB
w:unser	;;S6L_
w:unsere	2R2FMm
w:unserem	n=S7B2
w:unserer	KJX8JV
w:unten	Z[Z@=;
w:unter	>GNcE:
w:unterricht	[@5@ZH
w:unterrichtsvertrag	;Ca<>R
w:unterschrieben	F];FZG
w:untersuchung	:FCI?p
w:until	B=_ED[
w:unus	;KaLRO
w:updat	5>^?<Y
w:update	F87BRb
w:upi	1>YF9d
w:upkeep	RH5F?W
w:upload	1J3BwA
w:upon	YGcE>=
w:upper	>F=K@n
w:upstair	=K9J4q
w:upto	cBaE68
w:ur	FAl=CE
w:uren	BEeG?A
w:us	P@SZUE
w:usage	@M8MDp
w:usd	RVNC:Q
w:use	HCg,KE
w:used	/>l="[
w:user	FK=L;e
w:using	J;U=]L
w:uso	5Gg=AJ
w:usted	[)DEJX
w:usual	^@QGTE
w:utc	BJEY;a
w:utrecht	FI;KCi
w:uur	%6=Ut>
w:uw	:LY?]Q
w:v	N:AAFd
w:va	V1PLWD
w:vacacion	3[SF.X
w:vacanc	EL@[>_
w:vacat	6LmI9?
w:vacate	DLXaC6
w:vaccin	8FVK_L
w:vaccination	2ALAdJ
w:vaccine	3=)?3z
w:vacuna	?I9PZV
w:valable	3>Z<LR
w:vale	&8^KOO
w:valentine's	>HCGAc
w:valeur	7_GJGK
w:valid	5AXGBY
w:valida	ZXUB;A
w:validity	=?a?JE
w:validità	>EhEA?
w:validité	?GcEAC
w:valido	SA_B>C
w:valley	8I5MCq
w:valt	M=k@5>
w:valuation	8G7I^S
w:value	.;8Aam
w:valuta	5C=AGt
w:van	POU@GP
w:vanaf	0MG=WZ
w:vanzelf	9[^8@G
w:variable	;MhML;
w:vast	O;HZCW
w:vat	9Zl;83
w:ve	8ISa;J
w:vece	a9@JBR
w:vehicle	K>aCHE
w:vence	eMa5))
w:vencida	=BALaZ
w:vencimento	SX6CGK
w:vencimiento	]SY9P+
w:vendredi	F>QXQK
w:vente	HL?L@j
w:verandert	HJ:==l
w:verano	>HPI4[
w:verbale	INEM9m
w:verde	UFNCa@
w:verder	9gPE8?
w:vereinsheim	[G>Z2L
w:vereinskonto	cJZ?A6
w:verfällt	+?x;4/
w:verifi	IN>MGe
w:verification	FNBN:o
w:verlengd	:8NT6^
w:verlengen	:ESaZ1
w:verliert	IJaLI>
w:verloopt	45]A4P
w:verlängern	=JGdT4
w:verlängert	8QMQ4]
w:verlängerung	=FWVKJ
w:vermeld	fKFHH;
w:verrà	^bC8V4
w:vers	2<;ERg
w:versamento	B?>HJc
w:versammlung	EMFLHc
w:versare	c@@A?F
w:versato	U=<<8[
w:versement	NHS=1X
w:verser	zS6=8&
w:versicherungsbeginn	KIFIAa
w:versicherungsteuer	?KLOPb
w:version	9@@E:o
w:verslag	GK<M=n
w:versé	JV6C<Z
w:vertrag	H=NND[
w:vertragsbeginn	EC6=Gp
w:vertragsende	<9a^97
w:vervaldag	eb1;27
w:vervaldata	aHFNKC
w:vervaldatum	T[S=9;
w:vervallen	-8RDZQ
w:vervalt	N4oE59
w:verwacht	KNEMBd
w:verwachten	aAGLh/
w:verwendungszweck	mD?HJ6
w:very	cB0Ca:
w:verzeker	Q:IV8W
w:verzichten	WI0f7N
w:verzonden	6D6@;w
w:vet	BKV>WP
w:veuillez	bHIFF@
w:vez	5_IA9Y
w:vi	T=BRTP
w:viene	3MQ.l@
w:vieren	?A7BbK
w:viern	aD2aT8
w:view	BF<IHg
w:vigencia	S>k?8;
w:vigente	8HX>[J
w:vigor	7@WF7[
w:vigore	DD4F9o
w:vigueur	VCJE9]
w:villa	AMDNHe
w:village	6J[JaC
w:vindt	;a<H<V
w:violation	CJBMHf
w:virement	A/378q
w:visa	A[D>-c
w:visit	8?QBYZ
w:visita	6>RBWU
w:visite	5>Z:NR
w:vivienda	XCUE?L
w:voce	?KY_6K
w:voi	:G7^RO
w:void	5>_8JW
w:voisin	8H:A5m
w:voldaan	D47@;j
w:voldoen	d>;B;E
w:volgende	]S8=OI
w:vollständig	VJ=E>]
w:volstaat	;JWa:9
w:voluntario	e=3DCJ
w:vom	?I@ECv
w:von	KVJA?Z
w:voor	8O?BXa
w:voorwaarden	FI<K>k
w:vor	OLQL&^
w:vorau	PDX?BP
w:voraussichtlich	4A[I;Z
w:vorauszahlungen	y<EFD(
w:vorbei	7FeBQC
w:vorher	OBo>R)
w:vorliegen	CG/bOO
w:vorstand	@CWKSN
w:vostra	EIaC4K
w:vostro	<GcKDT
w:vote	?H5;pN
w:voted	NG<LAe
w:voting	]J@J;Z
w:voucher	1G=FIo
w:vouloir	jK?C@:
w:vous	VO9TWK
w:voyage	;HcHW>
w:vr	@C@UOY
w:vragen	aD]KE>
w:vrij	FL8EXf
w:vrijdag	^4Y9c/
w:vto	X9_LIB
w:vuelve	A]@JBR
w:vuol	YDJ=[F
w:vuole	PEKlF+
w:válida	;E^@@K
w:válido	<GWP=R
w:véhicule	?MDDaJ
w:vóór	V1ERd;
w:vôtre	>GbEVB
w:w	B>VAYQ
w:wage	]2.DLP
w:wait	[BM8BP
w:walk	)CYE_W
w:wall	>FSJT[
w:wallet	]=GA?W
w:want	g?4QPF
w:war	>M&?Ko
w:ward	9E9K:u
w:warden	CLaLCF
w:warehouse	?KENEh
w:waren	:FAF@k
w:warm	ELBCg>
w:warn	BKVI@]
w:warranty	9>_?LH
w:wartung	8=ZEPU
w:was	'B5F;~
w:wash	:IMJ?e
w:washington	3KjLJ9
w:wasn't	8MFNFo
w:wasser	X96G<c
w:waste	N>VI;X
w:wat	FEO^8J
w:watch	.XR=4[
w:water	PKL>1_
w:wattle	BL9LAi
w:way	9^4DLg
w:wdl	EKJNKa
w:we'd	gBARFD
w:we'll	Sl7IMG
w:we're	d8:?PO
w:we've	D2QER[
w:weather	4GYI7]
w:web	BH5P[Z
w:website	@?fBY=
w:wed	S=6>aF
w:wedd	<<7FOi
w:wednesday	K@)FZZ
w:weekend	/G0=1~
w:weekly	2C]F<T
w:weer	E8WVUE
w:weg	P@dL1F
w:wegen	:DLD3p
w:weight	;IAI?j
w:weil	;Za^<3
w:weiter	8a^O4J
w:weitere	aV2Z:Q
w:weken	:<=@Cr
w:wel	F:]Q(Z
w:welcome	5B"Add
w:well	CWJE@_
w:wenn	]=W]1;
w:went	.90D5~
w:wer	?KUPVJ
w:werd	C;SD5^
w:were	4K1N0~
w:werken	?H8D3q
w:werkstatt	:J>ESf
w:wet	=G>J9l
w:weten	.@]TS@
w:wettelijke	>EeLFD
w:what	DlL8SE
w:what's	]@RGJE
w:whatever	8F]Fe5
w:whatsapp	WACda.
w:when	tPV92:
w:whenever	VM9I9a
w:where	3Ic=RN
w:whereof	<MCMAj
w:whether	MJ-+rN
w:whichever	5GYD4b
w:while	EGEF4l
w:white	;K@@]a
w:whitlock	@GCNLi
w:whole	aB?P1U
w:whom	]MIY>D
w:whose	tK:I?.
w:why	;L?DTc
w:wi	FLALHd
w:wie	]SKZC=
w:wieder	J[@NKT
w:wife	VM>K=R
w:wij	TQR@JO
w:wil	O>aa14
w:willkommen	DKGKcB
w:wim	HK:^7_
w:wind	3J]E:S
w:window	aCFA*S
w:windscreen	OFfK9@
w:wine	HNHN=d
w:winter	T@A@MW
w:wiped	-@fH4J
w:wir	Qf;FNJ
w:wird	ChD?2W
w:wire	^JLNX@
w:wish	?INaV=
w:with	UMQ<TL
w:withdraw	=8PEr6
w:withdrawal	^Y3@X<
w:withdrawn	G=_D5R
w:withhold	ELUK<^
w:within	DA)@Za
w:without	RLE7j@
w:witnes	1L<LaY
w:wk	KMIMCa
w:wo	8F7=VZ
w:woche	^H:G>S
w:wochen	[BjO5+
w:woensdag	>HM[PJ
w:wohnung	?ISJ:d
w:wollen	>KZ]F<
w:won	@KGNGh
w:won't	?-Y_2Z
w:woning	@?3K;s
w:wood	@NBE^P
w:word	?J>aXJ
w:worden	6Z3?ZO
w:work	'?X:Ch
w:workshop	UJ@K=a
w:worth	G:ZD5X
w:would	r>BED>
w:writ	0JDb]G
w:write	)CSaOM
w:written	C=O^UK
w:wrong	.J8FnR
w:wrote	4GKJ:n
w:wurde	?9H?4p
w:wurden	>GBKDi
w:www	5NANIo
w:wyke	HICL;l
w:während	=H?H=k
w:wäre	Q;0C@g
w:würden	DGJJIb
w:x	8EL:Bm
w:xx	OVEH?U
w:y	DTaMDI
w:ya	%ZGS3_
w:yard	9H@KIh
w:yellow	3LUCj6
w:yes	HCX8?Z
w:yet	fCMX6B
w:yo	Q?WJ5Q
w:york	bBEL7S
w:you'd	W@WYK>
w:you'll	2=k9M[
w:you're	UaNSU9
w:your	LImEID
w:yourself	_E8B^7
w:yr	[Ek9M-
w:z	OGII<Z
w:za	@?4=]V
w:zaal	BG4Dr1
w:zahlbar	bT-:6F
w:zahlen	VP8E:T
w:zahlung	Y<6<8[
w:zahlungseingang	dCAICC
w:zahlungsziel	f/?C>@
w:zahnreinigung	BNKNMa
w:zaragoza	EI>MFe
w:zaterdag	T>48e@
w:zazzl	CJ>KFd
w:ze	7[ZRKB
w:zeg	?I8m6G
w:zeggen	Y@8f1B
w:zeit	[CF<7[
w:zeitraum	X>0GBa
w:zelf	T9G9aE
w:zero	a>P>6H
w:zes	C?3B4s
w:zet	PJ7[BT
w:zettel	9GU_1K
w:ziehen	Kk8C<4
w:zij	;Ee[:7
w:zijn	_1.VUI
w:zinsen	<LD@Bj
w:zit	9=dWL=
w:zo	S;O5QS
w:zoal	3fj@9-
w:zona	@LDLGj
w:zondag	Q?Fad/
w:zonder	4DgEPC
w:zone	BFaD2W
w:zoo	NHR@Z@
w:zu	sI:O<A
w:zum	K8HNN_
w:zur	83T:]M
w:zurück	*E5KjU
w:zusammen	7MKLN^
w:zuschlag	@JLKW[
w:zusätzliche	CHKMMa
w:zwar	R?K[[@
w:zwei	d4HE(U
w:zweite	Ka6X[@
w:zwischen	9C1<[V
w:zähler	:IBKDm
w:zählerstand	DK:@fL
w:zł	h42;,?
w:{x}	BF>HVs
w:¤	f[BG:Q
w:ª	bK.=PF
w:º	SZM=R@
w:à	XBORa>
w:änderung	<IHLIe
w:ça	qNU>9+
w:è	HCN-Qa
w:échue	M<FIG^
w:échéance	SZY;4@
w:écrit	EIWaA;
w:écrivez	>JZYN4
w:édité	=A9HAm
w:élève	8HZI?c
w:émis	AKENGl
w:émise	<JBMHm
w:énergie	>AAJGp
w:établi	DI@MIf
w:établie	<D?EDi
w:était	2F9DCr
w:été	321N7~
w:één	e?gI@1
w:êtes	9Ze;a.
w:être	;>?a_M
w:última	1BIO7g
w:último	QL;V*a
w:über	.Lb<FW
w:übergabe	;H=K;m
w:überschnitten	JNEGDa
w:überweisen	jC:41N
w:überweist	dLJEEC
w:überweisung	D;4:2m
w:überwiesen	69;IIs
w:übrigen	.9?6a[
w:क	,HFJBt
w:जन	BLKMKa
w:त	eGAIA@
w:थ	eHAJD>
w:द	ZD>G?L
w:म	BLKMKa
w:⏎	g4R39J`,
};
