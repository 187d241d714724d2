// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.0494,
  lines: `a:!	M(/u
a:#	0BNb
a:%	>-<y
a:.	M?Jc
a::	8R#x
a:?	,VPN
a:a	P]?K
a:aan	:KR[
a:ab	Xe?8
a:ablauf	n;B@
a:abzug	MdF<
a:after	4C5t
a:agreement	VH@[
a:ahead	a=<H
a:almeno	:MLa
a:als	:8Oj
a:am	ELl>
a:an	?KJ]
a:anche	aK?F
a:ander	QB<Y
a:année	DMc@
a:ante	c)%N
a:antelación	PE>W
a:anticipo	MH@Y
a:aprè	+X'a
a:are	KC;h
a:arrive	DKg9
a:art	:NXV
a:as	BI>e
a:assureur	KLDa
a:at	@YUJ
a:auf	ha:8
a:avant	c22M
a:avec	R@FY
a:avis	<7Dm
a:aviso	=<Am
a:año	A?aK
a:back	DGCc
a:bank	IEMa
a:be	^Na=
a:before	V@.W
a:begleichen	LiL7
a:bezorgd	MgN:
a:bij	OE:^
a:bill	K;Lh
a:binnen	Q0>i
a:bis	3Xk7
a:brief	d^=9
a:but	GC>g
a:calendario	eaA5
a:cancel	VK=U
a:carta	^H=C
a:carte	Fd;C
a:caso	O<BZ
a:ce	>q:8
a:cette	aMHD
a:charge	FCHh
a:che	aNKE
a:chi	6KTZ
a:ci	Va5I
a:cirugía	GD9h
a:claim	KEEa
a:cliente	6JLf
a:como	XA?Z
a:compter	=OMW
a:con	4P9m
a:condition	FMAd
a:condizioni	@J<f
a:contract	]D_=
a:contrario	8Z=V
a:contrato	=CYY
a:contratto	aaI=
a:così	FL@b
a:cover	AHBh
a:cumple	JKk5
a:curso	cHJ?
a:d'avance	dDT<
a:da	4bWP
a:daarna	=Uh9
a:dal	:TJT
a:dalla	,X8a
a:dan	87Zc
a:danach	YZa8
a:das	ed83
a:dat	K9QU
a:data	WaV;
a:date	OaJB
a:de	Na;R
a:del	Na;H
a:della	ac6=
a:delle	7HEk
a:demeure	D:Kg
a:den	lMA<
a:der	[Z0G
a:des	_T;G
a:desde	7_BL
a:despué	I:SW
a:deze	D}E%
a:di	a=@Q
a:die	W">r
a:dies	?fH>
a:disdetta	8H]Q
a:do	eF9?
a:don't	IDDd
a:donc	Y89a
a:door	JDdB
a:dopo	W;=Z
a:droit	B=Ra
a:due	H66n
a:durch	HJFa
a:dénonciation	4JR^
a:día	?W?P
a:each	>TOS
a:een	?0aS
a:ein	C67m
a:einddatum	SGd>
a:einde	XC@M
a:eine	>BBh
a:einer	=FFg
a:el	Ee]7
a:email	@K>g
a:end	C>T[
a:ende	bFLB
a:ending	CHi:
a:entro	:=1v
a:er	SG_?
a:erbij	6DZO
a:erhalt	GiK7
a:es	@4Nf
a:est	YYT<
a:está	;FZQ
a:euro	4ag8
a:expir	XLa@
a:expiration	aON@
a:fall	:EWW
a:fecha	X;@V
a:fee	DHKc
a:fin	j?K=
a:fine	fLK;
a:frist	W;GQ
a:from	FM>a
a:fällig	AaDE
a:für	a?SK
a:garantie	C@7o
a:geen	B;>k
a:gekündigt	gI:F
a:geschlossen	BIk5
a:go	>JLc
a:grati	CA:j
a:has	G@OZ
a:hasta	>4aR
a:have	G:Ao
a:heeft	FBIc
a:het	_F=K
a:hábil	0Y5Y
a:i	UaP>
a:if	F8Ib
a:ihnen	CCCh
a:ik	4GWW
a:il	<RWN
a:im	X/3Y
a:in	]/IR
a:intende	[NX<
a:is	dON;
a:issue	Jad4
a:it	W8DR
a:it's	YG]@
a:its	K>H_
a:je	IF0a
a:jour	>a?S
a:jusqu'au	G@_G
a:kann	<^DJ
a:km	HEBe
a:kündigen	Z@DL
a:l'avance	e<@B
a:l'envoi	>a@D
a:l'échéance	cU>>
a:la	MT0[
a:lang	E-ZO
a:las	6C8v
a:late	HFIc
a:later	7BAp
a:lavorativi	J/Ap
a:le	IFgC
a:lease	YL]=
a:least	>NAf
a:les	aa<:
a:letter	;]CI
a:lettre	dJP:
a:ley	ECIb
a:lo	SR+b
a:loi	A3Do
a:los	B35w
a:mail	__P8
a:may	FC@g
a:me	M=1a
a:melden	C.Jq
a:meno	LDGa
a:mes	9JHj
a:met	S7[K
a:mit	C@XX
a:mogen	BACj
a:moin	VI9X
a:mois	QAc>
a:moment	AH4n
a:month	AGDf
a:more	aLCE
a:move	IDJc
a:más	0W-f
a:même	?HSY
a:na	8T0]
a:naar	T:/[
a:nach	5a7L
a:nadat	HcIA
a:natural	Qf2@
a:ne	NA0i
a:netto	A]<J
a:new	CJDb
a:niet	??SX
a:nieuwe	TJ=T
a:no	J/:g
a:nos	=[@V
a:not	aEOF
a:notice	JK+d
a:notification	M;Je
a:nous	LM%f
a:o	XU(Z
a:oder	X1Kk
a:of	VP;U
a:off	ID@f
a:ohne	Ba];
a:ombudsman	IGJb
a:on	N+K]
a:ons	Q85k
a:onze	ZN;L
a:op	]>k1
a:open	CD>f
a:opzegtermijn	A@>g
a:or	iW@:
a:otro	Y?b<
a:ou	Fe;E
a:oud	JJ8i
a:our	=EO[
a:out	R>SM
a:ouvrabl	E=Gf
a:ouvré	53:w
a:over	a[S:
a:par	UP]@
a:para	5i5N
a:parti	?MLa
a:partir	?BM_
a:pas	J:1m
a:pec	CJ8h
a:per	N(I_
a:period	cKY6
a:periodo	XNY@
a:período	]Ma<
a:peut	J<Bk
a:please	^WF?
a:plus	.?Dq
a:por	n+[0
a:preaviso	aG=K
a:preavviso	kE99
a:première	HDHa
a:presente	DxA(
a:price	GK@a
a:prima	a<)S
a:prior	jKL8
a:prix	IH?d
a:préavi	I>:c
a:présent	G@@f
a:puis	E@VW
a:può	:>;o
a:qr	MdL<
a:que	=QJ]
a:qui	[b@<
a:rate	QCb?
a:recepción	PdE;
a:recibo	HcBB
a:reconduction	<J]P
a:rekenen	?WKO
a:renew	bR^5
a:renewal	IF@b
a:rental	?KGe
a:rinnova	GKaI
a:rinnovato	[NX<
a:réception	EZ=R
a:s	d>5J
a:sa	LDIa
a:salvo	1IGn
a:same	NH6_
a:sauf	3HWY
a:scadenza	g6KB
a:schreiben	EgK9
a:schriftelijk	aFEC
a:schriftlich	lCT3
a:se	CRo:
a:sein	fHE<
a:senza	M^a>
a:sera	UG9a
a:service	FJFa
a:shown	EHFb
a:si	P.UQ
a:sich	^;f8
a:sie	F8RZ
a:siempre	>AEh
a:siguient	?W@P
a:siguiente	XD?[
a:sin	^bO8
a:since	E=;l
a:sofern	9JYQ
a:soit	[bA9
a:son	T=7e
a:sonst	cDBE
a:spätesten	@aAH
a:stilzwijgend	ULd8
a:su	aTHC
a:sul	iHC?
a:superada	HG9h
a:sur	F?8o
a:tacitamente	XMa;
a:tard	>J:h
a:tegen	OK6^
a:tenzij	7KEh
a:term	a>^;
a:termina	>AYL
a:termine	IEeA
a:terug	I0Eq
a:tevoren	Z87O
a:than	9LIh
a:that	]3;S
a:then	BFaG
a:they	^B;G
a:this	2fOC
a:tien	EE>i
a:time	DE=m
a:to	M@VQ
a:tot	FGbA
a:tout	JKBa
a:u	;D@h
a:um	^Aa6
a:un	cYB<
a:una	->7{
a:und	LDz)
a:unles	&FNn
a:us	:H6l
a:usted	@:=r
a:uw	a9QK
a:va	a;WL
a:vanaf	ET<W
a:vencimiento	f]7:
a:verlängert	FDbA
a:verlängerung	OJ=U
a:via	cJ@B
a:von	91Ra
a:voor	Q3aH
a:vooraf	J>9b
a:voorhand	gA:A
a:vorher	N39a
a:votre	V@LS
a:vous	AW7_
a:want	jI@8
a:we'll	K=Ig
a:wenn	;L?k
a:werden	?ZEQ
a:weten	L;<]
a:which	U>MY
a:wieder	YaP=
a:wij	;;Bn
a:will	M[[?
a:wir	aQ>J
a:wird	U4Ga
a:with	NT8X
a:without	JG>g
a:worden	W2>a
a:wordt	Z]O<
a:would	BMMa
a:writ	UB7T
a:written	SD=X
a:x	F43q
a:y	4<dU
a:ya	?8Jc
a:year	gKC>
a:you	J0Jc
a:your	XN'X
a:zijn	TW=M
a:zu	:g?C
a:zugang	>eA?
a:zum	nR=8
a:{x}	D/~6
a:¤	*ALh
a:ça	FE7l
a:è	I.Kc
a:être	K<Hh
aa:# #	MI6]
aa:# %	B">~
aa:# euro	5Rj?
aa:# km	KICb
aa:# {x}	KA4m
aa:# ¤	:7[a
aa:. #	N-]P
aa:; in	@HVU
aa:a #	B?>n
aa:a la	fOCA
aa:a partir	F9VV
aa:aan vast	@HCf
aa:ahead .	S@BU
aa:al vencimiento	dCHC
aa:al {x}	GEaC
aa:am {x}	BHl8
aa:an .	5D?r
aa:ante .	X=:N
aa:ante de	L@IZ
aa:anticipación a	nLK1
aa:aprè la	AW<S
aa:aprè mise	D=Kf
aa:art .	<;[]
aa:at the	@a9O
aa:at ¤	MNBa
aa:au moin	aKBH
aa:au plus	@Q<b
aa:avant .	8;@l
aa:avant l'échéance	eJE<
aa:avant la	R??V
aa:avant le	PH?V
aa:avant son	cOFB
aa:before the	^G?G
aa:before {x}	hOH9
aa:begleichen .	LhM8
aa:bij u	L^[<
aa:bis {x}	>Cj;
aa:brief bij	MbO>
aa:dagteken .	N<Nd
aa:date .	fGDS
aa:date of	CnD3
aa:de #	Dbb4
aa:de antelación	RE@T
aa:de dagteken	N:Mf
aa:de garantía	HEGd
aa:de la	@R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnF2
aa:della scadenza	dKJ;
aa:desde el	=eP<
aa:deze brief	JkK5
aa:di preavviso	kE:8
aa:dies schreiben	EgK9
aa:du {x}	M8?g
aa:e così	GMAa
aa:e si	EMk6
aa:einer frist	FM;f
aa:el {x}	4,q>
aa:en demeure	D:Kg
aa:en el	T4>_
aa:ende der	iG@:
aa:er nicht	:K?i
aa:es nicht	GM<g
aa:fecha de	Z4I]
aa:gekündigt werden	@LMb
aa:gekündigt wird	iMK5
aa:hasta el	C<WR
aa:het einde	XC@M
aa:hábil .	@4Dr
aa:hábil siguient	N3Mm
aa:il {x}	3Lj;
aa:in a	IIIa
aa:in textform	gFK?
aa:in writ	YC<N
aa:invoice .	LhI9
aa:jusqu'au {x}	IJe<
aa:l'échéance .	V>AV
aa:la date	6UEY
aa:la fecha	Z4I]
aa:la fin	b@@G
aa:la ley	EDIa
aa:la notification	M;Je
aa:la recepción	KdM<
aa:la réception	IY=R
aa:las part	@MFe
aa:lavorativi .	EBEj
aa:le {x}	EGo3
aa:mail .	b[I8
aa:met {x}	>JaD
aa:mise en	D:Kg
aa:mit einer	CM9i
aa:moin avant	dMJ<
aa:más .	<IGi
aa:na de	EX?O
aa:na het	I=Hf
aa:nach der	;PHX
aa:nach zugang	@hB;
aa:nadat deze	LhM8
aa:netto .	KmL2
aa:nicht mit	GM<e
aa:nicht spätesten	GMFa
aa:nicht {x}	>N?j
aa:notice .	"XBo
aa:notifica .	GAIc
aa:of this	9gA>
aa:of {x}	<SWY
aa:ohne abzug	MdF<
aa:on the	HJ;e
aa:on {x}	B8W[
aa:op voorhand	gA:A
aa:op {x}	8>m7
aa:out .	^@Y@
aa:ouvré .	@ABk
aa:para cirugía	GD9h
aa:partir de	H3Em
aa:plus .	9FJl
aa:plus tard	?M=e
aa:preavviso .	nJ=3
aa:presente .	HjF6
aa:prima della	eH?B
aa:prior to	lMM4
aa:que se	SHc;
aa:que vous	9?;p
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	eH?@
aa:salvo disdetta	?NCe
aa:salvo que	>MHe
aa:sauf dénonciation	;MAg
aa:scadenza .	fA>A
aa:schriftlich gekündigt	aMED
aa:se termine	TKa=
aa:sein .	aMJ@
aa:si intende	[NX<
aa:son terme	aNLB
aa:suivant la	AIMb
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	aOO?
aa:the date	BuB,
aa:the end	GJ>b
aa:the same	;J9p
aa:the term	bJAC
aa:this letter	<UDR
aa:to the	ZE<Y
aa:to {x}	BKd>
aa:unles you	>MDi
aa:van de	[T8N
aa:van tevoren	Y99O
aa:vast .	?IEh
aa:vencimiento .	a?BI
aa:verlengd .	JJ2i
aa:voor de	bFLB
aa:vor ablauf	iL@;
aa:vorher .	J@D[
aa:votre assureur	KLDa
aa:wenn er	=LBg
aa:werden .	8IJk
aa:wird .	b8HM
aa:written notice	UE?U
aa:y se	?Kk<
aa:you cancel	FNGa
aa:zu begleichen	LiL7
aa:zum ende	bIB@
aa:zum {x}	_K[:
aa:{x} .	G;|.
aa:{x} ;	AHh:
aa:{x} and	CJe;
aa:{x} e	NKf;
aa:{x} notice	<K8p
aa:{x} prima	>L;i
aa:{x} vor	ANAg
aa:¤ #	3EMa
aa:à l'avance	e<@B
aa:à partir	HM=[
b0:#	F>6i
b0::	kdG.
b0:a	)d<T
b0:about	?BAk
b0:after	@O7^
b0:al	JDCg
b0:alle	8=5s
b0:almeno	]@<L
b0:als	)8;z
b0:altri	0U+g
b0:and	@AAk
b0:another	@I1o
b0:aprè	@==n
b0:auf	EIk5
b0:avez	AT4Y
b0:binnen	/e/O
b0:bis	AGLc
b0:bitte	?aLS
b0:by	<J?k
b0:cada	;?0u
b0:con	a0%R
b0:conservé	EFEd
b0:d	CW6^
b0:da	<X4^
b0:dan	?U4Z
b0:das	aMMA
b0:depui	C;5q
b0:di	6GgJ
b0:dopo	?6?w
b0:dura	?Ag>
b0:durante	>>8s
b0:durée	<>r-
b0:duurt	ADc?
b0:en	.1+~
b0:entro	4]/T
b0:every	BG9n
b0:for	C:YV
b0:further	8b7N
b0:für	-;_P
b0:garantie	LJ>d
b0:hasta	GGHa
b0:have	<T>X
b0:höchsten	>EBk
b0:in	3N+m
b0:innert	Df>?
b0:is	>1Ta
b0:jeweil	-GNd
b0:jusqu'à	?ELc
b0:kündigungsfrist	mD84
b0:last	=B6s
b0:laufzeit	4<YL
b0:least	_@@L
b0:les	9Z;R
b0:los	8Q1^
b0:me	oLJ0
b0:met	:>Cj
b0:mindesten	F@Cd
b0:minsten	Z<7R
b0:mit	X:/T
b0:na	D;WT
b0:net	Ak2;
b0:nicht	hLJ7
b0:noch	@>7o
b0:nog	/e-L
b0:of	3NcF
b0:ogni	>G0v
b0:on	3GFo
b0:ons	bKb/
b0:opzegtermijn	P;>V
b0:otro	2C8u
b0:over	HG:j
b0:pendant	<8Cl
b0:per	"+Za
b0:por	&:Xa
b0:pour	"7_Z
b0:primero	HBAe
b0:résiliation	aGHB
b0:sous	<V;V
b0:term	>5v+
b0:than	J@<c
b0:tiene	BV?U
b0:to	A:>r
b0:tot	K8>f
b0:trascorsi	F7Am
b0:twelve	@IYN
b0:u	Z76U
b0:uiterlijk	aD?G
b0:um	*BAs
b0:upon	NG@a
b0:vale	?<aE
b0:van	V8ZI
b0:voor	/<XS
b0:weer	>E9m
b0:weitere	=HCi
b0:wij	BIHb
b0:wir	+8/~
b0:with	BJIb
b0:within	;U<Z
b0:you	R7cC
b0:{x}	O5aD
b0:à	/o/:
b1:#	WJ6W
b1:%	I>/r
b1::	.2Hs
b1:aan	X4<f
b1:abonnement	FKm4
b1:account	XE;^
b1:agreement	EHh9
b1:al	^F>P
b1:and	=GJe
b1:at	]=4V
b1:baja	ZA=N
b1:bedrag	MgL9
b1:conclu	DLf;
b1:contrario	hML8
b1:dan	CG;j
b1:dans	:Y?S
b1:de	RE9a
b1:den	AEGg
b1:despué	HCEd
b1:di	dA?E
b1:disdetta	h>@9
b1:duración	CGi8
b1:durata	<Ay%
b1:durée	>K?h
b1:délai	?Z>M
b1:en	LW<O
b1:es	=Bi>
b1:est	cB6C
b1:extend	;K@k
b1:for	0D-{
b1:frist	ZK3N
b1:für	<COa
b1:garantía	IJCa
b1:give	R:@W
b1:heeft	?U:Y
b1:in	G01i
b1:innerhalb	8R?W
b1:is	GAaH
b1:ist	>VIQ
b1:je	<?[T
b1:jeweil	8GS[
b1:kündigungsfrist	BFGd
b1:la	=9YU
b1:le	e[T3
b1:les	:LIc
b1:less	fLK;
b1:lo	iGI9
b1:los	@e9C
b1:länger	;BFh
b1:moin	5>9s
b1:momento	<KJd
b1:more	DHFe
b1:más	>?:r
b1:nous	S@CS
b1:of	>L?g
b1:om	Ba9Q
b1:op	OIg8
b1:opzeggen	[B@I
b1:party	aMMA
b1:pay	LCJa
b1:payable	InE2
b1:per	I:<g
b1:più	A:2t
b1:plazo	/Mk;
b1:plus	I58g
b1:por	<IYT
b1:preaviso	hEG;
b1:preavviso	XC9Q
b1:préavi	[?6O
b1:périod	:IN]
b1:que	[?6V
b1:reconduit	DL@d
b1:renew	6J:w
b1:repart	BK9k
b1:report	E?Ld
b1:rinnova	BN?d
b1:se	@5;m
b1:sich	5I9s
b1:sie	a8CF
b1:sont	C@Aj
b1:telken	CK>e
b1:ten	S@EW
b1:term	<fa1
b1:termijn	a@TE
b1:termine	5M:_
b1:the	L>1i
b1:u	If0E
b1:um	7I>l
b1:up	=6Ta
b1:vale	@DNV
b1:verlengd	9L]N
b1:verlängerung	AKHc
b1:wieder	;FDk
b1:wij	ADJe
b1:wir	Z56V
b1:wird	L6Z]
b1:writ	I?Me
b1:ya	=H?h
b1:{x}	MCi9
b1:¤	EO0a
b1:à	b?<I
b2:#	4a"c
b2:%	FYa:
b2::	>"Ml
b2:;	.BWk
b2:and	4QRV
b2:are	HT9[
b2:au	NW9Q
b2:be	;PCa
b2:by	FAJa
b2:cliente	LJFa
b2:da	A>Am
b2:danach	BMHa
b2:dat	D@Cg
b2:de	N>QW
b2:del	a>]A
b2:di	ZK4R
b2:disdetta	mKG2
b2:door	=K>g
b2:du	=<Ck
b2:e	Bc7J
b2:een	b5HL
b2:eine	RU]?
b2:either	aMMA
b2:en	7e-T
b2:er	D=XU
b2:es	IHCb
b2:est	63dM
b2:for	6;.~
b2:in	804~
b2:is	9PMW
b2:ist	Lda6
b2:it	TD;[
b2:je	Re9A
b2:krijgt	==Gi
b2:kunt	HCMc
b2:le	+YUV
b2:moment	>ML_
b2:more	[=GM
b2:no	R>9W
b2:non	DW6[
b2:notice	lJ>7
b2:of	^8QT
b2:on	>E:p
b2:op	9G2p
b2:per	cFX:
b2:period	BMAd
b2:please	VeK8
b2:por	O?-b
b2:que	e=<D
b2:renew	?NGe
b2:se	-QWR
b2:sera	@BAh
b2:si	.8W]
b2:sich	7K?l
b2:sie	IB:e
b2:te	KS>T
b2:tell	EJNa
b2:term	??Nc
b2:the	cAQ=
b2:to	AT5Z
b2:u	OHaF
b2:una	[3aE
b2:unles	iKL7
b2:uns	hAH?
b2:va	NK7]
b2:vanno	H?If
b2:vengono	HACg
b2:verlängert	<KAk
b2:von	D?Kg
b2:voor	[C[?
b2:vous	:d/J
b2:wij	@<Ih
b2:wordt	JKk5
b2:y	@Y9S
b2:you	L0aZ
b2:your	]0AT
b2:{x}	JU+a
b2:¤	@W4a
b2:à	?:M]
b2:è	29Aq
b:#	:X^G
b:%	4QLS
b:;	?MFa
b:aan	OY8P
b:aangegaan	GLi7
b:ab	3Z;Z
b:ablauf	;IJh
b:about	L6:j
b:account	WT6P
b:afbetalingsplan	ADCh
b:after	4P?c
b:again	J9Cn
b:agreement	ECj=
b:al	8<){
b:algemene	G=aO
b:alla	588|
b:alle	O;.l
b:almeno	Z@;P
b:alor	>3dE
b:als	Y14]
b:altri	<T+c
b:ander	SE@U
b:annuo	JJ5j
b:année	]VJ@
b:another	=I1q
b:ante	418}
b:antelación	gC3@
b:any	RG@W
b:apply	8JHj
b:aprè	9G7h
b:are	-R,m
b:arrendamiento	FKdA
b:as	bIBD
b:ascensor	JC?e
b:así	4F:r
b:at	e/0O
b:au	UQ@P
b:auch	NgW6
b:auf	,GbR
b:aus	:WYI
b:automatico	]I=O
b:automatisch	NK:a
b:automáticamente	NK6f
b:aux	GB4l
b:avant	1?;s
b:avanti	ZH>V
b:avez	8NZL
b:avis	i4:>
b:aviso	h7<A
b:avviene	>W=W
b:avviso	7IFk
b:back	8;?u
b:bailleur	=HDg
b:baja	]93J
b:bank	CECf
b:be	3IPa
b:been	?C/w
b:before	?LJa
b:bei	P02i
b:betaal	NfN;
b:betal	LcM?
b:betrag	DlI6
b:beträgt	ADe@
b:bewaar	>C8p
b:bezwaar	M7Mj
b:bill	>aFG
b:binnen	/a/T
b:bis	>;;r
b:bitte	KQ;U
b:bleibt	?F;j
b:blijft	:=6s
b:blijven	B?<n
b:bond	G<Hb
b:brauchen	dC@?
b:brief	j@B<
b:c	?JFf
b:cada	:?@n
b:can	J>TR
b:carencia	DC4m
b:carri	FMDc
b:carry	ANKc
b:carta	eID@
b:carte	?5Aq
b:cas	;7Dq
b:caso	a79V
b:ce	VC9X
b:certificat	HI?f
b:change	=IHh
b:chaque	aT4M
b:charg	E7Bn
b:chi	fT,A
b:ci	T]+G
b:claim	HEHd
b:client	WR7S
b:cliente	@?4j
b:cobertura	A>9r
b:come	9;V]
b:como	8;ZX
b:complaint	J@Je
b:compte	S>DZ
b:comptez	F=Aj
b:comunica	lK@8
b:con	i8K@
b:conclu	BJh9
b:condition	XVR@
b:condizioni	VTZ@
b:congé	k?8<
b:conservé	DECd
b:continu	]K<I
b:contrario	oJK1
b:contrat	E=aL
b:contrato	59YZ
b:contratto	3AbP
b:courrier	NF@W
b:cuando	<HHf
b:cuenta	=9?l
b:d	AR6b
b:da	RL0_
b:daarna	BT,a
b:dal	:;Va
b:dan	ND9_
b:danach	/9R_
b:dann	HX4U
b:dans	BT6Y
b:dat	aS+J
b:daten	D=Hh
b:de	;RPV
b:debe	eXA7
b:deberá	N>Ja
b:del	O-V]
b:della	D=?k
b:delle	jCT7
b:dem	Y7ZK
b:demande	UD<S
b:demeure	CiG:
b:dentro	6V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HG@c
b:depui	L94q
b:der	3BNf
b:derzeit	DDAe
b:des	95=r
b:descuento	Cc8K
b:desistir	HLCa
b:despué	7A<p
b:deuda	K??g
b:deux	T5:i
b:deze	??XV
b:dice	_G9P
b:die	A>Ta
b:disdetta	l9H:
b:dispone	Fm?5
b:dit	@E?e
b:doce	MIe;
b:doen	EE;e
b:doet	jDB7
b:doit	a4Ed
b:donné	fA=E
b:door	5B5u
b:dopo	4/Wa
b:dos	J=?j
b:droit	>AcK
b:dura	;;cE
b:duración	:@s0
b:durante	<>4v
b:durata	08q6
b:durch	=;Il
b:durée	38r6
b:duurt	;Aj:
b:défaut	QcG>
b:déjà	ECGe
b:délai	ZQ*Q
b:día	9EFk
b:een	c=<R
b:eerste	L>[K
b:ein	8^8X
b:eine	JfV:
b:einer	Y?BP
b:einhaltung	gHK9
b:either	dKK=
b:elke	W;8a
b:elle	];JL
b:en	JZ/Y
b:end	TI>U
b:ends	MJ>a
b:ensuite	R@.e
b:entenderá	?MEe
b:entro	3^.T
b:equipo	F9T_
b:er	W9FX
b:es	]=a:
b:escrito	aI@B
b:ese	@I>j
b:essere	<<Fj
b:est	I-XY
b:esta	G1Sc
b:et	QH;Y
b:etwa	>IEi
b:eur	KaCG
b:euro	7MNV
b:every	?F8q
b:extend	UH=U
b:factura	8UIQ
b:facture	DcDA
b:fall	r585
b:fare	@]DJ
b:faut	gA:<
b:fermo	GG?h
b:fin	_H@G
b:fino	7<8q
b:for	>:Rd
b:frai	>aIR
b:free	8IEj
b:frist	ZK2O
b:from	a@<H
b:further	O^2L
b:für	G?QW
b:gaat	>DOZ
b:garanti	J;Aj
b:garantie	H?7p
b:garantía	FA:m
b:geef	<AIh
b:gegen	G6Jn
b:geht	hG=?
b:get	<CFk
b:gilt	S7]E
b:give	Y6=Q
b:go	MKDa
b:graag	PT<R
b:grati	IJHa
b:ha	3>^R
b:haben	;5Kg
b:hace	7/:|
b:had	Z8=P
b:has	a9@V
b:hasta	3B@v
b:hat	X>a=
b:have	XH3X
b:hebben	7>]M
b:heeft	GaY=
b:hiermit	Ch[2
b:hire	;HbG
b:huur	7FQ_
b:huurder	I?@h
b:höchsten	=EBl
b:i	GF@a
b:ihnen	.X8]
b:ihr	^<_>
b:ihre	=H6j
b:ik	a?WF
b:im	<]=L
b:inachtnem	dI<A
b:initial	CIf=
b:innerhalb	6a>M
b:innert	Df>?
b:internet	DaX9
b:into	X=GV
b:invitiamo	NfK9
b:is	0LP^
b:ist	+]aG
b:it's	_<5K
b:jederzeit	6FBm
b:jusqu'au	QA4a
b:jusqu'à	?ELc
b:kan	K=8b
b:kann	U=EQ
b:keep	YEa;
b:klachten	J-Eu
b:kommen	a_K;
b:komt	BF>e
b:krijgt	/c6V
b:kunnen	EIEa
b:kunt	:>Eq
b:kwijtscheld	M<Jf
b:können	P3@b
b:kündigung	MB4^
b:kündigungsfrist	b?5G
b:l'abbonamento	;AaK
b:la	@RH[
b:laat	a9?O
b:landlord	?WKX
b:las	IG)i
b:last	7;^O
b:laufzeit	G3f@
b:law	@AaQ
b:le	NV;U
b:least	a?=K
b:leest	9Gp0
b:lei	:?7u
b:les	1P3h
b:less	hAI?
b:lettera	dNB?
b:lettre	XH?M
b:like	KDaD
b:livraison	H3Mn
b:lo	X@*V
b:long	bMCD
b:look	JK;g
b:loopt	7CWW
b:looptijd	BGm3
b:los	1W"a
b:länger	V@ET
b:läuft	2E_M
b:maar	kH^.
b:mail	j62E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3ADu
b:me	r/08
b:mediante	fLK;
b:meet	=GAj
b:mehr	]@VD
b:meld	FA?e
b:melden	E?Hg
b:member	aIGC
b:meno	cKF?
b:merci	UaF>
b:met	R8CU
b:mezzo	kME6
b:mindesten	F@Cd
b:minimum	7=aJ
b:minsten	Z<7R
b:mismo	O=XN
b:mit	TL(W
b:moet	XU?M
b:moin	W44[
b:moment	1GIm
b:momento	/GFp
b:more	T;A[
b:muss	^:>M
b:must	^P;J
b:más	H35p
b:máximo	@CAf
b:médical	FI?f
b:mínimo	P?^D
b:naar	[W>F
b:nach	%Y2a
b:nada	S;D[
b:ne	V7OT
b:need	^C@H
b:net	Ak2;
b:neue	>GCi
b:new	1<aT
b:next	PF=Z
b:nicht	jDBC
b:niet	]O1M
b:no	h<BG
b:noch	T<KW
b:nog	/a*V
b:noleggio	?F^J
b:non	US?L
b:nos	aS;G
b:nosotro	<EO_
b:not	^Z:B
b:notice	o:6:
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAd
b:nuevo	E=@l
b:numéro	I@[P
b:nur	MFaE
b:obra	C>8k
b:oder	]R?F
b:of	S<^H
b:off	</]^
b:oggetto	EEn2
b:ogni	;D0v
b:ohne	@Y.a
b:oltre	>UCY
b:om	>P3a
b:once	@6Bq
b:ons	Y9YE
b:onze	E4VV
b:ook	:;:s
b:op	@=Fg
b:opnieuw	CJ<j
b:oponerse	lML3
b:opzegg	ZK?P
b:opzeggen	k>;<
b:opzegtermijn	R98V
b:otro	_A4O
b:ou	IM7]
b:our	;XJW
b:out	ABAf
b:over	4D3t
b:overeenkomst	7IgC
b:pagamento	Bg?=
b:pagare	JaFB
b:paid	GbBE
b:paiement	?OBV
b:par	iN0D
b:para	n9*G
b:part	Z@;O
b:parte	;;[Y
b:parti	eJH>
b:partir	S=<]
b:party	_YK>
b:parviendra	D?Ih
b:pas	T7PR
b:pasado	H@Jd
b:passé	Dd;K
b:pay	J@Hd
b:payable	HsD-
b:payment	AV@P
b:pec	kD;=
b:pendant	<5?q
b:per	a4KR
b:periode	RI9_
b:periodo	/BO]
b:permanencia	9Ck;
b:período	ALIb
b:petit	PF8e
b:peut	39Cz
b:piano	E@=g
b:plan	GC?d
b:plazo	MPm2
b:please	@oB?
b:plus	Q0I[
b:podrá	7:Er
b:poi	C@SY
b:policy	=BaM
b:por	O7YO
b:possible	;GAk
b:possono	>BKc
b:preaviso	d@B@
b:preavviso	OA5]
b:presente	AN<a
b:prezzo	<FM^
b:prima	??Na
b:primero	HBAe
b:prorroga	TH7Y
b:préavi	p5%?
b:prévenir	4FDn
b:prórroga	eFHC
b:próximo	Ze>=
b:pued	7CAm
b:puede	A7@n
b:può	:R9a
b:qualsiasi	:JHg
b:quando	5ABp
b:que	a1OP
b:queda	2<^M
b:qui	a9W?
b:raccomandata	g[D4
b:rate	Y=3^
b:reach	X]L?
b:rechnung	?dEA
b:recibo	BY=R
b:reclami	J?Fa
b:recommandé	vIG)
b:recommandée	hIC7
b:reconduction	MB<_
b:reconduit	aG5U
b:recour	F>Ie
b:remain	?J?m
b:rendez	??Ih
b:renew	XI7[
b:renewal	6GHl
b:renouvelé	RK9Z
b:renovado	ZL>P
b:rent	=Q=d
b:rental	@IIc
b:renueva	ZI8R
b:repart	PJ6d
b:report	D>Kf
b:resta	CH=k
b:reste	H?Df
b:return	J7El
b:ricorso	I5Bo
b:rien	A9:n
b:rinnova	PL:a
b:rinnovato	:MEh
b:rinnovo	XE6U
b:rinuncia	gLF;
b:roll	UG-c
b:règlement	M^[9
b:réception	fHJ<
b:réclamation	I>Eg
b:résiliation	oDB1
b:s	]@9Q
b:sagt	dLJ<
b:salvo	tED/
b:same	jLD8
b:sans	7M>e
b:sarà	J6Dj
b:sauf	n@?:
b:scadenza	PG=a
b:schriftelijk	m5D?
b:se	JACa
b:seit	FAAi
b:selbst	=JVS
b:senza	HJ<c
b:sera	C41r
b:serve	aNH@
b:service	DFBg
b:servicio	_7BR
b:setzt	RK?Y
b:shall	>KEf
b:should	E9Hm
b:si	b:BO
b:sich	P83j
b:sie	aM'O
b:sigue	aH3M
b:sin	@9Bl
b:sind	1GRa
b:siniestro	C8:l
b:so	a9?K
b:sofern	aLI@
b:sola	D>Ej
b:solito	JBFb
b:solo	fB@@
b:son	a3;K
b:sono	9SbA
b:sont	3Z9U
b:sous	:V;Y
b:souscrit	JMaA
b:spese	?^CN
b:stand	G=@h
b:stilzwijgend	XH-Z
b:stoppen	aEY9
b:su	H6M]
b:subject	D?7j
b:successive	;K8n
b:suo	CC8m
b:sur	L1@b
b:suspension	CICd
b:take	=+Ov
b:tard	Z@CN
b:tegenbericht	ZJ@Q
b:telken	[A([
b:tell	L8Hb
b:ten	OQ@U
b:tenzij	l@C<
b:term	.Mp8
b:termijn	b?QE
b:terminat	dMM=
b:termine	RZ0L
b:terug	M5Lk
b:than	J<;f
b:thank	ML@b
b:that	,_DV
b:the	W=MQ
b:then	QE/d
b:they	;B?n
b:this	C;Fh
b:ti	@F=i
b:tiene	2H8k
b:time	M]=L
b:toch	M=Ad
b:tot	G87k
b:tous	L@Eh
b:tout	34>x
b:toute	a;AN
b:trascorsi	D3Aq
b:tu	aAg5
b:tutto	=6Ra
b:twelve	@IYN
b:tácitamente	BL7m
b:término	GIcA
b:uiterlijk	[C=O
b:um	TU;S
b:un	^S@E
b:una	a%KS
b:und	ZG.X
b:under	=ELa
b:une	Z5UP
b:unles	~M?"
b:unpaid	Ja=K
b:uns	p3:>
b:unter	gFK:
b:until	QH?Z
b:up	aNUA
b:upon	KG?^
b:us	a;5U
b:usted	QX6L
b:uw	26Jg
b:va	YC.a
b:vale	1*aQ
b:vanaf	WD;W
b:vanno	C=?n
b:vanzelf	CBbB
b:vast	?DaD
b:vencimiento	>g>C
b:vengono	HACg
b:verhuurder	6HDk
b:verlengd	]GT?
b:verlängert	UG9a
b:verlängerung	0GCs
b:vertrag	A@YU
b:vez	B9Dp
b:via	>?XQ
b:vigencia	RBg8
b:vigente	=D:m
b:vincolo	?EZL
b:volta	=G8p
b:vom	;<Jg
b:voor	F6WS
b:voortgezet	NK9a
b:vos	;8Jk
b:votre	^0f8
b:vuole	kD<6
b:wait	HI:j
b:was	@8TV
b:we	Y-,^
b:we'll	6aPN
b:weer	MA2l
b:weitere	=HCi
b:wel	aEGD
b:wenn	eSB?
b:wer	M=:[
b:werden	D@Dg
b:which	4FT[
b:who	RG>[
b:wie	JQ2^
b:wieder	F@;h
b:wil	aY@A
b:will	<F7m
b:wir	;a?W
b:wird	SbO;
b:wish	bLJ?
b:with	6>Ph
b:within	;V<Z
b:worden	?B<l
b:would	[K@M
b:writ	u>G1
b:written	iJJ8
b:wurde	6EaH
b:ya	GG;g
b:year	cDAD
b:you're	?EbD
b:your	F<jC
b:zahlung	@ZHL
b:zeggen	GB;a
b:zij	;K>j
b:zijn	Tc@A
b:zit	AF>k
b:zonder	OF<^
b:zu	97<r
b:zum	a=;H
b:{x}	V=C]
b:¤	9^DP
b:à	af/C
b:è	@HOa
b:écrit	X=ES
b:été	@=aJ
b:être	H8Fk
bb:# #	?8YU
bb:# %	9RMP
bb:# and	@;YQ
bb:# de	FAd?
bb:# die	BJg:
bb:# if	NdL=
bb:# per	FW?W
bb:# {x}	I7:o
bb:# ¤	;]AO
bb:. #	8PTU
bb:: #	[1[I
bb:: {x}	2<1{
bb:a further	1_3X
bb:a los	>(<~
bb:a mezzo	kME6
bb:a été	AFbF
bb:after that	<JLg
bb:al {x}	?J9i
bb:and renew	UJ?W
bb:and you	=IHh
bb:art .	N6PY
bb:at least	a?=K
bb:automática por	AMEb
bb:automáticamente por	EL6l
bb:avec un	<]ZE
bb:avis de	c:=B
bb:aviso de	U>AS
bb:bail est	WNY?
bb:be return	LALc
bb:bedrag binnen	MgL9
bb:bei uns	eCG@
bb:bij de	K:Gi
bb:bis {x}	VF7[
bb:cas de	?BGg
bb:caso di	EDDa
bb:con preavviso	JH:_
bb:con raccomandata	^_M8
bb:con una	iCa/
bb:conclu pour	DKg:
bb:condition de	]aD<
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	hML8
bb:contratto si	HL9d
bb:dans les	>Y>T
bb:de baja	[@9K
bb:de eerste	@>[K
bb:de factuur	M4Km
bb:de la	9QbD
bb:de las	aLEI
bb:de los	@T?S
bb:de moin	BG@e
bb:de no	faI2
bb:de nous	X_H:
bb:de overeenkomst	=KdE
bb:de régler	NaN?
bb:de votre	BZ>U
bb:del {x}	EH7l
bb:dentro de	;X6T
bb:despué de	CCBg
bb:di disdetta	iGG6
bb:donné par	dJG<
bb:duración de	FJh8
bb:durata :	@Ej6
bb:durata di	BGo2
bb:délai de	aP/K
bb:een termijn	iA=E
bb:einhaltung einer	cLL=
bb:el plazo	>[3P
bb:el servicio	a7EX
bb:el {x}	31Sb
bb:en cas	E@Gf
bb:en demeure	IgJ;
bb:en el	CR;W
bb:en la	QB@T
bb:en los	=fC?
bb:en un	=7=o
bb:en wordt	PM<a
bb:ends on	BLCe
bb:er nicht	e@IG
bb:er verlängert	CMEa
bb:es de	=DVU
bb:es por	HLf:
bb:est de	]A5J
bb:euro #	HI7a
bb:extend by	=KAi
bb:for a	9DaJ
bb:for another	FK6h
bb:for successive	<L;l
bb:for the	4A@t
bb:for up	JHCd
bb:for {x}	aIEC
bb:frist von	[N:J
bb:from you	iFI8
bb:garantía de	LJ@b
bb:give you	.8Ax
bb:ha durata	GLc>
bb:haben sie	D:El
bb:het binnen	@PCX
bb:if you	9/^_
bb:il contratto	;E^N
bb:il {x}	E;d@
bb:in caso	EEDa
bb:in writ	n>I8
bb:inachtnem van	dI<A
bb:innerhalb von	:Y?P
bb:is extend	=KBh
bb:is more	KCJa
bb:it is	@UBX
bb:it will	DLGc
bb:it's been	EF<h
bb:jederzeit mit	-GBs
bb:jeweil um	RL>[
bb:jusqu'au {x}	QC5[
bb:krijgt u	B7Fo
bb:kunt u	@BHk
bb:können sie	EDKc
bb:la cobertura	DEBh
bb:la prórroga	mLK3
bb:laat het	]:FM
bb:las obra	EB9i
bb:las part	kMI5
bb:laufzeit bis	^E8S
bb:le bail	:LS^
bb:le délai	RG:X
bb:le préavi	gH?<
bb:le {x}	X2^G
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAe
bb:länger als	;BFh
bb:mehr als	<DIj
bb:membership runs	HNGa
bb:merci de	VbI;
bb:met inachtnem	dI<A
bb:moin de	7?<o
bb:momento con	?JKb
bb:more than	A@Cm
bb:must be	A7Gq
bb:must give	AIHb
bb:más de	=>:r
bb:nicht mehr	bK[7
bb:nicht mit	mLI3
bb:not less	gKJ:
bb:o pec	iIK7
bb:of your	7KNd
bb:om de	B@9g
bb:on the	JM<e
bb:on {x}	4CXV
bb:op de	RE2c
bb:op met	OH?W
bb:op {x}	<;Pc
bb:paid within	MfN9
bb:par lettre	dLH9
bb:par écrit	_=GL
bb:party give	aMMA
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	4@/w
bb:per {x}	KH<b
bb:period of	2OUT
bb:periodo de	BI6n
bb:più di	A:2t
bb:plazo de	?S(a
bb:please pay	MbL>
bb:plus de	?5:s
bb:por otro	CH?e
bb:preaviso de	eFJ:
bb:preavviso di	WE;R
bb:prorroga por	OJ<a
bb:préavi :	jF>7
bb:préavi d	=LJe
bb:préavi de	YE@M
bb:préavi est	XG=N
bb:può essere	D?Hj
bb:que no	[A@S
bb:raccomandata o	dKK;
bb:reconduit pour	LL@^
bb:rendez vous	FFJa
bb:renew for	KI5h
bb:renew unles	fLM:
bb:renovado por	?NDe
bb:repart pour	BK9k
bb:rinnova di	NM@[
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	=F6p
bb:se non	V=AW
bb:se prorroga	QH6a
bb:se renueva	TJ9X
bb:sera reconduit	EMEa
bb:setzt sich	BL@g
bb:si rinnova	JL:b
bb:sich um	KI8c
bb:sie können	X>KR
bb:stilzwijgend verlengd	EK:d
bb:successive period	@L>h
bb:suspension possible	ELFa
bb:telken met	OG;]
bb:tell us	@8Jl
bb:term :	CjJ7
bb:term of	AAl8
bb:termijn van	cA7L
bb:termine di	MO5X
bb:the contract	ENJa
bb:the last	@B9p
bb:the renewal	7LJi
bb:to be	8UDY
bb:to us	bELC
bb:to you	;R>[
bb:tous les	L@Eh
bb:tout moment	9JJe
bb:tácitamente por	BL7m
bb:um jeweil	>J?f
bb:um {x}	cMK;
bb:un plazo	LS5V
bb:una antelación	oIB2
bb:una vez	EDFg
bb:und ist	;^JP
bb:und verlängert	@MDd
bb:unles either	aMMA
bb:unles you	mLL3
bb:unpaid for	MKCa
bb:unter einhaltung	gHK9
bb:until {x}	SK?V
bb:up to	>U<W
bb:van de	=8-t
bb:van een	aLI@
bb:verlengd met	4LaM
bb:verlängert sich	IH8g
bb:verlängerung um	?JGe
bb:vous avez	@S?W
bb:vous parviendra	D?Ih
bb:we may	AILa
bb:we need	rJL.
bb:wenn er	[?JP
bb:wieder für	;FDk
bb:wordt stilzwijgend	IL:a
bb:writ within	E=Mj
bb:y a	@B6n
bb:y se	MA=_
bb:you give	bLN@
bb:you have	JR5a
bb:you may	@MNb
bb:your account	OP;V
bb:zahlbar innert	MaL?
bb:{x} ;	QD9X
bb:{x} and	AFIc
bb:{x} con	A;j=
bb:{x} danach	?K?h
bb:{x} de	3JHp
bb:{x} e	LF.i
bb:{x} en	S@-a
bb:{x} et	XE0]
bb:{x} kündigungsfrist	aJ>H
bb:{x} pour	B[a9
bb:{x} salvo	iMK7
bb:{x} se	ZM[=
bb:{x} und	UJ;X
bb:{x} unles	sKJ-
bb:{x} y	4A:t
bb:¤ #	KX?P
bb:à la	D<Ff
bb:à tout	?KK_
bb:è di	HId>
f:!	aBTB
f:#	@JSV
f:%	><Hd
f:.	EDLc
f:?	/;Z^
f:a	;mPB
f:aan	O_3L
f:ab	=TRV
f:abbuchung	>AdA
f:aber	Y;AP
f:ablauf	4=_M
f:abonnement	886o
f:account	4V]M
f:after	?[PL
f:again	Qc[5
f:agreement	cFAD
f:ahí	?Y[C
f:al	=^SJ
f:all	a]E?
f:alleen	WA@S
f:almeno	EICc
f:also	;ALa
f:altri	UC>]
f:am	aEBI
f:an	O.-n
f:anche	?3*|
f:anno	KBGa
f:annual	8O>d
f:annuelle	_GR>
f:année	Q>NT
f:another	?BdB
f:ante	9FS[
f:anticipación	G=R[
f:any	=[9U
f:app	e8<K
f:are	>LNa
f:arrêter	ABe>
f:as	7Vj8
f:assureur	A??j
f:atentamente	=A4p
f:au	BICa
f:aussi	BBHd
f:avant	S6aG
f:avec	:=Lf
f:avez	6:ZT
f:año	@H;l
f:b	XK8T
f:back	KE<a
f:baja	R@TO
f:balance	U@?a
f:bank	MP>Y
f:be	?cIL
f:before	:>UV
f:beginnt	BC>g
f:bei	K];N
f:bescheid	<E7m
f:betaalt	BiU8
f:betal	:8@s
f:bien	I=9b
f:bij	D1#}
f:binnen	S<VP
f:bis	GQ8a
f:bitte	CQ+b
f:bleibt	[T6M
f:blijft	JU;Z
f:bonne	N>9^
f:buon	FF:i
f:but	@TCV
f:by	;58y
f:c'est	DVb<
f:cada	V2ZP
f:call	e9>@
f:cambia	AHh:
f:can	8bMI
f:can't	@XGT
f:canone	[B9W
f:card	F,Lv
f:casa	]?5J
f:ce	SaT<
f:cette	?HP[
f:change	BLFd
f:chat	i@D;
f:che	?RE[
f:chi	2;Hg
f:chiuso	DIFc
f:ci	D46t
f:claim	DS:V
f:client	=_9P
f:cliente	P6QZ
f:clos	NG=[
f:cláusula	I<Fd
f:code	YgB8
f:come	>:XY
f:compagnia	RW?T
f:comunidad	HB=i
f:con	>SSQ
f:conforme	DD?i
f:consommation	KIDa
f:consumer	?HZN
f:continue	TF@X
f:contract	@EZL
f:contrato	>CKa
f:contratto	=N^L
f:copie	U;Db
f:cordiali	;;aT
f:cour	aP?K
f:cover	GaDD
f:cualquier	QD@V
f:cuenta	9R3a
f:cuota	a8=M
f:cure	[I8_
f:customer	J[?T
f:d	4RKW
f:d'hiver	7AHn
f:daarna	YYd3
f:dag	>Q9g
f:dalla	Z[]8
f:dalle	PC?a
f:dann	MR8X
f:dans	:WaB
f:dass	AIDf
f:date	ID=e
f:debit	OkL<
f:del	<6Ua
f:della	09bN
f:den	XF0X
f:derecho	G<Fg
f:des	>WGV
f:despué	Ea_>
f:deuda	PfE9
f:deze	.NLf
f:diciembre	P3La
f:die	O_2P
f:dies	DcJA
f:direct	OkL<
f:diritto	AR8c
f:disdetta	C@aE
f:do	;ad8
f:don't	_5RD
f:donné	]<UM
f:dopo	]Q4M
f:dos	]<a<
f:dossier	[<N]
f:drop	@UAa
f:due	DhIP
f:durante	9F[W
f:durch	<Z>P
f:durée	N6M_
f:dès	>ASc
f:défaut	XmI/
f:délai	GS>V
f:día	Q6bD
f:e	IlM<
f:een	OU;R
f:ein	Ub6C
f:einde	9JKa
f:eine	;P:b
f:einen	OH>_
f:elle	@TXL
f:ende	E9dG
f:ensuite	A]f3
f:er	RGh?
f:es	]Y@E
f:escrita	GFBb
f:escrito	B;h>
f:ese	DZd6
f:essere	?AGk
f:est	_WM=
f:esta	a^T4
f:está	@q=2
f:eur	1j[8
f:euro	L_T@
f:even	AY7S
f:expir	KJaA
f:factuur	9>[Z
f:faire	B@Ib
f:fee	>UBX
f:fees	:XRW
f:fermé	QC=a
f:fianza	HC>b
f:fin	P6ZL
f:finish	P<5h
f:fino	]<ML
f:firma	P;TV
f:first	;>[O
f:fixed	LW8Y
f:foto	F>If
f:frai	/e5R
f:free	DB?f
f:freundliche	ZI@M
f:freundlichen	AFGe
f:from	G8[N
f:gaat	eST;
f:garanti	CJDa
f:garantie	WX=I
f:geen	X/.o
f:gegen	J^:J
f:geht	Ba8P
f:gekündigt	>9WV
f:geld	@@8k
f:geldig	PI7b
f:genügt	aGa9
f:gesloten	F=?o
f:gilt	^L[>
f:gli	Da=S
f:grati	:S1^
f:groet	b6>E
f:grüßen	AFGe
f:h	4MGf
f:ha	=0Bp
f:haben	70Xa
f:hai	=CbF
f:has	GE-k
f:hasta	8PXZ
f:hat	7[<[
f:have	H1UX
f:hay	U?IV
f:hebben	AH9d
f:heeft	WS3[
f:het	"Qaa
f:hoeft	[<OJ
f:huurder	<KW]
f:if	Aa6Y
f:ihnen	A6Gf
f:ihr	^K7L
f:ihre	PAaG
f:il	JCi@
f:importo	E7Ed
f:instalment	E]Z?
f:insurance	I>@d
f:invoice	L/Ds
f:it	=Uj=
f:iva	Q:5k
f:jahr	Ve?<
f:jeweil	SDa?
f:junta	C<YQ
f:jusqu'au	e.QB
f:kan	@DHd
f:kann	?4=s
f:kantoor	F>Al
f:karte	L?7f
f:keep	<LUS
f:keer	9@Bk
f:keine	8<Y_
f:klachten	<<Ua
f:know	=ZYG
f:kosten	CX^?
f:kostet	9BFi
f:krijgt	;D6l
f:kunt	>=YV
f:können	]WR>
f:kündigen	>?Of
f:kündigung	f?G@
f:kündigungsfrist	4Ef>
f:l	GZ;R
f:l'avance	KZ_;
f:la	Fa?U
f:laatste	7Dh<
f:las	5TMZ
f:lassen	LGEa
f:last	Q=6e
f:late	IJ@e
f:le	=JWS
f:leave	<FYP
f:lei	?<bG
f:les	1Z7a
f:lettre	PLa@
f:ley	=V3d
f:lieu	D>Eb
f:lo	J_?M
f:loopt	8[h7
f:lot	KV@S
f:ltd	ACId
f:m	L3P^
f:ma	^S5W
f:maar	ED<j
f:mail	^8QE
f:manutenzione	[@<U
f:may	[U?J
f:me	b@DG
f:melden	=[JM
f:merci	>I2k
f:met	?aVI
f:mijn	OBBb
f:mindestlaufzeit	@Je>
f:mit	4LYV
f:moet	DU=Z
f:moin	FDaK
f:mois	V<PV
f:moment	T9KX
f:monitor	aJCD
f:mora	KfG;
f:multa	N_=D
f:must	J]^<
f:más	V^W:
f:même	[>TL
f:n'avez	DKaD
f:nach	AQ=Y
f:nada	R<YH
f:name	;PD_
f:ne	Mia.
f:need	A><p
f:nel	EB8l
f:new	I@OX
f:nicht	X?QO
f:noch	AX9R
f:nodig	JI?c
f:nog	eIZ6
f:non	8VQO
f:noth	I7Nc
f:nous	HHbG
f:nouveau	7=[T
f:novedad	IG?f
f:nuevo	HH@c
f:number	:JRT
f:nuovo	G<;g
f:o	1]EX
f:oder	?da7
f:of	I1Q^
f:oficina	>DWS
f:ogni	IEEa
f:om	aX>>
f:on	JRf;
f:one	]<e7
f:onze	VV6N
f:ook	V[.L
f:op	3B[X
f:open	=4YV
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	ZT9J
f:ore	@IHb
f:otherwise	aK];
f:otra	C4[S
f:otro	X6VM
f:ou	?Y._
f:our	IX6W
f:out	T@[G
f:over	7KPZ
f:overeenkomst	L?P^
f:owner	8QJ_
f:paga	A[6Q
f:pagamento	a]<A
f:pago	>O7a
f:paid	I1:v
f:para	OB7b
f:park	AO=a
f:part	W/TQ
f:partir	:2Od
f:pas	K]X<
f:pass	A=Bd
f:passé	ON:Y
f:pay	;<Lf
f:payment	^G>O
f:pec	Cag6
f:per	5AT_
f:period	=>aO
f:periodo	9:j:
f:período	LLc>
f:peut	9HJe
f:più	+b=P
f:place	?a<P
f:plan	>APa
f:plazo	K^7P
f:please	?DaM
f:poi	A^:N
f:polizza	BO;a
f:por	E8VX
f:possible	A@=j
f:pouvez	ICGa
f:precio	8>An
f:presente	/YPP
f:prezzo	Q<DY
f:prij	;G]J
f:prima	7MFa
f:prix	]C]<
f:prorroga	D=_I
f:prueba	P@8e
f:próxima	]>=N
f:puede	<5Ob
f:put	<GBj
f:può	SJ>Y
f:qr	;a:R
f:quand	?B@l
f:quando	UD_>
f:que	FCj?
f:queda	HX:T
f:quedamo	cKL>
f:questo	]Qb7
f:qui	8>Ih
f:r	EX@S
f:rata	?6Dh
f:recesso	I?Dc
f:rechnung	NJ>^
f:reclami	@HQZ
f:reconduit	RCc;
f:refundable	@ESY
f:remain	QcS:
f:remise	P=E[
f:renew	>B;i
f:renewal	]R?K
f:rental	E@Aj
f:reply	<CST
f:resta	>>>p
f:reste	JBaC
f:revisión	Y<FO
f:ricevimento	7HT]
f:ricorso	Fga4
f:rien	@HbF
f:rinnovo	aIg/
f:roll	HGi7
f:rule	aAS>
f:résiliation	T:^H
f:s	WE8[
f:sa	R@BS
f:saludo	@HGe
f:saluti	Y2TJ
f:same	JDn2
f:sans	JP/]
f:scadenza	9:RT
f:schriftelijk	8=^Q
f:sconto	9>9r
f:se	2gKL
f:seguro	F>1p
f:sein	===p
f:senza	AV@X
f:service	VbV9
f:servicio	XaW:
f:si	5KTW
f:sie	+QFa
f:sigue	a?FQ
f:sin	DB6m
f:sind	YJd8
f:sinistro	KK:d
f:sinon	^VA@
f:so	8.Ao
f:son	BFbE
f:sono	]W<B
f:sont	cRHB
f:sous	=CVY
f:spese	FrE.
f:spätesten	<NQS
f:staat	QW8P
f:stilzwijgend	LCa@
f:stop	=[BQ
f:sua	D:Cl
f:successivo	JaDE
f:sul	EE7m
f:suo	L>>k
f:sus	W<:P
f:suspendue	CaBG
f:t	:AWT
f:tacite	aMY9
f:tacitement	SIa:
f:take	LP@V
f:tale	NgL8
f:tard	8EZP
f:tarjeta	HCaF
f:te	WI:Z
f:team	BW<^
f:tell	FFe?
f:tempo	=AAi
f:ten	D>SW
f:tenzij	AIbA
f:term	HBaE
f:terme	D;SS
f:termine	<aRE
f:tevoren	;FL^
f:textform	<C]U
f:than	<[ET
f:thank	LH>^
f:the	Ia[>
f:then	<]c8
f:there	@C9q
f:thing	HDIb
f:ti	2X0a
f:tiene	F4Hd
f:tient	J?Gf
f:time	6PVQ
f:to	;GPa
f:tomador	H@L[
f:toute	AQ<_
f:tutti	>DIb
f:u	PJ=]
f:uhr	a46]
f:uit	SdE<
f:uiterlijk	0@Qc
f:um	]Dh7
f:una	A8XX
f:und	4N1m
f:une	C@Gd
f:unit	CB:n
f:unles	JIi8
f:unpaid	KdE=
f:uns	X;PP
f:up	AOaE
f:us	E>gC
f:uur	Ba=K
f:va	[T=K
f:van	G@SW
f:vanaf	;M8m
f:vanno	8EPa
f:vencimiento	K8ZO
f:vengono	X@EP
f:verlengd	:DPb
f:vertrag	VaR<
f:vez	I9Di
f:vi	HR@]
f:via	5=.y
f:viene	7G>p
f:vol	A=P]
f:volta	LbI>
f:vom	D^@N
f:von	@K_H
f:voor	MLdA
f:voorwaarden	?:N^
f:vor	W>NQ
f:vorher	?aJE
f:vos	RQd4
f:votre	a=9Z
f:vous	:YZJ
f:vriendelijke	@EGd
f:we	?QXM
f:we'll	V>UL
f:we've	aDh4
f:weer	YV?L
f:weiter	aCa;
f:wenn	??XW
f:werden	Q6Na
f:weten	@;WS
f:which	@WVK
f:who	ES;a
f:wie	YZ:R
f:wieder	fFD;
f:wij	jUB<
f:will	:iFM
f:with	MM*b
f:within	C9Nc
f:without	FcGA
f:worden	EF6f
f:wordt	5[QW
f:would	HO:[
f:wurde	F;Hk
f:y	6ag8
f:ya	:>Kj
f:year	AEbC
f:you	CIdE
f:you're	dIZ9
f:ze	D<aL
f:zelf	:L?d
f:zijn	L4QW
f:zit	aEb:
f:zugang	V8H_
f:{x}	LBaJ
f:ça	LUa@
f:è	WSU@
f:été	DE@c
f:être	>AFh
f:über	<RJW
ff:! !	^;EP
ff:# %	><Hd
ff:# .	;XLS
ff:# a	?E]L
ff:# eur	1e[<
ff:# euro	GaKG
ff:# h	5N7j
ff:# il	aL?M
ff:# uhr	a?7S
ff:# y	@He?
ff:# {x}	^<2Q
ff:# ¤	VS@P
ff:% p	<6XM
ff:: .	4H8m
ff:: il	d:9K
ff:: le	D6Qg
ff:: {x}	JDs/
ff:; in	H?VY
ff:; la	OS=W
ff:a #	3YHT
ff:a .	<3XN
ff:a las	6d8I
ff:a los	::cE
ff:a partir	D;UV
ff:a su	RT7U
ff:a {x}	>]5V
ff:ab {x}	9?ZU
ff:after that	OaT>
ff:after {x}	>AO_
ff:al {x}	W,LY
ff:alle #	W?/g
ff:am {x}	a;AV
ff:ante del	G7Va
ff:any time	?WHS
ff:at any	:WHX
ff:au plus	??@i
ff:au {x}	3U9a
ff:avant le	C>N_
ff:before {x}	KJ@d
ff:bent u	ZY=H
ff:betaalt u	KcM?
ff:betalen .	H>Gc
ff:binnen {x}	@@YU
ff:bis #	GC7m
ff:bonne année	EDFc
ff:cada {x}	a=IP
ff:can be	DIIc
ff:chiuso il	EJHa
ff:con la	S9YT
ff:con {x}	>/X]
ff:contratto si	LU^?
ff:cordiali saluti	<EaP
ff:dal ricevimento	7HT]
ff:dalle #	PC?a
ff:dan bent	__L8
ff:dans les	@bAH
ff:date .	J0Fr
ff:date :	AmJF
ff:days .	?KWT
ff:de antelación	BEDa
ff:de anticipación	G=R[
ff:de dag	?SC^
ff:de las	R6ZN
ff:de los	eA>I
ff:de una	QF=_
ff:de usted	aaH9
ff:de votre	_D]:
ff:de {x}	C3>n
ff:del contrato	I9Aj
ff:del {x}	3DDj
ff:di {x}	J;VR
ff:direct debit	OkL<
ff:doet u	aWX<
ff:du code	KaIB
ff:du {x}	3V7^
ff:durante {x}	9F[W
ff:e il	Ua@K
ff:e le	JB>a
ff:el {x}	cM4Q
ff:en cour	a.AR
ff:en la	S58e
ff:en {x}	JT4W
ff:ende der	7>bL
ff:ese día	ICe<
ff:est à	O?SQ
ff:finish on	RI<^
ff:fino al	]<ML
ff:for a	@WNN
ff:for you	[D^=
ff:frai de	EkE9
ff:freundlichen grüßen	AFGe
ff:h .	JDIa
ff:have to	;AN]
ff:if the	VD8a
ff:if we	S@VM
ff:if you	DT,c
ff:il #	e@6U
ff:il canone	UA:a
ff:il contratto	FXc9
ff:il se	IGl4
ff:il {x}	A8aT
ff:in de	c74_
ff:in der	:[SK
ff:in the	OR?R
ff:in your	>IN_
ff:in {x}	X0NV
ff:is op	?_@G
ff:je in	_LT@
ff:jeweil {x}	YJb9
ff:jusqu'au {x}	i/KB
ff:klachten over	>AYV
ff:krijgt u	BN>_
ff:kunt u	E>YV
ff:l'avance .	K[]=
ff:la compagnia	RW?T
ff:la consommation	KIDa
ff:la junta	F>[M
ff:la polizza	BO;a
ff:la résiliation	O:YP
ff:las #	=V9W
ff:las part	F8UW
ff:last {x}	GEEd
ff:le contrat	EQ;_
ff:le service	L_Z=
ff:le {x}	D+Nb
ff:les {x}	@bNF
ff:lieu le	GB>h
ff:los {x}	Na_8
ff:m .	==WY
ff:melden .	BaV>
ff:met een	TA<_
ff:met vriendelijke	@EGd
ff:met {x}	ATg:
ff:mit der	>CDi
ff:mit freundlichen	AFGe
ff:must be	U]X=
ff:nach der	>9Fo
ff:nada .	H@NX
ff:nicht .	dWM9
ff:nicht mehr	CI?i
ff:niet ?	FK7i
ff:niet op	@5Am
ff:non deve	K8Kb
ff:not for	KJbA
ff:nous vous	4>Li
ff:of {x}	CHCf
ff:ohne kündigung	dGT6
ff:on a	=@?o
ff:on the	>eAC
ff:on {x}	LLaD
ff:op {x}	7"jI
ff:par lettre	JHaA
ff:par tacite	YM[?
ff:para que	CDCh
ff:pas de	=a;U
ff:pendant {x}	F@[R
ff:per il	Yb:=
ff:plus tard	<LAd
ff:por escrito	C;eB
ff:por otro	GKaA
ff:pour vous	YV;Q
ff:pour {x}	]6WG
ff:prima .	@>Ka
ff:può essere	AHKd
ff:que no	DA>l
ff:que vous	HBf>
ff:reconduit tacitement	ZKY@
ff:roll on	IIe;
ff:salvo que	I[a8
ff:se la	G<Cg
ff:se non	=[RK
ff:se prorroga	D=_I
ff:se termine	B;TQ
ff:seguro de	KA=d
ff:si la	FC?g
ff:si no	Ea;P
ff:sie nicht	KK6b
ff:sie sich	DFGd
ff:sie uns	B@?l
ff:sous {x}	>ER^
ff:tacite reconduction	YM[?
ff:tale termine	NgL8
ff:tell us	LKc=
ff:termina el	a?HI
ff:termine le	B;TQ
ff:than {x}	E]?L
ff:thank you	LH?]
ff:that you	HH>h
ff:the agreement	CJHb
ff:the box	M@@h
ff:the last	?EEi
ff:there is	JIFa
ff:to pay	AGJd
ff:to the	J;VP
ff:to {x}	W=?X
ff:to ¤	KG9i
ff:tot {x}	b.2L
ff:tout moment	ECCc
ff:u het	A>M_
ff:uiterlijk {x}	9AFe
ff:until {x}	^E<K
ff:up to	8S8^
ff:van tevoren	@KAe
ff:van ¤	TJb>
ff:verlängert sich	KWb9
ff:vom {x}	8=Au
ff:voor de	H8If
ff:vous avez	7?3r
ff:vous n'avez	DKaD
ff:vous pouvez	ICGa
ff:vriendelijke groet	@EGd
ff:we have	aE=W
ff:we may	UU?M
ff:we will	KjI;
ff:wij u	SG@[
ff:wir {x}	B?Bj
ff:wird der	EBHa
ff:wird die	MT@U
ff:with the	<IAl
ff:within #	:GR^
ff:y el	@>;k
ff:y la	IfQ7
ff:you .	BHaD
ff:you may	U9MX
ff:you pay	GB;k
ff:you tell	LKc=
ff:zum {x}	IHGb
ff:{x} #	4R>a
ff:{x} .	V;HZ
ff:{x} :	L^Y@
ff:{x} ;	^S-O
ff:{x} a	A:aP
ff:{x} al	=9<t
ff:{x} auf	<@Bj
ff:{x} avant	BAe@
ff:{x} bis	>V=T
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} e	=<ZV
ff:{x} en	4MBj
ff:{x} et	Eaa8
ff:{x} in	VP9T
ff:{x} na	<W<]
ff:{x} no	G^?H
ff:{x} of	Q:Ca
ff:{x} opzegtermijn	KLh8
ff:{x} per	<@Pa
ff:{x} pour	I=aK
ff:{x} prima	;?Gf
ff:{x} si	S>PS
ff:{x} van	?H8l
ff:{x} voor	=BeG
ff:{x} vor	<9Na
ff:{x} vorher	?aMC
ff:{x} y	110~
ff:{x} zum	HYZ>
ff:{x} à	65_Y
ff:¤ .	AL:_
ff:à #	89=s
ff:à défaut	[nK*
ff:à l'avance	KZ_;
ff:à tout	ECCc
form:false false false	#MUg
form:false false true	&6Xp
form:false ours	,ETm
form:false true false	]G5S
form:false true true	I<N_
form:true false false	H:5i
form:true false true	~93"
form:true ours	~4*7
form:true theirs	SG1[
form:true true false	W8"_
form:true true true	~E6+
ka:after	7[JT
ka:amount	3k,G
ka:apply	70Sa
ka:before	d8AS
ka:bill	>p:<
ka:by	=[f<
ka:can	0N8g
ka:closed	R4_F
ka:cut	PW8N
ka:dated	MbR=
ka:day	@[GN
ka:debit	X^3H
ka:deliver	'[6[
ka:discount	K'Ay
ka:dunning	6ZTQ
ka:ends	s4j%
ka:free	KB3g
ka:from	3a<R
ka:goeson	=4}1
ka:guarantee	GO/f
ka:if	;@cQ
ka:instalment	Q2aK
ka:insurance	[2<^
ka:itself	:Bt9
ka:leave	9P]S
ka:money	0CMe
ka:month	%.My
ka:must	P@UU
ka:new	?.4t
ka:not	:OUZ
ka:owed	=a3S
ka:paid	7'Tj
ka:pay	9~)1
ka:period	n<b*
ka:permit	eDY7
ka:please	cI:F
ka:premium	<-<v
ka:price	?N;d
ka:received	5^QH
ka:refund	J.2v
ka:renew	I<|2
ka:rent	BGAd
ka:send	KJ6a
ka:starts	5WcB
ka:subscri	WS0T
ka:thanks	QY<L
ka:trial	9<_L
ka:valid	GDdC
ka:visit	?P5b
ka:want	Y<SF
ka:we	KZ?R
ka:within	Y6SQ
ka:year	R=bA
kaa:after bill	KnK1
kaa:after dated	MdN;
kaa:after ends	J3Jn
kaa:after goeson	ILi7
kaa:after not	@SXH
kaa:after year	DHLc
kaa:already ends	eCHB
kaa:already not	^<@K
kaa:before already	nLK3
kaa:before cancel	mNK4
kaa:before contract	fMK=
kaa:before ends	rF@6
kaa:before if	dH<A
kaa:before new	3H[a
kaa:before not	B<@d
kaa:before period	dLF<
kaa:before price	>MLa
kaa:before renew	jK>I
kaa:before tell	a@GC
kaa:before year	WC@O
kaa:before you	Q5EY
kaa:by notice	=MXT
kaa:by you	:hW:
kaa:can cancel	>IUV
kaa:can not	;GDi
kaa:can you	GDCf
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel not	BELa
kaa:cancel notice	?J_I
kaa:cancel tell	9KS]
kaa:contract if	K@8b
kaa:dated bill	Fu@*
kaa:dated ends	bKH@
kaa:debit you	>ECi
kaa:ends by	6LTd
kaa:ends contract	aGW=
kaa:ends not	[?NO
kaa:ends period	fME:
kaa:ends rent	cLG?
kaa:ends tell	TI<R
kaa:ends year	aL]7
kaa:ends you	a-GT
kaa:from owed	J^=G
kaa:from we	6C9s
kaa:goeson you	?AGf
kaa:if goeson	9JaY
kaa:if lateby	TKa=
kaa:if not	?>]Q
kaa:if renew	L@w0
kaa:if tell	=EUW
kaa:if we	SW?L
kaa:if you	M6ZQ
kaa:itself renew	HBl5
kaa:lateby before	8EFh
kaa:lateby cancel	SF@T
kaa:lateby tell	;KYO
kaa:money year	CG?f
kaa:not before	)HPg
kaa:not by	T>TO
kaa:not cancel	5?aN
kaa:not goeson	?Ko2
kaa:not if	<GOd
kaa:not paid	?FEg
kaa:not pay	=_:J
kaa:not refund	QH>Y
kaa:not renew	4HYe
kaa:not tell	1EdI
kaa:not you	a^G:
kaa:notice tell	>CVa
kaa:notice you	fIF=
kaa:pay rent	>]LL
kaa:pay you	<TEU
kaa:period if	ZLa=
kaa:price money	MA@^
kaa:renew contract	AMEa
kaa:renew itself	HHk<
kaa:renew year	YLk/
kaa:rent before	:M?k
kaa:tell cancel	^KU@
kaa:tell not	LD<]
kaa:tell notice	OD=a
kaa:tell pay	;RFa
kaa:tell we	9I9k
kaa:unless cancel	,INj
kaa:unless tell	<JLc
kaa:want you	1E[T
kaa:we by	IeL>
kaa:we contract	SF@]
kaa:we tell	6GQc
kaa:within you	dCV:
kaa:year ends	YK]=
kaa:you already	7CYY
kaa:you before	5DQ]
kaa:you bill	<_IH
kaa:you can	8TG[
kaa:you cancel	98cK
kaa:you debit	XN6S
kaa:you ends	^.a<
kaa:you form	@ZVD
kaa:you from	;H>d
kaa:you if	<<Lh
kaa:you insurance	a=8W
kaa:you not	S5WM
kaa:you pay	Kg??
kaa:you premium	V@<Z
kaa:you received	F@Q_
kaa:you renew	9KXX
kaa:you tell	>D;g
kaa:you we	W:CU
kb:after	9T6e
kb:already	K1<k
kb:amount	.h>F
kb:apply	<AKf
kb:before	C:Ma
kb:bill	G~%)
kb:by	FO8b
kb:can	:36~
kb:cancel	z<&A
kb:closed	>aPJ
kb:contract	B=|7
kb:cut	>I2h
kb:dated	?OfB
kb:day	U1/c
kb:debit	>SPO
kb:deliver	N&1z
kb:discount	<l,C
kb:dunning	UC<Z
kb:form	U&j>
kb:free	,4Jo
kb:from	HP<[
kb:goeson	Y69a
kb:guarantee	;/*~
kb:if	aE@O
kb:instalment	HE'm
kb:insurance	G,cL
kb:itself	aD1[
kb:leave	W'DV
kb:money	>ZJN
kb:month	TN.T
kb:must	c3:U
kb:not	lK:C
kb:notice	j-"L
kb:offer	9+_N
kb:owed	=_)U
kb:paid	:a;L
kb:pay	1~/"
kb:permit	L1aP
kb:please	Nu1=
kb:premium	;^BO
kb:price	"HIv
kb:received	Ja7Q
kb:refund	FJ4b
kb:renew	hE"a
kb:rent	b)d>
kb:send	K1Cj
kb:starts	/.eP
kb:subscri	G>aM
kb:tell	u15J
kb:thanks	MZ*U
kb:trial	77k;
kb:unless	|R/,
kb:valid	43kE
kb:want	p@>9
kb:we	]H?S
kb:week	G=aS
kb:within	5h7U
kb:year	gIJC
kbb:after by	@GNf
kbb:after ends	BHGe
kbb:after lateby	/S8j
kbb:after renew	@WDa
kbb:after we	KDIa
kbb:after you	/VTT
kbb:already renew	aM@M
kbb:already you	N:Ca
kbb:amount money	@dU=
kbb:amount within	EjF9
kbb:apply tell	eGJF
kbb:apply you	<U[M
kbb:before ends	"F5~
kbb:before not	]H>I
kbb:before period	PJ9[
kbb:before you	:;Ne
kbb:bill money	>aDK
kbb:bill pay	IsE-
kbb:bill tell	Y;KS
kbb:bill within	=TBV
kbb:bill you	;^9N
kbb:by already	ND=[
kbb:by not	KU@W
kbb:by notice	hJ=>
kbb:by renew	TJ?X
kbb:by we	8;UZ
kbb:by you	E97l
kbb:can by	JAIe
kbb:can cancel	HDBa
kbb:can cut	E>Dh
kbb:can from	=MMd
kbb:can not	=@Hh
kbb:can tell	R:FT
kbb:can we	>CDj
kbb:can within	F/Fu
kbb:can you	R-6f
kbb:cancel can	dKH>
kbb:cancel contract	6I8q
kbb:cancel lateby	aH@K
kbb:cancel must	fFH=
kbb:cancel notice	JD8]
kbb:cancel renew	=KCg
kbb:cancel tell	oZD)
kbb:cancel you	bS=C
kbb:contract by	X?9T
kbb:contract goeson	?ISZ
kbb:contract if	Y>BU
kbb:contract renew	@N4k
kbb:contract you	B9=l
kbb:cut can	CKDc
kbb:dated you	:6VW
kbb:debit money	FObA
kbb:debit we	HEAh
kbb:deliver within	V;IX
kbb:ends contract	P>6^
kbb:ends if	ZI:Q
kbb:ends renew	BMCf
kbb:ends tell	XZ@D
kbb:ends we	A@Kd
kbb:ends you	F0XY
kbb:from contract	BL<g
kbb:from ends	MI?]
kbb:from you	cL4E
kbb:goeson before	aI6P
kbb:goeson by	QG=Y
kbb:goeson if	jLZ0
kbb:goeson period	]L?J
kbb:goeson you	^F=H
kbb:if bill	8O=a
kbb:if by	A]?J
kbb:if cancel	:BBh
kbb:if contract	OW^@
kbb:if goeson	aINB
kbb:if not	lQH6
kbb:if renew	tE/@
kbb:if rent	VJ[@
kbb:if tell	?:X_
kbb:if want	I?>]
kbb:if we	Pa=I
kbb:if you	c6:V
kbb:insurance you	>HcI
kbb:itself if	cON>
kbb:itself period	bL8M
kbb:itself renew	aV1J
kbb:itself unless	bOM<
kbb:lateby before	2LDj
kbb:lateby cancel	b?DC
kbb:lateby you	R4YL
kbb:leave you	JJ?]
kbb:money pay	HkG5
kbb:money rent	V<Kb
kbb:money send	N@La
kbb:money within	KrI-
kbb:money you	:HdF
kbb:month you	<J@h
kbb:must by	>PE[
kbb:must tell	l7>A
kbb:must we	^?;Q
kbb:must within	BGDa
kbb:new rent	7H;q
kbb:new starts	@GWQ
kbb:new we	KD>a
kbb:new you	?J<l
kbb:not before	/D?x
kbb:not can	P7=a
kbb:not cancel	j<=F
kbb:not if	O3_F
kbb:not lateby	c;=K
kbb:not new	AKAh
kbb:not paid	EaJD
kbb:not pay	8nC7
kbb:not received	=^?K
kbb:not refund	D?Me
kbb:not renew	eCBA
kbb:not send	<<Km
kbb:not tell	U@6U
kbb:not want	jCB<
kbb:not we	cUB>
kbb:not within	7KE]
kbb:notice rent	aON?
kbb:owed after	IeH>
kbb:owed if	=ZJP
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	Bd>@
kbb:pay by	Cg<<
kbb:pay can	HDKd
kbb:pay lateby	?YAN
kbb:pay we	>XHO
kbb:pay within	C{@,
kbb:pay you	;p98
kbb:period if	cI>C
kbb:period not	fNL<
kbb:period unless	eKI<
kbb:permit ends	QKb;
kbb:please pay	LlK4
kbb:please within	CjD:
kbb:please you	^YE>
kbb:price you	=U7h
kbb:received you	9g<C
kbb:renew before	TL:W
kbb:renew by	WI@Q
kbb:renew can	&KLz
kbb:renew cancel	aMLB
kbb:renew if	qI>5
kbb:renew itself	]D']
kbb:renew not	hEE=
kbb:renew period	^I<Q
kbb:renew tell	jG?9
kbb:renew unless	xD?*
kbb:renew visit	bML>
kbb:renew year	aXG@
kbb:rent before	Paj1
kbb:rent by	UF@R
kbb:rent if	aL5N
kbb:rent money	aHGC
kbb:send we	Q=:a
kbb:send within	;0Gx
kbb:send you	>6Dp
kbb:subscri ends	RL@V
kbb:subscri not	bIIC
kbb:tell before	[G9M
kbb:tell by	6CZT
kbb:tell cancel	GW5Y
kbb:tell lateby	P?D[
kbb:tell not	d@GC
kbb:tell we	T=1_
kbb:tell within	=?>e
kbb:thanks you	Ka=F
kbb:unless cancel	hWD1
kbb:unless tell	eKI=
kbb:unless you	pD@2
kbb:visit you	9=Gm
kbb:want goeson	8JFk
kbb:want not	aEED
kbb:want we	nH<3
kbb:want you	YW1H
kbb:we after	B@An
kbb:we amount	@=Dj
kbb:we before	:CSW
kbb:we by	GQ?V
kbb:we can	9?Iq
kbb:we debit	8R_G
kbb:we from	YJ?N
kbb:we goeson	6I<n
kbb:we if	GDJd
kbb:we must	jBE9
kbb:we not	R;@]
kbb:we please	afB3
kbb:we send	NU?O
kbb:we tell	iE@@
kbb:we within	.9?s
kbb:we you	4i6T
kbb:within lateby	<R?W
kbb:within you	W;YH
kbb:year goeson	cLH?
kbb:year if	fK?A
kbb:year tell	gID;
kbb:year we	O<<_
kbb:year you	@;4q
kbb:you after	N64n
kbb:you already	IB@a
kbb:you amount	JbJ>
kbb:you apply	F:T^
kbb:you before	H6eF
kbb:you bill	?g@B
kbb:you by	D?=m
kbb:you can	:/9y
kbb:you cancel	eJ3C
kbb:you contract	=Bp>
kbb:you cut	=8?r
kbb:you dated	P_6I
kbb:you debit	>6aT
kbb:you discount	@;6o
kbb:you ends	DE,l
kbb:you form	>Ds.
kbb:you from	N9>c
kbb:you goeson	U?MS
kbb:you guarantee	A=N_
kbb:you if	7WNT
kbb:you instalment	@U>W
kbb:you itself	;?ZV
kbb:you leave	b;DF
kbb:you money	?SEW
kbb:you must	T]4I
kbb:you new	P=,a
kbb:you not	]89W
kbb:you offer	C=M[
kbb:you owed	KN5_
kbb:you pay	=PDY
kbb:you period	E;[R
kbb:you permit	9BS_
kbb:you please	IV?R
kbb:you premium	?Z?N
kbb:you received	=>Qa
kbb:you refund	S9Ea
kbb:you renew	U:*Y
kbb:you rent	.>Nk
kbb:you send	X7CU
kbb:you starts	?DId
kbb:you subscri	C;aT
kbb:you tell	D-Eh
kbb:you trial	?@]H
kbb:you valid	GJaB
kbb:you visit	>PRR
kbb:you want	r;S,
kbb:you we	V7aC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	W^Q;
kf:already	>XRO
kf:amount	?;9q
kf:apply	WaT>
kf:before	:MaP
kf:bill	@)Wh
kf:by	K@G_
kf:can	HP@[
kf:cancel	J8YT
kf:closed	=#Lj
kf:cut	HfQ?
kf:day	20Wa
kf:debit	S4Qa
kf:discount	60:z
kf:dunning	KjE<
kf:ends	J8r7
kf:from	+KT_
kf:goeson	ZSn,
kf:guarantee	XR*S
kf:if	.^MV
kf:insurance	>U;_
kf:itself	]4p-
kf:lateby	:XaA
kf:leave	5KkC
kf:month	=JQZ
kf:new	W3LV
kf:notice	I4l?
kf:offer	V0)l
kf:owed	Af=H
kf:paid	O0Kj
kf:pay	=aNG
kf:period	8Br8
kf:premium	^a0I
kf:price	AEaR
kf:received	0=Xb
kf:renew	K<l?
kf:rent	S=i?
kf:subscri	0KFb
kf:tell	H_a:
kf:trial	>FcB
kf:unless	dSk'
kf:valid	NC.h
kf:visit	Z;,i
kf:want	L=SU
kf:week	BGAg
kf:within	=SYK
kk: {D} 	N4TV
kk: {D} after	JB?h
kk: {D} already	?:0t
kk: {D} by	@?RT
kk: {D} from you	DL?^
kk: {D} guarantee	JD@e
kk: {D} not	EA7k
kk: {D} we	@D:j
kk: {D} you	8+dE
kk:after you {D} 	Ha;N
kk:after {D} 	E<7o
kk:already {D} 	KDEe
kk:bill {D} 	_33P
kk:by renew {D} you cancel	FNGa
kk:by {D} 	@"8~
kk:can within {D} 	J@Jd
kk:can you {D} 	<D?o
kk:can {D} 	BFDe
kk:contract renew {D} 	;J6r
kk:contract {D} 	FFbA
kk:ends {D} 	Aeb2
kk:goeson before {D} 	HK<e
kk:guarantee {D} 	A?,s
kk:if not {D} 	9JBk
kk:if renew {D} 	[I5O
kk:if renew {D} if not	>M<i
kk:if you {D} 	Z=^>
kk:if {D} 	R/;e
kk:insurance {D} 	B<aD
kk:lateby {D} 	-T]E
kk:must within {D} 	K:Lh
kk:new {D} 	CB<h
kk:not cancel {D} before	iNJ5
kk:not {D} 	/69t
kk:notice {D} 	p426
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI4
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NiM7
kk:pay within {D} pay	NcM=
kk:pay {D} 	:w3.
kk:renew itself {D} 	7D9o
kk:renew {D} 	<G8j
kk:renew {D} if not	?LBd
kk:rent {D} 	5EWU
kk:tell within {D} 	8'@|
kk:tell {D} 	2C<u
kk:we after {D} 	HDHe
kk:we by {D} 	G>Ig
kk:we tell {D} 	qFA3
kk:we within {D} 	?-Gw
kk:we within {D} bill dated	K:Ng
kk:we you {D} 	=8;w
kk:we {D} 	2:WX
kk:within {D} 	@H=a
kk:you contract {D} 	GJg:
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	MJ?d
kk:you lateby {D} 	R==W
kk:you not {D} 	7H@k
kk:you owed {D} 	CA=k
kk:you subscri {D} 	FJf:
kk:you {D} 	bIHE
kk:you {D} from you	JaCD
kk:you {D} you	A;6s
km:	H?Gd
km:after	4^@T
km:after bill	KnK1
km:after dated	MdN;
km:after ends	J3Jn
km:after not	@SXH
km:before	s6.G
km:before already	nLL2
km:before cancel	mNK4
km:before ends	~G<"
km:before ends cancel	aMJ?
km:before ends you	fMK:
km:before if	dH>@
km:before not	ED?^
km:before period	bMK=
km:before tell	fA8?
km:before you	X77S
km:before you dated	@EJc
km:before you ends	nHE1
km:bill	9H?a
km:by	9Up1
km:can	=;6t
km:cancel	V35X
km:closed	8;bI
km:cut	B;Eh
km:dated	UoI.
km:debit	@aAG
km:deliver	27>q
km:discount	C.Cv
km:dunning	C@YO
km:ends	S9m6
km:from	0g8N
km:from owed	J^=G
km:from received	JcC@
km:from you	8J5f
km:goeson	%>ZY
km:guarantee	@83x
km:if	4@^U
km:if not	-HXZ
km:if not before	@MCc
km:if not lateby	DMFa
km:if renew	SJp,
km:if renew itself	LNg9
km:instalment	=CdA
km:insurance	<GQX
km:itself	+8aQ
km:itself renew	;CbF
km:lateby	R9NS
km:leave	10U^
km:money	8/]X
km:month	.@=w
km:must	H5Z]
km:new	3<2y
km:not	8Y=Z
km:not cancel	AA<l
km:not pay	Bc;C
km:not tell	:IEj
km:not you	Fa@D
km:notice	_7/S
km:notice before	;JKg
km:notice tell	BDCc
km:notice you	hJG9
km:owed	3S1_
km:pay	/x44
km:permit	BFaE
km:please	_XD@
km:premium	??>k
km:price	:A0t
km:price money	BHCh
km:renew	*<aP
km:rent	29Mb
km:send	5A5n
km:starts	BY_>
km:subscri	@FCi
km:tell	nP.?
km:tell we	@?Ek
km:tell you	;NXP
km:trial	9<_L
km:unless	3B({
km:unless cancel	1K3u
km:unless cancel before	=N?g
km:unless tell	=J@i
km:visit	EGGc
km:want	eH?=
km:we	DE&p
km:we you	<JSU
km:within	7>;s
km:year	-OSV
km:you	@KC_
km:you bill	Ef<A
km:you cancel	@>Co
km:you ends	Q@VL
km:you insurance	N?;f
km:you tell	D@Cg
km:you we	M;4b
kn:	I-Ua
kn:after	<P6d
kn:after lateby	1VBa
kn:after you	C[1U
kn:already	E3,t
kn:already you	<=Hl
kn:amount within	EuF-
kn:apply	A1Dn
kn:before	;3ZX
kn:before you	9LZU
kn:bill	QP%U
kn:bill pay within	KpJ/
kn:by	4T.f
kn:by after	GLFa
kn:by already	DJBd
kn:by renew	5K@s
kn:by you	BKAi
kn:can	K52j
kn:can by	JAIe
kn:can within	H0Fs
kn:can you	W@:U
kn:can you by	D?Li
kn:can you within	I<Mg
kn:cancel	u41>
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	QG?T
kn:cancel tell	mKG4
kn:contract	37~"
kn:contract if renew	7L7r
kn:contract renew	5I2z
kn:contract renew itself	CNJa
kn:cut	T=@^
kn:day	@=Dj
kn:debit	0:WY
kn:deliver	X4=k
kn:discount	Il@6
kn:ends	:Ya@
kn:ends by renew	@MDh
kn:ends if renew	BLEc
kn:form	L;h;
kn:free	=;PY
kn:from	,ML_
kn:from you	hE?<
kn:goeson	%;=|
kn:goeson before	AK8k
kn:guarantee	<8"~
kn:if	6IAf
kn:if cancel	:BBh
kn:if goeson	;K5m
kn:if not	KQ<U
kn:if not cancel	^NL@
kn:if not lateby	a>HO
kn:if not within	:AHf
kn:if renew	?F%r
kn:if tell	4HIm
kn:if you	j,Y9
kn:instalment	=94w
kn:insurance	W6b<
kn:itself	%@0~
kn:itself period	EM:j
kn:itself renew	2I@p
kn:lateby cancel	b?DC
kn:lateby you	C9dC
kn:leave	a9@J
kn:money	>57u
kn:money within	KqI/
kn:month	Y==R
kn:must	ZB6O
kn:must tell	nML3
kn:must we	iIE>
kn:must within	BGDa
kn:new	HaAJ
kn:not	^;"a
kn:not cancel	hET8
kn:not goeson	@LVQ
kn:not lateby	l;?B
kn:not renew	bJI@
kn:not we	dIJ@
kn:not within	7KE]
kn:not you	G]<I
kn:notice	g,"K
kn:notice rent	aON?
kn:offer	B:aE
kn:owed	GX*Z
kn:paid within	MfN9
kn:pay	/~4,
kn:pay amount within	MfM9
kn:pay by	Ed<?
kn:pay lateby	?YAN
kn:pay within	Cu@2
kn:period	.HS_
kn:permit	hEFC
kn:please	Sa6H
kn:please pay within	MhL8
kn:please within	CjD:
kn:premium	>1Gk
kn:premium money	NGCc
kn:price	;@VR
kn:received	C2Jf
kn:refund	]7?^
kn:renew	0A"~
kn:renew by	=KAi
kn:renew if not	dNM;
kn:renew itself	-D3z
kn:renew itself period	EM:j
kn:renew period	9K<n
kn:renew tell	jLL2
kn:renew unless	dNJ=
kn:renew unless cancel	aNL@
kn:renew visit	aMMA
kn:rent	B3hL
kn:send	I88d
kn:send within	=2Hv
kn:starts	8BeE
kn:subscri	G,s7
kn:tell	j0-M
kn:tell lateby	Q?F]
kn:tell not	aGKB
kn:tell we	VC@P
kn:tell we within	4-Gy
kn:tell within	=?>e
kn:tell you	]VZ;
kn:trial	@Aj7
kn:unless	V<>X
kn:unless cancel	hLF8
kn:valid	+4n;
kn:visit	XI[@
kn:want	e82B
kn:we	T-6d
kn:we after	EABk
kn:we by	=TBW
kn:we goeson	HK?a
kn:we please	aFHA
kn:we tell	k?<<
kn:we tell you	6XCW
kn:we within	/;?p
kn:we you	"W.m
kn:we you lateby	R[9I
kn:we you within	MeM<
kn:within	2f6Z
kn:within lateby	=R?W
kn:year	25_Q
kn:you after	KGIa
kn:you already	0DBu
kn:you amount within	McL=
kn:you before	J@i>
kn:you by	=7Fs
kn:you can	AD?l
kn:you contract	L@l5
kn:you ends	WQ@M
kn:you form	BFm5
kn:you goeson	=CVR
kn:you guarantee	GE6n
kn:you if	?ZWG
kn:you lateby	LU2U
kn:you not	WB<V
kn:you owed	@:9r
kn:you pay lateby	@XBO
kn:you period	A@_J
kn:you received	4>Sd
kn:you renew	U?1W
kn:you rent	9GT[
kn:you subscri	AFr.
kn:you tell	H92b
kn:you want	_?;H
kn:you we	S8XL
kn:you we tell	aKFB
kn:you within	<M:a
kp:after	S6D^
kp:already	GFaI
kp:amount	7d>L
kp:apply	&@Jp
kp:before	"N;v
kp:bill	E];R
kp:by	J@Ea
kp:can	*5@~
kp:cancel	8?'{
kp:closed	GX?X
kp:confirm	j@W6
kp:contract	a9]=
kp:cut	*ACo
kp:dated	3jIC
kp:day	-3a]
kp:deliver	-DGh
kp:discount	7;Rb
kp:dunning	S,8l
kp:ends	X<;^
kp:form	U0Ca
kp:free	?XaD
kp:from	*LV^
kp:goeson	n5<I
kp:guarantee	=3Re
kp:if	SF6a
kp:instalment	@V9Z
kp:insurance	iP:E
kp:itself	u;&C
kp:lateby	;9@s
kp:leave	R-MU
kp:money	8dMI
kp:must	@>/u
kp:new	^8;Y
kp:not	LU>X
kp:notice	#4=~
kp:offer	85Wa
kp:owed	1u4D
kp:paid	EcOC
kp:pay	2fDQ
kp:period	cOQ<
kp:permit	PX;Q
kp:please	EI4h
kp:price	-PLa
kp:refund	*CEn
kp:renew	a;7T
kp:rent	H?Oa
kp:starts	V[b1
kp:subscri	Z;SM
kp:tell	3RFb
kp:thanks	:DP^
kp:trial	F3n6
kp:unless	?S=_
kp:visit	hG)I
kp:want	4I6r
kp:week	KG*o
kp:within	0OHa
last	YQq&
n:#	S]?G
n:%	:NQO
n:.	V]2H
n:;	;QCb
n:a	.aMP
n:aan	WA;a
n:abonnement	@J[I
n:about	>@>n
n:account	VD8a
n:after	>U/]
n:again	J9Cn
n:agreement	EHh9
n:al	LL5^
n:alle	8;2v
n:almeno	]@<L
n:alor	>3dE
n:als	U79^
n:altri	0U+g
n:an	aFV<
n:and	(YWO
n:annuo	JJ5j
n:another	@I1o
n:antelación	hE@<
n:any	@IGf
n:aprè	>8:s
n:are	BN4d
n:at	a<2U
n:au	XP5N
n:auf	@Kh;
n:automatically	@NJd
n:automatisch	EK:f
n:automática	AMEb
n:avez	@S?W
n:aviso	a:>G
n:back	G=Bk
n:bail	CLbC
n:baja	^<5I
n:be	5O?e
n:bedrag	MgL9
n:been	CD7m
n:bei	AL<f
n:bent	JF>g
n:bezwaar	N@Na
n:bij	@<@o
n:bill	?MG^
n:binnen	/a/T
n:bis	T<5a
n:bitte	BT=Z
n:blijft	?A9m
n:blijven	EACi
n:brief	bIHD
n:by	V=9Y
n:cada	:?@l
n:can	FJCe
n:cancel	aLED
n:carencia	GE;g
n:cette	McM<
n:che	<[OL
n:ci	RZ=H
n:client	JX>S
n:comptez	F=Aj
n:con	e.HF
n:conclu	BJg:
n:congé	eF@?
n:conservé	DECd
n:contrario	jML6
n:contrat	<AaG
n:contrato	9ESW
n:contratto	<Cj?
n:d	CW6^
n:da	IP+c
n:daarna	6Z3a
n:dan	^K&Q
n:danach	2?/z
n:dann	JZ;O
n:dans	9V8Y
n:dat	PN7W
n:del	Z:h8
n:demande	UD<S
n:den	;[AQ
n:dentro	7W4V
n:denuncia	O:@i
n:deposito	HG@c
n:depui	@94u
n:der	=LVP
n:des	CG>d
n:despué	CB?h
n:deux	W;=b
n:deve	daL8
n:dice	WI;X
n:disdetta	s;82
n:dispone	Fm?5
n:donné	]B@P
n:door	9C6q
n:dopo	>4:w
n:du	=S8[
n:dura	>;dC
n:duración	>Au,
n:durante	>>8s
n:durata	39o6
n:durée	+8q7
n:duurt	=Bl6
n:délai	QT7P
n:een	c2IM
n:eerste	@>[K
n:eine	N]Z?
n:einhaltung	gHK9
n:either	aMMA
n:el	AW8Y
n:elke	@;8t
n:en	(V"n
n:entro	3_/S
n:er	T8LW
n:es	J;eB
n:est	X%XP
n:et	=Q6b
n:etwa	>IEi
n:euro	G<R]
n:every	BG8o
n:extend	:I>n
n:factura	9aKF
n:factuur	M7Ki
n:fall	c=@K
n:first	HG?c
n:for	69Se
n:frist	ZK2O
n:from	hIC;
n:further	1_3X
n:für	G4aP
n:garanti	LFAc
n:garantie	IA:l
n:garantía	GHAe
n:garanzia	HI?f
n:get	=HFg
n:gilt	Y=[@
n:give	L8>^
n:ha	9DXR
n:has	^@CR
n:hasta	EFGc
n:have	FN<a
n:heeft	7gZ8
n:höchsten	=EBl
n:i	2T,b
n:ihr	aHNB
n:ihre	CBFe
n:il	]SV=
n:in	=@"z
n:innerhalb	6P?Z
n:innert	Df>?
n:is	8JUX
n:ist	9gQ>
n:it's	aD8H
n:jeweil	%CQg
n:jusqu'à	?ELc
n:kan	AB?k
n:kann	Q?GV
n:klachten	L:Kg
n:komt	BF>e
n:krijgt	2E8q
n:kunt	G>Hh
n:können	L@Ld
n:kündigung	LF<[
n:kündigungsfrist	c?6D
n:laat	J<Ca
n:last	;?3w
n:laufzeit	T7d<
n:least	a?=K
n:les	+W9^
n:less	iKJ9
n:like	5EaK
n:lo	eS;=
n:loopt	<EaK
n:looptijd	BGm3
n:los	5a(W
n:länger	;BFh
n:läuft	/EgB
n:maar	iJ^/
n:mail	b;<H
n:massimo	C@Ai
n:may	7KLh
n:me	jAB9
n:melden	F@He
n:meno	bMJ?
n:met	K8Da
n:mindesten	F@Cd
n:minimum	=BaF
n:minsten	Z<7R
n:mit	U2-[
n:moin	L:6c
n:moment	=LKa
n:momento	5JHj
n:more	U;B[
n:muss	cEEA
n:must	H9@g
n:más	746|
n:máximo	@CAf
n:mínimo	XCa=
n:na	B;VU
n:nach	:a7P
n:net	Ak2;
n:nicht	hG=B
n:no	g30G
n:noch	<=4r
n:nog	.c*P
n:non	EW3[
n:not	[]@?
n:notice	j;7?
n:nous	_I;I
n:nuevo	GJEb
n:nur	=<_N
n:o	dFFH
n:of	B<aN
n:ogni	<G0u
n:om	AZ3U
n:on	*='~
n:once	K>Hg
n:ons	X=_=
n:ook	@C@i
n:op	<>U]
n:opzeggen	dA@@
n:opzegtermijn	R98V
n:otro	*D7{
n:ou	;:Ao
n:over	DO1g
n:overeenkomst	=KbE
n:pagamento	FkA5
n:paid	IcCB
n:par	Z*=c
n:para	Q=1g
n:parviendra	D?Ih
n:pas	QC?W
n:pasado	H@Jd
n:payable	HsD-
n:pec	oHB5
n:pendant	<8Cl
n:per	S)SS
n:period	@NJa
n:periodo	<DUR
n:più	;U.c
n:plan	?HGa
n:plazo	5Jl;
n:please	RqE.
n:plus	R47a
n:poi	7ICl
n:por	42Uc
n:pour	@7ZV
n:preaviso	d@C?
n:preavviso	RA8X
n:primero	HBAe
n:prorroga	IK;a
n:prorrogado	FMBc
n:préavi	u:*5
n:prévenir	4FDn
n:périod	:IN]
n:que	a05T
n:queda	<EAm
n:raccomandata	gKJ9
n:rate	VC@V
n:reclami	J@Fa
n:reconduction	=ECh
n:reconduit	GK:f
n:renew	=I8r
n:renouvelé	aM<P
n:renovado	?NDe
n:rent	CJAi
n:renueva	>K9j
n:repart	@J6o
n:report	D>Kf
n:resta	EH>j
n:rinnova	9M;m
n:rinnovo	RI<a
n:roll	:K4p
n:régler	IgL8
n:résiliation	nDB2
n:sagt	dLJ<
n:salvo	eLL:
n:sans	@RLX
n:sauf	cECE
n:schriftelijk	e6GN
n:se	(FLl
n:seit	FAAi
n:sera	8=6s
n:si	>6Nc
n:sich	0H4z
n:sie	ZH0Q
n:sigue	DJ7k
n:sind	<X1W
n:solito	DBFe
n:somme	MaLA
n:sont	<XBR
n:sous	<V;W
n:spese	?ZCR
n:stilzwijgend	6K3t
n:su	5BWY
n:successive	;K8n
n:sur	FKEb
n:take	A8@p
n:te	Oe7C
n:telken	.E,~
n:term	)Om8
n:termijn	b@SC
n:terminat	dMM=
n:termine	La2L
n:than	L<;e
n:the	X/FU
n:then	RF2d
n:tiene	9K=d
n:time	:IDi
n:to	QR*V
n:tot	J8;h
n:tous	L@Eh
n:tout	:ABj
n:trascorsi	D3Aq
n:tu	VCg7
n:twelve	@IYN
n:tácitamente	FN;i
n:uiterlijk	aD?G
n:um	0X;e
n:un	^TJ@
n:una	V2VL
n:und	X[2G
n:unles	yCH%
n:unpaid	JE>g
n:uns	n:B<
n:upon	NG@a
n:us	]=?Q
n:uw	>?Ge
n:va	QI1^
n:vale	56]L
n:vanno	D>?n
n:vast	?DaD
n:vengono	HACg
n:verlängert	7J<o
n:verlängerung	<ICh
n:vertrag	9AaF
n:vez	B9Dp
n:vincolo	@IPW
n:voor	F7[N
n:vos	CAFg
n:votre	/HSV
n:we	e38D
n:weer	9C2t
n:weitere	=HCi
n:wel	aEGD
n:wer	cDAE
n:werden	F2Hm
n:which	7IXV
n:wie	<A6p
n:wieder	GB;f
n:wij	>2?p
n:will	9FCk
n:wir	K&9l
n:wird	P,X_
n:with	9CQd
n:within	;V<Y
n:worden	AD<k
n:wordt	3SaK
n:writ	l>I;
n:wurde	9FcE
n:ya	9H<l
n:you	L/_U
n:your	Y.b@
n:zijn	V]@F
n:zit	AG>j
n:¤	8W"j
n:à	Nh@C
n:è	-2Tf
p:!	+-a[
p:%	+NGa
p:.	GDGf
p::	QT=T
p:;	.?6{
p:?	e"4a
p:a	I<ZU
p:aangegaan	TK;X
p:ab	BM@c
p:ablauf	FG8c
p:abo	N@WS
p:abonnement	?IaL
p:about	V=_B
p:accident	FF>h
p:account	B>Pa
p:advance	E=Di
p:af	N>=b
p:afschrijv	K=Md
p:after	J9I^
p:alla	E5>m
p:alle	S;NR
p:almeno	H;Gg
p:als	=VTL
p:also	JDFa
p:altro	XG>O
p:an	:2Km
p:anche	:M<g
p:anno	eFA>
p:annual	CILb
p:année	iZ;<
p:another	fDI>
p:ante	=/=w
p:antelación	=FGk
p:anual	WU:I
p:anualidad	<@Gi
p:any	3L;j
p:app	[;8X
p:apply	CKFd
p:arrive	O>6d
p:art	P,Hd
p:artikel	L3Sg
p:artículo	I=XT
p:ascensor	XU1Y
p:assicurazione	K?:k
p:au	JQ1]
p:auch	8=Gl
p:auf	<2^[
p:auszug	LSb:
p:auto	WY;F
p:automatically	aIDA
p:automatico	h78H
p:aux	LYb;
p:avant	9?7v
p:avanti	kLM4
p:avec	9[SG
p:avez	H;Bi
p:avis	I<P^
p:año	a;8R
p:b	G;SX
p:back	;B^H
p:bail	HF=^
p:baja	8FBn
p:balance	C0T^
p:banco	JC=b
p:bank	=DIj
p:barca	K]_:
p:basta	<HVU
p:be	-DSc
p:before	,>7~
p:beginn	FEh:
p:beginnt	aJV@
p:bei	%K<p
p:beide	N<Id
p:beitrag	fI@=
p:bent	G<Hi
p:bescheid	?E>i
p:betaalt	@R=X
p:betal	aX7D
p:betalen	<Q>Y
p:betrag	GaFC
p:bien	E=Hf
p:bij	&-a^
p:bitte	?N4c
p:bleibt	iQD5
p:blijven	T]_7
p:bonjour	]1i3
p:brauchen	8CHk
p:buiten	@AhG
p:by	U8VN
p:c	Y8QN
p:c'est	OX@N
p:cada	]?CQ
p:caldaia	LB;a
p:call	=L[N
p:can	;<Jf
p:can't	ILFa
p:canone	@ABk
p:capital	C=_G
p:card	8DaF
p:carga	8;bG
p:cargo	^f59
p:carri	cXI;
p:carta	Q;Ef
p:carte	VOd8
p:cas	DBFj
p:casa	:A=l
p:caso	C@QX
p:ce	9HFc
p:cette	=.=w
p:chaque	U=IZ
p:charg	9HXU
p:charge	HJDc
p:che	^/RH
p:chf	>oD:
p:chi	T5>]
p:claim	?8Io
p:cliente	e45J
p:clos	QJ>[
p:como	N:H^
p:compte	7@6q
p:compter	Da7H
p:comune	;BfH
p:con	N;LZ
p:conclu	RJ9]
p:condizioni	PD?a
p:contract	@>jD
p:contrat	j/@B
p:contrato	U<TK
p:contratto	R7OR
p:correo	U]<D
p:corte	H??h
p:courrier	:EQa
p:court	[L=P
p:cover	MFCc
p:cuenta	GG;e
p:cuota	a97O
p:customer	SA2i
p:d	T<TM
p:d'année	kJI3
p:da	]Y,F
p:daarna	e</G
p:dag	>A:q
p:dal	8HbK
p:dalla	P;Ah
p:dalle	NT<[
p:dan	GG)h
p:danach	dGHA
p:dann	^9;K
p:das	>DaO
p:dat	dN=G
p:date	<n,D
p:day	7@Bm
p:days	BDBm
p:dear	FDdA
p:debit	8IKj
p:dei	G8Q]
p:del	IZ,a
p:dem	:76x
p:demeure	@YDN
p:den	c8SF
p:derzeit	iJK7
p:des	48Xe
p:descuento	=?YX
p:desde	=O&e
p:despué	3a8^
p:deux	Y:UL
p:deve	MH8a
p:deze	LX4S
p:di	@HQX
p:die	Ua7J
p:dies	>a@M
p:direct	8GIk
p:dit	_N7O
p:do	ES7[
p:doen	Sa>A
p:does	BLDc
p:doet	E<Bk
p:domain	NaGC
p:don't	W];E
p:dont	M=;g
p:door	_<MN
p:dopo	H4+n
p:dos	Ed;J
p:due	.b;T
p:dura	aR?D
p:durata	N@[K
p:dus	8XXQ
p:duur	>KUV
p:duurt	<FYX
p:délai	?^3O
p:día	@8XV
p:e	aL@K
p:een	H@8i
p:eens	89^^
p:eerder	4Y8b
p:eerste	J<=h
p:efecto	;E[^
p:ein	A?-p
p:einddatum	6==o
p:einde	ALBf
p:einen	B8@p
p:einer	>6At
p:elle	a8MP
p:ende	H.YW
p:endet	@KP[
p:ends	8IFm
p:ensuite	^>DI
p:entro	0'Aw
p:equipo	Q8LY
p:er	PeP<
p:era	F>Ai
p:erstellt	EDBg
p:es	7[?[
p:escrito	CKHd
p:essere	F?Cf
p:est	T;RQ
p:está	a9=L
p:euro	Qna+
p:every	G@Hb
p:example	C[9X
p:expir	LC?]
p:f	XD=]
p:facture	;WAZ
p:facturé	R=JZ
p:factuur	^U@C
p:faire	[:JN
p:faut	Ja@L
p:fecha	0/aV
p:fee	;N;^
p:fest	bUK>
p:fin	W9=Y
p:finisce	_Ja8
p:first	IBAa
p:fixed	7@?n
p:fois	J7cD
p:formule	aE5T
p:fr	@a^6
p:frau	95^O
p:frist	=4Vb
p:full	@BWW
p:fällig	QA?[
p:für	Q]/L
p:gaan	[L?O
p:garage	VI^?
p:garantie	?>:n
p:garantía	D8Bm
p:gas	;@;m
p:gebühr	0Y@X
p:gegen	@6?p
p:geht	@_:W
p:gekündigt	@NE[
p:geld	QI;_
p:gentile	X?@[
p:genügt	ICIe
p:geschlossen	PI:_
p:gezahlt	CDGa
p:give	;FHh
p:già	[A1a
p:gli	A7?o
p:go	;=Qa
p:goed	B<Ia
p:goes	V<_?
p:good	OJ:d
p:gracia	X<KU
p:grati	?>ST
p:grazie	JV@U
p:h	/EHo
p:ha	lS-=
p:haben	?1[W
p:habrá	GDEa
p:hace	Wd4=
p:hallo	D:@j
p:has	[M4M
p:hasta	U(0g
p:hat	>=aO
p:have	@cAK
p:hay	F=Cc
p:hebt	=Q[G
p:heeft	9Oh?
p:hello	A;Fa
p:het	HK0i
p:hoeft	[?ES
p:hora	<BFk
p:huur	>G?f
p:hábil	JCGb
p:i	7XSP
p:i'm	>W3^
p:ich	ZA;Y
p:if	YI/R
p:ihnen	ON8X
p:ihr	Z/aD
p:ihre	aWM@
p:il	@XLU
p:im	a2CP
p:in	P?HZ
p:inachtnem	:LGg
p:includ	7CGq
p:indeterminato	?HJc
p:información	G@PY
p:innerhalb	9[<S
p:instruction	KB?a
p:interest	>TC[
p:is	CP=a
p:ist	SA9]
p:iva	FhD:
p:ja	?A5n
p:jaar	XL7T
p:jahr	baD8
p:janvier	O9bK
p:jeden	DB?j
p:jeweil	kaJ0
p:jullie	]J?L
p:jusqu'au	N9D]
p:jährlich	fHV6
p:kan	E6Ka
p:kann	D?>j
p:karte	F?:h
p:keep	aG6J
p:keer	IaLB
p:keine	T><U
p:kleine	K]3S
p:know	aD9E
p:kosten	IR8W
p:krijgt	ZR8R
p:kunt	7R3f
p:kündigung	P@G[
p:l'abbonamento	cKCA
p:l'anno	WC=]
p:l'avance	GF@h
p:laat	Ga=K
p:lang	FD7m
p:las	R66a
p:later	?56w
p:laufende	4DaF
p:laufzeit	J@bE
p:lease	aFZ<
p:least	DKAg
p:legal	HH<i
p:lei	_E:K
p:let	aB>C
p:letter	CdSA
p:lettre	D?Ck
p:lid	baH9
p:liever	kL>A
p:like	/>Ln
p:list	RA;Z
p:lo	Ig)L
p:local	N6RZ
p:loopt	T=3V
p:lopende	QK>Y
p:los	;)Ct
p:läuft	Y5:T
p:m	>PWS
p:ma	B;(y
p:maand	Sa2O
p:maar	8^8Q
p:mag	7<_P
p:mail	D:VW
p:mancanza	;6>r
p:mando	MT<U
p:mantenimiento	aMHA
p:mañana	<CHj
p:me	d:*G
p:meer	I*Le
p:melden	TY<J
p:mensual	OaAB
p:merci	[?NM
p:mes	VaX7
p:mese	X=CV
p:met	G(_U
p:meter	DaJF
p:mindestlaufzeit	Z9GR
p:mise	8VTL
p:mit	89<t
p:modem	_H>F
p:moet	GB?f
p:mogen	6GAn
p:moin	E8Aq
p:mois	9DRa
p:moment	0V@e
p:mon	HIGa
p:monsieur	DaTA
p:month	^5JG
p:more	Y=QI
p:muss	DH=i
p:must	<CAn
p:muy	>>WW
p:más	kaI5
p:möchte	<MKe
p:müssen	G:;i
p:na	D=Id
p:naar	OZa>
p:nach	JX;Q
p:nada	f><D
p:natural	AX5T
p:nel	EF<g
p:neu	cRC<
p:new	@*Pm
p:next	Q>E[
p:nicht	MM)]
p:niet	aW)I
p:nieuwe	haG4
p:niks	dHX8
p:no	;MM]
p:noch	2EaP
p:nog	0^XE
p:noi	^9DK
p:non	J.L^
p:nos	JE7a
p:nostro	AA:i
p:not	/IFp
p:nota	1aIP
p:notice	:DBm
p:notre	BeI@
p:nous	TZX;
p:nu	mF;A
p:nulla	?J<g
p:number	@C@l
p:numero	<C^M
p:nur	Wa<E
p:o	'VTT
p:oder	X@?T
p:of	@HUX
p:off	-RaP
p:offerta	8KFh
p:oficina	Za<@
p:ogni	DBEf
p:ohne	]H;P
p:oltre	>a<G
p:on	aC?Q
p:once	B@N_
p:only	<B6q
p:ons	L7WN
p:ont	_KX<
p:onze	GZa=
p:ook	ZM9O
p:op	L;Ga
p:opzeggen	7F3s
p:opzegtermijn	<A3r
p:or	LV5T
p:otro	q<65
p:ou	@NK[
p:our	DS5a
p:out	aLPA
p:over	^Z>D
p:overeenkomst	aI1S
p:p	W7;c
p:pagamento	A?Fk
p:pago	@XGN
p:paid	<:]M
p:paiement	K=Gg
p:para	S5IW
p:part	aQKB
p:parte	@UYK
p:partir	C>_K
p:pas	NaOA
p:pass	;FEh
p:passe	K?PY
p:passé	<HKf
p:pay	7=TZ
p:payment	>T?X
p:payé	JdQ;
p:pec	HCFg
p:per	J=Ce
p:period	P;:^
p:petit	JKl5
p:peut	?FDi
p:piano	:FaR
p:pièc	W?Aa
p:più	4ITX
p:place	P?NT
p:plan	T7[H
p:plazo	X3;^
p:please	?DBj
p:plus	S,TU
p:poi	gW>8
p:policy	<B<p
p:polizza	I;^L
p:por	jRA8
p:posto	RW[?
p:preaviso	/CUa
p:preavviso	D>Gb
p:preisgarantie	?BWV
p:premium	JPd<
p:presente	PR2_
p:prezzo	=IV^
p:pric	DFLc
p:price	?HIf
p:prima	5GX[
p:prime	:XVK
p:primera	GCDc
p:print	DHFa
p:prix	D?WZ
p:prorroga	bB?D
p:prélèvement	W;TL
p:próximo	EV=X
p:puede	>7=r
p:puis	a@GL
p:put	CG=i
p:può	87XW
p:période	^@>M
p:póliza	ZF:O
p:quando	8A]P
p:queda	;QJX
p:quello	cDFC
p:qui	8aUD
p:quindi	aBOD
p:r	>DJc
p:rappel	FcP>
p:rata	E]@K
p:rate	M:QX
p:read	BGEc
p:recesso	ABKa
p:recibo	JU7V
p:recommandée	EKEb
p:reconduction	F=@e
p:reconduit	_G@K
p:regola	FF>f
p:reken	aN=G
p:relance	LaGB
p:remplacement	EABe
p:renew	0A<y
p:rent	OA>]
p:rental	C?Oa
p:renueva	bHBC
p:resta	AM9d
p:reste	/Z=a
p:restez	A]8Y
p:retard	N<Le
p:return	Y?AR
p:rien	QV:W
p:ring	JKFb
p:rinnova	eE??
p:rinnovo	[A7T
p:rinuncia	ECHe
p:rond	@DSa
p:runs	aHHE
p:réception	DaP?
p:réclamation	CJGd
p:s	S:8c
p:salvo	D<Jk
p:samedi	Y>AV
p:sans	K/O^
p:sarà	=;=p
p:sauf	KT?V
p:scade	TF7T
p:scadenza	N??a
p:schade	T<SP
p:schreiben	DBAh
p:schriftelijk	WG?V
p:schrijven	=EEf
p:se	SG?W
p:season	ML:g
p:sein	DH@h
p:sera	O3PU
p:serve	AF>k
p:service	O>]H
p:servicio	Ma?F
p:should	DA@g
p:sich	gY@8
p:sie	8"D|
p:siempre	X@LO
p:sigue	a6RK
p:siguiente	]4a<
p:sin	J75i
p:sind	HYd@
p:siniestro	]8BY
p:so	a^A?
p:sola	lKP5
p:solde	I<Kf
p:solo	EVa?
p:son	M<If
p:sono	XeS6
p:sonst	<MSU
p:sont	S1;i
p:sous	?GBh
p:spese	7kL=
p:spätesten	E<Gi
p:stand	ICb@
p:start	aFW?
p:statement	LDFb
p:still	?[TL
p:stoppen	@DZS
p:stopt	@AIh
p:sua	>E;j
p:sur	EI>c
p:t	>Z/_
p:tard	>6Ir
p:tarde	E@Ci
p:tarif	:AQc
p:tarifa	8>Kd
p:tarjeta	KX_;
p:team	7:?q
p:tecnico	DGCf
p:tegen	I;aO
p:telken	gH?9
p:tempo	6BFm
p:ten	HGDa
p:tenant	KJ<g
p:term	JcNA
p:terme	eGCA
p:termijn	>KCi
p:termine	a=FN
p:than	274}
p:that	:8Ji
p:then	hQ?;
p:they	]B9H
p:this	I8B_
p:through	HaCD
p:ti	[U=T
p:tiene	RACa
p:todo	?TEV
p:tot	SW>M
p:total	Hl.?
p:totale	ES>U
p:toujour	^eD7
p:toute	@K=h
p:transferencia	?a8Q
p:tu	a6a7
p:tácitamente	VC>V
p:término	Y==W
p:ufficio	GBEb
p:uhr	D3Hh
p:un	G)4z
p:unbestimmte	O:L_
p:und	VR+T
p:under	KV=U
p:une	F:^T
p:unit	MA8e
p:uns	NG2_
p:up	X5]D
p:us	R58[
p:usted	>5;{
p:uur	>R)l
p:uw	=CVX
p:v	>59r
p:va	W;AU
p:valable	DIJa
p:van	GM9c
p:vanaf	;3Cq
p:vanzelf	aIFC
p:vast	a@X>
p:vencimiento	S=<c
p:venerdì	a@FI
p:verlengd	WF?Q
p:verlängert	gFJ;
p:verzeker	Q9Bh
p:vez	K<<g
p:vigencia	DABe
p:vigente	cD;H
p:virement	O;M]
p:visit	RG<Z
p:visite	V>GW
p:vivienda	DFCe
p:vom	X]N@
p:von	ZU_7
p:voor	Pd8G
p:vooraf	GCKb
p:voorwaarden	;=Pe
p:vor	<QK]
p:vorher	@;Bn
p:votre	YNa?
p:vous	;ROV
p:want	CT>Z
p:was	R8<]
p:we	dPJD
p:week	IL1o
p:weer	9EAm
p:weg	]:DS
p:weiter	T0CY
p:weitere	]?CV
p:werden	>W;T
p:werkdagen	C<=l
p:weten	>@QZ
p:what	Ed<D
p:where	CIGc
p:which	_F>K
p:wieder	e7GH
p:wij	Ia3K
p:wil	BF9k
p:will	<8UY
p:wish	JJGa
p:with	+PP[
p:within	9R;e
p:without	[@?V
p:won't	<CRZ
p:worden	ZZM@
p:wordt	bV1E
p:work	::2|
p:writ	KJEa
p:write	4CHo
p:written	AJHb
p:wurde	RC>[
p:x	H:?h
p:y	OU?P
p:ya	=0?q
p:you	;QOZ
p:your	J>YS
p:ze	:CCk
p:zelf	6R;e
p:zijn	2T6]
p:zit	RD?Z
p:zonder	]gE4
p:zu	Lf@E
p:zum	D2Nf
p:zur	aQEG
p:¤	;dKH
p:º	aL;P
p:è	eF<F
p:échéance	]@2T
p:été	aU[7
p:être	D=V[
p:über	CIfA
s:# #	4NE^
s:# :	NN;]
s:# a	9Qg>
s:# days	FFGe
s:# de	7[aD
s:# der	Aa?M
s:# die	D=fC
s:# for	JFAa
s:# il	@QDU
s:# in	I>8n
s:# klachten	MBIa
s:# la	4VJa
s:# le	>_X?
s:# les	KaFB
s:# per	GB3r
s:# term	@[EM
s:# your	C5Oa
s:# {x}	=TFT
s:# ¤	>A:f
s:# à	DaBE
s:# ⏎	6a6[
s:. #	XB4Z
s:. a	a[6H
s:. are	>XGS
s:. art	>8bI
s:. cas	BFKb
s:. caso	T8;f
s:. chi	7F9o
s:. contract	8GWQ
s:. contrato	<JaJ
s:. contratto	GIi9
s:. dat	IdA?
s:. de	1JN_
s:. die	5@aW
s:. el	^0>N
s:. en	DAEd
s:. est	:HO]
s:. garanzia	HJ>g
s:. i	@?aK
s:. il	@<[V
s:. in	AR<a
s:. is	@NJa
s:. je	Mb9G
s:. krijgt	;_EO
s:. kunt	;KIi
s:. law	ABEi
s:. le	3HDj
s:. lo	579x
s:. melden	FDKb
s:. no	WF@Q
s:. non	aaE;
s:. nouvell	IMBb
s:. per	gGG;
s:. reclami	L7Gl
s:. se	^95J
s:. sie	YW@G
s:. su	NG=b
s:. term	<HYL
s:. the	Z=WE
s:. u	>b:Q
s:. vertrag	@IVS
s:. votre	B?k9
s:. vous	Lgf/
s:. wer	RB@[
s:. wij	GVb?
s:. will	=<Fn
s:. you	HW?U
s:. {x}	;D=o
s:. ¤	Jg=?
s:. ⏎	WZ6G
s:: .	WD3Z
s:: con	<??m
s:: de	8C_P
s:: entro	?8XX
s:: sous	ICGb
s:: {x}	J99h
s:: ⏎	IZ@V
s:; la	:JAk
s:? het	Z2?X
s:a #	HcAA
s:a de	@;Ra
s:a del	<A@k
s:a indeterminato	;MHe
s:a of	I=^H
s:a period	=VGV
s:a prórroga	hKH9
s:a que	hNM7
s:al .	L?HZ
s:am .	aGZ<
s:and a	IcQ<
s:are for	LH>f
s:art #	C=VW
s:at time	dJK<
s:au .	=;:p
s:au de	;J5i
s:be for	AMHc
s:be in	E=Ik
s:bis .	KF?]
s:bis kündigungsfrist	aJ>H
s:bis ⏎	T@[B
s:by at	cMM<
s:chf #	GjC6
s:cliente en	KFFd
s:con antelación	oIB2
s:con de	<LGi
s:contract on	EMDc
s:contrat {x}	aGBB
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	?@XS
s:dans délai	=R?W
s:date {x}	GN@a
s:date ⏎	Fh::
s:de #	@]MF
s:de .	?JOZ
s:de al	E@Ig
s:de binnen	M=Ld
s:de con	F@TW
s:de en	aa<=
s:de is	<Z?T
s:de part	aD:I
s:de se	D>VU
s:de van	AIdH
s:de wordt	<VaJ
s:de y	/GXf
s:del .	BN;]
s:del al	aH<M
s:del en	>IGg
s:der und	eCH?
s:der wird	SbU;
s:des :	BFAf
s:di in	dC>C
s:di non	BG;j
s:die beträgt	BEh=
s:die von	9FCj
s:du :	7=Df
s:du de	?CTY
s:durata il	LMe;
s:een .	aXH=
s:een van	_B>L
s:eine von	TV^=
s:el .	%RXT
s:el con	V<[K
s:el de	=KMX
s:el del	cHO@
s:el no	bJJD
s:el podrá	>?Hj
s:el puede	dNN<
s:el que	;]XK
s:el se	@L[M
s:el y	DE?d
s:el ⏎	@5VU
s:en #	>YNI
s:en .	9F[O
s:en daarna	CL<d
s:en jusqu'au	BL?b
s:en plazo	8L3c
s:en {x}	7K@l
s:en ⏎	d=a:
s:ends {x}	aKBI
s:entro {x}	>ITU
s:er mit	aOO?
s:er sich	ELBa
s:est dans	L@Hc
s:est le	B@YO
s:est par	:KP]
s:est pour	LGj5
s:for .	<LGg
s:for further	TI7Z
s:for period	ANBe
s:for to	>D;o
s:for unles	jLL7
s:fr #	=i:;
s:ha di	CLaG
s:hasta {x}	=;7p
s:het .	=^=J
s:het binnen	2JDd
s:ihr läuft	FLHa
s:il a	@B6n
s:il di	/=>m
s:il e	fGM?
s:il in	UK_>
s:il per	?CXR
s:il può	=CDk
s:il si	AKAe
s:il va	@VHV
s:il è	@^WA
s:in .	aT=A
s:in :	DDh;
s:in di	PS@S
s:in e	QIa?
s:in last	DCHd
s:in momento	1HFn
s:in within	E=Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	AiC;
s:is .	Ya/@
s:is for	@C]M
s:is than	KCJa
s:is {x}	Aa7J
s:it be	CLaD
s:it for	GMBd
s:jederzeit einer	1GJo
s:jeweil {x}	hML6
s:jusqu'au .	>HRa
s:la .	bJ5H
s:la :	V>DS
s:la al	AHJc
s:la de	3=_S
s:la del	=5Yf
s:la des	9>=m
s:la di	?aZ=
s:la en	5]?X
s:la in	BDcE
s:la le	PbA?
s:la no	b7CC
s:la per	;CRV
s:la è	<C;k
s:las se	:UJZ
s:laufzeit {x}	aH<D
s:le .	F2UU
s:le avec	3FDn
s:le et	QK7a
s:le la	KaFD
s:le peut	7HHk
s:le que	?FbG
s:le si	EDGd
s:le un	?d<A
s:le {x}	DF9f
s:les de	J:Fi
s:lo con	KI<a
s:lo in	AHHd
s:los de	GA=j
s:los se	EBDg
s:m ⏎	:GTc
s:may this	?KKa
s:met van	bH:F
s:must it	gKG<
s:ne pas	@=WT
s:nicht .	@DDj
s:nicht einer	kMH6
s:niet .	;SFa
s:niet met	G9Jl
s:non disdetto	gOI<
s:not .	EIGb
s:not than	aDCF
s:of #	JV>S
s:of .	?=>r
s:on and	XH?W
s:op .	?>1l
s:op {x}	7=;v
s:op ⏎	b8UM
s:oponerse la	lML4
s:over factuur	M8Mh
s:par de	d@KG
s:par recommandée	dKE;
s:per .	8@0z
s:peut le	6IIj
s:please within	LeL;
s:poi avanti	aG>N
s:por con	cJD>
s:por más	gKJ8
s:préavi de	XG=N
s:que de	bLDC
s:que el	B>ZP
s:renew successive	AMAe
s:renew you	mMI4
s:runs {x}	JI>a
s:salvo de	aMMA
s:sans de	HG>i
s:sauf donné	bKG?
s:se a	Z^Z8
s:se en	4*=~
s:se par	bE<H
s:se por	=AeR
s:se prorrogado	FMBc
s:se tous	LAFf
s:sera pour	AJ?e
s:sera sous	KELa
s:si di	QL<Z
s:si entro	H;Gh
s:si per	AMaE
s:sich {x}	dIL<
s:sofern nicht	aLIA
s:su .	Y;=a
s:su es	Q[W=
s:successive of	;K8n
s:sur compte	A;@i
s:t {x}	8E>k
s:te .	WR:R
s:termina {x}	BH>d
s:thank for	ML@b
s:that you	=ZLS
s:the for	?KAj
s:the has	jGS8
s:the may	:GHi
s:the period	L@VR
s:to and	>aAF
s:to for	4G:u
s:tot .	CJCc
s:tot met	=KAh
s:total #	?c'L
s:total ¤	JbE@
s:u binnen	HADb
s:u niet	V<?W
s:um {x}	aOO?
s:un de	_MR?
s:un di	ZQ<I
s:un se	;?Ij
s:una de	]@b:
s:und sich	]I:Q
s:unles give	jMN6
s:unles party	bML>
s:unter einer	bKL>
s:up {x}	AHc@
s:uw .	_T8J
s:uw is	IF6k
s:van .	EDCf
s:vanno entro	J?Lc
s:vous de	Caa:
s:we'll you	DKDd
s:wenn nicht	Z]J=
s:wij u	EeD@
s:will you	@GFi
s:wordt voor	UKj2
s:y de	?aYB
s:y el	<aVA
s:year {x}	EJBf
s:year ⏎	AKBc
s:you a	F@Ci
s:your .	D=Ck
s:your for	KJ4o
s:your is	@;aJ
s:your runs	DMCe
s:zonder kosten	LbM?
s:zu .	*27}
s:zum und	eGF>
s:{x} #	Dc[?
s:{x} .	]??U
s:{x} :	Y@:[
s:{x} a	]CY>
s:{x} aprè	GI?c
s:{x} aviso	kHG6
s:{x} daarna	=D>h
s:{x} danach	9?YS
s:{x} de	<@[Y
s:{x} durata	BFc<
s:{x} en	>A2s
s:{x} ende	CK>h
s:{x} het	:ETZ
s:{x} il	.TCh
s:{x} in	>I<g
s:{x} is	NG9b
s:{x} kündigungsfrist	eF@;
s:{x} la	7OWa
s:{x} le	?[Ba
s:{x} les	H@Ah
s:{x} opzeggen	mII2
s:{x} que	UG;X
s:{x} renew	XJ;V
s:{x} roll	UK6^
s:{x} se	LE6^
s:{x} si	]<<K
s:{x} the	WA+_
s:{x} then	BMIa
s:{x} u	M3Ta
s:{x} una	DJg;
s:{x} uw	LY>O
s:{x} we	>EJc
s:{x} wordt	_J;K
s:{x} {x}	a2"e
s:{x} à	DIAe
s:¤ .	?R_H
s:¤ for	DEBf
s:¤ if	JbFB
s:¤ is	JaJB
s:¤ per	A?7k
s:¤ {x}	@FQW
s:¤ ⏎	<bCE
s:à de	Z_:@
s:à le	DLDa
s:à moment	+BBs
s:à pendant	C>@g
s:è per	:IMc
s:échéance {x}	FJEa
s:être dans	M?Nb
s:⏎ #	>a@H
s:⏎ .	3Tf@
s:⏎ are	JBDe
s:⏎ de	ea49
s:⏎ der	<7Zk
s:⏎ di	aYD>
s:⏎ en	E@?g
s:⏎ in	?EYT
s:⏎ innerhalb	LCJa
s:⏎ invitiamo	NfK9
s:⏎ is	FV?Q
s:⏎ la	]B6Q
s:⏎ no	>XCP
s:⏎ obra	ICBb
s:⏎ per	?DOX
s:⏎ que	UJ8[
s:⏎ term	EJg7
s:⏎ the	AGOa
s:⏎ u	J?Ce
s:⏎ you	EW9X
s:⏎ {x}	7VIS
s:⏎ ¤	IfF;
s:⏎ à	b_97
t:# # #	S6[T
t:# # ⏎	>a6N
t:# % ⏎	H>Bb
t:# . de	FVb=
t:# . le	D;U[
t:# . ⏎	@CQ]
t:# durata .	LMe;
t:# eur ⏎	@eQC
t:# euro .	P[a<
t:# ¤ .	UP<U
t:# ¤ ⏎	?^/T
t:. # :	CSc?
t:. # die	CKbA
t:. # il	E?Ge
t:. # ⏎	@fB:
t:. el contrato	<JaJ
t:. en cas	BFKb
t:. il contratto	GIi9
t:. il se	cMFA
t:. in caso	IFDd
t:. sans nouvell	IMBb
t:. si el	QD@Y
t:. we will	D=Kh
t:. you must	aNIA
t:. ⏎ #	U0&f
t:. ⏎ art	>8bI
t:. ⏎ i	BCCj
t:. ⏎ il	?:Oh
t:. ⏎ la	5aHJ
t:. ⏎ le	2UL[
t:. ⏎ se	R:9U
t:. ⏎ si	@AEk
t:. ⏎ the	^>Z?
t:. ⏎ votre	EAc@
t:. ⏎ vous	Dak-
t:: {x} .	KG>a
t:: ¤ #	]=CX
t:? laat het	U=HV
t:a la prórroga	hKH9
t:a meno que	hNM7
t:a tempo indeterminato	;MHe
t:a term of	HId=
t:and renew for	XJ?T
t:art . #	C=VW
t:at a time	hKK6
t:bis {x} .	KF?]
t:bis {x} kündigungsfrist	aJ>H
t:bis {x} ⏎	T@[B
t:chf # #	GjC6
t:con preavviso di	IH;_
t:con una antelación	oIB2
t:con {x} de	EMIa
t:contract ends on	EMDc
t:dans un délai	@OAX
t:de votre part	TF?Z
t:del {x} al	aH<M
t:durata . il	LMe;
t:een termijn van	hA<F
t:el plazo de	CR<W
t:el {x} .	*0YZ
t:el {x} y	LE@]
t:el {x} ⏎	@5VU
t:en cas de	;<Em
t:en cour jusqu'au	CNAa
t:en el plazo	CR<W
t:en met {x}	7K@l
t:en un plazo	=7>r
t:ends on {x}	aKBI
t:entro il {x}	>ITU
t:for a further	TI7Z
t:for successive period	ANBe
t:for up to	JECf
t:for {x} .	@NMa
t:for {x} unles	jLL7
t:fr . #	=i:;
t:ha durata di	CLaG
t:hasta el {x}	1=;p
t:il {x} e	fGM?
t:in caso di	C?Bf
t:in qualsiasi momento	:JHg
t:in the last	FGLa
t:in writ within	E=Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	AiC;
t:is more than	KCJa
t:is renew for	CLDd
t:jederzeit mit einer	1GJo
t:jeweil um {x}	hML6
t:jusqu'au {x} .	>HRa
t:laufzeit bis {x}	aH<D
t:le délai de	UJ;T
t:le préavi est	XG=N
t:le {x} .	G6[N
t:le {x} et	QK7a
t:le {x} pour	FJd=
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	gKJ:
t:of ¤ #	JV>S
t:on {x} and	YH?V
t:op {x} .	@?4j
t:oponerse a la	lML4
t:par lettre recommandée	dKE;
t:please pay within	MaL@
t:poi va avanti	aG>N
t:por {x} más	gKJ8
t:préavi est de	XG=N
t:renew for successive	AMAe
t:runs to {x}	@MJc
t:sans nouvell de	IMBb
t:se prorroga por	XJ<S
t:si rinnova di	UM?T
t:sich um {x}	dIL<
t:successive period of	@L>h
t:sur votre compte	A;@i
t:t m {x}	8E>k
t:termina el {x}	BHBb
t:thank you for	ML@b
t:tot en met	=KAh
t:tot {x} .	CJCc
t:total ¤ #	?a'S
t:um jeweil {x}	aOO?
t:un délai de	[S@I
t:un plazo de	KR4X
t:unles either party	bML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:up on {x}	DLd=
t:van ¤ #	JU7Z
t:wenn er nicht	[?JP
t:year . ⏎	AKBc
t:your membership runs	FMEc
t:{x} . #	5>X_
t:{x} . daarna	LG@[
t:{x} . il	:FFg
t:{x} . la	5FaV
t:{x} . les	ICCf
t:{x} . si	G>Eb
t:{x} . then	BMIa
t:{x} . ⏎	N>OW
t:{x} al {x}	[H;Q
t:{x} and is	RK=a
t:{x} and renew	[J?Q
t:{x} en wordt	[L<O
t:{x} y se	aJ@J
t:{x} {x} #	>X@a
t:{x} ⏎ kündigungsfrist	dF@<
t:¤ # .	PLaD
t:¤ # for	DEBf
t:¤ # if	JbFB
t:¤ # is	JaJB
t:¤ # per	A?7k
t:¤ # {x}	B7Nc
t:¤ # ⏎	=[AM
t:à défaut de	VeM8
t:à tout moment	+BBs
t:⏎ art .	9MYN
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LCJa
t:⏎ ¤ #	IU:R
unit:day	Lv"T
unit:month	W"gS
unit:week	l2.W
unit:year	")c~
w:!	E&,{
w:#	;OTW
w:%	7?@l
w:.	HBJe
w:;	?ET[
w:aan	;VFX
w:aangegaan	GLi7
w:aangetekend	i7=M
w:aangetekende	WH?P
w:ab	Ae4I
w:ablauf	a7EO
w:abo	W@UJ
w:abonnement	<>[M
w:abono	CCLc
w:about	I3Ci
w:abzug	MdF<
w:acuerdo	V?DZ
w:afbetalingsplan	ADCh
w:after	@S1d
w:agence	H9;i
w:agreement	LKf>
w:ahead	a=:I
w:ahí	@CYT
w:al	NT<U
w:algemene	G;aR
w:alguna	a@@K
w:all	:;_I
w:alle	Q8/m
w:alleen	gJ<C
w:allow	6Y:S
w:alor	81_M
w:als	a)<[
w:also	=JUX
w:altrimenti	2aDS
w:am	ALaK
w:amount	LcK=
w:anche	YA/[
w:ancora	OD;a
w:ander	P;NV
w:anno	lMW0
w:annuo	JJ5j
w:année	WU_8
w:another	MG0d
w:answer	IAJa
w:ante	V"&c
w:anticipación	N@CY
w:anualidad	jMD6
w:any	MC<_
w:app	aEX?
w:appeal	MAKb
w:apply	<FEi
w:aprè	1T"i
w:are	OX'W
w:arrendamiento	[Ja<
w:arrendatario	[@@M
w:arriva	F?L_
w:arrive	BJf;
w:article	<NIb
w:as	[E7S
w:ascensor	JC?e
w:assureur	KKDa
w:así	T;0a
w:attention	Z:VG
w:attiron	a<WC
w:auch	IeT:
w:aufhören	aKHC
w:auszug	V@LS
w:auto	B>S[
w:automatisch	NK:b
w:automática	FGAa
w:aux	C:1s
w:avant	Y-9[
w:avanti	cFS@
w:avez	8MYN
w:avis	^%DT
w:avisa	AJIb
w:aviso	f.2I
w:avviso	7IFk
w:año	[=XG
w:b	aIMF
w:back	779x
w:bailleur	=HDg
w:baja	[PS?
w:balance	FL@a
w:banco	5Q2e
w:bank	@?Bl
w:basta	M^l.
w:bastano	aF>F
w:bedrag	CV7T
w:been	JA,q
w:before	O@=a
w:begleichen	LiL7
w:behouden	WL?V
w:bei	P=,d
w:beiliegendem	NbM>
w:beim	H@RX
w:bent	8=Nf
w:bericht	8G>k
w:berth	VKa?
w:beschwerden	I?Md
w:betaal	NfN;
w:betaalt	@hJC
w:betalen	@YCK
w:betrag	>fE@
w:beträgt	ADe@
w:bewaar	>C8p
w:bezorgd	MgN:
w:bezwaar	L2Lo
w:bij	ML@Y
w:bijna	@Ee>
w:bill	BaBI
w:binnen	2_.W
w:bisogno	EGe?
w:bitte	FI9^
w:bleibt	B@6n
w:blijft	9<4u
w:blijven	B?<n
w:bond	C8aE
w:box	[[R>
w:brauchen	cA@@
w:brief	o[K/
w:but	?X=V
w:cada	C=Ja
w:calendario	]a@:
w:call	N?Ba
w:can	Z=PL
w:canone	M;2m
w:car	^C<K
w:card	EIaD
w:carencia	DC4m
w:carry	>FUZ
w:carta	iE??
w:carte	9F2g
w:cas	?,Fn
w:casa	6;9s
w:caso	N*1i
w:ce	Nj-H
w:celle	REc<
w:certificada	g=G=
w:certificat	GH=h
w:certificato	HH5n
w:cessazione	J<M_
w:change	GDEc
w:changer	VF?[
w:charg	DB=k
w:charge	P?YN
w:check	DCBj
w:chi	]Q@I
w:chiedere	G:Cl
w:chiusura	LCDe
w:ci	RaL>
w:cierre	eCAA
w:cirugía	GD9h
w:claim	B=:r
w:client	P>,i
w:cliente	3:In
w:clos	?J[N
w:close	aAGI
w:cobertura	:U6]
w:code	:PEb
w:come	C4aM
w:complaint	J?Ig
w:completion	RkI4
w:compte	aR<J
w:compter	=OMW
w:comptez	F=Aj
w:comunica	aGa:
w:conclu	JIf?
w:condition	[XS<
w:congé	h?K=
w:conservé	??=k
w:consommation	:JGh
w:contester	J8Ck
w:continu	]Hc5
w:conto	R?8b
w:contract	[Ld6
w:contrario	aS=K
w:contrato	E7ZT
w:contratto	MLd>
w:copertura	X@>W
w:correo	UBf5
w:corte	H5Il
w:costo	H=:k
w:così	ML@]
w:cover	==Q^
w:cualquier	9[FT
w:cuando	ADCe
w:cuenta	HK;]
w:cumple	NGa@
w:cuota	?2=v
w:customer	QC<_
w:d	HO6^
w:d'année	ZM^<
w:d'avance	bCZ9
w:da	7_FW
w:dabei	;HVQ
w:dag	aQT<
w:dal	3NKa
w:dalla	C]:P
w:damage	LBKa
w:damit	F2Za
w:dan	F9Na
w:danach	=RZN
w:data	MYa7
w:daten	D=Hh
w:dato	F:Dm
w:davon	PK@Y
w:day	OD=^
w:debe	eU]0
w:deberá	I:Ae
w:della	Qa<N
w:delle	O:A^
w:demande	PC4]
w:demeure	JkB:
w:den	jR=A
w:dentro	Ca@L
w:denuncia	KM<Z
w:deposit	E>He
w:deposito	HG@c
w:depui	A61w
w:depósito	XaL=
w:derecho	;X>U
w:derzeit	?CaH
w:des	LI2b
w:descuento	B^8P
w:desde	>^JH
w:desistir	HLCa
w:despué	2/Eq
w:deuda	J??f
w:deux	O68l
w:devuelve	K<Ki
w:deze	;sR0
w:dice	ZE2X
w:die	M0If
w:diefstal	A;Dk
w:dies	9XEQ
w:diritto	I68i
w:disdetta	aHR>
w:dispone	Di>:
w:dispose	I<Fg
w:disposez	?^AM
w:dit	?H=d
w:do	eD3B
w:doce	MIe;
w:document	GFFe
w:doen	@82q
w:doet	pC@1
w:doit	[3Ch
w:don't	C=Bl
w:donc	V<8b
w:donné	^<MJ
w:door	T9VM
w:dopo	?'Rd
w:dos	D;=o
w:dossier	EFIc
w:droit	=M_J
w:due	UK.[
w:dura	I;bB
w:duración	C@q8
w:durante	<=4w
w:durata	97o9
w:durch	:HBg
w:durée	G7q6
w:dus	778u
w:duurt	EAi:
w:dès	OaEC
w:défaut	Hc?C
w:délai	UP)V
w:dénonciation	U@LQ
w:dépôt	HfI<
w:día	?S9_
w:dürfen	C>Kh
w:each	?ROV
w:een	Y6TQ
w:eerder	@?Qa
w:eerste	F=]J
w:effect	LIaC
w:eigen	;HWU
w:ein	7PEd
w:einddatum	UEa@
w:einde	YB:Q
w:eine	JbQC
w:einer	T<>Z
w:einhaltung	fGG=
w:einmal	CFaC
w:eintrag	KBHd
w:either	dJBC
w:elk	>HSX
w:elke	W;8a
w:elle	c5Z>
w:email	UH<Q
w:empieza	@BUU
w:end	K<M[
w:ende	bELB
w:endet	OId:
w:ending	BEp3
w:ends	KH<_
w:enough	dLL>
w:ensuite	V=;^
w:enter	=MMd
w:entonc	R?ZL
w:entrega	JAHg
w:entro	,a6U
w:equipo	E:Sa
w:er	W;UM
w:era	78aT
w:erhalt	BcIB
w:erhalten	GdI@
w:es	[O^:
w:esa	GIg:
w:escrito	cCK@
w:essere	;;Qc
w:est	T=TN
w:esta	9aKE
w:este	MQ:X
w:está	8DaO
w:etwa	>IEi
w:eur	Dd=E
w:euro	>UcB
w:every	?F6t
w:expir	NIaD
w:expiry	RK?X
w:extend	_G;J
w:factura	5aHG
w:facture	?m>5
w:facturé	K4Df
w:fait	WAa>
w:fall	j0K=
w:familia	>BNa
w:fare	<]@L
w:fattura	?fA=
w:faut	k>5=
w:fecha	X3QP
w:fermo	E?=l
w:fijo	;>aP
w:file	CLJa
w:fin	e6LD
w:final	BKMa
w:fine	q?>3
w:finisce	U>Bb
w:fino	GT<[
w:first	N?NW
w:fix	LDLa
w:fixed	A;cC
w:for	N:N[
w:form	H<Jh
w:forma	WbBA
w:formule	@Hk5
w:fr	@g8?
w:frai	:_CR
w:free	?FBg
w:frist	aC:P
w:from	YQ6P
w:further	TbN=
w:fällig	GeR9
w:für	V5PR
w:gaat	>BXQ
w:garantie	B9.|
w:garantía	M;6o
w:geben	NE=^
w:geef	<AIh
w:geen	H9<h
w:gegen	F,Hx
w:geht	jFB<
w:geld	A<Hk
w:geschlossen	MGi6
w:get	:7<u
w:gilt	Y3b>
w:give	X7<T
w:given	a@U>
w:gli	MZ9O
w:go	=GBh
w:goed	B:6o
w:graag	PT<R
w:grati	=>7q
w:gratuitement	BB;n
w:ha	9/^W
w:haben	K0Gh
w:hace	5V:V
w:had	P5QV
w:haga	C@Cd
w:hai	:Z]C
w:half	GDCa
w:has	R5KZ
w:hasta	8IWV
w:hat	K0YW
w:have	U?/b
w:hay	o?59
w:hear	^C?H
w:hebben	J6XZ
w:hebt	8gY<
w:held	LJBb
w:herinner	CdI@
w:hiermit	Ch[2
w:hinweise	C8Bo
w:hoeft	E;YZ
w:home	=HFh
w:hoy	L:=l
w:huur	@?Lc
w:huurder	H><h
w:hábil	.UPW
w:höchsten	;@?o
w:ich	gEH<
w:igual	ZIa8
w:ihn	[E@J
w:ihnen	+R0h
w:ihr	[;[C
w:ihre	<DCg
w:ihrem	?JFf
w:ik	R;ZJ
w:ils	MbL<
w:im	QR@P
w:immer	<ER_
w:inachtnem	cI:C
w:informe	CIFb
w:initial	MHe;
w:innerhalb	@aMI
w:innert	Df>?
w:internet	DaX9
w:into	V:[L
w:invece	hD<B
w:inviata	C9<k
w:invitiamo	NfK9
w:invoice	DZ>L
w:iscritto	eHD<
w:issu	Kca5
w:issue	HX^>
w:it's	b8NC
w:its	LU?V
w:iva	N?8f
w:ja	ICBa
w:je	aVCC
w:jederzeit	6FBm
w:jetzt	;A6q
w:jour	GW>S
w:jusqu'au	P8UR
w:jusqu'à	?ELc
w:just	8IWX
w:kalenderjahr	NDBa
w:kan	M>8a
w:kann	O]?J
w:keep	XB_>
w:keine	8F>m
w:kept	IJ?e
w:klachten	J-Eu
w:km	LCAb
w:kommen	__H:
w:komt	MB<a
w:kostenlo	HCId
w:krijgt	.Z1^
w:kun	Y:3]
w:kunnen	EIEa
w:kunt	:>Eq
w:kwijtscheld	M<Jf
w:können	P3@b
w:kündigen	Y?CL
w:kündigungsfrist	b?5G
w:l	34?v
w:l'abbonamento	9B[M
w:l'abonnement	E=Ja
w:l'anno	WA>X
w:l'app	KD9f
w:l'avance	d<KA
w:l'envoi	>a@D
w:laat	[8>P
w:landlord	9VI]
w:lang	;,]Q
w:langer	9=<n
w:las	GJ"l
w:lassen	@?Gh
w:last	97WX
w:late	CS<X
w:laten	?C>i
w:later	4A?s
w:laufzeit	R4c>
w:laut	RB@Y
w:lavorativi	J/Ap
w:law	?NYP
w:lease	VHc;
w:least	VR6P
w:leest	9Gp0
w:left	A==n
w:lei	6Y4[
w:les	9Q2g
w:let	_;VD
w:letter	DX@P
w:lettre	aEKA
w:letzten	:<;n
w:ley	H_:M
w:licence	MIaC
w:lift	KHCd
w:like	H@aG
w:limite	92Av
w:livraison	U2Jg
w:llegado	aKIB
w:lo	WI0X
w:locataire	^?AL
w:location	<DaP
w:loi	@ODZ
w:long	aK?I
w:look	GD:m
w:loopt	[<TJ
w:looptijd	YFl.
w:lopende	]IU@
w:los	/Y"d
w:luego	D??e
w:länger	Q@BY
w:läuft	G@aM
w:ma	PW:M
w:maand	MI?_
w:maar	dAY9
w:mail	nO>8
w:make	A84q
w:mal	O=Ia
w:mancanza	D[2X
w:massimo	A8?o
w:matter	BKCe
w:may	1?@{
w:me	lX?4
w:medico	EB1s
w:meer	T3>j
w:meet	=GAj
w:mehr	];RG
w:meld	>?<j
w:melden	>(Ex
w:member	ZE=P
w:meno	a@=L
w:merci	a^=8
w:mes	8CFn
w:mese	@D:i
w:met	T0OV
w:metton	LmL2
w:mi	e;R;
w:miete	YI?O
w:mijn	YE^:
w:mindesten	F>Cf
w:mindestlaufzeit	OFj4
w:minimum	8;aT
w:minsten	Z<7R
w:mismo	K7UV
w:moet	V>>_
w:mogen	>?Bl
w:moin	W4CX
w:mois	ZU^6
w:moment	-C4z
w:momento	/GFp
w:month	O??]
w:mora	=25r
w:more	_;9Q
w:move	A?Fg
w:muss	a7<Q
w:más	9H4m
w:máximo	=A;l
w:médiateur	JBHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aF
w:n	SeN6
w:n'a	F>VV
w:na	5R>_
w:nach	.c-W
w:nada	L[Z>
w:nadat	HcIA
w:natural	Pf1B
w:ne	J.8m
w:need	ZB:O
w:nel	<]6O
w:net	?q14
w:netto	>a8F
w:neue	=ECk
w:new	-:aV
w:next	CE;f
w:ni	;];O
w:nicht	dGHD
w:niente	=D>i
w:nieuwe	SH=W
w:no	]?QJ
w:noch	:0Ho
w:nog	.a*a
w:noi	J?=a
w:noleggio	U?XI
w:norma	H@<l
w:nosotro	6>Gk
w:not	a[;E
w:noth	PE4_
w:notice	WG7W
w:notifica	AbBB
w:notificación	LQ?U
w:notification	M;Je
w:notre	<W<W
w:nous	[O@N
w:nouveau	9G;n
w:nouvell	FL@f
w:nuestra	SW>L
w:nuestro	KaJB
w:nuevo	[15a
w:number	UF@X
w:numéro	I@[P
w:nuove	9KEh
w:nuovo	=D=k
w:nächste	cWC?
w:o	TV:R
w:obra	B=6m
w:oder	^7;a
w:off	9-Zc
w:offert	C<SU
w:office	e<HB
w:oggetto	>9iB
w:ogni	G:.u
w:ohne	VbJ<
w:old	EG;l
w:oltre	:b8J
w:om	4V;W
w:ombudsman	HGIc
w:on	K5XV
w:once	?M@^
w:only	@A]I
w:ons	[-NQ
w:onze	T@PO
w:ook	D:4m
w:op	NBdB
w:open	AB<j
w:opgezegd	>H<g
w:opnieuw	@C7p
w:opzeg	dLA?
w:opzegg	_K>J
w:opzeggen	k>;<
w:opzegtermijn	M4>a
w:or	cWI=
w:other	aA<F
w:otro	[5RJ
w:ou	Dj,G
w:oud	JJ8i
w:our	3RMa
w:out	F7Gb
w:ouvrabl	A<Bj
w:ouvré	F19o
w:over	PS9W
w:overeenkomst	GGd@
w:overmaken	MaN?
w:p	@GS]
w:paga	^/>Y
w:pagamento	7b;I
w:pagar	Hl;6
w:pago	<K=a
w:paid	>V8U
w:paiement	=N=X
w:par	dMV9
w:para	[a7E
w:park	:@Ap
w:part	Z<GP
w:parte	T6XK
w:partei	WaGA
w:parti	VA=V
w:partir	@JDa
w:partire	IAEa
w:parviendra	D?Ih
w:pas	I-Cf
w:pasado	B>RZ
w:pass	K=Fh
w:passé	Dc;L
w:payable	HvD)
w:payment	AW;S
w:pendant	<5Dl
w:per	_+HV
w:periode	^H@N
w:periodo	]@UE
w:permanencia	2@fK
w:pero	=:Ka
w:person	>KFe
w:petit	HE7h
w:peut	8/9|
w:piano	<?;k
w:più	?^BR
w:plan	QS;U
w:plazo	FLm:
w:please	Mp=:
w:plus	E=@g
w:podrá	J5@g
w:poli	Y>WI
w:por	i;U<
w:porque	_bX5
w:possible	;FAk
w:possono	>AGe
w:posto	Q_5E
w:potenza	LBId
w:pratica	JCIb
w:preaviso	f;6E
w:preavviso	a>AE
w:premie	E6:n
w:premium	;BOa
w:première	GDFa
w:prend	HCHe
w:presentar	F9@m
w:presente	3r29
w:previo	a<?H
w:prezzo	9DKc
w:price	9ILa
w:prij	aJCF
w:prima	W:@T
w:primero	D>;l
w:primo	[8;Z
w:prior	[I>P
w:prorogato	VI8a
w:prorrogado	XKa>
w:prossima	bEBC
w:provider	CHEd
w:provision	@QHW
w:prueba	G?SX
w:préavi	m//D
w:présent	F?N_
w:présente	KmK2
w:prévenir	4ECo
w:próximo	Rc[5
w:ps	BDi;
w:pued	6A@p
w:puede	9I7k
w:puis	@TSN
w:put	>X9S
w:può	2L>j
w:période	;?aU
w:qr	LiL6
w:qualsiasi	:JHg
w:quando	4X:]
w:que	K8N]
w:queda	H.ZR
w:qui	fZP5
w:quien	bGDB
w:quindi	:X5V
w:quota	Wa>G
w:qué	>EST
w:rappel	8T@W
w:rata	@BDg
w:rate	V8XJ
w:rather	eMH<
w:reach	MQ?W
w:read	BGEa
w:recedere	ABBd
w:recepción	IcCB
w:rechnung	9hB?
w:rechnungsdatum	KlF4
w:rechtzeitig	;GEh
w:recibo	:a3M
w:reclami	J?Fa
w:recommandé	fNE=
w:recommandée	kFO2
w:reconduction	L>PV
w:reconduite	WGa9
w:record	PJ<a
w:recour	F>Ie
w:reken	aaU6
w:rekenen	?WKO
w:remain	VJ?T
w:remboursement	K;Ig
w:remplacé	HB9m
w:rendez	??Ih
w:rendu	@9Fk
w:renewal	4N=o
w:renouvelle	eK_2
w:renouvelé	SJ9X
w:renovación	P@@W
w:rent	>O;f
w:rental	JCBa
w:renueva	dGV<
w:repart	aIPD
w:report	B:Hk
w:reposición	N4Fc
w:rest	:DXP
w:resta	@E:p
w:reste	D=Cj
w:return	K3Al
w:richiesta	?9Cl
w:ricorso	I5Bo
w:rien	95Bm
w:right	?a=F
w:rinnovo	U@aD
w:rinuncia	hLF:
w:ritardo	K=Dj
w:ritiro	a6BP
w:ruht	IDLb
w:rule	OD@Z
w:runs	^EW>
w:règlement	UXW<
w:réception	OU8T
w:réclamation	G;Dk
w:régler	BbDA
w:réponse	ICDd
w:résiliation	m??7
w:s	e6Z=
w:sa	QM@S
w:sagt	dLJ<
w:saisir	LC?f
w:same	cF3M
w:sans	4IFg
w:sauf	a<NE
w:save	HJEa
w:scade	RDh7
w:scadenza	a4RJ
w:schade	F>Dh
w:schreiben	GfD?
w:schriftelijk	s2?9
w:schriftlich	^@TC
w:scritta	HaV?
w:se	W<VK
w:sein	[A;T
w:seit	C>?n
w:send	GU?U
w:sera	KF(k
w:service	NA<a
w:servicio	UN9R
w:shown	MDCa
w:sich	T3RW
w:sie	YH8V
w:siempre	=;Bl
w:siguient	:[<N
w:siguiente	Q?=a
w:since	E<;m
w:sind	<FUZ
w:siniestro	C8:l
w:six	UL]@
w:so	Z8GS
w:socio	bHV<
w:soin	K9Ih
w:soit	VaT7
w:sola	?WHQ
w:solito	H;<l
w:solo	_:RD
w:somme	B_W@
w:son	f,:P
w:sono	6P_F
w:sonst	]U;E
w:sont	<Z9T
w:sous	MS8V
w:souscrit	JMaA
w:später	BIEc
w:staat	XB:a
w:stand	F=?i
w:standard	bGI@
w:statt	E4TZ
w:stesse	aMEC
w:still	HF<j
w:stillschweigend	aK>I
w:stoppen	aBX;
w:stuurt	b<CF
w:su	K@VT
w:sua	aC_?
w:subject	D?7k
w:suffit	aHIB
w:sul	fB3M
w:suo	TB6d
w:superada	HG9h
w:sur	NC4c
w:sus	JD?]
w:suspenso	E@Hh
w:tag	EKEb
w:take	<*Nx
w:tard	NU/X
w:tardar	GC>b
w:tarif	RA:^
w:tarjeta	KGaB
w:tauschen	ICJd
w:tegen	a>4T
w:tegenbericht	ZJ@Q
w:telken	Z@KM
w:tell	J6@f
w:tempo	6ULZ
w:ten	GO9^
w:tenemo	AHDe
w:tenzij	a>?L
w:term	IGp5
w:terme	ZA[@
w:termijn	e?PC
w:termina	=9TW
w:terminate	=JKb
w:terug	F;Bj
w:tevoren	X83R
w:textform	]C9S
w:than	D=7n
w:thank	KI?e
w:the	J<Qa
w:them	GGHb
w:there	Ua;J
w:there's	CMEd
w:they	a:1J
w:this	5ZOS
w:ti	>F<k
w:tien	A?ZL
w:tiene	3FO_
w:time	KZ3R
w:toch	M=Ad
w:told	:B?j
w:tomador	UH<R
w:ton	WCc:
w:tous	L@Eh
w:tout	=26w
w:toute	Y8WG
w:transcurrido	Ka;M
w:tras	[9BT
w:trascorsi	D3Aq
w:treinta	Z?AO
w:tribunal	IO=]
w:tu	Q7^F
w:tutto	R5NY
w:término	_B[<
w:u	>ZWG
w:uit	=?Ma
w:uiterlijk	SG?V
w:un	aU?B
w:una	G;M_
w:und	VDaB
w:under	<DWT
w:unles	qIE5
w:unpaid	Ja=K
w:uns	i.IE
w:unter	h>F=
w:up	bJOC
w:us	T::a
w:use	CIGf
w:uso	JBf>
w:uw	N.N^
w:va	a9>W
w:vale	;RYJ
w:vanaf	QR2X
w:vanno	S=>c
w:vanzelf	=>k9
w:vast	A=aG
w:vencimiento	ae,?
w:vengono	HACg
w:verhuurder	6HDk
w:verlengd	aCQ?
w:verlängerung	AC6j
w:versement	@_CF
w:verser	HuD+
w:versé	C8Fh
w:vertragsende	PB@a
w:verzug	@YJO
w:vi	XT]:
w:viene	X:9a
w:vigencia	PAi7
w:vigente	;DXV
w:vigueur	JI@b
w:vincolo	?EZL
w:visit	<FFi
w:vol	Y9ST
w:voldoen	OkN5
w:volta	=G8p
w:vom	I+Qe
w:voor	R/]K
w:vooraf	JR9[
w:voorhand	gA:A
w:voortgezet	RI3_
w:vorher	M2D[
w:vos	O0Be
w:votre	[.cA
w:vraagt	<6Eq
w:vuole	fBP9
w:vóór	PJ9a
w:wait	YH:U
w:want	iE<;
w:warn	PD@Z
w:warranty	KCAe
w:was	85Q]
w:we	U76a
w:we'll	1UaM
w:weer	L<Ca
w:weiter	K@Ia
w:weitere	MH@_
w:wenn	ZO:P
w:wer	Q=8X
w:werden	<N=a
w:weten	P7:Y
w:where	NJ?a
w:which	E<Pa
w:who	c[;=
w:wie	SK,Y
w:wij	:PHa
w:will	>NIa
w:winter	ZIe7
w:wir	@^9X
w:with	?GNa
w:within	:U<[
w:without	CW<X
w:wollen	fII;
w:worden	M.4l
w:would	NI?Y
w:writ	a;LF
w:written	dC<F
w:wurde	NBaC
w:während	KBHd
w:x	>I1g
w:y	K@]N
w:ya	M6LZ
w:year	t@K2
w:you	C<U^
w:you're	LAaD
w:your	L?aH
w:zahlung	@ZHL
w:zeggen	SW6O
w:zelf	F>Hb
w:zich	K<<f
w:zij	SJ:W
w:zijn	V^6G
w:zit	SBb>
w:zonder	KE9b
w:zu	0]4Y
w:zugang	=e=A
w:zum	rK7:
w:zur	8D>h
w:{x}	P:jD
w:¤	0SNZ
w:à	X]<I
w:ça	MW@Z
w:è	M9H_
w:écrit	S8TP
w:été	21][
w:être	F/Av
w:überweisen	<bJB`,
};
