// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.291, 0.458, 0.179, 0.109, 0.091, 0.026, 0.144, 0.987, 0.028, -0.188, 0.237, 0.093, 0.109, 0.017, 0.523,
    -0.139, -0.226, -0.093, -0.229, -0.211, 0.132, -0.071, -0.135, -0.069, -0.034, -0.246, 0.703, 0.064,
    -0.227, -0.058, -0.182, -0.306, -0.365, 0.221, -0.03, 0.103, -0.071, -0.483, 0.118, 0.083, 0.033, -0.399,
    -0.179, 0.123, -0.351, 0.267, -0.157, -0.133, -0.095, 0.487, 0.165, -0.144, -0.177, -0.068, -0.05, 0.294,
    0.618, 0.068,
  ],
  [
    0.337, 0.233, 0.848, -0.099, -0.205, -0.109, 0.122, 0.202, -0.053, 0.249, 0.089, 0.488, -0.345, 0.152,
    0.106, 0.534, -0.308, -0.056, -0.098, 0.204, -0.087, 0.522, 0.326, -0.268, -0.244, 0.283, 0.19, 1.13,
    -0.048, -0.415, -0.211, -0.219, 0.317, 0.501, 0.157, -0.165, -0.242, 0.948, -0.06, 0.007, -0.089, 0.043,
    0.193, -0.52, -0.34, 0.346, -0.148, -0.009, 0.112, 0.87, 0.715, 1.107, -0.264, -0.191, -0.622, 1.401,
    -0.63, -0.891,
  ],
  [
    0.248, 0.022, -0.024, 0.472, 0.031, -0.003, 0.008, 0.017, 0.252, -0.019, -0.015, -0.144, 0.291, 0.064,
    -0.232, 0.029, 0.519, -0.062, -0.185, 0.004, 0.155, -0.168, 0.39, -0.083, 0.016, -0.102, -0.144, 0.053,
    0.64, 0.188, -0.007, -0.113, 0.255, -0.28, 0.797, -0.181, 0.018, -0.353, -0.099, -0.077, 0.341, -0.035,
    -0.208, 0.51, -0.027, 0.45, 0.05, -0.035, 0.153, 0.944, -0.199, 0.027, 0.653, 0.075, 0.125, 0.055, 0.014,
    -0.03,
  ],
  [
    0.42, 0.054, -0.251, 0.111, 0.622, 0.078, -0.049, 0.29, 0.114, 0.76, -0.316, 0.104, -0.017, 0.231, -0.31,
    -0.379, -0.194, 1.073, 0.226, 0.144, -0.023, -0.433, 0.357, 0.357, 0.055, 0.201, 0.126, -0.144, 0.062,
    0.824, 0.06, -0.066, -0.715, 0.358, -0.142, 0.076, 0.067, 0.198, 0.055, 0.037, -0.441, 0.725, -0.269,
    0.049, -0.357, 0.097, -0.113, 0.597, -0.405, -0.495, 0.617, 0.047, 0.162, -0.307, 0.241, -0.37, -2.211,
    -0.291,
  ],
  [
    -0.303, -0.092, -0.185, -0.074, -0.017, 0.542, -0.031, -0.148, 0.117, 0.125, 0, 0.011, 0.124, 0.235,
    -0.261, -0.073, -0.004, -0.171, 0.442, -0.012, 0.075, 0.196, 0.184, -0.006, 0.25, -0.147, 0.314, -0.211,
    -0.015, 0.166, 0.679, 0.56, 0.036, -0.114, 0.052, 0.01, 0.721, 0.055, -0.307, 0.054, -0.052, 0.065, 0.421,
    0.484, 0.096, 0.162, 0.234, 0.864, -0.44, -0.416, 0.078, 0.116, -0.235, 0.202, 0.116, -0.189, 0.175,
    -0.209,
  ],
  [
    -1.303, -0.075, 0.078, -0.019, 0.041, -0.005, 0.297, -0.126, -0.005, -0.083, 0.142, 0.025, 0.015, -0.066,
    -0.08, 0.058, -0.093, -0.186, -0.183, 0.365, -0.125, 0.094, -0.168, 0.099, -0.007, 0.276, -0.013, 0.161,
    0.181, -0.095, 0.133, 0.472, 0.09, 0.19, -0.2, 0.074, -0.155, 0.354, -0.024, -0.184, -0.166, 0.153,
    -0.043, -0.271, 0.256, -0.426, 0.102, -0.247, 0.223, -0.382, -0.015, 0.023, -0.055, -0.116, -0.081, 0.177,
    -0.706, 0.045,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05715,
  lines: `a:!	C,.0Kz
a:#	KD6Efe
a:%	I;M@5f
a:.	REJGVa
a::	78KDVm
a:;	F:NVNX
a:?	~A(BD+
a:aan	[6UC:Z
a:abbiamo	FL>DKg
a:abbuchen	>DJKLf
a:aber	FKUH7b
a:abgeben	WGR:QK
a:abgebucht	4m<ED;
a:ablauf	HK5S7s
a:abo	]L<Ge9
a:abonnement	XF7Y?R
a:about	@BaD@_
a:abzug	tIGJJ(
a:accept	aLMKHC
a:acces	gL4I?S
a:account	ZLE@ZG
a:ach	4?MMOn
a:actual	HMINEc
a:added	CGSC>_
a:addres	FIb@TD
a:adjustment	CILMMc
a:advance	YIWC:I
a:af	LgEUY/
a:affect	@KGNNe
a:afgeschreven	V/6@PY
a:afterward	CE]A8Q
a:again	DAH?/j
a:agency	aGcC>6
a:agent	DKbKFJ
a:agre	T>IJFV
a:agreement	OHXC>U
a:ahead	-]II=]
a:al	CABRGh
a:all	:;H;=p
a:alla	>K;CIj
a:alle	@4.ArE
a:alleen	8DCD=m
a:allow	IA'H;x
a:along	HI<K[R
a:already	2E*;I~
a:als	0AU]7Y
a:also	UD_BS=
a:altri	V;U==R
a:altrimenti	ZFTc-=
a:altro	JEn>A2
a:alway	aH=L>O
a:am	<ES?TZ
a:amende	?MLMKd
a:amount	_>9H>S
a:an	X5PDWG
a:anche	]<TTMA
a:ancora	FMA>?f
a:and	NJVG=]
a:ander	=;KoDA
a:anni	887=4x
a:anno	>A^D3U
a:annual	3F7ZZN
a:année	=^R=<Q
a:another	56paH<
a:answer	@M>J=i
a:ante	WKa@GD
a:anterior	DG<JEg
a:any	M;R:VQ
a:anyth	F@QFSa
a:app	X?XYI;
a:appear	JL>JI^
a:appli	<L9J<n
a:application	NLTHb<
a:apply	.FlAFE
a:appointment	<MGGWd
a:approv	4>3H:u
a:aprobó	>G@K9p
a:aprè	S:VN*T
a:aquí	VI;aT@
a:are	D8ZMZL
a:arrive	XK>M<X
a:art	HIdMBA
a:as	W?O?LQ
a:ascensor	>HCMEi
a:asked	>?]E=W
a:assessment	>KWMH]
a:así	<[;@=a
a:at	<@MQ_T
a:atm	9IIMCl
a:auch	GGK?6e
a:auction	^H:KYC
a:auf	b/OB#W
a:aus	-<VQFY
a:authority	FMcMKB
a:auto	<JFGHe
a:automatically	R@Q^BH
a:automatisch	Z9HBRR
a:avant	C?d<PE
a:avanti	DKoGD2
a:avec	7><O^X
a:avoid	FB_Z]:
a:away	<DMQTY
a:años	UPI84Y
a:b	L<EDOZ
a:back	I6P2aM
a:bag	QKUI>V
a:baja	[BO66V
a:balance	A2Z@8b
a:balie	aKEI<R
a:band	cICL.O
a:bank	ZB9M0Z
a:bar	JD@GXT
a:base	ELCLLe
a:batch	?J?K=m
a:be	U>TGRK
a:beantragen	THU=GQ
a:because	2UbZGJ
a:become	8LZIFQ
a:been	C@8D;v
a:beforehand	aM[KK?
a:begin	D@WXMD
a:beginn	<BDKcL
a:beglichen	?LCGFf
a:bei	R7%O[X
a:beim	5ELPdA
a:being	eBaDA7
a:beitrag	;UKJL^
a:bekannten	EHLKLa
a:bel	@I@K?i
a:below	cMBFAB
a:bent	=CYYID
a:bescheid	:HMWU8
a:betaald	iHKK9<
a:betaalt	TGMA7a
a:betalen	CG6S7h
a:betrag	S<@D^F
a:between	HE1GW]
a:bezahlt	@D[T>[
a:bien	aI@C>U
a:bij	Q8*Z_G
a:bill	7LSHXX
a:binnen	M8?TXM
a:birthday	BJaM=U
a:bis	SD/AOd
a:bisogno	JMfK?C
a:bitte	H?5>=h
a:bleibt	S?CXTJ
a:bles	b[<JC=
a:blijven	?FZT:L
a:board	<LEM?m
a:book	Q?T@^C
a:borrow	GN@IHa
a:both	@IcFa8
a:bought	ZK?J[N
a:box	;Ye:GM
a:boîte	[J:E=a
a:branch	GLZL=T
a:brauchen	@W>H^E
a:bring	S7D7fD
a:british	8DMGGk
a:broadband	FFbMKA
a:burst	<J<K_L
a:bus	:AYY3Q
a:busines	aIDMFB
a:but	BE(B3~
a:buy	CDXF:P
a:by	HSXB7X
a:c	)BQE"r
a:c'est	2B3_<g
a:cachet	@JRZ<I
a:café	KKBJg<
a:cake	[LHL9P
a:calai	9JKOHj
a:call	GA1:Km
a:came	0J<MA{
a:can	GADNjA
a:can't	QEUKg5
a:cancel	LY9aZA
a:cancelaremo	iLF<@6
a:cancell	F=F66p
a:cannot	BLjGC<
a:car	8GLXp5
a:card	ZVSK;D
a:cargo	/cGE?Z
a:carri	@HaYZ9
a:carry	6GjSKA
a:carta	>ea?>:
a:carte	IIU6ST
a:casa	GLFLe<
a:cash	O<1@3c
a:caso	>:QW^B
a:ce	[<F3LX
a:cent	HK@YEV
a:centre	4KDLN_
a:cette	MLF=^@
a:chang	;Da;TV
a:change	O;'I_Y
a:channel	?G_GID
a:charg	F]aa2<
a:charge	]HUa'C
a:chat	>MIN=j
a:che	BaU?NM
a:check	SA@GRV
a:cheer	9FHK@k
a:chequ	dGDFX7
a:chez	>I:a8^
a:chf	%bZ:@K
a:chi	AE3A9s
a:child	3J:D]f
a:chinese	LNANKd
a:chp	DKHMAh
a:christma	AE@H:m
a:chèque	a56@;N
a:ci	XUD?>V
a:cinco	EK4JBo
a:city	;LAMCo
a:claim	.DjBWA
a:clas	5J@JSY
a:clean	^M=NIQ
a:clear	SH5J8^
a:client	^LXG7J
a:cliente	Ca_AB;
a:clinic	<J7J9t
a:close	aE2D/c
a:club	NE8KjE
a:clubhouse	:LKM^J
a:coach	GF5;TU
a:code	;DPAVa
a:coffee	BKJL6k
a:collect	GfUE8G
a:collection	GVW=SP
a:com	IMANJe
a:come	JQZHd:
a:coming	aG[@g/
a:community	:LIMEi
a:como	gD[5-?
a:company	=KEBNd
a:complete	>MBLK[
a:completion	8LYNNP
a:compreso	a8JfK1
a:compte	M_=:6R
a:con	]HQ>YC
a:concern	:NELEj
a:concert	MMAIAa
a:conexión	6F^JNX
a:consultation	CJKNMa
a:contact	4IEALe
a:conto	RU9B?W
a:contract	1Dna7>
a:contrario	;<aV^.
a:contrat	aDRU>6
a:contrato	=K9XaO
a:contratto	]ELG=S
a:controle	=GEH:m
a:corriente	FI;JCi
a:cost	T=9B5c
a:could	8K=J=p
a:council	@N?J_K
a:count	RM=I_A
a:counter	cL[MF7
a:county	;IOK>g
a:course	@LWMd;
a:court	RH0TOT
a:cover	ZSL[2H
a:coverage	INf@B=
a:cr	==LMHm
a:credit	+;a@Df
a:cross	6MBJGl
a:crown	>IENBl
a:cuenta	aT1>/I
a:cuota	0U5;7r
a:current	1JLEEh
a:customer	>MMC;b
a:cut	[I3EZT
a:d	:I3G7w
a:da	E1i68[
a:daarna	R>l3W;
a:dag	=CR@XN
a:daily	8K>Jae
a:dal	a:1=TR
a:dalla	G:LGIc
a:dalle	EH=ITS
a:damit	6I;EPo
a:dan	]2V7WF
a:dana	EMJNDe
a:danach	H@aYJ.
a:dank	8GCIGl
a:dann	aTcC)9
a:dans	Y@AV;T
a:das	YN1ZSI
a:dass	SEP_7G
a:dat	A8QP.g
a:data	?KUJE^
a:date	TFMM>V
a:day	aDLCEK
a:days	K9J@W[
a:de	UA@5aY
a:deadline	CH=H>f
a:debit	,pVC;C
a:deductible	<JRDE[
a:dei	BK9ERb
a:del	SXH>0Z
a:delet	<K]JKZ
a:deliver	ZJUF]9
a:delivery	TF?H8a
a:della	<C9EX]
a:delle	IK7aOU
a:dem	_L*Q-T
a:den	W1I?WQ
a:denn	CLYS:P
a:deposit	>BUH8d
a:der	S:<bKR
a:derrama	FLKNHc
a:des	I=:RIe
a:descuento	>K^IEP
a:desk	RG_E:J
a:despué	F=Ub5F
a:detail	GIMJ<a
a:deurwaarder	aJAFBJ
a:deux	8KU7?a
a:di	KGF6S]
a:dicht	JM>LDg
a:did	=L4E=t
a:die	>JNdDR
a:dinner	@FBNLg
a:direct	)sVCM9
a:discharg	CNNOHc
a:disdetta	^Dd<A?
a:ditta	AL9F<j
a:doctor	@NSNYI
a:does	VKaE=J
a:don't	O<IVKS
a:donc	6CJ:6l
a:done	>BJDNa
a:dont	SF@JAZ
a:door	@FE?]^
a:dopo	7>lV'?
a:dos	I=B64m
a:dossier	]BZAV8
a:double	GMFLBa
a:dover	9JKOHj
a:down	>EaH:I
a:dr	aD5H?O
a:drei	?G[:d<
a:drie	BFZ>@a
a:drink	CLDJ?e
a:driv	HLaI<M
a:drive	SHYI:P
a:driver	eJ>I=C
a:droit	MD8F?b
a:drop	OX9F;Z
a:dry	1CKA@g
a:due	V?EC,a
a:dues	SGDI@W
a:dus	R==:4h
a:dwarka	DKIMHe
a:dès	DH>I]I
a:délai	ZISB[9
a:día	FQa;YD
a:días	?UWJJR
a:e	<?XS?[
a:each	nP>G@?
a:early	5KWJWN
a:easter	TN<M8Z
a:een	D@TKUP
a:eerste	bE@G^4
a:eight	@L_GRK
a:ein	]aDOG:
a:eine	1D>4Ul
a:einer	DLa@KH
a:einfach	d?_S?1
a:eingegangen	@G5M6m
a:eingeht	eHE[>4
a:eingetroffen	IO?^HS
a:eingezogen	R]7EF>
a:either	SDKE@[
a:el	WC^1?R
a:electricity	CMDMKe
a:elle	@@e?DF
a:else	aIS0RK
a:emergency	=F<MIm
a:emi	AMKNIb
a:employee	FLDFHa
a:empty	>MeJDN
a:en	Y<aEKL
a:enclos	9HTJNR
a:end	6F]c3K
a:ende	EWgAJ6
a:endet	DIOD8a
a:ending	3jCFDK
a:ends	-EUQEX
a:energy	W@HKKW
a:engineer	9IT>ZR
a:enjoy	AI<JAh
a:enter	fMBIE@
a:entfällt	3:>EYi
a:entra	@FKHB_
a:entrada	JI@HZM
a:entre	8<4B]M
a:entro	cK;G0S
a:entry	@M=K?l
a:envelope	RKaF[7
a:era	;C<D<n
a:erhalten	[?S9<T
a:erreichbar	FLDDAi
a:error	9I:LDp
a:es	:LeG>O
a:ese	GCF8aO
a:est	3?"1Q}
a:estimat	MOBNGc
a:está	AF<IFi
a:eur	]36=HO
a:euro	SZaJ@>
a:even	FD;PfI
a:ever	KE<G6e
a:every	H_>F<V
a:everybody	2IY>;k
a:everyone	@KGLGg
a:exam	SK^J;D
a:example	&D<C9~
a:except	IN:MUd
a:exception	qLBJ_*
a:expect	aKGKSF
a:expir	=JgH;C
a:expiry	?LIJKa
a:extend	>LfQD@
a:extra	VFAD9a
a:f	ADABBj
a:factura	b60a.F
a:facturé	<LSRa:
a:factuur	AFELBj
a:fail	ZDJUW;
a:faire	4J9:aa
a:fall	RC_?8I
a:fancy	3LaI?S
a:faute	SK=Fa?
a:fecha	9GaSBF
a:fee	ITUW6R
a:fees	.GTI9a
a:festivo	FC7E>n
a:file	r;SA1:
a:fin	=GMCaH
a:final	,B_F;W
a:finale	JNLNIa
a:find	dGFDCF
a:fine	_C?D:P
a:finish	6H7K=t
a:fire	DKIK@a
a:first	BPQ<J[
a:five	3L=[He
a:fly	KKaJaB
a:fois	BGMLFd
a:folgebeitrag	DL=MHg
a:follow	TDQB2W
a:food	T?PG^A
a:for	DFEPFb
a:forget	cLGM@K
a:form	-CP9dM
a:forward	:G>JBl
a:found	WINB7T
a:four	,FTUUQ
a:foyer	CICL8i
a:fr	RA2V4k
a:frai	aI_IZ0
a:frau	IJ:EWX
a:free	"=K=Lp
a:frei	><9BP_
a:fresh	DMaMCD
a:friend	7KYU?R
a:frist	JMbDFA
a:from	R9_<0Y
a:full	JSXHc=
a:fully	=MCNJb
a:further	[@l=<;
a:fällig	l6XES/
a:für	B1ZUGS
a:g	<K5L?j
a:gaat	a2NCNM
a:gal	INKOHa
a:galette	PJEL@c
a:garanti	bKATC@
a:garden	AJGNNc
a:gas	Q@<E6a
a:gate	KGWB6Y
a:gave	EK:ONi
a:gb	=FTB:V
a:gebucht	;KFKAj
a:geen	[XI,2U
a:gegenstandslo	CLBDAe
a:geht	8@mSa,
a:geld	kFAAF8
a:general	ELBNGf
a:genügt	EK5kR5
a:gepland	JKILaB
a:geschlossen	9G1EV_
a:gesloten	AC;G2t
a:get	9@6;Qm
a:gets	?L[MBU
a:geven	LC<EVY
a:gewoon	>CeELF
a:gezahlt	_M9JKN
a:geöffnet	FLBJ?b
a:gift	6H?A:o
a:gilt	ED4aB^
a:giorno	A=VJ?]
a:give	<>dL;[
a:given	1HeFQK
a:già	>E_K;J
a:gli	ZF??GX
a:go	<UFNQa
a:goes	ROJEf=
a:gold	?EaI=N
a:gone	7GTAcF
a:good	CFg@IC
a:got	LH:HTX
a:gracia	X:;DBU
a:grade	9L;HaW
a:grati	DI?IUW
a:grazie	]GEB;U
a:group	GM9MDl
a:gültigkeit	IJaLI=
a:h	/7<NjL
a:ha	5@+D0~
a:haben	4PQ,*r
a:half	PI9=WV
a:hall	C@1ChH
a:hand	]FK@5M
a:happen	a<1C7W
a:hard	EN@f=E
a:has	M?;:Pg
a:hasta	IFL>8_
a:hat	YG/EQZ
a:hate	[GbLK8
a:have	lCBIS@
a:having	UL=MAa
a:hay	2APQaL
a:hc	=OIOLf
a:he	9KRJTV
a:he's	MN@H_N
a:hear	:Hg?8P
a:heard	@ISNIa
a:hebben	79O]NY
a:heeft	_;GV2K
a:hele	CJCL=g
a:hemo	EHTKg8
a:her	eILEQ=
a:here	GENF4b
a:herr	5IBGCm
a:herrn	BLFKKa
a:het	?:J_YL
a:heur	@H<_YB
a:hire	6KHI>g
a:his	dL6X;O
a:ho	?DaRSA
a:hoeft	UAU8>W
a:hold	AF-:Wf
a:holiday	YFJE=Q
a:home	UAD?VP
a:hope	DE8D<i
a:hora	3AS?fA
a:hospital	>MEN_H
a:hour	-GPXbJ
a:house	FJDFcK
a:how	aF7BZ@
a:hrs	SC*ENa
a:hs	9AS]Z>
a:höhe	5VEZCY
a:i	[=VJCJ
a:i'll	^F1X0W
a:i'm	hB7W:G
a:i've	TM9[BW
a:ich	aB*UAY
a:id	=KZL7[
a:if	bDJ=QI
a:ignore	bK7H@H
a:igual	?a7iE1
a:ihn	9HM6V[
a:ihnen	>XRT(X
a:ihr	8;K:X_
a:ihre	^CH@?V
a:ihrem	JW8DJV
a:ihren	IKFKFa
a:ihrer	9]LS?M
a:ik	_E]BP7
a:il	[5DTHT
a:im	MEY+PP
a:immer	XJcEA:
a:importe	e<AI?B
a:in	<EVD^Q
a:inc	DKGMMc
a:incasso	9M<BZg
a:includ	3DcH@U
a:inclusive	7JQe:B
a:inkl	D_RH?G
a:instalment	V?GMLR
a:instead	U;/@Q[
a:insur	BMhLJ;
a:insurance	Q:P@=V
a:interest	PDjD3B
a:internet	@JBLCl
a:into	OIjW4;
a:is	IBHJDd
a:isn't	5I_H;^
a:issu	EHfUG?
a:issue	c[ADI>
a:ist	B6BSUW
a:it	8=[G_U
a:it'll	@J@IRc
a:it's	W@KCUM
a:its	^EZL0I
a:iva	U[:DEJ
a:j	6HDLFj
a:ja	_L<D<P
a:jaar	9R][*K
a:jahr	5CTa@L
a:jahre	EF@G=j
a:jan	ANLNLc
a:je	WG:_8Q
a:jeudi	MOLN7g
a:jeweil	CLYC8a
a:job	8LVD?d
a:join	=J2JAq
a:jour	LKFV6^
a:jusqu'au	LW@ACa
a:just	-ESE9Z
a:k	8D7C:r
a:kan	=FJC=i
a:kanzlei	AMDaFI
a:karte	MY>WTD
a:katja	EKENm3
a:keep	W?R9;T
a:keine	4@IY-a
a:keys	5KaJ=a
a:kg	DJDI@e
a:kindly	GLED>a
a:kitchen	EL?HCf
a:klaar	CLA]=U
a:km	7@FCR[
a:knee	DMDNIf
a:know	MJ?DaO
a:komen	3EY1S^
a:kommt	9GPYAW
a:konto	V]D7,S
a:kort	FM@DFc
a:kostenlo	8J<[3e
a:kostet	HH8LJk
a:kr	f339,A
a:krijgt	7F:C2v
a:kunnen	?IVVZ3
a:kunt	8HU96f
a:kwh	3>OI@i
a:kündigen	ZCBe;3
a:kündigung	>EY[[0
a:kč	_95>0I
a:l	?IZJ@S
a:l'anno	4YNaP<
a:la	QFXP]<
a:laatste	ACfZ:4
a:land	7JCMGm
a:landlord	eFVKF<
a:las	E2SZ^>
a:last	RN/GGe
a:lastschrift	2n?CG9
a:late	aA6FIK
a:later	TYZST9
a:le	HPUJ<Z
a:lease	K@P]BH
a:leav	RAAd6N
a:leave	[C5j3H
a:left	#CfCPO
a:leider	GLESEc
a:les	Q@@5bM
a:less	7MXLAe
a:lesson	5L>X<m
a:letter	TE@@4]
a:lettre	FL[_A6
a:letzte	AYDaF<
a:level	HLGOAi
a:library	eIAG;P
a:licence	bI[A@<
a:life	9CFI@i
a:lift	?KEGNf
a:light	9ZDH>a
a:ligne	XMB^B=
a:like	7ADKVg
a:limit	]KVLE?
a:lindqvist	BIiLD9
a:line	GIaD5M
a:link	*GE:al
a:lisbon	3>4Cg?
a:list	[BcV#A
a:litr	EKKMCg
a:little	]M@N;N
a:live	WF5I6Y
a:lo	@0dEXD
a:loan	<LFMHf
a:local	^GRK@I
a:lock	aZbT:2
a:london	9@8Ip/
a:longer	@Dp2DD
a:look	@GVG3[
a:loopt	IGd[;:
a:los	GUP8IU
a:lose	JJgI=2
a:lost	FGr?12
a:lot	1K:MGu
a:lovely	?L=L[Z
a:ltd	EMNNIa
a:lunch	8@GM<n
a:là	@ENVd?
a:läuft	?JLZ?R
a:m	%CJD]a
a:ma	9C]C9W
a:maand	94j48K
a:maanden	=>T77i
a:maar	DGAJ@j
a:made	ZE<<6Y
a:mag	@H:<8l
a:mail	6J@gBS
a:mailbox	^L<JCP
a:main	IMFM?g
a:make	dNSDV7
a:mal	<[DHBP
a:man	[K4F3c
a:many	BMDCeE
a:mar	BNLNMb
a:march	^FXMA@
a:mat	=EYE=W
a:mate	ZAT@MF
a:matter	nK;K@:
a:mattina	AF<GeB
a:may	UC>3>d
a:me	b>FF=O
a:mean	bJ?JBH
a:mediodía	HGRCf6
a:mee	W;R:XE
a:meer	48HY4_
a:meet	EOKMb@
a:mehr	NARR3Z
a:melden	>JD>[W
a:member	NGWB:S
a:membership	a@5d;D
a:merci	7GWHYQ
a:mes	@?LNC]
a:mese	0TSV.Q
a:mesi	:;LN1d
a:met	H5[-K]
a:meter	NHAKCh
a:mi	h@H5WA
a:midi	a<5=WH
a:midnight	SFOI<U
a:miete	7;TIGf
a:mijn	RCVW*T
a:mile	?INK@a
a:min	G9=H>i
a:minuit	J?fa=,
a:minut	@LOI2j
a:mir	[DO<WA
a:mit	D<BFQd
a:mittag	EL@e;@
a:mobile	UEOB@U
a:moet	4FY>1g
a:moeten	MMIMGa
a:mois	=Vc<JE
a:mon	SJ]a&C
a:monat	X@Ga?I
a:monate	9Pa9IT
a:monatlich	DYfMM8
a:monday	9L@HCk
a:montant	fX=A?<
a:month	[JGbFE
a:month's	aJ:HGX
a:more	S;S=GS
a:morn	F@6ERZ
a:mortgage	SBbKBC
a:move	3ETS2[
a:moved	YNMJ4[
a:mr	3DMH.o
a:ms	8F?B;k
a:muss	PG_9PD
a:muy	kC@DH;
a:my	]F8D.Y
a:más	[AJ>>S
a:même	aBaLb3
a:möglich	6HZ5_L
a:n	_8@@2O
a:n'est	5BNALa
a:na	7?78]a
a:naar	Q=J7XT
a:nach	IKND7d
a:nacht	?C5E_S
a:nada	aIG^<=
a:name	7IoE,N
a:named	RJUK;P
a:nd	OHCIaC
a:ne	Y5QLEO
a:need	B8N9aV
a:neft	DMKNIa
a:nella	EK@FaC
a:net	IK?KH[
a:neue	2<PP4a
a:new	MLMM.^
a:next	A:aE]D
a:ni	AF5X?a
a:nicht	:FYUJM
a:niente	SFNY;Q
a:niet	S-CT3a
a:nieuw	@ACI<f
a:nieuwe	[_T5X5
a:night	,DLCXZ
a:niks	[BZA>N
a:nil	)F>H>z
a:no	J0VPFZ
a:noch	a>%?aG
a:nog	a>PP1H
a:noi	<=R>ZY
a:non	O6Qc0L
a:none	DDcA9D
a:noon	"AG=b]
a:normal	LTaHZ;
a:nos	<E[>5X
a:nostro	QE?A>a
a:not	V4LQ@T
a:noth	-4XEEh
a:notice	cES=Z9
a:nous	X=V]N9
a:nouveau	IET?CZ
a:november	LI@KMb
a:now	X=8E3^
a:nr	HLGNAe
a:number	X=aA)L
a:nuovo	ADMI6c
a:nur	7J1>6v
a:nächste	5CcY?@
a:o	]VLTR6
a:o'clock	XF=G:U
a:oder	eA.Y9E
a:off	DIaK5V
a:offen	h@?D:J
a:offer	KIO8US
a:office	^<RF>O
a:ogni	DH7L8l
a:ohne	b?a.HD
a:old	(?^APO
a:om	H;>Mw/
a:on	cNPT7G
a:once	MEQ[8R
a:one	;<S=Va
a:ones	>Z;?WY
a:ons	@B;VOX
a:ont	IMBMCc
a:ontvangen	26S>>i
a:onze	_C3:QP
a:ook	<?MA7j
a:op	T72U6i
a:open	j>@N%N
a:option	7LCVCf
a:opzegt	@KEaHQ
a:or	gBXYY%
a:order	WFN;[H
a:ore	04+Nz6
a:original	<MNKK[
a:ort	AAEMDg
a:other	aHXUF8
a:otherwise	ZBTaM5
a:otro	BQVbF8
a:ou	dBa]-5
a:our	EC[@1[
a:out	aA4HdF
a:outside	]J;CTC
a:outstand	1H>KJn
a:over	B9O7Ja
a:overdraft	GLBNKc
a:overleaf	SNBJ>]
a:overmaken	kIDE9:
a:owner	BG[H:T
a:p	9D(A[_
a:pack	;J=JCl
a:paga	5E-?Um
a:pagado	>BaGH]
a:pagamenti	IKbK>K
a:pagar	iLCCD@
a:page	SC9G6^
a:pago	G;KFEa
a:pagopa	pGCCF/
a:paid	FB.LKk
a:pancak	LMKN@d
a:paper	iEHE0I
a:par	4K<OBk
a:para	I;QCTW
a:parent	3K>JfE
a:parish	;KFMWR
a:park	DH:Fm<
a:part	(D_Q[I
a:parte	^C[II6
a:party	RKHD@[
a:pas	]4VKOC
a:pasa	_KFB1Y
a:pasaremo	8NFT?[
a:pass	PDIW9X
a:passano	JIUH4d
a:passe	Z<<HBY
a:passport	JG=H;f
a:patio	CB8J9p
a:pay	o<0RJA
a:payer	[XA<:U
a:paying	;NIISd
a:payment	X-QDZJ
a:payroll	LNINb?
a:payé	CKGNHf
a:paz	YB7a;N
a:penalty	aK<JAI
a:pendiente	aHKNNB
a:pension	;L@@_[
a:people	IMAZb>
a:per	6PBOOa
a:perché	aDTX4D
a:period	SI?D?d
a:periodo	_DWTH<
a:permitt	GJOK?_
a:pet	aBVJJ@
a:phone	I;aWN;
a:photo	?FaK?M
a:piano	BM@ESb
a:pick	8L_Y9B
a:pipe	<I:K^O
a:più	<J8^6^
a:plac	SM]K<L
a:place	aH?GEU
a:plann	>IBNaN
a:play	<IeH[=
a:plaza	V>9C5e
a:plazo	[@aG:@
a:please	c@I9]:
a:plot	FI@K>i
a:pls	k?C>]+
a:plus	e<OWE=
a:pm	3@8O][
a:poi	I;]["L
a:point	<MTID^
a:policy	>Ha[a;
a:polizza	WH>M?]
a:pop	]^EK@D
a:por	B6SP,f
a:porque	?KPPa:
a:port	CM?L?j
a:porta	AGWFf6
a:portal	BK7I]R
a:post	E@JNRX
a:posto	EK>IZP
a:pot	^L@MAH
a:pour	HX5VSR
a:pranzo	GFAGCg
a:prei	CIQA;a
a:premium	B:IBTd
a:present	a?BG>S
a:price	0UYAJS
a:prima	_?I4KN
a:prime	IKDNLe
a:print	=G_S0Q
a:prize	aJ?KAO
a:pro	EJB[>a
a:prochain	]?3K<j
a:property	VDcIBA
a:prosegue	@HcaD9
a:provid	4FTITS
a:prélèvement	=_8CGX
a:présente	FMGMLb
a:pt	HKAb@G
a:public	jHXJC3
a:pump	8K8IDl
a:purch	ALMOOa
a:purchase	1[EKAc
a:put	STR8LI
a:può	ZIJ<8W
a:póliza	bBUJ@C
a:quai	KMDL>f
a:quarter	<MOMBb
a:que	PFJ4[T
a:queda	L?KGFa
a:quello	GGg@;C
a:questrade	CIJMLa
a:qui	YD9S9U
a:quien	@K>F:j
a:quindi	7DKD?f
a:quoi	PJIBd:
a:quote	DL?LEf
a:r	JaZ@=D
a:rain	CK>K:h
a:rata	RV>YHF
a:rate	U?aE8F
a:rather	aHYQ3G
a:re	V?NJCR
a:reach	/ImG7K
a:read	LI:FHg
a:ready	bH@OCF
a:reason	FLMHaB
a:receipt	JG3GbJ
a:receiv	,C?I>|
a:receive	7HZEAP
a:reception	CLKK=a
a:rechnung	_K[B;D
a:recibo	AS7VBV
a:reconduit	>HXaA6
a:record	GJ=IBh
a:refund	?GJ:]Z
a:register	8EYAaJ
a:rehearsal	<GGLBi
a:rejeté	E?FMMg
a:reken	O[;9:T
a:releas	_J9KDU
a:release	[H@GDP
a:remain	h;:[;=
a:renew	)O^aOB
a:renewal	TFOh37
a:rental	KHDLLa
a:renueva	;FTSCW
a:reopen	8NLMCo
a:repair	>LKHA]
a:report	QH]F3R
a:request	AH8KEm
a:requir	?E>JcJ
a:requirement	<OBNJg
a:rest	nC6@c&
a:resta	A[9d:=
a:reste	;C:EAp
a:result	^EMD4M
a:retail	INJNIa
a:return	B?J?Ce
a:rien	.ahY;:
a:right	SC]9ME
a:ring	ME;<-p
a:rinnovata	EM8cAY
a:risulta	AIGLIf
a:road	LLLK:^
a:room	<C9EjD
a:rosenmontag	GJ=Lf?
a:rs	gC.B5K
a:rt	FLKNKa
a:run	HKBKh>
a:runs	BLZ9a>
a:régler	jLFI@9
a:réglée	.A@LHu
a:résiliation	HYS>IN
a:résilié	lFS:F8
a:s	ORUE2R
a:sa	SJ9B=c
a:said	1F7F3}
a:saint	?JCN=j
a:salary	3IFKEt
a:saldo	DP>RC_
a:sale	SFPI-V
a:salle	8?7CkE
a:same	FRRC>Y
a:sans	.?5FQm
a:saranno	<ID@Df
a:sarà	i7T;J?
a:sat	=K>F7k
a:saturday	=L;JY[
a:sauf	EG]:HL
a:save	7H8G<n
a:says	YK6ICd
a:schautag	AJBMGf
a:scheme	IMCcCA
a:schon	:E?C;m
a:school	GCK@v2
a:schreiben	^GZRG9
a:schriftlich	AH.ac/
a:schrijven	:a:Y9H
a:sdd	AcGJ=C
a:season	9L9YDe
a:seat	YF32bG
a:sec	DJIKEe
a:sech	EHG>Bd
a:second	E<>E;f
a:seconda	OY@HPM
a:security	JOeKZ8
a:segunda	ZIEJb7
a:sein	^>>aT;
a:seine	IJaLI=
a:seis	7>OZ>X
a:selbst	HDA?aW
a:sell	aN]IH7
a:semana	C<;BX_
a:send	V@FKRM
a:sender	FK@JWW
a:sent	CG4BSd
a:senza	TGU83Z
a:sera	dHaP>4
a:serv	8K]Mc:
a:servic	;I_KIL
a:service	;CfD;L
a:set	ZKN@>Z
a:settimane	?CWFTN
a:settl	0D?J<p
a:settle	]CFM@L
a:sgd	aJ>M@H
a:shall	ZFa5X5
a:sharp	IL>L9m
a:she	eGUA5?
a:shop	aDbHY.
a:short	6K8I[^
a:should	HEMGBb
a:shout	:LUJ=a
a:show	3A4<Pp
a:shown	RL<KBa
a:shut	:IaK;K
a:si	77UaPK
a:siamo	FD@G<k
a:sich	CDaP@N
a:side	YL;J=Y
a:sie	@PYW7P
a:siempre	USMDZ@
a:sig	ALLOOb
a:sign	NFU<PP
a:signature	EC4D_a
a:siguiente	81a>>a
a:silver	9KYI;P
a:sin	M5M6,b
a:since	N>YGOK
a:sinon	QI=Y9W
a:sister	BI:IEj
a:sit	dHBJBK
a:site	?ZUGBM
a:six	<JZOTQ
a:skonto	lHAKB=
a:slip	_INC@N
a:slot	JL_9EW
a:sluiten	CG?HbD
a:small	PK?LGZ
a:sms	aJ>@]D
a:so	IM=9^^
a:sofa	CM@J[R
a:soir	8C_QZ8
a:soit	;LPLId
a:sola	GJdKG@
a:sold	XMII];
a:solde	dDIKIF
a:solo	1=b6@c
a:some	?J<ICi
a:somebody	SLT?e.
a:someone	KK?AeH
a:someth	@JIKM]
a:somme	]XIHB@
a:son	5J9@Uk
a:sono	WFPY:E
a:sonst	BE?^KU
a:sont	:I<XXR
a:soon	9I>J>h
a:sorry	KG:H>d
a:sort	YIPH7P
a:space	>MHM[X
a:sport	AJ]Fe8
a:spring	5XEF9d
a:st	DICK:i
a:staat	gD17a9
a:staff	?K>M=m
a:stamp	RJ:HRX
a:stand	j<QV+>
a:standard	FHaH6L
a:start	YEHF"a
a:stat	@N^KZ@
a:stata	LNANLa
a:state	7NALGj
a:statement	AH8HCk
a:station	_JPE9N
a:statt	?<9E9w
a:statu	;ESH9[
a:stay	FRe4TA
a:stehen	EMDMFb
a:still	8BaUSK
a:stilzwijgend	GHqFE.
a:stock	;L?GCl
a:stopp	9?FBa]
a:storage	YEVL?I
a:store	X?[HJE
a:storniert	<KILEe
a:straße	?G@G@h
a:street	<K6J;t
a:student	SI>K=e
a:studio	?I<K>j
a:su	2TDKMa
a:sua	>C4E@k
a:subject	>L6LDo
a:subscription	I]_EH=
a:suit	jDAA7?
a:suite	DYLa?D
a:suivant	DV@KD_
a:sul	UB8D<_
a:sum	l:1G>=
a:summer	?KMAaQ
a:sun	BM@L;o
a:sunday	IIBK<b
a:suo	7CFUSX
a:sur	@b<5IZ
a:t	8D0G7u
a:tacitamente	KL]^C9
a:tag	aEA[=>
a:tage	<I9ICo
a:taken	G/5LTe
a:tard	a=O[F=
a:tarde	g?<?4L
a:tarjeta	:e4AYC
a:tax	GQGABb
a:te	IN8YUO
a:tea	YF:I:Y
a:team	8HFK?j
a:tell	;GFSZY
a:teléfono	=IaS9A
a:ten	LD@EXS
a:tenancy	4L<JGn
a:tenzij	>Ja>DK
a:termina	Db4ILN
a:termine	YH7<=]
a:terug	:JaVZB
a:text	>IXMDU
a:th	a;HK=I
a:thank	PDGF<_
a:that	SAbUQ8
a:that's	a?IYEA
a:the	cAKLLL
a:their	[ENV+L
a:theke	lK?EF3
a:them	>CQ7M]
a:then	ZEn@E4
a:there's	@>2YWb
a:thereafter	MaaJF=
a:they're	4JTKD^
a:third	DLCNJd
a:this	G6QJ/b
a:three	8>JB6l
a:through	3W"F7~
a:thru	HJ9KEi
a:thursday	SKEJ0c
a:ti	CX9C=a
a:ticket	G@IC-f
a:tiene	DAJCBa
a:till	&DIYhF
a:time	OH]@ML
a:to	Q@>LPc
a:today	7F>LBn
a:todo	6_Fa@F
a:together	BeFLDM
a:told	SJ9D;^
a:ton	YBR[>A
a:top	a7XE7L
a:tot	>D)aLa
a:total	N=FD<]
a:toujour	DKELKe
a:tout	G?I?N^
a:trae	EHFJg;
a:train	>H<?Uh
a:transfer	?JHKEh
a:travel	>N9KaN
a:tre	7@K;ZW
a:troi	:PBBBj
a:tu	GcO:8L
a:tua	;@NHEg
a:turn	)A=a:j
a:tussen	8?5@[R
a:tutto	WCZ@VD
a:twee	TBQA>[
a:tweede	]ZAH9I
a:twelve	;JI_?X
a:two	'=J;aZ
a:u	=,Z9Je
a:uhr	:4CIpA
a:uiterlijk	YI[E7O
a:um	:BENR[
a:un	"Ja?9i
a:una	@4"AVp
a:und	XBaM:G
a:under	TGaB7H
a:une	@XJ4Na
a:unit	UCaE1M
a:unles	[F{6G%
a:unpaid	NV?KIS
a:uns	L;.YWV
a:unserem	i>U<B5
a:unten	aaEG?7
a:unterricht	EL@F8k
a:until	YD)TT^
a:up	[;I:HX
a:upi	->]I@[
a:upstair	CMHL:k
a:us	R<XF>U
a:use	SW0GV^
a:used	AI^F1X
a:using	R?4EfH
a:usted	4>XB7_
a:utc	DKHL<b
a:uur	)60FwA
a:uw	VSE?WH
a:v	MDBI0q
a:va	a?N;EQ
a:valable	IJ9LIj
a:vale	A=M[-b
a:valid	<KOIFZ
a:valt	VEeG;8
a:van	gSNJ=D
a:vanzelf	G^iIJ.
a:variable	;MkML8
a:vast	ZE@Y/a
a:vat	,8r@A3
a:vehicle	aGHG?R
a:vereinsheim	aGCL5O
a:vereinskonto	fJDAC>
a:verlengd	ABWT<R
a:verlengen	AK^Ha6
a:verlängern	BLH_U4
a:verlängert	BHMT@Y
a:verlängerung	?I_Q<=
a:vermeld	bJFHH=
a:verrà	_HNEX:
a:versé	aLKLJC
a:vertrag	RG4[CZ
a:very	_I>I=R
a:vez	>[;H:Z
a:vier	@EPGZR
a:vieren	AC8DgB
a:view	PH@M@a
a:virement	QB<D@X
a:visa	,a0H;a
a:visit	8K[JXI
a:voi	>K<aW@
a:void	IH-??o
a:vollständig	=KCI?i
a:vom	N_;DLE
a:von	Eb9DJV
a:voor	7VM%N_
a:vor	)OQW6^
a:vorbei	6EfBQD
a:vorher	:Dk7X4
a:vorliegen	BF0aQQ
a:vos	NCJM4a
a:votre	]V%@bE
a:vous	iSa;P-
a:w	EIWK<[
a:wait	bJUC4B
a:walk	6HUKcQ
a:wall	CGBK?g
a:want	OF0XKa
a:war	2T8F9o
a:warden	CMcMCB
a:warm	FLBDh?
a:was	=@FC5r
a:wasn't	@NHNJf
a:water	3DMF3r
a:way	VK9L=b
a:wdl	ELKNLa
a:we'd	XFRH;O
a:we'll	QYU7OK
a:we're	X>;I;[
a:we've	6FLDV^
a:weather	9HMJ:e
a:wednesday	CM>I3m
a:week	=UMK,a
a:weekly	=HVHKR
a:weer	M;aV5U
a:weg	R@a>3K
a:wegen	DK>F5m
a:weil	@ZHa@?
a:weiter	5A_S4O
a:weitere	XX7C<Z
a:weken	BB;FLj
a:wel	BD@KFg
a:welcome	AD/Ea]
a:well	OG8H:c
a:wenn	JJY4EX
a:went	DIDNKe
a:werden	0>LIS_
a:were	>I6K>u
a:weten	?HUKSM
a:what	0Ce@BX
a:whatever	9GbKa5
a:when	_9fB,?
a:where	=M]@^C
a:whether	QK2.mK
a:whichever	7FUD3_
a:while	=K9J>t
a:white	=LD?^X
a:who	lI.FN>
a:whole	dG?HAC
a:wie	GAaGBJ
a:wieder	R[KP&P
a:wij	5MV:Ya
a:will	XLcHI=
a:wim	JMA_;U
a:window	jN9G9I
a:wir	JO2RYT
a:wird	=9TII]
a:wish	4KJRPW
a:with	4MO>Wa
a:withdrawal	1EJKAs
a:withdrawn	bKNLEE
a:within	6K2IQn
a:without	GXV8_@
a:wochen	BFfC?G
a:won't	F;QgCI
a:worden	:E>JEi
a:wordt	M.a[Y6
a:work	*IT@Ua
a:worth	9EOK;f
a:would	pFNGE7
a:wrist	GN?M]P
a:write	/E_84a
a:wurde	@HMMJc
a:x	BB>;Ko
a:y	IJhL;H
a:ya	6ZGa=S
a:year	B:bS4P
a:year's	VKV[A@
a:yearly	:]A@c=
a:yet	lJJK>9
a:you'd	RGV@XG
a:you'll	:?mDa<
a:you're	C^8bCX
a:you've	Y@G;AU
a:your	NRON=V
a:zaal	GLBGk6
a:zahlbar	>NLNMa
a:zahlen	;]DEHX
a:ze	;GX<NQ
a:zeggen	dK>YC=
a:zeit	VF3>9f
a:zelf	;E9FPm
a:zijn	Z6?ONP
a:zit	FEVa9E
a:zonder	=HcKFE
a:zu	aU3NLH
a:zum	HC*[/t
a:zur	QF:D^I
a:zurück	3F8PgT
a:zusammen	8IMMOa
a:zwei	7@K57h
a:zweite	DNB[e9
a:zwischen	=F7C_J
a:zł	d54:-C
a:{x}	BH"KZ~
a:¤	[OGG7Z
a:ça	bCXF?;
a:è	?J@62y
a:été	>AMEEb
a:être	EGIc2F
a:über	9JRESZ
a:überweisen	pXC>=/
a:überweisung	GIDILb
a:überwiesen	DEDLLb
a:übrigen	=C9CTZ
a:⏎	h5R3<J
aa:! !	3A:IOk
aa:# #	RD7FCb
aa:# %	P9M@+a
aa:# .	8L3TiQ
aa:# :	"@OKiV
aa:# ;	ZF>K[C
aa:# a	<=W=hC
aa:# af	AgACE<
aa:# alle	FI>JVP
aa:# am	(>R?_V
aa:# and	O>/YZK
aa:# anni	<<ID;l
aa:# at	AL>J]M
aa:# b	9L;K<s
aa:# bis	]E9?WF
aa:# by	ac8EZ1
aa:# c	>GPLEY
aa:# cr	==LMHo
aa:# days	R;BC3i
aa:# de	6^3U:Z
aa:# dr	VJHL;X
aa:# due	PLFM>Z
aa:# dwarka	DKKNKb
aa:# e	KE5ZSM
aa:# each	kB]K?-
aa:# en	3?7?^O
aa:# eur	a::@)R
aa:# euro	YZV6S<
aa:# f	9IVHRQ
aa:# for	d;-Bg7
aa:# from	]G2@9^
aa:# gal	INKOHa
aa:# gb	=FTB:V
aa:# goes	=cCFV?
aa:# h	)78OqG
aa:# heur	@H<_YB
aa:# hora	;JaDYD
aa:# hour	;LR^BH
aa:# hrs	BC*FPc
aa:# hs	:CV][:
aa:# in	d=.Fj2
aa:# is	FB7EOg
aa:# katja	EKENm3
aa:# kg	EKEIDb
aa:# km	9CMDTT
aa:# kr	Y=9A9M
aa:# kwh	<J1LBv
aa:# kč	_95>0I
aa:# l	DKCNLd
aa:# m	DJDM=m
aa:# maanden	GG:ICl
aa:# monate	EEP=WX
aa:# month	QBIQ:Z
aa:# more	gGBNJ@
aa:# no	GOLMe>
aa:# noon	KOVN<U
aa:# of	TC8H:a
aa:# off	?I=LBl
aa:# on	[S.KFL
aa:# open	mFIJB5
aa:# or	?K[YCY
aa:# p	9F2EaO
aa:# paid	-IJLJv
aa:# per	O2Z>aA
aa:# plus	aW<HK@
aa:# pm	5?9P^Y
aa:# receiv	-HLMGs
aa:# service	=LZNKK
aa:# till	1H5JhJ
aa:# to	5U#NEm
aa:# tot	>G=XNU
aa:# total	BLMNNa
aa:# u	*='9iE
aa:# uhr	<5EJlC
aa:# und	=F7C_J
aa:# utc	DKHL<b
aa:# uur	*72GpG
aa:# vat	08vAC*
aa:# will	]?0W[C
aa:# with	7I5LYZ
aa:# x	AGGN@n
aa:# y	GH=IZJ
aa:# year	9B]<3S
aa:# you	7LVLIY
aa:# zł	d54:-C
aa:# {x}	SU9G:O
aa:# ¤	ZE6A4[
aa:# ⏎	^P2B6T
aa:% .	>J;KFl
aa:% de	^G?I>K
aa:% skonto	lHAKB=
aa:. #	YUB?EP
aa:. after	_MaLF3
aa:. ask	7KHK>e
aa:. m	IH6JbH
aa:. no	Q?MC<a
aa:. please	4McL6Z
aa:. thank	dHENLD
aa:. this	gGCLJ<
aa:. you	MCE<.h
aa:. your	L>ND;Y
aa:. ¤	]<BP3N
aa:: #	@>LI_V
aa:: de	KOFN>i
aa:: no	XL@F<S
aa:: une	AI6E;k
aa:: {x}	bT9DZB
aa:: ¤	^^SE3<
aa:; #	ULWK:N
aa:; after	JKPV[6
aa:; de	@B6c>X
aa:; from	MMHH>[
aa:; if	HZVB4V
aa:; in	8=SS[J
aa:; no	:F7D<r
aa:; otherwise	[MR]82
aa:; si	QITb<6
aa:; we	>K6DXf
aa:; we'll	5LUK;c
aa:; your	KG@IG]
aa:a #	@3*CbR
aa:a day	bNPJ_0
aa:a free	=K>@Bk
aa:a further	RHjLO4
aa:a la	XIOaW8
aa:a las	O4SaV<
aa:a m	;GaGMJ
aa:a month	aGMVS?
aa:a new	DDlD4A
aa:a penalty	aOMOEA
aa:a week	7E9E=t
aa:a year	ZJWTE;
aa:a {x}	">0G;~
aa:a ¤	C[>JI]
aa:a été	CC?GIj
aa:aan de	aJEI;R
aa:ab #	7;8@?o
aa:ab .	aLPVG7
aa:ab und	?aGJLQ
aa:about #	HM>M]K
aa:account is	=aELHQ
aa:ach deposit	8INNOi
aa:af .	_VR8KA
aa:af van	:[ILLL
aa:afgeschreven .	[6EMJN
aa:after #	KG=HMY
aa:after that	LGXWQ@
aa:after which	LKWC2W
aa:again .	2G2I=x
aa:agre .	X?@MLQ
aa:ahead .	8<XKGh
aa:ahead of	BNKOKe
aa:al {x}	.G"H5~
aa:alle #	0<5?~'
aa:allow .	JM?ODf
aa:alway .	fICL?A
aa:am #	WH=IVL
aa:am .	+F*HbO
aa:am at	IOBOJc
aa:am to	HM?L3q
aa:am {x}	YYO>,O
aa:amount ¤	=HONOd
aa:an .	6F8YPc
aa:an dem	QJCaE@
aa:an den	<K=D_P
aa:an der	kJ8?K2
aa:and #	P@5EXP
aa:and a	2FMGR[
aa:and again	EJENIc
aa:and are	>KWMEb
aa:and between	JNDMMa
aa:and bring	_HaKT2
aa:and come	BL?NIg
aa:and ending	HM;ONg
aa:and ends	LM7MGl
aa:and get	-H7F9z
aa:and i'll	aH.X6O
aa:and no	SHha=0
aa:and not	^NcIC/
aa:and noth	RH_D:C
aa:and our	7J:MEp
aa:and pay	AJBU4g
aa:and renew	>aWBLK
aa:and reopen	@NMNEh
aa:and so	dcSME-
aa:and that	AMKKGa
aa:and the	X9aA"Q
aa:and then	CWbE^7
aa:and there's	QK:aaA
aa:and we	UAKT-W
aa:and we'll	I/1GRk
aa:and we've	?M=NGi
aa:and will	-GYG7a
aa:and you	JDQU-X
aa:and you'll	9IYAaH
aa:and your	VOQ2>U
aa:and {x}	SO4I3g
aa:and ¤	bI@MME
aa:anno .	GDYG>V
aa:apply for	LOdOM<
aa:approv .	?OFOIe
aa:are not	9N2HIm
aa:art .	IJdMD?
aa:as alway	ZI?M>Y
aa:as it	@NfKG=
aa:as its	YJeHI:
aa:as the	[LMG[@
aa:as usual	_T<K@I
aa:as you	>>2<Mv
aa:así que	?E?KBl
aa:at #	+?RJiG
aa:at noon	7I:Fa[
aa:at ¤	0>PWDX
aa:atm wdl	ELKNLa
aa:au plus	]>P[I:
aa:au soir	8CaQZ7
aa:au {x}	FK"L=~
aa:auf #	JLBNIa
aa:auf das	bF6?9X
aa:auf dem	k>35;C
aa:auf ihr	5@AKLl
aa:auf ihrem	5LIKJh
aa:auf unserem	mBA?F6
aa:aus .	7?V>RS
aa:aus und	LLdKK>
aa:avoid a	RK?HHW
aa:away .	?GXBOZ
aa:back .	3C=@ag
aa:back on	eG;B:K
aa:back to	]FGEc:
aa:balance #	3JELJk
aa:balance ¤	3?DKNo
aa:be cancell	nLE?H8
aa:be charg	0fOX=?
aa:be offer	NMa:T;
aa:be paid	@JCIaR
aa:be renew	DM@_8U
aa:be sold	]N:Ka7
aa:be taken	P8:QWW
aa:be the	VLXaE7
aa:be ¤	5?@MLq
aa:beantragen .	@JR?JY
aa:because of	7H6IAs
aa:because the	ZGhCQ0
aa:because you	;FJGKg
aa:before then	ZLaKB9
aa:before you	NJ]Ja7
aa:before {x}	VN>NFa
aa:beglichen .	?LCGFf
aa:bei der	PJBa^3
aa:bei uns	YB3YRG
aa:beitrag von	EHLKLa
aa:bent u	AJk@>:
aa:betaald .	eNECL=
aa:betalen .	HKCNHa
aa:between #	O@2E[M
aa:bezahlt .	BJgJCJ
aa:bij de	aEMAW?
aa:bij ons	DD>NTV
aa:bij u	EHDJEd
aa:bill ¤	8DMGGk
aa:binnen zijn	HE@OQU
aa:bis #	aF9?XF
aa:bis zum	JNDLLc
aa:bis {x}	LD9CIo
aa:bleibt die	GFEMEg
aa:book .	SE<K@Y
aa:both days	FMaK_7
aa:bring a	>HK@l4
aa:bring the	_I?KS@
aa:bring your	NC>H>]
aa:british gas	8DMGGk
aa:brought forward	DKKMJa
aa:but your	@KBNIf
aa:by a	@MDKWX
aa:by and	JMAMMd
aa:by bank	ANNNJa
aa:by direct	2e_JJ8
aa:by phone	PKXP;O
aa:by the	+IEG7x
aa:by then	rJWLD*
aa:by your	>GDMMi
aa:by {x}	JBKG(k
aa:c #	BMLNKc
aa:can be	3JNC^X
aa:can you	5LIMaT
aa:can't come	DN8D]f
aa:cancel .	DI<cRC
aa:cancell .	^G>9:Y
aa:card .	8GTQa?
aa:card on	PNdMO>
aa:card will	CbVHF@
aa:carry on	?JUVUB
aa:cash or	eNKLFB
aa:cash to	VK?IEO
aa:caso contrario	G>WSY>
aa:chang .	JH=<aY
aa:charge .	bC<a=6
aa:charge your	U?@WDN
aa:check #	<HINEj
aa:check ¤	AMNOOa
aa:chf #	%cR=CN
aa:child .	6NHMYa
aa:chinese new	LNANKd
aa:clos .	TJ^Ea2
aa:collect ¤	[dIMI4
aa:come .	TN>BWS
aa:come and	9KdJ7H
aa:come first	;KSLRU
aa:come off	_AUKH:
aa:come to	,EbI@S
aa:como muy	kC@DH;
aa:con #	IY[I9F
aa:con el	?I^ISB
aa:con il	SIVH@Q
aa:con la	9E_IW@
aa:cost ¤	7D:LGv
aa:credit #	=DELJf
aa:dag .	@H>C]N
aa:dal {x}	]I4HUN
aa:dalle #	FI>JVP
aa:date .	SL<KIT
aa:date :	EMBMKe
aa:day .	UEI>1]
aa:days .	YL>KAS
aa:de #	-];QaO
aa:de baja	aEE;;S
aa:de balie	_KFJ<T
aa:de bus	BFS[8Q
aa:de la	W9PO3Y
aa:de quoi	TM@Fa9
aa:de su	AL:B[Z
aa:de visa	DJDNDf
aa:debit .	JHbMLB
aa:del {x}	WL:ICa
aa:dem konto	h@:9DB
aa:dem sie	;JDaFO
aa:dem uns	EHLKLa
aa:deposit ¤	8INNOi
aa:der letzte	AYDaF<
aa:did not	EO<JDj
aa:direct debit	2jZF@9
aa:do not	SK>FWO
aa:do noth	;L9K:l
aa:do {x}	ILNNEc
aa:does not	;OhNNQ
aa:door .	:FX9fA
aa:door open	ANEOHb
aa:drei monate	KMbCKB
aa:due {x}	SK=K=[
aa:dès #	EH?IbD
aa:e il	E?TE5_
aa:e non	=FS]:K
aa:e si	GFS>?W
aa:each month	gUINM/
aa:een jaar	@=Ya4P
aa:effective date	IL9MNj
aa:ein .	Xa-=Z8
aa:ein jahr	LL@[KV
aa:eingegangen .	/J?H?s
aa:eingeht .	eHE[>4
aa:eingezogen .	SZ7EFA
aa:el {x}	XMG>IQ
aa:en #	UO6>OO
aa:en daarna	DDiHKG
aa:en de	YG<@=V
aa:en een	JNGNEd
aa:en el	3:a@XQ
aa:en la	VV-9eA
aa:en met	LMBMBf
aa:en su	2XFJAd
aa:en wordt	EEh:<D
aa:en {x}	US=D/Z
aa:en ¤	dFEJOF
aa:end of	MLfZ<3
aa:ends .	5HOU?X
aa:ends on	LM7MHl
aa:entre las	GH=IZJ
aa:et #	?EBHUR
aa:et la	KHdLHA
aa:et le	aaLG6C
aa:et on	TLAa;D
aa:eur #	O9>B^N
aa:euro #	HKINHa
aa:euro .	[]YE?;
aa:even if	UN>Ma;
aa:f #	CL;K9o
aa:fail which	VIWXZ"
aa:fall away	3I_JCS
aa:faute de	TM@Fa9
aa:fee #	AKMMNb
aa:fee .	CMHK?b
aa:fee of	>IYMEX
aa:festivo .	JG?JCe
aa:final #	BJDLKa
aa:follow .	ZM@KET
aa:for #	PHURb;
aa:for another	;ART9X
aa:for chinese	LNANKd
aa:for christma	OL=LGc
aa:for good	?JPKEW
aa:for the	R4I^RH
aa:for you	LG[aW/
aa:for your	OZ:D4^
aa:for {x}	DNIOaG
aa:for ¤	dW%VE:
aa:forward #	?GIJGe
aa:fr .	XB;GB_
aa:free .	8I4BaW
aa:friday {x}	IMIMEe
aa:from #	%C-GTg
aa:from the	D1eG?Q
aa:from then	JLRH?R
aa:from your	4>LGDc
aa:from ¤	7B3IFs
aa:fällig .	v:aG3'
aa:gas bill	8DMGGk
aa:geschlossen .	>I9J6r
aa:get a	6KAIY[
aa:get the	8K9L<o
aa:geöffnet .	GMBJCa
aa:give you	7GRA5j
aa:go ahead	9^@JAT
aa:go on	9IU[QH
aa:goes to	hFGDa&
aa:goes up	:GFNLn
aa:gone .	<K=CgQ
aa:gültigkeit .	IJaLI=
aa:h #	"7=SJk
aa:h .	TBUVa7
aa:h salle	MNKNo/
aa:h à	FKEJCc
aa:haben wir	<C/<;w
aa:half term	AGCK@h
aa:hall .	0E;K[V
aa:has been	+?IH3z
aa:has to	eLaK=2
aa:have a	WNKI@T
aa:have been	[J2DRV
aa:have the	6GEBaa
aa:have to	XHD9c@
aa:have your	dI<ASA
aa:hc #	=OIOLf
aa:hebben wij	<KFMGi
aa:heur .	BI@_[=
aa:holiday .	VK>KLQ
aa:home .	dH:GU?
aa:home loan	AMKNIb
aa:hour of	DOU_C<
aa:how many	BMDCeE
aa:höhe von	:?IMFj
aa:if that	YL>G>R
aa:if the	HI2J6k
aa:if you	aQJJd-
aa:if you're	VH9GKU
aa:ihr konto	5@?KLm
aa:il contratto	ZFQJ=Q
aa:il nostro	IKDF@i
aa:il {x}	c3J]+H
aa:im monat	JG9MMk
aa:im vereinsheim	_HCM6L
aa:importe :	^=ELFJ
aa:in a	XF4IKW
aa:in by	UL>MUM
aa:in caso	G>WSY>
aa:in de	M=K6YO
aa:in der	+A3aVQ
aa:in het	EFLFcB
aa:in höhe	:?IMFj
aa:in the	*AGO]Z
aa:in your	]H.G5a
aa:inc .	DJHMMb
aa:instead of	dE=NJC
aa:insurance #	_AZFE=
aa:insurance payment	>DJMMc
aa:is .	DH=bVM
aa:is added	?MGLKc
aa:is cancell	FJMC=g
aa:is de	KL^KZ>
aa:is enclos	DL@MKa
aa:is er	=]:=GZ
aa:is for	WI=K@[
aa:is good	IM9KDc
aa:is het	^D?G:O
aa:is in	9HUKBa
aa:is no	<M<ECi
aa:is not	WL=HCV
aa:is now	DKBNHe
aa:is on	2G7G:x
aa:is payable	8JHK_Y
aa:is renew	=Mh_J1
aa:is the	kG7ZD5
aa:is unpaid	=KLOOg
aa:is your	_HIW<F
aa:is ¤	[I?LCL
aa:ist damit	?JCNJh
aa:ist der	<H=^?U
aa:ist die	ZDbD<;
aa:it .	R94EDi
aa:it back	/COIaa
aa:it for	:KOKFg
aa:it goes	9D8Bo@
aa:it in	HM;JU[
aa:it is	:KoJ=<
aa:it to	ZK?DZD
aa:it up	<LZMEN
aa:it was	?LSKES
aa:j .	<MKNNf
aa:je #	:JFI7o
aa:je reken	7^BFIT
aa:k .	4KAHEn
aa:keep the	UMXI]9
aa:keep your	SKNG?V
aa:konto .	QO=;=a
aa:konto ab	cDKNN=
aa:kr #	d?DC7?
aa:kwh #	<IJMLk
aa:kündigen wir	iLB?L7
aa:l #	MOKNEa
aa:la cuenta	aa8D;C
aa:la póliza	cLCMEC
aa:la salle	ABCIBg
aa:las #	C6Ma]>
aa:last .	YI?IHV
aa:last one	GKYF=X
aa:late fee	BCAHFd
aa:latest .	VF-U>X
aa:le #	CB5Hm8
aa:le compte	NUA?:V
aa:le {x}	X^8B/R
aa:les parent	HNGM8m
aa:level #	KNOOBb
aa:lo que	>GYDe>
aa:loan emi	AMKNIb
aa:look at	MJFJ7d
aa:m #	?F<G6q
aa:m .	+C[DRR
aa:m {x}	AI=JDf
aa:may be	bKaH=-
aa:mediodía .	HGRCf6
aa:mee .	JL@LCf
aa:met #	HBHMEe
aa:met een	EEc55W
aa:met {x}	LMBMBf
aa:midi .	YD:@aE
aa:minuit .	BKaa?/
aa:mit #	jJMNM8
aa:mit der	9;@XVb
aa:monday {x}	6MLLJl
aa:money in	8N@I[Z
aa:month #	aIJNMH
aa:month .	L=7IJo
aa:month to	FNEc=E
aa:month unles	NOkIO7
aa:morn .	5J<L^L
aa:must be	?H]L<O
aa:muy tarde	kC@DH;
aa:möglich .	:KL:aP
aa:n #	jH,ID@
aa:n .	^J>MCI
aa:n page	.LHMJs
aa:need .	6C:GUk
aa:need do	;L9K:l
aa:need to	N>cDa@
aa:net pay	3NINMn
aa:new one	9GYQ>M
aa:new year	LN:NLh
aa:next one	>M^MJK
aa:nicht .	AEC=Ie
aa:niet .	;BS@D_
aa:niet meer	DBEa;S
aa:no hay	DJ:Z:g
aa:no longer	"Fo9EP
aa:no need	a@DIXJ
aa:no se	R@a88K
aa:no te	C:FS@a
aa:noon .	0I[ITP
aa:not a	jMVHB0
aa:not be	)E4Ddd
aa:not take	XN<L>d
aa:noth .	1J;X:n
aa:noth to	5DCNiD
aa:now .	6D=MLn
aa:nr .	HLGNAe
aa:number of	<O:MKi
aa:of #	cACE5L
aa:of it	RN8ZH[
aa:of rs	aOMOGA
aa:of the	SD=UcD
aa:of this	>MCNJg
aa:of your	?DRa1U
aa:of {x}	gG4NKI
aa:of ¤	W]OF2I
aa:off .	0@cH?i
aa:off your	8^ZDT>
aa:offer to	_MW>U8
aa:ohne abzug	lIHKK0
aa:om #	9B2;t4
aa:on #	CIhY/F
aa:on .	7HAhEO
aa:on for	;B[^KK
aa:on it	=MNNHe
aa:on our	@KBLGc
aa:on the	aT5><V
aa:on us	7I9D>p
aa:on we	>kKNL7
aa:on your	1T?:Qh
aa:on {x}	RE"aAa
aa:one .	BK0ERn
aa:ons binnen	FF@OXP
aa:ontvangen .	5=VBAd
aa:onze reken	dHBCGC
aa:op .	XETM:S
aa:op de	?<W=ZP
aa:op onze	eHBCGC
aa:op uw	.8?EBt
aa:op {x}	QTAH6]
aa:open .	LI>K=^
aa:open again	8N>NJi
aa:or in	aN^[86
aa:or it	=GKCcQ
aa:or ring	bMGJFI
aa:or the	MTMZb8
aa:or we	RK8Ck,
aa:or we'll	eNLL=?
aa:or your	VBQZQ5
aa:or {x}	9IGF8r
aa:ore #	130N{2
aa:otherwise we'll	NIaVE@
aa:out of	AMJNCd
aa:over .	@Ma>a8
aa:over to	;NONJa
aa:overmaken ?	bKIIBD
aa:p .	6H/AX_
aa:p m	<J@JaI
aa:pagato il	6LgMKE
aa:page #	WC9G:Y
aa:paid .	aKCJ?M
aa:paid by	EIcMKH
aa:paid for	PM:HDa
aa:paid in	ALENJc
aa:paid {x}	7NOONj
aa:paid ¤	aIKLBE
aa:par carte	R6HIH[
aa:par la	FQ;EFb
aa:par virement	AIFKGb
aa:part of	:L=GaN
aa:pay #	6KALDo
aa:pay the	uK;=71
aa:payable {x}	<OONLe
aa:payable ¤	DLNNNa
aa:payment .	aF@M^>
aa:payment by	HHeOO>
aa:payment on	aHNNJB
aa:penalty of	aOMOEB
aa:per l'anno	CMLW@S
aa:per lastschrift	9jFII7
aa:per maand	<7UGE[
aa:per un	=LjDJK
aa:perché il	cL9>BJ
aa:permitt .	?LCMBe
aa:plac go	ZNJL?W
aa:please .	cD.AUC
aa:plus tard	^?>_K<
aa:pm #	=AGKWV
aa:pm .	LF-aOS
aa:pm and	COZM]?
aa:poi va	EKoJE3
aa:policy will	^KA^=<
aa:por la	@G>F9j
aa:pour douze	KW>HC_
aa:pour le	TL<@aM
aa:pour un	HZS[E;
aa:purch #	ALMOOa
aa:póliza .	cCZLC7
aa:que se	SKG@aE
aa:r #	Nd3DLF
aa:rate .	XKaNL;
aa:reach us	COMOHc
aa:receiv .	?MJLJc
aa:reken .	*iADFQ
aa:renew automatically	DNa_B?
aa:renew for	<La]F>
aa:renew it	@LB?[_
aa:renew your	6a>:fB
aa:renouvelle sauf	JNgHL6
aa:rent #	GMLNJa
aa:rent :	?NhNM:
aa:rent ¤	,<D>_f
aa:reopen on	@NMNEh
aa:return to	GK>H5e
aa:roll on	>LH_@Y
aa:room #	EG:Gm7
aa:rs #	7J8KIr
aa:rs .	mH>G79
aa:rt #	FLKNKa
aa:s .	aF:J7X
aa:saldo final	CJEMLa
aa:same as	JDcNJA
aa:sauf si	JJc@L@
aa:schrijven we	<]:Y9M
aa:se aprobó	>G@K:n
aa:se renueva	;FNVG[
aa:sein .	aB/[X;
aa:seine gültigkeit	IJaLI=
aa:send it	5LCLUg
aa:send you	HM@T9a
aa:sera reconduit	IJYXF?
aa:sera résilié	iH>@I>
aa:service code	=LZNKK
aa:shall be	IMZEZ<
aa:should be	9KBM=i
aa:si no	6HZf78
aa:si vous	=IaJZ=
aa:sich nicht	LKaCIG
aa:sich um	MMX>NR
aa:siempre .	AV8H^K
aa:sig purch	ALMOOa
aa:sign .	ENML>_
aa:six month	=NaJ^H
aa:so don't	YG>L:N
aa:so on	N_NOM>
aa:so please	^D^J2@
aa:so that	aX4Ea2
aa:so the	.G:E_k
aa:so there's	8C:NHs
aa:so we	IK=MW]
aa:so you	WL<J@a
aa:so you're	>J?NJh
aa:soir .	8CaQZ7
aa:staff train	GNIOEc
aa:start of	2NBOOl
aa:statt .	EIAJ.q
aa:stilzwijgend verlengd	KLdJK<
aa:stop .	?Mj=Y.
aa:su cuenta	1WFJAf
aa:subject to	>L6LDo
aa:sun #	GNAMDg
aa:sur le	KT>?9[
aa:t #	HIGLFd
aa:t m	AI=JDf
aa:take it	MM;:cQ
aa:take place	XN<L>d
aa:taken .	?EKNMf
aa:tard .	[H@[T7
aa:tarde .	gDDD6H
aa:tax #	5GEMEo
aa:tell us	4JOU^J
aa:thank .	2MIMLo
aa:that .	WGS]<E
aa:that day	NE@JFa
aa:that is	9JYJBa
aa:that we	VMAC_7
aa:that you	>IXWBS
aa:the #	nG8J<9
aa:the account	N8YJUN
aa:the balance	XDa@95
aa:the bank	BJ>LV^
aa:the book	bK;G;N
aa:the card	aVcII3
aa:the clubhouse	=NLNdA
aa:the content	aIAMJK
aa:the cost	]LFG@L
aa:the day	aH.D<^
aa:the desk	2KcIFG
aa:the door	]J/E7a
aa:the end	MLeZ<4
aa:the fee	^BXHL>
aa:the first	gJ;J[8
aa:the follow	MLaLDD
aa:the full	JGaLIF
aa:the hall	>LKN2q
aa:the house	ALFK7d
aa:the last	SXLU7K
aa:the library	_IAG=T
aa:the list	QLJF8[
aa:the matter	oLDKA4
aa:the money	FJR;cH
aa:the monthly	?I?NMk
aa:the morn	?LIMQU
aa:the new	AEHMAd
aa:the next	7>^QMN
aa:the old	9IXK?O
aa:the other	YMAM@L
aa:the phone	;FhDK6
aa:the premium	LM:Eaa
aa:the price	=HIGZY
aa:the rest	eH;KY7
aa:the wait	ZL_IA:
aa:the whole	dG?HAD
aa:the {x}	EM<NGk
aa:the ¤	aB8T:H
aa:then .	pFDG5:
aa:then it	FN_La2
aa:then on	VGNH?R
aa:then the	-DiI;H
aa:then you	]KaLE4
aa:there is	RT9HT]
aa:there's no	OJN[<T
aa:there's noth	=EFOcH
aa:this time	DL<EGe
aa:three month	=LEH?h
aa:through {x}	?W,HAn
aa:thru {x}	HJ9KEi
aa:till #	7I5Ji@
aa:till {x}	:M^MIU
aa:time .	[H7K_J
aa:time :	>L>L4s
aa:to #	<F%E3~
aa:to a	aF[E<C
aa:to an	WKbHD=
aa:to another	<O=T^G
aa:to avoid	EB_Z]:
aa:to be	bF@CYD
aa:to cancel	6J7cRU
aa:to do	YA4JYM
aa:to go	NLeJF8
aa:to have	MIaF<N
aa:to keep	gIlG<'
aa:to other	iL=KW4
aa:to our	BKJJ@a
aa:to pay	lB;:Z7
aa:to renew	JN@2kC
aa:to stay	aMXFR?
aa:to take	SN?a?[
aa:to the	^Ta:R0
aa:to you	YI:?+c
aa:to your	+Q>G>q
aa:to {x}	-H)H@~
aa:to ¤	??JH=i
aa:tot #	DJ<YaA
aa:tot en	LMBMBf
aa:tot {x}	IJBJ=k
aa:total #	aF2JB[
aa:total payable	DLNNNa
aa:train .	IM<OEi
aa:transfer to	<MNNJf
aa:tussen #	8A<@TX
aa:two year	?NSJHX
aa:u #	AIBI/s
aa:u .	8>4BaT
aa:u de	CJ;K@i
aa:u een	MMaKCB
aa:uhr .	.<DVaH
aa:uhr im	BF=HYM
aa:um #	9A=JYV
aa:un #	>JFKEd
aa:un anno	HG]F?P
aa:und #	RE9D_F
aa:und am	WYPH;H
aa:und geht	GJhLI9
aa:und verlängert	IK]8HM
aa:und {x}	OE>HS[
aa:under the	?OOF@_
aa:unit #	aG:J6M
aa:unles terminat	MN^LN:
aa:unles you	&Vx@<2
aa:unpaid .	0HGNLs
aa:uns bekannten	FJLLMa
aa:unserem konto	eBJEJ>
aa:until {x}	SF#YV^
aa:up .	GHNJ@[
aa:up by	EM?NKd
aa:up to	?HLKE]
aa:upi #	2JELDt
aa:us .	GH>?Rd
aa:us to	^JVJ@F
aa:use the	PH<L]U
aa:usual .	cCENJE
aa:uur .	4?2UUS
aa:uw reken	PU;FBQ
aa:va avanti	EKoJE3
aa:valt de	YHaH>;
aa:van #	WF8B_G
aa:van de	HH;Y9c
aa:van je	<W?ZHO
aa:van uw	[^LGB:
aa:via de	VL;7c;
aa:visa b	FJCNDf
aa:visit ¤	?NLOIg
aa:von #	V>6;-^
aa:von dem	;HKJLg
aa:von ihnen	H]K^?5
aa:von ihrem	^WFKI3
aa:von selbst	HDA?aW
aa:voor de	^F8J=W
aa:vorliegen .	EH8OR[
aa:votre contrat	cH7VEA
aa:vous le	aEa==7
aa:want to	WM;NUV
aa:was ¤	<FIOMm
aa:we are	JI[Dc4
aa:we can't	@IS;o/
aa:we have	.?>I_j
aa:we het	>=W[]<
aa:we know	CK?LeC
aa:we need	lKFDE9
aa:we niet	=D<W;d
aa:we shall	WHV=KL
aa:we will	_:P9KL
aa:we won't	FJ?YKY
aa:we'll give	7B5E6s
aa:we'll have	fK@FK:
aa:we'll send	ML@QDY
aa:weather permitt	=KALBg
aa:week .	8JKLFh
aa:weg .	GD[L>O
aa:werden .	/B?AXf
aa:when the	gFRP1@
aa:when you	VKLM=Q
aa:whether you	KNA9gC
aa:which is	YM[U;9
aa:which mean	6M@KDl
aa:which the	SLdV41
aa:which we	DM<IS_
aa:wij uw	MMALa<
aa:will accept	dMONN?
aa:will come	OX6MI_
aa:will go	GaDOMD
aa:will no	IMgJF;
aa:will not	I8N=XS
aa:will renew	ENPaBC
aa:will stop	FL_;SI
aa:will then	?KfMF=
aa:wir #	QG=^CK
aa:wir die	@a:UGR
aa:wird .	@H:a[F
aa:wird der	REaM:A
aa:wish to	;MOTVC
aa:with a	/aFHPV
aa:with dr	HL>MRZ
aa:with it	XJeKD8
aa:with no	GN9MJk
aa:with thank	0LHMKq
aa:with us	MKBa5^
aa:with your	GJeJCQ
aa:without a	8GAFSb
aa:won't be	??JVC_
aa:wordt het	97V^W;
aa:wordt stilzwijgend	NLbLL>
aa:work .	NKBH>c
aa:worth ¤	>JRMBa
aa:would be	jJ:J=<
aa:write to	9LT<:c
aa:x #	HJKNGb
aa:x ¤	HNIOLa
aa:y despué	WEU[=>
aa:y el	?Z[H6N
aa:y la	UWUH:I
aa:y las	HJ?JRR
aa:y le	><QG>b
aa:y no	/Aaa)A
aa:y que	<I,?We
aa:y se	U<U99T
aa:y {x}	aC<IFM
aa:year #	<KZI]C
aa:year .	TA<:Kc
aa:you !	>MGNHf
aa:you .	q:>9>>
aa:you a	PLED8_
aa:you are	RHU^]6
aa:you asked	8@8HKq
aa:you can	MG<^^>
aa:you can't	DL_YL9
aa:you do	VL@MES
aa:you don't	<CYYGS
aa:you for	aYa91@
aa:you may	6L^D<Q
aa:you must	SMfKE5
aa:you need	MKGG7c
aa:you on	<K^KGK
aa:you owe	=JHNMf
aa:you paid	IL;KEa
aa:you pay	aB5AAW
aa:you the	1J:T;p
aa:you to	aGiB=.
aa:you want	RMCCa=
aa:you were	AJ8LCp
aa:you will	8JkEA=
aa:you wish	<LCTVS
aa:you won't	UM7bCM
aa:you would	2KUQCU
aa:you ¤	,IGMHw
aa:you'd like	4KPEf@
aa:you'll be	0Ia@b;
aa:you'll need	DNPM@Y
aa:your #	;MZN@Z
aa:your .	VI4G@T
aa:your account	,[FG<d
aa:your bank	%69HC}
aa:your bill	=K[OLO
aa:your card	Tg"TRD
aa:your first	7]3B<g
aa:your licence	aM_KJ8
aa:your money	>NTRWD
aa:your new	Aa2IJd
aa:your next	=J5KYb
aa:your old	6FbG>L
aa:your payment	@GcNNJ
aa:your plan	]B=@BX
aa:your policy	aK>WT<
aa:zijn .	UA;MUK
aa:zijn wij	FI;I9l
aa:zu .	BI<H=k
aa:zum {x}	?KCKLj
aa:zurück .	4I<8jV
aa:zwischen #	=F7C_J
aa:{x} #	/B,RrP
aa:{x} .	oV&QAM
aa:{x} ;	?COU@a
aa:{x} ?	wJ>@6*
aa:{x} a	T>9Yn-
aa:{x} alle	DIFKk6
aa:{x} and	YQ;O8T
aa:{x} as	AObLR@
aa:{x} at	GL=M]M
aa:{x} con	JLKM6n
aa:{x} de	DFFKj9
aa:{x} en	e=a@F7
aa:{x} for	5LHL][
aa:{x} is	<LINGg
aa:{x} le	G8aaIB
aa:{x} nur	JOMOAb
aa:{x} om	ILFIf<
aa:{x} ore	GFGFd?
aa:{x} por	1LJNLr
aa:{x} so	ANKOIe
aa:{x} to	AOJN=m
aa:{x} total	BL"NL}
aa:{x} und	cC=HSJ
aa:{x} we	LN>ONf
aa:{x} y	^A5S<R
aa:{x} {x}	cb5>#B
aa:{x} ¤	"=HJG~
aa:{x} à	aI9Ev(
aa:{x} ⏎	-LDLAs
aa:¤ #	QR@A<f
aa:¤ .	OcZAU5
aa:¤ bezahlt	7LNOOj
aa:¤ im	FF8LKl
aa:¤ offen	nEMNN2
aa:à #	8?9SXV
aa:à la	<C4HGm
aa:à minuit	>BnS@/
aa:über #	KNaMEA
aa:überweisen .	iYEE@5
aa:überwiesen .	FFEMMa
aa:⏎ #	lGSB);
aa:⏎ ¤	pU;H@,
b0:!	8FVJ9h
b0:#	a?8B9^
b0:.	Q]L>*T
b0:;	?I^NDa
b0:a	_9HO"U
b0:ab	1.<>B~
b0:abbuchung	[W>GF=
b0:ablauf	=ErI=0
b0:abonnement	HKCEKa
b0:abono	0FDJKr
b0:about	A;VH&c
b0:account	L42G@m
b0:actual	HMGNKd
b0:addebito	H^JMM@
b0:added	;IALDl
b0:admitt	HMBNId
b0:after	QA^8=N
b0:again	WFEK7Y
b0:agm	:H@FCh
b0:am	RLOB=V
b0:amount	a2HHGN
b0:and	;M%GE}
b0:approv	9EAMFi
b0:arequipa	AF?LEk
b0:around	09IE-r
b0:arriv	:HEL9n
b0:arrival	:?7FbD
b0:arrive	EH=L@g
b0:as	>MmKD5
b0:at	>@7D<r
b0:au	H9U?6c
b0:ausgestellt	JKEMKf
b0:autumn	<JMLMh
b0:avant	KB>X<W
b0:award	BI5H>m
b0:b	0EIJ2e
b0:back	*?-BEz
b0:balance	(9AGH|
b0:bank	74=J6u
b0:be	RGZL?J
b0:bedrag	H>NMM]
b0:before	>;_<[O
b0:began	;I@JHi
b0:begin	5C/D"~
b0:beginn	P82C"p
b0:being	HEZJ>O
b0:bellinzona	>J=MEk
b0:bestellt	DJFMHg
b0:betaaldatum	JX@BFO
b0:betrag	EbCHF7
b0:between	9H8KEv
b0:beyond	>LgID=
b0:bis	H:YESQ
b0:book	aF5K5a
b0:born	EHAHEg
b0:bought	6E8I@w
b0:busines	fMDKI?
b0:by	^?BJiA
b0:c	IM?NKa
b0:caducidad	BDkKI1
b0:call	YD;F=Y
b0:camp	FKBH;l
b0:card	-JBLKr
b0:cash	8JMNNi
b0:charg	NP:HGX
b0:charge	CL=HEf
b0:check	)B3I]M
b0:chf	d3=G3U
b0:clos	[7M;SK
b0:close	QF>Dc@
b0:collect	:WDL:f
b0:collection	[U?IGB
b0:commenc	CH*IAw
b0:commencement	LKGM;l
b0:complet	II4NGo
b0:confirmation	=D?E<j
b0:credit	CGBK@g
b0:crédit	IFLLKb
b0:cuenta	ABCMIg
b0:da	DZBF8Y
b0:dag	<BMB3c
b0:dagteken	CIDLGf
b0:dal	@;6@,~
b0:dall	IKFHBc
b0:data	9B=JEv
b0:date	a@JA<R
b0:dated	JC7C<i
b0:datum	WC1;g:
b0:day	U<P5*a
b0:days	hH8LC>
b0:de	[705-j
b0:deadline	Y87.TP
b0:debit	Ug;E0&
b0:decorrenza	DD9G7r
b0:del	><BLMk
b0:deliver	DIBI5k
b0:delivery	:L:L;g
b0:dem	G6N8Pd
b0:den	O.GMRQ
b0:der	Z?Df'G
b0:des	YF=H>]
b0:desde	DFDJGj
b0:di	5@2Aj?
b0:died	FLIMGa
b0:dienstag	9B7Bm8
b0:dinsdag	OI;Bi;
b0:discharg	CLBNGi
b0:do	]0P0BI
b0:dob	CG<J?r
b0:donderdag	:>:EcI
b0:done	6C.F8w
b0:du	-A-E;~
b0:due	QN7=cE
b0:début	IJGLFa
b0:e	JAaH[@
b0:efecto	GHDMEf
b0:effective	->"B;~
b0:einddatum	EElH@6
b0:einschließlich	MHDaQ9
b0:eintritt	FI@MFi
b0:el	KQP@=a
b0:emessa	IMLLCc
b0:emisión	DHGMIe
b0:emitida	AFBLGf
b0:en	Ka7?,Z
b0:end	3=E6>k
b0:ended	4F-HHw
b0:ending	V+a;6F
b0:ends	2=h6EH
b0:entro	P*Na^/
b0:er	aB3:4X
b0:erhalten	=HKMLd
b0:et	@ICLWR
b0:eur	p:HG=1
b0:euro	X"6C9c
b0:even	FLKL>f
b0:exp	3:p?59
b0:expect	c@?KFC
b0:expir	,0T<6^
b0:expire	F<hE5;
b0:expiry	3?aECL
b0:facturado	KKLNLa
b0:factuurdatum	FGGLIg
b0:fakturadatum	<H@KCm
b0:fattura	6Z>IIT
b0:fecha	09(AgF
b0:fin	4ESHHQ
b0:fine	nJ?JD2
b0:finish	1=^B4O
b0:fitt	AL@MIh
b0:for	LY"=K^
b0:fr	D55@dF
b0:freitag	TD5]V?
b0:fri	a:+IbA
b0:friday	U>[SU@
b0:from	6H/E7~
b0:full	5MLMMl
b0:fälligkeit	HWT?3R
b0:gebühren	V9IGJO
b0:geplaatst	EMCOEg
b0:giorno	-<NEUS
b0:giovedì	T?9O]E
b0:given	8H8F6t
b0:grant	>I'H@|
b0:hall	@KJMUU
b0:hasta	@3^a%M
b0:home	LF<K4b
b0:il	ETC@Na
b0:importe	V<AHDV
b0:importo	YaGEF1
b0:in	_B-G,_
b0:ingang	JLKNEb
b0:ingangsdatum	GI:KCn
b0:inicio	HH@J<m
b0:inspect	BI3HEl
b0:install	>>AIDi
b0:instalment	aJAEDC
b0:insurance	HG/LBo
b0:invoice	G?KLDg
b0:is	XF9F>a
b0:issu	5E2HB~
b0:issue	aFSHG@
b0:it	a@EB0N
b0:join	KMINFb
b0:juev	?CBKcG
b0:jusqu'au	I,TY?W
b0:k	=KVLFQ
b0:kč	dGAJ@>
b0:l	=?<KCp
b0:laps	EHrKC/
b0:larkmobile	EC=IBr
b0:latest	]I@IAJ
b0:le	LJIBCg
b0:leav	:BGJ:k
b0:left	LO6O>n
b0:lesson	<BBHXX
b0:lundi	BK@^7a
b0:lune	CAKBbF
b0:längsten	aB>BAO
b0:lì	HJCNHg
b0:m	J;[QEH
b0:ma	GE:;_I
b0:maandag	AE8YRU
b0:made	:GDK7r
b0:mail	7B07<z
b0:mardi	:>.AfF
b0:mart	F@2?aN
b0:martedì	?EVB^C
b0:meet	SEAI&k
b0:mercoledì	P=9RaF
b0:mercredi	@FPIbG
b0:mi	:A;8aR
b0:midnight	ZH<G=V
b0:mit	>B]A<O
b0:mittwoch	]A4RZB
b0:miércol	>D9Sj:
b0:mon	I>7<jA
b0:monday	WO?GTP
b0:montanari	<HHMGi
b0:month	>KLIBa
b0:mulhearne	AJMMKd
b0:mutuelle	ILGNLa
b0:notice	<C8/Jt
b0:of	2QFG1|
b0:off	Z;W>/M
b0:on	QPQB?a
b0:one	ID>LAb
b0:ontvangen	;GDLFj
b0:op	GYS:3^
b0:open	3E?E*y
b0:or	%B+AS|
b0:order	8?EMGk
b0:out	KEQ=%Y
b0:over	7GNH>^
b0:owe	<MLNNf
b0:pagamento	i_FJJ/
b0:pago	a6BIGK
b0:paid	<A/HGp
b0:park	DJ4KaM
b0:part	T8ZB;G
b0:pasado	@A<MGk
b0:pass	9G*I;x
b0:past	ZGcIF8
b0:pay	P>@GJU
b0:payable	[+;C=N
b0:payment	MK6@>Z
b0:per	"WY*:l
b0:period	KJ#GI~
b0:periode	MMFLJe
b0:periodo	HGBKHf
b0:place	CK>K>i
b0:plan	=GaHLG
b0:plazo	DCA@Ca
b0:pm	?G[BFW
b0:post	<JGICm
b0:prepar	>HAIEk
b0:print	0D1B;{
b0:próximo	PSa[=1
b0:purchas	CI:KEm
b0:read	6>ZI*Z
b0:receipt	GMJL7i
b0:receiv	+;CH?~
b0:rechnungsdatum	4EKLLp
b0:reg	FNKNDd
b0:register	8F@J*p
b0:registration	>J:MJm
b0:repayment	q>@G:0
b0:report	GK?NCl
b0:request	IIHE>d
b0:return	GK8KTU
b0:review	BFGM:h
b0:rond	MR1<9b
b0:rosenmontag	DKBL3o
b0:runs	4b6LIY
b0:sa	FH?JZO
b0:sabato	;9H:i@
b0:saldo	;AIKHg
b0:samedi	@BFDg>
b0:samstag	<F38Y]
b0:sat	N;"=hD
b0:saturday	[I@?a?
b0:say	lGEB86
b0:says	1=kJ?<
b0:scade	5;LK<]
b0:scadenza	aMI19>
b0:schedul	6k=HE:
b0:schedule	h=MK>=
b0:school	<F*D-z
b0:seit	B?8BCq
b0:sent	FJGK@f
b0:servic	EJ<GAh
b0:service	=GXHXB
b0:session	^LJN6Y
b0:sign	5I8H8q
b0:since	7E"H<~
b0:sind	6B-A+~
b0:so	pD+U*O
b0:spätesten	Q@VOBM
b0:stand	8C*C:~
b0:start	><"@?~
b0:statement	D?DJ>o
b0:summe	Q6HFEX
b0:sun	8?2E]R
b0:sunday	c87Tb8
b0:sábado	>F:GaI
b0:taken	<86I>u
b0:tard	hKIGH:
b0:tegen	i3O:M>
b0:term	ZARB>L
b0:terminat	GHh8A<
b0:termine	OD]44O
b0:test	HI,F6r
b0:thank	6LJNJj
b0:that's	r?HD2.
b0:this	,E/F7{
b0:through	"1kJ0M
b0:thru	17f?8H
b0:thu	;EEDaH
b0:thur	A>O@VU
b0:thursday	a<6Wh4
b0:ticket	4=(Bm=
b0:til	9KZLE[
b0:till	U>V9,U
b0:time	RI9I7e
b0:to	"@~@:L
b0:today	FK>NKe
b0:toll	ALGNKa
b0:tot	%5B9Fr
b0:trip	@H9KFl
b0:ttc	AaNMNC
b0:tue	:E7HgF
b0:tues	bD6DWF
b0:tuesday	C95SgL
b0:uiterlijk	j.@[N4
b0:und	CD<IRf
b0:until	@>gADS
b0:up	W:_@NF
b0:upto	aEaG8=
b0:us	ND=?@_
b0:utrecht	FI;KCi
b0:valid	CH-IDu
b0:valuta	>GEMKg
b0:van	*9"D?~
b0:vanaf	3OO@)g
b0:vence	Y[7CDI
b0:vencimento	YY<GJ2
b0:vencimiento	^WR;'6
b0:vendredi	E>RXRI
b0:versement	><HLIg
b0:vertragsbeginn	HG4DKm
b0:vertragsende	F?_]A+
b0:vervaldag	fV5@?:
b0:vervaldatum	C_V@B@
b0:vervalt	;JiMH9
b0:verzonden	@I?MCk
b0:viern	cD5^V-
b0:visit	4D:EJe
b0:visita	GH;K1o
b0:voldaan	:@KNLh
b0:vom	;E)GE~
b0:von	GM;NIk
b0:voor	WG6IbF
b0:vorauszahlungen	q<GGJ1
b0:vrijdag	X6Y?c/
b0:vóór	I0ANhG
b0:was	8LEKAl
b0:wed	U=0?aL
b0:wednesday	V@/JcH
b0:weds	ZCCLa@
b0:when	-A]H@c
b0:wo	BG8DVR
b0:woensdag	>HNZPJ
b0:y	WB=JF^
b0:year	KBaE7P
b0:you	M7.?*d
b0:your	QE9K<Y
b0:za	TC9?_H
b0:zahlungsziel	j7DEG9
b0:zaragoza	EI?MGg
b0:zaterdag	Q>89g@
b0:zeitraum	FJKKJg
b0:zo	IB7ESV
b0:zondag	9DHbh,
b0:zum	F<aBHY
b0:{x}	WLfMS0
b0:¤	g?5HFB
b0:º	]b>J>1
b0:échéance	;eL<8V
b0:énergie	HIFKGg
b1:.	6XZ@QR
b1::	<=@<nN
b1:;	7HVDST
b1:a	+8+HF~
b1:abbuchung	We;GD3
b1:ablauf	VATF<K
b1:abonada	BICNMc
b1:abonnement	<H6i>V
b1:abono	DCKMLa
b1:abzug	dFFJG=
b1:acaba	T<q@1(
b1:accept	UFDDc;
b1:account	W^EN1K
b1:active	?H]FBH
b1:actual	EJ;KCl
b1:addebitata	ARCL@Z
b1:addebito	=QAHDT
b1:added	<C@NGh
b1:advance	aIJMHC
b1:af	1^a=M@
b1:agm	TH;G0]
b1:agreement	8F><X_
b1:ahead	dKFMDD
b1:al	@D:B9p
b1:all	:Z9H4e
b1:allow	=L:KEh
b1:also	aRD]<5
b1:alta	>CCLIg
b1:am	P#NSbG
b1:amount	Z=GIGM
b1:an	@GSI<^
b1:and	N;WKJN
b1:annual	DJEL<e
b1:annuelle	H>TH=X
b1:annulée	BLCFIb
b1:ante	c/FSb1
b1:appeal	7L@FPa
b1:appear	;LDL9o
b1:appli	BFbIOG
b1:application	8K?J^P
b1:apply	9I9K:r
b1:appointment	>I;HYV
b1:apr	fGIHC;
b1:aprè	?=jR4:
b1:are	aINKX6
b1:arrear	HBFH<^
b1:arriv	HD3A<n
b1:arrive	J<B>Kb
b1:as	&>FIE}
b1:asked	dJ<LIG
b1:assessment	NI:IK[
b1:at	CD+E,u
b1:attiva	OMDNNa
b1:auction	8LBN@n
b1:auf	<BTE6X
b1:aus	*@^HJ_
b1:australia	BMNL=e
b1:automatically	Y8M;FR
b1:autopay	9k?GF:
b1:autumn	?IFLLc
b1:available	6AOB@c
b1:avant	V4LOZA
b1:avez	aI8L[0
b1:avviso	FMFLJa
b1:away	F7TD;a
b1:b	-D_G(P
b1:back	Q@TIUG
b1:bail	HKbLK@
b1:balance	QL<IBZ
b1:banco	Sd:E?@
b1:bank	Yd0D<F
b1:bar	=MJMKc
b1:bedingungen	LK9GHi
b1:bedrag	hNAE;<
b1:before	OG7GTY
b1:befristet	<FW>6T
b1:began	DI1JCr
b1:begin	2C%GI~
b1:beginn	<D@HUU
b1:beginnt	HK9MIi
b1:begleichen	fHMML;
b1:beitrag	5]EMD[
b1:below	UaLLT4
b1:bescheid	FG=I?j
b1:betaald	IC8FGd
b1:betaaldatum	O?HLIZ
b1:betalen	V==A;Q
b1:betrag	UaGGG;
b1:bezahlt	8HZKKZ
b1:bill	NMPD9X
b1:birth	KNINLa
b1:bis	L=GfRD
b1:biscuit	=GIMLe
b1:bitte	TBTNV%
b1:bleibt	CK;I<i
b1:blood	FJILAb
b1:board	=LELaM
b1:boiler	>J5JUY
b1:book	?@MA<i
b1:booster	<B@KbQ
b1:born	FLFMIi
b1:both	RJFK<]
b1:bought	BF9MMl
b1:brest	JLBMFc
b1:by	VN6RBV
b1:c	5H1M<z
b1:caduca	17gC;I
b1:call	8FRA1i
b1:came	?LFOJg
b1:canada	KHi;=2
b1:cancel	7F0ga/
b1:cancell	5CBg;M
b1:cancellation	=E8HZP
b1:canone	>FINKl
b1:car	OFbGCC
b1:card	VDI;>Y
b1:carta	Bi]DD/
b1:carte	B]>JKM
b1:cease	@G_LGF
b1:certificate	BHBFQa
b1:chang	XHNK;O
b1:change	;DXFUL
b1:charg	Hb7>BP
b1:charge	F,SB4f
b1:check	h7PA+K
b1:chiusa	ILKLAa
b1:chiuso	DJCJCf
b1:christma	OG:F=a
b1:cierra	4=fB9K
b1:cita	=?DH]P
b1:claim	8]8GbG
b1:clas	6D[HRH
b1:class	AJBK=g
b1:clear	gH<I6M
b1:client	^E<B?I
b1:clinic	8IYI[H
b1:clos	0;gB>S
b1:close	FEYab6
b1:club	T@a63R
b1:clubhouse	TLEMa@
b1:coach	LGIG>^
b1:code	AL8MGm
b1:collect	Aa3CQP
b1:come	^K%9SP
b1:coming	c@9I9G
b1:commenc	CJ-MMt
b1:commence	EI3H]Z
b1:complet	7HmI;@
b1:compra	HKCNGf
b1:compte	L];>2N
b1:compter	@B<I>s
b1:con	08.G7~
b1:concert	YL@M4X
b1:conclud	>IkJC8
b1:conclude	BGhJC;
b1:constaté	=MKMBh
b1:consumi	IMFOLb
b1:conto	<f@FDG
b1:contract	<HPY:V
b1:contrat	CJa<DG
b1:contrato	II5IGj
b1:controllo	8@AEdH
b1:correct	:GGMHh
b1:corso	FG^J=K
b1:cosa	]aCDE/
b1:council	AK2LCi
b1:coupon	[E5FD^
b1:cour	<HZGMW
b1:court	VAZ<LH
b1:coverage	@G9ENn
b1:credit	LC7I:k
b1:cross	EKJNHa
b1:cuenta	]TBJD:
b1:cumple	KGkHK7
b1:cuota	@DHLId
b1:current	BKlL@8
b1:cut	cLGLEA
b1:d	=DaIDJ
b1:d'ici	j/CWL7
b1:da	7C3CHl
b1:dagteken	CLDNGg
b1:dal	LI:HCj
b1:dan	8HQPe/
b1:dance	EICJFa
b1:das	PH:@Be
b1:dat	>ESZ:N
b1:data	^X1C6K
b1:dated	LHTI?X
b1:datum	C@4CMc
b1:day	VYGS7T
b1:days	0;I?5u
b1:dd	?L>M?m
b1:de	a6S?AN
b1:deadline	GC79j9
b1:deal	=F^IEL
b1:debit	LR4@NU
b1:decision	<KBIYa
b1:declaration	DG3GUh
b1:decorrenza	LMCNFe
b1:del	C?5RPe
b1:delinquent	j=4HE?
b1:deliver	QJ;KWQ
b1:delivery	4H?ISc
b1:demand	bJEIFD
b1:deposit	LC=JDa
b1:depui	1E6E9y
b1:der	+7ZA^K
b1:dernier	:E6<Ar
b1:des	lB@F3<
b1:description	DIMNNa
b1:desde	8E#@>~
b1:detail	2GiIc5
b1:di	Y-Ka"a
b1:dicht	JMDLCa
b1:die	5]UZ[:
b1:dies	SCiG=6
b1:direct	KaHM@F
b1:disappear	:@]J]=
b1:discharg	aK:H>P
b1:disdetta	CF6a:T
b1:do	a?eH22
b1:dob	=HCKEl
b1:done	6CVF[Q
b1:door	JaI<<O
b1:dose	:HCKWS
b1:down	&BDG6v
b1:draw	:G?MBn
b1:dt	a>9J<O
b1:du	PYg=L4
b1:due	b6PCNE
b1:dès	>@WC<Z
b1:débit	Ea:GFO
b1:délivré	FK9MGm
b1:dû	N=JLE]
b1:e	mM.C:@
b1:early	=LANLf
b1:eerste	MXKL=O
b1:efecto	DCK>?_
b1:effect	0DcB?M
b1:effective	bI4KDK
b1:einddatum	BAgHC;
b1:einde	FHgHE<
b1:eindigt	??_EDK
b1:eingang	QG>ZDR
b1:einlösbar	:Dd@:E
b1:el	RHC_f6
b1:emessa	HIIMIb
b1:emisión	CKBMFk
b1:empiezan	GG?IOZ
b1:en	L7WHCU
b1:encaissé	8JLONi
b1:end	=D_?CO
b1:ende	QF-ICo
b1:ended	2D9D=q
b1:endet	2=aN:I
b1:ends	'=fO1J
b1:entre	AEDJ9q
b1:entrichten	eJHKH;
b1:entro	a-CRY=
b1:entry	9KZJ=P
b1:envelope	fLHLS6
b1:er	S48O8a
b1:erfolgt	9UFJHb
b1:es	V@EUOM
b1:estimat	ILBL>a
b1:et	UX9Ea;
b1:eur	RZ:HDQ
b1:even	aK=?]=
b1:exam	2F>HdI
b1:examination	7I7JbV
b1:exchange	DNLOGb
b1:exigible	q=>HA2
b1:exp	8;dD>D
b1:expect	jHAK=<
b1:expir	C?aD;M
b1:expiration	6?sH>5
b1:expire	+;UE_I
b1:expiry	8A]C?K
b1:extend	MMS@Ka
b1:factura	VAFI>V
b1:facture	BJKNKe
b1:factuur	IKJOIc
b1:fait	EJ>LCg
b1:fall	];/C8M
b1:fattura	BFGMHl
b1:fecha	W83P+^
b1:fee	P><A5]
b1:fees	pE9HC5
b1:ferme	NKGKCd
b1:fermé	MLAMDf
b1:fermée	GI@LAi
b1:fest	eAFIBA
b1:file	3WEKEb
b1:filed	>L6IeJ
b1:fill	0C>L@q
b1:fin	7@X<;T
b1:final	_:aF=<
b1:findet	KJJN7j
b1:fine	VDcH::
b1:finisce	C8tC:/
b1:finish	">o@.F
b1:finit	ICgEB;
b1:fino	O4WTDN
b1:first	Lf"=ML
b1:fitt	OB:I8b
b1:fixed	3FNH8c
b1:flat	:MUJ^C
b1:fly	BISE8a
b1:follow	BC7I4j
b1:for	R7M<[I
b1:force	8DaE=R
b1:form	MA0PRU
b1:free	X@-FK_
b1:from	M;&B1r
b1:full	V>6HUP
b1:fund	BHWB5a
b1:fällig	POL>TB
b1:fälligkeit	]"OD9P
b1:fälligkeiten	gGILL=
b1:fälligkeitstag	T>>H?U
b1:für	;C>HcC
b1:gaat	Xd:G?D
b1:gate	8ELLDf
b1:gave	@MHKJf
b1:geb	DF>MFq
b1:geboren	HJFLHe
b1:geht	:;nN;>
b1:geld	WX9A:T
b1:geldig	GFQG?X
b1:geliefert	@JBNHh
b1:geschlossen	DIkE78
b1:gesloten	II@LBe
b1:gilt	7EU;7[
b1:given	_I8C9T
b1:go	c;EC3T
b1:going	ZMaMC>
b1:gone	:GOJ>a
b1:good	@;_>.S
b1:graag	eGBCM:
b1:grace	dIFBL6
b1:grant	@IQJEU
b1:guarantee	MNcNM>
b1:générale	JLHLCa
b1:gültig	CFJB;a
b1:h	IIVH2Y
b1:haben	aK?@>Y
b1:had	=M<HTh
b1:half	VS;F4T
b1:hall	BI?JFe
b1:hand	P@=aHT
b1:has	'M.?]^
b1:hasta	W,QOQH
b1:hat	BG>J>k
b1:have	pE8]A8
b1:hear	IL@HUY
b1:held	b@(H5S
b1:here	lH;BBD
b1:herinner	IGGMGa
b1:het	a2AR[>
b1:him	KKFK?a
b1:hire	=MWKFR
b1:hold	8GaA4O
b1:home	SH3I[J
b1:honour	aLVJ=@
b1:hour	JKOK=]
b1:hrs	@JNK^K
b1:ich	6CUE<b
b1:ihnen	5BK?aT
b1:il	YB9I:g
b1:in	DE"FSq
b1:incasso	<WCJEP
b1:includ	^GV^D5
b1:inicio	KJFK8l
b1:inspection	DJ3LgN
b1:instalment	OW9GGR
b1:insurance	CG>GIj
b1:invoice	:H@JHr
b1:is	P:6L]V
b1:issu	AJ2JA{
b1:issue	+HSJGa
b1:ist	M5?D^T
b1:it	YGK@NN
b1:jaar	>E@JCg
b1:join	?LBJDi
b1:journey	CKaK;T
b1:judgment	CMLOMa
b1:junta	5B>IGg
b1:jusqu'au	=H]bP1
b1:just	QN4GGa
b1:k	]GZMH?
b1:keer	JTHK8c
b1:keys	?GcLM?
b1:kitchen	[J7DXS
b1:klaar	<]9>5a
b1:know	1HST^3
b1:kommt	9O:DUS
b1:komt	a:4BJU
b1:kr	ZH=KAJ
b1:ksh	mH@ML4
b1:kündbar	<?Me@2
b1:kündigung	CI8[@^
b1:l	BK;LIk
b1:la	'/I7Cj
b1:laatst	9E?a9a
b1:laatste	_:OYR9
b1:lady	SL;KFX
b1:laps	2AOC>[
b1:lapse	6HOJFZ
b1:last	OF?1@c
b1:late	?=AKBk
b1:latest	QJS?XA
b1:laufzeit	FHa=@S
b1:le	L3?Xt4
b1:lease	1BO=[T
b1:leav	4A4GPh
b1:leave	6=A[9c
b1:lectura	KLIOGb
b1:left	KIbJ=D
b1:les	?DaIJP
b1:lesson	SCWGd:
b1:letter	7D;AOl
b1:letzter	S7X-5Q
b1:lieferung	XF[K]:
b1:lieu	@c:GDT
b1:line	@KdHAE
b1:list	BEW?EZ
b1:live	AKBJFd
b1:livré	IKEMGa
b1:loan	QI9G8b
b1:lock	59VBe<
b1:lodg	KB:MaR
b1:loi	IKCMHb
b1:loopt	>BZAAP
b1:lost	=GcIGF
b1:lot	YMKM@S
b1:läuft	B>^;@J
b1:m	R@ZY9@
b1:maanden	ILeNL;
b1:made	<D2GXi
b1:mahnung	DHGLEb
b1:mail	1@+M:v
b1:make	EJBMEb
b1:matur	;GlKE9
b1:maturity	/FhF>@
b1:me	NH3H=g
b1:meet	VC=G,d
b1:member	D@a@9Q
b1:met	1@S_MQ
b1:meter	=EVIHT
b1:midnight	LEaF=F
b1:minut	BKBMFg
b1:monate	IKdEK9
b1:money	dDH7,L
b1:montant	LgCHI6
b1:month	D0D71q
b1:more	7I[FSV
b1:motor	HGLK?Y
b1:move	UGYI5K
b1:moved	7H?JaY
b1:mr	nEEI@5
b1:mrs	BFJMDd
b1:muss	MG;8cJ
b1:must	aK8>AT
b1:möglich	9C5^P]
b1:n	nW5H@5
b1:name	8HUEDa
b1:namur	JKBNHd
b1:nata	FGBIEh
b1:nato	GJGLCa
b1:nd	KU=JGV
b1:need	M;^0KJ
b1:new	>W^LFL
b1:next	e9<8QH
b1:nicht	gC7M;I
b1:niet	aC,XJP
b1:night	4E9IaO
b1:no	:HLZ;[
b1:noch	4CQ8QY
b1:nog	DI6;*w
b1:noon	PD]OX;
b1:not	bH0?5b
b1:noth	BLFLBe
b1:notice	0DNZSM
b1:now	NE=K9_
b1:numero	DDdG7E
b1:nur	?FS9VN
b1:nächste	9V(?cK
b1:né	IIEIGg
b1:née	HIFLFd
b1:obra	IKEMDa
b1:of	aKCA:Z
b1:off	RZc9;;
b1:offer	KK@GFc
b1:office	IB3^YT
b1:on	SB7Gr@
b1:one	CPU@3a
b1:online	QB6TaC
b1:only	:GYG:Z
b1:ons	;HU;J_
b1:op	F*?Yw4
b1:open	aC<@JV
b1:order	?MTA;a
b1:out	E0cBCP
b1:ouvert	LLAJBd
b1:over	D1b@,U
b1:owe	cOONJB
b1:pagamento	N=IGFZ
b1:pagata	7C?JKj
b1:pagato	QB:BE_
b1:pago	4.?CEt
b1:paid	aBQF=J
b1:paiement	U<BFGW
b1:panne	IL?GEb
b1:paper	>K>H8l
b1:para	W:3P)a
b1:parent	]MHL:O
b1:park	AK8L<m
b1:part	^8J<6P
b1:parte	9O8GBl
b1:partir	<<DC<s
b1:partire	JI3GHo
b1:party	WI=I3]
b1:pas	DFBFBi
b1:passage	?LENIf
b1:passport	EJ1KXf
b1:passé	<BUH@Z
b1:patient	IKYM?O
b1:pay	T_DF;O
b1:payable	V2<FDT
b1:payer	6ba<CV
b1:payment	fR;C4D
b1:paypal	M>HOMZ
b1:payé	A@AMHm
b1:pension	8[CNBV
b1:per	lM+U_1
b1:period	7=BBCn
b1:periode	CHaFEK
b1:periodo	BGIIDc
b1:phone	9I@G5r
b1:place	5HJK5o
b1:plan	QaXBZ7
b1:plann	Gb>@DK
b1:play	:HTH:Z
b1:please	aIGa@/
b1:plus	hKIGH:
b1:policy	;D*CE{
b1:portal	6GTTJT
b1:post	PB3D.b
b1:pour	t+#SV3
b1:preisgarantie	IKNB@X
b1:premium	:DPHEg
b1:prepar	AL@MHk
b1:present	T=9KCa
b1:previou	MNENGb
b1:pric	@M@L;g
b1:price	+[II=_
b1:print	aH2G.[
b1:prossima	>A<HXX
b1:prossimo	Ab>EFE
b1:prélevé	>eILM:
b1:prélèvement	[P8=7O
b1:prévu	W8JMLa
b1:prévue	@F6A8o
b1:próximo	483BKi
b1:public	DNEOGc
b1:quarter	Z?:F?V
b1:quote	f@AE=B
b1:r	(=ZIDa
b1:rate	]FaF7:
b1:read	2E*<Zm
b1:ready	QF9F:a
b1:receipt	;K<GMb
b1:receiv	XA9TSK
b1:rechnungsdatum	AHEJEd
b1:recibo	DiDKH8
b1:record	<E<ICm
b1:redeem	DFM@8_
b1:refund	CLIMGb
b1:register	8F6Gda
b1:registration	;FLF8a
b1:registrato	FG9LDl
b1:reken	fT9F>>
b1:relevé	JHHOIc
b1:reminder	@KIM@h
b1:remit	bLKMJ?
b1:renew	LaP"+V
b1:renewal	4SWQ5P
b1:renouvelle	JJc@L@
b1:renovación	;aIW6J
b1:rent	X4RH5Q
b1:reopen	>K?L@q
b1:repair	9H_K:L
b1:replac	DNbL@A
b1:reply	;DLLBb
b1:report	?K:M@r
b1:reprend	AC?LDi
b1:request	SK=KYN
b1:requir	R?g@8>
b1:rest	[AID1U
b1:retir	EL;NCi
b1:return	7D5>aU
b1:review	7A=HZd
b1:reward	=IdMJA
b1:reçu	>GAKIj
b1:rhône	HIFKGg
b1:rilasciato	JJ@LDg
b1:ring	;KAY5g
b1:road	:HQF7h
b1:roof	?IAMAh
b1:room	7E6LLm
b1:run	RJ=MIY
b1:runs	*>S=3_
b1:réglée	B7KLKd
b1:s	8G;EVq
b1:s'achève	GFsDB.
b1:s'arrête	GHdJD=
b1:salary	QT;NJP
b1:saldo	F:=CBi
b1:sale	6;6G8}
b1:saving	@@;MHi
b1:scad	aR=NL:
b1:scade	TQY8a"
b1:scadenza	WPT;9A
b1:scaduta	6?DMKo
b1:scan	>I;GJa
b1:schedul	[O=E9M
b1:school	3K]ZPD
b1:season	;EN<XT
b1:second	cIGH=D
b1:secretary	KLBSa5
b1:see	6IAK=o
b1:seen	?K>K=g
b1:seit	KL>MIh
b1:send	QI?H.a
b1:sent	<F?I5o
b1:servic	>L8HRb
b1:service	8CGFPc
b1:será	:KPCGa
b1:session	IB<B_G
b1:set	aD;EIN
b1:settl	xI<G8*
b1:settle	[KFG>Q
b1:settlement	bFHLIA
b1:ship	I;;LEe
b1:shop	HHX?:X
b1:show	GMGPJc
b1:shut	I@GESZ
b1:si	NIGIcB
b1:sie	L:IND_
b1:sign	XF3EaM
b1:signé	FG?LAi
b1:sind	=GR?dF
b1:site	aI>LDF
b1:slip	6Lf^C4
b1:slot	:J?IP_
b1:so	U8CGaE
b1:soit	gDXA50
b1:sold	=J>GAe
b1:somit	EGeHCH
b1:souscrit	KK=KIe
b1:spent	XCiI:-
b1:splatnosti	XHAG@M
b1:spring	>KIMMd
b1:spätesten	a:&e:M
b1:st	N<DLGX
b1:staat	.:ADFr
b1:start	CT'EGq
b1:stay	:HkE3@
b1:stop	<9p&-D
b1:store	@L:KdI
b1:storten	iHJME7
b1:street	DK9L;o
b1:subscription	;P9TG^
b1:summer	@IFKHd
b1:sweep	>FdLC@
b1:t	K<OSGR
b1:take	aA7F6P
b1:taken	QVV=PE
b1:tard	Q@LVQJ
b1:tardar	Y=6]JE
b1:tarde	C<Ob;E
b1:tardi	XIDcF8
b1:tarihi	fC4F=A
b1:tarjeta	XE7CEa
b1:tax	KRXG>J
b1:teacher	CN<HXV
b1:tenant	>JZK8V
b1:term	;?aA3V
b1:terme	CBrH>0
b1:termin	OC9DQS
b1:termina	J5s<7;
b1:terminat	:FaP:G
b1:terminate	CGjAG;
b1:termine	6=j7<J
b1:terug	<?>?hG
b1:test	4CJCVa
b1:th	cJIOGH
b1:than	UM:^JG
b1:that	E;PATT
b1:the	FV<?"k
b1:them	0BY>^J
b1:there	<BIG1l
b1:this	hV0DEA
b1:three	i?LNK8
b1:through	3>gA9L
b1:ticket	?JhGH?
b1:till	NK7G[S
b1:time	aPDZ'E
b1:to	L8;T?f
b1:tot	:@hCO=
b1:total	3bKMMb
b1:train	8KaJ>K
b1:transfer	O>?KCZ
b1:travel	XKNI8Q
b1:treasurer	jNBK=9
b1:trip	<K-J;y
b1:tuesday	IMKMDg
b1:u	B=[2A_
b1:uhr	EJTL@U
b1:uiterlijk	K:BRc=
b1:uiterste	b5?;8E
b1:und	L:2C6n
b1:unit	5IbF<T
b1:unpaid	]C;HDK
b1:uns	Q=H2aT
b1:until	B<USKN
b1:up	K1[CPM
b1:us	]>8YQF
b1:use	-CUA@_
b1:used	6FhE:G
b1:uw	E3?LIn
b1:v	9F8J1v
b1:va	XCYB3R
b1:valable	6@N;/a
b1:valid	FAUC:X
b1:validity	BEEG?a
b1:validité	AIkHD7
b1:value	2A<GcR
b1:van	WHSD]?
b1:vanaf	JHAH5s
b1:vence	a%rA3+
b1:vencimiento	Z4P?_>
b1:verfällt	8BnJ@3
b1:verliert	IJaLI=
b1:verloopt	;<cG;I
b1:vers	:=;HT_
b1:versement	7Z;L<Y
b1:versé	>BGMFf
b1:vertrag	6Bm94D
b1:vertragsende	CEX>CN
b1:vervaldatum	m3YJH+
b1:vervallen	4?VG>Q
b1:vigore	LMHNIa
b1:visa	W;BJCV
b1:void	3CnH?>
b1:volgende	GT@J8b
b1:voor	WF>J^?
b1:vor	9JV=>a
b1:voraussichtlich	;E@KDo
b1:vos	_/8G;L
b1:vous	V>MBaC
b1:válida	CHeKL:
b1:wage	Z=7K:P
b1:want	YI1@MR
b1:war	[EBH6T
b1:ward	?JCNCg
b1:warranty	DJiJI8
b1:was	.C;I=~
b1:we	B]:?1f
b1:week	HB<?:r
b1:werden	P]3E4;
b1:wet	FK?LBg
b1:weten	EHTOV:
b1:when	]e>K;7
b1:which	XJ<<eN
b1:wie	_>UU=@
b1:will	UEXI9K
b1:window	XI7J>T
b1:wir	LT?MUQ
b1:wird	JaI?/H
b1:with	O?*AVX
b1:withdrawal	^_?IC9
b1:without	eLDK?F
b1:wordt	c+3?5b
b1:work	3DM?S]
b1:writ	CM;[a7
b1:written	^D;GGN
b1:wurde	;=/E;w
b1:y	MH%DPe
b1:year	I<4;?u
b1:yes	@K9F5p
b1:you	c>4L@Z
b1:your	W?Q>b;
b1:yourself	fJGJ>@
b1:zahlbar	JY8?>V
b1:zahlen	lMILN5
b1:zahlung	fGFII=
b1:zeitraum	@J@KHn
b1:zijn	_C4U;O
b1:zimmer	BMJNHd
b1:zone	DOKOKc
b1:zur	CD]K8a
b1:{x}	UMQC6a
b1:¤	aNPEBA
b1:º	<@@LCp
b1:à	/<2;Zc
b1:è	S<_Fn%
b1:échue	P<GIH[
b1:échéance	l0S?;=
b1:édité	?A8HAm
b1:émis	CLFNHg
b1:émise	>KHMJe
b1:último	6VAFDf
b1:überwiesen	>HENMe
b2:#	T=TCG[
b2:%	,G^=>a
b2:.	QQD@FX
b2::	29[KP^
b2:;	XE2I]X
b2:a	G:fARJ
b2:ab	;GTJGX
b2:abo	IJc:EQ
b2:abono	9@WF@Y
b2:abrechnungszeitraum	CM@KHd
b2:accept	OJ?I_F
b2:account	PVPE8N
b2:addebito	EiDLK3
b2:after	dE0J8K
b2:again	8BFJaQ
b2:against	ZH^LG;
b2:agre	8ESC?c
b2:agreement	BJcEFB
b2:al	AS7EU_
b2:all	TFJE3Y
b2:alla	P?aCL>
b2:allgemeinen	JLBJIa
b2:also	gIOS<:
b2:am	0EPJfQ
b2:amount	[<EI?M
b2:an	K;W8OS
b2:and	VTtO>,
b2:annual	5B/BSc
b2:any	=BVT[J
b2:app	OH:Sa6
b2:are	];A9AX
b2:as	<]TG:Q
b2:asked	MK=G9[
b2:at	T?RDHR
b2:au	WET<7U
b2:aura	DbGL0R
b2:auto	UYGaC9
b2:avant	9IZaP4
b2:avis	A<GJDf
b2:b	Y?=@MW
b2:back	3G0DMo
b2:baja	@L7T;_
b2:balance	GV;KBY
b2:bank	Sb5B];
b2:bar	;HEMGg
b2:be	AKZ=JZ
b2:bedrag	S@=B@[
b2:been	ZD>X)W
b2:before	KA:M@c
b2:begin	aLDMj2
b2:bei	b8N;FG
b2:beim	Wa?KEI
b2:being	QHaIGL
b2:betal	Kg4FD;
b2:between	:GKJSa
b2:bij	IJXC7a
b2:bill	A?:ICq
b2:bis	BG0U3l
b2:bitte	aD0aH4
b2:bloccato	AF9HCm
b2:blood	FKCHc?
b2:boiler	V>RFQL
b2:bond	ZKeLC6
b2:bonifico	J;EGE]
b2:box	a<WH?F
b2:brought	;FIKaU
b2:buchen	TgBEE,
b2:by	I^V:%[
b2:c	5JdJGK
b2:calendar	dI>L>F
b2:call	MD3GXU
b2:came	TIAJ?X
b2:camp	EKDLAe
b2:can	<D/@fR
b2:cancele	FM>bGC
b2:car	?JcM=D
b2:card	JBU=SS
b2:carri	>KNJ@Y
b2:case	7I:A[f
b2:certificate	HHZJ@M
b2:change	?H;KZX
b2:charg	WP;OGN
b2:charge	_TM?a9
b2:che	:_VFX=
b2:check	3WcFKD
b2:chiuso	JMFLGb
b2:claim	=GEC>h
b2:clas	7DaCPF
b2:clear	vJAF:/
b2:client	TL?^CK
b2:clos	JB<H*m
b2:close	cL@Z@=
b2:club	OLJH?V
b2:code	TJSK:L
b2:collect	eR7GH>
b2:collection	<=YJFa
b2:come	EOQA&a
b2:commenc	BLaNMJ
b2:committee	^KDL<J
b2:como	]S?]J5
b2:con	DW^Q?F
b2:contract	FH[5EP
b2:contrat	CKCDHd
b2:contrato	HIA@Xa
b2:contratto	DHBUAa
b2:corso	@CXF<P
b2:counter	mEDHB:
b2:cour	@CME=c
b2:course	;I7K>t
b2:court	FF@J]U
b2:cover	9CTC9W
b2:crown	EL=JcA
b2:cuenta	QN<E=a
b2:current	>;DDYc
b2:cut	dK=KCN
b2:d	CHDKIh
b2:d'hiver	DKKK>c
b2:da	@YOG[H
b2:dal	1=WS]D
b2:dan	KI7GaG
b2:das	[S7a9@
b2:dat	^S;X.I
b2:data	-eXFFB
b2:datum	SA6=(]
b2:day	R?EYRM
b2:days	kBZ?8.
b2:dear	eBEDAA
b2:debit	^U8HBO
b2:deduction	pDFLG2
b2:del	a>WMEE
b2:delivery	MK]I<O
b2:dem	QO1IWU
b2:den	4YSU:T
b2:der	KOP8IZ
b2:derzeit	KGaHIK
b2:des	SC8?WR
b2:description	BCMLMe
b2:desde	HD;FEn
b2:devi	HM?NGd
b2:di	3IdQ&_
b2:dica	=IOGYQ
b2:die	Q=2IOa
b2:direct	*M;BUg
b2:discount	9IeJDD
b2:dit	cKXA6<
b2:do	RA4ISY
b2:door	<C4[:d
b2:dossier	GM=NFd
b2:down	8L=JXT
b2:draw	=JAL;g
b2:du	LFTI?X
b2:due	P3EChE
b2:délai	^DT]=4
b2:día	bC=FOK
b2:días	:FSHCa
b2:e	O:Z:>Q
b2:each	N4<JG[
b2:eerste	>XRGVP
b2:effective	<HbHGE
b2:ein	?aIKYA
b2:el	'n<>BW
b2:electricity	?H<FZc
b2:en	>FRKC_
b2:enclos	KOMNBa
b2:end	R?X6@K
b2:endet	ZEH_?B
b2:ends	BL?K6f
b2:enter	BNCIDd
b2:er	cT.96S
b2:era	8CEJIj
b2:es	QK@RdB
b2:est	D9Y2B_
b2:et	BASI6W
b2:eur	_@@KAQ
b2:euro	P6=EA^
b2:every	@I9LeL
b2:example	IJaWF<
b2:exchange	DLHOCb
b2:expect	8KSK?^
b2:expir	<GwKE(
b2:expiration	@GWIEM
b2:extra	^B@JVA
b2:f	3?KGVg
b2:facture	>GJLIn
b2:fall	_DLD;I
b2:fase	FLFNIb
b2:fattura	EGHMHj
b2:fecha	-L_R4[
b2:fee	T>>HRN
b2:fell	8LBMAi
b2:fibre	DMLOLa
b2:fin	[?>D:^
b2:final	h62H;G
b2:finish	YIPD=O
b2:fino	QHGW<U
b2:first	P<QALR
b2:fixed	XJ]J]4
b2:flat	9LYM7Y
b2:for	WM@IXJ
b2:force	AL[H>K
b2:form	gMGZT,
b2:four	>LWCAb
b2:fr	6hJNH>
b2:free	.=T5QU
b2:fri	CMJN6j
b2:from	QC[PZ?
b2:fue	@??KCj
b2:fund	dIHK;@
b2:fällig	]JfA%*
b2:für	=G:B>n
b2:gaat	F75BDm
b2:geb	HMKOLa
b2:geht	=JL_?J
b2:geld	mB=8D<
b2:geldig	HKG@Ga
b2:gesendet	IH>G;i
b2:get	[BPF0Q
b2:gets	^O8CW?
b2:give	kJ7H7A
b2:given	JL;Z>]
b2:go	Y7QE.R
b2:goes	K_T=1K
b2:good	UCcF6@
b2:got	WK?J?U
b2:graag	_IGHU;
b2:grati	AH;@Te
b2:gratuita	>I6:dJ
b2:grundsteuer	eA?HBC
b2:guarantee	EKBMFb
b2:h	aHSJ>A
b2:haben	9>4BZ_
b2:had	DaEA9V
b2:half	RX7E^A
b2:hall	>G9G[U
b2:hand	HK<JaK
b2:hasta	WFLiA3
b2:have	@D[PSR
b2:haven't	PJSP_3
b2:hear	CK@H:l
b2:held	]KJN?G
b2:her	TEFH2[
b2:het	eHCIIG
b2:hire	2DVIGO
b2:his	ZB.CLa
b2:hold	]B/AaQ
b2:home	@J;BVa
b2:hour	@NBNCe
b2:huur	GE@JHe
b2:i	Ra0FAN
b2:if	Y@9Bc?
b2:ihn	^RXDA7
b2:ihnen	@GJAEd
b2:ihr	ZH1H9Z
b2:ihre	N7G1W[
b2:ihrem	[V=KFA
b2:ihren	;IQ@[R
b2:ihrer	HG<ET]
b2:il	RH;WaB
b2:im	]D?H?O
b2:importe	ZLHE>M
b2:inspection	?BaI*X
b2:instalment	=IJLKg
b2:insurance	=GD=Jg
b2:interest	5F7MJp
b2:into	6H8LBo
b2:invoice	WH<KFU
b2:isn't	dLIB7H
b2:issu	LN4NKm
b2:issue	4G0KDz
b2:ist	<@a<aA
b2:it	_JZ@AD
b2:it's	NAkC1<
b2:its	QAQ@ES
b2:jaar	HHlCH4
b2:je	9g0CYD
b2:junta	<BBJV_
b2:kan	GGVQ0X
b2:keep	^K:F9]
b2:kindly	RMHFa9
b2:kitchen	QK8GU]
b2:know	PKFO^@
b2:konto	3WGML]
b2:kündigung	AJM^=J
b2:la	Ug=D>N
b2:laatste	9BaX-I
b2:landlord	]M;H;P
b2:last	?5a7"^
b2:late	>EBKCl
b2:later	UM:^JG
b2:le	UUVPR;
b2:lease	UDDF<]
b2:leav	K9_@[D
b2:leave	O>UJ0X
b2:left	7D.KGt
b2:leistung	=JKKFd
b2:les	MB0;UY
b2:lesson	OJ?K5Y
b2:letzte	J];D:X
b2:letzter	MB^WB;
b2:lieu	H<GLiN
b2:lift	bLQMA?
b2:line	AI6KDi
b2:list	;JBIWX
b2:lo	PT3@?a
b2:loan	5HRLAY
b2:loopt	</R8=^
b2:läuft	GGfBFD
b2:límite	pGGLM.
b2:m	@TC<VZ
b2:made	ONBNCa
b2:mail	2FnDa(
b2:make	]JAM6b
b2:me	iH5UR)
b2:meet	1IDJh@
b2:member	AB;HEj
b2:membership	=GaAFQ
b2:mesi	EFaDGG
b2:met	DF=HFh
b2:meter	BG<FEl
b2:minimum	aKgML0
b2:mir	VJ9PIV
b2:mit	<DXG9W
b2:mme	6E<IFo
b2:mois	JVa6@M
b2:money	qJ;GE3
b2:month	PX=:ZK
b2:monthly	aK;F<G
b2:mot	>IMSSN
b2:move	@INI3c
b2:moved	9FXEaO
b2:mr	RG-FRX
b2:mrs	8J6IWc
b2:muss	VK7a=E
b2:muy	F@Q];I
b2:my	bH@>QK
b2:más	Y=6]JE
b2:müssen	AIUQ:W
b2:n	4H9LG{
b2:nach	YG<J[C
b2:name	ZJRLa7
b2:nd	m4FKC;
b2:need	VJ5AWS
b2:net	lFAH@8
b2:neuer	COGL>c
b2:new	?cUC)M
b2:next	UIc=V4
b2:nicht	HU)_6V
b2:niet	Q85U>a
b2:noch	=Kg=-M
b2:nog	JH<BWX
b2:noi	RU@a4S
b2:non	W@BW?N
b2:nos	=C4H?u
b2:not	@?[/I[
b2:notice	8JAZ<j
b2:notre	IMHNIb
b2:nous	BFJ_P<
b2:now	^FS@OC
b2:nr	KMBOLe
b2:number	aKFN2T
b2:nur	>JG^:Y
b2:nächste	3I^A1X
b2:o	WFNC>M
b2:obra	DIZJ;Q
b2:off	S<JQWP
b2:offer	EH;J?i
b2:office	NH6=VZ
b2:offre	LK?KK_
b2:ohne	]E6Q?V
b2:old	RDIG9^
b2:on	QG6QKa
b2:only	6JREXQ
b2:ons	<I2YY@
b2:onze	YA<E;[
b2:op	*TLATZ
b2:open	>GLGRZ
b2:opzeggen	DJ:e;C
b2:opération	HFJKId
b2:or	LLW:ZH
b2:order	1_GIIQ
b2:ordinaria	]GCJj0
b2:ore	:CgA@E
b2:original	?LDMDe
b2:other	FJCJ:c
b2:out	W34>'g
b2:ouvert	NMFMFb
b2:owe	OG@KC]
b2:paga	oFCGF3
b2:pagabile	kI9BB6
b2:pagar	mKGGF6
b2:pagare	bIIIFD
b2:pagata	aL<GDH
b2:page	=KENNd
b2:paid	aDUC@G
b2:par	Ia4R<M
b2:para	GH9CcJ
b2:parish	NKGI@a
b2:park	9IAEGm
b2:parvenir	SH@UMM
b2:pas	SC2K@g
b2:pass	CJbFDC
b2:past	^J:KFT
b2:pay	L<?F<e
b2:payable	FcJLMA
b2:payer	S>@E@V
b2:payment	JV8G@[
b2:pension	QG=L@]
b2:per	VON@7Q
b2:period	JEO_;O
b2:periodo	6ACGCs
b2:pick	9I7E^W
b2:più	WHAbF;
b2:place	6JSGWP
b2:plan	47H7Ua
b2:plazo	iB2A;N
b2:please	^FRS5V
b2:pm	IJ=^YA
b2:policy	;?LCAa
b2:poll	?MEM<g
b2:por	NX1?:^
b2:post	TI>K>]
b2:pour	VHLDf3
b2:prei	DH8GAj
b2:premium	UGgLK9
b2:prend	@EdHBA
b2:previou	GLELLa
b2:previsto	@aJKKL
b2:pric	GK6IHj
b2:price	C2SFAa
b2:prochain	U[7?]3
b2:prélèvement	2oDIH5
b2:próxima	12QC[P
b2:próximo	Pa3FCB
b2:période	ILHKKc
b2:que	O<WBBT
b2:r	S2/G5Z
b2:rabi	9??CaL
b2:ran	DM=NLe
b2:rata	Z7DH@Q
b2:rate	@?EHEd
b2:rd	ND>LH]
b2:reach	bC>HII
b2:read	IMDOAa
b2:receipt	>LGLP]
b2:receiv	*GIIBx
b2:recibo	5BGIFj
b2:record	?K?LGf
b2:register	a@aN:E
b2:registration	^KgIC2
b2:reiseversicherung	EEU@ES
b2:relevé	BBJM;f
b2:remain	NEk>P4
b2:renew	78VS@X
b2:renewal	H7XO;Q
b2:rent	cA6JTC
b2:report	IN?KPY
b2:resident	EK^U>B
b2:resta	AJFGHf
b2:reste	<J@b@N
b2:return	=KWJPQ
b2:ring	ZJ@6i8
b2:roof	<MQL=d
b2:rota	=L;K7o
b2:round	HJ@KK^
b2:rs	mDEI=8
b2:run	*AdGXI
b2:runs	Y?SE?O
b2:régler	mFBC5?
b2:résiliation	@?9eDH
b2:s	2EoF55
b2:saldare	bMIHE@
b2:saldo	b>GGJA
b2:sale	CC1EWc
b2:sans	NE8Sa?
b2:sarà	<<=HRc
b2:saving	Ma=LGI
b2:say	2G1TiQ
b2:says	WGDJ=V
b2:scadenza	:[kDF+
b2:school	]E9E8]
b2:se	8R[19[
b2:season	4JSH<i
b2:second	OC?G4b
b2:see	SH;J7W
b2:semestre	4ATLCi
b2:send	aE/B<Z
b2:sent	EKDLNa
b2:sera	=g@A3Q
b2:seront	8C[IVN
b2:service	=<_B*X
b2:set	F;?KDi
b2:settle	oK:B=5
b2:shop	XICK=a
b2:should	QC6G/a
b2:show	ALBOEj
b2:shut	2KaK<I
b2:si	PGU*YG
b2:sie	SA>FcM
b2:sign	0G-POl
b2:sind	^G>C;S
b2:slip	BNUFd<
b2:so	NC;G:c
b2:solde	a8;DCQ
b2:somme	hKGII9
b2:son	BEhDDA
b2:sort	hMEKC=
b2:spend	8J]EMO
b2:spring	eI@JAL
b2:st	f7WI]5
b2:stand	FJ^J>U
b2:start	S@_Fa9
b2:stata	G>FMHg
b2:statement	7KDLGk
b2:station	?L>FYZ
b2:stato	CBDJCf
b2:stay	9HGD=d
b2:still	qEBHB3
b2:storage	GI>KBi
b2:street	6I9IZU
b2:student	=K@NGg
b2:su	^N<@4R
b2:subscription	=e]AH1
b2:such	UJ9I@]
b2:summer	gJ8Gb9
b2:sunday	TLDK:a
b2:suo	H_[JA?
b2:switch	@CXFJP
b2:t	8CVY6O
b2:take	h:7D8M
b2:taken	Ta7MDW
b2:tard	aLAEa3
b2:tardar	aKIVB=
b2:tarif	=E=LDl
b2:tarjeta	FgIFF6
b2:tax	RBRF<R
b2:te	SIU[8K
b2:teilen	O>@FIZ
b2:tell	8H4_a+
b2:tempo	cH=DAL
b2:ten	[9HNZ@
b2:tenancy	IL6NKl
b2:term	BAV?MU
b2:termijn	Sc7G?J
b2:termin	mD2FD?
b2:termine	eG7Pa-
b2:test	6@TIQP
b2:text	>J<DUW
b2:than	OK=>]C
b2:that	GDHag7
b2:their	MI:CS[
b2:them	TJSH<Q
b2:then	[G>KYS
b2:these	^@]MM2
b2:they	?JfK<C
b2:this	W7HMPN
b2:thursday	6H5I2s
b2:ticket	BMUN<V
b2:tiene	bK<]CN
b2:till	OG]F3I
b2:time	_I?@DN
b2:to	NL;IWV
b2:top	@Z[H>I
b2:tot	VC[UG@
b2:total	?*@ECj
b2:trial	@GEHJa
b2:trimestre	LJ;G_I
b2:trip	FM3NGm
b2:troi	K7HKKa
b2:tu	7d;JZB
b2:turn	<N<F:k
b2:tussen	AFDNDh
b2:two	7?e9ZH
b2:u	[6(f1U
b2:ultimo	_=2A6Z
b2:um	pHHC>2
b2:un	ZGA;<[
b2:und	<@XU4W
b2:under	@KTDEV
b2:une	AaPIEJ
b2:unit	MB1HYZ
b2:uns	=HYbM3
b2:until	/HLI4a
b2:up	WBU?-P
b2:us	,CR[@j
b2:use	1EqC/;
b2:used	<IYLKV
b2:uw	'6KNX^
b2:va	PC_:OD
b2:vale	=J[D5P
b2:valid	<FTCXM
b2:valida	^LYJA4
b2:validity	AHpHA1
b2:valido	;HVDAU
b2:van	,2aC,a
b2:versement	P8@HFY
b2:vervaldag	/cNKDR
b2:via	?<DJCl
b2:vigor	?JeID>
b2:virement	X=GDFO
b2:visit	>ILIaJ
b2:visita	DESG<a
b2:volgende	N8CHYK
b2:vom	@JUG>X
b2:von	<MWKGP
b2:votre	7YIV.a
b2:vous	V;-El6
b2:válido	DMEEEb
b2:was	FD9JHm
b2:wasser	JG>LHj
b2:water	TIPH=Y
b2:we'll	a7TH4J
b2:week	^=VF]7
b2:wenn	MGJ^=H
b2:went	@>=NGk
b2:were	OF5H<b
b2:when	WKEN@X
b2:which	]Y5IZG
b2:who	5L=KTe
b2:wie	JJF:VX
b2:wij	=I?@[V
b2:will	DIH@^S
b2:wind	=K[JCL
b2:winter	GNJNFc
b2:wird	1[1B;g
b2:with	A=W@Bc
b2:withdrawal	XE>Fa@
b2:without	dIC<SL
b2:wordt	9a=HUF
b2:work	@IFIaO
b2:written	<N=^WH
b2:x	DMHOLb
b2:y	JWfZI-
b2:year	:AaB:O
b2:yearly	@F@NHk
b2:you're	<F:ETf
b2:your	UM:B1f
b2:zeitraum	ALAMKg
b2:zijn	>F>]=Y
b2:zone	@L?LFg
b2:zu	fF[GC4
b2:zum	^G:HZB
b2:{x}	STG@PR
b2:¤	NJ9C?i
b2:à	:N=QZY
b2:ça	bHVGE?
b2:è	08+@Yk
b2:échéance	a/aHD;
b2:était	4F;IFn
b2:été	>83TAn
b2:última	?FU<@X
b2:überweisung	WKIH?T
b:!	RZ9=bD
b:#	aLPEDU
b:%	]BN>,W
b:;	ZZB0aB
b:?	/X1XV_
b:aa	:FHMCe
b:aan	0JAYXX
b:aangifte	7F9CTa
b:aankomst	AC8IdB
b:aanslag	UE:E=]
b:aanvullende	=>U9AX
b:ab	BV>=Da
b:abbiamo	AD?F>m
b:abbonamento	@9P:8]
b:abbuchung	dZA=>+
b:abc	:FaICK
b:abende	6H?G6l
b:abgebucht	;dBIKC
b:abgeholt	DJ9MDm
b:abgelesen	=HCLHk
b:ablauf	L=oB44
b:able	VL]D8E
b:ablesung	A>;J8k
b:abo	<CoA6F
b:abona	iH:=;J
b:abonada	BICNMc
b:abonado	8E<JIn
b:abonar	eD;BBC
b:abonará	J<;B:b
b:abone	nHJFB3
b:abonnement	@DTQ4Z
b:abono	04p;6Q
b:about	*;J>d^
b:above	]C[?/G
b:abre	8DPD:a
b:abrechnung	<J?LHj
b:abrechnungszeitraum	>J9HDn
b:abri	:L>;l7
b:abroad	TI?CaU
b:abschnitt	IJ7E]U
b:acaba	S;w?0#
b:accept	R<QUd1
b:acces	5Fs@65
b:accesso	MODM4o
b:accident	6FADDm
b:acconto	:?KKLj
b:accord	=GD?gK
b:account	aR7LBR
b:accreditato	:A?@<p
b:accredito	;9=G9p
b:ach	7HGMIl
b:acheté	FLFMIa
b:acompt	sQDJD,
b:acros	iH;JE=
b:action	6_<I<Z
b:active	?H_FBG
b:activity	?K;JGh
b:actual	7>YA9[
b:ad	IG;[EV
b:add	^G<LRF
b:addebitata	>a?J<P
b:addebito	1g2?9G
b:added	2Q1H7t
b:addres	3EJAIj
b:adeyemi	=i=GDA
b:adhérent	GLCMKe
b:adjust	FNGNDa
b:admission	VI:B9d
b:admit	6CbG7L
b:admitt	IJCK?i
b:adult	DF_H9H
b:advance	aA8I>N
b:af	Cgf3M*
b:afgesloten	ZH5EYP
b:afschrijv	5v;FA-
b:afspraak	AJ@Ap2
b:after	UCa87O
b:again	L>EBQ]
b:age	@I;I?i
b:agenc	BE@L<j
b:agent	GEABNa
b:agm	MC3A+j
b:agre	TQ_@3I
b:agreement	5E^UCP
b:ah	?DGAXZ
b:ahead	cB1DLK
b:aid	2>^@]I
b:airline	AN?JDc
b:alarm	AJE>U^
b:alla	DX[>PD
b:alle	E:D8Dg
b:alleen	>G[RMC
b:allegato	dE3=QF
b:allgemeinen	IL?GBd
b:allo	.BbLaG
b:allotment	RI[I?H
b:allow	OBZD2J
b:allowance	;KFLNi
b:almacén	AFBNDi
b:along	SFEK7a
b:already	?I>OLj
b:als	nVUOB/
b:also	PMNS[=
b:alta	:A?JEk
b:alter	AILNKb
b:altri	Q[[:9J
b:amend	IM?NJf
b:amende	lKFNM5
b:amount	bF6E:Q
b:an	KJ>GT^
b:anche	3@BaKa
b:ancora	L=Y0VM
b:and	PKaD^@
b:ander	8[ETPR
b:anderen	=f7B>P
b:anfrage	KNFMGa
b:angebot	GL>IHb
b:anmeldung	7G/>nC
b:anneli	9B=I<s
b:anni	EGjIX5
b:anno	9S[aU;
b:annual	J:I;aP
b:annuel	>YeJC:
b:annuelle	7PJ<KZ
b:annulée	BLCFIb
b:année	8<V=YN
b:another	S9bMR>
b:anreise	:C:JdA
b:ans	0@a<XG
b:answer	?F5A8r
b:ante	_/JXd-
b:anterior	<ANJEh
b:antigüedad	:I<C][
b:antiviru	EMaKCE
b:antrag	<Ea6aF
b:anträge	AH<EdB
b:anual	EMk9L9
b:anualidad	CWaSA;
b:any	L;9MbS
b:anyone	OK>?fG
b:anyth	gCH>Z5
b:anzahlung	aEBG9I
b:apertura	BL?HWV
b:apk	39RD:a
b:app	P?BZ[;
b:appeal	<<16qB
b:appear	EK9KR[
b:appel	_F@J>H
b:appli	RCZG@M
b:applicable	IG=NLf
b:applicant	7M@KBk
b:application	OD(>Qb
b:apply	FG1Aa[
b:appointment	2BNEWS
b:approv	H=ICR^
b:approval	>JeL?B
b:approvato	FMINBf
b:apr	cA8E8F
b:apre	HB;>9m
b:aprè	8:e]2@
b:apt	=O=NJm
b:are	]>NGPK
b:area	LMHOGb
b:arequipa	AF?LEk
b:around	?9ED*r
b:arrangement	[FVI>I
b:arrear	::5?8q
b:arriendo	DKfJHC
b:arriv	O@(A-z
b:arriva	FB^>6X
b:arrival	1;+Cl=
b:arrive	P6Y;8]
b:arrivera	F>aLKV
b:arrivée	@E8IcB
b:art	?>B=^[
b:as	LLaD@M
b:ascensor	]EHE<P
b:ask	MAJ7aB
b:asked	M=3L)c
b:asking	@J=?9j
b:asks	^I:ZAG
b:assess	4E>LFq
b:assessment	SE-8_S
b:association	:KDK]S
b:assurance	L=MW@T
b:at	]BG@TQ
b:atención	=?BLFl
b:attend	H>*@]V
b:attendiamo	h@IHJ8
b:attendu	lDDF[0
b:attestation	?ERLGZ
b:attiva	GI^=?T
b:attorney	OMeLIA
b:auction	1J<L9x
b:auf	;>YTMR
b:aufnahme	MMDOLa
b:auftrag	EMP==c
b:aunt	[N9NMY
b:aura	Bb;IPJ
b:aus	%=aP3d
b:ausgabe	?:MJ@a
b:ausgeführt	AI=MGj
b:ausgestellt	CI=K>t
b:ausgleich	fLIE?F
b:aussi	ABYG;a
b:australia	BMNL=e
b:austritt	:G@b>W
b:auswei	BJ^HT@
b:auszahlung	"4/D5~
b:auszug	KKAHHc
b:author	GLBM6m
b:authority	XN]LN<
b:auto	QTLk96
b:automatic	1g6EBM
b:automatically	FS@RB]
b:autopay	)qHD=:
b:autumn	J=T]5R
b:aux	BOO:B^
b:available	R<QB=T
b:avant	R1N^U=
b:avec	hBM@S=
b:avenue	HNJOCd
b:avez	S9GOQM
b:avis	79:Z;f
b:avise	7M=Fi6
b:aviso	E;'d2a
b:avoid	RH:a4S
b:avoir	;IHMKg
b:avon	@G;G>p
b:avviso	>G@FAj
b:avíseno	8M;gP=
b:award	JBND-_
b:away	F7U<>a
b:año	>IRd:E
b:años	EEiDC?
b:b	B4c;VI
b:baby	?@.FEo
b:back	5<N>hU
b:badge	5=o?>A
b:bag	<JfEU<
b:bail	1AYQ:Q
b:baja	';Uu"=
b:balance	THXG:Q
b:ballot	+I2EhM
b:banco	MfIC<C
b:bancomat	BIKNMa
b:bank	Q].:NT
b:banque	V5;MG^
b:bar	UE0D7b
b:barca	=BdU7<
b:barcode	/L>NDp
b:barn	CLEMCa
b:basta	a2Sk-.
b:bath	>L]MBR
b:bay	?H?X[V
b:beach	BIUM?a
b:bear	_K9LZ@
b:beat	@E9JAh
b:because	T=[F;I
b:becom	aHNLKJ
b:bedingungen	JI;ZDa
b:bedrag	aB194Y
b:bee	OL=Je=
b:before	U=NHQM
b:befristet	;EP>6Z
b:began	6D2F>y
b:begin	B@MCUW
b:beginnen	aZDIW;
b:beginnt	DJAK@f
b:begint	DA=GfC
b:begleichen	rEIAH2
b:begun	WIYH@F
b:behandel	GGGNHa
b:behandlung	9J@MHq
b:behind	L@Y@WJ
b:bei	^ZU3L>
b:beim	MZ:CGU
b:being	T9LQ*X
b:beitrag	ER<E=a
b:beitragsrechnung	5A>E=m
b:bekommen	0HFBYd
b:bel	CM<YJV
b:bell	_G8G6N
b:bellinzona	TI:KD[
b:below	;a8[WG
b:benefit	M=aF9M
b:bent	6^7?VQ
b:bereit	=EMF>c
b:berth	oDBW@<
b:bescheid	WC+>[T
b:besprochen	G<[EZF
b:besteld	AF<K<p
b:bestell	GHJKGa
b:bestellt	GC=I;e
b:bestätigen	>HZDOO
b:betaal	wG@<4/
b:betaald	M8U<:X
b:betaaldatum	KV=@CQ
b:betaalt	ag5?71
b:betaaltermijn	kB:HL;
b:betal	Ld^>18
b:betalen	Y5T=JI
b:betrag	Rl786@
b:betreff	BIGLIa
b:betriebsferien	FL<KCe
b:between	?F:IRj
b:beurt	><=H^J
b:beyond	6G]F3P
b:bezahlt	1ALGDn
b:bezwaar	<J99aV
b:biblioteca	BK=G@i
b:bicycle	:KGJZV
b:bien	^=2A9Y
b:bij	JTZY@C
b:bijdrage	_>?IGH
b:bike	@AYEdA
b:bill	bE=I5V
b:bin	5BRGQU
b:binnen	h=W>97
b:bins	=A2K?p
b:birch	BMIONd
b:bird	1D8JYj
b:birth	IMEMKj
b:birthday	MKNJ?Y
b:bis	I8USRN
b:biscuit's	9G9KAm
b:bisher	LL9KIi
b:bit	c:aLF:
b:bitte	]><Rh#
b:bitten	ZE@=^7
b:bizum	nKE<<4
b:bleiben	8Fa?1W
b:bleibt	=HJBFa
b:blijft	RQaA2J
b:bloccato	@R5HBj
b:block	(EaFXL
b:blood	7C5CaR
b:blue	@GXBPS
b:board	C>/AdW
b:boiler	D9K@RY
b:bon	:I^?]B
b:bond	E8YJ;V
b:bonifico	[/687T
b:bonu	;FHBZZ
b:book	S?A>Na
b:booking	?M@LTU
b:booster	2?4GqB
b:born	CI?IEo
b:borrow	ZH]BD@
b:both	sE=FL5
b:bottl	?K>HQ_
b:bought	L=8F9j
b:bowl	LKXD8Y
b:box	A,^YAP
b:boxe	6D?HaV
b:boîte	ZX1D<]
b:branch	<D0FYi
b:brauchen	S=N^Y1
b:break	CANTi=
b:breakdown	6F^JKL
b:breakfast	UJ8LNR
b:bremen	DMGNFe
b:brest	JLBMFc
b:bridge	7GGI=c
b:brief	4BN3Sg
b:bring	m=%:GK
b:broadband	EVKI8^
b:broker	[<<Fb=
b:brought	ND@IYT
b:buchen	[l@CC"
b:budget	@JANFm
b:build	QAQF:S
b:builder	OM/F?k
b:bulletin	;G;KLa
b:bureau	_JDH>Q
b:bureaux	GK=W@a
b:burgo	FM<<Eh
b:burn	HMGN@e
b:bus	M:F<M^
b:buse	BKGK>b
b:busines	YAQB;N
b:but	aEL2HN
b:buy	6G,C@v
b:buyer	XD6JaG
b:by	aD>JaJ
b:c	OFJ6FZ
b:c'est	aXa^5)
b:c'è	;H>B=i
b:cabinet	N^GJX;
b:caduca	06m@9C
b:caducidad	;<kGA?
b:café	UI>F>Y
b:caisse	;f8JBE
b:caja	PB<@=h
b:cake	RH8L9a
b:caldaia	DNcBJP
b:calendar	bC3BSH
b:calendrier	;HDIEj
b:call	eEON@F
b:calle	AFNH>c
b:cambia	:UE[CW
b:came	I@4H:p
b:camera	DLBM9l
b:camp	.B)AgI
b:can	O=GEQY
b:can't	7;d,WM
b:canada	I?a;7R
b:cancel	.@Dk[:
b:cancelar	cF@GU5
b:cancele	FM>bGC
b:cancell	G:MX;X
b:cancellation	FB0aUJ
b:cannot	_L^J5@
b:canone	Ff/A2Q
b:cantidad	aBFJBI
b:cantine	VE8?;Z
b:car	;;^LGS
b:card	DI[D=W
b:care	FCc<LL
b:carga	7j8F@@
b:cargará	ZS?E=C
b:cargo	Kb0>QF
b:carnevale	FJ<JUV
b:carol	BLGG@e
b:carri	ES99Ya
b:carry	QHHg6E
b:cars	EJ7KaK
b:carta	+rRC+=
b:carte	LPP4?Z
b:cas	CKT;_Q
b:casa	4E7:jS
b:case	L8<dBU
b:cash	s<<A"E
b:cashier	]M=L8V
b:caso	A[K83]
b:castle	ALZJ?M
b:ceas	=DtE?.
b:cease	1ByI8*
b:celle	BHaJFH
b:cemetery	GIFIAa
b:central	>JVWa<
b:centrale	@Ba@3S
b:centre	EJE=Q_
b:centro	>DQCRU
b:ceremony	=K?LWU
b:cerrada	AH?J@f
b:cerrado	<F7D;q
b:cerramo	_F=MBK
b:certificate	)Ba=LQ
b:certificato	:GWG6Z
b:certify	;JTLHa
b:cette	^=LU7K
b:chacun	AiDIE9
b:chair	PC6HTR
b:chang	>:>:d]
b:change	"9H1y@
b:chaque	6P3@__
b:charg	Ic"R5W
b:charge	bM7JJK
b:chat	8D>C[a
b:che	D^<NLR
b:check	OEM:IW
b:chequ	Md?FCB
b:cheque	iN/9>J
b:chez	2>;4aV
b:chf	l-:=6K
b:chi	F=MR/e
b:chiediamo	fKBDL8
b:child	aB7SGJ
b:childcare	FMdME>
b:chimney	:KJ??f
b:chiude	@>iF=;
b:chiusa	7I6G:x
b:chiuso	?H8G<u
b:chiusura	?F;J<k
b:choir	LH]H<O
b:choose	(CS:m9
b:christma	OZ0B&^
b:church	OD:J>Y
b:chèque	iT=95E
b:ci	BK8KaQ
b:ciclo	HLcLGC
b:cierra	18c=.W
b:cinco	9@fD?C
b:cita	6;<BR]
b:city	NF<L8h
b:claim	;N":_f
b:claimant	DHIKCa
b:clas	99Y:NT
b:class	^I:I9Z
b:classe	@I>LaR
b:clean	CAJJ7f
b:clear	q;A::A
b:clearance	9HJHAa
b:clerk	[I?D.a
b:client	aA&W2S
b:clinic	0EDEbQ
b:clock	HL9J^P
b:clos	U<OAEY
b:close	I8Via8
b:cloud	;AiC5A
b:club	?9_S4W
b:clubhouse	RK@K_G
b:co	V@OFWH
b:coach	RA5BL[
b:cobertura	M;i@>B
b:cobro	TU?D?J
b:coche	@HFLJc
b:code	9;S:Ja
b:codice	CGKHDa
b:colin	GH;J2l
b:collect	Ls"?Y:
b:collecte	>HAM3s
b:collection	ZU6C1Q
b:college	^G^K=;
b:colonia	=D4J<t
b:com	L>W;QJ
b:come	VTT>CL
b:coming	N;AB=a
b:comme	8WKEaW
b:commenc	0BUF?]
b:commence	8G8FX_
b:commencement	CG>K8v
b:comment	6H1@sC
b:commission	8D@H@i
b:committee	TF8:YP
b:communication	aIBI@P
b:community	9JEIZV
b:como	OZ?]-N
b:company	<_6E4a
b:complaint	MI;I;e
b:complet	1AaG3Z
b:complete	TI6=aH
b:completion	ZC5G?V
b:compra	9AV?<[
b:compte	Oa&Y>J
b:compter	<BMF;i
b:compteur	CF>@]Q
b:comune	<@3C4t
b:con	E@[QHP
b:concedida	6DNLIj
b:concepto	CCLLJa
b:concert	?@8FFj
b:concessione	:EnE38
b:concierto	KJGKaA
b:conclud	:DqE=1
b:conclude	BGhJC;
b:concluye	G>nED1
b:condition	CBX?JU
b:condizioni	IZ9GJa
b:conferr	@J;L?j
b:confidential	CH;JBi
b:confirm	GE'Ec[
b:confirmamo	CEVMaB
b:confirmation	=D?E<j
b:congé	*AiN1L
b:consegna	DG?HPa
b:consent	9K[?^J
b:constaté	aCIJ<I
b:consultation	NJ6J:h
b:consumi	AJCNIk
b:contact	EKYQ]?
b:content	.DLHQb
b:contest	ZN>KF]
b:continue	WJ[SW1
b:conto	/^553a
b:contract	;CaJ?P
b:contractor	8M:A7k
b:contrat	N<_D5N
b:contrato	J;gP@A
b:contratto	?AaIKK
b:contre	:alC62
b:contributie	V<DDH^
b:contribution	aB.C7V
b:contributo	@IILGf
b:controllo	@88=^R
b:contrôle	0Dd:WB
b:copertura	>?c?.M
b:copi	LH7BeE
b:copia	AI?JWa
b:copie	?HLE]O
b:copper	^JVLa2
b:copy	7DNAXZ
b:corn	=MINEi
b:corner	ZGPJ?L
b:corporation	aC6G=N
b:correction	+J;Gl@
b:correo	;K3fJP
b:corso	U6h8%C
b:corte	SE:I:c
b:cosa	[aVAX(
b:cost	aO(DPJ
b:costo	<YWF;Q
b:cotisation	F]7A>]
b:could	m@%=DI
b:council	3@LB*t
b:count	Z?1BPQ
b:counter	d;B@W?
b:country	BNbID>
b:county	TGOJ;T
b:coupon	Y?&EEm
b:coupure	PJDJ;a
b:coupée	CF>K?k
b:cour	4>f>PJ
b:courier	6F>J:n
b:courrier	5>?g9X
b:cours	;GNJZV
b:course	/D@EQm
b:court	N8[<RM
b:cover	J=cA?L
b:coverage	<>f=Q?
b:crack	SJaLI@
b:crat	<J4a[C
b:credit	F4TGFa
b:cros	=LSLGW
b:cross	AJDMDh
b:crouch	JLENJa
b:crown	,EUHaF
b:crédit	IFLLKb
b:crédito	=^:L_D
b:cs	BMEMJh
b:cuenta	Pj&1QD
b:cumple	IGiEG=
b:cuota	]aI?:A
b:current	E<cCMI
b:curso	4D[GZE
b:cut	j?'@OL
b:cv	@KTHBa
b:cycle	<<=IGn
b:d	><XB2Y
b:d'assurance	GEbJED
b:d'auto	:L>;l7
b:d'effet	FJ9LFm
b:d'envoi	?KCJCf
b:d'expiration	<HTJFR
b:d'hiver	CKGK>f
b:d'ici	k/CWL7
b:d'inverno	=DKKbE
b:daarom	^DZF<F
b:dafür	>I4XWT
b:dag	2XU6HT
b:dagen	]HaJA4
b:dagteken	AF>KCp
b:dal	9NARFd
b:dall	GJAG@h
b:dalla	Gb.D8S
b:damage	TE?I]L
b:dan	8:X]VB
b:danach	C[TR<H
b:dance	AG@HBd
b:dankend	F?GLKb
b:dann	IQ>aY6
b:dans	f?ZM0A
b:darauf	ELDe@G
b:darin	;NAFHf
b:das	IRaP-K
b:dass	GE7?bP
b:dat	G^Ra+J
b:data	EeF@.R
b:dated	HF>F>k
b:datum	D7CT]R
b:dauert	EJdDBF
b:daughter	KF:KAf
b:days	dEP>4G
b:dd	XC<K>^
b:dead	8JaM;K
b:deadline	O3'Ok=
b:deal	9<U@5]
b:dear	N:V<CV
b:debe	e@OP-E
b:debit	U|'=8,
b:debt	dH;IEE
b:dec	@KGN@i
b:december	ADCLGg
b:decide	AK8@6k
b:decir	?INZ9T
b:decision	1I<@Ol
b:declan	UHC@LZ
b:declaration	:EOCbK
b:decorrenza	7@]D2R
b:deduct	Nh=KCE
b:deductible	DLCNLc
b:deduction	e82B1H
b:deed	4H?BGi
b:degree	>J7F]a
b:dei	SB2>Ha
b:dein	=HOD:c
b:deine	=FD5@j
b:deinen	9S7DAh
b:del	C6RIR_
b:delinquent	k<2EBA
b:deliver	<C2DRb
b:deliveri	@K=K?j
b:delivery	I@RB:a
b:della	CTNU=X
b:delle	T<:BdD
b:dem	RAO>>b
b:demand	aE:G;R
b:demande	DH;B[T
b:demandé	EIIGDb
b:den	JV[>VC
b:denise	ZKE@aG
b:dental	<GVE3b
b:depart	=K=MbD
b:department	;I7FRh
b:departure	9E9KP]
b:deposit	b<9C4W
b:depot	KM=KQa
b:depui	LC-W/n
b:der	SND?XP
b:dernier	95DZCb
b:dernière	S9[G:K
b:derrama	kb4G@&
b:derzeit	KGdFHH
b:des	M4CDaQ
b:description	:CJLLo
b:descuento	7V?D?e
b:desde	GK6V5j
b:deshalb	]KaB:<
b:desidera	;IYLQL
b:desk	[BQZD>
b:detail	D<YB^J
b:detalle	:G@BaP
b:deux	T9eTG<
b:deuxième	X_<J@C
b:deve	ZCRa,C
b:development	?MaKDQ
b:devi	<H8FWi
b:devolución	SB:E]G
b:devuelto	.4CKIv
b:dica	7FJXRC
b:dicht	EJ5D9q
b:diciembre	CQ=A?a
b:did	.J3ICw
b:died	ELHMEc
b:dienst	GJDMCg
b:dienstag	6@6@i>
b:dies	B;k[87
b:diese	UDW?RF
b:diesmal	8aBZIG
b:difference	Q^DL>E
b:digital	GIFNIb
b:dinner	DB;EVX
b:dinsdag	LD4@gB
b:dir	<I?LGj
b:direct	"c*@Gf
b:director	aLGI^?
b:disappear	6<aIa<
b:disc	HKaNIA
b:discharg	XH4G<d
b:discharge	UG1HIX
b:disclosure	CK@JHg
b:disconnect	,?dJGM
b:discount	]=K=4N
b:disdetta	8@?o:F
b:dishwasher	<J@K@h
b:disregard	/KHKDs
b:district	>K;F1n
b:dit	bHQT>=
b:dite	?K5OTe
b:dividend	,KHLCs
b:do	eVNWR/
b:dob	:E4I<~
b:doc	>MINMg
b:dock	LOLNaD
b:document	;G=GaU
b:documento	:F:C7o
b:doe	:H8aYL
b:doen	P73A[P
b:does	aJHMDG
b:doet	7EFWPZ
b:dollar	aC;D,W
b:dom	DF?I@f
b:domain	/Cb>>N
b:domiciliation	V];KBF
b:domicilio	7?8>lE
b:domiciliër	4l2B6G
b:don	YF;HBW
b:don't	4@I_L_
b:donation	5E>I:q
b:donderdag	:>:EcI
b:done	7<K>Ng
b:door	OP;U"a
b:dopo	CA0FbW
b:dos	gT/<HH
b:dose	%9/DfW
b:dossier	1I:H>u
b:double	.D1EdW
b:down	W;Z>NG
b:dr	;>4DVc
b:draft	^X6BTE
b:draw	N<GGMa
b:drawn	e=:MDF
b:drei	N?cLY@
b:drie	^@cLF7
b:driv	1HPB_O
b:drive	6EWBIV
b:driver's	IM@CQZ
b:droit	;AaS<K
b:drop	^0M6WC
b:dt	a:7G4U
b:du	@DBKCt
b:due	Z?JBaC
b:dues	O[8D-S
b:dura	AJgB>C
b:durante	KJFMDb
b:durata	;C~>9%
b:durée	LKUK@P
b:dus	Y]SO[1
b:duty	aE=C?O
b:dès	=@VC0a
b:débit	Db6EDN
b:débito	<o8C>9
b:débité	6lDKK7
b:début	=PFF<a
b:décembre	:C;HiA
b:défaut	_ICZ=H
b:délai	[<ZU7@
b:délivrée	HE?MEg
b:départ	GK4KUd
b:dépense	ILGNLa
b:déposer	]D:CaC
b:déposé	B]=L=S
b:dépôt	IG>NDi
b:días	K<aI8J
b:dû	RY?GUC
b:e	ZLU<JF
b:each	Y]+CUG
b:earlier	8K_@OU
b:earliest	AF3CX]
b:early	1C;CDv
b:earn	4EQF;a
b:east	YNFN;U
b:easter	*IUAY^
b:eat	DK<I:g
b:edition	>IGLEd
b:ee	;IBD:j
b:een	#CPaGX
b:eerst	>f<C:N
b:eerste	O_D;NF
b:efecto	<<L;2i
b:effect	:A^@3S
b:effective	O>EC<a
b:eft	XF@J5U
b:egger	EI?MIe
b:eight	CHJG;i
b:ein	JKEh8K
b:einddatum	:;{A8'
b:einde	<@vS<)
b:eindigt	56Z?:V
b:eine	g=IF.K
b:einen	[SUS8F
b:einer	WH[TA1
b:eingang	a@:T?S
b:einlösbar	8Ba?6N
b:einschließlich	XACaP7
b:eintritt	FI@MFi
b:election	7IQJ8a
b:electric	XIJL:[
b:electricity	0@aAKM
b:elle	GXLF2Y
b:elterncafé	FKHLbB
b:em	/>WB@_
b:email	2DU^XF
b:embassy	UKAH:Z
b:emessa	CGGJ?l
b:emisión	;F=KAu
b:emissione	=B6J:o
b:emitida	>FAKGh
b:emitido	;G9K>q
b:empiezan	GG?IOZ
b:employer	%H8?=~
b:employment	@HUH?V
b:empti	^G:EaC
b:empty	NEN<FX
b:encaissé	8JLONi
b:encargo	D:aJCL
b:enclos	HJ-E]T
b:end	O>SY3T
b:ende	E4RA1W
b:ended	;@8>8t
b:endet	D4aZL?
b:ending	EOi>:D
b:ends	06sB5E
b:energy	^>>@4T
b:enero	Mj@E;A
b:engineer	)?7GhP
b:enjoy	.EcD4a
b:enrol	JM;BZV
b:enter	8HPETY
b:entgelt	=F@HHf
b:entitl	0E_JAT
b:entièrement	IKDLDe
b:entrada	<B5^XL
b:entre	Q11BNc
b:entrega	9>,XcG
b:entregado	EIDNAh
b:entretien	:BI?bH
b:entri	bHHAa,
b:entrichten	jI@GD7
b:entro	b2DaZ,
b:entrée	GIAMGh
b:envelop	SJ:K9^
b:envelope	lG=F@>
b:envoyé	?I>I@o
b:era	/87C9{
b:erfolgt	8UDIHd
b:erhalten	(=SECq
b:erlischt	@Eh^A.
b:erste	Ka,B2^
b:ersten	gCEF;>
b:erstmal	4de2B9
b:es	Q<LaUC
b:esce	EC?J;m
b:escrito	EG3[VR
b:eseguito	792BSY
b:espace	AFN]>G
b:essensgeld	?]HHEL
b:est	L8SEPW
b:esta	[AQ;3S
b:estar	PF4D[S
b:estará	DHAH>k
b:estate	LI@J:[
b:este	JC=W]L
b:estimat	4EBFV]
b:estimate	/I,H>z
b:está	8Bf4<V
b:et	:ZP2cF
b:eur	lS">*D
b:euro	ga(H"J
b:even	UTPX;L
b:every	T9?<NY
b:everybody	LIXE:Y
b:everyone	MJ9G7h
b:everyth	TJ6E7d
b:ex	1H8D;p
b:exam	K?/C^M
b:examen	=E?CVU
b:examination	MB,GaQ
b:example	/>j]2=
b:exces	eC=IBE
b:exchang	<H7KDn
b:exchange	7B5H9q
b:execut	DL>KFd
b:exemption	<EhKG>
b:exercis	6K4HAq
b:exhibit	@L=KFf
b:exhibition	=K2I=p
b:exigible	p<;G@4
b:exp	*1s:/9
b:expect	Q::<"h
b:expir	88b@7S
b:expiration	,7[@6S
b:expire	73eAZ@
b:expiry	"=oB;G
b:export	CLENMb
b:exposition	FN9IDf
b:extend	VEV5>L
b:extension	ZI>KJZ
b:extra	L7NEUU
b:extrait	@JAMBn
b:extraordinaria	YH@JHT
b:eye	CI2M[a
b:eén	WCWX9E
b:f	Q:T@_E
b:fa	]V=C8K
b:facciamo	HG@JAf
b:factura	LU/9h@
b:facturación	AM=H]P
b:facturado	HJHNKe
b:facturée	MNFNLa
b:factuur	T;UFDW
b:factuurdatum	DEELHk
b:fahren	IO@MS^
b:fail	1ERHCo
b:fair	KE1KV_
b:faire	hH6TR2
b:fait	6?P</i
b:fakturadatum	<H@KCm
b:fall	d8RV8=
b:famiglia	<GBLHi
b:famille	GKTD@U
b:family	DAXI=^
b:far	7IjF?E
b:farm	@GEGNd
b:fase	DKAMDi
b:fast	:K;MZV
b:fattura	@bLD<K
b:fatura	-EEICt
b:faut	gKAGG8
b:februari	Wc>KG8
b:february	eGZI=:
b:fecha	GF?LZT
b:fed	>MGNKf
b:fee	fT7?<J
b:fees	{:>?*5
b:fell	8EIJ<i
b:fence	6D8E8k
b:ferien	?IZHCQ
b:ferme	aG=HAS
b:fermeture	EJ=YAa
b:fermo	BL[D?M
b:fermé	HHPK>a
b:fermée	FH>LAl
b:ferry	SI7A8g
b:fertig	CI@NFh
b:fest	dAWG=?
b:fetch	DCWFe<
b:feuille	YA:GaF
b:fibra	:C^KEQ
b:fibre	Q@8K@a
b:field	7FNGVV
b:fiesta	FLANDg
b:figure	Ta@LHI
b:file	2^B;aU
b:filed	9KGH^S
b:filing	GH2Hi;
b:fill	O@5H_M
b:fin	P3SILK
b:final	iAO=BD
b:finale	GG>K6m
b:finaliza	CGiGH8
b:finance	OF?MEa
b:financial	>LRLMX
b:find	@HZ<@c
b:fine	h=L;D@
b:finisce	>Uv@7'
b:finish	89m;"J
b:finit	BAp?<0
b:fino	M5UTEP
b:fire	:IcJ8H
b:firm	SGFI;V
b:firma	d8CRCF
b:firmado	VAG>[K
b:first	[W1?AY
b:fiscal	CLAMJh
b:fish	UJg?G?
b:fissata	AAFEaJ
b:fit	VKaH;B
b:fitnes	EMBLFa
b:fitt	N@/D2l
b:fitter	RI8LAd
b:five	ZGE@[B
b:fix	aEfE64
b:fixed	:Al<H@
b:flat	:BS>WU
b:flight	:H3J/~
b:floor	9J2J8u
b:flower	@M>L_U
b:flu	<M8KaT
b:fly	3CU?ZS
b:flying	[E<J;S
b:fois	OaMCS@
b:follow	R>'@L]
b:fond	aF@D=L
b:food	3EHILk
b:force	3CaA2N
b:forfait	7FTLHd
b:forget	3IUK5m
b:form	>KJPaG
b:formule	C?LX9[
b:fortnight	W_8KGC
b:forward	JE<CaK
b:found	_@4a:K
b:four	T?W>;T
b:fr	E^*?aE
b:fra	EIEJ<g
b:fraccionado	e]NNM2
b:frai	BA3NaT
b:fram	8F_H=I
b:frame	DJuFD,
b:frau	9ACFLj
b:free	8=U6H_
b:freiburg	DL@MFh
b:freitag	TD9]V?
b:fri	W;*I_G
b:friday	W9YPOE
b:friend	9GdF6N
b:frist	X=IM6U
b:front	^HDR:S
b:frost	ZF7K;W
b:frühesten	GIN?>^
b:fue	;<9C@o
b:fuel	LIPL=W
b:full	d/KS?H
b:fund	Y:X8"R
b:funeral	@F?G5l
b:further	N<ODJV
b:fv	;GbKGC
b:fällig	U^[;F2
b:fälligkeit	[?O<,K
b:fälligkeiten	iBIKJ?
b:fälligkeitstag	T>>H?U
b:fête	[LLK>Z
b:g	=C[E:W
b:gaat	GhA:.O
b:garage	ZBOR9L
b:garanti	7RY6<N
b:garantie	9?u>72
b:garantía	<CaF:G
b:garanzia	7?a@?M
b:garden	8<></p
b:gas	:AIDXX
b:gasto	Y>6=^I
b:gate	I?YC#Y
b:gave	@F^C/T
b:gaz	DOKOLa
b:gb	E@mJ97
b:geb	BE=LEu
b:geben	CF[ZL3
b:geboren	FHCJFj
b:gebühr	KQ>HAY
b:gebühren	U9IGIO
b:gedaan	CBUK8[
b:geen	T:[EVE
b:geht	OMhP'?
b:gekauft	?F<MBk
b:geld	xP3&+D
b:geldig	AEP<:[
b:geldt	:GC=>g
b:geliefert	<G;KAn
b:gelieve	aHFAX9
b:gemeente	R?:D.l
b:general	<IHKfA
b:generat	@ICE>i
b:gennaio	a=?JDJ
b:geplaatst	DH;D@n
b:geschlossen	>GgB3A
b:geschrieben	<I?LGj
b:gesendet	IH>G;i
b:gesloten	BFEF2n
b:gesperrt	EL?KBg
b:gestione	GK8]>U
b:get	V;I3KT
b:gets	qHP<J2
b:gett	:@<M^R
b:gewohnt	>gKMI;
b:gezahlt	6HYGIa
b:gibt	TG3?YT
b:gift	>Y/@/h
b:gilt	M>h.*J
b:ging	;?>K?l
b:giorni	]<?<?V
b:giorno	[JQ=QD
b:giovedì	T?9O]E
b:gita	4D4A^[
b:give	_?K]Q8
b:given	aA@R"Z
b:giving	=GVX2U
b:già	X:4@/c
b:gli	aE9G9S
b:go	S_K>7Q
b:goed	DGM96h
b:goes	Ie>=#[
b:going	V;JF:W
b:gold	B@EG?e
b:gone	*@e?/R
b:good	G<bH=J
b:goodbye	2G_LAO
b:got	K:a;YG
b:graag	kAM6S-
b:grace	sC.a6-
b:grand	IMIN?c
b:grant	;8c=(V
b:grateful	rMJK>1
b:grati	3?74Rr
b:gratuita	3@45Z[
b:gratuite	5I06[Y
b:grave	bN]NN6
b:green	7IYFXJ
b:gribouille	>EHK^U
b:gros	0H5KBv
b:ground	_^9I8G
b:group	9JJH<e
b:grundabgabenbescheid	cGEMJB
b:grundsteuer	d@>HAE
b:gst	7X:Z=_
b:guarante	3FgE:@
b:guarantee	9FcHAF
b:guest	6JTF7a
b:guthaben	4DaFD^
b:gutschrift	<@ELDe
b:gym	5[hJC@
b:générale	AF>DRV
b:gültig	ADXA9V
b:h	XBa3BM
b:ha	V7RK8W
b:haben	U6JMFT
b:habitation	CJiEG@
b:hacerlo	<E]]<A
b:had	/T,MHw
b:haftpflichtversicherung	1MMNMp
b:hai	]J:KIS
b:half	oK,FQA
b:hamper	5_?ME_
b:hand	O:APVT
b:hanno	*JYB<]
b:happen	l[<G@0
b:harbour	R7VU/T
b:hard	:L:d<Q
b:harold	CLDMDf
b:hasn't	lH3S1B
b:hasta	Q+YaFE
b:hat	-KT53m
b:have	Q?PQXF
b:haven't	DAe[M9
b:having	TK>DaF
b:he	U@)=ZO
b:he'll	KHZJ1U
b:he's	gF?IQ@
b:head	UD>E7a
b:health	)Y@;jM
b:hear	I>:UaS
b:heard	UJUD:O
b:heat	WC_B3C
b:hebben	>SZ4;[
b:hebt	>>5B[[
b:hecho	5ABIBq
b:hedge	7I8>Yc
b:heeft	09X?5[
b:held	Y=%DEa
b:hello	,DbE=P
b:help	g?DF;E
b:hem	<@AF5p
b:hemo	AHELJf
b:her	O:37Cm
b:here	WBX>KL
b:hereby	FJaE:K
b:herinner	ECELDe
b:herr	@H@GgB
b:het	SPXG?O
b:heuer	ZA_D>A
b:hey	?KOH^J
b:hi	U4R@RN
b:hier	aH4]9N
b:hiermit	_IQ=RG
b:hierover	BA@JBh
b:high	JMHLAa
b:hij	>R<G6n
b:hill	7J=MFo
b:him	DA=@W]
b:hire	Y9c@3A
b:his	J<J:SY
b:history	3>>Ja]
b:ho	BIbGY?
b:hoeft	6Z><P^
b:hoekstra	<IJMLh
b:hof	BJXA?X
b:hogar	9EFKLe
b:hoja	GM<FZ[
b:hold	Q9g7Q;
b:holiday	SFKC0W
b:home	=?<EYa
b:honour	NGaE:D
b:hope	OI:I5a
b:hospice	LF>H_G
b:hospital	a@aD.@
b:host	?>aH8M
b:hot	>FVE?U
b:hotel	a7.DSI
b:hour	4H9FGx
b:house	R@a@6I
b:how	>[RLXH
b:hp	JK<KLa
b:hrs	6F[IaG
b:huidige	HHd@<H
b:hurry	XEAG?[
b:huur	KPIC9^
b:hygienist	AH>LWO
b:höhe	UZ?IEJ
b:i	NGNB;_
b:i'd	{J8GL&
b:i'll	RB2A.^
b:i'm	*C0B1~
b:i've	TGBH5[
b:ice	?KLJEb
b:ich	_:;M@T
b:id	8FICbS
b:if	V?DG^H
b:ignore	"G;G5~
b:igual	a9^GF3
b:ihn	^bV=6/
b:ihnen	A1A2_a
b:ihr	87o8?N
b:ihrem	T_LE:>
b:ihren	G@RZUF
b:ihrer	)<TCUa
b:ii	aW5F5K
b:iii	gRCLB8
b:ik	H=3>aO
b:importe	WE;A6Z
b:importo	Fi=A=B
b:incasso	EZ=F>O
b:inception	WK8HEa
b:includ	O8LWLQ
b:income	?FLEfO
b:increase	2D@LKq
b:info	=C_H[=
b:inform	=MFDRa
b:information	;^XD8F
b:ingang	AHBH?m
b:ingangsdatum	GHGKBg
b:ingresar	oHGFB5
b:inicia	C:aIAL
b:inicio	=A4DT^
b:initial	UMgNM0
b:inleveren	7Cd3b1
b:innerhalb	^A=WDD
b:inscription	9FVE]E
b:inspect	1D[D3_
b:inspection	+7]<HV
b:install	792G@u
b:installment	J3HKHa
b:instalment	cS2F?H
b:instead	DF0Gac
b:instruction	6I6k<D
b:insur	KEQC:V
b:insurance	(?k;CS
b:insurer	6bD<7a
b:interac	5:GMMm
b:interest	W5MC3U
b:internet	;EUE?^
b:interview	>H/DW]
b:into	G;:SHe
b:introductory	2FjJE?
b:inv	9IDJGl
b:invece	WBQQ9S
b:inventario	7E6Ha]
b:invierno	BM;I?h
b:invit	EL?MIa
b:invitation	DK9DSh
b:invitiamo	iKHFK8
b:invoic	ZL<J?O
b:invoice	UB9ICa
b:io	6G:?6p
b:ip	CILNOa
b:isn't	_BaM9?
b:iss	@KUMER
b:issu	&EDB4~
b:issue	FBHF4f
b:ist	R1]4cD
b:it	c?]FI>
b:it'll	4eODQK
b:it's	WOf<S2
b:item	2=HFjE
b:its	@MY>5[
b:itself	aX;G4R
b:iva	+lb>=4
b:ja	;[Z>;N
b:jaar	1CbJHJ
b:jaarlijkse	<5VB>a
b:jaarnota	HG:JEh
b:jab	<GCEY]
b:jahr	cGDO;E
b:jahre	@EnCA8
b:jahresbeitrag	Pe=U@6
b:jahresrechnung	GLAMHa
b:jan	RCHJ>X
b:januar	Qb^D?4
b:january	N>AIN[
b:je	QRR,FV
b:jetzt	HYM67W
b:jeudi	@G>GTV
b:jeweil	LZ>^GF
b:jo	?DPK;^
b:job	:GXJB^
b:john	;NCMKh
b:join	JC>@+n
b:joint	@HSCZQ
b:jour	K:TJaB
b:journey	?IaIGR
b:judg	BMCNDh
b:judge	YL<HBP
b:judgment	<LJNKi
b:juev	?C?JbI
b:jullie	9@V6XS
b:jun	iD<GA<
b:junior	aD8I9L
b:junta	B6-BdU
b:jury	;GUHYM
b:jusqu'au	D<TaFP
b:k	V<UG5O
b:kaart	CB^XS;
b:kan	.;Db_<
b:kann	8HN3_V
b:kantoor	YCLL3V
b:karte	8IJ;:e
b:kaufdatum	BK>MHk
b:kaution	Q>:EAZ
b:keep	eNa3N7
b:keer	_^8@3N
b:kept	NH<FWU
b:kestrel	AK7JSe
b:ketel	@KTHBa
b:key	U?a<b9
b:keys	A@h9T<
b:kg	TB:H@W
b:kick	a>?J=X
b:kids	GB@K<f
b:kindly	aBM:Y?
b:kit	VG>K<^
b:kitchen	RAW=^A
b:kl	[H:K;S
b:klaar	;a2<Na
b:klasse	,D5J^_
b:km	:J9J;x
b:knock	bECK?I
b:know	;EVXc1
b:kom	=FAD]M
b:komen	aB@G2a
b:kommt	G<(;bN
b:komt	V8D:]G
b:konto	aQ2V=A
b:kontoauszug	BLGLIe
b:kontrolle	=F<G^M
b:kr	cG9J=C
b:kraftfahrtversicherung	DKJLGc
b:krijgt	9<<=1w
b:ksh	fE8I0E
b:kun	HIDGa<
b:kundennummer	CKGNMf
b:kw	9ALLMh
b:kwh	28jFFO
b:kx	?KOMI[
b:können	.G[GWD
b:kündbar	:<Hj=/
b:kündigen	AAaY0=
b:kündigung	8DKi(K
b:kč	dGAJ@>
b:l	B:<G>t
b:l'abbonamento	5VSM8U
b:l'addebito	B_AF@N
b:l'agence	KD=WaB
b:l'anno	@TL9aJ
b:l'année	Y?TK2N
b:l'assemblea	HJGKe<
b:l'eau	IKAE:i
b:l'ultima	7ZaB7?
b:l'échéance	a?g<E5
b:l'étude	fGBJ=?
b:laat	4?ZVY,
b:laatst	9E?a9a
b:laatste	XHZ[>;
b:labour	:GaF:K
b:lads	PMYL?N
b:lady	XL;KBS
b:lamb	]I8K:R
b:lamp	<K=LZW
b:land	J@2?fH
b:landlord	XB2=2e
b:lane	LEJG4c
b:lang	PC:A.l
b:laps	9=b=7N
b:lapse	3E]G?N
b:laptop	gHLLG:
b:larkmobile	EC=IBr
b:las	<8FGWZ
b:last	?LXDKX
b:lastschrift	8MGIF_
b:late	YFA="X
b:later	c7MQW9
b:latest	fCF7IC
b:laufend	<D_IEH
b:laufende	?Bf82G
b:laufzeit	>@VO9U
b:launch	<D5Jba
b:lausanne	IKFLFa
b:laut	CK_F@P
b:lavori	6H=C=o
b:lavoro	>E9D6n
b:law	XHII?V
b:lbs	HLFLDb
b:leaflet	JL9MJe
b:league	CJDJBe
b:leak	8GTGEb
b:lease	:K^JFM
b:leaseholder	UKIM_@
b:least	DFU=KX
b:leav	JO:.Lb
b:lector	FK=LGe
b:lectura	9=<DSa
b:lecture	GLDIcC
b:ledger	ZK?KEL
b:leed	>K:K]P
b:left	HNf?9G
b:lei	:CQAcH
b:leistung	:CJIEi
b:lena	E?[G=]
b:lens	FEXI=V
b:lent	@N?MAj
b:les	SV*?@c
b:less	ZK<IWJ
b:lessen	>MGNGg
b:lesson	>6DUeP
b:let	JBZNi&
b:let's	pHBC63
b:lets	:KkLD:
b:lettre	;GQk7;
b:lettura	;D4>eH
b:letzte	Ma,2LW
b:letzter	JDVX%K
b:level	BK^N>M
b:lever	BH<KJ_
b:levy	hB5HAB
b:ley	AF4D;r
b:li	TD:7SU
b:library	9DNFUa
b:licence	AChH1J
b:licens	<HQBKV
b:license	MNaNMC
b:liefst	[J=:e5
b:liegt	QGS=:U
b:lieu	<S4EQY
b:life	PJaFZ2
b:lift	UAAD-_
b:ligne	V94;Ie
b:ligt	<@3=Te
b:like	oAHHa&
b:limit	O@CE8a
b:limite	a=Y^?2
b:line	,?_;2[
b:linea	:D]G9M
b:liquidación	JNDNLa
b:list	%=>7]d
b:listino	BA=KDj
b:litr	:NEL5n
b:little	7DVFN^
b:live	JCVF5V
b:livré	GI@K?i
b:llega	>C[F9Z
b:llegada	GJENaC
b:load	GP@C2e
b:loan	gCBBMC
b:local	@=<JV]
b:location	aDfXF.
b:locazione	BHcKB@
b:lock	"1d;f?
b:locker	+Ei:SK
b:loculo	HI]K=L
b:lodg	A3BBcT
b:lodge	WG4DaL
b:log	CNA?[V
b:loi	GJALGf
b:longer	NEc<N@
b:look	;88:_d
b:loonstrook	NOCNNa
b:loopt	MJ_-5N
b:looptijd	CInJD4
b:lopende	CCaFAE
b:lorry	UFPL9U
b:los	_L4ENR
b:loss	<KJMCh
b:lost	KBa@7J
b:lot	cE5IFG
b:love	WL@GSI
b:low	;LGMXW
b:lower	9HZJ<O
b:loyer	YR0@>T
b:ltd	MM=OHf
b:ludlow	JLALHa
b:lump	X6<KHZ
b:lunch	AKFLCa
b:lundi	@H9a2k
b:lune	CAKBbF
b:längsten	]@W=;J
b:läuft	<<z477
b:lì	HJCNHg
b:límite	U:Ra?F
b:línea	HH?WGY
b:m	H=aS@I
b:ma	@<(V^Q
b:maak	oD8<O/
b:maakt	cG;I9N
b:maand	;aTMCG
b:maandag	AE8YRU
b:maanden	3IlC6@
b:machine	?FGHDd
b:madame	?H9IcM
b:made	??;BSl
b:maestra	RH7Af5
b:mag	ZAaH:F
b:mahnung	=BAJ@j
b:mail	I9OVHU
b:main	9BTa5Q
b:maintenance	ZB<IER
b:mairie	_E:B7]
b:maison	AKEI=i
b:make	g9C3IH
b:maken	DH@>aZ
b:mal	8]=]CG
b:man	O@Q>WL
b:management	QC6CNX
b:manager	@<?=Ef
b:mandat	@[V@SF
b:mandate	8>CJRf
b:manufacturer's	FM<MKf
b:manutenzione	EJFK(u
b:mar	WD8H:V
b:march	6JSL_O
b:marché	GN;KAk
b:mardi	:>.AeG
b:margaret	Y>cG9E
b:mark	AHL[<V
b:market	THWJ=L
b:mart	E?0>aT
b:martedì	?EVB^C
b:marzo	a>UIF?
b:match	7D7HSe
b:maternity	;GPMJa
b:math	8BJJaF
b:matrícula	iHB>BH
b:matur	L?f?3C
b:maturity	B=s>24
b:me	l<>RCB
b:meal	ZLUBR?
b:mean	cNcBT&
b:medical	8DCAjR
b:mee	AKS=YL
b:meer	<I0ZUQ
b:meet	L?2EPa
b:melden	<H95dT
b:member	^R=?JQ
b:membership	5:eO4M
b:mend	<JRI;a
b:meno	3Q1a<b
b:mensa	VI=KCX
b:mensual	8[SDDQ
b:mensualité	@NHKG_
b:menu	5:9ILq
b:merci	bE,Mb-
b:mercoledì	O=6QaI
b:mercredi	:CLH^P
b:mes	[a5cX1
b:mese	;Ig.IK
b:mesi	3RiH(I
b:messe	DLCJBi
b:met	BSNV=W
b:meter	2AFDQc
b:mi	S2(^PU
b:mid	IO9NFm
b:midnight	UAaC7I
b:miete	iEB?1A
b:mijn	CI<Z:a
b:mile	:ENMFZ
b:mill	QDNH@W
b:mindestlaufzeit	A>mBC4
b:mine	?MHLe?
b:mini	AB@LIh
b:minimum	NAtC@:
b:minut	6G7IWc
b:minute	=LBISY
b:mir	lF2KE<
b:mise	:E<IBq
b:miss	p>4<JD
b:mit	=VZG^C
b:mitad	_a@G?9
b:mitgliedschaft	>Jd@BK
b:mittwoch	]A3R[A
b:miércol	>D9Sj:
b:mme	F?Y>7S
b:mo	6;4ZQZ
b:mobile	S@SF9V
b:mobilfunkvertrag	INaQIA
b:mode	@_AGET
b:modulo	2H7KgC
b:moet	f6,SLE
b:moeten	@?PW4Y
b:moin	=F^7;Y
b:mois	(_fTD8
b:mon	V8,JhG
b:monat	RWK<GQ
b:monate	:=ca;7
b:monaten	ILaEK@
b:monday	ZM.EPW
b:money	~:.1(=
b:monitor	;HnJC:
b:montanari	<GHMFi
b:montant	Mr:;97
b:monteur	:D?Ch>
b:month's	T<K;:^
b:monthly	eL>:1K
b:more	:SOJGa
b:morning	[KAN@N
b:mortgage	P:U>1R
b:mot	0>iVE?
b:motor	.BYA:[
b:move	:=L>]U
b:moved	):<@Zj
b:mr	]>0=RT
b:mrs	I=>A=k
b:ms	N?TGQS
b:mulhearne	?G=KFo
b:mum	AKBEKc
b:museum	:GFDT_
b:music	LNTa<H
b:muss	Z?2aIH
b:mutuelle	Y>WIHJ
b:muy	N;Pa;G
b:my	X=:ZIY
b:más	]P4_D>
b:möchten	NG[YF9
b:möglich	7C4cN[
b:müssen	?_QEOJ
b:n	QEWC6U
b:n'est	a?aB8:
b:na	N?Ya3C
b:naar	6<?Z:j
b:nach	R7G:PW
b:nacht	LLGMDd
b:nachzahlung	a:HMLL
b:nada	6aXV7A
b:name	8<L<lG
b:named	gMIL;=
b:namely	fMLNG<
b:namur	FI;MDk
b:nata	FGBIEh
b:national	BM>MGg
b:nato	FIFKAc
b:nature	CJFLGe
b:nd	Pa9FBN
b:ne	9LSK:a
b:near	BL5:a^
b:nearly	>JbMJL
b:need	TFNYY=
b:neighbour	;L>H@k
b:nel	VBYE9L
b:nella	DKGH<h
b:net	_=4C=J
b:nets	TH5J8Y
b:netto	E9CFCg
b:neu	BTUG=Q
b:neue	]:U8BS
b:neuen	HQ_QA>
b:neuer	JYCJ=Z
b:new	6XI@Ec
b:ni	AK^B<R
b:nicht	POBZ<R
b:niet	HB>bCV
b:nieuwe	)a@STP
b:nieuwjaarsborrel	JI>@k8
b:night	I<BAeI
b:niks	;9<96o
b:nine	EF;IAf
b:niño	AK>H]Q
b:no	;C@aMa
b:noch	CAd3KM
b:nog	%QIW[O
b:noi	I]/^.S
b:noleggio	BYaFH>
b:nominat	;GJNIe
b:nomination	4J;=eJ
b:non	a6Lf4B
b:nonostante	CKGKFc
b:normal	IaME0Y
b:normally	;L7I<i
b:nos	7KXE7a
b:nosotro	4DJJ5j
b:not	K:WGHT
b:nota	@[9C8Y
b:note	P36V9e
b:noth	@J:A%p
b:notic	;G^K<U
b:notice	5>5sAZ
b:notificato	IF>FR[
b:notre	S>[@KK
b:nous	aF<_QB
b:nouveau	?X6F7e
b:nouvell	=@@]9^
b:nov	CMCOMg
b:novembre	2>>G[k
b:now	X8V>>M
b:nr	5>^KAT
b:nuestra	_K<E@U
b:nuestro	9CaZCE
b:nuevo	=?,>]Z
b:number	Y9B;gD
b:numero	7;a?+U
b:nummer	@H3GQc
b:numéro	<JlBD:
b:nuova	8<VA2g
b:nuovo	QP0Z8^
b:nur	1@IeIU
b:nurse	<LIAFb
b:ny	gCNOM;
b:nächste	CEW2UL
b:né	IH>aFT
b:née	HIEKEe
b:número	V^OIC=
b:o	X:<s8B
b:oben	IGEMKb
b:objection	+I5:z2
b:objet	XHG@GV
b:obra	2CEALe
b:oder	[M?]M5
b:oduya	HNWK_?
b:off	QPPY;K
b:offen	ELHNJc
b:offence	*C2F;z
b:offer	1D4ARq
b:offert	OD=>8a
b:offerte	@A8GAn
b:offic	CNFNJe
b:office	OA7U]P
b:officer	:JIEcO
b:offre	CB;E?k
b:oficina	@IAC:i
b:og	HIELHc
b:oggetto	=DPHYN
b:ogni	:=OC:g
b:ohne	aALPRA
b:oil	PC=KVQ
b:ok	BA:LFj
b:old	4LA?4r
b:oltre	aDISAC
b:om	1<K]/W
b:once	^Bg>N2
b:one	kEJO>A
b:one's	3AaB5a
b:online	W74G_L
b:only	=?^LRO
b:ons	A<GIRa
b:ont	FKPG?^
b:ontvangen	O<8GQa
b:onze	U?*1Ff
b:ook	68WO3g
b:open	KA?Ba[
b:operation	IL?JQ]
b:opgehaald	@C;G;n
b:opgemaakt	=C;K;o
b:opgezegd	9GLX]D
b:ophalen	FJ@=WX
b:opname	GLCNAi
b:opt	6=5MiC
b:optician	JNbM?L
b:option	JN<KUY
b:opvang	=@QHD^
b:opzegg	FJ;_;P
b:opzeggen	8CIt&1
b:opération	HFJKId
b:or	ZDA^:Q
b:orario	CI;K7q
b:orchard	NJ>KAa
b:order	OXB@4a
b:ordinaria	YB9Dn3
b:ordinarie	k@HLM7
b:ordinary	8G7N?s
b:ordine	?JGGEg
b:ore	3A_^1H
b:original	7H8IVj
b:other	[;U@GH
b:otherwise	RaPX6=
b:ou	a@VTQ"
b:oud	HI>K@h
b:our	KA0D?y
b:out	9QM?Lb
b:outage	HK:M?h
b:outside	3GPH0b
b:outstand	_F5JQG
b:ouvert	DGPG;_
b:overdraft	8AcIEQ
b:overdue	W@;I9a
b:overmaken	eDKLG=
b:overtime	3H@Fbd
b:owe	hA2G4J
b:owed	[;8E3R
b:own	;J8FKk
b:owner	b>-AWI
b:p	C?H@]U
b:package	TBmE>2
b:paga	ahC0](
b:pagabile	pD49:4
b:pagada	:>RFCb
b:pagado	S<:GC]
b:pagamento	H^;;:T
b:pagar	a=:?AG
b:pagare	cCET<B
b:pagata	T=HA>Y
b:pagato	H<.:9p
b:page	??9GbW
b:pago	PX7@?U
b:pague	k>6=@C
b:paid	XBRE<[
b:paiement	ZX8?AM
b:paint	PF8L>_
b:painter	9J8L9n
b:pair	>KHMIe
b:palestra	D?>D=i
b:panel	;FF[6^
b:panne	GL=GCf
b:panto	EF?K3i
b:papel	ZIEA^<
b:paper	2C[6[S
b:papier	@TLE8a
b:par	>fCeA?
b:para	V(2bWK
b:parcel	EG1FKh
b:parcela	UFB_>H
b:parent	T?DLAa
b:parish	VHIG6a
b:part	eBMN1H
b:parte	6dW@/J
b:parti	NBQG9Y
b:partir	GEOU)]
b:party	8E7@Pk
b:pas	QQ=P4^
b:pasa	8M6CaT
b:pasado	[>4GYK
b:pasaremo	5rELI0
b:pass	49wG,B
b:passa	XY3@a>
b:passage	?LENIf
b:passe	5c8F]B
b:passera	9B8Dk?
b:passport	,@F?hU
b:passé	2=RA0c
b:past	_AiE92
b:patente	EB_F:E
b:patient	QDLG1a
b:patiënt	JNHOJb
b:pay	eH<D7Y
b:payable	aH0C;U
b:payer	XaO01C
b:payez	f=<:6H
b:paying	]<::PM
b:payment	Z_2@3X
b:paynow	[HJK<L
b:paypal	M>HOMZ
b:payroll	7?ADWm
b:pays	>[2C6b
b:payé	OYQH@M
b:pec	FFI_=W
b:pedimo	dKDEc/
b:penalty	eGBD?F
b:pencill	:J?KBj
b:people	2FVFFa
b:pequeña	CMaT??
b:perdu	9CaFa<
b:periode	>ESC@]
b:periodo	M:aC=R
b:permanecerá	EMCIDa
b:permanencia	<DqKH0
b:permiso	;GlKB<
b:permission	:IOFJZ
b:permit	>FoAK8
b:permitt	9HIL8k
b:person	J@@CaV
b:personal	DKELFc
b:personalauswei	ILaJH>
b:período	]C@IIR
b:peso	9?EJIj
b:pet	>>R=Ea
b:petit	CCT;WO
b:petra	jIBG?6
b:peux	fIAE@@
b:phone	W?EMTO
b:photo	BF2DeK
b:photograph	2L9Eo@
b:piano	K=WA0S
b:pick	3XB=]a
b:pie	]J?GZ@
b:pileta	?E@HBh
b:piscina	HJBKCc
b:pitch	XEaF>@
b:pizza	?JALaJ
b:pièc	EIbHA@
b:più	J<TZ0O
b:plaat	CaZ?C?
b:plac	9?5=Vc
b:place	MJd<OC
b:plan	LFacS5
b:plann	@]8?=[
b:plant	5J@B:n
b:plate	5DTF<a
b:play	NHTH8S
b:plaza	4>XA9b
b:plazo	[,SKQC
b:please	TBFNaE
b:pledge	k@9JC8
b:plein	OF_@@H
b:pls	gH?HP5
b:plumber	IJFI;a
b:plus	QJ^ZI<
b:pm	M@KTYH
b:podrá	=H?@bN
b:poi	D^@KJM
b:point	)>9AMn
b:poli	3?d>=M
b:police	<H]H[A
b:policy	8DeD?P
b:polizza	W7N@KR
b:poll	9H9J7n
b:pool	0FS@/a
b:port	FLGL>a
b:portal	4BGReF
b:portion	cK:LBP
b:porto	_@9C>M
b:pos	;EALCk
b:pose	[@<I<U
b:possession	7HiI>@
b:possible	bA9_9=
b:post	B>H8Qc
b:postal	ENbLUB
b:postmark	iC5C4G
b:posto	@?jH:F
b:posé	@FCMHg
b:pot	OGAJ:d
b:potato	XJFK>W
b:pottery	DJJI=b
b:pound	eK@?6H
b:pour	^7[XL:
b:power	GDbH0J
b:practice	aBXL:E
b:praxi	BO@I@f
b:pre	+cTD_D
b:precio	*5NG2l
b:preferisce	H>UZEB
b:preghiamo	lIFC8<
b:prei	4S->6v
b:preisgarantie	9A]:4N
b:premie	J[7EBS
b:premier	]T2>9M
b:premio	FTD@E]
b:premis	2ElA9@
b:premium	jAU>;@
b:première	9eNF9K
b:prend	?ChE:A
b:prepaid	N<QJWO
b:prepar	2E5H@~
b:prescription	AFa?>L
b:present	MOiE6=
b:presentar	5J4@eN
b:presente	IC0ZRT
b:president	<L>MBm
b:pressure	@H:LAh
b:presupuesto	>J:LDj
b:preventivo	AK@ICh
b:previa	FHBK>e
b:previou	2F.HB~
b:previsto	/a3CZ_
b:prezzo	7UJ92j
b:pric	3F:B-v
b:price	LQ=@&j
b:prij	7SES2b
b:prima	DQCS:c
b:primary	CM@MFi
b:prime	B_>IKR
b:primer	2XN@4b
b:primera	hR<JA7
b:primo	=OQE:[
b:principal	WK7GYM
b:print	U>?=4a
b:printemp	?I:BX_
b:prior	aKT?CG
b:pris	?ISGFZ
b:private	GK@IBe
b:prix	>C@A:l
b:prize	5I:J8p
b:pro	h7A>=C
b:process	6G=M?t
b:prochain	AcZCW5
b:prochaine	PS;RE]
b:produc	EFDNJh
b:product	3FhX6=
b:program	ENXH@V
b:programmata	ILCM<g
b:promis	ME6A.a
b:promise	;HgE;H
b:promo	@EJH9_
b:promoción	DI1KEo
b:promotion	EJ9LJi
b:proof	6J2?n>
b:property	aA4GWW
b:prossima	2Q2BXW
b:prossimo	We);c2
b:prot	GLCOLd
b:protect	5InC7<
b:protection	A=vE;.
b:prova	ABkHE8
b:provid	hMKMG<
b:provision	bKJNMA
b:provvedere	aIB?<P
b:prämie	BFDNKe
b:prélevé	8sATF)
b:prélevée	8iCKE=
b:prélèvement	b_)JF9
b:présent	dI?TW:
b:prévenez	@MAO[?
b:prévu	QW5HWI
b:prévue	>B@@Md
b:próxima	D]B;a?
b:próximo	Ha?QPH
b:ps	ACZD9Z
b:public	4W;M@i
b:publish	<D:D;l
b:pued	XEV7FR
b:puede	b;*Eg2
b:pune	FLAMDe
b:purch	>MNOOc
b:purchase	=<QD:i
b:put	]M(NPO
b:può	TC7^_=
b:póliza	D6Q99]
b:q	QI:L:c
b:quarter	]8?B8S
b:quay	:NBJEd
b:que	V@RLYD
b:queda	*8V=3m
b:quello	6>U<VR
b:questa	FI@W:Y
b:question	5KR>XP
b:questionnaire	<K9Gr0
b:qui	*NOe2S
b:quiere	:FWVT>
b:quimper	JKBEBf
b:quindi	cS_?=2
b:quot	5IAMHm
b:quota	f=9Z9>
b:quotation	9L5M>p
b:quote	a@.B:^
b:r	[Q5BBR
b:ra	IKDKFb
b:rabi	.8U;dC
b:raccomandata	=KBb@T
b:race	VE5J5Z
b:railcard	CFkI>7
b:rain	7E<K=m
b:rais	.DBGVk
b:ran	@L2KDo
b:rappel	:C7HW_
b:rata	a[->2O
b:rate	WNQ>?O
b:raten	aJLNY>
b:rather	OC;^RB
b:rating	ZL>MFO
b:rawcliffe	XK;LF]
b:rc	?CNIWV
b:rd	aR4C<L
b:re	I>3BQ^
b:reach	Q9UPNL
b:read	7;>?d^
b:reader	JJaM<B
b:ready	8O,BRe
b:real	[@=G[A
b:rebate	KE7F8c
b:receipt	JD2DNc
b:receiv	M=6QMa
b:recepción	aCFKf*
b:reception	cKE[@@
b:recevrez	5@EJ:n
b:rechnung	PI@HD^
b:rechnungsbetrag	CHKKJa
b:rechnungsdatum	L>BGD^
b:rechnungszeitraum	FLJMIa
b:recibido	8DELGn
b:recibimo	LE9HZU
b:recibo	Xd2>6E
b:reckon	LFMH<Z
b:recommandée	HIaXF?
b:recommend	;DaH6I
b:reconduction	:=2e8S
b:reconfirm	<N_ITJ
b:recordamo	ZEH^F=
b:red	=HaL]>
b:redeem	CFQ>5_
b:redirection	MNaNN@
b:reduc	[JaKF>
b:reducción	mF>E:6
b:ref	0ETHCd
b:reference	XF6JOO
b:referencia	XM^KK>
b:refresher	6DZD5X
b:refund	-?0EJ{
b:refusée	V3<JEa
b:reg	<KCL:p
b:regalo	GKgGB:
b:register	A7B@gV
b:registrar	TH>GHY
b:registration	a<^?.C
b:registry	NK?HVV
b:rego	I>dC6G
b:rehearsal	PF7EZN
b:reiseversicherung	EEU@ES
b:rejeté	=DEOMh
b:reken	eN<90L
b:releas	>D,J9m
b:release	=E?M@k
b:relevé	671;Ul
b:remain	^XZ<>>
b:remboursé	>G>@?h
b:remercion	aLED[<
b:remettre	tG>931
b:remi	DD8H>r
b:remind	RLbUK6
b:reminder	-E8KRu
b:remise	8ECAaQ
b:remit	[G8E7R
b:remov	:BBG^T
b:ren	9GXGDQ
b:rendez	NH=DH]
b:rendre	Q;4;u'
b:rendu	;DDJ?m
b:renew	LPUb-C
b:renewal	=Eaa"G
b:renovación	.YT]A>
b:rent	eD-<>V
b:renta	@H@C<k
b:rental	<h[EK=
b:reopen	8H9H:r
b:repa	CKHNMd
b:repair	'BG@.k
b:repay	cJ=C;G
b:repayment	z4)=04
b:repeat	CJZK>V
b:replac	3DKD3q
b:replace	_IQG;P
b:replacement	]G@S/R
b:reply	+B<GX]
b:report	A>DCX^
b:reprend	;@[C9W
b:reprise	:F=GXS
b:request	X:2V[O
b:requir	R;p2*?
b:reserv	;MJKRZ
b:resident	6BUQ5X
b:rest	l6RB#@
b:resta	3@2b3c
b:restaurant	BMDGDb
b:reste	^QM_*I
b:restmüll	GLHNHd
b:resto	p>@GF5
b:result	2CKG0o
b:retail	DLFNJc
b:retir	BK8J;p
b:retiro	@H9[Ba
b:retour	AH;X0l
b:retrait	4j8H>O
b:return	:=<E_]
b:rev	:GBK@n
b:revenue	WD=K>R
b:review	"5"<W{
b:revisión	<A3DX^
b:reward	7DaKHR
b:reye	[B=?WE
b:reçu	-8NZ:g
b:reçue	>E4_C_
b:rhône	HIFKGg
b:ricevuta	@ZC<?_
b:ricevuto	@D8D@p
b:richiamo	aD@JVC
b:rien	5P^>BW
b:right	XVE<UK
b:rijbewij	MNgKH4
b:rilasciata	CAWG3Y
b:rilasciato	DGNJ=c
b:ring	TD,QXJ
b:rinnova	?]EA@Y
b:rinnovo	:O,aTR
b:rise	F=:EFh
b:risposta	9M7Wc:
b:risulta	QU2C=e
b:river	;LUKYN
b:road	@AV@KT
b:roam	=E<LIl
b:rogamo	rFA6N4
b:roll	8B*DYf
b:rond	TZ.:3U
b:roof	5ANAGe
b:room	G=R;ZK
b:rosario	9D@MGm
b:rosenmontag	DKBL3o
b:rota	6IBGSa
b:round	S@.DO_
b:row	XHRG6K
b:royalty	YG@K@S
b:rs	ZC/CAW
b:rt	3HGLGn
b:rue	aL=JDK
b:rufen	@KSRV:
b:run	I3OBPV
b:runn	8JTKH_
b:runs	GITB6X
b:règlement	rU8992
b:régler	jA<7IB
b:réglez	a:B=GI
b:réouverture	IHEM9l
b:réservée	FGaDFO
b:résiliation	A;Ii3A
b:résilier	=KJV=U
b:résiliez	=J<k<;
b:résilié	9;K9@c
b:révision	5@9GcR
b:rôle	HMHNIa
b:rückgabe	5?3FkI
b:s	N0a=^>
b:s'achève	GFsDB.
b:s'arrête	GHdJD=
b:sa	5AWE^K
b:sabato	78B6gF
b:safe	U@WK>L
b:safety	?JhJE;
b:said	dF:GKC
b:sail	BC[I8Q
b:sailing	FMKMKb
b:saison	<CBC5i
b:salari	BLEOMa
b:salary	EQ)KCe
b:saldare	oB@BA3
b:saldo	T*R;:Y
b:sale	4J"B>~
b:salida	@K=MCn
b:salle	FK<F:n
b:salt	9I?JbQ
b:salvo	LN8eEF
b:same	T[.BNZ
b:samedi	;A=AeE
b:sampl	FL=LCj
b:sample	CJ=LYa
b:samstag	<F37aV
b:sans	O5^Ha9
b:santa	HMBNKe
b:sarà	"PQ=M^
b:sat	G;<=iD
b:saturday	[F<?aA
b:sauf	PAJj>2
b:save	:HALEi
b:saver	8IiHB;
b:saving	B_@D9]
b:saw	6H5KCr
b:say	QcLXW0
b:says	]5W>X?
b:scad	aR=NL:
b:scade	VLX8Z'
b:scadenza	aQWJ.2
b:scaduta	9<BJFq
b:scadute	;EENMh
b:scaduto	=I;IY]
b:scaffold	6E:G7s
b:scala	9B3HaK
b:scale	HL?LBh
b:scan	2A/?aX
b:schedul	Ug3@1A
b:schedule	a3;Fd<
b:scheme	4COC3l
b:schicken	EKVE]>
b:schilder	HKAD7k
b:schließt	BDk;<8
b:schon	SA<BD_
b:school	<<[GKU
b:schreiben	DK3c8]
b:schriftlich	HMRUS:
b:schrijven	Jt-684
b:scout	QKLK<Z
b:screen	5EREZV
b:scritto	<E9IOa
b:scuola	@IWS=T
b:seal	7EZIER
b:search	=J8J<m
b:season	E7VYCT
b:seat	lG8>V?
b:sech	@KgADE
b:second	~:+C#;
b:seconda	X22DWR
b:secretary	OEI[a9
b:secur	SIVH@N
b:security	DCVI<W
b:see	e;VC6F
b:seed	PD?F>b
b:seen	MG5C4l
b:segreteria	AF<UWW
b:seguir	9Je[<4
b:seguro	K.3K8k
b:sei	D?;Y6d
b:seis	EHeACC
b:seit	@A0A<{
b:seizoen	V>]Z69
b:selbst	ZYV=O@
b:sell	9FKV4c
b:seller	BH?G<e
b:semana	@E6H6u
b:semester	PE4XXT
b:semestrale	YC<GWJ
b:semestre	CWa:SF
b:senior	ZEZG7I
b:sent	>@1DGs
b:senza	<KMLc:
b:sera	"iN4"g
b:seront	UAL>SO
b:serv	2F,b4l
b:servic	2DT@F]
b:service	J4]EHR
b:servicio	28X83_
b:será	1XQ:LW
b:session	P?EBVN
b:set	a02;5_
b:settl	WB7@,c
b:settle	~B):".
b:settlement	rB9D<2
b:setzen	p??GD4
b:seven	_CGK<P
b:shall	BUZ4:W
b:shar	<A2DVl
b:share	NRUC6U
b:she	)JTQG_
b:shed	0BcHHV
b:sheet	AI9BdO
b:shift	QHYJ:O
b:ship	^91I@Q
b:shop	S9Z7)V
b:short	<MNKCa
b:shot	=G4KXW
b:should	J>A-W]
b:shout	7I9ZbA
b:show	RO?FK[
b:shown	;<5=[j
b:shut	U?IBCW
b:si	^=JPVC
b:siamo	AHKE?b
b:sich	-OVISV
b:side	2I8G9v
b:sie	ZJ>RYE
b:sig	<IDKFk
b:sign	?>FMWa
b:signature	3ATB>]
b:signé	8@]<FW
b:siguiente	9e4O?Y
b:sim	E?HA=h
b:since	(E>FMx
b:sind	F<:>Se
b:sing	=LBK@i
b:singapore	2E8KaJ
b:sit	^L8F6[
b:site	_FgI98
b:sitzung	=DXH:_
b:six	D=A6iL
b:skip	IDHa;U
b:slip	KCbY]"
b:slot	/G3F_a
b:small	;J5MBu
b:sms	=HC]=S
b:snow	OK;J;a
b:so	fF^IA:
b:social	2D4GZ^
b:sociale	?BFZb>
b:socio	N<(6[d
b:sofa	NH>NCe
b:soin	XGAL>Y
b:soit	u?U:P"
b:sola	7m?GE9
b:sold	,D0D2}
b:solde	ON_?<F
b:solicitor	1B;G8q
b:solicitud	6EVNRN
b:sollecito	4H8F;s
b:solo	8CJ;^U
b:soluzione	bV<GEA
b:some	BL@N>j
b:someth	4K[FJW
b:somit	EGeHCH
b:somme	dE381N
b:sommer	KN<NFg
b:son	_Ca4%>
b:sonntag	@I;XUQ
b:sono	O[9D@X
b:sont	P=B>XS
b:sorry	XE9F8U
b:sort	]I9C5W
b:sortie	6I=G^W
b:souscrit	KK=KIe
b:special	8K1IZc
b:spedito	?HEE>i
b:speed	KM<JEa
b:spend	*Ch@KL
b:spent	UBiG24
b:splatnosti	dF>D;A
b:split	iGBM]3
b:sport	KGFE;a
b:sportello	7EXZ4[
b:spot	NMaJ@P
b:spread	g@A@TB
b:spring	S>:B@_
b:spätesten	Z9>f6M
b:square	JJ=I9a
b:staan	_]6FAD
b:staat	:SRG,b
b:staff	2A=?Io
b:stage	hKGKG9
b:stairwell	;LNNEb
b:stall	5KMID_
b:stamp	]?aB::
b:stand	O8Q8HW
b:standard	@GREEX
b:start	N<>@Nc
b:stata	F>=LEm
b:state	MCVG?R
b:statement	.C4IJ~
b:station	3G;CTi
b:stationnement	<FZI<Q
b:stato	A?9H9q
b:statt	@aBI^@
b:statu	3FbFCP
b:stay	MOW<2V
b:stellen	GFCEaH
b:stellplatz	8Kk?J:
b:step	WE:H^D
b:sticker	=8gF9H
b:stijgt	DE2H?p
b:stitch	,=8E^P
b:stop	H=[fB?
b:stopp	.;W?;a
b:stoppen	FFEh@@
b:stopt	@:kM8:
b:stor	@JTLCa
b:storage	=AhBW=
b:storniert	>G<=Ii
b:storten	pF?@>4
b:street	*EDFOi
b:strike	7F7JEr
b:string	8IWI^G
b:strom	;I;KAn
b:student	;;]A-]
b:study	JNeME<
b:su	HPX@OM
b:sua	N:T4;a
b:sube	B@EDFh
b:submit	>KABbJ
b:submitt	IH6C]L
b:subs	gEUC9;
b:subscription	HZfJ-@
b:such	UJ9I@]
b:suffit	EM8h=B
b:suite	4D6I?z
b:suivant	;^=JBR
b:suivante	GV8HTU
b:sul	9I>C=l
b:sulla	;]0;N[
b:sum	jR>A/C
b:summary	6E5KJu
b:summe	X5HEEQ
b:summer	NA2F^W
b:summon	<M8KcM
b:sun	9@2E]R
b:sunday	W7+PdH
b:suo	?JnCX6
b:supper	5G9INm
b:supplier	KK;G8a
b:supply	5C2H8v
b:support	@HfI=@
b:sur	IWE:[M
b:surcharge	cG;I;E
b:sure	mJ@I5>
b:surgery	XI8H.b
b:survey	@J<IaQ
b:sus	;B4ZeF
b:swap	VG7Jb@
b:sweep	7Ec?;N
b:swept	3H:LDu
b:swim	DMRI@W
b:swimm	@KDI7e
b:switch	"3PfLR
b:sábado	<>9EaP
b:t	L9VY?L
b:ta	=YYEZ@
b:tab	hJCMA;
b:tabl	KMaNKA
b:table	KH7B]S
b:tablet	>GaK^8
b:tag	"_NRa=
b:tagen	SI5GB]
b:tagliando	PD9>b7
b:take	gS>7FH
b:taken	MaO><N
b:taking	^>6H]D
b:talk	1DNE9l
b:taller	YC5DVM
b:tank	aCcEM8
b:tap	WJ@KSN
b:tard	W>ISTF
b:tardar	^<5^GA
b:tarde	T6Na;@
b:tardi	RA>_AI
b:tarif	LN<>8g
b:tarifa	CA4ECl
b:tariff	7>gG>C
b:tarihi	fC4F=A
b:tarjeta	BYaL0I
b:tarn	=JCMaH
b:tas	INIOFb
b:tax	XDW:8Q
b:taxi	OG[H8N
b:tb	;H[IIY
b:te	[F-GFa
b:tea	DG:GZV
b:teacher	7JHDS^
b:team	MCR>_C
b:teatro	JKFK=g
b:technician	<J<ISa
b:technicien	BC5E_O
b:tecnico	CB>DcD
b:tegen	fLO9I=
b:teilbetrag	RKBF?Q
b:teilen	U=LQaB
b:telefonata	@XXQ@=
b:telefoontje	BI^_98
b:telephone	KB9C=^
b:tell	"M7ag:
b:teléfono	6DMa=P
b:tempo	eD3>;Q
b:temporada	:EJF6b
b:temporary	1J_E8O
b:tenancy	:BZE?R
b:tenant	5?;6d_
b:tenant's	<GaH@Q
b:tengo	@HhC==
b:tenth	hA=F9C
b:tenzij	UI:h?5
b:term	S@f?4I
b:terme	<>rC84
b:termijn	S_A>7L
b:termin	k6=7IB
b:termina	G)k7KB
b:terminan	>VbHB<
b:terminat	3BsA69
b:terminate	<DkX<:
b:termine	[+hQB6
b:terrace	AH>LXR
b:terug	7[8=cF
b:teruggaaf	1HMMNn
b:tessera	;EfDBA
b:test	'=D>Ri
b:tetanu	AKYJ>a
b:text	,EP=aJ
b:thank	M>;I;c
b:that's	gQb9C-
b:their	HC(H_Y
b:them	L7VSQG
b:then	M-EUSZ
b:there	E=H?Ah
b:there's	G@;I<g
b:therefore	a;THCD
b:these	Z8cI@6
b:they	?>h?LA
b:they'll	8ENKo0
b:they're	dFSI]6
b:thing	6[OEd>
b:think	;L==q>
b:third	mD0ES6
b:thirty	^E^J:;
b:this	XWO>GN
b:those	e=L8CG
b:three	d2L</O
b:through	F-oI8D
b:throw	@NFOLd
b:thru	27g>5H
b:thu	8D:C^S
b:thur	F>N@UU
b:thursday	X9?Tb>
b:ti	KWH:b>
b:tick	aJ6E]G
b:ticket	1;X4cL
b:tien	6[aV0>
b:tiendra	GF>KAd
b:tiene	]<GXHN
b:tient	=L<BBk
b:tier	@d:I:P
b:til	8KaKAU
b:tiling	O@9NKW
b:till	L<Z77V
b:time	jK7MCK
b:timetable	9H3C=s
b:tip	@IPI@X
b:title	=K7I1y
b:titre	BEME<a
b:today	NDUC7V
b:todo	RA9:6f
b:together	VRbL=7
b:told	8H3VNm
b:toll	9YNCVP
b:tom	=IPJ8]
b:ton	:I@BOh
b:too	LB9GaM
b:took	2D[J:b
b:top	MbC@1P
b:tope	f@8P:G
b:tot	99YGOU
b:total	QM@A?W
b:tour	-F0F6z
b:tous	FJDLIe
b:tout	4EeAVB
b:toute	MBG5/d
b:toward	/IWAeI
b:town	MC7IEc
b:trade	BHZB:Q
b:traer	aG?@^6
b:train	:CY@+a
b:tram	<KOJ;a
b:tran	;K>LGj
b:tranche	e@4A8G
b:transaction	FC:H9i
b:transfer	K:[DCX
b:transferencia	S24::[
b:transferr	9?ANKj
b:travaux	UH>K@V
b:travel	<Bi>HK
b:tre	V<gAN?
b:treasurer	^AJD2O
b:treat	1IKD<j
b:treatment	;AKB^T
b:tree	7?:HWa
b:tregear	?FKMGd
b:tres	S3D>WX
b:trial	T<QB9S
b:tried	<EKNJj
b:trimestre	M9J=SU
b:trip	5?]BAU
b:troi	HWU??T
b:trotz	KMFMMd
b:truck	7J8IBl
b:trust	MJbL@G
b:truste	[MEM>O
b:try	c76F8N
b:ttc	7_=DIU
b:tu	<ag6L:
b:tue	:E7GaL
b:tues	eD5EVD
b:tuesday	H3BOaO
b:tuition	qFFJ?6
b:tun	8bRSQ8
b:tuo	6SZ@RI
b:turn	X;Q^-J
b:turno	9:LE6i
b:tussen	>C9I6q
b:tv	GJ:I>k
b:twee	iWHC=6
b:tweede	RT:D.a
b:twelve	?E]RAO
b:type	9@=JGm
b:tyre	?KKKB_
b:técnico	<C;Ei=
b:término	<Cv=7.
b:ue	=HaJ?F
b:ufficio	7HWaY=
b:uhr	6@K@?j
b:uit	25]SVF
b:uiterlijk	e,<ZY0
b:uiterste	a/9_4@
b:ultimo	aLJ7,M
b:um	[C8fS'
b:un	V?EdKE
b:una	YNJe&A
b:under	YKSX+G
b:une	=WT:LV
b:unica	b>:G>P
b:union	CCRKHa
b:unit	;<a@KR
b:university	8GaK=J
b:unles	gN4yJ"
b:unpaid	b21@4R
b:uns	>PVXa-
b:unser	9<O7Ma
b:unsere	6B5FNm
b:unserer	RKY;9W
b:unterricht	^B=G_=
b:unterrichtsvertrag	=Cc<?O
b:untersuchung	=LEJ@i
b:until	@>cEBV
b:updat	6CXA>a
b:update	G8)CQc
b:upi	GLBKDc
b:upload	0J2BwB
b:upon	[L[MK>
b:upper	EJ@LBi
b:upto	cBaE67
b:ur	EAlB9F
b:uren	CFhJB=
b:us	K=La[C
b:usage	FN?LFd
b:usd	T@SE<R
b:use	<6o*HC
b:used	"@j>+a
b:using	9FaC<T
b:uso	8Ia@DX
b:usted	l-8DKR
b:usual	c:@MFO
b:utrecht	FI;KCi
b:uur	CJaaX1
b:uw	)7_GWW
b:v	G?=CWX
b:va	P5_KY:
b:vacacion	8CVF/b
b:vaccin	9FXK_L
b:vaccination	4CTDm;
b:valable	4?a;LL
b:vale	'A[5WN
b:valeur	6^GJGM
b:valid	9AVADZ
b:valida	XXUC:A
b:validity	>?a?ID
b:validità	AGiFD;
b:validité	?GdEAA
b:valido	TCaB>C
b:valuation	8G>IaR
b:value	2=JC__
b:valuta	6CAAGs
b:van	DBW=Ma
b:vanaf	1MJ=Df
b:vast	9?OTXM
b:vat	P_5GDN
b:vehicle	8@jGNB
b:vence	ePX<1.
b:vencida	?DCNKe
b:vencimento	SX6CGL
b:vencimiento	^SW8R-
b:vendredi	E>RXRI
b:verbale	INFM9l
b:verfällt	2@tI=-
b:verlengd	C>CTBb
b:verliert	IJaLI=
b:verloopt	45]A3O
b:verlängert	9VNH6Y
b:verrà	<fGDW7
b:vers	;=;HTa
b:versamento	??AJJe
b:versammlung	GNINHa
b:versare	aACBAF
b:versato	U=<<8]
b:versement	JLK>2]
b:verser	s=?A=3
b:versicherungsbeginn	KJDJBb
b:versicherungsteuer	@KLOPb
b:version	AAGF;e
b:versé	1W8D@a
b:vertrag	G>RDGY
b:vertragsbeginn	DD2<Gq
b:vertragsende	=:_^98
b:vervaldag	ea2;27
b:vervaldatum	UYQ=9;
b:vervallen	.:SE6V
b:vervalt	O7rF81
b:verwacht	KNEMCd
b:verwachten	d@HMa2
b:very	[G9Hc9
b:verzeker	P:HN>[
b:verzonden	=D9I<r
b:vi	[B0C/h
b:viene	;SQ6eF
b:vier	NHQ[G;
b:viern	cD4^U1
b:view	=KDKTa
b:vigencia	T?dA9C
b:vigente	CJaFCE
b:vigor	8@XE7X
b:vigore	FJ=I?i
b:vigueur	VERG>S
b:village	8J[JaA
b:vindt	A_>JEJ
b:virement	D0>>?j
b:visa	NK?=1d
b:visit	:=OAT_
b:visita	9>KBWW
b:visite	8Ea<OL
b:vivienda	;EUGET
b:void	2AjBRE
b:voldaan	18?HBr
b:voldoen	c?>E@E
b:volgende	JV5?OT
b:voluntario	d=6DCL
b:vom	>EBFBy
b:von	LDWE>Z
b:voor	@LALV]
b:voorwaarden	EH=J>h
b:vor	]AIB0W
b:voraussichtlich	9AaH<Y
b:vorauszahlungen	x;EFD)
b:vorstand	DH=J[S
b:vos	R_S9V@
b:vostro	<GcKCR
b:vote	'H7=pW
b:votre	@M]JKN
b:voucher	2H:GPp
b:vouloir	cNBGID
b:vous	D;1MXc
b:voyage	<GcI8E
b:vrijdag	X6Y?c/
b:vto	Z9aLKA
b:vuole	TGTk7/
b:válida	=E_@@J
b:válido	BL_?AM
b:véhicule	@MLEbE
b:vóór	U/CTd;
b:vôtre	AJfG@B
b:w	D@REaF
b:wage	V21ETQ
b:wait	WG;BE[
b:walk	7HUG6^
b:wallet	[=FB?Y
b:want	f;BDU9
b:war	P@0DR_
b:ward	<H:L>n
b:warehouse	CKENFd
b:warranty	3AdC0J
b:wartung	:A]HRK
b:was	#D/FA~
b:wash	>HTK8d
b:wasser	X87G<c
b:waste	J>DI@d
b:watch	0XQ=4_
b:water	OQO@>W
b:wattle	FL:LBg
b:way	/a2<Ta
b:we	YW:P<X
b:we'd	[G3ULM
b:we'll	Sc.=MO
b:we're	W=B@VR
b:we've	B9ZJQT
b:web	FH;Q]J
b:website	A?fES>
b:wed	U=/>_J
b:wedd	KD>FNa
b:wednesday	O@+I^Q
b:weds	ZCCLa@
b:weekend	1G5>3v
b:weer	CCNRc=
b:wegen	@FALFi
b:weight	<LFLCi
b:weiter	OdW8BB
b:wel	KBaR+L
b:welcome	8J0Ga]
b:well	:ZVHHP
b:wenn	f<K_9,
b:went	7;1J=x
b:werden	Pa+:+S
b:were	?E8H3w
b:wet	>H>L9m
b:weten	;FRUU=
b:wettelijke	?EfLFA
b:what	Un.<]3
b:what's	gD>HP:
b:when	xR+;A>
b:where	;J^J:T
b:while	<LTJCV
b:whitlock	?GDNLi
b:whole	LHOU:Z
b:whose	rKDJ@0
b:wi	FLCLIa
b:wie	]OOXH>
b:wieder	8B6B^Q
b:wij	cL?LJB
b:wil	WI9a:D
b:will	>XR=:_
b:wilt	YKAA^>
b:wind	6JaE@L
b:window	KCSF7X
b:windscreen	UIhLA8
b:winter	T?9CSV
b:wiped	4CaL@H
b:wir	QhKEGC
b:wird	Pl48%N
b:wish	WLYZN1
b:with	]JV>SA
b:withdraw	B80Gp<
b:withdrawal	fZ3A[1
b:withdrawn	??ZI;X
b:withhold	HMWK:Z
b:within	G@4@Qa
b:without	Y93?fM
b:witnes	;MAMFi
b:wo	9E6=UY
b:woche	_I?IBL
b:wochen	_G^W<(
b:woensdag	>HNZPJ
b:wohnung	@JRLHV
b:won	?KGNGg
b:won't	F6T9(b
b:wordt	Ta0U5T
b:work	0@a<?a
b:workshop	=J?K>k
b:would	e>=8MJ
b:writ	5KEaa6
b:write	+I7gX@
b:written	H=AaJU
b:wrong	3L;FoK
b:wrote	8I:LBw
b:wurde	2;G?2r
b:wyke	KJFLHa
b:wäre	T;2CAd
b:x	;AVH:a
b:y	?VNIVO
b:ya	3>9Q@o
b:yard	?J7MRk
b:year	KGZM;M
b:year's	@LHBWY
b:yearly	JNMP8Y
b:yellow	8LaCYF
b:yes	<HQ:E_
b:yet	?GPZ=S
b:york	gCNOM;
b:you	O@^GHT
b:you'd	[D2WKG
b:you'll	/?[6-r
b:you're	^8[-]5
b:you've	WP@JaE
b:your	CHlELL
b:yourself	aD9Ba5
b:yr	LOlAM1
b:za	A?5=aV
b:zaal	GH@Jf?
b:zahlbar	eT-95D
b:zahlen	[?>?=X
b:zahlung	X=6<8[
b:zahlungsziel	i-=B<>
b:zaragoza	EI?MGg
b:zaterdag	Q>89g@
b:ze	AabW83
b:zeg	@I=c8L
b:zeggen	OG;_=H
b:zeitraum	Z?1HBa
b:zelf	]=T>e2
b:zero	ZJcMC:
b:zes	E@7H;n
b:ziehen	Nj@E=4
b:zijn	V:%Y]G
b:zimmer	BMJNHd
b:zinsen	:LGCHg
b:zit	>Dc6UB
b:zo	B@><WW
b:zoal	8baLC0
b:zona	?LGMGi
b:zondag	9DHbh,
b:zone	AGcD4T
b:zu	p?9G+N
b:zum	J9OISW
b:zur	44U>US
b:zurück	?LEH]R
b:zusätzliche	CILNOa
b:zwar	P@L[4N
b:zwei	k:G@3I
b:zwischen	FK?D=j
b:zähler	EJCMCg
b:zählerstand	FM=C_Q
b:{x}	NFcDOM
b:¤	c];F=S
b:ª	]53ASN
b:º	T^+Ba@
b:à	X<RU^7
b:ça	eSXC@6
b:è	REa7^C
b:échue	O<GIH]
b:échéance	U[Z:6<
b:écrivez	?JX[O6
b:édité	?A8HAm
b:élève	8HaH?a
b:émis	AKDNFh
b:émise	<IBLHj
b:énergie	GHCJFj
b:établi	DJAMId
b:était	3E:DCq
b:été	85-R;y
b:één	_D_LD:
b:être	@A=EhS
b:última	5BK55i
b:último	XL?R.W
b:über	8MY>3Z
b:übergabe	<H=L9k
b:überweisen	^6=86Y
b:überweist	cKIEEE
b:überweisung	G=9;3g
b:überwiesen	8<BKKn
b:übrigen	6?F=aW
b:त	dHAJE@
b:थ	dGAIE@
b:द	[D=F?K
bb:# #	KDLL9d
bb:# %	G9T>/b
bb:# .	VjFDO6
bb:# :	XNqU</
bb:# ;	GEWK@Y
bb:# a	SZV:,I
bb:# abc	:FaICK
bb:# actual	HMKOLa
bb:# al	,:&>nH
bb:# am	N:cBV>
bb:# and	XM@EJU
bb:# ante	jI9I2>
bb:# are	TJfJ@9
bb:# au	?J;JFj
bb:# avant	KH9hH9
bb:# b	"AeBY?
bb:# back	=G;@0o
bb:# becom	iMNON9
bb:# before	aD'?YM
bb:# bill	2LaKLN
bb:# bis	4J4BEv
bb:# by	xL1K9;
bb:# c	4L@K@n
bb:# cad	CIKMNa
bb:# can	QMeKI4
bb:# card	=;UHJ[
bb:# cash	>GMNOd
bb:# charg	08CKMr
bb:# come	Wa5KJA
bb:# con	[=8JE]
bb:# credit	<JHNLi
bb:# dal	DKKOOa
bb:# das	GJfHK>
bb:# date	=I5JBy
bb:# dated	5NMNMl
bb:# datum	BNLM>j
bb:# days	_<ZIG@
bb:# de	MLAC<b
bb:# del	*CXXDZ
bb:# delinquent	bEKON>
bb:# di	8F=abB
bb:# dollar	iJ0F2M
bb:# du	EMGNNf
bb:# due	U;;HWP
bb:# días	>FrKG-
bb:# e	a'3CRK
bb:# el	FnNG5<
bb:# en	EAG64j
bb:# ends	AMlKK5
bb:# entro	vEDG@,
bb:# er	aP;FEH
bb:# eur	nX%A0<
bb:# euro	Of-7%Z
bb:# expir	:GcLKG
bb:# f	XHOG<N
bb:# first	8GIKKa
bb:# for	Y>I@,W
bb:# from	X_M=;C
bb:# gb	>G_KCH
bb:# giorni	a@MGDK
bb:# goes	D_.JEZ
bb:# h	QEUF"Z
bb:# has	]I5H9O
bb:# hasta	WL8YBM
bb:# hrs	6F[IaG
bb:# if	aH@R3Q
bb:# il	;]QKQG
bb:# in	HS1GVX
bb:# is	~GCE63
bb:# issu	8KQMFb
bb:# ist	;LTMe7
bb:# kg	TB:H@W
bb:# km	>LCLCl
bb:# kr	ZH=KAJ
bb:# ksh	jG>LK8
bb:# kwh	>J>MHh
bb:# kč	dGAJ@>
bb:# l	MH?JBa
bb:# last	QG1HcG
bb:# le	:HJMHd
bb:# leav	_X[EH0
bb:# left	JFcL??
bb:# lessen	>MGNGg
bb:# maanden	:RlH>6
bb:# mese	>5sDF2
bb:# mesi	?@U;?Y
bb:# mo	AGALGf
bb:# mois	>AdAY=
bb:# monate	@Fc^E*
bb:# month	@-lB7K
bb:# must	]H:V-M
bb:# nd	P]@G<M
bb:# niet	[KE=JJ
bb:# no	[E<;?Y
bb:# of	IVUE6R
bb:# off	XF3IBX
bb:# on	ai>EC>
bb:# op	M?3ADa
bb:# order	<KDOIk
bb:# p	EBcC<L
bb:# paid	>B2KFm
bb:# parte	?^BMJK
bb:# payable	I??FF]
bb:# payment	n>LNK4
bb:# per	S1RIBW
bb:# pm	P@MUZD
bb:# q	@NEOJf
bb:# r	<ISLKX
bb:# reach	>ETIDf
bb:# receiv	-HLMJv
bb:# reduc	aNOOOB
bb:# reward	=JeNN<
bb:# s	QA2EVT
bb:# sat	RGAN<X
bb:# scade	P9FMa5
bb:# scadenza	s,RLL,
bb:# scaduta	?JKONc
bb:# se	BcFH;O
bb:# shall	BADIIe
bb:# should	AH<LXa
bb:# so	J_QE7I
bb:# st	VU:HaB
bb:# stand	MN8NDc
bb:# start	]I[NI=
bb:# tagen	VK6GDY
bb:# taken	1<_NK[
bb:# tb	@M[NMS
bb:# te	YJII@N
bb:# th	IX(IF^
bb:# that	5FJMFo
bb:# the	W=NKaD
bb:# this	8JBLIj
bb:# through	aG3I>I
bb:# till	7H8MFn
bb:# to	sE"BBF
bb:# tot	KN?Y_A
bb:# uhr	9DND,j
bb:# uiterlijk	s;GIE3
bb:# until	?G2MCm
bb:# up	jMALE6
bb:# uur	DMc]Q2
bb:# vence	]=PNLB
bb:# vervallen	>FhLF<
bb:# vom	ALGNKj
bb:# was	M8<LGc
bb:# week	MGLIaF
bb:# were	-IMMHt
bb:# which	KV=JAX
bb:# will	QODE;U
bb:# wird	6XRFFL
bb:# within	BLBMCb
bb:# y	YXJF=I
bb:# year	%@a@/R
bb:# your	?LeNLD
bb:# yr	56qH35
bb:# {x}	aMcC,9
bb:# ¤	aW;>7P
bb:# ª	W8?HUP
bb:# º	Ya0Ca6
bb:# à	>KeE>F
bb:% #	<NDOMi
bb:% by	iNMOL7
bb:% off	@G;JCm
bb:. bis	,C(Iak
bb:. by	aMAN_6
bb:. date	@KAMGe
bb:. on	SGeH;?
bb:. {x}	MFLK<Z
bb:. ¤	]a9HC@
bb:: #	MPVG.U
bb:: am	GLDJ<h
bb:: between	HLGOcB
bb:: bis	WKFC4a
bb:: dal	AH6H^Q
bb:: de	Ua<@EQ
bb:: del	U@JE7X
bb:: der	>BLC;e
bb:: desde	aH1ICR
bb:: die	UF^;W@
bb:: du	CH_J8J
bb:: due	pF>NV,
bb:: el	3i?G:N
bb:: from	?I_KDF
bb:: hasta	LF_Y7B
bb:: il	FG^Fl/
bb:: in	R?ZI:M
bb:: invoice	5MMOJl
bb:: it	BOfNI:
bb:: la	WaJG7@
bb:: last	8GRIFf
bb:: le	RbTIX4
bb:: mr	GMEN<i
bb:: no	GJ6?3j
bb:: on	9F;NHp
bb:: r	nGIOK4
bb:: saturday	5G>JRZ
bb:: the	P_;B,V
bb:: thursday	=MAKWQ
bb:: tuesday	bHEKJC
bb:: vendredi	BK@_OI
bb:: votre	EITa?M
bb:: we	@VHG9c
bb:: you	gD[<,7
bb:: your	g:eCL+
bb:: {x}	I<jDMC
bb:: ¤	b?/F<P
bb:: à	<K8VaK
bb:; #	]H[M<;
bb:; el	9e:I8P
bb:; it	LCGADa
bb:; the	Z=_D4F
bb:; we	P@9]:V
bb:; your	EJ>MaR
bb:a #	XKc@S5
bb:a c	b@@MFC
bb:a card	oGDA9I
bb:a check	nI99.K
bb:a cheque	iGCF5D
bb:a copy	:MVJg6
bb:a head	eH>KKD
bb:a la	MNRS5W
bb:a m	8GaD>L
bb:a member	SKaG?C
bb:a más	^<5^GA
bb:a new	I9^>4T
bb:a pagar	hBDDD=
bb:a payment	n=GKE4
bb:a place	KOLOHa
bb:a su	=aZIBC
bb:a tu	FW9K^O
bb:a week	cCILID
bb:a {x}	aDJX=C
bb:a ¤	U9FJL[
bb:a été	@61B?x
bb:aan m	1HMMNn
bb:aanvullende verzeker	=>U9AX
bb:ab :	0j^H=5
bb:ab am	^MNMN8
bb:ab dem	A7/DBw
bb:ab {x}	[>=H[Q
bb:abbuchung :	aZAJI9
bb:abc #	:FaICK
bb:ablauf :	BHeMG=
bb:able to	VL^D8D
bb:abo bis	LOg8JF
bb:abo läuft	NNcIN>
bb:abonada el	BICNMc
bb:abonnement est	C@a;GW
bb:abonnement se	JKaBLA
bb:abono en	ABCMIg
bb:about our	BL?HbC
bb:about the	5JDK[X
bb:abre el	<EVJDS
bb:abrechnungszeitraum :	CM@MFf
bb:abrechnungszeitraum {x}	FNBKLa
bb:abzug bis	bNLJKA
bb:acaba el	T;r@1'
bb:accept it	SN:If8
bb:account #	5>JMMr
bb:account :	.>7IYj
bb:account and	<gCMJC
bb:account are	4JKJ_T
bb:account before	SJA^6V
bb:account by	Y7QM"Y
bb:account ending	GM@NMa
bb:account for	O@;J?a
bb:account no	>NIWJ_
bb:account number	cLJOI?
bb:account on	XS,P>O
bb:account to	aC?IAL
bb:ach deposit	8KOOPh
bb:actual read	JMGOIa
bb:actual {x}	JNDONa
bb:addebitata il	ARCL@Z
bb:added to	DY@NJX
bb:advance charge	DLNNNa
bb:af op	/Yj=.>
bb:after the	KD@HYV
bb:again by	<JALPd
bb:again from	HMHL=h
bb:again on	YERG"R
bb:agreement come	LNgLL9
bb:agreement dated	HM>JJa
bb:agreement is	CKIJIa
bb:agreement sign	=L<LHm
bb:agreement you	2LWLGY
bb:ahead of	aHAM?N
bb:aid certificate	KN?NaV
bb:al più	RA=_AJ
bb:al {x}	>D5>;w
bb:alle ore	MMiLI7
bb:als u	QK[_;/
bb:also bis	^HYS=3
bb:alter saldo	AILNKb
bb:am :	J;iI'C
bb:am mittwoch	=F=BMc
bb:am samstag	HLHMh9
bb:am {x}	bK(@aI
bb:amount due	S?EIAT
bb:an der	HIDMJc
bb:an end	<IZICN
bb:ancora fino	=I[?a?
bb:and #	7F6M?t
bb:and a	7J7HKj
bb:and come	XG^L>D
bb:and content	DK7LHl
bb:and ending	@LjNL8
bb:and ends	GLbMJA
bb:and is	o?OJ[+
bb:and it	XJDJ:Y
bb:and no	hLY?=1
bb:and on	dDPKG9
bb:and pay	cD;J<F
bb:and reopen	DMENDi
bb:and return	?MZ@LU
bb:and runs	JMkMK6
bb:and send	3M;Ju.
bb:and should	LK:K7k
bb:and the	U6_C^;
bb:and we'll	Q:8LaL
bb:and will	';X=8i
bb:and you	ZKRI7I
bb:and your	NX?ISV
bb:and ¤	fBSLK;
bb:annual meet	:IEK+v
bb:annuelle :	?[IK]J
bb:annulée le	BLCFIb
bb:another #	AKXH;]
bb:ante de	eCRe:-
bb:ante del	Y0IRf3
bb:any branch	WL@JZD
bb:any day	OH8H1g
bb:any time	ZH9^FG
bb:anzahlung #	OKIH@X
bb:appear on	:LFL;n
bb:appli from	JK=NLe
bb:appli until	BLfKC?
bb:apply from	KLANIf
bb:appointment is	MMHOf9
bb:apr jun	lHHIC4
bb:aprè le	?=jR4:
bb:are #	dMGNJ?
bb:are back	COLOGc
bb:are clos	;L=LFn
bb:are due	WD3J^B
bb:are in	>KJK3f
bb:are on	3KSH^J
bb:are open	AN?LaF
bb:are those	KJ@MH_
bb:are to	BL@IQ_
bb:are up	RLqNF/
bb:arriv by	MK@DJ[
bb:arriv on	5I;MIt
bb:arrive by	OD)=M]
bb:arrive à	;BdFAE
bb:art .	=EUCaC
bb:as a	GJuGZ'
bb:as at	<G5LEs
bb:as follow	6JIOMj
bb:as from	:>^KJH
bb:as of	,C>JH~
bb:as on	AK8NHm
bb:as you	SI_F=G
bb:ask for	IG9EaQ
bb:asked for	T@2D3Y
bb:asking for	DLJHBa
bb:at #	WAkCV4
bb:at :	HNHOCd
bb:at any	XI3Cb>
bb:at least	?HTDLY
bb:at mine	?MHLe?
bb:at noon	^IYH4C
bb:at our	2LWFP^
bb:at the	mRE;S7
bb:at your	N@EF<c
bb:attendiamo il	h@IHJ8
bb:attiva dal	OMDNNa
bb:au plus	X?HTUE
bb:auction on	:MHOCi
bb:auf den	<AdT7D
bb:auf ihr	2DBBJm
bb:aura lieu	Bb@IQF
bb:aus :	6DAILn
bb:aus den	LK6JJj
bb:ausgeführt am	EKDNJb
bb:australia day	DMEM>h
bb:auszug aus	ML;JJe
bb:automatically on	Z8M;IQ
bb:autopay schedul	7p?GE4
bb:avant le	P3MRaA
bb:avez jusqu'au	[I6K^.
bb:aviso de	?@4Z;^
bb:avviso del	FMFLJa
bb:away from	?CAMIl
bb:away on	OBaHDD
bb:b #	OB[Gg.
bb:b .	TGbK=@
bb:b f	5DDMFn
bb:baby is	7HBM3n
bb:back at	5JcEW?
bb:back by	;E%M]a
bb:back for	OLbI8D
bb:back from	VN=KXI
bb:back in	ZJMFb9
bb:back on	^=ODME
bb:back the	EM5CdF
bb:back to	:FAAbW
bb:back with	KM8L^J
bb:balance #	G8VJDX
bb:balance as	AGFOOf
bb:balance at	=LGMKh
bb:balance by	^<KMJO
bb:balance due	mAGMF4
bb:balance on	&U@MIf
bb:balance ¤	h>KNKA
bb:banco el	Rg:E>>
bb:bank account	3WRNTT
bb:bank by	PE@ELV
bb:bank holiday	aC=LEI
bb:bank on	]a5J@<
bb:bank transfer	FEEJBa
bb:bank will	s::MI0
bb:bar erhalten	<LKMLc
bb:basta una	B=ZWB@
bb:be able	VL^D8D
bb:be added	CW9ME]
bb:be back	KG)FOd
bb:be bill	nM?MM/
bb:be cancell	@KjIM8
bb:be charg	Xr"FD3
bb:be clear	mLBJC7
bb:be clos	7EFLEd
bb:be collect	,S:J6b
bb:be credit	Q@;LE^
bb:be debit	^T;LEB
bb:be finish	9KAM=g
bb:be given	fNGMF;
bb:be grateful	jMLME8
bb:be hand	;F:DgS
bb:be held	9KHN^J
bb:be here	]LBN;R
bb:be in	[?PN#Z
bb:be lodg	ZA3Ha5
bb:be made	TD?CNT
bb:be mail	8L;C=s
bb:be off	5EVE9c
bb:be on	?2;GnF
bb:be out	5H]IGR
bb:be paid	lE"I@N
bb:be post	DM=OHh
bb:be put	N@aG[A
bb:be ready	AH?N]O
bb:be receiv	gJ:BO=
bb:be releas	BJFOIc
bb:be renew	;C_?BQ
bb:be replac	ANaJ;Q
bb:be return	;LDJ_Q
bb:be seen	WMFL>Z
bb:be sent	FE@HXV
bb:be settl	dK5H7H
bb:be shut	?L:MIk
bb:be spent	4KjJ;?
bb:be taken	Ij4FMH
bb:be test	LNAOIb
bb:be there	RIGK;^
bb:be used	0FjC4H
bb:be with	GC%ZJa
bb:because you	>F7NCm
bb:bedingungen stand	LL9HJg
bb:bedrag staat	5>KJKj
bb:bedrag uiterlijk	fKJIC=
bb:bedrag van	[5LNNO
bb:bedrag vóór	aJJI@@
bb:been on	KN:NHl
bb:been paid	KNXI_9
bb:been receiv	jNK^@1
bb:before i	eLLLJ;
bb:before it	8LEa=c
bb:before midnight	@JOKDa
bb:before the	nEEX"C
bb:before we	XE<[MD
bb:before you	qI0J6;
bb:before your	fJG]85
bb:before {x}	VL>@GX
bb:befristet bis	<FW>6T
bb:began on	BI;JCk
bb:begin :	FJBK=j
bb:begin on	5ENHhB
bb:beginn :	BF@IQX
bb:beginnt am	FKBLHc
bb:begint op	GB?H8l
bb:bei uns	ZHcF;=
bb:bei zahlung	eMEGC=
bb:beitrag #	3QJLMg
bb:beitrag für	4KKNKo
bb:beitragsrechnung zur	DKMLId
bb:betaald op	HB;KJd
bb:betalen op	pGKKN/
bb:betalen voor	>BGJEd
bb:betrag dankend	F@KMLa
bb:betrag von	6jMNNA
bb:betrag wird	2[JMKP
bb:between {x}	=GMKVW
bb:bezahlt am	9HDMMj
bb:bij de	YSc9S0
bb:bij ons	TLRT7T
bb:bill :	QY@MGL
bb:bill by	_LEI9J
bb:bill date	@CVFB_
bb:bill for	NNBMKa
bb:bill no	>MLNNf
bb:bill period	4DFIHk
bb:bill to	mK;LG6
bb:bis #	4H/C5|
bb:bis :	SB_U2C
bb:bis einschließlich	MHDaQ9
bb:bis freitag	YLC^6D
bb:bis längsten	aB>BAO
bb:bis spätesten	IDQJ?]
bb:bis {x}	NA-aAa
bb:bitte bis	Z?MUQ#
bb:bitte zahlen	hLKFA9
bb:bitte überweisen	kLGGB:
bb:bitten um	LIA>a@
bb:bloccato fino	AF9HCm
bb:blood test	FM?Mc?
bb:board meet	JMKN8h
bb:boiler man	<MIL[I
bb:bond matur	@I]H@J
bb:book #	DM@O>n
bb:book :	EL<M:f
bb:book before	2L@J2x
bb:book by	"IgA:_
bb:book for	ND0J_Q
bb:book on	qI4K74
bb:bought on	EFDOOb
bb:box #	0B[?;T
bb:breakdown cover	9GOLLY
bb:brest le	JLBMFc
bb:bring a	LKBH;b
bb:bring it	=JFLW]
bb:bring this	LL<J8l
bb:buchen den	aRNNO?
bb:buchen ihn	8cLMNC
bb:buchen wir	X_BGG-
bb:bus pass	CLjMI7
bb:but only	AMbIY<
bb:by #	GBYWa5
bb:by :	g=LR;J
bb:by bank	BJFLDd
bb:by card	?;CKIh
bb:by close	[J4HFP
bb:by direct	0aEI<T
bb:by fri	ZK>VR9
bb:by our	aL>I?I
bb:by paying	tKDF>+
bb:by sat	mNII=4
bb:by the	a8RPAJ
bb:by us	7@WC:_
bb:by you	wC5D-5
bb:by your	1GHNGs
bb:by {x}	NC"NCh
bb:c #	Z>YG9E
bb:cad account	CIKMNa
bb:caduca :	@HnMI2
bb:caduca el	69^C=O
bb:calendar year	_KCM>J
bb:call for	d[]C:7
bb:call on	TC5IWX
bb:call us	MGSXX-
bb:came on	BMGOJe
bb:can ask	=NAHaP
bb:can be	8=[;?a
bb:can do	4H6ANc
bb:can hold	eL8H7P
bb:can you	XL[<R+
bb:can't be	;GrL;/
bb:cancel by	9I8aa3
bb:cancel your	=HIHM]
bb:cancele ante	FM>bGC
bb:cancell on	<HKALb
bb:cancellation until	CG:5aO
bb:canone #	DaINKG
bb:car park	JL>M7i
bb:card #	VH.KI_
bb:card again	d57LIQ
bb:card by	X2"<I[
bb:card in	48HJKh
bb:card on	cG,BDO
bb:card payment	NbALH>
bb:card valid	JJoMJ3
bb:card you	<DSK]K
bb:cargo a	8^>EIO
bb:carri on	ZFEC7Y
bb:carte de	ABcI9X
bb:carte le	C]?JLK
bb:cash or	kIIMJ4
bb:ce lo	=EPMZF
bb:ce montant	aSIKL=
bb:cease on	@G_LGF
bb:cease to	:IsL=-
bb:cerrada el	KJJNGa
bb:cerrado el	KKELDa
bb:certificate is	HM]K=H
bb:certificate valid	NOnOM2
bb:cette somme	_>>D?Q
bb:change on	?JHM;f
bb:change your	6G]Ce1
bb:charg for	<KHLLc
bb:charg from	GBGKMf
bb:charg on	Qg:DF5
bb:charg to	G_0HJL
bb:charge :	_;4H?V
bb:charge for	_C8I>O
bb:charge of	8<:D@p
bb:charge {x}	5A=MKt
bb:che il	GG?L?j
bb:che la	CA4Hm:
bb:check by	rL>A9/
bb:check date	8K?NBq
bb:check in	TG5LYI
bb:check on	aG9MFF
bb:check out	-AMK9d
bb:check up	7J9LPf
bb:check will	9KCEDk
bb:check ¤	?KKOOd
bb:chez vous	BG5DaX
bb:chf #	b??AKK
bb:chiuso il	CKDKEd
bb:chèque n	;NOPPe
bb:chèque à	jLEA>:
bb:cierra el	4=fB9K
bb:cierra por	GF:H:n
bb:clas :	:H5JXU
bb:class begin	KMLMBa
bb:classe de	BJAONc
bb:clear by	zI<F4-
bb:clear it	WOBMW;
bb:clear on	9JENGm
bb:clos :	8G=N;p
bb:clos balance	;DELKl
bb:clos for	KI.H.t
bb:clos from	@M>MGq
bb:clos on	6:oCCB
bb:clos to	YL,K;f
bb:clos {x}	DM1L<x
bb:close of	ZFYC8E
bb:close on	9FZXa;
bb:coach leav	;IDKZT
bb:coche vencimiento	CJEMLa
bb:collect :	<?BL7t
bb:collect by	>OEL_J
bb:collect from	F7<LCh
bb:collect on	Dm>K:?
bb:collect the	^EILW?
bb:collect this	5mLNI5
bb:collect your	6=AKaa
bb:collect ¤	IbALLC
bb:come and	5HTKCc
bb:come back	YKQL:L
bb:come by	cI>=.[
bb:come down	ZK7LER
bb:come in	bH:Z4G
bb:come off	MXoA73
bb:come on	"8+D_[
bb:come out	XQ3J;S
bb:come to	=EaFPH
bb:coming up	iDYK>5
bb:commenc on	<IJLI]
bb:commenc {x}	AMkNM6
bb:commence on	:L:HHl
bb:como muy	N;Pa;G
bb:compte le	WM<B=S
bb:compter du	<BMF;i
bb:con efecto	JG6HHl
bb:con fecha	<G0^8h
bb:con la	>@QQ/g
bb:con tarjeta	G=@LKf
bb:con vencimiento	T@PLJR
bb:concert is	:LJNXQ
bb:conclud on	>IkJC8
bb:confirm that	>NDMDg
bb:confirm your	@L<MJe
bb:constaté le	=MKMBh
bb:conto il	CnEJH2
bb:contract eindigt	OMgLN:
bb:contract ends	MMS?LR
bb:contract is	DNaLLD
bb:contract loopt	NOeMN:
bb:contract period	MNbLMA
bb:contract runs	LNBKJa
bb:contract with	=KP?HX
bb:contrato de	FKdJI?
bb:contrato vence	NNaMOA
bb:corso :	CIEL<g
bb:corso dal	LLdML>
bb:cosa importo	YaGEF1
bb:could start	<KNOFi
bb:could you	oK>B;>
bb:council on	EL?OLa
bb:coupée le	JIINFb
bb:cour jusqu'au	MMiHK5
bb:court jusqu'au	AJq?8;
bb:court on	6I2KbT
bb:cover :	@GOIEV
bb:cover ends	CIbLJ@
bb:cover from	EJ6KIm
bb:cover start	MMAOKd
bb:cover will	?LVIKP
bb:cover you	CN>IGe
bb:credit card	XH:MIS
bb:credit on	;GBNKj
bb:credit to	XD:K;Y
bb:crown court	DN9M[M
bb:cs #	DMINKd
bb:cuenta de	9cCC?V
bb:cumple el	KGkHK7
bb:cuota #	hT<KI8
bb:current account	I?JMK_
bb:current month	@HEMMf
bb:cut off	mG>I>;
bb:cv ketel	@KTHBa
bb:d #	<F[HFM
bb:d o	EL6MJm
bb:d'ici au	c7OVM7
bb:d'ici le	a;2UKH
bb:da pagare	gHJGG<
bb:da {x}	?E:E9p
bb:dagteken :	CLDNGg
bb:dal {x}	6@^=JN
bb:dan moet	ANCV0a
bb:dankend erhalten	F@HMLa
bb:dans votre	@CGHGh
bb:das geld	mO1,@H
bb:das jahr	i=EGJ=
bb:dat het	cBA<BG
bb:dat kan	=D[Z5J
bb:dat uiterlijk	6J>aAS
bb:data :	Y:<J<S
bb:data de	EFDNLh
bb:data di	/Z[DCN
bb:date amount	Z7IIHJ
bb:date and	INIOBd
bb:date d'expiration	>I^JJG
bb:date de	-ZQIB]
bb:date description	<CKLKj
bb:date detail	@IJNLc
bb:date du	8WTDDO
bb:date due	]<6DSD
bb:date for	rAQHa"
bb:date gros	9LMOMi
bb:date is	/DOa6W
bb:date issu	KNFNMb
bb:date limite	]>WZA6
bb:date of	8EUHGb
bb:date s	5H^JBI
bb:date transaction	>JMMKe
bb:date valeur	@EJKJi
bb:date with	fMFNJ:
bb:date without	cMGME@
bb:date {x}	hBYH>7
bb:dated :	<JBLBn
bb:dated as	INBMLd
bb:datum :	8G6I+~
bb:datum bedrag	0BONMp
bb:datum splatnosti	dF>D;A
bb:day :	"EMC)o
bb:day before	aa8G:J
bb:day for	_?NAa4
bb:day is	KEaDJG
bb:day of	->Z@1X
bb:day on	0MP_TI
bb:day to	QD2[k'
bb:day with	:JXH8Z
bb:days :	hA1L@H
bb:days after	CKBC<f
bb:days ahead	aJDLCI
bb:days and	;I]NXG
bb:days before	AaRX:L
bb:days of	DGKI8c
bb:days so	^L7L?S
bb:days that	HKaCQK
bb:dd :	TGDM?_
bb:de #	Z8b92L
bb:de app	HM@Y8]
bb:de baja	6EdU2E
bb:de cargo	^MBK?F
bb:de compra	GJAMFh
bb:de contrato	GKBIFa
bb:de eerste	V^E@KB
bb:de emisión	BKIMGh
bb:de facturación	AM=H]P
bb:de février	HMVM;V
bb:de garantie	HNjML9
bb:de invierno	BM;I?h
bb:de la	89G?Dn
bb:de laatste	PWdGC6
bb:de las	@IS_T@
bb:de location	LNcNM<
bb:de nacht	LLGMDd
bb:de nota	J_FM?G
bb:de nous	QIO_K0
bb:de pago	UH9CDT
bb:de paiement	][@EG@
bb:de premie	TZ:EBL
bb:de printemp	FI@DAk
bb:de que	^J:^F?
bb:de su	Gh=X7L
bb:de validité	CJgIG6
bb:de vencimiento	RCdK?3
bb:de verser	cJEIF@
bb:de volgende	ZXDGR@
bb:de votre	NfB]Y'
bb:de week	GLFM=i
bb:de ¤	i4TA7?
bb:deadline :	RC=<c6
bb:deal on	=J@NLc
bb:dear mr	rEGHB1
bb:debit :	9QILAa
bb:debit credit	FHLMHa
bb:debit on	aR<H9F
bb:debit order	Lj;KE5
bb:decorrenza :	LMCNFe
bb:deduct from	VmFNH2
bb:deduction date	rFGLI/
bb:del #	KDJ=bD
bb:del periodo	;LcJCD
bb:del {x}	O>_JHG
bb:delinquent after	j=4HE?
bb:delinquent if	aMJKK;
bb:deliver on	GNHOf=
bb:delivery on	EMBLEb
bb:den betrag	MeHFFA
bb:den ferien	DJ=IHd
bb:den vertrag	:G<RZa
bb:deposit date	4JBNJo
bb:deposit of	]I?L9N
bb:deposit on	9ICOMj
bb:deposit receiv	7MONNk
bb:deposit ¤	_DKK@E
bb:depui le	.D4E8{
bb:der am	:HGMHj
bb:der betrag	c[=C@>
bb:der vertrag	GK[>ER
bb:dernier jour	JCKW8V
bb:derrama #	ac5LE/
bb:derrama para	dIMKJ=
bb:derzeit bis	MOiIL8
bb:description charg	CEMMMd
bb:desde el	PP8N:a
bb:desde las	KN-MIu
bb:detail amount	BKNNMa
bb:di #	NZ<58a
bb:di pagamento	jDEJH9
bb:di scadenza	4ZeKL4
bb:di via	KISM@a
bb:di ¤	MC>L>g
bb:die #	Ha[@?D
bb:die erste	K]:I9]
bb:die nächste	:VZKPG
bb:die rechnung	aGEGED
bb:die übrigen	GLEJaB
bb:dies on	SCiG=6
bb:direct debit	"a1@Ja
bb:disappear on	:@]J]=
bb:disdetta del	MM]<IP
bb:disdetta entro	EJBc:D
bb:disregard the	@NJOJc
bb:do it	9J9UaP
bb:do not	DM=aON
bb:do so	aJ[IT+
bb:dob :	=J;KCn
bb:doc no	?MKNNe
bb:doit nous	SG6]II
bb:done by	BM2FaQ
bb:done on	0EfJ;F
bb:door on	GG?MLf
bb:door open	COJOKa
bb:down for	aHGHV>
bb:down on	4EZKG^
bb:draft on	7aGNNU
bb:draw is	:KEN=o
bb:drei teilen	OE@HJX
bb:drop in	QMGM0j
bb:drop it	XK8JXK
bb:drop off	NAbE:L
bb:dt .	a>9J<N
bb:du #	3K?MDv
bb:du lundi	HLAGAj
bb:due :	Y?a;a*
bb:due after	fI<MLF
bb:due around	?I:L6j
bb:due back	2F;Il?
bb:due before	GIaG/R
bb:due by	MXbCBE
bb:due date	n78FIA
bb:due dt	c>CK8E
bb:due for	4:b=@P
bb:due in	=98CLi
bb:due on	_6&HPU
bb:due to	":WD6u
bb:due {x}	/9>IZm
bb:due ¤	iMMON8
bb:dura hasta	BM]E@L
bb:dès le	>@WC<Z
bb:débit crédit	IFLLKb
bb:día :	:>SBOS
bb:día de	[:TE/W
bb:dû le	N=JLE]
bb:e #	iE2E2G
bb:e .	TaWFC9
bb:e f	LGVL>S
bb:e il	OFALEa
bb:e la	?79HWb
bb:e mail	8ATRTY
bb:e termijn	N>GMIV
bb:each month	8e>LIS
bb:each on	b9MOMB
bb:each payable	eMOOO=
bb:each to	]JHK?N
bb:early bird	<K>MBk
bb:early on	=LANMe
bb:ee ee	DKFI@b
bb:een jaar	DXF[Y2
bb:effect from	6C[DFO
bb:effect on	:JZKER
bb:effective :	CM;MEk
bb:effective date	_J&IHR
bb:effective {x}	JKrLL.
bb:ein jahr	GNS[K?
bb:eindigt op	?@aEDN
bb:einer frist	AJk6F;
bb:einlösbar bis	9Ba?6K
bb:einzahlung bis	hLJKI8
bb:el #	iABKF=
bb:el ascensor	cGHJHA
bb:el banco	@g>IF@
bb:el contrato	:Bj:8@
bb:el día	MPTX9I
bb:el importe	RaGE=J
bb:el mart	SF5BT[
bb:el pasado	@A<MGk
bb:el primer	@a<ICQ
bb:el próximo	CaWWL9
bb:el seguro	7ALJGg
bb:el viern	dD6_V+
bb:el {x}	DZH?gC
bb:email of	HNBNMe
bb:emessa il	HIIMIb
bb:emisión :	CKBMFk
bb:empiezan el	GG?IOZ
bb:en #	-DSA@o
bb:en congé	BL6<=j
bb:en cour	EBk?:?
bb:en cuenta	PW:H]?
bb:en dat	9?SCG^
bb:en de	QC@F<c
bb:en dos	VZEJ8N
bb:en is	JGFM@c
bb:en la	UP"_f9
bb:en met	UC_XJ:
bb:en op	=@YHYE
bb:en recepción	EI8Uh3
bb:en service	LMBNGd
bb:en su	aH>CWE
bb:en troi	K7LLM[
bb:en tu	>gDII:
bb:en vigor	8@XE7X
bb:encaissé le	8JLONi
bb:end :	7J?FIf
bb:end date	<GcCGA
bb:end of	d=aX:2
bb:end {x}	@M<KMg
bb:ende :	8F+K;v
bb:ended on	9F.GBv
bb:endet am	1<U^8H
bb:endet mit	DDZHa,
bb:ends :	C?QE>T
bb:ends and	BObGFE
bb:ends at	>M_L@F
bb:ends on	%BhQ1G
bb:entitl to	:K9LGf
bb:entre el	Z<;K>X
bb:entre le	=:=FYZ
bb:entro :	:IaSR3
bb:entro il	a"BPYA
bb:entro {x}	YW/TOJ
bb:envelope by	fLIKO8
bb:er ist	WE@D?[
bb:er op	]B?B?Q
bb:erlischt am	@Eh^A.
bb:es am	VC=G;c
bb:es el	]ACTa9
bb:es nicht	?MFZM]
bb:est en	GJEE@b
bb:est entièrement	IKDLDe
bb:est fermé	NNENHc
bb:est valable	JMsJB.
bb:est à	bBMBa2
bb:estará en	FK9K@l
bb:et le	Y]NEU9
bb:eur fällig	a=CNHJ
bb:euro è	g=ELFA
bb:exam :	GMFMbC
bb:exigible le	o?>H@4
bb:exp .	=@IGCa
bb:expect it	CMDF>b
bb:expect to	,I4F4z
bb:expir :	WC_D=@
bb:expir at	;NdNNC
bb:expir on	)AbF>O
bb:expiration :	<AtJA+
bb:expiration date	6COFCY
bb:expire le	=@aH0H
bb:expire on	0BAJeQ
bb:expiry :	?GQHBU
bb:expiry date	-BjFCD
bb:expiry of	EKsMM-
bb:f #	TG?LFR
bb:factura #	;FKNIn
bb:factura del	<HBE^M
bb:facturación :	DN?MKd
bb:facture #	9KHLHk
bb:facture du	DKKNKe
bb:facture n	CMGONe
bb:factuur #	JFFLJc
bb:faire parvenir	cKKFC@
bb:fait à	FG5G:n
bb:fall due	vAKE5.
bb:fall on	^A+F>K
bb:fase #	DKAMDi
bb:fattura #	@EGMIq
bb:fecha :	*B;H5~
bb:fecha concepto	CCLLJa
bb:fecha de	DSM?RR
bb:fecha del	GMCHDf
bb:fecha límite	Y;R]?A
bb:fecha tope	f@8P:G
bb:fee for	?MCLEe
bb:fee letter	@LNONd
bb:fee period	=GELMg
bb:fees are	aIBLIG
bb:fees for	cK@MKB
bb:fell due	>F;K>h
bb:ferme du	MODONa
bb:fermé du	MM>NKh
bb:fermé le	JJBLCd
bb:fermée le	KIHNGa
bb:fibre #	?KNNIg
bb:file :	>EGMLa
bb:fill in	BNGLd>
bb:fin de	/?rA:8
bb:fin du	aIRIFE
bb:fin le	9@U<<V
bb:final balance	X^GNJ4
bb:final bill	5KKLGk
bb:final date	tIBNE,
bb:final day	FGUJ<T
bb:final instalment	KC@MK]
bb:finaliza el	CGiGH8
bb:findet am	JJIN6l
bb:fine if	jMHLE8
bb:fine of	dJBL??
bb:finisce il	F?kIC7
bb:finish by	3F'G0|
bb:finish on	>=uC>5
bb:finit le	HEhBC;
bb:fino a	TEMa7J
bb:fino al	M3UPFR
bb:first aid	:DZK9O
bb:first day	C@&FLn
bb:first half	O=MMCU
bb:first instalment	S]OMN5
bb:first lesson	<=?GjD
bb:first of	eRALGC
bb:first on	Hc:JBL
bb:first one	f[AM?:
bb:first payment	Q+?JC[
bb:first quarter	T=JLKP
bb:first time	SS=MJQ
bb:first ¤	b7CNKK
bb:fissata per	AAFEaJ
bb:fixed for	AL3M[Z
bb:fixed until	>MWJFQ
bb:flat #	AKRM?Y
bb:flight from	JNGOLa
bb:fois .	K7LLM[
bb:fois le	DeWKB9
bb:follow by	<L@K:h
bb:for #	C8WIEX
bb:for :	-DUHhB
bb:for a	8DHRYW
bb:for all	>^[J_6
bb:for another	9L^H8O
bb:for anyone	<MEMAi
bb:for by	DNCJ;b
bb:for free	=FgLU5
bb:for good	aGNKFA
bb:for it	e['?%J
bb:for jury	LOFOaB
bb:for new	AA1LGm
bb:for one	8JKLIa
bb:for our	7L]L>T
bb:for payment	j<@J==
bb:for renewal	;?a=AP
bb:for service	8LhM<<
bb:for the	[Q3CIZ
bb:for three	ENdLH?
bb:for twelve	HJDLIa
bb:for two	<ES[DP
bb:for which	aL[]G6
bb:for you	O?a?l/
bb:for your	a7UEAG
bb:for {x}	XC+JRR
bb:for ¤	L=9O6^
bb:force since	LNAOMb
bb:form #	UK@J5U
bb:form back	BOKZd3
bb:form by	SH;TLM
bb:form of	BHGNGa
bb:forward to	TNGJa@
bb:fr .	Ka:L?H
bb:frai de	9KLNGi
bb:free cancellation	BG94aP
bb:free entry	8EQK=Y
bb:free for	GK6M6j
bb:free of	FI_HY@
bb:free trial	HHbMKC
bb:free until	^E2ITN
bb:fri #	DOKNBc
bb:friday {x}	=LAMGj
bb:frist von	AJk6F;
bb:from #	)B1Haa
bb:from :	EM9MJl
bb:from monday	@KAMIm
bb:from sunday	=JKLHi
bb:from the	@NGAjF
bb:from us	NFL8/_
bb:from you	o6M^N*
bb:from your	fa>?53
bb:from {x}	GDnEE=
bb:from ¤	CKLOLd
bb:full amount	nMFKI4
bb:full by	aK?IAH
bb:fund by	UMBE7[
bb:further to	=E<LFm
bb:fv #	;GbKGC
bb:fällig :	R.aHT1
bb:fällig am	s"UCT2
bb:fällig betrag	'xMNN;
bb:fällig werden	P^5E71
bb:fälligkeit betrag	{#JKI4
bb:fälligkeit grundsteuer	cCJJJ<
bb:fälligkeit {x}	jIKNL7
bb:fälligkeitstag :	T>>H?U
bb:für #	Z8UUa7
bb:für das	^KPZ=8
bb:für den	(VRI7e
bb:für die	'@PA2p
bb:für januar	O_NNN?
bb:g #	<H^KIJ
bb:gas used	JO=ONc
bb:gate on	@L@NDj
bb:gave on	INDKCg
bb:geb .	BE=LEu
bb:geben sie	<IR[R9
bb:geht am	<>eEKM
bb:geht bis	=HYa0A
bb:gekauft am	?F<MBk
bb:geldig t	HKK?HX
bb:geldig tot	DIOE>X
bb:geldig van	NKcKL@
bb:general meet	@LFMRY
bb:geschrieben am	EMHNKa
bb:gesendet :	IH>G;i
bb:gesloten op	CH;H7l
bb:get it	TK5?VP
bb:get the	bJ^L6=
bb:get your	DK8GhC
bb:get ¤	jMMLC=
bb:gibt es	8H:DS_
bb:gift card	3?9KEr
bb:gift of	@ZTNMJ
bb:gilt bis	:G]:8O
bb:give you	dJPA8F
bb:go back	1J:M:w
bb:go on	O^JE5J
bb:go out	GWPL<V
bb:go to	T?9@Ja
bb:go up	576HEu
bb:goes back	7E=LEm
bb:goes off	3j5JEJ
bb:goes on	2DPJ<_
bb:goes out	Zb*J@@
bb:goes to	LKaKLI
bb:goes up	3C=LCo
bb:going to	V=MJBV
bb:good after	8L^[>H
bb:good for	9LhLCD
bb:good on	aFNIBC
bb:good through	1@[EDO
bb:good till	@NAMHd
bb:good to	9HQKCW
bb:good until	,GUE6V
bb:good up	@GaLGF
bb:got it	]M=E;S
bb:got your	1FGMFp
bb:graag uiterlijk	_MHF@F
bb:grant on	KK;NMc
bb:grant to	^LZLM<
bb:grateful to	gOLME;
bb:ground rent	dIDNJ?
bb:grundabgabenbescheid #	cGEMJB
bb:guarantee on	BKiMJ:
bb:gültig ab	LI0LHr
bb:gültig bis	BIaA:J
bb:h #	YITJ4L
bb:h del	@NaKDC
bb:haben bis	aK?@>Y
bb:haben sie	?I?J>l
bb:haben wir	R9V9TP
bb:had your	YI<IBT
bb:half on	^aGNE;
bb:half price	7K8LDo
bb:half term	QH5F2e
bb:half year	aFOF?E
bb:half yearly	8BILFr
bb:half ¤	YZJLE>
bb:hall on	<MDNZQ
bb:hand by	MKVaS6
bb:hand in	AK]Ad8
bb:hand it	?J=H<n
bb:hand on	]M@K<O
bb:hand out	QF6HDc
bb:hand over	VG>I@Y
bb:hanno tempo	/L;GFm
bb:has been	aE>UVJ
bb:has not	NL@D6^
bb:has until	'M.?]^
bb:hasta :	9M_A:M
bb:hasta el	Q+MXQL
bb:hasta las	DMpKF4
bb:hat am	BHCMEc
bb:have a	AM=[YJ
bb:have been	>JUA?[
bb:have it	IH0UO^
bb:have not	BKYF=a
bb:have paid	?MBMLe
bb:have the	HAI.Cb
bb:have this	lMKJ6A
bb:have to	PDU2c<
bb:have until	pG4^C8
bb:have your	cEV[M.
bb:health form	DMIIj4
bb:hear on	KMBM?c
bb:held on	:LHN7u
bb:held until	d?(F=M
bb:hemo recibido	IIGLKa
bb:here by	tK8D17
bb:here on	FK>NbJ
bb:het bedrag	f67;:N
bb:het eerst	?f?HCE
bb:het nieuwe	?eAJC@
bb:het ons	CGbPI;
bb:het uiterlijk	B@;]a6
bb:hij is	CIEI@f
bb:him by	=GDEWa
bb:history :	BK>L]M
bb:hogar #	@IBMNe
bb:hold it	[G:INS
bb:hold on	?JXH?Y
bb:hold the	dNIOM>
bb:hold until	5J^D7R
bb:holiday :	HKaLHH
bb:home on	bJ3KXC
bb:hope to	WKAJ8W
bb:hp #	JK<KLa
bb:höhe von	a@BNJF
bb:i #	GGbKM<
bb:i e	V][ID2
bb:i have	gLII:D
bb:i lavori	DKFFGc
bb:i will	YG7LGP
bb:i'm away	DLBKDd
bb:if it	PJCO:[
bb:if not	MHX9FR
bb:if paid	ZE=GAL
bb:if this	UKS?OK
bb:if we	_F[*]<
bb:if you	4A=C9{
bb:if you'd	[J@Jc5
bb:if your	4MB[Fa
bb:if ¤	[B8@>U
bb:ignore the	3KEKCo
bb:ihnen bis	LJA>7c
bb:ihr abo	LMl=G;
bb:ihr konto	9FDKLf
bb:ihr personalauswei	ILaJH>
bb:ihr vertrag	JI5AGo
bb:ihre kündigung	@J4_;[
bb:ihre zahlung	RF?CAX
bb:ihrem konto	VWCKJ9
bb:il bonifico	aH?@>M
bb:il contratto	DGZ7@T
bb:il est	CJYE?Q
bb:il prossimo	dW9G5H
bb:il saldo	j@=BD8
bb:il suo	U@^@FI
bb:il tecnico	ECAHe?
bb:il tuo	CGeMBA
bb:il {x}	]<QF,U
bb:immer zum	e?>IHB
bb:importe ante	ZLHE>M
bb:in #	d[F?S:
bb:in :	DLIO>m
bb:in a	eLBI4P
bb:in advance	aF@KFI
bb:in and	VNCK[>
bb:in any	8L<GLg
bb:in at	XI<I^?
bb:in balance	BJKNLb
bb:in before	_MJLZ9
bb:in by	jD#OZ6
bb:in conto	>[HJ@M
bb:in corso	78t>:4
bb:in data	AF?LFn
bb:in de	:Q/DNa
bb:in der	2C^>LY
bb:in drei	OE@HJX
bb:in for	XI;K>a
bb:in force	3CaA1O
bb:in full	UA5D<^
bb:in my	WNZZO2
bb:in on	X<0G)a
bb:in one	jF?LB:
bb:in op	G=6CVd
bb:in our	aH:a/N
bb:in studio	?=HRa:
bb:in the	V@3DhJ
bb:in three	;8BKKn
bb:in vigore	GLAJCe
bb:in writ	:L7]e+
bb:in your	"DONRj
bb:includ in	J>=MJa
bb:inicia el	C:aIAL
bb:inicio :	KJFK8l
bb:inspection :	LNCNIc
bb:inspection due	<AkD?,
bb:installment due	6FNNIk
bb:installment of	dHDNNA
bb:installment ¤	jJLOM8
bb:instalment :	eANOO>
bb:instalment are	jIKNF<
bb:instalment of	V=DKJR
bb:instead of	IG5J>k
bb:insurance :	GNaJFC
bb:insurance is	?JYKaF
bb:insurance you	IMiOM;
bb:interest paid	@NANMg
bb:interest rate	6ESML^
bb:into a	aJOIK@
bb:into the	aF4IFP
bb:into your	(;FJC|
bb:inv #	?MKOLc
bb:invoice #	2HJLEt
bb:invoice date	FIAJIf
bb:invoice of	?NOONd
bb:is being	3JEG?d
bb:is book	*E@IV_
bb:is by	RJ4Dd@
bb:is clos	)J+J2~
bb:is coming	?HVMRW
bb:is dated	8J_IGQ
bb:is effective	:KENHg
bb:is er	CJDMDe
bb:is fixed	FN>N_K
bb:is free	@H>L9h
bb:is gesloten	KL>MCi
bb:is good	.ElI;C
bb:is grant	9MiLG;
bb:is held	aH.K>K
bb:is in	;@NU6d
bb:is left	c[SMF0
bb:is made	VK9KI]
bb:is need	XF-HWZ
bb:is no	7JKHBa
bb:is not	2EWAD]
bb:is now	aI@JXG
bb:is on	"N+@jW
bb:is only	;K[G:M
bb:is op	8.:<ad
bb:is open	QJ4JXX
bb:is over	"[bF9G
bb:is paid	mJ[IE.
bb:is payable	aA9KBH
bb:is receiv	JJ=HI^
bb:is register	MOfMH;
bb:is requir	=IUJCa
bb:is shut	;N3M?p
bb:is still	LL?NK[
bb:is terminat	EMaWJ9
bb:is to	sE5F/8
bb:is until	XNRa:6
bb:is up	#=uC.<
bb:is valid	4JSH?V
bb:is want	cLINJ?
bb:is your	GEpE2=
bb:is ¤	MR;LFV
bb:issu :	GL@MIk
bb:issu by	CI]G;O
bb:issu on	IL4NKm
bb:issu {x}	CLFLIa
bb:issue :	6LHLJj
bb:issue date	)EFJDy
bb:issue of	@HPJHV
bb:ist ab	GG;K3t
bb:ist am	V8"7[T
bb:ist bis	/FO8n<
bb:ist der	NF?],_
bb:ist die	dH?M@B
bb:ist fällig	]@aL:=
bb:ist mit	AJcAAE
bb:ist vom	LOFNDc
bb:it :	XNaME2
bb:it arriv	gNFIK5
bb:it at	bJ]J8<
bb:it back	GI[<OM
bb:it before	S@L8FW
bb:it by	XA9GRS
bb:it can	7NjH9B
bb:it come	CLeMJ@
bb:it ends	<Iy;A,
bb:it from	X;6C9]
bb:it has	KKaE1R
bb:it is	X>b]B/
bb:it must	MM8JZQ
bb:it no	aM;:^=
bb:it off	eFZEU+
bb:it open	?NWNEV
bb:it out	SI/DTV
bb:it reach	kNHF9<
bb:it runs	>JoGI1
bb:it should	PMDK:]
bb:it stop	5L_ELK
bb:it to	T=K9WM
bb:it until	PD?AgD
bb:it up	jIIV9<
bb:it was	6]FL@a
bb:it will	+>MF7c
bb:it'll be	#a6HXW
bb:its door	<J;LAq
bb:its end	FLlLL6
bb:its mot	NNeON<
bb:jaar en	LJoKH1
bb:jaar tot	LM]D?I
bb:je #	^SLNN@
bb:junta extraordinaria	@JEMIe
bb:junta ordinaria	IHGKm2
bb:jury service	?LZM]=
bb:jusqu'au :	AIb^A4
bb:jusqu'au {x}	KM4XaG
bb:just after	RO?JJQ
bb:k #	^H<MKO
bb:kan tot	@I*Y^H
bb:kan weer	ML=a=]
bb:keep it	HB_Ja6
bb:keep the	_JSI<L
bb:keep your	uJ3K:.
bb:keer ¤	a[EJK7
bb:keys on	?HeL8E
bb:kindly pay	cNNOL?
bb:klasse #	8I:L_R
bb:know by	0HSW]4
bb:kommt am	6M9AXR
bb:komt op	^D;Ia8
bb:konto ab	?^OOOF
bb:kr by	fMELE:
bb:kraftfahrtversicherung {x}	GMMNKa
bb:ksh #	gF=J7A
bb:kun je	HIDGa<
bb:kundennummer #	CKGNMf
bb:kunt u	FM2=SZ
bb:können sie	3KZK^/
bb:kündigen sie	9N7n:>
bb:kündigung muss	EN=f<@
bb:kündigung möglich	KMG^F?
bb:kündigung spätesten	GLEaMB
bb:kündigung vom	NND?Mc
bb:l #	IG;MLl
bb:la app	XH6cQ1
bb:la baja	GM@aDK
bb:la cuenta	YaEH6C
bb:la cuota	_^:G=>
bb:la date	8FZCGU
bb:la disdetta	CH=fD>
bb:la facciamo	JHFLFa
bb:la factura	?FMKLh
bb:la facture	EKCLKe
bb:la junta	5?4FdO
bb:la ley	EG8E@m
bb:la mairie	aIGH:W
bb:la mitad	_aAG?8
bb:la piscina	IKFLCa
bb:la polizza	B;HE8a
bb:la preghiamo	hIGE==
bb:la prossima	<XAGaH
bb:la prova	BFdKH@
bb:la próxima	9Z?FQN
bb:la période	GJgJHA
bb:la semana	GIAK>i
bb:la sua	0C^;PQ
bb:laat het	?IWWM:
bb:laatste dag	8Ia<8K
bb:laatste op	G9LaYC
bb:lady day	SL;KFX
bb:lang op	BIHE7j
bb:laps on	2BND@a
bb:lapse on	6HOJFZ
bb:las #	;KjG<?
bb:las clas	FG:IYP
bb:las obra	FG@J:i
bb:last date	lCBFj"
bb:last day	L=VNZF
bb:last done	FJ=K@g
bb:last instalment	1AEKHq
bb:last on	aM?MFD
bb:last one	L:_E@P
bb:last payment	@?DJEf
bb:last service	AMDJEc
bb:last until	,HoG7>
bb:late fee	8IINJk
bb:late on	XL?M@U
bb:later than	]CJQX=
bb:latest by	[LS?U.
bb:laufzeit bis	FIa=@M
bb:le :	J@YU1O
bb:le bail	IKbHFI
bb:le contrat	CIl<C:
bb:le mardi	EE>HcD
bb:le montant	bUGAE<
bb:le vendredi	OF1IVZ
bb:le virement	==FHIi
bb:le {x}	[QMUe,
bb:lease ends	MMeMK:
bb:lease expir	NOgON9
bb:lease is	1aGKFO
bb:lease on	;LEG^V
bb:lease term	=KLJM[
bb:leav the	'WV:=a
bb:leav us	7F>GEn
bb:leav your	vV4DF+
bb:leave begin	HJDKFb
bb:leave your	Ka<CGG
bb:left the	8IhC8K
bb:lesson on	bLELBC
bb:let me	CM<Jh5
bb:let the	MJZ:b9
bb:let us	aHSYK-
bb:let you	5J]A/X
bb:letter of	:GDKBv
bb:letzter tag	5EKW7Z
bb:ley #	BF5DAo
bb:licence for	@LEMHa
bb:licence is	KNcNM<
bb:licence was	MM@NO_
bb:lieu le	?d8FXE
bb:like to	[K<Y]8
bb:limite de	aCG_G5
bb:line rental	?DJLIa
bb:list for	6K:GKd
bb:livré le	HJBMFd
bb:llega hasta	LMaLJ@
bb:lo dica	8FKTTG
bb:loan was	JNBOMb
bb:lock in	;H^M@S
bb:lodg by	GJBLf8
bb:lodg with	GE>JN_
bb:loi du	IKCMHb
bb:longer be	?LSLGR
bb:look again	>LKL]O
bb:look at	+I8EZm
bb:look for	MFDK:a
bb:look forward	TNGJb?
bb:look out	JE8J4c
bb:loonstrook periode	NOCNNa
bb:loopt af	D0hICD
bb:loopt t	AHS9DT
bb:loopt tot	WGY9@K
bb:los #	_;^<9L
bb:los días	^D9JHV
bb:lot #	6K?MHn
bb:läuft am	C>YBAN
bb:läuft bis	GKO>GY
bb:límite de	O?Z@EO
bb:m #	[A[ID<
bb:m .	I:YA;Y
bb:maak het	mE>D<4
bb:made by	DKINbI
bb:mail by	7J<<Bl
bb:mail date	HK;HFi
bb:mail it	aMBAMG
bb:mail to	IOAMEc
bb:mail you	3LGLCo
bb:make it	RH>CTS
bb:make your	8K:I[c
bb:matur on	6EgF=B
bb:maturity date	/EhE>>
bb:me before	[NC^9F
bb:me by	nJ7JBD
bb:me have	KNIIb7
bb:me know	?N>LaH
bb:me li	cICDX7
bb:me lo	kCRQ73
bb:meet :	7HCHHb
bb:meet is	<JHLaE
bb:meet on	SF=JUP
bb:melden sie	=KC;k:
bb:member #	CI;LLg
bb:membership runs	OOmIN7
bb:membership will	JEc@LJ
bb:membership year	HMnIK3
bb:merci de	YH3Vb-
bb:mese y	HEeII?
bb:mesi prima	@I[X88
bb:meter read	8B>FLe
bb:mi #	VLFL>W
bb:mid term	IO9NFm
bb:midnight on	NEaF?J
bb:minimum term	;JuKI)
bb:minut of	DKHM?j
bb:mir bis	bJ8R:D
bb:mise en	;F>JCn
bb:mit dem	EETI@[
bb:mit der	WXLGh3
bb:mit einer	AJk6F;
bb:mo {x}	DLDK>h
bb:moet uiterlijk	QJH8b<
bb:moet uw	ANCV0a
bb:mois avant	IIi4G@
bb:money by	bI592R
bb:money in	nNHI<1
bb:money is	aKDM?G
bb:money on	fF>M<A
bb:montant ttc	AaNMNC
bb:month :	2FQIJf
bb:month and	HMlLL4
bb:month before	MLRZ>;
bb:month commenc	6FQJHY
bb:month ending	AFaKHD
bb:month start	^^DMH9
bb:month to	=JJJJa
bb:month until	=@KJAe
bb:mot due	<GmI68
bb:mot runs	KMnNL2
bb:motor insurance	LJ>ECe
bb:move in	]H?M?P
bb:move to	PL:I+k
bb:moved out	EMUG?U
bb:moved to	>@:GaW
bb:muss bis	UJ7Xa0
bb:must be	_CX@]1
bb:must end	@K8GJh
bb:must have	IHfaE"
bb:must reach	GF*[OX
bb:must receive	aNKTI=
bb:must tell	?M8UQW
bb:muy tarde	N;Pa;G
bb:más tardar	^<5^GA
bb:möglich bis	9F6^P[
bb:müssen sie	VKdB=8
bb:n #	OA?C;c
bb:n .	9BPMJh
bb:n a	dI=KGA
bb:nach den	DJ=IHd
bb:nacht van	LLGMDd
bb:name :	@L>N?m
bb:namur le	JKBNHd
bb:nata il	FGBIEh
bb:nato il	FIFKAc
bb:nd half	bXLNG3
bb:nd payment	KaOOO9
bb:need before	AJSC:a
bb:need by	M?^2['
bb:need it	hK8W,N
bb:need not	0M<MGr
bb:need the	eJZc10
bb:need to	@C]JWO
bb:need your	FI9Nm5
bb:net #	_E>IDE
bb:new amount	<<LNNl
bb:new one	aF<GUL
bb:new plan	;jCML7
bb:new price	QbaK>/
bb:new rate	8T<NKc
bb:new tariff	GF?NKa
bb:new year	FH3K^M
bb:next bill	K0aG?M
bb:next check	&=nE'W
bb:next inspection	39c>KF
bb:next meet	/EDH@g
bb:next meter	CHJN;g
bb:next on	^XDND;
bb:next payment	BI;HBe
bb:next read	KI>MYP
bb:next schedul	@>EK>f
bb:next service	69WGWI
bb:next statement	B9HN>j
bb:nicht bis	oC3Y@&
bb:nicht kündigen	CJgCB=
bb:niet op	CH?F@h
bb:niet vóór	[I8ZO@
bb:night of	=M<K;m
bb:no .	4BL>Ya
bb:no :	HNIJHa
bb:no good	8LQXUJ
bb:no later	[CEVW?
bb:no lesson	<MILCf
bb:no longer	9IdHCC
bb:no school	CLBG7j
bb:no se	K?>?cQ
bb:noch bis	1Ca2ET
bb:non oltre	bFISAA
bb:noon on	aDaUT0
bb:nos bureaux	JLCKDf
bb:not after	iKEHL4
bb:not be	1FbA3X
bb:not later	QFR9VJ
bb:not paid	tM3HF2
bb:not reach	VLCC7R
bb:noth is	CF3L>j
bb:noth to	5IINKj
bb:notice :	>FW;cA
bb:notice by	DOGe<=
bb:notice date	ELBEIl
bb:notice issu	GNLJKc
bb:notice of	FIBCKg
bb:notice to	8JOf8H
bb:notre technicien	HL>JSX
bb:nous au	8M6gQ<
bb:nous avant	7K4^V8
bb:nous faire	aLKGFB
bb:nous le	AHaKV7
bb:nous parvenir	JI:ZMN
bb:nous vous	[]7@7T
bb:now due	aIGNDE
bb:nr .	;B^LBN
bb:number #	[KOL:I
bb:number :	.L8M@v
bb:number by	QK<Eb=
bb:number on	KH?MS]
bb:numero del	GIQH@Z
bb:nur bis	@GF8VX
bb:nur noch	@Lb?:M
bb:ny #	gCNOM;
bb:nächste abbuchung	@cOHG9
bb:né le	IIEIGg
bb:née le	HIEKEe
bb:o b	FL6MJl
bb:o por	NFW^?0
bb:of #	TY>BAS
bb:of account	CICHIg
bb:of assessment	GMFMLa
bb:of birth	KMINMc
bb:of charge	<BYGXI
bb:of chf	eMOOO=
bb:of cover	:HWJIQ
bb:of each	;e>LIO
bb:of expiry	8IdIHA
bb:of grace	kHAAI1
bb:of hire	ALaMDE
bb:of inspection	MODOMa
bb:of issue	^H:IHO
bb:of it	RKWK^9
bb:of its	HOdOO<
bb:of our	7K7HdO
bb:of payment	Y7HKHM
bb:of r	O[@LEN
bb:of registration	BM8NMn
bb:of rs	VG@MBT
bb:of term	YIcIM6
bb:of the	8=_PWO
bb:of these	M9cLK<
bb:of this	M>PG?X
bb:of which	BHmNJ3
bb:of work	GN6OKk
bb:of your	^ZGJW:
bb:of {x}	YFBJ=Y
bb:off for	ZK?LFO
bb:off from	BL7MIm
bb:off if	@KILGc
bb:off in	FNDaAK
bb:off on	Kag;,<
bb:off the	1Dd<]H
bb:off to	IK<H9a
bb:off your	kdHD?+
bb:offer ends	NM?NLb
bb:offic are	CNFNJe
bb:office :	SJEM<a
bb:office by	BIT^a2
bb:office clos	[H4D,a
bb:office hour	ANLOJd
bb:office is	[M2G9_
bb:office on	6HDMBp
bb:office until	aM[H0C
bb:offre valable	KL?KGa
bb:og recht	IJHMKa
bb:oggetto :	FKFJ?d
bb:ohne abzug	iEDHE:
bb:on :	*8ADUf
bb:on account	k;IMM:
bb:on all	CI9L>i
bb:on file	GTJG@W
bb:on friday	XImH:7
bb:on from	ALCNLi
bb:on it	[LZL4I
bb:on monday	I[1DMY
bb:on our	VGZG;F
bb:on sale	?K:I?m
bb:on sat	JJ;KcC
bb:on saturday	KSSHl0
bb:on sunday	_C>JaB
bb:on the	PAY=YG
bb:on this	5JdJBG
bb:on thur	9KCL7s
bb:on thursday	WEPDf7
bb:on to	0HQEYT
bb:on tuesday	Y<3EbA
bb:on until	8JLJA_
bb:on vous	D@AEU^
bb:on wednesday	IB5Fs?
bb:on your	?]eBNA
bb:on {x}	PC8OWa
bb:one by	aKFE>V
bb:one go	gF?LA=
bb:one on	N_;NGJ
bb:one with	eF?M^5
bb:one year	=KMHEa
bb:online by	]G?@UG
bb:online from	AKIM>i
bb:only until	>LbGBK
bb:ons kantoor	LI?IBf
bb:ontvangen op	:FGEJk
bb:onze monteur	JJJKd?
bb:op :	2=VGeA
bb:op de	_aWHN6
bb:op donderdag	FFBGdC
bb:op maandag	AE8YRU
bb:op onze	lBDC<:
bb:op uw	@EXKFW
bb:op vrijdag	V=^CJD
bb:op zaterdag	9EDG_M
bb:open again	FOKOGc
bb:open balance	7JJMKm
bb:open for	0LNL6l
bb:open from	YL:HbB
bb:open on	1I3J%~
bb:open to	fK5MCG
bb:open until	]LNF[>
bb:open {x}	>N=N^P
bb:opzeggen kan	FHIk24
bb:opération débit	IFLLKb
bb:or about	?IBM?n
bb:or after	+X+GAu
bb:or before	d?O[N3
bb:or by	^MHJ9Q
bb:or just	RO?JJQ
bb:or transfer	pFKLH2
bb:order #	HMIOMa
bb:order before	6H9F:p
bb:order by	0CLELf
bb:order date	9aEMIC
bb:order of	CMKNIe
bb:order plac	@GBKUX
bb:order until	CLbJ9C
bb:ore #	3Aa^2F
bb:other ¤	a@MOKE
bb:our account	jIDDB<
bb:our client	gJ?HA=
bb:our hand	XLHZ<F
bb:our office	=JX=MZ
bb:our reminder	<NJNIf
bb:our term	XL<LI[
bb:our van	=NKO@l
bb:our warehouse	GMJOJb
bb:out :	@HjL9:
bb:out at	.FJNHm
bb:out by	7P^FXI
bb:out for	G=2I1i
bb:out in	9E:Ja]
bb:out of	SV9Bk@
bb:out on	S2PE6Z
bb:out to	8ENI<i
bb:out {x}	SI5NFa
bb:ouvert le	MMEMDd
bb:over #	5JYK[Q
bb:over on	-4^F9X
bb:over the	OKCJ>^
bb:over vóór	RE:C=a
bb:owe by	cOONJB
bb:owe ¤	=HNNNe
bb:p #	<I7L_W
bb:pagabile fino	kI9BB6
bb:pagar ante	aIGLJG
bb:pagare entro	aEGGDJ
bb:pagato il	6C?MLn
bb:page #	+H9LKz
bb:pago :	YS>FFK
bb:pago de	iAMOL;
bb:paid at	kNEMI7
bb:paid by	KD1IAf
bb:paid for	SKaJBB
bb:paid in	]K?KHK
bb:paid no	dNKJJA
bb:paid not	aODONB
bb:paid on	aC)GAU
bb:paid out	8L6NJq
bb:paid plan	WH7GKX
bb:paid to	>GTIBT
bb:paid until	gMYIJ*
bb:paid up	VLwCB"
bb:paid with	4F@NJp
bb:paid within	mMFMF3
bb:paid you	OK8AAc
bb:paid ¤	5KCNLo
bb:papier :	FC;M?m
bb:para el	[2%JOX
bb:parent even	2KBI'~
bb:part and	>LTMHR
bb:part eur	hMNOJ7
bb:part of	S>SI=R
bb:part until	kEcHF.
bb:parte il	6QVF?Z
bb:partir du	8P-EBw
bb:party on	dKEMCD
bb:parvenir pour	YIIM=S
bb:pas de	@J=FAg
bb:pass is	FMcLJ@
bb:pass on	ANFONd
bb:passport expir	JM5MBk
bb:passé le	:ASF7a
bb:past due	gK@NL>
bb:patient :	?KEMGj
bb:patiënt :	JNHOJb
bb:pay :	kGCNM9
bb:pay at	rNNMH0
bb:pay before	XE@DAP
bb:pay by	qYCD63
bb:pay date	0D?JIu
bb:pay in	pDELF3
bb:pay it	P?HLA[
bb:pay me	cOOOO=
bb:pay no	nNMEJ5
bb:pay noth	1MFNMp
bb:pay online	yIII?)
bb:pay period	>J<KKg
bb:pay r	AMKNMa
bb:pay the	a@=H<O
bb:pay until	1KaMHf
bb:pay within	BKJNIa
bb:pay without	jMFJF6
bb:pay you	"IIMH~
bb:pay your	iB>K=@
bb:pay ¤	}>ILL)
bb:payable au	gLGEIK
bb:payable by	E^=D@X
bb:payable on	i:=HF?
bb:payable to	&D?I<}
bb:payer pour	W@FJCP
bb:paying the	ZG?I=L
bb:payment #	]4HNKI
bb:payment :	[a=I@=
bb:payment by	gDFF@@
bb:payment date	?AHLMe
bb:payment due	VB>G8V
bb:payment is	=_7JCc
bb:payment must	NHC2.b
bb:payment of	._?F@k
bb:payment on	F_<GHN
bb:payment plan	XC8AFQ
bb:payment receiv	.FMLMk
bb:payment to	1GHKDs
bb:payment will	>SWNJX
bb:payment ¤	HhJNN>
bb:paypal on	M>HOMZ
bb:per il	xI<V5.
bb:per la	=;4_aD
bb:per person	DLMNBh
bb:period :	6HNF?a
bb:period cover	BMFLHa
bb:period end	;N;MOj
bb:period ending	O8IEH]
bb:period of	[DgDG5
bb:period {x}	4HcEHJ
bb:periode #	MOBNNa
bb:periode :	KN<NHi
bb:periode {x}	FJ)JHx
bb:periodo :	;MKKBa
bb:periodo de	@LVMFR
bb:periodo voluntario	^C8GFK
bb:periodo {x}	>D)KH{
bb:permit for	JNaMHB
bb:phone by	OMEH8d
bb:photo of	:N?Km4
bb:piano lesson	UG=J=U
bb:pick up	6a&EcV
bb:più tardi	RA>_AI
bb:plac on	=LEM=m
bb:place at	CNEOCg
bb:place de	AGdG?H
bb:place on	3H?MAr
bb:plan :	Dg^DG=
bb:plan by	aE4Z[1
bb:plan renew	:9@a@^
bb:plan runs	NOdMN=
bb:plan {x}	0H2JLy
bb:plann for	Ec<B)Q
bb:plazo de	pA8HA<
bb:please by	LMJbA>
bb:please do	^N<GKB
bb:please return	ONC_M;
bb:please send	aHDGBS
bb:please settle	aNJLAG
bb:please tell	EMN<j;
bb:pls pay	aNLON?
bb:plus tard	X?JSTD
bb:po box	:FTHEV
bb:policy effective	HN3LMn
bb:policy expiry	JNdOO=
bb:policy hp	JK<KLa
bb:policy period	DFjCG<
bb:policy renew	@BIJMa
bb:policy will	DH;FLk
bb:polizza scade	GIdMD?
bb:poll day	BLFK?a
bb:por el	=e?G[?
bb:por escrito	GI8YWN
bb:por la	=F@YCb
bb:por obra	JMAKHg
bb:portal by	7IVTUH
bb:post by	MK;F<a
bb:post on	FKDNIc
bb:post to	AMFOEf
bb:pour la	CCZG:Z
bb:pour le	y*"Cd)
bb:pour les	8L?EUW
bb:pour toute	7I6=5n
bb:preghiamo di	lIFC8<
bb:preisgarantie bis	GJ]A;H
bb:premis on	9KjB><
bb:premium of	aVALH;
bb:premium ¤	cDCNLC
bb:prend fin	@DgGB?
bb:prepar :	HNEOJb
bb:present cover	KNhOO9
bb:previou balance	8IOOOi
bb:price held	:KDNJg
bb:price is	b[0LBH
bb:price until	7JSLEa
bb:price ¤	>IGNOf
bb:prima del	NGNK3a
bb:prima rata	J>JLL[
bb:print on	bLIMEA
bb:prochain prélèvement	[TGLA6
bb:promoción válida	KN>MMe
bb:proof of	9L8@n4
bb:prot .	GLCOLd
bb:prova di	BFdKH@
bb:provvedere entro	^LC@<Q
bb:prélevé le	>eILM:
bb:prélevé sur	IgNNN9
bb:prélèvement :	aFFJ<X
bb:prélèvement le	SW<AEK
bb:prélèvement montant	AaNMNC
bb:prévenez nous	@MAO[?
bb:prévu le	W8JMLa
bb:próximo recibo	@m@HD3
bb:période :	JL?NLi
bb:période du	HN?NNi
bb:période facturée	MNFNLa
bb:période {x}	INCONb
bb:q #	BNFNJd
bb:quarter due	iINNJ8
bb:que el	?D]CRM
bb:que lo	RJFbFG
bb:que se	58_A9a
bb:r #	Y[7B-N
bb:rabi #	;AUFaA
bb:rata #	RS=GCQ
bb:rata entro	dKKKCA
bb:rata fr	NbENH4
bb:rate #	q7FII4
bb:rate of	;JUNM]
bb:rate on	4PfLJ@
bb:re :	:KCLCl
bb:reach the	IHM_S<
bb:reach us	aE1DWI
bb:reach you	&J.<2~
bb:reach your	6;EJBo
bb:read :	^FJM@K
bb:read by	BN?>f?
bb:read date	DMGOLa
bb:read on	>LDO@l
bb:receipt #	HNMODe
bb:receipt date	JNJOKa
bb:receipt for	<LINMh
bb:receiv :	@ILLIh
bb:receiv by	aH:Vd,
bb:receiv it	BNKI=b
bb:receiv on	:KB]EZ
bb:receiv with	5MMNKo
bb:receiv ¤	9IOOOh
bb:receive it	]K@@Y?
bb:recepción o	]KCaH=
bb:rechnung #	8QIMKi
bb:rechnungsdatum :	AHEJEd
bb:rechnungszeitraum :	FLJMIa
bb:recibido su	DJGMKb
bb:recibimo su	@F?THa
bb:recibo de	I:FKGe
bb:record date	;MDMGj
bb:ref :	=I:JEm
bb:refund to	>LBMJd
bb:refusée le	FCGKJa
bb:register on	IM;N>m
bb:registration :	MNEMBa
bb:registration expir	@KUKNO
bb:registrato il	EECKBi
bb:releas on	FI=MH^
bb:relevé de	;>8>Qh
bb:relevé du	NIHOKb
bb:remain balance	fNJON;
bb:reminder :	?LKOHf
bb:remit by	bLKMJ?
bb:ren #	9GXGDQ
bb:rendez vous	8IFII^
bb:rendre le	7G:Fo2
bb:renew automatically	@<HVF]
bb:renew by	Q:f(0D
bb:renew for	KN@WIZ
bb:renew on	PX--9d
bb:renew please	TOG]?L
bb:renew your	;GSK>]
bb:renewal date	7Ye6E;
bb:renewal on	:CPBEY
bb:renouvelle le	JJc@L@
bb:renovación :	@aJU;B
bb:rent account	JFEMGa
bb:rent due	FEIN?a
bb:rent is	Z_;I@I
bb:reopen on	?KAL@o
bb:replac the	BK>KGg
bb:reply by	;DLLBb
bb:reply to	=M9@De
bb:report on	BMFO>k
bb:reprend le	@BMLBe
bb:reprise des	<JCKaM
bb:request to	^M=WIB
bb:requir by	VEbE;1
bb:requir to	;J^:6Y
bb:retir on	EL;NDi
bb:return by	CNHLd?
bb:return for	AK<KVa
bb:return submitt	JMKM<a
bb:return the	<Ma>MS
bb:return this	WG5[GO
bb:return to	8M?CdR
bb:reward expir	=JeNN<
bb:reçu le	9D_CGU
bb:rhône énergie	HIFKGg
bb:right to	8KBG^R
bb:rijbewij is	NOfMK6
bb:rilasciato il	JJ@LDg
bb:ring us	9NF6m:
bb:road is	=JGJAb
bb:road tax	IJgK>;
bb:roll over	?H.JIt
bb:room #	+H<DeX
bb:round on	GH>HVW
bb:rs #	O7AE3_
bb:rs .	sA9IQ/
bb:rt #	3HGLGn
bb:run of	8KNOLe
bb:run out	aJeL<0
bb:runs from	BF9KEn
bb:runs out	J@}EB(
bb:runs to	/>CB6f
bb:runs until	?IO>6[
bb:runs {x}	BK4MIn
bb:régler avant	gIBDAA
bb:régler pour	XFLLX?
bb:réglé par	?QHKMW
bb:réglée le	B7KLKd
bb:résiliation avant	FL@bG<
bb:s :	9IZKCM
bb:s ¤	m?3HE9
bb:s'achève le	GFsDB.
bb:s'arrête le	GHdJD=
bb:salary on	RT;NJO
bb:saldare entro	dLIFF@
bb:sale el	D8<HWa
bb:sale until	LNDLFa
bb:salt road	HNJMFd
bb:sans frai	<L:Qf:
bb:sat {x}	CL=M[K
bb:saving account	Y]<MH>
bb:saving on	CFGLFf
bb:scad .	aR=NL:
bb:scade il	?Za:a"
bb:scadenza :	a7Y@>@
bb:scaduta il	4=CLGr
bb:scadute il	;EENMh
bb:schedul for	NUAI<U
bb:schedule of	eBJMJ>
bb:school office	jOHJF6
bb:schrijven dit	USMNN>
bb:schrijven we	;h49<K
bb:se acaba	^CYJD3
bb:se cargará	^KAF?I
bb:se ha	CI<JFf
bb:se il	j?:AB>
bb:se la	:8;a[I
bb:se le	5d<IET
bb:se non	RETY@4
bb:se renouvelle	JJc@L@
bb:se termine	<?f>=F
bb:se tiendra	GF>KAd
bb:season #	DMAMDh
bb:season on	;KIBBa
bb:season ticket	GKaE7L
bb:second half	hEHJD;
bb:second payment	aFNOMB
bb:seconda rata	H=HLK^
bb:secretary by	LNDTa7
bb:see it	MKAL@^
bb:see you	BIML-g
bb:seguro coche	CJEMLa
bb:seit dem	IL>MGi
bb:send a	KL^E[3
bb:send back	DODLg9
bb:send by	NJ?I0b
bb:send it	RFQ<8a
bb:send the	_LILX6
bb:send us	TI6V_3
bb:send your	8EEI?m
bb:sent :	MMFI7l
bb:sera coupée	HKENCb
bb:sera prélevé	FhHLL4
bb:sera prélevée	=kIMJ4
bb:sera résilié	FHcEGD
bb:server #	CILNOa
bb:servic on	>M>OGh
bb:service :	=KQH;Z
bb:service charge	b8,E<U
bb:service date	.EdB8H
bb:service due	9C]JPD
bb:service from	IN9OLm
bb:service on	MKKL;a
bb:service period	KN8MKl
bb:será el	8JNCF_
bb:session #	5G=Hg@
bb:session :	EJEL1j
bb:session from	HOIOKb
bb:session {x}	aL=O?R
bb:set for	aH@JQC
bb:set up	a=8C8Z
bb:settl at	aM?MBF
bb:settl by	lKBG;5
bb:settle by	dJ@G<H
bb:settle it	fNGD@?
bb:settle up	cNBKC@
bb:settlement date	fFGLK;
bb:shall be	:[QB9[
bb:shall commence	DM<HLg
bb:shop by	XJcC=,
bb:should arrive	NF=J:_
bb:should be	TDG=HU
bb:should have	9LDL;k
bb:should reach	,K;;^^
bb:shown are	:H;LHi
bb:shut for	aNBNGL
bb:shut to	HNBOHd
bb:si no	aD?Xa*
bb:si vous	VD7a:S
bb:si è	>J:Haa
bb:sie #	iKGHL9
bb:sie am	UB.@Ce
bb:sie bis	<@L]SL
bb:sie bitte	>IPbM6
bb:sie den	aE4Pf3
bb:sie die	XJ?X:L
bb:sie haben	WE4Y4Q
bb:sie mir	^MATN?
bb:sie sich	-Z57^W
bb:sie so	BGLMMa
bb:sie uns	:@SOc5
bb:sig ra	IKDKFb
bb:sign before	CN>ITZ
bb:sign by	8KAGT[
bb:sign for	BILK:e
bb:sign on	SI:JB]
bb:sign up	6JM@2n
bb:signé le	CEPL?^
bb:since {x}	INaMMA
bb:sind bis	SH8>cB
bb:six month	8F5CeK
bb:slip by	6M<]^6
bb:small busines	CMMOLa
bb:so aus	BGLMMa
bb:so by	@I2ScJ
bb:so on	MW_LB?
bb:so the	PGKD=V
bb:so we	^K]IJ:
bb:so you	UKVK=K
bb:so your	;BS>A^
bb:soit jusqu'au	bJTD85
bb:son terme	FJkJH6
bb:sort it	gMEH<F
bb:souscrit le	KK=KIe
bb:spend it	5JcCKI
bb:spend ¤	=LDNDh
bb:splatnosti :	XHAG@M
bb:spring term	[J<KJN
bb:spätesten am	^;/gK=
bb:st of	gJLON;
bb:staat het	dJEJDA
bb:start :	DI>K;n
bb:start again	W:=K3X
bb:start date	9JLKBa
bb:start of	cH-JGP
bb:start on	DXHJ2a
bb:start {x}	MKnLA4
bb:statement date	.IHKB{
bb:statement for	CM<NLf
bb:statement is	DLGOIa
bb:statement period	KN=LMe
bb:statement will	CG@NIi
bb:statement {x}	GMFMHg
bb:stay up	DN4MCm
bb:still be	8KU>OQ
bb:still unpaid	lJEMI3
bb:stop it	[N@b6<
bb:stop on	L:i)2B
bb:stop work	;Cd>AE
bb:street on	ILHNEa
bb:su abono	FKnFD5
bb:su contrato	YDVK<L
bb:su cuenta	M]?>8L
bb:su pago	@AIMKe
bb:su póliza	;EGDDc
bb:su tarjeta	YDaGCD
bb:suite à	;FDJBp
bb:sulla carta	?b:?:Q
bb:summer hour	NOCNDa
bb:summer term	TJ6X>X
bb:summon to	DODN>h
bb:suo abbonamento	HGdB@C
bb:sur votre	ES3TSV
bb:swept on	<LCOKh
bb:switch off	=CO]GL
bb:séjour du	MMAOMd
bb:t m	H:R[DN
bb:ta carte	IaQKJA
bb:table for	@NDMfB
bb:take it	WF@Ei5
bb:take place	,G:L7|
bb:take the	K;=L7l
bb:take this	S2]NFO
bb:taken by	+5b?VU
bb:taken from	8g>MKN
bb:taken on	aY-G4E
bb:taken out	>a=OMT
bb:tard le	S@JUUG
bb:tardar el	b=6UHE
bb:tarde el	C<Ob;E
bb:tarihi :	fC4F=A
bb:tarjeta el	WL:IET
bb:tax #	3LCMGp
bb:tax for	;L]MLJ
bb:tax invoice	AMLLIg
bb:tax on	HWbKAA
bb:tax return	<NCM[T
bb:tax year	5H(JI|
bb:tb #	CJKKMc
bb:te betalen	O?ABDX
bb:te lo	6@5>Ap
bb:te storten	lGHKC6
bb:te voldoen	[A@GGM
bb:teilen aus	.EBKMs
bb:teilen sie	?MQOX@
bb:tell the	6H;WL[
bb:tell us	6H-h_%
bb:tell you	9NGKFj
bb:tempo fino	eE4?<P
bb:ten laatste	d8GWS5
bb:tenancy is	EMlNL5
bb:tenancy start	GNDOMb
bb:term :	V@VDUE
bb:term begin	CMFN>i
bb:term date	@NZIHN
bb:term ends	BJNE=V
bb:term is	:K^KEK
bb:term of	:K?JGf
bb:term on	6KfMJC
bb:term start	IOEO@i
bb:term {x}	:L[KCK
bb:terme le	HIgJH:
bb:termijn #	cc=JA1
bb:termina el	Q5iA>?
bb:termina il	=Ca?=M
bb:terminat on	<Ga=<K
bb:terminate on	CGjAG;
bb:termine :	:KaD]8
bb:termine le	<?f>=F
bb:termine per	^E6aC;
bb:test :	BM8IW_
bb:test from	KN<NEf
bb:test is	CF9MiB
bb:test on	>K3M;u
bb:th and	^E;NUD
bb:th instalment	eFLNN<
bb:than #	AJ8]TU
bb:thank for	6EJKBn
bb:that is	[BCY[=
bb:that it	eK^FJ,
bb:that make	HFUI:V
bb:that the	6J=HZd
bb:that was	QBEI=Y
bb:that you	cGSW:@
bb:that your	:GfD8F
bb:the #	aPBB,Q
bb:the account	h;=b77
bb:the agm	QJ<H6]
bb:the agreement	0IZa8N
bb:the amount	dNMOM>
bb:the annual	8LRLaI
bb:the assessment	cOJOJA
bb:the balance	ZH@JCP
bb:the bank	[91;RQ
bb:the board	3JAG]^
bb:the boiler	:I2J@m
bb:the book	bEVHf-
bb:the budget	DKKOJe
bb:the car	RHcI<?
bb:the card	"eFAHW
bb:the cash	?K9K;p
bb:the charge	HI@LHf
bb:the clerk	[MEF5a
bb:the clubhouse	RK@K_G
bb:the committee	NH8HVS
bb:the concert	RI@IIX
bb:the corn	@NLNGe
bb:the council	@EQF2d
bb:the county	^H?LBY
bb:the course	>KUMH_
bb:the court	e@.FJF
bb:the current	?LSH]F
bb:the date	aG<H:K
bb:the day	db:]B4
bb:the door	=AFMJh
bb:the draw	<MFNEj
bb:the end	ZF^Y>:
bb:the fee	RB=KQU
bb:the final	3_RMDU
bb:the first	TZ@FFL
bb:the flat	/IRGRT
bb:the form	eKAB?O
bb:the free	>BeM<E
bb:the full	YJDJ9R
bb:the gate	4KYI6[
bb:the green	;L@I<k
bb:the half	1M]JJa
bb:the hall	5L;M5t
bb:the hear	]J4@@U
bb:the holiday	^IYI:A
bb:the house	[HKF>K
bb:the hut	aL<K_?
bb:the insurer	6HVHF^
bb:the issue	@HSJHS
bb:the key	aLLL?D
bb:the landlord	YM>IDV
bb:the last	RUb="E
bb:the late	:MKNHh
bb:the latest	kJBL<:
bb:the lease	:JRDZM
bb:the library	YLTK.W
bb:the licence	=NiMG<
bb:the lift	>MGNGd
bb:the lock	;KQK_F
bb:the lot	aMGL=J
bb:the mail	3J_<3a
bb:the money	}??9"4
bb:the month	pBAD8?
bb:the museum	@JGHa[
bb:the new	4W[>LO
bb:the next	J]"X"k
bb:the night	:LTJ8Z
bb:the notice	YNB?YJ
bb:the office	OE/ZYD
bb:the old	GVMI7W
bb:the one	%YaG6a
bb:the open	aM6NWL
bb:the original	>NGLaT
bb:the other	fDFEW;
bb:the parish	dMXLE9
bb:the parti	JKUJ>U
bb:the payment	;aCM@Y
bb:the plan	:>_Q?M
bb:the policy	@MZXEJ
bb:the pool	9KbD:J
bb:the portal	BM7IgC
bb:the post	5IDKQh
bb:the premis	9LjC;>
bb:the present	>BlIM8
bb:the price	?MINM^
bb:the public	;J>NBl
bb:the register	^N^M=;
bb:the rest	aG9K5O
bb:the room	aE_C8:
bb:the same	c]>I3E
bb:the school	aJMALG
bb:the season	/JES=f
bb:the second	pKGKA5
bb:the secretary	SMCXa5
bb:the shar	VM=Ha@
bb:the shed	8CYKXV
bb:the shop	UK6HJ_
bb:the sign	<LBbFK
bb:the slip	5NY@[I
bb:the statement	?NaONI
bb:the sum	iEGLH<
bb:the summer	:LKW>b
bb:the tenancy	:LgNL@
bb:the term	YIiKE7
bb:the third	WL@M]B
bb:the time	YLeDY5
bb:the treasurer	UL>J<Y
bb:the two	<J;N?m
bb:the unit	CLdJ>=
bb:the water	=MGM>d
bb:the wedd	XK@K:T
bb:the week	VE8Y1Q
bb:the whole	[NZLE@
bb:the work	BM@M<f
bb:the year	ZAFF5S
bb:the ¤	IL>E/d
bb:there by	KN4I7f
bb:there is	7INKEf
bb:this bill	SJ<L@]
bb:this by	uf=EH"
bb:this certificate	NOeOL<
bb:this estimate	3K8IBo
bb:this form	9KBF9m
bb:this is	cLBMFC
bb:this lease	GIaIJC
bb:this month	JC9HFa
bb:this notice	FL:IGk
bb:this one	aLgW?1
bb:this price	-GSGE[
bb:this slip	YJU]Q4
bb:this sum	aKCNCG
bb:this time	aHEI@K
bb:this up	bL@K>L
bb:this visa	MLeON:
bb:this will	;YWNJH
bb:this year	dK8LHN
bb:three days	VM?MBS
bb:three installment	eMMOO8
bb:three year	ENiLG8
bb:through :	8IdE@B
bb:through on	J@3KFa
bb:through the	VKXY9Q
bb:through to	=MVH?Q
bb:through your	V@=G[Q
bb:ticket #	;MXL:^
bb:ticket is	>MDN?c
bb:tiendra le	IG@MJ]
bb:tiene que	XI<FUL
bb:till #	9LaHEJ
bb:time :	SL@H7d
bb:time on	aSaD8:
bb:time up	^MBSS:
bb:tip :	JKDLCa
bb:title title	ENGNIc
bb:to #	9Aa>"^
bb:to :	WFfE:<
bb:to a	7IZK:U
bb:to an	>JRJGU
bb:to any	QL9Fa<
bb:to appear	COBN:k
bb:to be	y;FO_"
bb:to cancel	DMC[P?
bb:to change	5G:Cr0
bb:to clear	^NEJ9T
bb:to collect	DIMNMa
bb:to come	[AU?JF
bb:to date	iMSI@6
bb:to finish	3L(E:u
bb:to follow	GM=I9a
bb:to get	@L9ER^
bb:to give	RKRY2X
bb:to have	iK_EJ2
bb:to hold	aMGOAE
bb:to its	3GaF9M
bb:to keep	JaRIY?
bb:to leave	8<Ua;O
bb:to look	<M?LaN
bb:to make	DJ?ICb
bb:to me	iL=WC<
bb:to midnight	YNfMJ6
bb:to mr	UM<Ai3
bb:to our	@IBKGj
bb:to pay	MW,A2a
bb:to reach	nH16X-
bb:to remain	LLiF@8
bb:to renew	BH=YK[
bb:to see	kK8IZ3
bb:to send	SG?I6e
bb:to stay	NLmJ>.
bb:to stop	FAFf)[
bb:to the	[I4Nc@
bb:to this	7M9Kl>
bb:to us	hF?OY8
bb:to you	"?S?B~
bb:to your	5Q2A<w
bb:to ¤	7W=LBc
bb:told us	BL?ZVQ
bb:top #	FJ:MIf
bb:top up	L^T?6H
bb:tot #	IMA]^;
bb:tot en	UC_XJ:
bb:total #	E=FJKa
bb:total amount	dGJLI@
bb:total due	OaCJE@
bb:total to	mKPPP3
bb:total ¤	2:MNMp
bb:town hall	]JHN=N
bb:train on	BL=IEi
bb:transfer by	kDKMG9
bb:transfer on	AIIMMc
bb:treasurer by	jNBK=9
bb:trial of	DIoNL1
bb:trip date	>LdMF@
bb:try again	TFHK>T
bb:tu peux	aMFHCD
bb:tu tarjeta	=d@GJB
bb:tuesday from	IMKMDg
bb:turn #	7FcGDE
bb:turn off	AK7fJJ
bb:twelve month	JLaLJD
bb:two days	Aa1L?a
bb:two month	OLaO?:
bb:two year	@KqLE3
bb:u dit	dKMKH>
bb:u het	aC?W9C
bb:u hierover	CBDKDe
bb:u kunt	XIYLL>
bb:u nog	KNSIb:
bb:u op	?DCL_R
bb:u tot	aNHB[=
bb:uit de	AC0H_S
bb:uiterlijk op	UFXNZ/
bb:uiterlijk {x}	MC7MTU
bb:uiterste betaaldatum	d2GEIC
bb:ultimo giorno	c;[D?1
bb:um #	ELGcL<
bb:um ausgleich	fLIE?F
bb:um ein	JNCaKG
bb:um überweisung	gMMKL9
bb:un an	EGfEAA
bb:una telefonata	B=ZWB@
bb:und #	fJKMG<
bb:und am	P;;I;d
bb:und die	6a@]^;
bb:und zwar	P@M[4M
bb:under the	c<;?9K
bb:unit #	(ELBVg
bb:unles we	TD-dX1
bb:unles you	<=0qP0
bb:unpaid after	OH>JHX
bb:unpaid on	kIFMH3
bb:uns bis	PG+MaI
bb:uns das	Ma<^AA
bb:uns den	KLGBa@
bb:until #	0MLJ:h
bb:until :	;GT?4V
bb:until the	aI@[.T
bb:until {x}	>I3JXa
bb:up :	aH:J7R
bb:up at	6MNI;e
bb:up before	VG5G@f
bb:up by	oBH94P
bb:up front	aMHLMB
bb:up on	4/q>'J
bb:up to	M?ZPYA
bb:up until	BK)F_f
bb:up with	bA:H.V
bb:us a	8M:Ze7
bb:us before	VI':fG
bb:us by	TDEcT8
bb:us have	gJ>BR0
bb:us in	?MJ>Ng
bb:us is	:LeI@G
bb:us know	;KU[L:
bb:us no	[M7[PA
bb:us on	L4J6%h
bb:us the	YJ3@^D
bb:us to	_J<Da0
bb:us until	4J?OMb
bb:use by	0CVBF]
bb:use code	5K3E_T
bb:use it	0EgE0S
bb:use them	?KjI:7
bb:used by	:KbG?L
bb:used until	HNiLD3
bb:used up	9MaH?P
bb:uur en	JMGLf:
bb:uw aanvullende	=>U9AX
bb:uw abonnement	MHCJKa
bb:uw betal	P=:JE[
bb:uw contract	AJeHIF
bb:uw rijbewij	NNgMK4
bb:vacacion del	LOCOKa
bb:valable du	JLdLG?
bb:valable jusqu'au	6@R:GX
bb:vale fino	DLnH=3
bb:valeur opération	IFLLKb
bb:valid for	:L^LEP
bb:valid till	^IDLaJ
bb:valid to	EF[F?J
bb:valid until	>FLE;^
bb:valid up	INpJK3
bb:valida fino	aJ^I?1
bb:validity :	BFSF;T
bb:validité :	BJkIF6
bb:valido fino	<J_GEK
bb:value date	PE=LCa
bb:van #	CHdH_5
bb:van de	N;RS]B
bb:van februari	Wc>KG8
bb:van het	=AT;SV
bb:van uw	?.]F6U
bb:van {x}	LIL:B^
bb:van ¤	I94ABf
bb:vanaf {x}	KJDKBj
bb:vehicle is	AOfM^3
bb:vence el	[)qB71
bb:vencimiento :	WIG@a@
bb:verfällt am	8BnJ@3
bb:verliert am	IJaLI=
bb:verloopt op	E>SHCT
bb:verlängert sich	HGaCCP
bb:vers le	:=;HT_
bb:versement #	N?LNOU
bb:versé le	>BGMFf
bb:vertrag :	NM=LNc
bb:vertrag bis	FKTRY0
bb:vertrag läuft	KL;EKh
bb:vertragsende :	CEX>CN
bb:vervaldatum :	o:7ML2
bb:vervallen op	=DkLF8
bb:vigencia :	[B]E=D
bb:vigencia hasta	GOiJI9
bb:vigente hasta	ILdIE@
bb:vigor hasta	?JfID=
bb:village hall	FM_Me/
bb:visa expir	MLeON:
bb:visa on	Y>CMNN
bb:visit :	FM9MQ]
bb:visit of	fJGN=>
bb:visit on	EMDMaH
bb:visit {x}	VMDM9a
bb:void after	3ClH?A
bb:voluntario :	aG:HGF
bb:vom {x}	PHLE9^
bb:von #	T696<f
bb:von ihrem	YOILM?
bb:voor de	:8G>Nb
bb:voor het	1hM80T
bb:vor dem	[JV=8O
bb:voraussichtlich am	>IENFi
bb:votre abonnement	9LSO<V
bb:votre carte	CXjH>:
bb:votre chèque	cJFJ<C
bb:votre compte	Ac8=TG
bb:votre contrat	QCSM<S
bb:votre espace	AFN]>G
bb:votre part	QGJa[4
bb:vous avez	VA?GVL
bb:vous est	=IFKZM
bb:vous le	P<MHLV
bb:vous pouvez	EGNdM'
bb:vous sera	:@FK9o
bb:vous seront	BHINKb
bb:voyage à	KNGO=k
bb:vto .	Z9aLKA
bb:válida del	KN@NMc
bb:válido hasta	BLZ?BQ
bb:w e	LGVL>S
bb:wage on	c?9K:G
bb:want by	YJ2?LS
bb:want it	eKD?a1
bb:want to	=IQSMY
bb:war am	>HAHXS
bb:ward #	DKEMFd
bb:was cancell	NN3KNl
bb:was due	=F=K8m
bb:was last	GJ6LDi
bb:was on	:L>LGp
bb:was op	MIGKHa
bb:was paid	2MGOMo
bb:was taken	?9DOKo
bb:was to	?NBODk
bb:wash machine	BK^M<Z
bb:wasser wird	ED=KFj
bb:water on	8J5K<s
bb:we af	CYdK99
bb:we are	RF7D?a
bb:we can	XI0@JY
bb:we close	OL?^S>
bb:we collect	JiLNK8
bb:we don't	QJ8Lb?
bb:we expect	hGHKBA
bb:we got	7IINHi
bb:we had	5^ALES
bb:we have	PWL:MQ
bb:we haven't	XLaC?=
bb:we hear	+ILiQ@
bb:we hebben	DFJKGd
bb:we hold	UJ@ISU
bb:we hope	[KKL=M
bb:we inspect	CNENHf
bb:we last	DH;LAj
bb:we must	TL3g73
bb:we need	WC=aa%
bb:we op	;aAC2a
bb:we receiv	3DLKEu
bb:we receive	^HAPY7
bb:we schrijven	aWAJH9
bb:we shall	b]WF67
bb:we will	O>LC4Z
bb:we wrote	@J?MJm
bb:we'll be	[BGN6Y
bb:we'll collect	WcLM@6
bb:we'll have	c>L?7G
bb:we'll keep	SBUJY9
bb:we'll send	AD?I:m
bb:we'll try	d:=I=I
bb:we're clos	8M]JAQ
bb:we're shut	:LJNJg
bb:we've had	cNFYB9
bb:week #	AK6GZa
bb:week ahead	aH?KW>
bb:week before	aJa:3>
bb:week commenc	ELLMJa
bb:week ending	;B:KGm
bb:week of	%F;J:~
bb:week to	BMHMEb
bb:week van	GLFM=i
bb:weekend :	CL?NKc
bb:wenn sie	DK:VUY
bb:wenn wir	VITWH7
bb:went through	>KFOOb
bb:werden :	S]5C7/
bb:were due	4KMOJl
bb:wet van	LLAMIe
bb:weten vóór	IM3PYA
bb:what is	e[7NH5
bb:what you	aH=EY@
bb:when :	Wd4EN?
bb:when the	_FSI<C
bb:when we	dABLID
bb:when you	mA+D4J
bb:which is	aAJK8I
bb:which was	FNAMJc
bb:which we	LTTF?S
bb:which will	6[8OaH
bb:which would	>NNNLa
bb:which you	NK]H]=
bb:wie gewohnt	>gKMI;
bb:wie immer	aN<EFN
bb:wieder am	?HEG6j
bb:wij op	a@GNHF
bb:will be	"XT@=k
bb:will bring	;LDM6j
bb:will call	8FUKUO
bb:will cease	>GeLA?
bb:will come	H5GK7i
bb:will end	9G@KJe
bb:will expire	4C>KfQ
bb:will go	aY8KF?
bb:will have	/GXC-e
bb:will leave	"f@IIM
bb:will no	:J[IDL
bb:will not	7H8GFo
bb:will pay	0?aMJa
bb:will reach	9A;JIo
bb:will renew	a-Q=KP
bb:will send	6KLNGk
bb:will stop	;IaJHF
bb:will take	aVHME=
bb:will therefore	=?ZLLQ
bb:wilt u	ZLHDZ?
bb:wind up	6JaEAJ
bb:wir am	TR2=6Z
bb:wir bis	L6^U^%
bb:wir bitten	aICCS@
bb:wir buchen	_fHHF'
bb:wir den	3Q[8;V
bb:wir ihnen	5IMEWa
bb:wir zahlen	BGLMMa
bb:wir überweisen	-AKLKs
bb:wird am	LbQC3A
bb:wird bis	:B@EEi
bb:wish to	LOG^>M
bb:with a	fG5ESA
bb:with effect	6C[DFO
bb:with fine	hL=MF;
bb:with me	iOFL@;
bb:with our	:L?LGk
bb:with thank	1KIMIq
bb:with the	ObH:RJ
bb:with this	CKRBbD
bb:with us	B?lN*P
bb:with you	#DIDGp
bb:with your	5RPF_W
bb:with ¤	]DTL9N
bb:withdrawal deposit	4MMMKn
bb:within #	UD7GaH
bb:within the	^IOJ9K
bb:without a	=D5YaR
bb:without fine	eMCMD=
bb:without surcharge	gMEJH:
bb:won't be	4D5HDt
bb:wordt op	f76>RT
bb:work :	<LKJ?a
bb:work days	<M>L6k
bb:work in	;L@G8l
bb:work on	>HXD;T
bb:work out	DM=NMg
bb:work start	aOGN?E
bb:work until	JNCKaO
bb:would have	,E8F?x
bb:would you	bOFJU5
bb:wrap up	>LWLEV
bb:writ by	AM=^V9
bb:write to	7L5c]5
bb:written notice	>OAi=9
bb:written on	CFDKJk
bb:wrote on	CKJNNc
bb:wurde am	@@5GDr
bb:x #	CL;LAc
bb:y #	d^JG:2
bb:y el	TQ+BWW
bb:y la	UORD7R
bb:year #	a@'E1b
bb:year and	?KrHB/
bb:year clos	FLnIJ3
bb:year ended	<J9KKk
bb:year ending	#?QE?a
bb:year ends	II:AKh
bb:year from	.K'KF~
bb:year on	9IaKFZ
bb:year to	LGDG7c
bb:year unles	DC>gCD
bb:year {x}	.H"H>~
bb:yearly charge	@DOOMe
bb:yearly in	DLNNNa
bb:yes by	?J8DQc
bb:york ny	gDNOM<
bb:you #	@G6H7k
bb:you :	X=7G9U
bb:you after	;NIMHe
bb:you and	SM>O_D
bb:you are	6EZ<B[
bb:you as	RLiKH3
bb:you at	+JhL8Q
bb:you book	3MKFNe
bb:you bought	5KYLFX
bb:you by	;B?X>l
bb:you can	<@?TcT
bb:you can't	=M74cd
bb:you fly	IL2KaW
bb:you for	7CJJ9l
bb:you gave	?MYJGY
bb:you get	ZMaIA;
bb:you had	>I<DAp
bb:you have	TAfaK.
bb:you haven't	4HQaUI
bb:you hold	/KzIA,
bb:you in	1F5H]e
bb:you join	GMAKDd
bb:you let	XM>SX8
bb:you may	;JOYWL
bb:you moved	CM>LEe
bb:you must	GFf3e%
bb:you need	[KPK?M
bb:you no	7OZa5P
bb:you on	U>"CKd
bb:you order	VK5E8a
bb:you owe	_F=H9Q
bb:you paid	+JIL?t
bb:you pay	hDRJS6
bb:you ring	aLB@;V
bb:you settl	.LAOFp
bb:you should	/K]G4a
bb:you sign	,I]EPS
bb:you sort	fNHKD9
bb:you tell	<KAeJ?
bb:you the	%I:I8~
bb:you through	7MXIBP
bb:you to	UDU=HJ
bb:you until	gIK:a6
bb:you up	cLWF?4
bb:you were	NL.I<h
bb:you will	SDOI;S
bb:you ¤	:GFMJh
bb:you'll be	@MCCaa
bb:you'll have	'JP>3w
bb:you're in	CN]Nh2
bb:you've been	LKDLHf
bb:your #	bDa<J:
bb:your account	SN9J(Y
bb:your addres	;KaLLS
bb:your application	ML>KDa
bb:your appointment	AK=J.x
bb:your area	LMIOGa
bb:your balance	.YcNMF
bb:your bank	<a=GMX
bb:your benefit	^B=M?O
bb:your bill	XX<MIH
bb:your boiler	V=DFEY
bb:your bond	<LaMID
bb:your breakdown	9GPLMX
bb:your car	DFGK?a
bb:your card	]GBN'W
bb:your case	VG6G6]
bb:your check	_F8G.U
bb:your cheque	k[BF;4
bb:your child's	1EWJMW
bb:your claim	?HBM>h
bb:your complaint	@K@J=h
bb:your contract	?ISZBL
bb:your cover	?I_IGG
bb:your deposit	NO>LCa
bb:your door	2BAD3l
bb:your final	R@aLEG
bb:your first	0D?KUg
bb:your flat	:KFL@e
bb:your flight	LNBOIa
bb:your form	@KAG_O
bb:your free	a>ZDW:
bb:your instalment	kA@JD<
bb:your is	@IgM_:
bb:your last	2;;D8t
bb:your late	aM?C=O
bb:your lease	6HUIDR
bb:your letter	>MG^HU
bb:your membership	C@F8Eg
bb:your name	>KdKc2
bb:your new	0]%A]a
bb:your next	[R#Ej<
bb:your nominat	;GJNIe
bb:your notice	>M<m:=
bb:your number	SJ9EUY
bb:your old	NEKH8a
bb:your on	QE8J>^
bb:your passport	=HMJe?
bb:your pay	4eHNIN
bb:your payment	]/3BCV
bb:your pet	I@=HJg
bb:your phone	:LULF_
bb:your plan	RFIK3Z
bb:your policy	CCa;GI
bb:your premium	fICNI>
bb:your present	EJuLF+
bb:your rent	f>EMCE
bb:your request	@L<XU[
bb:your return	8KCL-t
bb:your road	9I8LMc
bb:your salary	1X<MIa
bb:your saving	2a<KEa
bb:your season	FMmIG6
bb:your service	7LaLCM
bb:your share	YW;L<K
bb:your storage	JNcNM<
bb:your street	BK6LCo
bb:your student	HIVL?U
bb:your subscription	:cb[G+
bb:your tax	TL2KbD
bb:your tenancy	DI>KDe
bb:your ticket	C@[@j/
bb:your to	hJAI@F
bb:your trial	GNcNM?
bb:your two	<JgMEJ
bb:your until	:NqI@3
bb:your van	HNeMK<
bb:your vehicle	RGaNB8
bb:your visa	V[<KEI
bb:your wage	e=8H[<
bb:your wallet	cINBAH
bb:your was	KNANDf
bb:your water	aK8MGS
bb:your will	8HTMYO
bb:your work	>Mo@??
bb:your ¤	C<]LFT
bb:yourself by	kIJKB2
bb:zahlbar bis	WZ6=>I
bb:zahlen bis	lMILN5
bb:zahlen sie	mFH@<B
bb:zahlen wir	9IAKMi
bb:zahlung bis	fMJJL8
bb:zeit vom	LO@ONd
bb:zeitraum :	@M<MFj
bb:zeitraum vom	aKINLB
bb:zeitraum {x}	9H8JHt
bb:zelf over	dLJMD?
bb:zes maanden	GC7KDj
bb:ziehen wir	BmCH>;
bb:zijn op	aC5U=J
bb:zimmer #	BMJNHd
bb:zu entrichten	jI@GD7
bb:zu je	aJNOOB
bb:zu zahlen	fILMN;
bb:zum {x}	cK;G@L
bb:zur kraftfahrtversicherung	DKLLHd
bb:zwar bis	OGNX9O
bb:{x} #	a1a@X6
bb:{x} :	cENI:G
bb:{x} ;	Sa?3]H
bb:{x} a	bAVF?B
bb:{x} al	Q@R@>[
bb:{x} am	eLCMDA
bb:{x} at	aLaNc1
bb:{x} au	?HPJCb
bb:{x} bis	:EV<%c
bb:{x} date	kKDL@A
bb:{x} de	aSBL@?
bb:{x} do	>LBMGk
bb:{x} due	dI_L<5
bb:{x} e	H>UE1Y
bb:{x} en	VRK@CS
bb:{x} et	UV8HXF
bb:{x} for	8L8MDo
bb:{x} hasta	DMcFGC
bb:{x} in	aD>NJS
bb:{x} or	II@ESZ
bb:{x} paid	[M]ML>
bb:{x} rechnungszeitraum	FLJMIa
bb:{x} rt	EKKNKa
bb:{x} seguro	CJEMLa
bb:{x} so	RI?K:a
bb:{x} t	&GN;@a
bb:{x} the	YB=L<S
bb:{x} through	3GGEBc
bb:{x} thru	@J]LFL
bb:{x} to	'BaF:^
bb:{x} tot	8J3?Jr
bb:{x} und	Z>>AFZ
bb:{x} until	(CSBVR
bb:{x} will	@MGNCg
bb:{x} with	FL>NDf
bb:{x} y	V[U>*J
bb:{x} you	XOC?GX
bb:{x} your	EJ4AIq
bb:{x} {x}	~j"9,"
bb:{x} ¤	j.>IBA
bb:¤ #	aWGF9S
bb:¤ am	iRBLM/
bb:¤ ante	LDB9:a
bb:¤ au	UE5>BX
bb:¤ avant	]G>>FK
bb:¤ bis	[G?ECL
bb:¤ chacun	:iFIH<
bb:¤ fällig	e;@MJD
bb:¤ jusqu'au	nKCNN3
bb:¤ le	a1>GFI
bb:¤ par	DcEJKB
bb:¤ que	2KGKFm
bb:¤ se	WP?[AI
bb:¤ sera	<eDHLI
bb:¤ si	Q]>_C5
bb:¤ ttc	=S=EIa
bb:¤ vous	=GLMLd
bb:¤ wird	<VEIJY
bb:¤ {x}	=GHNOh
bb:¤ à	V@EGRM
bb:ª rata	hIKKC:
bb:à #	9<7H=y
bb:à compter	<BMF;i
bb:à la	j6E2;V
bb:à nous	]IFA_8
bb:à partir	5O*D?z
bb:à payer	L^384R
bb:à rendre	H=7@s,
bb:à régler	Y:?>PO
bb:à son	@HlHB:
bb:à verser	jCGIF8
bb:à votre	CI3ZAk
bb:à échéance	9>]F?M
bb:è bloccato	GMAMGd
bb:è fissata	KEHHh9
bb:è il	U?bGV:
bb:è stata	F>AMHj
bb:è stato	A@;H9o
bb:échue le	P<GIH[
bb:échéance :	m@SF?"
bb:échéance annuelle	>6PFDW
bb:échéance du	7=eCIK
bb:échéance le	;A]GBL
bb:échéance {x}	y68NN'
bb:écrivez nous	CJ[WG;
bb:édité le	?A8HAm
bb:émis le	CLFNHg
bb:émise le	BLINJa
bb:établi le	DJAMId
bb:último día	l<WBB3
bb:último pago	:FLMLf
bb:überweisen ihnen	AJNOLa
bb:überweisen sie	xD@>86
bb:überweisung bis	tHHHG)
bb:übrigen termine	GLEJaB
bb:त थ	dGAIE@
f:!	M*CWmD
f:#	JPJENb
f:%	^C]?<G
f::	>KMIPb
f:;	D9aIaK
f:?	;~X,I:
f:aan	/VLJdD
f:aangetekend	;DbJ>F
f:aanslag	e@CKY@
f:aanslagnummer	DKFMGa
f:aanwezig	CF4H[V
f:ab	9NTKPS
f:abbiamo	FZUF4W
f:abbonamento	GEA<@k
f:abbraccio	]N.aEJ
f:abbuchung	T5e=DA
f:aber	GFZa@@
f:abgebucht	HWaDAB
f:ablauf	:>WA%g
f:able	aIXA6I
f:ablesung	EJBKFe
f:abo	BDR>YQ
f:abona	5i8LHJ
f:abonar	[?9EBW
f:abone	EGEMKf
f:abonnement	?UDF@e
f:abonné	<[:I=X
f:abono	]4W7WB
f:about	%F^;?g
f:above	M]PI1P
f:abrazo	0QG[]H
f:abre	aF2G1X
f:absent	<IJX?Y
f:acaba	9^G_U8
f:accept	<FBWTb
f:accepté	KJBNJa
f:acces	5I4YPd
f:account	KgDCCN
f:accru	bE=JGE
f:acct	aLUL[=
f:accè	FJ[Ka?
f:achter	>>>G<o
f:action	T76FFh
f:actual	BG9Ga[
f:ad	YH7G9^
f:add	cXaG77
f:addebito	2m9N2U
f:added	aCOGDF
f:addres	4FhKCN
f:adeyemi	HL;HGg
f:adjust	;I=LCn
f:admin	8ECMGk
f:administration	BJEOHh
f:admission	dB9M?M
f:adult	DL>LSW
f:adulto	HK>Mi=
f:advance	0HOZQR
f:advice	WN=OAa
f:af	.aL4NW
f:afraid	:KZ_5N
f:afschrijv	>aSW4D
f:after	eE[^<4
f:afterward	HHV@:T
f:again	DKf?0O
f:against	GFfGL?
f:age	8KIZ?b
f:agent	]D.K?a
f:agre	^H:JEP
f:agree	LHCNCc
f:agreement	aVJD@I
f:agua	?C9D8q
f:ah	>HPWZE
f:ahead	;AUDE_
f:ahí	<Fa^?5
f:ai	G=8=gK
f:aid	,<dH<K
f:alarm	OJdFa5
f:alguien	FEDCo4
f:alguna	CJ>@;h
f:all	E@=PAn
f:alla	+Tn7)J
f:alle	IO^O:M
f:alleen	aHVW7F
f:allegato	k;9GBD
f:allen	aF2:cD
f:allowance	>J[NNS
f:allzeit	GKG?=g
f:almeno	EEbE<H
f:already	Y:%C1}
f:als	k3MUCA
f:also	f]A[B=
f:alten	HXW?HW
f:altri	WEAi@=
f:altro	88YG*a
f:alumno	O=[KGM
f:alway	_DBE<U
f:amende	bI=LZA
f:amici	>]3^RE
f:amount	FGYD@W
f:anche	IJI6Ib
f:ancora	<Ia:Hc
f:ander	dQaJ&8
f:anderen	_F7;5e
f:andernfall	^KMUQ-
f:angeben	VG?M?S
f:anmeldung	>a@JbB
f:anni	P?S8US
f:anno	NHYV]6
f:annual	m3D@KC
f:annuelle	JHRW9X
f:annuler	EE>AfF
f:annulée	9-0JDo
f:annuo	:HbLLI
f:année	2W@<9h
f:another	F[dY;8
f:ans	OKF4SW
f:answer	1@N@[a
f:ante	e7IBk5
f:antelación	AWZF?M
f:anterior	W8JBKa
f:anticipación	DGcJGF
f:anticipo	KdRFE=
f:anual	0<[E1]
f:anualidad	DFV@=X
f:anybody	5GcD5V
f:anyone	U<A:SY
f:apartment	QK<E]S
f:apk	<B;H8n
f:apologi	3IILHo
f:appeal	ICTF2c
f:appear	QIKL>Z
f:appli	FDeE0M
f:appointment	0D>CgL
f:approv	BJ8L@m
f:apr	JG<KBa
f:april	>EENAf
f:aprè	kK0a"G
f:are	]O_WN4
f:area	YK^Ma9
f:aren't	5IdKJK
f:around	6FrG3@
f:arrangement	GZaH?F
f:arrear	hU9H?=
f:arriv	:I:UUV
f:arriva	NL>SDa
f:arrival	KLANBg
f:arrive	1O=^HY
f:art	*3RVSU
f:articl	FJEM4n
f:artikel	8<3TXW
f:as	M/6HXl
f:ascensor	L]6DRS
f:asegurado	FH^K>J
f:ash	LOMOAb
f:ashworth	IK@VD[
f:ask	KMR=JT
f:asked	?A@FbT
f:asking	>H8I[a
f:assemblée	fDKNI;
f:assessment	@H4F:u
f:assicurata	VH;KGa
f:assicurazione	@aCI:I
f:assur	[J_M>?
f:assurance	6^OC;[
f:asunto	AE9J8u
f:así	[=[JCG
f:atención	@F5C<n
f:atentamente	EK&0Wf
f:att	u>2H7,
f:attach	Z@6HEU
f:attend	-AEAWY
f:attestation	>[VLKI
f:attract	hJ5FO2
f:auch	Z<^1]*
f:aucun	LTJA:Z
f:aucune	8<?HIo
f:auf	UWaP3=
f:auftrag	aHFIAQ
f:aura	]BJFb=
f:aus	@M,.Lw
f:ausgenommen	?H[?9S
f:aussi	UIELf=
f:author	@M=MSX
f:authority	IFeIEH
f:auto	GPP6fB
f:automatico	)cV:VL
f:automatique	He3B]D
f:automatiquement	KF@KBe
f:automatisch	P9T53^
f:automatische	4iPC@B
f:automática	8U<B=j
f:autopay	R:GLFZ
f:autre	fUT=E6
f:aux	8BU=XR
f:außer	AAMDf@
f:available	fY@^R/
f:avant	4^P:_D
f:avec	].Ja>R
f:avere	:VLZ8S
f:avez	0Nd;4V
f:avis	iW/b4=
f:avise	DSLK?]
f:aviso	VSC]6H
f:avoid	Ze?E>:
f:avviso	aCXF;E
f:award	6KCNIn
f:away	VNkO@=
f:año	@PNaUB
f:años	<PI2]U
f:b	ACII"n
f:baby	aLRL?K
f:bacheca	aAaCP3
f:back	VJKL9[
f:bad	BMZK6e
f:badge	>DbKEF
f:bag	<HbL4F
f:bail	acD>2>
f:bailiff	LNOM?W
f:baja	5cBPQO
f:balanc	eHFLK@
f:balance	CEMPBb
f:ball	XJ9E]B
f:banca	SRAB7^
f:bancaria	2oJE9>
f:banco	-ZabM8
f:bancontact	4?@NEp
f:band	@MQMAa
f:bank	R]2H>Z
f:banque	?[XLKH
f:bar	a8_2O8
f:barca	?DPL:a
f:barn	7I7KbO
f:base	<HBLCm
f:basic	7GTLI]
f:basta	<a^a>/
f:battery	NMfOL;
f:bay	>EVH1R
f:baz	aG9G<F
f:beantragen	KMfKI:
f:because	C5^[:N
f:bed	GATH4_
f:bedrag	N5*AR_
f:been	PN=?QZ
f:beforehand	4Na?:S
f:begin	oA;F7M
f:begleichen	]M?F]=
f:behalten	=C][:S
f:behandlung	HLFMJb
f:behind	X[CFY>
f:bei	W?JN^C
f:beim	NCcSZ4
f:being	dL=A.Q
f:beitrag	_2RV.F
f:bel	BD8aGa
f:bell	7UZI5V
f:bellen	n>F[:3
f:below	9CHGVa
f:belt	VC:JES
f:ben	R?NHSG
f:bene	>DBa6_
f:benefit	"a1A8o
f:bent	N8ME_I
f:bereit	V?HD7a
f:bericht	/SKPXQ
f:berth	aDUIO>
f:bescheid	HI@HCd
f:besoin	<ENVJV
f:best	NE->X]
f:beste	1Z*B5n
f:bestellt	SN<b=B
f:besten	@MIOKc
f:betaal	AHVa@6
f:betaald	8D=AYX
f:betaalt	;3H^YK
f:betaalwijze	3k9KM<
f:betalen	KI-C0m
f:betalingskenmerk	aaF@97
f:betrag	E+MS;e
f:betreft	PA3G<n
f:betrifft	CI6JHm
f:beträge	aJCLG@
f:beträgt	ELY>SO
f:better	WHgF=;
f:between	&X(AYY
f:beyond	>KaJ>K
f:bezahlt	^=YG;A
f:bezwaar	P?BG=a
f:bici	VIA=<]
f:bien	KN)<Ni
f:bientôt	4W:Z9b
f:big	5EG>dG
f:bij	[(OIAW
f:bike	BLDN;h
f:bill	PL:JC^
f:bin	Q?8IXY
f:binnen	<3GSO_
f:bins	]IGIa?
f:bird	GG@L[O
f:biscuit	?JUF[H
f:bise	:KHD^J
f:bist	<[a>BJ
f:bit	<KTLZI
f:bite	fG@L?G
f:bitte	U@X,FP
f:black	4J6CgD
f:blanket	FOIOMa
f:bleiben	4;7a6n
f:bleibt	ZWT:MA
f:blijft	M5cX?<
f:blijven	A;lE7E
f:bloccato	EEdJ[>
f:blood	?IUL9V
f:board	DEZJ9Y
f:boat	a[ZLC5
f:boete	7JVKCh
f:boiler	7DM8TX
f:bollettino	e=SG@@
f:bollo	:LPJaE
f:bon	E_U>]:
f:bond	a@?AYM
f:bonifico	U+SAET
f:bonjour	9CB?;j
f:bonne	6@L@Pg
f:book	;96<uG
f:booking	GMaN?D
f:borrow	;IDH[W
f:both	2E9K]a
f:bowl	;L>KBk
f:box	4Q7dBa
f:boxe	AZ7G9g
f:boy	ILIOEe
f:bpay	j>GK7<
f:brandt	>L=LX_
f:brauchen	/c[A2M
f:break	PHcU1H
f:brengen	NMILCc
f:brief	Q?UFOO
f:british	d]NJI5
f:brother	=LFMWU
f:brought	:F[L>R
f:brut	KM>NNf
f:brutto	LLDMKa
f:btw	=VFJ<]
f:buchen	H<Q@<]
f:building	NOeOO;
f:buiten	:E:HZU
f:bulletin	c;6X6E
f:buon	>GCCgA
f:buone	?[5YUO
f:bureau	7G7;_^
f:burn	VI4D>a
f:bus	CG8EQi
f:buse	HNEM<h
f:busines	aG9^9A
f:busta	lLA@D6
f:but	S=PCMR
f:buy	J>[EUM
f:büro	V9[?1O
f:c	BVR=4_
f:c'est	@O6j>O
f:c'è	9Q9DgG
f:ca	6E1@'~
f:cabin	aL@L]6
f:cada	K=1a8a
f:cadeau	T]Qa89
f:caduca	BGMLDf
f:café	=K8BL_
f:caisse	aARHU=
f:caja	%3aTHQ
f:cake	;C:JgE
f:calendar	6CaHHS
f:call	;PJBgL
f:cambia	U8B8aO
f:cambio	8a;FZO
f:can	:XR;OX
f:can't	96ica.
f:cancel	PhGQq%
f:cancelación	_<PYh1
f:cancelada	EIIONa
f:cancell	R8+=-r
f:cancellation	V?.Zj6
f:cannot	S@eBa2
f:canone	P6XSWA
f:car	<AmB9E
f:card	XMaIY8
f:care	5>^JCY
f:cargará	BF=FHk
f:cargo	XaL70G
f:carico	K[5Ha?
f:carnaval	<Y<K>^
f:caro	@D;XM_
f:carpet	@M>K@h
f:carri	K5?5cW
f:carry	4N^TS<
f:cars	>F6I6n
f:carta	M/ka":
f:carte	?Icc5;
f:cas	7]HYY>
f:casa	(4SIs0
f:case	@JG??i
f:cash	eUK;W9
f:caso	bYG;2G
f:cassa	HJBK@g
f:cassetta	TLYD=H
f:cat	HNINGb
f:caus	=]AKF[
f:cent	FAhF9?
f:centre	W<QV[8
f:certificado	Z@:aQM
f:certificat	KD]D4R
f:certificate	CN_=?M
f:certify	FK<JEe
f:cette	ZHSVN@
f:chair	dHILDF
f:chance	EIaJa>
f:chang	@ZOG9V
f:change	HB_5>V
f:changement	?a=I8g
f:chaque	>[][E3
f:charg	HaZD?J
f:chat	YIHI@X
f:che	SPdUM6
f:check	Z2H<d@
f:cheer	?C/QKg
f:chequ	mGCE?7
f:cheque	]VHB5K
f:cher	9E0J;{
f:chez	PBWDY@
f:chf	?NUQCT
f:chi	dCWKX4
f:chiamate	:F_JEH
f:child	NC3CDo
f:child's	gHHOA?
f:chiusa	TK=:8e
f:chiuso	>H<>[T
f:chiusura	hIGFIA
f:choose	5;tGK9
f:christma	.G;I/}
f:church	NOFOGb
f:chèque	g4b<c(
f:chère	=C7H<q
f:ci	EUV']I
f:ciao	K@:<3n
f:cierra	fI<D>M
f:cinco	9ZWGUI
f:cita	:EIG/m
f:city	_NaMJ=
f:claim	JAVF'a
f:claimant	GNFNJc
f:clas	V5[<VA
f:class	YJYI<F
f:clean	KGJI;^
f:clear	E=^CWK
f:clerk	TE:K9]
f:client	C?MHCi
f:cliente	%aE=0Y
f:clinic	MB3BLf
f:clos	L5KNE_
f:close	T[OE5K
f:club	PA@FH_
f:cláusula	<WeCA>
f:cm	AIBH9o
f:coach	,F3HMh
f:cobertura	Z]QC<A
f:cobra	BC<IDm
f:cobranza	_H9D8]
f:coche	BDADCe
f:cod	CL;NIh
f:code	dOLVW6
f:coffee	?EPK]F
f:coin	T[GK=S
f:cold	aL:HYS
f:colin	VK@K?V
f:collect	,NVAIa
f:collecte	=L@F[Z
f:collection	OKaI@K
f:college	EL[K?K
f:comandante	JNDJHa
f:come	QN@S]K
f:comedor	<F4K4y
f:coming	E=@a^M
f:comité	<EWGaD
f:comme	Q9eD?B
f:comment	FJ;JeB
f:committee	GEC?aQ
f:communication	s>7FA.
f:como	@OaW+J
f:company	@T^HUH
f:complaint	JN;LJf
f:complete	FLaLAF
f:compost	KK<AEb
f:compreso	CJN]@L
f:compte	NP=1M^
f:computer	@NcHDB
f:comune	RWD::^
f:comunidad	j23GXF
f:concepto	dD;?<I
f:concern	JI6LDg
f:concerne	DLENIg
f:concert	[EPH4S
f:concession	;8UJ<h
f:concessione	CL4M?e
f:condition	3=[AGY
f:condizioni	Z>1YIU
f:condominio	j>DJA7
f:confirm	6I<L?v
f:confirmation	BH<KBb
f:conforme	;VPF7a
f:conformément	]ZJFI@
f:congé	<EfGBF
f:consulta	<[WF1Y
f:consumi	IN?MAg
f:consumo	7X;I[N
f:consumption	INHOJc
f:contact	=@;EVa
f:container	bJBG>P
f:contant	:H@HMl
f:contanti	BIU=;a
f:contatore	UL8KCg
f:continu	CKBHFf
f:continue	)[cd69
f:conto	Co8V1E
f:contract	=a>VQS
f:contrario	nEFDK2
f:contrat	XK,CQa
f:contrato	[GR94T
f:contratto	CV7U3j
f:contribution	0IFN_V
f:contrôle	<H>F@n
f:copi	NDPI5a
f:copia	9UiGN>
f:copie	aG;L]B
f:copy	USKB+W
f:cordial	4Y9BW[
f:cordiale	@AAZTN
f:cordiali	5?U]ZC
f:cordialmente	??6C=s
f:corner	@MYL8W
f:correo	;WU]6I
f:corso	6NE?7i
f:corte	a=WKHB
f:cosa	7VTRYA
f:costo	7DM=;i
f:costume	eI<H?W
f:cotisation	+:a]7J
f:couch	IK;JEg
f:could	N>PFWL
f:council	1AZH7c
f:count	VZSS<B
f:counter	ZY>Eb@
f:county	>FPI=d
f:coupon	bJ>LCX
f:cour	UYH^N;
f:course	ZGaG,I
f:court	XEBD.a
f:cover	aD];)I
f:coverage	HDaC;M
f:cr	EKMNKc
f:credit	0?CEQt
f:credito	Y_<LAJ
f:cross	RCGE:^
f:crown	[E^FT;
f:cualquier	TWD?:Q
f:cuatro	8JLFaR
f:cubre	9DXC8W
f:cuenta	a]96*Q
f:cuota	KZH-aF
f:cupo	RVTVH>
f:current	-aLSBT
f:curso	=aBMHM
f:customer	S?TB1U
f:cut	5FUG:]
f:côté	L?PT8S
f:d	B5H8%s
f:d'année	@CZ=^D
f:d'assurance	XZ@JFI
f:d'avance	FK_F=P
f:d'ici	/>M9L^
f:d'un	R;a?c;
f:d'une	SFSA;S
f:d'été	MMKMc>
f:d'être	@G@I:j
f:da	NElBR>
f:daar	>=S@2i
f:daarna	G.MWWK
f:daarvoor	HWdLB8
f:dabei	[FB^;G
f:dafür	XSI=@S
f:dag	7<KBGb
f:dagen	,XN7IU
f:dagteken	_GFH?T
f:dahin	kAJMA?
f:daily	]HdJG6
f:dal	@XJV>R
f:dalla	P?Ga4Q
f:dalle	WB9J3g
f:dan	](tSM"
f:danach	QHaa-=
f:dank	i,.D<O
f:danke	IHQE4_
f:danken	_c:M@@
f:dankend	=@BJ=m
f:dann	E6oY73
f:dans	WOXS(I
f:dare	a@CKEM
f:das	QIYN:L
f:dass	[A<CB^
f:dat	WDLJ;Z
f:data	KQGa7P
f:date	T<JISU
f:dated	KJ/G>r
f:dati	7JBDbX
f:dato	PFVH:T
f:datum	AJdGCF
f:day	UAaMQ@
f:days	JSW^+P
f:deal	BL9MAm
f:dear	%91?bb
f:death	@J8NHn
f:debe	:<=VaN
f:debit	0x&P/Z
f:debt	qK6J87
f:december	dCDGJC
f:declan	_C?<9Z
f:decorso	OGa>>=
f:deduct	9K;KIp
f:deductible	?JfLIC
f:deduction	EC9KKg
f:default	hHENM:
f:dei	<D7^Ka
f:dein	8ZKA6a
f:deine	:F?JJh
f:deinen	hD?JJ<
f:dejar	BHWaW7
f:deje	Va6EVB
f:del	cI@I8Y
f:delay	TI=J4g
f:delen	WG?HTM
f:delinquent	pHMNN2
f:deliver	IV+L?o
f:delivery	QF3KJ[
f:delle	2<L:Uj
f:dello	WC9ITV
f:delà	bD]R67
f:dem	LGP?JX
f:demande	?=TSQN
f:demander	GHKF6a
f:demandé	G@@7Z^
f:demeure	MC>JF^
f:denken	7]@N<Y
f:dentro	;H;YVS
f:departamento	FMBGeC
f:departure	:E:KcF
f:deposit	/;@>Sk
f:deposito	ZBSI=I
f:depot	TH9Fb>
f:depui	QVLH<T
f:dernier	SIaCC?
f:derrama	Ra:I=@
f:des	;G@SgP
f:descrizione	ECAJIg
f:descuento	IJGIDc
f:desde	O3^S'O
f:desea	=N;aUQ
f:desk	MTjT29
f:despué	OSaaP0
f:detail	ZAdFM>
f:deux	[Lb6;B
f:deve	(X;QQ]
f:devengado	GM<NFl
f:devez	@FALaN
f:devi	;BZV:P
f:devolución	Q3cJFH
f:devuelto	BAIMLi
f:deze	A8R_RM
f:di	8VV1aQ
f:dica	HEXM?T
f:dice	L<aO<L
f:dicembre	8B_MEa
f:dicha	GHIMJd
f:dicht	GF7EX[
f:diciembre	h81H=L
f:didn't	AEBMAj
f:die	GNkI6H
f:dieci	FJ?G>l
f:diesem	a>ZCV>
f:dieser	TJ2Y>[
f:diffida	DHALCd
f:diga	:_WEa:
f:dikke	AB;CXU
f:dinner	<FVIb>
f:dios	VB=GA]
f:dir	FJTJ:_
f:dire	>XP[-R
f:dirección	BA[I@S
f:direct	9r(Q4[
f:direction	IKHEDa
f:diretto	Ib-ACR
f:discharg	aK;EHQ
f:discharge	IM?OFh
f:discount	:Y>H]S
f:disdetta	7LVKOR
f:display	=?lIF9
f:disregard	?N6MLn
f:distinti	SMb;F;
f:district	DIEI=e
f:dit	Ma*95_
f:dite	G]XL?I
f:diversion	GL:JMb
f:dix	YEOG<P
f:do	(OLVP_
f:doce	CJb^?3
f:doch	:[^>W6
f:dock	GNGNAd
f:doctor	ODnI7<
f:documento	cJGKDF
f:dodici	@GG]VD
f:doen	2PUA=[
f:does	G:fc2E
f:doesn't	P<DQD_
f:doet	[?_BU8
f:dog	=HdJ]=
f:dogs	6MGL_N
f:doing	@LWM[E
f:dollar	CU6MD[
f:domiciliación	UfB>H,
f:domiciliado	EkBHB6
f:domiciliation	:[YA?L
f:domicilio	FAQ^<J
f:domiciliër	?Z6U<X
f:don	]DSG^5
f:don't	GLjWO8
f:donc	H><C>p
f:donderdag	FLBI6k
f:done	J@ASaO
f:donne	THaJ<M
f:donné	BGgBH@
f:door	:]GV<R
f:dopo	N8ai<3
f:dos	?CZM]P
f:dose	6FCIT[
f:dossier	T9H?7a
f:dott	QD6I7k
f:dovuto	3a0Y7Y
f:down	5^aDLQ
f:dr	/D2C,~
f:draft	a[DNE=
f:drei	P;[aQ8
f:drie	4PZ7+a
f:drink	BKAHRa
f:drip	>LEMGg
f:driv	V<aG2D
f:drive	OFeEO?
f:driver	cD0FQP
f:droit	BRCKIc
f:drop	P?9EXX
f:due	_<@RMN
f:dues	UK<NB^
f:dura	8Z5A[V
f:duración	?ELI8k
f:durata	[B#<?q
f:durch	U>FLKP
f:during	;MGZA_
f:durée	>CUDQP
f:dus	39:=Za
f:duurt	]T:@JL
f:dwell	ILbKKC
f:dès	R<IU]@
f:débit	7eIIBB
f:débito	HWa>W8
f:défaut	cCZ_93
f:déjà	dLDC@B
f:délai	P;RZZ9
f:démarche	@@@JIi
f:départ	DYYE;P
f:día	C>QTQT
f:días	+FRTTR
f:dû	69WIHk
f:dürfen	@KFKHf
f:e	V:PLXG
f:each	cFR9a?
f:earlier	5GwF8;
f:early	697_T]
f:easter	9RiD/O
f:easy	HMUDd;
f:eat	?EbJ0H
f:een	?XIa1Y
f:eens	BT<:[Z
f:eerder	<@b;CQ
f:eerste	_>OR-J
f:efectivo	U@;LB^
f:efecto	ZJ>_BA
f:eft	]F?KEK
f:eigen	:USHXN
f:eight	8]SJ[A
f:ein	OE^]5C
f:eind	JMFNBf
f:einddatum	FH=G8p
f:einde	ZD7G4a
f:eindigt	aD<GZH
f:eine	X9e1.J
f:einem	CELE@a
f:einen	Z7JKCN
f:einer	T?T>SN
f:einfach	;D[bZ6
f:eingegangen	_E8L9S
f:einmal	L@aXCE
f:eintritt	IJ<MEj
f:electricity	YD[J?F
f:eleven	=K[A5]
f:elke	PYUI[=
f:ella	9BXFMX
f:elle	ENDW1c
f:else	=LOUSQ
f:eltern	@D5EbL
f:email	%RCQQb
f:emergency	<NDN[N
f:employee	EL7MIi
f:employer	>ILJFa
f:employment	@M^H@P
f:empty	6KlLP>
f:en	M^]>S;
f:enclos	H=[N2[
f:encore	EGHJ@d
f:end	EORA4_
f:ende	9AG_NQ
f:ended	;IZ[W>
f:endet	1m:4DV
f:ending	:aNVRH
f:ends	];B:gB
f:energia	?I7MBp
f:energy	NHBEQa
f:energía	MMDNMa
f:enero	0D0<5y
f:enfant	MG3YWK
f:engineer	-=NDTR
f:enjoy	AHFae;
f:enough	XbWI;5
f:enroll	]@7JDe
f:enrolment	eF=JAB
f:ensuite	M;~=9"
f:enter	9MJL?m
f:entfällt	b>QF7[
f:entiende	@HT^AD
f:entonc	39j=1P
f:entra	9DGIGj
f:entre	5>_CGT
f:entrega	:G[@7W
f:entri	LIbG_2
f:entry	1ETHUV
f:entrée	@N9IDh
f:envelope	MH:GP]
f:environ	fF>I>?
f:equipo	<BJ8Qa
f:eras	EKnH95
f:erhalten	6KNEMi
f:erledigt	:K@GaH
f:erop	VAJb9A
f:erste	aCLE;P
f:ervoor	?EIG@^
f:erwachsene	?TSJ9]
f:es	FUO"SW
f:esa	Ac_XK7
f:escrito	<aND<W
f:ese	;*pHO<
f:esos	3Z3>_X
f:essere	4UHCm>
f:esta	=FZHBX
f:este	PaBc/A
f:estimado	QDKE@Y
f:está	aZC=6L
f:et	]KQS5J
f:eur	[6K;BS
f:euro	LAPV=V
f:even	N)WVCR
f:ever	DKAGQa
f:every	X<S8f>
f:everybody	SW5FIO
f:everyone	6^TEOT
f:everyth	]H?AOV
f:exam	cI2KU@
f:examen	MIaE<J
f:examination	]H@F3O
f:example	C=OE2]
f:exchange	5I]J?W
f:excl	KMhM@C
f:exigible	;NIMNj
f:expect	5DCKHl
f:expir	JN9CeP
f:expiration	@IRKE[
f:expire	JaXI7G
f:expiry	6GOHCj
f:explain	ANGKDg
f:extend	9G_=8N
f:extra	RQWD8Q
f:extract	E[=KQU
f:f	O;F@bF
f:fa	D@b=X>
f:factura	V3C>UV
f:factuur	JBOF;^
f:fahrt	XG>I:a
f:fail	hIRI<A
f:fair	DMSa:^
f:faire	2_I@@U
f:fait	d6]<W8
f:fall	_KE3^D
f:fallen	[H;DFb
f:fam	HJCNFc
f:famili	hH^EM/
f:familie	=H=LEk
f:family	3A=Ik=
f:fancy	Y?_LA@
f:far	SH:L@d
f:fare	9_@P=a
f:faschingsdienstag	HKAKJb
f:fase	IMJOJb
f:fast	;K[GPR
f:fattura	T-T88Y
f:fatture	RD=E_I
f:fault	CKOL>^
f:faut	BJYKa?
f:favor	e8/BcB
f:favore	>H?Z^C
f:febbraio	aDHC<J
f:febrero	P>VDES
f:februar	@GOd;L
f:fecha	PQO_3D
f:fee	PF:PTX
f:fees	Q>CPI]
f:feet	:K[H]@
f:feliz	?B>EaK
f:female	>MDNIe
f:fermo	]JZC@C
f:fermé	8IX=aF
f:fermée	HLDK?f
f:fest	HF5JDl
f:feste	>ZHKTP
f:fetch	?HYN@U
f:fibra	:]aK@A
f:fibre	=JCAZd
f:field	EHIL?c
f:figura	HKF@Fb
f:figure	NM;aCK
f:file	WUXAX:
f:fill	'DbB;h
f:fin	P@Q9,b
f:finale	M9?JCd
f:finance	b@WI:B
f:finca	V_@K]8
f:find	@CGISd
f:fine	_>@L7]
f:finger	Ca=MDT
f:finish	]@cF3>
f:fino	=B[MWK
f:firm	SMWL_<
f:firma	>aVJa;
f:first	]8e@R:
f:fissata	EX[MF<
f:fit	bL=I@M
f:five	LY]@a8
f:fix	_E6M8R
f:fixed	2Z2G9l
f:flat	ME2IkA
f:flight	_HNHY?
f:floor	<GKKZS
f:flower	?M?L:p
f:fois	]SK<VB
f:folk	ONC]?P
f:follow	m=UAM;
f:fond	XHHG8^
f:food	g==@V6
f:for	>MNaaG
f:force	VV7J9O
f:forfait	_DgJC7
f:forget	<M]EFK
f:form	:@T<U]
f:forma	<gGGCC
f:formule	CC>GUa
f:fort	@QaBEI
f:fortnight	>MVNAZ
f:forty	:MUJ5d
f:forward	:I?MDo
f:foto	QUH;WH
f:found	CCcH9J
f:fr	=RTP]D
f:frai	B/SEaR
f:frame	<IlDY3
f:frau	KF2G>n
f:free	A1MKHb
f:frei	@GaE4d
f:freitag	=DTFc=
f:fresh	5I[KFa
f:freundliche	UCZPT>
f:freundlichen	8a;O5^
f:fri	<E1FVa
f:friday	l@AC7H
f:fridge	?LBN>h
f:friend	<IaM?Q
f:frist	4<[IWK
f:front	JTcV0@
f:ft	SH?M=c
f:fuel	@H]L?R
f:full	0/NGUf
f:función	DF@IXR
f:further	X8>R4a
f:fällig	W>/F>a
f:fälligkeitstag	DKMLIc
f:fête	>]YJ8J
f:für	DV_WQ;
f:g	0DYG3[
f:gaan	?CcU7G
f:gaat	VYO2&V
f:galette	^F8[4N
f:game	TKXK4O
f:gap	JNlOM4
f:garage	aD7DFS
f:garanti	VT4T[R
f:garantie	K8G>1j
f:garantía	LTW7c>
f:garanzia	EG8E:g
f:garden	]Q:G@L
f:garder	?8bB9I
f:gas	Ga>TNH
f:gasto	D1aG]M
f:gate	XP[BS?
f:gave	?aBGEb
f:gb	;Sl@?@
f:ge	DFWY6Q
f:geachte	CI@LDj
f:geben	^9-FN^
f:gebruik	aIAD?[
f:gebühr	/>j<R<
f:geehrte	EH@JCh
f:geehrter	?I?KEh
f:geen	:YYNLH
f:gefragt	CG@J?i
f:gegen	YC@GD^
f:gehen	KK8WAe
f:geht	fFL-T@
f:gekündigt	DBb7CK
f:geld	L<,@Z[
f:geldt	aP]S94
f:general	5HW<A_
f:gent	]F7>XG
f:gentile	'S8<Ss
f:genügt	AB[XV@
f:gern	GDeADJ
f:gesamt	ALDNKe
f:gesamtbetrag	r76LA0
f:geschlossen	QL4X2]
f:gesloten	WXTa8:
f:gesperrt	@KDC7f
f:get	BG_B7Z
f:gets	GBTDh?
f:gett	IKXI?V
f:gewohnt	CF>MBj
f:gewoon	<AdW7F
f:giada	JLCM?g
f:gibt	aDFEXD
f:gift	2CUH:[
f:gilt	=B;b.a
f:giorno	/4hA2W
f:giovedì	4ZTD6a
f:give	,Xc@6V
f:given	KDbY1?
f:giving	9[IIZI
f:già	L<a9_<
f:glas	[HdLX0
f:gli	Q=B[MO
f:glov	CMDKdA
f:go	aLV1<F
f:god	;JHKFi
f:goed	=W5D<c
f:goes	X0NQTF
f:going	J=d?NG
f:gold	?ZA^BL
f:gone	5_O^CJ
f:got	VEaGT@
f:graag	:ZbH3E
f:grab	9@a=7T
f:grace	f9JGB:
f:gracia	i?FG+M
f:grant	NFHE.i
f:grati	(2XU^K
f:gratuita	]J9Fl4
f:gratuite	GKRFc>
f:gratuitement	IW=G[H
f:gratuito	7DXJ:a
f:grazie	l1.@MO
f:green	e=Ba,N
f:groet	GSR^3O
f:groeten	4<IX,j
f:gros	HG)^3k
f:ground	;L[L<[
f:group	?M?KS_
f:grund	WKNG6e
f:grupo	G?OC]G
f:gruß	Y?Q<XB
f:grüsse	VF[P:E
f:grüße	,RTGaA
f:grüßen	7_:N<a
f:gst	GM>N:o
f:gto	=E>MBl
f:guarante	HZ_HN8
f:guarantee	7DKG<j
f:guard	ZL?JFP
f:guardamo	CIBCbE
f:guest	:c9Ha@
f:gut	<GS?Oa
f:gute	[EAW3T
f:guten	?D7G;n
f:générale	cKCKEA
f:gültig	CDaD:I
f:ha	YY>B2^
f:haar	HKBKd?
f:haben	?@EL-l
f:haber	GC_=l/
f:hace	VBDc<B
f:hacer	Fa>93a
f:hacerlo	aIL@^6
f:had	0V-A__
f:haga	^L^F??
f:hai	EcXKB?
f:hairdresser	aMEJDH
f:half	KGK@dI
f:hall	UB*@[Q
f:halle	Ga<JES
f:hallo	7F/I:v
f:hand	[:d<DC
f:happen	DQcE;H
f:happy	%MSYBc
f:hard	nG4Y:7
f:hartelijke	1Bd_/<
f:has	KaOQ@O
f:hast	;V;H<j
f:hasta	2SRCXS
f:hat	^C"MYZ
f:haus	?GSG9d
f:hausrat	>aFMIP
f:haven't	aE.EU]
f:having	BJFMHd
f:hay	K:>_PQ
f:he	[@RCX@
f:he'll	4D>IRg
f:he's	6I[H;a
f:head	XJOJ3a
f:health	L6QDLX
f:hear	EQEac>
f:heat	HB2Haa
f:hebben	=A8F[W
f:hebt	+[SRaF
f:heeft	T3-:-t
f:heer	?E4H;s
f:held	GSi=T:
f:hele	WE7Y4X
f:helft	?aFMGO
f:hello	GD^D4K
f:hem	0Ab6a?
f:hemo	3UK9WX
f:her	LBQ=aK
f:herau	GKGJDa
f:here	S<O<RP
f:herr	a?L@.Q
f:herzlich	7D:@[^
f:herzliche	4<P?cD
f:het	TNN8Ea
f:heur	aE:E?S
f:heure	XH7Bh4
f:heute	EJW=>a
f:hi	09+;k=
f:hier	ALYC=X
f:hieronder	=L^I-^
f:hiervoor	a?aID>
f:hij	:YZ^J<
f:hill	XMCH=Z
f:him	YG9Eo5
f:hinter	@GaDRJ
f:hire	3HVGVS
f:ho	Q=VE[C
f:hochachtungsvoll	UJ@FVO
f:hoeft	8T7.7p
f:hola	@F4G9t
f:hold	TTJ>KP
f:holiday	>c>@MY
f:home	K7E9^R
f:hon	hGWGL3
f:honorair	?W>I>_
f:hoogachtend	@DaBQK
f:hope	:L[]=]
f:hora	"]A4m5
f:horen	EJ[U8G
f:hors	EIBNNd
f:houden	-[Ua0M
f:hour	CIGCFc
f:hous	;JZMBU
f:house	NRID.a
f:how	6b6GMU
f:hoy	DI:IFi
f:hr	-ZYH<a
f:hrs	8H6KAw
f:hs	>GOYDW
f:hu	[H<J;U
f:hurry	bMCMJ@
f:hut	DKDKaF
f:huur	O@MAUU
f:huurder	JFTK^<
f:hängt	=ISIA]
f:höhe	BGEJ=j
f:hören	HXM^D:
f:i'd	ZETF>I
f:i'll	MF5CSh
f:i'm	4EZZ>e
f:i've	MEZEc;
f:iban	Zf?B:-
f:ich	LKS4*^
f:id	>ZU>WE
f:identification	>LhKL=
f:iemand	@KZ?TQ
f:if	nSUNN+
f:igiene	EY:aBQ
f:igual	7S[==P
f:ihn	CC]:NG
f:ihre	RT?D:a
f:ihrem	=W=K?h
f:ihren	cCY9<G
f:ihrer	1WYE7W
f:ii	MZ>NKN
f:ik	V>@VIQ
f:il	GKGQaJ
f:ils	UKXL_=
f:im	;QZJGO
f:immer	>DVC:d
f:importe	*;FW@j
f:importo	YJ?D0a
f:in	QTXI^8
f:incasso	4k*?;P
f:incl	UI@KFa
f:includ	QajDJ5
f:incluido	@IY_FA
f:income	UH3F7h
f:increase	;EAMLj
f:indeterminato	HL@KKc
f:info	ScN@9.
f:information	.=(E/~
f:ingreso	[-aE9E
f:innerhalb	P@2@Ra
f:innert	JZ>Ea=
f:inscription	KLBMaC
f:inside	EMaKBB
f:inspect	DJU@<a
f:inspection	bIUJHF
f:inspector	<KeH;F
f:installation	AFCF=f
f:installment	iIKML=
f:instalment	_4:EAR
f:instead	;Hb<3a
f:instruction	2DNJ?e
f:insurance	1WgE[@
f:insurer	>DaJ?O
f:intende	^?R>9K
f:interdit	DOKOLa
f:interes	a?dE=7
f:interest	n9VU)4
f:internet	P<WFWH
f:into	*<[[4Y
f:intérêt	G@cY?;
f:invece	<RDZYI
f:invito	LKEOKa
f:iron	<IBNGk
f:iscritto	KB[a/C
f:isn't	b=1=CS
f:issu	SBKE/]
f:issue	5Fa[6P
f:ist	EHPeTA
f:it	<J^L>Y
f:it'll	g@SKB;
f:it's	TI_aD<
f:item	@SJESW
f:its	.YGU2k
f:itself	Z6NC0V
f:iva	ALl7T=
f:j	^;YE8G
f:j'ai	FLLNJa
f:ja	?@f=/F
f:jaar	IHBZ=a
f:jab	FOIOMa
f:jahr	?FZV<M
f:jahre	GBMA2e
f:jahren	9DBaMS
f:jan	E[:G;]
f:january	ICWH>Z
f:je	WSWF:M
f:jean	PJFH?a
f:jeden	IG^De:
f:jeder	fFB?P;
f:jetzt	[<S61R
f:jeweil	;aR=CR
f:jij	?BAL>n
f:join	7IAF9l
f:joint	eRVGB8
f:jour	FC9POa
f:journalier	MOCONa
f:jullie	W@N?a@
f:junta	a9?D5W
f:jusqu'à	9JDe>B
f:just	GWgKL<
f:k	LMWC=T
f:kaart	C:YI>V
f:kaffee	KOKOb?
f:kalender	BKINJe
f:kan	bGIUDM
f:kann	P;V=<U
f:kannst	>HDLMf
f:kantoor	DZP[U:
f:karte	7PoX29
f:kassenzeichen	ZE<K?O
f:katja	EKGNk6
f:kaution	MEaM<K
f:keep	>NsKJ<
f:keer	S?SGHV
f:kein	c+X?Y?
f:keine	FQTV<R
f:kenmerk	?G>L:t
f:kept	<C_Ca8
f:ketel	QIHMDa
f:kettle	8JWK6^
f:key	fGEH?N
f:kg	,8jAMF
f:kids	?LLM=e
f:kindly	<VT[cB
f:kit	_X8I2I
f:kitchen	ZEbGI>
f:kl	DHAM:n
f:klaar	6_3VUL
f:klant	>^:HCW
f:klantnummer	<F9I9v
f:klein	MB;H]M
f:km	/8U>k>
f:know	W6SPLK
f:koffie	?EcDEO
f:kom	dK>KD@
f:komen	QYbAW2
f:kommen	:D3i[?
f:kommt	ONaCLD
f:komt	W>@CbH
f:konto	UU-B3W
f:kost	ZD-KbG
f:kosten	[9N=9P
f:kostet	.ME?7n
f:kr	u(%7%1
f:krijgt	2SPURN
f:ksh	eCKI7E
f:kunnen	eFY@C:
f:kunt	B6QQVP
f:kus	BJ<DaI
f:kwh	UAXE-M
f:können	IPX8ZF
f:küche	[9:F2R
f:kündbar	EGYC_@
f:kündigen	hJY83;
f:kündigung	6aKS-Y
f:kündigungsfrist	FHo;F1
f:kč	_<:>3H
f:l	PU.C0e
f:l'abbonamento	=>a:UG
f:l'année	>L<e3]
f:l'avance	a@MA[D
f:l'importo	:cCLKG
f:l'occasione	<b6=[P
f:l'ordre	bJGJa:
f:laat	><Zc/I
f:laatste	FZFA-Z
f:labor	XH;KAU
f:labour	>D_H=O
f:lads	YIDL=N
f:lag	CKGNHc
f:lamb	aKROAE
f:lamp	D_AJ>V
f:landlord	AFZB3Z
f:lane	S@7ISY
f:lang	aW>>JI
f:laps	dDHBQ;
f:large	AH>GXa
f:las	3^]Ck1
f:last	a<HOb;
f:lastschrift	+qAKEG
f:late	[0"T_H
f:laten	8VZF]G
f:later	NKib:8
f:latest	)E4Jaa
f:laufende	@U9HDd
f:laufzeit	DDI@8g
f:laufzeitende	MObILA
f:lavoro	i?ELF<
f:lead	fOLMN<
f:leaflet	ONAJ>a
f:leak	;L[NGR
f:lease	O?QE6W
f:least	DRMJ@Y
f:leav	C=E@Ob
f:lectura	DIFKBe
f:left	GLEF?d
f:legal	LKAIDa
f:legen	9Fac8=
f:lei	@CdGIO
f:leider	^Bm754
f:leistung	HJBJGa
f:lens	AHFIEe
f:les	_?3QMQ
f:less	1;cG>Y
f:let	4G]J^M
f:letter	P89:Xd
f:lettura	HLGKBc
f:letzte	X?JH:T
f:letzter	9YDI6a
f:level	=K?N@m
f:li	?F;JQd
f:library	<J:DSj
f:libre	>Ja8SL
f:libro	.@ZTQW
f:licence	fA@:NM
f:lid	<PIX:X
f:liebe	.=ISSW
f:lieber	>T9Y:_
f:lief	@I>IKf
f:lieferung	:F7D5r
f:liegt	cFI=GQ
f:lieu	WC@C5b
f:liever	aaC;V?
f:lift	XT.D,a
f:light	5G6a;i
f:ligne	P=W:IS
f:lim	DICKEe
f:limit	ZH4Z>a
f:line	M71AHm
f:lisbon	9C5KdF
f:list	TV[=LF
f:lista	aJ[@[<
f:listino	fKaKF3
f:little	CJ6L^Q
f:live	8CYJ:_
f:llega	TB;J8g
f:lo	RX^6X=
f:loan	5?RFeC
f:local	XH=I[?
f:location	:D?8Yc
f:lock	?HaCYB
f:locker	;>^X:T
f:lodg	dFQJ8I
f:loft	JOHO?d
f:london	:D<Lj9
f:long	?IVBFZ
f:longer	T7^SIE
f:look	2SaM>U
f:loopt	&[ARPU
f:lordo	>DaHFO
f:los	TDXdP9
f:lose	DJQLk4
f:lost	M@SUEN
f:lot	GCRQc@
f:lower	aCNHb3
f:loyer	AHpA;7
f:ltd	CHaJCM
f:luca	EHOJ;g
f:luego	RFWg4,
f:lugar	fFYGA6
f:lui	WDF?[G
f:lun	FMAKGf
f:lunch	0DIAhZ
f:lundi	>K@AaJ
f:lune	Q=4F9h
f:läuft	<I@_0]
f:lì	aNDJ6[
f:límite	GKGMJe
f:línea	MIT[:H
f:m	AEZB:]
f:ma	Q8U6]D
f:maak	BDNLdA
f:maand	<R]^:B
f:maanden	>SiJ0B
f:maar	_AT@KH
f:maart	VKSJ>X
f:machen	E]UFX@
f:machine	:FHKDi
f:madame	%;(?F}
f:made	K4R@=a
f:mahnkosten	6IEDFo
f:mahnung	=A;I@o
f:mail	NTa@=F
f:main	MHG>>j
f:maintain	_cAMG3
f:maintenant	OC@CcA
f:mairie	]HcIA<
f:maken	X_;AOB
f:maker	HMBJKb
f:making	@KcLBC
f:mal	l;M=:8
f:male	>IBHEg
f:man	>J6YU_
f:manage	^E>MFO
f:management	K^?NJM
f:manager	<NcK8R
f:mancanza	XKT_<8
f:mandat	N[,A7V
f:mando	?B;^CV
f:mantenimiento	?ChHCK
f:many	0IiJZM
f:march	7FcHUE
f:marcu	NI3I?g
f:mardi	@YXKCK
f:mark	R[3KUM
f:mart	;HANEm
f:martedì	XA^C9F
f:marzo	a;c7P>
f:mat	Q<DIG^
f:match	@EUI<a
f:materia	JLCOGg
f:material	EMIOMa
f:maternity	?L^LHI
f:matrícula	XK3B>b
f:matter	TM;IWR
f:maturity	SDaFS@
f:maureen	DI^BV@
f:may	W<WFJK
f:mdm	FJFMBa
f:me	Z8L-HY
f:mean	ZHeTW/
f:mededel	lG@@F8
f:mediante	AD?I]S
f:medical	<=j;*_
f:medico	EGLH=a
f:mee	<5aNv&
f:meer	NX[68Q
f:meet	U=BGHY
f:mehr	1<ZLCZ
f:meilleur	E@=GDj
f:melden	BEE@U^
f:member	a@P]I@
f:membership	-=BeVM
f:memorial	bCHLBG
f:meneer	;C3IAt
f:meno	[WE@AP
f:mensile	1:nIFW
f:mensual	=Daaa2
f:mensualité	?OAXDY
f:mention	?Fc[@>
f:merci	Y%<7N^
f:mercoledì	BCBX8d
f:mercredi	FK]J;K
f:mes	]LZ0GE
f:mese	R>a[C>
f:mesi	R+6b>a
f:message	J_>GBN
f:met	"gH@MZ
f:method	%yJI:8
f:metton	HIJOLd
f:metà	=F9a>T
f:mevrouw	=B0H<w
f:mi	fR7(FY
f:mid	7MHNIj
f:midnight	RE.I+u
f:miete	Q;1<]R
f:mietzin	KLbKCA
f:migliori	?K<FdC
f:mijn	a>R?5U
f:mile	2?^HKL
f:mileage	BKHOKe
f:milk	aK@E5V
f:min	P>TI=T
f:mind	_SHE?I
f:mindesten	@GOJcD
f:mine	>L>L5n
f:minut	@AACaP
f:minute	ANJN3n
f:mir	NKa@EH
f:mise	bR9@?G
f:miss	bSaLX3
f:misschien	JNFJ=f
f:mit	S[T94P
f:mitbringen	?G4K_L
f:mitteilung	??GNKj
f:mme	W>-EKd
f:modalità	gV5HD.
f:mode	3o@W<?
f:modem	8F8MKr
f:moet	Y9Z=PJ
f:moeten	_HTLL@
f:mogen	<EV>^C
f:moin	a7NBa=
f:moira	EN@NcE
f:mois	HQfV.C
f:moitié	TG9Y<Z
f:moment	CCQU7Z
f:momento	BDeGCD
f:mon	OS1=]Q
f:monat	WDeI5>
f:monate	8DNXCY
f:monatlich	CGP7F]
f:monday	GB<G7j
f:money	AR?OZZ
f:monitor	JOIOKa
f:monsieur	4Z;=Ee
f:montant	U74=6i
f:month	]VMM7J
f:month's	HM?La[
f:monthly	9MZD;X
f:more	JOQ:=W
f:morn	SH<DLZ
f:morning	eLAKF@
f:most	5JdJ5L
f:mot	aF[I6E
f:motivo	0KGC=o
f:motor	BETK@a
f:move	1AaGHW
f:moved	SY4ENY
f:mr	H;9@Ar
f:mrs	bA)B%a
f:ms	4G6IPo
f:much	/[9JFe
f:multa	YG5GAa
f:muss	8WM>]F
f:must	>JbM^>
f:mutuelle	CA;JGm
f:muy	C9X<OT
f:mwst	7]MD9T
f:my	C?e9@U
f:más	6bPTQE
f:mí	f9QEGD
f:móvil	AHRMaD
f:möchten	>Hl?8@
f:möglich	^VaR22
f:müssen	PUDW<U
f:n	@0c3>U
f:n'a	8KYR8X
f:n'avez	BRLA=X
f:n'est	RO:FJ]
f:na	0b8bEQ
f:naar	]_O7M=
f:nach	1LCRAn
f:nachtvissen	GAbMKD
f:nada	"jTT%O
f:nadie	39ZDJa
f:name	JK=J^V
f:named	@H8J>q
f:namen	ZH>GA[
f:navidad	Z@=H7a
f:nd	WW?I:L
f:ne	GUW@NM
f:near	8NNNDj
f:necesita	4?b9QI
f:need	6=SPJa
f:needn't	1P5KFo
f:neem	FLELi;
f:neige	VK7KFf
f:neighbour	?CPJ>d
f:neither	nI<L9@
f:nel	PTIX6S
f:nella	_C<a2F
f:nessun	=DNH]S
f:nessuno	<G@@Nc
f:net	:J2KGx
f:netto	VFPG<P
f:neu	[X[?4A
f:neuen	1TJi0E
f:neuer	?AfHAG
f:never	H@LH=a
f:new	;GXWBX
f:ni	CTvI4+
f:nicht	O^VK:D
f:niemand	XAI<_<
f:niente	*3P4%v
f:nieuw	96a5RZ
f:night	X<NPXD
f:niks	N?VHYI
f:nil	:2PJAk
f:nine	DR@F>b
f:ninguna	<AMCDe
f:ningún	JHIJDa
f:no	GMUT7W
f:nobody	NFbH=L
f:noch	LNSQ*]
f:nodig	3ZOERO
f:nog	G6UaIM
f:noi	PVR9NL
f:noleggio	@F9HY[
f:non	D=^GGW
f:none	4A-IkS
f:noon	J=eC;K
f:nor	fJ;K9L
f:normal	I?GF=i
f:normalidad	KLALHd
f:nos	M.S]HM
f:nota	79.E1z
f:note	HXDX2V
f:noth	"ISY?l
f:notre	@cLGa6
f:nous	9SUDWN
f:nouveau	=DkS96
f:nouvell	:XHcO<
f:nouvelle	<=eGCF
f:november	[CVC>J
f:novembre	0<>J_^
f:now	8UaAA[
f:nr	P>"DNd
f:nu	e?CD<Q
f:nuestra	@BLU=[
f:nuestro	QP7F9a
f:nueva	J5/Jae
f:nuevo	VSB6aP
f:nulla	(SWP4f
f:number	eFYA=A
f:numero	<DO?ZT
f:nummer	KJaCZ@
f:numéro	HD^a:C
f:nuovo	<CDC1p
f:nur	KFHT?]
f:nuts	DMHGbE
f:nächste	M8<a-b
f:o	eL@F-Q
f:objection	]O_MN;
f:objet	?G7J;v
f:obligatoire	;EgB^5
f:october	JM?JZW
f:oder	b@a_F)
f:off	MJbi%?
f:offen	O?R?9Z
f:offence	3HVIaS
f:office	DUP>RV
f:officer	@K;YRV
f:oficina	JGCP3c
f:oggetto	?C0I7~
f:ogni	7Rb@VC
f:ohne	j+TK3G
f:ok	]W4I:J
f:okafor	IMBNKc
f:oktober	JNbVL<
f:old	X>f>AC
f:oltre	:BOSXN
f:om	Q9F5_K
f:omschrijv	GLENHc
f:once	^0Qdd(
f:onderhoud	OU:I@V
f:onderwerp	HI=KCl
f:one's	_FZJF>
f:ones	?HjK=@
f:online	Y3rBP/
f:only	a7)LN^
f:ons	^U?DUJ
f:ontvangen	D3SEcM
f:onze	3?Ra=R
f:ook	W/eL*H
f:op	A8W:WY
f:open	L7BCYX
f:openstaand	5D<K]Q
f:opnieuw	@[;?@a
f:opzeggen	McP55H
f:opzegt	D?JXA[
f:opzegtermijn	<Vp9:5
f:or	hDW=X9
f:orario	Q;NB_D
f:order	ChEN,Q
f:ordinaria	7Z9F>f
f:ordinary	TI=LAV
f:ore	PT8O+g
f:original	XD;KAT
f:other	S>JY-Y
f:otherwise	kEcZN"
f:otra	LSeM2<
f:otro	=KIfBK
f:ou	uF?WN(
f:oude	CB7@eG
f:our	?ATMH^
f:outside	SE3I<g
f:outstand	6U<J?p
f:ouvert	7K7=Cl
f:ouverture	?F;LcX
f:over	8YZXNE
f:overdue	bMKNJ@
f:overleaf	Q:;G<h
f:owe	E:9Z;q
f:owed	E6GBOd
f:owing	-8MI@y
f:own	)VaYS>
f:owner	JBSD>V
f:p	M1Y:CO
f:padre	6A6M8t
f:paga	GXH;6_
f:pagada	79;GBl
f:pagado	0@aD?b
f:pagamento	ElP:K)
f:pagar	[-,B=f
f:pagare	W@4E;i
f:pagarle	<X4I@b
f:pagato	ROO=GM
f:page	U=QDQJ
f:pago	JfB9:G
f:pagopa	jF=LL=
f:pague	aY?JFB
f:paid	P<BEBf
f:paiement	aWP@T4
f:panel	9]MLHP
f:paper	L6_?RF
f:papier	DKMHCa
f:par	C=^Y[B
f:para	KYaQJ@
f:paragraph	8NMPNi
f:parc	JLDL;g
f:parcela	I^Z7AI
f:parent	4BFEaW
f:park	-GNOKe
f:part	a<TMIF
f:parte	,a_@UG
f:particular	AD=CX[
f:partir	UBgMR:
f:partner	CFVGaA
f:party	gLNIa.
f:pas	CJK=S[
f:pasa	b:I9e:
f:pasar	V<9DVZ
f:pasaremo	;YZHFJ
f:paso	5E:KaW
f:pass	?DIANc
f:passa	Z>]J:<
f:passer	@[GMFV
f:passport	_=TFW?
f:passt	;TGF_J
f:passé	Q7T^R;
f:past	9a^A]6
f:patience	9LYG;_
f:patient	/p-?JA
f:patiënt	:b>K>H
f:payable	VVOI,N
f:payer	:W5=Ta
f:payez	OB?HBb
f:paying	UXDB6R
f:payment	IR?HUY
f:payroll	.Z5IYf
f:pays	2HU_XB
f:payé	G>VH@Y
f:pedir	6HQF6d
f:penalty	EA<UDe
f:pendant	SB??/j
f:pendiente	F26=Bn
f:penney	7LGMNu
f:penningmeester	jHCFX2
f:pensez	;ETBAa
f:pension	@J6IXa
f:pensioner	WL<M8b
f:people	B?RON[
f:per	MD[c;D
f:period	YRa]+?
f:periode	A<NDBb
f:periodo	E^>@=Z
f:permanent	ALGN=k
f:permission	dN>N8R
f:permit	GGJ?XY
f:person	K:=EL_
f:personal	PJQA2a
f:personen	AJ7L_T
f:período	;HZV?P
f:pete	0^AJ>f
f:petersen	GM@LIa
f:petit	;I;G:q
f:peux	MG?IEa
f:phone	C3TQUX
f:photo	^4g>Y/
f:piano	[>N7aD
f:pick	3FKa8]
f:pickup	=JMJYT
f:pide	@CAJYR
f:pierde	3YWW>O
f:pin	6EJH;n
f:piscina	c@KF?G
f:piso	]>:I^E
f:pièc	:FK:X]
f:più	RaC/@Z
f:plaat	GFQJc?
f:plac	TBeCk(
f:placa	;QO@[H
f:place	@5k/ML
f:plan	bWS:L=
f:plann	IGCHEm
f:planung	GLEJaB
f:platz	RUY?V<
f:play	MFQK@[
f:plaza	e<E:UI
f:plazo	O@IBPZ
f:plenty	@MBN?h
f:plot	TH5U]E
f:pls	n@7K:C
f:plus	=EgQ7M
f:pm	2HCFUZ
f:po	;MEM]Q
f:podrá	YI]D=D
f:poi	XRcLC:
f:point	ODfH6F
f:poli	K7P[5Q
f:policy	h4F;IK
f:polizza	YO>>RR
f:pool	iA?I6L
f:pop	8IpI@8
f:popcorn	?JZJAS
f:porque	;UJGDZ
f:port	>IWE>_
f:porto	AM:JMf
f:pos	^54E9L
f:posizione	DC?NAl
f:possible	NIYIa4
f:posso	gJAHD@
f:post	G6TIAa
f:posto	W>=O^K
f:posé	bT:G_5
f:pot	2KEOLo
f:pound	FKJK>e
f:pouvez	@8BCbN
f:pp	<IGG]R
f:preavviso	8Bb?3U
f:precio	7aV:3Z
f:prefer	dG@LLH
f:prei	=@mC<>
f:premie	0KpR&7
f:premio	H@e?8I
f:premium	OA]@<I
f:première	Y[:ZC=
f:prepayment	[L;K;Z
f:present	R@?EH_
f:presente	9O89Qn
f:presidente	@?a@WA
f:pressure	AETK<Y
f:presto	ZJZA8J
f:presupuesto	>9;KWd
f:prevail	:K]MMJ
f:previa	CARJ5[
f:previou	bEBJAM
f:previsto	=B[GZK
f:prezzo	6Ad^.<
f:pric	4?I;Kl
f:prij	27Y^ME
f:prima	7+X1Da
f:prime	Y=NIFP
f:primer	P7^D=N
f:principal	UBIV>R
f:print	->;bZ[
f:printemp	;FcACR
f:pris	IHDJGc
f:private	@G<DYb
f:prix	5D]a-A
f:prize	WL<Lf8
f:pro	CFLH=[
f:prochain	LO=d/P
f:prochaine	d?M;EN
f:product	?E?JBk
f:profilo	FIPa9J
f:program	BAdEHC
f:promi	TJ>_:O
f:promise	4I7B>r
f:proof	MHND1a
f:proper	M<;L<f
f:propriétaire	?JBEcI
f:prosegue	?E:_?a
f:prossimo	T@V6;T
f:protea	@]FNHJ
f:protection	6FMLCe
f:provision	aC4@3S
f:préavi	>BmUA:
f:préférez	]XCLJ7
f:prélevé	@[ZJKC
f:prélevée	M@TXHL
f:prélèvement	;d6QLV
f:présence	HJJMcA
f:présent	GG@L[L
f:présente	8H@CgG
f:présenter	GKbJD@
f:prévenez	CU2Hl;
f:prórroga	FFUB>V
f:próxima	uC8D<1
f:próximo	/+Q>8k
f:public	[?^5<D
f:pued	JRbHGC
f:puede	NMQJl5
f:puesto	0Ia;ZA
f:pump	6G3F?t
f:puoi	ZZ9DAL
f:purchas	>J;MIm
f:purchase	9[2G>g
f:purple	XKYM:L
f:purtroppo	[KMG^5
f:put	A>YRXH
f:può	iFM9X8
f:période	2^U^4?
f:póliza	Q8KI?c
f:pünktlich	e9?HDB
f:qr	f98D7E
f:qty	[J:K?Z
f:quale	]J@FY@
f:qualora	HFcI?D
f:quand	@KCFU^
f:quando	>K9BJl
f:quarter	]<1X/V
f:quatre	aBY?3D
f:quay	JOHN=e
f:que	GZQ4YI
f:queda	JOHf)N
f:quedamo	?GJEXR
f:quedará	ZEJ@^9
f:quella	dLDUQ3
f:quello	EF3DZ[
f:questa	CG;Z5h
f:question	2aRWj<
f:questionnaire	HOEO.s
f:qui	aNJQ1K
f:quien	dGCXg+
f:quier	G]?LMM
f:quiere	E>]H9S
f:quiet	aFHH=P
f:quince	JIFIFb
f:quindi	C@Qb<Q
f:quinze	;JACBl
f:quota	/:6<3z
f:quote	HK@KFf
f:qué	BB3;ab
f:r	@aDEEa
f:ra	WB<I@W
f:rabi	IGJGbA
f:rail	IL>OMf
f:rain	DMA^;W
f:rappel	O?QAVQ
f:rappelon	aH^K[4
f:rata	Z_CCU;
f:rate	:B]?C^
f:raten	cJCJIG
f:rather	D^;@UV
f:ray	FLLOHb
f:re	1B2D:z
f:reach	.<RaB_
f:read	VSEPd:
f:real	=H?I.v
f:rear	@G_MLU
f:reason	TGJG0e
f:recargo	aK7;DL
f:recedere	IKgJE?
f:receipt	P>KEKV
f:receiv	H>4EYb
f:receive	4FMK<f
f:recepción	J>:]aJ
f:reception	I@PFWM
f:recesso	AaCG?T
f:rechnung	DKK2S[
f:rechnungsbetrag	<MIONf
f:rechtzeitig	YA^O=;
f:recibido	5@ZA9d
f:recibo	aaR<1B
f:recital	AMEMEi
f:recommend	=KDLJj
f:reconduction	1aE:>a
f:reconduit	@AO[<U
f:reconduite	EJU[9T
f:record	L;IW^K
f:recordamo	:d[M?7
f:recouvrement	aKJ@@I
f:recuerde	]VCJ@D
f:red	<La]@F
f:redevance	8?EN?e
f:reducción	IHDLFa
f:reed	:KCLKj
f:ref	M?4G7b
f:reference	n;LG8>
f:referencia	TIFM>W
f:referr	fFDLHA
f:refresher	FMgLA;
f:refund	@@Q[KQ
f:regard	XUB;NK
f:register	3EAE3z
f:registration	EJdJZ:
f:regular	6][LJH
f:rehearsal	[H@I-_
f:rejeté	EGJNNc
f:reken	aW>97S
f:rekenen	?E:SaG
f:rekent	D>gB2@
f:releas	;HRE<Z
f:release	[M:MEL
f:relevé	HaJLMB
f:remain	S@5^]D
f:remboursé	9AJS>d
f:remettre	dH?Kg1
f:reminder	?HUF?a
f:remit	U[;MHI
f:remplacement	GKBL:l
f:rendez	YCaD^+
f:renew	9>aH^G
f:renewal	8baQI>
f:renouveler	FDcMDG
f:renouvelle	CB@FY]
f:renouvellement	AAS]@H
f:renovación	6XPCAS
f:renovado	KHaNJD
f:renta	CIO[<S
f:rental	@L9L]a
f:renueva	:bZDA=
f:reopen	;NJLPd
f:repa	INGOLb
f:repair	ND9J8h
f:repart	@[_ZA5
f:reparti	9ZGe>9
f:repartira	AMJDc:
f:repay	9LDLGi
f:repayment	UHTKa9
f:replac	?^_DM=
f:replacement	5FOI5j
f:reply	?a?]8c
f:report	>ABCaQ
f:reprend	WG=FE_
f:request	?S?@Xa
f:requir	6QUDaV
f:reserve	CLKOKf
f:responsabile	NMGM<i
f:rest	Y'I@]F
f:resta	R<:Z:^
f:restant	@NCVaE
f:reste	(ROSFa
f:rester	=XFb<I
f:restmüll	EK?NGi
f:result	9F9DcS
f:retail	9M;JAm
f:retira	BI[Xa5
f:retour	A@GJ9p
f:retro	aFBDBK
f:return	AS3ATa
f:review	s;^C4/
f:reçu	bG6I>O
f:ricevuta	_>aF+@
f:ricevuto	AA>ICc
f:ridotto	IK<L9m
f:rien	/UaI%V
f:right	a:4CN^
f:rijdt	MHdLG=
f:ring	MYG>NQ
f:rinnova	=>pF<@
f:rinnovo	/Ld7+P
f:risico	:TQHAX
f:risposta	>@;Aa]
f:rita	OB@F:]
f:road	MCRG?X
f:rogamo	b6ENb:
f:roll	>Wg]->
f:roma	3:4C_M
f:ron	>JBL?i
f:rond	6XVHbB
f:roof	5H3IMs
f:room	N=TDQM
f:rope	IOCNId
f:rota	CK5FPh
f:round	RBcR'G
f:route	7HUR?_
f:router	;@ALGi
f:row	?J@GPU
f:rt	:MHOMj
f:rue	?K;^?]
f:rule	7>X[?[
f:run	L@VGIT
f:runs	bMOKKG
f:règlement	QgGC;/
f:réception	[A6@B]
f:régler	W?:GCa
f:réglé	M"jGDD
f:réglée	:NWNKb
f:réponse	VGN;?]
f:résiliation	>;U<A^
f:résilié	gG;B<A
f:rückseite	aQQHF<
f:s	::UROU
f:s'arrête	BDRTa9
f:sa	ZFNF8Q
f:sabato	;G7GXZ
f:safe	@QNI;c
f:safety	TKbM9H
f:sagen	>HMW_<
f:said	[?<HHM
f:saison	9GU^6M
f:salario	GN>NKf
f:salary	9KVMF[
f:saldo	FQE=J[
f:sale	=GZ2Df
f:salle	XB6HVM
f:saludo	TR%,WT
f:saluti	CE]P^:
f:saluto	:;:^OU
f:salvo	=;_@VH
f:samedi	?GAKaI
f:samen	@@CJ;m
f:samstag	R[3Z6O
f:san	BL9L:n
f:sanitaria	JEaGd5
f:sans	RG]Hc5
f:sarà	<aRRQF
f:sat	%?H^Eh
f:saturday	4VU[/L
f:sauf	<?c@AP
f:save	K@QJ>Z
f:saving	8HOMYT
f:say	&Taa=H
f:says	X=WD8P
f:scade	I:3JgN
f:scadenza	QA3A3j
f:scan	CNCLaQ
f:schade	FH[G@I
f:schedul	DFELEd
f:schedule	KMWT>R
f:schicken	VRQ>IP
f:schlüssel	FJgI[6
f:schon	F[2aR>
f:school	c;U<JE
f:schriftelijk	KD6H?l
f:schriftlich	EFfDGG
f:schrijven	<^b:<>
f:sconto	C@?I1p
f:scritto	jCDJ@=
f:scuola	_EOH5H
f:scusiamo	;ISLKb
f:sdd	6bSJHK
f:se	WXZE9G
f:sea	DGPLCa
f:season	.HWSPQ
f:seat	[@[ZU:
f:sech	;CKWPT
f:second	c3:CTJ
f:seconda	V?=E?[
f:section	YJ@HNS
f:security	(aiC0;
f:sede	IHNH7d
f:see	4MWJNW
f:seed	>[TLEM
f:seen	8HBGlD
f:segreteria	CBoBZF
f:seguir	[[W95=
f:segundo	H@]>6U
f:seguro	A_NC=N
f:según	6D4Cab
f:sehr	>G9I?r
f:sei	JRH<eA
f:sein	^Xa=^*
f:seis	0QaW^3
f:seit	<?:=;v
f:selbst	NN>XYQ
f:semana	5=K?Qa
f:semestre	6G6IjG
f:sempre	@@EF^R
f:send	YN@:IW
f:senior	XEYH7T
f:sent	]WDZ&N
f:senza	;TdC]5
f:sepa	7z0C:>
f:separate	CGTL>^
f:separately	<Z^MHB
f:sept	;M>AaU
f:ser	A?aXX5
f:sera	dMEIFL
f:seront	a>U:AM
f:serv	MJcHHE
f:serve	6[F=_G
f:service	]VH;?N
f:servicio	TK<a9V
f:session	3JALOa
f:set	O0KHFb
f:settimane	=ASHUT
f:settl	SE2J@a
f:settle	PGQI7W
f:settlement	KG@LE_
f:seul	a?bD>:
f:seule	TI>_?I
f:señor	6F+J;~
f:señora	WGBW2_
f:sgd	DJ@NFe
f:shall	R@ZcH<
f:shar	9A@I8r
f:share	YF3ICU
f:she	8FVGeI
f:shed	@GdH;O
f:sheet	CJDK@h
f:shop	[6bD8?
f:shopp	:B]JE_
f:short	HE:CR[
f:shot	KFaJ>E
f:should	/=VB=j
f:show	I7_A)X
f:shown	AJGMIb
f:shut	DZRH1V
f:si	9La]IJ
f:siamo	AK?IZO
f:sich	TGYM&P
f:side	=EUJaB
f:sie	YRMB<U
f:siempre	"9]9OZ
f:sig	P=0D4i
f:sign	1DT?jO
f:signora	>B8J>n
f:sigue	18U39h
f:siguiente	ROUZ*G
f:sim	V?LJEZ
f:sin	S<bLGE
f:sincerely	4bDD[K
f:sind	/HKXTW
f:singapore	8ELJbA
f:single	4Fg>BN
f:sinon	d?NTL>
f:sister	;J[JTP
f:site	aGLHWD
f:sitt	ZbGNB9
f:six	5MZYOK
f:size	>MZZBG
f:skip	l;?J<@
f:skonto	aHGKCE
f:sleutel	UGMIi5
f:slip	eFWZ+F
f:slot	<E9Iaa
f:small	CK>M:j
f:smc	MM@NKe
f:sms	F?;Z7g
f:smt	CN;NMi
f:snow	=@9LYe
f:so	GPQ?>]
f:social	VE;IcC
f:society	7I]GVK
f:socio	C9LR5d
f:sofern	AFY>_2
f:soin	MIP:c>
f:soir	EJCNKe
f:sola	HS3:6k
f:sold	@KaJYF
f:solde	=?<GVj
f:solicitor	dMRLJ;
f:solidarity	;G<FTa
f:solito	>GSIA^
f:sollecito	=GCMEm
f:sollten	?HKHdA
f:solo	=VP5LX
f:some	NJbJNA
f:somebody	O?UQZ?
f:someone	EVT=VG
f:someth	2Fa@AZ
f:somewhere	8ZBMF^
f:somma	AH?MCi
f:somme	IIDKJa
f:son	29X/[[
f:sonntag	DK<KBi
f:sono	j55a1D
f:sonst	=>TaS<
f:sont	_O@_?B
f:soon	?AaR5W
f:sooner	UZMI9L
f:sorgen	Y?bJBK
f:sorry	'RPT6n
f:sort	j=SC*B
f:sostituzione	;HNGaH
f:souhaitez	FBCHQc
f:soup	=H@K7p
f:sous	ZVe<9:
f:spare	CJ5MbW
f:spend	6JJKRe
f:spesa	FL=OIi
f:spese	2=1Ha^
f:spielzeit	LLBNcC
f:sport	>J?FOd
f:spring	XF/GZI
f:später	BMQ_;>
f:spätesten	/<DDYY
f:sq	[K>MEY
f:sr	P@GB6d
f:sra	.WME4e
f:st	n6BC0N
f:staan	VATU<R
f:staat	[['0^C
f:staff	:KKJ<i
f:stage	BLCMcC
f:stair	CK<L4o
f:stall	MWEFj2
f:stamp	aG]E5=
f:stand	+[DBFf
f:standard	EKhI>@
f:start	A9EVQ_
f:state	<IYF@V
f:statement	<^EMHV
f:station	MIaK9Q
f:stationnement	@FaLEI
f:stato	bJ=I?K
f:statt	5R?@4l
f:statu	#;8G7~
f:stay	"CaF7d
f:std	?K>NIk
f:steht	MFR@i/
f:stellen	O;SA_I
f:stempel	@HfI<>
f:step	]M>JER
f:steuer	DM9MIh
f:still	IEm<H?
f:stilzwijgend	=YTCFL
f:stitch	nIFL99
f:stop	QdSS(B
f:stopp	CH3FCs
f:stoppen	UcLHW2
f:stopt	]HaJH<
f:stor	<DHJBl
f:storage	IN@NEd
f:store	4[8Kaa
f:storniert	:BaH8Z
f:strand	:J@L_N
f:street	9C/D=x
f:strom	aFcI3<
f:stroom	YB5<6m
f:studio	?U:I@f
f:su	=kN5RF
f:sua	Ga"6Pa
f:subs	LNIM@a
f:subscription	EB,eIT
f:succede	ADdFBB
f:sue	^EID[:
f:sufficient	Zh8LF5
f:suit	LD<KTZ
f:suivant	LDXX=I
f:suivante	BYYX?A
f:sul	OkI7.9
f:sulla	?BGV7a
f:sum	n@aH<3
f:summe	IBBJIf
f:summer	aBZR5F
f:summon	UO:N>_
f:sun	9B6DR[
f:sunday	^_JEY5
f:suo	9^.T,m
f:supply	UL@G=_
f:sur	B]@GD]
f:sure	VUCMa>
f:surgery	:GZKQN
f:sus	:D^Q>O
f:suspend	a_CND9
f:swap	5=GH7p
f:swimm	NL@H=f
f:switch	3aT_5?
f:system	HE@Z[O
f:sábado	<J8V=h
f:sé	aKDL?P
f:séance	]C>JBQ
f:séjour	aLKMLC
f:sì	<MeG4I
f:sí	/AT?9a
f:t	HSKK6^
f:t'embrasse	LLCNFb
f:ta	UQYa/@
f:table	3G<A^W
f:tablet	FMBNaC
f:tacitamente	aDGG>G
f:tacite	6U=BDk
f:tacitement	F@LCA^
f:tacito	:IWE?R
f:tag	;:Q5cN
f:tage	0SLEO_
f:tagen	JX5=RX
f:tags	5aIKe6
f:take	SF]eA=
f:taken	O@FVFZ
f:taking	8L[Z[>
f:talk	9GX@.Z
f:taller	_GaT3D
f:también	=V?AaI
f:tan	Da<MGV
f:tank	PHRK7Y
f:tanker	>K;K9k
f:tap	SG5GCa
f:taquilla	EL[?IN
f:tard	L<JQQV
f:tardar	0h5BBN
f:tarde	T?aS[2
f:tarief	?KaD;U
f:tarif	:Ai:8Q
f:tarifa	BF5QF^
f:tariff	JKmMa+
f:tarjeta	IXP6QN
f:tasa	8@e_C3
f:tassa	BH=]<V
f:taux	UV<MFS
f:tax	E7K;T_
f:taxe	X@M^Z<
f:te	5_Ga,V
f:tea	fCIBM>
f:teacher	IH6IaN
f:team	7=7>Lt
f:tear	-I?I=y
f:tegen	;AF:Pd
f:teilbetrag	S<=HAT
f:telefoon	FMEO0b
f:telephone	LGLH8[
f:telken	:[KF:W
f:tell	*_ZIGS
f:teléfono	TI[YF>
f:temp	@WXLFK
f:tempo	S><F=h
f:temporada	>F4eXD
f:ten	_VV7L?
f:tenancy	:K>XV]
f:tenant	GANH7^
f:tenemo	AH[^R6
f:tener	S_>Jh.
f:tenga	NQ]@DK
f:ter	1b@HZD
f:term	AY3DUe
f:terme	DE;E<n
f:termijn	WU1Y7L
f:termin	RBI@XO
f:termina	IUU>aA
f:terminal	MMDNIa
f:termine	FOZ?QL
f:terug	JWV9[?
f:tessera	G@^CQC
f:test	VMdEM8
f:tevoren	GVOE;V
f:text	0:7GZn
f:th	KEIV<Z
f:than	MHaVDH
f:thank	X=8IUS
f:that	REi_M/
f:that's	XHJ;HS
f:their	WVXBY:
f:them	RPqU@0
f:then	kHr^5"
f:there	<ICLRd
f:there'll	?J>LEk
f:thereafter	nGU@;)
f:therefore	?M7J@v
f:these	5JV=Ua
f:they	KMGe"X
f:they'll	UN]I=B
f:they're	KHR>WH
f:thing	=X1XYV
f:think	B5HBgM
f:thirty	?IY]OB
f:this	7DOQ>h
f:those	aBMF.K
f:three	^;>AC[
f:thu	>G9Ij=
f:thui	8?=HfC
f:ti	>RPV(Y
f:ticket	.<M8bR
f:tien	aWS:M9
f:tiene	=f@9]H
f:tienen	2a;Vi3
f:tijd	=<S>LY
f:till	FSFC%d
f:time	DO@QfF
f:timetable	INCNIb
f:timing	aKJNHC
f:tin	dL_H::
f:tip	9I;b9a
f:title	ZI<MCR
f:titre	R:-<;b
f:titular	DG>EGg
f:toch	6ZD94_
f:today	0ZMCQS
f:todo	T>+RTY
f:together	Ya/I;a
f:toi	BHBKGd
f:told	@GNIF]
f:toll	BN=N@o
f:tom	8A]I2T
f:ton	H?XC=X
f:too	aXZa'4
f:top	SS<F@a
f:torna	;GbX6A
f:torneo	AJCK7l
f:tot	,]CZLV
f:totaal	5FHLLo
f:totale	D@5KDo
f:touch	?J<MAk
f:tour	?HPIg;
f:tous	BF:B7q
f:tout	>)hRJF
f:toute	Z=VE7Q
f:towel	WL:LB^
f:town	XFRJ6R
f:traer	IL;Lr1
f:train	K<hA>D
f:transfer	]-/@'a
f:transferable	JLdMK;
f:transferencia	t,3AB@
f:travaux	]I9H;U
f:travel	4EdGFJ
f:tre	IA<AY^
f:treasurer	LF5DeD
f:treat	gH4C-a
f:treatment	INcNNA
f:tree	;FAK0{
f:trente	_LYJG>
f:treppenhau	GM>KFd
f:tres	WR%5U]
f:trial	HM;MYT
f:trimestre	J8T7)a
f:trip	aIdI<=
f:troi	[8O;]C
f:truck	MIAJ;c
f:try	UO.@>b
f:très	8UQX6X
f:trésor	fD>EE@
f:trésorier	;E<IGm
f:trésorière	aI>G?]
f:ttc	_9F>CO
f:tu	E@a==Z
f:tuesday	R>2F5g
f:tuition	9LKNJj
f:tun	La>@DZ
f:tuo	<D5Z-^
f:turno	:F3_/_
f:tussen	GF[K:Z
f:tutte	CLENFe
f:tutti	5FBa;a
f:tutto	=QWG<X
f:tv	WJ>I6c
f:twee	JQZ>a>
f:twelve	@K[JTF
f:twice	-JBKai
f:two	+A_@aP
f:type	BIhLK<
f:tyre	7JIJ=c
f:técnico	<K][W?
f:término	LL>MFh
f:título	9CDJaH
f:u	:MFU^O
f:uit	5UaQ%Q
f:uiterlijk	>UWB3a
f:ultimo	KF8HAg
f:um	.JYLUH
f:un	DQUUa7
f:una	RURH?M
f:unas	GFAKaM
f:unbestimmte	CPM_F?
f:und	NCHM:a
f:une	ZDTG];
f:unhappy	Y>CGCX
f:unica	ODZ@^>
f:unit	=?ZTKQ
f:unles	?=m=M>
f:uno	MaSCY=
f:unpaid	pW<E95
f:uns	c"Q+2U
f:unser	d;06[K
f:unsere	[G2WVD
f:unter	TG=K>^
f:unterricht	TGEa1W
f:unterschrieben	[G7KDa
f:until	XaA?MN
f:unverändert	@MBLGe
f:updat	5^YMJP
f:update	eCQH@<
f:upload	LKTNa8
f:ups	<K@LaJ
f:upto	RM?OM]
f:us	9[aJRI
f:usa	KMaL>H
f:use	a^5AVH
f:used	;;<R9u
f:usted	RLG3XS
f:usual	TDUJ=Q
f:uur	H.?0jD
f:uw	_W=IFK
f:v	K:WCUN
f:vacacion	D]9C7X
f:vaccination	@I[Ln0
f:vacuna	_IAK9T
f:valable	EGLKFe
f:vale	0?]Qf:
f:valid	S@>>Hf
f:valido	@I2AXb
f:valor	VBWF@L
f:valu	aNFL:X
f:value	^AZF8@
f:valuta	EEDKId
f:valve	NE2H:c
f:van	>LKKEc
f:vanaf	.ODe@V
f:vanno	REaIFC
f:vans	CM;[<c
f:vanzelf	B9c?CI
f:variable	BMiLC:
f:vas	B[XI=H
f:vast	8W]YT3
f:vaste	WBTX7G
f:vat	.7cC>K
f:vecchio	BL:CcI
f:vehicl	=NaNGG
f:vehicle	4[iA<=
f:vence	KATK;V
f:vencimiento	^EHD3R
f:venir	PC>D]I
f:ventanilla	b8ULKH
f:verband	@A_D;E
f:verbrauch	<J:R@n
f:verbruik	HM=MGj
f:verbruikt	KM9KHg
f:verde	UC;@aN
f:verder	ESQC>Q
f:verfällt	;=JNNf
f:verleng	B>RFEX
f:verlengd	MVZ@WA
f:verlengen	>GsDY.
f:verlof	=D^MFM
f:verloopt	AGAM>m
f:verlängern	>EaB_-
f:verlängert	ACTU3T
f:verlängerung	4CRZ9Y
f:vero	RX^?7J
f:versamento	c@JGDF
f:versare	9C?LAo
f:versato	]K5<]L
f:verschuldigd	@B?KHj
f:versement	a84X@F
f:verser	AG:E<l
f:versichert	IMaDGC
f:versicherung	UaQNL@
f:version	TD@F=c
f:versé	5<bVEI
f:vertrag	RAH[0V
f:vertragsende	@R9D<h
f:vervallen	7IHNDk
f:vervalt	7@VB:Z
f:verwacht	FG>I^L
f:verwarnungsgeld	IMDNEc
f:very	8DcVEQ
f:verzeker	ZC?@XR
f:verzekerd	CO9X?_
f:veuillez	L=SLOT
f:vez	MEhKF4
f:vi	:H5C=q
f:vielen	Q@EIRW
f:viene	>I4Y<j
f:vier	8F^98S
f:view	JYVK8V
f:vigente	>V8aOQ
f:virement	[)=ATZ
f:visa	J8aC:H
f:visit	98UDRa
f:visita	F8L=<j
f:vite	=VW@8X
f:voce	TFYK@N
f:void	;YZG>Z
f:voldaan	)XhEIU
f:voldoen	<@HMMl
f:volgende	>QaG?U
f:volta	La7G6]
f:vom	8J%WU^
f:von	<UJKD^
f:vooraf	_>PLCI
f:voortgezet	KLdII>
f:voorwaarden	@C=X=d
f:vor	ZIX7PF
f:vorauszahlungen	BZ?KFW
f:vorher	P?bQX7
f:vorstand	SKOD9a
f:vos	NaOM8S
f:vote	]KGNa9
f:votre	,fO7I]
f:vous	9TiHV>
f:vragen	=P=L@e
f:vriendelijke	C]BX:R
f:vrijdag	GL8Y8b
f:vuelta	;D>]<a
f:vuole	<fYE[)
f:véhicule	>J8DcN
f:vóór	8G93Wc
f:w	NJ]L@I
f:wage	aH<D=Q
f:wait	X;cF+K
f:waiv	QF;G>d
f:walk	7BXE]H
f:wall	aD9HDQ
f:want	?Re99W
f:war	<HZKDX
f:warden	GLiML7
f:warm	VI1ah2
f:warrant	fL:KFA
f:was	"MJC>~
f:wash	<JCK:o
f:wasser	@I^J^:
f:wat	QZD@SN
f:water	LE1I-|
f:way	KWYF5R
f:we	M>WTZF
f:we'd	9BT=Pb
f:we'll	FH@Y@g
f:we're	TS@?DW
f:we've	J?4BcW
f:wear	bHCDJP
f:website	p8Q;C<
f:wed	@D;K6u
f:week	8>ULF[
f:weekday	V_@M>H
f:weekend	P@W>4U
f:weekly	FL>NbF
f:weer	NZ@VUM
f:weg	HNp54<
f:wegen	EF8_DY
f:weil	>CNAaK
f:weiter	01ee,9
f:weitere	jG5U;V
f:weiteren	dRAAH<
f:weken	^?_=IE
f:wel	V?;S8]
f:welcome	>WQE1c
f:weld	RMFO?X
f:well	C2DDSf
f:wenn	SFM9UP
f:went	9K<[@i
f:wer	d8DMn(
f:werden	SS@6:a
f:were	AA=DSc
f:werkdagen	ZFaF<=
f:werkstatt	fDaC?1
f:wet	VIQE>S
f:weten	;RY<MO
f:what	WRTTS=
f:what's	[]=C<H
f:whatever	LDk<>?
f:whatsapp	d>TH?A
f:when	X5DFUR
f:whenever	<MBADh
f:where	0AGY7d
f:whether	LGSKb?
f:which	BQhUI@
f:while	GAdBEG
f:white	7KDCeI
f:who	a>MY*O
f:whole	REBeJG
f:whom	@I:MDj
f:whose	KJAKaJ
f:why	7ZTG;O
f:widerspruch	aF@CFH
f:wie	8MFLaS
f:wieder	H9]RWD
f:wij	OdE(>R
f:wil	_@e?83
f:will	a>P>GP
f:wilt	@5]CQL
f:window	0?5E5}
f:windscreen	KLfML7
f:winter	WHBU9X
f:wird	9FGCbV
f:wish	P=NYWG
f:withdraw	[@SHEI
f:withdrawal	<I>[^R
f:withdrawn	<NJOMh
f:within	C@UN:b
f:without	X:g9a8
f:wo	DJ:HaF
f:wochen	:5aRKR
f:wollen	TAYI;P
f:won't	H@W4CZ
f:word	YE2HXU
f:worden	F;a@aG
f:wordt	IHaE8Q
f:work	-MTJVa
f:worth	;IZH:V
f:would	KM_>ZA
f:writ	2]]EKL
f:write	]I:DST
f:written	5FLHZa
f:wrong	D?FF8f
f:wunsch	=GEG;c
f:wurde	:EN<5a
f:x	H@"EVd
f:xx	X?<BZQ
f:xxx	]B<JYD
f:y	RE<TWP
f:ya	_V>a>@
f:yard	^F8YUD
f:year	3OHaA[
f:year's	<CeACJ
f:yearly	HL@MIg
f:yes	JCgBb3
f:yo	=ACDaM
f:you	<NPGKc
f:you'd	,WdN[=
f:you'll	)6gR[C
f:you're	YCLc6E
f:you've	7<QW,]
f:yourself	U>ALYN
f:zaal	DH9[aD
f:zahlbar	X9[F9O
f:zahlen	.YL@8_
f:zahlung	M67C?b
f:ze	J@T>RM
f:zeit	3MB]XS
f:zelf	LW>>RO
f:zes	a?HT-Y
f:zet	aB8<[G
f:zetten	cHVA:D
f:ziekenfond	5D3K6y
f:zij	QCbN9I
f:zijn	>QCU_B
f:zin	CfTLE8
f:zinsen	?H^]>?
f:zit	P?GcS5
f:zo	7Ea>:_
f:zolang	HCHNHa
f:zondag	TLbJCD
f:zonder	]>]:^5
f:zone	;HkJ:;
f:zu	XeJIK<
f:zur	?WNHNU
f:zurück	[E3IAZ
f:zusätzlich	<L@]FX
f:zutritt	<Z@G:d
f:zuvor	FLV?DY
f:zwei	/@XA[M
f:zł	^<?B7G
f:{x}	IKAHIo
f:¤	RMPCBa
f:ª	LTXC8H
f:º	Ta3?*R
f:ça	:UKb1L
f:è	LLGU=W
f:échéance	NW=GPS
f:été	2BOCPZ
f:één	@SWC?V
f:última	TC9CZN
f:último	[5_E;I
f:über	OD8V;f
f:überweisen	Z^2<LD
f:überweisung	d2>G>H
f:übrigen	P[S]c,
ff:! !	SDY=b;
ff:# !	4?SD=k
ff:# #	e]3><S
ff:# %	^C]?<G
ff:# .	LPM?RT
ff:# :	LF4As@
ff:# a	6>HX;j
ff:# account	LD@FEb
ff:# al	RB_R5E
ff:# am	aB"Y[F
ff:# an	gA9EJN
ff:# and	FR?AgF
ff:# anni	ZI;H@W
ff:# appli	lMCNF=
ff:# auto	EE6MaF
ff:# años	5=C=Wa
ff:# b	[?VI@I
ff:# bis	AOeW/=
ff:# c	P?WC4W
ff:# cash	SL9NbB
ff:# cent	NDgHA=
ff:# clos	gI<LCL
ff:# cm	BICI9m
ff:# come	EM7h>H
ff:# cr	GKNOLa
ff:# d	aL>I@Q
ff:# dagen	9W[@GI
ff:# day	?J<M:q
ff:# days	/Tc_6I
ff:# de	Y]W^67
ff:# del	YQAD<Y
ff:# deposit	2G5LV]
ff:# di	>GBLaM
ff:# du	HZ6a?M
ff:# due	cIZK=?
ff:# días	2,XR_I
ff:# e	_/M=,R
ff:# each	dBCN9J
ff:# en	c@H?5J
ff:# eur	O6N:=a
ff:# f	XF;I]F
ff:# fee	dHVLC>
ff:# first	EG>MT^
ff:# for	H9JVaE
ff:# from	6D<J>q
ff:# gb	=Sn@@=
ff:# giorni	OaYS<?
ff:# go	aMEOMC
ff:# goes	HNENJa
ff:# gst	JNBN@h
ff:# h	QM=CQT
ff:# has	KK4IX^
ff:# heur	bF>KEG
ff:# hora	2a?C)a
ff:# hour	XDVIT=
ff:# hrs	8H6KAw
ff:# if	MJ2J=m
ff:# in	'=Oa%a
ff:# instead	EMh>D<
ff:# is	WCOEb?
ff:# iva	>?VG[F
ff:# jaar	G<-9Ss
ff:# jahre	NIHF8c
ff:# jour	5TKQYN
ff:# k	?H6LEq
ff:# katja	EKGNk6
ff:# kg	,9gBNJ
ff:# kl	IIENHb
ff:# km	19OBl>
ff:# kr	l2';);
ff:# ksh	eJ@MI?
ff:# kwh	EH"I9~
ff:# kč	_<:>3H
ff:# l	TAEI6Y
ff:# left	8J:CDq
ff:# m	Q>_C"Z
ff:# maanden	A@[B9Q
ff:# mese	Z1IT-N
ff:# mesi	C5;d/j
ff:# mile	<FRKLU
ff:# minut	;G;K[Q
ff:# mois	<=G_?a
ff:# monate	9JDa4_
ff:# month	,aQ7OY
ff:# more	fA_ME7
ff:# must	gJAZ:E
ff:# nd	WW?I:L
ff:# night	@E7AW[
ff:# no	>>WG?S
ff:# noch	FK@NGk
ff:# nr	EK<LVT
ff:# of	a@FF9S
ff:# oltre	EL>JQ[
ff:# on	aVKVY9
ff:# op	Z1GNLL
ff:# open	QI:K^J
ff:# or	6=IG1i
ff:# over	=LAIHj
ff:# p	E:X>NM
ff:# paid	*I_KSP
ff:# parte	?X=MCa
ff:# people	MOMODa
ff:# per	N=pL7<
ff:# plus	8IhABG
ff:# pm	2HCFUZ
ff:# r	5EYKAV
ff:# rate	BKFOLe
ff:# receiv	9I6L^b
ff:# si	BV?[YD
ff:# smc	MNANKd
ff:# so	VKYK<I
ff:# st	g9OJE@
ff:# std	?K>NIk
ff:# steht	GLEJaB
ff:# t	>G6J@t
ff:# tage	0SNF6g
ff:# tagen	JX5=RX
ff:# te	7Z7HD]
ff:# th	KEIV<Z
ff:# the	TJeK[.
ff:# this	<LMKUd
ff:# to	S9V@<Q
ff:# total	CKAL=k
ff:# u	5>MBWT
ff:# uhr	EQTBa@
ff:# und	?Q@JXQ
ff:# uur	I.A2kB
ff:# van	@C6Z9g
ff:# vat	8BjII7
ff:# visit	;F]MIL
ff:# we	KLBNDa
ff:# week	5IWKUR
ff:# which	?aDa8L
ff:# will	/Y7JQe
ff:# with	8DQK9g
ff:# wochen	DJjC?:
ff:# work	;GRIEd
ff:# x	@B2HMi
ff:# xxx	=NIOLg
ff:# y	2=^[*O
ff:# year	AMO=OX
ff:# zł	^<?B7G
ff:# {x}	h[^DZ%
ff:# ¤	aVL@8R
ff:# ª	NVWE;E
ff:# º	T]=A-M
ff:# à	;I?FXa
ff:% #	2>FC6m
ff:% .	IPa75N
ff:% and	ZLbMG:
ff:% by	hONON8
ff:% of	eGTL?=
ff:% off	pCGK59
ff:% p	iGBMK:
ff:% per	cJ9JJG
ff:% skonto	aHGKCE
ff:% ¤	:K4MLs
ff:. #	P?WG>W
ff:. .	?BBL@h
ff:. gracia	a@<GAQ
ff:. van	BM>MHj
ff:. ¤	A@a]+Q
ff:: #	?QREeC
ff:: bis	KZ>KEX
ff:: de	<A*^,n
ff:: dr	FI>M=n
ff:: du	>B]KBO
ff:: el	Gd;V2Q
ff:: il	X]8BCC
ff:: ja	ALbK@A
ff:: la	Q?hDD?
ff:: le	>WW]B@
ff:: m	KICKAd
ff:: mise	GMGOMa
ff:: mme	DNINLa
ff:: mrs	@MHMHi
ff:: n	GKeEG?
ff:: nil	2BKNMo
ff:: no	Q:iG=@
ff:: non	B?dF[:
ff:: none	=H?MGl
ff:: on	JFGDAd
ff:: paid	aHBL<N
ff:: please	7LB?W[
ff:: r	AU@H?a
ff:: rose	7LGMNu
ff:: rs	<J]KGR
ff:: se	;V[KBI
ff:: see	aFCMAJ
ff:: t	AcFM>E
ff:: the	dDJE8E
ff:: un	FS[U>F
ff:: uw	8?UWA]
ff:: votre	EK;L[T
ff:: wenn	AJaYAE
ff:: yes	dK]MK;
ff:: you	UD9K_F
ff:: your	HK=MWX
ff:: {x}	WG4ME_
ff:: ¤	N8hGQ=
ff:; de	D>NF<e
ff:; it	@LRMJa
ff:; la	BDS;TT
ff:; no	aHRLI?
ff:; the	ZM:N_U
ff:a #	EUTS*W
ff:a .	a8aB6>
ff:a :	HK?L9m
ff:a bill	==^I:Z
ff:a c	:C>JFk
ff:a check	8ASHk1
ff:a copy	TXMH8P
ff:a day	&>RB[P
ff:a fee	VN_O]7
ff:a free	NL7I9j
ff:a full	D@[IUH
ff:a head	?MEM?i
ff:a la	Y/gFJ;
ff:a las	1daA^4
ff:a late	fIFNI@
ff:a look	ALgG<C
ff:a m	DIbKZ=
ff:a member	aIJ[1O
ff:a metà	=F9a>T
ff:a month	QOVV1J
ff:a más	/l3@AK
ff:a mí	g;:GHK
ff:a new	35x?E>
ff:a pagar	AAJNMe
ff:a partir	M2dVZ4
ff:a payment	HW6MZS
ff:a penalty	cKK[;1
ff:a prepayment	[L;K;Z
ff:a quarter	HDP@G_
ff:a questa	GI>L8n
ff:a second	cJ@MIY
ff:a ser	FLhF@:
ff:a su	,C[=SS
ff:a sunday	WbAKE7
ff:a suo	L]?JDK
ff:a table	>KDJaE
ff:a tempo	HL@KKc
ff:a thing	9=NJFi
ff:a time	QH<KVX
ff:a un	?JNCTY
ff:a versare	DICMEe
ff:a very	?K>[?a
ff:a wait	5KbG?O
ff:a warrant	fL:KFA
ff:a week	4B9H;v
ff:a year	4@Hd1V
ff:a {x}	8=:G?s
ff:a ¤	YTP[Y7
ff:a été	@I1IVf
ff:aan de	HP3>dF
ff:aan vast	:HGY[A
ff:aanslagnummer #	DKFMGa
ff:ab #	KW7FWM
ff:ab .	<>H]aS
ff:ab dem	OHaLAD
ff:ab {x}	5@S=Fb
ff:abgebucht .	<Z?JH^
ff:ablauf :	DIGM;j
ff:ablauf {x}	GJFM1q
ff:able to	aIXA6I
ff:ablesung der	EJBKFe
ff:abone dicha	GHJMLc
ff:abonnement #	JLENMa
ff:abono saldo	JLFILc
ff:about it	QY=LAS
ff:about the	0L>EGw
ff:about your	?MGHSX
ff:about {x}	8I7L>r
ff:about ¤	DJiLL9
ff:abre el	eJBKE@
ff:account #	WaEKD<
ff:account is	3E8MCu
ff:account no	?MJOOe
ff:account on	3UJI;e
ff:account the	KNDOJa
ff:add ¤	[]CKI@
ff:addebito diretto	Ib-ACR
ff:addebito in	<[WDCR
ff:addebito sdd	=ZWKJM
ff:added .	aOJNLB
ff:af op	?<6DPc
ff:after #	B]19G^
ff:after .	eBLFS:
ff:after due	eONNL<
ff:after easter	JVcHA6
ff:after that	W?^dM,
ff:after the	TECa6S
ff:after this	MLY[G?
ff:after {x}	[?HA4Z
ff:again .	TAaD,O
ff:again at	JNZN@N
ff:again before	>_eNF5
ff:again by	4?FMJo
ff:agréer madame	BH>UEa
ff:agréer monsieur	ULXD[=
ff:ahead .	9FSH<f
ff:al banco	7[Y[@8
ff:al día	2?H=aI
ff:al mes	GLgID6
ff:al mese	5Yf=8?
ff:al {x}	8OMQRV
ff:all .	aLWA[;
ff:all at	^H<D8Q
ff:all day	ELGI8j
ff:all paid	<MBM@i
ff:all the	UI1Y5[
ff:alle #	K:MDM[
ff:allo sportello	RXUKI?
ff:allowance ¤	AOKOOa
ff:allzeit gute	GKG?=g
ff:already paid	iJGNI?
ff:als u	ZAOF>P
ff:also bis	@GDJ=p
ff:altri #	DM:fN7
ff:altro anno	EFZW@F
ff:alway .	LLVG?R
ff:am #	EW;LBa
ff:am .	RI=][>
ff:am :	DMEL@l
ff:am on	ADHNFg
ff:amount due	X>LDSL
ff:amount paid	gMWOM?
ff:amount ¤	<<)H2r
ff:an #	HK?KHf
ff:an .	aNLa2M
ff:an account	a@^KD?
ff:an die	V?ST5P
ff:an extra	;G]NFP
ff:an hour	;J7K9r
ff:an offence	?M[La;
ff:anche a	RGKF?Y
ff:and #	Y?3Ck7
ff:and a	aENUX8
ff:and all	aL9MJY
ff:and bring	:KaL7X
ff:and cost	bN;FQI
ff:and get	<JAM@i
ff:and go	CLBFXa
ff:and i'll	RK=LJ^
ff:and includ	DL<M<k
ff:and is	VI9JWU
ff:and it	8HZD2a
ff:and it's	PHba>3
ff:and jab	FOIOMa
ff:and may	bFM_D9
ff:and mrs	IMHMJa
ff:and no	SE[@[<
ff:and noth	9J9JFq
ff:and pay	;FXI<a
ff:and return	VC6I8[
ff:and send	EIfNFG
ff:and the	[>IJCV
ff:and there's	@I>]<^
ff:and we'll	[QMX0N
ff:and will	/XRG4c
ff:and you	YAX6+X
ff:and you'd	?MUWBJ
ff:and your	B?[EZE
ff:and {x}	MX4I8c
ff:and ¤	fMBd>5
ff:anni .	IKe>;K
ff:anno .	7CSR[G
ff:annual #	rGNON-
ff:another #	C]aNN<
ff:another year	:M_R<C
ff:another ¤	iNNOO7
ff:ans .	>I<JT_
ff:ante .	=?a:YF
ff:ante de	b75F]E
ff:ante del	Y@=O[J
ff:anterior ¤	@HENMh
ff:antrag auf	KKcMEB
ff:any more	FL:KIj
ff:anyth .	C92IDx
ff:app .	?T?FWW
ff:app or	4ATLJk
ff:appli for	CN>OEg
ff:apply .	:K9_UZ
ff:apply for	II@F6d
ff:aprè .	KHIMKa
ff:aprè la	aacEF1
ff:aprè on	aF:B>Q
ff:are .	]C3D;l
ff:are clos	TMaCU6
ff:are free	4GNE5h
ff:are no	7HOHFg
ff:are not	_VJ@LD
ff:are request	SYRLX=
ff:are to	>MENaF
ff:around {x}	4IXKAa
ff:arriv {x}	DKCL@g
ff:art .	*3KWT[
ff:artikel #	;=9UaO
ff:as a	0H3ZU_
ff:as agre	BN=ONi
ff:as before	LN2MJo
ff:as it	>NAL_T
ff:as reference	hHHNI8
ff:as the	aBMW:E
ff:as usual	TH=L@[
ff:as we	AOjNA<
ff:as well	U@;K:i
ff:as you	TD<CMe
ff:ash wednesday	LOMOAb
ff:ask for	S@@CSS
ff:ask us	?];LGX
ff:asked for	AH:J[W
ff:asunto :	AE9J8u
ff:así que	[>]KEC
ff:at #	MR6NeD
ff:at a	O@MI@X
ff:at home	CI:LSZ
ff:at least	DRMJ@Y
ff:at no	^NZM@=
ff:at noon	;LcN?H
ff:at once	QH8G[P
ff:at present	?BYLCV
ff:at your	]CQD5L
ff:at {x}	aK;KFN
ff:at ¤	W@@ETU
ff:attach .	_A>LHH
ff:au delà	bD]R67
ff:au moin	HD[Je7
ff:au même	HLMZ?V
ff:au plus	M=K>Ha
ff:au tarif	MMiKK7
ff:au {x}	Ka=8:Y
ff:aucune démarche	@@@JIi
ff:auf #	8g[EV5
ff:auf dem	Y?UEHK
ff:auf den	KDLD9_
ff:auf unbestimmte	CPM_F?
ff:auf verlängerung	MObNI@
ff:aura lieu	_CUI<H
ff:aus .	:8H:4i
ff:auto renew	>C]G<M
ff:auto renewal	J^SIL?
ff:automatically .	ADeKJC
ff:automatico .	:aYKa<
ff:automatische incasso	7m6EGA
ff:autopay is	G?KON_
ff:avant le	>]:>^K
ff:avec le	a=[KG?
ff:aviso de	S]MZF6
ff:away .	^D[HT;
ff:año .	7AEg8L
ff:años .	4BO7_Q
ff:b #	QSMF;X
ff:b .	7?XR2S
ff:back .	V@b[/<
ff:back by	aZU>5J
ff:back for	<M[C3e
ff:back from	<LQK8a
ff:back in	FJXL:W
ff:back on	YJ8H;[
ff:back to	E=4BRi
ff:back with	YI]J:E
ff:back ¤	KN=NMe
ff:baja a	R@HCF[
ff:balance :	9E8NMp
ff:balance nil	:CGMDh
ff:balance of	jH<MDA
ff:balance on	8HMKaK
ff:balance ¤	MA5KDf
ff:banco el	A?GKLh
ff:bank .	d6[H=>
ff:bank account	KW8KC_
ff:bank holiday	BaFLb<
ff:bank transfer	Y?KKIO
ff:base #	AK;MFo
ff:basic #	:JINNi
ff:be #	l7:H?D
ff:be able	_JOA7R
ff:be at	YM?LBZ
ff:be back	NKWH/^
ff:be carri	FLUKa:
ff:be charg	LDZG@Q
ff:be collect	DXTL7W
ff:be credit	8L?ODo
ff:be given	7NgKBI
ff:be held	_L>M:L
ff:be in	ME8UbJ
ff:be issu	]L=NET
ff:be made	0>[LEf
ff:be off	CN@[9c
ff:be offer	YNaMA>
ff:be on	8J8GcK
ff:be paid	bASK_4
ff:be refund	BL?]9]
ff:be renew	@U_A[>
ff:be seen	;JNIaJ
ff:be sent	ZaCM<H
ff:be serv	TN@MTL
ff:be there	AG;JZP
ff:be used	CK>NEj
ff:be with	*FDN7}
ff:because of	AEDLGh
ff:because the	;M_^IA
ff:because you	<?[FGO
ff:bedrag :	DM;JaJ
ff:bedrag ¤	T>=C6[
ff:been paid	YN6NE]
ff:before .	W<>F6b
ff:before departure	;E>L^K
ff:before that	SIzJ<#
ff:before then	VDZ?0O
ff:before we	8EPK9g
ff:before {x}	CY=D:i
ff:begin on	JNaL<L
ff:begin {x}	oB7IGJ
ff:beginn {x}	UK?MIX
ff:behind .	Z^INL;
ff:behind the	NH;H[P
ff:bei der	VB7BHa
ff:bei uns	L<P:Ba
ff:bei zahlung	aJFNJK
ff:beitrag #	bC_C;8
ff:bellen .	i?QIJ:
ff:benefit ¤	DK=NJj
ff:bent u	Q<JFaD
ff:besoin de	CHQZ<]
ff:beste meneer	<E>LDm
ff:beste mevrouw	ILENIb
ff:besten dank	@MIOKc
ff:betaal je	AHVa@6
ff:betaalt u	I8<DXa
ff:betaalwijze automatische	7g@MMA
ff:betalen .	ZC;E5e
ff:betalen :	DDHNLe
ff:betalen ¤	EFINHf
ff:betrag #	6DAJIn
ff:betrag eur	qCHLJ1
ff:betreft :	@B4I<t
ff:beträgt #	ELa?UJ
ff:between #	5E7GhB
ff:between {x}	;^EMEV
ff:bezwaar maken	fEGI@J
ff:bien à	ID/@Ub
ff:bij .	cK>?;L
ff:bij de	]<I:^A
ff:bij ons	PA<IAf
ff:bill .	V26EMX
ff:bill for	HJ@LJh
ff:bill to	9a=IBU
ff:bill will	9K]OOU
ff:bill ¤	ka7HH6
ff:binnen de	GI@M_E
ff:bis :	MK9MMj
ff:bis dahin	kAJMA?
ff:bis zum	NQ8].[
ff:bis {x}	:SR8YQ
ff:bitte bis	S:8CT[
ff:bitte die	DW6IZM
ff:bitte nicht	=]:I@a
ff:bitte überweisen	eI9I@A
ff:blanket and	FOIOMa
ff:bleiben sie	@ISXDQ
ff:bleibt die	V_IJL>
ff:bloccato fino	EEdJ[>
ff:book .	=I=KaR
ff:book before	AM9L][
ff:book by	DJFN9s
ff:both time	>HINKc
ff:bought {x}	EKCNJe
ff:box #	1E6HDw
ff:brauchen nicht	5gULG>
ff:bring a	g[0Y<M
ff:bring glov	GMILd>
ff:bring it	9JWLAa
ff:bring the	7CC>Kf
ff:bring this	3BLD[O
ff:bring your	E8aEEU
ff:british gas	d]OJJ4
ff:brutto #	LLDMKa
ff:buchen wir	:B9AFo
ff:buiten .	:F;HUX
ff:bulletin qr	f@@IE>
ff:but the	@LVNa;
ff:by #	:AGJbL
ff:by a	SL]AX=
ff:by bank	bJMLJC
ff:by card	c6AM9R
ff:by cheque	aIWLDA
ff:by direct	S2:JHh
ff:by email	?MJNKc
ff:by friday	eM_MF4
ff:by giving	INbMLA
ff:by itself	;<HGAb
ff:by our	<KXMGa
ff:by phone	PAQF7Y
ff:by the	<RSDNY
ff:by then	vDa@A"
ff:by you	]B@N:]
ff:by {x}	GP6FOi
ff:c #	BcAG5W
ff:c .	B=[B;Z
ff:c c	Id=DHE
ff:c ¤	GO?OHg
ff:caduca :	FMDNFg
ff:call .	IGYL:U
ff:call to	SC-J^M
ff:call us	aWUDR<
ff:can be	2aa7PM
ff:can do	CEaI?Q
ff:can keep	8JANKi
ff:can leave	H=PM_G
ff:can pay	lFDN<=
ff:can take	aLED<]
ff:can you	V?<M8[
ff:can't be	5DWWd2
ff:can't come	;H<MbK
ff:can't do	XE[J;O
ff:can't make	>J8LLd
ff:can't manage	_F>MFM
ff:cancel .	?h;BW8
ff:cancel by	FZIHe6
ff:cancel with	MK@ILb
ff:cancell .	lF0@IB
ff:cancell on	8AFNKk
ff:canone #	?GZMFN
ff:card .	d6K?=O
ff:card :	c]FGF2
ff:card and	ND^F8J
ff:card ending	C:M[ZJ
ff:card on	6:WG:h
ff:card or	d@]K:6
ff:card you	<]:F:l
ff:cargará en	BG@HJh
ff:cargo abono	JLFILc
ff:carnevale :	ZKJLa:
ff:carri on	^;>7Ja
ff:carri over	:GMJZU
ff:carry on	CBa[<A
ff:carte le	HLNaF?
ff:cas de	AUNA3Y
ff:case .	ML>NKc
ff:cash .	aFF;TF
ff:cash in	LYYKJ<
ff:cash or	YH;JRT
ff:caso di	[[CD=E
ff:ce délai	K@Ta^5
ff:ce jour	HIC[@U
ff:cent .	>JRL@^
ff:certificate is	<KOJVR
ff:certify that	FK<JEe
ff:cette date	TAW[7>
ff:chang .	ELaMHG
ff:change .	X@FM?U
ff:change the	6MNNGh
ff:charg #	[M>MDM
ff:charg {x}	HMcNN?
ff:charg ¤	PHOK@X
ff:charge #	1aH=3X
ff:charge .	.:PAaX
ff:charge and	aDWa<>
ff:charge for	TI@MHa
ff:charge of	]JHL@O
ff:charge rise	eMOOO>
ff:charge you	BLMI@Z
ff:charge {x}	_K]NM<
ff:charge ¤	18GF:k
ff:che il	=FPEg<
ff:che lei	KJaFBE
ff:che si	DJQL2h
ff:check #	8HILHj
ff:check .	cGEG;J
ff:check in	@I>LbA
ff:check to	<FYK^I
ff:check up	IF=KaB
ff:chequ to	iIJMG6
ff:chf #	?NUQCT
ff:chi non	UUeHZ0
ff:choose a	LMmMM2
ff:chèque à	]IDJa;
ff:chère cliente	JJDMHa
ff:chère madame	FMINKb
ff:ci scusiamo	;ISLKb
ff:clas :	eE;KAD
ff:clear .	fI?L=O
ff:clear fund	;J=MVf
ff:cliente #	?a;KFL
ff:cliente :	<A^GCM
ff:clos #	<HBL8l
ff:clos balance	INCNKa
ff:clos for	QF>J8]
ff:clos on	RGBJi4
ff:clos {x}	l8[FP2
ff:code #	eHAL@>
ff:collect from	@>_CBN
ff:collect ¤	XJ?NLb
ff:come and	@IBEEf
ff:come back	8GXEYE
ff:come da	cCUJ=>
ff:come in	]MKMi1
ff:come off	TDQf;=
ff:come on	>LRK8e
ff:come out	KI4J:o
ff:come prima	?D9?9m
ff:come sempre	DC;IBl
ff:come to	TYAI5W
ff:como muy	@FfFGA
ff:compte .	=CNLHd
ff:comptez deux	HLHNLa
ff:con #	RQYU6H
ff:con el	Q:_DRH
ff:con i	UE8FdA
ff:con il	P>MGWO
ff:con la	BaYJS>
ff:con normalidad	KLALHd
ff:con nosotro	UL3[JX
ff:con tarjeta	DT.D:g
ff:con un	8D_@ZC
ff:concepto cargo	JLFILc
ff:concerne :	GLGNKd
ff:confirm that	FNAMLd
ff:consumo #	HL;MJl
ff:consumption #	INHOJc
ff:copy of	:aNLBT
ff:cordiale saluto	@AAZTN
ff:cordiali saluti	5?U]ZC
ff:cosa succede	ADdFBB
ff:cost .	B?XLGa
ff:cost noth	6J8_QV
ff:cost you	ZVOZE7
ff:cost ¤	FQ0QX^
ff:could you	bD>M>M
ff:cover ends	eLGOKB
ff:credit on	:N=LBj
ff:credit to	9L@OEm
ff:cross with	WI@FCU
ff:cuenta de	a+4I=]
ff:cuota #	l68A>J
ff:d #	IM<N>l
ff:d .	LH5I9d
ff:d'ici le	;G2IR]
ff:d'un an	BBcLGM
ff:da .	^LDJW@
ff:da noi	QVZC?F
ff:da pagare	ZC<KBa
ff:da solo	CEaI7Y
ff:daarna gaat	aHb?>/
ff:dagen .	FC=IYX
ff:dagteken .	aHGI@P
ff:dan ?	@>jG<8
ff:dan niet	>C_Ee/
ff:danach ist	DMS^C@
ff:danach verlängert	?EIZCP
ff:dank !	s13IE3
ff:dankend erhalten	?AEJAh
ff:dann #	UCY<AM
ff:dans les	8KELHh
ff:dans votre	=XVG@T
ff:das geld	VF<JB[
ff:das neue	HHNaIP
ff:dat kan	=J@N.h
ff:dat niet	[HJ@UR
ff:dat u	a;QSNB
ff:date .	SD]C]7
ff:date :	LD;FaN
ff:date for	7LCJWX
ff:date of	NICH8e
ff:date payable	DLNNNa
ff:date {x}	.:6FRx
ff:dated {x}	PK1IAm
ff:day .	BZI^_<
ff:day :	ULGG@Z
ff:day after	GJeH?E
ff:day and	EBVG4X
ff:day before	NMFNDc
ff:day for	RIQG:[
ff:day is	EKBNDh
ff:day of	DHJL=a
ff:day to	S?]JDG
ff:day weekend	bCHLBG
ff:day {x}	<EOG4d
ff:days .	AZW^4J
ff:days after	XJBY@T
ff:days and	9FTIYQ
ff:days before	>@LJ<a
ff:days beforehand	ITbCK@
ff:days notice	:Uba?>
ff:days of	OCNaJG
ff:days so	]L:HSa
ff:days written	?L?J]_
ff:days ¤	YD2M;c
ff:de #	Bb=ZKP
ff:de ahí	AJa[A:
ff:de anticipación	DGcJGF
ff:de app	d<[I(J
ff:de auto	I@[LDP
ff:de baja	L^D>7R
ff:de clas	_?9HCO
ff:de cobranza	_H9D8]
ff:de cuenta	iCCEB:
ff:de dagteken	aHGI@P
ff:de devolución	C:aKHQ
ff:de eerste	eCW?9?
ff:de enero	8E6@Bo
ff:de ese	NCST<N
ff:de garantía	Y]7FYB
ff:de huur	GENH@a
ff:de la	U8ITKT
ff:de lo	dI;Ca5
ff:de los	:D_@a=
ff:de no	ZFI>e6
ff:de nous	>aFI?U
ff:de nuevo	aEQE<H
ff:de pago	NcAC@F
ff:de plus	DI>VFd
ff:de printemp	=H[I[D
ff:de siempre	3AQG@^
ff:de su	Y;aD;H
ff:de usted	HILFi;
ff:de versement	aF@[CC
ff:de verser	?KFKFc
ff:de votre	=Y[L8N
ff:de vous	?ZUYa+
ff:de ¤	Z=h@B4
ff:dear mr	0<GD9k
ff:dear mrs	?I:JDn
ff:dear ms	EKCLHb
ff:dear parent	CLBKCj
ff:debe haber	MNINk5
ff:debit .	PCHMEa
ff:debit so	S<FKI[
ff:del #	aQVM6<
ff:del condominio	j>DJA7
ff:del {x}	KMK>D_
ff:delinquent after	nJMNO4
ff:delivery to	aOPOP@
ff:dem {x}	EAZJ8S
ff:demeure de	?HINKg
ff:den antrag	LMeNH>
ff:den betrag	F?T[AX
ff:den vertrag	gK=ECC
ff:den {x}	@IgKI@
ff:denken sie	8^FO=T
ff:departure .	;E>L^K
ff:deposit of	<J=M^L
ff:deposit ¤	6HNM;f
ff:depui le	WY>IBP
ff:der beitrag	Z>/BCZ
ff:der betrag	h>TJH5
ff:der rückseite	aSPKH?
ff:der unterricht	CJK]7U
ff:der vertrag	4EN^8P
ff:desde el	]<GX/N
ff:despué de	HYUYF<
ff:deux ans	GGCKFc
ff:deux mois	CZd=9<
ff:deux à	HLHNLa
ff:deve fare	@YE?<_
ff:devengado #	GM<NFl
ff:devolución #	E:aKHO
ff:deze brief	UFP:VK
ff:di #	X9=>La
ff:di non	;F9aYT
ff:di preavviso	@EpA9=
ff:di via	@G>F5m
ff:di {x}	:B=DYP
ff:di ¤	7HMB_J
ff:dice nada	A@cT?K
ff:dicha cantidad	GHIMJd
ff:did you	FJWNa@
ff:die #	B[=VHM
ff:die beträge	aJCLG@
ff:die dag	KGaIW7
ff:die erste	FHOE<a
ff:die planung	GLEJaB
ff:die rechnung	>>WJAa
ff:dieci anni	LMDIBg
ff:diez días	JJaLJE
ff:dikke kus	CL>G[N
ff:direct debit	;s,R4R
ff:direct deposit	DJENKd
ff:discount ¤	?G;MMm
ff:disdetta :	IJgEK?
ff:distinti saluti	SMb;F;
ff:dit bedrag	BGJNMe
ff:dix ans	SE<H=Z
ff:do .	X,JGCa
ff:do a	:=PKIf
ff:do anyth	7QADBi
ff:do it	YEfI=<
ff:do not	%KA:Pr
ff:do noth	;GeY<C
ff:do the	aHS]9=
ff:do {x}	4<6aHZ
ff:dodici mesi	@GG]VD
ff:doen .	>=<JJm
ff:doen ?	EFFLFb
ff:does not	4=a^5Y
ff:domiciliación bancaria	3hOIL7
ff:domiciliado en	7hNMJ9
ff:don't have	1]I@QW
ff:don't hear	KMWaK8
ff:don't need	6@@I8p
ff:don't want	aH5I]@
ff:donderdag {x}	FLBI6k
ff:done !	>NDJQ_
ff:done .	ZL;F^M
ff:door .	Q73ZNa
ff:dopo la	cH<ZZ5
ff:dos mese	;AGUYP
ff:dossier #	<?;KGn
ff:down .	=McNEG
ff:dr .	7FBG5t
ff:drei monate	HF_<CM
ff:drie maanden	8Va;7K
ff:drink .	DMGHbF
ff:driver :	aLKLDE
ff:driver will	AMBOId
ff:du code	L[@LJN
ff:du trésor	aLLLIB
ff:du {x}	SGKX8S
ff:due .	TE6h>A
ff:due :	AGIG@j
ff:due by	:JINJh
ff:due date	<BTI^Q
ff:due for	=K>M?p
ff:due giorni	DK8CXV
ff:due mesi	_@Z?5B
ff:due {x}	d:6DSD
ff:due ¤	_<PGRE
ff:duración #	KKEMHe
ff:dus niet	9A@IEm
ff:dès le	OCFV]@
ff:défaut de	^G_JK>
ff:délai il	<M7@j:
ff:démarche à	@@@JIi
ff:día .	>TW]5J
ff:día de	:A7I?q
ff:días .	<=^Y=J
ff:días ante	AAN<e>
ff:dû #	DILNMb
ff:e .	@EXMG_
ff:e ci	ELYK7T
ff:e il	WRX84L
ff:e la	[F<FaD
ff:e mail	?VSG/_
ff:e si	aI:EHL
ff:e transfer	BJBM<f
ff:each .	=MJOXN
ff:each month	m>K<AN
ff:each time	WDIL7^
ff:een jaar	SETa1F
ff:eens met	BXE>aN
ff:eigen risico	;UNIFW
ff:ein .	YDN@8W
ff:ein jahr	<@LR4^
ff:ein sepa	BW@LHX
ff:ein weiter	?AXaBD
ff:eind maart	JNGNDd
ff:einddatum {x}	IKDK?h
ff:eine monat	iGHGD9
ff:einen neuen	IGeHBE
ff:eingegangen .	ZK@OJZ
ff:el #	UPeFX1
ff:el ascensor	S_;J8U
ff:el contrato	VJM;8Z
ff:el día	aI6G;a
ff:el equipo	AGU;8^
ff:el importe	>C>aJb
ff:el nuevo	:GGK[Q
ff:el primer	^>KIDK
ff:el próximo	<@[IAW
ff:el recibo	@=QCC_
ff:eleven people	HNZE?Y
ff:en #	4aD:[U
ff:en cas	=^J?aB
ff:en casa	>D:Er/
ff:en cour	<aOcU1
ff:en cualquier	X@XKII
ff:en cuenta	9dXMJ?
ff:en dan	I6aC2Q
ff:en de	W:fH/A
ff:en demeure	MC>JF^
ff:en el	O1>QaV
ff:en la	JJL68b
ff:en las	8SFKE[
ff:en ligne	LEdI@A
ff:en met	S[/B5a
ff:en su	+eSD;L
ff:en tres	YE:>QW
ff:en un	TAP?bB
ff:en {x}	KJFNaC
ff:enclos .	RJ]Q>E
ff:end of	K:PD9_
ff:endet auf	8iAICA
ff:endet mit	=aAFHO
ff:ending #	<aUXT@
ff:ends on	aE0Dh=
ff:ends {x}	<APE?^
ff:energía #	MMDNMa
ff:engineer .	EK9KBj
ff:enough of	?YONKR
ff:entonc no	6AU?5h
ff:entro #	RXN[>F
ff:entro e	@HVKaD
ff:entro il	YMB=_G
ff:entro {x}	5NNAQ[
ff:er een	NGD^:T
ff:er nicht	CBV8RS
ff:erhalten .	<M?L@k
ff:erhalten sie	@W;JaL
ff:es de	:ZfI=;
ff:es el	7ZP=6]
ff:es ist	@=>JJi
ff:es liegt	Y]EMH9
ff:es nicht	?E<B:i
ff:es wird	IKGLh;
ff:esa fecha	AXaXL;
ff:ese día	H5dPK@
ff:est due	ZF7eC:
ff:est en	?K8^5f
ff:est reconduit	CEU_@@
ff:est à	7?;@Xa
ff:estimado sr	GM@NNa
ff:et la	ZDR:?R
ff:et le	bCbD:;
ff:et les	fJKA9J
ff:et on	@W9_ER
ff:et rien	AEN<Ad
ff:et sans	SJaHGC
ff:et vous	DY@a_:
ff:et à	CL9aIR
ff:eur #	o?@GT5
ff:euro #	QG=I@a
ff:euro .	Q:%c5a
ff:even if	<MGV4l
ff:excl .	KMhM@C
ff:exigible le	;NIMNj
ff:expir :	HL>JHe
ff:expir on	]J7KV[
ff:expir {x}	9U)IhI
ff:expiration date	ENENIf
ff:expiry date	?IEKFj
ff:expiry {x}	=JMKIc
ff:extend by	JOaBFH
ff:f .	UH7HLZ
ff:faire .	?W;GDZ
ff:fait à	HKfLE=
ff:fall away	;NbNMW
ff:fall due	aL=IJM
ff:fam .	HJCNFc
ff:famili who	dHYK>:
ff:fare nulla	AY=Y<U
ff:fase #	IMJOJb
ff:fecha concepto	JLFILc
ff:fecha de	Q;QC>U
ff:fee #	?HLMEc
ff:fee .	La5^7]
ff:fee :	HM;Mh?
ff:fee is	cK+U7T
ff:fee of	jBHIa8
ff:fee rs	aMOM_7
ff:fee ¤	)B]C*]
ff:fees .	[H>M_8
ff:fermé le	DNCFcC
ff:fibre #	BKHOLg
ff:file .	aJNMa<
ff:fill in	7IML1p
ff:fin de	AHQFDa
ff:final notice	CG9LBl
ff:fine .	?JI[<c
ff:fine of	aGNL?L
ff:fine ¤	9K=MCq
ff:finish {x}	?H_I@K
ff:fino a	R<SB7]
ff:fino al	7G[QaD
ff:first day	9LJKaL
ff:first of	bFaME9
ff:first on	aGONKH
ff:first one	cM^NI6
ff:first payment	>JdNHC
ff:first ¤	HMZA?W
ff:fissata per	EX[MF<
ff:five minut	GNPMd:
ff:five year	=HYJBR
ff:fixed rate	BH?KHi
ff:flat #	EICLGg
ff:for #	5NN^OO
ff:for .	dJ5LAT
ff:for :	9M[NEN
ff:for a	H6RgT=
ff:for another	5IW_FA
ff:for free	AL@LBg
ff:for it	0IGIRa
ff:for more	@K:HZW
ff:for noth	BJ_G@H
ff:for one	<IVJSP
ff:for payment	4KKNIm
ff:for renewal	BKAK>h
ff:for that	MIZH:M
ff:for the	:YU^e8
ff:for this	hGCJER
ff:for those	?LGNCh
ff:for three	EM6LDp
ff:for two	EJgKR;
ff:for up	DZBL?a
ff:for which	[KaMB;
ff:for you	U]@<WL
ff:for your	QBE@Eb
ff:for {x}	?F;JX^
ff:for ¤	N>mC9>
ff:forfait journalier	MOCONa
ff:form back	jNJN=>
ff:form to	SLBODa
ff:form you	5MDNDo
ff:forma de	=hIGJ3
ff:fr .	LZRW"Q
ff:fr {x}	.7V6e?
ff:frai de	?CROSW
ff:free entry	@JWLBX
ff:free for	;J6]Lb
ff:free of	M?R[PL
ff:fresh water	FNCNKg
ff:freundliche grüsse	VF[P:E
ff:freundlichen grüßen	:aAQ=V
ff:fri {x}	?F9GVW
ff:friday {x}	fGYH<<
ff:frist von	>ESBUQ
ff:from #	<JaH1R
ff:from :	HN<NIg
ff:from the	_:NC]?
ff:from then	/FKj2H
ff:from you	PAO[a<
ff:from your	;/UA7a
ff:from {x}	KTL9QT
ff:from ¤	,DQGWT
ff:front desk	JZbY53
ff:fund .	WCMH_8
ff:fund ¤	7L>NLl
ff:further notice	aLFLGI
ff:fällig .	aHBKDG
ff:fällig am	YG9LKU
ff:fällig {x}	4GHLIp
ff:fälligkeitstag :	DKMLIc
ff:für #	=EYQa?
ff:für das	@JSG=a
ff:für die	2TX=-T
ff:für ein	DGG@?d
ff:gaat niet	/35BCx
ff:garantía .	T^:JZA
ff:gas #	JIIMGc
ff:gas bill	d]OJJ4
ff:gasto de	C:aKHQ
ff:gate .	YKUJ[7
ff:gate on	KO@NHa
ff:geachte heer	GMGNIa
ff:geben sie	[A4J=f
ff:gebühr #	<E[FVC
ff:geehrte frau	FI@KCh
ff:geehrter herr	@J?KFi
ff:geen zin	CfTLE8
ff:gekündigt wird	IDX<ER
ff:geldig tot	BFKLHe
ff:gentile cliente	>^>MKN
ff:gentile signora	BC9JAk
ff:gesamtbetrag #	r76LA0
ff:geschlossen .	]RAaC9
ff:get a	_EZK>D
ff:get in	JN>OLg
ff:get it	NJU:QP
ff:get on	=FMMJf
ff:gibt es	AHKG>c
ff:giorni .	VQNU=N
ff:giorni dalla	BF<Z?a
ff:giorni di	EccFD5
ff:give it	7]_H<G
ff:give us	ELiKC=
ff:give you	HM:NGi
ff:given {x}	HMBMHe
ff:go .	=HXH@a
ff:go ahead	=MENMh
ff:go back	SGHI>X
ff:go on	W>YB7I
ff:go out	X>2GbD
ff:go to	JKMK?_
ff:go up	1_GMKV
ff:goes on	7?Xa.G
ff:goes to	^>W.OD
ff:goes up	JBKIFd
ff:good through	>HRKYK
ff:good until	QZaJF5
ff:grace .	_JGKM7
ff:gracia !	[32B<[
ff:gute fahrt	^I@J;W
ff:guten tag	@E:J?j
ff:gültig bis	DDbE;E
ff:h #	U44?QY
ff:h .	_]aMY(
ff:h et	GK5LVS
ff:h à	ZC=KCU
ff:haben wir	=D.Y8k
ff:hacer nada	4dEF;Q
ff:had enough	?YONKR
ff:had from	?M8N]O
ff:half of	IJ@N^L
ff:half off	GMHLEd
ff:half term	<CMI[R
ff:hand in	UMJN<W
ff:hand over	dMMK@@
ff:hartelijke groet	;F_Y5H
ff:has a	/E7G@u
ff:has been	FS>EHb
ff:hast du	;V;H<j
ff:hasta :	FU=MAf
ff:hasta el	<_>6aK
ff:hasta entonc	DEfH;A
ff:hasta las	KG5LaU
ff:hasta {x}	897]=j
ff:have a	E=UF1_
ff:have already	WM@OL]
ff:have been	UI3EaJ
ff:have it	1A]I[K
ff:have no	LKfMM<
ff:have not	iNOOO7
ff:have noth	4H[MHf
ff:have to	>^RHSM
ff:have until	<g5FHF
ff:have your	X>]I_9
ff:have ¤	AGBOKf
ff:he's coming	ELDMCc
ff:health form	PM?N9Z
ff:hear from	EEO]e+
ff:hear noth	aFEWW=
ff:hebt u	<akDB3
ff:help .	TLdL>?
ff:here by	CNEIaE
ff:herzliche grüße	4<P?cD
ff:het bedrag	FCGMEf
ff:het betalingskenmerk	aaF@97
ff:het niet	^YOG3K
ff:het nieuwe	FD;IX[
ff:heur #	_M@NME
ff:him a	]L8H<S
ff:hinter die	AGaEHL
ff:hoeft niet	0PF6.j
ff:hoeft ons	aCGIIM
ff:hold the	aH?NHF
ff:holiday the	9aLMJK
ff:home .	QD>MF]
ff:home and	NNTNg4
ff:home on	SN@NaI
ff:home {x}	YLGM=X
ff:hon .	hGWGL3
ff:houden .	;]Wa<2
ff:hour #	WF4LGf
ff:hour .	>MYN?]
ff:house .	RI^K@F
ff:how your	8b@ISF
ff:hrs ¤	CL9LHj
ff:i #	>FWHHQ
ff:i have	aJ;I0a
ff:i migliori	?K<FdC
ff:i'm afraid	:KZ_5N
ff:i'm sorry	BNPJEa
ff:id .	ZL;KZF
ff:if i	LJ>CZV
ff:if it	I7M>ZV
ff:if it's	XGUA6O
ff:if paid	lGYMG&
ff:if that	Oa2HJR
ff:if the	iCNCK;
ff:if this	gH5K:F
ff:if we	mAG]R1
ff:if you	REdOP>
ff:if you'd	;]OCRO
ff:if you're	RQL?MQ
ff:if your	FbHA5T
ff:ihr vertrag	DJ<@?h
ff:ihre zahlung	dGJNK?
ff:il #	UKFJ@a
ff:il canone	]G.[X?
ff:il comandante	JNDJHa
ff:il contratto	IREX8Z
ff:il est	A@PT:W
ff:il ne	JJcK^6
ff:il posto	_FCUY2
ff:il premio	?KQC<a
ff:il presente	EEFFDc
ff:il presidente	@AZ@WC
ff:il repartira	BN@Dd;
ff:il rinnovo	IHdI?D
ff:il sera	BIAYEa
ff:il sollecito	CKINIb
ff:il suo	FAA?3m
ff:il tuo	DK<a5T
ff:il vous	FQZJ<V
ff:il y	@T9K^N
ff:il {x}	QN*=mM
ff:im monat	?OaUH<
ff:importe #	=D>NJe
ff:importe :	FMDNKb
ff:importo #	fB9LKA
ff:importo ¤	4UOH<W
ff:in #	9@9E7w
ff:in .	A9@Rr=
ff:in a	GJ[=1[
ff:in advance	<KUaCM
ff:in and	@I]MGL
ff:in any	YDSM@P
ff:in arrear	b^=MG9
ff:in by	cDOKV7
ff:in casa	DC?If>
ff:in cash	aMZB7;
ff:in caso	_[BB;E
ff:in conto	MaBLK?
ff:in corso	DXLE<V
ff:in de	W4%]LM
ff:in den	aDTEd.
ff:in der	]E@N]>
ff:in die	SCXD:Q
ff:in een	NL?MSa
ff:in for	?HBb6a
ff:in force	VV7J9O
ff:in full	+=7STq
ff:in het	FDLJ=_
ff:in it	dIQH?5
ff:in mancanza	XKT_<8
ff:in march	<KhI_5
ff:in my	;K<L<n
ff:in october	JM?JZW
ff:in one	gF3GCA
ff:in open	@I>LbA
ff:in our	0CUI9b
ff:in segreteria	=DcHFV
ff:in solidarity	LK<GUU
ff:in the	AdW<EP
ff:in three	FJKOKa
ff:in two	3TSM?]
ff:in writ	6_OIYI
ff:incl .	UI@KFa
ff:includ .	:^aHT@
ff:includ {x}	DL=M=j
ff:ingreso en	a3CLKM
ff:innerhalb von	8C6FVd
ff:inspection due	LMCLLe
ff:installment ¤	fNOPO;
ff:instalment #	aCBLLD
ff:instalment {x}	J@IMM[
ff:instead .	?KXK<a
ff:instead of	LMeLN<
ff:insurance is	DFKLIb
ff:interest .	1JWaCZ
ff:interest at	NDaKJ>
ff:into issue	CMYaA?
ff:into your	<H@KHk
ff:invoice #	ILKNKa
ff:is #	]]9@RA
ff:is .	OX=OKX
ff:is a	5Y:Y3e
ff:is added	dHPHF?
ff:is an	JKYKa;
ff:is attach	2JAKKr
ff:is clos	<IBLU^
ff:is coming	AKHYaC
ff:is due	YI[YU8
ff:is een	=@_D9T
ff:is er	HI@GUQ
ff:is fine	gNH[58
ff:is for	5I3H=s
ff:is free	;KKITY
ff:is in	?L=NYa
ff:is left	AK[?aD
ff:is made	KH?KG_
ff:is need	EL5KBh
ff:is no	<@V@<[
ff:is not	3>aW/c
ff:is noth	8GHKYa
ff:is now	<GPKCh
ff:is off	UI[K[9
ff:is on	7>b7RU
ff:is op	[X6I<U
ff:is over	^JQ^B<
ff:is owed	;:XJZO
ff:is paid	dG,H?X
ff:is payable	^<<O1e
ff:is requir	@BJMLd
ff:is still	CMaIa7
ff:is the	3KaI8T
ff:is then	3QhJEE
ff:is unpaid	KMJNHb
ff:is up	>K]MLJ
ff:is valid	IJRH9W
ff:is your	;JF^XJ
ff:is {x}	X<GGEW
ff:is ¤	ZFQ;4V
ff:issu on	GM>NAj
ff:issue #	AHT_>I
ff:ist am	DZ5]_@
ff:ist bis	ZC5>=X
ff:ist der	<CBda4
ff:ist die	UICb@F
ff:ist nicht	6:ZHDc
ff:it .	Q<WH0X
ff:it ?	c>LI<J
ff:it a	4a;ME^
ff:it again	BHfN=B
ff:it and	gAL[D6
ff:it at	HLEMGa
ff:it back	C[cB7G
ff:it before	Y@YM>G
ff:it by	J=>KSa
ff:it cost	@IaZAI
ff:it does	:KaI8c
ff:it doesn't	W@GKIT
ff:it for	==SH;Z
ff:it goes	R>W3aC
ff:it has	WI:J=h
ff:it in	HVF@NX
ff:it is	DSa4?T
ff:it isn't	MDKJ?[
ff:it may	8HQLEa
ff:it out	QI;a=U
ff:it renew	EG95:p
ff:it runs	KN]UM;
ff:it the	DL6?lI
ff:it then	7E@]G^
ff:it to	WDbF6E
ff:it up	aIFLLK
ff:it will	,FJF<j
ff:it within	ENDOMd
ff:it without	FLaNBD
ff:it won't	YBiKI9
ff:it {x}	;I]NL[
ff:it's your	<]bJC?
ff:it's ¤	9JRT;V
ff:item #	<YWKCN
ff:its mot	JNENEd
ff:itself .	W9KIBT
ff:iva #	TV<JBN
ff:j .	aD^H;>
ff:jaar .	XOXG@D
ff:jab card	FOIOMa
ff:jahr .	8CWT;O
ff:jahr wenn	KJJ@K]
ff:je #	K[;L?^
ff:je dat	aEXKK<
ff:je hoeft	>5:FDr
ff:je ne	ZHEI?P
ff:je nieuwe	:W<YEN
ff:je pas	MLENIa
ff:je reken	FKLI8d
ff:je t'embrasse	LLCNFb
ff:je vous	>GFFDc
ff:joint .	gBVIF8
ff:jour .	Z8:PGa
ff:jour de	TK;HEe
ff:jour là	UNG^G@
ff:journalier #	MOCONa
ff:k #	;FUMFY
ff:k .	dSSHT2
ff:kaffee und	KOKOb?
ff:kan in	@JZO0Y
ff:kan tot	XUKE[<
ff:kassenzeichen #	9J?MFn
ff:keep a	HJdKK=
ff:keep it	6H_G@P
ff:keep the	>?aYND
ff:keep this	DJQA;]
ff:keep you	4G<HDq
ff:keep your	BGUI5a
ff:kein sepa	o2CJG8
ff:kenmerk :	EIBNFh
ff:kind regard	=aENDZ
ff:klaar .	HHCK7k
ff:klantnummer #	<F9I9u
ff:know by	<@_ILN
ff:kommen sie	AG=^YG
ff:konto .	HC;HAd
ff:kosten #	:KFNKm
ff:kr #	h9EG>:
ff:krijgt u	?XEAYQ
ff:ksh #	eCKI7E
ff:kunt u	D@LVE[
ff:kwh #	<L=NHn
ff:kwh ¤	EN5NIo
ff:können sie	7UKL]K
ff:können wir	TJo;@.
ff:kündigen .	ZF^E<?
ff:kündigen wir	hK?AF8
ff:l #	=GTLE]
ff:l .	CY9IC_
ff:l ¤	GMFM@i
ff:l'article l	MY@LJQ
ff:l'avance .	GI]C_4
ff:l'ordre du	_JKK];
ff:la baja	Aaa>D9
ff:la bici	VIA=<]
ff:la caisse	YM?KZF
ff:la casa	@Ec9TC
ff:la comunidad	j23GXF
ff:la cotisation	?I:a;Q
ff:la cuenta	aB@B6V
ff:la cuota	G^U<^8
ff:la direction	IKHEDa
ff:la factura	1::CCt
ff:la facture	VYYX7:
ff:la fecha	@EVLFY
ff:la liste	AJ9VYJ
ff:la main	[LY>GH
ff:la oficina	6MS;8d
ff:la piscina	c@MG@F
ff:la place	7Ga=@U
ff:la plaza	aIBEZC
ff:la polizza	e>VF>?
ff:la prochaine	ZB^>GE
ff:la prossima	BO0YAa
ff:la présente	:ICD[Z
ff:la salle	aD@L=T
ff:la somma	ILANEd
ff:la sua	ZQ(>TS
ff:la tarjeta	E=RKaM
ff:la temporada	@G7_YH
ff:la trésorière	^J?GCY
ff:la última	^HBG[@
ff:labour #	9H8KJn
ff:large print	EIELBi
ff:las #	1dN=_:
ff:las misma	LHMKaD
ff:last .	BOHM>e
ff:last date	cI8F]5
ff:last day	F8J@.j
ff:last one	Q9<MaJ
ff:last year	^HNS@I
ff:late fee	]A=G:M
ff:late payment	I=7FZY
ff:later .	aQd?74
ff:later than	@MJUL]
ff:latest .	3J?MZ_
ff:le bail	eb<A94
ff:le bureau	DJ=@>g
ff:le contrat	=H?XUU
ff:le dossier	dGRCD@
ff:le guardamo	CIBCbE
ff:le prélèvement	c1UJJZ
ff:le recordamo	:d[M?7
ff:le trésorier	;E<IGm
ff:lead to	fOLMN;
ff:leave .	JLXNa>
ff:leave at	AEAL:j
ff:leave it	_ASP1I
ff:left #	DH:AKk
ff:left to	2B=GDt
ff:leider nicht	WIo<=-
ff:less than	KKmJG6
ff:let it	YZ]LH9
ff:let the	MJZL9N
ff:let us	3>WAH^
ff:let you	CMaO[>
ff:letter .	[K>KFa
ff:letzte mahnung	=H>LAn
ff:licence is	bMJDC=
ff:liebe eltern	AF7GZS
ff:liegt bei	DG[O?J
ff:liegt kein	f6JNMA
ff:liegt nicht	c=<GA[
ff:lieu le	dCYI?=
ff:lift out	HMLOFb
ff:like .	OA9AaU
ff:like to	4YIJ@d
ff:list .	]>R2QJ
ff:list of	;NaMAQ
ff:lo contrario	fILI?:
ff:lo dica	HEXM?T
ff:lo que	,Ta6j6
ff:look again	8^FM[M
ff:look at	:EgAK@
ff:loopt af	?;5J]]
ff:loopt tot	6d5C@N
ff:los recibo	]WOG<A
ff:lost .	XF>NM]
ff:lot #	=KTII_
ff:lui ne	^L=LFH
ff:là .	7EDXMV
ff:läuft er	KM[WJ:
ff:límite de	GKGMJe
ff:m #	J6]G5Q
ff:m .	H86?>u
ff:maand .	DARE@a
ff:maanden .	PAl?9:
ff:madame monsieur	EK@NGf
ff:madame nos	AHaU:Y
ff:mag u	CH_W_0
ff:mail .	AKa?4[
ff:main .	WN@IH[
ff:maintain sufficient	acBMK0
ff:make it	=I6LKf
ff:make sure	VUCMa>
ff:maken .	<aAGY@
ff:maken kan	fEGI@J
ff:manage it	aHEOND
ff:mandat vor	Y]EMH9
ff:maternity pay	?L^LHI
ff:maturity .	aH1IVC
ff:maturity value	:MWNMP
ff:may apply	>LZKVP
ff:may ask	IHNL;Z
ff:may be	T9DX1Z
ff:may concern	AK<MGi
ff:may have	bDdK?4
ff:may lead	fOLMN;
ff:me .	]H]HR5
ff:me lo	FEVK>W
ff:mee .	HJ;JaI
ff:meer .	VHS6SO
ff:meer te	=<5GDp
ff:meet is	GME=Z]
ff:mehr .	CEP<AZ
ff:memorial day	bCHLBG
ff:merci de	8?H?T]
ff:mercoledì {x}	CHHY:]
ff:mes .	DKcJEC
ff:mese .	4<O^6b
ff:mese más	>H[aB8
ff:mesi .	/</bVX
ff:mesi di	PDSC;[
ff:mesi prima	BHeG?G
ff:met #	AS]G?H
ff:met de	LPH9h8
ff:met een	DaaDF7
ff:met het	AMaN/[
ff:met vriendelijke	C]BX:R
ff:met {x}	VR3F9b
ff:meter .	XJZH<C
ff:meter read	:_FNIS
ff:method direct	*zNK@"
ff:midnight on	[I?MDS
ff:migliori saluti	?K<FdC
ff:minut .	PF=IPa
ff:mise en	cR9@?E
ff:mit .	cF8J?N
ff:mit dem	DUCJ@]
ff:mit der	eaW=P(
ff:mit freundlichen	8a;O5^
ff:mo {x}	JMMNJa
ff:mode de	J_UKK0
ff:moin #	JJANg;
ff:moin de	d<7IEF
ff:mois .	6>W[NE
ff:mois à	JIjDG6
ff:mon {x}	>I?IRX
ff:monat möglich	aHIKK@
ff:monat vorher	GKa@EK
ff:monat zum	GKcEII
ff:monate vorher	HKgFE<
ff:monday {x}	LE:I:d
ff:money .	2W^FRQ
ff:money is	9^<a^I
ff:money on	;JBIbL
ff:montant #	]D7@<R
ff:montant :	HN@ONf
ff:montant ttc	DD;IIf
ff:month .	cQSWP8
ff:month and	^JI=BU
ff:month at	GLbTI=
ff:month before	@[UJGJ
ff:month to	RZBP<V
ff:month until	iLPLC7
ff:month ¤	@JZMKM
ff:monthly charge	LBeNNE
ff:monthly payment	[F<MLa
ff:more than	]D1ESR
ff:morn .	:LNFTa
ff:mot runs	HL<N>l
ff:motivo :	AFOM?Y
ff:move to	?LaN[D
ff:mr .	=>YI=U
ff:ms .	BKDNIg
ff:must be	_W]VL/
ff:must have	3FNKZY
ff:must reach	9HMNJi
ff:must tell	>C^LEO
ff:mutuelle à	LK@NLc
ff:muy tarde	AFaJIF
ff:mwst #	;@5H?o
ff:mwst .	DaZKD>
ff:más tardar	0h5BBN
ff:más tarde	=KWU^9
ff:möchten sie	HEbH@D
ff:möglich .	aB[@=<
ff:möglich bis	>_VDFD
ff:n #	6;pA6@
ff:n .	B7L8Cl
ff:n v	bJWKF;
ff:n'a pas	:MOU=a
ff:n'avez aucune	BG@KKg
ff:n'avez rien	:U_E?I
ff:na de	KC:Z[H
ff:naar buiten	INDLaD
ff:naar de	Y[]>4<
ff:nach #	?J<GAm
ff:nach der	=AIFW]
ff:nada .	1e[?8C
ff:name :	6IVJ?[
ff:name of	gK<L;A
ff:nd payment	R[OON8
ff:ne le	JABIDe
ff:ne pas	LLCLGa
ff:ne sera	VBZ^B;
ff:ne souhaitez	M_aNN5
ff:ne vous	6R169t
ff:need .	0;3FTl
ff:need a	M=DBHe
ff:need the	JJ?GXS
ff:need to	%4UY4k
ff:new balance	FJ@MNg
ff:new card	1;hF>I
ff:new one	8VdB=C
ff:new ones	HNhML9
ff:new price	KM:aBf
ff:new rate	HMDONd
ff:new year	AGV]:R
ff:next bill	8J[NLW
ff:next day	HFTaE9
ff:next inspection	KL=LKj
ff:next one	CJV]<U
ff:next work	NcFMG>
ff:nicht .	9T/K1t
ff:nicht ?	9T6F=d
ff:nicht bis	BHhCID
ff:nicht mehr	:;WM2a
ff:nicht mit	bCKABG
ff:nicht von	G@aY>B
ff:nicht vor	i25AVZ
ff:nicht zu	4^SHBQ
ff:niente .	6G9A;m
ff:niet .	?S[[>D
ff:niet ?	>JJEL_
ff:niet door	O;<GJf
ff:niet eens	BXE>aN
ff:niet meer	OOa?CH
ff:niet nodig	8^LK<Q
ff:niet over	>bDKEE
ff:niet te	^OJ==P
ff:niks dan	XIZQ6A
ff:no .	W>,V-k
ff:no :	]J8L?W
ff:no action	6;FNLo
ff:no cash	@FaJ=G
ff:no change	;EcF@E
ff:no extension	LN7JHk
ff:no fee	cJ0J<b
ff:no further	ZDRC=L
ff:no hace	>FY]FH
ff:no hacerlo	WJM@_:
ff:no la	G;jB8C
ff:no le	=HaFVH
ff:no lesson	TIAV;W
ff:no lo	OF@Z4Z
ff:no longer	T;YTNH
ff:no me	b5W?5M
ff:no money	dLFJZ;
ff:no more	VDZD>F
ff:no need	3CJJ6g
ff:no obligation	?KFNLg
ff:no quier	G]?LMM
ff:no school	=G8I:p
ff:no se	%2]TTY
ff:no te	;[G^.L
ff:no tiene	KUA>3^
ff:no use	FV<I;d
ff:nobody will	QMaLCD
ff:noch #	HLaNJE
ff:noch bis	VH5U>X
ff:nodig .	6]JGVJ
ff:nog een	;=SWX?
ff:nog niet	]D8D>P
ff:non c'è	=S:EhD
ff:non ci	<DU=2h
ff:non deve	1[962l
ff:non lo	X]RGC?
ff:non si	:Ea[:E
ff:non è	_>X:Y=
ff:nos salutation	8AVLOX
ff:not a	,BaF4j
ff:not an	EG;KJj
ff:not be	NIaG@N
ff:not for	JbaB;:
ff:not have	@L9M?p
ff:not in	jI>G2=
ff:not later	JJXL;X
ff:not need	H9gKFK
ff:not paid	UG3J:e
ff:not pay	7==I?v
ff:not receiv	LJcLL6
ff:not renew	JAxLM*
ff:not the	YK>MLT
ff:not to	KHCK:a
ff:not transferable	JLdMK;
ff:not valid	<ICH>d
ff:note .	GL@]EU
ff:noth .	.<[AI]
ff:noth and	=J_^=@
ff:noth for	?^AL>U
ff:noth further	:>8LJt
ff:noth has	@MGaBG
ff:noth is	(7PI?j
ff:noth more	G>KKH_
ff:noth to	)VABKh
ff:noth will	;JfJBC
ff:noth you	>9XHW_
ff:notice .	NA;XS]
ff:nous avant	IQ;Ij=
ff:nous devez	AFCMGg
ff:nous vous	QU^?5J
ff:nouvell de	CZIbS4
ff:november #	ILCLFf
ff:now #	@XcMJ>
ff:now .	1GUEWW
ff:now :	ZZaNI8
ff:now due	>AONMf
ff:now ¤	5:]JGT
ff:nr .	B>'EPl
ff:nulla .	@<a=;c
ff:number :	9G;MEt
ff:number as	gFENJ<
ff:number of	lDfJG3
ff:nur mit	?IeL:C
ff:nächste abbuchung	<BMIJe
ff:o en	P<YGUK
ff:o por	j@RHD4
ff:objet :	DI:L<t
ff:obligation .	?KFNLg
ff:of #	V8LR:U
ff:of a	KKNF?a
ff:of charge	L?Q[PN
ff:of each	hCOJKF
ff:of expiry	BNENLk
ff:of grace	];OHBD
ff:of it	ZKVJ:I
ff:of our	@LQMBa
ff:of payment	R@FNNW
ff:of r	bFCKEH
ff:of rs	RY/G7V
ff:of that	AG8LHl
ff:of this	ZSO];D
ff:of us	DY>Kg8
ff:of you	NKXL?N
ff:of your	BXKG6b
ff:of {x}	H?.CYn
ff:of ¤	b8LGKM
ff:off .	J?bILG
ff:off for	eFDK=G
ff:off if	rGNON-
ff:off the	^J<aP:
ff:off your	<FOaBZ
ff:offen .	=IbMLN
ff:offence .	@NYMb:
ff:offer to	[KON7K
ff:office .	aESLAJ
ff:office by	5]aL?O
ff:office clos	:K<HbY
ff:oggetto :	?C0I7~
ff:ohne kündigung	II1aKX
ff:oltre il	PIXL]=
ff:om #	XE3GaC
ff:on #	H[W^X8
ff:on .	-<W7Ch
ff:on :	>IdJj5
ff:on a	,@IF2q
ff:on account	f>HMT>
ff:on after	YKeED+
ff:on as	fM<FFI
ff:on by	>G8KGo
ff:on file	=E]IYF
ff:on for	>ELo*=
ff:on it	QBOK8Z
ff:on ne	;RGD[P
ff:on or	;FZDPX
ff:on saturday	FKE^?L
ff:on that	iIPJB-
ff:on this	9IMIF^
ff:on thursday	ALQJ;[
ff:on time	aOGJFA
ff:on to	@MVKB]
ff:on us	@HCL[Z
ff:on vous	AGQE>_
ff:on with	gKSMI<
ff:on {x}	9MLEY_
ff:onderwerp :	HI=KCl
ff:one .	SGT>JO
ff:one ?	M27I6d
ff:one day	ZGUHf4
ff:one go	_K;IDI
ff:one in	ZGiMH4
ff:one of	bMTLCD
ff:one year	@HXG?Q
ff:online .	<HNLYM
ff:only .	AD6BW[
ff:ons kantoor	DZP[U:
ff:ons niet	i>FII?
ff:ontvangen {x}	cLaI97
ff:ook niet	QA:@E^
ff:op .	EIaCU=
ff:op de	=HH6kD
ff:op uw	DU^J@C
ff:op {x}	S><LNa
ff:open #	AG3IaY
ff:open balance	BNHOMg
ff:open day	XM_MZ8
ff:open memorial	bCHLBG
ff:open on	QM=MBd
ff:open the	HMfIDL
ff:openstaand :	=HHOIg
ff:opzeggen kan	US<C?X
ff:opzegtermijn .	MMaGL@
ff:or #	<A4Jj;
ff:or a	Fa:J;X
ff:or at	b;[LB>
ff:or before	?HOIWX
ff:or card	QK@N]I
ff:or ring	>]XNCL
ff:or the	[@JG6W
ff:or transfer	AIGNLb
ff:or your	V?JAPT
ff:order by	AH<L@o
ff:ore #	UV:P*a
ff:other half	cNLNEB
ff:other ¤	GN@NCj
ff:otherwise .	cNa;G5
ff:otherwise the	ON=B]J
ff:otro #	AKW]E4
ff:otro año	DEQ_<D
ff:otro particular	AD=CX[
ff:our bank	ZMKN[>
ff:our client	7KFIEm
ff:our record	eCHaG?
ff:out .	U?^FKF
ff:out at	GK?LRW
ff:out by	5AZIXO
ff:out in	@@;K]U
ff:out of	@@dCSF
ff:out on	[G)N]U
ff:outstand :	3INOOm
ff:ouvert le	DNEF@d
ff:over #	-ZYW[>
ff:over .	<G[?HS
ff:over te	<aAGY@
ff:over the	@E=_Ea
ff:over ¤	aK6K;Y
ff:owe noth	LMANLa
ff:owe us	C<GLGi
ff:owed at	@B1LAq
ff:owing .	8NUONa
ff:p #	FLANCh
ff:p .	J<fBCA
ff:p a	iF_JB2
ff:p m	U@9@]_
ff:pack lunch	HMGGd=
ff:pagar en	V?HLJS
ff:pagato il	aT6IE@
ff:page #	bI9K;V
ff:pago domiciliación	8dPIL8
ff:paid .	^JRK=A
ff:paid :	jMZOM6
ff:paid by	qABKW;
ff:paid in	+E8IXr
ff:paid on	.J<L<x
ff:paid online	sC@K8<
ff:paid to	;LLN_I
ff:paid up	8G[L<P
ff:paid with	7M@MXa
ff:paid {x}	BHaJ<V
ff:par chèque	jBXJK4
ff:par la	:]B^T@
ff:par le	9KT]a:
ff:par mois	@Jw8;/
ff:par virement	a24CWO
ff:para el	ZZ,RGL
ff:para la	EIYaY;
ff:para que	FR>LGb
ff:park .	6MWLG_
ff:part .	VU:IUT
ff:part eur	eNOOM<
ff:part of	2JJMLi
ff:part until	cHEMKA
ff:part {x}	K;aJEF
ff:partir de	U3VRQI
ff:partir del	IDcSZ6
ff:partir du	YX:F>J
ff:pas .	DD9I>l
ff:pas besoin	BHHX7e
ff:pas de	]DVR4E
ff:passé ce	G>UZ]>
ff:passé cette	aDUa83
ff:patient :	=HBKAh
ff:pay .	6QQIS_
ff:pay :	>I;LRh
ff:pay a	S_Da@:
ff:pay at	P?AM7a
ff:pay by	a->E:_
ff:pay for	?L_I=M
ff:pay in	h8BGAF
ff:pay it	a8?KJO
ff:pay the	a9WIc5
ff:pay until	FKILAe
ff:pay within	;JaMZH
ff:pay you	6H@K^e
ff:pay ¤	NbPY2A
ff:payable :	DLNNNa
ff:payable by	>c=H9O
ff:payable in	bHUVE;
ff:payable to	WC?FAZ
ff:payment #	b8KLHG
ff:payment .	5J/BSw
ff:payment :	V<>MJY
ff:payment by	eH?N?@
ff:payment due	h6KKCA
ff:payment for	CLBa@U
ff:payment must	9INNZb
ff:payment on	k>LMH<
ff:payment plan	gL>LZ7
ff:payment receiv	aDALFK
ff:payment ¤	=k[NJ9
ff:penalty is	GK@MI_
ff:penalty of	aM<I?E
ff:penalty ¤	:KBM<n
ff:people on	aN:KFI
ff:per altri	;JMk85
ff:per chi	BGYI?W
ff:per day	aKTJT7
ff:per il	VT&3I^
ff:per iscritto	?FbX3I
ff:per la	9AXUWH
ff:per maand	GHaX?B
ff:per month	gKDKJ;
ff:per un	V8R[+K
ff:per {x}	<[RO1Q
ff:period .	?MW^CG
ff:period :	^KgKB3
ff:period {x}	e><JDB
ff:person .	UK>LUJ
ff:pick up	8HBM<n
ff:place .	8CgE>N
ff:plan .	=F@W=c
ff:plan ¤	4JQLHc
ff:planung für	GLEJaB
ff:please !	aF=C3R
ff:please .	[HTI,Z
ff:please bring	]K5?5a
ff:please disregard	?N>MMh
ff:please do	@NALeI
ff:please don't	6ABLBn
ff:please ignore	?NELKf
ff:please keep	X>7N>a
ff:please pay	^8^JQA
ff:please send	L^IM9Q
ff:please sign	9KTL9f
ff:plus rien	>A@D@m
ff:plus tard	M=K>TX
ff:pm .	EV9G,o
ff:poi ?	EYeLG9
ff:poi la	YFX<8S
ff:point .	@L]LFI
ff:poli #	==VI=Y
ff:policy will	ZE;KJa
ff:pool open	gBHKBA
ff:por #	>?R::^
ff:por el	:E[>aG
ff:por escrito	<aKD=Y
ff:por favor	f9;EXC
ff:por la	>OODFa
ff:por otro	BGVf@0
ff:por su	5TaCCV
ff:por transferencia	g>;JEC
ff:por un	:Q]O:N
ff:post office	L::JAa
ff:pour #	XETZ[6
ff:pour la	=?TPj;
ff:pour le	V:GAKW
ff:pour les	>RAG8i
ff:pour un	IQGS4]
ff:preavviso .	CFiB=E
ff:preavviso di	BILKAb
ff:premie ¤	B;iF9>
ff:premium is	aGRJL9
ff:premium ¤	DMaLKA
ff:present :	HMKMAd
ff:previou read	JNGOLa
ff:price .	BGSZ<W
ff:price is	@F9K]U
ff:price ¤	9CIB7b
ff:print {x}	IL=^LO
ff:proof of	>JaJ:R
ff:préavi de	EG]YF=
ff:prélèvement automatique	LaFDZ,
ff:puede pagar	]<3ECX
ff:put in	FMf>X<
ff:put the	:EQ_VB
ff:que abone	GHJMLc
ff:que el	BXOLc=
ff:que hacer	2XD?6d
ff:que la	[[X@4?
ff:que le	DXBJ?a
ff:que lo	7_9Ab>
ff:que no	NFY4^C
ff:que se	9BaJAT
ff:que usted	HV^KJ=
ff:queda sin	bCSIC>
ff:question ?	:aIA6V
ff:question à	JMKLf9
ff:quince días	JIFIFb
ff:quinze jour	;JACBl
ff:r #	?a9G0a
ff:r .	A?GE8j
ff:rata #	aQBKFB
ff:rate #	6EXJBZ
ff:rate ¤	GM>OKe
ff:rather not	7bNGKJ
ff:re :	BE1G?s
ff:reach us	7Cc_:H
ff:reach you	BGSNDa
ff:read #	KNGONa
ff:read {x}	OLBNEe
ff:ready .	RMEY@Y
ff:real tree	EIIM9n
ff:receipt .	DKWM@M
ff:receiv .	@I;LaZ
ff:receiv after	pM>JA4
ff:receiv from	JOBNLb
ff:receiv it	dNMOJB
ff:receiv your	AOLOKc
ff:receiv {x}	5F7G_^
ff:receiv ¤	fKKOMA
ff:recibo .	[Y[KJ8
ff:recibo de	>E>DGn
ff:recibo se	:ZTI?L
ff:reconduction tacite	@a,GKl
ff:reconduit pour	IKbXH;
ff:record show	hGGMJ>
ff:recordamo que	;_aM@:
ff:ref :	BK>MGl
ff:regular #	CLEOMd
ff:remain ¤	TG@G]I
ff:rendez vous	YCaD^+
ff:renew .	CKg7OB
ff:renew at	A[gMD5
ff:renew before	NNdOO>
ff:renew by	@@KHA^
ff:renew for	IEZ]A>
ff:renew in	^KG<^5
ff:renew is	LMeMF;
ff:renew on	[ED^>H
ff:renovación automática	9YCFE]
ff:rent is	6MBLNf
ff:rent ¤	2BcI<L
ff:renueva solo	;gNKE9
ff:repart pour	BaaaE2
ff:reply to	DN:a;g
ff:request for	>KFMGf
ff:requir .	4>BKGn
ff:rest #	6DBKCm
ff:rest by	iIOOM8
ff:reste dû	:;HMLl
ff:reste en	CLBN>k
ff:reste à	:[;MWV
ff:restmüll #	EK?NGi
ff:return it	@G9NKl
ff:return the	GG8M8o
ff:return to	CHaLa9
ff:rien .	>E?IGh
ff:rien ne	7?ST8W
ff:rien à	<[Y=6O
ff:right to	dCEH?H
ff:ring us	_YRGG@
ff:rinnova da	HJaLIE
ff:rinnovo tacito	FB<KLh
ff:rise to	aLGOd8
ff:risposta entro	AD@JU]
ff:roll on	B]aLM@
ff:roll over	>GaaB5
ff:room #	<I9NaU
ff:rose penney	7LGMNu
ff:rs #	3[CH8o
ff:rs .	h;XCK5
ff:run out	?KaJZA
ff:runs from	^F:KFZ
ff:réglé #	S%4MMX
ff:s #	WHN_;G
ff:s .	1=BB8s
ff:s ¤	3GaHVL
ff:sagen sie	>HMW_<
ff:salario base	IOANLc
ff:salary #	DNDNKf
ff:saldo :	8GBLGk
ff:saldo anterior	@HENMh
ff:saldo ¤	>EGJMf
ff:salle des	CKAL>i
ff:salvo que	@?fCEC
ff:same .	I@BOKd
ff:same day	bGUHV:
ff:samedi {x}	CIIMaE
ff:samen ¤	ABFK=j
ff:samstag {x}	V]>a=>
ff:sans frai	B?FIaH
ff:sans nouvell	CZIbS4
ff:sat {x}	/B8_Fa
ff:saturday {x}	:YPa9K
ff:say so	=aML<V
ff:scade il	L<8KbR
ff:scadenza :	>JBMGl
ff:scadenza {x}	[.7F?X
ff:schedul for	?KINKe
ff:school {x}	BLBNEf
ff:schrijven we	FKc:>J
ff:scusiamo per	<MWNM^
ff:se cargará	BF=FHk
ff:se entiende	@HT^AD
ff:se ha	@IbGFG
ff:se invece	?SF[:U
ff:se le	gE7E=I
ff:se lo	>QIB4b
ff:se non	3[N8RR
ff:se queda	Z=aD3D
ff:se renouvelle	CB=GZ_
ff:se renueva	:bZDA=
ff:se termine	@S2F=i
ff:seat #	5G7DUR
ff:sech wochen	>DRNUQ
ff:second half	Q>GG@T
ff:second payment	nENNJ4
ff:see it	CGaMIG
ff:see the	]JUK1O
ff:see you	>;FCNe
ff:sehr geehrte	EH@JCh
ff:sehr geehrter	?I?KEh
ff:sei mesi	UA<EZM
ff:sein .	]HTLU=
ff:seis mese	8BbXN9
ff:seit {x}	EG?H>k
ff:selbst .	YF?EWS
ff:sell you	HLCLKb
ff:send a	7DYG^J
ff:send it	QYKH:S
ff:send the	T<R>:[
ff:send us	VT;JTO
ff:send you	XMaOJ?
ff:sent to	G_@L@O
ff:sepa lastschrift	3nEMG8
ff:sepa mandat	Ta9FAH
ff:sera prélevé	KKcMLA
ff:sera reconduit	IJCHHa
ff:service .	QGU@XK
ff:service due	GM=LGl
ff:service {x}	LIIL?a
ff:set up	i:RMEF
ff:sgd #	DJ@NFe
ff:shall be	UDBY>S
ff:shop .	SIcHI=
ff:should be	0DHL8r
ff:show this	:GBKHh
ff:si intende	_DNA>I
ff:si no	PaEkK/
ff:si rinnova	DEiFBB
ff:si se	WB@?RT
ff:si su	JKDLBa
ff:si te	?HS^AE
ff:si vous	MMc>W<
ff:si ya	ZTM@<M
ff:sich der	JFOc>0
ff:sich um	CRU7BV
ff:sie #	:@e;9P
ff:sie bis	EFJcZ;
ff:sie bitte	<TUB^D
ff:sie brauchen	2eWC8J
ff:sie das	>JTZDM
ff:sie den	g@QI2F
ff:sie die	W9TDZH
ff:sie es	]D_J;A
ff:sie für	a@=aEa
ff:sie haben	:RTADU
ff:sie ist	KLAKHc
ff:sie müssen	SY@>HZ
ff:sie nicht	,a_MQF
ff:sie sich	UF^@;H
ff:sie sind	>E:UEj
ff:siempre .	=CXDCX
ff:sig .	>F9H=m
ff:sig ra	WB<I@W
ff:sign .	/HZIbP
ff:sign :	[G<HOL
ff:sign before	KNANc@
ff:sign by	=G6KaV
ff:sign up	9HHJ?e
ff:sin otro	AD=CX[
ff:since {x}	XVPG4M
ff:sind #	JK7C8j
ff:sind .	OJ<K:b
ff:sind noch	MOaLMC
ff:sind wir	WM?^BB
ff:site monday	aOPOP@
ff:six mois	=VGUUK
ff:six month	>JQ[TI
ff:slip below	PNaOL?
ff:slot .	UM>O<b
ff:smt .	CN;NMi
ff:so .	NGL[@O
ff:so don't	a]AKDD
ff:so it	<LVNMR
ff:so no	@G<K:j
ff:so on	hIHNG=
ff:so please	p5VK[,
ff:so that	>CZHaG
ff:so there's	>;[K>^
ff:so we	;GaACL
ff:so you	9_aI?@
ff:so you're	:^FNKQ
ff:so your	[E;I]N
ff:sofern er	MKnFI2
ff:solde #	9A?HHr
ff:solo .	UDhIB8
ff:soon .	5BfH<Z
ff:sorry !	6AU]9]
ff:sorry to	:IfKHG
ff:sort code	fHAKA=
ff:sort it	aFAM=K
ff:spese di	FKCMEe
ff:spring term	VK@MLO
ff:spätesten am	@IJMFa
ff:spätesten {x}	?I7H^U
ff:sr .	QBHB7b
ff:sra .	.WME4e
ff:st .	6DAG=o
ff:st of	dBaNN:
ff:staat klaar	HHEK6l
ff:start on	bL3LBa
ff:statt #	BIHE<d
ff:statu :	6H@L<l
ff:stay at	DK?MDi
ff:stay on	8TfJQF
ff:stay open	FOEOEd
ff:stay up	KNAO>i
ff:stay with	SNaWA?
ff:std .	?K>NIk
ff:steht .	GLEJaB
ff:stellen sie	MN_N]:
ff:steuer #	DM9MIh
ff:still to	>MEOMg
ff:stop it	@Z?^EI
ff:stop on	@A2G?q
ff:stop work	XC_>=D
ff:straight away	7BXLZX
ff:su abono	IGDKd?
ff:su cuenta	W^4B=Q
ff:su vencimiento	>[=KGW
ff:sua posizione	FD@NBj
ff:subject :	=J=I/{
ff:subject to	aIYLN;
ff:sufficient balance	Yc:MG:
ff:suivant :	>IS[BM
ff:sul conto	ab9B:=
ff:sulla carta	AFXY=M
ff:sum of	KO@OOb
ff:sur la	P^<HYD
ff:sur le	SE7B4i
ff:sur votre	;T9CTf
ff:surcharge ¤	BMHOLf
ff:switch off	=IhMDN
ff:t #	XL=MIR
ff:t .	=HUJ6_
ff:t m	=[LQIR
ff:tacite #	IG0HLp
ff:tacito rinnovo	?NoI@2
ff:tag frau	EJCLFd
ff:take it	9]Rb7D
ff:take the	WIbZ8E
ff:take your	XBYM_<
ff:taken from	SK>NJa
ff:talk to	HMdLD>
ff:tard .	JMDMbB
ff:tard le	T@T?3a
ff:tardar el	3a6CBV
ff:tarjeta .	aDYMF@
ff:tarjeta :	=aZMJE
ff:tax #	BM8NLl
ff:tax deduct	CNAONg
ff:te bellen	i@HJJ<
ff:te betalen	/a5FBY
ff:te doen	8TOCCX
ff:te lo	V]:D=O
ff:te maken	<aAGY@
ff:te voldoen	<@HMMl
ff:te zijn	@VAA_I
ff:tea .	kHJL3H
ff:tear up	2NJOMn
ff:tegen {x}	DI5D:o
ff:tell the	5YeR8C
ff:tell us	%_YCKQ
ff:tell you	HIVNb?
ff:tempo indeterminato	HL@KKc
ff:ten work	>LWNPR
ff:term #	2B,IB~
ff:term .	6^@JbM
ff:term :	dYDMJ=
ff:term {x}	RD;J=V
ff:termine :	JMAMe>
ff:termine le	@S2F=i
ff:termine per	GIaIJK
ff:terug .	:[S;AT
ff:th instalment	dIKNN<
ff:than #	_EYEV>
ff:than {x}	EOMC1^
ff:thank for	>CWF[U
ff:thank you	SF:>ZR
ff:that .	E?n?:>
ff:that come	YE^IH@
ff:that date	hJXFa-
ff:that day	c>bQK)
ff:that is	0a7LWS
ff:that it	^GC6D[
ff:that it's	@MDc9S
ff:that the	9]:aNa
ff:that time	JL@LEf
ff:that was	@K>NKl
ff:that we	a_6B5X
ff:that you	7HGZVT
ff:that you're	;NJl?2
ff:that your	6Ea>^<
ff:that ¤	cJ@NMM
ff:that's ¤	>NGO?k
ff:the #	M;^S7I
ff:the above	;GLLJe
ff:the account	]kCG?-
ff:the agreement	K^ZKI=
ff:the amount	?MTNIY
ff:the back	jHVI8A
ff:the balance	nIaJ?6
ff:the bank	Pa:EVH
ff:the bar	]H[FW3
ff:the big	IK>M[L
ff:the bill	a<QJEI
ff:the bin	9M=N]U
ff:the board	UKCM>a
ff:the boiler	@LY?WD
ff:the book	eI3Jc6
ff:the bowl	=LCLHg
ff:the box	;a@a:S
ff:the branch	?FVLEU
ff:the card	=_8YSY
ff:the charge	jJ@LE>
ff:the claim	@KFM8m
ff:the committee	IGMAeE
ff:the company	>LEK]X
ff:the cost	>=IMHi
ff:the council	3D[J<e
ff:the counter	Wa9KXK
ff:the course	aL6M5a
ff:the date	HF[M@R
ff:the day	IC^C+U
ff:the deposit	hMAJ>I
ff:the desk	CBaF>R
ff:the driver	=K>M[R
ff:the enclos	;BRM/k
ff:the end	:FTF=[
ff:the fee	^H@IUF
ff:the file	M]YMG?
ff:the first	]=YE-J
ff:the flower	HMGM>e
ff:the form	4I^CVd
ff:the fridge	?LBN>h
ff:the front	M[bT94
ff:the full	XB=CNW
ff:the half	YKaLBA
ff:the hall	CJ6BbN
ff:the hear	CNGOHd
ff:the house	TGTH<V
ff:the keys	ALZL9R
ff:the landlord	=MEK?d
ff:the last	pAEW,:
ff:the latest	9M=MW]
ff:the lease	@EfH<B
ff:the licence	aJTI6L
ff:the list	>K>?a^
ff:the lot	5L@N]O
ff:the matter	aN<JWL
ff:the name	]CR8:M
ff:the new	"PE_Ed
ff:the next	Ra[^G4
ff:the night	bEBM>G
ff:the notice	aK_OJ=
ff:the number	>ZSK=T
ff:the office	2?_?W[
ff:the old	[FKH%a
ff:the one	gD;I8F
ff:the original	FNEOEg
ff:the other	OIaM>B
ff:the pack	=LPOJa
ff:the payment	CJHNGd
ff:the plan	ADIFDc
ff:the policy	mL@IF8
ff:the post	>GCLOf
ff:the price	8F6?Wa
ff:the public	7Kh@6A
ff:the register	@MTOJ_
ff:the reminder	<M^LEP
ff:the rest	g=OH>A
ff:the right	cB4IAR
ff:the road	LLgNM:
ff:the roof	GN?MR^
ff:the school	aOGNU@
ff:the second	V;@K<X
ff:the secretary	>JTKNT
ff:the slip	PKcL?F
ff:the summer	SLeV;<
ff:the tax	dA>MAG
ff:the term	DLEKAb
ff:the test	cBYNA<
ff:the two	?N_NIM
ff:the unit	?KS^b9
ff:the van	FJJFEd
ff:the vehicle	EKaMEL
ff:the wait	]FhN(?
ff:the way	DJ?LAh
ff:the whole	REBeJG
ff:the year	6D6d7e
ff:the {x}	g^DF59
ff:the ¤	/E@LkB
ff:them .	%Fha1M
ff:then .	[?i;99
ff:then and	aGMH>M
ff:then on	LE?j2G
ff:then the	YIWa:>
ff:then you	CXbLL@
ff:there .	@[QMFP
ff:there are	OFUH@T
ff:there is	1@LUPa
ff:there'll be	?J>LEk
ff:there's a	=WjD3A
ff:there's no	??SA]L
ff:there's noth	50NHTl
ff:they are	ZEB[9Y
ff:thing .	2]1HAq
ff:thing we	=H>NaN
ff:this card	TAbI<A
ff:this certificate	9JLH<f
ff:this is	:5NCQf
ff:this letter	XB6BS^
ff:this one	S[UF<E
ff:this policy	JDaMMF
ff:this the	_MP_H5
ff:this time	;H>GVW
ff:this week	IM?LAd
ff:those who	aH@I:O
ff:three month	KMbMIH
ff:three year	CL5J@t
ff:through the	>HEL_N
ff:through {x}	IZ&YMS
ff:thu {x}	?H:Ik<
ff:thursday {x}	PG6JK^
ff:tien que	BPHJ?_
ff:tiene que	#[I=Ra
ff:till #	CN>OGh
ff:till {x}	IGNJ3b
ff:time .	OLD:8k
ff:time :	AIAIg>
ff:time on	?^<a@B
ff:to #	@;]TJL
ff:to :	1KBLL}
ff:to a	m@EC;D
ff:to account	6_IOHU
ff:to all	6I:[7c
ff:to and	DL<M<k
ff:to any	dAdLE-
ff:to apply	SKAKCa
ff:to avoid	afFGG0
ff:to be	=8NN]S
ff:to book	=F:LdC
ff:to cancel	2kT>_.
ff:to claim	CMHNDf
ff:to come	>LcN>T
ff:to continue	>[tHJ#
ff:to do	&W@@2m
ff:to drive	JKkMF7
ff:to extend	KMaNL@
ff:to get	KYWD?L
ff:to go	%Wc:/d
ff:to have	RA]YP=
ff:to keep	:@|E?0
ff:to leave	GMiNK;
ff:to look	:^aM?K
ff:to make	4KWNH]
ff:to mobil	IKBOJe
ff:to month	7]ER>Z
ff:to mr	NH6M7l
ff:to our	4J_@ZS
ff:to pay	Bf)V2X
ff:to put	GMdNK?
ff:to renew	FKqMH2
ff:to say	CKTa;E
ff:to see	;DbJ>M
ff:to sign	:EZCc?
ff:to site	aOPOP@
ff:to stay	AWrLC.
ff:to stop	9][FAB
ff:to tell	DCaKa;
ff:to the	a3<2[S
ff:to this	DM9a9i
ff:to us	ACbH>L
ff:to use	@LXNEO
ff:to you	?<PENa
ff:to your	L;4S0o
ff:to {x}	Q66A@p
ff:to ¤	Z?MFYF
ff:todo el	EGBL:m
ff:together with	C^5MHd
ff:top #	8H9J8u
ff:top up	cBMLDE
ff:tot #	A;5A4r
ff:tot eind	KMINDc
ff:tot en	Sa1B7Z
ff:tot {x}	*P<aZN
ff:totaal ¤	6FHLLn
ff:total #	C:5I7z
ff:total :	EKHOMe
ff:total amount	eFaMJ8
ff:total charg	DL@MFf
ff:total due	cMCM>F
ff:total now	@BOOMd
ff:total ttc	hC9NM;
ff:total ¤	f_/G(<
ff:totale #	JA7LGe
ff:totale ¤	?KDNJh
ff:tout moment	ID9ZBb
ff:tout seul	WBdD?>
ff:train on	OGEK>W
ff:transfer the	6E@OJk
ff:transferable .	JLdMK;
ff:tre mesi	DE?D>i
ff:tres años	S]5@XM
ff:tres mese	XE=LaM
ff:troi ans	=HaC[A
ff:troi jour	HLHNLa
ff:très vite	=VR@9[
ff:trésor public	fD>EE@
ff:ttc #	gB4MLC
ff:tu tarjeta	;ChE?B
ff:tuesday {x}	DIMNCa
ff:tun .	@^7EJ^
ff:turn up	>K9LZZ
ff:two days	_C@K<T
ff:two month	<JhKIK
ff:two week	CJ3LDt
ff:u #	KLHM<g
ff:u .	=GPB;a
ff:u aan	HKDE>f
ff:u dat	5?T@VW
ff:u de	D?bUQ>
ff:u doen	EFFLFb
ff:u een	CYFA=a
ff:u er	EJR^a3
ff:u hebt	@G6HeX
ff:u het	^:jF8<
ff:u hoeft	I^E6*[
ff:u krijgt	AQXZ3I
ff:u kunt	TFKDaA
ff:u niet	[Y9^Q=
ff:u voor	_]ME;:
ff:u wel	YC8HFW
ff:uhr .	V]2DTG
ff:uhr im	YXCJf6
ff:uiterlijk {x}	AWOD7^
ff:um #	EXS]_1
ff:um ein	AEQ1C]
ff:un abbraccio	]N.aEJ
ff:un abrazo	3TIa@a
ff:un altro	AEdM9E
ff:un an	<M8V1m
ff:un anno	VTQVU6
ff:un año	8NTNHT
ff:un cordiale	@AAZTN
ff:un mes	aPa:9>
ff:un mois	[;G9:^
ff:un saludo	S[18D[
ff:unbestimmte zeit	CPM_F?
ff:und danach	7U.F?i
ff:und die	TH8X5a
ff:und ist	AJF@[R
ff:und {x}	KMCMf=
ff:under the	^FLM[=
ff:une fois	@KX@[K
ff:unit #	ZL?I8]
ff:unles we	?G@FaM
ff:unles you	:AkBA@
ff:unpaid .	DKKNKf
ff:until #	CJUMcA
ff:until :	FI@KGk
ff:until you	DFgIHB
ff:until {x}	Od=BBV
ff:up .	1?JCGm
ff:up by	^?HK?R
ff:up for	8J<WXX
ff:up from	FLAOFc
ff:up front	<FbKFF
ff:up on	-^>M>f
ff:up the	FJCHAg
ff:up until	;H>M;o
ff:us .	<9^ACV
ff:us a	gZ<IW=
ff:us by	;bHCHV
ff:us for	ILcDa<
ff:us have	BKFNFg
ff:us in	;]DYGQ
ff:us know	7@eCUK
ff:us noth	EHOONa
ff:us that	ELCOMd
ff:us to	QV[H9H
ff:us ¤	G?aL?F
ff:use the	hE;GZH
ff:use your	iHIOK9
ff:used #	F@INKg
ff:usual .	7LJOHm
ff:uw contract	<[GKCW
ff:uw reken	GaSLDD
ff:v .	cF=J:E
ff:valable jusqu'au	KMEMId
ff:valid to	IK9JKj
ff:valid until	XEJG8W
ff:valido fino	JJ9IDp
ff:value ¤	bJ?LLB
ff:van #	I/YBZL
ff:van de	5UQPZF
ff:van het	;C-T4r
ff:van je	CFDH4k
ff:van ons	;FF;<h
ff:van tevoren	IVIF<Y
ff:van uw	P]3E^B
ff:van {x}	95Kf:X
ff:van ¤	??HA<j
ff:vanaf #	;C<H.v
ff:vanaf {x}	:UL[IR
ff:variable rate	BNfMF=
ff:vast .	=ILVa;
ff:vence el	OG@OKa
ff:vencimiento :	M?ANJa
ff:vencimiento {x}	W::HBZ
ff:venerdì {x}	5FLWUN
ff:verbrauch #	?LEMIg
ff:verlengd .	aJgME4
ff:verlängert sich	=HXW9J
ff:vertragsende {x}	FU@FEa
ff:via dei	HLIM?f
ff:via roma	9@=DaE
ff:vielen dank	R@FJEZ
ff:vier wochen	9G_;<P
ff:visit {x}	VI;ITO
ff:vom {x}	0K'X7t
ff:von #	0>YI,d
ff:von ihnen	:dG[;B
ff:von selbst	CEN@<a
ff:voor de	8TLGUW
ff:voor een	<^Y<Z3
ff:voor u	<RSX9O
ff:voor uw	UaNK=A
ff:voor {x}	N66G5n
ff:vor .	_QD?TE
ff:vorauszahlungen #	DKBMJf
ff:vorher .	HMZKd9
ff:votre abonnement	LIaLKH
ff:votre assurance	:_8LGW
ff:votre carte	J?]JEI
ff:votre charge	:aSIEA
ff:votre compte	,^8DSi
ff:votre contrat	WM2@?b
ff:votre demande	LE>GFd
ff:votre facture	LJENDd
ff:votre ligne	UH=GDY
ff:votre part	PTWTO@
ff:vous avez	4Dg;6U
ff:vous metton	HIJOLd
ff:vous n'avez	BRLA=X
ff:vous ne	=MWBXH
ff:vous pouvez	@;FDZV
ff:vous préférez	]XCLJ7
ff:vous sera	NYH6<[
ff:vous souhaitez	H=AKTf
ff:vriendelijke groet	E^PZ>?
ff:vrijdag {x}	GL8Y8b
ff:vóór {x}	:I/4>u
ff:wait .	7H2DHp
ff:wait list	TCoL#@
ff:want it	d:IIAE
ff:want to	3]eG8D
ff:was a	9@FLFh
ff:was due	EMENLg
ff:was ¤	UCJX]?
ff:wat moet	DDELEd
ff:water ¤	>L<MEs
ff:way .	ELHM=f
ff:we also	UaTML:
ff:we are	NY_?6G
ff:we can	WE,W-i
ff:we can't	IDbaG8
ff:we do	@aaLB8
ff:we don't	MEbY^,
ff:we had	FKAIDe
ff:we have	X<BEWT
ff:we haven't	YM8JAa
ff:we hear	_A@Ud6
ff:we hold	6GXLGe
ff:we hope	:LU]=a
ff:we may	ZIh?7<
ff:we must	9IUMDa
ff:we need	3W^FXB
ff:we shall	SKSa@?
ff:we will	VC3D7s
ff:we won't	H3QA?a
ff:we'll put	AKe<9J
ff:we'll send	4DFFAi
ff:we'll take	UFRk39
ff:website .	iB>KS@
ff:wed {x}	AD=L8r
ff:week .	FHSG5_
ff:week before	TH_I8H
ff:week notice	FI=KaS
ff:week of	9EIDYT
ff:weekend .	bBDK?M
ff:weer een	ZIN^:=
ff:weiter .	GBDh@>
ff:weiter jahr	?AXaBD
ff:weiter und	?K_FEM
ff:weken na	aHGI@P
ff:well .	T@SKA[
ff:well done	:KBH_Q
ff:wenn er	JEP>GX
ff:wenn sie	4SZI[<
ff:werden .	HW?CH^
ff:werden sie	a?0@>U
ff:what happen	UVZLL>
ff:what you	CVE[]@
ff:whatever is	DOiAF:
ff:when it	RI@L:c
ff:when you	?<:JaR
ff:which is	?MXFA[
ff:who has	PK<[D[
ff:widerspruch ist	_F@CFI
ff:wie gewohnt	CF>MBj
ff:wij een	ELGNGc
ff:will be	Z@H=[L
ff:will call	QM?NHd
ff:will collect	LIAMMc
ff:will come	:JZJ4T
ff:will go	<KTMIY
ff:will have	TKbMBA
ff:will leave	??aLFZ
ff:will need	KNaMLB
ff:will not	aClD=9
ff:will ring	]LQJ7N
ff:will show	AJKMJd
ff:will still	]M]J;>
ff:wilt u	B6QFUV
ff:wir .	FI?ER^
ff:wir am	<KRAZR
ff:wir bitten	DLFEJb
ff:wir das	VKfDD4
ff:wir den	_<CP7K
ff:wir ihnen	>XaRGF
ff:wird .	HCX;CS
ff:wird am	CFAKDf
ff:wird der	<JTL_B
ff:wird nicht	MD]:CK
ff:wish to	FFiJ9H
ff:with #	DJFGHa
ff:with any	FK5IAm
ff:with fine	bMDMF@
ff:with it	CNa]K=
ff:with kind	LKIL?^
ff:with our	<LEMHg
ff:with thank	S<CJ5Z
ff:with the	;?CAQh
ff:with this	aDGDa:
ff:with us	3U>UKc
ff:with you	:GWMGb
ff:with your	G4RA%c
ff:within #	9@@T5v
ff:without a	P<]CQG
ff:without any	JNANMb
ff:without further	cMFMGB
ff:without it	EKWKd0
ff:wochen .	>KICaR
ff:wochen frist	KNaGED
ff:won't be	YEO9>W
ff:won't open	GNmGI3
ff:work .	.EJF9j
ff:work day	9cSMJE
ff:work days	1NRER^
ff:worth ¤	@L_OKJ
ff:would be	?LYHHS
ff:write to	aG^IB>
ff:written notice	=IIHZY
ff:während der	HJEL?d
ff:x #	BE,IKi
ff:x ray	FLLOHb
ff:x ¤	/E=L^V
ff:y a	EOK>SY
ff:y el	D<V<%f
ff:y la	Y@XIEH
ff:y le	CD;ANb
ff:y no	S74bKQ
ff:y se	T8FA:d
ff:y si	AT+eZ<
ff:y {x}	^IAZ>B
ff:ya no	a_OSA0
ff:year #	BJ=F@k
ff:year .	BaQd(I
ff:year :	GEIFaM
ff:year and	RA:Z;c
ff:year fixed	KICKKa
ff:year old	JKbH]9
ff:year on	BJDGFc
ff:year to	@GaF[>
ff:you !	hA?IN;
ff:you #	WDYJ@O
ff:you .	?Tb@DN
ff:you ?	aa_A91
ff:you and	?J,KAy
ff:you are	A_PW/Q
ff:you asked	<I<LBm
ff:you book	?AJNHh
ff:you by	T@HAZM
ff:you can	=^G:aJ
ff:you can't	V=WESG
ff:you cancel	JFDFFb
ff:you come	DL6LS_
ff:you do	=8LJOd
ff:you don't	9N]ZCM
ff:you for	AN=<Wa
ff:you get	=J;IUl
ff:you go	4BDJAl
ff:you had	6Y7L^L
ff:you have	Ba:<Ha
ff:you haven't	[GDM]?
ff:you like	GX<<<c
ff:you may	FHP@NW
ff:you must	Q=KK9a
ff:you need	03aRNY
ff:you needn't	1P5KFo
ff:you now	FNFOJe
ff:you on	6@IEWa
ff:you owe	G:>[=i
ff:you paid	aDGIR<
ff:you pay	4LXa]?
ff:you say	INeD[:
ff:you sign	4H_K9X
ff:you so	_BXNM@
ff:you still	?VYNEO
ff:you the	ZDLK[@
ff:you think	E@IIZU
ff:you to	.YXEIR
ff:you wait	;GUKDU
ff:you want	Q;AE2m
ff:you will	NG^H9I
ff:you wish	JNUM=Y
ff:you won't	YGU>>R
ff:you {x}	FF@N]M
ff:you ¤	9ECMIl
ff:you'd have	7IhUT,
ff:you'd like	=VbKCC
ff:you'd rather	2PFGaV
ff:you'll be	=FDPaC
ff:you'll get	;LXNIT
ff:you'll have	FMbMJE
ff:you'll need	KOfNU6
ff:you're a	GMSM>[
ff:you're on	S>YJ:O
ff:you've done	JN@NIb
ff:you've paid	aM9MAa
ff:your #	_LNK;O
ff:your .	IZ>J;Z
ff:your account	JH[E9S
ff:your badge	JMkNJ6
ff:your balance	CFaMLD
ff:your bank	&XIJBi
ff:your car	=MYIVR
ff:your card	XIR8OJ
ff:your check	eHVJ?:
ff:your child's	gHHOA?
ff:your contract	B@<KW]
ff:your cover	aJlB?1
ff:your first	:K:L_R
ff:your id	JLdL@?
ff:your last	DLOZ;Q
ff:your licence	gI8A[8
ff:your membership	4BL_9W
ff:your mind	X>MLDO
ff:your money	8IXJ@^
ff:your name	<I=FgE
ff:your new	TT9NA_
ff:your number	XELJ?V
ff:your old	DNqJ?/
ff:your own	9YXHRH
ff:your passport	@K?M_J
ff:your payment	A>JKCg
ff:your pension	MMGOIa
ff:your plan	:YNWVH
ff:your policy	g>6BSY
ff:your saving	=LSNKX
ff:your share	CJ@NLf
ff:your sincerely	BcJHa>
ff:your tenancy	?M;YWZ
ff:your ticket	BH1D_P
ff:your to	VK@KHX
ff:your visa	=GeIGD
ff:your ¤	WI8LaJ
ff:zahlbar bis	Z@^HDB
ff:zes maanden	TFTX8L
ff:zes weken	_F>F=Y
ff:zijn .	>@=EaN
ff:zu .	dDLG6F
ff:zu zahlen	1[5B?b
ff:zu überweisen	AfFKH>
ff:zum ende	?JS[=H
ff:zum laufzeitende	MObILA
ff:zum {x}	VM6Q0a
ff:zurück .	ZH>NGV
ff:zwei monate	CKZHY?
ff:zwei wochen	8D6H?q
ff:{x} !	2IgKR7
ff:{x} #	uM/E4D
ff:{x} .	VS4FeM
ff:{x} :	X::]MT
ff:{x} ;	<VE3hI
ff:{x} ?	M;=IWV
ff:{x} a	,fZ<OE
ff:{x} al	?R#P5n
ff:{x} all	DL_F8P
ff:{x} an	@IKUSN
ff:{x} and	<VTBJ[
ff:{x} aprè	aD<HAM
ff:{x} are	:N<OFn
ff:{x} as	4MdI;N
ff:{x} ash	LOMOAb
ff:{x} at	W@2EDh
ff:{x} au	IYK9BV
ff:{x} auf	3E=LFo
ff:{x} bei	FI?HSa
ff:{x} bis	4RN^HN
ff:{x} bleibt	V_IJL>
ff:{x} bring	^JAH=T
ff:{x} british	d]OJJ4
ff:{x} but	ELJNEa
ff:{x} chf	@;U^DG
ff:{x} con	K@5FUa
ff:{x} de	BI8]Ea
ff:{x} do	JMMNJa
ff:{x} e	eB'2NX
ff:{x} en	S,+CUa
ff:{x} est	FLHNKc
ff:{x} et	Dd1ZGM
ff:{x} for	7ZaC]=
ff:{x} free	8DeHU>
ff:{x} from	@LUM=e
ff:{x} geschlossen	aLFY>B
ff:{x} has	CNLOMb
ff:{x} home	=GFAbC
ff:{x} if	9[CDZR
ff:{x} il	E>Y^DB
ff:{x} im	5U7MQb
ff:{x} in	XCVJ:L
ff:{x} insurance	>JMOMd
ff:{x} is	1EFCXb
ff:{x} ist	?ZCI<Z
ff:{x} it	ALcLGK
ff:{x} je	cI<D:V
ff:{x} la	EV_VF>
ff:{x} late	8FIKEk
ff:{x} le	Q?SIAV
ff:{x} mon	I[HM<U
ff:{x} no	0>7G2~
ff:{x} nur	>F4a6T
ff:{x} ohne	bG=MKY
ff:{x} om	]J8J;Z
ff:{x} on	:FfLW<
ff:{x} op	?K?L@j
ff:{x} or	C@"FIp
ff:{x} ore	[RNR,M
ff:{x} paid	=NKOMe
ff:{x} payment	6HIMIo
ff:{x} please	MF=J/j
ff:{x} por	A95G?h
ff:{x} pour	]F8H;P
ff:{x} r	.c>K7N
ff:{x} rent	8ELLJm
ff:{x} se	S=NHCY
ff:{x} si	@BfJ=C
ff:{x} sin	DEAIIc
ff:{x} so	&SVDVW
ff:{x} t	T@EZ9V
ff:{x} thank	LMDO;g
ff:{x} the	aE8GXH
ff:{x} then	XCG]?P
ff:{x} through	IV>I=Y
ff:{x} to	a]5?3R
ff:{x} tot	HF5a;Y
ff:{x} u	W?@I?d
ff:{x} um	NXDKf9
ff:{x} und	GB*TV^
ff:{x} unterschrieben	]I=NMX
ff:{x} until	@KANYT
ff:{x} van	@JDG5m
ff:{x} was	PIALaD
ff:{x} we	aJ9LHU
ff:{x} we'll	?JaJGL
ff:{x} weer	GL=XYJ
ff:{x} whether	SHSM8X
ff:{x} wieder	BKF>aL
ff:{x} with	iF6J?M
ff:{x} y	OLEO=]
ff:{x} you	RLhNI8
ff:{x} your	?LELEe
ff:{x} {x}	)SXH&j
ff:{x} ¤	|P5GH1
ff:{x} à	gV-CY9
ff:{x} è	9dDKIE
ff:¤ .	6ca+DK
ff:¤ a	_<5KFf
ff:¤ am	dHDNa8
ff:¤ au	bNDICQ
ff:¤ en	BHGNId
ff:¤ im	?OeUI5
ff:¤ iva	=AcI>I
ff:¤ jusqu'au	bMKNMA
ff:¤ offen	^IdNN8
ff:¤ par	8Gi^12
ff:¤ se	aE7LJM
ff:¤ sera	;I_FCI
ff:¤ ttc	<HhAIC
ff:¤ {x}	cR^IH5
ff:ª .	>W]ICC
ff:º {x}	VaELB7
ff:à #	QG>>KZ
ff:à défaut	dC]Y96
ff:à faire	7aKC>S
ff:à l'avance	a@MA[D
ff:à l'ordre	bJGJa:
ff:à la	P?^09Z
ff:à partir	[V4B;K
ff:à payer	1Y;?Ya
ff:à présenter	GMaKEA
ff:à régler	aB>IFR
ff:à tout	ID9ZBb
ff:à très	8UQX6X
ff:à votre	QaQNQ8
ff:à vous	DC+;Th
ff:à ¤	LN>MNf
ff:è a	a9LaEA
ff:è di	>Je68X
ff:è dovuto	5<4Z;j
ff:è fissata	EX[MF<
ff:è in	Ma:J[@
ff:échéance :	>^DMEQ
ff:échéance {x}	aHDM?K
ff:último día	?FAK@g
ff:überweisen sie	oEFG=5
first	OJ"XD[
ka:after	HBoOB<
ka:already	:KFH=o
ka:amount	iB8A:V
ka:apply	K<X4]H
ka:before	KIi1GM
ka:born	9EOJ9l
ka:by	CJCHDk
ka:cancel	V>NW<O
ka:closed	];:A=d
ka:confirm	_IOG?J
ka:contract	L9Z^5N
ka:cut	m:0-YL
ka:dated	PC_L-S
ka:day	Q=VJ=T
ka:debit	IrLB<C
ka:deliver	^:Q4BQ
ka:discount	U?X?,U
ka:dunning	rDH6F>
ka:ends	9@UETZ
ka:form	F:D?_W
ka:free	"9EEKt
ka:goeson	*GnXHF
ka:guarantee	J?NE1a
ka:instalment	KUbJ?C
ka:insurance	M>YV0P
ka:leave	O/Dw:F
ka:money	[NJF7Y
ka:month	ERkH-G
ka:must	L6g7OK
ka:new	DJeLBH
ka:not	K8aU=Z
ka:notice	aNc4T7
ka:offer	GFU7QR
ka:owed	WSCF1Z
ka:paid	C=AI:s
ka:pay	j8==<[
ka:period	R<O[NK
ka:permit	<ZP:%b
ka:please	a<C?UL
ka:premium	7PHT0l
ka:price	?JW>Ba
ka:received	31TABp
ka:refund	8LKVJb
ka:renew	%DfmJ:
ka:rent	D>PKN^
ka:send	G5ALT^
ka:starts	Y8JaEO
ka:subscri	bIP^>=
ka:tell	7FaRKT
ka:thanks	L;BA0n
ka:trial	;BbVU:
ka:unless	S?[[=F
ka:valid	<<L7-o
ka:visit	==X9Ja
ka:want	L=J[IP
ka:week	.BT:Ck
ka:within	I86YN[
kaa:after lateby	UJa9;K
kaa:after money	MCWIc?
kaa:after month	=LaJaF
kaa:after not	SL_a:-
kaa:after renew	EJaP>@
kaa:after we	WT,AbL
kaa:after year	BMKY?a
kaa:after you	CQY9@V
kaa:already if	Ja8F<a
kaa:already month	:F^a9<
kaa:already not	<CQPSY
kaa:already you	5ZJI8_
kaa:amount money	CLUF@]
kaa:amount owed	eMTNM:
kaa:amount you	M:CI?f
kaa:apply you	VIX>LI
kaa:before money	>B^@>U
kaa:before month	:Ha9;O
kaa:before new	aIGVT>
kaa:before not	>E[GFP
kaa:before tell	9LU=@]
kaa:before we	dHIJ=B
kaa:before year	BX@C5]
kaa:before you	NaEaLG
kaa:bill money	.Va;^P
kaa:bill not	;MEHIg
kaa:bill you	C?"ZeQ
kaa:by closed	KLLMCd
kaa:by day	=LOJFa
kaa:by from	BMZQ6X
kaa:by lateby	CMC@Cj
kaa:by money	jGAK9C
kaa:by new	_N5KAS
kaa:by owed	InXE74
kaa:by pay	<LILEi
kaa:by we	>H>K=m
kaa:by year	EMXM=Y
kaa:by you	T?SSTE
kaa:can by	/Y9;^b
kaa:can cancel	2J:a[S
kaa:can debit	]MZK@@
kaa:can not	TG[W2I
kaa:can pay	8N_MDP
kaa:can send	eLHJ8Q
kaa:can we	7J4TgF
kaa:can you	7D[2Cc
kaa:cancel before	<aSGLN
kaa:cancel contract	GK?FLe
kaa:cancel day	=KoGM<
kaa:cancel lateby	FJi;J8
kaa:cancel month	FEK8Ha
kaa:cancel not	>AV@_=
kaa:cancel we	fDW>L8
kaa:cancel you	b@%AFb
kaa:closed we	;E:FYS
kaa:contract cancel	fH?CJF
kaa:contract goeson	CJRa?H
kaa:contract if	JM>aKP
kaa:contract month	DGVO=]
kaa:contract renew	SK9dB=
kaa:cut you	RIXF;P
kaa:day after	QW=IG^
kaa:day before	/FV;7c
kaa:day from	?MBMEh
kaa:day year	BJXaE9
kaa:day you	2:lDT@
kaa:debit money	[i:S78
kaa:debit not	3Eh3a5
kaa:debit you	UjMJ95
kaa:discount you	ZK5IDb
kaa:ends dated	8KEKFk
kaa:ends if	WM:E>]
kaa:ends you	"TjV?C
kaa:from by	IM=NDi
kaa:from money	P@*G;i
kaa:from we	CKdNG>
kaa:from you	mU]A@3
kaa:goeson before	SYd?=6
kaa:goeson by	I^ZIG>
kaa:goeson closed	ANEMAf
kaa:goeson money	AM][G@
kaa:goeson month	>XV<CT
kaa:goeson not	GJhCDC
kaa:goeson year	CGQaAH
kaa:goeson you	H;Z]W;
kaa:if already	nB6EZ1
kaa:if apply	?LLA[Q
kaa:if money	G];LGQ
kaa:if not	=C]Y>R
kaa:if paid	iL@KC8
kaa:if pay	=DH>XW
kaa:if renew	5@aT=L
kaa:if tell	;@ICYW
kaa:if want	UIiH;=
kaa:if we	/DmQ0E
kaa:if you	V@b>X;
kaa:insurance by	7MB]Ja
kaa:insurance cancel	rJA8G4
kaa:insurance ends	JLS?[O
kaa:insurance leave	aJX=CA
kaa:insurance money	@N?M]^
kaa:insurance pay	>DJMMc
kaa:insurance premium	=M]MIV
kaa:insurance renew	5L:n8?
kaa:insurance you	GZXA>K
kaa:itself money	DIaaA=
kaa:itself year	CAaC@S
kaa:itself you	C_8FH[
kaa:lateby day	T;R_PA
kaa:lateby month	8A_>HU
kaa:lateby trial	CEeH?=
kaa:lateby you	aEGa4<
kaa:leave not	^M]KJ<
kaa:leave you	Q=UPGM
kaa:money already	:LX^@C
kaa:money before	WaIG@?
kaa:money by	jbUEa(
kaa:money closed	lHGJH5
kaa:money day	aK=NHI
kaa:money debit	aPJ@EB
kaa:money from	SeV@;;
kaa:money if	iLBKB:
kaa:money month	F?gOEG
kaa:money new	f=[]?+
kaa:money not	H<5YRW
kaa:money paid	"DHKI~
kaa:money received	1JKNMn
kaa:money refund	7AaLAW
kaa:money subscri	=LZNKK
kaa:money tell	[_PE@;
kaa:money we	E>aKCU
kaa:money week	/W2ER^
kaa:money year	WUaP-:
kaa:money you	_lE:08
kaa:month after	^QaA=:
kaa:month before	,7l5FI
kaa:month by	SLX;BO
kaa:month ends	cI5NGD
kaa:month if	BMhBC>
kaa:month money	.MZ_0L
kaa:month premium	?EHNNh
kaa:month price	AL_T@D
kaa:month we	CLECBf
kaa:month you	>RlCG6
kaa:must by	DJ^K<M
kaa:must new	HNpLI/
kaa:must not	DLJF6f
kaa:must paid	dM7]E9
kaa:must tell	_G^?C>
kaa:must we	aCQ@X>
kaa:must you	0KWE=a
kaa:new bill	EMKFaF
kaa:new day	9MGNL_
kaa:new debit	?[ZIHG
kaa:new not	=K^FHJ
kaa:new premium	<GGLKa
kaa:new starts	<L9IGk
kaa:new subscri	=JJ[FU
kaa:new year	XCRa<>
kaa:new you	4HZ4]K
kaa:not after	8M?FCi
kaa:not already	KNbMFC
kaa:not apply	ND?FBa
kaa:not before	KFnA<8
kaa:not by	SK]TG>
kaa:not can	NJPb<C
kaa:not contract	IL:bEK
kaa:not day	dIXD;7
kaa:not debit	2CdX4K
kaa:not dunning	MH6=>a
kaa:not ends	XNUI]:
kaa:not form	@DHDaX
kaa:not goeson	JAlH/E
kaa:not if	R<_W.C
kaa:not insurance	?IzAE'
kaa:not itself	:KcEDU
kaa:not money	RC?]>O
kaa:not must	C9;<b[
kaa:not new	QIcGS;
kaa:not notice	QL>HE_
kaa:not owed	IE9FV]
kaa:not paid	v>1B48
kaa:not pay	BM6QOa
kaa:not premium	sLDFJ0
kaa:not received	2IaD<P
kaa:not refund	AaD_?E
kaa:not renew	+Ef?k-
kaa:not send	AK7aQ[
kaa:not tell	_CdN2;
kaa:not visit	KLcD7H
kaa:not we	pABJ5F
kaa:not you	D*DaXN
kaa:notice month	GKf<E>
kaa:notice tell	MObMNA
kaa:offer you	CNDLGa
kaa:owed dated	YG9F4S
kaa:owed money	O>CICY
kaa:owed not	]LTJ7G
kaa:owed we	DLJMJa
kaa:owed year	BE5X?d
kaa:owed you	MC?L?j
kaa:paid before	UL;IFZ
kaa:paid by	[DWH5J
kaa:paid money	bHEKBG
kaa:paid you	ALFLIa
kaa:pay amount	cKFE?C
kaa:pay before	]KYKC?
kaa:pay by	X@NG=S
kaa:pay dated	ENHMNa
kaa:pay debit	UR=IKP
kaa:pay from	KL>NH]
kaa:pay money	RCUS6Q
kaa:pay not	MIU?1_
kaa:pay we	aK>U;M
kaa:pay within	:LBKIi
kaa:pay you	Q@?HYU
kaa:period month	?LMJFZ
kaa:permit debit	BAFMJa
kaa:please pay	iMBKB8
kaa:please tell	/KMGUf
kaa:please we	IK>HDf
kaa:please you	NFaXQ;
kaa:premium money	#=VHEt
kaa:premium not	aK?MIM
kaa:premium pay	>HDLNc
kaa:premium period	FNHOOa
kaa:premium we	>HHJKg
kaa:price money	#9cN8U
kaa:received thanks	;NNOOg
kaa:received you	@GSYZI
kaa:refund money	KNFOOa
kaa:renew by	ALeKKA
kaa:renew if	LN_FM=
kaa:renew itself	BANX?V
kaa:renew money	<LVfE8
kaa:renew month	AJaX>B
kaa:renew not	LNjEI8
kaa:renew we	>HYbF2
kaa:renew you	*ZMXd3
kaa:rent by	bNCIJE
kaa:rent money	@Td:[J
kaa:rent month	EL>c:K
kaa:send by	QFQKe9
kaa:send we	PFZA?P
kaa:send you	MD&^PZ
kaa:subscri cancel	mGD;H6
kaa:subscri year	_NGa3H
kaa:subscri you	1^6]HX
kaa:tell by	EEQJ=f
kaa:tell cancel	BLKf?=
kaa:tell day	FYaCK@
kaa:tell month	:Dj2@C
kaa:tell not	SK9b:P
kaa:tell we	A@ZWOE
kaa:tell you	N=MB;c
kaa:unless can	@OZ;c;
kaa:unless cancel	XET7FT
kaa:unless goeson	WKSf62
kaa:unless if	FIj>D7
kaa:unless renew	KIKa@B
kaa:unless we	EGbQT=
kaa:unless you	JCPV,^
kaa:valid by	?I@KJg
kaa:visit money	VL>NHW
kaa:visit new	EMdL:G
kaa:visit premium	<MGDV_
kaa:visit you	7HFL9m
kaa:want leave	ILW_B@
kaa:want renew	?L9JaA
kaa:want you	QGNI]@
kaa:we after	:[XLDJ
kaa:we before	SAV62V
kaa:we by	5J]]8W
kaa:we can	ZF?5YS
kaa:we cancel	_J=Na2
kaa:we closed	WH:G2c
kaa:we debit	WT+N>a
kaa:we dunning	lF;DX4
kaa:we ends	EL@KCg
kaa:we form	FL^E5_
kaa:we goeson	EKfCa0
kaa:we lateby	ZI<H;O
kaa:we leave	aIO^I3
kaa:we money	OpFa"5
kaa:we month	FLfP><
kaa:we must	cG><7P
kaa:we new	IWJ<JY
kaa:we not	I<T_VA
kaa:we offer	RNXJ[:
kaa:we owed	V?JG@Y
kaa:we pay	ZDT7a@
kaa:we renew	KL8VIg
kaa:we starts	O?mI@4
kaa:we subscri	aKYOI<
kaa:we tell	IDW5CZ
kaa:we thanks	?MILKe
kaa:we want	LMTZ>M
kaa:we week	KNjAH9
kaa:we within	EF>OWR
kaa:we year	DCcK6L
kaa:week before	BKiL;?
kaa:week you	E=NNWS
kaa:within day	4HRIEc
kaa:within you	GH7dNE
kaa:year after	9EKPTS
kaa:year guarantee	IL<NKf
kaa:year money	/<Xh6I
kaa:year not	R^M;?P
kaa:year premium	6I8h9S
kaa:year renew	GQB>>a
kaa:year subscri	[bC<:E
kaa:year unless	BHNP@Z
kaa:year we	AKM>aP
kaa:year you	/<WVCV
kaa:you after	[D9D@[
kaa:you already	GSM74_
kaa:you amount	TV4UFT
kaa:you apply	LD,N^Y
kaa:you before	;TaDQO
kaa:you bill	IJQgBF
kaa:you by	4AHXVX
kaa:you cancel	XQXC3I
kaa:you contract	N@SYKH
kaa:you cut	jD9=a8
kaa:you day	Y<LC:a
kaa:you debit	LoCGU8
kaa:you ends	>WPXXC
kaa:you form	GFZ?^=
kaa:you free	9DYMJO
kaa:you from	gFJA6G
kaa:you goeson	/SZ8^S
kaa:you guarantee	aGTR>I
kaa:you if	)AcHXI
kaa:you instalment	5FWCUV
kaa:you insurance	b:=Z;P
kaa:you lateby	P<Q:TN
kaa:you leave	.DSiC=
kaa:you money	>GY77h
kaa:you month	%bQRAN
kaa:you must	IHpB<>
kaa:you new	AVBFHd
kaa:you not	DOiQ5E
kaa:you notice	]L[I]2
kaa:you owed	@ZG=<a
kaa:you paid	AEBBaZ
kaa:you pay	WM[@9K
kaa:you premium	6SUS;S
kaa:you price	==Z6JY
kaa:you received	a<E9UI
kaa:you refund	ED;H>h
kaa:you renew	V@aPV8
kaa:you subscri	fJETT=
kaa:you tell	4RkV9D
kaa:you unless	>FjD<H
kaa:you want	JD@UVS
kaa:you we	<<ZY>V
kaa:you week	OHaC;N
kaa:you within	JI@Z?a
kaa:you year	?aOY&P
kb:after	MJ_D7P
kb:amount	j^A?1M
kb:apply	@6G9ab
kb:before	X<GQZF
kb:bill	UX*JEe
kb:born	<F9M?~
kb:by	S?TPXK
kb:can	U:@Vi=
kb:cancel	",>~N-
kb:closed	:@I@Bz
kb:confirm	187/k_
kb:contract	3?uL4P
kb:cut	G1=E-w
kb:dated	KGIFNb
kb:debit	L~?>:1
kb:deliver	:/;>Sn
kb:discount	EL22Pn
kb:dunning	SEH7D[
kb:ends	PFvC<:
kb:form	><MGkN
kb:free	:KG3]V
kb:from	EOCHHf
kb:goeson	>UgT@@
kb:guarantee	57~.*2
kb:if	UQK]V:
kb:instalment	d[7B4Q
kb:insurance	1Gt@3S
kb:itself	>n0TDS
kb:lateby	_@SaO8
kb:leave	@Kbw=1
kb:money	ga:G;M
kb:month	JViP;;
kb:must	cDTXG9
kb:new	7hI>UJ
kb:not	M?IiHK
kb:notice	0>2~@W
kb:offer	"D"49~
kb:owed	bU?@TE
kb:paid	S?MA6h
kb:pay	~Z1=4P
kb:period	J?[I@^
kb:permit	.:yCJE
kb:please	qBCCl"
kb:premium	na'6.P
kb:price	IFF+9m
kb:received	BA;LKo
kb:refund	".T5J~
kb:renew	,SVz'@
kb:rent	ZCt=>9
kb:send	,@5Gua
kb:starts	?=D?Xg
kb:subscri	?Jg^9E
kb:tell	-BCqYJ
kb:thanks	X?/QBX
kb:trial	,B];Ea
kb:unless	@^<~5-
kb:valid	1@w<<K
kb:visit	C7@8ac
kb:want	M=[sI+
kb:we	VP=MJ]
kb:within	_5DFIN
kb:year	DIfRW;
kb:you	IHfFNP
kbb:after by	VIYEV?
kbb:after dated	=X9MCa
kbb:after lateby	6JaE>Q
kbb:after tell	QHT[9M
kbb:after we	3da[9>
kbb:after year	:U?LId
kbb:after you	BZV87U
kbb:already by	<?NW@W
kbb:already from	G^<KIL
kbb:already month	CfCCLG
kbb:already not	9I4H]Z
kbb:already paid	5F8GGp
kbb:already year	IF?UBa
kbb:already you	RX*ONU
kbb:amount before	ZPa<3A
kbb:amount by	k@04/N
kbb:amount debit	>hKKJA
kbb:amount from	^=[MCA
kbb:amount if	LcKLL<
kbb:amount instalment	<EGLKg
kbb:amount lateby	VCN8=W
kbb:amount must	jH@>=>
kbb:amount not	r30:1D
kbb:amount owed	aT1C0H
kbb:amount pay	Z9oF84
kbb:amount received	@@JLLe
kbb:amount we	RIQG9W
kbb:amount you	EcF92Y
kbb:apply before	VJ=FOQ
kbb:apply by	HDT;XM
kbb:apply dated	DNHOJd
kbb:apply form	aNQL;L
kbb:apply from	[;3LFi
kbb:apply renew	8Me=NC
kbb:apply tell	VLX8]A
kbb:apply we	>KZ?PR
kbb:apply you	[@/XRa
kbb:before amount	WaKNL7
kbb:before by	dHO>7H
kbb:before can	ML6<WR
kbb:before debit	=_DLGO
kbb:before ends	NBDW:[
kbb:before if	[GV9;O
kbb:before instalment	H4FLKa
kbb:before money	@X3cBQ
kbb:before month	Z@]H=B
kbb:before new	ZVG^8G
kbb:before not	;YZ<>S
kbb:before owed	aLHNJC
kbb:before we	VY4XDE
kbb:before year	WBV;X@
kbb:before you	xGEHL0
kbb:bill amount	bTKMM<
kbb:bill by	MB0UTT
kbb:bill dated	EGLIFc
kbb:bill debit	MhBC<?
kbb:bill ends	B40F?o
kbb:bill from	BJBNLk
kbb:bill if	c_>D:-
kbb:bill money	fG1@@M
kbb:bill not	aE3GDN
kbb:bill owed	ACAI4k
kbb:bill pay	Hc@D<M
kbb:bill period	/CLEY[
kbb:bill we	ab?HU4
kbb:bill year	J86d^L
kbb:bill you	TW0YAO
kbb:born by	JN>^IL
kbb:born dated	ILFMKb
kbb:by after	IJ2EaT
kbb:by already	L@TOIP
kbb:by amount	b/KGGI
kbb:by before	SK=Eg3
kbb:by contract	[N=MLY
kbb:by dated	lKeKH)
kbb:by day	AE4@Ti
kbb:by debit	?;CKIh
kbb:by ends	GENb/M
kbb:by from	<H[J7S
kbb:by if	EK8XEb
kbb:by itself	QZ;OBP
kbb:by lateby	LCQH:a
kbb:by owed	-aRH;S
kbb:by pay	X>1?1[
kbb:by permit	<NbK;L
kbb:by please	1L@Kab
kbb:by renew	JN?aJK
kbb:by tell	WK9SSD
kbb:by we	>;H<Pd
kbb:by year	YLaB>?
kbb:by you	eQH5X<
kbb:can after	:HXJ<W
kbb:can before	WFTZJ8
kbb:can bill	CKAKIa
kbb:can by	N=PNi0
kbb:can cancel	-GCYp"
kbb:can ends	7I9jRS
kbb:can from	J9UXSG
kbb:can lateby	:Ih@ED
kbb:can leave	bI8e&J
kbb:can money	<DUHT_
kbb:can not	ID;;Kk
kbb:can paid	yK1LA,
kbb:can pay	{F3@>,
kbb:can please	:M?G^Q
kbb:can send	-JX>b?
kbb:can tell	UJRD[=
kbb:can trial	EM8M?k
kbb:can visit	9NUK<d
kbb:can we	]DYI>K
kbb:can you	n;[MH)
kbb:cancel before	/A9m'J
kbb:cancel by	">"~^.
kbb:cancel can	>?LgQ(
kbb:cancel contract	MGj8>?
kbb:cancel day	@LOBK^
kbb:cancel ends	9?0Oj?
kbb:cancel free	?J74t+
kbb:cancel from	JKSbI:
kbb:cancel if	]K<UBO
kbb:cancel lateby	MH:k;5
kbb:cancel money	8MMKGh
kbb:cancel month	FXZ<AR
kbb:cancel must	;L5l5F
kbb:cancel not	*=2MvE
kbb:cancel renew	JNaEE;
kbb:cancel tell	=HGv)1
kbb:cancel we	XNWa-;
kbb:cancel you	k<Je47
kbb:closed after	ZKhLH3
kbb:closed already	IL?LHg
kbb:closed amount	2IIMJr
kbb:closed by	KB?2Wa
kbb:closed day	RA5GTT
kbb:closed from	QF+FY[
kbb:confirm by	7L3CeU
kbb:confirm money	9MMNLi
kbb:confirm we	HLCIGe
kbb:confirm you	O>CBaP
kbb:contract by	'CI^TS
kbb:contract can	<KGU;_
kbb:contract cancel	;EW;@T
kbb:contract closed	CJiF@:
kbb:contract ends	1@Y:?Y
kbb:contract form	VDGC9Z
kbb:contract goeson	IJL<I[
kbb:contract if	cAo9?1
kbb:contract lateby	=N^IEL
kbb:contract money	:J@jR?
kbb:contract month	7A_NCL
kbb:contract not	>IKXAV
kbb:contract pay	cJ<;CK
kbb:contract period	KNfLM=
kbb:contract rent	:GbU=H
kbb:contract starts	HA)C>z
kbb:contract we	5MKaYU
kbb:contract year	GH~CC"
kbb:contract you	MAvE92
kbb:cut by	WGO>7V
kbb:cut we	3C?EDr
kbb:cut you	]9*?9d
kbb:dated amount	8VEE<i
kbb:dated apply	@NGNLc
kbb:dated bill	2@HLIs
kbb:dated born	JIEMKm
kbb:dated by	bLSF:D
kbb:dated cancel	@K;?>m
kbb:dated cut	8GZMLR
kbb:dated debit	PZ@H?H
kbb:dated ends	CIlC;=
kbb:dated insurance	JL>LKf
kbb:dated lateby	_6Sb88
kbb:dated new	/>jH?I
kbb:dated notice	FMAKKl
kbb:dated owed	b:2CNE
kbb:dated pay	IUAH@V
kbb:dated premium	XGCJ;Q
kbb:dated received	CJILGa
kbb:dated refund	<I@Lh@
kbb:dated send	FMENGe
kbb:dated starts	IK=MJk
kbb:dated tell	7FSPDU
kbb:dated trial	IMENJc
kbb:dated visit	@J@L_J
kbb:dated we	]K;MEL
kbb:dated you	7WU^CG
kbb:day after	N_YHA>
kbb:day before	V^T@1L
kbb:day by	XAZ=LB
kbb:day ends	(@]D@U
kbb:day from	8H4GV_
kbb:day if	=CLD<^
kbb:day not	8I7acB
kbb:day pay	h==><@
kbb:day we	/DOAVY
kbb:day you	8CMAfK
kbb:debit amount	NaFJKA
kbb:debit before	4d7H1]
kbb:debit bill	[@IKHM
kbb:debit by	I+Q1N[
kbb:debit dated	ZAaKG=
kbb:debit ends	TAh@=>
kbb:debit from	<GPHDc
kbb:debit if	;a@Y7X
kbb:debit insurance	II?KJg
kbb:debit lateby	dWAE@?
kbb:debit leave	58nF?=
kbb:debit money	Ti*a=,
kbb:debit must	HGaE=M
kbb:debit new	7r3HA4
kbb:debit not	73I:c^
kbb:debit paid	aMUNL<
kbb:debit pay	^_5=2F
kbb:debit period	FJ:KLh
kbb:debit please	aLMLJC
kbb:debit valid	CCbE@E
kbb:debit we	FfYZ6B
kbb:debit year	dU?]>9
kbb:debit you	ApK6Y5
kbb:deliver by	:CI>Fg
kbb:deliver owed	=GJMAf
kbb:deliver pay	aE@KHH
kbb:deliver you	]E/WUG
kbb:discount by	@HBFCd
kbb:discount money	DFSJ?_
kbb:discount you	.bEHTV
kbb:dunning by	SG[9CN
kbb:dunning money	aDBNIE
kbb:dunning tell	0KXIXU
kbb:ends amount	l7=IE:
kbb:ends by	,IQSWW
kbb:ends contract	4B^c=0
kbb:ends dated	"?lB<F
kbb:ends day	NC_a<>
kbb:ends from	5DWJAU
kbb:ends if	SCQT8L
kbb:ends insurance	KMmMM2
kbb:ends lateby	^NdLL5
kbb:ends money	M:ENG^
kbb:ends not	W90>=l
kbb:ends pay	Zm7MH-
kbb:ends period	bBDADD
kbb:ends we	<?PV5e
kbb:ends year	7URW>M
kbb:ends you	[IIZ@L
kbb:form before	.FY8XN
kbb:form by	5@&WiK
kbb:form dated	EK?LEh
kbb:form ends	_H?JHU
kbb:form if	BYhEH4
kbb:form money	wWMD&,
kbb:form month	FGiGC=
kbb:form must	7M;eR8
kbb:form not	OKE;[T
kbb:form owed	]LDJd3
kbb:form pay	0D<M]n
kbb:form permit	=LIH2b
kbb:form send	:Lb<TH
kbb:form we	THaY/J
kbb:form you	";v.g-
kbb:free by	I;5PbK
kbb:free cancel	?D,.eP
kbb:free deliver	JM;NFf
kbb:free ends	GLCNJa
kbb:free if	<M:ESY
kbb:free month	gOAE?A
kbb:free you	UPf@->
kbb:from already	1<RI^L
kbb:from ends	:K_IKJ
kbb:from lateby	:KaLZ<
kbb:from money	"cLH:]
kbb:from month	cL]MF6
kbb:from not	8cLaY1
kbb:from we	a;a5GF
kbb:from you	nZBPQ/
kbb:goeson by	K7a;-U
kbb:goeson closed	CNHMJd
kbb:goeson ends	??MF?Z
kbb:goeson from	7@kGU8
kbb:goeson money	Xm:HH4
kbb:goeson month	2dVO;F
kbb:goeson not	HXd=>D
kbb:goeson tell	@L>e<M
kbb:goeson we	UKMc>;
kbb:goeson year	WGT>^C
kbb:goeson you	D:Zf_+
kbb:guarantee by	*<k.+J
kbb:guarantee ends	EIgMJ:
kbb:guarantee goeson	LHkML4
kbb:guarantee year	<HMIAZ
kbb:guarantee you	:NlET7
kbb:if already	UU0L7[
kbb:if amount	uJ=G@.
kbb:if before	X@1=JX
kbb:if by	]:,UMN
kbb:if can	i?UCY3
kbb:if cut	INFLJa
kbb:if debit	Qh7@69
kbb:if discount	>e@MJE
kbb:if ends	6IaH^=
kbb:if form	7=bS@I
kbb:if from	>bJH=M
kbb:if lateby	>Re=<C
kbb:if leave	FIKZ=W
kbb:if money	u^/500
kbb:if not	B;SjQ5
kbb:if owed	U?3Z8Y
kbb:if paid	fD:E<C
kbb:if pay	H2A>cX
kbb:if received	hI?XV0
kbb:if renew	.^EL*a
kbb:if starts	>:[I=O
kbb:if tell	8B<ScL
kbb:if visit	9J>L^U
kbb:if want	BNrEN*
kbb:if we	gAXNI9
kbb:if year	2BXc6G
kbb:if you	7TD__G
kbb:instalment bill	<hCNL=
kbb:instalment by	X?U=QE
kbb:instalment ends	bR@I>F
kbb:instalment if	aS6D=K
kbb:instalment lateby	4[KIG^
kbb:instalment money	z76JF>
kbb:instalment new	aIFOJE
kbb:instalment not	P>IC<a
kbb:instalment owed	EM?J9a
kbb:instalment premium	@LNONd
kbb:instalment received	<MINKf
kbb:instalment year	7NGOOe
kbb:instalment you	QKgD?>
kbb:insurance by	FVh8V;
kbb:insurance cancel	aFgU<,
kbb:insurance dated	9F=ICm
kbb:insurance ends	0BwB<?
kbb:insurance from	I?_D;J
kbb:insurance goeson	9dLNMC
kbb:insurance if	i75I<]
kbb:insurance leave	2A[98U
kbb:insurance must	4L=>8p
kbb:insurance not	YDS;XC
kbb:insurance paid	UJ7GCW
kbb:insurance pay	EECKGa
kbb:insurance period	CFhCF>
kbb:insurance permit	HM<NMf
kbb:insurance renew	@2;U7j
kbb:insurance starts	?H<G;m
kbb:insurance tell	9JbJ:H
kbb:insurance year	jROA?:
kbb:insurance you	>CgK0D
kbb:itself from	3aGGZO
kbb:itself lateby	=K>;l6
kbb:itself renew	'P@d<V
kbb:itself we	=X>CAV
kbb:itself you	==;X>j
kbb:lateby bill	=QYCAS
kbb:lateby by	eP[,??
kbb:lateby cancel	3C,p7:
kbb:lateby dated	j@REh"
kbb:lateby day	P._YV<
kbb:lateby debit	9O=@UZ
kbb:lateby instalment	BW>KC^
kbb:lateby money	QhVIJ)
kbb:lateby month	(a[O5S
kbb:lateby owed	9g>MBA
kbb:lateby pay	a+):<Y
kbb:lateby premium	]a:LF<
kbb:lateby received	DLDJEc
kbb:lateby send	aH>a?M
kbb:lateby visit	/CaBHR
kbb:lateby we	9YG6aN
kbb:lateby week	NGNZU@
kbb:lateby year	aEP@U>
kbb:lateby you	IKTZ)N
kbb:leave after	<ERDDW
kbb:leave by	?RWXGJ
kbb:leave can	SI4bV4
kbb:leave closed	@LmJJ5
kbb:leave ends	TKZRX2
kbb:leave from	TH2F]a
kbb:leave starts	=IZJCR
kbb:leave tell	;LGs*>
kbb:leave we	I:.aNZ
kbb:leave you	gg<N/2
kbb:money after	TbCNM6
kbb:money already	Ji;ID;
kbb:money amount	DLILHa
kbb:money before	ZUA:2L
kbb:money bill	kP@MK5
kbb:money by	iFJA9K
kbb:money can	qETH9-
kbb:money closed	YNMO_:
kbb:money dated	]G;MLW
kbb:money debit	+f>G3[
kbb:money dunning	QLFN?a
kbb:money ends	d]NGA-
kbb:money form	ID?L<d
kbb:money from	aW%N?J
kbb:money if	RY(aO?
kbb:money instalment	MfQEE=
kbb:money itself	9dHMII
kbb:money lateby	i?654E
kbb:money month	GbI?;N
kbb:money must	}D;N,/
kbb:money new	C8<bEU
kbb:money not	s9&(1G
kbb:money owed	c;<JQL
kbb:money paid	6H[IGc
kbb:money pay	<P?FLj
kbb:money please	hG@E4F
kbb:money price	FBAM?d
kbb:money received	M:9E=b
kbb:money refund	W@]Ge1
kbb:money send	LBVF2^
kbb:money starts	h6FOL<
kbb:money subscri	bX?LK:
kbb:money tell	J^8C?V
kbb:money want	e@DJ?D
kbb:money we	aIN>?J
kbb:money week	aV7XGB
kbb:money within	BLBMCb
kbb:money year	@aU@;O
kbb:money you	PP1O'a
kbb:month amount	V>@HIS
kbb:month before	,MeZH,
kbb:month by	K=aQ5G
kbb:month debit	M[;DGL
kbb:month ends	R5g@9B
kbb:month free	CL?MAd
kbb:month from	AWA?3b
kbb:month if	W8MQYE
kbb:month instalment	CIKMNa
kbb:month lateby	P4b=];
kbb:month leave	[:oII0
kbb:month money	HO/FD_
kbb:month new	PVAH:U
kbb:month not	2V[E]>
kbb:month notice	8HOXZH
kbb:month owed	7<?Kac
kbb:month pay	>H=H=f
kbb:month premium	YO:JGT
kbb:month rent	__@NH0
kbb:month starts	YXOB<I
kbb:month tell	]]3W=K
kbb:month we	[_b521
kbb:month you	LQTdE>
kbb:must apply	7MZH[K
kbb:must before	f?[,8B
kbb:must by	I<PcY8
kbb:must cancel	<MWOWI
kbb:must dunning	OL9FdG
kbb:must ends	.FCU6j
kbb:must form	1LYaT4
kbb:must from	HLNX5R
kbb:must lateby	TY5PZ<
kbb:must money	~B<><)
kbb:must month	?N7f<U
kbb:must not	)eM.Sd
kbb:must paid	lJ9KC=
kbb:must pay	a@8=.Q
kbb:must please	JMeD3J
kbb:must received	bF7EY>
kbb:must refund	rJ1E28
kbb:must send	ZK7@JU
kbb:must tell	1GK[OR
kbb:must we	Z;J]IC
kbb:must you	Q:RMQH
kbb:new amount	/a@JF_
kbb:new apply	;G=KEh
kbb:new before	I?RRPM
kbb:new bill	U]S?0B
kbb:new by	@4^-RO
kbb:new can	5Da>1^
kbb:new closed	HJ?N?i
kbb:new day	YV2F3S
kbb:new debit	>r/9M4
kbb:new deliver	9GPI4l
kbb:new ends	MJU;2S
kbb:new from	G?;I?w
kbb:new if	HS[>+Y
kbb:new instalment	Ua)E:I
kbb:new lateby	O7a.PD
kbb:new money	Oa1]6D
kbb:new month	c>SJCB
kbb:new must	?Ea=N>
kbb:new owed	-PX<]H
kbb:new pay	cE,CLI
kbb:new period	dA;K?I
kbb:new permit	::^EU<
kbb:new premium	2pCLL6
kbb:new price	EWGC7[
kbb:new rent	MYAC6Y
kbb:new starts	;CeH6J
kbb:new subscri	4iGY@@
kbb:new trial	7>iES2
kbb:new visit	22XC[L
kbb:new we	=Q4D5n
kbb:new year	4N:eTI
kbb:new you	@_RYJD
kbb:not after	Q@aQ0F
kbb:not already	aH2^UF
kbb:not amount	gLEIF=
kbb:not apply	7U<LOb
kbb:not before	H=OTKR
kbb:not bill	VB7YCQ
kbb:not by	h<MYK8
kbb:not can	LD<D]^
kbb:not cancel	>8hJ*K
kbb:not closed	9EfF;F
kbb:not contract	?IaVCH
kbb:not cut	[?M<>S
kbb:not dated	ZHGF?N
kbb:not day	2GK@Gh
kbb:not deliver	RNEa@N
kbb:not dunning	[M;LFY
kbb:not ends	NA_@RG
kbb:not form	8]Ha_5
kbb:not from	IUJ6H[
kbb:not goeson	NSPoI)
kbb:not if	G:GSaR
kbb:not insurance	kISFB5
kbb:not lateby	ZB:c9E
kbb:not money	8i4N7[
kbb:not must	"<;GUt
kbb:not new	6CfY0H
kbb:not owed	TPJ@NO
kbb:not paid	z?W20+
kbb:not pay	ZHS17O
kbb:not please	GL>[?[
kbb:not premium	PI;C?a
kbb:not price	YH6E^G
kbb:not renew	.F]d/@
kbb:not send	?K:@Z]
kbb:not subscri	cS>[F9
kbb:not tell	"@Oak2
kbb:not valid	;I]GAN
kbb:not visit	1J:FKj
kbb:not want	"T%~"a
kbb:not we	cWPMQ.
kbb:not week	:]VFWC
kbb:not year	5:3=ag
kbb:not you	7PPkd7
kbb:notice by	=J6s10
kbb:notice dated	DLACIo
kbb:notice must	+MM^e1
kbb:notice rent	5N]HLa
kbb:notice tell	7LPYAe
kbb:notice you	JEZ75R
kbb:offer by	2D88Wf
kbb:offer ends	9=;D;n
kbb:offer from	MaANIF
kbb:offer valid	?G"B?}
kbb:offer you	FLHL?]
kbb:owed after	MKGF@Y
kbb:owed amount	a^7?8+
kbb:owed before	FBaD.W
kbb:owed by	aOVDF?
kbb:owed dated	jN6FGA
kbb:owed day	c;bMB3
kbb:owed debit	ZLaMG9
kbb:owed ends	NbTF=A
kbb:owed from	Y@:H7U
kbb:owed if	VEJC8[
kbb:owed instalment	Y]@LB>
kbb:owed lateby	@>@KDi
kbb:owed leave	9QJFFa
kbb:owed money	aA;AKR
kbb:owed new	YhEOK0
kbb:owed not	BGY?C]
kbb:owed paid	=NHONe
kbb:owed pay	bOCG@E
kbb:owed received	A=DNKj
kbb:owed refund	7FHK?m
kbb:owed renew	<>a?>H
kbb:owed we	WgHSW5
kbb:owed you	MT6AUW
kbb:paid after	ZI7FFO
kbb:paid before	sE6?56
kbb:paid by	cJL?6J
kbb:paid dated	[JVNK@
kbb:paid debit	8M=IFc
kbb:paid ends	6L5MJt
kbb:paid money	=?;LEl
kbb:paid not	hIQHI;
kbb:paid owed	6BILGk
kbb:paid pay	5EJNLm
kbb:paid thanks	@NKONa
kbb:paid we	FH@K9d
kbb:paid within	xLALB(
kbb:paid you	DZI=3_
kbb:pay after	@E[NJX
kbb:pay already	a^FMD0
kbb:pay amount	^H?@9N
kbb:pay before	i=/9(Q
kbb:pay bill	]HHG?N
kbb:pay by	rP=>1F
kbb:pay dated	C::GEe
kbb:pay day	t=BJ?/
kbb:pay debit	5v=IC0
kbb:pay ends	B.RG?c
kbb:pay form	uFRHU%
kbb:pay from	HZ7KCY
kbb:pay goeson	j_PEI*
kbb:pay if	nNY881
kbb:pay instalment	~?ILK"
kbb:pay insurance	)6cLRW
kbb:pay lateby	];0BMP
kbb:pay leave	IVdKH<
kbb:pay month	@@FLKc
kbb:pay must	f;9/-M
kbb:pay new	?NHD]U
kbb:pay not	a=&.(Z
kbb:pay owed	XT6F1P
kbb:pay period	EJ;JJf
kbb:pay please	lKA;1D
kbb:pay received	==IHGg
kbb:pay rent	aK;HBJ
kbb:pay starts	Ke9LPB
kbb:pay subscri	aG2];?
kbb:pay tell	dK?6VI
kbb:pay we	q1-2*G
kbb:pay year	W@=C=Z
kbb:pay you	Og"66a
kbb:period already	aG1KIM
kbb:period bill	?K9KFq
kbb:period by	[?SK8L
kbb:period ends	TC[G@G
kbb:period if	VQ]T6<
kbb:period insurance	:BkGE=
kbb:period money	H;>EIa
kbb:period month	;FYIaA
kbb:period owed	T>HLFS
kbb:period pay	I=CKK^
kbb:period starts	<D9B=r
kbb:period we	FKKL?b
kbb:permit by	@Da=a;
kbb:permit cancel	HNaJKC
kbb:permit dated	FM=KBh
kbb:permit ends	3BSR0Y
kbb:permit from	?HXJXG
kbb:permit insurance	GLaKGB
kbb:permit must	7JkB4F
kbb:permit not	JJa<X9
kbb:permit owed	5EmF-M
kbb:permit period	?KTKJX
kbb:permit premium	^F5GEJ
kbb:permit valid	GImI@7
kbb:permit year	;IYY>K
kbb:permit you	<Co@@=
kbb:please amount	gJHK@<
kbb:please bill	?W>C9g
kbb:please by	V@CRd"
kbb:please form	;I=?k?
kbb:please lateby	_LUB:=
kbb:please money	rE>H76
kbb:please not	0B_YJ[
kbb:please owed	KKJM?_
kbb:please pay	~FFG9%
kbb:please send	eG.Qc)
kbb:please tell	=VF6^S
kbb:please visit	EKXG8]
kbb:please we	_CIZI=
kbb:please within	cLAA8J
kbb:please you	K8H,u<
kbb:premium before	RH>??a
kbb:premium by	Z<92AZ
kbb:premium debit	E[@JFK
kbb:premium from	K>>C?g
kbb:premium if	2kCIAC
kbb:premium insurance	DZ@LIY
kbb:premium lateby	cI=B@I
kbb:premium money	TV.BCW
kbb:premium month	aIDLKC
kbb:premium must	jI<F7?
kbb:premium new	Wa1[9B
kbb:premium not	cI@>BI
kbb:premium owed	L5BD/c
kbb:premium paid	kF=JC>
kbb:premium pay	GU@HC[
kbb:premium period	WWPE>I
kbb:premium received	aK9JGH
kbb:premium tell	@LNONd
kbb:premium we	F_AF>S
kbb:premium year	WWO?@H
kbb:premium you	YUIG@I
kbb:price apply	JFANJd
kbb:price by	A8L7Fb
kbb:price from	IH=aHT
kbb:price guarantee	@GX>@Q
kbb:price if	a>0=8[
kbb:price money	;WT;5_
kbb:price new	<FCLCf
kbb:price owed	h;:M9B
kbb:price paid	fOJNC<
kbb:price you	KBIB?^
kbb:received after	SB:HES
kbb:received before	LH/a3[
kbb:received by	_A>NX@
kbb:received ends	5[JKIW
kbb:received from	-]aHaC
kbb:received money	=@FDCn
kbb:received not	eH>T5G
kbb:received owed	?L=LFl
kbb:received paid	@NBNJe
kbb:received pay	aLLKIB
kbb:received premium	)CLKKw
kbb:received tell	JIAACb
kbb:received thanks	iKJMK:
kbb:received we	WI3][5
kbb:received you	G78R;k
kbb:refund amount	Q?CH@Y
kbb:refund bill	9OQMEa
kbb:refund by	[J=I8S
kbb:refund debit	XF4MIU
kbb:refund money	:5TABg
kbb:refund you	"9HB:}
kbb:renew before	4HcDIL
kbb:renew by	<4La;Q
kbb:renew contract	?INJDb
kbb:renew dated	5Xb4A@
kbb:renew from	XB>a=K
kbb:renew if	a_R?F<
kbb:renew itself	.OCR3e
kbb:renew money	HIHcH:
kbb:renew month	P=>i;H
kbb:renew not	;D>d>V
kbb:renew tell	HK@_8Q
kbb:renew unless	AJPaD4
kbb:renew we	UB?^Y9
kbb:renew year	>j<j=&
kbb:renew you	8JYjI7
kbb:rent before	JDb=;J
kbb:rent by	@@b.XE
kbb:rent cancel	FKiHI:
kbb:rent ends	H6aE:O
kbb:rent free	<IWMJS
kbb:rent goeson	GNoKJ0
kbb:rent if	XNLa8F
kbb:rent lateby	hLX@F2
kbb:rent money	ZZ?H>F
kbb:rent month	:Aa?ZG
kbb:rent must	JM<ADc
kbb:rent not	^D?a6C
kbb:rent owed	c<2ING
kbb:rent pay	g=8J;F
kbb:rent period	]LZML?
kbb:rent received	UL@J?[
kbb:rent starts	KGDD>d
kbb:rent we	7Y3KAk
kbb:rent year	(YhHEB
kbb:rent you	]<lV10
kbb:send before	;BIP[P
kbb:send by	EB2CnE
kbb:send ends	HJ?KDd
kbb:send form	8DeNUG
kbb:send lateby	KJ@aPL
kbb:send money	RQ:F(]
kbb:send owed	0??K[d
kbb:send pay	VFKH<S
kbb:send we	I?[Qi(
kbb:send year	RL:FJ_
kbb:send you	CL)9fW
kbb:starts amount	AJNOOb
kbb:starts by	KBgE2F
kbb:starts dated	CHIKBc
kbb:starts ends	7BkEB:
kbb:starts from	8HeD<B
kbb:starts month	VWQK=M
kbb:starts you	3EMU:a
kbb:subscri before	5G?>Ub
kbb:subscri cancel	6=X[8T
kbb:subscri dated	=I6EHm
kbb:subscri ends	T@]HAD
kbb:subscri goeson	^E^RA:
kbb:subscri if	M?HTAZ
kbb:subscri insurance	JMaLMA
kbb:subscri lateby	/EFn;P
kbb:subscri leave	4>J>Q]
kbb:subscri money	deUVB'
kbb:subscri month	K9^XBB
kbb:subscri not	a<Di*=
kbb:subscri owed	J_GI>L
kbb:subscri paid	aEjGK.
kbb:subscri renew	,VBUQW
kbb:subscri want	RL7aBQ
kbb:subscri we	QH8<LZ
kbb:subscri year	?FXIXK
kbb:subscri you	R7^L[=
kbb:tell already	BFJMAa
kbb:tell amount	@FR?J[
kbb:tell before	C:=]TL
kbb:tell by	%AJc^F
kbb:tell can	^N<@]<
kbb:tell cancel	DKPVR>
kbb:tell contract	;K;G=p
kbb:tell dated	<I6E=t
kbb:tell ends	h8CB9I
kbb:tell from	R=IZ^?
kbb:tell if	@<;X0h
kbb:tell insurance	JOfGN>
kbb:tell lateby	+CUaIE
kbb:tell must	)J.qQB
kbb:tell not	'CBlDS
kbb:tell notice	<N<h:E
kbb:tell pay	iEGYD9
kbb:tell permit	>I2YDl
kbb:tell send	XGY>5T
kbb:tell we	+IImd*
kbb:tell year	BDaMY@
kbb:tell you	G8NKVU
kbb:thanks money	cNOOO>
kbb:thanks you	ZA2DOR
kbb:trial by	<IaCLF
kbb:trial from	KN:MBi
kbb:trial owed	ACWKa3
kbb:trial premium	CFiKJ8
kbb:unless cancel	JXDaD?
kbb:unless if	HLAaHG
kbb:unless we	SX<Va=
kbb:unless you	QF8g;@
kbb:valid already	CJdLK@
kbb:valid by	<Ce;BO
kbb:valid from	PA[D=M
kbb:valid month	HKdNCA
kbb:valid you	LHjH>:
kbb:visit before	PJ[:@M
kbb:visit by	VCB6XN
kbb:visit from	FKKL>h
kbb:visit if	OH>CaI
kbb:visit lateby	>LNB^J
kbb:visit pay	pJHHI0
kbb:visit premium	cIAHAI
kbb:visit we	6JZHGc
kbb:visit you	PQ->J]
kbb:want by	WA>Ii.
kbb:want goeson	9E_R2M
kbb:want if	SJ>Xg-
kbb:want leave	.TFmH?
kbb:want money	eEEG<E
kbb:want must	7Mi=O<
kbb:want not	*WAr,S
kbb:want pay	pK=E=2
kbb:want renew	LLLd1G
kbb:want tell	.GVZPH
kbb:want we	^CKa0K
kbb:want you	N?e_J%
kbb:we after	c@@B.R
kbb:we already	Ya9J=M
kbb:we amount	[W0:;R
kbb:we before	Q?5OcF
kbb:we bill	NW>IAV
kbb:we by	KI;WWP
kbb:we cancel	l3Z,8E
kbb:we closed	NI9HSa
kbb:we confirm	SEWH<O
kbb:we contract	5@fC9J
kbb:we cut	KA3IBh
kbb:we dated	XKBK@U
kbb:we day	][AHH@
kbb:we debit	[kENC&
kbb:we deliver	CKC]aF
kbb:we ends	g5B:0V
kbb:we form	,GVF^M
kbb:we free	FK_L=J
kbb:we from	Ra*?3W
kbb:we goeson	.f[RZ8
kbb:we if	TiH9:L
kbb:we instalment	TRaKF:
kbb:we insurance	7L2K^e
kbb:we leave	Z1@-3e
kbb:we money	UXGB8J
kbb:we month	H9W8-c
kbb:we must	cLFnK%
kbb:we new	hD<P@E
kbb:we not	:1aLNZ
kbb:we notice	7MXc<M
kbb:we offer	MNDOIb
kbb:we owed	QX?NHS
kbb:we pay	".@?E~
kbb:we permit	?LEJT]
kbb:we please	w@FSI*
kbb:we price	GD<H[S
kbb:we refund	/=aDC_
kbb:we renew	N?Do5C
kbb:we rent	/FUBYO
kbb:we send	(CG4@~
kbb:we starts	L>1HaU
kbb:we subscri	-CXV[F
kbb:we tell	*FS_D]
kbb:we valid	=YK?]L
kbb:we visit	i?LEKA
kbb:we want	RLMC8U
kbb:we week	WHAJ=Y
kbb:we within	eLFI;D
kbb:we year	X?YC0K
kbb:week already	GK?NEi
kbb:week before	^If929
kbb:week by	SG6AQ_
kbb:week from	GIDLCf
kbb:week paid	8@FKHj
kbb:week starts	9FRHRU
kbb:week you	ha9F89
kbb:within by	JG?FaO
kbb:within day	IGXH>P
kbb:within we	fLANKC
kbb:within week	aK?F5O
kbb:within you	S?ZEOJ
kbb:year before	9:(QbV
kbb:year by	Q6dAW9
kbb:year debit	SdCLE?
kbb:year ends	J>hC=H
kbb:year from	F:YBUO
kbb:year goeson	GUfIK7
kbb:year guarantee	9DrFU1
kbb:year if	/8Sh1a
kbb:year instalment	[J>KFQ
kbb:year insurance	@RBIDd
kbb:year lateby	9MbI]9
kbb:year leave	=EV@8Y
kbb:year money	mfER1%
kbb:year new	SEVIb2
kbb:year not	9KZb?>
kbb:year owed	cATGT1
kbb:year paid	JMbMJB
kbb:year pay	AJMONa
kbb:year premium	aR9GCR
kbb:year price	[^YJG5
kbb:year rent	5_9F?[
kbb:year subscri	[VTPd+
kbb:year tell	IH0SCd
kbb:year unless	JM7fGB
kbb:year visit	BH:LaP
kbb:year we	Z[%8_F
kbb:year you	3Yad?@
kbb:you after	K<hA6N
kbb:you already	FV9NS[
kbb:you amount	aNc:86
kbb:you apply	5AVAaO
kbb:you before	SBL9dD
kbb:you bill	mN=MN<
kbb:you born	ILaK<O
kbb:you by	L=VQWK
kbb:you can	??BfZN
kbb:you cancel	9<<w?C
kbb:you closed	J?LP/^
kbb:you confirm	;DLGJ^
kbb:you contract	P=bX,G
kbb:you cut	J9M>LZ
kbb:you dated	W7^QBE
kbb:you day	EVK5VQ
kbb:you debit	GfVP8A
kbb:you deliver	6;_6MR
kbb:you discount	KAdF4S
kbb:you ends	UAn@G7
kbb:you form	@TbBFM
kbb:you free	QMr5<6
kbb:you from	[Y1?<Z
kbb:you goeson	DIl0FB
kbb:you guarantee	67U;:^
kbb:you if	>NJ>6h
kbb:you instalment	TT[A7G
kbb:you insurance	Q8aF+P
kbb:you itself	#ZHRaK
kbb:you leave	GIhT;@
kbb:you money	@S9=Cn
kbb:you month	@DaLTN
kbb:you must	QYUIb.
kbb:you new	Jf,@fA
kbb:you not	*UXaMK
kbb:you notice	0H@mV:
kbb:you offer	=Z/E?b
kbb:you owed	OGF@B^
kbb:you paid	%SHF/z
kbb:you pay	oKM?2B
kbb:you period	><l[H:
kbb:you permit	5EkIUA
kbb:you please	P=GX]:
kbb:you premium	niCE'2
kbb:you price	]>a70F
kbb:you received	>YYMXG
kbb:you refund	,<I5+z
kbb:you rent	g0[=6G
kbb:you send	>E#Hab
kbb:you starts	.K"@Ze
kbb:you tell	KPJ]Y>
kbb:you trial	U:pA6.
kbb:you valid	=GfOT;
kbb:you visit	UJ.6ZU
kbb:you want	O<cbS"
kbb:you we	8CfKWH
kbb:you week	c;U=L?
kbb:you within	;FUB2j
kbb:you year	MGlKR3
kf:after	[Icl7+
kf:amount	GE=HBm
kf:apply	2IaMOV
kf:before	GLc>PJ
kf:bill	QP7OG[
kf:born	D4PD;f
kf:can	SHU;d=
kf:cancel	*[T>sC
kf:closed	U:1NBk
kf:confirm	9GQV)b
kf:contract	QX4S3e
kf:cut	d>7:6d
kf:dated	Q?IVLT
kf:day	8EZJWT
kf:debit	1~QPC6
kf:deliver	HSJ2XQ
kf:discount	POB?XW
kf:dunning	~7>/5D
kf:ends	HJAHQb
kf:form	DHN@^S
kf:free	N1IEkG
kf:from	8GTWMW
kf:goeson	9e^a=:
kf:guarantee	PKZ>TD
kf:if	_PZLW3
kf:insurance	Jda;+L
kf:itself	9iN8TN
kf:leave	QgHOOC
kf:money	RMPCBa
kf:month	REdX5@
kf:must	9KSLcJ
kf:new	IGTb4T
kf:not	FOiO@I
kf:notice	;NmGCB
kf:offer	A:>RDh
kf:owed	NM(NMg
kf:paid	B.[ACh
kf:pay	Yl7DDK
kf:permit	R3i9T?
kf:please	W?K:cJ
kf:received	<9P=Zb
kf:refund	7?OUKb
kf:renew	(SrLDC
kf:starts	cDLDDM
kf:subscri	LHBf@Q
kf:tell	;MVLXQ
kf:thanks	i?.BLS
kf:unless	N7g^J1
kf:valid	==CM<o
kf:visit	EFN=Ma
kf:want	K_eD>>
kf:week	4EaPHU
kf:year	@LTaGQ
kf:you	;WTKNX
kk: {D} 	C:L:Oo
kk: {D} after	39K80r
kk: {D} already	<G=GNd
kk: {D} amount	1GEIEn
kk: {D} before	T?-@VT
kk: {D} by	S?E?aI
kk: {D} by you	9MIMCi
kk: {D} closed	S<,?UV
kk: {D} day	D>D@+n
kk: {D} debit	a8@IBH
kk: {D} ends	@FSE8b
kk: {D} form	EGGJ:h
kk: {D} from	L7(96r
kk: {D} goeson	RG8G<^
kk: {D} if	QC.GP]
kk: {D} if you	]CJ<PF
kk: {D} insurance	<EPE?]
kk: {D} lateby	U:1=*b
kk: {D} lateby trial	CEeH?=
kk: {D} money	j=S?2C
kk: {D} money closed	iHLLI7
kk: {D} money from	:IJNCi
kk: {D} money owed	i@GKL:
kk: {D} money paid	"GJLM~
kk: {D} money pay	cLLON>
kk: {D} money we	=LDOJk
kk: {D} money you	:c@FEG
kk: {D} month	X?2F@Y
kk: {D} new	AG:K1x
kk: {D} not	Q@"5"v
kk: {D} paid	+IBIFx
kk: {D} pay	PF<E?Z
kk: {D} permit	682C;q
kk: {D} please	TCBF7W
kk: {D} premium	+C]D;Z
kk: {D} received	1>;D@s
kk: {D} send	AA:B9m
kk: {D} starts	=LTI<W
kk: {D} tell	CF?C=l
kk: {D} thanks you	3J=LIr
kk: {D} visit	<G9IQZ
kk: {D} we	"5D=At
kk: {D} we money	^j4>?1
kk: {D} we you	6D,HSd
kk: {D} year	T@W<GM
kk: {D} you	G("-bX
kk: {D} you before	AL_M@O
kk: {D} you can	=O9]^I
kk: {D} you from	CJ=KCk
kk: {D} you money	[Z=LCF
kk: {D} you received	JLFK=f
kk: {D} you we	@G8BV[
kk:after {D} 	^0F8MO
kk:already by {D} 	@@ADIg
kk:already {D} 	".B8As
kk:amount before {D} 	QU_@;A
kk:amount by {D} 	t97;2>
kk:amount lateby {D} 	aNKMHF
kk:amount lateby {D} you	BILIKa
kk:amount money {D} 	fG7IHA
kk:amount money {D} money	;5LLMk
kk:amount owed {D} 	i>>L:F
kk:amount {D} 	BM1?5j
kk:amount {D} money	2:@LLt
kk:apply before {D} 	[L@JTE
kk:apply by {D} 	HHM?aM
kk:apply from {D} 	JGANIi
kk:apply {D} 	9H:I7t
kk:before by {D} 	]IS@;M
kk:before debit {D} money amount	DLNNNa
kk:before ends {D} 	6H@=Gi
kk:before not {D} 	?O_GFT
kk:before we {D} 	T]8=WA
kk:before you {D} 	]XHH4F
kk:before {D} 	9*dI_<
kk:before {D} money	1@GGOk
kk:bill by {D} 	XD5WNL
kk:bill ends {D} 	T:7IB[
kk:bill from {D} 	JKEOMe
kk:bill owed {D} 	MGDK9Z
kk:bill period {D} 	;KIG]T
kk:bill you {D} 	@M>JPe
kk:bill {D} 	.A@FJ~
kk:bill {D} money	HCNNOc
kk:born {D} 	@C;F?{
kk:by already {D} 	F3LIPZ
kk:by before {D} 	YMCJb7
kk:by dated {D} 	gM^MI5
kk:by day {D} 	9MFL^[
kk:by debit {D} 	AEFNNb
kk:by debit {D} money	9HOOOg
kk:by ends {D} 	WH@H<a
kk:by lateby {D} 	LEa:/^
kk:by owed {D} 	<_JK>J
kk:by owed {D} money	HbONL;
kk:by pay {D} 	R?@HJV
kk:by we {D} 	Q>XH?S
kk:by you {D} 	gQ5E.H
kk:by {D} 	;2V*@n
kk:by {D} by	aNCLHH
kk:by {D} closed	FM9ICg
kk:by {D} free	>JNH5g
kk:by {D} if you	cK=CR5
kk:by {D} money	[:.?;R
kk:by {D} not	RI[QO>
kk:by {D} please	8H<GnD
kk:by {D} we	2E2<Qp
kk:by {D} you	OA6Z'd
kk:can after {D} 	:HXJ<W
kk:can before {D} 	RK<YRD
kk:can by {D} 	@=MX_=
kk:can from {D} 	6FNB&e
kk:can you {D} 	ZGMK;P
kk:can {D} 	<;29>t
kk:cancel before {D} 	?DOW5S
kk:cancel by {D} 	)>.sa0
kk:cancel from {D} 	MLaIMA
kk:cancel lateby {D} 	RI<b>:
kk:cancel you {D} 	GJ;IHg
kk:cancel {D} 	#'PK&i
kk:closed already {D} 	KMBNJd
kk:closed amount {D} 	BLLNKb
kk:closed by {D} 	AAL4WV
kk:closed day {D} 	VB8IWM
kk:closed from {D} 	HH;J?q
kk:closed {D} 	);9?Ey
kk:closed {D} by	LMIN:j
kk:confirm you {D} 	IE>Jf>
kk:contract by {D} 	2FQO(b
kk:contract dated {D} 	KMAMKb
kk:contract ends {D} 	6BHBCc
kk:contract ends {D} if renew	MLqHL*
kk:contract form {D} 	XG2G;b
kk:contract {D} 	36T-6b
kk:contract {D} renew year	ONkHO8
kk:cut by {D} 	:HSA>Y
kk:cut you {D} 	^>:FCN
kk:cut {D} 	3?4B,}
kk:dated amount {D} 	/0HF8z
kk:dated bill {D} 	6@HMJp
kk:dated born {D} 	JIDMKl
kk:dated by {D} 	FNpKC/
kk:dated debit {D} 	RXAK@J
kk:dated ends {D} 	Y4fC<4
kk:dated lateby {D} 	aBYS;9
kk:dated not {D} 	fMEMC=
kk:dated notice {D} 	FMAKKl
kk:dated owed {D} 	s=5ET&
kk:dated premium {D} 	YICK<O
kk:dated received {D} 	CJILGa
kk:dated refund {D} 	@K@Mh:
kk:dated send {D} 	FMENGe
kk:dated starts {D} 	KKDNKd
kk:dated tell {D} 	BJ<HGl
kk:dated trial {D} 	IMENJc
kk:dated visit {D} 	AJ@L_I
kk:dated you {D} 	6C1aBQ
kk:dated {D} 	8=(BQ}
kk:dated {D} amount	DJKMKa
kk:dated {D} amount money	<I^LHG
kk:dated {D} dated	@MFLHe
kk:dated {D} pay	7LHMJa
kk:day before {D} 	H_UD;I
kk:day ends {D} 	5BSDBW
kk:day pay {D} 	|?BFE&
kk:day you {D} 	8G@KY[
kk:day {D} 	":.0ae
kk:debit amount {D} money	AaNMNC
kk:debit before {D} 	>_9J5a
kk:debit by {D} 	M1O;E[
kk:debit ends {D} 	=4hGAC
kk:debit from {D} 	>@<MIl
kk:debit money {D} 	Hn9FG2
kk:debit new {D} 	>jDID5
kk:debit not {D} 	J7@E:h
kk:debit pay {D} 	Ie@LL9
kk:debit year {D} money	gIBMH=
kk:debit you {D} 	Y]+?QE
kk:debit {D} 	Ze?2%>
kk:deliver by {D} 	?D9BMc
kk:deliver you {D} 	HNFa=X
kk:deliver {D} 	"7C;Hm
kk:discount {D} 	EG?KZU
kk:dunning {D} 	LS)@&i
kk:ends by {D} 	77OPXW
kk:ends by {D} renew month	NOkIO7
kk:ends by {D} renew year	MN]HM?
kk:ends contract {D} 	>D]]D-
kk:ends dated {D} 	2@kA?>
kk:ends day {D} 	GIc]?>
kk:ends from {D} 	7E_KEJ
kk:ends insurance {D} 	KMkMN5
kk:ends period {D} 	cBGBD<
kk:ends year {D} 	9WHAAY
kk:ends you {D} 	eQS33=
kk:ends {D} 	QOa5;C
kk:ends {D} money	v0/KC1
kk:form before {D} 	2HR;[Q
kk:form by {D} 	8A'?cW
kk:form by {D} if you	TL<_>L
kk:form you {D} 	4I_EX@
kk:form {D} 	B4)8Mj
kk:free by {D} 	(@ETaM
kk:free {D} 	48CA_I
kk:from already {D} 	5=FKaO
kk:from by {D} 	<DMTWT
kk:from money {D} 	>FJN=k
kk:from you {D} 	]d=A1A
kk:from you {D} money	]_HNK;
kk:from you {D} you	aAGLCF
kk:from {D} 	G<&FQv
kk:from {D} closed	DKLNId
kk:from {D} if	KEEK@g
kk:from {D} money	a7@HGL
kk:from {D} new	MG=KIf
kk:from {D} we	GKELEf
kk:from {D} we money	^e?JI3
kk:from {D} you	D9;A0|
kk:from {D} you subscri	BEKB@[
kk:from {D} you we	JH3J9v
kk:goeson by {D} 	M;M?*b
kk:goeson closed {D} 	DNINKc
kk:goeson from {D} 	JFhLF;
kk:goeson {D} 	,)=QHo
kk:guarantee by {D} 	.<h2-K
kk:guarantee ends {D} 	HJfML6
kk:guarantee {D} 	6>Y@5N
kk:if already {D} 	aa<I>;
kk:if before {D} 	RB7@OY
kk:if by {D} 	F="HZZ
kk:if debit {D} 	?kCJG6
kk:if lateby {D} 	@EXG>P
kk:if not {D} 	NDO66_
kk:if renew {D} 	<a6BCa
kk:if renew {D} unless if	JJc@L@
kk:if you {D} 	6SH5<h
kk:if {D} 	B#-3Zf
kk:instalment by {D} 	[?[?T5
kk:instalment ends {D} 	mUDJA1
kk:instalment money {D} 	b.AKKI
kk:instalment money {D} money	bLPPP?
kk:instalment owed {D} 	JSAL?Y
kk:instalment owed {D} money	jIKNF<
kk:instalment pay {D} 	:]KOLV
kk:instalment you {D} 	8;YKFV
kk:instalment {D} 	Li"?6T
kk:instalment {D} money	a'HIKN
kk:insurance by {D} 	TFbDH@
kk:insurance cancel {D} 	KLeEK>
kk:insurance dated {D} 	<FELGc
kk:insurance ends {D} 	?DpA@;
kk:insurance ends {D} amount	CJEMLa
kk:insurance from {D} paid by	KJaNOA
kk:insurance leave {D} 	;DY=:S
kk:insurance period {D} 	HJaDGC
kk:insurance renew {D} 	>7PFIY
kk:insurance starts {D} 	FI0J>t
kk:insurance year {D} 	bEAFHI
kk:insurance you {D} 	CLaKCF
kk:insurance {D} 	*,_9%Y
kk:itself lateby {D} 	:L>;l7
kk:itself renew {D} 	E?7_C_
kk:itself {D} 	X?GLCS
kk:lateby by {D} 	[@R;?M
kk:lateby dated {D} 	RFTGj1
kk:lateby day {D} 	M3eA4H
kk:lateby pay {D} 	h/-9=G
kk:lateby pay {D} money	.BKJMs
kk:lateby visit {D} 	2CWBIU
kk:lateby you {D} 	BGWL@R
kk:lateby {D} 	K""FMq
kk:leave after {D} 	<ERDDW
kk:leave by {D} 	>>^MIK
kk:leave we {D} 	G=:A?h
kk:leave you {D} 	fZQ<?2
kk:leave {D} 	"8*]X_
kk:money before {D} 	S5P<8U
kk:money by {D} 	dHOB/L
kk:money by {D} money by	gLNNN:
kk:money by {D} you insurance	lLH>K8
kk:money can {D} 	]FWJ@@
kk:money dated {D} 	aKJONC
kk:money ends {D} 	fMXHC-
kk:money from {D} 	TJ9LKP
kk:money if {D} 	3L@HGk
kk:money lateby {D} 	gB:;7E
kk:money month {D} 	4bCJLP
kk:money not {D} 	XE;>>U
kk:money owed {D} 	x6BK>6
kk:money paid {D} 	";WKLr
kk:money received {D} 	.A?KGz
kk:money starts {D} 	^:IONF
kk:money we {D} 	g6BLGA
kk:money you {D} 	_@5B0T
kk:money {D} 	RHTA9Q
kk:money {D} money	3,HJLr
kk:month before {D} 	=JkI93
kk:month by {D} 	3:dU>G
kk:month debit {D} 	[a?FH8
kk:month ends {D} 	V;_DAB
kk:month if {D} 	_@BJEV
kk:month lateby {D} 	Z9U?^6
kk:month leave {D} 	EFdLKB
kk:month money {D} 	29ILNo
kk:month new {D} 	SN6K<[
kk:month you {D} 	YR/FYR
kk:month {D} 	Z(E8EW
kk:month {D} money	BKIOOc
kk:must before {D} 	IG[=EM
kk:must by {D} 	F:aXS<
kk:must ends {D} 	>J3DIk
kk:must not {D} 	DLY7[K
kk:must we {D} 	a>5X3N
kk:new amount {D} 	2ZAKJ^
kk:new before {D} 	OAK?XO
kk:new bill {D} 	1R8G<c
kk:new by {D} 	N8J5WT
kk:new closed {D} 	HKAN@g
kk:new day {D} 	^97G4U
kk:new debit {D} 	+w2D48
kk:new deliver {D} 	;G7K8u
kk:new ends {D} 	CKP<4Z
kk:new from {D} 	I@;J@s
kk:new instalment {D} 	QM>JDW
kk:new lateby {D} 	P7[.QG
kk:new owed {D} 	7CR?eD
kk:new pay {D} 	K7HMK[
kk:new pay {D} money	r7JLK.
kk:new rent {D} 	>[6K?[
kk:new starts {D} 	EE@J@g
kk:new visit {D} 	9<;EXS
kk:new you {D} 	E==BYa
kk:new {D} 	2.#6^f
kk:new {D} money	o8<H=6
kk:not after {D} 	UAW=7H
kk:not before {D} 	%?a0Hb
kk:not by {D} 	R<5ZVS
kk:not cancel {D} 	>G@^DS
kk:not closed {D} 	AHcMAD
kk:not owed {D} 	^C;J=T
kk:not paid {D} 	FH0GGf
kk:not renew {D} 	9EV]GD
kk:not you {D} 	+>Q?^R
kk:not {D} 	G6-I"~
kk:notice dated {D} 	ELBEIl
kk:notice {D} 	XA:2;Z
kk:offer by {D} 	AH;C8k
kk:offer ends {D} 	:>,F?w
kk:offer {D} 	DG@JCf
kk:owed amount {D} 	zBEFD"
kk:owed amount {D} money	AiGLI*
kk:owed before {D} 	;CbG3Z
kk:owed by {D} 	RWL:PI
kk:owed by {D} money	Q?DI@U
kk:owed dated {D} 	dP7FGF
kk:owed dated {D} paid money	wNOOM)
kk:owed ends {D} 	Te]KD,
kk:owed from {D} 	Y7JNK]
kk:owed money {D} amount money	4HONOl
kk:owed not {D} 	IH^@8V
kk:owed paid {D} 	;NJONf
kk:owed pay {D} 	_TLOM?
kk:owed renew {D} 	<>a?>H
kk:owed you {D} 	/bKIRS
kk:owed {D} 	OWI3g;
kk:owed {D} money	9%4D'r
kk:owed {D} money month	U<KONT
kk:paid before {D} 	iH<C@;
kk:paid by {D} 	^EXD7G
kk:paid debit {D} 	AO@IJ[
kk:paid money {D} 	/B@NMu
kk:paid not {D} 	hNHJI?
kk:paid owed {D} 	6BILGk
kk:paid pay {D} 	7EKONj
kk:paid subscri {D} money	.H>JLu
kk:paid you {D} 	7Z7KF]
kk:paid {D} 	%6UB?p
kk:paid {D} money	*CIMMx
kk:pay before {D} 	o<0=2A
kk:pay before {D} money	tNMLL-
kk:pay by {D} 	kM9;2K
kk:pay by {D} discount	lJMNN5
kk:pay by {D} you	CIBGAb
kk:pay dated {D} 	K=>JI[
kk:pay dated {D} pay	1MONNo
kk:pay day {D} 	l@EKG7
kk:pay debit {D} 	BkFLK2
kk:pay ends {D} 	a8XIE>
kk:pay from {D} 	9LANKm
kk:pay lateby {D} 	g?5.W<
kk:pay money {D} 	[^>DE<
kk:pay money {D} money	c@NNO@
kk:pay not {D} 	lE;;4F
kk:pay owed {D} 	W>3E.V
kk:pay owed {D} money	v?NLL+
kk:pay period {D} 	@K<KLk
kk:pay received {D} money	6DONNl
kk:pay we {D} 	lEKKK5
kk:pay within {D} 	;JJNJg
kk:pay you {D} 	KQ:C5]
kk:pay you {D} money	ACKLLe
kk:pay {D} 	YH48+W
kk:pay {D} money	H"DEEa
kk:period already {D} 	bJ3LJH
kk:period bill {D} 	GMEMJg
kk:period by {D} 	ZHNN:M
kk:period ends {D} 	ZD]IB=
kk:period from {D} 	FJaKKE
kk:period owed {D} money	iINNJ8
kk:period starts {D} 	AD>B>m
kk:period you {D} 	FK4NMw
kk:period {D} 	4F/E<~
kk:period {D} already	ALLMMf
kk:period {D} by	KMJMHd
kk:period {D} money	Q;BHKU
kk:permit by {D} 	-FhBa6
kk:permit ends {D} 	@DaG<G
kk:permit valid {D} 	DKaKDD
kk:permit you {D} 	2HdF7H
kk:permit {D} 	/3g5"G
kk:please before {D} 	SE^AZ&
kk:please by {D} 	V@AQa"
kk:please pay {D} 	hMMML;
kk:please pay {D} money	aIONNC
kk:please you {D} 	OG@GC]
kk:premium bill {D} 	>KJMIf
kk:premium by {D} 	U=A6EX
kk:premium debit {D} 	E[@JFK
kk:premium money {D} 	G/BHKb
kk:premium owed {D} 	L:AK7^
kk:premium period {D} 	8]ZKFB
kk:premium tell {D} 	@LNONd
kk:premium {D} 	B&?<Hi
kk:premium {D} money	n7GHG4
kk:price by {D} 	:8S7Ja
kk:price from {D} 	LHCLJe
kk:price money {D} 	58BMNo
kk:price {D} 	M2IC0c
kk:received after {D} 	EG>KIa
kk:received before {D} 	>J9]7_
kk:received by {D} 	nFLPU*
kk:received by {D} money	FMIICb
kk:received money {D} 	4FMNNm
kk:received not {D} 	eJEBAC
kk:received {D} 	L;5?1l
kk:received {D} money	8FNMMk
kk:refund by {D} 	]J=I8P
kk:refund money {D} 	S>9MLW
kk:refund you {D} 	;ABNKl
kk:refund {D} 	7E<H>l
kk:refund {D} money	<KKMGh
kk:renew by {D} 	/8N^HQ
kk:renew dated {D} 	5Xb4A@
kk:renew itself {D} 	D6/7?t
kk:renew itself {D} money	B8Z>HY
kk:renew you {D} 	D<[?ZE
kk:renew {D} 	9[S08S
kk:rent by {D} 	C?R1[N
kk:rent ends {D} 	8BOF@[
kk:rent from {D} 	IMFNLa
kk:rent owed {D} 	hD@M[-
kk:rent we {D} 	8[9MEa
kk:rent {D} 	"-a;%a
kk:rent {D} money	M@2MH^
kk:send by {D} 	ZB"8^I
kk:send you {D} 	AF?K6m
kk:send {D} 	2:,@Dn
kk:starts by {D} 	MFhE3D
kk:starts dated {D} 	;H7LGt
kk:starts ends {D} 	9BhGB=
kk:starts from {D} 	;IaMCO
kk:starts {D} 	'<1A^g
kk:starts {D} ends	GI>G5q
kk:subscri before {D} 	7H0CYd
kk:subscri by {D} 	T;XOEK
kk:subscri ends {D} 	7Aa=AJ
kk:subscri from {D} 	JKBNMb
kk:subscri renew {D} 	I7B?>h
kk:subscri {D} 	"'@D"|
kk:subscri {D} money	9F3JLt
kk:tell before {D} 	N;CFPa
kk:tell by {D} 	)9KYeD
kk:tell by {D} if you	AN69l?
kk:tell by {D} money	aLKKAJ
kk:tell by {D} we not	IO?h9L
kk:tell dated {D} 	?L?HAl
kk:tell lateby {D} 	6HYMTG
kk:tell not {D} 	7G1^SU
kk:tell pay {D} money	sGNMN,
kk:tell we {D} 	T?8>YR
kk:tell you {D} 	TJ@F8d
kk:tell {D} 	G:I+"z
kk:thanks you {D} 	NLFLAa
kk:trial by {D} 	AK_F8K
kk:trial owed {D} 	ACXKa1
kk:trial premium {D} 	EGeLJ<
kk:trial {D} 	=FEI2o
kk:valid already {D} 	CKhML;
kk:valid by {D} 	@Ce<:N
kk:valid by {D} if renew	NOjHN1
kk:valid from {D} 	FCIJEa
kk:valid from {D} already	OL7LNl
kk:valid you {D} 	BIaJAD
kk:valid {D} 	/8f9*I
kk:valid {D} by	LJ,JJt
kk:visit before {D} 	7La?2W
kk:visit by {D} 	WD=@bB
kk:visit from {D} 	KNCOCi
kk:visit we {D} 	8KBKNa
kk:visit you {D} 	@E5EVW
kk:visit {D} 	4="@Th
kk:visit {D} money	:HMNGh
kk:want by {D} 	eF1:a"
kk:want {D} 	aF7;3Z
kk:we after {D} 	eG9I6H
kk:we amount {D} you	UWLNK;
kk:we before {D} 	QC5Uh9
kk:we bill {D} 	=HJNKj
kk:we by {D} 	]<<[QD
kk:we by {D} bill money	:NMGGg
kk:we by {D} please	eNOMG?
kk:we by {D} we can	aOLLQ>
kk:we by {D} you	;K6@b^
kk:we closed {D} 	ALEMAg
kk:we contract {D} 	@KNGH[
kk:we ends {D} 	-I7HEp
kk:we from {D} 	,h2E;P
kk:we lateby {D} 	SUQG)P
kk:we leave {D} 	9H9HFk
kk:we money {D} 	>/bLGV
kk:we must {D} 	KK]K=L
kk:we new {D} 	g:<H<I
kk:we not {D} 	S;T?>^
kk:we received {D} 	<HKMFk
kk:we send {D} 	<H]K=Q
kk:we starts {D} 	OJDJcB
kk:we tell {D} 	MF8_UI
kk:we visit {D} 	BMHL2m
kk:we year {D} 	:H>N=p
kk:we you {D} 	K[M9WI
kk:we you {D} money	;FHMFk
kk:we {D} 	Z0#I/s
kk:we {D} before	BDBHcG
kk:we {D} by	ZIBI?S
kk:we {D} closed	DFJM?b
kk:we {D} from	@B?J8m
kk:we {D} money	:FHIDl
kk:we {D} not	JF3G>g
kk:we {D} you	_L4?W@
kk:week by {D} 	RH7AT]
kk:week from {D} 	HJEMEc
kk:week starts {D} 	<HSITN
kk:week {D} money	CMGNJa
kk:within you {D} 	aEKIEI
kk:year before {D} 	B=,UaP
kk:year by {D} 	W7W-XC
kk:year debit {D} money	@DOOMe
kk:year ends {D} 	3@aE<V
kk:year from {D} 	8JKKGa
kk:year owed {D} 	aD?LW5
kk:year {D} 	L*75Sh
kk:year {D} money	/FaKGQ
kk:year {D} year	DI6F?i
kk:you after {D} 	Y>dF<H
kk:you already {D} 	;ENH]N
kk:you amount {D} 	6]EMIV
kk:you apply {D} 	<GVP4[
kk:you before {D} 	E2T<[O
kk:you before {D} pay	[KDI;U
kk:you bill {D} 	7DFJGs
kk:you by {D} 	D<^KFY
kk:you by {D} after	<MeB:N
kk:you by {D} apply	CKgAJ9
kk:you by {D} lateby	BN?A2i
kk:you by {D} pay	jK966K
kk:you by {D} pay amount	cLGF@C
kk:you by {D} please	QN=Ha5
kk:you by {D} send	=K5=dY
kk:you by {D} we not	<NPaa2
kk:you by {D} we you	/F8QVa
kk:you by {D} you	>HWO<V
kk:you can {D} 	8C<3Ql
kk:you closed {D} 	SC[V>E
kk:you contract {D} 	8EfX;;
kk:you cut {D} 	:IGMF_
kk:you dated {D} 	TA4I?a
kk:you debit {D} 	aUL<9A
kk:you deliver {D} 	DEcG4R
kk:you ends {D} 	KIk>E<
kk:you form {D} 	XXKH.Q
kk:you from {D} 	YU/F8Y
kk:you from {D} money	<^MNNJ
kk:you from {D} you	LL>NHf
kk:you goeson {D} 	;>ZD>P
kk:you if {D} 	6<QIQ[
kk:you instalment {D} 	8UmHF;
kk:you insurance {D} 	?PUA>Q
kk:you lateby {D} 	H79SPa
kk:you leave {D} 	YBWE;F
kk:you money {D} 	eX.D:<
kk:you money {D} money	W,IKLQ
kk:you new {D} 	WI.AYJ
kk:you not {D} 	E:Y?PV
kk:you owed {D} 	O>LI)a
kk:you paid {D} 	AI@MHg
kk:you pay {D} 	S><A9[
kk:you period {D} 	WIeDC:
kk:you permit {D} 	[SnJ>.
kk:you price {D} 	@JWGLO
kk:you received {D} 	?BYJa@
kk:you refund {D} 	DKDF<f
kk:you renew {D} 	AA2UV_
kk:you rent {D} 	X6XG9J
kk:you send {D} 	<?CHZY
kk:you starts {D} 	<U,F[N
kk:you subscri {D} 	X8e:7?
kk:you tell {D} 	5c/B6]
kk:you visit {D} 	DE4IP]
kk:you we {D} 	V4L7:[
kk:you week {D} 	ZFaI=D
kk:you year {D} 	)6Q>6e
kk:you {D} 	87F<Ps
kk:you {D} by	LK=OEg
kk:you {D} from	EF:Hs/
kk:you {D} if you	8GNJ:c
kk:you {D} money	:"3=ca
kk:you {D} not you	=HVE<W
kk:you {D} we	6@6D[^
kk:you {D} you	D:<@Cn
km:	ICO@Lw
km:after	>=aVGM
km:after money	NG9JcF
km:after not	SL[a;/
km:after we	AY@:VY
km:after year	EMMY?X
km:after you	LC^:CN
km:already	"GAGE~
km:already paid	.M]HGd
km:already you	>^[NA@
km:amount	a=<>CW
km:amount money	NPXE>N
km:amount pay	eMKGI?
km:apply	)D^8SV
km:before	M%"G_d
km:before money	?DFNFh
km:before you	XBYaX3
km:bill	TH95Ea
km:bill money	8DMGGl
km:born	EIEL?i
km:by	:F5BNr
km:by closed	KLLMCd
km:by pay	@MJMEd
km:by we	<I?K?l
km:by you	2FTY<[
km:can	?:ENU^
km:can not	QKaD=K
km:can we	8K:UcG
km:can you	;FJ>U_
km:cancel	52Pa%j
km:cancel you	UF2J;a
km:cancel you insurance	bJEBHH
km:closed	@9">Ix
km:closed we	;E:FZS
km:contract	E@LT4]
km:cut	F=S9Cb
km:dated	UC^L.M
km:day	HCP@PT
km:day you	HBhIX5
km:debit	3v4E7T
km:debit money	1c*Y@N
km:debit you	<bX?D;
km:deliver	N?*=.s
km:discount	O>Y@/W
km:dunning	W?M9TM
km:ends	+5S?Dl
km:ends dated	FM1MHo
km:ends not	DM6aaE
km:ends you	):p7/F
km:form	H>95bS
km:free	#=8L,~
km:from	I?PHQT
km:from by	LNFOFb
km:from money	UE;KG[
km:from we	CKeNI;
km:goeson	88VJXU
km:goeson year	LMlFJ3
km:goeson you	;<VQYF
km:guarantee	FH5A;k
km:if not	:@XeFH
km:if not you	>KSaPF
km:if renew	7AaGAP
km:if renew itself	MHiIL;
km:if renew year	LKE@Lb
km:if tell	>KFGaQ
km:if we	3DiU3F
km:if you	]FA9bE
km:if you not	eVWTM&
km:if you owed	[LBJ5N
km:if you want	TKXKW2
km:instalment	VXFC3R
km:insurance	H5_N,S
km:insurance pay	>DJMMc
km:insurance premium	=M]MIV
km:insurance you	@LVKFR
km:itself	UTR4WE
km:itself renew	IKaFIC
km:lateby	aF:aDJ
km:lateby day	W;PaQ=
km:lateby trial	CEeH?=
km:lateby you	IISf<4
km:leave	>1<e7g
km:money	cF>B9^
km:money amount pay	DLNNNa
km:money by	aFKLKG
km:money closed	lHGJH5
km:money debit	];7AJN
km:money from	4[GLC[
km:money month	O*LCCa
km:money paid	"DILK~
km:money pay	gFHLB<
km:money received	1JKNMn
km:money we	GC?MDd
km:money week	8>6IUc
km:money year	VCd@49
km:money you	]]EE;D
km:money you debit	Za7E@H
km:month	dOI6?N
km:month after	bRaK@5
km:month premium	DKINNb
km:must	);e2HY
km:new	BOK5Ce
km:new amount	DaDJHG
km:not	S,FR;g
km:not bill	:LES[O
km:not by	^N?MLH
km:not cancel	NETSY@
km:not cut	bOLMLD
km:not day	bNUJC9
km:not debit	6CSU8b
km:not dunning	RH6>?[
km:not ends	YNXKX;
km:not goeson	<EbE?T
km:not if	QFOM6T
km:not money	SH3^?O
km:not must	a;7CfF
km:not new	SI_H>B
km:not paid	|?6EC*
km:not pay	G@29Gi
km:not pay not	aNFMHE
km:not premium	lNKHM;
km:not received	8M9H=r
km:not renew	:G_<c9
km:not tell	HIPX;W
km:not want	BHM@?a
km:not we	kE3O;R
km:not year	YN>JTL
km:not you	O,3cWN
km:notice	NEi:A?
km:notice month	HKd<FC
km:owed	^;A:9a
km:owed money	U@GKET
km:owed we	FNCNJe
km:paid	49XC*t
km:paid before	UL;IFZ
km:paid by	KIaMMG
km:paid by owed	KJaNOA
km:paid money	bJIMCE
km:pay	e:':4d
km:pay amount	bLHF@F
km:pay dated	ENHMNa
km:pay debit	aABJLK
km:pay from	9M@OLk
km:pay from money	GNGPPa
km:pay money	VE=F8V
km:pay not	@LEEBh
km:pay you	SE%RSa
km:period	_>EF7S
km:permit	,QJA1j
km:please	d<D;Z@
km:please not	VHSF4U
km:please we	LL?HDd
km:please you	NG_HU?
km:premium	.EXC4j
km:premium money	,DVMLj
km:premium we	EHLKLa
km:premium we debit	EHLKLa
km:price	?:#9Cx
km:price money	3F>LAt
km:received	#3TG(y
km:received you	>LaMHM
km:refund	KGT8SR
km:renew	6Lka1>
km:renew itself year	MOfGO?
km:renew unless	NMTXL>
km:renew year	GJaRDB
km:renew you	6^^REE
km:rent	2-PL.w
km:rent money	C:b?<Z
km:send	::C=a_
km:send you	CJ8>Ue
km:starts	D>[@1X
km:subscri	R4_I-N
km:tell	,B3[Zh
km:tell you	Q?VMPG
km:thanks	K:D?1o
km:thanks you	9CNFBk
km:unless	V?Qd=A
km:unless if	GJi?D9
km:unless if you	JJc@L@
km:unless renew	RLJ^J;
km:unless you	>JR_3a
km:valid	,=M:1o
km:valid by	HJ>LJf
km:visit	5=;<@y
km:visit money	HMLNIa
km:want	T?EKD[
km:we	MO8?Re
km:we before	NBS88[
km:we by	;MWL?[
km:we can	UJC:aQ
km:we can you	>NaLDX
km:we cancel	VKD?_;
km:we cancel you	XLECZ?
km:we closed	XK>G8[
km:we debit	_X/CBG
km:we debit money	Wa8GGH
km:we dunning	gG@EZ6
km:we ends	INBLGb
km:we ends you	KNDMHa
km:we if	DLPJCa
km:we lateby	PKAI?X
km:we leave	aI@^I7
km:we money	Qr%U%6
km:we money you	aS7EFD
km:we must	[GK>9S
km:we must you	7KEFDj
km:we new	U[J><U
km:we not	?>Q]XJ
km:we not you	KJ][V2
km:we offer	RNXJ[:
km:we owed	^A@IAR
km:we pay	aE8>TK
km:we received	IFMG=^
km:we renew	KL5VIi
km:we send	TIO:QN
km:we tell	>EG>Dh
km:we tell you	KJCB6f
km:we within	EF@OXQ
km:we year	HDb>:L
km:week	9:>O#u
km:within	V9;GSW
km:year	G-:Dc_
km:year money	7?Xb9L
km:year premium	;J@]Aa
km:year renew	IHD@?b
km:year you	GD?FMa
km:you	@HJFLh
km:you after	LE>IDe
km:you already	9EDACh
km:you apply	4H/@]d
km:you before	>DMHVW
km:you bill	YZdDJ2
km:you by	;FQ]c?
km:you can	ODSZU7
km:you cancel	ZD[:6O
km:you contract	UAT]N;
km:you debit	X_X2N:
km:you ends	GWG[a@
km:you form	ALaFY7
km:you free	>GPa=R
km:you from	^GPD9N
km:you goeson	=IWLD^
km:you if	9ET?aM
km:you insurance	YDCY1P
km:you insurance cancel	oKC;H5
km:you insurance renew	>MAg:A
km:you lateby	UF?G9a
km:you leave	=ImKQ4
km:you month	,J6TEm
km:you must	PG^D?I
km:you new	@ZF:Qa
km:you not	1QdT*O
km:you not insurance	BLnGL3
km:you not must	/K9JAw
km:you not pay	VHHaGB
km:you not you	8@H9=m
km:you owed	7_8MF]
km:you owed money	:KLOMh
km:you paid	KGK@VU
km:you pay	USIG+X
km:you permit	aIGJHG
km:you price	@@]:<W
km:you received	0@SD?i
km:you rent	L>1ZXP
km:you send	YKKM:Q
km:you subscri	Z8DIcH
km:you tell	AGZP?Z
km:you visit	HGaHFJ
km:you want	PF6GUb
km:you want leave	LNEaCL
km:you want renew	MOG<aJ
km:you we	H9?ZG_
km:you year	'WPU-a
kn:	I;C:F~
kn:after	V;^?DH
kn:after you	;DGF=c
kn:already by	>?<YF]
kn:already from	MLDMMb
kn:already paid	CLBNMc
kn:already you	?aCLFI
kn:amount	N]/@9c
kn:amount before	ZPa<3A
kn:amount by	n:4;1G
kn:amount debit	8cMNNO
kn:amount from	=I^NKG
kn:amount lateby	YE?<=X
kn:amount money	P8<IH[
kn:amount money by	nMMON3
kn:amount money owed	sJMOM1
kn:amount not	[GBF@O
kn:amount not by	hIGDF8
kn:amount owed	bX<H5<
kn:amount owed by	N?EJ@Y
kn:amount pay	<CdMMT
kn:amount pay before	cONNM?
kn:amount pay by	mGENL4
kn:amount pay money	lLPPP4
kn:amount you	R^ELG@
kn:amount you from	?^OOOF
kn:apply	B:ED"x
kn:apply before	VJ=FOQ
kn:apply by	IDU=]I
kn:apply from	HF:MGq
kn:before	I5ONaJ
kn:before by	dHO>7H
kn:before debit	=_DLGO
kn:before ends	TH?=Fa
kn:before lateby	OF<LWP
kn:before not	?O_GFT
kn:before we	Xa4ZN7
kn:before year	FGaB<M
kn:before you	bQ<DLH
kn:bill	:P7FB|
kn:bill by	TC3UUL
kn:bill dated	BGNIGc
kn:bill ends	I84GAe
kn:bill from	JKEOMe
kn:bill money	^3ELLL
kn:bill money ends	RT<MMM
kn:bill money owed	7FKMJj
kn:bill owed	>BBI6i
kn:bill pay	SeDGE>
kn:bill period	8DIFaW
kn:bill you	OJ<IM[
kn:born	DF=IB~
kn:by	T=WQZI
kn:by after	IJ2EaT
kn:by already	N3UPFQ
kn:by amount	b/KGFI
kn:by before	SK=Eg3
kn:by dated	oL]LI-
kn:by day	7M=L]b
kn:by debit	2@EMLp
kn:by ends	WHHD;V
kn:by from	CI]K:I
kn:by lateby	ICYJ;X
kn:by money by	eKHMKA
kn:by owed	:dJK=F
kn:by pay	P?@HIZ
kn:by we	L=]G?T
kn:by we by	@LSC7]
kn:by you	cO5E.M
kn:can	80:AMp
kn:can after	:HXJ<W
kn:can before	RK<YRD
kn:can by	L=OPc8
kn:can from	5AK@"o
kn:can lateby month	JLaBKA
kn:can pay	oLALL4
kn:can trial from	KN<NEf
kn:can we	LH?C5k
kn:can we by	gNLI>:
kn:can you	]EIG5R
kn:can you by	ZF[MM2
kn:cancel	"%an"U
kn:cancel before	4A@j)I
kn:cancel by	">"}a,
kn:cancel can by	BAGhL0
kn:cancel contract	>I_ABN
kn:cancel lateby	OI9f=8
kn:cancel month before	ILd>CC
kn:cancel not by	AK2Ue4
kn:cancel tell by	IM;j:=
kn:cancel we	7DjJB:
kn:cancel you by	PL2cX;
kn:closed	%=JA=~
kn:closed after	[KbLH7
kn:closed already	JMAMIe
kn:closed amount	6IIMKo
kn:closed by	OBE3ZS
kn:closed by already	6K4C:v
kn:closed day	RA5GTT
kn:closed from	BH<J<r
kn:closed from already	KL4K>t
kn:confirm	PA4BQ[
kn:confirm you	IE>Jf>
kn:contract	1;^E4^
kn:contract by	+CKVZR
kn:contract cancel	@H]@II
kn:contract ends	6CY>BV
kn:contract form	VF4E:f
kn:contract goeson by	IMY<IM
kn:contract rent ends	ILfNL;
kn:contract starts	LI&EGz
kn:contract year ends	KLlLL2
kn:contract you ends	HMlMM5
kn:cut	L5K>2i
kn:cut by	HHP>8[
kn:cut you	[;9DAT
kn:dated	PBBDMg
kn:dated amount	<WED<d
kn:dated amount owed	?LNNKc
kn:dated bill	6@HMJp
kn:dated born	JIEMKm
kn:dated by	ZMVF;G
kn:dated cut	8GZMLR
kn:dated debit	]R@J>D
kn:dated debit amount	>]LKLM
kn:dated ends	Y4gC<3
kn:dated insurance	KMCLKa
kn:dated lateby	]BYR:8
kn:dated lateby pay	_==BGH
kn:dated not	fMELC=
kn:dated notice	FMAKKl
kn:dated owed	m<3DS1
kn:dated owed dated	ZKHL?K
kn:dated premium	XGCJ;Q
kn:dated received	CJILGa
kn:dated refund	@J@Lh;
kn:dated send	FMENGe
kn:dated starts	KKBMJf
kn:dated tell	BJ<HGl
kn:dated trial	IMENJc
kn:dated visit	@J@L_J
kn:dated you	&=Va8K
kn:day	R4N@QU
kn:day before	W_PC5E
kn:day by	^AV>N=
kn:day ends	.AQDB^
kn:day from	>J>G6o
kn:day pay	h>ACC>
kn:day we	8HTB5a
kn:day you	1F5I_]
kn:debit	K|-8=?
kn:debit amount	>]LKLM
kn:debit before	5^8I3c
kn:debit by	J,R0NY
kn:debit ends	P0nF@7
kn:debit from	05:JHw
kn:debit leave	6:kF@@
kn:debit money	Bl4CF=
kn:debit new	>mCIA2
kn:debit not	J7@E:h
kn:debit paid by	dMUNL7
kn:debit pay	Cd@KL@
kn:debit period	FJ;KLg
kn:debit year	aX=JFB
kn:debit you	Og(=a=
kn:deliver	6.:9=x
kn:deliver by	:CI>Fg
kn:deliver owed	=GJMAf
kn:deliver you	DI=[a?
kn:discount	7R=GNb
kn:discount by	9IEGDi
kn:dunning	NG8=De
kn:dunning by	TG^=EI
kn:dunning tell	9L[MHP
kn:ends	SCq;3G
kn:ends amount	k7>IH:
kn:ends by	/<RKXY
kn:ends contract	>D]]D-
kn:ends dated	.ApA>:
kn:ends day	PDaa=:
kn:ends from	7EaKDN
kn:ends insurance	KMkMN5
kn:ends period	cBGBD<
kn:ends year	9VS@BO
kn:ends you	aLW31B
kn:form	X:11Fe
kn:form before	.F[8XK
kn:form by	7@(XjH
kn:form dated	EK?LEh
kn:form ends	_H?JHU
kn:form money by	qJCI0:
kn:form you	4IbEW?
kn:free	&2_@V@
kn:free by	K>CS[G
kn:free cancel by	BG83aM
kn:free you by	aJMB5K
kn:from	3E>D5~
kn:from already	2=TJ_H
kn:from by	<BKZLX
kn:from ends	:K_IKJ
kn:from money	:XHM>_
kn:from we	e=C@;J
kn:from you	ca5@+D
kn:from you by	aA^XV)
kn:from you debit	e>8KJK
kn:goeson	-NNDE[
kn:goeson by	M?c.-T
kn:goeson closed	DNINKc
kn:goeson ends	?@NGCX
kn:goeson from	BAfKE>
kn:guarantee	+8i50E
kn:guarantee by	-<p1-C
kn:guarantee by already	@KFBC_
kn:guarantee ends	EIhMJ8
kn:guarantee you	?CUJBS
kn:if	NCH/TY
kn:if already	aX4A9S
kn:if before	Q@4>N[
kn:if by	[<%OPQ
kn:if debit	=hCJG<
kn:if debit you	QaHKI5
kn:if lateby	B?f><E
kn:if not	IAaE+Y
kn:if not by	HES_1S
kn:if pay by	gLHKH<
kn:if renew	8U@5>d
kn:if tell by	?H64[a
kn:if we	KBCI6e
kn:if we by	lCJPG6
kn:if you	3WD4Ce
kn:if you before	4IM>.p
kn:if you by	&C"[Rh
kn:instalment	X^=?5P
kn:instalment by	Z?X?S<
kn:instalment ends	cSAI>D
kn:instalment from	?DJLLb
kn:instalment money	c+@KKL
kn:instalment money by	mMNON4
kn:instalment money month	CIKMNa
kn:instalment money owed	nFMON7
kn:instalment owed	NO@K:X
kn:instalment pay	:]KOLV
kn:instalment premium tell	@LNONd
kn:instalment received	>MLNNc
kn:instalment you	4:ZKFW
kn:insurance	&P]:)_
kn:insurance by	LCm>N6
kn:insurance cancel	9JcWG;
kn:insurance dated	;F>IDk
kn:insurance ends	4CfB>N
kn:insurance ends by	FMqKH0
kn:insurance from	<?XHFQ
kn:insurance leave	7Da=:Q
kn:insurance owed renew	HIBKKb
kn:insurance paid	DK?MJc
kn:insurance period	GJgDG<
kn:insurance period from	INaNMA
kn:insurance renew	33;AHo
kn:insurance renew itself	IK8EMk
kn:insurance starts	@H*G<y
kn:insurance year	aEQFFB
kn:insurance you	?JfIBA
kn:insurance you ends	AKmNL5
kn:itself	KZ6%-e
kn:itself lateby	=K>;l6
kn:itself renew	B50]@f
kn:lateby	a.A[NQ
kn:lateby by	d=a2A>
kn:lateby dated	RFTGj1
kn:lateby dated not	fMEMC=
kn:lateby dated pay	lHINI6
kn:lateby day	L2bL0K
kn:lateby day pay	h>ACC>
kn:lateby day we	:IWD7[
kn:lateby day you	5HAJaN
kn:lateby debit	:O=A?a
kn:lateby month	9DYR>Y
kn:lateby pay	S,.9>_
kn:lateby pay by	pKHMM1
kn:lateby pay received	;JLKLf
kn:lateby visit	2CWBIU
kn:lateby we	=H?I?k
kn:lateby you	?FRK>X
kn:leave	+%pP=P
kn:leave after	<ERDDW
kn:leave by	;SWXGK
kn:leave from	BJ5HCq
kn:leave starts	HJDKFb
kn:leave we	E<5?<m
kn:leave you	gdI6:+
kn:money	LaCC>a
kn:money after	LbCNN>
kn:money before	Y3M:5R
kn:money by	uBOA.@
kn:money by lateby	AMKJNa
kn:money can	]FWJ@@
kn:money debit	@VQDES
kn:money debit you	JeMNM7
kn:money ends	hESGC7
kn:money ends you	HhBOL:
kn:money from	JA3GGe
kn:money from you	NT@KKP
kn:money if	3L@HGk
kn:money if by	dMPNH@
kn:money lateby	oA:75?
kn:money leave you	2VFLNV
kn:money month	4bCJLP
kn:money month by	J;8KKe
kn:money month lateby	^7?MLO
kn:money month starts	a^INO9
kn:money must by	WIDY7F
kn:money not	WD;=>W
kn:money not by	lIB:F<
kn:money owed	[3BK<W
kn:money owed by	gB@KAA
kn:money paid	2;VJKg
kn:money paid by	@K?MMe
kn:money pay	PJCI<X
kn:money pay by	:<FJGj
kn:money pay you	6JNOOi
kn:money please by	lKJI=@
kn:money received	-A?KGz
kn:money starts	k;ION8
kn:money tell	AaDKLN
kn:money we	cF<JED
kn:money we by	S?O@OM
kn:money you	e8/B1S
kn:money you before	lDEH9;
kn:money you by	";L@0~
kn:money you debit	-a-DIW
kn:money you pay	E6INMd
kn:money you tell	3aGKLa
kn:month	OLO@8U
kn:month before	6IoH80
kn:month by	F8aR7E
kn:month debit	Za?FH5
kn:month ends	T;cB>A
kn:month from	SD;EAi
kn:month if	^@KICN
kn:month lateby	T5V>]F
kn:month leave	EFdLKB
kn:month money	,J@KKo
kn:month new	SN6K<[
kn:month pay	I?DIE_
kn:month starts	WYHB=N
kn:month you	TQ<FYP
kn:must	h3P0"P
kn:must before	KF^2?N
kn:must by	N<T]Z1
kn:must ends	8H4?Eo
kn:must lateby	a==S]*
kn:must money by	oLDJE6
kn:must not	2bS0WU
kn:must paid by	aK>MDJ
kn:must paid not	bOKMKB
kn:must received by	VMED_7
kn:must tell by	8LNUPM
kn:must we	K9,W/a
kn:must we by	YE[NN?
kn:must we lateby	_MAZ@<
kn:must you by	EIPY*Y
kn:must you lateby	ALDM0g
kn:new	GM"7_[
kn:new amount	2ZAKJ^
kn:new apply from	NJENMa
kn:new before	J@T8QR
kn:new bill	0T7G<a
kn:new bill dated	XCcIE7
kn:new by	@3_.TM
kn:new closed	HKAN@g
kn:new day	YV2F3S
kn:new debit	Mm-B40
kn:new deliver	;G7K8u
kn:new ends	MKN;3X
kn:new from	H?;J?v
kn:new if by	SL9I>a
kn:new instalment	PR>IDT
kn:new lateby	P7[.QG
kn:new owed	5IQ?dE
kn:new pay	d*CJFH
kn:new pay money	b/ELGO
kn:new price	Bb=LII
kn:new rent	>[6K?[
kn:new starts	CE7J>n
kn:new visit	8;7EXU
kn:new you	:;8ZaR
kn:new you by	aM;HFG
kn:not	H5EF;t
kn:not after	S@X<6H
kn:not before	I=PTKP
kn:not by	d=G^EA
kn:not cancel	8FPbBF
kn:not cancel by	<JCh?:
kn:not closed	AHcMAD
kn:not dated	aH;G@N
kn:not from	<[YB<K
kn:not from you	LMEN=k
kn:not lateby	WK;e=8
kn:not owed	ZB9I<Z
kn:not paid	BGLFEa
kn:not paid by	rK-B?9
kn:not pay	k<?GH6
kn:not pay before	3G9AAr
kn:not pay by	THY:>L
kn:not received by	[JFA:[
kn:not renew	9EV]GD
kn:not we	XZWBC;
kn:not we by	OJ7TaF
kn:not you	?9?2aa
kn:not you by	IJ/^aC
kn:notice	L=C5Ua
kn:notice by	=J6s10
kn:notice dated	DLBCIn
kn:offer	38:B;w
kn:offer by	3D88We
kn:offer ends	9=<D;k
kn:offer valid by	DJ-CEq
kn:owed	SO<>cK
kn:owed after	MKGF@Y
kn:owed amount	U_>DA,
kn:owed before	:CaD1]
kn:owed by	[RYFD@
kn:owed dated	eO6FHE
kn:owed dated amount	~GMMJ"
kn:owed ends	NbUG??
kn:owed from	V5CMFe
kn:owed lateby	B>DLHf
kn:owed money	K8HJB_
kn:owed money by	kMLNK5
kn:owed money owed	R>CMD[
kn:owed not	IH^@8V
kn:owed paid	;NJONf
kn:owed refund	@HKMGd
kn:owed renew	<>a?>H
kn:owed we	=Y^MY<
kn:owed you by	:JCM>l
kn:paid	4/SD@w
kn:paid after	ZI7FFO
kn:paid before	nF:@>8
kn:paid by	fCP=3G
kn:paid by debit	5BEMMn
kn:paid debit	>N>II_
kn:paid money	*A?NL{
kn:paid not	hNHJI?
kn:paid owed	6BILGk
kn:paid pay	7EKONj
kn:paid subscri	WH7GKX
kn:paid you	2Z2JCc
kn:paid you by	<KZJD[
kn:paid you owed	ANNONa
kn:pay	aU+=2Y
kn:pay after	AIJNMa
kn:pay already	a^FMD0
kn:pay amount	S@FHES
kn:pay before	c=.9(V
kn:pay by	nI>>0M
kn:pay by dated	jOOOO5
kn:pay dated	D;>HHc
kn:pay day	l@EKG7
kn:pay debit	@mFLI0
kn:pay ends	]7WIEB
kn:pay from	1K@LGu
kn:pay instalment money	mJLNO0
kn:pay lateby	b>3BOG
kn:pay money before	VJD?JQ
kn:pay money by	a[GGI:
kn:pay money lateby	eMMIN>
kn:pay money owed	fIOPN?
kn:pay must by	rDBEE1
kn:pay not	bE974Q
kn:pay not by	_I@@DK
kn:pay owed	[D5F0R
kn:pay owed dated	N7HLEX
kn:pay period	>J<KKg
kn:pay please by	kKA;3E
kn:pay received	I>JIH[
kn:pay starts	6^GN<V
kn:pay we	s<EIF1
kn:pay we by	bCC@5J
kn:pay within	;JJNJg
kn:pay you	PH9@5_
kn:pay you by	YA.4"^
kn:pay you money	l<KNN8
kn:pay you not	LL>GC^
kn:period	?CKN?k
kn:period already	aG1KIM
kn:period bill	GLEMJg
kn:period by	]?MM:N
kn:period from	8I^KJL
kn:period if	C>dGCB
kn:period insurance from	CChLK<
kn:period money	B=BLMb
kn:period owed	Q>JMGU
kn:period pay	>=GKLh
kn:period starts	<D;B=p
kn:period you	FK4NMw
kn:permit	78XFDY
kn:permit by	0E]>d?
kn:permit ends	5BPE6a
kn:permit ends dated	LNcMN<
kn:permit owed by	7GpG09
kn:permit valid	DJaKDB
kn:permit valid by	EL}KF"
kn:permit you	0FhD4C
kn:please	K>0@aS
kn:please before	ZCUOX3
kn:please by	T?DRe"
kn:please lateby	aMHD?E
kn:please money by	qKDMC1
kn:please not	?N^CY;
kn:please pay	lGMLK8
kn:please pay before	rIFJB-
kn:please pay by	zGKJD0
kn:please pay you	hJLNA;
kn:please send by	TNIK_6
kn:please tell by	SI5GE[
kn:please we by	VLa;E+
kn:please you	X87AGW
kn:please you before	aL:Ia1
kn:please you by	JK0>k9
kn:premium	e@955S
kn:premium bill	>KJMIf
kn:premium by	Z<92AZ
kn:premium debit	E[@JFK
kn:premium from	HDCHDk
kn:premium money	P">FJc
kn:premium money debit	;RCLMX
kn:premium money ends	cA>NNG
kn:premium money owed	lHFON5
kn:premium money paid	3EGNOl
kn:premium owed	K98H4b
kn:premium paid	;GCMNi
kn:premium paid by	lNELE4
kn:premium period by	aLINLA
kn:premium tell	@LNONd
kn:premium you	cW=KC>
kn:price	>NJ47e
kn:price by	48Q7Hb
kn:price by already	KL8KEi
kn:price from	LHCLJe
kn:price money	26BLNq
kn:price money by	;AdJLH
kn:price owed	a=CNBH
kn:received	-?F<A~
kn:received after	SB:HES
kn:received before	RI1a5U
kn:received by	eB?OMB
kn:received money	4FMNNm
kn:received not	eJEBAC
kn:received thanks	7NMNKm
kn:received you by	qH@=66
kn:received you money	3CKNLm
kn:received you pay	6DIMKl
kn:received you tell	LJ>HFg
kn:refund	"=,BVp
kn:refund amount	9KKLCh
kn:refund by	[J=I8S
kn:refund money	N:aLLM
kn:refund you	3@>NJq
kn:renew	:XDL.c
kn:renew before	7Jg7IH
kn:renew by	?7Oa?K
kn:renew dated	5Xb4A@
kn:renew from	ID2GDs
kn:renew itself	;*6.=y
kn:renew you	@;X<YK
kn:rent	3DT6;b
kn:rent by	@@^/XH
kn:rent contract	LN@NLa
kn:rent ends	5AQF>[
kn:rent from	9GAMJn
kn:rent leave	@H_IEH
kn:rent month starts	6HSLJU
kn:rent owed	f@<LS;
kn:rent starts	?H@F@i
kn:rent starts dated	FNBOMc
kn:rent we	8[9MEa
kn:rent year from	AO:OMl
kn:rent you	cDNHFB
kn:rent you ends	JNdOO@
kn:send	54,4Hx
kn:send before	;BIP[P
kn:send by	TB4Ei=
kn:send form by	+I5XM^
kn:send money by	[BCJ1N
kn:send owed	8@AL[X
kn:send we by	IL:Ub0
kn:send you	>E=J3p
kn:send you by	'HG=q;
kn:starts	9?"@ay
kn:starts by	KBgE2F
kn:starts dated	7HOKBb
kn:starts ends	7BkEB:
kn:starts from	9H_F>H
kn:starts you	EL8MBj
kn:subscri	+FWCC_
kn:subscri before	7H0CYd
kn:subscri by	N7ZSKF
kn:subscri dated	>J6EHl
kn:subscri ends	.>b:?L
kn:subscri ends by	OOdHOA
kn:subscri from	JJ<LKh
kn:subscri goeson by	KNmDK/
kn:subscri if renew	I@X?HU
kn:subscri not	=KTa?C
kn:subscri renew	=Z56:_
kn:subscri year	=BZDBP
kn:subscri year ends	MMhMM7
kn:tell	DXN07d
kn:tell already	CGANCa
kn:tell before	H:CYKV
kn:tell before we	@MC_T@
kn:tell by	*;DaaK
kn:tell dated	>L>HAm
kn:tell ends	aIXJE<
kn:tell from	CJ[J@M
kn:tell lateby	-GT]M@
kn:tell not	1GLaJP
kn:tell pay	sGNMN,
kn:tell we	T?8>YR
kn:tell we before	5K6Mj3
kn:tell we by	"DFoT;
kn:tell we lateby	9KT]N<
kn:tell you	aBJA>V
kn:tell you after	;N=JFl
kn:tell you before	@KY;f3
kn:tell you by	2H,O]Y
kn:thanks	/ICJAu
kn:thanks you	MKFKAb
kn:thanks you money	sDMNO-
kn:trial	*:<AGr
kn:trial by	=J[CLK
kn:trial from	KN<NEf
kn:trial owed	ACWKa3
kn:trial premium	EGeLJ<
kn:valid	%8b8+X
kn:valid already	CKgML=
kn:valid by	=Di;5N
kn:valid by already	LDK;5]
kn:valid from	DCAHDj
kn:valid from already	JIiHC9
kn:valid you	BIaJAD
kn:visit	96%=]o
kn:visit before	4K_<CR
kn:visit by	XDH8ZG
kn:visit from	HM@M@l
kn:visit we	7JAKJd
kn:visit year	GJ;JN^
kn:visit you	N@?BPU
kn:want	[;(69^
kn:want before	>K/JXY
kn:want by	XA?Ke1
kn:want tell by	7LUOTQ
kn:we	]R/>8h
kn:we after	aDEF2L
kn:we amount	Z[CGE7
kn:we amount before	?UGHGc
kn:we before	HA:LjD
kn:we bill	7GHMJq
kn:we by	M==YaK
kn:we by owed	DkNMB2
kn:we can by	jKFYB=
kn:we closed	?JBL=l
kn:we contract	@KNGH[
kn:we debit	_aBFJ5
kn:we ends	*G9GCq
kn:we from	.h.E;X
kn:we from you	i2JLLA
kn:we leave	7FDGBf
kn:we money	>X_ADK
kn:we money by	fHCICB
kn:we money you	2?KLMj
kn:we must	KK]K=L
kn:we must by	hJ6TM.
kn:we new	d9:G7O
kn:we not	N;R;Fa
kn:we owed	DFCJ=m
kn:we pay	1>@L@t
kn:we pay before	iNNKK:
kn:we pay you	3AJLKo
kn:we received	.^FICS
kn:we rent	8IaLBN
kn:we send	NGZG<O
kn:we send by	:JEJ0p
kn:we starts	:GDJaU
kn:we tell before	DHTXO;
kn:we tell by	6FTORO
kn:we tell you	@MALHg
kn:we visit	aA?GPJ
kn:we year	aEaK7A
kn:we you	@SF<XW
kn:we you before	2J+^_K
kn:we you by	^?X%o"
kn:we you debit	a;;MJK
kn:we you from	ILCNGi
kn:we you lateby	<G=aAX
kn:we you money	?VGKD]
kn:we you tell	KK?LJb
kn:week	V8H9SQ
kn:week before	]Kf;95
kn:week by	QG7AT^
kn:week from	BIDLCh
kn:week starts	;GRHRS
kn:within	P9AU;V
kn:within week by	[K?F5Q
kn:within you	aEJIDK
kn:year	C=Q4Ai
kn:year before	=<'RaT
kn:year before debit	DLNNNa
kn:year by	W6WFQD
kn:year debit	9aJNIM
kn:year ends	@AdE=M
kn:year from	/G?ICs
kn:year from already	LNiLD8
kn:year goeson by	MNcLL;
kn:year insurance	KV5MIg
kn:year money	aP6KGD
kn:year owed	fC=HV1
kn:year we	9^<HDU
kn:year you by	MIVR0X
kn:you	OGI<Qf
kn:you after	N<fC:L
kn:you already	6<HEYZ
kn:you amount	*Y?MHb
kn:you amount by	iFHGE>
kn:you apply	6EZL/[
kn:you apply by	OLaF]>
kn:you before	M3E;gJ
kn:you bill	GU@IF_
kn:you bill by	RI:[a;
kn:you bill you	Y@KLZJ
kn:you by	I=VSVM
kn:you by already	7G|;0-
kn:you can	8C<3Ql
kn:you can by	8Ee'KM
kn:you can from	CLCJ3t
kn:you can pay	kLALL8
kn:you cancel	1A5a7f
kn:you cancel by	CI8ZKR
kn:you closed	RDQV<P
kn:you contract	5CgS8?
kn:you contract by	<J+f9d
kn:you contract ends	;ESCEV
kn:you contract starts	MJ+HJt
kn:you cut	+@HGSa
kn:you dated	a=,D1a
kn:you debit by	R68D2c
kn:you debit ends	C;THBV
kn:you deliver	CDbF2U
kn:you ends	CEk>K@
kn:you ends by	aKMCGG
kn:you form	QUBF*_
kn:you form by	7KB@=m
kn:you from	SY1C4^
kn:you goeson	79[?8S
kn:you goeson by	4JqE3?
kn:you guarantee by	GM@LJe
kn:you if	.:KGJg
kn:you if by	8KUH?e
kn:you if you	:B@IcQ
kn:you instalment	JJjB>@
kn:you instalment money	7CKOOl
kn:you instalment owed	pIJNF3
kn:you insurance	8KS?>Y
kn:you insurance by	GIUH?R
kn:you insurance cancel	=LeKLA
kn:you insurance ends	>FpCB9
kn:you insurance leave	EEZA=P
kn:you insurance renew	<<ADIf
kn:you lateby	C7CT=f
kn:you lateby by	kAf@8)
kn:you lateby day	;AlH?8
kn:you leave	S>f:0?
kn:you money	bY*D:@
kn:you money by	3>WC;n
kn:you money debit	FaIOLB
kn:you money ends	S?]LL>
kn:you money from	==?OMl
kn:you money lateby	hNLKL:
kn:you money owed	:KINKh
kn:you money pay	2KLOMp
kn:you money you	W?BKDS
kn:you month	NSSC@O
kn:you must by	DIX4d0
kn:you must not	8cYB>B
kn:you new	ST*AUM
kn:you new bill	=AKOJg
kn:you new by	=HPI]L
kn:you new owed	;a?NUE
kn:you new visit	MMJOb=
kn:you not	G7WF[L
kn:you not before	:JbZ4D
kn:you not by	;HPATY
kn:you not you	=AW@;T
kn:you owed	E2OH&k
kn:you owed by	UEGDh&
kn:you owed money	2DMNOo
kn:you paid	3F:LGv
kn:you paid by	/AcJBa
kn:you paid money	?NMPOb
kn:you pay	RO3?8[
kn:you pay before	PG<D7W
kn:you pay by	v=d@5"
kn:you pay lateby	hIEA=A
kn:you pay money	A5CMLh
kn:you period	JG]b58
kn:you permit	RMIV6W
kn:you permit by	@GcDf(
kn:you permit ends	EHjJB:
kn:you please by	WGBMZ3
kn:you premium	fABHG>
kn:you premium by	oKHD94
kn:you premium money	D:ELMd
kn:you premium period	Va]MJ8
kn:you price	>HYFJN
kn:you price by	[KIK>N
kn:you received	;AYI_C
kn:you received by	JJ5AR^
kn:you refund	BJBF;h
kn:you renew	89KNS[
kn:you renew by	=KRG6^
kn:you rent	^.SBTH
kn:you rent by	TJaE4G
kn:you rent ends	>INKHV
kn:you send	;>6AXd
kn:you send by	ZJ5Ca;
kn:you send owed	:AFMWa
kn:you starts	9T*FZS
kn:you subscri	P3^33O
kn:you subscri ends	:FaEFM
kn:you subscri renew	Ac2@HR
kn:you tell	%_D;T]
kn:you tell before	IL<Fi4
kn:you tell by	HF>bX@
kn:you trial ends	GGjMI7
kn:you valid by	EJiE6A
kn:you visit	E=(DaW
kn:you visit by	>M_EIR
kn:you visit you	cIBKKG
kn:you we	M.K52g
kn:you we by	ACP:aM
kn:you we from	IDANEi
kn:you we you	=B6IU^
kn:you week	WESE7M
kn:you year	I5a?1W
kn:you year by	:KTI?b
kn:you year ends	FGvJ?-
kp:after	JBS?^M
kp:amount	]_9?GO
kp:apply	V>*HSc
kp:before	ZIT@UF
kp:bill	yB/?8T
kp:born	'<IAZ_
kp:by	PNQ@NT
kp:can	Z<GDUS
kp:cancel	"SG?>w
kp:closed	I68>a_
kp:confirm	"5BB4~
kp:cut	aX69Fa
kp:dated	f>HAJK
kp:day	A@Q3_X
kp:debit	XlLZ>3
kp:deliver	QBa@<Q
kp:discount	<7HELi
kp:form	BVCIfJ
kp:free	8J.WNl
kp:from	<IcESL
kp:goeson	3jHoN9
kp:guarantee	%9y7HD
kp:if	@MET^K
kp:instalment	mcODD-
kp:insurance	BYjM5D
kp:itself	3l?l;A
kp:lateby	XHP<SJ
kp:leave	1ZJsIE
kp:money	kX<J5P
kp:month	@[WVHH
kp:must	C>U;_O
kp:new	2[<VaN
kp:offer	*IODDp
kp:owed	la2:OA
kp:paid	LDW;QS
kp:pay	pZ96RA
kp:permit	4@sIS>
kp:premium	gi?Q29
kp:price	HRM_@P
kp:received	DCLG>j
kp:refund	1<B9I~
kp:renew	7FQ~=9
kp:rent	RCeKFB
kp:starts	<BsAZ1
kp:subscri	LP?hSG
kp:tell	:KDL_W
kp:thanks	0N?>^a
kp:trial	>Qi]K6
kp:unless	M2a9YJ
kp:valid	*@~I30
kp:visit	G6S9jG
kp:want	4NXeMA
kp:week	;WN9cL
kp:within	.LW>^S
kp:year	4__VGH
last	FDg=Af
n:!	MBJH5_
n:%	D:WA?^
n:.	PYN@8X
n:;	LL:9R]
n:?	F[;Y<I
n:a	T8OK<]
n:aan	Q?=B+o
n:aankomst	AC8IdB
n:ab	>K@>Ei
n:abbuchung	]d3A?-
n:abc	:FaICK
n:abgeholt	DJ9MDm
n:abgelesen	=HCLHk
n:ablauf	L=oB44
n:ablesung	A?<K;i
n:abo	HIe4@V
n:abonada	BICNMc
n:abonado	9FDJJj
n:abonnement	6=EU7i
n:abono	'6RC>s
n:about	6<MHLc
n:above	OM?MHb
n:abre	<G6E<p
n:abrechnung	<J?LHj
n:abrechnungszeitraum	>J9HDn
n:abschnitt	8K8F_Z
n:abzug	gFDHE;
n:acaba	T;r@1'
n:accept	]B9@h2
n:acces	<HhA=<
n:accident	=FGKFf
n:acconto	6?KKLm
n:account	P^7MBU
n:accredito	=:BK@n
n:acompte	>FLNMd
n:active	?H_FBG
n:activity	BL?JGd
n:actual	<G[E:U
n:addebitata	?WBK>T
n:addebito	6l6C?<
n:added	/?8J?x
n:addres	=I1HHl
n:adeyemi	6kAHE9
n:admission	:K>E;k
n:admit	7C[J<P
n:admitt	BK>MDl
n:adult	DF_H9H
n:advance	UB>KEV
n:af	)cj:K0
n:afgesloten	[I6FBZ
n:afschrijv	?iFKH:
n:after	U?a9=M
n:again	O?DAUX
n:against	VG]LG@
n:agent	PG<BSY
n:agm	MC3A+j
n:agre	MBWA;U
n:agreement	AFB=Qd
n:ahead	aC8HSH
n:aid	;B[FVE
n:all	VUM;DQ
n:alla	O<bFQ;
n:alle	=CQEUS
n:allgemeinen	IL?GBd
n:allow	OCRE7Q
n:als	aFYV8:
n:also	lPDa8,
n:alta	:B@KGl
n:alter	AILNKb
n:amount	b/BFAO
n:an	JHL?N[
n:ancora	>J_AZ=
n:and	MEa@IM
n:angebot	GL>IHb
n:anmeldung	9G1@lE
n:anno	@D?EZ_
n:annual	G?4<Qc
n:annuelle	=5NC;^
n:annulée	BLCFIb
n:another	J?Q>4]
n:anreise	:C:JdA
n:ans	@LbH=H
n:answer	0K?07s
n:ante	d/FRa1
n:anterior	=CBKFj
n:antrag	BH8G[V
n:anual	/?fC:E
n:any	W;>MNU
n:anyone	=NGMEh
n:apertura	BL?HWV
n:app	JB.SaC
n:appeal	,I9>[[
n:appear	9LDK7r
n:application	1G1E[^
n:apply	9I8K:s
n:appointment	6CRE[M
n:approv	4CPCT]
n:apr	aC@E:E
n:apre	HB;>9m
n:aprè	?=jR4:
n:are	i9F<GL
n:area	LMHOGb
n:arequipa	AF?LEk
n:around	79HE-r
n:arrear	FBDH<a
n:arriv	HA/A/z
n:arriva	UCaG>J
n:arrival	3<.CgA
n:arrive	B7S<Cc
n:arrivée	@E8IcB
n:as	/OUEAf
n:ascensor	bGFJGC
n:asked	PF2F3]
n:assessment	JG:HJb
n:at	K>AAAp
n:attend	WKCI:a
n:attiva	JJbIFG
n:au	K<XJ>X
n:auction	1J?M=u
n:auf	;9b8<Q
n:aufnahme	MMDOLa
n:aura	Ca?KWC
n:aus	)?TFHg
n:ausgabe	B;7KDl
n:ausgeführt	AI=MGj
n:ausgestellt	DI?K?r
n:australia	BMNL=e
n:auszahlung	(:<H;y
n:auto	Q_EaC9
n:automatically	X7D:F[
n:autopay	4n?FE9
n:aux	@TYE>K
n:available	5ASA>a
n:avant	R1L^V>
n:avenue	IOKOCb
n:avez	[GII[.
n:avis	?:DE@k
n:avviso	@GAEAh
n:award	ZCKD2S
n:away	N6M<F]
n:año	KKaCNE
n:b	B4^=HQ
n:baby	ED:G0l
n:back	D>A>ZZ
n:bail	CHeFF?
n:baja	6AZa.F
n:balance	KIJG>a
n:banco	Vf9D?>
n:bancomat	BIKNMa
n:bank	Pl&AIK
n:bar	2F?J?r
n:bath	>L]MBR
n:be	GOZ=CX
n:bedingungen	LK9GHi
n:bedrag	aB5=5S
n:before	D:T?WU
n:befristet	<FW>6T
n:began	7E,G?{
n:begin	:@"DWj
n:beginn	H5.APa
n:beginnt	EJ9L@l
n:begint	DA=GfC
n:begleichen	mFIEJ5
n:behandel	GGGNHa
n:behandlung	9J@MIp
n:bei	dGS6J@
n:beim	O[=F8]
n:being	L>ZI6S
n:beitrag	._@H>c
n:beitragsrechnung	;CDHGc
n:bellinzona	TI:KD[
n:below	E]?IUL
n:benefit	O@]IEJ
n:bereit	AFMF?a
n:bescheid	FG<I?k
n:besteld	BFCNDm
n:bestell	GHJKGa
n:bestellt	GC=I;e
n:betaal	pHG?;5
n:betaald	P=M@>X
n:betaaldatum	KV=@CQ
n:betaaltermijn	dCCLMC
n:betal	Ag*@?F
n:betalen	T9<?:T
n:betrag	Vd9<;;
n:betriebsferien	FL<KCe
n:between	5G@JKo
n:beurt	?==I[M
n:beyond	>LgID=
n:bezahlt	3AMGFk
n:bien	XB;IDV
n:bijdrage	dA@JGC
n:bike	XGBK;X
n:bill	N>JE;f
n:bin	>DFL^L
n:birth	JMGNKf
n:bis	K9VTRK
n:biscuit	:ELLGi
n:bisher	LL9KIi
n:bitte	e?IVQ"
n:bleibt	>IKD6e
n:blijft	?D-F=v
n:bloccato	AF9HCm
n:block	BL7K_P
n:blood	<C=D[S
n:board	.B6Faa
n:boiler	M<QCUL
n:bond	BCXF9V
n:bonifico	M5<@>^
n:book	=?V?Ga
n:booster	8@8JgO
n:born	CH@IEm
n:both	[I@JLR
n:bought	7=6F:{
n:box	D6S=*e
n:boxe	:E@I^Q
n:branch	CI;GaS
n:brandt	GMINFd
n:break	KGH>eH
n:brest	JLBMFc
n:brief	HG8>Xd
n:bring	TF;BHW
n:brought	;FHKaU
n:buchen	PmADE(
n:budget	DKINJd
n:build	@K>LHe
n:bulletin	AK@M=g
n:burgo	FM<<Eh
n:busines	aCRC:J
n:but	aL_D9=
n:by	aE@JbF
n:c	JCA<S]
n:caduca	06m@9C
n:caducidad	<=xHE%
n:caja	>B=I?l
n:calendar	cH;K[=
n:call	M5DKTX
n:calle	GGFJAh
n:came	MC8I<h
n:camp	2C5BgE
n:can	J>3@Za
n:can't	8HhJ9G
n:canada	I?[:7S
n:cancel	/B"tRE
n:cancele	FM>bGC
n:cancell	(7E_E^
n:cancellation	:E7LZS
n:canone	R]9F9N
n:car	EA[C8U
n:card	GEZ;KV
n:care	CE^E8U
n:carga	=a;IDM
n:cargo	PX8B;N
n:carnevale	GJ>JVT
n:carol	DMGHAc
n:carri	6<HC8b
n:carta	=pX?=,
n:carte	=]1E@g
n:casa	7J>?_Z
n:case	PEFeLE
n:cash	^B=F7Q
n:cashier	DMEM<k
n:ce	VC^?7I
n:ceas	AEmHC5
n:cease	;DgK?=
n:centrale	@Ba@3S
n:centre	:LYENS
n:centro	HI@I^K
n:ceremony	=K?LWU
n:cerrado	AH@JAi
n:certificate	<BM?VY
n:chang	Q?CG/c
n:change	/<V?VV
n:chaque	>B7BTi
n:charg	Ke%B<P
n:charge	?QC6If
n:chat	8D>C[a
n:che	/XX<QK
n:check	_IY<CD
n:chez	AF@EXR
n:chf	q04D2>
n:child	[E@MOH
n:chiusa	CJ:H=q
n:chiuso	BH;G>p
n:christma	FA5D.k
n:chèque	R7GHBa
n:ci	Q>JLb@
n:cierra	3:d@7Q
n:cita	;=AG[T
n:claim	JY7@SV
n:clas	2:a;TG
n:class	AIBK=h
n:classe	LNKN8j
n:clean	7AIK8o
n:clear	b<,@<V
n:clerk	aLGK=P
n:client	aC3Y9G
n:clinic	2EFFaT
n:clos	T:U@HT
n:close	B9Tga8
n:cloud	DGYD?T
n:club	Q>XLIJ
n:clubhouse	RK@K_G
n:co	;BTJ[M
n:coach	HC=CS[
n:code	GAWC)V
n:collect	aa#>JA
n:collection	]OIE>G
n:com	cAU<1I
n:come	PIH4C_
n:coming	U=3D0^
n:commenc	6C1G?{
n:commence	CH3HY^
n:commencement	CG>K8v
n:commission	@G@I@c
n:committee	YH;J3W
n:como	QHHa8D
n:company	8aTKBH
n:complaint	@K@J=h
n:complet	3BcH7Q
n:complete	8LJISa
n:completion	WC9IAV
n:compra	9BY?>X
n:compte	I^.^I?
n:compter	=B9H<w
n:compteur	CF>@U[
n:comune	AF8F8m
n:con	DHMI?a
n:concedida	6EDLIl
n:concepto	CCLLJa
n:concert	GC9HN]
n:conclud	9DpE=4
n:conclude	BGhJC;
n:confirm	OJ8HcF
n:confirmation	=D?E<j
n:congé	AK8<=j
n:constaté	=MKMBh
n:consumi	AJCNIk
n:conto	4Z9>9]
n:contract	.BSG9a
n:contrat	7B]4?Q
n:contrato	;A;UMf
n:contratto	=DVN>S
n:contribution	NI7G<a
n:controllo	C9<BfE
n:contrôle	;H7KYa
n:copy	7ISHEd
n:correct	:GGMHh
n:corso	17i@.G
n:corte	SF=I:b
n:cosa	]aCDE/
n:cost	DH:HZZ
n:council	CFOH;_
n:count	>D8EUc
n:counter	W;KCQM
n:county	NL@M?d
n:coupon	RB3>1m
n:coupure	QKDJ=^
n:cour	5?O>Af
n:cours	?KIM[R
n:course	7H?I9s
n:court	R;P;MR
n:cover	L>XA:T
n:coverage	7APB@a
n:credit	E:QF2b
n:cross	DKHNGc
n:crouch	JLENJa
n:crown	4G9IfD
n:crédit	IFLLKb
n:cs	DMEMJf
n:cuenta	T_0?1J
n:cumple	IGiEG=
n:cuota	7=@HFq
n:current	L;VCRP
n:curso	=HfI4I
n:customer	HJ:MIi
n:cut	lG6G6J
n:cycle	<<=IGn
n:d	1ATD<[
n:d'effet	FJ9LFm
n:d'envoi	?KCJCf
n:d'expiration	>IYKLL
n:d'hiver	DKIK>e
n:d'ici	k/CWL7
n:d'inverno	=DKKbE
n:dag	38U7J[
n:dagteken	<G>KCq
n:dal	9OBKHf
n:dall	GJAG@h
n:dan	IS?Jh8
n:dance	AG@HBd
n:dankend	F?GLKb
n:dann	HVIU[7
n:dans	ZHNB>V
n:das	ZKJ_%G
n:dass	ON:HDd
n:dat	ZG<Y<S
n:data	Ic??+T
n:dated	LE;E=j
n:datum	F8E7^T
n:dauert	EJdDBF
n:day	VELL9X
n:days	V8V6;Q
n:dd	RG=L?b
n:deadline	L2)Om<
n:deal	2AaECQ
n:dear	eBEDAA
n:debit	Sc#<<G
n:decision	7J>BSg
n:declan	BI??Oa
n:declaration	?EREaN
n:decorrenza	7@]D2R
n:deduction	x::G9-
n:deine	IM;<Hk
n:del	D;IJMe
n:delinquent	h;3FBD
n:deliver	DE4E]T
n:deliveri	BL@LAf
n:delivery	Q@RB<Y
n:della	:IZJBT
n:dem	W=T8B[
n:demand	WF?H@U
n:depart	@L>MYN
n:departure	@F;LQZ
n:deposit	U;:DFY
n:depot	TN=KQ[
n:depui	OD3C3m
n:dernier	58G]+c
n:derrama	cb5IC-
n:derzeit	KGdFHH
n:des	Y66FKV
n:description	=AKKLk
n:desde	5O"=:}
n:detail	)B^DcH
n:deuxième	JFBLBe
n:devi	AL>GZa
n:di	JE?WaG
n:dica	;HNKXK
n:dicht	GK9G;l
n:did	5L6JGp
n:die	FD8KPe
n:died	ELHMEc
n:dienst	GJDMCg
n:dienstag	7@7@j<
n:dies	B;k[87
n:diese	VEX?SD
n:diesmal	8aBZIG
n:dinner	FG=FYS
n:dinsdag	NG9Bh=
n:direct	-X9AOa
n:disappear	7?]I]@
n:discharg	_H4G<a
n:discharge	WI5I5Y
n:disconnect	4FgMJA
n:disdetta	>A-fDT
n:dit	]HU90M
n:do	g*V9L;
n:dob	<E8I<|
n:document	@J?JX^
n:doe	<I@_Z?
n:doen	L9=CJ^
n:dom	DF?I@f
n:domain	2DSADd
n:domiciliër	5i4B7I
n:donderdag	:>:EcI
n:done	C=H@S_
n:door	4W-Q+m
n:dopo	CA0FbW
n:dose	%9/DfW
n:dossier	EL<NFf
n:down	@>XBNV
n:dr	FA8G]Q
n:draft	SZ7C=R
n:draw	)B9H5~
n:driv	4I8DbO
n:drive	3FaDMN
n:drop	S;>BbD
n:dropp	;M;MEq
n:dt	a:7G4U
n:du	BDHE@v
n:due	Y@B@aG
n:dues	;_AJ@T
n:dura	BM_D@J
n:dès	>@WC<Z
n:débit	Ec7EDM
n:début	@BGF?a
n:délai	^>HW8E
n:délivré	DJ4LEp
n:délivrée	HE?MEg
n:départ	GL9LV_
n:día	aG6QUI
n:días	Q>bE>E
n:dû	B[BJ>U
n:e	a=]DD>
n:each	YX6F=K
n:early	CH1KCr
n:earn	>KTJBX
n:easter	9LBJTa
n:edition	?IHLFc
n:ee	=JEG?e
n:een	<BJ?<k
n:eerste	?ZJCUP
n:efectivo	EIEMMa
n:efecto	>?F>6k
n:effect	0C]B4U
n:effective	Q>HC<]
n:eft	EJDKCd
n:ein	XYUXL5
n:einddatum	:;{A8'
n:einde	CFmDC7
n:eindigt	56X?;X
n:eine	fGR@?=
n:einen	aB^B:E
n:eingang	TA<V@X
n:einlösbar	9Dc@9H
n:einschließlich	XACaP7
n:eintritt	FI@MFi
n:electric	[KHM>R
n:electricity	2?ZBOT
n:elle	HRiKH:
n:em	6>XDDW
n:email	<H9RVa
n:emergency	DNGLHc
n:emessa	CGGJ?l
n:emisión	;F=KAu
n:emissione	BF@L@j
n:emitida	?FAKGh
n:empiezan	GG?IOZ
n:employer	BMDOKg
n:employment	DIEJDa
n:empty	GF-@Nd
n:encaissé	8JLONi
n:enclos	@MIKM[
n:end	@>VF<Y
n:ende	E4OA1Z
n:ended	&@6B<x
n:endet	E7^Z+A
n:ending	LLg>:B
n:ends	(=oC8H
n:engineer	3A:J[V
n:enter	BISF>[
n:entrada	CF>JaK
n:entre	AEDJ9q
n:entrega	?D4FSZ
n:entregado	EIDNAh
n:entrichten	fJGJG:
n:entro	b-Da]-
n:entry	[HPF7O
n:envelope	cIFIM@
n:envoyé	EL?J@k
n:er	bD-E%Y
n:era	6@BH@o
n:erfolgt	8UDIHd
n:erhalten	/=BHEt
n:erlischt	@Eh^A.
n:erstmal	7^f2D<
n:esce	EC?J;m
n:escrito	HI5SVW
n:eseguito	;94HaO
n:est	N2U/?c
n:estimat	8FEFMa
n:estimate	2J7I@p
n:eu	DI<MEh
n:eur	_X0@0I
n:euro	^8(9*b
n:even	XC2;G[
n:event	DL@L_I
n:every	DA3G]a
n:everyth	:L<G>k
n:exam	*@3F[Z
n:examen	=F?CVU
n:examination	2D4Ia[
n:example	=BpQ56
n:exchang	>I=LFh
n:exchange	<GAM=m
n:exercis	<L6JAn
n:exigible	n==G@6
n:exp	+1p:/<
n:expect	b:GD.N
n:expir	/7f@7Q
n:expiration	08aB8K
n:expire	73hA[=
n:expiry	+>mB>B
n:extend	>Ka=EM
n:extra	L=8GSX
n:extraordinaria	YH@JHT
n:eye	CI;M[S
n:f	G:KDVW
n:fa	cKGK@@
n:factura	V3:@VR
n:facturado	HJHNKe
n:facture	NDEJGb
n:factuur	4DDKFw
n:factuurdatum	DEELHk
n:fair	@KJMXR
n:faire	cLCRB>
n:fait	?B,D4x
n:fakturadatum	<H@KCm
n:fall	d9B>0H
n:famiglia	<GBLHi
n:family	6FHMDq
n:far	9JfIBF
n:farm	:HIIAj
n:fase	DKENFe
n:fattura	-V4E?g
n:fatura	.HEICr
n:february	gIGJ?;
n:fee	a20=<U
n:fees	n=3D<=
n:fell	CJ?L@d
n:ferme	aG=HAS
n:fermeture	MMGNEa
n:fermo	BL[D?M
n:fermé	IJ7K@q
n:fermée	GH?LAk
n:fest	eAFIBA
n:fibra	GJENHc
n:fibre	ALLOJf
n:file	KL<=T^
n:filed	;L1HbX
n:fill	V@9K;[
n:fin	P6S5-R
n:final	ZKS;-M
n:finale	GG>K6m
n:finaliza	CGiGH8
n:financial	>LSMDX
n:fine	Y<XACE
n:finisce	>UtA8)
n:finish	%;n;"N
n:finit	BAp?<0
n:fino	O4WVBN
n:fire	?J[K:O
n:firma	f>QA2@
n:firmado	8C@@_U
n:first	YY0?OO
n:fissata	AAFEaJ
n:fitt	G@1G4o
n:five	UIID>T
n:fix	[M[H;?
n:fixed	9C[BNO
n:flat	.ETFNa
n:flight	=K:L:u
n:fly	3CU?ZS
n:flying	XE<J;U
n:follow	PB3G2_
n:food	9GAM@k
n:for	KGB?V[
n:force	3CaA2N
n:form	P?'U^E
n:formule	E@@Y;b
n:forward	6GAGYe
n:four	>FT@-j
n:fr	H[2?cA
n:frai	6H7PdI
n:fram	=GbKAC
n:frame	GLnGF3
n:frau	AH:K:s
n:free	>3J4Hc
n:freitag	TD5]V?
n:fri	X:*IaE
n:friday	V;]RRA
n:frist	Z@09<X
n:from	@MEDHg
n:front	]I@IFO
n:frost	ZF7K;W
n:fue	;<9C@o
n:full	P=LBVQ
n:fund	RCN?,]
n:funeral	;IBJ;k
n:further	XG8MKS
n:fällig	V^X;F3
n:fälligkeit	[?O<,K
n:fälligkeiten	iBIKJ?
n:fälligkeitstag	T>>H?U
n:fête	[LLK>Z
n:für	U-"R[R
n:g	;H.IBp
n:gaat	Od(;7X
n:garage	bH[EN;
n:garanti	>AW:>T
n:garantie	DDdDBB
n:garanzia	>IhGF8
n:garden	:JJ?6c
n:gas	LB<EUZ
n:gate	GBTH4_
n:gave	QJ?G@Z
n:gb	@H[KCL
n:geb	BE=LEu
n:geboren	FGCJGi
n:gebühren	V9IGJO
n:geen	X;EG@U
n:geht	;6lX0=
n:gekauft	@GBNIf
n:geld	xP%..D
n:geldig	AEI=:b
n:geldt	=J0A@q
n:geliefert	<G;KAn
n:gemeente	@G<J8l
n:generat	@ICE>i
n:geplaatst	DH;D@n
n:geschlossen	?GeC3C
n:geschrieben	?JAMHf
n:gesendet	IH>G;i
n:gesloten	CG7F6p
n:gestione	IK>JBf
n:get	O>Z:JM
n:gets	bNHAR<
n:gibt	=J?EPd
n:gift	QF=H?Y
n:gilt	O@a3-N
n:giorni	YB>KGS
n:giorno	XNM>RF
n:giovedì	T?9O]E
n:give	aEBR1M
n:given	VC'T%i
n:già	9C<B3t
n:go	h0J="S
n:goes	YaX<,C
n:gold	JG>JBf
n:gone	-A[C4a
n:good	C9c='O
n:got	VF2EQV
n:graag	iC;?U/
n:grace	mC<[>*
n:grant	NDDC9b
n:grati	=B/7[i
n:gratuita	>I6:gE
n:green	9JNGYP
n:gros	8KAMKi
n:grundsteuer	d@>HAE
n:gst	<FGDFh
n:guarante	:FhG>=
n:guest	DNCI=h
n:guthaben	CJEHKa
n:gym	>[jKE<
n:générale	BG@EWP
n:gültig	ADXB:U
n:h	RDZF&R
n:ha	aC_G?:
n:haben	Z;+9XS
n:had	Da0M?a
n:half	]Q'BXI
n:hall	3BSDR[
n:halv	Z=KMLM
n:hand	L?6ZUT
n:harbour	9AI[6a
n:hasn't	WI?X7T
n:hasta	R+U]GF
n:hat	=EKF0m
n:have	dBVNA?
n:health	6[?BfF
n:hear	Q@/TaN
n:heard	aJ>J@Y
n:hebben	CEAJGd
n:hebt	?>5BUa
n:hecho	<BDJEj
n:heeft	>EFJCe
n:held	a>&F(W
n:hem	=HEK9k
n:her	T>1<UY
n:here	XDY@EM
n:herinner	ECDLDd
n:heuer	[CaDA?
n:him	=D:DZ^
n:hire	O@XB9M
n:his	ZA+ATX
n:history	6>FL<n
n:hof	BJZB@V
n:hold	W>R:OI
n:holiday	T>QD5T
n:home	B@8=Z^
n:honour	YJUJ=F
n:hot	?FXE@R
n:hotel	C@<GWW
n:hour	DI?HJi
n:house	XERF:N
n:hp	JL?LM_
n:hrs	<HLJ]R
n:huur	>@:G?p
n:hygienist	AH>LWO
n:i	BU^@5P
n:i'm	4IBJ?m
n:ice	CMPJ9a
n:ich	P>O>FY
n:id	=HVDd?
n:if	R?E8ST
n:ignore	3KCKFn
n:ihn	c]Q862
n:ihnen	1?D8Vi
n:ihr	K9TDGX
n:ihre	8LQQTX
n:ihrem	U]>KF=
n:ihren	4FUZZ>
n:ihrer	EE;EZX
n:il	ER@DM]
n:importe	[;>B8S
n:importo	PaCDB?
n:in	BA?FUg
n:incasso	2X?GAT
n:income	7IFGa_
n:increase	6EKMMm
n:ingang	AHBH?m
n:ingangsdatum	GI:KBo
n:ingreso	cDDJHC
n:inicio	=A4DT^
n:inleveren	8E^4d4
n:inspect	8E^E6V
n:inspection	4<KBS[
n:install	7:8H@q
n:instalment	eI4C@D
n:instead	CNINIe
n:insur	?FKD;a
n:insurance	5?F9=o
n:interest	I<UF@X
n:internet	GIVF?Y
n:interview	AJ7GaJ
n:into	1>PH;j
n:inv	>JGLJf
n:inventario	HK?IWT
n:invierno	BM;I?h
n:invoice	MB<JEe
n:isn't	SJR7CR
n:issu	/G8I@~
n:issue	ODQF7Y
n:ist	H5X9gF
n:it	bCKDFM
n:it's	^;h=>5
n:its	T=W?FN
n:itself	XR6B;U
n:iva	<caKH7
n:jaar	:8_2/V
n:jaarnota	HG:JEh
n:jab	=G>GZ_
n:jahr	VTM;BL
n:jan	SG;LFU
n:january	PBFK?Y
n:je	C[54X[
n:jetzt	:YO87Y
n:join	4I6F8y
n:jour	M<SSV@
n:journey	AI]J8V
n:judg	BMCNDh
n:judgment	CMLOMa
n:juev	?C?JbI
n:jun	gE>GA>
n:junta	G97D_T
n:jusqu'au	G,Va?T
n:just	PN0PWW
n:k	T@[G=F
n:kan	;?BUOZ
n:kann	@J?7a[
n:karte	>67HHs
n:kaufdatum	BK>MHk
n:keep	a;D@KR
n:keer	WP?C5^
n:key	]D_CL8
n:keys	?GcLM?
n:kg	4B<IBo
n:kids	JLAL?d
n:kindly	_KG@a3
n:kitchen	XDW?UC
n:klaar	<]9>5a
n:klasse	9J?L?p
n:km	=K@K?p
n:know	1GWXa&
n:kommt	,K/>ZX
n:komt	Z93AVM
n:konto	]R4X>C
n:kontoauszug	BLHLId
n:kr	ZH=KAJ
n:krijgt	;A?>5q
n:ksh	hF=K9?
n:kunt	?JZ5NV
n:kwh	8?jHHE
n:können	9MH4]T
n:kündbar	:<Hj=/
n:kündigen	:K6fEQ
n:kündigung	:EKh4G
n:kč	dGAJ@>
n:l	6=1I?~
n:l'abbonamento	@CKXIV
n:l'agence	@D@X]@
n:l'année	ZCA=4V
n:l'échéance	]Bb@J8
n:la	QY7OIX
n:laat	=EaHX3
n:laatst	9E?a9a
n:laatste	Y2[a><
n:labour	?IlI<@
n:lady	SL;KFX
n:land	RG:C]G
n:landlord	aF=C:S
n:lang	SFBI8a
n:laps	/?aB:L
n:lapse	3E]G?N
n:larkmobile	EC=IBr
n:las	J@U@MR
n:last	G:PA7g
n:lastschrift	;OHJHa
n:late	O7NC,Z
n:later	WBPNY@
n:latest	dCF8MC
n:laufende	@Fa89K
n:laufzeit	@AZ9:W
n:lausanne	IKFLFa
n:lavori	DKFFHb
n:league	:JDKBj
n:lease	?8K9Q^
n:least	aHGE9T
n:leav	IMG1O[
n:leave	>BIW#k
n:lectura	AFCMDm
n:left	,<aE+a
n:leistung	:CJIEi
n:lena	E>_GAX
n:les	BR>.Q]
n:lessen	>MGNGg
n:lesson	F8P=aN
n:let	HJSSZ1
n:letter	_@5>IP
n:lettura	DI>IN[
n:letzte	EY36,e
n:letzter	M/YM(N
n:lever	BH<KJ_
n:ley	BF5DAo
n:li	QG@=YR
n:library	OGVI^@
n:licence	BGaDEK
n:licens	=IQCLV
n:lieu	=S7FXS
n:lift	LEUE2[
n:like	dJ]FV-
n:limit	[C6I;U
n:limite	bAVVC/
n:line	1CS=@b
n:liquidación	JNDNLa
n:list	8@I;Na
n:little	;GIL@j
n:live	@K=JCj
n:livré	GI@K?i
n:llega	CHTH<^
n:llegada	GJENaC
n:loan	W7CCSQ
n:local	B>@M[S
n:lock	,2d>j3
n:lodg	==1JWf
n:lodge	WH9HWW
n:loi	IKCMHb
n:look	QC4AVV
n:loopt	P/V19Z
n:los	V;9?Ka
n:loss	?MHMEe
n:lost	;FbHDJ
n:lot	[I;J:W
n:ludlow	JLALHa
n:lundi	AJ;a4g
n:lune	CAKBbF
n:längsten	]@W=;J
n:läuft	?=j8>E
n:lì	HJCNHg
n:límite	V;TX@H
n:m	F=aUDC
n:ma	C@/NcH
n:maandag	AE8YRU
n:maanden	>2WF@a
n:machine	@FNIG^
n:made	5@-@Ry
n:mahnung	>BBJ@i
n:mail	"9X=Dj
n:main	EDaECC
n:mairie	aIGH:W
n:make	a?ND*R
n:man	OH9DTQ
n:management	TD9DPT
n:manager	A<6=Fj
n:manutenzione	FL?K,s
n:mar	QF?JAX
n:mardi	:>.AfG
n:mart	E?0>aT
n:martedì	?EVB^C
n:match	5E9KUb
n:matur	P?g@8>
n:maturity	C@s=23
n:may	GI[E>V
n:me	[A0RNO
n:mean	Y@=Ga<
n:medical	>HFHNa
n:meet	O@7EAg
n:member	HVI8LX
n:membership	2=a6>V
n:meno	;:=CEo
n:menu	=J8K6s
n:mercoledì	P=9RaF
n:mercredi	:CLH^P
n:mese	>:OD=a
n:mesi	?:e99R
n:met	H;YVGL
n:meter	7ALDAc
n:mi	0=37[]
n:mid	JO=OHh
n:midnight	VDaD7H
n:miete	bZ=D6E
n:mindestlaufzeit	A>mBC4
n:mine	?MHLe?
n:minimum	LEhLGE
n:minut	:G=J>p
n:mir	gH3N@A
n:mise	;G?KEm
n:miss	TC1CQU
n:mit	&_a8ZA
n:mitgliedschaft	KK^?HW
n:mittwoch	]A3R[A
n:miércol	>D9Sj:
n:mme	I@ZF@L
n:mo	<B7[TR
n:moet	b<>MX:
n:mois	<J]2TK
n:mon	W9*7mE
n:monat	aYRBK8
n:monate	BDgWE,
n:monaten	ILaEK@
n:monday	YN6FRS
n:money	r@<5.B
n:monitor	AIkKE<
n:montanari	<GHMFi
n:montant	Li?B;>
n:monteur	>GBI]I
n:month	MZE>BU
n:monthly	cF1C8P
n:more	4G[DK]
n:morn	YH@KAO
n:mortgage	1KYGAa
n:mot	3BgWH=
n:motor	HFLC?[
n:moved	.BFC_[
n:mr	h?'BKD
n:mrs	3B2FRn
n:ms	[LAM@Y
n:mulhearne	?G=KFo
n:mum	AKBEKc
n:muss	TC+_VD
n:mutuelle	GBEMLi
n:muy	N;Pa;G
n:my	c@3<C]
n:más	a;:]G=
n:möglich	7C4cN[
n:müssen	BaZ:S>
n:n	YLBF=R
n:na	AC[]4G
n:naar	<B7a<d
n:nach	Z=9?YM
n:nada	<]JR@P
n:name	A@J@dI
n:namely	fMLNG<
n:namur	FI;MDk
n:nata	FGBIEh
n:nato	GIGKBb
n:nd	R^8E=I
n:need	U9S+GV
n:neemt	BL=D5p
n:nella	LMJN=d
n:net	d=5D>C
n:netto	C9EHEg
n:neue	aE=JKQ
n:neuer	AZCJ=a
n:new	>aO@2[
n:next	a3a9M@
n:nicht	^Q"[.R
n:niet	O1"ZFb
n:nieuwe	7AMC7c
n:nieuwjaarsborrel	JI>@k8
n:night	H@PAbD
n:niño	AK>H]Q
n:no	FBJQ<f
n:noch	>Be2CP
n:nog	:<DW>b
n:noi	PR;R2^
n:non	a?=R=K
n:normal	U]4J8N
n:nos	5A-S6v
n:not	G:P,De
n:nota	Aa;D>U
n:note	?GCIaS
n:noth	L?-F/g
n:notic	<H@L@k
n:notice	">2o=e
n:nous	J>5bFT
n:now	a;M?DL
n:nr	>G1MF{
n:number	KB.=gM
n:numero	9;^?+V
n:nummer	DK;JFe
n:nuova	>?ZG;[
n:nuovo	W?-6Fa
n:nur	-APTOY
n:nächste	#RI7[P
n:né	IIEIGg
n:née	HIFLFd
n:o	]?:=QU
n:obra	7FNG4c
n:of	FJJDBi
n:off	PQaN;A
n:offence	-H8G?t
n:offer	5E/BVj
n:offic	CNFNJe
n:office	EA<P[Y
n:officer	=JSGeE
n:offre	JK?JEb
n:ohne	^D2GWQ
n:old	I@BD7h
n:oltre	bFISAA
n:om	FGTH=X
n:once	5HeJTA
n:one	TKO7.[
n:one's	4ALF6n
n:online	Y?0Kf@
n:only	"AZTK[
n:ons	.?SLRX
n:ontvangen	P<;?4i
n:onze	a=;C;S
n:ook	<:L<?h
n:opgehaald	@C;G;n
n:opgemaakt	=C;K;o
n:opname	GLCNAi
n:opt	<?7NaL
n:opzeggen	9DRj16
n:opération	HFJKId
n:orchard	NJ>KAa
n:order	?ZL@7a
n:ordinaria	YB9Dn3
n:ordinarie	mBKLM4
n:ore	4A_Y9K
n:original	<H:J?m
n:other	TG9HMV
n:our	Y?POLJ
n:out	CCW>/a
n:outstand	gJ@LF;
n:ouvert	IJ<H=l
n:over	G1c="X
n:overmaken	bLNMJD
n:owe	UG?J=[
n:own	>L?FMa
n:owner	LB;I8h
n:p	?@WBf@
n:pack	7HCHUZ
n:package	XFgHC5
n:paga	o_>FB(
n:pagabile	pD49:4
n:pagada	:>RFCb
n:pagado	W>:GCY
n:pagamento	:]AAA]
n:pagar	TA9ABR
n:pagare	aFGWA<
n:pagata	WA4CAZ
n:pagato	Q@6AAa
n:page	EAAJaQ
n:pago	@W9@@e
n:pague	c@BJGF
n:paid	XCPD@X
n:paiement	Q[:?DO
n:panel	BG?]=^
n:panne	HL?GEc
n:paper	=I8H3p
n:papier	C@6J:p
n:par	:c#b.L
n:para	J8RFRU
n:parish	MJFI8h
n:park	1D<BXc
n:part	c.TLDC
n:parte	:aRC6Q
n:parti	PBTH;U
n:partir	2K=Y/n
n:partire	JI3GHo
n:party	?G:@+q
n:parvenir	RH?VMM
n:pas	S<'=0r
n:pasa	AR@EYM
n:pasado	a>8J>T
n:pass	/AR=2b
n:passage	?LENIf
n:passport	9BJDO[
n:passé	5>IC1k
n:past	aB[E>=
n:patient	>ETH;_
n:pay	fR<F<N
n:payable	ZL8C?Q
n:payer	B^S33Y
n:paying	VEH?QO
n:payment	_T+D8S
n:paypal	M>HOMZ
n:payroll	9@BEYk
n:pays	H_:H;Q
n:payé	S:9HB]
n:penalty	bF?F<F
n:pension	NTDG5a
n:people	7MIJ9k
n:per	VS8NEU
n:period	GCHQCf
n:periode	?EXC@W
n:periodo	,=TD?n
n:permanencia	CHhOK;
n:person	AD<KIk
n:personal	DKELFc
n:peso	=BKLJe
n:pet	B?9?In
n:petra	jIBG?6
n:phone	NG59Dn
n:photo	OJ<JIa
n:piano	QA8I:[
n:pick	;;,BdY
n:pitch	>JTJBV
n:più	QA:^@L
n:plac	,A7Daa
n:place	LBHC<d
n:plan	>PSLXN
n:plann	A]:?BX
n:play	:HTH:Z
n:plaza	@D@G@j
n:plazo	U4V.VG
n:please	aCK[BH
n:plot	CKdH>C
n:pls	nLFJ>5
n:plus	TC_QN=
n:pm	Q@PU[A
n:point	:DJGZU
n:poli	7AbC?K
n:policy	8=SAAb
n:polizza	B;JD7a
n:poll	>JAJ;e
n:pool	>IUF;X
n:port	FLGL>a
n:portal	4BGReD
n:possible	YB=_9F
n:post	N>*A=j
n:postmark	gC6D8H
n:posé	@FCMHg
n:pour	s,,Va/
n:practical	JLZL=K
n:praxi	BO@I@f
n:pre	6e>J^:
n:precio	=E===l
n:prei	;D3?8r
n:preisgarantie	:A];4M
n:premie	?SBMJ]
n:premis	5HmB=<
n:premium	Q;aC@O
n:prend	@DhE>?
n:prepar	8F8HAw
n:present	FUSD;Q
n:previou	7G:JDu
n:previsto	0b2FHg
n:pric	;H6D2t
n:price	NSA@-a
n:prij	FK<>=i
n:primo	?PTF:V
n:print	P?A>9a
n:printemp	?I:BX_
n:prior	?MT?D_
n:pris	JLAJMa
n:private	HK;JBh
n:prix	EJFHDa
n:pro	]BUB?D
n:process	@H>MDn
n:prochain	J[3>j2
n:prochaine	@?EIIa
n:produc	EFDNJh
n:programmata	ILCM<g
n:promotion	FJ>MLe
n:property	aA9HYV
n:prossima	:S8FRU
n:prossimo	2]0>f<
n:prot	HMEOLa
n:protect	7JjD:?
n:protection	H?nI?4
n:prämie	BFDNKe
n:prélevé	>eILM:
n:prélèvement	Sa3M3B
n:prévu	TX=J>J
n:prévue	?C4@Nj
n:próxima	LQJ>XG
n:próximo	CVBS=V
n:public	;MBNFl
n:publish	CE=MGf
n:pump	VB7HZK
n:pune	FLDMDc
n:purchas	5EPJBd
n:purchase	/ENHBj
n:put	dHMD3M
n:période	DJ8KJt
n:q	BLFN>j
n:quarter	[60D=W
n:que	[/LAKT
n:quello	?D5?[c
n:qui	@U[7@O
n:quote	b@0B:[
n:r	S?AC0]
n:rabi	08N@eD
n:railcard	IHiJ?8
n:rais	4GHKFm
n:ran	@L2KDo
n:rappel	=F=I9n
n:rata	Ua5C8G
n:rate	^@QA5L
n:rating	ZL>MFO
n:rd	YT7C>O
n:re	Q@=H[L
n:reach	S<SR=R
n:read	+=F>Ue
n:ready	F:4D.q
n:receipt	0G8EGp
n:receiv	;<<TEn
n:receive	QEX<MN
n:reception	^LF[E>
n:rechnungsdatum	L>BGD^
n:rechnungszeitraum	FLJMIa
n:recibido	?HHMIf
n:recibo	-d8B=Q
n:reconduction	?A7aCL
n:record	S@DE1a
n:redeem	CFM?7a
n:reference	NG;KSX
n:refresher	6DZD5X
n:refund	+C=GUm
n:reg	CMHM<j
n:register	B88Ca]
n:registration	M@a@1H
n:registrato	FG9LDl
n:rehearsal	;H=FaI
n:reiseversicherung	EEU@ES
n:reken	iT1<3B
n:releas	LG8MGa
n:relevé	979?Iq
n:remain	QDg=J=
n:remi	EG>K>n
n:reminder	2IAL=v
n:remit	^H?H?L
n:ren	9GXGDQ
n:rendez	;JGLfB
n:rendre	M=7?r,
n:rendu	<EFKDj
n:renew	RTGD%Z
n:renewal	0JaT-Q
n:renouvelle	JJc@L@
n:renovación	1aVV,D
n:rent	XQ4?RO
n:reopen	=H:H=o
n:repair	0ESC2_
n:repayment	n<9A5<
n:replac	8HVH8g
n:reply	0CDEId
n:report	M@?G>l
n:reprend	AC?LDi
n:reprise	;G@HaO
n:request	DE4M^O
n:requir	X=i?7:
n:resident	BHNS<Z
n:rest	Z7RB-O
n:resta	8F0a7b
n:reste	QG8d;Q
n:restmüll	GLHNHd
n:result	DJ;I=g
n:retir	EK:N@l
n:retour	DH=I4m
n:return	%B6Qg[
n:rev	:GBK@n
n:review	*9*@Zr
n:reward	<EaLIK
n:reçu	2AZ@Da
n:rhône	HIFKGg
n:ricevuto	@G=JDi
n:richiamo	AJFMAj
n:right	NH/E^S
n:rilasciata	GH/K<r
n:rilasciato	FI;K@o
n:ring	ME5JWS
n:rinnovo	=2/a7g
n:road	;D_CAL
n:roll	AH8HaR
n:rond	VP0:6a
n:roof	2FDHR^
n:room	J<0;cP
n:rosenmontag	DKBL3o
n:rota	8K8JOd
n:round	^E9FML
n:row	>JUKET
n:rs	Q?9G6Z
n:run	K8MCQV
n:runs	?ISA6a
n:règlement	iC@AF<
n:régler	h<AB4E
n:réglé	J-@DHo
n:réouverture	JIIM;i
n:résiliation	9=1o<>
n:résilier	=KJV=U
n:résilié	CIFEJa
n:s	.Ad@NI
n:s'achève	GFsDB.
n:s'arrête	GHdJD=
n:sa	>FLHUW
n:sabato	;9H:i@
n:sail	LC^I:G
n:sailing	HNLMKa
n:saison	AI6JCl
n:salary	LT7MEW
n:saldare	iDBFB9
n:saldo	Q,L>>]
n:sale	1M&CDx
n:salida	@K=MCn
n:same	T]4GVK
n:samedi	?BEDg?
n:sampl	FL=LCj
n:samstag	<F37aV
n:sans	K@KOa@
n:sarà	;<;GYa
n:sat	M;"=gF
n:saturday	ZH=?c>
n:saving	G[5JAa
n:saw	>I6KCn
n:say	]?.WY7
n:says	D9]C-U
n:scad	aR=NL:
n:scade	WMV8Z)
n:scadenza	bRQK05
n:scaduta	6?DMKo
n:scala	:C5HbJ
n:scan	<E;G^N
n:schedul	Vg3@0?
n:schedule	h6CHa.
n:scheme	>EYHEU
n:schließt	BDk;<8
n:school	M?GN6b
n:schreiben	FL7a=_
n:schriftlich	HMRUS:
n:schrijven	Se?C?:
n:screen	:K]M_A
n:scritto	@H<?Q_
n:se	6LY"Ja
n:seal	?I^KPC
n:season	&AL8Ra
n:second	m;7@(E
n:seconda	M@JM^M
n:secretary	EH7Vc;
n:section	@GUIUK
n:security	EHRJ<Y
n:seen	LH6D5l
n:seguro	DA:@Aj
n:seit	B@1CAx
n:semana	CG;H:o
n:semester	KG;LEa
n:semestre	/=cF?V
n:send	a>P84W
n:sent	3C9F6|
n:sera	1dG=.X
n:seront	??YDRT
n:serv	:G6D;p
n:servic	4GEAGj
n:service	,=TAHc
n:servicio	?@3F=s
n:será	9JI>Fc
n:session	Q@1BUQ
n:set	^52>AZ
n:settl	]E/E5]
n:settle	zE3>.4
n:settlement	qEBI@2
n:shall	P:ZA=O
n:shar	;LAKaN
n:shed	7BWJWY
n:sheet	3KDKRl
n:shift	QHYJ:O
n:ship	[:2I@R
n:shop	F;^;/V
n:shot	=G4KXW
n:should	=>I>)t
n:shout	:K=ad4
n:show	QD;J2c
n:shut	C>SBKW
n:si	_@F?LQ
n:sich	9JQ;hN
n:side	7K9K>p
n:sie	T;BVTL
n:sign	@?6IGp
n:signature	9CaDIO
n:signé	9AX<Ha
n:sim	TF:DCg
n:sin	V3V5PP
n:since	8F"H=~
n:sind	F;84Qh
n:singapore	9H>LbD
n:six	XA4?cE
n:slip	6DiYK5
n:slot	8I=HWY
n:sms	@HD]>O
n:so	l69SFE
n:socio	PJ@I@^
n:sofa	EJIOId
n:soit	fAT@R,
n:sold	4G4F4t
n:solde	a8;DCQ
n:solo	BE3?In
n:somit	EGeHCH
n:somme	Z5AEFP
n:son	a6V;)D
n:sonntag	@I;XUQ
n:sont	<HLMHf
n:sort	aK>E8Q
n:souscrit	KK=KIe
n:spend	1GgCEI
n:spent	WBmH6*
n:splatnosti	dF>D;A
n:sportello	;I]C=X
n:spring	U@;F<X
n:spätesten	Z9>f6M
n:staat	AY2:<d
n:staff	3I;DLj
n:stamp	gG5F?@
n:stand	G;H95h
n:standard	AHGHIa
n:start	SD=BL_
n:stata	F>DMHi
n:statement	7C@ICu
n:station	5GIDU_
n:stationnement	=FZJ?O
n:stato	A@AI=k
n:statu	8HPHDf
n:stay	)AT<%f
n:stellplatz	<KfIDA
n:step	OF?H_L
n:still	c<?WTA
n:stop	D5nP)>
n:stopt	E=n8@6
n:stor	AJ=LCi
n:storage	AG>DPi
n:storten	pF?@>4
n:street	2F+GRj
n:strom	=L?LDk
n:student	4E9J=t
n:studio	<:MR9^
n:su	UL;9RV
n:submitt	QH;GWN
n:subs	^GWH?A
n:subscription	OaLL6H
n:such	UJ9I@]
n:suivant	;^>JBP
n:sum	hH?KE@
n:summary	9IALLj
n:summe	T6HFEU
n:summer	P@0?aU
n:sun	8?2E]R
n:sunday	V7/QfD
n:suo	WVYF:D
n:supper	7H?JOh
n:supply	CDAJJe
n:sur	QaI:EJ
n:surcharge	hLDJG9
n:surgery	aK@I;T
n:sweep	>FdLC@
n:swept	:KIMLi
n:switch	6>aBAO
n:sábado	<>9EaP
n:t	E9TZAO
n:table	JJ<L5j
n:tag	-5MT[J
n:take	^MA;"X
n:taken	KTD<I]
n:talk	9GQE:f
n:taller	3G:FYY
n:tank	7H9IUg
n:tard	X?JSTD
n:tardar	^<5^GA
n:tarde	T6Na;@
n:tardi	RA>_AI
n:tarif	5?UD@a
n:tariff	>CcIAD
n:tarihi	fC4F=A
n:tarjeta	JN4=>a
n:tax	XJTD6L
n:te	[=CY:O
n:teacher	BL8HW[
n:team	<IOHcC
n:technician	@J=J4n
n:tegen	i3N:M>
n:teilbetrag	R4DFAS
n:teilen	O==UDX
n:telefoontje	BI^_98
n:telephone	:D<D?i
n:tell	5FCaa"
n:tempo	eE4?<P
n:ten	W6MVND
n:tenancy	:E:GAn
n:tenant	1CREHa
n:tenzij	UI:h?5
n:term	6>X<:b
n:terme	>?tC91
n:termijn	Ta?@9M
n:termin	h8#;OC
n:termina	I4{</3
n:terminat	6BuB74
n:terminate	@FnY<5
n:termine	U6lEA7
n:terrace	AH>LXR
n:terug	9?<>gJ
n:test	,<B?Ol
n:text	9J:@]Q
n:th	Q?8K2a
n:thank	1JHKAt
n:that	QLRWa9
n:that's	s<Y>.'
n:their	IF27<o
n:them	7?Y:^I
n:there	:BWG0d
n:these	T?dML0
n:they	-?hF.H
n:they're	]IZK:C
n:third	QLIL>W
n:three	d5PF7F
n:through	<0oC%K
n:thru	27i>7E
n:thu	8D6C^T
n:thur	H>O@VR
n:thursday	Y9&UcC
n:ti	>ZXF>G
n:ticket	'<V;hB
n:tiendra	IG@MJ]
n:til	8KaKAU
n:tiling	O@9NKW
n:till	P;X58T
n:time	eL:Q6M
n:timetable	9H5C>p
n:title	FM?K7p
n:to	H@dBSN
n:today	;JPLIc
n:told	BM@ZWO
n:took	?J7K<m
n:top	JVMC4Y
n:tot	:8VHLX
n:total	KO;CB[
n:toute	=IR=8_
n:town	[FBK6X
n:trade	HK?MKb
n:train	6HYG9T
n:transaction	PF=I:^
n:transfer	O8UE:W
n:transferencia	P44=<a
n:transport	9TAID_
n:travaux	GJ@MDc
n:travel	NF_B+M
n:treasurer	aD2F5U
n:trial	9BEE>i
n:trimestre	U<?BUO
n:trip	,@QD/b
n:troi	J6EIH_
n:truste	:NIN@l
n:try	c:;H<L
n:ttc	=_KMNI
n:tu	2e<EYG
n:tue	:E7HgF
n:tues	fD5DWB
n:tuesday	O5,PaM
n:turn	>GI@6h
n:tussen	?D@K<l
n:tweede	TU>G5Y
n:two	V<X9SH
n:término	=Dv=<-
n:u	]0MV=R
n:uhr	:DOD,h
n:uit	@FWBZB
n:uiterlijk	e-=[Y/
n:uiterste	b0=;7G
n:ultimo	ZN?7-V
n:um	tFFB<5
n:un	U6LB=Z
n:una	^EMQ?C
n:und	MATU9W
n:under	7@HW8g
n:une	O]KF:T
n:unica	g?AJG>
n:unit	@>dBGJ
n:unles	]I@];=
n:unpaid	]92F;O
n:uns	;QO]PB
n:unser	@BT<5f
n:unsere	FJJMCa
n:unserer	JNHMCa
n:unterricht	^D@IVC
n:untersuchung	=LEJ@i
n:until	<=gBBU
n:updat	7DZB?Y
n:update	cA3E:a
n:upper	EJ@LBi
n:upto	_DcF78
n:us	G=C]PU
n:usage	FN@LFc
n:use	;:k/<K
n:used	*@eA5V
n:using	9HbC<Q
n:usted	e=<B6U
n:usual	];BMHU
n:utrecht	FI;KCi
n:uur	DMc]Q2
n:uw	""QHPk
n:v	.B/E[[
n:va	Z8aFT8
n:vacacion	EL:H;i
n:vaccination	5DKGiH
n:valable	6@_;-P
n:vale	/Ed?X@
n:valeur	6^GJGM
n:valid	@AVBCY
n:valida	[J]I?3
n:validity	5>[?3M
n:validità	BHfGF>
n:validité	?GdEAA
n:valido	;FaB>J
n:valuation	:G@JYT
n:value	1A5FcU
n:valuta	6CBAGr
n:van	8BOC=q
n:vanaf	3MM?"o
n:vast	;@GUYQ
n:vat	7_?IJL
n:vehicle	>D^K?S
n:vence	ePX<1.
n:vencimento	SX6CGL
n:vencimiento	aNP8S4
n:vendredi	E>RXRI
n:verfällt	2@tI=-
n:verlengd	LA9>Gj
n:verliert	IJaLI=
n:verloopt	45]A3O
n:verrà	>eLGZ0
n:vers	;=;HTa
n:versammlung	LNLO=d
n:versato	J?CE;c
n:versement	@M+@3j
n:verser	iADGA<
n:versicherungsbeginn	KJ@JBf
n:versé	:A?KEl
n:vertrag	4@QFLY
n:vertragsbeginn	ED.BHs
n:vertragsende	=:_^98
n:vervaldag	ea2;27
n:vervaldatum	UYQ=9;
n:vervallen	.:SE6V
n:vervalt	V:eF;<
n:verwacht	LNFMCc
n:verzeker	<<F<Cd
n:verzonden	>F<L=p
n:via	NY5C2Z
n:viern	cD5^V-
n:vigencia	:ARD;]
n:vigor	8@XE7X
n:vigore	GLAJCe
n:village	<K<KbG
n:virement	R<FDEX
n:visa	BPID@a
n:visit	I<FAS[
n:visita	>?DDBm
n:visite	BI6GL_
n:void	1BnH?@
n:voldaan	18?HBr
n:voldoen	a??GEH
n:volgende	GK7@OZ
n:voluntario	]A9EDT
n:vom	6E8GA~
n:von	[/^44Z
n:voor	NF8C^R
n:vor	LDND8a
n:voraussichtlich	:B9I>q
n:vorauszahlungen	x;FFE)
n:vos	^/DE:L
n:votre	9]5WS[
n:voucher	@LRMDT
n:vous	S,AGhB
n:vrijdag	X6Y?c/
n:válida	=Ea@@H
n:válido	BL_?AM
n:vóór	S/EPd?
n:wage	R;6H8Z
n:wait	eL2IPB
n:walk	<I8H8p
n:want	h;3.HH
n:war	WA8E/_
n:ward	<I;MAl
n:warehouse	CKENFd
n:warranty	@F[G=K
n:wartung	:A]HRK
n:was	3D-IA~
n:wash	?IXL9a
n:wasser	Y99H>a
n:watch	>GV=8X
n:water	FF8D5s
n:way	6B=L=s
n:we	LaHHOK
n:we're	FEZF6[
n:website	=B]JYE
n:wed	U=/>_J
n:wedd	TG8JVN
n:wednesday	U@-JaL
n:weds	ZCCLa@
n:week	F=G=Rb
n:weekend	>J:KBj
n:wel	XJWY69
n:well	6a]J<L
n:wenn	aFFa:<
n:went	9<3KBv
n:werden	N^.@1K
n:were	HD3H;j
n:wet	FK?LBg
n:weten	>GUTS5
n:what	^BEF]8
n:which	YM>6bI
n:who	DH2SQ[
n:wieder	8C:E_N
n:wij	HO3KYR
n:wil	@K?ZDY
n:will	EGU>A]
n:wind	6JaE@L
n:window	SE:H=Z
n:winter	5G9G1x
n:wir	DgCGNK
n:wird	;a:9*^
n:with	JQR@HX
n:withdrawal	c[4Aa4
n:within	BA;H1h
n:without	aD91^L
n:wo	:E6=UX
n:woche	aJ@ICH
n:wochen	SLd;A5
n:woensdag	>HNZPJ
n:won't	;@KFAh
n:wordt	[O*9D_
n:work	3BU?[T
n:workshop	KL=LIc
n:would	??0B+x
n:wrap	>LWLEV
n:writ	AM:aV5
n:write	4K:gT6
n:written	R=)XP[
n:wrote	ELKNMa
n:wurde	:=-D:x
n:wäre	A=5IEm
n:x	BD>MIn
n:year	E=K=5j
n:year's	BTUM:R
n:yearly	;;IFDj
n:yes	=H5BGi
n:you	Q=9K@l
n:you'll	&GbH3r
n:you're	_@<;IW
n:you've	XJWJX>
n:your	ST=AMX
n:yourself	fJGJ>@
n:yr	/VgE.?
n:z	RH:JBX
n:za	E@8>]R
n:zaal	GIBKf=
n:zahlbar	ZW6==H
n:zahlen	uFEDF0
n:zahlung	Q>;A=^
n:zahlungsziel	i-=B<>
n:zaragoza	EI?MGg
n:zaterdag	Q>89g@
n:zeitraum	6F5HC~
n:zelf	NDXBh0
n:ziehen	U]EHA>
n:zijn	X;*[DU
n:zimmer	BMJNHd
n:zondag	9DHbh,
n:zone	5JPJ?g
n:zu	i=J>2F
n:zum	I;VCTS
n:zur	9;a?SL
n:zwar	VA?a5Q
n:zähler	HKENDd
n:zählerstand	FM=C_Q
n:{x}	PFbDCQ
n:¤	fLAC>Q
n:ª	X:?J;Z
n:º	aa1E3:
n:ça	eHTEC=
n:è	=IT1hG
n:échue	O<GIH]
n:échéance	VWZ:6=
n:édité	?A8HAm
n:émis	CLFNHg
n:émise	<IBLHj
n:énergie	GHCJFj
n:était	4F;IFn
n:été	>83TAn
n:être	=EFT>_
n:última	;CM::c
n:último	CS6C?g
n:über	EGiI=:
n:übergabe	=H@L<h
n:überweisen	R:BA?Z
n:überweisung	J?=<5c
n:überwiesen	8<BKKn
n:übrigen	;@SCYN
n:त	dGAIE@
n:थ	dGAIE@
p:!	8=G5Ym
p:%	MKZ<4Y
p:;	CU77aX
p:?	":C~];
p:a	9UKOTV
p:aalst	BHXH;M
p:aan	HL]]9J
p:aangetekend	FJf?<F
p:aangifte	:EMGcE
p:ab	9TQQ^D
p:abbiamo	]C9@:c
p:abbonamento	<VVX9Q
p:abbuchung	37:WdE
p:aber	XBR:ZE
p:abgabeart	@I@MFl
p:abgebucht	<aHA^=
p:abgelesen	LN?MGe
p:ablauf	:AO<1d
p:able	H[?M^?
p:abo	>=-^ZO
p:abonado	@FiG9G
p:abonar	f?@MF>
p:abone	]?3EKW
p:abonnement	H[%k3]
p:abono	3YKCbM
p:about	(HPEjJ
p:abrechnung	Z@DMC_
p:abrechnungszeitraum	CaLOLN
p:abroad	4M[J^V
p:abschlag	PX<F=Q
p:abschläge	baBJF7
p:academic	^D:H@H
p:acc	DiGM@8
p:accept	N><@%p
p:accepté	hHONJ9
p:acces	>LAMaR
p:acceso	DG_F>M
p:accident	>G=I:m
p:accolta	RB@K@Y
p:acct	BOMOMa
p:achebe	GK;LWY
p:acheté	EKeIG<
p:acht	2AOA.q
p:acorn	aJ:L=P
p:acta	FGEL9g
p:action	?T?Y9b
p:active	BLaJJI
p:actual	ZZ2<@a
p:ada	:HlJJ8
p:add	YI<KSN
p:addebito	ETAR,a
p:added	[99aSI
p:addres	<BR@Kd
p:adjust	;D9KVd
p:admin	cAHMBD
p:administration	BEDMIe
p:admission	PJ4I)o
p:adre	?KAL^G
p:adult	P=g>/@
p:advice	2H@MHs
p:af	0iT?K<
p:affect	:[?JQc
p:afgegeven	:YjI<6
p:afschrijv	:?Li?<
p:ag	[I=J<M
p:again	S2COaJ
p:against	HF^I9P
p:age	AF3JLi
p:agence	:H;G;p
p:agency	[BZDO:
p:agenda	@D7GXW
p:agent	7HhG6J
p:agm	]I2ENN
p:agre	[7TEFI
p:agreement	I6OKaK
p:agua	7CGIOl
p:ahead	-;AVpK
p:ahoy	CNPL8a
p:ahí	Z?:T5^
p:ai	D:f9CJ
p:aid	DEaHh2
p:air	?NZMAQ
p:al	>PRC1h
p:alarm	,>e>[9
p:all	FN8@[]
p:alla	TVF@*a
p:alle	N@;XIa
p:alleen	?B]Hc0
p:allegato	dF^H6<
p:allemaal	]J>K=Q
p:allen	NARK5_
p:aller	@<3e9I
p:allotment	TI7GaL
p:allow	[=TWZ<
p:allowance	9aaKP>
p:almeno	E?Y@;[
p:almost	32XK=j
p:along	3HWIOX
p:alquiler	:^>LIS
p:already	<DZP,k
p:als	SHI9TQ
p:also	1TP2dR
p:alta	7BgE@H
p:alte	VX3<_B
p:alto	=N<K6m
p:altogether	HbFLDI
p:altri	>47L:r
p:altro	.QDmAD
p:alumna	i>5FZ@
p:alumno	3ANLCp
p:am	6G]6aL
p:amende	ABBIKa
p:amrani	CK@ZC^
p:amt	Y>]C:G
p:an	1ZSI.i
p:anbei	8ULH6b
p:anche	)KMKYS
p:ancora	mU]M04
p:ander	DW?GWK
p:andere	UZ0h6<
p:anderen	;G:HSZ
p:angekommen	=HMFaL
p:angepasst	>KMNLc
p:angestellt	AM>MWR
p:animal	EKSI8a
p:anke	3DRAQe
p:anne	?IBH^L
p:anneli	e:c@R7
p:anni	-4R<P]
p:annika	:ZLIbB
p:anniversary	BIqG85
p:anno	8V]WAD
p:annuel	S6ZKMP
p:annuelle	8iK<=J
p:annulée	<LELJg
p:annuo	Fa=LKN
p:année	1a4]M[
p:another	D[?c;P
p:ans	;<^:]G
p:answer	UK<HQX
p:ante	EUT2TJ
p:anterior	RUGK:U
p:anticipación	@JET_F
p:antigüedad	KM@NKe
p:antrag	:DSBMa
p:anual	]@Qa4@
p:anulada	.Q<I=n
p:any	"X8TOv
p:anyone	9JTG5a
p:anyth	-bTUa:
p:app	XNId)C
p:appareil	?EdLG@
p:appartement	<I8KQc
p:appeal	9JCL4o
p:appear	SI9IW[
p:appli	PD7^&e
p:applianc	TMAN=e
p:applicable	S^>MHH
p:applicant	8IHGYa
p:application	XO>CTO
p:apply	5IQGGf
p:appointment	NE:>2k
p:approv	7H2CUp
p:apr	UI4IA_
p:apre	AJBMi9
p:april	F^Z>=M
p:aprè	>=M9Hd
p:apt	=LKMEa
p:aquí	SH8B_I
p:are	I=TAbH
p:area	CEMM>g
p:aren't	IMaDFS
p:arequipa	AGALBf
p:armando	LL7LCm
p:around	:H>IdK
p:arrear	d91G;J
p:arriv	9ZDCFa
p:arrival	@A57fI
p:arrive	Y8RY"W
p:arrivée	<BW9bE
p:art	EVBda8
p:article	RKCD?c
p:artikel	9GRF[M
p:as	LT9>Q^
p:ascensor	P[;GEQ
p:ash	DNMNKa
p:ask	YDYE^;
p:asked	Y@IQIQ
p:asks	?NRa6M
p:assess	gBYK;:
p:assessment	p>,DYA
p:assicurazione	XBUA_4
p:assistance	8MWBL^
p:association	KaIKSI
p:assur	9F[IKP
p:assurance	]G.QPU
p:así	"_PT4b
p:at	IAGJdL
p:atención	EHLLCc
p:attach	8LBJe_
p:attend	2J->a[
p:attestation	HK?LGj
p:attiva	a4C@8[
p:au	BTBJaO
p:auch	JYL['P
p:auction	I]:C0^
p:aucun	aSj<A.
p:aucune	6^9WN]
p:auf	aQRC0Q
p:aunt	]@ZZ4?
p:auparavant	MNgIJ9
p:aus	OQUG;U
p:ausgestellt	AFeI<E
p:aussi	T>K@VM
p:auswei	<ESAVT
p:auszahlung	+;bG=X
p:authoriz	DI8LHj
p:auto	aPK>AJ
p:autodraft	bCHLBG
p:automatic	/rCUB9
p:automatically	WX?i.H
p:automatico	GSWW8B
p:automatique	;VMTVF
p:automatisch	6_0YMR
p:automatische	KR-IOZ
p:automática	;K1g5W
p:autopay	7k:KEE
p:autr	QI<I[O
p:autumn	<DQKAd
p:aux	::T?@^
p:außer	JMCMDd
p:av	?J>M;k
p:available	XGUL;L
p:avant	CSS6HR
p:ave	]J8K<T
p:avec	#EdS6U
p:avere	FGFJEg
p:avez	eZ*e43
p:avis	FP;DDe
p:aviso	DR=<VZ
p:avoid	4FGMa[
p:avoir	DJIMKc
p:avon	8>K8_^
p:avviso	b>LGFD
p:award	":dD3l
p:away	Q<<6Ke
p:aydın	Z@HNKO
p:ayuda	0;:DWd
p:az	ZFXH6C
p:año	"^GQNU
p:años	(-T8ZX
p:aún	FHDNl5
p:b	B;WGaK
p:baby	;KfIW=
p:back	@]<KRZ
p:bad	?E^H4a
p:badge	P?rA2:
p:bags	9aMB@Z
p:bail	=@jP9>
p:baja	5MOLhD
p:bajo	4C2^8]
p:bakker	XG?N>N
p:bal	d=>K@E
p:balanc	QGANDc
p:balance	J-EI3j
p:balcony	<JAM]N
p:ballot	=J@JaL
p:bancaria	iR:G;9
p:banco	lLR>%9
p:band	TK=L9_
p:bank	LY=HTU
p:banque	H>@HTa
p:barca	^F[I7B
p:barn	LFaHFC
p:base	QA:@dG
p:basic	:a5JHf
p:basso	?K;EHj
p:basta	HK?ICi
p:batch	FK3I;m
p:bathroom	aKLLU;
p:baumbach	aKINLB
p:bay	QJ7L:m
p:be	AOC>aW
p:beach	HNFMDe
p:beagle	IIaJ?K
p:beat	BJ<MFl
p:beatrix	MM?Ih=
p:because	:VZDXT
p:becom	[J=I?V
p:bedankt	E?YCXI
p:bedrag	4dO9YS
p:been	KEg8GJ
p:before	j>E9BL
p:beforehand	@LK_SE
p:begin	]3T=HD
p:beginn	<9Y@RP
p:beglichen	<FSKDa
p:behalten	@Ip3Q.
p:behind	gCH>O=
p:bei	M=X4NS
p:beim	AE]?VD
p:being	>BU9ZR
p:beitrag	S^;UNE
p:beitragsrechnung	]?5>9X
p:beiträge	OaKMN=
p:bekommen	QGJE;Z
p:bel	;?NCSZ
p:belastingen	FJCMIb
p:beleg	3FLNAq
p:bell	JKHI4d
p:bellen	HGHL?c
p:below	[@@AHS
p:ben	aU;HEK
p:bene	@HWB<T
p:beneficiary	@M6NKn
p:benefit	E:2BFt
p:bent	CV*4eQ
p:berechnen	k>:F^3
p:bereit	9I8A>r
p:berth	SE+X4n
p:bescheid	_W8H?A
p:besoin	eE;A5T
p:best	aIDI>M
p:beste	DOG4[T
p:besteld	TJ@F:h
p:bestellt	^@6IVD
p:bestätigen	BHEF?d
p:betaald	dFRP_-
p:betaalt	hU:=1?
p:betal	]L]JZ7
p:betalen	aI448a
p:betrag	NT?9RU
p:betreibung	?EiKX3
p:betrieb	IMBKSa
p:betriebskosten	CN@KEf
p:beträge	9_@IBP
p:beträgt	dSD>7F
p:better	@KVG>c
p:between	6X<7Sa
p:beur	/:GMFs
p:beurt	>S@Hb@
p:bezahlt	DN/<W[
p:bic	ABHMIf
p:bien	59Q4WV
p:bij	?RK6eE
p:bijdrage	XYMC>I
p:bijna	DHaFb6
p:bike	PGcB^6
p:bill	lQ*C?J
p:bin	6V?L<h
p:binnen	"UQ/Ce
p:bins	IJ;K;e
p:birch	CBENGg
p:bird	<HCGcE
p:birth	9KQK^K
p:birthday	:IUIZH
p:biscuit	IABAaV
p:bisher	[]2<TE
p:bist	FJaIa8
p:bit	LaRI2M
p:bite	o=JNL5
p:bitte	JH/GNd
p:bleibt	OK<R-b
p:blijft	LQM[4O
p:blijven	6LYX1Z
p:block	RF?JSU
p:blood	+?:Faa
p:blue	OElI8;
p:board	eS%GFL
p:boat	DJVLb@
p:body	@LMOIh
p:boete	aJ=LEU
p:boiler	C?^Ec7
p:bois	@]IMJN
p:boleta	a?5D9_
p:bolletta	JY4KDb
p:bollettino	k:Ia39
p:bollino	@:QI^F
p:bon	MFID<a
p:bond	M5EPTW
p:bonifico	]9X>@@
p:bonjour	24K9Xa
p:bonne	EI5E6s
p:bono	1Cb?ID
p:bonu	9A>FWh
p:book	SF4;[U
p:boot	<MBNFj
p:booth	ZNFM>W
p:born	;E9IV[
p:borrow	eM@L:C
p:borrower	UKAM]@
p:bote	>@g?9C
p:both	]c;JJ>
p:bought	L9v=*.
p:bovengenoemde	ECCHHe
p:bowl	VHWFa9
p:box	JPOaCK
p:boxe	9GSGHY
p:boy	aHDLa=
p:boîte	7V^=UI
p:bramble	LI]AW8
p:branch	"CNbNX
p:brandt	HCUD3^
p:brauchen	8FJh>H
p:bravo	@<]J?X
p:break	k?DX/<
p:breakdown	:]WNLR
p:breakfast	@J?EW_
p:bridge	g>7KC>
p:brief	6;N;^R
p:bring	5VLEl@
p:broadband	A?AVaT
p:broken	PABL8c
p:brother	hD>H9F
p:brought	SFRJ6R
p:brut	/<fMJK
p:btw	V[YCY3
p:buchen	D^aL==
p:buchung	AG?LXO
p:budget	X]8J_<
p:build	@CcJBG
p:buiten	FBZK<T
p:bulletin	UCd9:A
p:bundle	AM]Ma3
p:bureau	RCSB.a
p:burial	hGOJ>5
p:burn	9IaM5[
p:bursary	&ESH<z
p:bus	YFUV1L
p:but	y9<IN3
p:buy	=C+CGz
p:buyer	1[AK=e
p:c	=8MLX[
p:c'est	LLYF<W
p:ca	?BS@Fa
p:cabin	aM?K>N
p:cabinet	@>BJDf
p:cada	LCL??a
p:cadeau	Q:]B9T
p:caduca	>JU7?a
p:caduff	KM=KLf
p:caffè	]JXAZ;
p:caisse	;^:I<U
p:caja	/TS8EY
p:cake	KIQH?Y
p:caldaia	/X^:3U
p:caldera	9LWCIT
p:calendar	=]GZ9V
p:calendario	:]:Cc?
p:call	R[dTI7
p:calle	48T<+l
p:callum	8KWH^H
p:cambio	gD@L?F
p:came	J6aA>S
p:camera	=I=G;m
p:camp	n@3Cf2
p:can	PSWO?P
p:can't	N=N<VU
p:canada	AJ^L>I
p:cancel	<ZVi:B
p:cancell	<D5=0{
p:cancellation	@^[a@:
p:canone	Lfa?*<
p:cantidad	S<Y96U
p:cap	?J>L_O
p:capital	QRZS1I
p:cara	GM?LVU
p:caravan	XMKM>Z
p:card	JBnR;B
p:care	AE@B_U
p:carer	?LbLa8
p:carga	:ACg7Q
p:cargo	7kIk%B
p:cari	AD=FWW
p:carico	hQ<C:T
p:carnaval	=K^NAM
p:carol	CH5HYe
p:carpet	@L=IZ^
p:carrera	bKBLIF
p:carri	:XKGd>
p:carry	_:VKW9
p:carta	/XYKVM
p:carte	FLrCF6
p:cas	=EXIBX
p:casa	;?N^SO
p:case	37@O*{
p:cash	S=B>@a
p:cashier	=M@J3t
p:caso	Y[/9b>
p:cassa	6=8E@s
p:castle	LMAOId
p:caught	UL]L>F
p:cave	>L=EAl
p:cd	>?;GaP
p:ce	6EYQLR
p:cello	?L]O_;
p:cent	U?aU0B
p:center	IM>LHc
p:central	U_WG<<
p:centre	2CQ]KV
p:centro	:CLH3l
p:certificado	?DZKHU
p:certificat	_EMB3P
p:certificate	"Fa>L^
p:certify	GKBNEf
p:cette	3X2LdM
p:cfa	aJ@H?L
p:chair	J<BL=a
p:chambre	GA[=HU
p:chang	KR.iHT
p:change	E7d5BQ
p:chapel	@MHOEg
p:charg	O]MI0M
p:charge	qR2J6D
p:chaudière	;BDEYV
p:che	@ZTMWF
p:check	KVU7NL
p:chemin	JMFMCe
p:cheque	ig;>F*
p:cher	XBW>=L
p:chez	;VVXKG
p:chf	beUS-,
p:chi	HLZ2aB
p:chiedere	XBVCc6
p:chien	=BTB^G
p:child	^A?;f7
p:children	:IIHYX
p:chimney	JFhK@8
p:chip	<BbI;F
p:chiusa	CNKK@^
p:chiuso	7IBDZS
p:chiusura	II?L7o
p:choos	1fJLHL
p:choose	6G?6e[
p:chose	XXJL=J
p:chosen	5gAK;V
p:christma	aAEEGN
p:church	hH5D.O
p:chèque	a8?7/a
p:chère	GIaK@I
p:ci	.IOb7X
p:ciao	69[6OS
p:cierre	C;cJ:E
p:cimitero	CM@L=k
p:cine	=K7a<a
p:cinq	KFRH?]
p:circolazione	E=NK=c
p:circular	ON@M_>
p:circulation	FM6M@o
p:cita	2=/>fL
p:citation	cMEHAF
p:city	>J7KDr
p:claim	"8C>a~
p:claimant	AI7IOd
p:clarinette	[H=K9O
p:clas	<7d;c;
p:clase	WF=KE^
p:classe	=C4HXS
p:clause	IOT[>L
p:clean	;>0AQn
p:clear	gL<<9H
p:clearance	^KJL@K
p:clerk	<NEMbM
p:client	YL[8KD
p:clienti	D?UHVK
p:clinic	6F8EZT
p:clos	:=BQaa
p:close	[PMB'M
p:club	T?7PT[
p:clínica	?ILNLh
p:cm	6E6GPo
p:co	DLZC-a
p:coach	L@TEf;
p:coast	DLFMJf
p:coat	HJ:K8p
p:cobertura	XRF=7W
p:cobra	UG@Y=W
p:cobro	[=NT;R
p:coche	]D6N9W
p:cod	JNGOGa
p:code	5J4T9x
p:codice	IKDLFa
p:coffee	=H9J,y
p:col	@LMB@_
p:colaboradora	>KKKGa
p:cold	[I<Oa>
p:cole	?S>LBb
p:coli	8J7=aa
p:collect	MLJU?Y
p:collection	bR:C>C
p:college	<HaE2a
p:com	aD4HYI
p:come	cR"OUL
p:comedor	Z6>I?T
p:comincia	<LS?c=
p:coming	FUZS?T
p:commande	NH=FCa
p:comme	88@ZIh
p:commenc	7L]IXK
p:commencement	:J^DAH
p:comment	;IWCUQ
p:commission	8BQIWa
p:committee	WH=IaI
p:common	?]cMF<
p:communication	IM>NKe
p:community	FMAN@g
p:como	)]JWXE
p:company	5AR?Pa
p:compensation	3B:LBt
p:complaint	:M@MCm
p:complet	-CgD6U
p:complete	?E]G;J
p:completion	[a]K>;
p:compra	.AWAVR
p:compresa	GXYGW;
p:compreso	YX=?MO
p:compri	HK3GAn
p:compte	.G[TLS
p:compter	AFNHaE
p:comptoir	DFBFj;
p:comune	8@GF^V
p:comunicamo	3PJLHg
p:comunidad	]<H<YJ
p:con	QR8WXI
p:concepto	L67KCb
p:concern	>N9L9l
p:concerne	ADaNGC
p:concert	MMZ<FN
p:concession	cGSCF@
p:condicion	DVSE=W
p:condition	GG@K9l
p:condizioni	BA@ATa
p:condominio	bH9F5W
p:conduttore	HK@MDi
p:confidentiality	JO@MHd
p:confirm	%7YCMb
p:confirmation	GL9K9q
p:congratulation	1IAJLq
p:consent	EI_G>Q
p:consideración	CFaE9O
p:consommation	CKBfE8
p:consumo	^I1FDN
p:contact	3DWEl6
p:continue	AS;IQa
p:continuent	?fGK3F
p:conto	&]/>Wg
p:contract	f4U^.?
p:contrario	LGJJi6
p:contrassegno	:VOXE]
p:contrat	@FFaIW
p:contrato	I6FVNZ
p:contratto	5_KRKL
p:contributie	dNN>;F
p:contribution	OhDP-D
p:controllo	?9a>e9
p:contrôle	<EaB,a
p:cook	IOANFc
p:copertura	GJDMDe
p:copi	aKa>S;
p:copia	kA1B6J
p:copie	,]=HCf
p:copper	DLaD>U
p:copre	FXCE@[
p:copy	?FJG-m
p:cordial	KMCMHc
p:corn	^I8E0Y
p:corner	LZ6I=Z
p:corporation	FM@NNf
p:correo	6aQCVI
p:corriente	Ba>L_>
p:corso	1YQRHU
p:corte	aC?JEK
p:cosa	5_T;^@
p:cost	uS/ZB7
p:costume	rGFG@/
p:cotisation	sX*FI=
p:could	_:IN7N
p:couldn't	dCOIH?
p:council	aVGS9D
p:count	VH3HaG
p:counter	iA;[6@
p:country	;MA@Ue
p:county	FD5FVe
p:coupon	bA(W4i
p:coupée	XG?GWE
p:cour	QR^PL=
p:courrier	:Ej;V9
p:course	a:G?OJ
p:court	aF<B@X
p:cover	Ta^L,A
p:coverage	JBlD;7
p:cpr	:>n@69
p:cr	)?EK5w
p:crat	6cCLYB
p:credit	QFLE"^
p:credito	8>WIAf
p:creek	<KBMaN
p:cres	=GFOJj
p:crew	:^@NFS
p:cros	=E]K?Q
p:cross	UD3JO[
p:crown	_@PFOA
p:cs	@LDMBl
p:ct	<ISNM[
p:cualquier	Y@AI>R
p:cuatro	=C<BS]
p:cucina	=IRE:b
p:cuenta	a@[^C;
p:cumple	HYZLE?
p:cuota	eb=a"0
p:current	A8MBHc
p:currently	?F[IXE
p:curti	EM@NLb
p:custom	HJ@I?c
p:customer	_@7DEZ
p:cut	_?:E,d
p:cómo	V>V;<T
p:cœur	HJ>N@j
p:d	G2aA>T
p:d'acier	?VHJFa
p:d'eau	FF:K:o
p:d'hiver	=I?LZN
p:d'ici	=BE?Ef
p:d'un	:8B;Wd
p:d'une	EHI=Jd
p:da	LaAPd=
p:daar	8a;a1U
p:daarna	:PGY_E
p:dafür	=J5b=e
p:dag	J<FPfB
p:dagen	%/T7]X
p:dagteken	AJYK?S
p:dal	Z6j)M<
p:dalla	_;KB.T
p:damit	_eIaC4
p:dan	8B7MNj
p:danach	JOY1>Z
p:dance	cL@KX=
p:daniel	B_VL7L
p:dank	==?@bM
p:danke	>AZD4Z
p:dann	Va8](J
p:dare	IJJMJa
p:dass	F:PHH^
p:dat	OL[SZ9
p:data	.0KARy
p:date	jHGCMB
p:dated	0E>F8z
p:dati	7_<KHU
p:datum	l3B;B?
p:daughter	VJQK7X
p:davide	<C[FAO
p:day	^@/=Q^
p:days	P0YNPM
p:de	KMP@TU
p:deadline	8J9MHp
p:dear	5KBCYj
p:debe	d=9<3U
p:deberá	CEZ]^0
p:debit	"~GMG9
p:debt	kA8AS8
p:dec	?G?LDh
p:december	XS<7-a
p:decid	FLLL>]
p:declin	dHBF9O
p:decorrenza	/;oBM:
p:deduct	DU:J>c
p:dei	C989q=
p:dein	6W0Y>e
p:deine	?_MF>P
p:dekk	DGZE@U
p:del	aCL5WL
p:delay	<JAL=k
p:delen	Q4AH]O
p:delight	:JFJHf
p:delinquent	DHIMAf
p:deliver	@@B?Mg
p:delivery	?G9E7q
p:della	K:OLG[
p:delle	-99?Tt
p:delphine	ELaL>K
p:dem	KaP@OI
p:demand	sF@KB1
p:demande	DEFE;g
p:demeure	eGW=BC
p:denise	=K<NW^
p:dental	WHTD5W
p:dentro	X@4B2h
p:department	@JSJHZ
p:deposit	g7F@IG
p:depot	OK:JRX
p:depui	QCR93Y
p:der	;GCG^W
p:dermot	?LFMi;
p:dernier	c<aA-@
p:dernière	;bcF<:
p:derrama	e[+C*C
p:derung	EMFOHe
p:des	O8@7_T
p:description	'>DLD~
p:descrizione	IJJMJa
p:desde	XMGN)Z
p:deshalb	T8;GaL
p:deshkar	aM?MBP
p:desk	M<OY^E
p:despué	:WOCWL
p:detail	,BGFPk
p:deux	K8U@ZO
p:deuxième	RM7B:c
p:deve	IIcCG@
p:development	[MBI@O
p:devez	[I7D?^
p:devi	MD<ESa
p:devuelto	OAF?Ba
p:deze	8=;AU^
p:dezember	_L?G<N
p:dhr	=F[JDL
p:diallo	GH=MCl
p:dice	aO/@<Q
p:dicembre	a9=IBV
p:dicht	DM:MBk
p:diciembre	i:Q35F
p:did	WD[F<H
p:didn't	bDQEGA
p:die	GRH4aP
p:dienst	@E@I@l
p:dienstag	8H1Ao;
p:diese	?D7JdJ
p:dieser	IKRQ@T
p:diez	Y=/C2g
p:difference	HfCMH<
p:different	8F<Vf;
p:digital	XIJK=[
p:dinero	=G7]1i
p:dinner	1B^;:g
p:dir	P:[@XC
p:dire	;XaV>C
p:direct	(tAODL
p:director	,B:Iaq
p:diritto	;HbH_9
p:disc	?LdJIN
p:disclosure	EMCLKd
p:discount	;GaNHV
p:discretionary	WF>ONQ
p:disfrutar	FHDNl5
p:disponible	XCJE=T
p:dit	L2,XHa
p:dite	BK>gX3
p:dividend	%;?Jaq
p:dlamini	GMBODg
p:dni	=K@]AS
p:do	SF:AaS
p:dob	:B[G5W
p:doc	CLBMJf
p:dock	?L9C]R
p:doctor	NG5CVZ
p:documento	aF>J>U
p:doe	@UGHWM
p:doen	.a%aLZ
p:does	1^U8LU
p:doesn't	jB<Ea.
p:dog	aTW;3D
p:doing	2K5X^_
p:doit	GH8H<k
p:dollar	IE^C8K
p:dom	EH>K=n
p:domain	Q6a6/I
p:domicile	GJ;F^W
p:domicilio	DS@KCa
p:domiciliër	_J<[@H
p:don	RF<<X[
p:don't	aONL4O
p:donc	ENV5SV
p:donderdag	FI?C=h
p:done	QPU5QF
p:door	>X>LZN
p:dopo	1AJ5Vg
p:dos	>FM2WU
p:dose	.<0GOq
p:dossier	A4:ASj
p:dott	/CdB=^
p:double	TFX:[?
p:douze	9>aS5O
p:dove	<^RKEI
p:dovuto	cHHKFB
p:down	T<CS(^
p:dozen	HN;MLg
p:dr	;8B?Yf
p:draft	aB3G]P
p:drain	PI?F;^
p:draw	EA8F0q
p:drei	P/NJj9
p:drie	M2a75Y
p:drive	8GAFgH
p:droit	JChZ2;
p:drop	]@3G8X
p:dropp	AE7LYd
p:dry	QE@H2j
p:ds	HKFN>h
p:du	<JY=ZL
p:dues	Z?;FVI
p:duración	+KoR48
p:durata	3;_H9N
p:durch	:F9^d:
p:during	VaPH9K
p:durée	=<jTT7
p:dus	RVP/=^
p:duty	sE>H6:
p:dwayne	CKhMG:
p:dès	7CCFjA
p:débiteur	2FCNJr
p:début	3OfGN:
p:décembre	a?J=XA
p:décompte	?C;DZW
p:délai	QO8EH_
p:démarche	A[CK<a
p:déménagez	?L9_=]
p:dépôt	AHFJ@e
p:día	GS234s
p:días	X9cBDE
p:dû	i>.<8P
p:e	=VVNRK
p:each	_BRO=J
p:early	TDVF/V
p:earn	5@_FaD
p:earning	=IFMIi
p:east	7J;LNs
p:easter	6H:HPn
p:easy	JI3I]P
p:eat	:M]L9[
p:eb	LNVN@O
p:edie	FOGOHd
p:edificio	E<DHaO
p:een	3JMXWR
p:eens	BM@9_O
p:eerder	GIRK?^
p:eerste	@7X8,[
p:efecto	)]~J8"
p:effect	9EJI;l
p:effective	@7m:1F
p:egregio	DJQKCa
p:eigenaar	;ImKI7
p:eigenanteil	eB]II6
p:eight	ZGUJ;J
p:ein	LJa]/K
p:eine	?@Y8Ea
p:einem	>>NK;h
p:einen	2Yf7K?
p:einer	BE.DaY
p:einfach	aM=H;M
p:eingang	;FUB>V
p:eingegangen	IDAD:l
p:einkommensteuer	INHOMa
p:einmal	SUUY6F
p:einschließlich	>Y9?aL
p:eintritt	FNAMCc
p:election	GF>Id@
p:electric	.IWMHi
p:electricity	XH?L>U
p:eleven	<HeGPH
p:eligible	9LKMGj
p:elke	FGi;H@
p:ella	BK[M]=
p:elle	==cNMC
p:elm	SL;N>a
p:eltern	<FM@Aa
p:elternabend	@F=IaD
p:email	:IQIZW
p:emergency	RI:L>d
p:emessa	0EZK;^
p:emil	^<a>4G
p:emisión	_FRJ<?
p:emitida	S@;LFa
p:employ	PK6MPb
p:employee	5G"IA~
p:employer	0>V>bT
p:employment	,F?D[l
p:empty	XJ=DB]
p:encargo	_D?J<P
p:enclos	a:'DRZ
p:encore	]>2<^K
p:end	NL^N6I
p:ende	6G%a__
p:ended	:J@GPg
p:endet	;7WWBP
p:ending	1kTAOK
p:ends	S0XROG
p:energie	HJANJe
p:energy	4T[D9a
p:enero	QU[83H
p:enfant	MCRJ?^
p:engineer	Ma7JGK
p:enjoy	=^<IJ^
p:enough	<L5jGK
p:enroll	bBEK?K
p:enter	YDZ?FH
p:entfällt	MaDEAI
p:entonc	IB<AQ_
p:entrada	@GfQV7
p:entre	A;9=Om
p:entretien	@S:JaC
p:entri	YK=aV6
p:entré	LFbDY:
p:entrée	6JeC8G
p:entsprochen	HIKONa
p:equipment	9aa<[D
p:equipo	BIGL>f
p:er	U9FOUP
p:era	ZBB;/i
p:ergibt	[9CJLT
p:erhalten	G=DK,i
p:erinnerung	O7,Y4j
p:erreur	_@SA>K
p:erstattung	;ICKFf
p:erste	XSSD/Y
p:ersten	ZSZB4H
p:erteilen	EHLKLa
p:erteilt	fNWE:7
p:es	9@KL@h
p:esa	AfCKF@
p:escrito	DBY@f7
p:ese	7NK@_L
p:eso	;DTIEc
p:essensgeld	cQELL<
p:essere	AJ7H/r
p:esta	:=_@JO
p:estado	B=dAER
p:estimada	G3UA[O
p:estimado	,=^F0d
p:estimat	nA7JW5
p:estimate	UH3K;_
p:estratto	BHIL?e
p:está	OXWR#K
p:están	2B;@Xf
p:et	C8cKCP
p:etwa	;HFBXa
p:eu	FC9E?j
p:euch	KGOW=V
p:eur	sa":-E
p:euro	oR4OGA
p:even	Y<R0PN
p:event	6MELDc
p:ever	GMEX@a
p:every	3:8Ya_
p:everybody	8JAM_T
p:everyone	0HWa9V
p:everyth	LG@HK]
p:examen	bEWK]0
p:examination	oF5J0>
p:example	,PbT*K
p:exces	P?BK:Z
p:exchange	[L;KQI
p:excursión	[JCA]=
p:exemption	>KaMU?
p:exigible	lE7EOA
p:exp	=J[L>L
p:expect	7H=Bu-
p:expens	8];LGa
p:expir	U5eE:A
p:expire	9F[=aA
p:expiry	P=lC-7
p:extend	"@mS&N
p:extension	eD6DV@
p:extra	aM<>1X
p:extract	GMcNKF
p:eye	CKFEAm
p:eyes	6a;HRU
p:f	X1X<AQ
p:fa	9TNSUK
p:factura	aRA?&S
p:facture	mK-A5N
p:factuur	K1VADX
p:fahrzeug	CCXK=P
p:fail	PKXIb8
p:fair	AN@_DZ
p:faire	H_CRa@
p:fais	?BIDcF
p:fait	7:ULXL
p:faktura	R83@3a
p:fall	^9=?KQ
p:fallen	IRTM=Z
p:faltan	aKGB]=
p:fam	4AhB8@
p:famiglia	9Y<?3l
p:famili	_F.HSN
p:familie	K<LW"^
p:famille	7GQDCa
p:family	T4Y9b=
p:far	aIGD9R
p:fare	E=R9VV
p:farm	MEaJ3H
p:faro	EJ=M@k
p:fase	FL<MDh
p:fattura	[+:?G]
p:fatture	@L;LEk
p:fd	?N[NLJ
p:feb	]C>H<O
p:febbraio	:@5_3c
p:febrero	ZZOP=<
p:februar	SLLT@Q
p:februari	BC8b5X
p:february	=:>a=g
p:fecha	X;RL?N
p:federal	cFBMJA
p:fee	fTGHC@
p:feeling	<JC]b>
p:fees	ca3?/D
p:feet	@K=Le@
p:fehlt	jG:BF>
p:fellside	ACLN?d
p:femi	?KGN6m
p:fence	[BXH:H
p:fenland	C>FM<l
p:ferien	GMEJ;f
p:ferme	IY>NYH
p:fermeture	FG;F<k
p:fermo	:Z<CTQ
p:fermé	MNGOcA
p:ferrand	CKIF>_
p:ferrante	KNCOCi
p:ferreira	5LONIc
p:ferri	n?=I@6
p:ferry	UJaJA<
p:fest	I?UI@Y
p:feste	FJBG@g
p:festgesetzt	q=9J<=
p:fetch	V^>LY>
p:few	79FFRc
p:fiat	HHCNBj
p:fibra	SW<]4O
p:fibre	OFFG@c
p:field	TE7@aK
p:fiesta	BJ=KDk
p:fila	45X9'g
p:file	SYAE=U
p:filed	>LKMGe
p:filing	WL8MJc
p:fill	Nf/W+Q
p:film	Jb[G>A
p:fils	AJ?NHj
p:fin	G9YNOL
p:final	;ZE@N^
p:finance	i>BL==
p:financial	COMONa
p:finanzamt	>G@KGl
p:finca	7I9Ib^
p:finch	8^GK=[
p:find	]HHB>W
p:findet	6C,ANk
p:fine	aA6I]D
p:finger	P]YIN7
p:finish	IWU@GO
p:fino	%QO@Fc
p:finocchi	FY6M=X
p:fire	09aAWK
p:firma	3W]ZFH
p:first	]N5@AZ
p:fish	@I_I7[
p:fisioterapia	3D8?Tb
p:fit	aFJLHJ
p:fitnes	>LdD?K
p:fitt	6BN<:l
p:five	W>bB%E
p:fix	5F^<EU
p:fixe	BJPX?Y
p:fixed	R;uNJ*
p:flat	a2a3V;
p:fleur	EKBDMa
p:flexible	:K2GfH
p:flight	KE2GKe
p:flood	@@OH4k
p:floor	FAKJJa
p:flown	aFfL=7
p:flue	XK:NGZ
p:fois	b73DaB
p:follow	a4IPET
p:fond	fP:C?L
p:fondo	O_:K[@
p:food	:EaF^B
p:for	XP?ROO
p:forfait	DW>d4E
p:form	AT9Qr9
p:forma	Af>D:P
p:formulario	;HS<UX
p:formule	-cQ73Y
p:fort	FG8MEl
p:fortnight	^I]IY2
p:found	CIdJ=I
p:four	U;aBDK
p:fr	NN?ReD
p:frai	n<HS?8
p:frau	<IS=G^
p:free	BK0A@u
p:freeze	O;AF:b
p:freitag	:JAKV[
p:fri	<>2A^Q
p:fridge	3FMGaJ
p:friend	S9SC%Z
p:from	;FVFNa
p:frozen	aNJJ>K
p:ft	aDUIR:
p:fuel	]D>MIX
p:full	L7fPN?
p:fully	2ID>Vl
p:fumi	<<aEi5
p:fund	bU@D=G
p:fuori	>EII:d
p:furniture	BICMHh
p:further	1EKTXY
p:fähre	@K?J?g
p:fällig	BD6B^S
p:fälligkeit	P=<a@P
p:fälligkeiten	diALA(
p:fällt	IJBMGb
p:fête	BAW?VJ
p:fünf	AG_F:O
p:fürs	2FYAVY
p:g	L?UC/Y
p:g'day	?JNLYR
p:gaat	KaHWT:
p:gafa	KNANNa
p:galette	:=AGS]
p:gallery	N@aK?I
p:ganz	>ETM^A
p:ganze	@CRX<U
p:gar	@H8a>b
p:garage	Y7BO6a
p:garantie	2;n;<I
p:garantía	A?VDIR
p:garanzia	:G2DZX
p:garde	FIOF>a
p:garden	CTG?]W
p:gas	/VRDI_
p:gasto	R=DH?a
p:gate	DRa>Z@
p:gaz	?KZNHU
p:gb	@S]8CN
p:ge	@EaI*]
p:geachte	P7F>J^
p:geb	ABHI<i
p:geben	CYN]5J
p:geboren	@FIL<k
p:gebühr	R4aR=S
p:gedaan	IM7JCk
p:gedacht	CH?J?i
p:geehrte	HRMB;Z
p:geehrter	VEU@PM
p:geel	GMEI4n
p:geen	N9E^CV
p:gegen	VL=I[I
p:geht	6])af8
p:gekündigt	8>dE1H
p:geld	2;Ba6h
p:geldt	^AR=ET
p:gelijke	Rb>C8D
p:gemachtigd	>cHMI@
p:gemeente	.ATA(t
p:gemeentelijke	GKGNJd
p:gemeinde	<K<JPb
p:general	:EHFaG
p:genitori	D<0EeF
p:gennaio	]>^FU>
p:gentile	C9[6J[
p:genügt	IH]I=R
p:geraghty	HLENKd
p:gesamt	hPAA;<
p:geschlossen	>?<YaI
p:geschrieben	IJaC@G
p:gesloten	EGUD6a
p:gesperrt	>>;K6q
p:get	32EO"v
p:gets	cE0CSG
p:gett	5D_GHQ
p:geven	HJ^ZW:
p:geweest	AKYa@C
p:gewesen	4EaIBd
p:gewohnt	:GH<K^
p:gewoon	B]1aT@
p:gezin	3E4A^n
p:gialla	AI=a9T
p:gibt	/BW2@i
p:gift	+9fV1L
p:gilt	0ZOQaB
p:ging	AH?@<i
p:giorni	<.V4WS
p:giorno	c?aD6C
p:giovedì	BAV?MW
p:giro	bDDLa9
p:giulia	FGPK?a
p:give	a=KSCL
p:given	S:Z:Y>
p:giving	#]>CSa
p:già	bQ?AHD
p:glas	=HaM=I
p:glass	HL;GKa
p:gli	2;J9Jb
p:gmbh	AD1J8r
p:go	XQ<TQL
p:godelieve	aH6E^?
p:goed	>TR?8^
p:goes	Ka;LVJ
p:goff	ELGNJd
p:going	*<b[)T
p:gold	=a)Z>e
p:gone	KU/Y&b
p:good	BFe<FM
p:goodbye	<M:MCk
p:got	9AHPSa
p:gouden	KMFMDb
p:gov	=IBI>j
p:govern	=LGNJl
p:grab	AHi><B
p:grace	QKZ[<;
p:gracia	K<c3TE
p:grado	FL?NGg
p:grand	8I6[9a
p:grant	@@PG6d
p:grati	Ha62Fh
p:gratuit	=BPe<F
p:gratuita	-E7aaL
p:grazie	^@<F^>
p:green	A=lC>A
p:groene	>F>K?h
p:gros	9CeK=R
p:ground	XG9HRO
p:group	YA7LWK
p:grove	TJ<N8a
p:grupo	9E:J7r
p:grüezi	HLcKI?
p:gsm	BJCMKf
p:gst	d?<H3W
p:guarante	=H_LX?
p:guarantee	@K]JZB
p:guest	8H7KhA
p:guten	>HIH?c
p:guthaben	(S7A_h
p:gutschein	;Hd>2I
p:gutter	F@;K=b
p:gv	MNsNJ/
p:gwen	=HJLEa
p:gültig	I:oZ/1
p:h	LCH2R]
p:ha	HS:5Ij
p:haar	7@V=ZN
p:haben	MQ>F"j
p:hace	?S;L9c
p:hacer	2E0VYX
p:had	gHaV:3
p:haga	5@PKFb
p:hai	=YJ_4D
p:halbzeit	GLEJaB
p:hale	]I>M=Q
p:half	u<4E6L
p:hall	J?JMi?
p:hallo	P;_94Q
p:halv	oUAL>*
p:hand	X@;PD[
p:handl	Z=GMI[
p:hang	]Gc>;?
p:hannah	KJ9NFj
p:happen	jV:6LE
p:happy	]I_Z<<
p:hard	9E7aPX
p:harold	5FVNJi
p:hart	?NWNKU
p:has	PET5@a
p:hasn't	ZJcC58
p:hast	A^TDb4
p:hasta	H;W-UP
p:hat	/]=0Ud
p:hatchback	@L^M>N
p:haus	Q=7Df;
p:hausratversicherung	HMaK7Q
p:have	6STGaO
p:haven't	A<k;a0
p:having	?KZMAV
p:hay	YNY9a8
p:hb	=IMFEa
p:he	GJ=IWV
p:he's	RMYH]=
p:head	jTXG31
p:health	:B_E_>
p:hear	7?:aU[
p:heard	aHbGP3
p:heat	;BcWCH
p:heb	ECaIj.
p:hebt	==SEWQ
p:hedge	IIVM?X
p:heeft	Kh31]C
p:heer	,;LA4m
p:heizung	VC;IB_
p:hello	/9r?e5
p:help	.?Y?Gh
p:hemo	?6?O4j
p:her	bDMN<M
p:here	G=SKOW
p:here's	AVR@VN
p:hereby	VMCMd;
p:herinner	FG=MHi
p:herr	KDk=FE
p:herrn	?GFJ1o
p:het	OT?]LN
p:heuer	=G_AHN
p:heur	E9:E;f
p:heute	U[8@>O
p:hey	WBR=QJ
p:hi	C>UDcK
p:hier	6A[Z1H
p:hierbij	^B]B>6
p:hiermit	TCV@=O
p:high	O^:I[E
p:hij	<adZ?3
p:hill	EMHJCb
p:him	UI5F.b
p:hire	q<JHO6
p:his	^D3<5a
p:hiver	DJII7d
p:hiya	IFaH:N
p:hm	<JUNAX
p:ho	[SVB3L
p:hoa	jKGLU6
p:hoeft	4TYV%W
p:hoekstra	=D_D=M
p:hogar	R3EC>i
p:hoi	U=fC3O
p:hoja	CI>L;q
p:hola	4/Y5TY
p:hold	Y7C7QU
p:holder	8DaB2N
p:holiday	K;D@_U
p:home	P><2dR
p:honda	HN5NNm
p:hope	<<cE=P
p:hora	3GaCWK
p:horario	IJTM@a
p:hospital	PaNIZ>
p:host	9aaIG>
p:hot	TE6E3]
p:hotel	(7&Bz0
p:hour	5WP?Pb
p:hous	Xa*HEQ
p:house	_KG?SD
p:household	R:2HWa
p:how	=a^DOH
p:hr	0G0I8~
p:hrs	DYSJ?S
p:hst	4[PNLV
p:hugo	5A=YV[
p:hut	I@7=aG
p:huur	V64<Rk
p:huurcontract	CHML<c
p:huurder	?DK@h?
p:huurt	;?kGT6
p:huésp	BJHOJf
p:hx	EMaNKE
p:hábil	E><DV^
p:höhe	DY:EaE
p:i'd	eE6YC?
p:i'll	bEL]0@
p:i've	aE[Ha/
p:iban	b65GYI
p:ice	UL@H6[
p:ich	ZMaPU3
p:ici	CE;H@k
p:id	3<c>VK
p:if	^7.gIN
p:ignore	;WFN@_
p:igual	KY4N0^
p:ihn	Ua:A+]
p:ihnen	C8cY/M
p:ihr	<IOWYO
p:ihre	6YFKWV
p:ihrem	4]c?DE
p:ihren	EL]9GN
p:ihrer	/BEaG^
p:iii	;GXJAa
p:ik	X:19o3
p:im	A;aXPC
p:immer	LS7AVS
p:imola	MLeLK<
p:impayée	[H6;DV
p:important	8HKNJh
p:importe	6SU<_Z
p:importo	[=E5+T
p:impôt	^J[ML>
p:inc	AQ6JAn
p:incasso	fM@NF=
p:incl	Z[5CEP
p:inclu	UG<HCa
p:includ	T]aD9?
p:incluido	<WUYCJ
p:income	7D;EFm
p:indicando	:B]DXE
p:inform	bMXOA:
p:información	FI?[=_
p:information	2@_A/U
p:ingang	HHdKF?
p:ingangsdatum	C=nH@5
p:ingreso	=BEKCf
p:inh	ILDNDf
p:inicio	W5b>2<
p:initial	VHdMG<
p:inkl	Ef.W.P
p:ins	9V^aQ=
p:inscripción	[DhHA0
p:inscription	;MKNJi
p:insieme	BKaD[@
p:inspect	4>ZFGR
p:inspection	;YMIKS
p:install	0AeH;L
p:installment	d=VI:E
p:instalment	paIK0(
p:instead	/D]IUN
p:institution	+CcA@e
p:instruct	FI8JGj
p:instruction	<TBH9d
p:instrument	;KBM_K
p:insur	7BYGAV
p:insurance	J<e@@M
p:insurer	fE9E_A
p:int	?D7JDn
p:interest	N9GB<a
p:internet	4;SJ@k
p:into	[<J]W<
p:intérêt	FM<NaU
p:inv	KD=J7a
p:investment	;F8MHm
p:invierno	>I;H:l
p:invit	@L^LUG
p:invitiamo	aBoB4.
p:invoice	mA8G4I
p:inès	?GTMI[
p:io	]IJ@8V
p:ip	BIJNLc
p:iqbal	ML=OKg
p:iron	Y@@NAQ
p:irs	EIFFNa
p:iscritto	>IgDR9
p:island	DK>MHi
p:isn't	JCFChB
p:issu	a8RIGD
p:issue	cMaU.8
p:it	aJHWQ?
p:it'll	8KXDJR
p:it's	PVa6o*
p:item	Y4OBXF
p:itemiz	5LJNAn
p:its	IKA?Q]
p:itself	BF5YKa
p:iva	;[9SC^
p:iván	EMJONa
p:j	+9RD.g
p:j'ai	[IB;9a
p:ja	6KIDaN
p:jaar	'JITJ_
p:jaarafreken	LN?NFg
p:jahr	IWN^9P
p:jahre	>4LJUU
p:jahren	=SbD>F
p:jahresabrechnung	JL?JaO
p:jahresbeitrag	VP@T=K
p:jan	fB6J@D
p:januar	[@>B9W
p:januari	2JVE2h
p:january	ZW+B*W
p:janvier	MUI?6a
p:je	F]O?IT
p:jean	BLHLCf
p:jess	DAMONd
p:jetzt	>J:Ei?
p:jeudi	IG9@Y[
p:jeweil	RdIGL>
p:job	2>9G6{
p:john	<M>MGo
p:join	+D?=Yd
p:joint	ZEj658
p:jone	<J[NLT
p:joseph	@LDOIe
p:jour	/4VLMa
p:julie	LI8MMj
p:julián	DJ<MCk
p:jullie	-JR9aJ
p:june	GD<G9p
p:juni	GKUB:^
p:junior	gJ4Ga;
p:junta	c8Q7Z=
p:juror	@M>NVX
p:jury	<K2E]]
p:jusqu'au	Q_R<"S
p:just	2^YWIN
p:jährlich	@a[PD8
p:k	J;S:"b
p:ka	@K4MDq
p:kaart	8RPB:^
p:kaartje	CF1]3a
p:kan	R-I)YY
p:kantoor	DH=IW[
p:karim	FK@J?i
p:karte	5GiHC@
p:kaution	TFCLe<
p:kd	:?TF=V
p:keep	EaYVN>
p:keer	]7dBR6
p:kein	lMX<T*
p:keine	-:(d-p
p:keinen	fVZ@29
p:kennel	7LNIBb
p:kenneth	INGOCb
p:kennzeichen	<HNJAa
p:kenteken	48a?1R
p:kept	VM^WE@
p:kettle	:]DM?Y
p:keys	L]ZF5S
p:kg	L>a<VD
p:kia	J>?FV[
p:kids	DI1FVd
p:kilo	NMcNJB
p:kind	=AP],]
p:kindervreugd	<LMOMf
p:kindly	?]QFET
p:kit	>FQHeJ
p:kitchen	FCa<'T
p:kl	>J[J;O
p:klaar	O63VSV
p:klant	S@?J=i
p:klantnummer	[K;LHT
p:kleine	>IaHXE
p:km	LQM;aB
p:knee	AN@OId
p:know	8?QSKa
p:komen	8:[8CZ
p:kommt	*QVHMU
p:komt	JXY8II
p:konto	MRZ/VE
p:kort	BBlFD5
p:kost	?HCa@[
p:kosten	J;[?RK
p:kostet	RZ)g[0
p:koud	HK>J7m
p:kowalchuk	MAaIEJ
p:kowalczyk	AK^K>K
p:kr	}3T>("
p:krankenkasse	Ll5?96
p:krijg	VD8H?b
p:krijgt	"0<4S}
p:ksh	r=.@#F
p:kt	HMGOEb
p:kunstpa	IX?EG^
p:kunt	fP54@X
p:kurz	5EdS7K
p:kw	7IYJ=U
p:kwartaal	8eNHY6
p:kwh	TZ^;:D
p:kx	GIdEa:
p:können	<AZJGT
p:kündigen	cETI6J
p:kündigung	,MA=Nh
p:l	24TK@j
p:l'abbonamento	KACC5i
p:l'addebito	;W@HVT
p:l'anno	@?JAG_
p:l'année	<C>POc
p:l'avance	>JQGUS
p:l'hiver	LN?NId
p:l'ordre	cMAC<F
p:l'échéance	<Je>NB
p:la	bN>WMH
p:laat	?>1^JY
p:laatste	19VU]K
p:lac	IJ@KaM
p:laid	eJYL:9
p:lamb	BMCKJd
p:lambrecht	;EDM:o
p:lamp	>?8J[[
p:landlord	EFaVDL
p:lane	HE/DWd
p:lang	/Wa?)P
p:lantern	:G@I6r
p:laptop	HFLJ?a
p:larch	@GQKEY
p:las	GX;(hI
p:lassen	<I;W5i
p:last	KKU7SP
p:lastschrift	7aGX6O
p:late	YK3:TO
p:later	&R"[Mf
p:latest	5@4EIs
p:laufzeit	9Y]R9<
p:laut	[F>Mi7
p:lavori	<I?NJl
p:lavoro	9IBH>h
p:law	;FAYaQ
p:lawn	AG;F>h
p:ld	=MEONf
p:learn	CKCJ=h
p:lease	"4[UPY
p:least	>I9a[M
p:leav	8_N[RJ
p:leave	:NKU_K
p:leclerc	SHbIF>
p:leed	=L=LfE
p:leest	BBnF=2
p:left	4R~4@4
p:legal	8D]DYQ
p:lei	Y=9P<^
p:leider	[:6E_L
p:leistung	DJaFCC
p:lemon	8MCa=T
p:lena	;FgIB=
p:lens	;A^Km0
p:leo	PL>Cf?
p:les	ZB,@VY
p:lesen	BHaC<W
p:less	HV1C1j
p:lessen	PCBD?X
p:lesson	d]&LC@
p:let	e>WeJ,
p:lets	?M_[C@
p:lett	9JTK;Y
p:letter	_Y.QRH
p:letting	>K7LEo
p:lettre	=BG;2l
p:letture	AL:MDo
p:letzte	J<d90I
p:letzten	4FM;V[
p:leur	:DTK_I
p:level	aBVF;I
p:levy	l63@3@
p:lezioni	j?DIU?
p:li	6J:F^S
p:liable	pLAK@3
p:libero	AB@G]R
p:library	N?B;aK
p:libre	DK7WaK
p:libro	:b.?ZN
p:licence	M4OTFU
p:licens	AKaKW@
p:license	NGaJDD
p:lid	<NLcAK
p:liebe	GPB8Dd
p:lieber	a7d=Q8
p:liegt	-4h90O
p:lieu	LdC<Z9
p:liever	+STsH"
p:life	@8a@IM
p:light	1FVH:b
p:lighthouse	@NCMWa
p:ligne	bA<9EP
p:ligt	<JRC]I
p:like	BaXRT;
p:limit	]@YF3P
p:limpieza	N_EGC>
p:lindenstraße	HMGM:h
p:lindqvist	7?LK5r
p:line	D:(9Xf
p:linge	DJEMGg
p:link	M>H[YE
p:lis	DL>Nj9
p:lisbon	FM>NBf
p:list	.=SR^P
p:listo	XX9^5D
p:litr	[FBJ>S
p:little	S7Q?>Y
p:living	DJUM=]
p:livré	AGXL8h
p:llc	aMXN@C
p:llega	VTREX;
p:lleno	FHDNl5
p:lleva	?a]MFC
p:lm	;LENKj
p:ln	<L?M?i
p:loan	P1H@aH
p:local	3@*?1}
p:locataire	>C^a?A
p:location	Q?YV5L
p:loculo	FESH?[
p:lodge	:_VM=I
p:loft	KL=LJg
p:logement	[GB]?S
p:lohn	ACeGE?
p:london	aM^N;>
p:long	>V]Ba<
p:look	H;h=HI
p:loonstrook	HK=LKh
p:loopt	8Ga^;C
p:looptijd	<;dd1<
p:los	?N+EmV
p:lot	e78F0S
p:lots	dI@M_8
p:love	K=aUJE
p:lovelace	:HlJJ8
p:lovely	6I]@WL
p:low	K?ZG=S
p:lowe	CLINLc
p:lower	WG3HKR
p:lowie	AE<MCl
p:loyer	DO9F8h
p:lr	HNBNDf
p:ltd	.g6E:b
p:luc	>GRJ[J
p:lucia	;M?E?h
p:lucky	>LBM?g
p:luego	>>?6Rd
p:lugo	MLeLK<
p:luis	INIOEd
p:lun	FL:M?m
p:lunch	BD7C_M
p:lund	B?KG7d
p:lundi	8GTAe>
p:lune	8CLCYV
p:là	>CTWMO
p:länger	FG=LDf
p:límite	CDaK=R
p:línea	.RP;fD
p:líquido	:@EJIj
p:m	9UKSNV
p:ma	N?G9%p
p:maand	QJSJ.W
p:maandag	ML@MVS
p:maanden	KQT=_C
p:maar	c?S:TG
p:machen	<GMEKa
p:machine	HEaASG
p:macht	aE5<LN
p:machtig	af?G;.
p:madame	P:F;Gd
p:made	Z]F?V>
p:maes	^GaJ;=
p:mag	9BQU1]
p:mahnung	L]K@8P
p:mail	47TRVR
p:mailtje	A::EV_
p:main	W@X?TC
p:maintenance	rA=T58
p:maintenant	AHCLaM
p:mais	aFM?=N
p:make	D=S5?d
p:making	RL=KTX
p:mal	WETH7T
p:male	?J8Y=m
p:malte	EMHNKa
p:man	[GSD-^
p:management	:J7L<t
p:manager	<N5L@o
p:manca	UH5;d?
p:mandat	_:TY[4
p:mando	f:VF2B
p:mano	Z:A@RZ
p:manque	[>6Db>
p:mantenimiento	3QUBDW
p:many	3A6?fU
p:mar	SK;LCa
p:march	g]A[15
p:marché	DF5DWb
p:mardi	GDF>Gb
p:margaret	N?bF6K
p:marine	?NYIMU
p:marisol	CFkD<@
p:mark	;GWI=b
p:market	FG?HY_
p:marriage	VMEL?W
p:marsh	IL[KZ@
p:marta	Z?DAHY
p:martedì	DKEJ?f
p:masern	CLDMDh
p:match	TG>L7d
p:mate	?J=IT[
p:mateo	SJHF=^
p:material	1A@JAs
p:maternity	5HUFP_
p:math	2DBKfI
p:matin	EG=G=k
p:matricola	8FUE<Y
p:matrícula	I5Q@/_
p:matter	RL9JaF
p:matur	-KTRaG
p:maturity	/KZaCP
p:may	Q<QIPM
p:mdm	HKRM>Z
p:me	W,>TPS
p:mean	SL@La?
p:medical	4??:Sp
p:mee	18M?[Y
p:meer	=<lO6I
p:meet	CA,>y4
p:mehr	A5WfH>
p:mei	HLZHb6
p:meisterbetrieb	HMCNIa
p:meld	LL^H@K
p:melden	GHR?8g
p:member	EI?=iR
p:membership	[QF_:N
p:memorial	INCOEg
p:mend	BLEIn5
p:meno	=EBA[S
p:mensen	]LBJ@Q
p:mensual	,a@6QX
p:mention	VH:H?_
p:menu	:X;E^H
p:menuiserie	>JBNKj
p:merci	LVB:^M
p:mes	UT8_DF
p:mese	7[]O8P
p:mesi	:HYQFQ
p:message	>H,H]]
p:messe	?J=L<q
p:met	&DL[QZ
p:meter	M[>?UM
p:method	M_VBN=
p:mevr	=GVMYQ
p:mevrouw	QO<AO_
p:mia	AK<NHn
p:mick	ENCLEc
p:midi	HHJMAa
p:midnight	FD.FcO
p:miete	,8AC[d
p:mieter	9CDF@i
p:mietvertrag	R@LF@W
p:mijn	<CY<YL
p:mijnheer	FIEMJb
p:mil	MU5E>a
p:mile	?BQGZQ
p:mileage	7]>FDZ
p:milk	]GCG@J
p:mill	O?*G]V
p:millbrook	=FGI@n
p:million	3HALCr
p:min	l<[B:4
p:mini	EG7M@o
p:minimum	[Pg;-@
p:minut	'E9[.~
p:minute	=IFM8p
p:mir	cDNALB
p:mis	=I>^UD
p:misma	;Ud<@E
p:mismo	6B>:/r
p:miss	BD*SAt
p:mit	-QJLAk
p:mix	LLYL?O
p:mme	&9PCfL
p:mn	JN9OMi
p:mo	2@HCT^
p:mobile	TdUC:B
p:mode	Xd6S3C
p:modem	?L?KTb
p:modification	LIGNGd
p:moet	X:VDYB
p:moeten	MI4<R_
p:mogen	9G=F;m
p:moin	/GC@/v
p:mois	"W^MUG
p:moitié	YK=I]E
p:mollet	?VHJFa
p:moment	^J^G<>
p:mon	,=2aPV
p:monate	JXbWG.
p:monaten	BGQ?XO
p:monatlich	E74Q9k
p:monatslinsen	?[PMAO
p:monday	7B0TQh
p:money	q:>S7B
p:monitor	>XaKHJ
p:monsieur	I;a<9X
p:montant	YDA=9W
p:month	P?SU7V
p:month's	]F9J9]
p:monto	g>HMN=
p:mooi	@KCaVD
p:moor	_FYI?D
p:mora	?E;@cM
p:more	^5Wi)H
p:morn	&UVFaL
p:moroso	JK8H^O
p:mortgage	>JNKWY
p:moss	6F_IAJ
p:most	SJ@WJP
p:mostra	FN?KHe
p:mot	C>kCM;
p:motivo	cD38DW
p:motor	3>a::b
p:moulin	]J?N=]
p:move	N@[T.O
p:moved	Z?TIOE
p:movimiento	JLFILc
p:moving	'5G^?n
p:moyennant	MNaNLB
p:mr	(NJGiU
p:mrs	AaO?EV
p:ms	'MABRl
p:much	VcV?C<
p:mulhearne	QBfE6C
p:mum	;LYMd@
p:mump	CLDMDh
p:municipal	VUJG@P
p:museum	VHd@[4
p:music	=LgWJ9
p:muss	0VH9XR
p:must	a;X6LB
p:mutual	3h?K>@
p:mutuelle	TX6IRW
p:muy	AC/@Ko
p:mw	CE+JAw
p:mwst	DOZF2T
p:my	V=9aPK
p:más	EQO?j:
p:même	=QQN_C
p:möchten	3CqPE7
p:möglich	9Aa6HR
p:müssen	3N^^FB
p:n	T>[A>T
p:n'a	G9E9Mb
p:n'avez	G[Y@DL
p:n'ont	<WHNDa
p:n'y	FL<GQZ
p:na	29L@aK
p:naam	B>EMIg
p:naar	BTQ<aD
p:nach	e6BSAN
p:nachzahlung	k3<HCR
p:nacimiento	7E>MDt
p:nada	#f"YBX
p:nadia	GLCNEe
p:nadie	EH@J@g
p:name	3Ba@@^
p:namur	HAaHCF
p:nata	JJ<N8n
p:national	7ITH;^
p:nato	KL:M=j
p:natural	iE7Y:8
p:nd	SR5D^E
p:ne	FPMd>N
p:nearly	Q6u>26
p:nee	Q:ZD[G
p:need	/AU9^^
p:neem	FJGX8Y
p:neighbour	ID/CP_
p:nel	2UBj8L
p:nella	>L8=cN
p:net	AO]8*a
p:nether	EMMN=f
p:netto	:*f>-a
p:network	?GUI=T
p:neu	U>RN-b
p:neue	a<-7^O
p:neuen	K]aS8>
p:neuer	WR3ZPE
p:neuter	HMMM6f
p:never	iG^C12
p:new	MK:N=h
p:news	#QPCaU
p:newsletter	2I@LEp
p:next	?X5eaE
p:ngozi	;NaMKH
p:ni	BL-H5p
p:nicht	H8ImNC
p:niente	NE;WTP
p:nieuw	6RT:LX
p:nieuwe	3ONAWV
p:night	E>J8VV
p:niks	=a5e-T
p:nil	S7FC2a
p:nine	NKaJP@
p:ningún	A_QH>L
p:nivel	IO@OGg
p:no	2QUMVV
p:nobody	ZaTI><
p:noch	VAW5SO
p:nog	jVK%U6
p:noi	@V9a5]
p:none	S=SGLK
p:nooit	EK@KUV
p:noon	@H9BSb
p:noor	SKWL>N
p:noreen	VKgL>:
p:normal	8VYB7X
p:normally	FNJNEa
p:northern	=L:M^Z
p:nos	ZH>G5a
p:nosotro	=>_3LN
p:not	?aaV:K
p:nota	Q@W7JL
p:notary	7K;HTj
p:note	O?K<cI
p:noth	*iFUBa
p:notic	DZEH5a
p:notice	KM7>Od
p:nous	.BaSEX
p:nouveau	6>*7__
p:nouvell	DJ7FY_
p:nouvelle	EO?FAb
p:nov	4D5J>q
p:november	m=a643
p:novembre	bMG>9J
p:noviembre	f@<E<E
p:nowak	DJ=I_V
p:nr	G<TIUP
p:nu	(aKY/T
p:nuestra	:AS?2c
p:nuestro	FK:aBX
p:nueva	5B3jX:
p:nuevo	JY7OMT
p:nuit	EX=L?a
p:nulla	=_JOTG
p:number	Z=aF&I
p:numero	3BA_;c
p:nummer	2a,X+q
p:numéro	[]g:50
p:nun	AKJ>[T
p:nuova	EDADAg
p:nuovo	3RX5XF
p:nur	-LNJLb
p:nursery	eMCK@G
p:nutzungsrecht	HKL<XW
p:nº	K@AKEc
p:nächste	9XRVJI
p:né	OAYC:S
p:número	+RW7;d
p:o	S,Jp:G
p:ob	YDJE<O
p:obra	:GX=f9
p:ochoa	GKaIBD
p:october	baEG8A
p:oder	6@KeNA
p:off	N</N;t
p:offen	[(@5KV
p:offence	HG6JWY
p:offener	Z?;=8]
p:offer	2FP?Mj
p:offert	JV;K=b
p:offerta	JL<]JV
p:offerte	DGOH?[
p:officer	FL=LW_
p:official	@GUOI_
p:oficina	;AMa8T
p:og	VH;HNX
p:oggetto	LRY=9Q
p:ogni	EGXR^?
p:oh	>IWM>[
p:ohne	<2VV2a
p:oil	N=ILDd
p:ok	]XCLY:
p:okafor	?BNGZP
p:okonjo	>K^LHH
p:okoro	@MaN=U
p:old	B5^=XO
p:oltre	>UX<^F
p:oluwaseun	<NcLEF
p:om	83MK=i
p:oma	AK<GLf
p:omaggio	@]@LJM
p:omschrijv	9G:LHn
p:once	Q@-F;g
p:onder	RWVY5I
p:onderhoud	AS9J>b
p:ones	3f;KEV
p:online	]=%QYF
p:only	F8B>1n
p:ons	;[aU=H
p:ont	ADbHa9
p:ontvangen	=3L61m
p:ontvangt	5EFHZd
p:onze	T;Q:RN
p:ook	aN<JYE
p:op	C@QA]S
p:opdracht	5S9VBk
p:open	T:@?YU
p:operative	9_HNIL
p:operator	DIaBED
p:opnieuw	CD^G7U
p:optician	:GPL_L
p:option	VI8XAa
p:opvang	ZABL>Q
p:opzegg	=>373v
p:opzeggen	8YT8SI
p:opzegtermijn	GC7JDm
p:or	HG3ST^
p:ora	ID=FR^
p:orchard	VEOL@P
p:order	Im":PQ
p:ore	:OW6IX
p:original	:@EISj
p:ort	=F?NCn
p:ortega	<DIMEj
p:osei	XDBF@S
p:other	V>,DKb
p:otherwise	6>DC3p
p:otoño	FHDNl5
p:otra	>CaUa2
p:otro	5aIVML
p:ou	ZW8aIG
p:ouder	W>L<t)
p:oui	@GhFBK
p:ours	9HSJR[
p:out	BeIEHS
p:outage	ENFNHd
p:outside	YU]E3B
p:outstand	R9%>UX
p:oven	6G<?2x
p:overdraft	aD]J>B
p:overdue	a85F3P
p:overeenkomst	IFd?FB
p:overleaf	QJ<c:C
p:overmaken	d8T=W8
p:overpaid	=a8H:a
p:overzicht	<LMOMf
p:owe	hNJ=:D
p:owed	@D8G7m
p:owing	Y05CPO
p:own	ACK:>p
p:owner	hA?BKN
p:oyelaran	DM<N@m
p:p	+VYN[K
p:pa	6@mF<9
p:paciente	K;0F4k
p:pack	[7XF1L
p:package	4cLQGX
p:padre	@IcF=K
p:paga	S[96LN
p:pagada	oGINM2
p:pagado	5=RDmA
p:pagamento	a,TT(F
p:pagar	Q]@9BP
p:pagare	pP/S7?
p:pagata	OU0@5]
p:pagato	U:IAEX
p:page	UK(UZT
p:pago	TdJ0N>
p:pague	SD6ASW
p:paid	O=O@G]
p:paiement	NX7C4X
p:paint	@MENEf
p:paket	3a4QWa
p:panda	FG?M?o
p:panel	9EkJB;
p:papadaki	EMDN>l
p:paper	a?7>[C
p:papier	>E5J>q
p:par	6Ad?@U
p:para	iBPAa:
p:parcel	GC7HId
p:parcela	KBJ79h
p:parent	W;+MbJ
p:parish	ENIJLa
p:park	2P[=dN
p:parqu	N_HGE<
p:part	gIT=S7
p:parte	CMCb(^
p:parti	@HCNIf
p:partie	SZ:F7V
p:partir	/VLUDZ
p:partner	aYSNL>
p:party	H=9@]T
p:pas	<QLa9W
p:pasa	3LQ@eB
p:pasado	YI9Af9
p:pasaremo	SFa=<E
p:paso	/<@Da]
p:pass	=*rM>>
p:passa	>X8FR^
p:passe	7DSM7g
p:passenger	<HMIh<
p:passport	MAd=>G
p:passt	DIUbD7
p:passé	UaA>MI
p:past	LDC<Oa
p:patente	:3jF8>
p:patient	H>.FRj
p:patient's	YD5K=W
p:patio	HKTL?a
p:patiënt	b;6H6T
p:patiëntenfactuur	KMBNGg
p:patrol	@EVK>[
p:patron	BG;L:l
p:pauline	<MWU<V
p:paws	Z:GNLQ
p:pax	CMIN@j
p:pay	XJ=?DZ
p:payable	L)9AZ]
p:payant	1r;[9,
p:payer	[;#5aU
p:paying	Y9P@WH
p:payment	jhL=L)
p:paynow	6BWLXQ
p:payroll	=MBM^_
p:payé	8@M@Hd
p:payée	?IbOMI
p:paz	>I_K6S
p:peak	BGfL?C
p:pec	GFMC=a
p:pedido	@K>IOa
p:peeter	GI@KEj
p:pena	9Y5fX5
p:penalty	NB/BOa
p:pendiente	mN;B.C
p:penhallow	@CZLIS
p:pension	,G+GM~
p:people	^A<D]E
p:per	[WM4@R
p:perché	VXX5S1
p:period	8G[IKX
p:periode	LR.[;T
p:periodo	>[bGQD
p:permi	:GQA8f
p:permit	R9e;U>
p:pero	aC7aQ3
p:person	HB->)z
p:personen	9WYG8P
p:personn	Z<RKGG
p:período	aX?@a;
p:pesa	9KZL=]
p:pet	]6AAFa
p:peter	>MGM<n
p:petit	WAe?6>
p:peux	aM@F_9
p:phon	HI=KRa
p:photo	0CF=aU
p:photograph	>KEGYZ
p:pianist	aNJO@C
p:piano	fOGG*S
p:pick	K@7:XU
p:pina	OZ[HV9
p:piso	f68FSF
p:pitch	IaSZ>F
p:più	*6EbTP
p:pl	DOKONa
p:plaat	@a9B6_
p:plac	GHOD:c
p:place	LFD<fJ
p:plan	P]eUO0
p:plann	SK>J;i
p:plant	aBSE=L
p:plate	GGsHM.
p:platz	HEYa5>
p:play	*@iEJG
p:pleas	=FVKXT
p:please	F]E=iD
p:pleasure	BL9MIf
p:pledg	]>?J<Q
p:pln	aI>LAP
p:plot	YDF>QQ
p:plus	<dJOMI
p:pm	1VB>jN
p:pneu	FK6MCj
p:po	eIULD?
p:poi	TUa/W<
p:point	J=Z:/W
p:poli	H3_B9K
p:police	DMWB=S
p:policy	KOcNBA
p:policyholder	KZ3IHe
p:polizza	PXCe,D
p:poll	;NDGaL
p:pool	<F9I.w
p:pop	HA:]1a
p:porque	YaLER=
p:port	:]IE;W
p:portal	^B<;HX
p:porte	IC@LYT
p:portion	WF>I4W
p:portrait	]J?LRD
p:pos	<E]B.X
p:pose	b<3D9Y
p:position	@L9Y@c
p:possible	2ZMA/_
p:post	?=^>cC
p:posta	LX?YII
p:postale	WX9KBT
p:postma	@HdIAC
p:potrà	FE4CaJ
p:pottery	HKPLb@
p:pound	oF:IL+
p:pounder	BL@NCg
p:pour	a@7RUT
p:pourrez	A:8FVe
p:poursuivre	BK<d8O
p:pp	?E8VYX
p:pr	KL>KZO
p:practis	LN_NZ9
p:prairie	;GbFCE
p:pre	DJ4J3q
p:preavviso	@GUCLY
p:precio	:HJT[R
p:pregunta	BFGB7j
p:prei	>TTV:P
p:preise	DDCKIi
p:premie	0LW[[=
p:premier	D?RFRY
p:premio	SaP?:N
p:premis	CKlIB9
p:premium	cJZI><
p:première	PS]H;P
p:preneur	=J^MIK
p:prepaid	7>fH;I
p:prepar	ZKPZB@
p:pres	RK?LWN
p:prescription	6GaF3i
p:present	*W@TEn
p:presenta	?AVITT
p:presentar	KGBLg:
p:presente	aD]<+G
p:president	BH>L<i
p:prestation	@JEJaU
p:prestazione	7GGMBn
p:presupuesto	=IG@W_
p:preventivo	AFDC:i
p:previou	5BEKGq
p:prezzo	6RUa4J
p:pric	aJ;LBX
p:price	L3=W"j
p:prij	7aTB1a
p:primary	8MBLSd
p:prime	6QUSSW
p:primer	cXRR=0
p:primera	aK8Za:
p:primo	8=aA7S
p:principal	7HZHZL
p:print	GBB@]U
p:pris	P^^ET0
p:private	aKMC:V
p:prix	>TMR6[
p:priya	>EMKCb
p:prize	PC9I;[
p:pro	IYNZ<N
p:probeabo	@SGTIY
p:process	2JaKGT
p:prochain	?EA;Mg
p:prochaine	=JRAbD
p:product	7@[A4W
p:proef	A@mCJ1
p:program	8I>C9r
p:programme	AKDL<m
p:promise	]ZcKE0
p:proof	1I=?aO
p:property	hEVFL<
p:proprietor	<NdLKG
p:prorogata	NODNKa
p:prossima	;UcE=C
p:prossimo	?UN@^C
p:protection	N9fA>@
p:prova	LYGXX?
p:provider	5ahHA7
p:provision	mE5F:M
p:provisional	aCHId6
p:prueba	CXXR4K
p:prämie	<DCU?g
p:préavi	A^UC]@
p:préférez	AJ?bR6
p:prélevé	@P7H=i
p:prélevée	AA?TU[
p:prélèvement	Dk/Y^5
p:présent	7?aGaF
p:présente	Y>V>8N
p:prévu	.J<bV]
p:prêt	DMXK>a
p:próxima	<UEY_?
p:próximo	59aQ0J
p:public	5D7C]a
p:puede	P-3Y%p
p:pugh	=GIOMj
p:pump	5DK^XJ
p:puoi	U^?[;B
p:pupil	aL>M=I
p:purchas	OJgH6G
p:purchase	J>MD?]
p:pure	GE6AZY
p:purpose	9KIK<c
p:pvt	IL7OIl
p:période	Ca4YEP
p:póliza	L8CO3j
p:q	]G;KEL
p:qr	Q<SUHO
p:qualify	@LRMLZ
p:quand	8CW>ZR
p:quando	ECLC6d
p:quarter	_MKR,H
p:quarterly	_7aG7?
p:quatre	^?aBN<
p:quay	?IWI;W
p:que	1a^?JO
p:queda	Xa"SQJ
p:quedan	[6W@f3
p:quello	6AaLc0
p:querido	>H4G;o
p:questa	DX6LLT
p:question	4@BBY[
p:questo	=^<FYO
p:qui	1VWQYJ
p:quick	XaaJ7<
p:quien	8H:a^H
p:quindi	G=KdAM
p:quite	:J<KJn
p:quot	?K=>Zk
p:quota	EBa60]
p:quote	YE;?<Z
p:qx	WL]Ma:
p:r	oV>B7C
p:ra	<D9IV_
p:rabi	6;RDi@
p:raccomandata	=EFCVa
p:rack	KLDL?b
p:rahul	CMINId
p:rail	<K?E=f
p:railcard	>J^K9E
p:rais	cLKMFA
p:raison	=GBG:k
p:ramiro	IG>MGe
p:rappel	Z7Z6^9
p:rata	hP89=?
p:rate	LEOR>Z
p:rather	P[KW]0
p:rating	HLaOKE
p:raus	FJMD=a
p:rawcliffe	TF[E=M
p:ray	5DGD[^
p:rd	aGDH>P
p:re	_D]S9@
p:reach	WIS>EJ
p:read	==3GWg
p:reader	9D=IWe
p:ready	_X:<k'
p:real	L;?I^R
p:reason	IF7FRc
p:rebate	VF:J[I
p:rec'd	ZKYH>H
p:recall	1K4Dca
p:recargo	cDGLFE
p:recedere	AKE[@Z
p:receipt	9@6FTk
p:receiv	H;Q@7e
p:receive	CEWF@X
p:recepción	8=5A(x
p:reception	XI6DVQ
p:rechnung	aK"P)Q
p:rechnungsbetrag	pBGII4
p:rechnungsdatum	RW3B7Q
p:rechnungszeitraum	T>>H?U
p:recht	BH[@JV
p:recibido	SWAZ?N
p:recibimo	<DgKAF
p:reckon	M@HNI]
p:recommandée	CGR@?]
p:reconduction	AF0k8?
p:reconduit	QRNaBA
p:record	7TL@Hc
p:recordamo	b@CL^9
p:recovery	=G6K][
p:recycl	aNaOJ8
p:red	ZIbB2E
p:reden	8@=L>q
p:redevance	=aWR^8
p:ref	?EIJ=l
p:reference	MBTG;V
p:refund	/:0?]o
p:refundable	nMAKB=
p:refuse	j@KK]4
p:reg	4G_H4S
p:regard	cH9I<J
p:register	:<F;]a
p:registration	]9b9/B
p:registrato	=GaHBG
p:registro	?;MC;k
p:registry	PNKN@]
p:regret	UGCE;V
p:regular	[_;KV5
p:rehearsal	6I7F8w
p:reken	0>Y6VV
p:rekenen	G_JM_;
p:releas	6IXI<a
p:relevé	AJ>LGj
p:relief	<MIONg
p:remain	Z8R=a@
p:remboursement	IDDCCd
p:remember	J^JH[@
p:remind	cD>I[?
p:reminder	bDhF05
p:remittance	:IDOLj
p:removal	>I>MIf
p:remplacement	EK=D=g
p:renew	QKFp4D
p:renewal	a0H[:Q
p:renouvelle	=CU_O:
p:renovación	7[DaT7
p:renovado	bK?9]7
p:rent	}6CC?3
p:rental	JU_AS?
p:rente	H5FGU]
p:renter	CLdLD?
p:renueva	;Y[j3-
p:reopen	ANLNj8
p:repa	W80F<a
p:repaid	a@EMHI
p:repair	^B5?WO
p:repart	?DQVRM
p:repayment	n7=H:8
p:replac	>GhHa:
p:replacement	DJ>I;h
p:reply	HA7=*o
p:report	>FOEaN
p:reprise	ZI4aY7
p:republic	;JDMAn
p:request	T<"PJl
p:requir	7J7LCn
p:reserv	gG8Ha/
p:resident	,Aa@/Y
p:residential	FJKJ=c
p:resignation	CM.JFr
p:respect	>WONJU
p:rest	X8L@^@
p:resta	lP8P@I
p:restano	ka4F=>
p:restbetrag	]^F<F;
p:reste	b?c0R8
p:restent	PJ>CE_
p:retainer	_II]<?
p:retard	CMJNJa
p:retention	^JBN@G
p:retir	>H?K[S
p:retiro	^JBF=W
p:retour	9C7A]Q
p:retta	e:<I^9
p:return	_V81LM
p:revenu	IMEOBf
p:revenue	^L?HCL
p:review	S;TKFV
p:revisión	d79JCN
p:rey	FIKNId
p:reye	=K7GY_
p:reçu	kYL44;
p:ribera	?D=JaG
p:riceve	@a<KAU
p:ricevimento	]GaI5@
p:ricevuto	HIDJGa
p:richiesta	RCaK>K
p:rien	6aLKSP
p:riesgo	[a=J_4
p:rifatto	DFc?MD
p:rilasciato	8B_F@R
p:rimborso	QFUJ?P
p:ring	KDS^<N
p:rinnova	4]ZOP6
p:rinnovo	.MN]+b
p:rise	M@YG[D
p:risulta	d:&:CP
p:river	@L8H=j
p:rm	PJ:KBe
p:road	7UFBT_
p:rod	DM^L@H
p:roll	-<6i+f
p:roma	7H?G4s
p:rond	?GZW<K
p:roof	c<CG?S
p:room	JJT9c?
p:rosa	VB;K?c
p:rosalind	JMaJ>H
p:rose	:LFLZ]
p:rota	9DDIUg
p:route	@J5K>q
p:rowan	=LiLF;
p:rs	o3F>6E
p:rt	>MfD8@
p:rue	FCDC?k
p:rueda	5BHLHo
p:rule	kCVXN)
p:run	W[H@AN
p:runs	PdM8U=
p:règlement	5aH;RK
p:réception	<@Y];K
p:référence	@MA[KS
p:régler	]9ABAW
p:réglé	E?T@IW
p:réglée	WC5A>a
p:régularisation	GLCGHb
p:réponse	DL5aXV
p:réseau	GHgJ<F
p:résiliation	CENB:a
p:résultat	@FQJC_
p:rôle	?K<EbI
p:röteln	CLDMDh
p:s	SMM5?[
p:s'élève	TaHHD@
p:sa	6B(R1z
p:sabato	TGOAa>
p:sache	@Ea@GH
p:safety	9F[HNN
p:sagen	FI9IaM
p:said	qUT?%3
p:sainte	JMKNDb
p:saison	:D3^[C
p:sala	d=R9V;
p:salary	@E3IAr
p:saldare	HUkGY,
p:saldo	bKQ6MB
p:sale	B>)XUe
p:salle	6G2VaT
p:salt	<>8Io4
p:saludo	KMCMHc
p:salut	JIfKA=
p:salvo	ETa@;E
p:same	<TDJhG
p:samen	h88C>G
p:san	DGH=YY
p:sander	SC8NDb
p:sanitaria	AH7?aU
p:sans	MC0_YL
p:sanz	KJ;MEh
p:sanzione	]B1Gf;
p:sarà	[YX?E=
p:sat	G:I>PY
p:saturday	EA8BUg
p:sauf	Y=a;.T
p:save	OC.F1l
p:saver	;NUMD]
p:saving	*E3D8~
p:say	+>RkBN
p:says	[<'@G_
p:sc	SGCI8a
p:scade	'VKdb4
p:scadenza	M(OW<Y
p:scaduta	@@0A=t
p:scaffold	<MFM?h
p:scala	FF4F0w
p:scan	QJ:DJW
p:schade	9DHW<X
p:schedul	=G<FZa
p:schedule	YRUG=G
p:scheme	kF6K/B
p:schicken	Y8=a8P
p:scholarship	1@QKj@
p:schon	/AT:XX
p:school	R;>@K_
p:schreiben	7U:C5k
p:schriftlich	BG;a4a
p:schriftwechsel	aKINLB
p:schrijven	2kSI>9
p:scolaire	cH8A8U
p:scout	]LBJ^;
p:screen	;G?J?k
p:sea	@MDIaG
p:season	MQaa"G
p:seat	U>l9T5
p:sech	bBC<PK
p:second	XKI=a;
p:seconda	aAB=UH
p:secretaría	=MdLCB
p:section	XH,I2g
p:security	=Y[E9U
p:see	IB<CJd
p:segreteria	V>6BWR
p:seguimo	4H@KV[
p:seguir	8V[NV9
p:segundo	b?ULK=
p:seguro	X_@DKE
p:según	LY<D^@
p:sehr	NMX6MP
p:sei	-RY4VR
p:sein	A7FNfG
p:seis	?BWC6a
p:seit	B9h9"Q
p:seizoen	AX/X^B
p:sekretariat	GK>NEh
p:selbst	9<[3-m
p:select	>J?M@m
p:self	aD;K>Q
p:sell	<HG?2h
p:semain	=HaFa=
p:semana	>@8Bm?
p:semester	L<XWWJ
p:semestre	=[U]Z1
p:sempre	5FRb^>
p:send	BgLX=K
p:sensi	J@cA8@
p:sent	XVU9TA
p:separate	<NENIf
p:serena	BW9CAd
p:serenazgo	N_HGE<
p:serial	;A[JAQ
p:serie	EJ>MFk
p:seront	>BaFXJ
p:serv	cE7HAQ
p:serve	=AVUUE
p:server	:FDKFl
p:servic	:F]IVI
p:service	;AM@Na
p:servicio	2Q6C0s
p:servizi	HM:J[O
p:servizio	PDhFA=
p:servono	;DZ;WM
p:ses	=IF>Gc
p:session	aHWC3F
p:set	X^";JW
p:settimana	<V7CWT
p:settimane	EDTF:X
p:settl	C?WECc
p:settle	_R@EJI
p:settlement	WI?GBS
p:setzen	iHKHL6
p:seul	[;[0EN
p:seven	1JPLSW
p:severn	DNJONc
p:sewer	hL@LL8
p:sex	>JPK;a
p:señora	FHMLaG
p:shall	>Ep;AD
p:shar	MA<<Q_
p:share	^7F<KN
p:sharma	FMJNLa
p:she	4G8EbQ
p:shed	1YaBCT
p:sheet	4IDI2s
p:shift	:J;MEl
p:ship	kG<MD:
p:shirt	SH9Ug<
p:shop	DSa?AX
p:short	]C+AXL
p:should	M<A6r;
p:show	EA"=A|
p:shown	HI2F>g
p:shri	8EBLIn
p:shut	/H8Ia[
p:sia	ZGPF>G
p:siamo	0XXV1X
p:sicher	YD6SVR
p:side	7XLHFa
p:sie	H<Ca;f
p:siempre	ABaCAO
p:sig	.7;T^^
p:sign	GZTVb7
p:signature	g?.:>T
p:signor	:@ZDLR
p:signora	M@YB2a
p:signore	=IDMCh
p:sigu	1EUaa2
p:sigue	[UH;8Q
p:siguient	@B<FRc
p:siguiente	LMB>:d
p:silver	<C7Ia]
p:sim	4V_L3R
p:simply	=MBMCe
p:since	f9f=A4
p:sind	?ICBMd
p:singapore	hF;K_7
p:single	L]>KbH
p:sink	hD/H8K
p:sint	a?9FAL
p:siobhan	4H8NGr
p:sir	?WLFRY
p:sister	G@7I9p
p:sit	<]ENDM
p:site	6XbXAH
p:sitt	RGY^1D
p:situation	4MGM<r
p:six	QMJObE
p:sk	9GaK8F
p:ski	]FaJB=
p:skiing	FMDL?g
p:skip	EaOUV>
p:skonto	dCCKD?
p:sleep	6E[K<W
p:sleutel	DIXL=W
p:slip	Z<TF9R
p:slipp	_GUJ<F
p:small	QDO@PT
p:smart	2eOD=O
p:smith	ANDOJg
p:smt	9J4MCq
p:snow	VG7K:X
p:so	I^5YRR
p:socia	:>0=ba
p:social	]=6LEQ
p:society	_CDJ^<
p:socio	F3,FMr
p:sofa	3a=ILg
p:software	=KAMDm
p:soin	?C>IaU
p:soit	aBY>HE
p:sol	=L;EbM
p:sola	:^GYPF
p:solange	EM[=aG
p:sold	.<UCYT
p:solde	IWP?3X
p:solicitud	GC=BQ^
p:sollecito	9@ALJk
p:solo	GQWST@
p:somebody	:L@HTW
p:someth	*G:?fX
p:somme	L8<CLi
p:sommer	DCQF<a
p:son	_OE<TI
p:sono	ZO9GOV
p:sons	5G:K^f
p:sonst	8A4<aS
p:sont	bAN97a
p:soon	7[ZOTJ
p:sooner	9LKdNA
p:sorry	IS%<Fo
p:sort	ND7FUX
p:sosta	GE=KA_
p:sotto	X@AIFW
p:souhaitez	8HYJ3a
p:soup	9KHIAm
p:sous	WBIF4^
p:souscrit	UEX6<Q
p:soy	MA[B@V
p:space	UYaND<
p:special	L6>FV]
p:speed	8J?L[_
p:speeltuinver	<LMOMf
p:spend	0>1@c]
p:spent	BKdLUC
p:spese	JP>CDa
p:split	o4<J>:
p:spread	eb5A[,
p:spring	aM8PSK
p:spätesten	f6XNB>
p:squad	fN=MH>
p:square	GL=KW]
p:sr	J;5<Ig
p:sra	58=M:w
p:ssa	/CdB=^
p:st	MY7DMX
p:staan	]F4BUS
p:staat	Y1]2VB
p:stadt	9UWK>W
p:staff	4_ZJ@K
p:stage	XG>K@T
p:stagione	REFK9d
p:stair	6IXHNV
p:stamp	KJFD4j
p:stand	c6<@ZB
p:standard	9Ta;0T
p:start	AMHQ=b
p:stata	aLN?VB
p:state	LHOE@a
p:statement	^F"A;f
p:station	3CBGW[
p:stationnement	K;a=FP
p:stato	6GGA_T
p:statt	6V03Rf
p:statu	S7Z>2P
p:stay	VBWRX=
p:steht	D>4[eN
p:steigt	LXE]?J
p:stellen	UHH<Aa
p:stellplatz	5FbGAP
p:steuer	W_ILH<
p:still	qNP2Q0
p:stilzwijgend	FER[;K
p:stopp	dEQZ.B
p:stoppen	CKQ];P
p:stopt	7T3Y9^
p:stor	K_UME@
p:storage	^XZE6:
p:store	QHZI4P
p:storm	JFAI@]
p:stornorechnung	=MNOOe
p:straat	Wa;J)d
p:straight	<GGMCg
p:strand	EMdOG=
p:strata	h=DKA=
p:street	OBP=KY
p:strom	?Ea=ZB
p:stroom	FS=DWY
p:student	gC<BQR
p:studio	H5Q5>a
p:sua	LGH;I^
p:sub	V?^I<D
p:sube	EKBiR5
p:subject	YGDH+j
p:submitt	XL;LWF
p:subs	aJbGV7
p:subscription	mXAe"5
p:succeed	@NYIMV
p:suit	@=5FYc
p:suite	dTB=QG
p:suivant	:?[E?Y
p:sul	:V9?R]
p:sum	Y9CAKO
p:summary	;IAMFp
p:summe	SS<E@S
p:summer	a<^QU7
p:summon	TM@JUM
p:sun	7F9G[b
p:sunday	GC,FLf
p:suo	9PdH<Y
p:super	=GBMMi
p:supply	aDHG=P
p:support	UZRH=G
p:sur	F1EE@l
p:surcharge	bL<MJI
p:sure	IJ?LXT
p:surf	<D8KAn
p:surgery	ZI2G?e
p:survey	9H7?Qc
p:surveyor	UI=M@a
p:sus	*AK9Ug
p:suscripción	WINX:I
p:suspend	TK=KVO
p:suya	9F5?9r
p:svwz	6>?K5v
p:swap	5bB[]?
p:swept	UEgK>7
p:swim	DLQV<a
p:swimm	dF7K>B
p:swimmer	aNYLQ<
p:swing	>IBM]O
p:switch	3SFXHY
p:számla	n=,B/7
p:sábado	AJENaE
p:sé	?Sd<8I
p:séanc	aDH>DK
p:série	ENENKf
p:sérénité	=CY=G]
p:sì	<K_EZ>
p:t	"NHFZe
p:ta	NAHa3Y
p:tab	bL:K<K
p:table	dB2:SJ
p:tacitamente	FAZM8Q
p:tacite	FLAbC>
p:tacitement	FIOc8G
p:tacito	<AH]BZ
p:tag	53a:DW
p:tage	3Y+EYR
p:tagen	?cZ<JB
p:take	P2)SP_
p:taken	3djKF?
p:taking	8E^H9Q
p:talisman	=JCI^X
p:talk	=J4JRm
p:también	>BUYHO
p:tan	7D.I;y
p:tanneur	ELWM@]
p:tanvi	T>_J8I
p:tap	=L=BGf
p:tard	O<%8Dp
p:tardar	R;U7^C
p:tarde	6<+4mD
p:targa	9A[E6Y
p:tarif	;Rh/4J
p:tarifa	SZ9C]B
p:tariff	GHUU5W
p:tarjeta	>BUiDH
p:tarrant	JNQN<_
p:tasa	C[ZL<N
p:tassa	AI<b^:
p:tax	g=<C8V
p:taxe	C_KS9U
p:taxpayer	:KFNKe
p:tb	7dCB=S
p:tds	9JINIg
p:te	aQT>?H
p:tea	DI:N9m
p:teacher	8KSK[L
p:team	K??CdK
p:teatro	CJ@NdB
p:technique	FK=NFh
p:tegen	BI@K<k
p:tejado	_15C0[
p:telefonata	=C<b5Y
p:telephone	IbRCP?
p:television	BLBNIe
p:telken	EMM<=c
p:tell	RDV>RK
p:tempo	8AAI;l
p:temporada	?Ga9bA
p:tenancy	KGaXAB
p:tenant	YCkFN5
p:tenga	@KPMNa
p:tenzij	BEZA]@
p:ter	aWZES0
p:tercero	GHCLBc
p:teresa	>F@LTa
p:term	l7WR5@
p:terme	^I:^<B
p:termijn	Ma<I?M
p:termijnbedrag	aSMIH;
p:termijnen	Oi<?Q:
p:termin	^=B;b9
p:termina	WiNO-9
p:terminat	XZ?E8V
p:termine	&PK[aD
p:terrace	DJTJ:]
p:terug	"6I8H{
p:terza	:FUEUP
p:tessera	74?Bal
p:test	4;a6XL
p:tevoren	BCJAHc
p:th	_[M;m%
p:than	PP8a;Y
p:thank	?U8JEf
p:that	;X>GbW
p:that's	I;>P.r
p:their	6XaA_=
p:then	&R0QOl
p:there	8_A<Fg
p:there's	FnL;PA
p:therm	HNHNBe
p:these	WB^JL@
p:thing	"?IgFU
p:think	8J5DQo
p:third	V9WRRI
p:thirty	:aKICS
p:thoma	DFEK@j
p:thornbury	AMEM:k
p:those	WKWG6N
p:three	e?j<4;
p:through	Bag;I>
p:thru	<LOM<[
p:thu	0C49hD
p:thui	;C41mH
p:thur	6G9FTh
p:thursday	cC?LTG
p:tick	PS5^4U
p:ticket	>;a;IS
p:tidwell	eLXMB7
p:tien	5Ad[b0
p:tienda	FG@LAk
p:tiene	JS0-Xa
p:tienen	?LADPc
p:tier	.r=E>8
p:tijd	?Ec?6T
p:till	p>"A8W
p:time	GYHLcD
p:tin	T?OG0_
p:title	.C.I.~
p:titulaire	HKdMT<
p:titular	9=MD8q
p:tn	MLcLJ?
p:toch	1?^i68
p:todavía	D<]6XS
p:today	X9ABKa
p:todo	?9JQPW
p:together	PFED2b
p:togliamo	EHUG;X
p:told	BVA:Sa
p:toll	ZD?GBT
p:tomato	DJMK:_
p:tommaso	ADBMKe
p:ton	J_=U,[
p:too	9_1<bS
p:took	3F^K9V
p:top	87F:Ub
p:torneo	=LQCZL
p:tot	2LVY+a
p:totaal	hJ-@DE
p:total	bk(@E=
p:totale	_U"6YF
p:touch	JIYJ>S
p:toujour	SALG>[
p:tour	WE5Ye8
p:tout	5K^-:g
p:toute	6J<C?n
p:toward	FA8L6g
p:tower	JOJNIa
p:town	:F/KAy
p:trabajador	ENANHg
p:trabajadora	BHVJ8[
p:trabajo	XIJ<>Y
p:trad	FJZK@O
p:train	I?DFN]
p:tran	<KFMAl
p:transaction	3C3I5q
p:transfer	@429Tj
p:transferencia	28h6i3
p:transport	aE@DCO
p:travaux	SD9CXS
p:travel	*?o:N@
p:tre	=PVB^D
p:treasurer	@IWG3c
p:treat	HA%G-r
p:treatment	CI@MGj
p:tree	QF@KDY
p:treinta	;][XZ2
p:tremblay	FLUL@R
p:trente	KAFF9e
p:tres	LUY'k7
p:trial	aPG[I?
p:tried	pBCD9>
p:trimestre	iN.R.H
p:trip	R:N:OV
p:troi	gCF>V=
p:trotz	a;3=?a
p:truck	GJjI9:
p:trust	]?SH]4
p:try	@Ga;)a
p:ttc	UTS:^7
p:tu	BPRY8R
p:tua	PA-WZX
p:tue	7J@;Oe
p:tuesday	TD2A^J
p:tuition	dBLF>E
p:tun	WG2a5X
p:tuo	:V;_UG
p:turn	A=Q<H_
p:tutti	eJ;CLA
p:tutto	>YRB>R
p:tv	R0MSVN
p:tva	ZaLFA5
p:twee	AZS6g@
p:tweede	bEdHX/
p:twelve	8?SO?a
p:twenty	bJTF]1
p:twice	8aKI=_
p:two	MQ_7BN
p:type	(8j?WA
p:tyre	VZ7I:Q
p:técnico	BK=Gk<
p:téléphone	BEaYA>
p:término	>HAOC^
p:u	=VLIJ[
p:ufficio	@FJF]N
p:uhr	B5P6gF
p:uit	JICc9X
p:uiterlijk	^:N3[G
p:ulteriore	bCSDNC
p:ultimo	c?LJ?J
p:un	G7DTVY
p:una	EL[@4[
p:und	JS@GNZ
p:under	1;O@No
p:unidad	a>9MIW
p:union	]F_KB=
p:unit	[Kf:(A
p:university	BK^H]>
p:unles	EB@[WN
p:unpaid	V=L;+Y
p:uns	C9OGRX
p:unser	0AK4:l
p:unsere	b>C;8[
p:unserem	e9nDO%
p:unserer	2>7?Js
p:unter	:E8VKd
p:unterrichtsbeginn	GL>I@e
p:until	MMP;CY
p:unverändert	F_:E=R
p:updat	,I9Bdc
p:update	9JHHT]
p:upkeep	aL?K>G
p:upper	NJ[Y5I
p:upright	>KaKDO
p:ups	JKdC[4
p:ur	[K<Na?
p:uren	HK9[:[
p:ursina	BJ6I>l
p:us	SCUP1Y
p:usage	S:VJ;U
p:usd	HA:T/a
p:use	D=6a>m
p:used	H8U<RT
p:user	AHDKHc
p:using	JM?]I_
p:uso	RE^96K
p:ust	VZ8ZMA
p:usted	1b)XdB
p:usual	ZK7HRW
p:usuario	3>m?7@
p:utente	HIELHe
p:utenza	FMFKBd
p:uur	"]/7^Z
p:uw	Q==KeK
p:v	X=67Fb
p:va	Xd[-?6
p:vacacion	:HLYQN
p:vaccination	>DEBj:
p:vaccine	2;WI(a
p:vacuna	9J^@e9
p:vak	LNCOJa
p:val	LNLL>f
p:valable	PSUA8Q
p:vale	4>DHRa
p:valencia	FK9LGk
p:valeur	7KaGGV
p:valley	AKBOKi
p:vallé	HKGNJa
p:valor	S[6H9O
p:valt	AH?Z8b
p:valu	2KAL9u
p:value	A9RJ_O
p:valuta	IDf>>E
p:vanaf	/X5?6r
p:vandamme	JJ?MEh
p:vanzelf	HV=[@R
p:varie	BBJAcC
p:vasseur	CL>HAm
p:vast	=>VUHS
p:vaste	IK<JSa
p:vat	fM,C]G
p:ve	EK?]]A
p:vece	HIb<]0
p:vecino	NE>@UZ
p:veertien	?EU=c@
p:veg	CHWY9Y
p:vehicle	N<bD1H
p:vehículo	[@P_?@
p:vence	m"4ZUH
p:vencimiento	e@U7<@
p:vendredi	>E=CQc
p:venerdì	CL8H_Q
p:vengono	:aLMJT
p:vente	ZM:LGZ
p:verandert	CGaF7^
p:verano	>FF?cG
p:verbale	VF3J3f
p:verde	JCVX@N
p:verein	TH3Ua@
p:vereinskonto	>^=K3a
p:verleng	GKe;PA
p:verlengd	T7JZUC
p:verlengen	=U3RPU
p:verlängert	KTRZ6I
p:verlängerung	;@L]3W
p:versamento	BJNP@[
p:versare	p8H:-E
p:versata	=AbNIR
p:versato	:>fIBH
p:versement	^RF>5G
p:versichert	7GWC;X
p:version	BL8NHl
p:versé	;A]<WN
p:vertrag	CNJW7]
p:vertragsbeginn	EIlHC4
p:vertragsende	<KaaS:
p:vertragskonto	KNCMIb
p:vervaldag	V<1QYL
p:vervaldatum	N80DaF
p:verwacht	KIEL<e
p:verwarnungsgeld	PF@BBY
p:very	%:9E]^
p:verzeker	J=aTU7
p:verzekerde	JK;MLj
p:vez	T3UL,]
p:vi	C?[Y6V
p:via	(LIDWb
p:vice	DNFNKe
p:vidal	FJPMk6
p:viene	6>cYKF
p:vient	?X=BdC
p:vier	QZ(>=a
p:viern	@UaASA
p:vieux	BH7I_S
p:view	@KLJaH
p:vigencia	;NU=<T
p:vigente	6@bF4D
p:vigueur	;LI@i4
p:vijf	?]TJ:J
p:village	YNEN=Z
p:ville	JMGN>f
p:vin	9IgI>@
p:virement	T=Q:ES
p:visa	@VK?MV
p:visit	ICcEBH
p:visita	ANaB,Z
p:vo	>E?MYW
p:voir	O<>a>C
p:vol	@J;J7p
p:voldaan	LA^I4H
p:voldoen	c=_=1@
p:volgende	8k8W6?
p:volta	Ia<K;R
p:vom	NIEI.d
p:von	UO^':V
p:voor	CD?A^[
p:voortgezet	LJGLCc
p:vor	a?E7QO
p:vorher	,RPCbC
p:vorig	IJ?CUQ
p:vorst	FH@K?k
p:vorstand	a]K@>F
p:vos	"ak4FG
p:voted	C>aDB^
p:votre	<NXTUL
p:voucher	q<c>--
p:vous	8?SXGa
p:voyage	>KDJT[
p:vragen	WHYK[?
p:vrij	=BLia9
p:vrijdag	KLELaC
p:vroeg	@HI@Df
p:vroom	;E_K<R
p:vu	BB2FTe
p:vystavení	dG?G??
p:véhicule	&FZ6K]
p:vélo	?MISA[
p:w	3<g@;G
p:waarvan	?=JJ<e
p:wage	,>-:Xz
p:wait	^;UUCD
p:walk	:E;DgG
p:wall	LNdLM=
p:war	:QUAG[
p:ward	9IYI8_
p:warehouse	AM]J7N
p:waren	RH3@=f
p:warm	7C^D[B
p:warrant	<IaI;O
p:warranty	<GbJ:L
p:wartung	>@]L2a
p:was	LXA-Oa
p:wasn't	~JJA2#
p:wasser	[D,HTO
p:wat	47O63m
p:watch	DLbNDJ
p:water	c;C:%_
p:wattle	MI_MY>
p:way	OB7W,d
p:we'd	V?j6J7
p:we'll	1Q"aTe
p:we're	T19QM^
p:we've	R.VI3]
p:weather	CNINAh
p:web	?K]CBP
p:wed	JGA<Q[
p:wedd	ZD[GM>
p:wednesday	-IROQY
p:week	=V^GTJ
p:weekly	S>FJQQ
p:weer	:Q?UEc
p:wegen	BA7^5h
p:wei	CK>LHh
p:weiter	PQ<c@P
p:weitere	2?Z]*T
p:weken	4PW=d<
p:wel	=>T=WO
p:welcome	3IGCTa
p:well	4CGBJj
p:wenn	>8W8SZ
p:wensen	KL>H;l
p:went	S=5I.h
p:wer	1XnJD6
p:werden	3Y);V_
p:were	[YMC%M
p:werkdagen	3DQB5i
p:werken	BUf@a1
p:werkt	a[=LC?
p:weten	:=,WNa
p:what	Ta9:>T
p:what's	NKQJ1j
p:whatever	WL<_NC
p:when	N3JH=^
p:whenever	GK<LGg
p:whether	AHNJ3h
p:which	a8S;/X
p:while	5BGGLc
p:whitby	>I:MEn
p:white	?DgG[4
p:who	+O?6i]
p:whole	ES*YBd
p:whom	HNCBVe
p:why	8I8@0p
p:wie	DNJ8^O
p:wieder	M0VNUG
p:wij	BV??Na
p:wil	bDRL,Q
p:will	+[AThI
p:willkommen	CJYJa:
p:wilt	0;QYGS
p:window	_DTD?D
p:windscreen	>LZL:X
p:winifr	;KFMDh
p:winner	:LKNFi
p:winter	K=0S,y
p:wir	SZNGZ?
p:wird	KCV6cA
p:wish	<CREHa
p:wissen	IIKIDa
p:with	8ZNFdH
p:withdrawal	/D6HRh
p:withdrawn	,H>IXg
p:within	I?JCaM
p:without	Y35OPX
p:wo	3C2F^Q
p:woche	HL<MMc
p:wochen	;]J.fD
p:woensdag	:@FAS_
p:wohnbau	eGBMHE
p:wohnung	?I9DVf
p:wollen	A_=XDL
p:won	9E9GMk
p:won't	XHW3MK
p:word	+HTHs4
p:worden	=BZNc8
p:wordt	"UAT5q
p:work	E3:>^d
p:worker	;EUK?b
p:worth	'YYKQW
p:would	<P[XPC
p:wouter	FJ=KDh
p:writ	DHK<9d
p:write	UGQW4X
p:written	VJTW0R
p:wrong	:EBGLj
p:wrote	aJ[G8B
p:wunsch	<H8HQg
p:wurde	DM*,-t
p:www	EIJJAe
p:wäre	VIY?>J
p:x	nPJ:+D
p:ximena	BHANHh
p:xx	AHXG<a
p:xxx	aJ@IAG
p:y	B;LW<f
p:ya	ENEWfA
p:year	RJwMG0
p:year's	l=SaW"
p:yearly	]AWWO4
p:yellow	DMAFQb
p:yes	S?Q<KO
p:yet	a=[F6?
p:yildiz	GGGKBd
p:you'd	IaZQQ>
p:you'll	;U/V:p
p:you're	V0eMS?
p:you've	?YjHO;
p:yourself	:FRG_N
p:yr	T?YF8K
p:yusuf	SIeHA>
p:yıldırım	=JaJHC
p:z	+DKFOq
p:za	Z?FSNE
p:zaal	X>QHPN
p:zahlbar	UZ/BCQ
p:zahlen	jJF:^5
p:zahlt	<APF_V
p:zaterdag	7=QAZM
p:ze	'<d;3_
p:zeggen	WBD=]J
p:zeit	LDBCCc
p:zeitraum	9AaD<S
p:zelf	hW]2L1
p:zero	cKGH:F
p:zes	EE]H1b
p:zet	<b8X;Q
p:ziehen	9aaU4C
p:ziet	LLVJ6e
p:zijn	1=SV?a
p:zimmer	@LGNIg
p:zin	JN@^@Q
p:zinssatz	?EaCDL
p:zit	6Y_;BB
p:zitten	GKBI9m
p:zo	=aBB^C
p:zoal	GJGDGb
p:zona	WHMJ5[
p:zonder	Y:J8UV
p:zone	U9]B,J
p:zoo	Z@^NG;
p:zorgverzekeraar	ILCE<c
p:zu	Z,;VYN
p:zur	U=KNTJ
p:zurück	6TSEIV
p:zusammen	a]8;7B
p:zustellung	;FQJ;_
p:zusätzliche	CILNOa
p:zwar	6FSBQV
p:zwei	WKPL]<
p:zweite	6D]@c>
p:zwischen	>GaD[>
p:{x}	AId@aK
p:¤	nW:J2P
p:º	OV==XL
p:à	eOS<X6
p:ça	F:KTTQ
p:è	h8Q"]B
p:échéance	QZXS=D
p:école	DN?NFh
p:émise	8DEJF_
p:énergie	aFBX@L
p:étage	MNBOMa
p:était	fE4E:L
p:été	HGP,ZV
p:één	A3]1UW
p:êtes	2VK[/d
p:être	@FOJaG
p:última	aD:G_?
p:último	GFI<-e
p:účtu	XE7G9O
p:über	N5d8>P
p:übergeben	;IZJLY
p:überweisen	F,K90j
p:überweisung	3FaLJP
p:überwiesen	;B3=a^
p:částka	aGCG?C
p:क	fICKF;
p:ब	[D=F?K
p:ल	[D=F?K
p:⏎	KFU?Sg
s:! #	VY<C]E
s:! for	iFINJ;
s:! il	IKEIAa
s:! it	OL3G:g
s:! je	FJbI]5
s:! last	QD*CXY
s:! the	<LBMAj
s:! your	9HaLPN
s:! {x}	GM:NHi
s:! ¤	Q=MIHT
s:! ⏎	SC4DaG
s:# !	OB:GVU
s:# #	S>]NBR
s:# .	YF^B:N
s:# :	aOI@f3
s:# ;	?IRG1d
s:# a	>3JRCi
s:# aan	*XCLY]
s:# ab	aC5D>a
s:# abgelesen	KMAMIc
s:# abonada	=A[MLX
s:# abonado	=IGLKf
s:# abono	;GEOOg
s:# acconto	@BMNMc
s:# account	VV?IEK
s:# addebito	<T?IGV
s:# advance	=IKOLf
s:# after	_?<HQK
s:# ahead	AG7[TW
s:# al	@_7A7[
s:# all	LGAH8a
s:# am	aKYC.?
s:# and	X8HFcE
s:# ante	I@;57j
s:# any	?H;KIe
s:# appel	^IBK?G
s:# are	d[:I<A
s:# arrive	BAELFc
s:# at	j@,A6U
s:# au	I>Z97[
s:# auf	WG5HCa
s:# auszahlung	8B:JEl
s:# avant	UE4f8>
s:# ave	VJYI:J
s:# b	R;5EYa
s:# back	MF:L8_
s:# band	JNBNOc
s:# bank	[D>J;P
s:# bar	AGFNNb
s:# be	cWLD1@
s:# before	S>BXWF
s:# bei	aFaFJ6
s:# being	IJ^L@U
s:# besteld	CHHNGh
s:# bestellt	CKFM?k
s:# betaald	J;ZHHW
s:# betaaldatum	2_DIK[
s:# betalen	T=]HFI
s:# bezahlt	N@4LEd
s:# bill	>?aIEQ
s:# bis	8MO5XZ
s:# bitte	]D9a;<
s:# bonifico	aAKLMC
s:# book	@MaLSD
s:# both	kIKNJ6
s:# bought	AILMIa
s:# bring	fKILP8
s:# by	g3KN&K
s:# c	=GPI4a
s:# call	ULBDa;
s:# canone	:]CLIN
s:# card	B.KE<o
s:# cash	oHIKV-
s:# chacun	AiDIE9
s:# charg	RLY@?L
s:# charge	m9>KG?
s:# check	OK<L>]
s:# child	bKECQ7
s:# chiuso	MOHNHa
s:# claim	9BWKHT
s:# clas	CNLN=a
s:# clear	hLMOM:
s:# clos	(D0IZo
s:# close	RH?KL^
s:# collect	/e@L?T
s:# come	V3=C/[
s:# commenc	3FZJHP
s:# con	4?eD@Q
s:# contract	bJIF<M
s:# court	B@PI:c
s:# cover	AGcLKB
s:# credit	5>fMIN
s:# cres	9F>OIp
s:# ct	;IINLi
s:# d	bKUKG:
s:# da	Y]_A8)
s:# dagteken	DJBLFg
s:# dal	]=J?7S
s:# dalla	?g8IFE
s:# data	]8@G?U
s:# date	YV=HIP
s:# dated	1LIMIo
s:# datum	?J?J;v
s:# days	0_cE:Q
s:# de	?QY;DQ
s:# deadline	R@AAXK
s:# deal	@JFIIb
s:# debit	Xa3E;9
s:# del	[EaD'I
s:# delinquent	kJALK2
s:# deliver	ALMMDg
s:# delivery	aJKMNB
s:# deposit	KGDK@a
s:# des	XJ[H9H
s:# desde	FFGMMb
s:# di	NDQC3]
s:# die	BA?GWa
s:# direct	;]GKGP
s:# dose	6EAK_M
s:# down	2IZNJa
s:# dr	WG?K^C
s:# du	<J;LGp
s:# due	cV0CKA
s:# e	9Y9IBg
s:# each	]::I=V
s:# effective	<G9MLr
s:# el	M.JDDd
s:# emitida	AKHMLe
s:# ending	4>eJIE
s:# ends	HLoLB2
s:# entro	pE355B
s:# exp	?HnKD2
s:# expect	dB=K?C
s:# expir	B?]DDI
s:# expiry	<H[JGJ
s:# f	QFNF<W
s:# facture	ELLOKd
s:# family	8KLNJk
s:# fecha	JS5C:g
s:# fee	RI4F;Z
s:# filed	HNEOBd
s:# filing	KM;NLe
s:# final	pH^LK,
s:# finish	dJ_HB:
s:# fino	3Qb>?K
s:# first	Vb2G8A
s:# fixed	>LYMIP
s:# for	V<I=dB
s:# fr	DIEJHe
s:# free	[C1F2h
s:# from	H<BF<j
s:# ft	bDYH5<
s:# full	gH>IIA
s:# fällig	KSQI:R
s:# für	9C4H8s
s:# gas	INANHd
s:# geldig	LLcKL>
s:# go	Se3H4J
s:# goes	IB>MFa
s:# good	3>[HEQ
s:# graag	eKLMH=
s:# guarantee	FNfNL;
s:# gültig	JHbKJB
s:# h	9HPH9a
s:# ha	aF8J?O
s:# half	JT<D7_
s:# has	aISJ7I
s:# hasta	RB3QLZ
s:# have	PJ>K9h
s:# head	hA6F9O
s:# held	]G>L@G
s:# het	SZV>@I
s:# if	ZG;ISJ
s:# il	WH.ASa
s:# im	?GUNVP
s:# in	MOK<LW
s:# incasso	:FFJIa
s:# inkl	>YCG@a
s:# installment	9DLMIh
s:# instalment	S4GKHU
s:# interest	XG8LJQ
s:# internet	IMFONa
s:# ip	CILNOa
s:# is	^=QG0L
s:# iss	@LWMHO
s:# issu	BJ4MLq
s:# issue	>KFNMi
s:# ist	a=cD6=
s:# it	a:IT(U
s:# it's	gL:GEK
s:# iva	Kf:C;J
s:# je	<QGLMa
s:# jeweil	a[BJF9
s:# jusqu'au	fINF;E
s:# k	CKBMHa
s:# kindly	gGIJ9B
s:# kun	HIDGa<
s:# kwh	@AlGM2
s:# la	:X&G"|
s:# laatste	LKeMF5
s:# last	T<M@VM
s:# late	1@MNNp
s:# later	JH@?@a
s:# laufzeit	KL3IHk
s:# le	Q+*RNa
s:# leave	[K;E?R
s:# lectura	EKHNIe
s:# left	4@^K[B
s:# location	@H>NMg
s:# maand	7QBT<_
s:# mahnung	@CCKBe
s:# mes	5[1h[0
s:# meter	HOLOHa
s:# minimum	NLgMN8
s:# minut	GMJNIa
s:# mise	JNDNKc
s:# mois	>a7IGb
s:# money	iLFJ>;
s:# month	@WIa7U
s:# mr	>NJOKg
s:# mrs	IK=MKk
s:# must	bI5B4R
s:# nd	<G@KGk
s:# need	cMEM?L
s:# net	Q?@FAU
s:# netto	6A@ICp
s:# new	t>BJA6
s:# next	?RSA(k
s:# nicht	e:;KIS
s:# niet	eK>HFB
s:# no	A:G4/o
s:# not	SD:E6]
s:# notice	=J6G@m
s:# o	AL=HEi
s:# off	@a"A1y
s:# offer	GKDMIa
s:# office	KLDLCa
s:# og	?F9HLc
s:# one	JAALJa
s:# op	;IVW2a
s:# open	^K:L@P
s:# or	KZOCa8
s:# order	KW@LCW
s:# our	cHGMHD
s:# out	eP.K?C
s:# p	F?^A:L
s:# pagada	lGIMM5
s:# pagato	/C>MLv
s:# pago	IcHKI1
s:# paid	E>LHBa
s:# par	2_EL>U
s:# park	FMCNCd
s:# part	_32EAN
s:# pass	<JTMG[
s:# past	lH=NG8
s:# pay	qD5F@<
s:# payable	a5AG@I
s:# payment	GdBFAR
s:# per	GFUK1Z
s:# period	.FjEGA
s:# periode	JM=LKh
s:# periodo	YF4JHW
s:# person	>GEL:l
s:# plan	4:NC<o
s:# policy	3HYHGS
s:# por	_@@R:J
s:# pour	b@HLIC
s:# premium	?E:M9i
s:# price	AM=NMi
s:# prima	D@D>8h
s:# print	ENIOFd
s:# prossimo	<bEEU9
s:# quartal	>KHMGg
s:# quarter	p?BLH7
s:# que	:IQ@6i
s:# r	k2KF>?
s:# rata	a[BH=;
s:# rate	~/VED"
s:# rd	fK@NLK
s:# reach	CH8W4i
s:# read	FNDOIc
s:# receipt	:KEMaG
s:# rechnung	BIINMf
s:# rechnungsdatum	BJFLKi
s:# registration	bD_LD:
s:# return	XEP@@X
s:# rise	<GCKGi
s:# road	8JcK=I
s:# row	SJ/LFh
s:# runs	?KLMHZ
s:# s	T=DI8[
s:# sale	IJCKKd
s:# sat	;FCIKc
s:# scade	6fQKC6
s:# scadenza	U9T=BK
s:# schedul	S1DMJX
s:# se	V[J[/E
s:# semestre	8@8A[g
s:# sent	AMMNFc
s:# sera	;c@HFN
s:# service	RJGL@_
s:# settl	cJ>K?]
s:# settle	tICJ@/
s:# settlement	aEFMLB
s:# share	bJHNJA
s:# si	UXSVW/
s:# sin	8VWE?P
s:# skonto	fCAHE@
s:# so	WECH9U
s:# special	cD:LaH
s:# st	4JKLFo
s:# start	XAaJ@?
s:# still	VK]HA8
s:# street	OF,@aQ
s:# su	;AOJ4k
s:# t	2EVC>a
s:# take	^M:M?N
s:# taken	Q_;KDL
s:# targa	GMDM?i
s:# tarjeta	32fMHa
s:# tax	3V=MEk
s:# tb	<JJMOh
s:# te	JEEE8a
s:# term	S<^F:H
s:# terme	ML:LKi
s:# termijn	W7GMIN
s:# termine	^F6=h<
s:# the	^W;Q:N
s:# then	CFBMLa
s:# this	_AT90L
s:# through	0CBNKr
s:# to	^67I8^
s:# tot	VJ[A2J
s:# total	Wa5C9?
s:# trimestre	@X=FB^
s:# ttc	7K]?8X
s:# two	QAFMg@
s:# u	?C/aRV
s:# uhr	9H>H6u
s:# uiterlijk	rID@<4
s:# uiterste	O:HJLX
s:# und	:PMJF[
s:# until	HGVH<S
s:# up	>KnJ?:
s:# us	PGDF=]
s:# use	=GSE6]
s:# uur	9_;F8W
s:# v	CMFNFe
s:# valid	8BLF@[
s:# valuta	>IELKf
s:# van	K=2D5m
s:# vanaf	IJ7J;l
s:# vence	h#ADEJ
s:# vencimiento	gUAI=4
s:# versement	S;CJIT
s:# versé	DKJNMa
s:# vervaldatum	SaA@C@
s:# vi	FC<LIi
s:# visa	::;KCp
s:# vom	FNHONa
s:# von	@L=LFg
s:# voor	aA4K:P
s:# vous	9D4T]X
s:# vóór	mID=H5
s:# was	MJ<MD]
s:# way	UG=MJa
s:# we	i@/<IK
s:# we'd	_KF>7R
s:# we'll	6f0EUY
s:# week	NQ-C7]
s:# wenn	@ME_KH
s:# were	GLKOOa
s:# when	g;8H:H
s:# which	d>?I:J
s:# will	9V]IYK
s:# wir	fYCIE7
s:# wird	)^YFDK
s:# with	*@eEU^
s:# withdrawal	w9?JI+
s:# work	DIdMI?
s:# xx	MMHOHa
s:# y	;ThID:
s:# yard	JM;ONf
s:# year	b[MF<B
s:# you	V;CMEV
s:# your	YCGZ&R
s:# zahlbar	s'5E@6
s:# zeitraum	GMGNLd
s:# ziehen	XaILL2
s:# zu	UGZ@@H
s:# {x}	@RVNSQ
s:# ¤	T=JJ?[
s:# º	1G>K=t
s:# à	L.M8VT
s:# è	b:7KDS
s:# échéance	H-LIF_
s:# überweisung	QGDD;a
s:% #	PXTF?I
s:% .	<DcCAE
s:% for	PKFK<Z
s:% new	@F^LLG
s:% on	QJdJDA
s:% the	^KaN=@
s:% until	?MXMJQ
s:% with	aNLNID
s:% {x}	YF@ID^
s:% ¤	dMJNN<
s:% ⏎	T6LG3a
s:. !	>FYEm-
s:. #	NKUC?Y
s:. .	=TfL"K
s:. :	YAR=GQ
s:. a	7U[aW7
s:. abonnement	FD@DIe
s:. account	lJ7D<H
s:. agreement	IMfLL;
s:. all	YK?L=T
s:. am	'T-;^T
s:. amount	a>GLHD
s:. and	LBcGN=
s:. ante	aI2[U3
s:. are	QBS?'Z
s:. as	HM;N_J
s:. at	PH6FaW
s:. auf	DL1VCi
s:. avoid	4L>_=l
s:. away	ELBMEf
s:. b	GJ3IXU
s:. be	W_-F]7
s:. before	cC/MQF
s:. begin	7HXJ5a
s:. betrag	aaLLM7
s:. bill	FF@LHa
s:. bitte	;F/3{'
s:. bitten	^IEGW=
s:. blijft	@VdHC<
s:. book	?JMAOY
s:. born	LMANNc
s:. bring	NL:KXZ
s:. buchen	1fEIJF
s:. by	X8a4LD
s:. c	PH<=T^
s:. call	[L:E9V
s:. can't	<IfIW3
s:. charg	?G?KLi
s:. charge	RY:G@R
s:. check	0C:KKh
s:. clos	3G+H3}
s:. collect	aY=Ka2
s:. come	TEWK6V
s:. concierto	KJGKaA
s:. could	VJCKY?
s:. cover	?KcKHE
s:. cuota	>ZCMJS
s:. current	HMsMH.
s:. da	<C]D4Z
s:. dal	IHBJAi
s:. das	::d::N
s:. date	_=OP"O
s:. dated	>IJNBl
s:. day	e_KH@/
s:. de	[*O-^J
s:. del	1DaB3Y
s:. dem	EC7EDq
s:. den	P>V@O[
s:. deposit	RICKfB
s:. der	HP7;Me
s:. detail	IMLOIa
s:. di	>V=C7c
s:. die	>IR6?h
s:. do	hH+K9S
s:. dob	KJFMHd
s:. don't	O@HJBZ
s:. due	W7:I"c
s:. e	UL5C=h
s:. eerste	RaO?N@
s:. el	Z%QId=
s:. en	k?O4'I
s:. ends	>Eg=>>
s:. entro	KL:aX>
s:. erste	PW3GD[
s:. est	?VI@>^
s:. este	ZJD@^;
s:. exam	ZICK2Z
s:. expect	RM=J>Y
s:. f	FMCMe?
s:. fait	IJ?K>h
s:. fall	HIa^=D
s:. fecha	dB@E=J
s:. fee	bKFMHD
s:. fees	>G7F:r
s:. fibre	GKGNKd
s:. final	;G@NFj
s:. first	@UEGTW
s:. for	G>?X>c
s:. free	@DUN;^
s:. from	Z?7J<S
s:. geboren	FHIMLb
s:. geld	L>?<Dc
s:. get	?KFF_T
s:. good	<M:KGi
s:. got	^NSMC?
s:. h	FMDLGf
s:. haben	/FHa2b
s:. had	?F=HEm
s:. half	LKGN?j
s:. hand	DKGJIe
s:. has	7JXHdC
s:. hasta	PL=e=I
s:. have	=8Qb_D
s:. hebben	HBHKFc
s:. het	S5CVDa
s:. hold	^M=KXG
s:. huur	YZ]IH3
s:. i	a>3D2W
s:. if	^C:LTG
s:. ihr	;CmG7;
s:. ihre	3MVKLW
s:. il	f1THHE
s:. importo	eGKOO<
s:. in	Q_WTT6
s:. instalment	A9EJHi
s:. insurer	7IeNKD
s:. is	aVJ?/R
s:. ist	_6P3WG
s:. it	X>V?Z9
s:. je	@8@:eQ
s:. join	BLaH=Y
s:. kan	KKUW>?
s:. kantoor	MMDMJa
s:. keep	[BfG37
s:. kunt	MJS:MX
s:. können	FLC>S[
s:. kündigung	GJJW:W
s:. l'assemblea	HJHKf:
s:. la	+Ff>MS
s:. landlord	YH;L<Y
s:. las	DG<IIc
s:. last	b>Z?L=
s:. le	a/CGSJ
s:. les	c@::.a
s:. let	JMTA_;
s:. like	[M?GTE
s:. link	DK>J^O
s:. los	UT>F6]
s:. mail	IJ;HAk
s:. make	TBO@.V
s:. maturity	3IhLE@
s:. may	ICP?6d
s:. me	[FY9T<
s:. meet	5EHJIa
s:. mme	=GENMg
s:. money	kLEJ<8
s:. mot	LNhOM8
s:. must	UEjPA3
s:. my	cNVJD;
s:. müssen	;a3:[N
s:. need	[C%]CL
s:. new	(Y^J5V
s:. next	TIO@*a
s:. nicht	HI4X]A
s:. non	MI5WSS
s:. nos	@F8A:n
s:. not	]H)C_F
s:. notice	8KDQ?h
s:. nuevo	EH<KGi
s:. nuovo	aJ<I?H
s:. of	ka<D=?
s:. off	gG@I;?
s:. offer	KMEKAa
s:. office	6J;H3v
s:. old	GJ4LKl
s:. on	4[O[IJ
s:. one	f=mD.,
s:. ons	GF7>a]
s:. op	S7&ai8
s:. open	9D3JcI
s:. or	UM_G:7
s:. order	5a@J;M
s:. other	hMGMB9
s:. out	F>6KaZ
s:. owe	cNGM@?
s:. pas	FMFLFa
s:. payment	d=@AAD
s:. per	]BaB9B
s:. period	aE=JIN
s:. peux	cLCEAC
s:. policy	GIbKGC
s:. por	IC4>Va
s:. pouvez	9JWZS0
s:. precio	:G;@Cm
s:. present	>BiIDB
s:. prezzo	HL6JHk
s:. prochain	AeFM^3
s:. prossima	GZBL7^
s:. próxima	T[<CW@
s:. que	aX76b7
s:. r	<FVIB]
s:. rate	:DSKIb
s:. read	LMJOj7
s:. receiv	1KHNKn
s:. rechnung	DMNOFe
s:. recht	GIXH:a
s:. renew	YBC_G?
s:. runs	ZHbF@:
s:. scadenza	Y1UIGQ
s:. scala	GK=L=j
s:. schrijven	V[FIJ8
s:. se	>[N?<T
s:. send	IF<GYU
s:. service	5GRJ=^
s:. shall	@W@J=_
s:. share	T=ALCR
s:. should	/H@IKm
s:. si	1@HVg>
s:. sie	VP#PMU
s:. sign	=H7H6u
s:. sind	S]?C9M
s:. start	UH7KYL
s:. still	YHK]7N
s:. stop	TA^Ma7
s:. studio	GKFLHe
s:. su	U8i?3L
s:. suo	BLeC^0
s:. swap	YH?JUH
s:. take	aX5E[8
s:. tax	?NAN_Q
s:. tell	GNJ8kB
s:. term	JGKH=]
s:. termine	Y@8ZAR
s:. that	UeOA9G
s:. the	jIBVAE
s:. them	LNdJ<=
s:. this	YXU;:O
s:. time	SBV@aB
s:. tip	NLFOGc
s:. to	E<JFZQ
s:. toward	/F?NWa
s:. transfer	aNIJAE
s:. tu	FPiEA6
s:. u	NX5Ra5
s:. unles	jLCEF<
s:. up	iJ>D5Q
s:. us	[EMBb.
s:. uw	NEU@1]
s:. valid	DJ4I_^
s:. van	XF4D4_
s:. vanaf	MI>MEf
s:. volgende	AVEI<a
s:. vom	LMCNFe
s:. votre	:MZB]F
s:. vous	PAV9]H
s:. was	<I]KBQ
s:. we	WX?NVE
s:. we'll	Ge9JVE
s:. we're	0GAL=t
s:. when	bJ>KAH
s:. who	SMaLE@
s:. wij	bIRO4B
s:. will	Z?V?II
s:. wir	LPXM7R
s:. wit	VEaLMD
s:. würden	EHLKLa
s:. y	>@VB<Y
s:. year	:FLH:_
s:. you	dB9Oa=
s:. you'd	DMGaM>
s:. you're	mH9C9H
s:. you've	DNa@a:
s:. your	P?LIIV
s:. zahlen	7D]KDc
s:. zijn	JMEGBe
s:. zum	6I27^a
s:. {x}	>R[;ON
s:. ¤	IJ=5Ae
s:. à	H8Si=>
s:. último	5XT[9E
s:. überweisen	Z4CD9V
s:. übrigen	BH?HZT
s:. ⏎	:MjF/Q
s:: #	OVTD;T
s:: %	LCOG?X
s:: .	.=l>5Z
s:: :	4K3J8z
s:: ab	KJEOFc
s:: al	@HQBDa
s:: am	KEdHKB
s:: and	1HbERG
s:: b	@JGLDb
s:: bill	?L=LLm
s:: bis	BAaAVB
s:: clos	EOaOL@
s:: d	CKgKA;
s:: date	SABG2^
s:: days	VBUG=J
s:: de	L?*D"~
s:: del	1@AY^P
s:: der	@I@JaH
s:: di	ADHIc@
s:: du	FLLM;^
s:: días	<IaJ;M
s:: e	_G/D+h
s:: el	_3JXIH
s:: en	IA3E+u
s:: eur	lTBG:7
s:: euro	U7aB<A
s:: f	ENHOHg
s:: first	k?CLH>
s:: for	=LBNX^
s:: h	GLcNCA
s:: hrs	<GWI[I
s:: il	^B4=5V
s:: in	DQ,^RZ
s:: is	UF>F:_
s:: j	HM>NFi
s:: la	9<>EMf
s:: le	XOE?j4
s:: m	ZG3da4
s:: month	ZDCF9Z
s:: n	BI=N?k
s:: of	L=Q<i7
s:: office	=MGK?e
s:: on	R8YAXB
s:: op	BT1FRa
s:: p	<@Za3A
s:: pay	fJAMB?
s:: payment	N<FJJZ
s:: pays	^@IICF
s:: plus	dLaC86
s:: pm	6D[EON
s:: premium	<K=MKh
s:: president	DNFNJe
s:: prima	aWGL7M
s:: rent	<LJNBk
s:: su	CGZI:T
s:: t	?HND=Y
s:: tax	_L9L<O
s:: the	aI<JOO
s:: uhr	HL9L3q
s:: visit	;HXM;]
s:: y	=FZI8a
s:: year	IBlG><
s:: you	BF>I7h
s:: your	IHcEXB
s:: {x}	oOZTB1
s:: ¤	]aKE<B
s:: à	DI?GW^
s:: ⏎	T8ZDJI
s:; #	LICN@]
s:; a	PM?GWT
s:; by	]LIN[=
s:; is	Sa5JZF
s:; la	OOXE?P
s:; le	:JQ?[O
s:? bitte	9M8ZQD
s:? by	[HSSM2
s:? dan	>J>W[?
s:? de	7D5QOf
s:? het	8EHXV@
s:? it	3HQ8YU
s:? moet	ANCV0a
s:? ons	=I66gJ
s:? sie	=IMSZ:
s:? the	@K:aX9
s:? us	:K>XY<
s:a !	[_FGS?
s:a #	OQ"L2i
s:a :	(?AN_Z
s:a a	?J;F:m
s:a abc	@GaLGI
s:a agreement	ML5LMm
s:a ahead	KD@K]B
s:a and	V@TRAK
s:a ante	bC;BUH
s:a at	aJ9I-a
s:a before	aH1]3a
s:a by	_BPXW&
s:a dal	FHaBCF
s:a date	>LJIA_
s:a del	W>T?4T
s:a di	9@A?7j
s:a el	I<4?2k
s:a en	f8JG];
s:a entre	_GDM@K
s:a entro	kFSN;6
s:a fee	iHJC[8
s:a for	'GM<a[
s:a from	AHPL4g
s:a in	E=<]R[
s:a le	AV5GbE
s:a línea	@B>WCb
s:a of	;=V>rD
s:a off	^M@CZO
s:a on	4AX>G]
s:a one	WGVS5K
s:a or	NKZZI@
s:a payment	aLOOO>
s:a period	]JTc6(
s:a tardar	a<0]BJ
s:a tarjeta	Bf;JH>
s:a term	?Mo?E3
s:a until	5MSC=^
s:a up	=GJKZ[
s:a will	aS<E5O
s:a with	TJ;HaK
s:a year	:@oF;2
s:a {x}	a=iF;4
s:a ¤	5bKL=W
s:a ⏎	+JJJGl
s:aan .	0FC@^f
s:ab {x}	6aFEe0
s:ab ¤	AH?HGf
s:ab ⏎	>JV?-a
s:abbiamo la	FJ6EIk
s:abc {x}	:EkJE9
s:abgabeart betrag	@I@MFl
s:abgebucht ⏎	2bAEb;
s:abo zum	JMg=I=
s:abonnement renouvelle	DKZXE@
s:abono cuenta	ABCMIg
s:abono ⏎	CJEMLa
s:about .	AKBCaN
s:abrechnungszeitraum bis	FLBKKb
s:abschlag ¤	B:AMLd
s:abschläge #	cODLG;
s:academic #	[E=JKJ
s:account #	UN1J;b
s:account :	rC9HW:
s:account account	=LINEi
s:account as	5IJOMj
s:account date	bKHNG@
s:account on	Y^GNK;
s:account or	[;A[BS
s:account the	jQ0H=>
s:account to	ZM;GZF
s:account {x}	[/2DPa
s:account ¤	?<HJGg
s:account ⏎	QcL@+G
s:ach ¤	8KOOPh
s:achebe ⏎	JMKO>g
s:activity to	>MALHb
s:add to	bIDM@E
s:addebito carta	<e>VBG
s:addebito ⏎	7TRA?U
s:added your	ZH>K?O
s:addres #	ZIJL>Q
s:addres ⏎	CKAMEd
s:adeyemi {x}	KMFNKa
s:advice ⏎	8KLOMi
s:after :	@M>NaP
s:after year	=K>LAg
s:again {x}	:LEM2u
s:again ⏎	=J<L]T
s:agenda ⏎	LKGLaC
s:agm {x}	;LAKZT
s:agre the	3CENLo
s:agreement #	<E3B?t
s:agreement :	HN8MFj
s:agreement agreement	EMDMIe
s:agreement made	FL=LIg
s:agreement on	>LZLMN
s:agreement sign	NI@NM[
s:agreement the	HNdLK>
s:agreement this	KNBNMb
s:agreement to	MNeNL;
s:agreement {x}	S=3H]J
s:agreement ⏎	VJ5H_H
s:ahead the	OK[L:M
s:al :	XE5H@a
s:al del	@=eBY:
s:al el	TZ<CFK
s:al jaar	KKDJAg
s:al tardi	RA>_AI
s:al ⏎	GAPJ&e
s:all .	aE.>M[
s:all by	[K5I6R
s:all ⏎	8K:MBo
s:alla entro	SHSHX8
s:alle #	<LcH9O
s:alle monate	CE3H>m
s:alle ⏎	EJ<H]M
s:already ⏎	?MdD>G
s:also zum	_IaTB5
s:alumno hugo	<HKOLg
s:am #	Q6MBDZ
s:am .	+=J5X_
s:am und	a?ATMG
s:am {x}	LW@AGT
s:am ⏎	P2m<E7
s:amount #	UAMC5U
s:amount :	?T>I*f
s:amount be	2_BGBa
s:amount by	bEEJ?E
s:amount on	=7HMEi
s:amount pay	qBJOL0
s:amount ¤	WBUU4I
s:amount ⏎	h<EIC=
s:an .	Y@EG;V
s:an by	aIXBO:
s:an on	6IRFQV
s:an ¤	aM>YH5
s:an ⏎	9CDGSe
s:ancora al	=I[?a?
s:and #	^_MFP<
s:and .	8?U=O^
s:and :	Mc?F/R
s:and a	>GQI<_
s:and again	BLHNAi
s:and agreement	=M?NKh
s:and are	YLaI6E
s:and at	IK^H[?
s:and back	DM;HfK
s:and bathroom	dKOON<
s:and be	<TBE9l
s:and before	AIIF5e
s:and by	[FgI40
s:and can	JKaG7F
s:and due	iDTL7=
s:and for	:M>]De
s:and have	TN;JAX
s:and in	>K]Ga;
s:and into	aMCMME
s:and is	]JYM@<
s:and it	JD(<w5
s:and last	^WfL>1
s:and later	hLY?=1
s:and must	bM?LM=
s:and new	AK:NGk
s:and on	JHkBg/
s:and runs	INaMIB
s:and the	L=DU5m
s:and to	GEgD:K
s:and until	PKxH3%
s:and up	ZI.F<b
s:and work	CKCKFe
s:and you	9]N[5U
s:and your	6@Aa?j
s:and ¤	8_NSA^
s:and ⏎	W8<CcK
s:anno corso	KNeML=
s:annual :	aC=JRJ
s:annual meet	6G>J]O
s:annual statement	IK8LEd
s:annual ¤	UaTOA5
s:annual ⏎	FIGKDb
s:annuelle #	;cIIKK
s:annuo #	Df8LMB
s:another .	>?X[=O
s:another by	jGJKK7
s:another on	[E?LIQ
s:ante que	dI<^D8
s:ante {x}	I8a;a;
s:anual ¤	7PhV@5
s:any .	LNWMa@
s:any after	1GcH:R
s:any by	RK4:g7
s:any in	UL;DQR
s:any until	RNaVA?
s:any up	bL0QHR
s:any with	ZI@LY@
s:appel fond	HMHOMa
s:appointment on	KMFEh9
s:approv #	4GALEn
s:approv ⏎	V87JYR
s:apt ⏎	DM?NGg
s:are #	]FAF:R
s:are .	l>f;*5
s:are be	;L@GWe
s:are by	ELXI=Y
s:are days	dLENAB
s:are for	bD/HJK
s:are from	UI6JaL
s:are in	YZ6I@R
s:are on	O=dYPA
s:are the	7IUIVZ
s:are to	LCVJ<W
s:are until	[G1;"d
s:are up	TMTIZ?
s:are with	9K;I;o
s:are your	PLaLV8
s:arrear #	cBHMI@
s:arriv {x}	6GNI8i
s:arrival ⏎	IG>9aQ
s:arrive échéance	;C]>9P
s:arrivée du	KMHOLa
s:art #	2RD[YH
s:as .	9a=GWR
s:as :	pC;ME<
s:as as	;^j[;-
s:as asked	_>>ICV
s:as {x}	MM@NGe
s:ask a	GK<FaK
s:ask the	]IEI4S
s:ask to	RLZHZ1
s:asked by	DNHL?a
s:asked to	7JaFG^
s:asking to	AN?DAf
s:assessment #	aNDONC
s:assessment {x}	aJDNFJ
s:at #	R=N[%T
s:at %	cHSKDB
s:at .	I@64Sa
s:at :	YF^>O<
s:at addres	EKbELD
s:at agm	>NJNKh
s:at am	aJPK0N
s:at charge	=KEHXX
s:at corn	ANJOGe
s:at counter	]MPIS@
s:at crown	HNCOaC
s:at desk	EDHO1k
s:at end	ZJSR4O
s:at first	ZJDN<N
s:at home	MM?MBh
s:at lane	TN=KO[
s:at latest	aH>ISF
s:at of	LL]I^7
s:at office	=K]?XF
s:at on	@AOD"f
s:at price	OJ8HB_
s:at request	>G?MIl
s:at street	?L:MZP
s:at time	6N?J<l
s:at ¤	fHEMD<
s:at ⏎	eDKK1G
s:attiva {x}	?>RCCY
s:au #	KH?eT4
s:au .	0OU@^E
s:au :	UC<F^F
s:au de	=dSGGD
s:au du	<E]GCL
s:au jusqu'au	>H:E=l
s:au le	SK^CV<
s:au tard	V?FRMO
s:au ⏎	-[4M,m
s:auf #	=XUFaB
s:auf konto	g:6BAK
s:auf ¤	fCDVM9
s:auf ⏎	@L>HDf
s:aura le	CcDJX=
s:aus ⏎	@EAA]]
s:ausgestellt :	HN:N>k
s:auszug den	LLDJJa
s:auto #	FCHMNc
s:auto ⏎	>B[>>R
s:automatically your	:=;LLm
s:automatically ⏎	YWIaB>
s:autopay for	<UVLIV
s:aux handicapé	F@aB=D
s:aux ⏎	JMKN>d
s:avant {x}	JCLG6b
s:avant ⏎	Y<]H:F
s:año termina	ESV>CP
s:años ⏎	@@IG[M
s:b #	b>ZF2D
s:b .	CF@JdE
s:b {x}	BKMMAa
s:b ¤	4>nJ?D
s:b ⏎	QCLH4W
s:baby due	7HAMMb
s:back on	:]aFDG
s:back the	/EXBdG
s:back you	NGaB<K
s:back your	;<OCMg
s:back {x}	9HLKSa
s:back ⏎	ME9J9j
s:bakker vervaldatum	<LMOMf
s:balance #	I0TFO^
s:balance your	aIDM@J
s:balance ¤	V7VI9O
s:balance ⏎	AE.JAu
s:band ⏎	JNBNOc
s:bank .	YaXHZ4
s:bank be	T<5F^F
s:bank by	A>=DX^
s:bank on	IT>JAU
s:bank or	iD=J>C
s:bank the	6ZWNHP
s:bank your	aE>HBU
s:bank ⏎	4G[G=T
s:bar am	>FALIf
s:basta telefonata	B=ZWB@
s:bathroom #	dKOON<
s:bay ⏎	INFOFe
s:be #	DdLJAC
s:be .	IDCG2h
s:be :	S>6LBa
s:be after	JE]I9N
s:be and	8HoE2:
s:be as	gMRNE8
s:be at	bCUF(D
s:be automatically	@@6LIo
s:be back	UL7GaD
s:be by	J1U=VW
s:be for	L3HZWJ
s:be from	mLEDT;
s:be in	_.<=i:
s:be no	iKF=CC
s:be of	5GVINY
s:be on	RTFE3X
s:be online	RJIL<d
s:be our	hJ=V8?
s:be out	3^3LCg
s:be over	TI;M]M
s:be the	LD8:]T
s:be through	dD7JFC
s:be to	NaD6WG
s:be until	_EU7X9
s:be up	aHVFQ@
s:be us	QG6^-V
s:be with	E@NVVQ
s:be within	cN?MY7
s:be you	1IOGEj
s:be your	/@LE3s
s:be ¤	B]@J^C
s:be ⏎	3YWLIf
s:bedrag #	@^8EDV
s:bedrag uiterlijk	BIKJKa
s:bedrag vóór	CHGGGc
s:bedrag ¤	SHbLK=
s:been .	99a;-U
s:been at	_MSH>B
s:been by	NFFa5V
s:been for	LDfGQE
s:been on	cHILAF
s:been since	AHaIAH
s:been to	8F?GWc
s:before .	H5<A?j
s:before and	ALXM[@
s:before close	OL?^S>
s:before ends	COcAFG
s:before on	RD>ZPN
s:before whether	FMbKMA
s:before ⏎	ODWI>R
s:begin :	AL5LhD
s:begin ⏎	KLiL=;
s:beginn #	DKcM>?
s:beginn {x}	TD3C9k
s:beginn ⏎	>ChJ=;
s:behandlungen {x}	HKJPOa
s:bei am	a?XK=>
s:bei bis	]D7AQM
s:being .	2KFE[]
s:being on	WIaIEE
s:beitrag #	P9@YH^
s:beitrag den	aKINLB
s:beitrag ¤	GX?UHO
s:beitragsrechnung kraftfahrtversicherung	bCDICE
s:benefit #	6GHMGl
s:berth #	aF9L?Q
s:beste ⏎	7:>BhH
s:betal op	T]:KGD
s:betalen #	eUBFX.
s:betalen {x}	U:EI6Z
s:betalen ⏎	qADL=:
s:betrag #	Y;;H>Q
s:betrag erhalten	G@TML]
s:betrag eur	aUJLK6
s:betrag ihrem	<ZLNMO
s:betrag spätesten	aGFG@D
s:betrag zum	aFFIBI
s:betrag ¤	5jBC?T
s:betrag ⏎	V<HLCO
s:between and	HDDIEe
s:bezahlt {x}	]XLKC=
s:bezahlt ⏎	5=8EdM
s:bien votre	DK=KJh
s:bij .	C>DFcE
s:bill #	d;;IND
s:bill :	LF+I?p
s:bill for	ENCOMd
s:bill is	bLNOLC
s:bill rs	aMGKGC
s:bill the	_Y<LI@
s:bill your	f64IXD
s:bill {x}	a8[G5H
s:bill ¤	aEBIEI
s:bill ⏎	1H5ETq
s:birth {x}	KO<OGi
s:bis #	]BC@5T
s:bis .	(]XDWF
s:bis mit	bKBJDM
s:bis uhr	3G/EcJ
s:bis {x}	S4X<MK
s:bis ⏎	JXNO:T
s:bitte bis	VL@SCY
s:bitte sie	S;4/oD
s:bitte zum	VE7T_<
s:bitte {x}	VF@Z<X
s:blijft tot	EJGICc
s:bloccato al	@R9HCg
s:blood taken	MNHNGa
s:boiler on	Y?FMMN
s:boiler {x}	ALDMaG
s:boleta ⏎	dB8ICJ
s:bolletta .	GMCOMf
s:bond #	:HUMaT
s:bond on	:HaFUH
s:bond ¤	BMKNGc
s:book #	6JYKFa
s:book :	BNCOJg
s:book midnight	GMBNBe
s:book on	KIRD7W
s:book the	^KAL1U
s:book {x}	UC2LSV
s:book ⏎	[E7Id=
s:born {x}	GMAM@k
s:born ⏎	@F4IZV
s:bought {x}	IO@MHd
s:bought ⏎	TEdG;8
s:brandt .	DLMOMa
s:bring account	kNCLE6
s:bring on	<KEMaS
s:brut net	/CLLHq
s:buchen ab	6iHKK;
s:buchen am	WWCHK4
s:buchen betrag	?^OOOF
s:busines ¤	BLMOOa
s:by #	XD9H;Y
s:by .	5BZ=Kd
s:by :	QI;G:[
s:by ;	SLDN4_
s:by am	3IRHf?
s:by and	fE9ET?
s:by bank	IE;G:g
s:by before	QHBL;Z
s:by board	<M@L9l
s:by by	oMGJ@4
s:by debit	&aMG:Y
s:by in	[IJM@N
s:by of	TI1HDX
s:by on	5^F<5r
s:by or	Q>@FHX
s:by please	;GBMU^
s:by pm	UF2Z[;
s:by the	fNIMB;
s:by transfer	;JELDj
s:by until	NLSD<V
s:by year	BNcDGD
s:by your	=IX?WO
s:by {x}	T?CEHW
s:by ¤	x9?J@.
s:by ⏎	X3=?HY
s:c #	cLAF1F
s:c date	IOIOKa
s:c period	KOCNOa
s:c your	JGNNf5
s:c ⏎	DG;L[R
s:ca #	@DRB9b
s:cad :	CIKMNa
s:cada mese	<6KC=g
s:caduff .	MLCMLa
s:call .	AHEJAf
s:call by	2LDOWZ
s:came on	(IBLCy
s:can be	3IS@QT
s:can from	?OENGh
s:can get	_IFI<M
s:can have	SNIHY7
s:can it	mDI8GD
s:can on	4IVDZQ
s:can seen	DMGLBb
s:can the	HIS]*V
s:can used	2G^E6Y
s:can without	<L;_TY
s:can your	aE;L=T
s:can't it	KNF9]U
s:cancele del	FM>bGC
s:canone ¤	Ca7LNN
s:card #	HMXE9U
s:card .	d;aA?:
s:card :	:UeKJ3
s:card be	_YQLJ6
s:card file	Xd;HH1
s:card on	cF6JGR
s:card paid	?LJLDa
s:card the	Q9TH@T
s:card to	LHaL;S
s:card you	G=aFAN
s:card your	;F^KFL
s:card {x}	>RTR3X
s:card ⏎	7J^LC^
s:cargará su	]IBG@K
s:cargo saldo	@CDKKd
s:cargo tarjeta	8UYa@E
s:carol candlelight	CMCG>f
s:carrera k	cKCLKD
s:casa ⏎	LL@KIc
s:cash card	LI>J>a
s:ce dica	>J3Q[H
s:ce ⏎	EL;HBh
s:certificate #	>K^H8K
s:certificate valid	NOcNJB
s:certificate your	FMqMG2
s:certify the	>JVLG[
s:cette avant	cMGJIA
s:chang term	DMAMJe
s:chang the	<K6KaP
s:change #	4IDM8t
s:charg #	Ej<]8/
s:charg .	>JNOOd
s:charg :	.c?K@X
s:charg the	1O>VFh
s:charg your	1ZSH@Q
s:charg {x}	ZD<LIU
s:charg ⏎	c71GXJ
s:charge #	WP;RAO
s:charge .	@F=ICg
s:charge automatically	cDKMLC
s:charge half	DLNNNa
s:charge pay	jMPPP8
s:charge the	eF=J]7
s:charge to	<EVTVE
s:charge {x}	MH>LIc
s:charge ¤	eV7AC?
s:charge ⏎	NHAICa
s:che il	BaaGD=
s:check :	HGaK=C
s:check be	9KCEDk
s:check is	>D1I[]
s:check on	9^:OGV
s:check out	VEUJ=L
s:check room	AHBM:j
s:check the	YMHJ4Y
s:check {x}	bD4H:f
s:check ⏎	2BbKM7
s:cheque .	BNHNLb
s:chf #	I9RH>a
s:chf each	eMOOO=
s:chf ⏎	haC1.4
s:chiusa {x}	=NBNJg
s:chiuso {x}	JLFMId
s:chiusura :	FLFMGb
s:christma lesson	KOJOHa
s:ci entro	2I9WTS
s:ciao !	VMDI@^
s:ciao ⏎	;EbDAH
s:cimitero alle	HM@NDf
s:claim #	7@MJ<b
s:claim the	;KFG@h
s:claim {x}	HCGO@i
s:claim ⏎	7JIN@n
s:clear by	wJAF:.
s:clear {x}	8L@OGm
s:client #	[L?MIL
s:cliente #	JNHONa
s:clos #	PIOK.b
s:clos :	;M2H]R
s:clos book	wJ6L;*
s:clos for	YFBLa9
s:clos on	2FSNJ[
s:clos the	]L>M>N
s:clos to	KOENGb
s:clos {x}	7J1JVv
s:close account	4CTi4I
s:cm ⏎	MO<OKf
s:co ⏎	HNHNKa
s:code #	3D<B0o
s:collect #	Ma?JJ>
s:collect by	=UEKZS
s:collect on	]XKMH<
s:com #	[L9L7R
s:come .	MMCLCe
s:come a	;J[LaB
s:come an	>IRJDV
s:come by	]CFI:R
s:come for	cE@A^<
s:come it	MKRJaA
s:come its	5EeG9H
s:come of	Ta;NIB
s:come on	M1NG0Z
s:come the	LFfA.L
s:come to	WMaL;D
s:come your	Za3E=G
s:come {x}	FG8GU^
s:comme :	CBFNHe
s:comme nous	;<LLIh
s:commenc {x}	DKpNL1
s:commencement ⏎	BKbEDA
s:committee on	WL@M=Q
s:como el	VWA_G;
s:como tarde	N9OZ8K
s:compte #	>B<JFo
s:con #	]B@G>P
s:con .	=O4AV^
s:con :	XIYB:J
s:con días	BEUP7_
s:con el	7LTKG[
s:con es	FEOAh8
s:con il	>]QIIM
s:concepto abono	@CDKKd
s:confirm the	=NLNEc
s:consegna :	LKFMBd
s:contract #	4CTCGS
s:contract date	?I]GIF
s:contract on	JKI=H]
s:contract the	UN>NMb
s:contract to	aNHAZA
s:contract tot	MOmCM2
s:contract your	?NgNL9
s:contract {x}	:KFbDM
s:contract ¤	hE:]F8
s:contrat #	SDFA>c
s:contrat le	DG/HIq
s:contrat n	CL/KLt
s:contrat se	LMaEKE
s:contrato el	UGG?;_
s:contratto #	AKA]?b
s:contratto il	EHBDCf
s:contribution #	_]FMF1
s:contribution ¤	RA=MKW
s:copia cortesia	CMEOKf
s:copy the	BNCMEa
s:copy your	<NQMbB
s:corso {x}	;FdA7H
s:cost #	U;FY7Q
s:cost .	]ADLa?
s:cotisation #	keHKM'
s:cotisation ⏎	ZH7MLe
s:could be	GMDNJa
s:could have	?MIL:f
s:council #	pHCNN6
s:council ⏎	aI?MHL
s:cour le	BFnF;A
s:course on	=M>MEk
s:court ⏎	=HLK<c
s:cover out	BM@EYb
s:cover stop	>MHMNa
s:cover the	hLWFE8
s:cover to	8EbCX@
s:cover until	EN@LMa
s:cover your	9JZKHP
s:cover {x}	=J?]=e
s:credit #	JC;KGg
s:credit your	8EEMFk
s:credit ¤	?D_NKV
s:crouch mrs	LLANMd
s:crown on	INBNaD
s:cs date	BMGNLf
s:cs ⏎	CMFNBh
s:cualquier colaboradora	>KKKGa
s:cuenta #	1g?IIS
s:cuenta desde	JLFILc
s:cuenta la	aZFK@9
s:cuota #	JeMPD?
s:cuota :	NU4IKZ
s:cuota de	I:?[Ib
s:cuota limpieza	N_HGE<
s:cuota ¤	8>XRJb
s:current :	@HWLLV
s:customer .	^M>NKK
s:customer :	GM<LKj
s:cut on	BM=MJg
s:d #	ELOM9a
s:d .	aFOIF=
s:d b	CL+MEw
s:d pringle	LMANNb
s:d ⏎	;DNJ@a
s:d'ici {x}	JKYL=V
s:da #	ZR_@7+
s:da .	V?aIb0
s:da entro	@2Z=eB
s:da il	=_;J;W
s:da per	d8?]W7
s:da ⏎	@H8;Dj
s:dag ⏎	>JTFZG
s:dal al	M;RIaG
s:dal ⏎	35g<1I
s:dan de	>Do@<5
s:dan uw	;GVU-X
s:dan vóór	BM?Ic=
s:dank ihre	SI?Bd?
s:dann bis	8KW[P4
s:dare ⏎	IJJMJa
s:das #	QP/=8Y
s:das .	6]<FYL
s:das am	A[[D<H
s:das an	JHEJKc
s:das bis	UG0h6?
s:das endet	HHpII/
s:das für	<^?H_?
s:das ist	>HRGRX
s:das von	.DEKCu
s:das wird	9A>F@s
s:dat op	VX<Z?D
s:data descrizione	HGJLIe
s:data scadenza	3XbGFB
s:data {x}	L<NH]D
s:data ⏎	?IDM?i
s:date #	B?aH7Q
s:date .	YJ9LJO
s:date :	K?a@%R
s:date amount	2HKMMp
s:date birth	IM@MIo
s:date charg	DDNMNa
s:date commencement	CN3NIq
s:date date	R81E2V
s:date de	bD:aI7
s:date description	BMMNMb
s:date detail	>FGMJh
s:date due	a>?G?D
s:date expiry	6HmHG8
s:date fine	bMFMEB
s:date garage	bIMOH@
s:date inspection	MODOMa
s:date issue	aD5GBY
s:date la	INHOLa
s:date maturity	7LZLFP
s:date on	>JEMEj
s:date opération	DEHKGa
s:date paid	gLCM;A
s:date payment	a46G?I
s:date prélèvement	>dILL>
s:date registration	@M3MLr
s:date service	ELBNLk
s:date the	SJ<aY@
s:date this	<GhBBA
s:date time	?NHN=m
s:date to	:M@NFk
s:date your	4H>H3u
s:date {x}	a>Z?7A
s:date ⏎	aXOEI<
s:dated .	RL<LCc
s:dated amount	2MNONn
s:dated of	INBMLd
s:datum :	VE;D9S
s:datum ⏎	TC]B5I
s:day .	6J4F:t
s:day :	@L3LCq
s:day day	DIJL;i
s:day payment	EHAMAa
s:day the	b?EB)U
s:day us	8JWGIW
s:day {x}	7G;MQa
s:day ⏎	CDJE?d
s:days #	8L[OKW
s:days .	AGZa:K
s:days grace	bKHII8
s:days pay	^KFLa3
s:days the	CKYL5U
s:days your	JM@]ZF
s:days {x}	bG0J9N
s:de #	WC<4aM
s:de %	WL:MKX
s:de .	^4DAUP
s:de a	:>O?>k
s:de avant	OI/SFV
s:de begint	EH=K^J
s:de compte	8m?KH7
s:de comunidad	aUEI>A
s:de con	CHALGg
s:de cuenta	=^CGZG
s:de de	,UMKcP
s:de del	a=OI8J
s:de du	>D2C7y
s:de el	):Z=ZL
s:de en	FJe['E
s:de est	8DXE[J
s:de facture	FLENMb
s:de h	FKFM>f
s:de in	BBAa]>
s:de is	5<GD^S
s:de jusqu'au	4?4[l4
s:de komt	^D8ISG
s:de la	KNC=XU
s:de le	]:IIIO
s:de les	;GaH[?
s:de ley	FH9FBk
s:de met	AC4?^_
s:de mois	?BeR;C
s:de montant	AaNMNC
s:de n	7DNA5f
s:de niet	XG_>=E
s:de op	^I::XJ
s:de part	Y?I_Z6
s:de por	4R8F?d
s:de que	3<K><h
s:de se	8fF?VG
s:de van	FPH7P]
s:de voor	QTG=TO
s:de votre	TL@EWQ
s:de vóór	_@^RR,
s:de wordt	2YR=8V
s:de y	;O-ENf
s:de {x}	T/X=?O
s:de ¤	QT>O(S
s:de à	aA1E;b
s:de émis	INIOLa
s:de ⏎	6=<1Tl
s:deal on	BJaMMC
s:dear and	@C>I[Y
s:dear of	<L[M=[
s:dear the	<M>LFf
s:dear your	6ImLH9
s:dear ⏎	WF8IMa
s:debit #	GdMNK>
s:debit next	:gWa:3
s:debit the	WeCKH3
s:debit we	/]LNKX
s:debit your	@iCKD<
s:debit ⏎	)oYI;7
s:december #	GGKKAc
s:december ⏎	>IaJ@Z
s:decorrenza {x}	:IeKEA
s:decorrenza ⏎	=E[HAT
s:deduct your	VmFNH2
s:dei ⏎	@I@IaP
s:del #	c<JG7N
s:del .	&7U;aO
s:del :	a7ZSHA
s:del al	W@I?KX
s:del ante	aGbBa-
s:del di	VKXM>M
s:del hasta	FOpID/
s:del il	QE[I3J
s:del trimestre	a==G_;
s:del y	[@/AUT
s:del {x}	FFXE@W
s:del è	@LSI?Y
s:del ⏎	ECJ:Q]
s:delivery #	BKHNLa
s:della .	CBU@:^
s:dem am	TQ5H4c
s:den #	UCcEB>
s:den .	LH@D<f
s:den am	:b<Y7Q
s:den bis	IAN[e3
s:den für	[?^FV;
s:den geht	GJ?HEe
s:den ihrer	HM?IMe
s:den vom	aKHNLC
s:den {x}	X@HMKQ
s:den ⏎	^A]LG;
s:dental ⏎	4SYFDa
s:deposit #	d@FIU?
s:deposit :	OJ4G<e
s:deposit the	aM@IAI
s:deposit {x}	<MCKaY
s:deposit ¤	W=<H9U
s:der #	?LB=P_
s:der .	;SV:)[
s:der :	>AXEaE
s:der am	NYB9d<
s:der auf	hEaFD4
s:der bis	ZBF;%e
s:der für	MTK?9W
s:der ist	f@KBKA
s:der kommt	@A:HGc
s:der läuft	DJiA<I
s:der muss	RF?CYJ
s:der nicht	_B@JLI
s:der vom	:ANFaO
s:der von	_VT9AB
s:der wird	/fHMHC
s:der wurde	:GN>5e
s:der {x}	<H>^c?
s:der ⏎	WB8GTZ
s:derrama #	Zc6LF2
s:derrama el	jDJHH7
s:des #	XE1BEY
s:des .	DLYGa:
s:des :	;DUHXL
s:des de	KGCI8g
s:des et	>H>I:k
s:des le	=J?WbD
s:des vallé	HKGNJa
s:des ⏎	0A:AaR
s:description ins	ANNONa
s:descrizione avere	HGJLIe
s:desde #	^LZF8F
s:desde {x}	X9SB0V
s:desde ⏎	@B]<BJ
s:detail credit	CIINKe
s:detail in	CIGM>h
s:detail ⏎	DL@MFi
s:devi #	DMGOJg
s:devuelto recibo	IFINMa
s:deze is	FI9a>a
s:di #	8T%?^a
s:di .	2QIW1h
s:di :	3Ga>=i
s:di al	NA?GTZ
s:di anni	LMfMI<
s:di del	AHZI>N
s:di entro	dC1]>D
s:di euro	b<<F8J
s:di il	AG[J;S
s:di in	QIaL<H
s:di mesi	BEV<=a
s:di n	IN?OMe
s:di è	CI@JaI
s:di ⏎	7>=F5o
s:dicembre #	a?.MLU
s:die #	N34C;m
s:die .	@F^Ba9
s:die :	_<CG9T
s:die am	BE3<aX
s:die beträge	?@IOFf
s:die bis	iG4WG:
s:die den	=_:IDQ
s:die der	<GDM<l
s:die für	VXY<Q:
s:die gilt	<FaB:I
s:die haben	CIEJCb
s:die halbzeit	GLEJaB
s:die ist	RBaBNC
s:die op	9DDJBk
s:die rate	a]HNG9
s:die sind	TK?HF[
s:die termine	GLEJaB
s:die vom	GL=LGi
s:die von	BaY>BP
s:die wird	XI7J>^
s:die ¤	TdBEA>
s:diese bis	XK6@aA
s:direct .	BU=J>_
s:direct of	6QGMLh
s:direct on	4aCHWQ
s:disdetta il	II=YG_
s:disregard reminder	BNMOIa
s:dividend #	=NMOIf
s:do #	r?4G-2
s:do .	HT:GOa
s:do before	XL9?a3
s:do by	ZL<WN<
s:do have	7M>GBl
s:do want	LM]c<>
s:do ⏎	WIBK;a
s:dob ⏎	=BMI7k
s:doc .	ENIOLb
s:document :	BL<I_W
s:doit parvenir	AI:ZMV
s:domain invoice	kENLO9
s:domiciliër op	ZP>FEQ
s:don't card	cDKMLC
s:don't it	9K^V6S
s:don't the	FK4:hU
s:don't to	<E<c3b
s:done due	3E^FCJ
s:door #	9IFH:k
s:door ⏎	?YPLAP
s:dossier #	4KFICo
s:down the	gGLLa4
s:dr .	;JBM9p
s:draw on	9JBMYX
s:drie op	EF^I:M
s:drop your	?HaKEL
s:du #	6D/I>y
s:du .	6WE?Ac
s:du :	.MXY*U
s:du au	ENMH4e
s:du de	RGLZZ?
s:du soit	hKUGA:
s:du {x}	FKBJ6q
s:du ⏎	<2q6U6
s:due #	cG6GKD
s:due .	T81H[M
s:due :	c7CDi(
s:due amount	m=JLH8
s:due be	?H3J7p
s:due flat	bIMOH@
s:due of	.JBJ?u
s:due paid	>MOOOb
s:due renewal	=?Z@AP
s:due the	ZBVFW=
s:due you	9?:J7q
s:due your	9=8KNh
s:due {x}	26BEak
s:due ¤	1i;J2e
s:due ⏎	_6+ERJ
s:dura el	BM]E@L
s:duración el	B9XHCQ
s:durata #	=GpEE3
s:durata il	NMaLJA
s:débit ⏎	GKJM>_
s:délivré {x}	GKiLE8
s:dépense .	KIHNNa
s:día pago	fJKNN:
s:días .	EH;M=j
s:días el	?JVK=X
s:dû #	AEFADe
s:dû ¤	o;;LL3
s:e #	^h+;5<
s:e .	M=FY.[
s:e by	gMBJ[2
s:e il	8:UC[R
s:e {x}	UJ>LAV
s:e ⏎	?<>GUV
s:each .	]@R[;A
s:each by	eMOOO=
s:each these	p?@MK5
s:each ⏎	[V?KCF
s:ee ee	<KAI?j
s:een .	Q9W:TJ
s:een op	CESa?N
s:een van	=DOTEa
s:eerste :	,NAEUh
s:effective :	4HMIDa
s:effective ⏎	FGgB@;
s:ein .	;IXa<U
s:ein am	@aTLLA
s:ein jahr	W>;WEV
s:ein von	];GEJU
s:ein wir	2AK=Ek
s:ein ⏎	BHSJ8c
s:eine von	R<aBET
s:einer von	<IaUD9
s:eingang kündigung	NN?INc
s:eingegangen ⏎	DLKNFa
s:el #	X_;D[?
s:el .	YKBGbA
s:el a	UC8O0j
s:el ante	hE79CG
s:el cierra	9HNG4j
s:el con	;T6@j=
s:el de	=;N16o
s:el del	UI5?L_
s:el el	,iK4QK
s:el en	S9;>^J
s:el es	a?SAa3
s:el hasta	aJ3:?V
s:el no	_G9IRL
s:el para	]E,Y4W
s:el por	PLAJEc
s:el que	bF0?4U
s:el recibo	AdBGBA
s:el se	>PV=1Y
s:el vence	DHmKK5
s:el y	LXP8EQ
s:el {x}	[]MQ1B
s:el ⏎	F6H1Oc
s:emessa scaduta	>LKOOd
s:en #	VDOE@S
s:en .	C?Q:XP
s:en :	JN]=n/
s:en a	MA-43u
s:en ante	1JVa_B
s:en app	ZF7c3H
s:en cuenta	TW;L"S
s:en del	CK<MIk
s:en du	HMFONb
s:en el	5R4DSa
s:en entidad	>KKKGa
s:en fois	cO>E<B
s:en hasta	/DSSQR
s:en junta	=HAIaK
s:en jusqu'au	:Ea54a
s:en le	G<BU4i
s:en o	ODSc6D
s:en op	A?[HVL
s:en pago	SaHMI<
s:en tv	ACcI?D
s:en {x}	:9IZG[
s:en ¤	0Y;XaM
s:en ⏎	R@AC0h
s:end :	>HTFIR
s:end contract	UNSaH5
s:end the	WG8_<X
s:end {x}	8LlRB5
s:end ⏎	aFaD::
s:endet am	YDME9Q
s:ending #	;e=IKF
s:ending on	[Q4LGH
s:ending ⏎	RbWKB7
s:ends #	9LiI<>
s:ends the	Q8WJAR
s:ends {x}	aA6P>U
s:ends ⏎	];ZXA>
s:entidad .	>KKKGa
s:entre #	X>:JRR
s:entre {x}	<:=JVa
s:entro #	aHI]@>
s:entro giorni	NG9H8i
s:entro {x}	aJ,7RS
s:er #	UWaJK>
s:er bis	UK7O=^
s:er fällig	f9HLGB
s:er op	CBbMDB
s:erteilen wir	EHLKLa
s:erteilt bitte	h?IJC;
s:es .	;G[9L[
s:es am	BDY[?@
s:es bis	=FDUSW
s:es hasta	FL]=BP
s:es {x}	UC9C^N
s:escrito el	HJ9S]J
s:est .	@>790r
s:est au	FK9K8p
s:est en	9^ENFa
s:est jusqu'au	::k3KE
s:est le	K?/HU^
s:est pour	QGjC@G
s:esta .	FD=JTX
s:estimada :	X?WEY?
s:estimat ⏎	iEOOL7
s:está para	FKX>EW
s:et #	EZDK]?
s:et d'œuvre	>EmF:5
s:et la	]C>@a;
s:et ⏎	EM@NHg
s:eur .	aXEJB<
s:eur am	C?BLEi
s:eur by	jJCMEB
s:eur due	iLNOE;
s:eur fällig	SZ?NF@
s:eur ⏎	iO8E:;
s:euro .	V@1=6i
s:euro il	:H_NHR
s:euro meno	6X9]XD
s:euro ⏎	e287QQ
s:even of	;IYaT4
s:every .	>L7a<]
s:example :	EBB?8n
s:exces #	BF?KLb
s:exercis to	9G=KaN
s:exigible montant	fKLMN;
s:expir .	aL@@QI
s:expir the	:LhMK>
s:expir ⏎	CE[I<P
s:expiry :	?HaIFH
s:expiry next	UC=JDQ
s:f #	:9UG?e
s:f ⏎	@JSMIX
s:factura #	.A;IFs
s:factura ⏎	ZFFL9W
s:facture #	dE9KFM
s:facture du	GLLOMa
s:facture le	FIJLEd
s:facture {x}	H?<IBi
s:facture échéance	m@6LI;
s:facture ⏎	aI>NLN
s:factuur #	Q99KH^
s:faire virement	cMEHH?
s:faktura datum	(JFHBy
s:faktura ⏎	i?DLG;
s:fall be	gNYMI3
s:fall on	eEVH=:
s:fall the	@M:NIo
s:familie #	=J]KIM
s:familie ⏎	8G5G.u
s:family ⏎	XA?G,X
s:fase {x}	ELENHc
s:fattura #	MA=IGg
s:fattura del	SF:MG]
s:fattura il	9KGKGj
s:fattura scadenza	m:7H=7
s:fatura :	fC4F=A
s:fecha :	VKCL?Z
s:fecha cargo	XJ?H>R
s:fecha compra	;HaJ@L
s:fecha de	T@ZAFJ
s:fecha emisión	^D<LCU
s:fecha nacimiento	IMEMHd
s:fecha vencimiento	RCdK?3
s:fecha ⏎	W@[I>D
s:fee #	DXNF1]
s:fee .	]D<JIP
s:fee be	_F=J[:
s:fee of	iEEMH8
s:fee the	?a<JFP
s:fee you	AEDE@f
s:fee ¤	T?VJEK
s:fee ⏎	W95C9X
s:fees #	YbCIE*
s:fees the	@_9D>O
s:fell on	OM@LK[
s:ferien es	GJ?HEe
s:fermé {x}	MM<NKj
s:festgesetzt ¤	sCJLJ-
s:fibra #	:X]KKD
s:fibre {x}	DMLOJb
s:file #	WY@K8K
s:fill the	ENHLe<
s:fin :	6F2K>q
s:fin validité	IKcLJ8
s:final for	hIAJY4
s:final is	a]ZOF/
s:final on	WA=NEU
s:final ⏎	CIFLEe
s:fine #	MF<HBY
s:fine .	VM8MIb
s:fine paid	gNJON:
s:fine rs	dMDNE>
s:finish friday	bJXHI<
s:finish {x}	_]6MGH
s:fino {x}	GV=PE^
s:first #	a^9LH;
s:first :	i;BH7E
s:first at	QY;L4S
s:first certificate	FL^L=G
s:first due	J=NNJZ
s:first each	_<ENOR
s:first free	GBQG@]
s:first is	HJ?M@d
s:first of	W<XI;N
s:first on	]VHH6L
s:first {x}	YOO?+O
s:first ¤	Z7JMIM
s:fit ¤	dKOON<
s:five .	RGgJA7
s:fix up	hO?M?>
s:fixed ⏎	PMaN^<
s:flat #	EM6MFm
s:flat total	bIMOH@
s:flight #	GKDM;m
s:follow ⏎	qELNK0
s:for #	G3ZYEM
s:for .	O>N<XR
s:for :	[OGX[5
s:for ?	CJ=i7I
s:for and	b@<DQH
s:for book	VI]Kg7
s:for by	CV/8Fe
s:for callum	<J@MFk
s:for days	@HJH7c
s:for file	JNMM>_
s:for first	NJ6JWS
s:for fixed	JMnBF4
s:for flat	XJ_LX8
s:for fridge	DLVJa@
s:for from	EKOM>Y
s:for full	KJ<Kf8
s:for half	dHALA?
s:for house	:IRMHX
s:for in	bLFMd0
s:for is	cAMEU;
s:for late	SNaECA
s:for month	>7_U,X
s:for new	.DOAaR
s:for next	4]@];Y
s:for of	cHML9A
s:for on	_S@=PM
s:for payment	KDPL?]
s:for period	9INIA]
s:for price	@L6KBn
s:for quarter	XJ?JEP
s:for review	KN;Ef3
s:for runs	aHBMBI
s:for school	WLmKD0
s:for season	8Ia]W8
s:for service	BM8MUZ
s:for so	:>>K=q
s:for spring	[DDKd:
s:for tax	8MC?Zj
s:for the	YI/KaK
s:for to	NB.DQ_
s:for two	EHIN<a
s:for up	IFKC7_
s:for us	KKFMCb
s:for week	aK_J7;
s:for who	2K@I;r
s:for winter	@M?MDe
s:for year	<:[]EP
s:for {x}	3C*GSb
s:for ¤	V?;A;W
s:for ⏎	W7.VLX
s:force to	EMjKC8
s:form #	>L7KXn
s:form by	TI@YJJ
s:form the	<MGETT
s:four :	?LCOKf
s:fr #	H]*?[N
s:fr tn	MLcLJ?
s:frai #	2I@IEr
s:frau .	<COH6a
s:frau caduff	MLCMLa
s:frau ⏎	2VU>4Y
s:free charge	@FYFTJ
s:free for	JMLOBb
s:free is	4Y^N?B
s:free of	0XbD@C
s:free on	BITM4W
s:free until	<F^4ZB
s:free with	8>KK;b
s:free ⏎	@K-JVf
s:fri mon	GIIM6m
s:friday .	8JBN@l
s:friday monday	@MGMDj
s:friday ⏎	hJFMKF
s:friend the	8@ZKDN
s:from #	BMc@?L
s:from .	iBH:>H
s:from :	Z8aD4F
s:from account	aP=IF@
s:from am	6K?NGi
s:from and	EJaJ?O
s:from bank	?g<PFD
s:from card	aM2FEH
s:from on	l;)=2C
s:from pm	CK>MP^
s:from so	aCVMDB
s:from through	<KSIBX
s:from to	GAaDVD
s:from until	1HKDWX
s:from {x}	<K=K3s
s:from ⏎	Z=fAD5
s:fue el	S?=F?f
s:full #	NLHL<[
s:full by	J<GM[X
s:full must	nNFIF6
s:full {x}	=JDMaP
s:full ⏎	5GeMDG
s:fund #	aACLCD
s:fällig :	MXU@%K
s:fällig am	A?FM<j
s:fällig {x}	X5@IEY
s:fälligkeit {x}	U>@KCP
s:fälligkeiten ⏎	diALA(
s:für #	GdOWND
s:für :	c:CK>I
s:für bis	LZ=ESR
s:für jahr	h<NDJ=
s:für nächste	JH;IIj
s:g #	>H]KHK
s:gaat op	B[3BB]
s:galette rois	;GCHWV
s:garage ⏎	bIMOH@
s:gas #	@_THJ?
s:gas {x}	HM@MQU
s:gas ⏎	IKGLCf
s:geb {x}	?AIJ<j
s:geboren {x}	KMFN=f
s:geboren ⏎	JK<OLj
s:gebühr ¤	^;IVFM
s:geen .	;J]@>[
s:geen op	Z@<E4]
s:geht am	GJ?HEe
s:gekündigt .	ADZF<Q
s:geld bis	uI9;A+
s:geldig en	JNAJJb
s:geldig m	HKK?HX
s:geldig {x}	LKlIH9
s:gemeente ⏎	AIPL=^
s:general on	DMINGa
s:general ⏎	HKLM<f
s:gesamt ¤	dSIKK3
s:gesamtbetrag ¤	CEEMMa
s:gesloten {x}	LNBMDf
s:get #	KA<G@b
s:get by	VJ8H4]
s:get free	JN:NBi
s:get to	^K?ALH
s:gets on	cO;C5?
s:gewesene ist	DMMOHa
s:gezin omschrijv	<LMOMf
s:gift ¤	;VRNMU
s:gilt bis	DGjDA;
s:giorni ⏎	IKCMCc
s:give ¤	OL=GEa
s:given {x}	^M>LEQ
s:già .	j>;HL7
s:go on	V6NG0U
s:go the	hB8J:E
s:go to	6G:?Up
s:go your	B]AJ=Y
s:godelieve ⏎	EK?MCj
s:goed te	HJCBCf
s:goes #	AKDOMd
s:goes by	FR?MDY
s:goes of	GeGMM9
s:goes on	QaQ>7E
s:goes the	VD:FDb
s:goes to	B<MD8h
s:goes your	:<;LJk
s:good #	>N6NIk
s:good .	9KGH:g
s:good are	XN@L:a
s:good to	>C[IDM
s:good {x}	GH]J2P
s:graag voor	ZIILZ;
s:grant the	JMoNK1
s:grant to	2MjG:N
s:grant you	@NcJG@
s:green ⏎	LCbH0L
s:grundsteuer summe	cCJJJ<
s:gst #	<JEONg
s:guarantee your	CKkMK7
s:guten frau	FK>KDh
s:guthaben #	4JGKLm
s:guthaben ¤	3?BJJn
s:gültig {x}	GIjNB:
s:h #	WIcHU9
s:h del	=O>K<h
s:h h	BMDMEj
s:h le	FMGNKa
s:h {x}	_K[M=A
s:h à	YKCN:Z
s:h ⏎	2GB<]W
s:ha fino	eDYIF;
s:haben am	8BWC@a
s:haben dir	EMHNKa
s:haben sie	QF>@8_
s:had #	WD[I@H
s:haftpflichtversicherung der	1MMONp
s:halbzeit die	GLEJaB
s:half #	XWBHa8
s:half .	RL5I_S
s:half charge	@DINMi
s:half from	QI<MI[
s:half on	3HYI?_
s:half the	_G>H2Q
s:half to	aGUIB@
s:half until	@M=LFh
s:half {x}	HUOK7_
s:half ¤	iNLNJ;
s:half ⏎	[J=FCS
s:hall {x}	^NFO>U
s:hall ⏎	QJHKaC
s:hallo ⏎	ODR@CV
s:hand on	WL?M=V
s:hand to	aL<IIL
s:hanno fino	/L;GFm
s:harbour #	@NbAKG
s:has .	NIRGa@
s:has be	mD@ab"
s:has been	mLAKD6
s:has extend	GMeIH>
s:has reach	IKDF2a
s:has receiv	cLD]7?
s:has renew	GKBJKa
s:has to	BG8J=i
s:has us	OH<G=^
s:hasta #	a?mJA1
s:hasta {x}	M5J>XU
s:hasta ⏎	<@WBPJ
s:hausratversicherung beginn	HMaK7Q
s:have #	^A05,Z
s:have be	OLiXN)
s:have by	LF>QYS
s:have check	kMCI3A
s:have cheque	gNJK8C
s:have direct	nFLJF5
s:have in	OK=UF]
s:have money	QM=?:[
s:have out	XEbF5?
s:have pay	SM;HBV
s:have receiv	=NMNJd
s:have the	Z9k>3<
s:have this	OMAMJa
s:have to	nLYK;3
s:have you	;MBMCj
s:have your	;GDA@k
s:have ¤	WL;I_C
s:haven't by	PJSP_3
s:health ⏎	HIILHa
s:hear for	GNGLEc
s:hear you	*CR_[H
s:hebben op	=DELFi
s:heer ⏎	7AWF>Y
s:hello !	IOKOb@
s:hello your	FLCLNa
s:hello ⏎	3DRHo;
s:hemo su	BC:KIi
s:her on	OH/I5i
s:here the	1K]K>i
s:here {x}	UNbNW9
s:hereby that	ALHNMa
s:hereby to	@O[J:U
s:herr ⏎	;Ea>:T
s:het af	;gOKG;
s:het bedrag	NS<C<]
s:het is	=CRG>a
s:het loopt	DEkXC3
s:het op	fC'R(W
s:het uiterlijk	PF[I7Q
s:het van	LMa6KL
s:het vóór	XK5KW;
s:het weten	DKU[L;
s:het zelf	aIGLZ7
s:hi ⏎	9?]CWG
s:hire #	WF<MDV
s:hire ¤	~CJLG"
s:his on	IG7IUa
s:ho #	GNbMJ@
s:hogar #	GBCMNc
s:hola !	D@XK<S
s:hola :	7EBIV^
s:hold date	hNKON9
s:hold the	?L]L<P
s:hold until	RE*D_Y
s:holiday :	C?OLDa
s:home is	?MGM<b
s:home on	9LF<a_
s:home your	>I;H]a
s:home ⏎	BICGaJ
s:house ⏎	WI=HRO
s:i .	YZaE<4
s:i it	YKFK<T
s:i that	MLbK?>
s:i the	SM@GBb
s:i to	>NINId
s:i you	/LXL>c
s:i your	PJ@I:e
s:i ¤	9>iFBF
s:i ⏎	1D^DNL
s:i'd it	pN>K;6
s:i'll the	@NENDf
s:i'll you	YMRK>L
s:ich um	hKIFN4
s:id #	4KJM=j
s:id de	@F>N@d
s:if #	[B8@>U
s:if after	]G?JGG
s:if book	8MBH7p
s:if by	WD>Cf=
s:if can't	@OC<l9
s:if could	uM>E3+
s:if do	FJ8iJE
s:if don't	;GObY6
s:if has	<MaK?a
s:if have	PIW<LQ
s:if isn't	HHa>YE
s:if like	WERO[;
s:if money	hOEFD;
s:if order	?M8F9n
s:if rather	XNGb>A
s:if sign	GOKI>d
s:if want	ALac:?
s:if ¤	pMLLE0
s:ihn am	8cHLKB
s:ihr #	e;UF<E
s:ihr :	9E<HSa
s:ihr bis	]MNON;
s:ihr endet	=CP@^K
s:ihr ist	>]eGa)
s:ihr vom	IM6LHm
s:ihr ⏎	BC8AYP
s:ihre #	PMeNM<
s:ihre .	@H7=lJ
s:ihre bis	]FM9_@
s:ihre endet	FJTZX4
s:ihre für	k3:SD5
s:ihre ist	9BaHVD
s:ihre vom	9DDA=m
s:ihrem ab	?^OOOF
s:ihrem ein	=hBHI:
s:ihren bis	>M7^]:
s:ihrer wird	1MMONp
s:il .	"M5<]^
s:il abbonamento	D<U>:W
s:il chiude	HM@NDf
s:il con	ZFZE:H
s:il del	6FXBZM
s:il di	O44@bU
s:il e	HCFI>f
s:il entro	N>5WZH
s:il il	=YKON[
s:il in	SARA<U
s:il la	[D=FOS
s:il medico	GIMI>a
s:il numero	GD@K=j
s:il per	^>IWTB
s:il posto	HL_L_:
s:il può	EJOV9]
s:il resta	GK:FBk
s:il scade	CBtF</
s:il si	:La@9_
s:il va	fKA>a-
s:il à	LHeIZ5
s:il è	3Ca:NL
s:il ⏎	CEX:c@
s:im #	0F4BWa
s:im .	A7<TRa
s:im bis	PE=E?Z
s:im ⏎	TB3V5Y
s:imola ⏎	MLeLK<
s:importe #	FCR@;_
s:importe límite	FEaLII
s:importe ¤	Ia3FDN
s:importo #	OY+<6Q
s:importo pagare	gFLON9
s:importo ¤	EZ7E>Z
s:in !	DBT?ZJ
s:in #	4<P>Q]
s:in .	N)XTWC
s:in :	kLEBJ<
s:in a	_LDa6C
s:in account	Q@;KOW
s:in and	HGjTS5
s:in app	=GWcE>
s:in area	KLGN>g
s:in bank	1;;H4x
s:in bite	o=KNM3
s:in book	TMBMc?
s:in by	pCBUE;
s:in charge	DLNNNa
s:in dal	@;YD7W
s:in delen	S3INMU
s:in draw	=KGLJg
s:in entro	CTBZ]:
s:in fino	;KSO;Q
s:in from	=KCNDq
s:in gelijke	G]GI?O
s:in go	jE>L@9
s:in hall	EMUM5d
s:in hand	aKDWa2
s:in house	YN[Da6
s:in il	Mh">/a
s:in installment	aEHMNF
s:in instalment	@KOOPa
s:in is	AG]G?L
s:in keer	dBELC@
s:in lump	]:EKIQ
s:in name	ALfLZ8
s:in of	OITJ8a
s:in office	NH7QSV
s:in on	AP1DNd
s:in part	ZP9LEL
s:in parti	Q?DMEW
s:in payment	hCNOO:
s:in post	7JBKWb
s:in road	BL3KXa
s:in shop	_JU@BD
s:in since	LNANLc
s:in street	DM;NAo
s:in teilen	]D>FBL
s:in termijnen	<bGIZ;
s:in the	oI0I4P
s:in to	:KOJOV
s:in until	0FT>DX
s:in up	=MRI?V
s:in von	Z?@KDR
s:in we	cLJIBB
s:in week	REXI0Q
s:in with	8LWGXR
s:in year	EN;OKl
s:in your	aVPHS8
s:in zweite	GLEJaB
s:in {x}	CPW:[J
s:in ¤	gLMM=D
s:in ⏎	TZ<9C[
s:incluido el	@bOFHE
s:ingang ⏎	JIaMIB
s:ingangsdatum ⏎	C=mHA5
s:inicio {x}	7FHK<]
s:inicio ⏎	@GlIA4
s:inkomstenbelast teruggaaf	1HMMNn
s:inscription #	;NOPPe
s:inspection :	ADtK,4
s:installment #	h<INMI
s:installment ¤	bHDNND
s:instalment #	bN=GH?
s:instalment be	.UDMGi
s:instalment chf	eMOOO=
s:instalment due	lIJNF:
s:instalment of	H?=KI^
s:instalment on	@MNOMb
s:instalment {x}	mKNOO3
s:instalment ⏎	EiFGED
s:instead {x}	YJ:LGa
s:insurance your	LNnNL2
s:insurance {x}	MOoON1
s:int #	CIAMKj
s:interest #	^I_LJ8
s:interest to	<K:LJk
s:into account	*CDKah
s:into bank	?JJMDd
s:into on	9J=NFj
s:inv :	DMFLFf
s:inv ⏎	[ECK?L
s:invoice #	d?9F=C
s:invoice .	GLDLFk
s:invoice date	>MJNIh
s:invoice due	[CCK:K
s:invoice of	EMLOOa
s:invoice {x}	UK6L>[
s:invoice ⏎	SC@I;S
s:ip server	BIKNOb
s:is !	SI3H7h
s:is #	wF.?'@
s:is .	aT;;aE
s:is :	^7;I3Z
s:is ;	,a:@M]
s:is a	5De<4a
s:is after	1I_MPa
s:is and	NW<H4_
s:is at	mEWI-.
s:is be	{E0H1/
s:is before	LI0I;d
s:is by	bXE[L+
s:is due	cLJOK@
s:is for	S5]@>P
s:is from	a?%E1h
s:is good	[IBG>T
s:is in	i?:N:O
s:is its	@ICL<j
s:is on	LX_D@C
s:is one	7KjMJ:
s:is op	4W[B/M
s:is paid	aK^LK6
s:is so	fKaH76
s:is the	^=3VQF
s:is through	PJjKF:
s:is till	RLPI=Q
s:is to	<@YM"c
s:is tot	6;]>8U
s:is up	B<yE68
s:is with	HCEMAa
s:is your	7F?KMc
s:is {x}	BBVFAa
s:is ¤	?c>JFN
s:is ⏎	6@U>5g
s:isn't by	gM3D8M
s:issu :	BGPH@a
s:issu {x}	aFZIN=
s:issu ⏎	hAMG7E
s:issue :	>LCMJa
s:issue expiry	UC=JDQ
s:issue {x}	fJUNF<
s:issue ⏎	GDbH>K
s:ist am	Y6:IaI
s:ist bis	<an@R-
s:ist der	9HcB4K
s:ist zum	GNBDaJ
s:ist {x}	,C]=Aa
s:it #	SHaLK@
s:it .	@DU<^R
s:it :	XZaLE1
s:it a	YMcG;=
s:it and	VNWF[;
s:it any	WJ]KX4
s:it at	UI8FWK
s:it be	M<_@=N
s:it before	hIaD52
s:it by	X;&LYN
s:it due	3HiL7L
s:it for	^KdH9<
s:it here	YNYF=;
s:it later	dL98]5
s:it me	lOFI9;
s:it not	<LeH:R
s:it on	AP^I(O
s:it or	^MDF8L
s:it out	@KWLCW
s:it paid	eNVKJ6
s:it tell	CMDRW=
s:it the	R;"6Z[
s:it to	YGa92E
s:it until	LHdG7K
s:it us	KI5XYI
s:it we	aK>CX;
s:it you	fNBHBA
s:it your	Q(K@PZ
s:it {x}	;DCD_[
s:it ¤	YY<L=Q
s:it ⏎	Z>QD,S
s:it's on	6FfK<H
s:it's until	;KWJ@Q
s:its on	NCSC6R
s:its runs	NNeON<
s:iva ⏎	?@TLGa
s:jaar .	HEVO8X
s:jaar en	FXNA:Z
s:jahr .	9[BY<T
s:jahresbeitrag #	G_DZE@
s:je .	K?4U=a
s:je :	3=NLCo
s:je bij	CA]@Z@
s:je is	C<>>>l
s:je loopt	IIhMM:
s:je op	4g6a>C
s:jeweil lastschrift	?cJLK@
s:jeweil ¤	UaEMI;
s:john ⏎	ANDOJg
s:juror ⏎	BM?OZS
s:jury on	LOBODf
s:jury ⏎	DM9GZU
s:jusqu'au ⏎	ZAPF9R
s:just the	IOJOaB
s:k ⏎	7FYL8Y
s:kan en	CM4Yc4
s:kaution #	aFGGGF
s:keer #	cZEJJ5
s:kenteken #	;9aK;L
s:kindly by	UMHFa8
s:kindly the	SL9LOU
s:kindly this	[NJKT=
s:kindly us	CJ]=RV
s:konto .	@b>IAF
s:konto :	7aMNOS
s:kontoauszug #	DMKNKc
s:kraftfahrtversicherung rechnungszeitraum	fEFJF=
s:krijgt #	4D?>=n
s:ksh ⏎	YE6C9W
s:kundennummer #	AIHIGb
s:kwh el	@BdJL@
s:kyle born	LJ?MGe
s:können bis	9MH4]T
s:kündigung bis	CK>gC<
s:l #	FLCMKf
s:l'eau coupée	KMDLBc
s:la #	^a=O4I
s:la .	IJ+LW[
s:la :	-=Hg3P
s:la a	^A4W-U
s:la abre	CKAM@g
s:la al	=a>J6X
s:la ante	W>0P^B
s:la avant	NL5AVP
s:la con	]F:QKI
s:la de	W^>GGP
s:la del	3L1C^a
s:la della	>EXDVK
s:la des	VF=X2d
s:la di	kZZ;4*
s:la disdetta	CI/BJq
s:la du	W<MVSG
s:la el	RnL6L3
s:la en	>UaW3J
s:la entro	aF7j35
s:la est	aXKB9K
s:la hasta	PCKaM;
s:la il	_1F=3_
s:la in	>Z[KEI
s:la la	<EY>TT
s:la le	Lc[8E?
s:la n	DMGOMa
s:la per	=CNO=b
s:la pour	YBRBX@
s:la que	,=VWGW
s:la rata	Z70B:^
s:la se	>;8OSb
s:la sera	>aDL>V
s:la termina	FF^M@J
s:la {x}	I>OETS
s:la à	NCGCa@
s:la è	:=0]WV
s:la ⏎	D6F=He
s:laat ons	DIV^I9
s:laatste {x}	;GNXe=
s:landlord safety	MMEMMa
s:lane ⏎	IK<LWQ
s:larch ⏎	;HMLKa
s:las :	9GXASO
s:las de	c@EMCC
s:las del	?F5aZG
s:las empiezan	GG?IOZ
s:last #	HdDML;
s:last .	FNiNK;
s:last :	DCK>,f
s:last by	YD9H3Z
s:last day	F@mD;<
s:last for	a9Q@]5
s:last is	DIcGMC
s:last of	N@X=+O
s:last receiv	:LDMKi
s:last to	D>6ck5
s:last was	<J7I=q
s:last with	JJaH[:
s:last without	cMGME@
s:last work	CM1L=r
s:last year	?JZM9U
s:last you	UK]M@@
s:last your	9EbI=L
s:lastschrift {x}	?aKLLA
s:late of	fFHOK=
s:later #	MF=h?>
s:later the	fLEJAA
s:later {x}	=HBLLf
s:latest .	9GGK;l
s:laufzeit monate	?WY[B4
s:lawn ⏎	BG<G?f
s:le #	KJXa(N
s:le .	]S;CIU
s:le :	[>PFOH
s:le a	CC2C7r
s:le au	4I^NPJ
s:le avant	aEWR4G
s:le d'ici	aC?C<S
s:le de	HKS0%a
s:le del	HJ=a;]
s:le des	EKBFaG
s:le du	3?GHS]
s:le el	F[WD5Q
s:le est	HKU8Ba
s:le ferme	MODONa
s:le la	1TJb1]
s:le le	BV6V[E
s:le pour	XHOH_>
s:le que	RADCi;
s:le sera	9RDCOh
s:le vous	QM^I<H
s:le {x}	%Xj;E=
s:le à	HK:FcE
s:le ⏎	T2G[9Y
s:lease :	9HTLIX
s:lease is	;KbMKC
s:lease on	DKfER>
s:lease the	:LPLHX
s:lease up	>KVMGO
s:lease {x}	TG5^<Q
s:lease ⏎	JN=JLe
s:leav account	lX?II'
s:leav bank	cOBF[5
s:leav on	0BXEBc
s:leave in	fI==8G
s:leave on	WEVJ7M
s:left #	AKhKC5
s:left the	]L_L>8
s:left your	Q[aMF8
s:left ⏎	3BeB+R
s:leistung netto	DJaFCC
s:les .	_?J:PJ
s:les de	T=1SKT
s:les du	_F=J8O
s:les le	aD@D:_
s:les pour	HH@@XX
s:lesson #	7LFNIk
s:lesson back	IOKN@e
s:lesson on	LL[Y:N
s:lesson {x}	5H=K<r
s:lesson ¤	Aa;E;N
s:let have	VF-7bD
s:let know	-IRYa2
s:letter reach	9E>^YC
s:letter {x}	YJ?MKN
s:letzte :	ATTC?]
s:letzter :	G?VU7K
s:levy #	hIIKH:
s:li entro	FJA?]W
s:licence #	@LdL;@
s:licence from	ON9NNh
s:licence the	7HEJ@d
s:licence your	XN]MK?
s:liebe ⏎	<DNB3c
s:liegt .	7=LB<d
s:lieu #	=eCIKD
s:liever ?	8;ScO2
s:lift out	KOEOLb
s:lift ⏎	aG>@4S
s:lighthouse on	GN:NHl
s:limite paiement	jEFHL<
s:limpieza serenazgo	N_HGE<
s:line #	9DRKA]
s:line ⏎	ILENId
s:linge #	GKCNHb
s:list ⏎	7F6KZk
s:llega el	LMaLJ@
s:lo .	7LRa<P
s:lo a	cJ@]T5
s:lo hasta	9HHaBM
s:loan #	Y>/G[J
s:loan on	;IXMCT
s:loan paid	>MJNMe
s:lodg the	aD9JIC
s:loft ⏎	MM?LNb
s:look for	J>?I1c
s:look it	OF;JKZ
s:look the	BMCM8g
s:look to	TNGJa@
s:look your	;FCK2j
s:loonstrook #	HL=LKh
s:loopt m	@GS7BU
s:loopt op	E1fIBF
s:loopt tot	HA;DHh
s:los #	?I@K>m
s:los .	e=?A:G
s:los del	5B8FfO
s:los ¤	aDJBEJ
s:lot ⏎	WFAK7e
s:lr kxd	@L[L=P
s:lugo validità	MLeLK<
s:luis ⏎	JNJOHa
s:lun #	FL:M?m
s:läuft zum	LOgFK8
s:läuft {x}	FJRVX<
s:límite pago	T??EHR
s:línea ⏎	?C<CW_
s:líquido ¤	<BJLMf
s:m #	=KBMAl
s:m .	MMNF>X
s:m et	=GENMg
s:m on	SGeH;?
s:m ⏎	V8LNZJ
s:maak bedrag	gGGJG8
s:maanden .	GB5D>l
s:madame ⏎	9ASEK]
s:made to	]MDM?H
s:mail check	bKAG?G
s:maintenance the	YOaLN>
s:maintenance ⏎	]CTLK@
s:make #	=NJMHe
s:mar .	eNKNF>
s:march to	6HF]QM
s:may .	aMJLS7
s:may have	_LHL[;
s:me #	OF?LZO
s:me by	MJ:WZ9
s:me it	NNCId2
s:me {x}	<HEK<n
s:medical ⏎	NOHO8l
s:meet on	?KJNKa
s:member {x}	EMbJY<
s:member ⏎	;MYLKX
s:membership #	pLELMT
s:membership been	>KQHLW
s:membership on	VG7H>a
s:membership to	OOcMO?
s:membership until	OObJOB
s:mensa periodo	aFDNNC
s:merci nous	ZL?XU:
s:mese el	?:VI?]
s:mese ⏎	IG;IAh
s:mesi ⏎	IE@HQ[
s:met .	>7;W@l
s:met jaar	GLGf@9
s:met ⏎	DI4F:l
s:mevrouw ⏎	AICF<l
s:mi #	YL@M?V
s:mill ⏎	8@0HZa
s:minimum #	TAdE@J
s:minimum due	UC@GDS
s:minimum ¤	I7IIE]
s:minut the	IOMOAc
s:mit frist	<IaUD9
s:mit ⏎	AG9I7p
s:mme ⏎	4B=JhA
s:mo #	EJ@L<i
s:mo do	DKHMEf
s:mois décembre	FIAMAj
s:mois le	DJc5DT
s:mois à	JLaXI=
s:mois ⏎	C?.]<i
s:mon #	HOGNDf
s:monat wir	9VDG[T
s:monate bis	I[OZC9
s:money by	kNCI<<
s:money on	DJEMCb
s:money the	hMWI<3
s:money {x}	6KBNAm
s:monsieur votre	JHfKH=
s:montant #	X89FG]
s:montant ¤	Ea>FFF
s:monteur op	>GBIWQ
s:month #	M<IGD[
s:month .	]:UD=E
s:month be	a=>LJN
s:month first	.f?KHX
s:month last	b<@NLS
s:month on	LcJLFH
s:month the	*BZDVU
s:month your	8>WbCX
s:month {x}	bApJJ'
s:month ⏎	X>%A3l
s:monthly #	aJ:H=C
s:monthly fee	=GELMg
s:monthly ¤	Va8CGD
s:more on	gJLON;
s:more ⏎	>JGa=b
s:mot out	KNlOL4
s:motor ⏎	=LVOHc
s:moved on	;H=MIm
s:movimiento la	JLFILc
s:mr .	<;aE2Z
s:mr mrs	;?DJGg
s:mr your	>IbMV@
s:mr ⏎	<FKDO_
s:mrs .	EfDD/K
s:mrs ⏎	4CUJ@Z
s:ms .	BDEKBd
s:ms your	=@MG^a
s:ms ⏎	IHGM4i
s:mump #	EMAMFh
s:muss bis	EJ:X8a
s:muss zum	QM=[BN
s:must back	aMRIN7
s:must in	vL=?90
s:must left	9MkA4H
s:must lodg	BMZK]8
s:must out	=LWGAS
s:must paid	bK=L@H
s:must receiv	_J=BVA
s:must the	.AJY[X
s:must to	VLC@YJ
s:must us	RG-L^M
s:must with	GG4U@a
s:must you	3LWE9k
s:mutuelle troi	HKGNJa
s:muy el	E>O[8M
s:my by	lMHAV-
s:my on	DLHNGa
s:más el	^<3XEI
s:müssen bis	BIj=89
s:n #	7>FIBu
s:n .	GM:L:s
s:n :	8LhG?>
s:n osei	[E=JKJ
s:n ⏎	b@NE5M
s:nach ferien	AH:E;k
s:nachzahlung ¤	j7<HCO
s:nacimiento ⏎	9EENHo
s:nata {x}	JJ<N8n
s:nato {x}	JL>M=i
s:nd #	c=JMJD
s:nd due	M=MMDW
s:nd ¤	2iJLI[
s:ne pas	U:'C@n
s:need #	uECC:.
s:need be	8JdC[H
s:need by	pL@F7;
s:need know	ELa^>A
s:need pay	AI=HCe
s:net #	"5[JFw
s:net days	eLGMI<
s:net ¤	2^JMMf
s:net ⏎	jBQI;8
s:netto #	5:^EBY
s:netto ⏎	R9GICV
s:new #	Z[9H?P
s:new .	UEFE>^
s:new :	:f2FTP
s:new apply	MK@NLd
s:new by	SA^D6J
s:new from	^C<HRR
s:new in	4@aD@]
s:new is	U_7G9T
s:new ny	gCNOM;
s:new on	QKGF2^
s:new should	:HGM<g
s:new start	DHaMEF
s:new will	-05M=~
s:new ¤	mVMII:
s:new ⏎	BIBK9o
s:next #	aP:HBM
s:next .	9S@E[M
s:next :	O^aS@A
s:next date	a<ZG=>
s:next due	6Gp;GB
s:next is	923GTd
s:next of	4RZKTP
s:next on	OG;M8e
s:next payment	kP5IE9
s:next read	5<>F7r
s:next test	GE;Ml4
s:next to	XJAM;[
s:next up	9F:KbL
s:next will	Ad>MHG
s:next {x}	bG<]6F
s:next ¤	Y3C^;H
s:nicht .	OVO;SJ
s:nicht verlängert	KNj6FA
s:nicht zum	TM?^I?
s:nicht ⏎	]E8FVG
s:niet .	h2F<]9
s:niet ?	@BQV[8
s:night ¤	?IFMGi
s:no #	AEcC>Z
s:no .	a3,=TY
s:no :	g:-N7O
s:no a	EIbMa8
s:no after	8Jb[=B
s:no be	?LSLGR
s:no cs	HNJMHb
s:no date	lDHMK7
s:no el	FA]<VM
s:no fee	:K?E;n
s:no feeling	9J=jV7
s:no for	D@;H@h
s:no from	DL@KCm
s:no hasta	;MHTE[
s:no in	<L8cNR
s:no la	ZF6^XC
s:no need	AOH?Z^
s:no on	KGIA0g
s:no que	B]?DSQ
s:no ⏎	J@/BLo
s:noch .	kJA@>8
s:noch zum	BH]?2T
s:noch {x}	DK>L?l
s:nog tot	BEW;QN
s:nog ¤	bGAICC
s:non pagata	dGJBC=
s:non più	@CaD:T
s:non ⏎	l8><:E
s:normally #	GOGNKa
s:nos du	JIINKc
s:nos el	Y<FGCY
s:not .	NFYIa=
s:not :	TK_CH@
s:not after	-HZHDR
s:not bill	FJ?MDc
s:not by	EEe6BQ
s:not for	^LfG@6
s:not it	CNILIa
s:not on	?I0HDr
s:not than	MEP9aH
s:not the	bH;Z5E
s:not to	BJ/a1k
s:not you	@LRn8>
s:not ⏎	8;@JDs
s:note #	BMHOKd
s:note the	aJ;ZE@
s:noth pay	3FEM@n
s:notice #	@J>HFn
s:notice :	EK2BCq
s:notice the	9HN[:Y
s:notice you	GLY9TR
s:notice {x}	GN>NMh
s:notice ⏎	O^9I4U
s:nous avant	LK9_Z4
s:nous bien	XG@G=W
s:nous le	N?IYUC
s:nous parvenir	aKKIGD
s:nous plus	7L5eOH
s:nous pour	]FHL<O
s:nous remercion	[MED[<
s:nous un	YNDaA=
s:novembre #	7?AMIo
s:now #	m<TD^'
s:now .	CMHL>e
s:now until	fMXF<6
s:now ¤	MTDJ>U
s:nr #	&=YEN[
s:number #	XEMG<Q
s:number the	OHYJa<
s:number {x}	PLaM;M
s:number ⏎	VFNI:T
s:nummer #	ELBNKg
s:nur bis	>JYZ6M
s:nur {x}	MOEOLa
s:nur ¤	BH6FBg
s:nº #	>@CKGj
s:nächste :	>W1H3n
s:nächste fällig	5/fJO9
s:nächste {x}	F<dBWA
s:né {x}	=KSLEZ
s:née {x}	?FPJEZ
s:o #	WK5J<[
s:o .	EHVD=V
s:o a	RMAd<;
s:o box	HL=KIe
s:obra el	DIZJ;Q
s:of #	YQLE<R
s:of %	VKPJ;R
s:of .	YRB=JO
s:of account	Mg<JI6
s:of and	J?;HYU
s:of are	aL-G;W
s:of as	MMCNOa
s:of bank	Y:UMEJ
s:of by	SL@Ha?
s:of company	=NGKPc
s:of date	4C]G:M
s:of days	aCZMH>
s:of expir	5C^LDG
s:of is	aERJ=A
s:of lease	DL<NMg
s:of minut	:H?MEk
s:of month	SaL@;H
s:of must	HM^;LS
s:of new	;J<JaK
s:of notice	CM@JaN
s:of old	JNdN=E
s:of on	NaaG,B
s:of premium	IZfHK5
s:of season	=MEUC_
s:of to	JEVJ@S
s:of until	DLRL>S
s:of was	8AFNHn
s:of will	ND*LYi
s:of {x}	W=YE6M
s:of ¤	N49LKa
s:of ⏎	a7f><9
s:off #	?JSL4_
s:off card	HS,C<a
s:off paid	=KKLLd
s:off the	ZHBa9K
s:off you	aJ:G8c
s:off {x}	-C0FWe
s:off ⏎	9LRAPU
s:offen #	gDAGCG
s:offen ⏎	C4:K5g
s:offic clos	CNFNJe
s:office #	8MT_?I
s:office at	>NJNHh
s:office clos	DMCLBe
s:office friday	dMG?3a
s:office on	SL^L<G
s:office the	aJ8F8U
s:office {x}	7IBLSZ
s:og ⏎	CL@KOZ
s:ohne bis	VL9QAY
s:old #	IN<ONg
s:old .	LLfFDD
s:old :	@E4KCq
s:om weten	HJFACd
s:omschrijv voldaan	<LMOMf
s:on !	O^3A[B
s:on #	3TSWOV
s:on .	J?TNQP
s:on :	67HF:l
s:on ;	a=0?UK
s:on about	?IBM?n
s:on account	T8bG;@
s:on after	%VAE9y
s:on and	QTUH*T
s:on at	<FXGLW
s:on back	_BAJ=J
s:on before	[=CYGK
s:on by	UH:KLV
s:on card	15_^8_
s:on date	bGJOHC
s:on day	_D:I8L
s:on days	5M8MCp
s:on first	k7:JY5
s:on for	a@a_2:
s:on half	@YdIAD
s:on if	7MD]<[
s:on is	AZHL>Y
s:on it	:IOKZN
s:on just	RN?HFS
s:on last	0RTJF^
s:on new	6iJJ=G
s:on or	BKGJLd
s:on register	9M[MWL
s:on roof	BLaM^7
s:on so	dGZH1;
s:on statement	[IEN^=
s:on the	<XMR[K
s:on to	O<cIY8
s:on two	7IDLFg
s:on unles	aMUW<=
s:on until	.F?9/p
s:on van	LL9L[O
s:on way	8[BK:d
s:on with	4IaLAG
s:on year's	[I3Fi:
s:on you	PM8K_T
s:on your	YHaB8@
s:on {x}	=MG>Kc
s:on ¤	kaBKG1
s:on ⏎	CX^8MF
s:one .	5GFK?r
s:one :	aHAG<R
s:one and	H>HMcI
s:one by	rMIML,
s:one on	<5^C@S
s:one out	7]CNHW
s:one the	B?QIZR
s:one your	;LaM>R
s:one {x}	XCUK?T
s:one ⏎	MI3HAo
s:only #	.JOE=q
s:only the	]NcKC4
s:only up	=LnNI6
s:only {x}	CM<MBl
s:ons .	EUMJ=a
s:ons in	LM@IRX
s:ons op	FIbW:H
s:ons vóór	DM9YV=
s:onze op	7CTJB_
s:onze van	DJHMHd
s:op #	:>bL:O
s:op .	Y7&:cQ
s:op de	ZR=L>L
s:op reken	^3LCaB
s:op voor	8X_HBI
s:op {x}	T@9I^G
s:op ⏎	Y=N3NM
s:open #	NF6ET[
s:open :	=E>K[M
s:open the	=N3NUc
s:open {x}	VK<Jm5
s:open ¤	>D@NIi
s:open ⏎	_ALAY=
s:opzeggen tot	HJ7g6J
s:opération crédit	DEHKGa
s:or #	DH8FaJ
s:or .	JI?FT^
s:or a	gLIHB?
s:or after	RN?HFS
s:or by	ZBa<[(
s:or it	gMH@S?
s:or on	ZJCD@X
s:or the	^I?:EW
s:or {x}	LCI65j
s:or ⏎	[9;ETJ
s:order #	^T;L=I
s:order :	4aEMAK
s:order the	;GFNZb
s:order your	AKbODD
s:order {x}	B=DL9p
s:ordinaria el	^GDJg3
s:ore del	<ChABB
s:ore ⏎	<EKD1j
s:original date	CKDNBb
s:other #	Q:AK?[
s:our #	U?=MNU
s:our .	CBYG0Y
s:our :	1HDJDq
s:our at	BM=MFi
s:our by	QGZZN<
s:our for	8K?LZV
s:our from	<JDK@j
s:our no	LN?>>a
s:our of	FK;KDo
s:our on	PEFI9]
s:our to	ALcLB@
s:our will	6H@K?p
s:our ⏎	DK6K_M
s:out #	-=KJjL
s:out .	M[CH;^
s:out date	ALnNE4
s:out in	?DNOOe
s:out service	LO@OLa
s:out the	9V7BjO
s:out use	8E3HBr
s:out your	Rd+C?P
s:out {x}	aD7CNK
s:out ⏎	:B3JHs
s:outstand #	[I=M:O
s:over #	9DcJZE
s:over your	TY@MDK
s:over ⏎	:IDL?l
s:overzicht bakker	<LMOMf
s:owe #	jA@GB>
s:owe service	?MYMEM
s:owe ¤	ABGKHg
s:owing #	X9HH^-
s:p .	B2V_NH
s:p a	?EcCDB
s:pagabile al	kI9BB6
s:pagamento ⏎	Y@4I6S
s:pagar #	Wa:JH7
s:pagar del	]GCK9X
s:pagar el	a@4FVG
s:pagar ¤	Sa@EG9
s:pagar ⏎	a?KOOD
s:pagare #	JZD8?S
s:pagare ⏎	lFKLB9
s:pagato {x}	0J>EDn
s:page of	RD"H<h
s:page ⏎	?H<M[Z
s:pago del	_@HLLE
s:pago ¤	YWINK8
s:paid #	I7HF6c
s:paid .	T<UD:R
s:paid :	<IVIIU
s:paid balance	eDNONB
s:paid by	YK7I9V
s:paid card	9;CJAp
s:paid full	BHgJBC
s:paid later	hNHJI?
s:paid on	eL0LOK
s:paid or	cNIJKE
s:paid owe	BNNONa
s:paid paid	CEOPOb
s:paid thank	ANKOKa
s:paid the	ZG-FYH
s:paid to	=GjIG<
s:paid you	[F4HSQ
s:paid your	1C=LDt
s:paid {x}	OBWD8U
s:paid ¤	fIJNCA
s:paid ⏎	O8CIQU
s:par .	T:BN/k
s:par le	K]O;6O
s:par ou	UG:dB@
s:para .	9HZA=Z
s:para ascensor	dIMKJ=
s:para el	VKXY5E
s:para la	aF,];J
s:para {x}	@B8EUa
s:parent .	aDDMX?
s:parent le	IJ^I_:
s:park #	FF]I6U
s:park a	IOCM>f
s:park ⏎	:JFN;l
s:parqu total	N_HGE<
s:part #	aECMGI
s:part date	bIMOH@
s:part labour	:LXHDO
s:part the	XC:K[I
s:part {x}	dF_LK8
s:part ¤	g@@KJ?
s:part ⏎	a9DD<L
s:partir {x}	A[S>FP
s:parvenir le	VF;SHQ
s:pas .	??F;8k
s:pas :	ZZ;KHE
s:pas le	SB1KAh
s:pas ⏎	ABUA9a
s:pass to	?MZNCZ
s:pass ⏎	;JNF8[
s:past .	=LGO<j
s:path due	4GAKo2
s:pax ⏎	JOLOHa
s:pay #	YF@H:U
s:pay .	<^aLTL
s:pay :	8A3Jad
s:pay amount	dGBKDA
s:pay before	KMDK?[
s:pay by	dGRIEA
s:pay first	LaLON>
s:pay follow	nEMNL2
s:pay in	<AILSd
s:pay later	mKLEI9
s:pay on	>DCKGf
s:pay premium	[M_OJ9
s:pay the	PGEI6X
s:pay to	cA?MLD
s:pay until	5MUKKg
s:pay your	3a@H9f
s:pay {x}	3E;H_e
s:pay ¤	XM?GWI
s:pay ⏎	;1VL>c
s:payable #	]8;KWK
s:payable plus	pMJFJ5
s:payable two	gKLNJ9
s:payable you	aG?L=N
s:payable {x}	;@^NDd
s:payer le	a7:DSO
s:payer ¤	ZO:IGM
s:payer ⏎	6DKOJk
s:payment #	Vf<F4>
s:payment .	f@;=IF
s:payment :	?/9I?i
s:payment account	r9KLE5
s:payment be	<[:D>^
s:payment by	sCAKG/
s:payment date	a1CKBK
s:payment due	@aCMDW
s:payment for	X9?JKS
s:payment on	.caLJM
s:payment reach	BIH55h
s:payment to	O?DKAX
s:payment you	DABI@c
s:payment your	FlaLI*
s:payment {x}	Q63GNa
s:payment ¤	KR?FWS
s:payment ⏎	j66D8B
s:penalty #	aHILEH
s:penalty notice	HKHKIe
s:penalty ¤	kKGLK:
s:pendiente ¤	fBGHB@
s:pension #	(HKMNx
s:pension ⏎	GJ>M^G
s:per #	?aX=XC
s:per .	[AdFK=
s:per mesi	DAWR=R
s:per {x}	=bGLX=
s:per ¤	i<U^?3
s:per ⏎	YSNM.K
s:period #	=I_NJX
s:period :	BL6LKl
s:period on	_IH_J5
s:period to	S?Z^>B
s:period {x}	GI^E6M
s:periode {x}	IN6NJn
s:periode ⏎	U1;HCX
s:periodo #	RaaLL?
s:periodo al	GJCNMd
s:periodo corso	G?UOEQ
s:periodo facturación	DN?MKd
s:permanencia el	E9]MIZ
s:permit the	FNcMCA
s:permit to	NOhOM7
s:personal .	^L9LDW
s:pet ⏎	[7<F?a
s:pièc main	>EmF:5
s:place the	ULaKZ8
s:place to	PJDDd>
s:plan #	VTVS1A
s:plan .	BIi==>
s:plan :	g3>ESE
s:plan by	@?4?Za
s:plan on	Y1J<=Z
s:plan to	Q?>Z>c
s:plan ¤	aDDLND
s:plazo :	4Af=2L
s:plazo el	mJ@H@3
s:plazo pago	dHDL]7
s:plazo ⏎	LB@JE^
s:please :	aIONNC
s:please and	>MZGAa
s:please as	nEMNL2
s:please before	LKYYO3
s:please by	dE@K<Z
s:please in	ON@Lh3
s:please it	GDD<j1
s:please or	_JFG8W
s:please that	_M=IRC
s:please the	/YC?vI
s:please this	bIR^5A
s:please us	rH3JE@
s:please within	7KiOMa
s:please your	MDcBe2
s:please ¤	aBHJBG
s:plot b	AK7KFm
s:plus .	9TFE<d
s:plus le	P?GSMS
s:plus ⏎	IJ<WD[
s:pm {x}	7I8Z[K
s:pm ⏎	8F=KP_
s:point #	?I9E?l
s:poli #	>7QFGa
s:policy #	>DHGIb
s:policy .	6IZHKX
s:policy :	CIdRCA
s:policy date	@LYJDP
s:policy on	L@QT?R
s:policy renew	FF?QBf
s:policy {x}	aJuJJ&
s:policy ⏎	BJ4KIs
s:polizza #	IL=[Ga
s:por #	?ZVLJJ
s:por ante	XB5[a3
s:por años	JEdIDD
s:por banco	]_;A<@
s:por con	CZ6]@L
s:por de	X9H=3h
s:por del	BJ9J>q
s:por el	:YL=8W
s:por hasta	XDKWW?
s:por ¤	;F;fAO
s:portal we	cDKMLC
s:pos zeitraum	DJaFCC
s:post amount	IMLOIa
s:post you	AL[K9T
s:pour #	QKYI@N
s:pour an	CYaK?I
s:pour ans	AJgBX1
s:pour le	OGaW7C
s:pour mois	>VTZ<H
s:pour {x}	X@<D_B
s:precio hasta	<DD;6h
s:prei #	FY@TLP
s:premie #	?GV_GN
s:premium #	VZYD@:
s:premium {x}	7FYM:a
s:premium ¤	]SELK@
s:premium ⏎	a;=ICP
s:prend le	@EdHBA
s:president title	DNFNJe
s:prestation montant	CJMONa
s:previou ¤	4DNNKn
s:price #	b@QWAA
s:price one	DMBNCc
s:price to	RH7IB^
s:prima #	D5BJIa
s:prima ¤	DF<bGA
s:prima ⏎	LK<KDh
s:prime #	LPaZF;
s:primer de	AG=K<i
s:primo del	JNENKb
s:print :	>MHM:m
s:prise :	>HdLAC
s:prochain :	XH5Sc@
s:prochaine vers	GIJLFc
s:promoción del	KN@NMc
s:property #	<MENLl
s:property ⏎	oLHMA8
s:prossima cialde	LKFMBd
s:prot #	GLDOLc
s:prämie #	8AHNEk
s:prélèvement #	fQEJL/
s:prélèvement ttc	AaNMNC
s:próxima :	.POB[M
s:próximo :	I[H:3T
s:puede en	a=CEKQ
s:pump ⏎	FG6M]X
s:put on	eB6FNB
s:put right	b]AJ=;
s:période du	GW3MKd
s:période {x}	HK<NKh
s:période ⏎	BJMOKc
s:póliza #	@?KIIa
s:quarterly ⏎	bHBLFF
s:que a	LU6R7_
s:que avez	?F>F<j
s:que el	UJVS0J
s:que en	7S5XcG
s:qui termine	LMaEKE
s:quota #	8@]EGd
s:r #	nD;D2B
s:r .	aJ?KBH
s:r adeyemi	6lHII5
s:r ⏎	WK2E4_
s:ra ⏎	CH>MEk
s:rabi :	<C,GhB
s:ran on	DM=NLe
s:rata #	j=DIG:
s:rata .	KaCMG<
s:rata euro	H;ILJ^
s:rata il	TBEJ>a
s:rata importo	^9CH=F
s:rata scadenza	mDHNN3
s:rate from	9D?NMl
s:rate the	^KZNL<
s:rate your	/XkLH8
s:rate ¤	pD@LI3
s:rate ⏎	>APJ?f
s:re #	6LAMHl
s:reach .	dG;FBE
s:reach by	TB?DPS
s:reach end	GNaLND
s:reach no	VM@<SR
s:reach on	7ISG@f
s:reach secretary	@F?Ua@
s:read #	aKHNFC
s:read :	AK?MaQ
s:read {x}	SJ:M]I
s:read ⏎	AE?G?h
s:receipt #	CMFNCl
s:receipt .	EMCNKc
s:receipt :	GMGNEi
s:receiv by	BNLMIa
s:receiv payment	?LPPPa
s:receiv thank	bJSG@C
s:receiv you	aKLMMC
s:receiv ⏎	E@UHDW
s:recepción por	RF@[<U
s:rechnung #	==7GCp
s:rechnung .	YI4]@I
s:rechnung fällig	u64KA.
s:rechnung vom	<GHNKe
s:rechnung {x}	M;:I@a
s:rechnungsdatum ⏎	Na:E<N
s:rechnungszeitraum {x}	R><G=Z
s:recibo #	W:GIJY
s:record that	HNaNHD
s:ref #	:HJJ@k
s:ref debit	CIINKe
s:reference #	jH8I?;
s:refund #	BCDG;g
s:refund ¤	;IIMIg
s:register :	ALaL6K
s:register ⏎	LN9NKj
s:registration on	_KaJC9
s:registration {x}	aHgKA2
s:registrato {x}	CIfLC<
s:reiseversicherung am	CET>UQ
s:relevé compte	BDAJAj
s:relevé compteur	CE<@]S
s:relevé zélie	GMDMKc
s:remain #	YGcL=0
s:remain until	<NULBU
s:remain ¤	KaCNM7
s:remind that	TMbKE:
s:renew a	EOCaFH
s:renew it	<IZDJO
s:renew on	F>WALW
s:renew your	A?^?IH
s:renew {x}	DE<hR8
s:renew ⏎	aTHSC;
s:renewal :	??_XEA
s:renewal policy	NO;LOf
s:renewal ¤	^IF[A4
s:renewal ⏎	g7_AB6
s:rent #	k4/F<D
s:rent due	hLKOF9
s:rent plot	FNCNMc
s:rent the	aD9I:L
s:rent to	RG>NGX
s:rent we	ANLOLd
s:rent ⏎	9OKOOh
s:resident the	CK;LIg
s:rest #	fERKG3
s:rest {x}	4G5J:w
s:resta fino	@J3^:W
s:reste jusqu'au	=JB]=V
s:result be	@HANAm
s:return #	dHIN>A
s:return by	=KHMbH
s:return slip	TJXZO1
s:return the	VK:JNV
s:return you	6HCM9n
s:return ⏎	DM]L?E
s:rm ⏎	RJ;LCc
s:road ⏎	<_RLc7
s:roll for	AKELMb
s:room ⏎	MG=LZM
s:rosa ⏎	MK?NDf
s:rs #	iJ&DV>
s:rs .	]HEL>H
s:rs is	gMIMI9
s:rs ⏎	]A5G2S
s:runs on	]AjBJ2
s:runs to	UH5KGg
s:runs {x}	b?+SH^
s:règlement le	dHDFa8
s:régler le	aB:BNI
s:résiliation le	BJ>eG:
s:röteln :	EMAMFh
s:s #	cV>?]3
s:s .	U?EF;^
s:s date	CMCI=l
s:s {x}	AKoMF2
s:s ⏎	dO191K
s:sa #	<ICKGh
s:sa ⏎	KK?MJb
s:said .	hFQKD7
s:saldo #	h<>CEA
s:saldo .	@HJNJf
s:saldo il	bCGHX:
s:saldo ¤	^=>GHN
s:sale :	?K=LBh
s:sale the	BK?NFg
s:sale {x}	=D5M=s
s:salt ⏎	9J@Lh:
s:samen #	d;;DFI
s:sans de	^FPU[2
s:sat #	=JFK5s
s:sauf vous	HLAaHG
s:saving ⏎	?L7IDm
s:say by	3G38gZ
s:sc ⏎	>LRLJV
s:scade {x}	5U9HeG
s:scadenza #	aG_NN8
s:scadenza :	@]XFGD
s:scadenza ⏎	T&-@GX
s:scaduta importo	6JJOLl
s:scala ⏎	KL;I;k
s:scan on	2HELT[
s:schedul date	L>@FZX
s:schedule payment	eBMMJ=
s:schedule period	KM3OOo
s:school by	bNII;X
s:schrijven bedrag	aRLMN6
s:se .	aF4@MQ
s:se ante	BA9D<g
s:se cada	?8MW;c
s:se el	6RRC?a
s:se en	QJ2PTT
s:se hasta	;JT;ZW
s:se la	7_O^9<
s:se le	6M_;>S
s:se por	T;E^LI
s:se renovado	bK?9]7
s:season #	@Wb^>6
s:season on	6MCNBm
s:second #	nIELD2
s:second due	GHIL>_
s:second on	fCDIB?
s:second ¤	YAHN^4
s:second ⏎	dHXJ:;
s:seconda #	K?ILK[
s:see by	_IBJ7J
s:see in	aNBM<K
s:see on	WH:L3T
s:see one	JLGOMa
s:seguro vencimiento	CJEMLa
s:sehr frau	<YSB8R
s:sehr herr	@HW@TP
s:seit .	TKLB7^
s:seit ⏎	@EaC=P
s:send #	gJII6O
s:send a	9M;Zc:
s:send back	6KaD?Q
s:send by	bG8FFI
s:send the	RL:FbC
s:send to	SE@LB[
s:send your	WLSJ]3
s:send ¤	PFHK=W
s:sent your	?KCN>j
s:sepa erteilen	EHLKLa
s:sera .	a?KDIN
s:sera de	?[eFG9
s:sera le	=gBE3O
s:sera pour	?R8H@j
s:sera sur	8a?BXQ
s:serenazgo s	N_HGE<
s:serial #	=CTKDW
s:seront le	9>aI;X
s:server #	BIKNOb
s:service .	@J=LaL
s:service :	0>W?-b
s:service for	gIBMH=
s:service on	9IpL=2
s:service s	5H^JBI
s:service {x}	5G_K9U
s:service ⏎	-BcE-Q
s:session #	QKfG<5
s:session {x}	GNEN@d
s:set on	N<AK?d
s:settle by	bK=CR@
s:sex ⏎	KNANJa
s:shall credit	?FGNGe
s:shall on	3EUBDW
s:shall the	a=[H@A
s:share #	bJGNIB
s:share the	Ia=K>[
s:should by	UF6H4Z
s:should here	XL@BFW
s:should in	YKGH.X
s:should it	3LGLCm
s:should with	LM=ISW
s:show #	;L>K_O
s:show the	][JJ>E
s:show your	4F[L@Y
s:shut the	ON?N?_
s:shut {x}	IOAOCi
s:si di	XHJD:]
s:si el	5JBE=k
s:si il	3M_."V
s:si le	@J>P@a
s:si ne	SJEWR>
s:si {x}	[JBKa9
s:sich #	CK=cGD
s:sich .	CI<VOV
s:sich bis	;M==fN
s:sie #	=F8A3o
s:sie .	BE7B:n
s:sie am	FCJ>O]
s:sie aus	BGLMMa
s:sie bis	H?+XTa
s:sie bitte	[J88g5
s:sie das	SDE:Bb
s:sie den	c<@[a,
s:sie die	TT<[U@
s:sie drei	UE_@EH
s:sie ihn	cATFI=
s:sie im	DHaS3;
s:sie kündigen	KNb@JB
s:sie nicht	4a,gIG
s:sie uns	AKAj8Q
s:sie zu	f9HLH>
s:sie zum	JD@U^E
s:sie ¤	oS<AF1
s:sign before	@N<IUZ
s:sign by	7I5SNg
s:sign return	CN^@CY
s:sign the	8[@I6g
s:sign {x}	SI<HAa
s:sign ⏎	YG6LaD
s:signor ⏎	?JBGW]
s:signora ⏎	[H?IAV
s:sin #	EMGNMb
s:sin .	77NY9_
s:since .	DIdJ^4
s:since ⏎	<JSJAX
s:sind ⏎	GE>FCg
s:skip #	DNBONe
s:slip ¤	jMHM:C
s:small check	BLMOOa
s:so #	b?=H6U
s:so :	JFCG;i
s:so have	^MW=IB
s:so is	QK?L=_
s:so it	dKYEO2
s:so sie	PKQ[:P
s:so the	AV_Z8H
s:so will	4_aMEB
s:soc mutuelle	KIHNNa
s:socio ⏎	3<6BEz
s:solde le	p=DHG/
s:solde ¤	gE@GKF
s:somme le	gH=GAK
s:son le	5@VA1d
s:sono dal	LMDNGa
s:sort by	hNJKC:
s:sort out	aNEJ@O
s:sous jour	NMFMCa
s:spend #	;JBMAm
s:spring :	gMOOM:
s:spring {x}	kLCNL:
s:spätesten {x}	<I=MSa
s:st #	e>BNKJ
s:st due	mKOON2
s:st hospital	@FBMeA
s:st notic	FLJLAc
s:st paid	AAIMEe
s:st scout	MNGMCe
s:st ¤	BkJMK(
s:staat op	@a]EMD
s:stand on	SMfMK;
s:stand ¤	_@BMLE
s:stand ⏎	>L:N?n
s:start #	JNKM;Z
s:start and	DNcNGA
s:start on	X;:Jb@
s:start the	TBaOV@
s:start {x}	,ZK@@a
s:start ⏎	<>RB>Z
s:stata il	EMCLBa
s:statement :	DH7LFo
s:statement account	MJ;LF[
s:statement be	BF@NHj
s:statement due	[FBK:J
s:statement for	?LDNIh
s:statement the	>ODOaK
s:statement this	GN@OMg
s:statement to	MMANEe
s:statement {x}	EE2ICk
s:stato il	FIINEb
s:statu #	b=6IGH
s:statu ⏎	FM>NBd
s:stay until	9J<D<l
s:stellplatz geschlossen	LNfIF9
s:steuernummer #	AMFNMf
s:still after	aK9LFD
s:still on	bJEMJA
s:still the	Ma?^W3
s:stop midnight	=MMKMY
s:stop on	EJaEDE
s:stop tell	DMBg-X
s:stop the	9XWHCO
s:street #	DJ<KEk
s:street {x}	HO@N>i
s:street ⏎	fIAI3E
s:student is	FLOH8a
s:studio ⏎	aLGFFH
s:su #	=YJNMW
s:su .	:7;]WQ
s:su ante	ML?He8
s:su de	<Qh;6R
s:su del	EGDFBf
s:su el	^K=<NM
s:su es	4[lF@A
s:su está	HN]H;W
s:su ⏎	^_=P4;
s:sua è	=DLD:d
s:subscription on	5eVaG0
s:such .	:I;K@l
s:suit ⏎	BBFNHf
s:sum #	Q>>JFZ
s:summe ¤	tAIKL+
s:summer :	eNOODN
s:summer {x}	mLKOK6
s:summer ⏎	gNLNG>
s:summon appear	DODN>h
s:suo :	5=BMGm
s:supply fit	dKOON=
s:sur compte	QQ7<WO
s:switch on	@CXFJP
s:számla :	n=,B/7
s:séanc #	_G@NMG
s:séc soc	KIHNNa
s:séjour le	FGSCaB
s:séjour {x}	NNBONa
s:série #	FNFOLd
s:t #	WDQK=R
s:t {x}	><KY5a
s:t ⏎	?<FHaN
s:take #	?k9GIA
s:take from	[/HLK[
s:take on	T:;I9b
s:take to	cIMBN=
s:taken of	aa@MC=
s:taken the	UB<LBX
s:taken your	Pi<ER=
s:taken {x}	EK=M^I
s:tard {x}	YG:>;d
s:tard ⏎	DHDM=j
s:tardar {x}	HI<X6b
s:targa #	:@aE8P
s:tarif #	?QK?CZ
s:tax #	RA=I?[
s:tax first	bLOOO>
s:tax for	?L2LAs
s:tax if	mNJMI2
s:tax payment	iEOOL7
s:tax to	6JVLFN
s:tax ¤	KC>MLZ
s:tax ⏎	ZDOI;P
s:tb #	?^VIKB
s:te #	Q:AM=h
s:te :	AU-^PM
s:te el	3Qc?3O
s:te la	BJ=HM[
s:te op	rV?F34
s:te que	gFVD==
s:te tegen	a?@IBM
s:te ten	[F?>:V
s:te voor	O@;J8b
s:te vóór	HDaE;V
s:te ¤	cKAFCB
s:te ⏎	aBVF=B
s:teilen :	OE@HJX
s:teilen uns	@MRI[@
s:tel #	KJ>MGg
s:tell before	JNEFbA
s:tell by	5G2ba,
s:tell office	7KFU;e
s:tempo a	aG8B@X
s:tempo al	_C?GBO
s:ten days	3N5CHp
s:ten op	G8N[XC
s:tenancy on	JL6NJk
s:tenancy the	8LaLIH
s:tenancy {x}	JNDMIa
s:term #	w6NCF2
s:term :	4IAF<j
s:term due	vF;M83
s:term fees	HA@IB]
s:term for	VK_K?@
s:term month	>JgGK@
s:term on	7JlL;C
s:term rs	bODNMA
s:term this	EL?NNd
s:term to	ILPJ=U
s:term {x}	1HME7k
s:term ¤	vIMOM)
s:term ⏎	^I[J9C
s:termijn betalen	jDLNM8
s:termijnen ¤	EfFKF9
s:termina {x}	A^1>9Y
s:termine elterncafé	FKHLbB
s:termine pagamento	bD<G?L
s:terug ⏎	9HA@Sd
s:teruggaaf m	1HMMNn
s:test on	DD6JaR
s:test {x}	CMcNGC
s:test ⏎	CD>JWa
s:than .	NI@HGb
s:thank !	CHIM>h
s:thank .	VL8LOT
s:thank choos	jEBOM:
s:thank your	=KFN]T
s:thank ¤	pMNOO0
s:thank ⏎	LFKC8a
s:that #	kDFG8B
s:that by	ZI/>a>
s:that can	9MJE.i
s:that due	PM=M@]
s:that have	YK9Y[C
s:that hold	RKVH8T
s:that is	SGd]=2
s:that passport	LNnME0
s:that the	6GYHd?
s:that to	DIJH4f
s:that {x}	bI<J=N
s:the !	FI7FXT
s:the #	Z9X?DN
s:the .	Y*LQFT
s:the :	V9P@HR
s:the ;	ULL^3D
s:the ?	[K?H@V
s:the about	4L7KaX
s:the above	ZJSR5O
s:the account	nG9EU2
s:the after	fYZ>M,
s:the amount	Z:<D@a
s:the and	K:S:aF
s:the are	EDC:@i
s:the as	QL_J=K
s:the asking	.MFG?q
s:the at	oFA@%H
s:the back	EEm>8D
s:the before	fP1EQA
s:the begin	aK]L?@
s:the being	Q@YH<L
s:the below	GE7ZJ^
s:the book	gJ6K?B
s:the box	Z=OK:Q
s:the branch	GNDN>k
s:the by	N>FPd@
s:the call	cKEDa;
s:the came	@LHNJh
s:the card	-VoD6@
s:the centre	6IKB5i
s:the certificate	GLdNG@
s:the clos	oFOHW.
s:the club	OLYM=P
s:the come	YDaJ<B
s:the company	aK6MFS
s:the contract	VIO:5U
s:the cost	tMDMB,
s:the course	<J<LaS
s:the date	IH8AMg
s:the dated	KI7HEa
s:the day	WTY@N@
s:the days	gK1JAI
s:the debit	7YCGHX
s:the desk	XK5S[D
s:the due	@C6J2o
s:the ended	@L<MKi
s:the ending	VeWC=9
s:the family	ILbMJB
s:the fee	^X6A;G
s:the finish	9LnNI6
s:the flat	8L:NDl
s:the for	PB7LYW
s:the form	;J<Yc4
s:the from	=BPHNa
s:the fund	eL?J7H
s:the gate	:KDMDh
s:the gets	aG<GY=
s:the give	_J7I;L
s:the go	DGXJ7a
s:the goes	W@IJ9U
s:the half	lKJN=8
s:the hall	UHaKQ@
s:the has	TB=."o
s:the held	CONODd
s:the holiday	PG=LFa
s:the home	LN=X<f
s:the house	WJ@KIW
s:the if	@I>NQ]
s:the in	H?MXQQ
s:the insurance	IJnNL3
s:the isn't	mMEF@6
s:the itself	XDMI=S
s:the know	>M>:dU
s:the last	:KDK@e
s:the latest	XK7JQS
s:the lease	:aOL@H
s:the leav	U<@KGZ
s:the lesson	QHZG6O
s:the letter	gGLMI:
s:the licence	AMUM?R
s:the line	DJHMBa
s:the list	5HEEcK
s:the man	ZICK6T
s:the meet	aHCK1O
s:the money	bG@K@F
s:the month	<IZKBT
s:the must	<EBP(p
s:the no	6IEJaa
s:the not	VL@H3W
s:the number	:J_GSE
s:the of	YLQO;M
s:the off	HLFMFa
s:the office	_FIPc,
s:the officer	ANRFj4
s:the op	ULDM>T
s:the open	<K?J9q
s:the or	jKJb-0
s:the orchard	9KGKAl
s:the out	YJ9JPV
s:the park	IN>FAc
s:the part	;G6D8p
s:the payment	DYaK3H
s:the period	XB?CCa
s:the person	?JRLDa
s:the plan	<HfG;A
s:the please	UJIM9_
s:the pool	ALSK?W
s:the portal	QFUTS?
s:the premium	EcHNN?
s:the price	XYaF:9
s:the r	^I@M8P
s:the rate	Ad[MHA
s:the rent	_H5MHH
s:the report	0K]JaF
s:the road	F@?K^J
s:the runs	/GHG?b
s:the safety	KOaNU?
s:the service	XLUL[<
s:the shall	CCBJDe
s:the should	/KGEVa
s:the shown	ACNNKc
s:the shut	YFTI;K
s:the side	8OBMBj
s:the slip	XCWBa;
s:the so	KBO?VQ
s:the st	lF@MJ8
s:the start	VIAM*_
s:the stay	GN>LEd
s:the stop	:E^EAM
s:the sum	XA<C=X
s:the tax	gI7MI?
s:the term	GDMR7Y
s:the th	V]4G4L
s:the that	HB.@Qg
s:the the	a99G5L
s:the three	[L>L?Y
s:the to	U9SNAM
s:the two	bI^LG6
s:the under	OHXa>8
s:the until	4<O:YW
s:the was	'ISIOa
s:the we	d[?G?A
s:the which	bLBL=F
s:the will	@/3@:}
s:the with	V@U9a;
s:the year	S:YVR=
s:the you	T?JC1Y
s:the {x}	PKAJ;b
s:the ¤	dh3F84
s:the ⏎	[4H8ZJ
s:their to	JI>JTa
s:then #	Y:HMJT
s:then on	b<EOIJ
s:then ⏎	BGGH@h
s:there be	@JCM<j
s:there no	OHIH9_
s:there noth	<G=ODl
s:therefore on	aNWKL=
s:these :	p?@MK5
s:this .	jN#9VD
s:this :	OCM?8a
s:this agreement	JM>MKd
s:this cover	YF*DFr
s:this ends	LLeHM?
s:this expir	>IWLJQ
s:this is	:C^D-[
s:this on	FAAHQa
s:this shall	9GVF@V
s:this since	ENAMLf
s:this the	_ETH;C
s:this to	DIEFJa
s:this what	.gFNKI
s:this will	:ZXNKO
s:this with	OJSI>S
s:this you	XKBDa?
s:this your	GX?LEW
s:this ⏎	JL=MEe
s:three .	Y?PA1R
s:three :	K3<HFa
s:three and	IFaH?M
s:three ⏎	jFJOD:
s:through .	[KVJ?H
s:through door	P<@HAe
s:through {x}	gV:MD9
s:ticket #	:IQG9e
s:ticket :	]E9L:N
s:ticket the	OK[J7R
s:ticket to	>LLGb?
s:tien el	?L[_@3
s:tiene el	ZG9]9Z
s:time #	GK8J@k
s:time to	]MASR=
s:time ⏎	RGRF2d
s:tip de	MLEMIa
s:tn valido	MLcLJ?
s:to #	aZW=N;
s:to %	BI8NCo
s:to :	HKHY?X
s:to a	G>=.oF
s:to about	KNGMHc
s:to account	'P;JAs
s:to again	6J7HdV
s:to am	@L?NBj
s:to are	aM=b5>
s:to back	]L<K[A
s:to bank	D6NGTa
s:to before	ME0RG]
s:to by	GW'I[V
s:to card	BR9^2]
s:to check	7IWOMa
s:to clear	fMJNF;
s:to clos	;NHM_M
s:to close	>JSHAT
s:to effect	DMdLC@
s:to end	2F]F?P
s:to for	8[TDaA
s:to form	VLBJ8R
s:to from	RG@JK]
s:to given	aK>H]0
s:to hand	MHAFaF
s:to here	cOENC=
s:to in	[M=]BL
s:to it	c4"a4Z
s:to lodg	WI>JWB
s:to no	KcGGIC
s:to of	BM]M^<
s:to office	MNGH^@
s:to on	I:A:Ej
s:to our	4K^@UJ
s:to out	7DaK<T
s:to paid	fA9E:G
s:to pm	?N]IYB
s:to public	AN?NCg
s:to r	9LKOHi
s:to saving	>aENKH
s:to settl	xJ:J7)
s:to so	7LaNWD
s:to tell	>NLd6_
s:to that	MJ?]6]
s:to the	?<N[JX
s:to this	jJ;H5E
s:to to	_^SL]5
s:to until	&D^:k=
s:to up	-=ZC]H
s:to visa	VS9LDO
s:to we	9K4Oa[
s:to who	@NENVV
s:to with	aIPVI6
s:to without	_LDLZ=
s:to you	"E<?O~
s:to your	a-[B8M
s:to {x}	+EWA=f
s:to ¤	VP<B2T
s:to ⏎	4O4ZeM
s:toll :	Ba6G]D
s:toll ⏎	UB@NJ[
s:too ⏎	>^AFHP
s:took on	IK<NCg
s:top up	iC?MF=
s:tot .	=TXHBN
s:tot met	P7aZGE
s:tot uur	KKZJa:
s:tot ⏎	];9P;U
s:totaal #	[74CFT
s:total #	Vc2>SD
s:total .	YBIL?P
s:total :	A9=M>n
s:total monday	g>KNH>
s:total pagar	cL<MH:
s:total pay	|BNON)
s:total ¤	VR"=QP
s:total ⏎	U^@E=;
s:totale #	QZ0=;S
s:totale ¤	XP&B^J
s:tour #	QLBL?d
s:tran post	IMLOIa
s:tratta lugo	MLeLK<
s:travel ⏎	5FLDaP
s:tre .	SB9I<]
s:tre prima	HGiA=:
s:tres de	^T>IW=
s:tres igual	W[AMK6
s:tres ⏎	DLaF:N
s:trial on	a?NFDP
s:trip #	ID<DaT
s:trip :	ALeMH?
s:trip the	aFAI:[
s:troi .	T3>FZS
s:troi :	a:4IFM
s:ttc #	GH[Ha:
s:ttc ¤	XK2DCR
s:tu .	=J3[XW
s:tu el	<d<K]9
s:turn on	AL;MIj
s:tussen en	@E<K<n
s:twee termijnen	MdDH=B
s:twelve month	<I]LKI
s:two #	KF5NFf
s:two .	V7qI?7
s:two :	p>=KB;
s:two and	9HLHV[
s:two before	K_a<>;
s:two for	5KAJbL
s:two from	DJ=MeA
s:two of	Qa?KFI
s:two ¤	U?^HLE
s:type .	8K?J<n
s:u #	e;WI[9
s:u .	RE:F9d
s:u :	=G:K7r
s:u ?	AI:8Tn
s:u bedrag	ZJLKX?
s:u dan	XT<GCR
s:u de	E=N[7X
s:u een	CG6a[D
s:u het	RU9C@]
s:u niet	:B?VUU
s:u nog	RC3V1g
s:u op	a8:XIM
s:u tot	GZ=IRL
s:u vóór	DC4f>Z
s:u ¤	>JHDCd
s:u ⏎	D>NKaG
s:uhr ⏎	;IPEYR
s:uiterlijk bedrag	eCJNK?
s:um bis	rEDBE5
s:um monate	AY1j@<
s:un .	+7XMTR
s:un a	YLJZ^4
s:un ante	TKdN8<
s:un de	=D3a]E
s:un salvo	NO@]KJ
s:un à	NKXY@E
s:una .	SHVY7C
s:und .	>I?J@k
s:und bis	UCRU5P
s:und ⏎	N?,9.q
s:under #	@LILKa
s:under plan	IBBd>P
s:under s	VF>I@W
s:une de	ILbJF@
s:unit #	T58IDW
s:unit on	=J=NAl
s:unit ⏎	CYXK>M
s:unles #	iM?KH>
s:unles hear	3J<gT=
s:unles is	]I5bA7
s:unles receive	MH@PYM
s:unles tell	CLEe8H
s:uns .	CM6KCn
s:uns bis	>LUa;Q
s:uns bitte	EMW^5I
s:unsere vom	HL;JJf
s:until .	6WFCGa
s:until :	<MeLH?
s:until and	FN<]YE
s:up #	IZR=,R
s:up .	I[>J<W
s:up date	]NUJB?
s:up due	5C8Ko3
s:up the	dD[D0F
s:up {x}	=>2F(~
s:up ¤	5/>Lah
s:up ⏎	a;eH2;
s:ursina geb	MLCMLa
s:us #	^:GDaC
s:us by	QHU[F6
s:us close	@KSd7H
s:us later	_M;SSC
s:us look	>NGLcC
s:us or	PN_HB:
s:us that	CG:KCk
s:us the	bUWZ,9
s:us this	cLZI:;
s:us you	HM:DdG
s:us your	^H>ALX
s:us {x}	-Ga<*p
s:us ⏎	YH=H?V
s:usd #	CIKMNa
s:use by	5GkF8A
s:used to	@NMJ@a
s:uw #	[?QC7L
s:uw .	/<ZDSZ
s:uw :	]JbLS7
s:uw is	<5S<Jd
s:uw op	P>AW8[
s:uw uiterlijk	HM[M/Y
s:uw van	;D.EaW
s:uw verloopt	KKdHT7
s:uw verzeker	=>U9AX
s:uw voor	<LPaAL
s:uw vóór	7L4@[Y
s:uw wordt	TB;T@^
s:uw ⏎	SI;K>e
s:v #	=M9J=n
s:v ⏎	DJ7L>p
s:va entro	VBNId6
s:va {x}	>b=JBJ
s:valable {x}	TI]Ha6
s:vale al	AF_?8M
s:valeur débit	DEHKGa
s:valid :	>HXF?N
s:valid {x}	GHeI:A
s:valida al	^LXJ@5
s:validity {x}	KNkNH2
s:valido al	;GaC?H
s:value #	7CfJa<
s:valuta dare	HGJLIe
s:van .	>D5EZX
s:van jaar	?@_@;W
s:van the	[HEKa?
s:van ⏎	KCJ@NZ
s:vat #	[R;LHV
s:vehicle #	=JKK8c
s:vehicle for	<KZKLL
s:vence {x}	XJHNa=
s:vence ⏎	9H?DCl
s:vencimiento #	RF3LHX
s:vencimiento {x}	CUaG?B
s:vencimiento ⏎	g,,APB
s:verlengd opzeggen	MO<aBI
s:verlängert um	AJ:eGC
s:versare il	IABG=a
s:versement #	]7?GLG
s:versement ¤	P?KKNT
s:vertrag bis	IMX@DM
s:vervaldatum ⏎	Q>4FbA
s:verwachten op	d@HMa2
s:via #	6@RF:j
s:via ⏎	=HDTFf
s:vigencia desde	aC7CH[
s:vigor el	;FbF:J
s:visa #	3e7JE[
s:visa a	HIFMIa
s:visa this	MLeON:
s:visa ⏎	RK@NDa
s:voldoen #	bFC?CI
s:vom bis	OBPB1^
s:vom und	HMCLId
s:vom ⏎	_13A-S
s:von #	HUiJ@5
s:von .	>I8JXa
s:von bis	MGNE1a
s:von eur	R0DJFg
s:von euro	R[>ADO
s:von konto	S[AGH5
s:von monaten	EIgAH9
s:von wochen	<KMZAP
s:von ¤	V/2L<d
s:voor #	-BMZ>^
s:voor .	8>DYO]
s:voor eerst	?f?HCE
s:voor jaar	HUYD6P
s:voor ⏎	[>7J4c
s:vote the	=LAKYV
s:votre #	V>]EWF
s:votre .	T<=QSR
s:votre :	PfP;]3
s:votre a	<GCCDe
s:votre au	JI7YZR
s:votre avant	VE9Jd9
s:votre de	DIX9MU
s:votre du	@B>GFq
s:votre en	LHYK;V
s:votre est	G3L3:k
s:votre habitation	FMqGI,
s:votre le	RH<?:_
s:votre se	AHcUD9
s:votre sera	@J^C@L
s:votre ⏎	@PHC=c
s:voucher amount	|FLNM%
s:vous #	5X:@;j
s:vous de	Z9-WIU
s:vous jusqu'au	bD3Gd"
s:vous la	n@EW8Q
s:vous le	QF>ULR
s:vous versé	ABFMGh
s:vous à	PA;>cO
s:válido el	DMEEEb
s:w f	JF_K<H
s:want #	eKAF<D
s:want money	RLCL=W
s:want renew	QLcU?<
s:want stop	AL[Z8Z
s:was #	3aOJCa
s:was .	RD@?ZN
s:was and	ENdMKD
s:was before	MO@NNb
s:was by	:A7GQo
s:was for	6KfJGL
s:was from	?HSNM[
s:was in	7K>I[c
s:was on	NCXJ<U
s:was out	HO@OMc
s:was to	T@0H<h
s:was with	ELFNGf
s:was {x}	TE@N<c
s:water #	P@KMJZ
s:water be	HL>OMf
s:we #	_8YD7G
s:we .	YYZCa1
s:we ask	_K^K72
s:we at	TJBM?Z
s:we by	MU?HDU
s:we charge	mTEHI2
s:we clos	:L_KCM
s:we collect	JeCJH@
s:we de	;eDH@H
s:we for	bALF,N
s:we from	9C,fPN
s:we have	KHHkD>
s:we hold	]K6GUI
s:we in	TH:ETU
s:we it	a=8LCY
s:we off	QDFG;]
s:we on	QX6YGQ
s:we op	-S_@Z>
s:we pay	0IKKZi
s:we receive	[NGKZ>
s:we send	9LGNKj
s:we the	^6=WGJ
s:we to	O</L?k
s:we uw	CHLB=]
s:we you	1<bA@a
s:we your	S8)LYc
s:we'd grateful	gNMLE;
s:we'd to	9L9aHa
s:we'll again	SDGJ:X
s:we'll it	G<R<aP
s:we'll on	]<UIc7
s:we'll the	SM4T+Y
s:we'll this	4dJLGO
s:we'll to	TER?6a
s:we'll you	2H5KJu
s:we'll your	U]3B1M
s:we'll ¤	<k<IHC
s:we're on	SNCJ9Z
s:we're our	:LSKHa
s:we're the	[K9HEU
s:we're to	^H?N]>
s:we've you	:MZI=a
s:we've your	A?'C?t
s:week #	d:AMHK
s:week .	Z?_BY/
s:week hour	:KOOOf
s:week it	FOaCHF
s:week on	baREg%
s:week the	IEcN>K
s:week you	ME3I8g
s:week {x}	:JaM,U
s:week ⏎	REAK<Y
s:welcome ⏎	LN=OKe
s:wenn bis	MGJ^=H
s:wenn nicht	@Gn@>0
s:went on	?>;LDm
s:were for	[O<MFT
s:were on	GE>KBe
s:were to	CMIONa
s:were until	aO>NEL
s:what left	d[AMG3
s:when spend	JNBOOa
s:which #	6EeMGA
s:which be	bY:M=F
s:which due	9LJLCc
s:which had	ENIOMa
s:which have	>NNNLa
s:which on	YZ7IVL
s:which to	aL@MBP
s:wie am	8QNCeG
s:wieder .	;EV^;J
s:wij dit	CaIKGT
s:wij het	AS<a>V
s:wij u	j@5BRA
s:wij uw	WDR[9H
s:will a	=I?NFk
s:will added	RW9LET
s:will at	5EXFSV
s:will automatically	+hXAKI
s:will back	:KINBg
s:will be	R5RC<Z
s:will between	JJANEi
s:will by	2_AL?a
s:will cancell	SJdEH<
s:will charg	"uDO=7
s:will clos	:FRLB[
s:will collect	:[AL?O
s:will credit	9CANLi
s:will debit	hG2I?H
s:will for	T@aH<@
s:will from	Zd9E?;
s:will hand	5I?NHo
s:will held	;KIN^I
s:will in	C=UA5^
s:will it	W<-AHa
s:will longer	8IbICE
s:will made	5IKONl
s:will mail	>L:CaQ
s:will off	a<KI=L
s:will on	a:A@^M
s:will open	^JbLA:
s:will out	ALGJ9c
s:will paid	@@;LIi
s:will place	MOMOEa
s:will post	?M=NDj
s:will put	h?@LF=
s:will ready	AH?N]O
s:will releas	?I@MBi
s:will renew	GEBEHg
s:will sent	SEFM@Y
s:will shut	<K7MEo
s:will taken	ab4K@;
s:will the	PQVA3P
s:will to	C9mEX7
s:will with	@IaMGN
s:will you	6@cE/b
s:will your	IZ@?.Y
s:will ¤	Cb7YGL
s:wind on	=K[JCL
s:winter ashore	GLGOIb
s:winter is	]LUN?C
s:winter payment	1LHMDp
s:winter {x}	DM6LCn
s:wir #	_5CIDM
s:wir :	T88D9a
s:wir ab	9d@GAE
s:wir am	7Z9a6U
s:wir bis	>H<I>k
s:wir dann	EHLKLa
s:wir ihn	Kf@HF;
s:wir ihnen	a?;E]F
s:wir ihre	aH7LFY
s:wir sie	n>8C/?
s:wir um	QF@=_C
s:wird .	GKCMIb
s:wird am	:b6CIQ
s:wird beitrag	aKINLB
s:wird bis	=FCIGf
s:wird dem	jCXB57
s:wird {x}	@Z9N9a
s:wit uw	LH@KIb
s:with #	W:cIPD
s:with .	aE<EWC
s:with :	aL8NET
s:with before	dJ4DSG
s:with by	[CPP=L
s:with card	ZAHC8X
s:with check	dEXMJ6
s:with employer	MO?OKd
s:with from	1AYDBT
s:with is	T:UJUG
s:with of	aNFOI@
s:with on	]DZXW6
s:with payment	PdGOL<
s:with wage	3EAK:o
s:with will	?IjJ^0
s:with {x}	kMWNF3
s:with ¤	8E@LJm
s:with ⏎	HM?J_I
s:within days	W@HEWK
s:within hour	?NJKY[
s:within week	CMHN8f
s:without up	NKP@b7
s:wo #	FLHN2p
s:wochen .	ELHL;g
s:word due	+J>Jt2
s:wordt op	;a9G:Q
s:wordt voor	FGhYK5
s:work #	T@>I;Z
s:work .	_@4JTM
s:work :	@LfM=B
s:work the	<LCJ?f
s:work your	DM;OHk
s:world day	BK;LWU
s:worth #	=D]NKP
s:would been	8MLNKg
s:write us	AMBaQ>
s:wrong us	@NFKf>
s:würden zu	EHLKLa
s:x #	caYFM3
s:x ⏎	c>PEW8
s:xxx ⏎	LMGOGb
s:y #	]D[>8D
s:y .	2X/aOL
s:y :	5YHFSZ
s:y de	X?X;2N
s:y el	QXlE@-
s:y {x}	/AVKVX
s:year .	?GjGW/
s:year and	C]^HH5
s:year it	>KaYF;
s:year n	[E=JKJ
s:year on	QCZG3M
s:year the	.aWV7K
s:year to	:GPYPR
s:year we	9J^IJP
s:year you	@BabB8
s:year your	8FYW8Q
s:year {x}	g>1?:Y
s:year ⏎	MBW:RM
s:yearly advance	DLNNNa
s:yearly of	TV9NLS
s:york #	gCNOM;
s:you #	);YA+z
s:you .	S5a3TG
s:you :	_AQFR=
s:you ;	/JSL;g
s:you a	3@HZRa
s:you after	:FNF@b
s:you ask	<OFJcJ
s:you at	6K_L:]
s:you be	7=iCUA
s:you before	BE,LRc
s:you book	@NWN@V
s:you by	NF1OIY
s:you cancel	5JMJSW
s:you come	5KBG^a
s:you do	:Y0EgQ
s:you for	Q<N@IW
s:you get	NL4K4k
s:you have	DAZ5"c
s:you her	aI?KZ@
s:you in	aAnB.8
s:you is	9OjLY3
s:you it	y>Q6I%
s:you later	7LXa4Z
s:you leave	CMIa6W
s:you make	]N8C]>
s:you me	eH6E2S
s:you more	JNOcI9
s:you no	<KaI=[
s:you not	,FSX@d
s:you noth	1>GLCq
s:you on	a;=<KV
s:you our	aNANDD
s:you out	9@QZaD
s:you paid	XG<M>S
s:you pay	hR5?3C
s:you requir	WJdEA;
s:you see	0BGMEo
s:you send	9K^C+h
s:you stay	<NhJC@
s:you still	<KMO6b
s:you tell	CM4Ta;
s:you the	o7L3T=
s:you through	dL<HBD
s:you to	SNgU?9
s:you two	7IYK?Y
s:you until	[aE_H;
s:you up	aG<A@U
s:you us	OOI]=Q
s:you use	@HeK8L
s:you will	<a]LD@
s:you with	/FZ?E[
s:you you	3JPLbI
s:you your	^BJ6LM
s:you {x}	2BNLTY
s:you ¤	;45B.s
s:you ⏎	Y?/aAJ
s:you'd to	ZGXZ8D
s:you'll it	8MWLFc
s:you'll paid	1EENLp
s:you'll the	/LPKAn
s:you'll ¤	<DFLMg
s:you're .	XG:@CX
s:you're for	aLBLII
s:you're the	YM?Lf9
s:you're to	&@K=ad
s:your !	>J<KeI
s:your #	W/fB/F
s:your .	R2_>NK
s:your :	_YB@IH
s:your ?	>J=>fN
s:your account	JbKGND
s:your again	e79KBO
s:your agreement	f@_LM4
s:your aid	FM=NZa
s:your and	KaF;UK
s:your are	ZGlI26
s:your as	IaZF=F
s:your at	_DX@^5
s:your back	_H-XR@
s:your balance	?J^ONH
s:your begin	HJ9MYT
s:your bill	a>6J;X
s:your box	;E]Y7I
s:your by	A7(HKq
s:your can	DK>L>i
s:your car	?GWLB]
s:your card	YCI@VO
s:your certificate	EG8D]b
s:your charge	D>@LHf
s:your check	U:QKa?
s:your come	?FaJEJ
s:your cover	T:OCMS
s:your credit	CIiMC8
s:your dated	,HJNKv
s:your day	.DGGKh
s:your debit	Bb=MHH
s:your detail	6I7DdT
s:your direct	8hANFC
s:your ends	R={?9(
s:your finish	DFeLI>
s:your for	=3OL[V
s:your from	OX7G[P
s:your has	;8JQ@k
s:your in	H1OBWW
s:your instalment	Cg>LDA
s:your is	K/W>HY
s:your laps	aKJDSE
s:your last	CN_K?J
s:your lease	>CUAaD
s:your licence	PKPV=R
s:your loan	HJTL?V
s:your matur	GJhMH:
s:your meter	?ILJQY
s:your month	R9M?bF
s:your mrs	BGCMFf
s:your must	XH([XK
s:your no	@GaCRQ
s:your of	9-d:3n
s:your order	U?6KaI
s:your park	DMmKC4
s:your pass	6F^FUJ
s:your passport	HKCL>e
s:your pay	BA:MJg
s:your payment	ER<A4e
s:your pension	=H6NCn
s:your phone	EIDBQa
s:your plan	Uf?UPA
s:your policy	FK;JZb
s:your portal	cDKMLC
s:your premium	;;aMNR
s:your price	;MPMKU
s:your rate	8D[LKQ
s:your renew	L_Q_79
s:your rent	Y;CIES
s:your return	2H@HfP
s:your says	8=]J@L
s:your service	>L4NLq
s:your so	^KBG<T
s:your start	@I/KEs
s:your statement	WB:L@a
s:your stop	CKeIJB
s:your subscription	OaR>7L
s:your term	?LdNK@
s:your test	EL@J<k
s:your the	^XBC9O
s:your ticket	IJ^B:V
s:your to	?8da5M
s:your trial	AZeLK7
s:your until	WHZa(;
s:your up	[KCa4W
s:your vaccination	HN=Ee@
s:your visa	aIaK;:
s:your visit	HMDNaF
s:your wage	EA?KEe
s:your was	BFCGOb
s:your will	YFb4(C
s:your with	.aeGEH
s:your within	5H>M<o
s:your year	aAaG=;
s:your {x}	6H9HRf
s:your ¤	XX8H2N
s:your ⏎	R2AAUU
s:zahlbar {x}	X>?I@Z
s:zahlen #	p8HKK4
s:zahlen so	BGLMMa
s:zahlen spätesten	VM@KTM
s:zahlen ¤	fKKIL=
s:zeitraum {x}	_H9JDL
s:zeitraum ⏎	:E^E=N
s:ziehen wie	=cJLMB
s:zijn op	>FB]:X
s:zo #	HLDN<i
s:zone ⏎	CESG5T
s:zu #	a=@A?P
s:zu %	8J7DHn
s:zu .	CFR9+d
s:zu :	aKJMJ?
s:zu bis	Y>YHa;
s:zum .	8Xa>1W
s:zur {x}	fEFJF=
s:zusätzliche #	BIKNOb
s:zweite .	GLEJaB
s:zwischen und	IK@KGe
s:zählerstand am	KMAMIc
s:{x} #	]N@>AW
s:{x} .	9TK.Hc
s:{x} :	7@L>ZW
s:{x} ;	;k<:^2
s:{x} a	b>LEV>
s:{x} ab	EF6E7o
s:{x} ablauf	BGbLJB
s:{x} account	GKAMBf
s:{x} after	0]UNIa
s:{x} again	@MEOJg
s:{x} al	CD^FZ=
s:{x} am	IV.FSY
s:{x} and	]KKI7M
s:{x} annual	5GCK9r
s:{x} are	IIU:9Z
s:{x} at	^MAN@M
s:{x} au	_EkD31
s:{x} aufnahme	MMDOLa
s:{x} b	@IfMB>
s:{x} balance	fGAM?C
s:{x} be	_?.J0S
s:{x} behandlung	IMENKa
s:{x} bill	DK>MGm
s:{x} bis	<L6JgF
s:{x} by	3LDF=n
s:{x} c	?KgMH:
s:{x} caduca	EJgMI9
s:{x} can	hN?MG<
s:{x} canone	@BIMLg
s:{x} charge	AJHOHf
s:{x} clos	IL>N=i
s:{x} coche	CJEMLa
s:{x} collect	N:6IeK
s:{x} cover	?KHJJ_
s:{x} cuota	j>ANN:
s:{x} dal	HI8I;s
s:{x} das	:XSDAP
s:{x} date	fAHY/B
s:{x} day	1G5JKm
s:{x} de	HTZW1L
s:{x} deliver	ILAJ<c
s:{x} den	:YMK>^
s:{x} deposit	OE=LI[
s:{x} der	6QUG;X
s:{x} die	8=GJNa
s:{x} disdetta	IK?PUV
s:{x} du	ILEOMe
s:{x} due	b6_D?:
s:{x} e	GC;E5n
s:{x} einddatum	B?hI@<
s:{x} einde	FJdKGA
s:{x} el	C_33"j
s:{x} en	F<B4Kf
s:{x} end	@KpJL4
s:{x} ende	5@FG;a
s:{x} ending	W;eNL=
s:{x} ends	6FWDPK
s:{x} expir	AH|KD%
s:{x} expiry	KLaML>
s:{x} fecha	I?fN,G
s:{x} fin	S=L84W
s:{x} final	aDFNJD
s:{x} first	_6OCPG
s:{x} for	?L=NHj
s:{x} free	ELDDcB
s:{x} friday	9J;J=r
s:{x} from	,f&I;^
s:{x} fällig	X1SE/P
s:{x} fälligkeitstag	T>>H?U
s:{x} garantie	KIbLI:
s:{x} garantía	@IgLD<
s:{x} geldig	KMkLH6
s:{x} gültig	ILnIH2
s:{x} h	9FRD&m
s:{x} have	gI<I4H
s:{x} het	?@JB6i
s:{x} i	-H^J<g
s:{x} if	0>O@ea
s:{x} ihre	;H9E_^
s:{x} il	*;R?Vc
s:{x} in	KUK9TQ
s:{x} instalment	aHMON@
s:{x} invoice	=MKONg
s:{x} is	NJ[M:L
s:{x} it	7CM[%d
s:{x} join	NOIOHa
s:{x} kündigung	MN@bCB
s:{x} l	LLANMd
s:{x} la	@JG1Ae
s:{x} las	FHcB-Q
s:{x} last	YQF>UG
s:{x} le	>]P=MQ
s:{x} les	?LILcF
s:{x} loopt	GIgJJ:
s:{x} m	RDF;>[
s:{x} member	TE5E9h
s:{x} mit	BH<J=i
s:{x} new	TY3L@X
s:{x} next	>MOCWQ
s:{x} no	3ZL:XT
s:{x} notice	HLBDJb
s:{x} nächste	>OAEd1
s:{x} of	>KaMEH
s:{x} on	YY?E5U
s:{x} op	[9/=VW
s:{x} open	=L>@@o
s:{x} our	;LHO@k
s:{x} out	9H]NKI
s:{x} paid	bH3I>R
s:{x} part	9JlH@5
s:{x} pay	uEOHB-
s:{x} payment	X[@LA@
s:{x} period	?G3MLs
s:{x} periode	NN>NNd
s:{x} please	TJR:NN
s:{x} pm	EI<M1s
s:{x} price	@KCOEf
s:{x} print	9K=LEp
s:{x} prochain	;CbCV9
s:{x} próxima	9:SHc@
s:{x} próximo	=P7F;d
s:{x} période	JN:NLl
s:{x} rata	];DOML
s:{x} receiv	7MIMBm
s:{x} reminder	?LLOOd
s:{x} renew	:>BZDa
s:{x} reopen	DMENDi
s:{x} rest	a>3I=R
s:{x} scade	/:wL27
s:{x} scadenza	^GM==E
s:{x} se	5aQLb8
s:{x} second	e?EI6L
s:{x} seconda	W@KMJL
s:{x} service	7JVI8W
s:{x} should	;J[I3[
s:{x} si	ZFEiK0
s:{x} sign	AM]J7Y
s:{x} so	TU?J:X
s:{x} start	:J>a8K
s:{x} stay	BJGMDa
s:{x} summer	aN?NCZ
s:{x} t	AMCJMf
s:{x} tax	JKbMKD
s:{x} te	j=<FJ?
s:{x} term	BK8KAm
s:{x} termine	S<fR36
s:{x} that	7LaL>[
s:{x} the	bL9D7X
s:{x} then	d>ELa:
s:{x} there	=IKMEb
s:{x} through	BM=NDk
s:{x} ticket	?I9GBj
s:{x} to	98qR_0
s:{x} tuesday	*GJK4z
s:{x} u	9<4?Wf
s:{x} uhr	K;d>R<
s:{x} ultimo	HTSA9S
s:{x} und	IC4DJk
s:{x} uns	FMJOIa
s:{x} until	:FcG@D
s:{x} uur	HK]J9L
s:{x} vacacion	AJeMH>
s:{x} valable	IN@HFc
s:{x} valid	?FlGA8
s:{x} valido	HNgKI:
s:{x} vencimiento	DMYF-O
s:{x} vertragsende	HDlAF4
s:{x} vigencia	INdMJ?
s:{x} votre	>EVBXM
s:{x} we	^7YL;G
s:{x} we'll	Z2/DbH
s:{x} we're	PICM>^
s:{x} will	;HZNFW
s:{x} wir	j>LD;?
s:{x} with	PK:K>a
s:{x} y	I:0?_T
s:{x} you	aBIXFG
s:{x} your	G:@EXZ
s:{x} zahlbar	DaFIJL
s:{x} {x}	Kl"<Ea
s:{x} ¤	UJ4SIS
s:{x} à	WDh8.>
s:{x} échéance	F.RH@Z
s:{x} último	ND8B=a
s:{x} ⏎	:JL@W[
s:¤ !	;I>K9p
s:¤ .	hI>K,N
s:¤ :	al7VA&
s:¤ a	K]JH-U
s:¤ abonado	FGGLMa
s:¤ and	^L/HUF
s:¤ are	_ITJ;G
s:¤ at	ZH@MCO
s:¤ au	@@HJLd
s:¤ auszahlung	>@?MCf
s:¤ back	4HFJ:q
s:¤ before	eH@IHA
s:¤ beginn	[<FLa;
s:¤ bezahlt	DFDMMa
s:¤ bis	l@@3CB
s:¤ bitte	lKKD??
s:¤ cad	AGGLMe
s:¤ card	<;]HLT
s:¤ cash	/CZKBa
s:¤ charg	:8FKNk
s:¤ clear	AKGNIc
s:¤ come	L]1HGM
s:¤ con	iC9JA@
s:¤ das	<CB:Gn
s:¤ date	aC?EJK
s:¤ de	;JFMMd
s:¤ del	D?]98X
s:¤ deposit	ULGJ>T
s:¤ der	;NFHFa
s:¤ die	TJ;AEX
s:¤ due	JA7K;d
s:¤ each	^R<F9H
s:¤ en	I^aKK:
s:¤ entro	LY8/)Z
s:¤ er	f9HLGB
s:¤ est	9H;KLo
s:¤ excl	4YBJMT
s:¤ exigible	nDGLH2
s:¤ fecha	]19I@^
s:¤ for	Y:(RIV
s:¤ from	Tb7??D
s:¤ fällig	TU%D1L
s:¤ fälligkeit	V3@IBQ
s:¤ goes	PQ9MJU
s:¤ has	]E@G6N
s:¤ hasta	@@^AJT
s:¤ if	dF?Q1F
s:¤ il	OABT@S
s:¤ in	W=/D[P
s:¤ incl	T^<FFC
s:¤ is	aS6F5M
s:¤ iva	0YeACC
s:¤ la	HY8P1V
s:¤ last	AJGKIc
s:¤ le	Fa[8=K
s:¤ leav	YaILL9
s:¤ m	OX1IFa
s:¤ mes	;aIDBJ
s:¤ mois	<PHM@a
s:¤ must	gKI[=+
s:¤ niet	[KE=JJ
s:¤ no	PG>aBM
s:¤ noch	qG;AA3
s:¤ nous	aB_:>:
s:¤ now	gCEOL;
s:¤ off	?B.IEr
s:¤ one	VF8MLT
s:¤ op	L=5BB^
s:¤ open	kJDI@6
s:¤ or	aLHI>M
s:¤ over	TCBI6V
s:¤ p	6ZNVDQ
s:¤ paga	GaAJc6
s:¤ paid	=?dIWL
s:¤ par	:N_CFM
s:¤ payable	R;]FHQ
s:¤ per	IZVI>G
s:¤ periodo	WC=IIP
s:¤ plazo	^A<?BI
s:¤ please	iMMLD6
s:¤ plus	aU3>>M
s:¤ pp	FHHMEd
s:¤ prochain	;^BU=K
s:¤ prélevé	FdLNL;
s:¤ prélèvement	aBHJMM
s:¤ reach	BFUJEb
s:¤ receiv	M@[IJK
s:¤ reduc	aNOOOB
s:¤ reward	=JeNN<
s:¤ scadenza	HY";DZ
s:¤ se	TX<B,N
s:¤ seront	W=HMHT
s:¤ should	PHEL=a
s:¤ sie	^DDO;J
s:¤ so	aMFM@R
s:¤ taken	B5DNLl
s:¤ te	HFFD@^
s:¤ that	5FJMGo
s:¤ the	E?HMGb
s:¤ this	aL>J@Z
s:¤ through	aH;I@F
s:¤ to	kJOY+6
s:¤ troi	K7LLM[
s:¤ uiterlijk	kJKMM7
s:¤ until	<E3LFl
s:¤ usd	cFJMLH
s:¤ vence	@dQNN>
s:¤ vencimento	YY<GJ2
s:¤ vencimiento	V]"B5M
s:¤ voldaan	9?eMFF
s:¤ votre	e1@HCS
s:¤ vous	jHDP?6
s:¤ want	QEHLb5
s:¤ was	UR7GCS
s:¤ when	bDEG^7
s:¤ which	@U@E8h
s:¤ will	@aFK?V
s:¤ wir	PUC?@T
s:¤ wird	:[VIDL
s:¤ with	VX9KEN
s:¤ within	SK:LBW
s:¤ wordt	f7EMJ?
s:¤ you	6FPK:j
s:¤ zahlbar	^8HGKH
s:¤ zum	]4aE?A
s:¤ {x}	ADiRRI
s:¤ ¤	<T.DCg
s:¤ à	Ma>83Q
s:¤ échéance	QOQ?>K
s:¤ ⏎	XXAE1[
s:ª :	[D<C[6
s:ª entro	dKKKCA
s:º #	AT5JFk
s:º .	_>?LCH
s:º ⏎	NaQF_;
s:à #	NH*BT^
s:à .	G?c;@N
s:à :	DNOHCa
s:à au	QD3^RD
s:à avant	=3rQ;B
s:à charge	da>HF7
s:à de	M>/KAf
s:à du	=EK7Wa
s:à h	HE/>ZZ
s:à jusqu'au	WDW;=R
s:à le	GVOTf;
s:à pour	Z95SSJ
s:à terme	FJkJH6
s:à ¤	CR^N:M
s:à à	jG?G_0
s:à ⏎	aGWG@H
s:ça le	_HXIF@
s:è .	[J?BaE
s:è fino	6Gf9-I
s:è il	T9<B/d
s:è in	_BYCZ:
s:è per	<ZRBi5
s:échéance :	@;WJJP
s:échéance {x}	WL7CGW
s:échéance ⏎	X7X??F
s:été .	^G=;i4
s:été le	=6-R>u
s:último de	g?^IG2
s:über #	CHANJh
s:über eur	?[INKU
s:über ¤	S8]CGI
s:überweisen bis	BLEDAe
s:überweisen den	dGHI>S
s:übrigen :	GLEJaB
s:částka #	aGCG?C
s:द क	[D=F?K
s:न :	[D=F?K
s:ल न	[D=F?K
s:⏎ #	VLOF@S
s:⏎ %	[A2E=T
s:⏎ .	;Q]?4S
s:⏎ :	GAR?YW
s:⏎ ab	D9VG<T
s:⏎ abbuchung	>g?HF:
s:⏎ abonnement	JHdGJC
s:⏎ abono	EKbFDD
s:⏎ actual	?HLF<_
s:⏎ addebito	EbGLK;
s:⏎ after	_?TF@B
s:⏎ agreement	+IBHCm
s:⏎ al	F1&@/z
s:⏎ alle	HICL9g
s:⏎ am	E5J>"s
s:⏎ amount	aAGMKH
s:⏎ an	9B6F;r
s:⏎ and	I1a=%Z
s:⏎ annual	9FSKDa
s:⏎ annuelle	8XGHHZ
s:⏎ ante	o@h4K"
s:⏎ anual	FD4JCo
s:⏎ application	>L>L8j
s:⏎ as	?FDKGe
s:⏎ at	SFKH;[
s:⏎ au	Fa,B1^
s:⏎ auf	?HbFGF
s:⏎ aus	LLDJJa
s:⏎ avant	SK4Z8Q
s:⏎ avez	XJV<SB
s:⏎ away	9K:LEp
s:⏎ b	7?uH32
s:⏎ back	>L<I_Q
s:⏎ balance	O:VLIS
s:⏎ bank	gaMNJ3
s:⏎ be	JMC?3g
s:⏎ before	N?eSC=
s:⏎ begin	>ICK;l
s:⏎ beginn	KMIMGb
s:⏎ beitrag	>ZHLK_
s:⏎ betaald	DJINMa
s:⏎ betaaldatum	q8IGK0
s:⏎ betal	H8cKEH
s:⏎ betrag	UY@GBF
s:⏎ between	MNHODd
s:⏎ bill	?^?KDQ
s:⏎ bis	GUVY@G
s:⏎ bitte	]M@;PE
s:⏎ bitten	eJJHAD
s:⏎ book	YG1LaC
s:⏎ bought	=JGLJi
s:⏎ box	XD<A7Z
s:⏎ break	HMAMHc
s:⏎ by	H,a43_
s:⏎ camp	MNGMCe
s:⏎ can	RB:NUV
s:⏎ cancellation	>MDZa8
s:⏎ card	6bOG@K
s:⏎ carte	ICjLH9
s:⏎ change	>F=CcH
s:⏎ charg	e8JLMB
s:⏎ charge	7^,FE]
s:⏎ check	B>d@1T
s:⏎ clas	HG<KaH
s:⏎ clear	FJALAc
s:⏎ clos	'F.GYX
s:⏎ code	6I2M9t
s:⏎ collect	HfDK9D
s:⏎ collection	YYCKL<
s:⏎ come	8K?N@k
s:⏎ committee	VK@M;T
s:⏎ compter	HMGMIb
s:⏎ con	D<R@RY
s:⏎ confirm	:LIN>k
s:⏎ contract	@LMHGa
s:⏎ contratto	LKGJGa
s:⏎ contrôle	?JeD[1
s:⏎ court	3H?M<p
s:⏎ cover	>HHKI^
s:⏎ cuota	;]:LEQ
s:⏎ d'effet	GJ;LHk
s:⏎ da	I=5PdE
s:⏎ dag	5=T=/a
s:⏎ dal	A?XB3S
s:⏎ das	3=KGEm
s:⏎ data	LKFMHc
s:⏎ datum	[H<a.@
s:⏎ day	N9N;dF
s:⏎ deadline	JC?;PX
s:⏎ debit	4gYI@D
s:⏎ del	BEB;2w
s:⏎ deliveri	EM?NCh
s:⏎ dem	EI8HGl
s:⏎ den	0<#CDv
s:⏎ deposit	I<BKEa
s:⏎ der	W<L>e?
s:⏎ des	-?-DhS
s:⏎ desde	GG7MKp
s:⏎ di	MKB6eF
s:⏎ dicht	LN;JGg
s:⏎ die	?Ed@8G
s:⏎ disregard	ANOOJa
s:⏎ do	WE8I[E
s:⏎ dose	7C8HFk
s:⏎ draw	EIANDd
s:⏎ du	AMAFNg
s:⏎ due	IBf@VE
s:⏎ día	j?8C;H
s:⏎ e	e/%>2K
s:⏎ effective	EL2MMp
s:⏎ el	R'I1TV
s:⏎ en	?QFQ(f
s:⏎ end	1EI=Eb
s:⏎ ended	CK9NKf
s:⏎ ending	3<PKIa
s:⏎ ends	=C~FA(
s:⏎ entro	I;aQG3
s:⏎ er	aJ?HHI
s:⏎ erste	LKHM;e
s:⏎ eseguito	EFBK=i
s:⏎ expect	dGJMAE
s:⏎ expir	<EOFBW
s:⏎ fattura	4YXFDK
s:⏎ fee	TIHM?T
s:⏎ fino	]Gw92"
s:⏎ first	?@8LBr
s:⏎ for	"8AAXq
s:⏎ form	VL@GeB
s:⏎ fr	?CGLi:
s:⏎ fällig	2/TJYd
s:⏎ für	J=1^a>
s:⏎ garanzia	?IeHG<
s:⏎ giorno	WAXF6N
s:⏎ go	OJ@NIZ
s:⏎ générale	AH@G[L
s:⏎ h	<M@KGl
s:⏎ haben	ZD?G?[
s:⏎ had	@LJNId
s:⏎ half	_9CH?F
s:⏎ hall	FMJM6l
s:⏎ has	aM6IBN
s:⏎ hasta	V;aa'?
s:⏎ have	aDCDKK
s:⏎ hear	INEKBf
s:⏎ held	=MCMIg
s:⏎ het	mIBH=6
s:⏎ hold	[LOJZ6
s:⏎ holiday	;HDOLi
s:⏎ home	:KBLDo
s:⏎ hope	ALMNAc
s:⏎ hour	AMHNGi
s:⏎ huur	DEHJBb
s:⏎ i	MFaJE<
s:⏎ if	YEa>N9
s:⏎ iii	dNMOJ>
s:⏎ il	VY,PGS
s:⏎ in	A:R8Gc
s:⏎ inspection	9A?GXa
s:⏎ invoice	1<EKDv
s:⏎ is	Y[(AOT
s:⏎ issu	?L?AEm
s:⏎ ist	JEPHe=
s:⏎ it	MX[9JD
s:⏎ jahresrechnung	GLAMHa
s:⏎ jour	LEMY<Q
s:⏎ junta	HLHNaE
s:⏎ jusqu'au	GDa>?K
s:⏎ k	;LaMHL
s:⏎ kan	>E0bXF
s:⏎ kr	fMELE:
s:⏎ la	aX@BCD
s:⏎ last	Vb=G7G
s:⏎ later	uK9C7+
s:⏎ le	M3H>Ha
s:⏎ lease	:B[C>R
s:⏎ leave	U@e<:@
s:⏎ lecture	JLHMd?
s:⏎ left	IN;NJe
s:⏎ lesson	)@@Il>
s:⏎ let	hMEHO7
s:⏎ licence	ELbKDD
s:⏎ lift	aI<I9L
s:⏎ ligne	IIFNIb
s:⏎ limite	QB]]E1
s:⏎ lo	iIEEA8
s:⏎ look	aF=Ja;
s:⏎ loopt	aFDFIT
s:⏎ límite	w@Y=F"
s:⏎ m	=AZ<6Y
s:⏎ made	DICL@h
s:⏎ mail	NG9:2m
s:⏎ may	LJG@i=
s:⏎ meet	/E=IBj
s:⏎ membership	AJFFLa
s:⏎ mit	D<aGPN
s:⏎ mo	EKIMHe
s:⏎ monteur	JKJLbA
s:⏎ month	DK:JIi
s:⏎ more	fICNAI
s:⏎ mot	>BfI>E
s:⏎ move	=J<K[[
s:⏎ must	mD85r"
s:⏎ möglich	HG7_>W
s:⏎ n	QAOH@V
s:⏎ nach	:FTHb@
s:⏎ nd	U]AG=F
s:⏎ need	QD_1*W
s:⏎ neue	DB@H6o
s:⏎ neuen	FV_F?E
s:⏎ new	N9QK5c
s:⏎ next	Rb2Gd6
s:⏎ night	<HaKn0
s:⏎ non	NL;PA]
s:⏎ not	FJ=Faa
s:⏎ notice	MC@8Cg
s:⏎ nr	AH0NGv
s:⏎ number	2M:NEv
s:⏎ nächste	D[CL6]
s:⏎ o	aG7>8X
s:⏎ obra	DG=J6n
s:⏎ of	XC@REY
s:⏎ off	;H5K_d
s:⏎ office	?KHLAh
s:⏎ ohne	QL:CA_
s:⏎ old	EK;OGk
s:⏎ on	Z/CARV
s:⏎ one	WG2GTY
s:⏎ online	7E[HTU
s:⏎ op	4#P;Hd
s:⏎ open	7I9I-}
s:⏎ or	^E;;UE
s:⏎ order	RP@MZI
s:⏎ our	dJ?KCB
s:⏎ out	F5NC2^
s:⏎ over	LLULa=
s:⏎ pagare	jKLFK:
s:⏎ pago	47JKKo
s:⏎ paid	JG7JGb
s:⏎ par	3Y>QFT
s:⏎ part	lH@KG4
s:⏎ partir	JJGLIe
s:⏎ payer	Ka8><M
s:⏎ payment	J6BIEb
s:⏎ pension	DI@OJk
s:⏎ per	O<0ZXL
s:⏎ period	?J]FES
s:⏎ periode	KNbIK?
s:⏎ plan	>EdH_6
s:⏎ policy	8@gFJC
s:⏎ por	7@T@[O
s:⏎ post	GMIN>f
s:⏎ prepar	<H=JHo
s:⏎ present	JKkNL5
s:⏎ previsto	8?2I>s
s:⏎ price	V9OGDR
s:⏎ primo	CNBMIc
s:⏎ prueba	IIfKH<
s:⏎ prévu	8a?LJI
s:⏎ próximo	[Md@U0
s:⏎ rata	G]=HBS
s:⏎ rate	3=FLJk
s:⏎ reach	qH_9-4
s:⏎ read	]H9L2V
s:⏎ ready	?JIMZM
s:⏎ receiv	<FIKBn
s:⏎ rechnung	<JLONf
s:⏎ record	@KaMWD
s:⏎ registration	[F6J=a
s:⏎ reminder	?KFNHe
s:⏎ renew	;Gj@K;
s:⏎ renewal	_F?IMX
s:⏎ rent	bI>NHH
s:⏎ rental	?FLMJb
s:⏎ report	WK@MTH
s:⏎ request	FK@=Lg
s:⏎ return	7L@_KV
s:⏎ review	EI;M<i
s:⏎ ricevuto	JKDHIc
s:⏎ room	=M8MhA
s:⏎ runs	DEgHH=
s:⏎ régler	a>CFAL
s:⏎ saldo	F=DKGb
s:⏎ sale	GMEMJa
s:⏎ salt	?JJNaL
s:⏎ schedul	<l?IE8
s:⏎ school	DI_EZ>
s:⏎ schrijven	8gLMN<
s:⏎ se	9<5F:o
s:⏎ second	^K?KFK
s:⏎ seguro	CI<LJe
s:⏎ seit	FDEIEi
s:⏎ sera	IVJM@a
s:⏎ service	3=^DGM
s:⏎ set	?KGNCh
s:⏎ should	<MAJRb
s:⏎ shut	UJ>K9Y
s:⏎ si	6B7=O^
s:⏎ sign	BKRJc?
s:⏎ small	FOIOLb
s:⏎ so	aH;@WA
s:⏎ splatnosti	dF>D;A
s:⏎ spätesten	dIDQG7
s:⏎ st	S^?I>G
s:⏎ start	)G3JLs
s:⏎ statement	C?>LAr
s:⏎ stay	[M=NF^
s:⏎ still	XL:LJR
s:⏎ stop	<JMd:O
s:⏎ su	[YJE>J
s:⏎ sum	DLFOKb
s:⏎ sunday	3G9H^P
s:⏎ suo	?BKGaO
s:⏎ sur	B3XKGg
s:⏎ t	YEl1=5
s:⏎ take	8[=LB_
s:⏎ taken	MC<MCb
s:⏎ tarif	KIBNLc
s:⏎ tarjeta	C?dKIM
s:⏎ tax	9J?L5p
s:⏎ te	eB4:0V
s:⏎ technicien	DG=GVU
s:⏎ term	ZA6B;d
s:⏎ th	cFMNN=
s:⏎ the	P@Y9[C
s:⏎ this	^@Z<G>
s:⏎ through	2AiC@>
s:⏎ thru	;IfIB?
s:⏎ thursday	8J:GdE
s:⏎ till	>JSJ_I
s:⏎ time	OB7H2m
s:⏎ told	INALFh
s:⏎ tot	L<s5[)
s:⏎ total	a>@NNJ
s:⏎ tuesday	DJDMBi
s:⏎ tuo	<=aE9P
s:⏎ two	dJbMG3
s:⏎ u	]=B:EX
s:⏎ uiterlijk	MJDR?W
s:⏎ un	S@GB<^
s:⏎ und	CC4EV_
s:⏎ until	G@l=59
s:⏎ up	a=K=X@
s:⏎ us	AC>_OL
s:⏎ used	FKBJFe
s:⏎ v	BE:K<r
s:⏎ valable	FJ<H=j
s:⏎ valid	CIaH@G
s:⏎ van	<;^F;V
s:⏎ vencimiento	_ZPJC4
s:⏎ versement	[a[K<8
s:⏎ vertrag	ML6JLm
s:⏎ via	;^FHaA
s:⏎ visa	HIdNNA
s:⏎ visit	>I@IbG
s:⏎ voluntario	aC9GHG
s:⏎ von	_<DLJa
s:⏎ voor	J<:A[S
s:⏎ vous	hD@?0X
s:⏎ válida	JMELKa
s:⏎ vóór	HE]XT6
s:⏎ was	;J;LAp
s:⏎ wasser	GF>KIi
s:⏎ we	gBXBIA
s:⏎ week	QD)H_M
s:⏎ were	XM9MDV
s:⏎ will	3eAE,g
s:⏎ wird	::8E;s
s:⏎ with	_<KEYA
s:⏎ work	YGXL=H
s:⏎ wrote	DLIOMc
s:⏎ x	CMCNIg
s:⏎ y	:@JFZT
s:⏎ year	gA"?7i
s:⏎ year's	VJ8NLh
s:⏎ yearly	76MFHk
s:⏎ yes	@J8F7n
s:⏎ you	7C%Fbb
s:⏎ you're	CN<Jr0
s:⏎ your	;SJ<gF
s:⏎ zahlen	kMLIJ:
s:⏎ zum	HL=YF[
s:⏎ zur	>DaEX:
s:⏎ {x}	]L^?AC
s:⏎ ¤	_>:E@U
s:⏎ ª	Y8AK>Z
s:⏎ º	^a:H<3
s:⏎ à	b6"b"]
t:! ! ⏎	UC7EbB
t:! ¤ #	Qa?I:M
t:! ⏎ #	5G>LgD
t:! ⏎ je	FJbI]5
t:! ⏎ your	9HaLPN
t:# ! ⏎	FL@N<j
t:# # #	Q;EQ;f
t:# # .	DZT@SI
t:# # :	AFAL9m
t:# # band	JNBNOc
t:# # bill	9MKNNj
t:# # c	DKFL>j
t:# # date	DNLONa
t:# # datum	>MGNJd
t:# # del	=K7MFu
t:# # du	?KELGh
t:# # emitida	CKKMMa
t:# # f	^IOE;J
t:# # m	V@MGBR
t:# # on	Sc0G:N
t:# # r	9HUJJW
t:# # tb	<JJMOh
t:# # uhr	9H>H6u
t:# # uur	=a@F;P
t:# # van	<@CNCk
t:# # will	?J_ONF
t:# # {x}	h.?E2E
t:# # ¤	G2DQR_
t:# # º	2G?K=s
t:# # ⏎	EALBGk
t:# % #	gIeH:/
t:# % .	-JcI?J
t:# % auf	GN<JFd
t:# % by	iNMOL7
t:# % fixed	?MZMJN
t:# % off	:C.E6}
t:# % on	KHVH=T
t:# % p	J?aA>F
t:# % penalty	ALFMHf
t:# % receiv	aOPOP@
t:# % skonto	fCAHE@
t:# % to	aNFK@L
t:# % until	aIaOM?
t:# % ¤	[FaKM;
t:# % à	rKNOO.
t:# % ⏎	H5Z?2S
t:# . bis	*?MGYa
t:# . could	;MILXb
t:# . date	;FLG;i
t:# . de	Rbb@;2
t:# . due	g=>K6C
t:# . if	[MFLa1
t:# . it	X>KKFU
t:# . kindly	kNLL><
t:# . kun	HIDGa<
t:# . last	OJBI@X
t:# . mahnung	BEELCb
t:# . next	U@@H3_
t:# . og	?F9HLc
t:# . please	QI=Ne/
t:# . quartal	>KHMGg
t:# . rate	~04GG"
t:# . termine	ANEDo2
t:# . the	UX.A4U
t:# . we	bEAI;L
t:# . you	JB2d9U
t:# . your	7DTI;b
t:# . {x}	W^PME9
t:# . ⏎	N?M<XT
t:# : #	F:VVUM
t:# : {x}	7S8ik2
t:# : ¤	dC6JBF
t:# : ⏎	eX<JE<
t:# a .	9GeK>C
t:# a head	jG=H@D
t:# a iss	@LWMHO
t:# a m	8Bj@_3
t:# a month	<Rbd5C
t:# a week	YU7E;N
t:# a year	>_TJJA
t:# a ⏎	<GQG^E
t:# abc #	4DdH@C
t:# am .	=ZCMaR
t:# am to	@MZN^@
t:# am {x}	aG9E=Y
t:# and #	BH7FY_
t:# and we'll	I96L^Y
t:# ante del	kI7J1>
t:# at the	[E>H[A
t:# b #	DMALaJ
t:# b .	VJkME3
t:# b :	GGCFg9
t:# b exp	CLhMH8
t:# b ⏎	7BVH.j
t:# bill period	@MeLL>
t:# bis #	.F,@Te
t:# by direct	DiKNK.
t:# by friday	oLJNM8
t:# by {x}	9UFFOe
t:# c #	5JCL:v
t:# c ⏎	8B1Fm@
t:# cad account	CIKMNa
t:# can be	PMeKI4
t:# cm ⏎	AHHL;i
t:# come off	Qa7HDL
t:# come out	_R=NM@
t:# date :	2K>MEx
t:# date of	CNDOMg
t:# datum {x}	9J;LEk
t:# days .	VFXEP=
t:# days so	aL;LAK
t:# days to	VI@MFU
t:# days ⏎	XJMK=P
t:# de #	VABK@V
t:# de la	BF8F<p
t:# del {x}	B?OG4^
t:# delinquent after	bEKON>
t:# desde el	CKBIFf
t:# di ¤	AKLONa
t:# du {x}	BH9KBh
t:# due date	~J<N7"
t:# due {x}	OE8MH_
t:# e #	]E;KCL
t:# e semestre	RJ?BaM
t:# e termijn	N>GMIV
t:# e trimestre	Ea?JDV
t:# each .	qJCI=5
t:# each on	i6JNK<
t:# each payable	eMOOO=
t:# emitida el	CKKMMa
t:# entro il	oDBF>;
t:# er pago	K[OOO7
t:# er versement	K>KMNY
t:# eur .	S1@GEd
t:# eur bis	;THKHb
t:# eur fällig	X:ANFU
t:# eur ⏎	tT#6):
t:# euro .	g>N3?H
t:# euro è	g=ELFA
t:# euro ⏎	_aY655
t:# excl .	4YBJMT
t:# f #	DNANJg
t:# fino al	@M>MEj
t:# for #	L<2G7p
t:# for the	aJ+T(V
t:# for your	M98IH_
t:# for ¤	2LJLLn
t:# from you	nJ==E9
t:# from your	iJWA?;
t:# gb ⏎	JL?MMd
t:# giorni dalla	CKINKa
t:# giorni di	ZHPH?R
t:# goes back	FJIOKa
t:# goes out	aO<NLI
t:# h #	JE;BLd
t:# h .	;H:K]V
t:# h del	@NaKDC
t:# h ⏎	NGNK-g
t:# has not	dOOOM>
t:# hasta el	WL8YBM
t:# if it	gOILM=
t:# if you	3J<@2s
t:# in #	o;ELD:
t:# in the	DHGL?c
t:# is due	~88L62
t:# is on	ZH@M@P
t:# is paid	dM>MM@
t:# is to	cJ>G6G
t:# issu {x}	GN>NMf
t:# k #	=K8M=q
t:# k ⏎	VF5JB[
t:# kg ⏎	7CbJ=H
t:# km h	@IaM?Q
t:# kr by	fMELE:
t:# kr ⏎	~8"B/#
t:# ksh #	jG>LK8
t:# l #	GEHLKa
t:# l ⏎	FLCMKf
t:# last date	]K9Md-
t:# m #	_IUKH?
t:# m ⏎	6EVG8a
t:# mesi ⏎	67UN:X
t:# mile ⏎	=I]M?L
t:# mo {x}	GKJNJd
t:# mois ⏎	>a_@=A
t:# monate bis	GW[DH?
t:# monate ⏎	5YZ[?6
t:# month .	:JRJ_E
t:# month commenc	4F[IHO
t:# month ⏎	1CSZ@Z
t:# more due	gJLON;
t:# must be	bI:B5M
t:# must reach	VMIa95
t:# n .	bA5HEC
t:# nd half	ZVGK@E
t:# nd instalment	<ENNNe
t:# nd part	X><GFO
t:# nd payment	EgONO5
t:# no later	aIB?AJ
t:# of #	cTIC4@
t:# of your	a@FJ;J
t:# off a	AK<KFd
t:# off when	JNBOOa
t:# on or	Za;E^-
t:# on the	Z2BK?W
t:# on your	/XaKC]
t:# on {x}	VaMCT;
t:# op {x}	M%>KG[
t:# p m	KY0bUB
t:# p per	:CdJJR
t:# pax s	CMIN@j
t:# payment of	t8LNM.
t:# per child	bKECQ7
t:# per maand	7QBT<_
t:# per person	?GFL:j
t:# periodo ¤	aFDNNC
t:# pl ⏎	DOKONa
t:# pm .	P@7LBa
t:# pm ⏎	2CaGON
t:# pound .	fICMA:
t:# r #	6JNLMc
t:# rd part	UH<KFV
t:# reach us	EKGIDd
t:# receiv on	=MNONc
t:# receiv {x}	_DYCB?
t:# reward expir	=JeNN<
t:# rue des	bM[MF?
t:# s .	8EEKGj
t:# s ⏎	GLIOGa
t:# scaduta il	>IJONd
t:# server #	BIKNOb
t:# shall be	:VDLFc
t:# should be	fK=LS8
t:# st of	gJLON;
t:# st part	Q@?KHT
t:# st payment	<iOOO9
t:# t #	4GaJb@
t:# tb #	BJJNOc
t:# te betalen	nD_LL%
t:# teruggaaf aan	1HMMNn
t:# th and	^E;NUD
t:# th ave	cM]LH:
t:# th instalment	cFINKA
t:# th of	4dGNHO
t:# tn ⏎	MLcLJ?
t:# to #	.;"Bf]
t:# to be	g92G5E
t:# to the	sIJL<2
t:# to your	.U?c@U
t:# to ¤	3YaJIE
t:# total ¤	6KNONj
t:# uhr .	PIV>VI
t:# uhr ⏎	N=_DNE
t:# uiterlijk {x}	fJHLG=
t:# up to	jMALE6
t:# usd ¤	CIKMNa
t:# uur ⏎	>a7D4Y
t:# vence el	]=PNLB
t:# vervallen op	@GaMKE
t:# vom {x}	:FBMEk
t:# will be	OaSI1F
t:# will go	JbFLJH
t:# will leave	0LEJMb
t:# with the	aZJNK7
t:# within #	eL;MEA
t:# word ⏎	+J>Jt2
t:# x #	a6?>1[
t:# x ¤	@@^HGR
t:# y el	Y@=K<V
t:# year .	>I[JFW
t:# zusätzliche ip	CILNOa
t:# zählerstand abgelesen	KMAMIc
t:# {x} #	P;-I:]
t:# {x} pagato	:LIOOh
t:# {x} t	NO=OOe
t:# {x} {x}	0-SE7k
t:# {x} ¤	TF@MMQ
t:# ¤ #	MRRO:Q
t:# ¤ .	]C@W"X
t:# ¤ :	SaIMH<
t:# ¤ a	Q@[K:[
t:# ¤ abonada	=A[MLX
t:# ¤ al	@^HEBN
t:# ¤ am	rK?JK*
t:# ¤ ante	LDB9:a
t:# ¤ au	RB0=>]
t:# ¤ avant	]G>>FK
t:# ¤ bei	dHHOM=
t:# ¤ bis	VC]C>F
t:# ¤ chacun	AiDIE9
t:# ¤ con	8EdHMK
t:# ¤ fällig	e;@MJD
t:# ¤ für	<F8IJj
t:# ¤ hasta	YEDGa=
t:# ¤ in	b@MJJ@
t:# ¤ ist	f@>HDC
t:# ¤ iva	QO=ILV
t:# ¤ jeweil	a[BJF9
t:# ¤ jusqu'au	nKCNN3
t:# ¤ le	^08[:H
t:# ¤ par	:VGM>Y
t:# ¤ por	aFBJDF
t:# ¤ pour	X@IMJN
t:# ¤ que	=JGJCg
t:# ¤ se	TS<a9F
t:# ¤ sera	;c@HFN
t:# ¤ si	J[:aa2
t:# ¤ ttc	7K]?8X
t:# ¤ vous	=GLMLe
t:# ¤ wird	7_CHIS
t:# ¤ à	Q=AFNV
t:# ¤ échéance	E>=ONc
t:# ¤ ⏎	RU"O>^
t:# ª rata	hIKKC:
t:# º b	XF2K:]
t:# à #	@JCM@l
t:# ⏎ #	SPMD2Q
t:# ⏎ acconto	@BMNMc
t:# ⏎ account	X_DMM=
t:# ⏎ auszahlung	:C:JDj
t:# ⏎ besteld	CHHNGh
t:# ⏎ bestellt	CKFM?k
t:# ⏎ betaaldatum	3aEKLV
t:# ⏎ betalen	@DJKIb
t:# ⏎ bill	@J9KJn
t:# ⏎ bitte	aNNMKD
t:# ⏎ bonifico	aAKLMC
t:# ⏎ book	@M]LAI
t:# ⏎ bought	HLFOMc
t:# ⏎ by	eA:D4B
t:# ⏎ canone	;YCMIT
t:# ⏎ card	37RMMh
t:# ⏎ charg	4>CMLn
t:# ⏎ clos	,D9L]a
t:# ⏎ da	bAbB:,
t:# ⏎ dagteken	DJBLFg
t:# ⏎ dal	JL=MLh
t:# ⏎ data	_:3H?Y
t:# ⏎ date	QC8G9i
t:# ⏎ datum	BLEL>q
t:# ⏎ de	QW:K;X
t:# ⏎ debit	OaDJD9
t:# ⏎ delinquent	jKBLM3
t:# ⏎ delivery	aJKMNB
t:# ⏎ deposit	?GFLKh
t:# ⏎ die	=KLNLe
t:# ⏎ direct	4MKMKa
t:# ⏎ due	Qa,AJP
t:# ⏎ effective	BH:MMn
t:# ⏎ entro	jHDFD8
t:# ⏎ expir	>FIFG[
t:# ⏎ fecha	LT6C;c
t:# ⏎ fee	bOFLL=
t:# ⏎ final	jI^ML0
t:# ⏎ first	M_3H9N
t:# ⏎ from	EI;NLj
t:# ⏎ gas	KNHOHa
t:# ⏎ geldig	LLcKL>
t:# ⏎ good	;FVIIS
t:# ⏎ gültig	JHbKJB
t:# ⏎ half	@DOOMf
t:# ⏎ if	DIHJBb
t:# ⏎ il	UF5F<e
t:# ⏎ in	LEWI7P
t:# ⏎ incasso	:FFJIa
t:# ⏎ instalment	pCOOO2
t:# ⏎ last	S>OB[H
t:# ⏎ laufzeit	KL3IHk
t:# ⏎ le	SHTC?X
t:# ⏎ lectura	FKJOKb
t:# ⏎ must	iNKGA<
t:# ⏎ net	;@CGBl
t:# ⏎ netto	=JINLg
t:# ⏎ new	jDJMG8
t:# ⏎ next	;UWE4c
t:# ⏎ on	YE=J>W
t:# ⏎ op	PB?LI]
t:# ⏎ paid	%B3KK~
t:# ⏎ pay	~D>HI)
t:# ⏎ payable	M3FFGY
t:# ⏎ payment	KQCF@X
t:# ⏎ period	7FUGIU
t:# ⏎ periode	JM=LKh
t:# ⏎ periodo	ZG-JIX
t:# ⏎ plan	?AKJIe
t:# ⏎ please	WF[V-O
t:# ⏎ price	AM>ONg
t:# ⏎ prima	GD9G>e
t:# ⏎ print	HOIOGb
t:# ⏎ prossimo	<bEEU9
t:# ⏎ read	INIOKa
t:# ⏎ receipt	EMIOLc
t:# ⏎ rechnung	BIINMf
t:# ⏎ rechnungsdatum	DLKMLd
t:# ⏎ sale	JKDMLa
t:# ⏎ sat	CJHL,t
t:# ⏎ scadenza	O"W>DR
t:# ⏎ settle	hLFMH:
t:# ⏎ settlement	aEFMLB
t:# ⏎ te	EHHI?a
t:# ⏎ term	ZC]J>B
t:# ⏎ this	aH@KHR
t:# ⏎ to	U>MV3M
t:# ⏎ total	XeEHE/
t:# ⏎ uiterste	V;HJLR
t:# ⏎ use	<HWG8V
t:# ⏎ valid	9BNFBY
t:# ⏎ van	HN@NNf
t:# ⏎ vence	h%<EHN
t:# ⏎ vencimiento	VYFK>@
t:# ⏎ vervaldatum	UaB@C<
t:# ⏎ we	aJ5@2O
t:# ⏎ we'd	VLG>:W
t:# ⏎ we'll	'pFHAR
t:# ⏎ you	HJ0D_U
t:# ⏎ your	VL=HA_
t:# ⏎ zahlbar	h1<GD?
t:# ⏎ zeitraum	GMGNLd
t:# ⏎ {x}	[*B>,V
t:# ⏎ ¤	f>EJKC
t:# ⏎ échéance	O6PJIS
t:# ⏎ überweisung	QGDD;a
t:% # #	DOGOHf
t:% . ⏎	CKAOJf
t:% off on	INEOHb
t:% off ⏎	GLCNEc
t:% p .	?EaCDL
t:% receiv with	aOPOP@
t:% ¤ #	[FaKM;
t:. # #	(B^F1d
t:. # .	NbJE>A
t:. # :	TE8J8a
t:. # del	<K6KEt
t:. # for	JE?I>a
t:. # h	FMDLGf
t:. # is	gMQMC9
t:. # last	qMFN84
t:. # per	^F@N@L
t:. # shall	1XIMIg
t:. # toward	/F?NWa
t:. # up	cNENH=
t:. # {x}	0_;LCa
t:. # ¤	aOT:6E
t:. # ⏎	N>TQ)]
t:. a .	<B[BCQ
t:. ab dem	IC:JIk
t:. bitte überweisen	kBGG<=
t:. box #	HL=KIe
t:. can you	]NaH95
t:. cerrado el	KKELDa
t:. chf #	6B>MKk
t:. could you	hK:AM>
t:. das geld	N@D=I^
t:. de eerste	]^Q@3:
t:. de huur	ZZUKJ8
t:. de wit	VEaLMD
t:. die übrigen	GLEJaB
t:. el último	8Z<a<K
t:. er ist	c8?C=U
t:. et mme	=GENMg
t:. i'm away	ELBMEf
t:. if it	SL<DPR
t:. if this	JLV?PT
t:. if we	GGaaV<
t:. if you	DDFYe@
t:. if you'd	DMGaM>
t:. il suo	BLeC^0
t:. it is	GIWI7S
t:. it runs	BLlLL9
t:. it should	?NIMAe
t:. it was	DNbMHE
t:. it will	6BSIET
t:. it'll be	+f<JZC
t:. kun je	HIDGa<
t:. la próxima	=cGJb1
t:. maak het	gH@EB9
t:. me li	[KCFZ=
t:. merci de	_LCEU9
t:. no .	<KaLKD
t:. og link	DK>J^O
t:. og recht	GIFL:k
t:. opzeggen kan	KKUW>?
t:. p .	ILALIh
t:. pay by	eJEHU)
t:. please pay	bJfLH+
t:. post detail	IMLOIa
t:. pringle born	LMANNb
t:. rata importo	eGKOO<
t:. rate #	z67JI*
t:. se non	YK9RUA
t:. si no	^KPSW+
t:. sie haben	1I6]7c
t:. sie können	FLC>S[
t:. soc .	KIHNNa
t:. t .	<GIMKh
t:. tell us	GLG2o:
t:. termine ⏎	FKHLbB
t:. the current	INpMI1
t:. the first	)aCLCa
t:. the insurer	7IeNKD
t:. the last	KBcHZ;
t:. the new	6]cL<@
t:. the next	I[4I-a
t:. the other	hMGMB9
t:. the ¤	BZBL=^
t:. there is	aM<NIQ
t:. to avoid	4L>_=l
t:. tu peux	cLCEAC
t:. u kunt	CLY<NT
t:. use it	BGaK9K
t:. vencimiento :	L:cG9N
t:. vous pouvez	9JWZS0
t:. we don't	cDKMLC
t:. we have	W<ZCa5
t:. we hebben	ACIKFf
t:. we must	YM?a;>
t:. we need	JJBcO8
t:. we will	N4GFAf
t:. wir bitten	^IEGW=
t:. wir buchen	3cGJJH
t:. wir würden	EHLKLa
t:. wir zahlen	BGLMMa
t:. wir überweisen	1ALMJo
t:. would you	fOCL>=
t:. y el	>F@IeE
t:. you are	UMOE>U
t:. you have	NISfC7
t:. you may	5LZB9e
t:. you must	3Ko1L4
t:. you need	XK9GKP
t:. you owe	cNGM@?
t:. you will	?GTMIV
t:. you'll have	5KSI>i
t:. your is	;JfNDI
t:. your next	@B=IMf
t:. your policy	MOgNN:
t:. {x} #	;FaLLD
t:. {x} ⏎	Nak@65
t:. ¤ #	ia;A<=
t:. ⏎ a	<HCL>o
t:. ⏎ all	bLAMBF
t:. ⏎ am	-W)=VY
t:. ⏎ bitte	BH39t+
t:. ⏎ c	TIBK?[
t:. ⏎ call	DM>K>i
t:. ⏎ can	SNCEc7
t:. ⏎ could	dNJM@@
t:. ⏎ da	FD<F=k
t:. ⏎ dal	JHDKBf
t:. ⏎ das	B=>B>m
t:. ⏎ date	RDMT,X
t:. ⏎ dated	@JJNBl
t:. ⏎ de	R5a=TB
t:. ⏎ deposit	_LON?D
t:. ⏎ die	DKW<:a
t:. ⏎ due	O?AL&g
t:. ⏎ el	Q0PQaH
t:. ⏎ en	]FEF<T
t:. ⏎ exam	^KFN>K
t:. ⏎ fait	IJ?K>h
t:. ⏎ fibre	GKGNKd
t:. ⏎ first	N-:HXT
t:. ⏎ from	8GHNKp
t:. ⏎ half	;LKOBm
t:. ⏎ het	3;LA7n
t:. ⏎ i	Z?4G;S
t:. ⏎ if	cD>MU@
t:. ⏎ ihr	;CmG7;
t:. ⏎ ihre	3MWCLW
t:. ⏎ il	K;RQRM
t:. ⏎ in	WJDL<V
t:. ⏎ je	KIVJ@W
t:. ⏎ kindly	aOGJY8
t:. ⏎ l'assemblea	HJHKf:
t:. ⏎ la	,LQ5?g
t:. ⏎ las	DG<IIc
t:. ⏎ last	?I6GWd
t:. ⏎ le	S6K<RU
t:. ⏎ les	EF>F8i
t:. ⏎ mail	IK;HBj
t:. ⏎ new	<FHOAn
t:. ⏎ next	[7YE4Q
t:. ⏎ no	?KAI:m
t:. ⏎ nos	@G8A:m
t:. ⏎ nous	[LDD=a
t:. ⏎ office	<K>I7r
t:. ⏎ on	Q?a@7M
t:. ⏎ op	<=2HiB
t:. ⏎ order	@IDMBi
t:. ⏎ pas	FMFLFa
t:. ⏎ pay	fC=JDE
t:. ⏎ send	WNGLb7
t:. ⏎ si	1@HVg>
t:. ⏎ sie	UH>GCW
t:. ⏎ sign	CM@L:j
t:. ⏎ su	X:oF=0
t:. ⏎ tell	KNJ=fD
t:. ⏎ the	iN3C>Q
t:. ⏎ this	aFTL@D
t:. ⏎ tip	NLFOGc
t:. ⏎ to	JK?Oi4
t:. ⏎ tu	CQgJD:
t:. ⏎ unles	jLCEF<
t:. ⏎ uw	WG]B8K
t:. ⏎ van	KM<LGe
t:. ⏎ vom	MNFNIa
t:. ⏎ votre	:N]CXG
t:. ⏎ vous	SGJ9ZK
t:. ⏎ we	a],>QA
t:. ⏎ we'll	If:KWB
t:. ⏎ we're	:IDN@k
t:. ⏎ wij	ZJTC:N
t:. ⏎ wir	KQ:H<^
t:. ⏎ you	TG"7Ya
t:. ⏎ your	1ISHHb
t:. ⏎ {x}	4@TL>^
t:. ⏎ ¤	0;BLAw
t:. ⏎ à	]JSG5R
t:. ⏎ übrigen	GJFM?d
t:: # #	<<=F0z
t:: # %	LCOG?X
t:: # .	S>d>DH
t:: # :	:L6J9u
t:: # a	;GZB2X
t:: # am	MHgIN=
t:: # days	XBYH>B
t:: # días	BJiMK5
t:: # eur	lTCG:6
t:: # euro	U7aB<A
t:: # hrs	<GWI[I
t:: # month	ZDCF9Z
t:: # on	N=VG=N
t:: # p	BEPa9D
t:: # pm	6D[EON
t:: # to	SO>OL_
t:: # uhr	HL9L3q
t:: # year	8FjIA>
t:: # ¤	R[R@>I
t:: # ⏎	I1O;NX
t:: c #	;M;NJr
t:: cs #	INJNHa
t:: dal {x}	GMFM;d
t:: de #	@F=N>g
t:: del {x}	kE]H<4
t:: du {x}	;UoJB5
t:: f #	CMGNbB
t:: fam .	CJjLE:
t:: from #	CBbMMB
t:: from {x}	MOgNM9
t:: h .	AG8O=m
t:: hasta el	WKMaH3
t:: invoice #	@MOOLa
t:: j .	ILCNMc
t:: paid ⏎	[KDN@S
t:: t .	HKDNGb
t:: {x} #	HDYB%a
t:: {x} .	2D3JOj
t:: {x} a	gGGI=F
t:: {x} bis	5BYL<R
t:: {x} date	kKSL?8
t:: {x} to	2IUI:V
t:: {x} {x}	3M"]Jp
t:: {x} ¤	P?FVJP
t:: {x} ⏎	dDGR@I
t:: ¤ #	UPTH=M
t:: ⏎ #	bc4F98
t:: ⏎ el	Z:QBTF
t:: ⏎ en	WD>H4c
t:: ⏎ la	@@FHPa
t:: ⏎ le	?G7KBp
t:: ⏎ su	CGZI:T
t:: ⏎ {x}	yVGFA'
t:: ⏎ ¤	o_6IE(
t:? dan moet	ANCV0a
t:? laat het	DJURR<
t:a # :	IMCMIc
t:a # abc	@GaLGI
t:a # zone	HNHOGc
t:a # {x}	^F]KG:
t:a # ¤	0YPNAW
t:a # ⏎	<B7F=t
t:a . ⏎	4:[@7U
t:a c #	JHDL?i
t:a check by	hMBBA:
t:a cheque for	6KLLEl
t:a copy of	>N=Lh=
t:a fine of	aOEJGB
t:a m .	5CcAa:
t:a month .	=BXS<Z
t:a más tardar	a<0]BJ
t:a new one	[HAT?N
t:a pagar entre	_GDM@K
t:a pagar ¤	Ja>NL9
t:a partir del	AGSF=]
t:a second payment	aLOOO>
t:a week ⏎	;H>JCj
t:a year .	>CEY3f
t:a ¤ #	TD<D6_
t:aan m .	1HMMNn
t:ab # ¤	AH?HGf
t:ab am {x}	<aIMKD
t:ab {x} ⏎	@DaB5P
t:abc # {x}	:EkJE9
t:abgabeart zeitraum betrag	@I@MFl
t:abonnement se renouvelle	DKZXE@
t:abono en cuenta	ABCMIg
t:abono saldo ⏎	CJEMLa
t:abrechnungszeitraum {x} bis	FLBKKb
t:abschlag # ¤	B:AMLd
t:academic year #	[E=JKJ
t:account # #	=?>MMq
t:account # ⏎	?NKNNd
t:account : #	@HEMMf
t:account balance :	~E?L@"
t:account ending #	@[;MDa
t:account for #	iLMNJ<
t:account for the	Z@?MKS
t:account number :	@OKOLe
t:account on or	V;A[C[
t:account on {x}	N1IMLe
t:account statement ⏎	FI7LEq
t:account ¤ #	aCKLBI
t:ach deposit ¤	8KOOPh
t:addebito {x} ⏎	AVTD?O
t:added to your	ZH>K?O
t:addres : #	aJ4M?X
t:after # year	=K>LAg
t:after {x} .	SJRI?[
t:again on {x}	BMHN?g
t:agenda : ⏎	LKGLaC
t:agm on {x}	;LAKZT
t:agreement come to	MNeNL;
t:agreement is made	FL=LJf
t:agreement sign :	LNBNIa
t:agreement you sign	NI@NM[
t:agreement ⏎ this	KNBNMb
t:ahead of the	QMDN@Y
t:al più tardi	RA>_AI
t:al vier jaar	LLHKDc
t:al {x} .	_<EXOG
t:al {x} :	EKDOLa
t:al {x} ⏎	4AHL4i
t:alle ore #	LMhLG8
t:alle sech monate	FM:IAg
t:alumno : hugo	<HKOLg
t:am . ⏎	AM<N^^
t:am : {x}	3:LH3b
t:am to #	@M?N^L
t:am {x} #	a>aE=@
t:am {x} .	+=F5Z^
t:am {x} und	b@EB<M
t:am {x} {x}	aSAHCE
t:am {x} ⏎	T3m?1<
t:amount : ¤	N>[ZBD
t:amount due #	;JIN=h
t:amount due :	>UBK*e
t:amount due ¤	{7IL@.
t:amount rs #	@MFNJc
t:amount to pay	oDJOM2
t:amount will be	:WKNL]
t:amount ¤ #	UJWB=N
t:amount ⏎ #	a6EKHD
t:an end on	8J]IEK
t:ancora fino al	=I[?a?
t:and come to	MOdNN;
t:and ends on	GLbMJA
t:and fit bathroom	dKOON<
t:and no later	hLY?=1
t:and reopen on	CLEMaE
t:and send it	>NFLi<
t:and should be	RK8I8f
t:and the last	_WTLC=
t:and will be	3X1MBn
t:and {x} .	=B:DIk
t:and {x} ⏎	?K?L=k
t:and ¤ #	d[MJ>:
t:anno in corso	KNeML=
t:annual general meet	=IAKXR
t:annual meet :	HMJN=d
t:annuo ¤ #	Df8LMB
t:ante de que	dI<^D8
t:ante del {x}	I8a;a;
t:anual # ¤	8NgWA7
t:appel de fond	HMHOMa
t:appointment is on	KMFEh9
t:approv ¤ #	6HCMIk
t:apt # ⏎	DM?NGg
t:are # days	cLFNBC
t:are clos from	NNCNMa
t:are due on	VHHN^5
t:are requir to	WJdEA;
t:are to be	;L@GWe
t:are up on	SMpNG/
t:are ¤ #	]FEG>O
t:arrival {x} ⏎	IG>9aQ
t:arrive à échéance	;C]>9P
t:art . #	2RD[YH
t:as follow :	pEKNK3
t:as you asked	_>>ICV
t:ask for a	GK<FaK
t:ask for the	aIHL=F
t:ask us to	>NGLcC
t:ask you to	YN]KH7
t:asked for by	DNHL?a
t:at # #	3JY^BJ
t:at # %	cHSKDB
t:at # .	6H2>>v
t:at # :	XHa?S5
t:at # am	aJPK0N
t:at # on	4H<M<n
t:at midnight on	2J]IIK
t:at no charge	=KEHXX
t:at noon on	]IYH8B
t:at the agm	>NJNKh
t:at the corn	ANJOGe
t:at the desk	FENQ4e
t:at the first	ZJDN<N
t:at the latest	dIAK4H
t:at the office	ML@EZP
t:at your home	PM?MJb
t:at your request	>G?MIl
t:at ¤ #	hA4UA?
t:attiva dal {x}	?>RCCY
t:au lieu de	=eCIKD
t:au plus tard	V?FRMO
t:au {x} .	;TPIbB
t:au {x} ⏎	.[4M+l
t:auf # ¤	fCDVM9
t:auf ihr konto	8BAKEj
t:auf unserem konto	tB@FI-
t:aura lieu le	CcDJX=
t:aus . ⏎	@EAA]]
t:ausgestellt am :	HN:N>k
t:auszug aus den	LLDJJa
t:automatically . ⏎	aDIaBA
t:aux adult handicapé	F@aB=D
t:avant le {x}	JCLG6b
t:avere ⏎ {x}	IJJMJa
t:años . ⏎	@@IG[M
t:b # ⏎	>I9LAk
t:b a #	HIFMIa
t:baby is due	7HAMMb
t:back . ⏎	KLCM@c
t:back on your	NE?L<a
t:back on {x}	AKFMBd
t:back to the	<ITIRS
t:back to you	0KAK?t
t:back to your	:HWMDY
t:bakker omschrijv vervaldatum	<LMOMf
t:balance # ⏎	CE.JFt
t:balance : ¤	a>UJ9I
t:balance due ¤	O<KM@U
t:balance ¤ #	E1JFPe
t:bank account by	9DIL=l
t:bank will be	a=7Hb4
t:bar bezahlt am	BKCMId
t:basta una telefonata	B=ZWB@
t:bathroom ¤ #	dKOON<
t:be able to	VL]D8E
t:be at the	<KAN[X
t:be back on	FMEO?d
t:be charg to	EdSG?>
t:be clos for	?M6MFm
t:be collect on	9fAMID
t:be credit to	[E@L?Q
t:be debit on	V.8LHc
t:be done by	LM0HZS
t:be finish by	9M.M;r
t:be grateful to	gOLME;
t:be hand in	NMAFf0
t:be here by	YNFN=V
t:be in by	RK7F=a
t:be in our	fK=W8A
t:be in the	^I@H0V
t:be in your	6BSE8i
t:be lodg by	AKELf;
t:be out of	8HQKO[
t:be paid by	FHJJBa
t:be paid in	pKENJ0
t:be paid no	dNKJJA
t:be paid on	gF,IHE
t:be post to	<LaK6V
t:be receiv by	gMCCQ5
t:be shut on	CMFONc
t:be shut to	HNBOHd
t:be taken on	W^@MC?
t:be used until	HNiLD3
t:be with the	6K@C^W
t:be with us	ZJ7a5D
t:be with you	2J7HGt
t:bedrag van ¤	Z3JMMR
t:bedrag ¤ #	1a;GIa
t:bedrag ⏎ #	bAHMHB
t:before it ends	COcAFG
t:before we close	OL?^S>
t:before {x} .	0EOJEl
t:before {x} whether	FMbKMA
t:before {x} ⏎	ODWI>R
t:begin : {x}	@KJJA]
t:begin on :	AL5LhD
t:begin on {x}	NM_HW;
t:begin {x} ⏎	KLiL=;
t:beginn : {x}	3D6E>n
t:beginn {x} #	DKcM>?
t:beginn {x} ⏎	>ChJ=;
t:behandlungen vom {x}	HKJPOa
t:bei lieferung am	dHHOM=
t:bei zahlung bis	iNLMM5
t:beitrag # ¤	GX?UHO
t:beitrag für den	aKINLB
t:beitrag von #	W<AZJS
t:beitragsrechnung zur kraftfahrtversicherung	bCDICE
t:beste klant ⏎	FAJMGh
t:beste ouder ⏎	?H@Jp1
t:betalen bedrag ⏎	jDLNM8
t:betalen ¤ #	cVGKK3
t:betrag # eur	aUJLK6
t:betrag # ¤	3hEC@[
t:betrag bis zum	aFFIBI
t:betrag dankend erhalten	G@TML]
t:betrag statu ⏎	dCLMM>
t:betrag von ihrem	?^OOOF
t:between # and	DLDOCj
t:between {x} and	<FKKQ^
t:bill date :	UI4JB_
t:bill date {x}	pK=M?7
t:bill no .	.KAMKz
t:bill period :	DM9MLn
t:bill period {x}	[>bJH<
t:bill ¤ #	P?IL]J
t:bill ⏎ bill	FNIOOa
t:birth : {x}	LOBOHd
t:bis # uhr	3G/EcJ
t:bis zum {x}	O9L<QS
t:bis {x} .	/YRGaF
t:bis {x} ⏎	0YOPFW
t:bitte bis zum	VE7T_<
t:bitte bis {x}	VF@Z<X
t:bitte überweisen sie	r>DF9:
t:bloccato fino al	@R9HCg
t:bolletta n .	GMCOMf
t:bond matur on	<IaEUG
t:book . ⏎	^KKL=H
t:book by midnight	GMBNBe
t:book for {x}	]LFO]<
t:born : {x}	JNGNDe
t:born {x} ⏎	@F4IZV
t:bought {x} ⏎	BIeG=>
t:bring it on	<KEMaS
t:buchen den betrag	?^OOOF
t:buchen ihn ab	;cIMKC
t:buchen wir am	ZTDIK6
t:busines check ¤	BLMOOa
t:by # am	3IRHf?
t:by # pm	UF2Z[;
t:by bank transfer	@JGMFf
t:by card on	FM?NOe
t:by card ¤	hHHNJ@
t:by card ⏎	=JeNN<
t:by close of	ZJ4IGQ
t:by direct debit	&aMG:Y
t:by you on	oIFMF2
t:by your bank	JIEMKa
t:by {x} .	"FS=Pq
t:by {x} ;	SLDN4_
t:by {x} and	YG7GUK
t:by {x} please	;GBMU^
t:by {x} your	FJ:AKj
t:by {x} {x}	[I>K@M
t:by {x} ¤	fJILJ>
t:by {x} ⏎	6=KANf
t:by ¤ #	AGHOHe
t:c # #	XI.KCS
t:c # ⏎	GLGMEi
t:c ⏎ period	KOCNOa
t:c ⏎ your	JGNNf5
t:cad account :	CIKMNa
t:caduff geb .	MLCMLa
t:call us by	7MFUZ:
t:came in on	2LGMHm
t:can be seen	DMGLBb
t:can be used	2G^E6Y
t:can't make it	ZOA<Z9
t:cancele ante del	FM>bGC
t:card automatically .	cDKMLC
t:card on file	Xd;HH1
t:card on {x}	AVOV;W
t:card will be	aZ;LK9
t:card ¤ #	N<WH@U
t:card ⏎ your	=JeNN<
t:cargo a tarjeta	8UYa@E
t:cargo abono saldo	@CDKKd
t:carol by candlelight	CMCG>f
t:carrera # k	cKCLKD
t:cash or card	LI>J>a
t:ce # ⏎	IM@NFf
t:ce lo dica	>J3Q[H
t:certificate for your	IMcNK?
t:certificate number #	MN?NMb
t:certify that the	>JVLG[
t:cette somme avant	cMGJIA
t:chang our term	DMAMJe
t:charg to your	4[SH@O
t:charg ¤ #	Ck>_:*
t:charge # ¤	aLMLNF
t:charge . ⏎	;J9KEk
t:charge card automatically	cDKMLC
t:charge for the	eF=J]7
t:charge of #	ZK>FGV
t:charge of ¤	O@JMLW
t:charge ⏎ half	DLNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AHBM:j
t:check will be	9KCEDk
t:check ¤ #	=KKOOe
t:cheque no .	BNHNLb
t:chf # each	eMOOO=
t:chf # ⏎	haC1.4
t:chiusura estiva :	IMINKa
t:christma . lesson	KOJOHa
t:chèque n #	;NOPPe
t:cimitero chiude alle	HM@NDf
t:client # #	[L?MIL
t:cliente # #	JNHONa
t:clos : #	DNIOBh
t:clos from {x}	GN>NEl
t:clos on {x}	?NCM][
t:clos {x} to	KOENGb
t:cm # ⏎	MO<OKf
t:collect it by	:LEL]Y
t:collect ¤ #	TZ?KK?
t:come in on	<K?MCk
t:come off the	7HkH@A
t:come off your	aa5E>D
t:come out of	Ta;NIB
t:come out on	a>FL>K
t:come to a	<K[L>P
t:come to an	>IRJDV
t:come to its	8HbG9J
t:comme suit :	CBFNHe
t:commenc on {x}	ELmNL3
t:commencement {x} ⏎	BKbEDA
t:como muy tarde	N9OZ8K
t:concepto cargo abono	@CDKKd
t:confirm that the	=NLNEc
t:consegna cialde :	LKFMBd
t:contract eindigt op	NMaXH9
t:contract ends on	MMS?LR
t:contract loopt tot	NOeMN:
t:contract price ¤	jE=GN;
t:contrat # #	HHIMCg
t:contrat qui se	LMaEKE
t:contrato vence el	NNaMOA
t:copia di cortesia	CMEOKf
t:corso dal {x}	JHaIID
t:cost ¤ #	U=IZ8P
t:could i have	jONNF;
t:council tax #	pHDNO5
t:council tax ⏎	cJLON?
t:cover : from	KM3OOo
t:cover : {x}	LNBNLa
t:cover start :	MN;NKg
t:cover will stop	@NENN_
t:credit to your	@EHNGd
t:crouch {x} mrs	LLANMd
t:crown court on	INBNaD
t:cs # date	BMGNLf
t:cs # ⏎	CMFNBh
t:cualquier entidad colaboradora	>KKKGa
t:cuenta de la	aZFK@9
t:cuenta ⏎ desde	JLFILc
t:cuota # ¤	8>XRJb
t:current month :	@HEMMf
t:customer # #	BMLOOd
t:customer name :	NO@ONb
t:customer no .	^M>NKK
t:d # ⏎	AFELEc
t:d . pringle	LMANNb
t:d o b	FL5MIn
t:da pagare entro	nAGJX1
t:da versare entro	EBCI?c
t:dal {x} al	O=U=ET
t:dal {x} ⏎	35b<3Q
t:dan moet uw	ANCV0a
t:dank für ihre	SI?Bd?
t:dare avere ⏎	IJJMJa
t:das geld nicht	UGX=KM
t:das jahr #	cFFGK?
t:das wasser wird	EF?K@k
t:data di scadenza	3XbGFB
t:data valuta descrizione	HGJLIe
t:date : {x}	BEVF>V
t:date amount ⏎	mgFLB%
t:date de la	INHOLa
t:date de prélèvement	AaNMNC
t:date description charg	DDNMNa
t:date due :	oNINC1
t:date due date	VGBJ<M
t:date expiry date	UC=JDQ
t:date flat garage	bIMOH@
t:date for payment	rDEMF1
t:date limite de	bD:aI7
t:date next payment	UC=JDQ
t:date of birth	IM@MIo
t:date of commencement	CN3NIq
t:date of expiry	6HmHG8
t:date of inspection	MODOMa
t:date of issue	aD5GBY
t:date of maturity	7LZLFP
t:date of registration	@M3MLr
t:date of service	ELBNLk
t:date of this	5IbBCL
t:date ref detail	CIINKe
t:date s :	9IZKCM
t:date valeur opération	DEHKGa
t:date without fine	aNHMGB
t:date {x} {x}	XI@LIP
t:date {x} ⏎	K6JEP[
t:date ⏎ {x}	sG]KC'
t:dated as of	INBMLd
t:dated due amount	2MNONn
t:dated {x} .	RL<LCc
t:datum splatnosti :	XHAG@M
t:datum vystavení :	gLCJA;
t:datum {x} ⏎	VI^C<B
t:day . ⏎	SK9LOV
t:day for payment	FHAMAa
t:day new day	DIJL;i
t:day with us	:JXH8Z
t:day work :	HM3LEm
t:day {x} ⏎	:IFK0f
t:days . ⏎	UHaJGA
t:days of grace	bKHII8
t:de # %	WL:MKX
t:de # a	EH@MHh
t:de # h	FKFM>f
t:de # mois	DEbACI
t:de # ¤	UT?P(O
t:de # ⏎	a=BL<K
t:de afschrijv van	@UADGX
t:de chf #	fA<HA@
t:de compra :	@L^NGR
t:de emisión :	IMLOIa
t:de facturación :	DN?MKd
t:de la comunidad	aUEI>A
t:de la cuenta	JLFILc
t:de la facture	FLENMb
t:de la ley	FH9FBk
t:de nacht van	LLGMDd
t:de pago :	cV<GAA
t:de prélèvement montant	AaNMNC
t:de validité :	DKfJH:
t:de votre part	QGJa[4
t:de week van	GLFM=i
t:de ¤ #	bMa81<
t:dear customer your	:J[OKK
t:dear member ⏎	@K[NMU
t:dear tenant ⏎	uLINB,
t:decorrenza : {x}	:IeKEA
t:decorrenza {x} ⏎	=E[HAT
t:deduct from your	VmFNH2
t:del # al	4C,AZ]
t:del {x} .	/<MASU
t:del {x} al	aBRC+S
t:del {x} ⏎	O5I@HX
t:den betrag bis	JHHHBa
t:den betrag von	GfJML<
t:den eingang ihrer	HM?IMe
t:den ferien geht	GJ?HEe
t:den zeitraum vom	aKINLB
t:deposit of ¤	aECKGH
t:deposit ¤ #	l@CK@;
t:der betrag wird	1]JMJN
t:der vertrag läuft	LOpHK1
t:derrama # #	[d7LG0
t:derrama para el	jDJHH7
t:des tilleul ⏎	BJMKaC
t:des troi vallé	HKGNJa
t:descrizione dare avere	HGJLIe
t:desde el {x}	X9SB0V
t:desde {x} ⏎	@B]<BJ
t:detail debit credit	CIINKe
t:di # euro	b<<F8J
t:di # mesi	DFN<>b
t:di # ¤	RdCEH=
t:di {x} #	>KBLi;
t:di ¤ #	PT8B=a
t:die # ¤	TdBEA>
t:die zeit vom	MOAOOb
t:die zweite halbzeit	GLEJaB
t:die übrigen termine	GLEJaB
t:direct debit .	BU=J>_
t:direct debit of	<RHMMa
t:direct debit on	6aJK>T
t:disregard the reminder	BNMOIa
t:dividend of #	=NMOIf
t:do not have	7M>GBl
t:do not want	LOKd=M
t:do {x} ⏎	HLKNKb
t:dob {x} ⏎	=BMI7k
t:doc no .	ENIOLb
t:doit nous parvenir	JI:ZMN
t:domain renewal invoice	kENLO9
t:don't charge card	cDKMLC
t:dossier # #	INHOKa
t:down . ⏎	<MMOMg
t:dr f .	CLLOJe
t:draw is on	<KCMZS
t:du # au	GMCKIe
t:du contrat :	@CM]JO
t:du lac ⏎	IK@K]L
t:du {x} .	=Z2H.d
t:du {x} au	ANNI6d
t:du {x} ⏎	85t8G7
t:due # ⏎	@IEK5d
t:due : #	SGBM^4
t:due : ¤	9V<K1j
t:due amount ⏎	O;DIEV
t:due by {x}	EMDOLc
t:due date :	_8%De8
t:due date amount	u>KLI.
t:due date flat	bIMOH@
t:due date of	4KBJ?p
t:due date {x}	";7GW~
t:due date ⏎	xI=LB)
t:due for renewal	=?Z@AP
t:due in your	3EIN<p
t:due on :	fJ@N@?
t:due on the	hJLON:
t:due on {x}	aJIN^?
t:due to be	<L5M8o
t:due to you	1C?K<t
t:due {x} .	5E>NDo
t:due {x} :	fOOPO9
t:due {x} paid	>MOOOb
t:due {x} {x}	AIKNLa
t:due {x} ⏎	L=/H_V
t:due ¤ #	]JAJ;I
t:due ⏎ {x}	vDCLF*
t:dura hasta el	BM]E@L
t:duración . el	B9XHCQ
t:durata . il	NMaLJA
t:délivré le {x}	GKiLE8
t:dépense séc .	KIHNNa
t:día de pago	fJKNN:
t:dû # ¤	o;;LL3
t:e # #	aKCMID
t:e f .	LGVL>S
t:each . ⏎	jNGLI8
t:each on these	dHLOL>
t:each payable by	eMOOO=
t:effective date :	7IOJE]
t:effective {x} ⏎	FGgB@;
t:ein . ⏎	CHWL:]
t:ein weiter jahr	W>;WEV
t:einer frist von	<IaUD9
t:eingang ihrer kündigung	NN?INc
t:eingegangen . ⏎	DLKNFa
t:el # y	Y@=K<V
t:el banco el	Cd?JGC
t:el contrato de	GIaJKD
t:el importe ante	ZLHE>M
t:el recibo de	IICGCa
t:el {x} .	TVFBb=
t:el {x} y	F[T<@P
t:el {x} ⏎	Q6J1UV
t:emessa il scaduta	>LKOOd
t:en cour jusqu'au	MMiHK5
t:en cualquier entidad	>KKKGa
t:en la app	ZF7c3H
t:en la cuenta	V]?=1R
t:en la junta	=HAIaK
t:en met {x}	<:8[:i
t:en recepción o	RF@[<U
t:en su cuenta	PSM<6S
t:en tres pago	YSMOL<
t:en troi fois	a5IKJK
t:en une fois	X^EK?C
t:en vigor hasta	?JfID=
t:end date :	@JUHJO
t:end of the	XG@a<M
t:end on {x}	8MeRB;
t:ending # on	aR5LGE
t:ending # ⏎	?dZLD;
t:ending in #	E_?ILI
t:ends on {x}	aA;QCN
t:ends {x} ⏎	c<GKFM
t:entidad colaboradora .	>KKKGa
t:entre el #	Y@=K<V
t:entre el {x}	DFDNFc
t:entre le {x}	D?CJYU
t:entro il {x}	T30@T]
t:er bijna op	DBcME@
t:er ist fällig	f9HLGB
t:er pago #	K[OOO7
t:er versement #	N?LNOU
t:erteilen . wir	EHLKLa
t:erteilt . bitte	h?IJC;
t:es el {x}	YF@Ha=
t:escrito hasta el	HJ9S]J
t:est valable jusqu'au	GLkIU/
t:estimat tax ⏎	iEOOL7
t:et main d'œuvre	>EmF:5
t:eur # by	jJCMEB
t:eur # ⏎	gU>G;8
t:eur fällig am	O@DNGa
t:eur ⏎ due	iLNOE;
t:euro # .	kG8DI7
t:euro # ⏎	x:,D>3
t:euro . ⏎	<IU;VT
t:exces ¤ #	9KLOOh
t:exigible le montant	fKLMN;
t:expiry date :	EIcJI@
t:expiry date next	UC=JDQ
t:f # #	H@WHFU
t:f # ⏎	FNBOMf
t:facture # #	HMLNMa
t:facture du {x}	UA=ICa
t:facture f #	]H?ONP
t:facture vers le	GIJLFc
t:facture ⏎ échéance	hC9NM;
t:factuur # #	N89KHa
t:faktura # ⏎	i?DLG;
t:faktura ⏎ datum	(JFHBy
t:fall due on	qF:K>4
t:fall to be	gNYMI3
t:fase # {x}	ELENHc
t:fattura # #	DJINLa
t:fattura # del	SH:NHa
t:fatura tarihi :	fC4F=A
t:fecha de cargo	^MBK?F
t:fecha de compra	;HaJ@L
t:fecha de emisión	^D<LCU
t:fecha de nacimiento	IMEMHd
t:fecha de vencimiento	RCdK?3
t:fecha límite de	T@ZAFJ
t:fee for the	KaCNLD
t:fee letter of	aIMNMA
t:fee of #	bLEIHC
t:fee ¤ #	=ZPJ>X
t:fees ¤ #	QcGJH+
t:fell due on	OM@LK[
t:ferien geht es	GJ?HEe
t:fermé du {x}	MM<NKj
t:festgesetzt # ¤	sCJLJ-
t:fibre # {x}	DMLOJb
t:fill in the	FNHMb?
t:fin de validité	IKcLJ8
t:final date for	cIBKY8
t:fine if paid	gNJON:
t:fine of rs	dMDNE>
t:fine ¤ #	<HKLIf
t:fino al {x}	8X8EJc
t:first aid certificate	FL^L=G
t:first day of	OIaK@K
t:first half ¤	U?NOKM
t:first installment ¤	fOPPO;
t:first of each	_<ENOR
t:first payment :	gEOON;
t:first payment due	L>NOMY
t:first payment on	fFOPN=
t:first ¤ #	YX@MJD
t:fit bathroom ¤	dKOON<
t:flat # #	AM6NHn
t:flat garage total	bIMOH@
t:follow : ⏎	qELNK0
t:for # #	eHaMG5
t:for # days	-IOJ@h
t:for # month	+;dN:X
t:for # on	BNFNbD
t:for # year	6J=I@m
t:for # ⏎	;J4J?o
t:for : callum	<J@MFk
t:for a fixed	JMnBF4
t:for a new	8L^D7W
t:for a year	?Ka_B4
t:for another year	<G2c;g
t:for good on	bFNJ=F
t:for it on	TaCMDD
t:for jury service	JN?MWP
t:for one year	8KhLI=
t:for payment :	eFDM@B
t:for payment by	AMNOKb
t:for the first	NJ6JWS
t:for the fridge	EMFLaC
t:for the new	=G>KaX
t:for the next	<^A]=R
t:for the period	9JIIAa
t:for the price	@L6KBn
t:for the spring	TJGNf8
t:for the winter	AMAMFc
t:for the year	[AAE5X
t:for this month	QL>KI[
t:for three year	7GhEBE
t:for two year	9GqJ>5
t:for you ?	DL>j:@
t:for you on	6J=L]W
t:for you to	YI4L[K
t:for you until	aL^JW(
t:for your book	YJLMi9
t:for {x} and	cIBMO>
t:for {x} to	1I7MZa
t:for ¤ #	13"aKo
t:fr # #	?@BJBm
t:fr # tn	MLcLJ?
t:fr . #	Oa.@4R
t:frai de #	5J@JEo
t:frau mag .	EI;LGg
t:frau ursina caduff	MLCMLa
t:free . ⏎	HM=M]Q
t:free cancellation until	CG:5aO
t:free of charge	@FYFTJ
t:fri {x} mon	GIIM6m
t:friday {x} .	8JBN@l
t:friday {x} monday	@MGMDj
t:friday {x} ⏎	fMFNMH
t:friend of the	8@ZKDN
t:from # :	:@cF9N
t:from # am	6K?NGi
t:from # pm	CK>MP^
t:from # to	=I8KhC
t:from you by	cBNYX/
t:from you on	[E?JGK
t:from your account	XV>IHG
t:from your bank	Ag>PEB
t:from your card	d@3GEL
t:from {x} #	IMkL87
t:from {x} .	iE@??N
t:from {x} and	EKZJ?R
t:from {x} so	cMWMD<
t:from {x} to	LBcEDF
t:from {x} until	9HPFWP
t:from {x} ⏎	a>aBG<
t:from ¤ #	"PKC7w
t:fund ¤ #	bBDLCB
t:fällig am :	H4aI1T
t:fällig am {x}	a6DLGN
t:fällig werden :	P^5E71
t:fälligkeiten : ⏎	diALA(
t:für das jahr	h<EFJ>
t:g # #	>H]KHK
t:gaat in op	FW6CC^
t:galette des rois	;GCHWV
t:garage total ⏎	bIMOH@
t:geb . {x}	?AIJ<j
t:geboren {x} ⏎	JK<OLj
t:gebühr # ¤	^;IVFM
t:geht es am	GJ?HEe
t:gekündigt wird .	ADZF<Q
t:geld nicht bis	aMIBMC
t:geldig t m	HKK?HX
t:geldig tot en	JNAJJb
t:geldig van {x}	MMnJK4
t:gesamt # ¤	dSIKK3
t:gesamtbetrag # ¤	CEEMMa
t:gesloten op {x}	LNGNFb
t:get it to	^MDCQ>
t:get one free	JN:NBi
t:get ¤ #	MCAH@_
t:gewesene folgebeitrag ist	DMMOHa
t:gezin bakker omschrijv	<LMOMf
t:go out on	ID6M@e
t:goed om te	HJCBCf
t:goes back to	>JFNFd
t:goes off on	4i9KEB
t:goes out of	GeGMM9
t:goes out on	c72MJH
t:good up to	<B[IDM
t:gst ¤ #	=JGOOf
t:guarantee on your	CKkMK7
t:guten tag frau	FK>KDh
t:guthaben # ¤	6AGKKj
t:guthaben von #	4JGKLm
t:gültig bis :	DIfLKD
t:gültig vom {x}	HLkJE8
t:h # #	_LfKI3
t:h # h	BMDMEj
t:h # ⏎	=K9AU]
t:h . ⏎	=JXJb:
t:ha tempo fino	fDHLG@
t:haben sie am	FNDMFd
t:haben wir dir	EMHNKa
t:haftpflichtversicherung wird der	1MMONp
t:halbzeit . die	GLEJaB
t:half of the	[I?H3T
t:half price until	HNEMFa
t:half price ⏎	@LAIJc
t:half year from	QK=MLY
t:half yearly charge	@DINMi
t:half yearly in	DLNNNa
t:half ¤ #	QYEIX@
t:hanno tempo fino	/L;GFm
t:has been extend	GMeIH>
t:has been receiv	cLD]7?
t:has been renew	GKBJKa
t:has not been	mLBLD4
t:has to be	mD@ab"
t:hasta el {x}	O6@>ZX
t:hasta las #	=JnJ@;
t:hasta {x} ⏎	<@WBPJ
t:hausratversicherung ⏎ beginn	HMaK7Q
t:have it by	LI,UP^
t:have not receiv	=NMNJd
t:have the money	LMBE<]
t:have the ¤	mMJJF6
t:have this by	fLHKW<
t:have to be	QMaYP.
t:have to pay	SM;HBV
t:have your check	oNFK83
t:have ¤ #	OKG@BX
t:hear from you	+CL_aK
t:hemo recibido su	DJGMKb
t:het bedrag van	[5LNNO
t:hire charge ¤	~CJLG"
t:hire ¤ #	YH<MDT
t:ho # #	GNbMJ@
t:hogar # #	GBCMNc
t:hold it until	SG5JQY
t:hold the date	hNKON9
t:i # ¤	:?iFGC
t:i e .	Ua[HD4
t:ich bitte um	^MIGO@
t:id : #	GNFOLd
t:id : de	@F>N@d
t:if it is	aILKDE
t:if it isn't	GKbA]=
t:if the money	hOEFD;
t:if we don't	CIXKa=
t:if we have	aLGI=G
t:if we haven't	XLaC?=
t:if you book	8MBH7p
t:if you can't	@OC<l9
t:if you do	DK=dDT
t:if you don't	ALLg4C
t:if you have	9LZ>SW
t:if you haven't	;I<_LN
t:if you order	?M8F9n
t:if you sign	GOKI>d
t:if you want	ALac:?
t:if you'd like	WERO[;
t:if you'd rather	XNGb>A
t:if ¤ #	[B8@>U
t:ihn ab am	;cIMKC
t:ihre anfrage vom	KNFMGa
t:ihrem konto ab	?^OOOF
t:ihrem konto ein	=hBHI:
t:ihrer haftpflichtversicherung wird	1MMONp
t:il certificato medico	GIMI>a
t:il cimitero chiude	HM@NDf
t:il contratto è	LMhAG;
t:il importo ⏎	:LLOMh
t:il scaduta il	>LKOOd
t:il suo abbonamento	FEaB>H
t:il {x} .	*Q3@aY
t:il {x} e	HCDI?f
t:il {x} ⏎	SHK:^E
t:im monat .	K<YFUM
t:imola lugo ⏎	MLeLK<
t:importe # ¤	Ga3FDP
t:importe : #	MRXG>I
t:importe fecha límite	FEaLII
t:importo da pagare	gFLON9
t:importo ¤ #	Pa7HFF
t:importo ⏎ #	W8BH>M
t:in # payment	jCNOO8
t:in . ⏎	X^?L9F
t:in a #	GNFODf
t:in advance charge	DLNNNa
t:in by {x}	NH4IVS
t:in conto il	IbKNH?
t:in de app	ELAa;M
t:in de week	GLFM=i
t:in die zweite	GLEJaB
t:in drei teilen	OE@HJX
t:in force since	LNAOMb
t:in full by	dJ>IAD
t:in höhe von	Z?@KDR
t:in one go	jE>L@9
t:in our hand	XLHZ<F
t:in the book	TMBMc?
t:in the draw	DNJOLa
t:in the hall	HMCN6n
t:in the office	IK@VWM
t:in the post	7JBKWb
t:in the shop	_M5HJR
t:in the week	2GaK9V
t:in three instalment	@KOOPa
t:in tre parti	Q?DMEW
t:in twee delen	O:KNNV
t:in twee gelijke	G]GI?O
t:in two part	RA>NJW
t:in writ by	;K2aPY
t:in your account	%B>GVs
t:in your area	KLGN>g
t:in your bank	,;:H4y
t:in your name	ALfLZ8
t:in your road	DM9MaV
t:in your street	JNDOJb
t:in ¤ #	KDdNLA
t:ingang {x} ⏎	JIaMIB
t:ingangsdatum {x} ⏎	C=mHA5
t:inicio : {x}	7FHK<]
t:inicio {x} ⏎	@GlIA4
t:inkomstenbelast # teruggaaf	1HMMNn
t:inscription . #	;NOPPe
t:inspection due :	BDnL,;
t:installment of ¤	bHDNND
t:installment ¤ #	h<INMI
t:instalment # of	I??KIa
t:instalment # ¤	a]NOO2
t:instalment : {x}	mKNOO3
t:instalment are due	jIKNF<
t:instalment of chf	eMOOO=
t:instalment of ¤	A4HMMi
t:instalment will be	.UDMGi
t:instalment ¤ #	?YHLL[
t:instalment ⏎ #	o@AIK5
t:instead of {x}	YJ:LGa
t:int . #	CIAMKj
t:into your account	/DDLab
t:inv # ⏎	[ECK?L
t:inv no :	DMFLFf
t:invoice # #	;MHNFl
t:invoice # due	7KMNEi
t:invoice # of	EMLOOa
t:invoice # ⏎	SC?I;S
t:invoice no .	6LEMMx
t:invoice no :	4MKNFt
t:invoice number #	pMIMM0
t:invoice ⏎ date	?NJNIg
t:invoice ⏎ due	~JDM?"
t:ip # server	BIKNOb
t:is book for	PC2JO]
t:is clos on	8K:N9q
t:is due by	BaQH],
t:is due for	:DYI>O
t:is due on	T;0K_O
t:is due to	/HfI>Q
t:is enclos .	eJ>NHX
t:is fixed for	FN>N_K
t:is for one	;KcMLB
t:is free for	<M9M4m
t:is gesloten op	LLFNEc
t:is good for	@NlLE5
t:is good through	=NaOMP
t:is good until	AMbMHC
t:is held until	WK2MKW
t:is made on	YL>MKU
t:is not a	;J;I9k
t:is now due	cLJOK@
t:is on its	@ICL<j
t:is on the	UL;N_H
t:is on {x}	BI?HBf
t:is over on	J6]IBM
t:is paid by	iL?LL<
t:is paid in	hMHNL8
t:is ready .	6aGMbA
t:is to be	{E0H1/
t:is up on	#?kF6B
t:is your to	XNaIC>
t:is your until	<NlKF6
t:is ¤ #	iH&@)J
t:issu : {x}	[I@LVB
t:issu {x} ⏎	iALG8E
t:issue date :	BMDNJh
t:issue date expiry	UC=JDQ
t:issue date {x}	aJUNFB
t:issue {x} ⏎	OEaKDG
t:ist am {x}	4JY@N_
t:ist bis zum	GNBDaJ
t:ist fällig am	j8BLC>
t:ist vom {x}	JMDNGd
t:it . ⏎	DF6J3n
t:it back by	JL@CTY
t:it by {x}	<I>KTd
t:it can be	9LiI7H
t:it ends on	GImPB5
t:it has to	VNGF6W
t:it in the	XK?EQE
t:it in your	0LDJ>p
t:it must be	JN8K]R
t:it no later	_L:9^:
t:it off by	P;GHWW
t:it on {x}	:L]K9^
t:it out by	TM?E:Y
t:it reach us	kNHF9<
t:it runs out	EMhNM=
t:it stop on	6M[IMN
t:it to me	kOFJ;;
t:it to the	AJ8KCj
t:it to us	HMAAi1
t:it to your	W?ANHR
t:it up by	oM7I8>
t:it was due	6MFNFk
t:it will be	2AQI:]
t:its end on	FLlLL6
t:its mot runs	NNeON<
t:jaar tot en	MLXE?T
t:je # ¤	aYGLL:
t:jeweil # ¤	UaEMI;
t:jeweil per lastschrift	?cJLK@
t:john smith ⏎	ANDOJg
t:jury service on	LOBODf
t:jusqu'au {x} ⏎	ZAPF9R
t:k # ⏎	<I@N>l
t:kan tot en	CM4Yc4
t:keer ¤ #	cZEJJ5
t:kindly let us	aLBHP9
t:konto ab :	?^OOOF
t:kraftfahrtversicherung {x} rechnungszeitraum	fEFJF=
t:ksh # ⏎	YE6C9W
t:kundennummer # #	BIHIGa
t:kyle renshaw born	LJ?MGe
t:können sie bis	;NS6d4
t:kündigung möglich bis	KMG^F?
t:l # #	JNDNMb
t:la cuenta de	aZFK@9
t:la cuenta ⏎	JLFILc
t:la ley #	FH9EFj
t:la preghiamo di	hIGE==
t:la prova di	@YbJE;
t:laat het ons	DIV^I9
t:landlord gas safety	MMEMMa
t:las # :	:I^AKP
t:last date for	[FVKc-
t:last date without	cMGME@
t:last day :	3KQF?Z
t:last day for	Z<LAKK
t:last day of	&G_A4Q
t:last day to	DC1Zn5
t:last day with	=MQJ<^
t:last day work	HM3LEm
t:last service :	@LVK?T
t:last time on	YLaKE@
t:lastschrift {x} {x}	?aKLLA
t:lastschriftmandat erteilen .	EHLKLa
t:later than #	MF=h?>
t:later than {x}	=HBLLf
t:laufzeit # monate	?WY[B4
t:le : {x}	/[b=:E
t:le montant ⏎	fKLMN;
t:le {x} #	:^aLE;
t:le {x} et	XX<GNH
t:le {x} ⏎	L1Ia;Z
t:lease : {x}	JG9LDm
t:lease begin on	JMaMFD
t:lease ends on	NN_NN@
t:lease expir on	MOaJa7
t:lease is up	?LOMIU
t:leav us on	7F>GEn
t:leav your account	lX?II'
t:leav your bank	cOBF[5
t:left : #	ENeLD7
t:left on your	SaQMH?
t:leistung zeitraum netto	DJaFCC
t:let me have	MNIIa6
t:let me know	?N>LaH
t:let us have	iI8?R,
t:let us know	9JQ[KK
t:letter of {x}	YJ?MKN
t:lieu de #	=eCIKD
t:liever niet ?	9HWf83
t:limite de paiement	jEFHL<
t:limpieza parqu serenazgo	N_HGE<
t:line . ⏎	JLGOMa
t:llega hasta el	LMaLJ@
t:lodg with the	NF?KPX
t:look after your	EHHL?]
t:look at your	@K@N:o
t:look for it	PHEL<]
t:look forward to	TNGJa@
t:look out for	K>7I1d
t:loonstrook periode #	LO>MLe
t:loopt af op	E1fIBF
t:loopt t m	@GS7BU
t:lr # kxd	@L[L=P
t:lugo ⏎ validità	MLeLK<
t:luis ortega ⏎	JNJOHa
t:läuft bis zum	LOgFK8
t:límite de pago	T??EHR
t:líquido # ¤	<BJLMf
t:m # ⏎	LDEMEa
t:m . et	=GENMg
t:m . on	SGeH;?
t:m . ⏎	@KAWcA
t:m n .	P@LJGX
t:m {x} ⏎	G?Y@=T
t:maak het bedrag	fHGKG9
t:me have it	GNJJe7
t:me know by	?N>LaH
t:member # #	JMCLIa
t:member since {x}	HNbLI@
t:membership has been	>KQHLW
t:membership runs until	OObJOB
t:mensa # periodo	aFDNNC
t:merci de nous	ZL?XU:
t:mese . ⏎	IG;IAh
t:mesi . ⏎	IE@HQ[
t:met {x} .	D=BYEa
t:meter # #	KOIOMa
t:minimum payment ¤	G7JIE_
t:minut of the	IOMOAc
t:mit einer frist	<IaUD9
t:mo {x} do	GKJNJd
t:mois . ⏎	D?/]>f
t:mois de décembre	FIAMAj
t:monat . wir	;GEG[]
t:money in by	aOKMEC
t:monsieur ⏎ votre	JHfKH=
t:montant # ¤	Ea>FFF
t:montant : #	E=?IKi
t:month . the	>KWLa:
t:month . ⏎	GA.C;r
t:month commenc {x}	AMkNM6
t:month ¤ #	iEELI?
t:monthly service fee	=GELMg
t:more due on	gJLON;
t:mot runs out	KNlOL4
t:movimiento de la	JLFILc
t:mr and mrs	FFDKHa
t:mr b .	=J?MDj
t:mr t .	KJLNCe
t:mrs a .	NM=NLe
t:mrs p .	LJHMJc
t:ms r .	NM?ONc
t:mump röteln #	EMAMFh
t:muss bis zum	UN?^D;
t:must be in	rM@CB0
t:must be lodg	BMZK]8
t:must be paid	bK=L@H
t:must be receiv	_J=BVA
t:must be with	GG4U@a
t:must have left	9MkA4H
t:must have your	SL?^W5
t:must pay the	@NHMHb
t:must reach the	7CHaUE
t:must reach us	NG<@SX
t:must tell us	EN9XXA
t:mutuelle des troi	HKGNJa
t:muy tarde el	E>O[8M
t:más tardar el	b=6UHE
t:n # #	AKJHBa
t:n # ⏎	bBTG9H
t:n . #	H>RJEa
t:n . osei	[E=JKJ
t:n º #	0:LJGm
t:nach den ferien	AH:E;k
t:nachzahlung # ¤	j7<HCO
t:nata il {x}	JJ<N8n
t:nato il {x}	JL>M=i
t:need it by	mNBG9>
t:need to be	BJhC[.
t:need to know	ELa^>A
t:need to pay	OJ>IEY
t:net # days	eLGMI<
t:net # ⏎	kBQI;7
t:net pay #	,<^MFi
t:netto # ⏎	9;JJDk
t:netto ¤ #	<=ALMi
t:netto ⏎ #	DJaFCC
t:new balance ¤	pMOJJ1
t:new day ⏎	GLKM;k
t:new york ny	gCNOM;
t:next bill date	ZFdJG5
t:next check up	9F:KbL
t:next inspection due	=BhD?0
t:next meter read	CHJN;g
t:next payment due	RY:ICM
t:next scan is	2HELT[
t:next schedul read	:?@FCh
t:next statement will	JHKOKa
t:nicht . ⏎	DL<IYT
t:nicht bis zum	TM?^I?
t:nicht tun .	?b>Y@C
t:night from ¤	DKKNIf
t:no # #	;LHL@k
t:no . #	IDgBCM
t:no . :	<MGMJh
t:no : #	6K:J=|
t:no : cs	INKMHa
t:no cs #	CNKNMc
t:no earlier than	;MbA4[
t:no hard feeling	9J=jV7
t:no later than	ZACaS?
t:no longer be	?LSLGR
t:noch bis zum	BH]?2T
t:noch bis {x}	DK>L?l
t:non oltre il	TDFW<Q
t:noon on {x}	WNBY<W
t:normally ¤ #	GOGNKa
t:not a bill	FJ?MDc
t:not for you	HM=p3>
t:not have to	7M>GBl
t:not later than	OEQ9[J
t:not paid by	TL?LJS
t:not receiv it	=NMNJd
t:noth to pay	3FEM@n
t:notice . ⏎	Pa9I6Q
t:notice date :	KNHJKc
t:nous au plus	7L5eOH
t:nous avant le	7K4^V9
t:nous avon bien	CJHKBe
t:nous faire parvenir	aKKIGD
t:nous vous remercion	[MED[<
t:now ¤ #	OBaGb6
t:nr . #	&=YENZ
t:number # #	dHPHEA
t:number # ⏎	^FVK<F
t:number . ⏎	<NDMLg
t:number ending #	@LKOIb
t:nur # ¤	BH6FBg
t:nur noch bis	@K_?8Q
t:nur vom {x}	MOEOLa
t:nº # #	>AHNLf
t:né le {x}	=KSLEZ
t:née le {x}	?FPJEZ
t:o # #	YL9K@V
t:o . box	HL=KIe
t:o b .	FL5MIn
t:of # %	VKPJ;R
t:of # :	ZI8LBQ
t:of # is	UL;MIU
t:of # minut	:H?MEk
t:of # month	GMhML>
t:of # on	:b9NMM
t:of # was	FCIONe
t:of # will	TE;ME]
t:of # ¤	W:DNNO
t:of # ⏎	q?JD1>
t:of birth :	JNBNIi
t:of chf #	eMOOO=
t:of each month	=a>LGT
t:of eur #	fNMNG?
t:of expiry date	GKiMA7
t:of inspection :	MODOMa
t:of issue {x}	REcIBH
t:of r #	aX>KAE
t:of rs #	ODNK>Y
t:of rs .	RU;I^C
t:of s ¤	BMKONa
t:of the month	cBDDBJ
t:of the old	JNdN=E
t:of the season	=MEUC_
t:of this notice	CM@JaN
t:of your account	NgAKJ3
t:of {x} and	XL<NJT
t:of {x} to	[LaON:
t:of ¤ #	TSJH?T
t:off if paid	=KKLLd
t:off on {x}	>FBK>o
t:off when you	JNBOOa
t:off your card	KX3D>Z
t:offic are clos	CNFNJe
t:office by friday	eOH?4Z
t:office of the	=L>L=n
t:ohne abzug bis	bNLJKA
t:om te weten	HJFACd
t:omschrijv vervaldatum voldaan	<LMOMf
t:on : {x}	GJ>I(j
t:on account for	iLMNJ<
t:on account ¤	aENNHI
t:on file :	>EGMLa
t:on its way	5aCK;c
t:on or about	?IBM?n
t:on or after	)XBE?u
t:on or before	a=MZIA
t:on or just	RN?HFS
t:on our account	aMLMLA
t:on sale until	LNDLFa
t:on the back	_BAJ=J
t:on the day	RFAL>X
t:on the first	r8=JA5
t:on the last	0SMJFd
t:on the register	9M[MWL
t:on the van	ML@L[L
t:on these date	dHLOL>
t:on your account	=:fJ@J
t:on your card	45aG;d
t:on {x} .	G7ROWP
t:on {x} :	DHUL@Z
t:on {x} ;	M=2?V]
t:on {x} and	RUTH*T
t:on {x} at	>FWGNU
t:on {x} for	NK4a;U
t:on {x} or	BKGJLd
t:on {x} so	aI[J4B
t:on {x} to	EBnNH5
t:on {x} with	4IaLCF
t:on {x} {x}	SU:L?W
t:on {x} ⏎	E[a8P>
t:on ⏎ #	+?NKBl
t:one line .	JLGOMa
t:op onze reken	^G<E@R
t:op uw reken	?D[MGQ
t:op {x} .	V9,:hK
t:op {x} {x}	YB@M=[
t:op {x} ⏎	[@H8VI
t:open balance #	:KJMEl
t:open balance ¤	8GKOOi
t:open {x} ⏎	[IVET?
t:open ¤ #	aGDKAF
t:opzeggen kan tot	HJ7g6J
t:opération débit crédit	DEHKGa
t:or after {x}	GOYL;^
t:or before {x}	OB1=5e
t:or just after	RN?HFS
t:order # #	GKGOGe
t:ore # del	<ChABB
t:ore # ⏎	<EKD1j
t:other ¤ #	i@ING=
t:our account by	hLFED>
t:our hand by	QMJZ=L
t:our letter of	IOGMMa
t:our record show	SMdLZ6
t:our ref :	ALGMKb
t:our ¤ #	U?=MNU
t:out . ⏎	CL?LR_
t:out of date	DLnNI2
t:out of service	LO@OLa
t:out of the	2ILEm6
t:out of use	8E3HBr
t:out of your	Ph3GG@
t:out paid in	CEOPOa
t:overzicht gezin bakker	<LMOMf
t:owe you ¤	4LHMIm
t:owe ¤ #	dCFGEC
t:owe ⏎ service	?MYMEM
t:owing ¤ #	X9HH^-
t:p . a	?EaCDL
t:p m .	SA9cX?
t:p o .	HL=KIe
t:p s .	@EHMAe
t:pagabile fino al	kI9BB6
t:pagar # ¤	Sa@EG9
t:pagar ante del	WHDK9]
t:pagar entre el	_GDM@K
t:pagar ¤ #	Wa:JH7
t:pagare entro ⏎	gFLON9
t:page # of	RD"H<h
t:pago # ¤	K[OOO7
t:pago de ¤	c>JOKF
t:paid . ⏎	aK:KX<
t:paid by :	jOJOO8
t:paid by card	;=EJCm
t:paid by the	0NFNJq
t:paid by {x}	_GVG@C
t:paid for by	MNEM>a
t:paid in balance	CEOPOa
t:paid in full	BHgJBC
t:paid into your	<HJNNi
t:paid no later	dNKJJA
t:paid on or	cNIJKE
t:paid out paid	CEOPOa
t:paid to you	4J9JEr
t:paid up to	?MlIH3
t:paid with thank	ANKOKa
t:paid you owe	BNNONa
t:paid ¤ #	%?QH:x
t:paid ⏎ #	M?EKGW
t:paid ⏎ balance	qNOON.
t:par carte le	?I7H>i
t:par mois .	B<3R:p
t:para el ascensor	dIMKJ=
t:parent portal .	cDKMLC
t:parqu serenazgo total	N_HGE<
t:part and labour	:LXHDO
t:part due date	bIMOH@
t:part eur #	cKDNHI
t:part {x} ⏎	W@9GBQ
t:parvenir pour le	XGIL8W
t:pass on to	?MGOCh
t:pax s ⏎	JOLOHa
t:pay # ⏎	.<^NFg
t:pay : ¤	oANOG4
t:pay as follow	nEMNL2
t:pay at the	jOMMD8
t:pay by :	iDEM_5
t:pay by {x}	@JIKbL
t:pay it by	dJZNK:
t:pay no later	mKLEI9
t:pay on or	gIHMM@
t:pay period :	FNFNNa
t:pay period {x}	>I=LJg
t:pay r #	AMKNMa
t:pay the first	PbOON:
t:pay this amount	jIBLD;
t:pay this by	aNMNO@
t:pay within #	@IfNG[
t:pay your premium	YMaOJ:
t:pay ¤ #	bI>H=I
t:payable au plus	pMJFJ5
t:payable by you	tJKNB,
t:payable by {x}	<IaND_
t:payable in two	gKLNJ9
t:payable to you	.KAMDs
t:payable ¤ #	a:CMAR
t:payer # ¤	ZO:IGM
t:payer pour le	T?DIWN
t:payment . ⏎	aHFMLE
t:payment : {x}	?IGOEe
t:payment : ¤	o@NON4
t:payment date :	3IMNNn
t:payment due :	F4AKA_
t:payment due date	O1CKBX
t:payment due {x}	y?HKC1
t:payment due ¤	lKPPO5
t:payment is due	KbFNG7
t:payment must reach	BIH55h
t:payment of #	aHLNJB
t:payment of ¤	@XAFF_
t:payment on account	r9KLE5
t:payment on {x}	KCDMCa
t:payment to you	-DFKEv
t:payment will be	4aCMC]
t:payment ¤ #	Ee>F;O
t:penalty charge notice	KLJKKa
t:penalty of ¤	cLGMKC
t:penalty ¤ #	lIJMF8
t:pendiente # ¤	fBGHB@
t:per lastschrift {x}	?bJLLA
t:per maand .	?SZVIH
t:period : {x}	>IaG?M
t:period from {x}	MNjNM8
t:period {x} to	S@aFGD
t:period {x} {x}	X?9LJW
t:periodo de facturación	DN?MKd
t:periodo facturado :	=MKNNe
t:periodo in corso	G?UOEQ
t:periodo voluntario :	aG:HGF
t:periodo {x} al	GJCNMd
t:pièc et main	>EmF:5
t:plan ¤ #	Ga<ZBD
t:plazo de pago	dHDL]7
t:plazo hasta el	mJ@H@3
t:please bring the	ZMJNa5
t:please disregard the	ANOOJa
t:please ignore the	7MGMAj
t:please let us	kNGP8B
t:please pay :	aIONNC
t:please pay as	nEMNL2
t:please pay by	cFKJW;
t:please pay the	l_NNH.
t:please pay within	7KiOMa
t:please pay your	dJ_OG3
t:please return the	YOKIX@
t:please send us	fLNJJE
t:plot # b	AK7KFm
t:plus tard .	JJEMFd
t:plus tard le	R@ISNO
t:pm on {x}	<K=Z>c
t:policy effective date	EM2KLq
t:policy expir on	KOaOGA
t:policy expiry date	KNbOO>
t:policy hp #	JK<KLa
t:policy no .	:JFMLg
t:policy period :	KLaHIC
t:policy period {x}	YMuKM)
t:policy renew on	T@DWGV
t:policy start date	IOaNGB
t:policy will be	XI;ELb
t:por # ¤	:I;gAG
t:por su banco	_L?D>I
t:por ¤ #	?ZIMLN
t:portal . we	cDKMLC
t:pos leistung zeitraum	DJaFCC
t:post detail amount	IMLOIa
t:post to you	AL[K9T
t:pour le {x}	Y@>Da?
t:pour un an	CQ^M?K
t:precio garantizado hasta	CLRC=U
t:premie ¤ #	?GV_GN
t:premium of ¤	^:HNMN
t:premium ¤ #	UaZDA8
t:prend fin le	@EdHBA
t:present cover runs	LOfOO;
t:prestation période montant	CJMONa
t:previou balance ¤	4DNNKn
t:price of #	CMCKDc
t:price of one	DMBNCc
t:price ¤ #	h@aYI/
t:prima . ⏎	LK<KDh
t:prima rata #	I8HKKa
t:prise d'effet :	>HdLAC
t:prochaine facture vers	GIJLFc
t:promoción válida del	KN@NMc
t:property tax ⏎	oMJMI0
t:prossima consegna cialde	LKFMBd
t:prot . #	GLDOLc
t:prélèvement montant ttc	AaNMNC
t:période du {x}	IL?NKe
t:période montant ⏎	CJMONa
t:póliza hogar #	EB8LMk
t:quarterly tax ⏎	iINNJ8
t:que vous avez	?F>F<j
t:qui se termine	LMaEKE
t:quota ¤ #	8AYIIb
t:r # #	lE<C0D
t:r # ⏎	RL:E7^
t:r . adeyemi	6lHII5
t:r . ⏎	2L=NEw
t:r l .	BKFOKe
t:rata # euro	H;ILJ^
t:rata entro il	dKKKCA
t:rata fr .	NbENH4
t:rata scadenza importo	^9CH=F
t:rata scaduta il	@FINHf
t:rata ¤ #	fMNIH>
t:rate # ¤	dIKLN<
t:rate of #	<KLNH_
t:rate on your	7JaMKF
t:rate ¤ #	=<LJHf
t:reach the secretary	@F?Ua@
t:reach us .	fKBHE>
t:reach us no	cNF@W@
t:reach us on	<J@HCl
t:reach you by	/H5@8u
t:read date ⏎	BGDHHb
t:receipt date :	JNJOKa
t:receipt no :	INHOHe
t:receiv it by	=NMNJd
t:receiv your payment	?LPPPa
t:recepción o por	RF@[<U
t:rechnung # #	7A<KFp
t:rechnung # vom	<GHNKe
t:rechnung nr .	[J9LGL
t:rechnung vom {x}	N;:IB^
t:rechnung ⏎ fällig	r76LA0
t:rechnungsdatum {x} ⏎	Na:E<N
t:rechnungszeitraum : {x}	R><G=Z
t:recibo de #	N<HJLa
t:record show that	HNaNHD
t:ref detail debit	CIINKe
t:refund ¤ #	DCFG<e
t:registrato il {x}	CIfLC<
t:relevé arthur zélie	GMDMKc
t:relevé de compte	BDAJAj
t:remain balance ¤	eOOPO>
t:remain ¤ #	YG^M?4
t:remind you that	QMeKH;
t:renew automatically on	F>WALW
t:renew for a	EOCaFH
t:renew on {x}	JI9dS4
t:renewal date :	BAbCJB
t:renewal invoice ⏎	kENLO9
t:rent for the	eF:J:E
t:rent this plot	FNCNMc
t:rent ¤ #	dABHDC
t:result will be	HICOIg
t:return the slip	ZN^BG<
t:return this slip	LK8^V9
t:return to you	:ICM;j
t:rm # ⏎	RJ;LCc
t:roll over for	AKELMb
t:room # ⏎	CG=L[N
t:rs # .	]HEL>H
t:rs # is	gMIMI9
t:rs # ⏎	]A5G2S
t:rs . #	iJ&DV>
t:runs from {x}	aE9GPU
t:runs out on	IFgBL>
t:runs {x} to	aJ7NLa
t:régler avant le	aG;C9P
t:régler pour le	XFLLX?
t:résiliation avant le	FL@bG<
t:röteln # :	EMAMFh
t:s # #	=M;LIi
t:s # ⏎	bR484L
t:s : {x}	ALnMH2
t:s a .	=CQLE]
t:s ¤ #	X5KFVI
t:s ⏎ #	f]?B9'
t:s ⏎ date	HNIJAe
t:said no .	hFQKD7
t:saldo ¤ #	fCAEIA
t:saldo ⏎ {x}	CJEMLa
t:samen ¤ #	d;;DFI
t:sauf si vous	HLAaHG
t:sc # ⏎	>LRLJV
t:scadenza importo ⏎	[4BF;J
t:scadenza {x} ⏎	S64HVZ
t:scaduta il importo	6JJOLl
t:scan is on	2HELT[
t:schedul read date	<FBHHg
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	KM3OOo
t:school fees ⏎	cGOON@
t:school office by	cNJKFB
t:schrijven dit bedrag	USMNN>
t:se acaba el	^CYJD3
t:se cargará en	[PEG@F
t:se ha renovado	bK?9]7
t:se renouvelle le	IJaIK?
t:se termine le	<>i><E
t:se tiendra le	IG@MJ]
t:second half ¤	IIJN_?
t:second payment of	gNOPN;
t:second payment on	aEMNJC
t:seconda rata #	K?ILK[
t:see it by	NJCJ9_
t:see the one	JLGOMa
t:see you on	3K@M7q
t:seguro coche vencimiento	CJEMLa
t:sehr geehrte frau	<YSB8R
t:sehr geehrter herr	?HX@TP
t:seit # .	?LQD9c
t:seit {x} ⏎	EGaCAG
t:send it back	6KaD?Q
t:send us a	9M;Zc:
t:sent to your	CMDN@f
t:sepa lastschriftmandat erteilen	EHLKLa
t:sera prélevée le	IfJNM8
t:serenazgo total s	N_HGE<
t:server # #	BIKNOb
t:service charge for	gIBMH=
t:service charge ⏎	DLNNNa
t:service date :	;J^D=J
t:service date s	5H^JBI
t:service from {x}	IN9OLl
t:service period :	LO8MKj
t:shall be credit	?FGNGe
t:shall commence on	DM<HLg
t:share ¤ #	bJGNIB
t:should arrive by	PGCJ<Z
t:should be in	MLGJ3a
t:should be with	LM=ISW
t:si vous le	@J>P@a
t:sich um #	CK=cGD
t:sie # ¤	oS<AF1
t:sie bitte bis	:LV[MC
t:sie haben bis	aK?@>Y
t:sie haben zu	f9HLH>
t:sie so aus	BGLMMa
t:sie spätesten am	IG<@Qa
t:sie uns bis	CL5Ke5
t:sie uns den	KLGBa@
t:sign and return	CN^@CY
t:sign on {x}	VJ?HGV
t:sign up by	>L>D6o
t:since {x} .	IJaK^8
t:since {x} ⏎	=KGKBc
t:slip with ¤	jMHM:C
t:small busines check	BLMOOa
t:so aus :	BGLMMa
t:so that it	dLEJR>
t:so ¤ #	e@FKED
t:soc . mutuelle	KIHNNa
t:socio # ⏎	4<:BJw
t:solde # ¤	gE@GKF
t:somme avant le	cMGJIA
t:son terme le	HJeKI<
t:sort it by	hNJKC:
t:spend ¤ #	;JBMAm
t:spätesten am {x}	<I=MSa
t:st half paid	AAIMEe
t:st half ¤	R_KMK1
t:start : {x}	8]GBCX
t:start again on	Z=GM7Q
t:start on {x}	>J_MPF
t:start {x} ⏎	=?WC@T
t:statement date :	GK?MIe
t:statement date due	aIBK<H
t:statement of account	BK<MHi
t:statement period {x}	JN>MNf
t:statement will be	CG@NIi
t:statement ⏎ this	GN@OMg
t:statu ⏎ #	c=GIGA
t:stellplatz vertrag geschlossen	LNfIF9
t:steuernummer # #	AMFNMf
t:stop at midnight	=MMKMY
t:su cuenta el	aCGEBM
t:subscription renew on	9f=^I7
t:suit : ⏎	CBFNHe
t:sum ¤ #	FBDMJa
t:summe # ¤	tAIKL+
t:summon to appear	DODN>h
t:supply and fit	dKOON=
t:sur votre compte	FR@?UU
t:switch off on	@CXFJP
t:számla kelte :	n=,B/7
t:séanc : #	_G@NMG
t:séc . soc	KIHNNa
t:séjour du {x}	NNBONa
t:t # ⏎	1AHIcP
t:t m {x}	><KY5a
t:take place on	3H?MAr
t:take ¤ #	?k9FI@
t:taken from your	Gf@LJF
t:taken off your	]ZGGW=
t:tard . ⏎	JJEMFd
t:tard le {x}	YG:>;d
t:tardar el {x}	NJCa?V
t:targa fr #	LKbKH@
t:tax invoice #	@NNONb
t:tax invoice ⏎	(MFM@}
t:tax year to	GM7NKi
t:tax ¤ #	?FKNKc
t:tax ⏎ #	nHMNJ3
t:tax ⏎ first	bLOOO>
t:tax ⏎ if	mNJMI2
t:tax ⏎ payment	iEOOL7
t:tb # #	BIJNNd
t:te betalen op	pGKKN/
t:te betalen ¤	cVGKK3
t:te storten voor	bG@L<J
t:teilen sie uns	@MRI[@
t:tell the office	7KFU;e
t:tell us before	JNEFbA
t:tell us by	<I;jJ<
t:tempo fino a	aG8B@X
t:tempo fino al	_C?GBO
t:ten laatste op	G9L[XD
t:ten work days	6N<KKl
t:term # :	@OBOJh
t:term # month	>JgGK@
t:term # {x}	CM4NJn
t:term : #	eAPH8C
t:term : due	tF<M85
t:term : ¤	vMNOM+
t:term are #	gMHOL7
t:term begin :	FM6LHl
t:term begin on	AMHN?f
t:term date {x}	EO@MKd
t:term of this	EL?NNd
t:term ¤ #	^@JK3P
t:termijn uiterlijk betalen	jDLNM8
t:termijnen van ¤	EfFKF9
t:termine di pagamento	bD<G?L
t:termine ⏎ elterncafé	FKHLbB
t:teruggaaf aan m	1HMMNn
t:than {x} .	>KCMMd
t:thank for choos	jEBOM:
t:thank for the	?NNNLd
t:thank for your	=KFN]T
t:thank you !	DHJM?g
t:thank you .	VL8LOT
t:thank you ⏎	NICF;Y
t:that is by	RJ4DbB
t:that was due	[N@OJO
t:that we have	WNFJZ5
t:that ¤ #	fEEKBA
t:the # st	lF@MJ8
t:the # th	V]4G4L
t:the agreement is	AN>LKj
t:the agreement you	NI@NM[
t:the amount due	hOFON:
t:the annual meet	BNNN:j
t:the balance of	bHFNLF
t:the bank holiday	PG=LFa
t:the book for	>NIOi<
t:the card ending	4n>HJ7
t:the card on	4Y;KLT
t:the card you	9I0J@r
t:the close of	hKRJ=9
t:the co op	ULDM>T
t:the date of	[K_LF<
t:the day before	i[=K;6
t:the desk by	AHbXCH
t:the direct debit	7YCGHX
t:the due date	CKBJ?d
t:the end of	YDV]9B
t:the first of	mR=KF8
t:the first ¤	f[EMJ2
t:the full amount	iNHLI9
t:the gate on	>LOMA_
t:the keys on	?HeL8E
t:the last day	2JcEZ@
t:the last on	aM?MFD
t:the last time	YLaKE@
t:the lease begin	JMaMFD
t:the lease term	7J[GJN
t:the lot .	]NJM<V
t:the money by	ULBE:V
t:the new amount	98KNNp
t:the new rate	?_FOKI
t:the next one	MZ@MBS
t:the next ¤	YbCLK4
t:the night of	aI=G;P
t:the office clos	iL?K@<
t:the one line	JLGOMa
t:the other ¤	j@INH<
t:the payment of	*cFNA]
t:the period :	EM=NKi
t:the price of	<H.JAw
t:the remain ¤	gKNOA>
t:the reminder dated	=NNOId
t:the road is	RK:MIb
t:the salt road	F@?K^J
t:the school office	hNGJE<
t:the season on	=LSBEV
t:the secretary by	<E=Se=
t:the term of	>LaMKE
t:the treasurer by	jNBK=9
t:the week of	/GaK<Y
t:the year #	jJFMJ9
t:the year ended	GNCNMb
t:the year ending	5GVKCT
t:the year to	TK6J>g
t:the ¤ #	OC.B<f
t:then ¤ #	Y:HMJT
t:there is no	PJKI:a
t:there is noth	<G=ODl
t:there will be	@JCM<j
t:these date :	dHLOL>
t:this contract ends	ONkHO8
t:this letter .	QM@Ha?
t:this plot since	FNCNMc
t:this visa expir	MLeON:
t:this will be	@aXNLA
t:this year .	gB8JFH
t:this year's cover	aI3DHd
t:three installment of	eMMOO8
t:three part :	?EFMLe
t:three year .	8GYGGW
t:three year and	DGaLHB
t:thu # #	IOIO?g
t:ticket for the	QL]J:M
t:tien hasta el	?L[_@3
t:tiene hasta el	_I:];J
t:time . ⏎	WJTG2^
t:time up to	]MBSS;
t:tip : de	MLEMIa
t:tn ⏎ valido	MLcLJ?
t:to # %	BI8NCo
t:to # :	9BmK7A
t:to # am	@L?NBj
t:to # clos	;NHM_M
t:to # pm	?N]IYB
t:to # ⏎	4:9FiC
t:to an end	7HYHAQ
t:to be clear	fMJNF;
t:to be given	aK>H]0
t:to be hand	MHAFaF
t:to be here	cOENC=
t:to be in	fK;ZD<
t:to be lodg	WI>JWB
t:to be on	bNBMV<
t:to be paid	lF:D<=
t:to be settl	vJ:K:+
t:to be with	SK6[Z9
t:to do :	Ha?NJL
t:to end on	:JXHGQ
t:to have effect	DMdLC@
t:to have it	tMJK>-
t:to hold the	fMIOM<
t:to its end	HMmNM2
t:to keep the	XLVJ?O
t:to keep your	b?OY4F
t:to make your	CIAMFe
t:to me by	[I@W?O
t:to pay .	gFGM=B
t:to pay :	v=?MA/
t:to pay by	8cHG@V
t:to pay in	[aIMK9
t:to pay it	U;EL@[
t:to pay the	FI<J<c
t:to pay you	'MFMIy
t:to pay ¤	mR=G:6
t:to reach the	bNBIR<
t:to reach us	cH?:]2
t:to reach you	;JBM>k
t:to renew .	FMaKIF
t:to renew please	TOG]?L
t:to tell you	MNTN?a
t:to the card	1_.J>e
t:to the end	BKCIGb
t:to the public	AN?NCg
t:to us by	cH/Wa*
t:to you .	<KIMFe
t:to you :	#<AI?~
t:to you by	-K>J5{
t:to you on	@DQD/h
t:to you up	?NaLIK
t:to you ¤	9GJMKh
t:to your account	-Q<LEm
t:to your bank	K;UL:[
t:to your card	?LKa:W
t:to your saving	>aENKH
t:to your visa	VS9LDO
t:to {x} :	hK?LI:
t:to {x} ¤	cHLM@D
t:to {x} ⏎	Z62C(k
t:to ¤ #	:YVC[N
t:top it up	iC?MF=
t:tot # uur	KKZJa:
t:tot en met	P7aZGE
t:tot {x} .	?VRJFO
t:tot {x} ⏎	[>@Q@P
t:totaal ¤ #	Y84CGV
t:total # #	F54B_X
t:total # ¤	bN%<8J
t:total # ⏎	eEDLBI
t:total : #	c]CH@2
t:total : ¤	JcHJ7>
t:total a pagar	cL<MH:
t:total amount due	>:JLHf
t:total chf #	QgGIJ4
t:total due monday	g>KNH>
t:total s ⏎	N_HGE<
t:total to pay	zDNON+
t:total ¤ #	Ka.C1U
t:total ⏎ #	bIMOH@
t:totale # ¤	UW/C^?
t:totale ¤ #	KT8B@X
t:tran . post	IMLOIa
t:tratta imola lugo	MLeLK<
t:tre mesi prima	HGiA=:
t:trip date :	ALeMH?
t:troi fois .	K7LLM[
t:ttc # ¤	XK2DCR
t:twee gelijke termijnen	MdDH=B
t:twelve # month	<I]LKI
t:two halv :	rEJMI.
t:two month before	GMf=CC
t:two year .	@HnLG3
t:u dat niet	EIJd7S
t:u dit bedrag	[JMKY@
t:u ¤ #	g;@J]<
t:uhr . ⏎	=KTFZK
t:uiterlijk betalen bedrag	jDLNM8
t:um # monate	BY3i@=
t:und zwar bis	OGNX9O
t:under # s	VF>I@W
t:unit # ⏎	EZ9LFY
t:unles it is	TK8cC<
t:unles we hear	3J<gT=
t:unles we receive	MH@PYM
t:unles you tell	CLEe8H
t:unles ¤ #	iM?KH>
t:uns eingegangen .	DM?NFf
t:unsere mahnung vom	IL<JJe
t:until {x} .	8XFCI_
t:until {x} and	FN<]YE
t:up by {x}	<LCM:m
t:up on {x}	:KNLH]
t:up to #	;Lg@<H
t:up to date	]NUJB?
t:up to {x}	]B/J:a
t:up to ¤	4AJM]Z
t:ursina caduff geb	MLCMLa
t:us by {x}	.GZ;,o
t:us have the	aOLMID
t:us have this	iMII;@
t:us no later	_M;SSC
t:us on or	PN_HB:
t:us to look	>NGLcC
t:us ¤ #	a;CKIF
t:usd ¤ #	CIKMNa
t:uw aanvullende verzeker	=>U9AX
t:uw rijbewij is	NOfMK6
t:v # #	CM>K>h
t:v . ⏎	GMBNEg
t:valable du {x}	LNfNL;
t:vale fino al	CFhD8B
t:valeur opération débit	DEHKGa
t:valid from {x}	JJdJ?A
t:valid up to	INpJK3
t:valida fino al	^LXJ@5
t:validity : {x}	KNkNH2
t:valido fino al	<J_GEK
t:value ¤ #	7CfJa<
t:valuta descrizione dare	HGJLIe
t:van # tot	HJYJ^?
t:van {x} tot	QE7SG_
t:van {x} ⏎	JLhD;<
t:van ¤ #	OJEN9W
t:vehicle tax for	<KZKLL
t:vence el {x}	XJHNa=
t:vence {x} ⏎	@J?EDf
t:verlengd . opzeggen	MO<aBI
t:verlängert sich um	AJ:eGC
t:versare entro il	IABG=a
t:versement # ¤	P?KKNT
t:versement ⏎ #	U8CLMN
t:vertrag geschlossen bis	LNfIF9
t:vervaldatum voldaan ⏎	<LMOMf
t:verwachten wij op	e@KNG<
t:vigor hasta el	:GbF:I
t:visa b a	HIFMIa
t:visa expir on	MLeON:
t:visa ⏎ this	MLeON:
t:vom {x} bis	OBPB1^
t:vom {x} ⏎	X14A-]
t:von # eur	R0DJFg
t:von # euro	R[>ADO
t:von # ¤	V/2L<d
t:von ihrem konto	S[AGH5
t:voor het eerst	?f?HCE
t:voor {x} ⏎	H@8K;h
t:voor ¤ #	-BMZ>^
t:votre abonnement est	B?d:GO
t:votre abonnement se	CJaWE?
t:votre carte de	IEbMHF
t:votre charge #	aLMLNF
t:voucher due amount	|FLNM%
t:vous avez jusqu'au	[I6K^.
t:vous remercion de	aLED[<
t:válido hasta el	DMEEEb
t:w e f	LGVL>S
t:want to renew	QLcU?<
t:want to stop	AL[Z8Z
t:was cancell on	NN;KNe
t:was servic on	>LkN?5
t:was taken on	GDHOLe
t:was ¤ #	=a9JFW
t:water will be	HL>OMf
t:water ¤ #	GAKMKb
t:we are clos	:L_KCM
t:we ask for	fGDL7E
t:we can hold	fL8H7O
t:we close on	OL?^S>
t:we don't charge	cDKMLC
t:we got your	9JINHh
t:we have it	EK6@]a
t:we have not	=NMNJd
t:we have your	jJJI<D
t:we hear from	*F+fQP
t:we hebben uw	CHLB=]
t:we hope to	YKHK;Q
t:we look at	INEOGc
t:we must have	NJ-kM/
t:we need it	bLH[8;
t:we need the	^MF[Q6
t:we need to	SIOVP;
t:we need your	FI9Nm5
t:we owe you	3HENLn
t:we receiv your	:KNOLh
t:we set off	UEHH@W
t:we tried to	AINOOb
t:we will collect	LkELI3
t:we will pay	4JMMNm
t:we wrote on	CKKNNb
t:we'd be grateful	gNMLE;
t:we'd like to	?MDLSU
t:we'll take ¤	Gf?LM8
t:we'll try again	TFHK>T
t:we're chang our	@L@LIh
t:week . the	?GKOJd
t:week . ⏎	WIAK<S
t:week of {x}	HNaOCD
t:wenn sie nicht	EIp4@8
t:what is left	d[AMG3
t:when you spend	JNBOOa
t:which must be	eMHOH<
t:which was due	FNCNLa
t:which would have	>NNNLa
t:will be added	RW9LET
t:will be at	6H[LYS
t:will be cancell	SJdEH<
t:will be charg	"uDO=7
t:will be clos	=FSLCY
t:will be collect	:[AL?O
t:will be credit	9CANLi
t:will be debit	aJ3JBO
t:will be hand	5I?NHo
t:will be held	;KIN^I
t:will be in	+B[G0e
t:will be made	5IKONl
t:will be mail	>L:CaQ
t:will be off	@IOJ?_
t:will be on	'7DJaZ
t:will be out	FKCNJb
t:will be paid	@@;LIi
t:will be post	?M=NDj
t:will be put	h?@LF=
t:will be ready	AH?N]O
t:will be releas	?I@MBi
t:will be renew	HH3HKo
t:will be sent	SEFM@Y
t:will be shut	<K7MEo
t:will be taken	ab4K@;
t:will be with	EKJNIb
t:will bring it	>LHM;j
t:will collect ¤	]TFNM;
t:will expire on	5C<KfR
t:will leave your	Ac?HIH
t:will no longer	8IbICE
t:will pay you	7KMONj
t:will reach you	<M<JJi
t:will renew automatically	G?XALU
t:will show on	:KEMCi
t:will stop at	@NENN_
t:will take place	MOMOEa
t:wind up on	=K[JCL
t:winter storage ashore	GLGOIb
t:wir bitten um	KH@>aK
t:wir buchen den	aRNNO?
t:wir buchen ihn	2hHLK@
t:wir ihnen :	HK?H?g
t:wir würden dann	EHLKLa
t:wir zahlen sie	BGLMMa
t:wir überweisen ihnen	AJNOLa
t:wird der beitrag	aKINLB
t:wit ⏎ uw	LH@KIb
t:with effect from	6CYDCQ
t:with me by	iOFL@;
t:with the employer	MO?OKd
t:with us by	^Ha[5"
t:with us on	TMfM@;
t:with you by	-I,E;}
t:with you on	>M<N_K
t:with ¤ #	Z<LK1Y
t:within # hour	?NJKY[
t:word ⏎ due	+J>Jt2
t:world book day	BK;LWU
t:worth ¤ #	=D]NKP
t:would have been	8MLNKg
t:write to us	AMBaQ>
t:würden dann zu	EHLKLa
t:x # #	GIJMIa
t:x # ⏎	aAFGKD
t:x ¤ #	<c]HEB
t:xxx xx ⏎	MMHOHa
t:y el {x}	/AVKVX
t:year # n	[E=JKJ
t:year # ⏎	]DC@d8
t:year . it	?KfNH;
t:year . the	;?bI?Z
t:year . your	>GUY@O
t:year . ⏎	*K9E4z
t:year unles you	ECCcDD
t:year {x} to	5L0LIx
t:yearly in advance	DLNNNa
t:york ny #	gCNOM;
t:you . ⏎	ME5EGa
t:you any more	LOSd>@
t:you are requir	WJdEA;
t:you asked on	CK9LCk
t:you at the	*JUMZY
t:you book by	5NAHUb
t:you by {x}	7E1PdO
t:you can still	DLQO7Y
t:you chose to	=LFNKg
t:you do not	1L9aIc
t:you down for	?NNLVM
t:you for the	GIVL<Z
t:you for your	TG=KYM
t:you have #	TKiJ@/
t:you have a	5I4a[a
t:you have the	PCM>3Z
t:you have to	JLN9b:
t:you have until	aHAaL9
t:you let me	aOHGS=
t:you moved out	HNANJa
t:you must have	7Lp=0>
t:you must tell	DN8Ua@
t:you need to	haF?L4
t:you no later	7OZa5P
t:you on {x}	4M]J6a
t:you order by	CNFJ@e
t:you owe by	cOONJB
t:you owe us	aMHLG@
t:you owe ¤	cCFHIC
t:you paid on	4MKNEn
t:you pay by	bLONOC
t:you pay the	_KJI_6
t:you should see	7LINGf
t:you sign on	NI@NM[
t:you sign up	FNIH>f
t:you sort it	gLJL<<
t:you tell us	AWCaBF
t:you that the	TN?K<b
t:you through to	=MQJCU
t:you to pay	KT@HAX
t:you told us	INALFh
t:you up to	aIVD>:
t:you want to	OLbe8:
t:you will be	S?aJFD
t:you will have	<MZLF[
t:you wish to	WMi?>9
t:you ¤ #	0:0C9{
t:you'd like to	ZGXZ8D
t:you'll be paid	1EENLp
t:you'll have the	8OWKCe
t:your # month	BKxKH+
t:your account :	AeEKHB
t:your account by	.EBEZf
t:your account on	ZI3?BS
t:your bank account	2]ZMRK
t:your bank by	5E>H2t
t:your bank on	^a7HB7
t:your bill of	Z:IONX
t:your breakdown cover	9GRLLV
t:your card by	R:4G=[
t:your card ending	VUUNN?
t:your card on	TRBP:P
t:your card will	aYLLK6
t:your contract ends	OOhEN<
t:your driv licence	OOfON;
t:your form of	GMHOLb
t:your free month	_?5BDc
t:your free trial	AZeLK7
t:your instalment are	jIKNF<
t:your instalment of	9KNOOg
t:your letter of	MN@NLd
t:your membership runs	OOmIN7
t:your new plan	;jCML7
t:your next bill	;?INHh
t:your parent portal	cDKMLC
t:your payment of	<AEFKk
t:your plan renew	=MU[@G
t:your policy renew	@IPLNU
t:your policy runs	NObOO=
t:your policy will	XJ=AJ^
t:your premium by	YMaOJ:
t:your premium of	ALLPOb
t:your request on	KLIOLa
t:your salary on	5Z=OK[
t:your saving account	Z]=MJ<
t:your state pension	HLFOFb
t:your student loan	IJQL?X
t:your subscription renew	9f=^I7
t:your tax return	5LDIcO
t:your visa ⏎	MLeON:
t:your wage on	iB>K;>
t:your yearly plan	<ZF]CI
t:your ¤ #	Z4[F5H
t:zahlbar bis {x}	X>?I@Z
t:zahlen # ¤	fKKIL=
t:zahlen sie #	cNNLO?
t:zahlen sie so	BGLMMa
t:zahlen sie spätesten	VM@KTM
t:zeitraum : {x}	IO@MJc
t:zeitraum betrag ⏎	@I@MFl
t:zeitraum netto ⏎	DJaFCC
t:zeitraum vom {x}	aLINLA
t:zo {x} #	HLDN<i
t:zone c ⏎	MNUN=Y
t:zu # %	8J7DHn
t:zu je #	fCINN>
t:zu rechnung #	<GHNJe
t:zu zahlen #	mIGCH5
t:zu zahlen bis	jKHNL7
t:zum {x} .	8;]>2b
t:zur kraftfahrtversicherung {x}	fEFJF=
t:zusätzliche ip #	BIKNOb
t:zweite halbzeit .	GLEJaB
t:zählerstand abgelesen am	KMAMIc
t:{x} # #	=U@AIf
t:{x} # :	5<R=_N
t:{x} # am	9G<J[V
t:{x} # h	9FRD&m
t:{x} # m	fL8NEA
t:{x} # pm	EI<M1s
t:{x} # to	IL:INX
t:{x} # u	EKDM.s
t:{x} # uhr	K;d>R<
t:{x} # uur	HK]J9L
t:{x} # ¤	RP3MWK
t:{x} # ⏎	2PNIFi
t:{x} . #	Qe:M=;
t:{x} . de	?WcJA@
t:{x} . el	9Z;@>Z
t:{x} . first	c<:G/L
t:{x} . from	5h4K?H
t:{x} . if	"ARFbk
t:{x} . il	KGeLBG
t:{x} . it	CHTP3W
t:{x} . la	2LQ?2e
t:{x} . no	@^<C@Y
t:{x} . on	IYWH>L
t:{x} . pay	sLGKG,
t:{x} . please	RKU<EX
t:{x} . se	AaDPV<
t:{x} . si	VKRbH6
t:{x} . to	[B<[FG
t:{x} . we	XFWC<J
t:{x} . we'll	6F:GZa
t:{x} . you	_G6[JS
t:{x} . your	P<@H3a
t:{x} . ⏎	56?=al
t:{x} : #	M6>@XX
t:{x} : paid	fOOPO9
t:{x} : ¤	KB+GAe
t:{x} ; the	hETJ:9
t:{x} ; ⏎	5T8:2n
t:{x} a {x}	h@=LAA
t:{x} ach deposit	8KOOPh
t:{x} al {x}	T<EC*a
t:{x} and ending	YHjNL3
t:{x} and ends	JMpMH0
t:{x} and renew	JK?bJH
t:{x} and reopen	DMENDi
t:{x} and should	>K<K;n
t:{x} and the	aD,J.a
t:{x} and then	^KHN]>
t:{x} and we	aHBI<G
t:{x} and your	AL2Kai
t:{x} and {x}	.>0@A~
t:{x} at #	2BX9Q[
t:{x} at the	SIFL6a
t:{x} au {x}	NZ4@YP
t:{x} bei uns	FMJOIa
t:{x} bis {x}	?J+J6s
t:{x} date :	@N@NJi
t:{x} date due	oNINC1
t:{x} do {x}	HLKNKb
t:{x} e il	AF@LEh
t:{x} et le	Wb;GN>
t:{x} for ¤	;NFbJK
t:{x} from #	BLGNGa
t:{x} mrs l	LLANMd
t:{x} ore #	1CB?#z
t:{x} pagato il	:LIOOh
t:{x} r #	5DDNHo
t:{x} rechnungszeitraum :	]A@IAM
t:{x} rt #	EKKNKa
t:{x} seguro coche	CJEMLa
t:{x} so the	4MKNBm
t:{x} t m	(FL<>a
t:{x} to #	ECsNN.
t:{x} to friday	DN?MIe
t:{x} to {x}	[7=EPW
t:{x} tot en	8G<=Qf
t:{x} tot {x}	]F?K<Q
t:{x} und am	XGCL>U
t:{x} whether you	FMbKMA
t:{x} y el	IW>I5a
t:{x} y la	ZS=G>O
t:{x} {x} #	4W2H(q
t:{x} {x} .	:_MFBV
t:{x} {x} :	ILAL<d
t:{x} {x} and	UN;K?W
t:{x} {x} to	CN<LHh
t:{x} {x} y	P>7D]N
t:{x} {x} {x}	P{">+/
t:{x} {x} ¤	CDEMKb
t:{x} {x} ⏎	+fdT"B
t:{x} ¤ #	U"1H_U
t:{x} à #	^J>I=V
t:{x} ⏎ #	p^AD"1
t:{x} ⏎ ablauf	BHaMJC
t:{x} ⏎ account	GKAMBf
t:{x} ⏎ annual	5GDK;q
t:{x} ⏎ au	:FmI86
t:{x} ⏎ aufnahme	MMDOLa
t:{x} ⏎ balance	gIINH<
t:{x} ⏎ behandlung	IMENKa
t:{x} ⏎ bill	DK>MGm
t:{x} ⏎ caduca	EJgMI9
t:{x} ⏎ canone	@BIMLg
t:{x} ⏎ collect	Q::J]Q
t:{x} ⏎ cuota	m@BNN6
t:{x} ⏎ date	TDNZ8J
t:{x} ⏎ del	KOAOLc
t:{x} ⏎ deposit	ZI?NJS
t:{x} ⏎ die	@F:F5n
t:{x} ⏎ disdetta	KK@UEa
t:{x} ⏎ due	S5aDAH
t:{x} ⏎ einddatum	B?hI@<
t:{x} ⏎ einde	FJdKGA
t:{x} ⏎ el	<F9<;n
t:{x} ⏎ ende	5@FG;a
t:{x} ⏎ ends	BHKI0a
t:{x} ⏎ expir	BH{LE%
t:{x} ⏎ expiry	KLaML>
t:{x} ⏎ fecha	I?fN,G
t:{x} ⏎ fin	V>PC8M
t:{x} ⏎ final	aDFNJD
t:{x} ⏎ first	5BTJ[I
t:{x} ⏎ for	@M=NHh
t:{x} ⏎ friday	AKHM@i
t:{x} ⏎ fällig	X1SE/P
t:{x} ⏎ fälligkeitstag	T>>H?U
t:{x} ⏎ garantie	KIbLI:
t:{x} ⏎ garantía	@IgLD<
t:{x} ⏎ geldig	KMkLH6
t:{x} ⏎ gültig	ILnIH2
t:{x} ⏎ i	BLaLDF
t:{x} ⏎ if	JMS<XM
t:{x} ⏎ ihre	=JCKHj
t:{x} ⏎ il	JGIK_;
t:{x} ⏎ instalment	aHMON@
t:{x} ⏎ invoice	=MKONg
t:{x} ⏎ kündigung	MN@bCB
t:{x} ⏎ la	SFLE;W
t:{x} ⏎ last	aSG?V?
t:{x} ⏎ loopt	GIgJJ:
t:{x} ⏎ new	UZ7MAP
t:{x} ⏎ next	<POCYN
t:{x} ⏎ notice	HLBDJb
t:{x} ⏎ nächste	>OAEd1
t:{x} ⏎ paid	1L@JGs
t:{x} ⏎ pay	aKCMKH
t:{x} ⏎ payment	i5ILB>
t:{x} ⏎ period	?G3MLs
t:{x} ⏎ periode	NN>NNd
t:{x} ⏎ please	ZNJH]<
t:{x} ⏎ prochain	;CbCV9
t:{x} ⏎ próxima	@=THl.
t:{x} ⏎ próximo	=P7F;d
t:{x} ⏎ période	JN:NLl
t:{x} ⏎ rata	];DOML
t:{x} ⏎ receiv	7MLMEk
t:{x} ⏎ reminder	?LLOOd
t:{x} ⏎ scade	/:wL27
t:{x} ⏎ scadenza	^GM==E
t:{x} ⏎ second	[@FI6U
t:{x} ⏎ service	;JXL?P
t:{x} ⏎ start	HNGNDg
t:{x} ⏎ summer	aN?NCZ
t:{x} ⏎ term	CK:MBk
t:{x} ⏎ termine	SEgS5.
t:{x} ⏎ to	4CrOA5
t:{x} ⏎ tuesday	*GJK4z
t:{x} ⏎ u	EF?L<k
t:{x} ⏎ ultimo	HTSA9S
t:{x} ⏎ vacacion	AJeMH>
t:{x} ⏎ valid	AFqHB2
t:{x} ⏎ valido	HNgKI:
t:{x} ⏎ vencimiento	DMYF-O
t:{x} ⏎ vertragsende	HDlAF4
t:{x} ⏎ vigencia	INdMJ?
t:{x} ⏎ we	9EaJAS
t:{x} ⏎ you	TG2WSU
t:{x} ⏎ your	8GYK;S
t:{x} ⏎ zahlbar	DaFIJL
t:{x} ⏎ {x}	Kt,C(2
t:{x} ⏎ ¤	QP<IGP
t:{x} ⏎ à	ZIg:4-
t:{x} ⏎ échéance	F.RH@Z
t:{x} ⏎ último	RD?EDY
t:¤ # !	;I>K9p
t:¤ # #	D:VII^
t:¤ # .	cJ=N#S
t:¤ # :	ka;WA-
t:¤ # a	Q_VI-F
t:¤ # and	^L/HUF
t:¤ # are	_ITJ;G
t:¤ # at	ZH@MCO
t:¤ # back	5HFJ:p
t:¤ # before	eH@IHA
t:¤ # cad	AGGLMe
t:¤ # card	<;]HLT
t:¤ # cash	/CZKBa
t:¤ # clear	AKGNIc
t:¤ # come	L]1HGM
t:¤ # deposit	ULGJ>T
t:¤ # due	JA7K;d
t:¤ # each	^R<F9H
t:¤ # entro	mLNMN4
t:¤ # excl	4YBJMT
t:¤ # for	Y:(RIV
t:¤ # from	YZ7??H
t:¤ # goes	PQ9MJU
t:¤ # has	]E@G6N
t:¤ # if	dF?Q1F
t:¤ # in	X>1F[N
t:¤ # is	aS6F5M
t:¤ # iva	5aUEEI
t:¤ # last	CKGKIa
t:¤ # leav	YaILL9
t:¤ # m	OX1IFa
t:¤ # must	gKI[=+
t:¤ # niet	[KE=JJ
t:¤ # now	gCEOL;
t:¤ # off	?B.IEr
t:¤ # one	VF8MLT
t:¤ # op	L=5BB^
t:¤ # open	kJDI@6
t:¤ # or	aLHI>M
t:¤ # over	TCBI6V
t:¤ # p	6ZNVDQ
t:¤ # paid	=?dIWL
t:¤ # payable	JBaKLU
t:¤ # per	OCW@@T
t:¤ # please	iMMLD6
t:¤ # plus	QW9MHR
t:¤ # pp	FHHMEd
t:¤ # reach	BFUJEb
t:¤ # receiv	M@[IJK
t:¤ # reduc	aNOOOB
t:¤ # reward	=JeNN<
t:¤ # should	PHEL=a
t:¤ # so	aMFM@R
t:¤ # that	5FJMGo
t:¤ # the	E?HMGb
t:¤ # this	aL>J@Z
t:¤ # through	aH;I@F
t:¤ # to	kJOY+6
t:¤ # uiterlijk	kJKMM7
t:¤ # until	<E3LFl
t:¤ # usd	cFJMLH
t:¤ # voldaan	9?eMFF
t:¤ # want	QEHLb5
t:¤ # was	UR7GCS
t:¤ # when	bDEG^7
t:¤ # which	@U@E8h
t:¤ # will	@aFK?V
t:¤ # with	VX9KEN
t:¤ # within	SK:LBW
t:¤ # wordt	f7EMJ?
t:¤ # you	6F<L:q
t:¤ # {x}	;MgDaN
t:¤ # ¤	<T.DCg
t:¤ # ⏎	WUBB2]
t:¤ . das	@EE<Hh
t:¤ . die	R]@HJJ
t:¤ . er	f9HLGB
t:¤ . se	^OHNI=
t:¤ . ⏎	b<K61Q
t:¤ abonada el	=A[MLX
t:¤ al mes	;aIDBJ
t:¤ am {x}	p?FMM3
t:¤ ante del	LDB9:a
t:¤ au plus	]KC?DL
t:¤ avant le	]G>>FK
t:¤ bei lieferung	dHHOM=
t:¤ bis zum	@GaHDR
t:¤ en troi	K7LLM[
t:¤ fällig am	dCIOM@
t:¤ hasta el	YEDGa=
t:¤ jeweil per	?cJLK@
t:¤ le {x}	S>@]<L
t:¤ par mois	<PHM@a
t:¤ pour le	aHNNMB
t:¤ wird am	@cLNOB
t:¤ ⏎ #	_:NMNL
t:¤ ⏎ auszahlung	>@?MCf
t:¤ ⏎ bitte	iMLEAA
t:¤ ⏎ da	cLMFL>
t:¤ ⏎ date	eE@FKD
t:¤ ⏎ der	8OFHFb
t:¤ ⏎ entro	BZ7/(a
t:¤ ⏎ exigible	lEHLI4
t:¤ ⏎ fecha	]19I@^
t:¤ ⏎ fällig	TU%D1L
t:¤ ⏎ fälligkeit	S3AIBS
t:¤ ⏎ la	LV@HCS
t:¤ ⏎ periodo	WC=IIP
t:¤ ⏎ plazo	[C?@CK
t:¤ ⏎ prélèvement	aBHJMM
t:¤ ⏎ scadenza	GZ";EZ
t:¤ ⏎ vencimiento	Va"E5C
t:¤ ⏎ vous	bKHGCA
t:¤ ⏎ zahlbar	Y9IHKM
t:¤ ⏎ à	C]A><X
t:¤ ⏎ échéance	QOQ?>K
t:ª rata entro	dKKKCA
t:º # #	>D6MKm
t:à # h	HE/>ZZ
t:à # ¤	CR^N:M
t:à compter du	<BPF;f
t:à envoyer avant	HK9aQM
t:à partir du	9ML>Na
t:à payer #	XM9HBQ
t:à payer avant	H;8B@f
t:à payer pour	U?EIBS
t:à régler avant	]G:C9S
t:à régler pour	XFLLX?
t:à son terme	FJkJH6
t:à votre charge	fCEIF<
t:à échéance le	=BYGCO
t:è fissata per	KEHHh9
t:échéance {x} ⏎	GG>GJi
t:último día de	c@^IG4
t:über # eur	?[INKU
t:über # ¤	S8]CGI
t:überweisen sie den	dGHI>S
t:übrigen termine :	GLEJaB
t:द न क	[D=F?K
t:न क :	[D=F?K
t:ल द न	[D=F?K
t:⏎ # #	S-/FBY
t:⏎ # %	[A2E=T
t:⏎ # .	EZ*H2Y
t:⏎ # a	RaVI=B
t:⏎ # b	BImNC4
t:⏎ # e	d/0E9H
t:⏎ # er	aJ?HHI
t:⏎ # kr	fMELE:
t:⏎ # mo	GKJMHf
t:⏎ # more	gJLON;
t:⏎ # nd	U]AG=F
t:⏎ # of	eDCNN>
t:⏎ # st	S^?I>G
t:⏎ # th	cFMNN=
t:⏎ # week	5J6L^R
t:⏎ # x	DMDOKd
t:⏎ # {x}	eW"C-A
t:⏎ # ¤	w#/CD;
t:⏎ # ª	[9AK>W
t:⏎ # º	^a;H<2
t:⏎ a second	bMNOO>
t:⏎ ablauf :	BHeMG=
t:⏎ abrechnungszeitraum :	CM@MFf
t:⏎ annual meet	CKGM6j
t:⏎ annulée le	BLCFIb
t:⏎ art .	BF?DbH
t:⏎ at the	8MHNHk
t:⏎ attendiamo il	h@IHJ8
t:⏎ attiva dal	OMDNNa
t:⏎ auszug aus	LLDJJa
t:⏎ autopay schedul	=l@IF7
t:⏎ balance of	@MFNJe
t:⏎ balance ¤	mIMNM:
t:⏎ bill date	NG6IEa
t:⏎ bill period	EM.LKy
t:⏎ bitte zahlen	fMMJJ?
t:⏎ bitte überweisen	dMKLI>
t:⏎ book #	FMBOBj
t:⏎ book by	=L[I>N
t:⏎ book for	IOGOBf
t:⏎ caduca :	@HnMI2
t:⏎ can you	OOCEd:
t:⏎ chèque n	;NOPPe
t:⏎ clos :	<MCO?n
t:⏎ clos for	GODO9m
t:⏎ contract period	MNbLMA
t:⏎ corso :	CL1M=r
t:⏎ could you	kNILB4
t:⏎ cover ends	ONdOO8
t:⏎ cover from	KL>MMd
t:⏎ cuota #	c9AMNA
t:⏎ da pagare	hKLHM<
t:⏎ dagteken :	ILFNJc
t:⏎ dal {x}	HK4J?r
t:⏎ data :	<CBM>q
t:⏎ data di	3W]HGO
t:⏎ date :	"C"GK~
t:⏎ date de	4AAMCt
t:⏎ date due	bB;IZ-
t:⏎ date limite	QB]]E1
t:⏎ date of	QI;JR[
t:⏎ dated :	<JBLBn
t:⏎ datum :	>J>J/~
t:⏎ datum splatnosti	dF>D;A
t:⏎ dd :	@MDN?i
t:⏎ decorrenza :	LMCNFe
t:⏎ del {x}	?M/L@w
t:⏎ delinquent after	kJ=ML3
t:⏎ delinquent if	]MJML?
t:⏎ den betrag	TWKMK<
t:⏎ deposit of	eNLON<
t:⏎ deposit receiv	7MOONk
t:⏎ deposit ¤	eGLM@>
t:⏎ der am	DNHMIb
t:⏎ dernier jour	LEMY<Q
t:⏎ derrama #	[d7LG0
t:⏎ die erste	MLLN>a
t:⏎ die rechnung	>KMONc
t:⏎ direct debit	3UFLGZ
t:⏎ disdetta entro	GKD_=G
t:⏎ dob :	JMDNHd
t:⏎ doc no	@NKNNd
t:⏎ du {x}	HM1MEo
t:⏎ due :	_J"=s(
t:⏎ due by	L=AJ2^
t:⏎ due date	W8AGYL
t:⏎ due on	kIDME8
t:⏎ délivré le	HMENJe
t:⏎ día :	;?5DRZ
t:⏎ effective :	DM<MFj
t:⏎ effective date	@L8MKm
t:⏎ elterncafé :	FKHLbB
t:⏎ en la	CFEK9m
t:⏎ ende :	8F+K;v
t:⏎ ends :	IAbJ@A
t:⏎ ends on	CKYL6N
t:⏎ exigible le	qDBKE.
t:⏎ expiration :	BGlMC3
t:⏎ factura #	=HKNJk
t:⏎ facture #	:KILHi
t:⏎ facture n	ENKOOa
t:⏎ factuur #	?JINLg
t:⏎ fait à	HH:I;i
t:⏎ fase #	DKAMDi
t:⏎ fattura #	AEIMIn
t:⏎ fecha :	4F?J;z
t:⏎ fecha de	AYI@VL
t:⏎ fecha límite	w@Y=F"
t:⏎ fee ¤	8NKNOe
t:⏎ fees are	eOOOO;
t:⏎ fibre #	?KFNIl
t:⏎ fin de	4CiE?@
t:⏎ final balance	fIIOK;
t:⏎ final payment	F>KOO]
t:⏎ first day	8E4K7r
t:⏎ first half	O=MMFU
t:⏎ first instalment	FaOOO?
t:⏎ first lesson	3EJLi=
t:⏎ first payment	X0JMJR
t:⏎ flat #	^H1K7R
t:⏎ for the	@M7NKo
t:⏎ friday {x}	=LAMGj
t:⏎ from {x}	>GiG3<
t:⏎ fällig am	cBYD/<
t:⏎ fälligkeit {x}	jIKNL7
t:⏎ fälligkeitstag :	T>>H?U
t:⏎ für die	BJbMJE
t:⏎ geldig t	KMrIL,
t:⏎ geldig tot	KNjMI4
t:⏎ geldig van	NKcKL@
t:⏎ gültig ab	MJ6MJl
t:⏎ gültig vom	MMdMM>
t:⏎ half term	DNDMCe
t:⏎ half yearly	:BNMLl
t:⏎ if paid	sLILH,
t:⏎ if the	fK?J>C
t:⏎ if we	eM_?L.
t:⏎ if you	5K6K_S
t:⏎ ihr vertrag	NM1LMp
t:⏎ il contratto	LKGJGa
t:⏎ il suo	?BKGaO
t:⏎ il tuo	<=aE9P
t:⏎ in de	KMFN>j
t:⏎ inicio :	KJFK8l
t:⏎ instalment #	a@LMLC
t:⏎ instalment :	bCNOOA
t:⏎ instead of	<M>MIh
t:⏎ invoice #	9KJMJm
t:⏎ issue date	SL@NHb
t:⏎ it was	KNCOJd
t:⏎ it'll be	?CDLHh
t:⏎ kündigung möglich	KMG^F?
t:⏎ las clas	HG<KaH
t:⏎ las obra	IJHL@d
t:⏎ last date	^E0Ha:
t:⏎ last day	H?Y;aD
t:⏎ line rental	BG:NKl
t:⏎ livré le	KMHNJa
t:⏎ maturity date	9JbJAD
t:⏎ member #	HJ<MMd
t:⏎ merci de	_I>@T;
t:⏎ meter read	HNJNBg
t:⏎ mid term	KO<NIh
t:⏎ mit der	KMSMe9
t:⏎ n #	RM_ID>
t:⏎ next inspection	?BBH]R
t:⏎ next service	<=aJMB
t:⏎ notice date	GLDGJi
t:⏎ notice of	IJBDLh
t:⏎ nous vous	dIFC4X
t:⏎ nächste abbuchung	FbCKH?
t:⏎ office clos	5KCI8r
t:⏎ office hour	ANLOJd
t:⏎ onze monteur	KKKLbC
t:⏎ op {x}	?F6JUY
t:⏎ opzeggen kan	IK8hA;
t:⏎ our record	CL^NZ?
t:⏎ page #	DM@NLg
t:⏎ paid by	6HKNNj
t:⏎ pas de	EMEKEc
t:⏎ patient :	IMGNJa
t:⏎ patiënt :	JNHOJb
t:⏎ pay by	~DKLK"
t:⏎ pay date	/JEMKs
t:⏎ pay period	AL>LLd
t:⏎ pay this	aOMOO@
t:⏎ pay ¤	kCKNM8
t:⏎ payable au	pMJFJ5
t:⏎ payable in	mNMMO3
t:⏎ payable on	rKKLM-
t:⏎ payable to	1ILMLp
t:⏎ payment date	9INOOh
t:⏎ payment due	[BDI>M
t:⏎ payment must	~KLDA"
t:⏎ payment receiv	>JOOOc
t:⏎ period :	HKBKGb
t:⏎ period of	<EIIHa
t:⏎ period {x}	;I#IK~
t:⏎ periode :	KN<NHi
t:⏎ periode {x}	HK-KIs
t:⏎ periodo :	=N.MGz
t:⏎ periodo voluntario	aC9GHG
t:⏎ periodo {x}	?I-LIw
t:⏎ pick up	AI8KaN
t:⏎ plazo de	aJ>JDJ
t:⏎ please disregard	ANOOJa
t:⏎ please let	_MFIT>
t:⏎ please return	;NDaO?
t:⏎ policy effective	IN9MNi
t:⏎ policy expiry	KNaOO@
t:⏎ prei :	DY@MNV
t:⏎ premium ¤	cGENNA
t:⏎ prima rata	J>JLL[
t:⏎ promoción válida	KN>MMe
t:⏎ prot .	KMDOLb
t:⏎ ps :	DL<KBf
t:⏎ période :	JL?NLi
t:⏎ période {x}	INCONb
t:⏎ quarter #	_I@NIK
t:⏎ r #	^3:IDK
t:⏎ rata #	g>GOO;
t:⏎ re :	?NIOJf
t:⏎ receipt date	JNJOKa
t:⏎ receiv by	ALONKa
t:⏎ rechnung #	:KJNMj
t:⏎ record date	ANGNKg
t:⏎ ref :	JN@NHg
t:⏎ relevé de	FMBLId
t:⏎ remain balance	eOOPO>
t:⏎ reminder :	?LLOOd
t:⏎ ren #	9GXGDQ
t:⏎ renew by	U>c.:<
t:⏎ renewal date	7Yi7E6
t:⏎ return this	YI=CYH
t:⏎ scade il	OhHG,/
t:⏎ scadenza :	M=aB@H
t:⏎ second half	aGFJFB
t:⏎ service charge	9HGMNk
t:⏎ service date	.EeB8F
t:⏎ service from	JO;OMj
t:⏎ service period	MO?ONc
t:⏎ start :	IKEMAj
t:⏎ start {x}	DLpMJ0
t:⏎ suite à	<GGKFm
t:⏎ summer term	VJ?LHQ
t:⏎ séjour du	MMAOMd
t:⏎ tax year	FM3MJm
t:⏎ tell us	IMHj@<
t:⏎ term :	aCQI=F
t:⏎ term date	IODNLc
t:⏎ term iii	dNMOJ>
t:⏎ termijn #	cc=JA1
t:⏎ termine per	^E6aC;
t:⏎ thank for	=GLNJe
t:⏎ thank you	;JENIj
t:⏎ the balance	fNJONC
t:⏎ the committee	VK@M;T
t:⏎ the court	9KDNFk
t:⏎ the lift	HMDOJc
t:⏎ the new	HI;NGk
t:⏎ the next	9cEL6Q
t:⏎ the office	HOLOFc
t:⏎ the payment	;KNONg
t:⏎ this certificate	NOaOM?
t:⏎ this is	ANKOKa
t:⏎ this visa	MLeON:
t:⏎ tip :	JKDLCa
t:⏎ to reach	fKFC6G
t:⏎ to stop	>MBf>@
t:⏎ total amount	uLNOM+
t:⏎ total due	OaCJE@
t:⏎ total ¤	eCNOO<
t:⏎ trip date	>LdMF@
t:⏎ uiterste betaaldatum	q8IGK0
t:⏎ ultimo giorno	YEaJE3
t:⏎ unles we	^LBI[=
t:⏎ use by	;HEG7e
t:⏎ uw contract	NOgNM8
t:⏎ valable du	LLdMJ>
t:⏎ valable jusqu'au	>GRBAT
t:⏎ valid till	DMKNaJ
t:⏎ validity :	BFSF;T
t:⏎ valido dal	LKbKJ@
t:⏎ valido fino	FMjIH7
t:⏎ van {x}	CMQJ;V
t:⏎ vencimiento :	Q@8EhM
t:⏎ vertragsende :	CEU?CP
t:⏎ vigencia :	@F^I?K
t:⏎ vom {x}	JN:MIj
t:⏎ votre abonnement	LLbKKA
t:⏎ votre ligne	IIFNIb
t:⏎ vous avez	XJV<SB
t:⏎ we are	JHBK<i
t:⏎ we can	^L:J[A
t:⏎ we expect	aJNOCL
t:⏎ we have	<LEMBm
t:⏎ we hope	ALMNAc
t:⏎ we need	mMCA=8
t:⏎ we receiv	@MOPOa
t:⏎ we start	8MLN^J
t:⏎ we will	=j^EBD
t:⏎ we'll be	IMJO8k
t:⏎ we'll collect	QbMNH9
t:⏎ week of	GNKOMa
t:⏎ when :	TG;HSO
t:⏎ wir bitten	eJJHAD
t:⏎ you are	=L_I%a
t:⏎ you can	RH<QUS
t:⏎ you have	bJKET@
t:⏎ you may	LLMAh8
t:⏎ you must	PL4Hj9
t:⏎ you told	INALFh
t:⏎ you were	]O=NNL
t:⏎ you will	:F=MHn
t:⏎ your bill	DMGOLc
t:⏎ your first	LC<NFh
t:⏎ your last	:c;JBQ
t:⏎ your lease	DMjOK<
t:⏎ your membership	AJFFLa
t:⏎ your next	3a6Jm7
t:⏎ your policy	>FVIKQ
t:⏎ your present	LMbOM>
t:⏎ your ¤	UFbML6
t:⏎ zahlbar bis	L_;?CL
t:⏎ zeitraum :	@M<MFj
t:⏎ zeitraum {x}	?K:JIo
t:⏎ {x} #	[8eH:<
t:⏎ {x} seguro	CJEMLa
t:⏎ {x} to	5FDI:h
t:⏎ {x} {x}	we"=()
t:⏎ {x} ¤	W<GNLM
t:⏎ ¤ #	gdFB92
t:⏎ à compter	HMGMIb
t:⏎ à payer	Ka8><M
t:⏎ à régler	a>CFAL
t:⏎ échéance :	mCNG?"
t:⏎ échéance annuelle	?:HHI^
t:⏎ échéance {x}	y68NN'
t:⏎ établi le	DKANKe
t:⏎ último día	mD=FG8
t:⏎ último pago	:FLMLf
w:!	KD+1Uj
w:%	W;H?-h
w:?	~E(EG0
w:aa	8FGL?j
w:aan	J@KKI^
w:aangifte	6F8CSb
w:aankomst	AC8IdB
w:aanslag	UE:E=]
w:aanvullende	=>U9AX
w:ab	La9MAT
w:abara	@MUNEW
w:abbiamo	;A4>=w
w:abbonamento	@9P:8]
w:abbuchen	>DJKLf
w:abbuchung	_a?6;+
w:abc	8FaJ@N
w:abende	6H?G6l
w:aber	VGcD/J
w:abgeben	WGR:QK
w:abgebucht	+t5AA7
w:abgegeben	GN4N:n
w:abgeholt	=D8L@r
w:abgelesen	=HCKHl
w:ablauf	J>gH*E
w:able	LIX?4P
w:ablesung	A>;J8k
w:abo	MCjCV9
w:abona	iH:=;J
w:abonada	@E?NMf
w:abonado	4DROCh
w:abonar	cCP>9@
w:abonará	J<;B:b
w:abone	nHJFB3
w:abonnement	FGPY/Y
w:abono	<4lG1Q
w:about	'=S=Ye
w:above	XCZ@*M
w:abre	6CMA3f
w:abrechnung	;I?KGl
w:abrechnungszeitraum	=I9HCo
w:abri	9J=;j>
w:abroad	TI?CaU
w:abschlag	QdBID>
w:abschnitt	IJ7E]U
w:abzug	kB?EB?
w:acaba	M:{7N"
w:accept	V>HRi/
w:acces	NEn>/9
w:accesso	LOBL4p
w:accident	LEKD@]
w:accommodation	;D^ESK
w:acconto	:?KKLj
w:accord	=GH>gI
w:account	dN:IFM
w:accreditato	6@><:s
w:accredito	;9=G9p
w:acct	I]@MGM
w:accè	A^:J_>
w:ach	0=FLHt
w:acheté	FLFMIa
w:achetée	@H<NDn
w:achterberg	]N@LKX
w:acompt	sQDJD,
w:acompte	J@JLJ[
w:acquitter	jHA?C9
w:acros	aE9G@U
w:acta	WG=K8Y
w:action	G]6AKV
w:active	=G]E@J
w:activity	?K:JFi
w:actual	7>XA7^
w:ad	a?SX>C
w:add	YD>ENM
w:addebitata	>a?J<P
w:addebiteremo	:_SVC9
w:addebito	7i7>7D
w:added	4O?C2u
w:additional	TDXE9P
w:addres	,Da:J_
w:adeyemi	=i:F:E
w:adhérent	GLCMKe
w:adhésion	EE@QXZ
w:adjust	AMCNDe
w:adjustment	9>FGJn
w:administration	PE9FDc
w:admission	TI?B8f
w:admit	6CbG7L
w:admitt	IJCK<k
w:adult	=E]G7M
w:advance	k>I@1B
w:af	HqaLV"
w:affect	=G7MFq
w:afgeschreven	TO4?OR
w:afgesloten	TF2CU[
w:afgesproken	=@oHA.
w:afschrijv	.v8A;5
w:afspraak	AJ@Ap2
w:after	SC_>?M
w:afternoon	=LDObE
w:afterward	@C[@6U
w:ag	PJ;KEa
w:again	DCK?Ff
w:against	aDOFO@
w:age	>J9I>l
w:agenc	BE@L<j
w:agence	SK^=;G
w:agency	aFdAS3
w:agent	?CQ@J_
w:aggiornamento	1Ed<FJ
w:agm	PC3AO[
w:agre	^IZ?)G
w:agree	QL@IZN
w:agreement	7DaQBQ
w:agua	W8LC4d
w:ah	>COAWS
w:ahorro	I:>B9g
w:ai	UHTA;Y
w:aid	C6a?aB
w:aids	BKbJIF
w:airline	AN?JDc
w:alarm	NFA<_W
w:alicante	EI<LHi
w:all	FCDBEh
w:alla	@Wa;LJ
w:alle	D<29pO
w:alleen	0=UHTV
w:allegato	gE2;PD
w:allergi	9NGHk6
w:allgemeinen	IL?GBd
w:allo	E?aJSB
w:allotment	RI[I?H
w:allow	K<VA)V
w:allowance	7KAKCm
w:almacén	AFBNDi
w:along	OB7HOZ
w:alquiler	aJF@EK
w:already	8A":F~
w:als	bOU[7?
w:also	PJUO]9
w:alta	:A?JEk
w:alter	>IJMHg
w:altijd	8c:HBS
w:altri	UTT30U
w:altrimenti	WDRbC?
w:altro	F^hT=&
w:alway	_H<Y;N
w:ambulance	^I?MEV
w:amend	FM>MJi
w:amount	^C8F:X
w:an	T>I@YR
w:anche	Q1C_GQ
w:ancora	HMW*PV
w:ander	2^ClFF
w:andere	TBT>WG
w:anderen	:e0<UR
w:angebot	GL>IHb
w:angekommen	:I;@:r
w:animal	KKHN<g
w:anmeldung	3E,;qC
w:anneli	/^MI;X
w:anni	63Z;F^
w:annika	ELEN:k
w:anno	2K]]CG
w:announc	?L;NJj
w:annual	FUBKdI
w:annuel	>YeJC:
w:annuelle	JLI;GY
w:annullato	KG:@Bd
w:annulé	7D9a?e
w:annulée	9J<ADl
w:année	-a_,PG
w:another	?RmZH7
w:anreise	:C:JdA
w:anruf	GLPaE:
w:ans	.?Y9[J
w:answer	:E-@5z
w:ante	].MVe-
w:antelación	=BWL;T
w:anterior	7=@F@r
w:antigüedad	WH:<[K
w:antiviru	EMaKCE
w:antonio	FNOK?]
w:antrag	9DX1cA
w:anträge	AH<EdB
w:antwort	0I5SWZ
w:anual	PHbIAC
w:anualidad	BVXO>G
w:anulada	7C61>u
w:any	G9CFhQ
w:anybody	PLaK<E
w:anyone	^J7;^@
w:anyth	Y9E9bE
w:anzahlung	aEBG9I
w:aperti	EE?F=k
w:apertura	BL?HWV
w:apk	09LA:c
w:app	V4W]U2
w:appareil	>LNHaF
w:appeal	9:06qG
w:appear	OH2DNa
w:appel	bA@J<D
w:appli	JAaC9Q
w:applicable	@A<LLk
w:applicant	7M@KBk
w:application	I>>;U[
w:apply	3Da:TO
w:appointment	;BP@YR
w:approv	<85AIt
w:approval	>JeL?B
w:approvato	DLFM>j
w:apr	aA7E8J
w:apre	E@3Z/e
w:aprobó	<E@K:r
w:aprè	M/e["F
w:apt	;KQJ>c
w:aquí	TH:^R@
w:area	>JNM5j
w:aren't	?JKB;e
w:arequipa	AF?LEk
w:around	=NDD)o
w:arrangement	^CSH?G
w:arrear	>V5?7e
w:arrendamiento	DKgHF<
w:arriendo	AI]aD?
w:arriv	R@'A+y
w:arriva	EAb>4U
w:arrival	O8*Ck:
w:arrivata	T@<UCX
w:arrive	R7W<4a
w:arrivera	F>aLKV
w:arrivée	@E8IcB
w:art	G;TM]I
w:asamblea	AC6JcG
w:ascensor	VAAE7_
w:asciende	GKKNIa
w:ash	=L@L@m
w:aside	VMPK4O
w:ask	K>QE]G
w:asked	GE@G%h
w:asking	@I::5m
w:asks	bI:Z>E
w:assembly	@J<LMa
w:assess	WC=H@W
w:assessment	JD98]X
w:assistant	MN8NLi
w:assurance	J=SR?T
w:así	J_OJ6M
w:atención	=?BLFl
w:atm	9HILCl
w:attach	dJ@HRN
w:attend	R>&>YW
w:attendiamo	h@IHJ8
w:attendu	lDDF[0
w:attention	?GVFUQ
w:attestation	?ERLGZ
w:attiva	GI^=?T
w:attorney	ZLfJC;
w:auch	<=Q6.h
w:auction	BD0IMl
w:auf	T2UN8X
w:auffrischung	9@ZIXD
w:aufhören	GLTa:?
w:aufnahme	MMDOLa
w:auftrag	EMP==c
w:aug	GMHNMa
w:aunt	ZN<MLX
w:auntie	7H>JcE
w:aura	Aa:IOM
w:aus	"9hU0[
w:ausgabe	?:MJ@a
w:ausgeführt	AI=MGj
w:ausgestellt	CI=K>t
w:ausgleich	fLIE?F
w:aushang	OGXE9Q
w:aussi	;@KA_M
w:australia	@LML=g
w:austritt	:G@b>W
w:auswei	DJ^HT@
w:auszahlung	"4/D4~
w:author	=JAM2p
w:authority	TKfJM7
w:auto	BOHi6N
w:automatic	+g/A>V
w:automatically	ENBd<R
w:automatico	BQV:BQ
w:automatisch	VOT;YA
w:automatische	;d@BY?
w:automática	C:9XBc
w:autopay	%t[A:2
w:autr	I?A=<f
w:autumn	I<Qa4T
w:aux	HMK9G^
w:available	P<UB>R
w:avant	O0S]V<
w:avanti	CKdADB
w:ave	aLeLE4
w:avec	[:<IaH
w:avenue	GNINAf
w:avez	MX@YOF
w:avis	A7O]8V
w:avise	6KPEi2
w:aviso	=:?a.c
w:avoid	OASbQ?
w:avoir	;IOLJf
w:avon	9B5FXd
w:avviso	RBF?<c
w:avíseno	6M:iO<
w:away	I8PFKa
w:azul	>MC^IS
w:año	FQHi0Q
w:años	PKZD0N
w:b	E4a;XI
w:baby	?>)DCs
w:bachelor	?K?L>g
w:back	39R>jV
w:badge	L:m:5A
w:bag	@FfAJC
w:bags	<M8L;o
w:bail	<@XP4R
w:baja	=7Wn2A
w:balance	VC]F8R
w:balie	ZHU;RF
w:ballot	.H.EhM
w:banco	D^K85W
w:bancomat	:CGMJh
w:bancontact	5SSEFa
w:band	kC7H*J
w:bank	[W6?@S
w:banque	U2:LGa
w:bar	K@8?Jc
w:barca	=BdU7<
w:barcode	/L>NDp
w:barn	HJAI;d
w:base	5<RB8l
w:based	aJ1NHk
w:basic	?HYH[@
w:basta	_QQh--
w:batch	:H=J<r
w:bath	8IaK<[
w:battery	;FcI[=
w:bautizo	GJAM:k
w:bay	3^LVNN
w:bb	BNCNKf
w:be	aKUDJD
w:beach	BIUM?a
w:beantragen	QGS;IU
w:bear	WH0HM]
w:beat	@E9JAh
w:because	?TbU=J
w:become	3FbEUL
w:bedarf	DNaEKE
w:bedingungen	JI;ZDa
w:bedrag	ZH*93[
w:bedroom	<N:OaK
w:bee	OL=Je=
w:been	CA=HHl
w:beforehand	aLZKH:
w:befristet	7CX;0Y
w:began	P?1F>o
w:begin	>;PLTU
w:beginn	<YR@XK
w:beginnen	aZDIW;
w:beginnt	CJEI?e
w:begint	CAIFfB
w:begleichen	sDW>E+
w:beglichen	:I?GFl
w:begonnen	A<Oa=X
w:begun	VCMF?P
w:behandel	GGGNHa
w:behandlung	9J@MHq
w:behind	K@e@MF
w:bei	aL>EZD
w:being	^6ZM%H
w:beitrag	BU=E>b
w:beitragsrechnung	5A>E=m
w:bekannten	EHLKLa
w:bekommen	0HDAWg
w:bel	9G4XFd
w:belastung	>RBHBb
w:bell	_H8G6N
w:bellinzona	TI:KD[
w:below	Q[4XSB
w:belt	MA7CaL
w:benedizione	IK>K4o
w:benefit	G=cE7N
w:bent	)XGY_@
w:bereit	=ELE>d
w:bericht	>E5?4t
w:berth	kCQZ75
w:bescheid	P>=QaH
w:besprochen	G<[EZF
w:best	5IAD:k
w:besteld	AF<K<p
w:bestell	GHJKGa
w:bestellt	FB7[8b
w:besten	eJEBT;
w:bestätigen	>HZDOO
w:betaal	rF8Q34
w:betaald	h6O@-F
w:betaaldatum	KV=@CQ
w:betaalt	eeA7G6
w:betaaltermijn	kB:HL;
w:betal	Jbc>/8
w:betalen	X6LF?Q
w:beto	ULAE9a
w:betrag	Tk46K=
w:betreff	BHFKFb
w:betrieb	GLXG=X
w:betriebsferien	FL<KCe
w:betrifft	DH<EDj
w:between	AF/IYf
w:beurt	><=H^J
w:beyond	0GhD1E
w:bezahlt	1>TP;m
w:bezwaar	8G87a_
w:biblioteca	BK=G@i
w:bicycl	6L9Lj>
w:bicycle	:KGJZV
w:bien	o7*8BJ
w:big	>L;KIf
w:bij	NLG^V@
w:bijdrage	_=:]FB
w:bijna	CBbLCE
w:bike	9WWDbC
w:bilbao	;CAH@k
w:bill	_I=G<U
w:billet	<@>?aU
w:bin	P@WBNL
w:binnen	a1KQS?
w:bins	;B2J=r
w:birch	BMIONd
w:bird	HC7JXa
w:birth	@MCMSi
w:birthday	>FVG,]
w:bis	H:NQUX
w:biscuit	BDTJ@b
w:biscuit's	CF8I@l
w:bisher	KJ9JHk
w:bisogno	aYST;B
w:bit	[G]AW?
w:bitte	a;8Pc7
w:bitten	aE@=]5
w:bizum	lC777D
w:black	<I=H[Q
w:bleiben	4Fi5.R
w:bleibt	K<FSNX
w:bles	b[<JC=
w:blijft	MN[>/P
w:blijven	:DaQ-O
w:bloccato	=Q4GX]
w:block	:EaDaG
w:blood	5B4C_V
w:board	A?-Baa
w:body	MK<HbH
w:boete	9JMLJh
w:boiler	Q9E@OX
w:bollettino	e?4D?N
w:bollino	:@aD<Q
w:bon	6E]>XN
w:bond	O7TF2W
w:bonifico	]0576S
w:bonu	1CB@Yf
w:book	V>F>[O
w:booking	=L9K]M
w:booster	1?KEp>
w:born	CI?JEo
w:borrow	TGW>AM
w:both	_CPAd2
w:bottl	?J>FOa
w:bottle	@LIMXV
w:bought	R2GCJ]
w:bound	4N6bUO
w:bowl	LKWE8Y
w:box	-OqZHB
w:boxe	1CTEWP
w:boîte	ZT:;5e
w:branch	6ACETl
w:brandt	VJ@LC^
w:bras	AICK8k
w:brauchen	LPH]b2
w:break	<@H[bE
w:breakdown	2@jDGA
w:breakfast	OG7JNZ
w:brest	JLBMFc
w:bridge	3EDG;i
w:brief	-=SIMc
w:briefje	7EPbV<
w:bring	f845bD
w:british	8DMGWc
w:broadband	?]YH6S
w:broker	Y;8EaN
w:brother	6LCK9l
w:brought	LA=GTZ
w:btw	>QGI=a
w:buchen	Xp8WA"
w:budget	@JANFm
w:build	U@OF8Q
w:builder	LL.E<n
w:built	:J8I;o
w:bulb	TLCL?Y
w:bulk	=bLNJB
w:bulletin	;G;KLa
w:bureau	hI>E5Z
w:bureaux	GK=W@a
w:burgo	CL7SB^
w:burial	WKcMH?
w:burn	?JCM9n
w:burst	5I5IZY
w:bus	J5NJ>]
w:buse	9H=D7m
w:busines	a@LB9I
w:but	SB8A7m
w:buy	5?K>8m
w:buyer	HA2F]W
w:büro	MHV=5]
w:c	PBM75b
w:c'est	VOIe,C
w:c'è	7FI[2]
w:ca	UFHJ:Y
w:cabinet	N^GJX;
w:cachet	@JRZ<I
w:cada	:75@8t
w:cadeau	W@:B2i
w:caduca	/5k?7F
w:caducidad	:<jGA@
w:café	TE8BbG
w:caisse	;f8JBE
w:caja	N>S=<^
w:cake	LE5H+k
w:calai	9JKOHj
w:caldaia	?J_;KT
w:caldera	GE:J;g
w:calendar	aA/@PO
w:calendario	DG>L?g
w:calendrier	;HDIEj
w:california	EOGO?h
w:call	]AIT?O
w:calle	AENH>d
w:calçotada	AGAJn2
w:cambia	2S^P<K
w:cambio	<BBIaM
w:came	<?.H4~
w:camera	DLBM9l
w:camp	9B)AfI
w:can	Q?HE]M
w:can't	<=e8j;
w:canada	I?[;7S
w:canal	=FBIZZ
w:cancel	7N5r_6
w:cancelar	cF@GU5
w:cancelaremo	rJC9>+
w:cancele	EKIaFJ
w:cancell	M4@R1i
w:cancellation	L@)aTL
w:candidat	UN@JCU
w:candlelight	?I@E:i
w:cannot	XHqB./
w:canone	Be5?/U
w:cantidad	fB?H?F
w:cantine	VE8?;Z
w:cap	INWOa@
w:capital	B;5GGl
w:caption	JcH^H5
w:car	/P^TaC
w:card	HQZH6Q
w:care	D?h8DI
w:caretaker	EM:CaO
w:carga	4h1=6Q
w:cargará	XU?E=D
w:cargo	8jT:IC
w:carico	Aa?KDH
w:carnaval	JEHMBb
w:carnevale	FI:JTX
w:carol	4HXA>h
w:carri	>YAP^T
w:carry	@CjdN3
w:cars	EJ7KaK
w:cart	AY9C@a
w:carta	)wT;%=
w:carte	KLP*OY
w:cas	<ID1Uf
w:casa	/>6:rH
w:case	K82c4a
w:casella	GFeACC
w:cash	q7-="N
w:cashback	;IANLh
w:cashier	aL<J7[
w:caso	3XIMWS
w:castle	@LYI>O
w:cat	AKIMEd
w:ceas	6DxB>,
w:cease	1BzI7)
w:celebrada	BJFNJd
w:cellar	:G;_<V
w:celle	BHaJFH
w:cemetery	GIFI@a
w:cent	9FCX7g
w:centrale	=>e</P
w:centre	7GC=Qe
w:centro	>DPCPW
w:ceremony	=K?LWU
w:cerrada	AH?I@h
w:cerrado	<F7D:r
w:cerramo	_F=MBK
w:certificate	1Bc=KN
w:certificato	:GWG6Z
w:certify	7I>J@p
w:cessa	EHmIG4
w:cessera	G?eB@B
w:cesserà	?F^F:L
w:chacun	@h:C@F
w:chair	MC5GRU
w:chambre	DK=JaF
w:chang	9OM2fV
w:change	016=|K
w:channel	Y@YECG
w:chantier	fI9GBT
w:chaque	1U6:Yg
w:charg	Cm;X0L
w:charge	eIAV<F
w:charity	?H4Ie]
w:chat	0C;CXk
w:che	BaM@SK
w:check	MBN9J[
w:cheer	9FHK@k
w:cheese	J>6JOc
w:chequ	ac9?S1
w:cheque	fM99FI
w:chez	&<4M]]
w:chf	YYR64J
w:chi	<5K[=a
w:chicken	:JF=Ob
w:chiediamo	fKBDL8
w:child	W@DMPK
w:child's	UEUG>R
w:childcare	VLcMC<
w:children	@IQKA]
w:chimney	:KJ??f
w:chinese	JM>MaG
w:chiude	?SgC1?
w:chiusa	6I5F9y
w:chiusi	KKFLFa
w:chiuso	MF7A:q
w:chiusura	=E:I;m
w:choir	ZGZG7I
w:choose	%=[8k6
w:chp	DKHMAh
w:chrg	FLKNKa
w:christma	IW/@%l
w:church	MB5H7b
w:chèque	jL-3,K
w:ci	SO7GaQ
w:cialde	IJcJ>E
w:ciclo	HLcLGC
w:cierra	-7b=-Z
w:cimitero	IN<K7o
w:cinco	4>W>8X
w:cirugía	AI;KZP
w:cita	5;;BR]
w:citation	ZN_JC<
w:citizen	TM>CaE
w:city	@D6J3x
w:civil	?H?I^P
w:claim	1PM8hT
w:claimant	AE@CVa
w:clas	>9V:PV
w:class	]H6H9^
w:classe	9C4COg
w:clause	PFKL?V
w:clean	L@CI5f
w:clear	m;:;6J
w:clearance	2GGG@e
w:clerk	^H6B+a
w:client	a?OOEF
w:client's	BN=NEf
w:cliente	8]O@PK
w:clinic	)B;C]_
w:cliënte	=@aD;P
w:clock	IL9J^N
w:clos	O=MAPY
w:close	S7PgW<
w:cloud	;AiC5A
w:club	F7MVXO
w:club's	@KaLDH
w:clubhouse	KH>JfG
w:cm	=L@J:p
w:co	[9LEWI
w:coach	W>,5MW
w:cobertura	G:a>2Q
w:cobrado	/=JLMr
w:cobran	[E?M;Y
w:cobrará	5]MJCO
w:cobro	Ra:A=@
w:coche	=B>EBm
w:code	=;S8QZ
w:codice	CCNEAa
w:coffee	=I4K3v
w:cold	:MDK=m
w:colin	GH;J2l
w:collect	Jz(@T8
w:collecte	=HAL1t
w:collection	QV@9?W
w:college	dGaH4;
w:colonia	=DTJ;Z
w:colour	8IWD5e
w:com	H>R;OQ
w:come	TU[?JE
w:coming	S8ZJQK
w:comité	DHIYh7
w:comme	KaST^6
w:commenc	0BUF?]
w:commence	8G8FX_
w:commencement	AG9K8y
w:comment	6H1@sC
w:commission	1@AE>l
w:committee	OE-9U^
w:communication	aE=D;R
w:communion	FLKN>g
w:community	;G@GWa
w:como	bSMV"A
w:company	=a5?7k
w:compañía	AECS7c
w:competition	>J>GXT
w:complaint	MI;I;e
w:complet	.AaF2a
w:complete	SG1<aL
w:completion	VAMG?R
w:compra	9AV?<[
w:compreso	aRTeH+
w:compri	>G^Da8
w:comprobante	<GBC_S
w:compt	nF<E<6
w:compte	Jc5S5M
w:compter	CAJ?[T
w:compteur	CF>@]Q
w:comune	7@K?1q
w:comunidad	VVSG=K
w:con	OLV?KO
w:concedida	6D]GGe
w:concepto	9CFKIi
w:concern	9M;JAp
w:concert	>@2COf
w:concession	8LaJZC
w:concessione	:EnE38
w:concierto	KJGKaA
w:conclud	:DqE=1
w:conclude	AGaICF
w:concluye	B7dA@E
w:condition	@BV?I[
w:condizioni	CW;XEa
w:conexión	6F^JNX
w:confermiamo	DDSGf:
w:conferr	@J;L?j
w:confidential	CI;JBj
w:confidentiality	GLBKLa
w:confirm	NC#E^a
w:confirmamo	BDQLaF
w:confirmation	=D?E<j
w:conforme	A>3JRf
w:congé	)>mM.I
w:consegna	CE=HO]
w:consent	2Ja;bB
w:consignar	^MG@IQ
w:constaté	hBGI<A
w:consular	eL?JY4
w:consult	7IaJAa
w:consultation	FF5I:o
w:consumer	=NKJ_U
w:consumi	AJCNIk
w:contact	/GMGV[
w:conteggio	b@3JAQ
w:content	=>KFN_
w:contest	TN:<_Z
w:continu	;JIY>[
w:continue	VGe[Q(
w:continuou	=I7HGl
w:conto	B^&S,[
w:contract	3AjQ6J
w:contractor	8M:@7l
w:contrario	/QXKTK
w:contrassegno	CJ_I:K
w:contrat	W;aK1H
w:contrato	D9aPPE
w:contratto	H>aPBJ
w:contre	4ZkBG6
w:contribute	?H?J^O
w:contributie	^;<UAQ
w:contribution	bA.C5Q
w:contributo	@IGLDh
w:control	:X:HZa
w:controle	;DAFaS
w:controllo	32*:dW
w:contrôle	>Bd9TC
w:convenu	VG_F>G
w:cook	@G>J^I
w:copertura	8Ra4NC
w:copi	BG5@jH
w:copia	>FR7dD
w:copie	9FNOYR
w:copre	?Xp@A.
w:copy	5CE@W_
w:corn	GIAK3p
w:corner	YFDI=X
w:corporate	PJ@IG^
w:corporation	]C4G<Q
w:correction	KI;Fk8
w:correo	0GSeB@
w:corriente	AE_<SJ
w:corso	UJf7"D
w:corte	SE:I:c
w:cortesia	ZI>Ic:
w:cortile	<E<AaQ
w:cosa	e^QCN-
w:cost	dI1@DR
w:costa	G^[GF@
w:costi	AF6a@a
w:costo	5aQBMM
w:così	5A5TT[
w:cotisation	DaN><X
w:cottage	cIJK@F
w:cough	eMULX5
w:could	jA"=?S
w:council	4@MACl
w:count	Z?)>]K
w:counter	l;I?U3
w:country	=MaHDK
w:county	KCMG3_
w:coupon	N?&EDr
w:coupure	PJDJ;a
w:coupée	AF=J8p
w:cour	3>d>OL
w:courier	3F:I7q
w:courrier	3=Eg7W
w:course	(BKD^a
w:court	T9UBRL
w:couvert	QFa99M
w:cover	KGhL>A
w:coverage	E>l5M:
w:cr	<=LMHn
w:crack	QJcKH>
w:crane	CNDMBa
w:crat	<J4a[C
w:credit	>1cC@^
w:credito	?_]C:J
w:cros	aKGJ?O
w:cross	1I<H?t
w:crouch	JLENJa
w:crown	'APGfI
w:crédit	IFLLKb
w:crédito	=^:L_D
w:cs	;K6J?p
w:cubierta	<HfE<C
w:cubre	5K_>@O
w:cuenta	[i&,BC
w:cumple	BDh?BA
w:cuota	Nc54.Y
w:current	F=ZBFU
w:currently	JJEMHa
w:curso	R>UCYD
w:customer	N=UA3X
w:cut	m>";TP
w:cutt	@JAN:i
w:cv	@KTHBa
w:cycle	<<<IFo
w:cylinder	YL@M:V
w:d	6<W@-a
w:d'accordo	ECAF5k
w:d'assurance	GEbJED
w:d'auto	9J=;j>
w:d'eau	:DXFXM
w:d'effet	FJ9LEm
w:d'envoi	?KCJCf
w:d'expiration	;GSIFR
w:d'hiver	CJFK>g
w:d'ici	j/CVK:
w:d'identité	>IV>h/
w:d'inverno	=DKKbE
w:d'office	<LUa??
w:d'une	<K5EWc
w:d'électricité	LMHOMa
w:daar	BHA?aT
w:daarna	MSn0Q:
w:daarom	^DZF<F
w:dafür	>I4XWT
w:dag	+TT3QT
w:dagen	TCdF==
w:dagteken	AF>KCp
w:dai	AJH@^O
w:daily	3I2DSs
w:dal	CIATLa
w:dall	GJAG@h
w:dalla	C]9=6]
w:dalle	=BBPQX
w:damit	;SME[U
w:dan	Y@fI],
w:dana	BKBLCk
w:danach	GW_[E+
w:dance	AF:F=i
w:dank	BFAGDh
w:dankend	D?GLKc
w:dann	_SSZK.
w:dans	e:NY&K
w:darauf	CKFh<A
w:dare	ABI?_M
w:darin	9M>?Fj
w:dark	9>lBA9
w:das	MUZT7F
w:dass	L?>W[M
w:dat	EZTa"O
w:data	AdI?-U
w:dated	KE>F=l
w:datum	C8LTZQ
w:dauert	EJdDBF
w:daughter	DF:I?l
w:daughter's	TK<MEa
w:davon	_C:]<A
w:days	]CT=LH
w:dazu	@S:I_L
w:dd	XC<K>^
w:de	QMH@RZ
w:dead	.AnJ9A
w:deadline	L2#MjD
w:deal	7<S?3a
w:dear	QJO:;Y
w:death	;K]KIH
w:debe	e@OP-E
w:deberá	VFX?^5
w:debit	G~:>6-
w:debito	n>;LA6
w:debt	dE6B^5
w:dec	?IEN@k
w:december	=C?a>d
w:decide	AK8@6k
w:decir	?AKZ7Z
w:decision	-G?<Jr
w:declan	gGC@KO
w:declar	GK>MI_
w:declaration	:EOCbK
w:decorrenza	7@aD1T
w:decreto	EJCMBd
w:deduct	Nh=KCE
w:deductible	9IODCa
w:deduction	a62B1N
w:deed	KG:BDa
w:defendant	<I:F9l
w:degree	>J6F]a
w:dei	I@27Qd
w:dein	=GCA9l
w:deine	:EA4;n
w:deinen	8RO?:a
w:deje	JGSZV?
w:del	E;REO_
w:delay	7K8KWk
w:delet	:HYIH^
w:delhi	DJHMHe
w:delinquent	h:2E?E
w:deliver	BA<RS[
w:deliveri	@K=K?j
w:delivery	J>LA.h
w:della	;NCNL^
w:delle	Q;4VcJ
w:dello	MK[E@S
w:dem	ZBUF3V
w:demand	bE:G;K
w:demande	?TL<bD
w:demandé	;UPD=a
w:demeure	aEEHFL
w:den	QPS<YF
w:denise	cH@?a@
w:denn	:DPe3I
w:dental	?DZJ,Y
w:dentro	?IK;YY
w:dep	D@DN9h
w:depart	5JJKaH
w:department	PH5DQ_
w:departure	7E8KPa
w:deposit	e=BC/T
w:depot	EL:KKh
w:depui	JB+T/p
w:derecho	BDaH<I
w:dernier	O4BXAZ
w:dernière	R9ZG9L
w:derrama	gf1F:*
w:des	J:;HXa
w:description	7CHKJs
w:descuento	.SHA:f
w:desde	<J9VAk
w:desea	<IWY4M
w:deshalb	TJh@97
w:desidera	9DbDKO
w:design	AMFNCg
w:desk	Z?^X:?
w:despué	L:Za3E
w:dessou	6ZJO@X
w:detail	@BV@ZU
w:detalle	9G@BaR
w:deurwaarder	aJAFBJ
w:deux	V=_G>K
w:deuxième	S^7F;M
w:devant	FJ:J;k
w:deve	YA^_+;
w:development	?MaKDQ
w:devez	bI@DHL
w:devi	<H8FWi
w:device	C=cMNH
w:devolución	SB9D]I
w:devuelto	+1>JHz
w:deze	G>LUTP
w:diary	UM:IZP
w:dic	ENGOLe
w:dica	7FJXRC
w:dice	:BRY6U
w:dicembre	DW=BAa
w:dicht	CI/D5w
w:diciembre	<N7<Y^
w:did	(H'A5~
w:didn't	:J9K?n
w:died	DLFMCf
w:dienst	?G<K=o
w:dienstag	7?2@gC
w:dient	fK]A?5
w:dies	@;p[71
w:diese	TD_>P@
w:diesem	:W@@T]
w:diesen	RJKAc4
w:dieser	aJXG]6
w:diesmal	LYSXG?
w:difference	W]?J8D
w:dimissioni	A@BZWO
w:dinner	;=5ESf
w:dinsdag	GB/>fG
w:dir	8G[?CW
w:dire	YI[^?2
w:direct	"u?@QX
w:direction	9E2P8n
w:directly	FNJOKa
w:director	[L>I^D
w:dis	AKcZ79
w:disappear	-8XC[K
w:disc	EJfLG;
w:discharg	SG4G9k
w:discharge	UF-@]N
w:disclosure	AK>FEk
w:disconnect	0>ZIEV
w:disconnection	vNHLI,
w:discount	^>O>4K
w:disdetta	HJKb6K
w:dishwasher	<J@K@h
w:dispatch	=G>H;i
w:display	?LPL>a
w:disponibile	dEKNBC
w:disregard	"JBE>~
w:district	7F4C,v
w:dit	aGSR<@
w:dite	?K5OTe
w:ditta	AL9F<j
w:dividend	+KGLCt
w:dni	;G_>RL
w:do	aRPQU9
w:dob	:E4I<~
w:doc	>MINMg
w:doce	CCCd?K
w:dochter	PEPJ>Y
w:dock	LNQNaD
w:doctor	3aFLRK
w:document	7E:CdV
w:documento	:F:C7o
w:doe	PC6ZXF
w:doen	T579^L
w:does	eF]@+@
w:doesn't	[IS@[?
w:dog	?ISG;]
w:doing	<M>NJm
w:doivent	aEDB]=
w:dollar	aCBD,S
w:dom	DF?I@f
w:domain	JS[;<K
w:domanda	>LX<a@
w:domenica	PF38fD
w:domiciliation	V];KBF
w:domicilio	7?8>lE
w:domiciliër	-s.@3A
w:don't	K9G_IT
w:donation	0Y=G:m
w:donc	JRKN@X
w:donderdag	:>:EcI
w:done	;;I<Kj
w:donnerstag	FN=M;j
w:donné	@Ee4?N
w:dont	REEH@[
w:door	IR7JMa
w:dopo	14_XDK
w:dort	KNEMFa
w:dos	aO3D=Z
w:dose	)6I?jM
w:dossier	>=P=]Z
w:double	-B.Caa
w:dover	9JKOHj
w:down	X8^;LE
w:download	?KcEY4
w:dr	K;<@Qa
w:draft	fX3=S<
w:dran	ZB7?SZ
w:drauf	TJaA=K
w:draw	X<IDHV
w:drawn	c<7KBK
w:drei	K;e;c<
w:drie	Y<d<;F
w:drink	/HLC6o
w:driv	8Fa?XI
w:drive	CBZ@AU
w:driver	ZF>DVN
w:driver's	IM@CQZ
w:droit	Q8WO2R
w:dropp	QAOI=V
w:dry	/BYAP[
w:dt	Z:7G5W
w:du	FCBGJn
w:dublin	AMKM4l
w:due	X>JB^I
w:dues	ZY2?&Q
w:dura	<EaP5P
w:duración	:M^BFM
w:durante	EJ<JAi
w:durarán	EJ?JBg
w:durata	9B~=8*
w:durch	DD[]A;
w:durée	BD];7O
w:dus	aUFDMH
w:duty	UEB@<U
w:dwarka	BIHMGf
w:dès	8ON?WP
w:débit	Db6EDN
w:débito	<o8C>9
w:débité	4lAaB3
w:début	=PFF<a
w:décembre	G=6DhD
w:défaut	XA_]86
w:délai	[QTQL>
w:délivrée	HE?MEg
w:dépense	ILGNLa
w:déplacé	GN;JCj
w:déposer	cDN?Y9
w:déposé	B]=L=S
w:dépôt	HE;MYV
w:días	BFh>.K
w:dû	RY?GUC
w:dürfen	fGXC^*
w:each	h[5CK>
w:earlier	>DU>K_
w:earliest	AF3CX]
w:early	'BDAQl
w:earn	-B_F:U
w:east	D:HI5k
w:easter	=HO@Pa
w:eat	BK;FLe
w:ebenso	ENGCKa
w:ecco	aFALII
w:edition	<EDLEe
w:ee	6E<D8n
w:eee	BHAJ>i
w:een	4;USVT
w:eens	=EACbK
w:eerst	>e;B9P
w:eerste	[^A9Z:
w:efecto	;<I:1m
w:effect	8AZ@0X
w:effective	L>EC=c
w:effectuer	VEb@E0
w:eft	bC?J5I
w:egger	EI?MIe
w:eigenanteil	[BDG@W
w:eight	8F^BB]
w:ein	SY>a8K
w:einddatum	9:w@4.
w:einde	:>lYV%
w:eindigt	*5Y:9a
w:eine	Z9<CH_
w:einem	GJV@JT
w:einer	ZDbP@1
w:einfach	[Y[J7?
w:eingang	c?4Y<I
w:eingegangen	;E4M6q
w:eingehende	@FKLLc
w:eingeht	eHE[>4
w:eingelangt	FLCTFa
w:eingetroffen	IO?^HS
w:eingezogen	Oc7DF9
w:einlösbar	8Ba?6N
w:einmal	XF<FBa
w:einschließlich	XACaP7
w:einspruch	=N7>s,
w:eintritt	CB;D8l
w:einverstanden	RIBd>;
w:einzuzahlen	iF4D:=
w:either	RC_@AK
w:election	6HQJ7b
w:electric	QH:K7k
w:electricity	D<^AJP
w:electronic	8ITO_O
w:elk	HJU=HW
w:elke	ODc78J
w:elle	CYd?-K
w:else	QG].IR
w:eltern	5HBF4n
w:elternabend	EJAKcB
w:elterncafé	FKHLbB
w:em	I9R?6Z
w:email	1CZa]J
w:embassy	aK@H9K
w:emergency	7E@JDq
w:emessa	CGGJ?l
w:emi	ZS7H>L
w:emisión	;F=KAu
w:emissione	=B6J:p
w:emitida	>FAKGh
w:emitido	;G9K>q
w:empieza	]>TS]:
w:empiezan	GG?IOZ
w:employee	=K>EEj
w:employer	"H>?=~
w:employment	=F[>:U
w:empti	aG7E[B
w:empty	FDa9DV
w:encaissé	6JLOMj
w:encargo	D:aJCL
w:end	K=V]0R
w:ende	AC[92P
w:ended	:A1>8z
w:endet	B3aXFB
w:ending	:bf>:B
w:endorsement	CK<MDi
w:ends	+6tC4F
w:ene	aC?ADE
w:energy	]N:@2Y
w:enero	Og2:.O
w:enfant	IL[Ie6
w:engineer	"=L;jL
w:enjoy	*A[A/l
w:enough	E]9e5O
w:enrol	JM;BZV
w:enrollment	BG@F=j
w:ensuite	AaVA@P
w:entfällt	698AWk
w:entgelt	5D=GGl
w:entitl	+DkI<H
w:entièrement	IKCLDf
w:entlassung	LMBOKd
w:entra	>@NE>_
w:entrada	:>.a^J
w:entre	G.)?Za
w:entrega	8>,WhB
w:entregado	EIDNAh
w:entretien	:BI?bH
w:entri	aEP?a0
w:entrichten	kG7D?:
w:entro	a2C_Z/
w:entry	[AW@@I
w:entrée	ED>J=j
w:envelop	HI9J3g
w:envelope	jEVAO1
w:envoyé	?I>I@o
w:equal	dFBG^5
w:er	aG>SGK
w:era	(3/;0~
w:erfolgt	<TCE_S
w:erhalten	;7W69i
w:erlischt	@Ef]A1
w:erneuern	GT9EG_
w:erreichbar	FLDDAi
w:error	;H7Cea
w:erst	;X:^=a
w:erste	Jg,A1V
w:ersten	cXAF;>
w:erstlaufzeit	IJ^7JO
w:erstmal	4de2B9
w:erteilt	XVAD=X
w:erwarten	fBFHF=
w:esa	2<]R>U
w:esce	EC?J;m
w:escrito	B>MTRP
w:ese	X=>L_J
w:eseguito	792BSY
w:espace	;DKc4J
w:espera	SGb>a0
w:espèc	]EEC=Q
w:essensgeld	<aHHEH
w:essere	GC^VP>
w:est	;>LAOg
w:esta	]=RLHI
w:establish	@J;NEi
w:estará	CG?H>m
w:estate	VH?J9R
w:este	??;bbB
w:estimat	1E;FTd
w:estimate	-H(DUt
w:estratto	EFS@Ca
w:estudio	3C>HAp
w:está	3>a2:a
w:et	HaWCa?
w:etwa	6C<a6o
w:eur	oI"=;G
w:euro	hdLE%<
w:evaluation	CMEMFc
w:event	5JFIaS
w:ever	EDHG3c
w:every	JVD;Ia
w:everybody	=Da9/i
w:everyone	LG6E4k
w:everyone's	aJDLBH
w:everyth	PG5@4j
w:ex	0G5C;r
w:exam	Q?IA[I
w:examen	<CX@RO
w:examin	AMFIHd
w:examination	]B2D]E
w:example	":eY'e
w:except	IM9LTd
w:exces	d;5G?I
w:exchang	<H7KDn
w:exchange	7@3H9r
w:excl	9KHKJa
w:execut	>JKJCb
w:execution	AMBNMh
w:exemption	:DlIF:
w:exercis	3J.H@w
w:exhibit	IK:J?g
w:exhibition	VK2I;g
w:exigible	p<;G?5
w:exist	EIbMEL
w:exit	3EaRWE
w:exp	)1s:/9
w:expect	T:8<&f
w:expens	@LLONa
w:expir	58d@5S
w:expiration	)8];5T
w:expire	73eAZA
w:expiry	"=qB<F
w:export	CLENMb
w:exposition	DN7FBi
w:expres	<IAJCf
w:extend	NEfB7@
w:extension	OHUGd=
w:extra	N5D>M^
w:extrait	>HVL@Z
w:extraordinaria	WF@JGX
w:eye	II3Ka[
w:eén	WCWX9E
w:f	O:M>UQ
w:fa	ZP@@UH
w:facciamo	CC8GS[
w:factura	YR"Va:
w:facturación	<H;G]V
w:facturado	HJHNKe
w:facture	PB<GRa
w:facturé	/BNP^X
w:facturée	MNFNLa
w:factuur	OIPE=a
w:factuurdatum	DEELHk
w:fail	J?TTTK
w:fair	9<@FTk
w:faire	iG)I^9
w:fait	-KP8?i
w:fakturadatum	<H@KCm
w:fall	f7ZQ1;
w:falta	=F;<6o
w:famiglia	8GYDFc
w:famili	OK=JIZ
w:famill	iED@?;
w:famille	GGSC=X
w:family	D;[AJZ
w:far	2Hha7E
w:fare	aAHPR>
w:farm	@GEGNd
w:farmacia	@LJMKd
w:fase	DKAMDi
w:fast	8ICIV[
w:fatta	a?6;PK
w:fattura	?aNR9J
w:fatura	-EEICt
w:fault	6McJ@K
w:faut	]Ia;</
w:faute	KFQ?_L
w:favor	aHR9[.
w:favore	.<68sG
w:favour	aGSL:L
w:feb	cJEKHB
w:febbraio	]][W@4
w:febrero	QbaG<;
w:februar	SeSIA<
w:februari	Vb8JD@
w:february	cFaG:<
w:fed	>MGNKf
w:fee	jY@J1E
w:feeling	:N5r58
w:fees	w:J?#:
w:fell	6EEJQf
w:fence	6D8E8k
w:ferie	<KgG9?
w:ferien	>IXF@U
w:ferme	ZE8F?Y
w:fermeture	CI=X=c
w:fermo	BDXC:S
w:fermé	HHPK>a
w:fermée	EH>LAn
w:ferry	IH1@6p
w:fertig	:E9YBg
w:fest	_>FBVE
w:festa	GH<LQZ
w:festivo	FC7E>n
w:fetch	;AYEaI
w:feuille	YA:GaF
w:few	9JNJ>g
w:fibra	:C^KEQ
w:fibre	P?7J@d
w:field	7FNGVV
w:fiesta	BIHC>h
w:fifty	<IZJFW
w:figur	<HDIUb
w:figura	hJBGB:
w:figure	[[@HDE
w:fila	8^FT5V
w:file	SYI:VH
w:filed	2ISF]O
w:filiale	=J@[?Z
w:filing	GH2Hi;
w:fill	I@SEn8
w:fin	N2SGUI
w:final	[<U;JM
w:finale	EG=J4q
w:finaliza	CGiGH8
w:finally	AK=_@X
w:financial	>LRLMX
w:find	WBR7=V
w:findet	@H>GQY
w:fine	j;M8<B
w:finisce	?Xv@7'
w:finish	69i<"Q
w:finit	>?p:8>
w:fire	6FcG2N
w:firm	RGNI:S
w:firma	d8CRCF
w:firmado	VAG>[K
w:first	YV=>>Y
w:fiscal	CLAMJh
w:fish	OEa;LI
w:fissata	AAFEaJ
w:fit	[GcEC<
w:fitnes	DMALFb
w:fitt	D@,C(x
w:fitter	GH4KYa
w:five	LF=RXQ
w:fix	[CdD3<
w:fixed	<Bn=K?
w:flat	8Aa<WK
w:flight	6HQIQX
w:flood	=KIK@d
w:floor	;B-EBs
w:flower	=L<KW]
w:flu	<M8KaT
w:fly	7Aa>aH
w:flying	[E<J;S
w:fob	;FcJCH
w:folgebeitrag	@L<MEj
w:follow	T>:>?b
w:fond	dE:B;K
w:food	8;PDXY
w:force	2C_B/R
w:forecast	TH;G<W
w:forfait	6CIIEk
w:forfeit	LIcH:@
w:forget	NDIG+c
w:form	4HSJeG
w:forma	7Z@W7]
w:formule	?UZU6L
w:fort	>H^F:P
w:fortbildung	<BdG6D
w:forward	>C5B][
w:found	e7AX*K
w:four	L;_ILI
w:foyer	RH?>4h
w:fr	N[%J[K
w:fra	EIEJ<g
w:fraccionado	e]NNM2
w:frai	K>NJaI
w:fram	8F_H=I
w:frame	]HuF>'
w:frau	>@8AUi
w:free	/LQ2Gf
w:frei	::K@N]
w:freiburg	DL@MFh
w:freitag	QD5]SG
w:fresh	4EgJ5F
w:fri	Z;KH^?
w:friday	X9TOLI
w:friend	,ChQ/M
w:frist	U>aH2M
w:front	dEMP2J
w:frost	XEKG:U
w:frozen	SIJG8Y
w:frühesten	EHR>;a
w:ft	4FZI8T
w:fue	8G6A>l
w:fuel	OEEG3]
w:full	T=ZMSE
w:fully	.KMJA]
w:fund	^3U:,P
w:funeral	KD7D1f
w:further	OJj:>E
w:fv	;GbKGC
w:fx	AIJMId
w:fällig	^a]<H'
w:fälligkeit	[?O<,K
w:fälligkeiten	iBIKJ?
w:fälligkeitstag	T>>H?U
w:fällt	DEgI<>
w:février	?KRBOX
w:fünf	?JZICU
w:fürs	=JUIaE
w:g	5BQD5d
w:g'day	7J;KAi
w:gaan	BEKE3k
w:gaat	Va>F?O
w:gal	>KFNFi
w:game	ID9H2l
w:gap	^Z0GYU
w:garag	6NaGf2
w:garage	[?LQFM
w:garanti	SPWC6J
w:garantie	8>w=71
w:garantiert	=H6@@k
w:garantía	9<^D7N
w:garanzia	6=d@<J
w:garden	::=</r
w:garder	ZGf<:9
w:gas	O1ABNa
w:gasto	V:07aO
w:gate	P>^<"W
w:gave	>CYD0Z
w:gb	;;i@-D
w:ge	VGHO:X
w:geb	BE=LEu
w:geben	NEY^F0
w:geboren	FHCJFj
w:gebucht	8JDK?n
w:gebühr	IP8O9_
w:gebühren	U9IGIP
w:gedaan	BAUJ7a
w:gegenstandslo	@L>>@i
w:geht	AMmPC9
w:gekauft	?F<MBk
w:geld	}M<"(>
w:geldig	:DS;8Z
w:geldt	4BH;8k
w:geliefert	;G:K@o
w:gelieve	UG_AX1
w:gelöscht	5J]G>S
w:gemaild	9DAMFk
w:gemeente	C?9>Rh
w:gemäß	GHaMHI
w:genannten	=]PICX
w:general	8HGJcH
w:generat	LI@F<g
w:gennaio	a=?JDJ
w:genügt	6I1hY@
w:geplaatst	<?ZC8Y
w:geschlossen	5DZ@OP
w:geschrieben	;I=JFj
w:gesendet	IH>G;i
w:gesloten	<?<B%~
w:gesperrt	>H:E8o
w:gestione	GJ8]>V
w:get	J;;5Td
w:gets	sGY<F0
w:gett	H=PE^E
w:geven	ZB4BRX
w:gewesen	298F=s
w:gewohnt	=fHKCB
w:gewoon	Lb^EI:
w:gewähren	jNNNN6
w:geöffnet	FLBJ?b
w:gibt	RF1>P_
w:gift	=S%95v
w:gigoptix	ENDNLc
w:gilt	K9aK'O
w:ging	;?>K?l
w:giorni	QSOP4Q
w:giorno	WDW<NH
w:giovedì	R?5NVP
w:girl	HKGM>a
w:giro	P;DMGW
w:gita	OB1=XU
w:give	[8ZaG:
w:given	Q?SN7T
w:giving	3XSWTJ
w:già	Z5ND&]
w:glas	=HYE3S
w:gli	c>1;5Y
w:goed	CDI83n
w:goede	DJ;[:a
w:goes	R_@?UL
w:going	Z6NC5R
w:gold	8;QB5_
w:golf	[ITVN>
w:gone	"=b9[J
w:good	QCiD;@
w:goodbye	1GfJ>I
w:got	ASZ9^J
w:graag	n?JGQ'
w:grab	TH2C4b
w:grace	vA-a3+
w:gracia	V87]:S
w:grade	;K2Faa
w:grande	@C;IbJ
w:grant	<8c>(V
w:grateful	gKFI:C
w:grati	/<22Ts
w:gratuit	KMFb<E
w:gratuita	1@24Y^
w:gratuite	5G/5_U
w:gratuito	DG8BQb
w:grave	[L[MJ@
w:grazie	[G>X3R
w:great	bL@K<I
w:green	-Eg8GM
w:gribouille	>EHK^U
w:gros	/G8IAu
w:grote	DFY>LY
w:ground	a]7@CG
w:group	-HCF7v
w:gru	B@<C9l
w:grundabgabenbescheid	cGEMJB
w:grundsteuer	d@>HAE
w:grupo	FJ@J7k
w:gst	=WCX=[
w:guarante	4FgE:@
w:guarantee	1EbG?I
w:guest	>C[@VN
w:guthaben	4DaFD^
w:gutschrift	N@?GC^
w:gym	>YbI?E
w:générale	AF>DRV
w:gültig	:DV?7Z
w:gültigkeit	HIgKH6
w:h	@9JFjI
w:ha	H4@K)x
w:haar	?>YEc?
w:hab	XE@JDS
w:haben	JAIB8g
w:habitation	CJfEGD
w:hace	IaI83Z
w:hacerlo	6BPc4M
w:had	,P>THm
w:haftpflichtversicherung	aKHNLB
w:haggi	GLGILb
w:halen	Bf<G_6
w:half	lF'CaC
w:hall	A?J>bN
w:halt	7ACFYY
w:halv	[aNID?
w:halve	?C_J:Q
w:hamper	5_?ME_
w:hand	X:CWMO
w:handl	?IaNCD
w:hang	KI@FYP
w:hanno	)H^A9Z
w:happen	pU-=2F
w:happy	aK4J2V
w:harbour	S7TT,X
w:hard	2K0r3I
w:harold	ALCLBj
w:has	JBK?Ag
w:hasn't	eF/R/N
w:hasta	O/VaDJ
w:hat	DHF4@l
w:hate	[GbLK8
w:have	Y?GPUJ
w:haven't	NA[ZL>
w:having	YI5DaL
w:hay	;>UNaB
w:haya	aFGE?I
w:hdfc	BMKNHa
w:he	I?@<ZY
w:he's	aB0DYE
w:head	UD>E7a
w:health	(WA;iP
w:hear	A>LQ^Q
w:heard	GFIB7d
w:heat	UDaB1H
w:heb	?D:ET_
w:hebben	?KTSCa
w:hebt	9VC>WS
w:hecho	M?;F;d
w:hedge	7I8>Yc
w:heeft	[.RP%S
w:held	T<3CRa
w:hele	7B:DQf
w:helften	fFJMG;
w:hello	NB_B6M
w:help	_=WE6D
w:hem	7>5=Um
w:hemo	<BLHeH
w:henrike	MLANLb
w:her	^:CIBW
w:here	W>W<DQ
w:here's	Ta?KBK
w:herinner	:AOG=h
w:herr	0D9Acb
w:herrn	=CLEHd
w:heuer	W@aa9=
w:heur	@H<_YB
w:heure	AIbFg/
w:hi	YMN:MM
w:hier	[ELV0N
w:hiermit	^HP<a=
w:hierover	BA@JBh
w:high	CLGK<h
w:hij	9Q8C4p
w:hill	7J=MFo
w:him	<@8@Vi
w:hip	=M@MEg
w:hire	SP_=<A
w:his	P>GTEZ
w:history	0=7J[b
w:ho	7@fOY8
w:hoeft	>TK/Ja
w:hoekstra	<IJMLh
w:hof	<HT?9b
w:hogar	8EBIDj
w:hoja	GM<FZ[
w:hold	O:d0RB
w:holiday	WDIA-X
w:home	B??@Z]
w:honing	EFAK@g
w:honour	NGaE:E
w:hope	FA/A.q
w:hora	/?b<e9
w:horario	>N;I=j
w:hospice	Z;;FaC
w:hospital	a=ZBMB
w:host	>=eG6G
w:hot	7FSE=[
w:hotel	f6+BLK
w:houden	SU^;3G
w:houdt	X:e8;N
w:hour	)GEPWj
w:house	O>S<cB
w:household	9MQL;a
w:how	VhIBa5
w:hoy	FI=PI_
w:hp	JK<KLa
w:hr	;IIFbQ
w:hrs	A?VCZL
w:hs	9AaaY:
w:hugo	HK@R>a
w:huidige	HHd@<H
w:hundr	*GKK<n
w:hurry	_E@F>W
w:hut	TIMFd:
w:huur	IMOB6]
w:huurovereenkomst	IGTK@U
w:hygienist	8GZKUK
w:höhe	Ja:W=Q
w:i	OE^A5X
w:i'd	oF?WH2
w:i'll	V?'R"a
w:i'm	U="G#q
w:i've	NCDW+^
w:iban	=R?EW]
w:ice	=IHICf
w:ich	gI6R9O
w:id	.CPA^W
w:iets	?_<LES
w:if	VDFQb@
w:ignore	:E.C1v
w:igual	aXOb=/
w:ihn	XaT0H>
w:ihnen	?HBDQe
w:ihr	0Dh9MQ
w:ihrem	Na?A@I
w:ihren	D>PXRN
w:ii	aW2G5O
w:iii	mQ@J<3
w:ik	c9L6Z=
w:ill	=NGGW]
w:im	HBc9KP
w:immer	aH_=9>
w:importe	T80<XZ
w:importo	Ni;A==
w:impos	:H=K?k
w:inc	@HFKEk
w:incasso	>Y3?SU
w:inception	YK8HEa
w:include	>K;L?m
w:incluido	C[=A=[
w:inclusive	=JQe:A
w:income	;EOCdT
w:increase	BC?LIe
w:index	=@IKZQ
w:info	=C_H[=
w:informamo	H6]<[M
w:information	3aOA+V
w:informiamo	GGaLJC
w:ingang	XG:A;a
w:ingangsdatum	GHGKBg
w:ingresar	rGD@?3
w:ingrese	WGCI?S
w:ingreso	Z9?FCT
w:inicia	C:aIAL
w:inicio	=A4DT^
w:initial	TLaLK<
w:iniziale	EJMMLa
w:inkl	D_RH?G
w:inleveren	7Cd3b1
w:inscription	8CSDYL
w:inspect	1D[D3_
w:inspection	)6];OR
w:install	799G@r
w:installation	;I7F7q
w:installment	I3XKD[
w:instalment	hQ1F>E
w:instead	RN">Ya
w:instruct	jL@J@7
w:instruction	4IWj<>
w:insur	ED_B7K
w:insurance	<9l8;Q
w:insurer	4fP:3[
w:interac	5:DMMn
w:interdit	LOIOHa
w:interest	YE_B,E
w:international	ILXK4Z
w:internet	4CQD:l
w:interruption	FGaEFM
w:interview	>H/DW]
w:into	C9QV<_
w:introductory	0EjJDA
w:inv	9HDJEn
w:invece	S@MP1[
w:inventaire	JFAL?h
w:inventario	1@0CYf
w:inviare	<WBEl4
w:invierno	BM;I?h
w:invit	=KNLBa
w:invitation	:H6BHp
w:invitiamo	iKHFK8
w:invoic	ZL<J?O
w:invoice	aB5I?^
w:io	0BC<Rd
w:ip	AIKNMc
w:ipc	IFBFHc
w:iscritto	X;bKP6
w:isn't	U>aK0I
w:iss	?KUMDS
w:issu	1EOD3r
w:issue	LHGC<a
w:ist	L2W?aJ
w:it	aCaGK>
w:it'll	.jIATP
w:it's	LNa@SA
w:item	->GGhP
w:itemiz	GOINAa
w:iterra	FMEMLa
w:its	LK_>-S
w:itself	]V=L2V
w:iva	2pG33F
w:j	.ETG;l
w:j'ai	EGTJd:
w:ja	WYY90J
w:jaar	)JdR9L
w:jaarlijkse	<5VB>a
w:jaarnota	HG:JEh
w:jab	;FGDXZ
w:jahr	UOO[6A
w:jahre	4>aS3P
w:jahren	DIBJ@e
w:jahresabo	GUeBF:
w:jahresbeitrag	Pe=U@6
w:jahresrechnung	GLAMHa
w:jan	MAEI=]
w:januar	Mb]B>;
w:january	K=?HGa
w:je	]UJI;N
w:jetzt	@WZ35R
w:jeudi	;E<EQ^
w:jeweil	GXJY6Q
w:jij	HC2VQa
w:jo	6BOJ2f
w:joan	PG?KTS
w:job	,ERA8o
w:john	;NBMKh
w:join	BTG?'j
w:jonna	]J[LI>
w:joseph	?MBKT[
w:jour	H=ON[I
w:journey	?IaIGR
w:jr	@JDKDj
w:judg	BMCNDh
w:judge	YL<HBP
w:judgment	9LFJZd
w:juev	?C?JbI
w:jullie	5<a1RR
w:jun	hC9F;A
w:junior	_C7H2P
w:junta	?5GAbU
w:jury	9GSHaI
w:jusqu'au	D?R[ES
w:just	7NbUTD
w:k	<1W@0g
w:kaart	IB^XS:
w:kalender	?I<I8m
w:kamer	>IcH;H
w:kan	=8B_a?
w:kann	4DM1aY
w:kantoor	YBKL2X
w:kanzlei	;H7_>[
w:karim	aL=MES
w:karte	<NDOEa
w:kasse	6B?IDm
w:kassenzeichen	SBFI?V
w:katja	EKENm3
w:kaufdatum	BK>MHk
w:kaution	Q>:EAZ
w:keep	nKZ,C9
w:keer	bY3:CJ
w:kein	]F<<;a
w:keine	4@GWBa
w:kept	PF:A^T
w:kes	kE@NC7
w:kestrel	KK7IPc
w:ketel	@KTHBa
w:kettle	NH2L^X
w:key	Y6W;a;
w:keys	1>k6XG
w:kg	P?6C9a
w:kick	a>?J=X
w:kids	@@>I2o
w:kinderen	;HBJLg
w:kindly	ROO6^D
w:kit	_F:F:T
w:kita	;UGKE[
w:kitchen	N@S:XI
w:kl	[H:K;S
w:klaar	6Z,WL]
w:klasse	,D5J^_
w:klassen	:H;>ZZ
w:kleine	DJd@n*
w:klick	0ITXQI
w:km	??@AOa
w:knee	0GK_3]
w:knock	ZEVF7J
w:know	=CQVc:
w:known	8FXKFT
w:kom	=FAD]M
w:komen	I;U/Bf
w:kommt	?:<Q_P
w:komt	S2C6fB
w:konto	aZ9C*K
w:kontoauszug	ALGLIf
w:kontonummer	ENJNKa
w:kontostand	3J=NCn
w:kontrolle	8C6CdJ
w:kort	=I;CEj
w:kosten	VCRN7Q
w:kostenlo	VG8ZOK
w:kostet	YG4AHc
w:kowalchuk	=IaKIC
w:kr	n409):
w:kraftfahrtversicherung	DKJLGc
w:kreeg	8I7CCn
w:krijgt	,V06"}
w:krokusvakantie	OOFNDc
w:ksh	fF8J0F
w:kuchenspenden	FKHLbB
w:kun	PGPD^;
w:kundennummer	@JFMEl
w:kunnen	/DZSa:
w:kunt	N@KPBY
w:kw	9ALLMh
w:kwh	A8^F8]
w:kx	>IMLD_
w:können	;=SYVC
w:kündbar	6<Oi7)
w:kündigen	M=Xf+1
w:kündigung	1AKqC;
w:kündigungsfrist	EF>eFD
w:kč	_95>0I
w:l	ARLE8a
w:l'abbonamento	8]MU7P
w:l'acte	MLKMCa
w:l'addebito	@^NE<N
w:l'agence	KD=WaB
w:l'amende	TJA65a
w:l'an	CJXB?Y
w:l'anno	,X7cZF
w:l'année	_=RJ/L
w:l'article	>Ia[JB
w:l'assemblea	HJFKe=
w:l'eau	GJ@D5n
w:l'indice	BB<KDk
w:l'iscrizione	RI^KV8
w:l'ultima	7ZaB7?
w:l'échéance	a?h;E4
w:l'état	GJ>F[V
w:l'étude	^D?I9K
w:laat	0<]YV2
w:laatst	6?3[6e
w:laatste	TDa]8:
w:label	HDKQb<
w:labour	1E]D6S
w:ladi	ZKeMC:
w:lads	aJUK;F
w:lady	TLRF>O
w:lake	ALAL?e
w:lamb	]I8K:R
w:lamp	7K;LX^
w:lampada	;DaZ6R
w:land	:>=?eQ
w:landlord	_=C=/T
w:lane	PEOF0]
w:lang	KA2V(q
w:lange	9LqJ<7
w:lantern	=I:B=j
w:laps	3;_=4V
w:lapse	2AaF?P
w:larkmobile	EC=IBr
w:las	B:MOaI
w:lastschrift	(i<ABN
w:late	bI8>,T
w:later	d?QQX3
w:latest	dAFFEG
w:laufend	<D_IEH
w:laufende	?Bf82G
w:laufzeit	=?UO9W
w:launch	<D5Jba
w:lausanne	IKFLFa
w:laut	=HLa8W
w:lave	=J>D=f
w:lavori	5G9B9s
w:lavoro	<BWC4^
w:lawyer	SK:DWW
w:lbs	HLFLDb
w:le	FHMGOa
w:leaflet	JL9MJe
w:league	6IYH?a
w:leak	HGM@@a
w:learn	BK5I_N
w:lease	@IaRCG
w:leaseholder	aHGL^<
w:least	IEQ=GZ
w:leav	TM=SEX
w:leave	O[DfO8
w:lector	FK=LGe
w:lectura	9=<DSa
w:lecture	GLDIcC
w:leden	FJ3U9d
w:ledger	ZK?KEL
w:leed	:I2FQ]
w:left	?In>>E
w:lei	5QKMdG
w:leider	CDPKBa
w:leistung	6BWHA^
w:lemon	LNLOCb
w:lena	??ZF=a
w:lens	<EgE6J
w:lent	>M=M>l
w:les	SM'7Ua
w:lesen	CLS;S]
w:lessen	=HEL?k
w:lesson	:8=Y^Y
w:let	LB_Ke)
w:let's	jGABR+
w:lets	JJiKA:
w:lett	8KIH]P
w:letter	IA;RKa
w:lettre	6DWp22
w:lettura	;C4>dJ
w:letzte	Kc*TIP
w:letzter	JCUX%M
w:leur	[G3A0d
w:level	>I[M6W
w:lever	BH<KJ_
w:levi	XLZLE>
w:levy	k>-F<C
w:ley	@E3BQi
w:li	SC87SW
w:liability	@JcGS?
w:liable	RN;LF[
w:libre	DC^H<T
w:libro	7B9D^Y
w:licence	J?oC/C
w:licens	8;L<Fb
w:license	<MaMMY
w:lid	AGN]=N
w:lieber	FK@b=Q
w:liefst	[J=:e5
w:liegt	QGS=9V
w:lien	_CKF?H
w:lieu	ER7:Pa
w:life	I@LAaH
w:lift	PAEB:a
w:light	LU6G9c
w:ligne	YR0WDY
w:ligt	:>/Y[P
w:like	a=IOa8
w:limit	U@MC4T
w:limite	[=Xa<7
w:limpieza	UE;?WR
w:lindqvist	IHiLC:
w:line	3>b6"a
w:linea	9D]F6P
w:link	;>C9ca
w:liquidación	FKBMFh
w:lisbon	>>@Cf=
w:list	A<VJMS
w:lista	[Ba=8<
w:liste	AL^TL;
w:listen	>K8^a@
w:listino	@A<JCm
w:litr	5JBJ0v
w:live	Q>JB(^
w:livraison	AM@J7m
w:livré	FI@K?i
w:llamar	DL9LCb
w:llc	>LTKHT
w:llega	=C[F7a
w:llegada	GJENaC
w:lo	>BeQDE
w:load	FP?CKa
w:loan	fAHBJC
w:location	_BdVC1
w:locazione	>FaJAG
w:lock	:JiKb5
w:locker	;D_8QO
w:loculo	?IfD;F
w:lodg	A3BBcT
w:log	DM>MYW
w:loi	GJALGf
w:london	9@8Ip/
w:long	MTWUX?
w:longer	P@t,E4
w:look	;EG:Vb
w:loonstrook	NOCNNa
w:loopt	LIcD.H
w:looptijd	AEfE;D
w:lopende	CB_F@G
w:lorry	UFPL9U
w:los	YP:4Ea
w:lose	II[I<J
w:loss	VIHI>R
w:lost	>;v7&>
w:lot	WB)F?f
w:love	]H>DPP
w:lovely	<K;LmB
w:low	7KIKS]
w:lowe	ALKNNa
w:lower	FCWB5V
w:loyer	VP/@>Y
w:ltd	CJ9MCp
w:luca	MEAE=c
w:ludlow	IL9LEi
w:lui	a@cA>6
w:lump	M6;J?c
w:lunch	5?BJ6s
w:lundi	?H9a1k
w:lune	=AGA_M
w:lunedì	HG=D>j
w:lyon	IKANCd
w:là	>DGaa<
w:längsten	]@W=;J
w:läuft	7=uO49
w:lì	?AG@WZ
w:límite	U:Ra?F
w:línea	FH=W<d
w:m	9?[MUO
w:ma	77CPXY
w:maak	sC3;N,
w:maakt	hA9I7H
w:maand	,Qs21B
w:maandag	>B4XMa
w:maanden	-Cl3,M
w:maar	SWP>2U
w:machine	5CM?Ie
w:macht	a@9WY5
w:madame	W@9GcJ
w:made	E?9<Pl
w:madrid	SE4C;h
w:maestra	RH7Af5
w:mag	U=Q9.^
w:mahnung	;BAJ?l
w:mail	I;MaCR
w:mailbox	aBbD?<
w:mailtje	HKSUT>
w:main	7BRZ/[
w:maintain	cDFOM?
w:maintenance	U?PCAS
w:mairie	_E:B7]
w:mais	<EON>f
w:maison	?G:B:q
w:make	nMB2L<
w:maken	QD>;WT
w:mal	-fFZ8C
w:male	BC;IDg
w:malgré	=JHLKd
w:man	U@N=KR
w:manage	]F?WZ<
w:management	T=2@LZ
w:manager	7;><Di
w:mancanza	6Fe@9H
w:mandamo	5D;Y9i
w:mandat	;_S?PG
w:mandate	TU>GMT
w:mano	>GaCh7
w:manque	aE>Ha:
w:mantenimiento	LJ?LDd
w:manufacture	aOPOP@
w:manufacturer's	DM:LJh
w:manutenzione	DIEJ(w
w:many	@MDCdK
w:mar	TD7G:Z
w:marché	FN;KAl
w:mardi	7:.@cN
w:margaret	J=aEOG
w:marina	8FSM?Y
w:mark	HHJ[3X
w:market	QFVG;R
w:marri	7>1D4q
w:mart	R;<7ZP
w:martedì	?EVB^C
w:marzo	_Pe==;
w:mastercard	cN:EM>
w:mat	6DeC4N
w:mate	a?Y?CB
w:material	QG<DAa
w:maternity	;GPMJa
w:math	7CIH_J
w:matrícula	kCM46H
w:matter	kJ9H<A
w:mattina	@D9FcE
w:mattres	8KNI8e
w:matur	H?d?3H
w:maturity	@=s=L3
w:max	5A>GWj
w:may	PB?OLZ
w:mayor	6CO@aM
w:me	q;FL;D
w:meal	ZLS=X?
w:mean	hLg;K(
w:meant	SMZ>?T
w:medical	.CCAj^
w:mediodía	EFIac2
w:mee	Q9SIYE
w:meer	M65aGW
w:meet	O@2EVY
w:mehr	K@QX0X
w:mei	>bXKI=
w:melden	2D=.gX
w:member	[O;O@V
w:membership	FBaa,D
w:men	@I>L?j
w:mend	7H^E9T
w:meno	1PB^;_
w:mensa	TA;GQU
w:mensual	5a[BAC
w:mensualité	@NGJDb
w:menu	292HJw
w:merci	aA:Hb6
w:mercoledì	O=6QaI
w:mercredi	:CLH^P
w:meridian	_B^JH<
w:mese	+QcP:K
w:mesi	*HbGBT
w:message	3J8f8]
w:messe	?J<I1y
w:messr	9MVNJV
w:met	DJSI>^
w:meter	F@=DOg
w:mezzo	>KPRE^
w:mi	bD,PQO
w:mid	IO9NFm
w:midi	W;.bQ@
w:midnight	V@[C3K
w:miete	b9S</J
w:mietvertrag	CKkF?3
w:mijn	M?N_"[
w:mile	3ANI;a
w:milk	A<>EGm
w:mill	ODMG;a
w:min	F8TH>c
w:mindestlaufzeit	?NkAC1
w:mine	:MDKdE
w:mini	AB@LIh
w:minimum	KBqC?B
w:minorée	aLIMJD
w:minuit	DUf[<*
w:minut	0F@FHq
w:minute	=LBISY
w:mir	m?5NL6
w:mis	?LNEYP
w:mise	<D;HAs
w:misma	6^Q@TJ
w:mismo	J?eN8:
w:miss	r=.EKE
w:misschien	?IEHFe
w:mit	@JPB^P
w:mitad	^a?G><
w:mitgli	@KeJ;A
w:mitgliedschaft	OGbE@F
w:mittag	EL@e;@
w:mittwoch	]A3R[A
w:miércol	=B4Ri=
w:mlk	;LDM<k
w:mm	AM=IAl
w:mme	W>SU0N
w:mo	E;2YNZ
w:mobile	U;P=3Y
w:mobilfunkvertrag	INaQIA
w:mode	>_AHDV
w:modulo	2G5JgF
w:moet	]3APCR
w:moeten	;[NT1V
w:mogen	[H4EaP
w:moi	XJ;G@a
w:moin	<Ea7:W
w:mois	"]qG@<
w:mon	V9BY_A
w:monat	XREV<L
w:monate	0PlQ>9
w:monaten	;HQ:Db
w:monatlich	DYfMM8
w:monday	TI*BKd
w:money	w;BH/B
w:moneylink	=KNNOc
w:monitor	^GkH;1
w:montag	DI>YEZ
w:montanari	<GHMFi
w:montant	ar4741
w:monteur	8B=BgB
w:month	VVTZC=
w:month's	];?88^
w:monthly	bJL:.L
w:more	BKP@E_
w:morn	Y>2BQR
w:morning	[K?N@P
w:mortgage	Q5^=-L
w:most	6FGETf
w:mot	0>iVE?
w:motivo	?LCY<a
w:motor	-BXA8Y
w:moulin	JMALCe
w:move	0<UITW
w:moved	<7@>Rh
w:mr	Y<4<F^
w:mrs	C<?@Lj
w:ms	:<B?En
w:much	0GUDbS
w:mulhearne	?G=KFo
w:multa	FCS@XU
w:mum	[J:?:Y
w:museum	7GIDMa
w:music	KMQaT>
w:muss	Z=VYH9
w:must	XBaIKA
w:mustermann	:BFJJi
w:mutuelle	Y=QHFP
w:muy	g4QY77
w:my	b=9T9V
w:más	aKAVJ@
w:même	[TcIa-
w:möchte	?IVTKM
w:möchten	KEOcJ6
w:möglich	9=IT[R
w:müssen	;]NOPH
w:n	ZHVA>L
w:n'avez	Oc4[>A
w:n'est	]8a9@H
w:na	C6YaQF
w:naam	RJZIa:
w:naar	H3DAYa
w:nach	N7M5F^
w:nacht	>A1D[Z
w:nachzahlung	a:HMLL
w:nada	O_U]+8
w:nadie	eECK=G
w:name	?>b8d=
w:named	aGVG,M
w:namely	eMLNG=
w:namur	EH:MCl
w:napoli	9C;H=n
w:nata	FGBIEh
w:national	TL;KDa
w:nato	FHFKAd
w:natural	AKgG:A
w:nature	AJELGg
w:nd	P[4CYG
w:ne	>[PMJS
w:near	=K17^_
w:nearly	@JbMJK
w:need	M@OP]I
w:needful	HNdNB8
w:needn't	6K;F=n
w:neem	9E;GfD
w:neft	<KHMEg
w:neige	0FhD@E
w:neighbour	8J=G9p
w:nel	_<QAOE
w:nella	>F<@ZV
w:net	[=/B<O
w:nets	TH5J8Y
w:netto	GS<EB]
w:neu	=QK?9_
w:neue	K1^C7Z
w:neuen	?Z_Q??
w:neuer	IaAJ=R
w:never	XA<G9Z
w:new	:VSA8a
w:news	WJQF;N
w:ni	8CUW5Y
w:nicht	DKTZ?O
w:niemand	ALFNFd
w:niente	LBFa9R
w:niet	U3:c:X
w:nieuw	7P<B2j
w:nieuwe	BhAVU=
w:nieuwjaarsborrel	IH9Wi4
w:night	;;C>cS
w:niks	T8L43g
w:nil	'EVH=t
w:nine	=DDDOf
w:nitrom	JNFODa
w:niño	<J9FaW
w:no	C?EaL^
w:noch	Q:W0PR
w:noche	;L=V@c
w:noi	;ZAZDV
w:noleggio	AYgEH:
w:nome	GI?EZT
w:nominat	7FIMDi
w:nomination	4J;:fI
w:non	S7Np%F
w:none	>AaA7J
w:nonostante	CKGKFd
w:noon	=@ILcM
w:normal	Ea]??N
w:normally	;L7I<i
w:northbound	8I>MCo
w:nos	-BbD.a
w:nosotro	)@RQP_
w:nostra	=?=BYV
w:nostri	GLAJCh
w:nostro	NELX6X
w:not	O8VV?S
w:nota	?[7B7[
w:notdienst	<FKHBb
w:note	GKAU8e
w:noth	,QLA?q
w:notic	;G^K<U
w:notice	:BFnFL
w:notificato	HF>FRa
w:notre	D=a>HU
w:notwithstand	EOEONc
w:nous	[DM_Y4
w:nouveau	<aK;2a
w:nouvell	;?=[7c
w:nouvelle	<CO8Oa
w:nov	=K@MLo
w:november	BE<KEk
w:novembre	1=>F[l
w:noviembre	>BCKJg
w:now	[?J@2W
w:nr	/=ZI7_
w:nu	S=QA<Y
w:nuestra	^H4=[D
w:nuestro	9CaZCE
w:nueva	9SIK[P
w:nueve	KNUX>V
w:nuevo	-:_2SO
w:number	U7L<ZO
w:numero	T8Y7QH
w:nummer	BGO:OZ
w:numéro	<WjBC8
w:nun	MKAA>f
w:nuova	5;_9.f
w:nuovo	NK0V0i
w:nur	*?Ka<c
w:nurse	;KGA@j
w:nursery	aDaHA<
w:nutzungsrecht	DGaGGE
w:ny	cCMNLC
w:nächste	;EaLRD
w:nächsten	Z]H^@1
w:nämlich	aJeDC/
w:née	GICKEg
w:número	R]LH=D
w:o	]HFoL/
w:o'clock	XF=G:U
w:objection	%H07~4
w:objet	PC::;g
w:oblig	XMJH;V
w:obra	1CB@Kh
w:observ	FOHOHc
w:oct	BKINKe
w:oder	h@)a:<
w:oduya	GN@J_Z
w:off	HNXX7Q
w:offen	e@<D8P
w:offence	3D1E;w
w:offer	:DE8Vg
w:offert	M@<<5f
w:offerta	Ga;IBO
w:offerte	@A8G@o
w:offic	CNFNJe
w:office	R>?RaM
w:officer	/IFBdd
w:offre	BA:D=m
w:oficina	6F9<aY
w:og	HIELHc
w:oggetto	/8RFUX
w:ogni	698GHo
w:ohne	b:V>LE
w:oil	SB6JTU
w:ok	?>AIBk
w:old	:?M<@g
w:olmo	BJKKFa
w:oltre	aAIS@E
w:om	:4AWp9
w:once	XNcSA;
w:ondank	?IIMMe
w:one	aFRLFB
w:one's	1@T>O^
w:ones	>X7>Sd
w:online	]H3R[G
w:only	<I[G]F
w:ons	E9HNPa
w:ont	BIGE9h
w:ontslag	IM>^AM
w:ontvangen	C.FBMl
w:onze	^;0&Hb
w:ook	+/aI(i
w:open	^@BCOS
w:operation	[A9GMU
w:opgehaald	@C;G;n
w:opgemaakt	=C;K;o
w:ophalen	FJ@=WX
w:opname	GLCNAi
w:opt	6=5MiC
w:optician	JNbM?L
w:option	OJ=UMY
w:opvang	=@QHD^
w:opzegg	AH9d9M
w:opzeggen	7?Qu%,
w:opzegt	?JZ]GD
w:opération	HFJKId
w:or	bAGaK=
w:ora	CEOL=a
w:orario	CH:K6s
w:orchard	MJ=J;e
w:order	QVC;A[
w:ordinaria	VB4Dh>
w:ordinarie	k@HLM7
w:ordinary	3ELL>f
w:ordine	?JGGEg
w:ore	(4JXt6
w:original	.ECFOm
w:originally	1=GLGn
w:ort	AAEMDg
w:other	f<YKD;
w:otherwise	YVT_E/
w:otra	U]FDa>
w:otro	OKZ_<<
w:ottobre	2@DMJq
w:ou	lK][@"
w:oud	GH=IOa
w:oude	ADS<8d
w:ouder	:HAEZW
w:our	O@=B@r
w:ours	OHKD9Y
w:out	FNH?Sa
w:outage	HK:M?h
w:outside	WCH@KT
w:outstand	WA-F_L
w:ouvert	DGPG;_
w:ouverte	LMJMGa
w:ouverture	FD:J7n
w:over	QOW<AQ
w:overdraft	5?aHBW
w:overdue	Q;:H6a
w:overeenkomst	BCbF<G
w:overleaf	YM=FMU
w:overmaken	r@BD63
w:overpaid	SL;NGT
w:overtime	3F:Cbf
w:owe	b@7D1S
w:owed	[;6D2T
w:owing	Z=8GaC
w:own	DFDAKb
w:owner	a7K@RH
w:p	=?8=a]
w:pa	EMCLKb
w:pack	HCCAOa
w:package	RAkN;9
w:paga	Te:(]>
w:pagabile	pD0Q63
w:pagada	+;QECq
w:pagado	C5PA>d
w:pagamenti	;GcH7L
w:pagamento	I[:;8V
w:pagar	b;T29C
w:pagare	pBDS;2
w:pagata	Q<GA?]
w:pagato	L9Q86^
w:page	G=IEXX
w:paghi	WL=S<T
w:pago	NZ7=9Y
w:pagopa	h@A=:C
w:pague	k>6=@C
w:paid	VBHF;e
w:paiement	PVC>@U
w:paint	CD0;a_
w:painter	7J7LRd
w:pair	7I;J?q
w:paket	?K_KGM
w:palestra	?S7A3k
w:pan	[M>KA_
w:pancak	KMKN?e
w:panel	QTIY*V
w:panne	GL=GCf
w:panto	EF?K3i
w:papel	ZIEA^<
w:paper	G?^2RN
w:papier	?TPC8^
w:par	0aMb:O
w:para	R(I^QJ
w:parade	<H8J>n
w:paragraph	>JVHaM
w:parcel	CE0DIi
w:parcela	QEBW:U
w:parent	Z@>J[G
w:park	FADEgN
w:parkeervergunn	J[mFG1
w:parte	Fi[=,;
w:partenza	@HELi?
w:parti	GCMB3b
w:partie	@J4C?o
w:partir	CJIQ=a
w:partire	@HX@FW
w:partito	9I_H?V
w:partner	MK;KDa
w:party	MDQ<KU
w:parvenu	8JFLKj
w:pasa	T]/8JS
w:pasado	[>CAXI
w:pasaremo	(kLQ<B
w:paso	GCUS:Y
w:pass	26vN%D
w:passa	WX0?aB
w:passage	?LENIf
w:passano	JIUH4d
w:passe	M]0AYH
w:passer	hE5@@F
w:passera	9@2DkE
w:passerà	D:LJaK
w:passport	F>A=cW
w:passé	CNW;-a
w:past	_>kC32
w:patente	EB^F9F
w:path	EI=LaJ
w:patient	KBH?9h
w:patio	<A5HVj
w:patiënt	JNHOJb
w:paul	=KBKFj
w:pay	rE6F?M
w:payable	[F;CAU
w:payer	]bH*-F
w:payez	bS;:4I
w:paying	W;H7NR
w:payment	]Y6@<V
w:paynow	VGFJ;R
w:paypal	J<^NKN
w:paypoint	oJCMI4
w:payroll	6?>Ddc
w:pays	8Z0B4g
w:payslip	WD@OLO
w:payé	KXOG=S
w:payée	?KIMJh
w:paz	XA4a8T
w:peal	BNKM=h
w:pec	>EOa=S
w:pedimo	^KC>a9
w:pedir	;F_<2X
w:penalty	]F7BVF
w:pencill	9I;K@l
w:pendient	=_bLG8
w:pendiente	bAILJC
w:penny	aLXaI7
w:pensez	[AaBe)
w:pension	BP=;V_
w:pensión	6DGMMk
w:people	0DTU[N
w:pequeña	CMaT??
w:perché	OUNS,T
w:perdu	9AaFa<
w:period	@C[QDU
w:periode	>DTB>]
w:periodo	S6aE<N
w:permanecerá	ELCIDa
w:permanencia	:@jJDA
w:permanent	LM?NFe
w:permiso	7DhIZ7
w:permission	0GjBR<
w:permit	EDd@EE
w:permitimo	MNDNIa
w:permitt	8EIH1o
w:pero	IDW_9D
w:perro	<KFN7e
w:person	M@<@aU
w:persona	;EBURW
w:personal	=I?I>m
w:personalauswei	ILaJH>
w:período	aA@EFW
w:peso	9@DJIj
w:pet	Y7S:BR
w:petit	>BS;VS
w:petra	jIBG?6
w:petrol	SIYK=L
w:peut	@DI]QC
w:peux	hG;B>C
w:phil	4LNKaT
w:phone	X5WTQB
w:photo	9>YAaF
w:photograph	0L6Es;
w:piano	G<R<=]
w:pick	*_OQXS
w:pide	:MZ@UN
w:pie	_H?EXA
w:pieza	2KVBG^
w:pilat	LJGM>e
w:pileta	WE=C<]
w:pin	>?AHVb
w:pipe	8I8I[X
w:piscina	EI;G9l
w:pitch	GCaE=M
w:pizza	:@5@R^
w:pièc	<HaCV=
w:più	::Ti"M
w:plaat	B_X>>E
w:plac	;@E=Ra
w:place	UH^=LG
w:plan	TIY_L;
w:plann	9[G<HZ
w:plant	3H>A7p
w:plate	<ASD7b
w:platz	3DhT1D
w:play	:CaCML
w:plaza	G4Z:*^
w:pleas	HMGNIe
w:pledge	i@5H:?
w:plein	NDb??F
w:plek	ZMfG@.
w:plot	R@O[=P
w:pls	u=9;["
w:plumber	IJFI;a
w:plus	^D[a@8
w:pm	:@<QeQ
w:po	[CXD8J
w:podrá	6C^8aA
w:poi	ETUY"Q
w:point	">A>Jp
w:poli	R=b87I
w:police	4FSEWU
w:policy	6DdTEI
w:polizza	W1UFDP
w:poll	9H9J7n
w:pool	,FV@JY
w:pop	a[CAU<
w:por	C?Ua7Y
w:porcelain	ELJNGc
w:porque	<FGO^K
w:port	=ICI6k
w:porta	UEQCa=
w:portal	,A?PnI
w:portion	_I8J<V
w:porto	^@6@;Q
w:portugal	SM>ME]
w:pos	;EALBl
w:pose	Z?<HXK
w:position	@MWKFS
w:possession	5HmD;=
w:possible	TS7a8L
w:post	<<<NYe
w:postal	>LbGQM
w:poste	@JUZ??
w:poster	?D_DaB
w:postmark	jC5C4G
w:posto	9:g;OM
w:posé	@ESLGa
w:pot	aD7H3Y
w:potato	WJFJ<Y
w:pottery	DJJI=b
w:pound	YI>>0W
w:power	<YiG0@
w:practice	ZAPK5N
w:pranzo	GFAGCg
w:praxi	BN?H?h
w:pre	+cTD_D
w:precio	%.QM.k
w:preferisce	EXSTC?
w:prefiere	FJXZ_5
w:preghiamo	kGDU77
w:prei	.I<7.u
w:preisgarantie	9A]:4N
w:premie	GZO@@Q
w:premier	]QI>8N
w:premio	<a>=>a
w:premis	0Eo=7=
w:premium	]GN;BO
w:première	4dK>4V
w:prend	>PjC7=
w:prepaid	V;WHUG
w:prepar	=E4F>x
w:prepayment	]G8KF_
w:prescription	>Cb>9O
w:present	WO_B>B
w:presenta	BIAHFg
w:presentar	1FN8aP
w:president	6J8J=w
w:presidente	[J8G>Z
w:pressure	9F5J:t
w:presupuesto	>J:LDj
w:prevent	aK6V=J
w:preventivo	AK?IBi
w:previa	FHBK>e
w:previou	>D,ID{
w:previsto	.a4BZ^
w:prezzo	4[L6-e
w:pric	.D/?*~
w:price	BMN>3d
w:prij	FQPF(e
w:primary	BL@M>m
w:prime	>d6HHR
w:primer	1bL>3W
w:primera	hP1BP=
w:primo	=OQE9[
w:principal	SJ6EVU
w:print	N<TK)]
w:printemp	9GDZUR
w:prion	jKCEF9
w:prior	UJV>?M
w:pris	>GPF?b
w:prise	GGYI@P
w:private	:JXH8O
w:prix	HA>86n
w:prize	NB4F2l
w:pro	f3MR5B
w:proceeding	_NaJC?
w:process	2D=L>x
w:prochain	DaZBT7
w:prochaine	ZR2PC[
w:produc	EFDNJh
w:product	.DfX4C
w:prof	:G?J_F
w:professional	aLdMG3
w:program	YKVF?O
w:programada	G[9I1i
w:programmata	ILCM<g
w:promis	JDLA._
w:promise	7HeE:S
w:promo	@EJH9_
w:promoción	CH/JEr
w:promotion	EJ9LJi
w:promptly	6KWLUV
w:proof	4IU?l6
w:property	Z;T?UF
w:prorroga	JMeCKD
w:prorrogable	@QaHKA
w:prosegue	=WQZBJ
w:prossima	2Q1BWX
w:prossimo	Ud%9a8
w:prot	GLCOLd
w:protect	5ImC7=
w:protection	:;vB84
w:protokoll	CF@IZN
w:prova	ABkHE8
w:prove	<J?JaK
w:provision	iFJ?4A
w:provvedere	aIB?<P
w:prämie	BFDNKe
w:préavi	EIhW?3
w:précédent	DH?L@h
w:prélevé	8sATF)
w:prélevée	KlAGC6
w:prélèvement	Zg"FD:
w:présence	>>AGVW
w:présent	ZGGZT>
w:présente	BHbJCR
w:prévenez	>LWLZ>
w:prévu	PW3GVK
w:prévue	;<?>Ih
w:prórroga	B>J<Da
w:próxima	D]B;a?
w:próximo	Dc>PPE
w:ps	ACZD9Z
w:pt	EK@a>J
w:pub	@MXL@Z
w:public	YTRG8I
w:publicada	ELBK@f
w:publish	<D:D;l
w:publié	MMFNHc
w:pued	NBGa>Q
w:puede	b4;;eB
w:puis	9?aG@M
w:pulizia	CA4BYY
w:pump	J?FAR[
w:pune	FLAMDe
w:pupil	NM;J;d
w:purch	;KMOOf
w:purchas	ODJH=^
w:purchase	JNHB/^
w:pursuant	YG^MJ>
w:put	XO/KUR
w:può	a@<WZD
w:póliza	T2U?,Z
w:q	LFHH6c
w:qf	VK<L@R
w:qu'on	@IYU8U
w:quai	KMDL>f
w:quale	UJ<D]G
w:qualify	[K7A?d
w:quando	Z[:?e6
w:quarter	_8;A2U
w:quarterly	A>XB_H
w:quatre	XI;B<Y
w:quay	6M@ICh
w:que	P>ZJXF
w:queda	;0SB0m
w:quedará	HAmT>5
w:quel	CIi7DB
w:quello	2:b4PN
w:quest'anno	8IOf68
w:questa	FI@W:Y
w:question	0HM<VY
w:questionnaire	<K9Gv,
w:questo	FVSA@R
w:questrade	CIJMLa
w:qui	=HHj'R
w:quid	jL=G1C
w:quien	6B4=Mh
w:quiere	2DeTO5
w:quimper	IJAD?i
w:quindi	[OZ21K
w:quoi	JIEAdG
w:quot	KHAKBd
w:quota	e80U4L
w:quotation	9L5M>p
w:quote	]?-@4b
w:r	TaKA7J
w:ra	IKDKFb
w:rabi	)4R6iC
w:raccomandata	;JN_@T
w:race	VE5J5Z
w:raffle	2F5FZf
w:rahul	JOMM?c
w:railcard	CFkI>7
w:rain	2B4H1w
w:rais	+D?FRq
w:ran	:J1JCr
w:rang	GOKOHb
w:rappel	3B5HUf
w:rata	^]*I1J
w:rate	SJT?>S
w:raten	aGELX?
w:rather	W:af=?
w:rating	YL=J[I
w:ravi	QLAH4_
w:rawcliffe	WK:LF^
w:ray	>J[KCX
w:raymond	[?YGHL
w:rc	?BVGVQ
w:rd	]Q3B8P
w:re	Q77@L[
w:reach	N4_OIM
w:read	,=8>bl
w:reader	;GaKUF
w:ready	@K%BZ_
w:real	[?;GZC
w:reason	6IVDh=
w:rebate	KE7F9d
w:rec'd	<CBJHj
w:recargo	kF[;<2
w:receipt	HB:AWa
w:receiv	C=7PKh
w:recepción	ZAGJe0
w:reception	VHFY9[
w:receso	@L>MJf
w:recevoir	5B_>YZ
w:recevrez	5@EJ:n
w:rechnung	VHMD8Z
w:rechnungsbetrag	BHKKJa
w:rechnungsdatum	H>AGDb
w:rechnungszeitraum	DKJLGc
w:rechtzeitig	@La<[D
w:recibido	7?NKFl
w:recibimo	LE9HZU
w:recibirá	8DXKB[
w:recibo	Te%Q@E
w:reckon	SFIG<U
w:recommandée	GH^[D:
w:recommend	;DaH6I
w:reconduction	7<?e7N
w:reconduit	8XIa:K
w:reconfirm	<N_ITJ
w:record	E;LCIa
w:recordamo	QBSa7H
w:recover	Ua_HB8
w:recovery	aJ@KCH
w:red	)CY@N^
w:redeem	CFQ>5_
w:redevance	WAMH@W
w:redirection	MNaNN@
w:reduc	aITIBE
w:reducción	lF<E98
w:ref	@DQH@b
w:referencia	XM^KK>
w:referr	<L^FVD
w:refresher	5DZC2Z
w:refund	)=38S~
w:refus	b;eJ?6
w:refusée	T3Y?9a
w:reg	SJ:E1f
w:regalo	=Ij>6G
w:register	96D<jU
w:registrar	QE8EFd
w:registration	l7a?)8
w:registro	5CPPZO
w:registry	XI:D]F
w:rego	I>dC6G
w:regolamento	ILPD@a
w:regular	Tg8H2=
w:rehearsal	CA6DW[
w:reiseversicherung	EEU@ES
w:rejeté	88>LJs
w:reken	]X70)Q
w:relative	JK7GJh
w:releas	FB%G4m
w:release	I@7F:f
w:relevé	671;Ul
w:remain	lJ[L45
w:remainder	lE>N==
w:remboursement	>BAHDf
w:remboursé	;A<@=l
w:remercion	aLED[<
w:remettre	qF081E
w:remi	A@0a<n
w:remind	SJlTC3
w:reminder	/EC?Lu
w:remise	5D8>Zc
w:remit	[G8E7R
w:remitt	N@FMCZ
w:remov	3ATCWV
w:remove	7IA@aX
w:remplacement	IK>MHf
w:ren	9GXGDQ
w:rendez	KH;CMY
w:rendre	Q;4;u'
w:rendu	;DDJ?m
w:renew	:Lak9<
w:renewal	?Cci(?
w:renouvellement	>Q<aTA
w:renovación	.YT]A>
w:renovar	:JL?fA
w:rent	gA7AKL
w:renta	@G?C<l
w:rental	1oXDJ?
w:rente	BG=KEk
w:renueva	2aOa<K
w:renvoyez	7F[ROJ
w:reopen	,G8G6{
w:repa	CKHNMd
w:repaid	XJ@JBU
w:repair	.BK>*j
w:repart	GQR]G>
w:repay	cJ=C;G
w:repayment	~1&<-3
w:repeat	CJZK>V
w:replac	/CQC/n
w:replace	WFQF:W
w:replacement	bCFS/K
w:reply	A@;GVa
w:report	;>IAXa
w:reprend	;@[C9X
w:reprise	:F=GXT
w:request	L9.R[^
w:requir	Q7g0O<
w:requirement	8N>MEl
w:reserve	9I5F6p
w:resident	3BTP4a
w:residential	HOCOLd
w:respect	@N[ONQ
w:respond	8I0E:m
w:rest	zEM;P)
w:resta	)Q5q(Q
w:restaurant	@L]E>O
w:restbetrag	f_D<E/
w:reste	aIC[<L
w:resterà	JMGMHa
w:restmüll	GLHNHd
w:resto	p96EAD
w:result	N>HA9e
w:resume	VI@H<^
w:retail	AKCLEj
w:retest	FGJKf;
w:retir	BK8J;p
w:retiro	@GCZAa
w:retour	AFOV-d
w:retrait	3i8G>R
w:return	6<;A_c
w:rev	6E9JYa
w:revenue	aB9H:J
w:review	,5';Uw
w:revis	7J>LIn
w:revisión	9?BDW[
w:reward	7DaKHR
w:reye	[B=?WE
w:reçu	*9PX9j
w:reçue	6E4_Bd
w:rhône	HIFKGg
w:riceve	>J@H^P
w:riceverà	RHURY>
w:ricevuta	NZA:?]
w:ricevuto	@D8D@p
w:richiamo	bC=ET@
w:riconsegna	BK7G_P
w:ridgefield	JKkMJ4
w:ridotto	aI=K@R
w:riego	DIGMBd
w:rien	#ahM4E
w:riesgo	^HBK?M
w:right	]QT2SA
w:rijbewij	MNgKH4
w:rilasciata	CAVG4[
w:rilasciato	DGNJ=c
w:rilevata	BI@L=o
w:ring	]@+KE[
w:rinnova	;X]>5O
w:rinnovata	QKC_>U
w:rinnovo	9N.eOP
w:riparte	?YIZ?N
w:riscontro	=IaFWD
w:rise	Y<8CAa
w:risposta	9M7Wc:
w:risulta	KRFC;c
w:ritirato	<E9J_[
w:ritiro	=IHHYR
w:river	;LUKYN
w:road	E=U@GW
w:roam	=E<LIl
w:rogamo	tE3HH.
w:rois	<DEK:o
w:roll	1a:UQ]
w:roma	;AWD;c
w:roman	8GAK9o
w:rond	RZA6HO
w:roof	@BKBEb
w:room	>=M:n?
w:rosario	9D@MGm
w:rosenmontag	>F5H]N
w:rota	5ILGMa
w:round	T?1CR]
w:route	CH1If[
w:rover	@MRM=a
w:row	Q8NC2a
w:royalty	YG@K@S
w:rs	hK"O6N
w:rt	3HGLFn
w:rue	^K<IBM
w:rufen	<JRRVC
w:rugby	BL@JaF
w:ruht	QK=HHc
w:rule	@GOHbH
w:run	H2NAaN
w:rundfunkbeitrag	Z@HNKO
w:règle	>M=FGh
w:règlement	oR]54+
w:réception	:C7a@a
w:régler	s@:6F9
w:réglez	a:B=GI
w:réglée	-O>GDj
w:réouverture	IHEM9l
w:réparation	kAGJBA
w:réponse	4H/Pp:
w:réservée	FGaDFO
w:résiliation	?MNf3C
w:résilier	:KKZ8P
w:résiliez	;GUg;6
w:résilié	b7L/<a
w:révision	5?8EhL
w:rôle	HMHNIa
w:rückgabe	5?3FjJ
w:rückzahlung	/F?JGs
w:s	MIa?PE
w:s'achève	GFsDB.
w:s'arrête	AGe^:5
w:sa	A?N>WV
w:sabato	36Q2fB
w:sabrina	@D7EXW
w:safe	O?LJ8X
w:safety	>JhJD=
w:sagen	OK8aU=
w:said	ZA2B5c
w:sail	?BYGXL
w:sailing	FMKMKb
w:saint	;G=K;n
w:saison	9CAW4e
w:salari	BLEOMa
w:salary	;O(I>s
w:saldare	oB@BA3
w:saldo	P@KF:_
w:sale	:I(A2~
w:salida	9G;EUc
w:salle	5>/>cS
w:salt	9I>JaR
w:salvo	@RGe>P
w:salón	TG?GXM
w:samedi	9A<>eH
w:sampl	FL=LCj
w:sample	BJ<KX_
w:samstag	7E05W^
w:sans	><aC]I
w:santa	FMANIe
w:santé	MM3J]f
w:saranno	<HC?Ch
w:sarà	SGT3IT
w:sat	E<?:gH
w:saturday	YF3?_H
w:sauf	H?Vc<>
w:sauna	JK@J<f
w:save	-C/E8z
w:saver	5HhHA=
w:saving	A^FD8Y
w:saw	4HTJ@[
w:say	G^X[X4
w:saying	5KENHm
w:says	]5O:[F
w:scad	aR=NL:
w:scade	VLV9Z+
w:scadenza	aQVI.4
w:scaduta	9<BJFq
w:scadute	;EENMh
w:scaduto	<H8GUc
w:scaffold	1E:G5u
w:scala	8@2FVX
w:scale	FI9I<m
w:scan	0A-?aY
w:schautag	AJBMGf
w:schedul	_g1?19
w:schedule	S2/?aO
w:scheme	1@P^3a
w:schicken	AFbA[9
w:schilder	DI:Z4e
w:schließt	BDk;<8
w:schon	J<4:6p
w:school	<<YCeF
w:schreiben	^BEc5F
w:schriftelijk	GG]XB5
w:schriftlich	>GA]a&
w:schrijven	Bx&M.5
w:schutz	CFjKE5
w:scorso	;_0X^8
w:scout	JFII1f
w:scrap	VK<MGW
w:screen	4AXDXR
w:scritta	IJ]W;6
w:scritto	;D4HBk
w:scrutineer	7M7Jn6
w:scuola	@IWS=T
w:sdd	?aEI<I
w:se	CbYI@J
w:seal	6EZIES
w:search	=J8J<n
w:season	D2T[?W
w:seat	n64+b@
w:sec	@IGJ@j
w:sech	8E[7;]
w:second	x5(A"F
w:seconda	VJ2?RS
w:secretary	NDG[Y>
w:secretaría	;K:H>j
w:section	<CSDRT
w:secur	SIVH@N
w:security	?DeEME
w:sede	=G6F]V
w:see	c<OC5O
w:seed	EBR>?d
w:seen	QG-?Gh
w:segreteria	=CNMRU
w:seguir	.EfZ6E
w:seguito	EJDW=^
w:segunda	dCACa3
w:seguro	P/@J4c
w:según	:?GE?f
w:sei	?=NV.c
w:sein	k79YL=
w:seine	HI_UG=
w:seis	3;_U8R
w:seit	?A/A<|
w:seizoen	O;SaM?
w:selbst	TY<0]R
w:self	[J;GA^
w:sell	@BWT/]
w:seller	BH?G<e
w:semain	]FHA8O
w:semana	5M:HSf
w:semester	OD5XXU
w:semesterferien	INJNDa
w:semestrale	YC<GWJ
w:semestre	@a]SPA
w:sempre	TbaH>2
w:sender	CJ?IV[
w:senior	ZFZH7J
w:sent	9@'@Kz
w:separate	@LXMEY
w:separately	BMEM@f
w:september	@IaFRI
w:septembre	?[_KH@
w:sera	<iRB#Z
w:seront	S<RJPM
w:serv	(CSaMS
w:servic	*@Y?D]
w:service	C5^CDX
w:servicio	E6X50_
w:servizio	CG4L9j
w:será	.WS8IZ
w:ses	WE8GWL
w:session	O?NAUM
w:set	Z^=6.W
w:settembre	8X^BBV
w:settimane	9@UERT
w:settl	J>4?&s
w:settle	~=&:"7
w:settlement	o?1C4;
w:setzen	s><CC0
w:seul	ATcAT8
w:seven	ZBEJ8Y
w:sewer	QGYJ=P
w:señora	XK;QJT
w:sg	KO@OIe
w:sgd	aI=M<H
w:shar	O80DbT
w:share	XOMB1R
w:sharma	HNKM?d
w:sharp	GL=K8n
w:she	TC[M?K
w:she'll	aLU?EF
w:shed	,B[GAa
w:sheet	BH6@aV
w:shelf	4CGHgF
w:shift	LHQI8Y
w:ship	U:2I@Y
w:shipp	TJAM@Y
w:shoe	6G?JdU
w:shop	W8a81L
w:shopp	OKUG>Q
w:short	'GAEYa
w:shot	<G3JWY
w:should	N?C/R]
w:shout	-FFY^O
w:show	LG4?Rf
w:shown	A;+;Xo
w:showroom	HM:OKi
w:shut	R=QB>U
w:sia	f>@^>5
w:siamo	7=@?2v
w:sich	8OWKRN
w:sick	8L^MNX
w:side	HF0C0o
w:siempre	MaS>R;
w:siete	AL@FN^
w:sig	:ICKGn
w:sign	C>UHaL
w:signature	6:C<Qd
w:signé	8@]<FW
w:sigue	;ANYQN
w:siguiente	+TSB5X
w:silver	1GXF3W
w:sim	A=F@7m
w:simple	>KaXEJ
w:simply	1fMZAG
w:since	2@QELi
w:sind	M:ILNY
w:sing	<LBK<l
w:singapore	0C0I^Q
w:sink	2DVKEX
w:sino	9=kB2;
w:sinon	LV7WOQ
w:sister	EI<HCi
w:sit	lF/B-R
w:site	[U^C3?
w:sits	VJ<JHV
w:situation	dM=EFG
w:sitzung	IDVE9a
w:six	<>JBiM
w:sixty	7EENIh
w:size	UMBN?]
w:skip	LDGb4R
w:skonto	iF>HA?
w:sleutel	;>:>bG
w:slip	SAbVX*
w:slot	8EQ6W]
w:sluiten	;>aFY<
w:small	QH/K>e
w:smart	=LFM^R
w:sms	P[7XSB
w:smt	KO;NMg
w:sneek	BH<L?m
w:snow	OJ7I8e
w:snowdrop	9LAM@l
w:so	YIO@NN
w:social	M?1FXX
w:sociale	U>?X_D
w:society	aJCJ?N
w:socio	GF:WN_
w:sofa	BF3IW^
w:soin	WF=K<a
w:soir	7C_QZ:
w:soit	r<T9M(
w:sola	2hXC<>
w:sold	9D5BLq
w:solde	aJa>9?
w:soldé	]FBK@J
w:solicitor	a@4E6T
w:solicitud	6EVNRN
w:sollecito	2C7F;u
w:sollte	g@TZ90
w:solo	(:Q,Mj
w:solution	DL:[D[
w:soluzione	bTJGD>
w:some	8H6BKr
w:somebody	DJM?_O
w:someone	8IX@ZX
w:someth	/FYCJ_
w:somit	>FaB?Q
w:somma	d@9<7O
w:somme	jJI7.C
w:sommer	KN<NFg
w:son	ZA[/5H
w:sonntag	=H6WVT
w:sono	[_AT3D
w:sonst	FV9]HT
w:sont	J<CLaQ
w:soon	6H?I<h
w:sooner	7J[ATU
w:sorry	^@J@)T
w:sort	aEF@)U
w:sorteo	@GBI<h
w:sortie	MG:D_K
w:souhaitez	HMBcFE
w:soup	;G>KP[
w:souscrit	HX=IG]
w:space	=LQKYR
w:spare	6FTFHa
w:speak	MLUJ@S
w:special	>J0I]b
w:spedito	?HEE>i
w:speed	GK=H>h
w:spend	(Bl@JI
w:spent	SAeE0<
w:sperren	AC@CFh
w:spese	ZFD7c?
w:splatnosti	dF>D;A
w:split	qFAKU.
w:spogliatoio	KM>LHe
w:sponsor	8G;L[f
w:sport	GDU?_F
w:sportello	9DVX1^
w:spot	QKZI>O
w:spouse	HMGLIb
w:spread	^@>?QL
w:spring	RI:?8b
w:spätesten	X:Hd5I
w:square	NC7G7a
w:sr	SL:I@[
w:st	TM?DIV
w:staan	Y[.=?R
w:staat	KN?>QZ
w:staff	H@6>Bk
w:stage	nG8H7:
w:stair	@L;LYZ
w:stall	?JMH=a
w:stamp	V=T;AN
w:stand	Z=OJCO
w:standard	?C[C4U
w:start	X;9>Jd
w:stat	<N^KYB
w:stata	8=6KCv
w:state	7BQB7g
w:statement	0C0IN~
w:station	ME==Ke
w:stationnement	NFYI;N
w:stato	A?7H7r
w:statt	7Y2BM]
w:statu	+@cB5S
w:stay	KUd9=H
w:steed	@K?LKg
w:stehen	=H:?=m
w:steht	;G:J?q
w:steigt	>E=LFj
w:stellen	DF@EaK
w:stellplatz	8Kk?J:
w:step	VE8EZM
w:sternsinger	CMKNId
w:sticker	6Lm@4B
w:stijgt	AA0G>r
w:stilzwijgend	F=i;AH
w:stitch	,=8E^P
w:stock	1G.B<{
w:stocktak	WN<N<^
w:stood	:H;L]^
w:stop	LH[fG7
w:stopp	.3P8]e
w:stoppen	>A:fOJ
w:stopt	H5b].>
w:stor	;HMJ;f
w:storage	I<k@P9
w:store	D6[?aI
w:storniert	6D9;Aq
w:storten	pF?@>4
w:straße	a<?F>W
w:street	%E:DJu
w:strike	7F7JEr
w:string	5HZGUK
w:strom	6G7B=s
w:student	=:N@Ge
w:studiedag	:G=H6o
w:study	INhMD9
w:stuurden	GEAK@g
w:sua	C4KIJa
w:sube	B@EDFh
w:subject	IJMG>^
w:submit	=KABbK
w:submitt	EG4CaT
w:subs	iEUC7;
w:subscription	D^eG-C
w:successivo	:bAY[9
w:such	GI,F>p
w:suffit	<KQ]6K
w:suit	iDE<KB
w:suite	IQ9X0g
w:suivant	8a6G;]
w:sul	DC0=2t
w:sulla	8i68CO
w:sum	uJ"@&B
w:summary	6D5KJu
w:summe	V4FDDS
w:summer	IA8BbU
w:summon	XL6IcB
w:sun	3@-DZZ
w:sunday	TJ)ObK
w:suo	7CgFXA
w:supper	5F8INn
w:suppli	AJhJ<B
w:supplier	KK;G8a
w:supply	AA9A4x
w:support	CAbA5J
w:sur	Fa?8RR
w:surcharge	bG8I:H
w:sure	qO=H0:
w:surgery	XHCC)a
w:surplu	TJ=K@W
w:survey	>H3G_]
w:sus	1>2WcS
w:suscripción	RL[XB8
w:suspend	aICK>L
w:suspendu	QFSB>R
w:suspensión	bHBFAG
w:svp	VK2S[=
w:swap	G?RSbB
w:sweep	7Ec?;N
w:swept	3H:LDu
w:swim	DLUI?T
w:swimm	@KDI7e
w:switch	"3PhJQ
w:system	SF8FWP
w:sábado	7>4D]W
w:séanc	NMFOMa
w:t	@;RU8Z
w:ta	MWX>a:
w:tab	aI>L<M
w:table	KG5AaU
w:tablet	5E]DaA
w:tacitamente	JJfN<7
w:tag	B]JZY9
w:tage	4BaB2S
w:tagen	MHIE@a
w:tagliando	PD9>b7
w:taking	p58BY;
w:talk	ND^D6S
w:taller	X@ADRP
w:tan	<KDX5j
w:tank	XCaDd/
w:tante	JIFK>h
w:tanto	A[PI<R
w:tap	]G<IOS
w:taquilla	;HaR@6
w:tard	Z<JYNB
w:tardar	e:.XQ;
w:tarde	f0I]+A
w:tardi	L?7a6V
w:tarif	JKJ96a
w:tarifa	@ALB@b
w:tariff	A?gF>C
w:tariffa	DKb8RJ
w:tarihi	fC4F=A
w:tarjeta	<bRBFF
w:tarn	6H>MaM
w:tas	INIOFb
w:tasa	ZR=LKP
w:taufe	BJDM8m
w:tax	aHO93P
w:taxe	?_>H@W
w:taxi	OG[H8N
w:tb	;H[IIY
w:te	SR,UH[
w:tea	N@0BRY
w:teacher	3HBD]U
w:team	X9L>[G
w:technician	7I:I[V
w:tecnico	BB<CbF
w:tegen	fLO9I=
w:teilbetrag	RKBF?Q
w:teilen	T>LP^A
w:tel	GNBMKb
w:telefonata	>XWQ@B
w:telefoontje	AI]^8:
w:telephone	JB7C;a
w:television	]LcMM7
w:telken	CaX[C5
w:tell	"KDah;
w:telt	FB@C8k
w:teléfono	-@[]1E
w:tempo	dCC=<M
w:temporada	3aUA2P
w:temporair	<KA?g@
w:temporary	0JaE8N
w:ten	S>PRKL
w:tenancy	AB[C;Q
w:tenant	D>JM^Q
w:tenant's	;GZG>T
w:tendrá	WIJ>DV
w:tenga	?JH=dE
w:tengo	VAdA3?
w:tenth	fA;E3H
w:tenzij	MEWc:>
w:ter	?HXHYH
w:term	P@kJAA
w:terme	<>vC80
w:termijn	W^Q85F
w:termin	j598LC
w:termina	CGiII>
w:terminado	AGEJDd
w:terminal	XF?Ee8
w:terminan	>VbHB<
w:terminat	>Ao=5>
w:terminate	DCbW:C
w:termination	ZKU@BF
w:termine	];eK>9
w:terrace	?H:KXU
w:terrier	CMJNJa
w:terug	8YMOe@
w:teruggaaf	1HMMNn
w:terza	h@ENG=
w:tessera	U@dA@=
w:test	(>D>Tg
w:tetanu	AKYJ>a
w:text	%YT=^L
w:than	aANOX;
w:thandi	aHHKCE
w:thank	KB:H9k
w:that	TIbSK:
w:that's	iRVO?1
w:theatre	:E[?>T
w:their	L?+SU[
w:theke	lK?EF3
w:then	Z@jCG:
w:there	MFG<Na
w:there'll	7M[J?Y
w:there's	=L:TJi
w:therefore	]:PGCL
w:therm	AKEM>j
w:these	R6aH@A
w:they	:Xa?YB
w:they'll	0BaEd5
w:they're	^ATFY>
w:thing	4aPB_B
w:think	0CKLt<
w:third	sB+EP3
w:this	WRS=AS
w:those	p=DIL:
w:thousand	0KNMFf
w:three	a0E<A[
w:through	:<cG3Y
w:throw	6H=L:u
w:thru	;6b>3O
w:thu	6C9ClD
w:thui	=K;KaI
w:thur	F>N@UU
w:thursday	X:=S_B
w:ti	E_Q/a>
w:tick	UH5Df@
w:ticket	78U4^T
w:tiempo	hI2d,7
w:tien	5UaRR<
w:tiendra	GF>KAd
w:tiene	P5DZQQ
w:tienen	HK;INd
w:tient	=L<BBk
w:tier	@cU?7K
w:tijd	7B^=UJ
w:tijden	OOFNDc
w:til	6I]COV
w:tile	7La?XN
w:tiling	N@8MEY
w:till	F=XDOQ
w:time	bHJHEL
w:timetable	6F2B;u
w:tin	fH9IV:
w:tip	MDOG@Y
w:tisch	CK9YBa
w:title	KI2HYQ
w:titre	BEME<a
w:today	??NA1i
w:todo	GYAS.Z
w:toestel	GMDNJc
w:together	M__I6=
w:token	^KVMF@
w:told	FD0PAo
w:toll	5YLBTY
w:tomorrow	RDAN?^
w:too	C_<B_K
w:took	L?RG7Y
w:tooth	?KQNH[
w:top	U^G=%R
w:tope	f@8P:G
w:torneo	WH<Gb@
w:tot	7;UNN[
w:total	ON?@=a
w:touch	/KKZ4b
w:toujour	6FOIEl
w:tour	CD;E-q
w:tournoi	SC6D8g
w:tous	DJDLDi
w:tout	C:^8RO
w:toute	K<L3,e
w:toward	Q=Q?[E
w:town	IB4G:o
w:tractor	]?5I_D
w:trade	@GZB:R
w:trae	@E7FcM
w:traer	aG?@^6
w:train	4AJN@f
w:tram	:JOI:c
w:tran	YIUI@H
w:tranche	e@4A8G
w:transaction	AC8H7o
w:transfer	G=WD?a
w:transferencia	U24::Y
w:transferr	9?ANKj
w:transport	RS?H<U
w:travaux	UH>K@V
w:travel	9Be=WJ
w:tre	QAZ7c?
w:treasurer	iAFB,E
w:treat	@EA>Sc
w:treatment	9@LA]V
w:tree	3?9FTf
w:tregear	?FKMGd
w:tres	].J@OT
w:trial	LVOW8N
w:tried	;DJNJl
w:trimestre	K9V>QS
w:trip	H@a>:P
w:troi	BUSR4Z
w:trotz	KMFMMd
w:truck	BHMC;c
w:trust	G@^E0R
w:truste	WL@LXE
w:try	d75F6O
w:ttc	>_=DIR
w:tu	?gg-C8
w:tua	9YGC@W
w:tue	8E7GaO
w:tues	eD5EVD
w:tuesday	GEBOaN
w:tuition	nFAJ<=
w:tun	8bRSP;
w:tuo	6SY?QJ
w:turkey	UGCK:c
w:turn	T4Ie&S
w:turnhalle	DM=HCi
w:turno	78KD6k
w:tus	<6aHBN
w:tussen	4:+>[_
w:tutti	@@cC>G
w:tutto	f;P<PB
w:tv	AG;F8o
w:twee	kQK<4?
w:tweede	_Z1>%T
w:twelve	4CT^8W
w:twenty	MLVH7Z
w:two	=IZF[L
w:tx	WL@NGU
w:type	7@:JCq
w:tyre	>JIJAb
w:técnico	;C;Di>
w:téléphone	OV]G>F
w:término	:@nVL2
w:ue	=HaJ?F
w:ufficio	6FV^WA
w:uhr	64<GoH
w:uit	E0aNNN
w:uiterlijk	c=@YW1
w:uiterste	a/9_4@
w:ultimo	[IJ6,Q
w:um	NA?aSJ
w:un	6GXUCY
w:una	SH-QCd
w:und	YC^L:M
w:under	UGYR<I
w:une	AaW(OP
w:unica	b>:G>P
w:unico	/<ILLs
w:unit	D;f??P
w:university	MCeK<B
w:unles	aNliK"
w:uno	<IX8LX
w:unpaid	aH.B8T
w:uns	FFI]a=
w:unser	<:S7K_
w:unsere	1P3FMl
w:unserem	n=S8A1
w:unserer	KJV8LW
w:unten	a^ZA?5
w:unter	?GLcG;
w:unterricht	Z@5@XK
w:unterrichtsvertrag	=Ca;>S
w:unterschrieben	F]<FZG
w:untersuchung	:ECI>n
w:until	A=aFCZ
w:unus	8K]KSP
w:updat	3>a?;[
w:update	E89BOb
w:upi	/=ZF:c
w:upkeep	QH6F?Y
w:upload	0J2BwB
w:upon	[GbD==
w:upper	<F<K@p
w:upstair	;K<K7p
w:upto	bBaE67
w:ur	DAj=ED
w:uren	BDeG?C
w:us	P?RZTD
w:usage	@M9LDj
w:usd	PUNC:R
w:use	FCh,JC
w:used	.=l="a
w:user	BL=L:l
w:using	K<R=]M
w:uso	7Gf=?I
w:usted	^*EFGY
w:utc	BJEY;]
w:utrecht	FI;KCi
w:uur	'6>Tu=
w:uw	9MY=ZR
w:v	N:BAEd
w:va	W0QNUF
w:vacacion	4aUF.X
w:vacanc	EM@Z?_
w:vacat	5KmI9@
w:vacate	CMXbG7
w:vaccin	9FWK_M
w:vaccination	2BLAeK
w:vaccine	3<*>5z
w:vacuna	CH6OZV
w:valable	4?[<KO
w:vale	'8]KLR
w:valentine's	<HBG@g
w:valeur	6^GJGM
w:valid	5AYGBX
w:valida	XXUC:A
w:validity	>?a?ID
w:validità	?FhFA?
w:validité	?GdEAA
w:valido	TBaB?D
w:valley	9I6LCl
w:valt	O=j@5?
w:valuation	8G>IaR
w:value	.;8@^m
w:valuta	6C?AGt
w:van	PQR@JO
w:vanaf	1LH=X[
w:vanzelf	8Y_8AH
w:variable	;MkML8
w:vast	O:GYAV
w:vat	:Zk;83
w:ve	8IRa;H
w:vece	[8>IBR
w:vehicle	M>aDIH
w:vence	fNa4()
w:vencida	>BAL]Y
w:vencimento	SX6CGL
w:vencimiento	^RW9R-
w:vendredi	E>RXQK
w:vente	HL?L@f
w:verandert	HI9>=l
w:verano	?HPI4]
w:verbale	HNEM9m
w:verder	:iOF8?
w:vereinsheim	ZG@Y3L
w:vereinskonto	^IZ?A6
w:verfällt	+?x<41
w:verifi	IO?MFd
w:verification	FNBN;m
w:verlengd	;8MR6_
w:verlengen	8DTaZ0
w:verliert	IJaLI=
w:verloopt	45]A3O
w:verlängern	<JEdS2
w:verlängert	8PLP4a
w:verlängerung	;FXUKG
w:vermeld	bJFHH=
w:verrà	WdG>Z.
w:vers	4=;ERf
w:versamento	B?@HJc
w:versammlung	EMFLFd
w:versare	b@AA>F
w:versato	U=<<8]
w:versement	NKS=1W
w:verser	yS6<6)
w:versicherungsbeginn	KJDJBb
w:versicherungsteuer	@KLOPb
w:version	7@=D:o
w:verslag	GK<M<m
w:versé	IV6B;Z
w:vertrag	I=MNDZ
w:vertragsbeginn	DD2<Gq
w:vertragsende	=:_^98
w:vervaldag	ea2;27
w:vervaldatum	UYQ=9;
w:vervallen	-8RDYQ
w:vervalt	N5qF67
w:verwacht	KNEMBe
w:verwachten	c@FLh0
w:verwendungszweck	mC?HJ6
w:very	bB0C_;
w:verzeker	R:GV8X
w:verzichten	YI/g7M
w:verzonden	7C6@<v
w:vet	@KU?XR
w:veuillez	bHJGEC
w:vez	6^H@8Y
w:vi	V=@RUP
w:viene	4OO1n@
w:vieren	?B7BbK
w:viern	aC2]S8
w:view	@F=IIh
w:vigencia	T@k@8<
w:vigente	8HY>[H
w:vigor	8?WE7Y
w:vigore	CE5F8o
w:vigueur	UCIE:]
w:villa	@MENHe
w:village	8J[J[B
w:vindt	=^<H<S
w:violation	EJCMHc
w:virement	I,5:9h
w:visa	C[B>.d
w:visit	7?QAWa
w:visita	8>RAVU
w:visite	5?[;PP
w:vivienda	XCTE>M
w:voce	?KX_4J
w:voi	8G8^QO
w:void	5=a8HY
w:voisin	9G:A6m
w:voldaan	87<@>q
w:voldoen	d>=C;E
w:volgende	LT9=SQ
w:vollständig	UJ=E>]
w:volstaat	;IXa98
w:voluntario	d=6DCL
w:vom	=IBEBv
w:von	JUK@Ca
w:voor	7QA@Vb
w:voorwaarden	EH=J>h
w:vor	OKRJ&a
w:vorau	QDX?BO
w:voraussichtlich	8B[H<X
w:vorauszahlungen	y<EFD)
w:vorbei	6EfBQD
w:vorher	QBo@S)
w:vorliegen	AF.cON
w:vos	N]R?LH
w:vostra	CIbB4L
w:vostro	<GcKCR
w:vote	=H6:nO
w:voted	NH=LBb
w:voting	aJ@I<Z
w:voucher	0GAFJo
w:vouloir	lK?D@9
w:vous	YP9TXF
w:voyage	<GbGW>
w:vr	BC@UNY
w:vrij	FL7FWd
w:vrijdag	_4X9b-
w:vto	Y9_LJA
w:vuelve	@^>JAQ
w:vuol	YDJ<ZH
w:vuole	MENoG,
w:válida	=E_@@J
w:válido	<HVQ<U
w:véhicule	@MKEaH
w:vóór	U/BSe<
w:vôtre	>G_ETB
w:w	C>UB[N
w:wage	^2.DJO
w:wait	YBL8BR
w:walk	,CWD^Z
w:wall	>FUJTX
w:wallet	[=FB?Y
w:want	f?8PPG
w:war	@N'?Jo
w:ward	9E9K:s
w:warden	CLaLCD
w:warehouse	?KENEg
w:waren	<ECG@h
w:warm	FKADg?
w:warn	DKWH@a
w:warranty	9>a?MI
w:wartung	8;aDPU
w:was	&B7F:~
w:wash	;HMJ?f
w:washington	3KiLJ;
w:wasn't	8MFNEo
w:wasser	X95G<d
w:waste	M=UH;Y
w:wat	GDN^9K
w:watch	/XS=4^
w:water	OMO?2]
w:wattle	DL:LAi
w:way	9_3FKf
w:wdl	DKKMKa
w:we	LT@LD^
w:we'd	gB=QFF
w:we'll	Qk6JOE
w:we're	d8<?QP
w:we've	B3RDS]
w:weather	3GXI7]
w:web	AH1PZ[
w:website	??fAX=
w:wed	S=6>bF
w:wedd	<<>FMi
w:wednesday	K@'GaY
w:weds	ZCCLa@
w:wee	HMKMHa
w:weekend	0G0=.z
w:weekly	4CaE<V
w:weer	H9XVTF
w:weg	N?dJ1F
w:wegen	8CLC3m
w:weight	:IBH?k
w:weil	;Xa^;6
w:weiter	9]aM3H
w:weitere	]W2Z:S
w:weken	:=<BDt
w:wel	G<aQ)Y
w:welcome	3A"@eb
w:well	CVJE?^
w:wenn	^=Wa29
w:went	.91D5~
w:werd	C;SD6_
w:were	7K2O/~
w:werken	?G8E5p
w:werkstatt	<J@FSd
w:wet	<GBK9h
w:weten	0?]ST?
w:wettelijke	?EfLFA
w:what	FkM8TC
w:what's	^?SFKA
w:whatever	6F_Ge4
w:whatsapp	X@Bca0
w:when	uQU<08
w:whenever	XM9I8d
w:where	3Hd>RL
w:whereof	;MCMCi
w:whether	NJ-.qJ
w:whichever	6FXC3]
w:while	BGEF3l
w:white	:K@?]^
w:whitlock	?GDNLi
w:whole	^C?P2V
w:whom	aMJZ>A
w:whose	sK;I>/
w:why	<L?ESc
w:wi	ELBLHa
w:wie	^QO[C<
w:wieder	H[>LKT
w:wife	WM?L;S
w:wij	USO@IL
w:wil	P>a[06
w:will	FWZD?P
w:willkommen	FKHLbB
w:wim	GK:^7a
w:wind	2IaD;R
w:window	aCEA+S
w:windscreen	OEeJ9B
w:wine	INHN=c
w:winter	R?@?OV
w:wiped	0AfH3J
w:wir	Ng?COK
w:wird	CdH?2X
w:wire	aJLNX>
w:wish	@IMaX=
w:with	VLR<UL
w:withdraw	>7PEp5
w:withdrawal	aX2@Y?
w:withdrawn	F>]E4R
w:withhold	ELVK:^
w:within	DA+?]a
w:without	QLG8iC
w:witnes	4L=Laa
w:wk	KMIMCb
w:wo	9E6=UY
w:woche	^H9G>R
w:wochen	YAjP5,
w:woensdag	>HNZPJ
w:wohnung	>IQJ9d
w:wollen	7KZ]B=
w:won	?KGNGg
w:won't	B.Z_1W
w:woning	BA3K<p
w:wood	@NBF^N
w:word	>J>aXJ
w:worden	4a4?aP
w:work	(?[:Bi
w:workshop	VJ>J=a
w:world	@LKKRT
w:worth	I;ZD6X
w:would	o>FCEA
w:writ	0IBb]I
w:write	*CQaPQ
w:written	C=P^VJ
w:wrong	0J9FnP
w:wrote	4GKJ:p
w:wurde	>8F?3r
w:wurden	>FBKDk
w:www	6NBMHn
w:wyke	IIDL;i
w:während	<I@H=h
w:wäre	S;1CAf
w:würden	DGJJIc
w:x	8DN9El
w:xx	QWCG?U
w:y	FVaMCH
w:ya	%ZJS4a
w:yard	9I?KIj
w:year	FJ]S@L
w:yellow	2LTBj6
w:yes	FCY8@Y
w:yet	fCNX5A
w:yo	Q?XI5O
w:york	aBEK8Y
w:you'd	W@VYK>
w:you'll	3=m:M[
w:you're	TaOTU=
w:your	LInEJD
w:yourself	]C8Ba5
w:yr	[Hk9M+
w:z	PGII<Y
w:za	A?5=aV
w:zaal	AF7Cs3
w:zahlbar	aT.:6I
w:zahlen	WP:G:U
w:zahlung	a;6<8X
w:zahlungseingang	dCAIDB
w:zahlungsziel	g-=B;@
w:zaragoza	EI?MGg
w:zaterdag	U=57fA
w:zazzl	CJ@KFd
w:ze	6[aRIA
w:zeg	@H9h7G
w:zeggen	ZC>_4D
w:zeit	[CE<6a
w:zeitraum	Z?1HBa
w:zelf	S7F7aG
w:zero	b?N>7I
w:zes	C?2C4s
w:zet	RI7[CS
w:zettel	:GRa1L
w:ziehen	Nn6C<3
w:zij	:Ef[<5
w:zijn	a1-WXF
w:zimmer	?MFMTa
w:zinsen	9LDABk
w:zit	9=cUJ?
w:zo	S;N5RS
w:zoal	3ekA:-
w:zona	?LDLGj
w:zondag	P>Caf.
w:zonder	5DfENC
w:zone	AFaD2W
w:zoo	NHSAZ@
w:zu	tI:O:B
w:zum	K9HNPa
w:zur	82V;]M
w:zurück	.D5NlV
w:zusammen	7LJLM^
w:zusätzliche	BHKMNb
w:zwar	R?IZZ>
w:zwei	d3HE'V
w:zweite	Ma8XZ>
w:zwischen	9D3<aW
w:zähler	:H@LCn
w:zählerstand	CK<@dK
w:zł	h41:+@
w:{x}	BF?GVs
w:¤	eaAG:R
w:ª	aK.>QG
w:º	RZN<SC
w:à	XCNRZ@
w:änderung	<IHLIb
w:ça	rMW=7,
w:è	LCR,P]
w:échue	O<FIG^
w:échéance	TZZ;5?
w:écrit	EIVaB9
w:écrivez	?JX[O6
w:édité	?A8HAm
w:élève	7H[H?a
w:émis	AKDNFh
w:émise	<IBLHj
w:énergie	>AAJFo
w:établi	DJAMId
w:établie	=D?ECj
w:était	3E:DCr
w:été	210N7~
w:één	c@hI?/
w:êtes	8Zg;a-
w:être	==<[^N
w:última	0AJN5g
w:último	RN;Q)]
w:über	,Kb=DW
w:übergabe	<H=L9k
w:überschnitten	JNEGEa
w:überweisen	lD:40N
w:überweist	cKIEEE
w:überweisung	D;5:3l
w:überwiesen	48<IIt
w:übrigen	.9A7a[
w:क	+HEIBt
w:त	dGAIBB
w:थ	dGAIE@
w:द	[D=F?K
w:⏎	h5R3<J`,
};
