// blend alpha, cull off, depth read
// The far end of the world: it neither bends nor lies in the fog.
uniform mat4 World;
uniform mat4 ViewProjection;
uniform vec3 Origin;
uniform vec4 _Color = vec4(1.0);
uniform float _ColorEffect;         // 1: the colour alone, without the picture
uniform vec4 _FogColor = vec4(1.0);
uniform float _FogEffect;           // 1: a silhouette in the fog's colour
uniform vec4 _MainTex_Area = vec4(1.0, 1.0, 0.0, 0.0);
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Uv;
out vec4 tint;
out vec2 uv;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    vec4 color = vec4(mix(Color.rgb, vec3(1.0), _ColorEffect), Color.a) * _Color;
    tint = vec4(mix(color.rgb, _FogColor.rgb, _FogEffect), color.a);
    uv = Uv * _MainTex_Area.xy + _MainTex_Area.zw;
    gl_Position = ViewProjection * vec4(p - Origin, 1.0);
}

[fragment]
in vec4 tint;
in vec2 uv;
out vec4 Result;

void main()
{
    vec4 picture = mix(texture(_MainTex, uv), vec4(1.0), _ColorEffect);
    Result = picture * vec4(tint.rgb * tint.a, tint.a);
}
