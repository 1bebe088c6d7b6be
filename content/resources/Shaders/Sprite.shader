// blend alpha, cull off, depth read
#include "bend.glsl"
#include "frames.glsl"
uniform vec4 _Color = vec4(1.0);
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
out vec4 tint;
out vec2 uv;
out float fog;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = Color * _Color;
    tint = vec4(color.rgb * color.a, color.a);
    uv = inFrame(Uv);
    fog = fogAt(p);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec4 tint;
in vec2 uv;
in float fog;
out vec4 Result;

void main()
{
    Result = texture(_MainTex, uv) * tint;
    Result.rgb = mix(Result.rgb, _FogColor.rgb * Result.a, fog);
}
